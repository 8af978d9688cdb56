import { ScreenViewContent, type ScreenViewContentProps } from './ScreenViewContent';

/** The frame of a page inside a full-screen sheet: the screen below goes on answering the back button. */
export const ScreenViewModal = (props: Omit<ScreenViewContentProps, 'backModalRef' | 'logout' | 'role'>) => (
  <ScreenViewContent {...props} />
);
