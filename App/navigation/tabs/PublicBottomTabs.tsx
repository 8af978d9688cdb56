/*
 * Renders the bar for visitors with public access. A tab marked as a phone button leads out of the
 * app to a call or a WhatsApp chat, handled here; any other is drawn as a text button and reported
 * to the parent. The number shown is also the number dialled, so its formatting in
 * getPublicBottomTabs matters for both.
 */
import { StyleSheet, Text, View } from 'react-native';
import { readableColor } from '../../core/theme/readableColor';
import { scaleSize } from '../../core/theme/scaleSize';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { FullButton } from '../../ui/buttons/FullButton';
import { Touchable } from '../../ui/buttons/Touchable';
import { openOutside } from '../../ui/openOutside';
import { selectorLabel } from '../../ui/texts/accessibilityTexts';
import { BottomBar } from './BottomBar';
import type { PublicTab } from './bottomTabs';

interface PublicBottomTabsProps {
  tabs: readonly PublicTab[];
  /**
   * Receives the tabs that aren't phone buttons; those have a key to navigate by, which a phone
   * button lacks.
   */
  onPressTab: (tab: PublicTab) => void;
}

/**
 * `place` and `phone` both have flex 1, so help and number share the row equally, and either one
 * fills it when alone. The line between them is the right border of `help`.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      marginHorizontal: dimensions.margin_m,
      // The button's invisible frame is higher than the bar: in the browser the whole page could be scrolled by the rest.
      overflow: 'hidden',
    },
    place: { flex: 1 },
    help: {
      height: dimensions.margin_xl,
      borderWidth: 0,
      borderRadius: 0,
      borderRightWidth: dimensions.border_m,
      borderRightColor: colors.general_3,
    },
    phone: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      paddingLeft: dimensions.margin_m,
    },
    number: {
      ...fonts.roboto_regular_15,
      lineHeight: scaleSize(16),
      color: colors.general_1,
      marginLeft: dimensions.margin_s,
    },
  });

/**
 * The WhatsApp link takes digits alone, so the sign and the blanks are stripped: "+34 60 000 00
 * 00" becomes 34600000000. The title must therefore already contain the country code where one is
 * known. A plain call passes the title on as it is shown.
 */
function call({ title, isWhatsapp }: PublicTab): void {
  openOutside(isWhatsapp ? `whatsapp://send?phone=${title.replace(/\D/g, '')}` : `tel:${title}`);
}

/**
 * BottomBar gets no role here, unlike in GeneralBottomTabs: these are buttons, none of which is
 * ever selected. The phone button has no key of its own, so it uses the constant "phone"; that
 * holds as long as the list has at most one, as getPublicBottomTabs ensures.
 */
export function PublicBottomTabs({ tabs, onPressTab }: PublicBottomTabsProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const image = { width: dimensions.icon_size, height: dimensions.icon_size };
  return (
    <BottomBar label={selectorLabel('menu', undefined, tabs)} testID="PublicBottomTabs">
      <View style={styles.row}>
        {tabs.map((tab) =>
          tab.isPhoneButton ? (
            <Touchable key="phone" style={styles.phone} onPress={() => call(tab)}>
              {tab.isWhatsapp ? (
                <images.whatsapp {...image} />
              ) : (
                <images.phone
                  {...image}
                  stroke={readableColor(colors.terciary, colors.base)}
                  strokeWidth={dimensions.icons_stroke_width}
                />
              )}
              <Text style={styles.number} numberOfLines={1}>
                {tab.title}
              </Text>
            </Touchable>
          ) : (
            <FullButton
              key={tab.key}
              title={tab.title}
              useInvertedStyle
              // Without a shadow of its own on the bar.
              useLinkStyle
              onPress={() => onPressTab(tab)}
              style={styles.place}
              contentStyle={styles.help}
            />
          ),
        )}
      </View>
    </BottomBar>
  );
}
