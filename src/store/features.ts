/** The features of the app, and the topics that they share. Each owns its slices, effect workers and pages, and registers them itself. */

export * as operation from '../domain/operation/register';
export * as pin from '../domain/pin/register';
export * as branchList from '../domain/branches/register';
export * as savedPeople from '../domain/people/register';
export * as records from '../domain/records/register';
export * as account from '../screen/account/register';
export * as bill from '../screen/bill/register';
export * as branches from '../screen/branches/register';
export * as cardlessCash from '../screen/cardlessCash/register';
export * as cartable from '../screen/cartable/register';
export * as chat from '../screen/chat/register';
export * as cheque from '../screen/cheque/register';
export * as dalvira from '../screen/dalvira/register';
export * as dashboard from '../screen/dashboard/register';
export * as etc from '../screen/etc/register';
export * as giftCard from '../screen/giftCard/register';
export * as loan from '../screen/loan/register';
export * as login from '../screen/login/register';
export * as openAccount from '../screen/openAccount/register';
export * as people from '../screen/people/register';
export * as report from '../screen/report/register';
export * as setting from '../screen/setting/register';
export * as transfer from '../screen/transfer/register';
export * as core from '../state/core';
