import LottieView from 'lottie-react-native';
import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type AnimationData, type AnimationName, loadAnimation } from '../../Assets/animations/animations';

export interface LottieAnimationProps {
  name: AnimationName;
  /** Fills all forms of the animation; without it they keep their own colours. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** Plays one of the app's animations over and over. */
export function LottieAnimation({ name, color, style }: LottieAnimationProps) {
  const [source, setSource] = useState<AnimationData>();
  useEffect(() => {
    let isShown = true;
    loadAnimation(name, color).then((data) => isShown && setSource(data));
    return () => {
      isShown = false;
    };
  }, [name, color]);
  return source ? <LottieView source={source} autoPlay loop style={style} /> : <View style={style} />;
}
