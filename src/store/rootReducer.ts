/*
 * Merges the slices of every feature into one reducer and derives the state type from it.
 */
import { combineReducers } from 'redux';
import * as features from './features';

type Feature = (typeof features)[keyof typeof features];
/**
 * Inference from a parameter position turns the union into an intersection.
 */
type Together<Parts> = (Parts extends unknown ? (part: Parts) => void : never) extends (
  whole: infer Whole,
) => void
  ? Whole
  : never;

const slices: Together<Feature['slices']> = Object.assign(
  {},
  ...Object.values(features).map((feature) => feature.slices),
);

export const rootReducer = combineReducers(slices);

export type RootState = ReturnType<typeof rootReducer>;
