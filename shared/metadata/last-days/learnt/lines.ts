// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LINE_TABLE: LearntTable = {
  scale: 0.06513,
  lines: `!	J?Ia
! !	8B/r
! #	@HLY
! _ #	eG5E
! _ wessl	WHT?
! _ ¤	<HVX
! dachdeckerei	WHT?
! dachdeckerei wessl	WHT?
! ¤	_>2S
! ¤ #	fH5B
! è	DEj8
#	PDDf
# !	<KFe
# #	YI>V
# # #	[?;Y
# # %	?I9l
# # :	J9VT
# # ;	?I6n
# # ?	IL6k
# # account	Bc:G
# # acompte	AGe?
# # al	II7h
# # amount	BLAc
# # apr	>LOb
# # april	bB>A
# # au	@BSZ
# # b	BILa
# # balance	(Caa
# # betaalwijze	jLI6
# # by	B^?G
# # cash	aD=B
# # chq	VEd0
# # con	IM8d
# # cover	aL;G
# # cuota	8?>l
# # da	CMb=
# # days	5CJl
# # debe	HGd9
# # dec	9K?j
# # del	?>7p
# # dernier	HM@b
# # do	_I;V
# # du	<99q
# # e	=KBe
# # el	EH@_
# # en	XB?N
# # ersetzt	Fa@F
# # est	DM:a
# # eur	0=gA
# # f	=D@g
# # feb	.MEr
# # gracia	ICc?
# # grazie	1H]]
# # h	<JGh
# # importo	:EEg
# # instalment	<LIg
# # is	WD:Z
# # ist	K@ZN
# # jan	6MFm
# # june	9JAf
# # kr	4JNm
# # kwh	EJFd
# # la	V@DS
# # las	ZL=K
# # last	ZI>K
# # m	CMEc
# # mandate	mK66
# # march	hD@:
# # may	=NId
# # merci	@KM^
# # mode	iFC8
# # month	:NBg
# # no	Ja>G
# # non	b@7[
# # not	9JNX
# # op	^H?E
# # openstaand	6aY<
# # or	>JAe
# # pagare	@GaK
# # pague	G@aC
# # par	J?WQ
# # patient	aJV?
# # pay	>L]L
# # per	GI@c
# # periodo	?LIf
# # please	@EOa
# # por	dKL7
# # pour	Oa;S
# # prima	=DR[
# # prime	A=cD
# # prélèvement	TH3R
# # période	BNMa
# # quote	JMa?
# # rata	;NIg
# # saldo	aA7U
# # se	aA7W
# # second	CMIa
# # solde	>YAa
# # t	;G@l
# # te	VL;W
# # this	JaB?
# # ticket	?L^M
# # tot	EJGa
# # total	DFDa
# # u	?IBf
# # uhr	7FCg
# # und	=NDh
# # uur	O;B]
# # van	ID?c
# # vervaldag	AJ@b
# # via	aGBD
# # vom	CB9g
# # we	EJDb
# # will	@KIa
# # wordt	_F9D
# # zahlbar	>L@d
# # zero	-H@t
# # ¤	j>)G
# # è	@aY2
# % #	CI?h
# % :	<CDe
# % a	<?aR
# % d'escompte	DI?b
# % de	8B[R
# % del	ALh8
# % der	MEg7
# % des	BCh6
# % la	:Fj9
# % mehrwertsteuer	FBAf
# % mwst	EGCe
# % of	D@k7
# % on	:G]S
# % over	KK@_
# % p	KL>b
# % par	fF3I
# % penalty	?I>l
# % per	?ATT
# % por	^B[1
# % receiv	>OJa
# % resto	:@k6
# % reçu	ELaB
# % skonto	=CUQ
# % totale	DVR7
# % van	GE_?
# % you	UKZ/
# % zu	GFi8
# % ¤	IBaO
# % à	FMBa
# :	c9GP
# : #	]<+^
# : :	AN@f
# : addebito	aNBB
# : al	[FJ>
# : balance	OJb2
# : cambio	nIB0
# : change	pC03
# : da	@Gm1
# : declin	AL;f
# : gracia	=Oe?
# : le	AN?b
# : less	YKO<
# : n	>MMe
# : nog	OMX;
# : office	FKAa
# : online	aMa2
# : open	aJQ-
# : pagato	RGX:
# : paiement	WGQ<
# : payment	aJX;
# : recibido	QC]0
# : rendu	iD<8
# : residuo	]GN>
# : resta	WLU7
# : resteert	[FJ>
# : resto	kI1=
# : solde	fJ7C
# : somme	ZLQ=
# : su	:OcK
# : versamento	8cQ6
# : ¤	QE?[
# ;	:L=m
# ; le	aO@M
# ; please	G[?Q
# ; the	?JaH
# ?	DIBe
# _ #	]B8c
# _ %	?I9l
# _ :	??Ij
# _ ?	YH<Q
# _ a	T5WO
# _ ab	HD3c
# _ abgebucht	]EP;
# _ abgelehnt	:Hd@
# _ abona	fJ8?
# _ abonnement	@JHc
# _ abril	X9?S
# _ abzug	?G8l
# _ acconto	4AjD
# _ account	8aML
# _ acompt	8LSc
# _ acompte	9EaH
# _ addebito	dE4E
# _ af	hIL8
# _ afgeschreven	UK@Q
# _ after	5HRa
# _ agosto	^;OE
# _ al	>AVa
# _ alla	]>KB
# _ alle	AHDa
# _ alleen	AKaF
# _ als	DWe8
# _ am	[2/_
# _ amount	8NXW
# _ annullata	HaR:
# _ annulé	M>^S
# _ ante	E=TW
# _ anterior	AMFa
# _ anual	FL>b
# _ aplicado	<MYT
# _ appel	>LHe
# _ appli	>DcO
# _ apr	>I@j
# _ april	a@5G
# _ aprè	^A3a
# _ arbeid	F>Cf
# _ are	N@[H
# _ as	Oc<@
# _ at	>J8q
# _ au	;;Ra
# _ aucun	EaGA
# _ auf	=;aQ
# _ aufgehoben	DdI4
# _ auto	8M?i
# _ automatico	eMF<
# _ automatique	HL;a
# _ automático	FN>]
# _ autorizzata	_:K;
# _ avant	A;aQ
# _ avec	FJ@a
# _ avril	fHD=
# _ b	:CBo
# _ balance	Igb'
# _ bankgebühr	JJb>
# _ bar	;KaH
# _ be	bJ9N
# _ bedrag	@HAb
# _ been	RM]?
# _ begleichen	DFl1
# _ bei	2?cH
# _ beitrag	9H@g
# _ bekommen	SD9[
# _ belast	bM?H
# _ belastet	iA7=
# _ belastung	XJY@
# _ bereit	<AGa
# _ betaald	B;Qa
# _ betaalt	^L7^
# _ betaalwijze	jLI6
# _ betalen	G?Ff
# _ bij	;BSX
# _ bill	W<FO
# _ bin	>KL_
# _ binnen	<DaW
# _ bis	^;UA
# _ blijft	FLd<
# _ boete	IJd;
# _ brutto	@IaB
# _ btw	KF>_
# _ buchen	rE91
# _ by	OT[>
# _ c	?>;o
# _ cada	gLA<
# _ cambio	kDA7
# _ cargo	WI/Z
# _ carta	_L=G
# _ cash	aD8E
# _ cet	H6dC
# _ cette	?aCL
# _ cfa	FIEa
# _ change	pC03
# _ chaque	LL]=
# _ charge	OU5V
# _ che	EaFH
# _ chf	NA-l
# _ chq	VEd0
# _ chèque	EK5i
# _ claim	c><?
# _ client	@KaI
# _ cliente	IL?b
# _ clos	<ZDO
# _ come	cFR>
# _ compresa	6DFm
# _ compte	=NHc
# _ consommation	@GCe
# _ conto	aH=E
# _ contributie	;IY]
# _ cool	G[Q@
# _ cost	ALGa
# _ cotisation	?AXS
# _ cottag	DGGa
# _ courant	4DBk
# _ court	BK@a
# _ couvert	UA;V
# _ credit	bR@A
# _ cuota	,_CT
# _ d	d@4R
# _ d'escompte	DI?b
# _ da	7NcI
# _ daarna	FL8h
# _ damit	bF?E
# _ dan	GJ@a
# _ das	aH<P
# _ date	SI9[
# _ days	2?Bs
# _ dd	RL_=
# _ debit	Xa:H
# _ dec	GE;d
# _ december	;HAg
# _ declin	)?n@
# _ del	84Pg
# _ della	=KVR
# _ den	4JMd
# _ deposit	BI:g
# _ der	>3La
# _ dernier	EM<g
# _ dernière	>G^J
# _ des	6>Xa
# _ desde	YI[@
# _ deuda	@Y;a
# _ deze	JT^7
# _ di	YN@O
# _ diciembre	<B>j
# _ die	9JUY
# _ diferencia	:LdJ
# _ differenza	8Mg=
# _ direct	kL:;
# _ discount	9k/<
# _ do	aH:^
# _ domiciliër	aMF?
# _ door	@JHa
# _ dopo	A@ZL
# _ dovuto	UY9J
# _ du	=4Jg
# _ due	M;aI
# _ durch	<BdN
# _ dès	>J]L
# _ débit	c@P<
# _ débité	iI;<
# _ déduit	;=Oa
# _ día	DGCb
# _ e	LT*l
# _ each	JJ>a
# _ ein	b?:K
# _ ella's	XL[@
# _ emitida	EGHa
# _ en	K=J_
# _ ending	xH3+
# _ enero	YH8U
# _ enfant	=dH>
# _ ensuite	GLBa
# _ enthalten	<@9i
# _ entregado	_J@D
# _ entro	;FK^
# _ erhalten	O>h6
# _ ersetzt	9X8_
# _ est	<:]U
# _ esta	6hQ2
# _ este	EX>[
# _ estg	HJ>b
# _ et	Y]5M
# _ eur	(-eK
# _ euro	_A>J
# _ every	?KfC
# _ exigible	VC;R
# _ f	@;If
# _ faccia	kF6<
# _ factura	VW8W
# _ facture	5DLf
# _ factuur	a2SC
# _ factuurdatum	@LEb
# _ falta	6HcM
# _ fattura	@?>e
# _ febrero	^F1S
# _ february	d@CB
# _ fecha	UJ6Y
# _ fehlt	CEDa
# _ fin	<IaJ
# _ fine	4Ce@
# _ first	VC?R
# _ for	G7Y]
# _ forfait	<KBf
# _ forma	kKB6
# _ fr	CCAc
# _ frai	<B9l
# _ from	aD=H
# _ full	VUS:
# _ further	lB:;
# _ fällig	V;HQ
# _ für	aE/[
# _ gas	BGCg
# _ gasto	28XR
# _ geen	TA;a
# _ gelöscht	KbG9
# _ genoeg	bNB@
# _ gesamt	@HEc
# _ geweigerd	<KdC
# _ geïncasseerd	cK;D
# _ già	.dAY
# _ gracia	BCl;
# _ grazie	4GaQ
# _ h	UF7[
# _ ha	:DYZ
# _ haben	6VbD
# _ haga	dGE:
# _ hard	cLI>
# _ has	<_IN
# _ hasta	AKCh
# _ have	5CQj
# _ heathrow	?KGa
# _ het	TC4^
# _ hiermit	HHb8
# _ hold	HNGa
# _ holen	aMD?
# _ house	GD?b
# _ hábil	BK>c
# _ i	?F7k
# _ ich	Q?<a
# _ id	bH7D
# _ ihnen	_D:J
# _ ihr	OH=]
# _ ihre	IJ=c
# _ ihrem	XI8R
# _ il	P3E_
# _ ils	EBg9
# _ im	Q=a?
# _ impayé	?Jb?
# _ importe	=IFe
# _ importo	?8Tb
# _ in	K5Ib
# _ incasso	XA9X
# _ includ	FM;g
# _ incluido	FJAa
# _ ingetrokken	5^b4
# _ inkl	FEAb
# _ insoluto	3FCk
# _ instalment	0a4X
# _ insurance	<NDg
# _ invoice	[UM;
# _ is	5T[N
# _ isapre	aK<L
# _ issu	>TIZ
# _ ist	=KM_
# _ iva	aA5N
# _ jan	;JBm
# _ january	ID=a
# _ je	3CKj
# _ jour	DLCd
# _ juillet	DKDa
# _ july	>L=h
# _ june	SI<Z
# _ juni	?MaQ
# _ jusqu'au	BL9i
# _ karte	a>S4
# _ keine	GfG:
# _ komt	HZM?
# _ kosten	0R[O
# _ kr	4JNm
# _ ksh	BKLa
# _ kwh	?E>j
# _ l	FABe
# _ l'importo	CAg<
# _ la	>RFa
# _ lane	?HHf
# _ las	XJ<O
# _ laste	;JFf
# _ lastschrift	ND9Z
# _ le	X,KV
# _ leave	dIAB
# _ lectura	@J@h
# _ los	7CeO
# _ m	9DaM
# _ maak	?N_H
# _ maaltijden	;JbE
# _ mag	=FMa
# _ mahnkosten	?I>e
# _ mai	7IWV
# _ mandate	oBJ0
# _ mandato	eJA>
# _ march	n@<6
# _ mars	LE@]
# _ may	SK>W
# _ mayo	X[F@
# _ mededel	EMJa
# _ mehr	8DPa
# _ mehrwertsteuer	FBAf
# _ mei	8IdE
# _ mensualité	_NU>
# _ mese	^IP>
# _ met	7IHd
# _ miete	;LS[
# _ mill	BKLa
# _ mislukt	;FBb
# _ mode	iEA9
# _ moet	BJj5
# _ mois	aHL7
# _ monatlich	;JbC
# _ money	?ZEO
# _ montant	OD6]
# _ muss	GMCa
# _ mwst	DG@g
# _ möglich	YKc7
# _ n	[;@T
# _ n'a	<H]S
# _ na	@I/s
# _ nach	aH8O
# _ nachzahlung	8GGd
# _ namur	BJJa
# _ natural	@DOW
# _ ne	<Pd4
# _ nebst	JI?b
# _ neu	I<dB
# _ new	4Bs6
# _ next	aCCD
# _ niet	9_MP
# _ no	Bk6F
# _ noch	M7Ka
# _ nog	DDIa
# _ non	PV6]
# _ none	EJHa
# _ nostro	BMk4
# _ nota	Bc8K
# _ noth	Aa>I
# _ notice	LDaD
# _ nov	?FGa
# _ novembre	GJFa
# _ now	2<hE
# _ o	CI5j
# _ octubre	aIG=
# _ oder	WD7O
# _ off	aD<M
# _ office	@HAd
# _ ohne	IG+q
# _ oltre	NN<e
# _ om	BH>f
# _ on	Z>IQ
# _ onderhoud	bMG>
# _ one	Ha>F
# _ online	^Ma2
# _ ons	AN>f
# _ op	S4&g
# _ openstaand	,ea9
# _ opnieuw	_J=K
# _ order	gL8@
# _ ore	MI?a
# _ otherwise	ENFa
# _ ou	[M;Q
# _ our	>CIa
# _ out	RS7R
# _ outstand	=DaB
# _ overmaken	?IaL
# _ owing	WC=R
# _ p	EI<f
# _ pagabile	DEh:
# _ pagado	6MAk
# _ pagamento	kHK5
# _ pagar	7GVa
# _ pagare	2>aX
# _ pagata	YMV7
# _ pagati	1MiA
# _ pagato	QGW@
# _ pago	_A3K
# _ pagopa	CK=c
# _ pague	GDaC
# _ paid	=HPc
# _ par	[87Y
# _ para	38Ch
# _ park	CMHa
# _ part	]C8V
# _ past	EI<e
# _ pay	6;bU
# _ payable	3EP]
# _ paypal	fJD9
# _ penalty	>I>n
# _ pendient	,@hA
# _ per	=6Ki
# _ plan	RJ>T
# _ plazo	?KBh
# _ please	EOaB
# _ plus	XH;Z
# _ poi	AJ<f
# _ por	_8U?
# _ pour	PF8f
# _ preleveremo	dK=A
# _ premium	?CaF
# _ price	cKF>
# _ prima	4=UY
# _ prime	A=cE
# _ pro	=a=Q
# _ property	AIFb
# _ prossima	5LhA
# _ provision	<E@k
# _ prélevé	fLB;
# _ prélèvement	AC-f
# _ prévu	TB9S
# _ próxima	5KeB
# _ période	BNMa
# _ quarter	@M:i
# _ que	>ZC_
# _ queda	E9YR
# _ questa	OYQ<
# _ qui	OM[@
# _ quota	2X^F
# _ quote	JLa@
# _ r	;EFh
# _ rata	QE:S
# _ rate	=J@i
# _ read	7HLk
# _ rechnung	=BYW
# _ recibido	PCa2
# _ recibo	XGc;
# _ refus	=MVV
# _ rejeté	:EIb
# _ reken	7FeP
# _ remain	Cf8<
# _ rendu	iC<8
# _ rent	:NEi
# _ residuo	V?PK
# _ rest	AAfC
# _ resta	OF];
# _ restano	8Hj<
# _ restant	lL0O
# _ restbetrag	aEH>
# _ resteert	XCO<
# _ restent	?HUU
# _ resto	X?e3
# _ retenue	aKE=
# _ reçu	Q@GR
# _ rise	CJLa
# _ risico	@M]J
# _ risulta	DMAa
# _ row	?DIg
# _ rs	:@g<
# _ règlement	bL?D
# _ s	DF6i
# _ saldo	M9_B
# _ sans	>EUY
# _ sarà	bI>M
# _ scadenza	:HWa
# _ schadevergoed	=48j
# _ schriftelijk	MH<d
# _ sdd	@L]V
# _ se	X;7^
# _ seconda	@MGa
# _ segunda	EDBd
# _ segundo	BJDa
# _ semestre	;G@j
# _ senza	II@a
# _ septiembre	dL7I
# _ sera	oJ89
# _ seront	gL=?
# _ si	RI,c
# _ sich	Ob8I
# _ sie	YV>N
# _ since	=LaE
# _ sind	AJ;f
# _ skonto	=CUQ
# _ so	COFa
# _ solde	S8LV
# _ sont	HI>a
# _ sous	GJCa
# _ spätesten	CMEb
# _ st	AKJc
# _ staan	ICf;
# _ staat	CHBc
# _ stato	YGU9
# _ still	:FJe
# _ storten	FK;d
# _ street	?FCh
# _ student	*InE
# _ su	K>3i
# _ sulla	bK@?
# _ suma	:JaJ
# _ summe	CFKa
# _ suo	WE^;
# _ sur	_@DJ
# _ t	9F?g
# _ take	DN>f
# _ tarjeta	<K;g
# _ taxe	aD@F
# _ te	&ObM
# _ telt	GP@[
# _ ten	;ICi
# _ term	EMIa
# _ teruggeleverd	FJaA
# _ that	HMEc
# _ then	OD>X
# _ there	U4VH
# _ through	UN=U
# _ ticket	7AN_
# _ tier	<HAe
# _ today	GGaD
# _ top	kJ;4
# _ tornato	7Jg@
# _ tot	N@PU
# _ total	/R8r
# _ totale	;>dS
# _ toujour	MHi6
# _ tps	@GEb
# _ trimestre	CI@b
# _ ttc	PE>]
# _ tva	BIFa
# _ tvq	BHFb
# _ tweede	SL?S
# _ u	1>dR
# _ uhr	1ECl
# _ uitgevoerd	9?dF
# _ un	GL8j
# _ und	BG9h
# _ unpaid	4=eD
# _ us	OG@_
# _ ust	DGDb
# _ uur	O;B]
# _ uw	P<OQ
# _ v	8UKT
# _ van	h<MC
# _ vanzelf	jNH4
# _ vence	>FbG
# _ vencimiento	(G7t
# _ verbleibende	@Em5
# _ verrechnet	NBb8
# _ verrekend	?Fg;
# _ versamento	3bOD
# _ versare	34aQ
# _ versato	gO7F
# _ versement	0B9v
# _ versicherungsteuer	DJHa
# _ vervaldag	;H>h
# _ vervallen	eD9F
# _ via	_C2Q
# _ vidange	=KDa
# _ vielen	8K^L
# _ visa	hLI8
# _ visit	@HJc
# _ visita	<IFc
# _ voldoen	<JVV
# _ volgende	7KfC
# _ vom	G;e;
# _ von	ECl.
# _ voor	N<^E
# _ vorher	IEa?
# _ votre	a?EK
# _ vto	0H>n
# _ vóór	IK9h
# _ waarvoor	BKb0
# _ was	F=aS
# _ water	?LHe
# _ we	Oa7J
# _ we'll	DJCd
# _ week	aHW<
# _ weer	ZF@R
# _ were	;I]K
# _ which	3<cQ
# _ wij	^^4I
# _ wir	Yf%J
# _ wird	S_-P
# _ wordt	W?aD
# _ x	HG=e
# _ xx	:HGh
# _ y	J<?b
# _ yard	IHGa
# _ year	:JVX
# _ zahlbar	2GXU
# _ zahlen	:GNZ
# _ zahlender	BLDa
# _ zahlung	7K=i
# _ zelf	?HbB
# _ zero	Y2'[
# _ ziehen	cU@:
# _ zijn	9=WW
# _ zu	04Rb
# _ zum	pD55
# _ ¤	a?<V
# _ º	Z>AK
# _ à	G?O[
# _ è	7WMX
# _ échue	@FGb
# _ échéance	H;WU
# _ último	?LGc
# _ über	@ND_
# _ überweisen	_H>T
# _ überweisung	eC<;
# a #	-@]R
# a cuenta	9KV[
# a estg	HJ>b
# a m	AK@g
# a month	]JY7
# a pagar	@JEb
# a saldo	O?_/
# a suo	RIb<
# a week	aHY:
# aan	;M?h
# aanmaningskosten	IJ>b
# abgebucht	bLAB
# abgelaufen	;Ef;
# abgelehnt	.Dj@
# abgelesen	EHKa
# abr	CI@e
# acconto	=K8j
# account	;_9U
# account #	CGBi
# acompte	;FdE
# actual	DNIa
# addebito	YH=K
# addebito automatico	cMG=
# admin	CLGc
# administratiekosten	>F[N
# af	nB76
# afgeschreven	aKBK
# afschrijv	nIB3
# after	6FaI
# afvalstoffenheff	EKHa
# al	6GBt
# al #	:G=u
# al betaald	;NRZ
# alla	=Ic@
# alle	>ICe
# alle #	BIFb
# already	C@_O
# altdorf	DFJa
# am	LH=b
# am #	dH<C
# amount	KF2h
# amount due	MK<d
# an	L?8f
# and	OO?Z
# and #	<HFj
# and is	CKDd
# and it	>Ec@
# and the	ZF>P
# and we'll	@LJb
# and you	?a?K
# annual	CMHc
# annulé	LPV=
# ans	<A6m
# ante	CE8j
# ante del	GKAc
# août	V=a<
# août #	2F>n
# aplicada	F8h:
# appel	LJDa
# appli	75ZX
# apr	_S2F
# apr #	VT@H
# apr :	bJ8F
# april #	Z>4T
# aprile	_LR?
# aprile #	EF5i
# are	8BZX
# assessment	CLBb
# at	=LAj
# at #	BNKb
# au	=B]T
# au #	C@XT
# auf	TX6V
# auf das	KIAa
# aufgehoben	Ca@@
# aug	XG@L
# aug #	XG@L
# august #	RD0a
# augustu	B<N]
# aus	?F8g
# ausgeglichen	eC:>
# automatische	XH@Q
# autr	CLaD
# autr client	DNc?
# avril	J>>^
# avril #	GD9_
# avviso	Y@@O
# año	@KEb
# b	CV<[
# b #	AILb
# back	ILBa
# bags	;EBg
# bal	*Ch=
# balance	M9SP
# balance due	ZF>W
# balance ¤	aMY,
# bank	?KCf
# bar	f>6?
# base	<ILg
# bedrag	6A<m
# before	FMEa
# bei	9@.r
# beitrag	=>Ed
# belast	kB+<
# belastet	_F@D
# bereit	;EcC
# besten	eLB8
# besten dank	eLB8
# betaald	ANaK
# betaalwijze	qKI/
# betalen	:FNY
# betrag	<ETa
# bezahlt	]G<U
# bij	"BaU
# bij ons	BOAc
# bill	X@BM
# bis	7VFZ
# bis #	8WGW
# bitte	S<VQ
# bitte nicht	cBAC
# blijft	C8g?
# blijft staan	ICf;
# bonifico	6IOd
# bridge	;KGh
# btw	>GEe
# bus	DIMa
# bus #	DIMa
# busines	KO@a
# by #	8JOb
# by card	CKbO
# by direct	aMDA
# c	9=:r
# c c	LKAa
# call	=U>_
# card	hJB9
# card ending	fLD;
# cargo	QF?W
# carta	dD<>
# cash	fCQ8
# cash or	JNDa
# charg	cI4E
# charge	5aON
# charge is	DbCC
# check	dJ6C
# chf	V>8T
# chf #	V?9R
# chq	VEd0
# chq #	VEd0
# collection	aL>B
# come	lF6;
# comme	cG>C
# como	aF8Q
# con	N?;a
# con addebito	dMF<
# consumo	=KKg
# contanti	hD@:
# copay	UKU@
# cost	>MId
# could	>IbB
# could not	>Ic@
# cover	dD8G
# cr	;BSY
# cuota	8?=n
# cuota #	>FFf
# current	4HaO
# current charg	6JaL
# cvf	DBIa
# d	<>Hg
# da	(+iP
# da pagare	9AZS
# da versare	34aQ
# dagen	ABIb
# dagen :	JN@a
# dagen na	EJ8j
# dagen over	aIL?
# dan	FK?b
# dankend	,BhF
# dankend erhalten	/FiB
# dat	@MaR
# date	AIGd
# dated	@g5?
# dated #	@g5?
# day	?WEX
# day cool	G[Q@
# days	1VPX
# days #	FKDc
# days after	MK;f
# days and	C_T@
# days for	FK@a
# days in	LH:g
# days net	FM=c
# days of	HFGa
# days to	MN>b
# de	^H;T
# de #	23Sk
# de abril	X9?S
# de agosto	^;OE
# de cada	cMBA
# de chaque	LL]=
# de diciembre	AB?g
# de enero	YH8U
# de febrero	aF2R
# de mayo	X[F@
# de octubre	aIG=
# de rest	>KaE
# de septiembre	dL7I
# debit	mC=3
# debit #	fE?;
# dec	JE:a
# dec #	TE=S
# dec thank	INf8
# december	JJ1f
# december #	LD7c
# december and	@BGh
# declin	6>p0
# del	QQ5W
# del #	OT9R
# del mese	aIQ?
# den	=GCe
# denegada	<?j/
# deposit	=H@i
# dernier	GM@c
# dernière	UGa>
# des	dDF=
# dgn	dKI;
# dh	;C>h
# di	W;6_
# di #	WC8V
# dic	/F4z
# dic #	5I;q
# dicembre	AM>f
# dicembre #	JE>a
# dicembre quota	H]S5
# die	T3SP
# disdetta	;><f
# dm	>Xb<
# do	NV5a
# do not	bZ7=
# door	<DPY
# door u	DKh7
# dopo	4LfI
# du	MM9d
# du #	3>3u
# du mois	^HO4
# due #	GK9o
# due by	NO7i
# durch	gB:9
# débitée	o=07
# débitée de	dH=?
# déc	5IMm
# décembre	<E?n
# décembre #	=H7q
# décembre nous	He7A
# déduit	@<Cb
# días	2=Oe
# días a	FN>c
# días de	JM>b
# días fecha	KN9g
# días hábil	BK>c
# días natural	@DOW
# días para	JL>a
# días y	KIb@
# e #	CGJa
# e del	IJCa
# e genoeg	bNB@
# e geïncasseerd	cL<E
# e mensualité	YNW@
# e semestre	BIBc
# e termijn	1LEq
# e versement	AE=h
# e échéance	b@V5
# each	<?XS
# each and	?K^J
# eigen	@M]J
# eigen risico	@M]J
# ein	ZB4V
# eingegangen	aDBD
# eingezogen	gHC<
# einzug	lC@0
# el	Fd?H
# el #	BfE9
# emessa	ABHa
# emessa il	ABHa
# en	P77f
# en #	DGDb
# en moet	BKj4
# en ¤	>NbC
# encaissée	XFd5
# ene	Q@6U
# ene #	SB;Q
# enero	FJCa
# entro	EI6k
# entro il	IJ=d
# er	G?Ka
# er avril	fHD=
# er janvier	CJEb
# er juillet	DKDa
# er karte	a>S4
# er mai	EL:g
# er trimestre	@LBd
# er versement	;LKg
# erlassen	DbB;
# ersetzt	Af:D
# es	=MCc
# eseguito	dF6N
# est	?LKZ
# estimat	=GEj
# et	P>RR
# et #	AKEc
# eur #	]7*J
# eur :	aN?@
# eur au	IJi7
# eur fällig	;J5l
# eur tag	XIR<
# eur zahlbar	IO6j
# eur zu	EMCa
# eur zum	lG;4
# euro bitte	FMb?
# euro che	LbH8
# euro da	@E8h
# euro non	Ac=G
# euro voor	WL]8
# exces	<IRY
# expirée	8Aj7
# extra	GKBb
# f	7_IK
# f #	Je:<
# f cfa	FIEa
# factura	U?;a
# facture	9J=g
# factuurdatum	BKEa
# fail	HNEa
# fail which	HNEa
# fall to	BNaC
# fattura	<a2Y
# favor	GCc?
# favor de	GCc?
# feb	QB3[
# feb #	MI2Z
# febbraio	aL*I
# febbraio #	Y?2S
# februar	YV?I
# februar von	cJB?
# februari	^?7P
# februari #	U=0V
# februari en	=LBd
# february	ZK8S
# february #	^H8N
# february and	2bCK
# fecha	ZI@L
# fecha de	[H@J
# fee	HCcA
# final	=BW]
# first	JG8f
# folio	BKIa
# folio #	BKIa
# for #	^HY<
# for each	EMHa
# for ella's	XL[@
# for you	7JZT
# for your	>XCY
# for ¤	XK>T
# forfait	ANEb
# forma	pHA0
# forma de	pHA0
# fr	VE:X
# fr #	VE:X
# frai	CD?g
# frai de	EEAd
# from #	:NaJ
# full	?TBa
# fällig	YE1R
# fälligkeit	]K?O
# février	WL*[
# février #	=B3r
# février et	Z_;:
# für	aC@L
# gaat	eKA@
# gaat op	dKBA
# gal	:GJh
# gb	>B@f
# gebühr	<Ad?
# gen	CJCc
# gen #	CKGa
# gennaio	a=2R
# gennaio #	PE-]
# gesamt	>ILd
# geschlossen	GC=c
# geweigerd	3Dh>
# gewähren	NN?a
# gewähren wir	NN?a
# geïncasseerd	iJQ0
# gg	:EFc
# giorni	9?YU
# giorni :	FN?a
# giorni al	HGc>
# giorni dalla	>DIa
# giorni data	EJaA
# giorni di	XJ9^
# giorni prima	KK<d
# giorni può	OO?a
# giugno	_a@7
# giugno #	^98H
# già	a@M8
# go	ZI?K
# goes	jH==
# graag zelf	CLaF
# gracia	XBX<
# gracia !	ME^=
# grazie	1H]]
# grazie !	;NDg
# h	;Aa]
# h #	;JUe
# h avant	I=p/
# ha	;D>k
# haben	8@La
# haben wir	9BN_
# has been	OM_?
# hasta	ILFa
# hat	@a<G
# have	dG?>
# hebben	:b9_
# hebben wij	=c<W
# heur	3aJB
# heur à	JFa?
# hier	D_@I
# hkm	AHKa
# hoeft	DdD9
# hoeft niet	DdD9
# hoja	ICFc
# honorair	>DH^
# hora	G?bH
# hora a	LK>b
# hour	<=eH
# hour :	OIb?
# hrs	H7YT
# hst	DGFb
# i	UD=^
# iban	cKC@
# if	JLCb
# ihre	CE<c
# il	ZA-a
# il #	aNKA
# importe	:GBj
# importo	Oa9K
# in	RP=a
# in #	>LFe
# in credit	f9E=
# in full	a[D;
# in the	YJ@P
# incassata	hHW.
# incasseren	hD<<
# incasseren we	cGF=
# incasso	]B<I
# incassokosten	=FRR
# instalment	3IfB
# instalment #	:LJi
# insurance	CMGa
# interest	BLCg
# invoice	GF>f
# is	>>S_
# is due	7EVU
# is for	D<n5
# is geweigerd	<KdC
# is now	>BVQ
# is open	<Lc?
# is paid	NN:e
# is ¤	FMCa
# issu	Ea@L
# ist	9ITU
# ist noch	F>WM
# iva	aC9J
# iva #	@KKf
# j	^H@G
# jaar	;G:m
# jahre	G><f
# jan	T=RO
# jan #	[@c>
# jan :	6A7o
# januar	FbW3
# januari	TF*b
# januari #	TA:X
# januari de	<MIb
# januari van	dKB>
# january	QI>Z
# january #	WG<[
# january please	@HZM
# janv	^H<G
# janvier	a>9Q
# janvier #	SC1Z
# janvier et	gMD;
# janvier pour	R@[?
# jour	(F1}
# jour :	=McB
# jour aprè	HM:f
# jour de	IA@h
# juillet	TK@Y
# juillet #	DMCa
# juin #	ME;a
# jul	8EX[
# jul #	=HDe
# juli	T/RK
# juli :	<H8i
# july #	>H<r
# jun	pB:4
# june #	?Q0o
# june and	SKa:
# juni	[UZ1
# juni #	R95]
# juni :	C3aK
# juni tot	GFa@
# k	8?@j
# kassenzeichen	@]GK
# kd	BEEc
# kg	5A@i
# kl	;GCk
# km	=D>l
# km h	FHDc
# komt	@cH=
# konden	>KOY
# kontant	^BY1
# kort	5DiB
# kosten	?C@f
# kr	P?:[
# kr #	^J=E
# kr by	BMOa
# ksh	>OOb
# ksh #	>OOb
# kva	E>Ec
# kw	BFAf
# kwh	<DIi
# kwh :	GJDa
# kwh teruggeleverd	FJaA
# kwijt	Bf::
# kč	9EJk
# l	2a.l
# l #	=d2S
# la	V@?Y
# labour	AGHc
# las	VI:S
# las #	ZL=K
# last	TJ?S
# late	<FRW
# late payment	HNaB
# le	Ra=D
# le #	Dc;>
# leav	^HT@
# lectura	EKJa
# left	Y@NI
# left to	OC]<
# less	AI<d
# lesson	9H@k
# letter	AGFc
# liter	@CCg
# litr	=F>l
# loopt	dNE<
# luglio	>E^Q
# m	HAGb
# m #	1J@w
# m :	:GaB
# maanden ;	CMb?
# maart #	S<DV
# maart is	C8cC
# maggio	Z]@D
# maggio #	TA@P
# mahngebühr	BI>c
# mahnspesen	AJAa
# mahnung	8Aw)
# mai #	H41c
# mai bezahlt	[EO=
# mai merci	aK>J
# mai solde	V6XB
# mandat	eHE<
# mandate	mK66
# mar	V<LO
# mar #	V=PM
# march	X@NM
# march :	UM4a
# mars	CS@]
# mars #	L>1h
# marzo	d2HC
# marzo #	Y@6N
# matrícula	KM=d
# may	_ZG;
# may #	P>&j
# may please	_MO7
# mc	BCAh
# mei	aS;B
# mei #	7>?p
# mei betaald	V;T;
# mei is	>JeE
# mei van	aMDK
# member	CNMa
# mensualidad	8F]M
# mese	DC=b
# mesi	B?.n
# method	qKE/
# mg	CEBd
# mg l	DGBb
# mile	g:=A
# mileage	CIIa
# min	0DEs
# minimum	AJ>g
# minimum payment	IM?b
# mit	XJ9Y
# mit #	RN?^
# mm	@@Dd
# mode	oFB1
# mois	0>Ra
# montant	NI@X
# month	6BU_
# month ¤	9L6m
# mwst	ELMa
# mxn	iH:<
# märz	ADhD
# n #	aKGB
# n'a	AGcB
# n'a pas	AGcB
# nacht	E>d>
# nd installment	YLT?
# nd part	=NNe
# net	AKCe
# netto	7HLa
# neuer	BJaD
# new	4>YV
# new balance	;@fC
# next	e?>?
# next charge	aMEB
# nicht	29aa
# nicht mehr	:FaQ
# nicht von	AKe6
# niet van	=He>
# night	Z7QJ
# no	da%A
# no balance	Yb<6
# no haga	dGE:
# noch	PA;e
# noch zu	@HR[
# nog	8<Jb
# nog open	JM>b
# nog te	:GcG
# non	K3TX
# non faccia	kF6<
# non è	DC;e
# not	8FQV
# not cover	9Kk8
# nota	>a9Q
# noth	ia91
# noth further	cDAC
# notice	HJ4m
# notice of	KL6j
# nov	2S/i
# nov #	/U2c
# november	BC0s
# november #	?I;o
# novembre #	><3r
# nr	@@Df
# nr #	@@Df
# o	FEBb
# occupanti	DJIa
# oct	HHAb
# october #	9HCk
# octobre #	TC4X
# octobre :	^H@J
# of	:?aa
# of #	A?YT
# of the	@LXR
# of this	BNh9
# of which	FO>c
# of your	O@KY
# of ¤	CLGa
# offen	4AdC
# ohne	BF;h
# ohne abzug	GI<f
# oktober	AAKa
# oktober #	?FEc
# om	CI@c
# omstreek	eFI<
# on	gUC:
# on account	8IbK
# on or	kJ@;
# on the	WD6Y
# on we	aOL@
# ontvangen	J=j/
# op	a7SE
# op #	b<U=
# open ¤	PH[8
# openstaand	6aY<
# openstaand ¤	6aY<
# operación	W>P9
# oppure	JL?c
# or	CJ8m
# ore	=9Pc
# ore #	IIAa
# ottobre	?D[Q
# ottobre #	BE?b
# outstand	8BP[
# over	H;cD
# over te	ENAa
# owner	UMU>
# owner to	VMU=
# p	=FLa
# paga	eF[5
# pagamento	dCW7
# pagamento a	4FeC
# pagare	@GaK
# pagare con	@Hj4
# pago	YF6T
# pague	=?fA
# pague ante	I@d;
# paid	8LMc
# par	L>RS
# par carte	PMa:
# par chèque	SM@Z
# para	BD=c
# part	EM@a
# patient	R<XH
# patient balance	8DZY
# pay	9KQ^
# pay by	GNFa
# payable by	]IX8
# payable jusqu'au	FM:f
# payment	VF.W
# payment due	7H9t
# payment of	:OGg
# payment plan	CM@b
# penalty	DH>d
# per	69Jg
# per il	5?h<
# periodo	7I>r
# pers	ADCe
# personen	GEGa
# personn	DHFa
# please pay	D?ZS
# plus	FF;e
# pm	;IFn
# point	=JEc
# por	OSb6
# por pagar	AMaD
# pour	V[:M
# previou	BKIc
# previou balance	BKIc
# prima	:DR]
# prime	?=cE
# prélèvement	[G2L
# prélèvement automatique	GM<a
# prélèvement le	iKE6
# punto	aCEE
# période	BNMa
# qm	<>Ag
# que	L?H[
# quota	4CUa
# r	9GHi
# r #	=KNc
# rang	AGCc
# rata	1MEp
# rate	6I_J
# rd part	;NNf
# re	3@aO
# recargo	DFJb
# receiv #	QIa=
# rechazada	9Fk9
# rechnungsbetrag	3EAk
# recibido	WIS@
# recibo	+<fF
# refund	ZKP7
# refusée	9<j8
# rejeté	=K;f
# remain	^YD@
# remain balance	gM=E
# remit	KJb>
# rent	>NBi
# repa	CFCb
# residuo ¤	ZJS;
# rest :	8LYU
# rest ¤	_GH;
# resta ¤	aIY1
# restant	B?aC
# restant ¤	DEc;
# restbetrag	E8_S
# restbetrag #	1=n@
# restbetrag zero	lI4B
# reste à	[Ea<
# resteert	2GeR
# resteert ¤	3GnA
# resto	QAaA
# return	0BeF
# return unpaid	6Hk8
# revenu	?Jb?
# revenu impayé	?Jb?
# reçu	t@-5
# ricevuto	a?M3
# rioolheff	BLLa
# rp	GKFa
# rue	EGDb
# s	=FBf
# saldo	R9,o
# samen	@HEa
# scadenza	U?GV
# scadenza #	>Ia]
# scaduta	/@aL
# scaduta il	5HQ^
# schrijven	gK==
# schrijven wij	bM?G
# schuldig	<D<h
# se	V=QO
# second	@LHd
# seconda	ANDb
# seconda rata	ANDb
# send	aJB@
# sepa	[G5T
# sepa direct	cM=A
# sept	Ue<7
# september #	P:7a
# septembre	@UFZ
# session	BIAe
# settembre	bB1F
# sgb	?ZPG
# sgb v	?ZPG
# si	EL?c
# sig	HDDb
# sind	CB.q
# smc	CGIb
# so there	X3X=
# so your	I]N=
# solde	7W8g
# spese	-5aM
# spese di	BEAd
# st #	=Nf@
# st february	@NNb
# st half	;LLh
# st payment	>MFc
# staat	;GH_
# staat nog	<JI^
# stand	60]c
# start	>KXV
# std	<R<Z
# std à	CV?R
# still	/>aV
# still to	0MdP
# still unpaid	O@aB
# storniert	D<Sa
# strom	BJMa
# stunden	3[]?
# stunden vorher	IEd:
# stück	C@Gb
# su #	OJX:
# subscription	1ECo
# sul	QJ<a
# summe	7g<?
# summe #	Bi>7
# sur	DY6a
# sur #	=HFd
# sur facture	JbI<
# sur votre	aM@R
# t	77aN
# t m	0CfB
# t n	AJMa
# tage	T@/h
# tage netto	4IL_
# tage x	FMDa
# tage à	DJCb
# tagen	=@QZ
# tagen #	MNe:
# tagen ab	JNAa
# tagen nach	JN?a
# tagen netto	MNi8
# tagen ohne	LK-n
# te	8>Z]
# te betalen	K?Ha
# te storten	FK;d
# te voldoen	<JZS
# ten	:IFh
# ten laste	;JFf
# ter	8f==
# termijnen	<Gc?
# th #	=Nf@
# th and	MOa>
# th as	aNM@
# th instalment	BMJa
# th january	>HFi
# th of	aHIA
# th or	=Nf@
# thank	VK<R
# thank you	@OBg
# the	FI>b
# then	CMKb
# this	B_;P
# through	^K[;
# through your	WMa;
# thru	>GIa
# ticket	>IZR
# tl	@ILc
# to #	7KFt
# to be	WM8U
# to hold	HNGa
# to pay	=:dL
# tot	>CJb
# totaal	9GGm
# total	P:E^
# total #	EFCb
# total a	=I^N
# totale	.*Fx
# totale da	@KVV
# transazione	[>P=
# u	6<-v
# uhr im	CIDc
# uiterlijk	;LCe
# um	CIIa
# um #	CIIa
# und	H@>d
# und #	MC1c
# under	W@PL
# unles	9LEi
# unpaid	V]I@
# up	?MJd
# up to	@NMb
# ustg	?:?g
# uur	1USS
# uur van	HDaA
# uur à	LI?b
# uw	Y@DU
# uw voorschotten	WEP<
# v	>>Dh
# va	HMAa
# valor	DCMb
# van	P6>b
# van #	O7LX
# van uw	_D7I
# vat	FIGd
# vehicle	CJIb
# vencimiento	SG0W
# verbrauch	@JHa
# verrechnet	F@5c
# verrekend	@K_E
# vervaldag	@I@c
# vervaldatum	>H7i
# vervallen	62gG
# vervallen op	DFDa
# verzichten	D^?K
# verzichten wir	D^?K
# via	_G@E
# visa	KGa=
# visit	AKHc
# vom	AO2h
# vom #	6P2i
# von	SA-a
# von #	G>Ec
# von ihnen	cJBA
# von ihrem	TI7V
# voor #	ANCa
# votre	>F5m
# vous	VH<R
# vto	8J=l
# vto #	8J=l
# vvg	CF>c
# w	f;7A
# warme	;JbE
# warme maaltijden	;JbE
# was	9BgG
# was declin	8En3
# was paid	UG>[
# was refus	=MVV
# water	CLJc
# wattle	EKIa
# we	GFAe
# we will	ZM?M
# we'll collect	bNH?
# week	?IAc
# week ¤	@MKb
# weken	JL=c
# went	aHBD
# werkdagen	AF?b
# when	aG@M
# which	T7bH
# which was	L?bC
# wieder	;EdE
# wien	<EGb
# will	cG7J
# will be	eI:D
# will leave	iJC:
# wird	fQH;
# wird am	bMIE
# wird aufgehoben	DdI4
# wirksam	=_Y3
# with thank	VI3Q
# with your	aLc3
# without	cKD>
# without further	eLE<
# wordt	aF3F
# wurde	Q<IX
# wurde belastet	cB9B
# wurde von	;JgD
# x	CAEe
# x ¤	:F8n
# xxx	?EFg
# y	h=4L
# year	]F8N
# your	DFAc
# your card	XM@M
# your new	8Li=
# zahlung	ZJS@
# zelf	QGc9
# zelf overmaken	?Hd=
# zero	"B=~
# zero #	3JOm
# zero :	<NJc
# ziehen	fD>?
# ziehen wir	fD@:
# zu	29Mg
# zu #	BCKe
# zu zahlen	?JaJ
# zu zahlender	BLDa
# zzz	O?a>
# zzz #	O?a>
# zł	8FKh
# ¤ #	dF8J
# ¤ ;	S>g4
# ¤ a	[=AX
# ¤ ab	KH;Z
# ¤ acompte	?MEc
# ¤ al	FFm.
# ¤ am	3DRc
# ¤ an	HNi6
# ¤ aucun	EaGA
# ¤ auf	CCg9
# ¤ bankgebühr	JJb>
# ¤ bei	8EcD
# ¤ bis	EL9j
# ¤ brutto	BJb@
# ¤ buchen	rM?5
# ¤ consommation	@GCd
# ¤ cotisation	>DeA
# ¤ die	EGaC
# ¤ débité	eM<?
# ¤ en	R>d5
# ¤ erhalten	hDH5
# ¤ est	VK9[
# ¤ frai	=C=h
# ¤ fällig	3G)y
# ¤ gasto	@GAb
# ¤ ils	EBg9
# ¤ im	IDn.
# ¤ in	T;FX
# ¤ ist	3AOa
# ¤ iva	]E<P
# ¤ la	MLk6
# ¤ mahnkosten	DJ@a
# ¤ montant	EHAb
# ¤ nachzahlung	8GGd
# ¤ ne	<Sa7
# ¤ nicht	=FaC
# ¤ no	I]P@
# ¤ non	?SaB
# ¤ paiement	BMEa
# ¤ par	]?=T
# ¤ pendient	@HJ]
# ¤ por	[@TC
# ¤ pour	WB<[
# ¤ provision	BLEa
# ¤ prélevé	fLB;
# ¤ quedan	FOaE
# ¤ qui	OMa?
# ¤ restano	FNg7
# ¤ restbetrag	ZFO?
# ¤ resto	@Kj6
# ¤ sarà	cMD@
# ¤ se	aJ7U
# ¤ sera	oL>3
# ¤ seront	aNDA
# ¤ si	ZM7S
# ¤ sin	<Yb3
# ¤ su	YL<V
# ¤ sulla	aKAA
# ¤ summe	EJLa
# ¤ sur	aE?G
# ¤ total	>AFe
# ¤ totale	FDJc
# ¤ tps	@GEb
# ¤ ttc	RE>[
# ¤ tva	BJFa
# ¤ tvq	BHFb
# ¤ wir	eF=G
# ¤ wird	aZ;=
# ¤ ya	SC]8
# ¤ zu	=ESZ
# ¤ à	/AkP
# ¤ échéance	/K<q
# ¤ überweisen	bICH
# ª	8FEj
# ª rata	?LFa
# º	N?;a
# º b	CIIc
# à #	@HDh
# à votre	]Ga5
# è	@Q[K
# è annullata	HaR:
# è già	=KaH
# è stato	YGU9
# échéance	PF8Y
# échéance du	YH:K
# émis	<TCa
# último	:KEf
% #	CI?h
% :	<CDe
% : #	KI:g
% : ¤	LL<e
% : à	DK?a
% _ #	8:4z
% _ a	:@aP
% _ appli	;m25
% _ descuento	3HXP
% _ documento	DVR7
% _ l'assurance	iJ>3
% _ la	^AV9
% _ month	AJ:i
% _ owe	UKZ/
% _ su	RG[>
% _ to	I?aB
% _ with	>OJa
% _ your	>JcD
% _ zero	<e:B
% _ ¤	FH7j
% _ à	<<bI
% a	<?aR
% a month	DLCa
% d'escompte	DI?b
% de	8B[R
% de descuento	3HXP
% de la	:Ji;
% del	ALh8
% der	MEg7
% des	BCh6
% la	:Fj9
% mehrwertsteuer	FBAf
% mwst	EGCe
% of	D@k7
% on	8FX^
% over	KK@_
% p	KL>b
% p a	KL>b
% par	fF3I
% par l'assurance	iJ>3
% penalty	?I>l
% per	?ATT
% per month	HL?b
% por	^B[1
% receiv	>OJa
% receiv with	>OJa
% resto	:@k6
% resto a	:@k6
% reçu	ELaB
% skonto	=CUQ
% totale	DVR7
% totale documento	DVR7
% van	GE_?
% van de	GE_?
% you	UKZ/
% you owe	UKZ/
% zu	GFi8
% ¤	IBaO
% ¤ #	IBaO
% à	FMBa
: #	I>iI
: # #	R>SQ
: # %	R=NN
: # :	WE-W
: # a	3HX_
: # am	?OMb
: # apr	;JHi
: # aug	cJA@
: # dagen	CL7i
: # days	<FM[
: # de	6@,y
: # dec	aJ>D
: # december	BL8l
: # días	EM(v
: # ene	BL?c
: # eur	Z/a>
: # euro	:=VQ
: # f	IGAc
: # feb	;M?l
: # februari	LH?]
: # february	+ICz
: # février	aF0N
: # gennaio	<L=i
: # gg	EI>f
: # h	IM<f
: # jan	(F|(
: # januari	WJ9Q
: # jour	@I1o
: # june	JM=e
: # kw	EKDa
: # l	CJDb
: # m	;J.v
: # maart	fI3E
: # mars	EM@c
: # may	:F=l
: # mese	8JAk
: # nov	CNCa
: # on	<MDf
: # pm	BOKa
: # rang	FHDa
: # rp	GKFa
: # st	]NU8
: # tage	2HXS
: # to	9LJk
: # uhr	WK=M
: # x	LK7^
: # zero	<NJc
: :	/4aP
: : #	=Cg:
: _ #	J?ZT
: _ %	R=NN
: _ :	J7PZ
: _ a	R3]E
: _ actual	;IaT
: _ adherido	,EZa
: _ al	Y?X9
: _ am	Ga6b
: _ amount	@cV6
: _ and	?JaG
: _ ante	HHa=
: _ apr	;JHi
: _ at	VBa?
: _ attente	3?l?
: _ attiva	.FQ[
: _ au	8GYZ
: _ aug	cJA@
: _ automatico	aOAD
: _ automatique	gN7G
: _ automático	nM4:
: _ avant	FGk7
: _ año	>IaK
: _ balance	D]a8
: _ bancaria	[KV*
: _ bedrag	aL@L
: _ bereit	jN3E
: _ betaald	P6W1
: _ bij	4Dk9
: _ bis	JKBa
: _ bolletta	;GfB
: _ brandt	BDCc
: _ by	;LjB
: _ c	;C<j
: _ caisse	bKB?
: _ cancelada	:U/a
: _ card	;JGa
: _ charge	Q9TT
: _ chf	eM6P
: _ cobrado	bN>C
: _ come	::aN
: _ compte	:DeF
: _ con	BC5g
: _ county	aI@@
: _ cuota	9Kl6
: _ da	=@aJ
: _ dagen	CL7i
: _ dal	;a:P
: _ datum	GIk4
: _ days	<FM[
: _ de	?_JS
: _ debit	eKI4
: _ debita	_MJ>
: _ dec	aJ>D
: _ december	BL8l
: _ dei	@B^J
: _ demande	IFbA
: _ der	1=_P
: _ des	>_I=
: _ deve	aE9Y
: _ direct	mK76
: _ diretto	hM9F
: _ domiciliación	=Hh7
: _ domiciliado	hO7E
: _ du	[4_8
: _ déjà	dN?@
: _ démarche	VJS9
: _ días	EM(v
: _ dû	SL]8
: _ el	:YXM
: _ en	KDdC
: _ ending	YJ:P
: _ ene	BL?c
: _ engineer	fJ:;
: _ enroll	5FUR
: _ entro	BBaA
: _ est	a=KB
: _ et	bG<D
: _ eur	Z/a>
: _ euro	:=VQ
: _ f	ED?e
: _ fattura	;Dh<
: _ feb	:M?m
: _ februari	LH?]
: _ february	+ICz
: _ for	?A;j
: _ from	7IeH
: _ full	@HQa
: _ février	aF0N
: _ geen	>He@
: _ geht	8IaT
: _ gennaio	7JGg
: _ gg	EI>f
: _ h	IM<f
: _ het	GOg;
: _ huésp	QB[<
: _ i	KMb?
: _ il	BDeF
: _ im	aHL>
: _ in	cLM:
: _ incasso	]GS3
: _ ingresar	4IXU
: _ interessi	CH=b
: _ is	=i;9
: _ j	@HEa
: _ jan	%Cx0
: _ januari	WJ9Q
: _ jour	<G1q
: _ june	HL=b
: _ kein	;H~"
: _ kosten	KIe;
: _ krankenkasse	hN8A
: _ kw	EKDa
: _ la	X^:C
: _ le	C7YU
: _ left	:NIf
: _ lesen	D_B@
: _ life	=j@7
: _ m	XF*^
: _ maart	fI3E
: _ mandato	]KL:
: _ mars	EM@c
: _ mastercard	FFg3
: _ may	9DNa
: _ mese	5CTa
: _ mit	U@ON
: _ mois	CO;g
: _ mokoena	DECc
: _ n	3CcV
: _ naar	]BW1
: _ nicht	3ETa
: _ no	1BbU
: _ noch	5DaQ
: _ non	4dW/
: _ not	eKE=
: _ nov	BFBd
: _ o	=H;h
: _ ons	CKaA
: _ ontoereikend	F<cC
: _ open	<[YE
: _ or	AKbA
: _ ou	1Gs4
: _ overmaken	@Kb?
: _ padre	PEZ?
: _ paga	RJZ8
: _ pagar	i?;5
: _ pagare	U[L>
: _ paghi	;^PE
: _ paiement	W>GQ
: _ par	Fa"k
: _ para	BGl/
: _ payment	NE^?
: _ pays	jFV+
: _ penalty	H8bA
: _ penney	JKKa
: _ pm	BOKa
: _ por	]bA8
: _ postale	8HaJ
: _ preghiamo	G[U@
: _ prélèvement	;Gf>
: _ póliza	fH>;
: _ questa	9Se7
: _ rang	FHDa
: _ rata	2Ko5
: _ receipt	?CQZ
: _ recibo	5FXX
: _ regularización	XIO@
: _ reken	cD:I
: _ return	?GZQ
: _ reçu	WGQ<
: _ risico	@EVO
: _ rp	GKFa
: _ sans	Fb@D
: _ sepa	lK1U
: _ sie	ALf<
: _ sin	AhN5
: _ solo	CLa@
: _ sort	JMa?
: _ st	]NU8
: _ t	WA@P
: _ tage	2HXS
: _ tassa	AaL=
: _ tax	Ba@L
: _ termijn	CKa:
: _ the	AD3m
: _ titulaire	dHA<
: _ to	hN6H
: _ total	aF>F
: _ totale	Ha?M
: _ uhr	WK=M
: _ una	9Rc7
: _ unpaid	E9m3
: _ untersuchung	>NNc
: _ up	^B<T
: _ uw	8Hl5
: _ van	>?=g
: _ verde	AFAd
: _ versamento	^Y;@
: _ versare	?Mj6
: _ versati	5?f=
: _ versé	PG^=
: _ visit	FKAa
: _ volta	=MRQ
: _ voorschotten	RDY;
: _ votre	CKj5
: _ vous	6@X]
: _ wird	T<VJ
: _ wordt	SL[>
: _ x	LK7^
: _ you	4gD:
: _ zahlung	a@W7
: _ zero	~6"7
: _ ziekenfond	dL:E
: _ zu	J<J_
: _ ¤	ZTR=
: a	Q3B]
: a ingresar	4IXU
: abbuchung	aMD>
: acceptgiro	1>o3
: activo	gJ6J
: addebito	oKC1
: addebito diretto	hM9F
: addebito in	hO=>
: adeudo	hN7E
: al	[FJ>
: al betaald	[FJ>
: am	;KHg
: amex	NMcB
: annullata	Eb:H
: annulliert	Ia@J
: annulé	?g;C
: annulée	Df;I
: anulada	@e<J
: au	AIAd
: aucun	A:bA
: aucune	VJS9
: aucune démarche	VJS9
: automatische	mM5B
: automatische incasso	mM5B
: balance	aGZ/
: balance ¤	YKO<
: bankeinzug	|D"0
: bedrag	GI?a
: betaald	cAJ4
: betaald ¤	KL]5
: betaalde	RDY;
: betaalde voorschotten	RDY;
: betal	VCT8
: betrag	@A=f
: bezahlt	WI*_
: bezahlt #	<O>f
: biscuit	@CCb
: bitte	;:n=
: bollettino	-FR[
: bollettino postale	8HaJ
: bonifico	#EaW
: bonifico bancario	5IYP
: by	XKm-
: by #	_Lg/
: c	V?7b
: call	<NeK
: cambio	nIB0
: cancelada	^S46
: cancelado	%x00
: card	HGdB
: cargo	QIW5
: carte	RGR>
: cash	=Nh;
: cero	vE(=
: change	pC03
: chf	a7Y9
: chf #	Q8b:
: chf zero	mF1B
: chèque	1Gn>
: chèque ou	:Ii=
: claim	[:a1
: cobro	@1h8
: current	HK:e
: d	@DFb
: da	CFg=
: da pagare	VJQ@
: da versare	DMh6
: dal	>H:i
: das	GIa@
: dd	s@>-
: dd #	fM:<
: de	PDAa
: dec	DKIa
: dec #	DKIa
: declin	AL;f
: declin jan	AL;f
: deduct	aH>A
: deduct at	aH>A
: del	:L@h
: del #	:L@h
: der	@Z;Y
: description	@EAa
: deze	7Za=
: die	B@ZP
: direct	dKJ4
: direct debit	dKJ4
: do	fLE:
: domiciliación	iM5A
: domiciliación bancaria	gM6C
: domiciliazione	fN9B
: domiciliazione bancaria	fN9B
: domiciliër	bLBA
: dr	@DEa
: du	aL5N
: du #	^L4L
: due	?FVT
: débit le	7MUc
: eigen	=DXN
: eigen risico	@EVO
: el	N9h:
: el huésp	QB[<
: eliminata	:g6=
: elle	BIdA
: elle vous	AIdA
: en	/>cM
: en attente	3?l?
: enero	8C;h
: enero #	@LEb
: entro	DOAd
: eredi	DE>c
: es	N=XH
: es #	aMAA
: este	<CcO
: este año	>Jf;
: eur	DH;e
: eur #	DH;e
: euro	S)a9
: f	@F9g
: f #	@F9g
: facture	ZTN3
: factuur	a=T>
: factuur naar	]BW1
: feb	:JEh
: feb #	:JFg
: february	@NMb
: february #	@NMb
: fr	VF7P
: fr #	VF7P
: full	?bM8
: fällig	6DaM
: garage	CCCa
: geannuleerd	<h6?
: geef	AMaA
: geen	n3.@
: gezahlt	[JU5
: gezahlt #	[JU5
: giro	fN;@
: giulia	dKC<
: gracia	bNG;
: gracia por	cNG8
: grazie	7Mg<
: hasta	HN@b
: het	bECB
: het ziekenfond	dL:E
: iban	9Go1
: iban :	9Go1
: ihre	^E@T
: ihre krankenkasse	hN8A
: il	a[+U
: impayée	9Cj9
: importo	QY@V
: in	;DQf
: incasso	^9J?
: ingetrokken	G^9F
: insoluta	7?g>
: ja	rA18
: jan	;MEf
: jan #	;MEf
: january	ALEf
: january #	ALEf
: k	EEBc
: k #	FFBd
: keine	k@54
: keiner	h>88
: l'addebito	aJ9W
: l'importo	aEFA
: la	cIEF
: la caisse	bKB?
: la fattura	;Dh<
: la preghiamo	G[U@
: la regularización	XIO@
: la tassa	AaL=
: lastschrift	rL-B
: le	@>Q[
: lectura	KL;e
: les	>TWH
: less	YKO<
: less payment	YKO<
: loyer	^F9Q
: ls	h6R/
: lune	ELJa
: m	i<9;
: machtig	iJ::
: mai	ZLQ=
: mai #	ZLQ=
: march	>LGd
: march #	>LGd
: mastercard	PM_6
: merci	HKaA
: merci de	HKaA
: mise	KH@a
: mise en	KH@a
: mit	4?;k
: mme	7?>i
: montant	Z@?Q
: monthly	aK>H
: monthly direct	fM@8
: mp	ULS?
: mp #	ULS?
: mr	@DDc
: mrs	CEEc
: ms	=F>f
: muebl	>?=f
: mw	@ECb
: n	,?lL
: n a	>MOc
: nada	h:N'
: ne	BO@a
: nee	+Dt6
: nein	+<t7
: nessun	_Z8I
: nessuno	eaD2
: net	BLHa
: net #	BLHa
: neu	7<o2
: new	BMe@
: next	aHH?
: nicht	{>"0
: niet	~72+
: nihil	~)"1
: nil	r*K#
: ninguno	aY'(
: no	.TcO
: no adherido	,EZa
: noch	TL[2
: noch zu	TL[2
: nog	OMX;
: nog te	TMS<
: non	1@[W
: non attiva	.FQ[
: non deve	aEAF
: none	X6U6
: none #	=D/o
: not	1=Ge
: not enroll	7GRT
: nov	9Jf@
: nulla	o850
: nuria	BBCa
: néant	gFI6
: obermoser	:IBg
: off	-Am8
: offen	5:fI
: offen #	2LZU
: office	FJAa
: office visit	FKAa
: on	f?8D
: online	VFb4
: open	aJQ-
: open ¤	aJQ-
: oui	kH;<
: overboek geen	DLaF
: overschrijv	/@YR
: paga	bL?G
: pagada	JG3g
: pagamento	LF[=
: pagata	iEC-
: pagato #	CLa=
: paghi	I=j:
: pago	jH9:
: pague	6Ek9
: paid	c;L=
: paid #	XJX;
: paid by	EMaI
: paiement reçu	WGQ<
: park	CJFa
: part	NI[;
: pay	9J:j
: pay #	?LCa
: payable	?HcA
: payment	MG9a
: payé	iJ=:
: payé par	lKB3
: payée	lB6<
: pendiente	OL_5
: per	ROb1
: per questa	?]QA
: please	@Jd>
: premium unpaid	LJa>
: preventivo	F?<c
: provision	HGd:
: provision versé	PG^=
: prélèvement	jJG/
: prélèvement automatique	gN7G
: prélèvement sepa	oM.D
: questa	1DI_
: questa bolletta	;GfB
: quota	3:W^
: r	H?D_
: r ¤	CIJa
: rata	GLbA
: rechnung	?9Qa
: recibido	QC]0
: recibido ¤	QC]0
: recibo	dD'b
: recibo domiciliado	bO>G
: rellene	HMaA
: remplissez	MKc=
: remplissez le	MKc=
: rendu	iD<8
: residuo	]GN>
: residuo ¤	]GN>
: resta	VC_.
: resta #	1Dp2
: resta zero	gM:A
: reste	aIW2
: reste dû	SL]8
: resteert	[FJ>
: resto	kI1=
: resto :	aJA?
: resto zero	iM6A
: revers	8m-;
: reçu	aBV,
: reçu :	aBV,
: rid	v@'5
: rien	c>6M
: rose	JKKa
: rose penney	JKKa
: rs	?J<h
: rs #	?J<h
: réglé	RIa2
: réglé #	RIa2
: réglée	aDM+
: s	a6OE
: s #	M9XL
: s ¤	ELBa
: saldo	28w*
: saldo ontoereikend	F<cC
: scan	ILb=
: scan de	ILd:
: sdd	mJ48
: sdd mandato	aM>E
: se	Q[R7
: se debita	_MJ>
: see	47Qg
: selbstzahler	1As+
: sepa	iJ6A
: sepa lastschrift	fK9C
: sie	CGGa
: sin	_22f
: so	4aWA
: so lesen	D_B@
: solde	eEG2
: somme	ZLQ=
: storniert	De=@
: strictly	BEb?
: strictly #	BEb?
: su	F:<e
: succession	DEBa
: sì	lJ65
: taken	kI>6
: taken #	kI>6
: tarjeta	cO;P
: tenga	3aa3
: this	8Tb@
: ticket	B>g;
: transferencia	"AfS
: transferencia domiciliación	=Hh7
: transferencia recibo	=Mj5
: transferencia sin	CKaA
: tutte	XEa-
: u	JABd
: un	;BQa
: una	HLa@
: uw	_K;Q
: vale	<bY3
: ventanilla	<Jg9
: versamento	8cQ6
: versare	?Bk3
: via	CJEc
: virement	<Kh>
: visa #	aG*O
: visa ending	aM?H
: visa mastercard	FFg3
: void	=j4:
: void #	>e==
: voor	ZDO;
: vorkasse	aLR;
: votre	DJ;f
: votre compte	aO@M
: we	S@]C
: we'll	^J^7
: wird	aD:S
: wohnfläche	?BAd
: yes	]H0a
: you	9HgB
: your	_A.Z
: zelf	9JL[
: zelf overmaken	@Kb?
: zero ¤	MaJ@
: ¤	?DbM
: ¤ #	?DcL
: ¤ :	?L9i
: à	%DqD
: überweisung	*?cN
: überweisung kein	DKc;
;	IBeH
; _ #	%DrJ
; _ account	^HL>
; _ are	]E]2
; _ balance	CNaB
; _ caso	ZM?U
; _ de	+Iw7
; _ debe	CMbA
; _ demá	9NfG
; _ deuda	EDbC
; _ el	6Gl8
; _ else	AMf<
; _ esta	?LcI
; _ it	;MdH
; _ la	E:^T
; _ recibo	6NiE
; _ reste	GNd9
; _ zahlen	aDJ4
; _ ¤	;LfG
; _ überweisen	KOf;
; a	^F>S
; bitte	GMd=
; copia	bF@@
; de	[^9>
; el	[@a+
; er	[H9a
; everyone	AMf<
; everyone else	AMf<
; het	<CcL
; if	XOa;
; il	WA_;
; in	W>@Z
; in caso	ZM?U
; l'importo	>Kd@
; la	?>UZ
; la deuda	EDbC
; le reste	GNd9
; los	9NeK
; los demá	9NfG
; no	Ua9Q
; noth	ZW=M
; noth is	ZW=M
; pague	?IdG
; pague esta	?LcI
; pay	;MeB
; per	=H_J
; queda	AHj7
; the	NUb2
; the balance	CNaB
; u	3Sg7
; votre	eHC@
; vous	a=RG
; you	@N^M
; zu	aDH6
; zu zahlen	aDH6
; ¤	*Ht9
; ¤ #	*Ht9
?	*:hc
? _ #	FHAe
? _ dan	BLq*
? _ de	DJdA
? _ el	:Hh;
? _ het	@Gk:
? _ hoeft	@Iq3
? _ in	<Il6
? _ is	HOaA
? _ kunt	KEfD
? _ la	CBt'
? bel	ECBa
? betaal	MOa?
? chat	KNDa
? chieda	FKe9
? dan	@Ev1
? dan hoeft	AKeC
? dan is	HOaA
? dan kunt	KEfD
? dann	;Hs-
? demandez	JKc<
? demandez la	KLa@
? regel	HLb=
? regel het	HLb=
? u	KLp/
? votre	9IbM
? vraag	KLc<
? vul	EKc:
? vul de	FNa@
? you	KMa;
a # #	Y;YJ
a # :	DMDc
a # días	IGj3
a # euro	Mc7D
a # giorni	:HaJ
a :	7B6o
a : ¤	FOBa
a _ #	H-cQ
a _ :	HL_?
a _ a	>Bj8
a _ account	_DV?
a _ al	>e1T
a _ and	[8VJ
a _ annulée	BbBF
a _ aplicado	;Nj5
a _ arriva	cI?A
a _ aseguradora	Q?b1
a _ automático	YBR<
a _ avvenuto	1Dl@
a _ banco	b:U#
a _ bill	?[R=
a _ by	[G5_
a _ card	HM@a
a _ cargo	-4Tb
a _ carico	::XW
a _ carta	ZN?S
a _ charge	FJ?c
a _ check	FFaD
a _ cheque	IAd?
a _ clínica	dK:D
a _ compañía	>Gm2
a _ cost	ELaA
a _ così	W^@7
a _ credito	8k,G
a _ cubre	eH;A
a _ cuenta	bCBG
a _ data	VF]?
a _ date	AKn1
a _ de	a<@R
a _ debit	>HaH
a _ debito	gF9;
a _ del	IAa?
a _ dell'assicurato	5D^N
a _ dell'assistito	CBg9
a _ dell'azienda	cA@=
a _ dell'ente	jF>2
a _ dell'inquilino	7Ef<
a _ dell'ospite	4Dk9
a _ della	Z:RD
a _ dello	VEX<
a _ dependencia	>HRV
a _ di	M;[F
a _ débité	dJ@B
a _ débitée	cK>E
a _ déduit	CIf=
a _ días	IGj3
a _ e	9=aC
a _ el	@/Nl
a _ en	:<eJ
a _ entrega	VHP@
a _ entro	JL:f
a _ esta	@f>4
a _ este	@UX9
a _ euro	Mc7D
a _ factura	E=^O
a _ fattura	A]7a
a _ favore	:>aG
a _ fin	FHc>
a _ for	VUT0
a _ form	GMbB
a _ gesture	B[S;
a _ giorni	:HaJ
a _ giorno	FJe:
a _ il	G@Cb
a _ informativo	@aDC
a _ invoice	<Id*
a _ keep	Ef;K
a _ l'intero	?IYM
a _ la	V7a>
a _ les	]JM>
a _ letter	IOc<
a _ los	9_K?
a _ mese	cJB?
a _ n	D>cD
a _ no	]7RG
a _ non	XT0^
a _ notice	HL>c
a _ o	EFi7
a _ of	5DaT
a _ on	?F_H
a _ one	Bc:J
a _ order	?I^G
a _ paga	CIc:
a _ payée	O7Z;
a _ poi	@LaO
a _ por	J>g8
a _ quedan	<Bg@
a _ refusé	;NGa
a _ refusée	4DYW
a _ rejeté	AHh:
a _ ricevuto	ACf9
a _ sa	@LYP
a _ seguro	>Fe=
a _ so	=IXW
a _ suspensión	LI_?
a _ tardar	XF;Q
a _ tarjeta	na&"
a _ terminación	E9a6
a _ to	>>1s
a _ totale	NaBL
a _ until	]N<K
a _ vencimiento	fH@>
a _ votre	@EZP
a _ was	JEaB
a _ will	IX]=
a _ y	KJ?a
a _ ya	DLe>
a _ your	^FQ0
a _ zero	~1&"
a _ ¤	H6SU
a _ à	cC=A
a abonar	CLf=
a abonar :	2Mp@
a balance	CGHa
a bien	dE2S
a bill	=x=F
a bill :	=Hh8
a bill keep	Ef;K
a bill your	YFU3
a c	SA:]
a c #	HJDa
a cancelar	9@l/
a cancelar en	;Ah5
a card	=FP[
a card for	OIe<
a cargo	a.MD
a cargo de	m;>;
a cargo del	C1^L
a carico	p,["
a carico del	]9R;
a carico dell'assicurato	6EaO
a carico dell'assistito	CBg9
a carico dell'azienda	cA@=
a carico dell'inquilino	7Ef<
a carico dell'ospite	4Dk9
a carico della	X9JP
a cero	7m=2
a charge	?GfA
a charge of	?HbF
a check for	=Fg;
a cheque	jEB6
a chi	7Kaa
a cobrar	HaG4
a complaint	?9^T
a copy	DGbE
a copy of	EGg<
a correct	Hd8D
a courtesy	EdP7
a couvert	e>H8
a couvert la	i?6<
a credit	=Pd?
a credit of	BBg=
a credito	PAi/
a cubrir	DDe;
a cuenta	-6qG
a cuenta #	MDf,
a cuenta :	?;N[
a cuenta del	;Ht(
a cuenta el	-L[i
a cuenta ya	DLe>
a cuenta ¤	4EYM
a cura	[:GQ
a debit	aLL:
a debito	S=^3
a debt	FE:e
a demand	AfI9
a demand for	DWS?
a devolver	lc+%
a direct	>HaH
a direct debit	>HaH
a due	?Jh>
a due date	AKn1
a duplicate	DAh8
a duplicate of	FEb@
a débito	YBR<
a débito automático	YBR<
a efecto	>k>5
a estg	HJ>b
a estg :	HJ>b
a expiré	AMi9
a favor	R;d-
a favor aplicado	;Nj5
a favor cubre	eH;A
a favor no	7EhE
a favor quedan	>LcC
a febbraio	ZD=Q
a final de	]M@J
a fine	R:=b
a fine mese	cJB?
a fresh	HaE>
a fresh one	I_F@
a further	YL?V
a garanzia	KFaD
a gennaio	YD=Y
a girar	YDP?
a giugno	D?aE
a goodwill	B[S;
a goodwill gesture	B[S;
a house	HF@c
a ingresar	41]T
a ingresar #	<9WR
a la clínica	dK:D
a la compañía	LJa5
a la cuenta	aI8V
a la dependencia	>HRV
a la entrega	VHP@
a la factura	E=^O
a la n	D>cD
a la suspensión	LI_?
a la tarjeta	fM>?
a las	VA0k
a las #	8J9m
a late fee	LI;h
a lei	T:XB
a los	;;?l
a m	@K@g
a mano	:IUW
a marzo	ABaE
a member	=IZW
a miss	MLa?
a mistake	FCd@
a month when	GNc=
a más	XF<Q
a más tardar	XF<Q
a new	:i4M
a new one	F_@L
a noi	>FcI
a nombre	<[SF
a nombre de	@<^M
a nostro	77WR
a nostro favore	:>aG
a nuestro	4?QY
a nuestro favor	8BXP
a otro	Ia<L
a pac	i=L/
a pac no	[BV9
a pagamento	/=t3
a pagamento avvenuto	1Dl@
a pagamento ricevuto	ACf9
a pagar	?QZJ
a pagar #	=5[R
a pagar :	Ga<I
a pagar en	6IfD
a pagar por	]GJ8
a pagar zero	qD;(
a pagar ¤	Z=OF
a pagare	^:CS
a pagare con	INaB
a pagarlo	;DdD
a parte	>G^J
a pasar	TC:_
a pasar el	VD=a
a payment plan	LN<d
a payé	cKDA
a penalty	FF?c
a petición	:Hg8
a petición del	<Hg8
a place	EE@a
a posto	]]<5
a posto così	W^@7
a pris	XH[9
a pris en	aNK>
a pris fin	FHc>
a quella	D@i5
a ravenna	XS?M
a real	M_@D
a real invoice	M_@D
a receipt	a6c.
a receipt and	a=X:
a receipt will	AKc>
a reclamar	@UX9
a reclamar este	@UX9
a refund	HJl5
a refusé la	;K^T
a request	fT.<
a request for	fT.<
a review	KH:f
a rischio	<>>f
a réglé	NJi&
a saldare	JN@a
a saldo	j7V.
a saldo della	YC[3
a saldo zero	j=<=
a saldo ¤	;Il4
a seguito	OE]8
a seguito di	OE]8
a servi	cC=A
a servi à	cC=A
a spese	VEX<
a spese dello	VEX<
a sponsor	IOc=
a stand	@JbA
a stand order	@JbA
a statement	F]@X
a storno	Mf7K
a storno totale	NaBL
a su	aUH;
a su aseguradora	aBK6
a su banco	b:U"
a su cargo	-4Tb
a su compañía	:KfF
a su cuenta	^DO4
a su favor	U];9
a su seguro	>Fe=
a su tarjeta	aa/%
a su vencimiento	hHC3
a suo	A7WT
a suo carico	<:XU
a tarjeta	N3a)
a tarjeta #	fJ<>
a tarjeta :	MD[:
a tarjeta terminación	E9a6
a tax	BBb=
a tax invoice	CBd3
a te	]I@O
a tu	_E;M
a tu tarjeta	jK=9
a uso	Gh9B
a usted	4Ct8
a vat	@<g8
a vat invoice	@<g8
a versare	<DNZ
a versare l'intero	?IYM
a viern	IMFa
a vista	6C]T
a void	CEe>
a void check	FFb@
a vs	Mh46
a warrant	GIBa
a week	YHe2
a zero	0n68
a ¤	Y:ET
a ¤ #	Y:ET
a été annulée	BbBF
a été débité	dJ@B
a été débitée	cK>E
a été déduit	CIf=
a été payée	O7Z;
a été refusé	;NGa
a été refusée	4DYW
a été rejeté	AHh:
aalst	@?Ae
aan	J6aN
aan :	>A>e
aan _ #	-=bM
aan _ balie	Y<VA
aan _ de	DKaA
aan _ en	@MbF
aan _ het	<EXR
aan _ kas	;HIa
aan _ kassa	c@S2
aan _ monteur	@Jh7
aan _ over	^M_3
aan _ passen	FKc>
aan _ vergo	__67
aan _ ziekenhui	;Ng<
aan bij	AGaF
aan bij de	DKaA
aan de	aCJF
aan de balie	Y<VA
aan de kas	;HIa
aan de kassa	c@S2
aan de monteur	@Jh7
aan een	HK>a
aan hen	H>p3
aan het	5EiI
aan het ziekenhui	;Ng<
aan huis	934n
aan maak	[HS<
aan ons	V>a2
aan ons en	@MbF
aan ons over	aM>G
aan te	FKc>
aan te passen	FKc>
aan u	5^VC
aan uw	=JRW
aanbetal	I"w'
aanbetal :	Y>a6
aanbetal : ¤	5Hl7
aanbetal _ het	WHW;
aanbetal _ ¤	&Dw6
aanbetal ontvangen	%GuS
aanbetal ontvangen het	CLb?
aanbetal ontvangen ¤	0Kl=
aanbetal ¤	a@T.
aanbetal ¤ #	a@T.
aandeel	7;;k
aangeboden	Ga>@
aangerekende	:@^N
aangetekend	@<Be
aangetekende	EEEa
aangifte	6IBi
aankomst	CD>i
aankomst #	CD>i
aankoop	_De.
aankopen	A:=d
aanman	3QUN
aanman _ ¤	NO?a
aanmaningskosten	,aOJ
aanmaningskosten _ hoofdsom	FBf7
aanmaningskosten _ we	F=e>
aanmaningskosten geschrapt	GaX8
aanmaningskosten vervallen	DDc<
aanmaningskosten vervallen hoofdsom	IH^?
aanmaningskosten zijn	EaA>
aanslag	3dZ>
aanslag :	[FJ>
aanslag : ¤	[FJ>
aanslag ?	LI?b
aanslag _ #	A2S^
aanslag _ geheel	i3DJ
aanslag _ heffingen	G>Bc
aanslag _ te	0q5J
aanslag _ volledig	=aAI
aanslag _ ¤	[FJ>
aanslag betalen	JFaC
aanslag gemeentelijke	D:?i
aanslag gemeentelijke heffingen	G>Bc
aanslag inkomstenbelast	FCDa
aanslag inkomstenbelast #	FCDa
aanslag is	HbCF
aanslag is geheel	i3DJ
aanslag is volledig	=aAI
aanslag niet	8aS2
aanslag niet te	@g:K
aanslag verminderd	>Ml/
aanslag vernietigd	2p68
aanslagbiljet	)*j;
aanslagbiljet #	=?+t
aanslagbiljet _ belastingen	HB@d
aanslagbiljet gemeentelijke	HB@d
aanslagbiljet gemeentelijke belastingen	HB@d
aanslagjaar	CFIa
aanslagnummer	;@Dn
aanslagnummer #	<DHj
aansluit	9LL]
aantal	?A<e
aanvaard	fG3G
aanvraag	;AaG
aanvrager	j73N
aanvullend	=>O]
aanvullende	AMCc
aanvullende verzeker	AMCc
aardga	IIBb
ab	C<_V
ab #	1?Ki
ab # uhr	DJ@b
ab _ #	P@RP
ab _ buchen	DM_>
ab _ nächsten	AMc?
ab _ rechnung	>D[P
ab _ sie	YJ[9
ab _ uhr	DJ@b
ab _ zweiten	KL@a
ab bitte	SLe4
ab dem	<GQ[
ab die	QF[>
ab märz	9=Pa
ab sie	bJAB
abajo	CH>a
abandon	/rE/
abandon _ frai	?j96
abandon de	2s80
abandon de frai	?j96
abandonnée	6v8*
abbiamo _ #	T=WJ
abbiamo _ il	kH7A
abbiamo _ la	<4jK
abbiamo _ una	IVV>
abbiamo ricevuto	kH8=
abbiamo ricevuto il	kH8=
abbiamo stornato	@7jA
abbiamo stornato la	@7jA
abbonamento regalo	f8P(
abbonato	A^?S
abbuchen	/>gP
abbucher	q77,
abbuchung	^5IC
abbuchung #	x@7%
abbuchung :	MJ?V
abbuchung _ #	fA6@
abbuchung _ ihrem	9LSd
abbuchung _ ihrer	ODT<
abbuchung _ konto	eJB7
abbuchung _ nicht	BGi:
abbuchung _ taken	bLD>
abbuchung am	pE7/
abbuchung am #	nF81
abbuchung hat	FKaC
abbuchung hat nicht	FKaC
abbuchung vom	eJB7
abbuchung vom konto	eJB7
abbuchung von	;AZ_
abbuchung von ihrem	9LSd
abbuchung von ihrer	ODT<
abbuchungsauftrag	U5d"
abbuchungsauftrag _ vor	fG8>
abbuchungsauftrag liegt	aAa#
abbuchungsauftrag liegt vor	fG8>
abbuchungsverfahren	@Ke@
abbuonato	5xK'
abbuono	.sN+
abbuono totale	9o39
abend	GEBa
aber	83Gn
aber auf	K<eA
abfallwirtschaft	@;?g
abgaben	EAbH
abgabenbescheid	DEFb
abgebucht	~-U"
abgebucht _ #	eC8=
abgebucht am	eC8=
abgebucht am #	eC8=
abgebucht werden	9<l;
abgeholt	8D@j
abgelaufen	28r;
abgelehnt	"+~"
abgelehnt _ #	:Dq3
abgelehnt bitte	<Jn5
abgelehnt der	EHa@
abgelesen	4K=l
abgelesen #	DFIa
abgerechnet	f<D@
abgerufen	_=a6
abgesagt	4Qe;
abgesagte	E@g8
abgesagten	D>i:
abgesagten termin	D>i:
abgesagter	71~"
abgesagter _ ausfallhonorar	I@c=
abgeschlossen	X7e3
abgesetzt	6pN/
abgetreten	?;m1
abgetreten _ befreiender	HIa@
abgetreten mit	HIa@
abgetreten mit befreiender	HIa@
abgewiesen	@;e?
abgezogen	l-F=
abholung	V5_<
ablage	?e>?
ablage _ nicht	CaBK
ablage bitte	CaBK
ablage bitte nicht	CaBK
ablageexemplar	7p80
ablauf	BBBc
ablauf des	GG;e
able	BDDa
able to	BDDa
ablesung	.;6r
ablesung durch	6?:k
abmeldung	E>aI
abmeldung nach	E>bB
abn	=GBj
abn #	=GBj
abn # #	=GBj
abn _ #	=GBj
abo _ sich	MF@Y
abogada	?D=f
abogado	A/]Y
abona	y0W"
abona #	;HcE
abona # ¤	;HcE
abona _ en	QB[<
abona _ licencia	WDP>
abona _ paciente	8Eh;
abona _ ¤	;HcE
abona directamente	hF;A
abona el	OB_8
abona el paciente	8Eh;
abona en	;Kf>
abona la	w;B%
abona la licencia	WDP>
abona nada	hE4B
abonada	i[="
abonada _ su	Ld86
abonada en	Vc4.
abonada en su	Ld86
abonado	a6<N
abonado #	5JBl
abonado # #	5JBl
abonado :	3JLg
abonado : #	3JLg
abonado _ #	BB@a
abonado _ parte	:NdJ
abonado el	fHA<
abonado el #	fHA<
abonan	RCW?
abonar	@AaI
abonar #	:GaD
abonar # ¤	:GaD
abonar :	0JWa
abonar : #	0JWa
abonar _ #	/HXa
abonar _ factura	BIe;
abonar _ la	GDEa
abonar _ ventanilla	WGQ?
abonar en ventanilla	PHV?
abonar la	?FGa
abonar nada	eC@?
abonar por	XHf6
abonarla	+hBa
abonarlo	?Sa?
abonarlo en	EKaC
abonarse	DEaB
abonarse en	DEaB
abonará	/Es2
abone	0JaK
abone _ factura	?HSR
abone en	BBg<
abone la	?CQV
abone la factura	@JRS
abone por	AIaB
abonen	1Ne>
abonnement	V.PQ
abonnement #	?JJb
abonnement :	@L9h
abonnement _ #	MG3e
abonnement _ :	[N];
abonnement _ door	MF^=
abonnement _ à	BLg=
abonnement du	FM>e
abonnement du #	FM>e
abonnement offert	]>T2
abonnement renouvelé	^N@P
abono	+pa(
abono #	=6:p
abono _ #	)lW%
abono _ de	9m/A
abono _ la	Bk95
abono _ ¤	0*t6
abono a	@Ic8
abono a #	@Ic8
abono aplicado	LJd;
abono de	>iN0
abono de #	CFb?
abono de la	Ek65
abono parcial	FBj3
abono por	8NbC
abono total	?j6;
abono total de	?j6;
abono zero	0*t6
abono zero ¤	0*t6
abono íntegro	Ff;:
about	3B@q
about #	VB@[
about _ #	CL?f
about it	JCCa
about our	LEBb
about your	EDAa
above _ be	_Ja2
above must	<Mc?
above sum	ZGV:
above sum in	XJO@
abr	CI@e
abrechnung _ dem	Z?R7
abrechnung _ die	JEj5
abrechnung _ direkt	IF]:
abrechnung _ wir	DaAB
abrechnung erfolgt	aLAC
abrechnung erfolgt direkt	aLAC
abrechnung mit	d;L/
abrechnung mit dem	Z?R7
abrechnungszeitraum	ILFb
abreise	:?[]
abril	UZR@
abril de	=HI_
abril de #	=HI_
absage	FBi4
abschaltung	EE6j
abschlag	L>;e
abschlag _ #	MF9c
abschlagszahlungen	6;z%
abschläge	K2XS
abschläge #	8Cl:
abschläge # ¤	@Fe=
abschläge :	:CTP
abschläge : #	:CTP
abschläge _ den	UBS=
abschläge _ wir	?Gj:
abschläge _ ¤	@Fe=
abschläge haben	UBS=
abschläge haben den	UBS=
abschnitt	D?f;
abschnitt _ für	E?aD
abschnitt bitte	E?aD
abschnitt bitte für	E?aD
absence	;=[V
abteilung	56[Z
abtrennen	C9XO
abtrennen _ aufbewahren	JD_@
abtrennen und	F@g9
abtrennen und aufbewahren	JD_@
abtretungserklärung	FG^>
abuela	NC?a
abuela lupe	AEFa
abui	Gd<B
abui _ u	Hf>>
abwasser	ADGb
abwassergebühr	DDBa
abwassergebühr vorauszahlung	DDBa
abzgl	I9_L
abzgl _ #	YER=
abzgl anzahlung	ZFO?
abzgl anzahlung #	ZFO?
abzgl gutschrift	G?aA
abzug	A=[M
abzüglich	F9t,
abzüglich _ #	XEa>
abzüglich _ abschläge	@DWO
abzüglich _ vom	7Cm2
abzüglich anzahlung	1Di:
abzüglich anzahlung #	:Gb?
abzüglich geleisteter	@Cg;
abzüglich geleisteter abschläge	GGa?
abzüglich gutschrift	JGaD
academia	A<@f
academy	@=@e
académico	?GHc
académico #	?GHc
acc	@FHf
acc #	@FHf
acc # #	BJJb
acc _ #	BJJb
accept #	D8l4
accept _ #	<>K_
accept _ thank	MLb<
accept and	BaU6
accept as	I=WW
accept our	LR^<
accept our thank	MLb<
accept ¤	BMMa
accept ¤ #	BMMa
acceptgiro	,;w)
accepté	i+S:
accepté :	gM;B
accepté _ #	x9E-
accepté _ comptoir	8@YU
accepté au	8@YU
accepté au comptoir	8@YU
accepté le	??aC
accepté le #	??aC
acceptée	9[_/
acceptée _ #	>7m5
accertamento	>GG]
accettano	J9m5
accettano assegni	KFd8
accettato	>aZ7
accettato _ #	A4l7
accident	PH;^
accidente	[JP<
accise	==Cf
accolta	E=UR
accolto	>v+7
accolto la	Kc;K
accompagné	BGj8
accompagné _ talon	CHh9
accompagné du	CHh9
accompagné du talon	CHh9
acconti	;2^P
acconti _ versati	7CTU
acconti già	6B[P
acconti già versati	7CTU
acconti versati	5>dC
acconto	:+mC
acconto #	B9ZL
acconto _ #	@DVT
acconto _ il	:G8j
acconto _ saldo	jC@,
acconto _ versato	:IaI
acconto _ zero	';x2
acconto _ ¤	LK^9
acconto già	:IaI
acconto già versato	:IaI
acconto ricevuto	-JO_
acconto ricevuto #	@MPW
acconto versato	:DaE
acconto versato ¤	YLQ?
acconto ¤	B<l*
acconto ¤ #	aKR4
acconto ¤ zero	';x2
accordé	8Va@
accordé _ #	=BWW
accordé le	=BWW
accordé le #	=BWW
accordé pour	G[]9
accordée	7p=/
account #	<J8q
account # #	0U@f
account :	Y80Y
account : ¤	SK@U
account ;	5Il8
account _ #	CFJc
account _ :	PKY?
account _ and	IKf9
account _ at	NcI>
account _ be	jD8E
account _ full	QV:S
account _ gave	cOC>
account _ in	WQT/
account _ itself	^HQ2
account _ made	HKd;
account _ month	@NaJ
account _ not	3Dm5
account _ of	5Kh?
account _ the	cGCH
account _ ¤	0F7n
account already	HKd;
account already made	HKd;
account and	JTi2
account as	?EXU
account balance	'L3r
account balance ¤	'M,s
account by #	GMBd
account by itself	^HQ2
account clos	1ja)
account ending	E>:d
account ending #	E>:d
account for	19Kl
account for #	@NIa
account from	LDa?
account from #	LDa?
account has	CNaD
account holder	??Fa
account in	QU=T
account in full	QV:S
account is	m6H9
account is in	RRW2
account is paid	lK84
account is ¤	_<DL
account j	^?AG
account no	GB<a
account not	fFD8
account number	=Va@
account number and	IKf9
account number on	EJaD
account of #	JYU@
account office	@gA9
account on	jGA<
account on #	bCQ<
account on the	kK?:
account or	?KbE
account stand	YGT9
account stand at	YGT9
account statu	OM]3
account statu :	OM]3
account up	:IVP
account up to	:IVP
account will	kD9?
account will be	kD9?
account with us	[IR<
account you	cOC>
account you gave	cOC>
accountant	@L<d
accreditato	BLd:
accredito	2uM"
accru	KL=a
acct	J=?a
acct #	5>@o
acct # #	:FIi
aceptación	AaMC
aceptada	d3T/
aceptado	6_DQ
aceptado _ #	;89l
aceptado no	Ch8<
aceptamo	@K?b
aceptamo efectivo	@K?b
acequia	C>Ac
ach	^Jb5
achat	c83P
achter	B62m
achter de	M?<_
achteraf	1;aP
achteraf betalen	5=SU
achterhaald	@Z[6
achterstand	c0NN
achterstand _ ¤	>KdA
achterstand van	<IWP
achterstand van ¤	>KdA
achterzijde	@DaP
acknowledgement	DY?O
acompt	B3aN
acompt _ :	=Hf<
acompt _ versé	@Fi8
acompt déjà	3GXZ
acompt déjà versé	@Fi8
acompt réglé	=Hf<
acompt réglé :	=Hf<
acompte	G4XR
acompte # ¤	]La#
acompte _ #	;C[Q
acompte _ :	,>aW
acompte _ le	6I?j
acompte _ solde	c:A8
acompte _ ¤	]La#
acompte _ à	>KIa
acompte de	8Ej?
acompte de #	;Ek8
acompte payé	@Mg9
acompte payé #	GMd:
acompte reçu	:G3o
acompte versé	A>UW
acompte versé #	^L?W
acompte versé :	-?w.
acorn	@ACc
acqua	9@Ai
acque	DC@c
acque del	DC@c
acquedotto	AACb
acqui	MK_?
acqui à	MK_?
acquit	e4a*
acquit _ #	eG<<
acquit le	e4a*
acquit le #	eG<<
acquitte	x64*
acquitter	?BgA
acquitter #	HMb@
acquitter # ¤	HMb@
acquitter _ ¤	HMb@
acquitté	pX*1
acquitté par	jI8;
acquittée	k(F=
acquittée _ #	tA=.
acquittée le	tA=.
acquittée le #	tA=.
acquittée par	q=44
acreedor	9CdN
act	282v
act #	<@:j
act _ #	AGBb
actief	aJAC
actif	9Ea[
acting	9^=Y
action	iFX+
action _ be	6aU;
action _ follow	>EXX
action may	>EXX
action may follow	>EXX
action need	fA9?
action requir	a=AG
action will	6aU;
action will be	6aU;
activado	tC*5
active	h83I
active :	mE7<
active : #	aMBA
active _ #	VG8S
activity	EE?e
activo	r?/6
activé	Ac8X
acto	==Fj
actual	;/^U
actual :	>JN[
actual _ #	:GYX
actual _ :	C@k5
actual read	B@j7
actual ¤	aKM5
actualización	G>G^
acuda	FCbD
acuda a	FCbD
acudir	;KaV
acuerdo	?a8U
ad	0^^=
ad adempiere	GBDa
ad oggi	EBaD
ad uso	=j7=
add	;BDi
add _ #	FJ;f
add ¤	FJ;f
add ¤ #	FJ;f
addebitare	ADcA
addebitata	u8L"
addebitate	b=])
addebitati	l@K*
addebitati _ carta	cN>B
addebitati sulla	cN>B
addebitati sulla carta	cN>B
addebitato	m>O(
addebitato _ #	bL>J
addebitato _ carta	mA4E
addebitato _ conto	QAX?
addebitato il	bL>J
addebitato il #	bL>J
addebitato in	[EQ;
addebitato in conto	UEU@
addebitato su	mA0H
addebitato su carta	mA0H
addebiteremo	fGP5
addebiteremo il	aK>F
addebiti	K8;^
addebitiamo	fLC7
addebito	iXD,
addebito #	n@@0
addebito :	y>4%
addebito : #	dLG<
addebito _ #	p?->
addebito _ :	RBa.
addebito _ a	DFf2
addebito _ banca	aLBA
addebito _ c	QHW4
addebito _ carta	U<R7
addebito _ conto	X:JM
addebito _ dalla	<Ik8
addebito _ del	PLY>
addebito _ il	RF[@
addebito _ in	hG<8
addebito _ insoluto	9Eh;
addebito _ lsv	VH9W
addebito _ riuscito	;?hC
addebito _ sdd	aLAE
addebito _ sepa	OG]9
addebito _ su	rI.I
addebito _ sul	eMK;
addebito al	cJ<B
addebito al #	cJ<B
addebito automatico :	EDc.
addebito automatico su	nI2J
addebito diretto	[:AP
addebito diretto lsv	VH9W
addebito diretto non	:IPW
addebito diretto sdd	aLAE
addebito diretto sepa	OG]9
addebito il	aJN7
addebito il #	aJN7
addebito in	[;EN
addebito in banca	aLBA
addebito in c	MHX;
addebito in conto	[;<S
addebito lsv	bJAF
addebito non	;?hC
addebito non riuscito	;?hC
addebito respinto	>@i3
addebito respinto dalla	FMe:
addebito sdd	U;PK
addebito sdd del	PLY>
addebito sdd il	^H@E
addebito sdd insoluto	9Eh;
addebito sepa	@I>d
addebito su	L8a2
addebito su carta	T<S8
addebito su conto	HDa=
addebito sul	dEL6
addebito sul conto	XHT>
added	];DO
added _ your	n=F(
added to	l=?5
added to your	n=F(
additional	BH?c
addres	HO<d
adempiere	GBDa
adeudado	dEIJ
adeudado en	hM?<
adeudará	dK@<
adeudará _ la	aLD@
adeudará en	dK@<
adeudará en la	aLD@
adeudo	pT?/
adeudo _ ref	aJDD
adeudo _ sepa	]FL?
adeudo anterior	;@7j
adeudo directo	TEX8
adeudo directo sepa	]FL?
adeudo domiciliado	cL=H
adeudo en	eBL6
adeudo sepa	]Aa3
adeudo sepa ref	aJDD
adeyemi	C@Ec
adherido	a?IG
adherido _ débito	cCG;
adherido a	YBR<
adherido a débito	YBR<
adherido al	iL6G
adherido al débito	iL6G
adherite	>Jc@
adherite _ débito	>Jc@
adherite al	>Jc@
adherite al débito	>Jc@
adhiérase	6IkA
adhiérase _ débito	7IjA
adhiérase al	7IjA
adhiérase al débito	7IjA
adhérent	<BXZ
adhérer	CAc@
adhérer au	CAc@
adhérez	7Bl6
adhérez _ retrait	@Gb>
adhérez au	<Gd>
adhérez aux	@Gb>
adhérez aux retrait	@Gb>
adicional	<?Id
adjunta	HNcB
adjuntamo	PFa?
adjustment	%Vk>
adjustment :	Fa@J
adjustment _ zero	0.p<
adjustment and	E9r,
adjustment note	EaK<
adjustment ¤	0.p<
adjustment ¤ zero	0.p<
admin	9<Dj
administración	P=3g
administración :	@FIc
administración _ finca	AGEb
administrador	?=>e
administratie	-SYL
administratiekosten	88VX
administratiekosten _ #	FDAa
administratiekosten ¤	FDAa
administratiekosten ¤ #	FDAa
administration	:RTP
administration charge	?YTH
administrative	bCT=
admise	BdR6
admission _ #	]IS:
admission ¤	]IS:
admission ¤ #	]IS:
admiten	J<SU
adre	LS6]
adresse	@A>c
adressera	HCaD
adressez	>;RZ
adressez vous	>=P[
adressée	dFG1
adressée au	aAI9
adressée à	bC>A
adult	>CBd
advance	6FP^
advance _ #	?NJb
adverse	e9E?
advice	=>:g
advocaat	S?C[
aeroportuali	G>[S
af	iLU'
af _ #	aA4F
af _ de	:aLI
af _ rekenen	>EaM
af _ schrijven	MGa:
af _ u	[Ea7
af _ uw	lB88
af op #	YF:K
af op de	:GWW
af te	K2l9
af te rekenen	>EaM
af te schrijven	MGa:
af van	Mi0/
af van de	Hd79
afbetal	?H@b
afbetalingsplan	GE=c
afdel	?:Bb
affitto	N9ZH
affitto di	a?M3
afgeboekt	wv""
afgeboekt _ #	t6<-
afgeboekt _ de	cG@@
afgeboekt van	i?:;
afgeboekt van de	cG@@
afgebroken	/>r2
afgegeven	ZDS9
afgehaald	aE<J
afgelast	A_K8
afgelopen	4Aq.
afgerekend	~(;"
afgerekend _ de	i@89
afgerekend _ uw	fFB8
afgerekend aan	aI>B
afgerekend aan de	aI>B
afgerekend bij	hD;:
afgerekend met	bE:B
afgerekend via	fFB8
afgerekend via uw	fFB8
afgeschreven	pEG-
afgeschreven _ #	cLD=
afgeschreven _ creditcard	aG@B
afgeschreven _ nl	bHF@
afgeschreven _ uw	fD=:
afgeschreven van	v;4+
afgeschreven van creditcard	aG@B
afgeschreven van nl	bHF@
afgeschreven van uw	fD=:
afgesloten	578q
afgesproken	XC>O
afgetrokken	;Fg<
afgevoerd	EEIa
afgewezen	,(|-
afgezegd	:Mo,
afgezegd :	HFi8
afgezegd : ¤	IGg9
afgezegd _ in	A=bB
afgezegd _ ¤	IGg9
afgezegde	E:s*
afgezegde afspraak	E@k2
afhal	<@c@
afhoud	b<J;
afhoud _ het	b<J;
afhoud van	b<J;
afhoud van het	b<J;
afiliado	_@J4
aflever	X>W3
afloss	:BAg
afreken servicekosten	JEa<
afrekenen	6?n8
afrekenen bij	=Ah8
afschrijv	~9P"
afschrijv #	gKS4
afschrijv :	bI@>
afschrijv : #	bI@>
afschrijv _ #	yAA%
afschrijv _ uw	hK9E
afschrijv in	aLG>
afschrijv op	aI?D
afschrijv op #	aI?D
afschrijv van	R;QL
afschrijv van #	OG_@
afschrijv van uw	hK9E
afschrijv ¤	gN=:
afschrijv ¤ #	gN=:
afschrijven	:@iM
afschrijven _ het	GNg9
afschrijven is	ELp0
afsluit	?>]I
afspraak	;4t6
afspraak ¤	JG_@
afspraak ¤ #	JG_@
after # #	:I4s
after # april	PIa;
after # days	KEc>
after # february	RL8a
after # march	^L=L
after # th	eMM;
after _ #	>BHi
after _ :	K<ZJ
after _ april	PIa;
after _ date	GL;h
after _ days	F>[J
after _ february	RL8a
after _ march	^L=L
after _ payment	PG_/
after _ th	eMM;
after _ the	EH@a
after credit :	VAV<
after due	GMDa
after due date	GMDa
after each	gI>8
after it	WKa>
after that	DC-p
after the	?DP]
after week	JNa?
after your	O_N5
after your payment	RGV9
aftrek	=Ck9
aftrek _ uw	>NaH
aftrek van	?Hg?
aftrek van uw	>NaH
afvalstoffenheff	B4Sa
afvalstoffenheff #	@@?h
ag	577q
ag #	FEIb
again	S?@]
again #	?JGb
again _ #	eG7I
again _ the	FDaG
again on	hG7B
again on #	jI8?
against	o]5&
against _ credit	aF@E
against _ invoice	aRB=
against _ on	a>BC
against invoice	?l65
against the	d=F<
against the credit	aF@E
against this	<Z[7
against your	p185
agb	CBa=
agence	A:Ee
agence de	DDEa
agencia	A7Fh
agencia :	QB[<
agencia : el	QB[<
agencia _ el	N@YG
agency	f92X
agent	J=Aa
agente	FIBa
agenzia	L<0g
agevolata	A<5j
aggiornamento	JG;g
aggiungono	IGa@
aggiuntivo	DFCb
agli	HFcD
agli _ non	HFcD
agli studi	HFcD
agli studi non	HFcD
agm	:JFg
agm _ #	>KJd
agosto	a^=>
agotado	1=q/
agre	F84j
agre _ pay	bL;P
agre to	cK9N
agre to pay	bL;P
agreement	D==i
agreement _ #	@EDc
agréé	=HPV
agua	35Sk
agua de	ACCa
ahead	;aEK
ahead so	FcC8
ahora	9AYU
ahorre	?B^N
ahorre _ #	IHa=
ahorre un	IHa=
ahorre un #	IHa=
ai	;RRW
ai _ del	Ih5O
ai _ dell'art	D@VR
ai _ di	CD>c
ai _ fiscali	J1lC
ai fini del	Ki6H
ai fini fiscali	J1lC
ai sensi	D@VR
ai sensi dell'art	D@VR
aid	Ma0Q
aid _ :	2d3N
aide	aPO<
aide _ partielle	AHe<
aide _ totale	c?<B
aide juridictionnelle	_=[6
aide juridictionnelle partielle	AHe<
aide juridictionnelle totale	c?<B
aide sociale	aDK;
akela	A=Af
akkoord	8)eF
aktenzeichen	=BEg
aktiv	p762
al # #	C?_M
al # %	HhD8
al # aprile	BI@b
al # de	-B=u
al # gennaio	FK?c
al _ #	;>]U
al _ %	HhD8
al _ :	?dT5
al _ ?	HFp3
al _ a	T?ZC
al _ aprile	BI@b
al _ automático	LGe3
al _ con	:Lg<
al _ crediti	BBb=
al _ credito	@b@E
al _ dan	FGaD
al _ de	LFDd
al _ del	4?R_
al _ della	O8SP
al _ delle	JLc<
al _ di	;bS2
al _ e	G=]L
al _ el	O=]@
al _ gennaio	FK?c
al _ het	?BYU
al _ in	<D>f
al _ la	Q9UM
al _ legale	II?^
al _ no	0aLQ
al _ o	>KUV
al _ per	WYP2
al _ por	[KQ>
al _ sin	c@<I
al _ u	b>EC
al aan	TMU?
al banco el	VG?S
al betaald	Y=EQ
al betaald :	YFP4
al betaald dan	FGaD
al cliente	Ag7E
al cobro	dT5L
al cobro en	cNG>
al cobro por	aMBA
al contado	gBO/
al corriente	_6M@
al credito	FaAH
al dar	?FeA
al dar de	?FeA
al de	?DLa
al destinatario	dJH4
al débito	MH_<
al débito automático	MH_<
al día en	LEa6
al final	?f?=
al final no	?f@;
al fondo	CLaB
al hospital	jK;5
al ingreso	?LSS
al massimo	@K>d
al mes	NKa9
al mese	KIa;
al momento	aVE2
al momento della	XEW9
al museo	>EUU
al netto	HHe<
al paciente	>CWX
al pagamento	fBM'
al pagamento la	EEd?
al pago	h6CK
al pago de	RLZ@
al patrocinio a	VEX<
al piano	@EUR
al prefetto	H>YN
al recoger	DDf8
al recoger el	HD_:
al recupero	@Y[7
al recupero crediti	BBb=
al reservar	VDR:
al ritiro	TJV<
al sistema	?@WW
al solito	aHAA
al taller	aHC?
al tasso	EE=b
al van	J?a7
al vencimiento	kG78
al verrekend	2Co8
al versamento	:JiB
al voldaan	dC=H
alarm	BF@d
albergo	h95N
albert	BACc
alcantarillado	AEDe
alcanza	.;s3
alcanzó	7Jj?
alcun	mR3(
alcun pagamento	PXM9
alcun versamento	qC.0
alcuna	JJf:
alegacion	=YEU
algemene	C;Ad
algemene voorwaarden	F@D^
alguna	a^:I
alicante	CILa
aliquota	:Fg?
all	gL"Z
all _ are	a[6>
all _ for	XMX>
all _ it	ELCb
all _ kindly	IMaA
all _ this	dJ?A
all _ to	gN5B
all _ up	bLI8
all fees	XMY>
all fees for	XMY>
all of it	ELCa
all of this	dJ?A
all paid	bLI8
all paid up	bLI8
all right	aLK=
all the	?IHa
all'affitto	jC7:
all'agenzia	c9H*
all'incasso	Y^>8
all'incasso _ la	cM>B
all'incasso di	@_H=
all'incasso presso	cM>B
all'incasso presso la	cM>B
all'inquilino	eCH5
all'isee	?e8=
all'ufficio tributi	EIb=
alla	g6R=
alla _ automatica	WL]6
alla _ banca	aLC?
alla _ del	?CdH
alla _ della	<YY6
alla _ il	FIe;
alla _ malati	BLaK
alla _ rata	?L[M
alla _ sociale	XGT<
alla _ ¤	fLC8
alla banca	@Fj8
alla banca il	FIe;
alla cassa	_GM7
alla cassa automatica	WL]6
alla cassa malati	BLaK
alla cena	XGT<
alla cena sociale	XGT<
alla compagnia	aLW<
alla consegna	TAa)
alla data	9IGa
alla famiglia	RFZ9
alla fonte	OLZ=
alla prenotazione	OEY?
alla riscossione della	GZK>
alla scadenza	lEE)
alla società	dG;<
alla sua banca	aLC?
allacciamento	>ZPF
alle	],KQ
alle #	<HBh
alle _ betaald	BKf9
alle _ in	@ET^
alle _ is	EI=_
alle _ sind	h>@;
alle _ zahlen	DJc>
alle _ zijn	aFF>
alle _ überweisen	;MeF
alle anderen	8KiB
alle anderen überweisen	;MeF
alle beiträge	aB]/
alle beiträge sind	aB]/
alle betaald	?HaG
alle ineen	;F_D
alle scadenze	JHa?
alle übrigen	DJc>
alle übrigen zahlen	DJc>
alleen	B>dJ
alleen _ automatische	>NOV
alleen _ informatie	Kh;:
alleen als	C.a]
alleen de	;@cL
alleen ter	Td9:
alleen ter informatie	Kh;:
allegata	39:p
allegati	N>4g
allegato	R;6k
allen	B@2i
allgemeine	;:^R
allgemeine haftpflichtversicherung	EECa
allo	^%PJ
allo _ :	fJ=9
allo _ del	A:YQ
allo sportello	^=W/
allo sportello :	fJ=9
allo studio	W17_
allotment	?;<m
allow	2_EV
allow #	FK@a
allowance	7K=f
almansa	<AEf
almendro	GIFa
almendro #	GIFa
almeno	@?VN
almeno #	JF@b
almería	DEAe
aloi	9<Al
alor	4^OP
alquiler	P<D^
alquiler _ abril	5Hj;
alquiler _ contador	AF=e
alquiler _ mayo	hG7;
alquiler de	^BT0
alquiler de abril	5Hj;
alquiler de mayo	hG7;
alquiler del	@G=g
alquiler del contador	AF=e
already _ balance	C?_M
already _ by	>MeG
already _ please	JJl1
already _ thank	?OBa
already _ your	KNh7
already been	e?M3
already made	FDh:
already made :	HKd;
already paid please	JJl1
already paid thank	?OBa
already pay	>MeG
already pay by	>MeG
als	<]VD
als #	@>La
als # stunden	IEa?
als _ bezwaar	LK_<
als _ in	GEk1
als _ stunden	IEa?
als _ verzonden	CfC6
als de	=1j@
als gegenstandslo	?WIU
als het	9?U[
als hinfällig	F[Q<
als niet	Ae>L
als niet verzonden	CfC6
als privatperson	GFaC
als u	::^O
als u bezwaar	LK_<
als uw	8@cW
alsnog	AGaF
also	O:.j
alt	BECb
alt #	DFHa
alta	/7aV
altdorf	CDHb
alte	:;Va
alte rechnung	@JcC
altijd	^;@V
alto	CB<e
altre	>DaS
altri	O8PV
altri _ entro	>IZR
altri canali	<CaG
altri eredi	ZDS;
altrimenti	FI=e
alumna	?CAe
alumna :	DIIa
alumno	T;8j
alumno :	>FWZ
alunna	AGCb
alvast	:EaF
alway	N=g6
am #	bTM:
am # #	QK7V
am # :	YI@P
am # bezahlt	9IBg
am # bitte	FDaF
am # des	eD==
am # ein	UG<U
am # eingegangen	aDBD
am # eingezogen	bHG?
am # februar	eFA>
am # mai	cCI:
am # nicht	>Ch@
am # september	lEA4
am # und	7L>j
am # vielen	ZNb1
am # von	^I7M
am # zahlung	ZJS@
am :	7Al;
am : #	aD7H
am _ #	a?)a
am _ bar	_K=G
am _ bezahlt	9IBg
am _ bitte	FDaF
am _ des	eD==
am _ ein	UE;V
am _ eingegangen	aDBD
am _ eingezogen	bHG?
am _ februar	eFA>
am _ für	fGB9
am _ mai	cCI:
am _ mit	OLb:
am _ nicht	=Ci?
am _ september	lEA4
am _ tag	LDb7
am _ teil	a?S0
am _ und	7L>j
am _ vielen	ZNb1
am _ von	cH7G
am _ zahlung	ZJS@
am abbuchungsverfahren	@Ke@
am act	@IIa
am besten	EFCa
am fälligkeitstag	pD82
am lastschriftverfahren	N?b3
am lastschriftverfahren teil	]@Q2
am monatsersten	eNJ9
am none	9EDl
am none #	;FDk
am pay	6F:o
am pay #	6F:o
am taken	t@:,
am taken #	t@:,
amalgamat	FFEb
ambiente	GJIa
ambulatorio	?>Ib
ambulatorio veterinario	FDCa
amend	9hG7
amende	D7ZL
amende _ :	DHAc
amende forfaitaire	AFBd
amende forfaitaire :	EHCa
amende majorée	EFBb
amende minorée	EE9h
amis	P:SN
amis _ le	UFX5
amis randonneur	UFX5
amis randonneur le	UFX5
amm	D@Eb
amministrazioni	AFGa
amount #	2:@u
amount # #	BKKb
amount :	>A7k
amount : ¤	?C8i
amount _ #	2<<v
amount _ :	HaER
amount _ after	XAS7
amount _ be	qG96
amount _ by	UF>X
amount _ due	@:Df
amount _ february	FLFa
amount _ in	FY>R
amount _ must	<Mc@
amount _ or	>NaG
amount _ owe	<IaH
amount _ owed	XH<W
amount _ pay	<J6i
amount _ refund	d=>H
amount _ to	fJN&
amount _ was	]IL=
amount _ your	aEP:
amount _ ¤	L6NW
amount and	DaP8
amount below	?Cd?
amount by	JHDa
amount by february	FLFa
amount credit	=p1.
amount due	V&RL
amount due #	=NEg
amount due :	9?G]
amount due after	VAV<
amount enclos	ECBa
amount enclos ¤	ECBa
amount has	X>TC
amount leav	]MJ@
amount leav your	]MJ@
amount now	BE3l
amount of	>e6?
amount on	=NaJ
amount on or	>NaG
amount overdue	:@+q
amount owing	W0PJ
amount owing :	M:aA
amount owing ¤	kA:3
amount paid	58aV
amount paid ¤	57[V
amount payable	]:/]
amount shown	a@Q@
amount still	fEX"
amount still to	fJN&
amount to	fB7M
amount to be	qJ>1
amount to pay	>J;e
amount to your	cDAF
amount to ¤	?K_F
amount was	d=>H
amount was refund	d=>H
amount will	XG>V
amount will be	XG>V
amount you owe	<IaH
amount you owed	XH<W
amount ¤	CCAc
amount ¤ #	CCAc
ampa	a7T@
amrani	AB@d
amt	S7=Z
amtsgericht	?><j
an _ abgetreten	G?c?
an _ bitte	Ja?C
an _ kasse	b9a+
an _ of	5PaF
an _ praxi	RF]9
an _ rezeption	iKA6
an alle	AK<d
an den	W5MN
an der	g3CD
an der kasse	b:L4
an der rezeption	iKA6
an die	J3aP
an einem	ID=b
an estimate	GbS4
an ihre	SBc8
an invoice	>s35
an patient	2Gi<
an sie	1Vj2
an sie bitte	Ja?C
an unsere praxi	RF]9
anbei	;>@g
anche	-3Pf
anche se	C<bG
ancora	1)rK
ancora _ #	@GUV
ancora _ il	@Ik1
ancora _ pagare	>?i;
ancora da	>@j9
ancora da pagare	>?i;
ancora dovuto	48u/
and	ILFa
and #	>A<r
and # #	BMHb
and # april	@GEc
and # december	MDLa
and _ :	<7J_
and _ a	[H:W
and _ any	KFc?
and _ april	@GEc
and _ are	7@^P
and _ be	M[X7
and _ been	G^J>
and _ bill	OVV@
and _ by	?FCd
and _ case	k=H3
and _ charge	N=a<
and _ december	MDLa
and _ deposit	EKFa
and _ fee	fX<6
and _ fees	I>Ma
and _ first	cNL>
and _ for	Ne7=
and _ fresh	J^F@
and _ full	H_O5
and _ have	Z_9<
and _ is	@LIb
and _ it	RGg7
and _ letter	M^@G
and _ may	ID>c
and _ miss	?CSU
and _ month	XN>S
and _ never	KLaA
and _ not	?J^L
and _ on	O@BZ
and _ owe	SMX:
and _ pay	aM@S
and _ payable	EHbB
and _ refund	DDk6
and _ run	aLCA
and _ since	IKa@
and _ supplement	hA>9
and _ this	K<e@
and _ to	aJ;G
and _ us	=^TA
and _ was	>Ej5
and _ with	EH;h
and _ write	JHf:
and _ yet	KJa>
and _ your	HZ_<
and _ ¤	7EV]
and a	AW=]
and a fresh	J^F@
and allow	JKaA
and are	EZY>
and bank	=IEa
and can't	CHa@
and can't be	CHb=
and claim	CIe;
and claim the	IMa@
and cover	aJH@
and credit	A6]K
and credit :	F;UP
and credit since	IKa@
and do	DNb=
and has	@]HL
and has been	G^J>
and have	BdB?
and includ	CN?d
and includ #	CN?d
and interest	IL<e
and is	P7Ed
and it	9=hB
and it was	?Ej4
and keep	JLc>
and mail	IJ9f
and never	?BZM
and never miss	?CSU
and no	?^HL
and not	_H0Z
and not a	bN69
and owe	DbD>
and pack	;@Dc
and paid	dJ;U
and pay	V>KT
and pay it	]O@J
and pay this	F=SU
and payment	HKe;
and remov	GAEb
and return	@DRT
and return it	FJe=
and return this	EGaC
and return with	HJ7h
and save	@Lj7
and save ¤	ENc>
and send	DEm1
and should	Ia>F
and should be	Ia>F
and the account	YGT9
and the case	k=H3
and the first	cNL>
and the full	H_O5
and the penalty	GWY;
and then	XF?P
and this	>e9J
and was	>LUZ
and we	WL@V
and we'll	LB9c
and will	iPR3
and will be	YJ_<
and win	DHEa
and win a	DHEa
and you	HaV=
and you are	<Hi6
and you have	[a;<
and you owe	SMX:
and your supplement	hA>9
and ¤	ZH[?
and ¤ #	ZH[?
ander	L;PW
ander _ u	@Nf?
andere	=?_M
anderen	K?d@
anderen _ bitte	;LfF
anderen überweisen	;MeF
anderen überweisen bitte	=MdH
anderkonto	[9TB
andernfall	FC:g
androhung	C?Ka
androhung der	E@RV
andré	ADBb
anfahrt	9]<Q
anfahrt und	E>Fe
anfrage	E>=d
angabe	GE>f
angabe der	HI:g
angaben	DB=e
angeben	<6La
angekommen	A>N]
angelastet	XI@X
angenommen	8-n6
angeordnet	LK@a
angeordnet werden	LK@a
angerechnet	:=m2
anhang	EH8f
anil	ABEd
animal	@>@h
anke	;EEh
ankündigung	JK@a
anlage	:=:j
anmeldung	E@:g
annahmestelle	B?Ea
anneli	F:<e
annexe	E?@c
anni	13R[
annick	C@Da
annika	9?@k
anno	A9WW
anno #	?J?g
anno _ #	HKAb
anno _ :	BDg8
anno a	XK=X
annual	AA?m
annual _ :	DJ<g
annual _ instruction	[MY9
annual assessment	HL@e
annual debit	[MY9
annual debit instruction	[MY9
annual fee	FH@a
annuale	TH?Y
annuelle	J8Ka
annuelle _ apparaître	ZDS9
annuelle est	9KaM
annuelle fait	ZDS9
annuelle fait apparaître	ZDS9
annulation	B=g9
annule	>WSA
annule _ remplace	G3r@
annule et	G3r@
annule et remplace	G3r@
annuler	G7]T
annuler _ niet	I:gH
annuler wegen	I:gH
annuler wegen niet	I:gH
annuleren	I>k6
annuleren _ tot	LJb=
annuleren kan	KDe=
annuleren kan tot	LJb=
annuleringskosten	3-lK
annuleringskosten #	>2jC
annuleringskosten # %	@3w"
annuleringskosten _ #	H?g:
annuleringskosten _ %	@3w"
annuleringskosten ¤	H?g:
annuleringskosten ¤ #	H?g:
annulla	DHb3
annulla _ sostituisce	EI^9
annulla e	EI^9
annulla e sostituisce	EI^9
annullamento	;/}'
annullamento :	JIaG
annullamento : #	JIaG
annullamento _ #	IFcE
annullamento _ autotutela	MGa@
annullamento _ morosità	EDa@
annullamento della	HCaA
annullamento in	MGa@
annullamento in autotutela	MGa@
annullamento per	EDa@
annullamento per morosità	EDa@
annullata	4aM<
annullata _ effettuare	;eAM
annullata non	9i<L
annullata non effettuare	;eAM
annullati	KCh7
annullato	2|7/
annullato _ autotutela	Ei@9
annullato dal	Gc=D
annullato e	DaBF
annullato in	Ei@9
annullato in autotutela	Ei@9
annulliert	7w1(
annulliert #	=h?1
annulé	;aO9
annulé _ de	H9gB
annulé _ frai	@]R9
annulé _ mandat	GaDB
annulé _ non	CQZ4
annulé et	Jh9>
annulé la	NAaD
annulé le	V;n(
annulé par	C]Q;
annulé par mandat	GaDB
annulée	4vD<
annulée _ ne	Hd@C
annulée _ pas	?gCN
annulée _ remplacée	KaBH
annulée avant	GbA@
annulée et	FW;a
annulée et remplacée	KaBH
annulée le	J<g=
annulée ne	?gCN
annulée ne pas	?gCN
année	SZ%_
another	BFeG
another _ month	aOMA
another method	DOc?
another way	@Il9
anpassen	=Gk4
anrufen	BB:f
ans	ZR4R
anschlus	DK?d
anschluss	D<ZL
anschluss _ #	D<[K
ansonsten _ sie	MPf:
ansonsten überweisen	MPf:
ansonsten überweisen sie	MPf:
answer	E?K^
ante	(FbV
ante _ #	)8Za
ante _ día	CHh:
ante _ envío	Kj8@
ante _ vencimiento	KMc<
ante de	5=aO
ante del	+DaX
ante del #	)8W^
ante del día	CHh:
ante del envío	Kj8@
ante del vencimiento	KMc<
ante la	>LZU
anteil	@5TZ
anteil :	?DK[
anteil : #	?DK[
anteil _ #	?DK[
anteil _ den	>EbG
anteil an	>FbG
anteil an den	>EbG
anteilig	67j:
anteilig _ #	67i<
antelación	DCbF
anterior	""kg
anterior #	?K=e
anterior :	<E_I
anterior _ anulada	F>cF
anterior _ zero	;JbM
anterior _ ¤	.6iN
anterior gracia	3GlB
anterior queda	F>cF
anterior queda anulada	F>cF
anterior zero	06t-
anterior zero ¤	06t-
anterior ¤	;JbM
anterior ¤ zero	;JbM
anticipada	I@f=
anticipada :	KBc@
anticipare	aJ?F
anticipato	_:PD
anticipato _ #	JDaB
anticipato ¤	JDaB
anticipato ¤ #	JDaB
anticipo	X*_@
anticipo _ #	cE?C
anticipo _ ¤	%4lG
anticipo cubrió	_:T4
anticipo zero	,6u+
anticipo zero ¤	,6u+
anticipé	;>J^
anticipée	KHn3
antigua	;NhC
antrag	=7n;
antrag _ der	D@g7
antrag auf	I@i6
antragstellung	dE<?
antwoord	9@?f
antérieur	+*aY
antérieur :	03s7
antérieur : zero	23o;
antérieur _ zero	23o;
anual	F=>f
anual de	^F@O
anula	H:n9
anula _ sustituye	D;j@
anula la	E@aM
anula y	D;j@
anula y sustituye	D;j@
anulación	AN^.
anulación de	B=l-
anulada	Cx@(
anulada _ #	JCj:
anulada _ aviso	@?L[
anulada _ duplicidad	IaAK
anulada _ la	KR^;
anulada _ meno	EGb@
anulada _ oficio	Ee@F
anulada con	EEf>
anulada con meno	EGb@
anulada de	Ee@F
anulada de oficio	Ee@F
anulada el	HCk8
anulada no	aQ6@
anulada por	Gl6?
anulada por duplicidad	IaAK
anulada sin	?9YV
anulada sin aviso	@?L[
anulada y	MV[=
anulado	:XX'
anulado por	>dD>
any	3>Xa
any _ by	KNBa
any _ or	KM@^
any _ paid	LNe;
any _ return	NOc=
any _ shop	OO?a
any _ to	HLaA
any _ with	=M>i
any branch	?L>g
any paypoint or	LN@]
any time	>C<g
anyth	j?<A
anzahlung	>"oC
anzahlung #	C*g@
anzahlung _ #	>BQY
anzahlung _ erhalten	8Jm0
anzahlung _ wir	?Bd>
anzahlung _ ¤	=3iC
anzahlung dankend	6Im0
anzahlung dankend erhalten	8Jm0
anzahlung haben	?Bd>
anzahlung haben wir	?Bd>
anzahlung ist	cEI;
anzahlung vom	RF^9
anzahlung vom #	RF^9
anzahlung zero	+6v*
anzahlung zero ¤	+6v*
ao	KEAa
aoife	CADb
aov	[HP<
aow	aJDF
août	U=YB
août #	2F>n
aparecerán	HNe:
aparecerán _ el	HNe:
aparecerán en	HNe:
aparecerán en el	HNe:
apart	11k?
apartment	@ACe
aperta	<?7j
apertura	C@Ga
apl	QGa;
apl est	RHZ=
aplazada	AH1p
aplicada	8&~'
aplicada :	<Bm3
aplicada : #	?Ge=
aplicada _ #	?Ge=
aplicada _ a	J9j?
aplicada _ ¤	F@j9
aplicada saldo	J@aH
aplicado	E=SW
aplicado : #	GLc>
aplicado _ pagar	_GK8
aplicado a	:CaG
aplicado por	aG1f
aplicará	FJEb
aplicará _ recargo	MK<b
aplicará un	MK<b
aplicará un recargo	MK<b
aportación	LLa@
apoyo	=Ag;
app	Y9KR
app scannen	CH8f
apparaître	ZDS9
apparaître _ solde	ZDS9
apparaître un	ZDS9
apparaître un solde	ZDS9
apparecchio	^[>@
appartement	@<:n
appartement #	BDFg
appartient	KIc=
appartient de	KIc=
appeal	1jQ0
appeal _ been	HZT8
appeal _ the	JBe?
appeal has	GZT9
appeal has been	HZT8
appeal was	GWY;
appel	,9_S
appel _ #	8;aI
appel _ cotisation	>O^>
appel _ fond	?D^E
appel _ surtaxé	KB>a
appel de	7Ic>
appel de cotisation	>O^>
appel de fond	?D^E
appel du	D?bB
appel non	KB>a
appel non surtaxé	KB>a
appelé	A>Bd
apple	x87&
appli	<]PH
appli _ #	<AGc
appli _ your	?IcB
appli _ ¤	KHd<
appli after	IM>c
appli to	;FfC
appli to your	?IcB
applicano	ML@^
applicata	9Dl8
applicati	LK@^
application	,@]P
application _ financial	H[@S
application for	8LKa
application for financial	H[@S
applicato	X>_6
apply	J<6j
apply _ you	<IaI
apply _ your	aM@D
apply for	HG;e
apply to you	<IaI
apply to your	aM@D
appointment	88o@
appointment #	IMe:
appointment _ #	HLk4
appointment _ charg	<>e@
appointment are	<>e@
appointment are charg	<>e@
approv	kU:4
approv #	lI:5
approv # :	lI:5
approv _ #	CZ>J
approv _ :	lI:5
approv and	?a?V
approv at	D[>J
approv at #	D[>J
approval	ec63
approvare	;eP8
approvare in	H]N<
approvata	q8.1
approvata _ #	q8.1
approvato	88WY
appuntamento	A?aF
appuntamento _ in	HBb>
appuntamento disdetto	HBb>
appuntamento disdetto in	HBb>
apr	TI+[
apr #	TP9O
apr # #	=H?j
apr :	bJ8F
apr : #	@MNb
apr _ #	7F?p
apr jun	3@Fh
apremio	@>UT
april #	R=MT
april # #	8@7q
april # :	0MDr
april # erhalten	6Jg=
april # to	@NHd
april # ¤	5MFn
april _ #	,<W]
april _ :	0MDr
april _ erhalten	6Jg=
april _ to	;a>R
april _ ¤	EL>h
april's	KPd=
aprile	^CR?
aprile #	9CV^
aprile _ #	0>:o
aprobada	fA1I
aprobada en	@HHb
aprobado	_FH@
aprobar	6aa4
aprè	@>]T
aprè _ #	>A^O
aprè _ :	d;Q+
aprè _ de	1FeH
aprè _ du	=Ch<
aprè _ paiement	fH<F
aprè _ payant	BMa@
aprè déduction	?Md>
aprè déduction de	?Md>
aprè encaissement	5?n:
aprè le	6<fI
aprè le #	>Ed@
aprè mutuelle	9Ki<
aprè mutuelle :	9Ki<
aprè paiement	aB[+
aprè paiement :	gF4C
aprè paiement de	=Jl2
aprè règlement	W>OF
aprè règlement :	XAT3
aprè réception	>C^H
aprè réception du	@Dh4
aprè tier	BMa@
aprè tier payant	BMa@
aprè votre	_ES9
arbeid	@>Be
arbeidsloon	IA@g
arbeidsloon #	KGDa
arbeidsloon # uur	KGDa
arbeidsloon _ uur	KGDa
arbeidsongeval	T?_6
arbeit	=?Ad
arbeitgeber	u8F"
arbeitgeber _ den	[HY2
arbeitgeber _ die	ODa5
arbeitszeit	=R:a
arbeitszeit #	B=Cf
arbeitszeit # std	ECIa
arbeitszeit _ std	ECIa
arbitrio	BAFd
archiv	=n78
archiv ne	Ea@G
archiva	DcA=
archiva _ expediente	DcA=
archiva el	DcA=
archiva el expediente	DcA=
archivado	<i>8
archiviato	6z2&
archiviato nessuna	?hA4
archivio	?o@8
archivio non	Eh8C
archivo	>t67
archivo no	Ge<A
are	A8Pf
are _ #	?Z<[
are _ at	LMAa
are _ be	@LaK
are _ due	B;h:
are _ enroll	>G^F
are _ for	YL9[
are _ from	;=l6
are _ in	]:TF
are _ liable	?FbB
are _ on	CHAb
are _ up	?]R<
are accept	ENd;
are charg	5<cS
are charg in	;>i:
are enroll	gH9<
are enroll in	gH9<
are exempt	?>b@
are in	BJDc
are includ	@LaE
are made	DaR:
are not	U9NR
are not enroll	>G^F
are now	3CcE
are on	FJ>b
are payable	@IXO
are payable by	FMc>
are payable in	FJBa
are paying	^HK<
are paying the	^HK<
are requir	BOIa
are requir to	BOIa
are shown	YQS:
are shown for	aV?A
are still	C7aO
are still due	K<cA
are to	@LaK
are to be	@LaK
are up	_FO<
are up to	_IP9
are ¤	@HBf
are ¤ #	@HBf
area	BDHa
aren't	@AP[
around	WE;[
around #	aI?Q
arrangement	aI;U
arrear	5>Bg
arrear _ #	FGb@
arrear of ¤	HNaB
arrear ¤	HHe<
arrear ¤ #	HHe<
arreglo	:BAg
arreglo de	BFGa
arrendador	mH35
arretrati	/7kN
arretrati _ zero	/9r5
arretrati ¤	/9r5
arretrati ¤ zero	/9r5
arrh	5DZ_
arrh versé	5DZ_
arriba	R@LV
arriba _ j	VBU?
arriba indicada j	VBU?
arriendo	=;YY
arriv	8<Qa
arriv _ #	BNKa
arriva	eC7L
arriva solo	cI?A
arrivata	=[8a
arrive	7U-a
arrivo	4bBI
arrêter	@CE_
art	>98s
art #	5=-z
art # :	=H=h
art _ :	=H=h
articl	LM;d
article	;U?Y
article #	<UAW
article # #	IAMb
article _ #	IALc
artikel	>SUK
arts	WDT;
as _ #	;GEi
as _ :	CBCc
as _ as	C@WU
as _ by	JJi6
as _ courtesy	EdP7
as _ goodwill	B[S;
as _ is	aJ:H
as _ payment	DEf7
as a	5gQ8
as a courtesy	EdP7
as a goodwill	B[S;
as alway	[E?K
as bill	H;j6
as it	aK=F
as it is	cL>?
as of	8IXZ
as of #	BKIb
as payment	EBeD
as soon	:B]P
as soon as	:B]P
as the	8c@R
as usual	cG=F
as you	XP<U
as your	ADcB
as your payment	DEf7
asbl	A@Ba
ascenseur	<CCd
ascensor	I6@f
ascensor #	<K>f
ascensor no	ABdN
asegurado	4;o6
asegurado :	7FaR
asegurado : #	GNaD
asegurado _ #	GNaD
asegurado _ ¤	?Lh8
aseguradora	X4LP
aseguradora :	.FOd
aseguradora _ cubre	DIaB
aseguradora _ otro	KGa=
aseguradora del	SGX8
aseguradora del otro	KGa=
aseguradora el	hHD9
aseguradora no	DIaB
aseguradora no cubre	DIaB
ash	BDEa
asiento	2_?P
asilo	V<;R
asistencia _ gratuita	EDb>
asistencia jurídica	EDb>
asistencia jurídica gratuita	EDb>
ask	<K>j
ask _ bank	^LJ>
ask _ for	IiD3
ask _ to	DH<f
ask for	?9Df
ask the	JN@a
ask you	@g:N
ask you for	IiD3
ask you to	CH=e
ask your bank	^LJ>
asked	P;9a
asked _ to	?MDc
asked for	XC:R
asked us to	?MDc
asociación	9h;B
asociación de	@=>e
assegni	KFd8
assegno	C:r+
assegno _ ¤	PCb3
assegno di	PCb3
assegno di ¤	PCb3
assegno tornato	@Be:
assemblea	>V:b
assemblée générale	DEEa
assenza	DCf?
assenza _ riscontro	JLb?
assenza di	DCf?
assenza di riscontro	JLb?
assess	W.<a
assess value	96Dn
assessment	<BQX
assessment #	?<=n
assessment # #	FEKa
assessment _ #	CAGg
assessment _ your	QFT>
assessment from	QFU:
assessment from your	QFU:
assessment is	AbAG
assessment statement	GEEa
assicurata	@AEc
assicurativa	D_@I
assicurazione	d;I@
assicurazione _ #	CGf:
assicurazione ¤	CGf:
assicurazione ¤ #	CGf:
assicurazioni	<=@f
assistance	IbCF
association	:7Bk
associazione	>B@e
assolta	?DWR
assolta _ modo	@FZM
assolta in	@FZM
assolta in modo	@FZM
assunta	EBCb
assuranc	@?>c
assurance	86Li
assurance nous	RLY?
assurantiebelast	EDCc
assurantiebelast #	EDCc
assurantiebelast # %	EDCc
assurantiebelast _ %	EDCc
assureur	aBIF
assuré	^^(L
asume	b;=I
asume la	gDB6
asunto	7=4m
asunto :	;?5j
así _ la	EFb?
así que	>]VA
así que la	EFb?
at #	DK3l
at # #	DKAd
at # :	=NFg
at _ #	>?Na
at _ %	>TAZ
at _ :	=NFg
at _ bank	HO<e
at _ branch	FM?b
at _ by	aH>A
at _ counter	YEP<
at _ desk	X?TG
at _ gate	GJ?_
at _ in	QEb:
at _ moment	CNc?
at _ of	fAB9
at _ on	?IGc
at _ post	DGl7
at _ request	BQ^<
at _ the	;a^6
at _ three	IMc>
at a	DL7i
at and	ACf:
at any	>HOZ
at any branch	FM?b
at any post	JJl4
at check	VKU?
at check in	VKU?
at checkout	pG:2
at least three	IMc>
at reception	>E_I
at source	e?^,
at source by	aH>A
at the	T?NT
at the counter	YEQ:
at the desk	X?TG
at the end	aMBD
at the gate	GJ?_
at the moment	CNc?
at the time	GNaB
at time	fAB9
at time of	fAB9
at your	8>UZ
at your request	F@_H
at zero	cG9T
at ¤	F?RW
at ¤ #	F?RW
atelier	8=>l
atención	<BCg
atención al	>D8h
atender	@ATV
atenderá	lF2A
atenderá _ recibo	hG7C
atenderá el	bH<E
atenderá el recibo	bH<E
atendió	=4Ya
atentamente	?;@h
atla	@A7g
att	AEAa
attach	4LR[
attach _ void	FFb@
attach a	FEe=
attach a void	FFb@
attachment	QK_:
attachment _ earning	QK_:
attachment of	QK_:
attachment of earning	QK_:
attend	0BdM
attendiamo	0?fU
attendiamo _ suo	4CeO
attendiamo il	1?aZ
attendiamo il suo	4CeO
attendu	Ih0L
attendu _ #	BFDa
attendu le	BFDa
attendu le #	BFDa
attente	)Ze)
attente _ paiement	A3fA
attente de	8aS0
attente de paiement	A3fA
attesa	3=r0
attesa di	AHg8
attestation	EGaA
attestato	HGAa
atti	Hk47
attiva	_6EP
attiva :	WM8a
attiva _ domiciliazione	HJd;
attiva _ prossima	AIaI
attiva _ utilizzare	fF=4
attiva dalla	>Fd?
attiva dalla prossima	AIaI
attiva la	HJd;
attiva la domiciliazione	HJd;
attiva non	UDN?
attivata	?C_U
attivato	XWK1
attivato _ domiciliazione	dA@2
attivato l'addebito	<KcG
attivato la	dA@2
attivato la domiciliazione	dA@2
attivazione	I?aN
attivazione _ #	1CgE
attivi	7D_M
attivi _ domiciliazione	CGbB
attivi l'addebito	:HUT
attivi la	CGbB
attivi la domiciliazione	CGbB
attivo	[4NH
attivo _ #	OI@T
attivo dal	>K@c
atto	9B7n
attorney	@CDd
attract	GH9h
attract _ at	MM?a
attract interest	MM?a
attract interest at	MM?a
au # er	aLFB
au # février	DHIa
au # janvier	<H:i
au _ automatique	7IeG
au _ avant	FI>c
au _ de	?eEG
au _ des	?aM=
au _ er	aLFB
au _ février	DHIa
au _ janvier	<H:i
au _ montant	ZG]5
au _ par	gA3N
au _ préautorisé	<EcA
au _ tard	CJGc
au _ votre	XMR?
au bailleur	XAT>
au bailleur :	BCcA
au cabinet	^AU7
au cabinet votre	JOa>
au capital	@KJb
au capital de	@KJb
au client	GA_=
au comptoir	S<SG
au comptoir #	cL=D
au comptoir par	WK>Y
au delà	:>Fg
au delà de	ILe>
au débit	XBU8
au débit de	dJ<C
au débit du	bJ?B
au débit préautorisé	<EcA
au gardien	A9=g
au guichet	;DdC
au lieu	UI]>
au lieu de	UI]>
au livreur	]BS6
au locataire	S@a9
au logement	<DSX
au loyer	D^J?
au loyer de	D^J?
au moin	JL>a
au nouveau	ZG]5
au nouveau montant	ZG]5
au plus	CJFc
au plus tard	CJGc
au prélèvement	GEd=
au prélèvement automatique	7IeG
au recouvrement	3Rm,
au recouvrement de	EYX;
au solde	Bb>@
au titre	Oc<?
au titre des	BcB=
au trésorier	>GdC
au verso	3@[]
aubry	a>@F
auch	)-Gn
auch _ die	IEi4
auch _ im	;Gs*
auch bar	CH@a
auch für	FCbA
auch wenn	CJd>
aucun	GmQ.
aucun _ attendu	b^59
aucun _ de	ZGV2
aucun _ enregistré	<<j6
aucun _ n'est	AjJ/
aucun _ ne	8:4m
aucun _ à	g@8>
aucun avoir	CBd@
aucun escompte	IDe:
aucun escompte n'est	IDe:
aucun paiement	Za;/
aucun paiement n'est	U_7>
aucun règlement	ac35
aucun règlement attendu	FaG>
aucun règlement à	g@8>
aucun versement	W[2N
aucun versement de	hI9<
aucune	aO6K
aucune _ n'est	dW4I
aucune _ à	UB;S
aucune démarche n'est	kG86
aucune somme	cG>C
aucune somme à	cG>C
auf	+fFV
auf #	C7^R
auf # ¤	E:aJ
auf _ #	Xd99
auf _ forderung	DVW5
auf _ freigabe	<Bd@
auf _ ist	8VB_
auf _ konto	7;Ob
auf _ mahngebühr	I1o=
auf _ rechnung	[>Y8
auf _ rückseite	O?[H
auf _ wunsch	FDb>
auf _ zeit	D@I]
auf _ ¤	8aL@
auf antrag	D>aD
auf das	>Y7Z
auf dem	P;SP
auf dem konto	:DSW
auf den	*aEX
auf der	K3fC
auf der rückseite	O?[H
auf die	/a_4
auf die forderung	DVW5
auf die mahngebühr	I1o=
auf diesem	AEBa
auf einmal	FA:h
auf es	8XAZ
auf es ist	8XAZ
auf firma	TEZ9
auf ihre	9:W]
auf ihre freigabe	<Bd@
auf ihren	ACe@
auf ihren wunsch	FDb>
auf sie	c?8U
auf unser	C<=f
auf unsere	GC<f
auf unserem	ADAd
auf unserem konto	GGBa
auf wunsch	7Es)
auf zero	;h8:
auf zero ¤	;h8:
aufbewahren	?3eI
aufforderung	CD9g
aufgehoben	)zS"
aufgehoben die	Jd;A
aufgehoben eine	Ha>H
aufgehoben und	E6n6
aufgerechnet	o7:3
aufgrund	eA><
aufnahme	ABFf
aufnahme #	DHJa
aufs	5j::
aufs haus	=kA5
aufschiebende	=>YP
aufschiebende wirkung	=>YP
aufsichtsrat	C?Bg
auftrag	2ZIZ
auftrag _ ausgeführt	IbB<
auftrag nicht	IbB<
auftrag nicht ausgeführt	IbB<
auftraggeber	47^Y
auftraggeber :	B?:h
auftraggeber bitte	ICa<
auftragssumme	F?^P
aug	UB?P
aug #	UB?P
aug # :	=MHb
aug _ :	=MHb
august	SG@W
august #	OB1a
august # #	CHJb
august _ #	AFFb
augustu	4PdJ
aunque	@>aJ
auprè	;>SZ
auprè du	FD;b
aus	]JU7
aus _ #	>-hF
aus _ abrechnung	Cb=F
aus _ erlassen	Ic<C
aus _ jahresabrechnung	^?L=
aus _ letzten	FGaD
aus _ nicht	?eA=
aus _ vorjahr	7@f@
aus dem	a5T9
aus dem vorjahr	7@f@
aus der jahresabrechnung	^?L=
aus der letzten	FGaD
aus dieser	aO9<
aus dieser abrechnung	DbA?
aus kulanz	)jT(
aus kulanz erlassen	Ic<C
aus unseren	?C:f
aus vorjahr	V7a"
aus wird	B;YR
ausdruck	=l=1
ausfallhonorar	/-t7
ausfallhonorar _ #	<DHa
ausfallhonorar für	FBe;
ausfertigung	b@F9
ausfüllen	?Hi9
ausfüllen und	@Hi8
ausgebucht	,y=)
ausgebucht _ #	7hU3
ausgebucht _ machen	Bd?<
ausgebucht am	5j48
ausgebucht am #	5j48
ausgebucht und	?k6:
ausgebucht und machen	Bd?<
ausgeführt	GPAa
ausgeführt _ #	@BEb
ausgeführt am	7?Ai
ausgeführt am #	@BEb
ausgefüllt	9Aq/
ausgefüllt _ an	@Id;
ausgefüllt zurück	@Id;
ausgefüllt zurück an	@Id;
ausgeglichen	~9K"
ausgeschlossen	>IVQ
ausgestellt	6jZ/
ausgestellt bitte	GaB@
ausgleich	>[e.
auslagen	a1;F
ausscheiden	=Ef?
aussi	>A4o
austritt	=^V:
auswei	@C@g
auswei #	@CAf
ausweis	A@bA
auszug	>AWZ
auszug aus	ACAc
auszugleichen	4=fU
authorisation	ZCW<
authority	X4)Y
authority :	DMBa
authority : ¤	DMBa
authority _ ¤	DMBa
authoriz	[;a=
authoriz _ :	QFX9
authoriz _ of	dLF<
authoriz debit	RDc4
authoriz debit :	GG_=
authoriz payment	cJH;
authorize	:Lh?
auto	=3Kg
auto #	WE<R
auto _ :	N=XD
auto _ on	gND;
auto collect	QDa*
auto collect :	QDa*
auto pay	]<^"
auto pay :	^DN3
auto ¤	?NaC
auto ¤ #	?NaC
autobú	O:MV
automatic	eBEH
automatic _ on	cNE>
automatic payment	^KS4
automatic payment on	cNE>
automatica	K@XL
automatically	X>TE
automatically _ the	bLAB
automatically _ ¤	cOAD
automatico	_:X3
automatico :	SCa0
automatico : no	7Ek1
automatico _ #	qH;-
automatico _ carta	gJ8G
automatico _ conto	lI5F
automatico _ no	7Ek1
automatico con	OG:[
automatico dalla	gH=:
automatico il	aMFB
automatico il #	aMFB
automatico non	7Il6
automatico per	7CfD
automatico su	nI2J
automatico su conto	kJ5J
automatique	a>AH
automatique !	?Le9
automatique : #	NNa<
automatique : non	4CWZ
automatique _ #	YMW7
automatique _ non	4CWZ
automatique _ pas	eE=B
automatique ne	eE=B
automatique ne pas	eE=B
automatiquement	hD?F
automatisch	Q>QM
automatisch _ ?	GJe7
automatisch _ van	TK_=
automatisch abgebucht	MM[?
automatisch afschrijven	=JdD
automatisch betalen ?	GJe7
automatisch bezahlt	aM@C
automatische _ :	>Gg6
automatische _ ?	BObE
automatische _ is	8Jm6
automatische incasso :	>Gg6
automatische incasso ?	BObE
automatische incasso is	8Jm6
automobilistica	@<Bf
automática	[E<S
automáticamente	tK,;
automáticamente _ su	hM7B
automáticamente de	aNE@
automáticamente de su	aNGA
automático	h)c"
automático !	@MaE
automático :	f8?K
automático : no	K;MY
automático _ #	nH-;
automático _ abonar	eL:L
automático _ de	@<i;
automático _ no	K;MY
automático _ tarjeta	LCY;
automático a	T=T5
automático a su	sH0J
automático a tarjeta	JB[;
automático con	iM7B
automático con tarjeta	_P?M
automático dado	@<i;
automático dado de	@<i;
automático no	h>7B
automático no abonar	eL:L
automático vto	aL8I
automático vto #	aL8I
automático y	;Hm5
autopay	j,y"
autopay :	I?c=
autopay : not	7GRT
autopay : off	5Dg;
autopay : on	cI=?
autopay _ #	U@d3
autopay _ begin	GMaB
autopay _ for	eG:?
autopay _ not	a9HM
autopay _ of	hLD8
autopay _ off	#7hF
autopay _ on	s?,3
autopay _ your	?ObA
autopay and	:EcD
autopay do	j<:1
autopay do not	j<:1
autopay is	U6PM
autopay is off	+:_N
autopay is on	nA27
autopay off	28k8
autopay on	j@Q/
autopay payment	dLO9
autopay payment of	hLD8
autopay schedul	mC17
autopay schedul #	cH:?
autopay schedul for	eG:?
autopay will	VL^<
autopay will begin	GMaB
autor	a?X4
autorisation	_A:L
autorisation _ #	cD=?
autorisez	EKe=
autorización	a^L*
autorización #	l@E)
autorizza	<Bp0
autorizza il	EGh9
autorizzata	_:K;
autorizzato	V?d<
autorizzo	CGa@
autorizzo _ banca	CGa@
autorizzo la	CGa@
autorizzo la banca	CGa@
autotutela	?UZB
autotutela respinta	GBa?
autr	N;XP
autr _ :	;Mj8
autr client	DNc?
autr client :	DNc?
autre avis	FD<c
autumn	;<=l
autumn term	EIEa
aux _ de	?YXD
aux _ préautorisé	BGb>
aux dépen	K2h2
aux frai	A[X6
aux frai de	A[X6
aux retrait	@Gb>
aux retrait préautorisé	@Gb>
außerordentlich	>D@a
av	:OHb
available	32=p
available in	FC>c
available to	A8;g
avance	T@^4
avance _ refusée	DFa@
avance immédiate	VDV=
avance immédiate refusée	DFa@
avancer	aICE
avant	<DT[
avant _ #	,@Z[
avant _ :	^N=F
avant _ aucun	GbA@
avant _ date	9Km;
avant l'échéance	Ka?O
avant la	8FcI
avant la date	>Nn7
avant le	7?ZV
avant le #	+@]X
ave	AHFa
avec _ de	BD4k
avec _ document	E=aF
avec la	CKbA
avec le	U>:b
avec vos	]8Z<
avec vos document	E=aF
avec votre	k=M1
avenu	EcB;
avenue	Gc@H
aver	aJA@
averci	@G=c
averci scelto	@G=c
avería	D<T[
avería _ #	<K<j
avesse	@AG_
avesse già	@AG^
avez _ entre	MBaG
avez _ le	H<YR
avez _ réglé	FEaL
avez déjà	W>UC
avez déjà réglé	FEaL
avez une	_FL;
avez vous	8<o2
avis	?ELX
avis _ :	NM]>
avis _ contravention	>P>a
avis _ cotisation	EZ?T
avis _ est	X?<[
avis _ prélèvement	u?2#
avis _ résiliation	JCa?
avis _ somm	>BOT
avis d'échéance	'IST
avis de	[R&]
avis de contravention	>P>a
avis de cotisation	EZ?T
avis de prélèvement	u?2#
avis de résiliation	JCa?
avis des	>BOT
avis des somm	>BOT
avis ne	>W7U
aviso _ #	>B9g
aviso _ cobro	>93k
aviso _ corte	GJ@a
aviso _ de	n;16
aviso _ pago	6;n4
aviso de	6,Qd
aviso de cobro	>93k
aviso de corte	GJ@a
aviso de pago	6;n4
aviso previo	m:1:
avoid	MA5b
avoir	BkJ.
avoir _ #	7MH]
avoir _ a	=k:=
avoir _ av	JaA?
avoir _ de	FaB=
avoir _ sur	;gC>
avoir _ ¤	=#wH
avoir a	F?Ia
avoir déduit	J=iD
avoir n	>q:-
avoir n #	?dG8
avoir n a	Ld??
avoir n av	JaA?
avoir pour	A>i;
avoir total	1s63
avoir total sur	;gC>
avoir zero	=#wH
avoir zero ¤	=#wH
avon	S9@^
avon _ le	W@?W
avon _ reçu	aHJ,
avon annulé	a?X9
avon bien reçu	aHJ,
avril	P=;Z
avril #	GD9_
avv	@>Be
avvenuto	M>_6
avviene _ #	[IS:
avviene in	LKa=
avvisi	HC9g
avviso	9]JS
avviso _ #	:BDm
avviso _ e	F5q5
avviso _ in	FdD<
avviso _ pagamento	41]O
avviso _ scadenza	SW:L
avviso annulla	I8j<
avviso annulla e	I8j<
avviso annullato	Eh<;
avviso annullato in	FdD<
avviso del	?ADc
avviso di	F6R[
avviso di pagamento	41]O
avviso di scadenza	SW:L
avviso pagopa	W=V;
avviso pagopa #	DHIa
avviso risultano	V?T9
avviso ritirato	?k>4
away	HK8f
ax	mB;3
axle	EADb
axs	EL>b
ayant	?a[A
ayuda	5>TZ
ayuda _ la	>HRV
ayuda a	>HRV
ayuda a la	>HRV
ayuntamiento	eF-X
ayuntamiento _ el	bAFA
ayuntamiento _ esta	dE<B
ayuntamiento asume	e>D9
ayuntamiento de	U.:f
az	V35]
az #	]A=H
azienda	4MF[
aziendale	Q>YM
azul	@FVX
año	?EHd
año _ #	@K@f
años	C>9h
aún	,8x0
aún _ ha	H@f8
aún no	<;n7
aún no ha	H@f8
b	IG<h
b #	YE>S
b :	>H<j
b : #	CH@d
b _ #	JB:g
b _ :	?HaE
b _ withheld	KJ[?
b f	?FdA
b premium	KJ[?
b premium withheld	KJ[?
b v	aZ<;
ba	L;aA
ba insoluta	?Ie;
baan	E];W
baas	ZFL<
baas _ de	ZFL<
baas betaalt	ZFL<
baas betaalt de	ZFL<
back	D=Na
back _ #	<W<[
back _ credit	IFaC
back _ the	@GUS
back _ your	XF^;
back by	GJDb
back from	_HQ@
back from your	_HQ@
back on	@DEd
back the	aJ>J
back to	<I[O
bacs	p'66
bad	B><h
badge	LBf>
badge _ désactivé	FLaA
bags	;EBg
bailleur	OeB8
bailleur :	BCcA
bailleur : #	BCcA
bailleur _ #	BCcA
bailleur et	cK=D
bailleur renonce	?g<:
bain	?EHb
baja	-gFJ
baja _ #	4w53
baja _ :	C>>f
baja _ el	@EM[
baja _ impago	K=bB
baja _ la	>i;C
baja _ última	LGaC
baja a	C^?T
baja comunicada	KCg6
baja de	K^:a
baja el	=aJG
baja el #	Gg6J
baja en	=gQ,
baja en la	AaO:
baja no	N[O;
baja por	HUT;
baja por impago	K=bB
baja tramitada	A=VW
baja tramitada última	LGaC
bajío	DDCa
bakker	@<Db
bal	^.]<
bal _ f	_@Y9
balanc	6A@m
balanc _ #	BLFa
balanc _ for	AKDa
balanc payment	:F>h
balanc payment #	BNHa
balanc payment for	AKDa
balance #	3IfB
balance :	D@Ae
balance : ¤	D@Ae
balance _ #	"C^a
balance _ :	l?X"
balance _ after	cNJ;
balance _ by	Bc;A
balance _ due	F@J[
balance _ forward	M:aE
balance _ low	>Hm4
balance _ nil	eZ.:
balance _ now	DJe<
balance _ on	RKa6
balance _ pay	a8O7
balance _ payable	?Bi7
balance _ this	GX>V
balance _ to	4@m5
balance _ you	gKB4
balance _ zero	O<F]
balance after	I@aF
balance after your	RGV9
balance brought	0=eH
balance brought forward	0=eH
balance by	DI9k
balance by #	EL>h
balance clear	Bd@<
balance clear by	Bd@<
balance due	a.S@
balance due #	8N<n
balance due :	eCa"
balance due after	cNJ;
balance due ¤	jD4U
balance for	CLBa
balance forgiven	>h79
balance forward	/:q8
balance forward ¤	/:q8
balance in	=Be?
balance is	@DYS
balance is now	DJe<
balance is your	IMb7
balance nil	FKf)
balance now	;ac0
balance now payable	?Bj5
balance on	PN<Z
balance outstand	k7G,
balance outstand :	aHL3
balance outstand nil	g>7>
balance owing	3=3o
balance remain	Y@[:
balance to	a7J>
balance to pay	a8O7
balance too	>Hm4
balance too low	>Hm4
balance ¤	=8Sb
balance ¤ #	"Cc[
balance ¤ zero	Q<F[
balie	[<U>
balie _ #	rE+=
banca	V=ZE
banca _ #	_@;I
banca _ ha	DKf;
banca _ la	fH?6
banca _ non	eK=C
banca _ respinto	XH<a
banca a	RGX9
banca ci	>JbC
banca con	RNR?
banca e	=Kk5
banca ha	XH<a
banca ha respinto	XH<a
banca il	X=TH
banca il #	Z?9L
banca l'addebito	dL>D
bancair	=;S[
bancair _ changé	DCa>
bancair ont	DCa>
bancair ont changé	DCa>
bancaire	ZB]4
bancaire #	HIa3
bancaire _ #	bKEB
bancaire _ par	CMh6
bancaire _ été	BIa>
bancaire a	BJa>
bancaire a été	BIa>
bancaire le	aKEC
bancaire le #	aKEC
bancaire ou	?JYO
bancaire ou par	CMh6
bancaria	i=T6
bancaria #	8Gm3
bancaria :	O?KU
bancaria : no	3F[N
bancaria : non	.FQ[
bancaria _ no	3F[N
bancaria _ non	.FQ[
bancaria attiva	hK8?
bancaria non	1GSX
bancaria non attiva	1GSX
bancaria è	VHZ?
bancarie	>>Pa
bancario	^1WC
bancario finanziario	?C@b
banco	a2TJ
banco :	d@X0
banco ;	ALaF
banco _ #	T6RK
banco _ :	CIe:
banco _ con	ZJL@
banco _ devolvió	:HXY
banco _ devuelto	9H[R
banco _ día	cKB@
banco _ el	Eb4S
banco _ enero	^DU<
banco _ este	aH?H
banco _ ha	6>WW
banco _ siempre	bCCA
banco a	jJ7<
banco atenderá	aK?H
banco como	gB=?
banco como siempre	bCCA
banco el	Q@ON
banco el #	C>TX
banco el día	cKB@
banco en	iAF2
banco ha	9H[R
banco ha devuelto	9H[R
banco junto	cLA>
banco junto con	cLA>
banco me	?Dh=
banco no	X9a4
banco nos	2>Sa
banco nos ha	6?UX
bancomat	e;<Q
bancontact	w4C3
bancontact :	VCT8
bancontact : betal	VCT8
bancontact _ #	qBD/
bancontact _ betal	VCT8
band	=<Jf
band d	DCHd
banda	Y<W7
bank	Q;WT
bank #	]@5K
bank # #	XC=M
bank :	CDbG
bank _ #	J;aI
bank _ :	?N@a
bank _ build	?Mj@
bank _ customer	iB<7
bank _ de	R?HV
bank _ dit	lJ=3
bank _ do	f=B<
bank _ einbehalten	aBI6
bank _ on	iK@;
bank _ or	DL=a
bank _ our	AFf?
bank _ pay	^NK>
bank _ please	@KJa
bank _ scannen	CH8f
bank _ to	:IUa
bank _ within	HLi8
bank _ ¤	HOd>
bank a ¤	HOd>
bank account on	bLG@
bank again	^K<M
bank and	HNb?
bank app	CG7g
bank app scannen	CH8f
bank detail	@CGa
bank die	GO@a
bank draft	k7Y-
bank draft customer	iB<7
bank draft do	f=B<
bank gestorneerd	?KeA
bank has	AL@c
bank heeft	3>fN
bank heeft de	=HUW
bank mandate	V>a-
bank nicht	<Eh<
bank om	@LL^
bank on or	HN;a
bank op	RH^@
bank op #	RH^@
bank or	BNdG
bank or build	BNdG
bank refus	;HbF
bank refus our	DIi9
bank regelt	aJD>
bank sent	EL=c
bank tell	GJcE
bank tell us	GJcE
bank teruggeboekt	?LfA
bank to	@MdD
bank transfer #	PI1Y
bank transfer :	?OAa
bank transfer to	CODb
bank transfer within	HLi8
bank turn	VJe3
bank voert	eE?9
bank voert de	cFA:
bank will	DJ@e
bank will pay	cNAB
bank zurückgegeben	<Ii;
bank zurückgewiesen	:MfH
bankeinzug	}-a"
bankeinzug #	aEU5
bankeinzug :	8Be>
bankeinzug : nein	:CbA
bankeinzug _ #	i>E5
bankeinzug _ nein	:CbA
bankeinzug _ sie	FIa@
bankeinzug _ wir	IMc<
banker	]JS?
banker _ ¤	WKZ?
banker for	]JS?
banker for ¤	WKZ?
banker's	aIN8
banker's order	aIN8
bankgebühr	E@QX
bankomat	i?8B
banksia	FDHb
bankspesen	JEb<
bankverbindung	<:TZ
banque	M?RQ
banque _ a	ZJP>
banque _ le	VHT;
banque _ refusé	LM;]
banque _ versera	eK?>
banque a	LM;^
banque a refusé	LM;]
banque compte	?KNZ
banque du	ZG;N
banque le	:HDc
banque le #	:HDc
banque nous	_=V0
banque nous a	ZJP>
banque nous versera	eK?>
baobab	EAFa
bar	Z3WD
bar #	ZL;K
bar _ #	k?M2
bar _ am	mLF2
bar _ danke	WHT?
bar _ kassa	LAa7
bar _ mit	CM?a
bar bezahlen	;JOY
bar bezahlt	yBC"
bar bezahlt #	^DR2
bar bezahlt am	mLF2
bar erhalten	cHE:
bar oder	CM?a
bar oder mit	CM?a
barn	@@@e
barra	@ENX
barzahlung	9@aE
base	-V9Z
base #	?FKh
base all'isee	?e8=
base imponible	D@Fb
base rate	@CPY
basislastschrift	kA;6
basislastschrift _ #	bHD=
basislastschrift mandat	aFF?
basisschool	>?Bf
basisschool de	>?Bf
basisverzeker	=<Fb
basso	9>j=
basta	H8RY
battery	@EEc
bau	aCT<
bay	H6aY
baz	C?@a
baño	:U<Y
be #	@D@j
be # #	;FAm
be _ #	MB5e
be _ :	hJ:?
be _ against	@FaE
be _ at	1IQ^
be _ automatically	G;[M
be _ before	=LWR
be _ by	XG<^
be _ debit	_MU<
be _ first	KNa=
be _ for	.PZX
be _ from	XG_;
be _ if	FJbC
be _ in	V8.e
be _ off	KB7e
be _ on	lGI9
be _ our	?HBd
be _ over	ANLa
be _ the	JJBb
be _ this	FaD<
be added	DF7e
be added to	aN>M
be cancell	DBn:
be cancell if	NLm2
be charg	u^D(
be charg for	Da[6
be charg on	iNC:
be charg to	aOFA
be claim	hKR6
be clear	BLCa
be clos	>Gf>
be collect	aFX4
be collect by	dM;K
be collect from	@H_I
be collect on	eNP8
be collect through	YN[=
be credit	?K^M
be credit to	?K^M
be debit	{G3-
be debit :	bM@@
be debit automatically	dJ=I
be debit on	fNJ:
be deduct	SGa4
be deduct from	SGa4
be draft	nH=5
be draft on	eMH<
be given	DFGa
be in	=ICh
be oblig	KNBa
be paid	7GiI
be paid before	GNaA
be paid by	RG:e
be paid first	KNa=
be paid in	;JCg
be paid on	5M[_
be put	NK@a
be sent	6<Gg
be set	AHe:
be settl	;JaG
be settl by	HMe<
be taken automatically	9A_W
be taken on	lI3;
be used	EFg9
be used for	EEf:
be waiv	DDbA
be withdrawn	cJJ9
beachten	@_8N
beanstandungen	E@o/
beantragen	GI?b
beat	>@=g
beatriz	C9<i
beca	X2c1
beca _ #	Y:e0
beca _ :	bKH9
beca _ comedor	NEY9
beca de	NEY9
beca de comedor	NEY9
beca denegada	?Db>
beca no	JLh8
because	8:Ff
bed	SDZ@
bed :	YG]5
bed _ #	6Jg;
bedankt	]1b/
bedankt !	8Cs,
bedankt _ de	CHDa
bedankt _ je	BJAa
bedankt _ uw	S=NR
bedankt voor	C7TV
bedankt voor de	CHDa
bedankt voor uw	S=NR
bedenktijd	:fX.
bedenktijd opgezegd	FaJ@
bedrag	DCgE
bedrag #	EGFa
bedrag :	6CQX
bedrag : ¤	9EXO
bedrag _ #	15X^
bedrag _ automatisch	bM?M
bedrag _ de	QKY<
bedrag _ geïncasseerd	aLDF
bedrag _ niet	7@Qb
bedrag _ nog	GEa;
bedrag _ nu	CDa?
bedrag _ onder	??k<
bedrag _ ontvangen	cK2Q
bedrag _ op	^I7S
bedrag _ open	=GUP
bedrag _ overmaken	ANd?
bedrag _ te	aK<I
bedrag _ u	MAb6
bedrag _ uw	HEg6
bedrag _ van	aBQ?
bedrag _ verschuldigd	??l1
bedrag _ via	UGa=
bedrag _ ¤	4<YT
bedrag af	lH68
bedrag blijft	EJb>
bedrag er	9IaH
bedrag gaat	VD4]
bedrag graag	0GeP
bedrag in	_M=O
bedrag is	];S@
bedrag is nu	CDa?
bedrag niet	>FWU
bedrag niet van	AKaF
bedrag nog	GNAa
bedrag over	:@Fc
bedrag rond	;L_Z
bedrag rond de	@MaH
bedrag staat	8Am3
bedrag staat nog	GEa;
bedrag te	=@O]
bedrag uiterlijk	FNGa
bedrag van	:UYN
bedrag van uw	EGh6
bedrag vóór	?JVV
bedrag wordt	aIL@
bedrag wordt automatisch	bM?M
bedrag wordt geïncasseerd	aLDF
bedrag wordt niet	>Ff<
bedrag wordt van	aN?L
bedrag zelf	>KdE
bedrag zelf overmaken	ANd?
bedrag ¤	b/KG
bedrag ¤ #	92aH
bedragen	0dEK
been	VT@Q
been _ ;	T?a<
been _ against	aEBL
been _ and	]c>9
been _ by	I^R>
been _ for	B7W_
been _ from	i>N-
been _ in	8[H]
been _ off	)_SL
been _ please	DNg3
been _ the	<TbC
been _ this	IHa>
been _ to	h09P
been _ with	COaF
been accept	Da?L
been added	]GK;
been approv	;?Ah
been cancell	9eS6
been charg	^[Q&
been charg to	aID?
been credit	;ZXH
been credit in	?_FN
been debit	cI@@
been deduct	RE_7
been deduct from	RE_7
been in	bJDB
been invoic	bHB>
been paid	Q8HU
been paid and	bC=E
been paid in	DHAa
been paid please	OIf7
been receiv	J:^M
been replac by	DU]=
been set	aEBL
been set against	aEBL
been settl	_?Q?
been settl ;	X?WH
been supersed	DaAE
been supersed by	DaAE
been taken	MQa/
been taken from	aDBL
been taken off	2Th1
been waiv	Ka?7
been withdrawn	AaN?
been written	@YAR
been written off	@YAR
bees	CCDa
before	9JKc
before #	<YSO
before # #	@FBn
before # april	FcB<
before # february	QH@X
before # january	EY;W
before # march	;Kk5
before _ #	OG?_
before _ april	FcB<
before _ february	QH@X
before _ first	HNa?
before _ invoice	8Nb8
before _ is	KOa@
before _ january	EY;W
before _ march	;Kk5
before dispatch	LaAC
before the	=Tc@
before the first	HNa?
before then	GE?b
before you	?EAc
befreiender	HIa@
befreiender wirkung	HIa@
befreit	=aY@
befreit _ von	FDc<
befreit nicht	FDc<
befreit nicht von	FDc<
befreiung	<Wg,
befreiung _ der	A^P;
befreiung _ rundfunkbeitrag	FDh6
befreiung von	A^P;
befreiung von der	A^P;
beförderungsentgelt	9]PD
begin	6AJg
begin #	?DGg
beginn	M=C^
begint	?C8i
begleichen	L@VO
begleichen _ #	KNBa
begleichen _ die	HLd?
begleichen _ direkt	]FU-
begleichen bis	JNBa
begleichen bis #	KNBa
begleichen sie	?HaG
begleichen sie die	HLd?
begleicht	eH;I
beglichen	bY>2
beglichen _ #	@eQ)
beglichen _ dank	OIU>
beglichen _ überweisen	cF?>
beglichen am	Af41
beglichen am #	Af41
beglichen bitte	eF>>
beglichen bitte überweisen	cF?>
beglichen vielen	OIU>
beglichen vielen dank	OIU>
begrot	6aW6
begrot _ #	B8d?
begunstigde	?EIa
behalf	HFb<
behalve	6FiD
behandel	?9T^
behandel _ bij	[JP?
behandel niet	@Eg6
behandelaar	BCDa
behandeldatum	?=i7
behandlung	=6Qi
behandlung _ #	=FCg
behandlung am	?LJa
behandlung wurde	RBa?
behandlungskosten	1BU^
beheer	Y>KJ
beheerder	Z>>K
behind	L@3h
bei	/9pO
bei _ abholung	]GT;
bei _ am	2CaZ
bei _ antragstellung	dE<?
bei _ bank	XM?X
bei _ berechnen	EK@_
bei _ bis	DM7k
bei _ bitte	JH<d
bei _ buchung	a>S8
bei _ durch	bES1
bei _ innerhalb	MNe:
bei _ ist	U@a/
bei _ mit	]KK9
bei _ nicht	3IgC
bei _ stet	KKaA
bei _ zahlung	CM<d
bei _ überweisung	HM=a
bei abholung	Q?h0
bei allen	HD:a
bei bankeinzug	GHf5
bei den	Y^A:
bei der abholung	]GT;
bei der antragstellung	dE<?
bei der buchung	a>S8
bei der überweisung	JM@_
bei entlassung	XIR<
bei erteiltem	;JH]
bei ihrer	_@QF
bei lieferung	aF9D
bei lieferung am	CL@b
bei mir	EL;d
bei rückfragen	HD;d
bei teilnahme	@LbC
bei teilnahme am	@LbC
bei uns	R4PT
bei uns ist	VAa4
bei verspäteter	DG=b
bei zahlung	=JXN
bei zahlung bis	MN<d
bei zahlungsverzug	@EAd
bei zahlungsverzug berechnen	EK@_
bei überweisung	GIl6
beihilfe	7;aR
beihilfe und	<GMZ
beihilfestelle	KaQ5
beiliegend	d>0_
beiliegendem	:>:k
beiliegender	5>^N
beim	a;OB
beim zusteller	V?a0
being	WA4[
beitrag	PU5]
beitrag #	4O]K
beitrag :	AI>e
beitrag _ #	LR3b
beitrag _ bis	LKd?
beitrag _ dem	@LI_
beitrag _ ist	E>YL
beitrag _ nicht	@Za1
beitrag _ sie	aE;]
beitrag _ von	iA=4
beitrag _ wir	L?ZM
beitrag für	SR8V
beitrag nicht	8AQZ
beitrag von	DD:h
beitrag von #	VE=a
beitrag von dem	@LI_
beitrag wird	b[:7
beitrag wird von	eD@D
beitragsbescheid	74m3
beitragseinzug	Y?:[
beitragsforderung	=h8:
beitragsfrei	,~/"
beitragsnummer	9@=j
beitragsnummer #	@EGd
beitragsnummer # #	@EGd
beitragsnummer _ #	@EGd
beitragsrechnung	-KaD
beitragsrechnung _ #	DZ9R
beitragsrechnung vom	DZ9R
beitragsrechnung vom #	DZ9R
beitragsrechnung zur	B?7g
beitragsrückerstattung	M@a4
beitragsrückerstattung _ es	TGS?
beitragsrückerstattung verrechnet	TGS?
beitragsrückerstattung verrechnet es	TGS?
beitragssatz	<?9j
beitragsservice	@<<d
beiträge	>2^S
beiträge sind	aB]/
bekannte	=CVX
bekannte konto	=EVV
bekannten _ abbuchen	@LI_
bekannten konto abbuchen	@LI_
bekommen	bB0K
bel	67<m
bel ons	?BBb
belast	y,20
belast _ de	MLa>
belast met	ZN?T
belast op	LK4h
belasten	}B'.
belasten _ kreditkarte	aKE@
belasten ihre	aKE@
belasten ihre kreditkarte	aKE@
belasten wir	bK?E
belastet	~6<"
belastet _ #	o?06
belastet am	i>2=
belastet am #	i>2=
belastet werden	CKa@
belastingaangifte	<f:@
belastingdienst	5QQV
belastingen #	GBEc
belastingkantoor	A=?g
belastung	r8Y%
belastung _ #	aG7B
belastung _ bitte	=Dj5
belastung _ konto	aMBA
belastung _ lsv	aC@G
belastung erfolgt	cKBE
belastung ihre	jG>6
belastung ihre konto	aMBA
belastung per	bF8B
belastung per #	aG7B
belastungsdatum	bDE;
belastungsermächtigung	>Eq-
beleg	,i>M
beleg _ #	=fA<
beleg _ den	ICa<
beleg _ ihre	@ARY
beleg für	=<aL
beleg für den	ICa<
beleg für ihre	@ARY
beleg gs	>bC@
beleg gs #	>bC@
belegart	6o82
belegart :	6o82
belege	HF>d
belege können	JH@a
belkosten	ZJS5
bell	>:<k
bellen	6D4l
bellinzona	9FHg
belmarez	YIP>
belmonte	BHBa
below	84rA
below _ #	?LCb
below _ return	JNb@
below and return	JNb@
below are	aBY?
below was	>KcC
belt	;<cL
ben	<9=h
benali	BBCb
beneficio	aEP@
benefit	R5^G
benefit _ straight	_LF@
benefit _ ¤	YMa6
benefit each	dJB?
beni	dL_8
bent	SLY<
bent _ niet	iR27
bent _ ons	HCb>
bent _ ¤	;]6a
bent met	6Fj;
bent ons	aNM=
bent ons niet	iS5*
bent ons ¤	>G=e
bent u	?>Ia
bent u ons	HCb>
bequem	-AdW
bequem per	<H@c
bequem von	<Ij-
bequeme	DGa?
bequeme _ !	DGa?
bequeme lastschriftverfahren	DGa?
bequeme lastschriftverfahren !	DGa?
bequemer	<Ee@
berechnen	93S]
berechnen _ #	A=RW
berechnen _ ihnen	FCaC
berechnen wir	:4WY
berechnen wir #	A=RW
berechnen wir ihnen	FCaC
berechnet	/aTG
berechnet _ zurückgenommen	G]D@
berechnung	Aa:I
berechtigt	?9eB
bereikbaar	IF8i
bereikbaar _ werkdagen	KI=c
bereikbaar op	KI=c
bereikbaar op werkdagen	KI=c
bereit	a.h4
bereit _ :	GDd/
bereit _ abschläge	:Et-
bereit _ am	_E8E
bereit _ haben	C;]J
bereit _ zero	4BjB
bereit abgezogen	+7eW
bereit beglichen	h=D5
bereit bezahlt	kBE<
bereit bezahlt :	MMZ7
bereit geleistete	5CUQ
bereit getilgt	8A9i
bereit gezahlt	3?r3
bereit gezahlt zero	4BjB
bereit gezahlte	:Es-
bereit gezahlte abschläge	BGk5
bereit im	BP[7
berekend	?a^*
bergsig	CDIa
bericht	;<1o
bernasconi	<9Gb
beroep	9PWL
beroep gegrond	GYW:
beroep is	D[O=
berth	5=:q
berth #	DIIa
berufsgenossenschaft	^=P=
berücksichtigt	6:n5
berücksichtigt werden	ILg7
bescheid	*[OR
bescheid _ #	=PUM
bescheid _ aufgehoben	Fi87
bescheid _ den	G:d?
bescheid ersetzt	G:d?
bescheid ersetzt den	G:d?
bescheid gilt	H?WO
bescheid ist	B_8R
bescheid ist aufgehoben	IbA:
bescheid vom	=PUN
bescheid vom #	>RVI
bescheid wird	JO]8
bescheid über	6[=[
beschikk	3UKR
beschlossen	CC@a
beschouwen	CfC6
besprochen	dB8H
besso	>IIc
best	9><i
bestaan	F;]G
bestattungskosten	[IO=
beste	>70v
beste _ de	NH?[
bestehen	X1g)
besteht	>Nj/
besteht weiter	E=f;
bestell	Ok2G
bestell !	;F6h
bestell _ niet	7Fl;
bestell is	]Z9D
bestell niet	@CVU
bestell nog	7Fl;
bestell nog niet	7Fl;
bestellung	:Kg7
bestemd	Dh?9
besten	=>,o
besten dank	?D0i
bestimmt	WS9N
bestuur	4L^L
bestuur _ je	DU[6
bestuur scheldt	Ce<9
bestuurder	ZDP=
bestuurder betaalt	ZDR5
bestätigt	IEi5
besuch	;b>I
betaal	"CtF
betaal _ de	;HJ^
betaal _ deze	GAc?
betaal _ gemakkelijk	@MaF
betaal _ het	E;eD
betaal _ met	GKi2
betaal _ via	>HbA
betaal aan	;HJ^
betaal aan de	;HJ^
betaal dan	JKaC
betaal deze	@XX<
betaal je	:GOX
betaal met	:9x*
betaal uiterlijk	HMAa
betaal voortaan	>MbF
betaal voortaan gemakkelijk	@MaF
betaald	W6YD
betaald # #	ZL:X
betaald # van	II];
betaald :	TFT4
betaald : ¤	TFT4
betaald ? dan	KFbI
betaald _ #	GE7n
betaald _ creditcard	bO@G
betaald _ dan	KFbI
betaald _ dank	RL?U
betaald _ het	[GL>
betaald _ ideal	iH:@
betaald _ je	fN;<
betaald _ kunt	FCcC
betaald _ pin	aIEA
betaald _ van	II];
betaald _ voor	OJZ;
betaald _ zero	.FqG
betaald _ ¤	TFT4
betaald bij	nE25
betaald dan	ECaH
betaald dan kunt	FCcC
betaald de	GKb9
betaald door	cHA>
betaald heeft	:FXV
betaald met	kI6<
betaald met creditcard	bO@G
betaald met ideal	bJ?C
betaald op	+?ai
betaald op #	3I<o
betaald via	fJ>D
betaald via ideal	aJAF
betaald waarvoor	NN?W
betaald waarvoor dank	NN?W
betaald zijn	@LXY
betaald ¤	?EdH
betaald ¤ zero	.FqG
betaaldag	?H@e
betaaldatum	4AAh
betaaldatum :	DNGa
betaaldatum : #	DNGa
betaaldatum _ #	@MAd
betaalde	Q<TG
betaalde _ #	:FbB
betaalde termijnbedragen	=KSP
betaalde termijnbedragen :	=KSP
betaalde voorschotten	X>KJ
betaalde voorschotten :	PIX<
betaalmethode	]CP7
betaalmethode :	]CP7
betaalt	c>RD
betaalt _ #	DFj5
betaalt _ arts	WDT;
betaalt _ automatische	gM;C
betaalt _ bij	KI[;
betaalt _ cursu	ZFL<
betaalt _ de	FHv"
betaalt _ dus	=Ie>
betaalt _ een	>J@c
betaalt _ garage	UHU>
betaalt _ het	;Io/
betaalt _ niet	0DKc
betaalt _ reken	dD??
betaalt _ te	KN>a
betaalt _ via	0Ms>
betaalt _ voor	eJG8
betaalt _ zelf	CMb?
betaalt _ ¤	:IJ[
betaalt de	c=["
betaalt de arts	WDT;
betaalt de cursu	ZFL<
betaalt de garage	UHU>
betaalt deze	l7>9
betaalt deze reken	dD??
betaalt dit	ZGP:
betaalt eerst	EMh5
betaalt het	BFf9
betaalt niet	gI=7
betaalt niet via	3Np>
betaalt nog ¤	IKj2
betaalt ons	lC>3
betaalt u	-GW^
betaalt u de	LLi2
betaalt u het	CKm6
betaalt u niet	@G9g
betaalt u te	KN>a
betaalt uw	YOZ9
betaalt via	nM4=
betaalt via automatische	gM;C
betaalt zelf	0CdO
betaalt ¤	BKg<
betaalt ¤ #	4Km<
betaaltermijn	/9Tf
betaalverzoek	?Y])
betaalwijze	a>MI
betaalwijze :	^CV>
betaalwijze : automatische	mM5B
betaalwijze : domiciliër	bLBA
betaalwijze : incasso	nL5/
betaalwijze : machtig	iJ::
betaalwijze : overschrijv	/@YR
betaalwijze : zelf	@Kb?
betaalwijze _ automatische	mM5B
betaalwijze _ domiciliër	bLBA
betaalwijze _ incasso	nL5/
betaalwijze _ machtig	iJ::
betaalwijze _ overschrijv	/@YR
betaalwijze _ zelf	@Kb?
betal	U@KS
betal :	CEbA
betal : #	.Lf[
betal : ¤	3Mq5
betal _ #	A<]Q
betal _ :	jDL#
betal _ de	9?jE
betal _ deze	a3LB
betal _ domiciliër	cK?D
betal _ hartelijk	TMQ<
betal _ incasso	iJC.
betal _ niet	>LdD
betal _ op	F?Ba
betal _ wij	8HWQ
betal _ ¤	BHj-
betal afgebroken	3Ck=
betal brengen	FK3j
betal brengen wij	FK3j
betal het	?JBa
betal in	@Jh9
betal is	81;m
betal nog	@LbE
betal nog niet	@LbE
betal ontvangen hartelijk	TMQ<
betal op	KJ:b
betal rekenen	FKh:
betal rekenen wij	FKh:
betal uit	_F>M
betal van	V3^8
betal van #	dEF5
betal van de	@Jg<
betal van deze	R7OT
betal van ¤	RHU9
betal verwacht	=a@S
betal via	cK?D
betal via domiciliër	cK?D
betal voor	bAJ2
betal voor deze	fAC5
betal ¤	qL,G
betala	?D@b
betalen :	6BUS
betalen : ¤	/C[M
betalen ?	8DeD
betalen ? regel	HLb=
betalen ? vul	EKc:
betalen _ #	"%pM
betalen _ het	EHh5
betalen _ op	?CI_
betalen _ patiënt	d?S"
betalen _ regel	HLb=
betalen _ u	7KVV
betalen _ uw	;DeF
betalen _ verreken	]DP8
betalen _ vul	EKc:
betalen _ zero	nh"/
betalen _ ¤	/BaI
betalen als	=El2
betalen bij	:?k9
betalen domiciliër	f?<D
betalen door	a=JH
betalen door patiënt	d?S"
betalen dus	@FaO
betalen in	BL>d
betalen kan	AJFa
betalen na	]DP8
betalen na verreken	]DP8
betalen niet	@BG_
betalen tegen	<H=f
betalen voor	?F8i
betalen vóór	DF:k
betalen vóór #	GIBb
betalen zero	_^19
betalen ¤	U^J8
betalen ¤ #	""y@
betalen ¤ zero	nh"/
betalingen	>;]L
betalingsachterstand	:8VX
betalingsfrist	@I@b
betalingsfrist :	@I@b
betalingsfrist : #	@I@b
betalingsfrist _ #	@I@b
betalingskenmerk	6@SZ
betalingskort	AHf:
betalingsregel	7?m9
betalingstermijn	6,dJ
betalingstermijn #	HM>_
betalingstermijn # dagen	HM>_
betalingstermijn _ dagen	HM>_
betalingsverplicht	IHg9
betalingsverplicht _ op	IHg9
betalingsverplicht niet	IHg9
betalingsverplicht niet op	IHg9
betekent	B>TU
betekent _ dat	A?WP
betekent niet	A?WP
betekent niet dat	A?WP
betrachten	<_IN
betrachten _ dies	A7UU
betrachten _ diese	KIb@
betrachten _ unsere	Jf9A
betrachten sie	=aML
betrachten sie dies	A7UU
betrachten sie diese	KIb@
betrachten sie unsere	Jf9A
betrag	a8OO
betrag #	1<Gg
betrag # ¤	?IOV
betrag :	(;fP
betrag : #	*Bp9
betrag _ #	;MaL
betrag _ ab	eM<A
betrag _ abgebucht	fH>@
betrag _ bei	W>[5
betrag _ bis	IL?b
betrag _ den	WKZ?
betrag _ durch	U:Q@
betrag _ eingezogen	cJ>=
betrag _ erhalten	Y?LI
betrag _ eur	]?:Q
betrag _ in	YAT5
betrag _ konto	_K>N
betrag _ liegt	JNs-
betrag _ mit	pF1;
betrag _ nicht	1aL_
betrag _ offen	:Fk6
betrag _ per	aKE>
betrag _ sie	mF/G
betrag _ von	ZF[*
betrag _ wir	L[8S
betrag _ zum	TJ7e
betrag _ ¤	j@2R
betrag abgebucht	ALc<
betrag bei	ADe>
betrag bereit	dJ=?
betrag bis	@CI]
betrag bis zum	FL9h
betrag bitte	:GSZ
betrag dankend	a?FE
betrag dankend erhalten	Y?LI
betrag dankend in	aKA?
betrag eur	:85j
betrag haben	T]=<
betrag in	dIC=
betrag in den	WKZ?
betrag ist durch	U:Q@
betrag ist nicht	Ai89
betrag nach	BJh<
betrag nicht	+]c:
betrag nicht bis	ILBa
betrag nicht von	FKl.
betrag sind	EDAa
betrag von	YX:Q
betrag von #	YZ5S
betrag weiterhin	CIaB
betrag weiterhin offen	CIaB
betrag wird	X<QC
betrag wird abgebucht	fH>@
betrag wird mit	aMCH
betrag wird nicht	64dT
betrag wurde	jB4C
betrag zero	w?.*
betrag zero ¤	qD20
betrag zu	_G<S
betrag zwischenzeitlich	KEaE
betreff	<C=e
betreff :	<C=e
betreft	<=8m
betreft :	=C:i
betreibung	3Z[<
betreibung wird	99l0
betreibung zurückgezogen	Cd;<
betriebskosten	;@_P
betriebskostenabrechnung	=FaV
beträge	>N[L
beträgt	L;Cb
beträgt #	H>Ha
beträgt _ ¤	S?IW
between	?C?g
between #	CIJa
beugel	a^F+
beugel _ sem	]EV>
beugel van	]EV>
beugel van sem	]EV>
beurt	8ECf
bewaar	5DTY
bewaar _ deel	J;bB
bewaar _ gedeelte	G7f@
bewaar deze	>;<f
bewaar dit	>Q_-
bewaar dit deel	J;bB
bewaar dit gedeelte	G7f@
bewahren	HBAa
bewahren sie	HBAa
bewaren	=5l2
bewindvoerder	r96*
bewohner	a?<B
bewoner	=ANa
bewoner :	?BQa
bez	g@A8
bez #	g@A8
bez # bar	g@A8
bez _ bar	g@A8
bezahlen	0TcH
bezahlen :	;Gf;
bezahlen sie	:Hm5
bezahlt	a7;O
bezahlt # :	<O>f
bezahlt # ¤	UJU:
bezahlt :	OIa?
bezahlt : #	DLf3
bezahlt _ :	<O>f
bezahlt _ direkt	aEBI
bezahlt _ ec	aHE?
bezahlt _ freuen	aIAD
bezahlt _ ist	@IRS
bezahlt am	CC,b
bezahlt am #	CC,b
bezahlt haben	9?k?
bezahlt ist	EKaD
bezahlt mit	vI4(
bezahlt sind	?DaL
bezahlt und	>KNY
bezahlt wir	aIAD
bezahlt wir freuen	aIAD
bezahlt wird	GJ@a
bezahlt über	hIH5
bezahlte	>Hn0
bezahlung	N;[I
bezahlung bei	CHi9
bezeichnung	?BCc
bezirk	Y9X<
bezirksgericht	?CDa
bezirksschornsteinfeger	E>@b
bezoek	Da?U
bezorgd	EKCa
bezorger	b9a+
bezwaar	2[a4
bezwaar _ betekent	A?WP
bezwaar _ de	;He;
bezwaar _ geeft	GDa@
bezwaar _ kan	HMAa
bezwaar _ moet	LK_<
bezwaar is	F^G=
bezwaar maakt	JGc8
bezwaar maakt moet	LK_<
bezwaar maken	=;XV
bezwaar maken betekent	A?WP
bezwaar maken geeft	GDa@
bezwaar ongegrond	H@e:
bezwaar schort	B@LZ
bezwaar schort de	B@LZ
bezwaar tegen	HIi3
bezwaar tegen de	HIi3
bezwaarschrift	@CkA
bezwaarschrift _ de	EEm0
beëindig	G=f;
beëindig _ betalingsachterstand	G=f;
beëindig wegen	G=f;
beëindig wegen betalingsachterstand	G=f;
beëindigd	F;O[
beëindigen	JEd@
bg	aCT<
bg bau	aCT<
biasca	?BDb
biblioteca	AAFa
bic	:><j
bici	>B9j
bieden	[HS<
bieden we	[HS<
bien	W,:k
bien _ le	[IK:
bien _ votre	gC4M
bien _ vous	CCBa
bien parvenu	ZHQ>
bien reçu	bBJ*
bien reçu le	[IK:
bien reçu votre	^EL2
bien à	CCBa
bien à vous	CCBa
bientôt	?G;e
big	DAAa
biglietto	_a6>
bij _ #	8a4N
bij _ betal	6F1q
bij _ betalen	[.MM
bij _ binnen	L>_B
bij _ boeken	[BM6
bij _ brief	>CBb
bij _ in	<]a?
bij _ incasso	=Nf>
bij _ op	f:W2
bij _ ophalen	PFZ7
bij _ oud	Be@8
bij _ per	?FWV
bij _ uw	:<bG
bij _ van	9b;I
bij _ verzekeraar	UKU9
bij _ volgende	HKb@
bij _ zorgverzekeraar	Z;ML
bij afhal	<@c@
bij aflever	X>W3
bij automatische	=Nf>
bij automatische incasso	=Nf>
bij betal	;GL]
bij de	^,MK
bij de volgende	HKb@
bij deze	:=U^
bij deze brief	>CBb
bij factuur	Gf>7
bij factuur #	Gf>7
bij het boeken	[BM6
bij het ophalen	PFZ7
bij het oud	Be@8
bij lever	_G5K
bij met	a5R-
bij met betalen	a5R-
bij niet	<3;i
bij ons	c5;T
bij oplever	@KaB
bij opname	BGe7
bij te	?;Ma
bij te betalen	F<Ea
bij u	8XN[
bij u in	@_FR
bij uw	T.XI
bij uw betal	:G:h
bij uw verzekeraar	UKR<
bij uw zorgverzekeraar	Z;ML
bijbetal	gC?9
bijbetal _ ¤	eEA;
bijbetal van	eEA;
bijbetal van ¤	eEA;
bijbetalen	ZCR.
bijbetalen :	EDb9
bijbetalen : ¤	EDb9
bijbetalen _ ¤	EDb9
bijdrage	E*UY
bijdrage _ #	;KAg
bijdrage _ dit	YCS7
bijdrage _ ingehouden	bM?L
bijdrage _ ¤	ZG8^
bijdrage voor	UA]+
bijdrage voor dit	YCS7
bijdrage wlz	_K>G
bijgevoegd	U9a6
bildung	dFC;
bildung _ teilhabe	dFC;
bildung und	dFC;
bildung und teilhabe	dFC;
bill #	=DDa
bill :	Y:SF
bill _ #	"aAX
bill _ :	1B?o
bill _ a	:;bO
bill _ and	NS^4
bill _ at	J@^I
bill _ been	aY7>
bill _ bill	G8dG
bill _ for	Gb=J
bill _ from	2dFU
bill _ full	dF>E
bill _ hold	EAe9
bill _ insurance	L;]N
bill _ is	aD@W
bill _ issu	Hc?;
bill _ it	@]V:
bill _ keep	WPI@
bill _ medicare	aG@C
bill _ on	HSa>
bill _ our	DIf;
bill _ paid	_?M:
bill _ pay	JBeB
bill _ the	?RWK
bill _ this	[1YB
bill _ to	8VUM
bill _ twice	FaE@
bill _ visa	KI_?
bill _ you	6Lo7
bill _ zero	:aI:
bill as	HLc=
bill but	>>j7
bill come	>JaG
bill date	,9<s
bill date #	AGLd
bill date :	8KHl
bill for	_^+I
bill for #	A>Ff
bill for the	:[?V
bill for this	h==7
bill has	Od;N
bill has been	Tf7?
bill in	g:M6
bill in full	dF>E
bill it	a^:A
bill keep	Ef;K
bill look	E]?L
bill medicare	WAR?
bill no	]O5S
bill no #	@^;J
bill not	BXR5
bill number	>M<a
bill number #	EQ>Z
bill of	@J@e
bill on	=?hF
bill on hold	EAe9
bill paid	<Nf>
bill patient	9Ce<
bill pay	EHa@
bill payment	=GUa
bill period	DFFa
bill please	TUL;
bill please keep	WPI@
bill please pay	KHeA
bill replac	G<j;
bill replac the	I>f@
bill the	UXX=
bill to	v7=1
bill to :	@GH_
bill to medicare	aG@C
bill to the	aLBB
bill until	DLaB
bill was	TOS<
bill was paid	Z@S:
bill withdrawn	0da&
bill you	>h3O
bill you twice	FaE@
bill your	V8c-
bill your insurance	X=a/
bill zero	IKa@
bill ¤	9aOH
bill ¤ zero	:aI:
bill's	=FJ]
biller	;CDi
biller #	@GGc
billete	[l12
bimestre	F1Jn
bin	8Q=d
bin clean	WL[:
binnen # uur	B@_D
binnen # weken	KN>b
binnen _ bedenktijd	Fa@F
binnen _ maanden	FH9f
binnen _ monat	JK=b
binnen _ tagen	ECe>
binnen _ uur	B@_D
binnen _ weken	FH@e
binnen _ werkdagen	@G@b
binnen _ wochen	HM;e
binnen de	:ZQL
binnen de #	EMaA
binnen de bedenktijd	Fa@F
binnen drie	GJ<d
binnen eine	JK=b
binnen eine monat	JK=b
binnen en	aE:V
binnen is	6DeJ
binnen vier	GM;d
binnen vier wochen	IN?a
binnen vierzehn	HEg9
binnen vierzehn tagen	HEg9
bins	@A=i
biotonne	<9:g
birba	Ca>K
bird	EABb
bis	@9Gl
bis # auf	JJBa
bis # bei	JJ@a
bis # eur	A<g;
bis # gewähren	NN?a
bis # mit	KO@a
bis # märz	FKi5
bis # ohne	LM>b
bis # uhr	EGaD
bis # zu	FCd@
bis :	@L6k
bis : #	@L6k
bis _ #	:AJg
bis _ auf	JJBa
bis _ bei	JJ@a
bis _ ende	:DaJ
bis _ eur	A<g;
bis _ gewähren	NN?a
bis _ januar	MM@a
bis _ mit	KO@a
bis _ märz	FKi5
bis _ nicht	GE;e
bis _ ohne	LM>b
bis _ pay	GJ7i
bis _ uhr	EGaD
bis _ zahlung	LMh7
bis _ zu	FCd@
bis ende januar	MM@a
bis freitag #	ML@a
bis heute	D@SS
bis pay	BK3q
bis pay #	DL6n
bis spätesten	KI;d
bis spätesten #	NN?a
bis zum	4AQ[
bis zum #	9BRX
bis zum ende	:DaJ
bis zum pay	LN;d
biscuit	6A>l
bise	A>Bd
bisher	&8Sa
bisher nicht	?Id:
bisherig	7>j<
bisogno	dL<E
bit	TD:^
bite	9E?k
bite _ :	@IDc
bitte	:R]N
bitte _ #	;>Ja
bitte _ an	IF@_
bitte _ angeben	G=<e
bitte _ anpassen	=Gk4
bitte _ bar	)3v,
bitte _ betrag	CCaE
bitte _ bezahlen	FaQ:
bitte _ der	EMe8
bitte _ die	FaW4
bitte _ diese	K@_G
bitte _ einzahlen	_II@
bitte _ gegenstandslo	E:XQ
bitte _ ihre	E?aD
bitte _ kopie	JFd9
bitte _ mehr	Aa>G
bitte _ qr	>Hf<
bitte _ selbst	FNl9
bitte _ und	C@e>
bitte _ uns	JNa@
bitte _ wir	BHa@
bitte _ zahlen	ZCX;
bitte _ zum	>IKa
bitte _ überweisen	u>6;
bitte _ überweisung	C>i<
bitte abtrennen	F@g9
bitte abtrennen und	F@g9
bitte als gegenstandslo	E:XQ
bitte an	FKf>
bitte an die	HLi6
bitte angeben	IF=b
bitte ausgefüllt	BDh9
bitte bar	9HdE
bitte betrachten	Jf9@
bitte betrachten sie	Jf9@
bitte bis	?GO[
bitte bis zum	?KMZ
bitte den	:9Ha
bitte die	9@^J
bitte diesen	CCaE
bitte diesen betrag	CCaE
bitte eine	JFd9
bitte eine kopie	JFd9
bitte einzahlen	EDf<
bitte für	U=[?
bitte für ihre	E?aD
bitte gleichen	=Bd@
bitte gleichen sie	=Bd@
bitte in	8Ei9
bitte mit	=ENZ
bitte nicht	jU>)
bitte nicht bezahlen	Oc0@
bitte nicht einzahlen	bO8G
bitte nicht mehr	Aa>G
bitte nicht überweisen	y=.;
bitte noch	DKl9
bitte noch selbst	GOdB
bitte nur	EO^=
bitte nur diese	L@aH
bitte selber	EDe<
bitte selbst	8HO[
bitte selbst zahlen	AIg=
bitte sorgen	aA;L
bitte sorgen sie	aA;L
bitte stet	IE>b
bitte stet angeben	IE>b
bitte vernichten	;hE0
bitte vernichten sie	Ic??
bitte wegwerfen	CbK5
bitte zahlen	AX@_
bitte zahlen sie	AX@_
bitte überweisen wir	BHa@
bitten	6DSZ
bitten um	HL?a
bizum	U6g9
bizum _ #	Q=aB
bizum _ completado	BAd;
bizum _ del	KJ>c
bizum _ el	iI<6
bizum _ este	HMk3
bizum _ me	KGf7
bizum al	1GcB
bizum al #	1GcB
bizum ante	HG<f
bizum ante del	KJ>c
bizum de	IHd<
bizum el	lK67
bizum el #	lK67
bizum gracia	cLB=
bizum no	A=m/
bizum no completado	BAd;
bizum no me	KGf7
bizum recibido	uF-.
black	@@Db
blad	?@Ei
blad #	BHJb
blad # van	BHJb
blad _ van	BHJb
blatt	<[AZ
blatt #	>?Jg
bleiben	+)mD
bleiben #	=Dk8
bleiben # ¤	=Dk8
bleiben _ #	80hA
bleiben _ ¤	=Dk8
bleibt	>)gH
bleibt _ #	HJ?a
bleibt _ offen	fF8I
bleibt bestehen	C?f9
bleibt der	GHn2
bleibt die	?;eC
bleibt ein	@DPX
bleibt fällig	<7}"
bleibt nicht	hC7I
bleibt nicht offen	fF8I
bleue	GJIa
blijft	N"eG
blijft _ over	iG2D
blijft bestaan	F;]G
blijft niet	iG2D
blijft niet over	iG2D
blijft staan	65aL
blijft u	<Hm2
blijft verschuldigd	>%|1
blijft voor	:ET]
blijven	2<aO
blk	AHLb
blk #	AHLb
blk # #	AHLb
blk _ #	AHLb
block	U;ON
block _ ten	aC[4
block of	aC[4
block of ten	aC[4
blue	<<8m
bluey	ECCa
board	1:8y
boat	9G@j
body	CB>d
body corporate	DCCa
boedel	[?[6
boek	aC6Q
boeken	X=QC
boekhoud	=b?A
boete	:eL?
boete _ ingetrokken	Eb?C
boete _ staan	HCc>
boete blijft	HCc>
boete blijft staan	HCc>
boete ingetrokken	Ha=A
boete is	Ae==
boete is ingetrokken	Eb?C
bogotá	B@Db
boiler	d;>J
boiler service	aDCC
bois	N27d
boleta	>bFC
boleta _ #	4]NG
boleta del	=cP5
boleta del #	=cP5
bolletta #	@@Ad
bolletta :	^A@X
bolletta _ #	/N6h
bolletta _ :	VAZ@
bolletta _ a	]=JG
bolletta _ chiusura	IHh7
bolletta _ da	OC[=
bolletta _ di	@KbC
bolletta _ domiciliata	Q>a<
bolletta _ e	B=fE
bolletta _ il	@BHd
bolletta _ luce	cH;B
bolletta _ non	bP<E
bolletta _ pagata	^>V6
bolletta _ va	^@H<
bolletta _ ¤	>CPZ
bolletta _ è	28v7
bolletta ancora	AEcB
bolletta annulla	CBaJ
bolletta annulla e	CBaJ
bolletta da	=?j4
bolletta della	cH;B
bolletta della luce	cH;B
bolletta di	8ZWF
bolletta di chiusura	IHh7
bolletta domiciliata	u:2.
bolletta già	cKC8
bolletta già pagata	cKC8
bolletta n	1O:a
bolletta n #	6T>]
bolletta non	LI_,
bolletta non domiciliata	;Bf@
bolletta non pagata	GAdD
bolletta non è	2@r9
bolletta precedente	]:L:
bolletta questa	ALdF
bolletta questa va	ALdF
bolletta resta	GJaD
bolletta resta da	GJaD
bolletta stimata	IXO@
bolletta va	?KaH
bolletta va pagata	?KaH
bolletta è	mP0;
bollette	)8iK
bollette _ :	:CaK
bollette _ sono	JMb<
bollette precedenti	/<iA
bollette precedenti :	:CaK
bollette precedenti sono	JMb<
bollettini	N>SP
bollettino	JGe<
bollettino _ :	WL?X
bollettino _ c	=<_K
bollettino _ l'importo	aK?K
bollettino _ non	dCB1
bollettino _ più	La?B
bollettino _ è	aFK?
bollettino allegato	ZA6c
bollettino di	;<TX
bollettino non	ZaF4
bollettino non più	La?B
bollettino non è	aFK?
bollettino postale	5G]N
bollo	)T]K
bollo _ #	:h3D
bollo _ in	@FZM
bollo _ zero	-.t/
bollo assolta	@FZM
bollo assolta in	@FZM
bollo auto	aC:R
bollo ¤	,.q=
bollo ¤ zero	-.t/
bolzano	?AAd
bomba	fB4D
bon #	?B>j
bon _ #	:HdB
bon _ a	ZCU?
bon _ déduit	QJa2
bon cadeau	[=a0
bon d'achat	UBa.
bon d'achat a	ZCU?
bon d'achat déduit	VLR9
bond	N<KY
bond _ je	RI[?
bonifica	9?P]
bonificación	'lDE
bonificación #	;k@1
bonificación # %	;k@1
bonificación _ #	GcJ7
bonificación _ %	;k@1
bonificación del	GcJ7
bonificación del #	GcJ7
bonificación por	BAf:
bonificado	9k<2
bonificado _ #	9k<2
bonificado al	9k<2
bonificado al #	9k<2
bonificamo	KNh6
bonificamo el	KNh6
bonifici	iB<7
bonifico	-;^_
bonifico _ entro	BMg:
bonifico _ il	<G9l
bonifico _ it	@OKa
bonifico _ non	ALb=
bonifico _ rid	BKi5
bonifico _ saldo	dN<K
bonifico _ è	VLZ5
bonifico a saldo	dN<K
bonifico bancario	5IYP
bonifico del	bHR1
bonifico del #	bHR1
bonifico entro	EK9k
bonifico entro il	FLCa
bonifico per	3IV^
bonifico per il	@J?c
bonifico ricorrente	[LT5
bonifico sdd	?Ke:
bonifico sdd non	ALb=
bonjour	I;Cg
bonne	@^T?
bonne année	FF=d
bonne arrive	?g?8
bono	ZTa7
bono _ #	h<J5
bono _ :	6Do1
bono de	a@T;
bono de #	a@T;
bono social	0@RY
bonu	A7PY
bonu _ :	=B<f
bonu _ applicato	^MJ9
bonu sociale	F<YM
bonu sociale applicato	^MJ9
book _ #	1BAu
book _ on	HgF8
book for	BGGa
bookkeep	D>Da
booster	BJ@c
booster due	DL@a
boot	BC@d
borehole	FDCb
borg	d5H?
borg _ niet	KJj6
borg terug	B?k4
borgo	?ACb
borne	X8>Q
borough	:8Nc
borrador	4}'*
borrow	??@c
borrower	=D@h
borrower :	=D@h
borsa	DIm1
borsa regionale	FKj4
borsellino	a6a8
both	9?6t
bought	9<6n
bounc	J@m3
boursier	=_M=
bovenstaand	QF[7
bovenstaand bedrag	QF[7
bowl	:=_M
bowl club	:=_L
box	W32d
box #	9A>k
box _ #	=M?e
boyd	FGEa
bozen	>>Ad
bozza	4w-+
brace	Ka4O
braille	EAAc
brake	DBAc
brake pads	DBAc
bramble	FaAD
branch	39W]
branch #	CEDe
brandl	^:9a
brandstof	>;]Q
brandt	=<?o
brauchen	_<EM
brauchen _ nicht	XF?V
brauchen _ zu	aDK>
brauchen nicht	eDD=
brauchen nicht zu	aDK>
brave	CS@[
breakfast	DKFc
bremsbeläge	<=Cg
brendan	>GFa
brengen	47gF
brengen we	9;s.
brengen wij	DE@g
brengen wij ¤	JM5i
brest	8KKg
bridge	8CBj
brief	4I2q
brief _ u	H^>Q
brief is	Ea;F
briefje	M^>O
bright	BACb
bring	0<Gj
bring _ account	8CYO
bring a	FF<c
bring the	CL@e
bring your	9CZN
bring your account	:CaK
bringen	=BAd
bris _ glace	ZKS<
bris de	ZKS<
bris de glace	ZKS<
british	DIIb
broadband	8:Ja
broadband :	LCb?
broken	CD@c
broker	DC?b
bronze	DEGa
brother	=>?k
brought	'6X^
brought _ :	4Dm8
brought _ ¤	BEd8
brought forward	+9[W
brought forward :	4Dm8
brought forward ¤	BEd8
brouillon	:z-.
brown	FBHa
brutto	35SZ
brändli	BAEc
brömmelkamp	XC@T
bso	CA:e
btw	;11~
btw #	FFCb
btw # %	FFCb
btw _ %	FFCb
btw vrijgesteld	H?Hc
buchen	ZB_3
buchen _ betrag	gK=?
buchen _ die	;KeA
buchen _ wie	fL<<
buchen _ wieder	<Kd@
buchen den	kK;;
buchen den betrag	gK=?
buchen nicht	<EWN
buchen nicht ab	<EWN
buchen wir	NCc:
buchen wir die	;KeA
buchen wir wie	fL<<
buchen wir wieder	<Kd@
buchhaltung	3lE5
buchung	CaBC
budget	RaB@
buen	A?[O
buena	BAAb
build	=IYW
build _ to	CNbH
build society	?IYV
build society to	CNbH
building	YA@S
buiten	-:iT
buiten _ bundel	;MUU
buiten de	2;nE
buiten de bundel	;MUU
bulb	HJDb
bulk	j5A8
bulk _ no	g;:=
bulk _ to	aG@C
bulk bill	k6B0
bulk bill no	g;:=
bulk bill to	aG@C
bulletin _ dessou	aGM?
bulletin ci dessou	aGM?
bulletin qr	GE>a
bundel	;MUU
buon	L@TQ
buon anno	DJ9f
buona	3<aV
buongiorno	>ACd
buoni	YJ;M
buono	^2W<
buono _ differenza	U=^8
buono regalo	^?S1
buono usato	U=^8
buono usato differenza	U=^8
buraliste	<GMZ
buraliste agréé	=HPV
bureau	6EUY
bureau _ poste	?Aj4
bureau de	?Aj4
bureau de poste	?Aj4
buren	9a8W
burial	EABc
bursar	@@De
bus	M<4c
bus #	;CFd
busines	P7G[
busines _ before	IMc>
busines day	@MYQ
busines days before	IMc>
busse	Da;D
busta	_>BM
busta _ la	;IeL
busta paga	aAM2
busta paga la	;IeL
busy	CCDa
busy bees	CCDa
but	+2cY
but _ bank	@MWU
but _ still	KKc:
but _ the	C>aF
but not	C?aG
but not the	C>aE
but the	9J]N
but your	>MVX
but your bank	@MWT
butti	-kM<
butti pure	6h?>
button	DAFc
bußgeld	>Oa>
bußgeldstelle	;<a[
bv	87:m
by #	:HJm
by # april	>J1x
by # august	GM9i
by # dec	FH=d
by # feb	AJ<m
by # february	6I;}
by # jan	BM/v
by # january	@KFj
by # june	<@o6
by # march	=I5s
by :	OG0h
by : #	7K9r
by _ :	MFe5
by _ april	>J1x
by _ at	aLb/
by _ august	GM9i
by _ bank	.FeM
by _ before	=Lk4
by _ committee	F^R7
by _ credit	bFH:
by _ date	=H^L
by _ debit	dGO<
by _ dec	FH=d
by _ denplan	YJS<
by _ direct	fNE7
by _ ending	iKH5
by _ feb	@J<n
by _ february	6I;}
by _ invoice	DaEI
by _ jan	BM/v
by _ january	@KFk
by _ june	<@o6
by _ landlord	eK:D
by _ march	=I5s
by _ method	DOc?
by _ mortgage	gH:>
by _ no	^i8/
by _ on	ba8B
by _ or	=GdD
by _ order	jFP+
by _ owner	IKn2
by _ to	=KXQ
by _ under	^7]7
by _ with	UG_<
by _ ¤	G?2k
by adjustment	Ah>7
by another	DOc?
by another method	DOc?
by banker's	aIN8
by banker's order	aIN8
by bpay	aL>Q
by card :	9Np.
by card on	EK:g
by card ¤	'K<t
by cash	MOc>
by cash or	MOc>
by check	;KTZ
by cheque	=KeA
by council	@eC=
by credit	[ZJ;
by credit card	[NQ<
by customer	GEc>
by direct	dGO<
by direct debit	dGO<
by february	3H=t
by february #	3H=t
by friday	?DQZ
by friday #	FI3q
by insurance :	_NK;
by invoice	Es+4
by invoice #	Gf:=
by itself on	aMI?
by jan	DK8k
by jan #	DK8k
by january	<G;l
by january #	<G;l
by mail	?G[L
by march	FNGa
by march #	FNGa
by medicare	eC:K
by medicare no	eGC7
by mistake	8j;?
by mistake please	DaDB
by patient	YM[8
by payer	J;h@
by phone	>CYO
by phone or	CHaC
by policyholder	HMd=
by policyholder :	HMd=
by post	AA5n
by stand	bJR5
by stand order	bJR5
by telephone	EJbA
by the	OaN>
by the #	9DDk
by the committee	F^R7
by then	=D5o
by this	K@YN
by transfer	DLbB
by vhi	aDBB
by visa	eKE<
by you	I=G^
by your bank	.FeM
by your denplan	YJS<
by your landlord	eK:D
by your mortgage	gH:>
bénéficiaire	^D=a
bénéficiez	=X]>
bücher	2LgM
büro	?>;i
c	BKDc
c #	7UKU
c # #	>DVY
c # is	JAd<
c _ #	N:Gc
c _ :	b@4E
c _ d	CIc?
c _ is	JAd<
c c	P8aC
c c #	YD:V
c f	_?7H
c o d	CIc?
c'est	ARDa
c'est _ simple	;Fg:
c'est la	:D:f
c'est le	aF<Q
c'est votre	aKF=
c'è	^28b
c'è _ da	e6@G
ca	aHH@
cabin	;H=h
cabinet	S8JY
cabinet _ mutuelle	KOaB
cabinet votre	INd:
cabinet votre mutuelle	KOaB
cada	S?@]
cada mes	oJ68
cada vecino	?JaF
cadastrale	@FCa
cadeau	cXP(
cadeau abonnement	h=D2
cadeaubon	S:g+
cadeaubon _ nog	YBQ<
cadeaubon verzilverd	YBQ<
cadeaubon verzilverd nog	YBQ<
caducada	;Af:
caducado	9In;
caducado y	JMaB
caf	R9^D
cahier	<FOZ
cahier de	>HQW
caisse	aIJB
caisse #	dFA>
caisse d'allocation	<BJ^
caisse maladie	bG?J
caja	b,HQ
caja #	gD87
caja _ #	bKD>
caja el	bKD>
caja el #	bKD>
cajero	2BdK
cajero o	:JYX
cak	>aZ9
cak _ de	DbY5
cake	CCFa
calculée	FJ>b
calendario	:A=m
call	=ILa
call #	HFdB
call # #	9GgG
call _ #	6?mA
call _ automat	MNe;
call _ charge	EU];
call _ with	JOaA
call _ you	JH?d
call _ your	ZV>I
call _ ¤	@D@b
call from	aJ@G
call off	IgB6
call our	MNe;
call our automat	MNe;
call out	9PJX
call out charge	EU];
call the	KJ@]
call to	>DS[
call us	:IaJ
call us with	JOaA
calle	@CFc
calle _ #	BFId
calloway	@A?g
callum	B@Df
cambia	56gY
cambiar	>RFZ
cambiar la	HOaC
cambie	CEl4
cambio	_6/T
cambio _ #	aHD@
cambio de	8B@k
came	=<Hf
came _ ¤	EI?d
came to	HJAa
came to ¤	HJAa
camera	<;@h
camp	M:5g
camp _ ¤	FMCa
camp cost	FMCa
camp cost ¤	FMCa
camper	?C>f
campo	;BAf
campu	<B5j
campu _ #	CG?c
campu noord	ED?a
can	@CT[
can _ cancell	OOi7
can _ drop	LMd;
can _ it	YG9Z
can _ made	KO:e
can _ this	KNe;
can _ to	FNd=
can be	2FUY
can be cancell	OOi7
can be made	KO:e
can ignore	GNq.
can ignore the	JOg:
can see	aG@B
can you drop	LMd;
can't	59Jg
can't _ it	JIBa
can't _ the	AJBa
can't _ this	ELh9
can't be	@ETR
canada	?DFd
canal	EGIa
canali	<CaG
cancel	U8XO
cancel _ order	LKd<
cancel _ penalty	I>l5
cancel any	INk5
cancel it	YN[?
cancel the	I[Z=
cancel this	C?l6
cancel your order	MLe;
cancelación	;3cJ
cancelación : #	IKaB
cancelación _ #	IKaB
cancelada	bR:E
cancelada _ factura	XAY7
cancelada _ se	L@f<
cancelada con	e;C6
cancelada esta	XHP=
cancelada esta factura	XHP=
cancelada no	L@f<
cancelada no se	L@f<
cancelada por	3lF6
cancelada sin	Bi;>
cancelado	mI%A
cancelado _ #	;eHF
cancelado _ del	LaAG
cancelado _ el	9gEA
cancelado ante	Ff=B
cancelado ante del	LaAG
cancelado el	;g;L
cancelado el #	;g;L
cancelado en	j:65
cancelado por	:g=J
cancelar	17v3
cancelar el	:@dD
cancelar en	;Ah5
cancelar la	MEh;
cancelaremo	LF=d
cancell	3iT:
cancell #	@ea&
cancell # #	@gO.
cancell :	Ii78
cancell _ #	;Uc;
cancell _ are	6:l7
cancell _ customer	GEc>
cancell _ dispatch	LaAC
cancell _ do	Bg>E
cancell _ is	F<p0
cancell _ less	GIb@
cancell _ no	Ka?D
cancell _ not	9i=>
cancell _ payer	J;h@
cancell _ the	DMaA
cancell _ you	BW>X
cancell after	I=h<
cancell and the	M@XM
cancell and you	Na?J
cancell appointment	<>e@
cancell appointment are	<>e@
cancell before	Kb@C
cancell before dispatch	LaAC
cancell by	?9]P
cancell by customer	GEc>
cancell by payer	J;h@
cancell do	9i=>
cancell do not	9i=>
cancell from	LZZ:
cancell if	NLm2
cancell if the	ONd;
cancell please	?aL;
cancell see	Lj;4
cancell so	E]?Y
cancell with	FFaD
cancell within	H^I?
cancell your	B@aJ
cancellata	@i9:
cancellati	:h?3
cancellation	2-aU
cancellation _ non	F8cL
cancellation charge	?5WN
cancellation fee	I=aE
cancellation for	E8[U
cancellation for non	F8cL
cancellazione	ICa@
cane	BC@a
canna	@CDd
canna fumaria	BCGa
cannot	+4}+
cannot _ it	LFa@
cannot _ used	MO_@
cannot be	5Lp;
cannot be used	MO_@
canone #	>EJl
canone _ #	9DCe
canone _ non	B:k8
canone _ è	VHU8
canone di	>YHS
canone tv	P>UP
canone tv non	HDc?
canone tv è	VHU8
canone è	O>OV
cantidad _ indicada	VBU?
cantidad arriba	VBU?
cantidad arriba indicada	VBU?
cantidad que	>BXY
cantine	W3HU
cantine _ :	M=ZA
cantine _ fermée	AIGa
cantine _ mars	XLV>
cantine _ mois	XKO<
cantine d'octobre	VGV3
cantine d'octobre :	VGV3
cantine de	OG^3
cantine de mars	XLV>
cantine du	XKO<
cantine du mois	XKO<
cantine est	dE>G
cantine et	EHd@
cantine octobre	GE_4
cantine octobre :	GE_4
cap	UB@U
capaciteitstarief	@A@f
caparra	]0a4
caparra _ #	DF>g
caparra _ il	XJ@U
caparra _ saldo	V;a7
caparra ricevuta	9Je=
capital	48;o
capital _ #	;FDh
capital de	@KJb
capital de #	@KJb
capital pendiente	MG?_
capitale	S,^K
captain's	BD@e
car	?KK[
car insurance	FJCa
card	B<Cj
card #	FC<_
card :	;AbS
card : visa	3J^V
card : ¤	<LQV
card ;	9MVV
card _ :	OHbB
card _ be	aL>J
card _ been	@bAC
card _ can	6Jg?
card _ declin	=Lg:
card _ file	c7X2
card _ hand	CMb?
card _ have	aHT<
card _ in	^Ka4
card _ keep	^GQ7
card _ not	>K_P
card _ reception	BMd@
card _ that	_IT8
card _ the	PC3c
card _ visa	3J^V
card _ you	nJJ0
card _ ¤	aK@Q
card before	<Kk5
card before #	<Kk5
card by	?HbB
card cheque	-L]c
card detail	LCn/
card ending in	aKV5
card for	aFIK
card has	<Ki>
card have	?aDB
card issuer	DNd<
card machine	pJD3
card on	Z9TE
card on file	c7X2
card or	=KAe
card payment	fEX&
card payment :	PMn8
card payment can	7L]K
card payment ¤	tN+I
card saved	SNa<
card saved in	SNa<
card so	FCj-
card so that	_IT8
card statement	C7=e
card to hand	CMb?
card was declin	DMa?
card we	aFV1
card we have	aHT<
card we keep	YKR?
card you	bF[-
card you keep	[JN?
card ¤	'K<t
card ¤ #	'K<t
cardiologica	>A9f
care	fCa3
care #	eI><
care _ the	cGD=
care approv	@b?A
care of	b@/N
care of the	cGD=
carencia	DFf9
carer	ADEa
caretaker	BB<e
carga	k71J
carga _ mes	cL?@
carga cada	cL?@
carga cada mes	cL?@
cargado	r?25
cargado _ cuenta	cF@=
cargado _ su	hD4F
cargado en	m?7:
cargado en cuenta	cF@=
cargado en su	kF:F
cargamo	iK=;
cargan	OJ_9
cargar	)Ew=
cargar _ recibo	>Ki7
cargar _ su	?JbI
cargar en	?JbI
cargar en su	?JbI
cargaremo	bEM0
cargaremo #	jM5E
cargaremo # ¤	jM5E
cargaremo _ cuenta	AMaG
cargaremo _ recibo	fK;F
cargaremo _ su	dL>A
cargaremo _ ¤	jM5E
cargaremo el	eL<E
cargaremo el recibo	aLCF
cargaremo en	ZJR7
cargaremo en cuenta	AMaG
cargaremo en su	dL>A
cargará _ la	oNA4
cargará en la	oNA4
cargo #	eEB>
cargo # #	eEB>
cargo :	iJQ5
cargo : #	iJQ5
cargo _ #	kDT0
cargo _ :	gJ5F
cargo _ a	e;C5
cargo _ asegurado	<Kl5
cargo _ cliente	=Dl1
cargo _ cuenta	m@N-
cargo _ en	;Dh@
cargo _ huésp	@MbE
cargo _ la	e<CA
cargo _ paciente	5DBf
cargo _ quien	aK@D
cargo _ su	cFN+
cargo _ tarjeta	K=d3
cargo a	_<W"
cargo a la	mJ4?
cargo a su	[GX.
cargo a tarjeta	I=d4
cargo automático	T;X.
cargo automático a	T?Q;
cargo de	h8J7
cargo de la	a:LD
cargo de quien	aK@D
cargo del	?1cM
cargo del asegurado	<Kl5
cargo del cliente	=Dl1
cargo del huésp	@MbE
cargo del paciente	5DBf
cargo el	@Nd9
cargo en	~??"
cargo en cuenta	m@N-
cargo en su	dM>E
cargo fijo	880n
cargo por	-k:S
cargo rechazado	:KfI
cargo rechazado en	:KfI
cargo recurrente	]6N-
cargo recurrente a	}A"=
carico	h.]/
carico :	>L]I
carico _ #	<Dk6
carico _ :	4Kh>
carico _ cliente	:HCb
carico _ comune	o?:,
carico _ dipendente	<Kf@
carico _ ditta	ZHS=
carico _ famiglia	7LeD
carico _ paziente	QIY@
carico _ servizio	QEU@
carico _ ssn	hG7;
carico del	]9R;
carico del cliente	:HCb
carico del comune	o?:,
carico del dipendente	<Kf@
carico del paziente	QIY@
carico del servizio	QEU@
carico del ssn	hG7;
carico dell'assicurato	6EaO
carico dell'assistito	CBg9
carico dell'azienda	cA@=
carico dell'inquilino	7Ef<
carico dell'ospite	4Dk9
carico della	X9JP
carico della ditta	ZHS=
carico della famiglia	7LeD
carico ¤	DEe<
carico ¤ #	DEe<
carmen :	YMT;
carnet	dER2
carnet _ #	dFT0
carnet de	dFT0
carnet de #	dFT0
carnevale	=FAd
caro	P@JY
caro socio	XGT<
carpintería	C@Db
carretera	>1Eg
carri	a=.]
carrossier	_FF>
carrozzeria	ZER6
carrozzeria _ paghiamo	TIY:
carrozzeria la	TIY:
carrozzeria la paghiamo	TIY:
carrozziere	PH]9
carry	BJ9j
carry on	DL>e
cart	XD?W
carta	i7e"
carta #	_La"
carta # scaduta	?Bc?
carta # transazione	[>P=
carta _ #	r@-7
carta _ addebito	>Ke@
carta _ al	aDJ:
carta _ alla	?Kf<
carta _ credito	Q6a8
carta _ il	U;k/
carta _ pago	,SQR
carta _ scaduta	8=j:
carta _ termina	WIW<
carta _ transazione	[>P=
carta _ è	EBh7
carta a	XB>U
carta che	cHQ:
carta che termina	WIW<
carta come	cHD:
carta de	+SQS
carta de pago	,SQR
carta di	Z3^.
carta di credito	Q6a8
carta non	CAl0
carta non è	HCf9
carta o	>Me?
carta registrata	cAP8
carta registrata scaduta	@GaC
carta è	CEd@
carte #	Oaa"
carte # débitée	iC<6
carte _ #	V>X?
carte _ a	JHd3
carte _ au	RFZ=
carte _ crédit	>6]P
carte _ débitée	oB54
carte _ en	99XY
carte _ enregistrée	PIZ=
carte _ est	:Eh<
carte _ expirée	<<fC
carte _ le	Ja0J
carte _ non	EFb=
carte _ ou	?JWQ
carte _ pas	HKl4
carte _ refusée	89X[
carte _ se	dM=G
carte _ terminant	NJX?
carte _ à	dM>E
carte bancaire	XA^6
carte bancaire #	HIa3
carte bancaire a	BJa>
carte bancaire le	aKEC
carte bancaire ou	?JYO
carte de	65Wa
carte de crédit	>6]P
carte enregistrée	e7S,
carte enregistrée a	SL[:
carte enregistrée expirée	=@fE
carte enregistrée le	eB?A
carte expirée	AGe>
carte le	pK;2
carte le #	pK;2
carte merci	KDa5
carte n'a	JOf:
carte n'a pas	JOf:
carte n'est	KLb@
carte n'est pas	KLb@
carte o	CBBd
carte ou	?J7h
carte présentée	dK>>
carte présentée au	dK>>
carte se	NJX?
carte se terminant	NJX?
carte visa	>@Na
carte vitale	EGb>
carte vitale non	EFb=
cartella	7lV0
cartella _ pagamento	=9eA
cartella di	=9eA
cartella di pagamento	=9eA
cas	85_O
cas _ paiement	JJi5
cas de	=<ZO
cas de paiement	JJi5
casa	Cf%P
casa #	@@=h
casa _ #	BBFc
casa de	C=@d
case #	@DHc
case _ be	>Gg=
case _ clos	aX9?
case is	gS1E
case is clos	aX9?
case will	>Gf=
case will be	>Gg=
casero	_Z8&
casero _ perdona	>iA0
cash	_'TH
cash #	dJ@;
cash # #	dJ@;
cash _ #	_JY5
cash _ cheque	9JMb
cash _ mott	XJO@
cash _ the	<G_K
cash _ this	TCe2
cash cheque	:NT[
cash in	>FI_
cash j	XJO@
cash j mott	XJO@
cash or	3@Lb
cash recd	^@c3
cash through	CNd:
cash through the	CNd:
casilla	<=X]
caso _ de	>aU6
caso _ ritardo	KJ6f
caso di	<<[R
caso di ritardo	KJ6f
caso omiso	=_IH
caso omiso de	>aU6
cassa	U96h
cassa _ #	hG3P
cassa automatica	WL]6
cassa malati	LB?e
casse	:IBh
cat	;7;l
catastral	9<?j
catastral #	AGEf
categoría	?HS[
categoría especial	EMY?
causale	@A<f
causale :	DFBa
caution	B@WU
cauzionale	V=b2
cauzionale :	[JO>
cauzionale non	CEaF
cauzione	g<J5
cauzione non	GEc=
cave	?ACf
cb	i1i"
cb #	l<O3
cb # débitée	dD9@
cb _ débitée	dD9@
cbu	eI;@
cbu _ en	_K;H
cbu terminada	_K;H
cbu terminada en	_K;H
cc	CCCb
cdmx	>;?h
ce #	:>Dm
ce _ :	Y@X3
ce _ ci	:^[=
ce _ de	Xl65
ce _ est	LV]3
ce _ il	9Z[4
ce _ je	bGD>
ce _ la	YE6_
ce _ le	OC4g
ce _ merci	XKU>
ce _ ne	E=aS
ce _ nous	MNo6
ce _ par	?GSZ
ce _ sera	bJHC
ce _ vous	:CcE
ce compte	=Kh<
ce contrat	BaAC
ce courrier	;PUP
ce document	_G4Y
ce délai	ECDa
ce dépannage	S@a9
ce formulaire	KMa?
ce jour	Z9Z=
ce jour :	[AU4
ce loyer	aGEA
ce mois	CdM6
ce mois ci	:^[=
ce montant par	?GSZ
ce montant sera	bJHC
ce que	Y?RH
ce que vous	?FaI
ce rappel	C>e@
ce titre	DZ2f
ce titre de	Jc?J
ce trimestre	^>T8
ceci	IaFC
cedar	:CBb
ceduto	CCa?
celle	8aPF
celle _ #	?Ig8
celle ci	>iM+
celle de	>Ge=
cello	b=BG
celui	6VYH
celui _ #	F_M=
celui du	F_M=
celui du #	F_M=
cemetery	E=Dd
cena sociale	XGT<
center	@BCa
centraal	Z>MB
centraal beheer	[AN:
centre	N7*h
centre _ du	GJDa
centre de	BFEa
centre hospitalier	DH=e
centrepay	bDS5
centrepay deduction	WDa<
centro	^E6Z
ceramic	?ADd
cero	Up"9
cerrada	AKLb
certifi	FD@_
certificado	:nB-
certificado _ donativo	AcB:
certificado de	;n70
certificado de donativo	AcB:
certificat	EF=d
certificate	G<Da
cessata	=N]W
cessato	G@g9
cession	WEc7
cestinare	;j@6
cestinarla	HaCC
cestini	AeE<
cestini pure	AeE<
cet _ d'échéance	LaCB
cet _ de	DWY9
cet _ ne	>W7U
cet appel	DWY9
cet appel de	DWY9
cet avis	=a:P
cet avis d'échéance	LaCB
cet avis ne	>W7U
cette	hW;>
cette _ ?	8?aK
cette _ a	eY*O
cette _ annule	JCaH
cette _ comme	a=U0
cette _ directement	b?AA
cette _ la	6eM;
cette _ merci	S[K4
cette _ n'est	ICf7
cette _ ne	;Cl3
cette _ sera	aJGA
cette _ sous	LM=b
cette _ vous	ZW@B
cette année	Ee6M
cette cotisation	f?=<
cette date	K>ZJ
cette dernière	WVJ@
cette dette	AaF?
cette facture	kUD+
cette facture ?	:EeA
cette facture a	_^0A
cette facture annule	JCaH
cette facture est	[a;:
cette facture merci	[<PA
cette facture n'est	ICf7
cette intervention	YU=B
cette lettre	E=Fa
cette licence	SD[=
cette note	Ma?M
cette relance	B5t-
cette réparation	VGc6
cette somme a	aDGC
cette somme est	IA@d
cette somme sera	gKH>
cette somme sous	LM=b
cette échéance	f<M1
cfa	FIEa
cfdi	"{a)
cfdi cancelado	5t:1
cfdi que	LEaA
ch	@DId
ch #	@GKb
ch # #	@GKb
ch _ #	@GKb
chair	6@Df
chambre	87Ma
chambre particulière	>:PY
chang	;VNQ
chang _ #	DJHa
chang _ mind	BW@O
chang on	DJHa
chang on #	DJHa
chang your	AU?S
chang your mind	BW@O
change	a1EQ
change :	jI58
change _ amount	;Ng;
change the	;Mg=
change the amount	;Ng;
change to	@MLZ
changé	BBd=
chantier	9h<L
chapa	5>fA
chapel	EEHb
chaque	W35b
chaque mois	dHR1
charg	b<U?
charg #	M_9P
charg : #	6K;k
charg : ¤	eKE3
charg _ #	aB:X
charg _ :	N9n2
charg _ card	j>Y1
charg _ full	a:Y=
charg _ in	IZ@R
charg _ on	ZIa7
charg _ the	cW?=
charg _ this	d8DL
charg _ visa	aMCE
charg _ you	5Dg=
charg _ your	[_:4
charg _ ¤	YBU>
charg are	HMl4
charg at	@Fc=
charg at ¤	5IaE
charg by	ELe;
charg courant	5CNd
charg for	7RHY
charg for the	Ka>E
charg from	?L_H
charg from #	?L_G
charg in	W:YF
charg in full	a:W>
charg on	QY8M
charg on #	gKB<
charg revers	@Rd8
charg the	hJ>;
charg to	~5A"
charg to card	gB@;
charg to the	f@@@
charg to visa	aMCE
charg to your	fG<=
charg ¤	dD3P
charg ¤ #	dD3P
charge	:b9a
charge #	=3_P
charge # #	@IHc
charge # night	A=[H
charge # ¤	3No6
charge : #	8NIa
charge : ¤	GA5g
charge _ #	N9F_
charge _ :	8aKN
charge _ as	CVW>
charge _ been	Fg;@
charge _ cancell	FYQ@
charge _ de	XL?R
charge _ has	Jd<A
charge _ hw	GA@b
charge _ l'assurance	3HdR
charge _ la	N@f=
charge _ le	nD74
charge _ night	A=[H
charge _ not	I@g=
charge _ paid	aEO@
charge _ par	@Kl.
charge _ patient	Y:NJ
charge _ somme	BMd=
charge _ stand	IDe;
charge _ the	6fD@
charge _ this	bB>O
charge _ time	Cc=F
charge _ totalité	jE6A
charge _ tw	W?V:
charge _ votre	hH4R
charge _ wk	@aY<
charge _ you	aDS2
charge _ your	8GbP
charge _ zero	<<h9
charge _ ¤	U76f
charge and	RFa6
charge and you	TMX8
charge cpas	SGW6
charge de	]CP:
charge de la	_GV*
charge du patient	@EaN
charge en	cE;G
charge en totalité	cE;G
charge for the	8aHJ
charge for this	bB>O
charge has	EbF>
charge has been	Fg;@
charge is	5cBO
charge is ¤	>B<i
charge it	HLaA
charge la	YKP7
charge my	FFg3
charge notice has	Ka@E
charge notice hw	GA@b
charge notice tw	W?V:
charge notice wk	@aY<
charge of	GCBb
charge par	G<UR
charge par l'assurance	3HdR
charge par le	nD74
charge par votre	hH5Q
charge refusée	?IBa
charge still	IDe;
charge still stand	IDe;
charge the	TH_9
charge the card	TI]:
charge this	Cc=F
charge this time	Cc=F
charge to	dM<9
charge waiv	AaJ9
charge waiv as	CVW>
charge was	aaL/
charge withdrawn	>h:3
charge zero	qJ40
charge zero ¤	qJ40
charge ¤	82_Z
charge ¤ #	K6K]
charge ¤ zero	1<p8
charge à	nI<,
charge à #	nI<,
chargeback	=Jb>
charity	9Th1
charity _ approv	@b?A
charity care	9Th.
charity care approv	@b?A
chat	??;j
chauffage	<>Dh
che	SJ-h
che _ a	:JH_
che _ con	dHJ;
che _ ha	VAY=
che _ versa	aC?L
che _ è	CC8h
che ci	bH>F
che ha	aI8[
che la	X@CY
che le	aMF?
che lo	<G]T
che non	FE@a
che resta	4GYU
che resta a	:JH_
che termina	^HN=
che termina con	^HN=
check	K;P]
check # on	aON?
check _ #	P?CW
check _ :	YN>S
check _ agreement	YLT?
check _ ending	YLU;
check _ on	oJ<4
check _ the	;>ZT
check _ to	;IMa
check account	]LW7
check account on	dNBB
check by	KKAa
check for	=Fg;
check in ending	VKU?
check is	>AaL
check need	aG?=
check off	YLT?
check off agreement	YLT?
check or	;G]M
check out	BX?X
check payable	DJ;c
check payable to	DJ;c
check to	?BUX
check up	VD:Y
check up on	aID@
checkout	g@F:
cheer	Z::X
chemin	?CEa
chequ	I(jC
chequ _ not	@=k9
chequ _ to	<CbC
chequ are	:6aL
chequ payable	@K[H
chequ payable to	@K[H
chequ to	CF;g
cheque	1/{C
cheque _ bank	VOS?
cheque _ debit	>OdA
cheque _ it	OIa>
cheque _ the	>KPY
cheque _ to	GGBa
cheque _ transfer	?MJ]
cheque _ ¤	U>XB
cheque for	R<_;
cheque for ¤	U>XB
cheque has	XGT9
cheque is	K@WV
cheque or	;IG_
cheque or transfer	?MK[
cheque to	6B_N
cheque with	BLaC
cher	K:Kc
cher _ randonneur	UFX5
cher amis randonneur	UFX5
cher parent	<G:j
chez	3Q5l
chez _ buraliste	CKAa
chez un	CKAa
chez un buraliste	CKAa
chf	I?VT
chf #	>GdK
chf # #	2B?l
chf # :	]Cp#
chf # zahlbar	*K_I
chf :	OD<Z
chf : #	QE>W
chf _ #	@A8m
chf _ :	aCo"
chf _ zahlbar	*K_I
chf zero	~:";
chi	93Jr
chi _ l'addebito	@Kk3
chi _ la	;FVU
chi _ pagato	?LZK
chi ha	0DiM
chi ha l'addebito	CMb>
chi ha la	>Lf=
chi ha pagato	?LZK
chi non	EC2l
chi paga	5IXc
chi è	7GQa
chiamata	CB:d
chiamate	;BDi
chiami	=:q0
chiami _ numero	EEaD
chiami il	DDg;
chiami il numero	EEaD
chiavi	<EZY
chieda	4=VW
chieda _ rimborso	CIg=
chieda il	;In9
chieda il rimborso	CIg=
chiede	8?YX
chiede il	>JVT
chiedere	8@OV
chiedere la	@HaI
chiediamo	^a5G
chiediamo di	HL?^
chiedo	AfB9
chiedo niente	AfB9
chien	9M@b
chiesto	X_C?
child	1ECj
child's	9_@T
childcare	RD[@
childcare voucher	TG^9
chimney	BBEa
chipguthaben	_Bb,
chiropody	=A8k
chitarra	X4DX
chiusa	ac+>
chiusa con	AdA=
chiuso	=X3a
chiuso il	J@C]
chiusura	==dF
chiusura _ pagare	LJa@
chiusura da	LJa@
chiusura da pagare	LJa@
choir	A@Cd
choisissez	EIc@
choos	=@<g
choose	?MYM
chose	=FQc
chq	u@["
chq #	lB]#
christma	9EBh
church	EFAc
chèqu	U:PN
chèqu sont	;Gb?
chèque	O7eC
chèque _ #	c?Y5
chèque _ déduit	eB??
chèque _ en	?M@b
chèque _ est	9Kg?
chèque _ l'ordre	-ARV
chèque _ mars	UHZ8
chèque _ par	KLd=
chèque _ tip	@Kk/
chèque _ virement	?KK]
chèque de	QDm*
chèque de #	BKn1
chèque de mars	UHZ8
chèque encaissé	WBa4
chèque n	dAGI
chèque n #	dAGI
chèque ou	6HRa
chèque ou tip	@Kk/
chèque ou virement	?KK]
chèque retourné	FFj4
chèque à	<?NZ
chèque à l'ordre	-ARV
chèque énergie	WB[/
chèque énergie déduit	eB??
chère	HH?a
ci _ #	.Dl<
ci _ en	YKP=
ci _ la	_7NF
ci _ per	BaN9
ci _ à	IGaF
ci dessou	@5WY
ci dessu	NCAb
ci dessu en	YKP=
ci deve	UR8P
ci joint	9;hD
ci pensa	fDE4
ci pensa la	fDE4
ci risulta	19eM
ci risulta il	DLe;
ci scusiamo	BaN9
ci scusiamo per	BaN9
ci sono	T9UE
ci è	S@GZ
ci è pervenuto	VBT:
ciao	L:<d
ciclo	GI@a
cierra	0@Bn
cierra _ #	>EKb
cierra el	>EKb
cierra el #	>EKb
cierre	5BBh
cimitero	EDFa
cinco	>BJ^
cinq	9<Ga
cinq ans	:>M[
cinque	G<]I
cinque anni	9<^L
circolazione	DDDb
circulación	DF@c
circular	@=9g
cirugía	BMKa
cita	B;aP
cita _ sin	KDd;
cita anulada	LId;
cita cancelada	KFaA
citation	3g5<
city	V33a
city of	9BEg
civic	?J@e
civile	C?Bd
cjib	?6_T
cl	BIKa
clabe	@D?i
clabe #	ADIe
clae	?=Ag
claim	O;dE
claim #	=D@h
claim :	dM9T
claim _ back	=Ki8
claim _ been	@AVW
claim _ full	_D:K
claim _ has	@JRV
claim _ medicare	@IQV
claim _ pay	JNa?
claim from medicare	@IQV
claim has	?AbP
claim has been	@AVW
claim in	_D:K
claim in full	_D:K
claim it	=Ki8
claim it back	=Ki8
claim please	JNa?
claim please pay	JNa?
claim the	?Me>
claim was	W_>A
claim wc	WHR@
claim wc #	WHR@
claimant	?JAb
clas	&YKZ
clas :	DJHa
clas _ all	9fA:
clas de	A]>K
clas n	9fA:
clas n all	9fA:
clase	[5[>
class	S>@f
class vert	_ID@
classe	:>6p
classé	Ge@9
classé _ suite	Ge@9
classé sans	Ge@9
classé sans suite	Ge@9
classée	Gg>9
classée _ suite	Gg>9
classée sans	Gg>9
classée sans suite	Gg>9
clause	CDDb
clean	H7Af
clean _ #	DGDc
cleaner	GIBa
clear	yDA/
clear _ #	k68:
clear _ by	<EFe
clear _ five	GFi7
clear _ the	kF-H
clear by	>c<C
clear the	@D>e
clear this	VL=W
clear this by	=EHb
clearance	IGBa
clerk	:@=j
clerk _ the	?EDa
cliché	KH@a
cliché _ être	KH@a
cliché peut	KH@a
cliché peut être	KH@a
client	35]f
client #	AFEg
client # #	DJKa
client :	<EKc
client _ #	=H<m
client _ :	CMbA
cliente	8>bR
cliente #	=<?p
cliente # #	EEJb
cliente :	3_3a
cliente : #	3g@:
cliente _ #	3d>M
cliente _ con	6IN]
cliente a	HKc?
cliente no	9T]2
cliente non	[CQ8
clienti	0:^^
clientèle	CGEb
clinic	X41Z
clinica	aFAG
clinique	A;>h
clio	?>?f
cliënt	A@?d
cliënte	??;i
clos	BaGN
clos #	;@Gn
clos # #	DFHc
clos _ #	69Bt
clos _ account	DfB6
clos at	AbB?
clos balance	>_<F
clos on	DDGa
close	C?Bi
club	@:?m
club member	WLU9
club's	VAW9
club's account	XAY2
clínica	R;9f
clínica dental	CBGa
clôturé	B=[N
cm	<FIh
cn	?dV3
cn #	?dV3
cn # appli	K@aG
cn _ appli	K@aG
cnd	MI]@
cnd #	MI]@
cnesst	e:R,
co	779p
coach	@;:n
coal	CDDb
cobertura	V2[D
cobertura _ en	@LYT
cobra	XgH0
cobra el	ADhA
cobra igual	EAe:
cobrada	f8P.
cobrado	~(G"
cobrado #	lCM4
cobrado _ #	V@5N
cobrado _ banco	aGB?
cobrado _ caja	aI<C
cobrado _ cuenta	6Ej9
cobrado _ tarjeta	iJ5E
cobrado a	6Ej9
cobrado a cuenta	6Ej9
cobrado con	cJ<F
cobrado con tarjeta	cJ<F
cobrado en	iG1B
cobrado en caja	aI<C
cobrado por	n;5:
cobrado por banco	aGB?
cobramo	r<01
cobramo _ su	jA77
cobramo por	iC89
cobranza	;A7j
cobrar	NCh%
cobrar esta	@a@J
cobrar la	;>g@
cobraremo	mE.F
cobraremo #	eN:E
cobraremo # ¤	eN:E
cobraremo _ ¤	eN:E
cobraremo el	]G9S
cobrarle	@aK8
cobrará	ZcG*
cobrará _ la	Q@Z5
cobrará en	Q@Z5
cobrará en la	Q@Z5
cobrará nada	FbE;
cobrará por	bJAE
cobro	NoR%
cobro #	_<;K
cobro # #	fDB;
cobro :	L3f4
cobro _ #	Fo.2
cobro _ a	Wa;;
cobro _ automático	]EQ<
cobro _ de	WE@U
cobro _ domiciliación	l2:5
cobro _ el	G7VY
cobro _ su	jB4D
cobro automático	dFC<
cobro de	@d:M
cobro en	jJ@8
cobro en su	bJCA
cobro no	56[_
cobro por	o3=/
cobro por domiciliación	l2:5
cobro por su	aMBA
cochera	@7Vc
cod	BAAb
code	)>^Z
code #	;QRW
code _ #	=BJb
code _ pay	AFd>
code _ the	VG>Y
code om	IH<b
code so	VL^;
code to	ADaC
code to pay	AFd>
codice	@J>e
codice _ #	?DFj
codice avviso	A=Bg
codice cliente	DE:g
coefficient	;A=l
coeficiente	GFEb
col	>:Ai
colaboradora	89ZQ
cold	ECEa
colectivo	]JQ:
colegiatura	R9VL
colegiatura _ cubre	_I9O
colegio	T>3h
coli	G.XW
colin	CAEa
colle	<@>g
collect	u9_"
collect #	MG>Z
collect # #	@JBg
collect :	TDZ)
collect _ #	aCQ@
collect _ amount	EJaA
collect _ direct	VKS@
collect _ from	QL_>
collect _ on	^E@L
collect _ payment	9OaT
collect _ your	QHb4
collect by	lF7;
collect by direct	fL:H
collect from	_?L?
collect from your	BJa?
collect on	_IT9
collect on #	hO?;
collect rent	@G^L
collect this	VI^5
collect through	VE]3
collect through your	YN[=
collect your	HLc;
collect your direct	>Me?
collect ¤	dDX9
collect ¤ #	dDX9
collecte	CKFb
collectif	ZA?N
collection	_4OH
collection #	D>e?
collection # #	I>f8
collection _ #	[;d2
collection date	eH7=
collection date #	bH?@
collection order	?G<d
collector	BA@g
collegato	gG?:
college	<6<j
collegegeld	G7aP
collegegeld _ in	aM@I
collegegeld wordt	aM@I
collegegeld wordt in	aM@I
colli	B8=f
color	IMe:
colour	cGY6
combustible	R>Fa
come	j9-U
come _ :	EK9f
come _ e	b<EH
come _ la	<a>M
come _ mese	aL?C
come _ of	oHA2
come _ on	<LMe
come _ solito	aHAA
come _ you	?K^K
come _ your	aC:F
come _ ¤	AJ<h
come al	aHAA
come al solito	aHAA
come back	ADDc
come da	UH?]
come in	@FDc
come off	c;4O
come off your	aC:F
come ogni	aJ;T
come ogni mese	aL?C
come out	qF>2
come out of	oHA2
come out on	=LMc
come sempre	dG?C
come to	6FNe
come to ¤	AJ<h
comedor	W3QN
comedor _ octubre	WHX2
comedor de	_@Y"
comedor de octubre	WHX2
comercializadora	B=>f
comercializadora de	CC?c
coming	N>4d
comision	;A^K
comisión _ mantenimiento	gEB9
comisión de	eF?C
comisión de mantenimiento	gEB9
comitato	TDY5
comitato genitori	TDY5
comité	B>Bc
commande	NaAK
commande _ #	BEFb
commande _ avant	GbA@
commande annulée	Ef>>
commande annulée avant	GbA@
commande du	Dc9N
commande et	?]PA
comme	~E+8
comme _ ne	cJF?
comme _ à	eH==
comme convenu	aJ<J
comme d'habitude	oE>.
commencera	FLg?
comment	:IWW
commercial	,lV4
commercial :	9g:A
commercialista	E@Ha
commission	A]<O
commissione	&T_J
commissione per	:Gf?
commissioner	EE@b
commissioni	HLe<
committee	4XSI
communale	B<>e
commune _ le	=Cf@
commune de	?:@f
communication	3AEo
communication :	EMBd
communication : #	EMBd
communication _ #	>H?l
communication _ :	FMGa
communication structurée	>GaU
communication structurée :	FMGa
community	<?Ai
como _ el	DHEa
como _ los	bLAC
como _ no	HbAF
como _ para	VAT7
como _ sin	E>f;
como _ tarde	>FCc
como _ y	CKi7
como comprobante	EFk4
como garantía	@C:f
como justificante	=7eJ
como justificante sin	E>f;
como muy	>FCc
como muy tarde	>FCc
como máximo	ALEb
como siempre	mC;7
como todo	bLAC
como todo los	bLAC
comp	NEY@
comp carrier	NEY@
compagnia	e>N.
compagnia _ tutela	VEV;
compagnia di	VEV;
compagnia di tutela	VEV;
compagnie	ER?Z
compani	JIc=
company	p@@9
company _ pays	_JN?
company account	dL><
company directly	aEAC
company to	n<E,
compare	?I9h
compañía	d=K=
compañía _ seguro	ZG=S
compañía de	R@LR
compañía de seguro	ZG=S
compensa	gI:A
compensación	pAI*
compensación _ seguro	>ITT
compensación de	>ITT
compensación de seguro	>ITT
compensada	gA:>
compensado	t8;+
compensado _ el	dA??
compensado _ su	aK@I
compensado con	y>.-
compensado con el	dA??
compensado con su	aK@I
compensar	99l6
compensata	fD?;
compensata con	fD?;
compensation	b7P@
compensato	v79+
compensato _ credito	BDbE
compensato _ il	jH5F
compensato _ la	aFD?
compensato con	}8',
compensato con il	jH5F
compensato con la	aFD?
compensazione	W<Y5
compensazione _ il	fD6K
compensazione con	bCQ0
compenso	P_H5
compensé	q;<2
compensé _ votre	n=?4
compensé avec	q;<2
compensé avec votre	n=?4
compensée	fB?;
compensée _ vos	bBD>
compensée avec	fB?;
compensée avec vos	bBD>
competente	=AAd
compilare	?GeA
compilare e	@JcC
compili	CKf;
compili il	CKf;
complaint	8F_N
complementare	AAhA
complementaria	WGc9
completa	bC@B
completado	BAd;
complete	;AcF
completion	DDi<
completo	G8Na
completo de	aGT:
compliance	CGBa
complète	GZ@U
complément	GCj4
complément _ #	EIc9
complémentaire	HGa@
complémentaire _ solidaire	HGa@
complémentaire santé	HGa@
complémentaire santé solidaire	HGa@
compléter	BFo1
compléter _ à	EKaC
compléter et	EKaC
compléter et à	EKaC
componenti	EDEb
comporta	<?aJ
composition	@H@b
compra	M<;f
comprador	:CK]
comprar	HH=a
compraventa	aF>D
comprendre	7]4Z
compresa	g<+N
compreso	]9P@
compreso _ bolletta	VDa4
compreso nel	bG7L
compreso nella	UJV<
compression	@EAf
compri dans	LLe9
comprise	cE4X
comprise dans	hL<7
comprobante	URR=
comprobante _ pago	c6K*
comprobante de	^4I>
comprobante de pago	c6K*
compromiso	?Q8]
compt	>b1I
comptabilité	<j?6
comptable	F^;R
comptant	a:U8
compte	aJT;
compte #	5>Cm
compte :	WB0d
compte : #	^H8Y
compte _ :	^B9K
compte _ au	cDBA
compte _ ce	GTY=
compte _ créditeur	TY5?
compte _ de	^F@K
compte _ débiteur	9Ej7
compte _ débité	a@I=
compte _ jour	PF];
compte _ le	gDG<
compte _ notre	aY=<
compte _ pas	@Ce<
compte _ pour	>gD8
compte _ prélèvement	:Ag:
compte _ soldé	SI^8
compte _ taxe	Y?:X
compte _ à	_C3V
compte clôturé	7EYY
compte de ce	>TYC
compte de la	?YOL
compte de taxe	Y?:X
compte des	cDAF
compte débité	jD@7
compte est	a8U,
compte est créditeur	j;9F
compte est débiteur	9Ej7
compte est à	iI89
compte fr	WG[9
compte fr #	WG[9
compte le	iJ6J
compte le #	iJ6J
compte n'est	@Ce<
compte n'est pas	@Ce<
compte par	aMBF
compte postal le	fM>?
compte rien	KeC8
compte rien pour	>gD8
compte soldé	{>,(
compte à	=?r'
compte à jour	PF];
compte à la	fL;J
compte étant	VX8<
compte étant débité	f?;B
compter	?DMc
compter _ #	RJ>[
compter _ la	8IU^
compter de	8GY[
compter de la	8IU^
compter du	PH:a
compter du #	RJ>[
compteur	6]NL
compteur :	GG>e
compteur : #	GG>e
compteur _ #	GG>e
comptoir	Q7QM
comptoir #	cL=D
comptoir # ¤	cL=D
comptoir _ ¤	cL=D
comptoir par	WK>Y
compté	Fa?A
compulsory	9B<h
comunale	MH=b
comune	UL@T
comune _ famiglia	gB:?
comune _ metà	?Kc=
comune _ vicenza	TIX=
comune copre	<Jg;
comune di	Q6Ae
comune di vicenza	TIX=
comuni	HHCa
comunica	@J[L
comunicada	KCg6
comunicazione	BZ?T
comunichi	=E:i
comunidad	NBDa
comunidad _ consta	VAT7
comunidad _ de	Cc>H
comunidad _ propietario	]@:Q
comunidad _ regant	GADa
comunidad de	a96]
comunidad de propietario	]@:Q
comunidad de regant	GADa
comunidad ya	cGD<
comunque	'0~4
común	M;SM
con	e@OC
con #	f>8H
con # días	FN=c
con # il	cMG>
con _ !	<I:g
con _ #	b9HK
con _ :	/;Nb
con _ a	aC>O
con _ al	gI;>
con _ automático	iM7>
con _ bancaria	;Li7
con _ bollettino	(C_X
con _ che	aF>V
con _ cupón	@LaH
con _ código	EG4j
con _ de	G9H]
con _ del	Ua@B
con _ deposito	fK9G
con _ depósito	dJA9
con _ devolución	cB@?
con _ di	;gTF
con _ diretto	9LgH
con _ documento	=@aU
con _ domiciliado	=MdE
con _ domiciliazione	,LrD
con _ día	JGb>
con _ días	CK8h
con _ e	FOa>
con _ en	L<PU
con _ entro	9<h:
con _ factura	@FH^
con _ fattura	]AJ;
con _ il	XG]5
con _ ingiuntivo	KLe;
con _ io	>MaI
con _ n	^h7-
con _ o	8Kx,
con _ pagamento	XGQ5
con _ pago	aK9Z
con _ permanente	dG;?
con _ por	EMf;
con _ próxima	?LcI
con _ que	fBA@
con _ saldo	pE3B
con _ spese	aA@G
con _ sul	OHY?
con _ suo	mC3?
con _ terminada	bN;H
con _ è	;HeF
con addebito	JCd4
con addebito diretto	=LdI
con addebito in	hI@6
con addebito sul	OHY?
con bancomat	bJE?
con bollettino	4Hk<
con bonifico del	bHR1
con cargo	_GP+
con cargo a	aHR,
con carta	Q9p"
con carta #	^N@H
con carta di	C=d@
con carta o	>Me?
con cheque	_GT7
con decreto	KLe;
con decreto ingiuntivo	KLe;
con domiciliación	;Li7
con domiciliación bancaria	;Li7
con domiciliazione	KJb6
con el	UU1b
con el código	FH5j
con el depósito	dJA9
con el que	XHP=
con el saldo	aFCF
con este	2;Lc
con este cupón	@LaH
con este documento	=@aU
con f	7@dL
con f #	7@dL
con fecha	]A7O
con fecha #	]A7O
con il	V?OQ
con il bollettino	(C_X
con il deposito	fK9G
con il pagamento	XGQ5
con il suo	mC3?
con l'addebito	DIg2
con l'addebito in	?Jj6
con l'app	8EWV
con l'app io	>MaI
con la	eLF;
con la cuota	LLb4
con la domiciliazione	,LrD
con la fattura	]AJ;
con la próxima	?LcI
con la que	aM@D
con le	<BaG
con lectura	AAl4
con lo	UBb5
con meno	:?o2
con meno de	CEd>
con nota	Zj,3
con nota di	@p+:
con pago	aN?@
con questo	J[<Z
con recibo	?MbE
con recibo domiciliado	?MbE
con reducción	7>Fd
con su	i?6T
con su saldo	jJ6E
con tarjeta	VBa9
con tarjeta o	GLp3
con tarjeta por	EMf;
con tarjeta terminada	bN;H
con un	>>aI
con un día	JGb>
concept	6r6.
concepto	9<Bk
concepto :	AG@e
concepto de	JI?a
concerne	GI>a
concerne :	GI>a
concert	>D@d
concession	8<9k
concesso	8q#5
condicion	AA:h
condition	57[S
condition de	E>c>
condition général	=B;h
condition of	DHEa
condizioni	L=5h
condizioni economiche	BBIa
condominiali	Z8HO
condominiali #	ZKU;
condominiali # :	ZKU;
condominiali _ :	ZKU;
condominiali _ questo	V?T9
condominiali di	V?T9
condominiali di questo	V?T9
condominio	X59_
condominio le	CDGa
condominio non	=El8
condominio via	?JKc
condominium	@DDb
condomino	@C;d
condonación	@:l5
condonación de	D=d=
condonada	/r2/
condonada por	=f<>
condonado	#~E"
condonado _ cuota	AWR>
condonado _ deuda	F_C@
condonado el	:l59
condonado la	?_L:
condonado la cuota	AWR>
condonamo	?TX?
condonan	JLa@
condonan los	JLa@
condonato	4y1&
condono	.Xo%
conducteur	?FAf
conductor	Z9VD
conductor _ #	FM>b
conductor _ paga	kC4A
conductor adicional	AE<d
confermata	D/s.
confiance	O=IX
confianza	BE4d
conforme	K-Lc
conformément	7GPa
conformément au	:J?e
conguaglio _ suo	QHX=
conguaglio a	KMZ@
conguaglio spese	E^Z1
congé	<FCd
conoscenza	lN/<
consegna	P=a@
consegnato	=I4l
conseil	BV@^
conseiller	AE7g
consejería	a:O7
consejería _ la	REY=
consejería abona	ZGQ<
conservación	FFIa
conservación de	FFIa
conservancy	=FCc
conservancy charg	=FCc
conservare	.VGa
conservare _ cura	@If9
conservare _ il	E>aB
conservare a	@If9
conservare a cura	@If9
conservare per	::Q]
conservare per il	E>aB
conservatoire	_>AP
conservatory	EF>c
conserve	&+fZ
conserve _ factura	5<P]
conserve _ parte	C5o3
conserve el	>@Q]
conserve esta	20cS
conserve esta factura	5<P]
conserve esta parte	F8d@
conserve su	:GWW
conserver	R[Z.
conserver _ limitation	HAaB
conserver _ pas	?f=D
conserver _ vos	E=aF
conserver avec	E=aF
conserver avec vos	E=aF
conserver ne	?f;D
conserver ne pas	?f=D
conserver par	E?]H
conserver sans	HAaB
conserver sans limitation	HAaB
conservez	9?QX
conservi	X<a8
conservi _ ricevuta	aFP4
conservi la	[CT2
conservi la ricevuta	aFP4
consideri	9[VC
consideri _ il	JJd;
consideri _ la	?]Q<
consideri nulla	?]Q<
consideri nulla la	?]Q<
consideri nullo il	JJd;
considérer	J]?Y
considérez	E<]K
consignation	bAI7
consommation	KH<b
consommation _ m	AGFa
consorcio	:=Bf
consorcio _ compensación	>ITT
consorcio de	=GTV
consorcio de compensación	>ITT
consorzio	CE=b
consorzio _ bonifica	CE=b
consorzio di	CE=b
consorzio di bonifica	CE=b
consta	57iN
consta como	P=d,
consta que	DHc@
constat	2^]5
constat d'infraction	:^]3
constituye	Fk76
consulta	MXW,
consultation	76V_
consultation _ #	@C8h
consulte	<CKa
consumati	<DYV
consumato	@I^H
consumatore	HJaC
consumer	<AFb
consumi	I6WR
consumi stimati	<9h:
consumido	>=UX
consumo	LGBc
consumo #	CIJa
consumo :	N@b3
consumo : la	XIO@
consumo _ #	?JMd
consumo _ :	H@aJ
consumo _ de	GO?a
consumo de	[:6a
consumo medio	CC?d
consumption	:GCh
contabile	cC9P
contabilidad	Bl28
contabilità	>n.3
contable	5o;3
contact	8CYW
contactles	p/Q"
contactles _ #	f@==
contactles payment	g6H/
contado	^>[)
contado _ en	aI<C
contado cobrado	aI<C
contado cobrado en	aI<C
contador	9a4a
container	D><g
contant	~0V"
contant :	fE><
contant : #	fE><
contant _ #	iD=8
contant _ bedankt	lM0C
contant _ de	8LgB
contant _ overmaken	;KVV
contant betalen	8Dx)
contant ontvangen	oC=(
contant voldaan	tJ65
contanti	i,K=
contanti :	aJA?
contanti : #	aJA?
contanti _ #	fGF:
contanti _ motta	YHR>
contanti con	BMaB
contanti g	YHR>
contanti g motta	YHR>
contanti grazie	cL@;
contatore	:?7n
conteggio	?A<h
content	<DGe
contestation	6Pq)
contestation _ acceptée	H_<F
contestation est	CYX;
contestation est acceptée	H_<F
contestato	8Gi9
contester	DB<c
conti	;U7Y
continu	F_=N
continue _ pay	CLd?
continue to	CLd?
continue to pay	CLd?
continuou	bCCB
conto	]VS2
conto :	[C3a
conto : la	;JeG
conto _ #	pB/D
conto _ :	aK5U
conto _ a	M?JZ
conto _ addebito	=>e>
conto _ dalla	;Lg>
conto _ deve	BMaG
conto _ il	TD8Z
conto _ la	7Bs.
conto _ non	.GRc
conto _ previsto	aHC@
conto _ questa	?Y<_
conto _ scadenza	dK@>
conto _ è	AMfE
conto canoni	LJa?
conto che	WC^6
conto collegato	eHC:
conto come	fI<<
conto corrente	RF_*
conto corrente il	gLG@
conto corrente non	;KgF
conto del	*BKi
conto della	@@Ha
conto dello	bI=E
conto e	7JcK
conto estinto	;>g=
conto estinto addebito	=>e>
conto iban	AHb?
conto il	jGK1
conto il #	oH=3
conto it	cIH<
conto it #	cIH<
conto la	:McQ
conto non	7Fr0
conto non deve	BMaG
conto non è	AMfE
conto risparmia	CJh6
conto si	ICg;
conto solo	Ff=7
conto va	?Ie?
conto è	XUN5
conto è a	P@YA
conto è previsto	aHC@
contra	j0H7
contra _ :	4Ij@
contra la	C@UT
contra reembolso	X;U3
contra reembolso :	4Ij@
contract	G0Ke
contract :	JHaC
contract _ #	>=aL
contract _ betaalt	ZDR5
contract _ ¤	JGaC
contract bestuurder	ZDR5
contract bestuurder betaalt	ZDR5
contract cancell	J@k6
contract cancell #	J@k6
contractor	<G?f
contractual	HGh8
contraente	=?Bd
contrario	j=.Q
contrassegno	[4f.
contrassegno _ dal	h?/@
contrat	Ge=P
contrat #	@DDb
contrat # #	@DDb
contrat _ #	_7/S
contrat _ du	SGY?
contrat _ le	H?VR
contrat _ n	Z?DK
contrat _ résilié	D?aN
contrat de	6GOg
contrat prévoyance	SGY?
contrat prévoyance du	SGY?
contrat résilié	IdJ8
contrato	26Dm
contrato #	BHCa
contrato _ #	CIAc
contrato de	FD>c
contrato se	IH>b
contratto :	ACAa
contratto _ #	[95R
contratto _ attivato	Ea@B
contratto mai	Ea@B
contratto mai attivato	Ea@B
contravention	;[=W
contravention est	Ci=1
contre	P^R9
contre #	bFB@
contre _ #	ZAc9
contre _ le	>d?=
contre passée	>d?=
contre passée le	>d?=
contribucion	ZKU6
contribuente	<@Z[
contribuente :	CEDb
contributi	9D:j
contributie	^FX9
contributie #	SA8[
contributie # geïncasseerd	WMW@
contributie _ #	>]T=
contributie _ geïncasseerd	WMW@
contributie _ ons	_H@E
contributie _ we	UGa7
contributie bieden	[HS<
contributie bieden we	[HS<
contributie van	Ba8[
contribution	T25e
contributo	93_Y
contribuyente	:6[U
contribuyente :	CE@b
control	M@JZ
controle	40YW
controllo	T86W
controparte	l3G1
contrôle	A<Fm
contrôle de	@K^R
convenience	DKc?
conveniencia	;JSZ
convenio	<MWQ
convenu	]D8S
convenu au	[F@Q
convenzionato	eD>@
convenzione	Y8c/
convenzione _ salda	aKBB
convenzione diretta	fD=<
convenzione diretta salda	aKBB
cool _ period	FYV=
cool off	FYV=
cool off period	FYV=
coolabah	BA?c
cooperativa	A@Ac
coordinate	?>Ua
coordonné	88_Q
coordonné _ ont	DCa>
coordonné bancair	=;S[
coordonné bancair ont	DCa>
cop	JB]>
cop #	JB]>
cop # #	FB_>
cop _ #	FB_>
copago	K0w*
copago _ #	L;f4
copago a	AH=c
copago del	=@l3
copago ¤	R@a8
copago ¤ #	R@a8
copay	93p4
copay _ zero	-4q=
copay ¤	-4q=
copay ¤ zero	-4q=
coperta	p8D-
coperta dal	mD28
coperto	a4W(
coperto _ dal	eE8E
coperto interamente	eE8E
coperto interamente dal	eE8E
copi	8Bp7
copia	.]e6
copia _ archivio	Gi5>
copia _ archivo	Jb;B
copia _ cortesia	F9UU
copia _ el	>UW/
copia _ factura	I<d?
copia _ fattura	DR^2
copia _ il	0V^/
copia _ la	1YBa
copia _ per	Xa@?
copia _ ricevuta	EGDa
copia _ su	Ja<G
copia cliente	@-w(
copia conforme	E;J]
copia de	E7q2
copia de factura	I<d?
copia de la	FCc>
copia del	69l9
copia della	?RMV
copia della fattura	DUX7
copia della ricevuta	EGDa
copia di	F7YR
copia di cortesia	F9UU
copia di fattura	LGa@
copia fattura	FBbA
copia informativa	bY>4
copia para	7nB-
copia para archivo	Jb;B
copia para el	>UW/
copia para su	Ja<G
copia per	*rH2
copia per archivio	Gi5>
copia per il	0V^/
copia per la	?@?d
copie	9oc"
copie _ au	?bI=
copie _ cette	AAdA
copie _ information	VW>B
copie _ la	CDFa
copie _ notre	D<h6
copie _ vos	@]RC
copie _ à	LK_<
copie de	6.kL
copie de cette	AAdA
copie de la	CDFa
copie de notre	D<h6
copie envoyée	LK_<
copie envoyée à	LK_<
copie pour	Pe/;
copie pour information	VW>B
copie pour vos	Fa@A
copre	a5]1
copre _ #	;Ki7
copre _ la	cK>G
copre _ una	CKaB
copre i	FMaB
copre il	:Fj8
copre il #	CLa>
copre solo	6J^Y
copre solo una	CKaB
copropriétair	EI<e
copropriété	;CGf
copy	<qO-
copy _ a	AcBI
copy _ as	FFi7
copy _ for	W^;=
copy _ not	?h?;
copy _ payment	FIbB
copy _ your	2YY@
copy bill	HLc<
copy bill as	HLc<
copy for	<_EH
copy for your	<_EH
copy invoice	D6SR
copy invoice payment	FIbB
copy not	;h=<
copy not a	AcBI
copy not for	BbA=
copy of	84u1
cordiali	>AEd
cordiali saluti	@DGa
cork	BA@b
corn	;JKf
corner	>BEf
corona	7?=k
corp	EEFa
corporate	@BWW
corporation	@EDf
corre	'VfJ
corre _ cuenta	;Lg=
corre _ su	/Ds=
corre de	/Er=
corre de su	1EpA
corre por	=LaM
corre por cuenta	?McA
correct	:Qe+
correct bill	HaL>
correct invoice	=He1
correctie	;Al4
correction	AH>a
corrente	RF_*
corrente _ #	hKB@
corrente _ è	;KgF
corrente il	gLG@
corrente il #	gLG@
corrente non	;KgF
corrente non è	;KgF
correo	98T_
correspondant	LK_@
corresponde	,aOT
corresponde _ #	CFaJ
corretto	JYO@
corriente	a8KC
corriente _ adeudo	M>[7
corriente el	aNAI
corriere	e6^+
corrispettivo	UAb.
corsa	]BM?
corso	aN(P
corso _ nuoto	Ud?8
corso di	Z^7D
corso di nuoto	Ud?8
corte	G<PY
corte _ suministro	HHaC
corte de suministro	HHaC
cortesia	F9UU
cortesia _ #	KD?a
cortesia _ di	J>c>
cortesia _ fattura	HGaC
cortesia della	HGaC
cortesia della fattura	HGaC
cortesia priva	J>c>
cortesia priva di	J>c>
cortile	DCBa
cosa	8=Fh
cost	O*La
cost _ #	K?TO
cost _ be	d>D>
cost _ the	XM@U
cost _ ¤	aE9I
cost of	Z@VC
cost of this	VKW>
cost ¤	,@WW
cost ¤ #	,@WW
costa	PF<]
coste	aYE-
coste _ la	dD>;
costi _ disattivazione	HIaD
costi di disattivazione	HIaD
costituisce	Ho3?
costituisce _ di	Ie=D
costituisce fattura	Kh:D
costituisce richiesta	Ie=D
costituisce richiesta di	Ie=D
costo	iDW0
costo _ gestione	J>d@
costo _ il	e7@>
costo di	J>d@
costo di gestione	J>d@
costo per	aS<<
costo per il	e7@>
costume	C@;i
così	Oa6F
cotisation #	S-ZK
cotisation # encaissée	XFd5
cotisation # ¤	YD_:
cotisation _ #	C<Ma
cotisation _ :	BD>d
cotisation _ des	AF;d
cotisation _ encaissée	XFd5
cotisation _ plus	:Y^>
cotisation _ prélevée	eH@>
cotisation _ sur	dH:D
cotisation _ un	?_=Y
cotisation _ ¤	YD_:
cotisation _ à	fEB6
cotisation annuelle	2?Od
cotisation du	aGCJ
cotisation est	[IX<
cotisation est prélevée	cKBC
cotisation impayée	JCa?
cotisation n'est	:Y^>
cotisation n'est plus	:Y^>
cotisation précomptée	dH:D
cotisation précomptée sur	dH:D
cottag	DGGa
cottage	>??j
cough	BEBb
cough up	BEBb
coulance	8p06
coulance _ in	Cc>C
coulance niet	Cc>C
coulance niet in	Cc>C
could	.EsE
could _ be	<Hg<
could _ charge	HLaA
could _ collect	@K_K
could _ drop	GLc=
could _ take	<NfJ
could _ transfer	HIbA
could not	.Ev5
could not be	<Hg<
could not charge	HLaA
could not collect	@K_K
could not take	<NfJ
could you drop	GLc=
could you transfer	HIbA
couldn't	8CRZ
couldn't _ the	@Le=
couldn't _ your	HJAb
couldn't charge	=HST
couldn't charge the	@Le=
couleur	[?MG
council _ #	8b:E
council _ :	?^:Q
council _ bill	;Dd@
council _ the	aI<P
council _ this	aM>M
council meet	VKW>
council on	?eE<
council on #	?eE<
council pays	aJ^/
council tax	:CWS
council tax #	D@?i
council tax :	?^:Q
council tax bill	;Dd@
count	=Z;a
counter _ #	fJ8D
county	V1@_
county _ service	aFW4
county council	Z>@Q
county music	aFW4
county music service	aFW4
county tax	FGDa
county treasurer	BB=f
coupe	aAP>
coupe la	:G_L
coupon	:A7n
coupon à	=JEa
coupure	GF>c
cour	@EL_
cour :	BLDa
cour _ #	=F>h
cour _ :	B=e=
cour _ de	e?5B
cour _ la	?AbA
cour _ à	BJh7
cour annulé	K>k7
cour d'année	@<ZL
cour d'année :	B=e=
courant	C3Bi
courant #	CICa
couronne	=@>i
courrier	3L^Q
course	8QBd
course _ week	JNa?
course _ ¤	EG>b
course after	JNa?
course after week	JNa?
course fee	EF>a
court _ #	5fCD
court at	@HD^
court book	B<bD
court may	=KYO
court on	7fL@
court on #	8fM>
courtesy	AhE7
couvert	X5KN
couvert _ totalité	gA:?
couvert _ votre	cFG:
couvert la	i?6<
couvert la totalité	bD?E
couvert que	:Gi9
couverture	<B:h
couvre	n1I-
couvre _ ce	@GaB
couvre _ la	ZDP;
couvre _ totalité	i:<H
couvre cette	dC>D
couvre la	i:<H
couvre la totalité	i:<H
couvrent	f:U,
cover	c:OE
cover _ #	ELeF
cover _ invoice	aDEC
cover _ medicare	VG?Y
cover _ service	FLaA
cover _ the	gEA>
cover _ whole	lE84
cover _ your	VC]4
cover by	h?P2
cover by medicare	VG?Y
cover by the	gEB:
cover by your	YD]/
cover for	CJGa
cover has	GMaA
cover the	eDW,
cover the whole	lE84
cover this	k:<C
cover this invoice	aDEC
cover this service	FLaA
cover ¤	@Mh9
cover ¤ #	@Mh9
coverage	@GRX
coût	=>K]
cpam	bBJ7
cpam _ rhône	bBJ7
cpam du	bBJ7
cpam du rhône	bBJ7
cpas	a%a%
cpas de	iB89
cpas n'intervient	A@d;
cpas prend	gF>:
cr	.=aT
cream	CDCc
credit #	BP=X
credit :	OeJ7
credit : ¤	(k>G
credit ?	KJi5
credit _ #	70nG
credit _ account	aSC9
credit _ and	KLe;
credit _ cn	>YZ8
credit _ for	IJb,
credit _ full	9p1;
credit _ last	IKa@
credit _ statement	F8?c
credit _ you	[GX<
credit _ your	Q;g'
credit _ zero	7&{;
credit _ ¤	DgDE
credit balance	aBQ?
credit by	RV;S
credit by ¤	WY>=
credit card	L/H^
credit card statement	F8?c
credit in	9p1;
credit in full	9p1;
credit limit	?;:j
credit memo	4o:-
credit note	9wF"
credit note cn	>YZ8
credit note for	Kb=B
credit of	?<u/
credit of ¤	?<u/
credit on	c6M1
credit on your	Z>S6
credit request	L=a@
credit since	IKa@
credit since last	IKa@
credit so	b=BJ
credit this	DaBE
credit to	;Dk<
credit to your	;Eo1
credit union	?9=g
credit you	]F9Y
credit ¤	4'~0
credit ¤ #	CNg9
credit ¤ zero	7&{;
creditcard	e*o"
creditcard #	b=[2
creditcard # belast	fC4=
creditcard # geweigerd	?FaB
creditcard _ #	GLh5
creditcard _ belast	fC4=
creditcard _ geweigerd	=Bd?
creditcard _ op	]EP?
creditcard _ verlopen	9EdA
creditcard die	YCO?
creditcard eindigend	aDQ?
creditcard eindigend op	aDQ?
creditcard is	9Bk7
creditcard is verlopen	=HfA
creditcard op	bMAE
crediter	9ih%
crediter van	=jQ+
creditfactuur	,|/%
crediti	2-hA
creditnota	)u^&
creditnota #	5ZVA
creditnota # #	;o(3
creditnota _ #	6hS6
creditnota _ factuur	Gf>7
creditnota _ het	EaBC
creditnota _ ¤	ICc>
creditnota bij	Gf>7
creditnota bij factuur	Gf>7
creditnota voor	EaBC
creditnota voor het	EaBC
creditnota's	>8l5
credito	Pk]"
credito #	W=W?
credito :	3-aE
credito : #	3-aE
credito _ #	+ac2
credito _ a	?An3
credito _ al	D?Pa
credito _ bolletta	a>CA
credito _ esaurito	:=cC
credito _ il	Ai98
credito _ insufficiente	?>d@
credito _ o	?LbG
credito _ restano	F<aD
credito _ storno	Mb@K
credito _ ¤	cQF;
credito _ è	7[ZC
credito a	Mc>J
credito a storno	Mb@K
credito copre	cJ>L
credito dell'app	]BM?
credito della	h:><
credito della bolletta	a>CA
credito di	aSI8
credito di ¤	fS>;
credito n	FEaF
credito n #	FEaF
credito non	JJa:
credito parziale	GAaB
credito per	CJa7
credito prepagato	V9a>
credito prepagato esaurito	:=cC
credito residuo	[IT;
credito restano	?EdA
credito stralciato	1q.2
credito telefonico	R@VB
creditor	ZC8R
creditore	1TTW
creditore :	B?>e
creek	?<Cg
crete	?@=g
cristalli	]<X3
cristalli :	]<X3
croisé	C5G_
cros	@@Dg
cross	>BEa
crou	E9f=
crown	4M5r
crown _ #	?ELe
crèche	b-EM
créance	.|:,
créance _ le	Of>:
créance abandonnée	>e@=
créance est	@^IF
créancier	Y=BV
créancier :	@ECb
créancier hypothécaire	aGN0
crédit	CeZ:
crédit #	Gh?8
crédit _ #	HaD@
crédit de	dD?>
crédit partielle	C;e@
créditeur	SX><
créditeur de	d<EA
crédito	JdL9
crédito #	<[=O
crédito # #	<[=O
crédito _ #	]Z-F
crédito _ :	iCD-
crédito _ aplicada	I=cF
crédito _ el	Bd>E
crédito aplicada	D8n:
crédito parcial	I=cF
crédito parcial aplicada	I=cF
crédito por	?XW=
crédito por el	Bd>E
créditée	4i9;
cse	cFI5
ct	SD>_
cta	Z=4Y
cta _ #	jF5<
cualquier	06Rc
cualquier _ colaboradora	EIBa
cualquier duda	DCAa
cualquier entidad	EIBa
cualquier entidad colaboradora	EIBa
cualquier oficina	JNaA
cualquier oxxo	JJ?a
cuando	%5oL
cuando _ la	NHa<
cuando presente	;KdE
cuando pueda	KDd5
cuanto	@Ci6
cuanto recibamo	BHd;
cuatro	FI9b
cuatro años	GI;a
cubierta	F>d:
cubierta _ la	;@e>
cubierta por	;@e>
cubierta por la	;@e>
cubierto	a9O=
cubierto _ la	VBT>
cubierto _ su	XIO@
cubierto al	aBG@
cubierto al #	aBG@
cubierto todo	XIO@
cubierto todo su	XIO@
cubre	V/^@
cubre #	5Em7
cubre # ¤	5Em7
cubre _ #	:K]O
cubre _ el	eM?>
cubre _ factura	cI=J
cubre _ una	FFbA
cubre _ ¤	5Em7
cubre el	_?P=
cubre el #	?NaE
cubre el importe	dE<E
cubre esta	a:L6
cubre este	_>H0
cubre hasta	UNa?
cubre la	2@aP
cubre su	JG8^
cubren	EKg9
cubrir	BBaC
cubrió	_:T4
cuenta	^?RE
cuenta #	A@_Q
cuenta # #	>C<l
cuenta # :	WLU7
cuenta # ¤	5El7
cuenta :	Q9WK
cuenta : #	[H2W
cuenta _ #	Z@CP
cuenta _ a	tB<,
cuenta _ abonado	DLe>
cuenta _ aviso	>Cp5
cuenta _ con	?AbN
cuenta _ corriente	M>[7
cuenta _ en	bKI<
cuenta _ factura	EaK>
cuenta _ no	?Tb(
cuenta _ partir	bO?J
cuenta _ su	>:k3
cuenta _ un	OL[;
cuenta _ usted	ENa=
cuenta _ ¤	5El7
cuenta a	bO?J
cuenta a partir	bO?J
cuenta al	P=Z3
cuenta al corriente	M>[7
cuenta bancaria	aN?E
cuenta cancelada	:3Qa
cuenta cancelada no	L@f<
cuenta corriente	XN>U
cuenta corriente el	aNAI
cuenta de	E7Ma
cuenta de la	;DVY
cuenta del	TAb6
cuenta es	XH:R
cuenta es #	XH:R
cuenta esta	HY=]
cuenta este	;Cq5
cuenta este aviso	>Cp5
cuenta habitual	cIC<
cuenta la	aCK>
cuenta que	SH;X
cuenta se	TMT@
cuenta tiene un	OL[;
cuenta y	OD>_
cuenta ya	A]T2
cuenta ya abonado	DLe>
cuenta ya no	I^I:
cuenta ¤	4EYM
cuenta ¤ #	4EYM
cuesta	;C7l
cui _ in	YHR>
cui sopra	YHR>
cui sopra in	YHR>
cuota #	O.NU
cuota # #	dCW+
cuota # de	S<SL
cuota # ¤	WK_;
cuota :	0U6f
cuota : #	2==j
cuota _ #	dBFF
cuota _ abonada	RAW9
cuota _ al	^[88
cuota _ de	b4R=
cuota _ diciembre	CFaG
cuota _ el	?LZT
cuota _ en	bBF;
cuota _ este	XQQ1
cuota _ la	RD_;
cuota _ no	1Dq;
cuota _ se	Y[=A
cuota _ socio	_X@9
cuota _ ¤	b?P4
cuota a	EEaI
cuota de	a?GO
cuota de diciembre	CFaG
cuota de este	XQQ1
cuota de socio	eCC<
cuota del	TD?]
cuota domiciliada	GKbA
cuota en	7Hl8
cuota están	a>Q2
cuota están abonada	RAW9
cuota fija	T?QM
cuota fija de	dM>E
cuota fija no	3Gm=
cuota pagada	KLa:
cuota pagada #	KLa:
cuota pendiente	E8L]
cuota por	>Fi>
cuota por pagar	LGaC
cuota resultante	R?a3
cuota resultante de	R?a3
cuota se	bLA@
cuota zero	Ee65
cups	@ECb
cups _ #	@ECb
cups es	@ECb
cups es #	@ECb
cupón	Q5RX
cura	U5UH
current	B9If
current _ :	9L^K
current account	bJE<
current charg	1E[X
currently	9Ea[
currently _ by	<FgB
currently pay	<FgB
currently pay by	<FgB
curso _ paga	JGa:
curso lo	JGa:
curso lo paga	JGa:
cursu	W;QH
custom	9R:a
custom only	BX@V
customer	KR@Z
customer #	??Eg
customer # #	CFLb
customer :	@?YS
customer _ #	Af7J
customer _ :	BJBd
customer _ be	>MaE
customer _ direct	:ISY
customer on	9Fm3
customer will	>MaE
customer will be	>MaE
cut	V?EV
cut _ remov	FAFb
cut and	Z?BR
cut and remov	FAFb
cut off	CIAg
cvf	DBIa
cycl	@BSa
cylinder	=?>f
cylindre	>=@e
código	6>O]
código _ barra	@ENX
código de	?FMY
código de barra	@ENX
cómo	@EDe
d	YI,a
d #	?];R
d # #	Ff?<
d _ #	A_;O
d d	Wa<=
d d #	Da=J
d ª	DEJa
d'abord	5GN^
d'abord le	@NdG
d'accè	EEBa
d'achat	S>TK
d'achat _ couvert	ZCU?
d'achat a	ZCU?
d'achat a couvert	ZCU?
d'achat déduit	VLR9
d'acompte	?B?b
d'acqua	aE?F
d'allocation	<BJ^
d'annulation	=5u/
d'annulation :	GCbC
d'annulation : #	GCbC
d'annulation _ #	GCbC
d'année	<<ZN
d'année :	B=e=
d'approvisionner	iD9=
d'approvisionner _ compte	iD9=
d'approvisionner votre	iD9=
d'approvisionner votre compte	iD9=
d'aprè	B5[Q
d'assurance	?E9d
d'auteur	WIZ=
d'autore	[C_9
d'avance	aJCL
d'avoir	8j>+
d'avril	aGE=
d'eau	Ba=S
d'envoi	=EDg
d'envoi _ #	ALKa
d'escompte	?@G_
d'escompte _ paiement	JE:c
d'escompte pour	IE9d
d'escompte pour paiement	JE:c
d'essai	@kK1
d'habitation	CDAe
d'habitude	jD8E
d'hiver	@CCe
d'honneur	;m72
d'ici	4E2s
d'ici _ #	3E2s
d'ici au	9K<i
d'ici au #	9K<i
d'ici le	?F<g
d'ici le #	?F<g
d'imposition	65l6
d'imposta	Q;d5
d'impôt	A[9X
d'information	YY??
d'infraction	:^]3
d'inscription	dPN+
d'octobre :	VGV3
d'office	gAH5
d'office _ le	JGaB
d'ufficio	8p:/
d'un	)L[W
d'un _ sans	GEc=
d'un _ total	>cDE
d'un _ à	FA8i
d'un avoir	<Mc5
d'un dégrèvement	@aGI
d'un dégrèvement total	@aGI
d'une	<TYK
d'une _ de	F^Q8
d'échantillon	4=8k
d'échéance :	?Li:
d'œuvre	FFAb
da :	eJA<
da _ #	>9If
da _ :	6@m@
da _ a	45bI
da _ al	.Eq6
da _ alla	ADf6
da _ con	?EI^
da _ entro	?ESV
da _ erste	V?^8
da _ firmato	QHY?
da _ il	l<97
da _ in	+Ul4
da _ la	:7]U
da _ non	F_;O
da _ per	>=_O
da _ su	_75Z
da _ uns	hG8B
da _ zero	qD20
da _ ¤	dAN8
da approvare	;eP8
da approvare in	H]N<
da compilare	?GeA
da compilare e	@JcC
da conservare	5^X6
da conservare a	@If9
da conservare per	E>aB
da der	HGa@
da die	V?^8
da die erste	V?^8
da gennaio	;BdC
da incassare	FI^?
da incassare alla	FI^?
da inviare	ZMR@
da lei	[>Y2
da ottobre	9Jg>
da pagare	HCaA
da pagare #	9BPY
da pagare :	7Bp5
da pagare entro	FFAd
da pagare in	5Ik<
da pagare zero	qD20
da pagare ¤	e@CE
da parte	iD9D
da paypal	aI@A
da presentare	DCk3
da restituire	EJaD
da restituire firmato	EJaD
da saldare	0=gE
da sie	hG8B
da sie uns	hG8B
da sola	g;:<
da solo	jG4J
da solo il	aM?J
da un	:IUX
da versare :	:Mi=
da versare a	8CiC
da versare con	?EI^
da versare in	?Kg6
da versare ¤	TEa/
da ¤	FI>b
da ¤ #	FI>b
daan	[@@U
daar	=B?h
daarna	3<V]
daarna _ #	LN^@
daarna _ bij	DMaC
daarna _ uw	<KTU
daarna _ wij	=EZJ
daarna gaat	NL>a
daarom	0;Za
daarom _ u	<ARZ
daarom niet	;Dg;
daarom ontvangt	<Cj9
daarom ontvangt u	<Cj9
daarvan	=<2p
daarvoor	>;VV
daarvoor een	C=[N
dabei	JM@_
dach	?A@e
dach beschlossen	DEFa
dachdeckerei	WHT?
dachdeckerei wessl	WHT?
dad	CJe=
dada	Ek:4
dada _ baja	Ek:4
dada de	Ek:4
dada de baja	Ek:4
dado	8[W8
dado _ baja	;aP?
dado de	;aR<
dado de baja	;aP?
dafür	H?,l
dag	K=KY
dag nadat	IM?a
dag van	WHZ>
dagen	DBIc
dagen :	JN@a
dagen _ #	FNEa
dagen _ de	;IYM
dagen na de	IJe:
dagen over	aIL?
daghospitaal	?FJf
daghospitaal #	?FJf
dagli	e>;>
dagopvang	BHaJ
dagteken	;A<p
dagteken :	ALCh
dagteken : #	ALCh
dagteken _ #	@LCi
dagvaarden	JM@a
daher	:Nm%
daher _ sie	>FaB
daher an	>FaB
daher an sie	>FaB
daher direkt	<Ff;
dahin _ sie	LMl4
dai	h=2N
dai _ sociali	bDB=
dai servizi	bDB=
dai servizi sociali	bDB=
daily	OB1c
dal	eICA
dal #	)B5~
dal # #	ELAc
dal # gennaio	AK@d
dal _ #	AK>f
dal _ :	&EoP
dal _ al	<GZT
dal _ cauzionale	m<1=
dal _ che	fA;D
dal _ come	aJ>C
dal _ conto	lBI4
dal _ credito	N9Z>
dal _ da	^X9=
dal _ dei	gGP5
dal _ della	SD1c
dal _ di	iMI4
dal _ gennaio	AK@d
dal _ prepagato	aG?D
dal _ spese	eK8A
dal borsellino	fD@8
dal cliente	TGh:
dal comune	Kc76
dal conto	[=a/
dal conto come	aJ>C
dal contributo	aA]8
dal corriere	h?/@
dal credito	jA7:
dal credito prepagato	aG?D
dal datore	hG>8
dal datore di	hG>8
dal deposito	m<1=
dal deposito cauzionale	m<1=
dal giudice	A[S<
dal giudice di	BaT:
dal mese	>CDb
dal prossimo	6Jk;
dal ricevimento della	IL7f
dal suo	X;T9
dal suo conto	jG7B
dal suo credito	J<a>
dal tuo	bG@C
dale	>ACf
dalen	]<<U
dall'addebito	8Gl0
dall'app	HD@a
dall'area	@Hd?
dall'assicurazione	bAL7
dall'assicurazione _ controparte	dBA:
dall'azienda	X=a1
dall'ente	Ca7D
dall'ente creditore	C^>E
dall'inquilino	DCc<
dalla	cNP1
dalla _ #	7k@:
dalla _ bolletta	9GTX
dalla _ carta	WIY8
dalla _ del	bIKI
dalla _ fattura	3?l>
dalla _ il	AMAa
dalla _ n	;nA1
dalla _ pensione	aJAD
dalla _ per	cK<C
dalla _ rata	BMh8
dalla banca	9BSa
dalla bolletta	<aU7
dalla bolletta n	>dE;
dalla caparra	b?BD
dalla carta	uA11
dalla carta di	bH;I
dalla cauzione	iB7?
dalla compagnia	QLV:
dalla data	EMBb
dalla fattura	@m?2
dalla fattura #	CcC<
dalla fattura n	FgE8
dalla n	?bH@
dalla n #	?bH@
dalla pensione	d;J7
dalla polizza	[CX5
dalla prossima	,DkJ
dalla prossima bolletta	9GTX
dalla prossima fattura	<HfD
dalla prossima rata	DMf9
dalla rata	BKa@
dalla scadenza	@EOV
dalla sua pensione	aJAD
dalla tua	WIY8
dalla tua carta	WIY8
dalle	@I>f
dallo	]jG#
dallo _ da	8WaA
dallo stipendio	f9O7
dallo studio	Fn9.
damage	8FVY
damit	U_F=
damit abgeschlossen	]8[8
damit ist	ZDR=
damo	CaJ@
dan	*7Po
dan _ #	<HBf
dan _ de	9BDd
dan _ een	HL;d
dan _ het	9HVS
dan _ ik	BEAb
dan _ u	C=aL
dan _ uw	CF8h
dan _ wij	D@QZ
dan _ zelf	BH=e
dan blijft	@Ge@
dan een	:LLa
dan hoeft	AIg=
dan hoeft u	AJk3
dan in	GMc@
dan is	@MfA
dan kunt	F?_L
dan kunt u	F?_L
dan niet	AF<d
dan schrijven	HM^=
dan schrijven wij	IN]=
dan voor	ZGR>
dan wordt	<IEa
danach	P7<c
danach buchen	<Kd@
danach buchen wir	<Kd@
daniel	=CCh
dank	X9OM
dank !	=F6l
dank :	1Ml9
dank : #	1Ml9
dank _ #	*LiQ
dank _ ihren	CF6f
dank für	=DN_
dank für ihren	CF6f
dank je	YN9P
dank je wel	YN9P
danke	O=>[
danke !	iFH5
danke ! dachdeckerei	WHT?
danke _ dachdeckerei	WHT?
danken	3;o<
danken _ die	BCb>
danken _ ihnen	@Jc@
danken für	?AaM
danken für die	BCb>
danken wir	>Do2
danken wir ihnen	@Jc@
dankend	P<g<
dankend _ #	pK</
dankend _ :	7KSb
dankend _ am	AHm&
dankend _ bar	iIJ-
dankend erhalten	K>hB
dankend erhalten #	pK</
dankend erhalten :	7KSb
dankend erhalten am	AHm&
dankend in	[JO=
dankend in bar	[JO=
dann	>.W^
dann _ sie	RGe<
dann _ wir	>CfG
dann versäumen	DKaC
dann versäumen sie	DKaC
danno	a>3Y
dans _ #	@U@a
dans _ cahier	>HPY
dans _ mensualité	aNM8
dans _ mois	LId<
dans _ à	]AZ9
dans le	:@QZ
dans le cahier	>HPY
dans le mois	LId<
dans les	>XEY
dans les #	@U@a
dans les délai	GYT7
dans un	LL=a
dans un délai	MM@^
dans vos	^ML>
dar	7BeG
dar _ baja	;B]N
dar de	;B]N
dar de baja	;B]N
darf _ mit	HNaA
darf nicht	HNaA
darf nicht mit	HNaA
dará	IGb?
dará _ a	JGb<
dará lugar	JGb<
dará lugar a	JGb<
das _ #	<@:k
das _ bei	3Cq-
das _ bis	AJ3m
das _ damit	>Ec=
das _ die	;G[U
das _ entfällt	BfA7
das _ für	P_:H
das _ geht	bIE?
das _ haben	e<B;
das _ hat	>Ec>
das _ ist	Ka,Q
das _ jahr	7D]M
das _ lastschriftverfahren	DGa?
das _ mit	FNf:
das _ nicht	?K9g
das _ rechnet	fH@;
das _ von	JW>]
das _ wird	IZY6
das _ wurde	TaN-
das _ zahlt	TKX8
das _ übernimmt	UH]<
das _ überweist	aKN9
das bequeme	DGa?
das bequeme lastschriftverfahren	DGa?
das essensgeld	dGE?
das finanzamt	aTH<
das geld	a6BP
das geld nicht	BC5h
das ist	@X@X
das jobcenter	d8T4
das jobcenter zahlt	TKX8
das jobcenter überweist	aKN9
das jugendamt	a>PE
das jugendamt übernimmt	VIX@
das konto	?D9i
das lastschriftmandat	8Fo2
das original	A3m4
das sepa	FMh4
das startgeld	DaZ0
das verfahren	MZX7
das verfahren damit	>Ec=
das verfahren ist	aS5F
das verfahren wurde	CaBG
das verwarnungsgeld	VJ]3
das war	HZ@O
das wasser	NOb>
dass	95Ka
dass sie	MC0j
dat	F0:p
dat _ #	@F;f
dat _ de	9BYR
dat _ niet	B@_I
dat _ op	dAL?
dat _ zo	]E?I
dat er	eL>=
dat er op	eL>=
dat het	CMEa
dat is	YB;a
dat kan	AL=c
dat u	78aO
dat u de	>D^J
dat wij	_BM?
data :	8KCh
data : #	8KCh
data _ #	RS@P
data _ emissione	6E_X
data addebito	bIH?
data addebito #	bIH?
data di emissione	6E_X
data fattura	<C^H
data scadenza	5MMk
data scadenza #	5MMk
datant	DWY9
datant _ le	DWY9
date	PCFc
date !	gM?;
date #	HHEb
date # #	FHFd
date : #	^I?L
date _ #	XH;W
date _ :	=FBh
date _ agre	]MJ@
date _ facturation	ANCd
date _ facture	HJ:d
date _ invoice	MLAa
date _ issue	DMMa
date _ jan	<MFe
date _ pay	IJaB
date _ payment	FI?b
date _ prélèvement	sL8.
date _ service	;C_I
date _ this	9KZQ
date and	CN<h
date as	]MJ@
date as agre	]MJ@
date by	EN@e
date d'envoi	=EDg
date de	a@0R
date de facturation	ANCd
date de facture	HJ:d
date de prélèvement	sL8.
date du	fM:C
date for	CE?e
date for payment	GIAa
date limite	=IIc
date of	4EQd
date of invoice	MLAa
date of issue	DMMa
date of service	;C_I
date of this	LO>d
date on	GJ=d
date shown	PJf5
date with	:NaI
dated	4bEK
dated #	5hJ>
dated # june	H_?H
dated _ #	IFBa
dated _ june	H_?H
dated _ may	Ha;O
dater _ signer	BNd?
dater et	BNd?
dater et signer	BNd?
dati	;?9i
dato	(S8m
datore	^=HH
datore _ lavoro	^=HH
datore di	^=HH
datore di lavoro	^=HH
datum	-@YZ
datum :	@F<l
datum : #	BI>h
datum _ #	>F>m
datum _ :	<Gj9
datum splatnosti	GFEa
datum unterschrift	>Cf;
datum van	B>ZS
datum vystavení	EFDa
dauer	HHBa
dauerauftrag	a-i(
dauerauftrag _ den	BIg9
dauerauftrag _ diesen	dAB=
dauerauftrag _ noch	FGe9
dauerauftrag deckt	b@F<
dauerauftrag deckt diesen	dAB=
dauerauftrag läuft	FGe9
dauerauftrag läuft noch	FGe9
dauerfreigabe	dG6C
dauerfreigabe aktiv	_H<E
daughter	68>p
daughter _ director	=DGc
daughter funeral	=DGc
daughter funeral director	=DGc
davanti	;?8f
davon	7>Ka
davon unabhängig	@H]K
davon unberührt	LMg:
day	EGFc
day #	@KEa
day _ march	CMDd
day _ off	G[Q@
day _ receive	IKg;
day _ the	@J@g
day _ ¤	EJBb
day as	aHHA
day charg	B@>e
day cool	G[Q@
day cool off	G[Q@
day for	DJBe
days	8MQ[
days #	ADCh
days _ #	@A>m
days _ :	HMGa
days _ date	MLAa
days _ grace	IJ@c
days _ on	=Kb@
days _ this	JM?c
days after	eC2H
days ahead	CAEc
days before	EJe?
days from date	MLAa
days in	GD7h
days net	FM=c
days of	FECe
days of grace	IJ@c
days of invoice	HMb?
days of the	ML-s
days please	EFdA
daño	?Qf:
dbc	?DIf
dbc zorgproduct	?DIf
dd	t;j"
dd #	oAS-
dd # #	hCY1
dd _ #	p@Q+
dd _ date	hL=:
dd _ refer	?Ib?
dd _ unpaid	ALc?
dd collection	hL=:
dd collection date	hL=:
dd on	dIa4
dd ref	_IQ?
dd ref #	_IQ?
dd return	:Ii<
dd return unpaid	ALc?
de # #	b>6H
de # %	;<]O
de # :	9IS]
de # a	BJ<i
de # ab	eNC<
de # abgebucht	aNDH
de # de	YV3Q
de # e	_DX1
de # euro	]K@N
de # f	BMaC
de # h	C<^K
de # mois	AMDa
de # recibido	YJT;
de # se	;MeB
de # y	aGBH
de # zzz	A@cA
de :	3>fB
de : #	GNAa
de _ !	7VB_
de _ #	MI8c
de _ %	;<]O
de _ :	PFc=
de _ ;	X<DV
de _ ?	CDBa
de _ a	CUBa
de _ ab	eNC<
de _ abgebucht	aNDH
de _ abonnement	GJg9
de _ af	L9bD
de _ al	U@2^
de _ annulé	Bx>'
de _ anterior	:Ci5
de _ anticipé	JJi5
de _ aplicada	D8n:
de _ art	dE:O
de _ aseguradora	KI0h
de _ así	:YWA
de _ au	9[MK
de _ avant	@G=f
de _ avec	^C:T
de _ aviso	@<aH
de _ avoir	aBFN
de _ banque	EIg:
de _ belastingen	BaE@
de _ betaald	LGa;
de _ betaalt	d;V(
de _ betal	9LYa
de _ betalen	H8aM
de _ bij	?Ag9
de _ blijft	:/]L
de _ cargaremo	CHa?
de _ carte	_?U9
de _ casa	9aBE
de _ celle	M@aK
de _ cette	D_4a
de _ ci	;OaI
de _ code	BHDa
de _ commande	cT=:
de _ commune	Be9K
de _ compañía	XI<Y
de _ compte	aCX*
de _ con	Y5IW
de _ confiance	O=IX
de _ consommation	5<a^
de _ consulta	cAAC
de _ contributie	[HS<
de _ cotisation	P<CX
de _ courrier	?WOP
de _ cuando	2E_U
de _ cubre	dFC=
de _ cuenta	QN[<
de _ cuota	<3_W
de _ daarvan	?<7h
de _ dag	aLY8
de _ dan	9HaG
de _ declaración	R?LR
de _ dekt	>Ie>
de _ dekte	e@<>
de _ del	+1[b
de _ derecho	aAAE
de _ dernier	_C>J
de _ des	=DMa
de _ descontado	gE=9
de _ dette	;aAL
de _ deuda	@>bN
de _ die	c::P
de _ directo	>LfC
de _ domiciliación	HLj:
de _ dossier	>IOa
de _ dus	=DSS
de _ détruire	Ia@?
de _ días	>EVP
de _ e	_DW3
de _ eerst	KKk5
de _ el	2YVT
de _ en	7]<b
de _ es	=:_a
de _ especial	EMY?
de _ est	NX]&
de _ esta	@?e@
de _ estimado	JAeA
de _ está	JBg1
de _ et	V=<_
de _ euro	]K@N
de _ exercice	HC@c
de _ f	BMaC
de _ factura	^WM0
de _ factuur	6:gR
de _ familia	9Li=
de _ famille	4Kk>
de _ fauvignac	PLV?
de _ fecha	:FaK
de _ fianza	q;69
de _ fidélité	EGEa
de _ geen	9[a:
de _ ging	Hb>D
de _ gracia	5McN
de _ gracieuse	H?d<
de _ h	C<^K
de _ ha	@IN]
de _ hacerlo	FG>c
de _ halen	aKF@
de _ hebben	@>e<
de _ heeft	a<<T
de _ helaa	I=_H
de _ het	3@iB
de _ hora	IIe9
de _ incasso	BEeE
de _ int	kK?4
de _ is	<Nf>
de _ komt	5X[H
de _ krijgt	d6W/
de _ kunt	L7eG
de _ la	O-RY
de _ laat	7gA?
de _ lacroix	WHU@
de _ le	Q;NV
de _ les	DD<d
de _ línea	_G>D
de _ maanden	@KUQ
de _ mag	C<h7
de _ matrícula	]ER=
de _ mutuelle	Y@2W
de _ n	0G_W
de _ naar	XG7X
de _ nadat	IM?a
de _ ne	7]_8
de _ neemt	ZH@Q
de _ ni	EAAa
de _ niet	K^@S
de _ nota	Y=X7
de _ note	?<S_
de _ notification	I?aI
de _ nómina	cEN6
de _ o	^H=M
de _ of	7KFd
de _ offert	9dT=
de _ om	DE8h
de _ onder	FEAb
de _ ou	GLd>
de _ over	5c@L
de _ paga	kG;7
de _ pago	PCX9
de _ paie	jG8;
de _ para	7C4q
de _ parcial	I=cF
de _ part	c9GK
de _ partielle	C;e@
de _ pasada	bED?
de _ pasado	LJ_@
de _ payant	;GcA
de _ payer	<BRX
de _ pendiente	?_EE
de _ pensión	r?D)
de _ período	^K9U
de _ pinnen	AEi6
de _ plaza	<KaL
de _ por	BhAH
de _ pour	9CQ_
de _ prochaine	:KhA
de _ précédente	;He?
de _ présentation	IQY7
de _ póliza	GOf2
de _ público	E=:f
de _ que	_4RA
de _ recibida	:H;g
de _ recibido	[CV1
de _ recibo	:FgH
de _ regularizar	JJe9
de _ relance	F;_O
de _ rellenar	JM^@
de _ renta	:T:a
de _ restant	PEa4
de _ reste	8Aj=
de _ règlement	=BU]
de _ réservation	@GaK
de _ saldo	fEC8
de _ sans	Fi6?
de _ schort	HIi3
de _ schrijven	RH_5
de _ schuld	D^S:
de _ seguro	QH8]
de _ sera	>H_L
de _ servicekosten	Ga:@
de _ será	dNC;
de _ si	A,m:
de _ signée	TF=[
de _ sin	Gp41
de _ somme	>ZCT
de _ sont	aB8[
de _ sous	LLf>
de _ su	FH@a
de _ succession	KD]7
de _ sur	4>dT
de _ tarjeta	H=NV
de _ tasa	CeC?
de _ te	DAm9
de _ termijn	a9f6
de _ terug	>?g=
de _ teruggeboekt	=HUW
de _ terugvragen	IMc<
de _ tot	FDj6
de _ totalité	JWP>
de _ transferencia	:J^N
de _ trimestre	_8U5
de _ tussen	DIaA
de _ u	f@3V
de _ uit	cB=I
de _ un	^IJ;
de _ une	FE;g
de _ va	mC53
de _ vergoedt	JAe3
de _ verser	CHc<
de _ vervaldag	EMi6
de _ vervalt	?_R7
de _ volledig	LC5d
de _ voor	_E/a
de _ voorheff	VIa5
de _ vos	?EUV
de _ vous	EaME
de _ was	ADg>
de _ werkdag	]G<U
de _ worden	cDQ6
de _ wordt	j:EC
de _ ya	9[<a
de _ zelf	C5iB
de _ zero	S8X:
de _ ziet	>a?E
de _ zijn	DjH.
de _ zit	eC<@
de _ zona	NM_>
de _ zonder	IHaC
de _ zzz	A@cA
de _ à	A@Mb
de _ última	GJaA
de aanbetal	I8b3
de aanmaningskosten	AaO7
de aanmaningskosten zijn	EaA>
de aanslag betalen	JFaC
de aanslag is	HbBB
de abono	8w.=
de abril	SZW?
de abril de	=HI_
de achterzijde	CLa?
de adeudo	m;I-
de adeudo directo	>LfC
de afreken	WH_8
de afschrijv	c>HE
de afvalstoffenheff	RCd0
de agua	8DYX
de alquiler	?E?b
de antelación	DCbF
de app	4CbJ
de apremio	@>UT
de arts	WDT;
de automatische	6IcO
de automatische incasso	9JaQ
de autor	a?X4
de avería	<K<j
de baja	6_BR
de baja a	C^?T
de baja el	=aJG
de balie	[<U>
de banco	LJa:
de bank	]J];
de barra	@ENX
de bedenktijd	@aQ9
de bedenktijd opgezegd	FaJ@
de bedragen	>a8U
de begrot	B8d@
de belast	PMa:
de belastingdienst	;aUC
de beschikk	BaU;
de bestell	@@i9
de betaaltermijn	5<dU
de betal	b3GK
de betal uit	cFA:
de betal van	P9^,
de beugel	]EV>
de beugel van	]EV>
de bewindvoerder	bGA>
de bezorger	bAM:
de bijdrage voor	YCS7
de boedel	[?[6
de boete	GcP8
de boete blijft	HCc>
de boete is	Eb@>
de borg	a6Z9
de borg terug	B?k4
de bulletin	eB:B
de bulletin de	eB:B
de bundel	;MUU
de buren	9a8W
de cada	aL;P
de cada mes	aLAF
de cadeaubon	_Aa6
de caja	hJ:@
de cancelación	>:[N
de cancelación :	IKaB
de cargo	aIa)
de cargo :	gK?;
de cargo en	aNJ?
de carte	<0Cf
de carte de	C?6f
de categoría	EMY?
de categoría especial	EMY?
de ce	aQH=
de ce courrier	?WOP
de ce mois	V]A<
de ce rappel	JDcG
de ce trimestre	^>T8
de ces	^G=J
de cette	_XK2
de cette dette	AaF?
de cette facture	UPU%
de cette relance	G<dE
de chaque	YJX7
de chaque mois	YJX7
de chf	UBZ?
de chf #	UBZ?
de chèque	t=94
de circulación	DF@c
de cliente	?b>M
de cobranza	BG=e
de cobro	5CdN
de cobro #	UB<R
de combustible	>?Lb
de comedor	J<I^
de commande	CJDa
de compensación	>ITT
de compensación de	>ITT
de compte	U>;Z
de compteur	GR@a
de consumo	H?[R
de contravention	=U;Y
de contravention est	Ef@2
de contributie	ZSN;
de contributie van	Ba8[
de conveniencia	;JSZ
de corte	=HN]
de cotisation	6aZ3
de cotisation est	GJ_?
de creditcard	YCO?
de creditcard die	YCO?
de crèche	QA]:
de créance	JeK9
de crédit	9mT=
de crédit #	Gh?8
de crédit partielle	C;e@
de crédito	/oO0
de crédito aplicada	D8n:
de crédito parcial	I=cF
de crédito por	@YX8
de cuota	?^[4
de cursu	X<QE
de dag	;IMa
de dag nadat	IM?a
de dag van	FMc<
de dato	D:>e
de demora	DG;e
de denuncia	E?<d
de derde	HJ<b
de descuento	3HXP
de desistimiento	JLg6
de deuda	:4aJ
de deurwaarder	GK>b
de deux	DE7j
de devolución	=ISR
de devolución #	JFg7
de devolución del	GCi4
de diciembre	7<WW
de domiciliación	0GbQ
de domiciliación :	GLc=
de domiciliación de	>LfC
de domiciliación rellenar	JM^@
de domiciliation ?	KLa@
de donación	>a<D
de donativo	AcB:
de door	fG;C
de door u	fG;C
de dos	DDi8
de dos cuota	CEcE
de dossier	7NcA
de dossier offert	E>h7
de douane	DbC>
de durée	HAaB
de décembre	<C;i
de déplacement	Wa?;
de eerste	cAEE
de eerste op	jI><
de eindafreken	>HbB
de emisión	AJIb
de empresa	fL;@
de enero	[F4W
de enero a	ALKb
de enero de	OG:^
de enero el	KNe<
de enero se	cND>
de envío	3?hG
de envío zero	8?i:
de esta	nL76
de esta factura	oA>-
de este	_[D=
de este año	WWK9
de este trimestre	UCR<
de expensa	H9Y_
de factura	1]a/
de factura en	KI?_
de facturation	ANCd
de facture	5eT7
de factuur	6/bY
de factuur van	?:Mb
de factuur zelf	H@TV
de faire	^JJ:
de faire un	_JH;
de familia	B6bU
de febrero de	^D2O
de fondo recibida	:H;g
de formation	aIDB
de frai	7i?@
de frai de	?][1
de garage	OGa:
de garage rechtstreek	aJ?G
de garantie	T4UL
de garantie ne	?>k7
de garantía	Q>]D
de garantía a	@HaA
de gast	UCT9
de gasto	EDe;
de gemeente	e5S4
de gemeente betaalt	hA@6
de gemeentelijke	=[Z7
de gestion	A@XR
de gestorneerde	[HS<
de gestorneerde contributie	[HS<
de glace	ZKS<
de glace :	ZKS<
de hacer	7Kh@
de heer	;@;k
de hele	X<UC
de helft	.Aq;
de helft tussen	DIaA
de hogar	VL;a
de honor	EaC@
de hugo	cF;D
de huur van	[F9U
de incasso	PCe2
de incasso gaat	ENb@
de incasso teruggeboekt	=HUW
de incasso van	eAP/
de iva	G@Da
de janvier	5E7i
de juin	_KC?
de juiste	:d@?
de julio	V?=S
de julio de	TF<V
de junio	VUV=
de junio de	=DEe
de junio y	_WN0
de justice	B@>g
de kachel	F]@I
de kas	6GCf
de kassa	c@S2
de klant	+Pg9
de kliko	WL]8
de kosten	-KbK
de kosten daarvan	?<7h
de kosten van	F@n/
de kosten zijn	7aWB
de kroon	aJFA
de l'aide	@@f:
de l'an	]F@G
de l'association	G_@D
de l'avis	?DJ]
de l'avis :	CKBc
de l'eau	C>>g
de l'impôt	PEa4
de l'impôt restant	PEa4
de l'élève	CJAa
de l'étude	CI@c
de la #	>Ga:
de la aseguradora	KI0h
de la carte	bI9V
de la casa	9aBE
de la commande	bGC?
de la compañía	XI<Y
de la consommation	7?aJ
de la consulta	cAAC
de la cuenta	8IbD
de la cuota	7<m:
de la declaración	R?a3
de la entidad	DCc:
de la factura	F]R?
de la facture	F>ZP
de la familia	9Li=
de la famille	4Kk>
de la fecha	>JbB
de la fianza	l=9?
de la línea	_G>D
de la matrícula	^ES9
de la mutuelle	fA2K
de la notification	I?aI
de la nómina	]EV8
de la pensión	oB>/
de la prochaine	;NfE
de la póliza	<Ta?
de la renta	:T:a
de la succession	KD]7
de la tarjeta	QDY>
de la tasa	CeC?
de la totalité	JWP>
de laatste	Jee,
de las	%LhR
de lectura	>:cJ
de ledenvergader	>ABd
de ledenvergader is	BEBb
de leur	GDaC
de leverancier	9J:g
de linde	DCDa
de llav	4CKe
de lo	AAGa
de los	>1aL
de los que	>KaE
de loyer	aCV5
de léo	aIM7
de maand	fF;E
de machtig	C5]N
de machtig die	ZI:W
de mai	NG[>
de mandat	JOaC
de mantenimiento	a=7V
de mars	d>Y"
de mars :	aHR5
de marta	TGW@
de marzo cargaremo	CHa?
de marzo de	]B8L
de marzo y	aE=E
de matrícula	FI@^
de mayo	^XI7
de mayo de	V:6S
de mayo y	CFf:
de mes	aJI;
de mme fauvignac	PLV?
de mme lacroix	WHU@
de mois	WKY?
de monteur	@Jh7
de multa	B>V^
de mutualiteit	^IV<
de más	9;]Z
de naheff	;gN5
de namur	f<;?
de nieuwe	_@BN
de no	86Lb
de no hacerlo	FG>c
de no regularizar	JJe9
de non présentation	IQY7
de nota	Z6D[
de nota is	^V<P
de nota van	X4PT
de notariskosten	^BL?
de notaría	bEG:
de notre	=RWI
de notre facture	KYS>
de notre note	B?d>
de nous	2NcL
de nous en	B[X8
de nouveau	D=n6
de novembre	PH5a
de noviembre	K?C_
de nuevo	0<g=
de obra	5NNZ
de obra #	CFAe
de officier	EZR;
de officier van	EZR;
de oficio	_^9=
de oficio con	cB@?
de onroerende	VIa5
de onroerende voorheff	VIa5
de onroerendezaakbelast	?I_K
de opdrachtgever	D=_L
de ortodoncia	:d;I
de oude	A<]J
de ouder	SEb5
de ouderbijdrage	aFM0
de ouderbijdrage voor	aFK6
de overige	<Aj7
de pagar	3;lC
de pago :	aD]8
de pago la	JIaB
de pago no	Y:DT
de pago que	ALg6
de pago y	Oa6H
de paiement :	hHBE
de paiement anticipé	JJi5
de paiement du	H]M>
de participación	HGGa
de participación #	HGGa
de patiënt	/;bR
de patiënt :	CKe;
de payer	5>M^
de plaat	B@aB
de plaat van	B@c=
de plazo	;Or,
de plazo :	JIc?
de plazo así	<ZX>
de plus	>c?E
de port	7:]S
de port zero	7@m0
de post	>CK]
de poste	?Aj4
de praktijk	P38l
de premie	K:g<
de premie kan	KMk2
de premie wordt	iE?9
de propietario	Y=8Z
de proximité	?Jh8
de prueba	Ha;K
de prélèvement	^@a-
de prélèvement #	SHa;
de prélèvement :	fJ_-
de prélèvement à	6KTb
de punto	2BRY
de qr	BHDa
de qr code	BHDa
de quatorze	IHe9
de quatorze jour	IHe9
de que	:D6q
de quien	aK@D
de rappel	>9Ec
de receptie	]M^7
de recett	Ec=A
de recett annulé	Ec=A
de recette	8Hb4
de recette annulé	Ir+E
de recette est	Jc?J
de rechter	B@TV
de recibo	1_?R
de recibo pendiente	IGg8
de recouvrement	T@NP
de recouvrement :	GIBa
de regant	GADa
de rejet	7S^G
de rejet de	;Dl1
de reken	_2AR
de reken gaat	bMAE
de reken van	]D7M
de relance :	J]@K
de remise gracieuse	H?d<
de rent	SDW<
de rent :	SDW<
de reserva	?5dS
de rest	0@jE
de rest komt	<Ak7
de resterende	=ZIN
de resterende schuld	D^S:
de retard	4SLW
de retard :	GK/n
de rien	aDCD
de règlement	K<aI
de référence	G@@c
de régler	8?hK
de régler #	GN_>
de régler celle	M@aK
de régler la	8Hl:
de résiliation	C?QW
de résiliation pour	JCa?
de rôle	EFHa
de saldo	8IbK
de sancion	EDfA
de sangre	B?Bd
de scolarité	>E@d
de seguro #	GH<e
de septembre	>Ig;
de servicekosten	[DN?
de servicio	A==g
de ski	cH@=
de socio	fB:C
de soin	@?Bd
de sortie	;CAe
de staat	^C<G
de su	e8IG
de su cuenta	cCU"
de su declaración	PN;a
de su factura	=NhA
de su fianza	cGA?
de su pago	PCY2
de su pensión	aEO:
de su póliza	P@b7
de su seguro	QH8]
de sus	X8[E
de sus derecho	bAAB
de sustitución	WN>X
de séjour	TD9^
de tarifa	@_;G
de taxe	UW5Q
de tegenpartij	cH??
de tegenpartij betaalt	aMBG
de termijnen	OLa@
de tier	:Bj6
de tier payant	;GcA
de tout	b=2I
de travaux	:Ae>
de tráfico	@9WY
de tu	nD61
de tva	];BM
de tweede	S9k:
de universiteit	OM_;
de vecino	EIaA
de vencimiento	JIDa
de venta	CBCa
de verenig	b=F-
de vergoed	7Eo/
de verhuurder	PYS1
de verhuurder betaalt	d==H
de verkoopopbrengst	_IL?
de versement	NM^:
de verser	?DYT
de vervaldag	bIFF
de verzeker	:Br4
de verzekeraar	i?C5
de verzekeraar heeft	aBK>
de verzekeraar van	eH:@
de viaje	_BK>
de virement	JD=a
de volledige	h>;9
de vorder is	dZ4>
de vorige	>5q7
de vorige factuur	8JjA
de vos	K2Ia
de vos paiement	aIF<
de votre	e8MC
de votre abonnement	GJg9
de votre avoir	aBFN
de votre banque	EIg:
de votre carte	RAh%
de votre compte	aCX*
de votre confiance	O=IX
de votre part	g:I=
de votre règlement	CCaA
de waarborg	_I;R
de waarborgsom	R;_7
de website	?J@c
de wederpartij	OEY;
de werkgever	cF>>
de woningcorporatie	aLQ9
de woningcorporatie betaalt	aLQ9
de zaak	4OZY
de ¤	M[:Z
de ¤ #	M[:Z
deadline	2IBl
deal	kCB4
dear	??>v
dear _ and	HGCb
dear customer	IDAa
dear mr	GIIa
dear parent	DHGa
dear tenant	DJCa
debe _ en	AJFa
debe _ usted	GHd:
debe abonar	NUd+
debe abonarlo	@He@
debe abonarlo en	DLaE
debe nada	gM6&
debe pagar	<Ho1
debe pagarla	IKa=
debe pagarla usted	JKa=
debeka	_GP<
deberá	:;^N
deberá _ ante	HH_@
deberán	FLg9
debit	w@Q*
debit #	iE;9
debit :	dAQ7
debit : ¤	oL59
debit _ #	~C6#
debit _ :	SCh-
debit _ be	cO>D
debit _ bill	cG;Q
debit _ cheque	2NmD
debit _ credit	HNc@
debit _ do	^DS7
debit _ first	cOJ;
debit _ for	ULb4
debit _ has	GJcE
debit _ held	OG]<
debit _ not	I9?a
debit _ on	aLd1
debit _ please	?GXS
debit _ return	GLl3
debit _ save	FNa@
debit _ set	GJm0
debit _ the	iK^)
debit _ up	GIh5
debit _ us	<L_L
debit _ will	4MiC
debit _ with	WKZ5
debit _ you	CLbA
debit _ your	eGM>
debit account	dL?A
debit and	FNa@
debit and save	FNa@
debit automatically	dJ=I
debit call	JNa?
debit call us	JNa?
debit cancell	EIi;
debit cancell by	MNa@
debit card	>Kp3
debit card cheque	2NmD
debit customer	V;Y:
debit customer will	>MaE
debit date	gJ?;
debit date :	aK@A
debit direct	^EN?
debit does	KHp4
debit does not	KHp4
debit for	eL>?
debit from your	^LP>
debit guarantee	DNaC
debit held	>Me>
debit instruction	SEi,
debit instruction for	ULb4
debit instruction has	GJcE
debit instruction held	SGX>
debit is	?LXN
debit is the	HNc=
debit of	bB5V
debit of #	]E9Y
debit on	gJK8
debit on #	aIY1
debit on the	cOBB
debit or	HNc@
debit or credit	HNc@
debit order	oID1
debit payer	SDT+
debit payer :	HJ]3
debit please	YGT=
debit please do	dH<D
debit return	=JQT
debit so you	KM^<
debit start with	WKZ5
debit the	dL>D
debit to	jI=8
debit to your	fIC9
debit was return	GLl3
debit we	8MK_
debit we'll	8Om=
debit will	]LQ=
debit with	=NWV
debit with us	=NWV
debit you	ENbD
debit your	eNG>
debit ¤	aL<U
debit ¤ #	aL<U
debita	_>9Q
debita _ su	bLG;
debita de	Q><Y
debita de su	bLG;
debitada	eNA=
debitará	hLD;
debito _ #	WA[=
debito _ di	?GDa
debito _ ora	CGa=
debito di	<KaV
debito residuo	;<8g
debito zero	d=;H
debito è	S?KT
debito è di	?GDa
debito è ora	CGa=
debitore	9FLc
debt	:RZE
debt _ #	?ICf
debt _ off	^Q@=
debt and	L^@I
debt off	G[W6
debt written	^Q@=
debt written off	^Q@=
dec	DA6j
dec #	M?9]
dec # #	<DCj
dec _ #	;DBl
dec _ you	IMf9
dec thank	INf8
dec thank you	INf8
decade	Gl3O
decaduto	CGa=
december	@C;o
december #	IC7i
december # #	KCDa
december # and	CLMa
december :	VI:X
december : ¤	IJ:a
december _ #	L?1l
december _ and	CLMa
december _ is	L<aH
december _ we	?L^T
december _ ¤	FI9e
december and	>?Ek
december is	@@]G
december ¤	<H:i
december ¤ #	<H:i
decid	DT[>
decid _ to	HUU@
decid not	HUU@
decid not to	HUU@
deckt	r1@"
deckt _ beitrag	XCQ@
deckt _ betrag	cJ:E
deckt _ rechnung	[>KD
deckt die	O=]1
deckt diesen	dAB=
deckt diesen beitrag	XCQ@
deckt diesen betrag	cJ:E
deckung	Z6b6
deckung zurückgegeben	IMa@
declan	C@@a
declar	F=Id
declaración :	4IXU
declaración _ la	<[<X
declaración de	<[<X
declaración de la	<[<X
declaratie	Q_Q0
declareren	aAQ/
declareren _ behandel	[JP?
declareren deze	[JP?
declareren deze behandel	[JP?
declin	"3~<
declin _ #	+?iA
declin for	BKe=
declin jan	AL;f
declin jan #	AL;f
declin so	HNd;
decorsi #	JKb>
decorsi # giorni	JKb>
decorsi _ giorni	JKb>
decorso	EHCa
decreto	6cBF
decreto ingiuntivo	A>WQ
dedotta	>?g>
dedotto	b8R7
dedotto dal	j:7:
deducible	^Ca4
deducido	_9T>
deduct	l=]"
deduct _ #	RL]@
deduct _ source	aH>A
deduct _ the	LGf6
deduct _ your	mDE/
deduct at	aH>A
deduct at source	aH>A
deduct from	iCT%
deduct from the	LGf6
deduct from your	mDE/
deduct ¤	RL]@
deduct ¤ #	RL]@
deductible	>HJc
deduction	d6]/
deduction :	dI8A
deduction _ #	4JI]
deduction _ source	9Cj8
deduction at	9Cj8
deduction at source	9Cj8
deduction cover	ZD_7
deel	"*~G
deel _ #	9NfK
deel _ de	;KgC
deel _ u	DFb@
deel _ uw	J;bB
deel betaald	2;n7
deel gecrediteerd	@9l6
deel terug	GKe<
deel van	;Gm0
deel voor	J;bB
deel voor uw	J;bB
default	@D;g
defaulter	AKJb
defendant	@ABd
defendant :	BBCc
definitieve	=4gE
definitiva	98hF
defunto	R<OQ
degenza	DAEa
degli	92Ya
dei _ #	8<En
dei _ :	BDc@
dei genitori	_=GH
dei lavori	@[a1
dein	V;;^
dein _ die	CLe:
dein lehrbetrieb	VHQ;
deja	?aMB
deja _ efecto	DbH:
deja sin	DbH:
deja sin efecto	DbH:
dejada	GcA?
dejada _ efecto	GcA?
dejada sin	GcA?
dejada sin efecto	GcA?
dejó	Y@V6
dejó de	7Lj:
dekk _ en	MKaC
dekken	gFA/
dekt	m:=,
dekte	e@<>
dekte _ hele	e@<>
dekte het	e@<>
dekte het hele	e@<>
dekten	ZCN7
dekten _ verbruik	WEP<
dekten het	_EH:
dekten het verbruik	WEP<
del #	;UMW
del # %	:SYH
del # al	@EOa
del # de	?OXO
del # dicembre	FCAb
del # febbraio	Fd=I
del # gennaio	f?N9
del # giugno	8i?<
del # maggio	ZPS6
del # marzo	3BgN
del # novembre	EB?c
del _ %	:SYH
del _ ;	YT@R
del _ al	@EOa
del _ conductor	WDT:
del _ copre	5MaV
del _ de	ePDB
del _ del	XAa/
del _ di	X:BY
del _ dicembre	FCAb
del _ en	TG=a
del _ febbraio	Fd=I
del _ gennaio	f?N9
del _ giugno	8i?<
del _ importe	C>cE
del _ in	8GiA
del _ la	^D9X
del _ le	Cf8@
del _ maggio	ZPS6
del _ marzo	3BgN
del _ no	=Xe(
del _ non	;Dl:
del _ nos	aFB>
del _ novembre	EB?c
del _ per	YGU4
del _ por	MG?^
del _ que	aD?O
del _ regalo	PJW<
del _ s	FFCa
del _ salvo	DEj6
del _ sanitario	I_P;
del _ sin	FSW8
del _ social	AHBa
del _ totale	BDaD
del _ trimestre	F>ZN
del _ va	PKc@
del _ voluntario	aL?J
del _ y	@b3]
del _ ¤	)Gw7
del asegurado	7Ai9
del asegurado :	=Mn5
del ayuntamiento	[EK?
del año	KOd=
del bajío	DDCa
del banco	A>PZ
del bono	c?<B
del bono social	AHBa
del buono	PJW<
del buono regalo	PJW<
del campo	@IGb
del canone	E@U[
del cliente	.USU
del cobro	]V?D
del comprador	:CK]
del comune	f3E@
del comune di	]F>M
del condominio	a@3X
del contador	AF=e
del contatore	CB=h
del conto	aCe-
del contrario	cMD<
del contratto	;8m8
del costo	BAd>
del credito	R8QW
del defunto	[IU5
del deposito	=Hf;
del deudor	HNaC
del dipendente	<Kf@
del día	OFo#
del día #	PGn#
del envío	Kj8@
del estado	TCc=
del hogar	SGa6
del huésp	@MbE
del irpf	TY7T
del mandato	=Gf;
del mes	D:UX
del mes de	TD@a
del nido	PCW@
del otro	WDT:
del otro conductor	WDT:
del paciente	->P[
del pagamento	/[c-
del periodo	P=d:
del periodo voluntario	aL?J
del plan	fF@7
del precio	cAK3
del presente	GLCa
del primer	1HX[
del primer trimestre	1HX[
del propietario	5aVN
del próximo	6Kh>
del puerto	@EBc
del recibo	H7m1
del recibo :	U<]%
del saldo	:Dj6
del segundo	^F8[
del segundo trimestre	bG;M
del seguro	e;1K
del semestre	cH?=
del servizio	ZET<
del servizio sanitario	QEU@
del ssn	hG7;
del sur	=?@f
del titular	]93V
del trabajo	]=V1
del tratamiento	CG?a
del tratamiento de	CG?a
del valle	FGFa
del vehículo	eF@9
del veicolo	<Dg:
del último	JBj3
delen	?=Cd
delet	<fC:
delinquent	AC<h
delinquent after	CCEa
deliver	7G>i
deliver #	?MGd
deliver # #	@MKa
deliver _ #	>KIc
delivery	;AJd
dell'addebito	@Cg>
dell'agenzia	DHe;
dell'anno	ZH;[
dell'app	]BM?
dell'art	D@VR
dell'art #	D@VR
dell'art # dpr	HBaA
dell'art _ dpr	HBaA
dell'assicurato	5D^N
dell'assicurazione	hH:6
dell'assistito	CBg9
dell'assistito _ #	9JeB
dell'assistito ¤ #	9JeB
dell'autorità	=C;f
dell'avvenuto	G>e<
dell'avvenuto pagamento	G>e<
dell'avviso	B@QX
dell'azienda	cA=A
dell'ente	jF>2
dell'idraulico	=Di6
dell'inquilino	7Ef<
dell'intero	=gK4
dell'ospite	3Dj>
della	CAaO
della _ #	EV@Z
della _ :	Y>LQ
della _ banca	;KfF
della _ di	2FY]
della _ elettronica	HFdA
della _ n	GbAD
della _ non	A?g>
della _ per	;K^T
della _ precedente	[8S1
della _ verrà	cM=K
della _ è	XBW?
della bolletta	W3SK
della bolletta precedente	]:L:
della cartella	FaF@
della controparte	dK?>
della famiglia	7LeD
della fattura elettronica	HFdA
della fattura n	NaEH
della luce	cH;B
della polizza	^A9K
della presente	K@YI
della prestazione	DDn0
della retta	<aYD
della ricevuta	<ATW
della spesa	>HaT
della sua	1DbM
della tari	KK^?
della tassa	GZK>
della visita	:Ak6
delle	7.oB
delle _ già	IKaB
delle _ precedenti	ELf6
delle bollette	>Jo-
delle bollette precedenti	ELf6
delle entrate	8D^U
delle rate	EAf=
delle tasse	bJB=
dello	Y<IR
dello stato	VEX<
delma	k?,S
delta	S;]=
deltour	bCBH
delà	:>Fg
delà _ #	INj4
delà de	ILe>
delà de #	INj4
dem	^3PL
dem #	=AaR
dem _ #	AD7k
dem _ :	?Fs0
dem _ am	fK@@
dem _ der	>Eb?
dem _ des	YWH8
dem _ die	ILa@
dem beiliegenden	HIaC
dem ihnen	aIDG
dem konto	:DSW
dem konto der	BJe:
dem nächsten	aCS6
dem uns bekannten	@LI_
dem vorjahr	7@f@
demand	"WPP
demand _ money	CDa>
demand _ payment	CM_5
demand for	<Hb8
demand for money	CDa>
demand for payment	CM_5
demand notice	G@d=
demande	2Nj;
demande _ la	FGaA
demande _ paiement	@fZ&
demande _ remise	H?d<
demande de	3a_<
demande de paiement	@fZ&
demande de remise	H?d<
demande montant	E@aE
demander	ACaI
demandez	?Dj>
demandez la	KLa@
demandé	Nc?B
demandé à	GZ<V
demeure	62WR
demeure de	FJ:g
demora	9=4o
demora _ #	=@<g
demá	9NfG
den #	7>@o
den _ am	D?:e
den _ auf	<TQP
den _ bereit	dH;K
den _ betrag	YRQ<
den _ bitte	::La
den _ buchen	PL?T
den _ der	@Cm7
den _ diesmal	JNc<
den _ enthalten	UEZ8
den _ fristlo	JJ<c
den _ für	TTU7
den _ haben	^ZB2
den _ im	AFEa
den _ in	[IS>
den _ nicht	-Xf@
den _ rechnungsbetrag	AaDD
den _ rechtzeitig	aHU:
den _ so	M?h7
den _ tagen	cS@C
den _ trägt	WFa/
den _ vollständig	l@3;
den _ vom	@VSF
den _ von	kR5A
den _ zahlen	:Kf=
den _ zahlschein	<BQY
den _ zahlt	VHQ;
den _ ziehen	aMH?
den _ zur	DId?
den _ zwischenzeitlich	KEaE
den auftraggeber	ICa<
den auftraggeber bitte	ICa<
den beitrag	_RK;
den beitrag für	SY<J
den bescheid	BVa3
den bescheid vom	EWV<
den betrag haben	T]=<
den betrag in	WKZ?
den betrag nicht	>a^*
den betrag zu	_G<S
den betrag zwischenzeitlich	KEaE
den eigenanteil	KNa?
den hund	X<=a
den jahresbeitrag	DGaC
den kredit	IDgB
den kurs	VHQ;
den kurs zahlt	VHQ;
den mieter	g??9
den mindestbetrag	DFe=
den monatsbeitrag	[JT6
den monatsbeitrag von	RN[:
den nebenkosten	UEZ8
den nebenkosten enthalten	UEZ8
den neuen	BIg9
den nächsten	eT<<
den nächsten tagen	dT=<
den rechnungsbetrag	a>TN
den rest	?FYN
den schaden	aLC@
den selbstbehalt	ZGP=
den strom	>HWY
den verbrauch	UBS=
den versicherer	[K;X
den vertrag	G>F_
den vollen	UaD?
den vorgang	E_>M
den weg	GJa@
den weg zur	GJa@
den zoll	Eb@@
denegada	)3~'
denegada por	?Ch4
deni	)8v4
deni claim	0Ej?
denise	DE<b
denplan	YJS<
denplan _ payment	YJS<
denplan monthly	YJS<
denplan monthly payment	YJS<
dent	A@Ef
dentaire	@L<a
dental	:E=r
dentistry	DEEa
dentro	3VGZ
dentro _ los	>E7j
dentro _ plazo	=_b5
dentro de	4[OP
dentro de los	>E7j
dentro de plazo	=_b5
denuncia	97Sa
departamento	N<<b
departamento de	O==a
department	V:>[
department for	CIbK
department of	X;8a
dependencia	>HRV
deportivo	>a<F
deposit	D9[Z
deposit #	<MGd
deposit # %	>OJa
deposit :	aG5_
deposit : ¤	aG5_
deposit _ #	-G]V
deposit _ %	>OJa
deposit _ :	DLj4
deposit _ balance	AJf8
deposit _ hold	WM[=
deposit _ with	=IcD
deposit _ ¤	88aS
deposit held	M=e:
deposit held ¤	7?k7
deposit is	BHa>
deposit paid	=KN[
deposit receiv	*@kQ
deposit receiv ¤	2?r*
deposit we hold	WM[=
deposit you	S@RM
deposit ¤	4IbF
deposit ¤ #	4IbF
depositar	ALHc
deposito	N8m5
deposito _ :	[JO>
deposito _ non	CEaF
deposito cauzionale	V=b2
deposito cauzionale :	[JO>
deposito cauzionale non	CEaF
depositó	aJAB
depot	GM@a
dept	@;Bd
depto	?DDf
depto #	@DEe
depui	09[e
depui _ #	?D>g
depui _ la	=DdE
depui le	>C<h
depui le #	?D>g
depósito	ZD].
der #	]87U
der _ #	^Q,U
der _ :	Zf2;
der _ ab	bHL9
der _ abgebucht	ALc<
der _ abgezogen	eG=;
der _ am	KB3e
der _ befreit	Gd^1
der _ bei	@DWU
der _ beitrag	YE;Z
der _ betrag	MSU<
der _ bezahlt	W@V@
der _ bleibt	;EVV
der _ der	88Ld
der _ die	<8k@
der _ einbehalten	hA9;
der _ für	?B@f
der _ geht	dGN3
der _ hat	5aTC
der _ ihr	AJh8
der _ in	]A?O
der _ ist	RIa6
der _ konnte	@KHa
der _ liegt	eHA8
der _ läuft	@C?b
der _ möglich	0EdB
der _ nicht	,3Ua
der _ rechnung	@<v/
der _ verrechnet	P9[/
der _ vollständig	SBa8
der _ vom	<TQN
der _ von	Z;9^
der _ wegen	GBbC
der _ werden	?MaK
der _ wieder	;L_N
der _ wird	S_E>
der _ wurde	VXM>
der _ zahlung	IGaC
der _ zu	><j;
der _ zur	bB>F
der _ zurück	DKd:
der _ zurückgegeben	?Lh=
der _ übernimmt	R6SM
der abbuchung	KK^?
der abholung	]GT;
der antrag	FEbA
der antragstellung	dE<?
der app	]CL:
der arbeitgeber	9Eo1
der bank	;=aS
der bank zurückgegeben	?Lh=
der beitrag wird	W]@:
der bescheid	@ZU:
der bescheid vom	CUZ2
der bescheid wird	JO]8
der betrag abgebucht	ALc<
der betrag bei	ADc?
der betrag wird	V<Z/
der betrag wurde	jB4C
der bis	MLb@
der buchung	[;Z6
der einspruch	A:aN
der einzug	@Kh6
der erste	UG;_
der frist	JId=
der fristgerechten	IGaC
der fristgerechten zahlung	IGaC
der förderverein	i7A6
der förderverein übernimmt	YAV<
der gebührenbescheid	?h88
der gebührenbescheid wird	Bc=>
der hinterlegten	cH<?
der jahresabrechnung	^?L=
der jahresabrechnung ergibt	XCT>
der jahresbeitrag	_F<J
der kasse	j3J+
der kassier	[??Q
der kaution	^CS8
der kaution einbehalten	aG@D
der krankenkasse	8@OZ
der krankenkasse nicht	:@M[
der kurs	PJa:
der kurs ist	PJa:
der käufer	VEV=
der kündigung wegen	HCd<
der letzten	=DUV
der letzten rechnung	FGbA
der mandatsreferenz	aLFA
der mieter	1Fl8
der mitgliedsbeitrag	M_M2
der mitgliedsbeitrag von	OH^?
der mitgliedsbeitrag wird	FaA:
der neue	K?b>
der neue betrag	K?b>
der nächsten	F;n0
der nächsten rechnung	DBi;
der pension	WE^@
der posten	GYP;
der praxi	EHi7
der rechnung vom	H<NX
der rechnungsbetrag	]RG7
der rechnungsbetrag wird	aHCF
der rechnungsbetrag wurde	VZ?<
der rente	bFC=
der rest	7IXX
der rest ist	;Mh<
der rezeption	iKA6
der rückseite	O?[H
der semesterbeitrag	?En/
der stadt	@E<d
der verein	V<U:
der verein übernimmt	V<U:
der vereinsbeitrag	YHS?
der vertrag	?<Gc
der volle	AZV8
der vorschus	F@SS
der vorstand	;U;[
der vorstand hat	CbA=
der wasserhahn	FH?a
der werkstatt	8ATW
der widerspruch	A:TS
der zahlung	9@P[
der zuzahlung	A^P;
der ögk	R>Z7
der überweisung	IM>b
derde	EB:f
derdebetaler	m?85
derdebetaler :	m?85
derdebetaler : het	bM@G
derdebetaler _ het	bM@G
derdebetalersregel	P-i&
derdebetalersregel toegepast	lC0>
derecho	D8Ia
derecho _ autor	a?X4
derecho de	F8I_
derecho de autor	a?X4
deren	9Ih<
dernier	O4WN
dernier _ reçu	BK>f
dernier avis	HE4k
dernier jour	^K<P
dernier paiement	CH6k
dernier rappel	A8d>
dernière	RFd<
dernière _ à	BHaA
dernière facture	>CeG
dernière échéance	>G^J
derrama	b3?L
derrama _ #	W@:O
derrama _ ascensor	XHa>
derrama _ el	BFDa
derrama _ la	VAT8
derrama ascensor	>LKa
derrama de	Q?PQ
derrama de la	VAT7
derrama del ascensor	XHa>
derrama para	AFCa
derrama para el	BFDa
derzeit	FEEa
des	C?Pa
des #	?C:i
des _ #	5Y@b
des _ :	0Se=
des _ d'acte	FH@a
des _ d'inscription	=_M=
des _ de	7@Q_
des _ der	E9h9
des _ haben	9Fh8
des _ vor	JFd9
des _ zahlt	JJ^?
des _ à	>CUR
des ausweis	A@bA
des charg	<Yc2
des class	_ID@
des class vert	_ID@
des copropriétair	IM>c
des dons	BcB=
des droit	=_M=
des droit d'inscription	=_M=
des frai	P?H[
des frai de	?HZN
des jahr	GNaA
des somm	=BSQ
des somm à	=BSQ
des tanneur	FKIa
des unfallgegner	]FP9
des unfallgegner zahlt	JJ^?
des verfahren	V;^.
des widerruf	MCj5
des érabl	EGFa
desatasco	TF[7
descontada	m7K0
descontada _ ayuda	>Ko/
descontada de	jE3<
descontada la	1Hv+
descontada la ayuda	>Ko/
descontado	s9N#
descontado :	;KaE
descontado : #	;KaE
descontado _ #	;KaE
descontado _ la	jB99
descontado _ planilla	aBAA
descontado _ saldo	=NcJ
descontado _ su	aKBB
descontado de	uB01
descontado de la	jB99
descontado de su	aKBB
descontado por	aBAA
descontado por planilla	aBAA
descontado su	=NcJ
descontado su saldo	=NcJ
descontamo	?H[T
descontar	5Im5
descontará	jG<>
descontará _ la	gJE9
descontará de	kHB7
descontará de la	gJE9
description	9:;l
description _ price	?D@b
descrizione	B=>d
descuenta	c<M2
descuenta _ nómina	[@M>
descuenta _ su	ZGP>
descuenta de	_DM:
descuenta de su	ZGP>
descuento	a'CV
descuento _ #	B=TV
descuento _ la	;Li<
descuento _ nómina	nB:*
descuento _ pago	@HQT
descuento _ planilla	e@C0
descuento de	>HAa
descuento en	_HM9
descuento por	]2f"
descuento por planilla	e@C0
descuento vía	hC=5
descuento vía nómina	hC=5
desde	8Q@f
desde _ #	Da8T
desde _ fecha	LOb>
desde el	DO1a
desde el #	G]9P
desde enero	:Ll4
desde la	>GPU
desde la fecha	LOb>
desea	>GTW
desestima	F=eB
desestima _ recurso	F=eB
desestima su	F=eB
desestima su recurso	F=eB
desestimada	DEi4
desestimado	F7g?
deshalb	6bS>
deshpande	DAFa
desistimiento	:jT*
desistimiento _ no	;n46
desistimiento aceptado	Ch8<
desistimiento aceptado no	Ch8<
desististe	<ZX>
desististe _ de	<ZX>
desk	U7LS
despacho	DE=d
desplazamiento	?>Bf
despué	G+YX
despué _ #	D;bE
despué _ su	O@SK
despué de	W/A]
despué de su	O@SK
despué del	>:h@
despué del #	D;f@
despué el	BIc<
dessou	@5WY
dessu	NCAb
dessu _ espèc	YKP=
dessu en	YKP=
dessu en espèc	YKP=
destinatario	R8;a
destinatario :	=D@g
destinée	@h2=
destinée au	Dc8?
destra	FJAa
destroy	Bj>7
detach	=>RV
detach _ return	HE@b
detach and	HE@b
detach and return	HE@b
detail	56Nb
detail _ you	JAe>
detalle	T<7b
detratta	)?v9
detratto	2Br:
detratto _ questa	=KaH
detratto il	@GaD
detrazione	34bK
detrazione fiscale	@CLY
dettaglio	C::b
dette	NdC?
dette est	iD7:
deuda	QbG;
deuda :	/5XN
deuda : ¤	37aI
deuda _ :	e:D7
deuda _ de	JS,h
deuda _ en	EDbC
deuda _ no	;UTI
deuda _ por	Qh51
deuda _ ¤	37aI
deuda anterior	82aN
deuda condonada	/r2/
deuda condonada por	=f<>
deuda es	?G=d
deuda extinguida	Wa=6
deuda extinguida por	Wa=6
deuda pendiente	a'a"
deuda pendiente :	e:D7
deudor	S4e5
deudor :	a6;M
deurwaarder	GK>b
deutsche	:DEh
deux	?:Ko
deux _ sur	jB1C
deux ans	HF=b
deux fois	9DaD
deux mois	EH8g
deux reçu	U=[1
deuxième	eE<E
devant	CCaD
devant _ tribunal	ICaA
devant le	CCaD
devant le tribunal	ICaA
deve _ entro	DNCb
deve _ niente	XZ@D
deve _ ¤	>=dB
deve anticipare	aJ?F
deve fare	S7b6
deve incassare	VIW?
deve pagare	OW@V
deve versare	X;HW
deve versare ¤	D@gI
devez	KaS<
devez _ #	:BaG
devez _ rien	P_<A
devez payer	KNb=
devez plus	XS@F
devez plus rien	XS@F
devez rien	SYB1
devi	3WMV
devi _ #	8:fB
devi _ le	>=aE
devi _ ne	Li>5
devi _ vaut	Lb@@
devi accepté	<<aH
devi accepté le	??aC
devi gratuit	I@7d
devi ne	Lb@@
devi ne vaut	Lb@@
devient	Q4YO
devient exigible	?9RZ
devolucion	D9La
devolucion de	EAn/
devolución	H=QU
devolución #	@;aR
devolución # ¤	JFg7
devolución _ #	77eD
devolución _ irpf	aAG<
devolución _ recibo	A<q1
devolución _ ¤	JFg7
devolución de	V9a/
devolución del	U=b1
devolución del recibo	F@l3
devolver	aa="
devolver el	9En;
devolverá	FCi6
devono	2Ks:
devono utilizzare	2Ks:
devuelta	7C1p
devuelto	"bs7
devuelto #	E@i5
devuelto _ #	E/l5
devuelto _ por	AEe:
devuelto _ recibo	3CeL
devuelto _ su	"cb[
devuelto el	@;]Q
devuelto el #	W;@a
devuelto el recibo	3CeI
devuelto por	'6ad
devuelto por su	*9e]
devuelto vto	6;m3
devuelto vto #	6;m3
deze	[ZL6
deze _ :	7CR^
deze _ ?	H?>c
deze _ al	^IM;
deze _ alleen	i9>@
deze _ betaalt	AMdE
deze _ binnen	dIE8
deze _ en	>J>f
deze _ in	Gi5A
deze _ is	]q1.
deze _ komt	B@c=
deze _ maar	D_E?
deze _ niet	0PaH
deze _ nog	,Gr?
deze _ rechtstreek	lC4<
deze _ staat	k<70
deze _ te	p65;
deze _ u	aPB>
deze _ vervangt	8({-
deze _ volledig	aHBF
deze _ zelf	9Dt/
deze aanslag	9dV5
deze aanslag is	RR<V
deze aanslag niet	8aS2
deze afreken	JaS>
deze behandel	ICf0
deze behandel niet	@Eg6
deze brief	8S<d
deze brief is	Ea;F
deze eindafreken	aa;0
deze factuur als	BJ;a
deze factuur is	_d:.
deze factuur rechtstreek	aD@B
deze factuur vervangt	<,v0
deze herinner	KDbI
deze herinner als	LDbI
deze keer	S<i.
deze keer niet	]>O>
deze les	d3V-
deze licentie	TLX?
deze maand	I]a'
deze maar	HbC;
deze mag	FaG=
deze niet	_S@F
deze nota	^WC=
deze nota betaalt	AMdE
deze nota is	a[:@
deze nota niet	6BhG
deze nota volledig	aHBF
deze nota zelf	=Fm4
deze reken al	_LJ;
deze termijn	?IbC
deze vorder	A[Q>
dezember	439|
dezember #	;C9q
dezember :	WH=Z
dezember : #	WH=Z
dezember _ #	TC8a
dezember fehlt	CLa=
dezember ist	;KTZ
dgn	dKI;
dh	;C>h
dhr	@<Ah
di	BNGb
di #	K;VV
di # euro	8=>k
di # mesi	CI?e
di # ¤	[D[;
di _ a	MU<_
di _ addebito	bG^0
di _ al	;T=a
di _ alla	>D[Q
di _ assolta	@FZM
di _ avviso	V>LO
di _ c	C>bB
di _ che	IBd;
di _ con	@LEb
di _ considerare	IaM6
di _ da	&ag2
di _ dal	;NZO
di _ del	FW?W
di _ della	U<[F
di _ di	89Ua
di _ diretto	>KS]
di _ e	XA't
di _ euro	8==l
di _ fattura	bL6X
di _ fiscale	G:j9
di _ giorni	MM9g
di _ già	YER<
di _ ha	=FdA
di _ il	;>^U
di _ importo	_AM:
di _ in	H?]J
di _ l'importo	<G]M
di _ la	->]W
di _ le	U]^,
di _ legale	VEV;
di _ liberale	@g99
di _ lo	^H<U
di _ mese	XH:a
di _ mesi	@G=h
di _ n	;NYK
di _ nessun	Ea8N
di _ non	@PGW
di _ parziale	GAaB
di _ per	;D^O
di _ pratica	A@f?
di _ priva	J>c>
di _ rata	f:J@
di _ respinta	?8h;
di _ sanzione	D4]N
di _ saranno	LK@^
di _ si	5KdG
di _ sollecito	GKa=
di _ somma	?aW2
di _ sono	ZX:E
di _ sopra	YHR>
di _ tenerne	M^I>
di _ trimestre	X=T7
di _ versamento	]K7_
di _ ¤	e:LB
di _ è	9GUa
di accredito	>[_3
di addebito	aBEA
di addebito diretto	>KS]
di allacciamento	>ZPF
di annullamento	?3v,
di annullamento :	JIaG
di annullamento in	MGa@
di annullamento per	EDa@
di aprile	JFe=
di attivazione	?MS[
di autotutela	GCa?
di autotutela respinta	GCa?
di bolletta	=fB6
di bollo	=?L^
di bollo assolta	@FZM
di bonifica	;BFb
di cancellazione	ICa@
di cestinarla	HaCC
di chf	A]>Q
di chf #	A]>Q
di chitarra	X4DX
di chiusura	IHh7
di chiusura da	LJa@
di cortesia	F9UU
di cortesia della	HGaC
di cortesia priva	J>c>
di credito	H[[,
di credito #	W=W?
di credito a	Mc>J
di credito n	FEaF
di credito parziale	GAaB
di cui sopra	YHR>
di dicembre	S@7a
di diffida	8<aK
di disattivazione	HIaD
di effetto	>k96
di emissione	6E_X
di emissione :	EJ@c
di erogazione	@g99
di erogazione liberale	@g99
di fattura	IBg7
di febbraio	E?j7
di fondi	DAdB
di gestione	<[OE
di gestione pratica	A@f?
di giulia	WEW7
di giustizia	W>Q@
di giustizia a	X@V5
di incasso	IHaC
di lavoro	[2SI
di lite	_8X<
di maggio	c?P+
di marzo	aaJ%
di marzo è	hD:>
di mora	8[JK
di non	BV:U
di non considerare	IaM6
di non tenerne	M^I>
di notifica	>??f
di novembre	DG8h
di nuoto	Ud?8
di nuovo	6W]C
di ottobre :	XIW2
di pace	>WVF
di pagamento	?;YU
di pagamento :	aEZ;
di pagamento n	BE;e
di pagare	>GK]
di parcella	6TCW
di preavviso	=@^I
di prova	>n63
di provvedere	GDLa
di questa	dWC)
di questa fattura	cS9F
di questa rata	XGQ5
di questa somma	B^I<
di questo	W6V@
di questo avviso	V>LO
di questo sollecito	GKa=
di questo trimestre	X=T7
di riscontro	JLb?
di ritardo	CB4j
di ritardo saranno	LK@^
di saldare	<CXR
di saldare entro	OO9f
di scadenza	eV7=
di scadenza rata	iBB9
di segreteria	cFR7
di settembre	2DeP
di sgravio	E>e;
di sospensione	JK?a
di stampa	:^@N
di tenuta	i?=X
di treviso	EHEa
di tutela legale	VEV;
di un	KM=c
di una	??Ka
di valenza	HBaA
di valenza fiscale	HBaA
di valore	FXa=
di valore fiscale	J>c>
di versamento	X8<[
di versamento da	D?c=
diario	AA>c
dic	(DLs
dic #	4H6u
dic # :	>NCe
dic _ #	HLCa
dic _ :	>NCe
dice	A@VV
dicembre	AD,u
dicembre #	GE<d
dicembre :	?@=h
dicembre : #	@D@f
dicembre _ #	<YKO
dicembre quota	H]S5
dicembre quota #	H]S5
dich	DI>c
dichiarazione	2@Th
diciembre	'8Fq
diciembre #	DG<f
diciembre : #	HMf;
diciembre _ #	<GH_
diciembre de	DI<c
diciembre de #	DI<c
did _ cover	GNf9
did not	:_LO
did not cover	GNf9
didn't	<YMN
die #	Y<TE
die # euro	N@a?
die _ abbuchung	dI@<
die _ abgelehnt	7GdD
die _ an	DG?b
die _ angeben	GIo.
die _ auf	b7JG
die _ aus	7aRF
die _ bei	aHN8
die _ bereit	ZDP>
die _ beträge	QHZ;
die _ bij	WER<
die _ bitte	=7m7
die _ bleibt	:<]K
die _ das	CIj6
die _ de	=GaL
die _ den	@KaH
die _ der	.RUV
die _ des	b5N=
die _ die	dJ=D
die _ direkt	UIU5
die _ durch	>BLa
die _ ein	FH@a
die _ eine	@DdC
die _ entfällt	>j85
die _ erfolgt	cH>@
die _ erstattet	C?d?
die _ euro	N@a?
die _ fassung	Ga?A
die _ forderung	a?X9
die _ für	^C<Y
die _ fürs	bDDE
die _ gilt	:AN[
die _ haben	OdB2
die _ hat	kBF1
die _ hinfällig	JGbA
die _ ihr	>KaG
die _ ihrer	/;q8
die _ in	]B9X
die _ komen	K:RY
die _ lastschrift	XLX?
die _ leider	J6cO
die _ mit	A>OZ
die _ nach	ICj9
die _ nicht	-(sH
die _ noch	;AFa
die _ nr	?aV1
die _ nur	6=hQ
die _ ons	>Bj1
die _ op	GD5d
die _ rechnung	;:mH
die _ schon	dLR0
die _ selbst	?BaG
die _ sind	8>aL
die _ storniert	HBaI
die _ trägt	_DL3
die _ vom	5aLO
die _ von	8hW8
die _ ware	KK8d
die _ werden	aHEM
die _ wird	=aPJ
die _ wurde	X_=>
die _ wurden	bF>C
die _ zahlen	JMa@
die _ zahlt	eIC4
die _ ziehen	WZ9J
die _ zu	;?[S
die _ zum	<E?e
die _ zur	@;WR
die _ übernimmt	o0I*
die aan	4Gl5
die abbuchung	HFf5
die abbuchung von	:KiA
die abschläge	NGc8
die alte	>BeA
die alte rechnung	@JcC
die behandlung wurde	RBa?
die beitragsforderung	=h8:
die beitragsrechnung	HbF;
die beitragsrechnung vom	HbF;
die bestattungskosten	[IO=
die beträge	:JL_
die datum	<aNO
die erstattung	<>VV
die erstattung durch	>BLa
die erste abbuchung	dI@<
die folgenden	JEb<
die forderung	CdL8
die forderung ist	aYF2
die forderung wird	ZW>H
die forderung wurde	ATa>
die frist	EH?c
die frühere	E:eA
die fälligen	RJU>
die fälligen beträge	RJU>
die gebühr entfällt	@e==
die gebühr ist	B@UP
die geldstrafe	ZE>Q
die gelieferte	KK8d
die gelieferte ware	KK8d
die geplatzte	XLX?
die geplatzte lastschrift	XLX?
die gerichtskosten	eF?;
die grundsteuer	Y;a:
die haftpflicht	aI@@
die haftpflicht des	aI@@
die hausverwaltung	aDCC
die heimkosten	]AY;
die hundesteuer	F7aV
die hälfte	4Gj@
die hälfte der	=Ie?
die is	D:g?
die karte	ZF7^
die kaution	@=g?
die kaution wird	:AcI
die kosten	c0V-
die kosten der	KEb7
die kosten des	[?U3
die kosten trägt	TIT:
die kosten übernimmt	a;M4
die krankenkasse	BADa
die kundennummer	LJa@
die kursgebühr	TJa7
die kündigung	==9h
die lastschrift	?I[I
die lastschrift vom	GMi5
die letzte	YIa:
die letzte rate	YId6
die mahngebühr	;Ra-
die mahngebühr haben	@SX;
die mahngebühr nicht	J3kD
die mahnung	8lA6
die mahnung ist	Gb@;
die miete	a?HL
die miete direkt	SLT=
die miete für	^E?N
die na	H@aA
die na #	H@aA
die nachnahme	V?a0
die nachzahlung	cY?5
die niet	EDaB
die nog	KGb=
die notarkosten	VEV=
die nächsten	PKa?
die pflegekasse	Z@HS
die pflicht	C@QU
die pflicht zur	C@QU
die prämie	jOC8
die prämie wird	T]?C
die rechnung bereit	ZDP>
die rechnung ist	RNW5
die rechnung nr	?aV1
die rechnung selbst	ECc?
die rechnung vom	C@NZ
die rechnung wurde	YZ<A
die rechtsschutzversicherung	aBO7
die restlaufzeit	A?XS
die restlichen #	GMm2
die rohrreinigung	aIM?
die schlussrechnung	DEm4
die schule	NF@Z
die sicherheitsleistung	7DgG
die sie	W8SU
die steuer	=bGC
die stornierte	E<eG
die stornierte rechnung	E<eG
die u	a>IA
die u bij	XER9
die van	(3fP
die versicherung	CEl0
die verwarnung	HKaA
die ware	?8UQ
die wir	E@o2
die zahlung	P7]F
die zahlung ist	EAbA
die zeit	M@[Q
die ögk	b?J@
die übrigen	EFc<
dieci	;7UW
dieci _ dalla	MLc>
dieci giorni dalla	MLc>
dienen	:X6d
dienst	34Pi
dienstag	?FAc
diensten	?DH^
dient	EiD2
dient _ nota	?KcB
dient deze	>MeD
dient nur	b@?G
dient u	ENaG
dies _ als	B=RU
dies _ bitte	IWV8
dies _ ist	f3I;
dies _ keine	Ed;C
dies _ wurde	KC7e
dies ist	?XY=
dies ist keine	Ed;C
dies schreiben als	B=RU
dies schreiben bitte	IWV8
dies schreiben wurde	KC7e
diese	ZLZ6
diese _ bitte	6Hm9
diese _ ersetzt	?,x0
diese _ ist	Cp&L
diese _ schon	OIY?
diese _ weg	Fc>@
diese _ wurde	dh45
diese _ zwei	HE=a
diese abrechnung	8bW7
diese hier	JLc3
diese mahnung	HGa?
diese rechnung	jTM*
diese rechnung ersetzt	?-t6
diese rechnung ist	Ck8?
diese rechnung schon	OIY?
diese rechnung weg	Fc>@
diese rechnung wurde	_k66
diese rechnung zwei	HE=a
diesem	E<LZ
diesem jahr	TJc9
diesem schreiben	<AOX
diesen	TO^3
diesen _ bitte	D?aC
diesen _ nicht	-Uf6
diesen abschnitt	E?aD
diesen abschnitt bitte	E?aD
diesen beitrag	WCT?
diesen beitrag nicht	:FhA
diesen betrag	ZMS6
diesen betrag nicht	5X^<
diesen vertrag	KHd=
dieser	eIDD
dieser _ :	k@54
dieser _ ersetzt	G:d?
dieser _ gilt	H?WO
dieser _ ist	oM.6
dieser _ nicht	9FfC
dieser _ wurde	Ca@@
dieser abrechnung	DbA?
dieser bescheid	@J_D
dieser bescheid ersetzt	G:d?
dieser bescheid gilt	H?WO
dieser betrag	VC8]
dieser gebührenbescheid	Ac=?
dieser rechnung	j.L.
dieser rechnung ist	m:5A
dieser rechnung nicht	9FfC
diesmal	H@aJ
diesmal _ sie	DNf:
diesmal müssten	DNf:
diesmal müssten sie	DNf:
diez	@FVP
diferencia	.=^Z
diferencia a	7FXY
difetto	AG?a
difference	P<LX
differenza	G2e<
diffida	36R^
différence	2=eJ
digitale	I>WS
digitale machtig	REa7
dimissioni	H]S6
dimissioni ricevute	H]S5
dinero	L2Ja
dinero _ más	F;f@
dinero de	B;iC
dinero en	>C@c
dinner	S;WL
dinner money	ZAZ:
dinsdag	PA=a
dinsdag #	UF@T
dipendente	c=I1
diputación	cD<M
dir	7_DQ
dirección	=?9k
dirección de	AC>f
direct	m@P6
direct _ :	:EaU
direct _ and	FNa@
direct _ call	JNa?
direct _ cancell	EIi;
direct _ card	2NkK
direct _ customer	V;Y:
direct _ date	dNH<
direct _ does	KHp4
direct _ guarantee	DNaC
direct _ held	>Me>
direct _ instruction	NEg4
direct _ is	?LXN
direct _ of	UJ<a
direct _ payer	SDT+
direct _ please	aDL:
direct _ votre	jL7B
direct _ we	8MK_
direct _ we'll	8Om=
direct _ will	]LQ=
direct _ with	=NWV
direct _ you	?NcI
direct _ your	aNZ:
direct claim	bN?I
direct debit	]@TB
direct debit :	8FYY
direct debit and	FNa@
direct debit call	JNa?
direct debit cancell	EIi;
direct debit card	2NkK
direct debit customer	V;Y:
direct debit date	dNH<
direct debit does	KHp4
direct debit guarantee	DNaC
direct debit held	>Me>
direct debit instruction	NEg4
direct debit is	?LXN
direct debit of	UJ<a
direct debit payer	SDT+
direct debit please	YGT=
direct debit the	]N>P
direct debit we	8MK_
direct debit we'll	8Om=
direct debit will	]LQ=
direct debit with	=NWV
direct debit you	?NcI
direct debit your	eOIB
direct lsv	_BU0
direct lsv votre	aN?G
direct postfinance	e?:>
direct to	VOU@
directamente	~7/'
directamente _ la	aF@C
directamente a	l>87
directamente a la	aF@C
directamente al	h@A4
directamente la	bL?D
directamente su	aHED
directement	~87%
directement _ l'hôpital	RKX>
directement _ votre	iJ?=
directement par	hA7A
directement sur	aNK@
directement sur votre	aNK@
directement à	k>?2
directement à l'hôpital	RKX>
direction	HAAa
directiva	;Wa4
directiva _ ha	AcB?
directiva le	Cf8B
directiva le ha	Cf8B
directiva no	H3kD
directly	s:;1
directo	m8G.
directo _ la	lK5:
directo sepa	]FL?
director	V?@T
direkt	l;I.
direkt _ dem	KCa<
direkt _ ihrer	jJ8?
direkt ab	JJ]<
direkt an	g=1G
direkt in	@Ip-
direkt mit	[CQ5
direkt mit dem	KCa<
direkt mit ihrer	kK7@
direktverrechnung	S?W:
direktverrechnung _ der	S?W:
direktverrechnung mit	S?W:
direktverrechnung mit der	S?W:
diretta	V7W1
diretta :	eD<@
diretta _ il	Z@<W
diretta salda	aKBB
direttamente	~,6%
direttamente _ lei	OH]?
direttamente al	e?=@
direttamente dalla	dC?<
direttamente la	aF@G
direttivo	=YPF
direttivo _ ha	?e@;
direttivo le	@i4?
direttivo le ha	@i4?
direttivo non	J4kB
diretto	Y:SE
diretto _ conto	bKS8
diretto _ non	^GM;
diretto da	cIC9
diretto lsv	VH9W
diretto non	4ITW
diretto non attivo	:IPW
diretto sdd	aLAE
diretto sepa	OG]9
diretto sul	aK]8
diretto sul conto	aK]8
diritti	_3MI
diritti _ segreteria	cFR7
diritti d'autore	[C_9
diritti di	a8HN
diritti di segreteria	cFR7
diritto	<=Ma
diritto allo	FE=d
diritto di	@AbI
disattivazione	EHg=
disc	GCCa
discapacidad	?Xc6
discharg	?ACg
discharg _ #	@EGe
discharge	^F7X
disconnect	9K^N
disconnection	EA>e
discount	"XYP
discount _ #	@<Db
discount of	GFa?
discount of #	GFa?
discount zero	*#|"
disculpe	8aBX
disdetta	7:aU
disdetta _ dovuto	N?_H
disdetta _ mancato	J9hF
disdetta in	A<j>
disdetta per	I8l=
disdetta per mancato	J9hF
disdetta ricevuta	3;Fc
disdetto	9Ra<
disdetto _ ritardo	HEa?
disdetto in	FAe:
disdetto in ritardo	HEa?
disguido	An40
dismiss	1pW,
dispatch	LaAC
dispense	?J_F
dispense _ cotisation	EVV;
dispense _ de	E?o/
dispense de	DUX6
dispense de cotisation	EVV;
dispense pas	D;aN
dispense pas de	E?o/
dispiace	GX>T
disponibile	Y?=c
disponibile #	<BHg
disponible	5?@q
disposal	CAFb
disposez	@EWS
disposez _ quatorze	JJa>
disposez de quatorze	JJa>
dispositivo	K<e8
disregard	NaI>
disregard _ bill	7Cc:
disregard the	aGF:
disregard this	5BeF
disregard this bill	7Cc:
distacco	@J@e
distinti	Z=<R
distinti saluti	Z=<R
distribución	9BEi
district	7;;n
district council	FCEa
dit	Y[E>
dit _ #	gIP2
dit _ ;	=I_S
dit _ aan	mD67
dit _ binnen	LO>a
dit _ de	T=KR
dit _ een	>G[L
dit _ geen	6aN/
dit _ is	WXN3
dit _ niet	3a5N
dit _ ons	HG?_
dit _ op	aEGA
dit _ te	BG;f
dit _ u	fK5D
dit _ uw	ZBO;
dit _ van	bE?E
dit _ voor	2/t<
dit _ vóór	DK>b
dit bedrag	U8B_
dit bedrag binnen	LO>a
dit bedrag niet	AKaN
dit bedrag vóór	EM@a
dit binnen	aIR7
dit binnen #	aIR7
dit deel	J;bB
dit deel voor	J;bB
dit gedeelte	G7f@
dit gedeelte voor	G7f@
dit in	l?;5
dit is	+W_9
dit is een	>G[L
dit is geen	6aN/
dit is uw	?LaJ
dit jaar	a^3A
dit kwartaal	UBZ2
dit kwartaal is	YCS7
dit met de	aEW6
dit met ons	HG?_
dit niet	)5Ua
dit overzicht	@eJ0
dit voor	aDM9
ditta	i;>B
ditta di	aFCD
ditta non	dD=C
dividendo	ZKU6
dix	=CK^
dix ans	EE?a
dkv	UA]9
dlamini	B@Dc
dm	=Xb=
do	dD9V
do #	:E@l
do _ #	>DHd
do _ :	;JKg
do _ ;	HNaA
do _ collect	aF<P
do _ currently	<FgB
do _ have	FYV<
do _ pay	^a-E
do _ remit	bI82
do _ send	a@5Q
do _ thing	bMI?
do a	]KU8
do it	IJDa
do not	hM:C
do not currently	<FgB
do not have	FYV<
do not pay	^a-E
do not remit	bI82
do not send	a@5Q
do noth	QKc9
do so	EF?a
dob	>FJf
dob #	>FJf
dob # #	>FJf
dob _ #	>FJf
doble	;A:i
doc	@R=V
doce	K@=c
docket	<EEf
doctor	Ea/a
document	:lB<
document _ conserver	HAaB
document non	KaD:
document à	HAaB
document à conserver	HAaB
documento	[g<;
documento :	6c=a
documento _ #	F#h]
documento _ cobro	Fk@0
documento _ di	B^U<
documento _ es	[a?=
documento _ informativo	eF=8
documento _ no	BaFE
documento _ un	f:=>
documento _ valido	GYO:
documento _ válido	Hg;@
documento de	9a3T
documento de cobro	Fk@0
documento es	j5;<
documento es un	f:=>
documento informativo	AaEE
documento informativo no	BaFE
documento no	ReD1
documento no es	[a?=
documento no válido	Hg;@
documento non	F]K:
documento non valido	GYO:
documento privo	B^U<
documento privo di	B^U<
documento solo	f3I8
documento ¤	DVR7
doe	X?RL
doe je	GIaC
doen	Z:FW
doen het	_EQ5
doen we	HC;b
does	.:bQ
does _ pay	;Gf?
does not	/<fK
does not pay	;Gf?
doesn't	1;a[
doesn't _ this	@@aR
doesn't _ to	?Hh7
doesn't put	EAe9
doet	?GRV
doet u	@IWP
dog	?>Eb
dogana	<d>>
doganale	J_C@
doganali	CaAD
doit	;;[R
doit _ parvenir	GJCa
doit nous	GJCa
doit nous parvenir	GJCa
doit être	?<aH
dolor	EDCa
domain	K<9f
domanda	67Pa
domanda di	E>j3
domestic	?BBa
domestico	;<8k
domicile	=B;e
domicilia _ pago	OOi6
domicilia el pago	OOi6
domiciliación	O9WM
domiciliación :	GLc=
domiciliación _ #	oFS)
domiciliación _ a	>LaG
domiciliación _ adeudo	>LfC
domiciliación _ de	ZCP9
domiciliación _ en	WMT>
domiciliación _ rellenar	EIe:
domiciliación _ y	JM^@
domiciliación bancaria	pB;A
domiciliación de	>LfC
domiciliación de adeudo	>LfC
domiciliación ha	L?gD
domiciliación rellenar	JM^@
domiciliación rellenar y	JM^@
domiciliada	mFD.
domiciliado	i2Z(
domiciliado :	4Ax#
domiciliado : no	IBd4
domiciliado ;	KL3b
domiciliado _ cargo	KKa9
domiciliado _ es	c@FC
domiciliado _ la	gML6
domiciliado _ no	IBd4
domiciliado _ pago	>MdC
domiciliado _ su	eN7H
domiciliado _ tienen	4LlC
domiciliado a	WN7_
domiciliado cargo	eFA>
domiciliado el	MJa;
domiciliado el pago	>MdC
domiciliado en	yA0.
domiciliado en es	bBGE
domiciliado en su	eN7H
domiciliado no	_FI@
domiciliado no tienen	4LlC
domiciliar	<7x*
domiciliar _ recibo	IId=
domiciliar el	EGl0
domiciliar el recibo	IId=
domiciliata	a/HI
domiciliation	b9T;
domiciliation :	Y@@U
domiciliation : oui	bIDB
domiciliation : votre	aO@M
domiciliation ?	KLa@
domiciliation ? demandez	KLa@
domiciliation _ #	oEU+
domiciliation _ :	UET2
domiciliation _ active	fF=?
domiciliation _ demandez	KLa@
domiciliation _ le	8?i:
domiciliation _ nous	XJ?Q
domiciliation _ oui	bIDB
domiciliation _ par	3Jw)
domiciliation _ votre	aO@M
domiciliation active	tA2+
domiciliation active :	fK<=
domiciliation européenne	eE><
domiciliation européenne active	bFA>
domiciliation le	jK<;
domiciliation le #	jK<;
domiciliation refusée	5Gq+
domiciliation refusée par	AJn+
domiciliation révoquée	6>l7
domiciliation révoquée le	8?i:
domiciliato	l3=5
domiciliazione	S3h,
domiciliazione _ attiva	aBO(
domiciliazione _ dalla	<Gi@
domiciliazione _ deve	FMaB
domiciliazione _ non	J?VN
domiciliazione _ stata	ACe@
domiciliazione attiva	i?>2
domiciliazione attiva non	UDN?
domiciliazione bancaria	a?HJ
domiciliazione bancaria attiva	hK8?
domiciliazione bancaria non	1GSX
domiciliazione e	DHj6
domiciliazione non	3Du(
domiciliazione non attiva	7Fm0
domiciliazione non deve	FMaB
domiciliazione partirà	GKaH
domiciliazione partirà dalla	GKaH
domiciliazione è	[@Q?
domiciliazione è stata	ACe@
domicilie	>Er1
domicilie _ cuota	BMb>
domicilie _ recibo	FIaD
domicilie su	AIf;
domicilie su cuota	BMb>
domicilie sus	FId>
domicilio	17-t
domicilié	T)aG
domiciliée	cHB@
domiciliër	i:Y.
domiciliër :	bEO9
domiciliër _ #	u@G*
domiciliër _ de	aLF@
domiciliër _ door	>KcD
domiciliër _ geweigerd	HNh;
domiciliër _ het	QI[;
domiciliër _ op	HA3e
domiciliër gelieve	ZLW>
domiciliër geweigerd	>KcD
domiciliër geweigerd door	>KcD
domiciliër is	XO=^
domiciliër op	nD=7
domiciliër op #	iF?>
domiciliër stopgezet	:>_W
domiciliër uitvoer	fF>;
domiciliër werd	?IVU
domiciliër werd geweigerd	HNh;
domiciliër wordt	gE@A
dominio	B@>d
domizilierung	f7Y3
don	/M1k
don _ nature	CdD:
don _ no	IU>X
don en	CdD:
don en nature	CdD:
don julián	GaV6
don't	UG/h
don't _ a	XH>Z
don't _ by	<HVS
don't _ it	Db<O
don't _ this	Ec@B
don't _ to	aBOC
don't pay	4j:P
don't pay by	<HVS
don't pay it	Dc>B
don't pay this	FdC9
don't send	^JR;
donación	;j5:
donación _ especie	Gc@<
donación en	Gc@<
donación en especie	Gc@<
donat	8q7/
donat _ the	HcG;
donat to	HcG;
donat to the	HcG;
donativo	AcB:
donc	5H]S
donc facturé	G>f=
donc rien	7dBQ
donderdag	QD<X
donderdag #	QD<X
done	ZM-M
done #	;EGk
done _ #	<FHi
donne _ à	JSW@
donne lieu	JSW@
donne lieu à	JSW@
donné	R68a
donné sont	9J@e
dons	BcB=
dont	f@)a
dont quittance	oL0:
door _ #	0t4@
door _ :	-Ir2
door _ bank	3IhG
door _ de	XV3X
door _ te	N:Ea
door _ verhuurder	ZJS=
door _ verzekeraar	LB<_
door _ we	MF^=
door _ werkgever	bG>A
door _ zorgverzekeraar	BHh4
door _ ¤	XIS:
door de	kK3B
door dus	FaEA
door en	XMa:
door factuur	EjB6
door factuur #	EjB6
door het	VVV.
door maar	NF]:
door nota	HbG?
door nota #	HbG?
door ons	:BO^
door patiënt	d?S"
door patiënt ¤	UIS=
door u te	Q<QP
door uw	I@]K
door uw bank	3HfJ
door uw verzekeraar	?D>c
door uw zorgverzekeraar	BHh4
door verzekeraar	P>QP
door ¤	@BCd
door ¤ #	@BCd
doorgehaald	3x3)
doorlopend	gA:6
doorlopende	J>a@
doorlopende _ :	UDR?
doorlopende _ sepa	3FjA
doorlopende machtig	H@b8
doorlopende machtig :	UDR?
doorlopende machtig sepa	3FjA
dopo	;T[E
dopo _ #	@4k8
dopo _ consegna	IMd;
dopo _ del	PJW<
dopo _ pagamento	Z<X/
dopo _ suo	KFY=
dopo il	M_W"
dopo il pagamento	Z<X/
dopo il suo	KFY=
dopo l'utilizzo	PJW<
dopo l'utilizzo del	PJW<
dopo la	<N]I
dopo la consegna	IMd;
doppelt	:x-)
doppelt _ bitte	Cj87
doppelt ausgestellt	GaB@
doppelt ausgestellt bitte	GaB@
doppelt berechnet	Fb?<
doppelt verschickt	Ic?=
doppia	7p36
doppione	5oS*
doreen	<EBf
dort	8GT^
dorthin	?;^L
dos	-ZGa
dos cuota	CEcE
dos mese	AG;f
dos plazo	_Ca1
dos vece	;i5>
dossier	ReM5
dossier #	:8<q
dossier # #	@BEf
dossier :	>=6k
dossier _ #	:=;o
dossier _ au	>=d=
dossier _ recouvrement	WCX8
dossier clos	eO:7
dossier de	T<b0
dossier de recouvrement	WCX8
dossier en	_CG?
dossier est	b@=E
dossier gesloten	De?;
dossier offert	E>h7
dossier transmi	?>c=
dossiernummer	EA@b
dott	@=>h
dott ssa	B@?f
douane	?h;?
double	6u26
double emploi	=fB:
douze	E;^K
douze mois	Q<OR
dovuta	=N[F
dovuta _ intero	>7kC
dovuta per	>7iJ
dovuta per intero	>7kC
dovute	GAf9
dovuti	EHaC
dovuto	JZX5
dovuto : euro	T*a5
dovuto : ¤	/=La
dovuto _ #	/#x.
dovuto _ euro	T*a5
dovuto _ zero	We,D
dovuto _ ¤	/=Lb
dovuto dal	fE@=
dovuto per	?:^O
dovuto ¤	EZ^,
dovuto ¤ #	/#x.
dovuto ¤ zero	We,D
down	85YY
down _ #	@LCd
down _ the	9;iA
down as	INd?
down for	AKCb
download	GGaC
doña	A=Kd
doña marta	OL];
dpa	e=T5
dpto	<;<f
dr	M?1g
dr med	C@Fa
draft	g^W%
draft #	UH]=
draft # #	UH]=
draft _ #	dFc-
draft _ not	f=B<
draft customer	iB<7
draft do	f=B<
draft do not	f=B<
draft not	Al>2
draft of	FGaC
draft on	iLG7
draft on #	eMH<
dragen	CV[9
drauf	8j4@
draw	Y>IP
drawn	d>9F
drawn _ #	?J[R
drawn _ the	jLB6
drawn _ your	?ONb
drawn from	kE->
drawn from the	jLB6
drawn from your	?ONb
drawn on	;GaW
drei	7?Kf
drei jahre	JL:f
drei monate	JM>b
drei monaten	EMBa
drei raten	6GdC
drie	N;-n
drie _ ¤	@MGb
drie keer	<LCe
drie keer ¤	@MGb
drie maanden	?D8j
drie termijnen	fE;G
drinkwater	@<ZX
drip	BFEb
dritte	;CYQ
drive	EE@e
driver	55hP
driver :	8@6l
driver _ collect	:Hj6
driver to	27v)
driver to collect	:Hj6
driver's	bHAA
driver's _ has	bHB=
driver's insurer	bHB=
driver's insurer has	bHB=
droit _ à	>Fg9
droit d'auteur	WIZ=
droit d'inscription	ePL-
droit de	>E@c
drop	?8XY
drop _ the	THa?
drop in	EHaC
drop in the	FIcA
dropp	1PV[
dry	B9Bi
dt	@F?h
dt #	AHAh
du	@KQa
du #	LeOA
du # #	4AZ]
du # :	C<PW
du # au	E@^H
du # décembre	BF<i
du # e	Ic>?
du # février	>a?P
du # janvier	a7[9
du # juin	<Re6
du # mai	[[@E
du # mars	S]T7
du # novembre	EZ5Z
du _ #	1=Vd
du _ :	I-a?
du _ a	8Ji?
du _ ci	TEX=
du _ de	M:PV
du _ die	GNn3
du _ décembre	BF<i
du _ e	Hc=@
du _ février	>a?P
du _ janvier	a7[9
du _ juin	<Re6
du _ mai	[[@E
du _ mars	S]T7
du _ novembre	EZ5Z
du _ précédent	<LfA
du _ public	aBCN
du _ sera	]?b-
du _ vous	^H<O
du _ à	=<h<
du bureau	??]K
du chantier	CGGa
du client	0F|,
du compte	]EY7
du compteur	G=cF
du judo	aGGB
du loyer	ND_6
du lundi	GHBa
du matin	LCAa
du mois	aAQ;
du mois de	XKO>
du mois précédent	<LfA
du paiement	A@_H
du patient	>ABe
du patient :	ALv*
du port	DICa
du présent	IH?a
du rhône	bBJ7
du solde	EHg9
du syndicat	IK@]
du talon	CHh9
du tier	dL;C
du total	==f?
du trésor	aBCN
du trésor public	aBCN
du val	@A;h
du vieux	DCBa
du véhicule	EDf=
dubbel	3{0(
dubbel gefactureerd	?jA6
dubbele	>UTA
duches	CCBc
duda	@@<e
due # april	BM3s
due # february	8JBk
due # jan	FNBa
due # january	GM@i
due # july	IFe:
due # march	<L?l
due :	U;ZC
due : #	@;e?
due : ¤	/AVU
due _ #	0EXa
due _ :	.ZH]
due _ april	BM3s
due _ as	]MJ@
due _ completion	FLc=
due _ credit	VAV<
due _ february	5F@o
due _ jan	DM@c
due _ january	FM@k
due _ july	IFe:
due _ march	<L?l
due _ may	I@[J
due _ payment	dI3a
due _ the	CKaD
due _ week	LOa@
due _ you	^4X<
due _ zero	u8C"
due _ ¤	&8Fh
due after	a@L>
due after credit	VAV<
due amount	FI;c
due at	BKe>
due at the	EMbA
due by	AHBj
due by #	BHFf
due date	KHEa
due date #	9LHn
due date :	2LGt
due date as	]MJ@
due dt	IKBa
due from	Y9_6
due from you	Y9_6
due in	BH@c
due jan	aNBC
due jan #	aNBC
due january	;NGh
due january #	;NGh
due june	DMCa
due june #	DMCa
due may	GLb?
due may #	GLb?
due on	.JR_
due on #	4F@n
due on completion	FLc=
due on receipt	KFa=
due par	HJc;
due rate	:Ek;
due to	WdE4
due today	5:Da
due volte	8i=F
due within	MK9f
due within #	MK9f
due ¤	U:KT
due ¤ #	">Te
due ¤ zero	u8C"
dues	YA7Y
dunmore	@CAc
duplicaat	+Wl"
duplicaat _ uw	<j4<
duplicaat _ verzoek	J6hF
duplicaat op	A2l=
duplicaat op verzoek	J6hF
duplicaat voor	9o-;
duplicaat voor uw	<j4<
duplicado	5eX1
duplicado _ a	G>aA
duplicado _ factura	E<i5
duplicado _ recibo	=Fk5
duplicado a	DJa:
duplicado de	A6^P
duplicado de factura	E<i5
duplicado de recibo	IGg8
duplicado del	?L_E
duplicado del recibo	?L_E
duplicata	-Ji<
duplicata _ facture	CBi4
duplicata _ impayée	JH_:
duplicata _ non	HBb?
duplicata _ pas	4Fa/
duplicata _ vos	Al48
duplicata de	CCg6
duplicata de facture	CCg6
duplicata facture	B<o*
duplicata facture impayée	JH_:
duplicata facture non	HBb?
duplicata ne	4Fa/
duplicata ne pas	4Fa/
duplicata pour	<q06
duplicata pour vos	Al48
duplicate	*mm"
duplicate _ your	>h4<
duplicate bill	:^P;
duplicate for	;k1;
duplicate for your	>h4<
duplicate of	@hN1
duplicate original	D<_P
duplicato	%Xs#
duplicato _ bolletta	C>cB
duplicato _ il	4Eh3
duplicato _ non	D>e<
duplicato _ uso	<l2?
duplicato ad	>f:@
duplicato ad uso	>f:@
duplicato di	ICaE
duplicato l'originale	B>g7
duplicato richiesto	3,r2
duplicidad	3t84
duplikat	7cf+
duplikat für	=h8B
dura	?<:j
durante	:B9k
durante #	CJ@a
durata	;@:i
durata _ contratto	GG@a
durata del	GG@a
durata del contratto	GG@a
durata di	CLCb
durch	oR<4
durch _ #	<o0:
durch _ guthaben	U:Q@
durch _ mieter	^EF>
durch _ nr	Ed?=
durch _ rechnung	Da?I
durch _ versicherung	?CRW
durch _ vom	]g.5
durch den	R+^H
durch den mieter	^EF>
durch die	MQa?
durch die rechnung	Da?I
durch ihr	a5K:
durch ihr guthaben	U:Q@
durch ihre	ZL4[
durch ihre versicherung	?CRW
durch rechnung	>q05
durch rechnung #	Aj4<
durch rechnung nr	Ed?=
durch überweisung	T6e)
durchgeführt	_BJ7
durchschlag	>j;7
durchschlag für	>j;7
during	YJ:a
during the	ZK:[
durée	;=Ta
dus	VWS:
dus _ #	5JQa
dus _ over	aC5X
dus _ u	>Jk9
dus niet	wA.7
dus niet over	eI6G
dus nog	DFbA
dus zelf	;ASX
duty	Y82[
duty _ #	aA=K
duty ¤	aA=K
duty ¤ #	aA=K
dwangbevel	983m
dà	GEb>
dès	N0J^
dès #	GE6f
dès _ de	A9f<
dès réception	@>RX
dès réception de	CCaA
débit	n=W(
débit _ #	cE0F
débit _ :	MBb;
débit _ compte	bJ?B
débit _ dpa	iJ7=
débit _ le	kD::
débit _ votre	aHL?
débit a	OGb@
débit de	aHJA
débit de votre	aHL?
débit direct	c>F@
débit du	bJ?B
débit du compte	bJ?B
débit préautorisé	Q;g2
débit préautorisé :	BCc>
débit préautorisé dpa	iJ7=
débit préautorisé le	aM?E
débit prévu	fC><
débiter	9Ej=
débiter _ compte	?I_L
débiter votre	?I_L
débiter votre compte	?I_L
débiteron	aJI?
débiteron _ compte	aJI?
débiteron votre	aJI?
débiteron votre compte	aJI?
débiteur	U;MM
débiteur :	^A:G
débiteur _ #	9Ei=
débiteur de	DCb<
débiteur de #	9Ei=
débito	v)Z"
débito _ !	@MaE
débito _ :	Z;DT
débito _ dado	C>cJ
débito _ no	h>7B
débito _ rechazado	AHaC
débito _ vto	aL8I
débito _ y	>He?
débito automático	a1[4
débito automático !	@MaE
débito automático :	Z;DT
débito automático dado	C>cJ
débito automático no	h>7B
débito automático vto	aL8I
débito automático y	>He?
débito en	dAU6
débité	~>:"
débité :	o<?1
débité _ #	r;A-
débité _ de	dI@C
débité _ la	aL?F
débité _ votre	aEH?
débité de	lD>;
débité de #	fK<E
débité de votre	aEH?
débité le	eCM7
débité le #	eCM7
débité sur	bEE@
débitée	{2I"
débitée _ #	^DR3
débitée _ le	lJ97
débitée de	oF29
débitée de #	mF2<
débitée le	>Ih9
débitée le #	>Ih9
débitée à	bF=D
débutera	FNf<
débutera à	FObB
déc	4BFm
décembre	@@7u
décembre #	:G5t
décembre _ la	GGc=
décembre nous	He7A
décennale	BBDa
déchet	AECb
décision	=__1
décision de	CaB?
décision du	KYY?
déclarez	;J:g
décommandé	=8_O
décompte	;DDi
déduction	/8t7
déduction :	@J_D
déduction : #	@J_D
déduction _ #	@J_D
déduction _ votre	?Md>
déduction de	8>l;
déduction de votre	?Md>
déduire	9Co1
déduire :	:Di5
déduit	a*n&
déduit :	9Ll;
déduit : #	9Ll;
déduit _ #	2Jp5
déduit _ dû	JDaI
déduit _ la	7>m5
déduit _ reste	LCh=
déduit _ à	LDb4
déduit de	Y9g-
déduit de la	7>m5
déduit il	LCh=
déduit il reste	LCh=
déduit net	BDn4
déduit net à	BDn4
déduit reste	TC]8
déduit reste dû	JDaI
déduit solde	W?X>
déduit solde à	=MbG
déduite	K1aI
déduite _ votre	aBFN
déduite _ à	9Mj9
déduite de	h>?>
déduite de votre	aBFN
déduite reste	9Fn5
déduite reste à	9Mj9
défaut	84Tb
défaut _ paiement	E:t0
défaut de	D:q9
défaut de paiement	E:t0
définitif	8:fA
définitive	IEaB
défunt _ #	7MXZ
dégrèvement	.ll"
dégrèvement _ vous	4jEG
dégrèvement partiel	JKd<
dégrèvement total	1~"&
dégrèvement total vous	4jEG
déjà	N0aI
déjà _ #	?C_G
déjà _ ?	9>]V
déjà _ cette	W>UC
déjà _ zero	/Fo?
déjà payé	P9PU
déjà payé ?	@?SZ
déjà prélevé	PGY?
déjà réglé cette	FEaL
déjà réglé zero	/Fo?
déjà versé	?Fk6
déjà versé #	@Fi8
délai	6FEh
délai _ paiement	FI<c
délai cotisation	KVP@
délai de	@F:i
délai de paiement	FI<c
démarche	aA@N
démarche _ nécessaire	kH89
démarche n'est	oE43
démarche n'est nécessaire	kH89
démission	DWY9
démission datant	DWY9
dépannage	S@a9
départ	0aLR
départ #	@F>d
département	h?=5
dépen	g,a"
dépen nous	a@T;
déplacement	?f9E
déposer	FK7i
déposer votre	HOBa
dépôt	V5RM
dépôt _ garantie	Z8NI
dépôt de	Z8JM
dépôt de garantie	Z8NI
désactivé	FLaA
désignation	F<Ab
désormai	6Aj@
détachable	@DWN
détacher	HEo.
détruire	Fe?=
día #	hHW(
día # ;	PNW?
día # se	INd>
día _ #	?KP^
día _ ;	PNW?
día _ la	=MZO
día _ que	dIB;
día _ sus	LE]2
día de	ACaJ
día de la	>M]M
día del	bL8L
día en	LEa6
día en sus	LE]2
días	:<Pb
días _ #	DM<e
días _ de	LN@a
días _ factura	KN9g
días _ para	JEf<
días _ se	KIBa
días _ sin	J<k4
días a	FN>c
días de	AJ6k
días fecha	KN9g
días fecha factura	KN9g
días natural	?DG_
días natural para	JEf<
días natural se	NN9g
días para	JK<c
días se	FHh7
días sin	@Dk4
días y	KIb@
dû	K6UU
dû #	*;s@
dû # ¤	*;s@
dû :	VS_.
dû : #	";pA
dû : chf	DBf6
dû : néant	d]18
dû : zero	mA5:
dû _ #	"9t>
dû _ chf	DBf6
dû _ le	ABe<
dû _ néant	d]18
dû _ zero	oA2@
dû _ ¤	e<O6
dû chf	SMb:
dû en	=F^G
dû le	;E;f
dû le #	AH=d
dû par	=Ak5
dû par le	ABe<
dû zero	uE-1
dû zero ¤	uE-1
dürfen	@B7i
e	;BKk
e #	<E:p
e # jan	JO?c
e _ #	C<WR
e _ :	3P4n
e _ a	0FeE
e _ da	5Ve9
e _ dalla	EY>Z
e _ de	YH@R
e _ il	<]KK
e _ jan	JO?c
e _ la	8>pA
e _ le	]TT5
e _ non	G>k2
e _ sanzione	GLc1
e _ scusiamo	DXW?
e _ sur	_C@M
e a	7Bl8
e a #	DCj6
e bank	@H]J
e ci scusiamo	DXW?
e del	IJAb
e del #	IJAb
e genoeg	bNB@
e geïncasseerd	cL<E
e i	ZI=U
e i #	[I?Q
e il	<@Af
e imposte	@CAe
e la	FU[<
e la sanzione	GLc1
e le	FGFa
e mail	9_CM
e mensualité	YNW@
e onorari	aBV3
e poi	UFa;
e poi la	FHaF
e può	KEc=
e rate	LGf<
e saldo	u8,,
e se	MH>c
e semestre	BIBc
e sostituisce	EI^9
e sostituisce il	EbAF
e sostituisce la	H+s?
e spese	@B@d
e termijn	1LEq
e transfer	@MAc
e v	DCHf
e va	>EUT
e versement	AE=h
e échéance	b@V5
e échéance le	b@V5
each	a>PJ
each _ the	BMGa
each _ to	DI>c
each _ you	aK?Q
each and	?K^J
each month	aIDE
ean	C>=l
earlier	8>l8
early	<:eC
early _ charge	D@l3
early termination	E@f8
early termination charge	E@f8
earning	PK_=
earning order	ULY=
easiest	HNc=
easiest _ to	HNc=
easiest way	HNc=
easiest way to	HNc=
east	FEIa
easy	8?Qa
eau	G;5i
eaux	<=Cg
eaux du	BB@b
ebill	d+n"
ebill :	J@g4
ebill : paiement	YLL@
ebill _ aktiv	_H<E
ebill _ freigegeben	VG^9
ebill _ lsv	GOaB
ebill _ paiement	YLL@
ebill _ sie	DLaA
ebill dauerfreigabe	_H<E
ebill dauerfreigabe aktiv	_H<E
ebill oder	GOaB
ebill oder lsv	GOaB
ec	[BT+
ec _ bezahlt	iM7>
ec karte	[DP/
ec karte bezahlt	iM7>
ecco	AE;e
echte	Li:<
economiche	BBIa
ed	BDAc
edificio	8?>l
education	a<N<
een	"?Os
een _ die	LHa?
een _ en	DbJ?
een _ factuur	Fg<<
een _ is	=CVW
een _ jaar	ZK_;
een _ kunt	LIt(
een _ met	>W9b
een _ nota	IHb:
een _ op	FECa
een _ reken	=_>O
een _ tot	E2k9
een _ van	I>YN
een _ voor	@HPY
een _ wordt	=I]Q
een aanman	KL:f
een achterstand	?IZL
een achterstand van	?IZL
een afbetalingsplan	GE?a
een bedrag	?LbD
een besluit	NIaA
een bezwaarschrift	EDl2
een deel	6HSV
een deel van	;Gm0
een domiciliër	IMd=
een dwangbevel	IGAa
een heel	ZK_;
een heel jaar	ZK_;
een incassobureau	KI<a
een jaar	QH<a
een kopie van	EGk4
een kwitantie	;Dh;
een machtig	3Bt6
een nieuwe	9n5B
een nieuwe reken	BeD8
een openstaande	EHe8
een overzicht	ERa7
een overzicht van	ERa7
een reken	A3k<
een tego	i=9C
een tego van	i=9C
eenpersoonskamer	65Sb
eens	FA9j
eens met	HDBa
eenvoudig	@Gc>
eenvoudig _ ideal	@Gc>
eenvoudig via	@Gc>
eenvoudig via ideal	@Gc>
eerder	@<YP
eerst	JAd>
eerst _ #	XMa8
eerst _ de	TJY?
eerst _ op	GG_@
eerst af	JF^?
eerst af op	GG_@
eerst de	MNc=
eerst zelf	>K]L
eerste	T,;d
eerste _ #	]B1T
eerste afschrijv	cLB=
eerste halfjaar	HD<a
eerste herinner	>?<f
eerste op	jI><
eerste op #	lJ?8
eerste termijn	9Gg@
eerstvolgende	iGV/
efectivo	Y.WJ
efectivo #	^JE@
efectivo _ #	e@@5
efectivo _ tarjeta	<L8f
efectivo el	bEA@
efectivo el #	dED;
efectivo o	<HZV
efecto	5|D*
efecto _ #	HEdE
efecto _ liquidación	HbF>
efecto _ sanción	JaBE
efecto la	Eh>8
efecto la liquidación	HbF>
efecto la sanción	JaBE
efecto no	Gc>?
efectuado	gC^0
efectuar	EHj3
effectif	IK=b
effective	@LDd
effectué	BHd8
effet	>Xb:
effet _ #	EJb@
effet le	EJc?
effet le #	EJc?
effetto	;iC:
effettuare	Na=Q
effettuare _ pagamento	;eAM
effettuato	lA8:
effettui	XY;F
eft	i57O
ehrenmitgli	>p7.
eigen	6Mk:
eigen _ #	;DZJ
eigen _ door	8IH_
eigen _ wlz	_K>G
eigen administratie	>_N;
eigen bijdrage	N9d:
eigen bijdrage wlz	_K>G
eigen reken	1Bo9
eigen risico	@7fF
eigen risico #	;DZJ
eigen risico door	8IH_
eigenaar	:8^]
eigenanteil	H3WT
eigenanteil #	?@:f
eigenanteil # ¤	?@:f
eigenanteil _ #	<Jj8
eigenanteil _ abzug	CIj7
eigenanteil _ ¤	Z>7^
eigenanteil beträgt	=Kf>
eigenanteil beträgt #	=Kf>
eigenanteil nach	CIj7
eigenanteil nach abzug	CIj7
eigenanteil von	=Eh9
eigendom	.E[S
eigene	eD;=
eigentum	>BRT
eight	<;9m
ein	F5ZX
ein _ auf	;aKF
ein _ befreit	FDc<
ein _ für	RLf6
ein _ gegen	LHi4
ein _ lastschriftmandat	YI8a
ein _ liegt	9B]I
ein _ mandat	QI^>
ein _ nicht	eJ;O
ein _ von	@@Ma
ein bitte	cDS2
ein bitte nicht	fJ<A
ein die	ADh;
ein erlagschein	VGZ:
ein guthaben	7aTE
ein mandat	NOe;
ein sepa lastschriftmandat	YI8a
ein sepa mandat	QI^>
ein wird	FE;b
einbehalt	s4C,
einbehalt _ gehaltsabrechnung	aCCA
einbehalt vom	b?G;
einbehalt über	m;>3
einbehalt über gehaltsabrechnung	aCCA
einbehalten	~&1"
einbehalten :	dD><
einbehalten : #	dD><
einbehalten _ #	a@I8
eind	e?5N
eind _ de	eHC9
eind van	dHA?
eind van de	eHC9
eindafreken	QCf<
eindafreken _ #	@I[R
einde	BC>e
eindigend	aCM>
eindigend _ #	aCM>
eindigend op	aCM>
eindigend op #	aCM>
eindigt	<I@h
eine	8NVS
eine _ abrechnung	@WSG
eine _ der	<<x)
eine _ des	G?e@
eine _ für	A7fD
eine _ lastschriftmandat	EFa=
eine _ rechnung	Va:C
eine _ von	-=gL
eine eigene	eD;=
eine einzugsermächtigung	BKdA
eine kopie	>0w,
eine kündigung	A@=d
eine monat	HI6j
eine nachzahlung	2CiC
eine nachzahlung von	2CiC
eine neue	Cf<B
eine neue rechnung	Hb>G
eine quittung	BLaF
eine sepa	EFa=
eine sepa lastschriftmandat	EFa=
eine verrechnung	>Gi7
eine verrechnung der	CLb>
eine verrechnung mit	EHa@
eine zahlung	VXS5
eine zahlung ist	]Y:K
einem	??YP
einen _ der	EIaB
einen _ erteilt	cH?<
einen _ von	CBg;
einen einziehungsauftrag	aGF=
einen einziehungsauftrag erteilt	bH@>
einen teil der	EIaB
einer	73Oa
einer summe	CL=e
einfacher	7L_T
eingang	IQ1g
eingang _ #	e:P7
eingang von	^;T5
eingang von #	^;T5
eingegangen _ #	LG9Y
eingegangen am	LG9Y
eingegangen am #	LG9Y
eingegangen die	D^]1
eingeht	;:_O
eingelangt	=8Ya
eingeleitet	78_P
eingelöst	V;^7
eingelöst rest	W?X<
eingelöster	TKT;
eingelöster _ :	TKT;
eingelöster gutschein	TKT;
eingelöster gutschein :	TKT;
eingereicht	bB@B
eingestellt	6r34
eingestellt das	BaED
eingezogen	hCH<
einhebung	_Z>8
einheit	=@De
einheit #	=BHi
einkauf	DF>b
einkommensteuer	=8;l
einkünfte	;?Ae
einmal	[H,e
einreichung	GGcA
eins	HG@^
einschließlich	bB1X
einschreiben	<<=j
einspruch	-Lg?
einspruch _ abgewiesen	@;e?
einspruch _ die	C?RS
einspruch ist	JG:f
einspruch wird	;_GN
einspruch wurde	@;e?
einspruch wurde abgewiesen	@;e?
einzahlung	F9aE
einzahlungsschein	HL?d
einzahlungsschein _ bei	?FBc
einzahlungsschein liegt	?FBc
einzahlungsschein liegt bei	?FBc
einzel	B@Ee
einziehungsauftrag	t,_"
einziehungsauftrag _ haben	bH@>
einziehungsauftrag _ vor	g>9A
einziehungsauftrag erloschen	19k8
einziehungsauftrag erteilt	bH@>
einziehungsauftrag erteilt haben	bH@>
einziehungsauftrag liegt	g>9A
einziehungsauftrag liegt vor	g>9A
einziehungsauftrag von	fL:=
einzug	p7E8
einzug _ #	VA7U
einzug am	qG;/
einzug am #	aKHB
einzug per	aIE@
einzug von	ELaB
einzug zum	gFC6
einzug zum #	bHF;
einzugsermächtigung	C8m.
einzugsermächtigung _ nicht	<Iq-
einzugsermächtigung _ vor	cH>=
einzugsermächtigung _ wir	QLW9
einzugsermächtigung liegt vor	cH>=
einzuzahlen	6UPN
einzuziehen	SH_4
ejecutivo	H4/s
ejemplar	LfV/
ejemplar _ el	<Ji1
ejemplar _ la	>6UR
ejemplar para	-Xa6
ejemplar para el	?0n5
ejemplar para la	>6UR
ejemplo	9q9(
ejemplo _ recibo	Bg@3
ejemplo de	;s/+
ejemplo de recibo	Bg@3
ejercicio	>G[U
el #	ZN:U
el # %	2:dJ
el # de	dO*S
el _ #	[M;R
el _ %	2:dJ
el _ :	0CaJ
el _ ;	BHcA
el _ a	j4JA
el _ abona	6Dh?
el _ al	@FAc
el _ ante	<=aN
el _ asume	e>D9
el _ automático	ADj7
el _ cierra	5CCj
el _ como	b@CJ
el _ completo	XEa;
el _ con	EGi@
el _ corre	9Kh@
el _ cuando	3Dl<
el _ cubrió	_:T4
el _ debe	HLd:
el _ deberá	GMaD
el _ del	aL?K
el _ devuelto	eAE3
el _ domiciliado	0Lq?
el _ durante	HJ9a
el _ día	XFa:
el _ el	kR5=
el _ en	@>aQ
el _ es	WA4a
el _ está	=K[M
el _ ha	@e=?
el _ la	EIi5
el _ le	;fM5
el _ lo	OcX+
el _ mayo	5Hj;
el _ me	?CbI
el _ mes	:Fj;
el _ mínimo	FBp,
el _ no	bCHH
el _ nos	??[T
el _ paga	aBP)
el _ para	:XRL
el _ pero	HCe9
el _ que	B:La
el _ queda	a:[?
el _ quedará	4GbS
el _ recibo	aRN5
el _ sale	aHI5
el _ se	_?=X
el _ será	T=TM
el _ sigue	CCg:
el _ su	JGgB
el _ tendrá	OOi6
el _ total	TM]7
el _ una	CAf<
el _ ya	Q8YK
el _ íntegro	a@:U
el abono	V>XB
el abono a	GBaB
el administrador	@@?c
el agua	@=S^
el alumno	eFF8
el ampa	a7a,
el anticipo	d:T0
el anticipo cubrió	_:T4
el ascensor	=??e
el asegurado	HDf7
el ayuntamiento	cZ@,
el ayuntamiento asume	e>D9
el banco a	aLBA
el banco como	gB=?
el banco el	nH@1
el banco en	[JQ;
el banco me	?Dh=
el banco nos	;@XW
el bizum	HEaB
el bizum no	KGf7
el bono	?GLX
el cargo	Iaa"
el cargo automático	IEaD
el cargo de	GGd<
el cargo por	Df>4
el casero	>iA0
el cliente	;Jd5
el cliente no	9aP;
el cobro de	G]>R
el comedor	WBY.
el comedor de	aER4
el comprobante	.=mF
el concepto	GF:c
el conductor	SDW<
el consumo	]Y=?
el contrato se	IH>b
el contribuyente	G>b?
el curso lo	JGa:
el de	1Mr4
el de mayo	5Hj;
el depósito	ZFT>
el depósito que	ELaC
el desatasco	TF[7
el descuento	T2p*
el descuento por	@9m8
el deudor	CJd>
el dinero	;GBf
el dispositivo	<<m:
el dividendo	ZKU6
el débito	@If9
el débito automático	@Je:
el día	jG>@
el día #	kHA7
el día de	>M]M
el empleado	^DJ<
el equipo	;C>f
el expediente	Q_@I
el expediente queda	aFa<
el huésp	QB[<
el impago	F?cC
el importe	]=a0
el importe completo	aGT:
el importe de	U=^/
el importe en	?JaG
el importe se	aFN<
el importe total	[[9B
el ingreso	CG<f
el justificante	<JZT
el justificante de	<Mh9
el juzgado	aFK=
el lune	WF@T
el mes	AHcB
el mismo	DEaF
el mismo día	FHb@
el paciente	::u'
el pago	G?_I
el pago ?	KN_>
el pago con	GI|"
el pago de	J<m2
el pago mínimo	FBp,
el pago no	=LcG
el pago por	b=?L
el pago tendrá	OOi6
el plazo	>BEc
el plazo se	GI;e
el portal	?DAd
el precio de	Ca@D
el presente	Cd>B
el presupuesto	:8Ya
el principal	FCe9
el procedimiento	>@YM
el procedimiento de	GFb>
el propietario	Pa>;
el próximo	TBb6
el próximo recibo	ZES=
el que	XHP=
el recargo	AIcF
el recargo pero	KEa>
el recibo a	hI6F
el recibo de	[[9Q
el recibo del	TA_<
el recibo devuelto	eAE3
el recibo domiciliado	0Lq?
el recibo lo	gG>9
el recibo por	_@=W
el recibo se	?CaP
el recurso	B=q/
el reembolso	>DaM
el reembolso a	EKaB
el reglamento	DDCa
el repartidor	a=F7
el resto	@BYU
el resto del	TFS:
el resto lo	@NZO
el saldo	UOX.
el saldo de	@YNB
el seguro	M8f;
el seguro de	XE[3
el seguro del	aH;K
el sello	E?e:
el servicio	DD9f
el sábado	=F>f
el sábado #	=F>f
el taller	:^JG
el titular	aCP3
el torneo	FSX<
el torneo se	FSX<
el trabajo	KaA?
el tránsito	G>o5
el usuario	GHe8
el vencimiento	JL?a
el último	bCN:
el último día	aL>L
el último mes	EFb?
electric	;:<n
electricidad	8:8k
electricity	88Di
electricity bill	=>>e
electronic	BKg9
electrónica	9=9k
electrónica _ #	BK8a
electrónica n	HT<a
electrónica n #	HT<a
elektriciteit	@@=f
elektrizitätsabgabe	@>Be
elektro	??Be
elemento	;=Dm
elena	7:;n
elettrica	<A_[
elettrico	<Bp0
elettronica	GDaF
elettronica _ a	LJh5
elettronica _ saldare	MM]@
elettronica da	MM]@
elettronica da saldare	MM]@
elettronico	Z@@T
eliminata	7q23
elk	<FEa
elkaar	:G^O
elke	e:DI
elke maand	lL=7
ella's	XL[@
ella's _ on	XL[@
ella's swimm	XL[@
ella's swimm on	XL[@
elle	75Pb
elle _ jamai	N?OU
elle _ à	;E[U
elle est à	;E[U
elle sera	BFBa
elle vous	>IfC
ello	aJ=N
elphin	ACDe
els	^GX6
else	7IdJ
else _ pay	BNbA
else _ use	AMc?
else please	ALd?
eltern	P=aI
elternbeitrag	Z8ER
elvira	CDDa
eléctrica	ECGb
eléctrico	=FAa
em	ABBb
email	B>UT
embargo _ su	YHT6
embargo de su	YHT6
embrague	?>Be
emergency	==>k
emessa	/^GR
emessa _ #	??Gc
emessa _ errore	Bk=;
emessa il	=<Eg
emessa il #	??Gc
emessa per	Bk=;
emessa per errore	Bk=;
emesso _ #	V??U
emesso il	8BDk
emesso il #	:EGi
emesso in	<?e?
emil	;:=o
emisión	7A@m
emisión :	>MGg
emisión : #	>MGg
emisión _ #	>MGg
emisora	8<Na
emisora #	:=O^
emissione	1aWA
emissione :	EJ@c
emissione : #	EJ@c
emissione _ #	BH?f
emitida	7]5V
emitida _ #	:Y;^
emitida _ error	He@9
emitida el	Ba;W
emitida el #	Ba;W
emitida por	He@9
emitida por error	He@9
emitido _ #	V<HM
emitido por	Ee;?
emitió	Bf?@
emitió _ error	CeA@
emitió por	CeA@
emitió por error	CeA@
empaste	?AEg
empfangsschein	43aS
empfänger	<UKP
emplacement	W?@Y
empleado	^DJ<
emploi	=fB:
employer	p:J(
employer _ this	cFBA
employer has	cFE8
employer pays	gG;>
employer pays this	dI>D
employer's	HMa<
employeur	e=S'
employeur _ la	aJDA
employeur ne	BDbA
employeur vous	=MdI
empresa	i7Q/
empresa _ de	9HaR
empresa _ la	aJP>
empresa _ no	>EeF
empresa le	W@TD
empresa no	@McA
empresa paga	ZKL@
empresa paga la	@NbJ
empresa ya	>EeF
empresa ya no	>EeF
emprunté	BGJa
emprunté _ #	BGJa
emprunté le	BGJa
emprunté le #	BGJa
en # #	IG7a
en # el	eM<F
en # rechazada	9Fk9
en _ #	q5#Q
en _ :	V:XE
en _ ;	?L]P
en _ a	f2:P
en _ al	bEC<
en _ ante	;MaL
en _ app	AF@b
en _ avant	?Dj:
en _ brief	?bO4
en _ ce	UJZ;
en _ compte	Ge9Q
en _ concepto	GF:c
en _ cpas	SGW6
en _ cuenta	[@SD
en _ cuota	dFE9
en _ d'année	@<ZL
en _ daarna	KNaD
en _ december	@KKc
en _ desde	<2Dh
en _ deze	][;8
en _ días	CBaD
en _ een	E4aL
en _ el	n@;8
en _ empresa	CGaI
en _ en	RD_?
en _ es	fH>;
en _ esta	HY=]
en _ este	5Cs6
en _ factura	S8PT
en _ faveur	@8^J
en _ fecha	_M:X
en _ fois	Z@=[
en _ hem	@LcB
en _ j	YKP=
en _ junta	BKBb
en _ juzgado	cK?B
en _ la	T;YE
en _ le	I>aK
en _ merci	5Ho4
en _ met	U>o3
en _ ne	H]a;
en _ no	9[RF
en _ nu	Gb@?
en _ o	:FYQ
en _ oficina	4>aO
en _ op	dD>=
en _ ou	@MOX
en _ oxxo	JJ?a
en _ pague	;?h?
en _ par	N<WJ
en _ plan	VIT=
en _ plazo	VDe8
en _ rechazada	9Fk9
en _ recibamo	BHd;
en _ recibo	Z>TA
en _ refusée	?IBa
en _ siguiente	;Ml7
en _ sin	Cc>@
en _ sur	2l59
en _ tarjeta	U@NL
en _ tienda	CD;d
en _ totalidad	RZN/
en _ u	:ZNQ
en _ un	HJ?_
en _ uw	<7i:
en _ valeur	?j@4
en _ van	;;9l
en _ vece	@C=f
en _ voluntario	HLe<
en _ voor	4FfM
en _ y	CK7i
en _ zijn	UG@Y
en _ ¤	B_S;
en _ à	eFQ(
en attente	)Ze)
en attente de	8aS0
en beneficio	aFI=
en betaal	==p8
en betaal met	F>k8
en caja	d4a.
en cas	9:ZQ
en cas de	=<ZO
en caso de	DGaE
en charge	X:RH
en charge cpas	SGW6
en charge en	cE;G
en charge la	YKP7
en charge par	G<UR
en charge refusée	?IBa
en charge à	nI<,
en cour	=7XR
en cour d'année	@<ZL
en cualquier	?@SW
en cualquier oficina	JNaA
en cualquier oxxo	JJ?a
en cuanto	BHd;
en cuanto recibamo	BHd;
en cuenta	rTG)
en cuenta #	jLC4
en cuenta :	eLA>
en cuenta el	fHQ5
en cuenta es	aIEA
en cuenta esta	HY=]
en cuenta este	5Cs6
en cuenta la	]CR>
en dan	BM?d
en de	5T.o
en demeure	9:TQ
en demeure de	FJ:g
en deux	II?a
en deze	<Y^5
en deze brief	?bO4
en die	FF<d
en dient	@IcD
en dos	a<IH
en dos plazo	_Ca1
en déduction	9=h?
en efectivo	f6[2
en efectivo #	^JE@
en efectivo el	dED;
en efectivo o	DIk-
en el	:6Dp
en el banco	2DYT
en el concepto	GF:c
en el juzgado	cK?B
en enero	aD?I
en es	mBB7
en es #	mBB7
en especie	Gc@<
en espèc	g>IA
en espèc au	OH[@
en espèc j	YKP=
en este	=?j=
en fin	YKU@
en fin de	YKU@
en garantía	aSN+
en garantía sin	Cc>@
en geen	La1W
en het	AE>b
en hoeft	Wa=<
en hoeft deze	Ta=<
en julio	:Mf=
en junta	=a@G
en kunt	HaG=
en la app	AF@b
en la factura	^=W8
en la fecha	_M:X
en la junta	BKBb
en la oficina	9AhD
en la tarjeta	iE<G
en ligne	O=aA
en ligne de	cNA9
en ligne par	FMf8
en los próximo	XK>V
en línea	GCBa
en mano	THX;
en mayo	IH^?
en met	NC>_
en met #	+I7z
en metálico	kC?6
en nature	CdD:
en notre	/8aL
en notre faveur	/8aL
en nuestra	8?^T
en nómina	m:F,
en ordre	aD7F
en pago	iC<5
en papel	@4Bi
en período	HLe<
en período voluntario	HLe<
en prélèvement	J@e3
en quatre	VI>W
en recepción	]>BQ
en recouvrement	@c8I
en règlement	X9P:
en règlement de	X9P:
en signant	EKe=
en signant ce	EKe=
en souffrance	9;RY
en su	UOa*
en su cuenta	^?X/
en su plan	VIT=
en su totalidad	RZN/
en sus	JBc-
en sus pago	LE]2
en suspenso	@LYT
en tenir	Ge9Q
en tenir compte	Ge9Q
en tienda	5IHf
en tienda de	;JTY
en totalité	TeJ%
en totalité par	gF7B
en tres	TI6f
en troi	KC5k
en troi fois	NF9e
en tu	hK>A
en u	4JiB
en un	=FJ_
en une	bJ;O
en une fois	cK>K
en ventanilla	O9b8
en ventanilla o	ALb@
en vermeld	HKaB
en vermeld het	HKaB
en vervalt	>a@N
en voor	J=ZN
en vraagt	HNe9
en we	aMAB
en worden	E_J8
en wordt	5IIf
en ¤	9M]U
en ¤ #	9M]U
encaissement	f8X"
encaissement _ #	aJH:
encaissement le	aJH:
encaissement le #	aJH:
encaisseron	_I@G
encaisseron #	cI@>
encaissé	z%L"
encaissé _ #	c;7E
encaissé dossier	m628
encaissé le	c;7E
encaissé le #	c;7E
encaissée	a%c-
enclos	B9@h
enclos ¤	ECBa
encore	+6a]
encore #	@AaC
encore # ¤	BCj7
encore _ domiciliation	KLa@
encore _ ¤	BCj7
encore de	JKc<
encore de domiciliation	KLa@
encore à	6G[U
encuentra	nF-R
end	G?>h
endbetrag	2^HH
endbetrag zero	=l3<
ende	Z<HT
ende der	a?CP
ende januar	MM@a
ended	2^l-
ended # april	FHFa
ended _ #	?IcA
ended _ april	FHFa
ended _ month	MGi5
endet	?A:h
endete	22o7
endete _ #	22o7
endete am	22o7
endete am #	22o7
ending # :	AL;f
ending # and	LI^@
ending # declin	BCj+
ending # on	S]:C
ending # was	9HZU
ending _ #	aH]4
ending _ :	AL;f
ending _ and	LI^@
ending _ declin	BCj+
ending _ on	S]:C
ending _ was	9HZU
ending in	aI_/
ending in #	aI_/
ends	2>>r
ends #	@F;h
ends _ #	?IId
ends on	=ECg
ends on #	?IId
endziffern	SFY?
endziffern #	SFY?
ene	K>IV
ene #	RA:S
ene # #	>EHh
ene _ #	>EHh
energia	;:7n
energia _ #	FD@b
energie	;8Gi
energiebelast	77bH
energy	62Jk
energía	<>;i
enero	N=Da
enero #	7B:o
enero ;	TMZ@
enero _ #	NC8]
enero _ el	QE@V
enero a	ALKb
enero de	OG:^
enero de #	OG:^
enero el	KNe<
enero se	cND>
enero y	JG>b
enfant	>W7[
enfant :	;:Bj
enforcement	?G<i
engineer	Z59Y
engineer ltd	fJ:;
english	=A=h
enkel	JX>[
enough	OE?Y
enpav	FDBa
enpav #	FDBa
enpav # %	FDBa
enpav _ %	FDBa
enregistré	M6d=
enregistrée	ZhD"
enregistrée _ #	Ya<<
enregistrée _ expiré	ANh;
enregistrée a	SL[:
enregistrée a expiré	ANh;
enregistrée dans	^^;C
enregistrée expirée	=@fE
enregistrée le	Ya<<
enregistrée le #	Ya<<
enroll	L7^D
enroll _ autopay	R@b5
enroll in	V9a<
enroll in autopay	R@b5
enroll today	EKd<
enrollment	8HcL
ensuite	F6=h
entbindet	KGf8
ente	A89k
ente creditore	D>@e
enter	BJFe
entera	aCG>
entfallen	H>]M
entfällt	,nb7
enthalten	U.e<
enthalten _ an	WGS?
enthalten rechnung	WGS?
enthalten rechnung an	WGS?
enthaltene	3A6m
entidad	J2VV
entidad _ el	aI?F
entidad atenderá	aI?F
entidad atenderá el	aI?F
entidad colaboradora	;9aM
entire	H]<L
entire balance	H]=K
entitlement _ #	EHHa
entièrement	bE9P
entlassung	O>OW
entlassung #	BHIb
entnommen	q4+3
entonc	?<MZ
entonc no	BBCa
entrada	3>8q
entrada de	AEGa
entrance	EDBa
entrate	8C]V
entraîne	@?Bd
entre	7>aQ
entre _ #	8LGj
entre el	8LGj
entre el #	8LGj
entre temp	MBaG
entrega :	4N<m
entrega _ cuenta	VHZ;
entrega a	VHZ;
entrega a cuenta	VHZ;
entrega de	TH[7
entregada _ #	<L^Q
entregado #	XG@K
entregado _ #	PH;T
entregar en	JM^@
entregue	bHD?
entreprise	SD[=
entreprise _ paie	SD[=
entretien	5>>i
entri	@FJd
entrichten	5CcI
entrichtet	h8P9
entro	0<Tg
entro #	?DQY
entro _ #	-CZZ
entro _ giorni	@DSW
entro _ scadenza	KHh9
entro il	'A^W
entro il #	'CaT
entro la	>Bo3
entro la scadenza	KHh9
entro venerdì #	IMCa
entry	<NBb
entry fee	Fa4a
entschieden	@AeM
entstehen	UZ.W
entstehen _ kosten	]U8;
entstehen keine	]U8;
entstehen keine kosten	]U8;
entwurf	6y0,
entwurf _ nicht	Ff;9
entwurf noch	Dk57
entwurf noch nicht	Ff;9
envelope	<@6l
enviado	@fO4
enviado por	:n2A
enviamo	9QaM
enviamo la	;=dI
enviaremo	8_O:
environmental	99=f
envoi	3G9k
envoyer	iCI3
envoyer _ chèque	dH=E
envoyer de	fF:C
envoyer de chèque	dH=E
envoyez	?Ap1
envoyez la	HGe;
envoyé	=Y8^
envoyée	BX]3
envoyée _ erreur	E_D@
envoyée _ votre	H@f8
envoyée par	E_D@
envoyée par erreur	E_D@
envoyée à	H@f8
envoyée à votre	H@f8
envíeno	1Ho9
envío	1]SU
envío _ ¤	8?i:
envío zero	8?i:
envío zero ¤	8?i:
equal	OJ5d
equipo	9B:j
equivoqué	EgA5
equivoqué _ cliente	EgA5
equivoqué de	EgA5
equivoqué de cliente	EgA5
er	OM6e
er _ #	HE<f
er _ :	<MDb
er _ de	cL=C
er _ einen	IDc>
er _ geen	[QG.
er _ niet	g_,>
er _ ¤	0AlP
er avril	fHD=
er blijft	JEb5
er blijft niet	iG2D
er février #	?KDd
er geen	RIa=
er is	aDO@
er is niet	?VP?
er janvier	CJEb
er juillet	DKDa
er karte	a>S4
er komt	JaG?
er mai	EL:g
er op	aJ8P
er op de	eL>=
er staat	_M7I
er staat niet	bQ96
er trimestre	@LBd
er trimestre #	DMDa
er versement	;LKg
er zijn	<[JV
era	,a8a
era per	=]=L
eredi	W?KT
erelid	Ea>@
erelid _ van	Ea>@
erelid vrijgesteld	Ea>@
erelid vrijgesteld van	Ea>@
erf	CCFe
erf #	CCFe
erfolgt	y.3F
erfolgt _ #	_L@P
erfolgt _ mit	aLAC
erfolgt am	aLE@
erfolgt am #	aLE@
erfolgt automatisch	aL@F
erfolgt direkt	aLAC
erfolgt direkt mit	aLAC
erfolgt erst	DIa@
erfolgt per	_IB>
erforderlich	aRI1
ergibt	V<QM
ergibt _ für	XCT>
ergibt sich	V<QM
ergibt sich für	XCT>
erhalt	FI8f
erhalten	aGM>
erhalten #	WC+U
erhalten :	5I@j
erhalten : #	7JF^
erhalten _ #	kD=L
erhalten _ nach	?Ih8
erhalten _ neue	Lb?E
erhalten am	AHm&
erhalten eine	Lb?E
erhalten eine neue	Lb?E
erhalten rest	AJb>
erhalten sie nach	?Ih8
erhoben werden	KKaA
erhält	TFc3
erhöht	7aDK
erhöht beförderungsentgelt	9]PD
erinnerung	=<.q
erlagschein	W>WC
erlagschein _ bei	AGe7
erlagschein liegt	AGe7
erlagschein liegt bei	AGe7
erlassen	*xg"
erlassen die	H6l9
erlauben	PB<a
erlauben uns	VG@S
erledigt	lc+'
erloschen	*Sq,
erloschen _ überweisen	LLd>
erloschen bitte	LLd>
erloschen bitte überweisen	LLd>
erläuterungen	@<Dd
ermächtige	CKc?
ermächtige die	FKb@
ermächtigung	XGV>
erneuert	=<Ce
erneute	@h6E
erogazione	=j77
erogazione liberale	=j77
errato	FIb:
errato _ non	FIb:
erreur	4y.A
erreur _ de	GaED
erreur _ le	FVU@
erreur de	;b:Z
erreur merci	GaED
erreur merci de	GaED
error	-w99
error _ disregard	GaDA
error _ la	GaF?
error _ lectura	F=g6
error de	F=g6
error de lectura	F=g6
error en	G[N:
error no	DcBA
error please	Gf@9
error puede	L]F@
error rogamo	J_D@
errore	?q88
errore _ prega	N]J?
errore si	N]J?
errore si prega	N]J?
ersetzt	)Rv&
ersetzt _ #	A5o2
ersetzt _ bescheid	G:d?
ersetzt _ rechnung	<[_/
ersetzt _ vom	GG_@
ersetzt den	G:d?
ersetzt den bescheid	G:d?
ersetzt die	C4p5
ersetzt die rechnung	E8g>
ersetzt durch	0|"/
ersetzt durch rechnung	?o26
ersetzt rechnung	D9f;
ersetzt rechnung #	D9f;
ersetzt unsere	E;eD
ersetzt unsere rechnung	H=bF
erst	8;t8
erst _ #	D@c@
erst _ der	BGc@
erst _ wenn	CHf;
erst ab	BIk3
erst ab der	EIg5
erstatten	A=PU
erstattet _ die	GIdB
erstattet ihnen	>;n8
erstattet ihnen die	GIdB
erstattet sie	aBE:
erstattung	6DcA
erstattung _ ihre	?CRW
erstattung durch	>BCb
erstattung durch ihre	?CRW
erstbeitrag	DKf5
erste	VF<[
erste _ :	CN<e
erste abbuchung	dI@<
erste miete	CN<e
erste miete :	CN<e
erstellt	6SDa
ersten	AG?f
erstmal	_MI@
ersuchen	BLBa
erteilen	7HgF
erteilen _ uns	<Ih>
erteilen sie	<Ih>
erteilen sie uns	<Ih>
erteilt	^L>P
erteilt _ buchen	RLY9
erteilt haben	^GO:
erteilt haben buchen	?NeA
erteiltem	;JH]
erteilter	NJZ>
erteilung	EFa=
erteilung _ sepa	EFa=
erteilung eine	EFa=
erteilung eine sepa	EFa=
erwarten	@MCc
erzwingungshaft	LK@a
erzwingungshaft _ werden	LK@a
erzwingungshaft angeordnet	LK@a
erzwingungshaft angeordnet werden	LK@a
es	[G9a
es #	c<R:
es # #	ZF3M
es _ #	O=VO
es _ :	=LYU
es _ ab	DIAa
es _ als	H@MY
es _ cobro	=aX3
es _ como	C>UW
es _ de	=f<T
es _ dem	GLd>
es _ der	=/^U
es _ ein	RIZ>
es _ factura	9c;R
es _ informativo	Nd9=
es _ justificante	f:=>
es _ keine	jI-@
es _ nicht	wM%5
es _ noch	%;w3
es _ nur	I@_F
es _ para	N:a3
es _ sie	@H@d
es _ ¤	>Dg?
es automático	Y:Z5
es bestehen	^9S1
es besteht	HJf5
es bitte	G?J[
es bitte als	H@MY
es bleiben	?Md>
es bleiben #	?Md>
es bleibt	a@G>
es bleibt nicht	hC7I
es de	J=Bb
es de #	0GRb
es el	J@YT
es entstehen	9j@8
es fehlen	3:cH
es fehlen #	5>]O
es gilt	7SWG
es gilt der	<0aW
es ihnen	_F>M
es ist	mD<=
es ist keine	]H=D
es ist nicht	nR-5
es liegt	KI:d
es mit	GLd>
es mit dem	GLd>
es necesario	aa4>
es solo	Yd14
es solo informativo	Ig:@
es suya	@NbJ
es suya :	@NbJ
es un	X[K8
es un cobro	IaB;
es un justificante	f:=>
es una	D^<M
es una factura	El?8
es verbleibt	XGV@
es válida	DYQ8
es válido	[@8_
esa	EGAd
esa fecha	EGAd
esame	?Q]7
esaurito	4;l6
esclusa	9Fi6
escluso	8BcS
escolaridad	8?aa
escompte	"&v=
escompte _ accordé	IDe:
escompte n'est	IDe:
escompte n'est accordé	IDe:
escompte zero	%)z)
escrito	IL>d
escritura	<=Bi
escritura de	<=Bi
escrow	Z;PF
escrow account	XFN8
escuela	Y9;Y
escuela de	X@?T
ese	9>6n
ese _ se	ELaJ
esecutivo	A?9l
esecutivo _ #	BGGa
esecuzione	>^9K
eseguita	<DWY
eseguito	5KDl
eseguito _ #	K:2j
eseguito il	Z<5a
eseguito il #	Z<5a
esempio	>h;8
esempio _ bolletta	>h;8
esempio di	>h;8
esempio di bolletta	>h;8
esente	Oik"
esente ticket	m+F4
esente zero	02n8
esenti	ABj7
esenzione	P8]F
esigibile	5%}H
esonero	AaL=
esonero _ :	AaL=
especial	@aK8
especie	Gc@<
espera	;CXV
espèc	j;I>
espèc #	aF=C
espèc _ #	mA;6
espèc _ comptoir	QI_3
espèc _ mott	YKP=
espèc au comptoir	QI_3
espèc j	YKP=
espèc j mott	YKP=
essen	TK@V
essensgeld	[9ES
essensgeld _ vom	aIB?
essensgeld september	SGa6
essere	28dN
essere _ in	LJf9
essere pagato	HKh8
est _ #	AG9g
est _ au	Q;4k
est _ dans	aL<R
est _ de	K6a@
est _ depui	BHBa
est _ directement	iJ?=
est _ en	@>Oa
est _ et	gE0T
est _ jour	iI89
est _ jusqu'au	aJD@
est _ l'indemnité	CWZ;
est _ la	:X_>
est _ le	*2ja
est _ objet	Df><
est _ par	VaI#
est _ parvenu	ZHQ>
est _ payer	^@[*
est _ pour	X:GS
est _ régler	=Hg?
est _ sans	A]U8
est _ sur	fJD7
est _ votre	8AM_
est _ vous	ECd?
est _ à	?RUM
est acceptée	Ec7B
est annulé	AhE2
est annulée	3@ZS
est bien parvenu	ZHQ>
est calculée	FJ>b
est couvert	hC9=
est créditeur	j;9F
est de #	DK@a
est donc	>Jj7
est débiteur	9Ej7
est débiteur de	9Ej7
est débitée	mF?/
est déjà	JJ?[
est désormai	8DgE
est expirée	:Eh<
est facturée	G>k3
est fermée	DHCa
est le	A@_K
est ouvert	GB;f
est parti	;ZAZ
est passé	fH:=
est payé	=a?P
est pour	6Gg>
est pour vous	6Gg>
est prélevée	hI=?
est prélevée en	aLCD
est rejetée	D7h;
est resté	CIc<
est revenu	BJaB
est réglée	gK=A
est résilié	LGaB
est sans	AaED
est sans objet	Df><
est soldé	fB>:
est soldée	a?7W
est suspendue	=EUS
est transmise	C?aE
est un	ah0:
est versé	E@d?
est à	B9gG
est à jour	iI89
est à la	;LdA
est à payer	8Aq6
est à régler	=Hg?
est à votre	9BP[
esta	X_E<
esta _ :	aFS1
esta _ a	DEbJ
esta _ aún	>=j7
esta _ como	DD>b
esta _ de	XTN4
esta _ directamente	cG>D
esta _ el	:=fK
esta _ en	?G6k
esta _ está	bJ>J
esta _ ha	IaDH
esta _ la	bGH9
esta _ no	9MJ]
esta _ para	E8cD
esta _ sustituye	>9k<
esta _ ya	a[;:
esta boleta	X=X7
esta carta	;TAc
esta carta de	@VX7
esta consulta	9aP3
esta cuenta	>fG7
esta cuota	ZWA?
esta deuda	FM[=
esta factura	bLEG
esta factura :	aFS1
esta factura está	bJ>J
esta factura ha	IaDH
esta factura no	;5Ob
esta factura se	fI2P
esta factura sustituye	>9k<
esta parte	F8d@
esta parte para	F8d@
esta vez	:QaE
estacionar	BF>g
estacionar en	BF>g
estado	RR]0
estado :	SV]"
estado : anulada	@e<J
estado : cancelada	^S46
estado _ anulada	@e<J
estado _ cancelada	^S46
estado _ cuenta	69Ah
estado _ la	a>H:
estado _ recibo	[CN:
estado de	T2Bb
estado de cuenta	69Ah
estado de la	a>H:
estado del	SfD2
estado del recibo	[CN:
estancia _ cargo	MK_1
estancia a	MK_1
estancia a cargo	MK_1
estar	;E7h
estar _ el	?G7k
estat	B?De
estate _ no	@b@?
estate has	_BV;
estate of	EABe
estatu	@WAZ
este	W^O2
este _ ;	jA<2
este _ a	D:WY
este _ ante	KKb?
este _ anula	D@aE
este _ de	_>DL
este _ es	aa06
este _ fue	Pa<?
este _ la	<HQX
este _ le	ADd@
este _ no	57kL
este _ por	8gI2
este _ se	jN:?
este _ ya	@e8N
este aviso	)Wq/
este comprobante	KaEC
este cupón	DKbA
este documento	m6BB
este documento es	j5;<
este documento no	XRP5
este extracto	[LO@
este importe	KXU1
este mes no	cHK>
este papel	>k4>
este periodo	CZ:S
este páguelo	:McL
este recibo	UZP"
este recibo a	G@]@
este recibo anula	D@aE
este recibo fue	Pa<?
este recibo no	B>aS
este recibo se	eP?C
este trimestre	a>I5
esterilización	O=Dd
estg	HJ>b
estg :	HJ>b
estg : #	HJ>b
estg _ #	HJ>b
estima	HVa2
estimada	7J]H
estimada _ :	HBAg
estimada sra	F?Bb
estimado	7a5c
estimado :	J[S>
estimado _ #	9>a_
estimado _ :	G[;V
estimado cliente	EABa
estimado socio	[CU:
estimado socio :	[CU:
estimat	2=]T
estimat bill	GQe5
estimat payment	ENAa
estimat tax	F?:i
estimate	7lM7
estimate for	CS:^
estimate of	DOd:
estimate only	DeC;
estimée	<X_4
estingue	4BYW
estinto	N]Q;
estinto addebito	=>e>
esto	Zk:0
esto _ es	KcF<
esto es	^a<7
esto no	KcF<
esto no es	KcF<
estrato	=D?h
estrato #	=D?h
estratto	6LBc
estratto conto	:WUQ
estudiante	CBIa
estudio	@;=i
está	Y9a?
está _ corriente	]CQ%
está _ el	1B[^
está _ pagado	eO@=
está al	ZCU%
está al corriente	]CQ%
está cobrada	UCR<
está domiciliada	aKGF
está en	TI7]
está pagada	_IN9
está pagado	aDL.
están	S0a:
están abonada	RAW9
estándar	BICb
esté	]F?Q
et #	EC;i
et _ #	ZE<T
et _ :	6K[V
et _ avenu	EcB;
et _ avenue	Gc@H
et _ bientôt	BI<c
et _ celui	J>aH
et _ de	VV@Q
et _ dossier	aD:L
et _ la	V8dA
et _ le	:FaN
et _ les	BIi7
et _ par	Je;G
et _ pensez	CEk5
et _ reconnaissance	CAj;
et _ un	KLi1
et _ à	2NnI
et charg	bJ=A
et de	:7Am
et gagnez	?JVP
et gagnez #	?LE_
et joignez	LLg9
et la	[5HP
et le	[S@J
et le dossier	aD:L
et les	TF?Z
et ne	GBh=
et non	<w71
et non avenu	EcB;
et non avenue	Gc@H
et nous	TD9a
et remplace	G3r@
et remplace celui	J>aH
et remplace la	I8lD
et remplacée	KaBH
et remplacée par	KaBH
et sans	B=Ab
et se	<MXW
et signer	BNd?
et votre	@IYS
et vous	Ya9D
et à	BEbH
et à bientôt	BI<c
eu	8eBD
eu lieu	8eBD
euer	FDCa
eur	?IQY
eur #	@Hn>
eur # by	EMKa
eur :	aJ<M
eur : #	<LDg
eur _ #	c8,J
eur _ am	?L8h
eur _ bei	XIR<
eur _ bis	EM6k
eur _ by	EMKa
eur _ plus	IJi7
eur _ wir	dX<2
eur _ zahlen	FLBa
eur au	IJi7
eur au plus	IJi7
eur fällig	;J5l
eur fällig am	?L8h
eur tag	XIR<
eur tag bei	XIR<
eur zahlbar	IO6j
eur zahlbar bis	JO6i
eur zu	EMCa
eur zum	lG;4
eure	D@Ad
euren	aF?F
euro	HBGa
euro #	3@;u
euro :	<aAQ
euro : #	CJCd
euro _ #	bD5I
euro _ il	?aBQ
euro _ paga	@IaA
euro _ wir	_LF@
euro bij	FAc>
euro bitte	FMb?
euro che	LbH8
euro da	@E8h
euro in	XKV>
euro non	Ac=G
euro tout	ADDa
euro voor	WL]8
européenne	eE><
européenne active	bFA>
even	=4N_
even _ you	NOb>
even if	LIl4
even if the	MIe:
even if you	NOb>
evening	@ECe
event	ELIa
every	@CWa
everyone	4EjF
everyone _ please	ALd?
everyone else	5Im<
everyone else please	ALd?
everyth	FJ:j
evite	8BW]
exam	5=Jk
examen	A<8k
examination	<??h
example	17:r
except	[F@S
exception	KE@a
exces	T:A]
exces _ by	=JXL
exces payable	=JXL
exces payable by	=JXL
excluido	7=n2
excluido de	7=n2
excursión	GV?T
excus	?m70
executor	6hG8
exemplaar	4t5,
exemplaire	Dp.6
exemplaire _ conserver	?d>?
exemplaire pour	YX>@
exemplaire à	:^:K
exemplaire à conserver	?d>?
exemple	?i85
exemple _ facture	?i85
exemple de	?i85
exemple de facture	?i85
exempt	-bW<
exempt _ n	9fA:
exempt clas	9fA:
exempt clas n	9fA:
exempt from	:][8
exemption	6<Ua
exención	?>h9
exención denegada	C?e<
exento	*tO,
exento _ cuota	EaC@
exento de	:kH5
exento de cuota	EaC@
exercice	@=<l
exercice #	EHBe
exhaust	1@r4
exige	;CQV
exige _ la	EBf;
exigibl	FcG=
exigible	9Im8
exigible _ #	a;:K
exigible au	CJCa
exigible le	S1)Z
exigible le #	]=?H
exigirá	H^9T
exime	<9l7
exime del	DAd?
exit	1DU]
exonération	EWa:
exonéré	%uV%
exonéré _ droit	=_M=
exonéré des	=_M=
exonéré des droit	=_M=
expect	@KHa
expediente	Ai3B
expediente #	@<Gh
expediente _ #	C@De
expediente _ cerrado	aFa<
expediente queda	aFa<
expediente queda cerrado	aFa<
expediente sancionador	?f?;
expens	[@NE
expens cover	]ES7
expensa	FAMd
expir	"9ag
expir #	8FfC
expir # #	:Fg?
expir _ #	1EbT
expir _ pay	DOaE
expir and	GIa@
expir on	?LEc
expir on #	?LEb
expir please	DOaE
expir please pay	DOaE
expire	?I9f
expiry	CHAa
expiré	AMi9
expirée	(4~)
expirée _ #	?Hf>
explain	>a>Y
expte	<DGe
expte #	<DGe
expédition	=KaL
expédition _ réception	CCaA
expédition dès	A:g;
expédition dès réception	CCaA
expédié	:Ig8
extension	=C@c
extinguida	Wa=6
extinguida por	Wa=6
extornado	6r;0
extornado #	6n=3
extornado # #	6n=3
extornado _ #	6n=3
extourne	*~."
extourné	.x5,
extournée	.~5"
extournée _ #	2p93
extournée le	2p93
extournée le #	2p93
extra	"4i^
extra _ op	HGd;
extra bijdrage	ACCb
extraction	EEJc
extrait	8C8o
extraordinaria	?A?c
exécutoire	<?PY
exécutoire _ #	CGLa
exécutoire le	@FKd
exécutoire le #	CGLa
f	:OUU
f #	7WZK
f # a	[e;8
f # da	DFj4
f :	^AX;
f _ #	@OMa
f _ a	[e;8
f _ da	>Do0
f cfa	FIEa
fa	[H@S
fa #	@TIW
fa # #	@TIW
fa _ #	@TIW
fabbri	DACc
fabio	@>Ce
fabrieksgarantie	W?U=
fabrieksgarantie _ gaat	W?U=
fabrieksgarantie reken	W?U=
fabrieksgarantie reken gaat	W?U=
fac	8r:1
fac simile	8r:1
faccia	X;RB
faccia _ bonifico	IDaD
faccia bonifici	kB7;
faccia il	QGU=
faccia il bonifico	QGU=
faccia un	@IdJ
faccia un bonifico	@IdJ
facciamo	KMd=
facciamo _ in	KMd=
facciamo addebiti	KMd=
facciamo addebiti in	KMd=
faccio	BfB9
face	@BFa
fachada	@CE^
facsimile	6r;/
factor	88cO
factur	=HbM
factura #	&C'u
factura # #	5GHc
factura :	e?O+
factura _ #	?T'g
factura _ :	6;^O
factura _ a	GJe3
factura _ abono	8x2%
factura _ cargo	Q:Y4
factura _ con	m;44
factura _ de	N1l1
factura _ del	9[a<
factura _ domiciliada	bL?J
factura _ el	87gB
factura _ en	Ai9<
factura _ está	TF[?
factura _ gracia	]FG?
factura _ ha	eI;G
factura _ la	VJa5
factura _ no	YX8<
factura _ paga	aM?K
factura _ pagó	P=^9
factura _ por	:m<:
factura _ que	?]U=
factura _ r	Kj6H
factura _ sido	IaDH
factura _ sigue	FCc>
factura _ sin	Ff9F
factura _ total	EEi:
factura _ º	Id>=
factura a	DcM>
factura a #	4b2S
factura a cargo	Q:Y4
factura al	lA4?
factura anterior	&?}2
factura anulada	Up"7
factura anulada no	^K8C
factura cancelada	k864
factura de	Od*T
factura de abono	8x2%
factura definitiva	::m2
factura del	A_<L
factura del #	A_<L
factura electrónica	=:9h
factura en	;DR[
factura en el	KI?_
factura es	XCP=
factura está	eI=G
factura está domiciliada	bL?J
factura ha	IaDH
factura ha sido	IaDH
factura la	^?RE
factura la paga	aM?K
factura le	C^L;
factura n	BW:T
factura n º	Id>=
factura no	9<U]
factura no está	HGaB
factura no se	8HiH
factura pagada	kEC+
factura pagadera	,<t.
factura pagadera el	,<t.
factura pendiente	IDa@
factura por	4@g/
factura proforma	9~"2
factura proforma no	@c@E
factura proforma sin	Hf:H
factura que	>ZKL
factura que sigue	FCc>
factura rectificativa	3a]%
factura rectificativa :	HCe;
factura rectificativa por	;q4<
factura rectificativa r	Kj6H
factura rectificativa total	EEi:
factura saldada	r=-3
factura se ha	eI;G
factura se pagó	P=^9
factura siguiente	C@VQ
factura sin	H^L@
factura sustituye	>9k<
factura sustituye a	>9k<
facturado	]B/[
facturado a	hE;:
facturatie	CZ<R
facturation	7PC]
facture #	(A3r
facture # #	:REa
facture # du	@>Ef
facture :	Q9>a
facture ?	8?XT
facture _ #	=M5k
facture _ acquittée	0:n8
facture _ annulée	6lBH
facture _ de	=>gI
facture _ du	@=Dg
facture _ due	BIk7
facture _ en	hI7@
facture _ est	dE<E
facture _ et	EEo3
facture _ forma	>m;9
facture _ impayée	=Bl2
facture _ la	;@g<
facture _ le	@bX8
facture _ merci	4Jm@
facture _ ne	Ua=I
facture _ nous	@K]O
facture _ nouveau	K>cI
facture _ objet	IaE>
facture _ par	ad>+
facture _ pas	HMb6
facture _ payer	F9k;
facture _ payée	hB;:
facture _ prélevée	aIGA
facture _ réglée	cKEA
facture _ sans	FcG?
facture _ soldée	T<]M
facture _ votre	aBP8
facture _ vous	KD]?
facture _ à	O7[G
facture _ été	GWT>
facture a	F[R<
facture a été	GWT>
facture acquittée	~9&"
facture adressée	j>73
facture annule	JCaH
facture annule et	JCaH
facture annulée	6q79
facture annulée ne	?gCN
facture ci	<DaQ
facture d'acompte	?B?b
facture d'avoir	9n4/
facture d'eau	Ge=>
facture de	;6aa
facture de #	RL<a
facture du	.S<e
facture du #	/U6f
facture définitive	IEaB
facture est annulée	6lBH
facture est à	CIaH
facture estimée	<X_4
facture impayée	JH_:
facture merci	Z<RB
facture merci de	=>gI
facture n'est	ICf7
facture n'est pas	ICf7
facture non	-5rA
facture non acquittée	0:n8
facture payable	SEa7
facture payable par	SEa7
facture payée	^@FF
facture payée par	a@?I
facture pro	>m;9
facture pro forma	>m;9
facture précédente	%<_a
facture précédente merci	4Jm@
facture précédente nous	@MbH
facture rectificative	=Bo/
facture rectificative à	DIa?
facture restant	LFc>
facture reste	8KNY
facture reste due	BLf=
facture reste à	@MGa
facture réglée	pE.6
facture sans	GcB;
facture sans objet	IaE>
facture sera	dHA<
facture sera prélevée	aIGA
facture soldée	;e=E
facture soldée par	;e=E
facture supprimée	9q30
facture à	G3p%
facture à payer	F9k;
facturen	;AGa
facturé #	N?US
facturé _ #	?Jh:
facturé _ ¤	2gBP
facturé à	a:2Y
facturée	V9h)
facturée au	a2Q7
factuur #	+U8c
factuur # #	;T:^
factuur _ #	1N=g
factuur _ al	_@EH
factuur _ betaald	aCEE
factuur _ betalen	JJe;
factuur _ bij	[HK>
factuur _ de	I4hB
factuur _ factuur	E@e;
factuur _ geannuleerd	AcCJ
factuur _ gecrediteerd	?h8@
factuur _ niet	LCe/
factuur _ nog	86aN
factuur _ op	V;T;
factuur _ te	LEb9
factuur _ u	8>m5
factuur _ vervallen	2l:I
factuur _ ¤	IL<a
factuur al	IHdA
factuur als	BJ;a
factuur de	K7gC
factuur is	UbG+
factuur is al	_@EH
factuur is bij	[HK>
factuur is geannuleerd	AcCJ
factuur is nog	98r0
factuur is op	V;T;
factuur is vervallen	2l:I
factuur naar	[9b+
factuur naar de	T?_6
factuur niet	QY@T
factuur rechtstreek	aD@B
factuur staat	c;CQ
factuur te	FId<
factuur te betalen	JJe;
factuur van	8QAe
factuur van #	<SOT
factuur vervangt	<,v0
factuur vervangt #	F8j:
factuur vervangt factuur	D?e:
factuur zelf	D?XT
factuurbedrag	_=O6
factuurbedrag _ op	BGaI
factuurbedrag is	bL=J
factuurdatum	G@6g
factuurdatum #	<EKf
factuurdatum # #	>FKd
factuurdatum :	@JAd
factuurdatum : #	@JAd
factuurdatum _ #	7C?m
factuurnr	;>;e
factuurnummer	3<4q
factuurnummer vermelden	;G?d
factuurstatu	TRS4
factuurstatu :	TRS4
faellig	?ADb
fahrer	2?eN
fahrprei	Pi>)
fahrprei #	]CL:
fahrprei # ¤	]CL:
fahrprei _ ¤	]CL:
fahrt	A?7i
fahrten	UCY;
fahrtkosten	YAV<
fail	5CZO
failure	@FAb
failure to	@FAb
faire	Q?YK
faire _ autr	ALbC
faire _ le	2EgD
faire les	ALbC
faire les autr	ALbC
faire parvenir	HLCc
faire un	[IW:
faire un virement	[IP@
fait	?JUW
fait _ un	WCW7
fait apparaître	ZDS9
fait apparaître un	ZDS9
fait le	<AEf
faite	AZQ@
faktor	EADb
faktura	;TCa
faktura #	=?Gj
fakturadatum	@HLd
fakturadatum #	@HLd
fakturadatum # #	@HLd
fakturadatum _ #	@HLd
falegnameria	879m
fall	4?Jn
fall _ #	CMLa
fall _ uns	?Nf<
fall _ you	<Ff>
fall due	BE.w
fall sie	7FXU
fall sie uns	?Nf<
fall to	5DgF
fall to you	<Ff>
fallen	a@;O
falscher	?f:;
falta	2*pA
falta _ pago	G<OW
falta _ saldo	8IbK
falta de	3:bN
falta de pago	G<OW
falta de saldo	8IbK
falta enero	5@k6
falta la	89q-
falta que	gE;8
faltan	+<^W
faltan #	1GnC
faltan # ¤	1GnB
faltan _ ¤	1GnB
fam	99=l
famiglia	_<V8
famiglia non	d@7R
famili	6>Hc
familia	KSW>
familia :	e2<V
familia _ #	7Ak8
familia _ de	EMY?
familia no	gC;;
familia numerosa	@aK8
familia numerosa de	EMY?
familial	C^O>
familiar	a>L?
familiari	@Lc>
familie	9:6r
familienbeitrag	CCFc
famill	7CkH
famille	J7RV
famille :	^B=H
family	G5T[
far	:=VW
far :	CKd=
far _ #	<?g=
fare _ bonifico	^N=Z
fare il	^N=Z
fare il bonifico	^N=Z
fare notice	:aKI
farm	EECa
farmacia	A9@h
fassung	8Ki1
fassung _ #	EbE<
fassung vom	EbE<
fassung vom #	EbE<
fast	?LBa
father	BEAa
fatto	8aQC
fatto _ il	Bd;J
fattura #	)P/o
fattura # #	@GDa
fattura # del	9=Ah
fattura _ #	,L8n
fattura _ ancora	=;^R
fattura _ approvare	><g=
fattura _ ci	1a];
fattura _ da	ML^?
fattura _ del	6:;l
fattura _ già	[EK>
fattura _ il	3o71
fattura _ insoluta	<Df<
fattura _ la	:;hB
fattura _ non	4eP<
fattura _ pagata	o=;/
fattura _ per	Eb?=
fattura _ risulta	EEg;
fattura _ saldata	=Ff?
fattura _ stata	VMR4
fattura _ è	U<VJ
fattura a	=@bN
fattura al	29m7
fattura alla	k?04
fattura ancora	MHb=
fattura annullata	;j;9
fattura da	=<j9
fattura da approvare	><g=
fattura del	<V8a
fattura del #	<V8a
fattura di	EE?b
fattura e	BIaG
fattura elettronica	GDaF
fattura elettronica da	MM]@
fattura già	Ni4-
fattura già pagata	aHE;
fattura n	5NK[
fattura n #	5NK[
fattura non	.Mm.
fattura non ancora	<=i;
fattura precedente	'Dx5
fattura proforma	<u'3
fattura quietanzata	s07'
fattura risulta	a;M.
fattura risulta già	[EK>
fattura ritirata	0s7.
fattura stornata	@l9A
fattura è	aaD.
fattura è stata	VMR4
fatturato	=H_M
fatture	5@(y
fatura	AIHc
faut	=BAb
fauvignac	PLV?
fauvignac _ somme	PLV?
fauvignac la	PLV?
fauvignac la somme	PLV?
faveur	;6[Q
favor :	5b@a
favor _ #	H:|"
favor _ la	L@:d
favor _ no	<dEG
favor _ pagar	HCc?
favor _ total	SMV7
favor aplicado	;Nj5
favor cubre	eH;A
favor de	B=dG
favor de la	=II]
favor de pagar	HCc?
favor no	7EhE
favor quedan	>LcC
favore	.<YY
favore _ #	CEl/
favore chf	CEl/
favore chf #	CEl/
favour	??f>
fdo	aF=H
fdo :	aF=H
feb	V<DU
feb #	T@KP
feb # #	P;:X
feb # :	3Fh=
feb _ #	N;6a
feb _ :	3Fh=
febbraio	_B<K
febbraio #	X=1T
febrero	V>?Z
febrero #	AMLa
febrero _ #	aD2P
febrero de	^D2O
febrero de #	^D2O
februar	_9,X
februar #	R;3^
februar von	kH=6
februari	]>3T
februari #	U=0V
februari _ #	KK@]
februari _ de	YMa<
februari _ ¤	3NJm
februari en	=LBd
februari is	:Rf8
february	YF5X
february #	^C8Q
february # #	X?<Q
february # :	6LMk
february # and	8IHp
february # to	=MLc
february # you	IO;f
february # ¤	FB;_
february _ #	T><V
february _ :	6LMk
february _ and	7HGq
february _ for	LE?_
february _ to	=LKd
february _ you	IO;f
february _ ¤	KA:[
february and	2aCL
february fees	AHCb
fecha	P>HZ
fecha :	-Gl<
fecha : #	5KW^
fecha _ cargo	mJ@5
fecha _ corte	?LWT
fecha _ emisión	AJIb
fecha _ factura	EJaD
fecha _ vencimiento	LL;e
fecha de	bA8O
fecha de cargo	mJ@5
fecha de corte	?LWT
fecha de emisión	AJIb
fecha de factura	EJaD
fecha de vencimiento	LL;e
fecha factura	KN9g
fecha límite	?HMa
federación	WDP>
federal	>ICa
federazione	WES:
fee #	977o
fee :	6;PY
fee : ¤	6:La
fee _ #	CS9c
fee _ been	_JL:
fee _ due	L]S:
fee _ in	@^AG
fee _ out	aNG@
fee _ taken	cFD=
fee _ the	WF^=
fee _ this	VX](
fee _ to	_@[5
fee _ total	FaA?
fee appli	CEdA
fee appli to	EKf=
fee for	ZXF@
fee for this	XZR+
fee is due	L]S:
fee note	1=n2
fee notice	EE3j
fee on	DDbA
fee on this	DDbA
fee rs	HKBa
fee rs #	HKBa
fee waiv	4hc%
fee ¤	N5LY
fee ¤ #	N5LY
fees	B?U]
fees #	?FFg
fees _ #	>G=h
fees _ be	?Ic?
fees _ still	J<]J
fees _ this	P[S;
fees _ zero	97m3
fees are	7;hD
fees are still	J<]J
fees for this	XMY>
fees ¤	56dL
fees ¤ #	CG=e
fees ¤ zero	97m3
fehlen	./WX
fehlen #	4<TX
fehlen # ¤	5<M^
fehlen _ ¤	5<M^
fehler	FQf0
fehlgeschlagen	%;y:
fehlt	(3pJ
fehlt noch	?D5m
fehlt uns	FNa@
fehlte	F@h5
feld	ECIa
feliz	?I@c
fence	@C@g
fenland	DBCa
fenna	>@?e
fenster	GE?a
fera	kB6F
fera le	hG<8
ferme	?<Bi
fermo	<BYM
fermo _ o	JKb>
fermé	E?Ea
fermée	>FAe
fermée _ #	DLGa
fernhill _ insurance	VMU=
fernhill pet	VMU=
fernhill pet insurance	VMU=
ferrante	688q
ferrari	>@@e
ferretería	J:Ga
ferretería quillamar	ZCV?
ferry	<HEf
fertig	9>Ag
festgesetzt	<'Pe
festgesetzt _ #	J5]N
festgesetzt werden	DE6i
festgestellt	:=gJ
festsetzung	>:?g
feststellen	7BZS
feuille	?THZ
feuille _ soin	B@Ka
feuille de	B@Ka
feuille de soin	B@Ka
fianza	e5Q:
fianza :	[FL=
fianza _ #	XF?X
fianza _ cubre	ILaB
fianza _ depositó	aJAB
fianza no	JAh8
fianza no cubre	ILaB
fianza que	aJAB
fianza que depositó	aJAB
fibra	+5@v
fibra _ #	GGDa
fibre	7;Gk
fibre #	AGEb
fibre # #	CKHb
fibre _ #	<IQ]
fiducia	DD0h
fidélité	7:?m
fidélité :	FGEa
fidélité : #	FGEa
fidélité _ #	FGEa
field	CEDa
figli	HEBb
figur	Qb=<
figura	<IXW
figure au	NK]>
figurent	@Eg:
figurent _ sur	AEc@
figurent pas	@Eg:
figurent pas sur	AEc@
fija	Q:[G
fija :	A@dC
fija _ #	UA[9
fija de	dM>E
fija no	3Gm=
fijo	53-t
fila	E<K]
file	RfL:
file _ not	:aR?
file _ update	HMbA
file charg	oJ2=
file copy	3s65
file copy not	AaBG
file expir	7Dj6
file for	XD^:
file has	TJW7
file please	HMbA
file please update	HMbA
file will	iN8B
filiale	<=Uc
filing	@QJU
filing _ of	HZT8
filing penalty of	HZT8
fill	=FaO
fill _ the	DLj7
fill in	CLl6
fill in the	DLj7
fils	a<6Z
fin	/JU^
fin _ la	>F]Q
fin _ mois	QJ]>
fin _ periodo	GNEa
fin de	ABh=
fin de la	>F]Q
fin de mois	TK]:
fin del	EN?e
fin del periodo	GNEa
fin le	DIAa
fin le #	DIAa
final _ before	IH;d
final _ for	?G>i
final _ mes	]M@J
final _ ¤	TN@Y
final balance	_E5O
final date	BICd
final de	]H?O
final de mes	]M@J
final demand	?;UP
final invoice	F>f:
final no	?f@;
final notice	4>YJ
final payment	KL:e
finale	Q=VL
finance	F0aZ
finance _ ¤	1<p8
finance charge	1<o@
finance charge ¤	1<p8
financial	7WCY
financial assistance	?cHB
finanzamt	<a:W
finanziamento	9=Y^
finanziario	?C@b
finca	S4/o
finden	N:LU
finden _ auf	T>TK
finden sie	N:LU
finden sie auf	T>TK
findet	=C<f
fine	=QCa
fine _ #	Z?=a
fine _ ¤	>E:i
fine and	J=Gc
fine if	HN@a
fine is	_L@I
fine of	HLCa
fine office	J=ZO
fini	:UZ=
fini _ bulletin	ALbA
fini _ pagamento	Ki6H
fini del	Ki6H
fini del pagamento	Ki6H
fini doganali	CaAD
fini fiscali	J1lC
fini les	ALbA
fini les bulletin	ALbA
finisce	]M;R
finish	<FN_
finito	@I_E
fino	@EMa
fino _ #	GMAa
fino a	>QSO
fino a #	FW>a
fino al	F<Cd
fino al #	J>G^
fioul	C>Bb
fire	=A:g
fire _ :	DMBa
fire authority	DMBa
fire authority :	DMBa
firm _ work	TLW?
firm you	TLW?
firm you work	TLW?
firma	54aL
firma y	<Gb?
firmato	XHR>
firme	8Fn3
firmenfitnes	[LM>
first	N;JZ
first _ #	^?7L
first _ :	aM8F
first _ claim	=KaL
first _ due	ENEd
first _ each	@OOa
first _ of	MJ;^
first _ on	WH>O
first _ property	@K^G
first _ ¤	@DUU
first half	;ESV
first instalment	0Io8
first instalment ¤	DLGa
first lesson	>MZN
first month ¤	LHa>
first of	7MGk
first of each	@OOa
first on	iNL6
first on #	iNL6
first payment	BJ5k
first payment :	9OBn
first payment due	HOFa
first payment on	<KBf
first then	<JcF
first then claim	=LZO
first ¤	KM>Z
first ¤ #	KM>Z
first:#	|'"T
first::	:<9j
first:a	A?:o
first:aan	:>8l
first:aangetekend	@<Be
first:aanman	<8^F
first:aanmaningskosten	.RTM
first:aanslag	8]MK
first:aanslagbiljet	-+eA
first:aanslagnummer	?@Ei
first:aantal	@A>d
first:ab	9EVa
first:abandon	4jS3
first:abbonamento	]Z8C
first:abbucher	i7=7
first:abbuchung	X3DK
first:abbuchungsauftrag	K;]0
first:abbuono	7lR0
first:abgerechnet	cEC?
first:ablageexemplar	7p80
first:ablesung	3=7o
first:abmeldung	E>bB
first:abn	DJKa
first:abo	R^P>
first:abonado	X:1P
first:abone	@HJ]
first:abonnement	S77a
first:abonné	<ABd
first:abono	'EeN
first:abrechnung	LA;a
first:abschläge	<A:g
first:abtretungserklärung	FG^>
first:abzgl	T;a5
first:abzüglich	H:y%
first:acconti	3>VT
first:acconto	I4]G
first:accord	EH>b
first:account	DJ9c
first:accredito	8s,-
first:acct	4=@p
first:aceptamo	@K?b
first:achteraf	?FJY
first:acompt	2DhJ
first:acompte	J5NY
first:acque	DC@b
first:acquittée	J=5]
first:actualización	G>G^
first:addebitato	u>*;
first:addebito	a.=R
first:adeudo	^a5A
first:adherido	wF"D
first:adherite	>Jc@
first:adhiérase	7IjA
first:adhérez	7Bi:
first:adjustment	+8tA
first:admin	==Fe
first:administración	@CDa
first:administration	D@Ba
first:afdel	?;?b
first:affitto	R>HT
first:afgeboekt	3n;2
first:afgerekend	~,'&
first:afgeschreven	eB@;
first:afreken	8CcD
first:afschrijv	[FY4
first:afspraak	GCl5
first:after	J:2k
first:afvalstoffenheff	8<:n
first:agence	E=;d
first:agenzia	E@:c
first:aggiornamento	JG;g
first:agua	>>>h
first:ai	CABb
first:aide	R5]G
first:al	:MMa
first:algemene	DBDa
first:all	s>/<
first:alla	?;TZ
first:alle	h;/I
first:alleen	+kIU
first:allgemeine	A@=g
first:allotment	HEIa
first:almansa	<AEf
first:alquiler	U?KQ
first:already	@MI[
first:als	<9T]
first:also	?DH^
first:alumno	=CDd
first:am	R9CV
first:amalgamat	FFEb
first:ambulatorio	@>>e
first:amende	;>6p
first:amount	O?2j
first:amtsgericht	DBDa
first:an	K68j
first:anbei	??Ga
first:anche	?<_Q
first:and	:CMa
first:ander	;=?h
first:andernfall	FC5j
first:androhung	HCd<
first:anfahrt	A7Ch
first:anno	BCBa
first:annual	?@2n
first:annulation	A?c>
first:annule	AaG,
first:annuler	I:gH
first:annuleringskosten	3-lJ
first:annulla	M1jB
first:annullata	Dw/.
first:annullato	GcA7
first:annulliert	;n9-
first:annulé	Et8'
first:annulée	Fo48
first:anticipo	"6Sc
first:anulación	I8j=
first:anulada	Bk0N
first:anulado	>u//
first:any	9>8j
first:anzahlung	'2Zf
first:aperta	AC;e
first:aplicado	ANbE
first:appartement	CDHd
first:appeal	@0bM
first:appel	15aM
first:appuntamento	FAe:
first:apr	4<Gi
first:april	-55u
first:aprè	;9Dg
first:arbeidsloon	IA@g
first:arbeidsongeval	T?_6
first:arbeitszeit	CT<U
first:arrear	@C:e
first:arretrati	/9r5
first:arrh	=F[U
first:art	9B:n
first:article	A:Ej
first:as	IR+i
first:asilo	V<;R
first:ask	98Kg
first:asociación	@=>e
first:assegno	@Be:
first:assess	[1?V
first:assessment	?D?a
first:assicurazioni	AFFb
first:associazione	>B@e
first:assurance	CB@c
first:assurantiebelast	EDCc
first:asunto	:=4k
first:at	AI?f
first:atelier	BCEa
first:atención	@C;g
first:atentamente	@=Af
first:attach	FFb@
first:attendiamo	7EZ^
first:attiva	>DVW
first:attivi	;El8
first:au	>?M_
first:auch	:BaM
first:aucun	L*bH
first:auf	1dLG
first:auftrag	?P5b
first:august	:?Ef
first:aunque	@>i;
first:aus	^^J-
first:ausfallhonorar	63l<
first:auslagen	/<Aq
first:auswei	BDIc
first:auszug	ACAc
first:auto	E=^O
first:automatische	g;5J
first:autopay	l'm#
first:autorisation	;EEa
first:autorizzo	CGa@
first:autumn	CCCb
first:avance	VDV=
first:avec	3AlC
first:avez	8<o2
first:avis	G6XQ
first:aviso	bLEJ
first:avoir	0lG8
first:avv	CADb
first:avviso	@dLC
first:ayuntamiento	2;<o
first:az	6?Dk
first:azienda	<N1_
first:aún	JK_>
first:b	BA7o
first:baja	<>RZ
first:bal	X<SI
first:balanc	>F;g
first:balance	X-@a
first:banco	9;6k
first:bancomat	aAL:
first:bancontact	i8U5
first:band	B@Fd
first:bank	a/;Y
first:bankeinzug	s2J,
first:bankomat	_>=K
first:bankverbindung	???e
first:baobab	EAFa
first:bar	i:<@
first:barzahlung	=AaC
first:base	=//t
first:baz	A@Eb
first:be	AFIc
first:beanstandungen	E@o/
first:beca	Q4g/
first:bedankt	-6p:
first:bedrag	8("}
first:before	FICb
first:beglichen	w*:2
first:begrot	;h;9
first:behandelaar	BCDa
first:behandlung	@C?f
first:bei	C2VY
first:beim	FLcB
first:beitrag	I-Dk
first:beitragsbescheid	74m3
first:beitragsfrei	5k<7
first:beitragsrechnung	1(gE
first:bel	=?Bd
first:belastet	j;5>
first:belastung	pB83
first:beleg	=0]Y
first:belegart	6o82
first:bellen	@I;c
first:bequemer	<Ee@
first:bereit	K6i8
first:berth	@CDd
first:bescheid	?-2u
first:beste	B87n
first:bestell	<k7<
first:betaal	(CjK
first:betaald	sCK"
first:betaalde	9EEa
first:betaalmethode	]CP7
first:betaalt	@FFb
first:betaaltermijn	BG<c
first:betaalverzoek	F.g0
first:betaalwijze	G>NX
first:betal	_:DF
first:betalen	=B6j
first:betalingen	HEb>
first:betalingsfrist	@I@b
first:betalingsregel	;@s-
first:betalingstermijn	FL8d
first:betrag	S&4b
first:betreff	<C>d
first:betreft	=A:i
first:betreibung	7aZ2
first:bewaar	5DTY
first:bez	g@A8
first:bezahlen	>JaM
first:bezahlt	J;%]
first:bezirksschornsteinfeger	E>@b
first:bezwaar	8?eB
first:beëindig	G=f;
first:biblioteca	AAFa
first:bien	N=E_
first:bij	%&Oh
first:bijbetalen	WEP<
first:bijdrage	;=4j
first:bill	VG"h
first:billete	ai53
first:bis	<8P]
first:bise	A>Bd
first:bitte	@R:f
first:bizum	T=k,
first:blad	AEGe
first:bleibt	B;OX
first:blijft	?F9g
first:block	>Ic=
first:board	ECFb
first:boete	4[/R
first:boleta	0a5L
first:bolletta	QK<]
first:bollette	8AYO
first:bollettino	@Ak5
first:bollo	7(gU
first:bon	.5Tb
first:bonificación	-mB@
first:bonificado	;fA8
first:bonifico	0>Pa
first:bonjour	K;Ce
first:bonne	AC>d
first:bono	14n>
first:bonu	E:ZN
first:book	5:=n
first:booster	DL@a
first:borough	FCCa
first:borrador	4}'*
first:borrower	AFDd
first:both	BH>g
first:bourse	:E]W
first:bovenstaand	QF[7
first:box	>?De
first:bozza	4w-+
first:bpay	?ELc
first:bright	BACb
first:bring	@A@e
first:bris	ZKS<
first:brother	A@Ed
first:brouillon	:z-.
first:brutto	C=5i
first:btw	B:@m
first:buchung	,h9=
first:budget	AdH<
first:bulk	o937
first:bulletin	GZ=V
first:buongiorno	>ACd
first:buono	T;WF
first:busy	CCDa
first:by	V33k
first:c	29Mc
first:c'est	X@1_
first:cabinet	6:=m
first:cadeaubon	YBQ<
first:caisse	:>>g
first:call	7J*m
first:calloway	FHFa
first:camera	A@Dc
first:camp	V==W
first:can	LKDa
first:cancelada	1x8*
first:cancelado	z+0"
first:cancell	2c)X
first:cancellation	=4Oa
first:canone	a88]
first:cantine	S6KU
first:caparra	O:a9
first:capital	B;3m
first:capitale	@DBb
first:card	=/S[
first:care	aFY5
first:cargaremo	lJ6B
first:caro	R@QR
first:carpintería	C@Db
first:carta	Q-e8
first:carte	6X^A
first:cartella	9Xb;
first:casa	@<Bd
first:case	>AEd
first:cash	a4LH
first:cassa	<@Be
first:cat	I;Cb
first:causale	BC@b
first:cb	T3p%
first:centraal	=DaO
first:centre	?B7l
first:centrepay	UD_9
first:cerrado	9BJi
first:certificado	<n8.
first:cet	YU2Q
first:cfdi	5rG.
first:ch	CGLb
first:chambre	>9PY
first:charg	^(9Y
first:charge	"m)[
first:chargeback	=Jb>
first:charity	BWX>
first:check	6<Fh
first:cheer	8<@i
first:chequ	24Ei
first:cheque	52]R
first:cher	L:N^
first:chf	95"~
first:chi	,<Lo
first:chiamate	ADFb
first:chiropody	DE=d
first:chiusa	4O=Z
first:chèque	_5]=
first:ci	4<eI
first:ciao	L:<d
first:cita	JDh9
first:citation	5h69
first:city	Z66U
first:clabe	ADIe
first:claim	3<VW
first:clas	?X=T
first:clase	b;Q9
first:classe	=B=l
first:clear	j/0>
first:client	<COa
first:cliente	a*@b
first:clinique	?<?h
first:clos	1'8{
first:club	A;Ec
first:clínica	<<?i
first:coach	BBFa
first:cobertura	a@G5
first:cobrado	r/;1
first:cobro	Xl11
first:code	EA;f
first:codice	Q62h
first:colegio	ABEb
first:collect	b<5D
first:collecte	CKFb
first:come	:=1q
first:comisión	a==M
first:commande	UY9Q
first:comment	:IWW
first:commissione	:Gf?
first:commune	<6<j
first:communication	9A4r
first:como	aA0i
first:company	]GU9
first:compensado	v=1.
first:compensata	fD?;
first:compensato	h:L.
first:compensé	mA?6
first:comprobante	dV(E
first:compte	^)W=
first:comune	38=o
first:comunichi	=F=f
first:comunidad	/:@p
first:con	92Wa
first:concept	6r6.
first:concepto	<?^T
first:concerne	GI>a
first:condicion	AD=e
first:condition	?F3m
first:condizioni	EE:g
first:condominio	4<Ao
first:condono	.Xo%
first:conductor	AE<d
first:conguaglio	J6QM
first:consegna	AD@b
first:conservare	?;0m
first:conservatoire	_>AP
first:conserve	-,Zb
first:conservez	9?QX
first:conservi	@Ap1
first:consommation	58>r
first:consorcio	EB;g
first:consorzio	CE=b
first:constat	4^]4
first:consultation	@<Ed
first:consulte	?BAb
first:consumi	A?aA
first:consumo	;85r
first:contactles	f4U'
first:contado	GFe7
first:contant	|@8*
first:contanti	^@3W
first:contestation	A@b=
first:conto	X2IY
first:contra	[:CY
first:contract	:@O_
first:contraente	>?Bc
first:contrassegno	[5g,
first:contrat	[Y9F
first:contrato	@>8i
first:contratto	6P4c
first:contre	8b]6
first:contribuente	BBAe
first:contributie	a%YE
first:contribution	N=7b
first:contributo	A8Bg
first:controllo	?EAf
first:convenzione	dD>>
first:cooperativa	CCCa
first:copago	N0w'
first:copay	33q:
first:coperto	F8a;
first:copia	+e^3
first:copie	1ef+
first:copy	/R[D
first:cordiali	@DGa
first:correct	?9k3
first:corrispettivo	W8d0
first:corso	::Fh
first:corte	3AYQ
first:cost	G5&j
first:costo	Y;RK
first:cotisation	IJ7_
first:could	II7m
first:council	1>Ra
first:county	@BBc
first:coupon	DI:e
first:cour	[TO;
first:couronne	?CIg
first:course	DD>b
first:court	:<bI
first:courtesy	G[?J
first:cover	w<#=
first:credit	*aCW
first:creditcard	Z)j0
first:crediter	9ih%
first:creditfactuur	,|/%
first:creditnota	.tS+
first:creditnota's	>8l5
first:credito	"hu#
first:crete	?@=g
first:cristalli	]<X3
first:cross	HOAa
first:crown	=?Ak
first:crèche	^?6J
first:créance	:k:6
first:créancier	@ECb
first:crédito	a4BV
first:cubierto	gF4D
first:cuenta	^"-a
first:cuota	Q&(t
first:cups	@ECb
first:cupón	V5KZ
first:current	<?;j
first:customer	21Lj
first:cut	FIEa
first:d	<F?g
first:da	0"T]
first:daarna	J>Ab
first:dag	:D;g
first:dagteken	<EAl
first:dal	<==g
first:dalla	;HdM
first:dan	L?4h
first:danach	U9CZ
first:dank	FF1i
first:danke	?A5g
first:dann	@;<j
first:dans	<CK_
first:das	aW5K
first:dat	B>+p
first:data	O6)a
first:date	J=%n
first:datum	64%{
first:dauerauftrag	:?q-
first:dbc	?DIf
first:dd	Y?o-
first:deadline	<JJc
first:dear	>@@w
first:debe	?A6i
first:debit	bD@J
first:debito	;Q3e
first:debt	Ib2<
first:dec	9CJq
first:december	;>g;
first:declan	D?Dc
first:dedotto	b8R7
first:deducible	^Ca4
first:deduct	nB3:
first:deel	@9l6
first:default	FF9e
first:defendant	AACc
first:dein	B?:e
first:del	W95X
first:delinquent	BB=f
first:deliver	?ID_
first:delivery	8E@e
first:demand	3OWG
first:demande	@+i?
first:den	k1I>
first:denuncia	>BBd
first:department	>DEc
first:deposit	"=al
first:deposito	@Kc=
first:depui	>CaT
first:depósito	8Kj4
first:derdebetaler	m?85
first:derdebetalersregel	^/].
first:derecho	=CV[
first:dernier	58h=
first:derrama	T:7T
first:des	?HH^
first:descontado	i;D9
first:description	A>Ce
first:descrizione	E@@a
first:descuento	g4-[
first:desde	M?<c
first:desistimiento	:lD6
first:desististe	<ZX>
first:desplazamiento	E?Eb
first:destinatario	@?Ea
first:detach	==RV
first:detratto	@GaD
first:dettaglio	=>>d
first:deuda	aeD%
first:deutsche	EDGa
first:deux	g>,R
first:deve	7<bD
first:devi	;TGX
first:devuelto	1aTP
first:deze	E_O@
first:dezember	67,y
first:dic	GI>c
first:diciembre	@E9h
first:die	iK7J
first:dienst	?:<g
first:dies	@aSB
first:diese	JcU.
first:diesen	E?aD
first:dimissioni	H]S5
first:dinner	aER7
first:dirección	A@=f
first:direct	a49N
first:direction	DBDa
first:diritti	_9.R
first:disconnection	JBDa
first:discount	'"rL
first:disdetta	./Z_
first:distinti	'?Dq
first:dit	OQ[3
first:do	K8(q
first:dob	>FJf
first:document	.iK8
first:documento	1cT<
first:doet	IK<a
first:domanda	E>j3
first:domiciliación	a6+T
first:domiciliado	m>A@
first:domiciliation	U9a3
first:domiciliazione	W(a0
first:domicilie	AEo2
first:domiciliër	N=]D
first:domizilierung	f7Y3
first:don	;K<a
first:don't	>U8Z
first:donación	Gc@<
first:done	/8Dn
first:door	3E9m
first:doorlopende	H@b8
first:dopo	SZ:U
first:doppelt	Bh;6
first:doppione	7p/2
first:dos	+8gV
first:dossier	-,]W
first:double	4r;0
first:dovuto	36/q
first:dpto	@==d
first:dr	1P>e
first:draft	5r5@
first:driver	F=@c
first:droit	^&FW
first:drop	CEEd
first:du	?GaO
first:dubbel	6w2+
first:due	.2?u
first:duplicaat	+Wl"
first:duplicado	*-rD
first:duplicata	-Ji;
first:duplicate	-gf#
first:duplicato	%Xs#
first:duplikat	7cf+
first:durata	DD?b
first:durch	a8HF
first:durchschlag	>j;7
first:débit	n7W#
first:débiteur	^A:G
first:débito	e1W7
first:déduit	gC<;
first:dégrèvement	/hm"
first:déjà	^BW4
first:dépôt	9@VU
first:early	A=[J
first:ebill	f1a&
first:ecco	AE;e
first:een	64@m
first:eerste	@?VP
first:eigen	48~%
first:eigenanteil	N6_G
first:ein	A6[R
first:einbehalt	q6E.
first:eindafreken	G4dD
first:eine	4+[]
first:einfacher	8L_T
first:eingang	ABCa
first:eingelöster	TKT;
first:einkommensteuer	CC@d
first:einkünfte	@@Ac
first:einschreiben	DBEa
first:einspruch	>9bA
first:einzahlung	;LXP
first:einzahlungsschein	AH6h
first:einziehungsauftrag	T1h4
first:einzug	k;5D
first:einzugsermächtigung	K=j"
first:ejemplar	MfR2
first:ejemplo	;s/+
first:electricity	?@>e
first:elektro	BBEa
first:elle	PE5g
first:elternbeitrag	X=:V
first:emergency	C?@e
first:emessa	;W=T
first:emisora	@CGg
first:emitida	;V=W
first:empaste	@AEf
first:empfangsschein	45aN
first:empfänger	A;Af
first:en	(3Ni
first:ene	>B@h
first:energia	C@@e
first:energía	DAAd
first:enfant	83@p
first:enroll	F>UQ
first:ensuite	S<?a
first:ente	C<;g
first:entrada	CHGb
first:entrega	,FcV
first:entro	?>5m
first:entwurf	6y0,
first:er	^17e
first:erelid	Ea>@
first:erf	DCGd
first:erhöht	;_9H
first:erinnerung	CC:h
first:erläuterungen	@<Dd
first:ersetzt	0jQ+
first:erteilen	?KcB
first:erteilung	EFa=
first:es	W'Fb
first:esame	?Q]7
first:escompte	#(sC
first:escritura	>CEe
first:escuela	R;>_
first:esempio	>h;8
first:esente	^p*'
first:esenzione	R@aA
first:espèc	hAa3
first:essensgeld	S@QQ
first:esta	_DX;
first:estado	STU3
first:estate	FBDc
first:estatu	@WAZ
first:este	;aNO
first:estimada	=W7T
first:estimado	Da4[
first:estimat	<6^M
first:estimate	>[8U
first:esto	Ii?:
first:estrato	=D?h
first:estratto	BD@d
first:está	wH'7
first:euer	FDCa
first:eur	-+)~
first:euro	5::v
first:even	ADBc
first:exam	<CBg
first:examination	BDBa
first:exces	/<?j
first:exemplaar	4t5,
first:exemplaire	:q38
first:exemple	?i85
first:exempt	>PDZ
first:exención	?>h9
first:exento	.sB4
first:exigible	Y94P
first:exonéré	+t68
first:expediente	=XDW
first:expte	@FIa
first:expédition	E;ZS
first:extornado	6n=3
first:extourne	+~1"
first:extourné	0s<.
first:extournée	;gA:
first:extra	9?Pa
first:extrait	EL@b
first:f	E;]K
first:fac	8r:1
first:facsimile	6r;/
first:factura	D?[O
first:facturado	jA3L
first:facture	P>HZ
first:facturé	a<.Y
first:factuur	M?Ma
first:factuurdatum	6B?e
first:factuurnr	;>;e
first:factuurnummer	AC?c
first:factuurstatu	TRS4
first:fail	?FQW
first:failure	AFAa
first:fait	=CIe
first:faktura	;7@p
first:fakturadatum	@HLd
first:falegnameria	D@Eb
first:fall	2A?r
first:fam	FCGa
first:familia	@^2S
first:family	A@=c
first:fatura	AIHc
first:feb	V79O
first:februar	'64~
first:february	P2<W
first:fecha	R@,a
first:federal	?ICa
first:fee	86T]
first:fees	>>.u
first:fenland	DBCa
first:fernhill	6GdH
first:festgesetzt	?<6j
first:fibra	DCFc
first:fibre	AIFe
first:file	4p87
first:fin	5EGj
first:final	C*VT
first:finance	1<p8
first:financial	F=WS
first:finanzamt	9+<t
first:fine	1V-i
first:fino	BLKb
first:fire	BF@d
first:first	?<Bh
first:flat	??Ef
first:foglio	@DKg
first:fognatura	EGGa
first:follow	@EUV
first:fond	D<Ed
first:fondo	2ETW
first:for	:KYQ
first:forderung	.k0A
first:forfait	^7>R
first:form	aA5F
first:forma	O=Ba
first:fr	-?9~
first:fraccionamiento	>:i=
first:fragen	EEEa
first:frai	:(gY
first:franchigia	[>]2
first:franchise	39l;
first:franquicia	99Bc
first:frau	A>Cg
first:free	D7aS
first:freundliche	BACb
first:from	:8Ig
first:front	CDBd
first:fuel	WD=T
first:full	9:S_
first:fully	X@PC
first:fund	<>Be
first:funeral	aJ=M
first:fällig	G.KY
first:fälligkeit	X8%]
first:für	0;[a
first:ga	EKaB
first:gaat	ZB5X
first:gap	U@l.
first:garage	5=>n
first:garantie	?d1a
first:garantieleistung	<h98
first:garantía	AGCa
first:garanzia	7(u,
first:garden	CCFb
first:garderie	ED@_
first:gas	7_9F
first:gaslucht	FJCa
first:gasto	T"WR
first:geachte	@=>h
first:geannuleerd	-~&*
first:geb	FGKa
first:geben	IK?a
first:gebühr	2W>W
first:gebührenbescheid	8%bL
first:gecorrigeerde	5;q-
first:gecrediteerd	,~=&
first:gedeeltelijk	/>q6
first:gedeeltelijke	?,t.
first:gedomicilieerd	z)8'
first:geef	:EGb
first:geen	4+Sk
first:gefahrene	EHEb
first:gegen	g;3H
first:geheel	Sa7>
first:geht	>_;M
first:geleverd	<@>g
first:gelieve	7Z+u
first:gemeente	.91u
first:gemeinde	6<Ak
first:gemäß	^B=V
first:gentile	C;:i
first:gepind	{/4+
first:gerechtsdeurwaarder	@@Ad
first:gerichtsstand	BD=c
first:gesamt	F3Ed
first:gesamtbetrag	1;*v
first:geschatte	:6L_
first:geschwisterrabatt	<?g<
first:gesetzliche	BAi:
first:geste	6dW4
first:gestión	<6g?
first:gestorneerd	2+s-
first:gestructureerde	?IDj
first:geïnd	g;F;
first:gift	lV.%
first:gimnasio	?=9h
first:giraremo	bI@A
first:già	+;^c
first:glasschaden	b?Y3
first:gli	A<ZR
first:gläubiger	.@g?
first:gocardles	aMEB
first:good	1JTU
first:gooi	G_D?
first:government	Z?[?
first:goä	FBEa
first:graag	9E4m
first:gracia	%/Ta
first:gradska	DBDa
first:grazie	*3Kh
first:green	BBEi
first:groet	B?Cd
first:groetj	9<;j
first:ground	LD;a
first:grundabgabenbescheid	ACGd
first:grundprei	=A>g
first:grundsteuer	>><k
first:grundsteuerbescheid	?2?k
first:gruß	?=Ae
first:gst	>=;j
first:guarde	ZL>X
first:guthaben	]3AQ
first:gutschein	X;^5
first:gutschrift	1vA#
first:gutschriften	83o=
first:ha	R:1g
first:haben	<5j@
first:half	:E3r
first:hallo	@@Kb
first:handschuhe	CFGa
first:harbour	=??g
first:hasta	DJMa
first:hat	^I_6
first:hausverwaltung	98:m
first:hb	CDIc
first:he	@IGc
first:he's	CHFa
first:health	?H_K
first:hebesatz	HFFa
first:hecho	AF?e
first:hedge	F@Ed
first:heeft	9;aO
first:hello	@:=i
first:hemo	am*6
first:herinner	>>cA
first:herr	C@Ee
first:herrn	@=@g
first:herroep	4h==
first:hey	AA=i
first:hi	<99t
first:hinweise	DB=f
first:hire	9E7q
first:ho	>a;M
first:hochachtungsvoll	@=Af
first:hoekstra	DAEc
first:hoi	K<Bd
first:hoja	BHIc
first:hola	C;Ib
first:hold	DMGa
first:home	AF<c
first:hon	C@Db
first:hondenbelast	@DDd
first:honorair	c95H
first:honorar	_57J
first:honorario	M;9d
first:honorarnote	,(s/
first:hoofdsom	BA>c
first:hoogachtend	@=Af
first:hotel	B@De
first:household	VD@R
first:how	D6+p
first:hst	EACd
first:huur	Y;CO
first:hygienist	YJS<
first:i	L1Ee
first:i'd	GI>b
first:i'm	EDCa
first:i've	O?NW
first:iban	"9Jy
first:ibi	[C;T
first:ich	??Ua
first:ideal	l:R+
first:idraulica	<<Ag
first:if	:FMe
first:ignore	=B3i
first:ihre	0.]c
first:iii	9A@h
first:im	?>Af
first:imke	A?Dd
first:impayé	?>w&
first:imponibile	EF@c
first:import	DEEb
first:important	A?Ga
first:importe	SM@T
first:importi	;aDY
first:importo	?NN[
first:imposta	H4Ff
first:imposte	U6KN
first:impuesto	D;9g
first:imputé	h==<
first:in	M49l
first:incassata	K>3^
first:incassato	~53'
first:incasso	G8RR
first:incassodatum	v@C*
first:incassokosten	63i9
first:incluido	cL?@
first:income	ML<e
first:indemnité	EE@d
first:indicare	GH@_
first:indique	GI<a
first:information	D>Db
first:informationen	GB@c
first:infortunio	i;A2
first:infraction	>KKe
first:infringement	9Z.e
first:ingehouden	R,l'
first:ingeschreven	DCBa
first:ingetrokken	CU6O
first:ingreso	8M;l
first:inhoud	a?Q9
first:inicio	FIDa
first:ins	>D=e
first:inscription	8S8d
first:insoluto	7APX
first:instalment	J;%n
first:instruction	@NeG
first:insurance	:?Hb
first:int	CEHa
first:interessi	@?<g
first:interest	""jQ
first:internet	AABh
first:intervention	#TfL
first:intervento	>W@]
first:intestatario	67aJ
first:intérêt	?A=i
first:inv	9W:_
first:invita	EcE:
first:invoice	0"5~
first:irrtümlich	<p70
first:is	=<YY
first:issu	2KCe
first:ist	E>I]
first:istanza	A:i;
first:it	48-}
first:it's	9?9n
first:item	;=?j
first:iv	@BCd
first:iva	-+a[
first:ivtm	aBBF
first:j'ai	;Z4[
first:jaarafreken	8*cA
first:jahresabrechnung	?F;g
first:jahresbetrag	AC=f
first:jahresrechnung	:;l5
first:jan	P55Z
first:januar	@52v
first:january	S89V
first:jetzt	8BRV
first:jeugdfond	TCf3
first:job	=9Bh
first:jobticket	aEAA
first:joignez	>CBb
first:juli	AE=e
first:july	DJIa
first:june	@CKd
first:juni	5>=f
first:jusqu'au	;HIf
first:just	BIEa
first:jänner	::7q
first:kamer	P;_C
first:kan	=BM[
first:karim	EDGa
first:karte	87Na
first:kartenzahlung	i:F.
first:kassenzeichen	<:Bi
first:kaution	H7UP
first:keep	(MZY
first:kehrung	>CDd
first:kein	A,n8
first:keine	2Fa2
first:kennzeichen	B@Be
first:kind	82Ao
first:kinderopvang	B@Ad
first:kindly	:>Eg
first:kita	=A@e
first:klant	BBEd
first:klanten	?Hd?
first:klantnr	@ABf
first:klantnummer	?ABe
first:klarna	AKo1
first:klein	>>Cf
first:kleine	B@Cc
first:kleingartenverein	B@Cc
first:klinikum	DACa
first:km	BBFf
first:knock	a@?L
first:konto	;GHb
first:kontoauszug	<=XZ
first:kontoführungsentgelt	aLEB
first:kopie	=kK3
first:kopiefactuur	>2x*
first:korrekturrechnung	>+r4
first:korrigierte	:.o4
first:kort	+af-
first:kosteloo	9o60
first:kosten	SA)b
first:kostenrechnung	?<;d
first:kostenträger	p213
first:kostenvoranschlag	6pO2
first:kostenübernahme	O=_4
first:kredietkaart	a0f1
first:kreditkarte	J<j8
first:krijgt	KNb=
first:ksh	9:@l
first:kulanz	IcA;
first:kunde	?BCf
first:kundenkonto	;D@h
first:kundennummer	@A=i
first:kurtaxe	FGJa
first:kvk	=DDe
first:kwijtgescholden	5n-6
first:kwijtscheld	&Xa>
first:kündigung	C=q1
first:l'addebito	M@i*
first:l'addizionale	NH^?
first:l'agence	HDaC
first:l'amende	fD?:
first:l'assicurazione	G<g9
first:l'assureur	gC?7
first:l'avoir	a;SD
first:l'avviso	FaD?
first:l'azienda	A[U;
first:l'importo	h@F;
first:l'ufficio	AE@a
first:laatst	@KVQ
first:laatste	0&RS
first:lab	b@<?
first:labour	9U7W
first:landkrei	CBAc
first:large	FB?a
first:larkmobile	@>Ae
first:las	i/9U
first:last	.<Ki
first:lastschrift	a*O>
first:lastschriftkunden	:Fm7
first:lastschriftzahler	b0K%
first:late	"I[W
first:laut	]I?K
first:lavoro	/j8?
first:le	FNCa
first:leaseauto	ZDR5
first:leasingfahrzeug	WGS?
first:leav	@NBc
first:leave	<E@e
first:lectura	5+UZ
first:leden	DJl3
first:left	7D5l
first:legal	aF;N
first:lege	N:OT
first:lei	aG9O
first:leistung	CCHa
first:les	FGCa
first:less	W2WH
first:lesson	h>=>
first:let	>?ZL
first:letter	HC=b
first:lettura	;T;k
first:letzte	A4QT
first:lever	8<_L
first:levy	?B=i
first:lezione	^8b=
first:lezioni	/a1H
first:library	;a:J
first:licence	@DDa
first:liebe	L:<h
first:lieferung	9@Ja
first:lien	AE>b
first:lift	C>?e
first:liggeld	C@@e
first:limpieza	B??e
first:lindqvist	B@Db
first:liquidación	3Kf5
first:liquidada	w-6+
first:liquidado	t13-
first:little	@>@f
first:llamada	8A[a
first:lleve	4;a]
first:lo	Q.aG
first:loan	7?5o
first:local	C?WS
first:locataire	@JE_
first:location	?EBb
first:lockridge	C@Ba
first:logi	TEZ9
first:los	P6_E
first:lost	CDEa
first:lot	ABCk
first:love	DEFa
first:loyer	P<.^
first:lpt	THa>
first:lsv	n"n%
first:lukt	IH?a
first:lunch	GBDb
first:luz	C@Bc
first:límite	A2:o
first:línea	VG:c
first:m	>C@h
first:maak	9=8m
first:maandag	?8Fh
first:machtig	Y-QE
first:machtigingsformulier	45w*
first:madame	;9Fj
first:mag	AY=Q
first:mahngebühr	6FK]
first:mahnkosten	8(Gf
first:mahnspesen	95TV
first:mahnung	5+Ae
first:mai	+2;r
first:mail	>A@h
first:main	HFAd
first:maintenance	?AAc
first:mairie	ACEc
first:make	C>Da
first:malerbetrieb	==Cg
first:malgré	@>7h
first:mancato	KKd8
first:mandat	=@}"
first:mandato	M;m%
first:mandatsref	aHG@
first:mano	ES/c
first:manodopera	EDCc
first:mar	AG<k
first:march	*?Dw
first:margaret	>BBb
first:marktgemeinde	BABa
first:material	?14r
first:math	BDFa
first:matricule	<FFf
first:matrícula	]'Gh
first:may	<@=k
first:me	>[3]
first:mededel	EDAa
first:medical	A@;f
first:medicare	Q=YH
first:meer	:Ag;
first:member	-5Oi
first:membership	<6Qa
first:membre	9[IO
first:meno	WIY6
first:mensa	S;GW
first:menuiserie	?<8i
first:mercato	DCDa
first:merci	9/Ao
first:met	K4OW
first:meter	<;Ar
first:meterstand	=N?^
first:meubl	AEDa
first:mevr	C>Cb
first:mevrouw	FBEa
first:mi	AADa
first:middagtoezicht	DCDa
first:miete	UE[8
first:mieter	=MR]
first:mileage	<AAf
first:millesimi	B=<d
first:min	c?:N
first:minimum	8:?i
first:minuta	]4=O
first:mise	:9aC
first:miss	>>>g
first:mit	U/VL
first:mitglieder	FKi5
first:mittagessen	^?8M
first:mme	;;Bk
first:modalité	@><d
first:mode	D9PZ
first:modelo	HfA:
first:modo	7>5k
first:modulo	8Cn9
first:moin	X>LL
first:monday	BJJa
first:monsieur	>:Ai
first:montant	JY#c
first:monthly	3E7m
first:mora	8pM1
first:mot	CCBa
first:moved	IF;f
first:mp	jB85
first:mr	>;Dj
first:mrs	?=@m
first:ms	?=Ae
first:muestra	4t8/
first:multa	8e>>
first:municipal	BDGa
first:municipalidad	DCEa
first:musikschule	:6Ta
first:must	FJAa
first:muster	2~2%
first:musterrechnung	6u9+
first:mutuelle	8>:h
first:mwst	@<<l
first:my	A@>f
first:märz	4:5l
first:möchten	KN^@
first:müllabfuhr	DADa
first:müllgebühr	8DT]
first:n	/V-a
first:n'envoyez	bG?E
first:na	/9cO
first:naam	CBaB
first:naar	>AFa
first:nach	/ZNV
first:nachnahme	^DI:
first:nachzahlung	);=s
first:nadie	Ch/P
first:naheffingsaanslag	;X9O
first:name	DADc
first:named	<E;f
first:namen	B@>d
first:namur	=HMe
first:ne	nD#R
first:nessun	a(VD
first:nessuna	<Gk9
first:net	D>9m
first:netto	H7Cb
first:neue	B@=d
first:new	/2"~
first:next	N7Ha
first:nhs	c=:F
first:nicht	"]o4
first:nido	SA8Z
first:niederschlagswasser	ADEa
first:niet	C"eK
first:nil	&a*S
first:no	D5aY
first:noch	S4LV
first:nog	i"@P
first:noleggio	8C>g
first:nombre	E6Cg
first:non	a#UO
first:none	AE?k
first:nonostante	LLAa
first:northern	@>Fb
first:nos	J6J]
first:not	"#tI
first:nota	"MWQ
first:notaría	?AEd
first:note	3N&a
first:noth	U-AU
first:notice	4)Gg
first:notificato	BBEb
first:notre	6a9X
first:nous	[S=N
first:nov	??>i
first:november	=B@d
first:nr	E5Gh
first:nuestra	^?BM
first:nueva	B>^U
first:nulfactuur	7p80
first:nulle	IdD8
first:number	6A<k
first:numero	B=@d
first:numéro	CDBb
first:nur	,e_8
first:nutzen	DGa?
first:nächste	O@;a
first:número	:F6l
first:obigen	NFY@
first:objection	FC>f
first:objekt	;CFi
first:objet	;(0}
first:objeto	EDGa
first:ocmw	,/m7
first:offen	0*Dm
first:offence	8A?e
first:offene	R6OP
first:offener	U7a=
first:offert	;s60
first:offerta	@X@W
first:offerte	<[g)
first:office	;a<J
first:offre	>[4P
first:offset	f:>>
first:oficina	CE>f
first:og	BD?b
first:oggetto	;:4p
first:ohne	:;4m
first:okafor	D@Db
first:oktober	?ECc
first:ola	CGGa
first:old	HH@a
first:omaggio	:z4)
first:on	IX1R
first:once	;8gM
first:onder	Z:a/
first:onderwerp	<B8j
first:one	;9Gg
first:oneri	B==i
first:ongeldig	4u4+
first:ons	K7Ba
first:onze	9c9N
first:op	H/Gj
first:open	43O_
first:openstaand	i"M?
first:openstaande	V;JN
first:operazione	>.;t
first:opgezegd	<KNQ
first:opname	<G?j
first:optez	AEq0
first:opvang	JJ@b
first:opzeggen	Q@?_
first:opzegvergoed	E@N^
first:orden	<Gl;
first:order	6Y<Y
first:ordine	Jc5S
first:ordre	D>TT
first:ore	8a?G
first:other	BA@a
first:otherwise	EFBa
first:oubliez	A<d@
first:our	6/?v
first:out	;BBc
first:outstand	a:?[
first:over	<A@h
first:overblijven	a9Q/
first:overdue	67TQ
first:overschrijvingsopdracht	B@Cc
first:overzicht	<4;i
first:owed	>A>g
first:owing	><;e
first:owner	@@:j
first:pac	XAW:
first:pacht	SC@W
first:paciente	>;9k
first:pack	?D@e
first:pag	Z=>J
first:paga	c;O,
first:pagabile	20gB
first:pagada	IB(^
first:pagado	^A&P
first:pagamenti	+;jU
first:pagamento	o7/M
first:pagando	8FJd
first:pagar	BG6j
first:pagata	J7,]
first:pagato	~57"
first:page	?CEi
first:paghi	:BSa
first:pagina	AIKd
first:pago	H3YL
first:pagopa	[<GO
first:pague	-=Pc
first:paid	P:"c
first:paiement	S7_?
first:palestra	??Dd
first:papieren	DHd;
first:par	=D.o
first:para	-5Pf
first:parcel	<A@l
first:parcella	H(k7
first:parent	<H]G
first:parish	DDDb
first:park	??9f
first:parkeren	a?=S
first:part	D0fH
first:parte	a5^1
first:partial	:DbA
first:participation	ZA9a
first:partie	?5l7
first:parzelle	CCHa
first:pas	=4ZZ
first:pasado	D<YQ
first:pass'sport	Y@U@
first:passez	8AeA
first:passi	?FO^
first:passé	G=2n
first:passée	7l76
first:past	"7iF
first:pasti	V;<V
first:pat	YD=[
first:patente	DEGa
first:patient	F/?o
first:patiënt	34/u
first:patiëntenfactuur	D@Eb
first:patron	@BDd
first:pauline	@CG_
first:pay	+C?w
first:payable	(<;v
first:payez	4Gn?
first:payment	)7^_
first:paypal	Y4U?
first:payroll	Y88T
first:payé	_5AF
first:pd	q@6/
first:pdr	ADHd
first:pedaggi	gB:E
first:pedido	8N/f
first:penale	>7kH
first:penalización	J=o7
first:penalty	>LNR
first:pendiente	X'<c
first:pensez	9E]T
first:pensioner	EDAb
first:per	^?LH
first:period	?IHc
first:periode	>IGc
first:periodo	5A6t
first:permit	@B@b
first:período	<J;l
first:petit	@I?d
first:piano	W<8W
first:pin	3EaV
first:pinbetal	e1i"
first:plan	6<Nb
first:plate	8?@l
first:plaza	a>8]
first:plazo	=>3u
first:please	==Hh
first:pls	AHBa
first:po	BEJc
first:poda	DCAb
first:poi	D?8i
first:poli	:cGM
first:police	=]7X
first:policy	>Y?[
first:polizza	.ZVP
first:ponga	3FbV
first:por	)Ja;
first:porté	dM<G
first:pos	2>Of
first:posizione	dJ6D
first:post	D>VQ
first:potatura	DCGa
first:potencia	D?Cd
first:pour	S"aE
first:poursuite	<aX4
first:prairie	@@Ba
first:pratica	64_Q
first:pre	O<KU
first:preavviso	^?X.
first:precio	<9>g
first:preleveremo	dF<?
first:prelievo	^73V
first:premie	Y6?X
first:premier	MC>a
first:premio	T3,e
first:premium	Q.;g
first:prenotazione	9c=N
first:prepaid	e9T6
first:presente	6>p>
first:prestation	E@Dc
first:prestazione	W3LV
first:presupuesto	6uB5
first:preventivo	6iO6
first:previou	"*i^
first:pric	@?@e
first:price	;?;e
first:prima	S9*k
first:prime	k95G
first:primer	[DQ?
first:principal	=84s
first:pris	Z?%Z
first:prix	8<3o
first:pro	2|=1
first:prochain	X@5U
first:prochaine	(=<s
first:proforma	+y@-
first:proformarechnung	-s:3
first:property	Q6Aa
first:propriétaire	A<Cg
first:prospetto	GW@T
first:prossima	8G:k
first:prot	?AHf
first:prova	F^U8
first:provision	?B:j
first:provisión	:GYR
first:prueba	@^S5
first:prämie	EGEa
first:prämienverbilligung	ABg:
first:prélevé	gAA:
first:prélèvement	P.;a
first:próxima	D@9c
first:próximo	j?)B
first:pued	BF?b
first:puede	49aR
first:pulizia	A>>h
first:pupil	@BCc
first:purchas	CDDc
first:può	<CYP
first:págueno	3Dl8
first:páguese	HFAa
first:póliza	4]PM
first:qr	AD4h
first:qty	CAEa
first:qualora	?>Fa
first:quartal	;F>f
first:quarter	9JFb
first:queda	?_*a
first:questa	c8N?
first:question	JICa
first:questo	:j@H
first:quietanzata	p950
first:quietanzato	t25+
first:quittance	jI77
first:quittung	j:Z)
first:quota	[(2b
first:quotation	@j>5
first:quote	8bGM
first:qué	<@WW
first:r	P0IW
first:rabatt	D5m=
first:raccomandata	BBGa
first:radiator	D>[P
first:rag	FCGa
first:rais	>aX5
first:rappel	4JYG
first:rata	X71W
first:rate	8T-l
first:rateizzazione	>@cB
first:ratenzahlung	B>UZ
first:rauchfangkehrermeister	D@Cb
first:re	9>:p
first:read	>=>n
first:reason	CC>c
first:recargo	1RQR
first:receipt	_>=R
first:receiv	=?+p
first:recesso	0IAa
first:rechnung	T"Ji
first:rechnungsbetrag	?9Ce
first:rechnungsdatum	M</c
first:rechnungskopie	49cK
first:rechnungskorrektur	3t>'
first:rechnungsstatu	ZFa1
first:rechnungszeitraum	BHAb
first:rechtsanwältin	DBFa
first:rechtsbehelfsbelehrung	B@Cc
first:rechtstreek	aHB=
first:recibida	VGP<
first:recibimo	[GR/
first:recibí	v:D/
first:reclamación	;7_G
first:reclami	DI9g
first:reclamo	?J>h
first:recommandé	@>Be
first:reconexión	AE?c
first:reconnection	CGCb
first:recordatorio	9Af>
first:recouvrement	e<@H
first:recover	eH==
first:recuerde	?DaM
first:recupero	7a.Z
first:recurr	^GV8
first:redevance	T>>[
first:reed	R7a0
first:ref	;;8p
first:reference	EHLa
first:referencia	9D?i
first:refund	,jN*
first:refuse	EAAa
first:reg	?BFh
first:registration	7a3V
first:rego	DFJa
first:regularización	<BeG
first:reissu	JaU?
first:reizen	PKZ@
first:relance	6.k8
first:relevé	74dU
first:remain	"+kZ
first:remgeld	(1t3
first:reminder	?A5k
first:remise	6bX(
first:remplacement	BBFd
first:remplacée	Cj=5
first:rendez	H;q0
first:renewal	Q49Y
first:renonciation	KVP@
first:rent	BB@g
first:renta	>E7i
first:rente	K?B_
first:renunciamo	=k85
first:repa	CBCb
first:reparación	^P@K
first:replac	7[_-
first:replacement	@A9g
first:report	=>^K
first:requerimiento	9HZI
first:reserver	@C=g
first:residencia	AFeH
first:residuo	[*j.
first:reso	GF>c
first:rest	@;2m
first:resta	;C/q
first:restant	L3[O
first:restbetrag	T,YN
first:reste	a09^
first:restschuld	S^7F
first:resultado	j-9H
first:retainer	,<n<
first:retenido	gC@:
first:retenu	kB89
first:retenue	a?K5
first:retiramo	7t3(
first:retrait	^9EI
first:retta	N,0q
first:return	J;Ca
first:revenu	E>>f
first:revers	:n-5
first:reversal	1u.-
first:revis	71o5
first:revisión	C5Ak
first:reçu	Lb9N
first:rg	B?Ef
first:rhône	;@?f
first:ri	7Cn3
first:ricevuta	,aYD
first:ricevuti	bKF9
first:ricevuto	nG44
first:ricorso	;TUF
first:rid	m._%
first:rimborso	@BBa
first:rimessa	fB9?
first:ring	BD6i
first:rinnovo	ZDV4
first:rinunciamo	6v/-
first:rioolheff	9=Aj
first:riscaldamento	@FAc
first:ritenute	9;j7
first:ritiro	5JIm
first:ritprij	^@9N
first:rogamo	"a^D
first:roll	@EI^
first:rompa	:l96
first:roof	CBBd
first:room	P>PQ
first:rozeboom	AAEe
first:rs	8:0~
first:ruitschade	b@O;
first:rum	iI@7
first:rut	CEHa
first:ruth	@?Ce
first:réclamation	>?e?
first:récépissé	?<[O
first:réf	AEDa
first:référence	QC<^
first:régie	@5>i
first:régl	aFM1
first:réglez	@FcG
first:réglé	b>%I
first:régularisation	;E_F
first:réparation	Z0OR
first:résidence	DEGc
first:résiliation	F@o5
first:rétractation	=hF7
first:rücklastschrift	52g>
first:rücklastschriftgebühr	+)~"
first:rückmeldung	FFDa
first:s	6CBl
first:sa	ALIa
first:sachspende	:i89
first:saldata	mG36
first:saldato	pB60
first:saldo	X+WH
first:sale	AEFa
first:salida	=CEh
first:salut	EECa
first:same	BFcA
first:samen	A?>g
first:sample	-~&"
first:sans	6a=Y
first:sanzione	9[:R
first:satispay	aE=I
first:save	9H^J
first:scad	0>=m
first:scade	5:cC
first:scadenza	M4'd
first:scalato	j=S2
first:scan	<>US
first:schade	a?X5
first:scheck	?AaC
first:schildersbedrijf	A@Cd
first:schlussrechnung	2.l9
first:school	a;1R
first:schoolreken	X<>T
first:schoonmaak	CADa
first:schreinerei	<>Bf
first:sconto	-Gi=
first:scontrino	?V>V
first:scuola	A@Be
first:sdd	b5f#
first:season	>a_-
first:second	@C8l
first:seconda	EJ;b
first:secretary	B@Cc
first:section	CE>c
first:seen	CHJa
first:segundo	5A6o
first:seguro	692r
first:sehr	BB>h
first:seit	;Fi;
first:seite	BHLa
first:selbstbehalt	:@o2
first:self	FCBb
first:semester	AI@d
first:semesterbeitrag	]B;P
first:send	AF=d
first:sent	'[]D
first:senza	@;^Q
first:sepa	w65@
first:september	<D:h
first:service	.91y
first:servicio	4RUX
first:servizi	=>[Q
first:servizio	><7k
first:session	_>3O
first:settl	~7""
first:settle	BF@b
first:settlement	BEEa
first:sewer	AA>g
first:sezione	:=6k
first:señal	5E[R
first:señor	@FCa
first:sgravio	9rQ(
first:shipp	0:bV
first:shire	B>Cf
first:si	"6]l
first:sie	WT9Y
first:sig	==Ci
first:sign	=KjA
first:signora	U:OQ
first:simple	<p04
first:simplifiez	AFf?
first:simulación	=m53
first:sin	#KdC
first:single	@BL]
first:siniestro	E?a:
first:sink	FDAc
first:sinon	GD9e
first:skip	HC<g
first:so	=A8i
first:socio	/i8N
first:sofern	DNaE
first:soggiorno	ZHS=
first:soin	Q@QN
first:soldée	t=4%
first:sollecito	8PJU
first:sollten	=7cI
first:solo	>f@<
first:sommatie	53j8
first:sommation	ECCa
first:somme	W+MJ
first:son	HC9d
first:sono	L?dC
first:sorry	=ZVF
first:sort	CB>l
first:sostituita	9t>-
first:sostituzione	6_:a
first:soumission	?EaA
first:sous	>L0i
first:sparen	GMb?
first:spazzacamino	?CGa
first:specimen	/{3(
first:spedita	Ed=<
first:spesa	Y<8_
first:spese	L*SY
first:spett	C?<e
first:sponsor	a9LK
first:sportello	AG>e
first:sprechzeiten	GJHa
first:spring	FBDe
first:spécimen	4~-"
first:sr	EBCb
first:sra	CBDd
first:srd	O5QQ
first:st	<<Al
first:staat	DAAe
first:stad	CA?c
first:stadt	B=Bd
first:stadtwerke	@<Be
first:staff	aC>I
first:stamp	Q@DW
first:stand	B0PZ
first:state	=<Ee
first:statement	"R+r
first:statu	<YPG
first:statut	XVY+
first:steueramt	ECGa
first:steuernummer	=FKc
first:still	,A)z
first:stornata	;nA1
first:storneringskosten	67cU
first:storniert	.t*>
first:storno	4qJ"
first:stornogebühr	6)}#
first:stornokosten	33aU
first:stornorechnung	@u50
first:strata	_E;M
first:straßenreinigung	A@Ff
first:strippenkaart	.;u-
first:strom	FCFa
first:stroom	DCEa
first:student	.:Ua
first:studentnummer	A>Cd
first:studio	82<s
first:stuur	=@MX
first:stérilisation	XF@Z
first:su	S4OZ
first:subject	9<:k
first:subs	Q>LU
first:subscription	*a8M
first:subtotaal	DBEa
first:subvención	@EXU
first:suite	?<Ff
first:sujeto	BABc
first:sum	=;9h
first:suma	A??c
first:suministro	9C<i
first:summe	:+:s
first:summer	DCDe
first:sunny	B?Bd
first:superficie	EDIa
first:supersed	8]d%
first:supplement	8?^P
first:supply	C>Cc
first:supplément	>C9h
first:surcharge	FDAa
first:sustituida	@n;0
first:sustituye	ECi9
first:suva	YF]7
first:swimm	BDJa
first:syndic	AECc
first:számla	BADe
first:t	E6Dh
first:ta	<=Gb
first:tagliando	[A>R
first:take	EM9j
first:taken	TF>R
first:taller	;4?m
first:talon	CAf@
first:tan	FEFa
first:tantièm	:D?l
first:targa	?BFg
first:tari	B?Ab
first:tarief	8;7p
first:tarif	;40n
first:tarifa	>:?f
first:tariffa	CD=f
first:tarjeta	9&bP
first:tasa	G7'w
first:tassa	L;F_
first:tasse	T6ZG
first:tatzeit	AEDa
first:taux	DADb
first:tax	?'VX
first:taxe	9A/s
first:taxpayer	7C>k
first:te	?"Ih
first:team	B??b
first:tegengeboekt	7o<2
first:tego	1:j>
first:teil	7J>j
first:teilbetrag	;CS_
first:teilnehmer	?EUX
first:telefoon	Dc>>
first:telepeaje	cM^9
first:tell	BD>d
first:teléfono	;G<h
first:ten	IU,]
first:tenancy	:LDh
first:tender	dD@>
first:tenga	c<4a
first:ter	:VOJ
first:term	Q7HY
first:termijn	Y<*T
first:termijnen	II];
first:termin	7=O_
first:termine	5A>i
first:test	Gk?1
first:thank	36Fp
first:that	TB8V
first:that's	UE@R
first:then	BI>c
first:there	R2TW
first:they	CC7h
first:they're	CHGa
first:third	R?SJ
first:those	?H>d
first:three	Fa;O
first:ti	6?aS
first:tiene	B<OV
first:tier	VAZ4
first:tikkie	jEO0
first:time	>b?A
first:tipo	36ZS
first:title	<I@b
first:titulaire	>D^H
first:titular	<:SY
first:to	#=1~
first:toda	cG<@
first:toeristenbelast	@>Bg
first:toernooi	A_K8
first:toeslag	5?iG
first:toll	a;+b
first:toma	?DAe
first:tomador	;;Fe
first:toneel	>CEg
first:top	AD=g
first:tot	63=l
first:totaal	a,CO
first:total	I3.x
first:totale	?"Ky
first:tout	S1OU
first:toute	<;aP
first:tovaglie	CAGe
first:town	DDBd
first:tps	C?Ag
first:trabajo	2h5D
first:trade	FMd@
first:train	4k;7
first:transacción	c>Y-
first:transazione	f-Y.
first:transcurrido	A=QV
first:transferencia	9B6k
first:transport	:>Ek
first:trascorsi	?Bh:
first:trasporto	G;UX
first:tratamiento	.;k9
first:trattenuta	nA;5
first:trattenuto	r852
first:treasurer	=77p
first:treatment	@_=H
first:treppenhau	FACc
first:tributo	?=8h
first:trip	;>Bh
first:troi	FHAa
first:trop	<>f=
first:trotz	?CGa
first:tu	L?Bc
first:tuesday	EJLa
first:tuition	b52P
first:tutte	i<;9
first:tv	ACAb
first:tva	@?>k
first:tvq	C>Ae
first:tweede	@D5i
first:twint	x2I#
first:two	A?7m
first:u	]:DY
first:ufficio	A=:k
first:uit	1ZZC
first:uiterlijk	@HGc
first:uiterste	5A9l
first:ultimo	26[K
first:un	"-[a
first:under	INBa
first:une	-GZW
first:ungültig	3~&"
first:unica	7E>j
first:unidad	FCAc
first:unit	@BDe
first:university	@DCb
first:universität	@AEb
first:unpaid	;<6k
first:unser	IZ.R
first:unsere	7-Ua
first:usage	>ADe
first:usaremo	gF9A
first:use	@=N[
first:ust	>BHf
first:usted	G@7e
first:utenza	<ADg
first:utr	@CHd
first:uw	V>OR
first:v	>=Ah
first:vacuna	DAEa
first:valeur	=O=a
first:valor	D:5m
first:valt	P>^5
first:valuation	@DBe
first:value	EaI?
first:valuta	R=<Z
first:van	TL#b
first:vanaf	5CX[
first:vastrecht	BC<c
first:vat	U8:[
first:vehicle	@91r
first:vence	<<6j
first:vencimiento	?0_L
first:verbale	@X6W
first:verbeterde	A8i7
first:verbindungen	=HIc
first:verblijfkosten	FGEa
first:verbrauch	AB7l
first:verbruik	<A;i
first:vereinsbeitrag	^=>K
first:vergeet	58ZV
first:vergo	I<KZ
first:vermeld	<D;h
first:verminder	::cE
first:verrekend	l>E,
first:versamento	=IaM
first:versandkosten	6<l6
first:versehentlich	FcA<
first:versement	77]Y
first:versicherungsschein	CDFa
first:verstreicht	CFAa
first:versé	Y?CR
first:vertrag	GfD6
first:vervaldag	_6)X
first:vervaldatum	*6_H
first:vervallen	/~",
first:vervangen	6v=)
first:vervangt	A?g6
first:verwarnung	DFBa
first:verwarnungsgeld	9=.q
first:verwendungszweck	;??j
first:verzekerde	DEBa
first:verzendkosten	-0kU
first:verzonden	:1Es
first:via	R9/k
first:viaje	aJ<E
first:vidange	?=>g
first:vielen	#?tJ
first:vigencia	?KLc
first:virement	T7PM
first:visa	H6eB
first:visit	8ERa
first:voce	9@eT
first:void	+~,#
first:vol	?Q>[
first:voldaan	u3"F
first:volgende	OF;]
first:volledig	Sp,/
first:vollständig	:k6<
first:von	i56G
first:voor	:_RJ
first:vooraankondig	mC35
first:voorbeeld	4u5+
first:voorbeeldfactuur	5s3-
first:voorbeeldnota	2z1'
first:voorrijkosten	<50u
first:voorschot	8BKi
first:vooruitbetaald	p>-:
first:vorauszahlungen	=;8l
first:vorder	EaB>
first:vorig	9GeL
first:vorige	<=Gd
first:vorschreibung	5T8a
first:vos	Z2VE
first:voucher	):fN
first:vous	X9KX
first:vraag	;GUX
first:vragen	FF9h
first:vrijgesteld	;k7:
first:vroom	DD;h
first:vóór	9G:l
first:waarborg	A@MY
first:warme	c8-E
first:was	8;R_
first:wasser	CACd
first:wassergebühr	?WBM
first:wastewater	DDCa
first:wat	;EHa
first:water	B;:i
first:waterschap	C?>d
first:watersysteemheff	CB>f
first:ways	<BI]
first:we'd	EIBc
first:we'll	a>/P
first:we're	5ACm
first:we've	AU4c
first:wegen	BXU=
first:wenn	>H=g
first:wer	39P[
first:wert	6c6I
first:what	87S^
first:when	"5gh
first:where	@?S]
first:whitcombe	DCFa
first:why	BKcE
first:widerruf	5f<S
first:widerspruch	IE;d
first:wie	1/YW
first:will	YE<^
first:window	CDDb
first:winter	CDEb
first:wird	m4<J
first:with	7E7k
first:without	CE?_
first:woonsticht	@@Ad
first:wordt	sB;5
first:worker	0Ej?
first:woz	=@Af
first:write	C0m:
first:written	6o@2
first:währung	CCCa
first:x	=@8m
first:ya	a3JH
first:yann	A?@e
first:year	;A9l
first:you	QE'v
first:you're	HA5d
first:you've	5@Wg
first:your	K9Di
first:zahlart	S@[+
first:zahlbar	B@7j
first:zahlbetrag	H"f3
first:zahlen	8CG_
first:zahlschein	;BPY
first:zahlstatu	L?[5
first:zahlteil	>A>c
first:zahlung	n2.F
first:zahlungen	@De>
first:zahlungsaufforderung	9'h@
first:zahlungsbedingungen	>?9e
first:zahlungseingang	k639
first:zahlungserinnerung	57_H
first:zahlungsstatu	YE^2
first:zahlungsweise	D6Fa
first:zahlungsziel	:A9i
first:zahlweg	THU@
first:zahlweise	K@KU
first:ze	D?:f
first:zero	'3"~
first:ziff	BHEa
first:zinsen	CFDc
first:zit	aGP=
first:zlg	YG]5
first:zo	:8Af
first:zonder	69PZ
first:zoomit	=Ak4
first:zorg	PF];
first:zu	M&QV
first:zuiveringsheff	@>>j
first:zur	@;bK
first:zurückgezogen	5q6+
first:zuschlag	A?ZX
first:zuwendungsbestätigung	9p62
first:zuzahlung	N7_C
first:zwei	5B_I
first:zweite	=GUW
first:zweitschrift	*b^;
first:zwemmen	ECHa
first:zwischensumme	DB;d
first:zähler	DGMa
first:zählerstand	CEEb
first:¤	P9"~
first:à	HM#~
first:änderungen	EB?a
first:è	W<,i
first:échéance	40YV
first:échéancier	W8NS
first:éco	<CCg
first:école	DAEb
first:édité	<@=j
first:électricité	BACc
first:élève	@@Cd
first:émis	AGKa
first:émise	:_AN
first:énergie	?>>f
first:état	=e=<
first:étude	@ABc
first:évacuation	DEFa
first:último	4/QX
first:übertrag	<>W^
first:überweisen	FK:g
first:überweisung	@F1l
first:částka	>?Be
first:ब	ADEb
fiscal	4g?H
fiscale	6RSR
fiscale _ sensi	HBaA
fiscale ai	HBaA
fiscale ai sensi	HBaA
fiscali	;/nC
fissa	979l
fissa #	FAEb
fisso	EB@e
fit	BBBg
fitt	;[8V
five	35aP
five days	@>m6
fix	AC?c
fixe	=D@d
fixe de	=D@c
fixed	a<2[
fixed penalty	GBCa
fixing	aIF@
fizetési	EHIa
fizetési határidő	EHIa
flat	>A4r
flat #	I?Cb
flat # #	@BGb
flat _ #	<@Dh
fleet	B8e@
fleet account	F:g4
floor	@IDc
flue	BGJb
flue swept	CIKa
fly	<@Fc
foglio	1fFC
foglio #	>ABh
fognatura	ADCb
fois	?FTa
fois #	[E>V
fois :	:L[M
fois _ #	[H^6
fois _ le	KLCa
fois _ taux	GJCa
fois le #	fJD;
fois le taux	GJCa
fois par	;E^L
fold	DIa=
folgebeitrag	BHFb
folgende	IG=d
folgerechnung	0Kn>
folgt	;_PC
folio	Uc;A
folio #	Z??W
follow	Cd<L
follow :	IJ@a
follow _ further	DICb
follow once	Kb=?
follow without	DICb
follow without further	DICb
follow your	AYS?
foncière	4VKR
foncière générale	CDFa
fond	;8TU
fond _ #	UD5b
fond travaux	@:2q
fondi	a=TB
fondo	T3aF
fondo _ #	:H;g
fondo _ reserva	EG9e
fondo de	EF;c
fondo de reserva	EG9e
fondo recibida	:H;g
fondo recibida #	:H;g
fondo sanitario	XDS?
fontanería belmarez	YIP>
fonte	OLZ=
food	8=7k
for #	Q;TR
for # days	I?[L
for # has	aJa3
for :	5:9m
for _ #	XI:X
for _ :	WR1W
for _ ;	:a;P
for _ above	G=VW
for _ account	<;^N
for _ and	Z9MT
for _ assistance	H[@S
for _ bill	LHb7
for _ bin	WL[:
for _ book	0-+y
for _ busines	e8;B
for _ by	[G9X
for _ days	G=[N
for _ expir	DNc=
for _ february	=OOc
for _ final	[EY;
for _ guarantee	=<f@
for _ half	cAN4
for _ has	hH[.
for _ house	D@Ca
for _ information	bF:M
for _ invoice	bCK4
for _ is	=HAi
for _ last	3a_=
for _ money	FcV2
for _ new	>YVJ
for _ of	DIBa
for _ on	=5gI
for _ one	eE<C
for _ only	Pg99
for _ payment	c7OI
for _ please	aLW8
for _ policy	@Bf9
for _ purpos	O^U8
for _ record	R[V%
for _ refund	MNd<
for _ remittance	FEa@
for _ return	?M^I
for _ second	ADEa
for _ service	cEQ;
for _ stay	[G@M
for _ swimm	XL[@
for _ tax	>eM:
for _ term	aAZ7
for _ the	K[7R
for _ this	bD9L
for _ to	I?UT
for _ train	>i;9
for _ two	IMBa
for _ up	JI>a
for _ visit	Sa;<
for _ when	FJd@
for _ with	BJ=e
for a refund	MNd<
for any	LLh5
for april	>BeE
for autopay	DLj8
for autopay and	LLg8
for being	DIFa
for choos	=@<g
for collection	f;6C
for each	9Hi;
for ella's	XL[@
for ella's swimm	XL[@
for february	?LDc
for financial	GX?W
for financial assistance	H[@S
for in	@BRR
for in full	@BRR
for information	[aO*
for information only	X]>>
for invoice	Jf8@
for invoice #	Jf8@
for jan	?JJd
for may	cIN:
for mr	GHCa
for non	F7bN
for non payment	F7bN
for nov	bH<A
for nov #	bH<A
for one	GJ@_
for our	@F_J
for paying	aD=O
for payment	IYX5
for payment remittance	FEa@
for taking	HJFa
for tax	V^@?
for tax purpos	V_@>
for the bin	WL[:
for the last	5]ZA
for the money	HIh8
for this	sO>8
for this account	<;^N
for this bill	PJY=
for this half	aHT6
for this invoice	fDA>
for this month	XNU?
for this one	fJ><
for this order	_LS9
for this term	aAZ7
for this visit	Sa<:
for this year	EZ6Z
for train	CBFb
for two	EFBa
for warranty	FAaD
for warranty purpos	FAaD
for you	R?UL
for you expir	DNc=
for you please	aLW8
for you to	ZFV>
for your	HcR9
for your book	0-+y
for your busines	e8;B
for your first	YL^<
for your guarantee	=<f@
for your information	fJ><
for your payment	hJ<A
for your record	R[V%
for your stay	[G@M
for your tax	?eK9
for ¤	JK=e
for ¤ #	JK=e
force	BMLa
force _ #	BMLa
fordern	Ad>C
fordern sie	IF@b
fordern wir	Gf?;
forderung	6tA9
forderung _ an	D=e;
forderung _ weiter	E=f;
forderung _ wir	[LT3
forderung aus	CN@X
forderung ausgebucht	@f?:
forderung besteht	E=f;
forderung besteht weiter	E=f;
forderung erledigt	9Wa:
forderung ist	[YG2
forderung ist an	EDa=
forderung wird	ZW>H
forderung wurde	ATa>
forderungen	a9V0
forderungsmanagement	>;?h
forfait	J0Ja
forfait _ payé	[GT=
forfait de	:BZO
forfaitaire :	EHCa
forfaitaire : #	EHCa
forfaitaire _ #	ZD<X
forfaitaire _ frai	GIBa
forfaitaire pour	GIBa
forfaitaire pour frai	GIBa
forge	CDEa
forgiven	<o56
form	L=MV
form #	:JCc
form _ #	?KHc
form below	IKa@
form of	hG9;
form overleaf	EMd=
forma	JdK?
forma #	+.tI
forma _ #	IAcA
forma _ a	^k1G
forma _ dès	CCaA
forma _ is	Md=M
forma _ pago	[<BR
forma _ pas	HaDL
forma _ we	ICe9
forma de	[<BR
forma de pago	[<BR
forma destinée	Ga?G
forma diretta	fG:F
forma expédition	CCaA
forma expédition dès	CCaA
forma for	DaAG
forma invoice	AeAJ
forma invoice not	AeAJ
forma ne	HaDL
forma ne pas	HaDL
forma niet	Id<F
forma not	Mm3H
forma not a	Mm3H
forma this	Md=M
forma this is	Md=M
formafactuur	6nF4
formation	aIDB
formulaire	7DdI
formulaire _ verso	9Kh:
formulaire au	9Kh:
formulaire au verso	9Kh:
formular	9@aH
formular umseitig	>Ed>
fornitura	5<Pi
foro	=AAd
forward	31cR
forward :	U?a3
forward : nil	W@V7
forward _ bill	9FOY
forward _ nil	W@V7
forward _ zero	,8w0
forward this	8FTU
forward this bill	9FOY
forward ¤	,8w0
forward ¤ zero	,8w0
fosse	OC?a
foto	>@;g
found	9b:I
four	7@1v
four week	INDa
fourniture	CC@c
foutje _ ons	DaB@
foutje van	DaB@
foutje van ons	DaB@
foyer	>>.r
fr	H;Ff
fr #	N<Ba
fr :	>H=j
fr : #	>H=j
fraccionado en	bN>J
fraccionamiento	P:f2
fractionnement	C?o0
fragen	CC=g
fragen zur	EEEa
frai _ #	=F[N
frai _ :	DVW@
frai _ ce	^>T8
frai _ crèche	QA]:
frai _ dossier	7Rf5
frai _ déplacement	Wa?;
frai _ gestion	A@XR
frai _ la	>>>f
frai _ le	g=98
frai _ ne	aN@J
frai _ non	IQY7
frai _ port	7;^Q
frai _ rappel	>9Ec
frai _ recouvrement	GIBa
frai _ rejet	8SaI
frai _ retard	<aGH
frai _ séjour	YF;W
frai au	Aaa6
frai d'annulation	>6t,
frai d'annulation :	GCbC
frai de #	>EaM
frai de ce	^>T8
frai de crèche	QA]:
frai de dossier	7Rf5
frai de déplacement	Wa?;
frai de gestion	A@XR
frai de la	>>>f
frai de non	IQY7
frai de port	7;^Q
frai de rappel	>9Ec
frai de recouvrement	GIBa
frai de rejet	8SaI
frai de retard	<aGH
frai de séjour	YF;W
frai du	;K?e
frai pour	_=W(
franchigia	a7b.
franchigia _ #	2Ln5
franchigia _ carico	7Fp.
franchigia a	0CSU
franchigia a carico	7Fp.
franchigia da	<JdA
franchigia di	>Mf;
franchise	47fK
franchise _ #	0@Qa
franchise de	3Mu-
franchise de #	3Mu-
franchise à	<Gt+
franquicia	1:Lb
franquicia _ #	8;Bg
franquicia _ cargo	AHl3
franquicia a	AHl3
franquicia a cargo	AHl3
franquicia de	>NdC
franquicia de #	>NdC
frau	477x
fraud	GCAa
free	>DFb
free trial	NKb?
freehold	BIFa
frei	;=K_
freigabe	JC]?
freigegeben	E@i3
freitag	@DO[
freitag #	JK=e
freiwilligen	B>[I
fremdgeld	aEO<
fresh _ is	HaE>
fresh one	I_F@
fresh one is	I_F@
freuen	aIAD
freuen _ auf	aIAD
freuen uns	aIAD
freuen uns auf	aIAD
freundliche	BACb
freundliche grüsse	DBDa
freundlichen	@EAa
freundlichen grüßen	@EAa
freya	??>h
fri	AG=k
fri #	AG=k
friday #	AE3v
friday # march	DLJa
friday _ #	CLFd
friday _ march	DLJa
friedhofsverwaltung	C@?e
friend	CA>e
frist	7=Ka
frist _ #	CL?d
fristablauf	IE<f
fristgerecht gezahlt	Z;VC
fristgerecht widerrufen	I^D?
fristlo	CC6j
from #	#QXj
from # #	=JDh
from # april	1[SP
from # january	<J>m
from # july	CLa?
from # october	>IbB
from # to	GMGa
from :	<?@e
from _ #	^D4L
from _ account	LaNB
from _ april	1[SP
from _ bank	^JV7
from _ benefit	LHe4
from _ check	QLa:
from _ course	B[Y<
from _ credit	dA?F
from _ deposit	x:*1
from _ employer	=NcC
from _ escrow	XFN8
from _ estate	CFaC
from _ held	lH:5
from _ insurer	=Aj6
from _ invoice	8GgB
from _ january	<J>m
from _ july	CLa?
from _ october	>IbB
from _ of	HK;g
from _ on	<GXb
from _ pay	R;VL
from _ pension	fL<?
from _ salary	bIEC
from _ social	eL;B
from _ wage	X@PI
from account	aECA
from check	?GGc
from date	MLAa
from date of	MLAa
from escrow	bEG<
from medicare	@IQV
from mr	bI;B
from my	>EWT
from next	5H]R
from pension	V?Z@
from retainer	hL9:
from the estate	CFaC
from this	IXZ@
from us	BLDa
from you	N:OZ
from you :	TKW@
from your	fMR4
from your account	RbI:
from your bank	cJ[(
from your benefit	LHe4
from your card	AKDb
from your check	VLY?
from your course	JNa?
from your deposit	lG69
from your employer	=NcC
from your escrow	XFN8
from your insurer	=Aj6
from your pay	aNEA
from your pension	fL<?
from your salary	bIEC
from your social	eL;B
from your wage	X@PI
front	P81d
front _ ¤	DABa
front back	CHCb
frühere	?NZ8
frühesten	YG;Y
frühesten _ #	eLDA
frühesten am	eLDA
frühesten am #	eLDA
frühstück	UG@a
ft	9LDh
fue	L[@P
fue _ el	JB9^
fue _ por	@^LH
fue pagada	Z@R>
fuel	P9<a
fuera	;.kF
fuera _ garantía	@HaA
fuera _ plazo	G6l6
fuera de	;.lD
fuera de garantía	@HaA
fuera de plazo	G6l6
fuga	;[LM
fuga interior	@^R>
full	_dE0
full #	?c@A
full # #	?c@A
full :	AdC:
full : ¤	AdC:
full _ #	>cSH
full _ appli	A:f>
full _ enthalten	WGS?
full _ of	ZjD,
full _ or	FDBa
full _ the	Kk[(
full _ you	iI@9
full _ your	dH:I
full _ ¤	?bH?
full amount	4bGF
full balance	<aa0
full balance of	H_J9
full by	S[;G
full by #	6GCn
full by the	MhT-
full days	BAGe
full on	PY?P
full or	JMc<
full rate	C<e?
full see	[RU:
full service	WGS?
full service enthalten	WGS?
full settlement	b;M=
full settlement of	b;M;
full thank	aKF@
full thank you	aKF@
full time	9:Ha
full ¤	[F<O
full ¤ #	[F<O
fully	X@PC
fully _ up	[CQ7
fully paid	[CQ8
fully paid up	[CQ7
fumaria	BCGa
fund _ with	GFe7
fund _ ¤	Eb=D
fund by	cH<>
fund hour	O;7f
funeral director	X@BQ
fuori	/1iI
fuori _ a	<IdC
fuori garanzia	<IdC
fuori garanzia a	<IdC
furniture	@JD_
further	cZ5C
further _ pay	fGD:
further _ will	4aSC
further action will	6aU:
further due	c9FC
further fees	<a?H
further notice	aIFF
further to	fEN6
further to pay	fGD:
future	6ClA
future bill	<Ig@
fx	BEEa
fällig	L;NV
fällig #	Y:@T
fällig # wird	dI=?
fällig :	?M9h
fällig _ #	=1aG
fällig _ wird	dI=?
fällig am	=3aL
fällig am #	B2g>
fällig in	@LAc
fälligen _ werden	cK=F
fälligen beträge	RJU>
fälligen beträge werden	cK=F
fälligkeit	_60W
fälligkeit #	a@4I
fälligkeit _ #	,J=s
fälligkeiten	=B:g
fälligkeiten :	GL@a
fälligkeitstag	q?49
fälligkeitstag _ dem	dIF8
fälligkeitstag von	gIB7
fälligkeitstag von dem	dIF8
fälligkeitstermin	NJY@
fällt	Uh-J
fällt _ an	cH>=
fällt aus	:j;5
fällt nicht	cH>=
fällt nicht an	cH>=
février	SI3^
février #	8C/y
février _ vous	C^>K
février et	Z_;:
förderverein	hX:/
förderverein _ die	YAV<
förderverein übernimmt	YAV<
förderverein übernimmt die	YAV<
fünf	<C@f
für #	Oa*L
für # bis	IgA9
für _ #	N<A^
für _ :	59jF
für _ ab	@Cf8
für _ ablage	DaA?
für _ am	BBk4
für _ auftrag	EG;c
für _ auftraggeber	ICa<
für _ bis	Gf9=
für _ deckung	[A?O
für _ entstehen	f==F
für _ ist	M:I^
für _ keine	^O:E
für _ krankenkasse	8<4l
für _ ohne	;>eO
für _ pünktliche	CIa=
für _ rechnung	_8LI
für _ restlaufzeit	A?XS
für _ steuer	DYW5
für _ und	@F;e
für _ unterlagen	McG2
für _ zoll	Eb@@
für das	.AZa
für deckung	cJC>
für den	HaU9
für den auftraggeber	ICa<
für den zoll	Eb@@
für die	BfJ<
für die restlaufzeit	A?XS
für diese	U.a9
für diese rechnung	a9P5
für diesen	HdM7
für ihr	aD6U
für ihre	:gLB
für ihre ablage	DaA?
für ihre steuer	DYW5
für ihre unterlagen	McG2
für ihren	:E0m
für ihren auftrag	EG;c
für januar	RW?Q
für sie	gL>=
für sie ab	@Cf8
für sie entstehen	f==F
für sie ist	ZG:Z
für zollzwecke	Ab>@
fürs	=e.S
fürs finanzamt	;i88
g	O76h
g #	=EAf
g _ #	?CDd
g motta	YHR>
ga	ABdC
gaan	2AaP
gaan _ om	@GBc
gaan we	@JAb
gaat	f?<P
gaat _ #	fI=D
gaat _ de	f9CE
gaat _ door	FdA:
gaat _ het	bC=A
gaat _ naar	ZJ?S
gaat _ niet	>EYV
gaat _ op	6=Hg
gaat _ uw	aJBI
gaat _ van	lK7A
gaat _ vanzelf	RCb5
gaat _ verhuizen	GG>b
gaat de	0DZ_
gaat in	9GbX
gaat in op	=ES^
gaat naar	f:F=
gaat naar de	U?QM
gaat niet	2aRR
gaat niet door	FdA:
gaat om	?IFa
gaat op	gJ?=
gaat op #	cJE>
gaat u	GF7h
gaat u verhuizen	GG>b
gaat van	dF>=
gaat van de	dF>=
gaat vanzelf	lK7A
gaat vanzelf van	lK7A
gaat via	k>;:
gagnez	?JVP
gagnez #	?LE_
gagnez # ¤	?LE_
gagnez _ ¤	?LE_
gagnon	CDFa
gal	9CGk
ganz	/:_X
ganze	=D6m
gap	Z9e2
gap :	XB_:
gap _ ¤	<Di:
garage	Q3Dg
garage _ #	9EX_
garage directement	RJX?
garage rechtstreek	aJ?G
garant	/?u=
garant :	2FnA
garante	@MaS
garanti	L?MX
garantie :	T?GX
garantie : #	]NK=
garantie _ #	]NK=
garantie _ au	a2Q7
garantie _ kosten	Ha@A
garantie _ peut	LKa;
garantie est	LE@a
garantie facturée	a2Q7
garantie facturée au	a2Q7
garantie ne	?>k7
garantie ne peut	LKa;
garantie non	BYV2
garantiebewij	P:8d
garantiefall	Z?R7
garantiefall _ mit	Z?R7
garantiefall abrechnung	Z?R7
garantiefall abrechnung mit	Z?R7
garantieleistung	<h98
garantía _ cargo	_Y?3
garantía _ se	A<i=
garantía a	b5G9
garantía a cargo	b5G9
garantía no	A<i=
garantía no se	A<i=
garantía sin	Cc>@
garantía sin cargo	Cc>@
garanzia	5TbF
garanzia _ carico	^;L8
garanzia _ di	KKAa
garanzia a	^;L8
garanzia a carico	^;L8
garde	@CWT
garden	>>Cn
garder	JD1m
garderie	9LMZ
garderie du	GBAd
gardien	A9=g
gare	E@G_
gas	6J1j
gas _ #	:<Ak
gas bill	A?Bd
gas naturale	GCGa
gaslucht	FJCa
gaslucht ?	FJCa
gaslucht ? bel	FJCa
gaslucht _ bel	FJCa
gast	Z;[(
gastherme	7?Ai
gasto _ cancelación	::x"
gasto _ de	7Gi>
gasto _ devolución	/HTT
gasto _ envío	8?i:
gasto _ notaría	bEG:
gasto común	N<TK
gasto de	L7VT
gasto de cancelación	>>t)
gasto de devolución	1JRU
gasto de envío	8?i:
gasto de notaría	bEG:
gasto por	c>Q5
gasto por devolución	E@hE
gate	<;1n
gate code	EDAb
gave _ when	bMB>
gave us	fM@:
gave us when	bMB>
gaz	?=>i
gaz #	FGBa
gb	;@>j
gb _ #	@HAg
geachte	@<>i
geachte mevrouw	FCFa
geannuleerd	#~:"
geannuleerd _ #	5UjA
geannuleerd er	:h8B
geannuleerd op	:o0<
geb	7>=s
geb #	9B?p
geben	=>8o
geben _ bei	IK=b
geben _ diese	DCf=
geben sie	BACd
geben sie bei	IK=b
geben sie diese	DCf=
geben wir	DF<e
geboekt	]j3-
gebruik	;>]Q
gebruiken	GCc;
gebucht	aIb2
gebäudeversicherung	aHH>
gebäudeversicherung ab	cIAA
gebühr #	:5dA
gebühr # ¤	B?l4
gebühr _ #	8;8k
gebühr _ ¤	B?l4
gebühr entfällt	@e==
gebühr für	a6c.
gebühr ist	B@UP
gebühr kv	D<Bd
gebühr nach	?=I]
gebühr wird	D@aN
gebühr übernimmt	bE@>
gebühren	L58h
gebührenbescheid	-RaE
gebührenbescheid #	?90m
gebührenbescheid _ #	CM7d
gebührenbescheid _ aufgehoben	Db?A
gebührenbescheid vom	DU:Z
gebührenbescheid vom #	DU:Z
gebührenbescheid wird	Bc=>
gecorrigeerde	5;q-
gecorrigeerde _ te	FIc=
gecorrigeerde factuur	EFe<
gecorrigeerde factuur te	FIc=
gecrediteerd	"~Y"
gecrediteerd _ creditnota	Ga:C
gecrediteerd _ ¤	D?k4
gecrediteerd met	=gP3
gedeckt	]*]:
gedeclareerd	]f0/
gedeclareerd _ uw	aHB=
gedeclareerd bij	aHB=
gedeclareerd bij uw	aHB=
gedeelte	C5l4
gedeelte _ uw	G7f@
gedeelte voor	G7f@
gedeelte voor uw	G7f@
gedeeltelijk	/<y)
gedeeltelijk gecrediteerd	?>f;
gedeeltelijke	?,t.
gedeeltelijke kwijtscheld	A/p2
gedekt	>@g8
gedekt door	>@g8
gedomicilieerd	{(7%
gedomicilieerd niet	i:67
gedrag	>DEb
geef	1>Y[
geef de	@MUX
geeft _ uitstel	GDa@
geeft geen	GDa@
geeft geen uitstel	GDa@
geehrte	FCAc
geehrter	DEAc
geehrter herr	DFBb
geel	>JId
geen	Uk3E
geen _ bekend	AHd?
geen _ de	@;j3
geen _ gelieve	MMb>
geen _ in	7T;]
geen _ incasso	8ISW
geen _ meer	@F_I
geen _ om	86n2
geen _ ontlenen	Kd@;
geen _ u	7a[D
geen _ van	,7|)
geen achterstand	m4<6
geen automatische	8ISW
geen automatische incasso	8ISW
geen betaalverzoek	Ej1F
geen betal	/kN)
geen domiciliër	28z)
geen domiciliër gelieve	MMb>
geen factuur	E~"2
geen geld	ID;c
geen incasso	:MeH
geen kosten	Mq6+
geen les	9<=g
geen machtig	1<XW
geen machtig bekend	AHd?
geen premie	Dd<E
geen reken	Fy'.
geen reken u	9gJN
geen uitstel	GDa@
geen uitstel van	GDa@
gefactureerd	?jA6
gefahrene	EHEb
gefahrene _ :	EHEb
gefahrene kilometer	EHEb
gefahrene kilometer :	EHEb
gegeben	o=2:
gegen	c+CO
gegen den	B?aM
gegen die	=BSU
gegenstandslo	3|:9
gegenstandslo _ posten	GYP;
gegenstandslo der	GYP;
gegenstandslo der posten	GYP;
gegeven	1Vj8
gegrond	<gK)
gegrond de	Df9;
gehaald	c@T4
gehalt	e=O9
gehalt einbehalten	bLEF
gehalt nicht	>FbA
gehaltsabrechnung	dBC>
geheel	eKL%
geheel _ met	lF1D
geheel _ u	g4GK
geheel betaald	uJ-9
geheel kwijtgescholden	g4GK
geheel kwijtgescholden u	g4GK
geheel verrekend	aG=H
geheel verrekend met	aG=H
geheel voldaan	Q8W;
geht	[[6M
geht _ an	VEV=
geht _ den	aBF:
geht _ geld	FD9d
geht _ haus	=kA5
geht _ immer	gKC8
geht an	^@N7
geht an den	aBF:
geht aufs	=kA5
geht aufs haus	=kA5
geht das	A?L[
geht das geld	FD9d
geht der	EF<d
geht direkt	_K@D
geht direkt an	_K@D
geht es mit	GLd>
geht wie	gKC8
geht wie immer	gKC8
geht's	UCa;
geklappt	FKaC
gekozen	?GCa
gekregen	;f8F
gekruist	@DRS
gekündigt	68Ge
geld _ #	2?Y^
geld _ niet	:@gF
geld _ van	aEA@
geld _ wir	l<@2
geld bei	@IZL
geld bitte bis	KNg:
geld gaat	F?b/
geld nicht	BC5h
geld terug	:<p:
geldbuße	IF@a
geldeingang	p391
gelden	@D6i
geldig	;Q6^
geldt	M4Cd
geldt _ vanaf	IMa@
geldt _ voor	_7R5
geldt pas	IMa@
geldt pas vanaf	IMa@
gelegenheid	EA?e
geleistete	2?SV
geleisteter	@Cg;
geleisteter abschläge	GGa?
geleverd	9?>i
geleverd _ de	AFCa
geleverd aan	AFCa
geleverd aan de	AFCa
geleverde	6H^L
geleverde _ blijven	6H^L
geliefert	AJKb
geliefert am	AJKb
gelieferte	JK2j
gelieferte _ bleibt	JK2j
gelieferte ware	JK2j
gelieferte ware bleibt	JK2j
gelieve	@SRQ
gelieve _ te	GKa@
gelieve bij	GD=c
gelieve dit	?_?S
gelieve niet	bL?I
gelieve te	GI>f
gelieve zelf	KMh:
gelijke	<J=f
gelten	@CBa
geltend	:]FP
gelukt	t28C
gelukt :	nG/A
gelukt _ ¤	tD1)
gelöscht	Dg9J
gemaakt	Fc9E
gemachtigd	QHZ;
gemachtigd _ schrijven	DNaH
gemachtigd dan	>OcJ
gemachtigd dan schrijven	>OcJ
gemakkelijk	=MeA
gemakkelijk _ automatische	@MaF
gemakkelijk via	@MaF
gemakkelijk via automatische	@MaF
gemeente	U-SO
gemeente _ de	fE9C
gemeente _ dit	bAJ4
gemeente _ uw	WJb6
gemeente betaalt	hA@6
gemeente betaalt de	fE9C
gemeente betaalt dit	WGT;
gemeentelijke	6NQ[
gemeentelijke _ #	E?Bg
gemeentelijke belastingen	>Z8Y
gemeentelijke belastingen #	GBEc
gemeentelijke heffingen	G>Bc
gemeinde	X8;_
gemeindeabgaben	@AEg
gemeindesteuern	FHAa
gemeindesteuern #	FHAa
gemeld	LG=c
gemiddeld	>H=d
gemiddeld #	>H=d
gemäs	D:h8
gemäß	W=4a
gemäß #	==;h
gemäß # ustg	B@Ba
gemäß _ ustg	B@Ba
gen	=IBg
gen #	CKGa
genannte _ zu	HJb?
genehmigt	f?;=
genera	KVa6
general	=@8k
general de	DD@a
generali	@@>e
generar	A@TP
genitori	Y0OO
genitori _ il	@IaC
gennaio	Y7.a
gennaio #	NC._
gennaio _ #	4HGk
gennaio _ la	;HO^
gennaio _ n	fLI9
genoeg	dE9F
genoeg saldo	aE;J
genoegen	C?Ba
gent	=>:i
gentile	A::j
gentile _ rossi	YMN?
gentile cliente	EG8i
gentile signora rossi	YMN?
genügt	EB:e
geom	;>Bg
gepast	:G^H
gepind	~.C%
gepind _ #	r3;0
gepind _ de	cH=A
gepind aan	cH=A
gepind aan de	cH=A
geplaatst	7FDj
geplatzt	RA]:
geplatzte	XLX?
geplatzte _ reichen	XLX?
geplatzte lastschrift	XLX?
geplatzte lastschrift reichen	XLX?
geraghty	EDGa
gerechtsdeurwaarder	?@9i
gerechtskosten	c7i'
gereserveerd	?>[O
gerichtskosten	eF?;
gerichtsstand	BD=c
gerichtsstand ist	BD=c
gern	AZ4T
gern auch	G>@a
geroyeerd	@Z^2
gesamt	?2?m
gesamt #	T>MR
gesamtbetrag	16/w
gesamtbetrag _ #	DAAa
gesamtkosten	679l
geschat	15mC
geschatte	83Qa
geschickt	YW>J
geschillen	HE>b
geschillencommissie	FD>c
geschlossen	>8P]
geschrapt	3wA"
geschrapt de	@>e<
geschuldet	<V^:
geschwisterrabatt	;>g=
geschäftsbedingungen	@@Bb
geschäftsgebühr	7=Cf
geseponeerd	7v7,
gesetzliche	AAh<
gesetzliche _ :	DCe=
gesetzliche zuzahlung	AAh<
gesetzliche zuzahlung :	DCe=
gesetzt	@VCV
geslaagd	vB60
gesloten	/n*C
gesloten _ #	>9Eh
gesloten op	>7Eh
gesloten op #	?9Eg
gesondert	8;Wa
geste	6dW4
geste _ :	9g:A
geste commercial	6dW4
geste commercial :	9g:A
gestellt	3bU9
gestion	^8FN
gestion de	BE<b
gestione	?SI]
gestione pratica	A@f?
gestión	M2NY
gestión de	:5i=
gestopt	6[OP
gestorneerd	"({6
gestorneerd _ #	1,u,
gestorneerde	[HS<
gestorneerde _ bieden	[HS<
gestorneerde contributie	[HS<
gestorneerde contributie bieden	[HS<
gestrichen	6[OI
gestrichen die	B@c@
gestructureerde	=HWa
gestructureerde _ #	GJCe
gestructureerde mededel	=HWa
gestructureerde mededel #	GJCe
gesture	?_P8
gestuurd	dF3>
get	7?9p
getekend	^I8L
getilgt	8A9i
gets	><5l
gets _ on	FK?]
gett	@?I_
geven	>:Q_
gevraagd	Ea?C
geweigerd	":~*
geweigerd _ de	:Lk:
geweigerd _ uw	>KeC
geweigerd door	>Kh<
geweigerd door uw	>KeC
gewend	9E_H
gewend bent	9E_H
gewohnt	gHM0
gewohnt ab	LJ[@
gewohnt von	iM?:
gewone	QC9_
gewoon	]7a:
gewoon _ van	bK>D
gewoon berekend	FDa>
gewoon door	aLU:
gewoon weer	fG9F
gewoon weer van	bK>D
gewünscht	GIg5
gezahlt	X)b>
gezahlt #	[JU5
gezahlt # ¤	[JU5
gezahlt _ betrachten	KEg7
gezahlt _ ¤	H@f2
gezahlt haben betrachten	KEg7
gezahlt ist	=E]K
gezahlt kann	LL<c
gezahlt zero	4BjB
gezahlt zero ¤	4BjB
gezahlte	3<bF
gezahlte _ :	?DOT
gezahlte abschläge	?DOT
gezahlte abschläge :	?DOT
gezahlter	?I^E
gezahlter abschläge	?I^E
gezien	D@Bb
geändert	F2cF
geïncasseerd	{..;
geïncasseerd _ #	YLV?
geïncasseerd op	_LH@
geïnd	x50/
geïnd _ #	k<>9
geïnd op	k<>9
geïnd op #	k<>9
gg	:EFc
gibt	DD>e
gift	eu""
gift _ ¤	An33
gift card	VFS<
gift in	;dE@
gill	AAEb
gilt	0DeJ
gilt _ #	?Ua=
gilt _ für	P;c?
gilt _ neue	K?b>
gilt auch für	FCbA
gilt bis	B@d@
gilt bis #	B@d@
gilt der	<0aW
gilt der neue	K?b>
gilt die	Fc4K
gilt erst	BIf8
gilt nur	E;l4
gimnasio	=9Xa
ging	Za=B
ging _ an	Ja?C
ging _ door	Hb>D
ging irrtümlich	Ja?C
ging irrtümlich an	Ja?C
ging niet	Hb>D
ging niet door	Hb>D
giné	a<;D
giornata	F@c?
giorni	<>XX
giorni :	FN?a
giorni _ fattura	EJaA
giorni al	HGc>
giorni dalla	;CQV
giorni data	EJaA
giorni data fattura	EJaA
giorni di	^C5W
giorni prima	KK<d
giorni può	OO?a
giorno #	lHT2
giorno _ #	9GaG
giorno utile	?JAb
giovedì	JH<b
gira	ZJ<T
girado	fF<?
girado _ su	fF<?
girado a	fF<?
girado a su	fF<?
girar	X<Z6
girar el	a>M;
giraremo	kI7<
giraremo _ recibo	bI@A
giraremo el	bI@A
giraremo el recibo	bI@A
girará	c[>6
girl	>A9h
giro	L;<e
girocard	~4&"
girokonto	o>;7
gita	QP;Z
gita _ ravenna	YS@K
gita a	YS@K
gita a ravenna	YS@K
giudice	>VVF
giudice _ pace	>WVF
giudice di	>WVF
giudice di pace	>WVF
giugno	_^G6
giugno #	]78I
giulia	Z4MN
giulia m	dM@<
giusta	;^T=
giustizia	W>Q@
giustizia _ carico	X@V5
giustizia a	X@V5
giustizia a carico	X@V5
give	:=ZT
given	5KH_
già	a>JG
già _ :	DEaD
già _ al	DEh;
già _ con	fB?:
già _ consideri	==s.
già _ da	7Jk=
già _ dal	_GJ9
già _ il	n<,P
già _ in	aKM-
già _ nel	>Aj8
già _ nella	bK=E
già _ questa	aEF3
già _ ¤	0=q<
già detratta	;EgD
già detratto	<GdD
già incassata	cC3M
già pagata	V@<T
già pagate	?FDa
già pagati	=MTX
già pagato	L5FV
già pagato consideri	??k9
già pagato non	IMaC
già pagato questa	SIT4
già provveduto	A@QX
già provveduto al	DEh;
già scadute	JEcB
già versati	7CTU
già versati :	CHl2
già versato	08_T
già versato ¤	0=q<
gk	DCDa
glace :	ZKS<
glaser	aHC>
glasschaden	b>X6
glasschaden _ #	=Eb@
gleichen	BBbB
gleichen _ ihr	=Cg:
gleichen sie	=Bd@
gleichen sie ihr	=Cg:
gli	4MZS
gli _ di	G@ZM
gli _ non	.AiF
gli altri	9HhC
gli interessi	A?XR
gli interessi di	G@ZM
gliene	GbE;
glisser	JK>a
glycin	FEEa
gläubiger	?<aE
gläubiger _ de	A@cA
gläubigerin	GKBa
gmbh	-*Aw
gmbh _ #	@IHc
go	EGCa
go _ #	CKKa
go _ but	I;^I
go _ on	D=?h
go _ the	EI?e
go ahead	EbN5
go off	5GLl
go on	V?ET
go to	@IWV
gobierno	VD:W
gobierno _ estado	VD:W
gobierno del	VD:W
gobierno del estado	VD:W
gocardles	oK?2
godelieve	<BCe
goed	89_O
goede	O_:M
goede _ ontvangen	TL@Y
goede orde	TL@Y
goede orde ontvangen	TL@Y
goederen	;>q/
goes	u=(B
goes _ #	aKNA
goes _ on	aHED
goes _ the	CILb
goes _ your	aH@F
goes off	jGA7
goes on	TJ?X
goes out	mH?6
goes to	;GAj
goes to the	CILb
goff	@=Ae
going	BG?c
gold	CBDa
golf	CADc
gomme	6:_Z
good	7PZM
good _ ours	JI@^
good _ the	EJ7g
good remain	??KZ
good remain ours	JI@^
good to	MKaB
goodwill	<r=(
goodwill gesture	B[S;
gooi	@n;/
gooi _ maar	Fh@3
gooi deze	Ef@6
gooi deze maar	HbC;
got	=O1h
gouv	ELa@
gouv fr	ELa@
government	S;TN
government _ ¤	aFV9
goä	FBEa
gr	K==c
gr #	PF@Z
graag	I)_X
graag _ #	=G<h
graag _ betalen	h1W0
graag _ overmaken	BKaE
graag _ vóór	KN?a
graag _ zelf	KOd>
graag gepast	9G_F
graag nog	KOd>
graag nog zelf	KOd>
graag uiterlijk	BLGa
graag uiterlijk #	CLGa
graag zelf	?IdB
graag zelf overmaken	BKaE
grab	@CIf
grace	@@Ia
gracia	]([@
gracia :	-Ht0
gracia : #	3Jm9
gracia _ #	3Jm9
gracia _ belmarez	YIP>
gracia _ la	6LcM
gracia _ su	D7]I
gracia a	FF>c
gracia a su	FF>c
gracia fontanería	YIP>
gracia fontanería belmarez	YIP>
gracia por	74VX
gracia por su	F:^G
gracia y	NNaA
graciela	B<Bb
gracieuse	AZ[-
gracieuse accordée	Ee<?
gracieuse totale	L_>B
grade	<C?j
grade #	=D@h
grado	6=Rc
gradska	DBDa
gradska plinara	DBDa
grand	BG@b
grant	,cIK
grant :	>j=7
grappa	BFGb
grati	8l<;
grati _ de	L@;f
gratuit	@<Kb
gratuita	9Zb.
gratuite	Ca<E
gratuitement	E>aF
gratuito	HG=a
grave	BF=c
gravel	?FC_
graz	9:?m
grazie	W7NM
grazie !	^D+N
grazie :	4Il7
grazie : #	4Il7
grazie _ #	4Il7
grazie _ averci	@G=c
grazie _ il	[JP?
grazie _ la	::j:
grazie di	_J;T
grazie e	=G3j
grazie per	=7h@
grazie per averci	@G=c
grazie per il	[JP?
grazie per la	::j:
great	=>?g
green	J><g
green _ garden	GFIa
green thumb	GFIa
green thumb garden	GFIa
green waste	BGGa
greift	=BaH
greta	:=@f
griffierecht	X>a8
groene	=GAa
groep	=DBf
groep #	@GHb
groet	86?j
groetj	T9LX
groetj els	^GX6
groot	@=<h
gros	@F=e
grote	?CDa
ground	K@Ab
ground _ for	VLW8
ground rent for	VLW8
group	@:?g
groupe	BEDb
grund	98hC
grund :	;@S]
grundabgabenbescheid	?BGg
grundabgabenbescheid #	?BGg
grundbuchkosten	^?Z6
grundprei	/4fE
grundprei _ #	98i;
grundsteuer	F4_P
grundsteuer b	ABAh
grundsteuerbescheid	;Z:N
grupo	CAEb
gruß	:<<i
grâce	EKb7
grâce à	ELc5
grün	CACb
grüsse	DBDa
grüße	><Bg
grüßen	>D@c
grüßt	>@Bd
gs	FeH7
gs #	FeH7
gsm	AIGc
gsm #	BIKa
gsm # #	BJLa
gsm _ #	BJLa
gst	D62s
gst #	EGFd
guadual	@EA_
guarante	BA@e
guarantee	:V^:
guard	B=>h
guardada	U7Y,
guarde	TIa<
guarde el	FJd<
guardería	V?Z4
guardería abonada	h@;>
guasti	FKBa
guasto	:8_a
guest	]4W8
guest _ settle	0GgB
guest to	0GgB
guest to settle	0GgB
guichet	:DaH
guild	DECb
gunsten	7hCI
gunsten :	@k*R
gunsten _ #	<jW"
gunsten chf	B<q+
gunsten chf #	B<q+
gut	>>7m
gutgeschrieben	%vZ%
gutgeschrieben :	6aM3
gutgeschrieben : #	6aM3
gutgeschrieben _ #	6aM3
guthaben	a-HP
guthaben _ #	B:Qa
guthaben _ dem	?LcF
guthaben _ der	f?B8
guthaben _ es	I^=J
guthaben _ nicht	GHh:
guthaben _ verrechnet	AIc@
guthaben _ wir	@Gh9
guthaben aus	]40a
guthaben aus dem	?LcF
guthaben aus der	dF;F
guthaben in	]CL:
guthaben in der	]CL:
guthaben ist	=DG^
guthaben nicht	3;s/
guthaben verrechnet	]?OG
guthaben von	O>a2
guthaben von #	O>a2
guthaben wurde	AIc@
guthaben wurde verrechnet	AIc@
gutschein	a:_/
gutschein :	TKT;
gutschein : #	TKT;
gutschein _ #	WDa5
gutschein _ rest	W?X<
gutschein _ verrechnet	_JK?
gutschein eingelöst	W?X<
gutschein eingelöst rest	W?X<
gutschein nr	XF[<
gutschein nr #	XF[<
gutschrift	8oK"
gutschrift #	IJaB
gutschrift # ¤	IJaB
gutschrift _ #	CXU2
gutschrift _ den	AaDD
gutschrift _ rechnung	Ie<>
gutschrift _ ¤	IJaB
gutschrift gs	M?bG
gutschrift gs #	M?bG
gutschrift neukundenbonu	G6m@
gutschrift zur	Gd<>
gutschrift zur rechnung	K_C@
gutschrift über	?i;8
gutschrift über #	Ic?;
gutschrift über den	AaDD
gutschriften	03w3
gutschriften _ ¤	@5hG
gutschriften zero	@5hG
gutschriften zero ¤	@5hG
gutter	?=?e
guy	CFBb
gwen	C@Db
gym	@A>i
gänze	Z]6@
général	R90[
générale	=9:m
gültig	?g@G
gültige	>>d6
gültiger	HaF@
h	I>Cj
h #	7FQl
h # au	AOc;
h _ #	AD7n
h _ au	AOc;
h avant	I=p/
ha	@FgJ
ha #	=?<k
ha _ #	5;o3
ha _ al	EHaH
ha _ anulada	HaCG
ha _ che	JKc@
ha _ con	fI?9
ha _ de	R><]
ha _ domiciliazione	>Lf=
ha _ el	:_d6
ha _ en	]L@U
ha _ in	DNeB
ha _ indietro	ELc?
ha _ la	?V]>
ha _ lo	?>M]
ha _ nada	8Hf6
ha _ pagato	I;]G
ha _ rechazada	EDb<
ha _ su	[CU:
ha _ todo	XIO@
ha attivato	1IoA
ha attivato l'addebito	<KbH
ha attivato la	9LjD
ha caducado	HLbB
ha caducado y	JMaB
ha cobrado	aOEC
ha condonado	7jA5
ha condonado el	<i8:
ha condonado la	AWR>
ha cubierto	XIO@
ha cubierto todo	XIO@
ha dado	AFn0
ha dato	?F[K
ha descontado	[IK@
ha descontado de	_LC@
ha devuelto	/?YY
ha devuelto el	3CeI
ha già	N9PO
ha già pagato	I;]G
ha l'addebito	AMf8
ha l'addebito in	DNf@
ha la	>Lf=
ha la domiciliazione	>Lf=
ha pagado	T=YE
ha pagado la	bIA>
ha pagato	UHX7
ha potuto	B=f=
ha respinto l'addebito	XH<a
ha rimandato	ELc?
ha rimandato indietro	ELc?
ha rimborsato	YEU:
ha scelto	8H[U
ha sido	5aIZ
ha sido anulada	HaCG
ha sido rechazada	EDb<
ha un	@IaE
ha valore	=EaI
haag	A>Bf
haar	U<5d
hab	5_7T
hab mich	DfA5
habe	@BAa
haben _ #	9EAd
haben _ am	8D9i
haben _ ausgebucht	?cB<
haben _ bei	^D6P
haben _ dankend	@Ld;
haben _ der	DLaF
haben _ die	JKh9
haben _ erhalten	CGl0
haben _ gestrichen	E@RY
haben _ ihnen	?aJ8
haben _ ihrer	aDAC
haben _ kein	WA=Y
haben _ mit	dA<A
haben _ nicht	aG<[
haben _ rechnung	j<7>
haben _ schon	C<d@
haben _ sie	T7Ha
haben _ verbrauch	UBS=
haben _ von	X>T;
haben _ wir	KH_8
haben betrachten	A7Na
haben betrachten sie	A7Na
haben buchen	?NeA
haben buchen wir	?NeA
haben danken	@Jc@
haben danken wir	@Jc@
haben das	H]Q<
haben den	SYK7
haben den verbrauch	UBS=
haben die	aOU2
haben die rechnung	f=<C
haben im	hIC6
haben ist	CHs*
haben sie	O.ZL
haben sie #	=GG^
haben sie bei	^D6P
haben sie nicht	eJ:S
haben sie schon	C<d@
haben wir	P]P<
haben wir ausgebucht	?cB<
haben wir dankend	@Ld;
haben wir erhalten	CGl0
haben wir gestrichen	E@RY
haben wir ihnen	?aJ8
haben wir ihrer	aDAC
haben wir mit	cA=A
haben wir von	X>T;
haben zu	AHAb
haber	WE8U
habitación	<@:g
habitation	BDBa
habitual	cCK8
hace	p<<6
hace _ de	MEY?
hace _ del	eK=?
hace _ que	gE;8
hace cargo	aBK2
hace cargo de	MEY?
hace cargo del	eK=?
hace el	fH=>
hace falta	gE;8
hace falta que	gE;8
hacer	Q;VN
hacer _ :	_JF>
hacer _ ;	?MbE
hacer _ ?	@LZK
hacer el	BFd8
hacer nada	U<NP
hacer nada :	_JF>
hacer nada ;	?MbE
hacerlo	DF7j
had	@P7j
had _ #	CIBa
had u	IaBJ
hafen	C=Cc
haftpflicht	ZD;T
haftpflicht _ unfallgegner	aI@@
haftpflicht des	aI@@
haftpflicht des unfallgegner	aI@@
haftpflichtversicherung	XB<]
haga	[]J6
haga _ omiso	=_IH
haga _ transferencia	TCZ?
haga caso	<bFF
haga caso omiso	=_IH
haga transferencia	h?D2
haga una	IDbA
haga una transferencia	IDbA
hai	D@YQ
haie	BD?e
hairdresser	=B@d
halbjahr	T;HZ
halbprivat	=?cH
halen	vE22
halen _ ¤	iM<:
halen het	aLD>
halen we	lJ>5
half	J>Ja
half _ has	aHT6
half _ is	DKd<
half _ ¤	DK?d
half year has	VLW8
half yearly	>F=f
halfjaar	HD<a
hall	<S6c
hallo	@@Kb
halloran	BC@d
halten	<H[R
halv	LG?_
hamburg	>ADb
hammer	??<j
han	eB7V
hand	+A=u
hand to	CIEa
handen	B=g9
handl	>?9h
handset	>a;K
handteken	7;gA
handwerkskammer	AB>b
hann	=?Dg
hanno	SC[8
happy	Y>BT
harbour	;<;k
hard	T?<[
hardship	:d6C
harmonie	dC=G
hartelijk _ !	:KBd
hartelijk dank !	:KBd
hará	UIW<
has _ accept	Da?L
has _ added	]GK;
has _ and	M<VO
has _ approv	;?Ah
has _ be	6ETZ
has _ been	:2aT
has _ cancell	8jN8
has _ charg	gL:?
has _ credit	<a^9
has _ deduct	NIa>
has _ invoic	bHB>
has _ its	3I[O
has _ out	DKe;
has _ paid	Y7NI
has _ please	CMaF
has _ receiv	O<UR
has _ releas	DKc>
has _ replac	DU]=
has _ set	aEBL
has _ settl	jB;9
has _ supersed	DaAE
has _ taken	MQa/
has _ the	NBh1
has _ this	qB;3
has _ to	G>YU
has _ up	dG=<
has _ withdrawn	Bg=A
has _ your	:a>O
has agre	eK;D
has agre to	eK;D
has already	l=<@
has already been	Z@QD
has already paid	cL8I
has been	XX@K
has been accept	Da?L
has been added	]GK;
has been approv	;?Ah
has been cancell	8jN8
has been charg	gL:?
has been credit	<a[=
has been deduct	NIa>
has been invoic	bHB>
has been paid	S7TJ
has been receiv	O<UR
has been replac	DU]=
has been set	aEBL
has been settl	cCAC
has been supersed	DaAE
has been taken	MQa/
has been withdrawn	Bg=A
has clear	kD:5
has ended	CLj7
has expir	=Hm6
has expir and	GIa@
has finish	@JUT
has not	%4lM
has not been	(5bU
has paid its	5JVS
has paid the	fM;A
has paid this	gH:I
has run	DJd>
has run out	DKe;
has settl	THZ@
has settl its	DLb@
has to	6EO_
has to be	6ETZ
has waiv	3n:5
has waiv your	?e?<
hasn't	3@Le
hasn't _ up	HG@a
hast	aES:
hasta	5=<w
hasta #	@HXQ
hasta _ #	?E>o
hasta el	4A6z
hasta el #	9DCq
hat _ aufschiebende	=>YP
hat _ den	aa=/
hat _ die	?IP[
hat _ geklappt	FKaC
hat _ ihre	IJi7
hat _ lastschrift	HMl1
hat den	_HK=
hat die	XA]8
hat die lastschrift	HMl1
hat ihnen	>ZBP
hat ihre	aCR2
hat keine	=>YP
hat keine aufschiebende	=>YP
hat nicht	A]S@
hat nicht geklappt	FKaC
hat sich	5]PO
hat sich ihre	KJh8
hat uns	aD=K
hat unsere	]@U6
hatch	=FCe
hatchback	CFDb
hatten	FZ@S
határidő	EHIa
hauptforderung	;-n@
haus	Ea8G
haus !	CcE>
hausgeld	CG?a
haushalt	<;Al
hausratversicherung	A=8i
hausverwaltung	N1UR
hausverwaltung sie	dG?>
haut	<<>j
have _ #	1?Uf
have _ account	LMd9
have _ been	NaAB
have _ bill	9OfK
have _ by	DIBg
have _ card	aJ8R
have _ charg	[E@O
have _ debit	]JR;
have _ direct	3EYV
have _ file	aHT<
have _ not	C]N=
have _ off	Wd>1
have _ pay	AcJA
have _ payment	EG>c
have _ the	J_N=
have _ their	3LbU
have _ this	^[8B
have _ to	]O8T
have _ us	@N^I
have _ waiv	PU=P
have _ your	_RL@
have a	9CZT
have a direct	:LaM
have already	;FUR
have already paid	>H]J
have another	GIb>
have been	][;:
have been waiv	Q[D8
have bill	aEAC
have bill your	aEAC
have cancell	<]JN
have come	aGFC
have credit	DaBE
have credit this	DaBE
have decid	DT[=
have decid not	HUU@
have had	YHV:
have had your	ZHR?
have it	HKCf
have it by	KLEa
have left	@Jg9
have left the	HJd;
have no	JC8d
have not been	NaAB
have noth	_P=F
have noth to	aP>A
have on	aHT<
have on file	aHT<
have paid	Q1MZ
have paid their	3LbU
have paid this	Y6N?
have refund	cDAF
have refund this	cDAF
have the	>AKa
have this	F@?d
have to	HZ:a
have to pay	AcJA
have waiv	?dB<
have waiv this	Da=B
have written	@c@C
have written off	BeA;
have your account	LMd9
have your card	bK>I
have ¤	<DXX
have ¤ #	<DXX
haven	>??g
haven't	;DCe
haven't _ up	>G?d
having	6EWc
hay	;OCa
hay _ pagarla	GH^?
hay _ que	TaA@
hay que	;ESV
hay que pagarla	GH^?
haya	/Cc[
hb	@BGe
hb #	BCHd
hc	BEGb
hd	DFFa
he	;D<l
he's	BGEa
head	<@;i
health	c2>Q
health _ member	WLU9
health club	WLU9
health club member	WLU9
health fund	?FZM
hear	@D?i
hear from	DNHa
heat	=6<j
heathrow	?KGa
heb	99=l
heb ik	A?Ad
hebben _ betal	aBS%
hebben _ een	>CdG
hebben _ geschrapt	=]U3
hebben _ ontvangen	<JgE
hebben de	4[Ka
hebben je betal	^EL7
hebben uw	YFU,
hebben uw betal	YFU,
hebben we	57WY
hebben we geschrapt	@>e<
hebben wij	@[DY
hebben wij ontvangen	@KZW
heben	Tc9B
heben wir	Tc9B
hebesatz	HFFa
hebt	6@cP
hebt _ de	Sa>L
hebt _ geen	@DQW
hebt _ pflicht	JJc7
hebt betaald	9Co.
hebt die pflicht	JJc7
hebt ons	LH?a
hecho	.3Uf
hecho :	BKFb
hecho despué	HNe:
hecho en	<Fk=
heden	>=bL
hedge	E?Af
hedge _ and	FAFb
hedge cut	FAEb
hedge cut and	FAFb
heeft _ al	l>=1
heeft _ automatische	9LK]
heeft _ boete	Ja8W
heeft _ de	@6aF
heeft _ deel	:LgD
heeft _ een	JIBa
heeft _ incasso	=HUW
heeft _ ons	;L_V
heeft _ openstaande	X8].
heeft _ reken	kK5G
heeft _ tego	i=9C
heeft de	X]P7
heeft de boete	Ja8W
heeft de incasso	=HUW
heeft deze	eFA@
heeft dit	aM=H
heeft een	_=W2
heeft een deel	@McG
heeft een tego	i=9C
heeft geen	f<1V
heeft het	cI<G
heeft ons	_@8Z
heeft onze	J>a4
heeft op	A9aL
heeft u	O<_C
heeft u al	b?K9
heeft u ons	>OcJ
heeft uw	:OE_
heeft zijn	:;n5
heel jaar	ZK_;
heer	9<8p
heffingen	G>Bc
heimkosten	X>h,
heizkosten	;=;j
heizöl	<?Dh
helaa	I=^J
held	I.mB
held _ #	AKAa
held _ admission	]IS:
held _ and	BHb=
held _ zero	7?k7
held for	;@aS
held in	kH>6
held on	^L>I
held once	GIaG
held since admission	]IS:
held ¤	7?k7
held ¤ zero	7?k7
hele	aFDI
hele _ is	5:iB
hele bedrag	bP=E
hele bedrag is	CDa?
helemaal	_<S0
helemaal bij	]<S5
helft	'2fR
helft tussen	DIaA
hello	@:<i
help	8B=l
hem	6_SL
hem zelf	ALd@
hemo	Xr.:
hemo _ #	sI0>
hemo _ cargar	DJaI
hemo _ esta	5j>8
hemo _ la	Yc78
hemo _ su	T>EV
hemo cargado	eIF9
hemo cobrado	qG.G
hemo condonado	Cc?>
hemo enviado	ZF;a
hemo podido	;Dq2
hemo podido cargar	DJaI
hemo recibido	U:FU
hemo recibido el	S?MR
hemo recibido su	T>EV
hen	<;WQ
henk	UL<[
her	BW=[
her _ for	:bBC
her _ on	@ILd
here	)CSd
here's	R=OX
here's the	K@VS
herencia	aL<S
herencia _ el	aL<S
herinner	0.P]
herinner _ #	AI5n
herinner _ niet	LDbI
herinner als	LDbI
herinner als niet	LDbI
herr	8<9t
herr j	AJJa
herrn	=6>m
herroep	4h==
herroep verwerkt	4h==
hersteller	gB3J
het _ #	9BAg
het _ ?	AJn2
het _ af	aJDA
het _ altijd	aGE=
het _ betaald	PJV6
het _ betaalt	aBW,
het _ bij	REa<
het _ blijft	:>aQ
het _ dan	DI:e
het _ dat	aBQ<
het _ de	?HVX
het _ eerst	ALf8
het _ heeft	>aG@
het _ het	>KaI
het _ kan	6;n8
het _ komt	DIaA
het _ krijgt	V:aE
het _ mijn	HLb=
het _ naar	@I<f
het _ niet	?,]V
het _ om	:GT^
het _ ons	]N?U
het _ op	W>?Z
het _ over	<G]S
het _ papier	?a>G
het _ rechtstreek	cI@?
het _ risico	@Mg:
het _ rond	=NcI
het _ scheldt	Ce<9
het _ seizoen	@GSU
het _ staat	@HXP
het _ uw	?=[T
het _ van	ZW5S
het _ veel	DId:
het _ via	cF@@
het _ voor	A=T[
het _ vóór	BJaE
het _ wordt	aJ:P
het _ zit	bJ@D
het abonnement	>I_Q
het bedrag blijft	EJb>
het bedrag gaat	UD4]
het bedrag in	_M=O
het bedrag rond	=NcI
het bedrag wordt	dKFD
het beroep	F@[M
het bestuur	6M_H
het bestuur scheldt	Ce<9
het betaalbewij	?Le>
het betalingskenmerk	=DJa
het boeken	[BM6
het briefje	M^>O
het cak	>aZ9
het cjib	E<k4
het collegegeld	RFa3
het collegegeld wordt	aM@I
het dak	CJaB
het eerst	gG?8
het eigen	@Mg:
het eigen risico	@Mg:
het factuurbedrag	YAQ<
het factuurbedrag is	bL=J
het factuurnummer	8B:i
het gaat	UC>Y
het gaat om	?IFa
het geld	?=k5
het geld gaat	F?b/
het huis	3q;.
het in	=ISV
het in mijn	HLb=
het kantoor	>DN]
het leerlingenvervoer	TM[;
het lesgeld	]@W/
het lidmaatschap	AFcB
het loon	b<J;
het niet	?@XS
het nieuwe	d<FG
het nieuwe bedrag	cHF;
het nieuwe seizoen	@GSU
het ocmw	p4H/
het ocmw komt	DIaA
het ophalen	PFZ7
het ophalen van	aIN9
het oud	?a>G
het oud papier	?a>G
het oude	9JZO
het reisbureau	eC@8
het restant	?KhC
het restbedrag	;bU5
het saldo	:@V^
het saldo van	@CM^
het te	B>n1
het te veel	DId:
het tego	k?:3
het verbruik	e@B4
het verbruik niet	LC[8
het verschil	DKaG
het volgende	CGCa
het werk	G=j5
het zelf	=JaI
het zelf over	BMb@
het ziekenfond betaalt	eK:D
het ziekenhui	K?_>
het ziekenhui betaald	;Ng<
het zoal	aGE=
het zoal altijd	aGE=
hetzelfde	C=i5
heuer	:^9W
heur	3_GF
heur _ l'avance	JFa?
heur à	JFa?
heur à l'avance	JFa?
heute	D?PV
hey	AA=i
hi	C94s
hi all	BFKa
hi sue	ZLV<
hi tom	SNZ@
hi tom your	SNa<
hicap	XB_:
hier	F@OZ
hier _ mehr	EI_:
hier nicht	EI_:
hier nicht mehr	EI_:
hieraan	Kd@;
hieraan _ u	Kd@;
hieraan kunt	Kd@;
hieraan kunt u	Kd@;
hierbij	>DQ[
hiermit	8^X=
hiermit _ und	A7k?
hiermit zurück	Eb=B
hieronder	CH>c
hierop	2Ub4
hierover	CHFa
high	;@N_
hij	CU:a
hilfe	b;;F
hilft	@<Ac
hill	=>?h
him	;@9k
hin	EC?a
hinfällig	1{42
hinfällig bitte	<k7<
hinterlegt	MBp(
hinterlegten	g?@;
hinterlegten _ verrechnet	cH<?
hinweise	B?<h
hire	G@6o
hire _ #	DGFa
hire _ ¤	:G9m
hire charge	:G8n
hire charge ¤	:G9m
his	57If
historia	CC=f
hiver	=BEa
hizo	Ia>L
hkm	AHKa
hm	BA>g
hm revenue	EC@c
hnos	@@Bc
ho	?b)a
ho _ le	Df@5
ho sbagliato	GbE;
hoa	BCCa
hochachtungsvoll	@=Af
hoeft	f];2
hoeft _ aanslag	@g:K
hoeft _ meer	Ra>;
hoeft _ niet	^P;H
hoeft _ over	gCB?
hoeft _ te	dQ67
hoeft deze	[a1:
hoeft deze aanslag	@g:K
hoeft dus	X@XB
hoeft niet	kX31
hoeft niet meer	Ra>;
hoeft niet over	gCB?
hoeft niet te	dQ66
hoeft u niet	]UI0
hoekstra	=;?l
hoeven niet	CMaB
hoeven niet te	CMaB
hof	@<=e
hogar	O=OW
hogar #	AFBc
hogar # #	BIJa
hogar _ #	BIJa
hoi	K<Bd
hoja	@@Bl
hoja #	CKKa
hoja # de	CKKa
hoja _ de	CKKa
hola	C;Ib
hola _ !	FKHa
hola carmen	YMT;
hola carmen :	YMT;
hold	>1_U
hold _ back	^L=W
hold _ card	LAo/
hold a card	OIe<
hold for	[MW>
hold no	7:[S
hold your	EKGa
holder	8:;k
holen	jI:G
holen _ uns	eKC;
holen wir	mJB1
holen wir uns	eKC;
holiday	;?Fe
holli	Z>=Q
hollinshaw	CCCb
hollow	CABf
home	I1>m
home #	9EBk
home insurance	BG<f
home on	@KLa
homeowner	:>@j
hon	?;?i
hond	<?Aj
hondenbelast	<9Z]
hondenbelast #	FKBb
honor	C]@G
honorair	cB/P
honorar	aU8?
honorar #	iD:7
honorario	K;8e
honorario de	AEFa
honorarium	X>KQ
honorarnote	-Lo*
honoré	JDa=
hoofdsom	=9^R
hoofdsom _ staan	GBc:
hoofdsom blijft	GBc:
hoofdsom blijft staan	GBc:
hoogachtend	@=Af
hoor	ZD>V
hora	B5^T
hora :	?IdD
hora : #	?IdD
hora _ #	:EUW
hora _ el	HNa>
hora a	LK>b
hora a #	LK>b
hors	"1wE
hors _ :	@HZK
hors _ automatique	4Lp2
hors délai	J<f>
hors forfait	=FEc
hors prélèvement	2Ht,
hors prélèvement automatique	4Lp2
horst	?>?e
hospice	BEIa
hospital	SN4a
hospitalisation	>H^J
host	@@?g
hostel	DBFc
hot	GDIa
hotel	:;>m
houd	<>j4
houden	f@Z1
houden _ de	EHb?
houden _ in	gDD9
hour	9VHY
hour : ¤	OIb?
hour _ are	EMb@
hour _ charg	IJaA
hour notice charg	IJaA
hous	P>=a
house	.^'W
household	S@:a
how _ pay	C6SV
how _ read	Bd?<
how to	0YRO
how to pay	36WY
how to read	Bd?<
how your	B^?V
hr	>@R]
hrb	BBCc
hrb #	BBCc
hrs	H5XW
hst	<<Ce
hst #	FEFd
ht	?2Bi
hu	:GEe
hu _ #	<JFc
huber	N;>b
hubiera	D_M?
hugo	X<8a
huis	+j+I
huisdierplan	aGP;
huissier	B=aI
huitaine	<Ff@
hun	@AZN
hund	S9<_
hundesteuer	E6Nb
hut	<HAh
huur	FEEa
huur :	YI?O
huur _ #	SFY<
huur _ ontvangen	aGL9
huur _ op	GK=]
huur april	8Fi9
huur mei	fEE4
huur van	]F8T
huurder	?F_I
huurdersnummer	AN@b
huurverhog	AK=a
huésp	CAe9
hw	GA@b
hw #	GA@b
hydro	?<<h
hygienist	XJR>
hygienist _ #	YJS<
hygienist visit	XJR>
hygienist visit #	YJS<
hypothécaire	aGN0
hälfte	4Gj@
hälfte der	=Ie?
hè	hA==
höchsten	@I?d
höhe	ZUK=
höhe gutgeschrieben	;dDB
i # euro	KaEK
i # ¤	RE]=
i _ #	@LJa
i _ :	VGU?
i _ con	5KkB
i _ delle	ILj3
i _ di	7Ft/
i _ euro	KaEK
i _ non	Y[?>
i _ pagamenti	[FQ4
i _ the	8YOU
i _ this	@FTW
i _ vanno	BL@c
i _ verranno	VJ=Y
i _ you	_B@G
i _ ¤	RE]=
i consumi	UFU=
i conti	D[;O
i d	g?U2
i diritti	YG]:
i e	HL:b
i e #	GM:j
i got	CX@T
i know	JGCa
i nostri	EGaF
i pagamenti delle	JMb<
i pedaggi	ZIP>
i suoi	Z>MH
i suoi pagamenti	[FQ4
i termini	><ZQ
i'd _ the	GUZ>
i'd put	GUZ>
i'd put the	GUZ>
i'm	:=:m
i've	TT?S
i've _ you	GaV4
i've put	gFD7
iban	S3q5
iban :	<Fv)
iban _ #	VD4T
iban de	BMLa
iban de #	BMLa
iban errato	FIb:
iban es	6KJk
iban es #	6KJk
iban it	_F7F
iban it #	_F7F
ibarlucea	<>5o
ibarlucea otal	DFDa
ibi se	eK==
ich	=^2a
ich _ mich	DfA5
ich ermächtige	FKb@
ich ermächtige die	FKb@
ich hab	?a<I
ich hab mich	DfA5
ich mir	bFG>
ich nicht	Ha@L
id	h*"L
id #	=LOd
id # #	=LOd
id _ #	TF'a
ideal	n>Y"
ideal :	ILd:
ideal : scan	ILd:
ideal _ #	lLC4
ideal _ afgebroken	3Ck=
ideal _ betalen	JK;c
ideal _ scan	ILd:
ideal betaald	jM7;
ideal betal	U<V0
ideal betal afgebroken	3Ck=
ideal te	JK;c
ideal te betalen	JK;c
idraulica	P<I_
idrico	?FK_
ie	eH:@
ie #	eH;@
ie # zzz	^K>F
ie _ zzz	^K>F
ieder	@@_H
iets	R5UP
if	9FSd
if _ #	KN?b
if _ already	=Ll8
if _ by	BKCe
if _ had	MNaA
if _ is	DFDd
if _ isn't	ELEa
if _ paid	FK3m
if _ pay	.J_P
if _ rather	ILb?
if a	LK@^
if it	?IGd
if not	LM@a
if this	:CRa
if this is	JGEa
if you	=D^Q
if you already	>MeG
if you had	MNaA
if you pay	.J_P
if you'd	EIaC
if you'd rather	ILb?
if you've already	KMb;
if your	7GgG
ignore	9aPF
ignore _ bill	?l81
ignore _ invoice	Ib:E
ignore _ one	IcC=
ignore if	CL9g
ignore the	QFa5
ignore this	6cKE
ignore this bill	?l81
ignore this invoice	Ib:E
ignore this one	IcC=
igual	a0a;
ihn	R?AY
ihnen	7eIN
ihnen _ #	;7S[
ihnen _ betrag	DEeF
ihnen _ die	H7aU
ihnen _ uns	9@k:
ihnen alle	KJi7
ihnen am	@;WU
ihnen am #	@;WU
ihnen den	<WXH
ihnen die	DCl6
ihnen erlassen	>dC6
ihnen in	Q^>>
ihnen irrtümlich	Ia>G
ihnen liegt	<IYX
ihnen nach	GCi7
ihnen nicht	E@VW
ihnen zu	aHS9
ihr	_<HP
ihr _ :	2CaN
ihr _ auf	LHc=
ihr _ aus	VBY@
ihr _ de	aMQ?
ihr _ deckt	a9N4
ihr _ hat	T@VK
ihr _ im	VE8U
ihr _ ist	VXQ;
ihr _ läuft	FGe9
ihr _ nicht	I<LX
ihr _ von	W@HR
ihr _ weist	8aVH
ihr _ wird	a=a3
ihr _ wurde	8/Ie
ihr _ zahlt	gIL<
ihr _ zum	gB;9
ihr abo	>GAc
ihr abschlag	aNH?
ihr anteil	I=G_
ihr anteil :	?GKY
ihr antrag	LHc=
ihr antrag auf	LHc=
ihr arbeitgeber	o=B,
ihr austritt	=_Y3
ihr beitrag	[@?Z
ihr bisherig	7>j<
ihr dauerauftrag	a<V1
ihr dauerauftrag deckt	b@F<
ihr dauerauftrag läuft	FGe9
ihr eigenanteil	4AP_
ihr eigenanteil beträgt	>Kg8
ihr einspruch	B@l2
ihr guthaben	b2S#
ihr guthaben von	[HN8
ihr guthaben wurde	AIc@
ihr kartenkonto	:aS<
ihr konto	a4S?
ihr konto de	aMQ?
ihr konto ist	T9TI
ihr konto wird	dMF:
ihr kundenkonto	aAX:
ihr kundenkonto ist	^A[4
ihr lastschriftmandat	JHa<
ihr neuer	@L<e
ihr rückstand	FL@_
ihr rückstand beträgt	FL@_
ihr verbrauch	9D;f
ihr widerruf	FaP:
ihre _ #	:ATZ
ihre _ :	T<GT
ihre _ am	ZG9V
ihre _ aufbewahren	E?aD
ihre _ bereit	aCR2
ihre _ bezahlt	aEBI
ihre _ bis	ANBe
ihre _ bitte	:e@G
ihre _ die	]J9Y
ihre _ erstattet	EGg=
ihre _ haben	G8j8
ihre _ keine	Ao,D
ihre _ rechnung	*HaY
ihre _ sie	kE6;
ihre _ vom	]5a4
ihre _ von	97[Q
ihre _ zahlung	>CWO
ihre _ zu	cL<F
ihre _ zur	=LeA
ihre _ übernimmt	OL_7
ihre ablage	DaA?
ihre abschläge	b;@G
ihre abschläge haben	UBS=
ihre anschluss	D<ZL
ihre anzahlung	<Aq/
ihre anzahlung haben	?Bd>
ihre freigabe	<Bd@
ihre haftpflichtversicherung	aICA
ihre hausverwaltung	dG?>
ihre hausverwaltung sie	dG?>
ihre konto	iG>8
ihre konto am	aMBA
ihre kosten	EC?c
ihre krankenkasse	W7WC
ihre krankenkasse bezahlt	aEBI
ihre krankenkasse erstattet	GGd@
ihre krankenkasse zahlt	aNAD
ihre kreditkarte	YEa5
ihre kündigung	=^OI
ihre letzte	7CL]
ihre letzte rechnung	;JM[
ihre miete	eL>>
ihre steuer	DYW5
ihre unterlagen	McG2
ihre unterlagen aufbewahren	E?aD
ihre unterlagen bitte	<cBH
ihre unterlagen keine	Da?K
ihre versicherung	V9Ba
ihre versicherung hat	WCW6
ihre versicherung übernimmt	PMY>
ihre vorauszahlungen	=EYR
ihre zahlung	R6NU
ihre zahlung vom	_;P9
ihre zahlung zu	cL<F
ihre zahlung zur	=LeA
ihrem _ abbuchen	:IiQ
ihrem _ abgebucht	iFA8
ihrem _ at	iKI7
ihrem _ bank	FMaD
ihrem _ bei	hND=
ihrem _ belastet	bGE@
ihrem _ de	eKM2
ihrem _ eingezogen	VH>[
ihrem _ nicht	:5p/
ihrem _ per	aKGD
ihrem _ verrechnet	cD@K
ihrem ausscheiden	=Ef?
ihrem e	FMaD
ihrem e bank	FMaD
ihrem girokonto	hI@=
ihrem guthaben	h@>B
ihrem guthaben verrechnet	aECM
ihrem gutschein	_JK?
ihrem konto abbuchen	:IiQ
ihrem konto abgebucht	bFI:
ihrem konto at	iKI7
ihrem konto bei	hND=
ihrem konto de	bLN4
ihrem postkonto	aJDF
ihren _ !	EH;c
ihren _ :	>kC-
ihren _ an	?C_D
ihren _ die	UJ^:
ihren auftrag	EG;c
ihren dauerauftrag	a>L@
ihren lasten	;7YR
ihren lasten :	FHa@
ihren vertrag	ONc>
ihren wunsch	FDb>
ihrer	]KS8
ihrer _ ab	kFH.
ihrer _ abgerechnet	VBX?
ihrer _ abgezogen	bG>E
ihrer _ ist	FaS9
ihrer _ nicht	<>j;
ihrer _ verrechnet	TGS?
ihrer _ vom	[=R6
ihrer _ von	Zc6E
ihrer _ wird	;AeD
ihrer _ zurückgewiesen	:MfH
ihrer bank nicht	>Fe?
ihrer bank zurückgewiesen	:MfH
ihrer beitragsrückerstattung	TGS?
ihrer beitragsrückerstattung verrechnet	TGS?
ihrer gebäudeversicherung	cIAA
ihrer gebäudeversicherung ab	cIAA
ihrer information	Tc<=
ihrer karte	7El1
ihrer kasse	fA><
ihrer kaution	l@4:
ihrer krankenkasse	M@ZG
ihrer krankenkasse abgerechnet	RBa?
ihrer krankenkasse ein	HKf8
ihrer kreditkarte	_@M9
ihrer kreditkarte ist	ODT<
ihrer versicherung	BJg6
ihrer zahlung	Z:Q1
ii	Q8?W
iii	S9:W
ik	.dBZ
ik _ het	XZ:K
ik had	HbC;
ik heb	?FFc
ik niet	Ef;;
ik nog	B9c?
il #	WP@Q
il # %	8CSZ
il # agosto	_FK<
il # con	aMFH
il # del	_IS7
il # dicembre	@SDa
il # febbraio	a?,a
il # gennaio	K@;g
il # giugno	hCF;
il # luglio	>J[R
il # maggio	f1GD
il # marzo	k=C:
il # novembre	U?MO
il # settembre	FH?c
il :	-8f@
il : #	,8g?
il _ %	8CSZ
il _ :	e@.N
il _ addebito	YHW:
il _ agosto	_FK<
il _ al	@>aI
il _ appartient	KIc=
il _ archivio	BaP@
il _ assegno	VEU=
il _ cauzionale	CEdC
il _ cliente	GH@_
il _ con	@Dm2
il _ conto	W@RE
il _ copre	AKc<
il _ credito	c7P6
il _ dal	gEB=
il _ debito	>G@d
il _ del	O3gD
il _ della	V.J[
il _ di	[@VB
il _ dicembre	@SDa
il _ documento	aH<A
il _ e	BD=e
il _ entro	LM4l
il _ era	HAb>
il _ febbraio	a?,a
il _ gennaio	K@;g
il _ giugno	hCF;
il _ gli	?JaA
il _ il	aJ9T
il _ in	L:YL
il _ la	;DcJ
il _ le	>k2;
il _ lo	W>RC
il _ luglio	>J[R
il _ maggio	f1GD
il _ manque	@D9e
il _ marzo	k=C:
il _ nella	C?@b
il _ novembre	U?MO
il _ ordine	HY=Z
il _ paga	6HK^
il _ per	;XAa
il _ premio	KJb?
il _ regalo	^AL9
il _ resta	P9G]
il _ reste	TDc3
il _ rinuncia	<i;6
il _ settembre	FH?c
il _ si	4:Kf
il _ sollecito	D=g>
il _ sul	RK^;
il _ tv	YHT5
il _ va	-6^W
il _ viene	MEb2
il _ ¤	cK<R
il bollettino	_;CV
il bollettino allegato	aBCO
il bollettino non	aFN9
il bonifico entro	NO?a
il buono	[AQ8
il buono regalo	^AL9
il canone	^9Z*
il canone di	MJ]>
il canone tv	YHT5
il canone è	WDT@
il capitale	K;^S
il cliente	J:bI
il codice	9C^K
il comune	L8MY
il comune copre	AKc<
il comune di	FM_@
il condominio	]C]2
il condominio non	=El8
il conguaglio	Z=U;
il consumatore	HJaC
il conto	Gg=:
il contributo	7Dq;
il corriere	E>i2
il corso	[cE3
il corso di	[cE3
il credito	e2;Z
il credito di	U:T<
il creditore	>F^O
il danno	d>@<
il debito	NY?V
il deposito	E@k6
il deposito cauzionale	CEdC
il dipendente	fC;<
il direttivo	=YPF
il direttivo le	@i4?
il direttivo non	J4kB
il diritto	EG@a
il disguido	Hb??
il finanziamento	@@aI
il giorno	nDY-
il giorno #	oIW-
il mancato	CEAa
il mandato	CIg6
il manque	3=ZW
il manque #	>Ie?
il martedì	BG=c
il modulo	8HiB
il modulo allegato	ILd;
il ne	PA7a
il nido	LCb=
il noleggio	_G?K
il nostro	aG?C
il nous	8?R[
il numero	=@L^
il numero cliente	GH@_
il pagamento con	?Jg;
il pagamento della	6Gm6
il pagamento di	f=Q,
il pagamento in	E@ZM
il pagamento va	GHaA
il pagamento è	7KLf
il paziente	a=S>
il posto	>D?d
il precedente	A^J;
il premio	_:VA
il premio viene	UM[=
il presente documento	aH<A
il presente sollecito	E=h;
il preventivo	JEc>
il proprietario	N]F8
il proprio	E>aB
il proprio archivio	E>aB
il prossimo	UH7^
il pullman	<BZT
il reclamo	IHi4
il reclamo non	IHi4
il reste	<@La
il reste #	>AHb
il resto	4AeJ
il resto è	AMbA
il ricorso	<aS.
il ricorso al	H@aI
il rid	DLd:
il rimborso	:=z*
il rimborso al	CLaB
il rimborso del	GAcB
il saldo	F2ZV
il saldo della	P7b?
il servizio	=FXS
il suo archivio	He:F
il suo assegno	VEU=
il suo bonifico	UB[8
il suo conto	W@RA
il suo credito	c7P6
il suo debito	>G@d
il suo ordine	HY=Z
il suo pagamento	YGV.
il suo versamento	KFY=
il tecnico	dEH:
il termine	<A=h
il ticket	:aQO
il totale	_D;P
il veicolo	DBd=
il verbale	@bR9
il verbale è	Ad?C
il versamento	3WBa
il vous	DOh5
il vous appartient	KIc=
il vous reste	FLg;
illustration	8kA5
illustration only	8kA5
ils	><o3
im	H?TV
im _ #	>DAe
im _ :	WF6]
im _ des	HH>c
im _ mit	AKk4
im _ nicht	@Dh3
im _ service	WGS?
im _ sind	EDAa
im _ von	Td6;
im _ zu	3=P^
im auftrag	HKb=
im betrag	CA:g
im betrag sind	EDAa
im foyer	FK4k
im full	WGS?
im full service	WGS?
im rückstand	0DbJ
im vereinsheim	CI?c
im vorau	]?QD
im vorau zu	6AVU
imke	A?Dd
immer	YA;Y
immeuble	aI<Z
immobilière	CC>b
immondic	DDGc
immédiate	VDV=
immédiate _ par	DFa@
immédiate refusée	DFa@
immédiate refusée par	DFa@
immédiatement	D=g<
impaga	8:Hb
impagada	&;hQ
impagado	-AKa
impago	:1p?
impago de	FGaF
impayé	)3iH
impayé _ #	>I]O
impayé _ de	DK@a
impayé est	DK@a
impayé est de	DK@a
impayée	4;cS
impfung	;CGf
impianti	_<5[
implante	QF@a
imponibile	;;U^
imponible	D@Fb
import	@CU]
import vat	CEEb
important	814q
important information	B<Ad
importe #	4HJa
importe # ¤	@OLW
importe :	40.w
importe : #	832r
importe _ #	++(~
importe _ :	0@q8
importe _ a	Dda4
importe _ abonar	L>b<
importe _ cargará	cOFC
importe _ de	U7Ga
importe _ en	g@5L
importe _ la	R=_2
importe _ pagar	d(Z2
importe _ zero	g>;A
importe _ ¤	>NGa
importe a	f(Y.
importe a abonar	RNX?
importe a pagar	d(Z2
importe completo	aGT:
importe completo de	aGT:
importe de	U7SK
importe de #	@OCc
importe de la	U=a0
importe declaración	F0Hf
importe declaración de	F0Hf
importe en	?JaG
importe pendiente	ETi&
importe pendiente :	2Aw*
importe pendiente zero	g>;A
importe que	dT@4
importe se	^EM;
importe se cargará	cOFC
importe sin	C>cH
importe sin abonar	C>cH
importe total	[[9B
importe total de	]T>I
importe ya	[a>L
importi _ sospeso	Y?W4
importi in	Y=V7
importi in sospeso	Y?W4
importo	OcL;
importo #	c"*N
importo :	Z85a
importo _ #	.PVP
importo _ a	;a;Y
importo _ al	VK@Z
importo _ nuovo	;=gB
importo _ pagare	=?j9
importo _ più	Ca@A
importo _ sospeso	a6^6
importo _ versare	c?E?
importo _ zero	Em+4
importo _ ¤	,XZM
importo chf	<d4?
importo da	a7X2
importo da pagare	=?j9
importo da versare	c?E?
importo di	;=gB
importo di nuovo	;=gB
importo dovuto	.[e)
importo dovuto ¤	0ad.
importo in	^6a5
importo in sospeso	a6^6
importo intero	CJ?b
importo non	Ca@A
importo non più	Ca@A
importo residuo	a*]-
importo residuo #	88o1
importo residuo zero	m44?
importo ¤	*^Bd
importo ¤ #	?*P^
impos	KMCa
impossible	-9v-
imposta	G3Fg
imposta _ bollo	=?L^
imposta _ debito	Z?R<
imposta _ fonte	OLZ=
imposta a	Z?R<
imposta a debito	Z?R<
imposta alla	OLZ=
imposta alla fonte	OLZ=
imposta di	9=Ff
imposta di bollo	=?L^
imposte	J0Ca
imposte :	<CAd
imposte _ onorari	aBV3
imposte e	a?U7
imposte e onorari	aBV3
impresa	=:;h
imprescindible	8?m0
impresión	@ZT:
impresión mecánica	GH^>
impreso	:DIa
impuesto	=:6n
impuesto de	@FEe
impuesto predial	GHJa
impuesto sobre	BDAc
imputation	aDT1
imputé	p8;9
imputé _ la	hD>9
imputé _ votre	g?=<
imputé sur	n;:6
imputé sur votre	g?=<
impôt	Mb3M
impôt #	P@JW
impôt # :	YLR@
impôt _ :	YLR@
in # giorni	?IYO
in # termijnen	YM?S
in # was	>I^K
in # will	bODH
in _ :	_W?D
in _ ;	AEl4
in _ a	h62P
in _ al	aBOB
in _ all'isee	?e8=
in _ alle	NN>a
in _ amount	aAEG
in _ and	>NJa
in _ app	V?Y@
in _ automatico	EJAa
in _ bestuurder	ZDR5
in _ bite	CKFa
in _ but	DGf7
in _ c	WAW(
in _ canoni	LJa?
in _ card	]OU?
in _ con	O;f6
in _ da	?DYR
in _ dal	2AnA
in _ dalla	eI?:
in _ del	>FI]
in _ della	=Gb?
in _ di	18fM
in _ diretta	hG8C
in _ e	BDHa
in _ en	KNd;
in _ entro	Y>^>
in _ envelope	FLBa
in _ er	>b<Q
in _ erhalten	cHE:
in _ favour	ABi8
in _ for	bHE@
in _ form	EMd=
in _ from	aK=M
in _ g	YHR>
in _ gebracht	USL0
in _ geheel	XDN@
in _ giorni	?IYO
in _ grazie	_L?G
in _ hall	>HIe
in _ huisdierplan	aGP;
in _ höhe	aW=B
in _ il	]MR>
in _ incasso	jE8;
in _ insufficiente	AJe;
in _ j	JE_:
in _ jahr	TJc9
in _ keer	[D7Y
in _ la	88lJ
in _ le	>aN4
in _ nebenkosten	UEZ8
in _ nessun	Da@?
in _ no	a9:U
in _ non	-CoX
in _ nächsten	dT=<
in _ o	DH5i
in _ of	7STR
in _ on	FUa@
in _ or	IMb=
in _ orde	TL@Y
in _ overzicht	I>c@
in _ paga	^AM;
in _ pay	?GaD
in _ payment	<MaT
in _ plaat	B@c=
in _ please	AdJ8
in _ praxi	EHi7
in _ rate	RC]>
in _ raten	aM@M
in _ risparmia	CJh6
in _ see	[RU:
in _ settlement	b;M;
in _ si	d@DH
in _ so	T<[8
in _ summe	CL=e
in _ termijnen	kAK+
in _ thank	aKF@
in _ to	DHCa
in _ uw	RFZ;
in _ virtuale	@FZM
in _ voordeel	7?UU
in _ was	>I^K
in _ wird	aO=Q
in _ within	IFc?
in _ your	SE=^
in _ ¤	T3n+
in a	>B:k
in acconto	/Jo@
in addebito	e;2F
in addebito automatico	EJAa
in advance	9HHb
in agenzia	aJ:X
in and	aH<Q
in anticipo	a@N8
in any	JKBa
in arrear	DG8h
in assemblea	Da<X
in assenza	HKbA
in assenza di	HKbA
in attesa	3=r0
in attesa di	AHg8
in automatico	dEH@
in automatico dalla	eI?:
in autopay	R@b5
in autopay and	;HSU
in autotutela	EfM6
in banca il	cIG;
in bar	UDX6
in bar erhalten	cHE:
in base	>dF=
in base all'isee	?e8=
in bij	8Hr6
in bij de	HKb@
in bij uw	8Hk=
in bolletta	AEi3
in busta	^@DK
in busta paga	_AN4
in by	>GDe
in c	UDW*
in c c	UDW*
in cash	G=J]
in cash j	XJO@
in caso	G=WR
in caso di	<<[R
in contanti	_A]*
in contanti con	BMaB
in contanti g	YHR>
in contanti grazie	cL@;
in conto	Q:OQ
in conto :	UE0b
in conto canoni	LJa?
in conto e	@MVR
in conto il	YFX7
in conto non	0Hu3
in conto risparmia	CJh6
in contract	ZDQ7
in contract bestuurder	ZDR5
in corso	dKE?
in court	fH?<
in credit	hJ9A
in credit by	RV;S
in credit so	b=BJ
in data	]UK?
in data #	_UL:
in de	]M?L
in de app	9DaI
in de incasso	jE8;
in de plaat	B@c=
in debit	.HnF
in december	??Fc
in den	TG6c
in den nebenkosten	UEZ8
in den nächsten	dT=<
in der	G0Na
in der app	]CL:
in der praxi	EHi7
in dieci	A=aM
in diesem jahr	TJc9
in difetto	AG?a
in dit	E:NW
in dit overzicht	I>c@
in drei	SG?^
in drie	_G8M
in drie keer	AMCa
in ebill	U9b<
in einer	CK;g
in einer summe	CL=e
in en	ELaA
in ending	VKU?
in ending #	VKU?
in error	At27
in error please	Gf@9
in force	BMLa
in forma diretta	fG:F
in full	nf?"
in full #	?c@A
in full :	AdC:
in full by	S[;G
in full on	PY?P
in full or	JMc<
in full see	[RU:
in full settlement	b;M;
in full thank	aKF@
in full ¤	aH>L
in garanzia	Cn,2
in giornata	F@c?
in goede	TL@Y
in goede orde	TL@Y
in het	W5JQ
in höhe	C=aB
in ihrem	=DaR
in ihrem e	FMaD
in ihrer	[C:X
in its	bI>A
in january	9GAk
in mancanza	E>Eb
in mancanza di	JFaA
in march	<VLa
in march please	BNaG
in meno	WI;]
in misura	>>n2
in misura insufficiente	AJe;
in modo	@FZM
in modo virtuale	@FZM
in mora	HCCa
in natura	4m<4
in november	FD@a
in october	?C?e
in omaggio	:]_:
in one	GKCb
in ons	:9dC
in ons voordeel	@EYL
in op	a>BN
in op #	=ES^
in op uw	cK=E
in our	I<^G
in our favour	ABi8
in parte	-=rB
in più	]:]<
in place	?>k7
in place of	DAd<
in questo	MNZ=
in rechnung	=@p.
in regola	V,d.
in reken	TRT/
in reken gebracht	^Y<3
in ritardo	A>]L
in rosso	.9dF
in sachen	>=;d
in scadenza	@L]M
in scadenza il	@L]M
in sede	=M^T
in segreteria	8AQ[
in sospeso	a/^)
in studio	^IV4
in tabaccheria	ZH3b
in termijnen	>HZY
in the account	cI?C
in the app	GNBa
in the form	EMd=
in the hall	>HIe
in the post	HaN<
in the ¤	LLd;
in three	>H8m
in tien	bADF
in tien keer	SK>X
in tien termijnen	bCL7
in tre	6EVT
in tre rate	8H^I
in tutto	9FAj
in twee	QH4b
in two	LJ>^
in undici	aHC@
in undici rate	aHC@
in unica	ZGV?
in unica soluzione	ZGV?
in unserem	CK?b
in uw	A8m/
in uw huisdierplan	aGP;
in vier	]F<T
in voller	[X@>
in voller höhe	[X@>
in with	UE@X
in your	S8NQ
in your account	TE:X
in your app	SNa<
in your card	]OV?
in zijn	XDN@
in zijn geheel	XDN@
in zwei	aN?G
in zwei raten	aNCD
in ¤	B7]O
in ¤ #	B7]O
inactivo	*8v6
inail	aC?B
inbegrepen	GEAa
inc	;9=l
incassa	^FH?
incassant	cMM=
incassant id	cMM=
incassare	FCf4
incassare _ #	;Gd=
incassare _ consegna	FI^?
incassare alla	FI^?
incassare alla consegna	FI^?
incassare ¤	;Gd=
incassare ¤ #	;Gd=
incassata	s'/8
incassata il	jIA6
incassata tramite	bKAA
incassato	}/H"
incassato con	h>:7
incasseren	r1O/
incasseren _ #	hD:;
incasseren _ op	dHF9
incasseren _ weer	9E_H
incasseren deze	;Df?
incasseren het	bDCA
incasseren wij	^Aa1
incasseren ¤	hD:;
incasseren ¤ #	hD:;
incassi	f=:B
incassi del	gE?8
incasso	O4l<
incasso #	g=@<
incasso # #	UE^5
incasso :	JDk+
incasso : ja	fL<C
incasso : nee	1Go:
incasso : ¤	<If>
incasso ?	BObE
incasso _ #	b:N>
incasso _ :	9Dm3
incasso _ de	=Kl7
incasso _ in	ENaB
incasso _ ja	fL<C
incasso _ nee	1Go:
incasso _ niet	CMaB
incasso _ u	=Ho2
incasso _ vóór	ZKa3
incasso _ zero	-EtB
incasso _ ¤	<If>
incasso deze	;IOa
incasso en	ML_;
incasso gaat	ENbB
incasso gaat in	ENaB
incasso gestorneerd	ALc<
incasso is	7Jn6
incasso krijgt	CKd>
incasso krijgt u	CKd>
incasso mislukt	7>k?
incasso niet	Q>MS
incasso op	oJ?3
incasso op #	oJ?3
incasso stopgezet	;Mo/
incasso teruggeboekt	=HUW
incasso van	Q=DV
incasso van #	1CMc
incasso vanaf	@Jc=
incasso ¤	U<Y/
incasso ¤ #	hB=1
incasso ¤ zero	-EtB
incassobureau	48[R
incassodatum	{>8(
incassodatum #	w>:+
incassodatum # #	n@:5
incassodatum _ #	r@81
incassokosten	/1f>
incl	8@=n
inclu	EKAa
includ	K9XP
includ #	CN?d
includ # #	FODa
includ _ #	FODa
includ _ your	XI[2
includ in	_E]1
includ in your	XI[2
incluida	q643
incluida en	q643
incluido	P9a>
incluido _ el	MK_:
incluido _ la	RIa0
incluido _ su	VIT=
incluido en	U?YB
incluido en la	RIa0
incluido en su	VIT=
inclusief	4:TX
incluye	?>RW
incombe	>>^L
income	=89l
income tax	GL:h
indemnité	=?Df
indemnité _ pour	GIBa
indemnité forfaitaire	@D@f
indemnité forfaitaire pour	GIBa
indennizzo	8CcD
indennizzo automatico	8CdB
index	BBBc
indicada	X@Y8
indicada _ mota	VBU?
indicada j	VBU?
indicada j mota	VBU?
indicando	9J;i
indicare	GG>a
indicati	G9n7
indicato	W^5K
indien	HA8h
indienen	;ADd
indietro	ELc?
indietro l'addebito	ELc?
indique	GI<a
indique _ número	IK>a
indirizzo	CBBb
ineen	7?dD
ines	DCBc
infantil	N::d
inferior	E[T:
inferiore	?Z]6
inferiore a	?Z]6
info	Na2@
infolge	Eh89
información	BA6h
informamo	<LBi
informatie	EaT@
informatie _ betalen	BT^;
informatie over	<<l1
information	Wd;B
information :	@Qc5
information ;	Qa:C
information _ no	DbEH
information au	dC;A
information only	][;:
information only no	DbEH
informationen	B>=d
informativa	^[2H
informativo	Xu%'
informativo no	?g?@
informazione	Pa@>
informazioni	68Oa
informe	<A]U
infortunio	i;A2
infracción	DMCb
infraction	:?@i
infraction :	BKMa
infringement	8VNR
infringement notice	>_PF
inférieur	IdC9
inférieur _ #	IdC9
inférieur à	IdC9
inférieur à #	IdC9
ingebrekestell	?>Ia
ingediend	aL>O
ingehouden	d-g"
ingehouden _ de	gC6;
ingehouden _ pensioen	_>Q:
ingehouden _ salari	dE8?
ingehouden _ uw	sD=2
ingehouden op	~<20
ingehouden op pensioen	_>Q:
ingehouden op salari	dE8?
ingehouden op uw	sD=2
ingeleverd	=cCC
ingeschreven	<?Wa
ingeschreven _ de	DCBa
ingeschreven bij	DCBa
ingeschreven bij de	DCBa
ingetrokken	"~W"
ingetrokken _ #	?Z_>
ingetrokken _ deze	CHbF
ingetrokken betaal	CHbF
ingetrokken betaal deze	CHbF
ingevolge	eB;G
ingevolge de	eA<A
ingezetenen	@>Af
ingiuntivo	A>WQ
ingreep	FR>]
ingresa	]GH>
ingresada	JLj5
ingresado	AIi8
ingresar #	89]M
ingresar # ¤	89]M
ingresar : #	1E]O
ingresar _ #	1E]O
ingresar _ ¤	89]M
ingresarla	6G]M
ingresarla en	@ISS
ingrese	;8mA
ingrese _ importe	>;n8
ingrese el	>;n8
ingrese el importe	>;n8
ingreso	<8Rc
ingreso _ cuenta	<Jg7
ingreso _ la	0KNm
ingreso de	XHP=
ingreso de #	XHP=
ingreso en	/KHq
ingreso en la	0KNm
inh	<<>g
inhoud	Z>W5
inhoud _ salari	]>O9
inhoud op	a?Q9
inhoud op salari	]>O9
inhouden	JLm0
inicia	=HaO
inicio	BEIc
inkasso	3;g<
inkl	3:8s
inkomen	<3<l
inkomstenbelast	LB8e
inkomstenbelast #	>B?f
inleveren	51R]
inmuebl	=D@e
innen	h8N,
innen _ aflever	X@S;
innen _ via	d?S6
innen bij	X@S;
innen bij aflever	X@S;
innerhalb	=?M^
innerhalb _ monat	LK@a
innerhalb eine	LK@a
innerhalb eine monat	LK@a
innert	==Fa
innert #	?BLY
innert # tagen	?BLY
innert _ tagen	>AKZ
inning	^?T=
inoltre	EF>c
inps	I=YV
inquilino	R>MY
ins	7;Ki
inschrijfgeld	;Rb,
inschrijfgeld vervalt	?[W/
inscripción	ERX?
inscription	4P7i
inscripto	CGIa
inscrit	C>]N
inside	DbE:
insieme	^6MM
insieme all'affitto	jC7:
insoluta	/9v-
insolute	?GNZ
insoluto	"My=
insoluto #	:Fd>
insoluto : #	EHa@
insoluto _ #	,<w/
insoluto _ ¤	9?XN
insoluto sdd	5?k8
inspection	<EXV
installment	E@4q
installment due	.MhD
installment due #	.MhD
installment paid	]NU8
installment paid #	]NU8
instalment	DL@c
instalment #	JB/g
instalment # :	@MJb
instalment # may	ANLa
instalment # of	dF;B
instalment :	7NDl
instalment : #	7NEk
instalment _ #	1K:u
instalment _ :	=JAg
instalment _ may	ANLa
instalment _ of	dF;B
instalment _ out	hKB:
instalment _ ¤	LI8f
instalment is	HNBa
instalment of	HG;g
instalment of ¤	QI>^
instalment on	aOY@
instalment receiv	ZIY5
instalment ¤	AKBf
instalment ¤ #	AKBf
instead	DaGC
institution	?>UX
instruct	;FDg
instruction	P<d@
instruction _ been	GJcE
instruction _ your	@NeG
instruction _ ¤	ZMZ:
instruction for	ULb4
instruction for ¤	ZMZ:
instruction has	GJcE
instruction has been	GJcE
instruction held	SGX>
instruction to	@NeG
instruction to your	@NeG
insufficiente	45v-
insufficiente _ ¤	@?f<
insuffisant	1Au.
insuffisante	6Bi?
insuficiente	66i>
insur	?B@c
insurance	58[^
insurance #	:KaH
insurance :	NAf1
insurance : ¤	YMa0
insurance _ #	:L<j
insurance _ directly	aEAC
insurance _ finish	@JUT
insurance _ ¤	WKa9
insurance company	eBI8
insurance company directly	aEAC
insurance has	9FRX
insurance has finish	@JUT
insurance on	BFcG
insurance paid	4JUW
insurance paid #	@N?d
insurance payment	9J8l
insurance premium	aD>M
insurance to	dL:R
insurer _ agre	eK;D
insurer _ settl	aIO9
insurer _ us	PI@W
insurer has	U=SH
insurer has agre	eK;D
insurer pays	KI5b
insurer pays us	PI@W
int	R:9i
int #	6BDn
intanto	AEe=
integralmente	Kh<G
interamente	y:.0
interamente _ carico	eG;?
interamente _ suo	eE8E
interamente a	eG;?
interamente a carico	eG;?
interamente dal	eE8E
interamente dal suo	eE8E
interes	06Je
interes _ demora	DG;e
interes de	DG;e
interes de demora	DG;e
interesado	HAaB
interessi	42Sa
interessi _ #	@MGc
interessi _ mora	D>QX
interessi di	B<Oa
interessi di mora	D>QX
interest	"&ca
interest :	IJ=e
interest _ on	EL=d
interest free	LK6h
interest from	FM@_
interest of	aL=K
interest of #	LN?c
interest rate	>J8k
interest rate on	EL=c
interest runs	HK?a
interest zero	"'~"
interior	@^R>
interne	.fAS
internet	.3Rf
internet en	JM>b
internetbankieren	GKaB
interno	;=[a
intero	aeH'
intero _ da	>?aI
intero dal	ZA:Y
interruption	@D^K
intervention	6Q_B
intervention _ #	84aX
intervention _ votre	aIS2
intervention de votre	aIS2
intervention du	-2r4
intervento	;T?d
interé	HH9g
intestatario	)4fO
intestatario :	BC9g
intestatario : eredi	DE>c
intestatario _ eredi	DE>c
intestato	>G=d
intrekken	:Ej8
intrekken van	:Ej8
intussen	DC>e
intégral	qDC:
intégral :	aN?M
intégralement	Er=,
intérêt	7;/t
intérêt _ #	@D8j
intérêt de	BG=f
inutile	mG59
inv	"aHU
inv #	&UP[
inv # please	O<bH
inv _ please	O<bH
invece	<JR^
inviarci	6EaF
inviata	;YQN
inviato al	V?Y=
invita	BeJ7
invita _ casa	CeA6
invita la	CeA6
invita la casa	CeA6
invitiamo	DFBb
invitiamo a	DFDa
invoic	Y7c3
invoic _ this	VB_2
invoic _ your	bHB>
invoic for	hE:9
invoic to	LIa;
invoice	@STN
invoice #	=PRQ
invoice # #	.9cO
invoice # :	YIY:
invoice # in	Eb;C
invoice # which	L?c=
invoice :	_F>Y
invoice : ¤	eNC:
invoice _ #	1IRa
invoice _ a	AX9a
invoice _ been	Ue@6
invoice _ do	AdBH
invoice _ for	aCHO
invoice _ full	cW3?
invoice _ in	;eD?
invoice _ inv	E?a@
invoice _ invoice	B>f8
invoice _ issu	LU[@
invoice _ not	J:g4
invoice _ the	aZD:
invoice _ void	=j<=
invoice _ warranty	FAaD
invoice _ which	L?c=
invoice _ you	ZIR>
invoice _ your	R:XM
invoice _ ¤	d[:M
invoice date	8IKi
invoice date :	5KKq
invoice follow	G]Z5
invoice for	@bDF
invoice for :	>BBb
invoice for warranty	FAaD
invoice for your	R:XM
invoice for ¤	L_;X
invoice has	UVM6
invoice has been	WaA7
invoice has not	A=eE
invoice in	cS5@
invoice in full	cS5@
invoice inv	KbG;
invoice inv #	KbG;
invoice is for	c=GM
invoice is not	OC[8
invoice is void	=l0C
invoice no	=>Gg
invoice no #	=>Gg
invoice not	CaAD
invoice of	=NXL
invoice of #	>P[F
invoice on	TeA3
invoice on #	PfB6
invoice payable	E;f@
invoice payment	FIbB
invoice replac	B=i5
invoice sent	D@e>
invoice sent to	FEb@
invoice so	?Ie=
invoice stand	M@g7
invoice statu	^ZL)
invoice statu :	^ZL)
invoice supersed	B:f>
invoice thank	ZIR>
invoice thank you	ZIR>
invoice total	>Z=O
invoice was	BJg<
invorder	a<aE
invullen	;<q1
invullen _ en	DHaA
invullen en	DFd:
invullen in	B>_C
invullen ondertekenen	DHaA
invullen ondertekenen en	DHaA
inès	:9Ak
io	6AIg
iron	ABDb
irpf	VR7Y
irpf #	>:8n
irrtümlich	6{+*
irrtümlich _ bitte	Bj89
irrtümlich _ sie	Ja?C
irrtümlich an	Ja?C
irrtümlich an sie	Ja?C
irrtümlich erstellt	Fc@>
is #	N94a
is # #	=JHa
is _ #	8@Fj
is _ ;	:aa:
is _ afgeschreven	?VP?
is _ amount	FJBa
is _ an	Gl4:
is _ as	DLHa
is _ be	@MHa
is _ before	DF>c
is _ betaal	?Ej:
is _ betaald	rC,J
is _ bij	p<19
is _ bill	,:z%
is _ but	OOd<
is _ by	H;k;
is _ credit	aV>5
is _ de	1RdA
is _ debit	AIh0
is _ deze	5@e@
is _ die	.ai,
is _ due	<<SU
is _ duplicate	FEb@
is _ easiest	HNc=
is _ eigen	4Fm8
is _ er	aP;7
is _ estimate	Jd>>
is _ factuur	Gg9A
is _ final	MKd?
is _ for	k75O
is _ from	aH5U
is _ gecrediteerd	=aAH
is _ gelukt	&CfQ
is _ helemaal	:Ag>
is _ het	YYE@
is _ in	H:I^
is _ its	NeC7
is _ kwijtgescholden	VYI9
is _ maak	AHl3
is _ mogelijk	=?l7
is _ niet	Q6OU
is _ no	88cT
is _ of	AGaC
is _ once	DLf8
is _ ongeluk	=^JL
is _ op	]:-Z
is _ opeisbaar	?@YR
is _ or	CK@a
is _ outstand	d?7H
is _ paid	b?@R
is _ pay	BLh9
is _ payment	GMj5
is _ receipt	b:S2
is _ reken	/lN0
is _ responsibility	?FK[
is _ right	HCaB
is _ separately	@FaJ
is _ te	>_O@
is _ ten	G_D@
is _ to	MRa?
is _ u	"sKK
is _ until	>H?d
is _ up	Z@[2
is _ verrekend	DJbK
is _ voldaan	a>BL
is _ voor	2Co7
is _ we	]??O
is _ wij	CFdB
is _ your	g5EL
is _ ¤	U>OP
is a	I2ZZ
is a bill	1@p7
is a credit	E[]:
is a duplicate	FEb@
is actief	dK==
is added	CH>g
is afgewezen	I<bB
is al	W=LM
is an estimate	Jd>>
is at	=C5m
is being	bHD=
is bereikbaar	LLCa
is bereikbaar op	LLCa
is betaald	I8dC
is bij	]<HG
is bij het	]HH?
is bij ons	[HK>
is bill	T;VD
is bill for	h==7
is bill to	AKc<
is binnen	d3P@
is book	BFGc
is cancell	EQ?Z
is clear	[M=O
is clos	[a1L
is dan	JN@a
is dat	DG>b
is done	@_GD
is door	7C_W
is door uw	8Hp9
is due	+hKI
is due #	EL?h
is due at	KMd<
is due by	?FZM
is due on	6V;g
is due within	MK9f
is een	;DZQ
is enclos	KB?]
is fine	AG<d
is for	k/W4
is for you	BNg=
is for your	o79A
is geannuleerd	7cCI
is gecrediteerd	@^GH
is geen factuur	Hh6B
is geen reken	0z*:
is gegrond	Df9;
is gegrond de	Df9;
is geheel	kH2D
is geheel kwijtgescholden	g4GK
is gestopt	;EYT
is gestorneerd	CIh5
is geweigerd	1Dm<
is held	?Ge?
is helemaal	gC9<
is helemaal bij	gC9<
is het	=5R[
is in	UC:d
is in credit	cS1B
is in debit	2Lo4
is ingehouden	aIC@
is ingehouden op	aIC@
is ingetrokken	7gF>
is ingetrokken betaal	CHbF
is just	gF:;
is komen	>_O@
is komen te	>_O@
is mislukt	THa2
is need	UUO@
is niet	"AwA
is niet afgeschreven	?VP?
is niet gelukt	&CfQ
is niet helemaal	:Ag>
is niet mogelijk	L?d=
is no	CQ7^
is nog	86Mc
is nog niet	96Pa
is not an	Gl4:
is not paid	FAMa
is noth	]]*6
is noth to	Pb3<
is now	a6[>
is now a	?EVV
is now due	@?YN
is now your	?KaF
is nu	<>_M
is nu opeisbaar	CDa?
is off	+9_O
is off for	6CJb
is on	fS*D
is on #	KC?_
is on its	NeC7
is on the	BDJb
is ongegrond	G?c?
is op	=0YU
is op #	B6aJ
is open	9EbI
is owing	=e:=
is paid	]<T@
is paid by	SL@a
is paid up	lK84
is payable	4EbK
is payable by	HKe<
is paying	cMC;
is per	7f=I
is per ongeluk	=^JL
is ready	@DVU
is receiv	HIBa
is reduc	JJh9
is reduc by	KJh9
is remov	Ke9>
is requir	g9:W
is schedul for	ZM>J
is settl	::eI
is shown	5KgF
is still	8Bm>
is still due	GLa@
is taken	g?I8
is the	D?_I
is the easiest	HNc=
is to	@K>h
is to be	@MHa
is u	Bf:9
is u ten	G_D@
is unpaid	HLAa
is up	eE1E
is up to	gJ4>
is uw	>aZ8
is van	S],S
is van #	=^CH
is vereffend	X>Y/
is verlopen	*9y/
is verlopen en	>HdB
is verrekend	[EV:
is verrekend met	cF?I
is vervallen	&Wh%
is vervallen u	:aR@
is verwerkt	JAg9
is void	5fPB
is volledig	Ra5D
is volledig kwijtgescholden	=aAI
is voor	'NgF
is voor eigen	5Fi?
is voor u	AFi7
is voor uw	@ZZ4
is what	:EaO
is withdrawn	?h3A
is wrong	ML<c
is your	54pB
is your final	MKd?
is your responsibility	?FK[
is your to	BJj6
is ¤	M1Ea
is ¤ #	M1Ea
isapre	a57X
iscritto	<?8k
isee	-PVW
isee sotto	:a>Q
isee valido	<;YV
isn't	/9=p
isn't _ yet	@EKZ
issu	;]-_
issu #	7AKp
issu # #	CGLb
issu _ #	N=Ca
issu _ error	HeD7
issu against	ZUE@
issu for	Ia?J
issu in	HeD7
issu in error	HeD7
issue	>G?l
issue a	ILDa
issuer	DNd<
ist _ abgeschlossen	e<:C
ist _ abgezogen	;EI^
ist _ am	<F7j
ist _ ausgeglichen	'>x'
ist _ beglichen	m>5:
ist _ bezahlt	iI96
ist _ bitte	:Np0
ist _ das	Ae:E
ist _ dem	bF<M
ist _ den	XE;a
ist _ der	.6bR
ist _ eingegangen	P]8X
ist _ einspruch	@>XS
ist _ erste	9GcL
ist _ es	;Vc6
ist _ für	dG;:
ist _ ihr	U:Q@
ist _ ihre	bY8@
ist _ lastschrift	INa?
ist _ mahnung	HHi2
ist _ mehr	_<AX
ist _ mit	JK@_
ist _ nicht	-Pm5
ist _ offen	^;LH
ist _ rechnung	Sk-C
ist _ verfahren	6Bl5
ist _ weil	^HT=
ist _ wenn	:JRY
ist _ wir	XFT;
ist _ zahlung	]H=D
ist _ zu	QbCD
ist _ zum	LL?_
ist abgelaufen	FJd=
ist alle	mD06
ist am	K;9e
ist am #	V?;[
ist an	/@aH
ist an die	EDa=
ist auf	bE:U
ist aufgehoben	Bh<6
ist ausgeglichen	u?%3
ist beglichen	AFcC
ist bei	>7n>
ist bereit	U>9[
ist bezahlt wir	aIAD
ist binnen	JM@_
ist bis	?>Ag
ist bis zum	LL?_
ist damit	aY2A
ist damit abgeschlossen	e<:C
ist das	5@gE
ist das verfahren	6Bl5
ist der	18Hj
ist die	%OOd
ist die rechnung	6dBT
ist diese	eBCD
ist diese rechnung	gD8H
ist durch	WJS8
ist durch ihr	U:Q@
ist durch ihre	bY8>
ist eingegangen	<GXU
ist eingestellt	?aF@
ist einzuzahlen	E<d>
ist erloschen	GHg;
ist erloschen bitte	LLd>
ist es	=A9i
ist fällig	=H;f
ist fällig am	=H;f
ist für	RF@[
ist gegenstandslo	8|&,
ist hinfällig	:h9@
ist ihr	>DSR
ist in	jC88
ist keine	WZ67
ist keine rechnung	Bf==
ist keine zahlung	]H=D
ist mit	8BhD
ist nicht	ZU>P
ist nicht ausgeglichen	'>x'
ist nicht mehr	a>HB
ist nicht möglich	FKaB
ist nicht zu	Xg69
ist noch	02lB
ist noch nicht	8:o=
ist noch zu	C@i7
ist nur für	dG;:
ist schon	aFN4
ist storniert	HN[>
ist ungültig	B?d>
ist vollständig	fL<9
ist von	;JdA
ist zum	:aK@
ist über	FBAa
istanza	A9l8
istanza _ autotutela	GCa?
istanza di	A:i;
istanza di autotutela	GCa?
istat	B87q
istituto	DCEa
it	JK?e
it #	kE5?
it _ #	QE?X
it _ :	aMEE
it _ a	FI>f
it _ been	ADBa
it _ by	DI@f
it _ clear	aN>K
it _ declin	=EaD
it _ do	DLaE
it _ from	?Lf=
it _ in	LE@^
it _ is	ICaA
it _ not	^I=W
it _ on	dKA@
it _ paid	BNGa
it _ payable	HHaB
it _ sent	Kc;A
it _ so	XNa?
it _ the	E@P^
it _ us	>JXT
it _ ¤	CC6j
it again	dTM;
it again on	eMI<
it and	LJ<]
it at	;LaU
it at the	;MdJ
it back	<DfF
it back from	?Lf=
it by	?FWX
it cost	aJID
it for your	WPI@
it goes	DKGa
it in	MEBa
it is	a?=T
it is clear	aN>K
it is not	^I=V
it off	CLGa
it on #	>MHe
it out	>DN]
it over	bMBB
it so	@F>e
it this	F@_F
it to	=EEf
it up	;YEa
it was declin	=EaD
it was sent	Kc;A
it with	8ZRN
it with your	BaV=
it within	NG7i
it within #	NG7i
it won't	AHBa
it'll	dJ?@
it's	I4:l
it's _ #	EIDa
it's ¤	EJDa
it's ¤ #	EJDa
item	@:[W
item :	=H>k
its _ ;	CMj0
its _ of	8Ml:
its _ the	FKe7
its part	@Kh8
its part ;	FN_@
its share	.J^M
its share the	KNe:
its way	NdC8
itself	J<aM
itself remain	BDfB
iuv	<c9O
iv	;<?i
iva #	;B6y
iva # %	?D<r
iva _ #	TA=d
iva _ %	?D<r
iva _ zero	02n8
iva art	GGGc
iva art #	GGGc
iva compresa	2CFp
iva e	EGFa
iva esente	02n8
iva esente zero	02n8
ivtm	X^O;
j	b-OF
j mot	QF[7
j mota	VBU?
j mott	XBW2
j pruett	gN=;
j'ai	8Y2_
ja	k7,O
jaar	>EGb
jaar _ de	W<VH
jaar aan	fD@;
jaar in	DHd;
jaar na	HI9g
jaarafreken	7Yd5
jaarnota	^A8S
jahr	L5WP
jahr #	:AaI
jahr :	8DPY
jahr : #	8DPY
jahr _ #	7CL_
jahr _ nicht	IBaA
jahre	9/Oa
jahre aufbewahren	KH5h
jahren	IJ7e
jahresabrechnung	X=EV
jahresabrechnung _ sich	XCT>
jahresabrechnung ergibt	XCT>
jahresabrechnung ergibt sich	XCT>
jahresbeitrag	Q:PP
jahresbeitrag #	CH>d
jahresbeitrag _ #	PE9]
jahresbetrag	>A;j
jahreshauptversammlung	AH>d
jahresrechnung	9:k6
jamai	:ZMN
jan	O:D]
jan #	W<UK
jan # #	S<*a
jan # :	6N;n
jan # and	HM@e
jan # to	BOMa
jan :	6A7o
jan _ #	O<&c
jan _ :	2L7r
jan _ and	HM@e
jan _ to	BOMa
jan mar	;GHe
jan to	AMIb
januar	=K,s
januar #	N;8h
januar _ #	@ECa
januar an	JMa@
januari	OB?]
januari #	TA:X
januari # :	cK=@
januari _ #	KH?]
januari _ :	aK<C
januari _ dan	IN@_
januari _ dank	7OgG
januari _ de	@M=f
januari _ niet	E@f;
januari _ op	BJAa
januari _ ¤	aH<G
januari de	<MIb
januari nog	F@f:
januari nog niet	F@f:
januari van	eK@>
january	OG;c
january #	WF<_
january # #	WA<R
january # :	=NHf
january # and	bJH@
january # balance	FOGa
january # march	4OOl
january # so	JHFa
january # we	HLAb
january # ¤	9JFm
january _ #	V@9T
january _ :	<LFh
january _ and	bJH@
january _ balance	FOGa
january _ is	BLIa
january _ march	3NNn
january _ no	^F@J
january _ please	GNEb
january _ so	JHFa
january _ the	ALIe
january _ this	FWX>
january _ we	HLAb
january _ ¤	9JFn
january please	@GYP
january so this	FWX>
janv	^H<G
janvier	X;:[
janvier #	RB/a
janvier # #	>NNc
janvier _ #	8KEl
janvier _ :	?NBd
janvier _ le	a?X8
janvier et	dH<C
janvier la	;Ei7
janvier pour	R@[?
janvier pour le	SA]7
jardin	@@Bd
jaren	8A9k
je	U:6h
je #	WI>W
je # ¤	XJ>U
je _ !	]K7O
je _ #	8FO_
je _ afschrijven	:NJe
je _ bent	@J:e
je _ betaalt	_EI:
je _ contributie	DU[6
je _ door	XLW;
je _ gaat	DIcA
je _ in	DE@b
je _ is	c>L4
je _ le	EE@a
je _ niet	GEf@
je _ voor	Y=NE
je _ vous	?dCB
je _ worden	<?l1
je _ zelf	;HRU
je _ ¤	XJ>U
je abonnement	LF^>
je baas	ZFL<
je baas betaalt	ZFL<
je betaalt	@Lj8
je betal	aBW-
je betal voor	^EL7
je creditcard	KEb:
je dat	>HcC
je de	DU[6
je de contributie	DU[6
je deze	<9Kc
je gewoon door	XLW;
je hebt	;Yd<
je kunt	EY>W
je licentie	RI[?
je machtig	aIF9
je n'ai	>JaE
je ne	;U9^
je ne vous	AeE9
je rechnung	GKc=
je reken	a=RB
je reken afschrijven	:NJe
je vous	W>GT
je wel	YN9P
je werkgever	RJ]8
jean	4=2r
jede	aC3R
jede jahr	cI<C
jeden	EC>d
jeder	==9j
jederzeit	XCs(
jederzeit im	[JZ9
jene	AaK=
jene _ #	AaK=
jene vom	AaK=
jene vom #	AaK=
jens	79;l
jeter	Fh7;
jetez	<l53
jetzt	>=Fa
jeudi	DCGa
jeugdfond	r8E&
jeugdfond betaalt	WIW:
jeugdfond sport	q<01
jeweil	aD2M
jeweil #	XH@N
jeweil zum	BM@a
job	9T<a
jobcenter	f5i%
jobcenter _ die	QJ=X
jobcenter zahlt	TKX8
jobcenter überweist	aKN9
jobticket	_DM?
jobticket :	aEAA
joe	X?XH
joignez	;=[O
joignez un	GBc>
join	UC@[
joindre	';_Y
joindre un	1=oA
joinery	ZF?Q
joint	J2OZ
jointe	BGAa
jona	87]Y
joost	DDAb
jori	]==I
josiane	DAGb
josé	BC@c
jour	TB@^
jour #	aHDA
jour # ¤	bHD?
jour :	V@^2
jour : #	hE5;
jour _ #	dC3E
jour _ de	?IZL
jour _ vos	aIF<
jour _ vous	JJaA
jour _ ¤	N@:^
jour _ à	aD4d
jour aprè	FKAa
jour de	RZ;Q
jour de vos	aIF<
jour le	HIb@
jour même	JEd=
jour ouvré	[I;P
jour pour vous	JJd;
journal	DD=e
judgment	@EHb
judicial	[G<U
judo	N;XN
juev	BGBb
jugendamt	Z;OJ
jugendamt übernimmt	VIX@
juillet #	ALAe
juin #	ME;a
juin _ par	GW^2
juiste	:d@?
jul	2?Sd
jul #	=HCg
jul sep	?BCc
juli	T+aD
juli #	5G?p
juli :	<H8i
juli _ #	DJ?a
julio	S@NP
julio _ #	SE<X
julio de	TF<V
julio de #	TF<V
july #	:G;x
july # #	@IHf
july # and	aGDB
july # ¤	KOCa
july _ #	@IHf
july _ and	aGDB
july _ ¤	KOCa
jun	h;7B
june #	IL.n
june # #	<ADl
june # :	<NDd
june : ¤	KN:e
june _ #	;BAk
june _ :	<NDd
june _ the	LMZ@
june _ you	CLa@
june _ ¤	NM;b
june and	SKa:
juni #	N43c
juni # :	FK@a
juni :	C3aK
juni _ #	F<aJ
juni _ :	FK@a
juni _ die	7Fl9
juni _ is	>Ef;
juni _ op	J^O;
juni tot	GFa@
junio _ #	XA=U
junio de	=DEe
junio de #	=DEe
junio y	_WN0
junior	P=?[
junta	EKAe
junta #	BIDb
junta _ #	=IEc
junta _ le	Cf8B
junta _ no	H2jH
junta de	<DEf
junta directiva	;Wa4
junta directiva le	Cf8B
junta directiva no	H3kD
junto	aJ=P
junto con	aJ=P
juridictionnelle	^8a3
juridictionnelle _ :	b?J>
juridictionnelle partielle	AHe<
juridictionnelle totale	c?<B
juridictionnelle totale :	c?<B
jurídica	IAe9
jurídica gratuita	EDb>
jusqu'au	J=E^
jusqu'au #	N><b
jusqu'au # #	IC;d
jusqu'au # janvier	KG8c
jusqu'au _ #	IC;d
jusqu'au _ janvier	KG8c
jusqu'au paiement	@F]F
jusqu'à	<Bk9
just	kB6J
just _ you	bHA?
just a	dK>C
just so	bHA?
just so you	bHA?
justice	B@>g
justificante	S0aM
justificante _ el	E?e:
justificante _ pago	^:V2
justificante de	^:V2
justificante de pago	^:V2
justificante sin	E>f;
justificatif	ZEg.
justificatif _ paiement	[FX4
justificatif de	[FX4
justificatif de paiement	[FX4
justitie	EZR;
justitie _ de	K^@F
justitie heeft de	K^@F
juzgado de	@J>f
jährlich	J77i
jänner	883v
jänner #	>?>j
k	2V5[
k #	E7?f
k _ #	7gD<
k:after	C?Wa
k:after _ before	7G_L
k:after _ bill	;XYD
k:after _ can	HHBa
k:after _ cancel	J>^L
k:after _ contract	JIc=
k:after _ dated	BK?g
k:after _ deliver	ILc=
k:after _ goeson	eFR7
k:after _ if	;KbD
k:after _ money	[;QF
k:after _ not	V?9c
k:after _ owed	@H;j
k:after _ paid	IO?a
k:after _ pay	W3[9
k:after _ refund	EIm5
k:after _ send	@@o4
k:after _ starts	>IaJ
k:after _ subscri	PAa?
k:after _ tell	?_<K
k:after _ we	C:La
k:after amount	:4dJ
k:after by	NOAa
k:after dated	PE2i
k:after day	@;Hb
k:after debit	5>mB
k:after ends	C=;j
k:after instalment	9DDc
k:after insurance	<Nf=
k:after lateby	9GEc
k:after money	-<eI
k:after month	4HeI
k:after month pay	7Lj7
k:after not	=7ZV
k:after owed	49[Y
k:after owed dated	BMGc
k:after pay	]5c/
k:after pay money	oJ1H
k:after pay you	DLbA
k:after premium	B1iB
k:after premium pay	I:e=
k:after price	>Es.
k:after price money	BJk6
k:after received	*WHa
k:after received you	4aNO
k:after refund	NWa2
k:after send	AAl=
k:after visit	g@J5
k:after we	J<YM
k:after we if	<Kd@
k:after we you	>Gf9
k:after year	T;GY
k:after you	OSX:
k:after you before	7Ng>
k:after you bill	J]?R
k:after you debit	WNO>
k:after you deliver	IMd;
k:after you insurance	AHl6
k:after you pay	b8O.
k:after you refund	HJd>
k:already _ already	9HbH
k:already _ amount	#8kK
k:already _ bill	b8?Q
k:already _ by	CIGb
k:already _ cancel	;CgA
k:already _ day	IJ8h
k:already _ debit	eHI>
k:already _ deliver	_F7U
k:already _ from	[M>R
k:already _ instalment	[Kf(
k:already _ insurance	eAC=
k:already _ money	*[o8
k:already _ must	CKd<
k:already _ not	]4GT
k:already _ owed	[Q@J
k:already _ paid	S@W=
k:already _ pay	JOf2
k:already _ please	_;HN
k:already _ rent	EJc=
k:already _ tell	9AVX
k:already _ valid	Ja@D
k:already _ we	;9Sa
k:already after	@@[K
k:already amount	0VcA
k:already amount pay	87l=
k:already apply	2=m;
k:already before	XCQ@
k:already bill	g9<Q
k:already by	HF<e
k:already cancel	<>iE
k:already contract	^K@I
k:already day	R@H[
k:already debit	Z?q"
k:already debit you	eI=C
k:already discount	YA]4
k:already dunning	@X[8
k:already ends	eAF>
k:already from	aCG@
k:already if	X>VG
k:already insurance	Ec;=
k:already itself	]?P8
k:already itself not	E?h>
k:already lateby	:DeA
k:already money	&bg0
k:already money amount	@OLW
k:already month	UCW@
k:already month debit	SJ_0
k:already must	4GYT
k:already new	_G[2
k:already not	,s?N
k:already not if	,Q^Q
k:already not money	J_I9
k:already not owed	]S<<
k:already not pay	DbHD
k:already not you	/ca7
k:already owed	2En@
k:already paid	l8.W
k:already paid bill	^<P0
k:already paid can	ECfB
k:already paid money	4A^]
k:already paid not	a;MJ
k:already paid please	cACL
k:already paid tell	9CpG
k:already paid thanks	@JM[
k:already paid you	dBBI
k:already pay	g-c"
k:already pay already	?Id;
k:already pay by	>McK
k:already pay money	E<gD
k:already pay not	6KSW
k:already pay you	X?[0
k:already premium	6Aj<
k:already send	1=[Z
k:already tell	II;f
k:already we pay	SM7_
k:already year	@IXS
k:already you	r)E>
k:already you bill	=IL_
k:already you insurance	eAC=
k:already you money	4Dq3
k:already you not	l@76
k:already you pay	Z;U3
k:already you we	R>]B
k:amount _ after	[AZ(
k:amount _ already	qA,C
k:amount _ apply	=c9X
k:amount _ bill	DcZ.
k:amount _ by	ABJa
k:amount _ can	8GfI
k:amount _ contract	FNb?
k:amount _ dated	bHR:
k:amount _ debit	aCY;
k:amount _ deliver	9JdH
k:amount _ from	mCG3
k:amount _ if	D=aW
k:amount _ instalment	^FZ1
k:amount _ lateby	=LRX
k:amount _ month	98kN
k:amount _ must	:H^R
k:amount _ not	WWT0
k:amount _ owed	jDS1
k:amount _ paid	cDO6
k:amount _ pay	QD^>
k:amount _ period	gG:<
k:amount _ permit	QF[7
k:amount _ received	Z7Z)
k:amount _ refund	ai3/
k:amount _ rent	NF^7
k:amount _ tell	g;=G
k:amount _ week	IM?a
k:amount _ within	CH7j
k:amount _ year	=MLa
k:amount _ you	oDD9
k:amount after	RQV;
k:amount after money	5FaN
k:amount after you	Z;R*
k:amount already	gHQ.
k:amount apply	?CU[
k:amount apply you	?KZT
k:amount before	.9Xg
k:amount before money	8Dk;
k:amount before you	;=[V
k:amount bill	bY,O
k:amount bill money	D<Bc
k:amount bill not	;Z]C
k:amount by	7UPS
k:amount cancel	=h8C
k:amount cancel bill	?aAI
k:amount closed	6@cD
k:amount dated	FKaC
k:amount day	bF<L
k:amount day you	fI@7
k:amount debit	y7A6
k:amount debit not	i1?J
k:amount deliver	VHj7
k:amount ends	b@KA
k:amount ends you	gKE:
k:amount form	[JU7
k:amount goeson	^?O4
k:amount goeson owed	CIaB
k:amount guarantee	bJA@
k:amount if	XCT?
k:amount if already	hH4I
k:amount if debit	cOFC
k:amount if pay	6Dl<
k:amount itself	[IT;
k:amount itself you	eNBE
k:amount lateby	8BQ]
k:amount leave	_MH?
k:amount leave you	_MH?
k:amount money	;YJZ
k:amount money amount	;Jf@
k:amount money debit	sI<5
k:amount money if	AN:i
k:amount money month	5FkB
k:amount money must	?KXT
k:amount money not	<Qd;
k:amount money paid	eCJ6
k:amount money received	Z:]"
k:amount money rent	PLV?
k:amount money we	=FYT
k:amount money you	MVV>
k:amount month	>F>f
k:amount must	5EdK
k:amount must paid	9KcB
k:amount new	=6RY
k:amount not	/]aQ
k:amount not apply	?cAC
k:amount not can	;Ji9
k:amount not debit	7An8
k:amount not itself	:DT]
k:amount not owed	YTF;
k:amount not we	CI?d
k:amount not you	D@Eb
k:amount owed	^0h5
k:amount owed after	aAN/
k:amount owed by	IM6j
k:amount owed dated	]I[:
k:amount owed not	^E=R
k:amount owed pay	_JY9
k:amount owed you	jL:;
k:amount paid	n2N5
k:amount paid money	57[V
k:amount paid you	s</5
k:amount pay	V-RT
k:amount pay money	T;MT
k:amount pay not	gX:/
k:amount pay we	>MQW
k:amount pay you	2Is7
k:amount period	@C=f
k:amount permit	gKH9
k:amount please	@:cJ
k:amount please amount	[KO8
k:amount please money	HIb<
k:amount please not	E?eA
k:amount please pay	?NcI
k:amount premium	@FaK
k:amount received	n4><
k:amount refund	Mt1%
k:amount refund money	=p1.
k:amount refund you	[]8:
k:amount rent	mH1D
k:amount send	O=SS
k:amount tell	OS<S
k:amount thanks	q;34
k:amount we not	CCc>
k:amount we please	8BXP
k:amount within	BJAb
k:amount within week	IM?a
k:amount year	^D4Y
k:amount year we	eK;A
k:amount you	eS?A
k:amount you already	eE<?
k:amount you before	PM]>
k:amount you bill	EbV.
k:amount you contract	FNc=
k:amount you dated	fL;J
k:amount you debit	Q?RL
k:amount you deliver	;Li:
k:amount you ends	aJ@K
k:amount you from	bLDB
k:amount you if	ZEV8
k:amount you instalment	ZGS8
k:amount you lateby	GNaA
k:amount you money	<aB_
k:amount you month	=@Za
k:amount you must	DKh:
k:amount you not	Ea5V
k:amount you owed	K;ZM
k:amount you pay	R9UH
k:amount you please	U];9
k:amount you refund	ac70
k:amount you rent	NG]9
k:amount you tell	b=IC
k:amount you we	cJ8R
k:apply	@EaK
k:apply _ amount	TL_=
k:apply _ bill	a?>U
k:apply _ debit	HKh7
k:apply _ if	HAg?
k:apply _ instalment	IG>b
k:apply _ month	EL:g
k:apply _ not	A^?R
k:apply _ owed	B9l8
k:apply _ pay	]=W8
k:apply after	@EKb
k:apply amount	VTT5
k:apply amount money	IaH7
k:apply amount owed	ECa@
k:apply by	:NSQ
k:apply by dated	KZ?T
k:apply cancel	FeA1
k:apply debit	>Du,
k:apply ends	ACb>
k:apply from	e<EC
k:apply if	8_S>
k:apply if you	AHcC
k:apply money	H2aN
k:apply money amount	GNe8
k:apply month	FBc>
k:apply not	F4iA
k:apply notice	G@d=
k:apply pay	MVS5
k:apply premium	:R[B
k:apply premium money	<B[K
k:apply refund	>?aL
k:apply refund you	DKaG
k:apply tell	M_?T
k:apply you	A7ZV
k:before _ before	3FWY
k:before _ bill	8Jl7
k:before _ contract	MJ@a
k:before _ dated	5In:
k:before _ debit	XOO@
k:before _ ends	P[X<
k:before _ from	IIi:
k:before _ insurance	gG5?
k:before _ money	P.Bc
k:before _ month	dKK:
k:before _ not	Ja3Z
k:before _ owed	9eG=
k:before _ pay	IaV9
k:before _ premium	DiN7
k:before _ received	kF/I
k:before _ refund	BFi7
k:before _ tell	];9Z
k:before _ we	N[V<
k:before _ within	5GVW
k:before already	R;c0
k:before amount	hb;-
k:before bill we	[HK>
k:before cancel	GE<c
k:before closed	;Le?
k:before cut	JI@b
k:before dated	:>q7
k:before debit	R<k2
k:before ends	=RJZ
k:before goeson	aG8P
k:before if	M@?b
k:before if you	^L9X
k:before instalment	B>TW
k:before instalment if	@MYO
k:before instalment money	HGbC
k:before insurance	]G=M
k:before itself	>LPY
k:before itself debit	>LPY
k:before lateby	?^GD
k:before money	44jM
k:before money owed	@L_E
k:before money pay	MNa>
k:before month	9Fj@
k:before new	]<6a
k:before not	Na@G
k:before not cancel	GEc=
k:before not pay	T_7D
k:before not within	7G^O
k:before not you	B]6_
k:before owed	3:i@
k:before owed dated	?KWO
k:before paid	H7^E
k:before pay	W@k%
k:before pay money	AFl4
k:before pay not	aCBD
k:before pay you	?KfC
k:before period	a@S:
k:before received	X</e
k:before renew	IOc<
k:before rent	8@k9
k:before tell	S;RP
k:before thanks	5Ll:
k:before visit	9EaI
k:before want you	IMaC
k:before we	M_8R
k:before we from	[MT>
k:before we money	@HJa
k:before we not	GS6a
k:before we you	aD=I
k:before within	Y?S?
k:before you contract	MJ@a
k:before you dated	>Nm7
k:before you debit	aCE>
k:before you insurance	fH8?
k:before you money	Y>P?
k:before you not	Ki1J
k:before you pay	IWY9
k:before you refund	FGa?
k:before you we	JNc?
k:bill _ after	BYY>
k:bill _ amount	ML^=
k:bill _ before	7cIK
k:bill _ bill	:_W:
k:bill _ by	ZYZ/
k:bill _ can	VaK2
k:bill _ cancel	=VW;
k:bill _ closed	a8II
k:bill _ day	IGi6
k:bill _ debit	U5i3
k:bill _ form	a?]3
k:bill _ guarantee	9Va:
k:bill _ if	P>p(
k:bill _ itself	8:iV
k:bill _ month	DEaM
k:bill _ must	VV;T
k:bill _ new	NfF0
k:bill _ not	lY91
k:bill _ owed	R+gC
k:bill _ paid	[3d8
k:bill _ pay	MDn2
k:bill _ permit	>I_L
k:bill _ please	cEDI
k:bill _ received	aQN&
k:bill _ rent	dL6G
k:bill _ send	;_k&
k:bill _ tell	aCQ9
k:bill _ thanks	VEQ9
k:bill _ valid	Bf6P
k:bill _ within	P>TO
k:bill _ year	<>Bf
k:bill _ you	QaW-
k:bill after	3ClA
k:bill after pay	CIc=
k:bill after you	BIc@
k:bill already	aLO9
k:bill already amount	HGbA
k:bill already not	Vc4>
k:bill already paid	k::G
k:bill already you	e;I8
k:bill amount	VaJ)
k:bill amount already	[L<]
k:bill amount money	H_8X
k:bill amount owed	48r4
k:bill amount pay	8;s8
k:bill amount you	_Y9<
k:bill apply	C8p<
k:bill apply refund	ELcG
k:bill before amount	f?:C
k:bill before money	DLn0
k:bill before paid	3Hl?
k:bill born	?UZ:
k:bill can	/jW%
k:bill can paid	@Jc@
k:bill can you	=XX9
k:bill cancel	O{6"
k:bill cancel already	D@aE
k:bill cancel bill	Hi=A
k:bill cancel not	hP&8
k:bill cancel please	<]L<
k:bill cancel premium	JCa?
k:bill cancel you	<dR4
k:bill closed	>K]D
k:bill closed pay	LJa@
k:bill contract	BKdC
k:bill dated	4PGh
k:bill day	M4[Q
k:bill debit	x8>.
k:bill debit if	OL[>
k:bill debit month	TNR@
k:bill debit not	j?@>
k:bill debit we	aL@F
k:bill debit you	SB]"
k:bill deliver	<EQ_
k:bill ends not	>eU%
k:bill ends you	8dT9
k:bill from you	Ic@8
k:bill goeson not	FCc>
k:bill guarantee	.1Ne
k:bill if debit	YHT:
k:bill if you	T?Z5
k:bill instalment	;>Ga
k:bill insurance	eC<A
k:bill itself	L<dB
k:bill itself not	ECc?
k:bill lateby	EAe@
k:bill leave	JGc<
k:bill leave money	JGc<
k:bill money	FBBj
k:bill money already	?<eI
k:bill money amount	hI=?
k:bill money can	aG@R
k:bill money day	MMh0
k:bill money debit	bN@J
k:bill money if	iKD8
k:bill money not	GE:g
k:bill money owed	DF@c
k:bill money paid	YEa5
k:bill money pay	VF_-
k:bill money you	UG[=
k:bill month	WI-j
k:bill must	:DbG
k:bill must you	GDn4
k:bill new	>Wh*
k:bill new amount	D>m1
k:bill new pay	DAf@
k:bill not apply	bGE4
k:bill not debit	F2m:
k:bill not if	5=o>
k:bill not itself	;CeF
k:bill not must	g>5Z
k:bill not owed	e9=R
k:bill not paid	D5gG
k:bill not pay	TXK@
k:bill not please	FJ_>
k:bill not received	6]UB
k:bill not valid	Bf6P
k:bill not we	2j=M
k:bill not you	8^B]
k:bill owed	D"lG
k:bill owed money	DD;g
k:bill paid	~1A&
k:bill paid can	Z@S:
k:bill paid debit	aK?J
k:bill paid from	<Nf>
k:bill paid thanks	[EL9
k:bill paid you	UYE1
k:bill pay	p&b"
k:bill pay amount	aFP@
k:bill pay by	XGl+
k:bill pay day	ELk4
k:bill pay money	8,~/
k:bill pay not	SUQ3
k:bill pay owed	FIbB
k:bill pay please	[JK@
k:bill pay received	WGQ<
k:bill pay we	f<C8
k:bill pay you	[=GR
k:bill period	7<@k
k:bill please	?fO@
k:bill please amount	CCaE
k:bill please not	3hJC
k:bill please pay	EGp3
k:bill please we	Cb@?
k:bill please you	SN?^
k:bill premium	QV9Z
k:bill price	DGd?
k:bill price money	FIi5
k:bill received	dPF3
k:bill refund	'rU"
k:bill refund amount	:bM>
k:bill refund you	CAg9
k:bill rent	E9X[
k:bill send	BdM<
k:bill send we	PF_>
k:bill send you	R<QS
k:bill subscri	[??P
k:bill tell	Ka?M
k:bill tell you	;eA@
k:bill thanks	TIX;
k:bill thanks you	ZIR>
k:bill trial	<k</
k:bill valid	9cH3
k:bill we	Qa]+
k:bill we bill	I?aG
k:bill we can	GJaB
k:bill we paid	>KUX
k:bill we received	UXP;
k:bill we send	;_S@
k:bill we you	?ZVD
k:bill within	4?aN
k:bill within day	KM?a
k:bill year	_/VD
k:bill year insurance	gI;<
k:bill you	SPh*
k:bill you already	[[>?
k:bill you amount	-iCP
k:bill you can	FhF5
k:bill you cancel	E<eF
k:bill you day	ZKQ9
k:bill you debit	PE[?
k:bill you ends	SVS7
k:bill you from	eO;K
k:bill you guarantee	=<f@
k:bill you if	[O@R
k:bill you money	a?JL
k:bill you new	Tg;7
k:bill you not	h6P3
k:bill you owed	CAg?
k:bill you paid	Y?M>
k:bill you pay	Y6YG
k:bill you permit	>I_L
k:bill you please	Eb@G
k:bill you we	K7_K
k:born	->Iu
k:born not	?Be<
k:by _ before	=Je<
k:by _ bill	BUb?
k:by _ by	EK;j
k:by _ can	6YMT
k:by _ cut	HNCa
k:by _ dated	6ca7
k:by _ day	@FYN
k:by _ debit	]B_4
k:by _ deliver	JL>c
k:by _ dunning	MN@a
k:by _ form	FMaA
k:by _ if	QK>_
k:by _ instalment	WK;b
k:by _ insurance	BL<g
k:by _ itself	LMd=
k:by _ lateby	HKj6
k:by _ not	0oH@
k:by _ paid	7KQ]
k:by _ pay	N@h:
k:by _ permit	]GZ3
k:by _ please	;YA^
k:by _ premium	UDi2
k:by _ received	cK7K
k:by _ thanks	ZL6M
k:by _ we	7DSZ
k:by _ within	ALo2
k:by _ year	@Ld>
k:by already	F<Af
k:by already pay	NM>]
k:by amount	=D7j
k:by before	?HZN
k:by bill	8z?0
k:by bill not	He==
k:by bill please	Lb;E
k:by cancel	EF:g
k:by closed	II?c
k:by contract	EEaC
k:by dated	:WaB
k:by day	=DZQ
k:by day tell	JH=e
k:by debit	MAdA
k:by debit money	7EZ]
k:by debit permit	OMb;
k:by discount	HN0q
k:by dunning	Zc?1
k:by ends	3D]N
k:by ends year	GNl4
k:by form	<IUW
k:by from	LMAa
k:by if	FL>f
k:by instalment	BEGa
k:by insurance money	]LW3
k:by itself pay	GOb=
k:by money	4HZY
k:by money not	;cFL
k:by money pay	N1k1
k:by month	NC?a
k:by month owed	cNE7
k:by must	BFk7
k:by not	bG%_
k:by notice	JXb9
k:by owed	dGS8
k:by owed debit	[NP>
k:by owed instalment	XN=a
k:by owed money	jN;;
k:by owed please	;KaP
k:by owed we	,MaT
k:by owed you	DKh2
k:by paid	1?WR
k:by pay money	?N>d
k:by pay within	HLi8
k:by permit	bJW8
k:by please amount	@Oc@
k:by please pay	_JK:
k:by premium	IbN:
k:by price	E8bE
k:by refund	dRC:
k:by refund debit	WL^6
k:by send	GD;f
k:by tell	U9GY
k:by unless	FK:f
k:by we	3NfG
k:by we discount	ML=c
k:by we not	>ac0
k:by we pay	DKc?
k:by we you	>CTW
k:by year	L@8i
k:by you	M?OW
k:by you can	;HaL
k:by you dated	=EaF
k:by you ends	_G^:
k:by you insurance	BL<f
k:by you money	GNf=
k:by you month	YJS<
k:by you not	IW>Y
k:by you owed	8Nf@
k:by you pay	HN@c
k:by you permit	cHC;
k:by you we	GNi9
k:can	5Dab
k:can _ amount	@:r5
k:can _ can	[>OI
k:can _ day	KK.s
k:can _ debit	D>j?
k:can _ dunning	E>j7
k:can _ from	4?^M
k:can _ if	F=aH
k:can _ instalment	=Ji=
k:can _ money	aE;U
k:can _ month	CH8l
k:can _ not	>PCa
k:can _ pay	:DeE
k:can _ premium	@>cD
k:can _ price	HBi7
k:can _ refund	KLh5
k:can _ send	JM_@
k:can _ we	=[LO
k:can _ within	JGcA
k:can _ you	0:cU
k:can apply	@<Eb
k:can before	Y@OH
k:can bill	=LWP
k:can bill you	C?NZ
k:can by before	LJb=
k:can cancel	F4_N
k:can cancel by	MLc=
k:can contract	NJ8g
k:can cut	IK:h
k:can debit	8DeD
k:can from	;ITU
k:can from you	>LOY
k:can goeson	KO=c
k:can guarantee	JLAa
k:can instalment	:Ej9
k:can insurance	UE8a
k:can money must	NPa@
k:can money owed	[KW?
k:can month	=GI]
k:can not	.2Kk
k:can not owed	AEdE
k:can not pay	HKj3
k:can not please	KNg8
k:can not you	4<aS
k:can owed	8>n5
k:can paid	<FgC
k:can paid not	HLe<
k:can pay	*@_X
k:can pay amount	9Jo9
k:can pay by	ILaA
k:can pay debit	7Dg?
k:can please	XG^;
k:can premium	@E^F
k:can received	eJ<>
k:can refund	DBt(
k:can refund you	FEk2
k:can send	GFi:
k:can subscri	GLf;
k:can tell	FFEa
k:can visit	aGP=
k:can we	=LQU
k:can we not	G;[U
k:can we you	F>[L
k:can within day	ML;e
k:can within month	MM@a
k:can within you	GMd:
k:can year	>F]K
k:can you	;OVQ
k:can you after	MK=d
k:can you before	IL@b
k:can you cancel	LE@a
k:can you if	G?aE
k:can you instalment	=Ll5
k:can you not	BX@X
k:can you owed	FDh>
k:can you pay	@ELY
k:can you refund	KMc;
k:can you tell	FEbC
k:can you we	Aa4W
k:can you within	LHm6
k:cancel	6aa:
k:cancel _ already	^0XH
k:cancel _ amount	aa?3
k:cancel _ apply	@8cH
k:cancel _ bill	:eQ8
k:cancel _ by	Y<_=
k:cancel _ closed	Fc7R
k:cancel _ contract	H<SV
k:cancel _ dated	A=k:
k:cancel _ day	=TUJ
k:cancel _ debit	DYl"
k:cancel _ discount	>9Pa
k:cancel _ if	<U]<
k:cancel _ insurance	>bHH
k:cancel _ money	>;~'
k:cancel _ month	5SXJ
k:cancel _ must	.ao,
k:cancel _ new	@<hE
k:cancel _ not	8l,[
k:cancel _ notice	7BaL
k:cancel _ owed	>Qa=
k:cancel _ pay	2Mz'
k:cancel _ period	D?i:
k:cancel _ premium	@Oh/
k:cancel _ price	LIh7
k:cancel _ send	@WX>
k:cancel _ subscri	?DVR
k:cancel _ tell	<6Q_
k:cancel _ visit	HEbB
k:cancel _ we	U[a+
k:cancel _ within	EIk5
k:cancel _ year	FWW?
k:cancel _ you	C@gG
k:cancel after	;+~%
k:cancel after debit	A@g<
k:cancel after not	MC_@
k:cancel after premium	E=bB
k:cancel after you	HBm2
k:cancel already	/v6/
k:cancel amount	"Yl"
k:cancel amount bill	Jd?@
k:cancel amount money	MDaA
k:cancel amount owed	EYM=
k:cancel apply	CB?e
k:cancel before	LpL(
k:cancel before bill	Gd@I
k:cancel before debit	YHd9
k:cancel before money	G;m7
k:cancel before owed	LEk6
k:cancel before you	JV_7
k:cancel bill	@aa"
k:cancel bill money	AFf1
k:cancel bill not	@aFJ
k:cancel by	E<r5
k:cancel by day	MKn1
k:cancel by pay	F:m9
k:cancel by we	HBf9
k:cancel by you	B@Ba
k:cancel can	V:VI
k:cancel can by	^IZ8
k:cancel closed	=p=,
k:cancel confirm	IEi5
k:cancel contract	D:VU
k:cancel dated	A[@P
k:cancel day	:5ZS
k:cancel day if	CBf?
k:cancel debit	%Wg2
k:cancel debit contract	KEd=
k:cancel debit notice	=XY>
k:cancel ends	8AJ^
k:cancel from	7g>G
k:cancel if	=:aK
k:cancel if premium	ONd;
k:cancel if you	C@eA
k:cancel lateby	W4w,
k:cancel lateby premium	K<h=
k:cancel money	A=~"
k:cancel money owed	K:u,
k:cancel money pay	L>g?
k:cancel must	D;aK
k:cancel must pay	L<Ka
k:cancel new	HWV?
k:cancel not	MjC4
k:cancel not already	f6?U
k:cancel not amount	h6C:
k:cancel not bill	B=ZU
k:cancel not cancel	KCh9
k:cancel not debit	Cf=<
k:cancel not if	FaH8
k:cancel not owed	Di9E
k:cancel not pay	(Sd:
k:cancel not tell	>6^Q
k:cancel not you	?WS:
k:cancel notice	G;TR
k:cancel owed	?-|1
k:cancel pay	==hC
k:cancel pay within	FKb>
k:cancel pay you	K8j@
k:cancel please	:^[+
k:cancel please not	?j??
k:cancel please pay	BU_0
k:cancel premium	BGr.
k:cancel premium money	G>XL
k:cancel premium not	Lb>@
k:cancel premium owed	BCn4
k:cancel received	^D<W
k:cancel rent	B]P@
k:cancel send	GaAK
k:cancel starts	MHc:
k:cancel subscri	@E[P
k:cancel tell	W^L;
k:cancel visit	;GaJ
k:cancel we	@73r
k:cancel we received	@EWQ
k:cancel within	AaR.
k:cancel within day	E]R6
k:cancel within lateby	G[L?
k:cancel you	:^a>
k:cancel you amount	Ka@K
k:cancel you bill	HU]/
k:cancel you contract	L@OX
k:cancel you debit	FGm9
k:cancel you discount	>9Pa
k:cancel you insurance	>bDJ
k:cancel you not	>a7W
k:cancel you pay	E3w/
k:cancel you subscri	?EYO
k:cancel you we	FYb3
k:closed	<PAd
k:closed _ already	EI@a
k:closed _ by	HHf;
k:closed _ money	DD7i
k:closed _ not	<Pi6
k:closed _ paid	OOd<
k:closed _ premium	_AV=
k:closed _ we	GG=c
k:closed amount	X<EU
k:closed by	CW>[
k:closed day	<IDf
k:closed from	AE>f
k:closed from already	EJ@a
k:closed money	O>a<
k:closed new	]AV:
k:closed not	gZ.:
k:closed pay by	LJa@
k:closed tell	Ea>A
k:closed we	:?Eg
k:closed you	=W6e
k:confirm	IRa;
k:confirm _ money	Se:0
k:confirm money	;6_P
k:confirm pay	I6o3
k:confirm you	1g?N
k:confirm you money	8i=2
k:contract	:KKe
k:contract _ before	La@N
k:contract _ bill	@FUU
k:contract _ by	GAbF
k:contract _ day	FK<f
k:contract _ ends	U=/Z
k:contract _ money	5=ZQ
k:contract _ month	HJdA
k:contract _ not	_?AT
k:contract _ owed	MEb?
k:contract _ pay	HJi8
k:contract _ please	NHe=
k:contract _ premium	D_Z2
k:contract _ send	MMb?
k:contract cancel not	LHaC
k:contract cancel owed	MEb?
k:contract cancel please	NHe=
k:contract cancel premium	IW^2
k:contract closed	KIe:
k:contract ends	<SA^
k:contract goeson	FMBa
k:contract if you	MLa@
k:contract instalment	f@B:
k:contract itself	@HI^
k:contract lateby	ONa?
k:contract money	@;]M
k:contract month	DK<g
k:contract not	>U]D
k:contract not bill	GN<^
k:contract owed	aJI>
k:contract pay	U=UE
k:contract premium	Hh98
k:contract price	GG;f
k:contract renew	DE?c
k:contract tell	KHc=
k:contract year	FH=e
k:contract you	@XQO
k:contract you bill	NKaB
k:cut	3EHo
k:cut _ amount	?GbD
k:cut _ cancel	C?WP
k:cut _ day	MN;d
k:cut _ ends	CIj7
k:cut _ if	@a:X
k:cut _ money	FBe=
k:cut _ not	Ff5N
k:cut _ owed	@FST
k:cut _ pay	D@g@
k:cut _ you	BCaH
k:cut after	GB>c
k:cut bill pay	MLa<
k:cut by	BIAa
k:cut day	MNaB
k:cut from	>C9j
k:cut if you	NLa?
k:cut not	=PD_
k:cut not if	H_H>
k:cut not pay	G@OX
k:cut owed	;;K_
k:cut pay	5@p;
k:cut received	BBf9
k:cut we	B>H_
k:cut we pay	IIl2
k:cut you	?^YB
k:cut you amount	?G]K
k:cut you money	MDb?
k:cut you not	Ka8T
k:cut you owed	KK@_
k:cut you pay	JGf5
k:dated _ after	ONb?
k:dated _ bill	2C]T
k:dated _ debit	YLb=
k:dated _ money	^K0O
k:dated _ month	CK+r
k:dated _ not	EW<_
k:dated _ pay	6NaT
k:dated _ we	IL@a
k:dated _ you	W<B]
k:dated amount	BL<i
k:dated bill	2?R[
k:dated by	4C^S
k:dated can	<YBT
k:dated cut	=IQ[
k:dated debit	~F6'
k:dated form	=Dh:
k:dated lateby	:HJd
k:dated lateby pay	CLEa
k:dated leave	DLa>
k:dated money	7EaL
k:dated not	6NPW
k:dated notice	IN@e
k:dated owed	X5b=
k:dated pay	4CTa
k:dated please pay	MIc@
k:dated thanks	;ObB
k:dated we	8FXY
k:dated you	a=8W
k:day	L@Kd
k:day _ already	aM8_
k:day _ amount	g>H>
k:day _ bill	fBHI
k:day _ contract	JFf=
k:day _ debit	5J^N
k:day _ deliver	HH:g
k:day _ discount	M>_D
k:day _ form	BMc@
k:day _ from	VM9b
k:day _ guarantee	DIk3
k:day _ insurance	fH;C
k:day _ premium	_YA>
k:day _ starts	JJe:
k:day _ tell	<FOX
k:day _ visit	aLa6
k:day _ you	7UaK
k:day after	bD3]
k:day after bill	gI8E
k:day after received	LK?a
k:day after you	YO<X
k:day already	9>H_
k:day amount money	=L_F
k:day bill	>dDB
k:day by	GJ6l
k:day cancel	I>l8
k:day cancel contract	LLd9
k:day contract	ILn2
k:day dated	@GPS
k:day dated bill	@GQS
k:day debit	bEKE
k:day deliver	IK@a
k:day from	EECc
k:day from you	@HIa
k:day if	7?bJ
k:day if you	BGe?
k:day lateby	GM5m
k:day money	P=<a
k:day month	PG_>
k:day must	GHl5
k:day must you	GHl4
k:day not	@5k@
k:day not pay	iD3S
k:day notice	IK<e
k:day paid	gKT3
k:day pay	1F?r
k:day pay you	<LbL
k:day period	U_C?
k:day please	]KO:
k:day send	X@PI
k:day we	ECg?
k:day you	]@FQ
k:day you debit	<NL[
k:day you form	BMc@
k:day you from	NO?a
k:day you money	cN:W
k:day you not	FGaC
k:day you pay	TBV?
k:debit	bCVA
k:debit _ after	dGa'
k:debit _ already	MJa?
k:debit _ amount	3EcR
k:debit _ apply	9DdL
k:debit _ before	QEa?
k:debit _ bill	RBb2
k:debit _ can	WHp+
k:debit _ contract	bH<Q
k:debit _ discount	@KaJ
k:debit _ ends	OaK=
k:debit _ form	6IfH
k:debit _ from	?Ck;
k:debit _ guarantee	aAKA
k:debit _ instalment	eGAB
k:debit _ insurance	bCEE
k:debit _ itself	?Kc@
k:debit _ money	TH]8
k:debit _ month	fFM7
k:debit _ must	@GiC
k:debit _ owed	QQc)
k:debit _ paid	I@aE
k:debit _ pay	]A^0
k:debit _ period	ELc=
k:debit _ permit	_IV4
k:debit _ please	HFp3
k:debit _ premium	O@a@
k:debit _ rent	OF]:
k:debit _ send	8Ip<
k:debit _ starts	EMbD
k:debit _ subscri	ZJ^9
k:debit _ tell	a<W&
k:debit _ within	EIr.
k:debit _ year	hEM4
k:debit _ you	XIg*
k:debit after	Ua8@
k:debit already	_=:W
k:debit already bill	lB69
k:debit already send	:LhA
k:debit amount	EGq+
k:debit amount ends	@Mb?
k:debit amount money	YJX7
k:debit amount owed	5[]?
k:debit amount pay	PHh+
k:debit amount you	bIBD
k:debit apply	=RWL
k:debit before	f:S8
k:debit before please	MNa@
k:debit bill paid	<MdD
k:debit bill pay	LNe:
k:debit bill you	XKS7
k:debit by	M]U9
k:debit by you	XWJ?
k:debit can	>WUL
k:debit can we	GNc<
k:debit cancel please	JIf@
k:debit cancel you	D=KZ
k:debit closed	Kb9D
k:debit contract	cCa3
k:debit cut	?ITT
k:debit dated	bC;E
k:debit day	iHM+
k:debit day after	iJB2
k:debit day pay	<Nh5
k:debit day you	]PP?
k:debit deliver	;KPZ
k:debit discount	DGk3
k:debit discount you	=Ii8
k:debit ends	YOi"
k:debit ends money	6KiO
k:debit ends not	AAe=
k:debit ends please	GLb?
k:debit ends we	DHi4
k:debit ends you	<LhQ
k:debit form	FJd?
k:debit from	==nA
k:debit from you	b:R2
k:debit goeson	RHa8
k:debit goeson not	INi:
k:debit goeson please	]KO<
k:debit goeson you	>I_K
k:debit guarantee	;dM0
k:debit guarantee not	>2o4
k:debit if pay	8Lk6
k:debit if you	BLl;
k:debit instalment you	aMBK
k:debit insurance	E@]L
k:debit insurance money	9Ll:
k:debit insurance you	VO[@
k:debit itself	Z?T=
k:debit itself money	+LW]
k:debit itself not	99^U
k:debit lateby	fAY3
k:debit lateby day	aL=N
k:debit money	r:E>
k:debit money amount	:LU[
k:debit money apply	@IgA
k:debit money month	]MZ7
k:debit money not	7?UX
k:debit money please	?L_M
k:debit money you	XIY0
k:debit month	lA<F
k:debit month not	WHW2
k:debit month you	aMEB
k:debit must	@Hk8
k:debit new	aDb/
k:debit new bill	7GnC
k:debit not	F2jK
k:debit not before	9HWQ
k:debit not cancel	LBg8
k:debit not must	:Io=
k:debit not pay	w:1H
k:debit not please	EGl9
k:debit not tell	ELaB
k:debit not we	LIn)
k:debit not you	X>QH
k:debit notice cancel	Ka@E
k:debit notice paid	W?V:
k:debit owed	2=cW
k:debit owed money	?Ke;
k:debit owed you	AMbD
k:debit paid	wB52
k:debit pay	F:l<
k:debit pay before	EKaC
k:debit pay can	4KbH
k:debit pay discount	OOi6
k:debit pay itself	<LdF
k:debit pay money	hI8N
k:debit pay not	LEl9
k:debit pay owed	Z?R<
k:debit pay you	?GQW
k:debit permit	S<NM
k:debit permit debit	FFg3
k:debit permit ends	OE^/
k:debit please	CCz&
k:debit please pay	;Fk?
k:debit please you	RIn*
k:debit premium	1ClL
k:debit received	<Iq/
k:debit refund	2Sr3
k:debit renew	jED4
k:debit rent	WD_#
k:debit send form	?Ih=
k:debit send not	eI>>
k:debit send we	S@?a
k:debit starts	ILi6
k:debit subscri	UL[@
k:debit tell	k4GB
k:debit tell you	BKbG
k:debit thanks	hJ>=
k:debit thanks you	hJ>=
k:debit unless	MJ[=
k:debit unless you	MJ[=
k:debit we month	>KL[
k:debit we pay	[N=Y
k:debit we please	UI]4
k:debit within	SJd.
k:debit within day	CNc=
k:debit year	[T_1
k:debit you	cCZ4
k:debit you already	QLT=
k:debit you bill	OBd-
k:debit you day	RN8X
k:debit you from	aM?U
k:debit you insurance	dC=G
k:debit you money	;>mE
k:debit you month	pI;0
k:debit you must	KIe:
k:debit you owed	TMX8
k:debit you pay	2JeJ
k:debit you permit	]KQ9
k:debit you please	ZMR:
k:debit you rent	OF]:
k:debit you send	=JgA
k:debit you tell	c8M+
k:deliver	B7Ji
k:deliver _ by	CNAa
k:deliver _ money	8Ce?
k:deliver _ pay	4?r4
k:deliver _ we	=_BN
k:deliver _ you	RJa8
k:deliver after	:>k@
k:deliver after pay	:Bp0
k:deliver bill	?B9f
k:deliver day	9KTV
k:deliver money	"9oK
k:deliver not	XB<^
k:deliver paid	SF2a
k:deliver pay	,?nA
k:deliver received	5BfG
k:deliver we	JF7c
k:deliver you pay	JFa>
k:discount	7LZT
k:discount _ amount	@[OC
k:discount _ apply	IEb=
k:discount _ bill	=MdC
k:discount _ if	BJaI
k:discount _ money	?TTF
k:discount _ month	<@y-
k:discount _ not	C;eJ
k:discount _ owed	<b<R
k:discount _ pay	BKEa
k:discount _ within	MOc;
k:discount _ year	2Fy(
k:discount _ you	88p4
k:discount already	6@aN
k:discount amount	7iC8
k:discount amount money	DVR7
k:discount apply	8kK.
k:discount bill	??j4
k:discount by	QF9b
k:discount cancel	J8g?
k:discount debit	DBAa
k:discount free	FFf:
k:discount if	HIaA
k:discount money	F.eE
k:discount money bill	?Jk7
k:discount money month	BKdD
k:discount money year	BLj4
k:discount not	D;^J
k:discount pay	%.hQ
k:discount pay within	MOc;
k:discount pay year	<Gi6
k:discount you	RRZ8
k:discount you amount	AaBE
k:dunning	H@Ha
k:dunning _ amount	O>TP
k:dunning _ can	IK=d
k:dunning _ not	FCAb
k:dunning _ pay	:<cE
k:dunning _ send	dM?>
k:dunning _ we	eD3L
k:dunning _ year	?KaF
k:dunning _ you	SSW;
k:dunning amount	[WM8
k:dunning by	CMIa
k:dunning can	5CaI
k:dunning dated	eH7=
k:dunning dated send	dM?>
k:dunning free	EDb>
k:dunning insurance you	]ES7
k:dunning money	AG:j
k:dunning not	T2NZ
k:dunning premium	cGB>
k:dunning price	DNCb
k:dunning send	>cK8
k:dunning we	WG5a
k:dunning we you	_L9S
k:dunning you	QD2c
k:dunning you amount	UE=W
k:ends _ amount	Z[Q3
k:ends _ before	[L^:
k:ends _ contract	LM?b
k:ends _ debit	gAU+
k:ends _ ends	:[aA
k:ends _ from	YGX9
k:ends _ insurance	R^<E
k:ends _ itself	nI9;
k:ends _ money	BEaC
k:ends _ must	LLi8
k:ends _ owed	=JCd
k:ends _ paid	9CVY
k:ends _ pay	H@g=
k:ends _ please	TZ>P
k:ends _ received	dOG;
k:ends _ rent	[NZ<
k:ends _ subscri	>Fh<
k:ends _ we	PAe:
k:ends _ you	F5i?
k:ends amount	OI^=
k:ends bill	>8dI
k:ends by	BW>^
k:ends can	KI<b
k:ends can you	LI?_
k:ends cancel	B4gJ
k:ends cancel not	B8j<
k:ends contract	EH:e
k:ends dated	CH>e
k:ends day	@HBg
k:ends debit	gQ=B
k:ends debit itself	pK=.
k:ends debit not	<GN[
k:ends from	FI?d
k:ends if	LH0f
k:ends instalment	U@LN
k:ends insurance	IF>^
k:ends money	F:]K
k:ends money debit	dMD=
k:ends money not	;Dd?
k:ends month	H=aN
k:ends new	dH;>
k:ends not	9EkA
k:ends not debit	BBa@
k:ends owed	?DVN
k:ends paid	:Lf>
k:ends pay	V@j-
k:ends pay we	IMe;
k:ends period	@DWT
k:ends please	a2U?
k:ends please not	m43F
k:ends please pay	;Kl>
k:ends please you	@K^H
k:ends premium	?aBM
k:ends premium not	La=U
k:ends renew	3GgC
k:ends rent	cNC?
k:ends send	WF;W
k:ends subscri	Hf:=
k:ends subscri not	Hf:=
k:ends we not	AGk5
k:ends year	EGcB
k:ends you amount	MFd;
k:ends you from	PJa<
k:ends you insurance	R^<E
k:ends you new	GWa9
k:ends you not	C]<_
k:ends you paid	@Dc@
k:ends you subscri	>Fh<
k:ends you we	aBS=
k:first:after	1P=m
k:first:already	M6Be
k:first:amount	EL2o
k:first:apply	8+a]
k:first:before	IS;_
k:first:bill	BDKd
k:first:born	0=7z
k:first:by	EQ,l
k:first:can	)=Fs
k:first:cancel	8^LE
k:first:closed	8G3q
k:first:confirm	,aQJ
k:first:contract	4LBh
k:first:cut	&PJf
k:first:dated	;D0v
k:first:day	D6:q
k:first:debit	C?Kh
k:first:deliver	8/Et
k:first:discount	3RQR
k:first:dunning	G85t
k:first:ends	&?Rk
k:first:form	?>Ak
k:first:free	2RHZ
k:first:from	;I4t
k:first:guarantee	2^RO
k:first:if	=@Kn
k:first:instalment	I9Bg
k:first:insurance	;CAp
k:first:itself	Z6@X
k:first:lateby	7KAi
k:first:leave	A@TZ
k:first:money	?J<s
k:first:month	06=y
k:first:must	"5Ko
k:first:new	E="}
k:first:not	2UIf
k:first:notice	C;TW
k:first:offer	(Y6[
k:first:owed	;8Bu
k:first:paid	^6*a
k:first:pay	L3Eo
k:first:period	B=5t
k:first:permit	'MBq
k:first:please	9G<t
k:first:premium	I?=k
k:first:received	Z8:]
k:first:refund	"aRT
k:first:renew	@M;e
k:first:rent	B:.~
k:first:send	@DCh
k:first:starts	'L>r
k:first:subscri	KC4k
k:first:tell	4O?n
k:first:thanks	E7Kb
k:first:trial	/aKF
k:first:undefined	<G7w
k:first:unless	L8/l
k:first:visit	0KFk
k:first:want	3ANg
k:first:we	FF8r
k:first:week	D;(r
k:first:within	>T<f
k:first:year	(5Oj
k:first:you	DGAq
k:form	A9Ya
k:form _ bill	CLdA
k:form _ debit	BFg9
k:form _ form	FJaA
k:form _ from	9K]U
k:form _ month	KMa<
k:form _ not	FCeC
k:form _ tell	^B[3
k:form _ year	YE[8
k:form _ you	YHW?
k:form apply	=HZV
k:form bill	a>DN
k:form by	BI9j
k:form dated	9Il3
k:form debit	?Gt+
k:form deliver	IMa?
k:form owed	NJ?]
k:form pay	cBZ5
k:form send	DHq4
k:form send we	KNa@
k:form send you	BKn4
k:form valid	G?QX
k:form we	>Hp2
k:form we not	OLh6
k:form within	LK@a
k:form you	G?eA
k:form you tell	_BT7
k:free	,UOX
k:free _ bill	NbC>
k:free _ day	LJ;e
k:free _ money	EBp/
k:free _ owed	Fab0
k:free _ year	MKa?
k:free by day	LK<d
k:free money	Hb<A
k:free not	GeW.
k:free not bill	NbC>
k:free trial	NKb?
k:from _ already	BK3l
k:from _ amount	ZIR<
k:from _ bill	0BfQ
k:from _ can	VK9c
k:from _ contract	XH?S
k:from _ day	aFDI
k:from _ debit	8EBl
k:from _ ends	CLcI
k:from _ from	_KI@
k:from _ insurance	8;gJ
k:from _ itself	GHa=
k:from _ lateby	@GRW
k:from _ money	n3V*
k:from _ new	<Fm:
k:from _ notice	eLE<
k:from _ pay	UH]9
k:from _ period	/GlI
k:from _ please	VDY>
k:from _ premium	6Sj>
k:from _ refund	fC@=
k:from _ send	cI<K
k:from _ tell	VG:b
k:from _ we	NGb<
k:from _ year	1Bj>
k:from _ you	S>f;
k:from after	RM?]
k:from already	:GKe
k:from amount	2IhU
k:from bill	W1NS
k:from bill year	8Eg;
k:from bill you	CGaC
k:from by	L;h:
k:from by you	aLAB
k:from dated bill	MLAa
k:from deliver	KM@^
k:from dunning	dI?@
k:from form	@LaL
k:from instalment	WKc8
k:from insurance	^DQ:
k:from lateby	8CWX
k:from lateby bill	IKa@
k:from money	a@1^
k:from money amount	TL[;
k:from money pay	YKd9
k:from month	LA4f
k:from new	1Cv<
k:from new bill	7Gk?
k:from new ends	7MiA
k:from new period	1Ko9
k:from not	P^<O
k:from not notice	eLH:
k:from not pay	8X]A
k:from owed	HK;d
k:from pay	8Qh=
k:from pay you	:Bk:
k:from period	<Dh=
k:from please	JJh0
k:from premium	Q=a@
k:from received not	LKi7
k:from refund	aDP9
k:from refund you	eG9C
k:from rent	e>a2
k:from send	bC>A
k:from tell	FF;h
k:from we	F=TW
k:from we please	JMaD
k:from we premium	8Hj<
k:from year new	JKd:
k:from you after	bNT:
k:from you before	_I<L
k:from you bill	=DUX
k:from you contract	XH?R
k:from you debit	=J@h
k:from you from	fK=<
k:from you insurance	9;jC
k:from you itself	JI]9
k:from you lateby	@GRW
k:from you money	m>@8
k:from you new	7IgB
k:from you not	[Q?Q
k:from you paid	TIY;
k:from you please	MDc7
k:from you refund	fC@=
k:from you send	cI<K
k:from you tell	aI?Y
k:from you we	TJa2
k:goeson _ already	dM;I
k:goeson _ bill	CIBc
k:goeson _ can	L]@S
k:goeson _ goeson	@DKZ
k:goeson _ if	MKa@
k:goeson _ insurance	?D>c
k:goeson _ itself	;MhB
k:goeson _ money	ZWM=
k:goeson _ not	DZ;]
k:goeson _ owed	Z^8F
k:goeson _ paid	ZIO=
k:goeson _ pay	J7RV
k:goeson _ please	EHg9
k:goeson _ premium	8IT[
k:goeson _ renew	aED@
k:goeson _ we	YD@W
k:goeson _ year	AFbF
k:goeson bill	=gH9
k:goeson by	ME=a
k:goeson debit	eABC
k:goeson from	8I=i
k:goeson insurance	U<OL
k:goeson itself	RM;Z
k:goeson lateby	aL8L
k:goeson money	[YP1
k:goeson money owed	Ja>G
k:goeson month	bI;J
k:goeson new	]UJ@
k:goeson not	O)kG
k:goeson not pay	@?fG
k:goeson owed	3<ZU
k:goeson pay	FAcA
k:goeson pay you	BLd@
k:goeson please	WJU>
k:goeson received	<FdI
k:goeson we	F;QY
k:goeson we money	DCg6
k:goeson year	;G=g
k:goeson you	W;ON
k:goeson you insurance	?D>c
k:goeson you money	C^Q6
k:goeson you not	=FK_
k:goeson you paid	UIS@
k:goeson you pay	N:Ea
k:goeson you we	_IL<
k:guarantee _ bill	HPX<
k:guarantee _ can	LKa;
k:guarantee _ contract	CId;
k:guarantee _ day	POa@
k:guarantee _ debit	=RW>
k:guarantee _ from	DGDa
k:guarantee _ if	K4^L
k:guarantee _ lateby	HDaE
k:guarantee _ money	?eM-
k:guarantee _ pay	U=Z,
k:guarantee _ price	@g7=
k:guarantee _ send	@KQY
k:guarantee _ year	8HbQ
k:guarantee _ you	@DaS
k:guarantee amount	a@;T
k:guarantee bill	OUT/
k:guarantee cut day	POa@
k:guarantee debit	>h>:
k:guarantee discount	Ba=J
k:guarantee free	Bg:6
k:guarantee if	JGaB
k:guarantee insurance	?J[W
k:guarantee money	[MY1
k:guarantee month	>=<j
k:guarantee not	+b]"
k:guarantee not bill	7Qa>
k:guarantee not can	LKa;
k:guarantee not debit	=RW>
k:guarantee not if	@:dE
k:guarantee not lateby	HDaE
k:guarantee not price	Ha>F
k:guarantee period	Z?R7
k:guarantee year	7:/r
k:guarantee you	^QG@
k:guarantee you pay	Z>R-
k:guarantee you send	@KQY
k:if _ after	DGdA
k:if _ already	,Ns>
k:if _ apply	/Jk?
k:if _ before	=WOR
k:if _ can	KJ9f
k:if _ dated	@J:j
k:if _ day	gAJD
k:if _ debit	?Cy*
k:if _ deliver	6LcQ
k:if _ dunning	QI<^
k:if _ ends	YD_6
k:if _ goeson	N=eC
k:if _ guarantee	aFAL
k:if _ instalment	2ClC
k:if _ lateby	AGdB
k:if _ leave	ZM;T
k:if _ month	TE2h
k:if _ must	>KSV
k:if _ new	TGg0
k:if _ not	CN-t
k:if _ owed	IADc
k:if _ paid	"=a]
k:if _ pay	(?aV
k:if _ period	JM?a
k:if _ premium	I@YL
k:if _ received	Wa?M
k:if _ refund	HAn(
k:if _ subscri	=HaO
k:if _ tell	D?@f
k:if _ we	PAbC
k:if _ within	LM?a
k:if _ you	a@OE
k:if already day	pI,L
k:if already debit	=MdF
k:if already not	I^7[
k:if already paid	">jP
k:if already pay	@Jf@
k:if already you	X>IO
k:if amount	J:N]
k:if amount you	V@VE
k:if apply	@EWO
k:if before	@=aO
k:if bill	';~4
k:if bill already	.Bu5
k:if bill debit	;MeH
k:if by	9D:m
k:if by day	NO>b
k:if by ends	KNa?
k:if can	>AO]
k:if cancel	5=dI
k:if cancel after	MKc=
k:if closed	IA9g
k:if confirm	I?^K
k:if cut	C_Q;
k:if cut you	FSX<
k:if debit	c?JD
k:if debit day	9NgF
k:if debit money	gN=?
k:if debit not	@M_M
k:if debit pay	OOi6
k:if debit we	[N?R
k:if discount	^=X.
k:if discount you	_@R7
k:if dunning	aI=I
k:if goeson	CLBa
k:if instalment	CI;c
k:if lateby	hFE;
k:if lateby day	^MS9
k:if money already	WJd7
k:if month	jA)S
k:if must we	MOc<
k:if not	;U,v
k:if not by	FJGa
k:if not paid	GJ5j
k:if not pay	34Dg
k:if not received	D_9U
k:if not we	FF>c
k:if owed you	dK@<
k:if paid	:FGc
k:if paid before	LKAa
k:if paid by	GMBa
k:if pay	"HnQ
k:if pay already	8CiA
k:if pay not	FE:g
k:if pay we	GMj2
k:if pay you	80fH
k:if premium	=DOY
k:if premium paid	ELd;
k:if received	8==m
k:if refund	7:VY
k:if renew	S@9a
k:if renew if	cMEA
k:if renew you	FJa?
k:if send	=Fz%
k:if tell	A;Ae
k:if unless	VM]9
k:if want	N<XK
k:if want you	E=dE
k:if we	7DCn
k:if within	IGaA
k:if within day	MMa@
k:if year	R=LS
k:if you already	*:aT
k:if you apply	>McB
k:if you by	MN>d
k:if you can	LM=d
k:if you day	_KT=
k:if you debit	LDb:
k:if you ends	?KaG
k:if you instalment	BCdC
k:if you insurance	FIaD
k:if you lateby	KN>b
k:if you paid	=?TV
k:if you pay	,LaM
k:if you please	LK<a
k:if you received	aHIE
k:if you refund	HAn(
k:if you renew	^OT?
k:if you subscri	>MXQ
k:instalment	G>WW
k:instalment _ after	oE69
k:instalment _ amount	d>P3
k:instalment _ before	IKaB
k:instalment _ by	QaFC
k:instalment _ can	XKb5
k:instalment _ debit	kJA2
k:instalment _ from	GIh5
k:instalment _ if	UBb8
k:instalment _ instalment	PE_=
k:instalment _ itself	hL>=
k:instalment _ money	4IT[
k:instalment _ new	fK=<
k:instalment _ not	TG;b
k:instalment _ paid	2_RK
k:instalment _ pay	NAp&
k:instalment _ premium	;K^K
k:instalment _ year	?ITW
k:instalment _ you	UCa9
k:instalment already	,AfI
k:instalment already ends	JEcB
k:instalment amount	a3Y"
k:instalment apply	B<ZN
k:instalment bill	W>8a
k:instalment by	cI^7
k:instalment can	9HJg
k:instalment cancel	5Zp'
k:instalment cancel amount	I<i<
k:instalment contract	BJDa
k:instalment day	cH5F
k:instalment debit	lHQ+
k:instalment debit itself	aNEA
k:instalment debit month	bMF;
k:instalment debit you	gM:E
k:instalment ends	f<Z0
k:instalment from	hJM4
k:instalment from you	aKW3
k:instalment goeson	AEbF
k:instalment if	>GXS
k:instalment if pay	@Lj6
k:instalment leave	VO]>
k:instalment leave you	WOY@
k:instalment money	2@Ri
k:instalment money amount	fKG9
k:instalment money by	FO>e
k:instalment money month	ANEa
k:instalment money owed	SM=a
k:instalment month	PL8a
k:instalment new	@OdH
k:instalment not from	@Kd=
k:instalment not paid	Ja9T
k:instalment not you	2CiK
k:instalment notice	>a5I
k:instalment owed	0@X[
k:instalment paid	UDb2
k:instalment paid instalment	SLc3
k:instalment paid money	GMd:
k:instalment paid you	JJ^9
k:instalment pay	0?iI
k:instalment pay you	JNa?
k:instalment please pay	DGf=
k:instalment premium	FF?a
k:instalment received	.AbN
k:instalment received money	<LPU
k:instalment received pay	QId.
k:instalment received you	@IRS
k:instalment we	eH5O
k:instalment year	AFg=
k:instalment you	X>Y@
k:instalment you can	[NQ>
k:instalment you new	fK=<
k:instalment you paid	8IeE
k:instalment you pay	YI<V
k:instalment you we	bL^/
k:insurance	MBGa
k:insurance _ already	UGW7
k:insurance _ amount	[DX+
k:insurance _ before	DBaH
k:insurance _ by	5Ks2
k:insurance _ debit	eFU%
k:insurance _ ends	>LDf
k:insurance _ from	Kb>A
k:insurance _ if	DEaH
k:insurance _ insurance	aET;
k:insurance _ money	5FgG
k:insurance _ must	M^;Z
k:insurance _ not	^*XE
k:insurance _ owed	RCd3
k:insurance _ pay	WWM<
k:insurance _ please	KOq1
k:insurance _ premium	Fk?;
k:insurance _ refund	?Cl>
k:insurance _ renew	<L7l
k:insurance _ tell	=FcH
k:insurance _ we	e@3O
k:insurance _ you	aAY:
k:insurance already	PG4a
k:insurance already we	SK7X
k:insurance apply	F^@L
k:insurance apply premium	Ma>D
k:insurance before	B6bM
k:insurance bill	pMJ"
k:insurance bill paid	bM;I
k:insurance bill you	:AfH
k:insurance by	k>I;
k:insurance by not	eGC7
k:insurance by pay	aKO=
k:insurance by you	XDZ6
k:insurance cancel	@_a0
k:insurance cancel from	Kb>?
k:insurance cancel if	NMd<
k:insurance cancel pay	LHo*
k:insurance cancel premium	GaH;
k:insurance dated	Aaa9
k:insurance dunning	>I[N
k:insurance ends	=GL_
k:insurance from	;aIQ
k:insurance if renew	>L7k
k:insurance itself	9GHe
k:insurance leave	QK;Z
k:insurance money	:@{/
k:insurance money debit	aJP8
k:insurance money pay	BFe?
k:insurance money please	KOq1
k:insurance money you	ZJU3
k:insurance not owed	?Dg9
k:insurance owed money	JOe:
k:insurance paid amount	_KO-
k:insurance paid bill	eJ<J
k:insurance paid by	;NcA
k:insurance paid debit	TMX8
k:insurance paid money	5LaE
k:insurance paid you	CMm*
k:insurance pay	[<a:
k:insurance pay bill	QHX4
k:insurance pay we	aD;K
k:insurance pay you	OH^4
k:insurance please	FLc>
k:insurance please pay	FLc>
k:insurance premium	Ja.L
k:insurance premium pay	Oe82
k:insurance price	aA:Q
k:insurance refund	C<H^
k:insurance refund you	WEW9
k:insurance renew	:D5n
k:insurance send	HEaD
k:insurance tell	JNAa
k:insurance we not	=Md@
k:insurance we paid	AOd=
k:insurance we pay	eIAB
k:insurance year	S@FX
k:insurance you	K=SW
k:insurance you debit	MKa:
k:insurance you insurance	aI=G
k:insurance you not	c<HE
k:insurance you refund	*GnG
k:itself	a?NN
k:itself _ amount	GLj4
k:itself _ before	GI>a
k:itself _ bill	ZGO@
k:itself _ by	;MYU
k:itself _ debit	hK:@
k:itself _ ends	XO@Y
k:itself _ from	WNO?
k:itself _ money	AIl=
k:itself _ paid	CLe5
k:itself _ permit	eM9B
k:itself _ send	]IV3
k:itself _ tell	cM?F
k:itself _ we	;CK]
k:itself bill	?IaJ
k:itself can	ENaC
k:itself debit amount	:Mn6
k:itself debit money	8Kq4
k:itself debit not	aKF7
k:itself debit we	>CG_
k:itself ends	bE:D
k:itself insurance	IM=b
k:itself must	FLc7
k:itself not	70lL
k:itself not pay	fC<?
k:itself not you	?HIa
k:itself owed	bMP:
k:itself paid	dK=A
k:itself pay	RAn"
k:itself pay bill	=KfA
k:itself pay permit	eM9B
k:itself please	^FO9
k:itself renew	aE7L
k:itself tell	iJ7C
k:itself you debit	cL?I
k:last:after	AL-q
k:last:already	<B=u
k:last:amount	0U9p
k:last:before	:<<|
k:last:bill	0OCm
k:last:born	48<w
k:last:by	=FAo
k:last:can	4SCf
k:last:cancel	8X,k
k:last:closed	1ICl
k:last:confirm	_?MK
k:last:contract	C6Di
k:last:cut	F4-|
k:last:dated	>JCi
k:last:day	D<Cn
k:last:debit	[D4b
k:last:deliver	U95g
k:last:discount	C2@n
k:last:dunning	02Ql
k:last:ends	;KFd
k:last:form	?;Cl
k:last:free	*P=f
k:last:from	L@3o
k:last:goeson	KJ>a
k:last:guarantee	D?Ic
k:last:if	7J>q
k:last:instalment	8>Dp
k:last:insurance	E<,w
k:last:itself	Y8;b
k:last:lateby	R7)p
k:last:leave	92At
k:last:money	9J[[
k:last:month	JD;j
k:last:must	RB>b
k:last:new	.Q8s
k:last:not	4IAv
k:last:notice	<(R_
k:last:offer	EU'[
k:last:owed	6AX_
k:last:paid	U6:d
k:last:pay	FDFf
k:last:period	I96q
k:last:permit	K;8f
k:last:please	@U;e
k:last:premium	"HMo
k:last:price	1TQV
k:last:received	I01y
k:last:refund	FA2r
k:last:renew	GF5g
k:last:rent	=6Go
k:last:send	9T=f
k:last:starts	.K3w
k:last:subscri	876z
k:last:tell	AC;r
k:last:thanks	V5JS
k:last:trial	)j"R
k:last:undefined	<G7w
k:last:unless	<BRZ
k:last:valid	DW;Y
k:last:visit	;;2y
k:last:want	12Jh
k:last:we	@P7k
k:last:week	%8>x
k:last:within	2-Qj
k:last:year	=5As
k:last:you	HF;r
k:lateby	<BRd
k:lateby _ already	HHAa
k:lateby _ amount	YDa=
k:lateby _ before	D?Fa
k:lateby _ bill	[@U;
k:lateby _ can	LMBa
k:lateby _ closed	EJn2
k:lateby _ cut	KL=d
k:lateby _ day	GHd=
k:lateby _ ends	>J>g
k:lateby _ from	Z?BV
k:lateby _ instalment	GMf:
k:lateby _ money	5Cs;
k:lateby _ not	;WXE
k:lateby _ paid	'DjH
k:lateby _ pay	?CEg
k:lateby _ price	HI=c
k:lateby _ received	0IYS
k:lateby _ rent	KHl1
k:lateby _ tell	IG<e
k:lateby _ thanks	8Es0
k:lateby _ we	Pj?:
k:lateby _ you	aS#d
k:lateby amount	B<_K
k:lateby apply	NN@a
k:lateby bill	85iL
k:lateby bill if	HGg:
k:lateby bill money	@Ej=
k:lateby bill paid	(CcP
k:lateby bill thanks	8Ki>
k:lateby by	CL=i
k:lateby dated	@G<j
k:lateby dated pay	JLAb
k:lateby day before	MOb>
k:lateby day pay	@H8k
k:lateby day you	_IZ6
k:lateby ends	;EdJ
k:lateby money	@dGE
k:lateby money you	?aGK
k:lateby month	HEdE
k:lateby month cancel	ONb>
k:lateby month rent	KHh5
k:lateby not we	=aBI
k:lateby owed before	JC5k
k:lateby owed send	NOi8
k:lateby paid	+E_M
k:lateby pay	&<Lk
k:lateby pay closed	FLk6
k:lateby pay money	'Hu5
k:lateby pay received	7J[M
k:lateby pay we	^L?K
k:lateby period	GEi6
k:lateby period pay	IEm2
k:lateby please	E?p3
k:lateby premium	TRV?
k:lateby premium pay	LGaC
k:lateby received	4IR]
k:lateby received pay	COf9
k:lateby rent	9?p6
k:lateby tell	91aI
k:lateby thanks	LN:f
k:lateby visit	Bf:>
k:lateby we	VZ5R
k:lateby within	IIb>
k:lateby year	>CL_
k:lateby you	Y:AV
k:lateby you bill	a@X5
k:leave	Q=PT
k:leave _ bill	_HP>
k:leave _ by	dC]3
k:leave _ day	FLb>
k:leave _ form	6HiC
k:leave _ not	:=>h
k:leave _ pay	6Dv1
k:leave _ we	JK?a
k:leave amount	BNc>
k:leave can	]M;K
k:leave ends	?GDb
k:leave form	gF@>
k:leave from	cFV3
k:leave money	1AbQ
k:leave money pay	EGi8
k:leave money you	9J[P
k:leave not	%AlK
k:leave not form	6HiC
k:leave owed	g>=C
k:leave pay	<j2S
k:leave premium	>@i8
k:leave tell	HHAa
k:leave we	99j>
k:leave you by	^HQ2
k:money _ after	<J]M
k:money _ already	YF8P
k:money _ amount	i4].
k:money _ apply	YL_=
k:money _ before	@HEe
k:money _ bill	a=a+
k:money _ by	PJ=d
k:money _ closed	eL;C
k:money _ debit	^KT;
k:money _ deliver	6MZN
k:money _ discount	NJ_@
k:money _ dunning	_c96
k:money _ ends	aR-M
k:money _ from	cDX5
k:money _ goeson	;JSX
k:money _ insurance	@@Af
k:money _ itself	^N?K
k:money _ leave	VL<Y
k:money _ money	HDfA
k:money _ month	jCC>
k:money _ must	>Jj=
k:money _ new	gCb%
k:money _ not	LX>a
k:money _ owed	[XN@
k:money _ paid	US3e
k:money _ period	S3[A
k:money _ permit	_I=H
k:money _ please	O>^H
k:money _ received	'A,~
k:money _ renew	aNL@
k:money _ send	DQeC
k:money _ tell	nC0?
k:money _ we	bCBM
k:money _ you	aKEG
k:money already	]:h%
k:money already amount	87l=
k:money already bill	=KaH
k:money already month	UJ_1
k:money already pay	5HkC
k:money already you	fMI8
k:money amount	L@J^
k:money amount after	;Mc?
k:money amount not	C@QV
k:money amount owed	[X7P
k:money amount pay	/F^Y
k:money amount we	BJ:f
k:money amount you	?Ne?
k:money apply	6>jE
k:money apply amount	JIa@
k:money before	Q>QR
k:money bill money	/aT6
k:money bill not	YF@X
k:money by owed	bMCA
k:money by pay	INBa
k:money by we	DKb@
k:money cancel	P9XQ
k:money cancel bill	XHP=
k:money closed money	KHe-
k:money debit	aL1O
k:money debit ends	kIA3
k:money debit money	9HZ]
k:money debit not	YH<L
k:money debit refund	KVa=
k:money deliver	,BXZ
k:money deliver money	FN@a
k:money discount	?ITU
k:money dunning	ELDb
k:money ends	[E2W
k:money ends you	kJ@8
k:money from	bDP?
k:money from we	cI>?
k:money goeson	BJ;f
k:money if	hH-T
k:money if not	LG?c
k:money if pay	AL6m
k:money if you	hJ9D
k:money instalment money	7M^U
k:money insurance	FB<h
k:money itself	<IEf
k:money lateby	?J>k
k:money lateby money	HJCa
k:money leave	hFU4
k:money leave money	@Fg>
k:money leave you	jJ?<
k:money month	hPP3
k:money month lateby	DNFa
k:money month not	Rb2B
k:money month pay	4LjA
k:money month you	VM_7
k:money must	5HaP
k:money must pay	>KM]
k:money new	R2VP
k:money new amount	;Hl9
k:money new debit	bNE@
k:money new money	=LFa
k:money not	8qBJ
k:money not amount	]?=S
k:money not debit	:S[M
k:money not dunning	JeC7
k:money not from	>Ic>
k:money not if	LaAE
k:money not owed	F]<R
k:money not paid	?[8_
k:money not pay	GXV=
k:money not received	KIAa
k:money not we	KL@b
k:money not you	@Yc.
k:money notice	EMAd
k:money owed	?JUV
k:money owed amount	@K8k
k:money owed by	FL2p
k:money owed debit	X_=A
k:money owed insurance	FMaB
k:money owed money	_GR<
k:money paid amount	cIP5
k:money paid money	OEa?
k:money paid pay	aOI=
k:money paid thanks	@ODa
k:money pay amount	[JZ8
k:money pay by	<HYO
k:money pay day	JOAa
k:money pay debit	QL;Y
k:money pay lateby	JNAc
k:money pay not	SbAC
k:money pay owed	HMIa
k:money pay period	V3a8
k:money pay received	<L=i
k:money pay within	MNb?
k:money period	@KIa
k:money permit	YH;Q
k:money permit you	aLAA
k:money please	4YWL
k:money please by	IK=d
k:money please pay	=GRW
k:money please send	HGi6
k:money please you	;]SE
k:money premium	;:iE
k:money premium apply	MNaA
k:money premium money	=>v+
k:money price	SJ:^
k:money price money	IJ?b
k:money received	P:YF
k:money received money	Y:^%
k:money received thanks	5OgL
k:money received you	;JaQ
k:money refund	b4AK
k:money refund you	>KZT
k:money rent	:Ak=
k:money rent money	0Bn:
k:money send after	FNf;
k:money send owed	6J]I
k:money send we	cJ<A
k:money starts	9NGi
k:money subscri	<GAg
k:money tell	aM5N
k:money thanks	WGX>
k:money thanks you	=L>f
k:money visit	=A@g
k:money we	Rc?G
k:money we by	HLCc
k:money we from	eF>?
k:money we lateby	KO@a
k:money we not	<H^O
k:money we pay	aI8Y
k:money we send	>XOS
k:money we you	eH@G
k:money week	]HX:
k:money week by	fL<=
k:money year	eEP;
k:money year debit	iI=;
k:money year you	_NT6
k:money you	cAQ@
k:money you amount	oD=/
k:money you bill	IJc;
k:money you debit	WAa>
k:money you from	mN=3
k:money you if	^F@K
k:money you insurance	?M<f
k:money you lateby	?Od?
k:money you money	"DXi
k:money you month	aLCB
k:money you must	ALg=
k:money you new	MGn/
k:money you not	<L[X
k:money you paid	uF0:
k:money you permit	gJD=
k:money you please	E?f?
k:money you tell	gC7E
k:month	R@Cd
k:month _ amount	YGT=
k:month _ before	eA:B
k:month _ by	[M;T
k:month _ can	HJ;f
k:month _ cancel	LM;d
k:month _ contract	MO?a
k:month _ day	SM>]
k:month _ form	aLDC
k:month _ from	VJe5
k:month _ money	W<OM
k:month _ owed	@Ej<
k:month _ paid	AJ>b
k:month _ pay	a>Z:
k:month after	GFAd
k:month already	aE:V
k:month before	JE>d
k:month bill	6CO]
k:month by	?KLc
k:month by owed	FNb@
k:month closed	G7S_
k:month debit	UEY@
k:month ends	ID/l
k:month free	EJe=
k:month goeson	NH<[
k:month guarantee	Z@TC
k:month if not	OM=b
k:month instalment	YI=Y
k:month itself	dLZ)
k:month lateby	bC7G
k:month money	@9^O
k:month money pay	WJb9
k:month money we	RN[:
k:month new	eJ=D
k:month not	VK?Z
k:month not debit	=GRW
k:month not pay	jGBA
k:month not you	;bTA
k:month notice	=HOZ
k:month paid	WKT:
k:month pay	,CkO
k:month pay debit	ULW3
k:month pay money	>IEc
k:month please pay	BMaG
k:month premium	X@SE
k:month price	BDAb
k:month rent	PHe7
k:month send	PB?a
k:month subscri	9K[T
k:month tell	SI?[
k:month we	^T:E
k:month we before	dC?=
k:month within	GGb=
k:month you amount	?Og9
k:month you bill	[IS@
k:month you form	]MK?
k:month you premium	[DQ@
k:must _ before	AHm5
k:must _ bill	9F]O
k:must _ by	=ILd
k:must _ debit	cJ;Q
k:must _ ends	LOg9
k:must _ instalment	JLf9
k:must _ money	=@bI
k:must _ month	@Kf:
k:must _ not	]<BY
k:must _ paid	?LQY
k:must _ please	?Kc@
k:must _ premium	BAaF
k:must _ week	JMf9
k:must _ within	GH9f
k:must _ year	6@]N
k:must _ you	<IVX
k:must amount	=L^P
k:must amount pay	ANd?
k:must before not	]CY8
k:must by	@G2s
k:must cancel	:FPa
k:must money	@9PX
k:must month	:b@V
k:must not	lR05
k:must not by	FMaB
k:must not pay	fK@8
k:must paid	5HiC
k:must paid before	HNa?
k:must paid by	?J)x
k:must pay	FAm;
k:must pay bill	:Hk6
k:must pay by	CJe=
k:must pay money	>?w+
k:must pay not	h?9M
k:must pay owed	YM?Z
k:must pay we	JOBa
k:must pay you	:SRT
k:must price	BFf<
k:must refund	D@QU
k:must tell we	^M[9
k:must tell within	NL?_
k:must unless	?Kc@
k:must unless please	?Kc?
k:must we	4DEi
k:must within	@C_G
k:must within week	MMh6
k:must you	6>XZ
k:must you not	@GTR
k:new _ already	eC:J
k:new _ amount	TXO=
k:new _ before	]G@N
k:new _ bill	@WTE
k:new _ can	BQCa
k:new _ debit	lCU*
k:new _ ends	gH:A
k:new _ goeson	>KZS
k:new _ if	NCg9
k:new _ instalment	TL?Y
k:new _ leave	fMJ9
k:new _ money	a9ZC
k:new _ month	8F_H
k:new _ must	@ITY
k:new _ not	5k<I
k:new _ owed	a4]=
k:new _ paid	<KN[
k:new _ pay	KSY=
k:new _ please	=aLP
k:new _ starts	eJI<
k:new _ tell	@BPY
k:new _ year	MHf9
k:new amount	D-u=
k:new amount money	;7p;
k:new amount pay	B=k6
k:new bill	BfX.
k:new bill money	UNa:
k:new bill not	Fh:8
k:new bill paid	=KNZ
k:new bill we	ELaH
k:new bill you	1UVX
k:new dated	4<bG
k:new day	bQ;L
k:new debit	~>#%
k:new debit money	mMD2
k:new ends	Q@RI
k:new from	HFb@
k:new goeson	DCFa
k:new if	SE9Z
k:new instalment	J?_L
k:new instalment money	WK8X
k:new instalment not	DKb@
k:new instalment pay	@IbC
k:new lateby	<M@g
k:new money	h1LB
k:new money leave	_ML@
k:new month	/BVa
k:new not pay	8aa:
k:new owed	TAe5
k:new owed starts	]LK?
k:new pay	03Ng
k:new pay money	=AR^
k:new pay owed	AHAa
k:new period	.FiO
k:new permit	8G?i
k:new premium	XCY?
k:new premium debit	SJV@
k:new price	cA3H
k:new price from	@F?e
k:new refund	eD=A
k:new renew	cM>@
k:new rent	GDcB
k:new tell	IDaA
k:new visit	5V7a
k:new visit you	>DBd
k:new we	>YJT
k:new we you	CMaA
k:new year	@JCd
k:new year money	OL>a
k:new year not	JW@T
k:new you	aJ=U
k:new you pay	CM?c
k:not	=VXQ
k:not _ already	FHaD
k:not _ amount	nJB8
k:not _ before	G4eJ
k:not _ by	#=eX
k:not _ can	C=iC
k:not _ cancel	B9fL
k:not _ closed	DG@b
k:not _ contract	IL=b
k:not _ cut	BF6i
k:not _ dated	9@eB
k:not _ day	=@]O
k:not _ debit	I.jC
k:not _ discount	7=o;
k:not _ dunning	>FSW
k:not _ form	I@NX
k:not _ from	6?hR
k:not _ goeson	CIb>
k:not _ guarantee	3jH9
k:not _ if	F:RZ
k:not _ instalment	TV^/
k:not _ insurance	U8j(
k:not _ itself	a8KM
k:not _ lateby	:;gD
k:not _ leave	>KYW
k:not _ money	BGgA
k:not _ month	9:o;
k:not _ must	bU=6
k:not _ new	2fEQ
k:not _ not	SL?V
k:not _ notice	Rb=D
k:not _ owed	dV7B
k:not _ paid	%4kS
k:not _ pay	M[U6
k:not _ period	1VaA
k:not _ permit	3@dW
k:not _ please	.I~-
k:not _ premium	(.~;
k:not _ price	>[a/
k:not _ received	<>Ta
k:not _ refund	[6>b
k:not _ renew	CBCa
k:not _ rent	.<r=
k:not _ starts	MIc;
k:not _ subscri	E;gC
k:not _ tell	GQ@_
k:not _ valid	B:aS
k:not _ visit	H]R=
k:not _ within	8?l?
k:not _ year	:V]B
k:not _ you	6MkG
k:not already	T7OX
k:not already not	>XHU
k:not already pay	K4gM
k:not amount	V[K>
k:not amount debit	hI9D
k:not amount from	@K_K
k:not amount owed	gO6)
k:not amount pay	YVJ?
k:not amount you	2?eM
k:not apply	aa'N
k:not apply money	W=f5
k:not apply pay	^k"7
k:not before	=GUW
k:not before paid	7EdL
k:not before we	ECaE
k:not before you	LWa,
k:not bill	;tL)
k:not bill already	29m@
k:not bill not	LD=_
k:not bill pay	6Ck7
k:not bill we	GFc;
k:not bill year	3Eo4
k:not bill you	VZO'
k:not by	1EV]
k:not by day	KLc<
k:not by paid	=IBb
k:not by pay	GbL<
k:not by we	FG?c
k:not by you	HDj:
k:not can	(2cX
k:not can cancel	G7o5
k:not can debit	@JXQ
k:not cancel	>"rT
k:not cancel money	NIa?
k:not cancel owed	FEf?
k:not cancel premium	NHf8
k:not closed	iX)6
k:not confirm	=@gF
k:not contract	8jM?
k:not contract cancel	LbBL
k:not contract not	M[=[
k:not cut	S6SS
k:not cut pay	DBdD
k:not cut you	JGaD
k:not dated	-P^N
k:not day	8=aQ
k:not debit	"V~@
k:not debit amount	CHcB
k:not debit bill	<AS[
k:not debit can	KKh5
k:not debit guarantee	Hl42
k:not debit itself	U>KU
k:not debit money	>>WZ
k:not debit must	GLaA
k:not debit pay	87Oa
k:not debit please	GFaE
k:not debit send	CDf;
k:not debit tell	;?iI
k:not debit we	?IZO
k:not debit you	<WaG
k:not deliver	l[.3
k:not discount	19aO
k:not dunning	DZ7Q
k:not ends	7?Ak
k:not form	88T^
k:not form bill	ADcF
k:not form valid	G?QX
k:not form we	MKd:
k:not free	LK=[
k:not from	;7gH
k:not from new	AJe8
k:not from pay	;@aQ
k:not from please	IMo2
k:not from you	7=aS
k:not goeson bill	IMX@
k:not goeson debit	aM?N
k:not goeson money	Fd=>
k:not goeson pay	?DPX
k:not goeson you	:VSO
k:not guarantee	,@eP
k:not guarantee you	CId;
k:not if	#aXL
k:not if already	E^Q9
k:not if bill	LAaB
k:not if can	LAm3
k:not if cancel	H8r)
k:not if debit	%5pW
k:not if discount	7=o;
k:not if must	JZW;
k:not if not	>XZ1
k:not if pay	@aMD
k:not if refund	K=Ab
k:not if you	9i8O
k:not instalment	53s7
k:not instalment pay	:@s1
k:not insurance	"KiK
k:not insurance by	,EkA
k:not insurance pay	EIe8
k:not itself	"3fc
k:not itself debit	'GmN
k:not itself you	5<[]
k:not lateby	=N_G
k:not lateby bill	LAd9
k:not lateby rent	C?e>
k:not leave	5CKb
k:not leave you	=LbG
k:not money	+Xn3
k:not money from	:MYZ
k:not money owed	>FaF
k:not money pay	B;XO
k:not money you	W?d2
k:not month	;?V[
k:not must	nP49
k:not must before	aJ?F
k:not must not	VTI>
k:not must pay	iU8?
k:not must send	aKED
k:not must tell	fMA9
k:not new	;9He
k:not notice	a6Dc
k:not owed	np(/
k:not owed bill	=D]N
k:not owed dated	AJm3
k:not owed from	XD=[
k:not owed please	FMc?
k:not owed you	RG<_
k:not paid	":~E
k:not paid cut	LL>a
k:not paid day	?GaK
k:not paid money	b?:X
k:not paid not	:AWU
k:not paid you	BCAh
k:not pay	gn6,
k:not pay amount	iN?@
k:not pay before	=>bI
k:not pay bill	c?MK
k:not pay by	19kH
k:not pay debit	}4.+
k:not pay from	3HiM
k:not pay if	N<3e
k:not pay instalment	?DRU
k:not pay itself	cH@B
k:not pay lateby	ABg9
k:not pay money	9>Q]
k:not pay month	<=i=
k:not pay must	aW,K
k:not pay new	Hj98
k:not pay not	L;+m
k:not pay owed	Li4I
k:not pay please	=HeD
k:not pay premium	FHb=
k:not pay received	.<o7
k:not pay rent	;JcD
k:not pay we	fG<M
k:not pay within	DFg<
k:not pay you	M=^G
k:not please	3MaG
k:not please pay	5?~#
k:not please send	LLd:
k:not please you	CeAG
k:not premium	1w-E
k:not premium owed	Do9+
k:not premium you	<FdE
k:not price	KmJ0
k:not price before	X?a6
k:not received	"IeU
k:not received money	:EdB
k:not received month	KLf7
k:not received new	IaA?
k:not received not	HaF>
k:not received you	3@aK
k:not refund	>)aa
k:not refund cancel	H>k)
k:not refund you	IBe;
k:not renew by	<JUU
k:not renew you	@Le?
k:not rent	K=aB
k:not send	T/XN
k:not send not	?:o.
k:not send owed	DJe<
k:not send pay	hH1V
k:not send we	bLC=
k:not send you	_<c+
k:not subscri	@<^T
k:not subscri you	JBbC
k:not tell	?*bX
k:not tell if	?9YV
k:not tell you	JIh8
k:not thanks	hI<9
k:not valid bill	Gg8@
k:not valid not	C]O;
k:not valid pay	]b>(
k:not valid you	B^;S
k:not visit money	IEe:
k:not want you	KMc?
k:not we amount	oC-<
k:not we bill	>aFO
k:not we debit	BFe8
k:not we money	)Dv;
k:not we must	bO@'
k:not we not	8aHN
k:not we pay	-:mD
k:not we tell	L]?L
k:not we you	E9[P
k:not within	5<Ib
k:not year	La=V
k:not year bill	@j@8
k:not year we	:Hk6
k:not you amount	L=c@
k:not you before	@<[M
k:not you bill	A<ZZ
k:not you cancel	ME@a
k:not you cut	DJ@a
k:not you day	FIg9
k:not you ends	Cc>K
k:not you instalment	Q>e3
k:not you insurance	c7O<
k:not you must	B@k?
k:not you new	>BR[
k:not you owed	97YX
k:not you pay	NaN<
k:not you permit	;G_S
k:not you please	7@o9
k:not you premium	/7}2
k:not you tell	<[SP
k:not you we	OZY+
k:not you within	>Ig7
k:not you year	I_9Q
k:notice	=EJa
k:notice _ bill	<D^N
k:notice _ insurance	IHBb
k:notice _ money	eF8?
k:notice _ not	HX6_
k:notice _ pay	=a>K
k:notice _ year	JMc?
k:notice by	@da6
k:notice can	IHAa
k:notice cancel not	MT?[
k:notice cut	GH?a
k:notice debit	b=L2
k:notice month	CF8i
k:notice not	@^/Y
k:notice owed	7S[C
k:notice paid	W?V:
k:notice tell	IK?e
k:notice we	LMaA
k:notice year	@a;K
k:notice you	=XOU
k:notice you insurance	IGBb
k:notice you pay	=aAG
k:offer	4]HR
k:offer _ not	Ad>C
k:offer not	GaB;
k:offer pay	9Dm4
k:offer price	Ac=M
k:offer you	C];M
k:owed	K?[S
k:owed _ amount	H;Q[
k:owed _ bill	F0eL
k:owed _ by	5HaN
k:owed _ can	IG9g
k:owed _ cancel	H>R[
k:owed _ cut	9@k8
k:owed _ dated	^FZ;
k:owed _ dunning	OI:a
k:owed _ form	4Jo9
k:owed _ from	aJ<L
k:owed _ goeson	H@aC
k:owed _ if	T^J;
k:owed _ instalment	;MXV
k:owed _ insurance	B@k7
k:owed _ lateby	=M]I
k:owed _ money	W:SM
k:owed _ month	]M@K
k:owed _ not	K?L^
k:owed _ pay	dL._
k:owed _ received	6e5S
k:owed _ refund	[<Z0
k:owed _ send	d[2C
k:owed _ tell	>KgA
k:owed _ thanks	=KIa
k:owed _ unless	?K^G
k:owed _ year	W<ZD
k:owed after	a@LG
k:owed after refund	VAV<
k:owed amount	N6]D
k:owed amount money	h.I@
k:owed amount pay	YH:^
k:owed before	2RQU
k:owed bill	N-VT
k:owed bill money	>H[R
k:owed bill not	a@N0
k:owed by	-E[a
k:owed by day	HLa@
k:owed by money	8L[]
k:owed by pay	?GPT
k:owed can	O7[I
k:owed can you	?EIa
k:owed cancel	3BdI
k:owed cancel by	MNa@
k:owed cancel owed	LIj1
k:owed cancel please	GFcE
k:owed cancel you	CNa7
k:owed closed	Ga?B
k:owed dated money	GMaA
k:owed dated not	=J_G
k:owed day	EH4j
k:owed debit	WJa"
k:owed debit you	VMQ?
k:owed discount	;Jq2
k:owed discount money	>Lj9
k:owed discount you	ELe<
k:owed dunning	II=b
k:owed ends	Z8JM
k:owed form	DMm8
k:owed free	GE7f
k:owed from	X9CT
k:owed from you	[:SF
k:owed goeson	R6f8
k:owed guarantee	DNaC
k:owed if	J5aF
k:owed instalment	;>o8
k:owed instalment you	GIh1
k:owed insurance	cJW5
k:owed insurance money	FMr-
k:owed itself	oH:9
k:owed lateby	W=h6
k:owed money	Q9RS
k:owed money must	?Kk7
k:owed money owed	9J<j
k:owed money pay	YJ4a
k:owed money premium	HLaC
k:owed money send	dM6E
k:owed month	YJ<Z
k:owed must	@K^G
k:owed not	pO-I
k:owed not cancel	J@h.
k:owed not goeson	H@aC
k:owed not must	NaB@
k:owed not pay	dV?5
k:owed not received	GI=c
k:owed not send	bGCN
k:owed not year	ILd:
k:owed not you	aGM1
k:owed notice	HG3i
k:owed paid	IDc=
k:owed pay	S4g:
k:owed pay by	ANb?
k:owed pay money	gJ5a
k:owed pay we	@OdB
k:owed period	EZ?R
k:owed please	WOX<
k:owed please form	HNaA
k:owed please not	kF6=
k:owed please you	BYV9
k:owed premium	J=XN
k:owed premium money	2EYQ
k:owed price	ADbC
k:owed received	>NFa
k:owed refund	EIe=
k:owed refund debit	HNc@
k:owed rent	?H[M
k:owed send owed	EKm:
k:owed starts bill	[KK@
k:owed tell	:KbL
k:owed tell we	GLaA
k:owed thanks	;Gl2
k:owed unless	>MaE
k:owed visit	KC^<
k:owed we amount	4Nk@
k:owed we bill	B;aP
k:owed we money	7G5p
k:owed we not	9;^S
k:owed we pay	8OgH
k:owed we please	RJ6b
k:owed week	JMe;
k:owed week before	LOa@
k:owed within	KJ3j
k:owed within bill	ON@a
k:owed year	C>8m
k:owed you	Tc7G
k:owed you amount	c>6Z
k:owed you debit	@aT6
k:owed you from	aIEG
k:owed you insurance	=@eE
k:owed you money	6GTa
k:owed you not	@FM]
k:owed you tell	@MdF
k:owed you we	aT;>
k:owed you year	X=XA
k:paid	h8SE
k:paid _ already	jGA.
k:paid _ bill	7HfM
k:paid _ can	THg6
k:paid _ closed	?Hp+
k:paid _ day	;cU7
k:paid _ deliver	gH;9
k:paid _ dunning	;KYV
k:paid _ instalment	=KUZ
k:paid _ must	XF_:
k:paid _ new	Y>R7
k:paid _ not	s91C
k:paid _ owed	DBv&
k:paid _ paid	aJBG
k:paid _ pay	VA^2
k:paid _ permit	aMH@
k:paid _ please	a-R<
k:paid _ premium	EFd:
k:paid _ refund	dKL>
k:paid _ subscri	ZLV=
k:paid _ tell	(;X]
k:paid _ visit	5An:
k:paid _ we	5Ej@
k:paid _ year	ZC>[
k:paid _ you	e@a*
k:paid after	?EcC
k:paid already	Y=@T
k:paid amount	^GX0
k:paid amount money	YL5Z
k:paid amount you	IMb7
k:paid bill	[.^/
k:paid bill please	T/Y=
k:paid bill you	FMaB
k:paid by	eA<N
k:paid by day	KJd<
k:paid by money	EOEb
k:paid by permit	aMH@
k:paid can	T:a6
k:paid can you	F@iB
k:paid closed	U?[1
k:paid cut	XBW=
k:paid day	6CkF
k:paid debit	pE0D
k:paid debit already	dN>H
k:paid debit please	dI:F
k:paid debit you	TLa0
k:paid deliver	bL?D
k:paid dunning	8IgD
k:paid ends	5KeG
k:paid form	mM?.
k:paid from	g=S&
k:paid from you	:Mn1
k:paid goeson	cHA>
k:paid if	ZJQ:
k:paid if you	bM=E
k:paid instalment	EHo5
k:paid instalment owed	&Mr6
k:paid insurance	WA4P
k:paid itself	WL]6
k:paid lateby please	NMc>
k:paid money	7?kJ
k:paid money closed	HLa5
k:paid money not	bJ:G
k:paid money paid	>OEb
k:paid money pay	PGb-
k:paid money you	UM]9
k:paid month	2IgE
k:paid new	1Er2
k:paid not	a7NI
k:paid not deliver	gH;9
k:paid not must	dJ=C
k:paid not owed	OBa;
k:paid not pay	fI=?
k:paid not tell	>HST
k:paid not you	V?TB
k:paid owed	QJd+
k:paid pay	qBN'
k:paid please	v>A2
k:paid please not	aJ@M
k:paid please owed	EKc@
k:paid please pay	cF?>
k:paid premium	8Laa
k:paid price	FK?a
k:paid subscri	[AR;
k:paid tell	h9F>
k:paid thanks	iD:D
k:paid thanks you	aI3S
k:paid unless	gEB7
k:paid unless you	gEB7
k:paid visit	_DY7
k:paid we	O?a@
k:paid we by	IO@a
k:paid we you	Y>c/
k:paid within	E?f?
k:paid year	TG_;
k:paid you bill	8HZW
k:paid you insurance	SC3a
k:paid you money	[HQ@
k:paid you must	BKd?
k:paid you not	eH=>
k:paid you owed	UKZ/
k:paid you subscri	ZLV=
k:paid you tell	B=PX
k:pay _ after	YCU>
k:pay _ already	U?WE
k:pay _ amount	cFN;
k:pay _ apply	^Z@C
k:pay _ before	<:aW
k:pay _ bill	P=e<
k:pay _ by	:GT_
k:pay _ can	"Dw@
k:pay _ cancel	A4[M
k:pay _ closed	X@NL
k:pay _ contract	VHb7
k:pay _ cut	HL:f
k:pay _ dated	GGbF
k:pay _ day	AHdG
k:pay _ debit	FBh@
k:pay _ discount	6INY
k:pay _ dunning	7f;R
k:pay _ ends	O;e5
k:pay _ form	JHl5
k:pay _ from	FJf=
k:pay _ if	OFaB
k:pay _ instalment	8@dL
k:pay _ insurance	a>PD
k:pay _ itself	cGGE
k:pay _ lateby	<GP^
k:pay _ leave	VJ:a
k:pay _ money	H@]O
k:pay _ month	RV[;
k:pay _ new	:Yj5
k:pay _ offer	EHl1
k:pay _ pay	@AdK
k:pay _ period	aEI@
k:pay _ permit	TE]4
k:pay _ please	@EeF
k:pay _ premium	E>aK
k:pay _ received	Y>b4
k:pay _ refund	'>nG
k:pay _ rent	V@^9
k:pay _ send	CMe<
k:pay _ subscri	9BKb
k:pay _ tell	b6JM
k:pay _ thanks	XAl"
k:pay _ valid	AYZ;
k:pay _ visit	=AVV
k:pay _ week	:JYM
k:pay _ you	]9a=
k:pay after	GBe>
k:pay after not	@Gd?
k:pay after you	3Jj=
k:pay already	TaX(
k:pay already money	HKd;
k:pay already not	@g;:
k:pay already paid	DLe>
k:pay already pay	<8o2
k:pay amount	_6WE
k:pay amount already	dC;K
k:pay amount before	=GVY
k:pay amount bill	gK=C
k:pay amount by	CG/r
k:pay amount debit	R@WI
k:pay amount itself	aL?L
k:pay amount not	?HWT
k:pay amount we	>]GW
k:pay amount you	TD];
k:pay apply	SIt"
k:pay before	>AWa
k:pay before money	HN(w
k:pay before not	3DhD
k:pay before thanks	FMa?
k:pay before we	KJ>b
k:pay before you	M>aG
k:pay bill	h3NA
k:pay bill before	8Fm6
k:pay bill debit	aLAH
k:pay bill if	TJ>[
k:pay bill not	I:p"
k:pay bill pay	IJaB
k:pay bill we	cCN2
k:pay bill you	c7DJ
k:pay by after	<I^K
k:pay by already	>N<i
k:pay by can	DKe>
k:pay by day	DIaC
k:pay by debit	;ETU
k:pay by discount	IN0q
k:pay by month	cNE8
k:pay by pay	DLCb
k:pay by please	aJO<
k:pay by refund	GLd<
k:pay by tell	@J[J
k:pay can by	JO:e
k:pay can from	JL@a
k:pay can you	CEh<
k:pay cancel	9I^L
k:pay closed	@DYK
k:pay contract	W9a?
k:pay dated	^DQ@
k:pay dated by	:Kf=
k:pay day	(G^V
k:pay day if	INd>
k:pay day you	>MST
k:pay debit	v>G4
k:pay debit can	5EZR
k:pay debit cancel	?Gc?
k:pay debit from	:NcG
k:pay debit itself	jK8B
k:pay debit money	n/F&
k:pay debit not	3=gQ
k:pay debit pay	@Jh;
k:pay debit please	EGb6
k:pay debit send	pB2M
k:pay debit we	7Go@
k:pay deliver	)Fu5
k:pay dunning	?H<f
k:pay ends	]"QI
k:pay form	ME>a
k:pay from	1AlQ
k:pay goeson	Z<PE
k:pay goeson money	UIS=
k:pay goeson you	5KM_
k:pay guarantee	cC=@
k:pay if	N3]J
k:pay if cancel	>?[Q
k:pay if debit	jK6J
k:pay if refund	<Dj3
k:pay if we	NP=b
k:pay instalment	0>bV
k:pay instalment money	3IVT
k:pay instalment you	?DOZ
k:pay insurance	k@B<
k:pay insurance you	aK=P
k:pay itself	pGM"
k:pay itself debit	hKE2
k:pay itself pay	bN5W
k:pay lateby	2FUa
k:pay lateby bill	7Hm8
k:pay lateby month	CFh8
k:pay leave	[=P=
k:pay money	Z>]=
k:pay money after	PJW<
k:pay money already	IMa:
k:pay money bill	bL:U
k:pay money cancel	XHP=
k:pay money closed	[JW8
k:pay money debit	PIU@
k:pay money leave	dOJ8
k:pay money month	4LVa
k:pay money new	IOf:
k:pay money not	9F?j
k:pay money owed	_J1b
k:pay money paid	iM9=
k:pay money pay	bKGE
k:pay money received	2LUa
k:pay money thanks	2Mq0
k:pay money you	gGJ=
k:pay month	R>a<
k:pay month money	7OfO
k:pay month owed	aOBA
k:pay month you	>Ne?
k:pay must	WV9R
k:pay must we	FLBb
k:pay new	W]W/
k:pay new instalment	SOa:
k:pay not	W>g3
k:pay not before	P;LT
k:pay not bill	:EcO
k:pay not by	FI7l
k:pay not can	/F[R
k:pay not debit	*B~*
k:pay not from	cK;M
k:pay not itself	3Mm=
k:pay not money	2DcD
k:pay not must	aF@L
k:pay not owed	:bK8
k:pay not received	;Ir/
k:pay not valid	AYZ;
k:pay not we	7cV>
k:pay not you	a[;A
k:pay notice	@a@W
k:pay owed	OQ[?
k:pay owed by	=Fi9
k:pay owed dated	BJ<f
k:pay owed debit	;Nh@
k:pay owed instalment	;Dl3
k:pay owed money	:L4v
k:pay owed month	^N=I
k:pay owed premium	EDj9
k:pay owed thanks	;Gl2
k:pay owed within	MK9f
k:pay paid	gGT"
k:pay period	S-l1
k:pay permit	mD?4
k:pay please	G9^L
k:pay please before	JN?c
k:pay please by	?JNZ
k:pay please not	a?AT
k:pay premium money	?FaG
k:pay premium pay	S?GY
k:pay premium you	@DFa
k:pay price	6?j:
k:pay received	A:mB
k:pay received amount	rD25
k:pay received bill	NBc+
k:pay received from	=Lh8
k:pay received money	:D^R
k:pay received please	;J]N
k:pay received you	RFZ=
k:pay refund	;CTT
k:pay refund from	IKa@
k:pay refund money	@EJ]
k:pay rent	5EkC
k:pay rent year	SLT=
k:pay send	ATaA
k:pay send we	DEbC
k:pay subscri	=;o9
k:pay tell	L&bG
k:pay tell you	[3XH
k:pay thanks	C@aF
k:pay unless	?MaF
k:pay unless you	?Oc@
k:pay valid	a==R
k:pay visit	::k:
k:pay we	]@UE
k:pay we amount	^GP<
k:pay we bill	]KL>
k:pay we by	<K5o
k:pay we from	HIg;
k:pay we money	>GZL
k:pay we new	>VI[
k:pay we not	aBO=
k:pay we please	WEb/
k:pay we received	6Jt,
k:pay we send	FFc>
k:pay we within	BOaG
k:pay week	?ITP
k:pay within	HEl=
k:pay within apply	bL:I
k:pay within day	BHdE
k:pay within week	IL>_
k:pay year	e;W1
k:pay year debit	>I]L
k:pay year we	gK@8
k:pay year you	6?l8
k:pay you	R>[O
k:pay you already	QEY8
k:pay you before	<Dr.
k:pay you bill	L?bB
k:pay you cancel	E>WN
k:pay you dated	ZIZ6
k:pay you debit	;<^Q
k:pay you deliver	]ML7
k:pay you ends	cL=M
k:pay you from	AIbC
k:pay you if	TL_;
k:pay you insurance	d>HG
k:pay you money	%HcU
k:pay you month	6JeG
k:pay you new	L[X5
k:pay you not	rS"]
k:pay you pay	5@cO
k:pay you period	aEL3
k:pay you permit	TDW:
k:pay you please	<G^O
k:pay you received	e=K7
k:pay you refund	6@Pa
k:pay you send	<?r6
k:pay you tell	b:CN
k:pay you we	@UNU
k:pay you within	aFY4
k:period	D<Ii
k:period _ already	=DFg
k:period _ amount	VHa=
k:period _ debit	aJX2
k:period _ if	[V6Q
k:period _ insurance	9NhD
k:period _ money	@FAf
k:period _ owed	A<ST
k:period _ pay	EFj6
k:period _ received	3FbQ
k:period _ year	HJBa
k:period amount	E?P[
k:period bill	;C=j
k:period by	DJBg
k:period from	_D>F
k:period insurance	WJ?S
k:period money	WC.c
k:period not	-Gr@
k:period not if	aW6P
k:period not received	4FcL
k:period pay	6FhD
k:period please	8Ki?
k:period we	Ca=O
k:period you	P<[H
k:period you insurance	9NhD
k:period you pay	QIb=
k:permit	Q?;c
k:permit _ by	aJBB
k:permit _ money	:CaF
k:permit _ not	<Tg3
k:permit _ owed	DIa?
k:permit _ premium	AE?d
k:permit _ you	JGe9
k:permit debit	TEb0
k:permit debit not	FFg3
k:permit ends	<@dH
k:permit ends money	=Fe;
k:permit from	9DfG
k:permit from you	=Gh;
k:permit money	la*3
k:permit not	=AVW
k:permit owed	HHAa
k:permit premium	=CXU
k:permit you	S>ZE
k:please	>JaR
k:please _ amount	/=eP
k:please _ before	VE4_
k:please _ bill	GOe/
k:please _ by	CI:s
k:please _ can	]LM=
k:please _ dated	DKd<
k:please _ day	8GbG
k:please _ ends	DJf<
k:please _ form	aJF=
k:please _ from	ACeA
k:please _ guarantee	FAaD
k:please _ lateby	?HHb
k:please _ money	[<Y?
k:please _ month	VIU>
k:please _ new	KYW;
k:please _ not	^X9I
k:please _ owed	ZTR:
k:please _ pay	aHDK
k:please _ permit	GJf6
k:please _ premium	:JeD
k:please _ refund	=?RS
k:please _ send	aRJ7
k:please _ thanks	6Fn6
k:please _ we	;da/
k:please _ within	>C2r
k:please _ you	>PVU
k:please amount	I4h<
k:please amount by	IJ<e
k:please amount money	MM[@
k:please amount pay	OB_4
k:please amount we	HEc:
k:please before	?BM^
k:please bill	Yc4N
k:please bill guarantee	FAaD
k:please bill not	g=8B
k:please bill you	aE8a
k:please by	;EVY
k:please by pay	=HVQ
k:please cancel	IBl1
k:please form	DJcF
k:please form send	HKe=
k:please goeson	KIe;
k:please itself	:KTW
k:please itself pay	AIg=
k:please lateby	>IDd
k:please leave	AIId
k:please money	G;~"
k:please money by	LMBb
k:please money pay	:Li=
k:please new	4Qn/
k:please not	lR5@
k:please not amount	<FXX
k:please not bill	5J^7
k:please not owed	IIaJ
k:please not pay	pP8'
k:please not send	iC5E
k:please not we	Gd9E
k:please not you	W^F3
k:please notice	KDaG
k:please pay	7AlO
k:please pay amount	=DId
k:please pay before	BK=f
k:please pay bill	IFcB
k:please pay by	EIEf
k:please pay form	aJA?
k:please pay lateby	IMBd
k:please pay money	ZEW=
k:please pay new	MDaE
k:please pay not	?]K:
k:please pay thanks	6Hp2
k:please pay we	9GcG
k:please pay within	IG/p
k:please pay you	?OM[
k:please permit	5HeG
k:please send	2:u:
k:please send you	6CfE
k:please unless	GFa@
k:please visit	DGc@
k:please we	<]XE
k:please we bill	I]Q=
k:please we you	>FbH
k:please within	GH2m
k:please year we	JMa@
k:please you	=QaL
k:please you amount	DIi9
k:please you before	aGCB
k:please you bill	<U^>
k:please you by	JL?c
k:please you can	aM@B
k:please you day	;Kd?
k:please you pay	KAFa
k:please you refund	B@LX
k:please you send	F]@J
k:please you we	JdV'
k:premium _ after	GI;g
k:premium _ already	SWY/
k:premium _ apply	aE>G
k:premium _ bill	H9aK
k:premium _ by	C@ZN
k:premium _ can	<E9k
k:premium _ cancel	?_CR
k:premium _ contract	]^1C
k:premium _ day	ZMU>
k:premium _ debit	gDP8
k:premium _ ends	DJ@c
k:premium _ from	L9^E
k:premium _ if	LW_4
k:premium _ instalment	PK9d
k:premium _ insurance	]A<N
k:premium _ money	NXW>
k:premium _ month	eGX,
k:premium _ new	7_^9
k:premium _ not	?@[U
k:premium _ owed	LfBD
k:premium _ pay	?8~%
k:premium _ period	V@PI
k:premium _ please	MZX,
k:premium _ premium	:LaN
k:premium _ received	3C^[
k:premium _ refund	=Hg<
k:premium _ send	E^:S
k:premium _ tell	aS2M
k:premium _ we	e@W5
k:premium _ year	aBT>
k:premium _ you	h?R7
k:premium after	>9M]
k:premium already	Q?ZC
k:premium already money	:JaO
k:premium amount	5o>E
k:premium amount money	CaZ-
k:premium before	O:XK
k:premium before period	YCS8
k:premium bill	_4k,
k:premium bill tell	^]>=
k:premium by owed	IJb:
k:premium can	GBf@
k:premium cancel	Gm?2
k:premium day	dD@<
k:premium debit	lAP+
k:premium debit month	aMCF
k:premium ends	]Y8D
k:premium ends you	X^<>
k:premium from	g<]"
k:premium from you	bET-
k:premium if	UC^=
k:premium if pay	CJbA
k:premium instalment	=LBd
k:premium insurance	B>P[
k:premium itself	@Gf;
k:premium lateby	CIBd
k:premium money	<SDc
k:premium money by	BKaB
k:premium money debit	lK?4
k:premium money ends	8L6o
k:premium money month	hN<?
k:premium money not	=:Ma
k:premium money owed	A?Ge
k:premium money paid	cN@@
k:premium money pay	aJ^,
k:premium money you	aNED
k:premium month	T@TJ
k:premium new	^A8[
k:premium not	#dXI
k:premium not bill	K?e:
k:premium not debit	AEe;
k:premium not from	<AdE
k:premium not if	Ja?O
k:premium not money	7Bo5
k:premium not owed	Vp*4
k:premium not paid	<CDe
k:premium not pay	>4]W
k:premium not received	?Fg;
k:premium not we	MLi8
k:premium not you	,8bW
k:premium notice	<KH_
k:premium paid	e7[%
k:premium pay already	Ya:>
k:premium pay by	HM;e
k:premium pay money	D;K[
k:premium pay we	_LP=
k:premium period	P7RS
k:premium period not	%>v9
k:premium please	DMk8
k:premium price	;@RY
k:premium received	P@PS
k:premium refund	[=LN
k:premium rent	@Ci7
k:premium send	AaW7
k:premium subscri	bb43
k:premium tell	Qa?;
k:premium tell from	aJB?
k:premium we	]J?L
k:premium we debit	@LI_
k:premium year	Lg<F
k:premium year money	S6LS
k:premium year please	?cE<
k:premium you	z<K"
k:premium you from	ECa>
k:premium you money	a<KF
k:premium you month	aLAB
k:premium you not	hE=3
k:premium you pay	>E^M
k:premium you we	jN6G
k:price _ apply	LKa@
k:price _ bill	RjA3
k:price _ by	VH;Y
k:price _ can	EFg9
k:price _ dunning	e>E<
k:price _ from	gKE:
k:price _ insurance	aG@E
k:price _ money	(9Ob
k:price _ month	aL<P
k:price _ not	9Gl<
k:price _ pay	a]B6
k:price _ subscri	EI?b
k:price _ tell	7_Y:
k:price _ within	?DaM
k:price _ you	E;aK
k:price after	HLa@
k:price amount	.5Gk
k:price amount money	AF:h
k:price before	h/O8
k:price before you	;A_K
k:price bill	9I[T
k:price by	f8V:
k:price debit	^G^6
k:price debit money	AJb@
k:price discount	HJ<a
k:price from	>EKa
k:price from you	?FL_
k:price if	4GaP
k:price if you	5Jl?
k:price money	I+<i
k:price money month	^M>M
k:price money you	XK^=
k:price month	FFb?
k:price not	.mW0
k:price not bill	Bo/?
k:price not pay	?j5;
k:price owed	1?Aj
k:price paid	BFm3
k:price pay	s7>4
k:price rent	L?a;
k:price year	TD^@
k:price you money	ADCa
k:price you not	2ImB
k:price you pay	V;XB
k:price you subscri	EI?b
k:price you tell	9aV6
k:received	V>NP
k:received _ after	<Ej5
k:received _ already	=GNa
k:received _ amount	cA_"
k:received _ apply	a;@V
k:received _ before	CIc?
k:received _ bill	iS8?
k:received _ by	VH9[
k:received _ can	7Dt-
k:received _ cancel	>EXR
k:received _ dated	9Fp1
k:received _ day	@Y@a
k:received _ ends	AKd>
k:received _ insurance	7EGi
k:received _ lateby	:IhC
k:received _ money	r?1J
k:received _ month	8Fk8
k:received _ new	6MaH
k:received _ owed	aBV,
k:received _ paid	TFY.
k:received _ pay	F=bF
k:received _ please	DLd>
k:received _ premium	?aOG
k:received _ price	VGP<
k:received _ send	.o;>
k:received _ thanks	XHY8
k:received _ you	@F_N
k:received after	A8VX
k:received amount	o/Y"
k:received amount money	aKP9
k:received amount owed	>Le=
k:received bill money	hLB5
k:received by pay	7N;i
k:received by premium	KbR2
k:received can	[KW>
k:received dated	8Jg>
k:received day	P=XH
k:received day money	NA:]
k:received form	;Ii7
k:received from	A@aS
k:received from pay	MG[<
k:received instalment	6JcT
k:received lateby	;HaM
k:received money	QJW@
k:received money amount	hKT%
k:received money bill	^;T5
k:received money new	9Li>
k:received money thanks	hH2I
k:received new	:r3:
k:received new bill	Ck6A
k:received not owed	jD4;
k:received owed	N:PR
k:received pay	S6^>
k:received pay bill	nE1D
k:received pay money	@Nf=
k:received pay you	ABcF
k:received please	*:aZ
k:received please pay	KKaA
k:received refund	K^O;
k:received rent	=Gd?
k:received tell	^8<Q
k:received thanks	aBBJ
k:received thanks amount	TEX:
k:received thanks money	RL?S
k:received thanks you	+JaS
k:received within	GK?a
k:received you	]A]5
k:received you after	?Ih8
k:received you amount	aGL5
k:received you bill	J=WT
k:received you money	oA5>
k:received you new	GKd;
k:received you not	TSV<
k:received you owed	GJaA
k:received you paid	TFY.
k:received you pay	Y?_7
k:received you please	GMd:
k:received you price	VGP<
k:received you send	5d<a
k:refund	8aa>
k:refund _ after	?Fg=
k:refund _ already	4;gP
k:refund _ amount	aT@<
k:refund _ apply	I<k:
k:refund _ bill	SOa3
k:refund _ by	B>h=
k:refund _ can	=bM@
k:refund _ cancel	Zc:F
k:refund _ contract	EJaA
k:refund _ from	?=n3
k:refund _ insurance	4?jF
k:refund _ lateby	IKa@
k:refund _ leave	JGc<
k:refund _ money	<ed"
k:refund _ new	ADg>
k:refund _ not	SIc/
k:refund _ owed	:<gD
k:refund _ paid	DKj9
k:refund _ pay	TXR<
k:refund _ permit	L]S:
k:refund _ please	BU^=
k:refund _ premium	AFo2
k:refund _ received	[EM@
k:refund _ refund	<CeF
k:refund _ subscri	aI]5
k:refund _ we	V0XF
k:refund _ you	9Jm?
k:refund after	E?m5
k:refund after you	JFc;
k:refund already	?Gm3
k:refund amount	Ui=;
k:refund amount bill	AdE>
k:refund amount money	@^GF
k:refund amount you	XZF=
k:refund apply	J=d<
k:refund bill	Rs<'
k:refund bill amount	IcC@
k:refund bill apply	K@aG
k:refund bill leave	JGc<
k:refund bill money	5]]0
k:refund bill pay	@:hH
k:refund by	IPe9
k:refund by money	WY>=
k:refund cancel	DAk'
k:refund cancel you	Id<G
k:refund contract	DHc=
k:refund day	LJa=
k:refund debit	1k:R
k:refund from	SGa;
k:refund from lateby	IKa@
k:refund leave	:Ji8
k:refund money	'Wx)
k:refund money already	7Ij;
k:refund money apply	LGf<
k:refund money from	BBg=
k:refund money owed	JLg;
k:refund money pay	TAa,
k:refund money we	L4e2
k:refund money week	^L=K
k:refund money you	B<n3
k:refund new	<0s6
k:refund new money	G6m@
k:refund not	6aY@
k:refund not money	=<p2
k:refund not pay	Ml?(
k:refund not you	G?9g
k:refund owed	FeC4
k:refund owed money	He@5
k:refund paid	9J_L
k:refund pay	T2e8
k:refund pay money	IAd@
k:refund pay you	2At3
k:refund please	H@k3
k:refund please pay	JFd:
k:refund received	<El3
k:refund received you	@Jf;
k:refund send	GZW/
k:refund tell	F>LW
k:refund visit	?WW>
k:refund we	>Ao9
k:refund within	LIa>
k:refund you	QGq"
k:refund you after	?Fg=
k:refund you amount	aFN@
k:refund you bill	FWW;
k:refund you by	H?l4
k:refund you insurance	3?hH
k:refund you not	T5a5
k:refund you permit	L]S:
k:refund you premium	EJb@
k:refund you received	[EM@
k:refund you we	^BL6
k:renew	a>:Y
k:renew _ by	>>bB
k:renew _ cancel	UD=]
k:renew _ debit	UGW>
k:renew _ money	lF6>
k:renew _ not	NCe?
k:renew _ pay	aAY+
k:renew _ permit	@Lh;
k:renew _ subscri	VF^<
k:renew _ year	YM>V
k:renew _ you	o@=;
k:renew bill	=><g
k:renew if	bL@K
k:renew itself	cGN>
k:renew itself money	cMB?
k:renew itself not	9HfB
k:renew money	l;*Q
k:renew money pay	hF<8
k:renew money you	aNI?
k:renew month	HJ@]
k:renew not	L?MV
k:renew not paid	>HG]
k:renew not pay	LFe2
k:renew notice	>a;I
k:renew premium	MA@]
k:renew premium money	BHEa
k:renew we	aGEE
k:renew we money	aMD?
k:renew year	[E9V
k:renew you	@=t7
k:renew you debit	EId6
k:renew you permit	@Lh;
k:renew you subscri	VF^<
k:rent	L;UY
k:rent _ already	_a7;
k:rent _ before	<IeB
k:rent _ contract	8F]P
k:rent _ goeson	RKa<
k:rent _ lateby	HLa@
k:rent _ money	iAG?
k:rent _ not	W@V=
k:rent _ owed	T>PE
k:rent _ paid	fL9A
k:rent _ pay	cG6Q
k:rent _ period	GMEa
k:rent _ received	dJ:@
k:rent _ rent	5GhA
k:rent _ year	kI-E
k:rent _ you	>Eo1
k:rent amount	dA9G
k:rent amount money	_M>F
k:rent apply	DD>c
k:rent before	BHcB
k:rent bill	a2ON
k:rent bill you	AKaB
k:rent by	CKFd
k:rent can	cIN:
k:rent can received	eJ==
k:rent contract	cI:G
k:rent debit	CJf6
k:rent form	<M[R
k:rent from	WKZ9
k:rent money	=AQZ
k:rent money owed	BM8i
k:rent money you	8LfE
k:rent month	ZY8H
k:rent new	:IYW
k:rent not	1<iM
k:rent not lateby	HLa@
k:rent owed	T>SK
k:rent owed money	DOGc
k:rent paid	=bQ<
k:rent pay	MGa>
k:rent please	RIa@
k:rent received	^5]3
k:rent received money	eAZ(
k:rent received not	bBK4
k:rent received owed	X=Z0
k:rent received rent	=He=
k:rent send	_K@H
k:rent visit	g??;
k:rent we	7Fm3
k:rent year we	VKR=
k:rent you	>?Ic
k:send _ amount	X6XD
k:send _ before	:ZFS
k:send _ by	?ETX
k:send _ can	fBN0
k:send _ dated	cBO5
k:send _ day	=CXO
k:send _ debit	aCDK
k:send _ form	PKZ?
k:send _ from	[A=U
k:send _ if	HJaB
k:send _ lateby	<Gl4
k:send _ money	+a_-
k:send _ month	UE^>
k:send _ new	9cM>
k:send _ not	Q=OT
k:send _ owed	KG6h
k:send _ paid	?Ld;
k:send _ pay	HCg>
k:send _ please	UPY7
k:send _ premium	?Ko1
k:send _ received	6>fJ
k:send _ send	;9o>
k:send _ tell	:[GP
k:send _ we	O=NT
k:send _ within	aENC
k:send after	>8bL
k:send already	BeBB
k:send amount	B=aN
k:send apply	e?D>
k:send bill you	.aQR
k:send by	;?Cf
k:send cancel	:9]M
k:send dated	cER9
k:send debit	hIM,
k:send dunning	a2^3
k:send ends	Yd<.
k:send form	@@eF
k:send goeson	E=aC
k:send if	<?u0
k:send if you	IGb>
k:send instalment	:eD9
k:send lateby	IOa?
k:send money	aVB;
k:send month	:EJ_
k:send new	Ce<D
k:send not	]?Y?
k:send not before	@H]H
k:send not pay	_W@=
k:send not you	WER?
k:send owed	KP]?
k:send owed can	_EL6
k:send owed pay	INe<
k:send pay	H8XP
k:send pay premium	DMl3
k:send pay received	CEb@
k:send permit	JL_@
k:send please	8To+
k:send please bill	?Ei7
k:send please pay	IHi6
k:send received	5CFd
k:send refund	D=p0
k:send we	PACa
k:send we amount	RLV<
k:send we by	JL@a
k:send we from	?MC_
k:send we pay	SIY?
k:send we within	cJJ:
k:send we you	C<ZR
k:send within	D@G_
k:send year	:ae5
k:send you	EMeA
k:send you bill	Q>FZ
k:send you can	aJ@F
k:send you debit	aMC@
k:send you money	4Ar5
k:send you new	:aN@
k:send you not	Q@j7
k:send you paid	?Ld;
k:send you pay	N=WN
k:send you permit	DGaI
k:send you please	FTZ;
k:send you tell	<a;Q
k:starts	-BNp
k:starts _ bill	>Lo6
k:starts _ instalment	AMf?
k:starts _ new	LIj7
k:starts _ pay	;JfC
k:starts _ please	BNdB
k:starts bill	[KK@
k:starts instalment	AMg<
k:starts new	SIZ?
k:starts owed	IJb;
k:starts you	1CjG
k:starts you bill	BMm6
k:starts you new	CIl9
k:starts you premium	@NaG
k:subscri _ amount	;Al8
k:subscri _ bill	4VPP
k:subscri _ cancel	SB^?
k:subscri _ ends	ABcE
k:subscri _ goeson	Ja?E
k:subscri _ if	dJR;
k:subscri _ lateby	@Gp1
k:subscri _ money	q@^%
k:subscri _ must	?Kc?
k:subscri _ not	VO^*
k:subscri _ paid	GHaA
k:subscri _ pay	W6VJ
k:subscri _ premium	RWK;
k:subscri _ renew	[Ca:
k:subscri _ tell	WDa7
k:subscri _ we	aWO1
k:subscri _ you	bIQ3
k:subscri bill	q-??
k:subscri by	OId?
k:subscri can	-DcP
k:subscri cancel	7Dn>
k:subscri cancel amount	KCb?
k:subscri debit	I=aL
k:subscri debit you	_EK:
k:subscri ends	3IdE
k:subscri goeson	ICaF
k:subscri goeson we	LG]?
k:subscri if	c<R9
k:subscri instalment	CJcA
k:subscri money	[A<U
k:subscri money amount	CNaB
k:subscri month	7IU]
k:subscri not bill	C]6U
k:subscri not debit	aFR7
k:subscri not pay	_7PA
k:subscri not you	AIg9
k:subscri owed	;>dB
k:subscri pay	X4XC
k:subscri pay by	HMc?
k:subscri pay if	[Na8
k:subscri pay you	aHDF
k:subscri premium	Kp:0
k:subscri premium not	IZN?
k:subscri renew	W>IN
k:subscri renew money	pG=0
k:subscri renew we	^KO<
k:subscri renew you	AIf6
k:subscri send	=h<7
k:subscri we	O>PT
k:subscri you bill	=Ed?
k:subscri you cancel	SB^?
k:subscri you month	[M8W
k:subscri you premium	RWK8
k:tell	CKGb
k:tell _ after	AELa
k:tell _ already	D^4a
k:tell _ amount	a:EN
k:tell _ apply	=_CM
k:tell _ before	C9WV
k:tell _ by	aAS=
k:tell _ day	DGCb
k:tell _ debit	:[aB
k:tell _ deliver	ML=b
k:tell _ ends	[@8_
k:tell _ form	GC4k
k:tell _ from	^O;K
k:tell _ guarantee	F@WW
k:tell _ instalment	cB<H
k:tell _ itself	<AhF
k:tell _ month	Jb5F
k:tell _ new	8EfB
k:tell _ not	N_>Q
k:tell _ owed	3Ud;
k:tell _ paid	aSE1
k:tell _ pay	@hJF
k:tell _ please	>FTS
k:tell _ premium	CaV<
k:tell _ received	?bBG
k:tell _ refund	IaQ@
k:tell _ renew	BEl5
k:tell _ send	6=YV
k:tell _ subscri	HK@c
k:tell _ tell	:<R[
k:tell _ valid	YYI@
k:tell _ visit	B;f:
k:tell _ we	6CKc
k:tell _ within	KI8h
k:tell after	IE=d
k:tell already	m:9?
k:tell amount pay	[D@Z
k:tell before	;8ZS
k:tell before pay	KKk6
k:tell before you	KJBa
k:tell bill	-@aa
k:tell by	=ZXA
k:tell can	4@^V
k:tell cancel	KU8[
k:tell cancel before	K;cF
k:tell cancel not	Mb@I
k:tell cut	FH?a
k:tell debit	_T=B
k:tell ends	HLaD
k:tell ends debit	ARc9
k:tell if	?6Eg
k:tell money	_WS4
k:tell month before	FHBa
k:tell new	S<a7
k:tell not	.fDM
k:tell not form	KD:b
k:tell not owed	Ch:B
k:tell not pay	0sA4
k:tell owed	r'9>
k:tell paid	S?IV
k:tell pay	MFa<
k:tell pay amount	aA4N
k:tell pay not	?^Y0
k:tell pay you	DFd<
k:tell price	SC^>
k:tell price you	KLa@
k:tell received	<]IW
k:tell received you	J^O9
k:tell renew	8Fj9
k:tell rent	eH>>
k:tell send	7hN9
k:tell thanks	?MZQ
k:tell valid	GBa>
k:tell we pay	^N>O
k:tell we within	KI:e
k:tell we you	:FZN
k:tell within	?>3p
k:tell within day	LM=b
k:tell year	=TNR
k:tell you	-JWa
k:tell you after	BOKa
k:tell you from	Ca?T
k:tell you instalment	^N?Q
k:tell you lateby	HKa;
k:tell you month	Je>7
k:tell you new	EJ=d
k:tell you not	,fNV
k:tell you owed	?AZK
k:tell you pay	MEi6
k:tell you please	?HZK
k:tell you send	6>dI
k:tell you we	?JJ]
k:thanks	W9OR
k:thanks _ amount	AHaF
k:thanks _ bill	QCY0
k:thanks _ debit	jJ8:
k:thanks _ money	DhJ<
k:thanks _ new	HMc?
k:thanks _ owed	mJ90
k:thanks _ pay	Y5k"
k:thanks _ we	?H>f
k:thanks _ you	A9TX
k:thanks amount	SDX<
k:thanks amount money	TEX:
k:thanks before	?6P]
k:thanks before pay	9Fe>
k:thanks before you	J:F_
k:thanks pay	J@]E
k:thanks received	iK;9
k:thanks we	3>t:
k:thanks we you	<Hm2
k:thanks you amount	AHaF
k:thanks you bill	RCW2
k:thanks you debit	jJ8:
k:thanks you money	0jFC
k:thanks you new	HMc?
k:thanks you pay	W4k%
k:thanks you we	?H>f
k:trial	'gGI
k:trial _ cancel	L:j3
k:trial _ month	IDm2
k:trial _ paid	BaL9
k:trial _ pay	?:o/
k:trial _ subscri	Hf:=
k:trial _ you	R?VP
k:trial ends	HdU0
k:trial ends subscri	Hf:=
k:trial not	9F^I
k:trial not cancel	L:j3
k:trial not you	A@WT
k:trial pay	G>e<
k:unless	H7If
k:unless _ bill	WDa=
k:unless _ money	]KZ:
k:unless _ not	LLBa
k:unless _ pay	@HVS
k:unless _ you	JJ@_
k:unless cancel	PC?^
k:unless pay	<KaK
k:unless please	:IfB
k:unless we bill	JGaA
k:unless we you	CK>e
k:unless you	Q=YI
k:unless you money	?Oc@
k:valid	<^DR
k:valid _ already	DLHa
k:valid _ amount	R7a9
k:valid _ pay	Jj5F
k:valid _ you	7Y_=
k:valid bill	Gg8@
k:valid by	I:4g
k:valid by already	DLHa
k:valid debit	G<_F
k:valid leave pay	Ki6H
k:valid not	>aMH
k:valid not you	Ja<J
k:valid pay	Wa@<
k:valid within	@Fe<
k:visit	5UPY
k:visit _ amount	;KNY
k:visit _ before	IGd>
k:visit _ bill	CUW?
k:visit _ by	^H?O
k:visit _ cancel	I8aJ
k:visit _ day	FAk5
k:visit _ debit	a=;Y
k:visit _ if	H]P9
k:visit _ money	@ATT
k:visit _ not	URU8
k:visit _ owed	Ca;U
k:visit _ tell	F@aM
k:visit amount	@8YV
k:visit bill	am*0
k:visit by	JF>d
k:visit cancel	C:|%
k:visit cancel day	EAn2
k:visit cancel money	JId?
k:visit cancel not	KDd;
k:visit day	FDj:
k:visit if	FADc
k:visit insurance	eI:>
k:visit money	C;^K
k:visit not	8gR;
k:visit not cancel	I;]J
k:visit pay you	MOb>
k:visit premium	?FQX
k:visit price	A<aB
k:visit refund	EWW>
k:visit we	?_U?
k:visit you not	I?_J
k:visit you tell	IEc@
k:want	4;Qi
k:want _ if	F=cF
k:want _ must	HLc@
k:want _ you	L;f?
k:want by	@JXV
k:want debit	?IXM
k:want debit pay	KM^?
k:want if	F<ZQ
k:want if you	G=]J
k:want must	KH_@
k:want not	SG9^
k:want pay	@KK^
k:want send	KMd<
k:want send you	KMd<
k:want tell	LMAa
k:want we	<ZSK
k:want we not	G]<U
k:want we you	AJcA
k:want you	?>YW
k:want you if	F=eB
k:we _ after	6A_U
k:we _ already	>C_M
k:we _ apply	V?PM
k:we _ before	<OOZ
k:we _ bill	%NjG
k:we _ by	B?bL
k:we _ can	B8U[
k:we _ cancel	=5Hf
k:we _ contract	@@/p
k:we _ dated	?IN[
k:we _ day	aD=V
k:we _ debit	9L]S
k:we _ discount	Ua9Q
k:we _ dunning	IJBa
k:we _ ends	V:QM
k:we _ free	IMBb
k:we _ goeson	GG?b
k:we _ if	Z?GT
k:we _ insurance	i<AD
k:we _ itself	CBcJ
k:we _ not	M@aO
k:we _ owed	NS:]
k:we _ paid	=@XO
k:we _ pay	A:}.
k:we _ period	6JgG
k:we _ permit	_L@H
k:we _ premium	T5aB
k:we _ price	FKDa
k:we _ received	N8TR
k:we _ refund	W8XE
k:we _ rent	aG:S
k:we _ subscri	[F5Y
k:we _ visit	SF:b
k:we _ want	?E?d
k:we _ year	Ya6F
k:we after	?=VT
k:we already	KV2^
k:we already you	QB>Y
k:we amount	WC[?
k:we amount by	QN=_
k:we amount from	^JO8
k:we amount money	Ka:E
k:we amount owed	GG<b
k:we amount pay	EOaD
k:we amount send	FEbF
k:we amount you	aB<N
k:we before	K^,[
k:we before you	bBL?
k:we bill	Nc]'
k:we bill money	=>VV
k:we bill not	1Qk:
k:we bill owed	a?W:
k:we bill pay	UCb8
k:we by	@ES[
k:we by day	FM8i
k:we by money	NO=b
k:we by paid	?Cg;
k:we by pay	AIb?
k:we by we	GLCc
k:we by you	@HSX
k:we can	<GFe
k:we can amount	FGj6
k:we can cancel	MK<a
k:we can you	<ZNL
k:we closed	C9@i
k:we contract	<@^L
k:we cut	<IBf
k:we day	aCGL
k:we day from	LNb>
k:we debit	_8X<
k:we debit money	eOD?
k:we debit send	Q<a:
k:we debit we	hJD9
k:we debit you	a@a"
k:we dunning	5RaG
k:we dunning amount	G^?D
k:we ends	QQ=U
k:we ends debit	<XB[
k:we ends you	UI>W
k:we form	M>JX
k:we form you	>MaM
k:we from	aAS@
k:we from already	?I^I
k:we from pay	:Kl7
k:we goeson	hEB@
k:we goeson you	fL7D
k:we if	c@O<
k:we if debit	dGG9
k:we if from	VIV9
k:we if year	eK?:
k:we insurance	R@aE
k:we insurance you	@Nc<
k:we itself you	MNe;
k:we lateby	[5PN
k:we lateby pay	D8f=
k:we leave	=I=h
k:we money bill	]L>U
k:we money by	M>UR
k:we money debit	>F^V
k:we money from	eI4G
k:we money month	aLAB
k:we money not	BBn3
k:we money owed	B@RX
k:we money pay	@MRT
k:we money permit	aLAA
k:we money you	^D6S
k:we month	i;CD
k:we must	SI;_
k:we must by	EMGa
k:we must money	?HZR
k:we must not	fP/-
k:we must we	=KbE
k:we must you	BL?e
k:we new you	@YGV
k:we not	6KRa
k:we not amount	7aaC
k:we not before	2ZUO
k:we not bill	ABj4
k:we not can	H>_I
k:we not cancel	I?TU
k:we not debit	5EZT
k:we not from	3D[R
k:we not goeson	UI@Y
k:we not lateby	KaC@
k:we not money	4:Oa
k:we not owed	[S2R
k:we not pay	OFb<
k:we not please	9VKS
k:we not received	7A[P
k:we not send	9ATS
k:we not tell	F?ZN
k:we not we	=QMT
k:we not year	_D:V
k:we not you	%W[Q
k:we owed	Z<c9
k:we owed money	gGE:
k:we owed not	?@cL
k:we owed you	a8JL
k:we paid	N<b=
k:we pay	R>XL
k:we pay amount	aK8[
k:we pay bill	5E]R
k:we pay debit	CJi9
k:we pay from	aMBH
k:we pay month	?NXW
k:we pay not	;JeG
k:we pay subscri	bJ;G
k:we pay within	LO9g
k:we pay you	MTU=
k:we period	g>7?
k:we permit	<H8h
k:we please money	9Ev-
k:we please not	dF8N
k:we please pay	8JaS
k:we please we	GIaB
k:we please you	cE6U
k:we premium	Ia_3
k:we premium refund	bB=O
k:we premium you	TIR?
k:we price	e;=L
k:we received by	EIl3
k:we received money	6H^Y
k:we received pay	MG^/
k:we received you	T;GZ
k:we refund	JGk1
k:we refund amount	aDK@
k:we refund you	KGe;
k:we rent	QQa<
k:we send	Bl>K
k:we send amount	?LZU
k:we send money	Qg:3
k:we send within	HEk5
k:we subscri	?D7l
k:we tell	/eQK
k:we tell before	KLc>
k:we tell within	PMaA
k:we tell you	16iI
k:we thanks you	GJ<b
k:we visit	@<>g
k:we want	==;h
k:we week	EH<e
k:we within	ZA6a
k:we year	):cQ
k:we year you	9GcF
k:we you after	?MbL
k:we you apply	BEaJ
k:we you before	>GLZ
k:we you bill	4UcC
k:we you by	DG@c
k:we you day	CLCc
k:we you discount	WaF?
k:we you ends	:LcE
k:we you insurance	j>@@
k:we you lateby	IE@d
k:we you money	S5GV
k:we you not	K@RW
k:we you owed	BdEQ
k:we you please	_JU5
k:we you premium	;>RY
k:we you refund	;Am:
k:we you send	YQ?U
k:we you subscri	DLBa
k:we you want	@FAb
k:we you we	P8VR
k:we you year	<=]S
k:week	=>Ap
k:week _ debit	HLc?
k:week _ not	^K=Y
k:week _ owed	CKe>
k:week before	9CaO
k:week by	cJ5J
k:week from	OH:[
k:week month	YO]<
k:week owed	RH?Z
k:week rent	INc>
k:week you	VG=]
k:within _ after	CGGa
k:within _ before	aFK>
k:within _ bill	[]17
k:within _ can	NFg:
k:within _ debit	KMd<
k:within _ from	FJ3l
k:within _ instalment	aNM8
k:within _ month	LM@^
k:within _ must	GHl4
k:within _ not	@[QJ
k:within _ pay	@I?e
k:within _ tell	IG>c
k:within _ we	<_^=
k:within _ you	:KaN
k:within after	OMAa
k:within amount	G:YS
k:within apply	aD6Q
k:within cancel	B_=S
k:within dated	NN9g
k:within day	>HYR
k:within day from	IL>b
k:within day must	GHl4
k:within day pay	LN9e
k:within day we	IKh8
k:within day you	GI=f
k:within debit	LL_>
k:within guarantee	Zg(.
k:within guarantee bill	aY2:
k:within lateby month	LM@^
k:within month	?B@j
k:within month after	KL9f
k:within month not	EMd<
k:within month you	IHc@
k:within not	9Th5
k:within owed	Ba>C
k:within received	JIc;
k:within received you	JId9
k:within tell	NH=c
k:within thanks	@D_E
k:within thanks you	@D_E
k:within we	W;k-
k:within week	?BGc
k:within week by	KN@_
k:within week from	JM?a
k:within year	FJ:f
k:within you	I9ZO
k:within you instalment	aNM8
k:year	FAJc
k:year _ amount	SJa>
k:year _ apply	Ic<C
k:year _ by	_D^7
k:year _ cancel	LMBa
k:year _ debit	kHK3
k:year _ from	dLD:
k:year _ instalment	GIk3
k:year _ itself	@LAd
k:year _ lateby	HJ;f
k:year _ must	JOd<
k:year _ new	TAa=
k:year _ not	Q^7Z
k:year _ pay	:;aO
k:year _ please	<RQQ
k:year _ renew	<HP_
k:year _ send	E0Qa
k:year _ we	N??a
k:year _ you	>TRS
k:year after	BF.r
k:year already	4FbL
k:year amount	V1IU
k:year amount money	:EW]
k:year before	/?XS
k:year bill	AlK;
k:year by	=Aj;
k:year debit	T@b=
k:year debit money	=L@f
k:year dunning	8Ak6
k:year ends	6b.S
k:year from	I>ZP
k:year from you	5=eL
k:year guarantee	?;1o
k:year insurance	bD=O
k:year itself	:@WW
k:year money	]C5a
k:year money owed	_NK>
k:year month	9GNa
k:year not	,Vi8
k:year not apply	Jd>>
k:year paid	mD1A
k:year pay	E>L]
k:year please	>^N=
k:year premium	W:RL
k:year premium money	HL@b
k:year price	Z?7T
k:year rent	ZI,]
k:year subscri	aTIA
k:year unless	JM@a
k:year we by	JLc=
k:year we paid	]LV5
k:year you money	@F[P
k:year you not	W^D=
k:year you owed	GKb@
k:year you please	?RNR
k:year you send	TBc8
k:you _ after	F5k>
k:you _ bill	OLa9
k:you _ cancel	?JdH
k:you _ closed	aIGI
k:you _ confirm	I?e>
k:you _ cut	>@]S
k:you _ dated	8Sg<
k:you _ debit	T@aC
k:you _ dunning	09r=
k:you _ free	=NaD
k:you _ from	BGeG
k:you _ goeson	Q6J[
k:you _ guarantee	RC@Z
k:you _ instalment	C>eK
k:you _ insurance	^<@V
k:you _ itself	SEa=
k:you _ lateby	B@WV
k:you _ must	EaJQ
k:you _ new	5Z[G
k:you _ notice	Fa7b
k:you _ paid	ZHU;
k:you _ pay	GIbF
k:you _ permit	cB@H
k:you _ please	FTd9
k:you _ premium	R8c@
k:you _ refund	R=c@
k:you _ rent	TCb9
k:you _ send	RI^?
k:you _ starts	CFfI
k:you _ subscri	Z?b9
k:you _ tell	aRN@
k:you _ thanks	5D1p
k:you _ unless	1BaX
k:you _ visit	[M<Q
k:you _ we	aUP=
k:you _ week	PGi:
k:you _ you	YE]@
k:you after	K@j;
k:you after pay	_EW(
k:you after send	GCi7
k:you after you	>GLa
k:you already	Q7SU
k:you already debit	@Ne=
k:you already ends	dO<F
k:you already month	_N7V
k:you already not	+OaP
k:you already owed	3HkA
k:you already paid	o7L8
k:you already pay	WHQ<
k:you already we	cM<N
k:you already you	?4s.
k:you amount	aJX4
k:you amount already	aQL2
k:you amount bill	dH3Q
k:you amount itself	PJa>
k:you amount lateby	?BeA
k:you amount money	g:BF
k:you amount paid	cOA?
k:you amount pay	?MN]
k:you amount we	=7t1
k:you amount within	KM?a
k:you amount you	<aOR
k:you apply amount	GaF9
k:you apply not	A8dB
k:you apply pay	EV:a
k:you apply premium	NKe<
k:you before ends	NOa@
k:you before if	^L=Y
k:you before insurance	cIA;
k:you before money	ZL]?
k:you before pay	U;RG
k:you before we	_^+I
k:you before year	VBf0
k:you before you	S5D_
k:you bill after	=IcE
k:you bill apply	ELcG
k:you bill before	5IgK
k:you bill by	DLaB
k:you bill cancel	BeP&
k:you bill day	B=_K
k:you bill ends	[UJ<
k:you bill from	S?GX
k:you bill goeson	ECe;
k:you bill if	_E9[
k:you bill lateby	KFf;
k:you bill money	W?1k
k:you bill owed	(<r>
k:you bill paid	G7h6
k:you bill pay	S6aB
k:you bill refund	EGi6
k:you bill subscri	aEC?
k:you bill tell	U@SJ
k:you bill we	6aTA
k:you bill year	=ATS
k:you bill you	Q@m4
k:you by	:QWR
k:you by amount	EJ>c
k:you by ends	DM=g
k:you by itself	aGN=
k:you by pay	DH6k
k:you by we	EcU;
k:you by you	KKAa
k:you can	?N^L
k:you can not	D<Fa
k:you can pay	4=fI
k:you can premium	@E^F
k:you can send	JJl1
k:you can subscri	GLf;
k:you can visit	aGP=
k:you can we	DeF=
k:you can you	7OQS
k:you cancel	6[[C
k:you cancel after	E6m7
k:you cancel before	Ua=>
k:you cancel by	EEk5
k:you cancel not	?WTH
k:you cancel you	@U^@
k:you closed	.UYO
k:you closed you	BE:f
k:you contract	-OV_
k:you contract cancel	E?gB
k:you contract ends	HZ?U
k:you contract not	OKa?
k:you contract you	A_T8
k:you cut	J2VR
k:you cut you	Q=RN
k:you dated ends	bNG9
k:you dated lateby	CHaF
k:you dated you	9EAh
k:you day	aO?N
k:you day cancel	KKg7
k:you day we	@Gg<
k:you debit	PAcB
k:you debit already	[EM3
k:you debit amount	MIb6
k:you debit bill	5JiH
k:you debit can	FHk4
k:you debit day	hL:@
k:you debit ends	DCfD
k:you debit form	[MO7
k:you debit from	7IdS
k:you debit itself	EDi"
k:you debit money	ZCZ8
k:you debit new	EIcA
k:you debit not	O<aC
k:you debit notice	LaBE
k:you debit permit	cJ9G
k:you debit please	GKa?
k:you debit starts	EMaD
k:you debit tell	_8CL
k:you debit we	Z>KI
k:you deliver	_CW7
k:you deliver pay	IMd<
k:you deliver you	_IL6
k:you dunning	e5CL
k:you dunning free	EDb>
k:you ends please	>Ji<
k:you ends you	9IZS
k:you form money	=Ng=
k:you form you	BLi9
k:you free trial	NKb?
k:you from day	^I=X
k:you from you	eCHE
k:you goeson	86Qe
k:you goeson not	GIa@
k:you goeson owed	=GH^
k:you goeson we	DE@a
k:you goeson you	@Jf?
k:you guarantee	]9IR
k:you guarantee money	]NR8
k:you guarantee you	dE=;
k:you if already	;E_K
k:you if bill	@Fg;
k:you if debit	bJP7
k:you if money	EM>b
k:you if not	<UMU
k:you if pay	9DFa
k:you if you	]<OH
k:you instalment	e?]1
k:you instalment amount	DGb>
k:you instalment debit	^LK>
k:you instalment from	TIX<
k:you instalment money	FBaB
k:you instalment not	Z>U;
k:you instalment you	bG9T
k:you insurance already	SG4a
k:you insurance amount	]D@T
k:you insurance bill	b9R+
k:you insurance cancel	>KdE
k:you insurance dunning	?JaJ
k:you insurance from	Kb;A
k:you insurance if	7IKc
k:you insurance instalment	aMH?
k:you insurance leave	RK;X
k:you insurance money	/CR_
k:you insurance not	IEc5
k:you insurance pay	[<X8
k:you insurance renew	AJ?e
k:you insurance tell	JNAa
k:you insurance we	^EQ5
k:you insurance you	M@WO
k:you itself	W?KP
k:you itself bill	?Ic?
k:you itself debit	BLl1
k:you itself money	eN:@
k:you itself pay	NM]=
k:you lateby	)B]_
k:you lateby bill	"AvD
k:you lateby by	GO@a
k:you lateby if	NNe;
k:you leave from	@KaD
k:you money	?_WE
k:you money already	KNb@
k:you money before	EHCa
k:you money bill	P;a;
k:you money by	HM;h
k:you money debit	aK>K
k:you money ends	DLCa
k:you money from	AEj5
k:you money month	Q^R:
k:you money not	cWBA
k:you money owed	4EZR
k:you money paid	>MaS
k:you money pay	KXa(
k:you money please	E[a3
k:you money price	IK?b
k:you money refund	b:V1
k:you money send	_HL?
k:you money we	Q=c8
k:you money week	]O@G
k:you money year	[K9S
k:you money you	NAl9
k:you month	WM2[
k:you month after	EIaA
k:you month itself	^Ma-
k:you month not	RB5_
k:you month paid	XKO<
k:you month we	Ga>P
k:you must	G;VV
k:you must amount	ANd?
k:you must money	;AdD
k:you must not	hK8>
k:you must pay	8;aR
k:you must refund	D@ST
k:you must tell	GKb?
k:you must we	?G@e
k:you new amount	5HaO
k:you new bill	1UaG
k:you new day	aGEE
k:you new debit	lDA-
k:you new ends	MK[=
k:you new from	NGc7
k:you new month	7IJc
k:you new not	a@>U
k:you new owed	aCT=
k:you new pay	<DP[
k:you new premium	WG>a
k:you new refund	fD><
k:you new rent	@I_J
k:you new visit	=CCd
k:you new we	AJ?b
k:you new year	RB8a
k:you new you	aAPB
k:you not before	SR;Z
k:you not bill	1aY?
k:you not cancel	O?i<
k:you not closed	bQ96
k:you not cut	F@w%
k:you not dated	4Ei:
k:you not day	?B_I
k:you not debit	-3mH
k:you not goeson	JE?b
k:you not if	?WWA
k:you not instalment	II_@
k:you not insurance	@>Ha
k:you not itself	;C?c
k:you not must	OgH?
k:you not owed	cW<D
k:you not paid	4PSX
k:you not pay	1aVJ
k:you not permit	HLf:
k:you not please	>Dh@
k:you not premium	<FdE
k:you not price	XWI@
k:you not refund	A:m-
k:you not renew	?P]G
k:you not rent	@KaD
k:you not subscri	ONb@
k:you not tell	@BXR
k:you not visit	W^C?
k:you not we	N<]M
k:you not year	HFa?
k:you offer	V9SK
k:you owed	>R[L
k:you owed bill	@GUU
k:you owed by	6LdM
k:you owed cancel	D:]O
k:you owed dated	aLCC
k:you owed if	[G=Y
k:you owed money	G@N[
k:you owed not	-s7K
k:you owed pay	aL9a
k:you owed please	aGV5
k:you owed refund	HNg;
k:you owed starts	BMi;
k:you owed we	]5PE
k:you owed you	F<cC
k:you paid	a;S=
k:you paid already	PJT>
k:you paid bill	L6c3
k:you paid by	cJ?F
k:you paid not	<CeA
k:you paid subscri	[JQ?
k:you paid we	EIc;
k:you pay already	eH;I
k:you pay amount	@?^P
k:you pay before	J?c?
k:you pay bill	p=>>
k:you pay by	dH?N
k:you pay can	aL@D
k:you pay dated	:Kf=
k:you pay debit	Q<SK
k:you pay ends	dCC@
k:you pay form	BLg=
k:you pay from	[L8Z
k:you pay goeson	Z>OE
k:you pay if	aKP@
k:you pay instalment	3H]T
k:you pay itself	iM9B
k:you pay lateby	3HGd
k:you pay month	WLZ:
k:you pay not	g@DC
k:you pay permit	aKD=
k:you pay please	:>VW
k:you pay premium	Z@BT
k:you pay received	lAI+
k:you pay send	8_W:
k:you pay subscri	?LYN
k:you pay tell	R0VK
k:you pay we	d?R@
k:you pay within	FIcA
k:you pay you	[=]:
k:you period	H>=k
k:you period money	DLDa
k:you period not	bFD8
k:you permit	gA@F
k:you permit ends	@NU[
k:you permit from	<GcI
k:you please amount	G=aP
k:you please before	HEi8
k:you please bill	eM:B
k:you please money	ELd?
k:you please not	Dm/N
k:you please pay	3AX[
k:you please send	F>WT
k:you please year	EKh<
k:you please you	JWb*
k:you premium	]NS7
k:you premium already	YAS9
k:you premium bill	gE<9
k:you premium day	fEB6
k:you premium debit	YCW2
k:you premium money	H?Gb
k:you premium owed	CB:g
k:you premium pay	UHa8
k:you premium period	a7OB
k:you premium year	TgC0
k:you premium you	a=KF
k:you price	7XVM
k:you price money	GL?a
k:you price year	EIh7
k:you received	UeD>
k:you received before	FMaD
k:you received bill	a87^
k:you received new	<j8B
k:you received not	>aDL
k:you received pay	>Dm1
k:you received refund	K^O;
k:you received tell	jB5=
k:you received we	[f41
k:you received you	K;aD
k:you refund	QHb4
k:you refund amount	aBQ?
k:you refund bill	K?TR
k:you refund by	PTV>
k:you refund debit	^JL9
k:you refund money	SdC;
k:you refund not	=Pk1
k:you refund pay	b<M0
k:you refund received	@Gd>
k:you refund you	D=j@
k:you renew	f<6N
k:you rent	VN@S
k:you rent before	KNa>
k:you rent bill	@I^H
k:you rent money	RK=_
k:you rent owed	CKc@
k:you send bill	JbI2
k:you send debit	aLL>
k:you send money	>@]K
k:you send not	aE^:
k:you send owed	>BH^
k:you send pay	?@p/
k:you send please	AX_0
k:you send you	T9PQ
k:you subscri by	GNaA
k:you subscri cancel	FI<b
k:you subscri debit	>L[M
k:you subscri ends	CNCc
k:you subscri not	Z?;]
k:you subscri pay	MFa8
k:you subscri renew	Q@SK
k:you subscri year	=]TB
k:you subscri you	PAc1
k:you tell already	XHV<
k:you tell before	AFc?
k:you tell debit	=aZ?
k:you tell ends	FCaF
k:you tell money	:<k=
k:you tell new	AIb?
k:you tell not	;AaL
k:you tell please	IWV8
k:you tell premium	XFX?
k:you tell price	GDd=
k:you tell year	FF?b
k:you tell you	U5<i
k:you thanks	6@Ic
k:you trial	@=XU
k:you valid	Q3TX
k:you want	7?Ee
k:you want we	DMd?
k:you we amount	[@HR
k:you we before	?d;?
k:you we bill	>bQB
k:you we by	FJ=d
k:you we closed	TI=]
k:you we debit	E?SW
k:you we dunning	E>l1
k:you we ends	_KU;
k:you we form	:KaM
k:you we money	Q=XK
k:you we month	aNIA
k:you we must	9BQa
k:you we new	8YYN
k:you we not	m:4M
k:you we owed	:Kp.
k:you we paid	cK@D
k:you we pay	fBA@
k:you we please	>GPW
k:you we tell	2eX8
k:you we year	;DOX
k:you week	KC8f
k:you within day	?Td=
k:you within we	]@OD
k:you year	OK<a
k:you year amount	d?E?
k:you year new	JKc;
k:you year not	6Ua<
k:you year owed	ZMY;
k:you year premium	^DO<
k:you year subscri	aKBD
k:you year you	7AaO
kaart	1j<S
kachel	F]@I
kaltmiete	9A?g
kam	97hC
kam nach	IHe8
kamer	J8[P
kamp	;5^R
kampgeld	?4cJ
kan	19Ng
kan _ aan	AKBa
kan _ de	A=dD
kan _ mijn	?DYJ
kan aan	GNaA
kan aan de	GNaA
kan binnen	MM>c
kan in	4G^U
kan je	H<m/
kan niet	;AWT
kan ook	;G=e
kan tot	[GZ?
kan tot en	WN?N
kan u	KI@_
kan via	9ATQ
kan via mijn	?DYJ
kann	6BS[
kann _ angeordnet	LK@a
kann auch	<Gq.
kann die	DMb@
kann erzwingungshaft	LK@a
kann erzwingungshaft angeordnet	LK@a
kann nur	NOe;
kanton	AAg;
kantoor	A:Le
kantoor is	BBAd
kapper	=>Af
karim	?@Bf
karte _ #	ag1)
karte bezahlt	iM7>
karte die	_L>Q
kartenkonto	:aS<
kartenzahlung	i:F.
kas	c:JD
kas #	^BY1
kassa	Y8]7
kassa #	LAa7
kasse	Sc]"
kasse #	Vs0&
kasse nicht	=@h4
kassel	=>?k
kassenwart	8<Y_
kassenzeichen	4O=k
kassenzeichen #	;>Bh
kassier	Y>HO
kassierer	@HAa
kassiert	x7//
kater	898o
kaufbetrag	F@@a
kaufbetrag #	F@@a
kaufbetrag # ¤	F@@a
kaufbetrag _ ¤	F@@a
kaufprei	C>@d
kaufprei #	FAAa
kaufprei # ¤	FAAa
kaufprei _ ¤	FAAa
kaufvertrag	?D^J
kaution	d-]/
kaution :	;HVN
kaution : #	;HVN
kaution _ #	3FPX
kaution einbehalten	aG@D
kaution verrechnet	p9I*
kaution wird	:AcI
kaution wurde	HC]8
kd	=9@k
keep	@MKa
keep _ #	^L@G
keep _ invoice	U;X@
keep _ part	C:f?
keep _ portion	B6m>
keep _ us	[JN?
keep _ you	YKR?
keep _ your	EU]3
keep for you	YKR?
keep for your	EU]3
keep it	TXQ:
keep this	4QXS
keep this invoice	U;X@
keep this part	C:f?
keep this portion	B6m>
keep with	[JN?
keep with us	[JN?
keep your	?JEa
keep ¤	^L@G
keep ¤ #	^L@G
keer	X7TI
keer _ te	_>>U
keer af	aG<J
keer niet	]>O>
kehrung	:=Ag
kein _ fällig	cZ1.
kein _ lastschriftmandat	LMj4
kein _ mandat	1>SZ
kein bankeinzug	4Ij9
kein einziehungsauftrag	>Bo*
kein gültiger	HaF@
kein lastschriftmandat	??:h
kein sepa	2?XV
kein sepa lastschriftmandat	LMj4
kein sepa mandat	1>SZ
keine	XaS"
keine _ erforderlich	Di9E
keine _ mehr	WOR:
keine _ nötig	YS<H
keine _ rechnung	Jd9D
keine _ wirkung	=>YP
keine abbuchung	IGg>
keine aufschiebende	=>YP
keine aufschiebende wirkung	=>YP
keine einzahlung	c>@G
keine erneute	@h6E
keine forderung	KhG3
keine gültige	>>d6
keine kosten	Ya86
keine lastschrift	CLcC
keine nachzahlung	v=+.
keine rechnung	:~"7
keine zahlung	DMg"
keine zahlung erforderlich	1m<G
keine zahlungsaufforderung	;|"?
keinen	*5nH
keinen _ mehr	<HaM
keinen termin	FLc>
keinen termin mehr	FLc>
keinen zahlungseingang	C<^I
keiner	o=03
keller	;?Bh
kenmerk	]?7L
kenmerk _ #	aA9I
kenntni	i>:>
kennzeichen	79Kk
kenteken	3<cO
kenteken _ #	>H>d
kept	dC8I
kept _ from	fI=<
kept back	fI=<
kept back from	fI=<
kerbrat	8><o
kettle	FEHa
keuken	D;Fg
kevin	@=Cf
key	=B:h
key deposit	AHAa
kfz	@?7j
kg	2:9q
ki	AHJa
kilometer	EHEb
kilometer :	EHEb
kilometer : #	EHEb
kilometer _ #	EHEb
kilométrage	@C?c
kind	Ol#9
kind :	=;Ch
kinderopvang	B@Ad
kindly _ by	9CcC
kindly _ the	^F;R
kindly _ to	K_I@
kindly disregard	aY><
kindly do	]H>T
kindly pay	KMBa
kindly settle	9BaL
kindly settle by	;D^H
kirchensteuer	aBI6
kit	]74S
kita	V7OR
kita gebühr	TC[9
kitchen	<??i
kittiwake	>JKf
kl	9CAn
klaar	B3]P
klaar _ de	CC?b
klaar op	AJDa
klacht	@DNX
klant	'M]Z
klant #	CBAe
klanten	:DcH
klanten met	?GaO
klantnr	?@Bg
klantnr #	ADDc
klantnummer	7?Cg
klarna	<?w'
klasse	>=Aj
klavier	@BGc
klein	<;?j
kleine	B@Cc
kleingartenverein	B@Cc
kliko	WL]8
klinikum	B?Bb
klm	=JCa
klm #	=JCa
klopt	I@PW
klus	=s2:
km	;A<q
km #	GGGa
km _ #	CCEf
km h	FHDc
knippen	^==P
knock	Y>>U
know	M<3i
koffie	>C=g
komen	7]4c
komen _ vervallen	=eH9
komen te	=eH9
komen te vervallen	=eH9
kommt	JP7a
komt	%W_L
komt _ #	;=;i
komt _ de	;;fD
komt _ vervallen	GbC=
komt in	B@c=
komt in de	B@c=
komt nog	D^^1
komt te	GbC=
komt te vervallen	GbC=
komt voor	:JeA
kon	1<gM
kon _ #	:EX]
kon niet	<Ae=
konden	5FdN
konden _ bedrag	@Hd@
konden dit	BLbG
konden dit bedrag	BLbG
konijn	>;@h
konnte	6;aL
konnte _ #	BFe9
konnte _ belastet	CKa@
konnte am	BFe9
konnte am #	BFe9
konnte nicht	;=SV
konnte nicht belastet	CKa@
konnten	4;q;
konnten _ keinen	7>m5
konnten wir	@@cG
kontant	^BY1
konten	cHB:
konto	i:ID
konto #	e?D>
konto _ #	K@9_
konto _ an	=K:f
konto _ ausgeglichen	aB/U
konto _ bitte	aFEE
konto _ der	gLDN
konto _ eltern	aIB?
konto _ gedeckt	=LbF
konto _ nicht	%>aT
konto _ werden	@KHa
konto ab	XDU=
konto abbuchen	4Hb]
konto abgebucht	gFE7
konto am	CK7a
konto am #	CK7a
konto at	kIE3
konto at #	kIE3
konto aus	=A^P
konto bei	bEHB
konto bei der	gLDN
konto de	iIK2
konto de #	iIK2
konto der	TH^8
konto eingezogen	UG@Z
konto erloschen	<Ch5
konto ist	S9PO
konto ist ausgeglichen	hF9:
konto ist nicht	%>aT
konto nicht	9CEa
konto wird	dMF:
konto zahlbar	=K:f
konto zahlbar an	=K:f
kontoauszug	6;Sa
kontoführungsentgelt	aLEB
kontoführungsentgelt #	aLEB
kontoinhaber	GIl3
kontostand	;ACd
kontostand #	;ACd
koos	=Ck8
kopie	DdY/
kopie _ betalen	9k:;
kopie _ de	=3q5
kopie _ deze	GJc>
kopie _ een	HDf5
kopie _ eigen	Jc=C
kopie _ ihre	7VWI
kopie _ noch	FCd;
kopie _ uw	6mL2
kopie der	EHaC
kopie für	3NNa
kopie für ihre	7VWI
kopie niet	9k:;
kopie niet betalen	9k:;
kopie van	4#|D
kopie van de	>3r.
kopie van deze	GJc>
kopie van een	HDf5
kopie voor	7t.>
kopie voor eigen	Jc=C
kopie voor uw	8n4B
kopiefactuur	>2x*
kopiefactuur nog	CFk5
kopiefactuur origineel	II_?
kopiergeld	?CCf
korrekturrechnung	>+r4
korrigierte	7Hk1
korrigierte fassung	:Nd4
korrigierte rechnung	EAaE
kort	"Wj:
kort #	@jD0
kort # %	@jD0
kort _ %	@jD0
kort _ zero	1&s;
kort ¤	1&s;
kort ¤ zero	1&s;
kost	45YS
kosteloo	2pK*
kosteloo annuleren	KCf:
kosten #	:C^I
kosten _ de	a:Q5
kosten _ die	^>7V
kosten _ het	:;Ga
kosten _ ihre	Z@T-
kosten _ incasso	AJb@
kosten _ reken	]V;?
kosten _ verfahren	W?X5
kosten _ voor	7=m5
kosten _ ¤	@@9i
kosten daarvan	?<7h
kosten des	[?U3
kosten des verfahren	W?X5
kosten mislukte	AJb@
kosten mislukte incasso	AJb@
kosten te	JJ?a
kosten trägt	P?b2
kosten trägt ihre	TIT:
kosten van	85WY
kosten van het	:;Ga
kosten voor	j9D2
kosten voor de	Y?W9
kosten zijn	G[U>
kosten zijn voor	<Df>
kosten übernimmt	a;M4
kosten übernimmt ihre	XBS5
kostenberechnung	:d3G
kostenlo	>_N>
kostennote	X9ET
kostenrechnung	954k
kostenstelle	410q
kostenträger	p213
kostenträger :	p213
kostenvoranschlag	4jZ+
kostenvoranschlag _ rechnung	Ib?H
kostenvoranschlag keine	Ib?H
kostenvoranschlag keine rechnung	Ib?H
kostenübernahme	K<c2
kostenübernahme durch	5DgB
kostet	?@7k
kowalchuk	B<Bc
kr	J=8c
kr #	VC:R
kr # #	=FFb
kr _ #	9EGg
kr by	BMOa
kr by #	BMOa
kraamzorg	G@G_
kraftfahrzeugsteuer	P>XS
krankenkasse	I)VX
krankenkasse _ für	d?=G
krankenkasse _ übernommen	4Cr)
krankenkasse abgerechnet	RBa?
krankenkasse bezahlt	aEBI
krankenkasse ein	@F[M
krankenkasse erstattet	GGd@
krankenkasse nicht	:@M[
krankenkasse nicht übernommen	@Fl-
krankenkasse zahlt	aNAD
krankenversicherung	A=QW
kratten	EKJa
kredietkaart	c-d5
kredietkaart #	C3h=
kredit	HDeD
kreditinstitut	2?m2
kreditkarte	b6a/
kreditkarte #	h>U2
kreditkarte # abgelehnt	>H_E
kreditkarte # wurde	VEW@
kreditkarte _ #	_FK@
kreditkarte _ abgelehnt	>H_E
kreditkarte _ am	RDZ=
kreditkarte _ paypal	>Jf8
kreditkarte _ wurde	VEW@
kreditkarte _ xxxx	UAS>
kreditkarte abgelehnt	7EbE
kreditkarte belastet	hH6G
kreditkarte ist	OCV9
kreditkarte mit	XHT@
kreditkarte oder	>Jf8
kreditkarte oder paypal	>Jf8
kreditkarte visa	UAS>
kreditkarte visa xxxx	UAS>
kregen	:CaM
krijgt	bHS;
krijgt _ #	^DR=
krijgt _ een	MO>a
krijgt _ geen	_?V4
krijgt _ kwijtscheld	B_I>
krijgt _ nieuwe	Aa>O
krijgt _ ons	>MFa
krijgt _ terug	=B^L
krijgt _ zelf	>McE
krijgt deze	d>@D
krijgt dit	c9EE
krijgt een	?YQQ
krijgt een nieuwe	Aa>O
krijgt geen	A?YQ
krijgt u	E>l8
krijgt u een	MO>a
krijgt u geld	MOa?
krijgt u terug	=B^L
krijgt u zelf	>McE
krijgt van	>MFa
krijgt van ons	>MFa
krijgt ¤	aID=
krijgt ¤ #	aID=
kroon	P=?Z
ksh	/61|
ksh #	9C6v
ksh # :	>OOb
ksh _ :	>OOb
kulanz	)oQ#
kulanz _ berechnung	IcA;
kulanz erlassen	Ic<C
kulanz ohne	IcA;
kulanz ohne berechnung	IcA;
kunde	;;X^
kunde #	?BAi
kunden	);nI
kunden _ bankeinzug	>Fe:
kundenkonto	[;PH
kundenkonto _ #	>FCe
kundenkonto ist	^A[4
kundennr	>@Fb
kundennr #	>@Fb
kundennummer	8=P]
kundennummer #	:GGi
kundennummer bei	HI@a
kundenportal	8Mi7
kunnen	6:SZ
kunt	9XYF
kunt _ betalen	NNb>
kunt _ binnen	OMaA
kunt _ de	@@g=
kunt _ deze	FAk=
kunt _ geen	Kd@;
kunt _ weggooien	EdL2
kunt deze	B]P7
kunt ook	BDc<
kunt u binnen	OMaA
kunt u deze	FAk=
kunt u geen	Kd@;
kunt u weggooien	HWW8
kurs	P6VN
kurs _ bezahlt	PJa:
kurs _ dein	VHQ;
kurs ist	PJa:
kurs ist bezahlt	PJa:
kurs zahlt	VHQ;
kurs zahlt dein	VHQ;
kursbeginn	F@ZR
kursgebühr	SIe3
kurtaxe	FGJa
kv	=8<j
kv _ #	E>Ag
kva	E>Ec
kvg	B@8h
kvk	:>>l
kvk #	=DDf
kw	?C?k
kw #	EGGa
kwam _ laat	DHb@
kwam te	DHb@
kwam te laat	DHb@
kwartaal	K=^F
kwartaal is	YCS7
kwh	:A;v
kwh :	GJDa
kwh : #	GJDa
kwh _ #	GIDa
kwh teruggeleverd	FJaA
kwh used	LI8d
kwijt	0o99
kwijtgescholden	:~T"
kwijtgescholden _ hoeft	aBR@
kwijtgescholden u	aBR@
kwijtgescholden u hoeft	aBR@
kwijtscheld	"cm'
kwijtscheld _ afgewezen	I<bB
kwijtscheld _ de	CaN=
kwijtscheld _ het	F1n:
kwijtscheld _ voor	8m53
kwijtscheld afgewezen	A.m5
kwijtscheld is	FP^9
kwijtscheld is afgewezen	I<bB
kwijtscheld u	@Wc9
kwijtscheld van	CaN=
kwijtscheld van de	CaN=
kwijtscheld verleend	+z>3
kwitantie	L>_B
kx	DFIa
kx #	DFIa
käufer	VEV=
können _ der	HHb=
können _ leider	O=h5
können _ steuerlich	F=QU
können sie	S_8M
können sie steuerlich	F=QU
können wir	D1eJ
können wir leider	O=h5
küche	>AEe
kümmern	XIS=
kündigen	;6Eg
kündigen _ den	GC@b
kündigen wir	A@9h
kündigung	J3Ai
kündigung _ unbezahlter	KAaB
kündigung _ wir	@EPV
kündigung _ zahlungsrückstand	HCd<
kündigung wegen	F<h9
kündigung wegen unbezahlter	KAaB
kündigung wegen zahlungsrückstand	HCd<
künftig	9F]S
künftig bequem	>Ih2
künftig den	GKaA
künftige	PMX>
kč	9EJk
l	8X6_
l #	4dEH
l # #	8a4G
l _ #	4^4J
l'abbonamento	Y<PJ
l'abbonamento _ è	>FTU
l'abbonamento si è	>FTU
l'abonnement	bG>E
l'acconto	/9eF
l'acconto _ #	6Gi9
l'acompte	<HcA
l'acompte versé	@Id>
l'action	@Dn4
l'addebito	H@s+
l'addebito _ #	BNp1
l'addebito _ conto	@BcH
l'addebito _ insoluto	aGL=
l'addebito _ non	>MdB
l'addebito _ sul	@KdB
l'addebito _ suo	9Il@
l'addebito _ ¤	WGW9
l'addebito automatico	7Ll<
l'addebito del	CLi3
l'addebito del #	GNk4
l'addebito della	;J[Q
l'addebito di ¤	WGW9
l'addebito diretto	4Du1
l'addebito non	cLA<
l'addebito sul	8Gl:
l'addebito sul suo	7Jo@
l'addebito tornato	aGL=
l'addebito tornato insoluto	aGL=
l'addizionale	NH^?
l'administration	H[[:
l'agrafer	ILBc
l'aide	L<]H
l'aide _ logement	<EZR
l'aide au	<EZR
l'aide au logement	<EZR
l'altra	1@q0
l'altra metà	:Ei4
l'amende minorée	EHn2
l'amministratore	[;8W
l'an	Z?9Y
l'anno	aJS=
l'app	8EWV
l'app io	>MaI
l'apparecchio	WEW7
l'apparecchio _ giulia	WEW7
l'apparecchio di	WEW7
l'apparecchio di giulia	WEW7
l'arrivée	QHW=
l'artisan	]>d2
l'assemblée	ECCb
l'assicurazione	O9_C
l'assicurazione _ rimborsa	8FV]
l'assicurazione _ rimborsato	YEU:
l'assicurazione copre	FOaB
l'assicurazione ha	WEX:
l'assicurazione ha rimborsato	YEU:
l'association	G_@D
l'assurance	G;WS
l'assurance maladie	HFaE
l'assureur	Q?FR
l'assuré	6Do8
l'atelier	EG@a
l'attendon	ALc=
l'attestation	<FdH
l'auto	eL>=
l'autorizzazione	YKL?
l'autre	BKaD
l'autre _ est	BKaD
l'autre moitié	BKaD
l'autre moitié est	BKaD
l'avance :	LKi7
l'avance _ facturée	JFa?
l'avance est facturée	JFa?
l'avis	=TDY
l'avis :	CKBc
l'avis : #	CKBc
l'avis _ #	CKBc
l'avoir	OaN9
l'avoir _ #	9dQ:
l'avviso	>YPK
l'azienda	eWB0
l'eau	3[=]
l'employeur	o4<0
l'enfant	DK@b
l'entrée	[G>T
l'envoi	=IEe
l'esecuzione	?DTV
l'esenzione	?hJ0
l'esenzione _ ticket	GZR:
l'expert	XCa;
l'expédition	aE;B
l'hiver	>I?a
l'hébergement	WHU@
l'hébergement _ mme	WHU@
l'hébergement de	WHU@
l'hébergement de mme	WHU@
l'hôpital	eEF?
l'ignorer	DP]7
l'importo	RLc+
l'importo _ addebitato	aJDG
l'importo _ cui	YHR>
l'importo _ da	>MdD
l'importo _ già	OEW@
l'importo _ il	KK9h
l'importo _ stato	hC5H
l'importo _ ¤	aM@I
l'importo della	X>Y?
l'importo di	cFJ;
l'importo di cui	YHR>
l'importo di ¤	aM@I
l'importo entro	KK:f
l'importo non	6Cm:
l'importo verrà addebitato	aM@M
l'importo è	^@L<
l'importo è già	OEW@
l'importo è stato	hC5H
l'imposta	S@b6
l'imposta è	?Bf8
l'impôt	PEa4
l'impôt _ à	PEa4
l'impôt restant	PEa4
l'impôt restant à	PEa4
l'incasso	6>Na
l'indemnité	CWY<
l'indemnité forfaitaire	CWY<
l'infraction	:<I]
l'inps	_C?N
l'intera	a?=W
l'interno	CaD@
l'intero	aBN9
l'intero _ è	FF_=
l'intero debito	CGa=
l'intero debito è	CGa=
l'intero importo	eG@F
l'intégralité	cC6N
l'intégralité _ cette	dE><
l'intégralité de	dE><
l'intégralité de cette	dE><
l'obbligo	LK^?
l'obbligo di	LK^?
l'obligation	KFb<
l'obligation de	KFb<
l'ordre	M:RQ
l'ordre _ la	EN:f
l'ordre _ trésor	3DNY
l'ordre de	4BXN
l'ordre de la	EN:f
l'ordre du	2DKa
l'ordre du trésor	3DNY
l'original	7aa4
l'original _ resté	B@c@
l'original est	:dEB
l'original étant	BAc?
l'original étant resté	BAc?
l'originale	<Rg-
l'originale _ stato	>;k5
l'originale è	>;k5
l'originale è stato	>;k5
l'ufficio	;<XR
l'ultima	cY6@
l'université	[CR9
l'urssaf	VDV=
l'utilizzo	PJW<
l'utilizzo _ buono	PJW<
l'utilizzo del	PJW<
l'utilizzo del buono	PJW<
l'échéance	nI0G
l'échéance :	GI?c
l'échéance _ somme	ZKV>
l'échéance la	ZKV>
l'échéance la somme	ZKV>
l'électricité	:<?i
l'élève	W<MT
l'énergie	EFBa
l'établissement	<>k4
l'état	a=>L
l'étude	S<D]
la #	6Cg9
la # #	:4k;
la _ #	+j]:
la _ ;	V0l*
la _ ?	4BQ]
la _ a	/XSZ
la _ abona	^;Y.
la _ adverse	[=OH
la _ al	X<PL
la _ alla	]HK7
la _ annuelle	ZDS9
la _ ante	CH9j
la _ anterior	+:x=
la _ antigua	;NhC
la _ arrive	?g?8
la _ assicurazione	a@6W
la _ así	DCfC
la _ au	=TVH
la _ banca	iD<F
la _ bancaria	:DaN
la _ c'est	@FVQ
la _ carta	=DM]
la _ casa	aLH@
la _ che	aEI=
la _ ci	D;?g
la _ come	aG;Q
la _ completa	[JR<
la _ con	X[=L
la _ condominiale	aN>J
la _ cubre	5BcO
la _ da	E9YX
la _ dalla	]AU;
la _ dell'idraulico	=Di6
la _ della	A=La
la _ delle	==aK
la _ des	KS=c
la _ devient	@;R[
la _ directamente	fI<A
la _ directiva	;Wa4
la _ domiciliada	GKbA
la _ e	2@kE
la _ el	lFS1
la _ electrónica	><Ec
la _ emisora	EE;e
la _ en	ARe<
la _ energia	GE@_
la _ es	J@]M
la _ este	_RG6
la _ et	VY>J
la _ f	FaE?
la _ factura	=MdH
la _ fattura	:^RA
la _ fija	VKU@
la _ foncière	CKaE
la _ fue	]]A9
la _ grati	IFj7
la _ guardada	a?L9
la _ haga	<XWF
la _ il	a:CK
la _ in	RF[4
la _ judicial	[G<U
la _ junta	?HDc
la _ jurídica	EDb>
la _ la	Z1YG
la _ le	E?g?
la _ lettera	=ZKN
la _ lo	fE3O
la _ límite	KMd<
la _ malati	ZI>Y
la _ merci	GLe9
la _ mitad	@Hb>
la _ n	<cT7
la _ n'a	JJa=
la _ n'est	9VaD
la _ ne	D<[R
la _ no	8Qv"
la _ o	DK:e
la _ paga	h<C*
la _ pagada	4HkB
la _ para	;;V[
la _ parte	@IUT
la _ partirà	GKaH
la _ pas	@I=a
la _ pendiente	8a^3
la _ per	I^'^
la _ periódica	8Al<
la _ posizione	V:]>
la _ pour	:T;d
la _ precedente	5JhH
la _ prend	fE:E
la _ prima	FHAa
la _ précédente	-<y7
la _ présentée	dK>>
la _ pure	EbB>
la _ può	FId>
la _ pública	Y^=;
la _ qr	:BTV
la _ que	_>8X
la _ quedará	@JbH
la _ qui	ZB7Z
la _ quietanzata	;GfA
la _ r	;dGL
la _ rata	R@ZE
la _ regalo	RA_)
la _ resta	02iJ
la _ restant	LFc>
la _ reste	2?cI
la _ richiesta	6aFK
la _ risulta	i<A2
la _ sans	l;3F
la _ santé	HGa@
la _ scuola	YLU8
la _ se	a?EP
la _ será	BFb?
la _ si	FI?b
la _ sigue	:Ao8
la _ siguiente	>@UT
la _ sin	C>o2
la _ sociale	XAV?
la _ solde	_A?M
la _ structurée	EKf:
la _ su	]@8Y
la _ sulla	@DXS
la _ sur	G?f?
la _ usted	8KcI
la _ va	Q4WR
la _ verrà	[:QB
la _ versée	VG^;
la _ viene	kC1D
la _ votre	NIj,
la _ vous	ENaD
la _ y	SV=Y
la _ ya	Q;QQ
la _ è	caA0
la _ íntegra	fH;;
la abona	L@aI
la administración	aD=M
la anterior	F<m2
la anulación	GFfC
la anulación de	GFfC
la app	@E=e
la art	YCZ1
la aseguradora	Z>=S
la aseguradora del	SGX8
la aseguradora el	hHD9
la asistencia	9Ya7
la asistencia jurídica	EDb>
la avería	EKb<
la ayuda	:A[Q
la baja	H=WQ
la banca	Z?b"
la banca a	AHd;
la banca ha	bGFF
la banda	Y<W7
la banque	HF9f
la bici	>B9j
la boleta	=cP5
la boleta del	=cP5
la bolletta	[NU4
la bolletta :	bL>N
la bolletta di	OIa;
la bolletta non	EEf:
la bolletta resta	GJaD
la bolletta è	aS<@
la bonne	:a[,
la bonne arrive	?g?8
la butti	8]Y:
la butti pure	F_C@
la caf	M@f4
la caisse	eCF9
la cantidad	R>NS
la cantidad arriba	VBU?
la cantine est	dE>G
la caparra	S>g4
la carrozzeria	ZER6
la carrozzeria la	TIY:
la carta	O=[I
la carta di	=IbG
la carte	W@IP
la carte #	VJU?
la carte présentée	dK>>
la cartella	Gf?2
la casa	2o48
la cassa	]C8[
la cassa malati	ZI>Y
la caution	9Hj=
la cauzione	CAj6
la cauzione non	GEc=
la charge	NC]<
la charge de	BIe:
la clinica	aFAG
la clínica	aIC@
la cnesst	e:R,
la cobertura	5?Ii
la cobro	H[?T
la colegiatura	^H7R
la comisión	AaP>
la commission	CaA@
la commissione	B^M7
la commune	XbR*
la communication	DKcA
la communication structurée	EKf:
la compagnia	h8=<
la compagnia di	VEV;
la compagnie	ER?Z
la compañía	hCD<
la complémentaire	HGa@
la complémentaire santé	HGa@
la compra	LIa?
la comunidad de	gE?6
la comunidad ya	cGD<
la condonación	D=d=
la condonación de	D=d=
la consegna	IMd;
la consejería	a:O7
la consejería abona	ZGQ<
la consignation	bAI7
la consommation	e9N5
la consulta	aBHB
la contestation	CAk6
la copia	RE[<
la copia della	EHc=
la cotisation n'est	>[Y?
la couleur	aCR9
la coupe	aCR9
la créance	?YHN
la créance est	@^IF
la cuenta	Y3CX
la cuenta :	2Gi?
la cuenta del	;IDc
la cuenta es	GN?]
la cuenta que	aK=K
la cuota	Y<a6
la cuota #	>JdE
la cuota domiciliada	GKbA
la cuota fija	VKU@
la cuota por	>LcE
la date	EGaH
la de	=KYV
la declaración	K^Q+
la delega	<NI]
la demande	?=VP
la dependencia	>HRV
la derrama	^;U<
la derrama de	R?RK
la derrama del	XHa>
la detrazione	98SV
la deuda	:n:I
la devolución	[=BW
la devolución de	XHT<
la dichiarazione	;M^M
la differenza	=Lj4
la différence	9Fj9
la ditta	k?:0
la domiciliación	.@~-
la domiciliation	8FiL
la domiciliazione	K?h1
la domiciliazione bancaria	=GUR
la domiciliazione e	DHj6
la domiciliazione non	FMaB
la domiciliazione partirà	GKaH
la domiciliazione è	[@Q?
la douane	HaA@
la décision	BCi9
la empresa	Z5X8
la empresa paga	@NbJ
la entidad	61fJ
la entrega	TH[7
la entrega de	TH[7
la espera	@Le9
la factura #	@gJ1
la factura :	a>H:
la factura a	=r@'
la factura anterior	2AqC
la factura de	a@8N
la factura en	ELk7
la factura la	U@[E
la factura n	Id>=
la factura que	FCc>
la factura siguiente	C@VQ
la facture	DQe7
la facture :	Q9>a
la facture est	J@[M
la facture n	<bP4
la facture précédente	-<y7
la facture restant	LFc>
la facture reste	BLf=
la falta	GIaD
la falta de	GIaD
la famiglia	]C<U
la famiglia non	]C<U
la familia	SOT7
la famille	-FlH
la fattura	HYT?
la fattura e	BIaG
la fattura n	FLa@
la fattura precedente	5JhH
la fattura quietanzata	;GfA
la fattura risulta	c=G4
la fecha límite	KMd<
la federación	WDP>
la federazione	WES:
la fianza	g:U0
la fianza :	[FL=
la fianza no	JAh8
la fianza que	aJAB
la fiducia	DD0h
la finca	a=4^
la firma	AGaF
la fornitura	BHBc
la franchigia	6Ln6
la franchigia di	>Mf;
la franchise	2HQ^
la franchise de	9Np.
la franquicia	>NdC
la franquicia de	>NdC
la garantie est	LE@a
la gita	UU<R
la gita a	aY@8
la inscripción	FSX<
la invitiamo	DFBb
la invitiamo a	DEDa
la junta directiva	;Wa4
la ley	FC<d
la licence de	aLCD
la licencia	WEP?
la licenza	[LT6
la liquidación	1ZbB
la livraison	>LcC
la llave	@ABa
la luz	7DXX
la línea	Z?RG
la línea de	>Ed?
la mairie	aAS8
la maison	?]?R
la majoration	?aI8
la mano	=CaI
la materia	GE@_
la materia energia	GE@_
la matrícula	_>X<
la matrícula en	GOh7
la mañana	HC?a
la mensa	X@Z.
la mensa di	XAS6
la mensilità	bH@F
la mensualidad	bFG8
la mensualisation	7Jk6
la mercancía	Q9H[
la minuta	LI]@
la mitad	E@o2
la mitad del	;Fj:
la moitié	8?hB
la moitié de	=HdC
la mora	;6o>
la multa	K_O<
la multa resta	@<i6
la multa è	XY?D
la mutua	i;T(
la mutua no	=Ed>
la mutuelle	Q>EU
la n	CEr1
la n #	GCo3
la nonna	WEW7
la nostra	:cCI
la nostra fattura	D]=S
la nostra lettera	?]Q<
la note	L^?R
la notification	I@ZM
la nueva	=Hi7
la nómina	]EV8
la obra	OG]9
la oferta	LJa@
la oficina	8AaP
la orden	EGk5
la ortodoncia	TGW@
la otra	DFaD
la otra mitad	@Hb>
la paga	gC>F
la paga la	bM?B
la paga su	cL>B
la paghi	:IfA
la paghiamo	TIY:
la paghiamo noi	TIY:
la pague	Dd=G
la paie	fD>=
la part	MMf;
la parte	?Dp4
la participación	aFI=
la participación en	aFI=
la partie	[=OH
la partie adverse	[=OH
la pensión	oB>/
la permanencia	DDEe
la polizza di	jF<2
la polizza qr	:BTV
la polizza è	F^>U
la porti	=Df:
la poste	@L8i
la potenza	LNAa
la pratica	:d=M
la precedente	</s5
la preghiamo	?SZF
la preghiamo di	?SZF
la première	PB8d
la prenotazione	E>_I
la presentación de	HHaA
la presente	/^AX
la presente fattura	>W]6
la prestación	DFb<
la prima	aKO=
la prima anual	ZGa7
la prima en	GLj8
la prime	2>YR
la primera	PA?_
la prise	;Jg?
la prise en	;Jg?
la prochaine	NGa@
la prochaine facture	DHaD
la proforma	8<n6
la prossima	[B3_
la provision versée	VG^;
la prueba	IFj7
la prueba grati	IFj7
la précédente	>9o4
la présente	QN<a
la présente facture	^Z7T
la próxima junta	?HDc
la période	@FM]
la póliza	0_SL
la que	fK<=
la quota	XJa"
la quota a	9JeO
la quota di	TTR0
la quota viene	aF@F
la rata condominiale	aN>J
la rata di	IK;_
la rata non	?LVQ
la reclamación	:bM7
la reclamación no	CEa@
la rectificativa	;dGL
la rectificativa r	;dGL
la regularización	]GL<
la regularización es	XIO@
la remise	?Q^A
la renta	6a=Z
la renta #	F0Hf
la renta de	Fa@I
la rentrée	>FbF
la retta	S3e0
la revoca	=Gf;
la revoca del	=Gf;
la ricevuta	K7YN
la ricevuta del	>Ff;
la richiesta	IY8]
la réception	b?;L
la régularisation	_[F0
la régularisation annuelle	ZDS9
la régularisation de	aEF>
la réservation	O=a:
la saisie	aGQ8
la sanción	JfR%
la sanción se	bL=I
la scadenza	H@h=
la scaliamo	aJE?
la scaliamo dalla	aJE?
la seconda	K=RR
la sera	ACCb
la señal	]9Y,
la señal que	]DN;
la signature	@K^I
la siguiente	HLbD
la société	YGO4
la sola	CaT=
la somma	dL=F
la somme	F;VR
la somme de	QKW=
la somme reste	@Gf>
la sortie	I[T8
la sospensione	@Af>
la sospensione delle	ABk4
la source	GF_@
la spesa	M?]8
la stessa	9Lf@
la struttura e	<IcG
la sua	P3H[
la sua assicurazione	a@6W
la sua banca	hF;H
la sua carta	?EQW
la sua posizione	V:]>
la sua richiesta	D:Ja
la succession	KD]7
la suite	XCU;
la suite de	_L@G
la suma	HJ?a
la suspension	GK;d
la tari	X5a;
la tarjeta	q==>
la tarjeta guardada	a?L9
la tarjeta que	eHAC
la tarjeta regalo	[EQ6
la tasa	aZR%
la tasa de	WAa.
la tasa se	6Ej:
la tassa	CYY?
la taxe	=Am7
la taxe foncière	ELa?
la terza	@E@e
la tienda	B=]R
la titulaire	dHB:
la totalidad	ac4F
la totalité	gN><
la totalité de	WX9N
la totalité des	iH<;
la totalité du	c;M1
la transferencia	><aQ
la trattenuta	<Jj;
la trésorerie	KK?a
la tua	R=Ba
la tua scuola	YLU8
la tva	E?cD
la veille	A<h7
la vie	AFf?
la visita	7dW=
la vía	WC;X
laag	<MOa
laat	'Qn;
laat _ deze	BFf=
laat _ krijgt	MO>a
laat _ ¤	I>d>
laat afgezegd	@;g<
laat dan	JN=b
laat dan krijgt	MO>a
laat geannuleerd	D6j9
laat voor	DHb@
laat voor deze	DHb@
laatst	8IVX
laatst _ betal	COf9
laatst ontvangen	:JVW
laatst ontvangen betal	COf9
laatste _ #	0f2F
laatste _ :	TKi3
laatste aanman	</YK
laatste maand	HGb?
laatste op	=D=h
laatste op #	>D=g
lab	f?2?
label	?FBb
labor	<>Pa
laboral	]KL=
laboral _ la	]KL=
laboratorio	;;Bi
laboratory	=6<k
labour #	A;=j
lacombe	B@Ba
lacroix	O?NW
lacroix est	WHU@
lads	?@Dc
lage	A>?g
lager	C89g
lago	CCEa
lake	M@E_
lakshmi	=9?e
lamal	<A@d
lambert	ECAc
lamp	>FLb
land	:=8p
landesjustizkasse	@=>h
landkrei	A>?f
landlord	Y7[:
landlord _ the	DIc?
landlord _ this	fEG7
landlord pays	LIZ9
landlord pays this	hJ7C
landlord settl	aG@B
lane	47[[
lang	=>Na
langer	1ap+
langer _ u	<hI1
laps	:F<o
larch	P=C[
large	A<:i
large print	B=:g
larkmobile	@>Ae
las	=NVW
las #	KDBa
las # :	EN@b
las _ cuota	N?a<
las _ de	6HIa
las _ del	C_M=
las _ en	9Ej:
las _ fija	XIO@
las _ las	Z<a9
las _ no	fB>9
las _ que	ED:g
las _ se	UI7_
las _ semana	IMaA
las _ y	JYb9
las cita	KKaD
las clas	8:dH
las contribucion	ZKU6
las costa	fGT&
las cuota	G=SW
las cuota de	EK:f
las cuota fija	XIO@
las familia	V8^4
las familia no	gC;;
las molestia	?[8Z
las obra	1T;]
las ocho	GLaF
las ocho semana	IMaA
las tres	Q@UA
las tres cuota	Q@UA
las última	JMb>
lascia	;fM3
lasciato	U<f5
last # days	NM<d
last _ #	>V_B
last _ :	9K^G
last _ debit	bK[3
last _ for	FKBe
last _ month	INb?
last _ receiv	9LaG
last _ rent	=Nf?
last _ so	Z_P5
last _ was	6GaL
last _ zero	IKa@
last _ ¤	:Fk?
last bill	/?bO
last bill zero	IKa@
last bill ¤	CIf=
last date	@H@i
last date #	CLLc
last day for	GLFa
last direct	aMX8
last direct debit	aMX8
last invoice	9Jj9
last month's	HLg8
last month's rent	=Nf?
last one	;@SX
last paid	-FeE
last payment receiv	DNd>
last statement	=GL]
last time	_B:M
last year	?G=j
last:!	B0Ho
last:%	IJ?^
last::	")<~
last:;	S<%j
last:?	84'~
last:a	8Q1g
last:aan	JD@b
last:aandeel	B=Da
last:aangetekend	CAEa
last:aanman	5+aE
last:aanslag	7VXR
last:aanslagbiljet	55m4
last:aanvraag	CKDa
last:ab	]<KJ
last:abandonnée	8u9+
last:abbuchen	4>Qd
last:abbucher	m?:-
last:abbuchungsauftrag	nH2:
last:abgebucht	o8N#
last:abgelehnt	"-~'
last:abgerechnet	UM>Z
last:abgesagt	FEb>
last:abgeschlossen	]8[8
last:abgesetzt	6pN/
last:abgezogen	n-C;
last:ablageexemplar	7p80
last:abona	k@88
last:abonada	R<[8
last:abonar	<A_R
last:abonnement	5@Qb
last:abono	MX(U
last:abrechnung	;UD]
last:abschläge	:B7k
last:abwasser	ADGb
last:acceptgiro	.<s.
last:accolta	E=UR
last:acconto	?>Ba
last:accordée	Hg9;
last:account	EGAf
last:aceptada	mC2<
last:acompte	cH=F
last:acquittée	a,MF
last:activo	gJ6J
last:activé	Ac8X
last:actual	9:6m
last:addebitata	d=X(
last:addebitati	IIm1
last:addebitato	@DcD
last:addebito	9cO4
last:added	3C^[
last:adempiere	GBDa
last:adeudo	Y1S@
last:adicional	??Oa
last:adjunta	HNcB
last:adjustment	7T*a
last:administrador	@??c
last:administratie	9HQU
last:administratiekosten	FIcC
last:advice	=B<d
last:advocaat	S?C[
last:af	g@?E
last:afgeboekt	Re67
last:afgebroken	8Ee@
last:afgegeven	YDS=
last:afgerekend	^?X.
last:afgesproken	eD?=
last:afgewezen	B*q3
last:aflever	X>W3
last:afschrijven	A?cM
last:after	D?8f
last:afvalstoffenheff	=@ZT
last:ag	>?>h
last:again	6KH^
last:agency	^;:Z
last:agent	CCBa
last:agenzia	cL<O
last:agosto	R>WI
last:agreement	WD>X
last:agua	=B.m
last:aktiv	h9A6
last:alcantarillado	CFGb
last:alguna	a^:I
last:all	@EDd
last:allegata	8<?k
last:allegato	&@Mf
last:allotment	FDFa
last:alta	A?]I
last:altro	Q^D>
last:alumno	DF9f
last:alway	[E?K
last:am	(7%~
last:amount	7)Au
last:amt	_@?F
last:an	@9Fg
last:angeben	>6Qa
last:angelastet	XI@X
last:angenommen	DCa?
last:angerechnet	=@g8
last:annahmestelle	B?Ea
last:anneli	AIHa
last:anni	88XS
last:anno	EI<d
last:annuleringskosten	?8[X
last:annullamento	G=dB
last:annullata	8~,6
last:annullato	@k9D
last:annulliert	Dl9>
last:annulé	/Z#Y
last:annulée	3tG"
last:année	BFAb
last:ans	04Nb
last:ante	A=aN
last:anterior	2*Fp
last:anticipé	E?aF
last:antérieur	=70n
last:anual	=FK_
last:anula	JCa?
last:anulada	0t@'
last:anulado	@u0<
last:anyth	tA;.
last:anzahlung	=D3j
last:aow	aL?J
last:août	SAi5
last:aparte	SZX:
last:app	L@PV
last:appeal	Aa;G
last:appli	Ff=H
last:approv	eIF2
last:apremio	B@ZM
last:april	WN=N
last:aprile	aMV;
last:arbeit	=?Ad
last:arbeitgeber	m@44
last:archiv	@g9;
last:archivio	BaS9
last:archivo	@k@;
last:arrear	:?2m
last:arriv	C=[R
last:arrive	?g?8
last:art	fG8N
last:ascensor	>?<g
last:asegurado	A@aA
last:aseguradora	H;9b
last:assessment	>>_D
last:association	?<:j
last:assuranc	DIAa
last:assurance	D97e
last:assuré	D>D_
last:atentamente	?<Ag
last:attach	?G;c
last:attendu	CdC;
last:attente	2Cm;
last:attiva	g;L:
last:attivo	W9MI
last:auf	?V[A
last:aufbewahren	?3eI
last:aufgehoben	-y:.
last:aufgerechnet	o7:3
last:auftrag	E=>h
last:auftraggeber	:G[S
last:august	_P;F
last:aus	I0aK
last:ausgebucht	;h=;
last:ausgeführt	WQ?S
last:ausgeglichen	q,L#
last:ausgeschlossen	>IVQ
last:auslagen	2>Di
last:auszugleichen	4=fU
last:authority	M94^
last:auto	B>4j
last:automatica	;BVX
last:automatically	0>]a
last:automatico	H;aF
last:automatique	gB)P
last:automático	a>T0
last:autopay	]F["
last:autorizzata	_:K;
last:autorizzato	8Bk4
last:autotutela	DX=T
last:autumn	A?@f
last:av	>;Ah
last:available	?M[R
last:avancer	aICE
last:avant	BF>d
last:avenu	EcB;
last:avenue	Gc@H
last:avis	<>/n
last:aviso	(Os1
last:avoir	Jm9"
last:avril	VC?R
last:avv	A?Cc
last:avvenuto	1Dl@
last:avviso	.<]_
last:away	:QA_
last:año	DN>c
last:años	BC3i
last:b	9P:g
last:baan	E]>R
last:back	8;Ff
last:badge	^H?W
last:baja	?HRX
last:bakker	C?H_
last:balance	E="{
last:balie	AHDa
last:banca	J9YL
last:bancaire	aJ@K
last:bancaria	k?N,
last:bancario	c4Q>
last:banco	U"UM
last:bancontact	eBA;
last:bank	G;QZ
last:bankeinzug	u2B,
last:bankgebühr	H@QW
last:bankverbindung	C@?f
last:banque	7EaR
last:bar	XR5H
last:barn	CBDa
last:barra	FJ;e
last:base	CBJa
last:basisverzeker	@A@a
last:beachten	C[8Q
last:bedankt	n?/6
last:bedrag	50]X
last:before	?@<k
last:begleichen	>AUV
last:beglichen	p6B/
last:beheer	aA9O
last:bei	?3XS
last:beitrag	T:1f
last:beitragsrechnung	>7m3
last:beiträge	D<RW
last:bekend	AHc@
last:bekommen	a9?F
last:belast	p=15
last:belasten	jJ97
last:belastet	w8A,
last:beleg	DC;e
last:bell	BCDb
last:belmarez	YIP>
last:below	C6aP
last:benefit	E>SZ
last:bent	M=aC
last:berechnen	IH@b
last:berechnet	2-dL
last:berechnung	IcA;
last:berekend	?a^*
last:berücksichtigt	6:i9
last:bescheid	8GaF
last:beschouwen	CfC6
last:bestaan	F;]G
last:bestehen	?;j5
last:bestemd	G]N=
last:bestimmt	YW;?
last:betaalbewij	?Le>
last:betaald	c8AL
last:betaaldatum	?AH]
last:betaalt	m963
last:betaalverzoek	0Ya-
last:betaalwijze	T<7W
last:betalingsachterstand	=:L]
last:betrachten	H[>V
last:betrag	#7Yb
last:bezahlen	>XZF
last:bezahlt	Y5.V
last:bezwaar	Fh>5
last:beëindigd	H@9e
last:bien	DHAa
last:bientôt	BI<c
last:bij	J8NY
last:bill	O8=k
last:bimestre	8DWd
last:bins	CBFe
last:bis	W?"[
last:bitte	6Fr4
last:bitten	8I_I
last:block	EIDa
last:boek	aE;G
last:boekhoud	?c?>
last:bolletta	<c[-
last:bollettini	EHe8
last:bollettino	>-u.
last:bollo	75Jd
last:bonificación	C:I^
last:bonifici	jC8:
last:bonifico	39Le
last:book	Y'7W
last:borg	dE7@
last:borrador	;m?3
last:bozen	BBDa
last:bozza	8p;0
last:branch	GDCa
last:brandt	CDDb
last:brief	<?@e
last:brutto	3<[P
last:brömmelkamp	XC@T
last:btw	<4An
last:buchhaltung	4k16
last:bureau	D5_Q
last:busines	g;=@
last:bv	@>Be
last:by	D*"~
last:bénéficiaire	^D=a
last:c	N4+s
last:cabinet	PE[<
last:caisse	9Zc-
last:caja	N2cF
last:cajero	>FVR
last:cake	CCFa
last:camp	BDEa
last:cancelada	"a=a
last:cancelado	i9-U
last:cancell	0X:W
last:cancellata	@i9:
last:cancellation	D@N[
last:canoni	LJa?
last:cantidad	EV@W
last:card	0."~
last:care	364q
last:cargo	+YGe
last:carico	5<Ra
last:carta	WB2b
last:carte	=@UV
last:casa	2r05
last:cash	U7.Y
last:cassa	-HTa
last:cat	ADEa
last:cauzionale	X>U=
last:centre	;CCf
last:cero	Vp"8
last:cerrado	aFa<
last:certificate	YD>N
last:cestinarla	HaCC
last:chang	@H^K
last:change	?>VS
last:charg	&7Wm
last:charge	1-=w
last:check	M=IZ
last:checkout	lMA4
last:cheque	3<mF
last:chf	/26u
last:chiamata	CB:d
last:child	AEFa
last:chiusa	_T4K
last:chiuso	?Y<Y
last:chose	@K]S
last:chèque	R;FZ
last:ci	7mF,
last:circulación	HIDa
last:circular	C?<c
last:claim	3;WW
last:clas	G<Ed
last:classe	FFBa
last:clear	;7X^
last:client	86hJ
last:cliente	:"vG
last:clinic	[98Q
last:clos	a]3>
last:close	O>@]
last:clínica	aH9P
last:clôturé	H?TP
last:co	@=Cd
last:cobertura	?@aA
last:cobra	aa2E
last:cobrada	P@].
last:cobrado	m0%;
last:cobranza	DGAa
last:cobrar	9;h5
last:cobro	-aRA
last:coche	PIU6
last:code	<DfC
last:col	A?Cf
last:colaboradora	?<aG
last:colle	@B?c
last:collect	W99]
last:collection	W:-a
last:collector	FDFa
last:college	EAAa
last:come	?C]L
last:commande	W?>a
last:commission	Ba?C
last:committee	?QLU
last:commune	De==
last:communication	DFJa
last:compagnia	dJ:G
last:company	5S>[
last:compensation	e;:=
last:completion	7HfA
last:completo	=>X[
last:comprador	:CK]
last:compresa	V<5[
last:compreso	G@]J
last:comprobante	5AbH
last:compromiso	FN@X
last:comptabilité	<j?6
last:comptable	Ja@D
last:comptant	J;[K
last:compteur	Ha8L
last:comptoir	@;fA
last:comunidad	:BV^
last:concept	6r6.
last:concepto	GB<d
last:condominiali	=D?d
last:condominio	WB9Y
last:condonada	6k85
last:condonado	1s-1
last:conductor	PBf6
last:confiance	R?ON
last:confianza	BE4d
last:conguaglio	=JTV
last:conoscenza	m@2<
last:consegna	Z@W2
last:consejería	g?4D
last:consulta	QZR-
last:consumido	MIh7
last:consumo	=<8l
last:contabilidad	Bl28
last:contant	o213
last:contanti	g=P3
last:contatore	FHBc
last:conto	[_G9
last:contrat	CIc>
last:contrato	=?@e
last:contratto	<8i<
last:contravention	@:>h
last:contributie	"Hc=
last:contribution	>BTW
last:contribuyente	C;[N
last:controparte	gB=9
last:copia	B:7j
last:copy	Nt..
last:corona	:A?h
last:correo	ICj1
last:corriente	aD;O
last:corriere	a8]2
last:corso	[>EK
last:corte	BD>d
last:cost	.8-v
last:coste	M_U<
last:così	W^@7
last:council	552y
last:counter	HJa>
last:county	CDDb
last:coupon	<F;g
last:cour	:;>j
last:courant	5;Nf
last:courrier	<T^B
last:court	aA9O
last:cover	3=6r
last:cr	:CgC
last:credit	>/7o
last:creditcard	MF^=
last:creditfactuur	=i>7
last:crediti	@?aK
last:creditnota	;u".
last:credito	9mOB
last:creditore	=ZRH
last:crou	E9f=
last:crèche	a<<M
last:crédit	9bWI
last:crédito	Gr+9
last:ct	?IHa
last:cta	;?Ad
last:cuota	B;YX
last:cupón	@LaH
last:current	CDFa
last:customer	a+CR
last:cvf	DBIa
last:d	/79v
last:d'annulation	<;i;
last:d'avoir	9n4/
last:d'essai	Aj=2
last:d'habitude	ZI@R
last:d'honorair	W>?^
last:d'imposition	65l6
last:d'imposta	P<g2
last:d'échantillon	4=8k
last:d'échéance	-/T]
last:da	C>8j
last:daarna	@D@d
last:dag	@K]K
last:dagen	0DLd
last:dagteken	D@Af
last:dal	<@Bd
last:dank	X6Y1
last:data	;?Pa
last:date	H6If
last:datum	;7X]
last:day	0FAq
last:days	7RIV
last:dd	cBT7
last:debit	p8"Z
last:debito	cC8V
last:debt	>;>h
last:dec	1E>u
last:december	U0-]
last:deckung	W@PI
last:declin	%5kD
last:deduction	6D=i
last:deel	9<M^
last:del	950s
last:delivery	ND;b
last:dell'assicurato	6C[Q
last:dell'assistito	9IcE
last:dell'inquilino	7Ef<
last:dell'ospite	4Dk9
last:deltour	bCBH
last:delà	HHDa
last:demand	)DYQ
last:demande	>BI^
last:demandé	Vd;6
last:demeure	8:d>
last:demora	EH=c
last:denegada	.6u/
last:denuncia	FF=b
last:deposit	W9-d
last:dept	C>Ea
last:description	A>Bf
last:descuento	<JWN
last:desk	,>WS
last:dessou	C5_K
last:dessu	@F?c
last:destinatario	a@AK
last:destroy	DdD9
last:detail	?A?f
last:dette	<^EM
last:deuda	,Wa=
last:devolución	F5)u
last:devuelto	2%[U
last:deze	GAc?
last:dgn	dKI;
last:dh	;C>h
last:dic	@HCd
last:dicembre	88<n
last:diciembre	:@Hd
last:difference	=@XX
last:diffida	DDAa
last:digital	ILc=
last:direct	a>K@
last:directement	iG<>
last:directly	s?/5
last:direkt	eM7I
last:diretto	X49P
last:discapacidad	E[T>
last:disguido	Hb??
last:disponible	IL5c
last:disposal	CAFb
last:disregard	@l1M
last:dm	A[X?
last:do	C?=g
last:document	9hR0
last:documento	L4YU
last:doganale	J_C@
last:domiciliación	=.8n
last:domiciliada	gKA5
last:domiciliado	|(?"
last:domiciliar	C:j:
last:domiciliata	k2O&
last:domiciliation	W<>Z
last:domicilié	E6cM
last:domiciliër	r?2<
last:don't	aI<U
last:done	dA7C
last:donné	8G=g
last:door	FFCa
last:doorgehaald	3x3)
last:dorthin	@BYO
last:dossier	8PA_
last:douane	Ad@C
last:dovuta	2]GQ
last:dovute	JCb?
last:dr	(28}
last:drinkwater	@<ZX
last:droit	GDr-
last:dropp	EV?R
last:du	2JaY
last:due	"URV
last:dues	aF?J
last:duplicidad	Ic@B
last:durchgeführt	_BJ7
last:durée	=?]S
last:débité	>a^;
last:débitée	B8i7
last:déc	ACMd
last:décembre	T:6e
last:déduit	I=ST
last:département	aF?D
last:déplacement	S:D[
last:détruire	Fe?=
last:día	7YCW
last:días	CDaH
last:dû	"*@v
last:e	C6Ob
last:each	.9ZO
last:efectivo	S8WI
last:efecto	=n=;
last:effectuer	cG-M
last:effetto	@i<8
last:eigenaar	V<;a
last:ein	U2HX
last:einbehalten	l@97
last:eindafreken	/2w*
last:eingegangen	O4UQ
last:eingeht	;:_O
last:eingelangt	>8Ya
last:eingezogen	gDM+
last:einkommensteuer	C@Dc
last:einschreiben	?>Ae
last:einzahlungsschein	GZ;b
last:einziehungsauftrag	mE5/
last:einzuzahlen	9XSC
last:einzuziehen	VHW9
last:el	??<e
last:electricity	@@Df
last:electrónica	A=<e
last:elektriciteit	A@>e
last:elektrizitätsabgabe	@>Be
last:elettronico	ZA=T
last:eliminata	:k87
last:els	^GX6
last:eltern	@CCb
last:email	DCCc
last:emessa	FS@S
last:emil	A>Ff
last:emisión	AADd
last:emitida	@;Ef
last:employeur	UDQ>
last:empresa	o:&I
last:encaissement	5?n:
last:encaissé	U<d-
last:encaissée	['_5
last:enclos	I?;b
last:endbetrag	:0cS
last:ene	;IJf
last:energie	A>S^
last:energiebelast	@="x
last:energy	><>i
last:enfant	Ga<D
last:enregistré	6;bD
last:enregistrée	dL=H
last:enroll	5ANY
last:ensuite	AKaK
last:entfällt	Iq7(
last:enthalten	P3XQ
last:entidad	UB>]
last:entnommen	q4+3
last:entrate	:GcL
last:entregada	aD;J
last:entrichten	9GdE
last:entrichtet	f>6J
last:entro	K8"|
last:envelope	CB?b
last:er	:KNh
last:erfolgt	qH/<
last:erforderlich	aRI1
last:erhalten	a6BJ
last:erhoben	L^.Y
last:erlassen	/~&#
last:erledigt	Zg31
last:erloschen	.6o6
last:erreur	Ja@B
last:error	6d/N
last:ersetzt	4AbT
last:erstattet	;;^K
last:escrow	YC<Z
last:esigibile	=%~+
last:especial	EMY?
last:esta	>fD8
last:estado	N;4b
last:estimada	F@5m
last:estinto	<aCA
last:eur	7N[Q
last:euro	,(]Z
last:even	DD=f
last:example	89:m
last:excus	Ai95
last:executor	C?aE
last:exemption	D@@d
last:exigible	"Pw"
last:expediente	LI=c
last:expir	4@T]
last:expirée	7<m5
last:extra	ED9h
last:extraction	JEJa
last:f	78+x
last:facsimile	8o71
last:factura	J?ZK
last:facturado	;CEa
last:facturatie	H^?H
last:facturé	9V[E
last:facturée	2Ik%
last:factuur	1H^G
last:factuurdatum	TC<Z
last:fahrt	EF<c
last:fam	99=l
last:famiglia	<CcF
last:familia	*Yf3
last:family	:CWY
last:fattura	E-R[
last:faveur	@8^J
last:favor	g8"l
last:feb	U=6W
last:febbraio	aF?C
last:febrero	XL@N
last:februar	^I?G
last:februari	h3U8
last:february	S28Y
last:fecha	>BEa
last:fee	G->o
last:fees	+L/m
last:fehlgeschlagen	%;y:
last:fehlt	29o6
last:festgesetzt	D9]T
last:festgestellt	>@SZ
last:festsetzung	A<Dd
last:feststellen	7BaP
last:fianza	]<7R
last:fidélité	=>De
last:fijo	=7>f
last:file	1RTV
last:fils	9BAg
last:final	3F_X
last:finance	?A=f
last:finanziario	?C@b
last:fine	96Xa
last:firma	;@dA
last:firme	<Ge<
last:first	7CLa
last:fiscale	H=aL
last:fiscali	;/q<
last:fissa	@A?c
last:fitt	?]9R
last:flat	D@Ha
last:fois	.CXb
last:folgt	GcD8
last:follow	Ab:K
last:foncière	:ZAN
last:fond	@9e<
last:fondi	B@h8
last:fondo	A<p0
last:for	=CWU
last:forderung	@eM4
last:forderungen	^9S1
last:forderungsmanagement	A>Bd
last:forfait	;@8l
last:forfaitaire	AD?e
last:forgiven	Ag<?
last:form	@HI[
last:forma	D^R7
last:fornitura	F@@e
last:forward	<A1m
last:frai	7NDa
last:franchise	T?-i
last:frau	FDHb
last:free	E=8g
last:freigabe	<Bd@
last:friday	@Ck;
last:frist	DIAd
last:from	R>DR
last:full	fLI<
last:fund	8:7r
last:future	EI_?
last:fälligkeit	(?;j
last:fälligkeiten	@BAa
last:fälligkeitstag	fB<;
last:février	h84A
last:g	CADa
last:gaan	?Ji3
last:gal	FEHa
last:garage	Z<;X
last:garantie	EM5d
last:garantiebewij	P:8d
last:garantía	/ZF[
last:garanzia	D's&
last:garden	GEHc
last:gardien	A9=g
last:gas	?/An
last:gast	-Dq9
last:gasto	.aSF
last:gate	HH@_
last:gb	AC@d
last:geannuleerd	5v+/
last:geboekt	aJH>
last:gebracht	-Yd.
last:gebühr	;8=h
last:gebühren	?@OY
last:gebührenbescheid	?1eA
last:gecrediteerd	8hN3
last:gedeckt	=.eH
last:geen	n3.@
last:gegenstandslo	5t?>
last:gehaald	a@V4
last:geld	BBb?
last:geldig	GaBQ
last:geltend	=a7V
last:gelukt	L<Ha
last:gelöscht	Eg7J
last:gemeente	OI>]
last:genehmigt	f?;=
last:genitori	Z8PH
last:gennaio	c2@L
last:genoegen	D@C_
last:geom	;>Bg
last:gepind	a>Q7
last:gern	GdB=
last:gesamt	85=l
last:geschlossen	>8P]
last:geschrapt	=t)-
last:geschuldet	<W^9
last:geschäftsbedingungen	@@Bb
last:geseponeerd	<r;-
last:gesetzt	@VCV
last:gesloten	6r/6
last:gestellt	KXR9
last:gestopt	:]8Z
last:gestorneerd	:KX]
last:gestrichen	>d1G
last:getilgt	<B;f
last:geweigerd	"=y8
last:gezahlt	a?P?
last:geïncasseerd	s-0E
last:geïnd	k?6:
last:giné	a<;D
last:giorni	?BEd
last:giugno	Y_U1
last:gmbh	B@;i
last:go	BIAc
last:goff	C?Da
last:grace	HG@a
last:gracia	j;5?
last:grant	CFb?
last:grati	Dp05
last:gratuita	?k67
last:gratuito	I@C_
last:groet	<AAf
last:grundsteuer	EGaB
last:grundsteuerbescheid	?a>G
last:grüsse	DBDa
last:grüßen	>D@c
last:gst	BAEb
last:guarantee	=WY:
last:guard	FDFa
last:guardada	a?L9
last:guichet	@Eg<
last:gutgeschrieben	1k9<
last:gutschrift	Ff;7
last:général	^?9I
last:générale	@BDb
last:gültig	Ei/J
last:h	CAIa
last:haben	D8eD
last:habitual	aDL;
last:halfjaar	OE@Z
last:hall	7;?m
last:hand	<WWI
last:hasta	>C7j
last:hat	N9aH
last:hauptforderung	@<Fd
last:haus	:aAN
last:heat	BADb
last:hebben	BMFa
last:heeft	;ATY
last:held	0AhF
last:here	CM:a
last:herinner	86]K
last:heur	=4Ah
last:hinfällig	:_U<
last:hinterlegt	EHg9
last:hire	@DGb
last:hnos	@@Bc
last:hoa	BCCa
last:hochachtungsvoll	A>Cd
last:hoekstra	C?Dd
last:hogar	>BaK
last:home	U67[
last:hon	?;?i
last:honorair	)7@p
last:hoofdsom	B?<d
last:hoogachtend	@=Af
last:hora	M>TQ
last:hospital	S7<a
last:hour	H57l
last:house	7b2H
last:hr	>@@e
last:hrs	5FDi
last:ht	<=Pb
last:huis	.m0?
last:huissier	F?f8
last:huitaine	<Ff:
last:huur	;B^U
last:höhe	h85F
last:i	?=Ab
last:iban	S>m3
last:id	Q9@U
last:igual	A2l:
last:ihnen	<@N]
last:ii	6?Bj
last:il	;2&{
last:impagada	2Aj=
last:impagado	-AQZ
last:impago	E<]R
last:impayé	25iA
last:impayée	8=aQ
last:imponibile	=;aX
last:imponible	D@Fb
last:importe	-)E~
last:importo	P"4v
last:impossible	5:o2
last:imposte	7AQ^
last:in	.MFh
last:inbegrepen	GEAa
last:inc	>@?f
last:incassata	k,5A
last:incasso	R13d
last:incassobureau	A=b?
last:incassokosten	/1k8
last:incl	:A?j
last:includ	:DN_
last:incluido	FJAa
last:incombe	?>j7
last:indicada	RKZ>
last:indicato	dJ>B
last:info	Vb4:
last:informatie	d<7X
last:information	TP%a
last:informativo	Zb33
last:informazione	V^??
last:ingebrekestell	C@Bc
last:ingehouden	RL>W
last:ingetrokken	+v91
last:ingezetenen	@>Af
last:ingiuntivo	B>XO
last:ingreso	c4<Z
last:inh	B>Bb
last:inkassobüro	FHaB
last:inkl	B>:j
last:inmuebl	>EBb
last:inscripto	CGIa
last:insoluta	4:p4
last:insoluto	.<dP
last:installment	5H<m
last:instalment	-8]X
last:instead	7aGE
last:insuffisante	6Bi?
last:insuficiente	@D]G
last:insur	@BCa
last:insurance	1>Hi
last:insurer	IO_@
last:interes	=??g
last:interesado	HAaB
last:interessi	@B:g
last:interest	BB2l
last:internet	@A:i
last:intero	MaU(
last:intégral	hDS6
last:intérêt	A?>f
last:invoice	8>aU
last:invorder	:W;_
last:inès	C?Ha
last:io	LK@a
last:irpf	UXD@
last:is	H0_I
last:ist	/5Wa
last:it	1dNQ
last:itself	V?KS
last:iva	2Z-[
last:j	*;7w
last:ja	f@2P
last:jaar	=@Ag
last:jaarafreken	9Y_8
last:jahr	?HOX
last:jahresbeitrag	@G9h
last:jahresbetrag	DF?d
last:jan	@?2m
last:januar	?FJe
last:januari	O54a
last:january	=YIW
last:janvier	a@2T
last:jeter	Ga@A
last:jobcenter	n714
last:joint	G7US
last:jour	M<VQ
last:juillet	WJT>
last:juin	hC@A
last:juli	WC=R
last:july	a>])
last:jun	b<8J
last:june	N>WQ
last:juni	[YJ:
last:junio	RO@U
last:junior	:CFc
last:juzgado	bFK<
last:k	:8Am
last:kaart	J8:]
last:kapper	=>Af
last:karte	MDa:
last:kas	WDU>
last:kassa	VB_8
last:kasse	[7IM
last:kassel	EDEa
last:kassenwart	;?]X
last:kassenzeichen	B<Bg
last:kassiert	nA50
last:kaution	OE8]
last:kd	BECa
last:keine	j;2I
last:keiner	o=03
last:kenntni	k>4@
last:kg	>@Ej
last:kl	AFGe
last:klant	+W_@
last:klantnummer	?BFa
last:km	BFHa
last:know	E@@b
last:konto	h=1I
last:kort	=Ci8
last:kosten	/N"p
last:kowalchuk	B=Cb
last:kr	:AEg
last:krankenkasse	aA6[
last:kunden	/?fQ
last:kva	E>Ec
last:kw	CGDc
last:kwh	=E;r
last:kwijt	4q/6
last:kwijtgescholden	*},(
last:kümmern	VJU>
last:kündigen	C>Bc
last:kč	;FJi
last:l	P02j
last:l'amministratore	I@:a
last:l'année	@GBe
last:l'arrivée	QHW=
last:l'assicurazione	eJ==
last:l'assureur	?DN^
last:l'assuré	;EfB
last:l'ignorer	DP]7
last:l'importo	=dR2
last:l'incasso	<@F^
last:l'inscription	^FU6
last:l'échéance	s;3:
last:l'état	c?<B
last:labor	@DBc
last:labour	=:Ci
last:lambert	ECAc
last:landlord	T?NO
last:lane	CFDc
last:larkmobile	@>Ae
last:last	cA8G
last:lastschrift	m7?"
last:lastschrifteinzug	S4e.
last:lastschriftmandat	:>Pa
last:late	BG?b
last:latest	FKEa
last:lavoro	cD?J
last:le	"#Sv
last:left	U<OO
last:legale	GF<a
last:legali	LK>a
last:lei	+Pv'
last:leihinstrument	???f
last:les	bM4;
last:lesson	;=aV
last:letter	A;N^
last:lettera	>[MK
last:letting	C@Eb
last:lever	]C?K
last:levy	9CHf
last:library	?,>q
last:licence	G>I^
last:lift	C>Ad
last:ligne	=DL_
last:like	Ca<I
last:limit	G@Ca
last:linde	CCFa
last:lindenhof	ECHa
last:lindqvist	C=Ba
last:line	>B?e
last:link	6@bZ
last:liquidación	;.r/
last:liquidada	k<98
last:list	FF9g
last:litr	CGBe
last:livraison	?MaN
last:livreur	]BS6
last:llav	3Mo:
last:llc	CDFa
last:llp	@?Cd
last:loan	@A@f
last:locale	CF=a
last:locataire	S@a9
last:lohn	3?YW
last:loon	MHa7
last:lost	GBEa
last:ls	v7)1
last:lsv	aFCJ
last:ltd	N64j
last:luc	ECGa
last:luce	aC:Q
last:lugano	DBFa
last:luglio	@Fe@
last:lunch	C=Ff
last:luz	EB<d
last:légal	GJCa
last:línea	_?:M
last:m	8>6y
last:ma	H@B^
last:maand	ACAf
last:maanden	CG8i
last:maart	X]7D
last:machtig	i<6I
last:madame	CCCb
last:madre	e;9Q
last:mag	B6<k
last:maggio	DdD@
last:mahngebühr	880q
last:mahnkosten	<C4l
last:mahnspesen	?C6i
last:mahnung	+&eB
last:mai	fN::
last:mail	9<Na
last:maintenance	BABa
last:maintenu	>'n:
last:maintenue	@9e<
last:mairie	K@MU
last:maison	E_E=
last:maken	T<JW
last:maladie	C@Ac
last:management	CCBa
last:manager	:M;_
last:mancante	<Ai5
last:mandat	1>Ma
last:mandate	gD;;
last:mano	;HVV
last:mar	GEBe
last:march	B9Lc
last:marchetti	ECFa
last:marisol	DBDa
last:mars	T]9K
last:martedì	GJ@_
last:marzo	S@ZH
last:material	@>9k
last:matin	a<7X
last:matter	?FCa
last:may	[cB5
last:mañana	FA=b
last:mc	AB?b
last:me	FBCc
last:medicare	6>Gc
last:medio	@E]Q
last:mee	/AmC
last:meer	>Y;a
last:meerpersoon	CDEa
last:mehr	Ol1M
last:mei	aP0E
last:melden	EGBa
last:member	Oa-L
last:membership	eV:4
last:memo	Gf@0
last:mensa	=B;f
last:mensualidad	3_V7
last:merce	B?Af
last:merci	h.=J
last:mes	S<SL
last:mesi	:>1q
last:message	?=7i
last:meter	F?;e
last:method	c?1K
last:mevr	>9?i
last:middagtoezicht	DCEa
last:midi	HI?b
last:mieter	L@a7
last:min	2FEp
last:minorée	FEBa
last:mislukt	%:uH
last:mit	<>@h
last:mobile	P4=i
last:mois	Q@OS
last:molestia	AcFO
last:monatlich	]HQ=
last:monsieur	C?Ce
last:montant	)"Sw
last:month	MO=]
last:mora	@79l
last:morosità	EDa@
last:mota	VBU?
last:motor	=>Bf
last:motorrijtuigenbelast	:97i
last:mott	XBW2
last:motta	YHR>
last:ms	@CCc
last:much	VF=W
last:muestra	7u6+
last:mulhearne	DAEa
last:municipal	?LBb
last:muster	9q9/
last:musterrechnung	6q6/
last:mutua	a>LC
last:mutual	9EFh
last:mutuelle	G=<b
last:mw	J<=b
last:mwst	@>Bk
last:märz	>CaN
last:même	9Ak;
last:mínimo	AG<c
last:móvil	^?>N
last:möglich	)4jM
last:n	%2ch
last:nachgesehen	?h?6
last:nachzahlung	]2.]
last:nada	pR50
last:name	B?@e
last:namur	a89M
last:nee	+@pH
last:need	o1-F
last:nein	+;s:
last:nessuno	dX?C
last:net	BG;f
last:netto	,0aO
last:neu	<@7g
last:nicht	YK@U
last:niedergeschlagen	?l;3
last:niederschlagswasser	@DHa
last:niente	Wd97
last:niet	m;M>
last:nietig	4q10
last:night	.8RZ
last:nihil	dv""
last:nil	qBD0
last:ninguno	aY'(
last:no	(%Vu
last:noch	AFEc
last:noche	GCd;
last:nodig	TP;V
last:nog	>Sj'
last:noi	d>4X
last:noleggio	]FJ>
last:nom	DHj6
last:nome	;AeL
last:non	-<~"
last:none	e;I-
last:nord	F@F]
last:nota	Y%j>
last:notanummer	DE@a
last:note	.BXR
last:noth	r424
last:notice	?"TW
last:notifica	CE7h
last:notte	B?7h
last:nov	I??f
last:november	L@8a
last:noviembre	F;J^
last:now	9<Bf
last:nr	889m
last:nsf	ECg5
last:nueva	>S7a
last:nuevo	2:jC
last:nuit	CE?c
last:nul	w;++
last:nula	5t5+
last:nulfactuur	7p80
last:nulla	v5+<
last:nullo	7s50
last:number	:8T]
last:nummer	>6VX
last:nuovo	Jd;C
last:néant	iFH5
last:nécessaire	jE9:
last:nómina	u;6,
last:nötig	VO?T
last:o	DBBa
last:obermoser	]?BG
last:objet	:n@2
last:obra	8C[[
last:ocmw	lB:1
last:october	N@8a
last:octubre	hI?:
last:of	9C:l
last:off	"Z^I
last:offen	8;Ta
last:offence	BB<c
last:offert	;f<;
last:offerte	<o*4
last:office	-@>x
last:oficina	6=eK
last:oficio	Hd@G
last:oktober	b?FH
last:omaggio	8l66
last:ombudsman	MN@a
last:on	k@"T
last:onbetaald	63l<
last:once	HGBb
last:one	9^RE
last:ongeldig	5t7,
last:online	F?Ha
last:only	Xe"E
last:onorario	a<>T
last:ons	gJ=C
last:ontlenen	Kd@;
last:ontoereikend	;:l9
last:ontvangen	_7?O
last:oosterwaard	aG<F
last:op	0(;s
last:opdracht	bCAD
last:opeisbaar	?@YR
last:open	C+_R
last:openstaand	65QZ
last:opgehaald	D>Gb
last:oplever	@KaB
last:opnieuw	9FaR
last:option	?CCd
last:opzeggen	F?LZ
last:opzegtermijn	aC;K
last:order	H9<a
last:ordinaria	>??h
last:ordre	aD7F
last:ore	FEJa
last:original	=S1h
last:ort	M=7e
last:orthodontic	8=Ah
last:other	>BAf
last:otra	Bd;F
last:ottobre	XBZ@
last:oui	kH;<
last:out	432v
last:outstand	#4[U
last:over	U8]B
last:overboek	=In1
last:overdue	,,hC
last:overgemaakt	l?A*
last:overleaf	::aI
last:overschrijv	2?MZ
last:overschrijven	^:Q1
last:overschrijvingsopdracht	B@Cc
last:overzicht	a@MF
last:owe	,74s
last:owed	=@;g
last:owing	5V:d
last:p	<@Be
last:pac	gD>8
last:pace	F[W6
last:paciente	"OT_
last:paga	TW"^
last:pagada	V2]>
last:pagado	a5LD
last:pagamento	2M_H
last:pagar	?U=f
last:pagare	9bUG
last:pagarla	>i9<
last:pagarlo	/Zh/
last:pagata	]Q>J
last:pagato	XCX8
last:page	BABb
last:pagopa	7GgH
last:paid	H1F]
last:paiement	8PE_
last:papier	<:-n
last:parcella	1.n7
last:parcialmente	KGa?
last:parent	D7S^
last:pari	hC?9
last:park	;BEi
last:parkeerbelast	9"?|
last:part	R58g
last:parte	O<[D
last:pas	>HB_
last:patiënt	2WKW
last:pauline	jC:5
last:pauschal	BDHa
last:payable	*MVY
last:payant	IB^@
last:payer	"MFo
last:payeur	[aD=
last:paying	@IeF
last:payment	>DKa
last:paypal	zD4&
last:payroll	TF>U
last:payé	a;8I
last:payée	dA:M
last:paziente	Z2CX
last:penalty	<CDe
last:pendient	c+M=
last:pendiente	"5[a
last:penney	JKKa
last:penningmeester	6<Ta
last:pension	a@GD
last:pensione	fA9?
last:pensión	^=8R
last:period	<@Af
last:periode	B@Bd
last:periodo	)G^K
last:permanente	d53I
last:perrin	CEDa
last:person	EGAa
last:persona	EK=d
last:pervenuto	T<[5
last:phone	CA5k
last:physiotherapy	A?Cd
last:piano	9>VW
last:pianol	,?Eq
last:pin	_E@J
last:pintura	F?;d
last:plan	@5aI
last:planilla	g=9=
last:plaza	>=YW
last:plazo	8<Na
last:please	9::o
last:plinara	DBDa
last:plus	G@<b
last:pm	BFHd
last:point	<FDe
last:poli	D@J[
last:policy	B<[P
last:polizza	W=XD
last:port	=B?d
last:portal	4CaO
last:portion	B@8i
last:porto	>AEf
last:pos	^?:J
last:posizione	5<bK
last:post	GG>c
last:posta	@EaN
last:postale	BJn,
last:poste	?Dj2
last:posten	1:_I
last:postma	CAEc
last:power	A<Bf
last:pratica	BU?X
last:praxi	<Hi8
last:precedente	E.G_
last:precetto	EF?d
last:precio	>=<g
last:prelevato	JGa>
last:premie	79?h
last:premio	JEg6
last:premium	96;l
last:prenotazione	]@P:
last:prepagato	aH?G
last:prescripción	2_@T
last:presente	;9=l
last:prestazione	3:aP
last:prestazioni	DCEa
last:previo	<@f=
last:price	7:6l
last:prima	@c1V
last:principal	<>@e
last:priv	@>Ca
last:process	@X?Z
last:proforma	1pM&
last:program	BbP8
last:property	?@@f
last:propietario	EaX8
last:proprietario	J<_;
last:propriétaire	<]AV
last:prova	Gj?/
last:provider	fF<<
last:provision	9>V_
last:pruett	cD>E
last:précédent	A87j
last:précédente	8BRZ
last:prélevée	bM>B
last:prélèvement	M7>]
last:présente	>FbJ
last:public	eE(U
last:pueda	KDd5
last:purchas	:>?k
last:pure	EaC@
last:purpos	E?^N
last:période	<NF]
last:périscolaire	:l15
last:póliza	V9OK
last:público	F?=c
last:qty	@?Be
last:quartal	<F@g
last:quarter	L3S[
last:questa	B6v#
last:quietanza	N4g1
last:quietanzata	w;4)
last:quietanzato	p46/
last:quillamar	ZCV?
last:quitt	eAB9
last:quittance	h2QZ
last:quitte	[W:;
last:quittung	DEh:
last:quota	1UK[
last:québec	=ADe
last:r	*6>u
last:rag	;;?k
last:rappel	6-aF
last:rata	C5?b
last:rate	81Li
last:rawcliffe	DD?c
last:ray	BCFb
last:rd	4DFn
last:read	>=Hg
last:real	DP:c
last:rebate	A>;f
last:recargo	=UJR
last:receipt	X8^E
last:receiv	D>5i
last:recepción	^?LD
last:reception	<?WV
last:rechazada	6<r"
last:rechnung	:JYL
last:rechnungen	;?l5
last:rechnungsbetrag	[41f
last:rechnungsdatum	TA<Y
last:rechnungsstorno	7r3,
last:rechtsbehelfsbelehrung	B@Cc
last:rechtstreek	eA=@
last:recibo	H8O^
last:record	HRY?
last:recouvrement	(TYK
last:recoveri	B>Da
last:ref	4?<j
last:refund	@@Ga
last:refuse	<@Af
last:refusée	(4s<
last:regalo	AeJ4
last:regard	B;I^
last:register	GF?_
last:registrada	fL;E
last:regola	m<?.
last:rehm	h=7A
last:rejeté	1@T]
last:rejetée	H?d<
last:rekeningen	X8].
last:relance	5+k9
last:remain	a&QE
last:remboursé	H<o1
last:remi	@dS2
last:reminder	07VO
last:remit	aIQ,
last:remittance	YC[7
last:remov	FW8[
last:render	Ba=P
last:renewal	6>Ef
last:renta	<?aQ
last:rental	8HV[
last:rente	CH9k
last:repartidor	j;>0
last:replac	@A>e
last:request	2?m<
last:requir	a^9F
last:reserva	?5fN
last:reservar	VDR:
last:reservefond	B<Bg
last:residuo	5;4m
last:respinta	B;f=
last:responsibility	2>Ck
last:rest	6=He
last:resta	?8L]
last:restbetrag	4T(g
last:reste	4DYZ
last:resto	?EaO
last:restzahlung	:@>i
last:retainer	WA3]
last:retard	GD>c
last:retirada	GeB;
last:retirado	7a5H
last:retro	<DQ]
last:retta	<8aO
last:return	=P2h
last:revers	=i0:
last:reverse	7FaQ
last:revient	@MbF
last:revisión	0a<O
last:revocato	09i;
last:ricevuta	N<<b
last:ricevuto	):fW
last:richiamo	<AWa
last:richiesta	:IST
last:richiesto	^b%-
last:ricordo	=fB6
last:ricorso	?a6J
last:rid	X=Z0
last:rien	uB+9
last:rifiutata	08l8
last:rifiutato	%@z@
last:rimborsa	?KWS
last:rioolheff	=ADd
last:riscaldamento	@C<e
last:riscossione	HCAa
last:riscosso	cR/R
last:rise	BGIa
last:risico	R8NR
last:ritirata	<l83
last:riuscito	]AM2
last:road	DCCb
last:roof	DAEb
last:room	CEEa
last:rosario	>@Ae
last:rs	EDIc
last:rubinetto	8BFg
last:run	XH?S
last:règlement	]/f8
last:réception	G<]L
last:réclamé	8_;I
last:réclamée	Fd8?
last:régler	@VDX
last:réglé	CB(g
last:réglée	N=<W
last:réparation	[@4S
last:réservation	YHN>
last:résiduell	?EGa
last:rückseite	S=DU
last:rückstand	GCaC
last:s	5ACl
last:sa	@BBb
last:salaire	W@9U
last:saldada	o>/5
last:saldare	2;aI
last:saldata	d7O3
last:saldato	^BU6
last:saldo	"%E{
last:saluti	R88^
last:samen	>@Fe
last:sample	?hB7
last:sanción	?cJ6
last:saneamiento	DBDa
last:sanzione	CS@R
last:sarl	GH0o
last:scadenza	W53h
last:scaduta	15r0
last:scadute	JEcB
last:scannen	5BYP
last:schedul	3Ko:
last:scheme	:a@N
last:schlussrechnung	98f;
last:school	4:8q
last:schors	GMc<
last:schreiben	=R<^
last:schrijven	S>^8
last:schuldig	c67N
last:scolaire	BDBc
last:scolastica	>A?d
last:scolastico	@DYS
last:scout	>EGc
last:sdd	v:E+
last:season	ABBe
last:secretary	B>Cc
last:secretaría	;BdK
last:secrétariat	EDCa
last:section	>>Cc
last:sede	>IcL
last:segreteria	5;Ka
last:segundo	3Fm@
last:seguro	N]1P
last:sein	6>Mg
last:sekretariat	A?^P
last:selbst	HKbB
last:selbstbeteiligung	^=.Z
last:selbstzahler	-/~%
last:semestre	cE=A
last:sempre	W?;T
last:sepa	m>A:
last:separately	66R]
last:september	a]L7
last:septembre	9>hC
last:septiembre	dN;H
last:servic	B<Ac
last:service	+5Ni
last:servicekosten	7U8a
last:servicio	?@O[
last:settl	F>YV
last:settle	HFa>
last:sewer	ECDa
last:sewerage	@?<f
last:share	0@Cl
last:show	H:ZT
last:shown	ACl8
last:sie	X=a+
last:siempre	g@?J
last:sig	;;@g
last:sign	OK>a
last:signature	7F=h
last:signer	ALc?
last:signora	?CB_
last:sigue	CC?a
last:siguiente	DCd>
last:simile	>n>3
last:sincerely	AABc
last:sind	9<eG
last:siniestro	>KR[
last:sister	EGEa
last:site	;AbO
last:skonto	>D^G
last:slip	:II^
last:smc	CGJa
last:smt	CABb
last:so	HGCa
last:social	d@4W
last:sociale	_:=S
last:società	cJ?@
last:sofort	GBb;
last:soir	ADGd
last:solde	+"2|
last:soldé	g9G:
last:solicitor	=AI]
last:solicitud	V<a2
last:solidaritätszuschlag	B@Dc
last:solito	bHB>
last:sollecito	.1YQ
last:solo	[96[
last:somma	@RIW
last:sommatie	21g<
last:somme	5OVV
last:son	=BAe
last:sons	DAEb
last:sospesa	<GJ]
last:sospeso	a/a.
last:souffrance	BFbE
last:souscrit	@DJa
last:sparen	@GQR
last:specimen	;p:0
last:spese	N5Ga
last:spesen	BC;f
last:sportello	ZAS?
last:spring	=;@j
last:spätesten	@E:g
last:spécimen	6x4)
last:square	_@@G
last:sr	=;=i
last:sra	;8;o
last:srl	Y?8W
last:ssn	aD6K
last:st	P<4g
last:staan	44[Q
last:staat	aB6I
last:stamp	@E_N
last:stampa	I_D=
last:stand	06mD
last:statement	G4Ha
last:statt	>C<f
last:statu	9-,v
last:stay	WB?U
last:std	A@He
last:steueramt	>>Ag
last:stimata	AGJa
last:stipendio	m;06
last:stornata	=p83
last:storniert	2|*H
last:storno	Fk4@
last:stornorechnung	Hg@?
last:storten	97n4
last:strada	G?>a
last:straight	^H@I
last:stralciato	Ae3>
last:strom	:E=h
last:stroom	?CEa
last:student	@CVT
last:studio	[d,=
last:stück	EHIa
last:sua	QCV>
last:subito	==dH
last:successiva	DOa?
last:sue	I^F@
last:suite	Fd6F
last:sum	><UZ
last:summe	74Al
last:summer	D@Be
last:supplément	;BW[
last:supprimée	9q30
last:sur	8:@j
last:surcharge	==8h
last:surtaxé	KB>a
last:séjour	8<aV
last:sì	aC3U
last:t	>:>h
last:ta	@BCa
last:tag	6F:j
last:tage	YD-Y
last:tagen	YCq)
last:taken	6aU:
last:taller	aF6Y
last:tanguy	TG?Y
last:tard	FJ>g
last:tardar	;KEf
last:tarde	?FDc
last:tarifa	@_;G
last:tariff	ICBd
last:tarjeta	K6c%
last:tassa	GZK>
last:tax	.J,o
last:taxe	B>=h
last:team	C?Ca
last:tegen	?H>d
last:tego	ZB/]
last:teil	U:KP
last:telepas	l?5=
last:temp	J:aI
last:tenant	BIAb
last:tercero	A>TX
last:term	@=-p
last:termijn	46Zg
last:termijnen	0?Nd
last:termin	9:aQ
last:terpstra	D@F_
last:terug	?9bH
last:teruggeboekt	1>oA
last:terugsturen	EEb>
last:tesoriere	6aZ>
last:th	iA3A
last:than	=E>j
last:thank	F?ZS
last:that	LE<d
last:them	CD<d
last:themselv	:A^J
last:then	8FIc
last:this	Z=]:
last:ti	XFP?
last:ticket	d#3W
last:tienda	9<@h
last:tier	<HAe
last:tijd	@LJX
last:tilleul	BH>d
last:time	',Za
last:tip	CId>
last:titular	88Mf
last:tjeerd	KF^=
last:tl	@ILc
last:today	;>iD
last:together	<BDe
last:tom	YA@Q
last:totaal	%/3~
last:total	+@Ht
last:totale	1X-^
last:totalidad	g-OD
last:totalité	MfJ+
last:tour	CACb
last:tout	c<=A
last:tps	@@Ed
last:trabajo	Z4TI
last:tracciabile	?CJZ
last:tragen	2>cI
last:train	@a8D
last:traitement	Z=<N
last:transferencia	7:Mc
last:trasporto	ABAa
last:travaux	>U<Z
last:treasurer	9+Wb
last:treatment	=9>i
last:treviso	@>Be
last:tributi	@CaV
last:trimestre	;H@d
last:trip	@;Dg
last:trotzdem	FI@a
last:trust	M?UR
last:tráfico	@9WY
last:trésorier	3bQ?
last:ttc	38@m
last:tuition	1=6s
last:tun	qB40
last:tva	BFGa
last:tvq	?@Cd
last:ueberweisen	_=a6
last:uhr	MC9]
last:uit	a>=[
last:uiterlijk	Q?8X
last:uitgevoerd	:]6M
last:uitker	dE^/
last:umseitig	>Ed>
last:unbezahlt	40w)
last:ungültig	7fZ0
last:uniquement	GcI;
last:unit	FFEb
last:unpaid	0-pA
last:uns	U:KQ
last:unten	9;cN
last:unterlagen	5i:=
last:unterschrift	^E1Z
last:up	R[/X
last:us	A>Cg
last:use	QB=^
last:used	<:.s
last:ust	ABBf
last:usted	F7aK
last:usual	_G=L
last:usuario	=@aG
last:uur	40=x
last:v	V'.i
last:valeur	JbD>
last:valida	AaX2
last:valido	?bBS
last:validé	II@[
last:valle	FEDb
last:valor	9Z?S
last:value	;[<M
last:valve	>DHd
last:van	5;8l
last:vat	6?@{
last:vecino	K4Aa
last:vehicle	>B[N
last:vence	B=9e
last:vencido	11^Q
last:vencimiento	O6#z
last:venerdì	GIj6
last:ventanilla	[7LH
last:veranlassen	gF:?
last:verbrauch	;A@h
last:verbruik	;BAe
last:verde	>@aH
last:vereffend	q620
last:vereffenen	;9m2
last:vereist	ADhC
last:vergo	h@7>
last:vergoedt	>@Ga
last:verlangen	B9i;
last:verleend	B^Q8
last:verlopen	4<j@
last:verlängert	9A>i
last:vermelden	GD=c
last:vernichten	=aL6
last:vernietigd	Dg;8
last:verrechnet	^5HG
last:verrekend	>@bK
last:versamento	]<LJ
last:versandt	@aZ5
last:versare	RQ2^
last:versate	a]=6
last:versati	h>(Q
last:versato	L>C]
last:verschuldigd	5aa2
last:versement	G<La
last:verser	_MX#
last:versicherer	fF?9
last:versicherung	F@=b
last:verso	4@Z]
last:verstrekt	?_K<
last:verstuurd	:J_B
last:vervaldag	88?k
last:vervaldatum	>9.p
last:vervallen	9~@"
last:vervalt	9l&M
last:verven	_Aa6
last:verwacht	>a=J
last:verwarnungsgeld	ACAa
last:verwenden	]N@;
last:verwerkt	HEb>
last:verzekeraar	&]_N
last:verzendkosten	EB4i
last:verzichtet	Al35
last:verzonden	Dd6G
last:vets	@>?f
last:vic	@BGc
last:vidange	<FJe
last:virtuale	JH"{
last:visa	aC9K
last:visit	]H)Y
last:visita	15aY
last:void	5t"3
last:voldaan	m8N"
last:voldoen	6:Od
last:volgt	:hB6
last:vollständig	j;:9
last:volte	AM<e
last:voor	@F9h
last:voorbeeld	4u5+
last:voorbeeldfactuur	9m;2
last:voorbeeldnota	7r9.
last:voorrijkosten	B<Hf
last:voorschot	8@6l
last:vor	^5FQ
last:vorauszahlung	@?=f
last:vorauszahlungen	:<4m
last:vorhanden	@FPU
last:vorlegen	DCi5
last:vorliegt	FKi3
last:voucher	;A5j
last:vous	L/UV
last:vrijdag	BG@a
last:vroom	CBFa
last:vvg	DGAa
last:vóór	F@;h
last:w	<?Ef
last:waarborgsom	jB3?
last:waarde	=kA5
last:waiv	5e>I
last:war	A<;h
last:warn	==9f
last:warrant	GE@_
last:warranty	=p9.
last:waste	FCCb
last:wastewater	ABDb
last:water	5;<v
last:way	8VRO
last:web	VGa=
last:website	@DWS
last:wechseln	@?]J
last:week	9EXQ
last:weg	Ap5:
last:weggooien	CeK0
last:wegwerfen	Ah?8
last:weiter	<7ZV
last:wel	<CQa
last:well	4@Al
last:werden	*:lL
last:werkdagen	AE>c
last:werkgever	o?.9
last:wert	Ih?5
last:wessl	WHT?
last:weten	GE=b
last:when	FA=d
last:whitlock	ECCa
last:will	@KSa
last:winterthur	BCDc
last:wir	=hU-
last:wit	UA@W
last:withdrawn	2qH.
last:wohnfläche	@@Bc
last:work	C=Bf
last:wurde	?Di;
last:x	CCCb
last:xxx	AEIb
last:y	nB)M
last:year	@5Cm
last:yes	fJ3W
last:yet	<Z<^
last:you	S-Ea
last:your	9B[X
last:yourself	>EH^
last:zahlbetrag	"Tk;
last:zahlen	5KCe
last:zahlschein	(<[W
last:zahlscheingebühr	CId;
last:zahlteil	?A;e
last:zahlung	1_IY
last:zahlungsaufforderung	/ic&
last:zahlungseingang	4<RZ
last:zahlungserinnerung	87cB
last:zahlungsfrist	=BAb
last:zahlungspflicht	:n8?
last:zahlungsrückstand	HCd<
last:zahlungsweise	L>4[
last:zahlungsziel	:C:i
last:zeitraum	>FE_
last:zelf	%?cS
last:zero	rSM"
last:ziekenfond	,9Tj
last:ziekenhui	aFBD
last:zien	Z8a3
last:zijn	9AU_
last:zn	?<Af
last:zoll	Eb@@
last:zollzwecke	Ca?@
last:zone	CFCa
last:zorgkosten	ERa7
last:zorgverzekeraar	K<SS
last:zu	O:MZ
last:zugestellt	TAY=
last:zulässig	?;_U
last:zurück	4]MI
last:zurückgegeben	5@T[
last:zurückgenommen	Ad=9
last:zurückgezogen	9m9,
last:zusammen	6AGe
last:zwolle	CAFc
last:º	W@CN
last:échéance	M5"y
last:énergie	:>>h
last:íntegra	J@@]
last:ögk	X9S9
last:übernommen	a4a?
last:überweisung	#9Qa
laste	R.DY
laste _ de	a>U8
laste _ het	aB=C
laste _ uw	aJH>
laste van	a2HM
laste van de	a>U8
laste van het	aB=C
laste van uw	aJH>
lasten	I5aH
lasten :	FHa@
lasten : chf	FHa@
lasten _ chf	FHa@
lastschrift	]1a-
lastschrift :	ZCV-
lastschrift _ #	T7KM
lastschrift _ ihrem	bO@L
lastschrift _ von	:GXW
lastschrift _ wir	NJf2
lastschrift _ zum	jK<5
lastschrift ein	SI=[
lastschrift eingezogen	bGEH
lastschrift mandat	gH>:
lastschrift reichen	XLX?
lastschrift reichen wir	XLX?
lastschrift vom	/EU]
lastschrift vom #	3FN^
lastschrift von	bO@L
lastschrift von ihrem	bO@L
lastschrift wurde	;DUV
lastschrift wurde von	@Hf;
lastschrifteinzug	o2P'
lastschriftkunden	:Fm7
lastschriftmandat	*8Tc
lastschriftmandat :	8GM]
lastschriftmandat _ bitte	LJh8
lastschriftmandat _ haben	aM?P
lastschriftmandat _ sie	5Gn4
lastschriftmandat erteilt	ZH<X
lastschriftmandat erteilt haben	aM?P
lastschriftmandat vor bitte	MNa@
lastschriftverfahren	M?g.
lastschriftverfahren !	DGa?
lastschriftverfahren _ der	BFc>
lastschriftverfahren teil	]@Q2
lastschriftzahler	b0K%
lastschriftzahler :	FA_7
late	+GQe
late _ #	9=_K
late _ attract	LL=d
late _ brengen	FK3j
late _ charge	@/kF
late _ fee	H?[J
late _ is	KJ:d
late _ of	Fa.Q
late _ pre	[JQ?
late _ rekenen	FKh:
late _ waiv	G.p4
late _ warn	OO=b
late _ ¤	97k8
late betal brengen	FK3j
late betal is	KJ:d
late betal rekenen	FKh:
late cancellation	G8h=
late cancellation fee	J?UQ
late charg	,I5v
late charge	D>8f
late collection	BL9h
late fee	<YWF
late fee of	Gb5G
late fee waiv	G.p4
late fees	77gC
late fees ¤	97m3
late mother's	VXO=
late mother's pre	[JQ?
late payment	=.Jh
late payment attract	NN>b
late payment charge	@/kF
late payment warn	OO=b
laten	EBcD
later	MD6i
later _ #	LI>a
later _ the	HIi5
later than	SF9a
later than #	LI>a
latest	CI?k
laufzeitende	H>e=
laut	N3WV
laut _ :	>DMa
laut agb	CBb4
lavori	3TXO
lavoro	Rh5@
lavoro eseguito	79Jm
lavoro non	Jg@2
law	=C=j
layout	@bA@
lcr	HEk5
ld	DEHa
le # #	R^O@
le # août	U@a4
le # autr	DNc?
le # avril	f>7A
le # comme	cG>C
le # de	NLa=
le # du	[HR5
le # décembre	CK@h
le # février	];<R
le # janvier	NC:e
le # juin	l@<=
le # mai	RSV7
le # novembre	5]ZB
le :	ZM6N
le : #	ZM9L
le _ !	:EgB
le _ :	07Mf
le _ addebitato	ZZ>H
le _ al	gI<;
le _ août	U@a4
le _ automatique	=EcH
le _ autr	DNc?
le _ avec	JHaA
le _ avis	W9f0
le _ avril	f>7A
le _ c'est	8hCC
le _ cada	aKA?
le _ cadeau	aCR9
le _ ci	TD@a
le _ comme	cG>C
le _ condominiali	V?T9
le _ condonado	9iA6
le _ d'achat	UFX@
le _ de	^0UH
le _ devient	JBb@
le _ di	VaA=
le _ directement	RJX?
le _ doit	BIaC
le _ du	I6XP
le _ débutera	KNaB
le _ décembre	CK@h
le _ définitif	8:g@
le _ el	CNe8
le _ en	F@XP
le _ est	95cU
le _ este	Z^>6
le _ et	BCEb
le _ famille	XL<[
le _ fr	hL>7
le _ février	];<R
le _ il	<AOa
le _ janvier	NC:e
le _ joint	@FSW
le _ juin	l@<=
le _ la	Cb6Y
le _ las	JKr,
le _ mai	RSV7
le _ montant	HGaA
le _ même	JEd=
le _ n	GHd>
le _ n'a	6a_7
le _ n'est	@Bj5
le _ n'intervient	A@d;
le _ nada	=e?>
le _ ne	BEg5
le _ non	IDg9
le _ novembre	5]ZB
le _ on	aGD>
le _ otra	Dh<2
le _ paie	WBV2
le _ par	<@Ia
le _ part	HG@a
le _ per	:?h<
le _ perçu	cB>>
le _ peut	KH;d
le _ por	_C5Z
le _ pour	:Cg<
le _ prend	gF>:
le _ prévoyance	SGY?
le _ public	BEEa
le _ que	>_4_
le _ qui	ZD=S
le _ rejeté	bM@@
le _ renonce	?g<:
le _ restano	RD_@
le _ reste	R9u%
le _ rien	SL@[
le _ risultano	i<;9
le _ règle	h<>8
le _ se	SL@X
le _ sepa	<ELZ
le _ si	NN;e
le _ stata	H_@E
le _ su	Ba=R
le _ total	SA]7
le _ un	BD8k
le _ una	FaO8
le _ universitarie	RF]>
le _ veuillez	F@d:
le _ votre	<Oh>
le _ vous	2eLF
le _ à	N<LX
le abbiamo	7fCG
le addebiteremo	ZKa:
le altre	?H_I
le bailleur	:j:8
le bailleur renonce	?g<:
le bollette	8=XW
le bon	]>T9
le bon cadeau	aCR9
le bon d'achat	UFX@
le bonificamo	KNh6
le bonificamo el	KNh6
le bulletin	I:aK
le bulletin de	F=YO
le cahier	>HPY
le cahier de	>HQW
le cargaremo	eN;F
le cargaremo #	eN;F
le cargará	COaC
le carrossier	_FF>
le chantier	@dA9
le chiediamo	EE@d
le chèque	0EdI
le cliché	KH@a
le cliché peut	KH@a
le client	L@]F
le club	_@@J
le cobrará	a[D?
le code	<Ie=
le complément	THa<
le compte	M@GZ
le compte de	9E=g
le compte fr	hL>7
le condonamo	?TX?
le contrat	J=QW
le contrat prévoyance	SGY?
le coupon	>LUV
le cpas	g6J3
le cpas n'intervient	A@d;
le cpas prend	gF>:
le crédit	D@g9
le cse	[GP=
le damo	NNaB
le dernier	[@c3
le descontará	gJE:
le descontará de	gJE:
le dossier	N:Ja
le dossier de	WCX8
le débit	6Dk?
le dépôt	h>Q,
le dépôt de	lE?3
le enviaremo	8_O:
le exime	A<g;
le fatture	>J>i
le forfait	8Gj:
le forfait de	AHc>
le garage	fGN-
le garage directement	RJX?
le goff	@=Ae
le ha	5fCD
le ha condonado	<cJ8
le hemo	Pg.H
le hemo condonado	EaAB
le jour	PBaC
le jour de	@LUU
le jour du	]KW9
le jour même	JEd=
le lezioni	N&R[
le locataire	HKd>
le locataire :	HKd>
le loyer	T?_4
le loyer est	=Gk2
le lundi	BGBd
le mandamo	@cD9
le mandat	38^R
le mandiamo	L_=U
le mercredi	;CBf
le mois	@Bn4
le montant	O5c8
le montant de	aI<Q
le montant total	SA]7
le nouveau montant	HGaA
le numéro	CF9f
le paga	g@=:
le paiement	<Xd=
le papa	dLA:
le papa de	dLA:
le pasaremo	l@?:
le pasaremo el	bFBC
le pasaremo la	dDG@
le patient	>Ah;
le pedimo	=d><
le perdonamo	8hK8
le perdonamo la	9i@<
le portail	TK>Y
le premier	X?TE
le principal	=Tc/
le principal reste	K>dA
le prix	]?Z8
le propriétaire	Ja<6
le prélèvement automatique	=EcH
le prélèvement débutera	KNaB
le prélèvement rejeté	bM@@
le prélèvement à	]IK<
le présent	OGd/
le présent avis	W9f0
le queda	DKDa
le rate	dZ:D
le recouvrement	GHd<
le remboursement	:FTU
le reste	>Ii<
le rogamo	K4TZ
le rogamo que	EBJa
le règlement	JB;f
le samedi	B?=h
le saranno	[J^;
le sarà	H9j.
le service	><Be
le solde	Y9RK
le solde de	lL4?
le solde devient	JBb@
le solde est	]HI@
le somme	DHc;
le spese	J]Y5
le spese condominiali	V?T9
le spese di	KdR2
le spese restano	DEaD
le syndic	Z=RH
le système	^M?S
le séjour	A@^O
le talon	?D6j
le talon ci	IN=c
le tasse	P@d8
le tasse universitarie	RF]>
le taux	GJCa
le tip	@Kc>
le toca	>Jf;
le toca a	DKa?
le trop	cB>>
le trop perçu	cB>>
le va	@UX9
le va a	@UX9
le verrà	Re<@
le è	Ai:6
lea	@Ce=
lead	CCFc
leak	=Q>e
learn	=ABf
lease	DHCb
leaseauto	ZDR5
leasingfahrzeug	WGS?
leasingfahrzeug :	WGS?
least _ busines	IMc>
least three	IMc>
least three busines	IMc>
leav	TF9a
leav _ #	-?eR
leav _ account	YJ<O
leav _ bank	<JAf
leav noth	k@57
leav your	JH5_
leav your account	YJ<O
leav your bank	<JAf
leav ¤	3AgJ
leav ¤ #	3AgJ
leave	W<OL
leave _ account	XHZ8
leave _ bank	aNG@
leave it	UC7^
leave your	aIT7
leave your account	XHZ8
leave your bank	aNG@
leclerc	:<?j
lectura	+5aR
lectura _ :	=Ae@
lectura actual	ED1k
lectura anterior	II1o
lectura estimada	?1cD
lectura real	>>f?
leden	WHb0
leden zonder	HJj3
ledenvergader	9=Ah
ledenvergader is	BEBb
ledger	^b86
leed	BCFb
leeg	2Jn5
leergut	<9Na
leerlingenvervoer	aKM8
lees	87>h
leest	Qb>9
leest u	Qb>9
left	D8WY
left #	<KBh
left _ #	;MFf
left _ pay	W>Z;
left _ you	?I?d
left for	?I?d
left for you	?I?d
left the	DJbB
left to	X?Y:
left to pay	W>Z;
legal	_=;X
legal _ cover	]ES7
legal expens	]ES7
legal expens cover	]ES7
legale	L8Db
lege	M8NV
lege _ de	YGW0
lege aan	YGW0
lege aan de	YGW0
legen	HEf9
legen sie	HEf9
legge	Ra4S
lehnt	8Eg;
lehnt ab	8Eg;
lehrbetrieb	VHQ;
lei	a9GS
lei _ deve	bI>C
lei _ il	6DQZ
lei _ in	QI9W
lei non	c=HG
lei non deve	bI>C
lei paga	^JL8
lei è	nC0I
leider	"9c]
leider _ erlassen	J?e:
leider _ möglich	HK_?
leider nicht	+&rK
leider nicht erlassen	J?e:
leider nicht möglich	HK_?
leihfrist	<:9j
leihinstrument	???f
leistung	8>:p
leistungen	97]V
leistungsdatum	;D?f
leistungsdatum #	?IBe
lekker	aIEA
lenen	D?]G
lening	J?E]
lent	>B@c
leo	EHFb
les	B8^W
les #	IZ>X
les # jour	DT1f
les _ #	.7j<
les _ :	aDG:
les _ du	8G9j
les _ el	@e6U
les _ en	CLl4
les _ jour	DR2i
les _ pour	GFCa
les _ restent	?Fg:
les _ seront	M<^D
les _ sont	=:e@
les autr	ZEQ>
les bulletin	@J]J
les chèqu	7AZO
les chèqu sont	;Gb?
les droit	B<^K
les famill	=JaQ
les frai de	aYR4
les frai du	?NAa
les glycin	GGFa
les petit	>GC^
les règlement	?Em3
les tilleul	]B7R
les vacanc	AD@b
lesen	D_B@
lesen _ ihre	D_B@
lesen sie	D_B@
lesen sie ihre	D_B@
lesgeld	a=e&
lesgeld _ in	XDN@
less	S4WM
less _ #	EHcC
less _ note	J>h9
less _ paid	aMJ6
less _ receiv	GLo%
less _ ¤	PHl)
less credit	;<P[
less credit note	J>h9
less deposit	1Dn;
less deposit ¤	;Ll5
less payment	h@U"
less payment receiv	IMj)
less payment ¤	YKO<
less than	EHi;
less than #	GHcA
lessen	.f9G
lesson	P4[S
lesson #	>JBg
lesson _ #	5E?o
lesson _ with	FFaD
lesson _ ¤	CH@a
lesson cancell	FFaD
lesson cancell with	FFaD
let	6;VZ
let op	;?YO
let's	BKJc
letter	6BJc
letter _ #	DIEa
letter _ claim	JZ8Y
letter of	L]?L
lettera	9TEZ
letting	@@Ae
lettre	@;@g
lettura	9SG]
lettura _ #	@FJd
lettura _ :	H_@O
lettura rilevata	EHJa
letzte	I)UR
letzte _ ist	FLe=
letzte _ wurde	=Jk3
letzte frist	>I<h
letzte mahnung	;5RR
letzte rate	YId6
letzte rechnung	;JM[
letzte rechnung wurde	=Jk3
letzte zahlung	:F]H
letzten	4AO^
letzten _ verrechnet	HNaA
letzten _ zero	FGaD
letzten rechnung	>Fj:
letzten rechnung zero	FGaD
letzter	]E=G
level	CADc
lever _ #	<N5l
lever na	HFaA
leverancier	9H;g
leverancier _ de	:H9g
levi	CIBd
levy	P:-m
levy _ #	=FDd
levy notice	EI;g
levy ¤	@FDa
levy ¤ #	@FDa
ley	EC<e
lezione	X7h8
lezioni	<TDT
lezioni di	J^3E
lg	S=JX
li	9bBP
liability	N9OY
liable	9=aS
liable _ the	FHa>
liable for	<Df>
liable for the	FHa>
liberado	;LcP
liberale	=j77
libero	CBCa
librari	DCCb
library	2]6V
library fine	FcD>
libérée	:LfD
licence	DCBd
licence #	AFDb
licence de	aLBF
licens	>BLa
license	<G;i
licentie	TG^7
lid	793n
liebe	K9:k
liebe _ brandt	WO[>
liebe eltern	?E?c
liebe frau brandt	WO[>
liebe sangesfreunde	^DL?
lieber	GH:e
lief	jB>?
lieferung _ #	CL@b
lieferung am	CL@b
lieferung am #	CL@b
lieferung nach	DFaF
liegen	AJ;f
liegenschaft	48;o
liegt	gBJB
liegt _ kein	MNe9
liegt _ nicht	:BRT
liegt _ vor	/[MS
liegt _ zahlschein	d?>D
liegt bei	03hJ
liegt nicht	1<RY
liegt nicht vor	1<RY
liegt uns	/a[B
liegt uns kein	MNe9
liegt uns nicht	:BRT
liegt vor	~6"%
liegt vor zahlschein	d?>D
lien	=C5l
lieu _ #	_Z:@
lieu _ la	EFc;
lieu de	C5aQ
lieu le	[@@K
lieu le #	aA@I
lieu à	<Ig1
life	4b8J
lift	0V,a
liggeld	C@@e
light	GBAa
ligne	C9UZ
ligne #	:GKe
ligne # #	:HLh
ligne _ le	:KPa
ligne _ transaction	ZEY4
ligne de	cNA9
ligne de #	cNA9
ligne par	FMf8
ligne sera	BJDa
ligplaat	AB@c
like	IO<_
limit	<96o
limit _ #	B9>e
limitation	HAaB
limitation _ durée	HAaB
limitation de	HAaB
limitation de durée	HAaB
limite	9HKc
limite _ #	HOb@
limpieza	>;Eg
limpieza de	DBAb
linde	:5;n
lindenhof	:8?m
lindenhof #	@>Ed
lindenweg	DFHb
lindenweg #	DFHb
lindqvist	;7:j
line	D;9m
line _ #	:KHi
line rental	DMIa
linea	3-Si
linea #	@HEd
linea # #	BJEb
linea _ #	>+lQ
linge	8:;k
link	A;Le
liquida	n6P2
liquida el	AEi:
liquidación	(Mn2
liquidación _ de	Fc?C
liquidación _ expensa	JGAa
liquidación anulada	Ci;D
liquidación anulada de	Ee@F
liquidación de	793t
liquidación de expensa	JGAa
liquidada	{,/+
liquidado	y0/(
liquidar	4.z&
liquidato	k>5;
list	=6-v
list _ #	<EMe
list on	AFMa
lista	@DAb
liste	ED?a
lite	_8X<
liter	@CCg
litige	EF=c
litigio	ECDb
litoral	?>=d
litr	=F>l
litre	BB<f
little	9<;n
live	EG@d
livraison	2INa
livraison _ #	9K;j
livreur	]BS6
livré	:EAf
livré _ #	=GCd
livré le	>GDb
livré le #	>GDb
liège	47Ci
llamada	8AVc
llamada a	?EAg
llame	?=Af
llame al	?CN^
llav	2CWX
llave	;95n
llc	ACCc
llegado	NKa@
lleve	4;[^
lleve este	4;_[
llp	;8:l
lo _ a	R;YD
lo _ al	2BeL
lo _ ante	KD7h
lo _ de	fF7G
lo _ directamente	aHED
lo _ en	jNJ8
lo _ entro	JN>c
lo _ il	eH>=
lo _ la	e<9U
lo _ nullo	GT@W
lo _ pagado	aH9[
lo _ por	X;4Z
lo _ su	aAL3
lo abona	aDL?
lo cargamo	dMB>
lo cargaremo	eMD<
lo cargaremo en	eMD<
lo consideri	GT@W
lo consideri nullo	GT@W
lo contrario	BCCa
lo de	3Di:
lo del	@EZO
lo faccia	;F_R
lo ha pagado	^K@Q
lo hemo	aKDG
lo paga	o<K"
lo paga la	iK8<
lo pagó	kE?.
lo paso	QKa>
lo paso por	QKa>
lo puede	NKa?
lo que	N;MY
lo que la	AMaJ
lo riceve	:MbT
lo sconto	F;Na
lo spurgo	RJZ1
lo stesso	?DcA
lo studente	KLg8
lo studio	G>@a
lo volveremo	a?IF
lo volveremo a	a?IF
loan	C7Ib
loan _ #	=HAe
loan company	_IL:
local	Y8GO
locale	@?;d
locataire	=[QM
locataire :	=GXW
locataire : #	HKd>
locataire : m	@JE_
locataire _ #	>IRX
locataire _ m	@JE_
location	HB4i
location de	@F?c
locative	@FCa
locative cadastrale	@FCa
locatore	U]A<
locazione	>FbI
lock	F@@a
locker	OE?a
lockout	DCDa
lockridge	=>Be
loft	CBDc
logement	J;NZ
logi	TEZ9
logiciel	Da>P
logs	AA=g
lohn	a4GN
lohnabzug	p,C0
lohnanteil	D=WP
loket	?C8j
long	OH/h
longer	&kV@
longer _ a	OIe<
longer accept	F>PU
longer be	CEj5
longer hold	I=RR
longer hold a	OIe<
longer pays	?Cf>
longer stand	Ig;:
look	3MTZ
look again	MFa?
look at	@B_E
look like	IaBA
loon	a8KK
loon _ uitker	?MPV
loon of	=LJ[
loon of uitker	?MPV
loopt	a<6X
loopt _ de	eIA7
loopt _ en	YK>L
loopt het	YLa5
loopt nog	[NZ<
loopt via	cC5N
loopt via de	eIA7
lopende	_G@I
loredana	B@Ce
loro	BJl4
lors	a@DI
lors _ la	aCO7
lors de	a@DI
lors de la	aCO7
los #	TcD?
los # días	<GNX
los # mese	aLb8
los # ¤	LfC5
los _ #	60]Q
los _ ;	BCh7
los _ con	0ImL
los _ de	^f,E
los _ del	G_?Y
los _ domiciliado	:MO^
los _ en	1FhI
los _ hecho	GMi5
los _ le	VM@Z
los _ no	a:KA
los _ por	WD^9
los _ que	=F>e
los _ recibo	:MOa
los _ seis	JO@_
los _ ¤	LfB8
los daño	?Lh:
los demá	9NfG
los gasto	YXU2
los gasto de	aZL3
los inquilino	AKFa
los material	=Ck4
los mese	dL@A
los otro	>DaK
los pago	DNg9
los pago hecho	HNe:
los peaj	fL<@
los primero	FKh8
los que	>KaE
los recargo	ILa@
los recibo	+<8u
los recibo domiciliado	:MO^
los servicio	WBT:
los socio	GMaC
los vecino	e==E
los vehículo	C=b@
los último	JGg;
loss	BDCc
lost	;<8m
lot	<B=p
lot #	>BBn
lote	=F@e
lote y	AG@c
lots	@FH^
lotte	C@Ff
love	<B@e
lovely	GFAa
low	<AeH
lower	>EDh
loyer _ #	MK@_
loyer _ mai	ZIN<
loyer de	=XG[
loyer de mai	OKY>
loyer du	ANDa
loyer est	=Gk2
lpt	THa>
lpt :	UHa=
ls	f2P4
lsv	~"c"
lsv :	YIU8
lsv ?	HIm2
lsv _ #	tB.2
lsv _ ebill	DLaA
lsv _ les	ALbA
lsv _ nicht	cA?J
lsv _ pas	cD;@
lsv _ per	aG7B
lsv _ prossima	@JcF
lsv _ usare	[HU9
lsv am	aHAE
lsv belastung	YAh6
lsv belastung per	aG7B
lsv bitte	cA?J
lsv bitte nicht	cA?J
lsv dalla	@JcF
lsv dalla prossima	@JcF
lsv fini	ALbA
lsv fini les	ALbA
lsv ne	cD;@
lsv ne pas	cD;@
lsv non	oI1@
lsv oder	AKd?
lsv oder ebill	DLaA
lsv votre	eM<F
ltd	K51j
luc	=<>h
luce	U91i
luego	0AjD
lugano	CBEa
lugar	5?Ka
lugar _ la	JGb<
lugar a	JGb<
lugar a la	JGb<
lugar de	9KMa
lui	1DbU
lui _ ce	ELd=
luis	99?i
luka	=l81
lukt	IH?a
lukt _ niet	IH@a
lun	BECd
lun _ #	CHIa
lun ven	CHIa
lun ven #	CHIa
luna	BA@e
lunch	:[3W
lundi	I8TW
lundi #	@F@f
lune	LB7d
lune _ viern	IMFa
lune a	FLCc
lune a viern	IMFa
lunedì	<?P]
luogo	D>_L
lupe	@EEb
luz	18Ni
luz del	DG>d
là	=>@e
längsten	AE=d
lässt	?CaN
läuft	Z7DR
läuft noch	FGe9
läuft über	dB?:
légal	GKAa
légale	PI?Z
léo	aFIB
lì	>CCh
lì #	>DJf
lì _ #	BJKb
límite	;5Ck
límite _ pago	ELBa
límite de	@58p
límite de pago	ELBa
línea	T4D]
línea _ #	<JKf
línea _ :	B@cD
línea de	6DbF
m	W=<a
m # #	ZK5S
m :	0CXP
m : #	CM7k
m : ¤	;GbA
m _ #	OC(h
m _ :	=L>h
m _ ¤	8D]I
ma	(6Pl
ma _ tua	EJaB
ma facture	@[a-
ma il	LK>b
ma la	<6ZZ
maak	>?iF
maak _ bedrag	<IhE
maak _ binnen	ENaA
maak dit	DNaB
maak het	1@cS
maak het bedrag	;IiE
maak je	GJp-
maakt	U>NM
maakt _ nog	EOb@
maakt _ u	LK_<
maakt _ zelf	;E[Q
maakt de	]C>Q
maakt dit	ZH<S
maakt moet	LK_<
maakt moet u	LK_<
maakt u	4HkA
maakt u nog	EOb@
maakt u zelf	@Id=
maaltijden	a4BE
maaltijdkaart	k>N+
maand :	IFa?
maand : ¤	IFa?
maand _ de	;KaG
maand _ ¤	EFg9
maand niet	7d<S
maand zelf	[KO@
maandag	P48b
maandbedrag	XaJ3
maandelijk	gB<;
maanden	7>4u
maanden ;	CMb?
maanden _ het	DLd;
maar	-aSK
maar _ de	H^P9
maar de	F9bT
maar weg	Bi?6
maart #	S<DV
maart # :	_L8E
maart # en	=NIc
maart _ #	aG=F
maart _ :	aK;C
maart _ en	=NIc
maart _ nog	;Lg=
maart is	a6T<
maart schrijven	IFa>
machine	pIC5
macht	7@<j
macht #	=GDc
machtig	Y)r(
machtig #	aJ@C
machtig :	aBO:
machtig : ja	gE<>
machtig _ #	n1K*
machtig _ afgegeven	<Ff@
machtig _ dan	@KUS
machtig _ de	AIk3
machtig _ ingetrokken	CHbF
machtig _ ja	gE<>
machtig _ niet	BFaE
machtig _ u	UFb1
machtig af	>JTV
machtig bekend	AHd?
machtig die	ZI:W
machtig gaat	IKb>
machtig gegeven	KH>^
machtig ingetrokken	04q6
machtig is	c:L.
machtig is ingetrokken	CHbF
machtig sepa	3FjA
machtig voor	AMf?
machtigingsformulier	45y(
machtigingsformulier _ invullen	DId<
machtigingsformulier bijgevoegd	==g9
machtigingsformulier invullen	A@g:
machtigingskenmerk	dEC?
machtigingskenmerk _ #	cFD?
madame	?5=s
madame perrin	[KX;
made : ¤	HKd;
made _ #	5B_X
made _ the	HJg:
made _ ¤	HKd;
made after	>HbF
made after #	?IcA
made in the	KOf;
madre	[:TA
maes	<>>j
maestro	j94;
mag	+OUT
mag u	FCa>
mag weg	CEb?
maggio	aYB;
maggio #	c93I
maggio _ di	;>hB
magistrat	=>>i
magistrat court	?EAd
mahngebühr	,KWS
mahngebühr _ #	>A.r
mahngebühr _ hauptforderung	C3v#
mahngebühr _ wir	ANa3
mahngebühr ausgebucht	I]S;
mahngebühr erlassen	B:l0
mahngebühr haben	@SX;
mahngebühr haben wir	@SX;
mahngebühr nicht	J3kD
mahngebühr storniert	E@i1
mahnkosten	0'?p
mahnspesen	54O^
mahnung	"QVN
mahnung _ #	9Z1d
mahnung _ androhung	IH;e
mahnung _ gegenstandslo	Dh:8
mahnung _ wir	IJ<d
mahnung berechnen	IJ<d
mahnung berechnen wir	IJ<d
mahnung ist	;aQD
mahnung ist gegenstandslo	Gb@;
mahnung und	LJ?a
mahnung und androhung	MJAa
mahnung vom	=]7Z
mahnung vom #	=]9X
mahnungen	=^2_
mai	eQQ/
mai #	a06Q
mai # :	ZLQ=
mai # erhalten	fI;=
mai # ¤	]BJ=
mai _ #	@?XQ
mai _ :	ZLQ=
mai _ d'approvisionner	aK>J
mai _ erhalten	fI;=
mai _ sie	>:]Z
mai _ ¤	]BJ=
mai attivato	Ea@B
mai bezahlt	[EO=
mai merci	aK>J
mai merci d'approvisionner	aK>J
mai solde	V6XB
mail	=H<j
mail _ #	8c9H
mail _ check	^BT5
mail _ your	HL?b
mail a	^BT5
mail a check	^BT4
mail it	JK:f
mail to	FGBb
main	784t
main d'œuvre	FFAb
maintain	AEAa
maintenance	8:3p
maintenu	>'n:
maintenue	@9e<
mairie	I=Db
mairie de	?C?g
mais	90hS
maison	8X<]
majoration	;]CS
majorée	EFBb
make	=G^Q
make _ #	EFAa
make _ payable	FJbC
make _ there	bLG?
make _ we	CMc>
make check	FJ=a
make check payable	GK>a
make sure there	bLG?
make sure we	CMc>
make up	?G[M
make your	@F=f
maken	[8VG
maken _ binnen	cJ>?
maken _ geen	GDa@
maken _ niet	A?WP
maken betekent	A?WP
maken betekent niet	A?WP
maken geeft	GDa@
maken geeft geen	GDa@
making	B=6j
makkelijk	VHa8
mal zum	@NdS
maladie	N?QQ
malati	LB?e
malattia	fE=9
malerbetrieb	S=<a
malgré	>=4m
malgré nos	EE>b
malgré notre	DC;d
mama	DEGa
man	>?6n
management	<<<j
manager	8L9b
manca	5?_P
manca il	6Dm/
mancano	30dI
mancano #	68]O
mancano _ #	F>aB
mancano ¤	G?b@
mancano ¤ #	G?b@
mancante	;>i;
mancanza	:JSX
mancanza _ fondi	DAdB
mancanza di	BYZ5
mancanza di fondi	DAdB
mancata	B9ZS
mancato	7OXO
mancato arrivo	EfD.
mancato pagamento	A5aU
mancato versamento	@EM[
mandaat	i?@6
mandaat _ #	i?@6
mandamo	<b9X
mandantin	><9h
mandat	R=RL
mandat #	bHD=
mandat :	XI<Y
mandat _ #	vO2(
mandat _ am	;<YP
mandat _ enregistré	dCE1
mandat _ erloschen	HJaA
mandat _ haben	>Ni:
mandat _ vor	_K@G
mandat _ wir	OL8_
mandat bitte	EDi6
mandat erteilt haben	>Ni:
mandat hinterlegt	BFp.
mandat ist	HJaA
mandat ist erloschen	HJaA
mandat liegt vor	_K@G
mandat rum	@Bc?
mandat sepa	<DOW
mandat vorhanden	@FPU
mandat widerrufen	;;[O
mandat widerrufen am	;<YP
mandate	c6p"
mandate _ #	rA/5
mandate held	%@x.
mandato	v3]"
mandato #	x;.1
mandato _ #	u=/4
mandato _ cnd	MI]@
mandato n	e:C6
mandato n cnd	MI]@
mandato revocato	@Fl0
mandato sdd	8Er0
mandato sepa	YCd2
mandatsref	fBC<
mandatsref _ #	fBC<
mandatsreferenz	eJC>
mandatsreferenz _ #	eJC>
mandiamo	Ha<Y
mandir	?;@c
mando	7V?]
mangel	:;o5
mangel _ zurückgegeben	IMa@
mangel deckung	:;o5
mangel deckung zurückgegeben	IMa@
mann	bMG<
mano	>JTX
mano _ obra	8NNX
mano de	8NNX
mano de obra	8NNX
manodopera	CA@e
manodopera #	GFCa
manquant	?CaQ
manque	08Ig
manque #	>Ie?
manque # ¤	>Ie?
manque _ #	FJa?
manque _ ¤	>Ie?
mantenere	]L;Y
mantenimiento	a=7V
mantiene	E9eA
mantiene _ sanción	G<aD
mantiene la	F<bC
mantiene la sanción	G<aD
manufacture	DG@b
many	O@4a
many thank	QB8X
maple	B?Ca
mar	K:B_
mar #	P<HW
mar # #	?G<l
mar _ #	4E:q
marca	=A=h
march	W@IR
march # #	LB@[
march # ¤	0LGr
march :	UM4a
march : ¤	DO<d
march _ #	LB<^
march _ and	JJ?^
march _ pay	BLbE
march _ your	XNS?
march _ ¤	.L7v
march please	BLbE
march please pay	BLbE
marchandis	=?^J
marchandise	9=VY
marchetti	B@Cc
marco	8=f?
marcu	?==j
mardi	AEEd
margaret	<@@e
marie	B?Eb
marina	B@Cd
marisol	A??d
marito	WD@U
mark	?EaM
market	8>Aj
marktgemeinde	BABa
mars #	K</i
mars :	ZGU3
mars : #	XLV>
mars _ le	?AcJ
mars _ à	6KdO
marsh	BCCa
mart	DBFe
mart #	EBGc
marta	a8DU
marta la	dEG1
martedì	:C<j
martedì e	EI?b
martina	>?Be
marzo #	Y>3P
marzo :	NBa>
marzo : #	WBZ?
marzo _ #	a;NI
marzo _ las	;HbI
marzo _ retta	6eZ1
marzo cargaremo	CHa?
marzo de	]B8L
marzo de #	]B8L
marzo la	V=[G
marzo no	1Bp1
marzo y	aE=E
marzo è	fD>>
mas	CCb>
maschinell	F>QX
maschinell erstellt	F>QX
mascota	?D[W
massima	H?f;
massimo	9<Wa
master	Q7NU
master account	XHV<
mastercard	p7P2
mastercard #	sFK,
mastercard _ #	f>P7
mastercard ending	_EU;
mastercard ending #	_EU;
match	BKBb
mateo	=>>e
materia	EC@b
materia energia	GE@_
materiaal	B?Cd
material	,U[H
material _ #	>d:?
material und	FCCa
math	ACEb
matin	[73^
matièr	=BDc
matièr résiduell	=BDc
matricola	;=Ag
matricule	;FEh
matricule :	BMIb
matricule : #	BMIb
matricule _ #	<JGh
matron	<GGf
matrícula	]G;a
matrícula #	9B@g
matrícula :	?JDe
matrícula : #	?JDe
matrícula _ #	=HBg
matrícula _ el	@NaG
matrícula a	bK@G
matrícula en	GOh7
matrícula gratuita	AU^0
matter	;C;g
maturity	DKDc
maureen	:EAh
mav	>Eh6
may #	U=9_
may # #	KA6f
may # :	:NFh
may # ¤	^I9S
may _ #	S8JX
may _ :	:NFh
may _ added	LN=c
may _ be	OKg9
may _ the	2HaR
may _ this	<>eJ
may _ to	HI?c
may _ ¤	^I9T
may apply	LK<a
may be added	LN=c
may follow	=:Ma
may have to	OO?_
may make	>Fh9
may pay	NO@a
may please	_MO7
may then	ONa@
may ¤	[KW?
may ¤ #	[KW?
mayo	ZOP<
mayo ;	aHK8
mayo _ #	V:6T
mayo _ se	CFf:
mayo de	V:6S
mayo de #	V:6S
mayo y	CFf:
mayo y se	CFf:
mayor	<C@e
mazda	?EIa
mazda #	?EIa
maître	@<Ah
mañana	FA=b
mc	N;9b
mdm	ECGa
me	2a>i
me _ #	GH?e
me _ a	>@>e
me _ de	EgA5
me _ el	8AUU
me _ nada	aaB2
me _ porti	=Df;
me by	HKDc
me debe	F[<W
me equivoqué	EgA5
me equivoqué de	EgA5
me faire	NNa@
me ha	KGf7
me la	89_S
me la porti	=Df:
meal	>AbE
mean :	XMO@
mean : #	XMO@
mean _ #	XMO@
mecánica	@>UW
mecánica _ la	DCc:
mecánica de	DCc:
mecánica de la	DCc:
med	C@Fa
mede	>J?d
mededel	7BOi
mededel #	BI@k
mededel # #	BI@k
mededel :	EJCa
mededel _ #	?I>o
medewerker	b:E:
media	:<Ai
mediante	MdI=
mediante la	7Yj4
medical	254v
medical aid	DB@a
medical center	CBBb
medicare	^3X;
medicare _ your	fA;K
medicare and	hA>9
medicare and your	hA>9
medicare no	eFA5
medicare rebate	BIj5
medico	BA@c
medidor	<A0r
medien	;B;h
medio	47Kh
mee	64eP
mee _ de	aE=I
mee als	A@]L
mee in	aGAD
mee in de	bGA?
meer	<VYK
meer _ betalen	;eAI
meer _ het	HEf;
meer _ op	;DeC
meer _ over	DEj0
meer _ te	RAa:
meer _ uw	;Df>
meer en	>F^I
meer ingehouden	;DeC
meer ingehouden op	;DeC
meer open	aL:;
meer te	JaDI
meer te betalen	;eAI
meer verschuldigd	bZ27
meer via	;Df>
meer via uw	;Df>
meer zelf	;Gl1
meerpersoon	CDEa
meet _ #	<EV[
meet _ whole	aL>D
meet is	ALPa
meet on	>GJe
meet on #	CHKa
meet the	]K<M
meet the whole	aL>D
mehr _ bitte	;Co7
mehr als	<9[N
mehr bezahlen	aQA?
mehr einbehalten	?FaQ
mehr möglich	=;l5
mehr offen	^Z75
mehrwertsteuer	FBAf
mei	aIF>
mei #	H=;h
mei _ door	>JeE
mei _ niet	8Fi9
mei _ van	<HeJ
mei betaald	V;T;
mei is	>JeE
mei is door	>JeE
mei niet	8FeH
mei nog	@Fe8
mei nog niet	8Fi9
mei van	aMDK
meine	?ISX
meinem	BHaI
meinem konto	CKc?
melden	6AHc
melden _ sich	=LbE
melden sie	=LbE
melden sie sich	=LbE
member	;OFa
member #	>@=f
member _ pay	FLf<
member on	?Kc?
member who	FLe=
member who pay	FMg;
membership #	LD<[
membership _ #	CAPa
membership cancell	HAf<
membre	.fEF
membre d'honneur	;m72
membresía	^B@M
memo	/t.E
memo _ non	Ad;K
men	DFBc
mend	EFKa
menge	A@Db
meno	G;dG
meno _ #	J>n)
meno _ scorso	WI=Z
meno de	CEd>
meno de #	CEd>
meno la	=M_X
mensa	U-a?
mensa #	@J@g
mensa _ marzo	dEA?
mensa _ ottobre	XIW2
mensa _ scalata	aIA>
mensa di	a<Y*
mensa di marzo	dEA?
mensa di ottobre	XIW2
mensile	U@RF
mensili	aKAC
mensual	pH/:
mensualisation	D?t#
mensualisé	o?T'
mensualisé :	YJb2
mensualité	eAP<
mensualité # sur	=HFd
mensualité :	dJ;?
mensualité : #	dJ;?
mensualité _ #	gG4>
mensualité _ sur	=HFd
mensualité de	ZN?P
mensuel	L<aF
mention	A>XV
menu	DJFa
menuiserie	8:m:
meramente	Hd=;
meramente informativo	Hd=;
mercado	]C>S
mercancía	f7M<
mercato	CBCa
mercato libero	CBCa
merce _ a	;:Hd
merce _ pagata	bL?B
merce già	bL?B
merce già pagata	bL?B
merce spedita	B4j=
merci	_9WB
merci !	x;"=
merci :	<Ks+
merci : #	<Ks+
merci _ #	<Ks+
merci _ faire	EKf@
merci _ la	?V^?
merci _ le	CE>c
merci _ nous	>F]O
merci _ régler	8Ii@
merci _ verser	DIaC
merci _ votre	aKY0
merci d'approvisionner	iD9=
merci d'approvisionner votre	iD9=
merci de	4KbT
merci de faire	EKf@
merci de la	?V^?
merci de nous	>F]O
merci de régler	8Ii@
merci de verser	DIaC
merci de votre	Q>KT
merci pour	4Tg,
merci pour votre	4Tg,
mercredi	9C:k
mes :	?L[Q
mes _ garantía	^CV9
mes _ paga	gL5I
mes _ se	DGf:
mes cuota	^BN7
mes de	T>JS
mes de garantía	^CV9
mes no	aDOA
mes no paga	gL5I
mes no se	DGf:
mese	I;Na
mese _ addebito	YLQ<
mese _ el	GLDa
mese _ la	^H?I
mese di	<BWY
mese la	<Ie@
mese sin	[E?N
mesi	99<p
mesi _ #	FDc=
mesi dalla	TJ@W
mess	@IEa
messa	?DCc
message	><<g
met	e?N@
met #	JE?g
met # #	?M?h
met _ #	]:OI
met _ :	@Gt+
met _ aanslag	LI?b
met _ af	dFC@
met _ borg	aH>I
met _ c	Aj38
met _ factuur	CGEa
met _ gegeven	@GBc
met _ incasso	?Mf=
met _ jaar	BI=b
met _ laatste	HNf;
met _ nota	??dI
met _ op	YI?W
met _ te	JK;c
met _ teruggaaf	]?Y8
met _ van	><>e
met _ waarborgsom	eE<E
met _ ziekenhui	aFBD
met automatische	?Mf=
met automatische incasso	?Mf=
met betalen	Y0[9
met by	gD>9
met creditcard	XGc1
met dank	qJ2/
met de laatste	HNf;
met de waarborgsom	bG@F
met deze	98fK
met domiciliër	;G_Q
met een	;@RY
met het	aTDA
met het ziekenhui	aFBD
met ideal	XFX@
met ideal te	JK;c
met incasso	=Gj4
met je	_?2L
met ons	XD8X
met ons af	dFC@
met uw	q9I/
met uw teruggaaf	]?Y8
met vriendelijke	<B@e
meter	/O:n
meter #	DDGe
meter _ #	FFGc
meter read	?KK^
meterstand	0JaS
meterstand #	>ILe
meterstand # #	>ILe
meterstand _ #	=EJh
meterstand _ door	<9:g
method	h?M<
method :	]Ca.
method : cash	=Nh;
method : dd	aBK<
method : direct	eKAA
method : none	(Fs9
method : visa	eO:C
method _ cash	=Nh;
method _ dd	aBK<
method _ direct	eKAA
method _ none	(Fs9
method _ payment	?IMZ
method _ visa	eO:C
metodo	8:Qa
metodo _ pagamento	;?Ha
metodo di	;?Ha
metodo di pagamento	;?Ha
mettez	VG[<
mettez vos	VG[<
mettre	7Hj:
metà	:Ak9
metálico	kC?6
meubl	AEDa
mevr	=7<k
mevrouw	45Ej
mevrouw de	KKaB
mg	@CAg
mg l	DGBb
mi	BC0p
mi dispiace	GX>T
mi fa	LFaA
mia	=C;i
mich	Jb4M
middagtoezicht	BCCb
midi	DH>d
midnight	?LHf
midnight _ #	?LKd
midnight on	?LHf
midnight on #	?LKd
mientra	GGc>
mientra _ resuelve	DIb?
mientra se	DIb?
mientra se resuelve	DIb?
miete	f>Y/
miete :	CN<e
miete : #	CN<e
miete _ #	fCP8
miete _ an	SLT=
miete april	6Jg=
miete april #	6Jg=
miete direkt	SLT=
miete direkt an	SLT=
miete mai	aGL:
miete mai #	fI;=
miete von	]M?U
mieter	O;WH
mietzin _ #	6H_I
miglia	_?T;
mijn	2:VX
mijn reken	@JXV
mijnheer	><@h
mil	CFAb
mile	_:W;
mileage	8@Ch
mileage _ #	>ECd
mileage in	@GDb
mileage in #	@GDb
mileage out	@GDb
mileage out #	@GDb
milk	>?Fc
mill	;@Ci
mille	DBEa
millesimi	A;9g
min	];8Y
min _ ¤	PH[8
mind	=S:X
minder	:9f<
mindestbetrag	AFaI
mindesten	HGaH
minibar	,=nH
minimum	9;6q
minimum _ due	EB;d
minimum amount	EJAa
minimum amount due	EJAa
minimum payment	@B8h
minimum payment due	JD@^
ministerio	lI4C
minoré	GAEa
minorée	?Bf@
minsten	@KaB
minuta	V^B9
mir	T>8e
mis	5Za?
mis _ recouvrement	JeC7
mis en	=e9K
mis en recouvrement	JeC7
mise	@6UP
mise _ demeure	::VN
mise _ recouvrement	BF>d
mise _ service	ZO[?
mise en	B8VO
mise en demeure	::VN
mise en recouvrement	BF>d
mise en service	ZO[?
mislukt	"6~:
mislukt :	3Gl:
mislukt _ #	aI5]
mislukt maak	IMg5
mislukt zelf	5IaW
mislukte	AIh7
mislukte _ :	AJb@
mislukte incasso	AJb@
mislukte incasso :	AJb@
mismo	65W[
miss	.7Cp
miss _ due	AKn1
miss _ payment	BHk-
miss a	;CVS
miss a due	AKn1
miss a payment	BHk-
miss appointment	KJb>
mistake	4kQ7
mistake please	DaDB
misura	82^W
misura insufficiente	AJe;
mit	e6UB
mit #	M@IT
mit # ¤	F?PV
mit _ #	L@XI
mit _ :	;BdF
mit _ anzahlung	nE05
mit _ bank	CH8f
mit _ beitragsrückerstattung	TGS?
mit _ des	<HUV
mit _ gebäudeversicherung	cIAA
mit _ grüßen	>D@c
mit _ guthaben	h@>B
mit _ gutschein	_JK?
mit _ hinterlegten	cH<?
mit _ karte	WGR5
mit _ kasse	fE9<
mit _ kaution	^IK@
mit _ krankenkasse	aCW9
mit _ lastschrift	=MGa
mit _ miete	RIV?
mit _ nächsten	d<N6
mit _ oder	;Hm3
mit _ qr	9IaD
mit _ rechnung	CBf6
mit _ sepa	=JRX
mit _ sparen	?Gf;
mit _ versicherung	GK^;
mit _ vom	Ca@@
mit _ wirkung	HIa@
mit _ zahlung	G9g'
mit _ ¤	F?PV
mit _ ögk	S?W:
mit bankeinzug	CHd@
mit befreiender	HIa@
mit befreiender wirkung	HIa@
mit beiliegendem	:>:k
mit dem	aIQ4
mit dem nächsten	bCH<
mit der	m0B>
mit der hinterlegten	cH<?
mit der nächsten	LB_=
mit der ögk	S?W:
mit ebill	BOc@
mit ec	WGR5
mit ec karte	WGR5
mit einzugsermächtigung	:NfC
mit freundlichen	@EAa
mit freundlichen grüßen	@EAa
mit ihrem	d?K@
mit ihrem guthaben	h@>B
mit ihrem gutschein	_JK?
mit ihrer	Y6X>
mit ihrer beitragsrückerstattung	TGS?
mit ihrer gebäudeversicherung	cIAA
mit ihrer krankenkasse	aCW9
mit ihrer versicherung	GK^;
mit ihrer zahlung	G;b1
mit kreditkarte	QJ]:
mit kreditkarte #	OMX?
mit lastschrift	.Hs0
mit lsv oder	AKd?
mit twint	KFf3
mit uns	h?G7
mit verwarnungsgeld	ACAa
mitad	E@o2
mitad _ la	@GaC
mitad del	;Fj:
mitbringen	<>aR
mitgli	>?Cf
mitglieder	<DbP
mitgliedsbeitrag _ #	OH^?
mitgliedsbeitrag von	OH^?
mitgliedsbeitrag von #	OH^?
mitgliedsbeitrag wird	FaA:
mithin	<CAe
mithin _ zu	BDCa
mithin sind	BDCa
mithin sind zu	BDCa
mitigeur	GECa
mittagessen	U8aC
mittagessen märz	_Bb,
mitte	]<=N
mittel _ von	fL:=
mittel einziehungsauftrag	lF66
mittel einziehungsauftrag von	fL:=
mittel lastschrift	BJaG
miércol	@EDa
ml	>CId
mm	=>Dg
mm _ #	CEIa
mme	I@-p
mme _ est	fDJ4
mme _ la	PLV?
mme fauvignac	PLV?
mme fauvignac la	PLV?
mme lacroix	WHU@
mme lacroix est	WHU@
mo	@GDb
mobil	;B>i
mobile	WG)h
mobilfunkrechnung	kDA1
modalità _ :	PLW@
modalità pagamento :	PLW@
modalité	@><d
mode	_SI@
mode :	GD5i
mode _ paiement	Z>=R
mode _ règlement	MJd8
mode de paiement	Z>=R
mode de règlement	MJd8
modelo	:a8a
modelo #	BGFc
modelo de	HfA:
modem	:@RY
modem _ #	?GcJ
modem rata	@MH_
modem rata #	@MH_
modifier	=IaN
modo	U:IP
modo virtuale	@FZM
modulo	1Dv7
modulo _ adesione	GJaD
modulo allegato	ILd;
modulo di	9Dm;
modulo di adesione	GJaD
modulo sdd	@McC
modérateur	8@TW
modérateur _ régler	JMa;
modérateur à	CLd9
modérateur à régler	JMa;
moet	-8Rc
moet _ aanslag	JFaC
moet _ bedrag	ANd?
moet _ bijbetalen	MOa?
moet _ het	JMaF
moet de	H8cL
moet de aanslag	JFaC
moet u bijbetalen	MOa?
moet u de	LJc7
moet u nog	HKd=
moet u wel	KFa?
moeten	K[9Z
mogelijk	@9lA
mogen	DB4h
moi	=?Dd
moin	M5RU
moin _ #	V;aB
moin de	@;YO
moin de #	@;]K
mois _ :	KLb=
mois _ le	aCJC
mois _ mars	TEX7
mois _ à	=G]L
mois ci	:^[=
mois de	S?NP
mois de mars	TEX7
mois gratuit	IKe:
mois précédent	<LfA
mois précédent :	<LfA
mois sans	MG_=
mois suivant	IGc@
mois sur	ALGa
mois à	HL9g
moitié	58Qa
moitié de	=GbI
moitié est	BKaD
mokoena	@@>f
molenstraat	@HHc
molenstraat #	@HHc
molestia	>[7[
momento della	XEW9
mon	4=:o
mon #	?IGa
monat	MC8i
monat der	=JYS
monat nach	JM<d
monate	SB2d
monaten	BF:i
monatlich	g>T1
monatlicher	>JVU
monatsbeitrag _ #	RN[:
monatsbeitrag von	RN[:
monatsbeitrag von #	RN[:
monatsende	[M?R
monatsersten	oIA/
monatsersten _ ihrem	aLHB
monatsersten von	aLHB
monatsersten von ihrem	aLHB
monday	@DMa
monday #	EHAe
monday # january	HJFb
monday _ #	BLGb
monday _ friday	LMaB
monday _ january	HJFb
monday to friday	LMaB
money _ #	@EKa
money _ not	:FfA
money _ up	[M@S
money _ your	VE9U
money _ ¤	=CQW
money by	<FK^
money is	M[W<
money leav	NK>[
money leav your	NK>[
money on the	aHH>
money order	8=Ga
money to	?I^K
money we	EIbE
moni	lEC3
monitor	@ADa
monnaie	P>QS
monnaie famille	XLV>
monsieur	97:q
montag	A<Bg
montage	:EGd
montant	K[?Q
montant :	Y03W
montant : #	Y03W
montant _ #	[,,a
montant _ :	N@a8
montant _ carte	?GSZ
montant _ de	a@T6
montant _ l'impôt	PEa4
montant _ le	dF<J
montant _ payer	8:M^
montant _ sera	e>E8
montant _ votre	LI>^
montant _ à	KdN+
montant de	S@KR
montant de l'impôt	PEa4
montant débité	fJ9F
montant débité de	hK9G
montant dû	<3S]
montant dû :	N@a7
montant est	:BcQ
montant est à	?Fh<
montant intégralement	Ml?0
montant minoré	GAEa
montant par	?GSZ
montant par carte	?GSZ
montant prélevé	r<;3
montant prélevé le	gIG;
montant sera	SHX>
montant total	J7WT
montant total de	SA]7
montant ttc	Z=AR
montant à	;f>T
montant à payer	8:M^
monte	??Cg
monte grappa	CFJa
monterrey	RE@a
monteur	<A^M
month :	FO@a
month _ #	5GWV
month _ on	aN^;
month _ you	GNb?
month after	DMHa
month end	CEBa
month is	XM<U
month left	CEaA
month to	EI@f
month until	JOCa
month when	GMc>
month when you	GNc=
month ¤	9F^L
month ¤ #	9F^L
month's	<;j>
month's charg	:;n,
month's rent	=Nf?
monthly	ZA>U
monthly _ :	BM9f
monthly _ debit	bIBE
monthly _ from	9Mg>
monthly _ of	RM@R
monthly bill	<I]O
monthly direct	bIBE
monthly direct debit	bIBE
monthly payment	IE9f
monthly payment :	BM9f
monthly premium	;O]U
monto	N6H_
moor	6@?l
moos	T_A=
mora	'jK<
mora :	GKBc
mora : #	GKBc
mora _ #	A=9l
mora _ al	F]@H
mora stornata	CFe>
moran	6a=D
more	SB;a
more than	DF=g
more to	WMX>
morn	@FAg
moroso	9@3n
mortgage	[><S
most	EF@a
mot	J>TU
mot _ #	EIEa
mota	VBU?
mother's _ paid	[JQ?
mother's pre	[JQ?
mother's pre paid	[JQ?
motivo	77Oa
motivo :	88P_
moto	:<>g
motor	K89c
motorrijtuigenbelast	B4Q^
mott	XBW2
motta	YHR>
moulin	>@=g
moved	69XQ
moved to	=Bb?
moyen	:<Kc
moyen _ paiement	??I^
moyen de	??I^
moyen de paiement	??I^
mozzarella	EBHa
mp	f@=B
mp #	f@=B
mp # bonifico	<JT[
mp _ bonifico	<JT[
mq	>CCi
mq #	>CCi
mr	9:/|
mrs	:6;x
mrs hallam	WL[:
ms	E5,r
ms #	XE5a
much	Q@>^
mucha gracia	PJ[7
muebl	9<9l
muestra	0t50
muestra _ valor	IcE;
muestra sin	IcE;
muestra sin valor	IcE;
mulhearne	6=:n
multa	9rC3
multa _ #	FC;h
multa _ los	?@p3
multa _ stata	XY?D
multa non	IaG8
multa resta	@<i6
multa è	XY?D
multa è stata	XY?D
mum	a=FH
mum has	hH>6
mumbai	ECAb
municipal	Q<5k
municipal de	ABCb
municipale	@A<f
municipale de	EEBa
municipalidad	DCEa
municipality	:67p
museo	>EUU
music	a@TA
music service	_DV7
musikschule	96Q^
muss	;>Ce
muss _ #	HH9e
muss am	HH9d
muss am #	HH9d
must	7HcS
must _ ask	KKaB
must _ made	LN>c
must _ paid	7IgD
must _ the	?Ie;
must be	8HU^
must be made	LN>c
must be paid	7IgD
must have	INDa
must now	HHf;
must now ask	KKaB
must pay	;LfA
muster	2~2%
muster _ gültiger	HaF@
muster kein	HaF@
muster kein gültiger	HaF@
muster keine	AaBC
musterrechnung	6u9+
mutter	]KL8
mutua	Z8NN
mutua no	=Ed>
mutual	7><l
mutualiteit	eGK7
mutualiteit betaalt	aLS;
mutualité	PF^;
mutuelle	M9NW
mutuelle #	fDK.
mutuelle # ¤	;Lk8
mutuelle :	cEV0
mutuelle : #	fFY%
mutuelle _ #	WDX?
mutuelle _ pris	aNK>
mutuelle _ remboursera	ENc?
mutuelle _ ¤	/Cu0
mutuelle a	SMV9
mutuelle a pris	aNK>
mutuelle déduite	<CLZ
mutuelle vous	?IST
mutuelle vous remboursera	ENc?
mutuelle zero	4Ck=
mutuelle zero ¤	4Ck=
mutuo	gGC;
muy	9?>h
muy tarde	>FCc
mw	E::h
mwst	:97w
mwst #	BCCf
mwst # %	DEGe
mwst _ %	DEGe
mxn	iH:<
my	.PSa
my _ bill	>M_G
más	T:=a
más _ #	;M6j
más _ el	2H?r
más de	JL<e
más en	LNd=
más tardar	XF<Q
más tardar el	2H@q
máximo	>J<h
märz	I1P^
märz #	>BCb
märz :	gC7<
märz im	CHAa
mètasalute	[Af*
médiateur	FE:f
médiateur _ la	GI?a
médiateur de	GI?a
médiateur de la	GI?a
médiation	EI;f
ménage	?A<i
ménage de	DG@d
même	96^U
mínimo	:<:m
móvil	P<SR
möbelhau	@>@g
möchte	H_@J
möchten _ künftig	KN^@
möchten sie	KN^@
möchten sie künftig	KN^@
möglich	'3nJ
müll	?EBa
müllabfuhr	DADa
müllgebühr _ #	9GbL
müssen _ mehr	aOB?
müssen nicht	jJ>4
müssen nicht mehr	aOB?
müssen sie	<=OX
müssen uns	:H_N
müssen wir	DF;f
müsst	bGB>
müssten	:ARX
müssten sie	<J_J
n # #	@O<d
n # :	WGQ<
n # a	a[4=
n # del	abI3
n # du	@YDV
n # revenu	?Jb?
n :	:?aH
n _ #	HX1^
n _ a	c[4:
n _ de	CAGb
n _ del	abI3
n _ du	@YDV
n _ revenu	?Jb?
n a	Qc=G
n a #	Ke?@
n all	9fA:
n av	Ef<>
n av #	Ef<>
n c	;d9?
n cnd	MI]@
n cnd #	MI]@
n de	=9=m
n v	>?Ff
n º	?MHa
n º de	DAGa
n'a	,Nq=
n'a _ pu	;An;
n'a _ que	:Gi9
n'a couvert	:Gi9
n'a couvert que	:Gi9
n'a pas	,RlA
n'a pas pu	;An;
n'acquitte	:JdE
n'acquitte plus	:JdE
n'ai	>JaE
n'avez	aU9O
n'avez _ rien	CaDD
n'avez _ à	eX76
n'avez aucune	RC@U
n'avez pas	9a>[
n'avez pas à	Dh86
n'avez plus	CaDD
n'avez plus rien	CaDD
n'avez rien	eBI5
n'avez rien à	iC??
n'avon	0@aP
n'avon _ pu	CEl2
n'avon pas pu	IGe8
n'ayant	BS^=
n'ayant pas	BS^=
n'envoyez	mD4:
n'envoyez _ de	mD4:
n'envoyez pas	mD4:
n'envoyez pas de	mD4:
n'est	3ePE
n'est _ effectuer	hT5:
n'est _ encore	JHf5
n'est _ passée	JJf;
n'est _ précomptée	;DeH
n'est _ réclamée	Fd8?
n'est _ sur	=FZS
n'est _ une	CaDD
n'est _ à	>X[:
n'est accordé	IDe:
n'est attendu	;eBB
n'est demandé	AaAB
n'est jamai	H>f>
n'est nécessaire	kH89
n'est pas	*SK[
n'est pas encore	JHf5
n'est pas passée	JJf;
n'est pas une	CaDD
n'est pas à	@Ce<
n'est plus	1]g2
n'est plus précomptée	;DeH
n'est plus réclamée	Fd8?
n'est à	hT5:
n'est à effectuer	hT5:
n'intervient	A@d;
n'ont	1DkB
n'ont _ à	AJcA
n'ont _ été	6EaI
n'ont pas	5DcG
n'ont pas été	6EaI
n'ont rien	AKcC
n'ont rien à	AKcC
n'y	ABk6
n'étant	FGb@
n'êtes	?Il0
n'êtes _ mensualisé	II_@
n'êtes pas	?@n0
n'êtes pas mensualisé	II_@
na #	=0kB
na _ :	c;P3
na _ betal	QCU5
na _ en	B<aB
na _ van	58w4
na aanbetal	a@P?
na aanbetal :	a@P?
na aftrek	=Ck9
na aftrek van	?Hg?
na betal	4BTV
na bezwaar	Fh>5
na de	@EYQ
na deze	;JaH
na een	KL?a
na het	GC>c
na ontvangst	?8eD
na ontvangst van	GBd;
na uw betal	QCU5
na verreken	ZBZ3
na verreken :	]DP8
na verzend	GK=b
naam	*5bP
naam van	?F8j
naar	h,JF
naar _ verzekeraar	]KI@
naar _ zorgverzekeraar	UIa;
naar de	M6TZ
naar het	bB8G
naar uw	XHX4
naar uw zorgverzekeraar	UIa;
nabestaanden	?IWR
nach	8:aV
nach #	;RIY
nach # a	JK@a
nach # sgb	B];M
nach # tagen	GIc;
nach _ #	CEd@
nach _ :	A@cC
nach _ a	JK@a
nach _ der	B>TS
nach _ des	C@VQ
nach _ ihrer	HbPA
nach _ ohne	LN=b
nach _ sgb	B];M
nach _ tagen	GIc;
nach _ zahlung	jB<8
nach ablauf	HF>d
nach abzug	QCe2
nach anmeldung	HB=c
nach dem	8<cJ
nach dem #	HHb>
nach der	5AgF
nach der zahlung	BLbE
nach dieser	Y<<U
nach eingang	3d7c
nach einreichung	GGcA
nach erhalt	HJ:d
nach rechnungsdatum	bLB@
nach verrechnung	JHd=
nach zahlung	HKd9
nach zahlungseingang	;?s-
nachforderung	3aVG
nachgesehen	?h?6
nachnahme	i8L&
nachnahme _ beim	V?a0
nacht	><cE
nachzahlung	fAAG
nachzahlung _ #	@=o6
nachzahlung von	B@h>
nachzahlung von #	B@h>
nachzahlungen	<Hj9
nada	~O,*
nada :	cIE:
nada ;	?L^N
nada _ pagar	q8:1
nada _ pasaremo	dFF?
nada más	aHEC
nada por	aC@H
nada por pagar	aC@H
nada que	q;<.
nada que pagar	l=A3
nadat	<ESa
nadat u	=F[R
nadie	Ah-T
nagekomen	C>WR
nagekomen _ ¤	JG_@
nagekomen afspraak	JG_@
nagekomen afspraak ¤	JG_@
naheff	8bLF
naheffingsaanslag	9W9P
naheffingsaanslag parkeerbelast	<Z:L
naidoo	C@Eb
nail	CEFa
nairobi	C>Ec
name	/L6o
named	8CN^
named _ :	=F<e
namen	9>9k
namur	a68T
namur _ #	;GHh
namur le	=HMe
namur le #	=HMe
napoli	@BFb
national	B=>h
natura	4m<4
natural	:ABf
natural _ a	FMc>
natural para	JEf<
natural se	NN9g
natural siguient a	FMc>
naturale	CBGd
nature	?]BH
nazionale	bH>D
nc	;TNU
nc #	;XGU
nd _ #	9LIg
nd _ on	;MHe
nd installment	YLT?
nd part	=NNe
nd payment on	;MHe
ne _ #	66_X
ne _ compte	>gD8
ne _ devez	Qb8-
ne _ dispense	KEi8
ne _ en	EcCO
ne _ envoyer	hC:A
ne _ occupez	aDCD
ne _ pas	+PaM
ne _ payer	aTE(
ne _ plus	??dN
ne _ qu'à	AiA6
ne _ que	<=VY
ne _ rien	aC>J
ne _ régler	Dg:E
ne _ tenir	;aTA
ne _ utiliser	_^63
ne _ verser	[Y85
ne couvre	;Ff=
ne dispense	D=TT
ne dispense pas	D=TT
ne figurent	AEc@
ne figurent pas	AEc@
ne la	@I=a
ne nous	aN;?
ne nous devez	^O;=
ne paie	3>l<
ne pas	jT4?
ne pas en	Ge9Q
ne pas envoyer	fF:C
ne pas payer	aTE(
ne pas régler	Dg:E
ne pas tenir	;aTA
ne pas utiliser	_^63
ne payez	?VLQ
ne payez pas	C[?V
ne peut	?Hl1
ne pouvon	H>aG
ne reste	eD<B
ne riceverà	IaA?
ne rien	[U4H
ne rien verser	[Y85
ne règle	RCY<
ne sera	0U8c
ne sera pas	?aM4
ne sont pas	HFaD
ne tenez	BdK8
ne tenez pas	BcL8
ne vaut	?XHO
ne vaut pas	@XFP
ne vous	IiAB
ne vous compte	>gD8
ne vous dispense	KEi8
ne vous occupez	aDCD
nebenkosten	L;PT
nebenkosten enthalten	UEZ8
nebenkostenabrechnung	@Y@S
nebst	CC>d
necesario	aa4>
necesidad	GFf;
necesidad de	GFf;
necesita	MB6g
nee	*8a_
need _ noth	QKc9
need _ pay	;QWN
need _ ring	^Ma7
need _ send	aKED
need a	FG;f
need do	QKc9
need do noth	QKc9
need the	DK?c
need this	:cHL
need to pay	;QWN
need to ring	^Ma7
need to send	aKED
need your	DMBa
neemt	e:0S
negata	%6t<
negativo	<EaO
negozio	?JWP
nehmen	KeU)
nehmen _ am	=Ff<
nehmen _ lastschriftverfahren	eG;@
nehmen _ nicht	DIa<
nehmen _ zurück	Fa@?
nehmen am	eG;@
nehmen am lastschriftverfahren	eG;@
nehmen wir	2kQ/
nehmen wir zurück	Fa@?
nei	>O@c
neighbour	@9Df
nein	*:r?
neither	<F=g
nel	Y2UH
nel _ fattura	Y=Y7
nel noleggio	Y=Y7
nel noleggio fattura	Y=Y7
nel prossimo	WE[<
nell'addebito	AEf@
nell'addebito automatico	AEf@
nella	K.YU
nella _ del	aC;U
nella _ della	cH;G
nella bolletta	aGK8
nella bolletta della	cH;B
nemen	eF>>
nemen _ mee	bGA?
nemen we	bGA?
nemen we mee	bGA?
neo	B?Dh
nessun	Kx5,
nessun _ da	Sa24
nessun _ dovuto	Yr'9
nessun _ per	aS<<
nessun _ richiesto	]a*4
nessun _ sdd	3Im<
nessun _ è	B[>Y
nessun addebito	5hG4
nessun costo	aS<<
nessun costo per	aS<<
nessun importo	ka">
nessun importo da	d?>H
nessun importo dovuto	Bl3K
nessun mandato	3Im<
nessun mandato sdd	3Im<
nessun pagamento	JEa-
nessun pagamento richiesto	eG1A
nessun premio	;k84
nessun versamento	aU8E
nessuna	Kq="
nessuna _ da	8q0+
nessuno	dX?C
net	J@<m
net #	<EDk
netball	9IEg
netbeheerder	A=@b
netto	3,aU
netto #	BL?d
netto :	@HAa
netto _ #	GN7i
netto _ imposte	@HUU
netto _ pagare	L:OS
netto a	K;LV
netto a pagare	L:OS
nettoyage	<CHg
netz	@GFd
neu	/*[]
neu #	8BaJ
neue	3hBJ
neue _ #	<b=F
neue _ bitte	K]?T
neue _ folgt	GcD8
neue betrag	K?b>
neue rechnung	Df9B
neuen	VXS=
neuer	96Ka
neuer _ #	A?k7
neuer _ :	BEcE
neuer betrag	@Cj9
neuer betrag :	BEcE
neuer zahlbetrag	DAf@
neuer zahlbetrag #	DAf@
neuf	>ACc
neukundenbonu	G6m@
never	5USR
never _ a	:CVS
never _ for	HBBa
never ask	HBBa
never ask for	HBBa
never miss	:BZP
never miss a	;CVS
new	FZ7[
new _ are	?IcF
new _ debit	]LK?
new _ in	M[?R
new _ is	bGa:
new _ on	GM@a
new _ ¤	7EFf
new balance	2:Q_
new charg	,B[[
new charg are	HMl4
new charg ¤	8LFd
new direct	]LK?
new direct debit	]LK?
new one	D^<T
new price	iLF8
new purchas	HI>c
new total	NAbJ
new year	9FAh
news	B@Da
next	aFFH
next _ #	gC6B
next _ :	aJ6F
next _ day	?LUV
next _ debit	4Kk;
next _ due	;F>f
next _ is	:H@d
next _ payment	aI:H
next _ please	GJaE
next _ read	;IGa
next bill	:aHR
next busines	@MYQ
next busines day	@MYQ
next charge	nFA2
next charge #	aGCA
next debit	gK=:
next direct	4Kk;
next direct debit	4Kk;
next instalment	aJP@
next invoice	XBd:
next one	aJ>C
next payment	7G;l
next payment due	AHAa
next read	;GDf
next statement	ZGg6
next year	FMi9
ng	AGJc
nhs	c<9I
ni	..dU
ni _ pago	=De8
nicho	GIGa
nicho #	GIGa
nicht	=IiD
nicht #	J@TS
nicht _ !	_;a1
nicht _ #	<BP[
nicht _ ab	:LUZ
nicht _ abgebucht	=Ci8
nicht _ auf	J:^R
nicht _ bezahlen	[T>?
nicht _ bitte	?E{*
nicht _ den	@SHU
nicht _ der	C5WV
nicht _ die	E3[a
nicht _ ein	<@Ga
nicht _ einbehalten	?FaQ
nicht _ es	4@]P
nicht _ gedeckt	,?r?
nicht _ geltend	Bd?<
nicht _ ihrem	:GYT
nicht _ ihrer	@Y;^
nicht _ ist	G>VU
nicht _ kümmern	XIS=
nicht _ lastschriftverfahren	=D]N
nicht _ möglich	=;l5
nicht _ nur	I4g>
nicht _ offen	^Z75
nicht _ sperren	JL?a
nicht _ tun	aFK?
nicht _ und	@Ed8
nicht _ uns	@HI[
nicht _ veranlassen	aEJ:
nicht _ werden	;:iC
nicht _ wir	ZC=V
nicht _ wird	CHAa
nicht _ wurde	BGe;
nicht _ zahlen	9Y^(
nicht _ zahlung	Ra0;
nicht _ überweisen	_ON,
nicht ab	<EXN
nicht ab !	@IYJ
nicht aber	K<dF
nicht aber auf	K<eA
nicht abgebucht	83cQ
nicht abgesagter	I@c=
nicht am	=DaP
nicht am lastschriftverfahren	=D]N
nicht an	V7CV
nicht auf	>4pA
nicht aufgehoben	A-aQ
nicht ausgeführt	EaN8
nicht ausgeglichen	#:gR
nicht beglichen	)<aW
nicht belastet	3Am7
nicht belastet werden	CKa@
nicht berechnet	A]0b
nicht bezahlen	Lm)<
nicht bezahlt	97u/
nicht bis	HG;d
nicht bis #	HH?a
nicht bitte	?Ht2
nicht bitte überweisen	FJq2
nicht der	KId:
nicht ein	28h?
nicht eingegangen	7:^O
nicht eingezogen	DGf2
nicht einzahlen	bO8G
nicht enthalten	;Cm+
nicht entschieden	KGp-
nicht erhoben	?h=6
nicht erlassen	H-q1
nicht erstattet	?AGa
nicht ganz	4?o9
nicht gedeckt	98aK
nicht geklappt	FKaC
nicht mehr	NdD>
nicht mehr bezahlen	aQA?
nicht mehr einbehalten	?FaQ
nicht mehr möglich	=;l5
nicht mehr offen	^Z75
nicht mit	5BdL
nicht mit der	;K^S
nicht möglich	:Bs+
nicht nochmal	TIa?
nicht offen	mA38
nicht rechtzeitig	?9]N
nicht statt	>^>W
nicht verrechnet	6Dj;
nicht verrechnet werden	GK^>
nicht verwenden	aI?E
nicht von	/3Pg
nicht von der	D@n.
nicht von ihrem	:GYT
nicht vor	P8LW
nicht weiter	aW9E
nicht zahlen	f:2W
nicht zu	ib-;
nicht zu tun	aGO@
nicht zu veranlassen	_EL9
nicht zu zahlen	^a8>
nicht zur	Qa0@
nicht zur zahlung	Ra0;
nicht übernommen	7@r(
nicht überweisen	z>.:
nicht überweisen !	qB6;
nicht überweisen wir	bFAB
nichtzahlung	>C:f
nido	H2Oc
niedergeschlagen	;r50
niederschlagswasser	<@@h
niemand	DG;d
niente	fR%V
niente _ pagare	m=85
niente da	q973
niente da pagare	m=85
niet	GTa=
niet _ #	DG?d
niet _ :	C0fF
niet _ ?	_H?N
niet _ afspraak	JG_@
niet _ als	BAh6
niet _ automatische	4Nq;
niet _ beschouwen	HaI=
niet _ betaald	>Lg9
niet _ betal	90:l
niet _ betalen	lX%*
niet _ bij	:@bM
niet _ dan	BC9k
niet _ de	69y(
niet _ deze	=FRY
niet _ die	9Fh:
niet _ doen	ZGW>
niet _ domiciliër	f?<D
niet _ door	3:u&
niet _ dus	FaEA
niet _ een	>@h:
niet _ en	Ea3a
niet _ in	I>LZ
niet _ ingehouden	8CM_
niet _ je	3?m;
niet _ loopt	LJaA
niet _ met	#K[X
niet _ ons	7DgH
niet _ ontvangen	]GJ=
niet _ op	8Tc:
niet _ open	aL:;
niet _ over	X=8a
niet _ overmaken	iJ;4
niet _ reken	+q7L
niet _ saldo	8FSV
niet _ te	p]-7
niet _ u	OMZ=
niet _ uw	)9oK
niet _ van	5ec*
niet _ verschuldigd	bZ27
niet _ via	;Df>
niet _ voldaan	,:s=
niet _ voor	4WQO
niet _ wordt	YH<[
niet aan	1AnB
niet aan de	@Kh8
niet aan ons	7En0
niet afgeschreven	9RZ<
niet alle	KJ=b
niet automatisch	9Aj>
niet betaald	'KP_
niet betal	F9^R
niet betalen	bq"2
niet betalen domiciliër	f?<D
niet bij	E6f-
niet binnen	7EVW
niet dan	:<Ah
niet dan loopt	LJaA
niet dat	A?WP
niet dat u	A?WP
niet door	:d;S
niet door dus	FaEA
niet eens met	HDBa
niet gedekt	>@g8
niet gedekt door	>@g8
niet gelukt	#?Sa
niet geïncasseerd	BIaF
niet helemaal	:@k5
niet helemaal bij	:Ag>
niet het	4XQR
niet in	+JJd
niet in reken	Cc>C
niet in uw	@Fe<
niet langer	4bS>
niet mee	8=UX
niet meer ingehouden	;DeC
niet meer open	aL:;
niet meer te	JaDI
niet meer verschuldigd	bZ27
niet meer via	;Df>
niet met	<?eG
niet mogelijk	7:r2
niet na	hG6F
niet nagekomen	JG_@
niet nagekomen afspraak	JG_@
niet of	JJ@b
niet onder	2BYY
niet ontvangen	%CjR
niet op	'aPP
niet op de	??l2
niet over	|A':
niet over te	nC;=
niet overmaken	kG8>
niet overschrijven	g@6;
niet te	oS&;
niet te betalen	eZ*,
niet te doen	ZGW>
niet van	D2_O
niet van je	4>m6
niet van u	h=5L
niet van uw	.Eu9
niet vereffend	A?aF
niet vergo	;Am.
niet vergo door	;Am.
niet verrekenen	FBd=
niet verrekenen met	FBd=
niet verschuldigd	)|*/
niet verwerkt	F=g<
niet verzekerd	B=e=
niet verzonden	Au4#
niet verzonden beschouwen	HaI=
niet via	/Dw0
niet via automatische	4Nq;
niet voldaan	"'|R
niet voor	H7h?
niet voor te	eD<@
niet voor u	4Kp6
niet zelf	n:,Q
niet zelf betalen	e?<?
niet zelf overmaken	iJ;4
nietig	.x0+
nieuw _ ¤	TCf5
nieuwe	Qg+Q
nieuwe adre	@@Eb
nieuwe bedrag	cHF;
nieuwe factuur	Cf@<
nieuwe reken	BeD8
nieuwe seizoen	@GSU
nieuwe termijnbedrag	AJ@b
nieuwe volgt	:hB6
night	Q6HW
night _ #	8I@l
nihil	bx""
nil	ql3"
nil _ pay	[b86
nil to	[b86
nil to pay	[b86
nine	AE@c
ninety	JHAa
ninguna	l5+R
ninguno	aY'(
ningún	iY)J
ningún ingreso	e@;O
ningún trámite	aGCF
nix	aJBD
nl	a;<K
nl #	a@>N
nl _ #	ZA>M
no	;ULa
no #	T64k
no # #	Z5.Y
no # which	H@aB
no :	9=Ja
no _ !	;B<d
no _ #	S7TP
no _ :	c;<V
no _ a	%Jab
no _ abonar	aa<E
no _ accept	F>PU
no _ admiten	K>F^
no _ al	W2[J
no _ anula	JCa?
no _ appli	fW@5
no _ be	CEj5
no _ by	FGBa
no _ cobra	:s4+
no _ cobrará	If=:
no _ cobro	Al:1
no _ como	9Td9
no _ con	CEk1
no _ cuota	Hd;H
no _ de	E@Ia
no _ debe	ZX>0
no _ debit	-BU^
no _ derecho	9JTT
no _ descuenta	8@k@
no _ diferencia	:KgA
no _ done	EU<U
no _ due	:|,"
no _ el	.?eP
no _ esta	<]TA
no _ este	S:ZE
no _ exime	A<g;
no _ factura	DN^2
no _ falta	gE;8
no _ fee	Fb6K
no _ ha	43jK
no _ hace	:CaV
no _ hacer	OE[:
no _ has	4Ji9
no _ hizo	KaA?
no _ hold	I=RR
no _ importe	?f:@
no _ is	a]C:
no _ la	"9Qj
no _ las	=8x"
no _ le	EgA6
no _ nada	v5"O
no _ necesario	aa4>
no _ need	cDD=
no _ ningún	_c/C
no _ no	;77l
no _ on	6Rf8
no _ paga	5=Y[
no _ pagada	?CcA
no _ pagado	;Cd?
no _ pago	4o<:
no _ pague	Eg@2
no _ para	OWL@
no _ pays	?Cf>
no _ podido	;Dq2
no _ por	:8jJ
no _ pudo	>Dj<
no _ recibido	7]PL
no _ recibo	m57*
no _ requir	[e82
no _ se	J>OW
no _ sin	GH:b
no _ stand	Ig;:
no _ su	8Z]=
no _ tenga	GaA?
no _ than	VF:X
no _ this	OcI4
no _ to	tH-4
no _ transferencia	oA55
no _ un	E]<L
no _ una	D^<M
no _ volveremo	5G^T
no _ válida	DYQ8
no _ válido	Y=B[
no _ was	E@K[
no _ which	H@aB
no abona	l;98
no abona la	<HcI
no abona nada	hE4B
no abonar	oS.E
no abonar en	iN6M
no action	a;a,
no adherido	"AmW
no alcanza	.;s3
no alcanzó	7Jj?
no balance	Yb:8
no cancela	EGh9
no card	9<i;
no cash	@>8h
no change	HCc<
no charge	Py">
no charge to	gN5;
no check	aC9J
no check need	aG?=
no claim	?IQW
no completado	BAd;
no consta	7Ai;
no constituye	Fk76
no corresponde	?aAO
no cubierta	;@e>
no cubierta por	;@e>
no cubre	,6u?
no cubre este	;Dh;
no de	?D8g
no debe	aQ5/
no debe abonar	aa<E
no debe nada	cCD3
no devuelta	BD9f
no direct	-BU^
no direct debit	-BU^
no domiciliado	)4u;
no es	Kh2N
no es necesario	aa4>
no es un	E]<L
no es una	D^<M
no es válida	DYQ8
no es válido	[@8_
no está	"@~6
no está al	"F~4
no exception	KE@a
no fee	JS;X
no fee is	K]@M
no further	O]G@
no gap	aCBB
no ha	)8{)
no ha pagado	;Dg8
no hace	gE7E
no hace falta	gE;8
no hacerlo	FG>c
no haga	tL/2
no haga transferencia	oA55
no hay	FZ<S
no hemo	0=kK
no hemo podido	;Dq2
no hemo recibido	9@UV
no incluido	.:v9
no incluido en	7@fK
no incluye	?>RW
no la	<bK2
no later	VF<W
no later than	VF<W
no le	0ZX2
no le exime	A<g;
no lo	3[KW
no lo volveremo	5G^T
no longer	&lU?
no longer accept	F>PU
no longer be	CEj5
no longer hold	I=RR
no longer pays	?Cf>
no longer stand	Ig;:
no mandate	=Aj0
no me ha	KGf7
no money	E^<K
no money is	I_H@
no need	jJ?4
no need to	jJ?4
no nos debe	aL=9
no paga	_9X9
no paga la	;Ao3
no paga nada	iG3F
no pagado	0;TS
no pagar	qf"'
no pagar en	eI9G
no pague	da(P
no pague esta	Ef:C
no pague este	bE;G
no paso	=Di>
no pasó	?Lg<
no payment	Rr8)
no payment due	;u4%
no payment is	bV73
no payment requir	BaED
no podrá	76bT
no proceda	gC8D
no procede	=dI2
no procede su	Ab>C
no pudimo	->u1
no queda	a[7A
no queda nada	aC@H
no refund	F@J[
no regularizar	JJe9
no regularizar su	JJe9
no requiere	Ld9=
no requiere pago	8iCB
no se	"bYL
no se admiten	K>F^
no se anula	JCa@
no se cobra	Fk>1
no se cobrará	If=:
no se descuenta	8@k@
no se ha	4AXU
no se hizo	KaA?
no se la	GbE8
no se le	EgA6
no se pudo	>Dj<
no show	=Ju#
no show #	G@e:
no sirve	C[P<
no suspende	B?NX
no suspende la	LHa@
no te	hT2E
no tendrán	@LHa
no tenemo	B@^F
no tenemo su	E@j2
no tenga	<WWJ
no tenga en	<WWJ
no tien	aE9S
no tien que	fF:;
no tiene	rL"C
no tiene que	U]:G
no tienen	4Io?
no tienen que	4Io?
no una	^_;9
no use	]H@R
no volveremo	;?J]
no volveremo a	;?J]
no válida	Kd=J
no válido	Ug3*
no válido para	^P:?
nobody	DDAd
noch	-B_Z
noch #	@CTT
noch :	IK>d
noch _ beglichen	;@fB
noch _ bezahlt	DDj2
noch _ bitte	aMN=
noch _ entrichten	C=QW
noch _ zahlen	UI@X
noch _ zahlung	7?o/
noch _ zahlungseingang	IEe8
noch einmal	[Q3Y
noch immer	FG?b
noch keine	;]W9
noch keinen	IEe8
noch keinen zahlungseingang	IEe8
noch nicht	)WYM
noch nicht beglichen	;@fB
noch nicht bezahlt	DDj2
noch offen	=?PY
noch selbst	GOdB
noch zu	R4NT
noch zu entrichten	C=QW
noch zu zahlen	V:BY
noche	DBd=
nochmal _ bitte	XLX?
nochmal ein	XLX?
nochmal ein bitte	XLX?
nodig	TO8Y
nog	:?iL
nog #	b>:K
nog _ #	9CSX
nog _ :	m3J+
nog _ betaald	<1[R
nog _ betalen	Q-UL
nog _ binnen	7G^O
nog _ dagen	EL:f
nog _ domiciliër	HIa=
nog _ ontvangen	2JnC
nog _ over	aAP8
nog _ overmaken	INd<
nog _ verwerkt	I>c@
nog _ via	KOb>
nog _ voldaan	05fQ
nog _ ¤	A<I^
nog even	[Na;
nog geen	F>UU
nog geen domiciliër	HIa=
nog iets	6=fA
nog niet	"RjK
nog niet betaald	<1[R
nog niet binnen	7G^O
nog niet ontvangen	2JnC
nog niet verwerkt	I>c@
nog niet voldaan	05fQ
nog open	S7OQ
nog open :	cBV/
nog te	Y-XC
nog te betalen	Q+UL
nog twee	:DcC
nog zelf	=L[O
nog zelf over	ENb@
nog zelf overmaken	INd<
nog ¤	:AXR
nog ¤ #	:AXR
nogmaal	B?aQ
noi _ la	>L_I
noir	FGHa
noleggio	Q5LZ
noleggio fattura	Y=Y7
nom	9>]P
nom de	AI<d
nombre	6PK]
nombre _ propietario	BZ:W
nombre de	=:XV
nombre del	<W<a
nombre del propietario	BZ:W
nome	79Rf
non	-VdM
non _ #	F8gJ
non _ :	)GaN
non _ a	E8d@
non _ accettano	L;j9
non _ addebitato	>Df<
non _ alcun	aL9@
non _ allegato	aFK?
non _ allo	lH5B
non _ ancora	:FO[
non _ andato	*E_X
non _ anticipare	aJ?F
non _ bonifici	kB7;
non _ chiedo	AfB9
non _ come	AaS9
non _ compreso	>>ZQ
non _ con	@FOX
non _ conto	5WTO
non _ da	><^Q
non _ dalla	6=j:
non _ deve	YS=7
non _ domiciliata	EEf:
non _ dovuta	Cn2:
non _ dovuto	[a;C
non _ en	,bXF
non _ esenzione	F@RT
non _ essere	AHiB
non _ fare	a=>M
non _ fattura	Kf;C
non _ gli	IJh4
non _ ha	B7l<
non _ il	^:5f
non _ in	Y6[9
non _ l'obbligo	LK^?
non _ la	bJAM
non _ le	?aQ?
non _ nell'addebito	AEf@
non _ niente	f<?H
non _ nulla	t118
non _ paga	BcD1
non _ pagare	Rc9B
non _ pagata	Wc-Y
non _ pagato	7Sh-
non _ par	:Ao4
non _ passata	HCf9
non _ per	3kBF
non _ più	+WTT
non _ potuto	A<g=
non _ questa	@]W4
non _ questo	WB@Z
non _ richiesta	Ie=D
non _ richiesto	8h=>
non _ rinunciare	J<f>
non _ ripresentato	IMb?
non _ risulta	3=gH
non _ saldata	HAg?
non _ saranno	G=n.
non _ stata	,5X_
non _ stato	@FcH
non _ ticket	;EiC
non _ una	Ki;=
non _ valido	La?B
non _ verrà	9fAD
non _ versare	aFBH
non _ à	CFh6
non _ è	Jd;K
non abbiamo	<CXR
non acquittée	"/~"
non ancora	;9n6
non ancora saldata	KFdD
non andato	XIO7
non andato a	XIO7
non attiva	">[Y
non attiva :	=N>d
non attivo	#@Qa
non autorizzato	?GaA
non avenu	EcB;
non avenue	Gc@H
non basta	7<m8
non c'è	a5<Z
non cambia	E?fB
non chiediamo	hA@3
non ci	gHA@
non ci deve	YS=7
non ci risulta	3=gH
non coperta	?Cf:
non copre	A@f6
non costituisce	Ho3?
non costituisce fattura	Kh:D
non costituisce richiesta	Ie=D
non deve	eE8H
non deve anticipare	aJ?F
non deve fare	Z=DP
non deve versare	aFBH
non disdetta	K>g<
non domiciliata	;Bf@
non dovuto	>eB5
non débitée	B7i7
non décommandé	F>VT
non effettuare	;eAM
non effettui	XY;F
non eseguito	Hd=?
non esente	53r/
non faccia	pB1:
non faccia bonifici	kB7;
non facciamo	KMd=
non facciamo addebiti	KMd=
non ha	3:oB
non ha potuto	B=f=
non hanno	-Es<
non il	a>L1
non la	A;cH
non le	5bP;
non le verrà	9fAD
non mis	?Z<W
non mis en	?Z<W
non occorre	c]:=
non oltre	GJ=d
non oltre il	HK>e
non paga	b1CP
non paga il	3NkN
non paga più	6>n8
non pagare	ct")
non pagare allo	nG0K
non pagata	--gG
non pagato	05nB
non paghi	FeB;
non paghi questa	Jf:D
non paiement	LF>c
non payment	A5]U
non più	-gL6
non più valido	La?B
non possiamo	J<f>
non possiamo rinunciare	J<f>
non pris	8@m<
non pris en	8@m<
non prise	@FPT
non prise en	@FPT
non présentation	IQY7
non présentée	EFb=
non può	=BLa
non può essere	BIj6
non remboursé	IAd>
non richiede	aO8=
non riconosciuto	8<l3
non riscosso	35]Z
non risulta	+?S]
non risulta pagato	9Gk5
non riuscito	);{2
non riuscito :	<IcD
non saldata	>=g=
non sarà	=FbS
non sarà ripresentato	IMb?
non serve	eM>@
non si	@XOJ
non si accettano	L;j9
non si è	Jd;K
non soldé	<?o5
non sono	JI]>
non sono in	3KiA
non sospende il	GDg:
non sospende l'obbligo	LK^?
non souscrit	@CE_
non surtaxé	KB>a
non tenerne	L_H>
non tenerne conto	L_H>
non tenga	6KaP
non tenga conto	6KaP
non usi	fJ<;
non utilizzare	ie)4
non utilizzare il	jE6@
non utilizzare la	bK=G
non utilizzare per	9h<;
non utilizzi	ZIQ>
non va	kj%)
non va pagata	ah03
non vale	AaS9
non vale come	AaS9
non valido	E^L7
non valido per	Gf<A
non validé	II@[
non vanno	<k75
non versare	_F>W
non viene	/<nE
non è	*^UN
non è allegato	aFK?
non è andato	*E_X
non è compreso	>>ZQ
non è domiciliata	EEf:
non è dovuta	Cf<;
non è passata	HCf9
non è più	?^R;
non è richiesto	:eA?
non è stata	,5X_
non è stato	@FcH
non è una	Ki;=
none	K9Hg
none #	,=*~
none _ #	>KGe
none on	7JdF
nonna	WEW7
nonostante	GF;f
nonpayment	HH@^
nooit	=XKR
nooit meer	HFd;
noon	EJDc
noor	:=>k
noord	<=8i
nord	@<Cc
noreen	CCCa
norma	<C2n
normal	a?=K
norte	CBFc
northbound	9EFg
northern	:;Cf
northfield	n=66
northfield _ trust	o?71
northfield school	SEX:
northfield school trust	SEX:
nos	RD;c
nos _ devuelto	6?UX
nos _ directamente	bF=@
nos _ el	6DPc
nos _ nada	^J;J
nos _ paga	dL<D
nos _ que	DJe;
nos abona	_JK<
nos consta	<Ek7
nos debe	[L;L
nos debe nada	aL=9
nos ha	W?HV
nos ha devuelto	6?UX
nos lo	aH0R
nos lo paga	dL<D
nos soin	aI9Q
nosotro	GE2i
nostra	:bCM
nostra fattura	C[<V
nostra lettera	?]Q<
nostri	B@E^
nostro	H@J[
nostro _ :	=BYL
nostro _ chf	CEl/
nostro credito	BU6d
nostro favore	:>aG
nostro favore chf	CEl/
not	2MaX
not _ a	mD0@
not _ ahead	JXT>
not _ and	JHa@
not _ as	MAaE
not _ bill	Q}2"
not _ by	(AiO
not _ cash	5DV_
not _ charg	8]e(
not _ deduct	MLc>
not _ demand	Hm2>
not _ direct	];LJ
not _ from	aX:E
not _ in	,6ba
not _ invoice	Fh@6
not _ it	?RTR
not _ on	FZ[>
not _ paid	2:Na
not _ pay	NE[?
not _ payment	[e0I
not _ place	E]O?
not _ real	M_@D
not _ receiv	>El7
not _ request	fT.<
not _ settl	6;i:
not _ tax	CBd3
not _ than	GJ@d
not _ the	(DfO
not _ this	6;x2
not _ to	/NYT
not _ up	9B>h
not _ vat	@<g8
not _ with	KH?_
not _ yet	C^M8
not _ you	kK5:
not _ your	CAgB
not _ ¤	9_Da
not a	SdB8
not a bill	U~")
not a demand	Hm2>
not a real	M_@D
not a request	fT.<
not a tax	CBd3
not a vat	@<g8
not accept	EAaK
not an	Fl4;
not an invoice	Gl4:
not answer	MJb?
not be	8CaM
not be deduct	MLc>
not been	'BZX
not been charg	9^a)
not been paid	9EGa
not been receiv	?FaG
not bulk	AEe=
not bulk bill	AEe=
not charge	HLaA
not charge it	HLaA
not collect	WHN>
not collect this	@K_K
not cover	"A}5
not cover by	,Em>
not cover the	ILc<
not cover this	FLaA
not currently	<FgB
not currently pay	<FgB
not enroll	/?QW
not enroll in	>G^F
not for	Tg1H
not for payment	=j;5
not go ahead	JXT>
not have	FYV<
not have to	FYW9
not in	E@8h
not includ	9GZU
not issu	Bo:-
not later	GJ@c
not later than	GJ@c
not leave	<K^Q
not paid	>=v2
not paid on	MMa>
not paid yet	G@aE
not pay by	;Ft/
not pay this	EYa8
not receiv	BGbC
not receive	JLaA
not receive your	JLa@
not remit	bI82
not renew	EXa7
not return	H>8h
not send	a@5Q
not send a	jI59
not send cash	5EX^
not send payment	dI?:
not settl	D=g9
not take	8aaB
not the	;=UV
not valid	FbA>
not valid for	EaBB
not write	J?aA
not yet	0KTT
not yet paid	>>ZL
not yet receiv	MLk4
nota #	6?5i
nota _ #	3QCW
nota _ aan	TMT?
nota _ afreken	^BL?
nota _ betaald	aM?M
nota _ credito	=cQ.
nota _ crédito	9sJ"
nota _ de	R8bH
nota _ in	?JVR
nota _ niet	Df@B
nota _ ons	BMcB
nota _ u	7dT8
nota _ uw	;=K^
nota _ wij	<aI?
nota _ zelf	FIb@
nota _ zero	>HcB
nota betaalt	AMdE
nota betaalt u	AMdE
nota de	3nM0
nota de crédito	9sJ"
nota di	;hP(
nota di credito	=cQ.
nota is	aW@A
nota maar	FEc4
nota niet	6BhG
nota op	6>eI
nota spese	]@@O
nota van	U2WO
nota van #	C6YU
nota van afreken	^BL?
nota vergo	bB?B
nota volledig	aHBF
nota voor	SF?[
nota zelf	8@SU
nota ¤	>HdA
nota ¤ zero	>HcB
nota's	99Jc
notadatum	9CFj
notaio	a=U8
notanummer	DE@a
notarial	C<Ff
notariskosten	^BL?
notarkosten	VEV=
notaría	^<CL
note	3dDG
note #	<82k
note :	Ca9I
note _ #	7JaM
note _ crédit	<tC+
note _ invoice	?m64
note cn	>YZ8
note cn #	>YZ8
note d'honorair	LP-a
note de	<tC+
note de crédit	<tC+
note du	DG^<
note du #	DG^<
note for	EV9U
note that	d?:G
noth	~e%"
noth _ due	^a:6
noth _ is	Xf;5
noth _ pay	ea),
noth _ to	qE41
noth _ you	bJBE
noth for	aa?7
noth for you	dLD@
noth further	kZ/6
noth further due	c9FC
noth further to	gGC9
noth is	Ok47
noth is due	Eh>:
noth left	fJ7A
noth left to	fJ7A
noth outstand	[8a4
noth to	i_&1
noth to pay	ea),
notic	CA@e
notice	4NJa
notice #	AEAh
notice # #	CEBf
notice :	A=N^
notice : #	HLDb
notice _ :	EMGa
notice _ assessment	A>_C
notice _ been	Kd>?
notice _ cancellation	KD6g
notice _ fine	LL?b
notice _ on	=f<;
notice _ termination	LJa>
notice charg	IJaA
notice date	ELFb
notice fee	LI?^
notice for	GHDc
notice has	Kd>?
notice has been	Kd>?
notice hw	GA@b
notice hw #	GA@b
notice in	NN@a
notice is	K]5T
notice no	GI=a
notice of	=:QX
notice of assessment	A>_C
notice of cancellation	KF8e
notice of fine	LL?b
notice of termination	LJa>
notice stand	G4j7
notice to	BFFa
notice tw	W?V:
notice tw #	W?V:
notice will	D@YO
notice wk	@aY<
notice wk #	@aY<
notifica	==PX
notifica _ #	HGBa
notifica ¤	HGBa
notifica ¤ #	HGBa
notificada	I^R?
notification	X>TH
notificato	??9l
notificato _ #	AAFd
notificato il	AAFd
notificato il #	AAFd
notre	-TaH
notre _ :	<?Dh
notre _ d'honorair	^I?R
notre _ de	IY>O
notre _ du	;ESa
notre _ est	Bd;?
notre compte	?HQ[
notre facture du	FR<Y
notre faveur	/8aL
notre huissier	F?f8
notre note	W=ZI
notre note d'honorair	^I?R
notre passage	bGC@
notre relance	Dd;=
notre site	:EgB
notte	C?Ac
nous _ #	a?7Y
nous _ annulé	a?X9
nous _ au	=h8;
nous _ aux	HaL:
nous _ directement	iH;?
nous _ donc	6aYB
nous _ la	b>IJ
nous _ parvenir	HLCb
nous _ plus	UV@I
nous _ pouvon	H>aG
nous _ prion	?IQZ
nous _ que	>BcA
nous _ rembourseron	AEf;
nous _ revenu	BJaB
nous _ rien	a9^:
nous _ à	6hAC
nous avon	S9@^
nous avon annulé	a?X9
nous débiteron	aJI?
nous débiteron votre	aJI?
nous en	=YRH
nous encaisseron	_I@G
nous encaisseron #	cI@>
nous est bien	ZHQ>
nous est revenu	BJaB
nous faire parvenir	HLCb
nous l'attendon	ALc=
nous n'avon	0@aP
nous ne	?6aS
nous ne pouvon	H>aG
nous parvenir	GJCa
nous renonçon	0w<+
nous renonçon au	?h:7
nous renonçon aux	HaL:
nous renonçon à	6iC?
nous retiron	@n06
nous retourner	FDk8
nous règle	lH9;
nous règle directement	aLBF
nous régler	BG8g
nous réglon	RJX?
nous réglon le	RJX?
nous un	?Df;
nous verse	cE?F
nous verser	BHf8
nous versera	eK?>
nous vous prion	?IQZ
nous vous rembourseron	AEf;
nouveau	K5gD
nouveau _ est	HGbA
nouveau montant	VBf0
nouveau montant est	HGbA
nouvel	<WNP
nouvel avis	Ka>N
nouvelle	Ad=E
nov	;IMa
nov # #	@FBe
nov # :	BO<f
nov # ¤	^A_6
nov _ #	;FAi
nov _ :	BO<f
nov _ ¤	a>X@
november	+=8}
november #	CF8m
november :	JHAa
november _ #	=F8o
november _ december	AFf=
november _ wir	?GaI
november _ ¤	II?c
november ¤	@M>f
november ¤ #	@M>f
novembre	;N)y
novembre #	<;3t
novembre _ #	KF:e
novembre _ :	HM:f
novembre e	IF?c
noviembre	A::l
noviembre y	HL>b
now	1LV[
now _ #	BH:h
now _ by	<Cl8
now _ to	1BiB
now _ you	IJf=
now _ ¤	A=SW
now a	?EVV
now ask	KKaB
now due	97T]
now fall	>GcA
now fall to	>Gd@
now nil	<l44
now owing	7?WQ
now payable	9?k9
now payable by	<Jj9
now your	?KaF
noé	DCAb
nr	?V<a
nr # #	/ZIP
nr # bitte	BAdC
nr # h	J@Ha
nr _ #	.YDT
nr _ bitte	BAdC
nr _ h	J@Ha
ns	aa==
nsf	=Ap.
nsw	CBDa
nu	.NAf
nu niet	GY9S
nu opeisbaar	CDa?
nuestra _ del	Fd>A
nuestra _ le	^?BM
nuestra empresa	^?BM
nuestra empresa le	^?BM
nuestra factura	Gd?<
nuestra factura del	Gd?<
nuestro	0'bY
nuestro abogado	C0eO
nuestro favor	8BXP
nueva _ de	F?bI
nuevamente	1:gN
nuevo	.1eK
nuevo _ #	@E_H
nuit	6>[c
nul	id#0
nul _ non	EcB;
nul et	EcB;
nul et non	EcB;
nula	5t5+
nulfactuur	7p80
nulla	~L"'
nulla :	aJDG
nulla _ dovuto	Hf<A
nulla _ nostra	?]Q<
nulla _ pagare	gf%<
nulla _ versare	f@<1
nulla a	dA;>
nulla da	sP"*
nulla da pagare	gf%<
nulla da versare	f@<1
nulla la	?]Q<
nulla la nostra	?]Q<
nulla è	Tc:<
nulla è dovuto	Hf<A
nulle	Fb9T
nulle _ non	Gc@H
nulle et	Gc@H
nulle et non	Gc@H
nullo	4pO+
nullo _ presente	IIg9
nullo il	IIg9
nullo il presente	IIg9
number	)E;u
number #	>L;b
number :	FGEc
number _ #	>W>Z
number _ payment	=M>f
number _ you	KJAa
number and	HKf9
number of	<L=g
number of payment	=M>f
number with	GJ>a
numero	28Dn
numero _ #	DKHa
numero _ attivo	GJ?a
numero cliente	GH@_
numero verde	@BYR
numero verde attivo	GJ?a
numerosa	@aK8
numerosa _ categoría	EMY?
numerosa de	EMY?
numerosa de categoría	EMY?
nummer	4CMa
nummer #	?RUJ
nummerplaat	<CDf
nummerplaat #	=EDe
numéro	;8*w
numéro _ commande	CJDa
numéro de	>B<g
numéro de commande	CJDa
numéro fiscal	CBCa
nun	C<aG
nuora	c;T/
nuoto	aa8;
nuova	Ag?F
nuova _ non	La?I
nuova fattura	Ja@F
nuovo	2Ri:
nuovo _ ¤	H?c>
nuovo importo	;7r.
nuovo importo ¤	H?c>
nur	5[n3
nur _ die	FAaF
nur _ diese	LBh4
nur _ ihre	X]39
nur _ ihrer	Tc<=
nur _ information	Lh99
nur _ kenntni	i>:>
nur _ teil	8Gl7
nur _ wenn	DEaB
nur _ zollzwecke	Ab>@
nur an	HIa@
nur die	4YYO
nur diese	K/oE
nur dorthin	C=e<
nur einen	EIa@
nur einen teil	EIa@
nur für	Pf78
nur für ihre	X]39
nur für zollzwecke	Ab>@
nur mit	@>;g
nur nach	B>PU
nur noch	H@cE
nur teilweise	1Bn=
nur zu	Tc<=
nur zu ihrer	Tc<=
nur zum	:HVZ
nur zur	aj42
nur zur information	Nd=<
nur zur kenntni	eA>?
nuria	>=@d
nurs	Y4:U
nurs home	^?@I
nursery	A>Af
nutzen	BBe9
nutzen _ das	DGa?
nutzen sie	DGa?
nutzen sie das	DGa?
nv	R;=[
nº	]:=I
nº #	^<>H
nächste	^:4T
nächste _ #	hG8C
nächste _ :	ZF=M
nächste abbuchung	hI@8
nächste abbuchung #	dJA<
nächste hu	;JFc
nächste rate	>JVV
nächsten	a@b,
nächsten _ eine	;XUH
nächsten _ von	bK?D
nächsten rechnung	DBi;
nächsten tagen	dT=<
né _ #	CGIa
né le	CGIa
né le #	CGIa
néant	iFH5
nécessaire	q@1=
née	9?_[
née _ #	@JHb
née le	?IEc
née le #	@JHb
nómina	z6@"
nómina :	aBE4
nómina _ #	bIE<
nómina _ en	:Hi<
nötig	VO?T
número	7<S_
número _ cuenta	ABj3
número _ factura	KI?_
número de	3=Wa
número de cuenta	ABj3
número de factura	KI?_
o	"7Mz
o _ cualquier	MNd:
o _ dall'area	@Hd?
o _ en	>M?c
o _ in	?L[S
o _ l'app	MM;e
o _ la	BKBd
o _ mecánica	DBd:
o _ poste	BNf9
o _ transferencia	AK:h
o _ tre	;Hh9
o a	HIg7
o alle	BNf9
o alle poste	BNf9
o cajero	ALh4
o con	8GQa
o con l'app	MM;e
o d	CIc?
o e	GF>b
o en	=CK_
o en cualquier	MNd:
o en la	DMDb
o in	:FcC
o in tre	;Hh9
o parcialmente	KGa?
o por	>G=g
o por transferencia	AK:h
o tarjeta	>M7g
obbligato	?=Af
oben	=F<e
ober	A>;g
oberaabach	=CIc
obermoser	V::Q
obigen	NFY@
obigen betrag	NFY@
objection	EB<h
objekt	:@Ck
objekt :	>DDf
objet	3s(L
objet :	;T/c
objeto	EDGa
oblig	KNBa
obligación _ pago	G]M>
obligación de pago	G]M>
obligatoire	CCAb
obra #	CFAe
obra # hora	LGCa
obra _ #	<JWU
obra _ el	e>7A
obra _ hora	LGCa
obra social	]=K<
obsèqu	YE<W
occorre	a[L4
occulta	?YR<
occupanti	DIDd
occupez	aDCD
occupez _ rien	aDCD
occupez de	aDCD
occupez de rien	aDCD
occupier	=eA=
ocho	GLf>
ocho semana	IMaA
ochoa	BBCd
ocmw	e%j*
ocmw _ de	^<R5
ocmw komt	@@j5
oct	YE9Y
oct #	ZE<S
oct # #	>ILc
oct _ #	>ILc
october	<=Bp
october #	6E?q
october you	aOGA
octobre	O<NU
octobre #	SC4Y
octobre # :	?M<f
octobre :	SAV:
octobre : prélèvement	GE_4
octobre _ #	^J?I
octobre _ :	:LSV
octobre _ prélèvement	GE_4
octubre : #	+HaZ
octubre _ #	+HaZ
od	FE?a
oder	+0Z^
oder _ karte	CM?a
oder _ können	_E_4
oder beihilfestelle	EHaB
oder ebill	DLaA
oder lsv	GOaB
oder mit	CM?a
oder mit karte	CM?a
oder paypal	>Jf8
odile	DCEa
oelze	@LHc
of # #	a:NE
of # :	;NCd
of # april	XB^<
of # february	a^><
of # january	bBGG
of # june	JYU@
of # may	e8Q7
of _ :	T=:Y
of _ account	R@PR
of _ april	_A]9
of _ balance	GHa@
of _ bank	LL@[
of _ bij	6I_[
of _ bill	Bfa+
of _ by	eMM;
of _ charge	:Th3
of _ cheque	CGi8
of _ cost	AKb>
of _ de	WFa=
of _ deposit	aLFB
of _ donat	>h?6
of _ february	a^><
of _ for	@E8h
of _ from	>?cE
of _ het	CK?d
of _ invoice	bJ?P
of _ is	H[Z>
of _ january	bBGG
of _ june	JYU@
of _ late	IHCa
of _ may	e8Q7
of _ next	FbK5
of _ no	?OcI
of _ notice	FL=h
of _ order	O:d5
of _ original	MK6j
of _ pay	aIV=
of _ payment	P:e8
of _ placement	VKW>
of _ rent	kJG.
of _ so	DI>g
of _ student	_?<H
of _ to	cK8K
of a	?aQE
of a bill	BZX<
of account	66hJ
of assessment	?@]F
of assessment #	HKBd
of bill	;EIa
of book	e<b.
of cancellation	KF8e
of cancellation for	LI<b
of claim	H[7[
of completion	LK=b
of december	@LHc
of earning	QK_:
of earning order	ULY=
of een	;Fh=
of fine	LL?b
of grace	GJ>d
of hour	?d@<
of in	7JeI
of invoice	Fd]-
of invoice #	KfM3
of issue	DMGb
of it	BKCc
of january	AJHf
of january #	CMMa
of met	>If=
of met de	>If=
of other	KKaA
of our	GEaB
of overmaken	>F[Q
of payment	aAAD
of payment :	eF4?
of rs	VH:T
of rs #	VH:T
of service	;Cj=
of service #	ENGa
of service :	FOGa
of ten	[@Y7
of termination	LJa>
of termination :	LJa>
of the	V:NV
of the deposit	aLFA
of the late	IHCa
of this bill	JIa?
of this invoice	gR1N
of this notice	GL>g
of this placement	VKW>
of this rent	cJI8
of uitker	?MPV
of up	MN?b
of up to	MN?b
of us	EJEa
of via	>K<e
of which	EN=c
of you	DG>b
of your	^KV9
of your #	YJO?
of your account	[C<P
of your bank	aNJ?
of your cheque	DHc>
of your pay	aIV=
off	9Zj4
off #	._2R
off _ #	Yaa1
off _ card	jH>;
off _ late	KDa?
off _ so	EZY9
off _ the	;c7R
off _ this	-:Me
off _ ¤	7T_B
off agreement	YLT?
off by	Ab?A
off enroll	AKg8
off for	5BJc
off for this	6CJb
off leav	EGaD
off leav ¤	EGaD
off on	aA9H
off on #	bD?C
off or	KKa?
off pay	1Kt-
off period	FYV=
off period so	G[Q@
off so	>^5X
off the late	KDa?
off this	B]Q@
off to	DIFb
off what	aAX4
off your	nH4;
off your card	fI?>
offen	3@]X
offen #	0K^Q
offen # ¤	6Lk7
offen :	1?VP
offen : #	2@d@
offen _ #	/8aK
offen _ ¤	q=@'
offen ist	?hA3
offen sind	FFBa
offen zero	w>)1
offen zero ¤	w>)1
offence	5?:k
offence :	BMDb
offence _ #	?DLd
offene	O2]A
offene posten	T8VE
offenen	c;C3
offener	R7YC
offener _ :	NDd8
offener _ zero	qA14
offener betrag	K8a?
offener betrag :	-Hk;
offener betrag zero	qA14
offer	=47o
offer to	C@Bc
offert	AyC*
offert _ #	Ea3T
offert _ la	E_E=
offert par	E_E=
offert par la	E_E=
offerta	:U3Y
offerte	-yj"
offerte _ factuur	Md=G
offerte geen	Md=G
offerte geen factuur	Md=G
offerto	;k<4
office	3WA^
office _ #	@CGg
office _ at	GMf9
office _ phone	NMa?
office _ the	FBCa
office _ to	MOaA
office before the	ONb>
office by phone	NMa?
office clos	GBMc
office copy	:o<0
office monday	OOc=
office monday to	OOc=
office or	WJa=
office or at	GMf9
office visit	ED@d
officier	EZR;
officier _ justitie	EZR;
officier van	EZR;
officier van justitie	EZR;
officina	>>8i
offre	2ZaA
offre _ casa	HaG;
offre la	HaG;
offre la casa	HaG;
offset	f:>>
offset against	f:>>
oficial	A?@d
oficial de	B@Cd
oficina	/<Y^
oficio	_^9=
oficio con	cB@?
og	@?<e
oggetto	9Q2k
oggetto :	;:4q
ogni	O:IZ
ogni mese	gIJ/
ohne	'OGa
ohne _ gültig	G?QX
ohne bankeinzug	;Cm0
ohne berechnung	IcA;
ohne unterschrift	G?QX
ohne unterschrift gültig	G?QX
ohne weitere	CD9g
ohne wert	Ih?5
ok	a9'P
okafor	??9j
oktober	><Lc
oktober #	=DDe
oktober :	THX5
ola	CGGa
olave's	EIFa
olbia	9FGi
old	<6Bi
olivier	=AHg
ollerenshaw	gFCE
olmedo	<=Bg
olmo	<;Bk
olmo #	ABIc
oltmann	AC<g
oltre	A@O_
oltre _ #	GH>c
oltre _ termini	HBf9
oltre i	GBe=
oltre i termini	HBf9
oltre il	HK>e
om	B6Qa
om #	BE>f
om # uur	FICa
om _ betalen	R?:a
om _ ideal	JK;c
om _ u	>@d@
om _ uur	EICa
om de	EL@a
om deze	fB=7
om dit	aH;R
om dit bedrag	aK=J
om het	>K[X
om kwijtscheld	EO^?
om met	>E6k
om met ideal	JK;c
om te	J<7f
om te betalen	R?:a
om uw	JI;c
oma	mD=3
omaggio	2~E"
ombudsman	GJ<g
omdat	8:=h
omgev	EE8g
omiso	=_IH
omiso de	>aU6
omschrijv	>:=g
omschrijv _ prij	CB@a
omstreek	sC81
omstreek #	eED<
omstreek # maart	aKH?
omstreek _ #	eL==
omstreek _ maart	aKH?
on #	[O>O
on # #	EDFb
on # august	aH^2
on # december	KN2a
on # feb	QC=V
on # february	R^6L
on # jan	NC=[
on # january	TB6X
on # july	aE>G
on # mar	>LGe
on # may	jVK"
on # nov	AIEe
on # november	SF@Y
on # october	YH@O
on # september	Vc?>
on :	II>a
on _ #	aC=X
on _ :	K@7f
on _ ;	8JcF
on _ after	eKF=
on _ already	HKd;
on _ and	aLDF
on _ august	aH^2
on _ back	?EVR
on _ before	AJDk
on _ bill	N7SX
on _ card	_D4M
on _ charg	oJ2=
on _ check	YI=R
on _ date	eJJ9
on _ day	;CIb
on _ debit	QG]:
on _ december	IM2c
on _ document	Bb@@
on _ due	jK9=
on _ ending	JL]@
on _ expir	7Dj6
on _ feb	QC=V
on _ february	R^6L
on _ first	BJEa
on _ has	TJW7
on _ house	;iC8
on _ jan	NC=[
on _ january	UB6W
on _ july	aE>G
on _ last	]J<P
on _ late	AR>[
on _ mar	>LGe
on _ may	jVK"
on _ next	=I?g
on _ nov	AIEe
on _ november	SF@Y
on _ october	YH@O
on _ of	U5f;
on _ own	^BT9
on _ payment	@KJ^
on _ phone	>F[T
on _ please	HMbA
on _ property	ZJP=
on _ september	Vc?>
on _ shelf	HgF8
on _ so	=J^L
on _ statement	OHb<
on _ tariff	AIaB
on _ this	]@[=
on _ to	A:k4
on _ usual	fFF9
on _ visa	sG2.
on _ way	KbA@
on _ with	7C@i
on account	-<Qp
on account already	HKd;
on account for	?LCe
on and	YJ]@
on anyth	DI>d
on card	@IOX
on collection	@I]H
on completion	6Ir.
on delivery	SH[<
on direct	QG]:
on direct debit	QG]:
on est	_C;P
on february	a@?D
on february #	a@?D
on file	]2f-
on file charg	oJ2=
on file expir	7Dj6
on file for	YD^:
on file has	TJW7
on file please	HMbA
on for	eJ>?
on hold	9<YZ
on it	3fV>
on its	NeC7
on its way	NeC7
on jan	AM@a
on jan #	AM@a
on january	TA>R
on january #	TA>R
on june	aLBC
on june #	aLBC
on march	bIH?
on march #	bIH?
on monday	RG>X
on no	[F=Q
on or	dJCG
on or after	eLG<
on or before	AJDk
on oublie	@dBA
on our	9dQ?
on passe	dFB>
on payment	aJFC
on payment of	aJG@
on purchas	KL;e
on receipt	65fG
on receipt of	88aM
on request	8>UT
on sunday	=DHc
on the	YN6U
on the #	cGS;
on the back	?EVR
on the card	VL:V
on the day	>C>h
on the due	jK9=
on the first	BJEa
on the house	;iC8
on the phone	@I_K
on the visa	aLAA
on their	_F=M
on this	SR^5
on this account	]VD?
on this bill	X7a?
on this document	Bb@@
on this property	ZJQ<
on this tariff	AIaB
on thursday	CHAd
on time	*Ap<
on top	YL@N
on vous	^K=O
on we	aOL@
on your account	L:I]
on your card	^E?G
on your statement	PIc:
onbetaald	4/q5
once	&DhQ
once _ charge	@IaG
once _ has	>DdD
once _ have	?HcF
once the	/Om;
onder	IeLB
onder _ #	Jk6;
onder _ eigen	8?YQ
onder _ reken	W?U=
onder _ van	AJBd
onder fabrieksgarantie	W?U=
onder fabrieksgarantie reken	W?U=
onder garantie	Ha@A
onder rembour	Z:a/
onder uw	8?YQ
onder uw eigen	8?YQ
onder vermeld	AJBd
onder vermeld van	AJBd
onderhoud	a:2Y
ondertekenen	DHaA
ondertekenen en	DHaA
onderwerp	;@7k
onderwerp :	;@7k
one	=NJ^
one ?	JDaD
one _ and	FFCb
one _ on	]TC@
one _ the	Xf?3
one _ ¤	>GDh
one and	HDaH
one at	aLEB
one at the	aLEB
one dated	JRZ@
one dated #	JRZ@
one instead	H8PY
one off	@Jn-
one time	H?M]
one to	=IK]
one up	@^V9
one yourself	KId@
oneri	>;8n
oneri di	A@=g
ongedaan	KeO2
ongegrond	C/q3
ongegrond _ boete	H@c@
ongegrond de	FAd=
ongegrond verklaard	I7f@
ongeldig	4u4+
ongeluk	<bEF
ongeluk _ u	=^JL
ongeluk verstuurd	=^JL
ongeluk verstuurd u	=^JL
oninbaar	+n@5
online	9>aS
online _ or	DNd;
online _ phone	KO:f
online _ the	FL?a
online at	_MV<
online betaald	qN,A
online by phone	KO:f
only	Kr:9
only ;	^A@V
only _ a	Ll3A
only _ for	?O>]
only _ is	JaAG
only _ payment	AcDE
only _ the	dAFC
only no	<c@I
only no payment	AcDE
only not	Ep0:
only not a	Ll3A
only the	@:r2
only this	JaAG
only this is	JaAG
onmiddellijk	G<^I
onorari	[?T8
onorario	Qa=C
onrechte	:l<6
onrechte _ u	?cCK
onrechte verstuurd	CdD;
onroerende	VIa5
onroerende voorheff	VIa5
onroerendezaakbelast	7=Ta
ons :	<a[;
ons _ #	2=a^
ons _ :	/eNI
ons _ ;	VLT>
ons _ dan	>OcJ
ons _ het	>IaU
ons _ is	a=5X
ons _ meer	k4@?
ons _ verschuldigd	-n;=
ons _ zijn	KPa@
ons _ ¤	>JTU
ons af	aCT=
ons binnen zijn	KPa@
ons dan	GI=a
ons de	SF@]
ons en	7Gl;
ons gemachtigd	QHZ;
ons gemachtigd dan	>OcJ
ons honorarium	_IL?
ons kantoor	L>N]
ons niet	eP-A
ons niet meer	k4@?
ons niet verschuldigd	-n;=
ons nog	5;aK
ons op	b?8F
ons over	eH9D
ons voordeel	@EYL
ons voordeel :	@EYL
ons ¤	;?Ua
ons ¤ #	;?Ua
ont	^ZC;
ont changé	DBd<
ont été	cf'1
ontario	FECa
ontlenen	Kd@;
ontoereikend	25|'
ontoereikend _ te	@Fh:
ontoereikend bij	@Fh:
ontoereikend bij te	@Fh:
ontvangen	a5X9
ontvangen #	DC)e
ontvangen # #	2J9p
ontvangen _ #	R=LS
ontvangen _ :	COf9
ontvangen _ mei	WHZ;
ontvangen _ u	1Mq:
ontvangen betal	COf9
ontvangen betal :	COf9
ontvangen dank	1Mr5
ontvangen dank u	1Mr5
ontvangen hartelijk	TMQ<
ontvangen hartelijk dank	TMQ<
ontvangen op	@GaG
ontvangen op #	AGaA
ontvangen ¤	b@O*
ontvangen ¤ #	b@O*
ontvanger	=B?c
ontvangst	;8aL
ontvangst _ uw	GBd;
ontvangst van uw	GBd;
ontvangt	6ZaB
ontvangt _ nota	M;<a
ontvangt deze	M;<a
ontvangt deze nota	M;<a
ontvangt een	=aPK
ontvangt u	4<w<
onze	0^3i
onze _ is	@C<h
onze _ van	7a[;
onze factuur	J^K=
onze factuur van	J^G@
onze reken	A[:W
onze reken van	Ka?C
ook	%-<y
ook _ aan	?BWO
ook _ u	IEk.
ook als	IEk.
ook als u	IEk.
oostende	<CHg
oosterwaard	aG<F
op	SSW?
op #	]UM<
op # #	QbN>
op # april	:A_]
op # augustu	SI8Y
op # december	U5,[
op # februari	^6%S
op # geweigerd	9IbG
op # is	:KgA
op # januari	Y7GM
op # juli	>AdC
op # juni	dFH>
op # maart	P<7]
op # november	AC<g
op # wordt	bM?H
op :	Z?2W
op : #	aL=D
op _ #	Cp@B
op _ :	QJ3f
op _ aow	aJDF
op _ april	:A_]
op _ augustu	SI8Y
op _ betalen	Ae=Q
op _ borg	kH4?
op _ december	U5,[
op _ eerste	cIF;
op _ en	A@=f
op _ februari	^6%S
op _ geld	CBc=
op _ geweigerd	9IbG
op _ is	:IcL
op _ januari	Y7GM
op _ juli	>AdC
op _ juni	dED@
op _ kaart	2Dr'
op _ lening	BIaH
op _ loon	OFa?
op _ maart	U;5Y
op _ niet	,>n8
op _ nota	aAM>
op _ november	AC<g
op _ reken	A9Oe
op _ salari	bI5T
op _ uitker	kD>8
op _ van	YH[2
op _ verkoopopbrengst	_IL?
op _ vervaldag	]BW=
op _ verzoek	BAe>
op _ wordt	bM?H
op aanvraag	=B_H
op afbetal	?H@b
op de	Y2UJ
op de #	XBa)
op de eerste	cIF:
op de nota	aAM>
op de verkoopopbrengst	_IL?
op de vervaldag	bIFF
op heden	C@cA
op het	6UVR
op naam	3?aZ
op of	eJ;?
op onze	:;En
op onze reken	B@Bh
op pensioen	_>Q:
op reken	V2^;
op reken van	g7J+
op salari	k<B4
op salari niet	=GeB
op te	@h6E
op tijd	:AQV
op uw	a<a*
op uw aow	aJDF
op uw borg	kH4?
op uw lening	BIaH
op uw loon	OFa?
op uw reken	RFY<
op uw salari	aKAF
op uw verzoek	BAe>
op vrijdag	B@Bd
op vrijdag #	C@Db
op woensdag	A@<f
op woensdag #	CFDa
opdracht	Q7IX
opdrachtgever	=6ZX
opdrachtgever :	B?@c
opeisbaar	?@YR
open	I,^Q
open #	=GDh
open :	cAM<
open : ¤	)Hi?
open _ #	"?jQ
open _ the	MOb?
open _ zero	xJ&9
open _ ¤	(E^M
open again	:Kd@
open balance	CB?b
open on	DMFa
open van	BBk4
open ¤	[CS:
open ¤ #	#FpA
open ¤ zero	xJ&9
openstaand	XDa7
openstaand :	_>X6
openstaand : ¤	)GcE
openstaand _ #	A6h;
openstaand _ :	M@o#
openstaand _ vorige	>HcB
openstaand _ zero	bZ0<
openstaand _ ¤	e4LA
openstaand bedrag	QWb#
openstaand saldo	M6C_
openstaand saldo :	RAa-
openstaand saldo ¤	a;JD
openstaand van	>HcB
openstaand van vorige	>HcB
openstaand ¤	aTF4
openstaand ¤ #	A6h;
openstaand ¤ zero	bZ0<
openstaande	S-f3
openstaande _ :	X>Y1
openstaande factuur	BBc8
openstaande nota	=Fc=
openstaande rekeningen	X8].
openstaande schuld	X>Y1
openstaande schuld :	X>Y1
openstaat	G@E_
operación	W<U0
operación aceptada	mC2<
operador	j=3G
operazione	>.;t
opgehaald	2;:s
opgeheven	59t'
opgemaakt	29Ar
opgenomen	<9:g
opgezegd	6E_L
opgezegd _ #	?d]'
opgezegd per	><SZ
opgezegd per #	AGi5
ophalen	NCb7
ophalen _ de	aIN9
ophalen van	aIN9
ophalen van de	aIN9
oplever	@KaB
opname	>AaK
opname :	5JhA
opname : #	5JhA
opname _ #	3DgJ
opnieuw	O?ZH
opnieuw _ maak	[HS<
opnieuw aan	[HS<
opnieuw aan maak	[HS<
oportuno	>F<d
oppure	9DKf
oppure _ il	@NaJ
oppure con	@O_I
optez	BDp0
optez _ le	BDp0
optez pour	BDp0
optez pour le	BDp0
option	=C=i
opvang	=8]X
opvang _ #	CI@f
opzegg	62Ei
opzeggen	d6<U
opzegtermijn	W=4X
opzegvergoed	@>Fb
opérateur	l970
or	=CLl
or #	=MeB
or # th	=Nf@
or _ #	dJ=G
or _ a	XJ6_
or _ account	>KQZ
or _ by	[M:Z
or _ card	GNi;
or _ in	@HUU
or _ may	GKb>
or _ of	KOa?
or _ office	MM9g
or _ on	<N[S
or _ order	<?OX
or _ payment	IOa@
or _ reception	DJd;
or _ society	BNdG
or _ th	=Nf@
or _ the	?I-t
or _ us	BMd@
or a	IIBa
or after	eLG<
or after #	eLG<
or at	<FUT
or at reception	DJd;
or at the	GK5k
or before	AJDk
or before #	AKFh
or build	BNdG
or build society	BNdG
or by	GN9h
or call	AJf@
or card	DK>a
or cash	AHCb
or cheque	>KWQ
or credit	HNc@
or credit card	HNc@
or go	JNa?
or money	?AYR
or money order	?AYR
or online	@KRV
or pay	YJ9[
or pay by	_O@O
or post	[H3a
or post office	MM9g
or through	DNAa
or transfer	;H@h
or your	>K@e
ora	7=[Y
ora esigibile	CGa=
ora è	@HWR
orchard	ADFc
orde	SK>a
orde ontvangen	TL@Y
orden	F6aD
orden _ domiciliación	0GbQ
orden de	/G_T
orden de domiciliación	0GbQ
orden permanente	c9G1
order #	G@>a
order _ #	i;:@
order _ by	8@dG
order _ cancell	Le>=
order _ disregard	aIN8
order _ set	ENe<
order _ still	EMc>
order _ that	?LaE
order _ to	P;_>
order _ ¤	H?[J
order cancell	E]W7
order for	=I[Q
order is	NFf/
order is still	EMc>
order number	BG=c
order on #	aKDB
order or	CKAa
order receiv	jI:6
order receiv #	jI:6
order so	?LaE
order so that	?LaE
order total	OB?_
order total ¤	OB?_
order was	EdI;
order was cancell	Le>=
order without	NLaA
ordinaria	9@:p
ordinarie	:;U[
ordine	DbDP
ordine _ #	JK[@
ordine _ :	Q]@F
ordine annullato	8dAE
ordine permanente	ZD[0
ordine ¤	JK[@
ordine ¤ #	JK[@
ordre	[7LH
ordre _ couvre	fI8?
ordre _ domiciliation	_II9
ordre _ ne	@GaB
ordre de	OE>X
ordre de domiciliation	_II9
ordre permanent	P@a:
ordre permanent couvre	fI8?
ordre permanent ne	@GaB
ordur	>FFc
ore	-O@m
ore #	9@5s
ore _ #	EDCa
ore di	2aY4
oreste	=ABe
orf	H@F[
orf beitrag	H@F[
original	08u>
original _ #	9]5T
original _ of	H3i?
original _ offen	KEc;
original noch	H@d;
original noch offen	KEc;
original wurde	?8k5
origineel	;9n6
origineel _ nog	IKc;
origineel staat	IKc;
origineel staat nog	IKc;
ornella	A>Bf
ort	J;aD
orthodontic	Z55Z
ortodoncia	da>4
ortodoncia _ #	f>7B
ortodoncia cuota	f>7B
ortodoncia cuota #	f>7B
os	Lh<1
ostheim	?>Bd
otal	DFDa
other	C;U]
other _ #	9Ka_
other _ insurer	bHB=
other driver's	bHB=
other driver's insurer	bHB=
other side	YMQ?
other ¤	9La_
other ¤ #	9La_
otherwise	MC2d
otherwise we'll	XH@P
otra	=RKS
otra factura	DaAC
otra mitad	@Hb>
otra vez	YIY;
otro	@eBQ
otro #	>EaQ
otro conductor	WDT:
ottobre	@3Ra
ottobre #	<;9k
ottobre :	XIW2
ou	%9Nm
ou _ chèque	?LPV
ou _ en	HN@_
ou _ espèc	CK:d
ou _ prélèvement	CNg6
ou _ sepa	?JPW
ou chèque	5JZV
ou de	GLd>
ou en	@H<e
ou en espèc	CK:d
ou espèc	JM9e
ou par	7ILa
ou par chèque	?LPV
ou par prélèvement	GN_?
ou tip	;H[O
ou tip sepa	?JPW
ou virement	=KHa
oublie	@dBA
oubliez	;:eD
oud	?a=H
oud papier	?a>G
oude	+1gM
ouder	H=_M
ouderbijdrage	_BL;
ouderbijdrage voor	aFK6
oui	i@9F
our	,Y_P
our _ :	@C@f
our _ account	TK@U
our _ debit	=JVU
our _ detail	IGBa
our _ for	9ZTI
our _ forma	NDaA
our _ in	aE:T
our _ is	CAh;
our _ line	FKaL
our _ of	LUi.
our account	>RBa
our account of	JYU@
our automat line	MNe;
our bank	BIBc
our bill	ZaS-
our client	O@3f
our direct	=JVU
our direct debit	=JVU
our estimate	E;h;
our estimate of	E;h;
our favour	ABi8
our invoice	ALaB
our letter	Ja>O
our letter of	M^@H
our office	IE@a
our previou	L@aC
our pro	NDaA
our pro forma	NDaA
our record	>DFa
our record show	EF?a
our ref	BGDa
our ref :	BGDa
our request	<HaH
our request for	<HaH
our solicitor	JLd;
our website	CEaF
ours	CF<c
ours until	JI@^
out	]O2U
out #	X=8N
out _ #	I<?^
out _ the	^?4Q
out _ your	q@C2
out charge	D[X9
out for	=ILa
out of	t:69
out of the	dE;D
out of your	xEE%
out on	2a>X
out on #	5GIl
out on the	?KL^
out the	A@^I
out to	>@?f
outside	CIAe
outstand	a'QF
outstand :	aBY8
outstand : ¤	"Dn=
outstand _ #	8N@i
outstand _ this	[8a4
outstand _ ¤	"Dn=
outstand nil	g>7>
outstand on	d?7G
outstand ¤	d@9P
ouvert	><1r
ouvré	[I;P
ove	DC@a
over #	:]9[
over _ factuur	==XW
over _ het	DKc>
over _ jaar	Ea8S
over _ maken	X?HV
over _ month	CH<f
over _ year	@LXR
over de	DJ;f
over deze	>=[Q
over deze factuur	>>aL
over het	O>UR
over te maken	X?HV
over to	SK=X
overblijfgeld	aI@M
overblijven	V7^5
overblijven _ :	THX5
overblijven oktober	THX5
overblijven oktober :	THX5
overboek	G5|"
overboek _ machtig	CKbF
overboek bij	8Kk6
overboek geen	AJdD
overboek geen machtig	CKbF
overdue	&EWU
overdue :	@F8g
overdue account	JI?^
overgemaakt	a5XA
overige	<Aj7
overleaf	9;^M
overmaken :	]M<Y
overmaken ?	@HaH
overmaken _ de	DL@c
overmaken _ machtig	BLcA
overmaken geen	@Kb?
overmaken geen machtig	BLcA
overpayment	F>G^
overschrijv	'7fJ
overschrijven	_9R-
overschrijvingsformulier	YCS4
overschrijvingsopdracht	B@Cc
overzicht _ uw	?HTY
overzicht van	?HTY
overzicht van uw	?HTY
owe #	7JaL
owe # #	AK=g
owe :	2Nr1
owe : ¤	2Nr1
owe _ #	@BNc
owe _ for	a>S9
owe _ noth	iZ?.
owe _ zero	oM19
owe _ ¤	'IgM
owe noth	eI:F
owe us	aY:?
owe us noth	iZ?.
owe us ¤	9KCf
owe you	aAX4
owe you for	aAX4
owe ¤ zero	oM19
owed	DT'o
owed :	AJBa
owed _ #	bM=H
owen	EB>c
owes	b[45
owing	GM9g
owing :	K9UP
owing : nil	O;a.
owing _ nil	O;a.
owing _ zero	kA:3
owing ¤	jA:9
owing ¤ zero	kA:3
own	S=YG
own card	aIBA
owner	@9V[
owner :	@DbG
owner _ pay	UMU=
owner to pay	VMU=
oxxo	hH2P
oyelaran	CBHc
ozb	??VU
où	>?YV
p	G9Bh
p a	<>RY
pac	n7W"
pac _ el	LJaE
pac _ por	>EaC
pac _ se	bF?>
pac activo	bC@?
pac no	[BV9
pac rechazado	>EaC
pac rechazado por	>EaC
pacchetto	[?S?
pacchetto _ #	aCT<
pacchetto da	aCT<
pacchetto da #	aCT<
pace	9WUI
pacht	W=CV
paciente	1CaU
paciente :	:95n
pack	2:8q
pack #	=CEa
package	Y=j*
padr	XK=U
padre	U;]?
pads	A?@f
pag	d72A
pag #	Z=>J
pag # #	Z=>J
pag :	aA9B
pag _ #	Z=>J
paga	t4F2
paga :	kH<9
paga _ #	VFb6
paga _ a	fI8M
paga _ deposito	3NkN
paga _ empresa	mF2<
paga _ il	5@Xa
paga _ l'assicurazione	bMA@
paga _ la	l.P(
paga _ le	@CaP
paga _ licencia	XFP?
paga _ luz	:Mk2
paga _ mano	?JcB
paga _ mese	7Jj>
paga _ mitad	@NaI
paga _ mutua	dN>@
paga _ su	iJ<6
paga a	I:E^
paga alla	?@f:
paga comunque	;In4
paga con	8@gJ
paga direttamente	aODE
paga el	C?aO
paga en	-DoA
paga en mano	?JcB
paga entro	@Ge?
paga entro il	BL1p
paga esta	bJ@B
paga este	q>4.
paga il	aES4
paga il deposito	3NkN
paga in	d<F*
paga la	k9N+
paga la luz	:Mk2
paga la mitad	@NaI
paga la mutua	dN>@
paga nada	iG3F
paga non	8KP[
paga ogni	8Hi8
paga più	6>n8
paga por	aK=Q
paga solo	;MfB
paga su	iK:;
paga tu	dDC:
paga tu licencia	XFP?
paga tutto	gH=8
paga ¤	eN5M
paga ¤ #	eN5M
pagabile	-Wk6
pagabile _ al	@E=g
pagabile entro	?7_G
pagabile fino	@E=g
pagabile fino al	@E=g
pagada	X5a>
pagada #	3HbX
pagada # de	=J]R
pagada # ¤	DLa?
pagada _ #	NG9W
pagada _ de	=J]R
pagada _ su	aID?
pagada _ ¤	DLa?
pagada el	_G:G
pagada el #	_G:G
pagadera	,<t.
pagadera _ #	,<t.
pagadera el	,<t.
pagadera el #	,<t.
pagado	i5FC
pagado #	=J]Z
pagado # ¤	LLb3
pagado :	gE=3
pagado _ #	4KLj
pagado _ bizum	gKD9
pagado _ de	+Fu1
pagado _ efectivo	fNA;
pagado _ este	PEc+
pagado _ la	YA5U
pagado _ tarjeta	gL;B
pagado _ ¤	fDG(
pagado con	kL;<
pagado con tarjeta	gL;B
pagado el	0F[a
pagado el #	=M<g
pagado en	lJ75
pagado en efectivo	fNA;
pagado la	bI<K
pagado no	dJ@H
pagado por	tA2*
pagado por bizum	bLE=
pagado por la	eD>A
pagamenti	;9aU
pagamenti _ bollette	JMb<
pagamenti _ in	fG@9
pagamenti _ sono	3I]S
pagamenti _ zero	,;u:
pagamenti delle	JMb<
pagamenti delle bollette	JMb<
pagamenti non	3KiA
pagamenti non sono	3KiA
pagamenti sono	fG@9
pagamenti sono in	fG@9
pagamenti ¤	,;u:
pagamenti ¤ zero	,;u:
pagamento	a;T@
pagamento : #	SO;a
pagamento : addebito	qM4;
pagamento : bollettino	0H]O
pagamento : bonifico	%EbU
pagamento : domiciliazione	dN9G
pagamento : mp	ULS?
pagamento : rid	sJ-:
pagamento : sdd	mJ48
pagamento _ #	<Q;l
pagamento _ :	fE@E
pagamento _ addebito	rM3<
pagamento _ bollettino	0H]O
pagamento _ bonifico	%EbU
pagamento _ carta	WER5
pagamento _ con	aM@B
pagamento _ domiciliazione	dN9G
pagamento _ eseguito	GHaA
pagamento _ il	;MdA
pagamento _ in	aJAA
pagamento _ la	_N<V
pagamento _ mp	ULS?
pagamento _ polizza	E@n0
pagamento _ questa	c?H0
pagamento _ ricevuto	oF33
pagamento _ rid	tI,7
pagamento _ riuscito	AKaE
pagamento _ sdd	mJ38
pagamento a	X@=a
pagamento a #	<K1q
pagamento avvenuto	1Dl@
pagamento con	VET1
pagamento con carta	WER5
pagamento del	5Wj2
pagamento del #	7Zc7
pagamento della	6Gm6
pagamento di	e=T+
pagamento di questa	c?H0
pagamento entro	:K=h
pagamento già	mD90
pagamento in	D@cB
pagamento la	?;bH
pagamento la polizza	E@n0
pagamento n	BE;e
pagamento n #	BE;e
pagamento non	8>gF
pagamento non riuscito	AKaE
pagamento paypal	Y>V;
pagamento registrato	EKg8
pagamento registrato :	EKg8
pagamento ricevuto	:=p"
pagamento richiesto	eG1A
pagamento tracciabile	?CJZ
pagamento va	GHaA
pagamento va eseguito	GHaA
pagamento ¤	fJ8L
pagamento è	5UId
pagan	M8^K
pagando	/AV]
pagando entro	NI.r
pagano	:HRV
pagante	iE>5
pagar #	67gJ
pagar # ¤	66hI
pagar :	I_:K
pagar : #	6<O]
pagar : ninguno	Gf4/
pagar _ #	&5gP
pagar _ bizum	AE/l
pagar _ caja	EHc8
pagar _ cualquier	MM<c
pagar _ del	;@J]
pagar _ factura	?AdA
pagar _ ninguno	Gf4/
pagar _ tarjeta	<DZK
pagar _ ventanilla	fB<C
pagar _ zero	pE26
pagar _ ¤	Z4_;
pagar _ último	EFb?
pagar ante	;BPX
pagar ante del	<DWQ
pagar con	;DUQ
pagar con tarjeta	<DZK
pagar el	EFb?
pagar el último	EFb?
pagar en	R@JW
pagar en caja	EHc8
pagar en cualquier	MM<c
pagar en ventanilla	fB<C
pagar este	=Gh9
pagar hasta	GMBc
pagar la	8Mn5
pagar por	S@GY
pagar por bizum	AE/l
pagar por el	]GJ8
pagar zero	qD;(
pagar zero ¤	qD;(
pagar ¤	_9Q:
pagar ¤ #	/=mA
pagar ¤ zero	pE26
pagare #	8BRX
pagare # ¤	8BTU
pagare :	/?s6
pagare : #	7Hs0
pagare : ¤	?Cr,
pagare _ #	"?{=
pagare _ banca	NN>a
pagare _ bonifico	BIaB
pagare _ contanti	>Jo0
pagare _ euro	^M>V
pagare _ il	>GXQ
pagare _ la	GLg:
pagare _ posta	LM=c
pagare _ zero	~D"9
pagare _ ¤	a9R=
pagare al	<IaP
pagare con	.DoA
pagare con bonifico	BIaB
pagare con il	@Km1
pagare entro	CF<j
pagare in	0AZX
pagare in banca	NN>a
pagare in contanti	>Jo0
pagare le	BKf=
pagare zero	y@,'
pagare zero ¤	mD60
pagare ¤	e@?N
pagare ¤ #	"AhU
pagare ¤ zero	~D"9
pagarla	1Qm%
pagarla usted	JKa=
pagarlo	.WcG
pagarse	@Ar.
pagará	bC@?
pagaré	0Bs.
pagaré _ #	9Lh:
pagata	R@HW
pagata #	:FPd
pagata :	j>0[
pagata _ #	=>Qb
pagata _ comune	I>_E
pagata _ di	/Eq2
pagata _ il	_=HB
pagata _ non	TK;[
pagata con	^HO6
pagata con il	SIW:
pagata entro	@JVR
pagata entro il	@JVR
pagata il	C?R]
pagata il #	=?W_
pagate #	OJX:
pagate # su	OJX:
pagate _ su	OJX:
pagati	0KUZ
pagato	h3S0
pagato #	AKaA
pagato # :	CLa=
pagato _ :	VJ]0
pagato _ carta	nD-H
pagato _ cassa	WL]6
pagato _ contanti	OLU?
pagato _ fattura	SIT4
pagato _ parte	?MUV
pagato _ sportello	cEG2
pagato _ tenga	IMaC
pagato a	?LRZ
pagato alla	_IS6
pagato alla cassa	WL]6
pagato allo	cEG2
pagato allo sportello	cEG2
pagato con	pD.C
pagato con carta	nD-H
pagato consideri	??k9
pagato dal	eK?<
pagato in	dDA;
pagato in contanti	OLU?
pagato la	;IWW
pagato non	IMaC
pagato non tenga	IMaC
pagato questa	SIT4
pagato questa fattura	SIT4
page	7<;q
page #	<BBm
page # #	FGKa
page # of	DHFa
page _ #	FGKa
page _ of	DHFa
paghi	&IiL
paghi _ bolletta	B^L<
paghi _ carta	@Hd?
paghi _ con	>KI[
paghi _ questa	GEaB
paghi con	;FSY
paghi con carta	@Hd?
paghi entro	A?f=
paghi questa	?aT0
paghi questa bolletta	B^L<
paghi solo	GEaB
paghi solo questa	GEaB
paghiamo noi	TIY:
pagina	<GDg
pagina #	AIKe
pagina # di	AIKe
pagina _ di	AIKe
pago	M>VQ
pago !	cNG8
pago #	RG5f
pago :	YCY>
pago : adeudo	hN7E
pago : del	DNCb
pago : domiciliación	iM5A
pago : giro	fN;@
pago : recibo	nM38
pago : tarjeta	cO;P
pago : transferencia	"AfS
pago : ventanilla	<Jg9
pago ?	KN_>
pago _ #	SF6c
pago _ :	/GcM
pago _ adeudo	hN7E
pago _ con	gL6J
pago _ contado	RKb5
pago _ cuenta	DLe>
pago _ de	~1"=
pago _ del	;CSY
pago _ domiciliación	iM5A
pago _ domiciliado	N@]?
pago _ débito	n<3A
pago _ efectivo	=LVW
pago _ el	bDBK
pago _ esta	^AN3
pago _ giro	fN;@
pago _ le	:dQ2
pago _ los	NFi4
pago _ recibo	jFD3
pago _ su	4Ms/
pago _ tarjeta	YI7Z
pago _ tiene	DJaA
pago _ transferencia	"@hT
pago _ un	OOi6
pago _ ventanilla	1Ip4
pago _ ya	?Jg6
pago _ zero	8Hk<
pago _ ¤	hH.Z
pago a cuenta	DLe>
pago anterior	?M:g
pago automático	]6T"
pago automático con	iM7B
pago con tarjeta	TI<Z
pago de	G7XT
pago de #	aO:Z
pago de esta	^AN3
pago de los	NF]>
pago de su	5Mq1
pago de ¤	7NCf
pago del	.CcZ
pago del #	2JYa
pago del recibo	CEa@
pago domiciliado	eF;D
pago domiciliado en	aN=I
pago en el	@HG^
pago fraccionado	8KaR
pago gracia	TFY9
pago gracia :	6Il4
pago hecho	9Go5
pago hecho despué	HNe:
pago mínimo	?>@f
pago no	Q:QP
pago no tiene	DJaA
pago oportuno	>F<d
pago por	Z:RQ
pago por transferencia	;JdJ
pago que	=J_M
pago recibido	0It9
pago recibido :	?Of;
pago recibido zero	8Hk<
pago se	^K<X
pago sin	D_>T
pago tardío	:FSa
pago tendrá	OOi6
pago tendrá un	OOi6
pago total	aAS8
pago total de	eG>>
pago y	H__2
pago zero	qJ/:
pago zero ¤	qJ/:
pagopa	Q1NV
pagopa #	DHIa
pagopa # #	DHIa
pagopa :	]AR.
pagopa : zahlung	_BJ7
pagopa _ #	DHIa
pagopa _ zahlung	_BJ7
pagopa allegato	?B]O
pague	5R^M
pague _ cualquier	GK@a
pague _ el	8Im8
pague _ este	?:iE
pague _ factura	@]P;
pague _ presente	<Fl9
pague _ tarjeta	:IcG
pague _ tienda	;J^O
pague ante	A>^K
pague con	2?bP
pague con tarjeta	:IcG
pague en cualquier	GK@a
pague en el	9Jn5
pague en tienda	;J^O
pague esta	6aT7
pague esta factura	?]O;
pague este	bE;G
pague la	>JeD
pague la presente	>JeD
pague usted	H?i@
pagá	9Ai<
pagó	h0H?
pagó _ #	P=^9
pagó el	P=^9
pagó el #	P=^9
paid	?<Za
paid #	=@cR
paid # #	BEaJ
paid # %	UKY1
paid # :	2MeC
paid # december	AOKa
paid # nd	]NU8
paid :	@L8f
paid _ #	G@N[
paid _ %	UKY1
paid _ :	)Ka]
paid _ a	HNh8
paid _ bill	[6U0
paid _ by	VJ@X
paid _ card	GF8a
paid _ credit	eL=<
paid _ december	AOKa
paid _ direct	aL;V
paid _ escrow	YMV<
paid _ far	=GbF
paid _ full	n:J=
paid _ ignore	DIo1
paid _ in	@BRR
paid _ member	[CQ7
paid _ nd	]NU8
paid _ part	FNa?
paid _ share	(IYY
paid _ stand	gJ<;
paid _ thank	_J6F
paid _ to	COc?
paid _ whole	XM>V
paid _ you	cHFH
paid _ zero	"8pL
paid _ ¤	?LUU
paid and	bC=E
paid and the	bC=E
paid at	GC2g
paid balance	?MZN
paid by	hB9J
paid by #	;ELb
paid by :	BOFa
paid by direct	^N@L
paid by stand	gJ<;
paid by your	WD1W
paid chq	jJ;4
paid chq #	jJ;4
paid first	KNa=
paid for	K@Ha
paid for in	@BRR
paid from	XJU8
paid from your	<NfD
paid in	P<EZ
paid in full	n:J=
paid its	5JVS
paid its part	FNa?
paid its share	6KOY
paid on	=<Oa
paid on #	[=CR
paid online	VM=Y
paid please	HEaB
paid please ignore	DIo1
paid september	@NHa
paid september #	@NHa
paid since	KOcC
paid so	=GbF
paid so far	=GbF
paid straight	JNa;
paid thank	RM?a
paid thank you	RM?a
paid the whole	XM>V
paid their	3LbU
paid this	X.a'
paid this account	bD[)
paid this bill	[5Q8
paid through	>NYa
paid to	<JcJ
paid to your	>L]P
paid up	s:?)
paid up member	[CQ7
paid us	<Ln2
paid when	^JW:
paid when you	^JY7
paid with	xKM%
paid with thank	yK7(
paid within	JJf;
paid within #	JKc>
paid yet	A@i:
paid you	@I;e
paid ¤	(;Vc
paid ¤ #	LHAa
paid ¤ zero	"8pL
paie	t6H"
paie _ carrossier	_FF>
paie _ mars	fH=;
paie _ taxe	ELd=
paie ce	XCT=
paie cette	aKF=
paie de	gF=:
paie de mars	fH=;
paie directement	gG9>
paie le	_FF>
paie le carrossier	_FF>
paie vos	ELd=
paie vos taxe	ELd=
paiement :	dD0X
paiement : #	DL=c
paiement : chèque	>J]J
paiement : néant	gF4C
paiement : prélèvement	rL33
paiement _ #	9VRR
paiement _ :	OBDb
paiement _ aprè	EJb=
paiement _ avant	=N^J
paiement _ carte	Q@MP
paiement _ cette	bID@
paiement _ chèque	>J]J
paiement _ dans	cM8E
paiement _ de	aA/a
paiement _ demandé	AaAB
paiement _ la	=>h;
paiement _ le	7FKe
paiement _ ligne	_EM=
paiement _ néant	gF4C
paiement _ proximité	?Jh8
paiement _ prélèvement	cLJ2
paiement _ votre	2Kq1
paiement _ zero	7Fk=
paiement _ à	O=a7
paiement accepté	yG"5
paiement anticipé	;>K^
paiement attendu	gE8C
paiement de	98kA
paiement de #	DN;e
paiement de la	?>k2
paiement de proximité	?Jh8
paiement de votre	2Kq1
paiement en	Z?a5
paiement en #	PDa9
paiement en ligne	aEN9
paiement n'est	U_7>
paiement n'est demandé	AaAB
paiement ne	GJd=
paiement par	R?GU
paiement par carte	Q@MP
paiement paypal	WFb3
paiement préautorisé	SDZ9
paiement reçu	6?[a
paiement reçu :	WGQ<
paiement reçu le	7HQb
paiement reçu zero	7Fk=
paiement à	>LaF
paient	BIi5
palermo	=EJf
palestra	P?B[
panadería	CCAb
panier	aGBB
paolo	a?:Z
papa	a9c,
papa _ léo	aIN7
papa de	aIN7
papa de léo	aIN7
papa's	]EV>
papel	5f)N
paper	8@O]
paperles bill	JMb?
papier	:K4g
papier _ ¤	[J^8
papieren	BFaB
par	aUR1
par #	ZGN:
par _ #	aCd/
par _ acompte	cH>A
par _ assurance	HB9_
par _ assureur	bM>H
par _ au	bL9R
par _ avant	DI>c
par _ bancaire	bES8
par _ banque	"CYf
par _ caisse	a@Z4
par _ contrat	a?W6
par _ cse	nM<6
par _ de	B_>M
par _ du	Cm.=
par _ employeur	WDO>
par _ facture	Dk>6
par _ famille	?Ik8
par _ le	hD8@
par _ locataire	HKd>
par _ maison	E_E=
par _ merci	H[Y3
par _ même	BEf;
par _ n	Rj90
par _ ou	7G?i
par _ parent	UH=[
par _ patient	@Bf<
par _ possible	=Kh4
par _ société	YGO4
par _ soin	>;S[
par _ sur	fA5O
par _ total	<]U?
par _ vous	HaO<
par _ à	QV8_
par avoir	;bCE
par bancontact	fCA9
par carte	Y@NK
par carte #	GHb:
par carte au	bL9R
par carte bancaire	bES8
par carte merci	KDa5
par cb	hF>@
par celui	Fe<?
par celui du	Fe<?
par chèque	5AMb
par chèque à	CL-s
par compensation	e;:=
par domiciliation	iG:;
par décision	Ad>=
par erreur	;w11
par erreur merci	GaED
par jour	@MG_
par l'assureur	CE?b
par l'assuré	9Dl:
par l'avoir	;h>;
par l'employeur	f<H8
par l'urssaf	DFa@
par l'état	b>CB
par la	:cGP
par la banque	8I5l
par la facture	Dj@6
par la famille	?Ik8
par la maison	E_E=
par la mutuelle	6Hm[
par la n	@bBC
par la société	YGO4
par le	VVX"
par le locataire	HKd>
par le patient	@Bf<
par les	UH=[
par les parent	UH=[
par lsv	aKDA
par mandat	GaDB
par nos	W;Z>
par nos soin	aI9Q
par prélèvement	jHS"
par prélèvement le	cM=C
par virement	F?IZ
par vos	&<d[
par vos soin	/<Ya
par votre	a?N@
par votre acompte	cH>A
par votre assurance	HB9_
par votre assureur	bM>H
par votre banque	&EpM
par votre employeur	mD1@
par votre mutuelle	jJ9F
par vous	,@u/
para	3YaH
para _ #	OA7d
para _ al	?KaL
para _ archivo	?dG9
para _ banco	90_M
para _ cliente	BQZ>
para _ con	A@cE
para _ contribuyente	G>b?
para _ de	E4p7
para _ el	<?i?
para _ en	]B8^
para _ entidad	>6UR
para _ la	@DAc
para _ pago	TRN@
para _ piso	VAT7
para _ por	FIi7
para _ recibo	4:W[
para _ reembolso	IHf<
para _ se	;HdF
para archivo	Gn*@
para archivo no	HaCC
para cualquier	7=^O
para domiciliar	DHcC
para efectuar	EHj3
para el #	?D=f
para el banco	90_M
para el cliente	BQZ>
para el contribuyente	G>b?
para el reembolso	IHf<
para este	4:eP
para la entidad	>6UR
para los	8h/G
para no	@CE_
para pagar	ZS=V
para que	.^QO
para socio	=Cf=
para su	A^X)
para su archivo	AaK9
para su piso	VAT7
para ti	XFP?
paramaribo	>CDc
parcel	:?@k
parcel #	AHLe
parcel # #	AHLe
parcel _ #	;DIm
parcela	;HBg
parcella	<Hh9
parcial	+&sC
parcial aplicada	I=cF
parcialmente	KGa?
parent	Y-LY
parent _ le	AId;
parent account	fAA9
parent's	^CS<
parentpay	UF^9
parentpay balance	VF_8
pari	a=GE
pari a	XFT?
parish	M<@d
parish of	GEFa
park	B/?m
park #	@JIa
park # #	AOLb
park _ #	@OEe
park _ a	BGDa
park charge	AC?a
park permit	aJH>
parkeerbelast	8X9O
parken	5>_U
parkeren	F8ZU
parque	DEBb
part	61c_
part #	E>2q
part ;	FN_@
part ; the	FN_@
part _ déduite	BMg7
part _ la	=GVU
part _ premium	KJ[?
part _ prise	@FPT
part _ the	?GVR
part _ this	+EkN
part _ your	B;gB
part _ zero	a?P1
part _ ¤	=Lg:
part b premium	KJ[?
part de	BHf7
part de la	BJb=
part directement	UNW<
part for	C;h>
part for your	C;h>
part la	ZJ>X
part mutuelle	W>_5
part mutuelle #	gDI/
part mutuelle zero	4Ck=
part non	@FPT
part non prise	@FPT
part of	*ElN
part of this	+EkN
part paid	8Om3
part patient #	CKd<
part à	6HRV
part à la	@KKZ
part à votre	>MWM
parte	O:v&
parte _ #	aK:R
parte _ conservare	==h<
parte _ la	3Do;
parte _ solo	gK9C
parte _ su	F8d@
parte da	g4W/
parte da conservare	==h<
parte da solo	gK9C
parte de	1Ct5
parte de la	3Do;
parte del	DHcA
parte il	^MK>
parte para	F8d@
parte para su	F8d@
partenza	;dJ<
parti	9Y9b
partial	:DbA
participación	^@EG
participación #	HGGa
participación # %	HGGa
participación _ %	HGGa
participación _ beneficio	aFI=
participación en	aFI=
participación en beneficio	aFI=
participation	c58R
particulière	>:PY
partie	;Os%
partie _ conserver	?5l7
partie adverse	[=OH
partie de	7>i;
partie des	DLb@
partie à	;Wd/
partie à conserver	?5l7
partiel	1<w9
partiel _ #	AKn3
partiel _ il	GKd:
partiel _ à	>MdB
partiel de	BABd
partiel reste	:Kn3
partiel reste à	>MdB
partiel reçu	BCn-
partielle	47kD
partir _ #	X]*N
partir _ día	gN9G
partir _ próximo	5Kh?
partir de	@ERb
partir del #	HH>a
partir del día	gN9G
partir del próximo	5Kh?
partir du	[_/D
partir du #	]_1B
partirà	=JOY
partirà dalla	=JOY
partner	9J?e
party	O9PU
party _ #	@CBe
party _ :	UBZ2
party payer	UBZ2
party payer :	UBZ2
parvenir	?HR]
parvenir le	EK@c
parviendra	BZ>Z
parviendra sous	C[?X
parzelle	9>Ak
parzelle #	9>Bj
parziale	(0~3
parziale _ da	GKaH
parziale _ ¤	BBaF
parziale residuo	DCaD
pas _ au	HCe;
pas _ chèque	jCA3
pas _ ci	Gg=9
pas _ compte	;aTA
pas _ de	RaV,
pas _ demande	Lh8C
pas _ domiciliation	X@PJ
pas _ en	G^[;
pas _ facture	Fy.,
pas _ het	JMe<
pas _ jour	@Ce<
pas _ le	V<<b
pas _ les	?dL3
pas _ lieu	8eBD
pas _ merci	FHeA
pas _ ne	II?_
pas _ paiement	A=YP
pas _ par	:Ci8
pas _ payer	GaT4
pas _ pour	7[4b
pas _ prélever	JHe<
pas _ prélèvement	GE_=
pas _ retenue	:Ek7
pas _ tenir	Ge9Q
pas _ tier	6?i<
pas _ virement	aMAE
pas _ vous	M?cC
pas _ être	;Gk<
pas ce	5?aO
pas celle	Gg=9
pas celle ci	Gg=9
pas compri	LLe9
pas compri dans	LLe9
pas compte	AaJF
pas compte de	CdI8
pas d'escompte pour	JE:c
pas de	^.MO
pas de chèque	qD/>
pas de payer	LHc<
pas de prélèvement	?Fb=
pas de régler	LIaE
pas de tier	;GcA
pas de virement	aMAE
pas demande	Lg7C
pas demande de	Lg7C
pas en	<]IP
pas en tenir	Ge9Q
pas encore de	JKc<
pas envoyer	fF:C
pas envoyer de	fF:C
pas eu	8eBD
pas eu lieu	8eBD
pas facture	Ju2,
pas l'amende	HAj4
pas l'obligation	KFb<
pas l'obligation de	KFb<
pas le	>?k3
pas mensualisé	II_@
pas passée	JJf;
pas payer	aTE(
pas prélevée	?BaH
pas pu	:?t1
pas pu prélever	JHe<
pas pu être	;Gk<
pas quittance	>7_X
pas régler	Dg:E
pas réglé	B>XP
pas sur	>AZP
pas tenir	;aTA
pas tenir compte	;aTA
pas un	aA>[
pas une facture	Fy.,
pas utiliser	_^63
pas utiliser le	cE=?
pas utiliser pour	7fE:
pas vanaf	IMa@
pas à	BaR9
pas à jour	@Ce<
pas été	4B[Q
pas être	>Ig;
pasa	Y;UK
pasa _ el	^HZ.
pasa a	;GeF
pasa por	^HZ.
pasa por el	^HZ.
pasada	a?>M
pasado	=9ZS
pasado #	J>XN
pasado # días	L>^F
pasado _ días	I<g:
pasado el	EE/k
pasamo _ cuota	YIQ?
pasamo _ el	bJD@
pasamo la	YIQ?
pasamo la cuota	YIQ?
pasamo por	bJD@
pasamo por el	bJD@
pasar	M=Da
pasar _ recibo	>DH_
pasar el recibo	>DH_
pasaremo	~7)5
pasaremo _ recibo	nD=5
pasaremo _ su	mA86
pasaremo el	nE<5
pasaremo el recibo	nD=5
pasaremo la	dDG@
pasará	^?HI
pasará _ cobro	eK><
pasará _ el	Z@Z8
pasará al	WJ<R
pasará al cobro	eK><
pasará por	Z@Z8
pasará por el	Z@Z8
pase	MAc;
pase por	NBc8
pasivo	BABc
paso	@;Qa
paso _ el	QKa>
paso por el	QKa>
pass	a8AR
pass _ the	YD=Q
pass to the	:HCb
pass'sport	]?Q=
pass'sport _ solde	Y@U@
pass'sport déduit	Y@U@
pass'sport déduit solde	Y@U@
passa	d4+a
passage	N9WP
passage en	aCV:
passare	^J;a
passata	a:Z,
passato	a@<Y
passe	fBGB
passe votre	cFB;
passen	@DbA
passen _ ihn	KLe:
passen sie ihn	KLe:
passer au	CJc;
passera	]J>O
passera _ #	]J>O
passez	3AbM
passez _ prélèvement	>KUS
passez au	6G_M
passez au prélèvement	>KUS
passi	5@eM
passé	Z<4_
passé _ date	RG=^
passé _ délai	HHBa
passé ce	GF>c
passé ce délai	HHBa
passé la	JLAa
passée	/pK,
passée _ #	>d?=
passée le	>d?=
passée le #	>d?=
past	"4_S
past _ ¤	"9sJ
past due	"3aR
past due ¤	"9sJ
pasti	S:MT
pasti _ dal	cFB=
pasti scalati	cFB=
pasti scalati dal	cFB=
pasto	=CP^
pasó	PJd;
pat	^?OE
patente	DEGa
patient	F?[T
patient #	9Kn3
patient # ¤	9Kn3
patient :	,?Jm
patient : #	9Ip>
patient _ #	8FlD
patient _ :	/Fu/
patient _ pay	]KR=
patient _ ¤	a>W0
patient account	@E@d
patient aprè	@Kd?
patient balance	:?Qa
patient responsibility	X9UB
patient responsibility :	5Gm6
patient responsibility ¤	a?H<
patient statement	AD=e
patient to	]KR=
patient to pay	]KR=
patient zero	MMa<
patiente	VD>]
patientenabrechnung	@:Bg
patientennummer	?EaL
patientin	CCGb
patiënt :	%<iN
patiënt : ¤	CKe;
patiënt _ #	"H~1
patiënt _ ¤	CKe;
patiënt ¤	UIS=
patiënt ¤ #	"Jv?
patiëntenfactuur	B?Cd
patrocinio _ spese	VEX<
patrocinio a	VEX<
patrocinio a spese	VEX<
patron	@BDd
patrón	aHF6
pauline	g=8A
pauschal	BDHa
pavan	@;Cc
paws	AADd
pay #	+F"~
pay :	a>PH
pay : #	DOAa
pay : direct	ONd7
pay : ¤	"BrA
pay _ :	ZE>T
pay _ ?	LN8g
pay _ amount	ACaJ
pay _ and	=Ii:
pay _ at	9LhA
pay _ banker's	aIN8
pay _ bill	6DaK
pay _ bpay	aL>Q
pay _ by	;HTV
pay _ cash	9@_Z
pay _ charge	5Dl;
pay _ direct	JGm.
pay _ february	>MJc
pay _ first	ALaE
pay _ full	=E^M
pay _ invoice	KIa9
pay _ monthly	cNF8
pay _ off	:GdH
pay _ on	kJ67
pay _ overleaf	@;c@
pay _ part	BGFa
pay _ penalty	FaP@
pay _ quarter	V3a8
pay _ this	3b5[
pay _ time	aCBL
pay _ way	CMd?
pay _ you	:FMa
pay _ your	EK5j
pay _ zero	~@"%
pay _ ¤	.BcL
pay a	?GTV
pay after	IO;e
pay another	CMd?
pay another way	CMd?
pay at	<GWQ
pay at the	;JL]
pay before	DJ;h
pay before #	HNEb
pay by	PEb@
pay by :	=L;k
pay by banker's	aIN8
pay by bpay	aL>Q
pay by direct	KGg5
pay by the	JNc=
pay direct	[4W9
pay each	WH:]
pay for the	aFa5
pay in	1==p
pay in full	@FZO
pay it	DcFS
pay method	^FJ<
pay method :	^FJ<
pay monthly	<KSZ
pay of	hMK8
pay of #	hMK8
pay off	K?aB
pay off the	cM;L
pay on	Ch7J
pay on this	A]@Q
pay online	:FCg
pay or	HMCa
pay the	7EbO
pay the amount	FHe;
pay the first	LO?c
pay the penalty	NMd=
pay the ¤	IN:j
pay this	FSa=
pay this charge	5Dl;
pay this invoice	KIa9
pay this quarter	V3a8
pay this time	aCBL
pay today	AEe=
pay us and	IMa?
pay us first	BLd<
pay with	@I[I
pay with your	IL8f
pay within	JI8i
pay within #	KJ:g
pay your bill	DLaB
pay ¤	iB9L
pay ¤ #	8DZa
pay ¤ zero	~@"%
payable	.=Yc
payable #	@MAe
payable :	Z>:]
payable : ¤	CMBa
payable _ #	0BNa
payable _ advance	EJBb
payable _ carte	6FXX
payable _ full	?=h=
payable _ policyholder	HMd=
payable _ the	CGk8
payable _ virement	=K^H
payable _ ¤	CMBa
payable at	KL>a
payable au	EL;e
payable by	RDg6
payable by policyholder	HMd=
payable by the	HIg9
payable in	9=[R
payable in advance	EJBb
payable in full	?=h=
payable jusqu'au	;JVN
payable jusqu'au #	<L[I
payable on	9KWZ
payable on #	@NKc
payable par	G=XN
payable par carte	6FXX
payable par virement	=K^H
payable to	<EPX
payable with	FNf<
payable ¤	WM;a
payable ¤ #	BM?c
payable à	9CEa
payant	]=a&
payant :	iI7B
payant : ihre	bN?C
payant _ ihre	bN?C
payant _ reste	NNX@
payant intégral	tF,A
payant intégral :	aN?M
payant partiel	<NdC
paybill	?G=d
payer	H>VV
payer #	1BlC
payer # ¤	1Ds:
payer :	a>T7
payer : #	"CmK
payer : néant	sH,4
payer : zero	vI+;
payer _ #	"AuC
payer _ en	<NgB
payer _ la	NI]8
payer _ le	AIFa
payer _ ligne	BJf:
payer _ mois	<LfA
payer _ même	8Bl5
payer _ néant	sH,4
payer _ virement	@Ld?
payer _ vos	GNAa
payer _ zero	vI+;
payer _ ¤	eCN4
payer au	:E]P
payer ce	d[63
payer du	<LfA
payer du mois	<LfA
payer en ligne	BJf:
payer néant	aMBC
payer par la	WMN@
payer par virement	@Ld?
payer par vos	GNAa
payer pour	DJAb
payer pour le	DJAb
payer sous	HNe<
payer sur	VI?Z
payer zero	tG,7
payer zero ¤	tG,7
payer à	AKdB
payer à la	BKcA
payerne	4C>j
payeur	lX9/
payez	5QXW
payez _ celle	?aU-
payez cette	5LiK
payez par	XGT-
payez pas	=_=V
payez pas celle	Gg=9
paying	K8UR
paying _ direct	SI5^
paying _ repairer	^HK<
paying by direct	SI5^
paying the repairer	^HK<
payment #	/EBn
payment # #	;J>j
payment :	SDe9
payment : #	CHgF
payment : ¤	8IWY
payment _ account	5HOc
payment _ been	2Dk>
payment _ clear	aGG7
payment _ collect	aLCB
payment _ credit	EFDa
payment _ date	AI9h
payment _ due	?VZF
payment _ full	bGF>
payment _ is	M;:a
payment _ made	JFf;
payment _ need	S]D6
payment _ one	DLaD
payment _ receiv	?Mm4
payment _ requir	i;>F
payment _ the	EHk<
payment _ this	hE9H
payment _ to	:NaH
payment _ up	[H^1
payment _ with	GHi3
payment _ you	,JSY
payment _ zero	75m*
payment and	P:NX
payment and credit	EFDa
payment are	XB]8
payment are up	_IP9
payment attract	NN>b
payment by	;G>j
payment can	7KVT
payment can be	7KVS
payment card	9L;g
payment charge	:.[X
payment credit	AIc@
payment credit ¤	AIc@
payment declin	6COW
payment detail	AHCa
payment due	%e.r
payment due #	0HQb
payment due :	;M3t
payment due date	BJ<f
payment fee	AMl3
payment for	H@Dc
payment for the	<JaG
payment has	R@]2
payment has been	2Dk>
payment has clear	aGG7
payment in	bHE?
payment in full	bGF>
payment is	hQ9H
payment is due	@VZF
payment is need	S]D6
payment is requir	i;>F
payment made	f>D0
payment made after	AIe=
payment mean	XMO@
payment mean :	XMO@
payment method :	TGa)
payment not	DMm2
payment of	iB4M
payment of #	iK;8
payment of ¤	XE=W
payment on account	6IU^
payment option	@GE^
payment plan	4Bi?
payment plan for	IM@^
payment receiv for	eNC:
payment receiv ¤	aMAS
payment remittance	FEa@
payment thank	,JRZ
payment thank you	,JRZ
payment through	bN=E
payment warn	MO;e
payment warn :	MO;e
payment was	GKBa
payment we	]H:P
payment will	aML;
payment will be	aML;
payment ¤	;:k@
payment ¤ zero	75m*
paynow	?J<f
paypal	{8G%
paypal :	1AQ_
paypal _ #	eLL9
paypal _ il	Y>V;
paypal abgebucht	eL8E
paypal bezahlt	iL>6
paypal has	SJa9
paypoint	?GLZ
paypoint or	LN@]
payroll	b7;J
payroll deduction	nAE(
pays	h8?>
pays _ #	6Mf@
pays _ charge	lK4B
pays _ home	oF>.
pays _ taxe	CKaC
pays _ water	7Nk?
pays for	VH^9
pays the	XER;
pays this	vA10
pays this charge	lK4B
pays us	ZG:O
pays your	CKf<
pays your taxe	CKaC
pays ¤	9M_G
pays ¤ #	9M_G
payslip	BIh4
payé	aG@K
payé #	;KTa
payé # ¤	DMg9
payé ?	@?SZ
payé _ #	gJ>;
payé _ carte	bH>F
payé _ cb	aKFC
payé _ ce	+<kK
payé _ l'employeur	[GT=
payé _ la	o6=/
payé _ le	4a:a
payé _ ¤	DMg9
payé le	lI=3
payé par	LZ3Q
payé par carte	bH>F
payé par cb	aKFC
payé par l'employeur	[GT=
payé à	J7j&
payé à ce	.At4
payé à la	h=A7
payée	e.DF
payée _ #	J8]B
payée le	J8]B
payée le #	J8]B
payée par	f==A
paziente	U1GZ
pd	q@6/
pd _ #	gB@9
pdr	@CGe
pdr #	@CGe
peaj	bD;W
pecan	EEEa
pedaggi	j@=:
pedaggio	FDo1
pedido # ¤	JEa:
pedido _ ante	Kj8@
pedido _ ¤	JEa:
pedido cancelado	Id>B
pedido cancelado ante	LaAG
pedimo	<j5?
pedir	>cB>
pedrazzini	B>Fb
peeter	C<?f
peildatum	:EHe
pellet	@EFc
penale	5R_7
penale _ annullamento	D:i8
penale _ cancellazione	ICa@
penale di	E8m7
penale di annullamento	I<h=
penale di cancellazione	ICa@
penale per	APY3
penalización	I=i@
penalización _ cancelar	MEh;
penalización por	J=o7
penalización por cancelar	MEh;
penalty	8QUP
penalty _ #	C?<g
penalty _ added	GLCa
penalty _ is	?YIT
penalty and	LM@a
penalty charge is	?YIT
penalty fare	8XML
penalty fare notice	;]NF
penalty is	CF>f
penalty is added	GLCa
penalty notice	;6j7
penalty ¤	D>=e
penalty ¤ #	D>=e
pendant	34T]
pendant _ ans	8=ZP
pendant _ vacanc	AD@b
pendant cinq	<@OY
pendant cinq ans	<@OY
pendant les	AD@b
pendant les vacanc	AD@b
pendient	eY=5
pendiente	M>^E
pendiente #	#=aT
pendiente # ¤	-FaN
pendiente :	]1W5
pendiente : #	"9nA
pendiente _ #	"2iH
pendiente _ cobro	;/t+
pendiente _ pago	L<e6
pendiente _ ¤	r98?
pendiente de	9Xg,
pendiente de cobro	;/t+
pendiente de pago	L<e6
pendiente el	D>g<
pendiente zero	};&/
pendiente zero ¤	};&/
penney	JKKa
penningmeester	F7Gd
pensa	fDE4
pensa _ banca	aFH8
pensa la	fDE4
pensa la banca	aFH8
pensez	2At7
pensez _ prélèvement	?Le9
pensez au	?Le9
pensez au prélèvement	?Le9
pensez plus	CEk5
pensez à	8C[S
pensiamo	XJ=X
pensioen	a>P:
pension	r=A6
pension :	gB=8
pension : #	bBB;
pension _ #	i@>7
pension _ de	:DcM
pension credit	L]S:
pension office	RC@[
pensione	p7D/
pensione _ undici	aHC@
pensione in	aHC@
pensione in undici	aHC@
pensione non	6Fo9
pensioner	AC>f
pensionista	FFaE
pensión	d7?L
people	59]O
per #	P4IZ
per # #	9>mB
per _ #	TT.Y
per _ allo	=JSW
per _ am	gFC:
per _ anni	>@Af
per _ anticipato	KEj7
per _ bezahlt	gKC6
per _ cliente	?=g8
per _ con	<JaM
per _ d	b?FB
per _ dal	Gd56
per _ del	?i88
per _ dello	^GI:
per _ di	5NaJ
per _ disguido	Hb??
per _ e	<jF7
per _ ein	aC:T
per _ eingezogen	dGCG
per _ erhalten	dJA:
per _ fattura	9JOa
per _ fiducia	DD0h
per _ gita	Z@>V
per _ ha	5Ik<
per _ il	aE7D
per _ in	49p0
per _ la	fT33
per _ lastschrift	hJ<D
per _ mail	>bN:
per _ materia	GE@_
per _ mesi	9AXR
per _ non	Hc@C
per _ of	;KaE
per _ op	cKF?
per _ proprio	E>aB
per _ r	f?5;
per _ scelto	@G=c
per _ si	HX=X
per _ sua	?@?d
per _ suo	He:F
per _ verstuurd	<cAE
per _ voldaan	rE.6
per _ zahlen	ILa=
per _ è	X@9Z
per abui	Gd<B
per addebito	@J^H
per archivio	Gi5>
per averci	@G=c
per averci scelto	@G=c
per bank	^?EH
per birba	CaAH
per chi	3F_M
per chi ha	5Ik<
per cinque	>CCc
per cinque anni	>CCc
per conoscenza	lN/<
per conto	[A=X
per e	>bN:
per e mail	>bN:
per errore	?r96
per errore si	N]J?
per gli	He?:
per i	5ad4
per il #	:[#q
per il cliente	?=g8
per il disguido	Hb??
per il pagamento	Dn3L
per il proprio	E>aB
per il suo	He:F
per incasso	QAg0
per informazione	@bCA
per informazioni	@?^F
per insoluto	AAh7
per intero	afC#
per iscritto	FC<b
per isee	9a<U
per kas	gD8>
per l'addebito	;Bj4
per la	&Z]N
per la fiducia	DD0h
per la gita	Z@>V
per la materia	GE@_
per la sua	?@?d
per lastschrift	aDN@
per lastschrift eingezogen	aIHI
per le	>CL]
per legge	Dg>4
per lei	^_8?
per lo	^G<V
per lsv	eGG;
per mancanza	>S]6
per mancanza di	D^Q<
per mancato	=T_/
per mancato pagamento	J9hF
per month	FL?c
per ogni	@D?b
per ongeluk	<bEF
per ongeluk verstuurd	=^JL
per paypal	aE1]
per pin	u;8)
per post	B=>d
per questa	9XNW
per questo	a>HR
per quietanza	j*b"
per quietanza #	bBD?
per recesso	KEj7
per recesso anticipato	KEj7
per restare	FFc<
per ricordo	=fB6
per sepa	lF:>
per sepa lastschrift	hJ<D
per via	B^@F
per überweisung	6Ip5
percentuale	9JUR
perché	U7-o
perché il	?F]Q
perdere	9e6D
perdere il	<f8<
perderá	GD;d
perdita	3OBh
perdita occulta	?YR<
perdona	>iA0
perdonamo	8gK8
perdonamo _ deuda	9i@<
perdonamo la	9i@<
perdonamo la deuda	9i@<
period	BKHc
period #	@LGd
period _ the	K@aL
period of	DK?g
period so	G[Q@
periode	9?:o
periode _ #	BLIa
periodico	=Bh?
periodieke	]7b.
periodieke overboek	]7b.
periodo #	AKLb
periodo # #	AKLb
periodo :	?KCg
periodo _ #	<KBk
periodo _ :	@LAe
periodo voluntario	XL:W
periodo voluntario :	ENEc
periódica	W<^2
periódica _ #	e@N4
periódica _ la	<H^M
permanencia	CBJb
permanent	e6f%
permanent _ #	^HL>
permanent _ couvre	@GaB
permanent _ vous	a><D
permanent couvre	fI8?
permanent ne	@GaB
permanent ne couvre	@GaB
permanent à	3Hp2
permanente	r)<4
permanente _ ci	aGB?
permiso	:HaW
permit	M74f
pero	:0aV
pero la	A4iI
perrot	B?Ed
pers	ADCe
person	;<<k
person _ #	FFAa
persona	<;WW
personal	:<Al
personalizado	YFa4
personally	FHa>
personally _ for	FHa>
personally liable	FHa>
personally liable for	FHa>
personen	FECb
personn	A<g=
personne	]?<T
personnel	a:9H
pertanto	8?^S
pertanto il	;Ch9
pervenuto	P:YK
perçu	m6B4
perçu de	[@V8
período	R>YI
período _ de	EK@b
período de	EFe:
período voluntario	=D]M
período voluntario de	EK@b
peso	9A;i
pet	L@PV
pet _ club	WLU9
pet health	WLU9
pet health club	WLU9
pet insurance	TMX<
petersen	CAGa
petición	:Hf:
petición del	;Hg9
petit	6E9h
peut	8@Pa
peut être	@CSV
peuvent	EF?f
peuvent être	IHBb
peux tu	KOe<
pflegekasse	l<C;
pflicht	C@QU
pflicht _ zahlung	FCc<
pflicht zur	C@QU
pflicht zur zahlung	FCc<
pharmacy	ABCd
phon	=??d
phone	=9Ke
phone _ #	>HWW
photo	A@Dc
physiotherapy	A?Cd
piano	L2=c
piano di	:EK^
piano tuition	FN>c
piano tuner	DEFa
pianol	b><F
pick	e<4K
pick up	]=6T
pida	:9Nb
piega	Y7EP
pieza	JB<a
pike	BABb
pilar	A;Cd
pin	g5D?
pin of	2Jk>
pina	?<Af
pinbetal	a0h%
pinbetal _ #	a7k)
pinbetal _ de	aDL:
pinbetal aan	aDL:
pinbetal aan de	aDL:
pink	<G@e
pinnen	9<v'
pintura	8;XU
pis	TF;a
piso	AOBe
piso #	=FDe
piso # º	=GDd
piso _ º	=GDd
pista	CFaA
pitch	@BFf
più	,eKO
più _ scadenze	JHa?
più alle	JHa?
più alle scadenze	JHa?
più dovuta	Kh7B
più dovuto	Gd;A
più il	BGaD
più la	@=l9
più le	>@aT
più valido	La?B
plaat	O3YL
plaat van	B@c=
plac	@GDb
placa	9CEk
place	5;fN
place _ the	A?^J
place of	DAd<
placement	VKW>
plan	@=S[
plan #	1CDo
plan :	>F9i
plan _ :	BI:e
plan _ de	aIL>
plan _ se	aCV4
plan _ ¤	4Ll>
plan de	HE<]
plan for	EI?a
plan no	^F>S
plan paid	>JWT
plan renew on	ZLR>
plan veterinario	NIZ?
planilla	k;>2
planilla :	^GM6
plant	BGLa
plaque	?HDf
plas	A=Cd
plataforma	GDGa
plate	096u
plate :	>DBe
platz	Z:/[
plaza	K3If
plaza _ #	?ICb
plazo	*]TQ
plazo #	?7O_
plazo _ de	cJA=
plazo _ pago	JK<f
plazo _ que	<ZX>
plazo _ un	FDe>
plazo así	<ZX>
plazo así que	<ZX>
plazo de	?HIa
plazo de pago	JK<f
plazo pendient	Hi57
please _ #	@JBf
please _ :	:ISP
please _ a	;FhA
please _ not	X:XA
please _ pay	GaAM
please _ send	aLDB
please _ that	b>6W
please _ the	>=kE
please _ this	=cY8
please _ up	?V^=
please _ us	<HSZ
please _ with	@IaB
please _ within	LI3l
please _ your	0;fK
please _ ¤	iD5N
please bin	KcF9
please bring	;AfB
please bring your	CDk4
please change	@Oc@
please change the	@Oc@
please complete	IMaA
please destroy	DcH:
please disregard	Ai.T
please do	W:Z@
please do not	X:XA
please don't	^L4U
please don't pay	GaCI
please don't send	aLE?
please ignore	PkH9
please ignore this	:oM6
please keep it	WPI@
please let	KL?a
please make	DIn3
please pay	E=WU
please pay :	:ISP
please pay this	J;iD
please pay us	>K_H
please pay with	AJb@
please pay within	LI4k
please pay ¤	fD=H
please quote	FD7g
please quote your	GG;e
please remit	:FRV
please remit by	LK>d
please retain	FAaD
please retain this	FAaD
please see	EIe<
please send	-;mC
please send a	BGe<
please send it	GGf:
please settle	,<pC
please settle it	I?WY
please settle the	4Fm:
please settle this	;KcA
please tear	Bh;<
please update	HMbA
please update your	HMbA
please use	?IcE
plein	@CDa
plinara	DBDa
plomberie	A>Dd
plombier	B@VX
plot	?B:n
plot #	EEFd
plot _ #	FJEb
plow	ACBd
pls	=E?e
plumb	@?Af
plumber's	EGa@
plus	5S]P
plus _ #	@J?g
plus _ ne	@_FH
plus _ que	>IaE
plus _ sur	?DcE
plus _ vos	JIaC
plus _ à	aU:=
plus en	9cL=
plus la	@K]O
plus précomptée	;DeH
plus précomptée sur	;DeH
plus rien	Va>9
plus rien ne	@_FH
plus rien à	aU:=
plus réclamée	Fd8?
plus tard	CJ?j
pm	8:Ev
pm _ #	ELIa
pneu	>GKc
po	@DBh
po _ #	DFFb
po box	DFFb
po box #	DFFb
poco	>a>[
pod	BDFb
poda	>CAe
podido	9Bs2
podido _ el	AEcG
podido _ en	>Fm3
podido cobrar	BHaI
podología	;H@f
podrá	20aW
poi	G8Ma
poi _ la	@Ma@
point	04,y
point #	IBKa
point _ :	FGEa
point fidélité	FGEa
point fidélité :	FGEa
poli	2VVT
poli geroyeerd	@Z^2
police	3Y,j
policy	4PKb
policy #	?EBg
policy _ #	9?Pf
policy _ :	DKDb
policy _ at	L_H<
policy _ on	AMCd
policy cancell	LYY:
policy laps	MN@a
policyholder : ¤	HMd=
policyholder _ ¤	HMd=
policía	DK>a
polish	AEBc
polizza _ #	@AEb
polizza _ annullata	E@l5
polizza _ defunto	[IU5
polizza _ il	@C[Y
polizza _ in	<GbA
polizza _ versamento	eD;K
polizza _ è	aIAI
polizza del defunto	[IU5
polizza di	eD;K
polizza di versamento	eD;K
polizza qr	9BSW
polizza è	F^>U
política	?B=e
política de	?B=e
pone	;DdF
ponga	3FbV
pons	DBEa
pont	EKAa
por	KZR=
por #	7G@h
por # mese	=KHb
por _ :	U<@[
por _ ;	?bDA
por _ a	:Cg?
por _ alumno	aND=
por _ ante	DFj7
por _ anticipada	KBcD
por _ ayuntamiento	cCA<
por _ con	=aKB
por _ confianza	BE4d
por _ de	7IeI
por _ del	S6a?
por _ el	fZ=6
por _ empresa	g<G5
por _ factura	:XT@
por _ interior	@^R>
por _ mañana	FA=b
por _ medio	@DaE
por _ mese	=KEc
por _ mutua	Y@W?
por _ n	H@c;
por _ no	Ai;B
por _ obra	=U>V
por _ pago	a:I[
por _ parte	fB8D
por _ puede	Fg:9
por _ póliza	M@a;
por _ rogamo	J_D@
por _ se	5Dj>
por _ sin	GYT@
por _ su	dD<J
por _ taller	@J^N
por _ tardío	:FSa
por _ total	Im4>
por _ y	<J;f
por _ ¤	N:H[
por abonar	3?QZ
por abonar #	<Kl4
por anulación	DTP5
por anulación de	FE^5
por avería	>AYQ
por banco	v:C#
por bizum	_?IM
por bizum el	hK6<
por cancelación	FDd8
por cancelar	MEh;
por cancelar la	MEh;
por correo	B;YV
por cuenta	W?MK
por cuenta de	DIc<
por cuenta del	aFM5
por devolución	E@hE
por domiciliación	q/G"
por duplicidad	3t84
por débito	f=>?
por día	>7?g
por el	Yn?6
por el alumno	aND=
por el taller	@J^N
por el total	Kk78
por error	>pE*
por error en	G[N:
por error no	DcBA
por error puede	L]F@
por error rogamo	J_D@
por escrito	IL>d
por esta	;<cO
por falta	4;_P
por falta de	4;_P
por favor	2NFa
por fuga	@^R>
por fuga interior	@^R>
por impago	@5p3
por la	Ko6A
por la empresa	_?N<
por la factura	Fk>2
por la mañana	HC?a
por la mutua	Y@W?
por las	9c0Q
por las obra	=U>V
por lo que	KG_@
por mora	ET>U
por no	C@aG
por nómina	UCS?
por nómina :	AGaE
por otra	DaAC
por otra factura	DaAC
por otro	:aJO
por pagar	A4WW
por pagar #	>Lk?
por pagar ¤	ZFV3
por pago	T3ZI
por pago tardío	:FSa
por planilla	k;>2
por planilla :	^GM6
por pronto	4:XY
por pronto pago	4:XY
por resolución	BfA<
por secretaría	<Af=
por su	;AaN
por su banco	:9Ya
por su confianza	BE4d
por su pago	eL6V
por su parte	fB8D
por teléfono	DEbD
por transferencia	S@LS
por transferencia ante	GJk5
por transferencia el	iCE6
por un	DL@c
por usted	rD0,
por ventanilla	aI?G
por ¤	UF:X
por ¤ #	UF:X
porch	FCCa
porfa	AC>c
porque	B9Wa
port	E0Nd
port _ mercancía	_JR3
port _ ¤	7@m0
port zero	7@m0
port zero ¤	7@m0
porta	8=6j
portail	FJ9b
portail famille	HL;_
portal	0;[X
portato	Q?WJ
porte _ famille	XLV>
porte monnaie	XLV>
porte monnaie famille	XLV>
porti	<BdC
portion	<6dO
portion _ #	KNf9
portion _ your	B7p9
portion for	B6n<
portion for your	B6n<
portion with	JMaA
portion ¤	KNf9
portion ¤ #	KNf9
porto	4?@o
porté	l:G.
porté _ votre	cMAB
porté à	bL;M
porté à votre	cMAB
portée	aC;S
portée _ débit	bJ?B
portée au	bJ?B
portée au débit	bJ?B
pos	i+/G
pose	;:Md
position	D@d=
position #	D@d=
posizione	bMEA
posizione contabile	dD<K
possiamo	J<dD
possiamo rinunciare	J<f>
possibile	&AlO
possibile _ la	ENg9
possible	PDj4
possible _ demande	JMc<
possible sur	BKbD
possible sur demande	JMc<
possono	<GST
possono essere	<HbB
post	>[>S
post _ or	EKaA
post _ us	SGe5
post and	@FaH
post office by	MLa@
post office or	EKaA
post to	IGh6
post to us	IGh6
posta	>BP^
postal _ #	fM>?
postal le	fM>?
postal le #	fM>?
postale	1;m@
postbu	>=Ad
postbu #	>=Ad
poste	/<aW
posten	KaY4
postfach	@DEf
postfach #	@DEf
postfach # #	BHLa
postfach _ #	BHLa
postfinance	e?:>
postkonto	cHAB
postma	A?Cd
postmark	>@Ai
posto	QX;R
posto auto	F?aI
posto così	W^@7
posé	::Bi
posé _ #	@BEb
posé le	@BEb
posé le #	@BEb
potatura	DCGa
potencia	D@Be
potenza	HI?a
potenza _ #	IICa
pottery	CFGa
potuto	A<g=
pound	BEBb
pour _ #	.:,~
pour _ :	ACFa
pour _ anticipé	<?;j
pour _ archiv	Dd@?
pour _ au	]:Z3
pour _ de	U9]H
pour _ dossier	Fa=D
pour _ douane	HaA@
pour _ facture	YBQ6
pour _ impayée	JCa?
pour _ le	ZRV7
pour _ montant	Q@a6
pour _ ne	@cAD
pour _ paiement	2cIO
pour _ prélèvement	@?WT
pour _ question	DFAa
pour _ rétracter	JJd;
pour _ totalité	Dc>C
pour _ échéance	=HSU
pour acquit	e4a*
pour acquit le	e4a*
pour archiv	?e:?
pour cette	aZC2
pour cette facture	lE4@
pour cotisation	JCa?
pour cotisation impayée	JCa?
pour défaut	KBaG
pour défaut de	KBaG
pour frai	GIBa
pour frai de	GIBa
pour information	abE%
pour information au	dC;A
pour la	%VYX
pour la douane	HaA@
pour la facture	1Ip>
pour la totalité	Dc>C
pour le	LH9j
pour le #	#D:~
pour le montant	Q@a6
pour le paiement	7fE:
pour le prélèvement	A@aM
pour les	9>Uf
pour non	E;TX
pour paiement	0?Di
pour paiement anticipé	<?;j
pour payer	7>XQ
pour rester	<M]L
pour régler	BGEa
pour tout	@K_E
pour tout paiement	@K_E
pour toute	=?Gc
pour toute question	DFAa
pour un	CC;f
pour vos	;q61
pour vos archiv	Dd@?
pour vos dossier	Fa=D
pour votre	0Q^@
pour vous	a7PH
pour vous rétracter	JJd;
pour être	ELg:
pourra	?GN[
poursuit	AHBa
poursuite	:aR?
pouvez	>XNR
pouvez _ ce	WKU>
pouvez _ faire	NNd<
pouvez _ tout	DIf=
pouvez _ une	MEf:
pouvez _ à	MLc>
pouvez la	Ia>U
pouvez payer	<NXX
pouvez résilier	MKf8
pouvez à	DIf=
pouvez à tout	DIf=
pouvon	G=VW
power	=;@i
pozzo	BAFa
practice manager	>X@Q
practice ¤	VMU=
practice ¤ #	VMU=
prairie	E>9e
praktijk	J05p
pratica _ al	@@aD
pratica chiusa	dS:9
praxi	]1]=
praxi dr	d?E=
pre	b8IJ
pre _ debit	RDc4
pre _ payment	cJH;
pre _ plan	[JQ?
pre authoriz	]C^-
pre authoriz debit	RDc4
pre authoriz payment	cJH;
pre paid	_IO=
pre paid plan	[JQ?
preavviso	T0aK
preavviso _ annullamento	EDa@
preavviso di	Z>MI
preavviso di annullamento	EDa@
precedente	16x=
precedente :	3DeC
precedente _ #	G=d>
precedente _ in	I@d<
precedente _ stata	B9gC
precedente _ zero	>Dg<
precedente già	4GjE
precedente ¤	7Dl<
precedente ¤ zero	8Dk;
precedente è	B9gC
precedente è stata	B9gC
precedenti	-:]P
precedenti :	:BTS
precedenti _ tutte	?EWN
precedenti risultano	@DSR
precept	EG=e
precetto	;@8n
precio	RG:_
precio de	^]89
predial	==[S
predial _ #	EE@c
prega	9TH[
prega _ saldare	=J]H
prega di	9TH[
prega di saldare	=J]H
preghiamo	?SZF
preghiamo _ cestinarla	HaCC
preghiamo _ pagare	DNg>
preghiamo di	?SZF
preghiamo di cestinarla	HaCC
preghiamo di pagare	DNg>
prei	P;Fa
prelevata	mEG2
prelevata _ conto	WFV;
prelevata _ suo	_M?J
prelevata dal	^FO;
prelevata dal conto	WFV;
prelevata dal suo	_M?J
prelevato	a=U6
prelevato dal	cC@>
prelevement	a4n(
prelevement _ #	a4n(
preleveremo	l@B3
preleveremo _ #	aHBA
preleveremo il	hK=>
preleveremo ¤	aHBA
preleveremo ¤ #	aHBA
preleviamo	gJ?:
preleviamo noi	cJ?>
prelievo	j34F
prelievo #	iF78
prelievo # #	iF78
prelievo _ #	lF56
prelievo automatico	hH<5
premi	CI@d
premie _ meer	<ZUA
premie _ op	hD5=
premie _ ¤	XLS=
premie basisverzeker	@A@a
premie kan	KMk2
premie niet	;YZA
premie niet meer	<ZUA
premie van ¤	OLZ@
premie verschuldigd	H]L6
premie wordt	iE=:
premie ¤	IIc?
premie ¤ #	IIc?
premier	W8FV
premier _ de	=JbD
premier rappel	AA8g
premier trimestre	>J^G
premio :	EJ@c
premio : ¤	EJ@c
premio _ #	BBAd
premio _ dal	eB@<
premio _ dovuto	Id=?
premio _ pagare	?<f@
premio _ ¤	SH<^
premio _ è	VAc7
premio a	bJ8Y
premio da	5cV2
premio da pagare	?<f@
premio netto	?E?b
premio viene	UM[=
premio è	XaD>
premis	Ch5H
premium :	GJ>c
premium : ¤	GJ>b
premium _ #	QB>^
premium _ due	IXW:
premium _ from	fEI5
premium _ longer	5Ya6
premium by	?Km4
premium collect	aL?@
premium is	eSH<
premium is due	IXW:
premium no	5Ya6
premium no longer	5Ya6
premium notice	BT7b
premium now	@Ih9
premium of ¤	8GYU
premium unpaid	LJa>
premium withheld	UJS;
premium withheld from	UJS;
premium ¤	AHEa
premium ¤ #	AHEa
première	a8JQ
première mensualité	_KY:
prend	d<FE
prend _ à	_GO9
prend effet	EJc?
prend effet le	EJc?
prendra	EJaI
prendra effet	FJh:
prenotazione	RZP<
prepagato	V9a>
prepagato esaurito	:=cC
prepaid	n1b"
prepaid package	aC[4
prepar	<IId
prepar _ #	>JJa
prepare	:Bi>
prepayment meter	?GaG
prescripción	2_@T
prescription	S@@W
prescrita	?j:5
prescritti	>a^9
present	X>DR
present _ again	aIPA
present it	aGLE
present it again	aIPA
presenta	:TCa
presentación de	HHaA
presentar	c>8[
presentar el	dF:P
presentare	<Bh<
presentaremo	bO@H
presentaremo _ recibo	bO@H
presentaremo el	bO@H
presentaremo el recibo	bO@H
presentarsi	ME@a
presentata	a<OI
presentato	C<bC
presentazione	EGb>
presente	5VPX
presente _ annulla	I3m<
presente _ documento	BEe>
presente _ factura	=HdE
presente _ sostituisce	=3k:
presente _ è	6x:,
presente atto	KK<b
presente avviso annulla	I8j<
presente documento	aH<A
presente esta	HGe=
presente este	EGj1
presente este documento	EGj1
presente fattura	RVX3
presente fattura è	Gc?=
presente la	2BY[
presente sollecito	E=h;
presidente	9<;j
presso	_=GH
presso _ banca	^LK8
presso il	_C5L
presso la	dIG6
presso qualsiasi	HLe<
prestación	bAS-
prestation	:^4a
prestazione	Z+VG
prestazione _ carico	fF7D
prestazione _ coperta	?Cf:
prestazione a	fF7D
prestazione a carico	fF7D
prestazione non	9<u%
prestazione non coperta	?Cf:
prestazioni	AABc
presupuesto	-XMQ
presupuesto _ de	Bb?C
presupuesto _ no	Ij:7
presupuesto aceptado	:1TY
presupuesto de	HgD5
presupuesto no	EU7]
preventivo	3bNG
preventivo _ non	LdC@
preventivo _ è	NaEF
preventivo accettato	A4l7
preventivo di	?g:>
preventivo non	Hk6<
preventivo non è	NaEF
previa	99r8
previo	i1O<
previou	""xV
previou _ :	9L^K
previou _ and	KBaA
previou _ nil	87o.
previou _ ¤	6=~"
previou balance	*-jR
previou balance nil	87o.
previou balance ¤	6={"
previou bill	B3S[
previou invoice	3Du,
previou read	LK7g
previsto	a;6V
previsto _ il	aHC@
previsto per il	aHC@
prezzo	b6.T
pric	@?>f
price	Y35Z
price :	dI=A
price _ #	cD:C
price _ ¤	aJ<F
price for	FFaF
price is	cLC?
price ¤	;F=j
price ¤ #	;F=j
prij	P@<_
prijzen	AF@d
prima _ #	SN?X
prima _ :	MF8c
prima _ del	_JE?
prima _ la	GKaA
prima della	6Oh6
prima en	GLj8
prima è	OM^@
primary	?=Ah
prime :	EBb=
prime : #	EBb=
prime _ de	hC=;
prime _ due	Gc8U
prime due	JBaD
primer	U6TG
primer _ #	@F]L
primer trimestre	1HX[
primera	K;=d
primero	S>d=
primo	R@KT
principal	19eS
principal #	GFBc
principal :	EG?c
principal _ exigible	K6h?
principal reste	K>dA
print	5ZDW
print #	>HIg
print _ #	CHLc
print on	IKb@
prion	>WJQ
prion _ nous	?TUI
prion de	>WJQ
prion de nous	?TUI
prior	GKAa
pris _ charge	[8II
pris en	[8II
pris en charge	[8II
pris fin	CWa9
prise	E6^K
prise _ charge	H@WN
prise en	E6^K
prise en charge	H@WN
priv	@>Ca
priva	AbT4
priva _ effetto	EaA@
priva _ valore	J>c>
priva di	AbT4
priva di effetto	EaA@
priva di valore	J>c>
private	>;Fh
privatperson	GFaC
privatrechnung	>7i<
privo	=jL4
privo _ effetto	Ce?;
privo _ valenza	HBaA
privo di	=jL4
privo di effetto	Ce?;
privo di valenza	HBaA
prix	HJ;e
prix _ litre	DE@a
prix _ vente	_HS:
prix de	^FR>
prix de vente	_HS:
prix du	BI<e
priya	=D<g
prière	<aMG
prière de	<aMG
prlv	aFM1
pro	,pE<
pro _ #	B0_W
pro _ :	FAf6
pro _ destinée	Ga?G
pro _ expédition	CCaA
pro _ for	DaAG
pro _ invoice	AeAJ
pro _ ne	HaDL
pro _ niet	Eh9B
pro _ not	Mm3H
pro _ t	KbI>
pro _ this	Md=M
pro bono	;f=<
pro forma	6qQ,
pro forma #	B0_W
pro forma destinée	Ga?G
pro forma expédition	CCaA
pro forma for	DaAG
pro forma invoice	AeAJ
pro forma ne	HaDL
pro forma niet	Id<F
pro forma not	Mm3H
pro forma this	Md=M
pro formafactuur	6nF4
probate	;9YT
probeer	?K^J
probeer het	?K^J
proberen het	@EPW
proceda	gC8D
procede	<dEC
procede _ cobro	@f:=
procede su	Ab>C
procedere	@Fl7
procedere _ fermo	JKd=
procedere _ tale	BIb?
procedere a	FJi9
procederá	DK?a
procedimento	<a>K
procedimiento	99YO
procedimiento _ apremio	GFb>
procedimiento de	GFb>
procedimiento de apremio	GFb>
proces	@IJa
proceskosten	Z@GM
process	JQ?]
prochain	d:HE
prochain _ :	iL;8
prochain _ de	KG@[
prochain _ le	cNO>
prochain contrôle	7DEg
prochain factur	@KaK
prochain prélèvement	iL?8
prochain prélèvement :	cMA=
prochaine	1;[f
prochaine _ :	3LAk
prochaine _ vers	4AGi
prochaine facture	9BbS
prochaine relève	:HIc
procédure	@DAb
producto	BA@c
professional	ECCa
professionnelle	::<i
profilo	]E<T
profit	E^>J
proforma	"~O"
proforma #	55jT
proforma :	CHaD
proforma _ #	F<o0
proforma _ für	Hb8F
proforma _ la	;f>=
proforma _ non	Jc<I
proforma _ pagar	@c@E
proforma _ válida	Kd=J
proforma aceptada	@6i8
proforma documento	Mb>L
proforma documento non	Na@M
proforma no	Bh4D
proforma no pagar	@c@E
proforma no válida	Kd=J
proforma non	Gh8I
proforma per	<f;=
proforma per la	<f;=
proforma rechnung	AfU6
proforma sin	Hi8E
proformarechnung	+pP,
program	BbP8
programado	]I9G
programado _ #	]I9G
promedio	F==e
promedio #	I<Ca
promemoria	=A<h
prompt	38j:
promptly	?MYX
pronto	96Gi
pronto pago	38Nc
proof	79bV
propane	DCHa
properti	>>d=
property	CFJa
property :	CIBe
property : #	CICd
property _ :	NG_>
property tax	O9UP
property tax :	NG_>
propietario	H_;]
propietario _ a	?a>Z
proposta	LI@a
proprietario	SYN.
proprio	B;QX
proprio archivio	E>aB
propriétaire	>V@c
propriétaire :	BCEb
propriété	?CWM
prospetto	CQ9]
prossima	A8W]
prossima _ :	6I;m
prossima _ ci	:LOY
prossima _ questa	ALdF
prossima bolletta	9GTX
prossima bolletta questa	ALdF
prossima fattura	<HfD
prossima rata	,JnE
prossima revisione	AGFa
prossima volta	:LOY
prossima volta ci	:LOY
prossimo	Z8QE
prossimo _ #	YE>O
prossimo _ :	cLI>
prossimo _ in	ZM>X
prossimo addebito	gKC<
prossimo addebito :	cLI>
prossimo prelievo	fE:;
prossimo trimestre	8J_W
prot	:@Fi
protect	GADb
protection	EG?b
prova	4YUF
prova _ pagamento	G>e<
prova _ stampa	I_D=
prova _ va	Aa>L
prova dell'avvenuto	G>e<
prova dell'avvenuto pagamento	G>e<
prova di stampa	I_D=
provid	[8C]
providencia	FF@a
providencia _ apremio	FF@a
providencia de	FF@a
providencia de apremio	FF@a
provider	dF;A
provinciale	>?5n
provincie	?<Bh
provinciebelast	?a?P
provision	62aZ
provision _ #	;F_F
provision _ charg	AD?e
provision insuffisante	6Bi?
provision sur	BG@b
provision versé	PG^=
provision versée	VG^;
provveda	7Fn=
provvede	kF<.
provvedere	@@TZ
provvedere entro	MM>b
provvederà	cM>@
provvedimento	1cP=
provvedimento del	;d<?
provveduto	A@QX
provveduto _ pagamento	EEe=
provveduto al	DEh;
provveduto al pagamento	EEe=
proximité	?Jh8
prozesskostenhilfe	LDe;
prueba	=eM9
prueba grati	IFj7
prueba no	A@WT
pruett	[A.a
prämie	c]::
prämie _ #	@EBf
prämie wird	T]?C
prämienverbilligung	ABg:
préautorisé	c4g"
préautorisé :	QCa2
préautorisé : #	iN::
préautorisé _ #	uB10
préautorisé _ votre	dID>
préautorisé dpa	iJ7=
préautorisé le	iB;9
préautorisé le #	iB;9
précomptée	PA[@
précomptée _ votre	PA[@
précomptée sur	PA[@
précomptée sur votre	PA[@
précédent	&.jP
précédent :	)8s4
précédent : zero	<LfA
précédent _ zero	<LfA
précédente	"2sP
précédente :	JFcC
précédente : #	JFcC
précédente _ #	JFcC
précédente _ de	L?aK
précédente _ est	@MbH
précédente merci	3ImA
précédente nous	@MbH
précédente nous est	@MbH
prélever	jDC%
prélever votre	JHe<
prélevé	sA["
prélevé :	=Nf<
prélevé _ #	tC<0
prélevé _ le	RM]<
prélevé _ votre	bMED
prélevé d'office	aMD>
prélevé en	gLC;
prélevé le	tC<0
prélevé le #	tC<0
prélevé sur	KL]?
prélevé sur votre	bMED
prélevée	oCL,
prélevée _ #	_JT7
prélevée en	fH?=
prélevée le	_JT7
prélevée le #	_JT7
prélevée par	hI;B
prélève	iG<6
prélèvement	V>aB
prélèvement #	SHa;
prélèvement # #	ULY@
prélèvement :	SCa@
prélèvement : non	AFm-
prélèvement _ !	?Le9
prélèvement _ :	dAV4
prélèvement _ en	ELp0
prélèvement _ et	<FaL
prélèvement _ l'échéance	_A<O
prélèvement _ la	>Mg?
prélèvement _ le	S=o"
prélèvement _ montant	YJj*
prélèvement _ ne	cEE<
prélèvement _ non	6DaL
prélèvement _ novembre	jM:=
prélèvement _ rum	hN;A
prélèvement _ sera	[E9X
prélèvement _ somme	<Lf>
prélèvement _ votre	8OjH
prélèvement _ vous	G?f5
prélèvement _ à	@IVT
prélèvement _ été	EKaF
prélèvement a	EKaF
prélèvement a été	EKaF
prélèvement automatique !	?Le9
prélèvement automatique et	@HVQ
prélèvement automatique ne	eE=B
prélèvement d'échantillon	4=8k
prélèvement de	HK6a
prélèvement de #	<NEe
prélèvement de novembre	jM:=
prélèvement du	3CQa
prélèvement du #	3CQa
prélèvement débutera	KNaB
prélèvement impossible	7=l2
prélèvement la	<Lf>
prélèvement la somme	<Lf>
prélèvement le	o@/F
prélèvement le #	~A."
prélèvement mensuel	L<aF
prélèvement rejeté	39lB
prélèvement rejeté le	5Ap,
prélèvement sepa	|G2&
prélèvement sepa rum	fN=A
prélèvement sur	aEX6
prélèvement suspendu	HMl)
prélèvement à l'échéance	_A<O
présenc	KCBa
présent avis	V9e2
présentation	8KbE
présentation _ cette	@FPX
présentation _ la	DAe@
présentation de	9?_P
présentation de cette	@FPX
présentation de la	DAe@
présente	NK8g
présente _ reste	>MKY
présente facture	^Z7T
présente facture reste	@MGa
présentée _ comptoir	dK>>
présentée au	dK>>
présentée au comptoir	dK>>
prévoyance	I?OZ
prévoyance _ défunt	SGY?
prévoyance du	SGY?
prévoyance du défunt	SGY?
prévu	^>4J
prévu _ #	[?<J
prévu le	T@@P
prévu le #	T@@P
prêt	M=Ea
prórroga	=JFa
próxima	M;aJ
próxima _ #	VFd3
próxima _ :	ND:[
próxima _ ;	>LdI
próxima _ de	;EBe
próxima cuota	2Gi@
próxima cuota #	>Mf;
próxima junta	6DBj
próximo	b9X6
próximo _ #	hDB7
próximo _ :	jE+>
próximo _ automático	cK?@
próximo _ se	NEa9
próximo cobro	iB<8
próximo recibo	a@a)
ps	JB9g
pse	c>W1
pu	-9oK
pu _ prélevée	<Kh:
pu _ votre	B@NY
pu prélever	JHe<
pu prélever votre	JHe<
pu être	4Fp:
pu être prélevée	<Kh:
public	S5:e
public _ du	FJaA
public accompagné	FJaA
public accompagné du	FJaA
public library	GDJa
public ou	JN?_
publicado	G>G^
publicité	H;fD
pudimo	->u1
pudo	=;p8
pudo _ en	=GfC
pudo cargar	?LaK
pudo cargar en	?LaK
pueda	KDd5
puede	8PUS
puede _ con	;ETQ
puede _ el	F>[K
puede _ en	4=eC
puede pagar	:COa
puede pagar con	<DZK
puede pagar en	ML8g
puerta	9;>m
puerto	==Ah
pugh	ECFb
puis	4=aO
puis _ la	HGe;
puis envoyez	HGe;
puis envoyez la	HGe;
puissance	E>Ec
pulizia	6;An
pullman	4?Gd
pump	<:Ak
pune	@ACd
punti	6<:k
punto	=3Kd
pupil	?BBd
purchas	7>7s
purchase	[@;U
purchase _ #	CFIa
purchase of	BFEc
purchase of #	CFIa
pure	,u59
pure questo	>k?4
purpos	N]S;
purpos only	Sc@;
purse	aK@J
put	bFFJ
put _ bill	EAe9
put _ on	QK@_
put _ one	]WD;
put _ wrong	GUZ>
put it	CHCb
put the	aSV7
put the wrong	GUZ>
put this	ZIV9
put this one	]WD;
può	3?Wa
può _ a	MMa>
può _ con	?KMZ
può _ il	@DYN
può _ l'addebito	AKg6
può _ la	?HUP
può _ pagato	HKh8
può chiedere	@J]H
può chiedere la	@JaC
può essere	?F^I
può essere pagato	HKh8
pv	ADAc
pyjama	:KAf
pym	DCCc
páguela	=Go0
páguelo	2Fn?
páguelo en	>IcG
págueno	3Dl8
páguese	CE?e
páguese ante	II@c
pénalité	A6dL
pénalité _ retard	C8aL
pénalité de	C8]Q
pénalité de retard	C8aL
période _ #	>K@k
période du	JM@c
période du #	JM@c
périscolaire	9k16
póliza :	=F?j
póliza _ #	>@?g
póliza _ de	Ba=U
póliza _ el	9^]:
póliza anulada	J[P8
pública	Ua<F
público	7aLK
pünktlich	=GW[
pünktliche	CIa=
pünktliche zahlung	CIa=
q	?CDa
qm	<>Ag
qr	"6Qk
qr _ ci	@EYQ
qr _ im	EH5g
qr code	?F3p
qr einzahlungsschein	>FPY
qr rechnung	3@aK
qty	?>Ae
qu'une	4>o0
qu'à	?gI6
quadrimestre	KF?c
quai	EIHa
quale	=<XQ
qualora	?>Fa
qualora _ già	@@J]
qualora avesse	@AG^
qualora avesse già	@AG^
quand	=@N_
quand même	>E^K
quando	5;Ua
quanto	^2_7
quanto dovuto	X4b4
quartal	L5YN
quartal #	?I>d
quarter	>:=s
quarter #	>LGb
quarter _ #	@LI]
quarterly	@GEa
quatorze _ pour	IHe9
quatorze jour	IHe9
quatorze jour pour	IHe9
quatre	E:6h
quay	DIHa
quayside	DAFa
que	RG;d
que _ #	CG9h
que _ a	c>>J
que _ al	a@K=
que _ avez	W^Q6
que _ cancelada	XHP=
que _ de	?L[W
que _ el	V<:b
que _ la	@9ZS
que _ moitié	BKaD
que _ ningún	g?B?
que _ no	Da7X
que _ nos	;a=O
que _ pagar	>Hj7
que _ registrada	fL;E
que _ se	UD<[
que _ sin	D?M[
que _ tú	;>bF
que _ usted	?GPZ
que _ vous	_>]6
que abonar	VB?^
que abone	IL9g
que cargaremo	cNDF
que cargaremo en	cNDF
que corre	:JcR
que debe	:F_J
que debe pagar	>Hj6
que deberá	@Eq2
que dejó	cBH6
que depositó	aJAB
que el	0GXh
que ha	BGi6
que hacer	R=QQ
que hacer nada	R=QQ
que ingresar	[P9S
que ingresarla	8IZP
que je	aEAD
que je vous	aFDA
que la	G:UX
que la moitié	BKaD
que le	a@SA
que lo	Aa4Z
que me	DX?X
que no	,M5l
que no nos	;a>M
que nous	aG7S
que pagar	kE;<
que pagarla	2Sb0
que pagarlo	Da<P
que pasaremo	mA86
que queda	eM8S
que realizar ningún	aGCF
que sigue	>@Qa
que sigue sin	FCc>
que tenía	SIS?
que tiene	hL:D
que vous	LYY@
que vous avez	W^Q6
que ya	Ia=K
que ya no	Ma?A
queda _ abonar	@D?d
queda _ cargo	GZ@X
queda _ efecto	CcO-
queda _ el	C>e>
queda _ por	W<_7
queda anulada	DP[6
queda cerrado	aFa<
queda nada	aC@H
queda nada por	aC@H
queda pendiente	C>g=
queda pendiente el	C>e>
queda por	:<@f
queda por abonar	@D?d
queda sin	BeJ4
queda sin efecto	CcO-
quedamo	?KbA
quedan	I@e@
quedan #	Q@d7
quedan # ¤	5Cm>
quedan _ pagar	?ObM
quedan _ ¤	3BgJ
quedan por	?ObM
quedan por pagar	?ObM
quedará	)9hZ
quedará anulada	JDq-
quede	;Lm2
quedó _ al	OHV;
quel giorno	GLa@
quella	'TlM
quella di	9Fg<
quella giusta	;^T=
quello	%RT[
quello di	5E^P
querflöte	?BAe
queri	?FDe
quest'anno	8aMP
quest'anno la	@A[T
questa	]KW.
questa _ :	PD[@
questa _ annulla	CBaJ
questa _ ci	aGDA
questa _ la	<?dI
questa _ non	LWT0
questa _ pagata	9IRY
questa _ risulta	MIY?
questa _ va	;[UD
questa _ è	sJ+9
questa bolletta	aQK/
questa bolletta :	PD[@
questa bolletta annulla	CBaJ
questa bolletta non	USI?
questa bolletta va	?KaH
questa bolletta è	jG6D
questa fattura	kP6B
questa fattura non	5a[<
questa fattura risulta	MIY?
questa fattura è	aR9G
questa rata	UEW1
questa somma	B^I<
questa va	9ISX
questa va pagata	9IRY
questa volta	>J>d
questa è	:>fJ
question	;<?n
question sur	DE>b
questo	NdG>
questo _ :	Q:a8
questo _ non	GWZ3
questo _ risultano	V?T9
questo avviso risultano	V?T9
questo bimestre	P@YA
questo bollettino	Sa?>
questo documento	Gk5L
questo foglio	;dM:
questo mese	1Bq@
questo sollecito	FIb<
questo trimestre	X=T7
qui	c2*_
qui _ ce	aH@D
qui _ à	7LIa
qui paie	gF=9
qui reste	7LIa
qui reste à	7LIa
qui sera	i>@5
qui sotto	DLe@
qui vous	_@HD
quien	Q;3j
quien no	DC>d
quietanza	f&g"
quietanza #	bBD?
quietanza # giugno	bBD?
quietanza _ giugno	bBD?
quietanzata	}:9"
quietanzato	t25+
quietanze	CCg9
quillamar	ZCV?
quincenal	fF;:
quindi la	BGaI
quindici	DLb<
quindici giorni	DLb<
quintanilla	@@Ee
quiroga	<>Fe
quispe	<9<j
quitt	c<:K
quittance	p/TH
quittance _ loyer	iDJ0
quittance de	^FS:
quittance de loyer	^FS:
quitte	[W:;
quittung	c7a.
quittung _ #	hF;5
quoi	DBFa
quot	>I]G
quot _ #	?Kb@
quota #	8W]9
quota # da	?8l4
quota _ #	V=TG
quota _ carico	6JhE
quota _ da	78q1
quota _ di	XK@W
quota _ questo	X=T7
quota _ trattenuta	cI<F
quota a	6IgI
quota a carico	6JhE
quota di	TTN@
quota di questo	X=T7
quota fissa	;=<g
quota non	@_J?
quota sindacale	aCN8
quota viene	aF@F
quota è	e>;@
quotation	?j=6
quote _ #	A6aL
quote only	Jo0?
quote part	<=]O
quotient	GaD@
quotient familial	GaD@
qué	8=Oa
qué _ un	>Ah8
qué es	>Ah8
qué es un	>Ah8
québec	=ADf
r	[H.W
r #	=Z/g
r # #	FR:]
r # a	EALd
r :	>MLc
r : #	>MLc
r _ #	AP;c
r _ a	EALd
r _ d	g?U2
r i	g?U2
r i d	g?U2
r ¤	CIJa
r ¤ #	CIJa
ra	NM4]
rabatt	@V_4
rabatt _ ¤	15p=
rabatt zero	15p=
rabatt zero ¤	15p=
raccomandata	CB?f
raccomandata _ r	DEIa
raccomandata a	DEIa
raccomandata a r	DEIa
raccordement	Mc?I
radiator	D>[P
radiologist	EA?d
rag	;;?k
rahmen	TC<Y
rais	:aJD
rais _ error	CeB=
rais a	B?[V
rais in	CeB=
rais in error	CeB=
ramené	6l?3
ramené à	6l?3
ramonage	<;@h
ran	[LU<
randonneur	UFX5
randonneur _ trésorier	UFX5
randonneur le	UFX5
randonneur le trésorier	UFX5
rappel	"EO^
rappel _ #	DE5k
rappel _ le	C;t%
rappel _ vous	:f@;
rappel de	@C8h
rappel est	@>TY
rappeler	@C6i
rappeler votre	BE9e
rapport	0@Wb
rapporto	=;aP
rata	P<JZ
rata #	H@G^
rata # #	ZGa6
rata # di	aJ<I
rata : #	RL2S
rata _ #	f<S7
rata _ :	;N=g
rata _ da	@Mh<
rata _ di	aJ;J
rata _ il	aF0b
rata _ viene	?LVQ
rata di	@GTS
rata entro	AMId
rata entro il	AMId
rata in	8MfC
rata n	k?=7
rata n #	k?=7
rata non	>KYP
rata non viene	?LVQ
rata scaduta	>KaC
rata unica	@IPX
rate	>RF^
rate #	KB9e
rate :	;CL^
rate : #	@J;f
rate _ #	??Mb
rate _ :	8LcA
rate _ this	ZJQ<
rate _ ¤	EJ8i
rate da	EN<d
rate for	AL=g
rate già	JEcB
rate già scadute	JEcB
rate ist	AHo.
rate notice	<b4G
rate on this	ZJQ<
rate pagate	OJX:
rate pagate #	OJX:
rate residue	;fF7
rateale	>G>b
rateizzazione	=>dD
raten	X=@V
raten _ gezahlt	aDV/
raten sind	_@Q:
raten sind gezahlt	aDV/
raten zu	HL=c
ratenplan	G@I^
ratenzahlung	98ZY
rather	9FRW
rather we	JMd<
rauchfangkehrermeister	D@Cb
ravalement	8==o
ravenna	XS?M
rawcliffe	@?8l
ray	6<?o
raymond	B<@b
rd	K@Ba
rd #	?MIc
rd _ #	>KJd
rd part	;NNf
re	9LBh
re :	:@8o
re _ #	:[BR
read	(OQa
read #	CCCc
read :	:?g>
read _ #	4F@o
read by	GBAd
read date	EJGb
read you	KFaD
read your	Bd?<
ready	.5Fk
ready and	JIg9
real	7ROT
real _ tax	@B@c
real invoice	M_@D
realizado	l];0
realizado _ #	oC55
realizado el	mCD3
realizado el #	oC55
realizar	aFBC
realizar _ trámite	aGCF
realizar ningún	aGCF
realizar ningún trámite	aGCF
reason	:9M]
rebate	/:nC
rec'd	e@4D
recall	=c>F
recargo	-KaS
recargo _ #	D<Ca
recargo _ apremio	KI@a
recargo _ la	E4p.
recargo _ principal	J5q5
recargo anulado	M7k9
recargo condonado	Dce/
recargo de	D:8l
recargo de apremio	KI@a
recargo pero	KEa>
recargo pero la	KEb>
recargo por	6ZJN
recaudación	??Cf
recd	[?b6
receipt	OFa@
receipt _ be	AKc>
receipt _ bill	<FK^
receipt and	a=X;
receipt of	41T]
receipt of bill	<FK^
receipt will	AKc>
receipt will be	AKc>
receiv	G>P^
receiv # april	]La5
receiv # dec	?L^H
receiv # may	[KW>
receiv :	:L^L
receiv : ¤	@Mi7
receiv _ #	EF;l
receiv _ :	BJaI
receiv _ april	]La5
receiv _ cheque	aGS:
receiv _ dec	?L^H
receiv _ fee	AGBb
receiv _ full	_F_2
receiv _ january	fM>:
receiv _ left	[IZ3
receiv _ may	[KW>
receiv _ payment	3FaH
receiv _ to	?MaE
receiv _ zero	2?r*
receiv _ ¤	@Mi7
receiv after	IM<d
receiv by	/ERe
receiv for	ZDQ5
receiv in	^E]6
receiv in full	_F_2
receiv on	8L]Z
receiv the	dK2P
receiv this	JLf8
receiv up	?MaE
receiv up to	?MaE
receiv your	E>TS
receiv your payment	3FaH
receiv ¤	F>WQ
receiv ¤ #	aI?X
receiv ¤ zero	2?r*
receive	CUd:
receive _ good	HLe;
receive _ payment	JMb?
receive your	DJl6
receive your good	HLe;
receive your payment	JMb?
recepción	[<9]
receptie	]M^7
reception	4:]U
recesso	1EL[
recesso _ ¤	JDaB
recesso anticipato	H@aD
recesso anticipato ¤	JDaB
recett	Db<F
recett _ par	FaAB
recett annulé	Ec=A
recett annulé par	FaAB
recette	8Hb4
recette _ annulé	Jc?J
recette annulé	Ir+E
recette est	Jc?J
recette est annulé	Jc?J
rechazada	&4tB
rechazado	"8~%
rechazado _ el	;EaE
rechazado _ su	8JhE
rechazado el	>Ig8
rechazado en	:KfI
rechazado en su	:KfI
rechazado por	9Ch=
rechazado por el	;EaE
rechazó	9EaM
rechnen _ mit	aMFB
rechnen direkt	fK:B
rechnen direkt mit	eM?D
rechnen wir	FDe2
rechnet	jD=7
rechnung #	"P[P
rechnung # #	'aGR
rechnung # vom	DN<a
rechnung :	aD7O
rechnung ?	FDAc
rechnung _ #	7P:i
rechnung _ am	VC[2
rechnung _ an	d2T/
rechnung _ beglichen	2Cr<
rechnung _ bei	aBJ=
rechnung _ bereit	f><F
rechnung _ bezahlt	^IJ<
rechnung _ bitte	CaD?
rechnung _ die	BFb:
rechnung _ direkt	dC<C
rechnung _ durch	/Ii>
rechnung _ frühere	E:eA
rechnung _ gegenstandslo	<l8@
rechnung _ hinfällig	=b>E
rechnung _ ihrer	GCbC
rechnung _ irrtümlich	EcA@
rechnung _ jahre	HE=a
rechnung _ noch	FBcE
rechnung _ nur	[BT;
rechnung _ sie	9c]"
rechnung _ storniert	1cFH
rechnung _ unsere	D=cD
rechnung _ vom	DN<a
rechnung _ wir	7gQ3
rechnung _ zahlen	JCaK
rechnung _ ¤	HGaD
rechnung an	QC^:
rechnung bereit	[DN>
rechnung bereit beglichen	ND_?
rechnung bitte	?^?]
rechnung bitte zahlen	JCaK
rechnung die	B5k=
rechnung die frühere	E:eA
rechnung erledigt	[c4A
rechnung ersetzt	?-t6
rechnung ersetzt die	D5j=
rechnung ersetzt unsere	D=cD
rechnung für	>a6^
rechnung geht	b=N1
rechnung geht an	^@N7
rechnung geht direkt	_K@D
rechnung ging	bU><
rechnung hinfällig	Bk64
rechnung in	DCf=
rechnung ist	RYT/
rechnung ist bei	[JO=
rechnung ist bereit	aCBG
rechnung ist gegenstandslo	<k9A
rechnung ist hinfällig	=b>E
rechnung ist noch	EBcG
rechnung können	=aQ0
rechnung können sie	=aQ0
rechnung nicht	9FfC
rechnung nur	0]aB
rechnung schon	IHa:
rechnung schon bezahlt	OIY?
rechnung selbst	ECc?
rechnung vollständig	Kb=G
rechnung vom	8?Bi
rechnung vom #	;AEe
rechnung wartet	<Bd@
rechnung weg	Fc>@
rechnung wurde	[aG*
rechnung wurde am	VC[2
rechnung wurde durch	Dc>G
rechnung wurde storniert	3aII
rechnung zero	FGaD
rechnung zero ¤	FGaD
rechnung zwei	HE=a
rechnung zwei jahre	HE=a
rechnungen	8;aX
rechnungen _ wir	WHY9
rechnungen sind	=K=i
rechnungsbetrag	a77a
rechnungsbetrag #	H?Ea
rechnungsbetrag # ¤	L@MW
rechnungsbetrag :	7F8j
rechnungsbetrag : #	7F8j
rechnungsbetrag _ bereit	cJ=C
rechnungsbetrag _ ¤	L@MW
rechnungsbetrag chf	aEa<
rechnungsbetrag chf #	fIg%
rechnungsbetrag wird	aHCF
rechnungsbetrag wurde	VZ?<
rechnungsdatum	S8)d
rechnungsdatum #	WB8T
rechnungsdatum :	;C?d
rechnungsdatum : #	;C?d
rechnungsdatum _ #	;C?d
rechnungskopie	49cK
rechnungskopie _ noch	GHn+
rechnungskopie betrag	FIa=
rechnungskopie original	LLg8
rechnungskorrektur	3t>'
rechnungskorrektur :	=YX;
rechnungsnummer	8<8o
rechnungsstatu	ZFa1
rechnungsstatu :	ZFa1
rechnungsstorno	7r3,
rechnungszeitraum	?G=e
rechnungszeitraum :	?G=e
rechnungszeitraum : #	?G=e
rechnungszeitraum _ #	?G=e
recht	4+Sg
rechter	B@TV
rechtsanwältin	DBFa
rechtsbehelf	A?YO
rechtsbehelfsbelehrung	B@Cc
rechtskräftig	BEi8
rechtsschutzversicherung	f@I3
rechtsschutzversicherung _ unsere	aBO7
rechtstreek	~6-&
rechtstreek _ bij	aHB=
rechtstreek _ de	jH7=
rechtstreek _ het	UDV>
rechtstreek _ ons	pA29
rechtstreek _ uw	j><;
rechtstreek aan	fEF6
rechtstreek aan de	jH7=
rechtstreek aan ons	iG6@
rechtstreek bij	cC?D
rechtstreek bij uw	cC?D
rechtstreek gedeclareerd	aHB=
rechtstreek gedeclareerd bij	aHB=
rechtstreek met	dD@?
rechtstreek met het	aFBD
rechtstreek u	aK=K
rechtstreek van	d??B
recibamo	BHd;
recibe	LC9g
recibida	CW<g
recibida #	:H;g
recibida _ señal	VGP<
recibida la señal	VGP<
recibida no	@aEF
recibido	a0TD
recibido #	aH1]
recibido :	?Of;
recibido : #	?Of;
recibido _ #	^<LC
recibido _ pago	U:XC
recibido _ ¤	4FaW
recibido el	L:YM
recibido el #	SH6V
recibido el pago	O?SM
recibido su	T>EV
recibido su pago	W?Y=
recibido zero	8Hk<
recibido zero ¤	8Hk<
recibido íntegramente	VET;
recibimo _ pago	iM6I
recibimo su pago	iM6I
recibir	;?Cg
recibirá	6Yg-
recibo #	E5Bc
recibo :	[4NI
recibo : #	b@R8
recibo _ #	a4QF
recibo _ a	X?JW
recibo _ al	5Mm>
recibo _ alquiler	FE@]
recibo _ cargará	eK<M
recibo _ de	Kc9X
recibo _ domiciliado	7BdK
recibo _ el	S9TM
recibo _ en	hN8K
recibo _ favor	DaE<
recibo _ la	DCgB
recibo _ no	VD]+
recibo _ pasará	RJ=W
recibo _ por	1eMK
recibo _ se	>Pb@
recibo _ su	e>EG
recibo _ y	D@aE
recibo _ ¤	6=t2
recibo a	aAL>
recibo a su	a@M>
recibo anterior	>MWX
recibo anula	D@aE
recibo anula y	D@aE
recibo anulado	Hc=K
recibo anulado por	Hc=K
recibo bancario	aKW-
recibo dado	Gm77
recibo dado de	Gm77
recibo de	?P&p
recibo de su	WJ;[
recibo del	R?[F
recibo devuelto	="w8
recibo devuelto #	E@i5
recibo devuelto el	aHI>
recibo devuelto por	@@_L
recibo domiciliado	Z@X1
recibo domiciliado :	DHb9
recibo domiciliado en	aNAK
recibo emitido	Fd<?
recibo emitido por	Fd<?
recibo en	UGW5
recibo fue	Pa<?
recibo girado	fK<A
recibo girado a	fK<A
recibo impagado	EG:e
recibo lo	gG>9
recibo no	33_a
recibo no domiciliado	7BdK
recibo no se	FBaD
recibo pendient	i4J&
recibo pendiente	?<TU
recibo pendiente de	A?NZ
recibo por	SW>R
recibo por el	K=MZ
recibo por favor	DaE<
recibo por su	aKD@
recibo que	XW8Z
recibo rellene	DHcC
recibo se cargará	eK<M
recibo se pasará	RJ=W
recibo sin	D^T=
recibo y	CEw%
recibí	v:D/
recibí _ efectivo	eH>9
recibí en	mC90
recibí en efectivo	eH>9
reckon	EEDa
reclaim	=Lf=
reclama	?WYG
reclamación _ deuda	=5]J
reclamación de	4YSH
reclamación de deuda	=5]J
reclamación no	ABf:
reclamado	CD=e
reclamar	8QZB
reclamar _ importe	@UX9
reclamar este	@UX9
reclamar este importe	@UX9
reclame	9He?
reclami	DI6j
reclami :	HM?b
reclamo	74Ub
reclamo _ #	<:aS
reclamo _ sospende	IHi4
reclamo non	IHi4
reclamo non sospende	IHi4
recoger	DDf8
recoger el	HD_:
recogida	;6Je
recommandé	BA@a
reconduction	eAB>
reconduit	NF9^
reconexión	>E:h
reconexión :	AF>d
reconexión : ¤	EF?b
reconexión _ ¤	CF;f
reconnaissance	?<K[
reconnection	CGCb
reconocida	ZER@
record	DcID
record _ #	>b=I
record _ stub	G@k3
record for	HBDa
record only	W]8?
record return	G@k3
record return stub	G@k3
record show	EF?a
recordamo	OI>Z
recordatorio	8>^G
recordatorio de	9Af>
recour	FFDa
recouvrement :	FIBa
recouvrement : #	FIBa
recouvrement _ #	FIBa
recouvrement _ cette	EYX;
recouvrement _ clôturé	WCX8
recouvrement _ lsv	^BV2
recouvrement de	EYX;
recouvrement de cette	EYX;
recouvrement direct	^BV2
recouvrement direct lsv	^BV2
recouvrement est	bE=B
recover	p7S&
recover _ payroll	lG<1
recover _ pension	V?Z@
recover _ your	eH@=
recover from	a<S8
recover from pension	V?Z@
recover from your	eH@=
recover this	DFb?
recover via	gH?6
recover via payroll	gH?6
recoveri	B>Da
recovery	@BAd
rectificativa	-g[%
rectificativa :	HCe;
rectificativa _ #	;m4G
rectificativa _ a	EEj:
rectificativa _ anulación	Li6J
rectificativa _ la	9M^;
rectificativa por	;q4<
rectificativa por anulación	Li6J
rectificativa r	;m4G
rectificativa r #	;m4G
rectificativa total	EEi:
rectificativa total a	EEi:
rectificative	=Bo/
rectificative _ à	EKl4
rectificative à	DIa?
recuerde	?DaM
recuerde _ la	AEbF
recupero	1_CS
recupero crediti	<6RZ
recupero ticket	;a;I
recurr	^GV8
recurr _ payment	LN_=
recurr card	LN_=
recurr card payment	LN_=
recurrente	c5N&
recurrente _ :	C:d4
recurrente _ su	kH5G
recurrente a	}A"=
recurrente a su	kH5G
recurrente activo	dI=?
recurso	6WZE
recurso :	A_N9
recurso : se	A_N9
recurso _ la	E<f=
recurso _ se	=_S4
recurso _ suspende	KHaA
recurso desestimado	KBe8
recurso no	KHaA
recurso no suspende	KHaA
red	GJ<e
reddito	MLe;
reden	66aM
redenen	IFd?
redevance	W<?a
reduc	EHi:
reduc _ of	KNDa
reduc by	JJh:
reducción	48Je
reducción _ #	8>Cd
reed	b3V.
reed _ voorschotten	+Gn7
reed _ ¤	.FqG
reed betaald	A<h'
reed betaald ¤	.FqG
reed betaalde	3Li>
reed betaalde voorschotten	3Li>
reed voldaan	mB1B
reembolsará	;Ln3
reembolso	K7a@
reembolso :	4Ij@
reembolso _ #	.@t7
reembolso _ su	BJd?
reembolso a	EKaB
reembolso a su	EKaB
reembolso de	CHe7
reemplaza	<7Fa
reemplaza la	<7Fa
reemplazado	7OZ4
reemplazado por	7OZ4
ref	h2AF
ref #	V=UH
ref # #	%A@{
ref :	:FAi
ref : #	@MHb
ref _ #	]95T
ref mandato	kD<5
refaite	@a?S
refer	6Di?
refer _ payer	8GcE
refer to	7Ej<
refer to payer	8GcE
reference	7>8p
reference _ #	;FDf
referencia	I:Ge
referencia #	GMAb
referencia # #	GMAb
referencia _ #	CJAg
referencia de	aBJ=
referr	dB:<
referto	;BaR
refund	E]Y9
refund _ amount	aDK@
refund _ full	?d@>
refund _ your	c?@I
refund _ zero	;#wH
refund in	?d@>
refund in full	?d@>
refund this	cDAF
refund this amount	cDAF
refund to	Xa0:
refund to your	d=>H
refund you	GGn/
refund ¤	;#wH
refund ¤ zero	;#wH
refundable	BE=g
refus	"'~7
refus _ #	<EaI
refus _ direct	?LPX
refus _ pay	6Km8
refus _ the	:1p>
refus _ your	AOe<
refus and	J1j@
refus and the	J1j@
refus by	AOe<
refus by your	AOe<
refus our	DIi9
refuse	6<Tg
refusé	%%x>
refusé _ la	;E[S
refusé _ prise	AKaD
refusé la	7KeP
refusé la prise	AKaD
refusée	""~>
refusée _ #	-6gD
refusée _ l'urssaf	DFa@
refusée _ la	=?j3
refusée _ votre	6FTa
refusée le	-6gD
refusée le #	-6gD
refusée par	+.gQ
refusée par l'urssaf	DFa@
refusée par votre	6FTa
reg	=AEj
reg #	CKLa
regalo	cQP,
regant	GADa
regard	::Ag
regatta	JXT>
regatta _ not	JXT>
regatta did	JXT>
regatta did not	JXT>
regel	8GGd
regel het	HLb=
regel het in	HLb=
regelen	aK?G
regelt	i>6D
regelt dit	bHB=
region	@E@b
regional	?A<f
regionale _ la	[KY:
regione	a>9a
register	3<6s
registra	CD;d
registrada	gL:C
registrata	a<S4
registrata _ scaduta	;HcD
registrata scaduta	@GaC
registrata è	;HcD
registrata è scaduta	;HcD
registrati	HEb?
registratie	?d5T
registration	PS1W
registration _ #	?;Fg
registration _ on	<DJg
registration fee	d^:1
registration renewal	C>E_
registrato	BkE3
registrato :	EKg8
registrazione	Je>@
reglamento	;@?h
regler	_4n)
regler _ le	k847
rego	>A@h
rego #	EHJa
regola	U,c3
regolamento	GH>a
regolare	e3I?
regularización	G:]K
regularización _ de	XIO@
regularización es	XIO@
regularización es de	XIO@
regularizar	JJe9
regularizar su	JJe9
rehearsal	=GHd
rehm	h=7A
reichen	=FdD
reichen sie	7GbH
reichen wir	XLX?
reicht	;?VQ
reicht nicht	<Cj9
rein	;9c?
rein netto	;9c?
reisbureau	eC@8
reisebüro	dGI7
reisebüro hat	dGI7
reissu	?a_4
reizen	PaL=
reizen _ reken	PKZ@
reizen op	PKZ@
reizen op reken	PKZ@
reject	37n;
rejet	;Q_E
rejet _ prélèvement	@Bi2
rejet de	9Cn1
rejet de prélèvement	:Bl2
rejeté	&<mN
rejeté _ #	1@l@
rejeté _ votre	8Hs+
rejeté le	1@l@
rejeté le #	1@l@
rejeté par	6FcQ
rejeté par votre	8Hs+
rejetée	;0r0
reken	eLT0
reken :	LJ^?
reken : ¤	LJ^?
reken _ #	EW.b
reken _ :	>AUV
reken _ betaald	]LN:
reken _ bij	fJ28
reken _ de	Z4HK
reken _ helemaal	gC9<
reken _ hoeft	5gGG
reken _ je	ZDW-
reken _ naar	Z@R<
reken _ niet	5]Y8
reken _ op	CHaB
reken _ per	<^JK
reken _ te	4Bq2
reken _ van	i@?6
reken _ vereffend	cB>@
reken _ ¤	LJ^?
reken af te	;Jf?
reken afgeschreven	kM<B
reken afschrijven	-Ija
reken al	iJ=8
reken al betaald	_LJ;
reken bij	[L>Z
reken deze	=aSD
reken en	=4aW
reken gaat	a@P:
reken gaat naar	Z@R<
reken geboekt	aJH>
reken gebracht	^Y<3
reken gehaald	gJA;
reken ik	Ef;;
reken ik niet	Ef;;
reken is	_K:O
reken is helemaal	gC9<
reken is niet	:Ag>
reken is per	<^JK
reken is vereffend	cB>@
reken maar	Fg4A
reken niet	%3z"
reken staat	^L?L
reken u	9gJN
reken u hoeft	9gJN
reken van #	A_>M
reken van de	W4JM
reken van je	hF>5
reken werkgever	Y=S<
reken worden	C;f:
reken zelf	GFaC
rekenen	V;EZ
rekenen _ de	MO@_
rekenen vanaf	MO@_
rekenen vanaf de	MO@_
rekeningen	X8a1
rekeninghouder	66o7
rekeningnummer	?EUU
rekent	Cj?.
relance	,Nh:
relance :	F]9U
relance _ #	DA?d
releas	98eJ
releas on	C;g8
release	<FZK
release the	@Ic<
relevé	8RLa
relevé _ #	BKHc
relevé _ carte	C?6f
relevé _ compteur	EA:i
relevé _ votre	9=n<
relevé de	3VQ[
relevé de carte	C?6f
relevé de votre	9=n<
relevé du	?DBj
relevé du #	BKHc
relevé du compteur	IGFa
relevé réel	@A?e
rellenar	DHg6
rellenar _ entregar	ILc:
rellenar y	GLe:
rellenar y entregar	ILc:
rellene	@Gi;
rellene _ impreso	DHcC
relève	7DBh
remain	8Fr<
remain _ #	K@?d
remain _ is	IMb7
remain _ property	@BMX
remain _ to	GMi7
remain _ until	JI@^
remain _ ¤	=1o%
remain balance	:2l<
remain balance is	IMb7
remain balance ¤	>0m'
remain on	:Je?
remain ours	JI@^
remain ours until	JI@^
remain outstand	=Ef9
remain payable	?;t0
remain responsible	INb?
remain ¤	L@Aa
remain ¤ #	L@Aa
remainder	93fL
remblokken	?BCa
remblokken voor	?BCa
rembour	G7p+
rembourse	:EVU
remboursement	K9VP
remboursement de	<LM[
rembourser	/iH(
remboursera	,Iz3
remboursera _ partie	FLaF
remboursera ensuite	HNd:
remboursera sur	=LdJ
remboursera une	FLaF
remboursera une partie	FLaF
rembourseron	AEf;
rembourson	KId<
remboursé	6Xt%
remboursé par	DBe<
remboursée	>Dh>
remboursée par	>Dh>
reme	[GW7
remedio	7A7m
remedio :	BH?a
remettre	W@FS
remettre _ livreur	]BS6
remettre au livreur	]BS6
remgeld	&1t4
remgeld _ laste	CKe;
remgeld ten	CKe;
remgeld ten laste	CKe;
remi	Kc;H
remi en	<_:U
remi à	]AO<
remind	HJCa
reminder	(2Hd
reminder _ #	D@=e
reminder notice	LJ<_
remise	*dOG
remise #	AaK4
remise # %	AaK4
remise _ %	AaK4
remise _ accordée	7q17
remise _ de	FbA>
remise _ sur	H:i9
remise _ totale	L_>B
remise gracieuse	AZ[-
remise gracieuse accordée	Ee<?
remise gracieuse totale	L_>B
remise totale	:m57
remise totale accordée	;h9>
remise totale de	I_D?
remit _ #	>GJa
remit by	@GUR
remitt	/mF.
remittance	S:AY
remov	,wI5
remov from	=f5J
removal	B=Ad
remplace	@/{6
remplace _ du	M?aF
remplace _ facture	H8lC
remplace _ précédente	A=j7
remplace celui	J>aH
remplace la	A3v7
remplace la facture	H8lC
remplace la précédente	A=j7
remplacement	:<Ak
remplacé	6eY8
remplacé _ celui	Fe<?
remplacé par	8^a4
remplacé par celui	Fe<?
remplacée	<s73
remplacée _ la	=q83
remplacée par	<s73
remplacée par la	=q83
remplissez	MKc=
remplissez _ formulaire	MKc=
remplissez le	MKc=
remplissez le formulaire	MKc=
rend	=F^N
render	Aa=Q
rendez	Q9VS
rendez _ annulé	LBd?
rendez _ non	I@i6
rendez vous	Q9VS
rendez vous annulé	LBd?
rendez vous non	I@i6
rendre	?<=h
rendu	aN3F
rendu _ le	;BIi
rendu exécutoire	?CIf
rendu exécutoire le	@FKd
renew	gF@B
renew _ #	dIN<
renew _ and	bOJ@
renew on	fJP8
renew on #	_KP@
renewal _ void	A?d=
renewal is	A?d=
renewal is void	A?d=
renewal notice	>a;I
renonce	?f;>
renoncer	JAd<
renoncer au	JAd<
renonciation	KVP@
renonçon	0w<+
renonçon _ frai	J^N;
renonçon _ recouvrement	G^?D
renonçon au	?h:7
renonçon au recouvrement	G^?D
renonçon aux	HaL:
renonçon aux frai	J^N;
renonçon à	6iC?
renouvellement	eNB<
renovación	eEa.
renovación _ #	jJC6
renovado	KK=_
rent	F9Qa
rent #	BLBa
rent _ #	:K:m
rent _ :	6M9n
rent _ april	8Lj7
rent _ be	>OaM
rent _ may	cIN:
rent _ the	?JYO
rent _ this	[LR:
rent _ ¤	JL<b
rent account	AKAa
rent charg	;N<i
rent demand	EF@a
rent due	@L=i
rent for	aFW<
rent for april	8Lj7
rent for may	cIN:
rent for the	DMDb
rent for this	[LR:
rent is	SJ4e
rent ¤	CL?f
rent ¤ #	CL?f
renta	-YAb
renta #	F0Hf
renta de	Fa@I
renta del	>KEd
rental	Z?CO
rental #	:M@h
rental _ :	=M;g
rental _ be	bNCB
rental will	bNCB
rental will be	bNCB
rente	^8,a
rente einbehalten	dDA<
rentrée	:AZT
renueva	gKA@
renuncia	>a?W
renuncia a	>a?W
renunciamo	=k85
renunciamo a	Df<9
renvoyer	GIaB
renvoyez	>BaR
renvoyez _ mandat	BIe9
renvoyez le mandat	BIe9
reopen	DMe;
rep	;EBg
repa	<<;n
repa _ #	DE=i
repa annulé	GDk4
repair	[8FT
repairer	^HK<
repairer direct	^HK<
reparación	aDJD
reparación _ de	7=[Z
reparación _ garantía	^PL/
reparación en	^PL/
reparación en garantía	^PL/
reparación fuera	@HaA
reparación fuera de	@HaA
reparatie	WNS?
repartidor	j;>0
repayment	FD?e
replac	0Pq2
replac _ #	@;gH
replac _ earlier	ICaD
replac _ invoice	@Hf/
replac _ one	JAaF
replac by	:s?0
replac by invoice	Im/:
replac invoice	A8n4
replac our	D@e<
replac the	I=eB
replac the one	JAaF
replace	??<h
replace _ ¤	FF<d
replacement	9Y.h
replacement :	EC9g
replacement : ¤	FC9g
replacement _ ¤	AA6k
replacement cost	CHAb
reply	AB;i
report	5;Ie
report _ #	HLAb
report _ solde	FHd=
report and	GH<d
report du	FHd=
report du solde	FHd=
reporté	]99Y
reporté sur	gC>9
reposición	>S9e
reposición _ el	JL>c
reposición en	HY?V
representación	@=>c
representation	CKa?
reprint	<<k6
reprise	:A:f
reprise des	BLMa
représenté	_D8U
représenté _ #	gK9C
représenté le	gK9C
représenté le #	gK9C
requerimiento	+MKZ
requerimiento _ pago	8QYH
requerimiento de	8QYH
requerimiento de pago	8QYH
request	C?l=
request _ a	JFc<
request _ payment	WKU0
request for	QD_=
request for payment	WKU0
request premium	L_H<
requiere	Kd2T
requiere pago	8iCB
requir	_P0a
requir to	BOIa
reserva	3LRa
reservar	R<_2
reserve	EGBa
reservefond	B<Bg
reserver	2<dZ
reserviert	ACaM
resi	?;aa
residencia	U@LN
residencial	BCEc
resident	0TWL
residente	8<T_
residente :	<IaL
residentie	>BFe
residue	;fF7
residuo	]"k.
residuo #	"0}'
residuo # ¤	77p0
residuo :	a5a/
residuo _ #	">~2
residuo _ versare	aJC@
residuo _ zero	~C"A
residuo _ ¤	](g&
residuo da	aJC@
residuo da versare	aJC@
residuo zero	x/':
residuo zero ¤	p20@
residuo ¤	b>T0
residuo ¤ #	"A~4
residuo ¤ zero	~C"A
resign	>VTP
resign _ #	FWX>
reso	BE=f
resolución	9_2b
resolución _ #	BfA<
respect	97Ya
respinta	<3q3
respinto	",~H
respinto _ banca	1ERe
respinto _ sua	@KbE
respinto dalla	"Cl_
respinto dalla banca	1ERe
respinto dalla sua	@KbE
respinto l'addebito	XH<a
respinto la	E=bB
responsabile	???e
responsabile del	CDCa
responsable	O>4e
responsibility	M7VN
responsibility :	5Gm6
responsibility : ¤	5Gm6
responsibility _ zero	jB3B
responsibility _ ¤	5Gm6
responsibility ¤	a?H<
responsibility ¤ zero	jB3B
responsible	@?^R
responsible _ the	C@i7
responsible for	@@eC
responsible for the	C@i7
rest	<5r=
rest #	%Ar9
rest # ¤	7Li<
rest :	8LXW
rest : #	8LYU
rest _ #	%AeS
rest _ oplever	@KaB
rest _ voor	=IcC
rest _ ¤	7Li<
rest bij	@KaB
rest bij oplever	@KaB
rest is	DJbA
rest ist	;JPW
rest komt	<Ak7
rest on	OM^1
rest zahlbar	@In2
rest zero	nE,G
rest ¤	]>P>
rest ¤ #	-?mB
resta	D"cO
resta #	1Dp2
resta :	4HQ]
resta : #	7Kn8
resta _ #	&Ez1
resta _ a	@Jg8
resta _ pagar	;ETT
resta _ pagare	?/aP
resta _ saldare	GJAa
resta _ suo	:Jk8
resta a	5GHa
resta a suo	:Jk8
resta da	</Pa
resta da pagare	?/aP
resta da saldare	GJAa
resta dovuto	F;gB
resta la	4Mk<
resta por	4BbH
resta por pagar	;ETT
resta sospesa	=HNX
resta zero	mJ2@
resta zero ¤	cL:K
resta ¤	ZGa/
resta ¤ #	1Hs1
restado	?Di7
restamo	b@P:
restamo _ la	b@P:
restamo de	b@P:
restamo de la	b@P:
restano	(.~6
restano #	1Eq7
restano # euro	BJb?
restano # ¤	@NaG
restano _ #	<4v2
restano _ a	BJaG
restano _ euro	BJb?
restano _ pagare	BIbD
restano _ ¤	@NaG
restano da	=FWU
restano da pagare	BIbD
restano dovute	JCb?
restano ¤	=5t3
restano ¤ #	=5t3
restant _ #	*5v6
restant _ :	U8a,
restant _ aanbetal	a@P?
restant _ payer	KD@a
restant _ u	@NcH
restant _ zero	~.#,
restant due	H>l7
restant dû	V=FX
restant dû :	V@Z/
restant na	a@P?
restant na aanbetal	a@P?
restant van	<Ej6
restant ¤	L3e5
restant ¤ #	*5v6
restant ¤ zero	pG.D
restant à	KD@a
restant à payer	KD@a
restante	5:aF
restante _ #	69YL
restare	FFc<
restauration	AAEb
restauration scolaire	EBFa
restbedrag	BZ[=
restbetrag	ZIX8
restbetrag #	(;t<
restbetrag # ¤	)Fq?
restbetrag :	a6Y+
restbetrag : #	18o5
restbetrag : keiner	h>88
restbetrag _ #	+Xj2
restbetrag _ keiner	h>88
restbetrag _ ¤	[AP<
restbetrag bis	IFd<
restbetrag von	?]LD
restbetrag von #	?]LD
restbetrag zero	uC(?
restbetrag zero ¤	qE*E
reste	L8XQ
reste #	)Bs>
reste # ¤	-BmD
reste _ #	+<iJ
reste _ :	UZR=
reste _ charge	@EYS
reste _ par	<H^K
reste _ payer	TDX@
reste _ régler	3COY
reste _ verser	CMa@
reste _ votre	XF6[
reste _ zero	pE28
reste _ ¤	XAY>
reste due	45hD
reste dû #	->lF
reste dû :	UZR=
reste dû par	DLe=
reste dû zero	pE28
reste exigible	J=f>
reste zero	oI15
reste zero ¤	oI15
reste à charge	@EYS
reste à payer	TDX@
reste à régler	3COY
reste à verser	CMa@
reste à votre	XF6[
resteert	H;WP
resteert _ #	*@x9
resteert ¤	U>W8
resteert ¤ #	*@x9
restent	(7t@
restent _ votre	<Nj7
restent dus	A:bI
restent à	;Km4
restent à votre	<Nj7
restentgelt	A>]I
restentgelt bis	A>]I
rester	;IYS
rester à	<J^L
restera	=O_Q
resterende	4]UB
resterende schuld	D^S:
resterende termijnen	B^Q:
restforderung	;<o-
restituire firmato	BIbC
restituito	9gG8
restitutie	CJh6
restituzione	AIk6
restituzione del	AIk6
restituée	:g=0
restlaufzeit	A?XS
restlichen #	GMm2
restlichen # ¤	GMm2
restlichen _ ¤	GMm2
restmüll	GFMa
restmüll #	GFMa
restmüll # l	GFMa
restmüll _ l	GFMa
resto	C4o>
resto #	8@aM
resto # ¤	8@aM
resto :	aJA?
resto : #	aJA?
resto _ #	aC9J
resto _ a	@McA
resto _ precio	VGP<
resto _ ¤	P@WI
resto a	-@mC
resto al	<HRX
resto de	6EcO
resto del	TFS:
resto del precio	VGP<
resto lo	@NZO
resto zero	q?.6
resto è	AMbA
resto è a	AMbA
restock	FAf;
restock charge	FAf;
restschuld	Ra6I
restschuld _ dieser	Y<<U
restschuld nach	Y<<U
restschuld nach dieser	Y<<U
restzahlung	A>X[
resté	;9k;
resté impayé	HCc<
restée	FEg8
resuelve	DIb?
result	AB>d
resultado	g-=D
resultado _ ingresar	2Ks/
resultado a	h-C"
resultado a ingresar	2Ks/
resultante	R?a3
resultante _ la	R?a3
resultante de	R?a3
resultante de la	R?a3
resumen	FA8a
retain	@:j<
retain _ invoice	FAaD
retain this	A<g>
retain this invoice	FAaD
retainer	O7d<
retainer _ #	[E@R
retainer exhaust	4Jv+
retard	1MM]
retard :	GK/n
retard : #	GL1m
retard _ #	@GBe
retenido	l?:7
retenido _ la	cED>
retenido _ su	dE??
retenido de	gC@:
retenido de la	cED>
retenu	u<:+
retenu _ la	aG?D
retenu _ le	eG<=
retenu _ sur	_LJ?
retenu _ votre	aDO:
retenu sur	n>A2
retenu sur le	eG<=
retenu sur votre	aDO:
retenue	n9L.
retenue _ la	[JQ>
retenue _ salaire	VFY5
retenue _ votre	WHV8
retenue sur	r:G'
retenue sur salaire	VFY5
retenue sur votre	WHV8
retiene	e=I:
retiene _ su	a@O7
retiene de	f=K3
retiene de su	a@O7
retira	Bc:F
retirada	@b<G
retirada de	EB@b
retirado	3q*8
retiramo	7t3(
retiramo _ factura	DgA7
retiramo esta	DgA7
retiramo esta factura	DgA7
retiro	FDGa
retiron	>n/9
retiré	Ai/@
retirée	Kj/8
retour	?6hH
retour # #	?CCb
retour _ #	:C;i
retoure	:bDa
retourner	FEk8
retourniert	9>Fc
retourné	5<u*
retourné _ provision	?@i6
retourné sans	BBe:
retourné sans provision	BBe:
retrait	k3L8
retrait _ #	kE<7
retrait _ le	eC><
retrait de	pH9/
retrait de #	pH9/
retrait préautorisé	l;S(
retrait préautorisé le	eC><
retributie	ABBf
retro	<DQ]
retta	JcX2
retta _ #	AEGa
retta _ nido	PCW@
retta del	PCW@
retta del nido	PCW@
retta gennaio	2AHo
retta massima	H?f:
rettifica	=Eh:
rettificata	/kI1
return	*9Rf
return _ #	5ER^
return _ fee	AMj7
return _ to	?KcB
return _ with	B?^I
return _ you	KKb=
return _ your	@E<g
return _ ¤	@GQT
return and	G@YO
return it with	HKj4
return nsf	@Gm0
return payment	;I^I
return payment fee	AMl3
return stub	E?RS
return stub with	E?RS
return this	EGaD
return to you	KKb=
return unpaid	.Hu4
return unpaid #	ALc?
return with	HJ7h
return with your	JL9g
reus	AJMb
reus #	AJMb
reus # #	AJMb
reus _ #	AJMb
rev	BDFb
revenu	69iE
revenu impayé	:Ek7
revenue	252r
revers	"yf"
revers #	9u2,
revers # #	?k<5
revers _ #	?k<5
revers _ full	8i6?
revers in	8i6?
revers in full	8i6?
revers see	Ih;;
reversal	1u.-
reverse	5A]Z
revient	3Cl9
review	9_IO
revis	3Tc8
revis bill	5/iG
revisione	AGFa
revisión	+b5W
revoca	8Dm6
revoca _ mandato	=Gf;
revoca del	=Gf;
revoca del mandato	=Gf;
revoca della	CJc@
revocare	?Ji9
revocata	#mu"
revocato	"]o9
revocato _ #	:GW^
revocato _ con	CHa?
revocato il	:GW^
revocato il #	:GW^
reward	196r
rezeption	iKA6
reçu :	^=MA
reçu : #	a@KF
reçu _ #	N8=a
reçu _ :	:aa3
reçu _ jour	gGB7
reçu _ la	;G[M
reçu _ le	?FaH
reçu _ mme	PLV?
reçu _ paiement	LGb6
reçu _ règlement	hEE&
reçu _ sera	@CQU
reçu _ somme	_IF=
reçu _ titre	BcB=
reçu _ ¤	7Fk=
reçu aprè	;Dk5
reçu aprè le	?Fc@
reçu au	BcB=
reçu au titre	BcB=
reçu ce	gGB7
reçu ce jour	gGB7
reçu de	?JU_
reçu de mme	PLV?
reçu en	rA38
reçu la	_IF=
reçu la somme	_IF=
reçu le	K>:d
reçu le #	D?6h
reçu le paiement	[IK:
reçu merci	3<WX
reçu votre règlement	YJX&
reçu vous	WDZ<
reçu zero	7Fk=
reçu zero ¤	7Fk=
reçu à	1ABg
reçu à la	@IRS
reçue	S@WG
reçue dans	>AaE
rg	9WTO
rg #	9WTO
rhône	Z;AN
rhône énergie	;@?f
ri	Q=c1
ri _ insoluta	?Ie;
ri ba	R=c-
ri ba insoluta	?Ie;
rib	49r6
ribera	S?=a
ricalcolo	9?k8
riceve	6CdR
riceve un	HEaB
riceverà	Ef:E
riceverà _ nuova	Fe<@
riceverà una	Ec;L
riceverà una nuova	Fe<@
ricevimento	9CbG
ricevimento _ presente	KN;b
ricevimento della	IL7f
ricevimento della presente	KN;b
ricevuta	HBcA
ricevuta _ #	1;aN
ricevuta _ erogazione	@g99
ricevuta _ il	>Hc;
ricevuta _ versamento	>>i8
ricevuta bancaria	JIi4
ricevuta del	>Ff;
ricevuta di	+ak"
ricevuta di erogazione	@g99
ricevuta di versamento	D?c=
ricevuta saldo	4Dp;
ricevute	E]O>
ricevute _ il	E]O>
ricevuti	l;=4
ricevuto	b6KC
ricevuto #	@MPW
ricevuto _ #	=H_R
ricevuto _ di	TGW=
ricevuto _ suo	kG;:
ricevuto grazie	zK,,
ricevuto il #	?H[U
ricevuto il suo	kG;:
ricezione	8Mf=
richiamo	8<Dh
richiede	aO8=
richiedere	?Ig>
richiedere l'addebito	CKaA
richiesta	&_UH
richiesta _ pagamento	?WU0
richiesta di	<UZ3
richiesta di pagamento	?WU0
richiesta è	7h7K
richiesto	Q_F3
richiesto alcun	AaDG
riconosciuta	@VXD
riconosciuto	7;gB
riconsegna	<J_M
ricordi	FHcE
ricordiamo	?DHa
ricordiamo _ il	GMa?
ricordiamo che il	GMa?
ricordo	=fB6
ricorrente	cDH4
ricorso	5_U;
ricorso _ dal	CTa;
ricorso _ la	H^I;
ricorso _ prefetto	G:NZ
ricorso accolto	Eo/>
ricorso al	H@aI
ricorso al prefetto	H@aI
ricorso respinto	F8l2
ricovero	>IaI
rid	q)k"
rid _ attivo	=Li6
rid _ valuta	aF@A
rid attivo	kD57
rid autorizzato	aHBA
rid bancario	hD,?
rid non	=Li6
rid non attivo	=Li6
ridge	??Be
ridotta	C2Pa
ridotta _ #	H>KY
riduzione	;8eI
riduzione del	=?m4
rien	~W".
rien _ cette	@cGB
rien _ la	fJ;G
rien _ le	<aDR
rien _ payer	fM49
rien _ régler	tG,=
rien _ verser	mE4:
rien _ vous	@eC?
rien n'est	@F]O
rien ne	H_2^
rien ne vous	@eC?
rien pour	=hC8
rien pour cette	@cGB
rien pour le	DaG=
rien verser	[Y85
rien à	~@%4
rien à la	fJ;G
rien à payer	fM49
rien à régler	tG,=
rien à verser	mE4:
rientra	DcE8
riepilogo	aL@N
riesgo	9=RZ
rifiutata	(7s6
rifiutato	"?}=
rifiuti	V?MN
rifiuti #	aFT=
rifiuti # :	]HU9
rifiuti _ :	]HU9
right	R4RT
right one	H:f=
right to	=AQX
rijden	?>=e
rilasciata	UFU8
rilevata	<GJg
rilevato	H9:g
rimandato	ELc?
rimandato _ l'addebito	ELc?
rimandato indietro	ELc?
rimandato indietro l'addebito	ELc?
rimangono	==Z[
rimborsa	(4qN
rimborsa solo	>GF_
rimborsabile	@?aM
rimborsare	DJg8
rimborsato	G^J>
rimborseremo	<Bn+
rimborso	Z8X9
rimborso _ fondo	CLaB
rimborso _ sua	AJc@
rimborso al	CLaB
rimborso al fondo	CLaB
rimborso alla	AJc@
rimborso alla sua	AJc@
rimborso del	i=C0
rimessa	@>g<
rimessa diretta	@>g<
ring	F>Na
ring _ on	@EGa
ring _ or	^Ma7
ring _ with	JLk5
ring us or	^Ma7
rinnova	cIEB
rinnovo	W=d,
rinnovo _ :	eL;?
rinnovo _ automatico	aN@F
rinnovo _ suo	6Cn2
rinnovo automatico	YHX6
rinnovo automatico :	eL;?
rinnovo non	?JdE
rinuncia	8j::
rinuncia _ studi	HFcD
rinuncia agli	HFcD
rinuncia agli studi	HFcD
rinuncia al	9l6:
rinunciamo	6v/-
rinunciamo _ di	Ac>@
rinunciamo al	>d=C
rinunciamo all'incasso	Ac>@
rinunciamo all'incasso di	Ac>@
rinunciare	J;XT
rioolheff	K:9h
ripam	]CN>
riparazione _ garanzia	YVD8
riparazione fuori	<IdC
riparazione fuori garanzia	<IdC
riparazione in	_X7<
riparazione in garanzia	_X7<
riparto	0?Am
ripresentato	ZGO=
riscaldamento	6=7o
riscatto	a@;H
rischio	:;<i
riscontro _ #	JLd<
riscossi	e@7D
riscossione	<SRO
riscossione _ tassa	GZK>
riscossione della	GZK>
riscossione della tassa	GZK>
rise	?FFd
riservata	:D[R
riservato	8LaZ
risico	@7fF
risico #	;DZJ
risico _ ¤	MHi0
risico door	8IH_
risk	EJCa
risolto	IJ;d
risparmia	3EYX
risparmia #	=NWT
risparmia # ¤	=NWT
risparmia _ ¤	=NWT
ristorante	BCGc
risulta	A,Pc
risulta _ alla	;IK[
risulta _ pagamento	GCa>
risulta _ pagata	@>j9
risulta _ saldata	_I<[
risulta _ suo	:CHa
risulta ancora	?@XU
risulta già pagata	MIY?
risulta il	DLe;
risulta non	8@k;
risulta pagata	_D8[
risulta pagato	8Fi<
risultano	a/ES
risultano _ pagate	dB)g
risultano pagate	?;z"
risultava	<HaK
ritardo	=:Lb
ritardo _ #	F@b@
ritardo _ applicati	LK@^
ritardo saranno	LK@^
ritardo saranno applicati	LK@^
ritenuta	8G_M
ritenute	9;j7
ritirata	%~C"
ritirato	ZhE-
ritirato _ #	EBdC
ritiriamo	Hb?A
ritprij	V?UH
ritprij _ #	[GX4
ritprij ¤	[GX4
ritprij ¤ #	[GX4
riuscito	i9G%
riuscito :	gE@1
riuscito : ¤	iH<2
riuscito _ ¤	lF91
river	?><h
rivolga	=?>e
rivolga alla	@JOY
road	88Ji
road _ #	EJEa
rocío	DCFa
rodrigo	<?@h
rogamo	*]YL
rogamo _ abone	HK;g
rogamo _ la	0Pm3
rogamo _ tenga	H]M?
rogamo haga	Fa;U
rogamo no	GaH=
rogamo no tenga	H]M?
rogamo que	EBJa
rohrreinigung	aIM?
roll	NC?[
roll #	7FJi
roll # #	8FJh
roll _ #	6CHf
roma	=CGf
roma #	@JLb
rompa	:l96
rompa _ factura	>e@>
ronan	AK@c
rond	iD@>
rond #	cB<E
rond # februari	eKK<
rond _ #	fJN4
rond _ februari	eKK<
rond de	dKN6
rond de #	cJO6
roof	<9=m
room	F:Fg
room _ rout	XHV<
room tax	XHV<
room tax rout	XHV<
rosa	O79a
rosario	>??f
rose	GHIf
rose penney	JKKa
rossi	YMN?
rosso	-6bI
rosso _ #	5;k7
round	>JDd
rout	XHV<
rout _ master	XHV<
rout to	XHV<
rout to master	XHV<
row	@CAe
roy	DBCc
royal	C@Dc
royalti	YAS@
rozeboom	;9?i
rp	CGEe
rs	99Qa
rs #	::Q_
rs # bal	2Ei9
rs # for	8LFi
rs _ bal	2Ei9
rs _ for	8LFi
rsa	XFT;
rt	8@@k
rt #	7ACl
rubinetto	8BFg
rubén	<ACd
rue	:>>o
rue des	EEEd
rue du	CGEa
ruega	@I_K
ruitenwisser	>BDd
ruitschade	b@O;
ruitschade :	b@O;
ruiz	EHEa
rule	:5Ta
rule #	G:_J
rum	qCL,
rum #	hKD8
rum _ #	jBQ1
rum cop	FB_>
rum cop #	FB_>
run	D=Be
run _ on	aKBA
run out	;GdH
rundfunkbeitrag	VNa8
rundfunkbeitrag _ #	a=?K
runn	?YGR
runs	ZD3U
runs _ #	ALJb
runs _ the	bM;J
runs on	eN<>
ruolo	AI<d
rural	?GAc
russo	?DCb
russo vincenzo	BFAa
rut	>A?f
ruth	=<Ah
règle	z:>%
règle cette	g?;=
règle directement	mF97
règle par	;Kg;
règlement	Z@NI
règlement #	ZI<T
règlement : #	+IcS
règlement : chèque	:KaI
règlement : prélèvement	iM>A
règlement : virement	>KdC
règlement _ #	)AYh
règlement _ chèque	5C[T
règlement _ croisé	F:WO
règlement _ effectuer	[?R6
règlement _ la	T:NR
règlement _ le	:E?h
règlement _ par	aM=O
règlement _ prélèvement	mL7>
règlement _ virement	>KdC
règlement attendu	;^BP
règlement au	@J=e
règlement de	R9XA
règlement de la	V:S9
règlement du	<MK^
règlement du #	<MK^
règlement le	<NcM
règlement par chèque	?BOX
règlement par prélèvement	aL=E
règlement à	]=KE
règlement à effectuer	[?R6
réception	C2gG
réception _ de	:HcC
réception de	=BTZ
réception du	@Dh6
réclamation	87_P
réclamation _ la	KIf8
réclamation ne	G?aG
réclamation ne vous	LHc<
réclamé	8a:H
réclamée	Fd8?
récépissé	?<[O
réel	?A=g
réell	7A^M
réf	8B;i
référence	?=Dj
référence client	>L_N
régie	<5Ak
régimen	B?3k
régl	aFM1
régl :	aFM1
régler	8FaR
régler # ¤	GMa>
régler :	eDE6
régler _ cabinet	JOa>
régler _ ci	M@aK
régler _ l'arrivée	QHW=
régler _ le	TI>_
régler _ somme	6JWZ
régler _ vos	IMf5
régler _ ¤	GMa>
régler au cabinet	JOa>
régler celle	M@aK
régler celle ci	M@aK
régler cette	8BbH
régler cette somme	HK<e
régler en	8EeE
régler la	7G_Q
régler la somme	8Nf@
régler par la	HJd=
régler par le	bJAD
régler par vos	IMf5
régler pour	HL:e
régler à	KFa;
régler à l'arrivée	QHW=
réglez	.EfJ
réglez _ la	;MfB
réglez avant	=NZN
réglez la	?J[N
réglez nous	?Gj9
réglon	RJX?
réglon _ garage	RJX?
réglon le	RJX?
réglon le garage	RJX?
réglé	W8PJ
réglé #	OIa/
réglé # ¤	RIa2
réglé :	<Ii:
réglé : #	<Ii:
réglé _ #	7Im6
réglé _ carte	eL;F
réglé _ cb	aJCF
réglé _ espèc	gK8>
réglé _ facture	FEaL
réglé _ ¤	=Bo.
réglé cette	FEaL
réglé cette facture	FEaL
réglé directement	hK7C
réglé en	gK8>
réglé en espèc	gK8>
réglé par	wF04
réglé par carte	eL;F
réglé par cb	aJCF
réglé zero	/Fo?
réglé zero ¤	/Fo?
réglé à	fLN4
réglée	O7aC
réglée #	:KaP
réglée # e	:KaP
réglée _ #	JCa4
réglée _ e	:KaP
réglée le	CAi.
réglée le #	JCa4
réglée par	mF7;
régularisation	TMX@
régularisation _ charg	U^R9
régularisation _ fait	ZDS9
régularisation annuelle fait	ZDS9
régularisation de	aEF>
régularisation des	9_X;
régularisation des charg	9_X;
réjean	ECFa
réparation	Z-WJ
réparation _ garantie	a2Q7
réponse	=F?f
réseau	9=Ch
réservation	N:aB
réserve	AEl5
réservé	:C]S
résidence	B?@d
résidence les	DFFb
résiduell	=BDc
résiliation	J4WT
résiliation _ cotisation	JCa?
résiliation _ défaut	KBaG
résiliation anticipée	KHn3
résiliation pour	G=g=
résiliation pour cotisation	JCa?
résiliation pour défaut	KBaG
résilier votre	LKg8
résilié	?ZVD
résilié le	D>XU
résilié le #	D>XU
rétractation	6mE3
rétractation enregistrée	>j6=
rétracter	JJaB
révisé	ED=e
révoquée	6>l7
révoquée _ #	8?i:
révoquée le	8?i:
révoquée le #	8?i:
rééditée	=7j@
rôle	:@9r
rôle _ #	@J>h
rôle _ exécutoire	DGJa
rôle rendu	DGJa
rôle rendu exécutoire	DGJa
rückforderungsbeleg	?aYD
rückfragen	HD;d
rückgabe	8;h>
rückgeld	r=7.
rücklastschrift	-*p7
rücklastschrift #	C>k5
rücklastschrift _ #	:4u+
rücklastschrift _ deckung	DGa?
rücklastschrift mangel	DGa?
rücklastschrift mangel deckung	DGa?
rücklastschrift vom	A>l3
rücklastschrift vom #	A>l3
rücklastschriftgebühr	+;~"
rücklastschriftgebühr _ #	?Wd5
rückmeldefrist	aF:H
rückmeldung	;>]Q
rückseite	I5QX
rückstand	;9Ja
rückstand _ #	?>YN
rückstand beträgt	FL@_
rückstand beträgt #	FL@_
rückstand von	D?c?
rückstand von #	D?c?
rückzahlung	9Eh7
s	L89p
s #	M3G]
s _ #	:^7d
s _ a	>?[L
s _ c	CADa
s _ p	ZF@T
s a	37Sj
s l	[80]
s n	CADa
s n c	CADa
s p	>>[M
s p a	>?[L
s ¤	<F;m
s ¤ #	=F=k
s'en	]F;X
s'il	5AFg
s'occupe	d>>>
s'occupe _ tout	d>>>
s'occupe de	d>>>
s'occupe de tout	d>>>
s'élève	DHBa
s'élève _ #	DHBa
s'élève à	DHBa
s'élève à #	DHBa
sa	N1Ka
sa charge	lBA/
sabato	AD:g
sabato #	EGBa
sacco	AEFa
sache	BB@a
sachen	>=;d
sachspende	.v1-
sagl	B@Bc
said	6;An
saint	86:n
sainte	==>h
saisie	UU?V
saisie administrative	dK=@
saisir	HG=c
saison	:79p
saison #	CEEe
sala	;76o
salaire	^<Q@
salaire de	dI@<
salaire paie	_K@D
salari	q9=8
salari _ #	iB8:
salari _ mogelijk	=GeB
salari niet	=GeB
salari niet mogelijk	=GeB
salari van	bJC@
salario	d<<C
salarié	_@O<
salda	s?:+
salda _ cuenta	cHE-
salda la	lB@"
salda la cuenta	cHE-
saldada	~:))
saldare	*;gI
saldare _ #	GMDb
saldare entro	KK<e
saldata	l3O,
saldata grazie	THU5
saldata non	dF=L
saldate	kG5M
saldato	n=A9
saldiert	uD4.
saldo	]8VE
saldo #	-GiH
saldo :	^3^9
saldo : #	0Ee>
saldo : ¤	*J[U
saldo _ #	")w9
saldo _ :	N4u"
saldo _ consegna	4Ml:
saldo _ de	I]Y)
saldo _ el	hG9>
saldo _ favor	R;YB
saldo _ il	a<CJ
saldo _ la	^F:U
saldo _ nostro	<9M[
saldo _ nuestro	8BXP
saldo _ ons	@EYL
saldo _ presente	YC[3
saldo _ su	U];9
saldo _ unseren	;6TU
saldo _ uw	Q=NR
saldo _ versare	3FWV
saldo _ voldoen	SIV7
saldo _ zero	Uf?'
saldo _ ¤	Z5OF
saldo a favor	S=a1
saldo a nostro	<9M[
saldo a nuestro	8BXP
saldo a su	U];9
saldo actual ¤	aKM5
saldo alla	4Ml:
saldo alla consegna	4Ml:
saldo anterior	+7_a
saldo anterior zero	06t-
saldo ausgeglichen	n903
saldo chf	b>@D
saldo chf zero	b>@D
saldo con	jJ=D
saldo da	1EOa
saldo da versare	3FWV
saldo de	:XIV
saldo della	Y3b.
saldo della presente	YC[3
saldo despué	OA].
saldo despué de	PCY2
saldo deudor	a3X/
saldo di	NL<a
saldo dopo	[CI=
saldo dopo il	[CI=
saldo dovuto	Y7[.
saldo dovuto :	PBb+
saldo dovuto ¤	a=LE
saldo en	_EM3
saldo finale	YCX5
saldo in	5?ZS
saldo in ons	@EYL
saldo insuficiente	66i>
saldo na	QCU5
saldo na uw	QCU5
saldo nihil	XVD=
saldo ontoereikend	;:l9
saldo pendiente	SEa6
saldo pendiente :	1Mo8
saldo pendiente zero	fI9G
saldo precedente	8Dk;
saldo precedente ¤	8Dk;
saldo residuo	XBS<
saldo te	B@Df
saldo te voldoen	SIV7
saldo van	@CM^
saldo zero	k=<=
saldo zu	;6TU
saldo zu unseren	;6TU
saldo ¤ #	24^N
saldo ¤ zero	^RC9
sale	W93k
sale _ #	>FCf
salida	7b2a
salida _ #	ADFf
salió	<JaZ
salle	B<Ad
saludo	D=?c
salut	EECa
salutation	?>Bd
saluti	M64d
salvatore	<=@h
salvo	K@j8
salvo _ fine	GKd7
salvo buon	GKd7
salvo buon fine	GKd7
salón	C?Ce
same _ charg	DFAb
same day	>F^I
same day charg	DFAb
samedi	@<7m
samedi #	FB@g
samen	>:-u
samen _ #	DI?d
samira	B>>e
sample	-~&"
sample bill	:q9,
samstag	DEDa
samt	HF:d
san	61;q
sancion	@BaK
sancionador	?f?;
sanción	FaK>
sanción de	?JDb
sanción se	bL=I
sandra	779l
saneamiento	BBCa
sangesfreunde	^DL?
sangre	B?Bd
sanita	aC[/
sanitaria	<;?g
sanitario	OaR5
sanitario nazionale	bH>D
sankt	AA=c
sans	Aj=J
sans _ :	Da=J
sans _ ;	MK@a
sans _ avis	EC9f
sans _ comptable	JaB?
sans _ de	M:aG
sans _ ni	?E]K
sans autre avis	FD<c
sans effet	E^U6
sans frai	eG4R
sans intervention	fK=>
sans intervention de	fK=>
sans limitation	HAaB
sans limitation de	HAaB
sans objet	;~5"
sans provision	?Ah8
sans règlement	8;aX
sans suite	>kG0
sans ticket	=BPZ
sans valeur	Ej>5
sans valeur comptable	JaB?
santa	898n
santi	EBBa
santé	9=R_
santé solidaire	HGa@
sanzione	1[OG
sanzione confermata	D6g<
sara	F=hA
saranno	P6l8
saranno applicati	LK@^
sarl	=?+s
sarr	CCGb
sarà	S8YM
sarà _ a	@JaO
sarà _ dalla	TGU>
sarà _ dopo	;Ef>
sarà _ il	[G=[
sarà _ in	^>[/
sarà addebitata	aNEE
sarà ripresentato	ZGO=
sarà scalato	SJ[;
sarà scalato dal	SJ[;
sarà trattenuta	XA]3
sat	8W7b
sat #	:>:l
sat # jan	FLCa
sat _ jan	FLCa
satisfecho	bCI9
satisfi	gJA>
saturday	GC?e
sauer	A@Dc
sauf _ franchise	?Oc@
sauf la	?Oc@
sauf la franchise	?Oc@
save	2BZR
save #	>GOV
save _ #	:JdD
save ¤	:JdD
save ¤ #	:JdD
saved	LHi.
saved _ your	SNa<
saved card	eMD?
saved in	_LX7
saved in your	SNa<
saving account	WLY>
say	YE=S
says	8BIb
sbagliato	7j@:
scad	S<7[
scad #	S>8W
scad # #	XD>N
scad _ #	XD>N
scade	+6[Q
scade _ #	8?8o
scade _ :	:Bw(
scade il	/:j>
scade il #	8?8o
scade il :	:Bw(
scadenza	Z:7a
scadenza #	T9AT
scadenza # #	_>ME
scadenza :	KD2[
scadenza : #	KD2[
scadenza _ #	]=LH
scadenza _ :	VM<M
scadenza il	@L]M
scadenza il #	@L]M
scadenza rata	aA9H
scadenza rata :	VM<M
scadenze !	JLc?
scaduta	"/mJ
scaduta _ #	1EDi
scaduta _ non	EFaE
scaduta il	/@?m
scaduta il #	1EDi
scaduto	0;Q_
scaduto _ #	BGFa
scaduto il	BGCb
scaduto il #	BGFa
scalata	s1;1
scalata dal	o:06
scalati	gE>9
scalati dal	cFB=
scalato	l5Y*
scalato _ credito	gB9<
scalato dal	c=N5
scalato dal credito	gB9<
scalato dal suo	^M?M
scale	@=9i
scaliamo	cJD<
scaliamo _ carta	aJE?
scaliamo dalla	aJE?
scaliamo dalla carta	aJE?
scan	8L_I
scan de	@CVS
scan the	ACaD
scan the qr	KN<a
scannen	5@[O
scarico	HMg@
scartata	EYT=
scartata _ sdi	EYT=
sceglie	EIj2
scelto _ in	[GL:
scelto l'addebito	[GL:
scelto l'addebito in	[GL:
schade aan	YI:^
schadenersatz	>:Ga
schadevergoed	=48j
scheck	<>g:
scheck _ nur	DCa?
scheck werden	DCa?
scheck werden nur	DCa?
schedul	d=]3
schedul #	iF4:
schedul # #	aH5C
schedul # february	bKI?
schedul _ #	i@N5
schedul _ date	<LEf
schedul _ february	bKI?
schedul for	gF4>
schedul for #	^K<E
schedul withdrawal	ZCX9
schedul withdrawal #	ZCX9
schedule	6>Ce
schelden	9gI5
schelden we	9gI5
scheldt	Ce<9
scheldt _ de	Ce<9
scheme	P_<?
schijf	CBBb
schildersbedrijf	A@Cd
schilderwerk	DA=d
schlichtungsstelle	H>?c
schlussrechnung	0+u0
schlüsselübergabe	EJk5
schon	h+<S
schon _ :	^M<R
schon _ betrachten	F=YQ
schon _ haben	=Gi7
schon bezahlt	bDGG
schon bezahlt :	^M<R
schon bezahlt haben	=Gi7
schon gezahlt	E<bA
school	N1Ia
school bus	aJA@
school fees	U=:X
school meal	JHh7
school trust	SEX:
schoolreisje	@_BN
schoolreken	V;=Y
schoonmaak	A<<e
schort	<:WR
schort _ betal	>=MZ
schort _ betalingsverplicht	IHg9
schort de	<:US
schort de betal	>=MZ
schreiben	JO=^
schreiben _ als	JBj7
schreiben _ gegenstandslo	B=RU
schreiben _ maschinell	KD:b
schreiben als	?PTM
schreiben als gegenstandslo	B=RU
schreiben bitte	IWV8
schreiben bitte als	JBj7
schreiben wurde	KC7e
schreiben wurde maschinell	KD:b
schreinerei	<>Bf
schriftelijk	7BJc
schriftelijk of	>K^G
schriftelijk te	NH=c
schriftlich	DB8e
schrijf	MJa@
schrijven	u@W"
schrijven _ #	eGD;
schrijven _ af	bEU7
schrijven _ bedrag	NG8[
schrijven _ de	BGj9
schrijven _ elke	cNK>
schrijven _ gewoon	bIBA
schrijven _ het	SK^<
schrijven _ rond	dN>J
schrijven _ vanaf	SMV:
schrijven de	hH?9
schrijven dit	PD9Y
schrijven dit bedrag	IH>a
schrijven het	eG<C
schrijven het bedrag	aLAJ
schrijven we	vCK%
schrijven we elke	cNK>
schrijven we vanaf	BMaA
schrijven wij	KEe/
schrijven wij af	GLa?
schrijven wij het	?McE
schuld :	X>Y1
schuld is	C]9O
schuldeiser	?;;h
schuldeiser :	AA?e
schulden	]79a
schuldig	a57Q
schule	MB?a
schulgeld	<7=k
schuljahr	DC?c
schäden	CF;c
schäden die	FI@_
schön	?A>d
schüler	B@6i
schülerin	>A@e
schülerin :	>A@e
science	D<Ec
scolair	aKM:
scolaire	9<4r
scolarité	=DFc
scolastica	L;Ha
sconto	,AaQ
sconto _ ¤	65m<
sconto zero	65m<
sconto zero ¤	65m<
scoperta	B<M_
scoperto	aFDQ
scorso	aI<K
scout	7?Bl
scratch	@HBc
screen	:DEg
scritto	?:Dd
scrivi	E@F^
scuola	C8Cj
scusiamo	@dI6
scusiamo _ il	BaN9
scusiamo per	BaN9
scusiamo per il	BaN9
sdd	v3l"
sdd _ #	Z?d0
sdd _ attivo	ALb=
sdd a	bM@=
sdd attivo	WKP=
sdd da	FIa@
sdd del	JI^=
sdd del #	JI^=
sdd il	^H@E
sdd il #	^H@E
sdd in	@NbA
sdd insoluto	*=y,
sdd mandato	s;/2
sdd mandato #	eJ@=
sdd non	=Jk2
sdd non attivo	ALb=
sdd respinto	7Daa
sdi	3XSP
se _ #	5JdG
se _ al	_<M?
se _ aparte	;IdA
se _ attivato	2KkH
se _ automáticamente	lL3?
se _ cada	WN9a
se _ cargamo	dMB>
se _ cargar	?LaK
se _ cargaremo	TLU<
se _ cargará	?MRa
se _ cargo	bBI2
se _ chequ	JAr%
se _ cobrado	aOEC
se _ cobrará	a[D?
se _ con	ZF0f
se _ de	pE4@
se _ descontado	[IK@
se _ descontará	gJE:
se _ devolucion	K>F^
se _ el	YHW@
se _ en	E?eI
se _ entro	NNd=
se _ fattura	9IaP
se _ già	)>sA
se _ igual	EAe:
se _ l'addebito	?NIZ
se _ la	Ca^5
se _ nada	Ei@3
se _ non	CD:g
se _ paso	QKa>
se _ por	;TKX
se _ reembolsará	>Ml4
se _ si	=HRV
se _ sin	Fa?G
se _ sola	ZF@K
se _ solo	j[35
se _ un	?FFb
se _ una	@AeB
se _ y	Ca8V
se _ ¤	hM<>
se _ è	E<_M
se abona	5Hk;
se abona en	;Kf>
se abonará	0Eo:
se adeudará	dK@<
se adeudará en	dK@<
se admiten	K>F^
se anula	I@e<
se aplicará un	MK<b
se archiva	DcA=
se archiva el	DcA=
se carga	lE78
se cargan	OJ_9
se cobra	Saa2
se cobra el	IEj5
se cobra igual	EAe:
se cobrará	UaK-
se cobrará en	Q@Z5
se compensa	gI:A
se debita	_>9Q
se debita de	Q><Y
se debitará	hLD;
se deja	FdB<
se deja sin	FdB<
se descontará	[I@Q
se descuenta	]@U6
se descuenta de	_DM:
se desestima	F=eB
se desestima su	F=eB
se devolverá	IKd;
se emitió	Bf?@
se emitió por	CeA@
se encuentra	nK0>
se estima	IY^3
se exige	=Q^8
se exigirá	JJ?a
se factura	J@f:
se fait	8@_L
se girará	_aB9
se ha	C8jC
se ha attivato	2KkH
se ha cobrado	aOEC
se ha descontado	[IK@
se ha già	)>sA
se hace	i?D5
se hace cargo	aBK2
se han	fF?>
se hará	UIW<
se hizo	Ia>L
se il	38aU
se la	D[1c
se le	mU;9
se le cargará	COaC
se le cobrará	a[D?
se le descontará	gJE:
se les	_F6Y
se lo	aEQ?
se lo cargamo	dMB>
se lo cargaremo	eMD<
se lo paso	QKa>
se mantiene	E9eA
se mantiene la	F<bC
se non	:7Pd
se paga	)@qF
se paga al	=IaP
se paga en	3In;
se paga entro	NNd=
se pagan	8MX_
se pagó	_:S2
se pagó el	P=^9
se pasa	aEN?
se pasa por	^HZ.
se pasará al	WJ<R
se pasará por	@BfA
se procederá	DK?a
se pudo	>Dj<
se pudo cargar	?LaK
se renueva	cMBD
se resuelve	DIb?
se retiene	e>N3
se retiene de	e>N3
se retira	Bc:F
se ruega	@I_K
se règle	;Kf<
se règle par	;Kg;
se suspendió	EaM4
se terminant	XGP8
se terminant par	XGP8
season	/aQI
season ticket	>a_-
seat	LA>e
sech	-AW_
sech monate	CKCa
sech teilbeträge	CMh7
sech wochen	GG<a
second	4?7}
second _ on	BLCd
second half	DHBe
second payment	BLCb
seconda	5<Na
seconda _ scaduta	?LaB
seconda rata	0@YW
seconda rata scaduta	?LaB
secondary	7@aI
seconde	Bk2C
seconde fois	Bk2C
secondo	aF8_
secretary	>>Af
secretaría	5=aW
secrétariat	CCAd
section	13Bo
secure	J?b@
security	Q?[F
security benefit	eL;B
security deposit	WJc9
sede	9?X_
see	RrK,
see #	;jA5
see _ #	1s.3
see _ invoice	Gn/4
see _ on	Q<[F
see cn	?d<?
see cn #	?d<?
see credit	EWW>
see overleaf	B;f:
see you	a=4Q
see you on	a@5J
seen	6C?m
sega	AE<g
segreteria	M4JW
segue	7;l2
seguir	>DQZ
seguirà	J=ZY
seguito di	OE]8
segunda	=CBj
segundo	:7Em
segundo _ #	?I<f
segundo pago	;N;k
segundo trimestre	aG;O
segundo vencimiento	?I<f
segundo vencimiento #	?I<f
seguridad	BDCa
seguro #	GH<e
seguro _ cubre	@?d=
seguro _ el	YDT?
seguro _ ha	@MSX
seguro _ la	TG^0
seguro a	aM?U
seguro colectivo	]JQ:
seguro cubre	LBg/
seguro de hogar	XN;[
seguro del	kAD1
seguro del hogar	SGa6
seguro no	78Xa
seguro no cubre	@?d=
seguro paga	ZKL>
según	:I4k
según el	E<@c
sehr	AA=i
sehr _ herr	DFBb
sehr geehrte	FCAc
sehr geehrter	DEAc
sehr geehrter herr	DFBb
sei	?F7j
sei mesi	AG9g
sein	0;<t
seis	9EaJ
seis _ :	HJb@
seit	07Ok
seit #	=?4n
seite	>;Bm
seite #	>;Cm
seite # von	BHLa
seite _ von	BHLa
seizoen	6S?a
sekretariat	<=S[
selber	@>bG
selbst wir	KM?b
selbst zahlen	AIg=
selbstbehalt	I<p*
selbstbehalt _ ihren	FHa@
selbstbehalt zu	FHa@
selbstbehalt zu ihren	FHa@
selbstbeteiligung	^6QC
selbstbeteiligung _ #	5GaG
selbstbeteiligung von	5GaG
selbstbeteiligung von #	5GaG
selbstzahler	+/~#
select	;HaA
self	A=?d
self _ statement	GEEa
self assessment	EBAd
self assessment statement	GEEa
sello	R4QU
sello del	C=SX
sello o	CAf6
selon	aJCN
selon le	_N>U
sem	X]G8
semain	CFFa
semana	@EP]
semester	<CEa
semesterbeitrag	Y=ZA
semestre #	>I@g
semi	BJJa
sempre	U6RK
send	Q=OW
send _ #	KLa@
send _ anyth	bLC;
send _ cheque	a>LI
send _ money	XL<a
send _ other	HJg6
send _ the	L@MX
send _ your	HNb@
send a	iEG7
send a cheque	iFA2
send anyth	aH@W
send cash	4C_Y
send in	INe:
send it by	INaA
send no	aH@C
send payment	bFBF
send the	==[P
send the other	HJg6
send us anyth	bLC;
send you	UC?Y
send ¤	KLa?
send ¤ #	KLa?
senden	9:bI
senden _ ihnen	E<ZQ
senden wir	A;J]
senden wir ihnen	E<ZQ
senior	@>>e
sensi	D@VR
sensi _ #	D@VR
sensi dell'art	D@VR
sensi dell'art #	D@VR
sent	@QRQ
sent #	;@Gd
sent _ #	9@Ic
sent _ payment	FLi4
sent _ the	;;YX
sent _ you	GeD@
sent _ your	Z9SJ
sent at	ICb?
sent this	[I=W
sent to	XV_)
sent to the	DAaC
sent to you	GeD@
senza	;UXI
senza _ di	]B9^
senza commissioni	HLe<
senza pagamento	CKa@
sep	_=:G
sepa	a@Y;
sepa :	_HQ7
sepa _ #	WB.U
sepa _ :	9JRa
sepa _ bitte	DDh8
sepa _ dater	BJc>
sepa _ debit	cM=A
sepa _ del	IOd>
sepa _ hinterlegt	BFp.
sepa _ mandat	gE=9
sepa _ mandate	aLAG
sepa _ mandato	aFCC
sepa _ von	bO@L
sepa _ vorhanden	@FPU
sepa basislastschrift	kA;6
sepa basislastschrift mandat	aFF?
sepa dd	bK<E
sepa dd mandate	aLAG
sepa direct	cM=A
sepa direct debit	cM=A
sepa incasso	gJ=6
sepa invullen	DJb=
sepa lastschrift mandat	bK@@
sepa lastschrift von	bO@L
sepa lastschriftmandat	=CjA
sepa lastschriftmandat vor	XMa2
sepa mandat	/7Ke
sepa mandat bitte	EDi6
sepa mandat hinterlegt	BFp.
sepa mandat vorhanden	@FPU
sepa mandato	aBBC
sepa ref	aFCC
sepa ref mandato	aFCC
sepa rum	fN=A
sepa à	CJd@
sepa à dater	BJc>
separately	24[Y
sept	Se;:
september #	C9+n
september # #	9FBl
september :	1JhG
september _ #	8F@m
september _ december	AHJa
september _ we	eKC>
septembre	8NcE
ser	]BS;
sera	_>IL
sera _ aprè	,<y)
sera _ au	_G8Y
sera _ automatiquement	bM;T
sera _ de	mG?G
sera _ en	kF?3
sera _ et	FI@a
sera _ le	lEC4
sera _ sous	IGh7
sera _ une	9HWQ
sera _ à	_>ES
sera adressé	;INW
sera adressée	7WaD
sera débité	jAG3
sera débité de	lI8?
sera débitée	dFH3
sera débitée de	cMDC
sera facturé	JWX@
sera pas	?aM4
sera portée	bJ?B
sera portée au	bJ?B
sera prélevé	XJT9
sera prélevée	pH@8
sera prélevée le	cKE>
sera prélevée sur	]N@Q
sera remise	C@VQ
sera représenté	_D5W
sera représenté le	gK9C
sera retenue	MH@Y
sera retenue sur	MH@Y
sera résilié	B@RX
serait	EF@c
serena	D<Fb
serez	S[<T
seront	DBBc
seront _ au	OJ@a
seront _ à	^C?N
seront débité	OJa;
seront pas	K[>W
serv	9@Bf
serve	aI9W
servi	cC=A
servi _ solder	cC=A
servi à	cC=A
servi à solder	cC=A
servic	3>Gl
service	G2Hg
service #	]E@K
service # #	BMGd
service :	MJ>]
service _ :	WI>P
service _ la	?ADd
service _ rechnung	WGS?
service _ ¤	BMGb
service charg	4IEm
service charge	<K5l
service de	@BBf
service de la	ACGa
service du	GDaE
service enthalten	WGS?
service enthalten rechnung	WGS?
service on	BMMa
service recouvrement	FF?_
servicekosten :	9DaI
servicio _ #	?FEa
servicio de	@?N^
servicio no	BBg8
servicio social	cCO*
servir	QL^>
servizi	M1aP
servizi di	;@k8
servizi sociali	a@N9
servizio	F6Id
servizio _ nazionale	bH>D
servizio di	G@>b
servizio sanitario	QEU@
servizio sanitario nazionale	bH>D
será	W7_>
será _ como	GH^>
será _ de	aB7V
será _ el	:@o7
será debitada	eNA=
será válido	:Di8
será válido como	GH^>
serán	@IAb
ses	FFDa
sesión	_8c0
session	S7MQ
session #	7CAl
session _ #	CHAe
set	J0XU
set _ #	G@Aa
set _ up	FLf9
set _ your	fE>;
set against	f<R.
set against your	fE>;
set off	D@^K
set one	FLf9
set one up	FLf9
set up	1@ZU
sett	@E?b
settembre	O8]L
settembre :	4GdK
settembre _ #	aK?N
settembre _ pagato	9Jg>
settembre va	9Jg>
settembre va pagato	9Jg>
settl	~1N&
settl #	;_=J
settl ;	X?WH
settl _ #	7JHn
settl _ account	aJ>C
settl _ bank	mGQ+
settl _ full	Y7]5
settl _ further	T2b8
settl _ part	DLb@
settl _ your	aGB?
settl by	s>E-
settl by #	@LJc
settl by bank	mGQ+
settl from	aGB?
settl from your	aGB?
settl in	Y7]5
settl in full	Y7]5
settl its	DLb@
settl its part	DLb@
settl no	W5]:
settl no further	W5]:
settl this	mD88
settl this account	aJ>C
settle	F0r>
settle _ #	EG8i
settle _ bank	ALh7
settle _ by	EJAa
settle at	>Hj5
settle by	7BbF
settle by #	GH<d
settle by bank	ALh7
settle it	H?V[
settle the	4Ek?
settle this	DFf=
settle up	AIBa
settle with	?EbD
settlement	[7?[
settlement _ invoice	V>Y?
settlement of	b;M;
settlement of invoice	V>Y?
settore	DDCb
setzen	@@@f
seul	ID6h
seule	>;jC
seule la	K=k0
seven	CE>e
sevilla	X?>W
sewer	>>N_
sewerage	4?da
sezione	8=4m
señal	L7]J
señal _ #	:HaV
señal _ dejó	]DN;
señal _ el	[G<X
señal entregada	3GQ]
señal pagada	DLa?
señal pagada #	DLa?
señal que	]DN;
señal que dejó	]DN;
señor	?DAc
señora	AE>b
sf	>A=g
sf #	>A=g
sgb	?ZPG
sgb v	?ZPG
sgravata	4l38
sgravio	8ob#
sgravio _ della	Ae@>
sgravio parziale	C?e>
sgravio totale	;u6,
sgravio totale della	Ae@>
shall	Y;2_
shall _ the	CGBa
shall _ to	]L?K
shall not	<GAc
shanti	CBFa
shar	@H?f
share	2@Pf
share _ #	EKBb
share _ remain	KNe:
share _ the	PKd>
share of	;LVV
share of the	;LYR
share the remain	KNe:
she	<>@h
she's	<A<g
shed	BCGa
sheet	J@Cc
sheila	N?C^
shelf	HgF8
shipp	/9aX
shipp _ zero	5;q,
shipp ¤	5;q,
shipp ¤ zero	5;q,
shire	A>8m
shire of	B?Ag
shop	5>Ch
shopp	<F7i
short	;FaO
shortly	aLAO
should	7TYN
should be	:YRI
should have	@HDd
show	7RaD
show #	F?d=
show # nacht	G@e:
show _ #	?9f?
show _ nacht	G@e:
show _ the	RaS=
show you	?^CI
shown	UJ^:
shown _ this	BIbA
shown _ your	ZU?M
shown below	6GeF
shown for	cP>=
shown for your	[UD@
shown on this	BIbA
shri	?=Ae
shut	EJJa
si	%;cd
si _ a	?G_G
si _ alla	9?aO
si _ allo	9G^L
si _ assegni	KFd8
si _ avez	.9z>
si _ con	6JeK
si _ desea	CLaA
si _ di	:QKY
si _ el	9DgD
si _ gli	JK>a
si _ ha	@EVQ
si _ hubiera	H_O9
si _ le	HGaA
si _ lo	HIAa
si _ no	LMf:
si _ paga	ACeC
si _ pagare	OMa?
si _ pagó	CA:f
si _ per	GBBc
si _ rinnovato	>FTU
si _ règlement	F:WO
si _ te	GG=d
si _ êtes	5HmE
si accettano	J9m5
si accettano assegni	KFd8
si aggiungono	IGa@
si applicano	ML@^
si el	7F^J
si ha	LNn2
si le	I<TS
si liquida	IFj5
si liquida el	IFj5
si lo	AKb>
si no	7U;f
si no paga	ACeC
si paga	-WST
si paga a	@J_E
si paga alla	?@f:
si paga in	>Ki7
si paga la	MO8h
si pagano	:HRV
si prega	<THY
si prega di	<THY
si può pagare	OMa?
si ricordi	HJg6
si rinnova	cIEB
si rivolga	=?>e
si rivolga alla	@JOY
si se	FFCb
si tiene	9Kj@
si tiene el	;MeH
si usted	=Ko5
si votre	24UX
si votre règlement	F:WO
si vous	%;~?
si vous avez	.9z>
si vous êtes	5HmE
si ya	14T^
si ya pagó	CA:f
si è	:];]
si è rinnovato	>FTU
siamo _ posto	I_C=
siamo a	I_<J
siamo a posto	I_C=
sibl	=S8d
sibl discount	Ea<Y
sich	E?La
sich _ #	^KQ<
sich _ den	@DKa
sich _ sie	XCT>
sich bitte	@N_I
sich der	F=c@
sich für	S>VJ
sich für sie	XCT>
sich künftig	GKaA
sich künftig den	GKaA
sich nach	BC>b
sich um	^HQ=
sicherheitsleistung	Q=_B
sichtbar	;55k
side	IAGa
sido	4[Bb
sido _ y	HV?Z
sido anulada	HaCG
sido rechazada	EDb<
sie	EIGb
sie #	=CEd
sie # ¤	>FTV
sie _ #	9<Pa
sie _ als	KY@Z
sie _ am	bE7S
sie _ an	?;dF
sie _ auch	GKCa
sie _ auf	JF=d
sie _ bequeme	DGa?
sie _ betrag	@SUM
sie _ bitte	:<M^
sie _ das	DHcA
sie _ dauerauftrag	@AYK
sie _ deckung	cJC>
sie _ den	97gF
sie _ der	U:a<
sie _ diese	a6aK
sie _ eine	Da@T
sie _ einen	aGF=
sie _ einer	HD@d
sie _ es	DKAa
sie _ für	]UK:
sie _ gezahlt	D9k6
sie _ ihre	D@?d
sie _ im	mC7<
sie _ keine	_<MA
sie _ konto	=Bd@
sie _ kopie	EIaC
sie _ mahnung	C[a2
sie _ mit	=IaV
sie _ nachzahlung	XCT>
sie _ nicht	yI'E
sie _ per	;HDa
sie _ rechnung	8_RG
sie _ schreiben	=aRA
sie _ sich	PA9a
sie _ termin	IIf8
sie _ tragen	7BZS
sie _ uns	Y;@Z
sie _ vernichten	@M]@
sie _ vertrag	LEf;
sie _ von	T_K@
sie _ weiter	FX]9
sie _ zahlen	F=_G
sie _ zu	^C7Y
sie _ zum	HJ4l
sie _ ¤	>FTV
sie ab	>Ck4
sie als	BRf0
sie am #	ED9c
sie auf	Q;LS
sie bei	O=KV
sie bei der	Y?NE
sie bequem	6DNc
sie bezahlen	:6Bd
sie bis	IIEa
sie bis zum	NN>b
sie bitte an	HNf:
sie bitte noch	JOaC
sie bitte vernichten	@M]@
sie brauchen	k>3K
sie brauchen nicht	mC5>
sie das bequeme	DGa?
sie den	8=ZU
sie den betrag	@A[N
sie die	59If
sie die rechnung	EEk9
sie dies	@YJO
sie dies schreiben	@ZPF
sie diese	-VSX
sie diese mahnung	KIb@
sie diese rechnung	8YKU
sie direkt	VBa2
sie ein	IMp0
sie eine	3Dl=
sie eine kopie	EIaC
sie einen	:DaL
sie entstehen	f==F
sie entstehen keine	f==F
sie erhalten	Lf:D
sie erhalten eine	Lb?E
sie es	D?Ea
sie es bitte	G?J[
sie für deckung	cJC>
sie haben	VK6^
sie haben im	hIC6
sie haben zu	AHAb
sie ihn bitte	HLbA
sie ihr	:Cl5
sie ihr konto	=Cg:
sie ihre	A^S8
sie in	RH5e
sie ist	^Q,[
sie keine	_CU5
sie kostenlo	?_S9
sie können	F@g>
sie mir	MO<d
sie mit	?HJ[
sie müssen	fJ<>
sie müssen nicht	hK94
sie nach	<BQX
sie nach der	BLaF
sie nehmen	[AQ5
sie nehmen am	eG;@
sie nicht	c^9J
sie nicht von	L>K[
sie nicht zu	gH=;
sie nur	W1aB
sie schon	>;l6
sie schon gezahlt	E<bA
sie schulden	a>>P
sie selbst	:ELa
sie sind	Gj<9
sie steuerlich	F=QU
sie uns	I@_J
sie uns den	DDf?
sie uns ein	DIaI
sie uns einen	bH@>
sie unser	FV]6
sie unsere	AgL9
sie unsere mahnung	E]Z7
sie unsere rechnung	Ld<A
sie zahlen	eJ9E
sie zahlen nicht	eJ9E
sie zahlungen	:Mi9
sie zu	7BWX
sie zu tragen	7BZS
sie zum	=C?f
sie über	@?>e
siehe	'd];
siehe _ vom	Ba;I
siehe neue	IdB:
siempre	V98[
siepe	FDCa
siete	^BU?
sig	D4;j
sig ra	P;?a
sign	Z@FN
sign _ for	;JaI
sign up	GJbC
sign up for	;JaI
signant	EKe=
signant _ formulaire	KMa?
signant ce	EKe=
signant ce formulaire	KMa?
signer	CId?
signor	<A<f
signora	>T6e
signora rossi	YMN?
signé _ #	@FBc
signé le	?CBc
signé le #	@FBc
signée	I?<d
signée _ #	_J@H
signée le	_J@H
signée le #	_J@H
sigu	Z>a>
sigue	*6nK
sigue _ pagar	D?l3
sigue pendiente	8E]N
sigue sin	A?fB
sigue sin pagar	D?l3
siguient	;BDa
siguient _ la	DKd@
siguient a	BIdA
siguient a la	DKd@
siguiente	U:WH
siguiente :	aH<T
siguiente _ #	gL<:
siguiente _ de	AEe?
silke	@>Cc
silla	DFFa
sim	VE=W
similar	LK<e
simile	8r:1
simple	0aLJ
simplifiez	AFf?
simplifiez _ la	AFf?
simplifiez vous	AFf?
simplifiez vous la	AFf?
simulación	=m53
simulación _ factura	Bf9;
simulación de	=m53
simulación de factura	Bf9;
sin	BeJC
sin _ #	?@:g
sin _ de	3eZ2
sin _ despué	F>TT
sin _ en	6?l=
sin _ la	Dh:F
sin _ no	FS;T
sin _ por	^c9.
sin _ se	D?]M
sin _ sello	C>UW
sin _ y	KVW@
sin abonar	C>cH
sin adeudo	k27H
sin aviso	?<TW
sin cargo	-n,T
sin compromiso	ET>T
sin coste	M_U<
sin descuento	8HQX
sin deuda	[6l&
sin domiciliar	B:k:
sin efecto	:z;,
sin efecto la	Eh>8
sin el	E>aM
sin interes	>F^O
sin la	F;?f
sin necesidad	GFf;
sin necesidad de	GFf;
sin pagar	/'hT
sin validez	CaV0
sin valor	Dp9.
sin valor de	Lc=D
since	=?Ta
since #	7H8p
since _ bill	IKa@
since _ ¤	]HR<
since admission	]IS:
since admission ¤	]IS:
since last	?GdA
since last bill	IKa@
since the	<L]I
since you	;ES^
sincerely	@>Cb
sind	=MRZ
sind #	O?C[
sind # ¤	HJ?a
sind _ #	FA7k
sind _ im	KLf:
sind _ von	FE8g
sind _ zum	CDb@
sind _ ¤	HJ?a
sind bezahlt	MK8Y
sind bis zum	CDd>
sind gezahlt	aDV/
sind im	2@p.
sind nicht	JWR?
sind noch	JJ?a
sind wir	?:Ha
sind wir nicht	KE?a
sind zu	6D=j
sindacale	aCN8
single	AAFa
singola	BAEb
siniestro	?=_T
sinistre	;L@c
sinistro	W/JN
sinistro #	d0/P
sink	=>>m
sink fund	CC?g
sinon	MBAa
sint	:;<j
siphon	:AFe
sir	EBEd
sirve	C[P<
sistema	:=Hf
sister	CEAe
sit	hI==
sit back	kK=2
site	;?XZ
sito	=CYU
sitt	>JCe
situation	79dL
situazione	<C4m
sitz	EFAa
six	9;Gg
ski	bD;H
skifreizeit	<LC]
skip	;8If
skonto	=CYM
slecht	6Gq-
sleutel	7AY^
slip	CBBe
slip below	ZH;Z
slot	AECe
sluiten	<A:i
sluiten wij	>C>e
small	79Hg
smaltimento	DAEb
smarrito	?Cg8
smc	CGIb
smile	B@Ed
sms	C>La
smt	CABb
sn	=DEg
sn #	CEFc
snow	;@@f
so #	BD>e
so _ #	DHFe
so _ :	CKd=
so _ bill	AJc>
so _ can	dF:D
so _ could	HLaB
so _ don't	]Z>D
so _ full	H@bC
so _ have	MFa?
so _ ignore	_a8<
so _ is	_AM@
so _ it	?HDb
so _ money	?LaD
so _ need	EKaD
so _ one's	]B=S
so _ pay	=[MP
so _ payment	HbC@
so _ sie	9Ya9
so _ subscription	I]M=
so _ the	[F?O
so _ us	LOb>
so _ wir	M?h7
so _ year's	FWX>
so _ you	=Kk:
so _ your	aMAA
so _ ¤	8aMR
so call	HOaC
so could	DJn3
so could you	DKj7
so don't	;a9a
so far	:=VV
so far :	CKd=
so i	GHBb
so lesen	D_B@
so lesen sie	D_B@
so no	Lf<E
so no payment	HbC@
so please do	XNW:
so please don't	Y[@E
so please ignore	_a8<
so please pay	?IVT
so that	QFa=
so the	4Ym.
so the full	H@bC
so there	[DQ?
so there is	[DQ?
so there's	YTQ>
so this is	^JM6
so this year's	FWX>
so verhindern	>AaC
so verhindern sie	>AaC
so we	=CWU
so we could	HLaB
so we'll	_B7S
so we're	bD@@
so you	fAS0
so you can	eE;A
so you have	NF];
so your	B[X@
so ¤	EIIa
so ¤ #	EIIa
sobald	6=p/
sobre	<?[O
soccorso	DD?a
soccorso stradale	EEFa
social	V,FX
social :	7>_O
social _ #	7BeF
social _ benefit	eL;B
social el	gA7:
social paga	MJ^4
social security	PIY:
social security benefit	eL;B
sociale	U.YI
sociale #	P?HT
sociale # incassata	bJ]3
sociale _ :	-@mA
sociale _ incassata	bJ]3
sociale applicato	^MJ9
sociale il	?Ig9
sociali	^<LF
sociaux	>b8G
society	8OJa
society _ pay	CNbH
society to	CNbH
society to pay	CNbH
società	a?4O
socio	=]KP
socio #	96=n
socio :	F9O^
socio : el	[CU:
socio _ de	B[Z<
socio _ el	[CU:
socio _ honor	EaC@
socio _ quota	ZY@A
socio con	BEaH
socio de	EaC@
socio de honor	EaC@
socio onorario	@h:6
socio sin	E:g?
sociétaire	D?Ff
société	Q?J[
sofa	?GIb
sofern	BHg=
sofern der	HHc>
sofern sie	DNaE
sofort	1)r;
sofort fällig	>5cF
soggiorno _ carico	ZHS=
soggiorno a	ZHS=
soggiorno a carico	ZHS=
soglia	?c:Q
sohn	@@Ae
soin	?1Na
soir	>BDe
soit	=M9k
soit #	@Q;e
soit # ¤	FR>a
soit _ #	ALGa
soit _ ¤	FR>a
sol	GJDa
sola	]R;D
solange	CCAc
sold	8^NM
sold _ #	<cCB
solde	VQT>
solde #	,DZ]
solde # #	=HCg
solde # ¤	4KcL
solde _ :	D"r*
solde _ dû	N>OS
solde _ immédiatement	H=d>
solde _ la	:Gk6
solde _ le	K<6e
solde _ notre	B;PV
solde _ paiement	[IQ>
solde _ payer	S9]?
solde _ règlement	XAT3
solde _ régler	IN_@
solde _ votre	R:a'
solde _ à	2LDe
solde antérieur	+*aY
solde antérieur :	03s7
solde aprè	e;O(
solde aprè paiement	[IQ>
solde aprè règlement	XAT3
solde de	OaW5
solde de #	0aUC
solde de votre	PHZ1
solde devient	JBb@
solde dû	TB0d
solde en	@7VP
solde en notre	B;PV
solde exigible	;.fK
solde nul	mA06
solde précédent	//dO
solde reporté	G>Aa
solde restant	c)3c
solde restant dû	N>OS
solde zero	fC:E
solde zero ¤	fC:E
solde à	G4o.
solde à la	:Gk6
solde à payer	S9]?
solde à régler	IN_@
solde à votre	3?o9
solder	H@g0
solder cette	cC=A
soldé	~.."
soldé _ #	b@?B
soldé par	e<:=
soldée	tC7)
soldée par	eX;,
soldée vous	a>[G
soler	CCGb
solfège	>J_G
soli	CaAD
soli _ doganali	CaAD
soli fini	CaAD
soli fini doganali	CaAD
solicitada	9;YQ
solicitor	:?Eb
solicitud	LCd:
solicitud de	=Nb@
solidaire	HGa@
solidaritätszuschlag	B>Dd
solito	aF>K
sollecito	#FOa
sollecito _ #	A>9h
sollecito _ il	A9_Q
sollecito _ pagamento	>B_D
sollecito del	IHCa
sollecito del #	IHCa
sollecito di	>B_D
sollecito di pagamento	>B_D
sollten	=7cI
sollten _ bereit	JCn/
sollten _ den	JCh=
sollten sie	>8l>
sollten sie bereit	JCn/
sollten sie den	JCh=
solo	BbV7
solo #	6D^]
solo _ efecto	AcE=
solo _ informazione	Pa@>
solo _ la	L<fE
solo _ parte	,Es;
solo _ prima	A_H?
solo _ socio	=Cf=
solo _ su	Na>A
solo a	?aO?
solo a efecto	AcE=
solo come	ZAY6
solo il	aM?J
solo informativo	]V76
solo para	8pB7
solo para socio	=Cf=
solo per	[d/C
solo per informazione	@bCA
solo questa	GEaB
solo se	7<hH
solo una	CKb@
solo una parte	CKb@
soluzione	S?FY
soluzione _ #	[G=L
soluzione _ il	FM?a
soluzione entro	FM?a
soluzione entro il	FM?a
some	5=o4
someth	8MeF
somm	5_DW
somm _ payer	=BSQ
somm à	=BSQ
somm à payer	=BSQ
somma	NZ2X
somma da	;]8W
sommatie	21g<
sommation	CAAb
somme	Q7RP
somme _ avec	bDA@
somme _ débitée	ALaC
somme _ exigible	9=M]
somme _ intervention	aLBB
somme _ le	BC9i
somme _ payer	=KRV
somme _ sur	cJA;
somme _ à	?OUZ
somme _ été	aDGC
somme a	aDGC
somme a été	aDGC
somme compensée	bDA@
somme compensée avec	bDA@
somme de	RKW=
somme de #	QKW=
somme due	)4[K
somme est	S?<b
somme reste	@Gf>
somme sans	aLBB
somme sans intervention	aLBB
somme sera débitée	ALaC
somme sous	LM=b
somme à payer	=KRV
sommersemester	A>Eg
sommersemester #	CDFc
son	I1N]
son #	:D:j
sondern	04bT
sonderumlage	?A@e
sono #	/7jE
sono # ¤	QHc=
sono _ dal	?H_F
sono _ in	i?.Q
sono _ regola	[FQ4
sono _ ¤	QHc=
sono in	[FQ4
sono in regola	[FQ4
sono state	Vi70
sons	79=m
sonst	S>/e
sonst _ wir	FJBa
sont _ compri	LLe9
sont _ en	P_9C
sont _ sous	H>d=
sont _ à	]Fa6
sont de	?EO[
sont exonéré	E6p/
sont pas	HFaD
sont pas compri	LLe9
sont prélevé	KJa8
sont réglé	mL;2
sont à	b@:O
soon	4?ZZ
soon _ your	DEf7
soon as	:B]P
soon as your	DEf7
sooner	FK@b
sopra	O>TN
sopra _ #	?CVV
sopra _ contanti	YHR>
sopra i	?CVV
sopra i #	?CVV
sopra in	YHR>
sopra in contanti	YHR>
sorgen	c@:H
sorgen _ am	fGB9
sorgen sie	c@:H
sorgen sie am	fGB9
sorry	6ZES
sorry _ bill	F^G@
sorry _ your	GGcC
sorry we	BZ?S
sorry we bill	F^G@
sort	L>Ha
sort code	?BR[
sort it	FHFa
sortie	>TK[
sortie au	I_>L
sospende _ di	LK^?
sospende _ pagamento	GDg:
sospende il	GDg:
sospende il pagamento	GDg:
sospende l'obbligo	LK^?
sospende l'obbligo di	LK^?
sospensione	?@TT
sospensione delle	ABk4
sospesa	1AWa
sospeso	_/[2
sostituisce	9@o-
sostituisce _ fattura	K/o<
sostituisce _ n	;2n@
sostituisce _ precedente	9ZR6
sostituisce il	A^J;
sostituisce il precedente	A^J;
sostituisce la	<%~6
sostituisce la fattura	K/o<
sostituisce la n	;2n@
sostituisce la precedente	?CcC
sostituita	5x;*
sostituita _ bolletta	>dE;
sostituita _ fattura	@m?2
sostituita _ n	?bH@
sostituita dalla	5x;*
sostituita dalla bolletta	>dE;
sostituita dalla fattura	@m?2
sostituita dalla n	?bH@
sostitutiva	GLa;
sostituzione	4_5h
sotto	.b4a
sotto la	?b;N
sottoscritto	<FaS
souffrance	9;RY
soumission	?EaA
source	a=d*
source by	aH>A
sous	?RYJ
sous #	=9^K
sous # heur	D:;f
sous _ heur	D:;f
sous _ jour	?A_I
sous garantie	Zg(.
sous huitaine	<Ff@
sous réserve	CEm1
sous total	G:Cb
souscrite	CFGa
soweit	IL@_
soy	?=@c
sozialamt	gJ<<
spa	?::h
sparen	5BcF
sparen _ #	FLaC
sparen _ sich	?Hh9
sparen sie	:Fo4
sparen sie #	FLaC
sparen sie sich	?Hh9
spart	FKb=
spazzacamino	7<Bi
special	7>Sh
special assessment	:CXb
specimen	/{3(
specimen bill	=eB8
specimen not	KaBB
spedita	=aU4
spedito	:8YV
spedito _ #	=9aM
spedito il	;9ZT
spedito il #	=9aM
speed	CGIa
spend	A:=f
sperre	@AXS
sperren	FI;b
sperren wir	FI>a
sperrmüll	FB<e
spesa	L>VR
spesa _ carico	aIB@
spesa _ è	6WcA
spesa a	aIB@
spesa a carico	aIB@
spesa non	5Ve=
spesa non è	6WcA
spesa per	9?Ua
spesa per la	GE@_
spese _ #	K>j/
spese _ :	>LRV
spese _ a	N<g.
spese _ di	V?T9
spese _ diffida	EG@a
spese _ e	>HQ[
spese _ gestione	>JUX
spese _ giustizia	X@V5
spese _ incasso	<Ji<
spese _ insoluto	:_W1
spese _ lite	_8X<
spese _ notifica	DCDa
spese _ saldate	kG75
spese _ stato	VEX<
spese _ ¤	,ApY
spese a	_D>H
spese condominiali	a:KF
spese condominiali #	ZKU;
spese condominiali di	V?T9
spese del	?G@d
spese dello	VEX<
spese dello stato	VEX<
spese di	RZ;W
spese di diffida	EG@a
spese di gestione	>JUX
spese di giustizia	X@V5
spese di lite	_8X<
spese di notifica	DCDa
spese incasso	-EtB
spese incasso ¤	-EtB
spese per	7An3
spese per insoluto	FDc;
spese restano	DEaD
spese straordinarie	Z?N:
spesen	=3fH
spett	B?;f
spett le	B?;f
spetta	:DH^
spital	W@?]
splatnosti	GFEa
split	CG>e
sponsor	p0I2
sponsor's	DZ[>
sport	f2X7
sport _ ¤	?LaE
sportello	X<V>
sportello :	dF<H
spot	?IBc
spread	=IGa
sprechzeiten	GJHa
spring	3::v
spring term	BHDe
spurgo	QHZ7
spät	54eF
spät storniert	>=Fa
spätesten	7@Jb
spätesten #	GM9g
spätesten _ #	?F8l
spätesten am	?H:i
spätesten am #	@H=g
spécimen	2~D"
spécimen _ chèque	CAc@
spécimen de	CAc@
spécimen de chèque	CAc@
squad	a@@M
square	^@@I
sr	;89o
sra	E7Kk
srd	DaGN
srd #	P&YL
srd # kontant	^BY1
srd _ kontant	^BY1
srl	X=7Y
ssa	B@?f
st	C>Gk
st #	=Nf@
st # th	=Nf@
st _ #	ANJa
st _ paid	]NU8
st _ th	=Nf@
st february	@NNb
st half	;LLh
st installment paid	]NU8
st olave's	EIFa
st payment	>MFc
staan quitte	cW:-
staat	Z=FU
staat _ #	7a>S
staat _ de	WD:W
staat _ gemeindesteuern	FHAa
staat _ meer	aL:;
staat _ op	LEb;
staat _ open	O7a@
staat _ ¤	JL9g
staat dan	bNB@
staat het	CJ:g
staat niet	kE13
staat niet meer	aL:;
staat nog	)?]W
staat nog open	->cJ
staat nog ¤	JL9g
staat op	SDX9
staat open	?G_B
staat und	FHAa
staat und gemeindesteuern	FHAa
staat ¤	9c@I
staat ¤ #	9c@I
stad	>AWY
stadlbauer	=>Af
stadt	684q
stadtwerke	<;?i
staff	e75J
staff park	bKH<
stage	0XOX
stall	FCCc
stamp	K7@b
stamp duty	VB@V
stampa	9c=G
stand	QF_=
stand #	0<5t
stand _ #	[H=Q
stand _ is	=Mi7
stand _ receiv	jI:6
stand _ ¤	/@S[
stand at ¤	5IaK
stand charge	;98i
stand order	i@o"
stand order is	=Mi7
stand order receiv	jI:6
start #	@KHd
start _ the	;Lo6
start _ your	CHi:
start with	LGn-
start with the	;Lo6
start with your	CHi:
startgeld	PaU0
startgeld wird	VH[:
stata _ il	KBa?
stata _ per	D]M;
stata addebitata	^;N=
stata annullata	@_>V
stata incassata	X=T7
stata pagata	Q2SO
stata revocata	ACe@
stata rifiutata	5Dl=
state	J^2M
statement _ #	WX/J
statement _ :	@JEe
statement _ account	D:>h
statement _ ¤	HCk5
statement balance	UI?[
statement clos	GGGa
statement date	9A=t
statement date #	CKNa
statement date :	AMIf
statement for	7^AH
statement is	V<QJ
statement no	Ac=?
statement no #	Ac=?
statement of	aW3G
statement of #	e<A=
statement of account	D:>h
station	BAGa
stationnement	=B=g
stato	OR^7
stato :	UZa"
stato : annullata	Eb:H
stato : eliminata	:g6=
stato _ annullata	Eb:H
stato _ dal	XY<H
stato _ dalla	ZBV9
stato _ eliminata	:g6=
stato _ il	A<cA
stato _ non	;RVO
stato _ per	G_D@
stato archiviato	Ad?C
stato inviato	DSY@
stato prelevato	aH?K
stato respinto	=Fj:
stato respinto dalla	=Fj:
statt	LV4a
statu	BZU;
statu :	Iqa"
statu : annulliert	Ia@J
statu : geannuleerd	F^?E
statu : ingetrokken	G^9F
statu : paid	m819
statu : revers	<f5?
statu : storniert	De=@
statu : void	=j4:
statu _ annulliert	Ia@J
statu _ geannuleerd	F^?E
statu _ ingetrokken	G^9F
statu _ paid	m819
statu _ revers	<f5?
statu _ storniert	De=@
statu _ void	=j4:
statut	XVY+
statut :	UXX-
statut : annulé	?g;C
statut : annulée	Df;I
statut _ annulé	?g;C
statut _ annulée	Df;I
statut _ la	]EK:
statut de	]EK:
statut de la	]EK:
stavolta	=HaI
stay _ us	BIGa
stay with	BIGa
stay with us	BIGa
std	;R<[
std _ #	EV?Q
std à	CV?R
std à #	EV?Q
steht	)7_Z
steht aus	<AeB
steht unten	:BaT
stellen	;:Oa
stellen wir	?A]R
stellplatz	<D=g
stellplatz #	BJGa
stempel	]G@I
step	=F>i
sterbegeldversicherung	[IO=
sterilizzazione	X;SH
stern	B>Ce
stessa	9Lf@
stesso	K>^C
stet angeben	IE>b
steuer	1VVO
steuerabzug	:B^M
steuerabzug _ lohn	:B^M
steuerabzug vom	:B^M
steuerabzug vom lohn	:B^M
steueramt	9:?k
steuerlich	F=PV
steuernummer	=EKd
steuernummer #	=FJd
steuernummer # #	=FJd
steuernummer _ #	=EKd
sticker	M?A_
still	:1lM
still _ come	?EMa
still _ on	AL@e
still _ pay	X@UA
still _ to	HIm/
still due	E6n5
still has	IKl1
still has to	IKl1
still open	>KXR
still owe	AKAb
still owing	DK;d
still stand	B7l6
still to	U<UE
still to come	?DP[
still to pay	X@UA
still unpaid	C@aL
stimata	=ULW
stimati	<9h:
stipendio	m3L-
stipendio _ versare	4Am<
stitch	:FIg
stock	A<Cf
stone	?CEd
stop at	CODb
stopgezet	.;a^
stopgezet gelieve	HLd>
stopp	T?SG
stopp _ your	UF[2
stopp from	mH64
stopp from your	eLA;
stopp the	@LJY
stopt	>HdB
stor	<@i=
storage	;;:k
store	U7@T
stornata	2tB0
stornata _ #	>g?8
stornata _ con	Jd:L
stornata il	>g?8
stornata il #	>g?8
stornata in	>NlB
stornata integralmente	Kh<G
stornato	0[].
stornato _ #	6fJ3
stornato il	6fJ3
stornato il #	6fJ3
stornato la	@7jA
storneringskosten	/@^R
storneringskosten _ #	42y#
storneringskosten ¤	C>f;
storneringskosten ¤ #	C>f;
storniert	H]]2
storniert #	>gI,
storniert # ¤	M?dC
storniert _ #	,UON
storniert _ entstehen	KaEC
storniert _ ¤	M?dC
storniert am	.Y-V
storniert am #	.Y-V
storniert der	G@j5
storniert es	JS[9
storniert es entstehen	KaEC
stornierte	E<eG
stornierte rechnung	E<eG
stornierung	KAcB
storno	9rK"
storno _ #	BDi2
storno _ fattura	KaA?
storno _ rechnung	Md;C
storno totale	Ld?A
storno totale fattura	L]G@
storno zu	Md;C
storno zu rechnung	Md;C
stornogebühr	6)}#
stornogebühr #	C8l3
stornogebühr _ #	H<g@
stornokosten	33aU
stornorechnung	@u50
stornorechnung _ #	GaEA
stornorechnung _ re	IaE@
stornorechnung _ rechnung	IbCA
stornorechnung zu	Bq:2
stornorechnung zu #	GaEA
stornorechnung zu re	IaE@
stornorechnung zu rechnung	IbCA
stort	_8HM
stort het	a;Y?
storten	.5s:
storten _ #	FI8i
storten tegen #	JL@a
storten voor	IL>b
storten voor #	IL>b
storten wij	KLh6
str	ACFd
str #	ACFd
strada	G?>a
stradale	EEFa
strafe	DW>_
straight	eBEA
straight _ us	eKJ5
straight to	eKJ5
straight to us	eKJ5
stralciato	1s.1
straordinarie	Z?N:
strata	_D:N
strata _ #	AGFa
strata levy	gI=>
strata plan	AGFa
strata plan #	AGFa
straßenreinigung	79?l
street	;>=m
stretch	KLg7
stretch to	KLg7
strictly	?@_G
strictly #	BCaA
strictly # days	BCaA
strictly _ days	BCaA
string	@CEa
strippenkaart	U3r(
strom	-7>w
stroom	4?7l
struck	8a<P
struck off	C?Cb
struck out	=dB;
structurée	>GaU
structurée :	FMGa
structurée : #	FMGa
structurée _ #	CJFf
struttura	S?c.
struttura e	<IcG
stub	=;XO
stub _ payment	E?RS
stub with	><^I
stub with payment	E?RS
student	T?PQ
student #	>E?f
student :	>K=h
student _ #	AIDd
student _ company	_IL:
student copy	^68W
student finance	OF@Z
student loan	_IL:
student loan company	_IL:
student whose	HOc=
studente	aIO2
studenti	;?aN
studentnummer	A>Cd
studi	N<K[
studi non	HFcD
studierendensekretariat	A@Ec
studierendenwerk	B@Ed
studio	KY3W
studio con	aI@V
studio legale	EDJa
stufe	=ABi
stufe #	?FCe
stunde	19l8
stunden	4_ND
stunden _ abgesagt	IEd:
stunden vorher	IEd:
stunden vorher abgesagt	IEd:
stundung	;=i=
stuur	;@WQ
stuur _ kopie	GJc>
stuur een	GJc>
stuur een kopie	GJc>
stuur het	FJr,
stuur je	KNa?
stuurt	@DaJ
style	EA:d
stérilisation	XF@Z
stück	C@Gb
su # :	OJX:
su _ #	.ia;
su _ ;	@]R<
su _ a	jE?C
su _ abone	A@k=
su _ al	?Kc?
su _ anterior	1HIe
su _ atenderá	hG7C
su _ bancaria	^H9[
su _ con	D>[M
su _ corriente	aOBI
su _ cubre	YFT@
su _ de	[8IQ
su _ del	?CgC
su _ di	uH%Q
su _ el	HDGa
su _ en	X@NG
su _ es	LF9a
su _ este	cCCB
su _ está	bJBG
su _ factura	3EdO
su _ fija	UA[9
su _ fue	>JV[
su _ gracia	TFY9
su _ ha	CHaF
su _ habitual	fHB9
su _ junto	]M@Q
su _ la	_LW4
su _ le	>MaH
su _ no	BWa2
su _ nos	:GNY
su _ o	@CYM
su _ para	5>o5
su _ periódica	aGF6
su _ permanente	c9G1
su _ por	Dg;<
su _ quedan	aHB?
su _ quedará	FDcK
su _ quedó	:KaT
su _ se	YF=a
su _ sin	i2A0
su _ tiene	OL[;
su _ veterinario	NIZ?
su _ y	ON]5
su archivo	AaK9
su archivo no	K^@J
su aseguradora	R8NP
su aseguradora no	DIaB
su banco	P4SU
su banco ;	CNaH
su banco atenderá	aK?H
su banco el	4AZb
su banco ha	9H[R
su banco no	X9a1
su banco nos	:GNY
su bono	hD4>
su cargo	-4Pe
su carta	S[R(
su carta #	=^a+
su carta di	yI%K
su compañía	ZCW0
su compañía de	^GL8
su comunidad	aKAF
su confianza	BE4d
su consumo :	N@b3
su conto	TCP=
su contrato	EHCa
su cuenta	a>a"
su cuenta :	aN?K
su cuenta a	bO?J
su cuenta bancaria	aN?E
su cuenta corriente	aOBI
su cuenta de	mM=2
su cuenta el	hBB?
su cuenta es	dLC@
su cuenta habitual	cIC<
su cuenta terminada	mO4K
su cuenta tiene	OL[;
su cuota	ZB_0
su cuota de	ZCT<
su cuota en	BNaB
su declaración	PN;a
su deuda	>DRZ
su domiciliación	GHo4
su empresa	^?Z0
su empresa le	?Ne>
su empresa no	@McA
su entidad	aE<U
su entidad atenderá	aI?F
su factura anterior	=NhA
su favor	U];9
su fianza	cGA?
su iban	YF^7
su línea	A@[M
su mandato	;L_V
su número	DBaD
su número de	DBaD
su orden	Y8AZ
su orden permanente	c9G1
su padre	hC<;
su pago !	cNG8
su pago :	GDa4
su pago de	YM:Z
su pago del	2JYa
su pago en	XH>S
su pago gracia	TFY9
su parte	a@/a
su patrón	aHF6
su pedido	]XE=
su pensión	aEO:
su permiso	>I_L
su piso	R>Z7
su plan veterinario	NIZ?
su póliza	M:aB
su questa	_8F9
su recibo	@GSY
su recibo anterior	>MWX
su recurso	D^M<
su saldo a	ZDS9
su seguro	T;]?
su seguro cubre	YFT@
su seguro de	;LT]
su seguro del	SGa6
su seguro no	@?d=
su suscripción	VM>[
su suscripción se	VN@X
su tarjeta #	>g77
su tarjeta :	]NR9
su tarjeta el	KG;[
su tarjeta ha	CEd=
su totalidad	RZN/
su transferencia	T?TB
su transferencia periódica	aGF6
su vencimiento	hHC3
su vencimiento la	aL_4
su visa	mIB-
su última	4C_Q
su último	>NYN
su último pago	>NYN
sua	Z-SJ
sua _ a	pE07
sua _ contabile	dG@C
sua _ di	S>QS
sua _ e	=Kk5
sua _ fattura	9EaQ
sua _ ha	X<RH
sua _ è	8?Pa
sua assicurazione	b>?N
sua banca	fD>M
sua banca e	=Kk5
sua banca ha	<OBb
sua nuora	c;T/
sua pensione	aJAD
sua posizione	U9YE
sua posizione contabile	dG@C
sua richiesta	D:Ja
sua ultima	8Il2
sub	J@?_
subito	<:Ma
subject	79Jd
subject :	=@=f
subject _ a	GFf;
subject to	?@YS
subject to a	GFf;
submitt	d5=C
submitt #	<FHd
submitt to	k8A2
subs	M8OX
subs are	HL@a
subs for	ZGY?
subs for #	aJ[:
subscription	XYN:
subscription _ this	D]S=
subscription _ year	?S]=
subscription for	>aEP
subscription renew	lLB4
subscription this	?S]=
subscription this year	?S]=
subtotaal	:AEg
subvención	>EWX
succession	F>WW
successiva	DOa?
successivo	^I7L
sueldo	H>9b
sueldo y	<?=f
suelta	48r0
suit	;DRa
suite	9aSK
suite _ la	aL9V
suite _ votre	;8m;
suite au	IE=^
suite de	YAT@
suite de la	_L@G
suite à	8P^J
suite à votre	@=g?
suivant	X>KJ
suivant seront	7IUY
suivra	DaAK
sujeto	BABc
sujeto pasivo	BABc
sul	h3>M
sul _ #	;@;i
sul _ :	VOV?
sul _ conto	^FN@
sul _ del	aC=E
sul _ e	@GaQ
sul _ iban	AHb?
sul _ il	dI?>
sul _ it	gLI:
sul conto	Q>TL
sul conto iban	AHb?
sul conto il	dI?>
sul conto it	gLI:
sul retro	<DQ]
sul sito	>EYT
sul suo	dFCG
sul suo conto	dGG?
sulla	t:A2
sulla _ carta	bK:H
sulla _ lasciata	cB=I
sulla _ non	;El6
sulla carta	e>N1
sulla carta lasciata	cB=I
sulla pensione	hAK4
sulla pensione non	=Ij:
sulla sua	_M;L
sulla sua carta	_M;L
sullo	fA;:
sullo stipendio	fA;:
sum	E6S^
sum _ be	@LaJ
sum _ ¤	J??g
sum in	XJO@
sum in cash	XJO@
sum is	BJaE
sum will	dM=D
suma	1<Hf
suma a	:Kf@
suministro	Z7JQ
summary	6eEK
summe	LS(b
summe #	8f:@
summe _ #	?IDc
summe eur	?8Di
summer	8:<o
summer term	HLEa
summon	EMEb
sunday	??<k
sunday _ #	AIMb
sunny	B?Bd
sunny tour	EBFa
suo _ :	8^aI
suo _ a	dN<K
suo _ corrente	cJC@
suo _ il	[J<T
suo _ non	DSV:
suo _ per	6Ga[
suo _ restano	AKaB
suo _ ricorrente	[LT5
suo _ ¤	DEe<
suo archivio	He:F
suo assegno	VEU=
suo bonifico	UB[8
suo bonifico a	dN<K
suo bonifico per	7L^[
suo bonifico ricorrente	[LT5
suo carico	<:XU
suo carico :	>L]I
suo carico ¤	DEe<
suo conto	jCF;
suo conto corrente	cJC@
suo conto è	R@W@
suo credito	U2[4
suo credito copre	cJ>L
suo credito restano	AKaB
suo debito	YF4]
suo debito è	?GDa
suo marito	WD@U
suo ordine	HY=Z
suo pagamento	YGV.
suo versamento	KFY=
suoi	a=FE
suoi _ non	1B_U
suoi _ sono	fG@9
suoi pagamenti	[FQ4
suoi pagamenti non	3KiA
suoi pagamenti sono	fG@9
supera	[G8b
superficie	CBBe
superior	><bE
supersed	2Vp"
supersed _ #	4&x-
supersed _ invoice	E^W;
supersed by	>v+1
supersed by invoice	Gd<?
supplement	a2FU
supply	39:s
supplément	6:p;
supprimé	/r2/
supprimé par	9g7>
supprimée	9q30
sur	fL<F
sur _ #	Gg6F
sur _ avoir	cB@@
sur _ carte	WEX5
sur _ compte	YA;[
sur _ de	R=WK
sur _ dépôt	qF03
sur _ gouv	ELa@
sur _ mois	8>Z_
sur _ n	Bg@<
sur _ paie	_K@D
sur _ pension	b<R1
sur _ portail	TK>Y
sur _ prochaine	FHaB
sur _ reçu	U=[1
sur _ site	:EeD
sur carte	Bc8<
sur cette	L8eA
sur cette facture	L8eA
sur deux	U=[1
sur deux reçu	U=[1
sur facture	cP<)
sur facture #	JbI<
sur facture n	Bg@<
sur la	^L7P
sur la facture	aZ=7
sur le	a?AN
sur le dépôt	mF47
sur le portail	TK>Y
sur les	;7Vd
sur notre	5CgI
sur notre site	:EgB
sur présentation	9?aM
sur présentation de	9?aM
sur salaire	^@V6
sur salaire paie	_K@D
sur simple	I7:g
sur ta	cHC>
sur ta carte	cHC>
sur vos	Q@8]
sur votre	n>?A
sur votre avoir	cB@@
sur votre carte	@Ke<
sur votre compte	_D9S
sur votre dépôt	aL?@
sur votre pension	]=V4
sur votre prochain	UI[:
surcharge	+9Xb
surcharge _ #	DE?e
surcharge ¤	FE@c
surcharge ¤ #	FE@c
sure _ is	bLG?
sure there	bLG?
sure there is	bLG?
sure we	CMc>
surgeon	@DBd
surrender	Cm55
surtaxé	KB>a
sus _ de	c<U8
sus _ recibo	ELaG
sus _ se	C^@H
sus _ y	GJa@
sus alegacion	B_X7
sus dato	CC>e
sus derecho	bAAB
sus pago	LE]2
sus próximo	ELaG
sus próximo recibo	ELaG
suscripción regalo	UFZ/
suscripción se	VN@X
suscrito	XAZ7
suscrito _ pac	[BV9
suscrito a	[BV9
suscrito a pac	[BV9
suspend	B=ZO
suspend _ l'obligation	KFb<
suspend pas l'obligation	KFb<
suspende	B?MY
suspende _ obligación	LHa@
suspende la	LHa@
suspende la obligación	LHa@
suspendió	EaM4
suspendu	=FUU
suspendue	:?[M
suspendue le	@GWO
suspension	<BIb
suspension de	@HaD
suspensión	;?Ib
suspenso	@LYT
sustitución	OBb:
sustituida	<s47
sustituida _ la	Bp:/
sustituida _ otra	DaAC
sustituida por	?t6-
sustituida por la	Bp:/
sustituida por otra	DaAC
sustituye	<@w.
sustituye _ la	??r4
sustituye a	?5u4
sustituye a la	?5u4
sustituye al	@:k;
suva	f;R,
suya :	@NbJ
suya : #	@NbJ
suya _ #	@NbJ
sw	eJA9
sw #	eJA9
sweep	BACb
swept	?EGf
swimm _ the	XL[@
swimm on	XL[@
swimm on the	XL[@
switch	0?Ta
switch _ direct	:IZN
switch off	>@>d
switch to	:I[M
switch to direct	:IZN
symptombezogene	AILc
symptombezogene untersuchung	AILc
syndic	K9Hc
syndic _ paie	S@a9
syndic de	PG>]
syndicat	GI=_
syndicat des	JL@a
syndicu	cC=O
system	??:i
système	^M?S
szf	a@N5
számla	BADe
sábado	;E>h
sábado #	;E>h
säumniszuschlag	>F8h
séanc	;@9l
séanc _ #	FF>c
séance	97bK
sécurité	9>Ua
sécurité sociale	=AW[
séjour	Y:KS
séjour _ #	>G?g
séjour _ en	YGO4
séjour du	EL?g
séjour du #	EL?g
séjour pris	YGO4
séjour pris en	YGO4
sì	a=/^
sólo	:Bl;
söhne	cF:J
süd	>B?d
t	3L<l
t #	E>>i
t _ #	N@[H
t _ v	:d?I
t b	KbI>
t b v	KbI>
t m	M>QQ
t n	?AGd
t n v	?AGd
t w	EdD:
t w v	EdD:
ta	R7/j
ta _ enregistrée	WJa;
ta carte	cFQ<
ta carte enregistrée	WJa;
tab	@HTZ
tabaccheria	ZH3b
table	9C?j
taeg	C;<m
tag	N:SQ
tag _ entlassung	XIR<
tag balance	UJ^>
tag bei	XIR<
tag bei entlassung	XIR<
tage	S?6d
tage _ #	@I=h
tage nach	bGBC
tage netto	4IL_
tage x	FMDa
tage x #	FMDa
tage à	DJCb
tage à #	DJCb
tagen #	MNe:
tagen # %	MNe:
tagen _ %	MNe:
tagen _ abzug	LL-m
tagen _ rechnungsdatum	KOBa
tagen ab	TK?[
tagen nach	IK>d
tagen nach rechnungsdatum	KOBa
tagen netto	MNi8
tagen ohne	KG9i
tagen ohne abzug	LL-m
tagliando	[A=S
taglio	2;Va
taille	;C?h
taille _ haie	BD?e
take _ #	aHS?
take _ by	INa?
take _ money	hFF6
take _ of	]K<P
take _ to	?DVR
take care	]K<P
take care of	]K<P
take it	@EK]
take no	<CcL
take place	=[DX
take the	aEDB
take the money	hFF6
take this	YKX<
take this by	INa?
take your	GJ:h
take ¤	aHa6
take ¤ #	aHa6
taken	}GG#
taken #	~9-%
taken _ #	dB8C
taken _ leav	EGaD
taken _ of	aA;H
taken _ the	U;OM
taken _ your	rA86
taken at	j@D-
taken at the	j@D-
taken automatically	U=XB
taken from	SB?X
taken from the	?GAe
taken from your	dECC
taken off	QLY@
taken off leav	EGaD
taken off the	5HaP
taken off your	kD97
taken on	hDM9
taken on #	fE7?
taken out	fFA:
taken out of	fFA:
tale	@ERa
tale addebito	BIb?
talk	HK>e
talk to	HL?c
taller	JM9e
taller de	G]>L
talon	-;VU
talon #	2B<s
talon _ dessou	IN=c
talon ci	IN=c
talon ci dessou	IN=c
talon détachable	@DWN
talón	>BG]
tamarack	=CIb
también	9>,o
tan	;=;l
tandart	<9;f
tandartspraktijk	A>>e
tandartspraktijk de	CA@c
tanguy	RD>a
tanjong	GGEa
tank	?D?h
tanneur	FKIa
tantièm	:D?l
tantièm _ #	;G@l
tap	AB@e
tard	@IGg
tardar	XF;Q
tardar _ #	5K@p
tardar el	2H?r
tardar el #	8LAl
tarde	;A>h
tardi	;DSa
tardío	:FSa
targa	<@Cl
targa _ #	@CEh
tari	FW>V
tari #	Q==a
tarief	A75q
tarief _ #	AF?h
tarief per	;=?i
tarif	3_HK
tarifa	8W4Y
tarifa #	EBHc
tariff	:9Am
tariffa	<9_H
tariffa agevolata	IG@c
tarihi	EIFa
tarihi :	EIFa
tarihi : #	EIFa
tarihi _ #	EIFa
tarjeta	E@_J
tarjeta #	SaM-
tarjeta # denegada	ACb<
tarjeta # operación	W>P9
tarjeta :	QD[0
tarjeta : activo	gJ6J
tarjeta _ #	a2;R
tarjeta _ :	jG5@
tarjeta _ activo	gJ6J
tarjeta _ caja	^MS*
tarjeta _ del	?Gm1
tarjeta _ denegada	?Ce:
tarjeta _ el	@g/a
tarjeta _ en	U=X=
tarjeta _ la	[M8]
tarjeta _ operación	T;W.
tarjeta _ pasó	?Lg<
tarjeta _ sido	EDb<
tarjeta _ teléfono	EMf;
tarjeta _ terminación	E?Ha
tarjeta _ tiene	_L;S
tarjeta _ ¤	cM?@
tarjeta al	KM>a
tarjeta ante	?Gm1
tarjeta ante del	?Gm1
tarjeta con	aEH:
tarjeta de	;KaM
tarjeta el	TF9R
tarjeta el #	QG:V
tarjeta en	FBBc
tarjeta en caja	^MS*
tarjeta guardada	U7Y,
tarjeta ha	CEd=
tarjeta ha sido	EDb<
tarjeta no	=HCc
tarjeta no pasó	?Lg<
tarjeta o	CLgA
tarjeta por	EMf;
tarjeta por teléfono	EMf;
tarjeta que	eHAC
tarjeta rechazada	:=XT
tarjeta regalo	[EQ6
tarjeta terminación	N7Z5
tarjeta terminación #	N7Z5
tarjeta terminada	WFQ?
tarjeta terminada en	WFQ?
tarjeta visa	aGF:
tarjeta visa #	hJ8<
tasa :	>DMX
tasa : #	>DMX
tasa _ #	9BK]
tasa _ basura	P>ZI
tasa _ en	iB?8
tasa de	K<aP
tasa de basura	P>ZI
tasa por	:]/_
tasa se	6Ej:
tasker	CA@h
tassa	?NJ]
tassa automobilistica	@<Bf
tassa rifiuti	V?MN
tassa rifiuti #	aFT=
tassazione	<e8?
tasse	e.Y6
tasse universitarie	j:D6
tasso	EE=b
tatzeit	AEDa
taux	AA=g
taux de	FCEa
tavole	EDHa
tax	>DPa
tax #	V=LQ
tax # #	DD@a
tax # :	]NU8
tax _ #	BK.o
tax _ for	D[;P
tax _ inv	K^J<
tax _ notice	JG-p
tax _ only	V_@>
tax _ pay	]N@M
tax _ so	VL^;
tax _ to	^B_+
tax bill	A?aE
tax code	]KZ8
tax code so	VL^;
tax demand	GC,q
tax invoice	+>dH
tax invoice #	=T7a
tax invoice inv	K^J<
tax on	OE@W
tax payable	FJ;c
tax purpos	V_@>
tax purpos only	V_@>
tax return	Aa?U
tax rout	XHV<
tax rout to	XHV<
tax still	aF]2
tax still to	aF]2
tax year	EJBa
tax ¤	EF=f
tax ¤ #	EF=f
taxe	G@Hc
taxe #	5@Em
taxe _ this	KNc=
taxe d'habitation	EFBb
taxe fait	CW_@
taxe foncière	5XLN
taxe forward	KNc=
taxe forward this	KNc=
taxe reste	HIg8
taxe scolair	aKM:
taxpayer	3B<o
taxpayer :	GFCb
tb	B?>g
tb #	DCBc
td	=V2]
td #	=V2]
te	@GXV
te _ #	_M7T
te _ aan	,Bs3
te _ afgezegd	@;g<
te _ betaalt	INa<
te _ bij	Q;RN
te _ dan	VM<[
te _ door	a=JH
te _ el	UH@V
te _ geannuleerd	D6j9
te _ het	bGAB
te _ met	?FKa
te _ na	]DP8
te _ naar	HMd?
te _ op	J8>_
te _ pasamo	bJD@
te _ per	:JaG
te _ tegen	>EGb
te _ ten	@H=e
te _ uiterlijk	AKBa
te _ uw	aDFJ
te _ vanaf	MO@_
te _ voor	<C]K
te _ vóór	CBFa
te _ wij	aDR?
te _ zero	_^19
te _ ¤	YZI;
te betalen :	,C[N
te betalen door	a=JH
te betalen na	]DP8
te betalen vóór	GJ6m
te betalen zero	_^19
te betalen ¤	U^J8
te doen	cAM?
te doen het	aGAA
te gaan	?Ji3
te innen	X@S;
te innen bij	X@S;
te la	bD<K
te laag	<MOa
te laat	6+n?
te laat afgezegd	@;g<
te laat dan	JN=b
te laat geannuleerd	D6j9
te laat voor	DHb@
te lo	7bNG
te maken	X?HV
te passen	FKc>
te rekenen	>EP[
te rekenen vanaf	MO@_
te schrijven	OFa@
te storten	46gE
te storten voor	IL>b
te veel	CFm0
te vereffenen	88i@
te vermelden	FC<e
te vervallen	<kA8
te voldoen	J<VP
te voldoen :	aHJ'
te voldoen binnen	LNj6
te voldoen vóór	GCc?
te worden	C@Q_
tea	AE;j
teacher	FFIa
team	101u
tear	?k<8
tear _ up	BdB9
tear this	Df>7
techniek	[><L
tecnico	]7CI
tegemoet	@FN^
tegemoetkom	<[Y7
tegen	J(^V
tegen #	5D0t
tegen # #	?H8i
tegen _ #	5GMf
tegen de	;Ax&
tegen het	k1C9
tegen uiterlijk	MNa@
tegen uiterlijk #	MNa@
tegengeboekt	*y3*
tegengeboekt #	:k@5
tegengeboekt # #	:k@5
tegengeboekt _ #	1s80
tegengeboekt op	9f@<
tegengeboekt op #	9f@<
tegenpartij	cH??
tegenpartij betaalt	aMBG
tego	Z3b5
tego _ uw	k?:3
tego _ verrekend	HLa<
tego _ ¤	[=Q?
tego is	HLa<
tego is verrekend	HLa<
tego van	l9D0
tego van ¤	a=N@
tego verrekend	EKaA
tego vorige	?HIa
teil	73iI
teil der	7Fk8
teil des	FEg6
teilbetrag	=AJh
teilbetrag #	7KY]
teilbetrag # :	:MIh
teilbetrag :	BIAe
teilbetrag : #	BIAe
teilbetrag _ #	BIAe
teilbetrag _ :	:MIh
teilbeträge	=CPY
teilen _ uns	JHa@
teilen sie uns	JHa@
teilgutschrift	EMi8
teilgutschrift _ #	EMi8
teilhabe	dFC;
teilkasko	a<7O
teilnahme	9CfL
teilnahme _ lastschriftverfahren	ALe8
teilnahme am	:Jk4
teilnahme am lastschriftverfahren	ALe8
teilnehmer	<@_R
teilnehmer _ lastschriftverfahren	@Ff;
teilnehmer am	@Ff;
teilnehmer am lastschriftverfahren	@Ff;
teilweise	"8yI
teilzahlung	79j8
tejado	6A<j
tekort	@Aj5
tel	CIJb
tel #	CIJb
tel # #	CIJb
tel _ #	CIJb
telecom	B@Dc
telefon	75If
telefonico	R@VB
telefonisch	CE=f
telefoon	@a9N
telepas	o=2;
telepeaje	LJh5
television	CC?a
television licence	DGAa
telken	SL?T
tell	a?OF
tell _ in	NLaB
tell _ the	IMa@
tell us	V@SI
tell us the	IMa@
telt	4G^M
telt niet	;Z]<
teléfono	9B]S
temp	G7]Q
tempo	ACBc
tempo fino	EKCa
ten	K^2V
ten #	bG>?
ten _ of	AGLa
ten _ op	=D=h
ten _ van	WT@I
ten _ verstuurd	CdD;
ten days	AD8j
ten instalment	<E?e
ten laatste	5<7s
ten laatste op	=D=h
ten laste	Y/GR
ten laste van	a2HM
ten onrechte	:l<6
ten onrechte verstuurd	CdD;
tenancy	d>H?
tenancy deposit	f>T6
tenant	=GNa
tender	b?X7
tendrá	BCAd
tendrán	@JF^
tenemo	A?]H
tenemo su	E@j2
tenerne	L_H>
tenerne conto	L_H>
tenez	5oE,
tenez _ compte	BdK8
tenez pas	BcL8
tenez pas compte	BcL8
tenga	FdP<
tenga _ cuenta	<aOE
tenga _ solo	Ff=7
tenga conto	3eL?
tenga conto solo	Ff=7
tenga en	<aOE
tenga en cuenta	<aOE
tenga la	_KK4
tenga saldo	cC5Z
tengo	=JAd
tenir	<fDJ
tenir _ de	;aTA
tenir compte	<fDJ
tenir compte de	;aTA
tenni	CCEb
tenni club	EEEa
tenth	FJCa
tenuta	h?=Y
tenuto	:BaQ
tenuto a	BLc;
tenzij	8IW_
tenzij u	9J_V
tenía	JH]=
ter _ :	?e?;
ter _ van	=9k5
ter info	_c82
ter informatie	Ka0G
ter vervang	?;l1
ter vervang van	?;l1
tercero	F<YT
teresa	B?Ed
term	O;Bc
term #	3A?o
term : #	:FPX
term : dd	nJ04
term : net	BLHa
term : strictly	BEb?
term _ #	9EM]
term _ been	hF6:
term _ dd	nJ04
term _ net	BLHa
term _ strictly	BEb@
term are	JKEa
term has	b@U/
term iii	BKJa
term's	gIB5
terme	BGCd
termijn	Q.^M
termijn #	Y9UE
termijn # #	NEd>
termijn # van	cB8C
termijn :	:J9n
termijn _ mei	;KKa
termijn _ uiterlijk	>LEe
termijn _ van	cB8C
termijn van	eJ<I
termijnbedrag	WB?X
termijnbedrag _ ¤	AL<e
termijnbedrag op	QLd8
termijnbedrag van	YH>V
termijnbedragen	a;>W
termijnbedragen :	=KSP
termijnbedragen : ¤	=KSP
termijnbedragen _ het	pG/;
termijnbedragen _ ¤	=KSP
termijnen :	@HZO
termijnen : geef	AMaA
termijnen _ #	D/dG
termijnen _ :	hI=@
termijnen _ geef	AMaA
termijnen _ ¤	aF9L
termijnen betaald	II];
termijnen betaald #	II];
termijnen van	fF6H
termijnen van ¤	aF9L
termin	,0jJ
termin _ spät	LId:
termin am	CCe9
termin mehr	FLc>
termin zu	BFh8
termin zu spät	LId:
termina con #	^HN=
terminación	BbXC
terminación #	CbUC
terminada	ZEU7
terminada _ #	ZEU7
terminada en	ZEU7
terminada en #	ZEU7
terminado	K4aC
terminado _ #	VB7]
terminado en	eG8H
terminado en #	eG8H
terminant	ZGN9
terminant _ #	ZGN9
terminant par	ZGN9
terminant par #	ZGN9
termination	?;SR
termination :	LJa>
termination : premium	LJa>
termination _ premium	LJa>
termination charge	E@f8
termine	H69k
termine :	;FMd
termine : #	<LCh
termine _ #	PJ>[
termine _ pagamento	FI<d
termine di	?E6k
termine di pagamento	FI<d
termine ultimo	AL@b
termini	9GUT
terminé	;Ci7
terminó	9=aR
terminó _ #	:AaU
terminó el	:AaU
terminó el #	:AaU
termo	CHAc
termo _ #	CHAc
terpstra	B=Eb
terra	C@C_
terug	IMe=
terug :	Xe85
terug ?	OOa?
terug _ #	V>8X
terug _ de	79jB
terug _ het	>Dh8
terug op	=@QZ
terug van	?Ci9
terug voor	HIi6
terug zodra	<@f@
terugbetal	;=OY
terugbetalen	EC=b
terugboeken	IM^@
teruggaaf	]?Y8
teruggeboekt	,ie2
teruggebracht	=B=e
teruggebracht :	=B=e
teruggedraaid	)pb&
teruggestort	2pD"
terugvragen	IMc<
terza	>D>f
terzo	hED5
terzo pagante	iE>5
tesoriere	6aZ>
tessera	R=DT
test	7G)l
test #	F>Dd
test print	Gk?1
text	P>9c
textform	BA?b
th #	=Nf@
th # th	=Nf@
th _ #	*GZi
th _ it	HNaC
th _ th	=Nf@
th _ usual	aNM@
th and	MOa>
th as	aNM@
th as usual	aNM@
th february #	>IJc
th instalment	BMJa
th january	>HFi
th january #	DLId
th of	aHIA
th or	=Nf@
th or #	=Nf@
than	HDAc
than # #	BKDh
than # days	KI?c
than # hour	HHf;
than # january	JMHa
than _ days	KI?c
than _ hour	HHf;
than _ january	JMHa
than your	HL@^
thank #	RI@Q
thank # #	9OJg
thank _ !	XI9Y
thank _ #	WJ7S
thank _ :	7Ki9
thank _ sum	TEX:
thank _ your	8Jh<
thank _ ¤	GOa?
thank and	ONa=
thank cash	lK?0
thank for	>V1c
thank the	TEX:
thank the sum	TEX:
thank you !	>LDe
thank you :	7Ki9
that	L:5q
that _ #	DG@b
that _ can	KMc<
that _ have	IU?a
that _ is	c?M;
that _ remain	LKa@
that _ ¤	@G8j
that date	?FaG
that is	HKAc
that money	@MaB
that the	ZE:S
that this	a9M;
that we can	KMd;
that's	U@5a
that's #	ANLa
that's _ #	?D?h
that's _ right	aLK=
that's all	aLK=
that's all right	aLK=
that's ¤	BEBd
that's ¤ #	BEBd
the # day	G[Q@
the _ !	a?JL
the _ #	Ka>R
the _ :	+DWW
the _ account	O<UO
the _ amount	;?iA
the _ and	N;_I
the _ are	VE8Z
the _ at	5@An
the _ automatically	0OpE
the _ balance	VVZ6
the _ below	A@j<
the _ bill	^;MH
the _ busines	@MYQ
the _ by	SE9d
the _ cancel	YM^;
the _ charg	AaAJ
the _ clean	_KW6
the _ clear	@C?e
the _ code	@Cc@
the _ come	M>PW
the _ cost	X8HW
the _ council	dIR7
the _ days	=b@G
the _ debit	;GVS
the _ did	CaQ;
the _ direct	jF?1
the _ does	6HiB
the _ door	>GGa
the _ driver's	bHB=
the _ due	]@LK
the _ ended	Ga@P
the _ ending	QB>S
the _ fee	N5o3
the _ fees	DaT=
the _ filing	HZT8
the _ for	N1Qa
the _ fund	GbC>
the _ go	BIKa
the _ has	aEGG
the _ hire	bKH:
the _ hour	E[X?
the _ if	IMAa
the _ in	N=g<
the _ instalment	8JaK
the _ insurance	aLDA
the _ invoice	>aR?
the _ isn't	DL<f
the _ itself	L?d=
the _ just	bNE>
the _ leav	PF<Z
the _ line	FJ?a
the _ list	TC4d
the _ man	BHBd
the _ may	>HWS
the _ money	ELDa
the _ month's	?ObG
the _ music	aFW4
the _ must	HM>d
the _ named	GLa?
the _ not	HB9g
the _ notice	KEa@
the _ number	>E4j
the _ once	BBaD
the _ one	I0ZU
the _ online	INe:
the _ only	=?W[
the _ pass	aJGA
the _ payment	aD1X
the _ pays	bLKA
the _ plan	aLZ<
the _ portal	;Hg:
the _ premium	ZI]<
the _ price	aMK@
the _ rate	bJ;J
the _ remain	FIr-
the _ saved	SNa<
the _ sent	><cE
the _ shall	8G:h
the _ shown	aAX=
the _ side	YMQ?
the _ slip	[F=T
the _ so	]>a/
the _ stand	O2s%
the _ the	ELDa
the _ this	Ya?>
the _ to	7BaS
the _ under	cFC?
the _ until	<JI^
the _ up	^K>S
the _ value	J]>W
the _ visit	KaC@
the _ was	UXU9
the _ way	DMbB
the _ we	aBX?
the _ will	J@I]
the _ year	[A7Z
the _ you	g?EG
the _ ¤	W[0X
the above	cBP:
the above sum	ZGV:
the account is	R7[B
the account stand	YGT9
the amount	]@_5
the amount due	]N:R
the amount has	X>TC
the amount is	NMd=
the amount leav	]MJ@
the amount to	?MPU
the amount you	_M7X
the annual	DMBe
the app	@GRW
the arrear	GNd>
the association	JH=a
the attach	Ib8Y
the back	:<O]
the balance	:O_I
the balance is	<H[U
the balance of	>TIa
the bank	SI6Z
the bar	9V;^
the bill	5:eL
the bin clean	WL[:
the board	<F@j
the book	1E=o
the brace	D];L
the camp	FMBa
the camp cost	FMCa
the car	WbK2
the card	bCT<
the card ending	cLF>
the card on	SLa=
the card saved	SNa<
the card we	dGP5
the card you	bF[-
the caretaker	DG>b
the case	_QO6
the case is	iT3=
the case will	>Gf=
the charg	X1_;
the charge	P<^C
the charge for	^G@J
the check off	YLT?
the cheque	MMa?
the claim	XIY?
the claimant	ALCa
the clean	HLc>
the club	?c?C
the club's	VAW9
the club's account	XAY2
the committee	9]Y:
the company	?N_F
the content	@JK^
the cost	7HWR
the cost of	AJd=
the council	cDV2
the council meet	VKW>
the council pays	dMN<
the counter	YEQ:
the county	eAN:
the county music	aFW4
the course	>Y?a
the court	KaNA
the court may	=KYO
the court on	7fL@
the credit	_;KI
the credit on	Z>S6
the customer	4EiJ
the cut	bFV8
the damage	CRe8
the date shown	PJg3
the debt	FFAa
the deposit	[=OG
the deposit of	LOaA
the desk	V?SJ
the difference	YI^?
the direct debit	;GVS
the draft	?>cC
the draw	@JLa
the due	aH[7
the due date	aH[7
the easiest	HNc=
the easiest way	HNc=
the estate	S[U:
the estate has	_BV;
the exces	aJAH
the executor	7hI0
the family	@Jd>
the fee	W;DY
the fee for	Z@SB
the fee of	JD>c
the final	iJQ3
the final balance	fK==
the financial	FDEa
the fine	aH^6
the fine is	_L@I
the firm you	TLW?
the first instalment	?Le>
the first of	9MGi
the first ¤	KM>Z
the form	CJf<
the form overleaf	EMd=
the front	^K@H
the full	7OXO
the full amount	@9P]
the full balance	DZ^1
the funeral	>[TC
the gate	DI>b
the green	^E@H
the half	]D@L
the hall	MaBB
the handset	DbD?
the holiday	ELBa
the hospital	^CS?
the house	4g1E
the invoice	9;X[
the invoice date	NM4l
the job	FdC7
the last	GX^@
the last month's	?ObG
the last one	D@XO
the late	;QYM
the late fee	C:k9
the late filing	HZT8
the law	CLFa
the list	BFKa
the mandate	VLZ@
the matter	@G@b
the moment	BMcC
the money	U>d<
the money leav	NK>[
the new	fKJ=
the next	cBHC
the next busines	@MYQ
the night	BHAb
the november	BMBa
the original	=^^3
the other driver's	bHB=
the other side	YMQ?
the other ¤	9La_
the overdue	Ab<H
the park	J<bJ
the payment	OJt*
the payment of	_NJ=
the payslip	CIi2
the penalty	@Pf7
the phone	>HZS
the place	G?^F
the plumber's	EGa@
the policy	IW9a
the post	=]a6
the premium	TAn.
the premium of	=Hf<
the price	ZJ_:
the property	FJ6g
the qr	IM<c
the rate	ZIP?
the rate on	ZJQ<
the receipt	CGj4
the regatta	JXT>
the regatta did	JXT>
the remain balance	GMa=
the rent	Q<_F
the rental	TN]=
the repairer	^HK<
the repairer direct	^HK<
the rest	<FL^
the right	<:]O
the right one	H:f=
the right to	>HKa
the same	JR;_
the second	>E>j
the shop	CIHa
the slip	>L^J
the society	B]?O
the student	FIh6
the subscription	CJc>
the sum	BAbC
the sum is	EKb=
the surcharge	5Ji9
the tax	GL9h
the tea	HJAa
the tenant	CLa?
the third	GKCb
the time	@M^H
the tin	HMBa
the toll	KBg;
the total shown	cG<D
the treasurer	@FaI
the trial	Y^C?
the tuition	BEaD
the tuition fee	FHa>
the university	_IK:
the upper	IHaA
the usual	aEFB
the vehicle	ONa@
the visa	aJS:
the visa you	VKU?
the water	@BbO
the way	Z@BN
the whole	aLBI
the whole bill	gH<8
the whole of	XSP?
the work	D_V;
the work is	EaBB
the wrong	C^U8
the year #	aGGD
the year :	5Ki;
the year ¤	[Z9C
the yearly	YK=O
the zoo	EcE>
the ¤	MaCJ
the ¤ #	MaCJ
their	C8Gd
their share	4MkB
them	L=>d
them _ once	KNc=
them at	KNc=
them at once	KNc=
themselv	SA]@
then	;;Lg
then #	BKFe
then # of	DLHa
then _ it	AMbA
then _ of	BKCd
then _ on	ELCa
then claim	:Eg@
then claim it	CMb?
there _ no	=?P[
there _ noth	VXK:
there is	US?O
there is no	DBBa
there is noth	]]*6
there was	6>dH
there was noth	6>dH
there's _ #	@GdB
there's a	DDBe
there's no	F[>Z
there's noth	dGCA
there's ¤	@GdB
there's ¤ #	@GdB
thereafter	K:8e
therefore	1?Lc
these	U;1i
they	I>2h
they're	?ECd
thibodeau	?CGb
thing	^@=P
third	N8G]
third _ payer	UBZ2
third instalment	KE=]
third party	UBZ2
third party payer	UBZ2
this	YUZ1
this _ :	f@%k
this _ ;	@VVJ
this _ ?	DDbD
this _ an	9gCM
this _ and	KdW)
this _ are	jI8:
this _ at	aK?J
this _ be	@EAb
this _ been	aIAC
this _ charg	:;n,
this _ charge	XaL7
this _ direct	UM^>
this _ directly	fG:A
this _ for	H6r/
this _ from	c@JK
this _ has	ca?0
this _ have	dM><
this _ in	g]65
this _ instead	H8PY
this _ invoice	aG?E
this _ is	[WG>
this _ it	jJ89
this _ my	Fc>@
this _ need	JJbE
this _ no	@bM;
this _ notice	Cf>9
this _ now	?EVV
this _ off	EZ^/
this _ on	RYa3
this _ open	8Ed@
this _ payable	@EeA
this _ please	U7[1
this _ replac	C8n2
this _ subscription	FWX>
this _ supersed	B:g<
this _ thank	aL8[
this _ the	L4ZR
this _ through	gF?9
this _ to	R=RM
this _ was	jR<2
this _ what	9CdM
this _ will	hEK<
this _ with	YVW7
this _ within	@KaC
this _ year	RHa8
this _ you	KEaG
this _ your	h8_3
this _ ¤	PJ?_
this account	bDO;
this account in	WW@D
this account with	[IR<
this amount to	cDAF
this amount was	d=>H
this assessment	iL5G
this bill	VR]/
this bill has	Ag9E
this bill in	dF>E
this bill is	MZQ9
this bill please	Y6P@
this bill replac	K?cC
this bill to	9FOY
this bill was	]QC@
this by	9@Qe
this by #	?F7r
this by direct	UM^>
this charge	IZY.
this charge has	>bCE
this copy	Y@TB
this correct	LEb?
this date	IDb?
this debt	EaR4
this debt off	G[W6
this document	<g?<
this doesn't	@IbA
this fee	8Sg+
this half	YEZ4
this half year	SH]6
this invoice	iLN0
this invoice for	Q6a=
this invoice has	bW;@
this invoice in	cS5@
this invoice is	OaK9
this invoice on	TeA3
this invoice replac	B=i5
this invoice supersed	B:f>
this invoice was	ANa@
this is	<GYT
this is a	I6eJ
this is not	RWO:
this is now	?EVV
this is your	:;aL
this letter	A@QX
this money	Kd9C
this month	?aKV
this month's	<9bG
this month's charg	:;n,
this notice	?RB]
this notice is	VG>]
this one	BhU9
this one instead	H8PY
this one yourself	KId@
this one's	=CTT
this order	^HR6
this part	C:f?
this part for	C:f?
this penalty	a]O0
this penalty charge	_K[4
this placement	VKW>
this policy	>?i;
this portion	B6]P
this portion for	B6m>
this premium	[]>?
this property	ZJQ<
this quarter	V3a8
this renewal	;aa3
this rent	aIH>
this slip	BIdA
this statement	b;]/
this statement is	]=U8
this sum will	bM>E
this tariff	AIaB
this term	[AY:
this term has	^BX0
this term's	aLH@
this through	gD:;
this through your	gD:;
this time	QaQ=
this visit	Pa9E
this year's subscription	FWX>
thoma	>=Ai
those	03]U
those who	FG<f
three	LN2b
three _ of	FK@c
three busines	IMc>
three busines days	IMc>
three days	cEL;
three month	CJ@c
through	n:H9
through #	BHAb
through # #	BHAb
through :	PL;[
through _ #	MF:X
through _ bank	bD;J
through _ tax	]KZ8
through _ the	bN@B
through on	gE;?
through on the	bN@B
through payroll	WF^6
through your	]>MH
through your tax	]KZ8
thru	;DEc
thumb	GFIa
thumb garden	GFIa
thur	<JBf
thur _ #	CKFa
thursday	:C:o
thursday #	CHHc
thwaite	FDHa
ti	Z1HV
tick	IFBa
ticket	W=KO
ticket #	D?=k
ticket _ #	.m/<
ticket _ carico	/Fi@
ticket _ per	KEd<
ticket _ à	CLd9
ticket a	/Fi@
ticket a carico	/Fi@
ticket da	ILb>
ticket dovuto	G[M8
ticket modérateur	8@TW
ticket modérateur à	CLd9
tidwell	@;?c
tiempo	FF@a
tien	]4EX
tien _ :	AMaA
tien _ hacer	fF:;
tien _ van	eF=?
tien keer	SK>X
tien que	[;W9
tien que hacer	fF:;
tien termijnen	_CS1
tien termijnen :	AMaA
tien termijnen van	eF=?
tienda	.9Jl
tienda _ conveniencia	;JSZ
tienda de	9FPa
tienda de conveniencia	;JSZ
tiene	]C:Z
tiene #	/AdD
tiene _ hacer	M>OW
tiene _ pagarla	>dB=
tiene _ pagarlo	Ga<O
tiene _ recibo	,DgH
tiene _ saldo	ZJR:
tiene domiciliado	<L^O
tiene domiciliado el	<Mh;
tiene el	9MeN
tiene el recibo	;MeH
tiene que	OZ7X
tiene que hacer	M>OW
tiene que pagarla	>dB=
tiene que pagarlo	Ga<O
tiene un saldo	ZJR:
tienen	3EfS
tienen _ hacer	?MbE
tienen que	4Io?
tienen que hacer	?MbE
tienrittenkaart	]=[2
tier	N;aE
tier _ :	UFV=
tier _ intégral	tF,A
tier _ partiel	<NdC
tier garant	1Fr@
tier garant :	2FnA
tier payant	^=Z)
tier payant :	iI7B
tier payant intégral	tF,A
tier payant partiel	<NdC
tijd	8@UT
tijdig	>@^R
tijdvak	FNCb
tijdvak _ #	FNCb
tikkie	q9N*
tikkie is	[>W=
till	9?3u
tilleul	Z?6W
time _ may	JLe9
time and	IKa?
time of	fAV3
time so	aOAE
time ¤ #	ZJZ>
tin	DI?e
tip	.BiL
tip _ à	BJc>
tip sepa	4GeK
tip sepa à	BJc>
tipo	15YU
tipo de	;7e>
tischlerei	e93G
title	RD<X
title _ the	SF=V
title to	VF@S
title to the	VF@S
titolare	f4G7
titolare del	?GUW
titolo	;F5f
titre _ #	@a>X
titre _ dons	BcB=
titre _ nous	8k8D
titre _ recett	Ec=A
titre _ recette	8Hb4
titre d'information	]SA@
titre de	5R]6
titre de recett	Ec=A
titre de recette	8Hb4
titre des	BcB=
titre des dons	BcB=
titre n	B]>U
titre n #	B]>U
titulaire	a@SC
titulaire _ compte	AGd<
titulaire du	AGd<
titulaire du compte	AGd<
titular	Q-I[
titular :	6<4p
titular _ la	UE]=
titular de	UE]=
titular de la	UE]=
titular del	YE<Y
tjeerd	KF^=
tl	@ILc
to #	4IEv
to # jan	BNIc
to # january	CNNa
to # jun	<KGg
to # march	5LaK
to # september	?KGf
to :	DF@j
to : rose	JKKa
to _ !	dH3N
to _ #	6CW]
to _ about	HFAb
to _ account	l4K5
to _ and	W>3_
to _ are	FK@a
to _ bank	?M]Q
to _ banker	]JS?
to _ bill	CLd@
to _ card	wCF*
to _ club	HcG;
to _ club's	XAY2
to _ collect	iME<
to _ date	LIf:
to _ debit	aGX@
to _ draft	gMA:
to _ ending	P^3H
to _ for	lO>4
to _ from	:J=i
to _ future	=NdG
to _ good	TF>U
to _ if	EDj6
to _ in	@Y?a
to _ includ	CN?d
to _ invoice	Z:]:
to _ it	BPDa
to _ jan	BNIc
to _ january	CNNa
to _ jun	<KGg
to _ lane	KJh9
to _ march	5LaK
to _ my	>NaF
to _ next	@IZN
to _ no	^IG@
to _ not	5Ch<
to _ off	bM:M
to _ office	IG@a
to _ one	FLaE
to _ or	GNDb
to _ paid	+G^W
to _ payment	DIbC
to _ rent	GLa@
to _ rose	JKKa
to _ september	?KGf
to _ settl	;JaG
to _ taken	aM7^
to _ tenant	BJaA
to _ the	6?XZ
to _ to	SM@Z
to _ until	9KdB
to _ up	UHi7
to _ used	FEa@
to _ who	HLaA
to _ with	1HV_
to _ you	9WEW
to _ your	/Rr9
to _ ¤	I[?X
to a	@EVU
to agree	LOAa
to an	GNCa
to and	CN?d
to and includ	CN?d
to avoid	QD6_
to be	a?JP
to be collect	iME<
to be debit	bM@@
to be draft	gMA:
to be in	CLIa
to be paid	+G^W
to be settl	;JaG
to be taken	aM7^
to be used	FEa@
to cancel	_=c:
to cancel your	LJaB
to card	Ka9G
to card ending	Fa9L
to change	>LaF
to charge	AMc=
to clear	EGl4
to collect	??k;
to collect your	=LeB
to collect ¤	5BaF
to collection	3>j8
to come	;DYQ
to customer	=h6D
to date	Z<a8
to do	b<MC
to do a	aLF>
to enroll	IJb>
to follow	<b8C
to friday	LMaB
to get	@I>e
to go	XE;T
to hand	CMb?
to have	/HdY
to have your	?Mf=
to hold	FLCd
to hold the	HNGa
to it	8A^V
to keep	@I@f
to late	IK=d
to make	@LXQ
to master	XHV<
to master account	XHV<
to mastercard	aKF?
to me	JJFa
to medicare	aG@C
to our	>@O[
to our solicitor	JLd;
to parent	Z>X=
to patient	Y7d2
to pay a	@IYQ
to pay by	TGa6
to pay off	bM:M
to pay on	>e=Q
to pay your	TKa?
to pay ¤	Z<;]
to payer	8GcE
to read	Bd?<
to read your	Bd?<
to renew	;HAf
to ring	^M[:
to ring us	^Ma7
to schedule	LNa@
to secure	J?b@
to see	CCBe
to send	aFOG
to set	@Hk5
to set up	HLf7
to settle	]9W:
to settle this	RK_;
to show	@_:Q
to start	KJ=d
to stay	:IbE
to stay on	?IZM
to switch	AMcC
to take	=MFe
to that	KIe=
to that date	LIf:
to the card	pI<1
to the club	HcG;
to the club's	XAY2
to the good	VF@S
to them	@EJ[
to them at	KNc=
to this	W7UM
to this invoice	Z:^9
to us and	_LF@
to us by	CKAg
to us for	INaA
to visa	bMCB
to visa ending	aMCE
to waive	D:g:
to you	OPa8
to you for	aX5?
to you in	?^@O
to you on	YB[@
to your	q6T-
to your account	U;d/
to your bank	?M]Q
to your banker	]JS?
to your card	eEP:
to ¤	CGGa
to ¤ #	CGGa
toca	5FNa
toca _ usted	DKa?
toca a	DKa?
toca a usted	DKa?
toch	C@^E
toda	a;BQ
toda _ cuota	fCD1
toda la	T>MR
toda la cuota	[IR5
today	.2V]
today _ #	CHAc
today _ claim	ACi4
today and	<Fj5
todo	X;A[
todo _ consumo	cGD:
todo _ mese	dL@A
todo _ recibo	>HWW
todo el	VI8a
todo los mese	dL@A
todo los recibo	>HWW
todo pagado	gN<:
todo su	XIO@
todo su consumo	XIO@
toegekend	3kM,
toegepast	^/].
toegezonden	BSi/
toeristenbelast	>>Bh
toernooi	A_K8
toernooi afgelast	A_K8
toeslag	;>hF
toestemm	EKi7
together	a=9L
together with	gMG:
told	9H<j
told us	=J>d
toll	J6N^
toll _ #	?G@b
toll _ ¤	cDT>
toll notice	FK>d
toll of	fG^.
toll of ¤	fG^.
tom the	IYY9
tom your	SNa<
tom's	ZKa3
toma	7@:l
toma de	;F>f
tomador	DV:_
tombe	?d>?
ton	>E:i
toneel	:CEi
toneel #	;GGg
tonelli	a:3J
tonte	_AK;
too	F:]N
too late	aMP<
too low	>Hm4
took	bD5J
took _ #	UL;a
took _ of	aE<G
took care	aE<G
took care of	aE<G
top	W8BU
top #	6?1u
top up	5FaO
topp	aGT:
topp _ automatically	aGT:
topp up	aGT:
topp up automatically	aGT:
tornato	C;p-
tornato insoluto	F@h3
torneo	@RSO
torneo _ suspendió	FSX<
torneo se	FSX<
torneo se suspendió	FSX<
tort	@b;J
tot	.IhH
tot #	7>=s
tot # #	AH;j
tot # januari	CI?g
tot _ #	=C5q
tot _ heden	C@cA
tot _ januari	CI?g
tot de	78r0
tot nihil	<d=?
tot op heden	C@cA
totaal	U,AX
totaal #	nD92
totaal _ :	mBP0
total	HW1c
total #	X*LS
total # #	1=@o
total # :	lHF3
total # ¤	M2SV
total :	W0GS
total : #	Z4ME
total : ¤	>C9j
total _ :	ar%.
total _ by	MN5l
total _ chf	SMb:
total _ due	:C6p
total _ esta	aG?G
total _ facture	EbFA
total _ la	XaF5
total _ n'avez	4jEG
total _ on	aH=F
total _ pagar	O6Cb
total _ parcialmente	KGa?
total _ pay	U?AX
total _ payer	@IFa
total _ verser	C>^N
total _ ¤	IP?d
total _ à	<^>M
total a	QI@_
total a pagar	O6Cb
total amount	9I4q
total amount due	DK?f
total appelé	DCHb
total charge	:HGe
total charge :	:HGe
total chf	B<bD
total chf #	ICd;
total de	Xc9B
total de esta	aG?G
total de la	_aK)
total del	aL7>
total due	h<>@
total due by	MN5l
total due ¤	<J8o
total dû chf	SMb:
total en	?DaN
total for	BGKd
total ht	B:Dc
total now	EA<g
total now due	HE>d
total o	KGa?
total o parcialmente	KGa?
total of	bH?E
total payable	@J@c
total payable :	CMBa
total pedido	JEa:
total pedido #	JEa:
total pendiente	=C6k
total rs	CELf
total shown	cG<D
total sur	;gC>
total sur facture	EbFA
total sur la	@_GG
total to	T@BX
total to pay	U?BW
total ttc	4<Dr
total ttc #	BDHd
total ttc :	?GHc
total vous	4jEG
total vous n'avez	4jEG
total zero	O[@F
total ¤	J4Di
total ¤ #	K:Hb
total à	_4DK
total à payer	@IFa
total à verser	C>^N
totale	5c<V
totale #	=6Ya
totale # :	CLa=
totale # ¤	G@=e
totale :	X=MO
totale _ #	FdX7
totale _ :	CLa=
totale _ cartella	FaF@
totale _ da	DY?[
totale _ n	L]G@
totale _ pagare	W7FR
totale _ ¤	=PMa
totale accordée	;j7=
totale bolletta	D@Ca
totale chf	^=a;
totale chf #	^=a;
totale da	U6DV
totale da pagare	W7FR
totale de	I_D?
totale della	Dj==
totale della cartella	FaF@
totale documento	<ROS
totale documento ¤	DVR7
totale euro	EFFa
totale fattura	@PBY
totale fattura n	L]G@
totale iva	EDHa
totale ordine	JK[@
totale ordine ¤	JK[@
totale ¤	@fBB
totale ¤ #	@fBB
totalidad	Yb=-
totalidad _ la	Bl8<
totalité	eb>%
totalité _ frai	fJ>>
totalité _ le	cE;G
totalité _ loyer	RGW>
totalité de	WX9N
totalité des	iH<;
totalité des frai	fJ>>
totalité du	c;M1
totalité du loyer	RGW>
totalité par	gF7B
totalité par le	cE;G
totalmente	m;7;
toujour	*9jM
tour	2>;q
tous	><;i
tout	_?ER
tout _ de	<<m2
tout _ entraîne	FD>c
tout les	BJj7
tout paiement	<Fh<
tout retard	@>[T
tout seul	KG?_
toute	]4JS
toute _ consommation	lB64
toute _ de	?Bh5
toute demande	KFe7
toute question	DFAa
toute réclamation	CI7i
tovaglie	CAGe
town	:=?n
town council	FDEa
tps	;<=m
tps #	DDAf
tps # %	IIGa
tps _ %	IIGa
tra	?_=U
trabajo	Pe7G
tracciabile	?CJZ
trade	?GYV
traer	@@?c
tragen	0>gE
train	*p-9
train #	8DKj
train _ #	BHLa
traitement	^<:L
tramitada	@<XW
tramitada _ cuota	LGaC
tramitada última	LGaC
tramitada última cuota	LGaC
tramite	sA54
tramite _ il	cDC?
tramite addebito	aLAG
tran	EBCa
tranch	?@@d
tranche	>CEe
tranche _ #	BIKb
tranquila	kC92
tranquillo	hG=8
transacción	c>Y-
transaction	^:ME
transaction #	pI+8
transaktion	CDg5
transazione	j)V(
transazione negata	%6t<
transcurrido	A=L[
transcurrido _ plazo	JJ@_
transcurrido el plazo	JJ@_
transfer	>DHf
transfer #	PI0Z
transfer :	?OAa
transfer _ direct	MK]<
transfer _ one	JIg5
transfer _ ref	UKc7
transfer by	BN:i
transfer no	ALaB
transfer no direct	ALaB
transfer quot	?Lb?
transfer this	HIbA
transfer this one	JIg5
transfer to	@MAe
transfer within	HLi8
transfer within #	HLi8
transferencia	59Ub
transferencia ?	ELi3
transferencia _ del	]Ac/
transferencia _ el	GM;e
transferencia _ la	bJ2]
transferencia a	2K5s
transferencia ante	4Fq2
transferencia ante del	4Fq2
transferencia domiciliación	=Hh7
transferencia el	ZB;P
transferencia no	>KdD
transferencia o	GN7f
transferencia periódica	[BT,
transferencia recibo	=Mj5
transferencia sin	CKaA
transferr	7KZS
transfiera	NE>^
transmettez	FBc?
transmi	]8V>
transmi _ votre	]K?M
transmi au	U9a8
transmi à	[J<R
transmi à votre	]K?M
transmise	?>]L
transport	JG9b
transport _ #	:IKh
transporte	R=Ca
tranter	ABGc
tras	7Hn3
trascorsi	>AcA
trascorsi #	FDf;
trascorsi # giorni	FDf;
trascorsi _ giorni	@Bm4
traslado	Df?8
trasloco	BBaJ
trasporto	B:Na
trasporto e	EC@c
tratamiento	'7k@
tratamiento de	7E6l
trattenuta	m5W"
trattenuta _ busta	UAV7
trattenuta _ pensione	e=O0
trattenuta _ stipendio	bA??
trattenuta _ sua	aJAD
trattenuta dalla	cAF7
trattenuta dalla pensione	]CM:
trattenuta dalla sua	aJAD
trattenuta in	QAa2
trattenuta in busta	UAV7
trattenuta sulla	bAP8
trattenuta sulla pensione	bAP8
trattenuti	iC88
trattenuto	z39)
trattenuto _ busta	fH;?
trattenuto _ caparra	b?BD
trattenuto _ deposito	bI=C
trattenuto _ pensione	fD?9
trattenuto _ stipendio	Y>WA
trattenuto dal	bI=C
trattenuto dal deposito	bI=C
trattenuto dalla	k9<:
trattenuto dalla caparra	b?BD
trattenuto dallo	Y>WA
trattenuto dallo stipendio	Y>WA
trattenuto in	dH;@
trattenuto in busta	dH;@
trattenuto sulla	aJF>
trattenuto sulla pensione	aJF>
travail	P>=a
travaux	1KTa
travaux _ #	:Ag:
travel	X<PM
travel account	[KO=
tre	M9NV
treasurer	1XGR
treat	>]:T
treatment	YX.M
treatment _ #	d=<>
treatment estimate	Ie?<
tree	?@Ac
trekken	9j=5
trekken _ in	=f@9
trekken wij	=f@9
trekken wij in	=f@9
tremblay	B>Fa
trenta	OO=c
trenta giorni	OO=c
treppenhau	?=@h
treppenhau _ #	EDDa
tres	H9>m
tres _ están	RAW9
tres cuota	P?RK
tres cuota están	RAW9
tres mese	<B6k
treviso	==>j
trial ended	HdQ3
tribunal	58Q^
tributaria	CB@c
tributario	DHGb
tributi	;?aW
tributo	?6Wa
tributo _ dovuto	H@j9
tributo provinciale	AC>d
tried	.<aW
tried _ charge	AMc=
tried to	3FaR
tried to charge	AMc=
trier	DC:d
trier vos	FD:c
trim	9<;m
trimestre	M5QZ
trimestre #	:J9n
trimestre :	>MEa
trimestre _ #	7H=g
trimestre _ a	bG8U
trimestre _ la	CFb<
trimestre _ pas	5EaI
trimestre de	5EWX
trinkwasser	>HDb
trip	CL:g
trip _ #	<KKg
trip to	XC@S
tritt	@:W[
troi	E84s
troi _ :	EGAb
troi ans	@EbD
troi fois	PC6g
troisième	T?:a
troisième chèque	YJU?
trombone	>CMa
trop	URa2
trop _ de	[@V8
trop perçu	_9U:
trop perçu de	[@V8
trotz	59Ci
trotz mahnung	:BG_
trotzdem	?@MY
trouverez	@EEa
trova	;C8j
trova in	;E:i
truck	C@@b
trust	a4/[
try	E?9f
try _ card	?OKa
try again	UA>Y
try your	>KGb
tráfico	@9WY
trámite	M@NU
tránsito	8<v3
trägt	V1]?
trägt _ arbeitgeber	dF>@
trägt _ hausverwaltung	LAa8
trägt _ krankenkasse	TIT:
trägt _ pflegekasse	;BSU
trägt der	SGW>
trägt die	L7LY
trägt die pflegekasse	;BSU
trägt ihr	dF>@
trägt ihr arbeitgeber	dF>@
trägt ihre	aFP3
trägt ihre krankenkasse	TIT:
trésor	X??X
trésor _ accompagné	FJaA
trésor _ ou	JN?_
trésor public	X??X
trésor public accompagné	FJaA
trésor public ou	JN?_
trésorerie	KK?a
trésorière	@;Ad
tsa	CDFa
tsv	V@BY
ttc	L04l
ttc #	^D@I
ttc :	:CCd
ttc : #	:CCd
ttc _ #	XB=V
tu	m3-V
tu _ de	:AGe
tu _ el	gMG9
tu banco el	aOJB
tu empresa	dDC:
tu licencia	XFP?
tu peux	JM;d
tu tarjeta	jDZ#
tu visa	^MU?
tua	W:KS
tua _ non	<Ik3
tua carta	[HS8
tua scuola	YLU8
tuesday	=DAl
tuesday # january	EJLb
tuesday _ #	ALFc
tuesday _ january	EJLb
tuin	KC;^
tuin #	BGIa
tuition	]:6X
tuition :	f?3A
tuition _ #	9U@c
tuition _ ¤	XH9Y
tuition fee	ZDZ7
tuition invoice	@QCZ
tuition is	CHCa
tun	mC<8
tunde	FCDb
tuned	:CAi
tuner	BBDb
tuning	8=<j
turismo	CBFb
turn	F8_K
turn _ and	F@[M
turn down	6;fA
turn up	JICa
tus	;<qB
tussen	5<dL
tussenkomst	.9p1
tutela legale	VEV;
tutta	_N@P
tutte	h7@G
tutte _ rate	hH4?
tutte le	m:=4
tutte le rate	hH4?
tutte pagate	:DJ]
tutto	r*<:
tutto _ a	f2IP
tuttora	B?WX
tv	C8Le
tv _ già	MK]:
tv non	HDc?
tv è	VHU8
tv è già	MK]:
tva	J3Gh
tva #	BE@l
tva # %	BE@l
tva _ #	?>Gk
tva _ %	BE@l
tva à	FLIa
tvac	=DKe
tvq	<<<l
tvq #	GEBd
tvq # %	IIFa
tvq _ %	IIFa
tw	W?V:
tw #	W?V:
tw # has	W?V:
tw _ has	W?V:
twee	:8Ma
twee keer	aLE@
twee maanden	ELCa
tweede	80Ls
tweede _ #	NF:Y
tweede termijn	<9dV
tweepersoonskamer	?;Dk
twice	8k5E
twint	l/Y+
twint #	i829
twint _ #	AD@d
twint _ :	i@P.
two	/5Gr
two _ to	:Lf<
two halv	NI@a
type	fU=/
type :	iY6,
typklasse	FI@a
télé	=EBe
téléphone	J?LZ
télépéage	XEi1
término	?CJc
título	1aCP
tú	2=o=
u	>PP]
u #	;CPa
u _ #	0=dL
u _ :	?I?d
u _ aan	<AhB
u _ alleen	[:W=
u _ betaald	9:t-
u _ betaalt	INf7
u _ betalen	P;p.
u _ bij	g1@D
u _ dan	D>6j
u _ de	=@dH
u _ dit	QW:W
u _ dus	^@PA
u _ een	PW].
u _ eerst	EMh5
u _ en	=bG>
u _ geen	c8BJ
u _ gemachtigd	=KhA
u _ het	2=rB
u _ in	@D9f
u _ kwijtscheld	7j:6
u _ laat	JN=b
u _ maakt	LK_<
u _ machtig	J?SS
u _ nog	=@ZN
u _ onrechte	G_D@
u _ ons	^D?P
u _ ook	=AaK
u _ op	:A[Y
u _ over	?_Q;
u _ per	bM<Q
u _ premie	ILd9
u _ reken	1Tk4
u _ restant	LMf;
u _ te	1Qu)
u _ u	aQ=S
u _ uw	6;L_
u _ van	/bIJ
u _ via	eM?A
u _ voor	Q=IY
u _ vóór	LN<d
u _ ¤	MZ]9
u aan	RD?a
u al	e?=J
u alle	?GaH
u apart	CAi8
u bent	]QN0
u bent ons	]HQ>
u betaalde	;IXS
u betaalt	9COa
u betaalt de	9EhF
u betaalt deze	5NjJ
u betaalt eerst	EMh5
u betaalt niet	^KH9
u betaalt via	gM;C
u betaalt zelf	<JTW
u betaalt ¤	BKg<
u bezwaar maakt	LK_<
u bij	F>aE
u bij het	/Gp:
u bijbetalen	MOa?
u binnen	NLaB
u dat	EG@c
u dat niet	IK<a
u de	GOb;
u de premie	ILd9
u de reken	9Aj7
u deze	CAjC
u deze herinner	KDbI
u deze reken	ENaE
u dient	=GaU
u dient deze	>MeD
u dit	FI:g
u een	<ITY
u een aanman	MO>a
u een machtig	@NaF
u geen	9]BP
u geld	MOa?
u geld terug	MOa?
u hebt	J9WN
u hebt ons	LH?a
u heeft de	83YT
u heeft een	e<P4
u heeft geen	f<1V
u heeft ons	eK;C
u heeft uw	=MLZ
u het	9DhE
u het restant	LMf;
u hoeft	cV4G
u hoeft deze	[[7H
u hoeft dus	X@XB
u hoeft niet	hQ7<
u hoeft zelf	aNEG
u in	=V@a
u krijgt	aZ2L
u krijgt deze	d>@D
u krijgt een	@_JK
u krijgt geen	EDi6
u krijgt van	>MFa
u krijgt ¤	aID=
u kunt	4]e5
u kunt deze	GZS8
u kunt ook	BDc<
u maakt	JA:c
u met	XGV>
u moet	;5Ka
u moet de	I8j>
u niet	JJ;e
u niet dan	DD>b
u niet te	<Y[>
u niet voor	_F@J
u nog	@KaK
u nog zelf	CNe>
u nu	NMaA
u ons	E7q*
u ons gemachtigd	=KhA
u ontvangen	U:PQ
u ontvangt	Hd8P
u ontvangt deze	M;<a
u ontvangt een	=]U;
u op	V?PN
u staat	OYR@
u te	I8Ba
u te betalen	W=^<
u te laat	JN=b
u ten	G_D@
u ten onrechte	G_D@
u terug	=AWS
u tot	MJAa
u uw	@ac0
u verhuizen	GG>b
u verhuizen ?	GG>b
u voor	LCaC
u voor de	BLm1
u voortaan	>Kf<
u weer	5GYP
u weggooien	HWW8
u wel betalen	KFa?
u wordt	7:m6
u zelf	1BeJ
u zelf aan	LJe;
u zelf over	@Id=
u ¤	X<DY
u ¤ #	9EM]
ueberweisen	_=a6
uf	RA@W
uf #	9AHj
ufficio	:71u
ufficio crediti	IH>c
uhr _ #	?KHa
uhr im	CIDc
ui	M@E^
ui #	M@E^
uit	EcJ?
uit _ de	JF_:
uit coulance	:n46
uit dan	ENBa
uit de	a98T
uit dienst	;Df>
uit handen	B=g9
uiterlijk	BD,p
uiterlijk #	9J8s
uiterlijk # #	EL9e
uiterlijk # februari	<KBg
uiterlijk # januari	DM:j
uiterlijk _ #	EH0m
uiterlijk _ februari	<KBg
uiterlijk _ januari	DM:j
uiterlijk betalen	CMDc
uiterlijk op	7FNd
uiterlijk op #	:IAk
uiterste	2AEg
uiterste _ :	;NCh
uiterste betaaldatum	5CHb
uiterste betaaldatum :	DNGa
uitgevoerd	=[LD
uitker	fCCF
uitsluitend	DbC>
uitsluitend _ de	DbC>
uitsluitend voor	DbC>
uitsluitend voor de	DbC>
uitstel	@@_I
uitvaart	[I<R
uitvoer	fB=A
uitvoer _ #	fF>;
ultima	5@m=
ultimo	M3XI
ultimo _ registrato	EKg8
ultimo _ utile	?JAb
ultimo giorno	6G7m
ultimo giorno utile	?JAb
ultimo pagamento	EKg8
ultimo pagamento registrato	EKg8
ultimo sollecito	F=^C
um	A?:p
um #	IF>a
um # uhr	CIJa
um _ bis	IK>a
um _ uhr	AFFd
um überweisung	IM@^
umsatzsteuer	=>?d
umseitig	>Ed>
umsätze	=<aN
umzug	FLj7
un	'A[h
un #	;DWR
un # %	;DWR
un _ !	IEi7
un _ %	;DWR
un _ :	^KJ<
un _ ?	D=i<
un _ a	LW8b
un _ di	1B]N
un _ en	1;^_
un _ est	@GEa
un _ et	Ij8=
un _ gratuit	KLd9
un _ in	0Ag=
un _ interac	FLh8
un _ ne	LNaA
un _ no	Hb>J
un _ per	IEg9
un _ y	LGAa
un abono	GCk4
un adeudo	>If;
un altro	R]V4
un an	EE=h
un anno	EI>b
un autre	DLbC
un año	HI;b
un bizum de	IHd<
un bonifico	7@j=
un buraliste	CKAa
un chèque	F6o4
un cobro	IaB;
un délai	LM>a
un ingreso	,Er<
un justificante	f:=>
un justificante de	f:=>
un justificatif	[FX4
un justificatif de	[FX4
un mes	>CDd
un mes de	DICa
un mois	CD@f
un paiement	EJd<
un saludo	LG@a
un sms	?Hg;
un solde	L;Fa
un solde de	:GXP
un spécimen	CAc@
un spécimen de	CAc@
un versement	1BeF
un virement interac	FLh8
un'altra	IT^9
una	.VPa
una _ de	8OQZ
una _ fattura	Ja@F
una _ in	[Ma8
una _ llame	LB?a
una _ recibido	CId;
una _ si	G>Ia
una factura	Au3:
una fattura	Li;<
una nuova	Dh7J
una nuova fattura	Ja@F
una parte	9>iD
una parte de	<FhA
una penale	DJaA
una reclamación	aDL>
una spesa	GLd:
una vez	<;hG
una vez recibido	CId;
una volta	?Ch?
unabhängig	=AGa
unabhängig davon	EE?a
unable	;;m:
unable _ collect	>Me?
unable to	;;m:
unable to collect	>Me?
unbedingt	IK?_
unbezahlt	40w)
unbezahlter	KAaB
unbezahlter beiträge	KAaB
und	F6Fk
und # ¤	9L]L
und _ #	TB3^
und _ :	_A;L
und _ auf	aa7C
und _ binnen	GHaA
und _ den	:Hg=
und _ hier	F;e=
und _ ihre	=Ie=
und _ keine	EY>V
und _ mit	DOGa
und _ ohne	F>RX
und _ sind	dL<I
und _ zahlen	<G]L
und _ zu	?B^H
und _ ¤	9L]L
und aufbewahren	JD_@
und die	X5TN
und gemeindesteuern	FHAa
und gemeindesteuern #	FHAa
und ist	9I[O
und machen	Ac?>
und teilhabe	dFC;
und wird	aP;?
und zwar	LI=d
under	_kD%
under #	V*h4
under # hrs	C;h9
under _ #	TVS?
under _ hrs	C;h9
under our	Cb<@
under rule	K<aE
under rule #	K<aE
under the	a=7W
under your	jF<9
undici	aHC@
undici rate	aHC@
une	3WJa
une _ de	8UWP
une _ des	DLb@
une _ fois	=c5Y
une _ gracieuse	JUW@
une _ la	@Mi8
une _ par	<EZO
une _ sur	?D8h
une _ votre	=J^L
une _ à	K;eA
une année	aHDC
une copie	?=bG
une copie de	?=bG
une facture	4^NK
une fois	;?aL
une fois par	<EZO
une majoration	IC;g
une majoration de	JK?b
une nouvelle	Ad>B
une partie	>Lm2
une partie des	DLb@
une question	DE9e
une question sur	DE>b
une remise	JUW@
une remise gracieuse	JUW@
une réclamation	H@RT
une seconde	Bk2C
une seconde fois	Bk2C
unfallgegner	]FP9
unfallgegner zahlt	JJ^?
ungültig	2{J"
ungültig _ neue	IaE<
ungültig falscher	?f:;
unica	E<I^
unidad	B@?g
union	b88[
union subscription	YLT?
uniquement	8Si3
uniquement le	>7l3
unit	8<9u
unit #	=BCp
unit _ #	DGCd
universal	XF?W
universitarie	j:D6
universiteit	OM_;
university	M6I^
university of	<B>g
universität	W@?W
unles	@<X[
unles _ by	?>d>
unles _ is	<KIf
unles _ pay	;LYU
unles the	>ICg
unles you pay	;LYU
unmittelbar	w<),
unmittelbar _ uns	hI;9
unmittelbar an	fI:;
unmittelbar an uns	eL>=
unmittelbar mit	eGC9
unpaid	/5Y^
unpaid #	@KaD
unpaid # #	@KbC
unpaid _ #	<JWV
unpaid _ are	=?>g
unpaid _ to	DNaL
unpaid after	HM?c
unpaid after #	INAa
uns	W?PP
uns _ an	:Hd@
uns _ betrag	bCIJ
uns _ die	>d8P
uns _ einziehungsauftrag	_ES4
uns _ einzugsermächtigung	ZLL=
uns _ kein	KNp0
uns _ lastschriftmandat	@IXR
uns _ sie	RHW;
uns _ vor	3AWU
uns auf	aIAD
uns auf sie	aIAD
uns bekannten	@LI_
uns bekannten konto	@LI_
uns den	k?Z/
uns den betrag	bCIJ
uns die	=FNa
uns die #	FMb?
uns dies	?EVT
uns ein lastschriftmandat	DMd<
uns einen	cG?F
uns einen einziehungsauftrag	bH@>
uns ihre	ENe<
uns ist	VAa4
uns kein	@FMY
uns keine	[@]*
uns liegt	KNp0
uns liegt kein	KNp0
uns nicht	Y;LP
uns nicht vor	:BRT
unser _ :	BCAc
unser honorar	aEO<
unsere	P:aG
unsere _ als	Kb=E
unsere _ ist	F?aJ
unsere forderung	KM_?
unsere kostennote	aBO7
unsere mahnung	@UZ@
unsere praxi	RF]9
unserem	;A8k
unserem konto	GGBa
unseren	54O^
unseren _ chf	B<q+
unseren gunsten	;6TU
unseren gunsten chf	B<q+
unserer	<:^Q
unserer rechnung	MGa?
unten	37fN
unten _ konto	OM@_
unter	A@Fb
unter _ der	HI:g
unter _ mandatsreferenz	aLFA
unter angabe	GI:h
unter angabe der	HI:g
unter der mandatsreferenz	aLFA
unterbrechung	<<XW
unterlagen	KaN2
unterlagen _ nicht	<cBH
unterlagen aufbewahren	E?aD
unterlagen bitte	<cBH
unterlagen bitte nicht	<cBH
unterlagen keine	Da?K
unterricht	CT=]
unterschrift	W9d<
unterschrift gültig	G?QX
untersuchung	6N=k
untersuchung :	>NNc
untersuchung : #	>NNc
untersuchung _ #	=IKg
until	2<Pe
until #	6F6{
until # march	GNDa
until _ #	SL6a
until _ for	?ANW
until _ have	FIbC
until _ is	UH:Y
until _ march	GNDa
until it is	[N=N
until paid	?ANW
until paid for	?ANW
until the	:FTY
until this	4F_N
until we have	FIbC
unverbindlich	9s--
up #	=BAh
up :	OJd8
up _ #	H@Da
up _ and	@IaJ
up _ autopay	DLj8
up _ date	f?Y,
up _ her	aJD>
up _ please	EHf7
up _ stand	WIa<
up _ the	=FWW
up _ ¤	=MQ_
up a direct	SJc4
up automatically	aGT:
up by	=IR[
up for	:IaL
up for autopay	DLj8
up front	DFAb
up member	[CQ7
up on	UE;Z
up on #	CNJa
up online	ILc=
up the	>@O]
up this	_CY0
up to	a@Y=
up to #	<FRY
up to and	CN?d
up to date	f?Y,
update	<GM_
update _ payment	ELaF
update your	<GM_
update your payment	ELaF
upheld	CaM8
upheld and	G[R:
upi	QFg5
upi mandate	aOFC
upload	FJaA
upon	<B7i
upon receipt	>E:f
upper	@=R^
upper _ for	IHaA
upper left	HHBa
ur	@<Ah
uren	?Z=O
urgence _ #	ELGa
urgencia	AD9i
us	U@TQ
us ;	_H<S
us _ #	>H8t
us _ claim	IMa?
us _ days	MMe;
us _ jan	FL>a
us _ no	fJB:
us _ pay	[L:W
us _ receipt	FGc=
us _ the	W;YA
us _ then	?Fl0
us _ we	KN?a
us _ you	aGY9
us and claim	IMa?
us anyth	bLC;
us at check	VKU?
us direct	kGI)
us directly	dI?A
us first	AHaG
us first then	CMb?
us for	YJc9
us if	LIa@
us noth	iZ?.
us on	JH9d
us or	WKa;
us or go	JNa?
us the	=DVT
us to	9HHb
us when	cMB>
us with	ILj7
us with your	LOa@
us within	NL<e
us within #	OL=d
us you	DOaA
us ¤	5H>k
us ¤ #	5H>k
usage	G><i
usage #	EHKa
usare _ polizza	LGa6
usare la	LGa6
usare la polizza	LGa6
usaremo	gF9A
usaremo _ tarjeta	gF9A
usaremo la	gF9A
usaremo la tarjeta	gF9A
usato	Q9d2
usato differenza	U=^8
uscita	CBEd
usd	PF;^
usd #	PF;^
use	B<ZU
use the	>GVU
use your	HF@b
used	57jJ
used _ payment	FEa@
used for	EEf:
used for payment	FEa@
used up	*Eq6
used ¤	ZKP7
used ¤ #	ZKP7
user	;Y:O
usi	U1h2
usi _ pagopa	AHf8
usi _ polizza	YGP<
usi il	THZ8
usi la	YGP<
usi la polizza	YGP<
using the	NM=b
uso	0a=T
uso doganale	J_C@
ust	8>=p
ust #	HGDa
ust # %	HGDa
ust _ %	HGDa
usted	>0Ub
usted _ en	>JQ[
usted _ la	DFf:
usted _ recibo	B=TV
usted _ transferencia	>El;
usted en	aEQ;
usted la	=Dh<
usted mismo	@Ak6
usted no	aGNJ
usted nos	7Ia]
usted puede	LL?a
usted tiene	]J=M
ustg	?:?g
usual	mA9=
usuario	58aT
usuario #	@FdF
utenza	R>@a
utenza #	?GHc
utenza _ #	BHLa
utile	<IJ_
utilice	G^I@
utiliser	MX[(
utiliser _ bulletin	[AR9
utiliser _ le	7fE:
utiliser le	TC[9
utiliser le bulletin	UCX:
utiliser pour	7fE:
utiliser pour le	7fE:
utilisez	;<m0
utilizzare	_c>'
utilizzare _ bollettino	_CD=
utilizzare _ il	9h<;
utilizzare _ polizza	bK=G
utilizzare il	^CG2
utilizzare il bollettino	_CD=
utilizzare la	bK=G
utilizzare la polizza	bK=G
utilizzare per	9h<;
utilizzare per il	9h<;
utr	@CHd
utr #	@CHd
uur	0SgB
uur _ tevoren	HDaA
uur _ ¤	T?l3
uur van	HDaA
uur van tevoren	HDaA
uur à	LI?b
uur à ¤	LI?b
uw _ !	;G6i
uw _ :	9gKM
uw _ administratie	?UW?
uw _ afgeboekt	m457
uw _ afgeschreven	iM:J
uw _ afschrijven	RCc1
uw _ altijd	FG=c
uw _ betaald	UIS@
uw _ betaalt	c>O3
uw _ betal	1Bt,
uw _ bij	C<^C
uw _ de	>FcL
uw _ dekten	ZCN7
uw _ door	SMX?
uw _ dus	[J@P
uw _ eindigend	VGT?
uw _ en	?7aN
uw _ factuur	1GkL
uw _ gaat	GHd<
uw _ geboekt	aJH>
uw _ geen	eK:>
uw _ gegrond	D[W:
uw _ gestorneerd	?KeA
uw _ graag	=HaR
uw _ heeft	Q>a)
uw _ het	=KVS
uw _ houdt	WK?V
uw _ in	VI9W
uw _ is	NUZ6
uw _ kaart	QA?Y
uw _ niet	6KkB
uw _ nog	>KQV
uw _ of	7GaI
uw _ om	=UPU
uw _ ontvangen	mL1@
uw _ op	KGIa
uw _ overboek	a>J5
uw _ regelt	cGA;
uw _ risico	C=[K
uw _ schort	@@PV
uw _ staat	[LQ;
uw _ te	PA1i
uw _ termijnbedrag	BJAa
uw _ teruggeboekt	?LfA
uw _ u	]F:Q
uw _ van	U9RK
uw _ vergoedt	2;hG
uw _ voert	eE?9
uw _ voldoet	aLAJ
uw _ voor	Z@T8
uw _ werd	?IVU
uw _ worden	J@QX
uw _ wordt	oF3D
uw aandeel	8C>g
uw abonnement	PH>_
uw account	_3]*
uw administratie	6[j'
uw aov	[HP<
uw aow	aJDF
uw bank	RB_?
uw bank gestorneerd	?KeA
uw bank heeft	5?q*
uw bank om	@LL^
uw bank op	BKaF
uw bank regelt	aJD>
uw bank teruggeboekt	?LfA
uw bank voert	eE?9
uw belastingaangifte	<f:@
uw beroep	BaQ9
uw beroep is	D[O=
uw bestell	UW1]
uw bestell is	]Z9D
uw betal	[:IO
uw betal :	8Ek6
uw betal nog	?MaG
uw betal ontvangen	mL1@
uw betal van	^BP,
uw betal voor	[HK>
uw bewindvoerder	l=<.
uw bezwaar	>[S3
uw bezwaar is	F^G=
uw borg	lE2G
uw creditcard	YCV8
uw creditcard eindigend	VGT?
uw creditcard is	ADb@
uw deel	6HP[
uw domiciliër is	XO=^
uw domiciliër werd	?IVU
uw domiciliër wordt	gE@A
uw eigen	9UWH
uw eigen administratie	?UW?
uw eigen risico	C=[K
uw gegeven	:9^O
uw geld	;8jA
uw hospitalisatieverzeker	NHa5
uw huisdierplan	aGP;
uw kaart	G5c,
uw loon of	=LJ[
uw maandbedrag	;cW7
uw machtig	Z@MH
uw machtig is	a>O7
uw meterstand	DE>a
uw nieuwe	5?Ld
uw nieuwe termijnbedrag	BJAa
uw periodieke	a>J5
uw periodieke overboek	a>J5
uw poli	R8NT
uw reken	Y:ZA
uw reken afgeschreven	gM<J
uw reken afschrijven	7Im;
uw reken bij	[L>Z
uw reken geboekt	aJH>
uw reken is	c:K2
uw reken staat	aMAC
uw reken van	9DaP
uw salari	aBO6
uw saldo	]=a0
uw tego	PF_9
uw tego is	HLa<
uw termijnbedrag	RL?Z
uw termijnbedragen	hE;7
uw teruggaaf	]?Y8
uw uitker	fI9E
uw vaste opdracht	RG]>
uw verbruik	BI<c
uw verhuurder	WGW;
uw verzeker	Z[9I
uw verzeker is	C^<N
uw verzekeraar heeft	IH]@
uw verzekeraar vergoedt	=As(
uw verzoek	@Qc9
uw voorschotten	WEP<
uw voorschotten dekten	WEP<
uw vorige factuur	7KdQ
uw waarborgsom	lE4:
uw werkgever	mAH(
uw werkgever betaalt	]JH?
uw werkgever houdt	aN?J
uw woning	<AaS
uw ziekenfond	=LdD
uw zoon	a?R0
uw zorgkosten	ERa7
uw zorgverzekeraar	W5MO
uw zorgverzekeraar heeft	[HK@
uw zorgverzekeraar u	[DX?
uw zorgverzekeraar vergoedt	@EH^
uwe	P><]
v	IR5a
v #	<<Ak
v _ #	@^BG
v ¤	EdD:
v ¤ #	EdD:
va _ :	f@;E
va _ a	:HBe
va _ con	1Ct;
va _ el	gD8?
va _ entro	0A[P
va _ in	4JfT
va _ pagata	:NfF
va _ per	?7eP
va _ reclamar	@UX9
va a	;^N;
va a reclamar	@UX9
va al	F]>O
va comunque	;La_
va eseguito	GHaA
va fatto	<?[K
va in	^J>O
va pagata con	7KkB
va pagata entro	@LZN
va pagato	)Qo=
va pagato a	?LRZ
va pagato entro	EJg;
va pagato in	<L_Q
va versata	6Hn9
vacacion _ #	@DHd
vacanc	Y;:[
vacant	Gi5B
vaccin	@IGa
vaccino	@KCa
vacuna	>A@f
vado	7@Ff
vado permanente	8DGc
vakbondscontributie	]HM<
val	^9,_
valable	NK8[
vale #	ADb?
vale _ come	SBa8
vale _ fattura	?l18
vale come	^MM5
vale la	?_N:
vale solo	SBa8
vale solo come	SBa8
valenza	HBaA
valenza _ ai	HBaA
valenza fiscale	HBaA
valenza fiscale ai	HBaA
valeur	6s4=
valeur _ cadastrale	@FCa
valeur comptable	JaB?
valeur locative	@FCa
valeur locative cadastrale	@FCa
valid	6g/E
valid _ #	AGFc
valid _ payment	EaBB
valid for	DaBD
valid for payment	EaBB
valida	JOm%
validation	ga-/
valider	@Fd<
valider dans	@Fe<
validez	=_NG
valido	6[QH
valido _ il	Gf<A
valido per	Ff9L
valido per il	Gf<A
validé	II@[
valle	A<Be
valley	9=?h
valoir	HDc8
valoir _ le	SHV=
valoir sur	HDc8
valoir sur le	SHV=
valor	Pk"H
valor #	6b@D
valor # ¤	>d@>
valor _ a	iE>8
valor _ cobro	Jg;@
valor _ ¤	=d@?
valor catastral	??Bd
valor de	Jg:C
valor de cobro	Jg;@
valor total	F:aP
valore	A~?"
valore _ #	7o43
valore di	bB=D
valore fiscale	J>c>
valore ¤	7o43
valore ¤ #	7o43
valt	:VXM
valt _ de	>?n*
valt _ uw	8?YQ
valt buiten	6>gO
valt buiten de	>?n*
valt niet	.dW/
valt onder	]<LL
valt onder uw	8?YQ
valuation	9ADg
value	7l.G
value _ #	<a>O
value _ for	BbC:
value ¤	<_@G
value ¤ #	<_@G
valuta	f-'K
valuta #	a=4I
valuta # #	bE>@
valuta _ #	i@>8
valuta _ addebito	aME>
valuta di	aME>
valuta di addebito	aME>
valve	6>@o
van #	@SPS
van # #	+5^]
van # :	II];
van # april	JMl4
van # december	=9Oa
van # euro	KA9c
van # februari	:TYF
van # januari	Ka2O
van # juli	dA6P
van # maart	5]c0
van # mei	[U=K
van # oktober	DF@a
van :	A;>f
van _ :	DUe(
van _ aanslag	<8m4
van _ af	K8i2
van _ april	JMl4
van _ beheer	bB;F
van _ belastingdienst	CKcD
van _ betaalbewij	?Le>
van _ betal	>5kC
van _ borg	fB6=
van _ buren	?QBY
van _ creditcard	hAC9
van _ de	?9W[
van _ december	=9Oa
van _ en	==Fa
van _ euro	KA9c
van _ factuur	V*b@
van _ februari	:TYF
van _ gaat	_E<F
van _ gemeentelijke	=[Z7
van _ huis	=hB7
van _ huur	;aU>
van _ is	6BjN
van _ jaar	?<aH
van _ januari	Ka2O
van _ juli	dA6P
van _ kaart	e=:Q
van _ kredietkaart	aKHB
van _ loon	_;@M
van _ maand	jC5L
van _ maart	5]c0
van _ machtig	:Ej8
van _ mei	[U=K
van _ nl	aEDA
van _ nota	9=hH
van _ ocmw	hC@5
van _ oktober	DF@a
van _ ontvangen	U:PQ
van _ oude	<Cl2
van _ ouder	aHM:
van _ patiënt	7EaS
van _ poli	eAAK
van _ premie	;Ig<
van _ reken	e@N<
van _ saldo	bGL7
van _ schrijven	R?a<
van _ staat	^C8K
van _ terug	=g:@
van _ verenig	b=F-
van _ verzekeraar	;cT-
van _ vindt	Q>c9
van _ voor	Y[F9
van _ vorder	BV@Y
van _ vorige	_GM5
van _ werkgever	gE7>
van _ ziekenfond	;BcX
van _ zijn	A=WV
van _ zorgkosten	ERa7
van _ ¤	9F9l
van afreken	^BL?
van betal	9;Jc
van btw	G7Ee
van contributie	Ea>@
van creditcard	aG@B
van dalen	cA?@
van de	^CS@
van de auto	aIN9
van de belastingdienst	CKcD
van de borg	fB6=
van de buren	?QBY
van de creditcard	cG=F
van de factuur	G<i8
van de gemeentelijke	=[Z7
van de huur	A]K@
van de maand	hG=@
van de ouder	[JP@
van de patiënt	7EaS
van de premie	;Ig<
van de reken	eEA8
van de staat	^C<G
van de verenig	b=F-
van de werkgever	cF>>
van december	FK:f
van der	:7?h
van deze	TQP@
van deze factuur	Y1RN
van dit	=Wa=
van drinkwater	ECaD
van een	;<aN
van factuur	=c5J
van factuur #	=c5J
van februari	_I?Z
van het	USa9
van het betaalbewij	?Le>
van het huis	=hB7
van het loon	b<J;
van het ocmw	hC@5
van het ziekenfond	;BcX
van januari	cJ<B
van je	c:R;
van je creditcard	MF^=
van je reken	]=SA
van justitie	EZR;
van nl	iE@=
van nl #	cHCC
van november	9I8k
van ons	>j4L
van reken	aEDA
van reken nl	aEDA
van sem	]EV>
van u	ZZ-U
van u ontvangen	U:PQ
van uw	^R@E
van uw betal	GBd;
van uw creditcard	hI:G
van uw verzekeraar	=cO/
van uw vorige	dGC7
van uw zorgkosten	ERa7
van vorig	B>e@
van vorig jaar	B>e@
van vorige	<GaN
van vorige nota	>HcB
van ¤	FR^@
van ¤ #	FR^@
vanaf	:@aQ
vanaf #	R=KP
vanaf # februari	^I:N
vanaf _ #	?J<i
vanaf _ februari	^I:N
vanaf _ schrijven	9IhA
vanaf _ volgende	HLb>
vanaf de	?JWR
vanaf het	CLf9
vanaf ¤	JL>b
vanaf ¤ #	JL>b
vandamme	CAFb
vanno	7h=H
vanzelf	d@EC
vanzelf _ uw	O<OQ
vanzelf van	R>LP
vanzelf van uw	O<OQ
variable _ debit	ZLV:
variable direct	ZLV:
variable direct debit	ZLV:
vasseur	>><k
vast	BBCe
vaste	R?DZ
vaste opdracht	^EP8
vastgesteld	Fa@A
vastrecht	BC<c
vat	N4Kc
vat #	?CCo
vat # %	DFDi
vat _ #	dA;B
vat _ %	DFDi
vat at	?DCl
vat at #	DGDh
vat invoice	W;c5
vat ¤	BH@e
vat ¤ #	BH@e
vaut	8UEX
vaut _ demande	Lg7C
vaut _ facture	Ju2,
vaut _ quittance	>7_X
vaut pas	@XFP
vaut pas demande	Lg7C
vaut pas facture	Ju2,
vaut pas quittance	>7_X
vd	EH9j
ve	BeC@
vecchia	=EcJ
vecchio	=>L_
vece	8i3C
vecino	TV=W
vecino :	;DdK
veel	=<]R
vega	;?@f
vehicle	9:bQ
vehicle :	CGAc
vehicle _ #	EGGd
vehicle _ :	OLf;
vehículo	Y4OM
vehículo _ rent	SDW<
vehículo de rent	SDW<
veicolo	8<n5
veille	?<h9
veit	<=Ae
ven	CHIa
ven #	CHIa
ven # #	CHIa
ven _ #	CHIa
vence	<7Ak
vence #	YJ;V
vence # #	aK>P
vence _ #	D=P_
vence el	0?Re
vence el #	0?Se
vencida	9?3m
vencida el	BD;b
vencido	*-Ra
vencido _ #	<A0n
vencido el	HM?a
vencimiento	V5MR
vencimiento #	a=)O
vencimiento # #	[@.N
vencimiento :	G>l:
vencimiento : #	?>k=
vencimiento _ #	K;e?
vencimiento la	[L]7
venció	:DaN
vendeur	JJ7e
vendita	D@XW
vendredi	PCAa
vendredi #	BDAe
venerdì	R@XJ
venerdì #	WA4X
venerdì # gennaio	VI>S
venerdì _ #	EJ;d
venerdì _ gennaio	VI>S
vengono	S>VG
venta	CBCa
ventanilla	P:[D
ventanilla _ de	[JT7
ventanilla o	@L]G
vente	O:;b
veranlassen	[DW5
veranlassen _ übrigen	DJc>
veranlassen alle	>Jg>
veranlassen alle übrigen	DJc>
verbale	6hIC
verbale _ #	E8_P
verbale _ stato	Ad?C
verbale archiviato	EaC?
verbale è	Ad?C
verbale è stato	Ad?C
verbeterde	A8i7
verbindungen	9FFg
verbleibende	<@p@
verbleibende _ #	@Em5
verbleibende nachzahlung	@Fi9
verbleibt	XGV@
verblijfkosten	FGEa
verblijfskosten	b9<J
verbrauch	A1bQ
verbrauch im	:H=g
verbrauchsstelle	>;>h
verbruik	V3TG
verbruik :	NAk1
verbruik _ #	GL=b
verbruik niet	LC[8
verde	:>U[
verde attivo	GJ?a
verder	kC8D
vereffend	r-K(
vereffend _ dank	hE6?
vereffend waarvoor	hE6?
vereffend waarvoor dank	hE6?
vereffenen	88i@
verein	K7RY
verein _ diesen	V<U:
verein übernimmt	V<U:
verein übernimmt diesen	V<U:
vereinbaren	FJaE
vereinbart	dBK:
vereinsbeitrag	[8EL
vereinsheim	AAPa
vereist	ADhC
verenig	^3AV
verfahren	QSX9
verfahren _ abgeschlossen	>Ec=
verfahren _ damit	e<:C
verfahren _ eingestellt	:h??
verfahren damit	>Ec=
verfahren damit abgeschlossen	>Ec=
verfahren ist	aS5F
verfahren ist damit	e<:C
verfahren ist eingestellt	?aF@
verfahren wurde	CaBG
verfahren wurde eingestellt	CaBG
verfügung	?R<X
vergader	DC@c
vergeet	66_S
vergeet niet	FKc>
vergiss	Eh<6
vergleich	T?;]
vergo _ de	aFC?
vergo _ uw	<APa
vergo _ verzekeraar	P>QP
vergo door	G6VS
vergo door uw	<APa
vergo door verzekeraar	P>QP
vergoed	4?aW
vergoedt	./mL
vergoedt _ #	EGh7
vergoedt _ behandel	BFc<
vergoedt _ niet	=?RW
vergoedt deze	>Ch7
vergoedt deze behandel	BFc<
vergoedt dit	=?RW
vergoedt dit niet	=?RW
vergoedt ¤	EGh7
vergoedt ¤ #	EGh7
vergütung	YZB@
verhindern	>AaC
verhindern sie	>AaC
verhoogde	<[Y7
verhoogde tegemoetkom	<[Y7
verhuiz	>@]N
verhuurder	TWV+
verhuurder _ deze	d==H
verhuurder betaald	ZJS=
verhuurder betaalt	a;M<
verhuurder betaalt deze	d==H
verkeerde	@k84
verkeersboete	@;bN
verklaard	GP[>
verkoopopbrengst	_IL?
verlangen	B7eC
verleend	)qM0
verlengd	VA6Z
verlopen	):w3
verlopen en	>HdB
verlängert	W?7Y
vermeld	4>:o
vermeld _ uw	;HBc
vermeld bij	<E<g
vermeld van	=D<i
vermelden	7@9l
verminder	57hA
verminder energiebelast	9:bE
verminderd	6]f.
verminderd _ nihil	<d=?
verminderd tot	<d=?
verminderd tot nihil	<d=?
vernichten	;hE0
vernichten sie	Ic??
vernietigd	%~3,
verona	AJKb
verpflichtet	EB;e
verplicht	<EH^
verranno _ in	<I_M
verrechnen	D<UV
verrechnen _ mit	VHU=
verrechnen wir	F=UV
verrechnen wir mit	VHU=
verrechnet	e:Y+
verrechnet _ #	(9t0
verrechnet _ bleiben	>Df=
verrechnet _ bleibt	e@AA
verrechnet _ ist	b>CK
verrechnet _ verbleibt	XGV@
verrechnet _ zero	aK=J
verrechnet es	e6K4
verrechnet es bleibt	e@AA
verrechnet es ist	b>CK
verrechnet es verbleibt	XGV@
verrechnet restbetrag	aK=J
verrechnet restbetrag zero	aK=J
verrechnet und	A_O;
verrechnet werden	DHh4
verrechnung	=Cp1
verrechnung der	CLb>
verrechnung mit	EHa@
verreken	V6i&
verreken :	]DP8
verreken _ uw	FIa@
verrekend	a6o"
verrekend :	9Am3
verrekend _ de	g<F9
verrekend _ uw	fBF>
verrekend _ ¤	9Bl6
verrekend met	x<@%
verrekend met de	q>+=
verrekend met uw	fBF>
verrekend resteert	=FcB
verrekend resteert ¤	=FcB
verrekend u	KNa<
verrekenen	C=l6
verrekenen met	FBd=
verrà	cTI8
verrà _ il	iK<=
verrà addebitata	fJ>>
verrà addebitato	YJS:
verrà prelevata	aJ>D
vers	K97c
vers _ #	P97_
vers le	R:7]
vers le #	R:7]
versa	^?FN
versa il	QJZ:
versamento :	9FhJ
versamento _ conservare	D?c=
versamento _ una	B@QU
versamento con	>NTX
versamento da	a<S9
versamento da conservare	D?c=
versamento di	B@QU
versamento di una	B@QU
versamento in	=MbD
versamento non	Kh66
versand _ zahlungseingang	?GaD
versand nach	?GaD
versand nach zahlungseingang	?GaD
versandkosten	6<l6
versandkosten _ ¤	6<l6
versandkosten zero	6<l6
versandkosten zero ¤	6<l6
versandt	:ZUB
versare	@FZU
versare :	:Mi=
versare : ¤	:Mi=
versare _ #	&=~+
versare _ il	B6XP
versare _ zero	jL6I
versare _ ¤	8Gp3
versare a	8CiC
versare al	/>w-
versare con	@DCb
versare entro	@7XQ
versare entro il	B6XP
versare in	>G]I
versare l'intero	?IYM
versare ¤	P=b0
versare ¤ #	%=~1
versare ¤ zero	jL6I
versata	a3KE
versate	jQB1
versate _ intero	]=R>
versate per	]=R>
versate per intero	]=R>
versati	a3T:
versati #	5?f=
versati :	CHl2
versati : ¤	CHl2
versati _ ¤	CHl2
versato	P0[H
versato _ #	VG6g
versato _ zero	0=q<
versato dal	aHBB
versato entro	IM8g
versato il	0I4r
versato il #	0I5q
versato in	^EV=
versato ¤	W=V5
versato ¤ #	hKA;
versato ¤ zero	0=q<
verschickt	Al94
verschickt bitte	Bg;:
verschil	DKaG
verschuldigd	K[V9
verse	aEJA
versehentlich	Dg>8
versehentlich doppelt	GbB<
versement #	5?=n
versement _ #	ANJa
versement _ deux	U=[1
versement _ la	<FYY
versement _ le	?CZV
versement _ votre	lB3;
versement de	aG7K
versement de votre	fI9?
versement n'est	@_AS
versement sur	U=[1
versement sur deux	U=[1
verser	EBi>
verser _ la	:Kl7
verser _ le	@I>h
verser _ somme	=EfD
verser au	^I@L
verser la	@Hh4
verser la somme	@Hh4
verser à	2I]S
verser à la	=Mf=
versera	hK>>
versera _ somme	aLBB
versez	AFf@
versi	.7o=
versicherer	sD-7
versicherten	=>e?
versicherten zu	@Ce:
versicherung	B7S]
versicherung _ #	@Mf7
versicherung _ die	^I:Y
versicherung _ sie	aG@V
versicherung hat	UCa,
versicherung übernimmt	PMY>
versicherungsschein	@?Ad
versicherungsschein nr	EBFa
versicherungsschutz	EI:e
versicherungssteuer	AF9f
versicherungsteuer	WC<U
versino	ALaE
version	EV<Z
verso	+6Nk
verso _ la	;>;e
verspäteter	DF;d
verstraete	BDEb
verstreicht	CFAa
verstrekt	?_K<
verstuurd	3^Y6
verstuurd u	=aEI
versuchen	WE@W
versäumen	DKc@
versäumen sie	DKc@
versé	X/b?
versé # #	<Gd>
versé :	@@m.
versé : #	XNO?
versé : zero	->u2
versé _ #	G?TU
versé _ la	:J^S
versé _ zero	->u2
versé par	;IXX
versé par la	>LSX
versé à	L=h2
versée	Z>W<
vertrag	9VKS
vertrag _ #	GI>d
vertrag _ einer	ONa?
vertrag aufgehoben	@cT4
vertrag mit	ONa?
vertrag mit einer	ONa?
vertragskonto	7AcH
vertrek	ABc?
vervaldag	c4@R
vervaldag # #	:BZO
vervaldag _ #	0AXV
vervaldatum	;4ZI
vervaldatum :	*;p3
vervaldatum : #	*;p3
vervaldatum _ #	*;p3
vervallen	AuT"
vervallen _ #	<9>k
vervallen _ hoeft	5bJO
vervallen de	=Am5
vervallen hoofdsom	IH^?
vervallen op	>9?j
vervallen op #	>9?j
vervallen u	6cQA
vervallen u hoeft	5bJO
vervalt	#WQS
vervang	?;l1
vervang van	?;l1
vervangen	1j:F
vervangen _ factuur	EjB6
vervangen _ nota	HbG?
vervangen door	6w=)
vervangen door factuur	EjB6
vervangen door nota	HbG?
vervangt	4%~%
vervangt #	F8j:
vervangt # #	IK_>
vervangt # die	I9eE
vervangt _ #	95t*
vervangt _ die	I9eE
vervangt de	B4i<
vervangt factuur	=8p/
vervangt factuur #	=8p/
verven	_Aa6
vervuilingseenheden	FEHa
verwacht	<_8a
verwachten	8KJe
verwachten wij	:LKc
verwaltung	IHFa
verwarnung	>BUW
verwarnung _ verwarnungsgeld	ACAa
verwarnung mit	ACAa
verwarnung mit verwarnungsgeld	ACAa
verwarnungsgeld _ #	<O5i
verwarnungsgeld ist	KRa9
verwenden sie	?BLZ
verwendungszweck	9;<k
verwendungszweck :	>EAe
verwerkt	.Rt%
verwerkt in	H9i8
very	Q=6b
verzeker	?UUQ
verzeker _ de	;Ih<
verzeker is	C^<N
verzekeraar	YNN@
verzekeraar _ de	^>P4
verzekeraar _ een	IMaC
verzekeraar heeft	V@W8
verzekeraar heeft de	QAZ8
verzekeraar heeft deze	bK>K
verzekeraar van	eH:@
verzekeraar vergoedt	=As(
verzekerd	_7X=
verzekerde	5e9@
verzekerde :	DEBa
verzekeringen	??Ab
verzend	FZ<[
verzendkosten	,0iX
verzendkosten _ zero	/3r1
verzendkosten ¤	/3r1
verzendkosten ¤ zero	/3r1
verzicht	>k<4
verzicht auf	>k<4
verzichten	8kJ(
verzichten _ die	E[L@
verzichten auf	?fE2
verzichten auf die	E[L@
verzichten wir	<hC9
verzichtet	Al35
verzilverd	YBQ<
verzilverd _ te	YBQ<
verzilverd nog	YBQ<
verzilverd nog te	YBQ<
verzoek	7Ue2
verzoek _ betal	D[R4
verzoek _ kwijtscheld	EO^?
verzoek om	EO^?
verzoek om kwijtscheld	EO^?
verzoek tot	D[R4
verzoek tot betal	D[R4
verzoeken	?FaN
verzoeken u	?FaN
verzonden	5q1C
verzonden #	CFMa
verzonden _ #	=<Jh
verzonden beschouwen	HaI=
verzonnen	?h;7
verzug	AE9i
verzugszin	B;?c
verzugszinsen	>>.p
vessel	CBEb
veterinario	K?TV
veterinary	:<Ah
vets	@>?f
veuillez	7QMZ
vez	AGdE
vez _ el	CId;
vez el	M>a7
vez recibido	CId;
vez recibido el	CId;
vhi	^Da8
vi	aM3K
vi #	h>@:
via	e;DM
via _ #	.A=t
via _ :	F.o@
via _ ?	GOc?
via _ deze	;IOa
via _ en	FKa>
via _ op	gGD=
via _ reken	dDB<
via _ salari	TAa8
via bancontact	lM69
via besso	>IIc
via de	d??J
via de bank	aKCC
via dei	5V?]
via domiciliër	nH>6
via domiciliër op	gGD=
via een	;@cB
via incasso deze	;IOa
via internetbankieren	GKaB
via mijn	<CVN
via payroll	gH?6
via uw	e;U1
via uw salari	TAa8
viaggio	CCFa
viaje	[1W@
viaje _ #	V9a3
viaje de	V9_5
viaje de #	V9a3
vic	@BFd
vicenza	I@TW
victim	CDAb
vidange	?;=k
vie	>BWU
viel	A@cC
vielen	P:_9
vielen _ !	GG:c
vielen _ für	>DO^
vielen dank	P:_9
vielen dank !	GG:c
vielen dank für	>DO^
viene	a5W6
viene _ dal	_IJ=
viene _ dalla	dF=B
viene addebitato	PGa=
viene prelevata	aKQ>
viene prelevata dal	aKQ>
viene trattenuta	bJ@F
viene trattenuta dalla	aKCG
vient	9?_Z
vier	;4UT
vier weken	:I;h
vierde	8fB<
viern	CF@g
viern #	KJ@_
viern # de	<KBi
viern _ de	<KBi
vierzehn	HEg9
vierzehn tagen	HEg9
vieux	:<=k
view	FDCa
vigencia	>JId
vigente	a85e
vijf	O=PR
vijf dagen	YJY7
vijf jaar	EC=e
villa	ACCa
village	B?@e
villarreal	BABe
ville	D?9e
vincenzo	BFAa
vindt	V6c:
vindt _ op	]Da7
vindt plaat	a=a4
violation	DH=f
violazione	D;]M
violin	DHGa
violon	EI<e
violín	]?AS
virement	K=K]
virement :	>L_X
virement _ #	dAP7
virement _ la	@MOU
virement _ le	dF4R
virement du	nD53
virement du #	nD53
virement interac	ELbB
virement permanent	^Fb1
virement reçu	rG42
virement reçu le	rG42
virement à	*BmC
virtuale	@FZM
visa	f6L@
visa #	t:Q'
visa # on	SI]?
visa :	>JZS
visa _ #	n<U"
visa _ en	KF]<
visa _ in	PJ]<
visa _ left	VKU?
visa _ on	SI]?
visa ending	[F^1
visa ending #	]GW8
visa ending in	PJ]<
visa mastercard	:CVW
visa terminada	KF]<
visa terminada en	KF]<
visa xxxx	R>X:
visa xxxx #	R>X:
visa you	VKU?
visa you left	VKU?
visit	LI2f
visit #	P=KZ
visit _ ¤	GI8h
visit at	JK@a
visit at ¤	JK@a
visit of	BJJb
visita	3TOV
visita _ disdetta	M>bD
visita a	EJ?_
visita cardiologica	>A9f
visita non	JWZ9
visita non disdetta	M>bD
visite	6P>c
vista	0>Xb
vitale	EGb>
vitale _ présentée	EFb=
vitale non	EFb=
vitale non présentée	EFb=
vitesse	BHHa
vivienda	RG=_
vme	;@?g
vocal	?DaN
voce	7<dY
voert	eE?9
voert _ betal	eE?9
voert de	cFA:
voert de betal	cFA:
voertuig	1=]W
vogel	DB>c
voici	5:bO
voici la	;;l2
void	"~a"
void #	1t2.
void # #	7l75
void _ #	5Wi/
void _ paid	A;n1
void _ to	C^W;
void by	=k?5
void check	FFb@
voir	<g=D
vol	HEg?
voldaan	w,X"
voldaan _ #	T@a3
voldaan _ de	iD99
voldaan _ pin	gC<;
voldaan _ u	iF6<
voldaan december	<Je@
voldaan januari	<IhM
voldaan op	T@a3
voldaan op #	T@a3
voldaan per	o=74
voldaan per pin	gC<;
voldaan uit	dE>;
voldaan uit de	dE>;
voldoen	F;XP
voldoen :	aHJ'
voldoen : ¤	(Ky-
voldoen _ #	0>s7
voldoen _ zero	qJ0<
voldoen _ ¤	(Ky-
voldoen binnen	DKl5
voldoen binnen #	DKm4
voldoen vóór	GCbA
voldoen vóór #	GCc?
voldoen ¤ #	3DaO
voldoen ¤ zero	qJ0<
voldoet	aLAJ
voldoet deze	aLAJ
volgen	I<L[
volgende	;=_X
volgende _ #	:HbK
volgende _ :	LG:_
volgende termijn	<HcG
volgt	EfO9
volgt _ de	HJa=
volgt _ een	Mc>G
volgt een	FD8i
voll	_:b)
voll berechnet	>?i7
volle	<VVI
volle _ von	B^?N
volledig	JnJ,
volledig _ op	X]<=
volledig betaald	iL7C
volledig gecrediteerd	5o3:
volledig kwijtgescholden	=aAI
volledig vergo	bF@@
volledige	Yg76
volledige _ van	AgA9
volledige kwijtscheld	Ae8?
vollen	UaD?
voller	[[<=
voller _ gutgeschrieben	;dDB
voller höhe	[X@>
voller höhe gutgeschrieben	;dDB
vollkasko	2AGd
vollständig	yb("
vollständig _ sie	V_<9
vollständig bezahlt	jC99
vollständig gedeckt	[>O>
vollständig gutgeschrieben	2p28
volta	,=Q[
volta ci	:KRV
volte	7a<T
volume	Ea?H
voluntario :	ENEc
voluntario : #	ENDc
voluntario _ #	CNDd
voluntario _ pago	CL?d
voluntario de	BK=g
voluntario de pago	CL?d
volveremo	Z7HT
volveremo _ girar	YDP?
volveremo _ pasar	TC:_
volveremo a	Z7HT
volveremo a girar	YDP?
volveremo a pasar	TC:_
vom #	(VSZ
vom # aufgehoben	Ca@@
vom # bis	@5TY
vom # haben	<BR[
vom # ist	Jh?R
vom # januar	HbF;
vom # juni	NeC4
vom # mai	>U^8
vom # restbetrag	E>cB
vom # wird	BTW=
vom # über	LNaE
vom _ #	I@1l
vom _ ab	QFa7
vom _ abgezogen	j?/:
vom _ aufgehoben	Ca@@
vom _ bis	@5TY
vom _ haben	<BR[
vom _ ist	>dRK
vom _ januar	HbF;
vom _ juni	NeC4
vom _ mai	aQK3
vom _ nicht	>Ec>
vom _ restbetrag	E>cB
vom _ wird	BTW=
vom _ zu	@Bc?
vom _ über	LNaE
vom gehalt	c>P:
vom konto	pD8/
vom lohn	a4GN
vom none	?C8j
vom none #	?C8j
vom rundfunkbeitrag	J[R@
vom versicherten	@Ce:
vom versicherten zu	@Ce:
von # eur	VZ9I
von # euro	T@2a
von # ¤	FaW>
von _ #	naB-
von _ bank	@?eL
von _ bis	JGGa
von _ eur	VZ9I
von _ euro	T@2a
von _ fristgerechten	IGaC
von _ karte	JN]<
von _ kaution	eD9B
von _ krankenkasse	4=De
von _ kreditkarte	ODT<
von _ liegt	<IYX
von _ monaten	EI?b
von _ pension	WE^@
von _ raten	-Cp4
von _ rente	gB?:
von _ versicherung	AKb@
von _ zahlung	HDh3
von _ zuzahlung	A^P;
von _ ¤	FaW>
von chf	bEE>
von chf #	bEE>
von den	<?TX
von der	ZUS:
von der bank	?DPX
von der fristgerechten	IGaC
von der kaution	aG@D
von der krankenkasse	:@M[
von der pension	WE^@
von der rente	bFC=
von der zahlung	HDh3
von der zuzahlung	A^P;
von drei	4Gg>
von eur	=dO<
von eur #	=dO<
von ihnen	R:HV
von ihnen liegt	<IYX
von ihnen zu	aHS9
von ihrem	M?WM
von ihrer	W:X?
von ihrer bank	IBj3
von ihrer kreditkarte	ODT<
von meinem	CKc?
von meinem konto	CKc?
von uns	@UD]
von zwei	LL=c
voor #	659x
voor # #	?KEa
voor # februari	UK=a
voor # januari	DKCa
voor _ #	b=.J
voor _ :	09r.
voor _ administratie	:iJ3
voor _ belastingaangifte	<f:@
voor _ bestell	U?<]
voor _ betal	hB:I
voor _ betalen	5?j;
voor _ buren	D^>P
voor _ douane	DbC>
voor _ eerst	gG?8
voor _ eigen	?aP<
voor _ factuur	aEB@
voor _ februari	UK=a
voor _ hele	?_M9
voor _ helft	9Di=
voor _ incasso	;Gk<
voor _ januari	DKCa
voor _ kwartaal	YCS7
voor _ laatste	E^H>
voor _ machtig	[M;X
voor _ met	>I]R
voor _ nieuwe	a><R
voor _ reken	K/i<
voor _ staat	:JNZ
voor _ van	T=[5
voor _ volledige	EbAB
voor _ werkgever	Y=S<
voor _ ¤	b??E
voor automatische	ANcF
voor automatische incasso	ANcF
voor betalen	?DYM
voor de betal	aCAJ
voor de buren	D^>P
voor de douane	DbC>
voor de helft	9Di=
voor deze	mT7"
voor deze factuur	aEB@
voor dit	SiA(
voor dit kwartaal	YCS7
voor een	VE=X
voor eigen	1^_7
voor eigen administratie	Jc=C
voor eigen reken	2Dm;
voor het	IkE<
voor het eerst	gG?8
voor het hele	?_M9
voor het volledige	EbAB
voor je	=K>e
voor maart	aFK6
voor reken	Y4a.
voor reken van	T=[5
voor reken werkgever	Y=S<
voor te	dCM2
voor u	U4aC
voor uw	7jGC
voor uw administratie	:bR5
voor uw belastingaangifte	<f:@
voor uw eigen	?aP<
voor uw machtig	[M;X
voor uw reken	/9jM
voor voldaan	V1h*
vooraankondig	mC35
vooraf	^DL8
vooraf betaald	bFG2
voorbeeld	4u5+
voorbeeldfactuur	5s3-
voorbeeldnota	2z1'
voordeel	7?UU
voordeel :	@EYL
voorgelegd	IG=b
voorheff	VIa5
voorlopige	9?dN
voorlopige aanslag	9?dN
voorrijkosten	-^,c
voorschot	+1iU
voorschotten	J:SR
voorschotten :	LEc5
voorschotten : ¤	PIX<
voorschotten _ #	:Hj6
voorschotten _ het	WEP<
voorschotten _ ¤	PIX<
voorschotten dekten	WEP<
voorschotten dekten het	WEP<
voortaan	5CjI
voortaan _ via	@MaF
voortaan gemakkelijk	@MaF
voortaan gemakkelijk via	@MaF
voortaan zelf	=Nf=
voortijdig	I;p1
vooruitbetaald	n9?2
voorwaarden	C>Bb
vor _ einzahlung	K@h2
vor _ wird	HEi4
vor _ überweisen	MNa@
vor bitte	MNa@
vor bitte überweisen	MNa@
vor gast	bCL8
vor ort	M=7e
vor zahlschein	d?>D
vorau	]?QD
vorau zu	6AVU
vorauszahlung	;=P]
vorauszahlungen	91dL
vorauszahlungen #	EJAa
vorauszahlungen :	PDa>
vorbei	AGaI
vorder	HcQ9
vorder _ komen	EZ;X
vorder ingetrokken	?g:;
vorder is	dQB7
vorgang	<a7W
vorgelegt	?7i9
vorher	=?Gd
vorig	/9_Q
vorig jaar	9;YQ
vorige	")ua
vorige _ is	3Hp8
vorige _ u	F3m4
vorige _ ¤	>HdA
vorige factuur	-FmT
vorige factuur is	3Hp8
vorige nota	:Hh?
vorige nota ¤	>HdA
vorjahr	L1g>
vorkasse	};;"
vorlage	?cB<
vorlegen	DCi5
vorlesungsbeginn	?D^J
vorliegende	K_G?
vormonat	35cE
vorschreibung	DZ6S
vorschus	=:VV
vorstand	9S>]
vorstand hat	CbA=
vos _ !	HH?a
vos _ couvrent	jB=3
vos _ de	bEE@
vos _ factur	@KaK
vos _ ne	7XZ8
vos _ seront	FH@b
vos _ à	=CdA
vos acompt	Y3VE
vos archiv	Dd@?
vos coordonné	BFf<
vos cotisation	fD8B
vos document	E=aF
vos donné	6B<j
vos dossier	Fa=D
vos droit	aEM>
vos frai	ZB^8
vos frai de	aDCC
vos mensualité	TK[=
vos paiement	aIF<
vos papier	IB5g
vos prochain factur	@KaK
vos soin	/<Ya
vos taxe	=Kh<
vos trajet	QI]3
votre	_>TG
votre _ #	<EZQ
votre _ :	D<Ha
votre _ ;	>MF^
votre _ annuelle	7HaQ
votre _ au	5ba1
votre _ avant	aHM=
votre _ bancaire	_HN:
votre _ chèque	jHM0
votre _ datant	DWY9
votre _ directement	aNBG
votre _ du	W@]=
votre _ enregistrée	eH>A
votre _ est	kC8F
votre _ facture	4EjH
votre _ fibre	LNb@
votre _ hypothécaire	aGN0
votre _ maladie	aG@J
votre _ merci	cJA<
votre _ montant	E@aE
votre _ n'est	;Al9
votre _ ne	4;|(
votre _ nous	dKI8
votre _ par	WK@S
votre _ permanent	_?P:
votre _ prend	4Gm@
votre _ préautorisé	CGa@
votre _ précédente	9JWY
votre _ qui	cKD=
votre _ reste	WMP@
votre _ règle	dN>C
votre _ sans	aI[2
votre _ sera	U>YB
votre _ sur	>^6a
votre _ votre	GLe>
votre _ vous	8?Ld
votre _ zero	wE,.
votre _ à	HFj2
votre _ étant	VX8<
votre abonnement	<A_R
votre aide	CdG7
votre amende	ZK]6
votre apl	RHZ=
votre apl est	RHZ=
votre assurance	?AZX
votre assurance nous	RLY?
votre assureur	gEL)
votre avoir	j:><
votre banque	J@f?
votre banque a	LM;^
votre banque le	:HDc
votre banque nous	c=N1
votre bien	?FSY
votre bon	a=[9
votre caisse maladie	aG@J
votre carte	U7[=
votre carte bancaire	ZHR:
votre carte de	8?jB
votre carte enregistrée	eH>A
votre carte n'est	KLb@
votre charge	C>aP
votre charge #	3No6
votre charge :	:N]G
votre charge zero	nJ7/
votre chèque	R>XD
votre chèque de	UHZ8
votre coli	7>oA
votre commande	?aY6
votre compte	k@N1
votre compte :	fG4T
votre compte bancaire	aLDI
votre compte est	c7O-
votre compte le	jJ:C
votre compte n'est	@Ce<
votre compte par	aMBF
votre compte à	LH^<
votre compte étant	VX8<
votre compteur	>CQZ
votre confiance	O=IX
votre conseiller	CG9e
votre consommation	:f;V
votre contestation	?Z]5
votre contestation est	CYX;
votre contrat	.KRd
votre contrat de	8JTb
votre cotisation	8BcR
votre créancier hypothécaire	aGN0
votre crédit	bAN7
votre crédit de	dD?>
votre demande	16cO
votre demande de	;@aQ
votre demande montant	E@aE
votre dernière	7GfO
votre dernière facture	7GfO
votre dette	U[I>
votre dette est	iD7:
votre domiciliation	cI[%
votre dossier	V8[D
votre démission	DWY9
votre démission datant	DWY9
votre dépôt	a?R>
votre dépôt de	a?R>
votre employeur	t<?,
votre employeur ne	BDbA
votre employeur vous	=MdI
votre entreprise	SD[=
votre facture	J27f
votre facture de	CM=d
votre facture précédente	9JWY
votre fils	eE;B
votre impayé	DK@a
votre impayé est	DK@a
votre ligne	=I>e
votre mandat	fDA2
votre mensualisation	BNr+
votre mutualité	?Lh7
votre mutuelle a	SMV9
votre mutuelle vous	?IST
votre numéro	=A>e
votre paiement	Z95c
votre paiement en	cNA9
votre paiement préautorisé	CGa@
votre part	Y8?X
votre part votre	GLe>
votre pension	]=V4
votre prochain	WIZ9
votre prélèvement	^HR2
votre relevé	@>6h
votre relevé de	C?6f
votre règlement	>8hJ
votre règlement de	HM^>
votre règlement du	<MK^
votre réclamation	IGi2
votre référence	=LZV
votre régularisation	YI8X
votre résiliation	FKc?
votre troisième	YJU?
votre troisième chèque	YJU?
votre versement	VD^5
votre virement	[EV5
votre virement permanent	aGM:
voucher	_1VE
voucher #	7B6q
voucher _ #	dDR7
voucher _ the	ZGa9
voucher sport	PBe2
vous	?]VJ
vous _ annulé	NMa;
vous _ au	EMaH
vous _ aucune	RC@U
vous _ avant	NLa@
vous _ d'un	=[EY
vous _ du	@BGb
vous _ décommandé	I@f9
vous _ déjà	P<VM
vous _ désormai	?GcB
vous _ en	JIIe
vous _ et	GAc?
vous _ jusqu'au	AIAe
vous _ la	=TKT
vous _ le	?9Ka
vous _ les	A?i<
vous _ me	7gX8
vous _ mensualisé	jE>>
vous _ nous	^O7H
vous _ par	a?L7
vous _ pas	6VTP
vous _ payer	;MaM
vous _ payé	@9UT
vous _ plus	AdF>
vous _ pour	dHE:
vous _ prélevé	cL=L
vous _ remboursé	JFa@
vous _ remi	<aGK
vous _ remise	=SSO
vous _ rien	aRG0
vous _ résilier	MKf8
vous _ sous	C[?X
vous _ sur	;I]U
vous _ un	9D8k
vous _ une	X>LR
vous _ vie	AFf?
vous _ votre	QfR6
vous _ à	X?QJ
vous _ été	<n91
vous adressera	HCaD
vous annulé	LBd?
vous appartient	KIc=
vous appartient de	KIc=
vous autorisez	EKe=
vous avez déjà	W>UC
vous avez une	_FL;
vous bénéficiez	=X]>
vous compte	>gD8
vous compte rien	>gD8
vous devez	9B^M
vous devez payer	KNb=
vous dispense	FaK8
vous dispense pas	KEi8
vous disposez	@EWS
vous et	8@fA
vous gardez	[Mf5
vous incombe	?>j7
vous la	@DdG
vous la vie	AFf?
vous même	6CjB
vous n'avez	aU9O
vous n'avez aucune	RC@U
vous n'avez pas	9a>[
vous n'avez plus	CaDD
vous n'avez rien	eBI5
vous n'êtes	?Il0
vous n'êtes pas	?@n0
vous ne	T]+O
vous ne nous	^O;=
vous non	I@i6
vous non décommandé	I@f9
vous nous	=EdL
vous occupez	aDCD
vous occupez de	aDCD
vous ont	Be>9
vous ont été	Be>9
vous parviendra	BZ>Z
vous parviendra sous	C[?X
vous payez par	fG?5
vous pouvez	>YPO
vous pouvez la	Ia>U
vous pouvez payer	<NXX
vous pouvez résilier	MKf8
vous pouvez à	DIf=
vous prion	>WJQ
vous prion de	>WJQ
vous rembourse	?HNY
vous remboursera	,Iz3
vous remboursera ensuite	HNd:
vous remboursera sur	=LdJ
vous remboursera une	FLaF
vous rembourseron	AEf;
vous reste	FLg;
vous reste #	ILd=
vous revient	@MbF
vous réglez	?IZO
vous réglez la	?JZO
vous rétracter	JJd;
vous sera	'JaQ
vous sera adressé	;INW
vous sera adressée	7WaD
vous sera facturé	JWX@
vous sera remise	C@VQ
vous sont	7dFB
vous trouverez	@EEa
vous êtes	j@T"
vous êtes mensualisé	jE>>
vous êtes prélevé	cL=L
vraag	7ChB
vraag _ aan	DJh6
vraag de	@Il2
vraagt	8AXW
vragen	6[4]
vragen _ de	JLAa
vragen _ ¤	@JIa
vragen over	FH<e
vriendelijke	;A>f
vrijdag	O;4b
vrijdag #	@A?g
vrije	CCDa
vrijgesteld	2kI;
vrijgesteld _ btw	G7Ee
vrijgesteld _ contributie	Ea>@
vrijgesteld van	3mJ7
vrijgesteld van btw	G7Ee
vrijgesteld van contributie	Ea>@
vrijstell	?Af>
vroom	>>7n
vs	Lh96
vto	D6_G
vto #	L6a?
vto # #	P9c:
vto _ #	P9c:
vu	9[8c
vuelve	]9a7
vuelve a	[9b8
vul	CIaC
vul de	FNa@
vuoi	TE?^
vve	<LTY
vve #	P6g:
vve # a	P6g:
vve _ a	P6g:
vve de	D^?K
vvg	CF>c
vystavení	EFDa
válida	BbI7
válida como	FHa@
válido	Sa??
válido _ el	^P:?
válido para	dN6;
válido para el	^P:?
véhicule	;>^R
vía	g>3K
vía nómina	hC=5
vóór	3RMa
vóór #	2VOZ
vóór # #	>F8m
vóór # januari	9@Dd
vóór # juni	@DM[
vóór # maart	2B]K
vóór # oktober	LLf:
vóór _ #	ME9c
vóór _ datum	BHaB
vóór _ januari	9@Dd
vóór _ juni	@DM[
vóór _ maart	2B]K
vóór _ oktober	LLf:
vóór die	AGaE
vóór die datum	BHaB
w	NP*Z
w #	@?Fb
w _ ¤	;dD?
w v	EdD:
w v ¤	EdD:
waarborg	J:=a
waarborg _ u	aI<P
waarborgsom	j6G-
waarborgsom _ u	7Gk?
waarde	>n.;
waarde op	ACGa
waardepeildatum	?C@c
wacht	@BKa
wage	V>NO
wagen	=EAf
wait	=@:i
waiv	(~N"
waiv _ a	CVW>
waiv _ fee	6gM7
waiv _ late	HR[@
waiv _ subscription	?e?<
waiv _ the	H^L>
waiv _ you	^9SH
waiv as	CVW>
waiv as a	CVW>
waiv the	DXX>
waiv the late	HR[@
waiv this	Da=B
waiv this fee	Da=B
waiv your	?e?<
waiv your subscription	?e?<
waive	<1r-
waive _ subscription	D:g:
waiver	@?^I
waiver _ #	CE?c
walk	DBFa
wall	BGDa
want	:E9q
war	0XC_
war _ möglich	GH_@
war _ nicht	HK_?
war leider	HK_?
war leider nicht	HK_?
war nicht	GGd:
war nicht möglich	GH_@
ware	F8K[
waren	>?XO
warm	CE?e
warme	^6I@
warme maaltijden	b8K9
warn	;<0l
warn :	GE6i
warrant	CA3l
warranty	FhN1
warranty purpos	FAaD
wartet	<Bd@
wartung	T=0a
was	<L[S
was #	FI?b
was _ and	EhD.
was _ at	T>_6
was _ back	aJN@
was _ before	Dg?8
was _ by	V@ON
was _ de	Eb@=
was _ down	E=WM
was _ for	6Jk;
was _ in	B_;T
was _ nsf	GIj2
was _ on	L9RT
was _ unpaid	ALaG
was _ when	bLI;
was _ ¤	aMBC
was a	C=Ba
was approv	GaAA
was declin	/Br6
was declin for	BKe=
was declin so	HNd;
was due	CJ;l
was due #	EK>g
was ist	DLh7
was never	Fa@K
was not	;7o8
was noth	6>dH
was paid	^3@R
was paid on	c;L<
was refund	d=>H
was refund to	d=>H
was refus	4EcQ
was return	>Ii=
was return nsf	GIj2
was return unpaid	ALaG
was sent	Ie9A
was too	EGh8
was turn	E=WM
was turn down	E=WM
was voor	Eb@=
was voor de	Eb@=
was wrong	M@_K
wash	?DHc
wasn't	ECDa
wasser	6;Rb
wasser _ #	EHIa
wassergebühr	?WBM
wassergeld	<=Ch
wasserhahn	FH?a
waste	6:<q
wastewater	?B@e
wat	7CIb
water	84Ko
water #	AKGd
water _ #	FJCa
water _ is	7MgN
water bill	=FN[
water sewerage	7MhF
waterschap	=<:j
waterschapsbelast	A6Ig
watersysteem	>>Bh
watersysteemheff	BB=g
watersysteemheff ingezetenen	EDGa
wattle	ADBc
way _ pay	DMf<
way to	DLe=
way to pay	DMf<
ways	:@Fb
ways _ pay	;BI^
ways to	;BI^
ways to pay	;BI^
wc	WHR@
wc #	WHR@
wc # #	WHR@
wc _ #	WHR@
we _ #	Y?JM
we _ accept	?aHI
we _ af	SF[;
we _ ask	GE?e
we _ be	?gI6
we _ bill	ZAc/
we _ cancel	GI=c
we _ cancell	>^Y9
we _ charg	]L@L
we _ credit	DaBE
we _ de	UBf,
we _ debit	aML@
we _ decid	DT[=
we _ dit	RA?T
we _ have	DF:h
we _ het	U<QL
we _ hold	]La<
we _ in	W;W@
we _ it	?GPa
we _ januari	ZIO:
we _ longer	BZd.
we _ look	KFa?
we _ maand	aL?K
we _ no	8PaC
we _ not	08hQ
we _ op	aD3Q
we _ opnieuw	YHV:
we _ pass	KMe9
we _ paying	^HK<
we _ present	eMI<
we _ quitte	cW:-
we _ refund	aDM>
we _ send	>W@T
we _ the	IJ.f
we _ this	Oa4J
we _ to	;@W[
we _ unable	>Me?
we _ waiv	?dB<
we _ you	?aIN
we _ your	:OZP
we _ ¤	lE<=
we accept	:I:h
we agre	:JIg
we are	K87k
we are paying	^HK<
we ask	@H:h
we ask for	EJCb
we bill	McL2
we bill you	Bf=<
we bill your	?Ce@
we can't	?BLa
we cannot	86k6
we charg	XMc6
we charge	DKIa
we collect	uG8/
we collect ¤	cN@B
we could	5Hn@
we could not	5Hn?
we couldn't	9CSZ
we couldn't charge	=HST
we de	FZ]8
we did	YF?U
we do not	EHaB
we don't	<?SY
we eerst	?I^G
we elke	cNK>
we elke maand	cNK>
we geschrapt	@>e<
we geschrapt de	@>e<
we give	C?bE
we had	CH@a
we have	abB;
we have bill	aEAC
we have cancell	>^Y9
we have credit	DaBE
we have decid	DT[=
we have had	ZIR>
we have on	aHT<
we have refund	cDAF
we have to	EFDe
we have waiv	?dB<
we have your	aT;B
we het	cE9O
we hold	RBi/
we hold for	[MW>
we houden	fEE9
we keep for	YKR?
we may	JJ=b
we mee	bGA?
we mee in	bGA?
we need	:H=i
we niet	:>Ad
we no	BZd.
we no longer	BZd.
we ontvangen	COd?
we op	dED@
we op #	mG95
we paid	=J>e
we proberen	@EPW
we proberen het	@EPW
we ran	[LU<
we receiv	,F9s
we receiv your	3K?j
we schrijven	b?4I
we schrijven de	fGA;
we schrijven het	cG>D
we send	ZL;[
we shall	hE;@
we staan	cW:-
we staan quitte	cW:-
we took	_O:Q
we tried	/DbL
we tried to	3FaR
we tried your	DIc>
we u	<c>F
we used	ZKP7
we used ¤	ZKP7
we vanaf	BMaA
we were	>LeB
we were unable	>Me?
we will accept	FM?h
we will collect	ULa6
we will not	A:YU
we will send	@^AJ
we will take	gOF:
we'd	CH@h
we'll	s76F
we'll _ the	]<BN
we'll _ this	hL;B
we'll _ to	DJCb
we'll _ you	BFg?
we'll _ your	YK7S
we'll _ ¤	xK;+
we'll ask	aNAA
we'll charge	qK62
we'll charge the	aL9H
we'll collect	aMT;
we'll collect the	ROdA
we'll debit	mK72
we'll give	FLaB
we'll give you	FMc=
we'll have	ALFd
we'll have to	DMFa
we'll take	oC<7
we'll take the	aKN:
we'll take this	dM=J
we'll take ¤	oKA3
we're	F95k
we're _ for	CHIa
we've	CS7c
we've _ your	@E@d
we've written	Fi89
we've written off	JaH>
wear	EA@e
weather	<BDi
website	7>R]
webspace	@A?d
wechsel	?Ih6
wechseln	@?]J
wed	AA>h
wed #	EK@a
wedd	9;>k
wederpartij	OEY;
week _ #	SH?V
week _ it	aL?J
week ¤	@MKb
week ¤ #	@MKb
weekend	GLDa
weer	N+h;
weer _ bent	7Hh9
weer _ je	UK9Y
weer _ uw	cI?A
weer automatisch	;LaI
weer open	>4j:
weer van	hH:?
weer van uw	cI?A
weer zoal	9E_H
weg	;rB9
weg _ bank	GJa@
weg en	E=_E
weg zur	GJa@
weg zur bank	GJa@
wegen	#gQ<
wegen _ beiträge	KAaB
wegen _ betal	I:gH
wegen betalingsachterstand	G=f;
wegen dubbele	Fm50
wegen niet	I:gH
wegen niet betal	I:gH
wegen unbezahlter	KAaB
wegen unbezahlter beiträge	KAaB
wegen voortijdig	I;p1
wegen widerspruch	E>e<
wegen zahlungsrückstand	HCd<
wegen zahlungsverzug	D@>b
wegenbelast	AfO7
weggooien	CeK0
wegwerfen	@jC1
weil	T??b
weist	8aVH
weiter	a@KG
weiter zu	YIZ8
weitere	5:Dj
weitere aufforderung	CD=c
weiterhin	82i>
weiterhin offen	@>dC
weiß	<BBd
weken	DC>f
weken na	LK@a
wel	G0ZS
wel !	mM37
welcome	7=:i
welfare	j9C;
welfare aziendale	YCa1
well	e04B
well done	j8@6
wenig	?FDa
weniger	2Bs0
weniger _ #	IEa?
weniger als	IEa?
weniger als #	IEa?
wenn	*;aU
wenn das	@JSV
wenn der	=DST
wenn die	=Hp4
wenn sie	=<Fc
went	VYL@
went _ so	b[<6
went out	<WAa
went through	kI:7
went through on	aMDB
went up	?Mc>
wer	28N]
wer den	<Hm3
werd	6DMd
werd _ door	INh<
werd _ gelieve	JNa@
werd geweigerd	HNh;
werd geweigerd door	INh<
werden	F1cL
werden _ #	eK7F
werden _ gewohnt	aOAJ
werden _ ihrem	gM9F
werden bitte	JBg6
werden die	>KO]
werden nach	GDaA
werden nicht	=LR[
werden von	]GU2
werden von ihrem	gM9F
werden wie	aOAJ
werden wie gewohnt	aOAJ
were	A=Y[
were _ on	=KIg
were _ to	=KdF
were unable	>Me?
were unable to	>Me?
werfen	Ee<<
werfen _ diese	Fc>@
werfen sie	Ee<<
werfen sie diese	Fc>@
werk	=HZR
werkbon	A@]Q
werkdag	]F9X
werkdagen	>>O^
werkgever	~*K"
werkgever _ de	SKT>
werkgever _ deze	eI;G
werkgever _ dit	eH=D
werkgever betaalt	_8N+
werkgever betaalt de	SMS@
werkgever betaalt deze	cJ<G
werkgever houdt	aN?J
werkgever is	:Hh;
werkgever vergoedt	<JdA
werkstatt	A?O[
wert	*s91
wert der	4jD,
wessl	WHT?
west	B@Db
western	ADBb
wet	5@=m
weten	DDEa
wettelijk	>==e
wettelijke	?A+v
wettelijke _ verschuldigd	KJ:d
wettelijke rente	BF5l
wexcombe	?DAd
wh	A=@e
what _ do	@DaD
what _ have	GHaG
what _ owe	aACM
what is	@GbF
what to	@DaD
what to do	@DaD
what you	DBBd
what you have	GHaG
what's	CG=b
whatever	DE@a
whatsapp	;@:f
when	;FS]
when _ book	^JY8
when _ collect	aLa8
when the	UX9O
when you	;=XZ
when you book	^JY7
when your	CIbC
where	6:Qa
where _ appli	IIaA
where a	JIa?
whether	HL@b
which	O2ZU
which _ ¤	:K^M
which leav	9KZQ
which leav ¤	:L_J
which pays	fH<A
which was	L?bC
which you	BEbE
whitcomb	ECCa
whitcombe	DCFa
whitlock	DBBa
who	C@Pa
who _ by	HMc?
who _ paid	IIBa
who _ pay	UM?Z
who pay	FMg;
who pay by	HMc?
who will	TM^9
whole	aLAJ
whole _ this	aVD>
whole bill	gH<8
whole of	XSP?
whole of this	aVD>
wholesale	C@Ec
whose	8GWU
whose _ are	BLaE
whose fees	IOc<
why	BKcE
why _ pay	BKcE
why not	BKcE
why not pay	BKcE
widerruf	4pH,
widerruf _ nach	KDg7
widerruf ist	H^K6
widerrufen	:IaD
widerrufen _ #	::ZO
widerrufen _ überweisen	MGf@
widerrufen am	::ZO
widerrufen am #	::ZO
widerrufen bitte	FBc@
widerrufen bitte überweisen	MGf@
widersprochen	<Ij8
widerspruch	5+_U
widerspruch _ die	A?j4
widerspruch _ nicht	C?JZ
widerspruch gegen	GBq(
wie	l09R
wie _ ab	NJZ?
wie _ heeft	>9bE
wie _ jahr	cI<C
wie _ per	dGG8
wie _ von	kM=8
wie am	KJ^@
wie besprochen	fC9E
wie gewohnt	gHM0
wie gewohnt ab	LJ[@
wie gewohnt von	iM?:
wie immer	jF7C
wie jede	cI<C
wie jede jahr	cI<C
wieder	?0aU
wieder _ gewohnt	<Kd@
wieder offen	AAg@
wieder wie	<Kd@
wieder wie gewohnt	<Kd@
wien	9@Eg
wien _ #	BKLa
wiesner	A>Ef
wij _ af	Re24
wij _ bedrag	>LXU
wij _ de	_8Q@
wij _ deze	CW[8
wij _ dit	]W4H
wij _ het	a@FH
wij _ rente	FK:d
wij _ tien	eH;B
wij _ u	9>O_
wij _ uw	d?I8
wij _ van	U<=^
wij _ zelf	h=A8
wij _ ¤	_GJ;
wij af	GLa?
wij de	8>YY
wij declareren	fAD5
wij declareren deze	[JP?
wij een	G@WQ
wij gaan	<H?e
wij hebben de	;HO]
wij hebben uw	[GN6
wij het	?B[R
wij het bedrag	?LYT
wij in	Za<1
wij in tien	eH;B
wij incasseren	f=P0
wij incasseren deze	;Df?
wij incasseren het	bDCA
wij innen	l=95
wij konden	;Hi>
wij konden dit	BLbG
wij kunnen	?AaQ
wij ontvangen	:HRb
wij op de	VHd0
wij regelen	aL?@
wij schrijven	oF<4
wij schrijven dit	sH=5
wij u	;DM[
wij verzoeken	?FaN
wij verzoeken u	?FaN
wij vragen	@h8@
wij wettelijke	FK:d
wij wettelijke rente	FK:d
wij zien	2_a2
wij zien af	;g<:
wijzigen	EE:c
wil	EL@b
will	aECP
will _ at	CNFb
will _ be	<DP[
will _ charg	xKH+
will _ clos	>Gf>
will _ collect	_JZ0
will _ credit	@Lc>
will _ debit	tI93
will _ deduct	lL0B
will _ draft	fHD<
will _ in	?Q<^
will _ it	jE7B
will _ off	4JBo
will _ out	aLFA
will _ sent	6<Kd
will _ this	lI==
will _ us	cMA?
will _ waiv	DDbA
will _ with	FMbA
will _ withdrawn	eK><
will _ you	>BXT
will _ your	aHW<
will _ ¤	rJ57
will accept	FM?h
will be charg	xKH+
will be clos	>Gf>
will be collect	_JZ0
will be credit	@Lc>
will be debit	tI93
will be deduct	lL0B
will be draft	fHD<
will be sent	6<Kd
will be waiv	DDbA
will be withdrawn	eK><
will begin	GMaB
will charge	bND?
will charge ¤	bND?
will collect	XK[5
will collect on	?O_P
will collect ¤	lL?8
will deduct	aOBA
will follow	Cb4Q
will get	IKaB
will have	?HIa
will leave	iJ@:
will leave your	iJ@:
will not	39_Z
will pay	pH)S
will pay this	gK4T
will pay us	cMA?
will refund	HMh6
will send	@^AJ
will take ¤	gOF:
win	DHEa
win a	DHEa
wind	GFDd
window	G=/m
windscreen	bHBA
winkel	_3Z?
winter	438u
winterthur	:=<m
wir #	56T^
wir # ¤	:<[V
wir _ #	U8FT
wir _ ;	bIS1
wir _ alle	KJi7
wir _ am	t@3/
wir _ auf	9RDW
wir _ betrag	NI^6
wir _ dann	CE@a
wir _ dem	aZD1
wir _ den	eN@E
wir _ die	QR]2
wir _ direkt	SJW:
wir _ eine	aI>I
wir _ erhalten	@Ld;
wir _ erlassen	BaM;
wir _ es	V<;_
wir _ für	?AaM
wir _ geld	FMBa
wir _ ihn	ZG>H
wir _ ihnen	@?Q]
wir _ ihrer	jE5<
wir _ leider	G?^G
wir _ mit	gF8N
wir _ nicht	./eI
wir _ nächsten	PKa?
wir _ rechnung	XFW=
wir _ sie	BD9i
wir _ taken	dFD<
wir _ um	EK<c
wir _ und	DY?X
wir _ uns	W@QI
wir _ verpflichtet	GC=b
wir _ wie	HK_=
wir _ zurück	Eb=B
wir _ ¤	V<RL
wir ab ;	MPc=
wir auf	;PZG
wir ausgebucht	?cB<
wir bekommen	e<@<
wir belasten	gGB:
wir belasten ihre	aKE@
wir bereit	9@_R
wir bis	IL?a
wir bitten	8HN[
wir bitten um	HL?a
wir buchen	eBP<
wir buchen den	kK;;
wir buchen nicht	<EWN
wir danken	=?WT
wir danken für	?AaM
wir dankend	@Ld;
wir dankend erhalten	@Ld;
wir das	aD?R
wir das geld	FMBa
wir den beitrag	TF^;
wir den betrag	NI^6
wir die nächsten	PKa?
wir dir	F>XP
wir direkt	cH>>
wir erhalten	CGl0
wir erlauben	VG@S
wir erlauben uns	VG@S
wir ersuchen	BLBa
wir fordern	IF@b
wir fordern sie	IF@b
wir freuen	aIAD
wir freuen uns	aIAD
wir gestrichen	E@RY
wir haben	VT@T
wir haben die	aR>?
wir hiermit	Eb=B
wir hiermit zurück	Eb=B
wir ihnen	AbV8
wir ihnen alle	KJi7
wir ihnen erlassen	BaM;
wir ihrem	i;A5
wir ihrer	aDAC
wir in	VI]=
wir konnten	8Cm1
wir leider	N<]M
wir mit	gY=.
wir mit dem	aZD0
wir nicht	4^MQ
wir nur	BDf;
wir rechnen	gJ>>
wir rechnen direkt	fK:B
wir setzen	ABDd
wir sind	WB?Z
wir uns	^D9S
wir uns am	aNG?
wir verzichten	AaN3
wir verzichten auf	AaN3
wir von	V;RK
wir von der	@BaO
wir wie	hK;;
wir wieder	<Kd@
wir wieder wie	<Kd@
wir ziehen	X9g/
wir ziehen den	^FN?
wir ziehen die	ZHU>
wir zum	aLHA
wir zur	cA=C
wir zurück	9k6;
wird _ #	kA<F
wird _ abgebucht	>7g1
wird _ am	fJ?=
wird _ betrag	CKe>
wird _ dem	dE4I
wird _ den	aG=P
wird _ der	O<LP
wird _ die	Kb<P
wird _ eine	Ha>H
wird _ einziehungsauftrag	aHD@
wird _ erhoben	:a5Y
wird _ forderung	<?cI
wird _ fälligkeitstag	aMFD
wird _ gewohnt	cJB@
wird _ ihrem	oB6<
wird _ ihrer	jC9A
wird _ konto	]H@L
wird _ mehr	CRd:
wird _ mit	KDa=
wird _ nicht	F6j:
wird _ rechnung	UX7[
wird _ sobald	>>k1
wird _ und	J;_K
wird _ vertrag	C=aC
wird _ von	_=4W
wird abgebucht	{=1,
wird am	nE@6
wird am #	mDA7
wird auf	=^7]
wird aufgehoben	;nI%
wird aufgehoben eine	Ha>H
wird automatisch	bJ?@
wird das	<DQa
wird der	9:eN
wird der betrag	CKe>
wird der vertrag	C=aC
wird die	00Nd
wird die forderung	<?cI
wird diese	bM?K
wird diese rechnung	bM?K
wird erst	E>m/
wird hiermit	CN^<
wird ihnen	<eF<
wird ihrer	aGBH
wird in	X^G2
wird mit	k=A;
wird mit dem	lF57
wird mit ihrem	eH>B
wird mit ihrer	bG>I
wird mittel	aHC@
wird mittel einziehungsauftrag	aHD@
wird nicht	+YbL
wird nicht erhoben	?h=6
wird nicht mehr	CRd:
wird verzichtet	Be<;
wird vom	eF?9
wird von	f=1U
wird von der	[B7Y
wird von ihrem	hD=B
wird wie	eJA@
wird wie gewohnt	cJB@
wird zum	hJ>?
wirksam	<^MH
wirkung	;<]M
with	Q?I]
with _ :	?K[K
with _ and	=FdG
with _ bank	DNf;
with _ by	UI?Y
with _ card	=IN[
with _ cash	lK?0
with _ cheque	XK[=
with _ direct	aK@N
with _ interest	LKd<
with _ may	JNf<
with _ next	9CaI
with _ on	4DV_
with _ pay	gMJ9
with _ rest	?Mk0
with _ thank	F]?Q
with _ the	SEX<
with _ ¤	aL@C
with a	XG8X
with it	DKBa
with no interest	LKd<
with our	F]?Q
with our thank	F]?Q
with payment	C@NX
with thank	d=[2
with thank cash	lK?0
with thank the	TEX:
with us	a?LM
with us direct	dLB;
with your bank	DNf;
with your check	EGaB
with your next	<C_I
with ¤	?NHd
with ¤ #	?NHd
withdraw	:LVW
withdraw from	JNa?
withdraw from your	JNa?
withdrawal	XRO?
withdrawal #	ZCX9
withdrawal # #	ZCX9
withdrawal _ #	ZCX9
withdrawn	>~4"
withdrawn _ #	]K>L
withdrawn _ your	HaC;
withdrawn and	Ge:>
withheld	T8DS
withheld from	^<NB
within # days	@OZK
within _ days	@MbD
within _ week	JK?^
within five	IGj5
without	J7/r
without _ :	MDb>
without _ notice	aIEG
without a	CE<d
without further	]E?O
without further notice	aIFF
wk #	@aY<
wlz	_K>G
wochen	8>Gd
wochen _ und	GNbB
wochen vor	GIb?
woensdag	W?:[
wohnfläche	=?@g
wohnung	:Q5k
wohnung #	AABg
wohnung _ #	A>@d
wollen	GE<d
won't	6a<a
won't _ charg	KdA<
won't _ you	LW_;
won't be	?a7V
won't be charg	KdA<
woning	75Hh
woningcorporatie	aLQ9
woningcorporatie betaalt	aLQ9
wood	@9Bj
woonruimte	FCHa
woonsticht	@@Ad
worden	4DfH
worden _ aan	HG?a
worden gemeld	LG=c
worden ingehouden	<ESV
worden ingehouden op	<FQW
worden niet	FPY:
worden u	EAg9
worden verrekend	FKd;
worden voldaan	4BjB
worden voorgelegd	IG=b
wordt	h2[1
wordt _ #	NJ;a
wordt _ automatisch	>He?
wordt _ bedrag	AMg:
wordt _ berekend	FDa>
wordt _ bij	=H^I
wordt _ de	gL8B
wordt _ door	aLAC
wordt _ in	bF6V
wordt _ jaar	eC=E
wordt _ met	V>X@
wordt _ op	pE8:
wordt _ uw	hI6B
wordt _ van	R;]<
wordt _ vijf	aM@I
wordt afgeschreven	nC86
wordt automatisch	gJ:F
wordt automatisch afgeschreven	aL?L
wordt belast	cF<@
wordt de	QK@a
wordt dit	O:OW
wordt door	aJ@A
wordt gewoon	FDa>
wordt gewoon berekend	FDa>
wordt geïncasseerd	kJ<@
wordt geïnd	dG<>
wordt het	8KX[
wordt het bedrag	AMg:
wordt in	fK8H
wordt in vijf	aM@I
wordt ingehouden	aJ:M
wordt ingehouden op	dK@B
wordt maandelijk	gB<;
wordt niet	/<w<
wordt niet automatisch	>He?
wordt niet geïncasseerd	BIaF
wordt op	RL>Z
wordt op de	cN@C
wordt rond	aLB@
wordt uw	ADm/
wordt van	aN?L
wordt van uw	aN?L
wordt verrekend	FDa>
work	6H9q
work _ #	?HJc
work _ before	NPa@
work days before	NPa@
work is	EaBB
work out	CC7j
worker	U?V>
worker _ carrier	NEY@
worker comp	NEY@
worker comp carrier	NEY@
worker compensation	WHR@
worth	@_?G
would	8BAm
woz	789o
woz _ op	ACGa
woz waarde	;:=k
woz waarde op	ACGa
wrist	ABBd
writ	A?De
write	=*mB
write _ account	EKaB
write the	GN:e
write to	FD>f
write your account	LLk4
written	>~"%
written _ #	9iD8
written _ by	CcB>
written _ the	DeD:
written _ this	GaC>
written off	@~%%
written off by	CcB>
written off the	DeD:
written off this	GaC>
wrong	<ZNN
wrong _ on	GUZ>
wrong and	KVX=
wrong vat	ODc?
wt	DM^?
wt #	DM^?
wunsch	5@x%
wurde	I_R>
wurde _ #	>/aQ
wurde _ am	@;WU
wurde _ der	WP]-
wurde _ die	<_W9
wurde _ es	5fS7
wurde _ ihrer	GBc;
wurde _ rechnung	@U^C
wurde _ und	CZ>[
wurde abgelehnt	AEd;
wurde abgewiesen	@;e?
wurde am	;1aM
wurde am #	;1aM
wurde bei	iA9C
wurde bei der	iA9C
wurde belastet	cB9B
wurde bereit	hD9F
wurde die	?KOY
wurde durch	Dc>G
wurde durch die	Da?I
wurde eingestellt	<m59
wurde ihnen	0^RG
wurde ihnen am	@;WU
wurde ihrer	c?>D
wurde irrtümlich	CbD<
wurde mit	g[0;
wurde mit der	aA@I
wurde storniert	4bGG
wurde verrechnet	AIc@
wurde von	=?j@
wurde von der	=Jj9
wurde von ihrer	GBc;
wurden	[>a6
wurden aus	X,d6
während	>FJ^
währung	AA?d
wären	2IiD
x	9?=v
x #	ADFh
x _ #	MF7e
x _ à	GFAe
x ¤	PF8b
x ¤ #	PF8b
xcg	8G?f
xcg #	8G?f
ximena	??Bg
xx	X@=Q
xx xxx	AKIa
xxx	4=>p
xxx xx	AJIa
xxxx	TZG=
xxxx #	U[H;
xxxx _ #	ADEa
y	FBCl
y #	[C7U
y # de	aJ@C
y _ #	=?T[
y _ :	HC_@
y _ a	B<XR
y _ al	<;YV
y _ cargará	cNE@
y _ de	K;J_
y _ del	3>bE
y _ despué	BIc<
y _ deuda	aM=Q
y _ el	Q>aB
y _ en	?Jo6
y _ esta	IDb?
y _ expediente	aFa<
y _ la	J>dD
y _ lo	8D]V
y _ no	M[>W
y _ paga	XLR=
y _ por	Fd<?
y _ que	HKAa
y _ requiere	_=DL
y _ resto	cH;G
y _ se	Si86
y _ su	JM]?
y _ un	FCq-
y _ ¤	??>f
y a	MD?c
y ahorre	CFd>
y ahorre un	IHa=
y el	^?AR
y el expediente	aFa<
y el resto	cH;G
y entregar	ILc:
y entregar en	JM^@
y evite	;FcQ
y fecha	6Df=
y firme	<Ge<
y hasta	JCd@
y la	@TOW
y la deuda	aM=Q
y le	?p-A
y lo	a?9V
y no se	Ei<4
y pague	GGg9
y retirada	D=Ae
y se cargará	cNE@
y sigue	CC@a
y sustituye	D:k?
y sustituye a	JAcC
y sustituye al	C?cD
y ya	S[<T
ya _ :	3Gn4
ya _ ha	dABD
ya _ lo	eFJ0
ya _ paga	5?o8
ya _ pagada	iE<8
ya _ por	XC<Z
ya _ se	,SaJ
ya abonado	DLe>
ya abonado :	DLe>
ya descontada	>HNY
ya está	V?1[
ya está pagada	eKC:
ya fue	cG<E
ya lo	cB6K
ya lo ha	^K@Q
ya no	"c_E
ya no paga	5?o8
ya no se	,SaJ
ya nos	tH-6
ya nos ha	kK5D
ya pagó	CA:f
ya restado	CFb?
ya se ha	=KdK
yann	@>@g
yannick	C>Cb
yape	d<:G
yard	@G?k
yd	?BFd
year	DF?j
year #	NC9b
year :	0H]O
year : ¤	0H]O
year ;	IMbB
year _ #	OC;^
year _ assessment	GJ@_
year _ been	aKJ=
year _ the	GIAc
year _ you	WHb<
year _ your	YO^=
year _ zero	a[9>
year _ ¤	*ATZ
year and	BJ<k
year ended	EFEb
year ended #	EFEb
year has	SI]5
year has been	aKJ=
year is	QF=^
year of	>JVV
year of assessment	GJ@_
year ¤	ZZ8G
year ¤ zero	a[9>
year's subscription	>VWE
yearly	Q@AY
yes	YE,c
yet	(RSV
yet _ in	7;j7
yet paid	>>ZL
yet receiv	MLk4
yildiz	A@Db
yo	5A;j
you	IGHc
you !	9GAk
you #	DM8i
you :	DIj6
you : #	7Nk6
you : ¤	5KaM
you _ #	&?iM
you _ :	GGd>
you _ a	6C]Q
you _ after	;9m8
you _ already	;FUR
you _ be	FV?a
you _ before	Uc:<
you _ being	DIFa
you _ by	jHC5
you _ charg	BKk2
you _ cover	aK=I
you _ do	dLBB
you _ down	HNe<
you _ enroll	gH9<
you _ for	VU<U
you _ had	ZLU@
you _ has	;CbO
you _ in	Q=RR
you _ information	Z[9D
you _ it	AT:d
you _ left	@Jg9
you _ longer	Gc<B
you _ make	KHb>
you _ me	EHEa
you _ need	_G?H
you _ new	<h@8
you _ not	1ZWQ
you _ noth	pO27
you _ notice	JMaC
you _ on	;IYV
you _ our	HF@c
you _ paid	N7L[
you _ pay	3F^R
you _ paying	aC=N
you _ pension	L]S:
you _ requir	BOIa
you _ responsible	DHf:
you _ see	aG@B
you _ the	^?IM
you _ this	5[ZF
you _ to	)>[Z
you _ up	<KYR
you _ us	e9DG
you _ with	dCFA
you _ within	H_:S
you _ your	IbZ6
you a new	GbD;
you about	IHAa
you already	7[NV
you already pay	>MeG
you and	HE=f
you are	M>c@
you are enroll	gH9<
you are not	6D]M
you are requir	BOIa
you book	^JY7
you by	DV@Z
you can see	aG@B
you cancell	BYY;
you cancell your	GJcB
you chang	Ab?E
you chose	=ISa
you do not	:Ug7
you don't	a@:U
you don't need	_G?H
you don't pay	;GN[
you drop	@EgA
you drop in	KLc>
you expir	DNc=
you expir #	DNc=
you for	RbK<
you for being	DIFa
you for information	Z[9D
you for paying	aC=N
you for the	cMF;
you for your	P^S:
you gave us	fM@:
you had	V@HR
you have	<AU[
you have a	>K_K
you have already	;FUR
you have left	@Jg9
you have no	MG>^
you have not	H]6a
you have noth	aP>A
you have paid	P6PU
you have ¤	<FaR
you haven't	@G?c
you in	<]>U
you keep with	[JN?
you like	DL>d
you may	<AXR
you must	>LWS
you must pay	@MbD
you new	LNf9
you new charg	LNf9
you no	Ec<D
you no longer	Gc<B
you off	MEa@
you on	^4LJ
you on #	>B^N
you on the	d?6G
you only	aKK?
you owe	Q5H[
you owe #	7JaL
you owe :	2Nr1
you owe noth	eI:F
you owe us	e4>A
you owed	WF:Y
you paid	:JP]
you pay	dFBK
you pay by	lHE-
you pay this	;Hl8
you receive	JaX:
you resign	FWX>
you said	@IDb
you should	ED@a
you still	GK@a
you take	FJc@
you the	LX6Z
you this	iE>6
you to do	aNJA
you transfer	HIaC
you transfer this	HIbA
you twice	F_E@
you were	F@9i
you when	MJa@
you will	=GDd
you will get	IKaB
you work	TLW@
you work for	TLW@
you would	@GVX
you your	8Jh>
you ¤	;BJb
you ¤ #	;BJb
you'd	9GXS
you'd _ we	JMd<
you'd rather	<J[M
you'd rather we	JMd<
you'll	7ELa
you're	S:'h
you're _ for	aOKB
you're _ up	eM4H
you're all	iL5=
you're not	>D9g
you're on	<II^
you've	7>[]
you've _ paid	HMaB
you've _ your	9BdR
you've already	KMb;
you've already paid	KMb;
you've been	?I=f
you've had	CGAa
you've made	BObF
you've paid	>KHa
your # refund	ZKP7
your _ !	6<4p
your _ #	U6FT
your _ :	9@Ng
your _ ;	?U]L
your _ account	kDN4
your _ after	BNg9
your _ again	XI:T
your _ at	VJ=X
your _ away	aNBA
your _ back	HEe;
your _ balance	a<W@
your _ before	UKZ@
your _ bounc	FLcG
your _ came	<GaQ
your _ certificate	SD=X
your _ check	>>WW
your _ claim	?IQW
your _ code	ZG^<
your _ company	]>HH
your _ credit	_L<J
your _ debit	KBj<
your _ deposit	cHW.
your _ direct	Y?BR
your _ does	AGf?
your _ dropp	=JeM
your _ each	dJ?A
your _ fee	dZB?
your _ fund	UL=V
your _ have	N@]:
your _ instalment	hIY5
your _ insurer	hIB4
your _ invoice	7In3
your _ is	[?BU
your _ isn't	>DPZ
your _ licence	LLb>
your _ mandate	hD:9
your _ monthly	aHN7
your _ mother's	VXO=
your _ no	;Cj>
your _ number	?@bJ
your _ of	ZaC?
your _ on	O@NV
your _ once	=Mf=
your _ only	[a7;
your _ or	<KTa
your _ order	aCX9
your _ paid	dL+S
your _ pay	IHo6
your _ payment	R:QO
your _ plan	cET3
your _ premium	8GaJ
your _ read	AMp-
your _ record	<aR=
your _ refund	ZKP7
your _ refus	;LUV
your _ renew	bJJ@
your _ return	9TQS
your _ scheme	;KZa
your _ security	eL;B
your _ settl	dD<@
your _ so	7BeP
your _ statement	6EYQ
your _ tell	?JcD
your _ the	LDeA
your _ this	SWT9
your _ to	,@q@
your _ trial	NKb?
your _ turn	VJe3
your _ under	dK@=
your _ until	CLaE
your _ up	:IYM
your _ was	>]SK
your _ we	P>XP
your _ will	]@MH
your _ within	DaR<
your _ without	MKaB
your _ you	EaT5
your _ ¤	t50B
your account	YN_3
your account as	GMb=
your account by	ZHR5
your account ending	hJE<
your account from	LDa?
your account has	CNc@
your account is	fFJ:
your account number	EFs.
your account on	aDR;
your account to	?EYP
your account up	<IYL
your account will	hD;D
your agent	LK>a
your annual debit	ZMZ:
your appeal	8jM&
your appeal has	HZT8
your appeal was	GWY;
your application	9MSS
your application for	9MOW
your autopay	dJR6
your autopay payment	dLO9
your balance	k4=F
your balance ¤	y<3"
your bank	LGaF
your bank #	UI8R
your bank account	aKY3
your bank again	^K<M
your bank has	AL@c
your bank or	BNdG
your bank refus	;LUV
your bank tell	GJcE
your bank to	@MdD
your bank turn	VJe3
your banker	]JS?
your banker for	]JS?
your benefit	OHk,
your bill	+=pJ
your bill until	DLaB
your book	0.,z
your busines	e8;B
your car	AE>f
your card ending	OI:Z
your card has	<Ki>
your card so	:Hj3
your card was	[La4
your check	RHh4
your check account	aLM=
your cheque	M5o3
your cheque for	U>XB
your cheque has	YGT9
your cheque to	>Hl0
your child's	9_@T
your claim	QX>U
your complaint	>Vd5
your cost	HMa@
your course after	JNa?
your credit	Y;EV
your credit card	YKS;
your credit of	HJaC
your current account	bJE<
your deductible	=IP^
your denplan	YJS<
your denplan monthly	YJS<
your deposit	_9U<
your deposit of	E?XQ
your direct	=BiE
your direct debit	=BiE
your employer	m:O'
your employer has	cFE8
your employer pays	gG;>
your employer's	HMa<
your enrolment	aKC>
your escrow	XFN8
your escrow account	XFN8
your family	eE<@
your fees	?Ic>
your file	F_?C
your final bill	[HS:
your first	L=C^
your free	QKa>
your free trial	NKb?
your fund	DJe<
your gas	BE@c
your gift	R[N=
your good	HLe;
your ground	VLW8
your ground rent	VLW8
your guarantee	=<f@
your half	CI@a
your health plan	ZIP8
your hospital	C_>G
your information	fJ><
your insurance	J<PX
your insurance company	eBI8
your insurance has	:FNa
your insurer has	RB[@
your insurer pays	;N<h
your invoice	c;=D
your landlord	X=a"
your landlord pays	LIZ9
your landlord settl	aG@B
your last	RCc:
your last bill	2Gw,
your last direct	aMX8
your last payment	^LU7
your late mother's	VXO=
your lender	KG_0
your lender will	QFU:
your licence	?WCa
your loan	AOf>
your membership	dDHH
your mind	AW=Q
your minimum	ON?[
your minimum payment	ON?[
your name	<DAh
your new balance	:J[Q
your new direct	]LK?
your next bill	>]GP
your next statement	<Hg?
your no	?IQW
your no claim	?IQW
your old	B@XV
your order was	Le>=
your own	B>cD
your part	9JfD
your pay	oGL/
your payment	N6aJ
your payment detail	HMbA
your payment for	ZIR>
your payment has	aGG:
your pension	mG3=
your phone	BJ;d
your plan	<HOa
your plan by	GNaA
your policy	<EP_
your purse	aK@J
your receipt	DAh=
your record	M[P:
your record only	W]8?
your record return	G@k3
your registration	@KEa
your rent is	YM:X
your request	C;m7
your responsibility	9CN]
your salary	bIEC
your saved	eMD?
your saved card	eMD?
your security	ZKa:
your security deposit	ZKa:
your share	QC?[
your social	eL;B
your social security	eL;B
your sponsor's	DZ[>
your stand	cCY)
your stand order	bDY)
your statement	HYa>
your stay	ZG=P
your subscription	ZZP7
your subscription renew	lLB4
your subscription this	?S]=
your supplement	hA>9
your supply	EJDa
your tariff	FFBb
your tax	NbK=
your tax code	]KZ8
your tax return	C]?P
your taxe	PFa:
your to	;Hs2
your to pay	=Ht,
your total	aH@C
your tv	TO^=
your tv licence	TO^=
your union	YLT?
your union subscription	YLT?
your universal	aLE?
your universal credit	aLE?
your visa	XF_9
your wage	W@OK
your yearly	XIc?
your ¤	<ISa
your ¤ #	<ISa
yourself	;BO[
z	>>aF
za	:=>m
zaak	3OZ[
zaal	@@@e
zahlart	i=W'
zahlart :	S@[+
zahlart : ls	NEW;
zahlart : sepa	_K?H
zahlart : überweisung	=Hg9
zahlart _ ls	NEW;
zahlart _ sepa	_K?H
zahlart _ überweisung	=Hg9
zahlbar	6;aP
zahlbar _ #	Q<c;
zahlbar _ :	BK;d
zahlbar _ abzug	MNAa
zahlbar an	=K:f
zahlbar bis	U@KP
zahlbar bis #	[@UB
zahlbar durch	3?7n
zahlbar in	BK8h
zahlbar mit	<Kf:
zahlbar ohne	MNAa
zahlbar ohne abzug	MNAa
zahlbar sofort	7>v+
zahlbetrag	GO]7
zahlbetrag #	:Al>
zahlbetrag # ¤	:Al>
zahlbetrag _ ¤	m686
zahlbetrag zero	q=/>
zahlbetrag zero ¤	q=/>
zahlen	H@VR
zahlen #	.8_N
zahlen # ¤	.9aK
zahlen :	_9a&
zahlen : #	%JlA
zahlen : nicht	{>"0
zahlen _ #	"EjI
zahlen _ :	9J_J
zahlen _ nicht	zd".
zahlen _ nur	I4o>
zahlen _ ¤	b:KH
zahlen bis	>HK_
zahlen haben	bLAB
zahlen haben sie	bLAB
zahlen nicht	eJ9E
zahlen sie	-OXU
zahlen sie bis	OM@a
zahlen sie nicht	Cj6B
zahlen sie nur	I4o>
zahlen zero	z@*3
zahlen zero ¤	sL,>
zahlender	UE<^
zahlender betrag	XG@T
zahler	lA;7
zahlschein	=-VY
zahlscheingebühr	-Cu2
zahlst	4MiE
zahlst du	4MiE
zahlstatu	L?[5
zahlstatu :	L?[5
zahlt	x8C(
zahlt #	<IOW
zahlt # ¤	<IOW
zahlt _ an	aL?B
zahlt _ die	>Lg<
zahlt _ lehrbetrieb	VHQ;
zahlt _ ¤	<IOW
zahlt das	<Mm8
zahlt dein	VHQ;
zahlt dein lehrbetrieb	VHQ;
zahlt der	TFZ9
zahlt die	hI4@
zahlt direkt	aL?B
zahlt direkt an	aL?B
zahlt nicht	^GI9
zahlt nur	<Cm3
zahlteil	<?7h
zahlung	[BW>
zahlung #	XKQ=
zahlung # ¤	XKQ=
zahlung :	jDR-
zahlung _ #	H5Q[
zahlung _ am	cL8O
zahlung _ auf	FGo+
zahlung _ aufgehoben	A;PX
zahlung _ aus	ACb>
zahlung _ automatisch	aO@K
zahlung _ die	7@WZ
zahlung _ dieser	bLAB
zahlung _ ebill	YKO>
zahlung _ lastschrift	RM^7
zahlung _ letzten	BLd?
zahlung _ nicht	GUZ;
zahlung _ paypal	dJ?:
zahlung _ ¤	hI@=
zahlung bestimmt	6fBE
zahlung bis	@M:i
zahlung bis #	MN<d
zahlung bitte	HI<b
zahlung der	GKb;
zahlung des	>JaE
zahlung eingegangen	S@^4
zahlung erfolgt	q536
zahlung erforderlich	1m<G
zahlung frei	DCf=
zahlung ist	XSM?
zahlung ist nicht	]Y:K
zahlung mit	;E^L
zahlung nicht	=9^M
zahlung nicht auf	FGo+
zahlung nicht aufgehoben	A;PX
zahlung noch	6Dj;
zahlung noch nicht	6Dj;
zahlung per	oB<(
zahlung per paypal	dJ?:
zahlung steht	ACb>
zahlung steht aus	ACb>
zahlung verwenden	ZS4;
zahlung vom	_6Q4
zahlung vom #	_6Q4
zahlung von	=FWQ
zahlung von #	?G_F
zahlung wird	@Bd7
zahlung zu	cL<F
zahlung zu dieser	cL<F
zahlung zur	=LeA
zahlung über	TI;Z
zahlungen	09q?
zahlungen _ meinem	CKc?
zahlungen von	CKc?
zahlungen von meinem	CKc?
zahlungsart	mBDB
zahlungsart : sepa	aL>E
zahlungsart : vorkasse	aLR;
zahlungsart : überweisung	/AaR
zahlungsart _ sepa	aL>E
zahlungsart _ vorkasse	aLR;
zahlungsart _ überweisung	/AaR
zahlungsaufforderung	,f^2
zahlungsbedingungen	>?9e
zahlungsbefehl	:;;g
zahlungsbefehl _ #	;>>f
zahlungseingang	[-WG
zahlungserinnerung	36^K
zahlungsfrist	6>De
zahlungspflicht	7n6K
zahlungsrückstand	HCd<
zahlungsstatu	YE^2
zahlungsstatu :	YE^2
zahlungsverzug	;<9l
zahlungsverzug berechnen	EK@_
zahlungsverzug berechnen wir	EK@_
zahlungsweise	P5LO
zahlungsweise :	V>IO
zahlungsweise : bankeinzug	gI:9
zahlungsweise : rechnung	5AEc
zahlungsweise : selbstzahler	?Id9
zahlungsweise _ bankeinzug	gI:9
zahlungsweise _ rechnung	5AEc
zahlungsweise _ selbstzahler	?Id9
zahlungsziel	0>1t
zahlungsziel :	>K@d
zahlungsziel : #	>K@d
zahlungsziel _ #	=K@e
zahlweg	THU@
zahlweg :	THU@
zahlweise	a?JD
zahlweise :	XGS:
zahn	6D=n
zahn #	7D>m
zahnreinigung	AFGd
zahnspange	]KL8
zal	^F:]
zanchetta	<BAe
zaragoza	@BCc
zat	?a=L
zaterdag	8;@k
zaterdag #	>ECc
ze	M;@a
ze aan	EMaA
zeggen	CH?d
zehn	AAbF
zehn jahre	ECaE
zeit	;97n
zeitraum	:D@d
zeitraum _ #	EKEa
zelf	96kO
zelf _ ?	MNc9
zelf _ betalen	FKa<
zelf _ bij	9Cp2
zelf _ geen	@Kb?
zelf _ over	aLX6
zelf _ reken	aCM:
zelf _ te	7CRa
zelf aan	HIj6
zelf af	ZJ?S
zelf betaalt	INa<
zelf betalen	[<T3
zelf de	>JPW
zelf geen	hB<<
zelf in	5HLa
zelf in bij	<JgA
zelf indienen	<CM[
zelf niet	V;_7
zelf over	/CaS
zelf over te	?E_K
zelf overmaken ?	MNc9
zelf overmaken geen	@Kb?
zelf te	7Em4
zelf te betalen	FKa<
zelf via	f?B:
zelle	@DEc
zero	~S6&
zero #	(@>w
zero # #	4BDj
zero %	7B3p
zero :	[=X9
zero : #	5M9n
zero _ #	E>5f
zero _ :	aAI>
zero _ by	fM9>
zero _ on	LL@Z
zero balance	V4>U
zero eur	l]%6
zero ¤	~L9"
zero ¤ :	aAI>
zerreißen	7r1,
zes _ na	ML@a
zettel	>]IH
zetten	D@;f
zeven	DGc;
zeven jaar	DGc;
zgraggen	@4An
zich	:8XW
zie	@t54
ziehen	iNX(
ziehen _ #	aK>N
ziehen _ am	dEA>
ziehen _ betrag	ZHS@
ziehen _ ein	5@q1
ziehen _ pacht	ZHU>
ziehen den	^FN?
ziehen den betrag	ZHS@
ziehen die	ZHU>
ziehen die pacht	ZHU>
ziehen sie	EHaB
ziehen wir	mX*<
ziehen wir am	dEA>
ziehen wir zum	aLHA
zieht	;BSW
zieht _ betrag	ELg7
zieht den	ELg7
zieht den betrag	ELg7
ziekenfond	L6N]
ziekenfond betaalt	aJDA
ziekenhui	I<aQ
ziekenhui betaald	;Ng<
zien	=aY;
zien _ van	;g<:
zien af	;g<:
zien af van	;g<:
zien geen	<7eB
ziet	Ha=A
ziff	BHCb
ziff #	BHCb
ziffer	>?UY
ziffer #	=@XT
zijn _ #	<@@h
zijn _ de	aIE<
zijn _ niet	IaJ8
zijn _ zijn	H@aA
zijn geheel	XDN@
zijn nog	IaJ8
zijn nog niet	IaJ8
zijn op	=E@f
zijn voor	;A_K
zijn voor u	;A_K
zimmer	AEIa
zinsen	79UY
zinsen _ #	<ICh
zit	[5;]
zit _ in	@Fe<
zit _ uw	kL87
zit bij	NB<]
zit in	nE73
zit niet	@Fe<
zit niet in	@Fe<
zitten	5f<B
zlg	YG]5
zlg _ :	YG]5
zlg bed	YG]5
zlg bed :	YG]5
zn	?<Af
zo	<c6Q
zo _ u	Eb@E
zoal	e;K=
zoal _ gewend	9E_H
zoal _ in	aHAB
zoal altijd	kC<5
zoal u	QEb5
zodat	]D=W
zodra	13s4
zolang	D?PX
zoll	7a3T
zollzwecke	Ab>@
zon	D@?d
zondag	@G=e
zonder	->hM
zonder _ kosten	JH@a
zonder _ worden	?9bR
zonder betal	9<VU
zonder kosten	J^W<
zonder machtig	GJa?
zone	2?;s
zoo	Ci<;
zoomit	5;s-
zoomit :	=Ak4
zoon	^<LG
zorg	RDa7
zorg _ er	eL>=
zorg _ het	CMEa
zorg dan	UJU?
zorg dat	PFa=
zorg dat er	eL>=
zorg dat het	CMEa
zorgproduct	?DIf
zorgt	a?8O
zorgt voor	cA9H
zorgtoeslag	@AEd
zorgverzeker	>?QY
zorgverzekeraar	T2KU
zorgverzekeraar _ deze	WDU9
zorgverzekeraar _ ons	bCAC
zorgverzekeraar betaalt ons	bCAC
zorgverzekeraar heeft	[HK@
zorgverzekeraar u	[DX?
zorgverzekeraar vergoedt	@EH^
zorgverzekeraar vergoedt deze	EJa>
zou	FH:f
zu #	KU<Z
zu _ #	-kZ2
zu _ :	a7V5
zu _ alle	:Jh@
zu _ beitrag	EF;f
zu _ betrag	XG@T
zu _ bis	?I6l
zu _ entrichtet	<CBc
zu _ gunsten	7hCI
zu _ haben	bLAB
zu _ information	Tc<=
zu _ ist	JEBa
zu _ lasten	;7YR
zu _ nr	Fa>L
zu _ rechnung	cL<F
zu _ storniert	>=Fa
zu _ zero	z@*3
zu begleichen	AECa
zu bezahlen	&=r?
zu den	YG>Z
zu dieser	cL<F
zu dieser rechnung	cL<F
zu entrichten	6DYU
zu ihren	7fDB
zu ihren lasten	;7YR
zu ihrer	Of9@
zu ihrer information	Tc<=
zu je	HLBa
zu je #	HLBa
zu re	IaE@
zu re #	IaE@
zu rechnung	=lX*
zu rechnung #	>d[,
zu rechnung nr	If@=
zu spät	54eF
zu spät storniert	>=Fa
zu tragen	2>dH
zu tun	cFF?
zu unseren	;6TU
zu unseren gunsten	;6TU
zu veranlassen	_EL9
zu veranlassen alle	@KcB
zu verlangen	D=^F
zu viel	CAe?
zu zahlen	U?FT
zu zahlen #	.9aK
zu zahlen :	_9a&
zu zahlen bis	ELAa
zu zahlen haben	bLAB
zu zahlen zero	z@*3
zu zahlender	UE<^
zu zahlender betrag	XG@T
zu überweisen	<GLa
zugang _ rechnung	UN@a
zugestellt	PR]2
zuiver	>;@h
zuiveringsheff	?>=k
zulässig	89iL
zum	c7=X
zum #	cIMB
zum # auf	HK=d
zum # von	>NIc
zum # wirksam	=_Y3
zum _ #	2E1v
zum _ :	dK=>
zum _ auf	HK=d
zum _ wirksam	=_Y3
zum fälligkeitstag	eCA:
zum fälligkeitstag von	bMEB
zum monatsersten	fJC9
zum pay	FM:f
zum pay #	FM:f
zunächst	GEdE
zur	M{7-
zur _ #	-64m
zur _ :	><aL
zur _ ?	FEEc
zur _ bestimmt	6fBE
zur _ der	E[>R
zur _ nicht	A;l2
zur _ rechnung	=LeA
zur _ verwenden	ZS4;
zur _ vom	GVY;
zur bank	GJa@
zur gänze	Z]6@
zur information	G_Z/
zur information :	A@i5
zur kenntni	eA>?
zur last	cD:A
zur rechnung	D[@R
zur zahlung	LaI;
zur zahlung bestimmt	6fBE
zur zahlung frei	DCf=
zur zahlung nicht	A=i7
zur zahlung verwenden	ZS4;
zurück	3XVN
zurück an	?Hf:
zurückgegeben	2;Cj
zurückgegeben _ überweisen	KNj7
zurückgegeben bitte	KNj7
zurückgegeben bitte überweisen	KNj7
zurückgenommen	;i;4
zurückgewiesen	39jI
zurückgezogen	(~6"
zusammen	W<2g
zusammen #	HHAa
zusammen mit	aJAC
zusatzbeitrag	68_G
zuschlag	:>U]
zuschlag _ #	NM>b
zusteller	b;R.
zustellung	JK@a
zuster	A=>d
zusätzlich	aH@N
zuwendungsbestätigung	9p62
zuwendungsbestätigung über	Cd??
zuzahlung	@MbB
zuzahlung # eur	XIR<
zuzahlung :	BCcA
zuzahlung : #	BCcA
zuzahlung _ #	95j@
zuzahlung _ eur	XIR<
zuzahlung nach	F<VQ
zuzahlung nach #	F<VQ
zwar	LI=d
zwei	:7Kd
zwei _ #	FEAa
zwei _ aufbewahren	KH5h
zwei _ lang	DEd>
zwei _ nach	IM=c
zwei jahre	A<Ad
zwei jahre aufbewahren	KH5h
zwei raten	aNBI
zweibettzimmer	VC:[
zweite	E?Fa
zweitschrift	)af6
zweitschrift _ das	DEb9
zweitschrift _ die	CdE:
zweitschrift _ ihre	Db>?
zweitschrift _ ihren	HCaA
zweitschrift _ rechnung	F<[N
zweitschrift auf	HCaA
zweitschrift auf ihren	HCaA
zweitschrift da	B4k9
zweitschrift der	H?VP
zweitschrift der rechnung	H?VP
zweitschrift für	?o05
zweitschrift für ihre	Db>?
zweitschrift zahlung	FC_@
zwemmen	;CGg
zwischen	KBj8
zwischensumme	DB;d
zwischenzeitlich	KEaE
zwischenzeitlich _ haben	KEaE
zwolle	;:7p
zzgl	DAcA
zzgl # %	HH?d
zzgl # ¤	IH_@
zzgl _ %	HH?d
zzgl _ ¤	IH_@
zzz	O?a>
zzz #	O?a>
zähler	4Z?b
zähler #	<FLh
zähler abgelesen	@XFU
zählerstand	:9Kb
zéro	Ua4I
zł	8FKh
¤ # #	b6%K
¤ # :	WKa8
¤ # ;	BNaH
¤ # aanmaningskosten	IJ>b
¤ # administratiekosten	>F[N
¤ # af	nB75
¤ # after	>HbA
¤ # alla	=Ic@
¤ # amount	SJ;c
¤ # and	NT=W
¤ # appli	;?ZT
¤ # balance	^DV9
¤ # bij	/C]M
¤ # blijft	C8g?
¤ # cash	aJZ3
¤ # charg	eME;
¤ # charge	?aSA
¤ # check	fK6@
¤ # come	bJA@
¤ # copay	VKU?
¤ # could	>Ic@
¤ # current	6KaK
¤ # da	GAm2
¤ # de	CFm1
¤ # debit	gE>:
¤ # del	?FSV
¤ # deposit	DIBc
¤ # e	@MJd
¤ # each	?>[N
¤ # eigen	@M]J
¤ # en	a;OH
¤ # entro	JL;e
¤ # er	?KcI
¤ # exces	?JZO
¤ # fee	PIf7
¤ # gaat	aOCB
¤ # già	aEP3
¤ # goes	eK>B
¤ # has	8MWT
¤ # have	gH@8
¤ # hebben	Bc<J
¤ # hoeft	DdD9
¤ # i	FIEa
¤ # importo	;a@E
¤ # incasseren	hD<<
¤ # iva	eH9D
¤ # konden	>KOY
¤ # kort	<Fi;
¤ # less	BH:k
¤ # may	9IbB
¤ # minimum	IM?b
¤ # mxn	iH:<
¤ # new	9DYQ
¤ # niet	:[MS
¤ # no	]a>;
¤ # nog	:>Gc
¤ # noth	aa>5
¤ # on	cQI>
¤ # op	U7XG
¤ # outstand	>BVQ
¤ # over	2EkK
¤ # owner	VMU=
¤ # paga	^H^9
¤ # pago	GL<e
¤ # paid	;MN^
¤ # past	EIb>
¤ # pay	ELAd
¤ # payable	9E_H
¤ # payment	BK=j
¤ # penalty	FH>c
¤ # per	=8O]
¤ # plus	LG<a
¤ # receiv	AOBf
¤ # remain	P0PS
¤ # rent	GOCb
¤ # residuo	ZJS;
¤ # restant	Y?MM
¤ # resteert	2JcV
¤ # return	2IcE
¤ # schuldig	<D<h
¤ # staat	@K[K
¤ # stand	D2aT
¤ # still	5G]R
¤ # te	??j;
¤ # ter	8f==
¤ # that	@MEd
¤ # through	JMa?
¤ # to	S@TN
¤ # unpaid	E^M=
¤ # uw	^CH?
¤ # van	RC2[
¤ # vat	GIGc
¤ # was	VE>a
¤ # went	aHBD
¤ # will	lH9=
¤ # with	aI?C
¤ # y	cMC>
¤ # zelf	@JaH
¤ # ¤	TE5W
¤ : #	#E"~
¤ : bezahlt	*O=v
¤ : gezahlt	[JU5
¤ : noch	TL[2
¤ : offen	HI=i
¤ : pagado	SLa5
¤ : pendiente	OL_5
¤ : resta	JEa:
¤ : reste	aIW2
¤ : reçu	aBV,
¤ : réglé	RIa2
¤ : zahlung	TL[2
¤ ;	S>g4
¤ ; vous	a?X9
¤ _ #	c3LD
¤ _ aanmaningskosten	IJ>b
¤ _ abgezogen	IFaD
¤ _ abonar	HKd<
¤ _ administratiekosten	>F[N
¤ _ af	nB75
¤ _ after	>HbA
¤ _ al	?I^K
¤ _ alla	=Ic@
¤ _ am	TB3]
¤ _ amount	SJ;c
¤ _ and	NT=W
¤ _ appli	;?ZT
¤ _ au	XJ?V
¤ _ balance	S>VF
¤ _ betrag	GN@a
¤ _ bezahlt	(N<x
¤ _ bij	.C[Q
¤ _ bis	GJ4j
¤ _ bitte	=J[Q
¤ _ blijft	C8g?
¤ _ carta	dMC;
¤ _ cash	aJZ3
¤ _ charg	cKB?
¤ _ charge	?aSA
¤ _ check	fK6@
¤ _ come	bJA@
¤ _ con	>EQ]
¤ _ copay	VKU?
¤ _ could	>Ic@
¤ _ current	6KaK
¤ _ d'achat	VLR9
¤ _ da	@8XV
¤ _ de	G>Gb
¤ _ debe	?LRW
¤ _ debit	gE>:
¤ _ del	;AHb
¤ _ deposit	>HAg
¤ _ diese	^;T5
¤ _ dopo	PJW<
¤ _ du	GE<c
¤ _ día	ANj7
¤ _ e	<JFh
¤ _ each	?>[N
¤ _ eigen	@M]J
¤ _ el	a:e3
¤ _ en	Y;DV
¤ _ entro	HL:g
¤ _ er	?KcI
¤ _ exces	?JZO
¤ _ frai	>QRS
¤ _ fällig	DEm4
¤ _ gaat	aOCB
¤ _ gasto	FDf9
¤ _ gezahlt	[JU5
¤ _ già	cEG2
¤ _ goes	eK>B
¤ _ has	8MWT
¤ _ have	gH@8
¤ _ hebben	Bc<J
¤ _ hoeft	DdD9
¤ _ hors	BJf:
¤ _ i	FIEa
¤ _ il	M[8R
¤ _ impayée	BM<e
¤ _ importo	;a@E
¤ _ incasseren	hD<<
¤ _ ingresar	?D^I
¤ _ iva	gH9A
¤ _ konden	>KOY
¤ _ kort	<Fi;
¤ _ kosten	II;e
¤ _ le	f@,J
¤ _ les	?LEa
¤ _ less	BH:k
¤ _ lieferung	CL@b
¤ _ lo	fM:I
¤ _ may	9IbB
¤ _ mes	NKa9
¤ _ minimum	IM?b
¤ _ mit	KG:a
¤ _ mois	aHCK
¤ _ mxn	iH:<
¤ _ más	aL?M
¤ _ new	1?WY
¤ _ nicht	I^=V
¤ _ niet	:[MS
¤ _ no	aZ;?
¤ _ nog	:>Gc
¤ _ non	FEAb
¤ _ noth	aa>5
¤ _ notre	3Hn9
¤ _ nous	I@XS
¤ _ offen	G=^G
¤ _ on	cQI>
¤ _ op	U7XG
¤ _ outstand	>BVQ
¤ _ over	2EkK
¤ _ owner	VMU=
¤ _ paga	[Ha;
¤ _ pagar	H8c=
¤ _ pago	GL;f
¤ _ part	>NT]
¤ _ past	EIb>
¤ _ patient	>F]I
¤ _ pay	EL@e
¤ _ payable	9E_H
¤ _ payer	@HFb
¤ _ payment	BK=j
¤ _ penalty	FH>c
¤ _ pendiente	KJ]>
¤ _ per	O8NU
¤ _ plus	LH=a
¤ _ por	;APa
¤ _ prélevé	aNK@
¤ _ prélevée	aNGA
¤ _ que	WGY;
¤ _ receiv	AOBf
¤ _ rechnung	GKc=
¤ _ remain	P0PS
¤ _ rent	?OCh
¤ _ residuo	YIQ>
¤ _ resta	a?V>
¤ _ restado	CFb?
¤ _ restant	Y?MM
¤ _ reste	WIa0
¤ _ resteert	2JcV
¤ _ return	2IcE
¤ _ reçu	U@RC
¤ _ règlement	P_5L
¤ _ régler	9ETX
¤ _ réglé	RIa2
¤ _ schon	8LhD
¤ _ schuldig	<D<h
¤ _ se	X]:I
¤ _ sepa	aKBD
¤ _ sie	:DUU
¤ _ sin	]<O<
¤ _ sind	BJ;d
¤ _ solde	QEg3
¤ _ staat	;IYQ
¤ _ stand	D2aT
¤ _ still	5G]R
¤ _ su	F>ZQ
¤ _ sur	bKC>
¤ _ taken	dKF:
¤ _ te	??j;
¤ _ ter	8f==
¤ _ that	@MEd
¤ _ the	FKAb
¤ _ through	JMa?
¤ _ to	S@TN
¤ _ um	9Ke?
¤ _ unpaid	E^M=
¤ _ uw	^CH?
¤ _ vale	KCc7
¤ _ valoir	0MoE
¤ _ van	RC2[
¤ _ vat	GIGc
¤ _ verser	=Jl8
¤ _ versé	TH=d
¤ _ votre	QKa@
¤ _ was	VE>a
¤ _ went	aHBD
¤ _ will	lH9=
¤ _ wir	a]@6
¤ _ with	aI?C
¤ _ x	BKEd
¤ _ y	cLBB
¤ _ zahlen	?F[R
¤ _ zahlung	TLZ7
¤ _ zelf	@JaH
¤ _ zero	o?'O
¤ _ zum	XE6W
¤ _ ¤	TD3Y
¤ _ à	4FRa
¤ _ è	O@TP
¤ _ été	;IaM
¤ _ überweisen	_J8W
¤ a	[=AX
¤ a ingresar	?D^I
¤ a saldo	>OUQ
¤ a été	;IaM
¤ ab	KH;Z
¤ acompte	?MEc
¤ al	FFm.
¤ al mes	NKa9
¤ am	3DRc
¤ am #	"FVe
¤ an	HNi6
¤ aucun	EaGA
¤ aucun règlement	FaG>
¤ auf	CCg9
¤ bankgebühr	JJb>
¤ bei	8EcD
¤ bei lieferung	CL@b
¤ bis	EL9j
¤ bis #	NN@a
¤ bis zum	ENBa
¤ bitte überweisen	MO>b
¤ bon	VLR9
¤ bon d'achat	VLR9
¤ brutto	BJb@
¤ buchen	rM?5
¤ buchen wir	rM?5
¤ con el	XHP=
¤ consommation	@GCd
¤ cotisation	>DeA
¤ de frai	>QRS
¤ de gasto	FDf9
¤ de la	LD[@
¤ die	EGaC
¤ débité	eM<?
¤ en	R>d5
¤ en el	MMd:
¤ en notre	3Hq1
¤ en su	OEX4
¤ erhalten	hDH5
¤ est	VK9[
¤ frai	=C=h
¤ frai de	GG@a
¤ fällig	3G)y
¤ fällig am	:K-s
¤ für diese	^;T5
¤ gasto	@GAb
¤ ils	EBg9
¤ im	IDn.
¤ in	T;FX
¤ ist	3AOa
¤ ist schon	9Mj<
¤ iva	]E<P
¤ je rechnung	GKc=
¤ la	MLk6
¤ mahnkosten	DJ@a
¤ montant	>D=g
¤ nachzahlung	8GGd
¤ ne	<Sa7
¤ nicht	=FaC
¤ no	I]P@
¤ no se	LaAE
¤ non	?SaB
¤ paiement	[H9Z
¤ par	]?=T
¤ par mois	aHCK
¤ pendient	@HJ]
¤ per	D@QZ
¤ por	[@TC
¤ por pagar	AHg=
¤ pour	WB<[
¤ pour la	8N[W
¤ pour le	TJ6b
¤ provision	BLEa
¤ prélevé	fLB;
¤ prélevé le	dMD=
¤ que debe	?LRV
¤ quedan	FOaE
¤ qui	OMa?
¤ restano	FNg7
¤ restbetrag	ZFO?
¤ reste #	<Lq.
¤ reste dû	=J[N
¤ reste à	+INa
¤ restent à	EKb>
¤ resto	@Kj6
¤ resto #	DLa?
¤ sarà	cMD@
¤ se	aJ7U
¤ sera	oL>3
¤ sera prélevée	aNGA
¤ seront	aNDA
¤ si	ZM7S
¤ si vous	MO@a
¤ sin	<Yb3
¤ solde à	9MbF
¤ su	YL<V
¤ sulla	aKAA
¤ summe	EJLa
¤ sur	aE?G
¤ total	;@Dg
¤ total à	CLAa
¤ totale	=<Ae
¤ tps	@GEb
¤ ttc	RE>[
¤ tva	BJFa
¤ tvq	BHFb
¤ wir	eF=G
¤ wird	aZ;=
¤ wird am	aJLA
¤ ya	SC]8
¤ ya restado	CFb?
¤ zahlbar binnen	MNc=
¤ zahlbar bis	IM9f
¤ zero	xL@,
¤ zero :	ZCa*
¤ zu	=ESZ
¤ zu zahlen	>F_M
¤ à	.AkQ
¤ à nous	I@YP
¤ à payer	@HFb
¤ à régler	9ETX
¤ à valoir	0MoE
¤ à verser	=Jl8
¤ à votre	;McF
¤ échéance	/K<q
¤ échéance :	4M=n
¤ überweisen	bICH
ª	6BCn
ª _ entro	AMId
ª rata	?LFa
ª rata entro	AMId
º	HE@a
º # #	BdN7
º _ #	>bMB
º b	CIIc
à #	KP@Y
à # %	kF7@
à # :	bM;@
à # h	AICf
à # jour	9FWS
à # ¤	6VJT
à _ #	#@Wd
à _ %	kF7@
à _ :	a<R;
à _ aprè	<Kk3
à _ au	F5aN
à _ avant	-DdK
à _ avec	=]O?
à _ badge	^IR=
à _ caisse	=[SF
à _ carte	kJ98
à _ ce	A^R<
à _ cette	Z@^/
à _ charge	O>_D
à _ commande	O;OT
à _ créancier	]E;U
à _ d'information	]SA@
à _ dans	>E[M
à _ demande	75^M
à _ domiciliation	EKd5
à _ en	1Ap9
à _ et	=FjA
à _ frai	BLh;
à _ h	@ICg
à _ huissier	F>d>
à _ jour	"=qP
à _ la	aGBI
à _ le	@GIa
à _ les	@Le@
à _ livraison	>Lg;
à _ ne	?f;D
à _ nom	BFf=
à _ néant	aMBC
à _ on	aHAC
à _ paiement	AT7b
à _ par	?ObA
à _ pas	9B_O
à _ payer	FaC=
à _ pour	>C4p
à _ prélèvement	aJR2
à _ que	CKaA
à _ retourner	HGh<
à _ réception	e@?<
à _ régler	BH=d
à _ réservation	ZFR8
à _ sans	C@e@
à _ sortie	KG];
à _ source	GF_@
à _ sous	:Fq3
à _ sur	]>R:
à _ trésorerie	KK?a
à _ virement	DLaC
à _ vos	HF9e
à _ votre	PC]>
à _ vous	;GfB
à _ zero	vH+7
à _ ¤	/aET
à _ à	9CbJ
à acquitter	DEk5
à avancer	aICE
à bientôt	?G;e
à ce	"R_Y
à ce jour	"=sN
à charge	Q<JS
à charge de	fE:B
à charge du	4DaS
à compléter	EKaD
à compléter et	EKaC
à compter	@EIf
à compter de	8IU^
à compter du	PH:a
à conserver	R[Z.
à conserver avec	E=aF
à conserver ne	?f;D
à conserver par	E?]H
à conserver sans	HAaB
à domicile	=B;e
à débiter	>Ek5
à débiter votre	DIc:
à déduire	9Co1
à déduire :	:Di5
à défaut	;9Fh
à défaut de	I@bC
à détacher	HEo.
à envoyer	YJ]8
à faire	OA_;
à faire les	ALbC
à jour	o8T"
à jour de	aIF<
à l'arrivée	QHW=
à l'atelier	FG@a
à l'avance :	LKi7
à l'eau	?d<D
à l'hôpital	eFM*
à l'inscription	aFN:
à l'ordre	,AVT
à l'ordre de	6CZK
à l'ordre du	2DKa
à l'université	_LH>
à l'échéance	m;9>
à l'échéance :	GI?c
à l'échéance la	ZKV>
à l'étude	N@TQ
à la	Y=NQ
à la charge	NC]<
à la commande	O;OT
à la demande	B@MW
à la livraison	>Lg;
à la réception	e@?<
à la réservation	ZFR8
à la sortie	KG];
à la source	GF_@
à la trésorerie	KK?a
à les	Hc=@
à notre	?<ZP
à notre huissier	F?f8
à nous	E<eF
à nous retourner	HGh<
à nous régler	CH?b
à part	7@UW
à partir	Z^0F
à partir du	[_1C
à payer	D<TZ
à payer #	0DiF
à payer :	aAIB
à payer au	9D[S
à payer du	<LfA
à payer néant	aMBC
à payer pour	DJBa
à payer sur	VI?Z
à payer zero	tG,7
à payer à	ALaE
à rendre	E<Dc
à réception	/@r5
à régler	?=cN
à régler :	eDE6
à régler avant	FL=f
à régler en	8EeE
à régler pour	HL:e
à régler à	KFa7
à sa	jB?3
à sa charge	lBA/
à solder	H@g.
à solder cette	cC=A
à son	DIk3
à titre	Km0;
à titre d'information	]SA@
à tort	Cc>D
à un	HIbD
à valider	@Fe<
à valider dans	@Fe<
à valoir	HDc8
à valoir sur	HDc8
à verser	B9m<
à verser à	3JdK
à vos	?FaM
à vos frai	BLh;
à votre	@=_Q
à votre banque	OGa8
à votre caisse	>[UC
à votre carte	cMAB
à votre charge	C>aP
à votre créancier	]E;U
à votre demande	;;eE
à votre prélèvement	bKG<
à votre virement	DLaC
à vous	3g0V
à zero	9a=Q
à zero ¤	9a=Q
à zéro	Ua4I
à ¤	<C0r
à ¤ #	<C0r
à échéance	mE1>
änderungen	EB?a
ça	J82j
è _ #	DEAa
è _ :	<I_M
è _ a	W<MN
è _ addebitata	^;N=
è _ al	a@Y+
è _ alcun	W_;F
è _ alla	3BjF
è _ annullata	@_>V
è _ archiviato	Ad?C
è _ bolletta	LJa@
è _ carico	@?g9
è _ con	Vd>@
è _ credito	e6@G
è _ dal	i=B8
è _ dalla	fI:>
è _ detratto	=KaH
è _ di	G_;U
è _ dovuta	=Va2
è _ dovuto	7aY=
è _ e	GCdB
è _ esigibile	CGa=
è _ fattura	Li;<
è _ fino	@IaF
è _ il	8A8n
è _ in	OT6a
è _ incassata	X=T7
è _ insoluto	>FeA
è _ inviato	DSY@
è _ la	@TQO
è _ nella	_HR4
è _ pagare	>Nj9
è _ pagata	N5VN
è _ pagato	UFY5
è _ possibile	EHe;
è _ quindi	@EYU
è _ regola	e=-P
è _ respinto	=Fj:
è _ revocata	ACe@
è _ rifiutata	5Dl=
è _ stata	7CaZ
è _ suo	;HH^
è _ versato	a@T9
è _ ¤	?GFa
è a	H2XS
è a carico	@?g9
è a credito	e6@G
è a suo	;KGa
è addebitato	aJ@E
è allegato	aFK?
è ammesso	:CP^
è ancora	4CkA
è annullato	HTW@
è arrivata	A[:[
è automatico	PHT?
è compresa	aLFB
è compreso	>>ZQ
è da	=Kk9
è da pagare	>Nj9
è di	AC8h
è di ¤	?GDa
è domiciliata	X?Y7
è dovuta	>bBH
è dovuta per	G?]P
è dovuto	ef22
è già	P?XC
è già detratto	=KaH
è già stato	OEW@
è il	MF@^
è in	m4"Z
è in regola	g=-M
è interamente	fD<?
è la	::RY
è la bolletta	LJa@
è liquidato	gD7B
è ora	@BaQ
è ora esigibile	CGa=
è pagata	fB=I
è passata	HCf9
è pervenuto	VBT:
è più	?^R;
è priva	HaC>
è priva di	HaC>
è richiesto	Pa=;
è richiesto alcun	AaDG
è rinnovato	<ERW
è scaduta	:EaL
è sempre	<?c@
è stata	HaP>
è stata addebitata	^;N=
è stata annullata	@_>V
è stata incassata	X=T7
è stata pagata	R6WD
è stata revocata	ACe@
è stata rifiutata	5Dl=
è stato	L[V8
è stato archiviato	Ad?C
è stato inviato	DSY@
è stato respinto	=Fj:
è tornato	>FeA
è tornato insoluto	>FeA
è una	Jg:G
è una fattura	Li;<
è valida	D>_L
è versata	hE:8
échec	4@gG
échue	;?@i
échue _ #	=CCe
échue le	=CCe
échue le #	=CCe
échéanc	4e;K
échéance	f+LE
échéance #	];"W
échéance # #	aF0L
échéance :	)?q8
échéance : #	)?q8
échéance _ #	X6j3
échéance du	bA-C
échéance du #	bA-C
échéance le	^?LE
échéance le #	^?LE
échéance à	RFZ?
échéancier	P6F_
éco	<CCg
école	@>@e
édité	6;[Z
édité _ #	:=_Q
édité le	6;[Z
édité le #	:=_Q
égaux	ADj5
électricité	?@Bf
élève	??Ae
élève :	ABDb
émis	MK;Z
émis _ #	R9@X
émis le	7<Ao
émis le #	7>Cn
émise	5d=P
émise _ #	:8Fj
émise _ erreur	@gA=
émise le	:8Fj
émise le #	:8Fj
émise par	@gA=
émise par erreur	@gA=
énergie	H5Tb
énergie déduit	eB??
érabl	EGFa
établie	EM=[
était	CZ@Y
étant débité	f?;B
étant resté	BAc?
état	:e:A
éteinte	S_78
étienne	BDIa
étude	@@=g
étude de	ED@c
étudiante	AC?d
été _ de	kD8A
été _ en	@KZK
été _ il	LNa@
été _ la	?KYY
été _ le	<6bX
été _ merci	@NPa
été _ sur	l?;7
été _ vous	Td99
été _ à	c=8T
été annulée	BbBF
été débité	dJ@B
été débitée	cK>E
été débitée de	cK>E
été déduit	CIf=
été encaissé	^>T8
été facturé	Gd:=
été imputé	aFI?
été imputé sur	aFD@
été payée	H7XW
été payée le	J8]B
été refusé	;NGa
été refusée	4DYW
été rejeté	AHh:
été rejeté par	AHh:
été réglée	YK=a
évacuation	?B=i
évacuation des	DEFa
één	8@Ah
één jaar	BJCa
één maand	DHAa
êtes	j@T"
êtes _ automatiquement	cL=L
êtes _ aux	13n3
êtes mensualisé	jE>>
êtes prélevé	cL=L
êtes prélevé automatiquement	cL=L
être	);iU
être _ le	FKi7
être _ sur	4DaY
être prélevée	<Kh:
être prélevée le	JMa=
être remboursé	JBf9
índice	G>G^
índice publicado	G>G^
íntegra	Z>6W
íntegramente	Os1%
íntegramente por	Ec80
íntegro	a^,G
íntegro _ esta	bADC
íntegro de	_[;6
íntegro de esta	bADC
ögk	W7Y3
última	A<dH
última _ por	LGaC
última cuota	JEaC
última cuota por	LGaC
última factura	HDd6
último	F.ZP
último _ :	=NZO
último _ de	@MBd
último _ del	ZL7a
último _ recibido	?Of;
último aviso	?9c>
último día	XH3Z
último día del	aL>L
último mes	EFb?
último pago	-FCj
último pago :	=O]K
último pago recibido	?Of;
über	iU2E
über #	;a<R
über # dm	;^]=
über # eur	P@OT
über # ¤	@Z2d
über _ #	c;BA
über _ abgebucht	eL8E
über _ dauerauftrag	cB?;
über _ dm	;^]=
über _ eur	P@OT
über _ vollen	DaDE
über _ ¤	4d0_
über den	;aOG
über den vollen	DaDE
über die	F@[U
über gehaltsabrechnung	aCCA
über ihr	hF>=
über ihre	8;aG
über ihren	cB?;
über ihren dauerauftrag	cB?;
über paypal	lH3=
über paypal abgebucht	eL8E
übergabe	5>j:
übergabe an	7?k6
überholt	>Wa4
übernahme	CDa>
übernahme _ kita	CDa>
übernimmt	l*R0
übernimmt #	AMc;
übernimmt # %	AMc;
übernimmt _ %	AMc;
übernimmt _ arbeitgeber	aF>H
übernimmt _ betrag	V<U:
übernimmt _ hälfte	8Hi<
übernimmt _ jugendamt	_D:R
übernimmt _ krankenkasse	NHY;
übernimmt das	_D;P
übernimmt das jugendamt	_D:R
übernimmt den	bAC?
übernimmt die	Y@^2
übernimmt die hälfte	8Hi<
übernimmt diesen	V<U:
übernimmt diesen betrag	V<U:
übernimmt ihr	aF>H
übernimmt ihr arbeitgeber	aF>H
übernimmt ihre	XBS5
übernimmt ihre krankenkasse	NHY;
übernommen	a4a?
überschussguthaben	f:W1
übersehen	GBg;
übertrag	<>W^
übertrag _ der	FGaD
übertrag aus	FGaD
übertrag aus der	FGaD
überweisen	P=TT
überweisen !	F2j(
überweisen _ betrag	RKW?
überweisen _ bis	@IdA
überweisen _ bitte	?HVS
überweisen _ ihnen	lI5>
überweisen _ selbst	?MG_
überweisen _ ziehen	QD]>
überweisen bitte	=LhA
überweisen bitte bis	BLdA
überweisen der	UIU?
überweisen der betrag	RKW?
überweisen sie	CIFc
überweisen sie bitte	?HVS
überweisen sie selbst	FNBa
überweisen wir	f@L2
überweisen wir ziehen	QD]>
überweist	cHP?
überweist du	GNn3
überweisung	&2gT
überweisung _ #	bC2T
überweisung bis	BL5j
überweisung bis #	AM=h
überweisung bitte	JM:d
überweisung kein	DKc;
überwiesen	b>>X
überwiesen _ betrachten	KFe>
überwiesen haben	KFe>
überwiesen haben betrachten	KFe>
übrigen	09u0
übrigen zahlen	DJc>
částka	>?Be
द	3KBp
ब	ADEb
ब ल	ADEb
ल	ADEb`,
};
