import isEqual from 'fast-deep-equal';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import dayjs from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { FloatingLabelInputCard } from '../../../ui/fields/FloatingLabelInputCard';
import { InputBox } from '../../../ui/fields/InputBox';
import { ToggleSwitch } from '../../../ui/fields/ToggleSwitch';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { ACTIVE_STUDENT, type TutorObservation } from '../../shared/tutoring/tutoring';
import type { ObservationForm, ObservationText, TutoredProgram, TutoredStudent } from '../TutoredStudentsApi';
import TutoredStudentsActions, { draftKey } from '../tutoredStudentsSlice';
import { TutorStatus } from './TutorStatus';

export interface EditObservationModalHandle {
  /** Without an observation it begins a new one. */
  open: (observation?: TutorObservation) => void;
}

interface EditObservationModalProps {
  ref?: Ref<EditObservationModalHandle>;
  student: TutoredStudent;
  program?: TutoredProgram;
  save: (data: ObservationForm, add: boolean, code: TutorObservation['codnum']) => void;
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

/** The sheet in which a tutor writes or changes an observation. What isn't saved is there when it is opened again. */
export function EditObservationModal({ ref, student, program, save }: EditObservationModalProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const sheet = useRef<BottomModalHandle>(null);
  const drafts = useAppSelector(({ tutoredStudents }) => tutoredStudents.drafts);
  const [{ observation, openedAt }, setOpened] = useState<{ observation?: TutorObservation; openedAt: number }>({
    openedAt: 0,
  });
  const readDraft = (opened?: TutorObservation) => {
    const key = draftKey(student.idg_riu_alumno ?? '', opened?.codnum);
    const saved = readText(opened ?? {});
    return { key, saved, text: drafts[key] ?? saved };
  };
  const { key, saved, text } = readDraft(observation);

  // What is pressed in the sheet may belong to the drawing before the last letter.
  const typed = useRef(text);
  useImperativeHandle(ref, () => ({
    open(opened) {
      typed.current = readDraft(opened).text;
      setOpened({ observation: opened, openedAt: Date.now() });
      sheet.current?.open();
    },
  }));
  const change = (changes: Partial<ObservationText>) => {
    typed.current = { ...typed.current, ...changes };
    const isUndone = isEqual(typed.current, saved);
    dispatch(TutoredStudentsActions.draftTutoredObservation(key, isUndone ? undefined : typed.current));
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
    save(observation ? typed.current : { ...typed.current, ...origin }, !observation, observation?.codnum);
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
