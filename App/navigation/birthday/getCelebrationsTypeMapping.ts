import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';

/** The kinds of celebration that a birthday greeting is made for. */
export const getCelebrationsTypeMapping = ({ images: { illustrations } }: Theme) => [
  {
    tid: 'FRIENDS',
    title: t('birthday_title_friends_celebration'),
    illustration: illustrations.friends,
    description: t('birthday_description_friends_celebration'),
  },
  {
    tid: 'FAMILY',
    title: t('birthday_title_family_celebration'),
    illustration: illustrations.family,
    description: t('birthday_description_family_celebration'),
  },
  {
    tid: 'NATURE',
    title: t('birthday_title_nature_celebration'),
    illustration: illustrations.nature,
    description: t('birthday_description_nature_celebration'),
  },
  {
    tid: 'TRAVEL',
    title: t('birthday_title_travel_celebration'),
    illustration: illustrations.trip,
    description: t('birthday_description_travel_celebration'),
  },
  {
    tid: 'SEA',
    title: t('birthday_title_sea_celebration'),
    illustration: illustrations.beach,
    description: t('birthday_description_sea_celebration'),
  },
  {
    tid: 'PARTY',
    title: t('birthday_title_party_celebration'),
    illustration: illustrations.party,
    description: t('birthday_description_party_celebration'),
  },
];
