import { keptQuestion } from '@/api/question';
import { askForLatest } from '@/domain/core/acceptedWrites';
import { inject } from '@/platform/injector';
import { userHandler } from '@/requests/account/userHandlers';
import type { UserRecord } from '@/requests/account/userRecord';

/** Whether the person is told at all: another window, or a phone, may have switched that. The user keeps it. */
export const personalAlerts = keptQuestion(
  'personalAlerts',
  async () => {
    const user = inject('userService').getUser();
    const { alert_level } = await askForLatest('personal alerts', () =>
      userHandler.getUser<UserRecord>(user.id ?? 0),
    );
    if (alert_level && alert_level !== user.alert_level) user.update({ alert_level });
  },
  { kept: () => inject('userService').getUser().alert_level },
);
