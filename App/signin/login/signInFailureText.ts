import { hasSessionExpired } from '../../core/api/failure';
import { t } from '../../core/i18n/Translator';
import type { TranslationKey } from '../../translations/en';

/** The names of a lost connection and of a wait that was too long. */
const UNANSWERED = ['NetworkError', 'Unknown', 'Error'];
/** The platform's names for what it has against the account or what was typed. */
const REFUSED = [
  'EmptySignInUsername',
  'EmptySignInPassword',
  'InvalidParameterException',
  'NotAuthorizedException',
  'PasswordResetRequiredException',
  'UserLambdaValidationException',
  'UserNotConfirmedException',
  'UserNotFoundException',
];

/** Why somebody isn't signed in; only a sign-in that was refused says something about the password. */
export function signInFailureText(error: unknown, isConnected: boolean, refusal: TranslationKey): string {
  if (hasSessionExpired(error)) return t('session_expired');
  const name = error instanceof Error ? error.name : '';
  if (!isConnected || UNANSWERED.includes(name)) return t('no_internet');
  return t(REFUSED.includes(name) ? refusal : 'service_error_description');
}
