import { useState } from 'react';
import { t } from '../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../core/store/hooks';
import { usePagedRequest } from '../shared/lists/usePagedRequest';
import { useMenuEntry } from '../shared/menuEntry';
import type { Collective } from '../shared/rrhh/collectives';
import { useChoice } from '../shared/useChoice';
import type { AbsenceType } from './AbsencesPermissionsApi';
import AbsencesPermissionsActions from './absencesPermissionsSlice';

const tidOf = ({ tid }: Collective) => tid;

/**
 * The collective for which an employee asks, and one of its types of leave: the first ones until others are chosen, or
 * those `chosenBefore`. With the props of the fields that choose them.
 */
export function useAbsenceType(chosenBefore: { collective?: string; type?: AbsenceType } = {}) {
  const dispatch = useAppDispatch();
  const title = useMenuEntry()?.title ?? undefined;
  const lists = useSlice('absencesPermissions', 'collectives', 'types');
  const collectives = usePagedRequest(
    '',
    () => dispatch(AbsencesPermissionsActions.collectivesRequest()),
    lists.collectives,
  );
  const [collective, chooseCollective] = useChoice(collectives.newPage, tidOf, chosenBefore.collective);
  // What was chosen before is there at once.
  const code = collective?.tid ?? chosenBefore.collective;
  const types = usePagedRequest(
    code ?? (collectives.isAnswered ? null : undefined),
    (of, page) => dispatch(AbsencesPermissionsActions.absenceTypesRequest(of, page)),
    lists.types,
  );

  // Held here, because further pages take the place of the first one.
  const [choice, setChoice] = useState({
    of: chosenBefore.type && chosenBefore.collective,
    type: chosenBefore.type,
  });
  const isChosen = code !== undefined && choice.of === code;
  if (code && !isChosen && types.isAnswered) setChoice({ of: code, type: types.newPage[0] });

  const awaited = code ? types : collectives;
  return {
    collective: code,
    type: isChosen ? choice.type : undefined,
    /** The type is there, or is known to be missing. */
    isChosen,
    /** Some type was there before: another collective's types don't take a form away while they load. */
    wasChosen: choice.of !== undefined,
    isLoading: awaited.isLoading,
    /** Why there is no choice; "empty" when the person belongs to no collective. */
    message: isChosen ? undefined : awaited.message,
    collectiveTags: {
      tags: collectives.newPage,
      defaultTagId: code,
      onPressTag: (tid: string | null) => chooseCollective(tid ?? undefined),
      accessibilityLabel: t('absences_permissions_collective_applicant'),
    },
    typeSelector: {
      // The selector tells that a page is missing, and asks for it again.
      options: types.isAnswered && !types.retry ? types.newPage : null,
      value: isChosen ? choice.type : undefined,
      onChange: (type: AbsenceType | null) => setChoice({ of: code, type: type ?? undefined }),
      getNewPage: (_search: string | undefined, page: number) => types.requestPage(page),
      hasMorePages: types.hasMorePages,
      loading: types.isLoading,
      itemName: ({ nombre_ausencia }: AbsenceType) => nombre_ausencia,
      itemKey: ({ id_ausencia }: AbsenceType) => id_ausencia,
      defaultValue: t('absences_permissions_type_placeholder'),
      screenName: title,
      isDeselectable: false,
    },
  };
}
