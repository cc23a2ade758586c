// Neither system tells an app these any more: they are the values that every app is given in their place.

export const getSerialNumber = async () => 'unknown';

export const getMacAddress = async () => '02:00:00:00:00:00';
