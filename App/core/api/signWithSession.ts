import { signRequest } from '@aws-amplify/core/internals/aws-client-utils';
import { fetchAuthSession } from 'aws-amplify/auth';
import { BuildConfig } from '../../platform/BuildConfig';
import { universityTime } from './universityTime';

export interface UnsignedRequest {
  method: string;
  url: URL;
  headers: Record<string, string>;
  body?: string;
}

/** The request's headers with the signature of the signed-in person. */
export async function signWithSession(request: UnsignedRequest): Promise<Record<string, string>> {
  const { credentials } = await fetchAuthSession();
  if (!credentials) return request.headers;
  const signingRegion = BuildConfig.COGNITO_REGION;
  const options = { credentials, signingRegion, signingService: 'execute-api', signingDate: universityTime() };
  return signRequest(request, options).headers;
}
