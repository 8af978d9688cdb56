/*
 * Compares the four language tables with each other's needs on screen, taking English as the
 * reference for keys and for the shape of each text. Every check collects the offending keys or
 * groups and expects an empty list, so a failure names them all at once. The extra tables are not
 * covered here.
 */
import {
  type TranslationKey,
  type Translations,
  TranslationsCa,
  TranslationsEn,
  TranslationsEs,
  TranslationsEsLatam,
} from './index';

const tables: [string, Translations][] = [
  ['en', TranslationsEn],
  ['es', TranslationsEs],
  ['es latam', TranslationsEsLatam],
  ['ca', TranslationsCa],
];
/**
 * Read from the English table at run time; a key added there is checked in all languages without
 * touching this test.
 */
const keys = Object.keys(TranslationsEn) as TranslationKey[];

/** What the screens fill in or rely on: placeholders, bracket tokens, line breaks and joining blanks. */
const frame = (text: string) => ({
  tokens: (text.match(/%\{\w+\}|\[\w+\]|\n/g) ?? []).sort(),
  blanks: [text.startsWith(' '), text.endsWith(' ')],
});

// Screens tell the members of such a group apart by their texts.
const identifiers: TranslationKey[][] = [
  ['subjects_catalog_tags_planning', 'subjects_catalog_tags_description', 'subjects_catalog_tags_prerequesites'],
  ['announcements_tags_description', 'announcements_tags_requirements', 'announcements_tags_incompatibilities'],
  ['projects_tags_participants', 'projects_tags_information'],
  [
    'service_commissions_tags_travels',
    'service_commissions_tags_costs',
    'service_commissions_tags_documents',
    'service_commissions_tags_projects',
  ],
  ['service_commissions_labels_allowances', 'service_commissions_labels_advance', 'service_commissions_labels_agency'],
  [
    'service_commissions_labels_internal_reference',
    'service_commissions_labels_research_project',
    'service_commissions_labels_concept_cost',
    'service_commissions_labels_main_investigation',
  ],
  [
    'monday_initial',
    'tuesday_initial',
    'wednesday_initial',
    'thursday_initial',
    'friday_initial',
    'saturday_initial',
    'sunday_initial',
  ],
  ['booking_tagGroup_classroom', 'booking_tagGroup_exam'],
  ['booking_spaces_reason_activity', 'booking_spaces_reason_others'],
  ['profile_settings_title', 'security_settings_title', 'app_settings_title', 'privacy_settings_title'],
  [
    'notifications_settings_title',
    'roles_config_title',
    'logout_settings_title',
    'initial_page_settings_title',
    'initial_page_settings_title_sdk',
    'favorites_modal_title',
    'campus_settings_title',
    'password_settings_title_dk',
    'mail_settings_title',
    'privacy_policy_title',
    'terms_and_conditions_title',
    'accesibility_tag',
    'birthday_tag',
  ],
];

describe.each(tables)('%s', (_language, table) => {
  it('keeps the placeholders, tokens and joining blanks of every text', () => {
    // A blank text fails even where its frame would match. Tokens are sorted, so a translation may
    // reorder them, but each must occur as often as in English: '%{a} of %{b}' matches '%{b}:
    // %{a}', not '%{a}'.
    const differing = keys.filter(
      (key) => !table[key].trim() || JSON.stringify(frame(table[key])) !== JSON.stringify(frame(TranslationsEn[key])),
    );
    expect(differing).toEqual([]);
  });

  it('has distinct texts where screens identify by text', () => {
    // A set drops equal texts, so a group of three with two alike has size 2 < 3 and is reported.
    const clashing = identifiers.filter((group) => new Set(group.map((key) => table[key])).size < group.length);
    expect(clashing).toEqual([]);
  });

  it('lets the full-space notice be split at its comma', () => {
    // Wants some text before the first comma, then exactly one blank: 'Full, try later' passes,
    // 'Full,try later' does not.
    expect(table.spaces_status_occupied_subtitle2).toMatch(/^[^,]+, \S/);
  });
});
