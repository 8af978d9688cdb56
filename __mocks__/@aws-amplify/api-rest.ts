/**
 * Bare mocks: a call gives undefined until a test sets an answer.
 */
export const [get, post, put, del] = [jest.fn(), jest.fn(), jest.fn(), jest.fn()];
