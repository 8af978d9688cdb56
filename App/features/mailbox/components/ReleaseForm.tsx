/*
 * Gathers a message about one topic and sends it. Most fields merge their changes into `form`
 * through `fill`, while the phone and its prefix are kept apart and joined on sending. The first
 * values come from a kept draft about the same topic, if there is one. `requestForm` tells the
 * draft that a sending begins and passes the message to `useChange`, which reports the end to the
 * draft and leaves the screen on success.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useMemo, useRef, useState } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { type FilePayload, launchCameraApp, launchLibraryApp, pickDocument } from '../../../core/pickFile';
import { ScreenCodes } from '../../../core/screenCodes';
import { useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { Card } from '../../../ui/cards/Card';
import { TagGroup } from '../../../ui/chips/TagGroup';
import { CheckBox } from '../../../ui/fields/CheckBox';
import { FileSources } from '../../../ui/fields/FileSources';
import { FloatingLabelInputCard } from '../../../ui/fields/FloatingLabelInputCard';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { InputBox } from '../../../ui/fields/InputBox';
import { useChange } from '../../../ui/hooks/useChange';
import { Loading } from '../../../ui/messages/Loading';
import { KeyboardScrollView } from '../../../ui/screens/KeyboardScrollView';
import { usePhoneCountry } from '../../shared/CountryPhonePrefixes';
import { useFormDraft, useRefusedDraft } from '../../shared/drafts/useFormDraft';
import { PhoneFields } from '../../shared/PhoneFields';
import type { MailboxReleaseForm, MailboxTopic } from '../CommunicationMailboxApi';
import { CommunicationMailboxActions } from '../communicationMailboxSlice';
import { GeolocationButton } from './GeolocationButton';
import { TopicIcon } from './TopicIcon';
import { UploadCard } from './UploadCard';

/**
 * The prefix and the phone are saved beside the form because each has a field of its own, and the
 * form's `telefono` is put together only for the request.
 */
declare module '../../shared/drafts/draftsSlice' {
  interface Drafts {
    releases: { form: MailboxReleaseForm; prefix: string; phone: string };
  }
}

interface ReleaseFormProps {
  topic: MailboxTopic;
  title?: string;
  /**
   * Drawn inside the scroll view, so it scrolls with the fields.
   */
  header: ReactNode;
}

/** More are chosen on a page of their own, and none is chosen at first. */
const MAX_CHIPS = 3;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    form: { gap: dimensions.margin_m, padding: dimensions.margin_m },
    heading: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_m },
    texts: { flex: 1, gap: dimensions.margin_s / 2 },
    introduction: { ...fonts.regular, color: colors.general_2 },
    topic: { ...fonts.mediumBold, color: colors.general_1 },
    // The bar brings room for its shadow.
    chips: { marginVertical: -dimensions.margin_s },
    caption: { ...fonts.regular, color: colors.general_2, marginBottom: dimensions.margin_s },
    sources: { padding: 0 },
    terms: fonts.small,
  });

