import { useLeave } from '@core/navigation';
import { useLeaveGuard } from '@core/questions';
import { EditScreenWrapper } from '@feature/agent-profile/kit/edit-screen/EditScreenWrapper';
import { useLoading } from '@feature/agent-profile/kit/loading/useLoading';
import { useAgentsTranslation } from '@feature/agent-profile/useAgentsTranslation';
import { useProfileNavigation } from '@feature/agent-profile/useProfileNavigation';
import { editImage, imageSize } from '@platform/image-editing';
import { pauseForOpening } from '@platform/presses/pauseForOpening';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useAtom } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CropArea, type CropAreaHandle } from './CropArea';
import { type CropResult, cropCompleteCallbackAtom } from './cropCompleteCallbackAtom';
import type { Size } from './cropGeometry';

interface Params {
  imageUri: string;
  buttonTitle?: string;
  /** Width to height of the frame; that of a cover, unless given. */
  aspectRatio?: [number, number];
  /** Takes the place of this screen, with the result in the `data` of its parameters. */
  returnScreen?: string;
  returnParams?: { data?: object };
  showDiscardConfirmation?: boolean;
}

const quality = 0.9;

/**
 * Hands each result to whoever opened the screen. It is taken from the store at once, so that it never
 * gets the picture of another crop, and kept: the agent may come back from it to crop anew.
 */
function useHandOver(result?: CropResult) {
  const { returnScreen, returnParams } = useRoute<RouteProp<{ crop: Params }>>().params;
  const navigation = useProfileNavigation();
  const [stored, setStored] = useAtom(cropCompleteCallbackAtom);
  const [callback] = useState(() => stored);
  useEffect(() => setStored(null), [setStored]);

  const handOver = useEffectEvent(() => {
    if (!result) return;
    pauseForOpening();
    callback?.(result);
    if (returnScreen && returnParams) {
      const data = { ...returnParams.data, ...result };
      navigation.replace(returnScreen, { ...returnParams, data });
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each result is handed over once
  useEffect(() => handOver(), [result]);
}

/** Cuts a picture to the part that the agent chooses. */
export function CropImageScreen() {
  const {
    imageUri,
    buttonTitle,
    aspectRatio: [width, height] = [376, 266],
    showDiscardConfirmation = false,
  } = useRoute<RouteProp<{ crop: Params }>>().params;
  const translate = useAgentsTranslation();
  const leave = useLeave();
  const { setIsLoading } = useLoading();
  const [display, setDisplay] = useState<Size>();
  const [image, setImage] = useState<Size>();
  const [result, setResult] = useState<CropResult>();
  const area = useRef<CropAreaHandle>(null);

  useLeaveGuard(showDiscardConfirmation && !result, {
    title: translate('discard_crop_question'),
    answer: translate('discard'),
  });
  useHandOver(result);

  useEffect(() => {
    imageSize(imageUri).then(setImage, leave);
  }, [imageUri, leave]);

  const crop = async () => {
    if (!area.current) return;
    setIsLoading(true);
    try {
      setResult(await editImage(imageUri, { crop: area.current.rectangle(), quality }));
    } catch {
      leave();
    } finally {
      setIsLoading(false);
    }
  };

  return (
    <EditScreenWrapper
      theme="dark"
      isContentScrollable={false}
      header={{ title: translate('crop') }}
      footer={[{ title: buttonTitle ?? translate('apply'), onPress: crop, disabled: !image }]}
      style={styles.content}
    >
      <View
        style={styles.area}
        testID="crop-room"
        onLayout={({ nativeEvent: { layout } }) =>
          setDisplay({ width: layout.width, height: layout.height })
        }
      >
        {display && image && (
          <CropArea
            key={`${display.width} ${display.height}`}
            ref={area}
            uri={imageUri}
            image={image}
            display={display}
            ratio={width / height}
          />
        )}
      </View>
    </EditScreenWrapper>
  );
}

const styles = StyleSheet.create({ content: { padding: 0 }, area: { flex: 1 } });
