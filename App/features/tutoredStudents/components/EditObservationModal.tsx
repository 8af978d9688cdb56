/*
 * Lets a tutor write an observation or change a stored one, in a form inside a bottom sheet. The
 * parent opens it through the ref; each opening records the observation and the time, and that
 * time is the key which mounts the fields afresh. The fields keep unsaved text as a draft under a
 * subject string, and send it with the action that the parent hands in. A new observation whose
 * answer was lost stays in doubt until the same text is found among the tutor's own, and then its
 * draft is dropped.
 */
import isEqual from 'fast-deep-equal';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { now } from '../../../core/clock';
import dayjs from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import { currentState } from '../../../core/store/storeAccess';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { serviceFullDateFormat } from '../../../core/zoneDates';
import { FullButton } from '../../../ui/buttons/FullButton';
import { FloatingLabelInputCard } from '../../../ui/fields/FloatingLabelInputCard';
import { InputBox } from '../../../ui/fields/InputBox';
import { ToggleSwitch } from '../../../ui/fields/ToggleSwitch';
import { useChange } from '../../../ui/hooks/useChange';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { useDrafts } from '../../shared/drafts/useDrafts';
import { useFormDraft, useRefusedDraft } from '../../shared/drafts/useFormDraft';
import { ACTIVE_STUDENT, type TutorObservation } from '../../shared/tutoring/tutoring';
import type { ObservationText, TutoredProgram, TutoredStudent } from '../TutoredStudentsApi';
import type TutoredStudentsActions from '../tutoredStudentsSlice';
import type { Code } from '../tutoredStudentsSlice';
import { TutorStatus } from './TutorStatus';

/**
 * Merges a key into the Drafts interface, so that the draft hooks know the shape kept under
 * 'observations'. It concerns types alone and does nothing at run time.
 */
declare module '../../shared/drafts/draftsSlice' {
  interface Drafts {
    /** About an observation, or a student in a programme. A new one is in doubt when its answer was lost. */
    observations: { about: string; text: ObservationText; isInDoubt: boolean };
  }
}

export interface EditObservationModalHandle {
  /** Without an observation it begins a new one. */
  open: (observation?: TutorObservation) => void;
}

interface EditObservationModalProps {
  ref?: Ref<EditObservationModalHandle>;
  studentId: Code;
  student: TutoredStudent;
  program?: TutoredProgram;
  /** What the tutor has written about the student. */
  own: readonly TutorObservation[];
  /** The request that the form sends. */
  save: typeof TutoredStudentsActions.editTutoredObservationRequest;
}

interface ObservationFieldsProps extends Omit<EditObservationModalProps, 'ref'> {
  observation?: TutorObservation;
  /**
   * Milliseconds. It is the key of the form as well as the insertion time sent with a new
   * observation.
   */
  openedAt: number;
  close: () => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    form: { gap: dimensions.margin_m },
    title: { ...fonts.bold, color: colors.general_1 },
    visibility: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s },
    label: { ...fonts.regular, color: colors.general_1, flex: 1 },
  });

/**
 * Missing fields become '' or 'N', so that a stored observation and a typed one have the same
 * shape and isEqual can compare them. An empty object gives the blank form of a new observation.
 */
const readText = ({ asunto_observacion, observacion, observacion_publica }: TutorObservation): ObservationText => ({
  asunto_observacion: asunto_observacion ?? '',
  observacion: observacion ?? '',
  observacion_publica: observacion_publica ?? 'N',
});

/**
 * All three fields have to match: the same subject and description with another visibility counts
 * as a different observation.
 */
const isAmong = (own: readonly TutorObservation[], text: ObservationText) =>
  own.some((stored) => isEqual(readText(stored), text));

/**
 * Undefined parts are joined as empty text: student 7 in programme P1 gives '7/P1/' for a new
 * observation and '7/P1/3' for the stored one with codnum 3. A new observation thus has one
 * subject for each student and programme.
 */
const nameSubject = (studentId: Code, program?: TutoredProgram, observation?: TutorObservation) =>
  [studentId, program?.codigo_programa, observation?.codnum].join('/');

