/**
 * What answers an action on a workplace. Some also clock the person in or out, which the markings have to know: a slice
 * that takes these creators is told as well.
 */
export const workplaceAnswers = {
  selectSpaceSuccess: (message?: string | null, isClocking?: boolean) => ({ message, isClocking }),
  selectSpaceFailure: (error?: string, isClocking?: boolean) => ({ error, isClocking }),
};

/** Such an action while it is on its way. */
export const CLOCKING_REQUEST = { type: 'SELECT_SPACE_REQUEST', isClocking: true } as const;
