import { type ForCamera, useNavigation } from '../routes';

/** Where the buyer of a plan goes on: the page of the camera that it was for, else all plans. */
export function useWayOn() {
  const { popTo } = useNavigation();
  return (camera: ForCamera) => {
    if (camera.deviceId) popTo('service', camera);
    else popTo('plans', { tablabelIndex: 'using' });
  };
}
