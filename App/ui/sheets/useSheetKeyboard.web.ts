import type { SheetKeyboard } from './useSheetKeyboard';

const ignore = () => undefined;
const handlers: SheetKeyboard = { onFocus: ignore, onBlur: ignore };

/** A browser moves the page above its keyboard by itself. */
export const useSheetKeyboard = (_isInSheet: boolean): SheetKeyboard => handlers;
