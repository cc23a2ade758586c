import { askPermissions } from '@/platform/permissions';

/** Whether the camera may be used; asks the customer where the phone wants that. */
export const requestCameraPermission = () => askPermissions(['camera']);
