import type { StoreState } from '../core/store/StoreState';
import { provideStore } from '../core/store/storeAccess';
import type { UserState } from '../core/user/userSlice';

/** For tests: who is signed in, for what reads it while it renders and needs no store besides. */
export const provideUser = (user: Partial<UserState>) => provideStore({ getState: () => ({ user }) as StoreState });
