import { bankApi } from '../../api/bankApi';
import {
  GET_PEOPLE_INFO_LIST_CARD_LESS_FAILURE as failure,
  GET_PEOPLE_INFO_LIST_CARD_LESS_SUCCESSFUL,
  GET_PEOPLE_INFO_LIST_CARD_LESS_LOADING as loading,
  PEOPLE_INFO_LIST_CARD_LESS_HIDE_ERROR,
} from '../../state/actionTypes';
import { attempt, refusal, told } from '../../state/operations';

export const getPeopleInfoList = () =>
  told(
    attempt({ loading, failure }, async (dispatch) => {
      const answer = await bankApi.getPeopleInformation();
      if (!answer.data.isSuccessful) throw refusal('getPeopleInformation', answer);
      const people = (answer.data.people ?? []).filter(({ items }) => items?.[0]?.value);
      dispatch({ type: GET_PEOPLE_INFO_LIST_CARD_LESS_SUCCESSFUL, payload: { people } });
    }),
  );

export const hideErrorModal = () => ({ type: PEOPLE_INFO_LIST_CARD_LESS_HIDE_ERROR });
