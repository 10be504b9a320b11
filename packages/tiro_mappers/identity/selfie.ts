/*
 * Maps selfie capture settings and the messages of an image validity check. `captureRules` and
 * `livenessRules` are spread into the mappers whose replies have those fields, so a change to them
 * reaches several models. No field is required, so an absent setting stays absent, and the code
 * that uses it must cope with that.
 */
import type { JsonNumber } from 'sarvo_api';
import type {
  PostValidityResponse,
  SelfieApiError,
  ValidityRequest,
  VnGetConfigResponse,
  VnGetConfigResponseValue,
  VnGetConfigResponseValuePrimary,
  VnGetConfigResponseValueSelfie,
} from 'selfcareapi/biometrics';
import type { VariableResponse, VariableResponseDetails } from 'selfcareapi/biometricVariables';
import type {
  ImageValidityRequestModel,
  ImageValidityResponseModel,
  SelfieApiErrorModel,
  VariableResponseDetailsModel,
  VariableResponseModel,
  VnGetConfigResponseModel,
  VnGetConfigResponseValueModel,
  VnGetConfigResponseValuePrimaryModel,
  VnGetConfigResponseValueSelfieModel,
} from 'tiro_domain';
import { mapper } from '../mapping/mapper.ts';
import { copy, each, nested } from '../mapping/rules.ts';

/**
 * Thresholds come as JsonNumber and leave as plain numbers. The undefined check is needed because
 * Number(undefined) is NaN, and it isn't a truthiness test, so a threshold of 0 stays 0.
 */
const threshold = <K extends string>(reply: { readonly [P in K]?: JsonNumber }, field: K) =>
  reply[field] === undefined ? undefined : Number(reply[field]);

const captureRules = { retake: copy, expired: copy, defaultInstruction: copy };

const livenessRules = {
  livenessThreshold: threshold,
  faceDetectThreshold: threshold,
  glassesThreshold: threshold,
};

const selfie = mapper<VnGetConfigResponseValueSelfie, VnGetConfigResponseValueSelfieModel>({
  ...captureRules,
  ...livenessRules,
});

const primary = mapper<VnGetConfigResponseValuePrimary, VnGetConfigResponseValuePrimaryModel>(captureRules);

/**
 * An empty list stays empty and a missing one stays undefined, so callers can tell the two apart.
 */
const configValue = mapper<VnGetConfigResponseValue, VnGetConfigResponseValueModel>({
  selfie: each(selfie),
  primary: each(primary),
});

export const VnGetConfigResponseMapper = mapper<VnGetConfigResponse, VnGetConfigResponseModel>({
  code: copy,
  country: copy,
  value: nested(configValue),
  description: copy,
});

const variable = mapper<VariableResponseDetails, VariableResponseDetailsModel>({
  ...captureRules,
  ...livenessRules,
  faceConfidenceThreshold: threshold,
});

export const VariableResponseMapper = mapper<VariableResponse, VariableResponseModel>({
  code: copy,
  country: copy,
  value: nested(variable),
  description: copy,
});

/**
 * Runs the other way, from domain to request; an absent `uuid` is still sent, with the default.
 */
export const ImageValidityRequestMapper = {
  fromDomain: ({ uuid = '' }: ImageValidityRequestModel): ValidityRequest => ({ uuid }),
};

export const ImageValidityResponseMapper = mapper<PostValidityResponse, ImageValidityResponseModel>({
  isRetake: copy,
});

export const SelfieApiErrorMapper = mapper<SelfieApiError, SelfieApiErrorModel>({
  code: copy,
  message: copy,
  error: copy,
});
