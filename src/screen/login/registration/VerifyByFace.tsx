import { View } from 'react-native';
import { formStyle } from '@/commons/ktv/LogoFrame';
import { FacePreparations } from '@/domain/face/FacePreparations';
import { useVerifyByFace } from './useVerifyByFace';

/** Lets the customer prepare for the film of their face, then makes it. */
export function VerifyByFace() {
  const { isLoading, identify } = useVerifyByFace();
  return (
    <View style={formStyle}>
      <FacePreparations isLoading={isLoading} onIdentify={() => identify()} />
    </View>
  );
}
