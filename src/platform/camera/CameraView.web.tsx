import {useEffect, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {loadModuleWithRetry} from '../../utils/loadModuleWithRetry';
import type {CameraControls, CameraViewProps} from './CameraView.types';

const CODE_READ_INTERVAL_MS = 150;
const videoConstraints = {facingMode: 'environment', width: {ideal: 1280}, height: {ideal: 720}};

interface VideoTrackWithTorch extends MediaStreamTrack {
  getCapabilities(): MediaTrackCapabilities & {torch?: boolean};
}

function takePhoto(video: HTMLVideoElement): string {
  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  return canvas.toDataURL('image/jpeg');
}

export function CameraView({ref, isTorchOn = false, zoom = 1, codeTypes, onCodesRead, onError}: CameraViewProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [track, setTrack] = useState<VideoTrackWithTorch>();
  const [isReady, setIsReady] = useState(false);
  const latest = useLatestRef({zoom, onCodesRead, onError});

  useEffect(() => {
    let isShown = true;
    const pendingStream = navigator.mediaDevices.getUserMedia({video: videoConstraints});
    pendingStream
      .then(stream => {
        if (!isShown || !video.current) return;
        video.current.srcObject = stream;
        setTrack(stream.getVideoTracks()[0] as VideoTrackWithTorch);
      })
      .catch(error => isShown && latest.current.onError?.(error));
    return () => {
      isShown = false;
      pendingStream.then(stream => stream.getTracks().forEach(each => each.stop())).catch(() => undefined);
    };
  }, [latest]);

  useImperativeHandle<CameraControls | null, CameraControls | null>(
    ref,
    () =>
      isReady
        ? {
            async takePhoto() {
              if (!video.current) throw new Error('The camera has closed');
              return takePhoto(video.current);
            },
          }
        : null,
    [isReady],
  );

  useEffect(() => {
    if (!track?.getCapabilities().torch) return;
    const constraint = {torch: isTorchOn} as MediaTrackConstraintSet;
    track.applyConstraints({advanced: [constraint]}).catch(error => latest.current.onError?.(error));
  }, [track, isTorchOn, latest]);

  useEffect(() => {
    if (!track || !codeTypes) return;
    let isReading = true;
    const readContinuously = async () => {
      const {createCodeReader} = await loadModuleWithRetry(() => import('./createCodeReader'));
      const readCodes = createCodeReader(codeTypes);
      while (isReading && video.current) {
        const hasFrame = video.current.readyState >= HTMLMediaElement.HAVE_CURRENT_DATA;
        const codes = hasFrame ? await readCodes(video.current, latest.current.zoom) : [];
        if (isReading && codes.length > 0) latest.current.onCodesRead?.(codes);
        await new Promise(resolve => setTimeout(resolve, CODE_READ_INTERVAL_MS));
      }
    };
    readContinuously().catch(error => isReading && latest.current.onError?.(error));
    return () => {
      isReading = false;
    };
  }, [track, codeTypes, latest]);

  return (
    <View style={styles.frame}>
      <video
        ref={video}
        autoPlay
        muted
        playsInline
        onLoadedData={() => setIsReady(true)}
        style={{...videoStyle, transform: `scale(${zoom})`}}
      />
    </View>
  );
}

const videoStyle = {position: 'absolute', width: '100%', height: '100%', objectFit: 'cover'} as const;
const styles = StyleSheet.create({frame: {...StyleSheet.absoluteFill, overflow: 'hidden'}});
