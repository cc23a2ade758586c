import { bankApi } from '@/api/bankApi';
import type { SignData } from '@/api/rows/chakad';
import { CHAKAD_TOKEN_TYPE } from '@/bank/appConstants';
import { chakadCodes } from '@/bank/chakadCodes';
import { pkc7Format } from '@/bank/encoding';
import { signText } from '@/domain/cheques/signText';
import { type Unreceipted, unsent, type Verdict } from '@/domain/operation/perform';
import { askBank } from '@/state/askBank';
import type { AppThunk } from '@/store';

const { functionCode } = chakadCodes;

type Signature = { signData: SignData; tbs: string };

const armoured = (signature: string) => pkc7Format(signature.match(/.{1,64}/g)?.join('\n'));

/**
 * Has the customer sign the bank's text for `model`, then runs `send`. Each step starts through `dispatch`, which
 * refuses once the profile has been left: a signature that comes back after that sends nothing.
 */
export const cmsSign =
  <Result>(
    purpose: keyof typeof functionCode,
    model: object,
    send: (signature: Signature) => AppThunk<Promise<Result>>,
  ): AppThunk<Promise<Result | Unreceipted<Verdict>>> =>
  async (dispatch) => {
    const { said, failure } = await askBank(() =>
      bankApi.getCmsData({ functionCode: functionCode[purpose], model }),
    );
    if (!said?.tbsBase64) return unsent(failure);

    const signing = await dispatch(signText(said.tbsBase64)).catch(() => undefined);
    if (!signing?.signature) return unsent(signing?.failure);

    const signData = {
      cms: purpose === 'customerActivation' ? armoured(signing.signature) : signing.signature,
      tokenType: CHAKAD_TOKEN_TYPE,
      dateTime: said.requestDateTime || said.assignDate || '',
    };
    return dispatch(send({ signData, tbs: said.tbsBase64 }));
  };
