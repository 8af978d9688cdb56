import isEqual from 'fast-deep-equal';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import dayjs from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch } from '../../../core/store/hooks';
import { currentState } from '../../../core/store/storeAccess';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { FloatingLabelInputCard } from '../../../ui/fields/FloatingLabelInputCard';
import { InputBox } from '../../../ui/fields/InputBox';
import { ToggleSwitch } from '../../../ui/fields/ToggleSwitch';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import type { FormDraft } from '../../shared/sentDraft';
import { ACTIVE_STUDENT, type TutorObservation } from '../../shared/tutoring/tutoring';
import type { ObservationForm, ObservationText, TutoredProgram, TutoredStudent } from '../TutoredStudentsApi';
import TutoredStudentsActions, { type ObservationDraft } from '../tutoredStudentsSlice';
import { TutorStatus } from './TutorStatus';

export interface EditObservationModalHandle {
  /** Without an observation it begins a new one. */
  open: (observation?: TutorObservation) => void;
}

interface EditObservationModalProps {
  ref?: Ref<EditObservationModalHandle>;
  student: TutoredStudent;
  program?: TutoredProgram;
  save: (
    data: ObservationForm,
    add: boolean,
    code: TutorObservation['codnum'],
    draft: FormDraft<ObservationDraft>,
  ) => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    form: { gap: dimensions.margin_m },
    title: { ...fonts.bold, color: colors.general_1 },
    visibility: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s },
    label: { ...fonts.regular, color: colors.general_1, flex: 1 },
  });

const readText = ({ asunto_observacion, observacion, observacion_publica }: TutorObservation): ObservationText => ({
  asunto_observacion: asunto_observacion ?? '',
  observacion: observacion ?? '',
  observacion_publica: observacion_publica ?? 'N',
});

/** An observation has one draft. New ones may be on their way while the next one is written. */
function beginForm(student: TutoredStudent, observation?: TutorObservation) {
  const about = `${student.idg_riu_alumno}/${observation?.codnum ?? ''}`;
  const draft = currentState()
    .tutoredStudents.drafts.filter(({ filled }) => filled.about === about)
    .at(-1);
  const openedAt = Date.now();
  const saved = readText(observation ?? {});
  const form = draft?.form ?? (observation ? about : `${about}${openedAt}`);
  return { observation, openedAt, saved, about, form, text: draft?.filled.text ?? saved };
}

/**
 * The sheet in which a tutor writes or changes an observation. What isn't saved is there when it is opened again; a new one
 * that is on its way isn't.
 */
export function EditObservationModal({ ref, student, program, save }: EditObservationModalProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const sheet = useRef<BottomModalHandle>(null);
  const [{ observation, openedAt, saved, about, form }, setOpened] = useState(() => beginForm(student));
  const [text, setText] = useState(saved);

  // What is pressed in the sheet may belong to the drawing before the last letter.
  const typed = useRef(text);
  const write = (next: ObservationText) => {
    typed.current = next;
    setText(next);
  };
  useImperativeHandle(ref, () => ({
    open(opened) {
      const begun = beginForm(student, opened);
      setOpened(begun);
      write(begun.text);
      sheet.current?.open();
    },
  }));
  const setDraft = (filled: ObservationDraft | null) =>
    dispatch(TutoredStudentsActions.draftTutoredObservation(form, filled));
  const change = (changes: Partial<ObservationText>) => {
    write({ ...typed.current, ...changes });
    setDraft(isEqual(typed.current, saved) ? null : { about, text: typed.current });
  };
  const isPublic = text.observacion_publica === 'S';
  const visibility = t(isPublic ? 'tutored_students_modal_public' : 'tutored_students_modal_hidden');

  const send = () => {
    const origin = {
      codigo_tutoria: student.codigo_tutoria,
      codigo_expediente: student.numero_expediente,
      codigo_programa: program?.codigo_programa,
      fecha_insercion: dayjs.utc(openedAt).format('YYYY-MM-DDTHH:mm:ss[Z]'),
    };
    const data = observation ? typed.current : { ...typed.current, ...origin };
    save(data, !observation, observation?.codnum, { form, filled: { about, text: typed.current } });
    if (!observation) setDraft(null);
    sheet.current?.close();
  };
  return (
    <BottomModal ref={sheet} testID="EditObservationModal">
      <View key={openedAt} style={styles.form}>
        <Text style={styles.title} accessibilityRole="header">
          {t(observation ? 'tutored_students_edit_title' : 'tutored_students_add_title')}
        </Text>
        <FloatingLabelInputCard
          label={`*${t('tutored_students_modal_subject')}`}
          defaultValue={text.asunto_observacion}
          onChangeInput={(asunto_observacion) => change({ asunto_observacion })}
          handleKeyboardEvents
        />
        <InputBox
          placeholder={`*${t('tutored_students_modal_description')}`}
          defaultValue={text.observacion}
          onChangeInput={(observacion) => change({ observacion })}
          handleKeyboardEvents
        />
        <View style={styles.visibility}>
          <ToggleSwitch
            defaultValue={isPublic}
            onChange={(isOn) => change({ observacion_publica: isOn ? 'S' : 'N' })}
            accessibilityLabel={visibility}
          />
          <Text style={styles.label} aria-hidden importantForAccessibility="no" accessibilityElementsHidden>
            {visibility}
          </Text>
        </View>
        {isPublic && student.estado_expediente !== ACTIVE_STUDENT && (
          <TutorStatus text={t('tutored_students_edit_warning')} />
        )}
        <FullButton
          title={t('tutored_students_modal_save')}
          isActive={!isEqual(text, saved) && !!text.asunto_observacion && !!text.observacion}
          onPress={send}
        />
      </View>
    </BottomModal>
  );
}
