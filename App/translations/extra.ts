/*
 * Holds the wording that differs from the shared tables, one partial table per language. Being
 * partial, each names just the keys it replaces, and a key unknown to the full tables does not
 * compile.
 */
import type { Translations } from './types';

/** This university's own wording, laid over the tables. */
type TranslationsExtra = Partial<Translations>;

export const TranslationsEsExtra: TranslationsExtra = {
  accommodations_title: 'Colegios Mayores',
  accommodations_empty: 'No se han encontrado Colegios Mayores',
};

/**
 * Kept apart from the table for Spain though the texts are equal, so a change of wording has to be
 * made in both.
 */
export const TranslationsEsLatamExtra: TranslationsExtra = {
  accommodations_title: 'Colegios Mayores',
  accommodations_empty: 'No se han encontrado Colegios Mayores',
};

export const TranslationsCaExtra: TranslationsExtra = {
  accommodations_title: 'Col·legis majors',
  accommodations_empty: "No s'han trobat Col·legis Majors",
};

export const TranslationsEnExtra: TranslationsExtra = {
  accommodations_title: 'Major Colleges',
  accommodations_empty: 'No Major Colleges found',
};
