import type { UserState } from '../user/userSlice';
import type { StoreState } from './StoreState';
import { provideStore } from './storeAccess';

/** For tests: who is signed in, for what reads it while it draws and needs no store besides. */
export const provideUser = (user: Partial<UserState>) => provideStore({ getState: () => ({ user }) as StoreState });
