import { type DateTime, toLocal } from 'sarvo_shared_core';
import { demand, type Mapper } from './mapper.ts';

// Each of them reads the reply's field of the same name.

type With<K extends PropertyKey, T> = { readonly [P in K]?: T };

/** As it came, or absent. */
export const copy = <Reply, K extends keyof Reply>(reply: Reply, field: K): Reply[K] => reply[field];

export const required = <Reply, K extends keyof Reply & string>(reply: Reply, field: K) =>
  demand(reply[field], field);

export const or =
  <const T>(fallback: T) =>
  <Reply, K extends keyof Reply>(reply: Reply, field: K) =>
    reply[field] ?? fallback;

/** The date in the device's time zone. */
export const local = <K extends string>(reply: With<K, DateTime>, field: K) => inLocalTime(reply[field]);

export const requiredLocal = <K extends string>(reply: With<K, DateTime>, field: K) =>
  toLocal(demand(reply[field], field));

/** A part of the reply, by a mapper of its own; absent stays absent. */
export const nested =
  <From, To>({ toDomain }: Mapper<From, To>) =>
  <K extends string>(reply: With<K, From>, field: K) =>
    reply[field] && toDomain(reply[field]);

export const each =
  <From, To>({ toDomain }: Mapper<From, To>) =>
  <K extends string>(reply: With<K, readonly From[]>, field: K) =>
    reply[field]?.map(toDomain);

export const requiredEach =
  <From, To>({ toDomain }: Mapper<From, To>) =>
  <K extends string>(reply: With<K, readonly From[]>, field: K) =>
    demand(reply[field], field).map(toDomain);

export const inLocalTime = (date: DateTime | undefined): DateTime | undefined => date && toLocal(date);

/** The value where the app knows it too. */
export const oneOf = <const T extends string>(values: readonly T[], value: string | undefined) =>
  values.find((known) => known === value);