/** What isn't saved is there when it is opened again; a new one that is on its way isn't. */
function ObservationFields({
  studentId,
  student,
  program,
  own,
  save,
  observation,
  openedAt,
  close,
}: ObservationFieldsProps) {
  const styles = useStyles(getStyles);
  const about = nameSubject(studentId, program, observation);
  // Read once at mounting, so it stays the base for telling whether anything was changed, even if
  // the observation is renewed meanwhile.
  const [saved] = useState(() => readText(observation ?? {}));
  const {
    filled: begun,
    findKept,
    keep,
  } = useFormDraft('observations', { about, text: saved, isInDoubt: false }, (kept) => kept.about === about);
  const [text, setText] = useState(begun.text);
  // Saved again, it would be there twice. The list that has it may come later than the form.
  const [isStored, setIsStored] = useState(false);
  // The doubt belongs to the text with which the form began. Changing it ends the doubt, and
  // typing it back restores it, as the comparison is by value.
  const isInDoubt = begun.isInDoubt && !isStored && isEqual(text, begun.text);
  // State is set while rendering, so React renders again before the old text is shown; isStored
  // then makes isInDoubt false, which ends the repetition. The check by identity spares a form
  // that was typed in, because change makes a new object each time.
  if (isInDoubt && text === begun.text && isAmong(own, text)) {
    setIsStored(true);
    setText(saved);
  }
  // Works on the last state, so two changes made before the next render don't overwrite each
  // other.
  const change = (changes: Partial<ObservationText>) => setText((last) => ({ ...last, ...changes }));
  const draft = useRefusedDraft({
    filled: text,
    isKept: true,
    isNew: !observation,
    // Text equal to the saved one is passed on as null, so an untouched form, or one changed back,
    // leaves no draft behind.
    keep: (kept) => keep(kept && !isEqual(kept, saved) ? { about, text: kept, isInDoubt } : null),
  });
  const saving = useChange({
    success: t('tutored_students_toast_success'),
    failure: t('tutored_students_toast_failure'),
    // For a stored observation the draft is settled only if it still holds the text that was sent;
    // a newer one is left alone. A failed new one is then kept again with its doubt, and this has
    // to come after draft.onEnd to have the last word. If a first try was lost and the second is
    // plainly refused, true || false keeps it in doubt.
    onEnd(isSuccess, mayBeStored = false) {
      // What was changed again meanwhile isn't saved yet.
      if (!observation || isEqual(findKept()?.text, text)) draft.onEnd(isSuccess);
      // A refusal tells nothing of the try before.
      if (!observation && !isSuccess) keep({ about, text, isInDoubt: isInDoubt || mayBeStored });
    },
  });
  const isPublic = text.observacion_publica === 'S';
  const visibility = t(isPublic ? 'tutored_students_modal_public' : 'tutored_students_modal_hidden');

  const send = () => {
    // The insertion time is the moment the form was opened, written in UTC, and not the moment of
    // sending.
    const origin = {
      codigo_tutoria: student.codigo_tutoria,
      codigo_expediente: student.numero_expediente,
      codigo_programa: program?.codigo_programa,
      fecha_insercion: dayjs.utc(openedAt).format(serviceFullDateFormat),
    };
    // Student, programme and time go only with a new observation; a stored one sends just its
    // three text fields, and is pointed out by its codnum in the call below.
    const data = observation ? text : { ...text, ...origin };
    // The draft is told first that a request is on its way. The sheet closes without waiting for
    // the answer, which is left to onEnd.
    draft.onSend();
    saving.send(save(studentId, data, !observation, observation?.codnum), text.asunto_observacion);
    close();
  };
  // The inputs take a defaultValue, so emptying the text would not show in them by itself. When
  // isStored turns true the key changes from 'false' to 'true' and they are mounted again with the
  // blank text. Saving needs a change as well as a subject and a description; making an
  // observation public for a student who isn't active shows a warning but doesn't prevent it.
  return (
    <View key={String(isStored)} style={styles.form}>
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
  );
}

/** The sheet in which a tutor writes or changes an observation. */
export function EditObservationModal({ ref, ...props }: EditObservationModalProps) {
  const sheet = useRef<BottomModalHandle>(null);
  const [opened, setOpened] = useState<Pick<ObservationFieldsProps, 'observation' | 'openedAt'>>({ openedAt: 0 });
  // No dependency list, so the handle is made again at each render.
  useImperativeHandle(ref, () => ({
    open(observation) {
      // A new time means a new key, so opening the same observation twice mounts the form again
      // and looks up its draft anew.
      setOpened({ observation, openedAt: now().valueOf() });
      sheet.current?.open();
    },
  }));
  const { studentId, program, own } = props;
  const { keep } = useDrafts('observations');
  // At once, as a stored one may be changed or deleted before the form is opened.
  useEffect(() => {
    // Without an observation the subject is that of a new one, so drafts of changes to stored
    // observations are passed over. The effect has no dependency list and runs after each render,
    // which catches a list that arrives later.
    const about = nameSubject(studentId, program);
    for (const { form, filled } of currentState().drafts.observations ?? []) {
      // The doubt is required: a draft that merely repeats a stored text, with no lost answer
      // behind it, may be meant and is left. Once dropped it isn't found again by the next run.
      if (filled.isInDoubt && filled.about === about && isAmong(own, filled.text)) keep(form, null);
    }
  });
  return (
    <BottomModal ref={sheet} testID="EditObservationModal">
      <ObservationFields key={opened.openedAt} {...props} {...opened} close={() => sheet.current?.close()} />
    </BottomModal>
  );
}
