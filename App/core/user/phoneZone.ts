/** Dates are shown in this zone as long as nobody's own is known. */
export const phoneZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;
