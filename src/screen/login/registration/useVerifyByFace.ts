import { useFaceDetection } from '@/domain/face/useFaceDetection';
import { alertFailure } from '@/state/askBank';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { faceDetectionActions } from './faceDetectionSlice';
import { REQUEST_STEP, registrationActions } from './registrationSlice';

/** For the steps that film the customer's face: whoever is recognised gets an activated phone. */
export function useVerifyByFace() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const customer = useAppSelector(({ registration }) => registration.customerData);
  const isLoading = useAppSelector(({ faceDetection }) => faceDetection.loading);
  // Foreign customers have no national code; the bank knows them by the other one.
  const nationalCode = customer.nationalCode || customer.customerCode;

  useFaceDetection(
    nationalCode,
    (text, isLost) => {
      dispatch(alertFailure(text));
      if (isLost) dispatch(registrationActions.changeStep(REQUEST_STEP));
    },
    (isSending) => dispatch(faceDetectionActions.setLoading(isSending)),
    (activationTicket) => {
      const callback = () => navigation.replace('home');
      dispatch(registrationActions.completeActivation({ by: 'face', customer, activationTicket, callback }));
    },
  );

  return {
    isLoading,
    /** The serial is that of the national card; without one the bank may ask for it. */
    identify: (nationalCardSerial = '') =>
      dispatch(
        faceDetectionActions.fetchRegister({
          nationalCardSerial,
          nationalCode,
          callback: () => dispatch(registrationActions.changeStep('CHECK_NATIONAL_CODE_SERIAL')),
        }),
      ),
  };
}
