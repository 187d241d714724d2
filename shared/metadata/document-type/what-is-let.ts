/** What is let by a lease, in small letters without accents. German and Dutch write it in one word with more. */
export const HOME = [
  '[a-z]*(?:wohnung|wohnraume?|zimmer|stellplatz|garage)|haus|gewerberaume|ladenlokal|lagerabteil|garten|grundstuck',
  '[a-z]*(?:woning|kamer(?! van)|woonruimte)|(?:bedrijfs|winkel|atelier)ruimte|appartement|(?:garage|opslag)box',
  'logement|maison|chambre|habitation|local commercial|terrain|emplacement de stationnement',
  'vivienda|apartamento|habitacion|casa|finca|local de negocio|garaje|cochera|trastero',
  'appartamento|immobile|abita(?:zione|tivo)|alloggio|stanza|negozio|terreno|(?:posto|box) auto',
  'habitacao|garagem|mieszkanie|lokalu?|premises|apartment',
].join('|');

const VEHICLE = [
  '[a-z]*(?:fahrzeug|wagen)|kfz|[pl]kw|wohnmobil|motorrad|kennzeichen|kilometerstand',
  '[a-z]*auto|voertuig|camper|kenteken',
  'vehicule|voiture|immatriculation|kilometrage',
  'vehiculo|coche|furgoneta|motocicleta|matricula|kilometraje',
  '(?:auto)?veicolo|(?:auto)?vettura|furgone|targa|chilometr(?:i|aggio)',
  'veiculo|viatura|samochod|pojazd|vehicle',
].join('|');

const FIRST_NAMED = new RegExp(String.raw`\b(?:(?:${HOME})|(?<vehicle>${VEHICLE}))\b`);

/**
 * Whether a "Mietvertrag" or "contrato de alquiler" is about a car. Leases speak of cars too, and who rents one out may have a
 * garage: what is let is named first. The text is comparable, without accents, and begins with the heading.
 */
export function letsVehicle(text: string): boolean {
  return FIRST_NAMED.exec(text)?.groups?.vehicle !== undefined;
}