/** A message about one topic. It stays as it is until it has arrived. */
export function ReleaseForm({ topic, title, header }: ReleaseFormProps) {
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const { isGuest, isPublicAccess } = useSlice('user', 'isGuest', 'isPublicAccess');

  const { id, confirmation_message: confirmation } = topic;
  // One without a name can't be told from the others.
  const categories = useMemo(() => topic.mailbox_categories.filter(({ name }) => name), [topic]);
  // Up to three categories are shown as chips, with the first one chosen from the start. With
  // four, the selector is shown instead, `tipo` begins undefined and the person has to choose.
  const hasChips = categories.length <= MAX_CHIPS;
  // A draft is taken up only if it is about this topic: one with `tema` 2 is passed over when
  // topic 1 is open.
  const { filled: begun, keep } = useFormDraft('releases', undefined, (draft) => draft.form.tema === id);
  // React reads this value at the first render only, like those of the prefix and the phone below.
  // Later changes have to go through the setters.
  const [form, setForm] = useState<MailboxReleaseForm>(
    begun?.form ?? { tema: id, tipo: hasChips ? categories[0]?.tid : undefined },
  );
  // Merges into the latest form, not the one of the render that made the call. A photo or a
  // position that arrives late thus keeps what was typed in the meantime.
  const fill = (changes: Partial<MailboxReleaseForm>) => setForm((last) => ({ ...last, ...changes }));
  const country = usePhoneCountry();
  // `??` passes over null and undefined alone, so a draft whose prefix was left empty stays empty
  // instead of taking the country's.
  const [prefix, setPrefix] = useState(begun?.prefix ?? country?.prefix ?? '');
  const [phone, setPhone] = useState(begun?.phone ?? '');
  // Not part of the draft, so the terms have to be accepted again even when the rest is filled in
  // from one.
  const [isAccepted, setIsAccepted] = useState(false);

  // These two are the targets of `nextField`: the name leads to the surname, and the surname to
  // the email.
  const surname = useRef<TextInput>(null);
  const email = useRef<TextInput>(null);

  // Attaches what `choose` gives as a document or as an image. If it rejects, `fill` is never
  // reached and the earlier attachment stays.
  const attach = async (field: 'archivo' | 'imagen', choose: () => Promise<FilePayload>) => {
    try {
      const file = await choose();
      // Both fields are emptied and then the chosen one is set, so a new photo replaces a
      // document. `[field]` must come last, or the emptying would wipe the new file.
      fill({ archivo: undefined, imagen: undefined, [field]: file });
    } catch (reason) {
      console.log('Error: ', reason);
    }
  };
  // A ref changes at once, whereas state would wait for a render and let two quick presses both
  // open the camera.
  const isPhotographing = useRef(false);
  const photograph = async () => {
    if (isPhotographing.current) return;
    isPhotographing.current = true;
    await attach('imagen', launchCameraApp);
    // `attach` catches a rejection itself, so this line also runs when no photo was taken, and the
    // camera can be opened again.
    isPhotographing.current = false;
  };
  const attached = form.archivo ?? form.imagen;

  // `filled` is made anew at each render, so it holds the fields as they stand, with the phone
  // still in two parts. `isKept` tells whether this form was begun from a draft.
  const draft = useRefusedDraft({
    filled: { form, prefix, phone },
    isKept: !!begun,
    isNew: true,
    keep,
  });
  // Going back is tied to success alone: after a failure the screen stays, with everything that
  // was written. `onEnd` hands the outcome to the draft.
  const release = useChange({
    success: t('toast_success'),
    failure: t('toast_error'),
    onSuccess: navigation.goBack,
    onEnd: draft.onEnd,
  });
  // The comment, the email and the phone are required, the prefix isn't. A category is required
  // only with the selector, since a topic with chips may have no category at all. Comparing with
  // undefined lets a `tid` of 0 count as chosen. The terms and a running request are checked at
  // the button.
  const isSendable = !!form.comentario && !!form.email && !!phone && (hasChips || form.tipo !== undefined);
  const requestForm = () => {
    // Comes before the request is sent, so the draft hears of the start before `onEnd` can tell it
    // the end.
    draft.onSend();
    // "+34" and "600" become "+34 600". Without a prefix the filter drops the empty part, so there
    // is no space in front. The result goes into a copy of the form, and a second try joins the
    // two parts afresh.
    const telefono = [prefix, phone].filter(Boolean).join(' ');
    release.send(
      CommunicationMailboxActions.createReleaseMailboxRequest({ ...form, telefono }, confirmation),
      topic.name,
    );
  };

  // Guests and public visitors get fields for their name and surname; for a member the workflow
  // puts in the name stored on the device. The text fields take the form's values as defaults and
  // report changes back, so a draft has to be there at the first render to show in them. The
  // attachment card takes the place of the file sources while a file is attached, and deleting it
  // brings them back.
  return (
    <>
      <KeyboardScrollView>
        {header}
        <View style={styles.form}>
          <View style={styles.heading}>
            <TopicIcon topic={topic} />
            <View style={styles.texts}>
              <Text style={styles.introduction} accessibilityRole="header">
                {t('communication_mailbox_introduction')}
              </Text>
              {!!topic.name && <Text style={styles.topic}>{topic.name}</Text>}
            </View>
          </View>
          {hasChips ? (
            <TagGroup
              tags={categories.map(({ tid, name }) => ({ tid, name: name ?? '' }))}
              defaultTagId={form.tipo}
              onPressTag={(tid) => fill({ tipo: tid ?? undefined })}
              accessibilityLabel={t('training_category')}
              style={styles.chips}
            />
          ) : (
            <FullScreenTextSelector
              options={categories}
              itemName={({ name }) => name}
              itemKey={({ tid }) => tid}
              value={categories.find(({ tid }) => tid === form.tipo)}
              onChange={(category) => fill({ tipo: category?.tid })}
              defaultValue={t('mailbox_categories_placeholder')}
              screenName={title}
              labelComplete
              showSearch={false}
            />
          )}
          {(isGuest || isPublicAccess) && (
            <>
              <FloatingLabelInputCard
                label={t('login_registration_name_dk')}
                autoComplete="given-name"
                defaultValue={form.nombre ?? undefined}
                nextField={surname}
                onChangeInput={(nombre) => fill({ nombre })}
              />
              <FloatingLabelInputCard
                libraryRef={surname}
                label={t('login_registration_surname')}
                autoComplete="family-name"
                defaultValue={form.apellidos}
                nextField={email}
                onChangeInput={(apellidos) => fill({ apellidos })}
              />
            </>
          )}
          <FloatingLabelInputCard
            libraryRef={email}
            label={t('communication_mailbox_mail')}
            autoComplete="email"
            defaultValue={form.email}
            onChangeInput={(text) => fill({ email: text })}
          />
          <PhoneFields
            label={t('contracts_phone')}
            screenName={title}
            begun={begun}
            onChangePrefix={setPrefix}
            onChangePhone={setPhone}
          />
          <InputBox
            placeholder={t('communication_mailbox_comment')}
            defaultValue={form.comentario}
            onChangeInput={(comentario) => fill({ comentario })}
          />
          <GeolocationButton isAdded={!!form.localizacion} getGeolocation={(localizacion) => fill({ localizacion })} />
          <View>
            <Text style={styles.caption}>{t('communication_mailbox_form_buttons')}</Text>
            {attached ? (
              <UploadCard title={attached.name} onPressDelete={() => fill({ archivo: undefined, imagen: undefined })} />
            ) : (
              <Card contentStyle={styles.sources}>
                <FileSources
                  onPressDocument={() => attach('archivo', pickDocument)}
                  onPressLibrary={() => attach('imagen', launchLibraryApp)}
                  onPressCamera={photograph}
                />
              </Card>
            )}
          </View>
          <CheckBox
            label={`${t('communication_mailbox_terms')} `}
            labelStyle={styles.terms}
            innerLabel={t('privacy_policy_title')}
            innerLabelOnPress={() => navigation.navigate(ScreenCodes.core.privacyPolicy)}
            onPress={setIsAccepted}
          />
          <FullButton
            title={t('contact_buttons_email')}
            isActive={isAccepted && isSendable && !release.isRunning}
            onPress={requestForm}
          />
        </View>
      </KeyboardScrollView>
      {release.isRunning && <Loading />}
    </>
  );
}
