/*
 * Draws one tweet as a pressable card: a header line, the text, and at most one medium, chosen by
 * the first attachment. `TweetCard` settles the medium and the background, while `TweetHeader`
 * decides what the header names. Without a tweet the same frame holds a placeholder. The card
 * opens nothing itself and hands the pressed tweet back to its caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { parseDateSmall } from '../../../core/DateUtils';
import { t } from '../../../core/i18n/Translator';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { BasicPlaceholder } from '../../../ui/placeholders/BasicPlaceholder';
import type { TweetUser } from '../TwitterApi';
import type { Tweet } from '../twitterSlice';
import { BackgroundLogoView } from './BackgroundLogoView';
import { Images } from './Images';
import { VideoCapture } from './VideoCapture';

interface TweetCardProps {
  /** Absent: a placeholder, which can't be pressed. */
  tweet?: Tweet;
  user?: TweetUser;
  /**
   * Gets the tweet itself, so the caller can build an address from its id. Without this function a
   * press does nothing.
   */
  onPress?: (tweet: Tweet) => void;
}

/**
 * `logo` moves the background picture down and partly past the right edge, where the layer in
 * `BackgroundLogoView` cuts it off. The automatic left margin of `link` takes up the free width
 * and so pushes the icon to the end of the header.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    container: { margin: dimensions.margin_s / 2, width: dimensions.size_328 },
    card: { flexGrow: 1, overflow: 'hidden' },
    /** As tall as a tweet with a photo, or what is below the row would jump when the tweets come. */
    placeholder: { height: dimensions.size_264 },
    cardContent: { padding: 0 },
    content: { padding: dimensions.margin_m, gap: dimensions.margin_s },
    header: { flexDirection: 'row', alignItems: 'center' },
    retweet: { marginRight: dimensions.margin_s / 2 },
    // The handle gives way first.
    title: { ...fonts.roboto_bold_14, color: colors.general_2, flexShrink: 0, maxWidth: '50%' },
    detail: { ...fonts.regular, color: colors.general_2, marginLeft: dimensions.margin_s / 2 },
    handle: { flexShrink: 1 },
    date: { flexShrink: 0 },
    link: { marginLeft: 'auto', paddingLeft: dimensions.margin_s },
    description: { ...fonts.regular, color: colors.general_1 },
    logo: { top: dimensions.size_191, right: -dimensions.size_40 },
  });

/**
 * For a retweet a translated label replaces the name and the handle is left out, because `user`
 * belongs to the list as a whole and isn't the author of the quoted text.
 */
function TweetHeader({ tweet: { isRetweet, date }, user }: { tweet: Tweet; user?: TweetUser }) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // An empty result leaves out the whole date, its full stop included.
  const day = parseDateSmall(date);
  return (
    <View style={styles.header}>
      {isRetweet && (
        <images.repeat
          width={dimensions.icon_size_xsmall}
          height={dimensions.icon_size_xsmall}
          stroke={colors.general_2}
          style={styles.retweet}
        />
      )}
      <Text style={styles.title} numberOfLines={1}>
        {isRetweet ? t('tweets_retweet') : user?.name}
      </Text>
      {!isRetweet && !!user?.username && (
        <Text style={[styles.detail, styles.handle]} numberOfLines={1}>
          {`@${user.username}  ·  `}
        </Text>
      )}
      {!!day && <Text style={[styles.detail, styles.date]}>{`${day}.`}</Text>}
      <View style={styles.link}>
        <images.externalLink
          width={dimensions.icon_size_small}
          height={dimensions.icon_size_small}
          stroke={readableColor(colors.terciary, colors.base)}
        />
      </View>
    </View>
  );
}

export function TweetCard({ tweet, user, onPress }: TweetCardProps) {
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The hooks stand above this return because React needs them called in the same order on each
  // render, also when a placeholder becomes a tweet.
  if (!tweet) {
    return (
      <Card containerStyle={styles.container} style={[styles.card, styles.placeholder]}>
        <BasicPlaceholder />
      </Card>
    );
  }
  // The rest of the attachments merely decide the badge on a photo. The first can be undefined
  // when the reply didn't describe it: `[undefined, photo]` previews nothing and gets the
  // background picture, as does a tweet without attachments.
  const [preview, ...others] = tweet.attachments ?? [];
  return (
    <Card
      containerStyle={styles.container}
      style={styles.card}
      contentStyle={styles.cardContent}
      onPress={() => onPress?.(tweet)}
    >
      <BackgroundLogoView
        style={styles.content}
        logo={preview ? undefined : images.backgroundTweet}
        logoSize={dimensions.size_196}
        logoStyle={styles.logo}
      >
        <TweetHeader tweet={tweet} user={user} />
        <Text style={styles.description}>{tweet.description}</Text>
        {preview?.type === 'video' && <VideoCapture video={preview.preview_image_url} />}
        {preview?.type === 'photo' && <Images image={preview.url} moreImages={others.length > 0} />}
      </BackgroundLogoView>
    </Card>
  );
}
