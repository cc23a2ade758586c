/*
 * Gives the app's state the counter's slice, `dashboard`.
 */
import { dashboard } from './dashboardSlice';

export const slices = { dashboard };
