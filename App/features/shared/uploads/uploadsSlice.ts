import { defineSlice } from '../../../core/store/defineSlice';
import { changeDraft, type FormDrafts } from '../formDrafts';

declare module '../../../core/store/StoreState' {
  interface StoreState {
    /** Its drafts are the descriptions of files that couldn't be sent, each by what the file was for. */
    uploads: FormDrafts<string>;
  }
}

export const uploadsSlice = defineSlice(
  'uploads',
  { drafts: [] },
  { uploadDraftChanged: (form: string, filled: string | null) => ({ form, filled }) },
  { uploadDraftChanged: changeDraft },
);

export default uploadsSlice.Actions;
