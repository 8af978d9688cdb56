/*
 * Joins two requests in one list: the exam types fill the drop-down of the header, and the chosen
 * one decides which marks are asked for. The marks come back through the slice and are shown as a
 * list of a single result. A result with pending receipts gets a message in place of its marks.
 */
import { useMemo } from 'react';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { EntryHeader } from '../../../ui/headers/EntryHeader';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { useMenuEntry } from '../../shared/menuEntry';
import { useChoice } from '../../shared/useChoice';
import { useOnlineFocus } from '../../shared/useOnlineFocus';
import type { AccessExam } from '../AccessMarksApi';
import AccessMarksActions from '../accessMarksSlice';
import { Content } from '../components/Content';

/**
 * Stands outside the component, so useChoice gets the same function on every render.
 */
const itself = (exam: AccessExam) => exam;

/** The results of a candidate's entrance exams, one exam at a time. */
export function AccessMarksScreen() {
  const dispatch = useAppDispatch();
  const { types, marks, loading, isServiceError, isTypeServiceError } = useSlice(
    'accessMarks',
    'types',
    'marks',
    'loading',
    'isServiceError',
    'isTypeServiceError',
  );
  const [exam, chooseExam] = useChoice(types, itself);
  // A missing list of types and an empty one both lead to a request; types that are there already
  // are kept.
  useOnlineFocus(() => {
    if (!types?.length) dispatch(AccessMarksActions.accessMarkTypesRequest());
  });
  // The first argument is undefined while there are no types, null when there are types but no
  // exam is chosen, and otherwise the exam. The one record of marks becomes a page of one item,
  // memoised so that a new array appears only when the marks change. Until an exam is chosen, the
  // error that counts is that of the types.
  const results = usePagedRequest(
    types ? (exam ?? null) : undefined,
    (chosen) => dispatch(AccessMarksActions.accessMarksDetailRequest(chosen)),
    {
      newPage: useMemo(() => marks && [marks], [marks]),
      loading,
      isServiceError: exam ? isServiceError : isTypeServiceError,
      hasMorePages: false,
    },
  );
  return (
    <PublishedList
      {...results}
      header={
        <EntryHeader
          entry={useMenuEntry()}
          dropDownItems={types ?? undefined}
          dropDownItem={exam}
          getItemTitle={({ name }) => name}
          onSelectDropDown={chooseExam}
        />
      }
      renderItem={(result) =>
        result.recibos_pendientes === 'S' ? (
          <ErrorMessage title={t('access_marks_pending_receipts')} />
        ) : (
          <Content accessMarks={result} type={exam?.codigo_prueba} />
        )
      }
      emptyMessage={<ErrorMessage title={t('access_marks_empty')} />}
    />
  );
}
