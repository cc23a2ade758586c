import { View } from 'react-native';
import { FacePreparations } from '../../../domain/face/FacePreparations';
import { formStyle } from '../LoginFrame';
import { useFaceActivation } from './useFaceActivation';

/** Lets the customer prepare for the film of their face, then makes it. */
export function VerifyByFace() {
  const { isLoading, identify } = useFaceActivation();
  return (
    <View style={formStyle}>
      <FacePreparations isLoading={isLoading} onIdentify={() => identify()} />
    </View>
  );
}
