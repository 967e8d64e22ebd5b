// Every way in which another point comes under the pin: by hand, by a pick, or by the phone's position.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import type { Coordinates } from '@/core/records/address';
import type { MapView } from '@/platform/mapNames';
import { clearPictures } from '@/platform/pictures';
import { type Fix, readPosition } from '@/platform/position';
import { findPhone, refine } from '../lookup/phonePosition';
import { lookAt } from './lookAt';
import { isReady, keepSpan, type MapVisit } from './MapVisit';

export function start(visit: MapVisit): () => void {
  const { view } = visit.state.now;
  if (view) void lookAt(visit, view, 'picked');
  if (!visit.params.fromSearch) void locate(visit);
  reportEvent('update-partner-map-screen');
  void clearPictures();
  return () => {
    visit.isOver = true;
    visit.stopRefining?.();
  };
}

/** Without a place to begin at, the map begins where the phone is. */
async function locate(visit: MapVisit): Promise<void> {
  const fix = await readPosition();
  if (typeof fix === 'string' || visit.isOver) return;
  visit.phone = fix;
  if (!visit.state.now.view && !visit.hasChosen) showPhone(visit, fix);
}

function showPhone(visit: MapVisit, fix: Fix): void {
  visit.phone = fix;
  const { latitude, longitude } = fix;
  visit.state.set({ view: { latitude, longitude, span: visit.provider.phoneSpan ?? visit.span } });
  void lookAt(visit, fix, 'here');
}

export async function goToPhone(visit: MapVisit): Promise<void> {
  const { state } = visit;
  if (state.now.isLocating || state.now.isConfirming) return;
  visit.hasChosen = false;
  if (!visit.phone) {
    state.set({ isLocating: true });
    const found = await findPhone();
    state.set({ isLocating: false });
    visit.phone ??= found;
  }
  const { phone } = visit;
  if (!phone || visit.isOver) return;
  reportEvent('Current location click', { source: 'Map screen' });
  if (!visit.hasChosen) showPhone(visit, phone);
  visit.stopRefining?.();
  visit.stopRefining = refine(phone, (better) => {
    visit.phone = better;
    if (!visit.hasChosen) showPhone(visit, better);
  });
}

/** A society was tapped, or a place found by searching. */
export function pick(visit: MapVisit, { latitude, longitude }: Coordinates): void {
  if (visit.state.now.isConfirming) return;
  visit.hasChosen = true;
  visit.state.set({ view: { latitude, longitude, span: visit.span } });
  void lookAt(visit, { latitude, longitude }, 'picked');
}

/** The answer was lost on its way: nothing else would end the wait. */
export function lookAgain(visit: MapVisit): void {
  const { place, isMoving } = visit.state.now;
  if (place && !isMoving && !isReady(visit.state.now)) void lookAt(visit, place, 'here');
}

export function takeMap(visit: MapVisit): void {
  visit.hasChosen = true;
  visit.state.set({ isMoving: true });
}

export function leaveMap(visit: MapVisit, view: MapView): void {
  keepSpan(view.span);
  const { place } = visit.state.now;
  const isKnown = place?.society || place?.address;
  const isUnmoved = place?.latitude === view.latitude && place?.longitude === view.longitude;
  if (isKnown && isUnmoved) visit.state.set({ isMoving: false });
  else void lookAt(visit, view, 'panned');
}
