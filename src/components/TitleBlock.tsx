/*
 * Draws a title as a large second-level heading in a padded box.
 */
import { Box } from '@/kit/Box';
import { Label } from '@/kit/Label';

export function TitleBlock({ title }: { title: string }) {
  return (
    <Box px="md" py="sm" alignItems="center">
      <Label Component="h2" size="big">
        {title}
      </Label>
    </Box>
  );
}
