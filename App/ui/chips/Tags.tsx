/*
 * Holds the active keys for BasicTags, which draws the chips and hands back the new list after a
 * press. The list is stored here first and then passed to onPress, while resetActiveTags stores
 * without reporting.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { BasicTags, type BasicTagsProps } from './BasicTags';
import type { TagKey } from './tagItem';

interface TagsHandle<Key extends TagKey = TagKey> {
  /** Makes these the active chips and reports nothing. */
  resetActiveTags: (activeTags: readonly Key[]) => void;
}

/**
 * The props that go to BasicTags untouched; those that Tags handles itself stay out.
 */
type PassedOn =
  'tags' | 'allowMultipleSelection' | 'allowDeselectAll' | 'academicTags' | 'showSettingsTag' | 'onPressSettings';

export interface TagsProps<Key extends TagKey = TagKey> extends Pick<BasicTagsProps<Key>, PassedOn> {
  ref?: Ref<TagsHandle<Key>>;
  /** The active chips at first. */
  defaultActiveTags?: readonly Key[];
  onPress?: (activeTags: Key[]) => void;
  accessibilityLabel?: string;
  onLoad?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
}

/** Chips that keep their own choice. */
export function Tags<Key extends TagKey = TagKey>({
  ref,
  defaultActiveTags = [],
  onPress,
  accessibilityLabel,
  onLoad,
  style,
  ...chips
}: TagsProps<Key>) {
  // The defaults count only at mount; later changes come from presses or the ref.
  const [activeTags, setActiveTags] = useState(defaultActiveTags);
  // React keeps a state setter the same between renders, so the handle needs no dependencies.
  useImperativeHandle(ref, () => ({ resetActiveTags: setActiveTags }), []);
  return (
    <View style={style} onLayout={onLoad}>
      <BasicTags
        {...chips}
        activeTags={activeTags}
        onPressTag={(pressed) => {
          setActiveTags(pressed);
          onPress?.(pressed);
        }}
        accesibilityLabel={accessibilityLabel}
        testID="tag"
      />
    </View>
  );
}
