/*
 * Asks for the device's position and, on failure, shows the message and rethrows, so callers must
 * still handle the error.
 */
import { currentPosition, type Position } from '../platform/location';
import { showAlert } from '../platform/showAlert';

export async function geolocationDevice(): Promise<Position> {
  try {
    return await currentPosition({ timeout: 15_000, maximumAge: 10_000 });
  } catch (error) {
    showAlert(error instanceof Object && 'message' in error ? String(error.message) : String(error));
    throw error;
  }
}
