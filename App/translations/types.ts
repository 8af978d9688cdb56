/*
 * Obliges each language table to hold a text for every key.
 */
import type { TranslationKey } from './en';

export type Translations = Record<TranslationKey, string>;
