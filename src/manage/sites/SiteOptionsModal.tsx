/*
 * Builds a dialog with one single-choice list each for the order, the category and the grouping of
 * the sites. The three lists are records of the same shape, with a title, a current value, items
 * and a `choose` callback, so a single piece of markup renders them. No choice is stored here:
 * `choose` hands a partial set of options and the kind of change to `onChange`, and the ticked
 * entry moves once the parent passes new `options`.
 */
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { OptionList } from '@/kit/select/OptionList';
import {
  afterSort,
  type GroupProperty,
  getCategories,
  getGroupChoices,
  getSortChoices,
  type SiteListOptions,
  type SortProperty,
} from './siteListOptions';
import { translate } from './sites.texts';
import './SiteOptionsModal.css';

interface SiteOptionsModalProps extends Omit<OpenedProps, 'onCloseClick'> {
  options: SiteListOptions;
  onChange: (changes: Partial<SiteListOptions>, kind: 'sort_by' | 'filter_by' | 'group_by') => void;
  onClose: () => void;
}

/**
 * Stands for `false` among the string values of the list. It has to stay falsy, because `choose`
 * recognises no grouping by testing the value for truth.
 */
const NO_GROUP = '';

/** In which order, which of them, and by what: each choice shows in the list at once. */
export function SiteOptionsModal({ show, options, onChange, onClose }: SiteOptionsModalProps) {
  const lists = [
    {
      title: translate('MANAGE.SITES.SORT'),
      value: options.sortBy,
      items: getSortChoices().map(({ property, name }) => ({ value: property, title: name })),
      // `afterSort` returns property and direction together. From last change descending, picking
      // the platform gives platform descending.
      choose: (value: string) => onChange(afterSort(options, value as SortProperty), 'sort_by'),
    },
    {
      title: translate('MANAGE.SITES.FILTER'),
      value: options.activeCategory,
      items: getCategories().map(({ category_id, name }) => ({ value: category_id, title: name })),
      choose: (value: string) => onChange({ activeCategory: value }, 'filter_by'),
    },
    {
      title: translate('MANAGE.SITES.GROUP'),
      value: options.groupBy || NO_GROUP,
      items: getGroupChoices().map(({ property, name }) => ({
        value: property || NO_GROUP,
        title: name,
      })),
      choose: (value: string) =>
        onChange({ groupBy: value ? (value as GroupProperty) : false }, 'group_by'),
    },
  ];
  return (
    <Modal
      show={show}
      onCloseClick={onClose}
      title={translate('MANAGE.SITES.OPTIONS')}
      heightFitContent
    >
      <div className="tvx-site-options">
        {lists.map(({ title, value, items, choose }) => (
          <section key={title}>
            <h3>{title}</h3>
            <OptionList
              aria-label={title}
              groups={[{ key: title, items }]}
              value={value}
              onChange={choose}
            />
          </section>
        ))}
      </div>
    </Modal>
  );
}
