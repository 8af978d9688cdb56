import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { loadAnimation } from '../../Assets/animations/animations';
import type { LottieAnimationProps } from './LottieAnimation';

/** The phone's player would fetch a large module from another server, so the browser has a light one of its own. */
export function LottieAnimation({ name, color, style }: LottieAnimationProps) {
  const frame = useRef<HTMLDivElement>(null);
  useEffect(() => {
    let playing: AnimationItem | undefined;
    let isShown = true;
    // Hidden screens stay mounted, and the player would go on drawing for nobody.
    const visibility = new IntersectionObserver(([entry]) => {
      if (entry?.isIntersecting) playing?.play();
      else playing?.pause();
    });
    Promise.all([import('lottie-web/build/player/lottie_light'), loadAnimation(name, color)]).then(
      ([{ default: player }, animationData]) => {
        if (!isShown || !frame.current) return;
        playing = player.loadAnimation({ container: frame.current, animationData });
        visibility.observe(frame.current);
      },
      () => undefined, // without a connection its place stays empty
    );
    return () => {
      isShown = false;
      visibility.disconnect();
      playing?.destroy();
    };
  }, [name, color]);
  return (
    <View aria-hidden style={style}>
      <div ref={frame} style={{ width: '100%', height: '100%' }} />
    </View>
  );
}
