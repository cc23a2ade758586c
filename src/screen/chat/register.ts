import type { Screens, Workers } from '../../state/register';
import {
  placeholderResetSlice,
  placeholderScreen,
  placeholderSlice,
  placeholderWorker,
} from '../placeholders';
import { conversations } from './conversations';

export const slices = {
  conversations,
  chatPage: placeholderSlice,
  addMessage: placeholderSlice,
  messages: placeholderResetSlice,
};

export const workers = {
  messages: placeholderWorker,
} satisfies Workers;

export const screens = {
  addMessage: placeholderScreen('addMessage'),
  conversations: placeholderScreen('conversations'),
  chatePage: placeholderScreen('chatePage'),
} satisfies Screens;
