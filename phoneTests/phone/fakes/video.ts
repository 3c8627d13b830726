import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';
import {SharedObject} from '../SharedObject';

export const fakeVideo = (device: Device): NativeModules => {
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
  // The library pauses what plays when the app is left, and starts none of it again.
  device.onAppStateChange(state => {
    if (state === 'background') device.videoPlayers.forEach(player => player.pause());
  });
  return {ExpoVideo: {VideoPlayer}};
};
