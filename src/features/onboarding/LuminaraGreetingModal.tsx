import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { AnimationHandle } from '#/components/animation/AnimationPlayer';
import { Button } from '#/components/global/buttons/Button';
import { Animation } from '#/components/global/pictures/Animation';
import { Sheet } from '#/components/global/sheets/Sheet';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { useWindowSize } from '#/platform/window';

/** The button appears after this time at the latest: if the phone is interrupted, the animation may never end. */
const MAX_ANIMATION_TIME = 8000;

interface LuminaraGreetingModalProps {
  visible: boolean;
  onClose: () => void;
}

/** The campaign's greeting over the whole screen. The button appears when the animation has ended. */
export const LuminaraGreetingModal = ({ visible, onClose }: LuminaraGreetingModalProps) => (
  <Sheet isVisible={visible} style={styles.frame}>
    <Greeting onClose={onClose} />
  </Sheet>
);

function Greeting({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const { height } = useWindowSize();
  const animation = useRef<AnimationHandle>(null);
  const [hasPlayed, setHasPlayed] = useState(false);
  useEffect(() => after(GLOBAL_TIMEOUT, () => animation.current?.play()), []);
  useEffect(() => after(MAX_ANIMATION_TIME, () => setHasPlayed(true)), []);
  return (
    <>
      <Animation
        ref={animation}
        name="luminara_greeting"
        autoPlay={false}
        loop={false}
        cover
        onFinish={() => setHasPlayed(true)}
        style={{ width: '100%', height }}
      />
      {hasPlayed && (
        <Button
          label={t('common.Start_Investing')}
          onPress={onClose}
          color="startInvesting"
          bgColor={colors.whiteText}
          style={styles.button}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  frame: { paddingTop: 0 },
  button: { position: 'absolute', bottom: scale(50), alignSelf: 'center', width: '70%' },
});
