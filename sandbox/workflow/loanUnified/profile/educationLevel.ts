/*
 * Asks for the level of education with picture answers from choice(). No check is passed, so
 * section() demands just that the part is completed.
 */
import { choice, section } from './section.ts';

const { selected, items } = choice('educationSelectionItem', 'EducationType', {
  elementarySchool: ['Tiểu học', 'Elementary school', 'pencil'],
  juniorSchool: ['Trung học cơ sở', 'Junior school', 'book'],
  highSchool: ['Trung học phổ thông', 'High school', 'book'],
  bachelor: ['Đại học', 'Bachelor', 'cap'],
  masters: ['Cao học', 'Masters', 'cap'],
});

export const educationLevel = section('educationLevel', (flow) => ({
  educations: items(flow),
  selectedEducation: selected,
}));
