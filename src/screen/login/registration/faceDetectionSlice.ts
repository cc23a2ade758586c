import { actionCreator } from '@/state/actionCreator';
import { createReduxConstant } from '@/state/createReduxConstant';
import { sliceReducer } from '@/state/sliceReducer';

const name = createReduxConstant('FACE_DETECTION');

export const faceDetectionTypes = {
  SET_LOADING: name('SET_LOADING'),
  RESET_STORE: name('RESET_STORE'),
  SAGAS_REGISTER_FACE_DETECTION: name('SAGAS_REGISTER_FACE_DETECTION'),
};

type FaceCase = {
  /** Of the national card; empty until the bank asks for it. */
  nationalCardSerial: string;
  nationalCode: string;
  /** Shows the page that asks for the serial. */
  callback: () => void;
};

export const faceDetectionActions = {
  setLoading: actionCreator<boolean>(faceDetectionTypes.SET_LOADING),
  /** Opens a case at the bank, then films the face. */
  fetchRegister: actionCreator<FaceCase>(faceDetectionTypes.SAGAS_REGISTER_FACE_DETECTION),
};

const initialState = { loading: false };

export const faceDetectionReducer = sliceReducer(
  initialState,
  {
    [faceDetectionTypes.SET_LOADING]: 'loading',
    [faceDetectionTypes.RESET_STORE]: () => initialState,
  },
  { lasts: 'login' },
);
