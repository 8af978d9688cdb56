/** The names of a lost connection and of a wait that was too long; a refused sign-in has the platform's own names. */
const UNANSWERED = ['NetworkError', 'Error'];

/** Whether a sign-in failed before anyone looked at the password. */
export const isUnanswered = (error: unknown): boolean => error instanceof Error && UNANSWERED.includes(error.name);
