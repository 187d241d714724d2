import { describe, expect, it } from 'vitest';
import { confidenceOf, numberOf, scoreOf } from './number-forms.ts';
import {
  cleanText,
  comparableAnyScript,
  comparableCaption,
  comparableText,
  trimCharacters,
} from './text-forms.ts';

describe('text forms', () => {
  it.each([
    ['  Father’s\n\tName: ', 'Father’s Name:', 'father s name', 'father s name', 'father s name'],
    ['Births & Deaths', 'Births & Deaths', 'births deaths', 'births and deaths', 'births deaths'],
    ['Straße №12', 'Straße №12', 'stra e 12', 'stra e 12', 'straße 12'],
    ['生年月日', '生年月日', '', '', '生年月日'],
    [1500, '1500', '1500', '1500', '1500'],
    [null, '', '', '', ''],
    [{}, '', '', '', ''],
  ])('%j', (value, clean, comparable, caption, anyScript) => {
    expect([
      cleanText(value),
      comparableText(value),
      comparableCaption(value),
      comparableAnyScript(value),
    ]).toEqual([clean, comparable, caption, anyScript]);
  });

  it('trims only the given characters', () => {
    expect(trimCharacters(' -#A-1:. ', ' :.#-')).toBe('A-1');
  });
});

describe('number forms', () => {
  it.each([
    [0.5, 0.5, 0.5],
    [' 7 ', 7, 7],
    ['.5', 0.5, 0.5],
    ['0x10', null, null],
    ['1,5', null, null],
    [Number.NaN, null, null],
    [Number.POSITIVE_INFINITY, null, null],
    ['1e999', null, null],
    [null, null, 0],
    ['', null, 0],
    [false, null, 0],
    [true, null, 1],
    [undefined, null, null],
    [[3], null, null],
  ])('%j', (value, number, score) => {
    expect([numberOf(value), scoreOf(value)]).toEqual([number, score]);
  });

  it('keeps a confidence between 0 and 1 and falls back only for what is no number', () => {
    expect([
      confidenceOf(1.7, 0.5),
      confidenceOf(-1, 0.5),
      confidenceOf(null, 0.5),
      confidenceOf('high', 0.5),
    ]).toEqual([1, 0, 0, 0.5]);
  });
});
