import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';
import {SharedObject} from '../SharedObject';

export const createFakeVideo = (device: Device): NativeModules => {
  class VideoPlayer extends SharedObject {
    playing = false;
    muted = false;
    loop = false;
    currentTime = 0;
    constructor(readonly source: unknown) {
      super();
      device.videoPlayers.add(this);
      const track = {size: {width: 640, height: 360}};
      device.timers.runNatively(
        () => device.runAppCode(() => this.emit('sourceLoad', {duration: 9, availableVideoTracks: [track]})),
        30,
      );
    }
    play() {
      this.playing = true;
    }
    pause() {
      this.playing = false;
    }
    override release() {
      device.videoPlayers.delete(this);
    }
  }
  // Like the real library, pause all videos when the app goes to the background, and don't resume them afterwards. The
  // app must resume them itself.
  device.onAppStateChange(state => {
    if (state === 'background') device.videoPlayers.forEach(player => player.pause());
  });
  return {ExpoVideo: {VideoPlayer}};
};
