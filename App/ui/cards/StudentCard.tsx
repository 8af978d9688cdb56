/*
 * Shows a person with photo, name and contact buttons, and on demand attendance figures and a
 * switch. The id drawn from the record ties the parts together: it finds the photo, decides
 * whether one can be requested, and keys the switch. After rendering, an effect asks for a missing
 * photo unless the caller passed `image`.
 */
import { type Ref, useEffect } from 'react';
import { type AccessibilityRole, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useIsConnected } from '../../core/config/useIsConnected';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { ActionSubject } from '../buttons/actionSubject';
import { ContactButtons, type ContactButtonsProps } from '../buttons/ContactButtons';
import { ToggleSwitch, type ToggleSwitchHandle } from '../fields/ToggleSwitch';
import { CirclePhoto } from '../pictures/CirclePhoto';
import { useStudentPhoto } from '../pictures/useStudentPhoto';
import { Card } from './Card';
import { type AssistanceData, StudentCardAssistanceData } from './StudentCardAssistanceData';

/**
 * Records may name the person and the id in different fields. The card takes the first filled one,
 * a student's name before a teacher's.
 */
export interface PersonRecord {
  nombre_alumno?: string | null;
  nombre_profesor?: string | null;
  email?: string | null;
  telefono?: string | null;
  /** A web address. */
  informacion_complementaria?: string | null;
  codigo_persona?: string | number | null;
  persona?: string | number | null;
  idg_riu?: string | number | null;
}

export interface StudentCardProps extends Pick<ContactButtonsProps, 'navigation' | 'onCloseModal'> {
  data: PersonRecord;
  /** A photo that the caller chose; when given, even null, the card asks for none itself. */
  image?: string | null;
  showSwitch?: boolean;
  switchDefaultState?: boolean;
  /** The switch follows its changes. */
  switchValue?: boolean;
  /**
   * Passed on as whether the switch can be used; it doesn't hide the switch, which `showSwitch`
   * alone decides.
   */
  availableSwitch?: boolean;
  onSwitchChange?: (value: boolean) => void;
  switchRef?: Ref<ToggleSwitchHandle>;
  assistanceData?: AssistanceData;
  /** The plain card look, instead of a row of one list. */
  transparent?: boolean;
  /** No card of its own: it stands in another one. */
  isInCard?: boolean;
  /**
   * The role of the name only, not of the whole card.
   */
  accessibilityRole?: AccessibilityRole;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    listRow: { borderTopWidth: dimensions.border_m, borderTopColor: colors.separator, borderRadius: 0 },
    inCard: { padding: 0 },
    row: { flexDirection: 'row' },
    person: { flex: 1, marginLeft: dimensions.margin_s },
    switch: { alignSelf: 'center', marginLeft: dimensions.margin_s },
    assistance: { marginTop: dimensions.margin_s },
    name: { ...fonts.mediumRegular, color: colors.general_1, paddingRight: dimensions.margin_l, flexShrink: 1 },
  });

export function StudentCard({
  data,
  image,
  navigation,
  onCloseModal,
  showSwitch,
  switchDefaultState,
  switchValue,
  availableSwitch,
  onSwitchChange,
  switchRef,
  assistanceData,
  transparent,
  isInCard,
  accessibilityRole = 'header',
  style,
}: StudentCardProps) {
  const styles = useStyles(getStyles);
  // `||` skips null, empty strings and 0, so a `codigo_persona` of 0 gives way to `persona`. The
  // result is a string in any case: a `persona` of 7 becomes '7', and a record without ids gives
  // ''.
  const id = String(data.codigo_persona || data.persona || data.idg_riu || '');
  // Called even with an empty id, since a hook can't be skipped; the uses below check the id
  // themselves.
  const { photo, requestPhoto } = useStudentPhoto(id);
  const name = data.nombre_alumno || data.nombre_profesor;
  const isConnected = useIsConnected();
  // Runs at the start, for another id and when the connection changes, so a photo that is still
  // missing is asked for again once the device is back online. `photo` isn't a dependency: a
  // result, even null, doesn't by itself start another request. The comparison with undefined
  // matters, because a null `image` is the caller's choice and must prevent the request.
  useEffect(() => {
    if (id && image === undefined && !photo) requestPhoto();
  }, [id, isConnected]);
  // An empty `image` falls back to the photo at hand. Without an id the picture gets null instead
  // of undefined, which means that there is none rather than that it is still to come, so the
  // neutral picture appears. The id as the switch's key makes React build a new switch for another
  // person, so one person's position isn't carried over to the next.
  return (
    <Card
      notShadow={isInCard}
      style={[!transparent && !isInCard && styles.listRow, style]}
      contentStyle={isInCard && styles.inCard}
      testID="StudentCard"
    >
      <View style={styles.row}>
        <CirclePhoto
          imageUri={image || (id ? photo : null)}
          namePhoto={`${t('accessibility_photo_for')} ${name || t('student_photo')}`}
        />
        <View style={styles.person}>
          {!!name && (
            <Text style={styles.name} accessible accessibilityRole={accessibilityRole}>
              {name}
            </Text>
          )}
          <ActionSubject value={name}>
            <ContactButtons
              email={data.email}
              phone={data.telefono}
              link={data.informacion_complementaria}
              navigation={navigation}
              onCloseModal={onCloseModal}
            />
          </ActionSubject>
          {assistanceData && <StudentCardAssistanceData data={assistanceData} style={styles.assistance} />}
        </View>
        {showSwitch && (
          // Lists render other people in the same card: each has a switch of its own.
          <ToggleSwitch
            key={id}
            ref={switchRef}
            defaultValue={switchDefaultState}
            value={switchValue}
            isEnabled={availableSwitch}
            accessibilityLabel={name ?? undefined}
            onChange={onSwitchChange}
            style={styles.switch}
          />
        )}
      </View>
    </Card>
  );
}
