// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LINE_TABLE: LearntTable = {
  scale: 0.06231,
  lines: `! !	=@4m
! #	?FNZ
! _ #	eF6D
! _ ¤	=H^N
! ¤	a?0S
! ¤ #	fG6B
! è	EFi8
#	QEDd
# # #	WA3d
# # %	@HGj
# # :	H6YU
# # ;	;J?j
# # ?	IM?a
# # a	XE,S
# # account	C^6R
# # al	FF>f
# # amount	=KDc
# # apr	:LNg
# # au	B=QZ
# # balance	3F]U
# # betaalwijze	fJJ:
# # cover	cL;D
# # cuota	9>=k
# # da	>IaA
# # days	8CMh
# # debe	HEf7
# # dec	:K?l
# # del	D>4n
# # do	aI9T
# # du	=68s
# # e	?I>h
# # ersetzt	Hb?G
# # eur	4<f@
# # f	BB>e
# # feb	)LFt
# # final	G@_I
# # grazie	1Ka[
# # h	BJFe
# # in	CMKa
# # instalment	@LMc
# # is	WB;Y
# # jan	5LMl
# # june	;JBg
# # k	BIKa
# # kr	.HMs
# # kwh	DIIb
# # la	;B][
# # le	aJV;
# # machtigingskenmerk	aHHA
# # mandate	jJA6
# # march	hEA:
# # may	?NJa
# # nd	aJJB
# # niet	WHa?
# # no	Na:G
# # non	bG9T
# # not	7GSW
# # nous	HNaC
# # op	bHAA
# # openstaand	:^X;
# # or	@JAg
# # pagare	@H]L
# # par	L?;Z
# # patient	ZHa<
# # pay	>KaN
# # payable	EOEa
# # per	EHAa
# # periodo	<LIh
# # por	_JW4
# # prima	=BaS
# # prime	B:f@
# # prélèvement	UH6P
# # quote	JMa>
# # rd	aMNA
# # rent	CNLa
# # saldo	^=?K
# # se	[A6W
# # service	aGFB
# # t	<GEe
# # te	VK>T
# # this	JbB=
# # tot	EJJa
# # uhr	8EHj
# # uur	R8@W
# # van	GCBb
# # via	bF>E
# # vom	CB3j
# # will	>KJa
# # with	9LVW
# # wordt	^E<E
# # y	U?CV
# # your	FKGa
# # zero	5F?q
# # ¤	p=)A
# # º	[?AK
# # à	]CS?
# # è	Ca_.
# %	=N]K
# % #	BIEg
# % :	;@Aj
# % a	A?YZ
# % de	;AYR
# % del	;Jm5
# % der	MEa=
# % des	DBf8
# % gas	GHEa
# % is	HGCd
# % mwst	CGCg
# % of	E?l6
# % on	7E_Q
# % par	aF0S
# % penalty	@HBi
# % per	=>WS
# % por	]?a.
# % receiv	:NJf
# % resto	>?l4
# % skonto	;CRX
# % totale	DWR;
# % ust	FHCa
# % van	GDa<
# % zu	IFn2
# % à	FLAb
# :	S8?d
# : #	g;6N
# : :	FNEb
# : addebito	aN@B
# : declin	BL@b
# : n	BNNa
# : paid	7MaI
# : payment	ENaB
# : resta	ZHV.
# ;	>HMc
# ; le	aN?M
# ; the	BKaC
# ?	DIAe
# _ !	MC6d
# _ #	^B8d
# _ %	@HGj
# _ :	>=Lj
# _ ?	]G=M
# _ a	X/WK
# _ ab	FF9b
# _ abbuchung	GH@]
# _ abgebucht	]BX:
# _ abona	hJ8=
# _ abril	V8KP
# _ abzug	AG@c
# _ acconto	B@_I
# _ account	Ea4X
# _ acompte	8D_K
# _ addebito	eD3A
# _ af	eGH=
# _ after	5HQ]
# _ agosto	[:RF
# _ al	6?]X
# _ alleen	CKdA
# _ als	EXa=
# _ am	H1Cg
# _ amount	4PZO
# _ annulé	M?[U
# _ ante	F;]N
# _ anual	HL>e
# _ appli	=CeR
# _ apr	DIAg
# _ april	^B:G
# _ aprè	a@0_
# _ as	Vc:;
# _ at	<I7r
# _ au	@9R^
# _ aucun	HaE>
# _ auf	?=Id
# _ aufgehoben	EfH5
# _ auto	ALCa
# _ automatico	aLF@
# _ autorizzata	a9I<
# _ avant	B<ZR
# _ avoid	IHCa
# _ avril	eHA@
# _ b	;?Bl
# _ balanc	BMNa
# _ balance	"gh2
# _ bankgebühr	KIa?
# _ be	aJ?K
# _ because	JJaD
# _ begleichen	DGk5
# _ bei	3=eE
# _ beitrag	=GBe
# _ belast	aL>I
# _ belastet	e?:@
# _ belastung	XIX>
# _ bereit	=AJa
# _ berlin	HDJa
# _ betaald	9FHf
# _ betaalwijze	fJJ:
# _ bij	<ARW
# _ bill	Z>NI
# _ bin	>JLe
# _ bis	c9P@
# _ brutto	AIb?
# _ buchen	tC4/
# _ c	@B;i
# _ cada	aLDA
# _ cancelar	IIaA
# _ cargo	QI5]
# _ carta	_L>E
# _ cash	EM?b
# _ ce	KK^=
# _ cet	H6f@
# _ cfa	FICa
# _ chaque	LL[<
# _ charge	WU>I
# _ che	DcEE
# _ chf	VE@X
# _ chèque	UJ5b
# _ claim	e?;=
# _ collect	aJFC
# _ come	dER=
# _ communication	BLKa
# _ compresa	5GJj
# _ compreso	aMCB
# _ consommation	BI?e
# _ conto	bG>B
# _ cool	FaQ>
# _ cost	BLHa
# _ cotisation	;>WT
# _ cottag	CFFa
# _ coupon	CMIa
# _ courant	BLIb
# _ court	DLAc
# _ couvert	a>6L
# _ credit	VW@I
# _ cuota	,aEW
# _ d	^H9M
# _ damit	g;9>
# _ das	II>e
# _ day	DICi
# _ days	4>Ao
# _ dd	SIc6
# _ debe	HEf7
# _ debit	Ta:M
# _ dec	ME;a
# _ december	=HDd
# _ declin	&>p@
# _ del	91Va
# _ della	=IVS
# _ den	7K;i
# _ deposit	DJ@f
# _ der	@.Q^
# _ dernier	ELEa
# _ dernière	=CaF
# _ des	4;X^
# _ desde	ZF_=
# _ deze	BR_9
# _ di	RX:U
# _ diciembre	5?Jc
# _ die	@ISX
# _ diferencia	9JaQ
# _ differenza	6Ki;
# _ direct	lK:8
# _ discount	3p,6
# _ do	]H8a
# _ dovuto	Z_>8
# _ du	?/Nb
# _ due	@8dJ
# _ dès	?IXS
# _ débit	c@P:
# _ débité	jH<:
# _ déduit	CHc?
# _ e	QX(f
# _ ein	d><K
# _ ella's	YLa=
# _ en	I<M_
# _ ending	yI3+
# _ enero	YG3X
# _ enfant	:cE@
# _ enthalten	;=3n
# _ entro	<EK]
# _ ersetzt	:W9a
# _ es	]@W?
# _ est	39aR
# _ esta	5gP4
# _ estg	IJ=c
# _ et	]^5I
# _ eur	*)cK
# _ euro	a?>J
# _ every	?Ig>
# _ exigible	CH=f
# _ extra	JJ?b
# _ f	C9Mb
# _ faccia	iH6H
# _ factura	_b6@
# _ facture	7JV^
# _ factuur	i1U7
# _ falta	4EgM
# _ fattura	K@Da
# _ febrero	[C6U
# _ february	a>BF
# _ fee	PB9^
# _ final	G@_I
# _ fine	@IAh
# _ for	L7XY
# _ forfait	>KDd
# _ frai	?B<g
# _ from	VD<R
# _ full	;WYB
# _ fund	DHIc
# _ further	lC97
# _ fällig	Q6LX
# _ février	IIAb
# _ für	=M;e
# _ gas	AEAk
# _ gasto	49ZR
# _ gelöscht	LfE6
# _ gesamt	CHCd
# _ geïncasseerd	gK<C
# _ già	2g0]
# _ gracia	ICaH
# _ grazie	9GhC
# _ guest	JIa@
# _ h	@F@g
# _ ha	:AXa
# _ haben	6VaE
# _ haga	aHG?
# _ has	;^IM
# _ hasta	ELFa
# _ have	7FVj
# _ head	FLEa
# _ heathrow	>JFa
# _ het	PA5d
# _ hiermit	IHb;
# _ holen	bMC?
# _ house	E@=g
# _ hábil	AJ<e
# _ i	<C9n
# _ ich	T?<_
# _ ihnen	dB<B
# _ ihre	ELBa
# _ ihrem	WI6T
# _ il	J/QX
# _ ils	DBh9
# _ im	V>VF
# _ immer	DJBa
# _ impayé	GH_@
# _ importo	=6Ya
# _ in	X7<a
# _ incasso	W?6Z
# _ ingetrokken	4^e2
# _ insoluto	4ECj
# _ instalment	4a8R
# _ invoice	aRR:
# _ is	3SaI
# _ isapre	cJ9N
# _ issu	>TJY
# _ ist	6SFa
# _ iva	b?:I
# _ jan	:JIf
# _ january	LB<_
# _ janvier	EHDa
# _ je	=@M_
# _ juillet	FKBa
# _ july	<KAb
# _ june	UI<Z
# _ juni	?LaQ
# _ k	BIKa
# _ karte	a=R1
# _ keine	IeC=
# _ komt	JYO@
# _ kosten	0SXN
# _ kr	.HMs
# _ ksh	AJJb
# _ kwh	?D;k
# _ l	B@Dg
# _ l'importo	U@[?
# _ la	1PMf
# _ lane	AHKb
# _ las	aK?H
# _ lastschrift	XF?M
# _ le	Z)MO
# _ leave	fG@A
# _ left	7CcM
# _ les	;ETY
# _ loan	^L?H
# _ los	7BeQ
# _ m	8C]T
# _ machtigingskenmerk	aHHA
# _ mahnkosten	@H<g
# _ mai	AK<f
# _ mandate	nAK/
# _ mandato	aIBA
# _ march	n@97
# _ mastercard	bMB@
# _ may	TJ@V
# _ mayo	[a>B
# _ mehr	8B]T
# _ mensualité	aNT;
# _ mese	]IT9
# _ met	?IWQ
# _ meter	BLNa
# _ mislukt	=GBa
# _ mit	aH5W
# _ mode	nCD3
# _ moet	LMe7
# _ mois	bHM6
# _ monatlich	;IcB
# _ montant	UB8W
# _ mwst	CGAb
# _ n	O;Ad
# _ n'a	;I_R
# _ na	@H0q
# _ nach	_H;L
# _ nachzahlung	:GDe
# _ natural	@COW
# _ nd	aJJB
# _ ne	ALc3
# _ neuer	NBa?
# _ new	7?dE
# _ next	aCCB
# _ nicht	_<OL
# _ no	Mh3D
# _ noch	O8UR
# _ nog	F@H^
# _ non	TS:Y
# _ noth	Ab:I
# _ notice	KBbE
# _ nous	8_W?
# _ nov	=EDi
# _ november	CLFc
# _ noviembre	S?GW
# _ now	?=UX
# _ o	EH7k
# _ octubre	cHG;
# _ oder	5F?n
# _ of	P@OW
# _ off	[D;L
# _ offen	1>cK
# _ office	BG<g
# _ ohne	KF:d
# _ om	@H>i
# _ on	a=CM
# _ one	Ha@E
# _ online	@Ml4
# _ ons	FN?c
# _ ontvangen	.J]a
# _ op	Z0(d
# _ openstaand	3a]5
# _ opnieuw	aH?L
# _ ou	ZM;P
# _ our	;HWa
# _ out	MR8T
# _ outstand	F@bA
# _ over	3FTa
# _ overmaken	=H[O
# _ p	EGBb
# _ pagamento	kGM4
# _ pagar	7IVa
# _ pagare	2=fK
# _ pago	N@<W
# _ pague	HHa6
# _ paid	.KUb
# _ paiement	DLAa
# _ par	[8([
# _ para	/5Ih
# _ part	a=5O
# _ pas	RBZ<
# _ past	FI>e
# _ pay	88cS
# _ payable	3D@n
# _ paypal	aIC?
# _ penalty	?HBk
# _ pendient	@GUU
# _ pendiente	CD8h
# _ per	>:Ld
# _ plazo	GMEa
# _ plus	OI>a
# _ por	X7^=
# _ pour	/M/t
# _ premium	<AbD
# _ prima	:<La
# _ prime	B:fA
# _ pro	?a8N
# _ property	BIJa
# _ provision	;D>l
# _ prélevé	jLB6
# _ prélèvement	AC0f
# _ prévu	TC;S
# _ purchas	NNa?
# _ quarter	BL:i
# _ que	5_?a
# _ queda	L9aK
# _ quedan	?LaJ
# _ questa	<]U@
# _ quota	5aWB
# _ quote	JLa@
# _ r	7EFk
# _ rate	<IDh
# _ read	7HMm
# _ rebate	FJCc
# _ receiv	5LGm
# _ rechnung	?;YW
# _ recibo	YGh5
# _ ref	aLDC
# _ regolamento	HJBa
# _ rejeté	8EKb
# _ reken	8IhM
# _ remain	Eg6;
# _ rent	:MFk
# _ rental	BKDd
# _ residuo	Q;XH
# _ rest	.AcJ
# _ resta	TD^+
# _ restano	@H]I
# _ resto	:>r8
# _ return	CEaD
# _ reçu	a<EA
# _ risulta	BL<e
# _ row	>DJf
# _ règlement	eK?@
# _ s	IC6d
# _ saldo	a5<N
# _ sans	>AWW
# _ sarà	aH>M
# _ schadevergoed	E44m
# _ schriftelijk	LH>c
# _ sdd	=L]W
# _ se	V95a
# _ second	DLHa
# _ segunda	ECDc
# _ semestre	>IAe
# _ septiembre	cL<G
# _ sera	nI6:
# _ seront	iL7C
# _ si	UI._
# _ sich	Pb7H
# _ skonto	;CRX
# _ solde	H;YP
# _ solo	>LW^
# _ spätesten	BLEa
# _ staan	JBb@
# _ staat	HHCa
# _ stato	aCS9
# _ still	CL;i
# _ stop	aNK@
# _ street	=EEg
# _ student	(IqE
# _ su	P<.g
# _ sulla	dL>?
# _ suma	8I_L
# _ summe	FEIa
# _ suo	TKo2
# _ sur	a@GG
# _ t	1E?m
# _ taxe	^B?I
# _ te	:S_F
# _ ten	6GAm
# _ term	GMHa
# _ teruggeleverd	EIc@
# _ thank	2G^S
# _ then	OC>X
# _ this	O^<N
# _ through	UM=U
# _ ticket	:AIa
# _ today	GGaB
# _ top	jI:4
# _ tornato	8Ji=
# _ tot	M=OW
# _ total	1P;m
# _ totale	>?bP
# _ toujour	NHc=
# _ tps	AGCd
# _ tramite	aJF@
# _ trimestre	FHCd
# _ ttc	VD?Y
# _ tva	BIDc
# _ tvq	AGEa
# _ u	5<iM
# _ uhr	2DHm
# _ uitgevoerd	8>dH
# _ un	JK9i
# _ und	FG;g
# _ unpaid	1@eC
# _ ust	CGBd
# _ uur	R8@W
# _ uw	N9OU
# _ v	6WNO
# _ van	d8OE
# _ vence	=GdB
# _ vencimiento	'EFu
# _ verbleibende	@Cn3
# _ verrechnet	NAc:
# _ verrekend	ACg9
# _ versamento	=bAE
# _ versare	5/bO
# _ versement	6CAl
# _ versicherungsteuer	BJHb
# _ via	cD9G
# _ vidange	=IDb
# _ vielen	3HcI
# _ visit	>IKa
# _ visita	?IGd
# _ voldoen	5HZV
# _ vom	C<e=
# _ von	DDi2
# _ voor	O<aB
# _ vor	EDGa
# _ vorher	HEc=
# _ votre	W@OH
# _ vóór	II?b
# _ waarvoor	BHa>
# _ water	?KJb
# _ we	Ka6J
# _ we'll	EHAd
# _ week	^HX:
# _ weer	YE@V
# _ were	BKHa
# _ which	3;eM
# _ wieder	L@ZT
# _ wij	Zc:?
# _ will	<CP_
# _ wir	df28
# _ wird	U^0N
# _ with	HDaH
# _ wordt	W>aC
# _ x	IG7g
# _ xx	:GHg
# _ y	Q;E[
# _ yard	IGEa
# _ year	=JUX
# _ you	SS?U
# _ zahlbar	;IOW
# _ zahlen	8ESW
# _ zelf	BHaB
# _ zero	R9+n
# _ ziehen	aUB9
# _ zijn	:?[S
# _ zu	11[Z
# _ zum	nC26
# _ ¤	d;3W
# _ º	Z<>M
# _ à	R;KX
# _ è	9VUU
# _ échéance	Q7XN
# _ último	@KI^
# _ über	?MBa
# a #	8=_K
# a estg	IJ=c
# a month	]JZ:
# a suo	TKo2
# a week	]HX;
# abgebucht	iK9?
# abgelaufen	<Dg9
# abgelehnt	2Bj?
# abr	AD>h
# acconto	CK<c
# account	>a5Z
# account #	EFEe
# acompte	:DcI
# addebito	YH<J
# admin	AKFc
# administratiekosten	?F^I
# af	nA95
# afschrijv	nH?3
# after	:JaJ
# against	G[?W
# al	:CBo
# al #	9DCn
# alle	CHGa
# alle #	CIGa
# altrimenti	KL@^
# am	OG?]
# am #	dF?D
# amount	WC0a
# amount due	aG7R
# amount payable	>LHa
# an	K<1f
# and	QO<Z
# and #	;GHj
# and is	EJ@f
# and it	@HaI
# and our	DKaG
# and we'll	@KJa
# and you	F^>I
# annual	DMKa
# annulé	MQV<
# ans	>F:d
# ante	EHAe
# ante del	HKAb
# août	I=]J
# aplicada	A9i:
# appli	74XZ
# apr	VR?J
# apr #	WR?H
# april #	W>?R
# aprile	^OT;
# aprile #	HD9g
# are	<DNa
# assessment	CLCd
# at	>LCi
# au	A=]Q
# au #	H:VS
# au plus	HLHa
# auf	UW;P
# auf das	LIBa
# aufgehoben	Fb<@
# aug	aHAB
# aug #	aHAB
# august #	PE1a
# augustu	K;TS
# automatische	TG@T
# autr client	HMa>
# avril	M:BX
# avril #	N@:X
# avviso	CBDc
# b	Ca9S
# b #	>FLe
# back	IJAa
# bags	;EAh
# balance	Q6ZH
# balance :	fN5C
# balance due	=I4q
# balance ¤	cLX0
# bank	<JEh
# base	@INc
# before	FMGa
# beglichen	YCa;
# bei	7>6m
# beitrag	;<Ei
# belast	jA-;
# belastet	aD=B
# betaalwijze	lJI3
# betalen	<DQV
# betrag	@CWY
# bij	1AXW
# bill	Y?EL
# bis	3RGY
# bis #	3THV
# bitte	Z?FZ
# bitte nicht	d=IA
# blijft	D7fB
# blijft staan	JBb@
# bonifico	9JZ[
# bridge	>IHf
# btw	AHIb
# bus	AGMb
# bus #	AGMb
# by #	;IRa
# by card	JOc?
# by direct	eMD=
# c	9:9r
# c #	EFId
# c c	KJ>_
# call	=RBa
# card	eJD=
# cargo	UF@S
# carta	dC=>
# cash	bGT9
# charg	_I7I
# charge	;^OO
# charge is	DaBE
# che	=LZN
# check	fJ3D
# chf	Z>:T
# chf #	Z?9P
# collection	dL:?
# come	lE@6
# comme	cG=C
# como	VF?W
# con	R@GV
# consumo	8KMj
# cost	BMKa
# could	=IcD
# could not	=IdB
# cover	fA6E
# cover this	aCEA
# cr	:CVU
# credit	@I[S
# cuota	9><k
# cuota #	>DHb
# d	DCKa
# da	('nI
# da pagare	7AcF
# da versare	5/bO
# dagen	8AHg
# dagen na	FI7j
# danach	HLAa
# dat	=L]S
# dated	Bh7=
# dated #	Bh7=
# day	?YHR
# day cool	FaQ>
# days	7UPW
# days #	FJFa
# days after	LK8i
# days and	Da[7
# days at	KJCa
# days for	HJ=d
# days i	LMAa
# days in	KF7j
# days net	BM;g
# days of	JFDc
# days the	PMaA
# days to	NM@a
# de	aI;V
# de #	15Mq
# de abril	V8KP
# de agosto	[:RF
# de cada	aLD@
# de chaque	LL[<
# de diciembre	5?Jc
# de enero	YG3X
# de febrero	aC6S
# de mayo	[a>B
# de noviembre	U?HU
# de octubre	cHG;
# de rest	=JbC
# de septiembre	cL<G
# debe	EDbF
# debit	mC=3
# debit #	gD>9
# dec	HC>_
# dec #	UC?Q
# dec thank	HMi6
# december	II1i
# december #	OB9a
# december and	?EFh
# december en	HNAa
# declin	0<r2
# del	AW:]
# del #	/Z=[
# del mese	aHU;
# del regolamento	HJBa
# delen	@DaI
# den	?FDd
# denegada	<@i1
# deposit	=HAk
# des	gBD:
# dgn	cJJ8
# dh	=A@e
# di	Z7:a
# di #	YA:R
# dic	3B:t
# dic #	7G@n
# dicembre	?L;e
# dicembre #	KB@a
# dicembre quota	GaR5
# die	V2TQ
# disdetta	;><f
# dm	?Vc9
# do	QX5^
# do not	c]7:
# door	?BPX
# dpr	A;bB
# dpr #	A;bB
# du	MR9a
# du #	5J9n
# du mois	_HN3
# due #	IJ?m
# due by	NN>d
# débitée	p;+8
# débitée de	hG7<
# déc	3GNo
# décembre	;ACm
# décembre #	:F<p
# décembre nous	Fd9?
# días	6:Mf
# días a	IM=c
# días de	IM>a
# días desde	LMc=
# días hábil	AJ<e
# días natural	@COW
# días y	KJa@
# e #	@FHa
# e geïncasseerd	fM<D
# e mensualité	aNT;
# e provision	FLGb
# e semestre	AJBe
# e termijn	<KBe
# e versement	AECb
# each	BCGa
# each and	=KbC
# ein	XC9W
# eingezogen	jGA;
# einzug	oC?+
# einzug am	bHG?
# el	DcFH
# el #	>gL7
# en	9><p
# en ¤	ANbB
# ene	I@9_
# entro	AI<g
# entro il	JJCa
# er	J<Na
# er avril	eHA@
# er février	IIAb
# er janvier	EHDa
# er juillet	FKBa
# er karte	a=R1
# er mai	AK<f
# er versement	<KJd
# erlassen	CbB<
# ersetzt	Df;D
# es	<LCd
# eseguito	hE/N
# estimat	=FCk
# et	M>PU
# eur #	a5'H
# eur au	HKf9
# eur fällig	BI?e
# eur le	bJ@B
# eur seront	dM<J
# eur tag	YHP=
# eur zahlbar	@O8i
# eur zu	CL?d
# eur zum	kF76
# euro	FT>a
# euro bitte	CMf@
# euro che	KeF8
# euro non	@a?J
# euro voor	ZLa9
# exces	;ITV
# expirée	6@l6
# f	9]JO
# f #	Fd8>
# f cfa	FICa
# factura	XA<b
# facture	>KDb
# fail	JMEa
# fail which	JMEa
# fattura	<h<;
# favor	FCe=
# favor de	FCe=
# feb	QB8a
# feb #	OI8X
# febbraio	bN)I
# febbraio #	U<6V
# febbraio e	J_F>
# februar	aV=F
# februar von	fK@>
# februari	^<4R
# februari #	O:5[
# februari en	;L?h
# february	XJ8S
# february #	YG9P
# february and	4a@H
# fecha	bJCA
# fecha de	cJC>
# fee	GCbE
# final	=@ZZ
# first	PG@Y
# for ella's	YLa=
# for you	6I^P
# for your	@Y?Z
# forma	oD?0
# forma de	oD?0
# frai	BA>f
# full	AX>_
# full days	GGGa
# fällig	ZC8U
# fälligkeit	]K=M
# février	TJ0a
# février #	AC5k
# février et	Z_=9
# für	fE@B
# gaat	bJB@
# gal	9FJk
# gb	<C@i
# gebühr	>Ad>
# gennaio	]:5S
# gennaio #	PC-Y
# geweigerd	-Aj=
# gewähren	NN>b
# gewähren wir	NN>b
# geïncasseerd	aKJ>
# gg	:DHd
# giorni	>>O^
# giorni :	CN?f
# giorni al	IGc<
# giorni di	ZJ9]
# giorni prima	JK?a
# giugno	^b?7
# giugno #	_6=G
# già	d>HC
# goes	jH><
# gracia	bBM:
# gracia !	]H<I
# grazie	1Ka[
# grazie !	=MKe
# h	:=][
# h #	8GSb
# h avant	K?f8
# ha	>B=i
# haben	:=Pa
# haben wir	;@TX
# half	aJAD
# has	9KUY
# has been	=OaI
# has not	LK?_
# hasta	GKHa
# have	eG?>
# hebben	Dd8L
# heur	4aKI
# heur à	JGb>
# hoeft	EfD9
# hoeft niet	EfD9
# hoja	G?Fg
# honorair	@CDa
# hora	G>eC
# hour	:AfE
# hour :	OHaA
# hrs	I5[R
# hst	DGFa
# i	UA:a
# i v	BDEa
# if	ELEd
# ignore	?aIM
# ihre	DF?a
# il	RG=Y
# importe	@GCe
# importo	SX<F
# in	QT4[
# in #	@LIa
# in full	E_=G
# incasseren	gC<@
# incasseren we	aFFA
# incasso	[B>L
# incassokosten	AH=g
# instalment	;LJi
# instalment #	AMNa
# insurance	DMGa
# interest	AKGb
# invoice	HF?g
# is	G<He
# is due	:C[O
# is for	H:j9
# is open	ELb?
# is still	IM>d
# is unpaid	KMCa
# issu	Fa?M
# ist	:OYN
# iva	cB7H
# iva #	=IKh
# jaar	<F;k
# jahre	F<<e
# jan	Y>5X
# jan #	aCDG
# jan :	;@:m
# januar	FaU3
# januari	PF#h
# januari #	N@+_
# januari van	cLH<
# january #	TG@a
# január	EIIa
# január #	EIIa
# janvier	a=4S
# janvier #	LB6a
# janvier et	hME9
# jour	3G6v
# jour :	ELf:
# jour aprè	EL9g
# juillet	SK@Y
# juillet #	BLDc
# juin #	IF?_
# jul	9DZZ
# jul #	;FGd
# juli	@4aQ
# juli :	=H;f
# july	;BcM
# july #	.I>{
# jun	pB94
# june #	>Q4o
# june and	QLZ>
# juni	[VZ3
# juni #	BACf
# juni :	D.aH
# juni tot	EDd=
# k	:<?k
# kassenzeichen	@^DM
# kd	ABGa
# kept	aKCA
# kept back	aKCA
# kg	5=Ap
# kl	<EHe
# km	>B;n
# km h	GHBb
# komt	FcB=
# konden	=JP[
# kort	4DjB
# kort per	AMbE
# kosten	?CDd
# kr	V>9T
# kr #	aH9C
# kr by	>MOd
# ksh	>OOc
# ksh #	>OOc
# kva	E;De
# kw	@D?i
# kwh	7AMe
# kwh :	FIBc
# kwh teruggeleverd	EIc@
# kwijt	Bg:8
# kč	8DJk
# l	0[.o
# l #	<d1R
# la	O@J[
# labour	AFHc
# late	?GNZ
# late fee	GK;h
# late payment	INaB
# le	UaB6
# le #	Fd78
# leav	bFX9
# lectura	EJKa
# left	Z@MG
# left to	QCZ8
# less	CH@e
# lesson	8G?n
# lift	AELc
# liter	>ACg
# litr	<DCg
# loopt	aNIA
# m	6>Kk
# m #	5IIk
# m :	9FaF
# m n	aFHI
# m à	HEAc
# maanden ;	CLaC
# maart #	V=+Z
# maart is	@7e@
# machtigingskenmerk	aHHA
# maggio	ca;9
# maggio #	[6BG
# maggio residuo	V?Y<
# mahnspesen	CKCa
# mai #	F4;a
# mai merci	bI@H
# mai solde	Z3XB
# mandate	jJA6
# mar	U:PM
# mar #	T<VK
# march	Y?LO
# march #	]C8M
# march :	WM9Z
# mars	EP>_
# mars #	N::c
# marzo	d/D?
# marzo #	V@7P
# may	a^F>
# may #	T<'e
# may please	_MT9
# mc	9@?l
# mei	dS0B
# mei #	@9@g
# mei is	@JaG
# mese	CB=d
# mesi	B?0l
# method	qJJ0
# mg	BDDd
# mg l	DGDb
# mile	g9;?
# mileage	AHIb
# min	=BFd
# minimum	BJCd
# mm	ADFb
# mode	qDF.
# moet u	LMa?
# mois	/>Pb
# monate	]C@L
# month	7BU_
# mq	CKIa
# mq #	CKIa
# mwst	CJMb
# mwst #	FKMa
# mxn	iG8;
# más	UL>V
# märz	?ChB
# n	BFFe
# nacht	E<e>
# nd part	;NNg
# net	?LGd
# netto	:IZS
# new	7@T_
# next	hBB:
# nicht	26]a
# nicht mehr	8C^R
# niet	PVZ@
# niet van	>HcA
# night	a5SG
# no	]d(F
# no balance	Ah>8
# no haga	aHG?
# noch	TAAa
# nog	5:Hd
# nog te	6DjA
# non	M6XR
# non faccia	iH6H
# not	7E[N
# not cover	7Km8
# noth	fb;0
# noth further	bFA@
# nov	7Q7k
# nov #	+V8d
# november	>@1v
# november #	;G?o
# novembre	7W=]
# novembre #	>94q
# nr	??Cg
# nr #	??Cg
# nächte	GEDc
# occupanti	CHIa
# october #	9HDl
# octobre #	:G:n
# octobre :	cG<B
# of	B?Kf
# of #	GA=c
# of the	?KXP
# of this	LNe:
# of which	EO>c
# of your	P@LW
# of ¤	@LHd
# off	KIc=
# offen	:<cC
# oktober	@@Ka
# om	AJBc
# omstreek	eEJ<
# on	iVA9
# on or	aJEG
# on the	WB2[
# op	T3SM
# op #	a9SF
# openstaand	:^X;
# openstaand ¤	:^X;
# operación	a:K1
# oppure	ILCa
# or	GJ7m
# ore	;7Pb
# ore #	HHCa
# ottobre	;AaM
# outstand	@?US
# over	[:W?
# owner	[KS<
# owner to	[LS;
# p	>EL_
# paga	gG^3
# pagamento	f@^2
# pagamento a	6CeC
# pagare	@H]L
# pagare con	BIf7
# pago	BKBc
# pague	:=m6
# pague ante	I?e:
# paid	<LDe
# par	Q=8X
# past	>Ec?
# past due	>Ec?
# patient	S;YE
# patient balance	9B[R
# pay	;JSa
# payable by	aI]:
# payment	TF2X
# payment due	:H?n
# payment of	;OHc
# payment plan	DNFa
# penalty	DG=f
# per	7<N_
# per il	2>k9
# periodo	6H>k
# personen	ECEb
# personn	BFEc
# please	B=Va
# please pay	G=^O
# plus	IE>c
# pm	;HGl
# pm on	ANMa
# point	>JCf
# por	JTk,
# premium	@H]N
# previou	DKLa
# previou balance	DKLa
# prima	8BaV
# prime	A:fB
# property	DJIa
# prélèvement	[G5J
# prélèvement le	gKD7
# punto	bACD
# qm	<<Di
# quota	7CKk
# r	8GJi
# r #	:JMe
# rang	AFEb
# rata	1LGp
# rate	GI>b
# rd part	7MNh
# re	ACIc
# real	HECd
# receiv	;LGd
# rechazada	6Fk8
# rechnungsbetrag	4DDk
# recibo	@BTV
# ref	>JNd
# refund	aKO:
# refusée	:;k8
# rejeté	BJ:f
# remain	^^@B
# remit	IId;
# rent	@MGg
# repa	BD?g
# repa à	HGDb
# residuo ¤	]GR9
# restano	R>TS
# restant	_?M=
# restant ¤	_?M=
# restbetrag	P7^F
# restbetrag #	-<oC
# restbetrag zero	qB0:
# reste	_E=G
# resto	7LhD
# return	-A_L
# revenu	GH_@
# revenu impayé	GH_@
# rioolheff	CKKb
# rue	DIEa
# s	9F?p
# saldo	U7/f
# scadenza	a?LJ
# scaduta	6>eD
# scaduta il	?IRY
# schrijven	fN=E
# schrijven wij	fN=E
# se	R;RT
# second	ALHd
# seconda	AOLa
# seconda rata	AOLa
# send	_K@D
# sepa	ZF4V
# sepa direct	cM<C
# sept	Uf97
# september	@VXI
# september #	/@<|
# septembre	8SMY
# session	?H@h
# settembre	cA6D
# sgb	<aUA
# sgb v	<aUA
# sig	FBDd
# sind	GC9h
# smc	BEHb
# so	;a;^
# so your	M^L<
# solde	9^KS
# spese	&1bF
# spese di	AFAb
# st #	>Ne?
# st february	AMNa
# st half	:KMi
# st march	aMCA
# st payment	>MJa
# staat	?FMY
# staat nog	@KNW
# stand	5,aa
# start	@LWQ
# std	:Q:a
# std à	@V<T
# still	6>aL
# still to	8Ki@
# storneringskosten	C@]I
# storniert	G<T]
# student	aL@D
# stunden	0Z]@
# stunden vorher	HEe9
# stück	IBGb
# subscription	2EDn
# sul	WG=Z
# summe	<h8<
# summe #	Ck:7
# sur votre	bMJA
# t	18]T
# t m	)AdF
# tage	X=4^
# tage netto	1IWS
# tage x	FMCa
# tage à	FI@c
# tagen	?BK^
# tagen mit	LN?_
# tagen ohne	MK;e
# te	L?Ka
# te voldoen	5HZV
# ten	:IKe
# ter	5h:;
# termijnen	ZM@Y
# th #	>Ne?
# th and	KOc<
# th as	_ML@
# th january	<HFl
# th of	aHIA
# th or	>Ne?
# the	CI@e
# the first	AOMa
# this	<a=P
# through	ZKa?
# thru	>DHa
# ticket	>IUX
# tl	?HLc
# to #	6KIu
# to pay	@;aQ
# to your	aOFC
# tot	AE@i
# tot #	FGDc
# totaal	?EEk
# total	H9Gj
# total ¤	aIGC
# totale	*(J~
# totale da	>HYW
# transazione	^=M=
# tz	EDEa
# täglich	JBIa
# täglich #	JBIa
# u	<C=i
# uhr	LC?]
# uhr im	DJHa
# uiterlijk	/LFl
# und	M;Ba
# und #	S>6]
# under	X?RL
# unles	8KEj
# unpaid debit	?a@S
# ustg	?8=i
# uur	5UPQ
# uur van	GDc?
# uur à	GE8e
# v	A>Ed
# va	HMAa
# van	[71Z
# van #	V8?X
# van uw	^B7K
# vat	FHDe
# verbrauch	BIHc
# verlopen	;Ec>
# verrechnet	fF9D
# verschuldigd	G>^K
# vervallen	50jG
# vervuilingseenheden	FDIa
# verzichten	B^?M
# verzichten wir	B^?M
# via	dF<C
# visa	KF]9
# visit	@KGf
# vom	EJ2h
# vom #	8M1i
# von	Y=,Y
# von #	O;G[
# von ihrem	RI5Y
# voor	YC=R
# votre	GH;e
# vvg	CH@c
# was	6AlA
# was declin	7Dm5
# water	DKJa
# we	ADFf
# we will	SM<Z
# we'll collect	eMH;
# week	EKDc
# weken	LK=b
# went	aG@D
# werkdagen	CD>d
# when	^G>J
# when you	aJCF
# which	X?XE
# wieder	>CaP
# wien	:ELi
# will	bE7N
# will be	dI;F
# will leave	iHA;
# wir	=HFh
# wird	fRI9
# wird am	bMEI
# wird aufgehoben	EfH5
# wirksam	>][1
# without	eJD=
# without further	gKF:
# wordt	aD3H
# wurde	V:XD
# wurde von	=KeF
# x	B?Gh
# x ¤	:E7o
# xxx	>CHe
# y	d;7P
# y el	CIDb
# yd	DEGa
# year	aD6K
# year and	LOBa
# your	>CM_
# your new	>Jf<
# zahlbar	ZK0S
# zahlbar bis	]M=F
# zelf	:GbJ
# zelf overmaken	=He?
# zero	.A>v
# zero #	3JOm
# ziehen	hA?8
# ziehen wir	hA?8
# zu	28Qa
# zu #	@AKh
# zu zahlen	=HaI
# zzz	Q<f4
# zzz #	Q<f4
# zł	6EKj
# ¤ #	cE<G
# ¤ :	2^1_
# ¤ a	X?OK
# ¤ al	BHl3
# ¤ am	*CSa
# ¤ an	HMg5
# ¤ aucun	HaE>
# ¤ bankgebühr	KIa?
# ¤ bei	8CbB
# ¤ bis	KL<e
# ¤ brutto	CJd=
# ¤ buchen	nK>3
# ¤ cotisation	>BeB
# ¤ die	EHcD
# ¤ débité	eL<?
# ¤ el	AMf9
# ¤ en	S=aA
# ¤ est	AK9g
# ¤ frai	@B=f
# ¤ fällig	;G<j
# ¤ gesamt	GJFa
# ¤ il	EMaB
# ¤ ils	DBh9
# ¤ im	MGc:
# ¤ in	Z7MM
# ¤ ist	:>Ia
# ¤ la	KKj9
# ¤ lastschrift	WF?M
# ¤ mahnkosten	DJ?c
# ¤ nachzahlung	:GDe
# ¤ ne	?Q^7
# ¤ nicht	=D^F
# ¤ no	B^Q@
# ¤ non	?McD
# ¤ offen	3B[U
# ¤ part	?J[O
# ¤ pendient	@GUU
# ¤ per	]H>R
# ¤ por	U=UI
# ¤ pour	:EBf
# ¤ provision	ALDc
# ¤ prélevé	jLB6
# ¤ que	8_CX
# ¤ qui	RM[@
# ¤ rest	?DQV
# ¤ restano	CLf;
# ¤ reste	-GP_
# ¤ se	[H:T
# ¤ sera	nK>4
# ¤ seront	aMBE
# ¤ si	ZL7Q
# ¤ sin	<Wa3
# ¤ solde	6DR[
# ¤ sulla	bL?A
# ¤ summe	FIJa
# ¤ sur	bICA
# ¤ total	A?Ic
# ¤ totale	FBHd
# ¤ tps	AGCd
# ¤ ttc	YF?V
# ¤ tva	BJEc
# ¤ tvq	AGEa
# ¤ wird	][<?
# ¤ zu	;CT[
# ¤ à	9?gK
# ¤ échéance	2KJh
# ª	7DEn
# ª rata	?KGe
# º	P89[
# º b	DGKc
# à #	>G@l
# à votre	]Fa6
# è stato	aCS9
# échéance	TF:S
# échéance du	^H>E
# último	<JHh
%	<NaM
% #	BIEg
% :	;@Aj
% : #	KH9h
% : ¤	LL?c
% : à	DJ<g
% _ #	1:/}
% _ a	=?_Q
% _ added	CJJc
% _ bei	OOa?
% _ de	D@^J
% _ descuento	9IPX
% _ documento	DWR;
% _ l'assurance	gI8<
% _ la	_<Z0
% _ month	?J;k
% _ su	VCV?
% _ to	H@_D
% _ with	:NJf
% _ your	=JaG
% _ zero	?e8A
% _ ¤	CG:l
% _ à	;:bI
% a	A?YZ
% a month	CLEd
% de	;AYR
% de descuento	9IPX
% de la	6In6
% del	;Jm5
% der	MEa=
% des	DBf8
% gas	GHEa
% is	HGCd
% mwst	CGCg
% of	E?l6
% on	1Eaa
% par	aF0S
% par l'assurance	gI8<
% penalty	@HBi
% per	=>WS
% per month	GL?c
% por	]?a.
% por su	VCV?
% receiv	:NJf
% receiv with	:NJf
% resto	>?l4
% resto a	>?l4
% skonto	;CRX
% skonto bei	OOa?
% totale	DWR;
% totale documento	DWR;
% ust	FHCa
% van	GDa<
% van de	GDa<
% zu	IFn2
% à	FLAb
: #	P<^M
: # #	b>1S
: # %	Y:KO
: # :	'K3~
: # a	2GZX
: # am	?ONb
: # apr	AJGd
: # aug	dIA>
: # dagen	DL<e
: # days	6CQa
: # de	5?8w
: # dec	aIBC
: # december	AL:k
: # días	DM<g
: # ene	EMDa
: # eur	X,c:
: # euro	9G=m
: # f	IGCc
: # feb	>NGh
: # february	)HCv
: # février	[I?I
: # gennaio	9L>j
: # gg	EIEb
: # h	JK?d
: # jan	BMIb
: # januari	]I@H
: # január	EIIa
: # janvier	=LGd
: # jour	DI5l
: # june	HMDa
: # km	GMBb
: # kw	DIBd
: # m	;I0s
: # maart	dH;B
: # may	<EAl
: # mese	6HAm
: # on	<MFf
: # session	BNJa
: # tage	.HUW
: # to	9LMk
: # x	EK4f
: :	-2jE
: : #	>@j6
: _ #	J?UY
: _ %	Y:KO
: _ :	87Qa
: _ a	X5RL
: _ actual	II@^
: _ adherido	)DZ[
: _ al	Y?V<
: _ am	K[;W
: _ amount	FbT3
: _ and	EIf<
: _ ante	GHd>
: _ apr	AJGd
: _ attiva	1FQ[
: _ au	<JaV
: _ aug	dIA>
: _ automatico	aO?G
: _ automatique	jN6H
: _ avant	HEf?
: _ año	@I_J
: _ b	FDGd
: _ bancaria	kM5@
: _ basislastschrift	aKAF
: _ bedrag	aM>L
: _ bereit	fM3F
: _ betaald	E6a3
: _ betaalt	ZBW<
: _ bij	8Bj;
: _ bis	JK?e
: _ brandt	CDBa
: _ by	.Fn<
: _ caisse	bIC;
: _ can	MOa?
: _ cancelada	DN.a
: _ card	:IKa
: _ charge	Q9QV
: _ compte	=AbC
: _ con	9B?g
: _ county	aHC@
: _ cuota	CNc8
: _ da	<@ZX
: _ dagen	DL<e
: _ dal	:a9T
: _ datum	GIk5
: _ days	6CQa
: _ debit	aJK3
: _ dec	aIBC
: _ december	AL:k
: _ del	_G8[
: _ demande	HDc<
: _ der	7?aD
: _ des	>aAA
: _ deve	aB8Z
: _ di	SE8d
: _ direct	jK95
: _ diretto	jL2H
: _ domanda	@HZR
: _ domiciliación	:Hk5
: _ domiciliado	eO:H
: _ du	Z3d.
: _ démarche	WHS8
: _ días	DM<g
: _ e	IH@a
: _ el	8aVF
: _ ending	XI>O
: _ ene	EMDa
: _ engineer	gJ6<
: _ enroll	5ETR
: _ entro	IJ;e
: _ est	b?;D
: _ eur	X,c:
: _ euro	9G=m
: _ f	GDBd
: _ fattura	8Cg>
: _ feb	>MGe
: _ february	)HCv
: _ for	>@Bd
: _ from	4GdI
: _ février	[I?I
: _ geen	CHaA
: _ geht	6JaR
: _ gennaio	6KIh
: _ gg	EIEb
: _ h	JK?d
: _ het	FOg:
: _ huésp	QA[<
: _ i	LNa?
: _ im	aGI>
: _ incasso	YEY)
: _ interessi	EG=a
: _ j	CKIa
: _ jan	:J<m
: _ januari	]I@H
: _ január	EIIa
: _ janvier	=LGd
: _ jour	AG3o
: _ july	MOBa
: _ june	FLCb
: _ kein	AGy"
: _ km	GMBb
: _ kosten	JIc=
: _ krankenkasse	gN8D
: _ kw	DIBd
: _ l	DGDa
: _ la	Wb?6
: _ lastschrift	W>S=
: _ le	@:If
: _ left	;MIe
: _ lesen	Ca@?
: _ life	?k>4
: _ m	^C*W
: _ maart	dH;B
: _ mastercard	FFi0
: _ may	;CN]
: _ mese	4DXX
: _ mit	[?6a
: _ mokoena	EDDa
: _ n	IFEa
: _ n'avez	aEDC
: _ naar	bBW/
: _ nicht	1FS[
: _ no	0BjH
: _ noch	JMBa
: _ non	6bX/
: _ o	9L7k
: _ ons	@KbA
: _ ontoereikend	E<dB
: _ op	^D^<
: _ or	BJaA
: _ ou	.Fm?
: _ padre	R@Z9
: _ paga	QJZ:
: _ pagar	fB?8
: _ par	Gd"f
: _ pay	TGZ>
: _ payment	7Fg?
: _ pays	iDU,
: _ penalty	F:c@
: _ postale	<Jf<
: _ preghiamo	LOaA
: _ prima	VM[>
: _ prélèvement	9Dj7
: _ póliza	gF?9
: _ questa	BLe8
: _ recibo	3EcO
: _ reken	fC9@
: _ return	?HZQ
: _ risico	?ETR
: _ salda	=M_P
: _ sans	Hd<C
: _ santa	@KBa
: _ see	Da@B
: _ sepa	pL4<
: _ session	BNJa
: _ sin	BbP4
: _ somma	X[A?
: _ sort	JMa?
: _ t	V>=Q
: _ tage	.HUW
: _ te	@CCa
: _ the	BB2l
: _ titulaire	eH==
: _ to	fP8?
: _ totale	H^@I
: _ uw	8Em2
: _ ventanilla	>K[L
: _ votre	EKl0
: _ vous	6?U_
: _ wird	U<VJ
: _ wordt	TL]>
: _ x	EK4f
: _ you	9fK9
: _ zero	~3"7
: _ ziekenfond	bK<D
: _ zu	??9i
: _ ¤	WWU;
: _ à	T@NI
: _ è	eB9S
: a	bA4L
: abbuchung	cK@>
: acceptgiro	/;p3
: account	@WBZ
: activo	iL7H
: addebito	qJ;4
: addebito diretto	jL2H
: addebito in	dN=A
: adeudo	fN;F
: am	<IGg
: amex	_Dc7
: annullata	Ef:G
: annulé	Cj8?
: annulée	Ed<I
: anulada	Gd:I
: aucune	WHS8
: aucune démarche	WHS8
: automatische	oM1D
: automatische incasso	oM1D
: bank	HMaC
: bankeinzug	zC"3
: betrag	=;?h
: bezahlt	COHa
: binnen	LGaA
: binnen #	LGaA
: biscuit	@BBd
: bitte	::s7
: bollettino	7Hj9
: bollettino postale	<Jf<
: bonifico	&CaU
: bonifico bancario	0FRa
: by	>N_F
: c	<<8l
: call	:NeK
: cancelado	=s02
: cancell	HaJ>
: card	CGhA
: cargo	VHV;
: cash	:Mi8
: chf	C4r2
: chf #	85r5
: chèque	-EjB
: chèque ou	8H]L
: chèque prélèvement	BMaB
: claim	_8X0
: cobro	E-i=
: credit	B_@E
: current	FK>d
: d	@BFb
: da	;HaV
: dal	?D9i
: dd	r>A*
: dd #	gM:;
: dec	CJIb
: dec #	CJIb
: declin	BL@b
: declin jan	BL@b
: deduct	bH=B
: deduct at	bH=B
: del	=LCf
: del #	=LCf
: der	?a;Z
: direct	^JL3
: direct debit	^JL3
: domiciliación	fM;A
: domiciliación bancaria	eM<B
: domiciliazione	eN=F
: domiciliazione bancaria	eN=F
: dr	?DDa
: du	aL0M
: du #	aL0M
: débit	OI@a
: débit le	9LTa
: eigen	=DWQ
: eigen risico	?ETR
: el	N7h8
: el huésp	QA[<
: eliminata	:h5?
: elle	@Hg?
: elle vous	@Hg>
: en	=HZO
: en ventanilla	>K[L
: entro	ENCc
: es	X=b1
: este	=C_R
: este año	@KaC
: f	EFAf
: f #	EFAf
: facture	^W?4
: factuur	_<R?
: factuur naar	bBW/
: feb	;JEg
: february	BNMa
: february #	BNMa
: fr	aF=B
: fr #	aF=B
: full	@bP7
: fällig	=HBa
: geannuleerd	>h<8
: geef	?Lb@
: giro	dN=?
: giulia	fJ@:
: grazie	<Kg:
: het	aCFB
: het ziekenfond	bK<D
: iban	9Eq0
: iban :	9Eq0
: ihre	eM7N
: ihre krankenkasse	gN8D
: il	Y^*W
: importo	QW>S
: in	;APd
: incasso	b:J"
: ingetrokken	F^:F
: ja	s@-9
: jan	<MJe
: jan #	<MJe
: january	EMHb
: january #	EMHb
: l'addebito	aI9V
: l'importo	lD2E
: l'importo è	gE8E
: l'urssaf	^J?G
: la	j:DE
: la caisse	bIC;
: la domanda	@HZR
: la fattura	8Cg>
: la preghiamo	LOaA
: la somma	X[A?
: lastschrift	uJ*?
: le	K@ZJ
: les	?RWI
: lo	VH@U
: ls	i3U.
: m	g:6<
: machtig	iI::
: march	?LIb
: march #	?LIb
: mastercard	OLb6
: merci	GJe?
: merci de	GJe?
: mme	9>>k
: monthly	aK@H
: monthly direct	cMA7
: mr	ACEb
: mrs	CCDg
: ms	?FEf
: n	.?kO
: ne	EM?^
: nee	,Dt4
: nein	*;u9
: net	BLHb
: net #	BLHb
: neu	89p2
: next	aHG@
: nil	l37:
: no	(QeO
: no adherido	)DZ[
: non	*;_Z
: non attiva	1FQ[
: non deve	dB@@
: none	"9wB
: none #	HG:f
: not	/;De
: not enroll	7FQT
: nov	=Jf<
: noé	GGGa
: néant	qV--
: off	0Cq2
: offen	==aZ
: office	II;e
: on	dB:H
: online	9Ek8
: overboek	DKaG
: overschrijv	,;VV
: paga	cK?G
: pagamento	REX>
: paghi	IBc?
: paid	7MaI
: paid by	:McB
: paiement	>KJZ
: pay	;L;j
: payment	8IDd
: paypal	H@NY
: payé	hM@7
: per	DOh4
: preventivo	H>?a
: provision	>Dk6
: prélèvement	iIE/
: prélèvement automatique	jN6H
: prélèvement sepa	qM-C
: quota	18Ya
: r	I=Ca
: r ¤	BIJb
: rechnung	E6QZ
: recibo	hC-^
: recibo domiciliado	aO?I
: remplissez	MJe:
: remplissez le	MJe:
: resta	ZHV.
: revers	;l28
: rid	p=&9
: rs	ELHb
: rs #	ELHb
: s	^7PF
: s #	a8V:
: s ¤	FKCa
: saldo	<9n5
: saldo ontoereikend	E<dB
: scan	JNaA
: sdd	mH.<
: sdd mandato	bL:I
: se	LYX5
: see	35Uf
: selbstzahler	/>s.
: sepa	qI1@
: sepa basislastschrift	aKAF
: sepa lastschrift	lL6D
: sie	AGGb
: sin	C8=g
: so	3[[A
: so lesen	Ca@?
: storniert	Gd<@
: strictly	ADb?
: strictly #	ADb?
: su	a73a
: sì	kJ67
: taken	jH>6
: taken #	jH>6
: tarjeta	^O8U
: this	@Fe@
: ticket	E>f<
: transferencia	"?_Z
: transferencia domiciliación	:Hk5
: transferencia recibo	9Lo1
: transferencia sin	CJc<
: u	;BK^
: un	@@J^
: uw	aJ=R
: ventanilla	>Ic>
: versare	=@k4
: via	CLDa
: virement	;Ii:
: visa #	^G*U
: visa mastercard	FFi0
: void	<l28
: void #	>f<;
: voor	Z?Q7
: votre	JG9d
: vous	^ER@
: vous n'avez	aEDC
: we'll	]I_7
: wird	^B=O
: wohnfläche	@ABb
: yes	_H5[
: you	=GcA
: you can	MOa?
: your	_@0W
: zelf	@IIa
: zero	mN2?
: zero :	AM;j
: zero ¤	vQ7"
: ¤	HDaI
: ¤ #	7GeL
: ¤ :	DL?d
: ¤ zero	|4*:
: à	/BlA
: überweisung	/>aO
: überweisung kein	FJa;
;	H@bL
; _ account	aFO;
; _ are	]E]3
; _ balance	CNaB
; _ de	0Hp@
; _ debe	ELa?
; _ demá	7MhG
; _ else	AMf<
; _ have	MUY?
; _ is	ZV=L
; _ la	C8^U
; _ no	@KOZ
; _ premium	O[>S
; _ reste	EMg8
; _ resto	DLcB
; _ se	=LbH
; _ zahlen	MFb?
; _ überweisen	LOe<
; a	bD7S
; bitte	DNf?
; copia	eE==
; de	]_;:
; diese	YG>Z
; el	YD^3
; el resto	DLcB
; everyone	AMf<
; everyone else	AMf<
; het	<HcK
; if	WO_:
; il	WA]>
; in	Y9EW
; la	A@WX
; le reste	EMg8
; los	7MgK
; los demá	7MhG
; no	JY?W
; noth	[V=L
; noth is	[V=L
; per	:IaI
; please	^UH>
; the	LCj4
; the balance	CNaB
; u	:Te2
; votre	eGC@
; you	=M^Q
?	,6ge
? _ auf	H<ZM
? _ dan	DLr)
? _ de	AHdC
? _ het	@Io+
? _ hoeft	AIm1
? _ in	9Ik7
? _ is	GOaC
? _ la	@@t+
? _ sie	GIBa
? bel	CA@f
? betaal	LN^?
? chieda	CKe:
? dan	=Ew.
? dan hoeft	BKb@
? dan is	GOaC
? dann	:Gv,
? demandez	HLa@
? regel	GKa=
? regel het	GKa=
? u	KLn0
? votre	9GaQ
? vraag	KJc<
? vul	@Kg:
? you	KNd;
a #	6YSJ
a # #	"9]a
a # :	ENFb
a # días	UFa=
a # euro	Mg7?
a :	;>;l
a _ #	P+WX
a _ :	3#oF
a _ ;	AJbB
a _ a	:?j8
a _ account	a>Y;
a _ al	Di1J
a _ and	?;cK
a _ aplicado	>Mf;
a _ arriva	eF?=
a _ aseguradora	a@N5
a _ automático	XAS<
a _ avvenuto	5CiD
a _ banco	m>D,
a _ bill	@WX=
a _ by	[F2a
a _ card	FMBa
a _ cargo	.4Sa
a _ carico	=9XQ
a _ charge	DI=e
a _ clínica	gK8C
a _ compañía	CHg9
a _ con	?JdI
a _ cost	@Kc?
a _ così	Ub<6
a _ cubre	gH:@
a _ cuenta	cBBD
a _ da	aI?R
a _ data	UDa;
a _ date	CJn0
a _ de	b:@S
a _ debit	@H_J
a _ debito	l8;9
a _ del	N:l5
a _ dell'assicurato	5D^N
a _ dell'assistito	FBe:
a _ dell'azienda	h?<8
a _ dell'ente	jC:3
a _ dell'inquilino	5Cf=
a _ dell'ospite	3Bk9
a _ della	W>GP
a _ dello	VCX=
a _ di	J>YI
a _ débitée	bH>F
a _ días	UFa=
a _ e	>?cC
a _ el	a0RR
a _ en	0@_R
a _ entro	IL8j
a _ esta	Bh;5
a _ euro	Mg7?
a _ factura	F<ZP
a _ fattura	Bc8]
a _ favor	LaO8
a _ fin	EHd<
a _ for	Da[9
a _ form	FMcC
a _ gesture	A]R;
a _ giorno	GKg:
a _ hora	@CZN
a _ il	E=Na
a _ in	@CEd
a _ invoice	;Jd%
a _ l'intero	>GXP
a _ la	P7b?
a _ le	^FS?
a _ les	^HJ@
a _ letter	HNc<
a _ los	;aI@
a _ medicare	Z@N?
a _ mese	cJC>
a _ n	E?bD
a _ no	_6XB
a _ non	aI*a
a _ notice	GLCa
a _ o	FEk4
a _ of	6BaT
a _ on	;DaF
a _ one	Cd<M
a _ order	BHaA
a _ paga	EHa8
a _ poi	<J[P
a _ por	I=h:
a _ quedan	:CdC
a _ refusée	7CdN
a _ rejeté	@Hh;
a _ ricevuto	=?g;
a _ seguro	:Gh;
a _ so	9I[Z
a _ suspensión	LJa?
a _ tardar	UF:S
a _ tarjeta	mb%"
a _ terminación	F<a;
a _ to	<=0s
a _ totale	M]@K
a _ until	aN@K
a _ vencimiento	gFE3
a _ was	KFb>
a _ your	ZGS2
a _ ¤	M3YM
a _ à	aCB@
a bien	m>0=
a bill	Hv?F
a bill :	CIg9
a bill medicare	Z@N?
a bill your	UGW5
a c	Q>:^
a c #	GJIa
a card	>GNa
a card for	NKb=
a cargo	c0LD
a cargo de	m:@;
a cargo del	>2aT
a carico	m+b"
a carico del	^:Y,
a carico dell'assicurato	6EZQ
a carico dell'assistito	FBe:
a carico dell'azienda	h?<8
a carico dell'inquilino	5Cf=
a carico dell'ospite	3Bk9
a carico della	X9IO
a cero	9n;3
a chara	E@Ga
a charge	BGfB
a charge of	BHcF
a check	Z?QI
a check for	?Eg;
a cheque	gFC=
a chi	4K[e
a cobrar	GcE4
a complaint	?8bR
a copy	CDeC
a copy of	DDk;
a courtesy	EeN6
a credit	=Lg?
a credit of	CBh9
a credito	L7p/
a credito non	cF:C
a cubrir	ABi7
a cuenta	I6p.
a cuenta #	WHa,
a cuenta :	9<Na
a cuenta del	?Fv'
a cura	^?AT
a debit	aKN7
a debito	XI[;
a debt	HE<d
a demand	Hl<6
a direct	@H_J
a direct debit	@H_J
a due	?Ij;
a due date	CJn0
a duplicate	GBg8
a duplicate of	JFa@
a débito	XAS<
a débito automático	XAS<
a efecto	<o;1
a estg	IJ=c
a estg :	IJ=c
a expiré	IMg8
a favor	S8d1
a favor aplicado	>Mf;
a favor cubre	gH:@
a favor de	:KRY
a favor no	4AkD
a favor quedan	=McI
a febbraio	ZD?M
a fine	P9=d
a fine mese	cJC>
a fresh	HbC=
a fresh one	JaD@
a further	XL>T
a garanzia	GCbA
a gennaio	XG9[
a girar	WCU=
a giugno	C>bE
a goodwill	A]R;
a goodwill gesture	A]R;
a house	GE=e
a ingresar	92[W
a ingresar #	B;m9
a la	cO@I
a la #	CKaD
a la clínica	gK8C
a la compañía	NJ[;
a la cuenta	aH9V
a la factura	F<ZP
a la n	E?bD
a la suspensión	LJa?
a la tarjeta	gM=>
a las	T?/i
a las #	7J:k
a late charge	HMAa
a late fee	LH9j
a lei	Y9RI
a los	<:>m
a m	BJCa
a mano	AJb?
a member	;I^W
a miss	MKa?
a mistake	EBd?
a month when	DMh;
a más	UF:R
a más tardar	UF:R
a new	8k8N
a new one	FaBL
a noi	:DcI
a nombre	@>^L
a nombre de	@>^L
a otro	Ia<N
a pac	o<M(
a pac no	aBY:
a pagamento	/:r7
a pagamento avvenuto	5CiD
a pagamento ricevuto	=?g;
a pagar	81hM
a pagar #	>5cM
a pagar en	2Ih@
a pagar por	^IH<
a pagar ¤	O=e6
a pagare	aEBD
a pagarlo	8@gF
a parte	9F^I
a pasar	OB;_
a pasar el	OB;_
a payé	aLHA
a penalty	FF=h
a penalty of	JK?d
a petición	<Id:
a petición del	=Ic:
a place	DE=d
a posto	Ub<6
a posto così	Ub<6
a pris	EHd<
a pris fin	EHd<
a quella	?;l3
a ravenna	ZS=P
a read	KMBa
a real	Ma?C
a real invoice	Ma?C
a rebate	GJa@
a receipt	_C^:
a receipt and	IIe>
a refund	HJi8
a refusé la	@LcE
a request	YZ=F
a request for	YZ=F
a review	JH7i
a réglé	LJj(
a s	FHEa
a saldare	KM>b
a saldo	g:]#
a seguito	NAa<
a seguito di	NAa<
a servi	aCB@
a servi à	aCB@
a spese	VCX=
a spese dello	VCX=
a sponsor	FNc=
a stand	BId<
a stand order	BId<
a storno	Lg2J
a storno totale	M]@K
a su	_VI5
a su aseguradora	a@N5
a su banco	l>E,
a su cargo	.4Sa
a su compañía	:KfG
a su cuenta	_DN4
a su favor	M^E@
a su seguro	:Gh;
a su tarjeta	_c-"
a su vencimiento	gFE3
a summon	EMFa
a suo	E5VP
a suo carico	?:WQ
a tarjeta	R6_*
a tarjeta :	PF[8
a tarjeta terminación	F<a;
a tax	ADb9
a tax invoice	BEc2
a travé	^@@P
a travé de	^@@P
a tu	ZE>P
a usted	/Cw8
a vat	CBb9
a vat invoice	CBb9
a versare	;BJ_
a versare l'intero	>GXP
a vista	4@]W
a void	DFc?
a void check	GGa@
a vs	Ml.5
a warrant	GJ?a
a week	ZHe2
a zero	.m39
a ¤	V8EV
a ¤ #	V8EV
a été débitée	bH>F
a été refusée	7CdN
a été rejeté	@Hh;
aalst	<>@i
aan	I3fG
aan :	=>;h
aan _ balie	T<XC
aan _ en	?LcD
aan _ het	7C[P
aan _ kas	?I]Q
aan _ over	]La3
aan _ passen	EJa@
aan _ vergo	]a54
aan _ ziekenhui	<Mf?
aan de	aDNB
aan de balie	T<XC
aan de kas	?I]Q
aan een	FJ?a
aan hen	I<q.
aan het	5EkC
aan het ziekenhui	<Mf?
aan huis	:33n
aan maak	ZFR=
aan ons	R9d2
aan ons en	?LcD
aan ons over	aM@G
aan te	EJa@
aan te passen	EJa@
aan u	5_a4
aan uw	9IQY
aanbetal	E"}%
aanbetal _ #	a>Q8
aanbetal ontvangen	4IjB
aanbetal ¤	a>S:
aanbetal ¤ #	a>S:
aandeel	7=@l
aangeboden	D_:H
aangerekende	6>fD
aangetekend	?<Bg
aangetekende	CDCb
aankoop	aBd*
aankopen	;7<f
aanman	:O.m
aanmaningskosten	-[Y<
aanmaningskosten _ hoofdsom	GAd:
aanmaningskosten _ we	H;i:
aanmaningskosten geschrapt	IZR<
aanmaningskosten vervallen	FAd=
aanmaningskosten vervallen hoofdsom	JFaA
aanmaningskosten zijn	EaA?
aanslag	*^f?
aanslag _ #	=0T^
aanslag _ te	8m3A
aanslag gemeentelijke	C35n
aanslag is	>f7L
aanslag niet	;^U1
aanslag niet te	Bf:K
aanslag verminderd	AOh4
aanslag vernietigd	9p44
aanslagbiljet	57cI
aanslagbiljet #	@ACh
aanslagnummer	9>El
aanslagnummer #	;CIi
aansluit	7NH^
aanvraag	=?c?
aanvrager	k32M
aanvullend	6:Tf
aanvullende	CMBa
aanvullende verzeker	CMBa
ab	B9^X
ab #	/=Mh
ab # uhr	BJCa
ab _ buchen	ALa@
ab _ erstbeitrag	CNdA
ab _ nicht	DHaC
ab _ nächsten	?Mc@
ab _ rechnung	AFbD
ab _ sie	WL_:
ab _ uhr	BJCa
ab _ zweiten	JK?a
ab bitte	RLf2
ab dem	:IRY
ab der	BGaE
ab die	OE[:
ab märz	6<Oc
ab sie	iH:=
abandon	/rG+
abandon _ frai	=j87
abandon de	1t6.
abandon de frai	=j87
abandonnée	8s:.
abbiamo	Ed?I
abbiamo _ #	V;aD
abbiamo _ il	fF8H
abbiamo _ la	B5dM
abbiamo _ una	HYT=
abbiamo stornato	E8hC
abbiamo stornato la	E8hC
abbonamento regalo	e?Q)
abbuchen	6>cP
abbucher	t15*
abbuchung	^5JF
abbuchung #	y@5%
abbuchung :	KJ?W
abbuchung _ #	k>3<
abbuchung _ ihrem	8LTe
abbuchung _ konto	gIA7
abbuchung _ möglich	GLbA
abbuchung _ nicht	@Gh9
abbuchung _ taken	bLD>
abbuchung am	xC0)
abbuchung am #	vD1+
abbuchung hat	BJaB
abbuchung hat nicht	BJaB
abbuchung nicht	GLbA
abbuchung nicht möglich	GLbA
abbuchung vom	gIA7
abbuchung vom konto	gIA7
abbuchung von	5H_d
abbuchung von ihrem	8LTe
abbuchungsauftrag	U4d"
abbuchungsauftrag _ vor	gF7=
abbuchungsauftrag liegt	b@a"
abbuchungsauftrag liegt vor	gF7=
abbuchungsverfahren	@KdC
abbuonato	4yL'
abbuono	/qY'
abbuono totale	:m17
aber	=,Qf
aber auf	K4k;
abfallwirtschaft	A:Gd
abgabenbescheid	DDFd
abgebucht	~&X"
abgebucht _ #	hA7:
abgebucht am	hA7:
abgebucht am #	hA7:
abgebucht werden	<?f=
abgeholt	6CDk
abgelaufen	69s2
abgelehnt	"&~"
abgelehnt _ #	<Bo4
abgelehnt bitte	;Ij5
abgelehnt der	DGb?
abgelesen	3I?j
abgelesen #	@CHg
abgerechnet	fC7I
abgerufen	a>[:
abgesagt	@?f>
abgesagt _ #	JFa@
abgesagt ausfallhonorar	JFa@
abgesagt ausfallhonorar #	JFa@
abgesagte	C;i7
abgesagten	D=i6
abgesagten termin	D=i6
abgesagter	;4~"
abgesagter _ ausfallhonorar	H@c;
abgesetzt	5oW+
abgetreten	?7p0
abgetreten _ befreiender	HIaB
abgetreten mit	HIaB
abgetreten mit befreiender	HIaB
abgezogen	q/D.
abholung	[3SH
ablage	>d@=
ablageexemplar	7q9/
ablauf	?ABe
ablauf der	IIaB
ablauf des	FF;e
able	?DJ^
able to	?DJ^
ablesung	0:7r
ablesung durch	3;:n
abmeldung	C=cI
abmeldung nach	C>dB
abn	@FJf
abn #	@FJf
abn # #	@FJf
abn _ #	@FJf
abo _ sich	ME@Y
abogada	=C<i
abona	|*S"
abona _ en	QA[<
abona _ licencia	WFO?
abona _ paciente	8Eh9
abona el	JBb6
abona el paciente	8Eh9
abona la	{7<#
abona la licencia	WFO?
abona nada	gE5D
abonada	X_@0
abonada _ su	<h::
abonada en	<h::
abonada en su	<h::
abonado	U>PK
abonado _ #	SC?O
abonado el	gCD;
abonado el #	gCD;
abonan	TBU;
abonar	@?aS
abonar #	8E[O
abonar # ¤	8E[O
abonar _ #	1IlH
abonar _ factura	BFg7
abonar _ ventanilla	RFT;
abonar _ ¤	8E[O
abonar en ventanilla	RFT;
abonar nada	h>>;
abonarlo	>Sb@
abone	,LeG
abone _ factura	@FSS
abone el	EKb@
abone en	<>k9
abone la	@FPV
abone la factura	@HRS
abone por	<Ig<
abonnement	S+PT
abonnement #	=HHd
abonnement :	CK6h
abonnement _ #	QE:]
abonnement _ :	[N_:
abonnement _ door	OG]>
abonnement _ à	=Lj9
abonnement is	?FaS
abonnement offert	Y=T5
abonnement renouvelé	]N?P
abonné	S@FS
abono	%jn"
abono _ #	/lU&
abono _ de	<n2?
abono _ la	Di7;
abono a	DHb;
abono a #	DHb;
abono aplicado	LKb>
abono de	Ah>9
abono de la	Gi3;
abono parcial	G@e;
abono por	8Td1
abono total	@i9=
abono total de	@i9=
abono íntegro	Ef6A
about	-CHn
about #	DD?e
about _ #	FL>e
about a	MKb>
about your	FC=d
above	K@NY
above sum	XI[<
abr	AD>h
abrechnung _ dem	[?R:
abrechnung _ die	LFa>
abrechnung _ direkt	GG_=
abrechnung _ wir	GaCA
abrechnung der	?DaJ
abrechnung mit	i9L,
abrechnung mit dem	[?R:
abreise	>>X]
abril	YZL>
absage	B@l5
abschlag	R>>^
abschlag _ #	ND5c
abschlagszahlungen	4;y&
abschläge	F/PY
abschläge #	:Ek:
abschläge _ wir	@Gi:
abschnitt	D6n4
absence	9=aW
abteilung	75[]
abtrennen	E<OZ
abtrennen _ aufbewahren	KDa@
abtrennen und	KDa@
abtrennen und aufbewahren	KDa@
abtretungserklärung	BGa?
abuela	OA?a
abuela lupe	>DEc
abui	Ed?>
abui _ u	Fc@>
abwassergebühr	DCCa
abwassergebühr vorauszahlung	DCCa
abzgl	9<gB
abzgl gutschrift	J>aE
abzug	5?Ie
abzüglich	07x,
abzüglich _ vom	8Al4
abzüglich geleisteter	FCj5
academia	C:Cc
academy	A=@d
acc	@EIf
acc #	@EIf
acc # #	CIKb
acc _ #	CIKb
accept #	F8n2
accept _ #	C=M^
accept and	FaV8
acceptgiro	+8x'
accepté	Q-aH
accepté _ #	@<g>
accepté le	C>_G
accepté le #	C>_G
acceptée	7a]-
acceptée _ #	=5o5
accertamento	>EI]
acces	GDCa
accettano	J:m6
accettano assegni	KFe:
accettato	AXa5
accettato _ #	B4l7
accident	YE;Z
accidente	[JN=
accise	:<Ff
accolta	F9^P
accolto	Du):
accolto la	Kd9K
accompagné	@Fk7
accompagné _ talon	AFj8
accompagné du	AFj8
accompagné du talon	AFj8
acconti	.0cI
acconti già	<BR[
acconto	0'hD
acconto #	B:ZK
acconto _ #	=IG]
acconto _ il	@E5i
acconto _ versato	9FZM
acconto _ ¤	]GR9
acconto già	9FZM
acconto già versato	9FZM
acconto ricevuto	9Ml6
acconto versato	I@a@
acconto versato ¤	]GR9
accordé	8Wb@
accordé _ #	?BXV
accordé le	?BXV
accordé le #	?BXV
accordé pour	G[[:
accordée	;nA+
account #	AG;n
account # #	3SAf
account :	Y61V
account _ :	(L/t
account _ and	HKf7
account _ are	I_E@
account _ at	?f?>
account _ be	lC6B
account _ full	UT<P
account _ gave	aNDA
account _ in	_PP1
account _ month	<OeG
account _ of	6Kh>
account _ open	WG@U
account _ the	cEHD
account _ us	aHR=
account _ ¤	H_2T
account and	ITg5
account balance	'Q?l
account balance :	++5v
account by #	GLDd
account clos	1hk"
account ending	G97c
account ending #	G97c
account for	6=Md
account for #	?NMc
account from	LDa@
account from #	LDa@
account has	INa@
account in full	UT<P
account is in	XQV3
account j	a@BB
account no	K>>e
account number	>UaB
account number and	HKf7
account number are	I_E@
account of #	I[T=
account office	FgF9
account on	pFH3
account on #	fBT7
account on the	gJ>@
account or	BKaE
account to	FaKB
account will	mC6?
account will be	mC6?
account with	]FO?
account with us	aHR=
account within	H@bA
account within #	H@bA
account you	aNDA
account you gave	aNDA
account ¤	EMBb
account ¤ #	EMBb
accountant	>MBa
accreditato	AJe:
accredito	4tW%
acct	I;Ab
acct #	3<Bm
acct # #	<EHd
aceptación	E^O9
aceptada	h/L,
aceptado	4_HL
aceptado no	Gi6<
aceptamo	@J@a
aceptamo efectivo	@J@a
acequia	>=?f
ach	aIa:
achat	i65D
acht	@AKa
achter	8=?j
achteraf	37^P
achteraf betalen	;9UT
achterhaald	=Y]1
achterstand	<?SR
achterzijde	<CdL
acompt	@8aF
acompte	84ZZ
acompte #	^HM?
acompte # ¤	dLP,
acompte _ #	?>QX
acompte _ :	6=]U
acompte _ ¤	dLP,
acompte de	BCl4
acompte de #	BCl4
acompte du	JHDb
acompte du #	JHDb
acompte versé	0<a]
acompte versé :	7@l1
acorn	A@Bd
acqua	;A?k
acqui	LJd=
acqui à	LJd=
acquitte	w47-
acquitté	[c74
acquittée	u'S"
acquittée _ #	l?@6
acquittée le	l?@6
acquittée le #	l?@6
acquittée par	p;/9
acreedor	;Hj9
act	284r
act #	<>;h
act _ #	@GCb
acting	:a7U
action	hLT+
action _ be	DaD?
action requir	e6>?
action will	DaD?
action will be	DaD?
activado	vA'4
active	u59*
active :	mE3?
active : #	eL;C
active _ #	kG5:
activity	BDAd
activo	u@/1
activé	?c7X
acto	>AVY
actual	6,aV
actual #	IFBb
actual :	II:b
actual _ #	GI?f
actual read	@=m4
actualización	F;Eb
acudir	9JaT
acuerdo	Ba5U
ad	1][B
ad addebitare	BGaD
ad uso	Cj2;
add	;BGi
add _ #	HI;d
add ¤	HI;d
add ¤ #	HI;d
addebitare	>CfB
addebitata	y5I"
addebitate	b=[-
addebitati	n>J&
addebitati _ carta	aN@C
addebitati sulla	aN@C
addebitati sulla carta	aN@C
addebitato	iBL.
addebitato _ #	aK@J
addebitato _ carta	n@/E
addebitato _ conto	R@W>
addebitato _ suo	aKAF
addebitato il	aK@J
addebitato il #	aK@J
addebitato in	aDP;
addebitato in conto	UEV@
addebitato su	oA)H
addebitato su carta	oA)H
addebitato sul suo	aKAF
addebiteremo	eEN5
addebiteremo il	cK>E
addebiti	:8=g
addebiti _ conto	A@H[
addebiti in	A@H[
addebiti in conto	A@H[
addebitiamo	gMC7
addebito	gUF(
addebito #	oA?1
addebito # #	bJCC
addebito :	w<2'
addebito : #	bKJ=
addebito _ #	o>.=
addebito _ :	VB_.
addebito _ a	FCh1
addebito _ banca	bKC@
addebito _ c	RFT9
addebito _ carta	R:T7
addebito _ conto	W;JO
addebito _ dalla	<Im6
addebito _ del	UKW>
addebito _ il	SEY;
addebito _ in	kE:4
addebito _ insoluto	9Di8
addebito _ lsv	gI:C
addebito _ non	UH@[
addebito _ riuscito	>BfD
addebito _ sdd	bL@C
addebito _ sepa	SF[7
addebito _ su	qK-K
addebito _ sul	aNK<
addebito al	dKD;
addebito al #	dKD;
addebito automatico	hAD2
addebito automatico :	GCa2
addebito automatico su	jK4L
addebito diretto	W;AQ
addebito diretto lsv	gI:C
addebito diretto non	;IKa
addebito diretto sdd	bL@C
addebito diretto sepa	SF[7
addebito il	^IS9
addebito il #	^IS9
addebito in	^:AM
addebito in banca	bKC@
addebito in c	RFT9
addebito in conto	[::V
addebito non	>BfD
addebito non riuscito	>BfD
addebito respinto	??i0
addebito respinto dalla	FLh7
addebito sdd	P<SK
addebito sdd del	UKW>
addebito sdd il	iG==
addebito sdd insoluto	9Di8
addebito sepa	@J>b
addebito su	K;_1
addebito su carta	O:W8
addebito su conto	KE[<
addebito sul	aDN9
addebito sul conto	XHT9
added	[:JO
added _ your	o=I&
added to	l=D3
added to your	o=I&
additional	@G>e
addres	GM<b
adeudado	eELJ
adeudado en	iL?;
adeudará	gJ?9
adeudará _ la	aKE?
adeudará en	gJ?9
adeudará en la	aKE?
adeudo	qUG"
adeudo directo	UEW8
adeudo en	f?K8
adeudo sepa	X=]2
adeyemi	FAHb
adherido	^=GG
adherido _ débito	dBG:
adherido a	XAS<
adherido a débito	XAS<
adherido al	jK5E
adherido al débito	jK5E
adherite	=JcA
adherite _ débito	=JcA
adherite al	=JcA
adherite al débito	=JcA
adhiérase	3Hk?
adhiérase _ débito	4Hj@
adhiérase al	4Hj@
adhiérase al débito	4Hj@
adhérent	>CaU
adhérent _ n'ont	CJbB
adhérer	D@e=
adhérer au	D@e=
adhérez	7Ck7
adhérez au	:Ed=
adicional	;=He
adjuntamo	MD_@
adjuntamo _ de	FDaC
adjuntamo copia	FDaC
adjuntamo copia de	FDaC
adjustment	2Ya?
adjustment and	C7r.
adjustment note	G_T<
admin	9:Gg
administración	S92i
administración :	BHJa
administración _ finca	DGDa
administrador	9:@h
administratie	+O_E
administratiekosten	97^P
administratif	EF?d
administration	<P[J
administration charge	@YXA
administrative	a>W;
admise	BdQ9
admission _ #	aGP8
admission ¤	aGP8
admission ¤ #	aGP8
admiten	J;NY
adre	VZ8S
adresse	;B>f
adressera	IBaC
adressez	@<TX
adressez vous	A=QZ
adressée	kH94
adressée au	^=M9
adressée à	bB=E
aduana	Ia>D
adult	=B@f
adult _ care	BEDb
adult social	BEDb
adult social care	BEDb
advance	6FUZ
advance _ #	@NIb
adverse	e:G?
advice	HA?c
aeroportuali	G<XY
af	hNW%
af _ #	b@4E
af _ de	6aMJ
af _ rekenen	:D]O
af _ schrijven	OEa7
af _ u	[D^7
af _ uw	k@6:
af op	P@PO
af op #	ZE;K
af op de	7EWU
af te	M3j6
af te rekenen	:D]O
af te schrijven	OEa7
af van	Lk/0
af van de	Ff4:
afbetalingsplan	GE=c
afdel	?9Cb
affitto	2@cQ
afgeboekt	xv""
afgeboekt _ #	u7<+
afgeboekt _ de	dF=B
afgeboekt _ oninbaar	AaF?
afgeboekt als	AaF?
afgeboekt als oninbaar	AaF?
afgeboekt van	l<7:
afgeboekt van de	dF=B
afgebroken	8<o0
afgegeven	]BQ8
afgelast	A]P6
afgelopen	8>s)
afgerekend	|2=#
afgerekend _ uw	iC>7
afgerekend bij	jC85
afgerekend met	e@9>
afgerekend via	iC>7
afgerekend via uw	iC>7
afgeschreven	qF@1
afgeschreven _ #	eLD=
afgeschreven _ creditcard	aI@A
afgeschreven _ nl	fHF>
afgeschreven _ uw	jC;8
afgeschreven van	v<1-
afgeschreven van creditcard	aI@A
afgeschreven van nl	fHF>
afgeschreven van uw	jC;8
afgesloten	35@o
afgesproken	VB=S
afgetrokken	;Fh=
afgevoerd	EDJa
afgewezen	'&~(
afgezegd	84v.
afgezegd :	IFh8
afgezegd : ¤	JGg9
afgezegd _ in	;9g=
afgezegd _ ¤	JGg9
afgezegde	A6u*
afgezegde afspraak	D>l1
afgifte	EKa?
afgifte van	EKa?
afhoud	b<M;
afhoud _ het	b<M;
afhoud van	b<M;
afhoud van het	b<M;
afiliado	a?J4
afloss	8@Aj
afreken	J@aM
afreken servicekosten	JBa;
afrekenen	6?n7
afrekenen bij	@@h8
afschrijv	~7Q"
afschrijv #	jJR4
afschrijv :	bIA?
afschrijv : #	bIA?
afschrijv _ #	v@F%
afschrijv _ uw	kJ5D
afschrijv in	cLJ:
afschrijv op	fI=A
afschrijv op #	fI=A
afschrijv van	T:PK
afschrijv van #	NGa@
afschrijv van uw	kJ5D
afschrijven	A?gB
afschrijven is	FLj/
afsluit	@>_E
afspraak	82u3
after # #	;I6s
after # april	QGa:
after # days	KGe<
after # february	UL<Y
after # january	O@UP
after # march	bL<G
after # th	dMM<
after _ #	AALb
after _ :	8]SH
after _ april	QGa:
after _ date	HK;f
after _ february	UL<Y
after _ january	O@UP
after _ march	bL<G
after _ payment	HNj6
after _ th	dMM<
after _ the	EH>g
after _ ¤	6JPT
after credit	Aa<Q
after each	hI=8
after it	WL_>
after that	FE,k
after that the	FI?e
after the	@DQY
after this	TA;a
after week	JMa@
aftrek	;Ah<
aftrek _ uw	=LcE
aftrek van	=EbC
aftrek van uw	=LcE
afvalstoffenheff	C1Tb
afvalstoffenheff #	@?=h
ag	74:o
ag #	CCHc
again	T=IW
again !	LKb>
again #	<IHc
again _ #	bE5K
again on	gH6D
again on #	gH6C
against	ta*+
against _ credit	bD@A
against _ document	EaJF
against _ invoice	_PE:
against _ on	b:F@
against invoice	>l37
against the	e<I;
against the credit	bD@A
against this	BcGE
against this document	EaJF
against your	n/98
agb	FBa;
age	EFFa
agence	>:Gh
agence de	ECEa
agencia	F7Fg
agencia :	QA[<
agencia : el	QA[<
agencia _ el	O@[D
agency	f53V
agent	K>B^
agenzia	K:1m
agevolata	A>=f
aggiornamento	IE;f
aggiungono	IGb=
aggiuntivo	CDBc
agli	KEaC
agli _ non	KEaC
agli studi	KEaC
agli studi non	KEaC
agm	:IHh
agm _ #	>IKd
agosto	_ZA>
agotado	*?q4
agre	=5:r
agreement	G;@g
agreement #	AIHb
agreement # #	BIHa
agreement _ #	>EDd
agua	)5Vl
ahead	>aHG
ahead so	GeB7
ahora	8BgL
ahorre	:;aK
ahorrá	?LbC
ai	=KVU
ai _ del	Hl/Q
ai _ dell'art	B;YN
ai _ di	?A<e
ai fini	GGa>
ai fini del	Jl1G
ai genitori	b<AJ
ai sensi	B;YN
ai sensi dell'art	B;YN
aid	TZ.M
aid _ :	7b2K
aide	^SW)
aide _ partielle	?Ge<
aide _ totale	c?;C
aide juridictionnelle	]<a8
aide juridictionnelle partielle	?Ge<
aide juridictionnelle totale	c?;C
aide sociale	ZBN=
akela	B>@f
akkoord	;+hB
aktiv	u4*.
al #	JX4Z
al # #	Q>;a
al # %	IjE6
al # aprile	?IBe
al # de	0@>q
al # gennaio	GK@c
al _ #	J<Ia
al _ %	IjE6
al _ :	/fN>
al _ ?	GHj4
al _ a	U>[@
al _ aprile	?IBe
al _ automático	NFe/
al _ con	:Lh;
al _ crediti	C@b>
al _ de	AGJb
al _ del	3:R_
al _ della	V7SM
al _ delle	MKh9
al _ di	9aX9
al _ e	K>YM
al _ el	X>QE
al _ gennaio	GK@c
al _ het	<@[S
al _ il	ADaC
al _ la	=8^R
al _ no	1bHP
al _ o	;IaR
al _ per	X[L5
al _ por	aJQ:
al aan	[LS4
al banco el	VG>S
al betaald	Z:BN
al cliente	Ch4G
al cobro	f]:2
al cobro en	aOGC
al cobro por	bLD=
al comune	KC[?
al dar	@EbE
al dar de	@EbE
al de	?EI_
al débito	OF^9
al débito automático	OF^9
al día	VK<_
al final	?g?;
al final no	?g@7
al fondo	BLaC
al hospital	kH;1
al ingresar	aHJ?
al mes	NJa9
al mese	GIe=
al momento	bU?9
al museo	;CUU
al netto	JIh:
al paciente	>DZU
al pagamento	_CS2
al pago de	UIW?
al patrocinio a	VCX=
al recoger	WHR@
al recoger el	WHR@
al recupero	AY[8
al recupero crediti	C@b>
al ritiro	VHS<
al sistema	@;[T
al solito	aHB@
al taller	aGD=
al van	;Fh=
al vencimiento	hI89
al verrekend	:<k5
al versamento	:Gk<
alarm	@F?g
albergo	h95L
alcantarillado	DDEb
alcanza	<Hj;
alcanzó	8Hk<
alcun	d_/:
alcun pagamento	Xa<D
alcun versamento	cX7>
alcuna	IIj9
alegacion	9bHD
algemene	?;<h
algemene voorwaarden	?;<h
alguna	a]:J
alicante	BGLa
aliquota	<CeC
all	IR5a
all _ kindly	IMaA
all right	bKI=
all'agenzia	a8K*
all'incasso	W]C5
all'incasso _ la	aL@E
all'incasso di	?^K9
all'incasso presso	aL@E
all'incasso presso la	aL@E
all'inquilino	eCH4
all'isee	<f9=
all'ufficio tributi	FIa=
alla	d5[6
alla _ assicurazione	AIbD
alla _ automatica	[La5
alla _ banca	aLAC
alla _ del	ACbE
alla _ di	W@UH
alla _ il	CHf=
alla _ malati	<LdK
alla _ rata	>L[L
alla _ restano	>KaC
alla _ sociale	ZFQ>
alla banca	?Ei:
alla banca il	CHf=
alla cassa	OHa>
alla cassa automatica	[La5
alla cassa malati	<LdK
alla cena	ZFQ>
alla cena sociale	ZFQ>
alla compagnia	^KV;
alla famiglia	YDY8
alla famiglia restano	>KaC
alla fonte	PKZ@
alla scadenza	mD>/
alla società	cF:>
alla sua assicurazione	AIbD
alla sua banca	aLAC
alle	4)Vh
alle #	?FBe
alle _ is	GH?a
alle _ zahlen	CJh9
alle _ überweisen	9LgC
alle anderen	:Jg?
alle anderen überweisen	9LgC
alle ineen	@BaC
alle scadenze	JHd9
alle übrigen	CJh9
alle übrigen zahlen	CJh9
alleen	H0jD
alleen _ automatische	?NNU
alleen _ de	K@[N
alleen _ informatie	Ya=;
alleen als	F+]]
alleen de	<CcI
alleen ter	aX::
alleen ter informatie	Ya=;
allegata	28?o
allegati	N>6d
allegato	W<?a
allen	Q>8a
allgemeine	85aZ
allo	O"Q]
allo _ del	A5XU
allo studio	Z/8[
allotment	?;?l
allotment #	GEIa
allow	7]CW
allow #	FJ=c
allowance	7I:g
almansa	<@Hg
almeno	?>aD
almeno #	KFAb
alor	6^OO
alquiler	LB;e
alquiler _ contador	EE=d
alquiler del	EE<e
alquiler del contador	EE=d
already	J:]N
already _ by	@NdF
already _ please	JJf7
already _ your	KNk3
already been	_HW4
already paid	5EUZ
already paid please	JJf7
already pay	@NdF
already pay by	@NdF
als	@XWH
als #	A<K]
als # stunden	IDa?
als _ bezwaar	KKd:
als _ müssen	JJ@^
als _ stunden	IDa?
als _ verzonden	EbG7
als de	:0l@
als gegenstandslo	@YLN
als het	<=YU
als niet	EbG7
als niet verzonden	EbG7
als oninbaar	AaF?
als privatperson	FDc>
als u	:4aS
als u bezwaar	KKd:
alsnog	BGaC
also	Q;1e
alta	4;fM
altdorf	ECHa
alte	@8S^
altijd	_<?T
altre	;C_R
altri	H6P[
altri _ entro	?GaO
altri canali	@CaM
altri eredi	[AQ;
altri versino	CKaC
altri versino entro	CKaC
altrimenti	FH<e
altro	M^Y7
alumna	>A@g
alumna :	CFHa
alumno	[98d
alway	CH?e
am #	WWK=
am # #	XK9P
am # :	aG;G
am # auf	]?CI
am # des	fB=;
am # eingezogen	cGG?
am # februar	hF?=
am # mai	aKDB
am # nicht	BDh7
am # und	<KDg
am # vielen	ZNa7
am # von	^I6M
am :	^E>G
am : #	_E@F
am _ #	Z<+a
am _ :	^@U=
am _ auf	]?CI
am _ des	fB=;
am _ eingezogen	cGG?
am _ februar	hF?=
am _ für	dGD6
am _ mai	aKDB
am _ mit	PLa9
am _ nicht	@Di7
am _ tag	PCb9
am _ teil	]=V/
am _ teilnehmen	VLR@
am _ und	<KDg
am _ vielen	ZNa7
am _ von	eH6F
am abbuchungsverfahren	@KdC
am besten	FCAa
am fälligkeitstag	lC=0
am lastschriftverfahren	M>d4
am lastschriftverfahren teil	]>S2
am monatsersten	fNI9
am none	?EAm
am none #	@EAl
am pay	5E:m
am pay #	5E:m
am taken	r@8/
am taken #	r@8/
amalgamat	DEEc
ambiente	IJGa
ambulatorio	AAIa
ambulatorio veterinario	EC@a
amend	:iL4
amende	43XQ
amende _ :	DG@b
amende forfaitaire	DDAb
amende forfaitaire :	EGBa
amende minorée	ED9i
amersfoort	BCCa
amex	]?XC
amis	N8UL
amis _ le	TD[5
amis randonneur	TD[5
amis randonneur le	TD[5
amm	C?Fd
ammesso _ patrocinio	ZEO?
ammesso al	ZEO?
ammesso al patrocinio	ZEO?
amministrazioni condominiali	BDHa
amount #	9:Gp
amount :	AD:f
amount : ¤	AA9j
amount _ #	6;Eu
amount _ :	Ma"S
amount _ be	pE@2
amount _ by	ZB<Q
amount _ due	?:T]
amount _ february	FLGa
amount _ in	DX?Q
amount _ or	@OaF
amount _ owe	=HdA
amount _ owed	[H<V
amount _ pay	6J:m
amount _ your	aBR<
amount _ ¤	G4TS
amount and	CaS8
amount by february	FLGa
amount credit	;r5,
amount due	P,MY
amount due :	V=)]
amount due ¤	Q=^A
amount enclos	HBAa
amount enclos ¤	HBAa
amount of	?e5?
amount on	@OaF
amount on or	@OaF
amount paid	4?Hi
amount payable	a35T
amount payable by	aE?F
amount shown	[@ZA
amount still	NHg:
amount to	m<3A
amount to be	oHF/
amount to pay	9JAh
amount you owe	=HdA
amount you owed	[H<V
amount ¤	CBDg
amount ¤ #	CBDg
ampa	b4U;
amrani	?=>i
amt	Y5CS
amtsgericht	>:<m
an	N@]H
an _ abgetreten	F?e?
an _ bitte	Ja?B
an _ is	GAaH
an _ krankenkasse	aBAE
an _ of	5=fF
an _ praxi	WE]8
an _ rezeption	kJ=4
an den	Y3SF
an der	d=<P
an der rezeption	kJ=4
an die	K1aK
an einem	JC?b
an estimate	GbY1
an ihre	Y?_6
an ihre krankenkasse	aBAE
an invoice	?n48
an patient	0Fl=
an sie	7Yf6
an sie bitte	Ja?B
an uns	]D[/
an unsere	VDZ@
an unsere praxi	WE]8
anbei	<<Ec
anche	02Re
anche se	C9_M
ancora	:'x=
ancora _ il	AHp1
ancora da	EFe;
ancora dovuto	G8n4
and	EKJa
and #	>A<r
and # #	BLJb
and # april	>GGe
and # month	LOBa
and _ #	H>K]
and _ :	95L^
and _ any	KDd=
and _ april	>GGe
and _ are	7A^R
and _ at	IHCa
and _ been	E_K<
and _ bill	ZXS7
and _ by	?GBc
and _ call	HCaD
and _ commissioner	IHFa
and _ fee	fW?3
and _ fees	K>Pa
and _ first	eMK;
and _ for	Ze77
and _ fresh	JaE?
and _ from	@IWW
and _ full	JaR8
and _ half	IEGa
and _ have	Fh9=
and _ is	@KFb
and _ it	TIb<
and _ letter	M_>F
and _ may	ID<d
and _ miss	:@SS
and _ never	KKa>
and _ number	H_>H
and _ of	GIGa
and _ on	K?C_
and _ our	HLa@
and _ pay	]M>Q
and _ penalty	L^>N
and _ refund	DAm3
and _ run	aLDC
and _ supplement	Z@N?
and _ the	Q>UM
and _ this	L7cA
and _ to	aH?D
and _ up	AJCc
and _ us	AaY:
and _ was	@Ig8
and _ with	@E<g
and _ write	JFf:
and _ yet	KIa;
and _ your	JXa:
and _ ¤	5C[V
and a	@V;a
and a fresh	JaE?
and account	I_E@
and account number	I_E@
and allow	KK_@
and are	BZ^9
and bank	;GDa
and claim	CHf;
and cover	aIF@
and credit	81dD
and credit :	C9UP
and crime	IHFa
and crime commissioner	IHFa
and do	EMa@
and has	?^IK
and has been	E_K<
and have	BdBC
and i'm	FCDc
and includ	HNBb
and includ #	HNBb
and interest	GL?c
and is	Q99k
and it	;>bJ
and it was	AIg6
and keep	KKe<
and mail	JM8g
and may	AHaI
and never	:@ZL
and never miss	:@SS
and not	@X8X
and not a	LdB:
and our	>ZFR
and owe	JdB<
and pack	<@Bf
and paid	dI;O
and pay	S;PS
and pay it	]N@H
and pay this	B:[Q
and payment	IKd<
and remov	E@Dd
and return	@CQV
and return this	DGaA
and return with	HJ8g
and save	BKd:
and save ¤	FNe>
and send	GEk4
and should	Ga@B
and should be	Ga@B
and the first	eMK;
and the full	JaR8
and then	WF@R
and this	@d8M
and void	EaA@
and we'll	Q?9b
and will	jPO1
and will be	YI]=
and will pay	]M@M
and you	6aUA
and you are	=Hi6
and you have	Gf;>
and your supplement	Z@N?
ander	S;IW
ander _ u	ENaD
andere	=A[W
anderen	J?eC
anderen _ bitte	:KfE
anderen überweisen	9LgC
anderen überweisen bitte	=LcF
anderkonto	Z6WE
andernfall	EC6i
androhung	FEBa
andré	BEAa
anfahrt	=^@N
anfrage	E<<f
angabe	HD<g
angabe der	JG9f
angaben	DC=f
angeben	;8La
angekommen	>=R[
angelastet	UH@Y
angenommen	5,q2
angeordnet	KJ>_
angeordnet werden	KJ>_
angerechnet	5;m3
anhang	BF<c
anil	DBFa
animal	=<=k
anke	>CCi
ankündigung	GI@_
anlage	9;:l
anmeldung	C>7j
anmietung	^DP<
anmietung vorgelegten	cE?G
anneli	D9=g
annexe	B=@f
anni	1/VU
annika	:>Bj
annika brandt	FGHa
anno	G=Cd
anno #	CKHb
anno a	VK<W
anno scolastico	@JaA
annual	C@Hi
annual _ :	EJ@b
annual _ instruction	YLY<
annual debit	YLY<
annual debit instruction	YLY<
annual fee	GHAa
annuale	TI?V
annuel	W@[=
annuelle	D9Ma
annuelle est	:KaN
annulation	D<h6
annule _ remplace	G1t<
annule et	G1t<
annule et remplace	G1t<
annuleren	KAi8
annuleren _ tot	LJb?
annuleren kan	LJb?
annuleren kan tot	LJb?
annuleringskosten	7&nI
annuleringskosten #	A2iB
annuleringskosten # %	C3u%
annuleringskosten _ #	G?c?
annuleringskosten _ %	C3u%
annuleringskosten ¤	G?c?
annuleringskosten ¤ #	G?c?
annulla	H2r9
annulla _ sostituisce	I4p:
annulla e	I4p:
annulla e sostituisce	I4p:
annullamento	>-~&
annullamento :	KGaF
annullamento : #	KGaF
annullamento _ #	JEaD
annullamento _ autotutela	MHa>
annullamento in	MHa>
annullamento in autotutela	MHa>
annullata	:]O>
annullati	LBh7
annullato	;{1/
annullato _ autotutela	DhB8
annullato dal	Ic>E
annullato e	CaBG
annullato in	DhB8
annullato in autotutela	DhB8
annulliert	>x-*
annulliert #	Ch;4
annulé	6aU;
annulé _ de	J:j@
annulé _ non	JRZ2
annulé et	Kf;<
annulé la	N?e?
annulé le	A@s&
annulé par	CYW:
annulée	;{>3
annulée _ remplacée	J_@H
annulée avant	Jc??
annulée et	J_@H
annulée et remplacée	J_@H
année	PW'^
another	DEcK
another method	JOb?
another way	AGo3
anpassen	;Fk5
anrufen	C;6i
ans	aO6Q
anschlus	GJ=f
anschluss	I?b@
ansonsten _ sie	LPd<
ansonsten überweisen	LPd<
ansonsten überweisen sie	LPd<
anspruch	B@J]
answer	F@Ma
ante	,Ea]
ante _ #	+9Tf
ante _ día	AGg?
ante _ envío	Lf;@
ante _ la	EGl7
ante _ sat	GaEB
ante _ vencimiento	LMh8
ante de	:=aJ
ante de la	EGl7
ante del	,DVa
ante del #	+9Pj
ante del día	AGg?
ante del envío	Lf;@
ante del vencimiento	LMh8
ante el sat	GaEB
anteil	?6Oa
anteil : #	9EOX
anteil _ #	9EOX
anteil an	<Ef;
anteilig	37j=
anteilig _ #	47g@
antelación	DCbD
anterior	""dg
anterior _ #	?JGe
anterior _ ¤	66h>
anticipada	J?f<
anticipada :	KAd>
anticipare	aI@C
anticipato	E>aO
anticipato _ #	KDb?
anticipato ¤	KDb?
anticipato ¤ #	KDb?
anticipo	Z4JN
anticipo _ #	aA?D
anticipé	E>RU
anticipée	JHj7
antigua	<MfC
antrag	:5o:
antrag _ der	C=j8
antrag auf	H?g8
antwoord	F>>c
antérieur	'"mZ
anual	K:Bb
anual _ su	^J@K
anual de	_E<O
anual de su	^J@K
anula	?9u9
anula _ sustituye	F:j?
anula el	KCaA
anula la	D>bJ
anula y	F:j?
anula y sustituye	F:j?
anulación	AM^+
anulación _ la	GaHB
anulación de	A@i+
anulación de la	GaHB
anulada	;xB)
anulada _ #	IBj8
anulada _ aviso	C?Pa
anulada _ la	LO^<
anulada _ meno	GGa@
anulada _ oficio	GaCE
anulada con	FEd>
anulada con meno	GGa@
anulada de	GaCE
anulada de oficio	GaCE
anulada el	GCh6
anulada la	Lb?E
anulada por	Lh6G
anulada sin	@:^W
anulada sin aviso	C?Pa
anulado	<YV)
anulado por	?dH:
anwalt	YC@W
any	-<[^
any _ by	LNAa
any _ or	LM?a
any _ paid	LNe;
any _ return	MOd<
any _ to	IKaC
any branch	@LAf
any time	ABAe
anyone	DJGc
anyth	jA:?
anzahlung	0"nF
anzahlung #	.0fC
anzahlung _ #	XB];
anzahlung vom	XB];
anzahlung vom #	XB];
ao	KGAa
aov	aIU8
août	G<aN
apart	..n;
apartado	BCDa
aparte	?<aS
aperta	GEFa
apertura	E>Fb
apertura _ expediente	H@G_
apertura de	H@G_
apertura de expediente	H@G_
apl	QF[:
apl est	RFX=
aplicada	8%~,
aplicada _ a	I9iC
aplicada saldo	I>bE
aplicado	H9XO
aplicado :	@BDc
aplicado : #	IMc>
aplicado _ #	IMc>
aplicado _ de	UHW:
aplicado _ pagar	^JJ9
aplicado _ saldo	@NbI
aplicado a	8BdC
aplicado por	VD4d
aplicado su	@NbI
aplicado su saldo	@NbI
aplicado vale	UHW:
aplicado vale de	UHW:
aportación	FK_@
apoyo	9<l8
app	Z6NO
app scannen	BG<c
apparecchio	_ZB=
appartement	>:<m
appartement #	@@Hd
appartient	IIa@
appartient de	IIa@
appeal	6eW2
appeal _ been	GYU6
appeal _ the	JAd>
appeal has	FYU7
appeal has been	GYU6
appear	?HZQ
appel	1HT[
appel _ #	58cI
appel de	=SPQ
appel du	D>e=
apple	x<5%
appli	GaP>
appli :	LKc>
appli : ¤	LKc>
appli _ your	=IeA
appli _ ¤	KHb<
appli after	HM@b
appli to	:Fk>
appli to your	=IeA
applicano	LK@a
applicano _ interessi	LLAa
applicano gli	LLAa
applicano gli interessi	LLAa
applicata	CBk3
applicati	LK?^
application	,=_Q
application _ financial	J[:Q
application for	9JLZ
application for financial	J[:Q
applicato	V=a5
apply	N=4h
apply _ you	@I_I
apply _ your	_L@D
apply for	HF:d
apply to you	@I_I
apply to your	_L@D
appointment	17v5
appointment #	JLe;
appointment _ #	JLl4
approv	c[L4
approv #	oF62
approv # :	oF62
approv _ #	EZ?J
approv _ :	oF62
approv and	?b9R
approv at	GZ?I
approv at #	GZ?I
approval	gc74
approvare	:aT6
approvare in	D]R9
approvato	:>WR
appuntamento	@@bH
appuntamento _ in	HBd=
appuntamento disdetto	HBd=
appuntamento disdetto in	HBd=
apr	LH8a
apr #	VO9M
apr # #	=G@k
apr _ #	:F?n
apr jun	6@Fe
apremio	=<XU
april #	T=;Y
april # #	8BCm
april # :	3MFp
april # to	CNLa
april # ¤	4LHo
april _ #	1>?v
april _ :	3MFp
april _ to	=c;L
april _ ¤	HK@f
april's	JOe<
aprile #	HD9g
aprile _ #	1<=n
aprobado	aEE>
aprobar	4b_1
aprobó	FLCa
aprè	I>VT
aprè _ #	@BcB
aprè _ :	c<T2
aprè _ de	8FaN
aprè le	;:j?
aprè le #	@BcB
aprè mutuelle	:Ji:
aprè mutuelle :	:Ji:
aprè paiement	]:^+
arbeidsloon	G@>d
arbeidsongeval	V>a7
arbeit	<?Be
arbeitgeber	u5I"
arbeitgeber _ den	]GX3
arbeitgeber _ die	QCc3
arbeitgeber führt	aJ?G
arbeitgeber führt den	aJ?G
arbeitszeit	>S8Z
arbeitszeit #	C<Bf
arbeitszeit # std	EBIa
arbeitszeit _ std	EBIa
archiv	;q75
archiv _ pas	Bc?D
archiv ne	Bd>D
archiv ne pas	Bc?D
archivado	=j@7
archiviato	3y0)
archiviato nessuna	>i?4
archivio	>jF6
archivio non	Ig7D
archivo	<o@3
archivo no	Ef9B
are	A4Pi
are _ #	?Z=[
are _ be	@L]L
are _ due	K>d?
are _ enroll	9FaE
are _ for	aN;T
are _ from	9=k7
are _ in	_5_9
are _ liable	?EcA
are _ on	BF?d
are _ to	5DQ_
are _ up	B^S9
are accept	JNc9
are added	@J]H
are charg	.8jL
are charg in	1:m8
are enroll	gF8<
are enroll in	gF8<
are exempt	;>d>
are in	CHCa
are includ	=Kf;
are made	H^U8
are not	U:JT
are not enroll	9FaE
are now	7E^K
are on	FI@c
are paid	_GQ?
are payable	>HWQ
are payable by	EMb?
are payable in	DJBb
are paying	]HO=
are paying the	]HO=
are shown	[RI>
are shown for	aW=@
are still	D:aK
are still due	K>d?
are to	@L]L
are to be	@L]L
are ¤	?GCe
are ¤ #	?GCe
area	BCIc
aren't	E?RY
around	RA=]
arrangement	YI>U
arrear	8=Ja
arrear _ ¤	FNaA
arrear of ¤	FNaA
arrear ¤	GFa@
arrear ¤ #	GFa@
arreglo	=@Ce
arretrati	&-u5
arriendo	;:aW
arriv	9<T]
arriv _ #	BMLa
arriva	e?5Q
arriva solo	eF?=
arrivata	:d4S
arrive	6U0[
arrivo	5aCI
art	=6>s
art #	3;/{
art # :	?H;i
art _ :	?H;i
articl	ML;e
article	:U@Z
article #	<VBX
article # #	I@Ma
article _ #	I@La
artikel	>USK
as _ #	>FFf
as _ :	DDEa
as _ as	H?VQ
as _ by	HIk4
as _ courtesy	EeN6
as _ goodwill	A]R;
as _ is	MMCa
as a	4iO7
as a courtesy	EeN6
as a goodwill	A]R;
as bill	G9k7
as of	8IWV
as of #	BJJb
as soon	?AaN
as soon as	?AaN
as the	;d=P
as usual	fF<C
as we	EEDa
as you	YN?T
as your	HEa@
ascenseur	?DFe
ascensor	,4?t
ascensor #	?J=g
ascensor no	ABeI
asegurado	;:q2
asegurado #	HMaD
asegurado # ¤	HMaD
asegurado :	6D]S
asegurado _ ¤	@Mg9
aseguradora	W6DU
aseguradora :	-DSe
aseguradora el	iIJ7
ash	ABFb
asilo	Y:;N
asistencia _ gratuita	EDa>
asistencia jurídica	EDa>
asistencia jurídica gratuita	EDa>
asistencia se	GJaG
ask	>?Jd
ask _ bank	_LL>
ask _ for	J]Y7
ask _ to	FH<f
ask for	>7Hd
ask the	JN@b
ask you for	J]Y7
ask you to	FH=e
ask your	^JK@
ask your bank	_LL>
asked	Q9>]
asked _ to	@LCa
asked for	YA9Q
asked us to	@LCa
asociación	:i8B
asociada	bK?N
aspetta	?JXQ
assegni	KFe:
assegno	::p/
assegno tornato	@?h6
assemblea	@Y:[
assenza	BCg?
assenza _ riscontro	GKb@
assenza di	BCg?
assenza di riscontro	GKb@
assess	W/=_
assess value	;8Ck
assessment	?EBk
assessment #	@BFg
assessment _ #	CDJe
assessment _ your	PCW:
assessment from	PCW8
assessment from your	PCW8
assessment is	BaEG
assicurata	CAFa
assicurativa	@_?J
assicurazione	e8O=
assicurazioni	<<@e
assistance	NbD@
assistenza	FR?Y
association	86Dk
associativa	bH?B
assolta	?CVR
assolta _ modo	@EZL
assolta in	@EZL
assolta in modo	@EZL
assunta	E@Ad
assuranc	=A<h
assurance	44Ol
assurance _ :	?J^G
assurance décennale	ECEa
assurance nous	VIX<
assurantiebelast	ECBa
assurantiebelast #	ECBa
assurantiebelast # %	ECBa
assurantiebelast _ %	ECBa
assureur	nG:/
assuré	aa&B
asume	g7;C
asume la	hCA4
asunto	8=5l
asunto :	<?6i
así _ la	DFd:
así que	3_UA
así que la	DFd:
at	LAIa
at #	KK/j
at # #	EJAb
at # %	BU8Y
at # :	?NGd
at _ #	I>I_
at _ %	@T8Z
at _ :	?NGd
at _ branch	KMAa
at _ by	bH=B
at _ end	aK?E
at _ in	QDc<
at _ moment	ENbB
at _ on	<GEe
at _ post	EHg<
at _ request	CN^<
at _ the	IbN=
at _ three	IMd<
at a	AK8i
at any	?GN[
at any post	LLe<
at least three	IMd<
at reception	=E^L
at source	f>_,
at source by	bH=B
at the	P?NW
at the end	aL?D
at the moment	ENbB
at the time	JNc?
at your	;=ZX
at your request	G=aJ
at ¤	R?OS
at ¤ #	R?OS
atelier	A>Fd
atención	9>Ah
atención al	>B8h
atención de	DG>e
atender	A?RX
atenderá	nD2>
atenderá _ recibo	gF9A
atenderá el	bG>C
atenderá el recibo	bG>C
atentamente	>9Aj
attach	?RG]
attach _ void	GGa@
attach a	GDf;
attach a void	GGa@
attachment	SK];
attachment _ earning	SK];
attachment of	SK];
attachment of earning	SK];
attend	0AcL
attendiamo	6=a[
attendiamo _ suo	:B_W
attendiamo il	7>Ua
attendiamo il suo	:B_W
attendu	2g:N
attendu _ #	ADDc
attendu le	ADDc
attendu le #	ADDc
attente	3[c+
attente de	5]Y1
attesa	0;r2
attesa di	DGa?
attestation	BFe=
attestato	JE>c
attiva	a4>T
attiva :	UL5_
attiva _ domiciliazione	GId<
attiva _ utilizzare	fE=5
attiva dalla	<Ge@
attiva la	GId<
attiva la domiciliazione	GId<
attiva non	TBP<
attivata	@C[T
attivato	ZWJ0
attivato _ diretto	BMaJ
attivato _ domiciliazione	eC@4
attivato l'addebito	;JfE
attivato l'addebito diretto	BMaJ
attivato la	eC@4
attivato la domiciliazione	eC@4
attivazione	I=]U
attivazione _ #	3CfJ
attivi	8E[S
attivi _ domiciliazione	?GfA
attivi la	?GfA
attivi la domiciliazione	?GfA
attivo	e2ID
atto	GD9h
attorney	@BDd
attract	HG=c
au #	BCIb
au # #	;QQW
au # er	aKHF
au # février	CGHa
au # janvier	=G;i
au _ #	9OK]
au _ :	I?TV
au _ automatique	9Io0
au _ avant	HH?a
au _ de	?eCG
au _ des	@aM<
au _ er	aKHF
au _ février	CGHa
au _ janvier	=G;i
au _ montant	[E^8
au _ par	l>6A
au _ préautorisé	:Cd@
au _ tard	@HIc
au _ votre	SLV@
au bailleur	]>R>
au bailleur :	?CdB
au cabinet	a@V7
au cabinet votre	HN]@
au capital	>IId
au capital de	>IId
au client	E@b>
au delà	;<Cf
au delà de	JLc@
au débit	X@W7
au débit de	hI9B
au débit du	bJ@A
au débit préautorisé	:Cd@
au guichet	=AcB
au lieu	TI^>
au lieu de	TI^>
au locataire	N@a8
au loyer	D]K?
au loyer de	D]K?
au moin	KK>c
au nouveau	[E^8
au nouveau montant	[E^8
au plus	@HHc
au plus tard	@HIc
au prélèvement	RF^'
au prélèvement automatique	9Io0
au recouvrement	<Pf1
au recouvrement de	CWY=
au réseau	DEDb
au solde	Cb?@
au titre	Vb:;
au titre des	CcB=
au trésorier	>FcB
au verso	6FaU
au zoo	Ka?E
aubry	a>>H
auch	,(Qh
auch _ die	IDi7
auch _ im	:Hu'
auch bar	BEDa
auch wenn	CJc<
auction	CJLb
aucun	,mW7
aucun _ attendu	HaE>
aucun _ enregistré	><i8
aucun _ n'est	5jR/
aucun avoir	FCg8
aucun escompte	IBf9
aucun escompte n'est	IBf9
aucun paiement	=d?@
aucun règlement	Rd:9
aucun règlement attendu	HaE>
aucun versement	TZ3U
aucune	^Q7Q
aucune _ n'est	gW2K
aucune démarche	^A>R
aucune démarche n'est	lE69
auf	(iJR
auf #	C3aS
auf # ¤	E7aK
auf _ #	Ye78
auf _ forderung	FUW:
auf _ ist	@O@^
auf _ konto	76Sa
auf _ mahngebühr	K4k;
auf _ rechnung	a?X@
auf _ rückseite	Q?[G
auf _ schreiben	ADAa
auf _ wunsch	FBb>
auf _ ¤	8eJ>
auf antrag	B;aF
auf das	>Z:W
auf dem	8=^P
auf den	)^HP
auf der	M4fF
auf der rückseite	Q?[G
auf die	.a]7
auf die forderung	FUW:
auf die mahngebühr	K4k;
auf diesem	@B>c
auf einmal	H>7k
auf es	@PBZ
auf es ist	@PBZ
auf firma	SF[:
auf ihre	76a_
auf ihren	CAd?
auf ihren wunsch	FBb>
auf unsere	GB?b
auf unserem	=BDh
auf unserem konto	DFEc
auf wunsch	7Ft&
auf zero	;k49
auf zero ¤	;k49
aufbewahren	>,iG
aufgehoben	'yU"
aufgehoben die	Ha<D
aufgehoben eine	Ga?D
aufgehoben und	H+p:
aufgerechnet	q553
aufgrund	g><:
aufnahme	@AGg
aufnahme #	CGJb
aufs	7i:<
aufs haus	;kB5
aufschiebende	?<ZM
aufschiebende wirkung	?<ZM
auftrag	9KTW
auftrag _ ausgeführt	Jf?;
auftrag nicht	Jf?;
auftrag nicht ausgeführt	Jf?;
auftraggeber	8Aj;
auftraggeber bitte	IC_@
aug	[A?J
aug #	[A?J
aug # :	AMIa
aug _ :	AMIa
august #	KC2g
august # #	CGKa
august _ #	AFDd
aunque	>=_M
auprè	==UV
auprè _ votre	OIb=
auprè de	@CRY
auprè de votre	OIb=
auprè du	FE;b
aura	TD@R
aura _ le	TD@R
aura lieu	TD@R
aura lieu le	TD@R
aus	gKK/
aus _ #	H,l<
aus _ abrechnung	Fa?G
aus _ erlassen	Ic<B
aus _ nicht	@m:=
aus dem	e6E<
aus der	FT?]
aus dieser	GaB?
aus dieser abrechnung	GaB?
aus kulanz	'g[&
aus kulanz erlassen	Ic<B
aus unseren	=BDc
aus wird	>7aO
ausdruck	?o:.
ausfallhonorar	2,v1
ausfallhonorar #	JFa@
ausfallhonorar # ¤	JFa@
ausfallhonorar _ #	=BG^
ausfallhonorar _ ¤	JFa@
ausfallhonorar für	D@g9
ausfertigung	eC:C
ausfüllen	?Gh=
ausfüllen und	?Hi6
ausgebucht	+|>'
ausgebucht _ #	8hY0
ausgebucht _ machen	FbA<
ausgebucht am	:k86
ausgebucht am #	:k86
ausgebucht und	Cg9;
ausgebucht und machen	FbA<
ausgeführt	ILAc
ausgeführt am	6;Bm
ausgefüllt	9Bq/
ausgefüllt _ an	?Jf;
ausgefüllt zurück	?Jf;
ausgefüllt zurück an	?Jf;
ausgeglichen	l@P'
ausgeschlossen	?HVQ
ausgestellt	7j[/
ausgleich	;ad+
auslagen	a27F
ausscheiden	@Cd@
aussi	=>6n
austritt	=]W8
auswei	:CEb
auszug	;@]U
auszug aus	ABAb
authoris	AABb
authorisation	ZAW>
authority	V4+Z
authoriz	[:a<
authoriz _ :	PEZ9
authoriz _ of	bMH=
authoriz debit	TDc3
authoriz debit :	HF_=
authoriz payment	cJJ;
authorize	6Lj>
auto	?2Kh
auto #	WF9S
auto # #	aIG@
auto _ :	X=U/
auto _ on	fNE;
auto collect	PD[(
auto collect :	PD[(
auto pay	Y=a"
auto pay :	]DP3
autobú	U:XH
autolettura	GaAG
automatic	bBEH
automatic _ on	cNH>
automatic payment	aKW3
automatic payment on	cNH>
automatica	O?TP
automatically	V?WF
automatically _ the	gL?=
automatically from	cLAC
automatico	f7T(
automatico :	SBa5
automatico : no	7Cm1
automatico _ #	oH93
automatico _ carta	hK7G
automatico _ conto	hK7H
automatico _ no	7Cm1
automatico con	LG7a
automatico dalla	eI<:
automatico non	4Go4
automatico per	9DfD
automatico su	jK4L
automatique	^<CJ
automatique !	<Kd?
automatique : #	LOb=
automatique : non	1CYX
automatique _ #	aMX5
automatique _ non	1CYX
automatique _ pas	fE<?
automatique et	MHe;
automatique ne	fE<?
automatique ne pas	fE<?
automatiquement	cEFE
automatisch	P:SN
automatisch _ ?	EIg7
automatisch afschrijven	=JaK
automatisch betalen	CIaD
automatisch betalen ?	EIg7
automatisch bezahlt	eM>A
automatische _ :	BHc3
automatische _ ?	?OcK
automatische _ is	;Hk0
automatische _ machtig	aOAG
automatische incasso :	BHc3
automatische incasso ?	?OcK
automatische incasso is	;Hk0
automatische incasso machtig	aOAG
automática	[D<V
automáticamente	uJ+:
automáticamente _ su	mN5E
automáticamente de	aNGC
automático	i%g"
automático !	=KaE
automático :	d9@I
automático : no	K=MX
automático _ #	lG->
automático _ de	@>eG
automático _ no	K=MX
automático _ tarjeta	QDV:
automático a	V?T8
automático a su	qH1J
automático a tarjeta	MCY;
automático con	gL7@
automático con tarjeta	bO?K
automático dado	@>eG
automático dado de	@>eG
automático vto	]L9K
automático vto #	]L9K
automático y	9Go2
autopay	i'z"
autopay :	4@e?
autopay : not	7FQT
autopay : off	8Fj7
autopay _ #	U>f1
autopay _ begin	JMd=
autopay _ for	fF8=
autopay _ never	@EYJ
autopay _ not	c:GM
autopay _ off	"8fI
autopay _ on	qB31
autopay and	?DaH
autopay and never	@EYJ
autopay do	j>86
autopay do not	j>86
autopay is	S5MO
autopay is off	(:[Q
autopay is on	oB32
autopay off	08l7
autopay on	k;O1
autopay payment	hMT0
autopay schedul	qA/3
autopay schedul #	gF<;
autopay schedul for	fF8=
autopay will	YL^<
autopay will begin	JMd=
autor	a>X4
autorisez	DKd>
autorisez le	EMaE
autorización	_^I"
autorización #	k?E'
autorizado	QG^;
autorizza	;Co3
autorizza il	EGe9
autorizzata	a9I<
autorizzato	U?g?
autorizzazione	aAD@
autorizzo	BGaB
autorizzo _ banca	BGaB
autorizzo la	BGaB
autorizzo la banca	BGaB
autotutela	>SY@
autotutela respinta	EBb@
autr	1=kM
autr _ :	<Lj6
autr client	HMa>
autr client :	HMa>
autre	=B^M
autre avis	JF=c
autumn	:;9m
autumn term	EIDa
aux _ de	?aU;
aux dépen	M0l1
aux frai	@]Q;
aux frai de	@]Q;
außerordentlich	?D:e
av	6OFe
available	35Hi
available in	DB>b
available to	G<:f
avance	WAZ8
avance _ :	^J?G
avance _ refusée	DFaA
avance immédiate	YDU=
avance immédiate :	^J?G
avance immédiate refusée	DFaA
avancer	aHDD
avant	?ETX
avant _ #	1AY]
avant _ aucun	Jc??
avant _ date	FJe>
avant l'échéance	IZ@R
avant la	?GZM
avant la date	KNf7
avant le	=>[T
avant le #	0AZ[
ave	DHFa
avec _ de	BD6j
avec le	Z?>Z
avec vos	a3X;
avec votre	g@M.
avenu	Fe?9
avenue	Gd<J
aver	aGC<
avería	F8VX
avez _ entre	L?bC
avez _ fin	GNaF
avez _ le	O@Z4
avez _ réglé	HCaI
avez choisi	SFR9
avez choisi le	UFP:
avez déjà	HCaI
avez déjà réglé	HCaI
avez mis	GNaF
avez mis fin	GNaF
avez réglé	L?bC
avez réglé entre	L?bC
avez une	bGJ8
avis	GF*n
avis _ contravention	?N@[
avis _ est	T=AZ
avis _ prélèvement	s=>"
avis d'échéance	5LJY
avis de	aU.U
avis de contravention	?N@[
avis de prélèvement	s=>"
aviso	Z9JR
aviso _ #	BA9g
aviso _ cobro	<<>f
aviso _ de	n<23
aviso de	I0+r
aviso de cobro	<<>f
aviso previo	n:/7
avoid	AA5o
avoir	IdT"
avoir _ a	@i6?
avoir _ av	He=@
avoir _ de	Hb??
avoir _ sur	9hC@
avoir déduit	JEaH
avoir n	Ap6:
avoir n #	EaJB
avoir n a	Kb:E
avoir n av	He=@
avoir pour	C<k8
avoir total	1t53
avoir total sur	9hC@
avon	aA7W
avril	S:>U
avril #	N@:X
avv	A=Ef
avvenuto	/BlA
avverrà _ addebito	aMAI
avverrà tramite	aMAI
avverrà tramite addebito	aMAI
avviene _ #	[GQ7
avviene in	LJa;
avviso	>b>Q
avviso _ #	>CEk
avviso _ e	F>k4
avviso _ in	EcF;
avviso _ pagamento	>5;i
avviso annulla	JDa?
avviso annulla e	JDa?
avviso annullato	DeD:
avviso annullato in	EcF;
avviso del	E@G^
avviso di	9G0f
avviso di pagamento	>5;i
avviso pagopa	a>W4
away	NC3g
ax	mA<3
axle	FAGb
axs	BJ<e
ayant	<[ZB
ayuda	2?]W
ayuntamiento	fN'X
ayuntamiento _ el	b<E@
ayuntamiento _ esta	cE>A
ayuntamiento asume	h9D6
ayuntamiento de	67;p
az	U39_
azienda	7MH_
aziendale	W@b6
azul	?EVZ
años	>9>j
aún	?FcB
aún no	?FcB
b	FJ8g
b #	XH=Q
b # #	FHGa
b :	BG>b
b _ #	I@<e
b _ :	HKEa
b v	_[8;
ba	5?hK
baas	]FK<
baas _ de	]FK<
baas betaalt	]FK<
baas betaalt de	]FK<
back	9@Sc
back _ #	>X<X
back _ credit	IDc>
back _ your	RFi/
back from	YG_1
back from your	YG_1
back into	JDb@
back on	@CCd
back to	>IaN
bacs	s%31
bad	B=<k
badge	M@e?
badge _ désactivé	DJc@
bags	;EAh
bailiff	KMAa
bailleur	Zd?.
bailleur :	?CdB
bailleur : #	?CdB
bailleur _ #	?CdB
bailleur et	fJ9D
bailleur renonce	>h:9
baja	-kDI
baja _ #	;s66
baja _ :	B<Ac
baja _ el	=BOZ
baja _ la	>f@G
baja comunicada	JBg7
baja de	K^:]
baja el	>aHG
baja el #	Fe6N
baja en	>gU+
baja en la	AaQ9
baja por	LaCB
baja tramitada	=:aV
bajío	CBAb
bakker	@=Ce
balanc	7BHe
balanc _ for	?JHa
balanc payment	:EBf
balanc payment for	?JHa
balance :	H(Ad
balance : ¤	H(Ad
balance _ #	/;W^
balance _ :	fCO9
balance _ by	Hc>?
balance _ due	K>K[
balance _ low	@Gk5
balance _ now	EFg9
balance _ on	VJg2
balance _ pay	>@hA
balance _ payable	@@k5
balance _ this	QZ<P
balance _ to	5>k7
balance _ your	>DaN
balance _ zero	WHa1
balance _ ¤	E=@g
balance after	9E^L
balance by	IJ<h
balance by #	JLAd
balance clear	IdD;
balance clear by	IdD;
balance due	Z2KS
balance due :	iGC4
balance due ¤	=G(x
balance for	HLDa
balance forgiven	Bh;7
balance in	EH<e
balance is	E>gB
balance is now	EFg9
balance is your	IMd8
balance nil	ZWC?
balance now	>[e/
balance now payable	@@l5
balance on	PO<T
balance outstand	KBaE
balance owing	B=;g
balance remain	=Cj6
balance to	R?aH
balance to pay	>@hA
balance too	@Gk5
balance too low	@Gk5
balance ¤	G@aF
balance ¤ #	"9[[
balance ¤ zero	[Ia*
balie	V;XB
balie van	CKe=
ballpoint	MNa@
ballpoint pen	MNa@
banca	Y8a9
banca _ #	e95E
banca _ ha	DJg6
banca _ la	fG<;
banca _ non	gI;C
banca a	WET;
banca ci	?Ic@
banca con	RNQ?
banca del	@FWX
banca e	>Kk6
banca il	^6OE
banca il #	a84G
banca l'addebito	aKBG
banca non	KNa@
bancaire	[?[2
bancaire #	MH^6
bancaire _ #	aMJ@
bancaire ou	@KM]
bancaire à	cK@F
bancaria	m<AC
bancaria :	P=MR
bancaria : no	6DaM
bancaria : non	1FQ[
bancaria _ attiva	aK/a
bancaria _ no	6DaM
bancaria _ non	1FQ[
bancaria attiva	gL:@
bancaria en	dMC<
bancaria è	WH[>
bancario	a6QB
bancario finanziario	>ABd
banco	c1Z>
banco :	a=T5
banco ;	=KeE
banco _ #	N2]F
banco _ :	>G^F
banco _ con	[IM?
banco _ devolvió	:FZW
banco _ devuelto	7G[Q
banco _ día	dJ@=
banco _ el	Df;=
banco _ enero	^AX8
banco _ este	cD?F
banco _ ha	5=S[
banco _ no	IDm(
banco _ siempre	bCBE
banco a	iJ5>
banco como	fC=B
banco como siempre	bCBE
banco el	P>SL
banco el #	<;aY
banco el día	dJ@=
banco en	f?N1
banco ha	7G[Q
banco ha devuelto	7G[Q
banco junto	cKA=
banco junto con	cKA=
banco me	=De?
banco no	^6d9
banco nos	0;Q_
banco nos ha	5=S[
banco pague	JN_@
bancomat	YA?Z
bancontact	y/A/
bancontact _ #	s?D-
band	;;Ii
band d	CBIc
banda	^8T4
bank	Q:[P
bank #	b>5F
bank # #	a?;J
bank :	BDbF
bank _ #	K9aH
bank _ :	>M=e
bank _ before	IKBa
bank _ build	AMe@
bank _ customer	i@;6
bank _ de	R?IT
bank _ die	HMa=
bank _ do	c=C@
bank _ einbehalten	cAG5
bank _ on	iMF7
bank _ or	FK:a
bank _ our	@F_E
bank _ pay	^MK@
bank _ please	@JNa
bank _ scannen	BG<c
bank _ to	:HV]
bank _ ¤	GOd?
bank a ¤	GOd?
bank account	YLV?
bank account on	dNK;
bank and	INd>
bank app	BF;d
bank app scannen	BG<c
bank detail	?BJa
bank die	DN@a
bank draft	n5R(
bank draft customer	i@;6
bank draft do	c=C@
bank gelieve	JNa@
bank gestorneerd	AKaE
bank hat	HMa<
bank hat die	HMa<
bank heeft	4@o5
bank nicht	7Bm;
bank om	@KM^
bank on or	KM;Z
bank op	RHa>
bank op #	RHa>
bank refus	9H^J
bank sent	@K9h
bank tell	DJdG
bank tell us	DJdG
bank teruggeboekt	?Lg@
bank to	AMbD
bank transfer :	>N@c
bank transfer to	ANGb
bank turn	WHf1
bank voert	iB;7
bank voert de	fD=9
bank will	FIAf
bank will pay	bMBA
bank zurückgegeben	?KcE
bank zurückgewiesen	;LeI
bankeinzug	y(h"
bankeinzug #	aFS8
bankeinzug :	7Ad?
bankeinzug : nein	8Bb@
bankeinzug _ #	k;@2
bankeinzug _ nein	8Bb@
bankeinzug _ sie	HIa?
bankeinzug _ wir	JLh6
bankeinzug sparen	HJaB
bankeinzug sparen sie	HJaB
banker	aIQ@
banker _ ¤	TJ[@
banker for	aIQ@
banker for ¤	TJ[@
banker's	aHO8
banker's order	aHO8
bankgebühr	A;RS
bankomat	kM<E
bankspesen	IDd<
bankverbindung	7:Pa
banque	N@WN
banque _ a	[HN@
banque _ le	UHX:
banque _ versera	dI<@
banque a	^M@P
banque le	;HEd
banque le #	;HEd
banque nous	aAV2
banque nous a	[HN@
banque nous versera	dI<@
baobab	FADa
bar	_>BN
bar _ am	pIH-
bar bezahlt	xFA%
bar bezahlt am	pIH-
barn	??Bf
barra	>DRT
barzahlung	=FL]
base	-U=W
base all'isee	<f9=
base imponible	C?Fc
base rate	@DAd
basislastschrift	l?:6
basislastschrift mandat	dDC;
basisschool	>>Cf
basisschool de	>>Cf
basisverzeker	:>Be
basso	5:gD
basta	H9QZ
battery	BDGb
bau	]ET<
bay	E4c[
baz	B>Ed
baño	?U?V
be #	=BAn
be # #	<EDl
be _ #	JB8e
be _ :	hH:<
be _ at	AK;g
be _ automatically	I>b.
be _ before	?MN^
be _ by	WG:a
be _ debit	ZN[>
be _ first	JLa<
be _ for	(K[X
be _ from	YH^=
be _ if	JKaB
be _ in	W62_
be _ on	oF?:
be _ over	AMKa
be _ the	JIAa
be _ this	EbC=
be added	BE;e
be cancell	DCk>
be cancell if	NLj6
be charg	n_L(
be charg for	Aa^6
be charg on	jNC9
be claim	gJU8
be clear	FMDa
be collect	aDW3
be collect by	bM9I
be collect from	>HaJ
be collect on	cNP7
be collect through	ZNa;
be credit	=JaK
be credit to	=JaK
be debit	zE1-
be debit :	dKB>
be debit from	aPN@
be deduct	_KT=
be deduct from	_KT=
be draft	pH>2
be draft from	aMAC
be draft on	iMH7
be given	DFFa
be in	BHFc
be paid	:GfK
be paid by	MG?e
be paid first	JLa<
be paid in	;JGe
be put	OJ>a
be refund	ADaI
be sent	9?8l
be taken	QXZ9
be taken on	nI<7
be used	>Bl4
be used for	?Ai6
be withdrawn	bKM9
beachten	AZ;Q
beanstandungen	F?o0
beat	9==j
beatriz	A6:l
beca	Z1f2
beca _ #	Y8g0
beca _ :	dJB:
beca _ comedor	NDZ9
beca de	NDZ9
beca de comedor	NDZ9
beca denegada	=Cc=
beca no	FLk5
because	47Jc
bed :	aFZ8
bed _ #	4Jf>
bedankt	Z<8W
bedankt !	bI>@
bedankt voor	K>B_
bedenktijd	=da+
bedenktijd opgezegd	H[M?
bedrag	G>eH
bedrag _ #	22^W
bedrag _ afschrijven	HHa@
bedrag _ automatisch	bL=L
bedrag _ de	<NdI
bedrag _ nog	IEa:
bedrag _ nu	BBb?
bedrag _ onder	<Ai9
bedrag _ op	hI:J
bedrag _ overmaken	DLc>
bedrag _ te	aI<J
bedrag _ u	bCJ@
bedrag _ uw	EIb=
bedrag _ verschuldigd	?<p/
bedrag _ via	OJb<
bedrag _ ¤	@ATX
bedrag af	mG:3
bedrag er	9HbG
bedrag gaat	aLBK
bedrag in	^M>R
bedrag is	F8eC
bedrag is nu	BBb?
bedrag niet afschrijven	HHa@
bedrag over	7=Cf
bedrag rond	6Lc[
bedrag rond de	<NdI
bedrag staat	?@l2
bedrag staat nog	IEa:
bedrag te	=?Qa
bedrag van	5T]M
bedrag van uw	>Kd?
bedrag van ¤	@ATX
bedrag vóór	>K_H
bedrag vóór #	>K_H
bedrag wordt	_HJ@
bedrag wordt automatisch	bL=L
bedrag wordt niet	AHb>
bedrag wordt van	]M@J
bedrag zelf	=KdF
bedrag zelf overmaken	DLc>
bedrag ¤	>3aH
bedrag ¤ #	>3aH
bedragen	2cKB
been	WU?N
been _ against	aC@J
been _ and	OgE7
been _ by	N^S:
been _ for	R:8_
been _ from	f<U/
been _ in	OV?Q
been _ off	3aTD
been _ this	JFc=
been _ to	j4=F
been accept	G_?L
been added	aHK;
been approv	>>?g
been cancell	A^[7
been charg	]VV&
been charg to	cGA=
been credit	8[Z=
been credit in	;^GL
been deduct	TEa4
been deduct from	TEa4
been in	bHD?
been invoic	bGA=
been made	FS@]
been paid	F=<h
been receiv	CD@b
been replac by	CT^=
been set	aC@J
been set against	aC@J
been supersed	Ca@E
been supersed by	Ca@E
been taken	YP[1
been taken from	bA>I
been taken off	:Wd4
been waiv	<g?7
been written	CY?R
been written off	CY?R
before	@M9m
before #	CY5^
before # #	>FEh
before # april	EdC=
before # january	FZ>U
before _ april	EdC=
before _ is	KOc=
before _ january	FZ>U
before dispatch	MaA@
before then	GD>c
before we	KJFa
before you	=CEe
befreiender	HIaB
befreiender wirkung	HIaB
befreit	=aa9
befreit _ von	EEa>
befreit nicht	EEa>
befreit nicht von	EEa>
befreiung	>Uf*
befreiung _ der	B^R<
befreiung _ rundfunkbeitrag	HAg5
befreiung von	B^R<
befreiung von der	B^R<
beförderungsentgelt	>bT7
begin	4@Gk
begin #	?FIf
beginn	N<B^
beginn #	CGGa
beginstand	FDAa
beginstand _ eindstand	FDAa
begint	;C;h
begleichen	L>YM
begleichen _ #	JNAb
begleichen _ bitte	LMb>
begleichen _ den	ILAa
begleichen _ die	ELc@
begleichen _ direkt	^ER-
begleichen bis	IM@c
begleichen bis #	JNAb
begleichen sie	>GeC
begleichen sie bitte	LMb>
begleichen sie den	ILAa
begleichen sie die	ELc@
begleicht	fH7L
begleichung	FIaA
beglichen	^[>.
beglichen _ #	AeO)
beglichen am	Ch..
beglichen am #	Ch..
begrot	8^X6
begrot _ #	A6e@
begunstigde	>CJc
behalf	HFa?
behalve	4DhD
behandel	@4X_
behandel _ bij	[JP@
behandel niet	ACg6
behandlung	58Do
behandlung _ #	?GCb
behandlung am	AKLa
behandlungskosten	0AT_
beheer	U<RJ
beheerder	Z;@K
behind	K?;d
bei	19pN
bei _ #	DFaB
bei _ abholung	_BO8
bei _ am	6DfO
bei _ bank	_L=Y
bei _ berechnen	CI>a
bei _ bis	EL8j
bei _ durch	bDU2
bei _ ist	@=k.
bei _ mit	aJL7
bei _ nicht	/Dn:
bei _ vorgelegten	cE?G
bei _ zahlung	EL<b
bei _ überweisung	IL<a
bei abholung	REa9
bei allen	VB=X
bei anmietung	^DP<
bei anmietung vorgelegten	cE?G
bei bankeinzug	FHj4
bei den	Y^@<
bei der abholung	_BO8
bei der überweisung	JM?_
bei entlassung	YHP=
bei erteiltem	:IF_
bei ihrer	d8OC
bei ihrer bank	bMF@
bei lieferung	bE:B
bei lieferung am	CK?d
bei mir	CK<c
bei rückfragen	IE?a
bei teilnahme	@MaJ
bei teilnahme am	@MaJ
bei uns	S-MW
bei verspäteter	AC?b
bei zahlung	=IM[
bei zahlung bis	NN>b
bei zahlungsverzug	=BCb
bei zahlungsverzug berechnen	CI>a
bei überweisung	EIj8
beihilfe	:;s1
beihilfestelle	MdO6
beiliegend	b;1^
beiliegendem	8<Cj
beiliegenden	@DZJ
beim	aBBG
being	Q?1c
beitrag	NX;Y
beitrag #	5N_J
beitrag :	AI>e
beitrag _ #	KN2e
beitrag _ bis	LKaC
beitrag _ das	DCHa
beitrag _ dem	@LGa
beitrag _ ist	E=WO
beitrag _ nicht	>Y[5
beitrag _ sie	]C<a
beitrag _ von	i@>5
beitrag _ wir	N>XO
beitrag für	UR4X
beitrag für das	DCHa
beitrag von	EB8i
beitrag von #	XC;a
beitrag von dem	@LGa
beitrag wird	aY;8
beitrag wird von	dDBD
beitragseinzug	[=>V
beitragsforderung	=g=:
beitragsfrei	/~8"
beitragsnummer	6>=j
beitragsrechnung	9W4c
beitragsrechnung zur	GAGa
beitragsrückerstattung	U;_4
beitragsrückerstattung _ es	aAL:
beitragsrückerstattung verrechnet	aAL:
beitragsrückerstattung verrechnet es	aAL:
beitragssatz	=>=g
beiträge	06Y]
bekannte	?BVZ
bekannte konto	?EVX
bekannten _ abbuchen	@LGa
bekannten konto abbuchen	@LGa
bekommen	dA<?
bel	578r
bel ons	=BFc
belast	{/+/
belast met	XL?U
belast op	IK2k
belasten	~@%(
belasten _ kreditkarte	aJFA
belasten ihre	aJFA
belasten ihre kreditkarte	aJFA
belasten wir	aIDD
belastet	~2=#
belastet _ #	q<.4
belastet am	l;/:
belastet am #	l;/:
belastet werden	CIaA
belastingaangifte	:k5<
belastingdienst	5MWS
belastingen #	FBFb
belastingkantoor	C>Ff
belastung	p6^%
belastung _ #	bF7A
belastung _ bitte	=Cj4
belastung _ konto	bLB>
belastung _ lsv	aH>D
belastung ihre	bJB>
belastung ihre konto	bLB>
belastung per	cE7@
belastung per #	bF7A
belastungsdatum	cCE=
belastungsermächtigung	=Dr+
beleg	.kC?
beleg _ #	<e@>
beleg _ den	IC_@
beleg für	@>]L
beleg für den	IC_@
beleg gs	=cC?
beleg gs #	=cC?
belegart	7p<0
belegart :	7p<0
belege	HE<e
belege _ sie	KG@a
belege können	JG?b
belkosten	[IQ8
bell	=9@k
bellen	:@5l
bellinzona	8GKj
belmonte	CH>b
below	A4oA
below _ #	>J=e
below _ return	HMa>
below and return	HMa>
below are	[FX>
below was	=KdA
ben	<;?f
benali	A@Cd
beneficio	^CQ:
benefit	Q4^H
benefit _ straight	bJ@?
benefit _ ¤	YM^9
beni	eL_7
bent _ niet	HaAA
bent _ ¤	L_=Q
bent ons	C_>Q
bent ons niet	HaAA
bent u	<9Ma
bequem	1CY^
bequem per	8G=f
bequem von	:Ij0
bequeme	CGa>
bequeme _ !	CGa>
bequeme lastschriftverfahren	CGa>
bequeme lastschriftverfahren !	CGa>
bequemer	6Cf=
berechnen	61T]
berechnen _ #	A>US
berechnen wir	83XW
berechnen wir #	A>US
berechnet	2aV=
berechnet _ zurückgenommen	F_A@
berechnung	Ga;C
berechtigt	E<g=
bereikbaar	IG>f
bereit	o.g"
bereit _ haben	G=k7
bereit abgezogen	:;iB
bereit beglichen	cE=@
bereit belastet	aLBC
bereit bezahlt	v>.5
bereit getilgt	5?7l
bereit im	APY:
berekend	=ca)
bergsig	CBIa
bericht	;:4m
berlin	HDJa
bernasconi	;:Df
beroep	;@]Q
beroep gegrond	G[U9
berth	5;:p
berufsgenossenschaft	^;U;
berücksichtigt werden	JKi7
bescheid	,YLT
bescheid _ #	>STJ
bescheid _ aufgehoben	Ei78
bescheid _ den	I8d@
bescheid _ einkommensteuer	DCHa
bescheid ersetzt	I8d@
bescheid ersetzt den	I8d@
bescheid gilt	I>YL
bescheid ist	D^7O
bescheid vom	=RUK
bescheid vom #	>UVE
bescheid wird	GU[7
bescheid über	;a8Z
bescheid über einkommensteuer	DCHa
beschikk	6ZTG
beschlossen	@BCb
beschouwen	EbG7
besluit	E@_G
besprochen	bB8O
best	9;>i
bestattungskosten	]IN;
beste	A51t
beste _ van	CEIa
bestehen	>;k5
besteht	BNf0
besteht _ mehr	HaAA
besteht nicht	HaAA
besteht nicht mehr	HaAA
besteht weiter	E;e;
bestell	4jAG
bestellung	-Pm6
besten	SB=a
bestimmt	;a>S
bestuur	1FdK
bestuur _ je	CT^5
bestuur scheldt	Af;:
bestuurder	^BL<
bestuurder betaalt	^BO5
bestätigt	KEi6
besuch	:b<L
betaal	"B{<
betaal _ deze	G=bA
betaal _ gemakkelijk	@MaE
betaal _ via	9Dg9
betaal alleen	=Ce?
betaal dan	JK_@
betaal deze	BYY8
betaal je	:H^N
betaal met	D@k5
betaal voortaan	?McD
betaal voortaan gemakkelijk	@MaE
betaalbewij	>HaJ
betaald	T3WG
betaald _ #	<K;j
betaald _ bancontact	aL?C
betaald _ het	aFL=
betaald _ ideal	fH2A
betaald _ kunt	JCcF
betaald _ pin	bIC@
betaald dan kunt	JCcF
betaald door	eF<<
betaald met	lG.?
betaald met bancontact	bM@E
betaald met ideal	aH:F
betaald op	2CiV
betaald per	cJFC
betaald per pin	cJFC
betaald via	aK9D
betaald via ideal	^K;F
betaald zijn	?J[X
betaaldatum	1BGg
betaaldatum _ #	>MAf
betaalde	4@y'
betaalde _ #	>CaC
betaalde voorschotten	ADe;
betaalmethode	a?P3
betaalmethode :	a?P3
betaalt	h;Q=
betaalt _ #	WFX>
betaalt _ al	GOaC
betaalt _ automatische	fL:E
betaalt _ cursu	]FK<
betaalt _ de	GHq(
betaalt _ dus	;HeC
betaalt _ een	>KG^
betaalt _ garage	SHW>
betaalt _ het	8Hr.
betaalt _ niet	BF<e
betaalt _ reken	dB@@
betaalt _ te	JO@a
betaalt _ via	4Mo:
betaalt _ zelf	BMcA
betaalt _ ¤	;HEa
betaalt de	_<_'
betaalt de cursu	]FK<
betaalt de garage	SHW>
betaalt deze	p69:
betaalt deze reken	dB@@
betaalt eerst	ELe;
betaalt het	EKb>
betaalt niet	cGF6
betaalt niet via	8Mk;
betaalt nog	GJl6
betaalt nog ¤	IKe<
betaalt ons	mA>4
betaalt u	9FQ]
betaalt u al	GOaC
betaalt u de	LLe4
betaalt u het	AKl7
betaalt u niet	BF;f
betaalt u te	JO@a
betaalt uw	ZOW8
betaalt via	nL2?
betaalt via automatische	fL:E
betaalt zelf	4E_P
betaaltermijn	=H>e
betaalverzoek	@gH5
betaalwijze	f?S;
betaalwijze :	T?UC
betaalwijze : automatische	oM1D
betaalwijze : incasso	oL27
betaalwijze : machtig	iI::
betaalwijze : overboek	DKaG
betaalwijze : overschrijv	,;VV
betaalwijze _ automatische	oM1D
betaalwijze _ incasso	oL27
betaalwijze _ machtig	iI::
betaalwijze _ overboek	DKaG
betaalwijze _ overschrijv	,;VV
betal	8AU^
betal :	gKFA
betal _ #	=CdC
betal _ de	?:eG
betal _ deze	H<MZ
betal _ domiciliër	dK@;
betal _ hartelijk	SLR@
betal _ incasso	fHE/
betal _ niet	;Hh@
betal _ wij	:JAf
betal _ ¤	:Nr0
betal afgebroken	;Cd>
betal brengen	FK@a
betal brengen wij	FK@a
betal graag	FGaG
betal het	?IAa
betal in	AIe<
betal is	:2<l
betal nog	=IeA
betal nog niet	=IeA
betal ontvangen hartelijk	SLR@
betal op	UH:b
betal uit	bD9N
betal van	58jB
betal van de	IJa@
betal van deze	H<MZ
betal via	dK@;
betal via domiciliër	dK@;
betalen	?WJY
betalen :	X?RG
betalen : ¤	]@JK
betalen ?	=CcF
betalen ? regel	GKa=
betalen ? vul	@Kg:
betalen _ #	""yB
betalen _ het	FIm1
betalen _ op	@BLZ
betalen _ patiënt	[ET4
betalen _ regel	GKa=
betalen _ vul	@Kg:
betalen _ zero	[m"9
betalen _ ¤	]>NG
betalen bij	>9n1
betalen domiciliër	h<;?
betalen door patiënt	[ET4
betalen kan	=GFa
betalen tegen	<EAb
betalen vóór	DE>g
betalen zero	b]-7
betalen ¤	CaW7
betalen ¤ #	""y<
betalen ¤ zero	[m"9
betalingen	88fF
betalingsachterstand	B<VU
betalingsfrist	>H@d
betalingsfrist :	>H@d
betalingsfrist : #	>H@d
betalingsfrist _ #	>H@d
betalingskenmerk	<>UV
betalingsregel	8<k;
betalingstermijn	FLAa
betalingsverplicht	JHe9
betalingsverplicht _ op	JHe9
betalingsverplicht niet	JHe9
betalingsverplicht niet op	JHe9
betekent	A;WT
betekent _ dat	A<YO
betekent niet	A<YO
betekent niet dat	A<YO
beth	CCDb
betrachten	>aHL
betrachten _ dies	F8]K
betrachten _ diese	JIb?
betrachten _ unsere	Hd;?
betrachten sie	@aNJ
betrachten sie dies	F8]K
betrachten sie diese	JIb?
betrachten sie unsere	Hd;?
betrag	[=KO
betrag #	6:Je
betrag :	Y/RE
betrag : #	(>q:
betrag : zero	u=(4
betrag _ ab	lL4=
betrag _ abgebucht	iG:?
betrag _ den	ZJX=
betrag _ eingezogen	aIF<
betrag _ erhalten	Z<%M
betrag _ in	kIG3
betrag _ liegt	KMv*
betrag _ mit	cD9G
betrag _ nicht	2YZG
betrag _ offen	=Di9
betrag _ per	hHC9
betrag _ sie	aF<M
betrag _ von	[EP<
betrag _ wir	K]7S
betrag _ zero	u=(4
betrag _ zum	TH;_
betrag abgebucht	>Mh?
betrag bei	A@g8
betrag bereit	iH4?
betrag bis	>@Ja
betrag bis zum	FK<d
betrag bitte	FLBc
betrag dankend	c9"F
betrag dankend erhalten	Z<%M
betrag eur	778l
betrag haben	Y]8:
betrag in	ZJX=
betrag in den	ZJX=
betrag ist	Cf1J
betrag ist nicht	Gg4@
betrag nach	EHl6
betrag nicht	<aMD
betrag von	YV9Q
betrag von #	YX3T
betrag weiterhin	FGaB
betrag weiterhin offen	FGaB
betrag wird	a4W1
betrag wird abgebucht	iG:?
betrag wird mit	aM?H
betrag wurde	e@5I
betrag zahlen	BBaD
betrag zu	^F?P
betrag zwischenzeitlich	JDaE
betreff	@B=d
betreff :	@B=d
betreft	=<8m
betreft :	@E:g
betreibung	=ZQI
betriebskosten	;>YV
betriebskostenabrechnung	<EaX
beträge	<QXL
beträge werden	aCUD
beträge werden zu	aLCG
beträgt	;<Bg
beträgt #	<?Ia
between	=ADl
between #	BHIc
between _ and	CILa
beugel	_^E/
beugel _ sem	aDX<
beugel van	aDX<
beugel van sem	aDX<
bewaar	8*aa
bewaar _ deel	I@aB
bewaar dit	A2m2
bewaar dit deel	I@aB
bewaren	:5l3
bewindvoerder	j?=7
bewindvoerder _ deze	aEDD
bewindvoerder betaalt	aEDD
bewindvoerder betaalt deze	aEDD
bezahlen	5]OQ
bezahlen _ die	MKaD
bezahlen sie	DIi>
bezahlen sie die	MKaD
bezahlt	_2?M
bezahlt #	oJD/
bezahlt :	]K=M
bezahlt _ #	@A4c
bezahlt _ direkt	bDAJ
bezahlt _ paypal	aMHA
bezahlt am	@A4c
bezahlt am #	@A4c
bezahlt haben	IGj8
bezahlt mit	qK;,
bezahlt sind	@D]J
bezahlt wird	YH@Z
bezahlt über	lHF1
bezahlung	O8b>
bezahlung bei	DGa>
bezeichnung	ABCb
bezirk	V6a;
bezirksschornsteinfeger	C=?c
bezorgd	FKBb
bezorger	a?V4
bezwaar	2fa-
bezwaar _ betekent	A<YO
bezwaar _ de	@Md=
bezwaar _ geeft	HDa@
bezwaar _ moet	KKd:
bezwaar maakt	HEe7
bezwaar maakt moet	KKd:
bezwaar maken	=8ZS
bezwaar maken betekent	A<YO
bezwaar maken geeft	HDa@
bezwaar ongegrond	H;j6
bezwaar schort	H>JZ
bezwaar schort de	H>JZ
bezwaar tegen	JIi3
bezwaar tegen de	JIi3
bezwaarschrift	HEm1
bezwaarschrift _ de	HEm1
beëindigd	D<Oa
beëindigen	IDaD
bg	]ET<
bg bau	]ET<
bic	9=@j
bici	>A:i
bieden	ZFR=
bieden we	ZFR=
bien	Y2)h
bien _ votre	rF-2
bien _ vous	DAAa
bien à	DAAa
bien à vous	DAAa
big	B>Ca
biglietto	]d4?
bij _ #	7^5Q
bij _ betal	8D5l
bij _ betalen	K9J]
bij _ binnen	<?h=
bij _ brief	=ABc
bij _ gemeente	DKaD
bij _ in	>YWE
bij _ incasso	=Nh:
bij _ late	DH<c
bij _ ophalen	PE^5
bij _ van	9e3K
bij _ verzekeraar	ZIR:
bij _ zorgverzekeraar	Y9NL
bij automatische	=Nh:
bij automatische incasso	=Nh:
bij betal	:E[Q
bij de	Q"XM
bij deze	=ABc
bij deze brief	=ABc
bij factuur	Hf<:
bij factuur #	Hf<:
bij het ophalen	PE^5
bij lever	cG9?
bij niet	B38k
bij ons	R5Bb
bij opname	?De4
bij te	D9;j
bij te betalen	K9J]
bij te late	DH<c
bij u	9VJ]
bij uw	Z+Z?
bij uw betal	>F:f
bij uw verzekeraar	[JO=
bij uw zorgverzekeraar	Y9NL
bijbetal	gB?;
bijbetal _ ¤	dDA=
bijbetal van	dDA=
bijbetal van ¤	dDA=
bijbetalen	LKl5
bijdrage	?-aR
bijdrage wlz	dK=G
bijgevoegd	U7f6
bildung	dEA:
bildung _ teilhabe	dEA:
bildung und	dEA:
bildung und teilhabe	dEA:
bill #	:?Cg
bill :	a8PA
bill _ #	"a7Z
bill _ :	2CEh
bill _ a	>A[Q
bill _ and	TOa4
bill _ at	H>aE
bill _ been	Gk8B
bill _ for	Dk5I
bill _ from	3eFT
bill _ full	aCDB
bill _ hold	F?f8
bill _ insurance	L<XQ
bill _ issu	Gc>=
bill _ it	DJd:
bill _ medicare	aF@@
bill _ now	BGaG
bill _ on	HTZ?
bill _ pay	I>k<
bill _ this	b8Z)
bill _ to	5WXM
bill _ twice	BcC=
bill _ visa	KI_=
bill _ you	7Kp2
bill _ zero	;aV8
bill _ ¤	S@OR
bill amount	=I_U
bill as	HLg8
bill but	<Ai7
bill by #	MJaD
bill cancel	LAaG
bill cancel and	LAaG
bill come	?I_G
bill date	-6?{
bill date #	AFLb
bill date :	8KMj
bill dated	J]L@
bill dated #	J]L@
bill for	_b1;
bill for #	?<Ii
bill for the	7^EL
bill for this	i@=4
bill has	DiAP
bill has been	Gk8B
bill in	f9O4
bill in full	aCDB
bill is	KYU?
bill is now	BGaG
bill is your	IIaA
bill medicare	]@M:
bill medicare and	Z@N?
bill no	aK1S
bill no #	>_:I
bill number	>I?a
bill number #	EM@[
bill of	?KAd
bill on	><iG
bill on hold	F?f8
bill paid	<Nh>
bill patient	9EdC
bill pay	DHd;
bill payment	;D]X
bill please	IYU>
bill please pay	KEe?
bill replac	H?g<
bill replac the	KAbB
bill the	SXU<
bill to	z+65
bill to :	=FGb
bill to medicare	aF@@
bill until	DLaC
bill withdrawn	.c["
bill you	>d6V
bill you twice	BcC=
bill your	U9a/
bill your insurance	X=[3
bill ¤	9]PJ
bill ¤ zero	;aV8
bill's	?EF^
biller	9DHk
biller #	?EHe
billete	]k4.
bimestre	<C<i
bin	8P?b
bin clean	YK]8
bin this	Ec@F
binnen #	8>^O
binnen # dagen	;CaM
binnen # uur	B?^F
binnen # weken	MN>a
binnen _ #	DLaB
binnen _ bedenktijd	Jb@F
binnen _ dagen	<C^L
binnen _ maanden	FH<c
binnen _ tagen	EBj:
binnen _ uur	B?^F
binnen _ weken	FF@d
binnen _ werkdagen	EF?a
binnen _ wochen	NO?a
binnen de	<ZQJ
binnen de #	DLaB
binnen de bedenktijd	Jb@F
binnen drie	GI>a
binnen en	aB;R
binnen vierzehn	HEj7
binnen vierzehn tagen	HEj7
bins	@??j
biotonne	98:j
birba	JaCA
birch	DDHa
bird	D@?e
bis	<5Fk
bis #	G?J[
bis # auf	IKCa
bis # danach	HLAa
bis # eur	@<cA
bis # gewähren	NN>b
bis # märz	FKf:
bis # ohne	KMDa
bis # zu	GCc@
bis _ #	9=Lh
bis _ auf	IKCa
bis _ danach	HLAa
bis _ ende	8CZL
bis _ eur	@<cA
bis _ gewähren	NN>b
bis _ januar	MN@a
bis _ märz	FKf:
bis _ nicht	IC:f
bis _ ohne	KMDa
bis _ pay	EK5k
bis _ zahlung	LLh7
bis _ zu	GCc@
bis dahin	A?RW
bis ende januar	MN@a
bis ends	JKBa
bis ends #	JKBa
bis freitag #	MN=c
bis pay	@J8h
bis pay #	AK<j
bis spätesten	HH7j
bis spätesten #	LN<d
bis zum	4@Lb
bis zum #	<AN_
bis zum ende	8CZL
bis zum pay	LM9f
biscuit	7?;o
bise	B>Dd
bisher	+:Jf
bisher nicht	BGi5
bisherig	8>j@
bisogno	fJ;A
bit	SE;^
bite	8D@j
bite _ :	@HEc
bitte	>NbJ
bitte _ #	;>P[
bitte _ an	CDBa
bitte _ angeben	E>Ba
bitte _ anpassen	;Fk5
bitte _ betrag	CAbB
bitte _ bezahlen	HZR7
bitte _ die	ILh8
bitte _ einzahlen	a?P?
bitte _ gegenstandslo	D8UU
bitte _ kopie	HDf9
bitte _ qr	=Hf:
bitte _ selbst	EMe:
bitte _ und	FBaE
bitte _ wir	@Ef=
bitte _ zum	>HJ^
bitte _ überweisen	q=:9
bitte abtrennen	KDa@
bitte abtrennen und	KDa@
bitte als gegenstandslo	D8UU
bitte an	FKg:
bitte an die	ILh8
bitte auf	ID@a
bitte ausgefüllt	AEi8
bitte betrachten	Jb>B
bitte betrachten sie	Jb>B
bitte bezahlen sie	MJbD
bitte bis	>FM^
bitte bis zum	?JNZ
bitte die	7=aG
bitte diesen	CAbB
bitte diesen betrag	CAbB
bitte eine	HDf9
bitte eine kopie	HDf9
bitte geben	A@R[
bitte geben sie	A@R[
bitte in	IKa8
bitte mit	<EVS
bitte nicht	wW%0
bitte nicht bezahlen	N[><
bitte nicht einzahlen	dB?H
bitte nicht überweisen	s<5:
bitte noch	AKj8
bitte nur	D:eA
bitte qr	GDaK
bitte selber	DEc=
bitte selbst	<KN[
bitte sorgen	a@<J
bitte sorgen sie	a@<J
bitte vernichten	=fG1
bitte vernichten sie	Hb>@
bitte wegwerfen	CaN8
bitte überweisen	:H^P
bitte überweisen wir	@Ef=
bitte überweist	KNaB
bitten	9ERY
bitten sie	IL>b
bitten um	IL@^
bizum	a4g6
bizum _ #	W=<T
bizum _ completado	A>h4
bizum _ este	ELk5
bizum _ me	IFj3
bizum _ transferencia	@K@b
bizum de	EHg8
bizum el	lJH1
bizum el #	lJH1
bizum gracia	gLE7
bizum no	?<r'
bizum no completado	A>h4
bizum no me	IFj3
bizum recibido	rC3-
black	B@Fe
blad	;?Gj
blatt	<UAY
blatt #	=EL]
bleiben	*&t=
bleiben #	5Dk=
bleiben # ¤	5Dk=
bleiben _ ¤	5Dk=
bleibt	B#kB
bleibt _ #	HH=b
bleibt bestehen	?=h7
bleibt der	FGp.
bleibt die	<9fD
bleibt ein	=@PZ
bleibt fällig	?3z%
blijft	,"pI
blijft staan	81^K
blijft u	CIk3
blijft verschuldigd	@(y3
blijft voor	<FTZ
blijven	=;Gb
blk	AHMc
blk #	AHMc
blk # #	AHMc
blk _ #	AHMc
block	S<JU
block _ ten	^DZ2
block of	^DZ2
block of ten	^DZ2
blue	=;Af
bluey	EBDa
board	/99x
boat	9FAi
body	B@=g
body corporate	CACc
boedel	[>[7
boeken	_<MF
boekhoud	>c?>
boete	@_X;
boete _ na	F^?G
boete ingetrokken	Gd9@
bois	Q/2c
boleta	,eG?
boleta _ #	<^N?
boleta del	BaN6
boleta del #	BaN6
bolletta	[LT=
bolletta _ #	3M6e
bolletta _ :	ZAV<
bolletta _ a	c9CF
bolletta _ chiusura	JHh7
bolletta _ domiciliata	S>Y?
bolletta _ e	JBcE
bolletta _ luce	dH<C
bolletta _ non	dL;G
bolletta _ pagata	a?PD
bolletta _ è	@6q7
bolletta da	=?h9
bolletta della	dH<C
bolletta della luce	dH<C
bolletta di	@:nC
bolletta di chiusura	JHh7
bolletta domiciliata	t:1/
bolletta domiciliata non	bC@J
bolletta n	2N9a
bolletta n #	7S>[
bolletta non	5Mi4
bolletta non domiciliata	;AgB
bolletta non è	BDh:
bolletta precedente	^=K?
bolletta stimata	GXQ>
bolletta è	iH2<
bollette	2<r8
bollette :	>IaI
bollette precedenti	<Gs)
bollettini	OAa?
bollettino	OKY@
bollettino :	]=DT
bollettino _ :	UK?X
bollettino _ c	>9bG
bollettino _ l'importo	gL8L
bollettino _ non	gF=<
bollettino _ più	Jb>@
bollettino allegato	_A<Z
bollettino non	X]G6
bollettino non più	Jb>@
bollettino postale	9HaO
bollo	*PeD
bollo _ #	7i1D
bollo _ in	@EZL
bollo assolta	@EZL
bollo assolta in	@EZL
bollo ¤	/.n9
bomba	dE:B
bon _ déduit	RKX;
bon cadeau	^@Q5
bon d'achat	RKX;
bon d'achat déduit	RKX;
bond	S9PQ
bond _ je	THY?
bonifica	9>SY
bonificación	(jIA
bonificación #	;l?/
bonificación # %	;l?/
bonificación _ #	HeB7
bonificación _ %	;l?/
bonificación del	HeB7
bonificación del #	HeB7
bonificación por	>;k7
bonificado	7k<3
bonificado _ #	7k<3
bonificado al	7k<3
bonificado al #	7k<3
bonificamo	KMg5
bonificamo el	KMg5
bonifici	iC<@
bonifico	.5cZ
bonifico _ entro	<Li8
bonifico _ il	=F>i
bonifico _ non	?Kd@
bonifico bancario	0FRa
bonifico del	bHR6
bonifico del #	bHR6
bonifico entro	?J?f
bonifico entro il	BKDa
bonifico o	=MWT
bonifico ricorrente	[KV5
bonifico sdd	=Kg<
bonifico sdd non	?Kd@
bonjour	K:Ch
bonne	A]Q?
bonne année	GF>a
bonne arrive	Ah?5
bono	ZS_/
bono _ #	j:E3
bono _ :	8@p1
bono de	_?R:
bono de #	_?R:
bono social	1>aP
bonu	D8N[
bonu _ :	=A;g
bonu _ applicato	bKC9
bonu sociale	K9XM
bonu sociale applicato	bKC9
book	0MUY
book _ #	7?As
book _ on	IgI6
book for	EEFd
bookkeep	A>Ce
booster	CJFe
booster due	EMFa
borehole	GDEa
borg	l4P-
borg terug	B?k5
borne	W8@P
borough	86Rc
borough council	D@XS
borrador	4~()
borrow	??=e
borrower	<BDh
borrower :	<BDh
borsa	FIn-
borsa regionale	HLj1
borsellino	a7d*
both	:>8m
bought	7;7o
bounc	P>k3
boursier	=aL<
bowl	@BFb
bowl club	ABGa
box	Q43n
box #	:@>k
box _ #	>M@d
bozza	3x0*
brace	H^6I
braille	DCCa
brake	CB@d
brake pads	CB@d
bramble	Fa@B
branch	28[a
branch #	BCDf
brandl	]87_
brandstof	=8_Q
brandt	@:>n
brandt rawcliffe	FEFa
brauchen	a;CN
brauchen _ nicht	WE@X
brauchen _ zu	aDL?
brauchen nicht	dCG=
brauchen nicht zu	aDL?
breakfast	DJHb
bremen	BGGa
bremsbeläge	<=Eg
brendan	>GF_
brengen	56kA
brengen we	97r.
brengen wij ¤	HM@a
brennholz	W@FU
bridge	9ADk
brief	8M+q
brief is	Bb<E
briefje	L]>O
bright	B@Eb
bring	0<Ap
bring a	FG?a
bring the	FLFa
bring your	@DZP
bringen	<AAc
bris _ glace	XKQ<
bris de	XKQ<
bris de glace	XKQ<
broadband	47Ma
broadband :	LDd>
broken	CDCa
broker	CC@c
bronze	DEIa
brother	?>Ag
brought	7??j
brought forward	;BAf
brouillon	9}+,
brutto	10T[
brändli	B@Fc
bso	HE>f
btw	>#4~
btw #	FF@d
btw # %	FF@d
btw _ %	FF@d
btw vrijgesteld	G>Hb
buchen	W?c6
buchen #	KK=Z
buchen # ¤	FM>]
buchen _ betrag	hI==
buchen _ die	9Kh;
buchen _ wie	lK97
buchen _ ¤	FM>]
buchen den	kI;9
buchen den betrag	hI==
buchen nicht	;DWN
buchen nicht ab	;DWN
buchen wir	I@g<
buchen wir die	9Kh;
buchen wir wie	lK97
buchhaltung	3oH2
buchung	Tc4@
budget	S_E?
build	=GYU
build society	>HWU
building	Y@DS
buiten	.<kT
buiten _ bundel	?MZN
buiten de	4=o>
buiten de bundel	?MZN
bulb	FIDc
bulk	m5?4
bulk _ no	i;7>
bulk _ to	aF@@
bulk bill	n6@,
bulk bill no	i;7>
bulk bill to	aF@@
bulletin	W:HV
bulletin _ virement	?HXX
bulletin de virement	?HXX
bulletin qr	EF?a
bundel	?MZN
buon fine	L@]E
buona	4<aM
buongiorno	?@Bc
buono	_?T1
buono regalo	_?T1
bupa	ZAU@
buraliste	?GVR
bureau	8@aW
bureau _ poste	@@i4
bureau de	@@i4
bureau de poste	@@i4
buren	:Z8U
burial	D>Af
bursar	B@Gd
bus	R98]
bus #	=CKg
busines	8?O_
busines _ before	IMd<
busines days before	IMd<
busse	Ac<B
busta	a=CM
busta _ la	8IhK
busta paga	a@O2
busta paga la	8IhK
but	*2iU
but _ bank	>LWV
but _ still	KKc9
but _ the	D>bE
but not	D>bD
but not the	D>cC
but the	7I]O
but your	=MVX
but your bank	>MWU
butti	5iJ9
butti pure	Cd=<
button	C@Fc
bußgeldstelle	::^X
bußgeldverfahren	?B[N
bv	88=m
by #	;HMl
by # april	?K9s
by # august	IM;i
by # dec	CG>h
by # feb	>I9q
by # february	7H8|
by # jan	DM=j
by # january	CJGi
by # june	=@n6
by # march	<J7x
by # th	KLCa
by :	LE4h
by : #	5KCl
by _ :	FGm/
by _ april	?K9s
by _ at	hK[+
by _ august	IM;i
by _ bank	.DcL
by _ card	bLFB
by _ date	<G^N
by _ debit	cGS<
by _ dec	CG>h
by _ denplan	[IR<
by _ feb	=I9r
by _ february	7H8|
by _ invoice	DaEG
by _ jan	DM=j
by _ january	CJFj
by _ june	=@n6
by _ landlord	fJ6A
by _ march	<J7x
by _ method	JOb?
by _ mortgage	fI:?
by _ no	^i6/
by _ of	VH@U
by _ on	db98
by _ or	>GXQ
by _ order	iDJ.
by _ owner	GJl4
by _ th	KLCa
by _ to	:JWR
by _ under	]7]6
by _ with	VFc8
by _ ¤	*F8u
by a	@HWQ
by adjustment	GgB8
by another	JOb?
by another method	JOb?
by banker's	aHO8
by banker's order	aHO8
by bpay	aJ@S
by card :	5Ms,
by card ¤	*I<s
by check	9JV[
by cheque	<Jh>
by council	>eA<
by credit	aaH:
by credit card	aNT;
by customer	HFb>
by direct	cGS<
by direct debit	cGS<
by email	GDDa
by february	3H?s
by february #	3H?s
by fri	MMCa
by fri #	MMCa
by friday	?CWU
by friday #	BH=i
by insurance :	YNP>
by invoice	Bs-3
by invoice #	Db@A
by itself on	aMG?
by jan	CK9k
by jan #	CK9k
by january	=G:m
by january #	=G:m
by mail	>FaL
by march	EMHa
by march #	EMHa
by medicare	eA:J
by mistake	;g>;
by our	FIe=
by patient	aMb7
by payer	H8hA
by phone	?BVS
by policyholder	GMe<
by policyholder :	GMe<
by post	@@;j
by stand	bIF8
by stand order	bIF8
by telephone	FJaC
by the	LaT>
by the #	7DDm
by then	@B6n
by transfer	DKf<
by vhi	bC@?
by you	O<F[
by your bank	.DcL
by your denplan	[IR<
by your landlord	fJ6A
by your mortgage	fI:?
by ¤	Ba?S
by ¤ #	Ba?R
bénéficiaire	_C<[
bénéficiez	=Va=
bücher	1KhO
büro	?B=g
c	7PEf
c #	3XPQ
c # #	@QaG
c _ pagare	LFX<
c c	T2XC
c'est	PN4a
c'est la	:D;g
c'est le	]F;O
c'è	b68a
ca	aHFA
cabe	FKAa
cabe recurso	FKAa
cabin	CGBa
cabinet	W6NU
cabinet _ syndic	CFFa
cabinet votre	EMb;
cada	S=@[
cada mes	kJ6>
cadastrale	?FDb
cadeau	iTD)
cadeau abonnement	g<D0
cadeaubon	g1R)
cadeaubon _ nog	_;J:
cadeaubon verzilverd	_;J:
cadeaubon verzilverd nog	_;J:
caducada	6>m3
caducado	=Gi9
caf	Y;_1
cahier	:DNa
cahier de	<EPW
caisse	kF;@
caisse #	cA>?
caisse d'allocation	=AP]
caisse maladie	aE@I
caja	b*KI
caja _ #	dHA=
caja el	dHA=
caja el #	dHA=
caja ribera	[L@Q
cajero	1Ds:
cajero o	<KaN
cak	=aX;
cak _ de	CcY5
cake	BBEa
calculée	FI=c
caldaia	CEDb
calendar	BNIc
calendario	:>>k
call	=HP^
call #	IFfA
call # #	9GiE
call _ #	5?o>
call _ automat	LNe8
call _ charge	FT^<
call _ you	IHCc
call _ your	YU=K
call _ ¤	BC<f
call from	_K=J
call off	IdB7
call our	LNe8
call our automat	LNe8
call out	7PKV
call out charge	FT^<
call to	@DTX
call us	9I]P
calle	?ADc
calle _ #	?CIc
callum	B?Ge
cambia	64d]
cambiar	=RFY
cambiar la	GOb@
cambie	CDm3
cambio	775p
cambio de	=DFd
came	<9Gi
came _ ¤	FI@b
came to	GJAa
came to ¤	GJAa
camera	;8?l
camera singola	BCFa
camp	O85g
camper	CBDe
campo	=EFd
campu	?>6l
campu _ #	DG=d
campu noord	D@Aa
can _ cancell	NNf:
can _ drop	LMd<
can _ it	XG=Y
can _ made	KO>a
can _ this	INf;
can _ to	FNg:
can be	;FOa
can be cancell	NNf:
can be made	KO>a
can ignore	GNn/
can ignore the	KOc;
can pay	HJ>c
can see	bG@A
can you drop	LMd<
can't	;;=k
can't _ the	DIAb
canada	=DGe
canali	@CaM
cancel	S8XO
cancel _ order	MKd;
cancel _ penalty	J=l4
cancel _ replac	LAaG
cancel and	LAaG
cancel and replac	LAaG
cancel any	JMk3
cancel it	XM[?
cancel the	Ga[;
cancel this	C>l5
cancel your order	MKd:
cancela	J@bD
cancelación	:2gJ
cancelación _ falta	I@JZ
cancelación por	I@JZ
cancelación por falta	I@JZ
cancelada	.e:O
cancelada _ se	NAe:
cancelada no	NAe:
cancelada no se	NAe:
cancelada por	9iJ4
cancelada sin	Li=9
cancelado	[a/C
cancelado _ #	4iW0
cancelado _ el	=gC>
cancelado ante	Fh<?
cancelado ante el	GaEB
cancelado por	Eg:I
cancelar	6;iB
cancelar el	8FSV
cancelar la	LCe<
cancelaremo	MF<e
cancell	5gY4
cancell #	>eY*
cancell # #	>fO0
cancell :	Hj=0
cancell _ #	9Sd8
cancell _ customer	HFb>
cancell _ dispatch	MaA@
cancell _ do	Ee?E
cancell _ is	I>m3
cancell _ less	HHc>
cancell _ not	@m@B
cancell _ payer	H8hA
cancell after	J=h:
cancell and	I_=Z
cancell and you	Oa@J
cancell before	Lb@@
cancell before dispatch	MaA@
cancell by	@6]R
cancell by customer	HFb>
cancell by payer	H8hA
cancell do	@m@B
cancell do not	@m@B
cancell from	LZX:
cancell if	NLj6
cancell if the	NMd<
cancell please	@^N?
cancell see	Kl95
cancell the	L^J;
cancell with	FFaB
cancell within	G^J?
cancell within the	Ga@D
cancell your	A?^N
cancellati	Ff@3
cancellation	42dU
cancellation _ :	K@PS
cancellation charge	<6XO
cancellation fee	I:cD
cancellation fee :	K@PS
cancellazione	IBaC
canna	BCGa
canna fumaria	BCGa
cannot	.1~)
cannot _ it	KDc<
cannot _ used	KNb>
cannot be	;Mg=
cannot be used	KNb>
canon	DFGa
canone	S@MV
canone #	1CJr
canone _ #	9C@i
canone _ non	B:k9
canone _ è	SHW8
canone tv	P<UN
canone tv non	HCd?
canone tv è	SHW8
canone è	O>QT
canoni	@GRX
cantidad	<UB_
cantidad que	C@YX
cantine	O3MZ
cantine _ #	EJEa
cantine _ :	I?YL
cantine _ mars	VJV>
cantine de	VJV>
cantine de mars	VJV>
cantine est	hI@9
cantine et	CIeA
cantine octobre	JD_/
cantine octobre :	JD_/
cap	Y@@P
capaciteitstarief	=>>i
caparra	].f6
caparra _ il	ZI@V
capital	14>l
capital _ #	7B?m
capital de	>IId
capital de #	>IId
capitale	9*eN
capitale sociale	BDEa
captain's	DCAc
car	=HL]
car insurance	EIAa
car park	GIFa
caramel	ILFa
card	@:Bl
card #	DB=_
card :	8AkG
card : visa	0JaS
card _ be	[K<M
card _ been	?b@A
card _ declin	BMd9
card _ file	_6W2
card _ hand	HMa>
card _ have	]GS8
card _ in	_I^3
card _ keep	WLR@
card _ not	>J]R
card _ reception	@LdC
card _ that	aIQ9
card _ the	IF>a
card _ visa	0JaS
card _ you	mJL1
card at	cIIB
card balance	TMQ<
card balance :	TMQ<
card by	BIaC
card cheque	.Lbb
card detail	NHl1
card ending in	aJY5
card for	aGFL
card has	=Jj<
card have	@bC?
card issuer	ENb=
card machine	qIE3
card on	Z8UA
card on file	_6W2
card or	?KI^
card payment	ZFp'
card saved	TMa;
card saved in	TMa;
card so	FCi0
card so that	aIQ9
card statement	@8;i
card to hand	HMa>
card we	aFU0
card we have	]GS8
card we keep	WLR@
card will	^L?G
card will be	^L?G
card xxxx	L@BX
card you	bHY/
card ¤	*I<s
card ¤ #	*I<s
cardiologica	@@6f
care	bCe4
care #	gH=:
care _ the	dE?=
care approv	Dc9@
care of	a=3O
care of the	dE?=
care precept	FGGa
carencia	CEd=
carer	?CEd
caretaker	BB>d
carga	k72L
carga _ mes	eM=?
carga cada	eM=?
carga cada mes	eM=?
cargado	vA-4
cargado _ cuenta	eE?<
cargado _ su	eI6I
cargado en	oC2:
cargado en cuenta	eE?<
cargamo	cL<A
cargan	SJa7
cargar	)DvB
cargar _ recibo	?Kf;
cargaremo	aEM7
cargaremo #	dL:F
cargaremo # ¤	dL:F
cargaremo _ cuenta	DLaF
cargaremo _ recibo	iN7M
cargaremo _ su	iL<?
cargaremo _ ¤	dL:F
cargaremo el	gO:L
cargaremo en	SIW>
cargaremo en cuenta	DLaF
cargaremo en su	iL<?
cargará _ la	qM<5
cargará en la	qM<5
cargo #	dEB?
cargo # #	dEB?
cargo :	iLC8
cargo : #	iLC8
cargo _ #	oBE4
cargo _ :	fK:E
cargo _ a	k<>8
cargo _ asegurado	=Kk7
cargo _ cliente	<Dh9
cargo _ cuenta	l?N1
cargo _ en	9Cj<
cargo _ huésp	9MhE
cargo _ la	l>;A
cargo _ paciente	4D>h
cargo _ quien	aLAC
cargo _ su	cEO,
cargo _ tarjeta	H<f1
cargo a	[;]"
cargo a la	mJ5@
cargo a su	[FW/
cargo a tarjeta	F<g3
cargo automático	V;Y-
cargo automático a	X@N;
cargo de	k:E9
cargo de la	b=FD
cargo de quien	aLAC
cargo del	92bQ
cargo del asegurado	=Kk7
cargo del cliente	<Dh9
cargo del huésp	9MhE
cargo del paciente	4D>h
cargo el	=Nf;
cargo en	|>@%
cargo en cuenta	l?N1
cargo en su	dL?D
cargo fijo	7:4n
cargo por	0f?R
cargo rechazado	:KgI
cargo rechazado en	:KgI
cargo recurrente	a7P-
cargo recurrente a	tB#A
carico	g,c-
carico :	=KaH
carico _ #	9Dk7
carico _ :	9Kk8
carico _ comune	pD&;
carico _ dipendente	>KdA
carico _ ditta	aGR:
carico _ famiglia	>LaE
carico _ ssn	hG0>
carico del	^:Y,
carico del comune	pD&;
carico del dipendente	>KdA
carico del ssn	hG0>
carico dell'assicurato	6EZQ
carico dell'assistito	FBe:
carico dell'azienda	h?<8
carico dell'inquilino	5Cf=
carico dell'ospite	3Bk9
carico della	X9IO
carico della ditta	aGR:
carico della famiglia	>LaE
carico ¤	ADe<
carico ¤ #	ADe<
carla	BIaI
carmen :	ZMR:
carnet	fET3
carnet _ #	gFV1
carnet de	gFV1
carnet de #	gFV1
carnevale	=CDf
caro socio	ZFQ>
carpintería	C@Eb
carretera	A1Cg
carri	KA7^
carrossier	aFF?
carrozzeria	YCS6
carrozzeria _ paghiamo	THZ:
carrozzeria la	THZ:
carrozzeria la paghiamo	THZ:
carrozziere	VEa:
carry	@J9i
carry on	AK=e
carta	k6g"
carta #	UJe"
carta # scaduta	=?e=
carta # transazione	^=M=
carta :	aOAF
carta _ #	p?44
carta _ addebito	<JgB
carta _ al	_CJ9
carta _ credito	R3a9
carta _ pago	?]X?
carta _ scaduta	8<j8
carta _ termina	UI[@
carta _ transazione	^=M=
carta _ è	A@k7
carta che	aGT;
carta che termina	UI[@
carta come	dHC:
carta de	?]X?
carta de pago	?]X?
carta di	a0_2
carta di credito	R3a9
carta non	=>n2
carta non è	CAg:
carta registrata	_@U9
carta è	JG^@
carte #	Iac"
carte # débitée	kC:5
carte _ #	S;[@
carte _ a	LFa4
carte _ au	cH@D
carte _ débitée	qA31
carte _ en	;9YW
carte _ enregistrée	RIX=
carte _ expirée	;:gA
carte _ le	Gd4<
carte _ non	FGb@
carte _ ou	@KM]
carte _ pas	DJo2
carte _ refusée	68V^
carte _ se	eL<D
carte _ à	kJ7?
carte au	9H_W
carte bancaire	V>a4
carte bancaire #	MH^6
carte bancaire ou	@KM]
carte enregistrée	g5Q,
carte enregistrée a	ZKV9
carte enregistrée expirée	==gB
carte enregistrée le	gB@C
carte expirée	CDd<
carte le	oJ<4
carte le #	oJ<4
carte n'a	FOg<
carte n'a pas	FOg<
carte n'est	JJc=
carte n'est pas	JJc=
carte o	BCCb
carte ou	>J7i
carte présentée	cHA=
carte présentée au	cHA=
carte visa	;>Qa
carte vitale	EGb@
carte vitale non	FGb@
cartella	>mA/
cas	;8YS
cas de	@:XQ
casa	Cd"Q
casa #	=?;l
casa _ #	AALc
casa de	?;@f
case	6R=k
case #	CCKc
case is	Ha?U
casero	@dH6
casero _ perdona	@e@9
cash	L*M^
cash _ #	oKa&
cash _ cheque	7IMa
cash _ the	>E_I
cash _ this	U@h,
cash cheque	;N]W
cash or	:AQa
cash please	?>aC
cash through	EMc=
cash through the	EMc=
casilla	7:Z^
caso _ de	?^T8
caso _ ritardo	JI7e
caso de	DIaJ
caso di	<=ZS
caso di ritardo	JI7e
caso omiso	>]MJ
caso omiso de	?^T8
cassa	M69h
cassa automatica	[La5
cassa malati	S=@^
casse	9HIf
cassiere	ZFQ>
cat	74:o
catastral	=9@m
catastral #	HHGa
categoría	<GTZ
categoría especial	EMZ@
causale	AB?h
causale :	DEBc
caution	<FZX
cauzionale	U;c3
cauzionale :	ZHP=
cauzionale non	EFcC
cauzione	h9Q,
cauzione non	HDg9
cave	?@Bg
cb	^.m%
cb #	a:U;
cb # débitée	fB2@
cb _ débitée	fB2@
cbu	eJ:@
cbu _ en	_K;H
cbu terminada	_K;H
cbu terminada en	_K;H
cc	D@Ac
ce #	=?Hj
ce _ ci	:aY;
ce _ de	IjE4
ce _ est	8_a3
ce _ je	cFB>
ce _ la	HF8h
ce _ le	DD2k
ce _ merci	aHP5
ce _ sera	cJLA
ce _ vous	;Eg?
ce compte	?Kg=
ce contrat	AaAB
ce document	HJ@^
ce délai	CBDb
ce dépannage	N@a8
ce formulaire	KMaA
ce jour	V<ZC
ce mois	<cP5
ce mois ci	:aY;
ce montant	UD@]
ce montant sera	cJLA
ce que	Y@UC
ce titre	DS2g
ceci	Ie<D
ceci _ pas	JY>P
ceci n'est	JY>P
ceci n'est pas	JY>P
cedar	>BBa
ceduto	BCb?
celle	8aJH
celle _ est	IEbE
celle ci	<fQ'
celle ci est	IEbE
cello	d=CE
celui	:Wa;
celui _ #	E^S<
celui du	E^S<
celui du #	E^S<
cemetery	C<Dd
cena sociale	ZFQ>
center	>A?d
centraal	W?U<
centraal beheer	W?U<
central	GF@_
centre	Q78a
centrepay	aBV7
centrepay deduction	YBX?
centro	aD;U
ceramic	>@Df
cero	3p/=
cerrada	@HKb
cerrado	6a:T
certifi	FB=d
certificado	:o=.
certificado _ donativo	AcA9
certificado de	;o40
certificado de donativo	AcA9
certificat	EG>a
certificate	B?K^
cessata	<N[Y
cessato	EAh8
cession	VDf3
cestini	>gF8
cestini pure	>gF8
cet _ d'échéance	KcA@
cet _ de	CU]6
cet appel	CU]6
cet appel de	CU]6
cet avis	EO;[
cet avis d'échéance	KcA@
cette	c^<:
cette _ a	[]==
cette _ annule	JDaC
cette _ est	]Y:>
cette _ la	7fN8
cette _ merci	:aY3
cette _ pour	^H?M
cette _ sera	aIIA
cette _ vous	ZW>@
cette année	Cc9H
cette cotisation	f=@9
cette date	R=YI
cette dernière	UTO<
cette dette	EaF?
cette facture	eXG*
cette facture a	Ac@F
cette facture annule	JDaC
cette facture est	Z]?5
cette facture merci	HCaI
cette licence	UE^<
cette note	Ec9P
cette relance	G7o3
cette somme a	dAEA
cette somme sera	bJK@
cette échéance	TF^:
cfa	FICa
cfdi	)v[%
cfdi _ ante	GaEB
cfdi cancelado	4s=/
cfdi cancelado ante	GaEB
cfdi que	LCd>
ch	<AKf
chair	4@Cf
chambre	65Jb
chambre particulière	;9OZ
chang _ #	AILb
chang on	AILb
chang on #	AILb
chang your	FW@R
change	R5C[
change :	bC@@
change _ amount	DNa@
change the	CNaB
change the amount	DNa@
change to	@MOX
chantier	9g<K
chapa	7?gA
chapel	ECHd
chaque	X49b
chaque mois	dFO1
chara	E@Ga
charg	e9V?
charg #	Ba;R
charg : #	2J@j
charg _ #	]A=V
charg _ :	O:o0
charg _ card	i<^/
charg _ full	[6_8
charg _ mastercard	aKL?
charg _ on	[Ia6
charg _ the	XWN=
charg _ this	aLCJ
charg _ your	Wa<1
charg _ ¤	_@LE
charg at	AEf=
charg at ¤	4IcB
charg by	GJe<
charg courant	5DSb
charg for	4RQT
charg for the	Ia=E
charg in	U6_G
charg in full	a6^;
charg on	La8G
charg on #	iJA;
charg revers	@Rf8
charg the	bMG>
charg to	~42"
charg to mastercard	aKL?
charg to your	dI@>
charg ¤	bB1S
charg ¤ #	bB1S
charge	9a9a
charge #	?3aR
charge # #	>IIa
charge # night	?;[I
charge # ¤	4Mn6
charge :	M?Fa
charge : #	4NN]
charge : zero	kI78
charge : ¤	3@8n
charge _ #	F7Ic
charge _ :	7aHN
charge _ as	BYU>
charge _ been	Eh5>
charge _ cancell	JZT@
charge _ card	[FW@
charge _ de	SJ>X
charge _ has	Kf:A
charge _ hw	IABa
charge _ l'assurance	4Kl7
charge _ la	O?dA
charge _ le	hG8;
charge _ night	?;[I
charge _ not	H?i8
charge _ par	?Km/
charge _ patient	a>Q-
charge _ stand	JDc;
charge _ the	8hB=
charge _ time	Cc<F
charge _ totalité	dF<E
charge _ votre	bH-[
charge _ wk	FZW<
charge _ zero	kI78
charge _ ¤	C6?n
charge account	G@F^
charge and	KDb=
charge cpas	SFY0
charge de	fDQ.
charge de la	bFW/
charge du patient	AKm1
charge en	dF<E
charge en totalité	dF<E
charge for	1TJ[
charge for the	:bGE
charge has	EcE<
charge has been	Eh5>
charge is	;d8O
charge is ¤	@BDd
charge my	FFi0
charge notice has	Lc>D
charge notice hw	IABa
charge notice wk	FZW<
charge of	ICBc
charge of #	HM?b
charge par	H=WQ
charge par l'assurance	4Kl7
charge par le	hG8;
charge par votre	cH.Z
charge refusée	DIAb
charge still	JDc;
charge still stand	JDc;
charge the	TH_6
charge the card	TIa8
charge this	Cc<F
charge this time	Cc<F
charge to	bM:?
charge waiv	BYU>
charge waiv as	BYU>
charge was	B^T8
charge your	aJIL
charge zero	cM=C
charge zero ¤	cM=C
charge ¤	E5La
charge ¤ #	E5La
charge à	gI8<
charge à #	gI8<
chargeback	AId;
charity	;Uf/
charity _ approv	Dc9@
charity care	;Uf/
charity care approv	Dc9@
chat	?@<i
che	PE0k
che _ a	9IFa
che _ con	dHK:
che _ firmato	aNAK
che _ ha	ZAW;
che _ versa	aC@O
che _ è	GD8f
che ci	bG=G
che ha	dH<F
che ha firmato	aNAK
che la	R@F[
che le	cMEA
che resta	4EVW
che resta a	9IFa
che termina	]HP?
che termina con	]HP?
check	L7Qa
check # on	eOM<
check _ #	T>@W
check _ :	[N@T
check _ agreement	XLU>
check _ ending	WKW@
check _ on	nI<5
check _ the	8<ZV
check _ to	8ITY
check account	]LW8
check account on	aMCC
check by	KJBa
check for	?Eg;
check is	??eF
check need	fC;9
check off	XLU>
check off agreement	XLU>
check or	5F^M
check out	@UDW
check payable	CJ=b
check payable to	CJ=b
check to	<CWZ
check to the	@CVW
check up	ZD9X
check up on	aIBA
checkout	dAR7
cheer	T9?_
chemin	:C?k
chequ	O.aN
chequ _ to	@F]L
chequ to	BFAe
cheque	(.~@
cheque _ bank	ZOU:
cheque _ debit	;Ng?
cheque _ it	PEd9
cheque or	@JI^
cheque to	4=_N
cheque with	@KaB
cher	I6Jc
cher _ randonneur	TD[5
cher amis	R?Y@
cher amis randonneur	TD[5
cher parent	:F=i
chez	6=:o
chez _ buraliste	AKDa
chez un	AKCa
chez un buraliste	AKDa
chf #	5N]T
chf # #	=@[L
chf :	?F=h
chf : #	?F=h
chf _ #	7?Ra
chf zero	qB/<
chi	83Jq
chi _ l'addebito	>In4
chi _ la	<HRY
chi ha	+BlM
chi ha l'addebito	@Kf;
chi ha la	?Jf<
chi non	JH3l
chi paga	2HYc
chi è	6DUa
chiamate	:ADh
chiami	FEh6
chiami il	FEi4
chieda	>Fl8
chieda _ rimborso	CKdA
chieda il	CKdA
chieda il rimborso	CKdA
chiede	8>UX
chiede il	>JST
chiedere	:?MX
chiediamo	d_4;
chiedo	>gA7
chiedo niente	>gA7
chien	=M@a
chiesto	aEAB
child	3BGh
child's	:a@P
childcare	XAY>
childcare voucher	YCZ;
chipguthaben	a@c+
chiropody	AB8g
chitarra	W4C[
chiusa	?v4*
chiuso	;X1b
chiuso _ #	ACFe
chiuso il	E?Ea
chiusura	@?bI
chiusura _ pagare	MIa?
chiusura da	MIa?
chiusura da pagare	MIa?
choir	A?Ed
choisissez	CHdA
choos	@?Fa
choose	:K]L
christma	<C@h
church	EFCa
chèqu	Z;:W
chèque	Q5cC
chèque _ #	bBg)
chèque _ déduit	i=<<
chèque _ en	=L@c
chèque _ est	9Jh=
chèque _ l'ordre	5BFa
chèque _ la	GAaD
chèque _ mars	VH[8
chèque _ par	IJg:
chèque _ tip	<Ij5
chèque _ virement	?KFa
chèque de	OBn+
chèque de #	?Hp/
chèque de mars	VH[8
chèque ou	3GNb
chèque ou tip	<Ij5
chèque ou virement	?KFa
chèque prélèvement	BMaB
chèque retourné	EEi4
chèque à	DBCa
chèque à l'ordre	5BFa
chèque énergie	]<V,
chèque énergie déduit	i=<<
ci	=VKY
ci _ ancora	EIh;
ci _ avec	HKa@
ci _ il	?DaN
ci _ la	]6PJ
ci _ un	JMa@
ci _ à	IEaE
ci dessou	A1_N
ci dessu	II<b
ci est	IEbE
ci est à	IEbE
ci ha	UGZ@
ci joint	?=eK
ci joint avec	HKa@
ci pensa	iE::
ci pensa la	iE::
ci risulta	4:aP
ciao	K:>d
ciclo	EH?c
cierra	1?Bp
cierra _ #	>DMc
cierra el	>DMc
cierra el #	>DMc
cierre	5?>l
cinco	<?L_
cinco años	?ASV
cinq	5;K_
cinq ans	:=PX
cinque	N8^A
cinque anni	<7aE
circulación	BGAc
circular	A<@e
cirugía	AJJa
cita	A9aP
cita _ sin	MCe9
cita anulada	LHa=
cita cancelada	MDc>
citation	2h5:
city	W54^
city of	8?Fk
civic	@J>f
civile	C=Dd
cjib	?5bO
cl	BJNa
clabe	?BAh
clabe #	@BJf
claim	O:h>
claim #	;AAj
claim :	dL6S
claim _ #	S?UI
claim _ back	?Kf9
claim _ been	?AYW
claim _ full	a?:F
claim _ medicare	@HSW
claim _ pay	JN^?
claim from medicare	@HSW
claim has	=AeN
claim has been	?AYW
claim in	a?:F
claim in full	a?:F
claim it	?Kf9
claim it back	?Kf9
claim please	JN^?
claim please pay	JN^?
claim the	BLc>
claim was	Xa>A
claim wc	ZGQ?
claim wc #	ZGQ?
claim your	GN_?
claimant	@IAd
clas	&ZLW
clas _ all	=gA7
clas de	=]=K
clas n	=gA7
clas n all	=gA7
clase	Y4[@
class	O=Cd
class _ #	BKMa
class vert	_FG:
classe	7;5t
classé	Gf?8
classé _ suite	Gf?8
classé sans	Gf?8
classé sans suite	Gf?8
classée	Ff>:
classée _ suite	Ff>:
classée sans	Ff>:
classée sans suite	Ff>:
clean	I7Cf
clean #	>JIb
clean _ #	GGBa
clean charge	]MN>
clear	TV?N
clear _ by	ADGa
clear _ the	dH8E
clear by	FcB>
clear the	HCAd
clear this	=ONY
clear this by	AEHa
clearance	HEBb
clerk	9?Ag
clerk _ the	=DBd
cliché	IH@a
cliché _ être	IH@a
cliché peut	IH@a
cliché peut être	IH@a
client	60_^
client #	@DCh
client # #	EIJa
client :	>CL^
client _ #	BHHc
client _ :	GMa@
client con	DGaB
cliente	>@l>
cliente #	@CIg
cliente :	/_0d
cliente : #	5g;@
cliente _ #	1f;D
cliente no	;Oa.
cliente non	_@N7
clienti	08ab
clinic	X46Y
clinique	L=>b
cliënt	@>Bd
cliënte	>>=h
clos	2_VG
clos #	?<Hj
clos # #	FCIa
clos _ #	<:Cn
clos _ account	BhA7
clos _ january	GGLa
clos at	KcG<
clos balance	C^>F
clos the	CaBB
close	6@Fl
club	F>9k
club de	DCFa
club member	XLS:
clínica	U94i
clínica dental	ABHa
clínica santa	@JAa
clôturé	<Ef;
cm	=EKg
cn	EbW0
cn #	EbW0
cn # appli	J?aH
cn _ appli	J?aH
cnd	MH]@
cnd #	MH]@
cnesst	e7O/
co	75<m
coach	@9:m
cobertura	[0ZD
cobra	acI.
cobra el	@BfD
cobra igual	FAf9
cobrado	~.*"
cobrado #	cGS:
cobrado _ banco	aDD@
cobrado _ tarjeta	fK=A
cobrado en	i@+>
cobrado nada	AQY@
cobrado por	j;8=
cobrado por banco	aDD@
cobramo	s;4(
cobramo _ su	j?93
cobramo por	gA:8
cobranza	<B7h
cobrar	9W]6
cobrar esta	Cb>J
cobrar la	?<j<
cobraremo	nA0K
cobraremo el	ZG=U
cobrarle	@aL5
cobrará	ha9,
cobrará _ la	bKA@
cobrará en	bKA@
cobrará en la	bKA@
cobrará nada	FeF6
cobrará por	aEBD
cobro	QkV#
cobro #	a;9N
cobro # #	hDA:
cobro :	P4d4
cobro _ #	Bp2-
cobro _ automático	]EO9
cobro _ de	YD@S
cobro _ el	C7Ua
cobro _ su	g@8J
cobro automático	dHD=
cobro de	Af6O
cobro en	aOGC
cobro no	78_[
cobro por	q/:(
cobro por su	bLD=
cochera	A4Wb
cod	?>@e
code	7@Lh
code #	8PUT
code _ #	>AVZ
code _ the	XG@V
code so	ZL_8
codice	@J=b
codice _ #	;AIn
codice avviso	?<Fe
codice cliente	>A5h
coefficient	7@@o
coeficiente	EDEc
col	=9Bi
colaboradora	:2]Q
colaboradora con	FL=b
cold	ECBb
colectivo	aIQ8
colegiatura	S8WI
colegiatura _ cubre	_H6S
colegio	T=5f
coli	>=UW
colin	E@F^
colle	9=<k
collect	u8Y"
collect #	JF@Z
collect # #	:IBi
collect :	UCW*
collect _ #	gC3B
collect _ amount	@Nf>
collect _ direct	WJT=
collect _ from	TK_;
collect _ on	_D=K
collect _ payment	=O_S
collect _ your	RGd2
collect by	mE78
collect by direct	eL8E
collect from	^?L?
collect from your	@Jb?
collect on	[LX:
collect on #	dND<
collect rent	?F_I
collect this	[Jb4
collect through	YDa0
collect through your	ZNa;
collect your	DKd;
collect your direct	=Lf<
collect ¤	lF;<
collect ¤ #	lF;<
collecte	FNHa
collectif	]C=J
collection	]1PI
collection #	??bB
collection # #	E@d8
collection _ #	[<b4
collection date	fF4=
collection date #	bF<@
collection order	>G8f
collegato	iI::
college	94;n
collegegeld	I6bM
colli	?49k
color	KMe<
colour	bDV6
combustible	O8Bc
come	f;7Q
come _ la	9b@N
come _ of	qFA0
come _ on	:KLg
come _ solito	aHB@
come _ to	aJ@I
come _ you	?JaK
come _ your	aB:I
come _ ¤	?H;h
come al	aHB@
come al solito	aHB@
come back	FCCa
come da	TH>[
come in	?FEc
come off	c:4M
come off your	aB:I
come out	qD>2
come out of	qFA0
come out on	;KMf
come sempre	kGB4
come to	5DMc
come to ¤	@H;h
comedor	T0MR
comedor _ octubre	YIQ?
comedor de	_AY0
comedor de octubre	YIQ?
comercializadora	AA>e
comercializadora de	AA>e
coming	E=<e
comision	9A^I
comisión _ mantenimiento	dEB>
comisión de	aD?I
comisión de mantenimiento	dEB>
comitato	WBY5
comitato genitori	WBY5
comité	C@Ac
commande	:g?P
commande _ avant	Jc??
commande annulée	Jc??
commande annulée avant	Jc??
commande et	@[R>
comme	~F-5
comme _ au	aMH?
comme _ et	Ia>X
comme _ ne	dIE>
comme _ à	eI;?
comme convenu	_I:O
comme convenu au	aMH?
comme d'habitude	rD;-
comment	;HWV
commercial	7dY2
commercial :	Be9@
commercialista	D?Fa
commission	@^=O
commissione	,TaK
commissione per	DFb=
commissioner	DDAe
commissioni	IKe:
committee	2Q]J
committee has	C]>O
communale	@<;g
commune _ le	;Eh:
commune de	96=m
communication	1>Jm
communication _ #	;GGg
communication _ :	EMKa
communication structurée	>E]W
communication structurée :	EMKa
community	>?Ec
como _ los	bLAD
como _ no	KbAE
como _ tarde	=ECe
como garantía	>A7i
como justificante	E>e<
como muy	=ECe
como muy tarde	=ECe
como siempre	qB96
como todo	bLAD
como todo los	bLAD
comp	VDT?
comp carrier	VDT?
compagnia	gBG,
compagnia _ tutela	UDX;
compagnia di	UDX;
compagnia di tutela	UDX;
compagnie	DT?W
compani	IIa?
company	p:D6
company _ pays	^IS?
company account	dLC<
company directly	bD>C
company has	OFY@
company to	p=E,
compare	KK=c
compañía	f<K:
compañía _ seguro	[G=V
compañía de	S@KQ
compañía de seguro	[G=V
compensación	h?Q2
compensada	h?9=
compensado	s8<,
compensado _ el	dB>C
compensado _ su	gJ;E
compensado con	x>+/
compensado con el	dB>C
compensado con su	gJ;E
compensar	?9m3
compensata	hC>;
compensata con	hC>;
compensation	g3N<
compensato	{11*
compensato _ credito	X<T?
compensato _ il	gF5E
compensato _ la	cFD;
compensato con	}1(+
compensato con il	gF5E
compensato con la	cFD;
compensazione	P?]8
compensazione _ il	bC:L
compensazione con	aBP2
compenso	VaG5
compensé	n<=2
compensé _ votre	k@A4
compensé avec	n<=2
compensé avec votre	k@A4
compensée	g?A8
compensée _ vos	c?E>
compensée avec	g?A8
compensée avec vos	c?E>
compilare	?GdA
compilare e	@IcC
complaint	=DXW
complementare	BCh;
complementaria	KCg;
completa	cC?B
completado	A>h4
complete	=@gA
complete the	HKc=
completion	LCh:
completo	1=Og
complément	MCi4
complément _ #	LIe9
compléter	EKbD
componenti	ECHc
comporta	=Dk;
composition	@F?d
compra	S>QP
comprador	>BMZ
comprendre	=U7[
comprensivo	CCFa
compresa	a;5P
compreso	a9LF
compreso _ bolletta	VCY9
compreso nel	bF6M
compreso nella	TJU>
compression	?DFf
compri dans	KKd7
compris	SI@X
comprise	gD1X
comprise dans	iL98
comprobante	1aVF
compromiso	G];Z
compt	:c.K
comptabilité	9k@6
comptable	H^;U
comptant	b?DB
compte :	]E3_
compte : #	bG9Q
compte _ #	dC<M
compte _ ce	GTU>
compte _ créditeur	TY=?
compte _ de	eB:D
compte _ débité	^@N<
compte _ la	OWQ5
compte _ le	dFK=
compte _ notre	b^<:
compte _ pour	?fB8
compte _ prélèvement	<?h6
compte _ taxe	[;9X
compte clôturé	<Ef;
compte de ce	GTU>
compte de la	CXR:
compte de notre	Mc>F
compte de taxe	[;9X
compte des	eE?E
compte débité	lB;5
compte est	G1g1
compte fr	UGZ;
compte fr #	UGZ;
compte le	kI4E
compte le #	kI4E
compte par	hM?C
compte postal	WEY6
compte postal le	cN?F
compte rien	Id?7
compte rien pour	?fB8
compte à	EDd<
compte étant	[X78
compte étant débité	f?<>
compter	?COc
compter _ la	8IWa
compter de	7Ha[
compter de la	8IWa
compter du	VI@Z
compteur	7aEP
comptoir	G>Aa
compulsory	7A9k
comunale	RI?[
comune _ metà	<Jd>
comune _ vicenza	ZFX:
comune copre	>Ic>
comune di	S1=c
comune di vicenza	ZFX:
comune versa	aJ@B
comuni	HGAb
comunica	@I]L
comunica la	@J^H
comunicada	JBg7
comunicazione	D[<R
comunidad	MB>e
comunidad _ de	Bc<K
comunidad _ propietario	a@9P
comunidad de	a:5]
comunidad de propietario	a@9P
comunque	'-~-
común	O;QQ
con	e?ND
con #	e:;H
con # días	GM;c
con # il	aNH@
con _ !	;HFc
con _ #	i4BI
con _ :	/7Qd
con _ a	eCE/
con _ al	iH?7
con _ bancaria	;Kj5
con _ bollettino	-@dT
con _ che	]G<Y
con _ cupón	=LaI
con _ código	DE2k
con _ de	M8I[
con _ del	TbAB
con _ deposito	dH6F
con _ depósito	eI>;
con _ devolución	dA@=
con _ di	AfOH
con _ diretto	:LfJ
con _ documento	<>^Y
con _ domiciliado	<NeE
con _ domiciliazione	,LtG
con _ día	JGb=
con _ días	DJ4k
con _ en	8=R^
con _ factura	9@Ha
con _ fattura	Y?M=
con _ il	YHa8
con _ ingiuntivo	JKe;
con _ io	<MbI
con _ mese	KMaA
con _ n	he0&
con _ o	8Ly)
con _ pago	aJ9P
con _ por	FLc9
con _ que	fF:H
con _ saldo	nB4@
con _ spese	a?@F
con _ sul	OGZ<
con _ suo	iB7>
con _ terminada	eO;I
con addebito	HBe/
con addebito automatico	^M@J
con addebito diretto	>LbJ
con addebito in	cIB=
con addebito sul	OGZ<
con bancomat	aHD?
con bollettino	/Gm<
con bonifico	G?p3
con bonifico del	bHR6
con cargo	YFU/
con cargo a	YFU/
con carta	G9j0
con carta #	^N>I
con carta di	J6_?
con cheque	cEI8
con decreto	JKe;
con decreto ingiuntivo	JKe;
con domiciliación	;Kj5
con domiciliación bancaria	;Kj5
con domiciliazione	MHa3
con el	SW2a
con el código	DE5h
con el depósito	eI>;
con el saldo	cB?D
con este	2<]^
con este cupón	=LaI
con este documento	<>^Y
con f	5?fJ
con f #	5?fJ
con fecha	_>5P
con fecha #	_>5P
con i	VB;Q
con il	W=QK
con il bollettino	-@dT
con il deposito	dH6F
con il suo	iB7>
con l'addebito	BHe7
con l'addebito in	<Ih=
con l'app	7DaS
con l'app io	<MbI
con la	jLC8
con la cuota	OK]8
con la domiciliazione	,LtG
con la fattura	Y?M=
con la que	aN@F
con lectura	@<m5
con lo	RAa:
con lo que	^H?F
con meno	<>o1
con meno de	FEb>
con nota	Zl%2
con nota di	Dt%9
con recibo	=MdE
con recibo domiciliado	=MdE
con reducción	=8Af
con su	[;>a
con su factura	=A?c
con su saldo	gJ;E
con tarjeta #	cKD>
con tarjeta en	=EGa
con tarjeta o	JMr.
con tarjeta por	FLc9
con tarjeta terminada	eO;I
con un	;>dF
con un día	JGb=
concept	5t8,
concepto	8;Cl
concepto :	@GCg
concepto de	HI?a
concert	@EC_
concession	6:6o
condicion	@?;f
condition	37aP
condition de	F?d=
condition général	<C@f
condition of	DGDa
condizioni	L;<f
condizioni economiche	?@Jf
condizioni generali	ECCa
condominiale	aLCF
condominiali	Q>8a
condominio	Q4<b
condominio le	DBEc
condominio non	>Hg>
condominio via	?IIa
condominium	?CGc
condomino	CF;c
condonación	?9p0
condonación de	E<e;
condonada	8o9.
condonada por	Ae=<
condonado	#~C"
condonado _ deuda	DaD<
condonado el	8m47
condonado la	@]N:
condonamo	?RVE
condonamo el	?RVE
condonan	JKd=
condonan los	JKd=
condono	,_p"
conducteur	DI@c
conductor	^9OG
conductor _ paga	jC4?
conductor adicional	AC?d
confermata	B,s1
confiance	ACDa
conforme	:0Ue
conformément	<FIa
conformément au	AI=b
conguaglio _ suo	TEX:
conguaglio spese	E^b0
congé	:D?l
conoscenza	pA.<
consegna	>?[P
conseiller	@B6i
consejería	c6O3
consejería _ la	TDX=
consejería abona	ZGS=
conservancy	=EDd
conservancy charg	=EDd
conservare	-PTY
conservare _ cura	=He;
conservare a	=He;
conservare a cura	=He;
conservare per	;:aV
conservatoire	a><M
conservatory	DD=f
conserve	')aY
conserve _ factura	6:M^
conserve _ parte	>4q0
conserve esta	2-aX
conserve esta factura	6:M^
conserve su	:FYW
conserver	5Uj(
conserver _ pas	Be8D
conserver ne	Ah5C
conserver ne pas	Be8D
conserver par	F@]G
conservez	6>J_
conservi	?;j8
considerare	E_a,
considerarsi	Ha@A
considerarsi _ emessa	Ha@A
considerarsi non	Ha@A
considerarsi non emessa	Ha@A
considérez	E8WQ
consignation	a@I9
consommation	02<s
consorcio	<9Fc
consorzio	CD@a
consorzio _ bonifica	CD@a
consorzio di	CD@a
consorzio di bonifica	CD@a
consta	-6qF
constat	6]^2
constat d'infraction	6]^2
constituye	Gj:5
consular	EGCa
consulta	E]a+
consultation	:2Z[
consumati	9DaP
consumato	>GaE
consumatore	IIcA
consumer	<ADc
consumi	62_P
consumi stimati	=6j7
consumida	GAbJ
consumido	@?UW
consumo	P<@b
consumo #	>HK_
consumo _ :	F;cK
consumo de	Z:4a
consumption	:FBj
contabile	HC:e
contabilidad	Am16
contabilità	>o.2
contable	>qA,
contact	>D]K
contact the	IIa?
contactles	^?f3
contado	b:X1
contador	9c3a
container	B@:h
contant	q@H"
contant _ bedankt	bI>@
contant _ kan	CKe=
contant betalen	CKe=
contant betalen kan	CKe=
contant ontvangen	kE@-
contant voldaan	nD=2
contanti	_6LI
contanti grazie	hI;8
contatore	>@:h
conteggio	>B@f
content	:BGj
contest	JD@a
contestation	4To+
contestation _ acceptée	Ee5A
contestation est	@aV6
contestation est acceptée	Ee5A
contestato	8Gi9
contester	DA@a
contestuale	aG??
contestuale _ contanti	aG??
contestuale in	aG??
contestuale in contanti	aG??
conti	:U=U
continu	Da<O
continue _ pay	DLe=
continue to	DLe=
continue to pay	DLe=
continuou	aBBG
conto	aRT/
conto :	_B0U
conto _ #	qA.D
conto _ :	YJ6T
conto _ addebito	?>d>
conto _ dalla	COaI
conto _ di	YJR=
conto _ il	PC9]
conto _ la	@Dl4
conto _ non	1FMd
conto _ previsto	aHDA
conto _ scadenza	dL??
conto _ è	?JeD
conto canoni	KJa>
conto che	VB_9
conto come	dID<
conto corrente	LCe)
conto corrente il	iLE=
conto del	/DCk
conto della	?>N]
conto e	<KaP
conto estinto	<=g>
conto estinto addebito	?>d>
conto iban	?HcC
conto il	jFI2
conto il #	oG;5
conto it	bJG=
conto it #	bJG=
conto la	;MaP
conto non	<Ep/
conto non è	?JeD
conto partirà	COaI
conto partirà dalla	COaI
conto risparmia	AId>
conto si	GAi8
conto va	?Kd>
conto è	Y]?9
conto è previsto	aHDA
contra	r0?6
contra _ acto	JJAa
contra este	JJAa
contra este acto	JJAa
contra la	@>ZR
contra reembolso	_<L7
contract	K2N_
contract #	CHDb
contract :	IFaD
contract _ #	<<^M
contract _ betaalt	^BO5
contract bestuurder	^BO5
contract bestuurder betaalt	^BO5
contract cancell	KBf;
contract cancell #	KBf;
contractor	>E?f
contractual	HEh8
contraente	:>Cj
contrario	h:.T
contrassegno	a7_2
contrassegno _ dal	g@3=
contrat	IcDK
contrat #	@CIa
contrat # #	@CIa
contrat _ #	a59K
contrat _ le	I<aO
contrat _ n	[>CK
contrat _ résilié	C:]M
contrat de	7ELd
contrat résilié	IeQ7
contrat résilié le	K?aG
contrat sera	D=UT
contrat sera résilié	D=ZO
contrato	23Em
contrato _ #	@IDb
contrato de	ED?a
contrato se	GF=c
contratto	0LKa
contratto _ #	B=@f
contratto _ attivato	FaAB
contratto _ il	DLd?
contratto mai	FaAB
contratto mai attivato	FaAB
contravention	<a<V
contravention est	Bm91
contre	Ua>=
contre #	aDAA
contre _ le	=c@>
contre passée	=c@>
contre passée le	=c@>
contribucion	aKO;
contribuente	;>aY
contribuente :	DECb
contributie	dMCB
contributie #	P@BX
contributie _ #	>[Z:
contributie _ ons	^F@I
contributie _ we	SE[8
contributie bieden	ZFR=
contributie bieden we	ZFR=
contributie van	?]6[
contributie wordt	aLED
contribution	X/:b
contribution _ #	DFFa
contributo	6*_Y
contributo di	;HKc
contribuyente	98]U
controle	?0ZV
controllo	V67T
controparte	m0F3
contrôle	>:Gi
contrôle de	?J^P
convenience	FJc>
conveniencia	:IO]
convenio	:M]L
convenu	[B5V
convenu au	aD?P
convenzionato	eB9D
convenzione	a6d/
convenzione _ salda	bI?@
convenzione diretta	hD9;
convenzione diretta salda	bI?@
conversion	>>Ij
cool _ period	EXY<
cool off	EXY<
cool off period	EXY<
coolabah	@??d
cooperativa	@??e
cop	KG]>
cop #	KG]>
cop # #	EG_?
cop _ #	EG_?
copago	I-x*
copago _ #	O8f1
copago a	:G=e
copago del	=@l3
copago ¤	T@^7
copago ¤ #	T@^7
coperta	r7G,
coperta dal	kD58
coperto	eCH2
copi	<Er2
copi of	BKb?
copia	6ac3
copia _ archivio	Ei5=
copia _ archivo	Ic9@
copia _ cortesia	D7SY
copia _ el	:ZQ;
copia _ factura	H8g=
copia _ fattura	DAj0
copia _ il	1ZS/
copia _ la	2W@]
copia _ su	Ig2D
copia conforme	F:Na
copia de	D3r1
copia de factura	H8g=
copia de la	FDaC
copia del	8EbK
copia della	?AQX
copia della fattura	CDi3
copia di	D5[T
copia di cortesia	D7SY
copia fattura	E?c@
copia para	7s;1
copia para archivo	Ic9@
copia para el	:ZQ;
copia para su	Ig2D
copia per	*p@6
copia per archivio	Ei5=
copia per il	1ZS/
copia per la	>ACb
copie	;an%
copie _ au	>cI=
copie _ notre	C:g<
copie _ vos	>cX1
copie _ à	KIf;
copie de	83lC
copie de notre	C:g<
copie envoyée	KIf;
copie envoyée à	KIf;
copie pour	Sh.:
copie pour vos	Ff:=
copre	d/a*
copre _ #	7Im4
copre il	6En6
copre il #	BJd<
copropriétair	FH?a
copropriété	@AJb
copy	?rT)
copy _ as	GGh5
copy _ not	?aFD
copy _ our	KGa?
copy _ payment	EEe;
copy bill	HLh8
copy bill as	HLh8
copy do	?aFD
copy do not	?aFD
copy invoice	@4XP
copy invoice payment	EEe;
copy of	C<p4
copy of our	KGa?
copy of the	KKaB
cordiali	<@Ge
cordiali saluti	>BHc
core	R>K[
cork	B?De
corn	:KMf
corner	?AEe
corona	><<f
corp	DDHa
corporate	@@UZ
corporation	>EHe
corre	)ViE
corre _ cuenta	?Ke>
corre _ su	/GpA
corre de	/Eq>
corre de su	0FoB
corre por	>KaL
corre por cuenta	AMb?
correct	5Nk%
correct invoice	6Bk*
correctie	:>p1
correction	CFMc
corrente	LCe)
corrente _ #	mJ@<
corrente il	iLE=
corrente il #	iLE=
correo	<8cH
correspondant	NKa@
corresponde	:f8H
corriere	a9b.
corrispettivo	a>c&
corsa	^BK?
corso	_L1O
corso _ nuoto	Zd?6
corso di	X]9I
corso di nuoto	Zd?6
corte	D:QX
corte _ suministro	GHc?
corte de suministro	GHc?
cortesia	D7SY
cortesia _ #	KA=b
cortesia _ di	J?b>
cortesia _ fattura	GFbB
cortesia della	GFbB
cortesia della fattura	GFbB
cortesia priva	J?b>
cortesia priva di	J?b>
cosa	9;Gg
cost	P+K]
cost _ be	c<H>
cost _ the	WM?W
cost _ this	WJY=
cost _ ¤	_D;I
cost of	W?WF
cost of this	WJY=
cost of ¤	[G@I
cost ¤	.DGj
cost ¤ #	.DGj
costa	Q=:[
coste	ZWP.
costi _ disattivazione	GHaF
costi di disattivazione	GHaF
costituisce	Jg==
costituisce fattura	Me@B
costo	k+]2
costo _ gestione	J?d?
costo di	J?d?
costo di gestione	J?d?
costume	DC9h
così	Kc4I
cotisation	8bGO
cotisation #	K/SY
cotisation # ¤	ZBa7
cotisation _ #	A;Pb
cotisation _ :	EB=d
cotisation _ plus	:GfE
cotisation _ prélevée	jH;=
cotisation _ sur	gE:A
cotisation _ un	@]BU
cotisation _ ¤	ZBa7
cotisation annuelle	9>U_
cotisation est	ZGY8
cotisation est prélevée	cK@C
cotisation n'est	:GfE
cotisation n'est plus	:GfE
cotisation précomptée	gE:A
cotisation précomptée sur	gE:A
cottag	CFFa
cottage	A>?k
coulance	9p06
coulance _ in	Bc?B
coulance niet	Bc?B
coulance niet in	Bc?B
could	5EkG
could _ be	;Hh>
could _ drop	DLf;
could _ transfer	HHaB
could not	9Gl8
could not be	;Hh=
could you drop	DLf;
could you transfer	HHaB
couldn't	9CS[
couldn't _ the	=Lg=
couldn't _ your	JJAa
couldn't charge	;HTT
couldn't charge the	=Lg=
couleur	a<NA
council _ #	8c@C
council _ :	A]<K
council _ bill	@PCV
council _ the	aF:O
council meet	WJY=
council on	>eC>
council on #	>eC>
council pays	UJf0
council tax	>FP[
council tax #	FAJd
council tax :	A]<K
council tax bill	@PCV
count	?[?[
county	W1D[
county _ service	aEX4
county court	EKDa
county music	aEX4
county music service	aEX4
county treasurer	AABh
coupe	^>O:
coupe la	5FbM
coupon	;A:o
coupon à	<MJ]
cour	?@P_
cour _ #	=F?j
cour _ :	C<c@
cour _ de	g@6A
cour _ la	>Ac@
cour _ à	?Gj7
cour annulé	K?f8
cour d'année	A;]I
cour d'année :	C<c@
courant	E7Fg
couronne	<?@i
courrier	=QXL
course	7MHb
course _ week	JMa@
course _ ¤	EFBa
course after	JMa@
course after week	JMa@
course fee	CC>d
court	=QA^
court _ #	0iDA
court at	@F?d
court book	F<cA
court management	FHDa
court may	>KWP
courtesy	CiF5
couvert	W7IO
couvert que	5Fj:
couverture	BCBb
couvre	k3D3
couvre _ la	YDT:
couvre _ totalité	dE:G
couvre la	dE:G
couvre la totalité	dE:G
cove	FCHa
cover	_7VG
cover _ #	CLaF
cover _ bill	aCDB
cover _ invoice	c@C@
cover _ of	=NK]
cover _ service	GKaA
cover _ you	@IZK
cover _ your	TGa6
cover by	_CY7
cover by the	aJR>
cover by your	WIa1
cover has	EMbA
cover the	DJj6
cover this	i5?E
cover this bill	aCDB
cover this invoice	c@C@
cover this service	GKaA
cover ¤	INb>
cover ¤ #	INb>
coverage	=GRX
coût	@<L[
cpam	cBH7
cpam _ rhône	cBH7
cpam du	cBH7
cpam du rhône	cBH7
cpas	i/O1
cpas de	hB;:
cpas n'intervient	@?f:
cr	*<aZ
credit #	@P:X
credit :	3mM8
credit : ¤	<l,J
credit ?	IJh7
credit _ #	5.mG
credit _ :	LMc>
credit _ account	^PG9
credit _ and	KKd;
credit _ cn	?YY9
credit _ cover	aCDB
credit _ for	JJc,
credit _ full	5n4=
credit _ statement	A9?d
credit _ you	_>R=
credit _ your	O?g3
credit _ zero	7?j<
credit _ ¤	Hi;E
credit agreement	MMaE
credit appli	LMc>
credit appli :	LMc>
credit balance	a@O=
credit by	=ZAW
credit card	N/Ca
credit card statement	A9?d
credit in	5n4=
credit in full	5n4=
credit limit	@;8i
credit memo	0r5/
credit note	9{H"
credit note cn	?YY9
credit of	C?l4
credit of ¤	C?l4
credit on	i6?;
credit on your	aDBG
credit request	L>d<
credit so	d8@F
credit to	9Dl<
credit to your	9Eo5
credit union	989i
credit you	^D;Z
credit ¤	:3r8
credit ¤ #	IMe;
creditcard	e&m%
creditcard #	c:b.
creditcard # belast	gB4;
creditcard # geweigerd	<Dc>
creditcard # verlopen	;Ec>
creditcard _ belast	gB4;
creditcard _ geweigerd	9@g;
creditcard _ op	ZDS;
creditcard _ u	TET=
creditcard _ verlopen	6Cg<
creditcard die	Z@P9
creditcard die u	TET=
creditcard eindigend	ZDS:
creditcard eindigend op	ZDS:
creditcard is	:?n4
creditcard is geweigerd	EEa@
creditcard is verlopen	AJaE
crediter	6ih%
crediter van	:jT,
creditfactuur	+|0%
crediti	4.h?
creditnota	(|e"
creditnota #	9_]6
creditnota # #	:j(;
creditnota _ #	7kQ3
creditnota _ factuur	Hf<:
creditnota _ het	EaAC
creditnota _ ¤	F>c>
creditnota bij	Hf<:
creditnota bij factuur	Hf<:
creditnota voor	EaAC
creditnota voor het	EaAC
creditnota's	:5m4
credito	Sic"
credito #	^=T@
credito _ #	%^r#
credito _ :	aIBG
credito _ a	>@n0
credito _ al	E@N[
credito _ esaurito	=<e@
credito _ il	Di97
credito _ insufficiente	??dC
credito _ o	:KfC
credito _ restano	C<bE
credito _ stata	BEaB
credito _ storno	L_>J
credito a	La<I
credito a storno	L_>J
credito dell'app	^BK?
credito della	e=A;
credito di	9]N>
credito iva	_@JF
credito n	GFaD
credito n #	GFaD
credito non	T>a<
credito per	CGa4
credito prepagato	Y8[;
credito prepagato esaurito	=<e@
credito residuo	WFa8
credito restano	=Ee@
credito stralciato	0r,2
credito telefonico	R=XD
credito è	BEaB
credito è stata	BEaB
creditor	[C8S
creditore	6GW_
creek	>;Ci
crete	>>;i
crew	EEHa
crime	IHFa
crime commissioner	IHFa
cristalli	]:S5
cristalli :	]:S5
croisé	D2La
cros	B?De
cross	?ADa
crou	D;f=
crown	3L9r
crown _ #	>DLf
crèche	c*HI
créance	2|5*
créance _ le	Pd=8
créance abandonnée	AhB9
créancier	a?FI
créancier hypothécaire	dEK-
crédit	KgS1
crédit #	Ch@8
crédit # #	GaH@
crédit _ #	EdE<
crédit de	cDC;
créditeur	QWM8
crédito	LaO9
crédito #	:Z=R
crédito # #	:Z=R
crédito _ #	XZ3G
crédito _ :	kF47
crédito _ aplicada	I?aF
crédito _ el	Gc;D
crédito aplicada	H8gH
crédito parcial	I?aF
crédito parcial aplicada	I?aF
crédito por	>VX;
crédito por el	Gc;D
créditée	8j48
cse	gDI3
ct	QC<a
cta	S<4]
cta _ #	eG8B
cualquier	26Qb
cualquier cajero	IM?a
cualquier oficina	HMaD
cualquier oxxo	HI@^
cuando	45lD
cuando _ la	LF^<
cuando presente	6HgC
cuando pueda	ICj4
cuanto	?Gf<
cuanto recibamo	?Gf<
cuatro	CF=d
cuatro años	DF=b
cubierta	:?h=
cubierta _ la	<?f>
cubierta por	<?f>
cubierta por la	<?f>
cubierto	_7MB
cubierto _ #	Y=IL
cubierto al	_?K=
cubierto al #	_?K=
cubre	P+dC
cubre #	5Em7
cubre # ¤	5Em7
cubre _ #	7J^N
cubre _ el	hM=<
cubre _ factura	aJ>K
cubre _ importe	eA<@
cubre _ una	CBg>
cubre _ ¤	5Em7
cubre el	d9I>
cubre el importe	eA<@
cubre esta	d4P2
cubre este	@Dd<
cubre hasta	XM[>
cubre la	2>eM
cubre su	LG9]
cubren	HJa=
cubrir	=@f?
cuenta	a<OF
cuenta # #	:DDi
cuenta # :	ZHV.
cuenta :	L8QO
cuenta : #	VG4Z
cuenta _ #	g@BC
cuenta _ :	VAS<
cuenta _ a	kB<5
cuenta _ aviso	FAo1
cuenta _ con	?@aO
cuenta _ en	dMA@
cuenta _ factura	DaO=
cuenta _ no	<Sg)
cuenta _ partir	gO;H
cuenta _ su	=8m4
cuenta _ usted	ANe:
cuenta a	gO;H
cuenta a partir	gO;H
cuenta bancaria	aN@D
cuenta cancelada	>4Ta
cuenta cancelada no	NAe:
cuenta corriente	YL=R
cuenta de	H6J^
cuenta de los	aMCA
cuenta del	T>i,
cuenta el	dBO7
cuenta el #	aGQ/
cuenta es	ZG8Q
cuenta es #	ZG8Q
cuenta esta	HX<]
cuenta este	B@n1
cuenta este aviso	FAo1
cuenta habitual	aHA>
cuenta la	aBQ@
cuenta que	UH;W
cuenta ya	H_I;
cuenta ya no	H_I;
cuesta	=@7l
cui	;FaS
cuneo	ALNa
cuneo #	ALNa
cuneo # gennaio	ALNa
cuneo _ gennaio	ALNa
cuota #	X+LQ
cuota # #	mA81
cuota # de	a:[=
cuota :	3S4e
cuota _ #	jD=F
cuota _ de	k6L9
cuota _ el	?KXT
cuota _ en	bAK:
cuota _ este	SVN=
cuota _ la	M@a;
cuota _ no	CBe?
cuota _ se	[Y>@
cuota _ socio	bX>8
cuota de	dDM?
cuota de este	SVN=
cuota de socio	gAB:
cuota domiciliada	GJaB
cuota en	7Hl8
cuota fija	O?WN
cuota fija de	aL@E
cuota pendiente	E9U]
cuota por	;EfB
cuota se	bMAB
cupón	S0VQ
cura	Y8PL
current	K7Ec
current account	aJI<
current charg	;GFg
currently	7DYY
currently _ by	>FhB
currently pay	>FhB
currently pay by	>FhB
curso _ paga	KHa;
curso lo	KHa;
curso lo paga	KHa;
cursu	[:QI
custom	;S;a
customer #	><Fi
customer :	A>WU
customer _ #	4e7J
customer _ be	<McD
customer _ direct	;GUV
customer no	a@DM
customer on	=Em2
customer will	<McD
customer will be	<McD
cut	T=?Y
cut _ remov	E@Dc
cut and	X>?S
cut and remov	E@Dc
cut off	>IBf
cv	ECHc
cylinder	B?Da
cylindre	=:=l
código	6<RX
código _ barra	>DRT
código de	>DQV
código de barra	>DRT
cómo	@CEg
d	^H#a
d #	D]4N
d # #	Kd9=
d _ #	Ea6J
d d	]b76
d d #	Jb7A
d'abord	2EW[
d'abord le	?MdD
d'accè	DD<e
d'achat	RKX;
d'achat déduit	RKX;
d'acqua	dD??
d'aide	>GWT
d'allocation	=AP]
d'annulation	@6r,
d'annulation :	HBfB
d'annulation : #	HBfB
d'annulation _ #	HBfB
d'année	=;aK
d'année :	C<c@
d'approvisionner	iC=:
d'approvisionner _ compte	iC=:
d'approvisionner votre	iC=:
d'approvisionner votre compte	iC=:
d'aprè	D5]S
d'assurance	<D8g
d'auteur	YG]:
d'autore	^Bb5
d'avoir	6k@.
d'avril	aHBA
d'eau	Bd>A
d'entrée	EDCc
d'envoi	AGFc
d'escompte	?>2l
d'escompte _ paiement	HE<d
d'escompte pour	HE<d
d'escompte pour paiement	HE<d
d'essai	=nI+
d'habitation	DECa
d'habitude	iD7H
d'honneur	>n=.
d'ici	7B5q
d'ici _ #	7B6p
d'ici au	?JAd
d'ici au #	?JAd
d'ici le	>D<h
d'ici le #	>D<h
d'imposta	S:e5
d'impôt	?a3[
d'information	X[?<
d'infraction	6]^2
d'inscription	_XP,
d'office	hBM/
d'ordur	YIM@
d'ordur ménagèr	YIM@
d'un	,GZX
d'un _ total	?cBD
d'un _ à	IA7g
d'un avoir	AJd6
d'un dégrèvement	@aGH
d'un dégrèvement total	@aGH
d'une	>@bI
d'une _ de	INaB
d'échéance	0J]N
d'œuvre	ED@e
da	JP]?
da #	Y?PG
da :	hH?9
da _ #	B<Dg
da _ :	a7Y=
da _ a	=8aM
da _ al	.Aq4
da _ entro	?BRW
da _ erste	ZBW<
da _ firmato	OH[?
da _ il	o:87
da _ in	<W^9
da _ la	9@XX
da _ non	F_;S
da _ per	<;aM
da _ uns	iF7F
da _ ¤	UCc0
da approvare	:aT6
da approvare in	D]R9
da bollo	GDBa
da compilare	?GdA
da compilare e	@IcC
da conservare	4Ta3
da conservare a	=He;
da considerarsi	Ha@A
da considerarsi non	Ha@A
da der	HFc=
da die	ZBW<
da die erste	ZBW<
da gennaio	=De?
da lei	^AW3
da marzo	GJ@_
da ottobre	:Jg<
da pagare	<Ki<
da pagare #	=AOX
da pagare :	b7a%
da pagare entro	DC=h
da pagare ¤	_CP7
da parte	mE7@
da paypal	cH=B
da presentare	CAj5
da restituire	EIaC
da restituire firmato	EIaC
da saldare	.8p;
da sie	iF7F
da sie uns	iF7F
da sola	f<6?
da solo	gH6N
da solo e	aJ@S
da solo il	aM@J
da un	=GYV
da versare	6TPV
da versare entro	HJCa
da versare ¤	9Fn7
da ¤	EHAa
da ¤ #	EHAa
daan	Y>?a
daarna	0<aS
daarna _ bij	ALdA
daarna _ uw	:JOY
daarom	07X^
daarom _ u	;>R[
daarom niet	;Cg<
daarom ontvangt	=@h:
daarom ontvangt u	=@h:
daarvan	;:1q
daarvoor	;<ZS
daarvoor een	B=aM
dach	@@Bc
dad	AHg;
dada	Ej;7
dada _ baja	Ej;7
dada de	Ej;7
dada de baja	Ej;7
dado	9WW@
dado _ baja	>YQB
dado de	<YT>
dado de baja	>YQB
dafür	a;*f
dag	F=RT
dag nadat	ILAa
dag van	=IaE
dagen	@AId
dagen _ de	>H^G
dagen _ u	JFaC
dagen na de	JJf<
daghospitaal	>DKf
daghospitaal #	>DKf
dagli	aAAG
dagteken	8>;u
dagteken :	=LGe
dagteken : #	=LGe
dagteken _ #	<KGg
daher	:Oo%
daher _ sie	@EaB
daher an	@EaB
daher an sie	@EaB
daher direkt	8Gg@
dahin	A?RW
dahin _ sie	KMl5
dai	c<2Z
dai _ sociali	dB?<
dai servizi	dB?<
dai servizi sociali	dB?<
daily	Q@:Z
dal	mK>>
dal #	)>=y
dal # #	CJEa
dal # gennaio	?J@g
dal _ #	CJEa
dal _ :	)FlN
dal _ al	<HR]
dal _ cauzionale	l;1=
dal _ che	dA;H
dal _ conto	k@J2
dal _ credito	lA9G
dal _ da	_X:=
dal _ dei	eFM7
dal _ del	?JaI
dal _ della	SD/e
dal _ di	jJH7
dal _ gennaio	?J@g
dal _ prepagato	aE=C
dal _ spese	cJ=C
dal borsellino	fD=9
dal cliente	REi9
dal comune	Oc/9
dal comune di	]G=P
dal conto	Y?a3
dal contributo	[Ba7
dal corriere	g@3=
dal credito	jA49
dal credito prepagato	aE=C
dal datore	cF>@
dal datore di	cF>@
dal deposito	l;1=
dal deposito cauzionale	l;1=
dal giudice	A]T;
dal giudice di	A]T;
dal mese	?ADb
dal ricevimento della	HK5h
dal suo	sB1<
dal suo conto	kE7?
dal suo credito	bIAL
dal tuo	iE=A
dalen	a>>Y
dall'addebito	7Hj4
dall'app	HE@a
dall'area	>Fd?
dall'assicurazione	e>M5
dall'assicurazione _ controparte	fA?9
dall'azienda	W>^4
dall'inquilino	D@g8
dalla	fMR.
dalla _ #	@k<9
dalla _ bolletta	>IaK
dalla _ carta	XH[8
dalla _ che	aNH@
dalla _ del	bIS?
dalla _ di	AMaL
dalla _ fattura	9>k?
dalla _ il	AM=c
dalla _ n	<nC-
dalla _ pensione	aJ?E
dalla _ per	cI:D
dalla _ rata	>Lf=
dalla banca	?AO_
dalla bolletta	<cU3
dalla bolletta n	?fD7
dalla caparra	f;@@
dalla carta	rC70
dalla carta che	aNH@
dalla cauzione	k?79
dalla compagnia	TLP<
dalla fattura	An>3
dalla fattura #	De@>
dalla fattura n	GeI8
dalla n	FaD@
dalla n #	FaD@
dalla pensione	a<O8
dalla polizza	aDU9
dalla prossima	2Go?
dalla prossima bolletta	>IaK
dalla prossima rata	?Ld>
dalla rata	>Kg>
dalla scadenza	=DNX
dalla sua pensione	aJ?E
dalla tua	XH[8
dalla tua carta	XH[8
dalle	AG?e
dallo	VjG%
dallo sdi	HN]>
dallo studio	Io:)
damage	9FUZ
damit	[b8<
damit ist	d:G;
damo	Ab8G
dan	+2Sl
dan _ #	;HIb
dan _ de	:BI]
dan _ een	IK<c
dan _ het	7HYT
dan _ ik	BF?b
dan _ u	C;[Q
dan _ uw	HH;c
dan _ zelf	@G<e
dan blijft	CFe=
dan een	;LI^
dan hoeft u	BKb@
dan in	FLaB
dan is	=Mg?
dan kunt	H>ZP
dan kunt u	H>ZP
dan niet	@B9h
dan schrijven	FMa>
dan schrijven wij	HM_?
dan voor	WGU=
dan wordt	=KN[
dan wordt het	?MSX
danach	Q2>e
danach _ wir	<DZU
danach bei	IIe:
daniel	@ACh
dank	c:S7
dank !	9COc
dank :	0Jn6
dank : #	0Jn6
dank _ #	0Jn6
dank _ ihren	BGFa
dank _ wel	ZKU3
dank für	@GDb
dank für ihren	BGFa
dank u wel	ZKU3
danke	W@MN
danken	::aK
danken für	;;^H
dankend	Y7k6
dankend _ #	jIH3
dankend _ :	5Hc^
dankend _ bar	xHE%
dankend erhalten	Q9m=
dankend erhalten #	jIH3
dankend erhalten :	5Hc^
dann	=-Wa
dann _ sie	PEk2
dann _ wir	<CfJ
dann versäumen	EJcA
dann versäumen sie	EJcA
danno	c</[
dans _ cahier	<EOY
dans _ mensualité	aML8
dans _ mois	KHc<
dans _ à	a=W8
dans le	7?RZ
dans le cahier	<EOY
dans le mois	KHc<
dans les	@XBa
dans les délai	HZS7
dans un	LM>b
dans un délai	MM@a
dans vos	^LK=
dar	9Bn<
dar _ baja	?CgB
dar de	?CgB
dar de baja	?CgB
darf	FJb>
darse	M@NU
darse _ baja	M@NU
darse de	M@NU
darse de baja	M@NU
dará	HFf;
dará _ a	JFf9
dará lugar	JFf9
dará lugar a	JFf9
das	U@EX
das _ #	:><j
das _ bis	AL7h
das _ die	=FWU
das _ entfällt	Ff?9
das _ für	Sb8C
das _ geht	dID>
das _ hat	:Dh<
das _ in	S@FV
das _ ist	:j3D
das _ jahr	4B[N
das _ lastschriftverfahren	CGa>
das _ mit	FNd:
das _ nicht	@H>d
das _ rechnet	kG;7
das _ wird	L^U5
das _ wurde	:dR3
das _ zahlt	=Le=
das _ übernimmt	WH^9
das _ überweist	_KM<
das bequeme	CGa>
das bequeme lastschriftverfahren	CGa>
das essensgeld	eFD?
das finanzamt	aYC:
das geld	d43P
das geld nicht	CF<c
das jahr	HBAb
das jobcenter	f6V7
das jobcenter zahlt	=Le=
das jobcenter überweist	_KM<
das jugendamt	^=PE
das jugendamt übernimmt	YHX=
das krankenhau	@EXO
das lastschriftmandat	:Gp2
das original	>1j:
das sepa	FMh3
das startgeld	BbZ2
das verfahren	9bU<
das verfahren ist	C]?N
das verwarnungsgeld	BXX@
das wasser	NNb?
dass	43Oe
dass sie	J@3j
dat	K-5r
dat _ #	DLBa
dat _ de	5@^P
dat _ op	cBR>
dat _ zo	^E@G
dat bedrag	?N]N
dat er	eKB<
dat er op	eKB<
dat kan	BL=b
dat u	<6YU
dat u de	;CcD
dat wij	^DT<
data	S=E[
data #	ZWL=
data # #	]ZK6
data _ emissione	<CaJ
data addebito	cIH>
data addebito #	cIH>
data di	_@^<
data di emissione	<CaJ
data fattura	AEEb
datant	CU]6
datant _ le	CU]6
date	HBKf
date # january	DMOa
date _ :	:EAm
date _ facturation	@MCf
date _ issue	DMMa
date _ jan	<MJe
date _ january	DMOa
date _ payment	FGAc
date _ prélèvement	qL90
date _ service	?C]J
date _ this	IM?d
date and	HN@a
date d'envoi	AGFc
date d'échéance	=Gd@
date de	d=<I
date de facturation	@MCf
date de prélèvement	qL90
date for	CCAg
date for payment	GGCa
date of	9DT_
date of issue	DMMa
date of service	?C]J
date on	GH=d
date shown	VH^;
date with	=Mc>
dated	1aQ@
dated #	2fK<
dated # june	H_>G
dated # march	NGaC
dated _ #	JEDa
dated _ june	H_>G
dated _ march	NGaC
dated chequ	JJa?
dater _ signer	ANcF
dater et	ANcF
dater et signer	ANcF
dati	=>6j
dato	2[Aa
datore	d@I;
datore _ lavoro	d@I;
datore di	d@I;
datore di lavoro	d@I;
datum	0@VZ
datum #	DHKa
datum :	AEAc
datum : #	?GCi
datum _ #	;DBm
datum _ :	?Fj:
datum unterschrift	CCe=
datum vystavení	CDEc
dauerauftrag	e)j(
dauerauftrag _ noch	EFg8
dauerauftrag ist	a?HB
dauerauftrag läuft	EFg8
dauerauftrag läuft noch	EFg8
dauerfreigabe	eF7B
dauerfreigabe _ ebill	fM>B
dauerfreigabe aktiv	aG?E
daughter	57?q
daughter _ director	<CFd
daughter funeral	<CFd
daughter funeral director	<CFd
davon	<?RX
davon unberührt	IMh:
dawn	HDHa
day	BFGd
day #	AJFa
day _ march	FMGa
day _ off	FaQ>
day _ receive	IKe<
day _ the	EJDa
day _ ¤	GIAc
day charg	D?>d
day cool	FaQ>
day cool off	FaQ>
day for	DJFc
day of	HMFa
days	=MQZ
days #	BDFe
days :	HMIa
days _ #	@A>o
days _ :	HLGa
days _ on	=Jh9
days _ the	D@bH
days after	dD0K
days ahead	FCDb
days and	Da[7
days at	KJCa
days before	FIe?
days i	LMAa
days in	KF7j
days net	BM;g
days of	HDAh
days of the	ML2m
days please	EDaC
days so	JJEa
days the	PMaA
daño	HOh6
dbc	>CJh
dbc zorgproduct	>CJh
dd	z9i"
dd #	m@Y,
dd # #	fB^/
dd _ #	o?Y(
dd _ date	gK<;
dd _ refer	=HaC
dd _ unpaid	ALc=
dd collection	gK<;
dd collection date	gK<;
dd mandate	aEBD
dd on	eFa0
dd ref	_IR=
dd ref #	_IR=
dd return	:Ji;
dd return unpaid	ALc=
de # #	c=8E
de # %	::XU
de # :	/K5t
de # a	CI8k
de # ab	cND<
de # abgebucht	eN?G
de # de	YV4S
de # e	gGJ9
de # euro	_K@P
de # f	CMaB
de # h	D;]L
de # mois	?LCc
de # personn	CGFa
de # se	9LbG
de # zzz	B=h6
de :	<D5m
de _ !	8ZPP
de _ #	XG6^
de _ %	::XU
de _ :	PDd=
de _ ;	a<JI
de _ ?	@DBc
de _ ab	cND<
de _ abgebucht	eN?G
de _ abonnement	EIh7
de _ af	O:g9
de _ al	S99[
de _ annulé	BjT%
de _ aplicada	H8gH
de _ art	bC;M
de _ aseguradora	IG3g
de _ así	@UZA
de _ au	8]ML
de _ aviso	A?bD
de _ avoir	_?HM
de _ banco	aGO=
de _ banque	FId?
de _ belastingen	AaE=
de _ betaald	_LP4
de _ betaalt	_=Y0
de _ betal	8K_]
de _ betalen	H4bL
de _ bijdrage	U@MP
de _ binnen	@JPU
de _ blijft	=5ZN
de _ cargaremo	BHa@
de _ carte	aC7T
de _ casa	5c?C
de _ celle	L?bJ
de _ cette	Ca:Z
de _ code	?FL[
de _ commande	aY>D
de _ commune	Ah8A
de _ compañía	WH;Z
de _ compte	iGN3
de _ comunidad	?ZNP
de _ con	]5EV
de _ confiance	ACDa
de _ consommation	?JH^
de _ contributie	ZFR=
de _ cotisation	S9FT
de _ cubre	gEC;
de _ cuenta	OMa9
de _ cuota	O1XP
de _ daarvan	=;8h
de _ dag	FNbB
de _ dan	?Hh;
de _ dekt	?Hf<
de _ del	+1aY
de _ derecho	a@BC
de _ descontado	iC=6
de _ dette	>_BP
de _ deuda	@>bK
de _ die	l97F
de _ directo	>KaI
de _ domiciliación	HLk9
de _ dossier	@IOZ
de _ dus	CIe>
de _ días	?EXN
de _ e	gGI;
de _ el	(XYV
de _ en	7[Ea
de _ enfant	aM?G
de _ entidad	E@^L
de _ es	=9a^
de _ especial	EMZ@
de _ est	<Tg(
de _ esta	>:m3
de _ estimado	I<h?
de _ et	F>=g
de _ euro	_K@P
de _ exercice	GACb
de _ f	CMaB
de _ factura	HcY"
de _ facture	,MfM
de _ familia	8Ki?
de _ famille	2Km@
de _ fianza	r:70
de _ firma	>Kk6
de _ gaat	XCX9
de _ geen	7Wa8
de _ ging	Ic<E
de _ gracia	9KeC
de _ gracieuse	F=f>
de _ h	D;]L
de _ hacerlo	EF?d
de _ halen	bKEA
de _ hebben	?<e=
de _ heeft	a<AW
de _ helaa	H:^L
de _ het	4>gH
de _ hora	JHd:
de _ importe	FaAG
de _ incasso	@CfB
de _ int	hK@4
de _ is	?YVH
de _ kan	JLg9
de _ komt	5WaG
de _ krijgt	b4V0
de _ kunt	K7gG
de _ la	O,Pa
de _ laat	5h=<
de _ le	X:LS
de _ les	@CAd
de _ loi	JJCa
de _ los	L@XP
de _ maand	IHaA
de _ mag	A;m2
de _ matrícula	[CX>
de _ merci	QJZ=
de _ mese	CNEa
de _ mutuelle	aE3L
de _ n	3HaS
de _ naar	[E@P
de _ nadat	ILAa
de _ ne	6aa5
de _ neemt	^G>L
de _ ni	C@?b
de _ niet	4aPK
de _ non	<EdF
de _ nota	E?e@
de _ note	<;S[
de _ notification	G?_F
de _ nómina	_AR9
de _ o	aG;O
de _ offert	8cb4
de _ om	FEAa
de _ op	VJ4^
de _ ou	GLc>
de _ over	=eB:
de _ paga	kF:5
de _ parcial	I?aF
de _ part	Z:OL
de _ payant	9Ff@
de _ payer	=ASW
de _ pendiente	A_Q0
de _ pensión	v?8(
de _ personn	CGFa
de _ piso	EIb<
de _ plaza	:JaI
de _ por	?bII
de _ pour	6?Ta
de _ prochaine	:KhB
de _ précédente	=EcA
de _ présentation	GQZ8
de _ présente	6YGZ
de _ póliza	GRf1
de _ que	a1T<
de _ recibo	BGaF
de _ regularizar	IJf:
de _ reken	WNa;
de _ renta	>Z8Y
de _ reste	DDaL
de _ ribera	[L@Q
de _ règlement	>AVZ
de _ saldo	hBD5
de _ sanción	[GL?
de _ sans	Lf><
de _ schort	JIi3
de _ schrijven	RF_9
de _ schuld	F^S7
de _ scolaire	CGEa
de _ se	URU<
de _ seguro	PI;a
de _ servicekosten	Ea<@
de _ será	aME=
de _ si	A0eC
de _ sin	Fo62
de _ somme	>XHQ
de _ sont	bA<W
de _ sous	KKd=
de _ su	FJ@a
de _ succession	GBb3
de _ sur	27hR
de _ tarjeta	G<LW
de _ tasa	@cE<
de _ te	bE=J
de _ termijn	Y:f1
de _ terug	=>gA
de _ terugvragen	JKf9
de _ tot	IDi7
de _ transferencia	7H_O
de _ tussen	CHb?
de _ u	aA:T
de _ uit	e>8L
de _ un	aGI6
de _ va	nB52
de _ vergoedt	I?b4
de _ verschuldigd	I@c?
de _ vervaldag	CLj8
de _ vervalt	Ee9?
de _ volledig	QD8]
de _ voor	OJ*n
de _ voorheff	VI_8
de _ vos	>J[Q
de _ vous	4aTA
de _ was	>Cg?
de _ weer	JFa@
de _ werkdag	^F:U
de _ worden	fCR5
de _ wordt	h9GB
de _ y	P?IW
de _ ya	9BHb
de _ zelf	B3eC
de _ ziet	<a?F
de _ zijn	DlG%
de _ zit	dE>E
de _ zona	OLc<
de _ zonder	GGcA
de _ zzz	B=h6
de _ à	?>UZ
de _ última	EHb@
de _ último	JEc=
de aanmaningskosten	BaP8
de aanmaningskosten zijn	EaA?
de aanslag	?ZSI
de aanslag is	2fEE
de aansluit	@LZR
de abono	7t/E
de abril	WZQ=
de achterzijde	>Kh9
de adeudo	o:I)
de adeudo directo	>KaI
de afreken	XHb7
de afschrijv	c<HC
de afvalstoffenheff	TBd0
de agua	9CV[
de antelación	DCbD
de app	3AcI
de apremio	=<XU
de atención al	EH@_
de automatische	6FcN
de automatische incasso	9HaP
de autor	a>X4
de baja	9bHJ
de baja el	>aHG
de balie	V;XB
de balie van	CKe=
de banco	LKa=
de bank	XIa;
de barra	>DRT
de bedenktijd	DYT8
de bedenktijd opgezegd	H[M?
de bedragen	Aa<L
de begrot	@6eA
de behandel	KKAa
de belast	NMa;
de belastingdienst	<YZE
de beschikk	AaV;
de bestell	GAg8
de betal	S7Ea
de betal uit	fD=9
de betal van	F@o3
de beugel	aDX<
de beugel van	aDX<
de bewindvoerder	eF?<
de bezorger	a?V4
de bien	FJDa
de boedel	[>[7
de boete	NYX5
de borg	b6],
de borg terug	B?k5
de bulletin	cF=>
de bulletin de	cF=>
de bundel	?MZN
de buren	:Z8U
de cadeaubon	b8W/
de caja	[L@Q
de caja ribera	[L@Q
de cancelación	=9aK
de cancelación por	I@JZ
de cargo	aId'
de cargo :	fMD;
de cargo en	aMK?
de carte	=8aV
de categoría	EMZ@
de categoría especial	EMZ@
de ce	aV=H
de ce mois	O^D?
de cette	NaQ<
de cette dette	EaF?
de cette facture	1Vk%
de cette somme	BZS@
de chaque	YJW6
de chaque mois	YJW6
de chf	X<^:
de chf #	X<^:
de chèque	p<?0
de circulación	BGAc
de cliente	?e<E
de cobranza	DH=a
de cobro	5EcN
de cobro #	QA<U
de combustible	78Hi
de comedor	J<H^
de compte	W=;a
de consumo	I=^Q
de contravention	>U<Z
de contravention est	Dj=3
de contributie	ZUP8
de contributie van	?]6[
de contributie wordt	aLED
de conveniencia	:IO]
de corte	8GVX
de cotisation	7bW3
de cotisation est	GIa;
de creditcard	Z@P9
de creditcard die	Z@P9
de crèche	P@_:
de créance	JbO5
de crédit	<rE(
de crédit #	Ch@8
de crédito	,mP6
de crédito aplicada	H8gH
de crédito parcial	I?aF
de crédito por	?WX7
de cuenta	JZ8X
de cuota	=_]4
de cursu	[:QI
de dag	4HJ_
de dag nadat	ILAa
de dag van	EMc=
de dagteken	HMBb
de dato	C7<g
de definitieve	NNd<
de demora	CF=d
de denuncia	B=6j
de derde	HI<c
de descuento	9IPX
de descuento en	=LYO
de desistimiento	KMk3
de deurwaarder	EJ<d
de deux	GF7k
de devolución	<IQU
de devolución #	IFh7
de devolución del	HCh6
de diciembre	6:Fj
de diciembre de	DK@e
de domiciliación	<Hk=
de domiciliación :	IMaB
de domiciliación de	>KaI
de domiciliation	[Eb0
de donativo	AcA9
de door	aI@F
de door u	aI@F
de dos	B@o4
de dos cuota	BAg@
de dossier	DFaF
de dossier offert	F?h7
de douane	DbB=
de décembre	>E<b
de déplacement	X[>;
de eerste	b@JF
de eerste op	dI?C
de eindafreken	6Bh<
de empresa	gJ:=
de enero	]E0W
de enero de	JD<a
de enero el	JNf9
de enero se	bMH;
de enero y	LG@^
de esta	aV?>
de esta factura	RUP8
de este	ac:?
de este año	SVN=
de expediente	H@G_
de expensa	E7[a
de factura	5aa-
de factura en	IGAa
de factura pendiente	KBbD
de facturation	@MCf
de facture	2ba2
de factuur	B,bO
de factuur van	P8VS
de factuur zelf	J>UU
de faire	aGH6
de faire un	aGH6
de familia	I2hM
de febrero	aC4U
de febrero de	]C4O
de fondo	a@S1
de formation	cH@A
de frai	3j>=
de frai de	<^Z3
de garage	QHa:
de garantie	Q3VN
de garantie ne	>=o5
de garantía	S<aC
de garantía a	?GaE
de gast	RBV9
de gasto	FEh9
de gemeente	e2T8
de gemeente betaalt	lG4?
de gemeente neemt	_G@E
de gemeentelijke	=aW3
de gestion	A>UU
de gestorneerde	ZFR=
de gestorneerde contributie	ZFR=
de glace	XKQ<
de glace :	XKQ<
de hacer	:MgG
de heer	:?9l
de hele	<?aF
de helft	2GkE
de helft tussen	CHb?
de hogar	TL8_
de honor	DaA@
de hugo	cD:G
de huur van	]D9U
de incasso	RCe(
de incasso gaat	BMbD
de incasso loopt	MOaA
de incasso van	d@K5
de irpf	ZAR>
de janvier	=E>g
de juin	gK@9
de juiste	:g><
de julio de	[K>P
de junio	RUT@
de junio de	=CDe
de junio y	]WP1
de kachel	E^?I
de kas	?I]Q
de klant	)=q:
de kliko	ZLa9
de kosten	+QdJ
de kosten daarvan	=;8h
de kosten van	F@l1
de kosten zijn	8aX4
de kroon	aIGG
de l'aide	A=g9
de l'année	:G]N
de l'association	G^?F
de l'assurance	DHBa
de l'avis	<AO]
de l'avis :	AJGb
de l'eau	A<=i
de l'infraction	@@PU
de l'élève	BIAa
de la #	:Db:
de la aseguradora	IG3g
de la carte	]H?V
de la casa	5c?C
de la compañía	WH;Z
de la comunidad	@aPM
de la cuenta	6HcB
de la entidad	FAaB
de la factura	FaS+
de la facture	5EXZ
de la familia	8Ki?
de la famille	2Km@
de la fecha	EKaC
de la fianza	m<:4
de la firma	>Kk6
de la matrícula	aDY:
de la mutuelle	mI44
de la n	DVZ@
de la notification	G?_F
de la nómina	YBV<
de la pensión	p@<.
de la prochaine	<NeE
de la présente	6YGZ
de la póliza	=WXA
de la renta	>Z8Y
de la sanción	[GL?
de la succession	GBb3
de la tarjeta	UCT<
de la tasa	@cE<
de la última	HJaD
de laatste	Acg)
de laatste maand	IHaA
de las	;QRT
de le	IFaF
de lectura	;9aY
de ledenvergader	<>Af
de ledenvergader is	@CEb
de linde	B@Bb
de link	@JXT
de lo	@>Gd
de los	@0aN
de los que	=JbC
de loyer	R@b6
de léo	bGM3
de maand	cG=G
de machtig	G3aE
de mantenimiento	a@9T
de mars	d>Z%
de mars :	VJV>
de marzo cargaremo	BHa@
de marzo de	aA<L
de marzo y	cD9E
de mayo	^a<?
de mayo de	S7=R
de mayo y	BEf:
de mes	aJJ9
de multa	A<Wa
de mutualiteit	^HV=
de más	G9aE
de naheff	8iN-
de namur	e=<@
de nieuwe	_>FL
de no	85S[
de no hacerlo	EF?d
de no regularizar	IJf:
de non	GQZ8
de non présentation	GQZ8
de nota	]2LQ
de nota is	cS7M
de nota van	[6TL
de notariskosten	^AJ@
de notaría	cCE;
de notre	;D_K
de notre facture	J]S<
de notre note	?=dC
de nous	7N_J
de nous en	B[Y6
de nouveau	C=n6
de novembre	bG8U
de noviembre	T?HV
de nuestra	EEGa
de nuevo	>BWQ
de obra	:O;c
de officier	CaP9
de officier van	CaP9
de oficio	_[;:
de oficio con	dA@=
de onroerende	VI_8
de onroerende voorheff	VI_8
de opdrachtgever	D;aM
de ortodoncia	9a;S
de oude	?<_K
de ouder	QCb:
de ouderbijdrage	TKY9
de overige	>@e;
de pagar	07t=
de pago	J@VP
de pago :	[@SC
de pago la	HHg<
de paiement :	dF>O
de paiement du	E[T9
de participación	FEGb
de participación #	FEGb
de patiënt	6<fH
de patiënt :	AKc?
de payer	9?K^
de piano	B@P]
de plaat	A@bB
de plaat van	BAd>
de plazo	AKi1
de plazo así	CVZ<
de poste	@@i4
de praktijk	WA;b
de premie	P:k2
de premie kan	KLj4
de premie wordt	dFC;
de proforma	KKc<
de propietario	a;7Z
de proximité	FIf:
de prueba	Fc:K
de prélèvement	a=g-
de prélèvement #	TIc<
de prélèvement :	fJ]/
de prélèvement à	7JTa
de punto	1=YT
de qr	?FL[
de qr code	?FL[
de quatorze	IHf8
de quatorze jour	IHf8
de que	:G6p
de quien	aLAC
de recett	Fc@A
de recett annulé	Fc@A
de recette	GdBA
de recette annulé	HaED
de rechter	E?PX
de recibo	0[?T
de recibo pendiente	IEa@
de recouvrement	HHBa
de recouvrement :	HHCa
de rejet	3SaG
de rejet de	8Ep4
de reken	[/MM
de reken van	jC6;
de relance :	G_<Q
de remise gracieuse	F=f>
de rent	UCU<
de rent :	UCU<
de reposición	JJAa
de reposición en	JJAa
de reserva	>5fU
de rest	4As2
de rest komt	<?j7
de resterende	<YIN
de resterende schuld	F^S7
de retard	7RMT
de retard :	DJ3l
de rien	aCCC
de règlement	K<[M
de référence	F>?e
de régler	B;jH
de régler #	GNb>
de régler celle	L?bJ
de régler la	JGeA
de résiliation	D=KY
de saint	BBDb
de sancion	CBeF
de scolarité	BC@b
de seguro #	CF6j
de septiembre	YI@S
de servicio	@FEb
de ski	fF>=
de sleutel	C@ZO
de socio	g?:F
de soin	?BIa
de sortie	ECCd
de staat	]B:K
de su	g2HH
de su banco	aGO=
de su cuenta	aBZ%
de su fianza	bFA@
de su pensión	fHC;
de su póliza	O@b6
de su seguro	PI;a
de suministro	@B^N
de sus	U4a@
de sus derecho	a@BA
de sustitución	XN>W
de séjour	UB9[
de tarifa	=_<H
de taxe	VX6N
de tegenpartij	bH>A
de tier	9@m8
de tier payant	9Ff@
de tout	EH>c
de travaux	;?f<
de tráfico	?8Ta
de tu	lD64
de tva	Z;FO
de tweede	[8bA
de universiteit	RL[@
de vecino	EFbA
de vehículo	BFCa
de venta	?@Bc
de vente	W@LP
de vergoed	8Co/
de verhuurder	O[T3
de verhuurder betaalt	e=>H
de verkoopopbrengst	]HL?
de versement	U;a@
de verser	:CaO
de vervaldag	gGFG
de vervaldatum	^MY<
de verzeker	8As2
de verzekeraar	bCN6
de verzekeraar van	fG;@
de viaje	a?J;
de virement	?CHa
de volgende	G@NZ
de volledige	f>:;
de vorige	A3n:
de vos	G7TZ
de votre	c8EN
de votre abonnement	EIh7
de votre avoir	_?HM
de votre banque	FId?
de votre carte	aKEF
de votre compte	iGN3
de votre confiance	ACDa
de votre dossier	@KRW
de votre enfant	aM?G
de votre part	^<T?
de votre règlement	BBbB
de waarborg	]H<T
de waarborgsom	S;_9
de website	>J?d
de wederpartij	X=T3
de werkgever	bF9C
de wit	=@Pa
de woningcorporatie	[LV7
de woningcorporatie betaalt	[LV7
de zaak	6TYS
de ¤	NY7a
de ¤ #	NY7a
deadline	.JGm
deal	i@?7
dear	;<?x
dear _ and	IEBa
dear _ your	BOKa
dear customer	AEGc
dear parent	BFEf
dear tenant	EIBa
debe _ #	GJf:
debe _ usted	DHe>
debe abonar	RRc%
debe abonar #	IMa?
debe abonarlo	@If@
debe nada	Vb;5
debe pagar	EJj7
debeka	aGQ;
deberá	<=bH
deberá _ ante	HG^@
deberá abonar	C@YO
deberán	HKk4
debit	}>R"
debit #	jE:8
debit :	j>Q1
debit : ¤	kJ7:
debit _ #	~@="
debit _ :	WBc2
debit _ ;	aHDE
debit _ be	^O?F
debit _ bill	aH>S
debit _ cheque	6Om?
debit _ credit	HNaA
debit _ do	ZCS:
debit _ first	gOI6
debit _ for	TJa7
debit _ has	DJdF
debit _ held	QEa=
debit _ not	K4=b
debit _ on	bLb0
debit _ please	>GUW
debit _ return	CLr.
debit _ save	GOd@
debit _ set	JIl2
debit _ the	kK[)
debit _ up	IIi2
debit _ us	>LaO
debit _ will	7MhB
debit _ with	WJ^3
debit _ you	JJa=
debit _ your	bGR<
debit _ ¤	bE;M
debit account	fK<@
debit and	GOd@
debit and save	GOd@
debit call	JMa@
debit call us	JMa@
debit cancell	CHk8
debit cancell by	MNd>
debit card	=Kp1
debit card cheque	6Om?
debit customer	Z<W7
debit customer will	<McD
debit date	dJ@=
debit direct	^DL>
debit does	KIm8
debit does not	KIm8
debit for	fL==
debit from your	YNa<
debit guarantee	CMaD
debit held	BMf=
debit instruction	TDh.
debit instruction for	TJa7
debit instruction has	DJdF
debit instruction held	UFW>
debit is	>KXM
debit is the	GNe=
debit of	bA6R
debit of ¤	MI=]
debit on	fJM9
debit on #	_I]2
debit on the	dNB@
debit or	HNaA
debit or credit	HNaA
debit order	oJC2
debit payer	RCY(
debit payer :	HH^/
debit please	aGN>
debit please do	cE@@
debit return	>JQT
debit so you	QK^7
debit start with	WJ^3
debit the	fM=F
debit to	gI@9
debit to your	dIF9
debit was	@HUR
debit was return	CLr.
debit we	=MF^
debit we'll	<Oh?
debit with	?NUV
debit with us	?NUV
debit you	BNaG
debit your	dMD>
debit ¤	_K=R
debit ¤ #	_K=R
debita	c>9R
debita _ su	gMG6
debita de	T?<[
debita de su	gMG6
debitada	aMD@
debitará	jKC:
debito _ ora	CFa@
debito è	CFa@
debito è ora	CFa@
debitore	9FKd
debt	.RUM
debt _ #	CHDd
debt and	L^>G
dec	F@:i
dec #	Q==[
dec # #	:DCk
dec _ #	9DBm
dec _ you	GLf;
dec thank	HMi6
dec thank you	HMi6
decade	Ck3P
decaduto	CFa@
december	=C8q
december #	JA9g
december # #	IACa
december # and	BJLd
december _ #	K?0j
december _ and	BJLd
december _ is	J=aL
december and	>BDk
december en	HNAa
december ¤	:H;h
december ¤ #	:H;h
decid	BTa>
decid _ to	IUV@
decid not	IUV@
decid not to	IUV@
deckt	o4?%
deckt die	;Bm1
deckung	S5g7
declan	C?Ea
declar	E=Ie
declaración	Jb:A
declaración de	Ac<B
declaratie	JcT1
declareren	a@S.
declareren _ behandel	[JP@
declareren deze	[JP@
declareren deze behandel	[JP@
declin	"3~4
declin _ #	,>k@
declin for	=Kd?
declin jan	BL@b
declin jan #	BL@b
decorsi #	IKd<
decorsi # giorni	IKd<
decorsi _ giorni	IKd<
decorso	CFAb
decreto	7eCC
dedotta	>9h;
dedotto	_7V3
dedotto dal	i:6:
deducible	]A^1
deducido	a:R>
deduct	o<_"
deduct _ #	MK^@
deduct _ source	bH=B
deduct _ the	LGf6
deduct _ your	qF83
deduct at	bH=B
deduct at source	bH=B
deduct from	lCS(
deduct from the	LGf6
deduct from your	qF83
deduct ¤	MK^@
deduct ¤ #	MK^@
deductible	?HLa
deduction	h4]-
deduction :	fI>8
deduction _ #	9KMW
deduction _ source	9Cj7
deduction at	9Cj7
deduction at source	9Cj7
deduction cover	[C_5
deel	"+~?
deel _ de	:Li:
deel _ uw	I@aB
deel betaald	48m5
deel gecrediteerd	F9g<
deel terug	JKa:
deel voor	I@aB
deel voor uw	I@aB
default	ADFa
defaulter	AKLa
defendant	@@Bh
defendant :	BBDc
definitieve	<3l;
definitieve _ te	NNd<
definitiva	:7kA
definitiva a	EKc@
defunto	S;RO
degenza	C@Eb
degli	;/ZZ
dei	?QTR
dei _ #	7;Cm
dei _ :	ACb@
dei dati	CCBa
dei genitori	^:FL
dei lavori	>aa0
dein	V9>a
dein _ die	>Kh7
dein lehrbetrieb	UGR;
deja	;eM?
deja _ efecto	@fH9
deja sin	@fH9
deja sin efecto	@fH9
dejó	Z@Y,
dejó _ ingresar	aHJ?
dejó al	_GG>
dejó al ingresar	aHJ?
dejó de	4Lm<
dekken	gCC0
dekt	l:A.
del #	2YOZ
del # #	<QMZ
del # %	:RWJ
del # al	@CN^
del # de	?NaL
del # dicembre	G@Ca
del # febbraio	Dg=B
del # giugno	:j@9
del # maggio	]PS3
del # marzo	8D_O
del # novembre	F?=g
del _ %	:RWJ
del _ a	_D@M
del _ al	@CN^
del _ copre	9LaP
del _ de	cLGB
del _ del	a@_-
del _ di	T;Ca
del _ dicembre	G@Ca
del _ en	ZL=X
del _ febbraio	Dg=B
del _ giugno	:j@9
del _ importe	E;dD
del _ in	7EjA
del _ la	HK<d
del _ le	Ae<=
del _ maggio	]PS3
del _ marzo	8D_O
del _ no	=^a*
del _ non	8El<
del _ nos	dF>=
del _ novembre	F?=g
del _ por	PD=^
del _ que	aD?P
del _ recibo	E]<T
del _ regalo	SJU=
del _ s	FFBb
del _ salvo	GHj5
del _ se	dJD?
del _ sin	ETU<
del _ social	?EBc
del _ trimestre	8AaT
del _ va	<McM
del _ y	De6T
del _ ¤	%Hy;
del ascensor	<FMZ
del asegurado	7Al7
del asegurado #	HMaD
del asegurado :	@Lg:
del ayuntamiento	_FE?
del año	JOg9
del bajío	CBAb
del bono	a;@D
del bono social	?EBc
del buono	SJU=
del buono regalo	SJU=
del campo	AFFa
del canone	D>Sa
del cliente	6Tg4
del comprador	>BMZ
del comune	k:F6
del comune di	ZD9S
del condominio	SA6^
del contador	EE=d
del conto	WAd+
del contrario	bME;
del contratto	CCdA
del costo	@Bg:
del credito	N5TR
del defunto	[HV7
del deposito	>Ic=
del dipendente	>KdA
del día	NDs"
del día #	OFq"
del envío	Lf;@
del estado	bGa1
del hogar	QF^5
del huésp	9MhE
del ibi	GLaA
del irpf	UZ6T
del litoral	BDCa
del mandato	=Gf:
del mes	F8J^
del nido	RBU=
del paciente	/;L^
del pagamento	6Yl&
del paziente	?F?e
del periodo	QDb:
del plan	fEB6
del precio	cCE;
del propietario	7Uc?
del próximo	6Ki>
del recibo	69v5
del recibo #	LFaB
del recibo :	ABr.
del regolamento	GH?b
del saldo	8Bk7
del seguro	i90G
del semestre	fFC8
del servizio	ZDT:
del ssn	hG0>
del sur	:<>g
del tratamiento	CF>b
del tratamiento de	CF>b
del vehículo	eG>;
del veicolo	<Df9
delen	F9Ca
delen _ :	BHaA
delet	;gD9
delinquent	CGAa
delinquent after	BFCb
deliver	:F?j
deliver #	@LLa
deliver # #	@LKa
deliver _ #	>IGd
delivery	6ABi
dell'addebito	??g>
dell'agenzia	AHf8
dell'anno	WH;Y
dell'app	^BK?
dell'art	A:XO
dell'art #	A:XO
dell'art # c	KL>_
dell'art # del	HI?b
dell'art _ c	KL>_
dell'art _ del	HI?b
dell'assicurato	5D^N
dell'assistito	FBe:
dell'assistito _ #	;I^F
dell'assistito ¤ #	;I^F
dell'avvenuto	D>f:
dell'avvenuto pagamento	D>f:
dell'avviso	@BWY
dell'azienda	h?8@
dell'ente	jC:3
dell'idraulico	=Cj8
dell'inquilino	5Cf=
dell'intero	=hT5
dell'ospite	2Bj=
della	E9cO
della _ #	EW=[
della _ banca	:LfD
della _ che	CCaI
della _ di	7G^V
della _ elettronica	FDf?
della _ n	FbDD
della _ non	?>h>
della _ per	8I_S
della _ precedente	_=J@
della _ verrà	bL=K
della bolletta	Z5SI
della bolletta precedente	^=K?
della cartella	FbE=
della controparte	bJ?@
della famiglia	>LaE
della fattura elettronica	FDf?
della luce	dH<C
della polizza	_A>H
della prenotazione	bCN8
della presente	@BTW
della prestazione	BCn1
della retta	;ZYF
della ricevuta	@BQV
della spesa	;GaS
della sua	3AfB
della tari	GJa@
delle	<.nA
delle bollette	:Hj4
delle entrate	;DaM
delle rate	E@h8
delle tasse	cGA<
dello	Z:KP
dello stato	VCX=
delma	j>+U
delta	R8a7
delta _ patient	TFV@
delta dental	TFV@
delta dental patient	TFV@
delà	;<Cf
delà _ #	KOj5
delà de	JLc@
delà de #	KOj5
dem	a4UE
dem #	;@]N
dem _ :	BFq1
dem _ der	@DaC
dem _ des	_VB9
dem _ die	GKaB
dem beiliegenden	JIf9
dem ihnen	aIBJ
dem konto der	FJd=
dem nächsten	ZCT6
dem uns bekannten	@LGa
demand	&d"h
demande	:Rh;
demande _ de	CObF
demande _ la	EHa@
demande _ paiement	Fl63
demande _ remise	F=f>
demande de	=aO=
demande de paiement	Fl63
demande de remise	F=f>
demande montant	HAaE
demander	=@eB
demandé	PcE=
demeure	<3Ne
demora	:;4n
demora _ #	=><g
demá	7MhG
den	YKW?
den #	4;Bq
den _ ab	TKU@
den _ am	J?A_
den _ auf	<SPS
den _ bereit	aH@Q
den _ betrag	_PK;
den _ bitte	?CST
den _ buchen	TK=R
den _ der	@Cj;
den _ diesmal	GNd@
den _ enthalten	XCW9
den _ fristlo	II<e
den _ für	XTR9
den _ haben	aY=6
den _ ihre	[H?T
den _ im	@DNZ
den _ in	ZJX=
den _ nicht	<YQN
den _ rechnungsbetrag	?aED
den _ rechtzeitig	]GS>
den _ selbst	HLaD
den _ so	M?b>
den _ tagen	aUJ<
den _ trägt	WDa4
den _ vollständig	cBE=
den _ vom	@UQI
den _ von	dQB?
den _ zahlschein	@ARX
den _ zahlt	UGR;
den _ ziehen	aLF@
den _ zur	AGd@
den _ zwischenzeitlich	JDaE
den auftraggeber	IC_@
den auftraggeber bitte	IC_@
den beitrag	aSH<
den beitrag für	W[8J
den bescheid	CU[6
den bescheid vom	EVT>
den betrag haben	Y]8:
den betrag in	ZJX=
den betrag nicht	?[Y8
den betrag zu	^F?P
den betrag zwischenzeitlich	JDaE
den eigenanteil	IM_?
den haag	FEGa
den jahresbeitrag	NGb9
den kredit	IBeB
den kurs	UGR;
den kurs zahlt	UGR;
den mieter	g@?=
den mindestbetrag	EGa@
den monatsbeitrag	[JS6
den monatsbeitrag von	OMX<
den nebenkosten	XCW9
den nebenkosten enthalten	XCW9
den nächsten	^U=B
den nächsten tagen	]U?B
den rechnungsbetrag	[;ZO
den rechnungsbetrag von	bNHA
den rest	@Hg8
den versicherer	]J:Y
den vertrag	F=Ca
den vollen	UaF<
den vollen betrag	aRJ?
den vorgang	H^=P
den weg	DHd@
den weg zur	DHd@
den zoll	Db=A
denegada	"1~&
denegada por	=Bh4
deni	%5x0
deni claim	-El?
denise	>D?h
denplan	[IR<
denplan _ payment	[IR<
denplan monthly	[IR<
denplan monthly payment	[IR<
dent	@AFc
dental	??Ci
dental _ responsibility	TFV@
dental patient	TFV@
dental patient responsibility	TFV@
dentistry	DEFa
dentro	;R5i
dentro _ los	BD9g
dentro de	<V;a
dentro de los	BD9g
dentro del	JIBa
denuncia	55Ub
departamento	>;:i
department	Z8>X
department for	BIcM
department of	[99Z
deportivo	9e8@
deposit	?6aa
deposit #	9MHh
deposit # %	:NJf
deposit :	aG6]
deposit : ¤	aG6]
deposit _ #	7IVZ
deposit _ %	:NJf
deposit _ balance	@Em2
deposit _ hold	YM]<
deposit _ since	aGP8
deposit _ ¤	O<H[
deposit held	:8r+
deposit held since	aGP8
deposit of	C?Qa
deposit of ¤	D>TX
deposit paid	:JQZ
deposit receiv	8GO]
deposit receiv #	?KaN
deposit we hold	YM]<
deposit ¤	>JPX
deposit ¤ #	>JPX
depositada	aJAG
deposito	M5m5
deposito _ :	ZHP=
deposito _ non	EFcC
deposito cauzionale	U;c3
deposito cauzionale :	ZHP=
deposito cauzionale non	EFcC
depot	GM?a
dept	@<Bd
depto	>BFh
depto #	?BFg
depui	07_b
depui _ #	DDDb
depui _ la	:GfC
depui le	DCAd
depui le #	DDDb
depósito	]@X5
depósito _ dejó	_GG>
depósito que	_GG>
depósito que dejó	_GG>
der #	[77Y
der _ :	Xe-E
der _ ab	dIL8
der _ abgebucht	>Mh?
der _ abgezogen	dG<>
der _ am	N@.c
der _ anmietung	VIV>
der _ auf	?@Na
der _ befreit	Ge^1
der _ beginnt	HMf:
der _ bei	=@XS
der _ beitrag	[C<[
der _ bezahlt	V?Y>
der _ bleibt	=@UY
der _ der	87Nb
der _ die	>;eC
der _ ein	WI@X
der _ einbehalten	k?78
der _ eingegangen	EHf<
der _ für	??@g
der _ geht	dHO5
der _ hat	2]RG
der _ ihr	;Hm3
der _ ist	C@k:
der _ liegt	iF=5
der _ läuft	AB>a
der _ nicht	)3X]
der _ rechnung	?9u*
der _ unserer	DH<c
der _ verrechnet	S>Z4
der _ vom	;RMT
der _ von	^8;a
der _ werden	?MaL
der _ wieder	:LaM
der _ wurde	SHY>
der _ zu	HEl5
der _ zur	c@AD
der _ zurück	BHl3
der _ übernimmt	K?LW
der abbuchung	NK^?
der abholung	_BO8
der app	^CH@
der arbeitgeber	;Bp2
der bank	<>VZ
der bei	VIV>
der bei anmietung	VIV>
der beitrag für	EEGa
der beitrag wird	Ua@;
der bescheid	?VX>
der bescheid vom	CXZ5
der bescheid wird	GU[7
der betrag	MG_=
der betrag abgebucht	>Mh?
der betrag bei	?@f:
der betrag ist	Cf1J
der betrag wird	T4a4
der betrag wurde	e@5I
der bis	NLb?
der einspruch	>5cG
der einzug	?Kg8
der erste	UE<a
der fahrer	D@WP
der frist	JId=
der förderverein	j6?5
der förderverein übernimmt	Y@Z;
der gebührenbescheid	Dd?:
der hinterlegten	aG:C
der jahresbeitrag	aD>G
der kasse	c?P4
der kassier	Z>>R
der kaution	aBR6
der kaution einbehalten	bF=B
der krankenkasse	6?P[
der krankenkasse nicht	7@L]
der käufer	XC[:
der letzten	9A[P
der mieter	4Fk7
der mitgliedsbeitrag	M_O/
der mitgliedsbeitrag von	LFa<
der mitgliedsbeitrag wird	Db?9
der nächsten	H=k1
der nächsten rechnung	EAi9
der pension	XDa:
der posten	GYV7
der rechnung	J8aI
der rechnung vom	K>MZ
der rechnungsbetrag	bU<9
der rechnungsbetrag wird	cGBE
der rechnungsbetrag wurde	S]:A
der rente	cE@<
der rest	=KXT
der rezeption	kJ=4
der rückseite	Q?[G
der semesterbeitrag	CDm.
der vereinsbeitrag	]HT=
der vertrag	=7Hc
der volle	B[[4
der vorschus	D>YM
der vorstand	=Y=T
der vorstand hat	BaAA
der werkstatt	8@TY
der widerspruch	=;UQ
der zuzahlung	B^R<
der ögk	S<[1
der überweisung	JL<a
derde	HI<c
derdebetaler	o<33
derdebetaler :	o<33
derdebetalersregel	S+i(
derdebetalersregel toegepast	mB.<
derecho	C5Jc
derecho _ autor	a>X4
derecho de	E6Ha
derecho de autor	a>X4
deren	=Gd@
dernier	T9IX
dernier _ reçu	@J?e
dernier jour	aI>G
dernier paiement	EG<d
dernière _ à	ACe=
dernière échéance	=CaF
derrama	a27Q
derrama _ #	W=<N
derrama _ ascensor	@HcA
derrama ascensor	;KKc
derrama del	;BaK
derrama del ascensor	@HcA
derrama se	aKDB
derzeit	FDAb
des	C;[Y
des #	DE?e
des _ #	3X6i
des _ :	/Ql5
des _ d'inscription	=aL<
des _ de	8=Ka
des _ der	G9e<
des _ haben	9Eh6
des _ vor	HDf9
des _ zahlt	KI]@
des charg	>Yf0
des class	_FG:
des class vert	_FG:
des dons	CcB=
des droit	=aL<
des droit d'inscription	=aL<
des frai de	=FUT
des jahr	GLaA
des troi	DGDb
des unfallgegner	aEL8
des unfallgegner zahlt	KI]@
des verfahren	W<^,
des widerruf	NCk6
des érabl	EGGb
desatasco	RFa6
descontada	o6M)
descontada de	jE1<
descontada la	+Fv0
descontado	w3J"
descontado :	<HdC
descontado : #	<HdC
descontado _ #	<HdC
descontado _ la	l@89
descontado _ planilla	a?A@
descontado _ saldo	8McI
descontado de	v?1/
descontado de la	l@89
descontado por	a?A@
descontado por planilla	a?A@
descontado su	8McI
descontado su saldo	8McI
descontamo	;F[W
descontará	cD<H
descontará _ la	aHE>
descontará de	fFA;
descontará de la	aHE>
description	@<Dc
descrizione	B>Ea
descuenta	d@I;
descuenta _ la	aJBD
descuenta de	aEJ?
descuenta de la	aJBD
descuento	b-AO
descuento _ #	F=^L
descuento _ la	6Kl:
descuento _ nómina	m@9*
descuento de	:E=e
descuento en	]HM=
descuento por	b=a(
descuento vía	gB=5
descuento vía nómina	gB=5
desde	6NEe
desde _ #	Ea:V
desde _ fecha	KNd=
desde el	CN1f
desde el #	Ea:U
desde enero	5Kp0
desde la fecha	KNd=
desea	ALb>
desestimada	BBo0
desestimado	D3k<
deshalb	6bLC
deshpande	D@Ea
desistimiento	@iU&
desistimiento _ no	?n35
desistimiento aceptado	Gi6<
desistimiento aceptado no	Gi6<
desististe	CVZ<
desististe _ de	CVZ<
desk	O=HY
desplazamiento	?<Bh
despué	1/aZ
despué _ #	C8cF
despué de	BEBc
despué del	=7iA
despué del #	C8gA
despué el	AIh<
dessou	A1_N
dessu	II<b
destinatario	2==m
destinatario :	CDFa
destinée	=i2=
destinée au	Ce5>
destroy	AfC5
destroy it	HcAH
detach	?=OY
detach _ return	GD@b
detach and	GD@b
detach and return	GD@b
detail	98Qa
detail _ you	KFbC
detalle	T:8f
detratta	+8{1
detratto	5Cn;
detratto il	DGaC
detrazione	3/hG
detrazione fiscale	=CLZ
dettaglio	D;9b
dette	Jg4E
deuda	An6@
deuda _ de	[VD=
deuda _ por	;n<-
deuda condonada	8o9.
deuda condonada por	Ae=<
deudor	>>l<
deurwaarder	EJ<d
deutsche	ACFb
deux	)9Eu
deux ans	HI@_
deux fois	.Ib;
deux mois	EG9f
deuxième	dG=B
devant	EAaA
devant _ tribunal	EAaA
devant le	EAaA
devant le tribunal	EAaA
deve	XF9a
deve _ nulla	b8AI
deve anticipare	aI@C
deve fare	U=MM
deve fare nulla	U=MM
deve pagare	WV=T
deve versare	a7IR
devez	3gY=
devez _ #	BFg8
devi	9cTC
devi _ #	98fF
devi _ le	A<^J
devi _ ne	LaB<
devi accepté	C>_G
devi accepté le	C>_G
devient	R4aM
devient exigible	D:UY
devolucion	E:I_
devolucion de	GBn,
devolución	C=PZ
devolución #	@;aT
devolución # ¤	IFh7
devolución _ #	25iA
devolución _ irpf	a?J8
devolución _ recibo	D;q2
devolución _ ¤	IFh7
devolución de	R9d6
devolución de irpf	ZAR>
devolución del	X=a/
devolución del recibo	G@l4
devolver	6hR+
devolver el	8Dn:
devolverá	ECm2
devon	DBbD
devono	1Iu:
devono utilizzare	1Iu:
devuelta	8C0q
devuelto	"^w5
devuelto #	FBi6
devuelto _ #	@,m7
devuelto _ por	>Ai7
devuelto _ recibo	/BcP
devuelto _ su	"db]
devuelto el	>9]U
devuelto el #	W9<]
devuelto el recibo	/BdN
devuelto por	%6ah
devuelto por su	(;da
devuelto vto	/8n4
devuelto vto #	/8n4
deze	Y[O1
deze _ alleen	c@AE
deze _ als	=E?^
deze _ betaalt	AMdF
deze _ en	?LGa
deze _ in	@j<3
deze _ is	Vp/1
deze _ komt	BAd>
deze _ niet	8_^/
deze _ rechtstreek	k@5;
deze _ u	]PH?
deze _ vervangt	7)y.
deze _ volledig	dC=E
deze _ zelf	;Bq2
deze aanslag	HQZ=
deze aanslag is	SP<U
deze aanslag niet	;^U1
deze afreken	:aR>
deze behandel	KBg1
deze behandel niet	ACg6
deze brief	<T5f
deze brief is	Bb<E
deze eindafreken	_b8.
deze factuur als	>I0e
deze factuur is	Yb95
deze factuur rechtstreek	aA@@
deze factuur vervangt	?.s5
deze herinner	LFaH
deze herinner als	LFaH
deze keer	>Le:
deze kosten	aCO:
deze les	f3Z(
deze maand	T]Z)
deze maar	IbC;
deze nota	bWE2
deze nota betaalt	@MdF
deze nota is	YZ8F
deze nota volledig	dC=E
deze nota zelf	>Di8
deze reken	?L:f
deze reken is	BaIK
deze telt	DE^?
deze termijn	@H_G
deze vorder	BZX8
dezelfde	@C_J
dezember	-1-~
dezember #	9?<o
dezember :	EK@b
dezember : #	EK@b
dezember _ #	DI@c
dgn	cJJ8
dh	=A@e
dhr	=;@i
di	@MLa
di #	O0]O
di # euro	=:Hc
di # mesi	BH=f
di # ¤	Z>^:
di _ addebito	cF_/
di _ al	@N8f
di _ alla	;C]S
di _ assolta	@EZL
di _ c	C;d>
di _ che	E@d?
di _ con	<JKa
di _ considerare	FaS3
di _ da	.]d2
di _ dal	9M]L
di _ del	D[@O
di _ della	W?WH
di _ di	99XY
di _ e	X?.k
di _ entro	@C]F
di _ euro	=:Hc
di _ fattura	LM>]
di _ fiscale	D5j:
di _ giorni	MM8h
di _ già	ZEV?
di _ ha	;Cf>
di _ i	WGa8
di _ il	;?aS
di _ importo	a@N;
di _ in	?CbE
di _ la	8FQ^
di _ le	O^Y.
di _ legale	UDX;
di _ liberale	@h98
di _ lo	aG6S
di _ mese	XH9a
di _ mesi	>D9l
di _ n	=N[I
di _ nessun	W[5O
di _ per	=JXP
di _ pratica	A?f?
di _ priva	J?b>
di _ rata	aESA
di _ respinta	A:f<
di _ sanzione	B4aP
di _ saranno	LK?^
di _ sollecito	BHi5
di _ somma	>YZ1
di _ sono	aX=7
di _ sul	@GFa
di _ tenerne	M_I>
di _ versamento	aJ7]
di _ ¤	c7JI
di _ è	<HVY
di accredito	@Va0
di addebito	^CQ5
di annullamento	E:m0
di annullamento :	KGaF
di annullamento in	MHa>
di attivazione	;MS_
di autotutela	F@aB
di autotutela respinta	F@aB
di bolletta	<h@7
di bollo	==Ja
di bollo assolta	@EZL
di bonifica	;AJ_
di cancellazione	IBaC
di chitarra	W4C[
di chiusura	JHh7
di chiusura da	MIa?
di cortesia	D7SY
di cortesia della	GFbB
di cortesia priva	J?b>
di credito	FX]+
di credito #	^=T@
di credito a	La<I
di credito n	GFaD
di credito è	BEaB
di diffida	:<aF
di disattivazione	GHaF
di effetto	?n:5
di emissione	<CaJ
di emissione :	?H>h
di erogazione	@h98
di erogazione liberale	@h98
di fattura	H=j2
di febbraio	FIaD
di gestione	;YPE
di gestione pratica	A?f?
di giulia	TD[5
di giustizia	X>NC
di giustizia a	Y@S9
di incasso	FEa@
di l	MEa@
di l #	MEa@
di lavoro	a5T@
di legge	LMAa
di lite	_6X?
di maggio	[ML=
di marzo	_cA)
di mora	7]FK
di non	?S?X
di non considerare	FaS3
di non tenerne	M_I>
di notifica	?@=f
di nuoto	Zd?6
di nuovo	7;iC
di ogni	aL@E
di pace	>XUE
di pagare	@EL^
di parcella	7^W?
di preavviso	;@^I
di proprietà	DDBe
di prova	Ej97
di questa	XZG4
di questa somma	E[M;
di questo sollecito	BHi5
di riscontro	GKb@
di ritardo	HH6h
di ritardo saranno	LK?^
di scadenza	cT?>
di sgravio	E;k2
di stampa	:_BM
di tenuta	i>8Y
di tutela legale	UDX;
di un	IL=c
di una	A?YN
di valore	EYW:
di valore fiscale	J?b>
di versamento	a;FK
di versamento da	C?c=
di vicenza	M<PW
dic	.?Za
dic #	6E?p
dice	?@XV
dice que	BCcF
dicembre	:F-u
dicembre #	KB@a
dicembre :	@>;k
dicembre _ #	9aJK
dicembre quota	GaR5
dicembre quota #	GaR5
dichiarazione	2>Xg
diciembre	,6;x
diciembre #	AEAe
diciembre _ #	8EVV
diciembre de	CI=i
diciembre de #	CI=i
did _ cover	KMb<
did not	:]QI
did not cover	KMb<
didn't	@ZNL
didn't go	DaDH
die #	a<SB
die # euro	N=aC
die # ¤	cGDF
die _ abbuchung	fKA<
die _ abgelehnt	6GgC
die _ am	U@[;
die _ an	?E>e
die _ auf	a2HK
die _ aus	3aT@
die _ bei	eCL0
die _ bij	UBT>
die _ bitte	97q6
die _ bleibt	=>R]
die _ das	EGk4
die _ der	*QVW
die _ des	b8M?
die _ die	jF;9
die _ direkt	UIS7
die _ eine	ABcC
die _ entfällt	;l84
die _ erfolgt	fF<>
die _ erstattet	C?fE
die _ euro	N=aC
die _ fassung	HaBB
die _ forderung	a;W5
die _ für	d?6U
die _ fürs	aEHJ
die _ gebühr	^H@J
die _ gilt	:@M]
die _ haben	6dE;
die _ hat	i;E.
die _ hinfällig	IGf;
die _ ihr	>KaI
die _ ihrer	06t0
die _ in	a@=V
die _ kommt	Y@PM
die _ lastschrift	WLX>
die _ leider	J3hL
die _ mit	<?P[
die _ nach	IBk8
die _ nicht	.(~8
die _ noch	@AEa
die _ nr	CYV1
die _ ons	=?m0
die _ rate	N@b?
die _ rechnung	D*pB
die _ richtet	CH@a
die _ schon	bKW.
die _ selbst	>?bI
die _ sind	==k?
die _ storniert	I>cH
die _ trägt	aG?C
die _ unserer	D@WW
die _ vom	8_OH
die _ von	@hR5
die _ wurde	MbC5
die _ wurden	cD;E
die _ zahlen	HNi8
die _ zahlt	fIA3
die _ ziehen	VW8O
die _ zum	;F@f
die _ zur	?7XQ
die _ ¤	cGDF
die _ übernimmt	s/G+
die aan	2Fn3
die abbuchung	AEl.
die abbuchung von	;KgA
die abschläge	OHc9
die alte	JAaF
die beitragsforderung	=g=:
die beitragsrechnung	HaH:
die beitragsrechnung vom	HaH:
die bestattungskosten	]IN;
die betreibung	@>[O
die beträge	;IJa
die datum	;a[;
die erstattung	C>j<
die erste	V<D[
die erste abbuchung	fKA<
die folgenden	JDaA
die forderung	@jC9
die forderung ist	B_S2
die forderung wurde	@U]?
die frist	DH>b
die frühere	D6i<
die gebühr	Z[6K
die gebühr für	bG<F
die geldstrafe	]A@L
die geplatzte	WLX>
die geplatzte lastschrift	WLX>
die gerichtskosten	bE@>
die grundsteuer	Y9b8
die haftpflicht	cH>?
die haftpflicht des	cH>?
die heimkosten	]@Z:
die hundesteuer	D3dV
die hälfte	6Fi=
die hälfte der	>Id?
die is	B<i>
die jahreshauptversammlung	EKDa
die karte	XE;]
die kaution	2>m@
die kaution wird	7CaN
die kosten	a3V5
die kosten der	IEa:
die kosten des	Y?X1
die kosten übernimmt	h@=8
die kraftfahrzeugsteuer	S>[C
die krankenkasse	>?F^
die kündigung	<>7i
die lastschrift	>IWQ
die lastschrift vom	FLc=
die letzte	YHc8
die letzte rate	YHd6
die mahngebühr	:X[*
die mahngebühr haben	BRX;
die mahnung	>aY5
die miete	V?TE
die na	IBaA
die na #	IBaA
die nachzahlung	aX@2
die nachzahlung ziehen	cL?D
die niet	FCaC
die nog	MFc<
die notarkosten	XC[:
die nächsten	PI]=
die pflegekasse	ZBV:
die pflicht	C>RT
die pflicht zur	C>RT
die prämie	hMH8
die prämie wird	V^<C
die rechnung	Za=@
die rechnung ist	TQT6
die rechnung nr	CYV1
die rechnung selbst	G@d@
die rechnung wurde	_U6@
die rechnungsnummer	KK@^
die rechnungsnummer an	KK@^
die rechtsschutzversicherung	_AT4
die restlaufzeit	B?WU
die restlichen #	HNh8
die rohrreinigung	]IN@
die sache	DDAa
die schlussrechnung	EEr0
die schule	TE;Z
die sicherheitsleistung	9?gC
die sie	W:PW
die steuer	;bI9
die stornierte	J=_H
die stornierte rechnung	J=_H
die u	c>CB
die u bij	UCU9
die van	67aR
die versicherung	GDg1
die verwarnung	FKb?
die wir	G=n1
die wohnung	J_?P
die zahlung	R7[F
die zahlungspflicht	LH_?
die zahlungspflicht nicht	LH_?
die zeit	L>WW
die älteste	F@]I
die übrigen	GHa=
dieci	>6[O
dieci _ dalla	MLd<
dieci giorni dalla	MLd<
dienen	9X5e
dienst	13Oh
dienstag	@EBe
diensten	>DEa
dient	FiB0
dient _ nota	AIcB
dient deze	CMcE
dient nur	d>=H
dies	/hHD
dies _ bitte	HWR@
dies _ keine	LcD=
dies _ wurde	LA5g
dies ist	JX=Q
dies ist keine	LcD=
dies schreiben bitte	HWR@
dies schreiben wurde	LA5g
diese	RPa/
diese _ bitte	4Fm7
diese _ erhalten	XF?Z
diese _ ersetzt	@+y0
diese _ ist	Ev(:
diese _ weg	Fa?B
diese _ wurde	_l84
diese _ zwei	JJ@^
diese abrechnung	<cR9
diese hier	JMa3
diese mahnung	JIb?
diese rechnung	_RU)
diese rechnung ersetzt	@,v5
diese rechnung ist	@k7?
diese rechnung weg	Fa?B
diese rechnung wurde	Up<7
diese rechnung zwei	JJ@^
diesem	B7PW
diesem _ :	>I_D
diesem _ überschnitten	HFbB
diesem jahr	SHg7
diesem schreiben	;>OY
diesem schreiben überschnitten	HFbB
diesen	PLe1
diesen _ bitte	E7j:
diesen _ zahlen	CBbA
diesen bescheid	GCFa
diesen betrag	aPM<
diesen betrag zahlen	CBbA
diesen vertrag	LIa?
dieser	2UXK
dieser _ ersetzt	I8d@
dieser _ gilt	I>YL
dieser _ nicht	=CeB
dieser _ wurde	Fb<@
dieser abrechnung	GaB?
dieser bescheid ersetzt	I8d@
dieser bescheid gilt	I>YL
dieser gebührenbescheid	Fb>>
dieser rechnung	86nC
dieser rechnung nicht	=CeB
diesmal	IFg>
diesmal _ sie	DMb=
diesmal müssten	CMb=
diesmal müssten sie	CMb=
diesmal nicht	DIe=
diferencia	1B^[
diferencia a	;Kg>
difetto	CE@a
difference	Q<JW
differenza	,?kI
diffida	24WZ
différence	=>cL
dig	IIFa
digital	@?RZ
digitale	I;SX
digitale machtig	RCa=
dimissioni	GaR5
dimissioni ricevute	GaR5
dinero	62WY
dinero de	@9h@
dinero en	??>c
dinner	X;[F
dinner money	[Ba;
dipendente	ZAR8
dir	9_LH
dirección	=?;k
dirección de	CCDa
direct	o=Q3
direct _ and	GOd@
direct _ call	JMa@
direct _ cancell	CHk8
direct _ customer	Z<W7
direct _ date	cNF<
direct _ does	KIm8
direct _ from	YN@S
direct _ guarantee	CMaD
direct _ held	BMf=
direct _ instruction	ODg4
direct _ is	>KXM
direct _ of	VK>X
direct _ payer	RCY(
direct _ please	cDH<
direct _ so	aJ@R
direct _ was	@HUR
direct _ we	=MF^
direct _ we'll	<Oh?
direct _ with	?NUV
direct _ you	BNaG
direct _ your	aNY:
direct claim	cN>G
direct debit	[>W@
direct debit :	?ERY
direct debit and	GOd@
direct debit call	JMa@
direct debit cancell	CHk8
direct debit customer	Z<W7
direct debit date	cNF<
direct debit does	KIm8
direct debit from	YN@S
direct debit guarantee	CMaD
direct debit held	BMf=
direct debit instruction	ODg4
direct debit is	>KXM
direct debit of	VK>X
direct debit payer	RCY(
direct debit please	aGN>
direct debit so	aJ@R
direct debit the	bN=U
direct debit was	@HUR
direct debit we	=MF^
direct debit we'll	<Oh?
direct debit with	?NUV
direct debit you	BNaG
direct debit your	dOFA
direct lsv	]DV.
direct postfinance	f=;?
direct to	XOV<
directamente	}70%
directamente _ la	aFAB
directamente a	k>;5
directamente a la	aFAB
directamente al	i@C3
directamente la	bK?C
directamente su	aMDF
directement	|97*
directement _ la	PNY@
directement _ n'avez	aHDD
directement _ votre	fK@=
directement par	d>5C
directement vous	aHDD
directement vous n'avez	aHDD
directement à	eHD3
direction	H?>d
direction _ financ	ECEa
direction des	ECEa
direction des financ	ECEa
directiva	=S^5
directiva _ ha	De<B
directiva le	Eg2E
directiva le ha	Eg2E
directiva no	H7iD
directly	o9D0
directly _ the	aBEA
directo	m5F,
directo _ la	oH34
director	X?BR
direkt	u8H"
direkt _ dem	NAZ;
direkt _ ihrer	bJ@B
direkt _ uns	ZKO>
direkt an	s;45
direkt an uns	ZKO>
direkt in	AIm/
direkt mit	[CR5
direkt mit dem	NAZ;
direkt mit ihrer	aK@C
direktverrechnung	T>V8
direktverrechnung _ der	T>V8
direktverrechnung mit	T>V8
direktverrechnung mit der	T>V8
diretta	S:Z+
diretta :	gE:>
diretta salda	bI?@
direttamente	~,4'
direttamente _ lei	QJ[>
direttamente al	h@:>
direttamente dalla	bA@@
direttivo	?YPD
direttivo _ ha	Ae?9
direttivo le	Ai5=
direttivo le ha	Ai5=
direttivo non	J.lD
diretto	X9OH
diretto _ conto	cJO7
diretto _ non	_GK<
diretto da	gH>6
diretto lsv	gI:C
diretto non	7IQ[
diretto non attivo	;IKa
diretto sdd	bL@C
diretto sepa	SFa7
diretto sul	ZJa7
diretto sul conto	ZJa7
diritti	Z9PO
diritti d'autore	^Bb5
diritti di	>>>f
diritto	;8Ka
diritto allo	GE>d
diritto di	>=_M
disattivazione	EGg?
disc	EDGa
discapacidad	@Vb1
discharg	=ACj
discharg _ #	AEHe
discharge	aG6V
disconnect	8J]R
disconnection	C@Cc
discount	"UWL
discount _ #	=:Ce
discount of	FFa?
discount of #	FFa?
disculpe	7g;S
disdetta	C:[W
disdetta _ dovuto	N=cD
disdetta in	E=f@
disdetta ricevuta	<8Fc
disdetto	><k=
disdetto _ ritardo	IFb=
disdetto in	GBf:
disdetto in ritardo	IFb=
disguido	Ak;0
dish	HHCa
dismiss	6pY,
dispatch	MaA@
dispense	>Ie@
dispense _ cotisation	CSZ8
dispense _ de	E?l2
dispense de	BSa5
dispense de cotisation	CSZ8
dispense pas	E<aL
dispense pas de	E?l2
dispiace	CV;V
disponibile	X;Ad
disponibile #	9@Hk
disponible	@GJa
disposal	C@Fb
disposez	@DUV
disposez _ quatorze	JJb=
disposez de quatorze	JJb=
dispositivo	N;e7
disregard	Tj6@
disregard the	aFJ7
distinti	a<7S
distinti saluti	a<7S
district	7:<p
district council	EBFa
dit	WVM>
dit _ ;	=G_Q
dit _ aan	rC4/
dit _ binnen	MO?b
dit _ de	I=SP
dit _ een	CZ;W
dit _ geen	9XT-
dit _ is	R]@@
dit _ met	aHDD
dit _ niet	@S2[
dit _ nog	JJaA
dit _ te	@H<e
dit _ uw	^BK:
dit _ van	aFBD
dit _ voor	E1m4
dit _ wordt	aEM>
dit af	aFBD
dit af van	aFBD
dit bedrag	V3IZ
dit bedrag binnen	MO?b
dit deel	I@aB
dit deel voor	I@aB
dit is	0U[=
dit is een	CZ;W
dit is geen	9XT-
dit jaar	aa2B
dit niet	;=RX
dit overzicht	IAb>
dividendo	aKO;
dix	<@Na
dix ans	CC@d
dkv	W@Y8
dlamini	C?De
dm	>Ub<
do	cE6U
do #	7BEl
do _ #	:@Gj
do _ :	<IJg
do _ collect	bF8Q
do _ currently	>FhB
do _ have	FZU=
do _ pay	]Y2D
do _ remit	bI83
do _ send	^A=R
do _ thing	dMG=
do _ we'll	aOGC
do a	aJX3
do not	kQ3?
do not currently	>FhB
do not have	FZU=
do not pay	]Y2D
do not remit	bI83
do not send	^A=R
do noth	CKd>
do you	HLCa
do zapłaty	ADIa
dob	=EKf
dob #	=EKf
dob # #	=EKf
dob _ #	=EKf
doble	<?:j
docket	>BEe
doctor	Ab*a
document	2cQ:
document non	Hd>9
documento	VlB/
documento :	4b;h
documento _ #	G#oU
documento _ di	@_Z8
documento _ es	][;=
documento _ informativo	aP=5
documento _ valido	DTQ8
documento _ válido	Hf;G
documento de	Bj89
documento informativo	@_FG
documento no	RcA7
documento no es	][;=
documento no válido	Hf;G
documento non	DXM7
documento non valido	DTQ8
documento privo	@_Z8
documento privo di	@_Z8
documento solo	b:H8
documento ¤	DWR;
dodici	CAaC
dodici mesi	CAaC
doe	U?SN
doen	Z;DY
doen het	_DP8
doen we	KA8d
does	6;[T
does _ cover	EIc?
does _ end	MIaE
does not	7=aL
does not cover	EIc?
does not end	MIaE
doesn't	68[a
doesn't _ this	B?ZS
doesn't _ to	DHj5
doesn't put	F?f8
doet	>ERU
doet u	@G[L
dogana	=e?<
doganale	Gd>=
doit	?8ZQ
doit être	B:[M
domain	J>=b
domanda	37Sa
domestico	C;6j
domicile	<A:f
domicilia _ pago	OOg9
domicilia el pago	OOg9
domiciliación	Q3aG
domiciliación :	IMaB
domiciliación _ #	qDT&
domiciliación _ a	:JgH
domiciliación _ adeudo	>KaI
domiciliación _ de	YDO?
domiciliación _ en	[MU;
domiciliación _ rellenar	FJcD
domiciliación bancaria	gBBB
domiciliación de	>KaI
domiciliación de adeudo	>KaI
domiciliación ha	J=iE
domiciliada	jDE0
domiciliado	n/X"
domiciliado :	5>z"
domiciliado : no	M?e1
domiciliado ;	HL4d
domiciliado _ #	^FN=
domiciliado _ cargo	IJb6
domiciliado _ es	_@GD
domiciliado _ la	aLK>
domiciliado _ no	M?e1
domiciliado _ pago	>LdB
domiciliado _ tienen	2LjD
domiciliado cargo	cFAA
domiciliado el	KIa7
domiciliado el pago	>LdB
domiciliado en	y?/-
domiciliado en es	_@GD
domiciliado no	aEG@
domiciliado no tienen	2LjD
domiciliar	=4z'
domiciliar _ recibo	HHf;
domiciliar el	EFk0
domiciliar el recibo	HHf;
domiciliata	^0EL
domiciliata _ pagare	bC@J
domiciliata non	bC@J
domiciliata non pagare	bC@J
domiciliation	c9Z/
domiciliation :	UG-c
domiciliation _ #	lDN0
domiciliation _ :	VER9
domiciliation _ active	gE;>
domiciliation _ le	:>h:
domiciliation _ par	5Kt(
domiciliation active	v?1+
domiciliation est	bM>M
domiciliation est active	bM>M
domiciliation européenne	fD<;
domiciliation le	gI8A
domiciliation le #	gI8A
domiciliation refusée	:Fm*
domiciliation refusée par	CKj-
domiciliation révoquée	7>k7
domiciliation révoquée le	:>h:
domiciliato	j;94
domiciliazione	R0j#
domiciliazione _ :	a@R@
domiciliazione _ attiva	Y@V"
domiciliazione _ dalla	<HdF
domiciliazione _ deve	HK_@
domiciliazione _ non	N?Ga
domiciliazione _ stata	??d?
domiciliazione attiva	h=?/
domiciliazione attiva non	TBP<
domiciliazione bancaria	a>KG
domiciliazione bancaria :	V?VC
domiciliazione bancaria attiva	gL:@
domiciliazione e	BFm3
domiciliazione e non	KHa?
domiciliazione non	3Bu"
domiciliazione non attiva	5Do*
domiciliazione non deve	HK_@
domiciliazione è	];P?
domiciliazione è stata	??d?
domicilie	=Dw+
domicilie _ cuota	CLc>
domicilie _ recibo	EHcB
domicilie su	@Hh:
domicilie su cuota	CLc>
domicilie sus	GId@
domicilio	14,u
domicilié	a1b)
domiciliée	cHC@
domiciliër	h6W/
domiciliër :	aCT5
domiciliër _ #	w?E&
domiciliër _ de	dLE>
domiciliër _ door	=KcD
domiciliër _ geweigerd	HMb;
domiciliër _ het	RH[?
domiciliër _ op	I?/f
domiciliër _ uw	aMEH
domiciliër geweigerd	=KcD
domiciliër geweigerd door	=KcD
domiciliër is	WM=^
domiciliër op	oC=5
domiciliër op #	hE?>
domiciliër stopgezet	7;^W
domiciliër uitvoer	hE;;
domiciliër van	aMIA
domiciliër werd	>HTV
domiciliër werd geweigerd	HMb;
domiciliër wordt	jF=C
dominio	CB?d
domizilierung	k3Z.
don	5N3d
don _ nature	DdA;
don _ no	JR=X
don en	DdA;
don en nature	DdA;
don julián	H[U8
don't	RE0i
don't _ a	YH=W
don't _ by	@HQT
don't _ card	ACBa
don't _ it	Cd;N
don't _ the	FIHa
don't _ this	Fe@<
don't pay	6k;O
don't pay by	@HQT
don't pay it	Ce=A
don't pay this	FeB5
don't send	aIT;
donación	=o30
donación _ especie	He=<
donación en	He=<
donación en especie	He=<
donat	?p7-
donat _ the	GdF:
donat to	GdF:
donat to the	GdF:
donativo	AcA9
donc	;?aQ
donc facturé	F?d>
done	1S3h
done #	DEKd
done _ #	?EJh
donne _ à	KTW@
donne lieu	KTW@
donne lieu à	KTW@
donné	<AAd
donné sont	?I@b
dons	CcB=
dont	?@9i
door _ #	.s2A
door _ :	<He=
door _ bank	3IfK
door _ de	aU3X
door _ te	N;OQ
door _ verhuurder	]HP;
door _ verzekeraar	F=7c
door _ we	OG]>
door _ werkgever	eG:=
door _ zorgverzekeraar	?Hi3
door _ ¤	YEU5
door de	jK3D
door en	VMa6
door factuur	EmA4
door factuur #	EmA4
door het	WTX)
door maar	PGa=
door ons	;EaO
door patiënt	[ET4
door patiënt ¤	VEV8
door u te	N;OQ
door uw	G=WQ
door uw bank	3HdN
door uw zorgverzekeraar	?Hi3
door verzekeraar	WBT;
door ¤	>BCd
door ¤ #	>BCd
doorgehaald	4w4*
doorlopend	kA57
doorlopende	M@c:
doorlopende _ :	TDS=
doorlopende _ sepa	5Fk@
doorlopende machtig	M@a=
doorlopende machtig :	TDS=
doorlopende machtig sepa	5Fk@
dopo	:8fN
dopo _ #	?3l9
dopo _ consegna	JLe;
dopo _ del	SJU=
dopo il	>-u/
dopo l'utilizzo	SJU=
dopo l'utilizzo del	SJU=
dopo la	ASa=
dopo la consegna	JLe;
doppelt	;x,)
doppelt _ bitte	Ag=8
doppelt berechnet	Ed<<
doppia	5o46
doppione	:eZ+
doreen	>DBh
dort	7FNa
dorthin	?7bH
dos	C[.a
dos cuota	BAg@
dos mese	=F>f
dos vece	7j<?
dossier	+jS;
dossier #	B=Ah
dossier :	A;6l
dossier _ #	=;<m
dossier _ au	B<d<
dossier gesloten	HbA<
dossier offert	F?h7
dossier transmi	B>c<
dossiernummer	E>>c
dott	B=?f
dott ssa	B>@e
douane	@h;;
douane uniquement	H^F?
double	0z0.
double emploi	>f@:
douze	C;]M
douze mois	P=OR
dovuta	ABeB
dovuta per	I7fM
dovute	FBi8
dovuto	EaV;
dovuto per	?9_L
dovuto ¤	4ca6
down	64]V
down _ #	?KAe
down _ the	:BeC
down _ time	aNEA
down as	INe=
down for	BKDa
download	GFaB
doña	B>Ka
doña marta	PLa;
dpa	c;S4
dpr	A;bB
dpr #	A;bB
dpr # #	A;bB
dpr _ #	A;bB
dr	2A<o
dr med	F@Ga
draft	i[U"
draft #	UI]<
draft # #	UI]<
draft _ #	hFc*
draft _ not	c=C@
draft customer	i@;6
draft do	c=C@
draft do not	c=C@
draft not	@n;0
draft of	DGaE
draft on	mLG3
draft on #	iMH7
dragen	AVY7
drain	EJFa
drauf	9i4@
draw	;DXZ
drawn	f<<C
drawn _ #	=JZT
drawn _ the	mKD3
drawn from	oB.8
drawn from the	mKD3
drawn on	:G]X
drei	A>+v
drei jahre	IJ<c
drei monate	GL?a
drei monaten	DMCa
drie	Q;0j
drie maanden	=C7k
drie termijnen	dIA=
drinkwater	?<[X
drip	AFDa
dritte	BCbC
drive	GF@b
driver	>0bQ
driver :	AA0n
driver's	dG>=
driver's _ has	dG?;
driver's insurer	dG?;
driver's insurer has	dG?;
droit d'auteur	YG]:
droit d'inscription	aYL/
droit de	BCAb
drop	=9YX
drop _ the	SFaA
drop in	BGaG
drop in the	CGbD
drop the	ELaA
dropp	0OWY
dry	B8Ck
dt	?EHa
dt #	@FHe
du #	CgV=
du # #	<DbM
du # :	>;QU
du # au	C?]K
du # décembre	AD=e
du # e	Fc=B
du # février	@]?P
du # janvier	W6YE
du # juin	>Vf2
du # mai	aX;A
du # mars	Q]T9
du # novembre	FW;X
du _ #	6>[[
du _ :	f5IC
du _ a	;Hg<
du _ au	B>TX
du _ de	K7KZ
du _ die	DNo3
du _ décembre	AD=e
du _ e	Ec<C
du _ février	@]?P
du _ janvier	W6YE
du _ juin	>Vf2
du _ mai	aX;A
du _ mars	Q]T9
du _ novembre	FW;X
du _ public	aBFL
du _ semestre	PF>a
du _ soit	CMIa
du _ vous	_H<R
du _ à	CGc<
du bureau	D?[N
du chantier	BGEa
du client	/Fx/
du compte	YD]7
du compteur	FEJa
du judo	aGEB
du loyer	QFW>
du lundi	FG@c
du matin	I?@b
du mois	Z>_0
du montant	GCdC
du paiement	LFa>
du patient	?EAe
du patient :	AKm1
du premier	RG?Z
du premier semestre	RG@Y
du présent	IG<d
du rhône	cBH7
du solde	GFf:
du syndicat	EI>a
du talon	AFj8
du tier	eK;B
du trésor	aBFL
du trésor public	aBFL
du val	=BDb
du vieux	DACa
du véhicule	CBk8
dubbel	0|/&
dubbel gefactureerd	=kA5
dubbele	>SWD
duches	CCEc
duda	==<f
due #	8DY^
due # #	6DVX
due # april	FL6p
due # february	9IFm
due # january	IM@g
due # july	JDi6
due # march	=LCl
due :	b92R
due : #	Q==W
due : ¤	g<+H
due _ #	7DNb
due _ :	1JOj
due _ april	FL6p
due _ completion	EJg8
due _ february	8FEq
due _ january	GM@h
due _ july	JDi6
due _ march	=LCl
due _ the	DKc@
due _ you	[?Y>
due _ ¤	V5'a
due after	CKf=
due amount	HI=d
due at	FKc?
due at the	GLd=
due by	DGFd
due date #	7KLp
due date :	3LJq
due from	THa9
due from you	THa9
due in	AH@d
due jan	bMIA
due jan #	bMIA
due may	EKf<
due may #	EKf<
due on	3HYV
due on #	6DBj
due on completion	EJg8
due on receipt	KFa<
due par	FJa@
due rate :	JKa>
due to	WdE3
due today	2:Mb
due volte	:gJ2
due within	MJ<d
due within #	MJ<d
due ¤	I8UQ
due ¤ #	"8ZV
dues	a>6V
duo	H=S[
duplicaat	+Sr"
duplicaat op	<=e=
duplicaat voor	=l1?
duplicado	&aj*
duplicado _ a	G?_C
duplicado _ factura	G9k8
duplicado _ recibo	>Dg<
duplicado de	D6n4
duplicado de factura	G9k8
duplicado de recibo	IEa@
duplicado del	@KeE
duplicado del recibo	@KeE
duplicata	'Ap9
duplicata _ facture	CBe9
duplicata _ impayée	HDe9
duplicata _ non	ICe8
duplicata _ vos	Bi:7
duplicata de	E@d<
duplicata de facture	E@d<
duplicata facture	B:r'
duplicata facture impayée	HDe9
duplicata facture non	JDa=
duplicata pour	=n45
duplicata pour vos	Bi:7
duplicate	-ek"
duplicate _ at	LFe=
duplicate _ your	Bf9=
duplicate bill	<aP1
duplicate for	<h5=
duplicate for your	Bf9=
duplicate of	EdQ0
duplicate original	?7eF
duplicate sent	LFe=
duplicate sent at	LFe=
duplicato	'N{"
duplicato _ bolletta	DBaF
duplicato _ non	E;h<
duplicato _ uso	Fg3>
duplicato ad	Fg3>
duplicato ad uso	Fg3>
duplicato l'originale	A@g8
duplicato originale	IDaE
duplicato originale non	IDaE
duplicato richiesto	1(t0
duplicidad	:s:4
duplikat	CCl2
dura	>:=g
durante	5?=k
durante #	BJ>d
durante _ mese	@L_F
durata	;?<l
durata di	BKCd
durch	nV>/
durch _ #	8q27
durch _ einspruch	D?LZ
durch _ mieter	aEEB
durch _ nr	HcA=
durch _ rechnung	Ga@I
durch _ vom	>h4<
durch den	R'_G
durch den mieter	aEEB
durch die	RLa<
durch die rechnung	Ga@I
durch ihre	TN;X
durch rechnung	@q24
durch rechnung #	Bj6;
durch rechnung nr	HcA=
durchschlag	>i;7
durchschlag für	>i;7
during	XI9Z
during the	YI9Z
durée	87_Y
dus	MXT>
dus _ over	fG7K
dus niet	jG3F
dus niet over	gG7G
dus zelf	@GcI
duty	Z51a
duty _ #	]@=K
duty ¤	]@=K
duty ¤ #	]@=K
duurt	JGCa
dwangbevel	9;5k
dwp	SOa@
dà	ECe;
dès	R/OU
dès _ de	@:h;
dès réception	=?UX
dès réception de	BBbB
débit	i>Z)
débit _ :	W?a4
débit _ compte	bJ@A
débit _ dpa	jJ9?
débit _ en	AEbB
débit _ le	eL<B
débit _ votre	aGN=
débit de	cGL<
débit de votre	aGN=
débit direct	a>U=
débit du	bJ@A
débit du compte	bJ@A
débit préautorisé	V8e,
débit préautorisé :	F@b=
débit préautorisé dpa	jJ9?
débit préautorisé en	AEbB
débit préautorisé le	eL<B
débiter	<Dm5
débiter _ compte	CId>
débiter votre	CId>
débiter votre compte	CId>
débiteur	X5MJ
débiteur :	^@9H
débiteur _ #	7?j8
débiteur de	F=d5
débiteur de #	7?j8
débito	v#a"
débito _ !	=KaE
débito _ :	[<CR
débito _ dado	@>eG
débito _ por	DKaA
débito _ vto	]L9K
débito _ y	=Hf>
débito automático	a,]5
débito automático !	=KaE
débito automático :	[<CR
débito automático dado	@>eG
débito automático vto	]L9K
débito automático y	=Hf>
débito en	_BW8
débito rechazado	DKaA
débito rechazado por	DKaA
débité	~B;"
débité :	q791
débité _ #	s6B*
débité _ la	gI<@
débité _ votre	jI<<
débité de	uE/8
débité de votre	jI<<
débité le	cBO6
débité le #	cBO6
débité sur	aCFA
débitée	~0D"
débitée _ #	_BO/
débitée _ le	jI<7
débitée de	sC06
débitée de #	qD/9
débitée le	;Ji7
débitée le #	;Ji7
débitée à	aF8B
débutera	ENe=
débutera à	FNaB
déc	2FFo
décembre	<=:u
décembre #	6E6w
décembre _ la	FFc?
décembre nous	Fd9?
décennale	BABd
déchet	AEEa
décision	;_a0
décision de	BaB?
décision du	KZX@
déclarez	;I:g
décommandé	<6aM
déduction	18p9
déduire	9?s,
déduire :	;Al1
déduit	[*s"
déduit :	8Jm9
déduit : #	8Jm9
déduit _ #	8Jm9
déduit _ dû	JBcF
déduit _ la	6<m6
déduit _ reste	JIa>
déduit _ à	QGY<
déduit de	W9j.
déduit de la	6<m6
déduit il	JIa>
déduit il reste	JIa>
déduit net	BHj;
déduit net à	BHj;
déduit reste dû	JBcF
déduit solde	X;S;
déduit solde à	;L_I
déduite	[6g-
déduite _ votre	_?HM
déduite _ à	9Mk9
déduite de	f=@>
déduite de votre	_?HM
déduite reste	8?p4
déduite reste à	9Mk9
défaut	::Oa
défaut _ paiement	E@l6
défaut de	B@h?
défaut de paiement	E@l6
définitif	59fE
définitive	HDbB
dégrèvement	0gn"
dégrèvement _ vous	8fFE
dégrèvement partiel	LJh9
dégrèvement total	4~)#
dégrèvement total vous	8fFE
déjà	L:aJ
déjà _ ?	;LYY
déjà _ cette	HCaI
déjà réglé	n@V%
déjà réglé cette	HCaI
délai	4FGj
délai _ paiement	EF>d
délai cotisation	KTR>
délai de	;C9n
délai de paiement	EF>d
délai la	G@WN
démarche	^A>R
démarche n'est	lE69
démission	CU]6
démission datant	CU]6
dépannage	N@a8
départ	4cKQ
départ #	BF=e
département	i<?7
dépen	f*a"
dépen nous	[@U;
déplacement	Ha:C
déposer	IL8j
dépôt	T3WI
dépôt _ garantie	X6SF
dépôt de	W6NN
dépôt de garantie	X6SF
désactivé	DJb@
désignation	B9Cd
désormai	3AlA
détacher	EAr*
día	cBHH
día #	mFT#
día _ #	<IU_
día _ la	?Mf>
día de	FCfA
día del	dL7M
días	:8Qc
días _ #	EM;g
días _ de	LM@a
días _ para	JDj6
días _ sin	K;l0
días a	IM=c
días de	BI5k
días natural	?CEa
días natural para	JDj6
días natural se	OO9g
días para	LK=c
días se	IIc>
días sin	BCk4
días y	KJa@
dû	G4S[
dû #	67k@
dû # ¤	67k@
dû _ #	>BDc
dû _ le	DCc>
dû _ ¤	O5b@
dû en	>D_G
dû le	=D@f
dû le #	AIFa
dû par	@Bi9
dû par le	DCc>
dürfen	>B7i
e	3?Uh
e #	:D=l
e # #	ILCa
e _ #	D:UQ
e _ :	?N6k
e _ a	3D]L
e _ da	3Tg9
e _ de	aG=P
e _ del	HG>a
e _ e	GBaD
e _ il	>?]K
e _ la	:CjC
e _ le	bXD9
e _ pensi	LK^@
e a	6@m8
e a #	>Ak6
e bank	>H[M
e ci	J^>P
e geïncasseerd	fM<D
e i	YI?T
e i #	YI?T
e il	<@<l
e imposte	EGGa
e mail	<aHD
e mensualité	aNT;
e non	5aEQ
e non pensi	LK^@
e onorari	^@S2
e poi	UD^>
e poi la	FFaI
e provision	FLGb
e può	IEd;
e rate	LGe<
e se	KI@a
e semestre	AJBe
e sostituisce	I4p:
e sostituisce la	K6k@
e spese	DGCa
e termijn	<KBe
e transfer	AL>e
e v	BBFb
e va	<FTV
e versement	AECb
each	a@KN
each _ to	GHBa
each and	=KbC
each month	cIFC
ean	?<Bm
early	99dD
early _ charge	D@l3
early termination	D@g9
early termination charge	D@g9
earning	SK]<
earning order	UKY=
easiest	GNe=
easiest _ to	GNe=
easiest way	GNe=
easiest way to	GNe=
east	EDJb
easy	:>S]
eau	H::h
eaux	A>Ca
ebill	a%x"
ebill :	;Ch9
ebill _ aktiv	aG?E
ebill _ freigegeben	VE]:
ebill _ lsv	FOaB
ebill _ sie	CKc?
ebill dauerfreigabe	aG?E
ebill dauerfreigabe aktiv	aG?E
ebill mit	dO;H
ebill oder	FOaB
ebill oder lsv	FOaB
ec	gEM.
ec _ bezahlt	eM@<
ec karte	jI>5
ec karte bezahlt	eM@<
ecco	DD?b
economiche	?@Jf
ed	EKAa
edificio	<BEi
education	a:O<
een	";Ou
een _ ?	@FOY
een _ die	KFc>
een _ en	Gg1J
een _ is	@BWV
een _ jaar	aK[<
een _ kunt	MDt*
een _ met	CT8a
een _ nota	JEd:
een _ op	FEAa
een _ reken	=_<P
een _ van	7BMg
een _ wordt	9GaM
een aanman	IK;e
een afbetalingsplan	HE?a
een afschrijv	NNa@
een bedrag	@Kf?
een besluit	MHa@
een bezwaarschrift	HEm1
een domiciliër	KL]=
een dwangbevel	HFBa
een heel	aK[<
een heel jaar	aK[<
een jaar	QH@[
een kopie van	EFi5
een kwitantie	CFe;
een machtig	2Ar?
een nieuwe	:n2F
een nieuwe reken	CfC6
een openstaande	EDh7
eenpersoonskamer	85Xa
eens	EB5j
eens met	HB@b
eerder	?=ZP
eerst	N@g3
eerst _ #	XN[<
eerst _ de	UJV@
eerst _ op	IE_=
eerst af	ND^<
eerst af op	IE_=
eerst de	MNaA
eerst zelf	<I_L
eerste	U,3i
eerste _ #	TA7[
eerste afschrijv	hLB7
eerste halfjaar	HD?a
eerste op	dI?C
eerste op #	fI@?
eerstvolgende	kD[,
efectivo	i,IJ
efectivo #	_HF?
efectivo _ #	n78&
efectivo _ tarjeta	9L<g
efectivo el	bNIE
efecto	5~?'
efecto _ #	GDhB
efecto _ sanción	Ka>E
efecto del	Ea@P
efecto el	BRZ@
efecto la	Di=8
efecto la sanción	Ka>E
efecto no	Gh;=
efectuado	e@O7
efectuar	CGj4
effective	?LEc
effectué	KFa7
effet	>Vd9
effet _ #	CHd>
effet le	CIe;
effet le #	CIe;
effetto	;lG6
effettuare	UX?O
effettuato	jA7;
eft	i1;M
ehrenmitgli	=q?+
eigen	6Ju/
eigen _ #	=B[L
eigen _ wlz	dK=G
eigen administratie	DbI9
eigen bijdrage	J6o+
eigen bijdrage wlz	dK=G
eigen reken	1Aq7
eigen risico	C5h?
eigen risico #	=B[L
eigen risico van	OHZ?
eigenaar	94]]
eigenanteil	N3UP
eigenanteil _ #	GKh6
eigenanteil _ abzug	EHn2
eigenanteil _ ¤	a:1[
eigenanteil nach	EHn2
eigenanteil nach abzug	EHn2
eigenanteil von	:Ce:
eigendom	7G9j
eigentum	AFAc
eigentümer	@H]F
eight	:;<n
ein	D1]Y
ein _ befreit	EEa>
ein _ gegen	LH_?
ein _ lastschriftmandat	[H6b
ein _ liegt	7Ah<
ein _ mandat	TJg%
ein _ neue	HGDa
ein _ nicht	dJ<N
ein _ von	<=Fc
ein _ wir	ELAa
ein bitte	fGI5
ein bitte nicht	dJ=E
ein bußgeldverfahren	?B[N
ein die	ADh9
ein erlagschein	SEa3
ein guthaben	<]UD
ein lastschriftmandat	EMd>
ein mandat	MNc;
ein sepa lastschriftmandat	[H6b
ein sepa mandat	TJg%
einbehalt	u0?-
einbehalt _ gehaltsabrechnung	aBC?
einbehalt vom	h9E3
einbehalt über	l:>5
einbehalt über gehaltsabrechnung	aBC?
einbehalten	~%1"
einbehalten :	gA:<
einbehalten : #	gA:<
einbehalten _ #	d=D9
eind	cA<M
eind _ de	cIC9
eind van	cIC9
eind van de	cIC9
eindafreken _ #	BJbL
einde	FD@_
eindigend	a@M8
eindigend _ #	a@M8
eindigend op	a@M8
eindigend op #	a@M8
eindstand	FDAa
eine	;NQW
eine _ abrechnung	?WZ=
eine _ der	?>w&
eine _ des	D;g?
eine _ lastschriftmandat	DFc=
eine _ mit	BFbE
eine _ rechnung	Z]<?
eine _ von	<<UY
eine einzugsermächtigung	CKbC
eine kopie	B9p3
eine kopie des	E?aE
eine kündigung	B@?b
eine monat	GI=e
eine nachzahlung	ACdA
eine nachzahlung von	ACdA
eine neue	Df=A
eine neue rechnung	Ha@F
eine sepa	DFc=
eine sepa lastschriftmandat	DFc=
eine verrechnung	>Ek6
eine verrechnung der	DLb>
eine verrechnung mit	CGd>
eine zahlung	aV>H
eine zahlung ist	aV>H
einem	B@UQ
einem _ zum	LOAa
einem monat zum	LOAa
einen	JL>a
einen _ der	CFf:
einen _ erteilt	eG>;
einen einziehungsauftrag	aEH:
einen einziehungsauftrag erteilt	cG?=
einen teil	>?PU
einen teil der	CFf:
einer	95M_
einfacher	6K^U
eingang	JU/c
eingegangen	?POY
eingeht	IE:f
eingeleitet	?BPV
eingelöst	[AS?
eingereicht	e:@?
eingestellt	=o07
eingezogen	kBP+
einhebung	aa@4
einkauf	BDDa
einkommensteuer	=7;l
einkommensteuer #	EFJa
einkünfte	:?Be
einmal	d:)i
einschreiben	<:@h
einspruch	-Ej;
einspruch _ die	D?OV
einspruch ist	JG:g
einspruch wird	8_IJ
einspruch wird die	D?LZ
einwände	>CTV
einwände _ die	?HXP
einwände gegen	?HXP
einwände gegen die	?HXP
einzahlen	Z;[C
einzahlung	C1h9
einzahlung _ pay	ENBd
einzahlung bis	FNEb
einzahlung bis pay	FNEb
einzahlungsschein	NJ@_
einzahlungsschein _ bei	=BBb
einzahlungsschein liegt	=BBb
einzahlungsschein liegt bei	=BBb
einzel	B?Ff
einziehungsauftrag	m*c"
einziehungsauftrag _ abbuchung	cM>B
einziehungsauftrag _ haben	cG?=
einziehungsauftrag _ vor	c>=E
einziehungsauftrag erloschen	07n5
einziehungsauftrag erteilt	cG?=
einziehungsauftrag erteilt haben	cG?=
einziehungsauftrag liegt	c>=E
einziehungsauftrag liegt vor	c>=E
einziehungsauftrag von	eL:?
einzug	o6B<
einzug _ #	T?6X
einzug am	qF>/
einzug am #	cIF?
einzug zum	lGC0
einzug zum #	iIE6
einzugsermächtigung	<8l:
einzugsermächtigung _ wir	QLX9
einzuzahlen	5MaD
einzuziehen	QF_4
ejecutivo	F0/t
ejemplar	P_Z"
ejemplar _ el	?-l<
ejemplar para	+Zd&
ejemplar para el	?-l<
ejemplo	8p=)
ejemplo _ recibo	@i=4
ejemplo de	9r4+
ejemplo de recibo	@i=4
el #	aO6R
el # %	69aK
el # de	]Q-V
el _ #	eK3N
el _ %	69aK
el _ a	j0L=
el _ adeudado	JJb@
el _ al	=C@e
el _ ante	:9ZQ
el _ asume	h9D6
el _ automático	DCk5
el _ cierra	5BCl
el _ como	aABL
el _ con	OF{"
el _ corre	=KeA
el _ cuando	6HgC
el _ debe	DLcB
el _ del	^T@M
el _ devuelto	e?I4
el _ domiciliado	,KpA
el _ durante	FG<b
el _ día	VEa9
el _ el	lR2>
el _ en	F9QW
el _ es	X@4a
el _ ha	Be;@
el _ la	EIj7
el _ le	9dP4
el _ lo	NbW,
el _ me	=B^M
el _ mes	9El<
el _ mínimo	FCp+
el _ no	fFGH
el _ nos	?=]R
el _ paga	a@P*
el _ para	9YQM
el _ pero	GDe7
el _ por	aP8Q
el _ que	A<O^
el _ queda	@9cL
el _ recibo	_SK5
el _ sale	eHC3
el _ se	a@HP
el _ será	R=UM
el _ tendrá	OOg9
el _ voluntario	FFf9
el _ y	J:RS
el _ ya	V8SL
el agua	6?Ya
el alumno	gCE6
el alumno :	aNC@
el ampa	a4]*
el ascensor	A@@f
el asegurado	PCk/
el ayuntamiento	i[4*
el ayuntamiento asume	h9D6
el banco	Q@bA
el banco a	aLAA
el banco como	fC=B
el banco el	pF>/
el banco en	ZIQ<
el banco me	=De?
el banco nos	;>YW
el bizum	FBd?
el bizum no	IFj3
el cargo	N]V"
el cargo automático	HCbB
el cargo por	@bG0
el casero	@e@9
el cliente	:S_7
el cliente no	<YS:
el cobro de	E^<S
el comedor	TCa5
el comedor de	ZIP?
el comprobante	A<XN
el concepto	EE<e
el conductor	UCU<
el consumo	_]99
el contrato	@@TW
el contrato se	GF=c
el contribuyente	D@e<
el curso	?B]U
el curso lo	KHa;
el de	RQZ>
el depósito	[DQ?
el desatasco	RFa6
el descuento	P7k,
el deudor	BIe=
el dinero	>ECb
el dispositivo	8<l9
el dividendo	aKO;
el débito	FLe:
el débito automático	FLe:
el día	qF<9
el día #	pG>3
el empleado	_GI>
el huésp	QA[<
el importe	d<a,
el importe de	d;T/
el importe se	dKL8
el importe total	_Y7@
el juzgado	aFL:
el lune	VF?W
el mes	?He@
el mismo	ADbE
el mismo día	GGa?
el número	>BP[
el número de	>DUW
el paciente	<7u&
el pago	LAaD
el pago ?	KM[?
el pago con	FF|"
el pago de	=8|&
el pago mínimo	FCp+
el pago no	>KcD
el pago por	d8AL
el pago tendrá	OOg9
el pedido	H?^H
el plazo	>BRX
el precio	Eb@?
el precio de	Eb@?
el presupuesto	=4Y^
el procedimiento	:AZL
el procedimiento de	FFf9
el próximo	UAa8
el próximo recibo	]DP:
el recargo	?GcC
el recargo pero	IEa=
el recibo	Y@VG
el recibo a	dJ;I
el recibo de	[Z=M
el recibo del	U=b;
el recibo devuelto	e?I4
el recibo domiciliado	,KpA
el recibo lo	iF:<
el recibo por	V@AX
el recurso	=<x)
el reembolso	:B[P
el reembolso a	CJgB
el repartidor	_<L7
el resto	7JfH
el resto lo	@MYO
el saldo	[MR0
el saldo a	]@JD
el saldo de	@XNB
el sat	GaEB
el segundo	@DbB
el seguro	N8f8
el seguro de	YE^5
el seguro del	aG;I
el seguro nos	CNb@
el servicio	?C5k
el siguiente	ZKZ>
el taller	9_NH
el titular	cCK5
el torneo	DPY;
el torneo se	DPY;
el total de	ZHS?
el trabajo	Kc>>
el tránsito	E<q4
el último	cBO:
el último día	aM?N
el último mes	DEcA
electric	;;;m
electricidad	6?;l
electricity	69Ei
electricity bill	<@@c
electronic	AKi8
electrónica	9CBf
electrónica _ #	=F4e
electrónica n	KW<Y
electrónica n #	KW<Y
elektriciteit	B?Gc
elektrizitätsabgabe	@=Cg
elektro	A>Df
elemento	8;Fn
elena	<:Ci
elettrica	9<b[
elettrico	;Am3
elettronica	ECcD
elettronica _ a	JIf6
elettronica _ saldare	NMb>
elettronica da	NMb>
elettronica da saldare	NMb>
elettronico	[=@U
eliminata	6q14
elk	>EO[
elke	b8@P
elke _ zaterdag	DBEa
elke maand	eK;>
elke tweede	DBEa
elke tweede zaterdag	DBEa
ella's	YLa=
ella's _ on	YLa=
ella's swimm	YLa=
ella's swimm on	YLa=
elle	96Ra
elle _ jamai	M=OU
elle vous	>IeG
ello	aI;O
elphin	?ADd
els	[GV9
else	5HgE
else _ pay	BMd?
else _ use	?LbC
else please	@Lc@
eltern	M;d@
elternbeitrag	Z7FT
elternbeitrag für	U@EU
eléctrico	<CDf
em	>A@b
email	A=XS
embargo	S?RP
embargo _ su	VHV9
embargo de su	VHV9
embassy	FGCa
embrague	?=@h
emergency	;<=i
emessa	,^FR
emessa _ errore	Am>6
emessa il	:9Aj
emessa per	Am>6
emessa per errore	Am>6
emesso _ #	T>BW
emesso il	7?Gl
emil	=8=k
emisión	7?Cm
emisión :	<LKg
emisión : #	<LKg
emisión _ #	<LKg
emisora	?@Ga
emisora #	?BLf
emissione	4bZ=
emissione :	?H>h
emissione : #	?H>h
emissione _ #	?H>h
emitida	8]5U
emitida _ #	9V=b
emitida _ error	HeA4
emitida el	?[=a
emitida el #	?[=a
emitida por	HeA4
emitida por error	HeA4
emitido _ #	Z;GI
emitió	Eg??
emitió _ error	EeB?
emitió por	EeB?
emitió por error	EeB?
empaste	=?Fi
empfangsschein	75^Q
empfänger	<VKM
emplacement	B>Dd
empleado	_GI>
emploi	>f@:
employer	v:D'
employer _ this	dE@=
employer has	dCC9
employer pays	jC87
employer pays this	fE;>
employer's	IKa9
employeur	b9W%
employeur ne	@Cb@
employeur vous	>LdI
empresa	i:S*
empresa _ la	]JN;
empresa _ no	=FeI
empresa le	BKb?
empresa no	ALc@
empresa paga	YJO<
empresa paga la	BNaH
empresa ya	=FeI
empresa ya no	=FeI
en # #	NE6]
en # días	EGaF
en # fois	aFBN
en # rechazada	6Fk8
en _ #	t,%E
en _ :	VAi.
en _ ;	?K]P
en _ a	c3<T
en _ al	fE;=
en _ au	CG?c
en _ avant	DIf<
en _ banco	VGT@
en _ cajero	HL<d
en _ ce	aHV4
en _ compte	Fg:P
en _ concepto	EE<e
en _ cpas	SFY0
en _ cuenta	Y>TF
en _ cuota	aFG<
en _ d'année	A;]I
en _ desde	>2Bg
en _ deze	?aL=
en _ días	DEcD
en _ el	iBD;
en _ empresa	>EeH
en _ entidad	aDDU
en _ es	lG<5
en _ esta	HX<]
en _ este	9@s1
en _ factura	U7KY
en _ fecha	_L:X
en _ fois	]@7]
en _ hem	@KaE
en _ individual	GKCa
en _ junta	EICa
en _ juzgado	dJ=?
en _ la	W?d8
en _ le	O=]D
en _ merci	2Er2
en _ met	TLi3
en _ ne	GZ];
en _ no	6XUE
en _ o	=HTV
en _ op	eA;=
en _ oxxo	HI@^
en _ pague	;=h>
en _ par	S<RK
en _ plan	WIV9
en _ plazo	UFg5
en _ rechazada	6Fk8
en _ recibamo	?Gf<
en _ recibo	[=W;
en _ refusée	DIAb
en _ siguiente	7Lr3
en _ sin	Ad>@
en _ sur	1l8:
en _ totalidad	7fI9
en _ u	6Y]@
en _ uw	85h;
en _ valeur	?j=6
en _ van	;99m
en _ voor	6EeM
en _ web	OGaB
en _ y	HK?b
en _ ¤	B^U;
en _ à	ZEW4
en attente	3[c+
en attente de	5]Y1
en beneficio	aFH;
en betaal	@MbC
en caja	Z<^5
en cajero	FJa@
en cas	;8XT
en cas de	@:XQ
en caso	@D_O
en caso de	DIaJ
en charge	W7RJ
en charge cpas	SFY0
en charge en	dF<E
en charge par	H=WQ
en charge refusée	DIAb
en charge à	gI8<
en compte	JLaE
en cour	>6ZO
en cour d'année	A;]I
en cualquier	=AL^
en cualquier cajero	IM?a
en cualquier oficina	HMaD
en cualquier oxxo	HI@^
en cuanto	?Gf<
en cuanto recibamo	?Gf<
en cuenta	pUD+
en cuenta :	dLC=
en cuenta el	aHR8
en cuenta es	dIE=
en cuenta esta	HX<]
en cuenta este	9@s1
en cuenta la	]BV@
en curso	[L?R
en dan	BL?d
en de	1S0o
en demeure	ABAe
en deux	GI>c
en deze	>YW7
en dient	@GcC
en dos	dF;K
en déduction	7<k=
en een	IG?_
en efectivo	t51'
en efectivo #	_HF?
en el	;3Oh
en el concepto	EE<e
en el juzgado	dJ=?
en el plazo	@HeA
en enero	cBD?
en es	l@C4
en es #	l@C4
en especie	He=<
en espèc	h:@>
en este	>>j8
en fin	WKX=
en fin de	WKX=
en garantía	[SQ)
en garantía sin	Ad>@
en geen	MO<V
en habitación	GKCa
en habitación individual	GKCa
en het	?C=c
en hoeft	NaB>
en julio	8Mh?
en junta	?a@I
en kunt	HbE=
en la factura	a;S@
en la fecha	_L:X
en la junta	EICa
en la tarjeta	cEDG
en las	JLc?
en ligne	?<gF
en línea	@A?f
en met	EAAc
en met #	.G4w
en moet	KLe5
en nature	DdA;
en nuestra	>CZS
en nómina	p8I*
en pago	k=:2
en place	IIaB
en prélèvement	J>d4
en quatre	SG=X
en recepción	a=LB
en recouvrement	Ac;G
en secretaría	@KUU
en signant	DKd>
en signant ce	DKd>
en souffrance	AEaH
en su	NU^/
en su banco	aHL?
en su cuenta	Z=^/
en su plan	WIV9
en su totalidad	7fI9
en sus	CHg:
en tarjeta	SDW@
en tenir	Fg:P
en tenir compte	Fg:P
en tienda	1HFj
en tienda de	:JR[
en totalité	NbQ/
en totalité par	hF5B
en tres	XH3g
en troi	JA8f
en trámite	@H[K
en tu	aLH=
en u	FIaA
en un	@CK^
en une	^L<T
en une fois	_L?Q
en ventanilla	N7^@
en ventanilla o	>KcA
en vermeld	KIaC
en vermeld het	KIaC
en vervalt	CaBN
en vigueur	=DZW
en voor	I?^K
en vraagt	ENf;
en worden	B_J9
en wordt	7GFg
en ¤	=M_Q
en ¤ #	=M_Q
encaissement	p:M"
encaissement _ #	aIH?
encaissement le	aIH?
encaissement le #	aIH?
encaisseron	]I>M
encaisseron #	cI>A
encaissé	gC+U
encaissée	a#a1
enclos	F6Ae
enclos ¤	HBAa
encore	5:Qa
encore de	HLa@
end	J?@c
end _ membership	IIaK
end your membership	IIaK
endbetrag	5^MF
endbetrag zero	Bo+>
ende	X:KR
ende der	^>CS
ende januar	MN@a
ended	3^p)
ended _ #	>Ig>
ended _ month	MGi7
endet	=<;j
endete	10p6
endete _ #	10p6
endete am	10p6
endete am #	10p6
ending # :	BL@b
ending # declin	ABm/
ending # on	O^=H
ending # was	@IaA
ending _ #	aF^3
ending _ :	BL@b
ending _ declin	ABm/
ending _ on	O^=H
ending _ was	@IaA
ending in	]Ha-
ending in #	]Ha-
ends	.<?r
ends #	<E:l
ends _ #	=IIg
ends on	<EDd
ends on #	=IJg
endziffern	SFa=
endziffern #	SFa=
ene	E;V[
ene #	K??Z
energia	987p
energia _ #	HECa
energie	<7Lg
energiebelast	66cG
energy	:0Mi
energía	880s
enero	W<8]
enero #	6DJk
enero _ #	KB9]
enero de	JD<a
enero de #	JD<a
enero el	JNf9
enero se	bMH;
enero y	LG@^
enfant	DU5S
enfant :	<9@m
enforcement	@F>i
engineer	]79S
engineer ltd	gJ6<
england	ECEa
english	:A<h
enjoy	?EEa
enough	RD@U
enpav	ECBc
enpav #	ECBc
enpav # %	ECBc
enpav _ %	ECBc
enregistré	X4n&
enregistré aprè	IJ_?
enregistrée	ZkA"
enregistrée _ #	_a<<
enregistrée a	ZKV9
enregistrée expirée	==gB
enregistrée le	_a<<
enregistrée le #	_a<<
enroll	P3[C
enroll _ autopay	W>a4
enroll in	[7Z<
enroll in autopay	W>a4
enrollment	7HbM
enrolment	V@LP
entbindet	KGe9
ente	@<;j
ente creditore	D?Ad
enter	BJGd
entera	_CJ>
entfallen	I<aL
entfällt	+nc9
enthalten	R+h;
enthalten _ an	YFQ?
enthalten rechnung	YFQ?
enthalten rechnung an	YFQ?
enthaltene	5@6m
entidad	U.XL
entidad _ con	FL=b
entidad _ el	aH?C
entidad atenderá	aH?C
entidad atenderá el	aH?C
entidad colaboradora	:2]Q
entidad colaboradora con	FL=b
entire	I]<K
entire balance	I]=J
entitlement	AEGa
entièrement	YE=V
entlassung	P<NY
entlassung #	@FId
entnommen	s0+1
entonc	B9Ha
entrada	5?>k
entrada de	=CFc
entrance	DCDc
entrate	;C_Q
entraîne	A=Db
entre	9;cM
entre _ #	<JGe
entre el	<JGe
entre el #	<JGe
entre temp	L?bC
entrega	.HkI
entreprise	UE^<
entreprise _ paie	UE^<
entretien	3;8n
entri	=CIg
entrichten	:HeE
entrichtet	e7Y/
entro	3=Oi
entro #	<CTW
entro # giorni	@CYP
entro _ #	4DRa
entro _ giorni	>CVT
entro _ scadenza	KGh9
entro il	+D[Y
entro il #	-FZZ
entro la	BEn5
entro la scadenza	KGh9
entry	:LJ^
entry fee	Ab5a
entrée	GAHa
entrée double	GBIa
entschieden	@?lH
entstehen	ZO/a
entstehen _ keine	JaB?
entstehen ihnen keine	JaB?
entwurf	8{0*
entwurf _ nicht	Gg;8
entwurf noch	Fl44
entwurf noch nicht	Gg;8
envelope	==6l
enviado por	C[?W
enviamo	>QVO
enviamo la	@;aJ
enviaremo	Bf<=
environmental	99Ad
envoi	5G=i
envoyer	hBM5
envoyer _ chèque	cH>C
envoyer de	fF<A
envoyer de chèque	cH>C
envoyez	@Fj6
envoyez la	GFd<
envoyé	>I@c
envoyée	C^R6
envoyée _ erreur	D_C@
envoyée _ votre	KIf;
envoyée par	D_C@
envoyée par erreur	D_C@
envoyée à	KIf;
envoyée à votre	KIf;
envío	8b6b
equipo	;B;g
equivoqué	Fg@8
equivoqué _ cliente	Fg@8
equivoqué de	Fg@8
equivoqué de cliente	Fg@8
er	KI:e
er _ #	HCAb
er _ :	;NLf
er _ de	cKAA
er _ een	IbF9
er _ einen	JDaB
er _ geen	7eH5
er _ omkijken	EJaB
er _ ¤	9@_P
er avril	eHA@
er février	IIAb
er février #	@LEe
er geen	VH[;
er geen omkijken	EJaB
er is	@UR@
er is niet	CWN<
er janvier	EHDa
er juillet	FKBa
er karte	a=R1
er komt	IaD>
er mai	AK<f
er nicht	FIAa
er op	bH=H
er op de	eKB<
er staat	LZ@U
er versement	<KJd
er ¤	IL@a
er ¤ #	IL@a
era	,c4a
era per	:^=O
eredi	Z@OC
erelid	DaC=
erelid _ van	DaC=
erelid vrijgesteld	DaC=
erelid vrijgesteld van	DaC=
erf	BAGe
erf #	BAGe
erfolgt	l;CF
erfolgt _ #	aL>R
erfolgt am	bMDB
erfolgt am #	bMDB
erfolgt automatisch	hL9D
erfolgt erst	GIa?
erfolgt per	dE>>
erforderlich	_X8?
ergibt	F?SU
ergibt _ eine	G@US
ergibt sich	F?SU
ergibt sich eine	G@US
erhalt	GI:f
erhalten	_HZ6
erhalten #	mGA0
erhalten :	3CKg
erhalten : #	9DNX
erhalten _ #	aBMI
erhalten _ neue	Lb@C
erhalten _ nur	^H@K
erhalten eine	Lb@C
erhalten eine neue	Lb@C
erhalten sie	M;XK
erhalten sie nur	^H@K
erhoben werden	JKd?
erhält	VCa4
erhöht	<aE?
erhöht beförderungsentgelt	>bT7
erinnerung	=99i
erlagschein	ZAX:
erlassen	+wg"
erlassen die	J2n<
erlauben	M@;a
erlauben uns	[F?P
erledigt	<o08
erloschen	'Ou)
erloschen _ überweisen	MKd>
erloschen bitte	MKd>
erloschen bitte überweisen	MKd>
erläuterungen	@;Ee
ermächtige	CJd>
ermächtige die	FKa?
ermächtigung	WGW=
erneuert	=;Dd
erogazione	>k66
erogazione liberale	>k66
errato	HIa8
errato _ non	HIa8
erreur	9v2A
error	-u4;
error _ la	H^F?
error _ lo	FaB@
error en	DYO=
error no	Bf?<
error no lo	FaB@
error please	HeA7
error puede	KbE;
error rogamo	J]G?
errore	=q84
errore _ prega	M]J>
errore si	M]J>
errore si prega	M]J>
ersetzt	*Ov'
ersetzt _ #	@2n3
ersetzt _ bescheid	I8d@
ersetzt _ rechnung	>Y[0
ersetzt _ stornierte	J=_H
ersetzt _ vom	EEb>
ersetzt den	I8d@
ersetzt den bescheid	I8d@
ersetzt die	E.o9
ersetzt die rechnung	E7h>
ersetzt die stornierte	J=_H
ersetzt durch	3x&0
ersetzt durch rechnung	Bn55
ersetzt rechnung	A6i9
ersetzt rechnung #	A6i9
ersetzt unsere	E?cE
erst	89t6
erst _ #	D?aD
erst _ der	?FdB
erst ab	@Il3
erst ab der	CHh5
erstatten	?=OW
erstattet _ die	HHeA
erstattet ihnen	>8s<
erstattet ihnen die	HHeA
erstattet sie	c?C7
erstattung	:Fl-
erstbeitrag	CLm5
erstbeitrag bitte	CNdA
erste	d47Y
erste abbuchung	fKA<
erstellt	5TDZ
erstellt bitte	J^E@
ersten	@F@g
erstmal	_LF@
ersuchen	BK@b
erteilen	8HdH
erteilen _ uns	=Jg@
erteilen sie	=Jg@
erteilen sie uns	=Jg@
erteilt	_J=R
erteilt _ buchen	QLW9
erteilt haben	^FN=
erteilt haben buchen	<NeA
erteiltem	:IF_
erteilter	RKY=
erteilung	DFc=
erteilung _ sepa	DFc=
erteilung eine	DFc=
erteilung eine sepa	DFc=
erwarten	CLAa
erzwingungshaft	KJ>_
erzwingungshaft _ werden	KJ>_
erzwingungshaft angeordnet	KJ>_
erzwingungshaft angeordnet werden	KJ>_
es	RI<_
es #	a:OF
es # #	aD2I
es _ #	[<PH
es _ :	?LWT
es _ als	I?J[
es _ cobro	=aa6
es _ de	;j6N
es _ dem	ILc>
es _ der	?2^R
es _ ein	OF_9
es _ factura	GgA:
es _ ihnen	JaB?
es _ kein	TI7b
es _ keine	C_?U
es _ nicht	lK1D
es _ noch	DCbA
es _ nur	JAaD
es _ para	U9d1
es _ que	_@DG
es _ ¤	:AiB
es automático	Z:Y5
es bitte	H>G^
es bitte als	I?J[
es bleibt	b>D:
es de	A=Ib
es entstehen	JaB?
es entstehen ihnen	JaB?
es fehlen	79bH
es fehlen #	:>YO
es fehlen noch	DCbA
es gilt	<SZD
es gilt der	?2^R
es ist	WQ:T
es ist nicht	_P?G
es liegt	PK=_
es mit	ILc>
es mit dem	ILc>
es necesario	]^6;
es solo	hE;9
es suya	BNaH
es suya :	BNaH
es un	;aZ<
es una	FX<R
es una factura	GgA:
es válido	a@:[
esame	AOa5
esaurito	4;m4
esclusa	7Fj<
escluso	@?cG
escolar	?FFb
escolaridad	8>Z]
escompte	IBf9
escompte _ accordé	IBf9
escompte n'est	IBf9
escompte n'est accordé	IBf9
escrito	HK@b
escrow	a;OD
escrow account	XBQ7
escuela	Y8;Z
escuela de	X>=T
ese	;>9m
ese _ se	BLdH
esecutivo	AA9k
esecutivo _ #	CFHa
esecuzione	@_7J
eseguita	>EVY
eseguito	;MBh
eseguito _ #	M72n
eseguito il	_8.]
eseguito il #	_8.]
esempio	<i:8
esempio _ bolletta	<i:8
esempio di	<i:8
esempio di bolletta	<i:8
esente	[jZ"
esente ticket	k,F2
esenti	=Am5
esenzione	O7^F
esigibile	=%~.
especial	@^I5
especie	He=<
espera	6@YX
espèc	a8FI
espèc _ #	k>97
espèc au	GM?b
essen	DMCa
essensgeld	a9>W
essensgeld _ vom	eIA>
essensgeld september	TH]<
essere	84[T
essere _ in	JIe8
essere pagato	HJi5
est _ au	VH5c
est _ chaque	VF>X
est _ dans	bK9V
est _ de	=8g>
est _ directement	fK@=
est _ en	G<MW
est _ et	_M7P
est _ l'indemnité	@[W6
est _ la	8Z_?
est _ le	@D]M
est _ objet	Gc@=
est _ par	_RP*
est _ payer	_?R-
est _ pour	X6EU
est _ régler	:Gn8
est _ sans	A^R8
est _ sur	eJC8
est _ votre	BHDb
est _ vous	2Li>
est _ à	=YNL
est acceptée	Ci1?
est active	bM>M
est active :	bM>M
est annulé	CiI1
est annulée	<Kd1
est calculée	FI=c
est de	GId<
est donc	=Ik7
est débitée	nF;/
est déjà	MG<[
est désormai	4DjE
est facturée	HAg8
est ouvert	GG?a
est passé	gF:<
est pour	2Fj=
est pour vous	2Fj=
est prélevée	fG<A
est rejetée	C1k:
est revenu	?Ge>
est réglée	eJ?;
est sans objet	Gc@=
est un	Jf?A
est à	):iV
est à la	9LgC
est à payer	>Ck;
est à régler	:Gn8
esta	S_N4
esta _ ante	GIaD
esta _ de	[EM@
esta _ directamente	bF>E
esta _ el	9<eM
esta _ en	=F>f
esta _ factura	HJaE
esta _ la	dHG:
esta _ para	B7d@
esta _ por	DaJ@
esta _ sustituye	=8j?
esta _ ya	^a8<
esta carta	@CAe
esta consulta	7bS0
esta cuenta	6gI5
esta cuota	^QA<
esta factura la	aN?M
esta factura por	DaJ@
esta factura sustituye	=8j?
esta vez	6O]I
esta última	HJaE
esta última factura	HJaE
establish	HJ<d
estacionar	DD<f
estacionar en	DD<f
estado	OWb/
estado :	Rae"
estado : anulada	Gd:I
estado _ anulada	Gd:I
estado _ cuenta	85Eg
estado de	85Eg
estado de cuenta	85Eg
estancia _ cargo	NK_3
estancia _ habitación	GKCa
estancia a	NK_3
estancia a cargo	NK_3
estancia en	GKCa
estancia en habitación	GKCa
estar	<B@g
estate	8MFa
estate _ no	JaFB
estate of	FAEa
este	N_Z2
este _ ;	nA51
este _ ante	JLb?
este _ anula	FCaC
este _ de	_<BN
este _ es	bF@C
este _ la	>IOX
este _ le	DDb@
este _ no	5@fI
este _ por	<dL0
este _ se	fM<?
este _ y	B]Q?
este _ ya	Af5O
este acto	JJAa
este aviso	.Xv+
este comprobante	MaCD
este cupón	DKaB
este documento	g@FA
este documento no	ZTJ9
este extracto	_KP=
este importe	SYN7
este papel	Bm83
este periodo	BZ<S
este período	_GG?
este páguelo	:LdK
este recibo	TL^3
este recibo anula	FCaC
este recibo no	@=ZT
esterilización	^>>X
estg	IJ=c
estg :	IJ=c
estg : #	IJ=c
estg _ #	IJ=c
estima	HZc,
estimada	7T^=
estimada _ :	H;?j
estimada sra	E9Bg
estimado	?_5a
estimado :	IRY<
estimado _ :	Ea;U
estimado _ recurso	KbAB
estimado socio	WCV=
estimado socio :	WCV=
estimado su	KbAB
estimado su recurso	KbAB
estimat	/9cQ
estimat bill	GPd4
estimat tax	C=7l
estimate	5jS7
estimate for	CT:]
estimate of	D:h;
estimate only	GbEA
estimée	8Xb4
estinto	9_^=
estinto addebito	?>d>
esto	Zk7,
esto _ es	KcC;
esto es	_d;1
esto no	KcC;
esto no es	KcC;
estrato	>CBi
estrato #	>CBi
estratto	?UVJ
estratto conto	AYY>
estudio	AE<d
está	N8KZ
está _ al	ELaC
está domiciliada	aGBC
está en	SH;^
está pagada	gDJ2
están	;:i@
estándar	CHFb
esté	cI>B
et	<<^[
et #	ID6i
et _ :	4HaR
et _ avenu	Fe?9
et _ avenue	Gd<J
et _ celui	J:dE
et _ la	[4cA
et _ le	<Hi9
et _ les	>Fm4
et _ par	Ie:G
et _ pensez	EFm3
et _ reconnaissance	GAl:
et _ un	IKa>
et _ à	1NmJ
et de	:7=p
et gagnez	DLg;
et joignez	LKj5
et la	^<FK
et le	V;GS
et les	CD;f
et ne	FBf>
et non	@w50
et non avenu	Fe?9
et non avenue	Gd<J
et nous	WC5a
et nous la	aL@G
et par	@JWR
et remplace	G1t<
et remplace celui	J:dE
et remplace la	I7lC
et remplacée	J_@H
et remplacée par	J_@H
et sans	C?=d
et se	?MWU
et signer	ANcF
et votre	<HXX
et vous	Za7E
et à	FAbD
eu	GaBC
eu lieu	GaBC
eur	9G[X
eur #	EBm?
eur # by	AMIc
eur :	@KGe
eur : #	@KGe
eur _ #	g5)F
eur _ bei	YHP=
eur _ by	AMIc
eur _ plus	HKf9
eur _ wir	fX73
eur au	HKf9
eur au plus	HKf9
eur fällig	BI?e
eur fällig #	ELCa
eur le	bJ@B
eur le #	bJ@B
eur seront	dM<J
eur tag	YHP=
eur tag bei	YHP=
eur zahlbar	@O8i
eur zu	CL?d
eur zum	kF76
eure	B>Af
euren	aE?E
euro	EL?d
euro #	6==r
euro :	>aBM
euro : #	DHFc
euro _ #	OC>]
euro _ paga	>GbA
euro bij	G@c?
euro bitte	CMf@
euro che	KeF8
euro in	VJX<
euro non	@a?J
euro voor	ZLa9
européenne	fD<;
even	@3VZ
even _ ?	?IYO
even _ you	NOb?
even if	KHk5
even if the	MIe9
even if you	NOb?
even overmaken	@KTS
even overmaken ?	@KTS
evening	?CCe
every	F?Qa
everyone	6EhH
everyone _ please	@Lc@
everyone else	6Im;
everyone else please	@Lc@
everyth	FH@a
evite	8@V^
exam	0;Eo
examen	@=8j
examination	<>?i
example	45Cm
except	aD@P
exception	KD@a
exces	U7?^
exces _ by	9ITQ
exces payable	9ITQ
exces payable by	9ITQ
excluido	5<q0
excluido de	5<q0
excursión	IY=R
excus	=m8/
executor	<_Q<
exemplaar	4v7*
exemplaire	Sn1.
exemplaire _ conserver	@f8>
exemplaire pour	ZX@?
exemplaire à	@f8>
exemplaire à conserver	@f8>
exemple	=i=5
exemple _ facture	=i=5
exemple de	=i=5
exemple de facture	=i=5
exempt	.bZ:
exempt _ n	=gA7
exempt clas	=gA7
exempt clas n	=gA7
exempt from	7_[6
exemption	6;Ra
exención	=<k5
exención denegada	C=g:
exento	)uR'
exento _ cuota	DaA@
exento de	7lI5
exento de cuota	DaA@
exercice	@<<k
exercice #	FHGa
exhaust	1?r4
exige	?@XV
exige _ la	ICl3
exigibl	EdM:
exigible	"Io8
exigible _ #	AICf
exigible le	<96p
exigible le #	BKEd
exigirá	Kb?C
exime	<8l3
exit	8ETY
exonération	DUa:
exonéré	%xZ%
exonéré _ droit	=aL<
exonéré des	=aL<
exonéré des droit	=aL<
exp	C@]P
expect	?KEh
expediente	1o0;
expediente _ #	A:Di
expediente sancionador	<k:5
expens	Y?PI
expens cover	aFX7
expir	"7f^
expir #	5EfF
expir # #	8Fg@
expir _ #	/DdP
expir _ we	KMa@
expir on	<JCg
expir on #	<JCg
expire	>E;g
expiry	BICe
expiry date	EJGa
expiré	IMg8
expirée	*2{*
expirée _ #	BFd=
explain	9^=[
expte	<DKh
expte #	<DKh
expédition	<PYM
expédition _ réception	BBbB
expédition dès	@:h;
expédition dès réception	BBbB
extend	FICa
extension	AA?c
extornado	5r:1
extornado #	5n=2
extornado # #	5n=2
extornado _ #	5n=2
extourne	)~'"
extourné	*|:'
extournée	1r:0
extournée _ #	1r:0
extournée le	1r:0
extournée le #	1r:0
extra	"2e^
extra bijdrage	A?Ea
extraction	DEJb
extrait	7@9o
extraordinaria	=>?i
exécutoire	:8RX
f	,QXZ
f #	6Z^C
f # :	FH@c
f # a	We<8
f # da	BDk4
f _ #	@KPa
f _ :	<E>i
f _ a	We<8
f _ da	>Bn1
f cfa	FICa
fa #	=RIZ
fa # #	=RIZ
fa _ #	=RIZ
fabbri	E@Ce
fabio	A=Ed
fabrieksgarantie	WBU>
fabrieksgarantie _ gaat	WBU>
fabrieksgarantie reken	WBU>
fabrieksgarantie reken gaat	WBU>
fac	6s:0
fac simile	6s:0
faccia	]:P<
faccia _ bonifico	NE^3
faccia bonifici	lC3F
faccia il	SGS?
faccia il bonifico	SGS?
faccia un	CKh:
faccia un bonifico	CKh:
facciamo	JL_=
facciamo _ in	JL_=
facciamo addebiti	JL_=
facciamo addebiti in	JL_=
faccio	?hA8
fachada	AAEb
facsimile	7q9/
factor	:5jE
factur	<HaO
factura	IP]>
factura #	"=2t
factura # #	7OKY
factura _ #	4X5_
factura _ :	><TW
factura _ a	KKa4
factura _ abono	8u3+
factura _ cargo	S>X7
factura _ de	K/l4
factura _ del	;Zc<
factura _ domiciliada	cI<F
factura _ el	b@:P
factura _ en	9h;=
factura _ la	aG[4
factura _ no	5gF>
factura _ paga	dM<J
factura _ pida	FJCa
factura _ por	>m>8
factura _ que	;]U=
factura _ r	Jg4H
factura _ sigue	FDaC
factura _ sin	Hh9F
factura _ total	HHi8
factura _ un	NLaA
factura _ y	HAbF
factura _ º	Jb=@
factura a	EhK7
factura a #	<b6L
factura a cargo	S>X7
factura al	bC@C
factura anterior	?BeI
factura anulada	Ds*A
factura de	]g;6
factura de abono	8u3+
factura definitiva	<8n0
factura definitiva a	EKc@
factura en	8@UZ
factura en el	IGAa
factura está	cI<F
factura está domiciliada	cI<F
factura f	JaEC
factura f #	JaEC
factura la	a;PF
factura la paga	dM<J
factura le	BaR6
factura n	DU9U
factura n º	Jb=@
factura no	S>]@
factura pagada	l>G(
factura pendiente	H@fB
factura por	BWW:
factura proforma	5{&2
factura proforma sin	Jc=H
factura que sigue	FDaC
factura rectificativa	3_a"
factura rectificativa :	F@g:
factura rectificativa por	?r1<
factura rectificativa r	Jg4H
factura rectificativa total	HHi8
factura se	XO>R
factura siguiente	A?XP
factura sustituye	=8j?
factura sustituye a	=8j?
factura y pida	FJCa
facturado	cD/X
facturado a	gD8;
facturatie	A[<Q
facturation	6RCX
facture #	&@;q
facture # #	8PEa
facture # du	=7Aj
facture :	?<;f
facture ?	FC@a
facture _ #	<M6j
facture _ :	==bN
facture _ acquittée	08k@
facture _ de	ICaI
facture _ du	=7?k
facture _ due	NEg:
facture _ en	kE5=
facture _ et	ECo/
facture _ forma	;q<6
facture _ impayée	HCd9
facture _ la	:@g>
facture _ le	FaR9
facture _ nouveau	K@bG
facture _ objet	JeB>
facture _ par	ab45
facture _ pas	HWb4
facture _ réglée	bJG<
facture _ sans	GbG;
facture _ votre	]EJ?
facture _ à	M5aB
facture a	Ac@F
facture acquittée	w;+-
facture adressée	j<85
facture annule	JDaC
facture annule et	JDaC
facture annulée	@l;9
facture d'avoir	8m7/
facture d'eau	Fd>>
facture de	G5aQ
facture de #	OL@^
facture du	,V@]
facture du #	-X<]
facture définitive	HDbB
facture est	UVO;
facture estimée	8Xb4
facture impayée	HDe9
facture merci	ICaI
facture merci de	ICaI
facture non	/5p@
facture non acquittée	08k@
facture payée	c>DB
facture payée par	d?<D
facture pro	;q<6
facture pro forma	;q<6
facture précédente	F;i>
facture rectificative	:?r2
facture rectificative à	CHc@
facture restant	KDc:
facture reste	>HIa
facture reste à	>LE^
facture sans	GdA<
facture sans objet	JeB>
facture sera	bI@C
facture soldée	?d@@
facture soldée par	?d@@
facture supprimée	8r30
facture toujour	JG^?
facture toujour impayée	JG^?
facture vous	YX@G
facture à	=@dE
facturen	:CL[
facturé	HYX<
facturé #	N?SV
facturé _ #	BIm4
facturé _ ¤	.j;M
facturé à	a74X
facturée	W3o'
facturée au	a4S8
factuur	>WZE
factuur #	+RHa
factuur # #	1Q=_
factuur _ #	)LGb
factuur _ al	b@AA
factuur _ betalen	JJc=
factuur _ de	L6iA
factuur _ factuur	E@b@
factuur _ geannuleerd	CbEI
factuur _ gecrediteerd	@g:=
factuur _ komen	CcCN
factuur _ niet	@Ra;
factuur _ nog	=5aM
factuur _ te	P@d3
factuur _ u	;IeB
factuur _ vervallen	;aHH
factuur als	>I0e
factuur de	J5jB
factuur en	LMc=
factuur is	Xa=5
factuur is al	b@AA
factuur is geannuleerd	CbEI
factuur is komen	CcCN
factuur is nog	<8l7
factuur is vervallen	;aHH
factuur naar	a:d*
factuur naar de	V>a7
factuur rechtstreek	aA@@
factuur te	GIg:
factuur te betalen	JJc=
factuur van #	9PZM
factuur vervangt	?.s5
factuur vervangt #	E8m7
factuur vervangt factuur	E?b?
factuur zelf	E=YR
factuurbedrag	cDC=
factuurdatum	M=;f
factuurdatum #	>ELd
factuurdatum # #	@FMb
factuurdatum :	=JHd
factuurdatum : #	=JHd
factuurdatum _ #	5CFl
factuurnr	8>?d
factuurnummer	6:5n
factuurnummer vermelden	>E>c
faellig	B@G]
fahrer	1<cK
fahrprei	ah8+
fahrprei #	^CH@
fahrprei # ¤	^CH@
fahrprei _ ¤	^CH@
fahrt	A=:g
fahrten	U@X;
fahrtkosten	Y@Z;
fail	5AeG
failure	?DAb
failure to	?DAb
faire	V=UI
faire _ autr	BJbB
faire _ virement	]HO<
faire les	BJbB
faire les autr	BJbB
faire un	]GY2
faire un virement	]HO;
fait	2KYX
fait le	=?Gg
fait à	DIb@
faite	=aNC
faktor	C@Ce
faktura	9TAW
falegnameria	87=l
fall	@DHg
fall _ #	@KMb
fall _ on	DHLa
fall _ the	@LVQ
fall _ uns	<Mf@
fall _ you	;Fe@
fall due	AD=i
fall due on	DHLa
fall on	CMJa
fall sie	<Mf@
fall sie uns	<Mf@
fall to	3DgF
fall to the	@LaJ
fall to you	;Fe@
fallen	b?=L
fallen due	LMaB
falscher	?g9:
falta	?,_N
falta _ pago	F@NW
falta de	5:eG
falta de pago	F@NW
falta la	;9l2
falta que	hE;6
faltan	-=jL
faltan #	6GfH
faltan # ¤	6GfG
faltan _ ¤	6GfG
fam	88=o
famiglia	]>W=
famiglia _ ¤	>KaC
famiglia non	aE9V
famiglia restano	>KaC
famiglia restano ¤	>KaC
famili	<?Ha
familia	<Wa8
familia _ #	0>p6
familia _ de	EMZ@
familia no	iA8;
familia numerosa	@^I5
familia numerosa de	EMZ@
familial	B^N@
familiar	aAO=
familiari	;Jf=
familie	:9>m
familienbeitrag	BCGb
famill	3AoC
famille	I6XS
famille :	aA;F
family	I2V[
far	B>;e
fare _ bonifico	aN@P
fare il	aN@P
fare il bonifico	aN@P
fare notice	>[Z:
fare nulla	Y<KI
fare nulla :	aIDB
farm	BEDc
farmacia	A:Ai
fassung	9In/
fassung _ #	IcC=
fassung vom	IcC=
fassung vom #	IcC=
father	BC@a
fatt	aBDC
fatt #	aBDC
fatto	>cO=
fattura #	'S2j
fattura # #	?HH_
fattura # del	E?Ia
fattura _ #	0K;k
fattura _ alla	YIV?
fattura _ ancora	:;h;
fattura _ approvare	<9j:
fattura _ da	NMc>
fattura _ del	>:Df
fattura _ la	9:i@
fattura _ non	8^R@
fattura _ pagata	h>L0
fattura _ per	Be<>
fattura _ stata	]O?D
fattura a	K<a:
fattura al	78l4
fattura alla	k<24
fattura ancora	LGa>
fattura annullata	Cj?7
fattura da	<9l6
fattura da approvare	<9j:
fattura del	=V>Z
fattura del #	=V>Z
fattura e	<HeH
fattura e la	;KdK
fattura elettronica	ECcD
fattura elettronica da	NMb>
fattura già	Se6.
fattura già pagata	gEA3
fattura n	>OF[
fattura n #	>OF[
fattura non	7Hf6
fattura non ancora	:;h;
fattura proforma	7t.3
fattura quietanzata	o1:+
fattura risulta	X=R<
fattura ritirata	.v=*
fattura stornata	Fo9A
fattura è	_]48
fattura è stata	]O?D
fatturati	?EWM
fatturato	>IaI
fatture	<B0p
fatura	?IIe
favor	FHc@
favor :	7a;]
favor _ #	9:n6
favor _ la	J=<c
favor _ pagar	FCe=
favor aplicado	>Mf;
favor cubre	gH:@
favor de	9:mG
favor de la	<FOa
favor de pagar	FCe=
favor no	4AkD
favor quedan	=McI
favor quedan #	=McI
favore	@DQ]
feb	W:ES
feb #	S>MO
feb # #	M99Z
feb # :	4Gh;
feb _ #	L86]
feb _ :	4Gh;
febbraio	dF,H
febbraio #	U<6V
febbraio e	J_F>
febrero	Y=0a
febrero #	?MLa
febrero _ #	aC4P
febrero de	]C4O
febrero de #	]C4O
februar	];3a
februar #	>?;n
februar von	jH;7
februari	_<4Q
februari #	O:5[
februari _ #	JIAa
februari _ de	aL^;
februari _ ¤	>OKb
februari en	;L?h
february	YF8X
february #	aC9R
february # #	W=>S
february # :	8LLj
february # and	;GHm
february # to	=LLe
february # you	LO?a
february # ¤	HA:]
february _ #	U<>W
february _ :	8LLj
february _ and	:GHn
february _ to	=LLe
february _ you	LO?a
february _ ¤	J@9[
february and	5a@I
february fees	AGCc
fecha	U:;a
fecha :	6MMk
fecha : #	6MMk
fecha _ cargo	kKD5
fecha _ corte	;IZS
fecha _ factura	@GeE
fecha _ vencimiento	UM>W
fecha de	b=DJ
fecha de cargo	kKD5
fecha de corte	;IZS
fecha de factura	@GeE
fecha de vencimiento	UM>W
fecha límite	=FN]
fecha límite de	DLDb
federación	WFO?
federal	=HBb
federazione	]DN7
fee #	85;p
fee :	;8PY
fee : ¤	;8La
fee _ #	DKAb
fee _ be	HLa@
fee _ been	]JO;
fee _ due	M]S:
fee _ taken	dFC<
fee _ the	XD]=
fee _ this	M^]3
fee _ to	aAd-
fee _ total	HcD=
fee _ ¤	7XJT
fee appli	EFh:
fee appli to	HLl2
fee for	U_8G
fee for this	ObE8
fee is due	M]S:
fee of	;a?U
fee of ¤	=^EM
fee waiv	9ee"
fee will	JMa@
fee will be	JMa@
fee ¤	P5OU
fee ¤ #	P5OU
fees	F<Sa
fees #	=DHh
fees _ #	=EAg
fees _ be	?Hb@
fees _ still	J>aK
fees are	3;l=
fees are still	J>aK
fees for	ME;d
fees ¤	AFAd
fees ¤ #	AFAd
fehlen	1-UZ
fehlen #	:;PY
fehlen # ¤	<<I_
fehlen _ #	DCbA
fehlen _ ¤	<<I_
fehlen noch	DCbA
fehlen noch #	DCbA
fehler	GQf/
fehlgeschlagen	18o;
fehlt	(/rL
fehlte	E@i2
felix	DBFa
fell	GFGa
fence	DCCb
fenland	DBEa
fera	hB6G
fera le	gF<8
ferme	=;Aj
fermo	<AWO
fermo _ o	IKd<
fermé	C;Be
fermé _ #	EDIb
fermé le	D<Dc
fernhill _ insurance	[LS;
fernhill pet	[LS;
fernhill pet insurance	[LS;
ferrante	387q
ferry	<GId
fertig	8<Ai
festgesetzt	9#Nd
festgesetzt _ #	I4ZQ
festgesetzt werden	CD6j
festgestellt	<:fK
festsetzung	=9=i
feuille	=XSS
feuille _ soin	@CYV
feuille de	@CYV
feuille de soin	@CYV
few	EIAa
fianza	m5Q%
fianza depositada	aJAG
fianza no	K>i8
fiat	EBAa
fibra	,4Ir
fibra _ #	FFHa
fibre	88Mm
fibre #	>ECh
fibre # #	AKFc
fibre _ #	=GT]
fidélité	;<@i
field	BDBc
figur	Ub;:
figura	=FYV
figure	[GY@
figure au	NKc<
figurent	?@k7
figurent _ sur	@@f=
figurent pas	?@k7
figurent pas sur	@@f=
fija	L9aG
fija :	C?cD
fija _ #	VAZ<
fija de	aL@E
fijo	03/x
fila	K=:e
file	PdN9
file _ do	?aFD
file _ not	;^[;
file _ please	@LYO
file charg	qF30
file copy	4u70
file copy do	?aFD
file expir	4El6
file for	[E^8
file has	SIV7
file so	@LYO
file so please	@LYO
filiale	C<De
filing	?PKU
filing _ of	GYU6
filing penalty of	GYU6
fill	?EaO
fill _ the	EKl6
fill in	DKo4
fill in the	EKl6
fils	a:5X
fin	*ISg
fin _ #	>C[O
fin _ la	=GaP
fin de	DEf@
fin de la	=GaP
fin del	BM?c
fin le	AHBa
fin le #	AHBa
final _ for	AGEc
final balance	^D7O
final bill	5BcJ
final date	DIFa
final de	]I?P
final invoice	F<g8
final no	?g@7
final notice	DF<d
finale	X<KR
finance	]12^
financial	:YDT
financial assistance	BeK;
financière	IIi7
financiële	@F^K
finanzamt	9^5T
finanzamt nicht	KYW<
finanziamento	89a[
finanziario	>ABd
finca	907u
find _ a	OHa@
finden	N;GX
finden _ auf	T@QM
finden sie	N;GX
finden sie auf	T@QM
findet	>A?d
fine	?V?_
fine _ #	Z;;d
fine _ paid	KNCa
fine _ ¤	>D:j
fine and	J<He
fine if	IN?f
fine if paid	KNCa
fine is	aL>E
fine of	HLCa
fine office	H;_L
fine ¤	@?L_
fine ¤ #	@?L_
fini	:Q[=
fini _ bulletin	>Kb@
fini _ pagamento	Jl1G
fini del	Jl1G
fini del pagamento	Jl1G
fini les	>Kb@
fini les bulletin	>Kb@
finisce	^N=O
finish	;EMa
finito	<FaG
fino a	9PQR
fino a #	CX;]
fino al	K;Ka
fino al #	O=MW
fire	<>;l
firm _ work	TJW?
firm you	TJW?
firm you work	TJW?
firma	<6TW
firmato	YGQ>
firme	:Fo1
firmenfitnes	aKK=
first	Q7JZ
first _ #	[>:M
first _ :	aLAD
first _ claim	>LaL
first _ due	@NLc
first _ each	?OOa
first _ of	PJ:_
first _ ¤	@EXP
first half	;DXS
first instalment	7JeE
first instalment ¤	BLJb
first lesson	ANMb
first month	@F_I
first month ¤	NHa?
first of	5MGk
first of each	?OOa
first on	hNL8
first on #	hNL8
first payment	AIBd
first payment :	7OHm
first payment due	COMa
first payment on	8KIf
first then	<JbF
first then claim	>LZO
first:#	{#"X
first::	>7=h
first:a	:G3u
first:aan	9>8l
first:aanbetal	G=g6
first:aangetekend	?<Bg
first:aanmaningskosten	.S[A
first:aanslag	+[QG
first:aanslagbiljet	;97o
first:aanslagnummer	=?Fj
first:ab	7G[Y
first:abandon	5jS1
first:abbonamento	YZ9F
first:abbucher	m1;4
first:abbuchung	U2AP
first:abbuchungsauftrag	K:^-
first:abbuono	8j^-
first:abgerechnet	bDC@
first:ablageexemplar	7q9/
first:ablesung	0:8q
first:abmeldung	C>dB
first:abn	BHMc
first:abo	R^R9
first:abonado	;LAf
first:abone	>GI_
first:abonnement	T4:[
first:abonné	;ACe
first:abono	3=oA
first:abrechnung	K?7d
first:abtretungserklärung	BGa?
first:abzgl	A=g;
first:abzüglich	38~"
first:acconti	>?SV
first:acconto	<6^H
first:account	"U)p
first:accredito	:s/,
first:acct	2;Bn
first:aceptamo	@J@a
first:acompte	<7XZ
first:acquittée	n?:9
first:actualización	F;Eb
first:addebitato	q@(F
first:addebito	[,?U
first:adeudo	a]@2
first:adherido	vG"D
first:adherite	=JcA
first:adhiérase	4Hj@
first:adhérez	8Bi:
first:adjustment	7?lE
first:admin	>;Jb
first:administración	;>Aj
first:administratiekosten	A<M[
first:adresse	?CFc
first:adult	AEDa
first:advance	FMaB
first:afdel	@;@b
first:afgeboekt	3o:1
first:afgerekend	t:..
first:afgeschreven	eD@:
first:afschrijv	XEa4
first:afspraak	GDk5
first:after	M=-m
first:afvalstoffenheff	5:;q
first:agence	B>>f
first:aggiornamento	IE;f
first:agreement	DGGb
first:agua	FACd
first:ai	B@@d
first:aide	X<a7
first:akela	FCCa
first:al	;QHa
first:alla	O@[H
first:alle	:G6i
first:alleen	9^JQ
first:allgemeine	@;Ag
first:almansa	<@Hg
first:alquiler	BD=f
first:als	;7U_
first:also	>DH_
first:alumno	7AEg
first:am	Z;5T
first:amalgamat	DEEc
first:ambulatorio	CA?b
first:amende	=<6n
first:amount	AE"~
first:amtsgericht	D@Db
first:an	O54f
first:anbei	<=Ja
first:and	;AOa
first:ander	?=Ac
first:andernfall	EC2k
first:anfahrt	C:Fh
first:annual	<>6q
first:annulation	D=e<
first:annule	C_H*
first:annuleringskosten	7'nI
first:annulla	L:gC
first:annullata	F{,(
first:annullato	Hh>5
first:annulliert	Ao4/
first:annulé	Ht5"
first:annulée	Ht0;
first:anulada	En,L
first:anulado	>t1*
first:any	:>6l
first:anzahlung	.:Bl
first:apertura	H@G_
first:aplicado	?NcF
first:appartement	AAIb
first:appeal	=/gG
first:appel	<B<g
first:appuntamento	GBf:
first:apr	5<Gf
first:april	*59s
first:aprè	<=Fb
first:arbeidsloon	G@>d
first:arbeidsongeval	V>a7
first:arbeitszeit	CT9W
first:arrear	DB:d
first:art	8@9o
first:article	@:Gj
first:as	IQ*i
first:asilo	Y:;N
first:ask	79Vb
first:assegno	@?h6
first:assess	[2BV
first:assurance	EA=c
first:assurantiebelast	ECBa
first:asunto	;=6k
first:at	BHHa
first:atención	>A8i
first:atentamente	?<Bg
first:attach	GGa@
first:attendiamo	CF>d
first:attiva	?CUY
first:attivi	?Fj;
first:au	A=J_
first:auch	;DaS
first:aucun	1)bQ
first:auf	,bOJ
first:auftrag	@N<^
first:august	:?Dh
first:aunque	>>i:
first:aus	SaT+
first:ausfallhonorar	92m9
first:auslagen	0<Ao
first:auszug	ABAb
first:authoris	AABb
first:auto	G4^J
first:automatische	f95N
first:autopay	k%p"
first:autorizzo	BGaB
first:autumn	DCCb
first:avance	YDU=
first:avec	5DkH
first:avis	R@#m
first:aviso	i)#T
first:avoir	.gQ%
first:avviso	Ng2C
first:ayuntamiento	78<o
first:az	5?Dj
first:azienda	;N3b
first:b	@?7l
first:baja	6>Oa
first:balanc	?D@d
first:balance	>7'~
first:bancontact	g:a1
first:band	A?Ge
first:bank	a/HS
first:bankeinzug	r.K'
first:baobab	FADa
first:bar	h;7F
first:base	<0=q
first:be	@EKc
first:beanstandungen	F?o0
first:beca	U3i1
first:bedankt	I>Ba
first:bedrag	0''{
first:before	FIHa
first:beginstand	FDAa
first:beglichen	w%83
first:begrot	>i98
first:behandlung	BDAc
first:bei	D,YV
first:beim	HJaI
first:beitrag	E,Jh
first:beitragsfrei	9m84
first:beitragsrechnung	>3=n
first:bel	;?Df
first:belastet	k<3<
first:belastung	nA69
first:beleg	<2[Z
first:belegart	7p<0
first:bellen	EH=b
first:bequemer	6Cf=
first:bereit	V6f7
first:berth	?@Dg
first:bescheid	>-/u
first:beste	H7:k
first:bestell	Ef8G
first:betaal	+AlI
first:betaald	r=J"
first:betaalmethode	a?P3
first:betaalwijze	T?UC
first:betal	^@IE
first:betalen	<A/o
first:betalingen	HFd<
first:betalingsfrist	>H@d
first:betalingsregel	<>t,
first:betalingstermijn	FLAa
first:betrag	T""b
first:betreff	AC>c
first:betreft	@B;g
first:bewaar	8*aa
first:bezahlt	J8%a
first:bezirksschornsteinfeger	C=?c
first:bezwaar	9@gA
first:bien	B?Aa
first:bij	)%Yc
first:bijdrage	?=;e
first:bill	TI"e
first:billete	^g90
first:bis	A=6k
first:bise	B>Dd
first:bitte	OT-c
first:bizum	^;a4
first:blad	<CIg
first:bleibt	@8RV
first:blijft	DG:f
first:blk	CHMa
first:block	>Hd=
first:board	EBEb
first:boete	4a8K
first:boleta	3[:I
first:bolletta	SF@Z
first:bollettino	6NYJ
first:bollo	8(iH
first:bon	67;n
first:bonificación	,kH?
first:bonificado	9fC7
first:bonifico	4>5n
first:bonjour	L:Dg
first:bonne	AD?b
first:bono	/3n>
first:bonu	J6ZM
first:book	=::m
first:booster	EMFa
first:borough	FBCc
first:borrador	4~()
first:borrower	?DEd
first:both	AG?e
first:bourse	8D^X
first:box	@=Ce
first:bozza	3x0*
first:bpay	>CLd
first:bright	B@Eb
first:bring	=AAd
first:bris	XKQ<
first:brother	B?Ed
first:brouillon	9}+,
first:brutto	C=7h
first:btw	A:=m
first:buchung	:e9@
first:budget	>dM=
first:bulk	p814
first:buongiorno	?@Bc
first:by	L38n
first:c	187r
first:c'est	W?1a
first:cabinet	4;:p
first:cadeaubon	_;J:
first:call	6F'p
first:camera	B?Ec
first:camp	X;<W
first:can	KKAd
first:cancelada	8u='
first:cancell	-a,W
first:cancellation	A:@d
first:canon	DFGa
first:canone	X88a
first:cantine	T5HY
first:caparra	4;f?
first:capital	?94m
first:capitale	BDEa
first:car	IIDa
first:card	5.S^
first:care	aDW8
first:cargaremo	jL4G
first:cargo	?SPZ
first:carpintería	C@Eb
first:carta	W3i"
first:carte	6Ya?
first:casa	<;Cg
first:case	A>If
first:cash	];-]
first:cassa	>CDd
first:causale	AB?h
first:cb	X/q%
first:ce	EQ:]
first:ceci	Ia>H
first:cedar	@CBa
first:centre	<?Af
first:centrepay	YB]:
first:cerrado	<@Jd
first:certificado	=o5-
first:cet	_@4^
first:cfdi	4oJ*
first:chambre	<8PX
first:charg	](0^
first:charge	*g-a
first:chargeback	AId;
first:charity	@Va>
first:check	4;Ig
first:cheer	8;Ci
first:chequ	581r
first:cheque	52jE
first:cher	K7M^
first:chf	3.,~
first:chi	'8Oo
first:chiamate	DCGa
first:chiropody	GE;d
first:chèque	R5_C
first:ci	S?>_
first:ciao	K:>d
first:cita	LCj6
first:citation	3i79
first:city	^;7T
first:clabe	@BJf
first:claim	.>Sa
first:clas	=W;T
first:clase	d<Q9
first:classe	;B?l
first:clear	aA8R
first:client	<@Qa
first:cliente	X/Af
first:clinique	?=Af
first:clos	2&8{
first:club	=<Bi
first:clínica	:;?j
first:coach	A?Fd
first:cobertura	d?C6
first:cobrado	}00%
first:cobro	Xk/,
first:cod	AADa
first:code	D@@e
first:codice	M42m
first:collect	c<5C
first:collecte	FNHa
first:collection	>CZW
first:come	>93n
first:comedor	YE6Z
first:comisión	];=S
first:commande	EX>W
first:comment	;HWV
first:commissione	DFb=
first:commune	74<o
first:communication	7>:p
first:como	^F9]
first:company	^GW:
first:compensado	t?/1
first:compensata	hC>;
first:compensato	m6D3
first:compensé	k@A4
first:comprobante	<]2P
first:compte	N2ST
first:comune	15;q
first:comunidad	+;Ao
first:con	32[c
first:concept	5t8,
first:concepto	>?^U
first:condicion	@C=f
first:condition	?F:i
first:condizioni	DCCc
first:condominio	8:Bk
first:condono	,_p"
first:conductor	AC?d
first:conforme	FCDa
first:conguaglio	K4XF
first:conservare	A>4j
first:conservatoire	a><M
first:conserve	/+Tb
first:conservez	6>J_
first:consommation	@=Dh
first:consorcio	BA5l
first:consorzio	CD@a
first:constat	6]^2
first:consultation	;9=k
first:consumi	B:e;
first:consumo	83=o
first:contado	Z@_5
first:contant	wA3&
first:contestation	A=b>
first:conto	Y3IX
first:contra	]:AY
first:contract	:@P[
first:contraente	9?Cj
first:contrassegno	a8b/
first:contrato	??=e
first:contratto	?O=^
first:contre	=c@>
first:contribuente	CAAe
first:contributie	b*<R
first:contribution	N<6b
first:contributo	>.Ge
first:controllo	@CDd
first:convenzione	gD:=
first:cooperativa	CABb
first:copago	O-y%
first:copia	(gb,
first:copie	0he(
first:copy	<>cD
first:cordiali	>BHc
first:correct	81r.
first:corrispettivo	]6e(
first:corso	8:Fj
first:corte	7@[P
first:cost	G21f
first:costo	[;QJ
first:cotisation	GK)a
first:could	GH6m
first:council	5D.r
first:county	?>Cj
first:cour	ZRS;
first:couronne	>BJg
first:course	C@>f
first:court	;;aL
first:courtesy	Ha@G
first:cover	n@/B
first:credit	#TLT
first:creditcard	Z'o.
first:crediter	6ih%
first:creditfactuur	+|0%
first:creditnota	0|U"
first:creditnota's	:5m4
first:credito	"gw%
first:crete	>>;i
first:cristalli	]:S5
first:crown	<>@n
first:crèche	^=:L
first:créance	;n84
first:crédito	]8ES
first:cubierto	lE-E
first:cuenta	P"?d
first:cuneo	ALNa
first:cuota	S)"t
first:cupón	Y0KW
first:current	;>Bg
first:customer	*1Kl
first:d	:E>n
first:da	6"Fi
first:daarna	D>MZ
first:dag	<E:g
first:dagteken	8CEl
first:daily	UC?R
first:dal	9:;k
first:dan	K>3h
first:danach	T6FY
first:danke	DB?a
first:dann	E8=g
first:dans	=EMa
first:das	ZW:I
first:dat	C>0l
first:data	W9.W
first:date	>;)~
first:datum	73%z
first:dauerauftrag	;>n0
first:dbc	>CJh
first:dd	^?m)
first:de	aM>O
first:dear	:=@x
first:debe	A?9i
first:debit	c?:C
first:debito	?O5b
first:debt	;d9@
first:dec	3@Jt
first:december	BINb
first:declan	A>Dg
first:decorso	CFBa
first:dedotto	_7V3
first:deducible	]A^1
first:deduct	hD:<
first:deel	F9g<
first:defendant	B@Dd
first:dein	A=8f
first:del	Z89X
first:delinquent	AE?e
first:deliver	AIFa
first:delivery	=D?c
first:demand	9U5a
first:den	n3Q+
first:dental	FFJa
first:denuncia	<@Bg
first:department	=CEd
first:deposit	";fh
first:deposito	@Je<
first:depui	<EaT
first:depósito	<Jf<
first:derdebetaler	o<33
first:derdebetalersregel	a-^+
first:derecho	:BU_
first:dernier	9@O[
first:derrama	T87S
first:descontado	k6C4
first:description	?<Bh
first:descuento	d30T
first:desde	N<;d
first:desistimiento	AjG2
first:desististe	CVZ<
first:desplazamiento	E=Gd
first:destinatario	A>?e
first:detach	?=MZ
first:detratto	DGaC
first:dettaglio	=>=d
first:deuda	Ay-%
first:devi	<fNG
first:devuelto	.aUS
first:deze	LUa3
first:dezember	76.w
first:die	lI6H
first:dienst	?9@d
first:dies	I^1V
first:diese	AaZ+
first:dieser	?aZ6
first:dimissioni	GaR5
first:dinner	aFS5
first:dirección	@@@e
first:direct	a/AI
first:direction	A@Ad
first:diritti	?>>d
first:diritto	A=aN
first:discount	/,nL
first:disdetta	94Na
first:distinti	%?Fo
first:dit	NQ]6
first:do	G<*n
first:dob	=EKf
first:document	9WY/
first:documento	8aX5
first:doet	JK>b
first:domiciliación	W6-Y
first:domiciliado	o<;>
first:domiciliation	M8_>
first:domiciliazione	U(]0
first:domicilie	?Dv-
first:domiciliër	M<^D
first:domizilierung	k3Z.
first:don	>K:a
first:don't	@V:X
first:donación	He=<
first:done	C=Ie
first:door	5D:j
first:doorlopende	M@a=
first:dopo	H^<W
first:doppelt	Ag>6
first:dossier	6+_T
first:double	5t8/
first:dr	6P=_
first:draft	2t2@
first:driver	D=Cc
first:droit	=<<g
first:drop	DHFa
first:du	;D[Q
first:dubbel	5u:*
first:due	?3-|
first:duplicaat	+Sr"
first:duplicado	,/y9
first:duplicata	'Ap8
first:duplicate	/^_-
first:duplicato	'N{"
first:duplikat	CCl2
first:durata	ECCa
first:durch	a4IA
first:durchschlag	>i;7
first:débit	f4_,
first:débiteur	^@9H
first:débito	i,S6
first:dégrèvement	2do"
first:déjà	gI:@
first:dépôt	;@NY
first:e	<EGa
first:early	@=ZK
first:ebill	g2d%
first:ecco	DD?b
first:een	26Am
first:eigen	24~"
first:eigenanteil	T6RQ
first:ein	@5]N
first:einbehalt	s2@/
first:eindafreken	W85e
first:eine	62Ta
first:einfacher	8L]T
first:einkünfte	??Bc
first:einschreiben	C?Fc
first:einspruch	>:d=
first:einwände	>DUT
first:einzahlung	8KcA
first:einzahlungsschein	@E5i
first:einziehungsauftrag	P/i.
first:einzug	j<3G
first:einzugsermächtigung	;@o)
first:ejemplar	P_Z"
first:ejemplo	9r4+
first:electricity	@ACa
first:elle	UH;a
first:elternbeitrag	V<;Z
first:emergency	A>@d
first:emessa	9T@Y
first:emisión	DDIa
first:emisora	?BLf
first:emitida	<V=V
first:empaste	>?Gi
first:empfangsschein	96bK
first:empfänger	A:Ag
first:en	-0Oh
first:energia	D?@e
first:energía	FBAc
first:enfant	90?r
first:enroll	Q<NS
first:ente	@<;i
first:entrada	BFFc
first:entrega	4HbN
first:entro	?;;n
first:entwurf	8{0*
first:er	?;@g
first:erelid	DaC=
first:erf	CBHd
first:erläuterungen	@;Ee
first:ersetzt	0dZ(
first:erteilen	AKcB
first:erteilung	DFc=
first:es	:;*s
first:esame	AOa5
first:escrow	@DUY
first:escuela	S;=_
first:esempio	<i:8
first:esente	cj&"
first:esenzione	Q?aA
first:essensgeld	S@NW
first:esta	]F[1
first:estado	KZZ9
first:estate	GBFd
first:este	3PZT
first:estimada	:]5N
first:estimado	B^2^
first:estimat	62aL
first:estimate	@O:c
first:esto	Li@6
first:estrato	>CBi
first:eur	--(~
first:euro	88Ar
first:even	ABAc
first:exam	9BCh
first:examination	CDDa
first:exces	.==k
first:excursión	?[DP
first:exemplaar	4v7*
first:exemplaire	Eo51
first:exemple	=i=5
first:exempt	AP@X
first:exención	=<k5
first:exento	,uG/
first:exigible	C?Bd
first:exonéré	*u09
first:expediente	>VDW
first:expédition	D=ZW
first:extornado	5n=2
first:extourne	*~+"
first:extournée	9h?9
first:extra	7?Q[
first:extrait	DJ?e
first:f	J:aA
first:fac	6s:0
first:facsimile	7q9/
first:facturado	iA3N
first:facturation	@<LZ
first:facture	KE9i
first:facturé	b35Z
first:factuur	&L6g
first:factuurdatum	5BDf
first:factuurnr	8>?d
first:factuurnummer	>C@b
first:fail	=FOZ
first:failure	@DAb
first:fait	>AIf
first:faktura	84Aq
first:fall	4AFi
first:familia	@a8W
first:family	@??e
first:fattura	XG>W
first:fatura	?IIe
first:feb	U49Q
first:februar	/18z
first:february	P0>W
first:fecha	S=2^
first:federal	?IBa
first:fee	-B)r
first:fees	@=6q
first:fenland	DBEa
first:fernhill	4GeI
first:festgesetzt	@<4l
first:fibra	BCGb
first:fibre	@IEf
first:file	4s74
first:fin	2DTj
first:final	J-Fg
first:financial	D;WU
first:finanzamt	9'@x
first:fine	*Y2c
first:fire	EFBb
first:first	F;4h
first:flat	?=Fh
first:foglio	<BKj
first:fond	C<Qb
first:fondo	7B]L
first:for	AQ?_
first:forderung	5q19
first:forfait	^7AP
first:form	a?7F
first:forma	X@EQ
first:fourniture	FCDa
first:fr	#=9~
first:fraccionamiento	A;l6
first:frai	?'jR
first:franchigia	a<^3
first:franchise	47o9
first:franquicia	;8?f
first:frau	@<Dd
first:free	B5YY
first:freundliche	B@Dc
first:from	>7Jf
first:front	CD@c
first:fuel	XC=Y
first:full	99Ta
first:fund	;>Cd
first:funeral	aI<K
first:further	?FSY
first:fällig	Y,#c
first:fälligkeit	X7*d
first:für	4BY[
first:ga	GKa@
first:gaat	ZB8W
first:gap	Y?a9
first:garage	5<?m
first:garantie	Be.X
first:garantieleistung	Ai87
first:garantía	DJEa
first:garanzia	71m6
first:garde	@DZO
first:garden	AAFa
first:garderie	D>=f
first:gas	7^7G
first:gasto	Y"YN
first:geachte	@=Ah
first:geannuleerd	*~0'
first:geben	IK>a
first:gebruik	@AH^
first:gebühr	62T^
first:gebührenbescheid	>.?m
first:gecorrigeerde	08u%
first:gecrediteerd	1{>&
first:gedeeltelijk	?<i8
first:gedeeltelijke	=+t-
first:gedomicilieerd	~(7%
first:geef	9G7j
first:geen	B(Ni
first:gefahrene	DGFb
first:gegen	h>6>
first:geht	;a/O
first:geld	;DWQ
first:gelieve	:])q
first:gemeente	.82s
first:gemeinde	7<Cj
first:gemäß	[A<X
first:gentile	C96i
first:gepind	~,-&
first:gesamt	=1An
first:gesamtbetrag	@98k
first:geschatte	85PZ
first:geschwisterrabatt	8>h<
first:gesetzliche	CAg<
first:geste	<aZ3
first:gestión	;9eA
first:gestorneerd	1*t,
first:gestructureerde	=HIh
first:geïnd	l:D6
first:gift	nS1%
first:gimnasio	@==f
first:glasschaden	b=Z0
first:gli	)<]S
first:gocardles	cMG@
first:good	5HWU
first:gooi	DgA5
first:government	Z>[?
first:goä	DAFc
first:graag	=B3m
first:gracia	548o
first:gradska	CBEa
first:grazie	<9.t
first:green	BADg
first:groet	EAHb
first:groetj	9:=k
first:ground	OB>]
first:grundabgabenbescheid	@BGe
first:grundprei	8@=m
first:grundsteuer	<<=k
first:grundsteuerbescheid	>/<r
first:gst	:<>j
first:guthaben	b7R.
first:gutschein	]A[7
first:gutschrift	5y;)
first:gutschriften	:6m=
first:ha	G58i
first:haben	>CZM
first:half	7E6r
first:hallo	>?Oa
first:harbour	B?De
first:hargreave	ECHa
first:hasta	>GLf
first:hat	aGa/
first:hausverwaltung	88Bh
first:hb	BBId
first:he	CIHd
first:he's	BFDa
first:hecho	AD=f
first:hedge	E?Ce
first:heeft	8?kD
first:hello	?8>l
first:hemo	kc.'
first:herr	A>Gf
first:herrn	?<Bg
first:herroep	Ff<9
first:het	TK?V
first:hey	@>?i
first:hi	=7Bp
first:hierbij	@FVT
first:hill	CEFa
first:hinweise	CB;i
first:hire	6D8r
first:ho	Ca>G
first:hochachtungsvoll	?<Bg
first:hoekstra	CAFa
first:hoi	N;Ce
first:hoja	AEIe
first:hola	I=N_
first:hold	FLJa
first:home	@C?d
first:hon	C@Fc
first:hondenbelast	>BCg
first:honorair	BAGa
first:honorario	L:>e
first:honorarnote	?>aQ
first:hoogachtend	@<Bg
first:hotel	@=Df
first:household	XC?Q
first:how	P8>b
first:hst	EAFc
first:huur	Y@2V
first:huurverhog	BKBa
first:hygienist	[IR<
first:i	=1Dn
first:i'd	EI>d
first:i've	L>MX
first:iban	"3S}
first:ibi	ZE>U
first:ich	@>T[
first:ideal	i>g%
first:idraulica	@<Cf
first:if	<ENc
first:ignore	=@2i
first:ihre	0%a]
first:im	?;Bf
first:imke	@?Df
first:impayé	B=s*
first:imponibile	ED?e
first:import	ADFe
first:important	A>Hc
first:importe	YU)T
first:importo	DQ"i
first:imposta	?8Gf
first:imposte	X0KL
first:impuesto	L<:h
first:imputé	j=8>
first:in	N18o
first:incasso	H6RS
first:incassodatum	u>E+
first:incassokosten	51o3
first:incluido	eM=?
first:indemnité	GFBa
first:index	GGGa
first:indique	CG7h
first:infortunio	k8?5
first:infraction	AJLc
first:infringement	:Q9a
first:ingehouden	M)n#
first:ingetrokken	AV6P
first:ingreso	2L@n
first:inhoud	a>M?
first:inner	EEHa
first:ins	>A;e
first:inscription	AA<h
first:instalment	P<)e
first:insurance	4:Fe
first:interessi	<=;m
first:interest	@63o
first:internet	DAEf
first:intervention	3XUP
first:intestatario	87cG
first:intérêt	??<h
first:inv	5V:a
first:invita	FbE;
first:invoice	1""~
first:irrtümlich	<p70
first:issu	0MFi
first:issue	FHHa
first:ist	I>La
first:istanza	@9k9
first:istituto	CCFa
first:it	59/w
first:it's	:>8n
first:item	?>@f
first:iv	ACCb
first:iva	=5At
first:j'ai	=a5Y
first:jahresabrechnung	BFCa
first:jahresbetrag	DB>e
first:jan	O1>X
first:januar	=00x
first:january	P7?W
first:jeugdfond	RBe5
first:job	B8Eb
first:jobticket	bC@?
first:joignez	CB:f
first:juli	<C?i
first:july	DHHb
first:june	?AJh
first:juni	6==g
first:jusqu'au	8FKj
first:just	BJFb
first:jänner	699r
first:kamer	R:]D
first:kan	ME@a
first:karim	DDGa
first:karte	AAc>
first:kassenzeichen	::@o
first:kaution	R9OP
first:keep	/+aa
first:kein	F,j;
first:keine	4Gb3
first:kennzeichen	B?Eh
first:kind	72>q
first:kinderopvang	A?Af
first:kindly	?</u
first:kita	?C>e
first:kitchen	HIAa
first:klachten	E@Pa
first:klanten	?Gd>
first:klantnummer	=?Ei
first:klarna	CJi5
first:klasse	HCHa
first:klein	<;Bi
first:kleine	B?Ed
first:knock	a?@K
first:konto	:EQa
first:kopie	@mQ,
first:kopiefactuur	B=x%
first:korrekturrechnung	;*w0
first:korrigierte	7+r2
first:kort	*Sq*
first:kosteloo	8n</
first:kosten	U%8b
first:kostengutsprache	N?a>
first:kostenträger	r03/
first:kostenvoranschlag	9c_2
first:kostenübernahme	L;d2
first:kowalchuk	DCFa
first:kredietkaart	a.j,
first:kreditkarte	D;o5
first:krijgt	KOd<
first:ksh	89An
first:kulanz	Ic?9
first:kundenkonto	@CFd
first:kundennummer	ACJd
first:kurtaxe	DEJb
first:kvk	@EKe
first:kwijtgescholden	6q)3
first:kwijtscheld	*Wb<
first:kündigung	EBm4
first:l'acconto	KF>_
first:l'addebito	M=d*
first:l'addizionale	OJa@
first:l'agence	CBbF
first:l'amende	dBA=
first:l'assemblea	CEFa
first:l'assicurazione	:<i?
first:l'assurance	O?UM
first:l'assureur	jB<6
first:l'avviso	GaCA
first:l'azienda	>ZT;
first:l'importo	l:?=
first:la	S@LV
first:laatste	92]J
first:lab	cA@=
first:labour	;X:Q
first:larkmobile	@=Cf
first:las	Y0HZ
first:last	1>At
first:lastschrift	V,QJ
first:lastschriftkunden	<En5
first:lastschriftzahler	e1J#
first:late	&HaS
first:laut	_H>H
first:lavoro	/j3A
first:le	IM?]
first:leaseauto	^BO5
first:leasingfahrzeug	YFQ?
first:leave	=G>e
first:lectura	4&^Q
first:leden	DJl5
first:left	<C;h
first:legal	_G<P
first:leistungsdatum	BDCa
first:les	KL;c
first:less	I1YO
first:lesson	i>A9
first:let	<;g9
first:letter	FC@a
first:lettura	>V;f
first:letzte	G?QV
first:lever	78gD
first:levy	;@Eg
first:lezione	a5d<
first:lezioni	.a2H
first:library	>a=L
first:liebe	K7<f
first:lieferung	>FPZ
first:lien	@DCa
first:lift	?;9m
first:limpieza	C?9j
first:line	DHLa
first:liquidación	D_P?
first:liquidada	x06(
first:little	?>Ae
first:llamada	<AW^
first:lo	N2M[
first:loan	7=:n
first:local	C@aM
first:locataire	?LAc
first:location	?D@f
first:lock	CHEa
first:lockridge	A>Bc
first:logi	SF[:
first:los	R2e?
first:lost	E@Ia
first:lot	?@Di
first:love	EDFa
first:loyer	a>+U
first:lpt	TH_=
first:lsv	p"p(
first:lukt	JG>a
first:lunch	F@Cc
first:luz	A@Ab
first:límite	A1<l
first:línea	VG<a
first:m	<B@g
first:maak	5;;l
first:maandag	?5Fh
first:machtig	],PF
first:machtigingsformulier	42x)
first:madame	:9Ei
first:mag	A[;O
first:mahngebühr	7DRX
first:mahnkosten	:'Kb
first:mahnspesen	<4ZP
first:mahnung	@6<g
first:mai	'2>t
first:mail	?AAb
first:main	GDAd
first:maintenance	@CE^
first:mairie	AACc
first:make	GA:c
first:malerbetrieb	A=De
first:malgré	A<9g
first:mancato	JKi8
first:mandat	?Ar5
first:mandato	M;k'
first:mandatsref	cFF=
first:mano	EQ;a
first:manodopera	AC>h
first:maple	CDBa
first:mar	@E?i
first:march	&>Fy
first:margaret	8ADf
first:marktgemeinde	BBCc
first:material	>06s
first:math	ABFb
first:matricule	>EJd
first:matrícula	R*Ig
first:may	==@g
first:me	A[=R
first:medical	?@=g
first:medicare	M=VP
first:member	52Pf
first:membership	46Td
first:membre	7ZKO
first:mensa	W>;V
first:mensualisation	^DR>
first:menuiserie	A?Eb
first:mercato	DBFa
first:merce	:_M@
first:merci	F:%u
first:met	W1VL
first:meter	98Dp
first:meterstand	:H8c
first:mevr	A>Dc
first:mevrouw	DBDc
first:mi	A?>e
first:middagtoezicht	DBEa
first:mileage	=?De
first:millesimi	B;>d
first:minimum	;95m
first:minuta	^9:P
first:mise	FDCa
first:miss	@=>f
first:mit	R1VO
first:mitglieder	FKf:
first:mittagessen	_=:M
first:mme	<;Ci
first:modalità	VCW@
first:mode	I4ZM
first:modelo	Jh?:
first:modulo	7Co9
first:monsieur	>:Bk
first:montant	Na"W
first:monthly	2E7o
first:mora	7oN1
first:mot	CCDb
first:moved	HE;g
first:mp	k?67
first:mr	=9Cm
first:mrs	><@j
first:ms	@:Cd
first:muestra	6v9,
first:multa	=fE;
first:municipal	ACEb
first:musikschule	>5UZ
first:must	DJCa
first:muster	2~3"
first:musterrechnung	5u7,
first:mutuelle	5@:k
first:mwst	C=?i
first:my	B=>i
first:märz	494q
first:müllabfuhr	DAFa
first:müllgebühr	7DaN
first:n	1W0[
first:na	08fK
first:naam	A@d?
first:naar	=@M_
first:nach	7VGZ
first:nachnahme	eBI5
first:nachzahlung	+:=q
first:naheffingsaanslag	;X;M
first:name	B?De
first:named	FF4h
first:namen	@@=e
first:namur	;FLf
first:ne	rF'I
first:nessuna	7Fl:
first:net	;;Bk
first:netto	@>3n
first:neue	BB=c
first:new	*1&~
first:next	J3E]
first:nhs	e=7E
first:nicht	"[m4
first:nido	VC;W
first:niederschlagswasser	@CEb
first:niet	L"iF
first:nil	&]9K
first:no	9;[]
first:noch	E?JZ
first:nog	[.A^
first:noleggio	8EAh
first:non	R%^L
first:none	FC=m
first:northern	><Ed
first:nos	I7L]
first:not	"%nI
first:nota	'PC_
first:note	>=3j
first:noth	[/@Q
first:notice	904y
first:notre	=aAJ
first:nous	WY6O
first:nov	?@Fj
first:november	:?Cg
first:nr	C1Ep
first:nueva	@;bX
first:nul	H_D@
first:nulfactuur	7q9/
first:null	EaA@
first:nulle	IfE2
first:number	1B@n
first:numero	@;Ae
first:numéro	FACd
first:nur	=aK?
first:nutzen	CGa>
first:nächste	R@@V
first:nächster	AKHa
first:objection	GB?c
first:objekt	<AGh
first:objet	=)3z
first:objeto	EBHa
first:ocmw	*/r4
first:offen	<1"~
first:offence	<?=i
first:offener	X8NL
first:offert	6u3.
first:offerta	=X@Y
first:offerte	;Vk.
first:office	=]AJ
first:offre	>a4O
first:offset	g7B:
first:oficina	DFBb
first:og	@D>e
first:oggetto	=<7l
first:ohne	=<6j
first:okafor	EBFb
first:ola	BFGa
first:old	FGBa
first:oltre	IFAb
first:omaggio	;z2)
first:on	LY1S
first:onder	a?V4
first:onderwerp	CA9g
first:one	;9Lf
first:oneri	A;?g
first:ongeldig	4u7*
first:ons	W?HR
first:ontvangen	I=?^
first:onze	@f6D
first:ook	@AOZ
first:op	G0Oc
first:open	D4?g
first:openstaand	X59b
first:operazione	<-;t
first:opgezegd	<KIR
first:opname	;FEi
first:optez	AEo/
first:opvang	HH>d
first:opzeggen	OA?_
first:opzegvergoed	F=O[
first:orden	<Hl=
first:order	/FFc
first:ordine	]T:P
first:ordre	J@RP
first:ore	>_?I
first:other	AAAb
first:otherwise	9DAg
first:oubliez	?:e=
first:our	5,Hq
first:out	>BEc
first:outstand	BB3l
first:over	=?Be
first:overdue	=<7k
first:owed	<@@h
first:owing	D8Ac
first:owner	??8l
first:pac	ZAY8
first:paciente	=89k
first:pack	?D@d
first:paga	Y;a,
first:pagabile	A?Ea
first:pagada	K=%_
first:pagado	^@.G
first:pagamento	d/?I
first:pagando	8FN_
first:pagar	=G8j
first:pagata	t<9*
first:pagato	~@""
first:page	?BHi
first:paghi	8CS[
first:pago	H+ZL
first:pagopa	=CK^
first:pague	*;Y]
first:paid	U6"]
first:paiement	X6ZB
first:palestra	?>Ef
first:papieren	DFf9
first:par	:E2p
first:para	*4:x
first:parcel	:A@i
first:parcella	U49f
first:parent	7EbD
first:parish	DCEc
first:park	<?<i
first:part	P1g?
first:parte	^4b0
first:partial	:DcB
first:participation	[@8]
first:partie	B3m6
first:pas	B0Ld
first:pasado	C;]P
first:pass'sport	Y;R:
first:passez	@CcA
first:passé	J?0m
first:passée	6l74
first:pasti	V;>X
first:pat	bF;X
first:patient	1.2~
first:patiënt	644r
first:pay	-B8~
first:payable	.=%~
first:payez	.Cs7
first:payment	>:<s
first:paypal	c/Z"
first:payroll	W5;S
first:payé	]>/L
first:pdr	@BIe
first:pedaggi	hA;C
first:pedido	Kh9@
first:penale	?/oI
first:penalización	J;k9
first:penalty	9I)j
first:pendiente	a">_
first:pensez	;IdB
first:pensioner	DCBb
first:per	gF9E
first:period	>HFf
first:periode	?IFa
first:periodo	7A7k
first:permit	@@=e
first:petit	>I<g
first:piano	M:4d
first:pin	9IeN
first:pinbetal	^0u"
first:plan	1:T^
first:plate	7@Ah
first:plaza	[=8^
first:plazo	7=7o
first:please	8>9}
first:plot	IDHa
first:pls	AHCd
first:po	@BIg
first:pod	DEKb
first:poda	GCCa
first:point	GHDa
first:poli	;aCU
first:police	<a4Y
first:policy	;a@Y
first:polizia	DDEa
first:polizza	/XVQ
first:por	5a(d
first:porté	hL9C
first:pos	7=Qc
first:post	D@_J
first:postfach	DEKa
first:potatura	FBFa
first:potencia	C:Dk
first:pour	]'ZC
first:poursuite	=eR2
first:prairie	?>Bf
first:pratica	@5bH
first:pre	J:PS
first:preavviso	_>Q5
first:prelievo	Z6=S
first:premie	Y5DW
first:premio	X44]
first:premium	O-Be
first:prenotazione	Be;J
first:prepaid	MAb@
first:presente	7=m?
first:prestation	D>Be
first:prestazione	]2KN
first:presupuesto	2nH9
first:preventivo	?kR-
first:previou	1/Wc
first:pric	C?Ac
first:price	4=9m
first:prima	U9+g
first:prime	n5/>
first:primer	aC[@
first:principal	@@5m
first:pris	_B)R
first:prix	=?8k
first:pro	5uI2
first:prochain	SA9W
first:prochaine	2;?m
first:proforma	,~K"
first:proformarechnung	,pF0
first:pronto	EG@a
first:property	?:<h
first:propriétaire	DABc
first:prossima	CEDa
first:prot	@@Ie
first:prova	G_R6
first:provision	>A8i
first:prueba	@aP2
first:prämienverbilligung	>>j6
first:prélevé	j??9
first:prélèvement	C&9h
first:próxima	D=<c
first:próximo	o>77
first:puede	7>O^
first:pulizia	@<>f
first:pupil	CDDa
first:purchas	DBDb
first:può	7BaN
first:pénalité	C?UQ
first:póliza	2]MO
first:qr	BG<c
first:qty	C@F_
first:qualora	=>?d
first:quarter	=FGe
first:quayside	D@H^
first:queda	He1]
first:quien	E?LZ
first:quota	Y(4c
first:quotation	?j=4
first:quote	;]LM
first:qué	;@WV
first:r	L.J[
first:raccomandata	CCFc
first:rag	FBHa
first:rais	=aX4
first:rappel	=B?d
first:rata	U96]
first:rate	;Q'f
first:rateizzazione	><bH
first:ratenzahlung	B<V[
first:re	:<;o
first:read	>:>k
first:reason	A@>e
first:recargo	3RZI
first:receiv	>>(l
first:recesso	9BFa
first:rechnung	0""~
first:rechnungsbetrag	':4p
first:rechnungsdatum	K70e
first:rechnungskopie	31gH
first:rechnungskorrektur	7v=%
first:rechnungszeitraum	?FEb
first:rechtsbehelfsbelehrung	B?Dc
first:rechtstreek	aHB>
first:recibimo	[HW0
first:recibí	t602
first:reclami	FK:f
first:recommandé	DAHa
first:reconexión	:A8k
first:recouvrement	c9AF
first:recuerde	>BbK
first:recupero	<_0T
first:recurr	aHY5
first:redeem	TMQ<
first:redevance	X><Z
first:reed	R5j%
first:ref	B<?f
first:reference	DGLa
first:referencia	7CCj
first:refund	/u:-
first:refuse	EAEa
first:reg	@CHg
first:registration	4^;S
first:rego	CEJb
first:reissu	JaT?
first:relevé	=;Bm
first:remain	45Te
first:remgeld	"1z-
first:reminder	@B>d
first:remise	9_['
first:remplacée	@l=3
first:rendez	J;r.
first:renewal	,6:r
first:renonciation	KTR>
first:rent	@C-n
first:renta	:D<i
first:rente	P>D]
first:renunciamo	Ak75
first:repa	D@Cb
first:reparación	aS@;
first:replac	9]a0
first:replacement	>A;g
first:report	>:]N
first:reprise	DFIa
first:requerimiento	@R>a
first:reserver	>B=i
first:rest	B=4j
first:reste	F2<j
first:restschuld	A_6G
first:retainer	*:n;
first:retenido	cCC:
first:retenu	hB9<
first:retenue	b;H8
first:retiramo	>j=1
first:retrait	^6KD
first:retta	M,-p
first:return	N7C^
first:revenu	C<<g
first:revers	9p11
first:reversal	1v0+
first:revis	71o9
first:revisión	C5Dj
first:reçu	IgE>
first:rg	A=Dg
first:rhône	9??j
first:ri	@Ci5
first:ricevuta	3_HK
first:ricorso	9aT@
first:rid	e(j"
first:rimborso	DBBa
first:ring	?D7i
first:rinnovo	]CU7
first:rinunciamo	<u0-
first:rioolheff	6<Bj
first:riscaldamento	CE@d
first:ritenute	88l5
first:ritiro	4JJo
first:ritprij	^@;P
first:rogamo	>fJ:
first:roll	?DFb
first:rompa	:k<3
first:roof	EDCa
first:room	R=RP
first:rs	:=Fu
first:ruitschade	d>K:
first:rum	nIB2
first:rut	CEGc
first:ruth	@?Ee
first:règlement	Q?=a
first:réclamation	??d?
first:réf	>ADd
first:référence	RB?Z
first:régie	?6?h
first:régl	aBR1
first:réglez	ADhB
first:réglé	a=*O
first:régularisation	<Cc@
first:réparation	Z1QR
first:résidence	DFGa
first:résiliation	HDi7
first:rétractation	<fM5
first:rücklastschrift	40j=
first:rücklastschriftgebühr	,%~"
first:rückmeldung	FDFb
first:s	6C?o
first:sachspende	8j87
first:saldata	pB13
first:saldato	p?8/
first:saldo	S*QR
first:same	CEcB
first:samen	>>?h
first:sample	-~,"
first:sans	6Z;Y
first:sanzione	?7Si
first:satispay	dC<G
first:save	6H^I
first:scad	6BEh
first:scadenza	E2,j
first:scalato	c@F=
first:scan	CEDa
first:scartata	Ha@A
first:schade	^?Z4
first:scheck	>?_D
first:schlussrechnung	;3bK
first:schmutzwasser	IFCb
first:school	];6O
first:schoolreken	X;?V
first:schoonmaak	B@Db
first:schreinerei	B>Ee
first:sconto	1CkC
first:scontrino	=X9X
first:scuola	@@@e
first:sdd	c6f&
first:se	[H=V
first:season	>aa.
first:second	>C:k
first:secretary	A@Db
first:segundo	7A9l
first:seguro	8>1n
first:sehr	AA:k
first:seit	=Dg;
first:selbstbehalt	;>o1
first:semester	AIBc
first:semesterbeitrag	^A8Q
first:semesterticket	BECa
first:send	@F<e
first:sent	.9bL
first:senza	@<]P
first:sepa	q57B
first:september	<FHh
first:service	160w
first:servicio	5C]X
first:servizi	<=]Q
first:servizio	?;6j
first:session	_;5N
first:settl	x7/+
first:settle	BFDe
first:settlement	CDEa
first:sewer	?@>g
first:sezione	9:7i
first:sgravio	8qY%
first:shire	B>Dg
first:si	"2]j
first:sie	SX?R
first:sig	?>Ef
first:sign	<Jk?
first:signora	Q7KU
first:silla	FFGa
first:simplifiez	@EdA
first:simulación	;o51
first:sin	*QSR
first:single	?@L]
first:siniestro	@Cd<
first:sink	EC@c
first:sinon	LF:a
first:skip	GC>d
first:so	9A5o
first:socio	-i4P
first:soggiorno	aGR:
first:soin	[BV=
first:soldée	lC:3
first:sollecito	EB=e
first:sollten	C6WU
first:somme	a/&_
first:son	HA7e
first:sono	Q@e?
first:sorry	<YUI
first:sort	CC@i
first:sostituita	=u;-
first:sostituzione	5^=^
first:soumission	=@c?
first:sous	?N2h
first:specimen	1z1'
first:spesa	X>4b
first:spese	P&PX
first:spett	A>;g
first:sponsor	^7NG
first:sportello	CGEc
first:spring	DACi
first:spécimen	4~0"
first:sr	BAAd
first:st	<;Bn
first:staat	E@Bf
first:stadt	A;Ag
first:stadtwerke	?<Bg
first:stamp	P?BZ
first:stand	G/UU
first:state	<:Fe
first:statement	)M3v
first:stato	RXc(
first:statu	GXV?
first:statut	VWa+
first:steueramt	EBHb
first:steuernummer	BGNa
first:still	;?/q
first:stornata	>j>3
first:storneringskosten	83dS
first:storniert	:q+?
first:storno	7rI"
first:stornogebühr	>&~#
first:stornokosten	24aV
first:stornorechnung	Cx4,
first:strata	^D;O
first:straßenreinigung	A>Hf
first:strippenkaart	1;t-
first:stroom	E@Ea
first:student	+:Wa
first:studentnummer	@>Ec
first:studio	84An
first:stuur	:>KZ
first:stérilisation	aE<Z
first:su	M2SU
first:subject	>>>f
first:subs	@A=g
first:subscription	)c6M
first:suite	?;Hf
first:sujeto	DBEa
first:sum	=8;i
first:suma	C?@a
first:suministro	;C=e
first:summe	?);r
first:summer	DCEf
first:sunny	A?Dc
first:superficie	DDIa
first:supersed	5Zj&
first:supplement	;@^Q
first:supply	D?Ab
first:supplément	CA9g
first:surcharge	ECBb
first:sustituida	Ch@6
first:sustituye	CEj6
first:suva	VF[9
first:számla	B@Ed
first:t	E3Dj
first:ta	;>Ad
first:tag	@IaC
first:tagliando	[A>R
first:take	EM:i
first:taken	UD<R
first:taller	<5Bj
first:talon	DAfA
first:tan	EDDc
first:tandartspraktijk	DADa
first:tantièm	7CEk
first:targa	@AGf
first:tari	?=?d
first:tarief	<6Bk
first:tarif	:02q
first:tarifa	@:Dc
first:tariffa	@B=g
first:tarjeta	="aQ
first:tasa	134u
first:tassa	?@?f
first:tasse	8;bG
first:taux	B@Bc
first:tax	4+@q
first:taxe	36.z
first:taxpayer	6AAg
first:te	."(~
first:team	@D?b
first:tegengeboekt	7o<2
first:tego	*4q6
first:teilbetrag	>EGg
first:teilnehmer	>DXW
first:telefoon	DdB:
first:telepeaje	aMb7
first:ten	EX+Y
first:tenancy	:KDf
first:tender	i@?8
first:tenga	c;3Z
first:ter	@CaV
first:term	R4FZ
first:termijn	[;9K
first:termin	6;S^
first:termine	:AAf
first:terzo	[ER8
first:test	El>.
first:thank	>8Al
first:that	T=7T
first:that's	SD?U
first:the	RD8d
first:then	?H>d
first:there	9>La
first:there's	UH@Z
first:they're	CHHa
first:third	]<NA
first:those	AF>c
first:three	C[?N
first:ti	8>bT
first:ticket	B>^L
first:tiene	E@<h
first:tier	U>a4
first:tikkie	gCS/
first:time	Ac;B
first:tipo	1/[L
first:title	AJCa
first:titre	VS<N
first:titulaire	=BaD
first:titular	>8VV
first:to	%<-~
first:toeristenbelast	@=Df
first:toernooi	A]P6
first:toeslag	2=lD
first:toll	a9-a
first:toma	=CDg
first:tomador	:9Dh
first:top	BB=f
first:tot	;62o
first:totaal	=3?k
first:total	A3"~
first:totale	@"=~
first:tout	64Je
first:toute	<;]Q
first:town	CDFc
first:tps	D>Ah
first:trabajo	9h6C
first:trade	GNe>
first:train	4k>7
first:transcurrido	B@TT
first:transferencia	9@7l
first:transport	8=El
first:trascorsi	>Ag<
first:trasporto	K9[M
first:tratamiento	+9n7
first:trattenuta	n@:7
first:trattenuto	s642
first:treasurer	>7?l
first:treatment	>a=F
first:treppenhau	F@Ac
first:tributo	?:=f
first:trip	9@Bl
first:trop	<>e@
first:trotz	AD<e
first:tu	HA>h
first:tuition	a31N
first:tva	B?>j
first:tvq	C=Ag
first:twint	r5;/
first:two	>@6o
first:u	PBAa
first:ufficio	A<9m
first:uit	/a[>
first:uiterste	2A8m
first:ultimo	0<Kc
first:un	53;o
first:under	JM@_
first:une	;LK]
first:ungültig	1~""
first:unica	AC>f
first:unidad	FBCc
first:unit	??Ch
first:university	=EDa
first:universität	@AGa
first:unpaid	=<5l
first:unser	J_9G
first:unsere	8)Wb
first:urgence	DIFb
first:usage	=?Fh
first:uscita	GEFa
first:use	8=O]
first:usted	SD<a
first:utenza	9@Fl
first:utr	@CId
first:uw	X>MO
first:v	=:Ai
first:vacuna	D@Fa
first:valeur	?VBX
first:valor	L<9g
first:valt	RA^8
first:valuation	@GA^
first:value	DaG?
first:valuta	aBDG
first:van	GM'c
first:vanaf	4C]W
first:vastrecht	CB=d
first:vat	T68a
first:vehicle	C81n
first:vence	<<:h
first:vencimiento	G97a
first:verbale	?[4X
first:verbeterde	=7j5
first:verbrauch	CB9g
first:vereinsbeitrag	_<?K
first:vergeet	?BJZ
first:vergo	J<NW
first:vermeld	=E;f
first:verminder	::dC
first:verrekend	t?6.
first:versamento	<G^I
first:versehentlich	Ge?:
first:versé	[?IM
first:vertrag	FeJ2
first:vervaldag	a82Q
first:vervaldatum	>?<d
first:vervallen	6{/'
first:vervangen	6u:+
first:vervangt	>;j4
first:verwarnungsgeld	@;/q
first:verwendungszweck	<DDa
first:verzekerde	EEAa
first:verzendkosten	C@Eb
first:verzonden	:0Fq
first:via	O5,t
first:viaje	aI<F
first:vidange	><?i
first:vielen	LC2e
first:ville	ECGa
first:virement	^>S@
first:visa	K3eE
first:visit	5DXb
first:visita	=ITU
first:vitesse	@LIa
first:voce	6?gV
first:void	'~."
first:voldaan	~3#*
first:volledig	Do53
first:vollständig	<m3:
first:von	l44E
first:voor	*g3a
first:vooraankondig	lB47
first:voorbeeld	3w6)
first:voorbeeldfactuur	7t7+
first:voorbeeldnota	0z3&
first:voorrijkosten	B6Ci
first:voorschot	@@8i
first:vorauszahlungen	?8=j
first:vorschreibung	6S:X
first:vos	I6RS
first:voucher	.<eI
first:vous	[<JT
first:vraag	:EZQ
first:vragen	GF=d
first:vrijgesteld	7g/>
first:vroom	=A=i
first:waarborg	B@OZ
first:want	@LFd
first:warme	h8*A
first:was	97R[
first:wasser	CADb
first:wassergebühr	?WCM
first:wastewater	CBDd
first:water	@:<i
first:waterschap	A>>f
first:watersysteemheff	CC=d
first:ways	>EPV
first:we'd	FIBa
first:we'll	^>0S
first:we're	2AAo
first:we've	>M9f
first:wegen	BVU>
first:welkomstkort	BHaA
first:wenn	@HAe
first:wer	4@UU
first:wert	9c3K
first:what	;3U[
first:when	6>Gg
first:where	?=U^
first:widerruf	Ib=R
first:wie	2/XY
first:wij	aK@N
first:window	EDBb
first:winter	BDCf
first:wird	j2:K
first:with	9E<h
first:without	HA<d
first:wordt	s@95
first:worker	-El?
first:woz	??@g
first:write	@1n9
first:written	8q:0
first:x	@?8k
first:ya	_/BL
first:yann	@=Af
first:year	<@@f
first:you	?I0z
first:you're	F?3i
first:you've	2@Yd
first:your	F7Cm
first:zahlart	Q>Z/
first:zahlbar	IB"s
first:zahlen	8G<h
first:zahlschein	=@UX
first:zahlstatu	O9a1
first:zahlung	z<(4
first:zahlungseingang	aD8H
first:zahlungsweise	L7PS
first:zahlungsziel	8>>g
first:zahlweg	TEU@
first:zahlweise	I=NS
first:ze	D?9g
first:zero	"6%~
first:zit	aGR>
first:zlg	aFZ8
first:zo	:8?g
first:zonder	>;RV
first:zoomit	<@k3
first:zorg	_J@K
first:zu	A(Ia
first:zuiveringsheff	@>?i
first:zurückgezogen	7q4,
first:zuschlag	>=UZ
first:zuwendungsbestätigung	:q3/
first:zuzahlung	R8_?
first:zweitschrift	%bc8
first:¤	O7"~
first:à	MP"r
first:änderungen	CB?a
first:è	Y:2g
first:échéance	C74i
first:échéancier	W9TT
first:éco	9BBj
first:école	DBGa
first:édité	>?@f
first:élève	B?Dd
first:émis	>AKe
first:émise	9aCI
first:énergie	>?@h
first:état	:f<;
first:étude	EAEb
first:évacuation	BDDa
first:último	,4Ek
first:übertrag	5:]X
first:überweisung	@A2k
first:částka	=>Dg
first:ब	@DGb
fiscal	1eBL
fiscale	6RYI
fiscali	J7eS
fissa	88:l
fissa #	D@Dd
fisso	GCCc
fisso #	LIFa
fit	BBBd
fitt	;Y5V
five	68Oa
five days	GEdA
fix	=A=g
fixe	AACb
fixe de	BACa
fixed	[=6Z
fixed penalty	GBAa
fixing	bIG?
fizetési	DGJa
fizetési határidő	DGJa
flat	=B6s
flat #	I>Cf
flat # #	?BGe
flat _ #	;@Dj
fleet	B2j7
fleet account	E3l+
floor	?HGa
flue	BHJa
flue swept	BHJa
fly	7@@k
fläche	AGGa
foglio	/eGE
foglio #	<?Bi
fognatura	>FDa
fois	I=YT
fois :	IM@a
fois _ #	dJE@
fois _ facture	BLaJ
fois la	BLaJ
fois la facture	BLaJ
fois le	_G?K
fois le #	eKE<
fois par	8FaM
fold	@De;
folgende	HD=d
folgerechnung	/Jq;
folgt	:_R@
folio	WaA<
folio #	[<FN
follow	7d?M
follow _ representation	JMY@
follow once	Jc@=
follow your	DXU<
follow your representation	JMY@
foncière	4WJS
foncière générale	CDGa
fond	;;Bq
fond travaux	@<>h
fondi	a<[.
fondo	W1c9
fondo _ reserva	CE8i
fondo de	AE7j
fondo de reserva	CE8i
fondo sanitario	VEU?
fondo spese	[E]4
fonte	PKZ@
food	5:9m
for #	N8LZ
for # #	VE>S
for # days	I>aM
for :	?<Bg
for _ #	UO*a
for _ :	aE;S
for _ above	M>ZS
for _ again	L^I@
for _ and	Y7HZ
for _ assistance	J[:Q
for _ bill	AIe:
for _ bin	YK]8
for _ book	A.>o
for _ by	_D>M
for _ card	>HNV
for _ days	G;]N
for _ deposit	LFb>
for _ expir	FMa>
for _ february	@OOa
for _ final	ZD[;
for _ full	?JFb
for _ half	cB=@
for _ has	_LG@
for _ house	C>Ec
for _ information	cG=K
for _ is	=GEh
for _ last	=^SE
for _ money	IKh6
for _ of	EIDa
for _ on	B?R]
for _ one	eD?@
for _ only	Kj86
for _ payment	9DYS
for _ please	XLY<
for _ policy	@Bf9
for _ purpos	TG]6
for _ record	KfX"
for _ refund	MNa>
for _ return	@L_F
for _ review	KI?c
for _ season	IFDa
for _ second	?DDa
for _ stay	^F?G
for _ swimm	YLa=
for _ tax	<hK5
for _ the	Xa?@
for _ to	G=[Q
for _ train	>i=9
for _ visit	PaB<
for _ when	FJb?
for _ with	AHDa
for _ ¤	G?WX
for a	>D^K
for a refund	MNa>
for a review	KL?a
for any	MLi5
for autopay	CKk8
for autopay and	LKg8
for being	CIJa
for choos	@?Fa
for collection	h:4B
for custom	DaG@
for each	<Gk8
for ella's	YLa=
for ella's swimm	YLa=
for february	ALHb
for financial	HW8W
for financial assistance	J[:Q
for information	^^78
for information only	T_<=
for invoice	Jf9>
for invoice #	Jf9>
for it	SU>P
for it again	L^I@
for jan	AJOb
for january	V?FQ
for money	_G@T
for nov	aH9C
for nov #	aH9C
for one	EI<a
for our	@DaG
for payment	FaM@
for the above	WH[>
for the bin	YK]8
for the last	=^SE
for the money	IKh6
for the second	BDDa
for the year	MT8X
for the ¤	=LaJ
for this	nJ:F
for this month	YNT<
for this one	gI@:
for this visit	PaC9
for train	CACb
for you expir	FMa>
for you please	XLY<
for you to	XF^=
for your	@dX8
for your book	A.>o
for your first	WK]<
for your information	fK><
for your payment	<IaC
for your record	KfX"
for your stay	^F?G
for your tax	=iH4
for ¤	MQ:a
for ¤ #	MQ:a
fordern	BeD?
fordern sie	HCDa
forderung	4w<:
forderung _ an	D9h8
forderung _ weiter	E;e;
forderung _ wir	_KU0
forderung ausgebucht	AfA:
forderung besteht	E;e;
forderung besteht weiter	E;e;
forderung ist	B^U1
forderung ist an	E?d:
forderung wurde	@U]?
forderungsmanagement	B9Eb
forfait	J-P^
forfait #	A=Dd
forfait _ #	CNEa
forfait _ payé	XIX?
forfait de	:AaG
forfaitaire	JR@[
forfaitaire :	EGBa
forfaitaire : #	EGBa
forfaitaire _ #	[B:Z
forfaitaire _ frai	HHCa
forfaitaire de	aG?L
forfaitaire de #	aG?L
forfaitaire pour	HHCa
forfaitaire pour frai	HHCa
forge	DBDb
forgiven	@n24
fork	EDGa
form	P9MU
form #	>ICa
form _ #	@IGa
form below	FJd<
form of	hG<:
form overleaf	GMc>
forma	PZX5
forma #	+/tG
forma _ #	H@f>
forma _ a	_i-D
forma _ dès	BBbB
forma _ not	Ga@G
forma _ pago	d?FF
forma _ we	ICf6
forma de	d?FF
forma de pago	d?FF
forma destinée	Ea@E
forma diretta	hF7D
forma expédition	BBbB
forma expédition dès	BBbB
forma for	GaAE
forma invoice	IbAG
forma invoice not	IbAG
forma not	Ll1F
forma not a	Ll1F
formafactuur	7nB5
formation	cH@A
formulaire	8Cl@
formulaire _ verso	;Ig=
formulaire au	;Ig=
formulaire au verso	;Ig=
formular	5@g?
fornitore il	BDaB
fornitura	5;Uf
forward	0@Rb
forward _ bill	:FSW
forward this	:EXR
forward this bill	:FSW
forward to	DOHa
fosse	PA@a
fosse septique	CGGa
foto	@B:f
found	:a<K
four	9B4t
foyer	;<.s
fr	H6Lc
fr #	P7G^
fr # #	aBU=
fr :	;F@k
fr : #	;F@k
fr _ #	[@OI
fraccionado en	eN<E
fraccionamiento	A;m4
fractionnement	B?n1
fragen	EEAa
frai _ #	;BSV
frai _ :	EUX?
frai _ crèche	P@_:
frai _ dossier	DJg7
frai _ déplacement	X[>;
frai _ gestion	A>UU
frai _ le	h;::
frai _ non	GQZ8
frai _ recouvrement	HHCa
frai _ rejet	4TZH
frai _ retard	AbB>
frai _ séjour	YE<U
frai au	A^W8
frai d'acte	]FV6
frai d'annulation	A7o2
frai d'annulation :	HBfB
frai de #	=BUT
frai de crèche	P@_:
frai de dossier	DJg7
frai de déplacement	X[>;
frai de gestion	A>UU
frai de non	GQZ8
frai de recouvrement	HHCa
frai de rejet	4TZH
frai de retard	AbB>
frai de séjour	YE<U
frai du	?MCa
frai pour	a;Q+
frai vous	B]@S
franchigia	X3a3
franchigia _ #	-Ln9
franchigia _ carico	4Ep1
franchigia a	,BRV
franchigia a carico	4Ep1
franchigia da	AGc@
franchigia di	=Ld>
franchise	75fL
franchise _ #	-=X]
franchise de	0My(
franchise de #	0My(
franchise à	=Gs)
franquicia	1:Gf
franquicia _ #	9;?j
franquicia _ cargo	AHp4
franquicia a	AHp4
franquicia a cargo	AHp4
franquicia de	>Nf>
franquicia de #	>Nf>
franz	[IP=
frau	:59t
fraud	IF@_
free	>BGc
free _ payment	DJbB
free trial	NKc=
freehold	AGFa
frei	?@TW
freigabe	H=_;
freigegeben	F=h6
freitag	>DQZ
freitag #	HL;a
freiwilligen	B@^H
fremdgeld	]DN>
fresh _ is	HbC=
fresh one	JaD@
fresh one is	JaD@
freundliche	B@Dc
freundliche grüsse	CAEa
freundlichen	?DBb
freundlichen grüßen	?DBb
freya	@=>f
fri	@E<n
fri #	@E<n
friday	D@S]
friday #	>D?n
friday # march	BKJa
friday _ january	KJEa
friday _ march	BKJa
friday so	HN_@
friend	C?>i
frist	1:La
frist _ #	>K@g
fristablauf	IE@d
fristgerecht widerrufen	JbB<
fristlo	HG9g
from #	,PUb
from # #	?JHf
from # :	BNJb
from # april	0]LT
from # january	<J@l
from # march	?IGa
from # october	?Hb?
from # to	FMGa
from :	9==i
from _ #	_D8J
from _ account	JaP@
from _ april	0]LT
from _ bank	aJV5
from _ benefit	HKg7
from _ by	^L@G
from _ check	QKc8
from _ course	D[[<
from _ credit	g>;B
from _ deposit	x8-/
from _ employer	=MeC
from _ escrow	XBQ7
from _ estate	CEaB
from _ held	nG;5
from _ insurer	;Ci;
from _ invoice	6FgB
from _ january	<J@l
from _ march	?IGa
from _ october	?Hb?
from _ of	IK6g
from _ on	9FSe
from _ parent	aL;M
from _ pay	SAa<
from _ pension	eL=>
from _ salary	cHE@
from _ saved	aNCE
from _ social	eL;B
from _ ¤	cI<@
from account	dEB?
from check	=FFf
from escrow	dFD>
from gift	TMQ<
from gift card	TMQ<
from medicare	@HSW
from mr	bI;A
from my	@FUU
from next	4G_P
from pension	T?]=
from retainer	kF66
from the estate	CEaB
from us	?JAd
from you :	XGU@
from your	cKW1
from your account	LcK:
from your bank	fJ[%
from your benefit	HKg7
from your card	@I@d
from your check	UL]<
from your course	JMa@
from your credit	bC@E
from your deposit	eI;A
from your employer	=MeC
from your escrow	XBQ7
from your insurer	;Ci;
from your pay	bOD@
from your pension	eL=>
from your salary	cHE@
from your saved	aNCE
from your social	eL;B
front	U72a
front _ ¤	BABb
front back	BEBb
front desk	aKCD
frühere	ALa3
frühstück	SG>^
ft	;ODf
fue	8WKY
fue _ por	FMb=
fue cancelada	JNcB
fuel	Q9?c
fuera	9.jI
fuera _ garantía	?GaE
fuera _ plazo	D8k5
fuera de	9.kH
fuera de garantía	?GaE
fuera de plazo	D8k5
fuga	=YOO
fuga interior	DaT;
full	ZfE4
full #	?dE>
full # #	?dE>
full :	Ag8>
full : ¤	Ag8>
full _ #	+d4X
full _ appli	D:f>
full _ enthalten	YFQ?
full _ of	@n?2
full _ the	KmT'
full _ your	fG9G
full _ ¤	>fA>
full amount	4bHD
full balance	>af+
full balance of	JaI>
full by	Q]7D
full by #	7GJl
full by the	MiC-
full days	BAGe
full on	U[?M
full or	HKc?
full rate	F<e>
full service	YFQ?
full service enthalten	YFQ?
full time	99K_
fumaria	BCGa
fund _ with	FFe9
fund _ ¤	Gc;C
fund by	cG:@
fund hour	Q;4e
funeral account	[IS@
funeral director	Y?BP
fuori	11gJ
fuori _ a	?JaJ
fuori garanzia	?JaJ
fuori garanzia a	?JaJ
further	]e/@
further _ will	BaAF
further action	<[AO
further action will	EaD>
further fees	AbAF
further notice	eGF@
further to	fGP6
future	6Bo=
future bill	;JgC
fällig #	X8DP
fällig # wird	aH@?
fällig _ #	.=6y
fällig _ wird	aH@?
fällig am	6?6p
fällig am #	6B:q
fälligen _ werden	iL:C
fälligen beträge werden	iL:C
fälligkeit	a35]
fälligkeit #	PD;^
fälligkeiten	AB<g
fälligkeitstag	s<75
fälligkeitstag _ dem	eIF9
fälligkeitstag von	iHA7
fälligkeitstag von dem	eIF9
fällt	Qk.D
fällt _ an	cG?=
fällt aus	7l<0
fällt nicht	cG?=
fällt nicht an	cG?=
février	XG,^
février #	;C1s
février _ #	OD@c
février et	Z_=9
förderverein	iW9.
förderverein _ die	Y@Z;
förderverein übernimmt	Y@Z;
förderverein übernimmt die	Y@Z;
führt	XAS@
führt _ beitrag	aJ?G
führt den	aJ?G
führt den beitrag	aJ?G
fünf	;B?e
für	<^PJ
für #	Pd%J
für # bis	Hh<9
für _ #	Q:?^
für _ :	4=jC
für _ ab	CAf4
für _ ablage	Db@>
für _ am	E@j3
für _ auftraggeber	IC_@
für _ bis	Fg6>
für _ ist	I7K^
für _ jahr	IG?b
für _ krankenkasse	7;3n
für _ ohne	:<cN
für _ restlaufzeit	B?WU
für _ und	AE7k
für _ unterlagen	>[Y-
für _ wohnung	Ha@T
für _ zoll	Db=A
für das	+9Wa
für deckung	fJA<
für den	SaW6
für den auftraggeber	IC_@
für den zoll	Db=A
für die	DkH8
für die restlaufzeit	B?WU
für diese	P/_C
für diesen	JfJ6
für ihr	eC9Q
für ihre	*hBI
für ihre ablage	Db@>
für ihre unterlagen	>[Y-
für ihren	AFCb
für januar	YY>J
für sie ab	CAf4
für zollzwecke	Dc@@
fürs	:f.T
g	:88n
g #	?ABe
ga	BCdB
gaan	@GAa
gaat	j@:G
gaat _ #	aIAE
gaat _ de	b9BJ
gaat _ door	IbA=
gaat _ het	_@:G
gaat _ naar	aI;X
gaat _ niet	?CVY
gaat _ op	9AJa
gaat _ vanzelf	fLC=
gaat de	6D_W
gaat in	;IaN
gaat naar	d;FB
gaat niet	IbA=
gaat niet door	IbA=
gaat op	aI@E
gaat rechtstreek	aKCC
gaat rechtstreek naar	aKCC
gaat u	CG:e
gaat van	aE<C
gaat van de	aE<C
gaat via	i?<;
gagnez	DLg;
gagnon	CBEb
gal	7BFi
ganz	;<RX
ganze	@B2o
gap	a8a;
gap :	Z?a9
gap _ ¤	:Dj9
garage	T2Ea
garage _ #	@FX[
garage directement	THV=
garant	.EqC
garant :	/EpC
garant _ sie	FKaE
garanti	J>NY
garantie :	X@@[
garantie _ au	a4S8
garantie _ kosten	Gb>@
garantie _ peut	KJd;
garantie facturée	a4S8
garantie facturée au	a4S8
garantie ne	>=o5
garantie ne peut	KJd;
garantie non	BaP4
garantiefall	[?R:
garantiefall _ mit	[?R:
garantiefall abrechnung	[?R:
garantiefall abrechnung mit	[?R:
garantieleistung	Ai87
garantía _ cargo	^Z=6
garantía _ se	>7m9
garantía a	b5E=
garantía a cargo	b5E=
garantía no	>7m9
garantía no se	>7m9
garantía sin	Ad>@
garantía sin cargo	Ad>@
garanzia	:S]B
garanzia _ carico	^;L?
garanzia _ di	IJ>b
garanzia a	^;L?
garanzia a carico	^;L?
garde	@DZO
garden	=<Cm
garderie	8IJ_
garderie du	D>@d
gardez	TU^8
gare	B@Dc
gas	7I?c
gas _ #	9<>i
gas bill	??@i
gas naturale	FBEb
gast	Y9^(
gastherme	9;Ek
gasto	Q>^F
gasto _ cancelación	<;t*
gasto _ de	4Gh@
gasto _ devolución	,HQW
gasto _ notaría	cCE;
gasto común	P;SN
gasto de	R:TP
gasto de cancelación	>>o0
gasto de devolución	,KOX
gasto de notaría	cCE;
gasto por	b@R3
gasto por devolución	HAdE
gate	;95l
gate code	EDCb
gave	]HQ?
gave _ when	bKB?
gave us	eK@<
gave us when	bKB?
gaz	===h
gaz #	DF@a
gb	:@>l
gb _ #	?G@g
geachte	?<Aj
geachte mevrouw	GBGb
geannuleerd	"~A"
geannuleerd _ #	1Yj=
geannuleerd er	@k5>
geb	5;=r
geb #	7=?q
geben	=;9p
geben _ bei	IK8e
geben _ diese	CAe=
geben sie	@?De
geben sie bei	IK8e
geben sie diese	CAe=
geben wir	EE<f
geboekt	]i--
gebracht	YS<L
gebruik	<>aS
gebruik het	@BKa
gebruiken	HAa@
gebucht	aIc2
gebäudeversicherung	aIJ?
gebäudeversicherung ab	cJCB
gebühr #	:9h=
gebühr # ¤	C?n2
gebühr _ #	?@Cc
gebühr _ das	aGG=
gebühr _ ¤	C?n2
gebühr für	_<a/
gebühr kv	D=@d
gebühr nach	>CL[
gebühr übernimmt	dCB9
gebühren	T3E[
gebührenbescheid	6SKV
gebührenbescheid #	B;Ea
gebührenbescheid _ #	CO>[
gebührenbescheid _ aufgehoben	Ga?@
gebührenbescheid vom	DS>W
gebührenbescheid vom #	DS>W
gecorrigeerde	08u%
gecorrigeerde _ te	GIf;
gecorrigeerde factuur	GFf:
gecorrigeerde factuur te	GIf;
gecrediteerd	#~_"
gecrediteerd _ creditnota	H[@H
gecrediteerd _ ¤	@@i8
gecrediteerd met	<fP5
gedeckt	c+j"
gedeckt _ überweisen	JMaD
gedeckt bitte	JMaD
gedeckt bitte überweisen	JMaD
gedeclareerd	_g+.
gedeclareerd _ uw	aHB>
gedeclareerd bij	aHB>
gedeclareerd bij uw	aHB>
gedeelte	B7k0
gedeeltelijk	?:t,
gedeeltelijk gecrediteerd	?<i8
gedeeltelijke	=+t-
gedeeltelijke kwijtscheld	@0o3
gedekt	<Ag9
gedekt door	<Ag9
gedomicilieerd	~&5#
gedomicilieerd niet	m634
gedrag	@DEc
geef	-<Nf
geef _ nieuwe	ADBa
geef de	@LVW
geef uw	BG>c
geeft _ uitstel	HDa@
geeft geen	HDa@
geeft geen uitstel	HDa@
geehrte	EBCa
geehrte frau	HGDa
geehrter	CF>e
geehrter herr	CF>e
geel	AIJa
geen	:sD=
geen _ bekend	CGb@
geen _ de	=:m2
geen _ in	>M<_
geen _ incasso	7GMY
geen _ meer	CDbE
geen _ om	98m5
geen _ u	8[Y=
geen _ van	49u)
geen _ voor	[?KJ
geen automatische	7GMY
geen automatische incasso	7GMY
geen betaalverzoek	Ei5D
geen betal	6l</
geen domiciliër	5:w)
geen factuur	Jx%/
geen geld	ND>b
geen incasso	7LiD
geen kosten	Tn6-
geen les	=;?f
geen machtig	?Ff=
geen machtig bekend	CGb@
geen omkijken	EJaB
geen omkijken meer	EJaB
geen premie	Hf:G
geen reken	Ot,/
geen reken u	9aIL
geen uitstel	HDa@
geen uitstel van	HDa@
gefactureerd	=kA5
gefahrene	DGFb
gefahrene _ :	DGFb
gefahrene kilometer	DGFb
gefahrene kilometer :	DGFb
gegen	d'FK
gegen _ bescheid	GCFa
gegen _ rechnung	?GLZ
gegen den	>?aI
gegen die	>BSW
gegen die rechnung	?HXP
gegen diesen	GCFa
gegen diesen bescheid	GCFa
gegenstandslo	8|:3
gegenstandslo _ posten	GYV7
gegenstandslo der	GYV7
gegenstandslo der posten	GYV7
gegeven	6Xe;
gegrond	=eM*
gehaald	a?S7
gehalt	c:V8
gehalt einbehalten	bLDE
gehaltsabrechnung	dBA=
geheel	R]L9
geheel _ met	bD<F
geheel verrekend	bD<F
geheel verrekend met	bD<F
geht	aX3M
geht _ an	WEU>
geht _ den	aAG9
geht _ geld	CG;c
geht _ haus	;kB5
geht _ immer	eJC9
geht an	^?O6
geht an den	aAG9
geht aufs	;kB5
geht aufs haus	;kB5
geht das	@E;e
geht das geld	CG;c
geht direkt	aJ>D
geht direkt an	aJ>D
geht es mit	ILc>
geht wie	eJC9
geht wie immer	eJC9
geht's	QAe7
geklappt	BJaB
gekündigt	64Hf
gekündigt wird	HC@a
gekündigt zum	@>VT
geld	W%WL
geld _ #	<FAf
geld _ bis	>IXQ
geld _ van	dE@=
geld bitte bis	INg:
geld nicht	CF<c
geld terug	9<r7
geldbuße	JE=c
geldeingang	x0=)
gelden	BF9d
geldig	@h/a
geldstrafe	[>MJ
geldt	R2Fb
geldt _ vanaf	GMcA
geldt _ voor	a7T5
geldt pas	GMcA
geldt pas vanaf	GMcA
gelegenheid	E@Cd
geleistete	4<_G
geleisteter	FCj5
geleverd	;?Ii
geliefert	@JLd
geliefert am	@JLd
gelieve	8VVL
gelieve _ te	GJbB
gelieve dit	Bb;M
gelieve te	HH=c
geltend	=aER
gelukt	o6FH
gelöscht	Dg9H
gemaakt	De;D
gemachtigd	PG[7
gemachtigd _ schrijven	@NbI
gemachtigd dan	>NdJ
gemachtigd dan schrijven	>NdJ
gemakkelijk	>Md@
gemakkelijk _ automatische	@MaE
gemakkelijk via	@MaE
gemakkelijk via automatische	@MaE
gemeente	W)ZK
gemeente _ de	eG=A
gemeente _ dit	gC;:
gemeente _ uw	WId6
gemeente betaalt	lG4?
gemeente betaalt de	eG=A
gemeente neemt	_G@E
gemeentelijke	6CLe
gemeentelijke _ #	FBFb
gemeentelijke belastingen	=Z:Y
gemeentelijke belastingen #	FBFb
gemeinde	[6=a
gemeindeabgaben	A?Cd
gemeld	LH?b
gemiddeld	@H@b
gemiddeld #	@H@b
gemäs	@7j6
gemäß	X<3a
gemäß #	;<9j
gemäß # ustg	A>@c
gemäß _ ustg	A>@c
genannte _ zu	FJaA
genehmigt	g?:<
general	=@:l
general de	EEDa
generali	<>;i
generar	D@WO
genitori	Z,PN
genitori _ il	>GbA
gennaio	X22]
gennaio #	N<+]
gennaio _ #	7GJk
gennaio _ la	@HLa
genoeg	dE?F
genoeg saldo	aE@J
genoegen	A>Eb
gent	@?=i
gentile	B86k
gentile cliente	BB6h
gentile signora	IB>a
genügt	D@9h
geom	@?Ed
gepind	{-["
gepind _ #	t25.
geplaatst	:DDh
geplatzt	T?^8
geplatzte	WLX>
geplatzte _ reichen	WLX>
geplatzte lastschrift	WLX>
geplatzte lastschrift reichen	WLX>
geprüft	A@SV
geraghty	FBGa
gerechtsdeurwaarder	??@c
gerechtskosten	e8i'
gereserveerd	B=[P
gerichtskosten	bE@>
gern	=Z4W
gern auch	E:Bc
geroyeerd	EXa4
gesamt	61:w
gesamtbetrag	@4Di
geschat	.3p<
geschatte	5.YV
geschickt	_W7G
geschillen	EB>b
geschillencommissie	DB>d
geschlossen	B7RZ
geschrapt	/xC"
geschrapt de	?<e=
geschuldet	<V]:
geschwisterrabatt	7<g=
geschäftsgebühr	8=Ag
geschäftsnummer	A??e
geseponeerd	:w2+
gesetzliche	BAf=
gesetzliche _ :	EAd>
gesetzliche zuzahlung	BAf=
gesetzliche zuzahlung :	EAd>
gesetzt	AV@V
gesloten	6o+C
gesloten _ #	<5@l
gesloten op	>3Bj
gesloten op #	=6Ak
gesondert	69Ya
geste	<aZ3
geste _ :	Be9@
geste commercial	<aZ3
geste commercial :	Be9@
gestellt	6cY9
gestion	a6FN
gestion de	AB=c
gestione	;SLX
gestione pratica	A?f?
gestión	O2^D
gestión de	86i?
gestopt	;[Z=
gestorneerd	"({4
gestorneerd _ #	0+u,
gestorneerde	ZFR=
gestorneerde _ bieden	ZFR=
gestorneerde contributie	ZFR=
gestorneerde contributie bieden	ZFR=
gestrichen	4[KN
gestrichen die	D>cA
gestructureerde	?G[U
gestructureerde _ #	EHAh
gestructureerde mededel	?G[U
gestructureerde mededel #	EHAh
gesture	>aP9
gestuurd	f@2=
get	8?8s
getilgt	5?7l
gets	=<7q
gets _ on	FK@]
gett	@?Ja
geven	;9Q^
gevraagd	Ba>H
geweigerd	"8~,
geweigerd _ de	8Kk:
geweigerd _ uw	<KfA
geweigerd door	<Ki:
geweigerd door uw	<KfA
gewohnt	dGR+
gewohnt _ ihrem	^N@J
gewohnt ab	CKb9
gewohnt von	iM>9
gewohnt von ihrem	^N@J
gewoon	a4g-
gewoon _ van	cJ>D
gewoon berekend	EDc>
gewoon door	aKS:
gewoon weer	dG9L
gewoon weer van	cJ>D
gewünscht	EHj3
gezahlt	:6P]
gezahlt _ betrachten	I?i8
gezahlt haben	H>^I
gezahlt haben betrachten	I?i8
gezahlt hat	IFc<
gezahlt kann	LL9e
gezahlte	8;]K
gezahlter	@G]E
gezahlter abschläge	@G]E
geändert	C1cG
geïncasseerd	y-*A
geïnd	u66.
geïnd _ #	p;A4
geïnd op	p;A4
geïnd op #	p;A4
gg	:DHd
gibt	EA>f
gift	dx""
gift _ balance	TMQ<
gift _ ¤	<p12
gift card	TMQ<
gift card balance	TMQ<
gift in	?aF=
gift of	Q^D@
gift of ¤	Q^D@
gilt	7CdJ
gilt _ #	=Va;
gilt _ für	S6_B
gilt bis	?=e?
gilt bis #	?=e?
gilt der	?2^R
gilt die	Hc5K
gilt erst	FJf7
gilt nur	E;k3
gimnasio	>9ZZ
ging	YaE4
ging _ an	Ja?B
ging _ door	Ic<E
ging irrtümlich	Ja?B
ging irrtümlich an	Ja?B
ging niet	Ic<E
ging niet door	Ic<E
giornata	HAc?
giorni	A>Ma
giorni :	CN?f
giorni : #	DNCc
giorni _ #	DNCc
giorni _ scadenza	?GSQ
giorni al	IGc<
giorni dalla	=BUQ
giorni dalla scadenza	?GSQ
giorni di	bJ5S
giorni prima	JK?a
giorno	a?a9
giorno #	mGW*
giorno _ #	<Fg<
giorno utile	>IAe
giovedì	LH=b
gira	WI>W
girado	cE>@
girado _ su	cE>@
girado a	cE>@
girado a su	cE>@
girar	V=^4
girar el	d@L9
giraremo	kJ7:
girará	c^>5
girl	>A=g
giro	Q>Ba
girocard	~1%"
girokonto	o;96
gita	UQ=W
gita _ ravenna	[T>M
gita a	[T>M
gita a ravenna	[T>M
giudice	>XVE
giudice _ pace	>XUE
giudice di	>XUE
giudice di pace	>XUE
giugno	^^H6
giugno #	]4<I
giulia	a3QH
giulia m	gL@7
giusta	=^S<
giustizia	X>NC
giustizia _ carico	Y@S9
giustizia a	Y@S9
giustizia a carico	Y@S9
give	=?R[
given	5JPY
già	a7IF
già _ al	GDh6
già _ da	=He=
già _ dal	ZFS:
già _ il	u91,
già _ nel	>>k6
già _ non	X>JQ
già detratta	>EdC
già incassata	OH;[
già pagata	OC:W
già pagate	?FG_
già pagato	F3La
già pagato non	BHi5
già provveduto	B?La
già provveduto al	GDh6
già scadute	JDaB
già versato	L=[G
glace :	XKQ<
glaser	aGC>
glasschaden	a<X5
glasschaden _ #	<Dc?
gli	#V^K
gli _ di	LBaE
gli _ versino	CKaC
gli altri	9Ek?
gli altri versino	CKaC
gli interessi	D@[Q
gli interessi di	LBaE
gliene	EcD:
glycin	DCDc
gläubiger	B=h6
gläubiger _ de	B=h6
gmbh	-(Ju
gmbh _ #	?GHe
go	GF?_
go _ but	K=aE
go _ on	E<Bd
go _ so	HaFA
go _ the	CH?b
go ahead	GaP3
go off	5EKm
gocardles	nK@2
godelieve	;@Dg
goed	;8aO
goes	u9)A
goes _ on	cHB@
goes _ the	CHKc
goes _ your	cJBB
goes back	ILCa
goes off	jHB7
goes on your	aMH?
goes out	mG?8
goes to	<GBg
goes to the	CHKc
goff	?<Be
going	AG>f
going to	BMDa
golf	B@Fd
gomme	79_X
gone	@BUY
good	1MaM
good remain	DGBa
good to	NKaA
goodwill	8u;*
goodwill gesture	A]R;
gooi	>r8+
gooi _ maar	Fh@5
gooi _ weg	FaFA
gooi deze	Bj=3
gooi deze maar	IbC;
gooi maar	FaFA
gooi maar weg	FaFA
got	=L3i
gouv	BLb<
gouv fr	BLb<
govern	IHCa
government	T8SM
government _ ¤	aEW7
goä	DAFc
gr	T@BW
graag	.3Y^
graag _ #	?H@f
graag _ betalen	><o1
graag _ zelf	JNaA
graag nog	JNaA
graag nog zelf	JNaA
graag uiterlijk #	DLGa
graag zelf	EGc@
gracia	[0EU
gracia !	WE9V
gracia :	,Es2
gracia : #	2Gl:
gracia _ #	2Gl:
gracia _ la	:KaK
gracia _ su	?>@c
gracia a	DDBb
gracia a su	DDBb
gracia por	98<i
graciela	C:Da
gracieuse	=[Z,
gracieuse accordée	Ai7>
gracieuse totale	Ka=C
grade	;B?k
grade #	;C?m
grado	39Ol
gradska	CBEa
gradska plinara	CBEa
grand	EGAa
grant	-fMC
grant :	@j;7
grappa	BIGb
grati	+qF4
gratuit	<KOZ
gratuita	7Wa.
gratuite	Aa>D
gratuitement	D<aH
gratuito	GC9e
gravat	CFGa
grave	JD@_
gravel	?FE]
grazie	V7MN
grazie !	ZE3Q
grazie :	1Fm;
grazie : #	1Fm;
grazie _ #	1Fm;
grazie di	_G>L
grazie e	=E<e
great	>>Cb
green	>>?m
green _ garden	GEHa
green thumb	GEHa
green thumb garden	GEHa
green waste	DGGc
greift	;A^L
greta	BAHd
griffierecht	W=f2
groene	>A>f
groep	9B>h
groet	66;o
groetj	Q7K]
groetj els	[GV9
groot	?=;i
gros	ED<c
ground	H>;e
ground rent	KD:b
group	=7;m
groupe	@CEd
grund	;<n6
grundabgabenbescheid	>AFg
grundabgabenbescheid #	>AFg
grundbuchkosten	]>_6
grundprei	.4dL
grundprei _ #	59h<
grundsteuer	E1_P
grundsteuer b	CA@c
grundsteuerbescheid	:[7K
grupo	GCHa
gruß	8:?i
grâce	CIa=
grâce à	CJa:
grün	C>Fa
grüsse	CAEa
grüße	>:Dh
grüßen	?DBb
gs	FeI6
gs #	FeI6
gsm	AGKa
gsm #	BGKa
gst	C54r
gst #	FEHa
guadual	??=d
guarante	C@@c
guarantee	4W_7
guard	C;Ah
guardada	N7b*
guarde	EIe;
guarde el	EIe;
guardería	a9X3
guardería abonada	j;;:
guasto	=:a[
guest	^6U9
guest _ settle	2GfA
guest to	2GfA
guest to settle	2GfA
guichet	<AbC
gunsten	:l.E
gunsten :	:l.E
gut	==8n
gute	AB?f
gutgeschrieben	"uZ%
gutgeschrieben :	:aL4
gutgeschrieben : #	:aL4
gutgeschrieben _ #	:aL4
guthaben	k)a"
guthaben _ #	6=kA
guthaben _ der	i;:>
guthaben _ nicht	FGb>
guthaben _ wir	>Hh<
guthaben aus	j6>3
guthaben aus der	eA;G
guthaben in	^CH@
guthaben in der	^CH@
guthaben verrechnet	a?LI
guthaben von	7<kA
guthaben von #	7<kA
gutschein	]A[7
gutschein _ #	]A[7
gutschein nr	]A[7
gutschein nr #	]A[7
gutschrift	AqI(
gutschrift #	NKa?
gutschrift # ¤	NKa?
gutschrift _ #	EWV7
gutschrift _ den	?aED
gutschrift _ rechnung	Hc9C
gutschrift _ ¤	NKa?
gutschrift gs	N?_H
gutschrift gs #	N?_H
gutschrift neukundenbonu	G6k>
gutschrift zur	Ia?C
gutschrift zur rechnung	Ia?C
gutschrift über	=l69
gutschrift über #	He:=
gutschrift über den	?aED
gutschriften	06u2
guy	DFBb
gym	=>>k
gänze	S^<?
général	R81]
générale	=68o
gültig	?b=J
gültige	=>e3
h	6:Jq
h #	5DQg
h # au	@Oc<
h _ #	BC8m
h _ au	@Oc<
h avant	K?f8
ha	=HgG
ha #	:==k
ha _ #	:;o2
ha _ a	WJ>]
ha _ al	EEbH
ha _ attivato	FNbA
ha _ che	JJaC
ha _ con	hF;;
ha _ de	P;:b
ha _ domiciliazione	?Jf<
ha _ el	7__>
ha _ in	EMbA
ha _ indietro	EKc;
ha _ l'addebito	FDc=
ha _ la	6Sc>
ha _ lo	@>SX
ha _ nada	AQY@
ha _ pagato	Q>SL
ha _ rechazada	EBb9
ha _ sin	DQa>
ha _ su	WCV=
ha attivato	1HpA
ha attivato l'addebito	=JdE
ha attivato la	8LiG
ha cobrado	aNL>
ha cobrado nada	AQY@
ha condonado	6iB5
ha condonado el	;j79
ha dado	@Fm2
ha dado de	FJe=
ha dato	<C]L
ha devuelto	,>ZZ
ha devuelto el	/BdN
ha firmato	aNAK
ha già	W9FW
ha già pagato	Q>SL
ha l'addebito	>Kk6
ha l'addebito in	EMb@
ha la	?Jf<
ha la domiciliazione	?Jf<
ha pagado	X>UH
ha pagado la	gA=8
ha pagato	XGa8
ha podido	CEd@
ha potuto	B<i;
ha rimandato	EKc;
ha rimandato indietro	EKc;
ha scelto	7H[X
ha sido	:a<[
ha sido rechazada	EBb9
ha valore	;BbG
haag	A=Cg
haar	X:4e
hab	9_<O
hab mich	BfA6
haben	ZNU<
haben _ #	DD;e
haben _ ausgebucht	=e@<
haben _ die	JKl3
haben _ gestrichen	D;Na
haben _ ihnen	>aJ6
haben _ kein	V@;a
haben _ mit	d>=B
haben _ sie	V7Ga
haben _ von	P8]:
haben _ wir	QKV>
haben betrachten	D7P[
haben betrachten sie	D7P[
haben buchen	<NeA
haben buchen wir	<NeA
haben das	L]L<
haben die	[LO9
haben im	gE@9
haben sie	D3YT
haben uns	YG?W
haben wir	[ZT)
haben wir ausgebucht	=e@<
haben wir gestrichen	D;Na
haben wir ihnen	>aJ6
haben wir mit	c>>D
haben wir von	P8]:
haber	eG8D
habitación	9?:k
habitación individual	GKCa
habitation	@BCg
habitual	aDI;
hace	s>68
hace _ del	dL@=
hace _ que	hE;6
hace cargo	iI=6
hace cargo del	dL@=
hace el	eG=>
hace falta	hE;6
hace falta que	hE;6
hacer	V9JS
hacer _ :	aJE@
hacer _ ;	=MdE
hacer nada	V9PN
hacer nada :	aJE@
hacer nada ;	=MdE
hacerlo	BF9k
had	<N<f
had a	DIDa
haftpflicht	aB9U
haftpflicht _ unfallgegner	cH>?
haftpflicht des	cH>?
haftpflicht des unfallgegner	cH>?
haftpflichtversicherung	DDDb
haga	[WN8
haga _ ingreso	:GP_
haga _ omiso	>]MJ
haga _ transferencia	VDY=
haga caso	>]MJ
haga caso omiso	>]MJ
haga transferencia	i>E4
haga una	HDf?
haga una transferencia	HDf?
hai	O>YE
haie	CC=f
hairdresser	;BBd
halbprivat	<>cL
halen	lF6=
halen _ ¤	aMBA
halen we	eJG8
half	K=K_
half _ #	^J=J
half _ charge	BMIa
half _ is	CIf:
half _ to	@FVT
half _ ¤	DJAb
half term	VD;]
half was	DKGa
half yearly	<I=g
half yearly charge	BMIa
halfjaar	HD?a
hall	;R3c
hallo	>?Oa
halten	?IaH
hammer	==<l
han	eA6U
hand	-?@s
hand to	DJEc
handen	?8h8
handl	<>;h
handset	Ab<F
handteken	4:hA
handwerkskammer	@A?d
hanno	BGb>
happen	V@=Q
happy	B?Cb
harbour	<;=l
hard	T?7a
hardship	;f6A
hargreave	ECHa
harmonie	f@:E
hartelijk _ !	8JCh
hartelijk dank !	8JCh
hará	[JM=
has _ accept	G_?L
has _ added	aHK;
has _ and	?>XW
has _ approv	>>?g
has _ be	5EUZ
has _ been	47aZ
has _ cancell	@eU:
has _ charg	gK<=
has _ credit	8[^;
has _ deduct	NI_;
has _ due	LMaA
has _ in	@JHa
has _ invoic	bGA=
has _ its	9HXS
has _ off	aIC@
has _ paid	H<Ra
has _ releas	AJd=
has _ replac	CT^=
has _ set	aC@J
has _ supersed	Ca@E
has _ taken	YP[1
has _ the	K@l/
has _ this	k?G7
has _ to	L=QW
has _ up	dD;=
has _ withdrawn	Ee<D
has _ your	=d?B
has already	aEGB
has been accept	G_?L
has been added	aHK;
has been approv	>>?g
has been cancell	@eU:
has been charg	gK<=
has been credit	8[Z=
has been deduct	NI_;
has been invoic	bGA=
has been paid	J<TZ
has been replac	CT^=
has been set	aC@J
has been supersed	Ca@E
has been taken	YP[1
has been withdrawn	Ee<D
has come off	aIC@
has ended	EMj6
has expir	>Fm5
has fallen	LMaA
has fallen due	LMaA
has finish	?ISW
has not	68gQ
has not been	88_[
has paid its	<KRX
has paid this	cF>D
has run	FLaA
has to	5DP_
has to be	5EUZ
has waiv	5n:2
has waiv your	>f=;
hasn't	7;Ig
hasn't _ up	KE=c
hast	fAM5
hasta	56?u
hasta #	=FZN
hasta _ #	B@Bh
hasta el	0<5z
hasta el #	7@Cp
hat _ aufschiebende	?<ZM
hat _ den	]a</
hat _ geklappt	BJaB
hat _ ihre	IHm4
hat _ lastschrift	HMa<
hat _ wir	?EJZ
hat die	XAe"
hat die lastschrift	HMa<
hat ihnen	=ZBS
hat ihre	ZCS4
hat keine	?<ZM
hat keine aufschiebende	?<ZM
hat nicht	@aV@
hat nicht geklappt	BJaB
hat sich	5]PN
hat sich ihre	KIk5
hat uns	_B>M
hat unsere	_=R2
hatch	:FDi
hatchback	BEDc
határidő	DGJa
hauptforderung	>+s7
haus	Eg6<
haus !	AcG>
haushalt	<:>m
hausratversicherung	A<?f
hausverwaltung	Q/SR
hausverwaltung sie	eF;<
have _ #	.=Wa
have _ account	JMh6
have _ been	NaCB
have _ bill	9OgI
have _ by	BHCg
have _ card	bJ7U
have _ charg	aC=O
have _ debit	ZJU<
have _ direct	6DWV
have _ file	]GS8
have _ money	KMBa
have _ not	IUV@
have _ off	Xf=0
have _ pay	?dK@
have _ payment	HG?d
have _ receiv	ML;e
have _ tell	IHEa
have _ the	<fS7
have _ their	3JaQ
have _ this	ad)C
have _ to	ZW4U
have _ waiv	@[=Q
have a	:BaS
have a direct	=LaK
have already	>FVO
have been	W_?:
have bill	bD>C
have bill your	bD>C
have come	aJG=
have decid	BTa=
have decid not	IUV@
have it	EJCg
have it by	JLFa
have left	CIg8
have left the	HJd9
have no	OA<b
have not been	NaCB
have not receiv	ML;e
have noth	aX:F
have noth to	^Y;A
have on	]GS8
have on file	]GS8
have paid	U=KT
have paid their	3JaQ
have receiv	IGCa
have the	=?Ka
have this	G?>f
have to	JZ;W
have to pay	?dK@
have to tell	IHEa
have waiv	?i7:
have written	Be?>
have written off	Cf@9
have your account	JMh6
have your card	dK<K
have ¤	7A[S
have ¤ #	7A[S
haven't	=B@f
haven't _ up	AGAa
having	5D[a
hay	@PEa
hay _ pagarla	ENY>
hay _ que	UaA@
hay que	9LXL
hay que pagarla	ENY>
haya	@C?d
hb	?AGe
hb #	ABHc
he	?C;k
he's	@ECc
head	<?;j
health	_2ES
health _ has	SLV?
health _ member	XLS:
health club	XLS:
health club member	XLS:
health fund	>EZN
health plan has	SLV?
hear	AE>g
hear from	CNHa
heat	768q
heathrow	>JFa
heb	<<@g
hebben _ betal	aGK2
hebben _ geschrapt	<^S6
hebben de	9WNU
hebben uw	aGK2
hebben uw betal	aGK2
hebben we	54YW
hebben we geschrapt	?<e=
hebben wij	Bb5[
heben	Sd:A
heben wir	Sd:A
hebt	<@mB
hebt _ geen	IHa>
hebt _ zahlungspflicht	LH_?
hebt die	DCaF
hebt die zahlungspflicht	LH_?
hecho	01Yc
hecho :	CJEa
hecho en	<Gl:
hedge	D>Ag
hedge _ and	E@Dc
hedge cut	E@Dd
hedge cut and	E@Dc
heeft _ al	r;9(
heeft _ boete	Ja9W
heeft _ de	A6dF
heeft _ deel	?ObH
heeft _ nota	dC=E
heeft _ ons	=LbQ
heeft de	P_[1
heeft de boete	Ja9W
heeft deze	dC=E
heeft deze nota	dC=E
heeft dit	jL89
heeft het	dH9E
heeft ons	_=9Z
heeft onze	T9Y2
heeft op	C:^J
heeft u	Q;^B
heeft u al	a>K9
heeft u ons	>NdJ
heeft zijn	:9n3
heel jaar	aK[<
heer	7:6q
heimkosten	W<h1
heizkosten	;:>j
heizöl	@@Fb
helaa	H:]N
held	F/nB
held :	):v2
held _ #	FLEb
held _ admission	aGP8
held in	nG>3
held on	_M?F
held since	aGP8
held since admission	aGP8
hele _ is	88iC
hele bedrag	eQ9A
hele bedrag is	BBb?
helft	(2dV
helft tussen	CHb?
hello	?9=l
help	8@>o
hem	7_Y>
hem zelf	ALaE
hemo	cf44
hemo _ #	pI3>
hemo _ cargar	BJaH
hemo _ el	D[=V
hemo _ esta	0j?7
hemo _ la	[e48
hemo _ su	Y=PE
hemo cargado	eIE;
hemo cobrado	nH1E
hemo condonado	Af?:
hemo enviado	XJ>Y
hemo podido	=Ei@
hemo podido cargar	BJaH
hemo recibido	X8GS
hemo recibido su	Y=PE
hen	>9aL
henk	SJ@V
her	FX7a
her _ for	=cD?
her _ on	>GKe
here	)>Wa
here's	O>QX
herinner	901t
herinner _ niet	LFaH
herinner als	LFaH
herinner als niet	LFaH
hermano	Ba@L
herr	::8p
herrn	<5@m
herroep	Ff<9
herroep verwerkt	Ff<9
hersteller	fD0M
het _ #	9@Gc
het _ ?	FJk0
het _ altijd	aHCB
het _ bedrag	RPS>
het _ betaald	<Mf?
het _ betaalt	aBO.
het _ bij	SD_=
het _ blijft	;@aU
het _ dan	@G8h
het _ dat	aDT:
het _ de	<FSX
het _ eerst	@Le;
het _ heeft	>aFB
het _ het	=JdE
het _ is	<FaM
het _ komt	CHb?
het _ krijgt	O;]K
het _ mijn	GKa=
het _ niet	^+RT
het _ nog	HIaI
het _ om	7FX]
het _ ons	[M@V
het _ op	K:Fb
het _ over	;E^T
het _ papier	@_<I
het _ rechtstreek	aHB@
het _ risico	<Mi=
het _ rond	<NdI
het _ saldo	@GLZ
het _ scheldt	Af;:
het _ seizoen	@FRW
het _ staat	@FXP
het _ uw	@>^T
het _ van	aV:G
het _ veel	EIh8
het _ via	cF?@
het _ vóór	=JbD
het _ wordt	aH<N
het _ zelf	@KZQ
het _ zit	bJAF
het _ ¤	]LY9
het abonnement	<HXW
het bedrag	FBaM
het bedrag gaat	aLBK
het bedrag in	^M>R
het bedrag is	G?[J
het bedrag rond	<NdI
het bedrag wordt	bJHD
het beroep	F@[N
het bestuur	3GdG
het bestuur scheldt	Af;:
het betaalbewij	>Kg=
het betalingskenmerk	=AJ]
het briefje	L]>O
het cak	=aX;
het cjib	E<j7
het collegegeld	TDa2
het eerst	fG>9
het eigen	<Mi=
het eigen risico	<Mi=
het factuurbedrag	eE=@
het factuurnummer	=@9h
het gaat	PB?a
het geld	CIdB
het hele bedrag	YS?I
het huis	2s9-
het in	:IUZ
het in mijn	GKa=
het leerlingenvervoer	UL[9
het lesgeld	_JZ6
het loon	b<M;
het niet	A>aL
het nieuwe	a;GJ
het nieuwe bedrag	aGI9
het nieuwe seizoen	@FRW
het ocmw	o2I.
het ocmw komt	CHb?
het ophalen	PE^5
het ophalen van	_IL9
het oud	@_<I
het oud papier	@_<I
het oude	:IXO
het reisbureau	dAE7
het restant	FLg;
het saldo	7>X]
het saldo van	?BK_
het te	EIh8
het te veel	EIh8
het tego	l=83
het volledige	9]QH
het volledige bedrag	?WOP
het werk	I<j6
het zelf	;I_H
het zelf over	@KbA
het ziekenfond	]CK?
het ziekenfond betaalt	bK<D
het ziekenhui betaald	<Mf?
het zoal	aHCB
het zoal altijd	aHCB
hetzelfde	A?h4
heuer	9a7U
heur	3ZJL
heur _ l'avance	JGb>
heur à	JGb>
heur à l'avance	JGb>
hey	@>?i
hi	C7;p
hi sue	YLU=
hi tom	TMa<
hi tom your	TMa;
hicap	Y?a9
hier	F>Q]
hier _ mehr	FH^=
hier nicht	FH^=
hier nicht mehr	FH^=
hierbij	:BYV
hiermit	7Xa@
hiermit _ und	?3kC
hiermit zurück	Dd;?
hieronder	=DI^
high	8?M_
hij	D]9T
hilfe	b:=G
hilft	B8=g
hill	==@k
him	=?:j
hin	EA?a
hinfällig	:y97
hinfällig bitte	Ak:8
hinterlegt	V?k%
hinterlegten	e=D>
hinterlegten _ verrechnet	aG:C
hinweise	A?:k
hire	J>6o
hire _ #	?FDg
hire _ ¤	7F;n
hire charge	7F:o
hire charge ¤	7F;n
hire ¤	IJDa
hire ¤ #	IJDa
his	56Oa
hiver	<ACd
hizo	Ic;N
hm	B>@e
hm revenue	EACa
hnos	BAFa
ho	Cb+Y
ho _ le	Ef@6
ho sbagliato	EcD:
hoa	BA@c
hochachtungsvoll	?<Bg
hoeft	i]56
hoeft _ aanslag	Bf:K
hoeft _ meer	=e@A
hoeft _ niet	Y]>G
hoeft _ over	gBD7
hoeft _ te	jK67
hoeft deze	Il5=
hoeft deze aanslag	Bf:K
hoeft niet	pW-1
hoeft niet meer	=e@A
hoeft niet over	gBD7
hoeft niet te	iK67
hoeft u niet	aSL2
hoeft zelf	aM@G
hoeft zelf niet	aM@G
hoekstra	;9Ak
hof	=;<i
hogar	M=QW
hogar #	@FAf
hogar # #	CIJa
hogar _ #	CIJa
hoi	N;Ce
hoja	=:Cq
hoja #	AJLb
hoja # de	AJLb
hoja _ de	AJLb
hola	I=N_
hola carmen	ZMR:
hola carmen :	ZMR:
hold	;0dT
hold _ card	LFo0
hold a card	NKb=
hold for	[LU>
hold no	8;aQ
holder	;<Ge
holen	jH;B
holen _ uns	fJB;
holen wir	oI@1
holen wir uns	fJB;
holiday	:ALa
holiday :	LOa?
holli	W?AS
hollinshaw	DBEd
hollow	BACd
home	I-@m
home #	6DDi
home _ #	DLFa
home insurance	BF?c
homeowner	9<Am
homeowner association	EDEb
hon	>:@k
hond	<<Ed
hondenbelast	;9_Y
honor	DaA@
honorair	UA=]
honorario	K:=f
honorario de	@CEb
honorarium	X>QK
honorarnote	8bX;
honoré	FBb@
hoofdsom	A:aK
hoofdsom _ staan	HAb;
hoofdsom blijft	HAb;
hoofdsom blijft staan	HAb;
hoogachtend	@<Bg
hoor	[A@W
hope	WA?U
hope _ all	aJG@
hora	E2aP
hora :	FIcA
hora : #	FIcA
hora _ #	=EZP
hora _ el	GMa<
hors	"2vH
hors _ :	@GaK
hors _ automatique	5Lp4
hors délai	H>g<
hors forfait	=EGf
hors prélèvement	3Hq0
hors prélèvement automatique	5Lp4
hospice	CCKa
hospital	VM;X
hospitalisation	>GbC
host	@??h
hot	FCIa
hotel	<<Bg
houden	SFe7
houden _ de	EFg9
houdt	TD=Y
hour	;WHW
hour : ¤	OHaA
hour _ are	DLaA
hour _ charg	IIa>
hour notice charg	IIa>
hous	R>?_
house	,^(U
household	T>;Z
how	aa.G
how _ pay	SL>a
how _ read	CdA:
how to	9d8M
how to read	CdA:
how your	@_?U
hr	??P_
hrb	ACDb
hrb #	ACDb
hrs	H4[U
hrs _ #	BIDa
hst	<;=m
hst #	FDGc
ht	@.Ck
hu	7FFh
hu _ #	8HGh
huber	X5<X
hugo	X98d
huis	+l(F
huisdierplan	aGR:
hun	9@ZP
hundesteuer	C2Rb
hut	>HCa
huur	FICa
huur :	_F;I
huur _ door	WMR?
huur _ op	GL=]
huur van	_D7U
huur wordt	bNB=
huurder	@E_E
huurdersnummer	@N@d
huurverhog	=I:g
huurverhog _ #	BKBa
huurverhog per	BKBa
huurverhog per #	BKBa
huésp	AAj8
hw	IABa
hw #	IABa
hydro	@<Eg
hygienist	ZIR=
hygienist _ #	[IR<
hygienist visit	ZIR=
hygienist visit #	[IR<
hypothécaire	dEK-
hábil	AIDa
hälfte	6Fi=
hälfte der	>Id?
hè	k?<:
höchsten	>IAd
höhe	ZTL>
höhe gutgeschrieben	7eCC
i	D<VZ
i # euro	4aGO
i # ¤	RD[@
i _ #	?KP[
i _ ?	IIa>
i _ con	5JkE
i _ di	EGo1
i _ euro	4aGO
i _ my	EJaB
i _ non	X^<=
i _ per	MHaC
i _ the	:WTO
i _ this	=EWU
i _ vanno	FL@a
i _ verranno	XJ?X
i _ you	aB@E
i _ ¤	RD[@
i d	f?W1
i don't	CI@b
i e	HM>f
i e #	GL?e
i pagamenti	?H[O
i pedaggi	aHN8
i termini	=9[O
i v	BDEa
i'd	>ONW
i'd _ the	FU[=
i'd put	FU[=
i'd put the	FU[=
i'll	CJEa
i'm	9<<k
i've _ the	aD@P
i've _ you	G[U1
i've put	hEC7
iban	Q2p7
iban :	;Dv*
iban _ #	XC5R
iban de	=LLd
iban de #	=LLd
iban errato	HIa8
iban it	cG8B
iban it #	cG8B
ibi se	eJ<=
ich	Ca1]
ich _ die	FKa?
ich _ mich	BfA6
ich _ um	LMBa
ich ermächtige	FKa?
ich ermächtige die	FKa?
ich hab	=a<K
ich hab mich	BfA6
ich mir	aGI;
ich nicht	K_=L
id	i1)J
id #	=JOd
id # #	=JOd
id _ #	dH3N
ideal	m<g"
ideal _ #	vJ>*
ideal _ afgebroken	;Cd>
ideal _ betalen	IJ6g
ideal betaald	qL,?
ideal betal	8Bh:
ideal betal afgebroken	;Cd>
ideal te	IJ6g
ideal te betalen	IJ6g
idraulica	@<Cf
ie	eG6A
ie #	eG7@
ie # zzz	aK;G
ie _ zzz	aK;G
iets	M=6f
if	9EWc
if _ #	LM:g
if _ already	?Kl6
if _ are	DJ@c
if _ by	DJ?h
if _ don't	JJAa
if _ had	NNaA
if _ is	FEFd
if _ isn't	DLEb
if _ paid	EK2n
if _ pay	6K]M
if _ rather	HMc>
if a	LJ?a
if already	GN?b
if already paid	GN?b
if it	CIFc
if paid after	GIaC
if paid by	HMDa
if receiv	KOAa
if this	AECf
if you	=CaN
if you already	@NdF
if you are	FLBa
if you had	NNaA
if you pay	6K]M
if you'd	CHaE
if you'd rather	HMc>
if you're	?IEc
if you've already	ILe8
if your	8IgC
ignore _ bill	Ap7/
ignore _ invoice	Je8B
ignore _ one	GdC<
ignore if	FL;c
ignore the	]HW7
ignore this	6bMD
ignore this bill	Ap7/
ignore this invoice	Je8B
ignore this one	GdC<
igual	^3a9
ihn	T=@V
ihnen	/gLK
ihnen _ #	>9[R
ihnen _ betrag	FAfF
ihnen _ die	I3cR
ihnen _ uns	:@l;
ihnen alle	LJc;
ihnen den	FXW:
ihnen die	HHbF
ihnen erlassen	=eB5
ihnen irrtümlich	Hc<F
ihnen keine	JaB?
ihnen keine kosten	JaB?
ihnen liegt	:HXW
ihnen nach	IEc:
ihnen nicht	D@R[
ihnen zu	cEQ8
ihr	a<FN
ihr _ :	N>UN
ihr _ auf	LGa=
ihr _ aus	^A@Q
ihr _ beträgt	TMa8
ihr _ de	aMP?
ihr _ deckt	bCL1
ihr _ führt	aJ?G
ihr _ hat	V?NO
ihr _ im	LG;]
ihr _ ist	Vb?<
ihr _ läuft	EFg8
ihr _ mandat	XES@
ihr _ nicht	YA<V
ihr _ wird	a:e,
ihr _ wurde	H5Bd
ihr _ zum	hA=6
ihr abo	>FBc
ihr abschlag	_NH@
ihr anteil	N=?a
ihr antrag	LGa=
ihr antrag auf	LGa=
ihr arbeitgeber	j=K)
ihr arbeitgeber führt	aJ?G
ihr austritt	>][1
ihr beitrag	[A?Z
ihr bisherig	8>j@
ihr dauerauftrag	h;L2
ihr dauerauftrag läuft	EFg8
ihr eigenanteil	9CPa
ihr guthaben	W9a1
ihr kartenkonto	@aS<
ihr konto de	aMP?
ihr konto wird	eMF;
ihr lastschriftmandat	KHaC
ihr neuer	=J9h
ihr verbrauch	8A=h
ihr widerruf	GaO9
ihre	_@IL
ihre _ #	AB=f
ihre _ :	=?Ka
ihre _ am	^G;N
ihre _ an	MM?a
ihre _ bereit	ZCS4
ihre _ bezahlt	bDAJ
ihre _ bis	BNAf
ihre _ die	YI8a
ihre _ erstattet	DCg?
ihre _ für	LEBa
ihre _ haben	36nA
ihre _ hat	R@TO
ihre _ ist	GHaI
ihre _ keine	Bl49
ihre _ sie	eF;<
ihre _ vom	<=l7
ihre _ von	=7bG
ihre _ übernimmt	VLY:
ihre ablage	Db@>
ihre abschläge	e>2I
ihre anschluss	I?b@
ihre anzahlung	;<i9
ihre bank hat	HMa<
ihre hausverwaltung	eF;<
ihre hausverwaltung sie	eF;<
ihre karte	SNY?
ihre konto	hGA4
ihre konto am	bLB>
ihre kosten	CC;g
ihre krankenkasse	[3TG
ihre krankenkasse bezahlt	bDAJ
ihre krankenkasse erstattet	FCeA
ihre krankenkasse zahlt	aN?G
ihre kreditkarte	^ET6
ihre kundennummer	HH@_
ihre kündigung	@aOI
ihre kündigung haben	@CYO
ihre miete	cL>?
ihre neue	>AaI
ihre unterlagen	>[Y-
ihre unterlagen keine	Ga?H
ihre versicherung	Y8;^
ihre versicherung hat	_AN@
ihre vorauszahlungen	=EXS
ihre zahlung	6=SW
ihrem	^?T>
ihrem _ ab	@HaN
ihrem _ abbuchen	BJd:
ihrem _ abgebucht	gI>@
ihrem _ at	fKF:
ihrem _ bank	DMbE
ihrem _ bei	hNB@
ihrem _ belastet	dFC@
ihrem _ de	bJM3
ihrem ausscheiden	@Cd@
ihrem e	DMbE
ihrem e bank	DMbE
ihrem girokonto	gG?>
ihrem guthaben	g>=E
ihrem konto ab	@HaN
ihrem konto abbuchen	BJd:
ihrem konto abgebucht	gI>@
ihrem konto at	fKF:
ihrem konto bei	hNB@
ihrem konto de	_LN5
ihrem postkonto	cIAB
ihren	JXU:
ihren _ !	AFCb
ihren _ :	>kD*
ihren _ an	8@aK
ihren dauerauftrag	f;J<
ihren lasten	<7^K
ihren vertrag	OMa?
ihren wunsch	FBb>
ihrer	cKL7
ihrer _ ab	cFO/
ihrer _ abgezogen	fF;G
ihrer _ belastet	aJFJ
ihrer _ ist	9^S:
ihrer _ nicht	7>n8
ihrer _ verrechnet	aAL:
ihrer _ vom	hA@B
ihrer _ von	Wb7E
ihrer _ zurückgewiesen	;LeI
ihrer bank	H?_J
ihrer bank ab	bMF@
ihrer bank nicht	;Dh>
ihrer bank zurückgewiesen	;LeI
ihrer beitragsrückerstattung	aAL:
ihrer beitragsrückerstattung verrechnet	aAL:
ihrer gebäudeversicherung	cJCB
ihrer gebäudeversicherung ab	cJCB
ihrer information	Qd<;
ihrer karte	7Bl1
ihrer kasse	h9?:
ihrer kaution	r:25
ihrer krankenkasse	VFa1
ihrer krankenkasse ein	GJd<
ihrer kreditkarte	gE>=
ihrer kreditkarte belastet	aJFJ
ihrer versicherung	GKa?
ii	S7:W
iii	U8:U
ik	(cFZ
ik _ de	FJ?a
ik _ het	[a==
ik had	IbC;
ik het	@HZS
ik niet	Ff<<
ik nog	@7g<
il #	VX?M
il # #	AaNJ
il # %	7AJb
il # agosto	aFH?
il # aprile	TVX?
il # del	]HV6
il # dicembre	@TCZ
il # febbraio	a;.]
il # gennaio	;>=q
il # giugno	fA=E
il # maggio	q0>7
il # marzo	j<F;
il # ottobre	=CdI
il :	?EAe
il : #	?FAg
il _ %	7AJb
il _ :	]F8^
il _ addebito	aHV<
il _ agosto	aFH?
il _ al	?>bJ
il _ alla	eB>I
il _ appartient	IIa@
il _ aprile	TVX?
il _ archivio	AYS<
il _ avverrà	aMAI
il _ bonifico	P@]A
il _ cauzionale	DEhB
il _ ci	b@AF
il _ con	EEj1
il _ copre	>Ic>
il _ credito	a5V7
il _ del	R7^I
il _ della	a43f
il _ di	JFf?
il _ dicembre	@TCZ
il _ e	DF>e
il _ entro	LM=e
il _ era	E?c?
il _ febbraio	a;.]
il _ gennaio	;>=q
il _ giugno	fA=E
il _ gli	@Hc?
il _ il	_K;M
il _ in	N9]G
il _ la	7DdH
il _ le	@l29
il _ lo	T?SF
il _ maggio	q0>7
il _ manque	=A9h
il _ marzo	j<F;
il _ nella	C>@b
il _ ottobre	=CdI
il _ paga	<HdE
il _ pagamento	_?IH
il _ per	9WAa
il _ premio	IJc<
il _ regalo	^AN8
il _ residuo	?JaD
il _ resta	F7J^
il _ reste	=Iq/
il _ rinuncia	9k87
il _ si	DAEa
il _ sollecito	DCj<
il _ tv	WGU6
il _ va	8;]P
il _ verde	FEc<
il _ versa	aJ@B
il _ viene	BIi4
il bollettino	_8ER
il bollettino :	aHAG
il bollettino allegato	aD=V
il bollettino non	ZFO<
il bonifico	P>VH
il buono	^AN8
il buono regalo	^AN8
il canone	^9Y.
il canone di	QIX?
il canone tv	WGU6
il canone è	WET@
il capitale	L9aR
il cassiere	ZFQ>
il cliente	W=d5
il codice	<CUT
il comune	P5OS
il comune copre	>Ic>
il comune di	ELa@
il comune versa	aJ@B
il condominio	_DT1
il condominio non	>Hg>
il conguaglio	_<QF
il consumatore	IIcA
il conto	6aEN
il contratto	@BCd
il contributo	3Dp6
il corso	YdE2
il corso di	YdE2
il credito	e9;U
il credito di	=GhB
il creditore	>GaP
il danno	g=>;
il debito	?Z:^
il deposito	E?m7
il deposito cauzionale	DEhB
il direttivo	?YPD
il direttivo le	Ai5=
il direttivo non	J.lD
il diritto	EH?b
il finanziamento	><bJ
il giorno	oC]*
il giorno #	nHW(
il manque	:AVU
il manque #	AIe=
il martedì	BG<f
il me	GHDa
il modello	LLaA
il modulo	<HdE
il modulo allegato	FLa?
il noleggio	^H?P
il nostro	aF>D
il nous	=E_M
il numero	?BM[
il numero verde	FEc<
il pagamento	.]WM
il pagamento avverrà	aMAI
il pagamento in	EAaF
il pagamento è	5KKf
il piano	@GZS
il posto	DDBb
il precedente	EDf<
il premio	^:X?
il premio viene	VNa;
il presente sollecito	DDk7
il preventivo	IEd>
il proprietario	Z^A5
il prossimo	RI8^
il pullman	>FaC
il reclamo	GFg4
il reclamo non	GFg4
il reste	9BMa
il reste #	;DJ]
il resto	CJd=
il ricorso	E;[P
il rimborso	8=z,
il rimborso al	BLaC
il rimborso del	GBbB
il saldo	F6ZP
il saldo della	T>a@
il servizio	<IXS
il suo	ZXG?
il suo bonifico	P@]A
il suo credito	a5V7
il suo pagamento	bAL(
il termine	;A:k
il termine di	GG@a
il tesseramento	aA@U
il ticket	L]9^
il totale	_N@O
il veicolo	E@g8
il verbale	>_Y:
il verbale è	AaAD
il versamento	5XMT
il vous	EPg6
il vous appartient	IIa@
il vous reste	IKg9
ilaria	DCFa
illustration	;kH4
illustration only	;kH4
ils	;=m7
im	G;XU
im _ #	<B@h
im _ nicht	ACi0
im _ service	YFQ?
im _ von	Sd48
im betrag	D?9h
im foyer	GK4j
im full	YFQ?
im full service	YFQ?
im vereinsheim	DJBb
im vorau	gD9=
imke	@?Df
immer	Z?=W
immer _ monatsersten	aMKB
immeuble	aF;U
immobilière	ADBa
immondic	DDFa
immédiate	YDU=
immédiate :	^J?G
immédiate : l'urssaf	^J?G
immédiate _ l'urssaf	^J?G
immédiate _ par	DFaA
immédiate refusée	DFaA
immédiate refusée par	DFaA
immédiatement	H?d;
impaga	<>Oa
impagada	?BLa
impago	86hG
impago de	FCe@
impayé	/1r7
impayé _ #	>G[Q
impayée	6;aR
impfung	=BGd
impianti	b<8_
implante	OC=e
imponibile	88X]
imponible	C?Fc
import	?BTa
import vat	ADFe
important	7/=q
important information	A;Gd
importe	UPX@
importe #	9JOZ
importe :	7.1u
importe : #	;12q
importe _ #	,&(~
importe _ :	V9a5
importe _ a	Ibb4
importe _ abonar	F=cG
importe _ al	VCV?
importe _ cargará	dOEE
importe _ del	>RLX
importe _ en	j><=
importe _ la	Y=]3
importe _ no	ZZ?D
importe cubierto	VCV?
importe cubierto al	VCV?
importe de	_5GJ
importe de #	?OBd
importe de la	^=X2
importe pendiente	NU]0
importe pendiente :	V9d/
importe que	eT=7
importe se	eJI9
importe se cargará	dOEE
importe sin	F=cG
importe sin abonar	F=cG
importe total	_Y7@
importe total de	_P=G
importo #	X%BS
importo :	a?CO
importo _ #	9VNN
importo _ al	[K<[
importo _ nuovo	;=fB
importo _ pagare	<>k7
importo _ zero	0o7;
importo _ ¤	7_2a
importo chf	=e8=
importo da	]3Z5
importo da pagare	<>k7
importo di	;=fB
importo di nuovo	;=fB
importo dovuto	2p1I
importo ¤	+VRZ
importo ¤ #	?0]S
impossible	-7v,
imposta	?8Gg
imposta _ bollo	==Ja
imposta _ fonte	PKZ@
imposta alla	PKZ@
imposta alla fonte	PKZ@
imposta di	:;Ch
imposta di bollo	==Ja
imposte	N-E^
imposte _ onorari	^@S2
imposte e	]<S6
imposte e onorari	^@S2
imposto	FEHa
imprescindible	9=n0
impresión	<aT=
impreso	;E_T
impuesto	E:5p
impuesto _ la	HHEa
impuesto _ vehículo	EIEa
impuesto de	@FEa
impuesto sobre	?CAh
impuesto sobre la	HHEa
imputation	^BY0
imputé	q9;-
imputé _ la	g@>7
imputé _ votre	i?9=
imputé sur	o:58
imputé sur la	aCE?
imputé sur votre	i?9=
impôt	Jb3J
in # giorni	@HZN
in # termijnen	ZM@Y
in # was	>H_K
in _ ;	HFl6
in _ a	e70Q
in _ account	aP8K
in _ all'isee	<f9=
in _ alla	RG>^
in _ alle	NN>a
in _ amount	^?FH
in _ app	X=YB
in _ bestuurder	^BO5
in _ but	CGh8
in _ by	Na2G
in _ c	ZAT)
in _ canoni	KJa>
in _ card	_OU?
in _ con	R=ZA
in _ da	@BUV
in _ dal	<LeC
in _ dalla	eI<:
in _ del	>FLa
in _ di	78iG
in _ diretta	iE5B
in _ en	JMd9
in _ entro	Z:c9
in _ envelope	FKAb
in _ er	>c:P
in _ fino	DA@b
in _ form	GMc>
in _ from	bJ<I
in _ gebracht	_V=6
in _ giorni	@HZN
in _ grazie	dH;A
in _ hall	=GId
in _ huisdierplan	aGR:
in _ höhe	[W;C
in _ il	hQF;
in _ incasso	jC97
in _ insufficiente	>Ie<
in _ jahr	SHg7
in _ keer	aB9U
in _ la	84lL
in _ le	=aQ6
in _ nebenkosten	XCW9
in _ nessun	BaA@
in _ no	VC;_
in _ non	.?kY
in _ nächsten	]U?B
in _ o	DG8i
in _ of	8UUM
in _ on	IU]@
in _ or	HKc?
in _ overzicht	IAb>
in _ paga	a@N8
in _ partirà	COaI
in _ pay	BHaC
in _ payment	>LaQ
in _ pen	MNa@
in _ per	>I]R
in _ plaat	BAd>
in _ please	BdJ6
in _ post	FaOE
in _ rate	aF:J
in _ risparmia	AId>
in _ so	Y7]3
in _ termijnen	r@>.
in _ uw	NE];
in _ virtuale	@EZL
in _ was	>H_K
in _ wird	_N?Q
in _ ¤	54w-
in a	>A8j
in addebito	v<0)
in advance	9HM_
in agenzia	[J>V
in and	bF<J
in arrear	DH=d
in assenza	FJbB
in assenza di	FJbB
in attesa	0;r2
in attesa di	DGa?
in automatico	bFH?
in automatico dalla	eI<:
in autopay	W>a4
in autotutela	DbN3
in ballpoint	MNa@
in ballpoint pen	MNa@
in banca	UD[=
in banca il	bGG=
in base	;cO;
in base all'isee	<f9=
in bij	:Fl:
in bij uw	9Ek;
in bolletta	CDf9
in busta	a?EJ
in busta paga	a@O2
in by	BFDf
in c	ZAT)
in c c	ZAT)
in caso	I=WS
in caso di	<=ZS
in contanti	d;W-
in contanti grazie	hI;8
in conto	S8PO
in conto :	UB7Y
in conto canoni	KJa>
in conto il	WFX8
in conto non	5Hr1
in conto partirà	COaI
in conto risparmia	AId>
in contract	^BO5
in contract bestuurder	^BO5
in corso	fKE;
in court	eG@>
in credit	bL>F
in credit by	=ZAW
in credit so	d8@F
in data	XWL@
in data #	ZWL=
in de	QV@T
in de app	9B^J
in de incasso	jC97
in de plaat	BAd>
in debit	5HdH
in den	OD;d
in den nebenkosten	XCW9
in den nächsten	]U?B
in der	H0De
in der app	^CH@
in dieci	D;aH
in diesem	RGa?
in diesem jahr	SHg7
in difetto	CE@a
in dit	D;QU
in dit overzicht	IAb>
in drie	cG?A
in due	]L8W
in ebill	L5i8
in en	BMb@
in error	Au25
in error please	HeA7
in forma	aAAM
in forma diretta	hF7D
in full	ii4*
in full #	?dE>
in full :	Ag8>
in full by	Q]7D
in full on	U[?M
in full or	HKc?
in garanzia	Fl(0
in giornata	HAc?
in het	aB;N
in höhe	F=aC
in ihrem	6<gJ
in ihrem e	DMbE
in its	bJ=B
in january	7G@i
in june	@LaM
in mancanza	E>Cc
in mancanza di	HCd>
in march	:YOU
in maximaal	@HOX
in meno	UF=[
in misura	<>n2
in misura insufficiente	>Ie<
in modo	@EZL
in modo virtuale	@EZL
in natura	7j=4
in negozio	EKa?
in november	@A@d
in october	<B?h
in omaggio	:ae1
in one	HKDa
in ons	68ZT
in op uw	_M>K
in our	QB;a
in person	KJ?a
in più	[:a?
in place	?>j8
in place of	CBd<
in posta	?HRY
in rechnung	=:t-
in regola	>FXR
in reken	VLY+
in reken gebracht	aV?,
in ritardo	A=^L
in sachen	=<@d
in sede	<M_T
in segreteria	<?Sa
in september	aLED
in studio	]IY3
in tabaccheria	DG9h
in termijnen	;HZZ
in the account	dHC?
in the app	GNAa
in the form	GMc>
in the hall	=GId
in the post	HaS<
in the ¤	LLc=
in this	QFa@
in three	?H=g
in tien	a@CH
in tien keer	QJ<Z
in tien termijnen	c@L4
in tre	EI?a
in twee	QG6a
in two	LJ@^
in undici	aGG?
in undici rate	aGG?
in unica	LNaA
in unica soluzione	LNaA
in unserem	CJAa
in uw	KAb;
in uw huisdierplan	aGR:
in vier	aE=T
in voller	aX?;
in voller höhe	aX?;
in writ	??Na
in your	X7QO
in your app	TMa;
in your card	_OV>
in ¤	B6bG
in ¤ #	B6bG
inactivo	'8y3
inbegrepen	FB8f
inc	>=Cd
incassa	^FH@
incassata	z("4
incassata tramite	cJB?
incassato	v61+
incasseren	r.Y#
incasseren _ #	jD97
incasseren _ op	eFC:
incasseren deze	9Bj=
incasseren het	bDG@
incasseren we	^FS;
incasseren wij	W?c0
incasseren ¤	jD97
incasseren ¤ #	jD97
incasso	Q2k8
incasso #	k<?:
incasso # #	WDa3
incasso :	LCl*
incasso : nee	2Gp5
incasso : ¤	9Ih<
incasso ?	?OcK
incasso ? dan	?OcK
incasso _ #	a8Q=
incasso _ :	7Gk7
incasso _ dan	?OcK
incasso _ de	>Ii5
incasso _ in	BNaF
incasso _ nee	2Gp5
incasso _ niet	@Lg>
incasso _ nog	MOaA
incasso _ u	>Hk5
incasso _ vóór	ZK^6
incasso _ ¤	9Ih<
incasso en	LL_=
incasso gaat	BMbF
incasso gaat in	BNaF
incasso is	;Hk1
incasso loopt	MOaA
incasso loopt nog	MOaA
incasso machtig	aOAG
incasso mislukt	8<iC
incasso niet	V;T0
incasso op	lH=2
incasso op #	lH=2
incasso van	O<B[
incasso van #	1CIg
incasso vanaf	AKb<
incasso ¤	e@D2
incasso ¤ #	e@D2
incassobureau	57aL
incassodatum	{=:&
incassodatum #	{=:&
incassodatum # #	p?:2
incassodatum _ #	p?:2
incassokosten	/0i:
incl	<?Cf
inclu	FKCa
includ	M0aG
includ #	HNBb
includ _ your	ZJX/
includ in	aEd*
includ in your	ZJX/
incluida	p356
incluida en	p356
incluido	R9_@
incluido _ el	MI_9
incluido _ la	QI]2
incluido _ su	WIV9
incluido en	U?WF
incluido en la	QI]2
incluido en su	WIV9
inclusief	=<_J
incluye	;=Oa
incombe	<;aM
income	=7<k
indemnité	?>Cf
indemnité _ pour	HHCa
indemnité forfaitaire	AC>g
indemnité forfaitaire pour	HHCa
indennizzo	:CbG
indennizzo automatico	:CcE
index	BADa
indicando	;I<j
indicando _ número	HM^@
indicando el número	HM^@
indicati	H7j9
indicato	V_5?
indienen	>@I^
indietro	EKc;
indietro l'addebito	EKc;
indique	CG7h
indique _ número	DH:f
indiqué	?HN]
indirizzo	E@Ba
individual	GKCa
ineen	9;dC
ines	EADc
infantil	O:7e
inferior	C[W:
inferiore	?[_5
inferiore a	?[_5
info	Kb.C
infolge	Gi7:
informamo	=LAj
informatie	WP7Q
information	]b%F
information au	cC<A
information only	Y^:9
informationen	A<@e
informativa	bT1J
informativo	aa,.
informativo no	=eB?
informazioni	?><d
informe	<BaU
infortunio	k8?5
infraction	=@?f
infraction :	AJLc
infringement	7L[I
infringement notice	>W]=
inférieur	KeB<
inférieur _ #	KeB<
inférieur à	KeB<
inférieur à #	KeB<
ingebrekestell	?@Ka
ingehouden	a(d"
ingehouden _ de	hB7;
ingehouden _ pensioen	a>S:
ingehouden _ salari	fC5=
ingehouden _ uw	uD.=
ingehouden op	~:,)
ingehouden op pensioen	a>S:
ingehouden op salari	fC5=
ingehouden op uw	uD.=
ingeleverd	@cI;
ingeschreven	:6Z_
ingetrokken	"~U"
ingetrokken _ #	<[b?
ingetrokken _ deze	DGcE
ingetrokken betaal	DGcE
ingetrokken betaal deze	DGcE
ingetrokken per	BGcA
ingetrokken per #	BGcA
ingevolge	g<:F
ingevolge de	h<;>
ingezetenen	?<@g
ingrassia	DCHa
ingreep	FR=]
ingresa	^GK;
ingresado	CGh7
ingresar	L?UQ
ingresar #	>;s1
ingresar # ¤	>;s1
ingresar _ ¤	>;s1
ingresarla	8Fp0
ingrese	94m>
ingrese _ importe	?9l:
ingrese el	?9l:
ingrese el importe	?9l:
ingreso	28Vc
ingreso _ cuenta	AHe:
ingreso _ la	)JKo
ingreso en	)JIp
ingreso en la	)JKo
inh	48:p
inhoud	a>U<
inhoud _ salari	a>M?
inhoud op	a>M?
inhoud op salari	a>M?
inhouden	IJm0
inicia	>D]T
inicio	EFEa
inkasso	-5m7
inkl	.=@m
inkomen	936o
inkomstenbelast	T>7d
inkomstenbelast #	=?@g
inleveren	5/Q_
inmuebl	>C@d
innen	h<H3
innen _ via	b=S4
inner	EEHa
innerhalb	>?Gf
innerhalb _ #	EGBb
innert	?ALY
inoltre	AD=e
inquilino	;>R^
ins	::Fg
inschrijfgeld	<Ph(
inschrijfgeld vervalt	>Za+
inscripción	COY>
inscription	8<;n
inscrit	I<[J
inside	IaF=
insieme	P3XP
insoluta	83s.
insoluto	"H~-
insoluto #	6Cf=
insoluto _ #	,:u1
insoluto _ ¤	9@n4
insoluto sdd	3>j9
inspection	?EWU
installment	4A*|
instalment	GK9f
instalment #	QB5a
instalment # :	@MKa
instalment # may	>MLc
instalment # of	dIDA
instalment :	CNIa
instalment : #	COKa
instalment _ #	5K;t
instalment _ :	;I?j
instalment _ may	>MLc
instalment _ of	dIDA
instalment _ out	gKG:
instalment _ was	LMaA
instalment _ ¤	LG8d
instalment is	ENDb
instalment of	ID:g
instalment of ¤	PG<^
instalment on	aO]>
instalment premium	EFDa
instalment ¤	=KEh
instalment ¤ #	=KEh
instead	CbFD
institution	?=aO
institution financière	IIi7
instruct	:EFi
instruction	WEp%
instruction _ been	DJdF
instruction _ ¤	WLY=
instruction for	TJa7
instruction for ¤	WLY=
instruction has	DJdF
instruction has been	DJdF
instruction held	UFW>
insufficiente	25w/
insufficiente _ ¤	?@h;
insuffisant	0@v0
insuffisante	;Bg?
insuficiente	65i>
insur	ACAa
insurance	67a]
insurance #	>JaC
insurance :	L>i/
insurance : ¤	VL_1
insurance _ #	9LCj
insurance _ directly	bD>C
insurance _ finish	?ISW
insurance _ ¤	TJa9
insurance company	eAI8
insurance company directly	bD>C
insurance has	:FUW
insurance has finish	?ISW
insurance on	@FdG
insurance paid	3JUV
insurance policy	LNaF
insurance premium	]D>N
insurance to	eL8N
insurer	U=LN
insurer _ paid	^F:R
insurer _ settl	eDC?
insurer _ us	NJ?Y
insurer has	Y9FM
insurer has paid	^F:R
insurer pays	JI5b
insurer pays us	NJ?Y
int	R8<i
int #	4AEn
intanto	@Fd>
integralmente	K_@E
integralmente _ nota	Nb?N
integralmente con	Nb?N
integralmente con nota	Nb?N
interac	BKf?
interamente	iB3=
interamente _ carico	dF7B
interamente a	dF7B
interamente a carico	dF7B
interes	36Jd
interes :	CBgC
interes _ demora	CF=d
interes de	CF=d
interes de demora	CF=d
interes y	@LPT
interesado	G@^D
interessi	2/Y^
interessi _ mora	D<Q_
interessi di	D<Q_
interessi di mora	D<Q_
interest	=:>o
interest :	II?b
interest _ #	GKAa
interest _ on	DL@d
interest free	KJ>a
interest rate	<I?i
interest rate on	DL@c
interior	DaT;
internet	,0Sf
internetbankieren	HIbD
interno	;=Z_
intero	W^Q%
intero _ da	><aJ
intero dal	Z@;Y
interruption	=CaM
intervention _ #	72]Y
intervention _ votre	YGW3
intervention de	YGW3
intervention de votre	YGW3
intervento	@XAW
interé	JJ9f
intestatario	.2gJ
intestato	<F>d
into	B?^O
intrekken	=Di7
intrekken van	=Di7
intussen	FC<e
intégral	lF.L
intégralement	5yC(
intérêt	7<1o
intérêt _ #	@A9i
intérêt de	@D?e
inutile	mF48
inutilmente	II?a
inv	-_PE
inv #	4TXI
inv # please	N:bF
inv _ please	N:bF
invece	@JYU
inviato	YUL<
inviato al	U;a:
invita	BfJ7
invita _ casa	Cg=7
invita la	Cg=7
invita la casa	Cg=7
invitiamo	BJDb
invoic	c9V<
invoic _ your	bGA=
invoic for	hC<7
invoic to	JIb;
invoice	<RXL
invoice #	7QZG
invoice # #	1;fH
invoice # in	Ga;C
invoice :	DFCd
invoice _ #	-JWS
invoice _ :	>WCa
invoice _ a	KS;a
invoice _ been	Vf0<
invoice _ due	FBb@
invoice _ full	eW4<
invoice _ in	<aP>
invoice _ inv	B=d@
invoice _ invoice	B<h8
invoice _ not	??i9
invoice _ the	aC@F
invoice _ void	DbE<
invoice _ your	T;TO
invoice _ ¤	M_7[
invoice date	@KGl
invoice date :	?KMh
invoice follow	H][4
invoice for	FaP=
invoice for your	T;TO
invoice for ¤	Na9U
invoice has	XVG>
invoice has been	Yb2@
invoice in	fQ8=
invoice in full	fQ8=
invoice inv	JaI=
invoice inv #	JaI=
invoice no	A8Kd
invoice no #	A8Kd
invoice not	Hf>@
invoice on	IeC9
invoice payable	A8j;
invoice payment	EEe;
invoice replac	B9m2
invoice sent	H@b>
invoice sent to	JFa@
invoice statu	Ic@<
invoice statu :	Ic@<
invoice supersed	A:f?
invoice total	BX>N
invorder	^;aF
invullen	::t.
invullen _ en	DHaA
invullen en	DEe9
invullen in	><b@
invullen ondertekenen	DHaA
invullen ondertekenen en	DHaA
inès	96Bp
io	2@Jh
iron	AAFc
irpf	XO:X
irpf #	>76p
irrtümlich	7{)*
irrtümlich _ bitte	Ci98
irrtümlich _ sie	Ja?B
irrtümlich an	Ja?B
irrtümlich an sie	Ja?B
irrtümlich erstellt	Dc@;
irrtümlich erstellt bitte	J^E@
is #	M57a
is # #	>KGd
is _ #	9@=r
is _ ;	;^_6
is _ afgeschreven	CWN<
is _ amount	GJBa
is _ an	Dl67
is _ at	@EaG
is _ be	BMGc
is _ before	DE@c
is _ betaal	=Bo3
is _ betaald	a@?L
is _ bij	iB6F
is _ bill	3Fm:
is _ by	L;j<
is _ credit	]VK4
is _ de	8Zc%
is _ debit	TI^4
is _ deze	A:h:
is _ due	D;XN
is _ duplicate	JFa@
is _ easiest	GNe=
is _ eigen	6El9
is _ factuur	Lj5@
is _ final	MJc=
is _ for	i7+S
is _ from	cH8N
is _ gecrediteerd	Af>E
is _ gelukt	5D_L
is _ in	K<:f
is _ its	NfC7
is _ kwijtgescholden	Ae?;
is _ maak	>Fj2
is _ march	CHHa
is _ mogelijk	A@m3
is _ niet	:6Ra
is _ of	EEaB
is _ on	>TKX
is _ ongeluk	BaHM
is _ op	e;8M
is _ opeisbaar	>?XS
is _ open	DJb>
is _ paid	ZG<X
is _ pay	@Kh9
is _ payable	EJbA
is _ payment	GKk3
is _ reken	4s3:
is _ right	FBaA
is _ te	?WSE
is _ ten	F^F?
is _ to	M=[L
is _ u	&sDH
is _ until	=G@d
is _ up	_H@G
is _ uw	1^c+
is _ voor	1Aq6
is _ we	_<>M
is _ wij	EFaC
is _ within	LJ9g
is _ ¤	]>SG
is a	:?WY
is a bill	3Fm:
is a credit	EX^;
is a duplicate	JFa@
is added	BGBf
is afgewezen	I>_B
is al	c>F;
is al betaald	b@AA
is at	@DAc
is being	eEB<
is betaald	;=^Q
is beëindigd	NMa@
is bij	;?YT
is bill	a=Q<
is bill for	i@=4
is bill to	GL^<
is binnen	f56N
is book	GFHa
is cancell	JT=Y
is charg	]G_;
is clear	[L@K
is clos	Hg8B
is dan	HN@a
is door	:Hk;
is door uw	:Hk;
is due	2gR@
is due #	EKCf
is due at	LMe;
is due on	;W<h
is due within	MJ<d
is een	@WFU
is enclos	M@A]
is fine	ED9g
is for	a7a4
is for you	ENaC
is for your	cIA?
is free	C]@O
is geannuleerd	<bCE
is geen	2QHW
is geen factuur	Lj5@
is geen reken	4s3:
is geheel	UY?G
is gestopt	BJg=
is gestorneerd	FHg9
is geweigerd	3Co9
is given	JHa?
is het	:4UY
is in credit	aS=?
is includ	aF?F
is ingehouden	aGC?
is ingehouden op	aGC?
is ingetrokken	5iJ:
is ingetrokken betaal	DGcE
is just	gC=;
is komen	?WSE
is komen te	?WSE
is mislukt	KGb/
is niet	-Gh@
is niet afgeschreven	CWN<
is niet gelukt	5D_L
is no	GR6a
is nog	95Nc
is nog niet	:6Ra
is not an	Dl67
is not paid	NN=d
is noth	aUB@
is now	F4eD
is now a	?EXV
is now due	F>aH
is now payable	EJbA
is now your	@JbD
is nu	9<^P
is nu opeisbaar	BBb?
is off	'9[R
is on	fT,B
is on #	N@@a
is on its	NfC7
is op	16]S
is op #	6>_K
is open	CFe@
is over	NI@Y
is owing	DfA8
is paid	J@[H
is paid by	TL>[
is payable	5EcJ
is payable by	GJd=
is paying	bLD:
is per	;f>G
is per ongeluk	BaHM
is receiv	GICa
is reduc	OMd<
is remov	Jh6<
is requir	a@:T
is schedul	aKW>
is shown	7Hj<
is still	@DgB
is still open	DJb>
is taken	a@KB
is the	G>eA
is the easiest	GNe=
is to	AK>h
is to be	BMGc
is u	Bg>5
is u ten	F^F?
is unpaid	ILAb
is up	KHDa
is uw	=FaK
is van	VW-Y
is van #	>aDC
is verlopen	1Bp4
is verrekend	aDY3
is verrekend met	cE@I
is vervallen	4cU/
is vervallen u	?aEG
is void	9^SE
is volledig	BaCH
is voor	+MdF
is voor eigen	6Ei>
is voor u	EFe:
is voor uw	?W[4
is withdrawn	=k1>
is wrong	ML;d
is your	=4nD
is your final	MJc=
is your to	@Hk6
is ¤	Q5*j
is ¤ #	Q5*j
isapre	]47Z
iscritto	:>8m
iscrizione	FKa8
isee	0OVW
isee sotto	<a?L
isee valido	:;WY
isn't	16@o
isn't _ yet	=EMY
issu	=_-_
issu #	6@Mq
issu # #	CFNb
issu _ #	N;Ga
issu _ error	HfE2
issu against	]UF?
issu in	HfE3
issu in error	HfE2
issue	=FBk
issuer	ENb=
ist	6ZMX
ist _ #	OP3_
ist _ beglichen	f@:?
ist _ bitte	:Ls.
ist _ das	Dc:F
ist _ es	=Y]4
ist _ ihre	NaAF
ist _ lastschrift	JN_?
ist _ mit	II@a
ist _ nicht	4Oi7
ist _ offen	F>YM
ist _ rechnung	Yb6?
ist _ unterschrift	I?XP
ist _ weil	bFO;
ist _ wenn	CL?b
ist _ wir	LI]<
ist _ zum	LL>b
ist abgelaufen	FHf?
ist alle	aF?D
ist am	Q59f
ist am #	Z:<Y
ist an	A=QY
ist an die	E?d:
ist aufgehoben	Ff=7
ist bei	<AeB
ist bereit	e?<>
ist bis	?<Cg
ist bis zum	LL>b
ist damit	Bd@@
ist das	=AeC
ist der	56Jg
ist die	2HKa
ist die rechnung	=aAR
ist durch	]X=B
ist einzuzahlen	@6h;
ist erledigt	JX?T
ist erloschen	GHg:
ist erloschen bitte	MKd>
ist es	@?;j
ist für	ZK=Z
ist gegenstandslo	:{)+
ist hinfällig	=g==
ist ihr	;CaN
ist keine	BiB8
ist keine rechnung	LcD=
ist nicht	[^8J
ist nicht möglich	EJaB
ist nicht zu	_a:2
ist noch	;3eE
ist noch nicht	@;o2
ist ohne	I?WQ
ist ohne unterschrift	I?XP
ist ungültig	B:h:
ist von	:If?
ist zum	;aM>
istanza	@8m7
istanza _ autotutela	F@aB
istanza di	@9k9
istanza di autotutela	F@aB
istat	A57r
istituto	CBCc
istituto comprensivo	CCFa
it	KG@e
it #	jD3@
it # e	EJMa
it _ #	SC=Z
it _ :	aMDE
it _ a	EI>d
it _ been	@ACc
it _ by	DHAc
it _ declin	?H^H
it _ e	EJMa
it _ from	?Lf?
it _ i	aI?O
it _ is	GCa@
it _ on	eJC>
it _ sent	Kd<>
it _ so	VNa@
it _ the	Q??b
it _ us	=I^O
it _ ¤	@B4n
it again	fZR2
it again on	eMH<
it and	>A=f
it back	=EaH
it back from	?Lf?
it by	<DZV
it for	SZ<S
it from	^M@L
it goes	DKGa
it in	JDCa
it is	U>CX
it on #	=MGf
it on the	aI@I
it out	@GP[
it over	aMBA
it so	@G@a
it this	D@_G
it to	=EJd
it up	;ZF]
it was declin	?H^H
it was sent	Kd<>
it within	NF8h
it within #	NF8h
it won't	CGBa
it'll	dJAD
it's	J1;n
it's _ #	DIEb
it's ¤	EJEa
it's ¤ #	EJEa
item	F;^U
item :	AIEd
its _ the	DJk3
its part	?Jh9
its share	8J[O
its share the	JNa=
its way	NeC8
itself	E=]P
itself _ #	IJ?]
itv	=ECd
iv	><@g
iva	aH,X
iva #	5@@r
iva # %	:BBq
iva _ #	X:=a
iva _ %	:BBq
iva art	DEHd
iva art #	DEHd
iva compresa	/AKq
ivtm	Y^U0
j	c23P
j pruett	jME6
j'ai	:[3a
ja	k5'P
jaar	?I?h
jaar _ de	V:ZF
jaar aan	eDA=
jaar in	FGf;
jaar na	II:g
jaarafreken	:^R@
jaarnota	^@:O
jahr	D2[O
jahr #	7@dE
jahr :	8ANY
jahr : #	8ANY
jahr _ #	7AK]
jahr _ nicht	IBa?
jahre	:0P]
jahre aufbewahren	JF4i
jahren	FJ5k
jahresabrechnung	Z=;_
jahresbeitrag	Z;WA
jahresbetrag	AA=g
jahresende	YEV@
jahreshauptversammlung	AI@a
jahreshauptversammlung _ am	EKDa
jan	R:-c
jan #	Z=8R
jan # #	T;5V
jan # :	6NEn
jan :	;@:m
jan _ #	Q;2[
jan _ :	2K?k
jan mar	8FKi
jan to	@ML_
januar	>I1r
januar #	M76h
januar _ #	AE>e
januar _ wir	E_H>
januari	PE=]
januari #	N@+_
januari _ de	DM>c
januari _ u	>LcI
januari af	?LZQ
januari van	cLH<
january	PF>c
january #	UE?b
january # #	Y?<P
january # :	<NIh
january # and	cIH?
january # balance	FOHa
january # march	4OPm
january # or	MOCa
january # so	JHFa
january # we	KM>a
january # will	CMMa
january # ¤	-KH|
january ?	JLHa
january _ #	Y=7T
january _ :	;LFj
january _ and	cIH?
january _ balance	FOHa
january _ march	3NNn
january _ or	MOCa
january _ so	JHFa
january _ the	@LIb
january _ this	GXX>
january _ we	KM>a
january _ will	CMMa
january _ ¤	.KH{
january so this	GXX>
january ¤	RF?W
january ¤ #	RF?W
január	EIIa
január #	EIIa
janvier	Y<8Z
janvier #	IA5d
janvier _ #	<KDi
janvier _ :	CMDa
janvier et	fF;C
janvier la	9Hk5
japan	BDEa
jardin	A?@e
jaren	5@=q
je	S7Cb
je #	UI@U
je # ¤	XK@R
je _ betaalt	aEH;
je _ contributie	CT^5
je _ door	WLV;
je _ is	Z<X>
je _ niet	HDcB
je _ op	cEGC
je _ vous	>dBD
je _ worden	<?l3
je _ zelf	>JaJ
je _ ¤	XK@R
je baas	]FK<
je baas betaalt	]FK<
je bank	ZI[<
je bent	aZA@
je betaalt	@Li8
je creditcard	MDb9
je dat	>GaG
je de	CT^5
je de contributie	CT^5
je deze	;9Jb
je gewoon door	WLV;
je hebt	<Yi.
je kunt	B]:Y
je licentie	THY?
je n'ai	>J_G
je ne	:U8a
je ne vous	AdC8
je passe	ZJ?U
je rechnung	IJb<
je reken	f=R3
je vous	W=CT
je werkgever	TIW<
jean	:<=k
jede	]E:Z
jede jahr	aK@J
jeden	D@<g
jeder	<=:k
jederzeit	?Eu+
jene	D_P>
jene _ #	D_P>
jene vom	D_P>
jene vom #	D_P>
jens	><>g
jeter	Eh9:
jetez	;m52
jetzt	I=<e
jeudi	EDEc
jeugdfond	o3S%
jeugdfond betaalt	VHT?
jeugdfond sport	o8;/
jeweil	aB1M
jeweil #	aG<I
jeweil zum	ALCb
job	<U<_
jobcenter	g2k)
jobcenter _ die	@LIa
jobcenter zahlt	=Le=
jobcenter überweist	_KM<
jobticket	aBM=
jobticket :	bC@?
joignez	?:ZO
joignez un	G?e;
join	S@<_
joindre	4FWV
joint	N:TT
joint _ un	HKa@
joint avec	HKa@
joint avec un	HKa@
jointe	AFBb
jona	;9^[
joost	CB@c
jori	]??H
josiane	DAIc
jour	CHAi
jour :	DLc>
jour _ #	GJCa
jour _ vous	IJd:
jour _ ¤	>C:g
jour _ à	EI<e
jour de	7]FR
jour le	GGc>
jour même	KDa<
jour ouvré	_H=K
jour pour vous	IJd:
journal	DB<f
judgment	@CJa
judicial	bJ@=
judo	M9]J
juev	@FCc
juev #	BFEb
juev _ #	DGFa
jugendamt	a:PI
jugendamt übernimmt	YHX=
juillet #	@K@g
juin #	IF?_
juin _ par	IZ^3
juiste	:g><
jul	3<Wf
jul #	;GFe
jul sep	<@Bg
juli	Q.aB
juli #	5ECm
juli :	=H;f
juli _ #	EI<e
julio _ #	YJ>S
julio de	[K>P
julio de #	[K>P
july	U?ZD
july #	-F=~
july # #	AFGg
july # ¤	JNAa
july _ #	AFGg
july _ ¤	JNAa
jun	h<6C
june #	DK2p
june # #	:?Fh
june # :	ANFc
june : ¤	LN<e
june _ #	9@Ck
june _ :	ANFc
june _ please	QL[@
june _ ¤	FM=g
june and	QLZ>
juni #	>:Am
juni # :	HK@a
juni :	D.aH
juni _ #	I:]K
juni _ :	HK@a
juni _ op	G_N<
juni tot	EDd=
junio _ #	W@=U
junio de	=CDe
junio de #	=CDe
junio y	]WP1
junior	R<<Y
juniper	B@Bb
junta	(UGg
junta _ #	>FCe
junta _ le	Eg2E
junta _ no	H6hK
junta de	<@Df
junta directiva	=S^5
junta directiva le	Eg2E
junta directiva no	H7iD
junto	aI<R
junto con	aI<R
juridictionnelle	a6c4
juridictionnelle _ :	a?L?
juridictionnelle partielle	?Ge<
juridictionnelle totale	c?;C
juridictionnelle totale :	c?;C
jurídica	LAa8
jurídica gratuita	EDa>
jusqu'au	N;*i
jusqu'au #	O<0d
jusqu'au # #	KB=a
jusqu'au _ #	KB=a
jusqu'à	B@h;
just	nA9B
just _ you	cHB>
just a	bGA?
just so	cHB>
just so you	cHB>
justificante	>:^R
justitie	CaP9
justitie _ de	K_@F
justitie heeft	FaFA
justitie heeft de	K_@F
juzgado de	>I?c
jährlich	I67j
jänner	474w
jänner #	=?Bh
k	3V3Y
k #	J5<i
k _ #	:fE=
k:after	@:[^
k:after _ bill	?YY>
k:after _ can	IGBb
k:after _ cancel	K>aL
k:after _ contract	LId<
k:after _ dated	BK@g
k:after _ deliver	ILd=
k:after _ goeson	fGO;
k:after _ if	5Mi=
k:after _ instalment	DLaB
k:after _ insurance	@F]J
k:after _ money	L?c@
k:after _ not	GDDb
k:after _ owed	CH?d
k:after _ pay	Z3c1
k:after _ refund	JMb=
k:after _ send	@Bj;
k:after _ starts	>GaK
k:after _ subscri	R@aA
k:after _ tell	>];O
k:after _ we	E9NY
k:after amount	;:aJ
k:after by	LNAa
k:after can	PE>a
k:after dated	VH:^
k:after day	B>?h
k:after debit	>CeG
k:after ends	A<;j
k:after if	KGBb
k:after instalment	H><h
k:after insurance	;Mf<
k:after lateby	<GQU
k:after money	D;[L
k:after month	4HeL
k:after month pay	7Ll5
k:after not	A5_O
k:after owed	53]V
k:after owed dated	CMIa
k:after pay	M4m4
k:after pay you	AJf=
k:after premium	A0m>
k:after premium pay	H8g>
k:after price	ADu,
k:after price money	GJj6
k:after received	2OPX
k:after received you	;aKP
k:after refund	=ad6
k:after send	@Cg<
k:after tell	>BVR
k:after visit	gBK5
k:after we	B:cG
k:after we you	8Ej7
k:after year	O;E^
k:after you bill	Ia<Q
k:after you deliver	JLe;
k:after you insurance	@Ik6
k:after you pay	f?D5
k:already _ already	@Eh8
k:already _ amount	)@eO
k:already _ before	>AbK
k:already _ bill	_:@V
k:already _ cancel	8Al;
k:already _ day	QJ8f
k:already _ debit	bHHG
k:already _ from	aL<Q
k:already _ if	8SSR
k:already _ instalment	[Ja/
k:already _ insurance	f?F8
k:already _ money	%^h=
k:already _ month	BLBa
k:already _ not	_0HQ
k:already _ pay	PEf4
k:already _ please	S<NQ
k:already _ rent	CJb?
k:already _ tell	@BUX
k:already _ we	>I_P
k:already amount	0VaB
k:already amount money	D[P@
k:already amount pay	?<hD
k:already apply	<>f@
k:already before	W@W4
k:already bill	p49H
k:already cancel	<<gI
k:already day	aF.e
k:already debit	R?u"
k:already debit you	gH:B
k:already discount	h@K0
k:already dunning	AY[8
k:already ends	aBIB
k:already if	R<XH
k:already insurance	Fb8B
k:already itself	L?b8
k:already itself not	E@f<
k:already lateby	?Dj:
k:already money	>kL0
k:already month	RBa?
k:already month debit	QJb3
k:already must	1FWU
k:already new	fKB=
k:already not	+p>N
k:already not if	9TNT
k:already not money	IaF:
k:already not you	/fW8
k:already paid	g/1S
k:already paid bill	HCaI
k:already paid can	HCaD
k:already paid money	8JIa
k:already paid not	U>QL
k:already paid tell	AFhJ
k:already pay	K9u-
k:already pay already	@Gf:
k:already pay by	@NdF
k:already pay money	I<fE
k:already pay not	:HUT
k:already pay you	_EQ5
k:already premium	6>k:
k:already received	MD^<
k:already rent	XJO@
k:already send	5>aP
k:already tell	JJ;b
k:already we	iC)U
k:already we pay	ZM7a
k:already you	q,H8
k:already you insurance	f?F8
k:already you money	0Bv-
k:already you not	l<84
k:already you pay	a<H@
k:amount _ already	dC8K
k:amount _ apply	?_9W
k:amount _ bill	Tc?B
k:amount _ by	K>KY
k:amount _ contract	FNc@
k:amount _ dated	_HY9
k:amount _ debit	a?^9
k:amount _ from	r?<6
k:amount _ if	E9aN
k:amount _ instalment	]OU>
k:amount _ month	@;cM
k:amount _ not	CX]<
k:amount _ owed	aDb3
k:amount _ pay	P?XL
k:amount _ period	jG:9
k:amount _ please	LaBH
k:amount _ refund	_j*1
k:amount _ rent	NF]9
k:amount _ tell	h:>E
k:amount _ we	a@9V
k:amount _ within	BG7j
k:amount _ year	@LNX
k:amount _ you	gE:I
k:amount after	.Th@
k:amount after money	4EaF
k:amount already	aLI>
k:amount already you	VCV?
k:amount apply	=DYY
k:amount apply you	=KZT
k:amount before	/5aV
k:amount bill	cb'H
k:amount bill money	G;Ec
k:amount by	=W=a
k:amount cancel	Il6=
k:amount cancel bill	LaAI
k:amount closed	?@cA
k:amount dated	EJcB
k:amount day	_GO=
k:amount debit	{6F.
k:amount debit money	aBAF
k:amount debit you	aJIE
k:amount ends	Q@SP
k:amount from	U:TK
k:amount from you	L>TR
k:amount goeson	DCb>
k:amount goeson owed	FGaB
k:amount guarantee	eH@;
k:amount if	aHIF
k:amount if debit	cODE
k:amount itself	[HR<
k:amount lateby	;CMb
k:amount money	5ZWP
k:amount money debit	sE;2
k:amount money if	@N@e
k:amount money must	LM<f
k:amount money not	=Md;
k:amount money owed	C@XS
k:amount money you	[V@E
k:amount month	AEBb
k:amount must	BGaK
k:amount must pay	KKc>
k:amount new	D7Ma
k:amount not	%_aK
k:amount not debit	7@p5
k:amount not owed	IaQ<
k:amount not we	GGAa
k:amount owed	Q;j>
k:amount owed by	JL:i
k:amount owed dated	aHY9
k:amount owed money	aBMF
k:amount owed you	kK8;
k:amount paid	[;UE
k:amount paid money	6@?l
k:amount pay	K0Ma
k:amount pay by	UB=a
k:amount pay money	]:GU
k:amount pay we	?LUU
k:amount please	S6TO
k:amount please amount	YKS;
k:amount please money	;McG
k:amount please not	D;iB
k:amount please pay	:MgF
k:amount premium	>C]J
k:amount received	a9"G
k:amount refund	[o;#
k:amount refund money	;r5,
k:amount refund you	eW5:
k:amount rent	aG@F
k:amount send	R?MT
k:amount tell	OT?Q
k:amount we you	K?XN
k:amount year	aF7P
k:amount year we	dJ<A
k:amount you	fVC7
k:amount you already	cD<A
k:amount you amount	N@LW
k:amount you before	OMa<
k:amount you bill	LdI7
k:amount you contract	FNd>
k:amount you debit	R;VL
k:amount you from	dKDA
k:amount you if	UB[8
k:amount you money	IW3_
k:amount you month	5Bab
k:amount you must	EHg7
k:amount you not	?a=U
k:amount you owed	U:aC
k:amount you pay	=CXX
k:amount you please	M^E@
k:amount you refund	ae/6
k:amount you rent	NF]7
k:amount you tell	b<ID
k:amount you we	_J<O
k:apply	?KbH
k:apply _ amount	TK[>
k:apply _ bill	c;@N
k:apply _ debit	GKa?
k:apply _ if	D>k9
k:apply _ instalment	JE?b
k:apply _ month	CL6k
k:apply _ new	KKe>
k:apply _ not	>^AP
k:apply _ owed	F<l7
k:apply _ pay	b:V8
k:apply _ please	MLaA
k:apply _ we	C]P@
k:apply _ you	GEaH
k:apply after	;EId
k:apply amount	YRV3
k:apply amount money	JaI>
k:apply amount owed	F>e>
k:apply amount pay	aIC@
k:apply by	<NUN
k:apply debit	8Cv*
k:apply ends	<@e=
k:apply from	i9?@
k:apply guarantee	GBaG
k:apply if	5_V>
k:apply money	J1aP
k:apply money amount	ENf;
k:apply month	DAd=
k:apply not	K3h?
k:apply pay	@l:I
k:apply premium	:TZA
k:apply premium money	<?]J
k:apply refund	;>aL
k:apply refund you	@JeG
k:apply tell	M^?Q
k:apply you	K;UT
k:before _ contract	LI?a
k:before _ cut	IJAa
k:before _ dated	BIi<
k:before _ debit	RRT=
k:before _ from	EIj9
k:before _ insurance	lE4<
k:before _ money	R,PV
k:before _ month	]KO?
k:before _ not	Ta%^
k:before _ owed	HHaA
k:before _ pay	8dLC
k:before _ premium	ChL3
k:before _ refund	CFj7
k:before _ tell	_=9U
k:before _ we	8Z_?
k:before _ year	GKBa
k:before already	2=r7
k:before amount	e_?-
k:before amount money	aN[=
k:before dated	<@m:
k:before debit	U<f9
k:before debit bill	JFaC
k:before deliver	CV_9
k:before ends	<SJX
k:before goeson	cH:K
k:before if	J@Bb
k:before instalment if	=L[N
k:before instalment money	DGaD
k:before insurance	]F=M
k:before itself	>LSV
k:before itself debit	>LSV
k:before lateby	?]JE
k:before money	>6fH
k:before month	9Ei=
k:before new	^;4Y
k:before not	X_B<
k:before not cancel	FBd?
k:before not pay	Ic<F
k:before not you	E]5^
k:before owed	:;aJ
k:before owed money	@@MY
k:before paid	;IHa
k:before pay	R2o)
k:before pay money	AFk3
k:before pay not	aBAD
k:before pay you	CMm4
k:before premium	C?RU
k:before received	7=9i
k:before renew	GNc<
k:before rent	BAg8
k:before send	Ca>U
k:before tell	VF9a
k:before visit	IKCa
k:before want you	FLaB
k:before we	La6T
k:before we from	ZMV?
k:before we money	<DFf
k:before we not	HP8a
k:before we you	aC?G
k:before you can	LKa>
k:before you contract	LI?a
k:before you dated	KNf8
k:before you insurance	gG9>
k:before you money	a:S1
k:before you not	<k6J
k:before you pay	<aH:
k:before you refund	HFb>
k:before you we	GMe>
k:bill _ already	Q6TS
k:bill _ amount	FFi>
k:bill _ apply	@TTL
k:bill _ before	8cLB
k:bill _ bill	>a[7
k:bill _ by	^aF:
k:bill _ can	UgI.
k:bill _ cancel	@P]<
k:bill _ day	HFg>
k:bill _ debit	X5e1
k:bill _ ends	NUQ@
k:bill _ form	b=Y4
k:bill _ from	SFW@
k:bill _ goeson	FIbA
k:bill _ guarantee	5Ya;
k:bill _ if	Z<j#
k:bill _ itself	7:r9
k:bill _ money	YD^;
k:bill _ month	DCaM
k:bill _ must	[RF;
k:bill _ new	Gh::
k:bill _ not	caG0
k:bill _ owed	8/v=
k:bill _ paid	^0_7
k:bill _ pay	NEj5
k:bill _ permit	=H_M
k:bill _ please	PWQ>
k:bill _ received	M_N:
k:bill _ refund	;QSP
k:bill _ rent	dL6H
k:bill _ send	>_f"
k:bill _ tell	_FU8
k:bill _ thanks	cA@>
k:bill _ valid	Dh4S
k:bill _ we	aRBD
k:bill _ within	C;XP
k:bill _ year	;;Ge
k:bill _ you	PbZ#
k:bill after	;BdF
k:bill after pay	AFf<
k:bill after you	BHbB
k:bill already	]GT9
k:bill already not	a[7?
k:bill already paid	l62L
k:bill already you	aIH<
k:bill amount	Z[R)
k:bill amount money	XU3X
k:bill amount owed	=6q4
k:bill amount pay	;>u5
k:bill amount you	aW8<
k:bill apply	@5p:
k:bill apply refund	AJcG
k:bill born	GM_8
k:bill by	7Kf@
k:bill can	9ba*
k:bill can you	ASW<
k:bill cancel	=~8"
k:bill cancel already	FCaC
k:bill cancel bill	IiB?
k:bill cancel not	?g<E
k:bill cancel please	B^K?
k:bill cancel you	@eQ1
k:bill closed pay	MIa?
k:bill contract	CJeB
k:bill dated	<QEe
k:bill day	W;^=
k:bill debit	~6="
k:bill debit if	LLa@
k:bill debit not	m=?;
k:bill debit we	aL?H
k:bill debit you	S?a"
k:bill ends	7UWN
k:bill ends not	Ad]"
k:bill ends you	9aW9
k:bill from	9[XC
k:bill from you	;cE:
k:bill goeson not	FDaC
k:bill guarantee	*+Ng
k:bill if	^Q:P
k:bill if cancel	JWP@
k:bill if debit	TGZ9
k:bill if you	kD;:
k:bill instalment	:;Ia
k:bill insurance	hD3A
k:bill itself	D<gD
k:bill itself not	G@d@
k:bill lateby	F@j9
k:bill money	9@Br
k:bill money already	F>dF
k:bill money can	aJE<
k:bill money day	NMj-
k:bill money debit	aMCN
k:bill money if	iJC7
k:bill money not	GE:h
k:bill money owed	GF=e
k:bill money pay	XGY>
k:bill money we	cMGA
k:bill month	YI:Z
k:bill must	<@hA
k:bill must you	FBk5
k:bill new	2Wp&
k:bill new amount	A:t,
k:bill new pay	HBcA
k:bill not	@Za@
k:bill not apply	FXX;
k:bill not debit	N4m,
k:bill not if	C?dB
k:bill not itself	8AgG
k:bill not must	bA?E
k:bill not paid	29{.
k:bill not pay	ZSI@
k:bill not please	GFa8
k:bill not valid	Dh4S
k:bill owed	>*x;
k:bill owed money	E=Bb
k:bill paid	{=?-
k:bill paid by	_K<T
k:bill paid debit	eJ;G
k:bill paid from	<Nh>
k:bill paid thanks	cA@>
k:bill paid you	aU:4
k:bill pay	r%b#
k:bill pay by	aG_5
k:bill pay money	92r:
k:bill pay not	WVS/
k:bill pay owed	EEe;
k:bill pay please	^FH>
k:bill pay we	^;P<
k:bill period	4<Cj
k:bill please	:hMB
k:bill please amount	CAbB
k:bill please not	:fEB
k:bill please pay	GFg;
k:bill please we	FaC;
k:bill please you	Ca8a
k:bill price	BGcC
k:bill price money	CHi7
k:bill refund	(rX"
k:bill refund amount	:fP:
k:bill refund you	B?i;
k:bill rent	Q9aF
k:bill send	BfQ8
k:bill send we	SD_:
k:bill subscri	]>BL
k:bill tell	cV5J
k:bill tell amount	PD]@
k:bill tell you	<g>@
k:bill valid	;eL2
k:bill we	Fc_+
k:bill we can	IHaB
k:bill we send	>_O=
k:bill we you	>YVH
k:bill within	4=^Q
k:bill year	b/V@
k:bill year insurance	cH<@
k:bill you	YMk"
k:bill you amount	9bHH
k:bill you can	DjD2
k:bill you cancel	E9hH
k:bill you day	aKV2
k:bill you ends	PVS9
k:bill you from	cN7K
k:bill you if	aO?R
k:bill you money	[>NL
k:bill you new	JaB=
k:bill you not	e;L5
k:bill you owed	B@l;
k:bill you paid	a>I<
k:bill you pay	V>WH
k:bill you permit	=H_M
k:bill you please	Db@D
k:bill you we	U?JW
k:born	,7Gu
k:born not	F@e;
k:by _ bill	:X]C
k:by _ by	GK;n
k:by _ can	5XTN
k:by _ cut	IN@c
k:by _ dated	:fN?
k:by _ debit	aDa2
k:by _ deliver	MM?a
k:by _ dunning	NNAa
k:by _ form	GLaD
k:by _ if	OJ;b
k:by _ instalment	YK;a
k:by _ insurance	?K@g
k:by _ itself	KMf;
k:by _ lateby	FKj6
k:by _ new	[E>T
k:by _ not	;s4A
k:by _ paid	:JXO
k:by _ pay	KGl4
k:by _ permit	QLd4
k:by _ please	=QAd
k:by _ premium	TCh2
k:by _ price	KNCa
k:by _ received	hI6?
k:by _ tell	BBbE
k:by _ thanks	eK6D
k:by _ within	IMm3
k:by _ year	?Jf<
k:by already	K;J]
k:by amount	>B<g
k:by before	=G]M
k:by bill	>y.3
k:by bill dated	HaBB
k:by bill not	Hh<;
k:by cancel	FD;h
k:by closed	KH?_
k:by contract	JEc=
k:by dated	8Vf:
k:by day	:B]N
k:by day tell	JH?d
k:by debit	NBh<
k:by debit money	5E[a
k:by debit permit	QLe3
k:by discount	GN6l
k:by dunning	Xd@-
k:by ends	1CaM
k:by ends year	GLl2
k:by form	:GWT
k:by if	FL?d
k:by instalment	@EHa
k:by instalment money	EODa
k:by insurance money	VL[4
k:by itself pay	FNd<
k:by lateby	BIEb
k:by money	1F^S
k:by money pay	:Fj7
k:by month	QB?a
k:by month owed	eMD1
k:by must	AEl6
k:by not	aI'Y
k:by not by	LICa
k:by not pay	?WLP
k:by notice	I[b9
k:by owed	aFW:
k:by owed debit	[NW;
k:by owed discount	IOcA
k:by owed instalment	[N>Y
k:by owed money	aN<G
k:by owed please	>LXS
k:by owed we	2MUT
k:by owed you	QJ]5
k:by paid	<E:i
k:by pay	P9^L
k:by pay money	?N>e
k:by pay we	[G;U
k:by permit	bJY7
k:by please pay	aJI;
k:by premium	GcP9
k:by price	D8aE
k:by refund	[XQ=
k:by refund debit	]K]7
k:by send	HE@a
k:by tell	8;Ma
k:by thanks	@LWN
k:by unless	EK8i
k:by we	4RXP
k:by we discount	NN>b
k:by we not	Ig=<
k:by we pay	EId>
k:by we you	>DWV
k:by year	N@5h
k:by you	S?PS
k:by you can	9GbI
k:by you ends	aF_5
k:by you insurance	@K@f
k:by you money	FNdA
k:by you month	[IR<
k:by you not	IZ?V
k:by you owed	;Md?
k:by you we	FNg9
k:can	6C[d
k:can _ already	;EUQ
k:can _ amount	7;m?
k:can _ bill	S?a@
k:can _ cancel	LBAa
k:can _ day	LJ1n
k:can _ debit	K<fC
k:can _ dunning	G=l4
k:can _ from	5AhA
k:can _ if	G=bF
k:can _ instalment	@If@
k:can _ lateby	HLaB
k:can _ money	XE<a
k:can _ month	BH7m
k:can _ not	Aa@N
k:can _ owed	<BeE
k:can _ pay	<@t2
k:can _ please	EJm5
k:can _ premium	@;eB
k:can _ price	HAi9
k:can _ refund	JKj6
k:can _ send	JL^@
k:can _ we	?]ET
k:can _ within	IDi:
k:can _ you	89cQ
k:can apply	?>K^
k:can before	ZAY?
k:can bill	;JXP
k:can bill you	A=M[
k:can by	U?KR
k:can by before	LJb?
k:can cancel	F5fG
k:can cancel by	MKd=
k:can cancel you	NMa?
k:can contract	LI7e
k:can cut	GJ>e
k:can debit	5Cm<
k:can from	9HSV
k:can from you	=LMZ
k:can goeson	IN<d
k:can guarantee	IK?_
k:can instalment	HJe<
k:can insurance	VD7a
k:can itself	?NMX
k:can itself debit	?NMX
k:can money must	NPb>
k:can month	>FMZ
k:can not	75Jf
k:can not owed	DHdC
k:can not pay	HJb;
k:can not please	JNf:
k:can owed	D>f<
k:can paid not	IKe:
k:can pay	/>Ya
k:can pay amount	>Kl8
k:can pay debit	9IbF
k:can please	XG^;
k:can premium	@C]G
k:can refund	C?u*
k:can refund you	F@n/
k:can send	FEh;
k:can subscri	GKf:
k:can tell	CFEa
k:can thanks	KM_@
k:can thanks you	KM_@
k:can visit	]GP=
k:can we	:CYU
k:can we not	M8fE
k:can we you	F=WR
k:can within day	MK?a
k:can within you	FMe9
k:can year	>Ge@
k:can you	2W[L
k:can you after	LJ?a
k:can you before	JLAa
k:can you cancel	LCBa
k:can you if	J@]H
k:can you instalment	CLg8
k:can you not	Dg=B
k:can you owed	FFe?
k:can you refund	JLf;
k:can you we	Cb7R
k:can you within	LEq0
k:cancel	5bc9
k:cancel _ already	?:iA
k:cancel _ amount	:Ta7
k:cancel _ apply	C7aK
k:cancel _ bill	?eP8
k:cancel _ by	Z9a>
k:cancel _ contract	G<SU
k:cancel _ dated	CAk8
k:cancel _ day	?UUI
k:cancel _ debit	CMx"
k:cancel _ if	>Hi5
k:cancel _ insurance	;dDH
k:cancel _ lateby	@RPR
k:cancel _ money	C<~%
k:cancel _ month	6VUK
k:cancel _ must	FLm.
k:cancel _ new	=@iC
k:cancel _ not	>g0W
k:cancel _ notice	??fG
k:cancel _ owed	@O_@
k:cancel _ pay	7Ru(
k:cancel _ period	E=k7
k:cancel _ premium	>Hl0
k:cancel _ refund	IP[@
k:cancel _ send	=ZW>
k:cancel _ tell	<4U_
k:cancel _ visit	HCd?
k:cancel _ we	V]](
k:cancel _ within	EHp/
k:cancel _ year	GXW?
k:cancel _ you	>CcK
k:cancel after	;*~#
k:cancel after debit	ACf<
k:cancel after not	NBa@
k:cancel after premium	D<e@
k:cancel after you	H@n1
k:cancel already	1w5/
k:cancel amount	+Wl"
k:cancel amount bill	Lf?C
k:cancel amount money	NDe=
k:cancel amount owed	JaI:
k:cancel apply	CA@d
k:cancel before	OjX#
k:cancel before bill	Gg>H
k:cancel before debit	ZHg7
k:cancel before money	G:o6
k:cancel before owed	JCl3
k:cancel before send	GaB@
k:cancel before you	JV_8
k:cancel bill	?^a(
k:cancel bill money	GKb2
k:cancel bill pay	H@aG
k:cancel by	JBp6
k:cancel by day	MKr.
k:cancel by pay	B8m:
k:cancel by we	F>i6
k:cancel by you	F@@c
k:cancel can	V=VK
k:cancel can by	^HZ;
k:cancel closed	Me?7
k:cancel confirm	KEi6
k:cancel contract	D<_P
k:cancel dated	=aAT
k:cancel day	<5aS
k:cancel day if	ECd=
k:cancel debit	'Mn2
k:cancel debit contract	KFa?
k:cancel debit notice	DVW>
k:cancel ends	7>M^
k:cancel from	5g>D
k:cancel if	@=fB
k:cancel if premium	NMd<
k:cancel if you	F@aD
k:cancel instalment	>[LD
k:cancel lateby	W4v,
k:cancel lateby premium	I=e>
k:cancel money	;;~"
k:cancel money owed	L9t-
k:cancel money pay	L>dA
k:cancel must	D4aJ
k:cancel must pay	J7N[
k:cancel new	H]O=
k:cancel not	9y95
k:cancel not cancel	LBj4
k:cancel not if	IYR4
k:cancel not owed	Kj8C
k:cancel not pay	9fHA
k:cancel not tell	?7dP
k:cancel not you	JMY<
k:cancel notice	F9XP
k:cancel owed	C2y0
k:cancel pay	>E^J
k:cancel pay within	EJk6
k:cancel pay you	L@l?
k:cancel please	;^[-
k:cancel please not	Bm@B
k:cancel please pay	CSa1
k:cancel premium	@Jo/
k:cancel premium money	G<YK
k:cancel premium not	Ma?A
k:cancel premium owed	CEj:
k:cancel received	6SEZ
k:cancel rent	C]P?
k:cancel starts	MFd<
k:cancel tell	WaL:
k:cancel visit	1=gH
k:cancel we	>71s
k:cancel we received	?BXQ
k:cancel within	BbT-
k:cancel within day	E^T6
k:cancel within lateby	HaK>
k:cancel you	=^_>
k:cancel you amount	Lb>I
k:cancel you bill	FV^0
k:cancel you contract	K?K]
k:cancel you debit	FGi:
k:cancel you insurance	<e<M
k:cancel you not	Aa8S
k:cancel you pay	H1r6
k:cancel you refund	KCeA
k:cancel you we	J[Z8
k:closed	+U@g
k:closed _ already	EGGa
k:closed _ by	JHh8
k:closed _ money	HD:g
k:closed _ paid	OOd;
k:closed _ premium	^;X8
k:closed amount	E>M[
k:closed day	>GEf
k:closed from	ECCa
k:closed from already	EHGa
k:closed new	a@S9
k:closed not	D_:K
k:closed pay	MIa?
k:closed pay by	MIa?
k:closed tell	Eb=@
k:closed you	@W6c
k:confirm	AQe;
k:confirm _ money	3eG1
k:confirm money	B7dC
k:confirm pay	J4m5
k:confirm you	2fEL
k:confirm you money	7gB1
k:contract	6IKg
k:contract _ bill	>GSW
k:contract _ by	EAcC
k:contract _ day	DK9h
k:contract _ ends	X95Q
k:contract _ money	1;[Q
k:contract _ month	HJg<
k:contract _ not	b8AR
k:contract _ owed	MCa?
k:contract _ pay	KIi9
k:contract _ please	MFi:
k:contract _ premium	E^Y:
k:contract _ send	MMa@
k:contract cancel not	IBcB
k:contract cancel owed	MCa?
k:contract cancel please	MFi:
k:contract cancel premium	IWa3
k:contract closed	LIf:
k:contract ends	:T>a
k:contract goeson	DL?c
k:contract if	D@I]
k:contract if you	MKc=
k:contract instalment	e=P5
k:contract money	A8^L
k:contract month	BJ<g
k:contract not	=UZG
k:contract not bill	FN;]
k:contract owed	aJGA
k:contract pay	[;QD
k:contract premium	Gi:6
k:contract price	FJ=c
k:contract renew	BC@b
k:contract tell	JEb?
k:contract we	AKFa
k:contract year	FG<e
k:contract you	@WRN
k:cut	6DJi
k:cut _ amount	AEaE
k:cut _ cancel	B>VR
k:cut _ day	MM=a
k:cut _ ends	AIi8
k:cut _ if	Ba:R
k:cut _ money	GAc@
k:cut _ not	Dg3P
k:cut _ pay	A<k>
k:cut _ you	CDaG
k:cut bill	G@ZO
k:cut bill pay	MLc<
k:cut by	BHCa
k:cut day	MMc>
k:cut from	;D9l
k:cut not	:VEZ
k:cut not if	GcH9
k:cut not pay	G=UR
k:cut owed	=CNZ
k:cut pay	:@s3
k:cut received	A@g8
k:cut we	=<I^
k:cut we pay	IHj1
k:cut you	@aZ=
k:cut you money	MDb?
k:cut you not	K^9U
k:cut you pay	HFg6
k:dated	FGJa
k:dated _ after	NNa@
k:dated _ debit	RLf8
k:dated _ month	BKEa
k:dated _ not	F[:X
k:dated _ owed	FNFa
k:dated _ pay	<MWU
k:dated _ send	HJc=
k:dated _ we	JK<d
k:dated _ you	Z:EY
k:dated amount	EK<e
k:dated bill	2>Ki
k:dated by	HFGa
k:dated can	?[JK
k:dated cut	8FUY
k:dated debit	{F:(
k:dated ends	aBW=
k:dated form	ADh;
k:dated lateby	<GNa
k:dated lateby pay	AJCf
k:dated leave	EKc=
k:dated not	6MOY
k:dated notice	IMEa
k:dated owed	[0d8
k:dated pay	<@]Q
k:dated thanks	>Nd;
k:dated we	GFaB
k:dated you	N:>b
k:day	K>Hj
k:day _ already	YM9_
k:day _ bill	fB7L
k:day _ contract	KFn3
k:day _ day	IK3l
k:day _ debit	8Jh@
k:day _ deliver	LJ?a
k:day _ discount	M=aB
k:day _ form	?L]J
k:day _ from	XL9a
k:day _ guarantee	BHm2
k:day _ insurance	gH:C
k:day _ month	aJ7P
k:day _ paid	YHP=
k:day _ premium	_X>?
k:day _ starts	IIf:
k:day _ tell	<ENZ
k:day _ visit	^K_6
k:day _ you	4VZN
k:day after	bD2X
k:day after bill	fH:D
k:day after we	QL_?
k:day already	>>L[
k:day amount	VG^?
k:day amount money	;KbD
k:day bill	AbL<
k:day by	EI4p
k:day cancel	>>m;
k:day cancel contract	NLj6
k:day contract	KJm2
k:day dated	DJ=d
k:day dated bill	DJ>d
k:day debit	fEL5
k:day deliver	JL<d
k:day from	HCDa
k:day from you	@GG^
k:day if	6?]P
k:day lateby	MM6i
k:day money	5>6t
k:day month	XJ=U
k:day not	73s<
k:day not pay	^K:]
k:day notice	KK;e
k:day paid	iLU1
k:day pay	1E@q
k:day pay you	:KcG
k:day period	W_B<
k:day please	bGQ2
k:day send	a?LK
k:day we	NGs0
k:day you	U?KU
k:day you form	?L]J
k:day you from	MO@a
k:day you money	eN7W
k:day you not	DGaD
k:debit	cBX=
k:debit _ after	dGY.
k:debit _ amount	1CbS
k:debit _ apply	;C^Q
k:debit _ before	SH_7
k:debit _ bill	RAa1
k:debit _ by	HSd=
k:debit _ can	TIr,
k:debit _ contract	aI:P
k:debit _ dated	AGaE
k:debit _ discount	>J^H
k:debit _ ends	M^N6
k:debit _ form	6HfH
k:debit _ from	;Ck>
k:debit _ guarantee	aCGC
k:debit _ if	JTZ?
k:debit _ money	LHe;
k:debit _ month	iFE9
k:debit _ must	BDfD
k:debit _ new	U?[A
k:debit _ not	Q]N:
k:debit _ owed	PBh2
k:debit _ paid	<JVa
k:debit _ pay	a>Z2
k:debit _ period	DLb=
k:debit _ permit	aIV1
k:debit _ please	FEs3
k:debit _ rent	PG[:
k:debit _ send	7Iq?
k:debit _ subscri	YKa5
k:debit _ tell	]:[)
k:debit _ valid	aC>Q
k:debit _ within	FKp0
k:debit _ year	hEN3
k:debit _ you	[Fn"
k:debit already	c:<Q
k:debit already bill	n?49
k:debit already send	9KhB
k:debit amount	E;t-
k:debit amount ends	?Mg:
k:debit amount money	PKW8
k:debit amount owed	6Ih?
k:debit amount you	eI@E
k:debit apply	>U_>
k:debit before	i=D=
k:debit before please	NNaA
k:debit bill	DYb5
k:debit bill pay	LNc:
k:debit bill you	XJS;
k:debit by	8Tc>
k:debit by you	?[NL
k:debit can	G[a@
k:debit can we	ALe9
k:debit cancel please	HIeE
k:debit closed	Fe<>
k:debit contract	TFa=
k:debit cut	CLhG
k:debit dated	^C>I
k:debit day	jGO+
k:debit day after	hIC5
k:debit day pay	8Mk6
k:debit day you	XOS>
k:debit deliver	@KQW
k:debit discount	>Gl3
k:debit discount you	8Ij8
k:debit ends	SJl"
k:debit ends money	7IhP
k:debit ends not	C?e?
k:debit ends we	DFj3
k:debit ends you	@KfM
k:debit form	KJa@
k:debit from	A<q6
k:debit from please	AMf@
k:debit from you	^8S;
k:debit goeson	UG]9
k:debit goeson not	IOj9
k:debit goeson please	aJR<
k:debit goeson you	@IaO
k:debit guarantee	8dM+
k:debit guarantee not	<.q5
k:debit if you	EMh?
k:debit insurance	KDbB
k:debit insurance money	:Ll:
k:debit itself	[=V;
k:debit itself money	3NmA
k:debit itself not	67_T
k:debit lateby	eAU5
k:debit lateby day	aL>O
k:debit leave	LV?T
k:debit money	x:?;
k:debit money apply	AJeC
k:debit money month	aMa3
k:debit money not	8<VW
k:debit money please	>KaL
k:debit money you	SHY2
k:debit month	mA=B
k:debit month not	YGQ2
k:debit month you	cKC@
k:debit must	BIi8
k:debit new	aE_,
k:debit new bill	7GiJ
k:debit not	H0cM
k:debit not cancel	JBf:
k:debit not ends	@CLZ
k:debit not must	;Do8
k:debit not pay	v43F
k:debit not please	BHk:
k:debit not tell	DLdA
k:debit not we	JFn,
k:debit not you	Z@IL
k:debit notice cancel	Lc>D
k:debit owed	6<cQ
k:debit owed money	>Kl8
k:debit owed you	@MaJ
k:debit paid	oH78
k:debit pay	.8};
k:debit pay by	CIj7
k:debit pay discount	OOg9
k:debit pay itself	?LbG
k:debit pay not	QCj9
k:debit permit	W9LH
k:debit permit debit	FFi0
k:debit permit ends	ND_/
k:debit please	;B}'
k:debit please pay	8Co<
k:debit please you	QHp*
k:debit premium	5Eq5
k:debit received	8Hu,
k:debit refund	3Sp0
k:debit renew	lEC2
k:debit rent	EHn&
k:debit send	[S=H
k:debit send form	@If>
k:debit send not	gH:>
k:debit send we	TE8d
k:debit starts	GKp4
k:debit starts please	KMc?
k:debit subscri	XL_9
k:debit tell	g;DE
k:debit tell you	AJeD
k:debit thanks	gI?<
k:debit thanks you	gI?<
k:debit unless	VFU;
k:debit unless you	VFU;
k:debit we month	;IO[
k:debit we not	HQ<]
k:debit we pay	[N?T
k:debit we please	TIa/
k:debit within	ALs0
k:debit within day	FNh8
k:debit year	[V_+
k:debit year money	DaF@
k:debit you	aC[4
k:debit you already	QLT=
k:debit you amount	9J[U
k:debit you bill	M?f-
k:debit you day	QN:W
k:debit you insurance	ZB>P
k:debit you money	A<gH
k:debit you month	rI70
k:debit you must	LIc=
k:debit you pay	4KfJ
k:debit you permit	]KQ9
k:debit you please	XMU8
k:debit you rent	PG[:
k:debit you send	=JfC
k:debit you tell	a7S/
k:debit you we	]FO4
k:deliver	?7Hm
k:deliver _ by	BNAb
k:deliver _ pay	::w%
k:deliver _ you	7Pk-
k:deliver after	@<eA
k:deliver after pay	C>l0
k:deliver day	9KMa
k:deliver money	1HVR
k:deliver pay	@HaP
k:deliver we	RM9a
k:deliver you	9BWT
k:deliver you pay	JFc9
k:discount	7K^L
k:discount _ amount	DaBD
k:discount _ apply	GEa=
k:discount _ bill	9Nh:
k:discount _ if	>IcH
k:discount _ money	>UUC
k:discount _ month	7@w+
k:discount _ pay	FLCb
k:discount _ within	NNi7
k:discount _ year	/D{'
k:discount _ you	79q4
k:discount already	4@bM
k:discount amount	8k?8
k:discount amount money	DWR;
k:discount apply	3pF(
k:discount bill	JHaC
k:discount by	UI8a
k:discount debit	EABa
k:discount free	CAj3
k:discount if	FIc@
k:discount money	K/aE
k:discount money bill	>Ik7
k:discount money month	<KeC
k:discount money year	@Ml5
k:discount not	D8bF
k:discount pay	-2kF
k:discount pay within	NNi7
k:discount pay year	9Ej7
k:discount you	OU[4
k:discount you amount	DaBD
k:dunning	H@K[
k:dunning _ amount	S>[6
k:dunning _ by	LMg9
k:dunning _ can	HI=c
k:dunning _ from	[J@Q
k:dunning _ send	eM>>
k:dunning _ we	aC;O
k:dunning _ year	@J]I
k:dunning _ you	VR[6
k:dunning amount	CWY=
k:dunning can	7@cE
k:dunning dated	fF4=
k:dunning dated send	eM>>
k:dunning free	EDa>
k:dunning insurance you	aFX7
k:dunning money	CG<g
k:dunning not	a?4]
k:dunning not we	aE@@
k:dunning premium	cF@?
k:dunning price	CMBa
k:dunning send	?[[8
k:dunning we	YE6a
k:dunning you	]C.]
k:ends _ amount	^ZU1
k:ends _ before	[La8
k:ends _ contract	LM?a
k:ends _ debit	iDP0
k:ends _ from	ZFV<
k:ends _ insurance	R]=D
k:ends _ itself	pH<6
k:ends _ money	AEe@
k:ends _ must	KKe<
k:ends _ not	2Z[C
k:ends _ owed	=HDb
k:ends _ paid	=HDb
k:ends _ pay	LBp5
k:ends _ please	R[>L
k:ends _ received	eOG:
k:ends _ rent	]NZ;
k:ends _ subscri	>Fj8
k:ends _ we	R;g:
k:ends _ you	=2p?
k:ends bill	;4iD
k:ends by	>X;a
k:ends can	KH>a
k:ends cancel	G5fI
k:ends cancel not	I;i9
k:ends contract	FG<f
k:ends dated	DICe
k:ends day	?FTU
k:ends debit	cOAB
k:ends debit itself	qKA-
k:ends debit not	<FLa
k:ends from	DI?e
k:ends if	NH2e
k:ends insurance	GECb
k:ends itself	]JU:
k:ends money	I7g@
k:ends money debit	gME9
k:ends month	Q?UN
k:ends must	MGb?
k:ends new	dG<>
k:ends not	6>t8
k:ends not debit	CFaH
k:ends pay	U:r,
k:ends pay we	JLe:
k:ends period	>BWV
k:ends please	3Co>
k:ends please pay	AJh=
k:ends premium	>aIK
k:ends premium not	K[=S
k:ends renew	1FiF
k:ends rent	eN??
k:ends subscri	Ig;9
k:ends subscri not	Ig;9
k:ends we not	DEf=
k:ends year	CFg?
k:ends you amount	TDa8
k:ends you can	aLHD
k:ends you from	PI[=
k:ends you insurance	R]=D
k:ends you new	FWa7
k:ends you not	JZ>X
k:ends you rent	_NF@
k:ends you subscri	>Fj8
k:ends you we	a<Z:
k:first:after	)GAs
k:first:already	M7=g
k:first:amount	>S%u
k:first:apply	F,T_
k:first:before	AZ2f
k:first:bill	BFDj
k:first:born	.:7w
k:first:by	FT%k
k:first:can	"FBv
k:first:cancel	2aLH
k:first:closed	1J,u
k:first:confirm	1aSG
k:first:contract	4M;j
k:first:cut	"NJf
k:first:dated	>E8m
k:first:day	@4?q
k:first:debit	B<Ik
k:first:deliver	?*Bq
k:first:discount	3NTR
k:first:dunning	H6.w
k:first:ends	);Jw
k:first:form	B>Dg
k:first:free	/XHW
k:first:from	6L1x
k:first:goeson	TO<X
k:first:guarantee	2bRN
k:first:if	:>Lp
k:first:instalment	;9Gl
k:first:insurance	7A>s
k:first:itself	V3BZ
k:first:lateby	<J:m
k:first:leave	B@QX
k:first:money	7G?w
k:first:month	354~
k:first:must	)4?v
k:first:new	F>%y
k:first:not	.RJg
k:first:notice	J=>e
k:first:offer	%a3T
k:first:owed	9;<|
k:first:paid	d6"X
k:first:pay	Q5=p
k:first:period	A=2w
k:first:permit	-JCm
k:first:please	4M/~
k:first:premium	LC&v
k:first:price	NJ0f
k:first:received	[;3[
k:first:refund	#^UO
k:first:renew	@N<e
k:first:rent	7:+~
k:first:send	9K@i
k:first:starts	"J@r
k:first:subscri	QE6d
k:first:tell	1L;u
k:first:thanks	?D"z
k:first:trial	,^GK
k:first:undefined	;I1z
k:first:unless	P6-o
k:first:visit	/JJg
k:first:want	3ALg
k:first:we	ID6r
k:first:week	<8-s
k:first:within	?T2j
k:first:year	%9Ft
k:first:you	EG=s
k:form	>8Za
k:form _ amount	AKbE
k:form _ bill	BKeA
k:form _ debit	:Ek:
k:form _ form	FIe@
k:form _ from	6K]V
k:form _ month	MLb:
k:form _ not	FCh@
k:form _ price	EKb?
k:form _ tell	^BW3
k:form _ year	[DY;
k:form apply	<FaS
k:form bill	_>GJ
k:form by	BI;f
k:form debit	>Fs+
k:form debit form	HKaD
k:form deliver	IMa@
k:form not	R@PS
k:form owed	UJ@[
k:form pay	aC]6
k:form send	@Hn9
k:form send we	KMa@
k:form send you	BLaB
k:form valid	H=QW
k:form we	>Gq0
k:form we not	NKf8
k:form within	LJ?a
k:form you	K<_E
k:form you amount	AKbE
k:form you tell	^BQ7
k:free	'XPW
k:free _ bill	NaFA
k:free _ day	LI;e
k:free _ money	E@p0
k:free _ owed	Gca0
k:free _ year	LJa@
k:free by day	LI<d
k:free money	JdC@
k:free not	HbX1
k:free not bill	NaFA
k:free trial	NKc=
k:free you	P>LZ
k:from _ already	DK4k
k:from _ amount	_EN<
k:from _ before	XA^;
k:from _ bill	)Br?
k:from _ can	XK9a
k:from _ contract	YG=Q
k:from _ dated	QEa@
k:from _ day	dECG
k:from _ debit	8BAl
k:from _ dunning	YG=Q
k:from _ ends	@LcI
k:from _ from	^HM=
k:from _ insurance	6=fM
k:from _ itself	=GaF
k:from _ lateby	:BaS
k:from _ money	p1S-
k:from _ month	<CaR
k:from _ new	:Eo9
k:from _ notice	gKF<
k:from _ pay	aIX2
k:from _ period	:FaK
k:from _ please	UCZ?
k:from _ premium	4Un2
k:from _ refund	iB<<
k:from _ send	aJ<P
k:from _ tell	SG:a
k:from _ we	FGe@
k:from _ year	1@m<
k:from _ you	U>l-
k:from after	SL>]
k:from already	<FFh
k:from amount	6JgJ
k:from bill	X0PQ
k:from bill year	9Dh;
k:from bill you	BFcB
k:from by	J8k8
k:from by we	EKa@
k:from debit	MD[=
k:from debit amount	TMQ<
k:from dunning	gG>>
k:from form	@KZN
k:from if	?LQ[
k:from instalment	XKg6
k:from insurance	_CR;
k:from lateby	6@aO
k:from money	a>8Q
k:from money amount	_HW6
k:from money pay	YKe7
k:from month	<@8l
k:from new	1Bt;
k:from new bill	3Gl@
k:from new ends	8MfF
k:from new period	;Lf;
k:from not	S]?M
k:from not notice	hKK8
k:from not pay	6X]C
k:from owed	JL>a
k:from pay	9Qj8
k:from pay you	9Di@
k:from period	<FeD
k:from please	IKo-
k:from please pay	CNaD
k:from premium	Q=_?
k:from received not	LJi6
k:from refund	cBM7
k:from refund you	gE:>
k:from rent	k<>8
k:from send	dC=D
k:from tell	FF<b
k:from we	B=[T
k:from we premium	6Gl<
k:from year new	IKd<
k:from you after	cMT7
k:from you can	[K?Z
k:from you contract	YG>P
k:from you day	bFGG
k:from you debit	>I;i
k:from you from	dH?<
k:from you insurance	8>hH
k:from you itself	?Hc@
k:from you lateby	:BaS
k:from you money	k;A;
k:from you new	7GjA
k:from you paid	VGY;
k:from you pay	nA9G
k:from you please	LCe4
k:from you refund	iB<<
k:from you send	aJ<P
k:from you tell	XJ@Y
k:from you we	MLe5
k:goeson	U@NT
k:goeson _ bill	BIAc
k:goeson _ can	K]?S
k:goeson _ goeson	?EG]
k:goeson _ if	MKaB
k:goeson _ itself	9Li?
k:goeson _ money	ZWP9
k:goeson _ not	OY/_
k:goeson _ owed	Z_9F
k:goeson _ paid	bGJ5
k:goeson _ pay	Q6YJ
k:goeson _ please	DHk7
k:goeson _ price	^G>L
k:goeson _ we	YD=[
k:goeson _ year	CEaG
k:goeson bill	<gG<
k:goeson by	QG<X
k:goeson debit	fCL1
k:goeson dunning	JI?a
k:goeson from	<H:i
k:goeson insurance	a@R8
k:goeson itself	DM@a
k:goeson lateby	[L6N
k:goeson money	aUP1
k:goeson money owed	Ia>D
k:goeson month	aI<K
k:goeson not	Q(oC
k:goeson not pay	A?eE
k:goeson not want	MOaA
k:goeson owed	89_P
k:goeson pay	KBn.
k:goeson pay you	CKbB
k:goeson please	UIW=
k:goeson received	>DfE
k:goeson we	L<UQ
k:goeson we money	ABj3
k:goeson year	?L=h
k:goeson you	Y9QM
k:goeson you money	F^N9
k:goeson you paid	[GR;
k:goeson you pay	N;OQ
k:goeson you we	aHL9
k:guarantee _ bill	HMZ<
k:guarantee _ can	KJd;
k:guarantee _ day	ONc=
k:guarantee _ debit	=SU<
k:guarantee _ from	CGCa
k:guarantee _ if	84jD
k:guarantee _ money	IeN-
k:guarantee _ not	BAEa
k:guarantee _ pay	X9X)
k:guarantee _ price	Ah6;
k:guarantee _ send	>JOZ
k:guarantee _ year	6GbP
k:guarantee amount	d<7P
k:guarantee bill	OPa0
k:guarantee cancel	LI_?
k:guarantee cut day	ONc=
k:guarantee debit	Ai=;
k:guarantee discount	Ea;I
k:guarantee free	?i<5
k:guarantee if	GDc@
k:guarantee insurance	:J_W
k:guarantee money	aMT3
k:guarantee month	<<<h
k:guarantee not	-aa&
k:guarantee not bill	6Na>
k:guarantee not can	KJd;
k:guarantee not debit	=SU<
k:guarantee not if	>6eG
k:guarantee not price	Fb<E
k:guarantee period	[?R:
k:guarantee year	2;/t
k:guarantee you	aSG:
k:guarantee you pay	^=N,
k:guarantee you send	>JOZ
k:if _ after	DGg>
k:if _ already	:Qg@
k:if _ amount	8@eK
k:if _ before	@YOL
k:if _ bill	<BYS
k:if _ by	@FUU
k:if _ can	IJ6i
k:if _ cut	KL>b
k:if _ dated	AJAd
k:if _ debit	<Aw1
k:if _ dunning	SJ=^
k:if _ ends	ZGa7
k:if _ goeson	M;g@
k:if _ guarantee	bD;J
k:if _ instalment	<B_L
k:if _ itself	<H^Q
k:if _ lateby	@FaF
k:if _ leave	ZL9W
k:if _ month	OD4k
k:if _ must	@KPW
k:if _ new	UI]7
k:if _ not	BM2r
k:if _ owed	HAEc
k:if _ paid	.<W]
k:if _ pay	,@fP
k:if _ period	KM@a
k:if _ please	SH@_
k:if _ premium	K>_B
k:if _ refund	MBj+
k:if _ subscri	7GaQ
k:if _ tell	D;=h
k:if _ we	I@ZO
k:if _ within	ML?a
k:if already day	[K@T
k:if already debit	<LeC
k:if already not	I^6]
k:if already paid	1B_N
k:if already pay	EDn2
k:if already you	a?NI
k:if amount	M9O[
k:if amount you	X@XB
k:if apply	=CVQ
k:if before	::_N
k:if bill	,:}8
k:if bill already	AEd;
k:if bill debit	8MgH
k:if by	>D9n
k:if by day	NO=c
k:if can	9BO^
k:if cancel	6<aN
k:if cancel after	KLb>
k:if confirm	H6eC
k:if cut	A^K>
k:if cut you	DPY;
k:if debit	e=FF
k:if debit day	7NgG
k:if debit money	cM?@
k:if debit not	AKaI
k:if debit pay	OOg9
k:if debit we	ZM@U
k:if debit you	aECJ
k:if discount	a?a4
k:if discount you	cFF>
k:if dunning	aH9L
k:if ends	aJ>O
k:if from	SFX@
k:if goeson	?LAc
k:if lateby	gEB>
k:if lateby day	^MR8
k:if money already	WJc7
k:if month	o@'N
k:if month you	aLHA
k:if must we	NNb?
k:if not	>T+s
k:if not by	EKFa
k:if not paid	LM<e
k:if not pay	58Bf
k:if not received	Ha:R
k:if not we	HE@b
k:if owed you	gJ?9
k:if paid	9FFc
k:if paid after	GIaC
k:if paid before	JKAa
k:if paid by	HM@a
k:if pay	"HlO
k:if pay by	ILaB
k:if pay you	3/jD
k:if period	DDaB
k:if premium	>DJa
k:if received	?8Ka
k:if received pay	I@NW
k:if refund	A=K^
k:if renew	WB9Z
k:if renew if	cNCA
k:if renew you	DIc@
k:if send	BD{"
k:if unless	YL[:
k:if want	O4ZK
k:if want you	G5fD
k:if we	@C6o
k:if within	IFc?
k:if within day	MMb>
k:if year	I<Ha
k:if year from	bM@A
k:if you already	1;aS
k:if you amount	EAaF
k:if you bill	@MUN
k:if you by	KM=c
k:if you can	KM=d
k:if you day	aKT?
k:if you debit	ICc>
k:if you ends	CLaE
k:if you instalment	=BeC
k:if you insurance	GJaD
k:if you paid	>:RX
k:if you pay	/MeG
k:if you please	KJ<e
k:if you refund	MBj+
k:if you renew	_OS=
k:if you subscri	:M[S
k:if you we	?JI^
k:instalment	G>YW
k:instalment _ after	qC76
k:instalment _ amount	G@aF
k:instalment _ before	HKaC
k:instalment _ by	TaM<
k:instalment _ can	KMe:
k:instalment _ debit	nI<1
k:instalment _ from	HHg7
k:instalment _ if	UCe3
k:instalment _ itself	hK;A
k:instalment _ money	EEEb
k:instalment _ new	dK<?
k:instalment _ not	KE:f
k:instalment _ paid	CaAO
k:instalment _ pay	P>m/
k:instalment _ premium	<J_K
k:instalment _ year	?JSY
k:instalment _ you	jB[/
k:instalment already	->iG
k:instalment already ends	JDaB
k:instalment amount	@CaH
k:instalment amount you	RM?Y
k:instalment apply	E;^J
k:instalment bill	Y=>V
k:instalment by	aI]9
k:instalment can	4FMg
k:instalment cancel	:Zp'
k:instalment cancel amount	K@b@
k:instalment day	aG4K
k:instalment debit	lGQ,
k:instalment debit itself	eL?>
k:instalment debit month	fND:
k:instalment debit you	gM;D
k:instalment ends	p9I/
k:instalment from	pM?6
k:instalment from you	oN>4
k:instalment goeson	BBbF
k:instalment if	=F[P
k:instalment if pay	<Li5
k:instalment leave	UN^<
k:instalment money	C;Jc
k:instalment money by	FNAd
k:instalment money month	=NFe
k:instalment money owed	TM=Y
k:instalment money pay	bIIE
k:instalment month	QL<a
k:instalment new	?O[U
k:instalment not from	?Kd<
k:instalment not paid	Jb9S
k:instalment not you	>EWS
k:instalment notice	:a;F
k:instalment owed	I@@c
k:instalment owed instalment	HKa?
k:instalment pay	0=q>
k:instalment pay you	GNk6
k:instalment please	@D]K
k:instalment please pay	ADj:
k:instalment premium	DD<g
k:instalment received	#?q>
k:instalment received money	?IJX
k:instalment received pay	?NbB
k:instalment we	eG4M
k:instalment year	?Cj9
k:instalment you	W=XA
k:instalment you new	dK<?
k:instalment you pay	TH>W
k:instalment you we	bK[/
k:insurance	O?Ha
k:insurance _ already	XF]1
k:insurance _ amount	_EY/
k:insurance _ by	3Jq4
k:insurance _ contract	?HaK
k:insurance _ debit	iFQ%
k:insurance _ ends	>LBd
k:insurance _ from	Jd=?
k:insurance _ if	BEbG
k:insurance _ insurance	aFX;
k:insurance _ itself	@MBa
k:insurance _ money	6ChD
k:insurance _ must	Q[;V
k:insurance _ not	i*Y3
k:insurance _ owed	VAb8
k:insurance _ pay	[TM;
k:insurance _ please	LNp0
k:insurance _ premium	Gl<7
k:insurance _ refund	2EmB
k:insurance _ renew	:K9k
k:insurance _ tell	=GbK
k:insurance _ we	g>6K
k:insurance _ you	Z?X@
k:insurance already	UF5a
k:insurance already we	YK;T
k:insurance amount	[@NI
k:insurance amount you	]EK@
k:insurance apply premium	Ma=F
k:insurance before	@8dL
k:insurance bill	iNQ"
k:insurance bill you	8@fM
k:insurance by	h=S5
k:insurance by pay	cJI;
k:insurance by you	WH]8
k:insurance can refund	LN^>
k:insurance cancel	=]^4
k:insurance cancel from	Kd=>
k:insurance cancel if	NMc=
k:insurance cancel pay	KDo+
k:insurance cancel premium	E_I6
k:insurance dated	@Z_8
k:insurance debit	?KMa
k:insurance ends	:EMa
k:insurance from	2^NR
k:insurance goeson	aNEH
k:insurance if renew	<K:i
k:insurance itself	5FFh
k:insurance leave	=MCd
k:insurance money	G?x#
k:insurance money debit	[HT6
k:insurance money please	LNp0
k:insurance money you	YHZ-
k:insurance not owed	EBbH
k:insurance not you	?HAc
k:insurance owed money	HOd=
k:insurance paid amount	aKS0
k:insurance paid by	?Nc?
k:insurance paid money	6KbB
k:insurance pay	a9Z2
k:insurance pay already	YGN?
k:insurance pay not	QIV?
k:insurance pay we	^C:N
k:insurance pay you	VGX1
k:insurance please	IKa?
k:insurance please pay	IKa?
k:insurance premium	M_1K
k:insurance premium pay	Sd92
k:insurance price	YB:T
k:insurance refund	5@Hc
k:insurance renew	<F7n
k:insurance tell	IN<d
k:insurance we paid	AOh8
k:insurance we pay	aHDC
k:insurance year	R?FY
k:insurance you	P<MW
k:insurance you debit	RLa<
k:insurance you insurance	aJ<G
k:insurance you not	a<ID
k:insurance you refund	3FeJ
k:itself	a=PK
k:itself _ amount	JMj7
k:itself _ before	DI=c
k:itself _ bill	_EK<
k:itself _ by	;MWV
k:itself _ debit	bKAA
k:itself _ ends	UN>Z
k:itself _ from	UNP?
k:itself _ money	=Hm<
k:itself _ paid	AKg8
k:itself _ permit	jM8=
k:itself _ send	]IX2
k:itself _ tell	bM>F
k:itself _ we	:@Ha
k:itself _ year	FLaE
k:itself bill	AHb=
k:itself can	CNd?
k:itself debit amount	<Mm9
k:itself debit money	4Iq3
k:itself debit not	dJ@<
k:itself debit we	<@Ca
k:itself ends	cF<?
k:itself insurance	DM>b
k:itself money	TBj1
k:itself must	DJf9
k:itself not	:0jO
k:itself not pay	eD:B
k:itself not you	?GH]
k:itself owed	aMT;
k:itself paid	iJ8>
k:itself pay	QAn#
k:itself pay bill	<Ig@
k:itself pay permit	jM8=
k:itself please	aFM5
k:itself renew	aD5L
k:itself tell	eK5G
k:last:after	=F0x
k:last:already	9?=w
k:last:amount	:S6j
k:last:apply	IJ?a
k:last:before	@6=z
k:last:bill	3S6r
k:last:born	16<u
k:last:by	<F?p
k:last:can	<R1o
k:last:cancel	0Y,l
k:last:closed	'MKb
k:last:confirm	_>GN
k:last:contract	=9:t
k:last:cut	M/.t
k:last:dated	9K<p
k:last:day	?8Dp
k:last:debit	XD3d
k:last:deliver	L:5k
k:last:discount	E0Dm
k:last:dunning	.1Xd
k:last:ends	AN4l
k:last:form	9>Ji
k:last:free	&T;g
k:last:from	M?/p
k:last:goeson	BK@e
k:last:guarantee	C=Di
k:last:if	/N=q
k:last:instalment	0?Au
k:last:insurance	B<,z
k:last:itself	W6;a
k:last:lateby	U2+l
k:last:leave	42Gv
k:last:money	6Ia]
k:last:month	O>2o
k:last:must	NG4j
k:last:new	+S(w
k:last:not	/O=x
k:last:notice	C/Dm
k:last:offer	B['T
k:last:owed	1FOi
k:last:paid	M5Fa
k:last:pay	JF@g
k:last:period	A8=r
k:last:permit	F;1l
k:last:please	@UB^
k:last:premium	%J@w
k:last:price	2VCa
k:last:received	E+9s
k:last:refund	GE-t
k:last:renew	OJ5a
k:last:rent	D6Eo
k:last:send	:T;g
k:last:starts	,I4u
k:last:subscri	76&~
k:last:tell	E@<n
k:last:thanks	K6La
k:last:trial	%i"R
k:last:undefined	;I1z
k:last:unless	;AQ[
k:last:valid	LZ9R
k:last:visit	=:)|
k:last:want	13Hk
k:last:we	AS2m
k:last:week	&77{
k:last:within	%*Ri
k:last:year	A84}
k:last:you	FD9v
k:lateby	F@Kb
k:lateby _ amount	ZBb6
k:lateby _ before	B@SU
k:lateby _ bill	a@V=
k:lateby _ by	DJaC
k:lateby _ closed	EFm5
k:lateby _ day	EGe=
k:lateby _ ends	<I=k
k:lateby _ from	Y>HT
k:lateby _ if	TG9a
k:lateby _ money	9:|,
k:lateby _ not	@]QF
k:lateby _ owed	M@f:
k:lateby _ paid	JOe<
k:lateby _ pay	=>^T
k:lateby _ period	]FL@
k:lateby _ received	,F_N
k:lateby _ rent	HHo/
k:lateby _ tell	FE?d
k:lateby _ we	Vi.<
k:lateby _ you	]R-[
k:lateby amount	C;cD
k:lateby bill	U+i8
k:lateby bill money	9?j;
k:lateby by	BK=g
k:lateby dated	<G<n
k:lateby dated pay	IKCa
k:lateby day before	MOb>
k:lateby day pay	?F6m
k:lateby day you	aIX3
k:lateby ends	@Gk5
k:lateby money	?e<I
k:lateby money you	?]GJ
k:lateby month	ADhC
k:lateby month cancel	NMc=
k:lateby month from	FMaB
k:lateby month rent	IHj5
k:lateby owed	V_+P
k:lateby owed before	GE?b
k:lateby owed send	LOg8
k:lateby pay	%7Pg
k:lateby pay closed	EIk6
k:lateby pay day	MOAa
k:lateby pay money	0Fx+
k:lateby pay received	2GaI
k:lateby pay we	^L@I
k:lateby period	HDj<
k:lateby period pay	EBn2
k:lateby please	MKb>
k:lateby premium	PN[;
k:lateby received	5GVX
k:lateby rent	9@o5
k:lateby tell	>:/q
k:lateby visit	<f?<
k:lateby we	ZX2M
k:lateby we you	aNFB
k:lateby within	HHc=
k:lateby year	<@Q_
k:lateby you	Y6CW
k:lateby you amount	IEaA
k:lateby you bill	]@[3
k:leave	N<RV
k:leave _ bill	_GO>
k:leave _ by	eG]4
k:leave _ day	DKa@
k:leave _ form	0GkD
k:leave _ not	<A<i
k:leave _ pay	8Du1
k:leave _ you	UAa8
k:leave form	eEAA
k:leave from	jGU,
k:leave from you	bLI<
k:leave money	1AbN
k:leave money pay	LHg6
k:leave money you	7I_M
k:leave not	,GgS
k:leave not form	0GkD
k:leave pay	Fh1Q
k:leave premium	<Bi9
k:leave tell	GJ@a
k:leave we	9;h@
k:leave you	F?VV
k:money _ already	[H@K
k:money _ amount	[8QJ
k:money _ apply	XKa<
k:money _ before	;FGe
k:money _ bill	X?e1
k:money _ by	PH?b
k:money _ can	^EZ<
k:money _ debit	gIO7
k:money _ discount	KIa>
k:money _ dunning	dd92
k:money _ ends	dR1B
k:money _ form	ELCa
k:money _ from	cCU6
k:money _ goeson	9JSX
k:money _ insurance	E>Bd
k:money _ itself	aNB@
k:money _ lateby	IHEa
k:money _ money	EFeE
k:money _ month	cBK>
k:money _ must	AJm9
k:money _ new	m>a&
k:money _ not	C^=Z
k:money _ paid	HT/k
k:money _ permit	_H:G
k:money _ please	?;lE
k:money _ received	=D9m
k:money _ refund	YMU>
k:money _ renew	aMK@
k:money _ send	NQd<
k:money _ tell	nA3@
k:money _ thanks	;NcF
k:money _ you	aKFE
k:money after	TB_:
k:money already	k4^(
k:money already amount	?<hD
k:money already money	DDaG
k:money already month	QIb2
k:money already paid	>MCb
k:money already you	kN<:
k:money amount	?>Oe
k:money amount after	:Mc@
k:money amount money	X=UC
k:money amount must	MM_@
k:money amount owed	TX'a
k:money amount pay	7FVV
k:money apply	7@gG
k:money apply amount	HI_@
k:money before	R;XI
k:money bill	6UUT
k:money bill money	Cc9B
k:money by owed	fMD<
k:money by we	FJb@
k:money can	ZE8a
k:money cancel	=8^Q
k:money closed	<AWR
k:money dated	DLDd
k:money debit	aK(R
k:money debit ends	mH@1
k:money debit money	9G]Z
k:money debit month	aLDC
k:money debit not	TG;Q
k:money debit refund	IU]:
k:money deliver	=G8m
k:money deliver money	DM>c
k:money discount	=HYV
k:money dunning	AIBb
k:money ends	]A9R
k:money ends you	lI?7
k:money form	BNNa
k:money from	gBD@
k:money from we	cH>?
k:money from you	ZF>O
k:money goeson	@I<f
k:money if	dC.Y
k:money if not	LE@c
k:money if pay	DK>c
k:money if you	aJ:R
k:money insurance	I@9i
k:money insurance bill	aCEA
k:money lateby	:G>l
k:money lateby money	GJBc
k:money lateby pay	GMCa
k:money leave	kCQ4
k:money leave money	CFaD
k:money leave you	kH<<
k:money month	oOQ-
k:money month lateby	@NFc
k:money month money	aNCD
k:money month not	>aFB
k:money month pay	>MaJ
k:money month you	TM_7
k:money new	H2ZX
k:money new debit	aMCA
k:money not	"tHG
k:money not amount	@FG^
k:money not debit	8OZL
k:money not dunning	LfC9
k:money not from	>Jd@
k:money not if	KaBE
k:money not owed	J_?K
k:money not paid	DZ+f
k:money not pay	2V^@
k:money not you	-_f0
k:money owed	>HYU
k:money owed amount	HNAa
k:money owed by	FK4p
k:money owed debit	Ta<@
k:money paid	CI9l
k:money paid money	AOGc
k:money paid pay	aNI>
k:money pay amount	JNd<
k:money pay by	9FVS
k:money pay lateby	JNCa
k:money pay not	Fa:O
k:money pay received	CK?b
k:money pay we	9IaG
k:money pay you	=ERX
k:money period	@JL[
k:money permit	^G=M
k:money permit you	cL?A
k:money please	6Y[J
k:money please send	GGk5
k:money please you	:]WD
k:money premium	=8fF
k:money premium apply	LMa@
k:money premium money	C=v*
k:money price	PI>a
k:money received	.CSb
k:money received thanks	;Nf?
k:money received you	>IaM
k:money refund	^:FL
k:money rent	-An9
k:money rent money	9Bl7
k:money send after	HNd=
k:money send owed	2JaG
k:money starts	8MGg
k:money subscri	>GAj
k:money tell	aL5J
k:money thanks	VCd5
k:money thanks you	?KCh
k:money visit	<@>h
k:money we	[b7@
k:money we by	HLCd
k:money we from	bF<D
k:money we not	=HfC
k:money we owed	MLaC
k:money we send	EZQ?
k:money we you	gE>H
k:money week	^HX:
k:money week by	fL=<
k:money within	HIAb
k:money year	fDN=
k:money year debit	jI:8
k:money year you	[NV6
k:money you	eAT=
k:money you amount	mE45
k:money you before	@ETS
k:money you bill	6Hn9
k:money you debit	b>V6
k:money you from	tN;0
k:money you if	]F>O
k:money you insurance	>M;g
k:money you money	2DIg
k:money you month	bL@?
k:money you must	ALj:
k:money you new	TCh1
k:money you not	Da;a
k:money you paid	aK;O
k:money you pay	F?g=
k:money you permit	gIB9
k:money you please	C=j=
k:money you tell	gB9G
k:money you we	aKEH
k:month	Q>Dh
k:month _ already	@HaM
k:month _ amount	^EQ;
k:month _ before	aD:J
k:month _ can	FJ=d
k:month _ cancel	LM=c
k:month _ contract	NO?a
k:month _ day	TM:b
k:month _ from	YJc4
k:month _ month	TI=X
k:month _ not	S@YG
k:month _ owed	?EfB
k:month _ pay	S>b=
k:month after	IG?e
k:month before	ID>c
k:month bill	4C[U
k:month by	<KOd
k:month by owed	CNbC
k:month closed	F3Nb
k:month ends	HA0n
k:month from you	OJd:
k:month guarantee	Z>SE
k:month if not	NN?_
k:month instalment	WI<[
k:month itself	dKW'
k:month lateby	bE8D
k:month money	>7^Q
k:month money pay	WJe8
k:month money we	OMX<
k:month new	eK<C
k:month not	WK@X
k:month not debit	:GM]
k:month not pay	dFGC
k:month not you	Ua:B
k:month notice	=GPY
k:month owed	a@DO
k:month pay	2BiL
k:month pay debit	RLZ4
k:month pay money	CJ8f
k:month please pay	AMdE
k:month price	?D>h
k:month rent	QHh2
k:month send	R@A_
k:month subscri	;K]R
k:month tell	SI<Z
k:month we	]S?E
k:month we before	cF@@
k:month within	HFa?
k:month you amount	AOe<
k:month you bill	XHU>
k:month you form	^LH>
k:month you owed	HNaA
k:month you pay	IMaC
k:must _ before	FIg>
k:must _ bill	?EZQ
k:must _ by	=IQa
k:must _ debit	iF<;
k:must _ ends	LOf6
k:must _ instalment	KKf:
k:must _ money	@;gD
k:must _ not	d88_
k:must _ owed	WLZ@
k:must _ paid	>IVT
k:must _ please	BJc?
k:must _ premium	GAh:
k:must _ we	]G]8
k:must _ week	JLe=
k:must _ within	MJ?b
k:must _ year	9?[N
k:must _ you	9LVV
k:must amount pay	DLc>
k:must before not	^@Y4
k:must by	@E4q
k:must lateby	UJ@S
k:must money	J9L[
k:must not	]f2=
k:must not by	HK_@
k:must not paid	BLaB
k:must not pay	cT?7
k:must paid	=Hi?
k:must paid by	@J-v
k:must pay	JAcF
k:must pay bill	@Hj4
k:must pay by	@Ki;
k:must pay money	A:z*
k:must pay not	h:8M
k:must pay owed	XM>X
k:must pay you	7TTQ
k:must received	IKFa
k:must refund	C@WQ
k:must tell	^EY=
k:must tell we	_MY:
k:must tell within	NK@a
k:must unless	BKd>
k:must unless please	CKd>
k:must we	5AHf
k:must within	BAaE
k:must within week	KLf:
k:must you	9=Z[
k:must you before	NMaB
k:must you bill	JJ@^
k:must you pay	EDaG
k:must you premium	JFaA
k:new _ already	i?8E
k:new _ bill	<WW@
k:new _ can	@RE_
k:new _ debit	fDa*
k:new _ ends	eG<B
k:new _ from	H?TW
k:new _ goeson	;GXX
k:new _ if	JBl7
k:new _ instalment	UK=Y
k:new _ leave	lLG4
k:new _ money	V5WJ
k:new _ month	8D_I
k:new _ not	8i<H
k:new _ owed	L6YP
k:new _ pay	QRi.
k:new _ please	=]FS
k:new _ starts	eHG;
k:new _ tell	@AQY
k:new _ year	KGh9
k:new amount	I+nA
k:new amount money	:4k>
k:new amount pay	=;m7
k:new before	KKa=
k:new bill	Fab*
k:new bill if	OEa>
k:new bill not	Fj6:
k:new bill you	2WdF
k:new dated	69dE
k:new debit	~=("
k:new debit money	eNG:
k:new ends	aD^:
k:new from	JFd;
k:new goeson	@CDa
k:new if	QB:]
k:new instalment	X>YE
k:new instalment money	UK:X
k:new instalment not	EJb>
k:new instalment pay	>JaH
k:new money	a+QG
k:new money leave	dLJ<
k:new month	.DX]
k:new not	2NUW
k:new not pay	9_[;
k:new owed	]@a1
k:new owed starts	]JK>
k:new pay	<3Nd
k:new pay owed	BI@b
k:new period	6GaQ
k:new permit	6GCj
k:new premium	_>T=
k:new premium debit	QJY<
k:new price	b?9G
k:new price from	<D?g
k:new refund	dA>A
k:new renew	cM@?
k:new tell	JDaA
k:new visit	2V:c
k:new visit you	=BBd
k:new we	>[DY
k:new year	<?Ej
k:new year money	NL@_
k:not	8XZS
k:not _ already	*GdK
k:not _ amount	cAY6
k:not _ before	J2aN
k:not _ bill	6P^G
k:not _ by	";bW
k:not _ can	@;fH
k:not _ cancel	C3fM
k:not _ cut	BI<e
k:not _ dated	<?dB
k:not _ day	I?YO
k:not _ debit	T*c@
k:not _ discount	CAgB
k:not _ dunning	=EQV
k:not _ ends	WaDC
k:not _ from	6DcU
k:not _ goeson	FHb@
k:not _ guarantee	+jH8
k:not _ if	I:YT
k:not _ instalment	TWi%
k:not _ insurance	P7j/
k:not _ itself	a7ES
k:not _ lateby	16kC
k:not _ money	FHaG
k:not _ month	:;kB
k:not _ must	RdE8
k:not _ new	/bJT
k:not _ not	QP=X
k:not _ notice	Qb>D
k:not _ owed	CaNC
k:not _ paid	6=]S
k:not _ pay	L[Z4
k:not _ period	3EfF
k:not _ permit	3BeY
k:not _ please	2Gw7
k:not _ premium	/2~,
k:not _ price	A[b+
k:not _ received	?8Ge
k:not _ refund	F6Gb
k:not _ renew	?>Db
k:not _ rent	4=jB
k:not _ starts	MGg5
k:not _ subscri	A9kB
k:not _ tell	FQ<c
k:not _ valid	A8aS
k:not _ visit	NcH;
k:not _ within	:An:
k:not _ year	>W^>
k:not _ you	=LjB
k:not after	c?CJ
k:not amount	GfN<
k:not amount debit	jG6D
k:not amount owed	Fk<5
k:not amount pay	]UH:
k:not amount you	7;_P
k:not apply	W^2M
k:not apply money	a=e3
k:not apply pay	Dm6?
k:not before	H>OY
k:not before we	ECf>
k:not before you	WXU*
k:not bill	1tR-
k:not bill already	68kA
k:not bill not	KC:_
k:not bill pay	<P_@
k:not bill we	FFa@
k:not bill year	2Cp3
k:not bill you	aaG.
k:not by	3.aY
k:not by day	JNa@
k:not by pay	JBe;
k:not by we	HGBb
k:not by you	JDl8
k:not can	(0a[
k:not can cancel	H8k9
k:not cancel	A"nV
k:not cancel money	NHc>
k:not cancel owed	MEa@
k:not cancel premium	MFg7
k:not closed	Hk1O
k:not confirm	@@dH
k:not contract	3jO=
k:not contract cancel	LaBK
k:not contract not	La;W
k:not cut	R5SP
k:not cut not	F=SV
k:not cut pay	FBj4
k:not dated	AY?V
k:not day	@BOa
k:not debit	"U~:
k:not debit amount	AHe@
k:not debit before	MMt-
k:not debit bill	=>R[
k:not debit can	GJk5
k:not debit guarantee	Gm6-
k:not debit itself	U=IV
k:not debit money	=?^Y
k:not debit not	=XRD
k:not debit pay	;7M^
k:not debit please	ECbF
k:not debit tell	9?kH
k:not debit we	<IaO
k:not debit you	5VaE
k:not deliver	H_?F
k:not discount	A=eH
k:not dunning	EZ9O
k:not ends	3;Bm
k:not form	87V]
k:not form bill	?EcF
k:not form valid	H=QW
k:not form we	LJg8
k:not free	LF@]
k:not from	B6hB
k:not from new	<Ik6
k:not from pay	9?^Q
k:not from please	HMk3
k:not from you	:@gC
k:not goeson bill	INW@
k:not goeson debit	bL=O
k:not goeson dunning	JI?a
k:not goeson money	Gd==
k:not goeson you	7TTP
k:not guarantee	-=gL
k:not guarantee you	AId;
k:not if	)^UL
k:not if already	DaU8
k:not if bill	MBaA
k:not if cancel	G:q*
k:not if debit	27_[
k:not if discount	CAgB
k:not if must	LYZ:
k:not if not	=W[9
k:not if pay	<aKE
k:not if refund	K>Bb
k:not if you	5iBO
k:not instalment	71q9
k:not instalment pay	:>o5
k:not insurance	"HmD
k:not insurance by	0DgD
k:not insurance pay	?Fm4
k:not itself	"7aa
k:not itself debit	+DhQ
k:not lateby	?L]I
k:not lateby rent	C@d>
k:not leave	>ABb
k:not money	1ao.
k:not money pay	D9eE
k:not money you	S=e3
k:not month	9?VX
k:not must	fX7@
k:not must before	aI@C
k:not must not	OaJ>
k:not must pay	dX;B
k:not must tell	fMA9
k:not must we	LF@Z
k:not new	78Lc
k:not notice	a3P_
k:not owed	I~/6
k:not owed dated	DIm2
k:not owed pay	YX<M
k:not owed please	IMd<
k:not owed you	TG9_
k:not paid	"<{H
k:not paid by	HJ7k
k:not paid not	GF?a
k:not paid we	EBaA
k:not paid you	=H?d
k:not pay	im5,
k:not pay amount	m=BC
k:not pay before	?=UW
k:not pay by	.8gI
k:not pay day	EIaB
k:not pay debit	~4%*
k:not pay from	/HmI
k:not pay if	N<:c
k:not pay instalment	AGf9
k:not pay itself	eH<E
k:not pay lateby	:>l8
k:not pay money	;;Pa
k:not pay month	=>jA
k:not pay must	[_4F
k:not pay not	V@3f
k:not pay owed	X^@G
k:not pay please	ALaE
k:not pay premium	IHa@
k:not pay rent	9HbF
k:not pay we	hE>L
k:not pay within	CEj8
k:not please	89hN
k:not please pay	9B~"
k:not please send	KLg8
k:not premium	3x*C
k:not premium owed	Gp5-
k:not premium you	<CfB
k:not price	QhL1
k:not price before	[=[5
k:not received	)McL
k:not received amount	GMd<
k:not received month	KLi6
k:not received new	Hc>?
k:not received pay	G?JZ
k:not received you	1;]O
k:not refund	A&Yd
k:not refund cancel	H=l)
k:not refund you	HCd<
k:not renew	F@RO
k:not renew by	=IUS
k:not renew you	?LbC
k:not rent	R=a1
k:not send	X1WP
k:not send not	?8p/
k:not send owed	DIc?
k:not send pay	iG/U
k:not send we	bKC;
k:not send you	]:c+
k:not subscri	G9dO
k:not subscri you	J@dB
k:not tell	G,]Y
k:not tell if	@:^W
k:not tell you	IHg9
k:not valid bill	Ik6=
k:not valid leave	GGa>
k:not valid pay	]b9*
k:not valid you	B_<S
k:not visit	OUY=
k:not visit money	HDd<
k:not want you	LMg;
k:not we	<QOZ
k:not we bill	AdR3
k:not we money	>Dg=
k:not we must	McH3
k:not we not	9Z@U
k:not we pay	?:^O
k:not we send	UE?a
k:not we tell	L^<J
k:not we you	K6aG
k:not within	C>Db
k:not year	M^=U
k:not year bill	=kF5
k:not year we	;Hk7
k:not you amount	P?a>
k:not you before	=>ZN
k:not you bill	B5a[
k:not you cancel	ME?b
k:not you cut	CK>c
k:not you day	CIi9
k:not you debit	ACbH
k:not you ends	Df;G
k:not you instalment	EBl5
k:not you insurance	^7T<
k:not you money	_X;O
k:not you must	E=n:
k:not you new	>AM]
k:not you owed	;8WW
k:not you pay	Q^R.
k:not you permit	<H^V
k:not you please	<DdJ
k:not you premium	38z2
k:not you tell	<[PR
k:not you we	aRR5
k:not you within	<Gi6
k:not you year	Ka7P
k:notice	@EEe
k:notice _ amount	JEaG
k:notice _ bill	8CeD
k:notice _ insurance	IJBa
k:notice _ money	fE9<
k:notice _ not	HS:^
k:notice _ pay	C^?K
k:notice _ year	JMaA
k:notice by	?e[6
k:notice cancel	J[1a
k:notice debit	c<P3
k:notice month	CG9g
k:notice not	BX;U
k:notice owed	@Oc>
k:notice tell	GJ@c
k:notice we	LNb>
k:notice year	AaFC
k:notice you	?VPS
k:notice you insurance	IJBa
k:notice you pay	C_@G
k:offer	1bCN
k:offer not	EbB<
k:offer pay	5@n3
k:offer price	B]@M
k:offer you	C[9P
k:owed _ after	RLd=
k:owed _ amount	P9PX
k:owed _ bill	M,aV
k:owed _ by	7GSY
k:owed _ can	IF;f
k:owed _ cancel	KHAa
k:owed _ cut	=>k9
k:owed _ dated	aD[;
k:owed _ dunning	aM<P
k:owed _ form	8Jj>
k:owed _ from	cJ9P
k:owed _ goeson	J@_E
k:owed _ if	K_L<
k:owed _ instalment	:M[U
k:owed _ insurance	E?k6
k:owed _ lateby	ELc?
k:owed _ money	W3XH
k:owed _ owed	NEaA
k:owed _ pay	ZO8Y
k:owed _ refund	Z>Z1
k:owed _ send	X[;E
k:owed _ tell	>Kj?
k:owed _ thanks	?IN^
k:owed _ year	V>_?
k:owed already	UK?[
k:owed amount	C<UY
k:owed amount money	_(TE
k:owed amount pay	@N?d
k:owed before	>?M]
k:owed bill	()nN
k:owed bill money	=C_H
k:owed by	=D[T
k:owed by day	JMaA
k:owed by money	LM9h
k:owed can	P7b@
k:owed cancel	7=kC
k:owed cancel by	MNd>
k:owed cancel owed	LHj0
k:owed cancel please	DFdD
k:owed dated	bGEJ
k:owed dated not	?I^G
k:owed day	DG>f
k:owed debit	UEg"
k:owed debit you	VNS?
k:owed discount	;Ir0
k:owed discount money	>Ko5
k:owed discount you	FLb>
k:owed ends	a8RC
k:owed form	EMbB
k:owed free	EB=d
k:owed goeson	N8f9
k:owed guarantee	CMaD
k:owed if	O9aI
k:owed instalment	R?ZG
k:owed insurance	dIa4
k:owed insurance money	HMp0
k:owed itself	nG78
k:owed money	O:WO
k:owed money by	@L]H
k:owed money must	HNaA
k:owed money owed	EK8i
k:owed money paid	aNJ>
k:owed money pay	FNCa
k:owed money refund	UHW:
k:owed money send	aMCD
k:owed month	[J?Y
k:owed new	bI8G
k:owed not	YY;P
k:owed not ends	MIaE
k:owed not goeson	J@_E
k:owed not must	aLAA
k:owed not pay	kT:0
k:owed not year	LLa=
k:owed not you	EZU7
k:owed notice	GG@a
k:owed paid	@Af<
k:owed pay	]9PH
k:owed pay money	pH)Y
k:owed pay we	@OaE
k:owed please	^ES?
k:owed please not	jD9;
k:owed please you	IMd<
k:owed premium	M:_I
k:owed premium money	=EXP
k:owed price	>C_H
k:owed received	ANFa
k:owed refund	EFk9
k:owed refund debit	HNaA
k:owed rent	@HaE
k:owed send owed	AKn.
k:owed starts bill	aJ@D
k:owed tell	:Lq3
k:owed tell we	GLm2
k:owed unless	<McD
k:owed visit	EDa<
k:owed we	EX@Y
k:owed we amount	:Oh>
k:owed we bill	E7dM
k:owed we money	EF9g
k:owed we not	D:VV
k:owed we pay	<PcH
k:owed we please	TJ:c
k:owed week	KMa?
k:owed within	JI8h
k:owed year	A=;l
k:owed you	cY9D
k:owed you amount	d;6Y
k:owed you debit	BaR7
k:owed you from	aICJ
k:owed you insurance	>@cC
k:owed you money	4H[S
k:owed you tell	AMaI
k:owed you we	_U?=
k:owed you year	Y>YA
k:paid	f5JK
k:paid _ already	aNBG
k:paid _ bill	@KaE
k:paid _ by	_M;I
k:paid _ can	aJ[9
k:paid _ day	=aT:
k:paid _ dunning	;LYT
k:paid _ goeson	@M_H
k:paid _ money	<IZU
k:paid _ must	>Ii8
k:paid _ not	l:0L
k:paid _ owed	W=_6
k:paid _ pay	MDn/
k:paid _ permit	bLH=
k:paid _ please	c;T=
k:paid _ refund	hKP9
k:paid _ subscri	aKS<
k:paid _ tell	@BGa
k:paid _ thanks	IM;e
k:paid _ unless	[J>W
k:paid _ year	YC<a
k:paid _ you	H>{/
k:paid after	?H]I
k:paid already	V=MJ
k:paid amount	YIa3
k:paid amount money	HO@a
k:paid amount you	IMd8
k:paid bill	H6iD
k:paid bill please	HCaI
k:paid bill you	OL[?
k:paid by	g@AH
k:paid by day	IJd=
k:paid by permit	bLH=
k:paid can	H@eC
k:paid can you	H@eC
k:paid cut	_@a/
k:paid debit	pD0?
k:paid debit already	aNBG
k:paid debit you	QMZ<
k:paid dunning	?J_F
k:paid from	m5U'
k:paid from you	9Mn8
k:paid goeson	eF<<
k:paid instalment	BNJa
k:paid insurance	VD2P
k:paid itself	[La5
k:paid lateby please	MKc=
k:paid money	"BZf
k:paid money pay	4Mo4
k:paid money you	4Lt4
k:paid not	c9<X
k:paid not owed	W?X0
k:paid owed	:Jo0
k:paid pay	eBZ/
k:paid please	w>;1
k:paid please owed	JJf7
k:paid premium	8J]a
k:paid price	FJAa
k:paid tell	^5PB
k:paid thanks	~@5,
k:paid we	?Am8
k:paid we you	CAm3
k:paid year	VF_9
k:paid you	aGN=
k:paid you bill	@KaE
k:paid you insurance	WA2X
k:paid you money	HHf;
k:paid you must	CJaA
k:paid you not	gA=8
k:paid you subscri	aKS<
k:pay _ after	aCU6
k:pay _ already	U9]<
k:pay _ amount	cHR;
k:pay _ apply	cZA9
k:pay _ before	N<I[
k:pay _ bill	E=gG
k:pay _ by	<FOc
k:pay _ can	"Au?
k:pay _ cancel	48mC
k:pay _ closed	>>aK
k:pay _ contract	WHa<
k:pay _ cut	GK8h
k:pay _ dated	6HkC
k:pay _ day	?FiA
k:pay _ debit	GBbG
k:pay _ deliver	;MRW
k:pay _ discount	EN8k
k:pay _ dunning	3i:O
k:pay _ ends	eDBC
k:pay _ form	JHg5
k:pay _ from	CEh?
k:pay _ goeson	?JYP
k:pay _ if	@Dj?
k:pay _ instalment	>>^Q
k:pay _ insurance	^=QA
k:pay _ leave	_J>U
k:pay _ money	A;aP
k:pay _ month	NPe1
k:pay _ must	W@NO
k:pay _ new	)_c@
k:pay _ notice	HGe?
k:pay _ offer	GLa<
k:pay _ owed	COdA
k:pay _ pay	A=iH
k:pay _ period	_BM?
k:pay _ permit	TE_3
k:pay _ please	ECgB
k:pay _ premium	F<^K
k:pay _ price	>=cH
k:pay _ received	a;j%
k:pay _ refund	(@pG
k:pay _ rent	P@b8
k:pay _ send	GLh:
k:pay _ subscri	<AM_
k:pay _ tell	a<U?
k:pay _ thanks	QDg,
k:pay _ unless	GJaC
k:pay _ visit	<?aU
k:pay _ we	?OQY
k:pay _ week	9JaE
k:pay _ you	S>d=
k:pay after	:BiB
k:pay after not	DDb>
k:pay already	aaQ*
k:pay already pay	;7m6
k:pay amount	]8RL
k:pay amount already	bF=I
k:pay amount by	HH5j
k:pay amount debit	V>NM
k:pay amount itself	aM?L
k:pay amount owed	RM^@
k:pay amount you	PFa8
k:pay apply	9Vb:
k:pay before	,@[a
k:pay before money	IN(x
k:pay before pay	INAa
k:pay before we	LKAa
k:pay before you	6?fH
k:pay bill	Y4VL
k:pay bill before	DLbG
k:pay bill by	HIa@
k:pay bill debit	aLBI
k:pay bill not	:E{"
k:pay bill pay	JJaA
k:pay bill you	m@;5
k:pay by after	;IcE
k:pay by can	CJd@
k:pay by day	>Hk7
k:pay by discount	GN6l
k:pay by insurance	EMd>
k:pay by money	CLaB
k:pay by month	eMC3
k:pay by owed	IGaG
k:pay by pay	=LRW
k:pay by please	aJBD
k:pay by refund	GLaA
k:pay by tell	?J[J
k:pay by we	KK7k
k:pay can	H?I^
k:pay can by	JN>a
k:pay can from	IL=b
k:pay can you	EAl8
k:pay cancel	:F[P
k:pay contract	V6aA
k:pay day	/FUa
k:pay day dated	FJ?b
k:pay debit	u;E:
k:pay debit can	7DZS
k:pay debit cancel	?Gc@
k:pay debit from	9OhF
k:pay debit itself	oK4B
k:pay debit money	d*Q3
k:pay debit not	9<aQ
k:pay debit owed	>NST
k:pay debit pay	?It1
k:pay debit send	lE4L
k:pay debit we	9FiH
k:pay deliver	<Al3
k:pay dunning	=J:j
k:pay ends	i;I=
k:pay form	NC;c
k:pay from	6AlG
k:pay from you	R?WF
k:pay goeson	U=SI
k:pay goeson money	VEV8
k:pay goeson you	?KUW
k:pay guarantee	cB=B
k:pay if	T6aC
k:pay if cancel	<=[R
k:pay if debit	nK4G
k:pay if tell	JOe:
k:pay instalment	+>hQ
k:pay instalment money	7Ji=
k:pay instalment you	AGf9
k:pay insurance	j?E9
k:pay insurance you	[J@O
k:pay itself	sFM"
k:pay itself debit	eJK/
k:pay itself pay	aM2^
k:pay lateby	/CSe
k:pay lateby month	AEg=
k:pay money	T?aC
k:pay money after	SJU=
k:pay money closed	BKn2
k:pay money leave	hOH6
k:pay money month	2LVZ
k:pay money not	=E<h
k:pay money owed	<J=i
k:pay money pay	bM6Z
k:pay money received	8HRX
k:pay money thanks	7Ko1
k:pay month	U>]8
k:pay month you	?NbA
k:pay must we	GLFa
k:pay new	WUa,
k:pay new amount	DAaG
k:pay new instalment	QN_?
k:pay not	<Bs=
k:pay not already	B@d<
k:pay not apply	F^K@
k:pay not before	^>:X
k:pay not by	GJ>c
k:pay not can	*DaM
k:pay not debit	/Ay)
k:pay not from	dJ7O
k:pay not itself	8Mk<
k:pay not money	7Fy*
k:pay not must	bABF
k:pay not owed	>aP5
k:pay not pay	_B7^
k:pay not received	9Dt/
k:pay not send	DJd?
k:pay not we	:aT<
k:pay not you	R^E9
k:pay notice	Aa?P
k:pay owed by	BFg;
k:pay owed dated	BJAi
k:pay owed debit	>Nh=
k:pay owed money	9K6u
k:pay owed month	bN=H
k:pay owed premium	FAi6
k:pay owed within	MJ<d
k:pay paid	vHF%
k:pay period	MBj3
k:pay permit	qD?-
k:pay please	L6_H
k:pay please by	?HNZ
k:pay please not	[=DS
k:pay premium	JXZ>
k:pay premium money	>FaE
k:pay premium pay	T@A_
k:pay price	8;l7
k:pay received	W5e7
k:pay received amount	cMR7
k:pay received please	6E^Q
k:pay refund	9@XQ
k:pay rent	'CoH
k:pay send	CWa5
k:pay starts	XI@T
k:pay subscri	C=]P
k:pay subscri by	JNaA
k:pay tell	B0p8
k:pay tell you	F?ZK
k:pay thanks	E>c@
k:pay unless	=LbH
k:pay unless you	>OdA
k:pay valid	d8AR
k:pay we	]?SF
k:pay we after	EOc@
k:pay we amount	_DN=
k:pay we bill	aIO>
k:pay we by	;LCd
k:pay we money	=IAc
k:pay we new	=WI[
k:pay we not	c@N<
k:pay we please	WDe0
k:pay we received	9Hs-
k:pay we send	DFcA
k:pay we you	L@aD
k:pay within	SDl8
k:pay within apply	gJ4A
k:pay within bill	OO?a
k:pay within day	BFfB
k:pay within week	HM=g
k:pay year	d9W4
k:pay year we	eK?<
k:pay year you	8?l7
k:pay you	Q>]N
k:pay you already	REa/
k:pay you before	JMj4
k:pay you bill	H@cE
k:pay you can	>MSS
k:pay you dated	CKi9
k:pay you debit	>>TY
k:pay you ends	cL>N
k:pay you from	AIdC
k:pay you if	UI_7
k:pay you insurance	d<FH
k:pay you money	)HaU
k:pay you month	0Ip=
k:pay you new	5^^8
k:pay you not	aW6Y
k:pay you pay	5<fK
k:pay you period	aCR2
k:pay you permit	SEX:
k:pay you please	;EdJ
k:pay you premium	G@WR
k:pay you received	n@74
k:pay you refund	2@YX
k:pay you send	;Bq6
k:pay you tell	a=GK
k:period	E;Ej
k:period _ already	=CKd
k:period _ amount	SGb=
k:period _ debit	aJZ2
k:period _ if	XX7Q
k:period _ money	@EFb
k:period _ not	CHaD
k:period _ owed	A;SU
k:period _ pay	ECg8
k:period _ you	8VMa
k:period amount	F>QZ
k:period bill	>@@i
k:period by	DHCg
k:period from	aC;H
k:period insurance	[I;U
k:period money	XA0a
k:period not if	XX6Q
k:period pay	4Er6
k:period please	:Kg@
k:period send	DGaC
k:period we	CaAL
k:period you	a9PJ
k:period you pay	SG^?
k:permit	O>7d
k:permit _ money	:BaG
k:permit _ not	=Tf8
k:permit _ owed	DIa>
k:permit _ premium	BC?d
k:permit _ you	NFd9
k:permit debit	YDd-
k:permit debit not	FFi0
k:permit ends	A<cF
k:permit ends money	=Eg9
k:permit from	8EdJ
k:permit from you	<Hf>
k:permit money	jc'7
k:permit not	>@VX
k:permit owed	JGBa
k:permit premium	<BZW
k:permit you	S>aA
k:please	@L]T
k:please _ amount	,<fP
k:please _ before	[D:Z
k:please _ bill	LZa1
k:please _ by	CGBj
k:please _ can	aLT<
k:please _ ends	EIf<
k:please _ form	]IJ:
k:please _ from	AEf@
k:please _ money	>HgD
k:please _ new	IVa9
k:please _ not	T_9M
k:please _ owed	YOX3
k:please _ permit	HIg4
k:please _ premium	:JdF
k:please _ refund	<>TR
k:please _ send	_TT4
k:please _ we	?d^1
k:please _ within	BA<l
k:please _ year	A@MZ
k:please _ you	?OZP
k:please amount	S2a@
k:please amount pay	F@h4
k:please amount you	@EaH
k:please before	?AaR
k:please bill pay	AJaG
k:please bill you	aE4_
k:please by	<DXV
k:please cancel	HIi7
k:please form send	IKa=
k:please goeson	KHe;
k:please itself	=LUU
k:please lateby	;HDg
k:please leave	AHJc
k:please money	G8u0
k:please money by	LMCb
k:please money pay	=NaH
k:please new	0Qn1
k:please not	ma*A
k:please not amount	9BaX
k:please not owed	IDaE
k:please not pay	rX./
k:please not send	j@>>
k:please not tell	X@RJ
k:please not we	Gf9D
k:please not you	C]R2
k:please notice	IBl@
k:please owed	CDc@
k:please pay	8AgW
k:please pay amount	?DN^
k:please pay before	EKAc
k:please pay bill	FDh?
k:please pay by	EHIa
k:please pay form	aJB>
k:please pay new	LBaB
k:please pay not	Fb>>
k:please pay we	:Ej>
k:please pay within	KF=h
k:please pay you	>PPX
k:please send	9:v8
k:please send money	KMaA
k:please send pay	CHaJ
k:please tell	P@IZ
k:please we	:^XF
k:please we amount	>IXR
k:please we before	IKCa
k:please we bill	IZW9
k:please we send	G[S?
k:please we you	>DcJ
k:please within	GF7h
k:please year we	HMa@
k:please you	?PSS
k:please you amount	?Gh<
k:please you before	cFF>
k:please you bill	9Sa?
k:please you can	aMBA
k:please you pay	2?R_
k:please you refund	@>OU
k:please you we	QaY&
k:premium _ after	II@a
k:premium _ already	TZV,
k:premium _ before	IFaD
k:premium _ bill	I7dF
k:premium _ by	E?dC
k:premium _ can	AF;h
k:premium _ cancel	D]U7
k:premium _ contract	^a7B
k:premium _ day	[MV?
k:premium _ debit	eCQ:
k:premium _ ends	@JF_
k:premium _ from	O8^G
k:premium _ if	DUb4
k:premium _ insurance	]@8O
k:premium _ money	KP_@
k:premium _ month	gEX*
k:premium _ new	K_G=
k:premium _ owed	Tg:F
k:premium _ pay	A5~"
k:premium _ please	IW^,
k:premium _ refund	;Hh>
k:premium _ send	D^9V
k:premium _ tell	RX6T
k:premium _ we	b=Z5
k:premium _ year	Z@V?
k:premium _ you	o9I9
k:premium after	?=O[
k:premium already	??eM
k:premium already money	=IaN
k:premium amount	7kG@
k:premium amount money	CY[:
k:premium apply	Y@MP
k:premium before	>CdD
k:premium bill	gGC@
k:premium bill tell	[[??
k:premium by	@UHX
k:premium by owed	MJb;
k:premium can	F@h9
k:premium cancel	FnB.
k:premium debit	j?R0
k:premium debit you	NIW@
k:premium ends	cZ87
k:premium ends you	X];>
k:premium from	k;^"
k:premium from you	bFU0
k:premium if	aBd'
k:premium if pay	AJcB
k:premium instalment	8JBi
k:premium insurance	G;Oa
k:premium itself	?Fg:
k:premium money	5ON^
k:premium money by	FIb@
k:premium money debit	lJA5
k:premium money ends	;L?f
k:premium money month	fN=@
k:premium money not	=7Je
k:premium money owed	?=Pa
k:premium money pay	aJ_0
k:premium month	Q?UM
k:premium new	cK>D
k:premium not	6bTF
k:premium not bill	J?e:
k:premium not debit	AEe=
k:premium not from	9AfE
k:premium not if	Ha@O
k:premium not owed	_q%2
k:premium not paid	IH=d
k:premium not pay	B5aU
k:premium not we	LLd;
k:premium not you	68ZY
k:premium notice	<FZN
k:premium paid	P;[I
k:premium paid you	b<FA
k:premium pay already	V]><
k:premium pay money	=:SX
k:premium pay we	^LR<
k:premium pay you	IG@a
k:premium price	;ARY
k:premium received	:H_Z
k:premium refund	];IM
k:premium subscri	Ub;=
k:premium tell	Ta8;
k:premium tell from	aLAC
k:premium we	aIBK
k:premium we debit	@LGa
k:premium we not	ZFR=
k:premium we send	E_H>
k:premium year	LiD>
k:premium year money	Z3OL
k:premium year please	?aK<
k:premium you	{<N"
k:premium you from	G@b9
k:premium you month	hL;=
k:premium you not	gC?4
k:premium you pay	>Df@
k:premium you we	gM:E
k:price _ apply	LJb?
k:price _ before	@B]J
k:price _ bill	SgF.
k:price _ by	QG<Z
k:price _ can	FDj6
k:price _ dunning	d=G<
k:price _ from	fID;
k:price _ money	)6Oe
k:price _ month	^L=M
k:price _ pay	ScQ2
k:price _ subscri	FIAa
k:price _ tell	AaK:
k:price _ within	?BaL
k:price _ year	>E]S
k:price _ you	R5XJ
k:price after	HKb@
k:price amount	-6Ij
k:price amount money	FE?c
k:price before	l0M2
k:price before you	;E_M
k:price bill	7H[X
k:price by	h5U8
k:price debit	]Fa3
k:price debit money	?Jc?
k:price discount	GI<a
k:price from	;CLa
k:price from you	;DMa
k:price if you	LLa@
k:price money	H,5m
k:price money month	_M>L
k:price money you	WJa<
k:price not	-jV1
k:price not bill	Ck89
k:price not pay	=k1;
k:price owed	1=He
k:price paid	AEm3
k:price pay	y7?*
k:price rent	GAa;
k:price visit	DHFb
k:price year	SBb;
k:price you money	?BGa
k:price you pay	;6g>
k:price you subscri	FIAa
k:received	R@PR
k:received _ already	:ES_
k:received _ amount	[Gg&
k:received _ bill	;_IH
k:received _ by	TH>Y
k:received _ can	HEg8
k:received _ cancel	@DYO
k:received _ ends	CIe;
k:received _ insurance	4DIj
k:received _ lateby	BKd?
k:received _ money	b?KD
k:received _ month	@JaG
k:received _ new	9TaM
k:received _ owed	@El4
k:received _ pay	O3c@
k:received _ please	HKa?
k:received _ premium	@]RD
k:received _ send	3m<8
k:received _ thanks	TEj,
k:received _ you	+QZR
k:received after	D7SY
k:received amount	i)n"
k:received amount money	dKW5
k:received amount owed	BKd=
k:received before	NNa@
k:received bill	cPQ7
k:received by pay	9M8i
k:received by premium	HcV/
k:received day	<C:h
k:received debit	DMaB
k:received ends	WL[=
k:received from	H>US
k:received from pay	VCY5
k:received lateby	9CaN
k:received money	_P0Q
k:received money amount	aJe%
k:received money thanks	cG=@
k:received new	@r08
k:received new bill	Ig8C
k:received not	3YSN
k:received owed	EC?a
k:received pay	M/cD
k:received pay money	HOg:
k:received pay you	?CPY
k:received please	0AgK
k:received please pay	CGe8
k:received premium	C_U6
k:received refund	L^P=
k:received tell	f6>D
k:received thanks	f=N:
k:received thanks money	]J@F
k:received thanks you	3IdI
k:received within	FJ@c
k:received you	HFk8
k:received you not	PS];
k:received you owed	IGd8
k:received you pay	]7a5
k:received you please	HKa?
k:received you send	<a>Y
k:refund	;Yh8
k:refund _ after	?Ge?
k:refund _ already	=@aR
k:refund _ amount	U]E>
k:refund _ apply	J=e>
k:refund _ bill	XLX2
k:refund _ by	C<f>
k:refund _ can	:cOB
k:refund _ contract	EIa?
k:refund _ from	>=n1
k:refund _ insurance	B@n:
k:refund _ money	@fc"
k:refund _ new	?CfA
k:refund _ not	NEj/
k:refund _ owed	<:dE
k:refund _ paid	FJg;
k:refund _ pay	MVa.
k:refund _ permit	M]S:
k:refund _ please	AR_@
k:refund _ premium	BEl5
k:refund _ received	ZCM?
k:refund _ subscri	[I^6
k:refund _ we	Q/XJ
k:refund _ you	;Hn<
k:refund after	DAm4
k:refund after you	IFd9
k:refund already	?Gq1
k:refund amount	Zg;;
k:refund amount bill	@cE@
k:refund amount you	YaF>
k:refund apply	I=i3
k:refund apply money	LMc>
k:refund bill	Nr?(
k:refund bill apply	J?aH
k:refund bill money	:^Y.
k:refund by	1Qi<
k:refund cancel	EEh%
k:refund cancel you	Jg8F
k:refund contract	AGk8
k:refund day	MJa<
k:refund debit	,l6W
k:refund debit you	GKbD
k:refund from	LBj2
k:refund insurance	ZC[:
k:refund leave	:Ij9
k:refund money	-Jz)
k:refund money apply	NI^@
k:refund money from	CBh9
k:refund money pay	=@v/
k:refund money we	96l?
k:refund money week	_L;I
k:refund money you	J=k6
k:refund new	91r5
k:refund new money	G6k>
k:refund new not	CGaE
k:refund not	/aUG
k:refund not money	B<q2
k:refund not pay	?kA,
k:refund not you	G@;f
k:refund owed	RcC6
k:refund owed money	Uc>7
k:refund paid	<J_J
k:refund pay	Q/e:
k:refund pay you	2@p:
k:refund please	H?l3
k:refund please pay	KGc=
k:refund received	=Dn2
k:refund received you	@Ii9
k:refund send	LH[9
k:refund tell	C>JZ
k:refund we	;Ao;
k:refund within	KEj8
k:refund you	RNx"
k:refund you after	?Ge?
k:refund you amount	DUZ@
k:refund you bill	DXY8
k:refund you by	I<h9
k:refund you insurance	:Am>
k:refund you not	K6h9
k:refund you permit	M]S:
k:refund you premium	FJaA
k:refund you received	ZCM?
k:refund you we	a?G5
k:renew	e?8W
k:renew _ bill	]K:_
k:renew _ by	<>cA
k:renew _ cancel	VC>]
k:renew _ debit	UHU=
k:renew _ money	mF4@
k:renew _ not	VBf=
k:renew _ pay	c?X)
k:renew _ permit	@Le;
k:renew _ subscri	WE^;
k:renew _ you	o?;;
k:renew before	?F[R
k:renew bill	??Da
k:renew by	XGa>
k:renew if	aL?L
k:renew itself	dFS7
k:renew itself money	dMB=
k:renew itself not	6Gh?
k:renew money	p7&M
k:renew money pay	jD98
k:renew money you	aMH?
k:renew not	C=OV
k:renew not paid	?GHa
k:renew not pay	NDc3
k:renew notice	>b=C
k:renew pay	UK?U
k:renew premium	=CBb
k:renew tell	aJAF
k:renew we	dGCB
k:renew we money	cMB>
k:renew year	XD9V
k:renew you	G>w.
k:renew you debit	DKc6
k:renew you permit	@Le;
k:renew you subscri	WE^;
k:renew you tell	EIaC
k:rent	K9ZX
k:rent _ already	_]6:
k:rent _ amount	BGaD
k:rent _ before	;Hi<
k:rent _ contract	3DbN
k:rent _ lateby	HLaA
k:rent _ money	XG5X
k:rent _ owed	HMAb
k:rent _ pay	dF7J
k:rent _ rent	@NaD
k:rent _ we	^GR4
k:rent _ year	kI/C
k:rent _ you	KFg4
k:rent amount	d=@B
k:rent before	BJcB
k:rent bill	g5T7
k:rent by	ELFc
k:rent cancel	B^;S
k:rent contract	fG6A
k:rent debit	FKg7
k:rent form	=M]M
k:rent from	WJ_7
k:rent goeson	cEC@
k:rent itself	dNAA
k:rent money	C@RV
k:rent money owed	HMAb
k:rent month	[X9J
k:rent new	;HaS
k:rent not	#=v>
k:rent not lateby	HLaA
k:rent owed	6@Pe
k:rent pay	PGe0
k:rent please	WJX@
k:rent send	_K>G
k:rent visit	h=@9
k:rent we	7Do2
k:rent you	B;N_
k:send _ amount	^:QC
k:send _ before	=DIa
k:send _ bill	J4ZQ
k:send _ by	?DTW
k:send _ can	iBK.
k:send _ dated	cBM7
k:send _ day	<B[L
k:send _ debit	_C@P
k:send _ form	OJ[@
k:send _ from	Z?:]
k:send _ if	GJaD
k:send _ insurance	XGT?
k:send _ lateby	>Ek3
k:send _ money	;ba-
k:send _ month	OE_@
k:send _ new	?cE@
k:send _ not	V@VI
k:send _ pay	N?h<
k:send _ permit	IMaB
k:send _ please	TH];
k:send _ premium	?Kp1
k:send _ send	96t7
k:send _ tell	E?RX
k:send _ we	Q9PR
k:send _ you	/F[U
k:send after	A>aI
k:send already	Lg?<
k:send amount	J9g<
k:send apply	d;DB
k:send bill	P[?R
k:send bill you	5aOR
k:send by	;?Ed
k:send by pay	CKe>
k:send cancel	@<i=
k:send dated	aFQ9
k:send debit	jIN+
k:send dunning	]7W6
k:send ends	Xc;+
k:send form	BBi?
k:send goeson	F;b@
k:send if	<>x4
k:send if you	HGg:
k:send instalment	:hD7
k:send lateby	HNe:
k:send money	E_V@
k:send month	<EGa
k:send new	Bd<B
k:send not	[;[C
k:send not pay	^T@A
k:send not you	AIdA
k:send owed	T8f8
k:send owed can	aDJ7
k:send pay	K3[K
k:send pay premium	EMl3
k:send permit	JL^@
k:send please	5Lu/
k:send please bill	?Fj7
k:send please pay	HKi8
k:send received	@BOY
k:send refund	D?n1
k:send we	L@Ja
k:send we amount	RLT>
k:send we by	ILBb
k:send we from	=MAa
k:send we pay	XHW<
k:send we you	E=F_
k:send within	D=JZ
k:send year	=Gi=
k:send you apply	LFe=
k:send you bill	J@J[
k:send you can	aJ>F
k:send you money	HHi7
k:send you new	AbAB
k:send you not	W;g4
k:send you pay	Q?UN
k:send you please	CMa9
k:starts	-?Nn
k:starts _ bill	:Kp5
k:starts _ instalment	?LaC
k:starts _ money	aKJ:
k:starts _ new	MJh8
k:starts _ pay	;JiD
k:starts _ please	@Ng?
k:starts bill	aJ@D
k:starts by	LN?b
k:starts can	MMaC
k:starts instalment	=Mo3
k:starts money	JMAa
k:starts owed	GGd<
k:starts pay	UN_@
k:starts please	KMc?
k:starts please pay	KMc?
k:starts you	/BhL
k:starts you bill	>Km6
k:starts you new	CJj9
k:starts you premium	?M_J
k:subscri _ amount	<Bl4
k:subscri _ bill	6VQM
k:subscri _ by	?F[N
k:subscri _ cancel	UA_<
k:subscri _ debit	EHbQ
k:subscri _ ends	B>eB
k:subscri _ from	_GT@
k:subscri _ goeson	Ja?A
k:subscri _ if	eIP8
k:subscri _ lateby	CEp0
k:subscri _ money	r@a"
k:subscri _ must	CKd>
k:subscri _ not	YOa*
k:subscri _ pay	Z6[A
k:subscri _ premium	UXH;
k:subscri _ renew	VBa>
k:subscri _ tell	RFa9
k:subscri _ we	bWM/
k:subscri _ you	fFM/
k:subscri bill	n1@?
k:subscri by	NHe=
k:subscri can	>GXV
k:subscri cancel	4Do9
k:subscri cancel amount	LCb;
k:subscri dated	AIa@
k:subscri debit	K>_G
k:subscri debit not	@KeA
k:subscri debit you	dF?>
k:subscri ends	4JhC
k:subscri if	g<F<
k:subscri instalment	BId?
k:subscri leave	[O@S
k:subscri money	[>?T
k:subscri month	7IW[
k:subscri not bill	E^4P
k:subscri not debit	LKe<
k:subscri not pay	_9LH
k:subscri not you	?Hf<
k:subscri owed	>?dC
k:subscri paid you	SLV?
k:subscri pay	a6Y?
k:subscri pay by	ILb?
k:subscri pay if	ZNZ9
k:subscri pay you	cFBB
k:subscri premium	7n93
k:subscri renew	V<GP
k:subscri renew money	oF>/
k:subscri renew we	aKN8
k:subscri renew you	@Ke7
k:subscri send	>i;6
k:subscri we	R:PS
k:subscri year	@]QH
k:subscri you	JYR?
k:subscri you bill	?EbB
k:subscri you cancel	UA_<
k:subscri you month	^M2^
k:subscri you premium	VXH8
k:tell	FKCc
k:tell _ after	BEJa
k:tell _ already	EI<d
k:tell _ amount	^6OE
k:tell _ bill	GP_@
k:tell _ by	c@S=
k:tell _ day	EGDa
k:tell _ debit	>[ZA
k:tell _ deliver	NL@a
k:tell _ ends	Y@8b
k:tell _ form	IB1k
k:tell _ from	Q[<O
k:tell _ guarantee	G?_N
k:tell _ instalment	WG>Y
k:tell _ itself	?Hj8
k:tell _ lateby	LOBa
k:tell _ month	YG;Y
k:tell _ new	=8dK
k:tell _ not	US9X
k:tell _ owed	<Z_;
k:tell _ paid	fRG/
k:tell _ pay	AkN8
k:tell _ please	=ERU
k:tell _ premium	Daa:
k:tell _ received	?cBJ
k:tell _ renew	ADn3
k:tell _ send	5?[V
k:tell _ tell	?>YQ
k:tell _ valid	W_E@
k:tell _ want	HCaD
k:tell _ we	6FEf
k:tell _ within	KI9h
k:tell after	IF=c
k:tell already	n9;=
k:tell amount you	aPFB
k:tell apply	@PJW
k:tell before	:;[R
k:tell before pay	KLi7
k:tell before you	IJFa
k:tell bill	/OWa
k:tell by	C^)W
k:tell can	E>QZ
k:tell cancel	Nb;N
k:tell debit	_T?@
k:tell ends	;NcE
k:tell ends debit	EQa;
k:tell ends pay	@IaE
k:tell from	MHAa
k:tell if	E9Oa
k:tell insurance	HGCa
k:tell money	?Xm-
k:tell money you	ZX>E
k:tell month before	DGDa
k:tell new	T9d;
k:tell not	0iJH
k:tell not form	LB8d
k:tell not owed	Gd?=
k:tell not pay	+w>-
k:tell not we	DIaD
k:tell owed	s4C0
k:tell owed not	a@BK
k:tell pay amount	a?8F
k:tell pay not	BcL8
k:tell price	TFa9
k:tell price you	HKc<
k:tell renew	5Ek:
k:tell rent	eI@=
k:tell send	?FQ^
k:tell valid	F@f8
k:tell we pay	_M?K
k:tell we within	LI9j
k:tell we you	<F_I
k:tell within	IB9i
k:tell within day	ML;c
k:tell year	=QRQ
k:tell you	.>Ug
k:tell you from	Ga?Q
k:tell you new	DLAc
k:tell you not	C>QV
k:tell you pay	MEh2
k:tell you please	>GXN
k:tell you send	5BeJ
k:tell you we	?LMY
k:thanks	Z;GS
k:thanks _ amount	@Bh;
k:thanks _ debit	hF<:
k:thanks _ money	4hQ9
k:thanks _ owed	mH;-
k:thanks _ pay	fEP7
k:thanks _ we	?FGb
k:thanks before	K>B_
k:thanks money	_GR<
k:thanks pay	<=c?
k:thanks received	oH</
k:thanks we	?HFb
k:thanks you amount	@Bh;
k:thanks you debit	hF<:
k:thanks you money	4hQ8
k:thanks you pay	aFX4
k:thanks you we	?FGb
k:trial	&cGI
k:trial _ cancel	L8j1
k:trial _ month	HDm3
k:trial _ pay	@7m0
k:trial _ subscri	Ig;9
k:trial _ we	NGaF
k:trial _ you	Q=TQ
k:trial ends	HeX1
k:trial ends subscri	Ig;9
k:trial not	A:bO
k:trial not cancel	L8j1
k:trial not you	A>UV
k:trial pay	D>f:
k:unless	@7Mf
k:unless _ bill	XCb6
k:unless _ money	]KW<
k:unless _ pay	>F]N
k:unless _ we	II?_
k:unless _ you	CK<g
k:unless cancel	TE=]
k:unless pay	?K_F
k:unless please	;If?
k:unless we	IAFa
k:unless we you	GL;e
k:unless you	A>]R
k:unless you money	>OdA
k:valid	>aFL
k:valid _ amount	M8a=
k:valid _ by	JLDa
k:valid _ pay	In/F
k:valid _ you	7Mh=
k:valid bill	Ik6=
k:valid by	/:5w
k:valid by already	ELFa
k:valid debit	I=_E
k:valid leave	GGa>
k:valid leave pay	Jl1G
k:valid pay	Wa@/
k:valid within	@Ce:
k:valid you	>URN
k:visit	6WMX
k:visit _ amount	GK>a
k:visit _ before	IGd;
k:visit _ by	aI=H
k:visit _ cancel	J6bJ
k:visit _ day	FAk6
k:visit _ debit	b<;Z
k:visit _ if	IaQ<
k:visit _ not	HSa<
k:visit _ owed	K_;P
k:visit _ tell	F@aM
k:visit _ you	=HeD
k:visit amount	B;SZ
k:visit bill	^o'0
k:visit by	IF=e
k:visit cancel	D8}%
k:visit cancel day	FAn2
k:visit cancel money	LIaA
k:visit cancel not	MCe9
k:visit day	FDm4
k:visit if	C?Cf
k:visit money	:<^K
k:visit money not	MN_@
k:visit month	>F=e
k:visit not	7fS8
k:visit not cancel	I9_J
k:visit pay	U@PI
k:visit pay amount	GK>a
k:visit pay you	LOa>
k:visit price	?9d>
k:visit we	9aW@
k:visit we you	@L^P
k:visit you not	J=^K
k:visit you tell	IEaA
k:want	67Pm
k:want _ if	H6dF
k:want _ must	HKe<
k:want _ premium	AKa?
k:want _ you	J5h?
k:want debit pay	KL[@
k:want if	C6_M
k:want if you	D7bG
k:want must	JEa?
k:want not	SF8a
k:want send	JMh8
k:want send you	JMh8
k:want tell	JLAa
k:want we	?[NL
k:want we not	L];U
k:want we you	BJcB
k:want you	>7[X
k:want you amount	LN@_
k:we _ after	0@aV
k:we _ apply	Z=TF
k:we _ before	8LO]
k:we _ bill	#NmC
k:we _ by	D=hE
k:we _ can	C6WV
k:we _ cancel	B5P_
k:we _ contract	=>-s
k:we _ day	JG8j
k:we _ debit	?KdI
k:we _ discount	Ta;Q
k:we _ dunning	KJ@a
k:we _ ends	D<^M
k:we _ from	WC^;
k:we _ goeson	HE;d
k:we _ if	]D8V
k:we _ insurance	d:AK
k:we _ itself	I?aG
k:we _ month	c?@K
k:we _ not	EBaL
k:we _ notice	LMBa
k:we _ owed	VW=T
k:we _ paid	EGBb
k:we _ pay	;9~1
k:we _ period	7JdI
k:we _ permit	_L>J
k:we _ premium	B6aL
k:we _ received	G?TU
k:we _ refund	W5SJ
k:we _ rent	_F8Q
k:we _ send	4GcK
k:we _ subscri	[D9Y
k:we _ want	AD?c
k:we _ within	DAaE
k:we _ year	VZ;L
k:we after	C@XQ
k:we already	I=:c
k:we amount by	SN>^
k:we amount from	PIa;
k:we amount money	Ma:H
k:we amount owed	ZM@[
k:we amount you	]A@N
k:we apply	P@YH
k:we before	H[._
k:we before you	bDL=
k:we bill	Q_e"
k:we bill money	@>]O
k:we bill not	:EhC
k:we bill owed	]>Y<
k:we bill pay	T@f7
k:we by	BF>m
k:we by day	GM9j
k:we can	=EId
k:we can you	=[KO
k:we cancel	<LJ]
k:we cancel you	DBEa
k:we closed	P<9d
k:we contract	<@]L
k:we cut	=KCd
k:we day from	KNe:
k:we debit	Z6a<
k:we debit money	bOED
k:we debit send	P;^9
k:we debit we	fJD9
k:we debit you	^?d"
k:we dunning	?W]F
k:we ends	PP7X
k:we ends debit	<XB]
k:we ends you	TG?Y
k:we form	[>CT
k:we from	^?PD
k:we from pay	8Kj9
k:we goeson	fB>K
k:we goeson you	hL6D
k:we if	a?P<
k:we if debit	bGH8
k:we if from	OI]4
k:we insurance	R?^?
k:we insurance you	<Md?
k:we itself you	LNe8
k:we lateby	aA?T
k:we lateby we	aNG@
k:we leave	<I<g
k:we money	eIDE
k:we money before	N@]H
k:we money by	N>SR
k:we money debit	=CcR
k:we money from	aH?J
k:we money month	eLBA
k:we money not	FAl6
k:we money owed	A=aS
k:we money permit	cL?A
k:we money you	kD>A
k:we month	_>EJ
k:we must	DV;a
k:we must money	FKFa
k:we must not	Tc9;
k:we must we	@JaD
k:we must you	CL?f
k:we new amount	U@[>
k:we new you	?YCY
k:we not	=ISa
k:we not amount	6]VB
k:we not before	0YVM
k:we not bill	@Am3
k:we not can	G=]M
k:we not cancel	J?VS
k:we not debit	2F[U
k:we not from	4CPX
k:we not goeson	TG=Z
k:we not lateby	JaB@
k:we not money	98La
k:we not owed	^Z5I
k:we not please	A?N[
k:we not received	>@XP
k:we not send	?BZL
k:we not we	<UJS
k:we not year	aE:W
k:we not you	+GaX
k:we owed	e?X:
k:we owed cancel	EFaH
k:we owed money	iCL4
k:we owed not	C1hO
k:we owed pay	FNaD
k:we owed you	[8ML
k:we paid	Q;b:
k:we paid money	@McD
k:we pay	N;_I
k:we pay amount	_K7Y
k:we pay before	JL=c
k:we pay bill	F@YL
k:we pay debit	DHi9
k:we pay from	dL>E
k:we pay month	>N]S
k:we pay subscri	bIAC
k:we pay you	HV]9
k:we period	i=5=
k:we permit	:F7k
k:we please not	dE:O
k:we please pay	:J[R
k:we please you	dE5V
k:we premium	MWa2
k:we premium not	IDcB
k:we premium refund	d?;O
k:we premium you	TJR<
k:we price	g6CG
k:we received by	BGp/
k:we received money	:EdI
k:we received you	T>8c
k:we refund	LEk3
k:we refund amount	aAJA
k:we refund you	LGe;
k:we renew	?DHa
k:we rent	URY8
k:we send	Ck@G
k:we send amount	JLb?
k:we send money	Bh=3
k:we send within	GCk6
k:we send you	DaQ?
k:we starts	ILCa
k:we subscri	BF?e
k:we tell	2_XL
k:we tell amount	KaCD
k:we tell before	KMa@
k:we tell you	39nA
k:we thanks	3RXM
k:we thanks pay	==c?
k:we thanks you	GI=a
k:we visit	A>Eh
k:we want	>?9k
k:we want you	CB?d
k:we within	>EBf
k:we year	+8gO
k:we year you	=FbF
k:we you after	?MaN
k:we you amount	KP5d
k:we you apply	CBeC
k:we you before	FJ<e
k:we you bill	0Tj8
k:we you by	CG=i
k:we you discount	VaG?
k:we you ends	>K^I
k:we you insurance	f=@F
k:we you lateby	F@J]
k:we you money	T7ON
k:we you not	Q@TR
k:we you owed	GaDS
k:we you paid	bOI>
k:we you pay	I>f?
k:we you please	^JX7
k:we you premium	>=K^
k:we you refund	:@l>
k:we you send	@WA^
k:we you subscri	CJ>c
k:we you want	BEAa
k:we you we	[4[E
k:we you year	>=]Q
k:week	=;<t
k:week _ debit	GLf;
k:week _ paid	MOaA
k:week before	>EDb
k:week before you	KKb@
k:week by	bI7H
k:week from	AG<g
k:week month	ZOa;
k:week rent	INe;
k:week you	LICa
k:within _ before	bDF;
k:within _ bill	]a+3
k:within _ can	MEi5
k:within _ dated	GJFc
k:within _ debit	KMb;
k:within _ from	JM7j
k:within _ instalment	aML8
k:within _ month	MM?a
k:within _ not	A[X@
k:within _ notice	H@aC
k:within _ pay	?HG_
k:within _ period	Ga@D
k:within _ tell	HF@d
k:within _ we	<b_=
k:within _ you	=HSW
k:within amount	F9[T
k:within apply	eD2K
k:within bill	NM<d
k:within bill dated	NM<c
k:within cancel	Jb@F
k:within dated	NN<d
k:within day	>HZR
k:within day from	KM?b
k:within day pay	LM8c
k:within day period	Ga@D
k:within day we	HIj6
k:within day you	IFAa
k:within guarantee	ah&-
k:within guarantee bill	aU-8
k:within lateby	BU?a
k:within lateby month	MM?a
k:within month	?@Ee
k:within month after	LK;d
k:within month not	EMd<
k:within month you	IGaC
k:within not	?]PC
k:within owed	Hd>?
k:within received	JJf8
k:within received you	JJg8
k:within tell	MI>b
k:within we	W6m,
k:within week	@BGd
k:within year	JL=c
k:within you	C7aN
k:within you instalment	aML8
k:year	H@Gf
k:year _ already	FH?a
k:year _ amount	WGa<
k:year _ apply	LcA<
k:year _ debit	mHJ2
k:year _ from	dKB;
k:year _ instalment	EHk4
k:year _ itself	@LDb
k:year _ lateby	KL@a
k:year _ money	RA;_
k:year _ must	KOd=
k:year _ new	UA^>
k:year _ not	9]>[
k:year _ owed	NUY?
k:year _ pay	9;_Q
k:year _ please	<SOQ
k:year _ renew	6HPb
k:year _ send	Q*OY
k:year _ we	G<Cd
k:year after	BF/r
k:year already	:Ee>
k:year amount	S3RO
k:year amount money	BEAd
k:year apply	JGaB
k:year before	CB6k
k:year bill	LdN:
k:year by	>@h?
k:year debit	T@i1
k:year debit money	;LCh
k:year debit you	ZJY<
k:year dunning	2<r.
k:year ends	3a1N
k:year form	@JMX
k:year from	K?[J
k:year from you	4=dL
k:year guarantee	=92o
k:year if renew	BMEb
k:year insurance	aD:Q
k:year itself	9>WW
k:year month	;FLc
k:year new	@@bF
k:year not	4TTP
k:year not owed	EYU<
k:year paid	hA9?
k:year pay	G:PT
k:year please	?]R9
k:year premium	U8PJ
k:year premium money	IL>c
k:year price	T?5X
k:year rent	ZH*a
k:year subscri	aSGA
k:year unless	IM<e
k:year we paid	ZJ[3
k:year we you	>IXW
k:year you not	<aS=
k:year you owed	BKf?
k:year you send	Z?^7
k:you _ after	?9kA
k:you _ already	_BP:
k:you _ amount	Y@RK
k:you _ apply	ZGR@
k:you _ bill	LVa5
k:you _ can	L@TS
k:you _ cancel	AHdE
k:you _ confirm	H6m8
k:you _ cut	?<fI
k:you _ dated	IX=W
k:you _ debit	V?[D
k:you _ deliver	CEaB
k:you _ dunning	6@gH
k:you _ free	>LaF
k:you _ from	JGdA
k:you _ goeson	P:La
k:you _ instalment	L<aH
k:you _ insurance	[<@X
k:you _ lateby	E?ZS
k:you _ leave	<C_Q
k:you _ new	7Z[F
k:you _ not	[MQ;
k:you _ notice	D]5b
k:you _ paid	cHHD
k:you _ pay	EGeF
k:you _ permit	i?<G
k:you _ please	KRa<
k:you _ premium	R4eA
k:you _ refund	N?eA
k:you _ rent	Z?[9
k:you _ send	HLa>
k:you _ starts	@DiL
k:you _ subscri	b>g,
k:you _ tell	aPN?
k:you _ unless	2A]V
k:you _ visit	YO?N
k:you _ we	_SL;
k:you _ year	RSW@
k:you _ you	ZC_=
k:you after	Q>i8
k:you after pay	cDO,
k:you after send	IEc:
k:you after tell	EEaD
k:you after you	=GI^
k:you already	U4ZJ
k:you already debit	BMaA
k:you already ends	aO@I
k:you already month	]N7W
k:you already not	.=v6
k:you already paid	f;X7
k:you already pay	PG]=
k:you already we	dN;N
k:you already you	E;m4
k:you amount	_G]3
k:you amount already	VWS/
k:you amount bill	cP5Q
k:you amount by	@ESR
k:you amount itself	NJ[@
k:you amount lateby	EJaG
k:you amount money	c><P
k:you amount not	<aRE
k:you amount owed	SDa<
k:you amount please	]@CV
k:you amount we	2;{"
k:you amount you	=aQQ
k:you apply	4OaK
k:you apply amount	JbC>
k:you apply money	M@^U
k:you apply not	C:bG
k:you apply pay	EZ:[
k:you apply premium	NJf;
k:you apply you	@GaM
k:you before ends	OOd;
k:you before if	WK?X
k:you before insurance	dIA:
k:you before money	YJ_?
k:you before pay	:AaM
k:you before we	Ya+O
k:you before year	UCf2
k:you before you	S2Ia
k:you bill	UOZ;
k:you bill apply	AJcG
k:you bill by	DLaC
k:you bill cancel	DjN%
k:you bill day	I@g:
k:you bill ends	aUL6
k:you bill goeson	EDbA
k:you bill if	]D:[
k:you bill lateby	KDh8
k:you bill money	[74j
k:you bill not	aMK?
k:you bill owed	NEg:
k:you bill paid	UDa3
k:you bill pay	M1cF
k:you bill refund	BFl6
k:you bill send	FLaG
k:you bill we	3cQ?
k:you bill year	>BZP
k:you bill you	L?r+
k:you by	6LVR
k:you by ends	DM=e
k:you by pay	DH5j
k:you by we	Gfa4
k:you by you	IJ@b
k:you can	=K]O
k:you can bill	@SJX
k:you can not	B=Db
k:you can pay	5;iG
k:you can premium	@C^G
k:you can send	IIj4
k:you can subscri	GKf:
k:you can visit	]GP=
k:you can you	8QMY
k:you cancel	8aWD
k:you cancel after	G4n6
k:you cancel before	Wb>;
k:you cancel by	CDk5
k:you cancel we	I>JY
k:you cancel within	Ga@D
k:you cancel you	?T_>
k:you closed	6UXM
k:you closed you	DB?b
k:you contract	/MX[
k:you contract cancel	E:hC
k:you contract ends	FY@V
k:you contract not	OKe=
k:you contract you	@^S7
k:you cut	R.RR
k:you cut you	S9NP
k:you dated	=BTZ
k:you dated bill	LMa?
k:you dated cut	INb@
k:you dated ends	bMK6
k:you dated you	;DBf
k:you day	YM>V
k:you day amount	aL@J
k:you day cancel	MKh8
k:you day you	AFcB
k:you debit	WBe6
k:you debit already	]AL4
k:you debit amount	LHb6
k:you debit bill	;Ji;
k:you debit can	EIj6
k:you debit cancel	FXX9
k:you debit day	iK;>
k:you debit ends	GAaJ
k:you debit form	[MN9
k:you debit from	<Ki8
k:you debit itself	HBe'
k:you debit money	a@T8
k:you debit not	L;aF
k:you debit notice	Mb?E
k:you debit pay	@KI_
k:you debit permit	kJ7B
k:you debit please	DJc?
k:you debit premium	@MeD
k:you debit starts	BLdC
k:you debit tell	a8?T
k:you debit we	a=LF
k:you debit you	[CX9
k:you deliver	U@XE
k:you deliver pay	ILe<
k:you discount you	ZUH6
k:you dunning	X5KS
k:you dunning free	EDa>
k:you ends	@XRN
k:you ends if	GKAa
k:you ends please	EJh:
k:you ends you	8FhG
k:you form money	;McG
k:you form you	BKg<
k:you free trial	NKc=
k:you from day	^H;W
k:you from you	dCJE
k:you goeson	16]_
k:you goeson not	HHa@
k:you goeson owed	>HYN
k:you goeson you	=Ih>
k:you guarantee	]9QB
k:you guarantee cancel	LI_?
k:you guarantee money	aMT3
k:you guarantee you	gB<8
k:you if bill	?Eg:
k:you if debit	eJP4
k:you if not	7VNU
k:you if pay	=CLZ
k:you if you	a;DO
k:you instalment	g;a+
k:you instalment amount	DDb:
k:you instalment debit	aLN?
k:you instalment money	J?ZB
k:you instalment not	c;I:
k:you instalment you	aE=V
k:you insurance already	YF7]
k:you insurance amount	]@CQ
k:you insurance bill	X3a2
k:you insurance cancel	<K^J
k:you insurance from	>cAA
k:you insurance if	8IFe
k:you insurance instalment	aMGC
k:you insurance money	5JTX
k:you insurance not	V@h#
k:you insurance pay	b=J@
k:you insurance renew	?J@f
k:you insurance tell	IN<d
k:you insurance we	jEA;
k:you insurance you	V>KS
k:you itself	V<IP
k:you itself bill	?Hb?
k:you itself debit	IMb;
k:you itself pay	PN_=
k:you lateby	>=Ta
k:you lateby bill	?Dh;
k:you lateby by	FO?a
k:you lateby pay	[I?T
k:you money	>aVE
k:you money by	GL=h
k:you money debit	aI?K
k:you money from	FFd;
k:you money month	SaQ=
k:you money not	5_JF
k:you money owed	<GOY
k:you money pay	4]o%
k:you money please	Dab5
k:you money price	IIAa
k:you money refund	UEX=
k:you money we	]?QB
k:you money year	[K:U
k:you money you	KEi;
k:you month itself	^M[,
k:you month money	3GaS
k:you month not	aF9X
k:you month we	H]>M
k:you must	D<[S
k:you must amount	DLc>
k:you must money	>>cC
k:you must not	eT5?
k:you must pay	96aP
k:you must tell	GLaB
k:you must we	?GH^
k:you new amount	9FcE
k:you new bill	/Vj=
k:you new debit	lA=3
k:you new from	NFd6
k:you new money	aMI@
k:you new month	4IJd
k:you new owed	bAT9
k:you new refund	fB@;
k:you new visit	<BDb
k:you new we	<F>d
k:you new year	RD9_
k:you not apply	_L>A
k:you not before	XS4]
k:you not bill	EfH.
k:you not can	=CJ_
k:you not cancel	O<d@
k:you not cut	D<t(
k:you not debit	,2tD
k:you not from	?JaE
k:you not goeson	HF;e
k:you not if	>XY9
k:you not instalment	GHaA
k:you not insurance	A?J]
k:you not lateby	IFb@
k:you not must	SdG?
k:you not new	HB@c
k:you not paid	4XKZ
k:you not pay	2_XJ
k:you not permit	HKe;
k:you not please	IHk9
k:you not premium	<CfB
k:you not refund	@;n4
k:you not renew	?N^F
k:you not subscri	QNa>
k:you not tell	=AZR
k:you not visit	[_H<
k:you not we	I6_N
k:you not year	LEa>
k:you offer	U8PP
k:you owed cancel	@9[T
k:you owed from	OO]@
k:you owed if	[H?X
k:you owed not	9p;<
k:you owed pay	^L:a
k:you owed please	_HQ;
k:you owed refund	GMg8
k:you owed send	KOa?
k:you owed starts	FNj<
k:you owed we	=IU[
k:you paid	UA_:
k:you paid by	aJ@B
k:you paid subscri	aIT>
k:you paid we	HJc;
k:you paid you	BVY>
k:you pay	U@WL
k:you pay already	fH5L
k:you pay amount	2JQ_
k:you pay before	3AaM
k:you pay bill	a=KL
k:you pay can	^K@G
k:you pay form	DKaF
k:you pay from	bL7U
k:you pay instalment	>MVR
k:you pay itself	kL6@
k:you pay lateby	>K=f
k:you pay month	cLL;
k:you pay not	]=NH
k:you pay permit	eJC:
k:you pay please	=<aR
k:you pay premium	[=>V
k:you pay received	k;C0
k:you pay send	:dL9
k:you pay tell	Z3a@
k:you pay we	d=GK
k:you pay year	VL_?
k:you pay you	P<c<
k:you period	L;@f
k:you period not	bEC:
k:you permit	gBED
k:you permit from	;HeK
k:you permit not	?IaH
k:you please amount	C<bJ
k:you please before	HDg<
k:you please money	GLf=
k:you please not	Pc7L
k:you please pay	6@XX
k:you please send	D<UV
k:you please year	EJi9
k:you please you	S^G<
k:you premium	XNX:
k:you premium bill	eE=>
k:you premium debit	YBX2
k:you premium from	RFZ9
k:you premium if	TFa-
k:you premium money	G9Ic
k:you premium owed	DC?e
k:you premium pay	WN^<
k:you premium period	YD:T
k:you premium year	RgD.
k:you premium you	d<JA
k:you price	*W[M
k:you price money	IL@a
k:you price year	DHj4
k:you received	aa=>
k:you received bill	g;<?
k:you received new	Ci7B
k:you received pay	GAq-
k:you received refund	L^P=
k:you received tell	l>0;
k:you received we	ah5.
k:you refund	TFg1
k:you refund amount	a@O=
k:you refund bill	;CXU
k:you refund by	:Wa?
k:you refund debit	aJR9
k:you refund money	GcGB
k:you refund not	LLd2
k:you refund pay	b9M3
k:you refund received	BGe<
k:you refund you	O7n0
k:you renew	h;4N
k:you rent	Y<@X
k:you rent before	KNa@
k:you rent goeson	WMR?
k:you rent money	QK<a
k:you rent owed	BJd?
k:you send	FDeE
k:you send bill	RaG4
k:you send not	aF[;
k:you send pay	==r.
k:you send please	AZa/
k:you send you	X8MS
k:you starts	aH?W
k:you subscri by	GNa@
k:you subscri cancel	EH8g
k:you subscri leave	[O@S
k:you subscri not	CC@c
k:you subscri pay	LDb9
k:you subscri renew	P?TK
k:you subscri year	2_UD
k:you subscri you	NBb7
k:you tell already	UGU;
k:you tell before	AGcB
k:you tell debit	<]a<
k:you tell if	MK?]
k:you tell money	:<fA
k:you tell new	@IbA
k:you tell not	8BdH
k:you tell please	HWR@
k:you tell premium	[F[>
k:you tell price	FFf8
k:you tell year	DD@c
k:you tell you	^5/i
k:you thanks	;C?e
k:you trial	>=WV
k:you valid	:5bV
k:you visit pay	AJEa
k:you visit we	KM_@
k:you visit you	T@FX
k:you want	6?Bi
k:you want pay	FMCa
k:you want we	DMe<
k:you we amount	^?KG
k:you we before	>d?9
k:you we bill	BaQE
k:you we by	FJ@c
k:you we closed	ZE>W
k:you we debit	D>TX
k:you we money	V;_<
k:you we month	aMIB
k:you we new	7X]P
k:you we not	h??H
k:you we pay	hC8K
k:you we please	<GRV
k:you we tell	6bU?
k:you we year	<DQV
k:you week	GE=b
k:you within day	DVb:
k:you within we	^=MD
k:you year month	LOBa
k:you year new	HJe;
k:you year not	5T^@
k:you year owed	XLX>
k:you year premium	^BL;
k:you year you	8AaO
kaart	1n7U
kachel	E^?I
kale	CHAa
kale huur	CHAa
kaltmiete	;B>g
kam	66kB
kam nach	GEg:
kamer	N7YP
kan	18Md
kan _ aan	?IF_
kan _ de	@:fC
kan _ maximaal	DNaG
kan _ mijn	?EYL
kan binnen	NM?_
kan in maximaal	DNaG
kan je	H:n/
kan ook	7E@e
kan tot	WFc9
kan tot #	LJa@
kan u	LE>b
kan via	9CUQ
kan via mijn	?EYL
kann	6BVY
kann _ angeordnet	KJ>_
kann die	FLc>
kann erzwingungshaft	KJ>_
kann erzwingungshaft angeordnet	KJ>_
kann nur	MNe:
kanton	>?j7
kantoor	E;Na
kantoor is	CIFa
karen	CA@e
karim	?=Cg
karte	YZH>
karte _ #	Zh-,
karte bezahlt	eM@<
kartenkonto	@aS<
kas	^>GB
kasse	TjU&
kassenwart	8:[a
kassenzeichen	3LAj
kassenzeichen #	8=Ch
kassier	X=HQ
kassierer	FLGa
kassiert	{5.,
kater	99<k
kaufbetrag	F@?b
kaufbetrag #	F@?b
kaufbetrag # ¤	F@?b
kaufbetrag _ ¤	F@?b
kaufprei	D=?f
kaufprei #	GA?c
kaufprei # ¤	GA?c
kaufprei _ ¤	GA?c
kaution	b*_-
kaution _ #	FLAa
kaution einbehalten	bF=B
kaution verrechnet	n:E.
kaution wird	7CaN
kd	;5Ck
keep	G@Qa
keep _ for	Ia>Y
keep _ invoice	W<TA
keep _ part	F?a@
keep _ portion	D:g=
keep _ you	WLR@
keep _ your	C_X3
keep for you	WLR@
keep for your	C_X3
keep it	E[]=
keep it for	J^?V
keep this	G>YT
keep this invoice	W<TA
keep this part	F?a@
keep this portion	D:g=
keep your	CK:h
keer	T<OP
keer af	bE@@
kehrung	>=?i
kein	6SNW
kein _ lastschriftmandat	MMj7
kein _ mandat	2>Pa
kein bankeinzug	3Hj9
kein sepa	4>SZ
kein sepa lastschriftmandat	MMj7
kein sepa mandat	2>Pa
keine	OZX,
keine _ erforderlich	Ya;?
keine _ mehr	:aS=
keine _ wirkung	?<ZM
keine abbuchung	IGf?
keine aufschiebende	?<ZM
keine aufschiebende wirkung	?<ZM
keine forderung	LjD5
keine gültige	=>e3
keine kosten	_X7=
keine nachzahlung	r<00
keine rechnung	>|&0
keine zahlung	:h;B
keine zahlung erforderlich	:e@D
keine zahlungsaufforderung	;m37
keinen	77_S
keinen _ mehr	?G]M
keinen termin	GKa;
keinen termin mehr	GKa;
keinen zahlungseingang	D@]L
keller	>=Cc
kenmerk	^A8I
kenmerk _ #	^B:E
kenntni	j>8>
kennzeichen	47Mm
kenteken	;>gG
kept	fB7G
kept _ from	hH;;
kept back	hH;;
kept back from	hH;;
ker	DEBc
ker voaz	DEBc
kestrel	AAAe
kevin	?<Dh
key	=AAi
keys	BDHd
kfz	A@Ag
kg	26=v
ki	CEKa
kies _ domiciliër	JFaC
kies voor	JFaC
kies voor domiciliër	JFaC
kilometer	DGFb
kilometer :	DGFb
kilometer : #	DGFb
kilometer _ #	DGFb
kilométrage	BE@c
kim	@EFa
kind	Nm.7
kind :	;8@k
kinderopvang	A?Af
kindly _ by	>DbE
kindly _ the	_E;O
kindly _ to	IaH@
kindly disregard	aX=;
kindly do	_G>P
kindly pay	IMCa
kindly settle	>DVW
kirchensteuer	cAG5
kit	a63U
kita	U6NV
kita gebühr	UB^5
kitchen	:A=j
kittiwake	=IKe
kl	:AFi
klaar	D5aH
klaar _ de	DDCa
klaar op	BICa
klachten	E@O]
klant	%8dW
klanten	;CdD
klanten met	?G[N
klantnr	=@Jh
klantnummer	6>Dk
klarna	<;y&
klasse	?;Bg
klavier	>@Gf
klein	:8@m
kleine	B?Ed
kliko	ZLa9
klm	9HAh
klm #	9HAh
klus	Aq:1
km	9?:o
km #	CDId
km h	GHBb
knippen	d6;F
knock	[=>T
know	K;2m
koffie	=ADf
komen	9X5b
komen _ vervallen	?cI9
komen te	?cI9
komen te vervallen	?cI9
kommt	UO6Z
komt	#SaL
komt _ #	;<<h
komt _ de	9:fE
komt _ vervallen	IaE=
komt er	IJ>b
komt in	BAd>
komt in de	BAd>
komt nog	D]]2
komt te	IaE=
komt te vervallen	IaE=
komt voor	:IeB
kon	;>ZU
kon niet	;Af?
konden	4DaR
konden _ bedrag	GIaA
konden het	GIaA
konden het bedrag	GIaA
konijn	>:Bi
konnte	:;j>
konnte _ belastet	CIaA
konnte nicht	<=aH
konnte nicht belastet	CIaA
konnten	>AhC
konten	bFC;
konto	h6ED
konto #	f>D<
konto _ #	K?>]
konto _ an	<L=d
konto _ bitte	cFDC
konto _ der	hNB@
konto _ eltern	eIA>
konto _ gedeckt	=LdC
konto _ sie	TLX>
konto ab	WCW>
konto abbuchen	:H_X
konto abgebucht	lH;8
konto am	EJ5_
konto am #	EJ5_
konto at	lIC3
konto at #	lIC3
konto bei	hNB@
konto bei der	hNB@
konto de	gIL/
konto de #	gIL/
konto der	SH_;
konto erloschen	9An.
konto nicht	;FDa
konto wird	eMF;
konto zahlbar	<L=d
konto zahlbar an	<L=d
kontoauszug	=E[S
kontoinhaber	GIl4
koos	B?m0
kopie	FiX+
kopie _ de	D9h=
kopie _ deze	GIcA
kopie _ een	HAi4
kopie _ eigen	He;C
kopie _ ihre	@Z@W
kopie _ noch	H@h6
kopie _ uw	>mG2
kopie des	E?aE
kopie für	7M4e
kopie für ihre	@Z@W
kopie van	7"}I
kopie van de	E9j7
kopie van deze	GIcA
kopie van een	HAi4
kopie voor	>t':
kopie voor eigen	He;C
kopie voor uw	@n->
kopiefactuur	B=x%
kopiefactuur nog	GCn1
kopiefactuur origineel	IGb<
kopiergeld	?CBe
korrekturrechnung	;*w0
korrigierte	7Gm1
korrigierte fassung	:Lf3
korrigierte rechnung	E?dB
kort	"Kw4
kort #	@m=0
kort # %	@m=0
kort _ %	@m=0
kort _ maand	AMbE
kort per	AMbE
kort per maand	AMbE
kost	04dH
kosteloo	2nV%
kosteloo annuleren	LBe<
kosten	U@KT
kosten #	>@aI
kosten # ¤	HL@a
kosten _ de	d6N5
kosten _ die	]>8V
kosten _ het	9>Ia
kosten _ ihre	eFC9
kosten _ incasso	?Jc?
kosten _ reken	_U:@
kosten _ verfahren	W?Y2
kosten _ voor	7>n3
kosten _ ¤	DI<d
kosten daarvan	=;8h
kosten der	IEa:
kosten des	Y?X1
kosten des verfahren	W?Y2
kosten mislukte	?Jc?
kosten mislukte incasso	?Jc?
kosten te	KI@a
kosten trägt	IBb7
kosten van	88Wa
kosten van het	9>Ia
kosten voor	l;B0
kosten voor de	[CT<
kosten zijn	G_U/
kosten übernimmt	h@=8
kosten übernimmt ihre	eFC9
kostenberechnung	?c5C
kostengutsprache	N?a>
kostenlo	@aQ8
kostenlo an	EIc?
kostennote	U7LS
kostenrechnung	92:k
kostenstelle	205r
kostenträger	r03/
kostenträger :	r03/
kostenvoranschlag	9Wk(
kostenvoranschlag _ rechnung	Hd<C
kostenvoranschlag keine	Hd<C
kostenvoranschlag keine rechnung	Hd<C
kostenübernahme	H9h0
kostenübernahme durch	3BhB
kostet	=>5m
kowalchuk	C;Cc
kr	P:7]
kr #	YA6O
kr # #	=EGc
kr _ #	6DHi
kr by	>MOd
kr by #	>MOd
kraftfahrzeugsteuer	S>[C
krankenhau	@EXO
krankenkasse	O&SW
krankenkasse _ für	eB;H
krankenkasse _ übernommen	3Cp/
krankenkasse bezahlt	bDAJ
krankenkasse ein	@EZM
krankenkasse erstattet	FCeA
krankenkasse nicht	7@L]
krankenkasse nicht übernommen	@Ej/
krankenkasse zahlt	aN?G
krankenversicherung	@<QX
kredietkaart	e+g/
kredietkaart #	I1j7
kredit	GBbF
kreditinstitut	;;q,
kreditkarte	c2d+
kreditkarte #	e>U8
kreditkarte _ #	bEM?
kreditkarte _ am	SB[<
kreditkarte _ belastet	aIAD
kreditkarte _ paypal	AJf7
kreditkarte _ xxxx	UCT@
kreditkarte abgelehnt	:EdD
kreditkarte belastet	nG3F
kreditkarte mit	WHT>
kreditkarte oder	AJf7
kreditkarte oder paypal	AJf7
kreditkarte visa	UCT@
kreditkarte visa xxxx	UCT@
krijgt	_LV6
krijgt _ geen	^?T2
krijgt _ kwijtscheld	B]L7
krijgt _ nieuwe	@_>P
krijgt _ terug	<A]N
krijgt _ zelf	:MhA
krijgt deze	aDBF
krijgt dit	c<DI
krijgt een	=WVJ
krijgt een nieuwe	@_>P
krijgt geen	C;]N
krijgt u	G>k9
krijgt u geld	MOc=
krijgt u terug	<A]N
krijgt u zelf	:MhA
kroon	L;A_
ksh	.8?q
ksh #	6@Aq
ksh # :	>OOc
ksh _ #	EJGb
ksh _ :	>OOc
kulanz	+nV"
kulanz _ berechnung	Ic?9
kulanz _ wir	@VS?
kulanz erlassen	Ic<B
kulanz ohne	Ic?9
kulanz ohne berechnung	Ic?9
kunde	>;W[
kunden	)7pH
kunden _ bankeinzug	<Di8
kundenkonto	LC@e
kundenkonto _ #	BFIb
kundennummer	:>>k
kundennummer #	:EIj
kundenportal	8Mm0
kunnen	67XT
kunt	:bOF
kunt _ binnen	OLc=
kunt _ deze	IAh?
kunt _ weggooien	BaN1
kunt deze	BbT3
kunt u binnen	OLc=
kunt u deze	IAh?
kunt u weggooien	FSX7
kunt uw	KBbB
kurs	Q7MZ
kurs _ dein	UGR;
kurs zahlt	UGR;
kurs zahlt dein	UGR;
kursbeginn	D@]R
kursgebühr	FLl3
kurtaxe	DEJb
kv	B;?g
kva	E;De
kvg	@>=f
kvk	74<r
kvk #	@DJe
kw	?C?k
kwam _ laat	DJa@
kwam te	DJa@
kwam te laat	DJa@
kwartaal	7D[W
kwh	4>Br
kwh :	FIBc
kwh : #	FIBc
kwh _ #	FIBc
kwh teruggeleverd	EIc@
kwh used	LH;d
kwijt	0p;5
kwijtgescholden	*~W"
kwijtscheld	%aq(
kwijtscheld _ afgewezen	I>_B
kwijtscheld _ de	B[M;
kwijtscheld _ u	KV?]
kwijtscheld afgewezen	?.p2
kwijtscheld is	GR]5
kwijtscheld is afgewezen	I>_B
kwijtscheld u	CSa7
kwijtscheld van	B[M;
kwijtscheld van de	B[M;
kwijtscheld verleend	.x63
kwitantie	CFe;
kx	DEHc
kx #	DEHc
käufer	XC[:
können	;NaE
können _ der	JEe:
können _ leider	N9j8
können _ steuerlich	I=NY
können sie	<aDM
können sie steuerlich	I=NY
können wir	G/jC
können wir leider	N9j8
küche	>?Ff
kümmern	YHT<
kündigen	=3Dh
kündigen _ den	FB>d
kündigen wir	DA:g
kündigung	Q89j
kündigung _ wir	?CST
kündigung haben	@CYO
kündigung haben wir	@CYO
künftig	;Gn/
künftig bequem	@Jd9
künftige	KLa:
kč	8DJk
l	5V8^
l #	,aHI
l # #	5_2G
l # täglich	JBIa
l _ #	1^3J
l _ täglich	JBIa
l'abbonamento	V:NO
l'abbonamento _ è	<DWT
l'abbonamento si è	<DWT
l'abonnement	aEBE
l'acconto	,<aT
l'acompte	<E_E
l'acompte versé	<Fe=
l'action	BDq0
l'addebito	L>r&
l'addebito _ #	ANdB
l'addebito _ conto	B@m9
l'addebito _ insoluto	aGL@
l'addebito _ non	=Lf?
l'addebito _ suo	6Gl=
l'addebito _ ¤	XEW:
l'addebito automatico	9Lj:
l'addebito del	CKaB
l'addebito del #	GNaC
l'addebito della	>KdD
l'addebito di ¤	XEW:
l'addebito diretto	7Ft1
l'addebito in	EAj9
l'addebito in conto	FAi:
l'addebito non	bKBA
l'addebito sul	4Eo9
l'addebito sul suo	8Gk>
l'addebito tornato	aGL@
l'addebito tornato insoluto	aGL@
l'addizionale	OJa@
l'administration	IYZ9
l'agence	Y?XB
l'agrafer	GK@f
l'aide	S:a8
l'altra	7?l6
l'altra metà	@Ic=
l'amende minorée	HHq-
l'amministratore	N<;a
l'an	]?<Y
l'anno	aIS>
l'annulation	DYU?
l'annulation _ votre	DYU?
l'annulation de	DYU?
l'annulation de votre	DYU?
l'année	7DcH
l'apl	U?XC
l'apl versée	U?XC
l'app	7DaS
l'app io	<MbI
l'apparecchio	TD[5
l'apparecchio _ giulia	TD[5
l'apparecchio di	TD[5
l'apparecchio di giulia	TD[5
l'arrivée	REX<
l'article	@GOU
l'assemblea	CEFa
l'assemblée	BBCd
l'assicurazione	K6aF
l'assicurazione _ rimborsa	6FXZ
l'association	G^?F
l'assurance	N:VM
l'assurance maladie	OGf,
l'assureur	P@FR
l'assuré	4Di?
l'attestation	;DhA
l'auto	fK=<
l'autre	@KaD
l'autre _ est	@KaD
l'autre moitié	@KaD
l'autre moitié est	@KaD
l'avance :	MJe:
l'avance _ facturée	JGb>
l'avance est facturée	JGb>
l'avis	;MJ[
l'avis :	AJGb
l'avis : #	AJGb
l'avis _ #	AJGb
l'avoir	8hH;
l'avoir _ #	@e@>
l'avviso	>XNN
l'azienda	dWA0
l'eau	4Z?[
l'employeur	p3<1
l'entrée	aF>T
l'envoi	=IEf
l'esecuzione	=CWU
l'esenzione	@gL0
l'esenzione _ ticket	EWY5
l'esercizio	DC?a
l'expert	WB_3
l'ha	_H=S
l'hiver	:HCe
l'hôpital	cEL=
l'importo	VQ]+
l'importo _ già	PCX<
l'importo _ stato	eB>H
l'importo _ ¤	cJ<G
l'importo della	Y=[?
l'importo di	fI:D
l'importo di ¤	cJ<G
l'importo non	7Ck>
l'importo sarà	Z@QD
l'importo verrà addebitato	bL@L
l'importo è	a=K;
l'importo è già	PCX<
l'importo è stato	eB>H
l'imposta	U@a:
l'imposta è	BAd;
l'indemnité	@ZV:
l'indemnité forfaitaire	@ZV:
l'infraction	:9I^
l'inps	_C?O
l'intera	Y?>[
l'intero	e>M7
l'intero _ è	CFa@
l'intero debito	CFa@
l'intero debito è	CFa@
l'intero importo	eGDD
l'intégralité	f@4N
l'intégralité _ cette	hB<9
l'intégralité de	hB<9
l'intégralité de cette	hB<9
l'obbligo	LJa@
l'obbligo di	LJa@
l'ordre	4BOa
l'ordre _ la	GM?_
l'ordre _ trésor	3DTS
l'ordre de	?FLa
l'ordre de la	GM?_
l'ordre du	6DOW
l'ordre du trésor	3DTS
l'original	@>f>
l'originale	:4o2
l'originale _ stato	<7k6
l'originale è	<7k6
l'originale è stato	<7k6
l'ufficio	DCCa
l'ultima	aY9A
l'université	XDU<
l'urssaf	YDU=
l'urssaf _ votre	^J?G
l'utilizzo	SJU=
l'utilizzo _ buono	SJU=
l'utilizzo del	SJU=
l'utilizzo del buono	SJU=
l'échéance	mG4C
l'échéance :	IG<b
l'échéance _ somme	XKX<
l'échéance la	XKX<
l'échéance la somme	XKX<
l'électricité	8;?i
l'élève	W;JS
l'énergie	CECa
l'établissement	><l6
l'état	_==M
l'étude	P9La
la #	2Bg:
la # #	82l<
la _ #	.j_1
la _ ;	GEg1
la _ ?	5CP_
la _ a	)VSZ
la _ abona	[6a,
la _ adverse	a>QF
la _ al	^7MO
la _ alla	ZFN<
la _ ante	DGDa
la _ anterior	69l@
la _ antigua	<MfC
la _ anual	WH^9
la _ arrive	Ah?5
la _ asociada	bM?G
la _ assicurazione	a?6S
la _ associativa	bH?B
la _ así	BFeD
la _ au	;T_=
la _ banca	lAD/
la _ bancaria	>Ck6
la _ carta	<DPX
la _ casa	bLH?
la _ che	cDH=
la _ ci	==Bf
la _ come	aG<Q
la _ completa	[IR:
la _ con	Y[=M
la _ condominiale	bM<J
la _ cubre	4<eM
la _ cuota	FJbE
la _ d'ordur	YIM@
la _ da	A6]V
la _ dalla	_AW:
la _ dans	IJ?a
la _ dell'idraulico	=Cj8
la _ della	?>Ib
la _ delle	<=aM
la _ depositada	aJAG
la _ des	GPCa
la _ devient	E;S[
la _ directamente	fI8B
la _ directiva	=S^5
la _ domiciliada	GJaB
la _ e	/?gM
la _ el	vDD,
la _ en	8Pm8
la _ energia	GDBa
la _ es	D@bO
la _ est	N@OU
la _ este	aQE:
la _ et	_:BN
la _ f	GeG>
la _ factura	8KhH
la _ fattura	>]R?
la _ foncière	BKbE
la _ grati	IEi8
la _ guardada	SBU?
la _ il	d:CD
la _ in	WE^2
la _ junta	>EDd
la _ jurídica	EDa>
la _ la	a-UJ
la _ le	CBgB
la _ lo	dC3M
la _ límite	KMc=
la _ malati	eC9P
la _ mitad	@Fc;
la _ n	;gN8
la _ n'a	IJc<
la _ n'est	6@gJ
la _ ne	A;VU
la _ no	BBx"
la _ non	#UdD
la _ o	CJ8i
la _ paga	YDQ;
la _ pagada	/HmC
la _ para	5:XZ
la _ parte	=HWT
la _ pas	DL>_
la _ pendiente	3aa.
la _ per	8])f
la _ periódica	9?l:
la _ por	_a<A
la _ pour	>U<a
la _ prend	iD8F
la _ précédente	F;i>
la _ présentée	cHA=
la _ puede	JG=b
la _ pure	Eb?=
la _ pública	[a<;
la _ qr	:C]L
la _ que	e7;R
la _ qui	XA7^
la _ rata	R=aB
la _ regalo	QC^(
la _ resta	28_S
la _ restant	KDc:
la _ reste	C?n0
la _ richiesta	<a<Q
la _ risulta	a<J;
la _ sans	k93F
la _ sarà	N@WO
la _ scuola	VLU8
la _ se	g>9U
la _ será	EFdA
la _ si	DG<d
la _ sigue	6Cs/
la _ siguiente	>>TV
la _ sin	D=o0
la _ sociale	a@T>
la _ solde	aA>N
la _ structurée	FKd:
la _ su	_B7Y
la _ te	FHa@
la _ unica	@JYN
la _ uniquement	H^F?
la _ usted	8JcJ
la _ va	U5SR
la _ verrà	U;a8
la _ versée	XD_6
la _ viene	lE1F
la _ votre	PGk)
la _ vous	>TZI
la _ y	AY?a
la _ ya	5@m@
la _ è	[bD/
la _ íntegra	fH8<
la abuela	RE@W
la administración	aH<H
la anterior	E7s.
la anulación	GEh@
la anulación de	GEh@
la app	GJ?a
la art	VC]1
la aseguradora	[A/Y
la aseguradora el	iIJ7
la asistencia	9Yb4
la asistencia jurídica	EDa>
la asistencia se	GJaG
la avería	CIf8
la ayuda	5@YX
la baja	H?WO
la banca	Z@^#
la banca a	AId=
la banca ha	aIBE
la banda	^8T4
la banque	ME5e
la bici	>A:i
la boleta	BaN6
la boleta del	BaN6
la bolletta	ZHY5
la bolletta di	TI^=
la bolletta non	BDh:
la bolletta è	eJ5?
la bonne	:b[*
la bonne arrive	Ah?5
la butti	:_T7
la butti pure	Fa?>
la caf	P=d4
la caisse	g?D;
la cantine est	hI@9
la caparra	U>i.
la carrozzeria	YCS6
la carrozzeria la	THZ:
la carta	Q<VM
la carte	_@LB
la carte présentée	cHA=
la cartella	Fj<.
la casa	.r06
la cassa	h>5M
la cassa malati	eC9P
la cauzione	AAl5
la cauzione non	HDg9
la charge	JA]>
la charge de	FHb:
la clínica	eJ==
la cnesst	e7O/
la cobertura	8=If
la cobro	IZ@V
la colegiatura	_G5V
la comisión	>aT;
la commande	LaQ?
la commission	Ba@A
la commissione	B_L;
la commune	ZeL%
la communication	EKbA
la communication structurée	FKd:
la compagnia	i6=:
la compagnia di	UDX;
la compagnie	DT?W
la compañía	g@D<
la compra	KIa?
la comunidad de	jD<3
la condonación	E<e;
la condonación de	E<e;
la consegna	JLe;
la consejería	c6O3
la consejería abona	ZGS=
la consignation	a@I9
la contestation	A@l5
la contravention	JYQ>
la copia	[DU:
la cotisation	_?GJ
la couleur	^@Q5
la coupe	^@Q5
la cuenta	P2IY
la cuenta :	1Fi?
la cuenta del	>HL[
la cuenta es	JM@a
la cuenta que	bK=I
la cuota	^B_,
la cuota #	<IcH
la cuota de	ZOS7
la cuota domiciliada	GJaB
la cuota por	<LbI
la date	>G_I
la de	>IWV
la delega	;MG^
la demande	>=XP
la derrama del	@HcA
la derrama se	aKDB
la detrazione	;4ZP
la devolución	V>DY
la devolución del	[EM>
la dichiarazione	>LaI
la différence	GJj2
la disdetta	A@OX
la domanda	@HZR
la domiciliación	)>~,
la domiciliation	9El8
la domiciliazione	M=k#
la domiciliazione bancaria	@Gg9
la domiciliazione e	BFm3
la domiciliazione non	HK_@
la domiciliazione è	];P?
la douane	H_D>
la douane uniquement	H^F?
la décision	@@k9
la electricidad	HHEa
la empresa	a4U<
la empresa paga	BNaH
la entidad	7.v4
la espera	?Kf9
la factura #	AgL6
la factura a	?lA1
la factura anterior	?BeI
la factura de	dB@E
la factura en	DKm7
la factura f	JaEC
la factura la	V=[G
la factura n	Jb=@
la factura que	FDaC
la factura siguiente	A?XP
la facture	@Qf>
la facture :	?<;f
la facture est	I@^L
la facture n	;aS5
la facture précédente	F;i>
la facture restant	KDc:
la falta	DGdB
la falta de	DGdB
la familia	._a9
la famille	+FkI
la fattura	KaQ1
la fattura #	>aM7
la fattura e	<HeH
la fattura risulta	X=R<
la fecha límite	KMc=
la federación	WFO?
la federazione	]DN7
la feuille	BYY@
la feuille de	GEaC
la fianza	i6U'
la fianza depositada	aJAG
la fianza no	K>i8
la firma	?Il5
la fornitura	FIDa
la franchigia	2Km;
la franchigia di	=Ld>
la franchise	.HR^
la franchise de	6Nu+
la franquicia	>Nf>
la franquicia de	>Nf>
la gita	YZ>J
la gita a	a]>4
la inscripción	DPY;
la invitiamo	BJDb
la junta	8OTU
la junta directiva	=S^5
la ley	EB:h
la licencia	WFO?
la licenza	YKT;
la liquidación	3[h<
la llave	>A?d
la luz	7CTa
la línea	a?R@
la mairie	e@V7
la maison	=]<Q
la materia	GDBa
la materia energia	GDBa
la matrícula	a@V<
la matrícula en	HNi5
la mañana	HBAa
la mensa	RKa6
la mensilità	aI?E
la mensualidad	_CJ6
la mensualisation	8Jj6
la mercancía	;9P]
la minuta	NGa=
la mitad	E>m3
la mitad del	@Fe;
la moitié	8?k8
la moitié de	<HdC
la mora	A8gB
la multa resta	><k3
la mutua	i9P(
la mutua no	=Fc@
la n	J?l4
la n #	P9i7
la nonna	TD[5
la nostra	Ca>R
la nostra fattura	Ca>R
la notification	G?aK
la nómina	YBV<
la obra	NE_6
la orden	DEk4
la otra	CFaG
la otra mitad	@Fc;
la paga	kD:D
la paga la	eN=A
la paga su	cL>E
la paghiamo	THZ:
la paghiamo noi	THZ:
la paie	gC;<
la part	LMd8
la parte	F>r0
la participación	aFH;
la participación en	aFH;
la partie	a>QF
la partie adverse	a>QF
la pensión	p@<.
la polizza di	pH25
la polizza qr	:C]L
la polizza è	H_=U
la pose	DK:e
la poste	@L<f
la pratica	;d?Q
la precedente	?1s3
la première	OB<b
la prenotazione	H@ZK
la prenotazione non	H@ZK
la presentación de	JHaA
la presente	4[FR
la presente fattura	CW[3
la prima	aQP5
la prima anual	WH^9
la prima en	GLh9
la prime	2>j>
la prise	@LcE
la prise en	@LcE
la prochaine facture	DHbD
la proforma	<9p3
la prossima	ZB5^
la provision versée	XD_6
la prueba	IEi8
la prueba grati	IEi8
la précédente	98n3
la présente	QO=a
la présente facture	]Z9Q
la próxima junta	>EDd
la póliza	1aOK
la que	fL<A
la quota	QQ].
la quota a	9KeQ
la quota associativa	bH?B
la quota di	CZT9
la quota non	>^QA
la rata condominiale	bM<J
la rata di	IK;_
la rata non	>JWP
la reclamación	FFa@
la reclamación no	FFa@
la redevance d'ordur	YIM@
la renta	8^AO
la retta	Y2a.
la retta del	FL]@
la revoca	=Gf:
la revoca del	=Gf:
la ricevuta	13aQ
la richiesta	H^:W
la réception	e=;C
la régularisation	]^98
la régularisation de	aEC@
la saisie	_FK=
la sanción	HdV#
la sanción de	GRZ>
la sanción se	aL?I
la scadenza	G>l:
la scaliamo	aIE>
la scaliamo dalla	aIE>
la seconda	E<VR
la seconda rata	?@]J
la sera	BABa
la señal	Y8]1
la señal que	]CM;
la signature	@JaK
la siguiente	HKdE
la société	ZGN7
la sola	>ZU<
la somma	aS=L
la somme	B;Pa
la somme reste	ECe;
la sortie	K]S6
la sortie au	Ka?E
la sospensione	?Ae=
la sospensione delle	ABj3
la source	IE_?
la stessa	:Kf@
la struttura e	=IbH
la sua	Q7;g
la sua assicurazione	a?6S
la sua banca	kDA0
la sua carta	<DPX
la succession	GBb3
la suite	VCT>
la suite de	aK>J
la suspension	DJ;e
la suspensión	?GNY
la tari	]5Z<
la tarjeta	i<D?
la tarjeta guardada	SBU?
la tarjeta regalo	]FP4
la tasa	a^M"
la tasa de	WAa0
la tassa	PLa9
la taxe	<Bl6
la taxe foncière	DLc@
la tenga en	IaBA
la terza	@EAe
la totalité	dRA=
la totalité de	Gd2S
la totalité des	aJBA
la totalité du	f8L0
la transferencia	B:fB
la trattenuta	9Jm9
la trésorerie	KL@a
la tua	Y:Ba
la tua scuola	VLU8
la tva	C>aH
la veille	?;i7
la vie	@EdA
la visita	@dY'
laag	:KL]
laat	"Qw0
laat _ deze	CEd=
laat _ ¤	I>b?
laat afgezegd	;9j:
laat dan	JN?a
laat geannuleerd	D8g<
laat voor	DJa@
laat voor deze	DJa@
laatst	;HYR
laatst ontvangen	<IYQ
laatste	NZ]=
laatste _ #	+e1J
laatste _ :	RIk3
laatste maand	HGd>
laatste op	?D=g
laatste op #	AE>f
lab	h@9;
labor	<?S^
laboral	aKJ>
laboral _ la	aKJ>
laboratorio	:;Eh
laboratory	<4=m
labour #	C=Cf
lacombe	BACa
lacroix	U?QP
lads	?@Hc
lage	CA>g
lago	BBFa
lake	J=Fc
lakshmi	=6?e
lamal	9@Bf
lamp	=CLd
land	<:=k
landesjustizkasse	B>>h
landkrei	?>@g
landlord	W8^<
landlord _ the	IIa<
landlord _ this	QH[<
landlord pays	9Ni<
landlord settl	bG@A
lane	88?p
lang	<=P[
langer	4>p6
laps	9F@n
larch	AAHc
large	D@Ac
large print	DCCa
larkmobile	@=Cf
las	<LVW
las # :	DNAc
las _ de	=HI]
las _ del	GaL@
las _ en	9FfJ
las _ las	a7Y3
las _ no	h@=:
las _ que	EE>c
las _ se	VH7c
las _ semana	HLb=
las _ y	@WWF
las clas	8:dK
las contribucion	aKO;
las costa	h@S%
las cuota	B>YQ
las familia	X5^0
las familia no	iA8;
las molestia	>e4W
las obra	2b:N
las ocho	GIbB
las ocho semana	HLb=
las última	JKe;
lasciato	V;d9
last # days	KK9h
last _ #	KV>T
last _ :	?Jd?
last _ debit	aK]4
last _ for	EKFa
last _ month	HNb?
last _ receiv	:LYQ
last _ rent	:Ng>
last _ so	_a=8
last _ to	GLCa
last _ ¤	>CaJ
last bill	7;r4
last date	?HCi
last direct	^MZ:
last direct debit	^MZ:
last five	NLa?
last month's	DLi8
last month's rent	:Ng>
last one	8?VX
last payment	QF^@
last statement	BI8f
last time	aB=I
last visit	>^@H
last year	>F>j
last:!	G1Dp
last:#	aDFQ
last:%	HI>_
last::	""8~
last:;	S:#l
last:?	<1&~
last:a	9M0g
last:aandeel	A>Dd
last:aangetekend	DAGa
last:aanslag	5:g]
last:aanslagbiljet	?Cg<
last:ab	_9EM
last:abandonnée	9s<,
last:abbuchen	:?Ra
last:abbucher	o@8,
last:abbuchungsauftrag	pF/7
last:abgebucht	o0O)
last:abgelehnt	")~"
last:abgerechnet	TM>a
last:abgesagt	EH^@
last:abgesetzt	5oW+
last:abgezogen	u28.
last:ablageexemplar	7q9/
last:abona	l?78
last:abonar	BEh9
last:abonnement	5?Pb
last:abono	4k3I
last:abrechnung	=S?_
last:abril	W?XG
last:abzug	JK<g
last:acceptgiro	,9u-
last:accolta	F9^P
last:acconto	@>MX
last:accordée	Fi5;
last:account	JG(o
last:acquittée	_,[%
last:activo	iL7H
last:activé	?c7X
last:actual	<:6i
last:addebitata	f;U*
last:addebitati	IIp0
last:addebito	9eI6
last:added	2B^a
last:adicional	<>Pb
last:adjustment	:R.X
last:administratie	9HVY
last:af	f?D>
last:afgeboekt	Rf58
last:afgebroken	;Cd>
last:afgegeven	aCP;
last:afgerekend	a<X0
last:afgesproken	eC>=
last:afgewezen	@*s/
last:afschrijven	H=aF
last:after	I>6i
last:afvalstoffenheff	?=ZW
last:ag	@>@e
last:again	9LH]
last:agency	]9;Y
last:agent	BC@e
last:agenzia	^L@P
last:agosto	M=[J
last:agreement	YB>T
last:agua	BB;g
last:ahead	FCGa
last:alcantarillado	DDFa
last:alguna	a]:J
last:all	FEDa
last:allegata	7<Dj
last:allegati	TF>Y
last:allegato	'AaW
last:alumno	DD:f
last:am	036t
last:amount	.&Pt
last:amt	_>@F
last:an	=7Jd
last:angeben	;8M_
last:angelastet	UH@Y
last:angenommen	BBb>
last:angerechnet	7>g:
last:anni	:4aK
last:annuleringskosten	A7YY
last:annullamento	I;fA
last:annullata	;~-:
last:annullato	Dl8H
last:annulliert	Ej::
last:annulé	4W/a
last:annulée	9u>'
last:année	AFCc
last:ans	17S^
last:ante	E<ZR
last:anterior	33@o
last:anticipé	E>UR
last:antérieur	A7+o
last:anual	9EO^
last:anula	KDc=
last:anulada	;o@&
last:anulado	Cp36
last:anyth	lD98
last:août	E@h;
last:app	R@QO
last:appli	Ag9G
last:approv	?S_:
last:apremio	BBaE
last:april	^N:I
last:aprile	aOW9
last:arbeit	<?Be
last:arbeitgeber	o?24
last:archiv	@h<;
last:archivio	>aV8
last:archivo	@dL6
last:arrear	>>;f
last:arriv	D=_L
last:arrive	Ah?5
last:art	dE;I
last:ascensor	A=:i
last:asegurado	@Aa@
last:aseguradora	H<?a
last:assessment	EGFb
last:association	?<;i
last:assurance	C99g
last:assuré	=?Df
last:atentamente	?;Bh
last:attach	A:=e
last:attendu	FbC<
last:attente	BCc<
last:attestation	CHbA
last:attiva	h<ED
last:attivo	Y6IM
last:auf	E^L>
last:aufbewahren	>,iG
last:aufgehoben	-x>+
last:aufgerechnet	q553
last:august	aO;E
last:aus	I2YQ
last:ausgebucht	8i;;
last:ausgeführt	XO?R
last:ausgeglichen	n&K+
last:ausgeschlossen	?HVQ
last:auslagen	0>>m
last:authority	M84^
last:auto	?B3i
last:automatica	<BSY
last:automatically	.Aa]
last:automatico	Q:]"
last:automatique	aA/X
last:automatisch	Y?U=
last:automático	[?U.
last:autopay	]F]"
last:autorizzata	a9I<
last:autorizzato	8Bl7
last:autotutela	DV?S
last:autumn	A>Af
last:av	A=De
last:available	=MaM
last:avancer	aHDD
last:avant	BE?a
last:avenu	Fe?9
last:avenue	Gd<J
last:avis	=B?b
last:aviso	/Wt-
last:avoir	@x/(
last:avril	UB;V
last:avvenuto	5CiD
last:avviso	E<Db
last:away	=J>e
last:ayuntamiento	ET=[
last:año	DP;b
last:años	>?4l
last:b	6Q6e
last:back	9=Hc
last:badge	cG>S
last:baja	@OSL
last:bakker	C?Fc
last:balance	R6'k
last:balie	II3f
last:banca	D8[J
last:bancaria	oB=:
last:bancario	h?D<
last:banco	["QS
last:bancontact	h?;:
last:bank	F9WU
last:bankeinzug	x/?'
last:bankgebühr	A<PU
last:banque	7EVZ
last:bar	=W@V
last:barn	DAFa
last:barra	EH8e
last:base	E@Jc
last:basisverzeker	@ACa
last:beachten	AZ;Q
last:bedrag	D9>m
last:before	=?Bh
last:begleichen	>?YR
last:beglichen	n4B1
last:behandel	BCCa
last:behandlung	D@XW
last:beheer	_A8Q
last:bei	>;RY
last:beitrag	@B@b
last:bekend	CGaA
last:bekommen	e4>@
last:belast	q<*3
last:belasten	iJ78
last:belastet	x5B/
last:beleg	DE;d
last:bell	CCHa
last:below	N8RU
last:benali	CCEa
last:benefit	B=UY
last:bent	S8c5
last:berechnen	GF>d
last:berechnet	2.jD
last:berechnung	Ic?9
last:berekend	=ca)
last:berlin	HDJa
last:bescheid	:GeA
last:beschlossen	BCDa
last:beschouwen	EbG7
last:bestehen	>;k5
last:bestimmt	<d@C
last:betaalbewij	>Kg=
last:betaald	W;HQ
last:betaalt	k:;3
last:betaalverzoek	@gI3
last:betaalwijze	lJI3
last:betal	26O^
last:betalen	=ZC_
last:betrachten	F[;U
last:betrag	%=Hr
last:bezahlen	9aHP
last:bezahlt	T3AT
last:bezwaar	Ej;3
last:beëindigd	F@:e
last:bij	4A^M
last:bill	M50p
last:bimestre	=C@f
last:bins	EAEe
last:bis	T<*Z
last:bitte	7Fq3
last:block	CGBa
last:boekhoud	>c?>
last:bolletta	Da^(
last:bollettini	EHf6
last:bollettino	D:h-
last:bollo	62Dm
last:bonificación	A9Ja
last:bonifici	iD6G
last:bonifico	36P_
last:book	?-9t
last:borg	dE5B
last:borrador	9o@1
last:bozza	7q</
last:branch	GBBb
last:brandt	CCEc
last:brief	;?Be
last:brutto	4;aO
last:btw	<)@w
last:buchhaltung	3j27
last:bureau	E4_R
last:bv	?>Ce
last:by	E'"~
last:bénéficiaire	_C<[
last:c	S6.i
last:cabinet	SEW>
last:caisse	A]Q8
last:caja	F8eG
last:cajero	>Kh6
last:cake	BBEa
last:camp	@CEc
last:cancelada	:['^
last:cancelado	8V4^
last:cancell	6Y.Z
last:cancellation	D@SZ
last:canoni	KJa>
last:cantidad	HW@V
last:card	,+"~
last:care	55<m
last:cargo	*WJa
last:carico	5=RZ
last:carta	]C8]
last:carte	=@QW
last:casa	/s.6
last:cash	M75c
last:cauzionale	U=Z=
last:center	ADAc
last:centre	?EEa
last:cero	4q0:
last:chang	@G^L
last:chara	E@Ga
last:charg	*9Ls
last:charge	/.?t
last:check	O>FZ
last:cheque	/:u>
last:chf	51As
last:child	BCHa
last:chiusa	Me?7
last:chiuso	EV:Z
last:chèque	W<:c
last:ci	7lH(
last:circular	C>Cb
last:claim	29WW
last:clas	G<Gb
last:classe	ED@c
last:clear	Q:WO
last:client	65nE
last:cliente	<"y@
last:clienti	>=SY
last:clinic	]9;O
last:clos	9a-P
last:close	@BCe
last:club	Q;Ca
last:clínica	cF6U
last:co	>=Bc
last:cobertura	??b?
last:cobra	]a3A
last:cobrado	p570
last:cobro	,[XA
last:coche	PIV8
last:code	?GaL
last:col	?<Dh
last:colaboradora	@5]O
last:collect	N?@a
last:collection	Z7(e
last:collector	DBEd
last:college	C??e
last:commission	Ba@C
last:committee	?7[U
last:compagnia	dI:F
last:company	2R<_
last:compañía	aICB
last:compensation	h7::
last:completion	?HdA
last:comprador	>BMZ
last:compresa	X=7V
last:compreso	D>^L
last:comprobante	;<gC
last:comptabilité	9k@6
last:comptable	JaCE
last:compteur	Ga<J
last:comune	Wa=0
last:comunidad	7>V]
last:concept	5t8,
last:concepto	E@@e
last:condominiali	?DDa
last:condominio	>EBd
last:condonada	>g@5
last:condonado	1s00
last:conductor	PGc9
last:confiance	ACDa
last:conguaglio	=I[Q
last:conoscenza	pA.<
last:consejería	j:4@
last:consommation	?=<j
last:consulta	F][+
last:consumido	MJk5
last:consumo	:;<m
last:contabilidad	Am16
last:contanti	WFV8
last:contatore	FFBa
last:conto	Za@=
last:contrat	AIb@
last:contrato	>>Bd
last:contravention	A:Gd
last:contributie	2U?a
last:contribution	;AaR
last:contribuyente	B<[P
last:controparte	i@;8
last:copia	S98d
last:copy	Ns7,
last:corona	A>@b
last:corrente	@FdA
last:correo	E>m2
last:corriere	a9b.
last:corso	];FI
last:corte	?C;d
last:cost	/63r
last:coste	MXX8
last:così	Ub<6
last:cotisation	ZS3R
last:council	213{
last:counter	aL?N
last:county	CBFd
last:coupon	>G9i
last:cour	@;?g
last:courant	1:Mj
last:court	]@5N
last:cover	2>5p
last:cr	:CcG
last:credit	E.4o
last:creditcard	OG]>
last:creditfactuur	<k>6
last:crediti	?<ZN
last:creditnota	;s#0
last:credito	FlCB
last:crou	D;f=
last:crédit	Dh>7
last:crédito	Eq,8
last:ct	@HJb
last:cta	;?Ce
last:cuenta	:^VE
last:cuota	G3aS
last:cupón	=LaI
last:customer	_-BT
last:d	08@n
last:d'annulation	C8k.
last:d'avoir	8m7/
last:d'essai	@k?,
last:d'habitude	WI?U
last:d'imposta	R<g1
last:d'échéance	60Qd
last:da	B<8j
last:dag	@J[M
last:dagen	6CAj
last:dagteken	D>Dg
last:dal	:?Ce
last:dank	c<DB
last:data	:=Rb
last:date	J6@l
last:datum	;7Qd
last:day	8FDi
last:days	8UHY
last:dd	aBR6
last:de	KB?^
last:debit	e5%a
last:debito	aA;W
last:debt	?;Bi
last:dec	/D>u
last:december	U40a
last:declin	)8iI
last:deduction	5C=i
last:deel	>=TU
last:del	731s
last:dell'assicurato	7DZQ
last:dell'assistito	8IbE
last:dell'inquilino	5Cf=
last:dell'ospite	3Bk9
last:demand	-M5g
last:demandé	Uf94
last:demeure	HIDa
last:demora	EG?a
last:denegada	&5{.
last:denuncia	ED<d
last:deposit	Y77_
last:depositada	aJAG
last:dept	C>Eb
last:description	>;Ah
last:desk	;D:h
last:dessou	C0cH
last:destroy	DaG5
last:dette	?aEQ
last:deuda	;:]T
last:deurwaarder	GK>b
last:devolución	E2'y
last:devuelto	4"aT
last:deze	G=bA
last:dgn	cJJ8
last:dh	=A@e
last:dic	DDBa
last:dicembre	;9<j
last:diciembre	;?He
last:diffida	AB>d
last:digital	IKc=
last:direct	_>LB
last:directement	jF;<
last:directly	lA57
last:diretto	N8BU
last:discapacidad	EYS;
last:disponible	OJ6a
last:disposal	C@Fb
last:disregard	?h0M
last:dlamini	FCIa
last:dm	@ZX>
last:do	C@<i
last:document	:iP3
last:documento	Y5LY
last:doganale	Gd>=
last:domicile	=D=d
last:domiciliación	@+=f
last:domiciliada	cJG5
last:domiciliado	|(>*
last:domiciliar	B7m7
last:domiciliata	h4J+
last:domiciliation	^?L1
last:domicilié	S6f0
last:domiciliër	o<1D
last:done	E<Cb
last:donné	>E;f
last:door	FC=d
last:doorgehaald	4w4*
last:dorthin	@=]K
last:dossier	:Q<a
last:douane	Bb@B
last:dovuta	4TSH
last:dovuto	GbEH
last:dr	<.;m
last:drinkwater	?<[X
last:droit	FAs(
last:dropp	FT?T
last:du	0LfT
last:due	.Y@a
last:dues	bD>E
last:duplicidad	LcBA
last:durée	=8eI
last:débité	:aZ;
last:débitée	?8m8
last:décembre	R:6f
last:déduit	FHc9
last:département	bE>D
last:déplacement	R9F[
last:día	9UBX
last:días	CDdE
last:dû	,&Pb
last:e	O:3c
last:each	6@7r
last:efecto	Bp2<
last:effectuer	PT<X
last:effetto	Ak>6
last:eigenaar	V::a
last:ein	N.E^
last:einbehalten	m?75
last:eingegangen	9:UW
last:eingeht	IE:f
last:eingezogen	iCK3
last:einkommensteuer	D@Dc
last:einschreiben	=<Cf
last:einzahlen	]>VA
last:einzahlungsschein	GY<_
last:einziehungsauftrag	gD<5
last:einzuzahlen	;Q^8
last:einzuziehen	UGW:
last:el	<<<h
last:electricity	A?Dj
last:elektrizitätsabgabe	@=Cg
last:elettronico	[?;W
last:eliminata	:k67
last:els	[GV9
last:else	KL?a
last:eltern	=@@f
last:email	CCAd
last:emessa	FS?U
last:emil	>;Eh
last:emisión	B?Dd
last:employeur	SDS>
last:empresa	q9#K
last:encaissée	a#a1
last:enclos	J<?a
last:endbetrag	;.dP
last:ene	=HHa
last:energie	A>T]
last:energiebelast	=<"v
last:energy	<:?k
last:enero	[G>P
last:enfant	Ga<A
last:enregistré	<<l7
last:enroll	3?MX
last:ensuite	@KaH
last:entfällt	8t7*
last:enthalten	W1VR
last:entidad	bKEB
last:entnommen	s0+1
last:entrate	;DaM
last:entrichten	>LaF
last:entrichtet	c=7J
last:entro	L;)r
last:envelope	C@>c
last:erforderlich	_X8?
last:erhalten	R4ZG
last:erhoben	Pa4Q
last:erlassen	/~-%
last:erledigt	=p32
last:erloschen	+5m7
last:erreur	Hc=C
last:error	4a3S
last:ersetzt	6H]S
last:erstattet	;<ZN
last:escrow	WD>Z
last:esigibile	=%~.
last:especial	EMZ@
last:espera	AFBb
last:esta	?fA9
last:estado	]=5]
last:estimat	EGHc
last:estinto	?bD@
last:eur	"ObQ
last:euro	;)Qh
last:even	AE=e
last:example	778p
last:excus	?i<3
last:executor	BAaC
last:exemption	D>Ca
last:exigible	'Os"
last:exp	C@]P
last:expensa	D@L_
last:expir	2?W[
last:expirée	49o3
last:extra	EC=f
last:extraction	HEJa
last:f	<7,w
last:fachada	BAFa
last:facsimile	7q9/
last:factura	8KNU
last:facturado	9BEa
last:facturatie	F^?I
last:facture	IO@V
last:facturé	AUa*
last:facturée	.Bq%
last:factuurdatum	ZC@T
last:fahrt	FE?b
last:fam	88=o
last:famiglia	>CbI
last:familia	+Xf1
last:famille	DFdC
last:family	;CWX
last:fattura	:>"x
last:favor	e</[
last:feb	Q>9_
last:febbraio	aDBB
last:februar	_J?H
last:februari	j2O9
last:february	U/9Y
last:fecha	?AGd
last:fee	I%Hi
last:fees	.J4l
last:fehlgeschlagen	18o;
last:fehlt	46n6
last:festgesetzt	C7^R
last:festgestellt	@?UZ
last:festsetzung	@<Fe
last:fianza	hB:8
last:fidélité	?=Af
last:fijo	;8<i
last:file	75WZ
last:fils	9BAf
last:final	7EcP
last:finance	:@Eg
last:finanziario	>ABd
last:fine	)0a^
last:firma	9>f@
last:firme	@Fd<
last:first	;@M^
last:fiscale	G=_L
last:fissa	ABCa
last:fitt	?[6S
last:flat	C?Gc
last:fois	-3a^
last:folgt	EbD<
last:follow	Fc-N
last:foncière	:ZBN
last:fondi	=>f7
last:fondo	A=m3
last:for	:C_M
last:forderung	@iF<
last:forderungsmanagement	C<Fa
last:forfait	:@1o
last:forfaitaire	ADBg
last:forgiven	Dg6>
last:form	?GE^
last:forma	CiM5
last:fornitura	E??f
last:foyer	BCCb
last:frai	9NAd
last:franchise	X>/j
last:franz	[IP=
last:free	F:7h
last:friday	DBaF
last:frist	AHBa
last:from	;>Ae
last:full	qMG1
last:fund	998o
last:future	DHa?
last:fällig	&OaH
last:fälligkeit	4>@e
last:fälligkeiten	CDAa
last:fälligkeitstag	e?C7
last:février	f97D
last:garage	V;=a
last:garantie	FJ2f
last:garantía	/YEY
last:garanzia	K/i-
last:garden	FCGa
last:gas	<0Ao
last:gast	0Dn:
last:gasto	2aW@
last:gb	?C@f
last:geannuleerd	7w1-
last:geboekt	_II>
last:gebracht	3_Y7
last:gebühr	;@Db
last:gebühren	<>[S
last:gecrediteerd	8hO3
last:gedeckt	:4p.
last:gegenstandslo	9s@;
last:gehaald	a?T8
last:gekündigt	BD>b
last:geld	<=h7
last:geldig	I^?W
last:geltend	?a:T
last:gelukt	=DI]
last:gelöscht	Dg7I
last:gemeente	UI?[
last:genehmigt	g?:<
last:genitori	a7PG
last:gennaio	e2AF
last:geom	@?Ed
last:gern	Gd??
last:gesamt	94Aq
last:geschlossen	A7RZ
last:geschrapt	5x,+
last:geschuldet	<V]9
last:geseponeerd	<s:,
last:gesetzt	AV@V
last:gesloten	@u1/
last:gestellt	J[U6
last:gestopt	B_?J
last:gestorneerd	9J[a
last:gestrichen	<f1J
last:getilgt	5?7l
last:geweigerd	&=p:
last:geïncasseerd	r-+H
last:geïnd	j?;8
last:giorni	>AM]
last:giugno	U_O6
last:gmbh	CABc
last:goff	B>Db
last:gracia	w<20
last:grado	@?6j
last:grant	CDb@
last:grati	/u30
last:gratuita	<l:3
last:gratuito	H>Ab
last:groet	<@Bf
last:group	DCFc
last:grundsteuer	DFb?
last:grundsteuerbescheid	=]?E
last:grüsse	CAEa
last:grüßen	?DBb
last:gst	DBIc
last:guarantee	8YX6
last:guardada	SBU?
last:guichet	EBc>
last:gutgeschrieben	0l9:
last:gutschrift	Bj77
last:général	]@8J
last:générale	?AEd
last:gültig	Ce(O
last:h	D>L]
last:haag	FEGa
last:haben	I5fB
last:habitual	_DJ=
last:half	P@?V
last:hall	8<=k
last:hand	?XXH
last:hasta	@E>d
last:hat	P9YI
last:hauptforderung	D<WW
last:haus	>_CC
last:head	EHBa
last:heat	D?Ec
last:held	1<kC
last:help	FFEa
last:here	CK>a
last:herinner	@><d
last:herrn	EBGa
last:heur	@7Bf
last:hinterlegt	DGe8
last:hire	>BHf
last:hnos	BAFa
last:hoa	BA@c
last:hochachtungsvoll	A>De
last:hoekstra	C?Dc
last:hogar	:BdJ
last:home	X67X
last:hon	>:@k
last:honorair	79=i
last:hoogachtend	@<Bg
last:hora	N=TO
last:hospital	W7>]
last:hour	K86h
last:house	5c2G
last:hr	A?Cd
last:hrs	4CBn
last:hst	EDEa
last:ht	<<Qd
last:huber	a==I
last:huis	.p-=
last:huur	>DWU
last:höhe	e89J
last:iban	=Gi9
last:id	:9Ef
last:ideal	NC];
last:igual	?5m:
last:il	:1'y
last:impaga	A@_I
last:impayé	34r5
last:impayée	?>WW
last:imponibile	;9aS
last:imponible	C?Fc
last:importe	("A~
last:importo	Y"3q
last:impossible	5:o/
last:imposte	5?Pb
last:in	-KAj
last:inbegrepen	FB8f
last:inc	A=Cg
last:incassata	j/*C
last:incasso	M/2g
last:incassokosten	00o4
last:incl	<?Dd
last:includ	;>Pa
last:incombe	==i8
last:indicato	dI<D
last:info	Td3;
last:informatie	];;U
last:information	SS/T
last:informativo	h8<7
last:ingebrekestell	DADb
last:ingehouden	NL>[
last:ingetrokken	)u<1
last:ingezetenen	?<@g
last:ingreso	U;IV
last:inh	B>Be
last:inkl	B@Ca
last:inmuebl	?CAb
last:insoluta	94p2
last:insoluto	/7fK
last:installment	DHBa
last:instalment	.8Og
last:instead	7bFE
last:insuffisante	;Bg?
last:insuficiente	?C]H
last:insurance	.@Gi
last:interes	@?9i
last:interesado	G@^D
last:interessi	CB;d
last:interest	<B>l
last:intero	&be+
last:intégral	lG5>
last:invorder	:Z;Y
last:inès	B>Je
last:io	LJ?_
last:irpf	WXB>
last:is	>2bL
last:ist	51U^
last:it	;WNR
last:itself	Q?Da
last:iva	4Y3W
last:j	,8?v
last:ja	j>/M
last:jaar	;AJb
last:jaarafreken	<_8F
last:jahr	>GWP
last:jahresbeitrag	=F<j
last:jan	E>:f
last:januar	AEKc
last:januari	W1CW
last:janvier	j<7E
last:jobcenter	l5/6
last:jour	3<T^
last:juillet	XJU>
last:juin	i@@>
last:juli	aB6P
last:july	a<a*
last:jun	b=7L
last:june	N>XO
last:juni	[XJ9
last:junior	:CDf
last:juzgado	aFL9
last:k	:6?m
last:kaart	I68a
last:karte	aJEE
last:kasse	a5HI
last:kassenwart	<@^V
last:kassenzeichen	C<@j
last:kassiert	o@6-
last:kaution	MC:[
last:kd	@CDb
last:kenntni	l>2A
last:kennzeichen	E@Db
last:kg	ABHc
last:kl	@EHb
last:klant	)?oD
last:klantnummer	CCHa
last:km	@DFg
last:know	BABd
last:konto	l<3C
last:kort	@Cg:
last:kosten	2V"l
last:kowalchuk	D<Da
last:kr	4AJm
last:kunden	0>eR
last:kva	E;De
last:kw	BECe
last:kwh	;B;r
last:kwijt	3s/1
last:kwijtgescholden	6x4*
last:kümmern	WIX=
last:kündigen	D=Eb
last:kč	;EJi
last:l	S22i
last:l'amministratore	O=>]
last:l'arrivée	REX<
last:l'assureur	@FL_
last:l'assuré	8EcE
last:l'importo	7hT-
last:l'infraction	@@PU
last:l'inscription	aEZ5
last:l'échéance	r977
last:l'état	c?;C
last:labor	@CCd
last:labour	;6Bk
last:landlord	YB6U
last:lane	FEIa
last:larkmobile	@=Cf
last:last	bB8I
last:lastschrift	d9C"
last:lastschrifteinzug	U1b,
last:lastschriftmandat	8<O]
last:latest	DJEc
last:lavoro	_C?N
last:le	+))~
last:left	Y<PK
last:legali	JJ=a
last:lei	-;z+
last:leihinstrument	A??g
last:les	fR33
last:lesson	:<aV
last:letter	F=6i
last:lever	_E8K
last:levy	:BHd
last:liberale	Da@@
last:libero	DBCa
last:library	=,@q
last:licence	H>J[
last:lieferdatum	AFBa
last:lift	D@Fc
last:like	Da@H
last:limit	D?@d
last:lindqvist	C>Aa
last:line	ACBb
last:link	7@aZ
last:list	FF:e
last:litr	@FBh
last:llp	@>Be
last:loan	>B?f
last:locale	BD=b
last:locataire	N@a8
last:location	VK@S
last:lohn	7=[T
last:loyer	N?UN
last:ls	w4"0
last:ltd	L42i
last:luc	EBHa
last:luce	aA:T
last:luna	DBFa
last:lunch	C<Ef
last:luz	ECAa
last:límite	@FXN
last:línea	b>9J
last:m	=;4v
last:ma	I?E]
last:maand	GEHa
last:maanden	CG9g
last:maart	a[>@
last:machtig	lA94
last:madame	C@Fe
last:madre	e;7O
last:mag	A3=m
last:maggio	Fk4=
last:mahngebühr	873o
last:mahnkosten	?B;f
last:mahnspesen	@A7h
last:mahnung	C:?c
last:mai	hM%9
last:mail	7;M_
last:maintenance	C?Ba
last:maintenu	>%q8
last:maintenue	@9k7
last:mairie	Q?KR
last:maison	BaD?
last:maken	Z>GT
last:maladie	P>JW
last:management	CAAa
last:manager	<J@a
last:mancante	>Bg4
last:mandat	4=N]
last:mano	?Je=
last:mar	IDDf
last:march	D:Kc
last:marchetti	EBHa
last:marisol	E@Ea
last:mars	UZ;I
last:martedì	EJ@a
last:marzo	S<YE
last:material	?=?i
last:matin	b@9I
last:may	ThF7
last:mayo	Oa0K
last:mañana	FA>b
last:mc	C@>a
last:me	IDBb
last:medicare	6>Pc
last:medio	=EaO
last:mee	5<p7
last:meer	>U:a
last:meerpersoon	CCFb
last:mehr	Sf4I
last:mei	aN1E
last:melden	CEBb
last:member	;a;I
last:membership	gW:2
last:memo	Ci;2
last:mensa	>@;g
last:mensualidad	BaH6
last:merce	D>=i
last:merci	b8;R
last:mes	U=OK
last:mese	BDKa
last:mesi	7=/s
last:message	><8i
last:meter	C>:f
last:method	f>E<
last:mevr	>9>i
last:middagtoezicht	CBFa
last:mieter	OA_2
last:min	9DFl
last:minorée	GEDa
last:mislukt	*6u@
last:mit	:<=j
last:mm	BDGa
last:mobil	CCGa
last:mobile	O5?i
last:monat	GFBa
last:monate	PK?Z
last:monatlich	^GT=
last:monsieur	C?Df
last:montant	'"Tz
last:mora	A<:h
last:motor	==Eh
last:ms	AADb
last:much	WA>U
last:muestra	5u7+
last:mulhearne	D>Eh
last:muster	7s;-
last:musterrechnung	6s8-
last:mutua	i>L0
last:mutual	>DGg
last:mutuelle	A:@e
last:mw	N7:a
last:mwst	?>@i
last:märz	@D_L
last:même	6?m8
last:mínimo	>B8f
last:móvil	]@?U
last:möglich	02hS
last:n	'0fk
last:nachgesehen	<i=9
last:nachzahlung	Y25a
last:nada	aa.>
last:name	C>Bc
last:namur	a7:J
last:nee	,>qF
last:need	d:4N
last:nein	*:t;
last:net	CF=a
last:netto	)+YQ
last:nicht	@LOU
last:niedergeschlagen	<l94
last:niederschlagswasser	ADIa
last:niente	a[><
last:niet	Y>LQ
last:nietig	6s2.
last:night	-5Sa
last:nihil	Ky/%
last:nil	_N+K
last:no	"%Vv
last:noch	DFHa
last:noche	EBe;
last:nodig	AQ;a
last:nog	<Rk'
last:noi	j;1U
last:noleggio	^FL<
last:nom	CGl3
last:nome	<@gI
last:non	1A~"
last:none	(>nB
last:nota	a*]P
last:notanummer	BE?d
last:note	9P)d
last:noth	aI:L
last:notice	H*<q
last:notifica	FF5m
last:notte	B=7h
last:nov	H@@d
last:november	R=8a
last:noviembre	J:Na
last:now	68Ja
last:nr	@<Ad
last:nsf	EBi5
last:nueva	DZ>X
last:nuevo	@>aO
last:nul	mD12
last:nula	4v6*
last:nulfactuur	7q9/
last:nulla	oA.E
last:nullo	7r5/
last:number	49Sa
last:nummer	=6YW
last:néant	sV,+
last:nécessaire	fJ;I
last:nómina	v96+
last:o	GDDa
last:objet	;kD6
last:ocmw	m@72
last:october	P@7c
last:octubre	iHA8
last:of	;C;g
last:off	"RaM
last:offen	7DcJ
last:offence	D@=e
last:offert	:f:;
last:offerte	<q-2
last:office	3;2v
last:oficio	IcBE
last:okafor	DAHc
last:oktober	d>M<
last:omaggio	7n73
last:ombudsman	MN@a
last:on	iA"U
last:one	8_PF
last:ongeldig	4u7*
last:online	8;Na
last:only	Xg"B
last:onorario	[<=U
last:ons	j<>D
last:ontoereikend	::l8
last:ontvangen	Y=0W
last:op	7&<q
last:opeisbaar	>?XS
last:open	>+eM
last:openstaand	>1aJ
last:opgehaald	B?Ha
last:option	@C_T
last:opzeggen	L=F_
last:opzegtermijn	^C:I
last:order	N9=^
last:ordinaria	<<?h
last:original	F:@e
last:ort	K<4g
last:orthodontic	6<Dh
last:other	>BCd
last:ottobre	XB^@
last:out	633t
last:outstand	60gC
last:over	^5a8
last:overboek	<Gp.
last:overdue	=6UX
last:overgemaakt	j??1
last:overleaf	>FPX
last:overmaken	ZEV4
last:overschrijv	1;K]
last:overschrijven	a9M2
last:owe	173s
last:owed	?@?e
last:owing	9U6^
last:p	<??h
last:pace	F[W6
last:paciente	"NWZ
last:paga	T[%]
last:pagada	V3g:
last:pagado	Y4EP
last:pagar	PS<Z
last:pagare	>hS8
last:pagarla	?j8:
last:pagarlo	6]a.
last:pagate	>a:Z
last:pagato	WEZ>
last:page	AACa
last:pago	3jQJ
last:pagopa	7Il8
last:paid	@5[W
last:paiement	/V]N
last:parcialmente	KGa?
last:parent	H5XY
last:park	:AFi
last:parkeerbelast	<-Cr
last:part	D48j
last:parte	a=JC
last:pas	?DCa
last:pasivo	DBEa
last:patiënt	;UOQ
last:pauschal	ABHb
last:payable	(SaO
last:payant	M?[@
last:payer	"Y4y
last:paying	>Hi=
last:payment	FI?b
last:paypal	xB.,
last:payroll	QF>V
last:payé	vD=/
last:paziente	79Ma
last:penalty	?CJa
last:pendient	97ZU
last:pendiente	":Ua
last:penningmeester	4;V[
last:pension	c@H=
last:pensione	fA9>
last:pensión	a88R
last:period	<B?e
last:periode	CAAa
last:periodo	,6_N
last:permanente	k6.B
last:perrin	AECb
last:person	FF>b
last:persona	DJ;e
last:personen	EDEb
last:personn	DGFa
last:phone	CA=d
last:physiotherapy	A>Dc
last:piano	B>UU
last:pianol	+=Fp
last:pin	cG@@
last:pintura	F>9f
last:piso	B^@Q
last:place	>LTR
last:plan	J95g
last:planilla	a?A@
last:plaza	;:[T
last:plazo	68Gh
last:please	9=;k
last:plinara	CBEa
last:plus	D>=g
last:pm	BFId
last:point	;EEh
last:poli	D?J[
last:policy	:;]M
last:polizza	Y>XB
last:portal	0AaR
last:portion	A?8k
last:porto	<?Ci
last:pos	ZC>T
last:post	FCFa
last:posta	BFh8
last:postale	CIe9
last:poste	@Bh5
last:postma	E@Gb
last:power	A;Cg
last:praktijk	WB?]
last:pratica	ET<Y
last:praxi	?Hl3
last:precedente	79Fd
last:precio	?==f
last:prelevato	HG^?
last:premie	46Dj
last:premio	HEg1
last:premium	67Bk
last:presente	<:=k
last:prestazione	18dT
last:prestazioni	BBBc
last:previo	8?f>
last:price	;<>g
last:prima	?_4Z
last:principal	9>>j
last:priv	>?Ae
last:process	<Z?[
last:proforma	3nO%
last:program	DbT8
last:property	C@Db
last:propietario	FAaF
last:proprietario	N2_4
last:prova	Ek;,
last:provider	gE:<
last:provision	8?U_
last:prueba	Ha?B
last:pruett	e@DA
last:préautorisé	ODa=
last:précédent	D9Gc
last:précédente	?DaD
last:prélevée	bJA?
last:prélèvement	G4Bb
last:présente	=AaP
last:public	gE*W
last:pueda	ICj4
last:purchas	9=>k
last:pure	Db?>
last:purpos	@8aM
last:période	<JCb
last:périscolaire	7k36
last:póliza	Y7OJ
last:qty	>=Ah
last:quartal	=E>d
last:questa	1>q'
last:quietanzata	y7C#
last:quitt	g>A9
last:quittance	B6[a
last:quitte	bW90
last:quittung	DDk8
last:quota	AW@V
last:québec	@AFb
last:r	,6>y
last:ra	DCIa
last:rag	<:@i
last:rappel	C>Ga
last:rata	K7Ca
last:rate	H,7p
last:ratepayer	@C[U
last:rawcliffe	DADb
last:ray	CAHb
last:rd	8GLk
last:read	<9Jh
last:rebate	@?;i
last:recargo	;QRQ
last:receipt	[7^?
last:receiv	<>-o
last:recepción	a>S/
last:reception	:?ZT
last:rechazada	0:}"
last:rechnung	0K<b
last:rechnungen	>Am4
last:rechnungsbetrag	[3<b
last:rechnungsdatum	V=?X
last:rechnungsstorno	6r9*
last:rechtsbehelfsbelehrung	B?Dc
last:rechtstreek	f>;@
last:recibo	76Z[
last:recommandé	B??g
last:recouvrement	)RZM
last:ref	6>@i
last:refund	?=Eb
last:refuse	;?Ef
last:refusée	.5u<
last:regalo	SJU=
last:regard	@=Ec
last:register	GD>a
last:registrada	aLCC
last:rehm	j:6@
last:rejeté	/>XZ
last:rejetée	F=f>
last:relance	EBAd
last:remain	c.GH
last:remboursement	]GR6
last:remboursé	G;r/
last:remi	?bV1
last:reminder	>;=h
last:remit	bI83
last:remittance	W?]5
last:remov	DX3a
last:render	A[=P
last:renewal	5;Bj
last:renta	>>aO
last:rental	9HWa
last:repartidor	_<L7
last:replac	A?>d
last:request	9:l>
last:requir	^Y7G
last:reserva	?5gR
last:resident	?_>F
last:residuo	:8?e
last:respinta	B@e=
last:responsibility	<?Hd
last:rest	<?Ed
last:restbetrag	@U2Y
last:reste	6D[Z
last:restzahlung	<AEg
last:retainer	V?5Z
last:retirada	DgA8
last:retirado	8c3G
last:retta	;8_W
last:return	@G4g
last:revers	?j48
last:reverse	6DbO
last:revisión	2^<P
last:reçu	=EQV
last:rib	FJcB
last:ricevuta	:>Db
last:ricevuto	4<]X
last:richiamo	?EGa
last:richiesto	Qj01
last:ricordo	;gA7
last:rid	]7]/
last:rien	fO6G
last:rifiutata	/7l9
last:rimborsa	<JYR
last:rioolheff	=AEd
last:riscaldamento	@A?e
last:riscosso	eO,S
last:rise	@GJb
last:risico	X9FX
last:ritirata	;k<2
last:riuscito	;Cl5
last:road	CCEa
last:roof	D@Ce
last:room	DFCa
last:rosa	W@DO
last:rosario	A@Bd
last:rs	FDLa
last:rubinetto	9AHg
last:run	YE@P
last:règlement	c*f4
last:réception	M>NX
last:réclamé	6l;9
last:réglé	B@.e
last:réglée	9>Za
last:réparation	QE@W
last:résiduell	?DHd
last:rückseite	V=FT
last:s	7@Gk
last:salaire	^A>H
last:salari	aAM=
last:salary	aHED
last:saldada	o;01
last:saldare	/8k>
last:saldata	ZAW>
last:saldato	aAU9
last:saldo	&"Xo
last:sale	EKFb
last:saludo	DCDa
last:saluti	W85^
last:samen	=>Eh
last:sample	>jA6
last:sanción	?dI5
last:saneamiento	D@Da
last:sanzione	Ca?H
last:scadenza	Y38^
last:scaduta	11r1
last:scadute	JDaB
last:scannen	BG<c
last:schedul	8Kl8
last:scheme	9_@L
last:school	4:;m
last:schors	EMa?
last:schreiben	<S7a
last:schrijven	SGW=
last:scolastica	9><h
last:scolastico	;B]R
last:scout	<CFd
last:sdd	t7N)
last:season	BBBf
last:secretary	A>Dc
last:secretaría	:BcL
last:secrétariat	FBCc
last:section	C@Ae
last:sede	<JdK
last:segreteria	=;Hc
last:segundo	DDbC
last:seguro	C]4V
last:sein	?@7l
last:sekretariat	B@^P
last:selbstbeteiligung	a=4T
last:selbstzahler	+,~"
last:semesterticket	BECa
last:semestre	eBB<
last:sempre	a=@M
last:sep	X?BQ
last:sepa	j<C;
last:separately	44Wa
last:september	aXO5
last:septembre	:<lB
last:servic	C;Ca
last:service	.6Nd
last:servicekosten	6S7b
last:servicio	?APa
last:settl	E8aN
last:settle	2Gh>
last:sewer	EBDa
last:sewerage	@>?g
last:share	4@Eh
last:show	H8ZU
last:shown	G?l5
last:sie	=Cl1
last:siempre	hB8I
last:sig	;6>l
last:sign	RL4g
last:signature	:E;i
last:signer	ALfD
last:signora	>A=c
last:sigue	DC?_
last:siguiente	BAg>
last:simile	>o@1
last:sincerely	C@Da
last:sind	<:gD
last:site	>CZU
last:skonto	;EYN
last:slip	:INZ
last:smc	CEHb
last:smt	DABc
last:so	EFAb
last:social	bB7L
last:sociale	a7>R
last:society	D@Pa
last:società	aI@B
last:sofort	C9j3
last:soin	2CWa
last:soir	BEIa
last:solde	1"3~
last:soldée	^DS?
last:solicitor	:>H_
last:solidaritätszuschlag	C>Fa
last:solito	bHB=
last:sollecito	;<_P
last:solo	X;9[
last:somme	9SRT
last:son	<@Bf
last:sons	D@Fc
last:sospesa	=GMX
last:souffrance	AEaH
last:souscrit	<CF^
last:specimen	;o?0
last:spese	P5K]
last:spring	>;Bg
last:spätesten	;F=e
last:spécimen	5x4(
last:square	a@BF
last:sr	;9?j
last:sra	>4>n
last:srl	[@6U
last:ssn	aD2L
last:st	S:8g
last:staan	71]L
last:staat	^@6N
last:stampa	IaC;
last:stand	64iF
last:statement	D0Q]
last:statt	>A@d
last:statu	0,.x
last:stay	XA?S
last:std	C>He
last:steueramt	>?Be
last:stipendio	n753
last:stopgezet	@MSU
last:storage	EBFa
last:stornata	Cu63
last:storniert	Ay*F
last:storno	Iv.>
last:stornorechnung	Kh?A
last:storten	67m4
last:strada	F>;c
last:stralciato	@e1?
last:stroom	@BEa
last:student	=BXU
last:studio	_d*9
last:successiva	@He?
last:suite	Fe5E
last:sull'originale	IFBa
last:sum	;9ZX
last:suministro	BECa
last:summe	=3Bk
last:summer	D=Ed
last:supply	HAJa
last:supprimée	8r30
last:surcharge	;<;i
last:syndic	CFFa
last:séjour	:;[W
last:sì	eC3U
last:t	>9>j
last:ta	?@Bb
last:tag	6G:h
last:tage	aA-V
last:tagen	CDr/
last:taken	EaD>
last:taller	ZC5Z
last:talon	ILaC
last:tard	BH<h
last:tarde	@ECd
last:tarifa	=_<H
last:tariff	HDBa
last:tarjeta	F6i"
last:tax	2J;e
last:taxe	C@Bc
last:team	E;Da
last:tegen	=EBb
last:tego	NA6^
last:teil	S:LQ
last:telepas	kA5>
last:temp	L=ZU
last:tenant	CH@a
last:tercero	A=WY
last:term	H;9c
last:termijn	54[d
last:termijnen	?C<g
last:termin	<8ZS
last:termini	LA@b
last:terpstra	EBEa
last:terug	@9^M
last:teruggeboekt	0?lI
last:terugsturen	FEa?
last:tesoriere	2_Z>
last:tetto	DaC@
last:th	jA3@
last:than	@DAe
last:thank	-BQh
last:that	KG=_
last:them	CD=b
last:themselv	9?_I
last:then	:EKb
last:this	kC7B
last:ti	XGP>
last:ticket	e%<R
last:tienda	6D:i
last:tilburg	BDBb
last:tilleul	BE@b
last:time	>)Gj
last:tip	BHaB
last:titular	>HTZ
last:tl	?HLc
last:today	<?nB
last:together	<BDe
last:totaal	73=p
last:total	6@Kq
last:totale	.V1[
last:totalité	1da3
last:tour	C@Bd
last:tps	@@Dg
last:trabajo	@>bQ
last:tracciabile	@@OU
last:tragen	2=dH
last:train	?a;A
last:traitement	[>AL
last:transfer	4EYU
last:transferencia	58V^
last:trasporto	=@;j
last:travaux	>U>]
last:treasurer	=0Mi
last:treatment	>:Af
last:trimestre	;G@h
last:trip	?:Fi
last:trotzdem	IH?c
last:trust	O=UP
last:tráfico	?8Ta
last:trésorier	0cO?
last:ttc	76>q
last:tuition	/;@q
last:tun	p@72
last:tva	AEEd
last:tvq	??De
last:u	)4Pj
last:ueberweisen	a>[:
last:uhr	OB>Y
last:uit	];8]
last:uiterlijk	O=4[
last:uitgevoerd	;^8K
last:uitker	VK_6
last:unbezahlt	2-y'
last:ungültig	8i]/
last:uniquement	F_O8
last:unpaid	2'pC
last:uns	[:TB
last:unterlagen	Dj3:
last:unterschrift	GD0m
last:up	B]*a
last:us	><Fe
last:use	TB>[
last:used	;7/v
last:ust	@C@f
last:usted	?5fF
last:usual	bF<H
last:usuario	=>]L
last:uur	524}
last:v	U*.e
last:valeur	JaD?
last:valida	@^X5
last:valido	=i;T
last:validé	EG>]
last:valle	FDEa
last:valor	Ba;N
last:value	;[?Q
last:valve	=DHd
last:van	8@7k
last:variabile	ABEc
last:vat	6=A{
last:vecino	Z7=W
last:vehicle	:>]K
last:vence	D@>a
last:vencido	3/fG
last:vencimiento	J9?f
last:venerdì	HJaC
last:ventanilla	Y6NG
last:veranlassen	hF9?
last:verbrauch	=?@j
last:verbruik	6?=k
last:verde	<?_L
last:vereist	@BjB
last:verlangen	E:d@
last:verleend	?_V8
last:verlängert	6@>h
last:vernichten	?^P6
last:vernietigd	Dj86
last:verrechnet	i6O-
last:verrekend	<?bJ
last:versamento	XU;_
last:versandt	B^W4
last:versare	FY7a
last:versato	K@HZ
last:verschuldigd	4ab/
last:versement	L>>g
last:verser	i<R)
last:versicherer	eF@;
last:verso	6GaU
last:verstrekt	=aG:
last:verstuurd	9Jc=
last:vervaldag	38?l
last:vervaldatum	A>J]
last:vervallen	0~A"
last:vervalt	:m%E
last:verven	b8W/
last:vervuilingseenheden	FDIa
last:verwacht	@a;M
last:verwarnungsgeld	BC@a
last:verwenden	bN97
last:verwerkt	HFd<
last:verzekeraar	)^aK
last:verzendkosten	B?Dd
last:verzichtet	?m43
last:verzonden	Cd6G
last:vets	@>Ae
last:vic	@AHd
last:vicenza	O<:a
last:vidange	<EKe
last:virement	A?M^
last:virtuale	KG"{
last:visa	dD:H
last:visit	]F-W
last:visita	9:Va
last:void	:s*5
last:voldaan	l9P+
last:voldoen	M9OT
last:volgt	:fC8
last:vollständig	n6:3
last:voorbeeld	3w6)
last:voorbeeldfactuur	<n?0
last:voorbeeldnota	7r;.
last:voorrijkosten	@6Cj
last:voorschot	;@9i
last:vor	^5FR
last:vorauszahlung	@>?f
last:vorauszahlungen	;;4n
last:vorliegt	DHl-
last:voucher	9<6l
last:vous	U0PR
last:vrijdag	>F=e
last:vroom	EAGa
last:vvg	CHAc
last:vóór	F>@b
last:w	D?Eb
last:waarborgsom	iA7>
last:waarde	Bk=6
last:wage	>E]M
last:waiv	6bFE
last:war	D<@f
last:warn	?;8g
last:warrant	GCAa
last:warranty	>p7-
last:waste	CAEa
last:wastewater	@BFa
last:water	:9<u
last:way	8WTP
last:web	QIh3
last:website	>EN]
last:wechseln	@=^I
last:week	7D^M
last:weg	=p;4
last:weggooien	@cM.
last:wegwerfen	Dg>9
last:weiter	;7XZ
last:wel	5C[X
last:well	@BDd
last:werden	-7pD
last:werkdagen	DE?a
last:werkgever	s=(8
last:wert	Ij>3
last:wir	>i:8
last:wird	A?L[
last:withdrawn	*kO+
last:wohnfläche	A@Ca
last:work	CA?d
last:wurde	CGd?
last:x	BCFe
last:xxx	ACIa
last:y	p@+F
last:year	J5Bh
last:yes	bJ7U
last:yet	>^4_
last:you	H1Gd
last:your	<ALb
last:yourself	>FI]
last:zahlschein	9A8i
last:zahlscheingebühr	FI^=
last:zahlung	;QRT
last:zahlungsaufforderung	:o16
last:zahlungseingang	;:R[
last:zahlungsfrist	:A=g
last:zahlungsziel	?@:e
last:zaragoza	DDAc
last:zeitraum	?EBa
last:zelf	*AlE
last:zero	laC"
last:ziekenfond	-8Tm
last:zien	]:a3
last:zijn	9ALb
last:zn	?=Ce
last:zoll	Db=A
last:zollzwecke	Ea?@
last:zone	CDBa
last:zorgverzekeraar	M:UP
last:zu	U?8c
last:zugestellt	[?U?
last:zurück	(^NP
last:zurückgegeben	<?VW
last:zurückgenommen	F_A@
last:zurückzuzahlen	DBaD
last:zusammen	6@Bk
last:zwolle	B@Gd
last:zł	BGLa
last:¤	;PaH
last:º	V?BQ
last:échéance	L:>a
last:énergie	7=>l
last:íntegra	I?C^
last:ögk	]9R5
last:übernommen	X4e(
last:überweisen	W7XD
last:überweisung	,6N_
last:částka	FBGa
laste	X.HT
laste _ de	g@W*
laste _ het	gB>8
laste _ uw	_II>
laste van	]1JL
laste van de	g@W*
laste van het	gB>8
laste van uw	_II>
lasten	J6c?
lastschrift	b/e"
lastschrift :	_CU-
lastschrift _ #	W5HO
lastschrift _ ?	LN^?
lastschrift _ von	BIaG
lastschrift _ wir	MJf2
lastschrift _ zum	iK=7
lastschrift mandat	eI<=
lastschrift reichen	WLX>
lastschrift reichen wir	WLX>
lastschrift vom	5DId
lastschrift vom #	5DId
lastschrift wurde	BIaG
lastschrift wurde von	BIaG
lastschrift zahlen	LN^?
lastschrift zahlen ?	LN^?
lastschrifteinzug	p/N%
lastschriftkunden	<En5
lastschriftmandat	-:Z^
lastschriftmandat :	;EK]
lastschriftmandat _ bitte	MJg=
lastschriftmandat _ haben	aM?R
lastschriftmandat _ sie	6Hn4
lastschriftmandat erteilt	ZG:]
lastschriftmandat erteilt haben	aM?R
lastschriftmandat vor	WLg1
lastschriftmandat vor bitte	NNaA
lastschriftverfahren	I>j0
lastschriftverfahren !	CGa>
lastschriftverfahren _ der	@HaA
lastschriftverfahren teil	]>S2
lastschriftzahler	e1J#
lastschriftzahler :	F@a4
late	2COf
late _ #	>=fA
late _ brengen	FK@a
late _ charge	A.jC
late _ fee	I>^H
late _ of	Ea,R
late _ pre	aIT>
late _ this	E@[S
late _ waiv	I0n3
late betal	DH<c
late betal brengen	FK@a
late cancellation	H6l:
late cancellation fee	K>WP
late charg	1I5r
late charge	>?4n
late charge of	HMAa
late collection	@K6k
late fee	>XY@
late fee of	Hd1G
late fee waiv	I0n3
late mother's	WXR;
late mother's pre	aIT>
late payment	<+Ra
late payment charge	A.jC
laten	FBaF
laten terugboeken	NNa@
later	QB<e
later _ #	CIAh
later _ the	GGi6
later than	UD<[
later than #	CIAh
latest	AI@h
laufzeitende	J>c?
laut	?3dS
laut agb	HBb7
lavori	4UYI
lavoro	Xj1:
lavoro eseguito	38Ko
lavoro non	Ih=2
law	=A?i
lcr	GCk6
le # #	IaX=
le # août	U@_1
le # autr	HMa>
le # avril	o:87
le # comme	cG=C
le # de	OLZ;
le # du	[HS5
le # décembre	CGEe
le # février	]:;S
le # janvier	PA/f
le # juin	i>C>
le # mai	TWT2
le # novembre	;[RF
le # septembre	:TRS
le :	]M;I
le : #	]M>G
le _ !	;D]O
le _ :	=DYO
le _ ;	@HYQ
le _ a	]9>X
le _ addebitato	Z]=H
le _ al	hH;;
le _ août	U@_1
le _ au	FBe;
le _ automatique	CEaG
le _ autr	HMa>
le _ avant	BLDa
le _ avec	IG_?
le _ avis	W4j/
le _ avril	o:87
le _ c'est	<fA>
le _ cada	fL>>
le _ cadeau	^@Q5
le _ comme	cG=C
le _ condonado	7jD3
le _ copia	@AaO
le _ de	a,UI
le _ des	VS>R
le _ devient	LCa@
le _ di	V^??
le _ directement	THV=
le _ doit	EIg9
le _ du	I6ZM
le _ débutera	LNaC
le _ décembre	CGEe
le _ définitif	59fD
le _ el	KEb=
le _ en	G<YN
le _ est	5AeM
le _ et	DEHa
le _ famille	aM:[
le _ fino	FEaC
le _ fr	lM<5
le _ février	]:;S
le _ il	=AO^
le _ indiqué	?HL]
le _ janvier	PA/f
le _ jour	aLDA
le _ juin	i>C>
le _ le	aBK>
le _ mai	TWT2
le _ mensuel	ILaA
le _ même	KDa<
le _ n	FHf>
le _ n'a	FO_8
le _ n'est	F@i3
le _ n'intervient	@?f:
le _ nada	AdB<
le _ ne	IJa7
le _ non	ICe<
le _ novembre	;[RF
le _ on	cFA=
le _ otra	@l8-
le _ paie	]HF@
le _ par	7>La
le _ part	KG?b
le _ payant	=AdA
le _ per	9?i9
le _ perçu	cAA=
le _ peut	IG<c
le _ por	]F=S
le _ public	FEBb
le _ que	IA8h
le _ qui	YD;V
le _ rejeté	cM?=
le _ renonce	>h:9
le _ reste	V>m#
le _ rien	XK<a
le _ se	SL>Y
le _ septembre	:TRS
le _ stata	Ia=G
le _ su	@b<S
le _ un	GE;g
le _ una	CaS1
le _ votre	=Ng;
le _ vous	5ZRO
le _ à	S<NR
le abbiamo	7lDA
le addebiteremo	ZJa9
le altre	<FaI
le bailleur	<j87
le bailleur renonce	>h:9
le bon	^@Q5
le bon cadeau	^@Q5
le bonificamo	KMg5
le bonificamo el	KMg5
le bulletin	T@GV
le cahier	<EOY
le cahier de	<EPW
le cargaremo	hN8F
le cargaremo #	hN8F
le cargará	@NaE
le carrossier	aFF?
le chantier	?dF9
le cliché	IH@a
le cliché peut	IH@a
le club	a@?H
le cobrará	]VF@
le complément	SG^;
le compte fr	lM<5
le condonamo	?RVE
le condonamo el	?RVE
le contrat	I<SW
le coupon	;IWW
le cpas	a:N@
le cpas n'intervient	@?f:
le crédit	DAi9
le cse	^FR;
le dernier	^IT8
le descontará	aHF@
le descontará de	aHF@
le dossier	@ABd
le débit	<Lf>
le délai	HLBa
le dépôt	a=Z+
le dépôt de	eDK2
le enviaremo	Bf<=
le forfait	6Eh?
le forfait de	=Ec>
le garage	eGM.
le garage directement	THV=
le goff	?<Be
le ha	4fDC
le ha condonado	;aK8
le hemo	Pi1>
le hemo condonado	CaA@
le jour	PAe9
le jour de	=JaN
le jour du	^KT6
le jour même	KDa<
le lezioni	S)OZ
le loyer	WBa3
le loyer est	>Dj2
le lundi	AEBa
le mandamo	>eA;
le mandat	9BgF
le mandiamo	La;U
le mercredi	6B@h
le mois	BAp.
le montant	C8aK
le montant de	aJ9U
le paga	j;;7
le paiement	,ZaG
le paiement de	@BUQ
le papa	gK<7
le papa de	gK<7
le pasaremo	n><7
le pasaremo el	eD??
le pasaremo la	dDF?
le patient	>Ai<
le plier	HKaB
le portail	UL<[
le portail famille	_N?T
le principal	J6j8
le prix	a=a9
le prélèvement	GBaG
le prélèvement automatique	CEaG
le prélèvement débutera	LNaC
le prélèvement mensuel	ILaA
le prélèvement rejeté	cM?=
le prélèvement à	aHK@
le présent	OFg-
le présent avis	W4j/
le recouvrement	DEe:
le reste	CJh?
le rogamo	L3QZ
le rogamo que	GFFa
le samedi	C>Bg
le sarà	Z;a4
le sarà addebitato	bM?K
le service	><Bg
le solde	T<[C
le solde de	kL;=
le solde devient	LCa@
le somme	IGg8
le spese	E]Y6
le spese di	LaO4
le syndic	X<TD
le système	]L@Q
le talon	>B5l
le talon ci	GN?a
le tier	=AdA
le tier payant	=AdA
le tip	CJb=
le toca	<Hi6
le trop	cAA=
le trop perçu	cAA=
le verrà	V]>F
le è	<o5.
leak	@P?^
learn	B@Ec
leaseauto	^BO5
leasingfahrzeug	YFQ?
leasingfahrzeug :	YFQ?
least _ busines	IMd<
least three	IMd<
least three busines	IMd<
leav	<IJa
leav _ #	.>gM
leav _ bank	2L>m
leav your	FH7a
leav your bank	2L>m
leav ¤	3AhG
leav ¤ #	3AhG
leave	Z:SK
leave _ account	cHCB
leave _ bank	aNFA
leave it	:G@h
leave your	jI><
leave your account	cHCB
leave your bank	aNFA
leclerc	:;@k
lectura	'5fJ
lectura _ #	IFBb
lectura _ :	??f>
lectura actual	BA0l
lectura actual #	IFBb
lectura anterior	HG5d
lectura estimada	E1i9
leden	UGf1
leden zonder	HJj6
ledenvergader	9;Ai
ledenvergader is	@CEb
ledger	aa74
leeg	&Hr6
leergut	=8N^
leerlingenvervoer	aJO5
lees	76<j
leest	Qd@7
leest u	Qd@7
left	@8Za
left #	DLCd
left _ #	;MEi
left _ pay	T?Z4
left _ the	AS^>
left _ you	?H@c
left for	?H@c
left for you	?H@c
left the	DIc=
left to	X?X4
left to pay	T?Z4
legal	^9=W
legal _ cover	aFX7
legal expens	aFX7
legal expens cover	aFX7
legale	M8K_
legen	HDf9
legen sie	HDf9
legge	Ub3Q
lehnt	9Dh;
lehnt ab	9Dh;
lehrbetrieb	UGR;
lei	a,LS
lei _ deve	dF>>
lei non	d;EG
lei non deve	dF>>
lei paga	]JN<
leider	.3aa
leider _ erlassen	I=g9
leider nicht	8"jP
leider nicht erlassen	I=g9
leider noch	GIc:
leihinstrument	A??g
leistung	>=<k
leistungen	95]T
leistungsdatum	9BCg
lekkage	B]?L
lekker	dHB@
lendemain	SA@W
lender	HCaA
lent	>ACd
leo	CFFc
les	C:_S
les #	Ka=X
les # jour	FU0f
les _ #	,5j<
les _ :	_AL8
les _ de	IN<a
les _ des	?FSV
les _ du	7E9k
les _ en	EJj1
les _ enregistré	IJ_?
les _ jour	ES3g
les _ le	BJCa
les _ pour	DB@c
les _ seront	M;aA
les _ sont	D=^L
les adhérent	CJbB
les autr	@HcA
les bulletin	>I_G
les droit	D;aK
les famill	:IcQ
les frai de	X_S'
les frai du	?MCa
les glycin	FEEa
les paiement enregistré	IJ_?
les parent	VBZ;
les petit	=DAc
les règlement	>Ao0
les tilleul	a>7Q
lesen	Ca@?
lesen _ ihre	Ca@?
lesen sie	Ca@?
lesen sie ihre	Ca@?
lesgeld	];i%
less	A4aS
less _ #	FGcB
less _ note	L?i7
less _ receiv	aJc'
less _ ¤	AMi:
less credit	A:PU
less credit note	L?i7
less deposit	;HXQ
less payment	aJc'
less payment receiv	aJc'
less than	FHj8
less than #	HHd?
lessen	.d?D
lesson	T0aP
lesson #	=JEi
lesson :	IMAa
lesson _ #	4E@p
lesson _ ¤	@H>g
let	58eH
let op	<;g9
let's	BKJb
letter	5DAg
letter _ #	CIDd
letter _ claim	I[8U
letter of	L^>H
lettera	AB@b
letting	@>Dg
lettre	@@<g
lettura	<UNV
lettura _ #	DFIa
lettura _ :	Ia>O
lettura rilevata	BFIa
letzt	CFaC
letzte	R8KV
letzte frist	<ICb
letzte mahnung	?>=h
letzte rate	YHd6
letzte zahlung	>LYL
letzten	4>TX
letzter	]D<F
level	??Dh
lever	U:_@
lever _ #	<M9i
leverancier	BH@a
leverancier _ de	BH=a
levi	BHCd
levy	M82k
levy _ #	<DDd
levy ¤	?DCb
levy ¤ #	?DCb
ley	EB:h
lezione	Z4k7
lezioni	?UBU
lezioni di	N^4E
lg	W?MP
lg franz	[IP=
li	8bEN
liability	Q9PX
liable	7;aK
liable _ the	EGa?
liable for	<Bg=
liable for the	EGa?
liberado	:KcO
liberale	>k66
libero	CABb
librari	HCIa
library	0[4X
library fine	HeG:
libérée	<IeA
licence	@CCg
licence #	@FFc
licence _ #	AFEa
licence is	M]@K
licencia	R<LR
licens	A@Oa
license	>E:g
licentie	VFX:
lid	988k
lidgeld	^HV=
liebe	I7;h
liebe eltern	?DBc
liebe sangesfreunde	]BN@
lieber	IH?a
lief	mA;:
lieferdatum	AFBa
lieferung _ #	BJ>e
lieferung am	CK?d
lieferung am #	CK?d
liegen	?G:g
liegt	dFM@
liegt _ kein	NMf;
liegt _ nicht	7CRU
liegt _ vor	0[IU
liegt _ zahlschein	c>=E
liegt bei	/;dN
liegt nicht	6;N[
liegt nicht vor	6;N[
liegt uns	,aaA
liegt uns kein	NMf;
liegt uns nicht	7CRU
liegt vor	~6"%
liegt vor zahlschein	c>=E
lien	=B:h
liet	RHU@
lieu _ #	XZ6J
lieu _ la	FEf;
lieu de	G:eG
lieu le	V@<R
lieu le #	W@=P
lieu les	Ka?E
lieu les #	Ka?E
lieu à	BHh2
liever in	HKCa
life	5c6G
lift	2X0^
ligne	29Za
ligne #	@FIe
ligne # #	@GMc
ligne _ #	@GMc
ligne _ le	>O]U
ligne sera	@H@c
like	IU<]
limit	<94n
limit _ #	G<>e
limite	;HP^
limite _ #	HOaA
limpieza	A:Dh
limpieza de	EB:f
linde	<6?j
lindenhof	<8?l
lindenhof #	@;Bg
lindenweg	CEHc
lindenweg #	CEHc
lindqvist	=7;i
line	D><l
line _ #	<IGg
line rental	CLHa
linea	<,Uh
linea #	AGCd
linea _ #	@+lR
linge	:8:j
link	B:Nd
liquida	s4P(
liquida el	IEn2
liquidación	0a_=
liquidación _ de	Gd@C
liquidación anulada	Gf<D
liquidación anulada de	GaCE
liquidación de	>@:h
liquidada	x06(
liquidado	l<66
liquidar	KMg9
liquidato	n<39
list	<6+w
liste	EE>b
lite	_6X?
liter	>ACg
litige	FE?b
litigio	BAAe
litoral	8><i
litr	<DCg
litre	AA9h
little	;<:k
live	CGBe
livraison	;J;j
livraison _ #	;J<i
livré	>GE_
livré _ #	=DBe
livré le	=DBe
livré le #	=DBe
llamada	;@Ob
llamada a	AC@d
llame	<<Gd
llame _ #	>AYZ
llame al	=@U]
llame al #	>AYZ
llave	;73q
llc	ACBb
llegado	LJd<
llp	<9@j
lo _ a	N<b8
lo _ al	5FYa
lo _ ante	KDAa
lo _ de	gE6E
lo _ debe	FJaC
lo _ directamente	aMDF
lo _ el	d?CC
lo _ en	cRK<
lo _ entro	NO<d
lo _ il	gF?8
lo _ la	V;A]
lo _ pagado	ZG=V
lo _ por	Z;:Y
lo _ su	g<I2
lo cobramo	aJFA
lo contrario	A?Cd
lo faccia	>C]S
lo ha pagado	]I?Q
lo paga	k;S"
lo paga directamente	aMDF
lo pagó	lC;0
lo paso	QK^=
lo paso por	QK^=
lo que	L:WT
lo que debe	FJaC
lo riceve	;MbR
lo spurgo	OJa6
lo stesso	;B_M
lo studente	KLj4
lo studio	F>?b
lo volveremo	^@O6
lo volveremo a	^@O6
loan	B4Pa
loan #	CFFb
loan _ #	=G>e
loan company	aIK;
local	a6HL
local _ tax	NE_>
local property	NE_>
local property tax	NE_>
locale	>>:g
locataire	D>aP
locataire :	<IWT
locataire : m	?L@d
locataire _ m	?L@d
locatie	BG@_
location	LA5h
location de	AEAc
locative	?FDb
locative cadastrale	?FDb
locatore	V]?:
locazione	?H^N
lock	I@@a
locker	OD>c
lockout	BBDa
lockridge	;=Bg
lodg	DDCa
loft	E@F_
logement	P<QR
logi	SF[:
logs	@@>g
lohn	d1FF
lohnabzug	q.K/
lohnanteil	G>TS
loket	GDDa
long	PG-d
longer	&fY=
longer _ a	NKb=
longer accept	F@TS
longer hold a	NKb=
longer pays	@Be?
longer stand	Ig;8
look	4MHb
look again	KDd;
look like	FaB@
loon	^8DP
loon _ uitker	?LOX
loon of	?LOX
loon of uitker	?LOX
loopt	Z<5a
loopt _ de	dI?=
loopt _ en	XK=N
loopt _ niet	MOaA
loopt het	ZL^7
loopt nog	[NY<
loopt nog niet	MOaA
loopt via	lF76
loopt via de	dI?=
loredana	@>Dd
loro	AJk6
lors _ la	VFU;
lors de la	VFU;
los	DMaD
los #	YcC=
los # mese	aKa8
los # ¤	MfB2
los _ #	8-ZU
los _ con	.GlJ
los _ de	_d.>
los _ del	H_=V
los _ domiciliado	9LMa
los _ en	1FhL
los _ hecho	KLo.
los _ le	WM?Z
los _ no	>A^K
los _ por	XAa8
los _ que	DC@c
los _ recibo	:LQa
los _ ¤	MfB6
los abono	CCcC
los client	DGaB
los client con	DGaB
los daño	HJi6
los demá	7MhG
los gasto	]XT1
los gasto de	aZJ3
los inquilino	?IDa
los mese	bKA@
los otro	?D_L
los pago	FNk3
los peaj	hL9B
los primero	GKg9
los que	=JbC
los recibo	,:;u
los recibo domiciliado	9LMa
los servicio	YBT9
los vehículo	F?d=
lost	=8?h
lot	9@>r
lot #	<?Bm
lote	<EAc
lote y	?GBa
lots	?DCf
lotte	C?Hd
love	;BCd
lovely	FF@a
low	;AdG
loyer _ janvier	?JDb
loyer de	5Z>^
loyer de janvier	?JDb
loyer du	>MDc
loyer est	>Dj2
lpt	TH_=
lpt :	TH_=
ls	h.T2
lsv	~"i"
lsv :	RIW7
lsv ?	IHn0
lsv _ #	s@-4
lsv _ ebill	CKc?
lsv _ ihrer	BJaD
lsv _ les	>Kb@
lsv _ nicht	aDAI
lsv _ pas	dC==
lsv _ per	bF7A
lsv _ prossima	>JbI
lsv _ usare	SHY8
lsv _ widerrufen	GDaK
lsv am	dF=B
lsv am #	dF=B
lsv belastung	X>h4
lsv belastung per	bF7A
lsv bitte	aDAI
lsv bitte nicht	aDAI
lsv dalla	>JbI
lsv dalla prossima	>JbI
lsv fini	>Kb@
lsv fini les	>Kb@
lsv ne	dC==
lsv ne pas	dC==
lsv non	kI7B
lsv oder	AJd>
lsv oder ebill	CKc?
lsv von	BJaD
lsv von ihrer	BJaD
ltd	L1/i
luc	=:?i
luce	a:3d
luego	7DcJ
lugar	5<T[
lugar _ la	JFf9
lugar a	JFf9
lugar a la	JFf9
lui	3B[W
lui _ ce	FMb?
luis	89Di
luka	<m72
lukt	JG>a
lukt _ niet	JG>a
lun	<AEg
luna	A@Ad
lunch	7a3V
lundi	H2RX
lundi #	?E=f
lune	MA5e
lune a	ELEa
lunedì	>>@e
lupe	>DEc
luz	08Lj
là	9=Fc
längsten	AD?c
lässt	<BZR
läuft	[7>V
läuft der	?N_J
läuft noch	EFg8
läuft über	l=82
légale	SH:_
léo	aDHA
lì	=BCg
lì #	=CKh
lì _ #	BIJb
límite	82Cl
límite _ pago	CKBd
límite de	=37s
límite de pago	CKBd
línea	X/GY
línea _ :	B@bF
m	U8Ea
m #	P>VN
m # #	[K@I
m :	3E_H
m : #	>LBi
m : ¤	;GaB
m _ #	SA4X
m _ ¤	6CXN
m n	aFHI
m à	HEAc
m à #	IFCb
ma	(4Lp
ma _ tua	CIbB
ma facture	<Za.
ma il	JK>b
ma la	@7XZ
maak	>:fI
maak _ #	ELbB
maak _ bedrag	7HiC
maak het	(;cR
maak het bedrag	7HiC
maak je	IIm,
maak ¤	ELbB
maak ¤ #	ELbB
maakt	^@X7
maakt _ nog	BNcD
maakt _ u	KKd:
maakt _ zelf	AId@
maakt dit	eL=>
maakt moet	KKd:
maakt moet u	KKd:
maakt u	6HeK
maakt u nog	BNcD
maaltijden	f3N?
maaltijdkaart	h=Y0
maand _ de	;KaH
maand niet	;a<S
maand zelf	_KM;
maandag	W13[
maandag #	^I=H
maandag # januari	bL?B
maandag _ januari	bL?B
maandbedrag	aEP<
maandelijk	dE<>
maandelijkse	AEdG
maanden	6<4v
maanden ;	CLaC
maanden _ het	CLd>
maanden na	LM@_
maar	.STQ
maar _ de	H_P:
maar de	E8aS
maar weg	?n=0
maart #	V=+Z
maart _ #	aD?J
maart is	@7e@
maart schrijven	FF_@
machine	qGC5
macht	AEBb
machtig	W(z(
machtig #	cJ>D
machtig # #	bMCB
machtig :	aAQ;
machtig : ja	hD:>
machtig _ #	o3I)
machtig _ afgegeven	>De>
machtig _ de	?Hi7
machtig _ ingetrokken	DGcE
machtig _ ja	hD:>
machtig _ niet	BDcE
machtig _ per	BGcA
machtig _ u	UFa0
machtig bekend	CGb@
machtig ingetrokken	66m3
machtig ingetrokken per	BGcA
machtig is	Z9X0
machtig is ingetrokken	DGcE
machtig ons	@F_F
machtig sepa	5Fk@
machtig voor	@Lg>
machtigingsformulier	43y(
machtigingsformulier _ invullen	FHc9
machtigingsformulier bijgevoegd	<;j7
machtigingsformulier invullen	>?i8
machtigingskaart	HIaA
machtigingskenmerk	fCA=
machtigingskenmerk _ #	eEC>
madame	@3=p
madame perrin	[JY7
made	8JZU
made _ #	8@_R
made _ the	HJm4
made after	AFaE
made after #	CGb@
made in	JMaB
made in the	JNe;
made up	H_F?
madre	Y9Y=
maes	<<Ai
mag	/QVR
mag u	CAc:
mag weg	B9g=
maggio	da:9
maggio #	[6BG
maggio _ di	8>k?
maggio _ ¤	V?Y<
maggio residuo	V?Y<
maggio residuo ¤	V?Y<
magistrat	<<;i
magistrat court	>B>d
mahngebühr	.NVO
mahngebühr _ #	>>1n
mahngebühr _ hauptforderung	E1u'
mahngebühr _ wir	AKd-
mahngebühr ausgebucht	F[S=
mahngebühr erlassen	G7l2
mahngebühr haben	BRX;
mahngebühr haben wir	BRX;
mahngebühr storniert	H=f6
mahnkosten	3&Ei
mahnspesen	73UW
mahnung	,L4p
mahnung _ #	<a7]
mahnung _ wir	HI>b
mahnung berechnen	HI>b
mahnung berechnen wir	HI>b
mahnung ist	C?]N
mahnung vom	>]8X
mahnung vom #	>^9V
mahnungen	Aa5Z
mai	hPL+
mai #	]--Y
mai _ #	A?ZP
mai _ d'approvisionner	bI@H
mai _ sie	?;[a
mai attivato	FaAB
mai merci	bI@H
mai merci d'approvisionner	bI@H
mai solde	Z3XB
mail	@KEa
mail _ #	5c7I
mail _ check	aAR6
mail _ your	FJ<f
mail a	aAR5
mail a check	aAR5
mail to	GFBc
main	6<4r
main d'œuvre	ED@e
maintain	CBCc
maintenance	8;3m
maintenu	>%q8
maintenue	@9k7
mairie	M:C^
mairie de	AACc
mais	9;Va
maison	=]<Q
make _ #	CG@c
make _ there	aLL?
make check	EJ@_
make check payable	FK@^
make sure there	aLL?
make your	BG@b
make ¤	DG@d
make ¤ #	DG@d
maken	S5XM
maken _ geen	HDa@
maken _ niet	A<YO
maken betekent	A<YO
maken betekent niet	A<YO
maken de	GKaA
maken geeft	HDa@
maken geeft geen	HDa@
making	@=7j
mal zum	@McR
maladie	U<TF
malati	S=@^
malerbetrieb	A=De
malgré	@<4k
malgré nos	EB<c
mama	BEHa
man	<>8m
management	<;=h
manager	9I=c
manca	9>WW
mancano	62cJ
mancano #	98aN
mancano # ¤	@CJ[
mancano _ #	F>bD
mancano _ ¤	@CJ[
mancano ¤	F?d?
mancano ¤ #	F?d?
mancante	=?g;
mancanza	:IRW
mancanza di	AZY.
mancata	B:ZS
mancato	6aPH
mancato arrivo	CeF3
mancato pagamento	@>OY
mandaat	j=?5
mandaat _ #	j=?5
mandamo	;d:T
mandantin	@=9f
mandat	Y=RK
mandat :	VK<Z
mandat _ #	vR0(
mandat _ am	B@f<
mandat _ enregistré	c@C3
mandat _ erloschen	HJaB
mandat _ haben	<Mi;
mandat _ prélèvement	DKbF
mandat _ vor	aJ=H
mandat _ wir	OL:a
mandat bitte	EEg7
mandat de	DKbF
mandat de prélèvement	DKbF
mandat erteilt haben	<Mi;
mandat hinterlegt	BFn/
mandat ist	HJaB
mandat ist erloschen	HJaB
mandat liegt	_HY/
mandat liegt vor	aJ=H
mandat rum	BGb>
mandat sepa	DLaA
mandat widerrufen	B?h<
mandat widerrufen am	B@f<
mandate	l8k"
mandate _ #	o@46
mandate held	9Aj5
mandate overleaf	KMa>
mandato	w0T"
mandato #	x9.0
mandato _ #	r=.:
mandato _ cnd	MH]@
mandato n	h8A4
mandato n cnd	MH]@
mandato per	@JTW
mandato revocato	@Fi2
mandato sdd	5En;
mandato sepa	WBd2
mandatsref	g@C7
mandatsref _ #	g@C7
mandatsreferenz	aJCA
mandatsreferenz _ #	aJCA
mandiamo	Ga:[
mandir	>9@d
mando	3Y<]
mangel	::m8
mangel deckung	::m8
mann	aKE>
mano	5MT^
mano _ obra	@O;a
mano de	@O;a
mano de obra	@O;a
manodopera	AC>h
manodopera #	DH?c
manque	19Ah
manque #	AIe=
manque # ¤	AIe=
manque _ ¤	AIe=
mantenere	ZL<Z
mantenimiento	a@9T
mantiene	D3g?
many	@E>b
maple	@>@e
mar	L7I]
mar #	N9OV
mar # #	>E>j
mar _ #	2C;r
marca	FC?c
marca _ bollo	GDBa
marca da	GDBa
marca da bollo	GDBa
march	Y?HR
march #	aB8Q
march # ¤	.KHn
march :	WM9Z
march _ #	LA=^
march _ and	HJ@^
march _ pay	CJeA
march _ your	UNW>
march _ ¤	-K?q
march please	CJeA
march please pay	CJeA
marchetti	A>Ee
marco	<=cA
marcu	@>Bf
mardi	>CDf
margaret	5>Bj
marie	@=Ge
marina	B>Ee
marisol	?>@e
mark	DEcD
mark _ to	GJf9
mark refer	GJf9
mark refer to	GJf9
market	8=Ck
marktgemeinde	BBCc
mars #	J78g
mars :	UIY=
mars : #	VJV>
mars _ le	>?cL
mart	@CFg
mart #	BDIe
marta	[8AZ
marta la	fCD/
martedì	=ADd
martedì e	FH?c
martina	>?Bg
marzo #	Y>6O
marzo :	VC]<
marzo : #	[CX=
marzo _ #	a;MI
marzo _ las	<HbJ
marzo _ retta	5fa.
marzo cargaremo	BHa@
marzo de	aA<L
marzo de #	aA<L
marzo la	T<]H
marzo y	cD9E
mas	@A_B
maschinell	H=RW
maschinell _ und	I>YO
maschinell erstellt	H=RW
maschinell erstellt und	I>YO
mascota	?DZY
massima	HAe=
massimo	>=YV
master	S7PT
master account	[GX<
mastercard	o5O4
mastercard #	qGJ.
mastercard _ #	f?;=
mastercard ending	aJF>
mastercard ending #	aJF>
mateo	=<?f
materia	EABc
materia energia	GDBa
material	0ZOK
material _ #	=e7?
material und	GA?c
math	@BFc
matin	^74W
matièr	<AEf
matièr résiduell	<AEf
matricola	?AFa
matricule	<EIf
matricule :	@MLb
matricule : #	@MLb
matricule _ #	=KLe
matron	<GJe
matrícula	UH9f
matrícula #	9?@k
matrícula :	@JGa
matrícula : #	@JGa
matrícula _ #	=GCd
matrícula a	bL?I
matrícula del	DI@c
matrícula en	HNi5
matrícula gratuita	BS[.
matter	>C=i
maturity	DKDd
maureen	CHJa
mav	9Dn/
maximaal	@HM[
may #	T;9_
may # #	M@:c
may # :	<NGe
may # ¤	_H7R
may _ #	K9Ja
may _ :	<NGe
may _ accept	IMa@
may _ be	OJh8
may _ this	<<hG
may _ to	GH?b
may _ ¤	_G7S
may apply	KJ;_
may bill	JDAa
may follow	G<Da
may have	I@H_
may have to	OO;e
may make	@Gf:
may pay	NO?a
may please	_MT9
may refund	LN^>
may then	ONb?
mayo ;	^GJ;
mayo _ #	S7<S
mayo _ se	BEf:
mayo de	S7=R
mayo de #	S7=R
mayo y	BEf:
mayo y se	BEf:
mayor	<=Bc
mazda	>FJe
mazda #	>FJe
maître	?<Bh
mañana	FA>b
mc	O:7]
mdm	DAHc
me	-[7n
me _ #	HH?e
me _ a	=?=f
me _ de	Fg@8
me _ el	8@YT
me _ un	MMc=
me by	HJCa
me equivoqué	Fg@8
me equivoqué de	Fg@8
me faire	MMc=
me ha	IFj3
me hace	AMaI
me la	@>YR
meal	BCcD
mean :	XLP@
mean : #	XLP@
mean _ #	XLP@
mecánica	B<aO
mecánica _ la	FAaB
mecánica de	FAaB
mecánica de la	FAaB
med	F@Ga
mede	<JFd
mededel	7>Sg
mededel #	?G>m
mededel # #	?G>m
mededel _ #	=G=n
medewerker	a;M:
media	9:?k
mediante	T]L<
mediante la	<Qj4
medical	-65x
medical aid	BA=d
medical center	DBDa
medicare	h3EE
medicare _ your	W@JR
medicare and	Z@N?
medicare and your	Z@N?
medicare no	gE?3
medico	D?Ba
medidor	CDKa
medio	/4Gk
medio de	ELaD
mee	A5aN
mee _ de	aD=M
mee als	@?_H
mee in	dFA>
mee in de	dFA>
meer	+aaF
meer _ betalen	?cBD
meer _ op	:DfE
meer _ uw	>Bd?
meer en	7AdB
meer ingehouden	:DfE
meer ingehouden op	:DfE
meer naar	EJaB
meer te	?cBD
meer te betalen	?cBD
meer verschuldigd	aa38
meer via	>Bd?
meer via uw	>Bd?
meerpersoon	CCFb
meet #	AMNa
meet _ #	;EU[
meet _ whole	cJ9C
meet is	@KPb
meet on	>HJc
meet the	aH6L
meet the whole	cJ9C
mehr	2jJG
mehr als	?7YO
mehr möglich	<<m2
mei	bL8D
mei #	@9@g
mei _ door	@JaG
mei is	@JaG
mei is door	@JaG
mei niet	BHbF
meine	=HO[
meinem	AGaH
meinem konto	CJd>
melden	5>Id
melden _ sich	@M_G
melden sie	@M_G
melden sie sich	@M_G
member	0RC]
member #	9>>k
member _ pay	GLe<
member on	CKd>
member who	FKc@
member who pay	GLe<
membership _ #	@?Ra
membership cancell	E?h;
membre	1gHB
membre d'honneur	>n=.
memo	*w,A
memo _ non	?a:Q
men	AEDe
mend	CEIa
menge	C>Eb
meno	;8cQ
meno _ #	<>o1
meno _ scorso	UG>Y
meno de	FEb>
meno de #	FEb>
mensa	J/eD
mensa #	@HAd
mensa _ scalata	bH;A
mensile	X=S@
mensili	cICA
mensual	nK29
mensualidad de	=KJ^
mensualisation	CAs&
mensualisé	s;U%
mensualisé :	^J_4
mensualisé : vous	[KU@
mensualisé _ vous	[KU@
mensualisé ne	FIbD
mensualité de	^M>Q
mensuel	L;]H
mention	C=YU
menu	DIFa
menuiserie	A?Eb
meramente	YZB<
meramente informativo	YZB<
mercancía	;9]P
mercato	CABb
mercato libero	CABb
merce	3[VE
merce _ a	C?L]
merce spedita	C9f>
merci !	v9*6
merci :	9Gv'
merci : #	9Gv'
merci _ #	9Gv'
merci _ faire	AIo:
merci _ la	BHbB
merci _ nous	=DaM
merci _ payer	GMaE
merci _ régler	EGeB
merci _ verser	AHg8
merci _ votre	a]/E
merci d'approvisionner	iC=:
merci d'approvisionner votre	iC=:
merci de	0JgN
merci de faire	AIo:
merci de la	BHbB
merci de nous	=DaM
merci de payer	GMaE
merci de régler	EGeB
merci de verser	AHg8
mercredi	5B9m
mercredi #	GMCa
mes	K@HZ
mes _ garantía	aAV6
mes _ la	VMZ@
mes _ se	DFe:
mes de	T=OO
mes de garantía	aAV6
mes no	IDaB
mes no se	DFe:
mese	M:Ha
mese :	XL^;
mese _ #	EFeA
mese _ addebito	VLV;
mese _ el	CKFa
mese di	;BXX
mese la	;IeC
mese sin	aD?O
mesi	78>n
mesi _ #	CCd<
mess	?GE_
message	><<g
met	f@JC
met #	MC;e
met # #	<L=l
met _ #	[:RH
met _ :	>Gs,
met _ c	?j1:
met _ incasso	;Mm8
met _ jaar	@IDa
met _ laatste	JNf;
met _ nota	=>eF
met _ op	UH@T
met _ te	IJ6g
met _ tego	fD<F
met _ teruggaaf	a?V:
met _ van	;:9j
met _ waarborgsom	bEBD
met automatische	;Mm8
met automatische incasso	;Mm8
met bancontact	bM@E
met creditcard	aES:
met de	O?TP
met de laatste	JNf;
met de waarborgsom	aFDF
met deze	66cS
met domiciliër	9FaR
met een	;BXV
met het	_TC=
met ideal te	IJ6g
met incasso	;Dk5
met je	aA7O
met ons	_G@H
met uw	m7L;
met uw tego	fD<F
met uw teruggaaf	a?V:
met vriendelijke	:@?g
meter	2M:l
meter #	ABGh
meter _ #	EEIa
meter read	?GM^
meterstand	1E[W
meterstand #	>HNe
meterstand # #	>HNe
meterstand _ #	>HNe
method	j>V,
method :	_AX-
method : cash	:Mi8
method : dd	^@L9
method : direct	_JE=
method : none	7Gh:
method : visa	eO>?
method _ cash	:Mi8
method _ dd	^@L9
method _ direct	_JE=
method _ none	7Gh:
method _ visa	eO>?
metodo	7>k4
metà	>AfA
mevr	=7;l
mevrouw	76Jk
mevrouw de	LLcD
mg	@BCg
mg l	DGDb
mi	J@3m
mi dispiace	CV;V
mia	AE=e
mich	Gd4M
middagtoezicht	BBDc
midi	CFAa
midnight	@LJe
midnight _ #	@LLe
midnight on	@LJe
midnight on #	@LLe
mientra	CEd@
mientra _ resuelve	CGb>
mientra se	CGb>
mientra se resuelve	CGb>
miete	X>];
miete _ #	RK=a
miete für	^EP9
miete von	_M@Q
mieter	Q<YD
mietzin	XI^=
miglia	]@S?
mijn	3>XU
mijnheer	=:Ai
mil	DH?a
mila	DBBc
mile	b8Y8
mileage	9>Ci
mileage _ #	?DFb
milk	>>Ah
mill	=>Fi
mille	BADe
millesimi	B:;h
min	8<=j
mind	DT<W
mindestbetrag	EGa@
minibar	/;lI
minimum	::5r
minimum _ due	FCAd
minimum payment	?A1n
ministerio	iI6F
minorée	AAg?
minsten	@KaB
minuta	X_A5
mio	@GZY
mir	T@6d
mis	4Z[C
mis _ recouvrement	LfC9
mis _ à	GNaF
mis en	>f9I
mis en recouvrement	LfC9
mis fin	GNaF
mis fin à	GNaF
mise	E:Fd
mise _ demeure	DCDa
mise _ recouvrement	BEAd
mise _ service	YNY=
mise en	G?Ga
mise en demeure	DCDa
mise en recouvrement	BEAd
mise en service	YNY=
mislukt	'4vB
mislukt _ #	XI8^
mislukt maak	HMf4
mislukt zelf	5G^R
mislukte	?Ih8
mislukte _ :	?Jc?
mislukte incasso	?Jc?
mislukte incasso :	?Jc?
mismo	95Sa
miss	04Gl
miss _ due	CJn0
miss _ payment	=Gl/
miss a	7@VR
miss a due	CJn0
miss a payment	=Gl/
miss appointment	LIb?
mistake	5iS3
mistake and	F[?R
misura	93_R
misura insufficiente	>Ie<
mit	h0QE
mit #	RC2f
mit # eur	aNDC
mit # ¤	MC;b
mit _ :	9Aj?
mit _ bank	BG<c
mit _ beitragsrückerstattung	aAL:
mit _ brauchen	BMaF
mit _ des	>D_G
mit _ endziffern	bIN<
mit _ eur	aNDC
mit _ gebäudeversicherung	cJCB
mit _ grüßen	?DBb
mit _ guthaben	g>=E
mit _ hinterlegten	aG:C
mit _ karte	eM@<
mit _ kasse	iD59
mit _ kaution	^HL@
mit _ krankenkasse	YHU:
mit _ nächsten	c:O5
mit _ oder	;Hl5
mit _ rechnung	6@n4
mit _ sepa	>JSY
mit _ sparen	>Gf<
mit _ vom	Fb<@
mit _ wirkung	HIaB
mit _ ¤	MC;b
mit _ ögk	T>V8
mit bankeinzug	EHb>
mit bankeinzug sparen	HJaB
mit befreiender	HIaB
mit befreiender wirkung	HIaB
mit beiliegendem	8<Cj
mit dem	aIU+
mit dem nächsten	aCH<
mit der	i/I?
mit der hinterlegten	aG:C
mit der nächsten	MC]>
mit der ögk	T>V8
mit ebill	@Ne?
mit ec	eM@<
mit ec karte	eM@<
mit einzugsermächtigung	:Mh<
mit freundlichen	?DBb
mit freundlichen grüßen	?DBb
mit ihrem	a=JC
mit ihrem guthaben	g>=E
mit ihrer	o9;A
mit ihrer beitragsrückerstattung	aAL:
mit ihrer gebäudeversicherung	cJCB
mit ihrer krankenkasse	YHU:
mit kreditkarte	UKY;
mit lastschrift	.Gr2
mit lsv	HJb=
mit lsv oder	AJd>
mit uns	i>F4
mit verwarnungsgeld	BC@b
mitad	E>m3
mitad _ la	@Eb@
mitad del	@Fe;
mitbringen	;?bH
mitgli	<<Ei
mitglieder	>D[T
mitgliedsbeitrag _ #	LFa<
mitgliedsbeitrag von	LFa<
mitgliedsbeitrag von #	LFa<
mitgliedsbeitrag wird	Db?9
mithin	?B>h
mithin _ zu	DD@d
mithin sind	DD@d
mithin sind zu	DD@d
mittagessen	V4aC
mittagessen märz	a@c+
mitte	_<9Q
mittel _ von	eL:?
mittel einziehungsauftrag	lF59
mittel einziehungsauftrag von	eL:?
mittel lastschrift	@IbF
mittwoch	CJBa
mix	DFCa
miércol	=DDc
ml	<BJf
mm	<@Ef
mme	SC1e
mme _ est	gCI3
mo	AGCe
mobil	:B?i
mobile	YB-f
mobilfunkrechnung	lB?4
modalità	UCY=
mode	gSP3
mode :	9D6l
mode _ paiement	jDK1
mode _ règlement	OH^?
mode de	^E^/
mode de paiement	jDK1
mode de règlement	OH^?
modelo	<b8X
modelo de	Jh?:
modem	3>O^
modem _ #	8FaN
modem rata	9LFd
modem rata #	9LFd
modo	@EZL
modo virtuale	@EZL
modulo	2Bt:
modulo allegato	FLa?
modulo di	8Cn;
modérateur	<@QX
modérateur _ régler	ILa<
modérateur à	ILa<
modérateur à régler	ILa<
moet	23Sb
moet _ bedrag	DLc>
moet _ bijbetalen	MOc=
moet de	I4fF
moet u	DBh?
moet u bijbetalen	MOc=
moet u nog	HId=
moet u wel	KDa=
moeten	SX9U
mogelijk	G8j>
mogen	AA<g
moi	8BId
moin	?6Q[
moin _ #	C;aL
moin de	C;XQ
moin de #	C;aL
mois _ :	>Jk0
mois _ le	aCID
mois _ à	<EbE
mois ci	:aY;
mois suivant	IGbB
mois sur	AJEc
mois à	JL9f
moitié	58VZ
moitié de	<GbK
moitié est	@KaD
mokoena	@A?f
molenstraat	@GId
molenstraat #	@GId
molestia	=e3Z
momento con un	KMaA
mon	5=8q
mon #	?HFc
monat	JC8i
monat der	>JYR
monat nach	LL>b
monat zum	LOAa
monate	VA1b
monaten	AE=e
monatlich	h=T3
monatlicher	=IWU
monatlicher abschlag	BL?b
monatsbeitrag _ #	OMX<
monatsbeitrag von	OMX<
monatsbeitrag von #	OMX<
monatsende	[L<T
monatsersten	oIC.
monatsersten _ ihrem	cLH@
monatsersten von	cLH@
monatsersten von ihrem	cLH@
monday	AC?k
monday #	HGCb
monday # january	IIFb
monday _ january	IIFb
money _ up	^M@Q
money _ your	UF?R
money _ ¤	?BPV
money by	;EL_
money is	OV];
money order	?@G_
money to	?IaM
money we	CIaC
moni	mDC3
monitor	:=Al
monitorio	@FKY
monnaie	VJV>
monnaie famille	VJV>
monsieur	:6<t
montag	@;Cj
montant	LZ<P
montant :	a02O
montant : #	a02O
montant _ #	[+,a
montant _ le	fC<G
montant _ payer	?8S[
montant _ prélevé	JJ^?
montant _ sera	f8F8
montant _ votre	OH;a
montant _ à	Wf>0
montant de	SE4e
montant dû	689l
montant prélevé	u752
montant prélevé le	iEE8
montant sera	QGa<
montant sera prélevé	JJ^?
montant à	0f?J
montant à payer	?8S[
monte	>@Ef
monteur	BHc>
month :	=G=f
month _ #	7GWS
month _ on	ZN^7
month _ you	CMg=
month after	EMFb
month before	NNa@
month before the	NNa?
month end	CC?d
month is	ZN?P
month left	CEd<
month to	DI?e
month when	DMg<
month when you	DMh;
month ¤	<F]I
month ¤ #	<F]I
month's	@CYN
month's rent	:Ng>
monthly _ :	?L:e
monthly _ debit	bH?C
monthly _ from	:Me>
monthly _ of	OL@W
monthly bill	<I]N
monthly direct	bH?C
monthly direct debit	bH?C
monthly payment	IE:e
monthly payment :	?L:e
monthly premium	<OaT
monto	K7YW
moor	5AAk
moos	T^B=
mora	)lN5
mora _ #	IG?e
mora stornata	HAe>
moran	4a?D
more	O?Da
more _ #	JJEa
more than	CF;i
more than #	JJEa
morn	>EAh
morning	EJIb
moroso	DG6j
mortgage	Z=<U
most	DE>a
mot	@AAf
mother is	bKF?
mother's _ paid	aIT>
mother's pre	aIT>
mother's pre paid	aIT>
motivo	:8T]
motivo :	;8Ua
motor	O69b
motorrijtuigenbelast	Q.WV
moulin	@ABd
moved	88aL
moved to	@@d<
moyen	:<a[
mp	k?@4
mp #	k?@4
mq	<BEk
mq #	<BEk
mr	;83z
mrs	:3<v
mrs hallam	YK]8
ms	D49l
ms a	CFEa
much	R;B[
mucha	OI[@
mucha gracia	OI[@
muestra	2v9-
muestra _ valor	JaE<
muestra sin	JaE<
muestra sin valor	JaE<
mulhearne	4?;l
multa	6o@7
multa _ #	E@=g
multa _ los	>?r0
multa non	IcE5
multa resta	><k3
mum	c=BG
mum has	jH;4
municipal	O=9l
municipal de	@BEc
municipale	@?<g
municipale de	CBCb
municipality	97;m
museo	;CUU
music	]=T@
music service	aCV7
musikschule	=5U[
muss _ #	EE>d
must	9GeS
must _ ask	LMa?
must _ made	KM@c
must _ paid	>HcG
must _ the	=Hi8
must be	=GR^
must be made	KM@c
must be paid	>HcG
must now	JJe8
must now ask	LMa?
must pay	=LgA
muster	2~3"
musterrechnung	5u7,
mutter	]KK8
mutua	^5IK
mutua no	=Fc@
mutual	9>>g
mutualiteit	eFI8
mutualiteit betaalt	_KQ9
mutualité	NCd;
mutuelle	T6HT
mutuelle #	h<P1
mutuelle # ¤	<Lh9
mutuelle :	eBR2
mutuelle : #	hDU*
mutuelle _ refusé	CNaF
mutuelle _ remboursera	GM^@
mutuelle _ ¤	<Lh9
mutuelle a	CNaF
mutuelle a refusé	CNaF
mutuelle vous remboursera	GM^@
muy	9;>k
muy tarde	=ECe
mw	N7:a
mwst	;89r
mwst #	B@@f
mwst # %	BBEc
mwst _ %	BBEc
mxn	iG8;
my	/PS[
my _ bill	>M^I
más	a6NM
más _ el	-HAt
más de	HK9g
más en	JNa?
más tardar	UF:R
más tardar el	/HBr
máximo	=H=i
märz	G,WY
märz #	=DBi
märz :	gB8<
märz im	CGAb
mètasalute	Y@b-
médiateur	IG@a
médiation	FI;e
ménage	AACf
ménage _ #	DGFa
ménage de	DGFa
ménage de #	DGFa
même	<6lJ
mínimo	78Ec
móvil	Q;QW
möchte	K_>I
möglich	-1mQ
müll	@C@c
müllabfuhr	DAFa
müllgebühr	W@U@
müllgebühr _ #	6DaN
müssen _ diese	JJ@^
müssen nicht	hS<2
müssen sie	A?Fa
müssen sie diese	JJ@^
müssen uns	=G]N
müssen wir	BD:f
müsst	aEDE
müssten	8?Pa
müssten sie	;JaJ
n	:RK]
n # #	AK9i
n # a	ha/:
n # del	>kO2
n # revenu	GH_@
n _ #	NX.^
n _ a	j_/6
n _ de	C>Ea
n _ del	>kO2
n _ revenu	GH_@
n a	Sa:F
n a #	Jc:E
n all	=gA7
n av	Eg:>
n av #	Eg:>
n c	?i7<
n cnd	MH]@
n cnd #	MH]@
n de	@;@k
n v	>=Dh
n º	7NIa
n º #	8VNT
n º de	F>F^
n'a	4Ht8
n'a _ pu	FAi:
n'a _ que	5Fj:
n'a couvert	5Fj:
n'a couvert que	5Fj:
n'a pas	1Km=
n'a pas pu	FAi:
n'acquitte	;IfD
n'acquitte plus	;IfD
n'ai	>J_G
n'avez	]V7P
n'avez _ rien	CaEB
n'avez _ à	bW<8
n'avez pas	=TGY
n'avez plus	CaEB
n'avez plus rien	CaEB
n'avez rien	cJA?
n'avez rien à	cJA?
n'avon	9=ZO
n'avon _ pu	BCi5
n'avon _ reçu	?FTP
n'avon pas	=@WQ
n'avon pas pu	FFb=
n'avon pas reçu	?FTP
n'ayant	CSa;
n'ayant pas	CSa;
n'envoyez	iG8=
n'envoyez _ de	iG8=
n'envoyez pas	iG8=
n'envoyez pas de	iG8=
n'est	8fIJ
n'est _ effectuer	^X?>
n'est _ encore	HGl0
n'est _ pas	LJ?a
n'est _ passée	HHi8
n'est _ précomptée	:GfE
n'est _ sur	>GYR
n'est _ un	I>K_
n'est _ une	Gb:J
n'est accordé	IBf9
n'est attendu	>cA@
n'est jamai	F@c<
n'est pas	/SG[
n'est pas encore	HGl0
n'est pas passée	HHi8
n'est pas un	I>K_
n'est pas une	Gb:J
n'est plus	6aRD
n'est plus précomptée	:GfE
n'est à	^X?>
n'est à effectuer	^X?>
n'intervient	@?f:
n'ont	?H]N
n'ont _ à	?If@
n'ont rien	AJcB
n'ont rien à	AJcB
n'y	DBj6
n'étant	FFaB
n'êtes	<Kl0
n'êtes _ mensualisé	GHaA
n'êtes _ prélevé	@K]H
n'êtes pas	=@q0
n'êtes pas mensualisé	GHaA
n'êtes pas prélevé	@K]H
na #	<-m=
na _ en	@;aC
na _ van	48s9
na aftrek	;Ah<
na aftrek van	=EbC
na betal	8BSV
na bezwaar	Ej;3
na deze	<Mf;
na een	JK@a
na het	GC=d
na ontvangst	=9eA
na ontvangst van	HGc<
na verreken	HIa?
na verzend	GJ>a
naam	-2aN
naar	j&NB
naar _ zorgverzekeraar	WIX?
naar de	P7R[
naar een	DJ@c
naar het	a@;F
naar uw	SFa7
naar uw zorgverzekeraar	WIX?
nabestaanden	>IXR
nach	18eS
nach #	=Z@W
nach # a	KK?a
nach _ #	EDaC
nach _ :	??k;
nach _ a	KK?a
nach _ der	G?[K
nach _ des	C@TS
nach _ und	EJg8
nach ablauf	FD=e
nach abzug	EHn2
nach dem	<<]N
nach dem #	JGb>
nach den	CH@a
nach der	7C^N
nach eingang	<a<a
nach erhalt	IJ=b
nach rechnungsdatum	aLEA
nach verrechnung	JIe:
nach vollständiger	GIa?
nach zahlung	IKb8
nach zahlungseingang	F?f9
nachforderung	6aLK
nachgesehen	<i=9
nachnahme	n><,
nacht	@<aI
nachzahlung	j??C
nachzahlung #	@ERV
nachzahlung # ¤	@ERV
nachzahlung _ #	M>l1
nachzahlung _ wir	cL?D
nachzahlung _ ¤	@ERV
nachzahlung von	O@c;
nachzahlung von #	O@c;
nachzahlung ziehen	cL?D
nachzahlung ziehen wir	cL?D
nachzahlungen	:Hj:
nada	wX%3
nada :	fIC;
nada ;	=L_M
nada _ pagar	i<B2
nada que	m:?.
nada que pagar	i<B2
nadat	HJ;e
nagekomen	B>YP
naheff	0^IJ
naheffingsaanslag	:X:N
naheffingsaanslag parkeerbelast	>a<I
naidoo	C?Gc
nairobi	C>Dc
name	2L7l
named	@CPZ
named _ :	IH5g
namen	:?:j
namur	Y36V
namur _ #	:EEi
namur le	;FLf
namur le #	;FLf
nant	DHCa
napoli	>DHe
national	C;@g
natura	7j=4
natural	;<De
natural _ a	JMd<
natural para	JDj6
natural se	OO9g
natural siguient a	JMd<
naturale	BAEe
nature	@]@I
nazionale	eF:F
nc	>YMO
nc #	?aIN
nd _ #	9KHi
nd _ on	;MMf
nd part	;NNg
nd payment on	;MMf
ne _ #	87a]
ne _ compte	?fB8
ne _ devez	;nA1
ne _ dispense	IDf:
ne _ en	CeAN
ne _ envoyer	iC:@
ne _ occupez	aCCC
ne _ pas	.RZQ
ne _ payer	]MO%
ne _ plus	47dQ
ne _ que	6=TZ
ne _ régler	Cg8E
ne _ tenir	BWW=
ne _ utiliser	_^52
ne _ verser	e>>?
ne _ être	C?NW
ne dispense	G?VU
ne dispense pas	G?VU
ne figurent	@@f=
ne figurent pas	@@f=
ne la	DL>_
ne paie	0?m;
ne pas	lS6?
ne pas en	Fg:P
ne pas envoyer	fF<A
ne pas payer	]MO%
ne pas régler	Cg8E
ne pas tenir	BWW=
ne pas utiliser	_^52
ne payez	?VRJ
ne peut	HIg8
ne pouvon	G=_H
ne riceverà	Hc>?
ne rien	g;;=
ne rien verser	e>>?
ne sera	8U7d
ne sera pas	AcF8
ne sont	GAbG
ne sont pas	HDd@
ne suspend	G=TT
ne suspend pas	G=TT
ne tenez	AeI6
ne tenez pas	AeI6
ne vous	HgAC
ne vous compte	?fB8
ne vous dispense	IDf:
ne vous occupez	aCCC
nebenkosten	R<RL
nebenkosten enthalten	XCW9
nebenkostenabrechnung	@Z>V
nebenkostenabrechnung #	A_?N
nebst	CEAc
necesario	]^6;
necesidad	GFg8
necesidad de	GFg8
necesita	?B9i
nee	+9a_
need _ do	SH@X
need _ noth	CKd>
need _ pay	>OYL
need _ ring	_M[7
need a	GC=f
need do	CKd>
need do noth	CKd>
need the	GJAa
need to do	SH@X
need to pay	>OYL
need to ring	_M[7
need your	EN@b
neem	DFAa
neemt	g:/O
negata	'1s:
negativo	=E^O
negozio	?I]M
nehmen	JeU*
nehmen _ am	;Di9
nehmen _ lastschriftverfahren	gE8@
nehmen _ nicht	AHd=
nehmen _ zurück	Cc@<
nehmen am	gE8@
nehmen am lastschriftverfahren	gE8@
nehmen wir	3lR/
nehmen wir zurück	Cc@<
nei	CEFa
neighbour	@7Hj
nein	*9r?
neither	AG>d
nel	S3[I
nel _ fattura	Z<Y6
nel noleggio	Z<Y6
nel noleggio fattura	Z<Y6
nel prossimo	YEX<
nell'addebito	@DeA
nell'addebito automatico	@DeA
nella	V0VN
nella _ del	^@7V
nella _ della	dG;G
nella bolletta	bFJ6
nella bolletta della	dH<C
nemen	hF?:
nemen _ mee	dFA>
nemen we	dFA>
nemen we mee	dFA>
neo	@?Ee
nessun	9}.)
nessun _ da	Z^36
nessun _ dovuto	Fo0=
nessun _ richiesto	@g:;
nessun _ sdd	3HkD
nessun _ è	Aa?Z
nessun addebito	8eL/
nessun importo	da2B
nessun mandato	3HkD
nessun mandato sdd	3HkD
nessun premio	;k85
nessuna	Ln@"
nessuna _ da	7p2.
net	J>=i
net #	9BCo
netball	9HFj
netbeheerder	<78h
nets	HaGA
netto	2)aR
netto #	<LBg
netto :	?FCa
netto _ imposte	?GSW
netto bis	IK?e
netz	?FFd
neu	.(_[
neu #	>FaF
neu :	RJ@[
neue	6lBE
neue _ #	9b=H
neue _ bitte	Ka@T
neue _ folgt	EbD<
neue rechnung	Dg>>
neuen	R[R@
neuer	90SZ
neuer _ #	F@h8
neuer betrag	A@h:
neuer zahlbetrag	HBcA
neuer zahlbetrag #	HBcA
neuf	=ACd
neukundenbonu	G6k>
never	6SSS
never _ a	6@VR
never _ for	JE@_
never ask	JE@_
never ask for	JE@_
never miss	7?ZN
never miss a	7@VR
new	KZ/a
new _ !	DJJa
new _ :	aIV>
new _ debit	]JK>
new _ in	Ma?P
new _ is	dCc4
new _ ¤	1A9r
new amount	LEaA
new balance	/:Dj
new balance ¤	HE=f
new charg	2EBm
new charg ¤	6LEj
new direct	]JK>
new direct debit	]JK>
new one	E_@P
new price	lLG5
new purchas	FI>a
new year	6GAm
next	aBKG
next _ #	eC8C
next _ :	ZL>K
next _ debit	:Kg<
next _ due	@G>e
next _ is	:G@g
next _ payment	aI>E
next _ please	IJbA
next _ read	;GEc
next _ up	CIBa
next bill	9]TC
next charge	fHE8
next check	CIBa
next check up	CIBa
next debit	hL?9
next direct	:Kg<
next direct debit	:Kg<
next instalment	bJS<
next invoice	WBd:
next one	aI>C
next payment	9H;l
next payment due	BI@b
next read	:GEf
next schedul	@MEe
next schedul read	@MEe
next statement	YGe8
next year	FMj7
next ¤	aNG@
next ¤ #	aNG@
ng	AEJd
nguyen	CBFb
nhs	d=4K
ni	0%kP
nicht	@IgC
nicht #	I@XR
nicht _ !	P>f3
nicht _ ab	AMAa
nicht _ auf	J1dO
nicht _ bitte	HHu*
nicht _ den	<QGU
nicht _ der	?7XV
nicht _ die	C=Ia
nicht _ ein	@C@b
nicht _ es	;AWQ
nicht _ geltend	FbA<
nicht _ ihrem	BJd:
nicht _ ist	F<XS
nicht _ kümmern	YHT<
nicht _ lastschriftverfahren	:CaO
nicht _ möglich	<<m2
nicht _ nur	J5g>
nicht _ tun	aEJ?
nicht _ und	ACf5
nicht _ uns	@GKZ
nicht _ veranlassen	bDJ7
nicht _ werden	8:fD
nicht _ wir	Z?:V
nicht _ zahlen	Rd76
nicht _ zahlung	Qa.8
nicht _ zu	YTK@
nicht _ überweisen	c?O.
nicht ab	:DXO
nicht ab !	?IXL
nicht aber	J4jB
nicht aber auf	K4k;
nicht abgebucht	31hQ
nicht abgesagter	H@c;
nicht am	:C[R
nicht am lastschriftverfahren	:CaO
nicht an	W9>[
nicht auf	FCr*
nicht aufgehoben	?+^O
nicht ausgeführt	BdN7
nicht beglichen	-;ZW
nicht belastet	8Dl5
nicht belastet werden	CIaA
nicht berechnet	Ce-Z
nicht bezahlen	Jf/7
nicht bezahlt	@;l7
nicht bis	JH=c
nicht bis #	KIAa
nicht bitte	GJj3
nicht bitte überweisen	GJj3
nicht der	JHe:
nicht ein	48h>
nicht eingegangen	<:fB
nicht eingelöst	BGcD
nicht eingezogen	BFf;
nicht einzahlen	dB?H
nicht enthalten	=@o*
nicht entschieden	JFp.
nicht erhoben	=h<8
nicht erlassen	G.q1
nicht erstattet	@E9g
nicht gedeckt	94s+
nicht gedeckt bitte	JMaD
nicht geklappt	BJaB
nicht gezahlt hat	IFc<
nicht mehr	=n?C
nicht mehr möglich	<<m2
nicht mit	2AgK
nicht mit der	9KaR
nicht möglich	5?y%
nicht nochmal	UG_>
nicht rechtzeitig	>8aK
nicht statt	<a?Z
nicht verrechnet	;Ah=
nicht verwenden	dF:A
nicht von	85X_
nicht von der	CAk1
nicht von ihrem	BJd:
nicht vor	Q7JY
nicht weiter	bV:D
nicht zahlen	h37V
nicht zu	la09
nicht zu veranlassen	aEL7
nicht zu zahlen	Za<;
nicht zur	Q_.=
nicht zur zahlung	Qa.8
nicht übernommen	5?n-
nicht überweisen	t<49
nicht überweisen !	aHCC
nicht überweisen wir	dDB>
nichtzahlung	>B:f
nido	C/Oh
niedergeschlagen	:q51
niederschlagswasser	;@=j
niemand	CE;e
niente	^[&Z
niente _ pagare	cH:G
niente da	iC6A
niente da pagare	cH:G
niet	<Wc>
niet _ #	EEAa
niet _ :	Q1s+
niet _ ;	Fb9L
niet _ als	A@j4
niet _ automatische	8Mk<
niet _ betal	B/7n
niet _ betalen	da',
niet _ dan	HGAd
niet _ de	69x*
niet _ deze	<DSY
niet _ doen	ZGV;
niet _ domiciliër	h<;?
niet _ door	1:t*
niet _ een	=>n/
niet _ en	H_4U
niet _ in	K>PW
niet _ ingehouden	:DfE
niet _ je	4>m;
niet _ met	>O@a
niet _ ons	8AhH
niet _ op	5Zb3
niet _ overmaken	iK97
niet _ reken	(m6I
niet _ saldo	9CTU
niet _ te	uT/8
niet _ u	:RYH
niet _ uw	1<jK
niet _ verschuldigd	aa38
niet _ via	>Bd?
niet _ voor	<;YP
niet _ wordt	_G?R
niet aan	5Aq5
niet aan de	CLg8
niet aan ons	9Bn3
niet afgeschreven	<UW3
niet alle	KG<c
niet automatisch	8?k=
niet betaald	1GPY
niet betalen	U}",
niet betalen domiciliër	h<;?
niet dan	99Ce
niet dat	A<YO
niet dat u	A<YO
niet door	7c9U
niet eens met	HB@b
niet gedekt	<Ag9
niet gedekt door	<Ag9
niet gelukt	2@NZ
niet in	%HMb
niet in reken	Bc?B
niet in uw	=Eg9
niet langer	9DPZ
niet meer	9eGM
niet meer ingehouden	:DfE
niet meer te	?cBD
niet meer verschuldigd	aa38
niet meer via	>Bd?
niet met	;>fG
niet mogelijk	::r1
niet na	iE6@
niet of	HI>c
niet ontvangen	;IaQ
niet op	1QQV
niet op de	<?p2
niet over	uA15
niet over te	mC>6
niet overmaken	kF6@
niet overschrijven	h>4:
niet te	Za7A
niet te betalen	Wc-0
niet te doen	ZGV;
niet van	,5jM
niet van je	4=l:
niet van uw	:Jk;
niet vergo	:Al1
niet vergo door	:Al1
niet verrekenen	DBc>
niet verrekenen met	DBc>
niet verschuldigd	Dv(0
niet verwerkt	F?f:
niet verzonden	Ct8"
niet via	4@u3
niet via automatische	8Mk<
niet voldaan	"%~G
niet voor	R8aA
niet voor te	cD?@
niet voor u	GOaC
niet wil	MOaA
niet wil je	MOaA
niet zelf	o8)N
niet zelf betalen	f=:=
niet zelf overmaken	iK97
nietig	/y2)
nieuw	SDa=
nieuw _ ¤	TEa<
nieuwe	Ng0P
nieuwe bedrag	aGI9
nieuwe reken	CfC6
nieuwe seizoen	@FRW
nieuwe volgt	:fC8
night	T2IU
night _ #	5IAo
nihil	Hz-#
nil	ct""
nil _ pay	Z_75
nil to	Z_75
nil to pay	Z_75
nine	BEBa
ninety	JGCa
ninguna	N=<_
ningún	b[/G
ningún ingreso	_@FE
ningún trámite	aFBG
nix	cKAC
nl	_:<N
nl #	[?>R
nl # #	RD@V
nl _ #	a@=K
no	=VKZ
no #	E79p
no # #	@=:j
no # which	IAb@
no :	6?Ka
no _ !	==8h
no _ #	B6[U
no _ :	U<=b
no _ a	'G]_
no _ abonar	_Z<B
no _ accept	F@TS
no _ action	<[AO
no _ admiten	K?Ba
no _ anula	KDc=
no _ appli	eW?5
no _ cobra	<q1.
no _ cobro	An;,
no _ como	>Gm2
no _ con	BDl1
no _ debe	Vb;5
no _ debit	/?Sa
no _ derecho	=HTR
no _ descuenta	FDaH
no _ diferencia	:Ki@
no _ done	IZ=Q
no _ due	Cx/(
no _ el	);jJ
no _ esta	9]UA
no _ este	X9YC
no _ factura	GL_0
no _ falta	hE;6
no _ fee	Ib7I
no _ for	EGaE
no _ ha	93mD
no _ hizo	Kc>>
no _ importe	Ee:B
no _ is	WbE8
no _ la	(AVa
no _ las	;7w"
no _ le	GdB5
no _ nada	u/&K
no _ necesario	]^6;
no _ need	f?B8
no _ ningún	Kg5K
no _ no	<75m
no _ on	5Oi:
no _ paga	2<Y]
no _ pagado	@MZO
no _ pago	3m=9
no _ pague	Gf?3
no _ para	Xa7B
no _ pays	@Be?
no _ podido	=Ei@
no _ por	18s0
no _ pudo	FCd:
no _ que	X]@?
no _ recibido	5[NO
no _ reclama	LZ?W
no _ requir	_b4.
no _ se	L=PX
no _ stand	Ig;8
no _ su	<W[A
no _ tenga	Fe>;
no _ than	WD<W
no _ this	NbJ4
no _ to	rC/2
no _ transferencia	rA/9
no _ una	FX<R
no _ válido	^>DV
no _ was	F<Ma
no _ which	IAb@
no abona	m:68
no abona nada	gE5D
no abonar	cS:E
no action	e4Y)
no adherido	"?jU
no alcanza	<Hj;
no alcanzó	8Hk<
no balance	@e??
no cancela	MEi6
no card	7=l:
no cash	GA9e
no charge	Qz"=
no charge to	bM:?
no check	e@7H
no check need	fC;9
no completado	A>h4
no consta	:?r-
no constituye	Gj:5
no corresponde	<]EL
no cubierta	<?f>
no cubierta por	<?f>
no cubre	-1mH
no cubre este	@Dd<
no cubre la	FICa
no debe	]^9@
no debe abonar	_Z<B
no devuelta	HD8e
no direct	/?Sa
no direct debit	/?Sa
no domiciliado	,5x'
no es	Sf2I
no es necesario	]^6;
no es una	FX<R
no es válido	a@:[
no está	>Ef>
no exception	KD@a
no fee	KR;X
no fee is	M]@K
no further	9f<B
no further action	<[AO
no gap	aA?@
no ha	:Fo5
no hace	hE8A
no hace falta	hE;6
no hacerlo	DF>e
no haga	uA/4
no haga transferencia	rA/9
no hay	IY:R
no hemo	/:_S
no hemo podido	=Ei@
no hemo recibido	6<PZ
no incluido	.:t>
no incluido en	7@dO
no incluye	;=Oa
no insurance	FBaA
no la	:aK5
no la tenga	IaBA
no later	WE>V
no later than	WE>V
no le	2YZ2
no lesson	BGEc
no lo	/aRM
no longer	&hX;
no longer accept	F@TS
no longer pays	@Be?
no longer stand	Ig;8
no mandate	<>n.
no me	9QRV
no me ha	IFj3
no money	Ha?J
no need	kI>4
no need to	kI>4
no nos debe	[VA>
no paga	W6^8
no paga la	;Fh>
no pagar	wd""
no pagar en	fH9D
no pague	d[&T
no pague esta	Eh8C
no pague este	dD7G
no paso	@Df@
no pasó	<Lj=
no payment	Yv)+
no payment is	]]8;
no payment requir	CaEC
no podrá	?6cM
no procede	?dI0
no procede su	FaAA
no pudimo	-At<
no refund	E?LZ
no regularizar	IJf:
no regularizar su	IJf:
no requiere	Fd:C
no requiere pago	9eCD
no se	*aVI
no se admiten	K?Ba
no se anula	KEa>
no se cobra	FfB5
no se descuenta	FDaH
no se ha	;CWS
no se hizo	Kc>>
no se la	GdD7
no se le	GdB5
no se pudo	FCd:
no se reclama	LZ?W
no show	?Mv"
no show #	H>g:
no sirve	@]O:
no sirve para	CbE@
no suspende	D@K[
no suspende la	KFa@
no te	iU3C
no tenemo	EAi4
no tenemo su	EAi4
no tenga	?UTJ
no tenga en	?UTJ
no tien	bF:P
no tien que	cF<;
no tiene	eT/E
no tiene que	a]6D
no tienen	0Gn>
no tienen que	0Gn>
no use	aLBE
no válido	[e.*
no válido para	^N9E
nobody	EDDa
noch	2@Ya
noch #	?AWQ
noch :	HJ=e
noch _ bitte	]MM<
noch _ entrichten	D;SV
noch _ zahlen	B?G^
noch _ zahlungseingang	FBg6
noch einmal	bF8U
noch keinen	FBg6
noch keinen zahlungseingang	FBg6
noch nicht	;[FS
noch offen	B=_I
noch vor	AG=b
noch zu	=3WU
noch zu entrichten	D;SV
noch zu zahlen	B?G^
noche	ABe=
nochmal _ bitte	WLX>
nochmal ein	WLX>
nochmal ein bitte	WLX>
nodig	>P8_
nog	6AfK
nog #	d=4N
nog _ #	8@VS
nog _ betaald	?-YT
nog _ betalen	V4ZA
nog _ dagen	IM<d
nog _ domiciliër	IHa>
nog _ ontvangen	=IeA
nog _ over	a@Q9
nog _ overmaken	HNa@
nog _ verwerkt	IAb>
nog _ via	JN_@
nog _ voldaan	*/kP
nog _ voldoen	GDk1
nog _ wil	MOaA
nog even	ZLa9
nog geen	G<UV
nog geen domiciliër	IHa>
nog niet	%WTN
nog niet betaald	?-YT
nog niet ontvangen	=IeA
nog niet verwerkt	IAb>
nog niet voldaan	*/kP
nog niet wil	MOaA
nog open	<6OZ
nog te	S3e8
nog te betalen	W2ZA
nog te voldoen	GDk1
nog zelf	<Kk:
nog zelf over	BMaD
nog zelf overmaken	HNa@
nog ¤	:@[L
nog ¤ #	:@[L
nog één	IE?a
noi _ la	;KaI
noi e	?JNW
noleggio	X7RQ
noleggio fattura	Z<Y6
nom	6?ZS
nom de	?I;e
nombre	59Oa
nombre de	8;VX
nome	77Th
non	/TeI
non _ #	F6hN
non _ :	%9kE
non _ a	N:]C
non _ accettano	L:j:
non _ addebitato	<Dh<
non _ addebiti	A@H[
non _ ai	GGa>
non _ alcun	Va<H
non _ allo	mF5?
non _ andato	7DTZ
non _ anticipare	aI@C
non _ bonifici	lC3F
non _ chiedo	>gA7
non _ come	E[W9
non _ compreso	=>YS
non _ conto	<WPP
non _ da	??n+
non _ dalla	9<h:
non _ domiciliata	BDh:
non _ dovuta	Fj8@
non _ dovuto	aX>@
non _ en	+dRG
non _ esenzione	D>SQ
non _ essere	EFh=
non _ fare	_<EH
non _ fattura	Mf?B
non _ gli	IJe7
non _ ha	A3lA
non _ il	[;9c
non _ in	c5H?
non _ l'obbligo	LJa@
non _ la	cJ?S
non _ le	@_SA
non _ nell'addebito	@DeA
non _ niente	j89H
non _ nulla	h;@3
non _ paga	CdC4
non _ pagata	Bg.^
non _ pagato	9Qh+
non _ par	9Bo4
non _ passata	CAg:
non _ per	7mD*
non _ più	&RVW
non _ potuto	A:k:
non _ questa	@aP1
non _ questo	aEHF
non _ richiesto	<g==
non _ ripresentato	FMbB
non _ risulta	6>bK
non _ saranno	J:p+
non _ stata	B6Ib
non _ una	Kf?@
non _ valido	Jb>@
non _ à	FFq-
non _ è	Ie9H
non abbiamo	?CRU
non acquittée	"/~'
non ancora	:7m6
non andato	YHP8
non andato a	YHP8
non attiva	"@S_
non attiva :	8M@d
non attivo	%=Mg
non autorizzato	@FbB
non avenu	Fe?9
non avenue	Gd<J
non basta	1;r7
non c'è	f9<R
non cambia	E@dA
non chiediamo	h=>5
non ci	5UVM
non ci risulta	6>bK
non considerare	FaS3
non coperta	=Ce9
non copre	>>j5
non costituisce	Jg==
non costituisce fattura	Me@B
non deve	bI>E
non deve anticipare	aI@C
non deve fare	U=MM
non deve pagare	ZX?C
non disdetta	L;j7
non domiciliata	;AgB
non dovuto	CbH4
non débitée	@7l8
non décommandé	G;VS
non emessa	Ha@A
non eseguito	Ma=D
non esente	<4s*
non faccia	qB/E
non faccia bonifici	lC3F
non facciamo	JL_=
non facciamo addebiti	JL_=
non ha	37mG
non ha potuto	B<i;
non la	B?bI
non le	=^N?
non mis	?a=X
non mis en	?a=X
non occorre	aEI;
non oltre	HI=e
non oltre il	HJ?c
non paga	]4KK
non paga il	2OmN
non paga più	5=o6
non pagare	jp%/
non pagare allo	oE/F
non pagata	53}%
non pagato	<8aJ
non paghi	Gf??
non paghi questa	Kh6E
non pensi	LK^@
non pensi più	LK^@
non più	;jE5
non più valido	Jb>@
non pris	6?j?
non pris en	6?j?
non présentation	GQZ8
non présentée	FGb@
non può essere	JHh5
non refundable	MKCa
non remboursé	JBbA
non riconosciuto	;=i4
non riscosso	.4]a
non risulta	4<Fa
non risulta pagato	:Fl2
non riuscito	4>t2
non sarà	<FeK
non sarà ripresentato	FMbB
non serve	dL=D
non si	>[OE
non si accettano	L:j:
non si è	Ie9H
non sono	aM?I
non sospende	D@]J
non sospende il	GCd;
non sospende l'obbligo	LJa@
non souscrit	<CD^
non tenerne	LaG=
non tenerne conto	LaG=
non tenga	@KYM
non tenga conto	@KYM
non usi	gI<8
non utilizzare	fd.4
non utilizzare il	jD6?
non utilizzare per	>h<<
non utilizzi	ZGS9
non va	gj'3
non va pagata	Gj5?
non vale	E[W9
non vale come	E[W9
non valido	BYM4
non valido ai	GGa>
non valido per	Hc<D
non validé	EG>]
non vanno	Dm44
non versare	_F?V
non viene	,=pA
non è andato	7DTZ
non è compreso	=>YS
non è domiciliata	BDh:
non è passata	CAg:
non è più	8aY>
non è richiesto	>e@>
non è stata	B6Ib
non è una	Kf?@
none	"7ap
none #	6;.~
none _ #	EKFc
none on	;JcC
nonna	TD[5
nonostante	JE=d
nonpayment	GECa
nooit	<ZCW
noon	FJDa
noor	<;Bj
noord	?=@e
nord	:<Af
norma	>B9h
normal	cC?C
northbound	=DGf
northern	88Bi
northfield	g=?6
northfield _ trust	h??0
northfield school	TDX9
northfield school trust	TDX9
northfold	?GAd
nos	NJ<a
nos _ devuelto	5=S[
nos _ directamente	fE;>
nos _ el	;@Mc
nos _ nada	YP?N
nos _ que	DIaA
nos abona	aIH;
nos consta	CAj5
nos debe	[VA>
nos debe nada	[VA>
nos ha	U>FX
nos ha devuelto	5=S[
nos lo	hJ;;
nosotro	GE6g
nostra	BY=W
nostra fattura	BY=W
nostri	D@6l
nostro	X:6a
not	<KVW
not _ a	kC/B
not _ against	EaJF
not _ ahead	KWU<
not _ and	IFb=
not _ be	@Ac<
not _ bill	Uy8"
not _ by	&@bQ
not _ cash	7EWa
not _ charg	9[i&
not _ demand	Jj=7
not _ direct	a;LF
not _ from	_X6E
not _ in	*9^^
not _ invoice	CiA3
not _ on	E^a9
not _ paid	JG0l
not _ pay	TCZ;
not _ payment	aZ5K
not _ place	FaQ?
not _ real	Ma?C
not _ receiv	IFj7
not _ request	YZ=F
not _ tax	BEc2
not _ the	3FaL
not _ this	6UhA
not _ to	:PC]
not _ up	9BAd
not _ vat	CBb9
not _ with	KH>b
not _ yet	Gb>@
not _ you	GU[@
not _ your	O@[G
not _ ¤	Ia9P
not a	MeI6
not a bill	Z~%'
not a demand	Jj=7
not a real	Ma?C
not a request	YZ=F
not a tax	BEc2
not a vat	CBb9
not an	Cl68
not an invoice	Dl67
not be	6@dJ
not been	5BX^
not been charg	:ae)
not been paid	KJ6f
not bulk	AEg:
not bulk bill	AEg:
not cover	"?~5
not cover by	0Ej@
not cover the	IKe:
not cover this	GKaA
not currently	>FhB
not currently pay	>FhB
not end	MIaE
not end your	MIaE
not enroll	*<RV
not enroll in	9FaE
not for	?a7U
not for payment	Ed@?
not go ahead	KWU<
not have	FZU=
not have to	FZW:
not includ	9AaP
not issu	?q8,
not paid	B?v,
not paid for	FLAa
not paid on	LKa>
not pay against	EaJF
not pay by	AHq1
not pay on	FaF>
not pay this	;_^6
not receive	JLa@
not receive your	JLa@
not remit	bI83
not renew	GZa5
not return	I?6f
not send	^A=R
not send a	hL;<
not send cash	8FYZ
not send payment	dI==
not take	FaP?
not the	<;SW
not valid	De@=
not valid for	EaCB
not yet	@QLR
not yet receiv	JGm2
nota	NTR?
nota #	5E>b
nota _ #	8TRM
nota _ afreken	^AJ@
nota _ credito	9aT+
nota _ crédito	7rL"
nota _ de	Q8aH
nota _ in	@GRU
nota _ niet	FaAG
nota _ ons	BJe<
nota _ u	7eR;
nota _ zelf	EGc?
nota betaalt	@MdF
nota betaalt u	@MdF
nota de	0rR"
nota de crédito	7rL"
nota di	8eR&
nota di credito	9aT+
nota is	cT=>
nota maar	CGb)
nota op	1=eK
nota van	Y3ZI
nota van #	F8aO
nota van afreken	^AJ@
nota volledig	dC=E
nota voor	PE@[
nota zelf	8=SU
nota ¤	<Cf9
nota's	97Jd
notaio	^@S2
notaire	FEEa
notanummer	BE?d
notarial	@;Fh
notariskosten	^AJ@
notarkosten	XC[:
notaría	a>DC
note	-g/V
note #	<8Bh
note :	Da:G
note _ #	9OaC
note _ crédit	<rE(
note _ invoice	?p13
note cn	?YY9
note cn #	?YY9
note d'honorair	MX.Z
note de	<rE(
note de crédit	<rE(
note for	EU@T
noth	em20
noth _ due	Uh;5
noth _ is	[f@2
noth _ pay	n[-+
noth _ to	hIA8
noth _ you	cJBB
noth for	cb?4
noth for you	eKE<
noth further	ba77
noth further to	fJB9
noth is	Tm26
noth is due	Gj<8
noth to	nY+1
noth to pay	n[-+
notic	AA?g
notice	7NCf
notice #	BFFa
notice :	A=TY
notice _ #	:GUZ
notice _ at	NLa?
notice _ be	D?aD
notice _ been	Lg<>
notice _ cancellation	LCBa
notice _ charg	KKc>
notice _ on	BfA9
notice _ your	GI@b
notice charg	IIa>
notice charg at	NLa?
notice for	GGHa
notice has	Lg<>
notice has been	Lg<>
notice hw	IABa
notice hw #	IABa
notice is	K^6O
notice no	JK@^
notice of	B=8n
notice stand	B5l5
notice will	D?aD
notice will be	D?aC
notice wk	FZW<
notice wk #	FZW<
notifica	>>MZ
notifica _ #	GF?b
notifica ¤	GF?b
notifica ¤ #	GF?b
notificación	?APY
notificada	EaT;
notification	Z<UG
notificato	DC=c
notre	<MSV
notre _ client	JMaA
notre _ de	FZ?N
notre _ du	:DS[
notre _ est	Bd=;
notre facture	>GF_
notre facture du	DU;Y
notre note	R;]G
notre passage	bFE>
notre relance	Cd=;
notre service	JMaA
notre service client	JMaA
notre site	?K^J
notte	B>Bc
nous _ #	aG:L
nous _ au	>h:;
nous _ aux	Gd=?
nous _ bien	cHF6
nous _ cette	[L7V
nous _ directement	hF==
nous _ la	fH5G
nous _ pas	B@VP
nous _ pouvon	G=_H
nous _ prion	>GQZ
nous _ que	>FbC
nous _ rembourseron	@DdA
nous _ revenu	?Ge>
nous _ réglé	aMK>
nous _ votre	W@HQ
nous _ à	?_BF
nous a	aGK7
nous a réglé	aMK>
nous avon	aA7W
nous en	:YTI
nous encaisseron	]I>M
nous encaisseron #	cI>A
nous est	<CeF
nous est revenu	?Ge>
nous faire	GKCa
nous la	K@PW
nous n'avon	9=ZO
nous n'avon pas	=@WQ
nous ne	<5eL
nous ne pouvon	G=_H
nous paie	aJBC
nous paie directement	aJBC
nous renonçon	7r2/
nous renonçon au	?h<7
nous renonçon aux	Gd=?
nous renonçon à	?aFA
nous retiron	<n24
nous retourner	DCj;
nous règle	jF>7
nous régler	EE?a
nous réglon	THV=
nous réglon le	THV=
nous versera	dI<@
nous vous prion	>GQZ
nous vous rembourseron	@DdA
nouveau	U5i:
nouveau _ à	?FXa
nouveau montant	ZEb5
nouvel	C[>Y
nouvelle	@e=F
nov	>DU[
nov # #	>FAj
nov # ¤	a>^8
nov _ #	;FAj
nov _ ¤	[>^9
november	;9>q
november #	BC;r
november _ #	AB9k
november _ december	@Cf=
november and	KEEa
novembre	<N,p
novembre #	;94s
novembre _ #	LE<b
novembre e	KC=d
noviembre	G8<i
noviembre y	FK>c
now	'H_U
now _ #	AH9j
now _ by	=Cj;
now _ to	0Bi@
now _ you	HMd=
now _ ¤	G=PZ
now a	?EXV
now ask	LMa?
now due	@4VY
now fall	?HbB
now fall to	?HbA
now nil	>m60
now owing	I?E]
now payable	:>p2
now payable by	=If=
now your	@JbD
noé	CB@f
nr	9U>^
nr #	<aBS
nr # #	6[HN
nr # h	KAHa
nr # vom	EaFD
nr _ #	6YDR
nr _ h	KAHa
nr _ vom	EaFD
ns	a^<=
nsf	=@r/
nsw	AAGc
nu	0MIa
nu niet	IX8U
nu opeisbaar	BBb?
nudge	BCBa
nuestra	6UNV
nuestra _ del	GaCD
nuestra factura	HaC=
nuestra factura del	HaC=
nuestro	=;dR
nueva _ de	E=bO
nuevamente	38bO
nuevo	44U]
nuevo _ #	@FaH
nuit	:;Xb
nul	d[)=
nul _ non	Fe?9
nul et	Fe?9
nul et non	Fe?9
nula	4v6*
nulfactuur	7q9/
null	EaA@
null _ void	EaA@
null and	EaA@
null and void	EaA@
nulla	u_"4
nulla :	aHDB
nulla _ dovuto	Ef?>
nulla _ gli	FLc@
nulla _ pagare	Wk,G
nulla da	Tn)C
nulla da pagare	Wk,G
nulla è	Ya99
nulla è dovuto	Ef?>
nulle	Gd<J
nulle _ non	Gd<J
nulle et	Gd<J
nulle et non	Gd<J
nullo	6rL.
nullo _ presente	KJd=
nullo il	KJd=
nullo il presente	KJd=
number	&B@u
number #	?I>a
number :	FFFa
number _ payment	7LDh
number and	HKf7
number are	I_E@
number of	7LDi
number of payment	7LDh
numero	16Cn
numerosa	@^I5
numerosa _ categoría	EMZ@
numerosa de	EMZ@
numerosa de categoría	EMZ@
nummer	0DGg
nummer #	;[:Z
numéro	<7,t
numéro de	@B@b
numéro fiscal	D@Da
nun	E<aH
nuora	c:U1
nuoto	da5<
nuova	Ff6J
nuova _ non	L_?I
nuovo	.?oD
nuovo _ ¤	F@c>
nuovo importo	=8k8
nuovo importo ¤	F@c>
nur	<]h.
nur _ die	E<dI
nur _ diese	LCf5
nur _ ihre	Dk2:
nur _ ihrer	Qd<;
nur _ information	Nb;8
nur _ kenntni	j>8>
nur _ teil	BFg9
nur _ wenn	GCb@
nur _ zollzwecke	Dc@@
nur an	HIaB
nur die	@HaM
nur diese	K-lH
nur dorthin	D9g9
nur einen	BFg9
nur einen teil	BFg9
nur für	<o:6
nur für die	G=_R
nur für ihre	Dk2:
nur für zollzwecke	Dc@@
nur mit	=;<h
nur nach	A;KZ
nur noch	E@cE
nur zu	Qd<;
nur zu ihrer	Qd<;
nur zur	Xg5.
nur zur information	Pa@=
nur zur kenntni	eA=?
nurs	a29R
nurs home	d?@>
nursery	A>Be
nutzen	BBf9
nutzen _ das	CGa>
nutzen sie	CGa>
nutzen sie das	CGa>
nv	T;BY
nº	_6;H
nº #	_6;H
nächste	]:;S
nächste _ #	iG6C
nächste abbuchung	iI>8
nächste abbuchung #	dJ@>
nächste hu	8IGf
nächsten	Y>b0
nächsten _ ab	KI^?
nächsten _ eine	>XVJ
nächsten _ von	cL?D
nächsten rechnung	EAi9
nächsten tagen	]U?B
nächster	?HPa
nächte	GEDc
né	@FQZ
néant	sV,+
nécessaire	nB0C
née	9=^^
née _ #	=IGe
née le	<GEf
née le #	=IGe
nómina	{3A"
nómina :	cE@7
nómina _ en	:Hh;
número	@;WX
número _ cuenta	@Bj4
número _ factura	IGAa
número de	8<[V
número de cuenta	@Bj4
número de factura	IGAa
o	"5K}
o _ cualquier	MNf:
o _ dall'area	>Fd?
o _ en	:M?e
o _ in	=M[T
o _ l'app	MM>a
o _ mecánica	F@e>
o _ poste	ANf6
o _ transferencia	CK?b
o _ una	H@SU
o a	HHf9
o alle	ANf6
o alle poste	ANf6
o cajero	>Jj4
o con	:IMb
o con l'app	MM>a
o e	HFBa
o en cualquier	MNf:
o parcialmente	KGa?
o por	AG9g
o por transferencia	CK?b
o tarjeta	8M9j
obbligato	><Eg
ober	?<>h
oberaabach	<@Ih
objection	FA=f
objekt	;AGj
objekt :	?GIe
objet	6r-H
objet :	;W0a
objeto	EBHa
obligación _ pago	H[N>
obligación de pago	H[N>
obligatoire	BD?c
obra	SY>K
obra _ #	=IVV
obra _ el	d<6D
obra social	a<J9
occorre	aDY5
occulta	>[N?
occupanti	CHFc
occupez	aCCC
occupez _ rien	aCCC
occupez de	aCCC
occupez de rien	aCCC
occupier	>f<;
ocho	FIi9
ocho semana	HLb=
ochoa	A@Ec
ocmw	d%o+
ocmw _ de	]<S4
ocmw komt	@@g4
oct	YB9U
oct #	[B9Q
oct # #	;HLg
oct _ #	;HLg
october	>;Br
october #	6D>r
october you	aOH?
octobre	K=OZ
octobre #	9G9o
octobre # :	GM=e
octobre :	Y?T0
octobre : prélèvement	JD_/
octobre _ #	cG;E
octobre _ :	@LQW
octobre _ prélèvement	JD_/
octubre _ #	;L>f
octubre _ se	EJaA
od	BE=i
oder	".gV
oder _ ?	EJaC
oder _ bezahlen	ILaC
oder beihilfestelle	DHaD
oder ebill	CKc?
oder lsv	FOaB
oder paypal	AJf7
odile	AACc
of # #	]7NF
of # :	;NDe
of # april	Y@_;
of # february	Y^A@
of # june	I[T=
of # may	f7S6
of _ :	U<4[
of _ april	_?]8
of _ balance	FGb@
of _ bill	<da*
of _ by	dLM<
of _ charge	HTZ?
of _ cheque	BHe=
of _ cost	>Je=
of _ court	aH@J
of _ de	]D]7
of _ deposit	aKF@
of _ donat	Df>6
of _ february	Y^A@
of _ for	@AAf
of _ from	<AbI
of _ is	Ia[;
of _ june	I[T=
of _ left	?LYW
of _ may	f7S6
of _ next	DbL9
of _ notice	EJAd
of _ order	UKY=
of _ pay	_JV:
of _ payment	S;e9
of _ placement	WJY=
of _ rent	gKO1
of _ so	BG@g
of _ student	a>BC
of _ to	aK:P
of _ ¤	EI=e
of a	?S[C
of account	66lB
of assessment	EHDa
of assessment #	HKIa
of bill	?DH_
of claim	F[<Q
of completion	LK>^
of december	@KI^
of each	SK@R
of each month	OL@V
of earning	SK];
of earning order	UKY=
of een	>Dj3
of grace	DHCa
of hour	Db?>
of invoice	9fP7
of invoice #	=hH6
of issue	DLGc
of january	@IHh
of january #	BLMb
of met	?Gf;
of met de	?Gf;
of our	FCcD
of payment	a?J@
of payment :	cF9@
of service	?Ch=
of ten	]AY6
of the	[8OP
of the court	aH@J
of the deposit	aKF?
of this bill	ILb>
of this notice	FK@e
of this placement	WJY=
of this rent	aKQ=
of uitker	?LOX
of up	NM>b
of up to	NM>b
of us	DIGa
of via	>J3m
of which	EO>c
of you	FG@_
of your	cPR9
of your #	[JN@
of your bank	aNH@
of your cheque	CHe<
of your pay	_JV:
off	8Wo0
off #	._2T
off _ #	Yb_.
off _ balance	Ia<M
off _ card	jF<:
off _ late	IDa>
off _ so	FZZ8
off _ the	;a8L
off _ ¤	3QaB
off agreement	XLU>
off by	CdD?
off enroll	CJa>
off for	4A4o
off leav	CFaD
off leav ¤	CFaD
off on	a@<J
off on #	dC=B
off or	KLb@
off pay	2Jv+
off period	EXY<
off period so	FaQ>
off so	A_7M
off the	SZR;
off the balance	K_?I
off the card	aLI@
off the late	IDa>
off this	A^Q?
off to	DJEb
off what	aAX3
off your	lJ+@
off your card	eH>?
offen	,HaQ
offen :	8>PV
offen : #	<E^E
offen _ #	9;WQ
offen ist	DfB6
offence	9<:m
offene	Z7?a
offenen	EHi5
offener	U7KR
offener _ :	a?T3
offener betrag	V8OK
offener betrag :	a?T3
offer	;06q
offer to	A=@e
offert	ExH"
offert _ la	BaD?
offert par	BaD?
offert par la	BaD?
offerta	<N3_
offerte	.zn"
offerte _ factuur	Md=E
offerte _ is	Mb>J
offerte dit	Mb>J
offerte dit is	Mb>J
offerte geen	Md=E
offerte geen factuur	Md=E
offerto	<l73
office	5X8b
office _ #	>BGh
office _ at	HNc<
office _ the	C@L]
office before the	NNb>
office by	LL>d
office clos	G@Mg
office copy	BqD-
office of	D@Ci
office of the	D@Ci
office or	WJa=
office or at	HNc<
office visit	GC;e
officier	CaP9
officier _ justitie	CaP9
officier van	CaP9
officier van justitie	CaP9
officina	><=e
offre	/Z]A
offre _ casa	HaG;
offre la	HaG;
offre la casa	HaG;
offset	g7B:
offset against	g7B:
oficial	A=Ce
oficial de	DAHb
oficina	=CQ]
oficio	_[;:
oficio con	dA@=
og	>>;i
oggetto	;O4g
oggetto :	=<7l
ogni	Q6QT
ogni mese	fJJ1
ohne	3GDf
ohne _ ankündigung	JJ@^
ohne _ gültig	H=QW
ohne abzug	HF6j
ohne bankeinzug	;Bo.
ohne berechnung	Ic?9
ohne unterschrift	H=QW
ohne unterschrift gültig	H=QW
ohne weitere	GF<e
ohne weitere ankündigung	JJ@^
ohne wert	Ij>3
ok	9=<l
okafor	><Ak
oktober	N:Ca
oktober #	?CEc
ola	BFGa
olbia	8FIi
old	95Dm
olmedo	<>Ce
olmo	=;Bi
olmo #	CBHa
oltre	?;WW
oltre _ #	GE:g
oltre _ termini	F>i6
oltre i	E>h:
oltre i termini	F>i6
oltre il	HJ?c
olvídese	FIaE
olvídese de	FIaE
om	B5T^
om #	?C=i
om # uur	DFCc
om _ ideal	IJ6g
om _ u	?Ad>
om _ uur	DFCc
om deze	h><8
om dit	^E=S
om dit bedrag	aI>G
om het	;I[X
om kwijtscheld	DP]@
om met	?D5h
om met ideal	IJ6g
oma	mD?0
omaggio	1~P"
ombudsman	EI:j
omdat	D@E_
omiso	>]MJ
omiso de	?^T8
omkijken	EJaB
omkijken _ naar	EJaB
omkijken meer	EJaB
omkijken meer naar	EJaB
omschrijv	@7;i
omstreek	tA60
omstreek #	iCB:
omstreek # maart	aIE@
omstreek # mei	aFHB
omstreek _ #	fK;;
omstreek _ maart	aIE@
omstreek _ mei	aFHB
on # april	BMaM
on # august	[K_4
on # dec	JKBa
on # december	MN0_
on # feb	OB=Z
on # february	R_4K
on # jan	GDEa
on # january	S?8a
on # july	WH=Y
on # mar	>KDe
on # march	R?YJ
on # may	gZN%
on # nov	@HDg
on # november	TD>[
on # october	[H?N
on # september	Wc@;
on :	IH?_
on _ :	:E?m
on _ account	EL9g
on _ after	fK@=
on _ and	cLCA
on _ april	BMaM
on _ august	[K_4
on _ before	@IEg
on _ bill	6?[U
on _ card	_C5O
on _ charg	qF30
on _ check	^F;L
on _ date	hIC9
on _ day	>CIc
on _ debit	QDa4
on _ dec	JKBa
on _ december	KM0b
on _ document	Dc?>
on _ due	hK8>
on _ ending	OL]?
on _ expir	4El6
on _ feb	OB=Z
on _ february	Q_4L
on _ first	CJCd
on _ has	SIV7
on _ house	:iA9
on _ invoice	YT8O
on _ jan	GDEa
on _ january	T?8Z
on _ july	WH=Y
on _ last	]K;L
on _ mar	>KDe
on _ march	R?YJ
on _ may	gZN%
on _ next	>ICc
on _ not	bG;D
on _ notice	C?aD
on _ nov	@HDg
on _ november	TD>[
on _ october	[H?N
on _ of	K7h?
on _ own	aBQ8
on _ payment	>JO]
on _ phone	@HbI
on _ property	^GP>
on _ september	Wc@;
on _ shelf	IgH7
on _ so	>J_I
on _ statement	OHb<
on _ tariff	GIaB
on _ visa	sF4.
on _ way	Mc@=
on account	@;<o
on account for	=LGg
on and	aJ]?
on collection	>J]F
on completion	<Io0
on direct	QDa4
on direct debit	QDa4
on est	aB9L
on february	a??E
on february #	a??E
on file	Z2e,
on file charg	qF30
on file expir	4El6
on file for	[D^8
on file has	SIV7
on file so	@LYO
on hold	;9aX
on its	NfC7
on its way	NfC7
on jan	?LDc
on jan #	?LDc
on january	QA>U
on january #	QA>U
on june	eN?D
on june #	eN?D
on march	cIH@
on march #	cIH@
on may	bJG>
on may #	bJG>
on no	_B=J
on or	dJCH
on or after	fLA=
on or before	@IEg
on oublie	?dB>
on our	?fA@
on passe	dEB=
on purchas	JK?d
on receipt	<7fG
on receipt of	=9_N
on request	7>YR
on sunday	DFHa
on the	PN;Y
on the #	cFQ;
on the card	ZJ6S
on the day	AB>h
on the due	hK8>
on the first	CJCd
on the house	:iA9
on the phone	@HbI
on the visa	cL?A
on their	^F=N
on this	B_b4
on this bill	GGa>
on this document	Dc?>
on this notice	F?aB
on this property	^GQ>
on this tariff	GIaB
on thursday	BIFd
on thursday #	EJIa
on top	YL@O
on your account	I>;h
on your statement	OIc;
onbetaald	G=f<
once	1LYT
once _ has	BDaD
once _ have	AGeD
once the	:X_@
onder	MfH?
onder _ #	Ik2<
onder _ eigen	8AWR
onder _ reken	WBU>
onder _ van	?IFc
onder fabrieksgarantie	WBU>
onder fabrieksgarantie reken	WBU>
onder garantie	Gb>@
onder rembour	a?V4
onder uw	8AWR
onder uw eigen	8AWR
onder vermeld	?IFc
onder vermeld van	?IFc
onderhoud	]6._
onderlinge	>@Bd
ondertekenen	DHaA
ondertekenen en	DHaA
onderwerp	A@8i
onderwerp :	A@8i
one	?MI^
one ?	ICbB
one _ in	Ka[<
one _ on	^TD?
one _ the	YgA0
one at	aKF?
one at the	aKF?
one instead	F6RX
one off	?Jj1
one time	G?TX
one to	>IK^
one up	B]T:
one yourself	KIaC
oneri	=98n
oneri di	@?9j
ongedaan	IgO*
ongegrond	D,t/
ongegrond verklaard	H5k9
ongeldig	4u7*
ongeluk	>l89
ongeluk _ u	BaHM
ongeluk verstuurd	BaHM
ongeluk verstuurd u	BaHM
oninbaar	)pA4
online	";oO
online _ #	HH?c
online _ or	FNb?
online _ phone	LN>b
online _ the	BK>b
online by phone	LN>b
only	Lo9:
only _ a	Kl0?
only no	?c@J
only not	Kl0?
only not a	Kl0?
only the	;9w/
onmiddellijk	D9dB
onorari	^@S2
onorario	P_B>
onrechte	:k=8
onrechte verstuurd	CdA<
onroerende	VI_8
onroerende voorheff	VI_8
onroerendezaakbelast	:9Xa
ons _ #	?>h=
ons _ :	4f1S
ons _ dan	>NdJ
ons _ het	:G^W
ons _ is	a?7S
ons _ u	CJaB
ons _ verschuldigd	HaAA
ons _ zijn	KOaA
ons _ ¤	;GWS
ons binnen	?MZP
ons binnen zijn	KOaA
ons dan	EJ=c
ons de	SF?_
ons en	7El;
ons gemachtigd	PG[7
ons gemachtigd dan	>NdJ
ons honorarium	]HL?
ons kantoor	M?OY
ons niet	SX3X
ons niet verschuldigd	HaAA
ons op	EKBa
ons over	gE8F
ont	O^E=
ont été	Vi71
ontario	FDEb
ontoereikend	,2~'
ontoereikend _ te	ADl5
ontoereikend bij	ADl5
ontoereikend bij te	ADl5
ontvangen	a.VB
ontvangen #	MA1[
ontvangen _ #	O9TO
ontvangen _ dank	SLR@
ontvangen _ u	9Mk6
ontvangen dank	9Mk6
ontvangen dank u	9Mk6
ontvangen hartelijk	SLR@
ontvangen hartelijk dank	SLR@
ontvangen op	BHa>
ontvangen op #	BHa>
ontvangst	:8_I
ontvangst _ uw	HGc<
ontvangst van uw	HGc<
ontvangt	A_V?
ontvangt _ een	D@KZ
ontvangt een	J^>Q
ontvangt u	68t<
onze	7^<^
onze _ van	3aY>
onze factuur	H^K>
onze factuur van	HaBA
onze reken	>X;Y
ook	%,2~
ook _ aan	FJ?a
ook _ u	HEe7
ook als	HEe7
ook als u	HEe7
oostende	<BIf
op	NP]=
op #	_TM:
op # #	N_R:
op # april	=@aR
op # december	V4.[
op # februari	W5%a
op # geweigerd	5HiC
op # is	BLcB
op # januari	S76^
op # juli	?=dE
op # juni	bDF>
op # maart	[<;S
op # mei	PY:O
op # november	?B<g
op # oktober	FF:d
op # september	SMd9
op # wordt	aL>I
op :	X@;W
op _ #	@n@?
op _ :	RI0i
op _ april	=@aR
op _ borg	jG6A
op _ de	_HZ6
op _ december	V4.[
op _ eerste	dHE9
op _ en	@A;h
op _ februari	W5%a
op _ geweigerd	5HiC
op _ is	@J_L
op _ januari	S76^
op _ juli	?=dE
op _ juni	fBB=
op _ kaart	4Ar'
op _ loon	UKa6
op _ maart	a;8N
op _ mei	PY:O
op _ niet	/:n3
op _ nota	]AK>
op _ november	?B<g
op _ oktober	FF:d
op _ reken	D8Hc
op _ salari	_K@I
op _ september	SMd9
op _ uitker	aI?E
op _ van	T6ZE
op _ verkoopopbrengst	]HL?
op _ vervaldag	Z>Y?
op _ verzoek	DAk7
op _ wordt	aL>I
op de	[3KS
op de #	cGO6
op de eerste	dHE9
op de nota	]AK>
op de verkoopopbrengst	]HL?
op de vervaldag	gGFG
op het	7RST
op je	@K[T
op naam	/>_Z
op onze	77Ak
op onze reken	@=Dc
op pensioen	a>S:
op reken	M4j<
op reken van	]<Y5
op salari	j:?8
op salari niet	?HbG
op tijd	?@RT
op uw	h;a"
op uw borg	jG6A
op uw loon	UKa6
op uw reken	aLEA
op uw salari	_K@I
op uw uitker	aI?E
op uw verzoek	DAk7
op vrijdag	C>Bb
op vrijdag #	D>Ca
op werkdagen	IIFa
op woensdag	@>?d
op woensdag #	BDEa
opdracht	?>Ra
opdrachtgever	A9aP
opeisbaar	>?XS
open	5+aa
open #	DDEc
open _ #	>?;i
open _ the	NOb=
open again	CKb@
open balance	H?>f
openstaand	@JaF
openstaand :	f>7L
openstaand : ¤	f>7L
openstaand _ #	C3h<
openstaand _ ¤	d2GG
openstaand saldo	=8Ea
openstaand ¤	8[b8
openstaand ¤ #	C3h<
openstaande	64l@
openstaande factuur	F=l/
openstaande nota	>Bf:
operación	[9J7
operador	jA5<
operazione	<-;t
opgehaald	=9Ff
opgeheven	35u-
opgezegd	:B]M
opgezegd _ #	>dV'
opgezegd per	@;Q[
opgezegd per #	CFh6
ophalen	NBe4
ophalen _ de	_IL9
ophalen van	_IL9
ophalen van de	_IL9
opname	<?aJ
opname :	5Hj=
opname : #	5Hj=
opname _ #	2AiI
opnieuw	U@WA
opnieuw _ maak	ZFR=
opnieuw aan	ZFR=
opnieuw aan maak	ZFR=
oppure	5BQc
oppure _ il	>N_O
oppure con	>OcE
optez	?Dp0
optez _ le	?Cp/
optez pour	?Dp0
optez pour le	?Cp/
option	>CO_
opvang	;9]V
opvang _ #	AG>g
opzegg	8-Td
opzeggen	c38X
opzegtermijn	X@5U
opzegvergoed	C;Ia
opérateur	m770
or	?AQi
or #	>MdA
or # th	>Ne?
or _ #	aJ@I
or _ a	VJ7_
or _ account	>KXX
or _ by	]M8W
or _ card	GNe<
or _ may	IKc@
or _ of	LOa?
or _ office	LL6e
or _ order	>BQV
or _ payment	FOaA
or _ reception	FJe;
or _ th	>Ne?
or _ the	AI4p
or _ you	MNb@
or _ your	>E[N
or a	HICa
or after	fLA=
or after #	fLA=
or at	>FTT
or at reception	FJe;
or at the	IJ=e
or before	@IEg
or before #	AKIb
or by	JMAb
or call	BJeB
or card	CK>b
or credit	HNaA
or credit card	HNaA
or go	JMa@
or in	CKaD
or on	IK?a
or pay	^J9T
or pay by	aO@L
or post	YK3^
or post office	LL6e
or transfer	@H?h
or we	KOCa
or your	@K@d
ora	7@eN
ora esigibile	CFa@
orchard	>CEg
orden	1?t>
orden _ domiciliación	<Hk=
orden de	<Hj@
orden de domiciliación	<Hk=
order	Z:QL
order #	:ACi
order _ #	i:D:
order _ by	6@fD
order _ cancell	LcA=
order _ disregard	aHO8
order _ set	ENf9
order _ still	JMc;
order _ ¤	U?CZ
order cancell	FW]8
order for	=H_J
order is	HDk5
order is still	JMc;
order number	CG<c
order of	_D@H
order receiv	jF<5
order receiv #	jF<5
order was	JcA>
order was cancell	LcA=
ordinaria	:=;l
ordinarie	:;WY
ordine	XZ4X
ordnungsamt	DAFa
ordre	G>VO
ordre _ domiciliation	_HH@
ordre de	PC>Y
ordre de domiciliation	_HH@
ordre permanent	6Fg;
ordur	:FCf
ordur ménagèr	DGEa
ore	.P@l
ore #	8<9s
ore di	5^W6
original	/+z8
original _ #	<^1S
original _ of	H4i>
original _ offen	LCc<
original noch	I>b?
original noch offen	LCc<
original wurde	@:h8
originale	IDaE
originale non	IDaE
origineel	<8n3
origineel _ nog	LIb7
origineel staat	LIb7
origineel staat nog	LIb7
ornella	@=Dg
ort	J:^E
orthodontic	]36Z
ortodoncia	d[B9
ortodoncia _ #	f;;B
ortodoncia cuota	f;;B
ortodoncia cuota #	f;;B
os	Hg<8
ostheim	<<Dh
other	E;W]
other _ #	:J_]
other _ insurer	dG?;
other driver's	dG?;
other driver's insurer	dG?;
other ¤	:Laa
other ¤ #	:Laa
otherwise	K@2h
otra mitad	@Fc;
otra vez	ZIZ:
otro	D^?W
otro #	@F[O
ottobre	90Vc
ottobre #	:96m
ou	%5Tl
ou _ chèque	DM;e
ou _ de	IHaD
ou _ en	FO@c
ou _ espèc	BK<b
ou _ guichet	MO?a
ou _ ligne	LOaA
ou _ prélèvement	BNk0
ou _ sepa	;JMZ
ou au	HL9g
ou au guichet	MO?a
ou chèque	3H_P
ou de	HLd=
ou en	@JCa
ou en espèc	BK<b
ou en ligne	LOaA
ou le	?JVS
ou par	9HCi
ou par chèque	DM;e
ou par prélèvement	FNa<
ou tip	7GVT
ou tip sepa	;JMZ
ou virement	?KFb
oublie	?dB>
oubliez	7;hC
oud	?^;M
oud papier	@_<I
oude	,3pB
ouder	F9aK
ouder van	BFGa
oui	iC9E
our	,ZZR
our _ :	?A@e
our _ and	Fa>O
our _ debit	@L_O
our _ detail	JG?c
our _ for	7ZUJ
our _ forma	NDa@
our _ in	aJ<E
our _ line	LNe8
our _ of	JVn)
our _ on	DMJa
our _ show	ABEb
our account	<SC_
our account of	I[T=
our automat line	LNe8
our bill	X]Y.
our client	P?7b
our direct	@L_O
our direct debit	@L_O
our estimate	D:h;
our estimate of	D:h;
our letter	K]<K
our letter of	M^>G
our previou	K<h<
our pro	NDa@
our pro forma	NDa@
our record	BC<g
our record show	DEBb
our request	<E]I
our request for	<E]I
our solicitor	ILf9
out	]O7P
out #	W>?N
out _ #	H;A]
out _ the	b<2O
out _ your	xCB(
out by	H[@S
out charge	D[X9
out of	w837
out of the	jC;?
out of your	zCB%
out on	5a?R
out on #	5FIm
out on the	=KKd
out the	@?aG
out to	EF@_
outside	@IAf
outstand	-/aO
outstand _ #	@L?g
ouvert	F>:h
ouvré	_H=K
ove	;99h
over #	Ha<P
over _ factuur	JI;e
over _ maken	a?DT
over _ month	AG;g
over _ year	@LYP
over de	GJ;c
over het	P?[M
over te maken	a?DT
over to	VJ>V
over voor	?Jd>
overblijven	]8UD
overboek	L4{"
overboek _ machtig	EJaH
overboek geen	DIaE
overboek geen machtig	EJaH
overdue	3U<g
overdue :	ACCa
overgemaakt	c1[,
overige	>@e;
overleaf	>ENZ
overmaken	P@WL
overmaken :	YL=Z
overmaken ?	>GaG
overmaken _ de	@MBc
overmaken binnen	EKb?
overmaken binnen #	EKb?
overnight	aH>F
overpayment	I>Oa
overschrijv	%6kF
overschrijven	a7P.
overschrijvingsformulier	aAN4
overzicht	B0M_
owe #	;IaE
owe # #	DJCa
owe :	^KZ-
owe : ¤	^KZ-
owe _ #	DC<m
owe _ for	c>P;
owe _ ¤	YFU?
owe us	<b=H
owe us ¤	@KDb
owe you	aAX3
owe you for	aAX3
owe ¤	KEAd
owe ¤ #	KEAd
owed	KQ+k
owed _ #	bM=G
owes	eV;2
owing	3S,i
own	T6_<
own card	aIAA
owner	B9YX
owner :	?BcE
owner _ pay	[LS;
owner to	ZJS>
owner to pay	[LS;
oxxo	cG7M
ozb	A@YS
où	?>XV
p	B5Ao
p #	BFJe
p a	:>UZ
pac	w6Y"
pac _ el	LEeA
pac _ por	<CcB
pac _ se	bI=>
pac activo	cD@=
pac no	aBY:
pac rechazado	<CcB
pac rechazado por	<CcB
pacchetto	[>TB
pacchetto _ #	aCU<
pacchetto da	aCU<
pacchetto da #	aCU<
pace	8XUI
pacht	DC@d
paciente	4A_S
paciente :	:84o
pack	485s
pack #	=BCc
package	a<k)
padr	WK?S
padre	S8^?
pads	???h
pag	a72D
pag :	e>5=
paga	u2N/
paga :	jH>8
paga _ #	_KX7
paga _ a	iK7<
paga _ deposito	2OmN
paga _ empresa	oE/>
paga _ il	;Bk6
paga _ la	m-N)
paga _ le	?B_L
paga _ licencia	XGP>
paga _ luz	;Nk1
paga _ mese	3IjB
paga _ mitad	BNaH
paga _ mutua	cM<@
paga _ su	aMDF
paga _ taller	YGN?
paga a	G9H_
paga al	YGN?
paga al taller	YGN?
paga con	:?o0
paga directamente	aLBD
paga directamente su	aMDF
paga el	G=d6
paga en	,Cn@
paga entro	JJs-
paga esta	cH>@
paga il	_CQ1
paga il deposito	2OmN
paga in	c<G+
paga la	h8M/
paga la luz	;Nk1
paga la mitad	BNaH
paga la mutua	cM<@
paga non	3JSY
paga ogni	7Gh;
paga più	5=o6
paga por	aK=R
paga su	iK:<
paga tu	dDB:
paga tu licencia	XGP>
paga ¤	bM9K
paga ¤ #	bM9K
pagabile	8^<M
pagabile _ al	<FFf
pagabile fino	<FFf
pagabile fino al	<FFf
pagada	M/iA
pagado	g36K
pagado #	;Ma_
pagado _ bizum	dJH;
pagado _ la	bC@D
pagado _ tarjeta	cK@@
pagado con	hJ@9
pagado con tarjeta	cK@@
pagado la	gA;C
pagado por	z=-'
pagado por la	bC@D
pagamenti	7=bL
pagamento	Z@Z=
pagamento :	J@]D
pagamento : addebito	tL+?
pagamento : bollettino	7Hj9
pagamento : bonifico	'DaS
pagamento : domiciliazione	eN=F
pagamento : rid	oJ/=
pagamento : sdd	mH.<
pagamento _ #	.WVS
pagamento _ :	GMd?
pagamento _ addebito	vL)@
pagamento _ bollettino	7Hj9
pagamento _ bonifico	'DaS
pagamento _ con	^L>F
pagamento _ domiciliazione	eN=F
pagamento _ in	cG<>
pagamento _ la	bL5T
pagamento _ polizza	D=o-
pagamento _ ricevuto	dM7F
pagamento _ rid	qG+;
pagamento _ sdd	oG-;
pagamento _ tramite	aMAI
pagamento a	Y>QG
pagamento avvenuto	5CiD
pagamento avverrà	aMAI
pagamento avverrà tramite	aMAI
pagamento con	FJa>
pagamento contestuale	aG??
pagamento contestuale in	aG??
pagamento del	:aj,
pagamento del #	<^b1
pagamento di	GIg;
pagamento entro	7H9k
pagamento già	nB70
pagamento in	DAj9
pagamento la	A:_K
pagamento la polizza	D=o-
pagamento non	<=fD
pagamento paypal	U>WC
pagamento ricevuto	J>a3
pagamento tracciabile	@@OU
pagamento tramite	aI>C
pagamento è	5TJd
pagan	J8_M
pagando	.?V[
pagando entro	MI,t
pagar	L@Ma
pagar #	;7jF
pagar # ¤	;7kE
pagar :	aB@T
pagar : #	?CVS
pagar : ¤	^J@L
pagar _ #	28jC
pagar _ caja	DGd8
pagar _ del	;@J^
pagar _ factura	?;j7
pagar _ ventanilla	fA<E
pagar _ zero	bO?I
pagar _ ¤	P6aD
pagar _ último	DEcA
pagar ante	9CRX
pagar ante del	<EXR
pagar el	DEcA
pagar el último	DEcA
pagar en	S?LT
pagar en caja	DGd8
pagar en ventanilla	fA<E
pagar la	5Lq2
pagar por el	^IH<
pagar ¤	G<h:
pagar ¤ #	8;l:
pagare	;X_B
pagare #	=BQW
pagare # ¤	=BST
pagare :	b7a%
pagare : #	/Iv,
pagare : zero	nC/:
pagare _ #	"=z=
pagare _ banca	NN>a
pagare _ bonifico	BIbA
pagare _ il	@F_J
pagare _ la	HKe<
pagare _ sportello	QDT;
pagare _ zero	~@"8
pagare _ ¤	<9WS
pagare al	@FWP
pagare allo	QDT;
pagare allo sportello	QDT;
pagare con	(BmJ
pagare con bonifico	BIbA
pagare con il	@Ji4
pagare entro	AC:k
pagare in	9>SY
pagare in banca	NN>a
pagare le	DId>
pagare ¤ #	&DmN
pagare ¤ zero	uG'E
pagarla	-Rk(
pagarlo	4YVJ
pagará	cD@=
pagaré	2?l7
pagata _ #	9B]V
pagata _ comune	R6Z;
pagata con	[HM>
pagata con il	YIN=
pagata il	AE=d
pagata il #	AE=d
pagate	6]@_
pagato	b3]6
pagato _ #	@IdD
pagato _ carta	o:0F
pagato _ cassa	[La5
pagato _ parte	;LXU
pagato _ tenga	BHi5
pagato alla	[La5
pagato alla cassa	[La5
pagato con	p<.A
pagato con carta	o:0F
pagato da	]K[/
pagato dal	fK>=
pagato entro	BIaA
pagato il	Y@?T
pagato in	<JfB
pagato la	:GQ[
pagato non	BHi5
pagato non tenga	BHi5
page	39<t
page #	8@Dp
page # #	EFKa
page # of	DJLa
page _ #	EFKa
page _ of	DJLa
paghi	+PeF
paghi _ bolletta	AaO=
paghi _ carta	>Fd?
paghi _ con	EJcA
paghi _ il	A@TS
paghi con	:EWT
paghi con carta	>Fd?
paghi entro	E@aA
paghi entro il	E@aA
paghi questa	>^Q3
paghi questa bolletta	AaO=
paghiamo noi	THZ:
pagina	7GDg
pago #	CF>d
pago :	_@LH
pago : #	cF'T
pago : adeudo	fN;F
pago : del	DNCc
pago : domiciliación	fM;A
pago : giro	dN=?
pago : recibo	mL4;
pago : tarjeta	^O8U
pago : transferencia	"?_Z
pago : ventanilla	>Ic>
pago ?	KM[?
pago _ #	VD)c
pago _ :	+D|(
pago _ adeudo	fN;F
pago _ con	eK6H
pago _ de	z8#C
pago _ del	;CO_
pago _ despué	FNaB
pago _ domiciliación	fM;A
pago _ domiciliado	N>^>
pago _ el	b>>Q
pago _ esta	JBd@
pago _ giro	dN=?
pago _ los	VDY;
pago _ recibo	iFC6
pago _ su	BOh7
pago _ tarjeta	NG<a
pago _ tiene	JH]@
pago _ transferencia	"=bY
pago _ un	OOg9
pago _ ventanilla	6Hj;
pago _ ya	BGg5
pago automático	a1V"
pago automático con	gL7@
pago con	<CL[
pago con tarjeta	>GE_
pago de	</aP
pago de esta	JBd@
pago de los	VDY;
pago del	3Em9
pago del recibo	FFa@
pago domiciliado	lD5A
pago en	Q;QL
pago en el	?BG_
pago fraccionado	9J_T
pago gracia	VDY2
pago gracia :	5Gm5
pago hecho	:Hq2
pago mínimo	<<OZ
pago no tiene	JH]@
pago por	]5X<
pago por transferencia	>IdD
pago que	=JO[
pago recibido	9Lj7
pago recibido :	9Lj7
pago se	fN8I
pago tardío	:DS[
pago tendrá	OOg9
pago tendrá un	OOg9
pago y	<Ch:
pagopa	L5PW
pagopa allegato	?CUU
pague	<RXM
pague _ cualquier	DI:f
pague _ este	>8jD
pague _ factura	@aR9
pague _ presente	<Gk9
pague _ tarjeta	<GcC
pague _ tienda	;I[T
pague ante	E>aQ
pague con	6=j@
pague con tarjeta	<GcC
pague en	HBGa
pague en cualquier	DI:f
pague en tienda	;I[T
pague esta	<aP6
pague esta factura	?aQ9
pague este	dD7G
pague la	?MaG
pague usted	C>jB
pagá	:?j9
pagó	a8FM
paid	;>We
paid #	*H=x
paid :	4A8o
paid : ¤	7C>j
paid _ #	&CTe
paid _ :	0MVi
paid _ a	HNh7
paid _ by	ZJ?S
paid _ card	JD:]
paid _ collection	?J_F
paid _ credit	jK=8
paid _ escrow	aMW<
paid _ full	h8;D
paid _ ignore	JJf7
paid _ share	0HUZ
paid _ thank	oKC/
paid _ this	aJBD
paid _ to	DOb@
paid _ you	<LDb
paid _ ¤	:C]Z
paid after	GIaC
paid after #	GIaC
paid at	:G:j
paid by	g@AE
paid by #	@ER[
paid by :	>OHc
paid by your	XE.V
paid first	JLa<
paid for	WB>W
paid from	WJY8
paid from your	;NfC
paid in	_9GP
paid in full	h8;D
paid its	<KRX
paid on	.ESd
paid on #	BNAc
paid please ignore	JJf7
paid straight	JNb>
paid the	TL=a
paid their	3JaQ
paid through	=N]Y
paid to	<HcG
paid to your	>J^N
paid us	>Kk6
paid with	oKC/
paid with thank	oKC/
paid yet	BMaB
paid you	@I:f
paid ¤	6CTV
paid ¤ #	6EWR
paie	r5M'
paie _ carrossier	aFF?
paie _ mars	cHA<
paie _ taxe	FMb?
paie ce	WCW<
paie de	gG>9
paie de mars	cHA<
paie directement	mE5;
paie le	aFF?
paie le carrossier	aFF?
paie vos	FMb?
paie vos taxe	FMb?
paiement :	d<0X
paiement : #	CMBb
paiement : chèque	:I]L
paiement : prélèvement	gN:E
paiement _ aprè	IJ_?
paiement _ carte	M=RQ
paiement _ chèque	:I]L
paiement _ dans	gK3A
paiement _ la	>?q0
paiement _ le	9EIa
paiement _ proximité	FIf:
paiement a	^;=a
paiement anticipé	E>UR
paiement de	68fE
paiement de la	>?q0
paiement de proximité	FIf:
paiement du	?ZTC
paiement enregistré	IJ_?
paiement enregistré aprè	IJ_?
paiement ne	HIf=
paiement par	P;JV
paiement par carte	M=RQ
paiement paypal	[Ba2
paiement préautorisé	HHaC
paiement reçu	3BQa
paiement reçu le	9GP[
paiement à	BKd?
paient	>Fj4
palermo	=DHd
palestra	P>C^
panadería	AAAc
panda	FDFa
paolo	]=:]
papa	Y7e)
papa _ léo	aHO4
papa de	aHO4
papa de léo	aHO4
papa's	aDX<
papel	=m/=
paper	6@VY
papier	:RD]
papier _ ¤	XKa;
papieren	BEaB
par	aSX,
par _ #	V?k+
par _ :	JXY>
par _ assurance	HB=_
par _ assureur	cM>H
par _ bancaire	aBP;
par _ banque	#C_e
par _ caf	U?XC
par _ client	EFd=
par _ contrat	a>U7
par _ cse	hL=8
par _ de	BaAB
par _ du	5o0A
par _ employeur	YBM=
par _ et	^G@J
par _ facture	Al=4
par _ famille	?Ig;
par _ le	tC;0
par _ maison	BaD?
par _ maladie	RGa0
par _ n	Ce=A
par _ ou	7G6q
par _ patient	@Bf=
par _ société	ZGN7
par _ soin	4EZW
par _ sur	d=5O
par _ total	@^W>
par _ vous	G_P7
par _ à	TX*b
par avoir	>f@A
par bancontact	g@<9
par carte	W?HS
par carte bancaire	aBP;
par cb	gE<>
par celui	Fe=?
par celui du	Fe=?
par chèque	8ANb
par chèque ou	DLBc
par chèque à	FL/r
par compensation	h7::
par domiciliation	hH:@
par décision	Ad?<
par erreur	:v24
par l'assurance	RGa0
par l'assurance maladie	RGa0
par l'assureur	CG?b
par l'assuré	6DfA
par l'avoir	>h><
par l'employeur	e<J:
par l'urssaf	DFaA
par l'état	a>CC
par la	<cJP
par la caf	U?XC
par la facture	Al=4
par la famille	?Ig;
par la maison	BaD?
par la mutuelle	3Hla
par la société	ZGN7
par le	_M[,
par le client	EFd=
par le patient	@Bf=
par lsv	aJAC
par nos	B:cF
par prélèvement	fG_"
par prélèvement le	aMBD
par virement	J?CY
par vos	)FgR
par vos soin	4FaS
par votre	Z=KK
par votre assurance	HB=_
par votre assureur	cM>H
par votre banque	'EnU
par votre carte	TMa?
par votre employeur	qB,>
par votre mutuelle	aK6T
par vous	5>o1
para	3aaH
para _ #	?A<h
para _ archivo	@YT5
para _ banco	;3n7
para _ cliente	>aQB
para _ con	?@eF
para _ contribuyente	D@e<
para _ de	H-v/
para _ el	:>gB
para _ en	aB<W
para _ la	BCAc
para _ no	A^>S
para _ pago	ZWH.
para _ reembolso	HGd<
para _ se	;HeE
para archivo	Cn+>
para archivo no	EaCD
para cualquier	8<aJ
para domiciliar	CGcB
para efectuar	CGj4
para el	QG_;
para el #	?B>f
para el banco	;3n7
para el cliente	>aQB
para el contribuyente	D@e<
para el pago	aWC/
para el reembolso	HGd<
para la	9XY9
para los	6j.J
para pagar	ZR=X
para que	,W[L
para socio	:Ci:
para su	3X_0
para su archivo	@UW7
para ti	XGP>
parcel	9=>m
parcel #	AGMc
parcel # #	AGMc
parcel _ #	:BIm
parcela	;GBg
parcelle	B?Fc
parcial	,%v4
parcial aplicada	I?aF
parcialmente	KGa?
parent	a)NS
parent _ le	=Fe;
parent account	dB@9
parent's	^@U;
parentpay	YEa<
parentpay balance	ZEa;
pari	U@HU
parish	O<Be
parish of	FDFa
park	E.Ep
park #	DIIa
park _ #	DOEc
park _ a	AFDa
park charge	?B?c
park permit	_JG=
parkeerbelast	8[<K
parken	7<_T
parkeren	I:aJ
parque	DDAd
part	;2cZ
part #	B<0t
part _ #	a@LC
part _ déduite	AMf:
part _ facture	HFaE
part _ la	?EYQ
part _ the	FHBa
part _ this	5HeP
part _ votre	QLf1
part _ your	C?dA
part _ ¤	BKi7
part de	CFd8
part directement	TLV=
part eur	AMNa
part eur #	AMNa
part for	E@d=
part for your	E@d=
part la	aK9[
part mutuelle	b;Q:
part mutuelle #	h<P1
part of	3GeN
part of this	5HeP
part paid	<Om3
part patient	3BVS
part patient #	AKc?
part à	?K]J
parte	a3m#
parte _ #	]J@I
parte _ conservare	8;i:
parte _ la	8?k:
parte _ resto	HNa@
parte _ solo	dK<F
parte da	f3[,
parte da conservare	8;i:
parte da solo	dK<F
parte de	4@r4
parte de la	8?k:
parte del	DHaA
parte il	aLN;
partenza	5dNA
partial	:DcB
participación	_?EH
participación #	FEGb
participación # %	FEGb
participación _ %	FEGb
participación _ beneficio	aFH;
participación en	aFH;
participación en beneficio	aFH;
participation	i14R
particulier	@CP[
particulière	;9OZ
partie	HOl+
partie _ conserver	B3m6
partie adverse	a>QF
partie de	HEaF
partie à	;Wg.
partie à conserver	B3m6
partiel	2>qB
partiel _ #	DIu)
partiel _ à	:MeB
partiel de	A@Fa
partiel reste	6Iv+
partiel reste à	:MeB
partielle	=<k7
partir _ #	Za%H
partir _ día	fN5F
partir _ próximo	6Kh@
partir de	AEMa
partir del #	KG9b
partir del día	fN5F
partir del próximo	6Kh@
partir du	a^+@
partir du #	^^->
partirà	ALcI
partirà dalla	ALcI
partner	6M;c
party	T7JW
party _ #	<ABh
party _ :	]AU2
party payer	]AU2
party payer :	]AU2
parviendra	Aa>Y
parviendra sous	Ba@V
parzelle	;A?k
parzelle #	<A@j
parziale	,.~8
parziale _ ¤	@=cE
parziale residuo	E;f>
pas _ :	K@QV
pas _ au	JAg9
pas _ automatiquement	@K]H
pas _ chèque	hDC5
pas _ ci	Fe@8
pas _ compte	BWW=
pas _ dans	GEaG
pas _ de	WYS-
pas _ demande	Ke<G
pas _ domiciliation	[D[7
pas _ facture	HoA'
pas _ het	HLd9
pas _ le	^;<_
pas _ les	@dL0
pas _ lieu	GaBC
pas _ merci	CEo8
pas _ ne	DK=^
pas _ paiement	HAj0
pas _ par	>Aj6
pas _ payer	MI_@
pas _ pour	7[6c
pas _ prélever	HGa@
pas _ prélèvement	N@a7
pas _ tenir	Fg:P
pas _ tier	2=m9
pas _ votre	;?aI
pas _ être	FLb>
pas ce	8B]Q
pas celle	Fe@8
pas celle ci	Fe@8
pas compri	KKd7
pas compri dans	KKd7
pas compte	AbFE
pas compte de	DfE7
pas d'escompte	FA:f
pas d'escompte pour	HE<d
pas de	U+VR
pas de chèque	mF4:
pas de payer	MI_@
pas de prélèvement	>Bi7
pas de régler	JGeA
pas de tier	9Ff@
pas demande	L^?I
pas demande de	L^?I
pas du paiement	LFa>
pas en	<YNO
pas en tenir	Fg:P
pas encore	BCf@
pas encore de	HLa@
pas envoyer	fF<A
pas envoyer de	fF<A
pas eu	GaBC
pas eu lieu	GaBC
pas facture	Iq4.
pas l'amende	IAk4
pas le	9=l5
pas lieu	Ka?E
pas lieu les	Ka?E
pas mensualisé	GHaA
pas passée	HHi8
pas payer	]MO%
pas prélevé	@HaC
pas prélevé automatiquement	@K]H
pas pu	B>o3
pas pu prélever	HGa@
pas pu être	FLb>
pas quittance	C:]U
pas reçu	?FTP
pas reçu votre	?FTP
pas régler	Cg8E
pas réglé	C?aN
pas sur	?@bH
pas tenir	BWW=
pas tenir compte	BWW=
pas un	[>CZ
pas une	Gb:J
pas une facture	HoA'
pas utiliser	_^52
pas utiliser le	gB;<
pas utiliser pour	8hB<
pas vanaf	GMcA
pasa	W9SP
pasa _ el	_FX/
pasa a	9GeH
pasa por	_FX/
pasa por el	_FX/
pasada	a@CI
pasado	;7XW
pasado #	J=WQ
pasado # días	L=]I
pasado _ días	J;h:
pasado el	AA5l
pasamo	dC@E
pasamo _ cuota	[HN@
pasamo _ el	cIB?
pasamo la	[HN@
pasamo la cuota	[HN@
pasamo por	cIB?
pasamo por el	cIB?
pasar	K<@d
pasar _ recibo	;BEa
pasar el	N@A^
pasar el recibo	;BEa
pasaremo	{4.:
pasaremo _ recibo	iC@7
pasaremo _ su	l?=5
pasaremo el	kC=7
pasaremo el recibo	iC@7
pasaremo la	dDF?
pasará	]>HJ
pasará _ cobro	iK@6
pasará _ el	X?a9
pasará al	XI=Q
pasará al cobro	iK@6
pasará por	X?a9
pasará por el	X?a9
pase	L@_C
pase por	M@a:
pasivo	DBEa
paso	;;Va
paso _ el	QK^=
paso por el	QK^=
pass	Z9JN
pass _ the	]D=I
pass to	>ICb
pass to the	>ICa
pass'sport	^:N7
pass'sport _ solde	Y;R:
pass'sport déduit	Y;R:
pass'sport déduit solde	Y;R:
passa	V9/c
passage	S7b@
passage en	bCW8
passare	[J;]
passata	]6a-
passato	_B:X
passe	g@EA
passe votre	eEA9
passen	>CeA
passen _ ihn	KKe;
passen sie ihn	KKe;
passer	LNAa
passera	[I<Q
passera _ #	[I<Q
passez	?AaH
passez _ prélèvement	FLa>
passez au prélèvement	FLa>
passi	=DV[
passé	^:,a
passé _ date	WH>Y
passé _ délai	GHBb
passé ce	FG>d
passé ce délai	GHBa
passé cette	LF@^
passé la	JM?b
passée	.sO+
passée _ #	=c@>
passée le	=c@>
passée le #	=c@>
past	6:OZ
past due	6:OZ
pasti	T8OS
pasti _ dal	cEA<
pasti scalati	cEA<
pasti scalati dal	cEA<
pasto	?EQ[
pasó	OKh=
patient	G;aN
patient #	8Jl6
patient # ¤	8Jl6
patient :	/>Il
patient : #	:Hm=
patient _ #	9FjD
patient _ :	OEb6
patient _ pay	]JU=
patient _ ¤	R?e6
patient account	@CCf
patient balance	6:V]
patient responsibility	V=RK
patient responsibility :	TFV@
patient responsibility ¤	VDT?
patient statement	GEDa
patient to	]JU=
patient to pay	]JU=
patiente	RB@]
patientennummer	<D[M
patientin	DCIc
patiënt	=NXS
patiënt :	4=Y[
patiënt : ¤	AKc?
patiënt _ #	"Gz:
patiënt _ ¤	AKc?
patiënt ¤	VEV8
patiënt ¤ #	"Gz:
patrocinio _ spese	VCX=
patrocinio a	VCX=
patrocinio a spese	VCX=
patron	?>Ch
patrón	]GK8
pauschal	ABHb
paws	B@Hb
pay	GEJc
pay #	*D#~
pay :	[<LI
pay : #	DN?b
pay : ¤	W?TD
pay _ ?	KN<a
pay _ amount	FBbG
pay _ and	<Gi:
pay _ banker's	aHO8
pay _ bill	=D^K
pay _ bpay	aJ@S
pay _ by	6F]P
pay _ direct	<Hx2
pay _ february	>MKd
pay _ monthly	dMD3
pay _ off	9GaM
pay _ on	kJ47
pay _ one	?S[D
pay _ penalty	GbU;
pay _ remain	LKaB
pay _ this	;g;J
pay _ way	CMd<
pay _ you	9FN[
pay _ your	GL=b
pay _ zero	mL0B
pay _ ¤	]?FO
pay after	LO?a
pay against	EaJF
pay against this	EaJF
pay another	CMd<
pay another way	CMd<
pay before	EK<f
pay by	OEaD
pay by #	WEa<
pay by :	=LDd
pay by banker's	aHO8
pay by bpay	aJ@S
pay by direct	>Hr8
pay direct	a5U6
pay each	YH=a
pay for	HO?a
pay in	1<Dk
pay it	Sc9P
pay it by	DFbD
pay method	[DL<
pay method :	[DL<
pay monthly	=NcJ
pay off	H@[D
pay off the	cM;L
pay on	Pa:S
pay on this	BaBL
pay online	9EDd
pay the	9ChH
pay the amount	FHh9
pay the first	OOAa
pay the penalty	NLd<
pay the remain	LKaB
pay the ¤	MN=e
pay this	JXW>
pay this one	?SaD
pay today	AEg:
pay us	UHa:
pay us first	CLc:
pay within	II@d
pay within #	IICa
pay your	^GR@
pay your bill	DLaC
pay ¤ zero	mL0B
payable	8>^X
payable :	^;?S
payable _ #	1DDl
payable _ full	C?]S
payable _ policyholder	GMe<
payable _ the	CFj<
payable at	KK:d
payable au	FK?a
payable by	SAg4
payable by policyholder	GMe<
payable by the	GHj7
payable in	<>Kf
payable in full	C?]S
payable on	2JZX
payable on #	>MLd
payable to	<EBd
payable with	GNd=
payable ¤	FMBa
payable ¤ #	FMBa
payant	_9]&
payant :	nF1C
payant : ihre	bN=F
payant _ ihre	bN=F
payant intégral	lF2>
payant refusé	?Lb@
paybill	<D?e
payer	K;VW
payer #	2Bt7
payer # ¤	2Es8
payer :	h8M1
payer : #	"GZT
payer : zero	tG,9
payer _ #	"DiE
payer _ en	>NdA
payer _ la	QKX>
payer _ le	=HGb
payer _ ligne	JJe=
payer _ même	6Am3
payer _ virement	ALa@
payer _ vos	JN@b
payer _ zero	tG,9
payer _ ¤	fDP1
payer au	;Ah>
payer ce	eF;<
payer en ligne	JJe=
payer le	;BM[
payer par	>DaK
payer par la	SLU@
payer par virement	ALa@
payer par vos	JN@b
payer pour	BI@d
payer pour le	BI@d
payer sous	EMf;
payer zero	rI,9
payer zero ¤	rI,9
payeur	oA=2
payez	:PWT
payez _ celle	@^U-
payez par	YHT3
payez pas	@a@P
payez pas celle	Fe@8
paying	W9B[
paying _ direct	^G7W
paying _ repairer	]HO=
paying by	aEBM
paying by direct	^G7W
paying the	WF[<
paying the repairer	]HO=
payment	EFLa
payment #	0DKl
payment # #	=JFe
payment :	kEN9
payment : #	WJ9M
payment _ :	UDa9
payment _ account	9IEh
payment _ by	EKbC
payment _ collect	aLAA
payment _ credit	=@OW
payment _ date	AJ?i
payment _ due	ETaA
payment _ is	R><[
payment _ made	IDg;
payment _ one	DLaE
payment _ receiv	@Ml3
payment _ requir	cC>B
payment _ thank	CM7h
payment _ to	<Mc>
payment _ you	/G]L
payment and	M7WN
payment and credit	=@OW
payment are	BCbF
payment by	9F@h
payment card	<K=d
payment charge	@,[X
payment due	'aA[
payment due #	0F^O
payment due :	6MBq
payment due date	BJAi
payment fee	BMm3
payment for	8A>i
payment for #	@KIa
payment is	fSN7
payment is due	ETa@
payment is requir	cC>B
payment made	EGc=
payment made after	EGc=
payment mean	XLP@
payment mean :	XLP@
payment method	O?SG
payment method :	VFa'
payment not	FMi6
payment of	eA=J
payment of #	jJ:8
payment on	DJBf
payment on account	7JFi
payment plan	=ENa
payment receiv thank	CM7h
payment still	KGbA
payment term :	VE[@
payment thank	/FaM
payment thank you	/FaM
payment was	GHDa
payment we	bHC@
payment will	bMO9
payment will be	bMO9
payment within	LGaA
payment within #	LGaA
payment ¤	DNCb
payment ¤ #	DNCb
paynow	=H9h
paypal	{3Q"
paypal :	0>Ka
paypal _ #	dLK=
paypal _ il	U>WC
paypal abgebucht	aJ?C
paypal bezahlt	oL=0
paypal has	ZI]9
paypoint	>HOW
paypoint shop	MMaB
payroll	a6=K
payroll deduction	m?I&
pays	g7F=
pays _ #	5Lg@
pays _ home	nE<1
pays _ taxe	DJcB
pays _ water	9Ni<
pays for	WGb9
pays the	aCK;
pays this	cBD<
pays us	ZF9N
pays your	CJf<
pays your taxe	DJcB
pays ¤	8MaG
pays ¤ #	8MaG
payslip	>Em1
payé	f92I
payé _ cb	bLEC
payé _ l'employeur	XIX?
payé par	O<;V
payé par cb	bLEC
payé par l'employeur	XIX?
payée	e98S
payée par	i;:=
paziente	/6Kd
pdr	>AIg
pdr #	>AIg
peaj	bC7a
peaj de	WD>a
pecan	CDFc
pedaggi	j>?3
pedaggio	FCk5
pedido _ ante	Lf;@
pedido cancelado	Lc>F
pedimo	Ha<H
pedir	>bC=
peeter	B<Fd
peildatum	=EJd
pellet	ADDd
penale	5Pc7
penale _ annullamento	F5o8
penale _ cancellazione	IBaC
penale di	F:k:
penale di annullamento	I?f<
penale di cancellazione	IBaC
penale per	AUX6
penalización	I;h>
penalización _ cancelar	LCe<
penalización por	J;k9
penalización por cancelar	LCe<
penalty	5QJa
penalty _ #	DA>j
penalty _ added	ILCa
penalty _ is	G[@S
penalty _ notice	<Y[A
penalty charge	;PLW
penalty charge is	G[@S
penalty fare	<XZ=
penalty fare notice	?a[7
penalty is	FF?g
penalty is added	ILCa
penalty ¤	EA@g
penalty ¤ #	EA@g
pendant	/2S^
pendant _ ans	8<ZQ
pendant cinq	:>RW
pendant cinq ans	:>RW
pendient	BbG?
pendiente	CCbG
pendiente #	0:UX
pendiente :	c+KH
pendiente : #	"4^P
pendiente : zero	w5%8
pendiente _ #	",aO
pendiente _ cobro	;-u+
pendiente _ pago	X1_:
pendiente _ zero	w5%8
pendiente de	IXc-
pendiente de cobro	;-u+
pendiente de pago	X1_:
pendiente el	B;j9
penningmeester	D5Jc
pensa	iE::
pensa _ banca	dI>B
pensa la	iE::
pensa la banca	dI>B
pensez	2Bw/
pensez _ prélèvement	<Kd?
pensez au	<Kd?
pensez au prélèvement	<Kd?
pensez plus	EFm3
pensez à	7EcI
pensi _ alle	LK^@
pensi più	LK^@
pensi più alle	LK^@
pensiamo	]H9Z
pensioen	a>R:
pension	t;A3
pension :	j?:6
pension : #	f?>8
pension _ #	m=:5
pension _ de	>EcL
pension credit	M]S:
pensione	o5H.
pensione _ undici	aGG?
pensione in	aGG?
pensione in undici	aGG?
pensione inps	aF?H
pensione non	5Fo8
pensioner	ACBd
pensionista	EDaF
pensión	j53E
pensión de	_GF?
people	38]N
per #	S4GW
per # #	<Am8
per # juli	N>C]
per _ #	YS,U
per _ am	iCB:
per _ anni	B=4j
per _ anticipato	KEi7
per _ cliente	FAa<
per _ con	;JcJ
per _ d	]@HG
per _ dal	Be9:
per _ del	Bg:;
per _ della	DFaD
per _ dello	aEI:
per _ di	5Pb?
per _ e	>kA9
per _ ein	dB>=
per _ eingezogen	aFBI
per _ erhalten	iG>5
per _ ha	4Im?
per _ juli	N>C]
per _ la	=dC@
per _ lastschrift	dIAF
per _ mail	?bK?
per _ materia	GDBa
per _ mesi	9@YR
per _ non	EaBA
per _ op	cID@
per _ ordinaria	DCCa
per _ pagamento	=n/O
per _ r	e>B;
per _ sua	>ACb
per _ versamento	CFaL
per _ verstuurd	AaEH
per _ zahlen	LN^?
per abui	Ed?>
per addebito	?J_I
per archivio	Ei5=
per chi	2FaN
per chi ha	4Im?
per child	CCHa
per conoscenza	pA.<
per conto	_G@M
per e	?bK?
per e mail	?bK?
per errore	=q80
per errore si	M]J>
per gli	Hf;<
per i	7al6
per il	.TPV
per il #	6[#p
per il cliente	FAa<
per il pagamento	=n/O
per incasso	N@d2
per insoluto	?=g:
per intero	aaK"
per iscritto	GC>d
per isee	=a@T
per l'addebito	<Di2
per la	/[Cc
per la materia	GDBa
per la sua	>ACb
per lastschrift	bDU-
per lastschrift zahlen	LN^?
per le	<BM]
per legge	Eh=8
per lo	YG<X
per lsv	gG>@
per mancanza	=R[3
per mancanza di	E_O6
per mancato	<dK5
per month	GL?d
per ogni	:?:i
per ongeluk	>l89
per ongeluk verstuurd	BaHM
per paypal	YD0_
per pin	w50*
per post	C:?d
per questa	=VaB
per quietanza	x,0(
per recesso	KEi7
per recesso anticipato	KEi7
per ricordo	;gA7
per sepa	cDA@
per sepa lastschrift	dIAF
per überweisung	GIe:
percentuale	<JRS
perché	X5.k
perché il	?HYT
perderá	DC;e
perdita	7RIa
perdita occulta	>[N?
perdona	@e@9
period	@HKb
period #	@KHd
period _ the	K@aL
period of	DI@f
period so	FaQ>
periode	;?:h
periode :	CJBa
periode _ #	BMLa
periodieke	a5f+
periodieke overboek	a5f+
periodo #	@JJc
periodo # #	@JJc
periodo :	=KEg
periodo _ #	<IDh
periodo _ :	=LGf
periodo facturado	CFHb
periodo voluntario	[L=S
periódica	Y:a0
periódica _ #	g?P2
periódica _ la	<FaJ
permanent	S;n'
permanent _ #	a@G@
permanent à	7Go2
permanente	o4)?
permiso	7G[Y
permit	N83e
pero	72^Z
pero la	<6iF
perrot	B>Ge
person	::8p
persona	;:SY
personal	49@m
personalizado	ZCb0
personally	EGa?
personally _ for	EGa?
personally liable	EGa?
personally liable for	EGa?
personen	ECAe
personn	?;g>
personne	^?<T
personnel	_:>I
pertanto	7@ZU
pertanto il	<Eg:
pervenuto	D=ZN
perçu	e0FF
perçu de	Z@V9
período	V=[D
período de	GHaA
período voluntario	;A^O
peso	;?:i
pet	O?NV
pet _ club	XLS:
pet health	XLS:
pet health club	XLS:
pet insurance	YLV:
petersen	B?Ga
petición	;Hb=
petición del	=Ic:
petit	5@5q
peut	;AId
peuvent	BDCe
peuvent être	FGFa
peux	AJCa
peux tu	HOd>
pflegekasse	l<I+
pflicht	C>RT
pflicht zur	C>RT
pharmacy	@ADe
phon	=?=e
phone	B;Lc
phone _ #	>F[U
photo	B>Dc
physiotherapy	A>Dc
piano	>0Ck
piano di	:AIa
piano tuner	ECFa
pianol	g<<B
pick	j90F
pick up	a:5N
piega	Z6HN
pieza	OB:^
pike	ACDa
pin	k4H6
pina	=;@i
pinbetal	^0u"
pinbetal _ #	d4k(
pine	DADa
pink	<FAe
pintura	9:YW
piso	7V<f
piso #	FFDa
piso # º	FGDa
piso _ que	CHaF
piso _ º	FGDa
pista	DEc?
pitch	?BHe
più	9aGQ
più _ scadenze	JHd9
più alle	JHd9
più alle scadenze	JHd9
più dovuta	Li7@
più dovuto	Jc>?
più il	AGcA
più la	A;l8
più le	=>ZT
più valido	Jb>@
plaat	V5b=
plaat van	BAd>
plac	@GCa
placa	;CJh
place	.;dP
place _ la	XMR@
place _ the	A@^I
place of	CBd<
placement	WJY=
plan	D9Ig
plan #	4EGj
plan :	>F@d
plan _ :	BJEa
plan _ de	aHL;
plan _ paid	SLV?
plan _ se	aBX1
plan _ ¤	2Ll:
plan de	KA>a
plan has	SLV?
plan has paid	SLV?
plan paid	;J[N
plan renew on	ZLR>
plan veterinario	MI]:
planilla	n=51
plant	BGLa
plas	C<Dd
plataforma	CBFa
plate	.78u
plate :	>ECd
plate _ #	@DFd
platz	4:3o
plaza	G.Kg
plaza _ #	=G@e
plazo	8[VD
plazo #	[@]9
plazo _ de	bJB<
plazo _ pago	FF>d
plazo _ que	CVZ<
plazo así	CVZ<
plazo así que	CVZ<
plazo de	:BL^
plazo de pago	FF>d
plazo pendient	Eh:6
please _ #	?JIf
please _ a	=Fk:
please _ fund	GI^@
please _ it	>aSA
please _ not	YHU<
please _ send	cKC<
please _ the	M=eB
please _ this	B]a/
please _ up	CZZ;
please _ us	?HYT
please _ within	MI6j
please _ your	C>YS
please bin	KaF9
please complete	GMf:
please complete the	HLe9
please destroy	D_K:
please destroy it	HcAH
please disregard	@e6N
please do not	YHU<
please don't	dJ7M
please don't send	cKD:
please find	OHa@
please have your	NOaA
please ignore	RkK5
please ignore this	=rO3
please keep	aOBJ
please let	LL?d
please let us	MMCa
please make	GLaG
please pay	>?Tc
please pay this	J8o>
please pay us	BKf;
please pay within	MI7i
please quote	IC>c
please remit	JI:f
please send	8?gD
please send a	DIc<
please send it	GGi8
please settle	8;v2
please settle by	JLf;
please settle it	K@^T
please settle this	:Ke@
please tear	Di98
please tear this	JaAB
pledg	IIDa
plein	=@Ec
plier	HKaB
plinara	CBEa
plombier	B>WY
plot	??:q
plot #	DCHg
plow	ADCe
pls	@GBa
plumb	??Ch
plumb heat	GCHa
plumber's	DEc=
plus	1WUY
plus _ #	>I>j
plus _ ne	=aDH
plus _ sur	=GcJ
plus _ à	aT;;
plus en	@aN=
plus la	@J_M
plus précomptée	:GfE
plus précomptée sur	:GfE
plus rien	R_?6
plus rien ne	=aDH
plus rien à	aT;;
plus tard	@HAj
pm	78Gu
pm _ #	DLJa
pm on	ANMa
pneu	?GJa
po	=CEe
po _ #	CFGa
po box	CFGa
po box #	CFGa
poda	ACCb
poder	<CbJ
podido	9Ap;
podido _ el	=CiD
podido cargar	>GeB
podido cobrar	AEcH
podrá	3/cS
poi	I;La
poi _ la	=McA
point	460r
point #	G=H^
poli	3TTX
poli geroyeerd	EXa4
police	9X0c
police _ crime	IHFa
police and	IHFa
police and crime	IHFa
policy	0OLe
policy #	AD@h
policy # #	DGEb
policy _ #	8<Sd
policy _ :	EKCa
policy _ at	LaG:
policy _ on	AMEa
policy cancell	JY[7
policy renew	@MHa
policyholder	?CZS
policyholder : ¤	GMe<
policyholder _ ¤	GMe<
polish	ABBd
polizia	DDEa
polizia locale	DDEa
polizza _ #	BBEa
polizza _ annullata	C=j;
polizza _ defunto	[HV7
polizza _ il	@?aZ
polizza _ in	:GcC
polizza _ versamento	gD1R
polizza _ è	bH>O
polizza del defunto	[HV7
polizza di	gD1R
polizza di versamento	gD1R
polizza qr	9CaN
polizza è	H_=U
pone	;CbG
pool	FCDc
por	EbLC
por #	9F=h
por # mese	>JDa
por _ :	i>4I
por _ a	7Al:
por _ alumno	aNC@
por _ anticipada	LAaF
por _ con	>aIC
por _ de	5EmA
por _ del	U5^<
por _ el	_ZQ4
por _ empresa	e=G8
por _ factura	>XZ-
por _ interior	DaT;
por _ mañana	FA>b
por _ medio	;EeA
por _ mese	>J@c
por _ mutua	Z>T>
por _ n	B?d;
por _ no	Bj9>
por _ obra	@e@9
por _ pago	7GL[
por _ parte	c@:F
por _ por	G>YR
por _ puede	KbE;
por _ póliza	N<a:
por _ que	?DgG
por _ rogamo	J]G?
por _ se	5Dk<
por _ su	dC=I
por _ tardío	:DS[
por _ total	Ao0=
por _ y	AE?e
por _ ¤	6<K_
por abonar	6DXP
por abonar #	;Ii:
por anulación	FQU5
por anulación de	GDa7
por avería	?@WS
por banco	u7K%
por banco el	aLLA
por bizum	b?RC
por bizum el	iKI6
por cancelación	HDd7
por cancelar	LCe<
por cancelar la	LCe<
por cuenta	Y?KI
por cuenta de	@Jg:
por cuenta del	aEK5
por devolución	HAdE
por domiciliación	r+F(
por duplicidad	:s:4
por débito	i8?>
por el	Yl>3
por el alumno	aNC@
por el total	Cn39
por error	>pD'
por error en	DYO=
por error no	Bf?<
por error puede	KbE;
por error rogamo	J]G?
por escrito	HK@b
por esta	>9eG
por falta	7;bI
por falta de	7;bI
por favor	6OG]
por fuga	DaT;
por fuga interior	DaT;
por impago	?:o4
por la	Ir9@
por la empresa	^@MA
por la factura	Dl;5
por la mañana	HBAa
por la mutua	Z>T>
por las	9n65
por las obra	@e@9
por lo	?FfG
por lo que	?Fi?
por mora	Ea>L
por no	@<eC
por otro	<I[Q
por pagar	9:aN
por pagar :	_IF>
por pago	/>cO
por pago tardío	:DS[
por planilla	n=51
por pronto	7GL[
por pronto pago	7GL[
por resolución	CeA;
por secretaría	=>i8
por su	6@Va
por su banco	88[^
por su parte	c@:F
por su póliza	VCV?
por teléfono	DBaH
por transferencia	6EJa
por un	DKCa
por usted	sD1+
por whatsapp	>AAa
porch	FBEa
porfa	@@=e
porque	=9Za
port	:3<o
portail	DJ9c
portail famille	GL<_
portal	(6hR
portato	R@WH
porte _ famille	VJV>
porte monnaie	VJV>
porte monnaie famille	VJV>
portion	93eJ
portion _ #	LNe;
portion _ your	B6m6
portion for	C6j:
portion for your	C6j:
portion with	JLa?
portion ¤	LNe;
portion ¤ #	LNe;
porto	:<Bl
porté	k8R/
porté _ débit	aM@H
porté au	aM@H
porté au débit	aM@H
porté à	aL=N
portée	aB:U
portée _ débit	bJ@A
portée au	bJ@A
portée au débit	bJ@A
pos	e2?U
pose	=@5n
position	@=f?
position #	@=f?
posizione	Ei7G
possiamo	K=aJ
possibile	,AaT
possibile _ la	HLa<
possible	RBl3
possible _ demande	IMc;
possible sur	=Hi<
possible sur demande	IMc;
possono	OL@b
post _ chequ	JJa?
post _ or	ELaA
post _ us	VHe4
post and	AEaH
post dated	JJa?
post dated chequ	JJa?
post office or	ELaA
post to	JIi7
post to us	JIi7
posta	=BVX
postal	T@ZB
postal _ #	cN?F
postal le	cN?F
postal le #	cN?F
postale	78o8
postbu	;<>j
postbu #	;<>j
poste	-;aR
posten	6fP;
postfach	@DJe
postfach #	@DJe
postfach # #	BFKb
postfach _ #	BFKb
postfinance	f=;?
postkonto	aG@D
postma	C>Ee
postmark	EKIa
posto	J]?L
posto auto	F@_M
posto così	Ub<6
posé	97Aj
posé _ #	>@Dd
posé le	>@Dd
posé le #	>@Dd
potatura	FBFa
potencia	C;Cl
potenza	HI=e
potenza _ #	KJAb
potuto	A:k:
pound	ADCd
pour	J]<S
pour _ #	)9*~
pour _ :	?BM_
pour _ anticipé	F?OW
pour _ archiv	Cd@?
pour _ au	a;U;
pour _ de	B;SX
pour _ douane	H_D>
pour _ le	h3N<
pour _ ne	8m;?
pour _ paiement	2cPL
pour _ prélèvement	>>WV
pour _ rétracter	IJd:
pour archiv	=h8=
pour cette	=]a4
pour charg	FIBa
pour frai	HHCa
pour frai de	HHCa
pour fuite	HaS>
pour information	be4+
pour information au	cC<A
pour la	+TPZ
pour la douane	H_D>
pour le	JI:g
pour le #	+?6{
pour le paiement	8hB<
pour le prélèvement	>@_O
pour les	>JaR
pour non	J<UW
pour nous	BCCa
pour paiement	5?WV
pour paiement anticipé	F?OW
pour toute	A=Ga
pour un	BD;f
pour vos	:t00
pour vos archiv	Cd@?
pour votre	@b5W
pour vous	^5S@
pour vous rétracter	IJd:
pour être	EIj5
pourra	?FPZ
poursuite	:bL=
pouvez	7XRP
pouvez _ faire	LMh8
pouvez _ tout	HIe:
pouvez _ une	KDg5
pouvez _ à	MLd=
pouvez la	Ha=R
pouvez payer	?N[U
pouvez résilier	NLj6
pouvez à	HIe:
pouvez à tout	HIe:
pouvon	G;YT
power	=9Aj
pozzo	A?Fb
practice manager	@WEP
practice ¤	[LS;
practice ¤ #	[LS;
prairie	I=?c
praktijk	N?9c
pratica	1XYH
pratica _ al	@<aE
praxi	J6ZV
pre	a4LF
pre _ debit	TDc3
pre _ payment	cJJ;
pre _ plan	aIT>
pre authoriz	^B^,
pre authoriz debit	TDc3
pre authoriz payment	cJJ;
pre paid	aIT>
pre paid plan	aIT>
preavviso	X._J
preavviso di	^<GG
precedente	<"uD
precedente _ #	FFc>
precedente _ in	HEb9
precedente _ zero	9@h9
precedente ¤	5?j8
precedenti	;CZO
precept	EF=g
precetto	9>;m
precio	MD8a
precio de	a^86
predial	<;_O
prega	?S;a
prega di	?S;a
preghiamo _ non	@^HP
preghiamo _ pagare	FNa@
preghiamo di non	@^HP
preghiamo di pagare	FNa@
prei	N=JZ
prelevata	lDJ/
prelevata _ conto	WDV8
prelevata dal	^EQ9
prelevata dal conto	WDV8
prelevati	aH>C
prelevati _ paypal	aH>C
prelevati da	aH>C
prelevati da paypal	aH>C
prelevato	a;S5
prelevement	a1l(
prelevement _ #	a1l(
preleveremo	oB27
preleveremo _ #	bGA@
preleveremo ¤	bGA@
preleveremo ¤ #	bGA@
preleviamo	fI@6
prelievo	l3*F
prelievo #	iE1<
prelievo # #	iE1<
prelievo _ #	jE1;
prelievo automatico	eI?8
premi	EJBb
premie _ #	GHbD
premie _ meer	<XVB
premie _ op	iD5;
premie _ ¤	VJS?
premie basisverzeker	@ACa
premie in	WZ@J
premie kan	KLj4
premie niet	=V[A
premie niet meer	<XVB
premie verschuldigd	K_K7
premie wordt	fF@;
premie ¤	GHbD
premie ¤ #	GHbD
premier	S7UM
premier _ de	:HcE
premier semestre	RG@Y
premio _ #	JB@^
premio _ dal	eB@<
premio _ dovuto	Kc=@
premio _ l	MEa@
premio _ pagare	?6f<
premio _ è	RBc7
premio da	5aZ1
premio da pagare	?6f<
premio di l	MEa@
premio netto	=CBa
premio non	EWT9
premio viene	VNa;
premio è	T]D@
premis	Ai=9
premium :	EI=e
premium : ¤	FI=d
premium _ #	EB?f
premium _ due	IXU;
premium _ from	eFK2
premium _ longer	1Za6
premium by	?Km6
premium collect	dK=>
premium is	fSE<
premium is due	IXU;
premium no	1Za6
premium no longer	1Za6
premium notice	BS@a
premium now	?Hi8
premium of ¤	9GYS
premium withheld	TJU=
premium withheld from	TJU=
premium ¤	CHEa
premium ¤ #	CHEa
première	V6OY
prend	^9EK
prend _ en	GLa@
prend _ le	>E]M
prend _ à	dEJ5
prend effet	CIe;
prend effet le	CIe;
prendra	DIcG
prendra effet	EJe>
prenotazione	ZaK=
prenotazione _ è	H@ZK
prenotazione non	H@ZK
prenotazione non è	H@ZK
prepagato	Y8[;
prepagato esaurito	=<e@
prepaid	d3_0
prepaid package	_Aa3
prepar	:HKj
prepar _ #	<JLe
prepare	6Bi<
prepayment	?EXX
pres	H@Ia
prescrita	Dh<4
prescritti	LU^:
prescrizione	D@L[
present	[>PH
present _ again	dLX8
present it	dLX8
present it again	dLX8
presenta	9QCa
presentación de	JHaA
presentar	a>2b
presentar el	eC8L
presentare	;@f=
presentarsi	LCAa
presentata	[:PJ
presentato	A=aH
presentazione	FFd<
presente	%PU[
presente _ annulla	JAc?
presente _ documento	CCaE
presente _ factura	8HdG
presente _ sostituisce	B8j9
presente _ è	<v<(
presente atto	LK;e
presente avviso annulla	JDa?
presente esta	IGa>
presente este	FDi3
presente este documento	FDi3
presente fattura	CW[3
presente fattura è	Hc?=
presente la	.AX[
presente sollecito	DDk7
presidente	6:;m
presso	a=BD
presso _ banca	_KJ<
presso _ sua	_JF@
presso la	cHH9
presso la sua	_JF@
presso qualsiasi	IKe:
prestación	]@W/
prestation	:Y8b
prestazione	a-VI
prestazione _ carico	jD1E
prestazione _ coperta	=Ce9
prestazione a	jD1E
prestazione a carico	jD1E
prestazione in	aH@F
prestazione non	7;s'
prestazione non coperta	=Ce9
prestazioni	?@?f
presupuesto	-_QE
presupuesto _ de	@c?A
presupuesto _ no	Jq45
presupuesto aceptado	63aW
presupuesto de	Ig@5
presupuesto no	HT5^
prev	FFIa
preventivo	<bQA
preventivo _ non	McE?
preventivo accettato	B4l7
preventivo di	Hh9;
preventivo non	Jh;;
previa	9<p9
previo	j1Z3
previou	-&kZ
previou _ and	I?i:
previou _ ¤	:;k3
previou balance	21^Y
previou balance ¤	:;k3
previou bill	A4fL
previou read	LK;a
previsto	a96Y
previsto _ #	[?EQ
previsto _ il	aHDA
previsto per il	aHDA
prezzo	d;,N
pric	C??d
price	a2=S
price :	]H?H
price _ #	dB;D
price for	GGaF
price is	eLG>
price ¤	7D>j
price ¤ #	7D>j
prij	S<:_
prima _ :	PB7c
prima _ del	aJD>
prima _ la	GLaA
prima del	@DaM
prima della	=Sa7
prima en	GLh9
primary	==Aj
prime	aIO@
prime :	D?aB
prime : #	D?aB
prime _ #	D?aB
prime _ due	Jf>:
prime due	K?aC
prime n'est	G^@K
primer	Z4LK
primer _ #	>E_M
primera	I;?d
primero	T=d<
principal	3%pR
print	.^IO
print #	>GNf
print _ #	AFNd
print on	HJb@
prion	<WKR
prion _ nous	>RVK
prion de	<WKR
prion de nous	>RVK
pris _ charge	^7LF
pris en	^7LF
pris en charge	^7LF
pris fin	CV_7
prise	@2[P
prise _ charge	B>VS
prise _ compte	JLaE
prise en	@2[P
prise en charge	B>VS
prise en compte	JLaE
priv	>?Ae
priva	AbU5
priva _ effetto	EcB?
priva _ valore	J?b>
priva di	AbU5
priva di effetto	EcB?
priva di valore	J?b>
private	<9Hh
privato	BEDa
privatperson	FDc>
privatrechnung	>7i=
privo	=kT0
privo _ effetto	Ed@=
privo di	=kT0
privo di effetto	Ed@=
prix	GQ>_
prix _ litre	CD@b
prix _ vente	]FV6
prix de	]FV6
prix de vente	]FV6
prix du	AF<f
priya	EEBc
prière	=FaN
prière de	=FaN
prlv	aBR1
pro	-mP:
pro _ #	B2YV
pro _ :	GBi3
pro _ destinée	Ea@E
pro _ expédition	BBbB
pro _ for	GaAE
pro _ invoice	IbAG
pro _ niet	Gf<B
pro _ not	Ll1F
pro _ t	IbG>
pro bono	Ag:;
pro forma	6g^/
pro forma #	B2YV
pro forma destinée	Ea@E
pro forma expédition	BBbB
pro forma for	GaAE
pro forma invoice	IbAG
pro forma not	Ll1F
pro formafactuur	7nB5
probate	>@[N
proberen het	?KgI
procede	=dF>
procede _ cobro	Ee<:
procede su	FaAA
procedere	@Hm6
procedere _ fermo	ILf:
procedere _ tale	BKbA
procedere a	DJj8
procedimento	9[9P
procedimiento	68VU
procedimiento _ apremio	FFf9
procedimiento de	FFf9
procedimiento de apremio	FFf9
proces	>GLa
proceskosten	Z?GP
process	PR>[
prochain	f8ID
prochain _ :	lL?5
prochain _ le	cNN=
prochain contrôle	5EDg
prochain prélèvement	lK?4
prochain prélèvement :	gNB:
prochaine	58_b
prochaine _ vers	6?Fi
prochaine facture	8AaY
prochaine relève	=HIb
procédure	CBCa
producto	A@@e
professional	EBCb
professionnelle	<9=h
profit	D_=H
proforma	"~X"
proforma #	4>n6
proforma :	CGaF
proforma _ #	G8r-
proforma _ für	Ha<F
proforma _ la	?cA=
proforma _ non	Jd:J
proforma aceptada	<3k9
proforma del	MNa?
proforma del #	MNa?
proforma no	;p1C
proforma non	Ef<I
proforma per	Ad>=
proforma per la	Ad>=
proforma rechnung	C_V4
proforma sin	If:F
proformarechnung	-oT+
program	DbT8
programado	^J>D
programado _ #	^J>D
promedio	G:Bd
promedio #	G:Bd
pronto	5@Bf
pronto pago	5DGa
proof	9?ZY
propane	CAGc
properti	<>e<
property	?EMa
property _ #	AGGc
property _ :	NE_>
property _ paid	aI9J
property tax	?8^Q
property tax :	NE_>
propietario	M[=]
proposta	KI@a
proprietario	TaL+
proprietà	DDBe
proprio	A8WW
propriétaire	5;Nh
propriété	GE:e
prossima	==Ua
prossima bolletta	>IaK
prossima rata	?Ld>
prossima revisione	?EDb
prossimo	^6GK
prossimo _ #	WD@O
prossimo _ :	_LL@
prossimo _ in	YL=W
prossimo addebito	dJC=
prossimo addebito :	_LL@
prossimo prelievo	eD;?
prot	??Gg
protect	F@Dc
protection	HF@_
prova	7WZ@
prova _ pagamento	D>f:
prova _ stampa	IaC;
prova dell'avvenuto	D>f:
prova dell'avvenuto pagamento	D>f:
prova di stampa	IaC;
provid	a:@]
provider	fE9@
provinciale	?@;f
provision	3.hS
provision _ #	<Cc?
provision _ charg	@D=e
provision insuffisante	;Bg?
provision pour	FIBa
provision pour charg	FIBa
provision sur	AG@d
provision versée	XD_6
provisión	a?L2
provisión _ fondo	a?L2
provisión de	a?L2
provisión de fondo	a?L2
provveda	5Fo;
provvedere	@FSX
provvedere entro	KK=c
provvederà	fK7A
provvedimento	0bR:
provvedimento del	<e==
provveduto	B?La
provveduto _ pagamento	IFb>
provveduto al	GDh6
provveduto al pagamento	IFb>
proximité	FIf:
prozesskostenhilfe	LCe;
prueba	;hJ5
prueba grati	IEi8
prueba no	A>UV
pruett	_>=K
prämie	c[@8
prämie wird	V^<C
prämienverbilligung	>>j6
préalable	aI>K
préautorisé	^1i"
préautorisé :	E@d;
préautorisé _ #	pA26
préautorisé dpa	jJ9?
préautorisé en	AEbB
préautorisé le	mA56
préautorisé le #	mA56
précomptée	NAa<
précomptée _ votre	NAa<
précomptée sur	NAa<
précomptée sur votre	NAa<
précédent	08gY
précédente	0.z/
précédente :	HBc?
précédente : #	HBc?
précédente _ #	HBc?
prélever	hCI(
prélever votre	HGa@
prélevé	s>a"
prélevé :	>Mg9
prélevé _ #	vA;0
prélevé _ le	WMY9
prélevé _ votre	aMJC
prélevé en	dMD<
prélevé le	vA;0
prélevé le #	vA;0
prélevé sur	KL^=
prélevé sur votre	aMJC
prélevée	oDJ.
prélevée _ #	^IW6
prélevée en	dI@@
prélevée le	^IW6
prélevée le #	^IW6
prélevée par	fG==
prélève	kF88
prélèvement	R<]E
prélèvement #	TIc<
prélèvement :	MBf>
prélèvement : non	CFo(
prélèvement _ !	<Kd?
prélèvement _ #	a@DG
prélèvement _ :	k@R.
prélèvement _ en	DMs.
prélèvement _ et	CGh5
prélèvement _ l'échéance	a@<K
prélèvement _ la	>Ng@
prélèvement _ le	U<l"
prélèvement _ ne	bEF9
prélèvement _ non	8DaK
prélèvement _ novembre	fL=>
prélèvement _ rum	jN:A
prélèvement _ sera	ZD9Z
prélèvement _ somme	:Kg>
prélèvement _ votre	7OjG
prélèvement _ vous	D>h5
prélèvement _ à	8GPZ
prélèvement _ été	BKbH
prélèvement a	BKbH
prélèvement a été	BKbH
prélèvement automatique	Z@JH
prélèvement automatique !	<Kd?
prélèvement automatique et	GHh;
prélèvement automatique ne	fE<?
prélèvement de	II9_
prélèvement de #	?LEc
prélèvement de novembre	fL=>
prélèvement du	4CT]
prélèvement du #	4CT]
prélèvement débutera	LNaC
prélèvement impossible	9<k.
prélèvement la	:Kg>
prélèvement la somme	:Kg>
prélèvement le	p>)?
prélèvement le #	~?)"
prélèvement mensuel	L;]H
prélèvement rejeté	28kF
prélèvement rejeté le	4?r+
prélèvement sepa	zH5%
prélèvement sepa rum	iN<A
prélèvement sur	_A]0
prélèvement suspendu	GMq-
prélèvement à l'échéance	a@<K
présent avis	V4i1
présentation	7JdD
présentation _ la	D@g?
présentation de	9=bN
présentation de la	D@g?
présente	NJ9d
présente _ reste	=LIa
présente facture	]Z9Q
présente facture reste	>LE^
présentée	[CS5
présentée _ comptoir	cHA=
présentée au	cHA=
présentée au comptoir	cHA=
préstamo	M@RS
prévoyance	J@M[
prévu	^>8I
prêt	O>LZ
próxima	T8RO
próxima _ :	PC@X
próxima _ de	8BAh
próxima cuota	@Kd:
próxima junta	6ABk
próximo	e7a.
próximo _ #	fEA8
próximo _ :	pG82
próximo _ automático	bKBA
próximo _ se	LDc7
próximo cobro	eFB<
próximo recibo	c?Z-
próximo recibo se	OEa>
próximo vencimiento	YLc8
ps	JB=d
pu	18nM
pu _ prélevée	;Jj8
pu _ votre	B@OY
pu prélever	HGa@
pu prélever votre	HGa@
pu être	:Kk:
pu être prélevée	;Jj8
public	X5<c
public _ du	FIa@
public accompagné	FIa@
public accompagné du	FIa@
public ou	KO>c
publicado	F;Eb
pudimo	-At<
pudo	E8o3
pudo _ en	FIa@
pueda	ICj4
puede	:CO_
puede _ con	EJ@b
puede _ el	G?m7
puede _ en	;DBf
puede _ por	:GWP
puede pagar	:EEa
puede pagar en	KK=a
puede pagar por	:HZM
puerta	<BCh
puerto	=;Dk
pugh	ECGb
puis	9?R]
puis _ la	GFd<
puis envoyez	GFd<
puis envoyez la	GFd<
puissance	E;De
pulizia	89=k
pullman	8BI^
pump	=;Ak
pune	ABCa
punti	3;?k
punto	E-U[
punto :	4:.o
pupil	BDDb
purchas	6<Hg
purchase	^A:Q
purchase _ #	DEIa
purchase of	BEDc
purchase of #	DEIa
pure	2t56
pure questo	;lA1
purpos only	YU@B
purse	aK?E
put	aAGJ
put _ bill	F?f8
put _ on	SJ?Y
put _ one	]XD<
put _ wrong	FU[=
put it	BG?b
put the	aSX5
put the wrong	FU[=
put this	[IX8
put this one	]XD<
put your	^EP@
può	.=ZZ
può _ con	<KOZ
può _ il	@Be@
può _ in	II=d
può _ l'addebito	;Il5
può _ la	@GWM
può _ pagato	HJi5
può essere pagato	HJi5
può pagare	>J>f
può pagare con	>MVT
può pagare in	ML8g
pyjama	<KEh
pym	DCDc
páguelo	9HiD
páguese	DDAc
pénalité	?3dM
pénalité _ retard	A6bM
pénalité de	A6_Q
pénalité de retard	A6bM
période _ #	<K@h
périscolaire	7k36
póliza :	@FBa
póliza _ #	;><l
póliza _ de	@a=V
póliza _ el	8_]8
póliza anulada	HaR5
póliza hogar	DGHa
póliza hogar #	DGHa
póliza se	IMAa
pública	U[:N
pünktlich	>GZZ
q	?BCb
qm	<<Di
qr	"4Wi
qr _ im	CG8g
qr code	=E>g
qr einzahlungsschein	?FRU
qr rechnung	;?O^
qty	A>Da
qu'une	GJj2
quale	==VT
qualora	=>?d
qualora _ già	?ACa
quand	;<Qa
quand même	;BaH
quando	<=Ge
quanto	]4XA
quanto dovuto	]6W<
quartal	M4[L
quarter	2D3u
quarter #	@KGb
quarter _ #	=LJf
quatorze _ pour	IHf8
quatorze jour	IHf8
quatorze jour pour	IHf8
quatre	?64m
quatre _ de	QF@Y
quay	EJJa
quayside	D?F_
que	T?<f
que _ #	EI>c
que _ a	b>;M
que _ abonarlo	FJaC
que _ al	^@M?
que _ de	=L^T
que _ el	L;=g
que _ en	I?YO
que _ la	B=_K
que _ moitié	@KaD
que _ nada	aADH
que _ ningún	f=B;
que _ no	Ca5X
que _ pagar	KKc>
que _ por	aDFF
que _ registrada	aLCC
que _ se	OB9a
que _ sin	C@L[
que _ usted	<CO[
que _ vous	_>]6
que abonar	Y?Ba
que abonar nada	aGDC
que abone	JL<c
que cargaremo	cNDE
que cargaremo en	cNDE
que corre	=L_T
que debe abonarlo	FJaC
que debe pagar	KKc>
que deberá	@En6
que dejó	d@H5
que dejó al	_GG>
que el	/GXe
que ha	BGf>
que hacer	V9PN
que hacer nada	V9PN
que ingresar	]O;Q
que ingresarla	9Hm4
que je	_D?F
que je vous	bEA@
que la	C:XV
que la moitié	@KaD
que le	f4I>
que lo	>a8Y
que no	3L7j
que pagar	jB>2
que pagarla	1U_/
que pagarlo	Bb=M
que pasaremo	l?=5
que realizar	dA?B
que realizar ningún	aFBG
que sigue sin	FDaC
que tenía	TJR<
que tiene	eL>B
que vous	>;^L
que ya	Ib:N
que ya no	Kb>>
queda	?VUC
queda _ efecto	FkC0
queda _ el	B;h;
queda _ la	Lb?E
queda _ por	B<f9
queda anulada la	Lb?E
queda pendiente	B;i:
queda pendiente el	B;h;
queda por	FKaB
queda sin	FhA<
queda sin efecto	FkC0
quedamo	=Kd?
quedan	R=a;
quedan #	V=c4
quedan # ¤	1@n<
quedan _ ¤	/?fH
quedará	;8Ya
quedará anulada	JCj2
quede	8Kl5
quella	-TdO
quella giusta	=^S<
quello	6QLZ
querflöte	BAAe
queri	@GEd
quest'anno	;ZJS
quest'anno la	>?WV
questa	ITa#
questa _ la	9?hH
questa _ non	GWS<
questa _ è	bL=<
questa bolletta	ZZG3
questa fattura	a[=7
questa somma	E[M;
questa è	;;gH
question	:;@k
question sur	ACAb
questo	SeJ3
questo _ :	Q6a9
questo _ non	[c<=
questo avviso	M]<Z
questo bollettino	Ta9<
questo foglio	:cP:
questo mese	4ElA
questo sollecito	@Co1
qui	g.,[
qui _ à	7KHb
qui paie	hG=8
qui reste	7KHb
qui reste à	7KHb
qui sera	j:<6
qui sotto	FLf<
qui vous	^=GH
quien	U9<d
quietanza	v'R)
quietanzata	y6F#
quietanze	A@k4
quimper	CIKa
quincena	S@RL
quincenal	eD8A
quindici	CKe;
quindici giorni	CKe;
quintanilla	<=Fg
quispe	:7=m
quitt	e::H
quittance	B3eU
quitte	bW90
quittung	7:p0
quota #	;YX<
quota _ #	F=aK
quota _ da	;6n8
quota _ già	RGU@
quota _ trattenuta	bG=C
quota _ è	UYI=
quota a	9KeQ
quota associativa	bH?B
quota di #	J>c?
quota fissa	:<=f
quota non	<cI=
quota non è	>^QA
quota sindacale	aBP8
quota sociale	XFW=
quota variabile	ABEc
quotation	>j<5
quote	1NaN
quote _ #	C4YO
quote only	Jm/=
quote part	8;aP
qué	7:Oa
qué _ un	>@i6
qué es	>@i6
qué es un	>@i6
québec	@@Ec
r	VE3X
r #	BS-g
r # #	KM9a
r # a	DALf
r :	=MLd
r : #	=MLd
r _ #	FK:b
r _ a	DALf
r _ d	f?W1
r i	f?W1
r i d	f?W1
r ¤	BIJb
r ¤ #	BIJb
ra	NP6[
rabatt	Ra>=
raccomandata	CC?g
raccomandata _ r	CCFc
raccomandata a	CCFc
raccomandata a r	CCFc
radiologist	GB=c
rag	<:@i
rahmen	VB=Y
rais	7aKC
rais _ error	CeC<
rais a	@>[X
rais in	CeC<
rais in error	CeC<
ramené	5l<5
ramené à	5l<5
ramonage	;:@k
ran	ZKW:
randonneur	TD[5
randonneur _ trésorier	TD[5
randonneur le	TD[5
randonneur le trésorier	TD[5
rang	??Bg
rappel	/+3|
rappel _ #	DE9h
rappeler	FF=a
rappeler votre	FF=a
rapport	0AVc
rapporto	::aR
rata	T9Ba
rata #	]>2Q
rata # #	hG9:
rata # di	aI<F
rata _ #	c@@E
rata _ da	@Lk8
rata _ di	aI;G
rata _ il	;I>j
rata _ viene	>JWP
rata condominiale	aLCF
rata del	aJ@M
rata entro	CMJa
rata entro il	CMJa
rata la	CKe>
rata non	>IZN
rata non viene	>JWP
rata unica	=HQW
rate	@TB]
rate #	UB9]
rate # eur	ELCa
rate _ #	H>-t
rate _ eur	ELCa
rate _ this	^GQ>
rate _ ¤	DK>d
rate da	DM>c
rate for	AIFe
rate già	JDaB
rate già scadute	JDaB
rate ist	EGn/
rate notice	:b;D
rate on this	^GQ>
rate residue	<hE9
rateazione	FEKa
rateizzazione	>;cE
raten	XE'i
raten zu	IMAa
ratenzahlung	95Y[
ratepayer	@C[U
rather	9FMa
rather we	INe:
ravalement	8:<p
ravenna	ZS=P
rawcliffe	>;<k
ray	69?n
raymond	A<?e
rc	@CRY
rd	Q?CW
rd #	<LIh
rd _ #	:JIf
rd part	7MNh
re	BJ1n
re :	:>:l
re _ #	@ZDO
read	"M[W
read #	A?Ff
read :	6<l8
read _ #	2DAt
read date	GIEa
read you	KEb@
read your	CdA:
ready	+5Il
ready and	HHi7
real	5VXH
real invoice	Ma?C
realice	^OF=
realice ningún	^OF=
realizado	l^;3
realizado _ #	oC66
realizado el	nBD5
realizado el #	oC66
realizar	gB=A
realizar _ trámite	aFBG
realizar ningún	aFBG
realizar ningún trámite	aFBG
reason	<=YQ
rebate	3:hI
rec'd	;HAh
recall	:b;E
recargo	*LaO
recargo _ #	JC5k
recargo _ la	E2q.
recargo _ principal	K4p4
recargo anulado	N6l:
recargo condonado	Cbe.
recargo de	B54q
recargo del	LD7j
recargo del #	LD7j
recargo pero	IEa=
recargo pero la	IF_@
recargo por	:bJ>
recaudación	B@Ib
receipt	>KfB
receipt _ bill	@FI]
receipt and	IHe?
receipt for	EFb@
receipt of	<4WY
receipt of bill	@FI]
receiv	I=K_
receiv # dec	;KaI
receiv :	<MYO
receiv _ #	?B?m
receiv _ :	?H]K
receiv _ dec	;KaI
receiv _ fee	HGBa
receiv _ january	hJ?7
receiv _ payment	;DXM
receiv _ thank	[B4L
receiv _ to	<Lf;
receiv _ you	CM7h
receiv after	HL:g
receiv by	0CS^
receiv thank	CM7h
receiv thank you	CM7h
receiv this	KKi6
receiv up	<Lf;
receiv up to	<Lf;
receiv with	XB4O
receiv with thank	[B4L
receiv your	1>RY
receiv your payment	;DXM
receiv ¤	;I<g
receiv ¤ #	;I<g
receive	CUd;
receive _ good	HKe;
receive _ payment	JMb?
receive your	DIm5
receive your good	HKe;
receive your payment	JMb?
recepción	[;?Z
reception	/8fN
recesso	9>O_
recesso _ ¤	KDb?
recesso anticipato	I@aD
recesso anticipato ¤	KDb?
recett	Db=F
recett _ par	GaCB
recett annulé	Fc@A
recett annulé par	GaCB
recette	GdBA
recette annulé	HaED
rechazada	%4lS
rechazado	"8~#
rechazado _ el	;CcD
rechazado _ su	7JlC
rechazado el	9Fi7
rechazado en	:KgI
rechazado en su	:KgI
rechazado por	6Al9
rechazado por el	;CcD
rechazó	9EcE
rechnen	dEDF
rechnen wir	aEW:
rechnet	mE93
rechnung #	&IiE
rechnung # #	/[DQ
rechnung # vom	GP?[
rechnung _ #	0QDa
rechnung _ an	c3S1
rechnung _ bereit	bAAC
rechnung _ bezahlt	fM9D
rechnung _ bitte	CfB:
rechnung _ die	DIa<
rechnung _ direkt	i?4B
rechnung _ durch	Gb?G
rechnung _ frühere	D6i<
rechnung _ gegenstandslo	@i:@
rechnung _ hinfällig	AbAD
rechnung _ ihrem	dHAC
rechnung _ ihrer	CCdB
rechnung _ irrtümlich	Da@A
rechnung _ jahre	JJ@^
rechnung _ noch	B<g>
rechnung _ nur	WAa8
rechnung _ sie	>b_#
rechnung _ storniert	AaDI
rechnung _ unsere	E?cE
rechnung _ vom	GP?[
rechnung _ wir	9fM0
rechnung _ zahlen	IAdK
rechnung _ ¤	DCb<
rechnung an	RC^9
rechnung bezahlen	BJbD
rechnung bitte	A[@a
rechnung bitte zahlen	IAdK
rechnung die	C1o8
rechnung die frühere	D6i<
rechnung ersetzt	@,v5
rechnung ersetzt die	E3l=
rechnung ersetzt unsere	E?cE
rechnung für	Aa:Z
rechnung geht	c;M0
rechnung geht an	^?O6
rechnung geht direkt	aJ>D
rechnung ging	aU>:
rechnung hinfällig	Cm6/
rechnung in	CAe=
rechnung ist	KgD6
rechnung ist gegenstandslo	@g<B
rechnung ist hinfällig	AbAD
rechnung ist noch	A<f@
rechnung können	CaP0
rechnung können sie	CaP0
rechnung nicht	=CeB
rechnung nr	;JJ^
rechnung nr #	?MKa
rechnung nur	=_JE
rechnung selbst	G@d@
rechnung vollständig	[Y;C
rechnung vom	@DM^
rechnung von	aLCH
rechnung von ihrem	aLCH
rechnung weg	Fa?B
rechnung wurde	^c@3
rechnung wurde durch	Gb?G
rechnung wurde storniert	AaDI
rechnung zwei	JJ@^
rechnung zwei jahre	JJ@^
rechnungen	B?VW
rechnungsbetrag	a92d
rechnungsbetrag #	CAAa
rechnungsbetrag :	=F;f
rechnungsbetrag : #	=F;f
rechnungsbetrag _ #	KF9c
rechnungsbetrag _ bereit	cE=@
rechnungsbetrag von	bNHA
rechnungsbetrag von #	bNHA
rechnungsbetrag wird	cGBE
rechnungsbetrag wurde	S]:A
rechnungsdatum	T52_
rechnungsdatum #	T?9U
rechnungsdatum :	8B@j
rechnungsdatum : #	8B@j
rechnungsdatum _ #	8B@j
rechnungskopie	31gH
rechnungskopie _ noch	JFj/
rechnungskopie betrag	IH_@
rechnungskopie original	MJe8
rechnungskorrektur	7v=%
rechnungskorrektur :	?ZZ:
rechnungsnummer	9=:k
rechnungsnummer an	KK@^
rechnungsstorno	6r9*
rechnungszeitraum	<ECe
rechnungszeitraum :	<ECe
rechnungszeitraum : #	<ECe
rechnungszeitraum _ #	<ECe
recht	0*Vd
rechter	E?PX
rechtsbehelf	A=[N
rechtsbehelfsbelehrung	B?Dc
rechtskräftig	DBi<
rechtsschutzversicherung	f>M0
rechtsschutzversicherung _ unsere	_AT4
rechtstreek	~2*#
rechtstreek _ bij	aHB>
rechtstreek _ de	hG8=
rechtstreek _ het	[CQ7
rechtstreek _ ons	p?26
rechtstreek _ uw	i>><
rechtstreek aan	gBE7
rechtstreek aan de	hG8=
rechtstreek aan ons	kE6=
rechtstreek bij	cC>D
rechtstreek bij uw	cC>D
rechtstreek gedeclareerd	aHB>
rechtstreek gedeclareerd bij	aHB>
rechtstreek met	bCB>
rechtstreek naar	aKCC
rechtstreek naar uw	aKCC
rechtstreek van	cA@C
reciba	AIaG
recibamo	?Gf<
recibe	JC8f
recibida	?a>U
recibida no	?cBE
recibido #	aD9U
recibido :	9Lj7
recibido : #	9Lj7
recibido _ #	T=RI
recibido _ pago	U4PN
recibido el	P9HW
recibido el #	TE5T
recibido el pago	F=PU
recibido su	Y=PE
recibido su pago	Y=PE
recibimo _ pago	fK:F
recibimo su	[HP?
recibimo su pago	fK:F
recibir	9>Lc
recibirá	8Gl4
recibo #	G0@f
recibo # ¤	LFaB
recibo :	T7PM
recibo : #	bAP9
recibo _ #	_4QD
recibo _ a	X>GY
recibo _ comedor	=<Ja
recibo _ de	Ud3T
recibo _ domiciliado	;Dj9
recibo _ el	Y8QN
recibo _ favor	FaF8
recibo _ la	BAk@
recibo _ no	XCT;
recibo _ olvídese	FIaF
recibo _ pasará	SJ?V
recibo _ por	3_JX
recibo _ se	?PbA
recibo _ su	kB3M
recibo _ y	FCaC
recibo _ ¤	=<p;
recibo a	iH5G
recibo a su	hH6H
recibo anula	FCaC
recibo anula y	FCaC
recibo anulado	Kb>J
recibo anulado por	Kb>J
recibo bancario	[IZ*
recibo dado	Ij97
recibo dado de	Ij97
recibo de	IN1g
recibo de su	XJ?W
recibo del	T;_?
recibo devuelto	@"t;
recibo devuelto #	FBi6
recibo devuelto el	dGE9
recibo domiciliado	_>U-
recibo domiciliado :	FFb:
recibo en	TEX:
recibo en su	aGFJ
recibo girado	eJ<B
recibo girado a	eJ<B
recibo lo	iF:<
recibo no	64eU
recibo no domiciliado	;Dj9
recibo por el	R<JW
recibo por favor	FaF8
recibo que	[W8V
recibo rellene	CGcB
recibo se pasará	SJ?V
recibo sin	F_S=
recibo y	ADs/
recibo y olvídese	FIaF
recibí	t602
recibí _ efectivo	_HF?
recibí en	m==0
recibí en efectivo	_HF?
reclaim	:Kf?
reclama	;W[H
reclamación	B?YR
reclamación no	DDe;
reclamar	>:aR
reclami	FJ6i
reclamo	;2[[
reclamo _ sospende	GFg4
reclamo non	GFg4
reclamo non sospende	GFg4
recoger	WHR@
recoger el	WHR@
recogida	:4Lf
recommandé	A??h
reconduction	e?BA
reconduit	NC9^
reconexión	9A5n
reconnaissance	?=LZ
reconnaissance _ l'infraction	@@PU
reconnaissance de	@@PU
reconnaissance de l'infraction	@@PU
reconocida	YFQ=
record	;gO@
record _ #	Bc8H
record _ no	GO@a
record for	GAAa
record only	Ag<=
record show	DEBb
recordamo	LI=^
recour	E@Af
recouvrement :	GHCa
recouvrement : #	GHCa
recouvrement _ #	GHBa
recouvrement _ cette	CWY=
recouvrement _ lsv	aDN1
recouvrement de	CWY=
recouvrement de cette	CWY=
recouvrement direct	aDN1
recouvrement direct lsv	aDN1
recover	o9U'
recover _ payroll	mG</
recover _ pension	T?]=
recover from	_>X6
recover from pension	T?]=
recover this	CEb?
recover via	fG@5
recover via payroll	fG@5
recovery	BBBa
rectificativa	1d]#
rectificativa :	F@g:
rectificativa _ #	Ah2F
rectificativa _ a	HHj8
rectificativa _ anulación	Mn2J
rectificativa _ la	;Ha:
rectificativa por	?r1<
rectificativa por anulación	Mn2J
rectificativa r	Ah2F
rectificativa r #	Ah2F
rectificativa total	HHi8
rectificativa total a	HHi8
rectificative	:?r2
rectificative _ à	DJe;
rectificative à	CHc@
recuerde	>BbK
recuerde _ la	@CdE
recupero	2aBT
recupero crediti	>8RX
recupero ticket	<b7I
recurr	aHY5
recurr _ payment	KNa:
recurr card	KNa:
recurr card payment	KNa:
recurrente	a6O'
recurrente _ :	D9e,
recurrente _ su	mF3F
recurrente a	tB#A
recurrente a su	mF3F
recurrente activo	gG:<
recurso	2W_A
recurso :	@aN6
recurso : se	@aN6
recurso _ la	A>g;
recurso _ reposición	JJAa
recurso _ se	=aT0
recurso _ suspende	JFa@
recurso de	JJAa
recurso de reposición	JJAa
recurso desestimado	JBg5
recurso no	JFa@
recurso no suspende	JFa@
recurso y	GRZ>
recurso y se	GRZ>
reddito	JKf:
redeem	TMQ<
redeem _ gift	TMQ<
redeem from	TMQ<
redeem from gift	TMQ<
reden	67aL
redenen	HEh;
redevance	[;=[
redevance d'ordur	YIM@
redevance d'ordur ménagèr	YIM@
redevance du	_H@E
reduc	HIg<
reduc by	OMd=
reducción	87Jc
reducción _ #	><Ec
reed	f._"
reed betaald	L@Z+
reed voldaan	p:,D
reembolsará	>Ji7
reembolso	R8aE
reembolso _ su	@Ii@
reembolso a	CJgB
reembolso a su	CJgB
reembolso de	AFm2
ref	i06J
ref #	W@IL
ref # #	)CGt
ref :	6FFf
ref _ #	a77T
ref mandato	mB=5
ref mandato #	aHAC
refaite	?aAT
refer	5Cn8
refer _ payer	9Gk7
refer to	7Dp2
refer to payer	9Gk7
reference	7==n
reference _ #	8DAl
referencia	K8Gd
referencia #	GLAb
referencia # #	GLAb
referencia _ #	BIAf
referr	eC?9
referto	;BaQ
refund	MaR:
refund _ amount	aAJA
refund _ full	?dD=
refund _ your	e5@G
refund in	?dD=
refund in full	?dD=
refund to	_Z/=
refund you	GGk1
refundable	DE8k
refus	*&~%
refus _ the	>/q?
refus _ your	=Nd?
refus by	=Nd?
refus by your	=Nd?
refus the	=C[J
refuse	7;Bk
refusé	/#t:
refusé _ la	4@aV
refusé _ prise	@LcE
refusé la	@LcE
refusé la prise	@LcE
refusée	""~:
refusée _ #	,4gD
refusée _ l'urssaf	DFaA
refusée _ la	;?j7
refusée _ votre	9GOa
refusée le	,4gD
refusée le #	,4gD
refusée par	0/oK
refusée par l'urssaf	DFaA
refusée par votre	9GOa
reg	?CGf
regalo	k"T.
regard	<7Ag
regatta	KWU<
regatta _ not	KWU<
regatta did	KWU<
regatta did not	KWU<
regel het	GKa=
regel het in	GKa=
regelt	d?;G
regional	>@=f
regionale _ la	[Ka8
regione	a@;P
register	3;4w
registrada	cLB@
registrata	]?X9
registrati	DFaA
registratie	Fb6P
registration	PU7T
registration _ #	>9Eh
registration _ on	;BKi
registration fee	a_>0
registration renewal	?<De
registrato	BlC5
registrazione	Kh<@
reglamento	7@;j
regler	a0l)
regler _ le	m5.6
rego	>@Ah
rego #	DGJa
regola	>CWS
regolamento	FH=e
regularización	N8d<
regularizar	IJf:
regularizar su	IJf:
rehearsal	;GHe
rehm	j:6@
reichen	?EcC
reichen sie	7FaH
reichen wir	WLX>
reicht	?>UR
reicht nicht	BCk9
rein	=7e<
rein netto	=7e<
reintegro	KJaC
reisbureau	dAE7
reisebüro	cFJ4
reisebüro hat	cFJ4
reissu	?Uh,
reizen	P^M>
reject	16q:
rejet	8P^F
rejet _ prélèvement	?Cm3
rejet de	6Es2
rejet de prélèvement	7Dq3
rejeté	(:hS
rejeté _ #	3?m;
rejeté _ votre	7Hr+
rejeté le	3?m;
rejeté le #	3?m;
rejeté par	4E^S
rejeté par votre	7Hr+
rejetée	9&x-
reken	dPS.
reken :	IGa8
reken : ¤	IGa8
reken _ #	FV/a
reken _ de	X@W:
reken _ hoeft	6fDF
reken _ je	WCX.
reken _ naar	WBU>
reken _ niet	CaJ?
reken _ per	BaIK
reken _ te	:Ih?
reken _ van	l>;5
reken _ ¤	IGa8
reken af te	:Ih?
reken afgeschreven	bNBI
reken afschrijven	9Jj>
reken bij	YI?X
reken deze	=ZYB
reken gaat	ZAR;
reken gaat naar	WBU>
reken geboekt	_II>
reken gebracht	aV?,
reken gehaald	eJ?>
reken ik	Ff<<
reken ik niet	Ff<<
reken is	=[<a
reken is per	BaIK
reken u	9aIL
reken u hoeft	9aIL
reken van	lK;8
reken van #	@^<P
reken van de	T@[;
reken van je	fF<;
reken werkgever	X=V9
reken worden	P?Z>
rekenen	Y:6d
rekenen _ de	NO?a
rekenen vanaf	NO?a
rekenen vanaf de	NO?a
rekeninghouder	76q6
rekeningnummer	?FSV
rekent	NiA*
relance	4YJS
relance :	D^9Z
releas	68jC
releas on	F<e<
release	9CZL
release the	>He:
relevé	@SE^
relevé _ #	AHJb
relevé _ compteur	FEJa
relevé de	Aa<X
relevé du	<BGi
relevé du #	AHJb
relevé du compteur	FEJa
relevé réel	@AHd
rellenar	CHf>
rellenar _ entregar	HL_?
rellenar y	GLa?
rellenar y entregar	HL_?
rellene	@Gg>
rellene _ impreso	CGcB
relève	:CAg
remain	;Fq9
remain _ #	=?Dd
remain _ is	IMd8
remain _ property	DG@c
remain _ to	EMh8
remain _ ¤	69j<
remain balance	47hG
remain balance is	IMd8
remain balance ¤	89eE
remain outstand	BAi7
remain payable	=;p3
remain responsible	JMa@
remain ¤	>?Dc
remain ¤ #	>?Dc
remainder	;<aM
rembour	a?V4
rembourse	;CWV
remboursement	R=QQ
rembourser	6j<6
remboursera	7Ip6
remboursera ensuite	DMb;
remboursera sur	<KeH
rembourseron	@DdA
rembourson	LIe<
remboursé	3Ww%
remboursé par	DBd@
remboursée	>EbC
remboursée par	>EbC
remettre	AH<f
remgeld	"1z-
remgeld _ laste	AKc?
remgeld ten	AKc?
remgeld ten laste	AKc?
remi	UU?N
remi à	_@O;
reminder	225v
reminder _ #	D@Ad
remise	)eNB
remise #	?dA9
remise # %	?dA9
remise _ %	?dA9
remise _ accordée	<r13
remise _ de	FaB>
remise _ sur	G4n4
remise _ totale	Ka=C
remise gracieuse	=[Z,
remise gracieuse accordée	Ai7>
remise gracieuse totale	Ka=C
remise totale	@j:4
remise totale accordée	Ce>:
remise totale de	H_E?
remit by	>FUR
remit by #	ILaB
remitt	*rL*
remittance	d<L:
remov	*vF4
remov from	?g5G
removal	A<Bg
remplace	;,}2
remplace _ du	K=f@
remplace _ facture	H7lC
remplace _ précédente	<<i6
remplace celui	J:dE
remplace la	=1u5
remplace la facture	H7lC
remplace la précédente	<<i6
remplacement	::Ek
remplacé	6eW:
remplacé _ celui	Fe=?
remplacé par	8_a4
remplacé par celui	Fe=?
remplacée	@p84
remplacée _ la	Ao94
remplacée par	@p84
remplacée par la	Ao94
remplissez	MJe:
remplissez _ formulaire	MJe:
remplissez le	MJe:
remplissez le formulaire	MJe:
rend	=D^O
render	@[<Q
rendez	Q8VS
rendez _ annulé	MBe?
rendez _ non	K?j5
rendez vous	Q8VS
rendez vous annulé	MBe?
rendez vous non	K?j5
rendu	6P:i
renew	eE>H
renew _ #	hIN7
renew on	gJO7
renew on #	aJO>
renewal _ void	B?d>
renewal is	B?d>
renewal is void	B?d>
renewal notice	>b=C
renonce	>h8>
renoncer	KAc<
renoncer au	KAc<
renonciation	KTR>
renonçon	7r2/
renonçon au	?h<7
renonçon aux	Gd=?
renonçon à	?aFA
renouvellement	bNF?
renovable	CCCa
renovable _ %	DDDa
renovación	eEZ2
renovación _ #	iIC8
renovado	MJ=]
rent	H7Pa
rent #	AKCb
rent _ #	>J=n
rent _ :	1MGp
rent _ be	<N_L
rent _ ¤	IL=d
rent due	HMFa
rent for	aI9Q
rent is	SJ9a
rent receiv	cOF=
rent ¤	CKBe
rent ¤ #	CKBe
renta	*ZKY
renta del	:LJb
rental	a>DI
rental #	;L?i
rental _ :	>M<g
rental _ be	bNAA
rental of	aKBC
rental will	bNAA
rental will be	bNAA
rente	]72^
rente einbehalten	cC@>
rentrée	=FNZ
renueva	dKAC
renueva automáticamente	aNCH
renuncia	>b?O
renuncia a	>b?O
renunciamo	Ak75
renunciamo a	Gf;:
renvoyer	HIaB
reopen	EMf<
repa	<8<n
repa _ #	CD<g
repa annulé	HDj5
repa à	HGDb
repa à #	HGDb
repair	a7AW
repairer	]HO=
repairer direct	]HO=
reparación	eJM0
reparación _ de	?GaE
reparación _ garantía	aPM/
reparación en	aPM/
reparación en garantía	aPM/
reparación fuera	?GaE
reparación fuera de	?GaE
reparatie	WOT@
repartidor	_<L7
repayment	ID@_
replac	/Sr0
replac _ invoice	@Cm0
replac _ one	JBaG
replac by	:qD/
replac by invoice	Ij5:
replac no	LEaB
replac no #	LEaB
replac our	D=f<
replac the	J@aG
replac the one	JBaG
replace	B?7k
replace _ ¤	ED8h
replacement	8Z.g
replacement :	DA8j
replacement : ¤	DA9h
replacement _ ¤	@@6l
reply	CC=c
report	7:Gh
report _ #	GLAd
report and	EH>b
reporté	dD?=
reporté sur	dD?=
reposición	=T:g
reposición _ el	HJ<d
reposición en	G[?Y
reposición en el	JJAa
representation	HLb4
reprint	?8o4
reprise	ACGb
reprise des	CKJa
représenté	aC9Y
représenté _ #	gJ9A
représenté le	gJ9A
représenté le #	gJ9A
requerimiento	8S:d
requerimiento _ pago	?T?[
requerimiento de	?T?[
requerimiento de pago	?T?[
request	=BgB
request _ a	KGc;
request _ payment	K]@J
request for payment	K]@J
request premium	LaG:
requiere	Ed3T
requiere pago	9eCD
requir	]R1V
reserva	5GUc
reservar	M<a:
reserve	EECd
reserve fund	FFHa
reserver	19cZ
resi	?9ca
residencia	WGa5
resident	+VZJ
residente	7:Wa
residue	<hE9
residuo	D(XX
residuo _ #	/<t6
residuo _ zero	s@'>
residuo ¤	]8a0
residuo ¤ #	">v5
residuo ¤ zero	s@'>
resign	@WSM
resign _ #	GXX>
reso	FK@c
resolución	9]9Z
resolución _ #	CeA;
resolución de	@UEU
respect	<8Xb
respinta	=:l6
respinto	"0~F
respinto _ banca	/CQg
respinto dalla	"Akb
respinto dalla banca	/CQg
respinto la	E=cA
responsabile	?<@e
responsable	P<3d
responsibility	N9RW
responsibility :	TFV@
responsibility : ¤	TFV@
responsibility _ ¤	TFV@
responsibility ¤	VDT?
responsible	;<aN
responsible _ the	BAg;
responsible for	@@eA
responsible for the	BAg;
rest	,1sB
rest _ #	@AL[
rest _ voor	=JbC
rest ist	?JMY
rest komt	<?j7
rest of	C?ZP
rest zahlbar	;Gq0
rest ¤	C@^E
rest ¤ #	C@^E
resta	4%lN
resta _ #	1JcV
resta _ a	@Ig7
resta _ pagar	CKaA
resta _ pagare	A3ZR
resta _ suo	8Ik:
resta a	5GK_
resta a suo	8Ik:
resta da	A2[Q
resta da pagare	A3ZR
resta la	7Jk9
resta por	8El7
resta por pagar	CKaA
resta sospesa	<FKY
restado	?Df<
restamo	b@O;
restamo _ la	b@O;
restamo de	b@O;
restamo de la	b@O;
restano	5*x>
restano #	;HeA
restano _ #	?1r4
restano _ pagare	CHdB
restano da	@DWT
restano da pagare	CHdB
restano ¤	?1r4
restano ¤ #	?1r4
restant _ #	'4s8
restant due	H;i:
restant van	;Ak5
restant ¤	a/^6
restant ¤ #	'4s8
restante	9:^G
restante _ #	9:YK
restauration	C?Db
restbedrag	1aa=
restbetrag	RJ[:
restbetrag #	-<oD
restbetrag # ¤	/HnG
restbetrag _ #	8YY@
restbetrag bis	KEc=
restbetrag von	<aQC
restbetrag von #	<aQC
restbetrag zero	w?(7
restbetrag zero ¤	pE,H
reste	>7aU
reste #	8B]N
reste # ¤	8B^L
reste _ #	77aN
reste _ par	CJg:
reste _ régler	<FMZ
reste _ votre	UD6^
reste _ ¤	8B^L
reste due	?.v+
reste dû #	;9cG
reste dû par	FLb@
reste exigible	IEa@
reste à	N?JY
reste à régler	<FMZ
reste à votre	UD6^
resteert	><h<
resteert _ #	><h<
resteert ¤	><h<
resteert ¤ #	><h<
restent	69dH
restent _ votre	>Oe=
restent dus	D;ZN
restent à	>Oe=
restent à votre	>Oe=
restentgelt	C=]I
restentgelt bis	C=]I
restera	>NaP
resterende	4X[?
resterende schuld	F^S7
resterende termijnen	CZZ7
restforderung	<<q.
restituire firmato	AIcC
restituito	9hI9
restitutie	CJe9
restituzione	BIj4
restituzione del	BIj4
restituée	<g=/
restlaufzeit	B?WU
restlichen #	HNh8
restlichen # ¤	HNh8
restlichen _ ¤	HNh8
restmüll	GELa
restmüll #	GELa
restmüll # l	GELa
restmüll _ l	GELa
resto	"9xK
resto _ a	HNa@
resto a	+>qC
resto de	5CaN
resto lo	@MYO
restock	GDe;
restock charge	GDe;
restschuld	?]5I
restzahlung	<AEg
resté	;;l6
resté _ suite	CBaA
resté sans	CBaA
resté sans suite	CBaA
restée	HCg:
resuelve	CGb>
result	AA@d
resumen	IB9a
retain	:0q1
retain this	<3m4
retainer	Y3b;
retainer _ #	cA;D
retainer exhaust	3Hu,
retard	6PG[
retard :	DJ3l
retard _ #	EJ2m
retenido	h?@5
retenido _ la	_EF>
retenido _ su	dDB<
retenido de	cCC:
retenido de la	_EF>
retenu	t;32
retenu _ la	fF9C
retenu _ le	fE=:
retenu _ votre	aEJ9
retenu sur	n=<4
retenu sur le	fE=:
retenu sur votre	aEJ9
retenue	r6G-
retenue #	?KIa
retenue _ la	aIU<
retenue _ salaire	VD[8
retenue _ vos	SG?T
retenue sur	t7C)
retenue sur salaire	VD[8
retenue sur vos	SG?T
retiene	d<M7
retiene _ su	_<V5
retiene de	e<O2
retiene de su	_<V5
retira	Ce6G
retirada	?c;D
retirada de	GBAa
retirado	;r*8
retiramo	>j=1
retiro	EFDb
retiron	;n18
retiré	Ik38
retirée	@j58
retour	>3oE
retour #	I@F_
retour # #	@BAc
retour _ #	=B>f
retourner	ECj:
retourniert	9@Eb
retourné	6<t,
retourné _ provision	D@e;
retourné sans	D@e;
retourné sans provision	D@e;
retrait	b1OB
retrait _ #	lD@4
retrait _ le	hB9:
retrait de	qF6-
retrait de #	qF6-
retrait préautorisé	a<Y1
retrait préautorisé le	hB9:
retta	OcV,
retta _ #	>CEd
retta _ nido	RBU=
retta del	RBU=
retta del nido	RBU=
retta gennaio	9CJh
retta la	aGCC
retta massima	H@f;
rettifica	BGg9
rettificata	/lR4
return	*6Qi
return _ #	6DS_
return _ fee	BLj7
return _ to	=KbG
return _ with	B=aI
return _ you	JJa>
return _ your	@E;g
return and	H@WR
return by	ACCa
return check	@GUP
return it with	KMb<
return nsf	@Gn1
return payment	@I^K
return payment fee	BMm3
return stub	E=TQ
return stub with	E=TQ
return to you	JJa>
return unpaid	-Hs7
return unpaid #	ALc=
return with	HJ8g
return with your	JL9e
rev	ABEb
revenu	67jA
revenu impayé	<Cl5
revenue	121v
revers	"yh"
revers #	6t..
revers # #	=h6<
revers _ #	=h6<
revers _ full	9f;?
revers in	9f;?
revers in full	9f;?
reversal	1v0+
reverse	4?aV
review	8^ML
revis	4Ph4
revis bill	50o<
revisione	?EDb
revisión	-a6X
revoca	8Cm4
revoca _ mandato	=Gf:
revoca del	=Gf:
revoca del mandato	=Gf:
revoca della	CIb@
revocare	=Kg=
revocata	%ks"
revocato	"Vu4
revocato _ #	:FRa
revocato _ con	BIdA
revocato il	:FRa
revocato il #	:FRa
reward	29<n
rezeption	kJ=4
reçu _ #	J=8d
reçu _ :	7[a3
reçu _ la	AGk4
reçu _ règlement	bHN.
reçu _ sera	?ATR
reçu _ titre	CcB=
reçu aprè	<Ak6
reçu au	CcB=
reçu au titre	CcB=
reçu le	K?EY
reçu le #	K?EY
reçu votre	aCHG
reçu votre règlement	bHN.
reçu vous	a?]:
reçu à	8AM[
reçue	:>aI
reçue dans	;?aF
rg	5VSS
rg #	5VSS
rhône	[:AM
rhône énergie	9??j
ri	;Ak8
ri ba	>Cl1
rib	87r5
ribera	WC=Z
ricalcolo	=Bj6
riceve	5BeP
riceve un	GEc=
ricevere	BGEb
riceverà	Fd;C
riceverà _ nuova	Hb>B
riceverà una	Fb>H
riceverà una nuova	Hb>B
ricevimento	7BdF
ricevimento _ presente	KM;b
ricevimento della	HK5h
ricevimento della presente	KM;b
ricevuta	"EcR
ricevuta _ erogazione	@h98
ricevuta _ versamento	C?c=
ricevuta di	0Wo"
ricevuta di erogazione	@h98
ricevuta di versamento	C?c=
ricevute	D_M?
ricevute _ il	D_M?
ricevuto	g6J6
ricevuto _ #	ELa@
ricevuto grazie	xH)0
ricevuto il	ZEN;
ricevuto il #	ELa@
ricezione	=Kf;
richiamo	7>9m
richiedere	>Hf=
richiedere l'addebito	?Je@
richiesta	,h?Q
richiesta _ pagamento	Hi=7
richiesta di	@fB?
richiesta di pagamento	Hi=7
richiesta è	Bb3N
richiesto	:bZ*
richiesto alcun	BaDG
richtet	CH@a
richtet _ nach	CH@a
richtet sich	CH@a
richtet sich nach	CH@a
riconosciuto	:=fB
riconsegna	=I^J
ricordi	FHc<
ricordiamo _ il	FLaA
ricordiamo che il	FLaA
ricordo	;gA7
ricorrente	gCI2
ricorso	8VYD
ricorso _ dal	BT[=
ricorso _ la	I^I7
ricorso _ prefetto	G:MZ
ricorso accolto	Er+;
ricorso respinto	E9m4
ricovero	>JaH
rid	o#q"
rid _ attivo	@Kg6
rid _ valuta	bD<@
rid attivo	jE87
rid bancario	hA)=
rid non	@Kg6
rid non attivo	@Kg6
ridge	?>Ce
ridotta	A7OZ
riduzione	:6fH
riduzione del	<=p/
rien	|[#-
rien _ cette	EaHB
rien _ faire	TCX@
rien _ la	hG6C
rien _ le	:aDQ
rien _ payer	aS9<
rien _ régler	rH+=
rien _ verser	gG:<
rien n'est	@GZQ
rien ne	=_?S
rien pour	?gB8
rien pour cette	EaHB
rien pour le	DaE=
rien verser	e>>?
rien à	}F(5
rien à faire	TCX@
rien à la	hG6C
rien à payer	aS9<
rien à régler	rH+=
rien à verser	gG:<
rientra	EbF7
riesgo	>:P[
rifiutata	&5t6
rifiutato	-AuC
right	Q4RT
right one	G;f<
right to	@ASV
rijden	==:j
rilasciata	XDU6
rilevata	<EIf
rilevata _ #	CNLa
rilevato	H97h
rimandato	EKc;
rimandato _ l'addebito	EKc;
rimandato indietro	EKc;
rimandato indietro l'addebito	EKc;
rimborsa	)4rJ
rimborsa solo	>GJ]
rimborsabile	>@YR
rimborsare	CJc=
rimborsato	9bJD
rimborseremo	:Ak0
rimborso	[7VA
rimborso _ fondo	BLaC
rimborso _ sua	=IeC
rimborso al	BLaC
rimborso al fondo	BLaC
rimborso alla	=IeC
rimborso alla sua	=IeC
rimborso del	i>E.
ring	C=Ra
ring _ on	>DAf
ring _ or	_M[7
ring _ with	HLl3
ring us or	_M[7
rinnova	aIHC
rinnovo	X<b0
rinnovo _ :	bM=B
rinnovo _ suo	5Cn2
rinnovo automatico	ZGY8
rinnovo automatico :	bM=B
rinnovo non	CJaC
rinuncia	6l99
rinuncia _ studi	KEaC
rinuncia agli	KEaC
rinuncia agli studi	KEaC
rinuncia al	6n4:
rinunciamo	<u0-
rinunciamo _ di	Ag8>
rinunciamo all'incasso	Ag8>
rinunciamo all'incasso di	Ag8>
rinunciare	K<XW
rioolheff	M:9i
ripam	^=N;
riparazione _ garanzia	[VE9
riparazione fuori	?JaJ
riparazione fuori garanzia	?JaJ
riparazione in	bX4:
riparazione in garanzia	bX4:
riparto	/=?p
ripresentato	[GM@
riscaldamento	6;7o
riscatto	a?:H
rischio	GA;d
riscontro _ #	JLd<
riscossione	>?WQ
riscosso	[?NN
rise	=FGg
riservata	:DaP
risico	C5h?
risico #	=B[L
risico _ ¤	KFj0
risico van	OHZ?
risico van ¤	OHZ?
risk	DIDa
risolto	JK>a
risparmia	8HcK
risparmia #	>NXU
risparmia # ¤	>NXU
risparmia _ ¤	>NXU
risulta	C(Md
risulta _ alla	;GLY
risulta _ pagata	<CaN
risulta _ saldata	_C<a
risulta _ suo	>H^L
risulta ancora	>?TX
risulta già	RC=]
risulta non	=Be@
risulta pagato	:Fi:
risultano	?A1o
risultava	<I_L
ritardo	@<N_
ritardo _ #	F?e>
ritardo _ applicati	LK?^
ritardo saranno	LK?^
ritardo saranno applicati	LK?^
ritenuta	:Nk6
ritenute	88l5
ritirata	"~I"
ritirato	_?N?
ritirato _ #	DEaF
ritiriamo	Fg>7
ritprij	X@QK
ritprij _ #	]FS7
ritprij ¤	]FS7
ritprij ¤ #	]FS7
riuscito	F=k5
river	?=@h
rivolga	<<@e
road	979t
rocío	DAFc
rodrigo	=>Ah
rogamo _ la	KZa5
rogamo _ tenga	FYS?
rogamo haga	Ga9U
rogamo no	E_N<
rogamo no tenga	FYS?
rogamo que	GFFa
rohrreinigung	]IN@
roll	PB;[
roll #	9FJg
roll # #	:FKf
roll _ #	7BEj
roma	=BId
roma #	@KN^
rompa	:k<3
rompa _ factura	=eA>
rond	kC?<
rond #	f@:B
rond _ #	fHL4
rond de	cJN6
rond de #	cIN6
roof	<;=m
roof _ #	DDCa
roof ¤	DDCa
roof ¤ #	DDCa
room	H9Ge
room _ rout	[GX<
room tax	[GX<
room tax rout	[GX<
rosa	P58_
rosario	?=Ah
rose	FGHf
rosso	58j9
rosso _ #	58j9
round	>I?i
roussel	CBHb
rout	[GX<
rout _ master	[GX<
rout to	[GX<
rout to master	[GX<
row	>CAk
royal	BCCa
royalti	ZAU?
rp	AEFd
rs	A=Ar
rs #	B>Ap
rs # for	8MIj
rs _ for	8MIj
rsa	WCV;
rt	6?>n
rt #	7@Bl
rubinetto	9AHg
rubén	;BGe
rue	:=>k
rue des	BBDb
rue du	AGBd
ruitschade	d>K:
ruitschade :	d>K:
ruiz	CFCb
rule	;4Ua
rule #	G;^K
rum	tFL)
rum #	fKD9
rum # fr	bMM?
rum _ #	oFR.
rum _ fr	bMM?
rum cop	EG_?
rum cop #	EG_?
run	E:Ae
run _ on	bJCA
run out	;HaM
rundfunkbeitrag	_M_,
runn	>YHQ
runs	]C7R
runs _ #	@LJc
runs _ the	aM>F
runs on	cM??
ruolo	BIAa
rural	>F>d
rut	<@?i
rut #	EFLa
ruth	<:Bj
règle	{<<#
règle directement	lD>5
règle par	8Ii;
règlement : chèque	:KXQ
règlement : prélèvement	kM:?
règlement : virement	<If?
règlement _ #	?FAe
règlement _ chèque	3CWW
règlement _ croisé	G7VR
règlement _ le	8A>l
règlement _ par	_L=P
règlement _ prélèvement	pL4<
règlement _ virement	<If?
règlement attendu	=^AN
règlement le	=N_O
règlement par	V@KR
règlement par chèque	<BPX
règlement par prélèvement	bM>C
règlement à	_I=U
réception	N4ZP
réception de	9?aT
réclamation	:8aM
réclamation _ dispense	LFa>
réclamation _ la	IHg5
réclamation ne	HAk0
réclamation ne dispense	LFa>
réclamation ne vous	MI_@
réclamé	5n97
réel	>@Ef
réell	5?bG
réf	:@Ch
référence	A:Ef
référence _ l'avis	@CC_
référence client	?Mb@
référence de	@CC_
référence de l'avis	@CC_
régie	=5Ci
régl	aBR1
régl :	aBR1
régler	;I]T
régler # ¤	FLa@
régler :	LO_@
régler : #	LO_@
régler _ #	KNd;
régler _ cabinet	HN]@
régler _ ci	L?bJ
régler _ l'arrivée	REX<
régler _ le	TF@_
régler _ somme	HK@a
régler _ vos	ILa<
régler _ ¤	FLa@
régler au	@LaA
régler au cabinet	HN]@
régler celle	L?bJ
régler celle ci	L?bJ
régler cette somme	HK@a
régler par la	HJ_@
régler par le	cJ@A
régler par vos	ILa<
régler pour	FJ<f
régler pour le	GKCa
régler à	MCc1
régler à l'arrivée	REX<
réglez	3CbM
réglez la	>JXP
réglez nous	?Fk7
réglon	THV=
réglon _ garage	THV=
réglon le	THV=
réglon le garage	THV=
réglé	a3GM
réglé _ #	AOh8
réglé _ carte	dK9E
réglé _ cb	bJBB
réglé _ facture	HCaI
réglé _ temp	L?bC
réglé cette	HCaI
réglé cette facture	HCaI
réglé directement	gK8C
réglé entre	L?bC
réglé entre temp	L?bC
réglé par	sE-9
réglé par carte	dK9E
réglé par cb	bJBB
réglé à	gKU/
réglée	F6[Q
réglée par	mH2<
régularisation _ charg	W^U5
régularisation de	aEC@
régularisation des	8a]8
régularisation des charg	8a]8
réjean	DAEb
réparation	a/SM
réparation _ garantie	a4S8
réponse	<E>g
réseau	A@Ag
réserve	?Di;
réservé	>FaC
résidence	<>Ae
résidence les	BDEc
résiduell	<AEf
résiliation	N0XO
résiliation anticipée	JHj7
résilier votre	LLh4
résilié	>U[D
résilié _ de	GFbE
résilié le	E<YS
résilié le #	E<YS
résilié merci	GFbE
résilié merci de	GFbE
rétractation	6mH1
rétractation enregistrée	>j7;
rétracter	IJaA
révoquée	7>k7
révoquée _ #	:>h:
révoquée le	:>h:
révoquée le #	:>h:
rééditée	>.l@
rôle	>=8n
rôle _ #	=I<j
rückforderungsbeleg	@ZYB
rückfragen	IE?a
rückgabe	5<iC
rücklastschrift	-*t4
rücklastschrift #	D?l4
rücklastschrift _ #	;6v)
rücklastschrift _ deckung	DFa?
rücklastschrift mangel	DFa?
rücklastschrift mangel deckung	DFa?
rücklastschrift vom	@;l4
rücklastschrift vom #	@;l4
rücklastschriftgebühr	*9~"
rücklastschriftgebühr _ #	>Wc9
rückmeldefrist	]G<J
rückmeldung	<<[S
rückseite	M4QW
rückstand	;:1p
rückzahlung	7Dk5
s	I6:o
s #	]1DQ
s :	FLaG
s _ #	<_5d
s _ a	>=^K
s _ c	FDBa
s _ p	YE;V
s a	65Sf
s l	^D2U
s n	FDBa
s n c	FDBa
s p	=>aN
s p a	>=^K
s v	aGAG
s v p	aGAG
s ¤	>D:l
s ¤ #	?E=i
s'appliquent	DMaA
s'est	F@l5
s'il	>DH^
s'élève	CIAc
s'élève _ #	CIAc
s'élève à	CIAc
s'élève à #	CIAc
sa	Q7>a
sa charge	jDB1
sabato	?B:g
sabato #	EF@b
sacco	@DHc
sache	CDAa
sachen	=<@d
sachspende	/z.)
said	8A@k
saint	65<q
sainte	BACb
saisie	UO=Y
saisie administrative	cK=C
saisir	GG@a
saison	57=r
saison #	BCId
sala	777s
salaire	c=K>
salaire paie	_J?F
salari	n8F2
salari _ mogelijk	?HbG
salari niet	?HbG
salari niet mogelijk	?HbG
salario	e:;A
salarié	]BR>
salda	p?>+
saldada	o;01
saldare	*6nC
saldare entro	HKCa
saldata	l8L2
saldate	iF6H
saldato	s;?)
saldo	_4^>
saldo _ #	,'eS
saldo _ :	PG]9
saldo _ de	Id>A
saldo _ el	gF<<
saldo _ favor	S8YD
saldo _ il	GHBa
saldo _ la	aD6S
saldo _ su	M^E@
saldo _ uw	LC?a
saldo _ zero	JgP&
saldo _ ¤	)4fH
saldo a	SK]1
saldo a favor	U9a4
saldo a su	M^E@
saldo anterior	23bN
saldo chf	aF=G
saldo chf zero	aF=G
saldo con	mH>>
saldo de	:XHU
saldo della	T>a@
saldo finale	_AL;
saldo in	:EHc
saldo insuficiente	65i>
saldo nihil	aR@:
saldo ontoereikend	::l8
saldo op	B@YZ
saldo pendiente	PCa8
saldo pendiente :	PG]9
saldo van	?BK_
saldo zero	c@@F
saldo ¤	S@VJ
saldo ¤ #	22^P
saldo ¤ zero	aT<?
sale	W63h
sale _ #	=FEf
salida	6a9]
salió	:GaV
salle	A?@e
saltata	DaAN
saludo	A>@f
salutation	?<Dc
saluti	S41e
salvatore	;;Ai
salvo	LBi:
salvo _ fine	GJg9
salvo buon	GJg9
salvo buon fine	GJg9
salón	C>Cg
same _ charg	FFBa
same as	_I@O
same day	@F]I
same day charg	FFBa
samedi	@:<k
samedi #	F@Bg
samen	I82o
samira	B;;g
sample	-~,"
sample bill	;s9(
san	31>p
sancion	@@_N
sancionador	<k:5
sanción	EaQ9
sanción _ #	GRZ>
sanción de	=GN]
sanción de #	GRZ>
sanción se	aL?I
sandra	>=@i
saneamiento	B@Cc
sangesfreunde	]BN@
sanita	aBa.
sanitaria	>;Ae
sanitario	U?X:
sanitario nazionale	eF:F
sankt	>=:l
sans	JdFF
sans _ :	JbAF
sans _ ;	LL<e
sans _ avis	GE:g
sans _ comptable	IcB@
sans _ de	O3i?
sans _ ni	=FaN
sans _ plier	HKaB
sans autre avis	JF=c
sans effet	G^R:
sans frai	eD1T
sans intervention	iI6>
sans intervention de	iI6>
sans le	HKaB
sans le plier	HKaB
sans objet	=~;"
sans provision	@?i7
sans règlement	=:aQ
sans suite	=lI,
sans valeur	EfG7
sans valeur comptable	IcB@
santa	69=m
santa _ s	@KBa
santi	D@Ae
santé	:=Q^
sanzione	5JQV
sanzione confermata	C5g=
sara	H=h@
saranno	>6m;
saranno applicati	LK?^
sarl	>>4l
sarà	]0YB
sarà _ a	=H]Q
sarà _ dal	WIZ9
sarà _ dalla	THW>
sarà _ in	^;^2
sarà addebitato in	bM?K
sarà attiva	CLbA
sarà attiva dalla	CLbA
sarà ripresentato	[GM@
sarà scalato	QI_9
sarà scalato dal	QI_9
sarà trattenuta	XB_4
sat	6X;f
sat #	6=;r
satisfecho	aAK:
satisfi	gIA=
satispay	[>PI
saturday	HAEa
saturday #	CKJa
sauer	?>Dg
sauf _ franchise	>OdA
sauf la	>OdA
sauf la franchise	>OdA
save	/AXU
save #	<GLX
save _ #	8IdE
save ¤	8IdE
save ¤ #	8IdE
saved	^Ga-
saved _ your	TMa;
saved card	fNC?
saved in	_KY6
saved in your	TMa;
saving account	TL]=
say	YD?S
says	9AId
sbagliato	CfB8
scad	T@<V
scad #	VB>Q
scad # #	VB>Q
scad _ #	VB>Q
scade	;D=c
scade _ #	9B<j
scade il	9B<j
scade il #	9B<j
scadenza	[9?W
scadenza #	Q8SO
scadenza # #	a>PB
scadenza _ #	a=EH
scadenze !	HJe;
scaduta	'+pH
scaduta _ #	;HN_
scaduta il	8AHc
scaduta il #	;HN_
scaduto	5>_V
scala	ABBd
scala b	CEEa
scalata	p2B4
scalata dal	o8-8
scalati	gE=9
scalati dal	cEA<
scalato	d5Y/
scalato _ credito	dC;=
scalato dal	a;S3
scalato dal credito	dC;=
scalato dal suo	bIAL
scale	A>8g
scaliamo	dIC;
scaliamo _ carta	aIE>
scaliamo dalla	aIE>
scaliamo dalla carta	aIE>
scan	>SNU
scannen	BG<c
scartata	EUX9
scartata _ sdi	EUX9
scartata dallo	HN]>
scartata dallo sdi	HN]>
sceglie	EIj3
scelto	P@QR
scelto _ in	YDO9
scelto l'addebito	YDO9
scelto l'addebito in	YDO9
schade aan	VH8a
schadenersatz	>;Fb
schadevergoed	E44m
scheck	<;j7
scheck _ nur	BBb>
scheck werden	BBb>
scheck werden nur	BBb>
schedul	j;a-
schedul #	lC57
schedul # #	cG6A
schedul # february	cII=
schedul _ #	m>R/
schedul _ date	<LFf
schedul _ february	cII=
schedul for	kE48
schedul for #	dJC=
schedul read	@MEe
schedul withdrawal	[BX9
schedul withdrawal #	[BX9
schedule	3=He
schelden	9hK0
schelden we	9hK0
scheldt	Af;:
scheldt _ de	Af;:
scheme	O]=?
schijf	A@Ab
schlichtungsstelle	H<>e
schlussrechnung	8/t8
schmutzwasser	IFCb
schmutzwasser #	IFCb
schmutzwasser # m	IFCb
schmutzwasser _ m	IFCb
schon	g22T
schon _ :	]K=M
schon bezahlt	eI9C
schon bezahlt :	]K=M
school	O/Ia
school bus	aHE?
school fees	S<:a
school meal	GFf9
school trust	TDX9
schoolreisje	>^AW
schoolreken	W:>Z
schoonmaak	@;=f
schoonmaak _ en	DCEa
schoonmaak trappenhui	DCEa
schoonmaak trappenhui en	DCEa
schort	B9WQ
schort _ betal	C;LZ
schort _ betalingsverplicht	JHe9
schort de	B8TS
schort de betal	C;LZ
schreiben	6U<a
schreiben _ als	IAbD
schreiben _ maschinell	LB8d
schreiben bitte	HWR@
schreiben bitte als	IAbD
schreiben wurde	LA5g
schreiben wurde maschinell	LB8d
schreinerei	B>Ee
schriftelijk	7ALd
schriftelijk of	>J_F
schriftelijk te	MH@a
schriftlich	B@7i
schrijft de	HEaA
schrijven	t@S"
schrijven _ #	gEA;
schrijven _ af	cBU5
schrijven _ bedrag	KK>]
schrijven _ de	>Hj<
schrijven _ gewoon	aHD?
schrijven _ het	QKa7
schrijven _ rond	_M<I
schrijven _ vanaf	SLU<
schrijven de	hEA8
schrijven dit	QD=W
schrijven dit af	aFBD
schrijven het	cG>C
schrijven we	tBJ#
schrijven we vanaf	ALaC
schrijven wij	KDf1
schrijven wij af	ELaA
schrijven wij het	;NfH
schuld	<U=a
schuld is	Ba:Q
schuldeiser	?<Cc
schulden	a67b
schule	SA;]
schulgeld	:5?j
schuljahr	DBBa
schäden	BE9g
schäden die	FH?a
schön	??>e
schüler	?>8j
schülerin	@@@e
schülerin :	@@@e
science	C;Ce
scolair	aKL;
scolaire	:;7n
scolarité	>AJa
scolastica	R<VO
scolastico	I>QW
sconto	,@aR
sconto #	DWR;
sconto # %	DWR;
sconto _ %	DWR;
scoperta	@;P^
scorso	^G<K
scout	8@Eg
scratch	AH>f
screen	?EGb
scrivi	@>Db
scuola	C7Fj
scuolabu	<D?g
scusiamo	FeA7
sdd	v.o"
sdd _ #	Z<f/
sdd _ attivo	?Kd@
sdd a	dM@>
sdd da	FHa?
sdd del	OIa=
sdd del #	OIa=
sdd il	iG==
sdd il #	iG==
sdd insoluto	*:y/
sdd mandato	u:+1
sdd mandato #	dJ?<
sdd non	=Jg:
sdd non attivo	?Kd@
sdd respinto	5D[a
sdi	7TWI
sdi _ considerarsi	Ha@A
sdi da	Ha@A
sdi da considerarsi	Ha@A
se _ #	5IcE
se _ a	a@6a
se _ al	R?^C
se _ aparte	;Hf?
se _ attivato	2JmG
se _ automáticamente	tL1>
se _ cada	VN9[
se _ cargará	@NaE
se _ cargo	lI:5
se _ chequ	F<t'
se _ cobrado	aNL>
se _ cobrará	]VF@
se _ de	qE3D
se _ del	_A=S
se _ descontará	aHF@
se _ devolucion	K?E_
se _ el	aSP;
se _ en	G>aO
se _ già	=AaL
se _ igual	FAf9
se _ l'addebito	>MJ[
se _ la	@_]1
se _ nada	GfB7
se _ non	@C9h
se _ paso	QK^=
se _ podido	CEd@
se _ reembolsará	?Mk7
se _ sin	Db;M
se _ sola	dMC@
se _ solo	kE7<
se _ un	IJ3k
se _ una	D>eB
se _ y	K_=N
se _ ¤	eM>?
se _ è	E;_K
se adeudará	gJ?9
se adeudará en	gJ?9
se admiten	K?Ba
se anula	H?h7
se anula el	KCaA
se carga	mF67
se cargan	SJa7
se cobra	WUb1
se cobra el	HDi7
se cobra igual	FAf9
se cobrará	d^;1
se cobrará en	bKA@
se debita	c>9R
se debita de	T?<[
se debitará	jKC:
se deja	Eh@;
se deja sin	Eh@;
se descontará	[H@Q
se descuenta	aBN<
se descuenta de	aEJ?
se devolverá	GJh7
se emitió	Eg??
se emitió por	EeB?
se estima	Ia_.
se exige	@Qa1
se factura	I?g9
se girará	]^@7
se ha	G7_O
se ha attivato	2JmG
se ha cobrado	aNL>
se ha già	=AaL
se ha podido	CEd@
se hace	oD65
se hace cargo	iI=6
se han	gE:@
se hará	[JM=
se hizo	Ic;N
se il	4;cM
se la	Fa1g
se le	hVC7
se le cargará	@NaE
se le cobrará	]VF@
se le descontará	aHF@
se lo paso	QK^=
se mantiene	D3g?
se non	=6Sa
se paga	*Aw6
se paga en	4Kl?
se pagan	8M[a
se pasa	aCLF
se pasa por	_FX/
se pasará al	XI=Q
se pasará por	<BgB
se pudo	FCd:
se reclama	LZ?W
se renueva	aLBG
se renueva automáticamente	aNCH
se resuelve	CGb>
se retiene	c<Q2
se retiene de	c<Q2
se retira	Ce6G
se règle	7Ig>
se règle par	8Ii;
se suspendió	C_L3
se sustituye	Jb@F
se sustituye por	Jb@F
se terminant	]LL=
se terminant par	]LL=
season	/]TG
season ticket	>aa-
seat	KABb
sech	7@Ja
sech teilbeträge	BMg9
sech wochen	GD@b
second	3>9y
second _ :	ILBa
second _ ¤	CMIa
second half	EG@f
second payment	CKCa
seconda	6:Jf
seconda rata	1?Sa
secondary	6>_L
secondo	aH8U
secretary	>=Bf
secretaría	39cR
secrétariat	D@Ac
section	60[c
section #	DGEd
secure	K@c>
security	R=ZE
security benefit	eL;B
security deposit	YKX>
sede	7>W^
see	Tx3/
see #	9kC5
see _ #	4u/.
see _ on	7>bR
see cn	Ce<?
see cn #	Ce<?
see the	FAAa
see you	B@Ag
seen	5DBk
segreteria	67Ig
segue	19o0
seguirà	J<YY
seguito	J>XO
seguito di	NAa<
segunda	=BDi
segundo	.9Fk
segundo _ #	=I?e
segundo pago	=M<i
segundo vencimiento	=I?e
segundo vencimiento #	=I?e
seguro #	CF6j
seguro _ #	AIIa
seguro _ el	[@S<
seguro _ ha	@MTW
seguro _ la	UH_1
seguro a	aN>X
seguro colectivo	aIQ8
seguro cubre	O>f+
seguro cubre el	^AO=
seguro de hogar	VN8]
seguro del	i@F0
seguro del hogar	QF^5
seguro escolar	?FFb
seguro no	54aa
seguro nos	CNb@
seguro paga	_JF<
según	9E4n
según el	D9?f
sehr	@@=i
sehr _ frau	HGDa
sehr _ herr	CE>f
sehr geehrte	EBCa
sehr geehrte frau	HGDa
sehr geehrter	CF>e
sehr geehrter herr	CF>e
sei	?F4j
sei mesi	@G7h
seid	BHAa
sein	8;)x
seis	9B^K
seit	66Mg
seit #	=>:j
seite	88Hk
seite #	88Io
seizoen	6PG^
sekretariat	:;Ua
selber	?>bE
selbst wir	LM@b
selbstbehalt	M:m-
selbstbeteiligung	]4W?
selbstbeteiligung _ #	7DaF
selbstbeteiligung von	7DaF
selbstbeteiligung von #	7DaF
selbstzahler	*,~"
select	;Gb@
self	A=Ai
self assessment	FDGa
self storage	ECEb
sello	?=cL
sello o	E>e<
selon le	aL?T
sem	VaE6
semana	?EPa
semester	:ACe
semesterbeitrag	W<YA
semesterticket	BECa
semestre	[>NI
semi	BJIa
sempre	[4YD
send	U4MW
send _ anyth	bKC:
send _ cheque	aFAO
send _ money	KLAa
send _ your	IMaA
send a	cFP9
send a cheque	dII8
send cash	7DcR
send in	JMe;
send it by	HMaB
send no	^J@L
send payment	aDCF
send the	?@WR
send us anyth	bKC:
senden	::dI
senior	A=?e
sensi	B;YN
sensi _ #	B;YN
sensi dell'art	B;YN
sensi dell'art #	B;YN
sent _ #	7?Nc
sent _ the	<=[T
sent _ your	a;RI
sent at	J@c=
sent at your	LFe=
sent this	YH>X
sent to	[Jb%
sent to the	CBaA
senza	=PZJ
senza _ di	_C8^
senza commissioni	IKe:
sep	d:=A
sepa	Z?_9
sepa :	_GS8
sepa _ #	^B.S
sepa _ :	:KQa
sepa _ bitte	DEg7
sepa _ da	@KcI
sepa _ dater	BJaC
sepa _ debit	cM<C
sepa _ del	JOd=
sepa _ ein	aJEF
sepa _ hinterlegt	BFn/
sepa _ mandat	kC:5
sepa _ mandate	^K>I
sepa _ mandato	aFCE
sepa basislastschrift	l?:6
sepa basislastschrift mandat	dDC;
sepa dd	cJ7E
sepa dd mandate	^K>I
sepa direct	cM<C
sepa direct debit	cM<C
sepa incasso	gI<8
sepa invullen	CIb=
sepa lastschrift	OAX5
sepa lastschrift ein	aJEF
sepa lastschrift mandat	aL@@
sepa lastschriftmandat	?CeF
sepa lastschriftmandat vor	XLb4
sepa mandat	46If
sepa mandat bitte	EEg7
sepa mandat hinterlegt	BFn/
sepa mandat liegt	_HY/
sepa mandato	aBBB
sepa ref	aFCE
sepa ref mandato	aFCE
sepa rum	iN<A
sepa à	CKfC
sepa à dater	BJaC
separately	34V^
sept	Re8;
september #	-=9~
september # #	;EDh
september :	KMCa
september _ #	;ECi
september _ we	cLF?
septembre	>LaG
septique	CGGa
ser	W?[<
sera	o<:J
sera _ au	_F6Z
sera _ automatiquement	aM?T
sera _ de	jG@F
sera _ en	oF>1
sera _ gratuitement	GBaC
sera _ le	fDG:
sera _ sous	ICl3
sera _ à	a>TE
sera débité	h=N0
sera débité de	hI=>
sera débité le	CLaE
sera débitée	bEM3
sera débitée de	aLEE
sera pas	AcF8
sera portée	bJ@A
sera portée au	bJ@A
sera prélevé	XJW9
sera prélevé sur	IM^@
sera prélevée	nI@;
sera prélevée en	cKEA
sera prélevée le	dKC>
sera prélevée sur	aM?P
sera remi	@B[N
sera remise	IDa@
sera représenté	]C7Z
sera représenté le	gJ9A
sera résilié	A<RX
serena	B9Fc
serez	Q[<T
seront _ au	PJ=]
seront _ le	I?:a
seront débité	MH]=
seront pas	JY@S
serv	6?@g
serve	cJ:T
servi	aCB@
servi _ solder	aCB@
servi à	aCB@
servi à solder	aCB@
servic	69Fk
service	A/Kg
service #	@IAk
service # #	HMGb
service :	LJ@]
service _ :	ZH@N
service _ la	>?Cb
service _ rechnung	YFQ?
service _ ¤	FLFa
service charg	3IHp
service charge	=I4j
service de	ABCa
service enthalten	YFQ?
service enthalten rechnung	YFQ?
service recouvrement	CB9f
servicekosten :	=AaD
servicio	U1H[
servicio _ #	<EEd
servicio _ del	aF@C
servicio social	bDO*
servicio social del	aF@C
servir	NL^@
servizi	P.]N
servizi di	8>l8
servizi sociali	a?N7
servizio	D4Gf
servizio _ nazionale	eF:F
servizio di	G>=d
servizio sanitario nazionale	eF:F
será	Y7a<
será _ de	dC7T
será _ el	:Am9
será debitada	aMD@
será válido	9Bi=
serán	@HAc
ses	DEDa
sesión	c8a.
session	W3SK
session #	3ADn
session _ #	BG?g
set	Q.VO
set _ #	G@Ba
set _ a	KEc>
set _ the	]?ME
set _ up	ILc<
set _ your	eD@;
set against	j;E4
set against the	^AO>
set against your	eD@;
set off	E?^L
set one	ILc<
set one up	ILc<
set up	2>[R
set up a	KEc>
settembre	V5QM
settembre _ pagato	:Jg<
settembre va	:Jg<
settembre va pagato	:Jg<
settl	{>D+
settl #	:b:F
settl _ #	:LKi
settl _ account	aI@C
settl by	r=50
settl this	kA;9
settl this account	aI@C
settle	L.k@
settle _ #	CG?g
settle _ by	CJAf
settle by	9Cj?
settle by #	FIBa
settle it	I?[Y
settle the	FEb>
settle this	LEg8
settle up	AICc
settle with	>EcE
settlement	MA=d
settore	CBCc
setzen	>=?f
seul	GB5j
seule	=;jE
seule la	I;n-
seven	CECc
sevilla	W=?Y
sewer	<<Na
sewerage	4=a_
sezione	896j
señal	V7]:
señal _ dejó	]CM;
señal que	]CM;
señal que dejó	]CM;
señor	AACa
señor _ :	AACa
señora	?@>g
sf	?ACd
sf #	?ACd
sgb	<aUA
sgb v	<aUA
sgravio	6jk"
sgravio _ della	Ae?<
sgravio _ residuo	G?b@
sgravio parziale	E<f<
sgravio parziale residuo	G?b@
sgravio totale	:v3+
sgravio totale della	Ae?<
shall	^74a
shall _ the	CGAb
shall _ to	^L?I
shall apply	_L@D
shall apply to	_L@D
shall be	Q@JW
shall not	AGDa
shan't	Da?E
shar	;GBh
share	7>Od
share : ¤	SLV?
share _ #	FKCa
share _ remain	JNa=
share of	JM@a
share the remain	JNa=
she	>?>h
she's	;@<f
shed	?BFb
sheet	G@Ae
sheila	N>C_
shelf	IgH7
shipp	>IDa
shire	A==k
shire of	B>Cg
shop	9AFb
short	DGEb
should	8Q]H
should be	<YW<
show	?N_E
show #	F=c?
show # nacht	H>g:
show _ #	A;i:
show _ nacht	H>g:
show _ the	XKX>
show on	UI>X
shown	YEc2
shown _ this	GGa>
shown _ your	ZU=N
shown below	;DdD
shown for	bQ<>
shown on this	GGa>
shri	@<Af
si	":bf
si _ a	<EaG
si _ alla	=BcJ
si _ assegni	KFe:
si _ avez	,:|<
si _ desea	ALb>
si _ el	7Fn<
si _ esta	KFaA
si _ gli	LL>b
si _ ha	>B^J
si _ hubiera	I_S;
si _ la	;GST
si _ le	HGaA
si _ lo	DHBa
si _ no	KLh6
si _ paga	=CaG
si _ pagó	FB7g
si _ payez	ELaH
si _ per	IAAc
si _ rinnovato	<DWT
si _ règlement	G7VR
si _ te	IH>b
si _ êtes	1HsC
si abona	JMc=
si accettano	J:m6
si accettano assegni	KFe:
si aggiungono	IGb=
si applicano	LK@a
si applicano gli	LLAa
si el	;CaG
si elle	M@RR
si fa	VNW<
si liquida	IEn2
si liquida el	IEn2
si no	5V9f
si no paga	=CaG
si paga	-XOU
si paga a	=I_H
si paga in	<Kg8
si paga la	NO7i
si prega	GT;]
si prega di	GT;]
si può	?KTQ
si ricordi	GKd8
si rinnova	aIHC
si rivolga	<<@e
si se	CECb
si tiene	5KlA
si tiene el	8MgH
si votre	81^Q
si votre règlement	G7VR
si vous	";~?
si vous avez	,:|<
si vous payez	ELaH
si vous êtes	1HsC
si ya	/3XZ
si ya ha	@E[J
si ya pagó	FB7g
si è	9c:U
si è rinnovato	<DWT
siamo	La<I
siamo a	:c:J
sibl	<S9c
sibl discount	Da;W
sich	B<Lb
sich _ #	aJP?
sich _ den	?CK]
sich bitte	@M_H
sich der	G?d>
sich die	EGb>
sich eine	G@US
sich nach	BB=c
sich nach den	CH@a
sicherheitsleistung	Y7aA
sichtbar	>57j
sido	9a7a
sido rechazada	EBb9
sie	>HIg
sie #	BACd
sie :	EKbA
sie _ #	7;U]
sie _ als	JX=Z
sie _ am	fD4P
sie _ an	A:dE
sie _ auf	HD>c
sie _ bequeme	CGa>
sie _ betrag	?QWM
sie _ bitte	9;M^
sie _ dauerauftrag	=@ZL
sie _ deckung	fJA<
sie _ den	:5cH
sie _ der	V7_=
sie _ diese	L2hS
sie _ ein	CEcF
sie _ eine	FaEM
sie _ einen	aEH:
sie _ einer	HFAa
sie _ es	EI?b
sie _ für	Y]:E
sie _ gezahlt	JAd=
sie _ ihre	EA>b
sie _ im	eD>=
sie _ mahnung	E[R;
sie _ nicht	wF)F
sie _ per	8GCa
sie _ rechnung	>aIH
sie _ rechnungen	DOaG
sie _ schreiben	CaZ2
sie _ sich	S?=_
sie _ tragen	6AaQ
sie _ uns	Y7=]
sie _ vertrag	MEb?
sie _ von	WaF=
sie _ weiter	HVY9
sie _ zahlen	I>XN
sie _ zu	]C:W
sie _ zum	GK5j
sie _ zur	^H@K
sie ab	AAk2
sie als	ARf0
sie am	R@CY
sie am #	AB5g
sie auf	Q<IU
sie bei	N:QP
sie bei der	S=RI
sie bereit	G=k7
sie bezahlen	:3Ja
sie bitte	:H]O
sie bitte an	INd:
sie brauchen	k=3M
sie brauchen nicht	lC6?
sie das bequeme	CGa>
sie den	6;XY
sie den betrag	?@]N
sie die	5BN_
sie die rechnung	GIg>
sie dies schreiben	CaZ2
sie diese	3WTP
sie diese mahnung	JIb?
sie diese rechnung	?ZGR
sie direkt	X@a2
sie ein	IMn3
sie einen	8C_L
sie erhalten	Qd9D
sie erhalten eine	Lb@C
sie es	E>Ad
sie es bitte	H>G^
sie für	VD?T
sie für deckung	fJA<
sie haben	YE2_
sie haben im	gE@9
sie haben uns	YG?W
sie ihn bitte	HKb@
sie ihre	@_T6
sie ihren	@DSR
sie in	RI=^
sie ist	aR/Y
sie kostenlo	@aS6
sie können	H?n4
sie künftig	HMf<
sie mir	LN;d
sie müssen	bS<@
sie müssen nicht	eU67
sie nach	@AMZ
sie nehmen	a?S4
sie nehmen am	gE8@
sie nicht von	K=L[
sie nicht zu	fH?9
sie nur	X,cC
sie nur zur	^H@K
sie selbst	;ELa
sie sich	K@XJ
sie sind	Il@5
sie spätesten	MKBa
sie spätesten am	MKBa
sie steuerlich	I=NY
sie uns	I?aI
sie uns den	EDl7
sie uns einen	cG?=
sie unsere	Dg6G
sie unsere rechnung	Kd=?
sie zahlungen	8Mj9
sie zu	6AXV
sie zu tragen	6AaQ
sie über	A@>c
siehe	7e-F
siehe _ vom	D_<F
siehe neue	FdB<
siempre	Z95^
siepe	GDBb
siepe e	HDCa
siete	a@W>
sig	C/9m
sig ra	P:@a
sign	X?ET
sign _ for	=IaJ
sign up	KHaB
sign up for	=IaJ
signant	DKd>
signant _ formulaire	KMaA
signant ce	DKd>
signant ce formulaire	KMaA
signature	2AHb
signer	DJeC
signor	@A;e
signora	BV8^
signé	=?Sa
signé _ #	AC@d
signé le	@??f
signé le #	AC@d
signée	T@JS
signée _ #	_J@J
signée le	_J@J
signée le #	_J@J
sigu	W?a>
sigue	-8iP
sigue _ de	?IMY
sigue _ pagar	B@h8
sigue pendiente	=E]L
sigue sin	B@h8
sigue sin pagar	B@h8
siguient	=AFa
siguient _ la	GKbB
siguient a	DHdA
siguient a la	GKbB
siguiente	T9UK
siguiente :	_H<T
siguiente _ #	hL@8
siguiente _ de	AFe@
silver	DGCa
sim	WE9[
similar	KJ>e
simile	6s:0
simple	>;S_
simplifiez	@EdA
simplifiez _ la	@EdA
simplifiez vous	@EdA
simplifiez vous la	@EdA
simulación	;o51
simulación de	;o51
sin	6iFI
sin _ #	C>9g
sin _ :	JDaB
sin _ de	/]c0
sin _ despué	F<TU
sin _ en	2>p:
sin _ la	Ci9B
sin _ no	IK8a
sin _ por	be11
sin _ se	E@]N
sin abonar	F=cG
sin aviso	C;ZT
sin cargo	2l/U
sin compromiso	KbE:
sin coste	MXX8
sin domiciliar	B7o5
sin efecto	;z9-
sin efecto la	Di=8
sin efecto no	JcAF
sin interes	>E]P
sin la	H;>g
sin necesidad	GFg8
sin necesidad de	GFg8
sin pagar	.(fS
sin que	]GQ;
sin validez	AaU0
sin valor	Gq7-
sin valor de	Nb?H
since	B;Q[
since #	:HBh
since _ last	?JEa
since _ ¤	aFO:
since admission	aGP8
since admission ¤	aGP8
since last	>Eh9
since you	9DRa
sincerely	@=Ad
sind	*KQa
sind #	C>Ga
sind _ #	JD?c
sind _ im	KLg9
sind _ von	EA6k
sind nicht	IVS=
sind noch	LI>b
sind wir	@9J]
sind zu	@D>h
sindacale	aBP8
singapur	IG@a
singer	FCFa
single	H>Ca
singola	A@Dd
siniestro	<?cT
sinistre	;L@c
sinistro	X.IQ
sinistro #	f0*S
sink	==?j
sink fund	BB@e
sinon	JAAa
sint	==@g
siphon	9@Ch
sir	EAFd
sirve	@]O:
sirve para	CbE@
sistema	<7Md
sister	DCEa
site	=>Oc
sito	<@WX
situation	:8eI
six	8;Bk
ski	eB:D
skifreizeit	:KEa
skip	97Of
skip one	MOa?
skonto	;CVS
skonto bei	OOa?
sleutel	C@ZO
slip	IAAc
slip below	]I:V
slot	DDBa
small	9::o
smaltimento	D@Ec
smart	DF@d
smc	BEHb
smile	A>Ef
sms	D9RW
smt	DABc
snow	>?Bf
so #	=CBj
so _ #	EI=j
so _ bill	@Hd>
so _ can	dE9D
so _ don't	cV=?
so _ full	F@dB
so _ have	T=a<
so _ ignore	][9>
so _ is	aOD>
so _ it	<IBf
so _ need	FKaC
so _ pay	8]PN
so _ payment	XaA=
so _ sie	9Yb7
so _ subscription	M^L:
so _ the	YF@R
so _ us	LOaA
so _ wir	M?b>
so _ year's	GXX>
so _ you	<Km8
so _ your	cM>?
so _ ¤	>aNM
so call	HNaB
so could	@Jq1
so could you	@Km6
so don't	:[9a
so far	B?=d
so i	IHBa
so lesen	Ca@?
so lesen sie	Ca@?
so no	^[?8
so no payment	XaA=
so please do	TMZ8
so please don't	^X@B
so please ignore	][9>
so please pay	<IWR
so that	UFa?
so the	6Zj/
so the full	F@dB
so there	]UA@
so there is	aUB@
so there's	UUR>
so this	M]X3
so this is	ZFR:
so this year's	GXX>
so verhindern	?CaA
so verhindern sie	?CaA
so we	=DTU
so we'll	aA:Q
so we're	bCB@
so you	j:S)
so you can	eE:@
so you have	V=]7
so ¤	JK?d
so ¤ #	JK?d
sobald	49s,
sobre	9<YS
sobre _ electricidad	HHEa
sobre la	HHEa
sobre la electricidad	HHEa
soccorso	E@Cc
social	Z+LN
social :	:=aR
social _ #	;@aL
social _ ayuntamiento	aF@C
social _ benefit	eL;B
social _ precept	FGGa
social care	BEDb
social care precept	FGGa
social del	aF@C
social del ayuntamiento	aF@C
social el	f@6?
social paga	NJ[4
social security	QJX<
social security benefit	eL;B
sociale	Y+UJ
sociale #	=FDd
sociale _ :	5Aq0
sociale applicato	bKC9
sociale il	<Hi9
sociale è	YG>S
sociali	]9MG
society	7OL^
society has	C^@G
società	dD7F
socio #	:8Cj
socio :	E8Q^
socio : el	WCV=
socio _ de	AaX:
socio _ el	WCV=
socio _ honor	DaA@
socio _ quota	]Y;A
socio con	@FdE
socio de	DaA@
socio de honor	DaA@
socio onorario	@h<4
socio sin	D:j>
sociétaire	D=Fe
société	T<JX
sofa	@EIc
sofern	BGh<
sofern der	JFc>
sofort	:'m@
sofort fällig	A0gE
soggiorno _ carico	aGR:
soggiorno a	aGR:
soggiorno a carico	aGR:
soglia	Db=J
soin	:9Wa
soir	>CDe
soit	:M9l
soit #	>Q<e
soit # ¤	DS?_
soit _ #	?KFf
soit _ ¤	DS?_
sol	FICb
sola	bQ;>
solange	BAAe
sold	8]QJ
sold _ #	=cCB
solde	IQ]:
solde _ #	5]>X
solde _ immédiatement	K?a=
solde _ le	A9=i
solde _ payer	^;=O
solde _ régler	JMb;
solde _ sur	GD@]
solde _ votre	P?e3
solde _ ¤	g:9P
solde _ à	8K>h
solde antérieur	'"mZ
solde de	T^F@
solde de #	8_MD
solde de votre	kL;=
solde devient	LCa@
solde dû	c5-T
solde en	@7YX
solde exigible	:/jE
solde nul	kE33
solde à	H4j=
solde à payer	^;=O
solde à régler	JMb;
solde à votre	3?p9
solder	aCB@
solder cette	aCB@
soldé	g5L7
soldé par	i987
soldée	mJD0
soldée par	kT41
soler	CAHc
solfège	>Jc>
solicitada	88]O
solicitar	QEc6
solicitar el	FHa?
solicitor	7;Bg
solicitud	>Dm3
solicitud de	CMg5
solidaritätszuschlag	B<Ec
solito	dD=H
sollecito	/G;p
sollecito _ #	E@=d
sollten	C6WU
sollten _ bereit	G=k7
sollten _ den	HCf=
sollten sie	C8aI
sollten sie bereit	G=k7
sollten sie den	HCf=
solo _ efecto	AhD:
solo _ la	I;fF
solo _ parte	HNa@
solo _ socio	:Ci:
solo a	C][>
solo a efecto	AhD:
solo come	W?[7
solo e	aJ@S
solo il	aM@J
solo para	9fQ;
solo para socio	:Ci:
solo per	ac0<
solo se	<<cH
solo una	HNa@
solo una parte	HNa@
soluzione	M?I]
soluzione _ il	FMAa
soluzione entro	FMAa
soluzione entro il	FMAa
some	1;t.
somebody	KMBa
somm	9aIL
somma	Mb8N
somma _ è	H[L@
somme	[;B[
somme _ #	SM?[
somme _ avec	bBE>
somme _ débitée	BLbE
somme _ exigible	D?QU
somme _ intervention	aI?B
somme _ le	?@9l
somme _ sur	gH@7
somme _ été	dAEA
somme a	dAEA
somme a été	dAEA
somme compensée	bBE>
somme compensée avec	bBE>
somme due	4A6o
somme est	_B?V
somme reste	ECe;
somme sans	aI?B
somme sans intervention	aI?B
somme sera débitée	BLbE
somme sur	@I_J
sommersemester	>=Dh
sommersemester #	ABFe
son	L/VW
son #	@E:g
sonderumlage	@@Bc
sono #	G9QZ
sono # ¤	OHe=
sono _ ¤	OHe=
sono allegati	TF>Y
sono i	GIb>
sono state	Wf10
sono stati	bHG;
sons	76@m
sonst	W?1a
sonst _ wir	JK@_
sont	D8SY
sont _ compri	KKd7
sont _ le	BENa
sont _ sous	I>c>
sont _ à	hMA9
sont de	@CLa
sont exonéré	C5p0
sont pas	HDd@
sont pas compri	KKd7
sont prélevé	HKa;
sont réglé	nJ:0
sont à	9FI_
soon	:?XW
soon as	?AaN
sooner	FJDa
sopra	B@VW
sorgen	a@<J
sorgen _ am	dGD6
sorgen _ für	VD?T
sorgen sie	a@<J
sorgen sie am	dGD6
sorgen sie für	VD?T
sorry	7aFS
sorry _ bill	CdD=
sorry about	I]@F
sorry we	?a>W
sorry we bill	CdD=
sort	M?I_
sort code	?CSZ
sort it	DIEb
sortie _ zoo	Ka?E
sortie au	Ga<N
sortie au zoo	Ka?E
sospende	D@]J
sospende _ di	LJa@
sospende _ pagamento	GCd;
sospende il	GCd;
sospende il pagamento	GCd;
sospende l'obbligo	LJa@
sospende l'obbligo di	LJa@
sospensione	<@QX
sospensione delle	ABj3
sospesa	3@WX
sostituisce	@+|/
sostituisce _ fattura	L8k>
sostituisce _ n	F7gA
sostituisce _ precedente	?Al8
sostituisce il	EDf<
sostituisce il precedente	EDf<
sostituisce la	B-t8
sostituisce la fattura	L8k>
sostituisce la n	F7gA
sostituisce la precedente	DHaE
sostituita	8x9*
sostituita _ bolletta	?fD7
sostituita _ fattura	An>3
sostituita _ n	FaD@
sostituita dalla	8x9*
sostituita dalla bolletta	?fD7
sostituita dalla fattura	An>3
sostituita dalla n	FaD@
sostitutiva	IK_;
sostituzione	3^9c
sotto	2^7Z
sotto la	Fa?F
sottoscritto	;EaU
souffrance	AEaH
soumission	=@c?
source	^;e*
source _ your	^K?G
source by	bH=B
source by your	^K?G
sous #	?9^M
sous # heur	C<7h
sous _ heur	C<7h
sous _ jour	A=aG
sous garantie	ah&-
sous réserve	BDl2
sous total	F9Be
souscrite	>GHc
soweit	DH:e
soy	B>Ba
sozialamt	kI7:
sparen	6Dp4
sparen _ #	CKcB
sparen _ sich	@Gc@
sparen sie	9Ek9
sparen sie #	CKcB
sparen sie sich	@Gc@
spart	DJc>
spazzacamino	=;Fh
special	6;_e
special assessment	9@cV
specimen	1z1'
specimen not	JcAA
spedita	@VZ8
spedito	A;YP
spedito il	A<ZO
spedizione	Sa@E
speed	BEIe
spend	F;>f
sperre	?DXS
sperren	@H<f
sperren wir	AH>d
sperrmüll	B>9h
spesa _ carico	bJ<C
spesa a	bJ<C
spesa a carico	bJ<C
spesa non	M^S=
spesa per	5>Va
spesa per la	GDBa
spese	RG^>
spese _ #	37r/
spese _ :	=KUU
spese _ a	L;f2
spese _ diffida	AD=d
spese _ gestione	=JWY
spese _ giustizia	Y@S9
spese _ incasso	;Ik:
spese _ insoluto	>^W4
spese _ lite	_6X?
spese _ notifica	CECa
spese _ saldate	jG87
spese _ stato	VCX=
spese a	aB7F
spese condominiali	WD:Y
spese del	?FAb
spese dello	VCX=
spese dello stato	VCX=
spese di	SW>M
spese di diffida	AD=d
spese di gestione	=JWY
spese di giustizia	Y@S9
spese di lite	_6X?
spese di notifica	CECa
spese per	3=n7
spese per insoluto	C@d=
spese straordinarie	X?Q8
spesen	/1lJ
spett	@=:i
spett le	@=:i
spetta	9DGa
spital	X@>a
split	AG>i
sponsor	q1L,
sponsor's	JZ]=
sport	e1a0
sport _ ¤	>KaC
sportabonnement	SKV?
sportello	G@aM
spot	>IDa
spread	?HHa
spring	486x
spring term	BGCh
spurgo	OJa6
spät	95eD
spät storniert	D=J_
spätesten	2?Kb
spätesten #	LN<d
spätesten _ #	=D7o
spätesten am	=G;l
spätesten am #	?G>i
spécimen	2~I"
spécimen _ chèque	D@e=
spécimen de	D@e=
spécimen de chèque	D@e=
squad	]>BJ
square	_@AI
sr	769p
sra	=3>o
srd	PgI=
srd #	Z3^=
srl	Z<5Y
ssa	B>@e
st	B>Gm
st #	>Ne?
st # th	>Ne?
st _ #	@NKd
st _ th	>Ne?
st february	AMNa
st half	:KMi
st march	aMCA
st payment	>MJa
staan	Z@ML
staan quitte	bW90
staat _ #	;aBO
staat _ de	X@8X
staat _ op	ODa<
staat _ open	;=_I
staat het	HI?c
staat nog	3;XT
staat nog open	>=[M
staat op	TAU;
staat open	FFa@
staat ¤	?aDE
staat ¤ #	?aDE
stad	?CYV
stadt	97;j
stadtkasse	J>SV
stadtwerke	9:Cj
staff	e8:H
staff _ #	aDED
staff park	aKG:
stage	=KSW
stall	ECFa
stamp	G8Bc
stamp duty	VA@V
stampa	9d>D
stand	EHaD
stand #	2;6v
stand _ is	JMc;
stand _ receiv	jF<5
stand charge	;86j
stand order	c=t"
stand order is	JMc;
stand order receiv	jF<5
start #	BKFc
start _ the	;Mq5
start _ your	AHi:
start with	NFj1
start with the	;Mq5
start with your	AHi:
startgeld	WaR1
startgeld wird	[FZ;
stata	5fQ@
stata _ per	B]P7
stata addebitata	a9T:
stata revocata	??d?
stata rifiutata	3Bm;
state	N].L
statement _ #	W[5C
statement _ :	?KGd
statement _ account	F>Fd
statement date	8@@q
statement date #	BKNa
statement date :	@MKf
statement is	V=TI
statement no	Dh?8
statement no #	Dh?8
statement of	]X6@
statement of #	g;A;
statement of account	F>Fd
stationnement	CECc
stationärer	IA>e
stato	OYh"
stato :	VTa(
stato : annullata	Ef:G
stato : eliminata	:h5?
stato _ annullata	Ef:G
stato _ dal	YX>F
stato _ dalla	Z?V:
stato _ eliminata	:h5?
stato _ il	?9aG
stato _ per	FaA@
stato annullato	BaBI
stato archiviato	AaAD
stato inviato	@Q[;
stato prelevato	aG<I
stato respinto	>Dg<
stato respinto dalla	>Dg<
statt	JT7_
statu	A^T>
statu :	KuY"
statu : cancell	HaJ>
statu : geannuleerd	E_<D
statu : ingetrokken	F^:F
statu : revers	>f;<
statu : storniert	Gd<@
statu : void	<l28
statu _ cancell	HaJ>
statu _ geannuleerd	E_<D
statu _ ingetrokken	F^:F
statu _ revers	>f;<
statu _ storniert	Gd<@
statu _ void	<l28
statut	VWa+
statut :	VWa+
statut : annulé	Cj8?
statut : annulée	Ed<I
statut _ annulé	Cj8?
statut _ annulée	Ed<I
stavolta	:HcM
stay	P?MW
std	:Q:a
std _ #	DV<S
std à	@V<T
std à #	DV<S
steht	25Y^
steht aus	8?i?
stellen	=:UZ
stellen _ in	LIb>
stellen wir	DBcD
stellplatz	@D?e
step	;D?l
sterbegeldversicherung	]IN;
sterilizzazione	b5K@
stern	B=Fe
stessa	:Kf@
stesso	C<_H
steuer	1ZJR
steuerabzug	?A^J
steuerabzug _ lohn	?A^J
steuerabzug vom	?A^J
steuerabzug vom lohn	?A^J
steueramt	8:>k
steuerlich	H=MZ
steuernummer	AFMb
steuernummer #	AHNb
steuernummer # #	AHNb
steuernummer _ #	AFMb
sticker	I?Ba
still	1/pM
still _ come	EI<e
still _ on	CLAd
still _ pay	4FUU
still _ to	GHo.
still at	YOY?
still due	K;f>
still has	ILl1
still has to	ILl1
still not	MMa>
still open	@H[J
still owing	JJ?b
still stand	E5l3
still to	2DQZ
still to come	EK=d
still to pay	4FUU
stimata	<VQN
stimati	=6j7
stipendio	m6F2
stitch	:EJg
stop at	BOAd
stopgezet	-8Y^
stopgezet _ over	JMaC
stopgezet gelieve	JMaC
stopgezet gelieve over	JMaC
stopp	Y=TF
stopp _ your	VE^4
stopp from	nH54
stopp from your	dL@=
stopp the	@KHZ
stoppen	QF=Y
stopt	?HcE
stor	==g?
storage	888s
store	X6?R
stornata	7nC)
stornata _ #	=e?9
stornata _ con	Me9L
stornata il	=e?9
stornata il #	=e?9
stornata in	=Co;
stornata integralmente	K_@E
stornata integralmente con	Nb?N
stornato	3^W2
stornato _ #	7eJ5
stornato il	7eJ5
stornato il #	7eJ5
stornato la	E8hC
storneringskosten	.?_P
storneringskosten _ #	4.z%
storneringskosten ¤	B<i:
storneringskosten ¤ #	B<i:
storniert	+ca3
storniert #	DdJ.
storniert # ¤	N=eB
storniert _ #	4TNM
storniert _ ¤	N=eB
storniert am	6V+U
storniert am #	6V+U
storniert der	H<f:
stornierte	J=_H
stornierte rechnung	J=_H
storno	=tL"
storno _ #	GAi4
storno _ fattura	Kg@@
storno _ rechnung	La<D
storno parziale	DDbJ
storno totale	Lb>E
storno totale fattura	MdHB
storno zu	La<D
storno zu rechnung	La<D
stornogebühr	>&~#
stornogebühr #	H9j6
stornogebühr _ #	K<h?
stornokosten	24aV
stornorechnung	Cx4,
stornorechnung _ re	HaF>
stornorechnung _ rechnung	MaC@
stornorechnung zu	Ds9.
stornorechnung zu re	HaF>
stornorechnung zu rechnung	MaC@
stort	Y8IU
stort het	];[>
storten	-3u9
storten _ #	DH6k
storten tegen #	IK?a
storten voor	GK<e
storten voor #	GK<e
storten wij	KLj4
strada	F>;c
straight	eACF
straight _ us	aJL;
straight to	aJL;
straight to us	aJL;
stralciato	0u-/
straordinarie	X?Q8
strata	^C:P
strata levy	iH=?
straßenreinigung	78=o
street	;>?i
stretch	JKk3
stretch to	JKk3
strictly	>?aD
strictly #	ADb?
strictly # days	ADb?
strictly _ days	ADb?
string	ABCe
strippenkaart	X2p'
strom	07Hm
stroom	;9:l
struck	7b=L
struck off	@>Be
struck out	>eD8
structurée	>E]W
structurée :	EMKa
structurée : #	EMKa
structurée _ #	AIIf
struttura	S>d,
struttura e	=IbH
stub	<9]I
stub _ payment	E=TQ
stub with	=9_F
stub with payment	E=TQ
student	V?UL
student #	@B>d
student :	8J=m
student _ #	CHFa
student _ company	aIK;
student copy	^5?Y
student loan	aIK;
student loan company	aIK;
student whose	GNc>
studente	bGR/
studentnummer	@>Ec
studi	P<PW
studi non	KEaC
studierendensekretariat	AAGa
studierendenwerk	B?Gd
studio	LX4X
studio con	bH=V
stuk	GHa=
stunde	09o4
stunden	._QA
stunden _ abgesagt	HEe9
stunden vorher	HEe9
stunden vorher abgesagt	HEe9
stundung	:<n8
stuur	8>UQ
stuur _ kopie	GIcA
stuur een	GIcA
stuur een kopie	GIcA
stuur het	DHq+
stuur je	IMa>
stuurt	?@bJ
style	C@:f
stérilisation	aE<Z
stück	IBGb
su _ #	/j^<
su _ :	NYV>
su _ ;	>MeG
su _ a	gADE
su _ abone	==j:
su _ anterior	=GAc
su _ atenderá	gF9A
su _ bancaria	^H:W
su _ con	C?aL
su _ corriente	cN>G
su _ cubre	[AR<
su _ de	b3PD
su _ del	=Co,
su _ di	}I"P
su _ en	W@Y=
su _ es	XI;U
su _ este	eF>?
su _ fija	VAZ<
su _ fue	?Jaa
su _ gracia	VDY2
su _ ha	4JfF
su _ habitual	cGA<
su _ junto	^M?T
su _ la	^KX4
su _ le	AJaF
su _ no	?Ya1
su _ nos	9FK]
su _ para	GFa>
su _ periódica	cEE7
su _ por	Ne9?
su _ quedó	9I^T
su _ se	XE?[
su _ si	@JTW
su _ sin	e=F0
su _ veterinario	MI]:
su _ y	MLb2
su _ ya	RFY=
su archivo	@UW7
su aseguradora	P<OR
su baja	GDaH
su banco	S1PS
su banco ;	@McG
su banco el	0@b^
su banco ha	7G[Q
su banco no	^6f0
su banco nos	9FK]
su banco pague	JN_@
su cargo	.4Oc
su carta	RYU'
su carta #	:]d+
su carta di	~I"J
su compañía	aDT1
su compañía de	^GI:
su comunidad	_K@J
su consumo	E7XO
su conto	UDP<
su contrato	FGBa
su cuenta	c<^&
su cuenta :	bN?H
su cuenta a	gO;H
su cuenta bancaria	aN@D
su cuenta corriente	cN>G
su cuenta de	iL=8
su cuenta el	bC?I
su cuenta es	eKA?
su cuenta habitual	aHA>
su cuenta y	XKO@
su cuota	aB^/
su cuota de	WCV?
su cuota en	BNb?
su deuda	GGd@
su devolución	ZAR>
su devolución de	ZAR>
su domiciliación	EIp4
su empresa	]?X+
su empresa le	BKb?
su empresa no	ALc@
su entidad	fC8Q
su entidad atenderá	aH?C
su factura	V?<]
su favor	M^E@
su fianza	bFA@
su iban	[G^6
su línea	B@YO
su padre	g@=<
su pago en	WE>R
su pago gracia	VDY2
su parte	a?6Q
su patrón	]GK8
su pensión	fHC;
su permiso	=JaK
su piso	DHaD
su plan	SA[<
su plan veterinario	MI]:
su póliza	M7a>
su recurso	D_P9
su recurso y	GRZ>
su saldo	Y>FU
su saldo a	^@Q:
su seguro	H5fC
su seguro cubre	[AR<
su seguro de	8LS]
su seguro del	QF^5
su suscripción	YM>[
su suscripción se	YN?X
su tarjeta :	^MV7
su tarjeta el	KG:a
su tarjeta ha	BBf:
su totalidad	7fI9
su transferencia	UAa(
su transferencia periódica	cEE7
su vencimiento	gFE3
su vencimiento la	ZL^5
su visa	sG?,
sua	a.PP
sua _ a	rB-9
sua _ e	>Kk6
sua _ ha	^;a.
sua _ è	8=Za
sua assicurazione	_>BO
sua banca	iBD@
sua banca e	>Kk6
sua nuora	c:U1
sua pensione	aJ?E
sub	A?Ba
subito	;:L^
subject	<;Fd
subject :	>>>f
submitt	f4A@
submitt #	:EHg
submitt _ delta	TFV@
submitt to	j7B0
submitt to delta	TFV@
subs	B:Ka
subs are	GK?b
subscription	VWO;
subscription _ this	D^S<
subscription _ year	?Ua=
subscription for	>]DL
subscription renew	iLC8
subscription this	?Ua=
subscription this year	?Ua=
subtotaal	@BI^
succession	F<^P
successiva	@He?
successivo	[I;N
sueldo	;==f
sueldo y	>>>c
suelta	39q0
suit	9CP_
suite	9aTH
suite _ la	aK9U
suite _ votre	96n9
suite au	JC>]
suite de	Y@U=
suite de la	aK>J
suite à	7NaI
suite à votre	=;g?
suivant	c;X9
suivra	@_FJ
sujeto	DBEa
sujeto pasivo	DBEa
sul	k,>J
sul _ #	4?<k
sul _ :	TNU>
sul _ conto	]DP>
sul _ del	bC=D
sul _ e	@FaQ
sul _ iban	?HcC
sul _ il	eI?<
sul _ it	dMH;
sul conto	U=TD
sul conto iban	?HcC
sul conto il	eI?<
sul conto it	dMH;
sul sito	=BWY
sul suo	fEF<
sul suo conto	eFH:
sull'originale	IFBa
sulla	v9F+
sulla _ carta	jK6H
sulla _ inps	aF?H
sulla _ lasciata	eC8H
sulla _ non	6Cn7
sulla carta	g=P/
sulla carta lasciata	eC8H
sulla pensione	h?L5
sulla pensione inps	aF?H
sulla pensione non	:Hl9
sulla sua	fM:L
sulla sua carta	fM:L
sullo	i><7
sullo stipendio	i><7
sum	E2Pa
sum _ ¤	>B1p
sum is	DIaE
sum of	EH>e
sum of ¤	FI?d
suma	/;Gi
suma a	7JeE
suministro	^5ER
summe	4R,d
summe #	=d7D
summe eur	C6Bk
summer	;89o
summer term	JLCa
summon	EMFa
sunday	D>=l
sunday _ #	?HLe
sunny	A?Dc
sunny tour	EAGa
suo	cGID
suo _ :	:JXN
suo _ corrente	aHJ;
suo _ di	XJ?V
suo _ non	>aQ8
suo _ restano	?IaC
suo _ ricorrente	[KV5
suo _ ¤	ADe<
suo bonifico	P@]A
suo bonifico ricorrente	[KV5
suo carico	?:WQ
suo carico :	=KaH
suo carico ¤	ADe<
suo conto	nDA6
suo conto corrente	aHJ;
suo credito	a4S7
suo credito restano	?IaC
suo debito	bM9O
suo pagamento	bAL(
superficie	B@Df
superior	BBn0
supersed	-Tu"
supersed _ #	2"z-
supersed _ invoice	C_W;
supersed by	:x)1
supersed by invoice	Dg9?
supplement	S2TZ
supplement _ paid	Z@N?
supplement have	Z@N?
supplement have paid	Z@N?
supply	679r
supplément	4:p:
supprimé	.s/5
supprimé par	6h5@
supprimée	8r30
sur	gN:D
sur _ #	Eh6F
sur _ avoir	f?;C
sur _ carte	SB[4
sur _ compte	Z@AX
sur _ de	U:ZJ
sur _ dépôt	pD7/
sur _ gouv	BLb<
sur _ mois	:AW[
sur _ n	Cb?A
sur _ paie	_J?F
sur _ pension	a<T1
sur _ portail	UL<[
sur _ salaire	]F>N
sur _ site	?K]L
sur carte	Ae9>
sur cette	7:jF
sur cette facture	7:jF
sur demande	DAaD
sur facture	]P<,
sur facture n	Cb?A
sur la	gI)S
sur la facture	Za><
sur le	a=9S
sur le dépôt	hE?5
sur le portail	UL<[
sur les	61Ze
sur notre	9HeD
sur notre site	?K^J
sur présentation	8<cM
sur présentation de	8<cM
sur salaire	a?V9
sur salaire paie	_J?F
sur ta	dHA?
sur ta carte	dHA?
sur vos	TC8Z
sur vos prochain	SG?T
sur votre	k;@C
sur votre avoir	f?;C
sur votre carte	@Hd9
sur votre compte	aB;Q
sur votre dépôt	eK>>
sur votre pension	^=V0
sur votre prochain	SI_:
sur votre salaire	]F>N
surcharge	48Lg
surcharge _ #	DD?d
surcharge ¤	ED@b
surcharge ¤ #	ED@b
sure _ is	aLL?
sure there	aLL?
sure there is	aLL?
surgeon	>ABg
surrender	En44
sus	@TYI
sus _ de	a;V6
sus _ se	@e;=
sus _ y	GId@
sus alegacion	?eQ1
sus dato	C@?e
sus derecho	a@BA
suscripción regalo	QH[0
suscripción se	YN?X
suscrito	YAa8
suscrito _ pac	aBY:
suscrito a	aBY:
suscrito a pac	aBY:
suspend	>8[O
suspend pas	G=TT
suspende	D@Ja
suspende _ obligación	KFa@
suspende la	KFa@
suspende la obligación	KFa@
suspendida	GcAC
suspendió	C_L3
suspendu	>DQY
suspendue	??j:
suspension	<?Kb
suspension de	AHaC
suspensión	<BJ_
sustitución	MAb=
sustituida	>o7;
sustituida _ la	?p92
sustituida por	?p92
sustituida por la	?p92
sustituye	;<x-
sustituye _ la	?;q5
sustituye a	?4t5
sustituye a la	?4t5
sustituye al	@;m6
sustituye por	Jb@F
suva	g8T,
suya :	BNaH
suya : #	BNaH
suya _ #	BNaH
sw	fKA<
sw #	fKA<
sweep	A>De
swept	=CGg
swimm _ the	YLa=
swimm on	YLa=
swimm on the	YLa=
switch	2B[T
switch _ direct	8I[M
switch to	8IaL
switch to direct	8I[M
syndic	M4Oa
syndic _ paie	N@a8
syndic de	TD;Z
syndicat	EG>a
syndicu	aBBP
system	B><f
système	]L@Q
szf	a>N7
számla	B@Ed
sábado	7B=k
sábado #	7B=k
säumni	GEAa
séanc	;?:j
séanc :	FEBa
séanc : #	FEBa
séanc _ #	ED?c
séance	77dH
sécurité	7>Ud
sécurité sociale	<AW]
séjour	U9NQ
séjour _ #	IK@a
séjour _ en	ZGN7
séjour du	IK@a
séjour du #	IK@a
séjour pris	ZGN7
séjour pris en	ZGN7
sì	_=0a
sólo	8?m>
söhne	dD9H
t	0LAi
t #	K?Ac
t _ #	L?aF
t _ v	;b<G
t b	IbG>
t b v	IbG>
t m	O;ZH
t m #	N?bB
t n	?>Ee
t n v	?>Ee
t w	GeC:
t w v	GeC:
ta	S63c
ta _ enregistrée	YJ^:
ta carte	bFLA
ta carte enregistrée	YJ^:
tabaccheria	DG9h
table	;D>g
taeg	C8<p
tag	S9NT
tag _ entlassung	YHP=
tag balance	XJ_;
tag bei	YHP=
tag bei entlassung	YHP=
tage	U=:a
tage _ #	@H;j
tage nach	aH>D
tage netto	1IWS
tage x	FMCa
tage x #	FMCa
tage à	FI@c
tage à #	FI@c
tagen _ abzug	ML?a
tagen ab	YJ>V
tagen mit	LN?_
tagen ohne abzug	ML?a
tagliando	[A>S
taglio	/:[a
taille	CC=f
taille _ haie	CC=f
take	N@Ca
take _ #	fGR9
take _ from	<LMa
take _ payment	_LP?
take _ to	?EWR
take it	?GIa
take no	?AeG
take place	>YFU
take your	HJ9f
take ¤	hGZ/
take ¤ #	hGZ/
taken	xEJ(
taken #	}7,'
taken _ #	]C;N
taken _ leav	CFaD
taken _ of	c@9I
taken _ the	:?fV
taken _ this	FBaD
taken _ your	o@<8
taken automatically	WCa3
taken from	R?DU
taken from the	CDAb
taken from your	bDHC
taken off	XLV>
taken off leav	CFaD
taken off the	;Gg<
taken off this	FBaD
taken off your	kE75
taken on	bFM?
taken on #	aF;H
taken out	hE?:
taken out of	hE?:
tale	?FS[
tale addebito	BKbA
talk	FK>c
talk to	GK>c
taller	HL;f
taller de	Fa=J
talon	)9ZT
talon #	0@;t
talon _ dessou	GN?a
talon ci	GN?a
talon ci dessou	GN?a
talón	@DVP
tamarack	<CJe
también	DB:f
tan	9=Ah
tandart	<8;g
tandartspraktijk	B=Ad
tandartspraktijk de	DADa
tank	@BAf
tantièm	7CEk
tantièm _ #	8EGl
tap	DBAa
tard	<FGg
tardar	UF:S
tardar _ #	7KDi
tardar el	/HAq
tardar el #	7KDi
tarde	;@@h
tardi	9DTa
tardío	:DS[
targa	;>Cj
targa _ #	@AEf
tari #	TA<a
tarief	D1=o
tarif	+]PG
tarifa	7W6V
tarifa #	C=Fh
tariff	:9@k
tariffa	:7cE
tariffa agevolata	GD@c
tarihi	DHGb
tarihi :	DHGb
tarihi : #	DHGb
tarihi _ #	DHGb
tarjeta	D?aL
tarjeta #	UaL"
tarjeta # denegada	@Db<
tarjeta # operación	a:K1
tarjeta :	TE[/
tarjeta : activo	iL7H
tarjeta _ #	Y6@R
tarjeta _ :	mH4>
tarjeta _ activo	iL7H
tarjeta _ denegada	=Ce9
tarjeta _ el	=g5X
tarjeta _ en	T9]7
tarjeta _ la	_M8]
tarjeta _ operación	a:K1
tarjeta _ pasó	<Lj=
tarjeta _ sido	EBb9
tarjeta _ teléfono	FLc9
tarjeta con	aEF=
tarjeta de	:K[T
tarjeta el	UF8S
tarjeta el #	PG:W
tarjeta en	3D=m
tarjeta guardada	N7b*
tarjeta ha	BBf:
tarjeta ha sido	EBb9
tarjeta no	5HDc
tarjeta no pasó	<Lj=
tarjeta o	JMr.
tarjeta o en	LNa?
tarjeta por	FLc9
tarjeta por teléfono	FLc9
tarjeta rechazada	6@WV
tarjeta regalo	]FP4
tarjeta terminación	M:[;
tarjeta terminación #	M:[;
tarjeta terminada	WFQ?
tarjeta terminada en	WFQ?
tarjeta visa	aFF6
tarjeta visa #	iJ8:
tasa	ZJ>R
tasa _ basura	R=[H
tasa de	L:ZP
tasa de basura	R=[H
tasa por	9a2a
tassa	?5T_
tassazione	8e<B
tasse	d1X7
tasse universitarie	gE8<
taux	@?>f
taux de	EBEa
tax	=EGf
tax #	C>Dg
tax _ #	EI>a
tax _ :	EC>e
tax _ be	JOa@
tax _ for	D^>M
tax _ inv	J]N=
tax _ paid	GNaA
tax _ pay	]N=N
tax _ so	ZL_8
tax _ to	[GX<
tax bill	LF@]
tax code	aKa6
tax code so	ZL_8
tax invoice	3A[V
tax invoice inv	J]N=
tax payable	FH=a
tax rout	[GX<
tax rout to	[GX<
tax year	DKFc
tax ¤	FE@d
tax ¤ #	FE@d
taxe	I?Hb
taxe #	6?Gl
taxe _ #	B@Ja
taxe _ séjour	>IFb
taxe _ this	JNa=
taxe d'habitation	DECa
taxe de	MG=b
taxe de séjour	>IFb
taxe foncière	6XKQ
taxe forward	JNa=
taxe forward this	JNa=
taxe reste	GHe9
taxe scolair	aKL;
taxpayer	3AAi
tb	A=Be
tb #	DBCf
te _ #	bM9R
te _ :	X?TC
te _ aan	9Ik4
te _ afgezegd	;9j:
te _ betal	DH<c
te _ bij	7:YQ
te _ dan	XN>Y
te _ geannuleerd	D8g<
te _ het	bFAB
te _ la	IaBD
te _ naar	JMaA
te _ op	F4:f
te _ pasamo	cIB?
te _ tegen	>CHa
te _ uw	a@EE
te _ vanaf	NO?a
te _ voor	<BaI
te _ zero	b]-7
te _ ¤	D_W;
te betalen :	S?WD
te betalen vóór	GI;g
te betalen zero	b]-7
te betalen ¤	CaW7
te doen	aDO=
te doen het	aFBB
te la	bD<M
te laag	:KL]
te laat	/(u6
te laat afgezegd	;9j:
te laat dan	JN?a
te laat geannuleerd	D8g<
te laat voor	DJa@
te late	DH<c
te late betal	DH<c
te lo	?F]T
te maken	a?DT
te passen	EJa@
te rekenen	:DR[
te rekenen vanaf	NO?a
te schrijven	KGa6
te storten	23fG
te storten voor	GK<e
te veel	CEt+
te vereffenen	>8bN
te vermelden	CABc
te vervallen	>iB6
te voldoen	I:TQ
te voldoen binnen	NMaA
te voldoen vóór	FDc?
te worden	B@Sa
tea	?C@e
teacher	EDIa
team	253t
tear	Am;3
tear _ one	JaAB
tear _ up	DeB6
tear this	Fh=6
tear this one	JaAB
techniek	_<;H
tegemoetkom	<]Z4
tegen	L&gJ
tegen #	2A0v
tegen # #	<F9j
tegen _ #	<FR]
tegen de	=@v(
tegen het	i2D<
tegengeboekt	,z1(
tegengeboekt #	8kA5
tegengeboekt # #	8kA5
tegengeboekt _ #	1t7.
tegengeboekt op	9f><
tegengeboekt op #	9f><
tegenpartij	bH>A
tego	b0i+
tego _ uw	l=83
tego van	eCK4
teil	C2fB
teil der	4Cn6
teil des	GEe9
teilbetrag	@A?n
teilbetrag #	:MMg
teilbetrag # :	:MMg
teilbetrag :	BHEc
teilbetrag : #	BHEc
teilbetrag _ #	BHEc
teilbetrag _ :	:MMg
teilbeträge	<BOY
teilen _ uns	IGc@
teilen sie uns	IGc@
teilgutschrift	FKl4
teilgutschrift _ #	FKl4
teilhabe	dEA:
teilkasko	b:9M
teilnahme	9AgK
teilnahme _ lastschriftverfahren	@Ke9
teilnahme am	9Jj7
teilnahme am lastschriftverfahren	@Ke9
teilnehmen	TLU?
teilnehmer	<?aO
teilnehmer _ lastschriftverfahren	@Ef<
teilnehmer am	@Ef<
teilnehmer am lastschriftverfahren	@Ef<
teilweise	#:pL
tejado	8@=g
tel	BGIb
tel #	BGIb
tel # #	BGIb
tel _ #	BGIb
telecom	A@Cd
telefon	88Mc
telefonico	R=XD
telefonisch	DBBa
telefoon	Bb=J
telepas	n?1;
telepeaje	KHi5
television	@C>b
telken	NK?Y
tell	a?NG
tell _ the	INaC
tell us	U@QK
tell us the	INaC
telt	<IWM
teléfono	A>]Q
temp	I:WU
tempo	AA>g
tempo fino	CH@c
ten	J_1W
ten #	cH;?
ten _ op	?D=g
ten _ van	WU@G
ten _ verstuurd	CdA<
ten days	EE@b
ten instalment	;C>f
ten laatste	1:8r
ten laatste op	?D=g
ten laste	X.HT
ten laste van	]1JL
ten onrechte	:k=8
ten onrechte verstuurd	CdA<
tenancy	b<L@
tenancy deposit	e<V4
tenant	=FM_
tender	h@>9
tender :	i@?8
tendrá	EECa
tenemo	DAi6
tenemo su	EAi4
tenerne	LaG=
tenerne conto	LaG=
tenez	AeI6
tenez _ compte	AeI6
tenez pas	AeI6
tenez pas compte	AeI6
tenga	PdR2
tenga _ cuenta	=bJD
tenga _ della	JEaA
tenga conto	9eK:
tenga conto della	JEaA
tenga en	=bJD
tenga en cuenta	=bJD
tenga la	aJL6
tenga saldo	aC3Y
tenir	AdFH
tenir _ de	BWW=
tenir compte	AdFH
tenir compte de	BWW=
tenni	BBGb
tenni club	DDHa
tenth	FJAb
tenuta	i>8Y
tenuto	>Fi5
tenuto a	BJe9
tenzij	6G]a
tenzij u	6HcT
tenía	TJR<
ter	UWU<
ter _ van	=6m3
ter info	]f74
ter informatie	WP7Q
ter vervang	?8m/
ter vervang van	?8m/
tercero	D<aT
teresa	@=Ff
term	L9Fb
term #	0@?w
term :	]>X?
term : #	4CUW
term : dd	nI13
term : net	BLHb
term : strictly	ADb?
term _ #	2BQ^
term _ come	aFC@
term _ dd	nI13
term _ net	BLHb
term _ strictly	ADb?
term and	IKCa
term are	HIFa
term's	hHC5
terme	BEAf
termijn	a)PQ
termijn #	c;8C
termijn # van	pGC*
termijn _ #	aGBC
termijn _ mei	:JSa
termijn _ van	pGC*
termijnbedrag _ ¤	>K=f
termijnbedrag op	SLa7
termijnbedrag van	WG=X
termijnbedragen	a8EI
termijnen :	?Lb@
termijnen : geef	?Lb@
termijnen _ :	fH@>
termijnen _ geef	?Lb@
termijnen _ uw	aMBI
termijnen _ ¤	dC:E
termijnen van	jD5C
termijnen van uw	aMBI
termijnen van ¤	dC:E
termin	,/lH
termin am	FAe9
termin mehr	GKa;
termin zu	BJcC
termina	J?Aa
termina _ #	R@IW
termina con #	]HP?
terminación	L_W5
terminación #	LaY1
terminada	ZDU7
terminada _ #	ZDU7
terminada en	ZDU7
terminada en #	ZDU7
terminado	I2_H
terminado _ #	QA6b
terminado en	fG6I
terminado en #	fG6I
terminant	^KJ=
terminant _ #	^KJ=
terminant par	^KJ=
terminant par #	^KJ=
termination	?<QT
termination charge	D@g9
termine	G3=j
termine :	9LAg
termine _ #	NK>[
termine _ pagamento	CH;f
termine di	?C4n
termine di pagamento	CH;f
termini	;<ZR
terminé	<Ci8
terminée	@F[Q
terminó	9:_V
terminó _ #	9?aX
terminó el	9?aX
terminó el #	9?aX
terpstra	C=Dc
terra	?9Cg
terug	2KhD
terug ?	NOd;
terug _ de	59lA
terug _ het	>Bj7
terug _ uw	EMaF
terug op	;?QX
terug van	ACdC
terug voor	HIj3
terug zodra	<?f@
terugbetal	7<Na
terugboeken	ILe>
teruggaaf	a?V:
teruggeboekt	.hh2
teruggedraaid	)pd%
teruggeleverd	??aH
teruggestort	2rA"
terugvragen	JKf9
terza	>D>g
terzo	[ER8
terzo _ :	[ER8
tesoriere	2_Z>
tessera	8>Eg
tesseramento	aA@U
test	8K+l
test #	F=Fc
test print	El>.
tetto	DaC@
text	M>;d
textform	A@>d
th #	>Ne?
th # th	>Ne?
th _ #	*FZi
th _ th	>Ne?
th _ usual	_ML@
th and	KOc<
th as	_ML@
th as usual	_ML@
th february #	>ILb
th january	<HFl
th january #	CLId
th of	aHIA
th or	>Ne?
th or #	>Ne?
than	JB@e
than #	CFPa
than # #	EKFb
than # days	MJ?d
than # hour	HHh8
than _ days	MJ?d
than _ hour	HHh8
thank # #	:NJf
thank _ #	oG;4
thank _ :	:Jm5
thank _ ¤	ENa?
thank for	LX9V
thank you :	:Jm5
that	L<7m
that _ #	CG>e
that _ can	KMb?
that _ have	JT=]
that _ is	TL]<
that _ remain	LJa@
that _ ¤	?F8k
that date	>E_J
that day	KNBa
that is	IJ@b
that the	]G9O
that we can	KMc>
that's	U=3a
that's #	ANLa
that's _ #	@C?e
that's _ right	bLI<
that's all	bLI<
that's all right	bLI<
that's ¤	CDAb
that's ¤ #	CDAb
the # day	FaQ>
the _ !	<@Wa
the _ :	9XE[
the _ above	6UNX
the _ amount	?7iD
the _ and	S:YG
the _ are	VD:Z
the _ at	7?Ck
the _ automatically	5OmE
the _ balance	YXa0
the _ below	MCg;
the _ bill	:=dI
the _ by	CHDf
the _ cancel	XM]=
the _ card	aJEE
the _ charg	Aa?H
the _ charge	;W[D
the _ child	FBaA
the _ clean	bIX2
the _ clear	B@Db
the _ come	O=PT
the _ cost	W9OQ
the _ council	dGT6
the _ court	CJBd
the _ days	Aa@K
the _ debit	=EUQ
the _ desk	aJU@
the _ did	E^R8
the _ direct	jFB2
the _ door	?IKa
the _ driver's	dG?;
the _ due	a@FK
the _ ending	S@?Q
the _ fee	S4q/
the _ fees	FaX9
the _ filing	GYU6
the _ five	NLa?
the _ for	-4Th
the _ fund	JeA<
the _ go	CHKa
the _ goes	DLGb
the _ half	GKFa
the _ has	c:OI
the _ have	IL?b
the _ hire	fHF8
the _ hour	DaX@
the _ if	HLAa
the _ in	M?J]
the _ instalment	4JhB
the _ insurance	aLC@
the _ itself	L@f:
the _ just	cMF:
the _ line	AJ<e
the _ list	SB2e
the _ man	AFDe
the _ may	?GYN
the _ month's	<NaI
the _ mr	JJGa
the _ music	aEX4
the _ must	IM?b
the _ named	EKa?
the _ not	JB<c
the _ notice	HCb>
the _ number	=C4n
the _ ombudsman	ONAa
the _ one	G1aT
the _ online	JMd=
the _ only	9?]X
the _ payment	]E6R
the _ plan	aK[:
the _ please	DLcB
the _ portal	8Hh:
the _ premium	[I[=
the _ price	bMJA
the _ rate	bI=I
the _ remain	DGn0
the _ saved	TMa;
the _ sent	@>aE
the _ shall	;F:j
the _ shown	Y?a=
the _ slip	^E@J
the _ so	_>_/
the _ stand	H:fA
the _ this	X[=?
the _ to	;AbK
the _ trip	P^F@
the _ under	iD>8
the _ visit	IaBA
the _ was	XVX5
the _ way	DLd=
the _ we	aBW?
the _ will	P@3a
the _ year	ZB7U
the _ you	i@AF
the _ ¤	<Y@]
the above	bCU<
the above sum	XI[<
the account	XT?N
the amount	SBf7
the amount due	^N9N
the amount is	OMd=
the amount shown	MNaB
the amount you	_M7V
the app	<FPZ
the arrear	FMd=
the association	IH>^
the attach	Nc;L
the back	@DPX
the balance is	;CbK
the balance of	?VLY
the bank	XG7Y
the bar	;U<a
the bill	9>aO
the bin clean	YK]8
the board	:FBj
the book	<A?k
the brace	Ba=H
the car	YaM4
the card	cBU7
the card ending	eKE<
the card on	TKb8
the card saved	TMa;
the card we	cFP4
the card you	bHY/
the caretaker	DF@a
the charg	KAa:
the check off	XLU>
the claim	XIY@
the claimant	CLBa
the clean	ILe;
the clerk	HKGa
the club	@dB?
the committee	:Nc@
the committee has	C]>O
the company	>N^G
the content	?JKb
the cost	7HaM
the cost of	>Id@
the council	fDV4
the council meet	WJY=
the council pays	ZOZ>
the county	g?Q5
the county music	aEX4
the court	AcPC
the court may	>KWP
the cover	DMJa
the credit	b>>R
the credit on	aDBG
the customer	,DnC
the cut	aDS8
the damage	DRe7
the date	KGaF
the date shown	VH_:
the debt	FD@d
the department	UL@Z
the deposit	_>CN
the difference	ZLa@
the direct debit	=EUQ
the draft	??cD
the due	aHMB
the due date	aHMB
the easiest	GNe=
the easiest way	GNe=
the estate	@]OG
the exces	cI7K
the executor	=aT4
the family	?Jf=
the fee	S>C]
the fee of	HC=e
the figur	YZ?B
the final	jIR2
the final balance	eJ<=
the financial	ECDa
the fine	]Ed1
the fine is	aL>E
the firm you	TJW?
the first instalment	<Lh;
the first of	9MHg
the form	CIg<
the form overleaf	GMc>
the front	aJ@F
the front desk	aKCC
the full	8OaG
the full amount	?8Ra
the full balance	Dac0
the funeral	@[VA
the gate	EHBa
the half	]E?J
the hall	Nb?A
the handset	JdA=
the holiday	FKBb
the home	_N?J
the hospital	^BS<
the house	4h5>
the invoice	:9YX
the invoice date	NM9f
the job	GfB5
the last five	NLa?
the last month's	<NaI
the last one	A?ZM
the late	9PVM
the late fee	H>g9
the late filing	GYU6
the law	BKEd
the list	BCKc
the mandate	KMa>
the mandate overleaf	KMa>
the matter	?D>g
the moment	DNaD
the money	R?e?
the morn	CLGa
the new	i7P7
the new amount	LEaA
the night	CHAa
the office	TF?Y
the old	Q?MV
the original	IIe=
the other driver's	dG?;
the other ¤	:Laa
the overdue	Bb;C
the owner	?EYS
the park	H:dI
the payment	SIp,
the payment of	aNL<
the payslip	?Em/
the penalty	BLg3
the penalty charge	FYX=
the period	JKAc
the phone	>FaQ
the place	G@^F
the plumber's	DEc=
the policy	IV6e
the post	>]d2
the premium	L?p/
the price	]Ia:
the rate	^GP@
the rate on	^GQ>
the receipt	CEj3
the regatta	KWU<
the regatta did	KWU<
the remain	>T[I
the remain balance	HMc;
the rent	a;a>
the rental	UNa<
the repairer	]HO=
the repairer direct	]HO=
the rest	BF;h
the right	>9aO
the right one	G;f<
the same	MQ@Z
the second	?D?g
the shop	CGGc
the site	MJBa
the society	A^>M
the student	EHk3
the subscription	AKe=
the sum	3DeD
the sum is	GKb=
the sum of	JJBa
the tax	GL9h
the tenant	CKa@
the third	CJBd
the toll	MAg9
the total	T@NM
the total shown	bG=D
the tour	EIEa
the treasurer	DGGc
the trial	Z^D<
the tuition	>DaG
the tuition fee	EGa?
the university	aFM7
the upper	IEa?
the vehicle	ONb>
the visa	_IU9
the water	GBaF
the week	@IDd
the whole of	VTS=
the wrong	B^U6
the year	NN@X
the year #	bEGA
the zoo	HbD<
the ¤	JaGG
the ¤ #	JaGG
their	E=TZ
their share	4Ji@
them	L<E_
them _ once	JNa=
them _ the	AMEa
them at	JNa=
them at once	JNa=
themselv	U>^@
then	:8Og
then #	AMKb
then # of	AMKb
then _ it	CLaA
then _ of	>LDf
then _ on	ALBb
then claim	;Eh?
then claim it	CLa>
there	a>9X
there _ no	?@UY
there _ noth	XP?P
there is	aC7W
there is noth	aUB@
there's _ #	BFd@
there's a	CBFa
there's no	E[<]
there's ¤	BFd@
there's ¤ #	BFd@
thereafter	H;7g
therefore	5=Ra
these	W9,n
they	P>8b
they're	?EAg
thing	_>8Q
third	V8@Y
third _ payer	]AU2
third instalment	MD@[
third party	]AU2
third party payer	]AU2
this	VX[0
this _ :	J<0j
this _ a	0UVO
this _ an	:eGJ
this _ and	OhF1
this _ are	gI6@
this _ at	bK@G
this _ been	cH=D
this _ by	@Q[J
this _ cancel	LAaG
this _ charge	F_M9
this _ for	E4u&
this _ from	e>R=
this _ has	VbA7
this _ have	XY=C
this _ in	jZ8/
this _ instead	F6RX
this _ my	Fc=B
this _ no	Gd<B
this _ notice	Bh=7
this _ now	?EXV
this _ on	=[^=
this _ payable	>Fh@
this _ please	IJg7
this _ replac	B4s.
this _ subscription	GXX>
this _ supersed	A:g;
this _ the	L5[O
this _ through	hE=8
this _ to	J<TU
this _ up	JaAB
this _ was	aW2E
this _ will	fAR8
this _ with	XUa4
this _ within	CLeA
this _ you	;EgH
this _ your	e?c2
this _ ¤	TL<^
this account	SL;U
this account with	aHR=
this amount	dL?E
this assessment	mL0H
this bill	JbW3
this bill by	HIa@
this bill cancel	LAaG
this bill has	Gk8B
this bill in	aCDB
this bill replac	KAbB
this bill to	:FSW
this by	<?Ji
this by #	?E5u
this charge	?aS8
this charge has	@a@F
this date	JDb?
this debt	K^>H
this document	=j;9
this fee	4Ol,
this free	CIaH
this from your	YOY?
this half	XFW>
this invoice	aQV2
this invoice for	S4d6
this invoice has	XVG>
this invoice in	fQ8=
this invoice is	DaN9
this invoice on	IeC9
this invoice replac	B9m2
this invoice supersed	A:f?
this is	=JVU
this is a	.FaQ
this is not	XUP8
this is now	?EXV
this is your	@AXP
this letter	DBAc
this month	;VXT
this notice	>NYL
this notice is	WG>a
this one	MiG9
this one instead	F6RX
this one up	JaAB
this one yourself	KIaC
this part	F?a@
this part for	F?a@
this penalty	E^N7
this penalty charge	JMY@
this placement	WJY=
this policy	@?g<
this portion	C8aP
this portion for	D:g=
this premium	]^;?
this property	^GQ>
this renewal	;b]1
this rent	[JQ@
this statement	c;_.
this statement is	]>X7
this sum	aB>S
this tariff	GIaB
this term's	bKF>
this time	T[T5
this up	HaEA
this visit	Ma?A
this year's subscription	GXX>
this ¤	FKaB
this ¤ #	FKaB
thoma	=<Ck
those	13_O
those who	FF?c
three	KG:a
three _ of	IKCa
three busines	IMd<
three busines days	IMd<
three days	bEO;
three month	EJ=d
through	l8Q7
through :	QK;Z
through _ #	NE<X
through _ tax	aKa6
through _ the	dM<@
through on	eF;B
through on the	dM<@
through payroll	WF_4
through your tax	aKa6
thru	<BDe
thu	GIIa
thu #	GIIa
thumb	GEHa
thumb garden	GEHa
thur	;LLg
thur #	AMNa
thursday	8B;n
thursday #	AHHd
thwaite	EDIa
ti	V0IZ
ticket	U?TK
ticket #	F=7i
ticket _ #	4n*?
ticket _ carico	6Ee@
ticket _ per	LDb<
ticket _ à	ILa<
ticket a	6Ee@
ticket a carico	6Ee@
ticket da	DLaB
ticket dovuto	KXP=
ticket modérateur	<@QX
ticket modérateur à	ILa<
ticket è	FGBa
ticket's	[F?S
tidwell	<::j
tiempo	CE?d
tien	a5GP
tien _ :	?Lb@
tien _ hacer	cF<;
tien _ van	eD=<
tien keer	QJ<Z
tien que	a:W4
tien que hacer	cF<;
tien termijnen	aAS/
tien termijnen :	?Lb@
tien termijnen van	eD=<
tienda	-?Dm
tienda _ conveniencia	:IO]
tienda de	:IN_
tienda de conveniencia	:IO]
tiene	VM.a
tiene _ abonar	aGDC
tiene _ hacer	P9PV
tiene _ pagarla	?eA:
tiene _ pagarlo	Bb=M
tiene _ realizar	dA?B
tiene _ recibo	7JUY
tiene domiciliado	<K^N
tiene domiciliado el	<Kh<
tiene el	6LeO
tiene el recibo	8MgH
tiene que	SZ5S
tiene que abonar	aGDC
tiene que hacer	P9PV
tiene que pagarla	?eA:
tiene que pagarlo	Bb=M
tiene que realizar	dA?B
tienen	/CfR
tienen _ hacer	=MdE
tienen que	0Gn>
tienen que hacer	=MdE
tienrittenkaart	a9c-
tier	R7f4
tier :	@AZT
tier _ :	ZDR?
tier _ intégral	lF2>
tier _ refusé	?Lb@
tier garant	.Er@
tier garant :	/EpC
tier payant	_8Z(
tier payant :	nF1C
tier payant intégral	lF2>
tier payant refusé	?Lb@
tijd	;?TS
tikkie	p4R)
tikkie is	Z:Z:
tilburg	BDBb
till	:?3t
tilleul	Z<6V
time	@LEb
time _ may	JLd8
time and	DIh6
time of	LNa@
time on #	CLBb
time ¤ #	ZJ[=
tin	CH=g
tinte	HE@]
tip	-AhL
tip _ dessou	GIaF
tip _ à	BJaC
tip ci	GIaF
tip ci dessou	GIaF
tip sepa	3FaM
tip sepa à	BJaC
tipo	/-YO
tipo de	65cA
title	?GAc
title _ the	AJCa
titolare	9AbJ
titolo	D75i
titre	Ra=G
titre _ #	?Y@Y
titre _ dons	CcB=
titre _ nous	>e=@
titre _ recett	Fc@A
titre _ recette	GdBA
titre d'information	X[?<
titre de	@i8G
titre de recett	Fc@A
titre de recette	GdBA
titre des	CcB=
titre des dons	CcB=
titre exécutoire	>>RT
titulaire	X>Y@
titulaire _ compte	AGd;
titulaire du	AGd;
titulaire du compte	AGd;
titular	X2JR
titular :	8;;k
titular _ la	YBZ<
titular de	YBZ<
titular de la	YBZ<
titular del	]>8a
tl	?HLc
to #	4JKr
to # #	@LHh
to # :	DNKa
to # jan	ANLc
to # january	CNNa
to # jun	<KFg
to # march	3KeB
to # september	CLJa
to :	BEAk
to _ #	6DV]
to _ about	HG?d
to _ account	r/Q*
to _ and	_;1Y
to _ are	CJ@c
to _ banker	aIQ@
to _ bill	CLcA
to _ card	vA@(
to _ club	GdF:
to _ collect	eLC=
to _ date	KHg:
to _ debit	]FY=
to _ dental	TFV@
to _ draft	kMA7
to _ ending	R^5G
to _ february	AKKa
to _ for	p067
to _ from	;J=g
to _ future	=NfD
to _ if	DEi8
to _ includ	HNBb
to _ invoice	cF>?
to _ jan	ANLc
to _ january	CNNa
to _ jun	<KFg
to _ march	3KeB
to _ my	>N_F
to _ next	=H_I
to _ no	_IE=
to _ off	bM:O
to _ on	1AUa
to _ one	FLaB
to _ or	FMDa
to _ our	KIDa
to _ paid	,GaV
to _ payment	FIg?
to _ rent	FKa@
to _ september	CLJa
to _ settl	?MKc
to _ tenant	BJaA
to _ the	7?aX
to _ to	UL>X
to _ university	VH]>
to _ up	UFh5
to _ us	YG[@
to _ with	3F]S
to _ your	+Ur:
to _ ¤	>^2h
to an	DNEc
to and	HNBb
to and includ	HNBb
to avoid	BE9k
to be	Z;KO
to be collect	eLC=
to be debit	dKB>
to be draft	kMA7
to be paid	,GaV
to cancel	a<e:
to cancel your	LJc>
to card	Ia9H
to card ending	Ia9H
to change	BMaB
to charge	BMb=
to clear	GHl4
to collect	3AlF
to collect your	<LfB
to collection	4Ai9
to come	@IQY
to customer	;h8>
to date	+FaW
to delta	TFV@
to delta dental	TFV@
to do	_=KI
to do a	bKE<
to enroll	GJc;
to find	XJ@Q
to follow	<c7C
to get	DJ;b
to go	YF>P
to hand	HMa>
to have	/Ec[
to have your	>Nh;
to hold	FLDa
to hold the	INHa
to it	9=dM
to keep	DI7i
to keep your	GO>d
to master	[GX<
to master account	[GX<
to mastercard	eJE:
to medicare	aF@@
to meet	MM@_
to new	C_>D
to our	>>[Q
to our solicitor	ILf9
to parent	a?Z>
to patient	Y7a4
to pay :	Q?RN
to pay by	ZGa6
to pay in	KN@]
to pay off	bM:O
to pay this	a[4X
to pay your	TK[=
to pay ¤	N<Ad
to payer	9Gk7
to read	CdA:
to read your	CdA:
to renew	:I@i
to ring	_M[8
to ring us	_M[7
to schedule	LMa@
to secure	K@c>
to see	BBCj
to set	>Gl6
to set up	GKg7
to settle	[:Y;
to settle this	VI^9
to stay	@Hf?
to switch	DMaH
to take	?LIa
to that	KGd>
to that date	KHg:
to the card	oI=0
to the club	GdF:
to the university	VH]>
to them	@ELY
to them at	JNa=
to this	_A<P
to us and	bJ@?
to us by	BJBd
to visa	bLE@
to waive	E9h:
to you	CFaJ
to you for	f::C
to you in	A^?P
to your	u0X"
to your account	Z2c2
to your banker	aIQ@
to your card	fBK7
to ¤	IE<e
to ¤ #	IE<e
toca	5EQ]
toch	C<b@
today	.2hW
today #	GGBa
today _ claim	@Bj5
today and	<Eg8
todo	W9DY
todo _ mese	bKA@
todo _ recibo	>HSW
todo el	]K8X
todo los mese	bKA@
todo los recibo	>HSW
todo pagado	lM;2
toegekend	GhM+
toegepast	a-^+
toegezonden	CZa3
toeristenbelast	>=Cg
toernooi	A]P6
toernooi afgelast	A]P6
toeslag	;;kC
toeslagen	B>SS
toestemm	DJk7
together	]<9O
together with	gMI:
told	;I=h
told us	@K?c
toll	K-P_
toll _ #	;FAf
toll _ ¤	bEQA
toll of	gH]-
toll of ¤	gH]-
tom the	IYZ5
tom your	TMa;
tom's	^Ia/
toma	4>=n
toma de	9FCg
tomador	EW8a
tombe	?bAG
ton	@D8j
toneel	;BJh
tonelli	^8<I
tonte	c@G:
too	K8ZM
too late	aMS:
too low	@Gk5
took	^?7H
took _ #	BLNa
took _ of	aA:C
took care	aA:C
took care of	aA:C
top	X7BS
top #	6=2r
top up	7F^K
topp	^GU8
topp _ automatically	^GU8
topp up	^GU8
topp up automatically	^GU8
tornato	B8p.
tornato insoluto	G<l/
torneo	@OTN
torneo _ suspendió	DPY;
torneo se	DPY;
torneo se suspendió	DPY;
tort	@c8M
tot	*DfN
tot #	5<9u
tot # #	CIJb
tot # januari	EHAb
tot _ #	=ACi
tot _ januari	EHAb
tot de	=8r/
tot nihil	@f;<
totaal	61Dq
total	A].g
total #	=->q
total # #	EBGa
total # ¤	H5Ah
total :	Y6;a
total : ¤	EAAg
total _ #	PV-a
total _ :	1t%7
total _ by	MM;f
total _ due	?CAi
total _ la	T_A>
total _ n'avez	8fFE
total _ on	_H>G
total _ pagar	DBEc
total _ parcialmente	KGa?
total _ pay	]>HH
total _ ¤	:R3k
total _ à	=[=M
total a	?QG^
total a pagar	DBEc
total amount	8I?l
total amount due	CKHb
total charge	?GHd
total charge :	?GHd
total chf	DENb
total de	Ld6K
total de la	[YE6
total due	Z<MJ
total due by	MM;f
total due ¤	GH>k
total for	EFNb
total ht	A9Dg
total now	JABb
total now due	KECa
total o	KGa?
total o parcialmente	KGa?
total payable	DHDa
total pendiente	HA@e
total shown	bG=D
total sur	9hC@
total sur la	=cFH
total to	]>HH
total to pay	^>HG
total ttc	B?He
total vous	8fFE
total vous n'avez	8fFE
total ¤	N29h
total ¤ #	O:<a
total à	9@Ch
totale	9c5U
totale #	G>Ad
totale # ¤	I?Ab
totale :	W<RJ
totale _ #	/eM?
totale _ cartella	FbE=
totale _ n	MdHB
totale _ pagare	^2GQ
totale _ ¤	:NHa
totale accordée	Bg;9
totale bolletta	D>Fa
totale da	]0ET
totale da pagare	^2GQ
totale de	H_E?
totale della	Bi=:
totale della cartella	FbE=
totale documento	9ROS
totale documento ¤	DWR;
totale fattura	MdHB
totale fattura n	MdHB
totale ¤	>f3?
totale ¤ #	>f3?
totalidad	6o89
totalidad _ la	9h;=
totalité	_cE*
totalité _ cette	>aGE
totalité _ la	B_8W
totalité _ le	dF<E
totalité _ loyer	QFW>
totalité de	Gd2S
totalité de cette	>aGE
totalité de la	B_8W
totalité des	aJBA
totalité du	f8L0
totalité du loyer	QFW>
totalité par	hF5B
totalité par le	dF<E
toujour	'7jM
toujour impayée	JG^?
tour	1=:s
tous	=9:j
tout _ de	A:o1
tout _ entraîne	GD>d
tout les	FHj2
tout paiement	<Hf<
tout seul	HF>b
toute	75V^
toute _ de	A@h7
toute demande	KDg9
toute réclamation	FI7i
town	7;Bp
town council	FBGc
tps	;;;p
tps #	ED@e
tra	=_=V
trabajo	4h;K
tracciabile	@@OU
trade	?HYV
tragen	0=hE
train	(p/:
train #	9CNj
train _ #	BGMb
train and	J@Ba
traitement	Y>@N
tramitada	:9_U
tramite	v;11
tramite _ il	g>@:
tramite addebito	aL@H
tran	CBEd
tranche	CAFb
tranquila	nA80
tranquillo	hG>7
transaction	]=;P
transaktion	=Ck1
transazione	Q.]5
transazione negata	'1s:
transcurrido	B?PX
transcurrido el	EFc?
transfer	=DKe
transfer :	>N@c
transfer _ direct	PJ^<
transfer _ one	KIg3
transfer by	AN9l
transfer no	ALcB
transfer no direct	ALcB
transfer this one	KIg3
transfer to	?LCd
transferencia	17Sf
transferencia ?	CMm2
transferencia _ #	8IaS
transferencia _ del	_AS4
transferencia _ el	ELAa
transferencia a	?K;h
transferencia ante	3Gl;
transferencia ante del	3Gl;
transferencia domiciliación	:Hk5
transferencia o	@M6i
transferencia periódica	]?X,
transferencia recibo	9Lo1
transferencia sin	CJc<
transferr	8J[R
transmettez	F?e=
transmettez la	H@aA
transmi	a9Z;
transmi _ votre	[I?Q
transmi au	T;c5
transmi à	[I;U
transmi à votre	[I?Q
transport	LJ>a
transport _ #	9GLi
transporte	U?FZ
tranter	BBIb
trappenhui	DCEa
trappenhui en	DCEa
tras	JJe:
trascorsi	=@bB
trascorsi #	GDg9
trascorsi # giorni	GDg9
trascorsi _ giorni	?An3
traslado	BfB5
trasloco	CBaJ
trasporto	D4S]
trasporto e	FE@c
tratamiento	%4l?
tratamiento de	6D7l
trattamento	CCBa
trattamento _ dati	CCBa
trattamento dei	CCBa
trattamento dei dati	CCBa
trattenuta	m3["
trattenuta _ busta	U@X6
trattenuta _ pensione	g:N2
trattenuta _ sua	aJ?E
trattenuta dalla	g@E6
trattenuta dalla pensione	aAM9
trattenuta dalla sua	aJ?E
trattenuta in	Q@^3
trattenuta in busta	U@X6
trattenuta sulla	a@N;
trattenuta sulla pensione	a@N;
trattenuto	~..(
trattenuto _ busta	fH9?
trattenuto _ caparra	f;@@
trattenuto _ cauzione	aCB@
trattenuto _ deposito	cH<B
trattenuto _ pensione	eD@:
trattenuto dal	cH<B
trattenuto dal deposito	cH<B
trattenuto dalla	n487
trattenuto dalla caparra	f;@@
trattenuto dalla cauzione	aCB@
trattenuto in	fH9?
trattenuto in busta	fH9?
trattenuto sulla	aIF?
trattenuto sulla pensione	aIF?
travail	U:?]
travail :	aGD@
travaux	2K[W
travaux _ #	:>f>
travel	X:MO
travel account	]JU8
travé	^@@P
travé de	^@@P
tre	X:)f
tre rate	bI4V
treasurer	3Z?U
treat	B_;Q
treatment	aW0L
treatment _ #	f?;;
treatment estimate	He?<
tree	=@@d
trekken	7k;7
trekken _ in	:g>:
trekken wij	:g>:
trekken wij in	:g>:
tremblay	@?Fe
trenta	NN:f
trenta giorni	NN:f
treppenhau	B;?g
tres	B=)v
tres mese	CE9g
treviño	BCGa
trial ended	HeQ5
tribunal	48YW
tributaria	FDAa
tributario	@GHc
tributario :	BLKb
tributi	<>_U
tributo	C5XZ
tributo _ dovuto	IAj8
tributo provinciale	?@;f
tried	0>aX
tried _ charge	BMb=
tried to	2E_S
tried to charge	BMb=
trim	9;:p
trimestre	A<Nb
trimestre _ #	7GBe
trimestre _ a	bF9R
trimestre de	0C[X
trinkwasser	AHEa
trip	DL;f
trip _ #	=KMe
trip to	XC@T
tritt	B;V]
troi	B37r
troi _ :	DE?c
troi ans	DDaD
troi fois	QB<a
troi séanc	FEBa
troi séanc :	FEBa
troisième chèque	UHY?
trombone	>AOa
trop	aNS/
trop _ de	Z@V9
trop perçu	f1M8
trop perçu de	Z@V9
trotz	:>3n
trotzdem	<<OW
trova	;A6j
trova in	<C8i
truck	@?@d
trust	[29a
try	D=:g
try _ card	=NJd
try again	T?=[
try your	=KFd
tráfico	?8Ta
tránsito	5<v1
trägt	U2a8
trägt _ arbeitgeber	dF;?
trägt _ hausverwaltung	IBb7
trägt die	N7TP
trägt ihr	dF;?
trägt ihr arbeitgeber	dF;?
trésor	Z=BU
trésor _ accompagné	FIa@
trésor _ ou	KO>c
trésor public	Z=BU
trésor public accompagné	FIa@
trésor public ou	KO>c
trésorerie	KL@a
trésorière	?;@g
tsa	BBFd
ttc	F-5s
ttc :	DCAe
ttc : #	DCAe
ttc _ #	BB?h
tu	p5,T
tu _ de	>HQ[
tu _ el	dNH;
tu empresa	dDB:
tu licencia	XGP>
tu peux	HM;g
tu tarjeta	lKQ*
tu visa	]MV=
tua	W6IW
tua _ non	:Hl5
tua carta	]GU6
tua scuola	VLU8
tuesday	;D@n
tuesday _ #	?KFd
tuin	?B?f
tuinbeurt	aEK@
tuition	]87T
tuition :	f<1A
tuition _ #	7X=e
tuition _ ¤	WG6a
tuition fee	]A[5
tun	kA?=
tun _ anderen	@MaF
tun alle	@MaF
tun alle anderen	@MaF
tuned	:B=k
tuner	ECFa
tuning	;;=l
turn	@7aL
turn _ on	JJa@
turn down	8@g?
turn on	FMaD
tus	==r>
tussen	5>gA
tussen _ en	FFFa
tussenkomst	-9r.
tutela legale	UDX;
tutto	i4AD
tuttora	@;^V
tv	=6Gg
tv _ già	LKa:
tv non	HCd?
tv è	SHW8
tv è già	LKa:
tva	I1Ii
tva #	AC@j
tva # %	AC@j
tva _ #	C>Gg
tva _ %	AC@j
tvq	;:<m
tvq #	FD@d
tvq # %	HHFa
tvq _ %	HHFa
twee	@4Bk
twee keer	aKG@
tweede	;/Jl
tweede termijn	;:fV
tweede zaterdag	DBEa
tweepersoonskamer	>:Fj
twice	7g7E
twint	q4;1
twint #	l4<6
two	35@y
type	iU:2
type :	lZ4-
tz	EDEa
täglich	JBIa
täglich #	JBIa
télé	<DAf
téléphone	P?<a
télépéage	YFg2
término	<BIe
tú	0=q7
u	=SO[
u _ #	>ARZ
u _ :	AHBa
u _ aan	ACaJ
u _ alleen	a:W;
u _ als	FDaB
u _ automatische	?OcK
u _ bedrag	GMCa
u _ betaald	H@eC
u _ betaalt	HNf8
u _ betalen	K8n6
u _ bij	7AYS
u _ dan	H;6k
u _ de	D?aG
u _ deze	RaG1
u _ dit	aY<F
u _ dus	aK<K
u _ een	<^Z9
u _ eerst	ELe;
u _ en	<bH;
u _ geen	>>VQ
u _ gemachtigd	<Jg@
u _ herinner	LFaJ
u _ het	@AcO
u _ in	AD;h
u _ laat	JN?a
u _ maakt	KKd:
u _ machtig	IHa;
u _ niet	iC2[
u _ nog	>?aG
u _ onrechte	F^F?
u _ ons	VT2Y
u _ op	;BbQ
u _ over	CbH>
u _ per	cM9T
u _ premie	DLg5
u _ reken	5Rf6
u _ restant	LMa?
u _ te	4Nw&
u _ uw	<;La
u _ van	3fLA
u _ via	cL@C
u _ voor	ZA?[
u al	d?J2
u al betaald	HCaD
u apart	AAg<
u bent	4dKC
u betaalt de	7BaN
u betaalt eerst	ELe;
u betaalt niet	QJV<
u betaalt nog	GJl6
u betaalt via	fL:E
u bezwaar maakt	KKd:
u bij	O>RP
u bij het	5JiE
u bijbetalen	MOc=
u binnen	MJbA
u dat	CEDa
u dat niet	JK>b
u de premie	DLg5
u de reken	9>k6
u deze	CAeH
u deze herinner	LFaH
u dient	?F^U
u dient deze	CMcE
u dit	BH9h
u dit bedrag	IM?a
u een	;HYS
u een machtig	@MaE
u geen	Ek@8
u geld	MOc=
u geld terug	MOc=
u hebt	E>^L
u heeft	a-<a
u heeft de	63YS
u heeft ons	eJ=>
u het	7>lF
u het niet	J@MY
u het restant	LMa?
u hoeft	iU(H
u hoeft deze	Ne7I
u hoeft niet	pM0:
u in	>R5h
u krijgt	aa6I
u krijgt deze	aDBF
u krijgt een	@]JJ
u krijgt geen	I?m1
u kunt	9XZD
u kunt de	EGe?
u kunt deze	E[T9
u kunt uw	KBbB
u met	WFX=
u moet	=/Q[
u moet de	I4j;
u niet te	>Y]=
u nog	?I]N
u nog zelf	BMbB
u nu	NMa@
u ons	N4e/
u ons gemachtigd	<Jg@
u ontvangt	Th-F
u staat	:_Z<
u te	J7E_
u te betalen	O;[F
u te laat	JN?a
u ten	F^F?
u ten onrechte	F^F?
u terug	<ATW
u tot	LJ@a
u tot #	MJ@a
u uw	<ad3
u weggooien	FSX7
u wel	S>WC
u wel betalen	KDa=
u wordt	=;m3
u zelf	0@mC
u zelf aan	KJd9
u zelf de	?NPV
u ¤	[;GS
u ¤ #	:FOZ
ue	DFBc
ue _ #	DFBc
ueberweisen	a>[:
uf #	<AKh
ufficio	74/w
uhr	GB>c
uhr im	DJHa
ui	L>F_
ui #	L>F_
uit	JdK:
uit _ de	NDa=
uit coulance	<m38
uit de	a88W
uit dienst	>Bd?
uit handen	?8h8
uiterlijk	D>*l
uiterlijk #	6G<o
uiterlijk # #	@K;h
uiterlijk # februari	BJBd
uiterlijk # januari	CLDa
uiterlijk _ #	OH/e
uiterlijk _ februari	BJBd
uiterlijk _ januari	CLDa
uiterlijk op	=GPa
uiterste	1@Jf
uiterste betaaldatum	1BKd
uitgevoerd	=aMD
uitsluitend	DbB=
uitsluitend _ de	DbB=
uitsluitend voor	DbB=
uitsluitend voor de	DbB=
uitstel	A?aF
uitvaart	^H<P
uitvoer	hE;;
uitvoer _ #	hE;;
ulrich	EEEa
ultimo	S8MN
ultimo _ utile	>IAe
ultimo giorno	7F:m
ultimo giorno utile	>IAe
um	@=9p
um _ bis	IK;b
um _ uhr	AFGa
um überweisung	IL?]
umsatzsteuer	;<<i
umzug	FKj5
un	,DHu
un #	9B]M
un # %	9B]M
un _ !	IFj4
un _ %	9B]M
un _ :	^KL;
un _ ?	E<i<
un _ a	;Y4h
un _ de	9NOY
un _ del	LH6j
un _ di	?FJa
un _ et	JgA;
un _ interac	CKi6
un _ no	Jd>J
un _ per	GEh6
un abono	IBl4
un adeudo	=Ii4
un altro	R_S7
un an	EE=g
un autre	BJaH
un año	DH9h
un bizum	DHf;
un bizum de	EHg8
un bonifico	1@l:
un buraliste	AKDa
un chèque	aC].
un délai	KM?a
un mes	<BEd
un mes de	DHCa
un mois	?C7l
un rib	FIbA
un saldo	9[6e
un saldo a	>]=[
un sms	<Fg<
un solde	>><g
un spécimen	D@e=
un spécimen de	D@e=
un virement	YDX5
un virement interac	CKi6
un'altra	GS];
una	)UWY
una _ de	=IK]
una _ in	aL^8
una _ si	E:G_
una factura	Ds39
una fattura	Kg?6
una nuova	Ff6J
una parte	?;dF
una penale	CIaB
una spesa	GKg8
una vez	><cG
una volta	>Eg>
unabhängig	>?K]
unabhängig davon	ED>a
unable	9:n9
unable _ collect	=Lf<
unable to	9:n9
unable to collect	=Lf<
unbedingt	FI?a
unbezahlt	2-y'
und	?3Ok
und #	M=SS
und # ¤	BLaA
und _ #	ZA2Y
und _ :	aA9L
und _ auf	a[8D
und _ binnen	GGaA
und _ den	;GgB
und _ der	@COZ
und _ hier	G;dA
und _ ihre	=He=
und _ keine	HY=X
und _ ohne	G<QX
und _ zahlen	?F_J
und _ zu	@Ac@
und _ ¤	BLaA
und abrechnung	@EaM
und aufbewahren	KDa@
und die	V1OR
und ist	@G_E
und ist ohne	I?XP
und machen	EbA?
und teilhabe	dEA:
und wird	dL;<
und zwar	LH>d
under	egH"
under #	[+g4
under # hrs	F;h:
under _ hrs	F;h:
under our	Db>>
under rule	K=_F
under rule #	K=_F
under the	_;9U
under your	nE:5
understand	KKAa
undici	aGG?
undici rate	aGG?
une	?MH^
une _ de	<NbE
une _ gracieuse	JRZ=
une _ la	>Ln6
une _ le	aMI@
une _ ne	KDg7
une _ par	:FXP
une _ sur	=B;g
une année	bGCA
une copie	BEj4
une copie de	BEj4
une facture	@a9I
une fois la	BLaJ
une fois le	aMI@
une fois par	:FXP
une majoration	ID=e
une majoration de	LJ@a
une nouvelle	?e>B
une partie	>Kp1
une question	AC=e
une question sur	ACAb
une quittance	I?_S
une remise	JRZ=
une remise gracieuse	JRZ=
une réclamation ne	KDg7
unfallgegner	aEL8
unfallgegner zahlt	KI]@
ungültig	/{N"
ungültig _ neue	FbC=
ungültig falscher	?g9:
unica	3?T]
unica soluzione	@CXV
unidad	A>@h
union	b77a
union subscription	XLU>
unique	?GKa
uniquement	>T^>
unit	8:9u
unit #	;ACq
unit _ #	DFEc
unitario	@GAb
universal	[F>V
universal credit	aHDM
universitarie	gE8<
universiteit	RL[@
university	K6L^
university of	7@?l
universität	VA>Y
unles	C<WY
unles _ by	>>d?
unles _ is	;KHe
unles _ pay	<LZW
unles the	;H@k
unles you	_JR?
unles you pay	<LZW
unmittelbar	x<-)
unmittelbar _ uns	fI=9
unmittelbar an	gJ9<
unmittelbar an uns	cL>>
unmittelbar mit	eGE7
unpaid	30aa
unpaid #	@KbB
unpaid # #	@KbB
unpaid _ #	>JXU
unpaid _ are	=A:k
unpaid after	IM;g
unpaid after #	JM>d
unpaid debit	=a@V
uns	a<PJ
uns _ #	NLb?
uns _ an	>Fc?
uns _ betrag	aBHE
uns _ die	<d7R
uns _ einziehungsauftrag	]BZ-
uns _ einzugsermächtigung	ZLM@
uns _ kein	LNt-
uns _ lastschriftmandat	=GRV
uns _ vor	1BXU
uns am	aK@N
uns bekannten	@LGa
uns bekannten konto	@LGa
uns den	k=Y&
uns den betrag	aBHE
uns die	9EJb
uns die #	CMf@
uns dies	@DXP
uns diese	aO@V
uns ein lastschriftmandat	EMd>
uns einen	dF<?
uns einen einziehungsauftrag	cG?=
uns ihre	FNa?
uns kein	>CNY
uns keine	^BN1
uns liegt	LNt-
uns liegt kein	LNt-
uns nicht	Z9MO
uns nicht vor	7CRU
unser	B[1a
unser honorar	]DN>
unsere	T?OS
unsere _ als	Ha@B
unsere _ ist	F>cG
unsere forderung	JMa@
unsere kostennote	_AT4
unsere praxi	WE]8
unserem	:>:l
unserem konto	DFEc
unseren	77/t
unserer	<8Id
unserer mandantin	MLAa
unserer rechnung	LEa;
unten	?:UZ
unter	E=@d
unter _ der	JG9f
unter angabe	HG8h
unter angabe der	JG9f
unterlagen	<ZU9
unterlagen keine	Ga?H
unterricht	AT<_
unterschrift	@7dC
unterschrift gültig	H=QW
untersuchung	;K=k
untersuchung _ #	AHKc
until	9<Im
until #	5D6u
until # january	HLIa
until # march	FNGa
until _ have	DIdA
until _ is	VG;W
until _ january	HLIa
until _ march	FNGa
until it is	[N@J
until the	=FYT
until we	BCaL
until we have	DIdA
unverändert	I?c>
up	=HYS
up #	=@Ah
up :	9Lf<
up _ #	H?OX
up _ and	FHe@
up _ autopay	CKk8
up _ from	cLAC
up _ her	aIB>
up _ please	DIf5
up _ the	>DaR
up _ your	@JUT
up _ ¤	=LO_
up a direct	RJd4
up automatically	^GU8
up automatically from	cLAC
up by	=IS^
up for	<G^M
up for autopay	CKk8
up front	DDBb
up on	WD<Z
up the	CE@e
up this	_@X0
up to #	;H[M
up to and	HNBb
update	<FKa
update your	<FKa
upheld	EbP1
upheld and	H[U4
upload	DJb@
upon	@B:g
upon receipt	IG@_
upper	>9Ua
upper _ for	IEa?
upper left	HHAb
ur	?;Di
uren	=Y7S
urgence	DIFb
urgencia	@B5k
us ;	_F<R
us _ #	CF9r
us _ days	LLe;
us _ it	LMCa
us _ jan	CLDa
us _ no	eJB<
us _ pay	[K:U
us _ receipt	FFe:
us _ the	Y:WC
us _ then	@Em0
us _ this	aIMA
us _ to	KLaE
us _ you	aHa0
us and	YH[7
us anyth	bKC:
us before	HLEb
us direct	kGF*
us directly	eG==
us first then	CLa>
us for	[Ia7
us if	LIf;
us on	KG6f
us or	XKc7
us or go	JMa@
us the	=AWT
us to	9GHc
us when	cKA>
us with	ILh8
us with your	LOa@
us within	ML;d
us within #	NL<d
us ¤	:G=j
us ¤ #	:G=j
usage	F<<j
usare	O@UK
usare _ polizza	SHY8
usare la	SHY8
usare la polizza	SHY8
uscita	C@Fd
usd	RC;^
usd #	RC;^
use	E9]P
use the	<IWQ
used	40oB
used #	KLBa
used for	?Ai6
used up	*Dq4
used ¤	aKO:
used ¤ #	aKO:
user	9X=N
usi	U2f6
usi _ pagopa	CIg7
usi _ polizza	ZGP:
usi il	UHW8
usi la	ZGP:
usi la polizza	ZGP:
using the	NM=_
uso	5^@Q
uso doganale	Gd>=
ust	C>:m
ust #	GECb
ust # %	GECb
ust _ %	GECb
usted	O,Pa
usted _ la	BDf;
usted _ recibo	?<SY
usted _ reembolso	JMCa
usted _ transferencia	AEi;
usted el	@HI^
usted el reembolso	JMCa
usted la	>Di<
usted no	b>LG
usted puede	KL=b
ustg	?8=i
usual	kA8@
usuario	,5^Z
usuario #	5DkD
utenza	V<@]
utenza _ #	AHMb
utile	:IJd
utile _ #	@NJa
utiliser	JWa&
utiliser _ bulletin	XAV7
utiliser _ le	8hB<
utiliser le	RB]5
utiliser le bulletin	SB[7
utiliser pour	8hB<
utiliser pour le	8hB<
utilizzare	[bC*
utilizzare _ bollettino	_@D;
utilizzare _ il	>h<<
utilizzare il	^@G2
utilizzare il bollettino	_@D;
utilizzare per	>h<<
utilizzare per il	>h<<
utr	@CId
utr #	@CId
uur	3Tj=
uur _ tevoren	GDc?
uur _ ¤	U?h6
uur van	GDc?
uur van tevoren	GDc?
uur à	GE8e
uur à ¤	GE8e
uw _ :	Ki8=
uw _ administratie	GVS=
uw _ afgeboekt	p153
uw _ afgeschreven	eM?H
uw _ afschrijven	TE^0
uw _ altijd	FF<d
uw _ betaald	[GR;
uw _ betaalt	f;O,
uw _ bij	QG>[
uw _ de	?HlB
uw _ door	WLU@
uw _ dus	aI@Q
uw _ en	D=SU
uw _ gaat	HI^@
uw _ geboekt	_II>
uw _ geen	fL7>
uw _ gegrond	D_T7
uw _ gestorneerd	AKaE
uw _ graag	BFdF
uw _ heeft	O9a.
uw _ houdt	WH:W
uw _ in	VI>T
uw _ is	<Zd4
uw _ kaart	M==a
uw _ niet	?HeG
uw _ nog	9IQV
uw _ of	9FdC
uw _ om	?WQT
uw _ ontvangen	kK4>
uw _ overboek	_=O8
uw _ rechtstreek	[HM@
uw _ regelt	_GF@
uw _ risico	E?YL
uw _ schort	E?QU
uw _ staat	aKS;
uw _ te	T=:a
uw _ teruggeboekt	?Lg@
uw _ u	XI@P
uw _ van	M;LX
uw _ vergoedt	18gL
uw _ voert	iB;7
uw _ voldoet	aLAI
uw _ werd	>HTV
uw _ worden	VF@Z
uw _ wordt	rE0C
uw _ ¤	7NgY
uw aandeel	9GCf
uw abonnement	RH=_
uw administratie	1Tj'
uw aov	aIU8
uw bank	KAcB
uw bank gestorneerd	AKaE
uw bank heeft	4@o5
uw bank om	@KM^
uw bank op	@K^G
uw bank teruggeboekt	?Lg@
uw bank voert	iB;7
uw belastingaangifte	:k5<
uw beroep	FSa8
uw bestell	>XFW
uw betal	N=PP
uw betal graag	FGaG
uw betal nog	;JfC
uw betal ontvangen	kK4>
uw betal van	9Mk6
uw bewindvoerder betaalt	aEDD
uw bezwaar	BcE4
uw borg	kE4J
uw creditcard	[DV8
uw creditcard is	CDb?
uw deel	6FOa
uw domiciliër is	WM=^
uw domiciliër werd	>HTV
uw domiciliër wordt	jF=C
uw eigen	<SVJ
uw eigen administratie	GVS=
uw eigen risico	E?YL
uw geld	G>_J
uw hospitalisatieverzeker	SGb4
uw huisdierplan	aGR:
uw kaart	K1d%
uw loon of	?LOX
uw machtig	]?S9
uw machtig is	]<O6
uw nieuwe	4=Gf
uw periodieke	_=O8
uw periodieke overboek	_=O8
uw poli	V9NP
uw reken	X=MH
uw reken afgeschreven	bNBI
uw reken afschrijven	:Jk;
uw reken bij	YI?X
uw reken geboekt	_II>
uw reken staat	aLEA
uw salari	aAO9
uw saldo	^=[1
uw tego	bDS4
uw termijnbedrag	TK=Y
uw teruggaaf	a?V:
uw uitker	gI;B
uw verbruik	@IF_
uw verhuurder	[EY9
uw verzeker	Y[9G
uw verzeker is	C_?M
uw verzekeraar heeft	NCZ>
uw verzekeraar vergoedt	;?r+
uw verzoek	CTe3
uw waarborgsom	kB69
uw werkgever	lBJ'
uw werkgever betaalt	]IJ<
uw werkgever houdt	_M>K
uw woning	>?^P
uw ziekenfond	;Lg;
uw zoon	a>T2
uw zorgverzekeraar	X2NR
uw zorgverzekeraar betaalt	eA@A
uwe	?@Dg
v	KS4[
v #	?8Gj
v _ #	CaAD
v p	aGAG
v ¤	GeC:
v ¤ #	GeC:
va _ a	>JNa
va _ con	2CoB
va _ el	iB8:
va _ entro	8F[M
va _ in	3JfP
va _ pagata	<MfC
va _ per	E8bP
va comunque	;J[_
va fatto	@B^H
va pagata	5aPB
va pagata con	:LiG
va pagato	3Th?
va pagato entro	DJf;
va pagato in	=LaJ
va presentata	AHaI
va versata	2In7
vacacion _ #	?AHc
vacanc	a94]
vacant	Ei=8
vacuna	=@Ee
vado	8>Gh
vado permanente	9BHe
vakbondscontributie	^GJ<
val	^80a
valable	:M;f
valable _ #	BGHa
valable jusqu'au	BGHa
valable jusqu'au #	BGHa
vale _ come	N?b9
vale _ devolución	UHW:
vale _ fattura	;k57
vale come	E[W9
vale de	UHW:
vale de devolución	UHW:
vale la	9aP6
vale solo	N?b9
vale solo come	N?b9
valeur	6r8=
valeur _ cadastrale	?FDb
valeur _ la	H^F?
valeur comptable	IcB@
valeur locative	?FDb
valeur locative cadastrale	?FDb
valeur pour	H^F?
valeur pour la	H^F?
valid	3b-L
valid _ #	@FHa
valid _ payment	EaCB
valid for	DaCD
valid for payment	EaCB
valida	FLo)
validation	aa,8
valider	@Ce<
valider dans	@Ce:
validez	>aS9
valido	3XQJ
valido _ fini	GGa>
valido _ il	Hc<D
valido ai	GGa>
valido ai fini	GGa>
valido per	Hb9P
valido per il	Hc<D
validé	EG>]
valle	=:<k
valley	:<?e
valoir	[EP<
valoir sur	[EP<
valor	=m%K
valor #	@d>@
valor # ¤	@d>@
valor _ cobro	Jb:D
valor _ ¤	@d>A
valor catastral	B<Bh
valor de	Ja9F
valor de cobro	Jb:D
valore	@~<"
valore _ #	9n13
valore di	bA;E
valore fiscale	J?b>
valore ¤	9n13
valore ¤ #	9n13
valt	<6eO
valt _ de	<Do,
valt _ uw	8AWR
valt buiten	5ChR
valt buiten de	<Do,
valt onder	^=LL
valt onder uw	8AWR
valuation	:AFb
value	8m+E
value _ #	;^=L
value _ for	Ae@9
value ¤	>a=H
value ¤ #	>a=H
valuta	g,)J
valuta #	gC9<
valuta # #	eD<=
valuta _ #	k?:8
valve	4<@m
van #	8PTV
van # #	-/dW
van # april	ILh:
van # december	?:S]
van # februari	;UYI
van # januari	Fa4R
van # maart	2ai/
van # mei	ZT>K
van # oktober	?D>d
van # tot	JHFa
van :	A9;g
van _ #	?TOS
van _ :	E>k2
van _ aanslag	?7m3
van _ af	M;h3
van _ april	ILh:
van _ beheer	aC;I
van _ belastingdienst	CJaE
van _ betaalbewij	>Kg=
van _ betal	>=iA
van _ borg	eB5?
van _ buren	?S@V
van _ creditcard	l@@7
van _ de	=7Y]
van _ december	?:S]
van _ en	>@Q]
van _ factuur	@2gD
van _ februari	;UYI
van _ gaat	[D=K
van _ gemeentelijke	=aW3
van _ heeft	FaFA
van _ huis	<h@8
van _ huur	<]T?
van _ januari	Fa4R
van _ kaart	d::P
van _ kredietkaart	_JG@
van _ loon	];@M
van _ maand	hC5J
van _ maart	2ai/
van _ machtig	=Di7
van _ mei	ZT>K
van _ nl	aDDC
van _ nota	89j?
van _ ocmw	gB>8
van _ oktober	?D>d
van _ openstaande	KFa=
van _ oude	:@m1
van _ patiënt	AKc?
van _ poli	c@AL
van _ premie	=Ig>
van _ reken	nAK3
van _ saldo	^FO7
van _ seizoen	F_@B
van _ staat	]A9Q
van _ te	DHAa
van _ tegenpartij	bHAA
van _ tego	a@Q>
van _ terug	>h9A
van _ tot	HHEa
van _ verzekeraar	;cR-
van _ vindt	Q=d8
van _ voor	WaE8
van _ vorder	CV@W
van _ werkgever	fF4B
van _ zijn	@<WX
van _ ¤	=J9i
van afreken	^AJ@
van betal	<:Na
van contributie	DaC=
van creditcard	aI@A
van dalen	d><@
van de	b>SA
van de auto	_IL9
van de belastingdienst	CJaE
van de borg	eB5?
van de buren	?S@V
van de creditcard	eD9D
van de gemeentelijke	=aW3
van de maand	dG?@
van de patiënt	AKc?
van de premie	=Ig>
van de reken	cE>A
van de staat	]B:K
van de tegenpartij	bHAA
van de werkgever	bF9C
van der	668m
van deze	FaAI
van drinkwater	ECaC
van een	=6dH
van factuur	=a1L
van factuur #	=a1L
van februari	aKFC
van het	VQc7
van het betaalbewij	>Kg=
van het huis	<h@8
van het loon	b<M;
van het ocmw	gB>8
van je	n9V(
van je creditcard	OG]>
van je reken	h<S/
van justitie	CaP9
van justitie heeft	FaFA
van nl	lE@9
van nl #	fGB>
van ons	Bi9F
van reken	aDDC
van reken nl	aDDC
van sem	aDX<
van u	?@9j
van uw	XT=M
van uw betal	HGc<
van uw creditcard	jK9E
van uw reken	aFFD
van uw verzekeraar	=cN/
vanaf	5?dS
vanaf #	N=PT
vanaf # februari	bJ;K
vanaf # januari	>NaH
vanaf _ #	@H;h
vanaf _ februari	bJ;K
vanaf _ januari	>NaH
vanaf _ schrijven	9HgD
vanaf _ volgende	FKa?
vanaf de	>IWR
vanaf het	BLb<
vanaf ¤	IL=b
vanaf ¤ #	IL=b
vandamme	AAGc
vanno	>h8I
vanwege	B]@K
vanwege de	B]@K
vanzelf	rH75
vanzelf _ uw	bLDC
vanzelf van	fJ?@
vanzelf van uw	bLDC
variabile	ABEc
variable _ debit	XKV<
variable direct	XKV<
variable direct debit	XKV<
vasseur	>9Ag
vast	@ADf
vaste	CIDa
vastgesteld	Gb?A
vastrecht	CB=d
vat	M1Lb
vat #	>ACq
vat # %	EEEj
vat _ #	c@<D
vat _ %	EEEj
vat at	BEEg
vat at #	EHFc
vat invoice	CBb9
vat ¤	?G?j
vat ¤ #	?G?j
vaut	9VHT
vaut _ de	@@PU
vaut _ demande	L^?I
vaut _ facture	Iq4.
vaut _ quittance	C:]U
vaut pas demande	L^?I
vaut pas facture	Iq4.
vaut pas quittance	C:]U
vaut reconnaissance	@@PU
vaut reconnaissance de	@@PU
vd	CE9k
ve	CeB?
vecchia	:CcL
vecchio	<>Wa
vece	5i9B
vecino :	9BdM
veel	<;aP
vega	=ECc
vehicle	<7cO
vehicle :	BHCe
vehicle _ :	RLe9
vehículo	]3NJ
vehículo _ rent	UCU<
vehículo a	CFDa
vehículo de rent	UCU<
veicolo	9<p.
veille	<;i:
veit	;:Bj
vence	54Ik
vence #	ZI9V
vence # #	^J;O
vence _ #	>:Sa
vence el	-=Uf
vence el #	->Ve
vencida	;D7j
vencido	++aW
vencido _ #	;@/m
vencimiento	_86X
vencimiento #	a?7H
vencimiento # #	aB>E
vencimiento :	RF;S
vencimiento : #	AG=d
vencimiento _ #	ZA;P
vencimiento la	YLa9
venció	7LaZ
vendeur	GH8g
vendita	D@[S
vendredi	R@=a
vendredi #	DAAc
venerdì	W>KO
venerdì #	Z?8T
vengono	T=VG
venir	D@Ga
venta	?@Bc
ventana	EADb
ventanilla	L7aG
ventanilla o	>J_H
vente	Q6;d
veranlassen	]CX1
veranlassen _ übrigen	CJh9
veranlassen alle	>Ik9
veranlassen alle übrigen	CJh9
verbale	4gL>
verbale _ #	D7aP
verbale _ stato	AaAD
verbale archiviato	DdB<
verbale è	AaAD
verbale è stato	AaAD
verbeterde	=7j5
verbindungen	?EEe
verbleibende	;=t9
verbleibende _ #	@Cn3
verbleibende nachzahlung	@En0
verblijfskosten	c9;K
verbrauch	/3eU
verbrauchsstelle	?:>i
verbruik	Z2]<
verde	9<VZ
verder	kB9C
vereffenen	>8bN
vereffent	]E@O
vereinbaren	GIbA
vereinbart	bBN;
vereinsbeitrag	^7BM
vereinskonto	GDFa
vereist	@BjB
verfahren	NVX<
verfahren _ eingestellt	@e@=
verfahren ist	C]?N
vergader	BC>f
vergeet	>=RU
vergeet niet	EJa@
vergiss	Fe;:
vergleich	V<<]
vergo _ de	eB??
vergo _ uw	8?K_
vergo _ verzekeraar	WBT;
vergo door	H6YP
vergo door uw	8?K_
vergo door verzekeraar	WBT;
vergoed	8CiB
vergoed van	EGaD
vergoedt	+1rE
vergoedt _ #	EFe:
vergoedt _ behandel	CEc;
vergoedt _ niet	;=RX
vergoedt deze	?Ah7
vergoedt deze behandel	CEc;
vergoedt dit	;=RX
vergoedt dit niet	;=RX
vergoedt ¤	EFe:
vergoedt ¤ #	EFe:
vergütung	XZ@B
verhindern	?CaA
verhindern sie	?CaA
verhog	H>aP
verhoogde	<]Z4
verhoogde tegemoetkom	<]Z4
verhuiz	@@XT
verhuurder	TXY*
verhuurder _ deze	e=>H
verhuurder betaald	]HP;
verhuurder betaalt	a;Q<
verhuurder betaalt deze	e=>H
verkeerde	El60
verkeersboete	B?eF
verklaard	FSa8
verkoopopbrengst	]HL?
verlangen	E:d@
verleend	,nL1
verlengd	U>2a
verlopen	,?s0
verlängert	X=4Z
vermeld	3<;p
vermeld _ uw	=GBc
vermeld bij	=F<e
vermeld van	=C?g
vermelden	8<;j
verminder	87hA
verminder energiebelast	:9dD
verminderd	;]d/
verminderd _ nihil	@f;<
verminderd tot	@f;<
verminderd tot nihil	@f;<
vernichten	=fG1
vernichten sie	Hb>@
vernietigd	)|1*
verona	?IId
verpflichtet	E@=e
verplicht	:CG^
verranno _ in	:I]N
verrechnen	B9XS
verrechnen _ mit	THW>
verrechnen wir	E;[R
verrechnen wir mit	THW>
verrechnet	q:Y"
verrechnet _ #	'7u0
verrechnet _ bleiben	5Dk=
verrechnet _ bleibt	b>D:
verrechnet _ ist	b=BJ
verrechnet _ zero	dG9H
verrechnet es	b2P.
verrechnet es bleibt	b>D:
verrechnet es ist	b=BJ
verrechnet restbetrag	dG9H
verrechnet restbetrag zero	dG9H
verrechnet und	@_M;
verrechnet werden	EHe9
verrechnung	<Cs-
verrechnung der	DLb>
verrechnung mit	CGd>
verreken	F@o/
verreken _ uw	HIa?
verrekend	g/l"
verrekend :	8=o0
verrekend _ de	b8U5
verrekend _ te	FIaD
verrekend _ uw	o>:>
verrekend _ ¤	;@k7
verrekend met	}8=#
verrekend met de	p=1:
verrekend met uw	o>:>
verrekend nog	FIaD
verrekend nog te	FIaD
verrekend resteert	ACaD
verrekend resteert ¤	ACaD
verrekend u	HMk4
verrekenen	F;i8
verrekenen met	DBc>
verrà	bQN1
verrà _ dal	aIAG
verrà _ il	hJ;@
verrà _ in	aK?C
verrà addebitata	fI<@
verrà addebitato	VPR:
verrà prelevata	dH=B
verrà prelevata dal	aIAG
vers	I76d
vers _ #	J65d
vers le	L85a
vers le #	L85a
versa	[>JN
versa il	MIa>
versamento _ conservare	C?c=
versamento con	=MSZ
versamento da	];S9
versamento da conservare	C?c=
versamento non	Ug;2
versand	J@QU
versandt	;aSB
versare	3JaU
versare _ #	58w3
versare _ il	D2ZM
versare al	(=z-
versare entro	B2ZN
versare entro il	D2ZM
versare l'intero	>GXP
versare ¤	47t8
versare ¤ #	47t8
versata	d9F?
versate	CaK8
versati	53hA
versato	Y1aA
versato :	?OOa
versato : #	?OOa
versato il	9H:l
versato il #	9I=l
versato ¤	]GR9
versato ¤ #	]GR9
verschickt	Cj;4
verschickt bitte	Cd@:
verschuldigd	GYa4
verse	]HL@
versehentlich	Di;6
versehentlich doppelt	Id?;
versement _ le	?CY[
versement _ votre	iF7;
versement de	aH<M
versement de votre	aL>B
verser	R6f9
verser _ somme	>G]O
verser au	_H?F
verser à	6IZU
versera	dI<@
versera _ somme	aI?B
versez	GKe=
versi	8BdU
versicherer	sC/6
versicherten	==f=
versicherten zu	@Bg8
versicherung	G5RX
versicherung _ #	HNc;
versicherung _ die	bLAB
versicherung hat	[AZ0
versicherungsschein	??=e
versicherungssteuer	=E8j
versicherungsteuer	XB;S
versino	BJbA
versino entro	CKaC
verso	19Te
verso _ la	A<=d
verspäteter	AC>c
verstraete	ACHa
verstrekt	=aG:
verstuurd	3^Y7
verstuurd _ kunt	HcB?
verstuurd u	BaEI
versäumen	FJa?
versäumen sie	FJa?
versé	W*d9
versé #	=DWL
versé :	7@l1
versé _ #	J>UO
versé par	CJbB
versé à	LCc;
versée	_:W5
versée _ bailleur	cEAC
versée au	cEAC
versée au bailleur	cEAC
vertrag	7TKU
vertrag _ #	FH<e
vertrag aufgehoben	>cW1
vertragskonto	9BdF
vervaldag	^3JN
vervaldag #	W@_6
vervaldag _ #	1@aL
vervaldatum	G=Da
vervaldatum :	=LIa
vervaldatum : #	=LIa
vervaldatum _ #	=LIa
vervallen	"|V"
vervallen _ #	:6>n
vervallen _ hoeft	:_IN
vervallen de	?>l5
vervallen hoofdsom	JFaA
vervallen u	;bEH
vervallen u hoeft	:_IN
vervalt	+ZDT
vervang	?8m/
vervang van	?8m/
vervangen	1h8D
vervangen _ factuur	EmA4
vervangen door	5v:*
vervangen door factuur	EmA4
vervangt	2%~%
vervangt #	E8m7
vervangt # #	IKb:
vervangt # die	I9fF
vervangt _ #	:5t+
vervangt _ die	I9fF
vervangt de	B6h<
vervangt factuur	;5q.
vervangt factuur #	;5q.
verven	b8W/
vervuilingseenheden	EDHb
verwacht	@a;M
verwarnung	>AYR
verwarnung _ verwarnungsgeld	BC@b
verwarnung mit	BC@b
verwarnung mit verwarnungsgeld	BC@b
verwarnungsgeld	3JR[
verwarnungsgeld _ #	DN5f
verwarnungsgeld ist	@Pf5
verwenden _ den	>FPX
verwenden sie	ADCa
verwendungszweck	8?@f
verwendungszweck :	<DDa
verwerkt	>No(
very	U@:Y
verzeker	=QUV
verzeker _ de	9Hj;
verzeker is	C_?M
verzekeraar	YQP8
verzekeraar _ de	SCa6
verzekeraar heeft	LB^9
verzekeraar heeft de	:Ih=
verzekeraar van	fG;@
verzekeraar van de	bHAA
verzekeraar vergoedt	;?r+
verzekerd	b1^2
verzekerde	4g8>
verzekerde :	EEAa
verzekeringen	;BAf
verzend	FZ<Y
verzendkosten	B?Dd
verzicht	Ak93
verzicht auf	Ak93
verzichten	4mJ"
verzichten auf	>l64
verzichten wir	;eH4
verzichtet	?m43
verzilverd	_;J:
verzilverd _ te	_;J:
verzilverd nog	_;J:
verzilverd nog te	_;J:
verzoek	;Fj8
verzoek _ kwijtscheld	DP]@
verzoek om	DP]@
verzoek om kwijtscheld	DP]@
verzoeken	>E]K
verzoeken u	>E]K
verzonden	3m4D
verzonnen	>i:6
verzug	AD9i
verzugszinsen	;B5m
vessel	D@Fd
veterinario	G?UW
veterinary	=<Ec
vets	@>Ae
veuillez	=HJ_
veuillez _ pas	J]<Z
veuillez ne	J]<Z
veuillez ne pas	J]<Z
vez	@CcE
vez el	J>c8
vhi	aCZ6
vi	dM2D
vi #	i=A8
via	e6KG
via _ #	-><t
via _ ?	ENb>
via _ en	HJc;
via _ link	@JXT
via _ op	hGB;
via _ reken	dD@>
via _ salari	T@Z8
via bancontact	gK5B
via de	e=>I
via de bank	aKCE
via de link	@JXT
via dei	3V=a
via domiciliër	oF=5
via domiciliër op	hGB;
via een	<>m2
via incasso	PK[;
via internetbankieren	HIbD
via mijn	=DWO
via payroll	fG@5
via uw	e9R2
via uw salari	T@Z8
viaggio	DDCa
viaje	a0SA
viaje _ #	]:a3
viaje de	]9a5
viaje de #	]:a3
vic	@AHd
vicenza	I;P[
victim	CBCb
vidange	B8Bl
vie	>BWV
viel	B?h=
vielen	R<OO
vielen _ für	BGFa
vielen dank	R<OO
vielen dank für	BGFa
viene	a6X9
viene _ dal	aHN:
viene addebitato	PHa=
viene prelevata	XJS=
viene prelevata dal	XJS=
viene trattenuta	aF?E
vient	=>aV
vier	D8UO
vier weken	<H>g
vier wochen	IJ9c
vierde	<e>=
viern	CD?f
viern # de	<JGc
viern _ de	<JGc
vierzehn	HEj7
vierzehn tagen	HEj7
vieux	;?Bf
vigencia :	DJIa
vigente	_38b
vigueur	=DZW
vijf	Z>DT
vijf dagen	ZIX7
vijf jaar	EC@b
villa	BBEa
villarreal	@@Bg
ville	?>9j
ville de	ECGa
vindt	^9a;
vindt plaat	a<a/
violazione	B8ZQ
violin	CGGb
violín	a>;Q
virement	M:MX
virement _ #	e?4?
virement _ le	_H9Q
virement interac	CKi6
virement permanent	_?b/
virement à	;IUY
virtuale	@EZL
visa	f4M@
visa #	s8R(
visa # on	XG^7
visa :	?JaT
visa _ #	m:Q"
visa _ en	JF_:
visa _ in	QJa9
visa _ on	XG^7
visa ending	]F[0
visa ending #	_GT8
visa ending in	QJa9
visa mastercard	:BTU
visa terminada	JF_:
visa terminada en	JF_:
visa xxxx	R?X:
visa xxxx #	R?X:
visit	RE/f
visit #	T<MX
visit # jan	I@Ga
visit _ #	NBDa
visit _ jan	I@Ga
visit _ ¤	FIAa
visit of	CIJc
visita	-UPT
visita _ disdetta	N<f?
visita a	FH<e
visita cardiologica	@@6f
visita non	JU_6
visita non disdetta	N<f?
visite	7NA^
vista	-:Za
vitale	EGb@
vitale _ présentée	FGb@
vitale non	FGb@
vitale non présentée	FGb@
vitesse	?HGd
vitesse _ #	?KIa
vivienda	UE=]
voaz	DEBc
vocal	>CaK
voce	5<e]
voert	iB;7
voert _ betal	iB;7
voert de	fD=9
voert de betal	fD=9
voertuig	,DjD
voici	46iK
voici la	:9m3
void	"~k"
void #	1u2,
void # #	7n93
void _ #	5Xj/
void _ paid	B;m3
void _ to	?]T;
void by	:m?4
void check	GGa@
voir	>YGQ
vol	FHj;
voldaan	~3W"
voldaan _ de	iB:9
voldaan _ u	m=3<
voldaan per	b>AC
voldaan uit	dD>=
voldaan uit de	dD>=
voldoen	F8XQ
voldoen _ #	/<i@
voldoen binnen	DJf>
voldoen binnen #	DJh;
voldoen vóór	EDbA
voldoen vóór #	FDc?
voldoen ¤ #	3BXP
voldoet	aLAI
voldoet deze	aLAI
volgen	J4_K
volgende	A;UY
volgt	JaP:
volgt een	HH@a
voll	^7e'
voll berechnet	@<i7
volledig	EmS+
volledig gecrediteerd	;m/:
volledig vergo	cC@@
volledige	Xg67
volledige _ van	@i@8
volledige bedrag	?WOP
volledige kwijtscheld	@f8?
vollen	UaF<
vollen betrag	aRJ?
voller	aa::
voller _ gutgeschrieben	7eCC
voller höhe	aX?;
voller höhe gutgeschrieben	7eCC
vollkasko	2CMc
vollständig	kj-(
vollständig _ sie	_X;6
vollständig gutgeschrieben	3q.6
vollständiger	GIa?
volta	3=SY
volta ci	@LJZ
volte	6[HJ
volume	@_>E
voluntario _ pago	FNCb
voluntario de	EJ@^
voluntario de pago	FNCb
volveremo	[:ET
volveremo _ girar	WCU=
volveremo _ pasar	OB;_
volveremo a	[:ET
volveremo a girar	WCU=
volveremo a pasar	OB;_
vom #	"Z^Q
vom # aufgehoben	Fb<@
vom # bis	@1R[
vom # haben	:>Qa
vom # januar	HaH:
vom # juni	@i7:
vom # mai	?R_3
vom # restbetrag	E=aD
vom # wird	BWW=
vom _ #	R>2e
vom _ ab	RGa8
vom _ abgezogen	j>.:
vom _ aufgehoben	Fb<@
vom _ bis	@1R[
vom _ de	aKGC
vom _ haben	:>Qa
vom _ ist	LdQ5
vom _ januar	HaH:
vom _ juni	@i7:
vom _ mai	eLH,
vom _ nicht	;Bi8
vom _ restbetrag	E=aD
vom _ wird	BWW=
vom _ zu	?Ac@
vom gehalt	b;V;
vom konto	uC6+
vom konto de	aKGC
vom lohn	d1FF
vom none	BA:g
vom none #	BA:g
vom versicherten	@Bg8
vom versicherten zu	@Bg8
von #	HX>[
von # bis	JHFa
von # eur	WZ5M
von # euro	U<>Y
von # tagen	HIBb
von _ #	jaC,
von _ bank	<=aP
von _ bis	JGFa
von _ eur	WZ5M
von _ euro	U<>Y
von _ karte	FMa<
von _ kaution	gB6A
von _ krankenkasse	7@L]
von _ liegt	:HXW
von _ monaten	DHBa
von _ pension	XDa:
von _ rente	gA?9
von _ tagen	HIBb
von _ versicherung	>Kf=
von _ zahlung	GDf5
von _ zu	bDK<
von _ zuzahlung	B^R<
von chf	dCE;
von chf #	dCE;
von den	>>VW
von der	VP[4
von der bank	@CLa
von der kaution	bF=B
von der krankenkasse	7@L]
von der pension	XDa:
von der rente	cE@<
von der zahlung	GDf5
von der zuzahlung	B^R<
von eur	;eN:
von eur #	;eN:
von ihnen liegt	:HXW
von ihnen zu	cEQ8
von ihrem	L<aM
von ihrer	Y;^,
von ihrer bank	EAj5
von meinem	CJd>
von meinem konto	CJd>
von uns	>TD^
von zwei	LL:g
von zwei wochen	NM>c
voor #	@77r
voor _ #	OL=^
voor _ administratie	;bP/
voor _ belastingaangifte	:k5<
voor _ bestell	AB=e
voor _ buren	D]?P
voor _ douane	DbB=
voor _ eerst	fG>9
voor _ eigen	F]L:
voor _ hele	<cK8
voor _ helft	CHb?
voor _ incasso	=Hi;
voor _ laatste	D]L>
voor _ met	>F^R
voor _ nieuwe	a=:P
voor _ reken	P-i7
voor _ van	S?[9
voor _ volledige	Eb@B
voor _ werkgever	X=V9
voor _ ¤	f=9B
voor automatische	BMbE
voor automatische incasso	BMbE
voor de	=L^G
voor de buren	D]?P
voor de douane	DbB=
voor de helft	CHb?
voor deze	n585
voor dit	Xl4+
voor domiciliër	JFaC
voor domiciliër en	JFaC
voor een	VD=V
voor eigen	2a]5
voor eigen administratie	He;C
voor eigen reken	3Cn:
voor het	JoE7
voor het eerst	fG>9
voor het hele	<cK8
voor het volledige	Eb@B
voor reken	Y5a0
voor reken van	S?[9
voor reken werkgever	X=V9
voor te	aBQ2
voor u	S4aF
voor uw	4fP=
voor uw administratie	<ZW2
voor uw belastingaangifte	:k5<
voor uw eigen	F]L:
voor uw reken	-6nI
vooraankondig	lB47
voorbeeld	3w6)
voorbeeldfactuur	7t7+
voorbeeldnota	0z3&
voorgelegd	FD=c
voorheff	VI_8
voorrijkosten	/];R
voorschot	43mC
voorschotten	6<mL
voortaan	9BfL
voortaan _ via	@MaE
voortaan gemakkelijk	@MaE
voortaan gemakkelijk via	@MaE
voortijdig	H;o2
voorwaarden	?;<h
vor _ wird	HCj3
vor _ überweisen	NNaA
vor ablauf	IKaA
vor bitte	NNaA
vor bitte überweisen	NNaA
vor der	C@b>
vor gast	aAQ6
vor ort	K<4g
vor zahlschein	c>=E
vorau	gD9=
vorauszahlung	;<R_
vorauszahlungen	)/aP
vorauszahlungen #	EI?d
vorauszahlungen # ¤	HL@a
vorauszahlungen _ ¤	HL@a
vorbei	@Jn4
vorder	8c@J
vorder ingetrokken	@c?;
vorgang	=a6X
vorgelegt	?7i:
vorgelegten	cE?G
vorher	B?K^
vorig	;?;i
vorig jaar	;?;i
vorige	G&qF
vorige _ u	A2o6
vorige _ ¤	<Cf9
vorige factuur	HDaB
vorige nota	<Cf9
vorige nota ¤	<Cf9
vorjahr	^9=[
vorlage	@d@<
vorlesungsbeginn	=CaH
vorliegende	IbD;
vorschreibung	FY8N
vorschus	=8aU
vorstand	<WBU
vorstand hat	BaAA
vos	8TgA
vos _ de	aCF?
vos _ seront	IH=d
vos _ sont	>GO[
vos acompt	C:VP
vos archiv	Cd@?
vos donné	>E<d
vos droit	dCH<
vos frai	ZAa6
vos mensualité	RNY?
vos soin	4FaS
vos taxe	?Kg=
vos trajet	UGY3
vos échéanc	LIaE
votre	b=OG
votre _ #	<AVR
votre _ :	W:7a
votre _ ;	@MF]
votre _ annuelle	9GaP
votre _ au	FaS;
votre _ avant	bGV8
votre _ bancaire	YFR:
votre _ chèque	hER2
votre _ datant	CU]6
votre _ de	P>NV
votre _ directement	_L@D
votre _ du	G<e@
votre _ en	EXa8
votre _ enregistrée	bH>F
votre _ est	aPF>
votre _ fibre	JMaH
votre _ hypothécaire	dEK-
votre _ maladie	aEAI
votre _ merci	bHC;
votre _ montant	HAaE
votre _ n'est	BGcC
votre _ ne	/7~%
votre _ nous	hNC4
votre _ par	ZK<V
votre _ permanent	a>U3
votre _ postal	WEY6
votre _ pour	KFcG
votre _ prend	:Ek>
votre _ qui	gLB<
votre _ règle	fJ:>
votre _ s'est	F@l5
votre _ sans	]JX/
votre _ sera	Y?IR
votre _ sur	>^8[
votre _ votre	GLd>
votre _ vous	>>R]
votre _ à	KDi1
votre _ étant	[X78
votre abonnement	7AaQ
votre aide	?bL6
votre apl	RFX=
votre apl est	RFX=
votre assurance	<?_Y
votre assurance nous	VIX<
votre assureur	nG:/
votre avoir	l7<9
votre bailleur	YIM@
votre banque	GBhB
votre banque a	^M@P
votre banque le	;HEd
votre banque nous	_BP4
votre bien	<CTZ
votre caisse maladie	aEAI
votre carte	S=VB
votre carte bancaire	VGS;
votre carte enregistrée	bH>F
votre carte n'est	JJc=
votre charge	C;^N
votre charge #	4Mn6
votre charge :	aHLC
votre chèque	P=ZE
votre chèque de	VH[8
votre commande	GbAA
votre compte	mAK4
votre compte :	fF4V
votre compte est	K2b3
votre compte le	kI7B
votre compte par	hM?C
votre compte postal	WEY6
votre compte étant	[X78
votre compteur	?BS[
votre confiance	ACDa
votre conseiller	CE8f
votre consommation	;HCc
votre contestation	<^Y1
votre contestation est	@aV6
votre contrat	+IUa
votre contrat de	9KQa
votre contrat sera	D>XQ
votre cotisation	9@eO
votre créancier	a?FI
votre créancier hypothécaire	dEK-
votre crédit	a@S4
votre crédit de	cDC;
votre demande	98o>
votre demande de	E@e>
votre demande montant	HAaE
votre dette	Ua99
votre domiciliation	^JK=
votre domiciliation est	bM>M
votre dossier	<?aL
votre démission	CU]6
votre démission datant	CU]6
votre dépôt	a=Q;
votre dépôt de	a=Q;
votre employeur	r8D)
votre employeur ne	@Cb@
votre employeur vous	>LdI
votre enfant	aM?G
votre entreprise	UE^<
votre facture	d<@J
votre fils	eC;B
votre ligne	:F:g
votre mandat	fA>4
votre mensualisation	?Mo1
votre mutualité	@Kl2
votre mutuelle	GBAb
votre mutuelle a	CNaF
votre numéro	;A?e
votre paiement	A3=h
votre paiement a	^;=a
votre part	O9DX
votre part votre	GLd>
votre pension	^=V0
votre prochain	UI^9
votre prélèvement	aGT2
votre règlement	B1lF
votre réclamation	IFc8
votre référence	=LZQ
votre régularisation	XH;W
votre résiliation	EJc>
votre salaire	]F>N
votre troisième	UHY?
votre troisième chèque	UHY?
votre virement	_?P4
votre virement permanent	a?M7
voucher	b3[<
voucher _ #	cBR7
voucher _ the	[E]7
voucher sport	QBc4
vous	>X[I
vous :	IBAa
vous _ adressée	ZW@G
vous _ annulé	OMe9
vous _ au	DMbF
vous _ choisi	SFR9
vous _ d'un	=[C[
vous _ du	@AFb
vous _ décommandé	K?g8
vous _ déjà	B@aQ
vous _ désormai	?GcC
vous _ en	IHEb
vous _ ensuite	@GVR
vous _ et	FAbD
vous _ jusqu'au	DJBa
vous _ la	:SHX
vous _ le	A9P[
vous _ les	?@hC
vous _ me	=fY5
vous _ mensualisé	nC::
vous _ mis	GNaF
vous _ ne	J@NY
vous _ par	a?K;
vous _ pas	7O[L
vous _ payer	=McH
vous _ plus	BeC<
vous _ pour	eFC:
vous _ prélevé	dK;K
vous _ remboursé	IBh;
vous _ remise	ER]>
vous _ rien	]^=7
vous _ réclamé	?a@N
vous _ réglé	L?bC
vous _ résilier	NLj6
vous _ sous	Ba@V
vous _ sur	8G_T
vous _ un	9D=g
vous _ une	Z>MP
vous _ vie	@EdA
vous _ été	<o;/
vous adressera	IBaC
vous annulé	MBe?
vous appartient	IIa@
vous appartient de	IIa@
vous autorisez	DKd>
vous autorisez le	EMaE
vous avez choisi	SFR9
vous avez déjà	HCaI
vous avez mis	GNaF
vous avez réglé	L?bC
vous avez une	bGJ8
vous bénéficiez	=Va=
vous compte	?fB8
vous compte rien	?fB8
vous devez	<?eG
vous dispense	D^P8
vous dispense pas	IDf:
vous disposez	@DUV
vous est	M^D?
vous et	9?i;
vous gardez	[Lh2
vous incombe	==i8
vous la	?CaJ
vous la vie	@EdA
vous même	9Dl9
vous n'avez	]V7P
vous n'avez pas	=TGY
vous n'avez plus	CaEB
vous n'avez rien	cJA?
vous n'êtes	<Kl0
vous n'êtes pas	=@q0
vous ne	Bg2S
vous non	K?j5
vous non décommandé	K?g8
vous occupez	aCCC
vous occupez de	aCCC
vous ont	Af@9
vous ont été	Af@9
vous parviendra	Aa>Y
vous parviendra sous	Ba@V
vous payez par	eH?<
vous pouvez	7YSO
vous pouvez la	Ha=R
vous pouvez payer	?N[U
vous pouvez résilier	NLj6
vous pouvez à	HIe:
vous prion	<WKR
vous prion de	<WKR
vous rembourse	@EOX
vous remboursera	7Ip6
vous remboursera ensuite	DMb;
vous remboursera sur	<KeH
vous rembourseron	@DdA
vous reste	IKg9
vous reste #	LKe<
vous réglez	=HWR
vous réglez la	>JWR
vous rétracter	IJd:
vous sera	6KgB
vous sera remise	IDa@
vous sont	@]T<
vous êtes	b@]%
vous êtes mensualisé	nC::
vous êtes prélevé	dK;K
vraag	8Aj?
vraag _ aan	FKb;
vraag de	@Hn/
vraagt	5?S]
vragen	7?Am
vragen _ de	KL@_
vragen over	HH?a
vriendelijke	9?=h
vrijdag	L92h
vrijdag #	A>?d
vrije	DACa
vrijgesteld	0hJ<
vrijgesteld _ contributie	DaC=
vrijgesteld van	1kL7
vrijgesteld van contributie	DaC=
vrijstell	>?k8
vroom	9<9n
vs	Jj=3
vto	R7d5
vto #	a9e.
vto # #	a9e.
vto _ #	a9e.
vu	B^9[
vuelve	]8b=
vuelve a	Z8b>
vul	@Kg:
vv	Y@HK
vve	9KWZ
vve #	P7i7
vve # a	P7i7
vve _ a	P7i7
vve de	D]=M
vvg	CH@c
vw	GEIa
vystavení	CDEc
válido	X^B8
válido _ el	^N9E
válido como	FR[?
válido para	dK3A
válido para el	^N9E
véhicule	8:aS
vía	m>74
vía nómina	gB=5
vóór	8QIa
vóór #	5TMa
vóór # #	>H@h
vóór # januari	;@La
vóór # maart	>EHa
vóór # oktober	KLe;
vóór _ datum	@GcA
vóór _ eerste	JNc<
vóór _ januari	;@La
vóór _ maart	>EHa
vóór _ oktober	KLe;
vóór de eerste	JNc<
vóór die	?FaG
vóór die datum	@GcA
w	,R3b
w #	A?Ec
w _ ¤	?eB<
w v	GeC:
w v ¤	GeC:
waarborg	H:>c
waarborg _ u	]H=S
waarborgsom	k6H+
waarborgsom _ u	@KbG
waarde	=n+>
waarde op	DCGa
waardepeildatum	>A@f
waarvoor	EWZ;
waarvoor dank	HG^:
wait	=@9h
waiv	"~W"
waiv _ a	BYU>
waiv _ fee	;cU1
waiv _ late	JUX@
waiv _ subscription	>f=;
waiv as	BYU>
waiv as a	BYU>
waiv the	E[S@
waiv the late	JUX@
waiv your	>f=;
waiv your subscription	>f=;
waive	:0t,
waive _ subscription	E9h:
waiver	@?_H
waiver _ #	BD>e
walk	CBCc
wall	AEFa
want	;F5s
war	0UEa
war _ möglich	GHc=
war nicht	FGg8
war nicht möglich	GHc=
waren	=<XR
warm	FFCa
warme	b7W;
warme maaltijden	h=Y0
warn	?8)o
warn :	IH2j
warrant	C=1m
warranty	HeV*
warten	JJa>
wartung	P:4a
was	8TXS
was _ #	N>JW
was _ and	Ij>2
was _ back	]IN?
was _ before	DhB8
was _ by	>KYM
was _ for	6Ij=
was _ in	B_;S
was _ nsf	GIk4
was _ on	6>Ya
was _ out	WI?U
was a	><?g
was approv	Ib<E
was declin	1Au3
was declin for	=Kd?
was due	II>g
was due #	MK@b
was ist	FLf5
was never	Ia>L
was not	>8p8
was paid	<I<m
was refus	8Kh>
was return	?Hi>
was return nsf	GIk4
was sent	If;=
was sent to	Ja@C
was wrong	N@^L
wash	>CHa
wasser	5:Sa
wassergebühr	?WCM
wassergeld	<;Fi
waste	:7<l
wastewater	>ABe
wat	?CJ_
wat _ u	MK@_
wat is	HJaC
water	<1Ln
water #	?JGe
water _ #	DJDa
water _ is	9LbK
water bill	=FQ[
water sewerage	:LeC
waterbedrijf	@BaV
waterschap	==<h
waterschapsbelast	D<YV
watersysteem	@=Df
watersysteemheff	BC=e
wattle	BCCb
way _ pay	DLf;
way to	CKe=
way to pay	DLf;
ways	;CNY
ways _ pay	<EPW
ways to	<EPW
ways to pay	<EPW
wc	ZGQ?
wc #	ZGQ?
wc # #	ZGQ?
wc _ #	ZGQ?
we _ #	c=JB
we _ accept	AaFL
we _ af	VD]9
we _ apply	_L@D
we _ ask	FF>e
we _ be	<gO4
we _ bill	_?]/
we _ cancel	GIAa
we _ cancell	D]U:
we _ de	V@g+
we _ debit	aMJ?
we _ decid	BTa=
we _ dit	HE@_
we _ have	EE8l
we _ het	V<a>
we _ in	S;[@
we _ januari	[HM;
we _ keep	IKDa
we _ longer	D?n7
we _ look	JDd<
we _ maand	TK=Y
we _ no	?T]?
we _ not	<:aP
we _ op	cB2S
we _ opnieuw	VGY;
we _ pass	ILg8
we _ paying	]HO=
we _ present	eMH<
we _ quitte	bW90
we _ refund	bAJ?
we _ send	CCCa
we _ the	<M3p
we _ this	5d=I
we _ to	9@[Y
we _ unable	=Lf<
we _ waiv	?i7:
we _ your	>OTV
we _ ¤	jCG9
we accept	<G9h
we agre	:IHi
we are	J89j
we are paying	]HO=
we ask	CH<g
we ask for	HKCd
we bill	KdL4
we bill you	@g?;
we bill your	>DcE
we can't	?BJa
we cannot	64o4
we charg	YMd3
we collect	uH@,
we could not	KMa@
we couldn't	:CS[
we couldn't charge	;HTT
we de	>YYC
we did	YE@T
we do	CFdC
we do not	DFf@
we don't	>=K]
we eerst	?FaB
we geschrapt	?<e=
we geschrapt de	?<e=
we had	DFAa
we halen	_M@F
we have	Yf?;
we have bill	bD>C
we have cancell	D]U:
we have decid	BTa=
we have on	]GS8
we have to	DFCe
we have waiv	?i7:
we have your	cU=?
we hebben	=YHY
we het	eC>M
we hold	UAi.
we hold for	[LU>
we keep for	WLR@
we may	JI;d
we mee	dFA>
we mee in	dFA>
we need	>F<j
we niet	5:Ae
we no	D?n7
we no longer	D?n7
we op	fFI3
we op #	jF;8
we paid	>J<f
we proberen	?KgI
we proberen het	?KgI
we ran	ZKW:
we receiv	/E=o
we receiv your	4K?j
we schrijven	d=3H
we schrijven de	fED8
we schrijven het	cG>C
we send	[L@Q
we shall	jC:<
we shall apply	_L@D
we staan	bW90
we staan quitte	bW90
we still	JGAa
we take	>LHc
we tried	1EcO
we tried to	2E_S
we u	<d=B
we used	aKO:
we used ¤	aKO:
we vanaf	ALaC
we were	<Lf@
we were unable	=Lf<
we will accept	HM=h
we will collect	VLa4
we'd	BG>g
we'll	r5;E
we'll _ the	^<;N
we'll _ this	fK?>
we'll _ to	DKAa
we'll _ you	EFj=
we'll _ your	XJ6R
we'll _ ¤	vK@+
we'll ask	aMC@
we'll bill	aNBA
we'll charge	rK80
we'll charge the	bL;F
we'll collect	eMS7
we'll collect the	VOaC
we'll collect this	aNI@
we'll debit	mI:2
we'll give	EKa@
we'll give you	ELe;
we'll take	v?=1
we'll take the	eJK9
we'll take ¤	pKB0
we're	C86m
we've	>I?f
we've _ your	?G>d
we've written	IaBA
we've written off	IbC?
wear	D?Be
weather	@EG^
web	J<h=
website	7@Ih
webspace	;>?g
wechsel	@Ik5
wechseln	@=^I
wed	>@Ah
wed #	BJCa
wedd	9<@i
wederpartij	X=T3
week	P@NV
week by	aLAC
weer	T*f?
weer _ uw	cG@?
weer automatisch	:L]L
weer open	C2k<
weer van	jF9=
weer van uw	cG@?
weg	8rD4
weg _ #	S?A_
weg _ bank	DHd@
weg en	C=^F
weg zur	DHd@
weg zur bank	DHd@
wegen	%kP8
wegen dubbele	Fn8/
wegen voortijdig	H;o2
wegen widerspruch	F<c>
wegenbelast	AhM6
weggooien	@cM.
wegwerfen	BjA3
weil	U;?^
weiter	a@NI
weiter zu	XH^7
weitere	:8Hc
weitere ankündigung	JJ@^
weiterhin	;0n7
weiterhin offen	E=eA
weken	7B7q
wel	C*cL
welcome	797m
welfare	h6?>
welfare aziendale	YA^7
welkomstkort	AGaC
well	9><m
wenig	CFAc
weniger	2Ar0
weniger _ #	IDa?
weniger als	IDa?
weniger als #	IDa?
wenn	09^U
wenn das	HM:g
wenn der	@CYL
wenn die	?Gi;
wenn sie	@>Ia
went	a]5;
went _ so	aZ>7
went out	>aDQ
went through	hG=:
wer	3?RY
wer den	9Hk6
werd	=EL[
werd _ door	GNf;
werd geweigerd	HMb;
werd geweigerd door	GNf;
werden	E.iH
werden _ #	dL9D
werden _ den	aLCG
werden _ gewohnt	aO@K
werden bitte	ICd9
werden die	=KM]
werden nach	GDc?
werden nicht	<LPa
werden nur	BBb>
werden von	QGa3
werden wie	aO@K
werden wie gewohnt	aO@K
werden zu	aLCG
werden zu den	aLCG
were	C:Ta
were _ on	<KJa
were _ to	<KdD
were unable	=Lf<
were unable to	=Lf<
werfen	Ef:>
werfen _ diese	Fa?B
werfen sie	Ef:>
werfen sie diese	Fa?B
werk	<E[S
werkdag	^E:V
werkdagen	??Eg
werkgever	~'I"
werkgever _ de	PJX>
werkgever _ deze	eH<E
werkgever betaalt	d5O-
werkgever betaalt de	ONW?
werkgever betaalt deze	cH>E
werkgever houdt	_M>K
werkgever is	;If@
werkgever vergoedt	;IeB
werkstatt	@=Oa
wert	,v:.
wert der	8kE+
west	CBEa
western	?CCa
wet	5@<m
wettelijk	<=;h
wettelijke	A?9i
wettelijke rente	BECa
wexcombe	?A@f
wh	@;Ae
what _ do	?DaC
what _ have	DGaE
what _ owe	aB?R
what is	>EaI
what to	?DaC
what to do	?DaC
what you	IBBa
what you have	DGaE
what's	FE>c
whatever	EEAa
whatsapp	;=8h
when	I:Ja
when _ collect	aL]9
when the	Z?:U
when your	BIcB
where	99U]
where _ appli	GHaB
where a	JHa?
which	U6WO
which _ to	JOBa
which _ ¤	;KaM
which leav	9LWR
which leav ¤	;L]J
which pays	eF=A
which you	DEcC
while	>@_L
whitcombe	EAIb
whitlock	CBBa
who _ by	ILb?
who _ pay	UL@W
who pay	GLe<
who pay by	ILb?
who will	SL^<
whole _ this	XWG@
whole of	VTS=
whole of this	XWG@
whose	<GWR
whose _ are	@K^F
whose fees	GNc<
widerruf	ClF+
widerruf _ nach	LCh3
widerruf ist	I^J6
widerrufen	>Fm5
widerrufen _ #	><j;
widerrufen _ qr	GDaK
widerrufen _ überweisen	MHcE
widerrufen am	><j;
widerrufen am #	><j;
widerrufen bitte	FAiC
widerrufen bitte qr	GDaK
widerrufen bitte überweisen	MHcE
widersprochen	:Ih8
widerspruch	6,eK
widerspruch _ die	B<m0
widerspruch _ keine	E?LY
widerspruch gegen	DBo+
widerspruch hat	E?LY
widerspruch hat keine	E?LY
wie	j.>P
wie _ ab	GJa7
wie _ heeft	?:dE
wie _ jahr	aK@J
wie _ per	cGH8
wie _ von	kL<8
wie am	IIa>
wie besprochen	fC9I
wie gewohnt	dGR+
wie gewohnt ab	CKb9
wie gewohnt von	iM>9
wie immer	hF7H
wie jede	aK@J
wie jede jahr	aK@J
wieder	:.aT
wieder offen	B@hA
wien	:ELi
wiesner	@=Fg
wij _ #	NK;f
wij _ af	Uf14
wij _ bedrag	:LZW
wij _ de	U5aC
wij _ deze	BZ]:
wij _ dit	X;8X
wij _ het	]>GM
wij _ tien	eF;B
wij _ u	4<Q^
wij _ uw	g=G2
wij _ zelf	i<@6
wij _ ¤	cFK:
wij af	ELaA
wij de	?BaK
wij declareren	gAB7
wij declareren deze	[JP@
wij een	E>YN
wij hebben de	@GTW
wij hebben uw	aGK2
wij het	A?ZT
wij het bedrag	;L[V
wij in	Vd;4
wij in tien	eF;B
wij incasseren	h:Q2
wij incasseren deze	9Bj=
wij incasseren het	bDG@
wij innen	m<85
wij konden	?Hg>
wij konden het	GIaA
wij kunnen	>A^Q
wij ontvangen	DKGa
wij op	HDeE
wij op de	UFf0
wij schrijven	mF>5
wij schrijven dit	bKE<
wij u	@DI]
wij verzoeken	>E]K
wij verzoeken u	>E]K
wij zien	2ab,
wij zien af	9h<;
wij ¤	NL?a
wij ¤ #	NL?a
wil	EL?c
wil _ deze	MOaA
wil je deze	MOaA
will	aBBQ
will _ at	CNHb
will _ automatically	aN@K
will _ be	;BQZ
will _ charg	rKP+
will _ collect	aHY0
will _ credit	>Ld?
will _ debit	oH78
will _ deduct	aN@C
will _ draft	bIFA
will _ in	@SAV
will _ it	gD4J
will _ off	4JCn
will _ out	aLH@
will _ paid	aI>M
will _ put	PK@Z
will _ sent	9?<i
will _ taken	OYS@
will _ the	UF?T
will _ this	eKC>
will _ us	bLAA
will _ withdrawn	eL?<
will _ you	@HZN
will _ your	cFZ7
will _ ¤	lK7=
will accept	HM=h
will be automatically	aN@K
will be charg	rKP+
will be collect	aHY0
will be credit	>Ld?
will be debit	oH78
will be deduct	aN@C
will be draft	bIFA
will be paid	aI>M
will be put	PK@Z
will be sent	9?<i
will be taken	OYS@
will be withdrawn	eL?<
will begin	JMd=
will charge	aNDA
will charge ¤	aNDA
will collect	XK^4
will collect on	?N^P
will collect ¤	mMC5
will follow	Fg3G
will get	HKaB
will have	?GJb
will leave	kH?:
will leave your	kH?:
will not	2C]Z
will pay	tI'L
will pay it	]M@M
will pay us	bLAA
will refund	IMe9
willen	FM_@
window	7;=o
windscreen	bHB@
winter	53;s
wir #	:6YT
wir # ¤	B<XQ
wir _ #	R4=[
wir _ ;	IIr-
wir _ ab	aKJ@
wir _ aber	H@aM
wir _ alle	LJc;
wir _ am	t>3/
wir _ auf	=T6Y
wir _ betrag	NF]4
wir _ das	MYP@
wir _ dem	WaB5
wir _ den	dRDF
wir _ der	C<^I
wir _ die	LQV6
wir _ direkt	aLAC
wir _ eine	aH>K
wir _ erlassen	AaN9
wir _ es	C@Gb
wir _ für	;;^H
wir _ gewohnt	aM?I
wir _ ihn	ZF>I
wir _ ihre	^J@H
wir _ ihrer	hD5@
wir _ leider	C@k2
wir _ mit	gG8M
wir _ nicht	1,l@
wir _ nächsten	PI]=
wir _ rechnung	YDT9
wir _ sie	@A8l
wir _ um	FK;b
wir _ und	FW=[
wir _ uns	R@TI
wir _ verpflichtet	FA>c
wir _ wie	>Lg8
wir _ zurück	Dd;?
wir _ ¤	_<NI
wir ab ;	NPb>
wir am	^@HE
wir auf	<PYG
wir ausgebucht	=e@<
wir belasten	lC:4
wir belasten ihre	aJFA
wir bereit	:@]U
wir bitten	<GLa
wir bitten sie	IL>b
wir bitten um	IL@^
wir buchen	d?O>
wir buchen #	KK=Z
wir buchen den	kI;9
wir buchen nicht	;DWN
wir danken	::aK
wir danken für	;;^H
wir den betrag	NF]4
wir die nächsten	PI]=
wir dir	E=VR
wir direkt	bH@?
wir erlauben	[F?P
wir erlauben uns	[F?P
wir ersuchen	BK@b
wir fordern	HCDa
wir fordern sie	HCDa
wir gestrichen	D;Na
wir haben die	aO>=
wir hiermit	Dd;?
wir hiermit zurück	Dd;?
wir ihnen	6aQB
wir ihnen alle	LJc;
wir ihnen erlassen	AaN9
wir ihrem	h;F4
wir in	YG[8
wir konnten	GGb;
wir leider	M8aQ
wir mit	_[;1
wir mit dem	WaB5
wir nicht	7aDP
wir nur	BCg:
wir rechnen	bJD@
wir setzen	@@Db
wir sind	X@@Y
wir uns	YC9X
wir uns am	aME@
wir von	N9aF
wir von der	<<aL
wir wie	nJ76
wir wie gewohnt	aM?I
wir ziehen	K8j8
wir ziehen den	aDV>
wir zum	aLF@
wir zurück	:j97
wird	fME?
wird _ #	l?:J
wird _ am	hJ==
wird _ beitrag	JMBa
wird _ betrag	DKd>
wird _ dem	_C7P
wird _ der	M<PS
wird _ eine	Ga?D
wird _ einziehungsauftrag	aGC@
wird _ erhoben	7d:O
wird _ gewohnt	dJ>A
wird _ ihrem	jA:?
wird _ ihrer	dA?E
wird _ konto	dJ?F
wird _ mehr	CRd;
wird _ mit	LCd8
wird _ nicht	E5l;
wird _ pflicht	D?LZ
wird _ rechnung	WU:a
wird _ sobald	<:l0
wird _ und	J8aH
wird _ vertrag	A;cB
wird _ von	_<;O
wird abgebucht	t;02
wird am	rC=5
wird am #	qC>7
wird auf	8Z1_
wird aufgehoben	8rI%
wird aufgehoben eine	Ga?D
wird automatisch	bJ@>
wird der	99dM
wird der beitrag	JMBa
wird der betrag	DKd>
wird der vertrag	A;cB
wird die	51Fe
wird die pflicht	D?LZ
wird diese	dL>I
wird diese rechnung	dL>I
wird erst	C<r*
wird ihnen	:hG8
wird ihrem	gI?B
wird ihrem konto	bLBI
wird ihrer	aGBH
wird in	]^D-
wird mit	m9==
wird mit dem	hE8>
wird mittel	bG@A
wird mittel einziehungsauftrag	aGC@
wird nicht	(Tf?
wird nicht erhoben	=h<8
wird nicht mehr	CRd;
wird verzichtet	@g=9
wird vom	eE<<
wird von	j;1U
wird von der	[A8a
wird von ihrem	gD>A
wird wie	fI=?
wird wie gewohnt	dJ>A
wird zum	bIAA
wirksam	<aQD
wirkung	=:^J
wit	=@Pa
with	P<H_
with _ and	;EcE
with _ bank	CNg8
with _ by	RI@a
with _ direct	aK=L
with _ interest	LKd<
with _ may	JNg:
with _ next	>Il8
with _ on	3ERb
with _ thank	F^?K
with _ ¤	iKB4
with a	aG8W
with it	EKDa
with no interest	LKd<
with our	F^?K
with our thank	F^?K
with payment	B<US
with thank	_@QA
with us	_<MI
with us direct	cKC;
with your	NDbE
with your bank	CNg8
with your check	DHaD
with your next	AIj8
with ¤	>MHd
with ¤ #	>MHd
withdraw	:KVV
withdraw from	JMa@
withdraw from your	JMa@
withdrawal	[OR>
withdrawal #	[BX9
withdrawal # #	[BX9
withdrawal _ #	[BX9
withdrawal _ ¤	ZL@M
withdrawal of	ZL@M
withdrawal of ¤	ZL@M
withdrawn	?wF"
withdrawn _ #	aL=K
withdrawn _ destroy	IaDJ
withdrawn and	Fd<>
withdrawn please destroy	IaDJ
withheld	S6HO
withheld from	^;P?
within _ #	Ga?I
within _ week	JK=c
within the	F_<R
within the #	Ga@D
without	L1/t
without _ :	MEd=
without _ notice	eGD@
without a	DF<a
without further	aDAM
without further notice	fGE@
wk #	FZW<
wlz	dK=G
wochen	9;Cg
wochen _ und	IMbB
woensdag	Y=7Y
woensdag #	VB?S
wohnfläche	=?Ad
wohnung	7W/n
wohnung #	A?Ah
wohnung _ #	@<Ag
wollen	GE<c
won't	9a@W
won't _ charg	IdB<
won't _ you	Maa9
won't be	Bb;J
won't be charg	IdB<
woning	65Kh
woningcorporatie	[LV7
woningcorporatie betaalt	[LV7
wood	@8Bj
woonruimte	FCIa
word	@DDd
worden	DCbC
worden _ aan	FE>b
worden gemeld	LH?b
worden niet	HQX:
worden u	ABh<
worden verrekend	EIf9
worden voorgelegd	FD=c
wordt	i0b/
wordt _ #	MJ;a
wordt _ automatisch	=Ge?
wordt _ bedrag	AMd=
wordt _ berekend	EDc>
wordt _ bij	6Ce@
wordt _ de	mL6>
wordt _ door	gK<<
wordt _ in	_F5W
wordt _ jaar	dC>D
wordt _ met	S=a?
wordt _ niet	ZHM?
wordt _ op	lC8=
wordt _ uw	hH7@
wordt _ van	S<_9
wordt afgeschreven	p@58
wordt automatisch	kJ6G
wordt automatisch afgeschreven	aM>K
wordt belast	fD=<
wordt dit	P<QV
wordt door	hI:;
wordt gewoon	EDc>
wordt gewoon berekend	EDc>
wordt geïncasseerd	gG?<
wordt het	5KX^
wordt het bedrag	AMd=
wordt in	cK=G
wordt ingehouden	ZJ:T
wordt ingehouden op	aJAH
wordt maandelijk	dE<>
wordt niet	0;s?
wordt niet automatisch	=Ge?
wordt op	SL=X
wordt op de	dNAB
wordt rond	bMBF
wordt rond de	aMBF
wordt uw	ADk3
wordt van	]M@J
wordt van uw	]M@J
wordt verrekend	??e:
wordt verrekend met	QGW?
work	;6Bn
work _ #	=IIe
work for	O@MU
work out	@C=e
worker	[>S=
worker _ carrier	VDT?
worker comp	VDT?
worker comp carrier	VDT?
worker compensation	ZGQ?
worth	@b;D
would	;BCi
woz	75=o
woz _ op	DCGa
woz waarde	<8Aj
woz waarde op	DCGa
wrist	A@Fc
writ	?>Ed
write	;-o?
write the	GN=c
write to	EF@e
write your account	MMf9
written	2~("
written _ #	;jD7
written _ by	EeH;
written _ the	Ch@:
written _ this	HaB=
written off	2~)"
written off by	EeH;
written off the	Ch@:
written off this	HaB=
wrong	<XRK
wrong _ on	FU[=
wrong and	LVX<
wrong vat	NAf<
wt	AIa=
wt #	AIa=
wunsch	4?y"
wurde	F^^0
wurde _ #	83aU
wurde _ der	UJa/
wurde _ es	?W_;
wurde _ ihrem	T@YC
wurde _ ihrer	GAc=
wurde _ rechnung	?U_A
wurde abgelehnt	KG^@
wurde am	48hL
wurde am #	48hL
wurde die	;JUW
wurde durch	Gb?G
wurde durch die	Ga@I
wurde eingestellt	Dj3>
wurde ihnen	0aU2
wurde ihrer	f<;C
wurde maschinell	I>YO
wurde maschinell erstellt	I>YO
wurde mit	fY19
wurde mit der	aD>I
wurde storniert	AcBG
wurde von	=>fI
wurde von der	?KcD
wurde von ihrer	GAc=
wurden	T?e6
wurden aus	a+e;
wären	3HjA
x	;;>x
x #	ABIg
x _ #	PE5e
x _ à	FEBc
x ¤	QE6c
x ¤ #	QE6c
xcg	:F?e
xcg #	:F?e
ximena	=<Di
xx	Z>=P
xxx	3>Cn
xxx xx	@IJb
xxxx	UZH=
xxxx #	V[I:
xxxx _ #	ACDa
y	AA@q
y #	ZC=R
y # de	aJBB
y _ #	@>[Q
y _ a	@8[Q
y _ al	>>YR
y _ cargará	eMB>
y _ de	K:Ga
y _ del	:@bE
y _ despué	AIh<
y _ deuda	_M?T
y _ el	R>^E
y _ en	@IeB
y _ esta	FAi8
y _ la	C;h@
y _ lo	:DcF
y _ paga	WLS>
y _ por	Ff;=
y _ que	GKAa
y _ se	Oj95
y _ un	C@x&
y _ ¤	>>?f
y a	KB;e
y ahorre	BFl3
y el	O?E^
y entregar	HL_?
y evite	:DbQ
y firme	@Fd<
y hasta	JCbB
y la	;SQV
y la deuda	_M?T
y le	Dk0P
y lo	aB9X
y no	;d;T
y no se	Dj=1
y olvídese	FIaE
y olvídese de	FIaE
y pague	GDaE
y penser	UKV@
y retirada	G;De
y se cargará	eMB>
y sustituye	E8l>
y sustituye a	K>dE
y sustituye al	E?dA
y transferencia	@J@a
y ya	O[=U
ya _ :	<?j6
ya _ en	bH@A
ya _ ha	dC?K
ya _ lo	iEH/
ya _ paga	3Co<
ya _ pagada	lJ84
ya _ por	Z@<X
ya _ se	9VQN
ya está	W@.[
ya está pagada	lJ84
ya ha	@E[J
ya lo	lB6?
ya lo ha	]I?Q
ya no	"b_<
ya no paga	3Co<
ya no se	9VQN
ya nos	vH-1
ya nos ha	jJ4E
ya pagó	FB7g
ya se ha	9IfJ
yann	@=Af
yannick	><Dg
yard	AF@h
yd	?@Ef
year	DEDg
year #	PC>[
year :	?^>P
year : ¤	?^>O
year ;	HMaB
year _ #	PB=]
year _ the	GICc
year _ you	WHd9
year _ your	LOa?
year _ ¤	7Y7_
year and	CI<j
year and #	LOBa
year ended	DFKc
year ended #	DFKc
year in	C^?J
year is	VB?Z
year of	;K]Q
year to	@HYQ
year's subscription	>WVF
yearly charge	BMIa
yellow	GHFa
yes	YD2c
yet	4UKT
yet receiv	JGm2
yildiz	>?Bi
yo	5>=l
you	EFIf
you !	@FG_
you #	EM<d
you :	PEl1
you : #	;Nj6
you : ¤	5IcD
you _ #	,=kF
you _ :	aFQ9
you _ a	7CaQ
you _ after	<7l9
you _ already	>FVO
you _ be	EV=a
you _ before	Yd;9
you _ being	CIJa
you _ by	cHJ:
you _ do	bMAF
you _ down	FNg;
you _ enroll	gF8<
you _ error	Ja@C
you _ for	YW@M
you _ had	aLT@
you _ in	T;QR
you _ it	AV7e
you _ left	CIg8
you _ longer	Hf<>
you _ make	JIf;
you _ me	EHEd
you _ need	VL>Q
you _ new	HcD7
you _ not	.Y[H
you _ noth	fY:7
you _ on	<H_K
you _ our	JEAa
you _ owe	U@KS
you _ paid	?HK[
you _ pay	:FaS
you _ pension	M]S:
you _ responsible	DGe;
you _ see	aG@A
you _ the	Y?OM
you _ this	B@WR
you _ to	7?O_
you _ up	=KUU
you _ with	dBDD
you _ within	Ga9P
you _ you	>GaH
you _ your	,ga5
you _ ¤	A>XW
you a new	HcD7
you about	KI?c
you already	>N_P
you already pay	@NdF
you and	KE@d
you are	L<f=
you are enroll	gF8<
you are not	0C_K
you by	GJDa
you can pay	IKAa
you can see	bG@A
you cancell	C[U=
you cancell within	Ga@D
you cannot	NNb?
you chang	Fd<C
you do	HU]@
you do not	8Vd;
you don't	[B=W
you don't need	WL?N
you don't pay	>GKZ
you drop	=EhB
you drop in	KLb>
you expir	FMa>
you expir #	FMa>
you for	]YG@
you for being	CIJa
you for the	eME9
you for your	,b[<
you gave	]HQ?
you gave us	eK@<
you have	4GXW
you have a	@KaI
you have already	>FVO
you have left	CIg8
you have no	RE@]
you have not	Ma7]
you have noth	^Y;A
you have paid	@HPT
you have ¤	8CaK
you haven't	CG@a
you in	=]<V
you in error	Ja@C
you like	EK<d
you make	_N@E
you may	;@YR
you miss	MIBa
you must	@KXQ
you must pay	DMaE
you no	Hf<>
you no longer	Hf<>
you on	=9Sa
you only	aKM?
you owe	D<Ja
you owe #	;IaE
you owe :	^KZ-
you owe us	@KGa
you owe ¤	MJ6g
you owed	ZF;X
you paid	DM?b
you pay	bGBM
you pay by	dIM2
you pay this	JOa?
you receive	KaW;
you resign	GXX>
you said	CICa
you should	F?:f
you still	HK@a
you take	DIe?
you the	VF;]
you this	QMa<
you to do	cNJ>
you transfer this	HHaB
you twice	BcC=
you used	KKBa
you were	O>5g
you when	LJa?
you will	?HFb
you will get	HKaB
you work	TJW@
you work for	TJW@
you ¤	?AAh
you ¤ #	?AAh
you'd	:FVU
you'd _ we	INe:
you'd rather	=JYN
you'd rather we	INe:
you'll	3DMa
you're	A7-s
you're not	;C:h
you're on	<HFb
you've	1=a]
you've _ paid	GKd<
you've _ your	6BfS
you've already	ILe8
you've already paid	ILe8
you've been	@G?c
you've had	BF@b
you've made	AObC
you've paid	>JGa
your #	a@BR
your # refund	aKO:
your _ !	==Bj
your _ #	X5GS
your _ :	c=+X
your _ account	rAN(
your _ after	@Mf<
your _ and	>XNQ
your _ at	ZI<Q
your _ away	bMA?
your _ back	HDf:
your _ balance	d8W9
your _ bounc	ELaI
your _ came	?G[O
your _ card	SB>W
your _ certificate	>JEd
your _ check	=<aR
your _ code	]Fa8
your _ company	a=IK
your _ cover	<HOY
your _ credit	aL<G
your _ debit	JBe?
your _ deposit	aHZ.
your _ does	?Gg=
your _ dropp	?HgI
your _ ending	aFM@
your _ ends	CLKa
your _ fee	]]0H
your _ fund	XJ<T
your _ have	V>X6
your _ instalment	gH[5
your _ insurer	fIB8
your _ is	RC@]
your _ isn't	>CM[
your _ licence	QKd:
your _ monthly	cHM6
your _ mother's	WXR;
your _ no	;Bj:
your _ number	?@aL
your _ of	JaPC
your _ on	O=MX
your _ once	?Le=
your _ only	Qd9:
your _ or	8JWY
your _ paid	MN>X
your _ pay	HFq3
your _ payment	[?0]
your _ plan	aG[2
your _ please	XJ_?
your _ policy	?CdI
your _ premium	9G[N
your _ read	?Kr-
your _ record	=[[6
your _ refund	aKO:
your _ refus	;NLa
your _ renew	bJL?
your _ rent	?OR[
your _ return	<SPS
your _ scheme	9JW^
your _ security	eL;B
your _ settl	bG@A
your _ so	4BhN
your _ statement	7FZU
your _ tell	@JbE
your _ the	SBk4
your _ this	?Z[;
your _ to	2?w4
your _ trial	NKc=
your _ turn	WHf1
your _ under	dJ?>
your _ until	CLaG
your _ was	5e>U
your _ we	S>ZL
your _ will	e>DE
your _ within	JcS9
your _ you	FbY7
your _ ¤	X=BQ
your account	YM^4
your account as	HNb?
your account ending	hHE<
your account for	BEaC
your account from	LDa@
your account has	INa@
your account number	FGq1
your account on	eBQ9
your account to	DHf>
your account will	iC8D
your agent	LK?c
your annual debit	WLY=
your appeal	?hN*
your appeal has	GYU6
your application	:KUQ
your application for	:KOU
your autopay	cJV3
your autopay payment	hMT0
your balance	f9HB
your bank	GFbH
your bank #	VJ8P
your bank account	aM[2
your bank refus	;NLa
your bank tell	DJdG
your bank to	AMbD
your bank turn	WHf1
your banker	aIQ@
your banker for	aIQ@
your benefit	IJo.
your bill	,>cW
your bill is	IIaB
your bill until	DLaC
your book	@/>p
your car	AE<e
your card	O=UO
your card has	=Jj<
your card so	7Gk7
your check	QGi4
your check account	aLL>
your check or	@NZT
your cheque	B:p?
your cheque to	;Dn/
your child	FG?a
your child's	:a@P
your claim	OZ?T
your complaint	FYV?
your cost	HLa?
your course after	JMa@
your credit	a<;Z
your credit balance	b@F?
your credit card	aJR9
your current account	aJI<
your deductible	?JQ[
your denplan	[IR<
your denplan monthly	[IR<
your deposit	Z9];
your deposit of	F;ZL
your direct	=CeI
your direct debit	=CeI
your electricity	@ABa
your employer	q;J%
your employer has	dCC9
your employer pays	jC87
your employer's	IKa9
your enrolment	aKF>
your escrow	XBQ7
your escrow account	XBQ7
your family	fC9D
your fees	?Hc>
your final	=JcX
your final bill	MJc=
your first	J;I[
your free	RKb<
your free trial	NKc=
your fund	EJd<
your gas	@EBc
your gas bill	EEDa
your good	HKe;
your health plan	XHS;
your information	fK><
your insurance	J<RU
your insurance company	eAI8
your insurance has	:FRY
your insurer has	W?RJ
your insurer pays	;N;h
your invoice	d:=@
your is	SE_>
your landlord	a?a&
your landlord pays	9Ni<
your landlord settl	bG@A
your last	W@YB
your last bill	?Dh;
your last direct	^MZ:
your last payment	aMQ9
your late mother's	WXR;
your lender	KCa-
your lender will	PCW8
your licence is	M]@K
your loan	BOg;
your mind	FY@Q
your monthly	@HL]
your mother is	bKF?
your new	S?QN
your new balance	9G_I
your new direct	]JK>
your next bill	>^S?
your next check	CIBa
your next statement	>IeB
your number	LL@b
your old	@@YX
your order was	LcA=
your own	?8g<
your part	:LaL
your pay	gIL4
your payment	.7gR
your payment by	HLFa
your payment of	3HbJ
your pension	iG6@
your plan by	GNa@
your policy	:FN_
your purse	aK?E
your receipt	G?i;
your record	EaS<
your record only	Ag<=
your rent	aIEG
your rent is	XM@T
your representation	JMY@
your request	D:m8
your salary	bHEA
your saved	fNC?
your saved card	fNC?
your security	ZKY:
your security deposit	ZKY:
your share :	SLV?
your sincerely	ACBa
your social	eL;B
your social security	eL;B
your sponsor's	JZ]=
your stand	YH]8
your stand order	UI_:
your statement	EY^<
your stay	aF?L
your subscription	[[O:
your subscription renew	iLC8
your subscription this	?Ua=
your supplement	Z@N?
your supplement have	Z@N?
your tag	aL@K
your tariff	FECa
your tax	PeI<
your tax code	aKa6
your taxe	RFa7
your tenancy	VKT@
your to	:Gs0
your to pay	;Gu,
your tv	UN_;
your tv licence	UN_;
your union	XLU>
your union subscription	XLU>
your universal	bLD>
your universal credit	bLD>
your visa	UE]=
your yearly	VHbA
your ¤	;GP]
your ¤ #	;GP]
yourself	;ARX
z	<?aG
za	:<Ai
zaak	6TYT
zaal	<>Ad
zahlart	h;Y#
zahlart :	Q>Z/
zahlart : ls	LDZ:
zahlart : paypal	?Hb@
zahlart : sepa	aKAF
zahlart _ ls	LDZ:
zahlart _ paypal	?Hb@
zahlart _ sepa	aKAF
zahlbar	B9YS
zahlbar _ #	W=c6
zahlbar an	<L=d
zahlbar binnen	KJc=
zahlbar binnen #	LJc<
zahlbar bis	W<SG
zahlbar bis #	^=Y=
zahlbar sofort	C9g8
zahlbetrag	V[E<
zahlbetrag #	/>r?
zahlbetrag # ¤	/>r?
zahlbetrag _ ¤	/>r?
zahlen #	B9XN
zahlen # ¤	E9ZK
zahlen _ #	<FO]
zahlen _ bitte	@FUS
zahlen _ nicht	Ml5D
zahlen _ nur	I/s>
zahlen _ sie	@FaJ
zahlen _ spätesten	MKBa
zahlen _ ¤	E9ZK
zahlen sie	.PXS
zahlen sie bitte	@FUS
zahlen sie nicht	Ml5D
zahlen sie nur	I/s>
zahlen sie spätesten	MKBa
zahlender	^E<S
zahlender _ :	^E<S
zahler	n?;3
zahlschein	L.PX
zahlscheingebühr	+Cv6
zahlstatu	O9a1
zahlstatu :	O9a1
zahlt	t:O"
zahlt _ an	aM=F
zahlt _ die	BMa@
zahlt _ lehrbetrieb	UGR;
zahlt das	>Nk9
zahlt dein	UGR;
zahlt dein lehrbetrieb	UGR;
zahlt der	SFa9
zahlt direkt	aM=F
zahlt direkt an	aM=F
zahlt nicht	aFH9
zahlt nur	>Ak4
zahlteil	;<6h
zahlung :	gKZ2
zahlung _ #	5DXS
zahlung _ auf	HGq+
zahlung _ aufgehoben	@8RV
zahlung _ aus	<Ag8
zahlung _ ebill	ZJN>
zahlung _ lastschrift	UKW9
zahlung _ nicht	[SH>
zahlung _ per	]EJ@
zahlung bestimmt	<d@C
zahlung bis	@K<h
zahlung bis #	NN>b
zahlung bitte	HH>a
zahlung des	AEc?
zahlung erfolgt	iH8?
zahlung erforderlich	:e@D
zahlung frei	CAe=
zahlung ist	aU@G
zahlung ist nicht	aV>H
zahlung mit	?DXN
zahlung nicht	=5_K
zahlung nicht auf	HGq+
zahlung nicht aufgehoben	@8RV
zahlung per	m?;.
zahlung steht	<Ag8
zahlung steht aus	<Ag8
zahlung verwenden	WT3<
zahlung über	ZE:Z
zahlungen	1Bw3
zahlungen _ meinem	CJd>
zahlungen von	CJd>
zahlungen von meinem	CJd>
zahlungsart	j@J?
zahlungsart : sepa	jL8E
zahlungsart : überweisung	0>^P
zahlungsart _ sepa	jL8E
zahlungsart _ überweisung	0>^P
zahlungsaufforderung	:o18
zahlungseingang	K1XV
zahlungserinnerung	>B?c
zahlungsfrist	2<Ig
zahlungspflicht _ auf	LH_?
zahlungspflicht nicht	LH_?
zahlungspflicht nicht auf	LH_?
zahlungsverzug	;>@f
zahlungsverzug berechnen	CI>a
zahlungsverzug berechnen wir	CI>a
zahlungsweise	R6WH
zahlungsweise :	Y<JN
zahlungsweise : bankeinzug	fI8=
zahlungsweise : rechnung	4@Ha
zahlungsweise : selbstzahler	=He;
zahlungsweise _ bankeinzug	fI8=
zahlungsweise _ rechnung	4@Ha
zahlungsweise _ selbstzahler	=He;
zahlungsziel	2:4p
zahlungsziel :	<K@g
zahlungsziel : #	<K@g
zahlungsziel _ #	<K@g
zahlweg	TEU@
zahlweg :	TEU@
zahlweise	[<MB
zahlweise :	WET9
zahn	6A?l
zahn #	7A@k
zahnreinigung	DDJa
zahnspange	]KK8
zal	aH<]
zapłaty	ADIa
zaragoza	?CAg
zat	Gc=H
zaterdag	5;<n
zaterdag #	;CBh
ze	R9B_
ze aan	BMc>
zeggen	AF?f
zehn	FFd>
zeit	>95k
zeitraum	>D@b
zelf	>1qK
zelf _ ?	NOf:
zelf _ betalen	EJb<
zelf _ bij	9@n5
zelf _ over	aLW5
zelf _ reken	aDN8
zelf _ te	3BGe
zelf aan	IHg6
zelf af	^J=T
zelf betaalt	BNf;
zelf betalen	]:U/
zelf de	<KPX
zelf geen	fC<<
zelf in	6EKa
zelf in bij	=HfA
zelf indienen	>ANY
zelf niet	Y9a7
zelf niet over	aM@G
zelf over	/EjN
zelf over te	:DXV
zelf overmaken	KDb@
zelf overmaken ?	NOf:
zelf te	7Cp2
zelf te betalen	EJb<
zelle	CEEd
zero	pT81
zero #	,?Hu
zero # #	:BJh
zero %	8A;l
zero :	9K^J
zero : #	AM;j
zero _ #	3@:t
zero _ on	VH=X
zero eur	<e5D
zero ¤	wDI"
zerreißen	9t1(
zes	ACFa
zes _ na	NK?a
zes weken	JI@a
zettel	<aGL
zetten	FB8g
zeven	EGd<
zeven jaar	EGd<
zgraggen	>2Bq
zich	69[U
zie	Eo<1
ziehen	eNY,
ziehen _ am	eEC<
ziehen _ betrag	aDV>
ziehen _ den	SFb;
ziehen _ ein	9@p/
ziehen den	aDV>
ziehen den betrag	aDV>
ziehen wir	pW.7
ziehen wir am	eEC<
ziehen wir zum	aLF@
zieht	<BTU
zieht _ betrag	EJf9
zieht den	EJf9
zieht den betrag	EJf9
ziekenfond	P0PY
ziekenfond betaalt	^II=
ziekenhui betaald	<Mf?
zien	<_Y<
zien _ van	9h<;
zien af	9h<;
zien af van	9h<;
zien geen	;9bF
ziet	I_>A
ziffer	:=XY
ziffer #	;>ZV
zij	<BTY
zijn _ de	aGD>
zijn _ niet	I_L8
zijn _ u	7aTC
zijn _ van	ZAS@
zijn _ zijn	IBaA
zijn nog	I_L8
zijn nog niet	I_L8
zijn op	AGEb
zijn voor	;E_M
zijn voor u	;E_M
zinsen	@;aK
zit	W4:a
zit _ in	=Eg9
zit _ uw	lL87
zit bij	LA=Z
zit in	nG72
zit niet	=Eg9
zit niet in	=Eg9
zitten	3f<F
zlg	aFZ8
zlg _ :	aFZ8
zlg bed	aFZ8
zlg bed :	aFZ8
zn	?=Ce
zo	?W@U
zo _ u	CdBB
zoal	b9X3
zoal altijd	iB<8
zoal u	JCg3
zodat	c==Q
zodra	66j=
zoll	7]0R
zollzwecke	Dc@@
zon	D@>c
zondag	@D?d
zonder	1@iF
zonder _ kosten	IFAa
zonder _ worden	>6bT
zonder betal	D?]I
zonder kosten	IaX8
zonder machtig	FJb?
zone	5><l
zone #	FEJa
zoo	Fh::
zoo _ pas	Ka?E
zoomit	38t*
zoomit :	<@k3
zoon	]:MG
zorg _ er	eKB<
zorg dan	RJY<
zorg dat	_J@K
zorg dat er	eKB<
zorgproduct	>CJh
zorgtoeslag	BAKb
zorgverzeker	E=jG
zorgverzekeraar	T/LY
zorgverzekeraar _ deze	XGU<
zorgverzekeraar _ ons	c@CB
zorgverzekeraar betaalt	eA@A
zorgverzekeraar betaalt ons	c@CB
zorgverzekeraar vergoedt deze	GH_>
zu	<ZJX
zu _ #	7gW-
zu _ :	KB5f
zu _ alle	8Jl;
zu _ beitrag	CD;f
zu _ bis	BG:h
zu _ entrichtet	?C>g
zu _ gunsten	:l.E
zu _ information	Qd<;
zu _ lasten	<7^K
zu _ nr	J_>J
zu _ storniert	D=J_
zu begleichen	AEDa
zu bezahlen	>?[L
zu den	ZG=Z
zu entrichten	;H[O
zu ihren	6iH5
zu ihren lasten	<7^K
zu ihrer	Mi6>
zu ihrer information	Qd<;
zu re	HaF>
zu re #	HaF>
zu rechnung	9hS"
zu rechnung #	7cY&
zu rechnung nr	Lc?>
zu spät	95eD
zu spät storniert	D=J_
zu tragen	2=eF
zu tun	aFI>
zu tun alle	@MaF
zu veranlassen	aEL7
zu veranlassen alle	?Kf?
zu verlangen	F>]G
zu viel	E@i9
zu zahlen	BCHa
zu zahlen #	E9ZK
zu zahlender	^E<S
zu überweisen	H9Oa
zugang _ rechnung	VN@a
zugestellt	V;a6
zuiver	<8@j
zuiveringsheff	>=>k
zulässig	92mA
zum	g2;V
zum #	dEKB
zum # wirksam	>][1
zum _ #	8D3s
zum _ :	kJ96
zum _ der	]@GP
zum _ wenn	AKc@
zum _ wirksam	>][1
zum ende	Z@RH
zum ende der	]@GP
zum fälligkeitstag	h@B5
zum fälligkeitstag von	aLDC
zum monatsersten	eJE8
zum monatsersten von	aMHA
zum pay	LM9f
zum pay #	LM9f
zunächst	FDgF
zur	R{3*
zur _ #	-56o
zur _ bestimmt	<d@C
zur _ nicht	A9m0
zur _ verwenden	WT3<
zur _ vom	HQa:
zur bank	DHd@
zur gänze	S^<?
zur information	Pa@=
zur kenntni	eA=?
zur rechnung	F_>L
zur zahlung	LYP5
zur zahlung bestimmt	<d@C
zur zahlung frei	CAe=
zur zahlung nicht	B;i4
zur zahlung verwenden	WT3<
zurück	)[VO
zurück an	?Jg:
zurückgegeben	08Hg
zurückgegeben _ buchen	AMAa
zurückgegeben _ überweisen	KNa>
zurückgegeben bitte	KNa>
zurückgegeben bitte überweisen	KNa>
zurückgenommen	@e>7
zurückgewiesen	79r5
zurückgezogen	(~6"
zurückzuzahlen	DBaD
zusammen	U=2d
zusammen mit	aJCB
zusatzbeitrag	69aK
zuschlag	8<R^
zuster	?>=f
zusätzlich	_H@Q
zuwendungsbestätigung	:q3/
zuwendungsbestätigung über	Ae<>
zuzahlung	COc<
zuzahlung # eur	YHP=
zuzahlung :	CAaC
zuzahlung : #	CAaC
zuzahlung _ #	;<p2
zuzahlung _ eur	YHP=
zwar	LH>d
zwei	D9=h
zwei _ aufbewahren	JF4i
zwei _ lang	DDd<
zwei jahre	A?G_
zwei jahre aufbewahren	JF4i
zweibettzimmer	UC8^
zweitschrift	#_j4
zweitschrift _ das	DAc=
zweitschrift _ die	BcD<
zweitschrift _ ihre	Fc>>
zweitschrift _ rechnung	F;WR
zweitschrift da	A3g<
zweitschrift der	G?QU
zweitschrift der rechnung	G?QU
zweitschrift für	@n,7
zweitschrift für ihre	Fc>>
zweitschrift zahlung	C<h8
zwemmen	<AIf
zwischen	K@j7
zwischenzeitlich	JDaE
zwischenzeitlich _ haben	JDaE
zwolle	A?Fe
zzgl	DBcA
zzgl # ¤	IGa@
zzgl _ ¤	IGa@
zzz	Q<f4
zzz #	Q<f4
zähler	9Z<a
zähler #	BFMc
zähler abgelesen	@WHV
zéro	<_<M
zł	6EKj
¤ # #	a6,L
¤ # administratiekosten	?F^I
¤ # af	oB:2
¤ # after	=Ic?
¤ # amount	^F5Q
¤ # and	ST<R
¤ # appli	=BXT
¤ # balance	XCY<
¤ # blijft	D7fB
¤ # cash	fHY0
¤ # charge	;aS@
¤ # check	hJ3?
¤ # come	aIAB
¤ # con	AIaF
¤ # could	=IdB
¤ # da	F=e>
¤ # de	;Fj8
¤ # debit	gD>9
¤ # deposit	EHCd
¤ # e	@LGb
¤ # en	@JN[
¤ # er	<JeF
¤ # exces	=IZN
¤ # fee	OIi4
¤ # gaat	bOBD
¤ # gas	JHIa
¤ # già	aAJ<
¤ # goes	dL?C
¤ # has	=LYQ
¤ # have	gG?9
¤ # hoeft	EfD9
¤ # i	CGFd
¤ # importo	=_CD
¤ # in	[R=O
¤ # incasseren	gC<@
¤ # incassokosten	JL>c
¤ # iva	eG6D
¤ # kept	aKCA
¤ # konden	=JP[
¤ # kort	;Fk;
¤ # la	aJL@
¤ # leav	cKB@
¤ # less	DHAd
¤ # mxn	iG8;
¤ # new	;GNc
¤ # niet	=[PM
¤ # no	GaF?
¤ # nog	6<Df
¤ # not	NMa@
¤ # off	KIc=
¤ # on	ePD?
¤ # op	;4W^
¤ # over	9EaF
¤ # owner	[LS;
¤ # paga	_H^:
¤ # paid	BNDa
¤ # past	AGf:
¤ # pay	GMAf
¤ # payable	7E[M
¤ # payment	DI9k
¤ # penalty	GH>e
¤ # per	<;RV
¤ # plus	PF>a
¤ # remain	;1QY
¤ # residuo	]GR9
¤ # restant	_?M=
¤ # return	/HfB
¤ # saldo	EK>c
¤ # so	>[AU
¤ # spese	@BPY
¤ # stand	C.dS
¤ # still	9EaO
¤ # storneringskosten	C@]I
¤ # student	aL@C
¤ # te	RBY@
¤ # ter	5h:;
¤ # that	CLHc
¤ # through	HMb?
¤ # to	J>VR
¤ # total	JGIe
¤ # unpaid	FaF=
¤ # van	fC;?
¤ # vat	GHDd
¤ # verschuldigd	G>^K
¤ # went	aG@D
¤ # will	lG:=
¤ # y	dLA@
¤ # zelf	?J]L
¤ # ¤	HG:f
¤ :	-V+s
¤ : #	2D4|
¤ : bezahlt	COHa
¤ : offen	IN<g
¤ _ #	k/AE
¤ _ :	AQAa
¤ _ administratiekosten	?F^I
¤ _ af	oB:2
¤ _ after	=Ic?
¤ _ am	S@LQ
¤ _ amount	^F5Q
¤ _ and	ST<R
¤ _ appli	=BXT
¤ _ au	WJ@Y
¤ _ balance	R=WH
¤ _ bezahlt	<NGe
¤ _ bis	EI3n
¤ _ bitte	=JdH
¤ _ blijft	D7fB
¤ _ cash	fHY0
¤ _ charg	aKB@
¤ _ charge	;aS@
¤ _ check	hJ3?
¤ _ come	aIAB
¤ _ could	=IdB
¤ _ d'achat	RKX;
¤ _ da	O9XL
¤ _ de	H;Ce
¤ _ debit	gD>9
¤ _ del	<?Ja
¤ _ deposit	CHBf
¤ _ der	cE>?
¤ _ dopo	SJU=
¤ _ du	9C?h
¤ _ día	CMi=
¤ _ dû	<A[Q
¤ _ e	;HBi
¤ _ el	S;n5
¤ _ entro	IM@a
¤ _ er	<JeF
¤ _ et	AJCe
¤ _ exces	=IZN
¤ _ fee	MEd?
¤ _ frai	;UVM
¤ _ gaat	bOBD
¤ _ gas	JHIa
¤ _ gasto	FEh9
¤ _ già	aAJ<
¤ _ goes	dL?C
¤ _ has	=LYQ
¤ _ have	gG?9
¤ _ hoeft	EfD9
¤ _ hors	CKb@
¤ _ i	CGFd
¤ _ il	>aAH
¤ _ impayée	CL=c
¤ _ importo	=_CD
¤ _ in	[Q;Q
¤ _ incasseren	gC<@
¤ _ incassokosten	JL>c
¤ _ ingresar	=BZP
¤ _ iva	hG6A
¤ _ kept	aKCA
¤ _ konden	=JP[
¤ _ kort	;Fk;
¤ _ kosten	HH=d
¤ _ la	W=QI
¤ _ le	^@7O
¤ _ leav	cKB@
¤ _ less	DHAd
¤ _ lieferung	CK?d
¤ _ mes	NJa9
¤ _ mois	cIP;
¤ _ mxn	iG8;
¤ _ más	YK>Q
¤ _ new	9DMe
¤ _ nicht	K[=V
¤ _ niet	=[PM
¤ _ noch	?BAd
¤ _ nog	6<Df
¤ _ not	NMa@
¤ _ nous	E@^O
¤ _ off	KIc=
¤ _ offen	G=f@
¤ _ on	ePD?
¤ _ op	;4W^
¤ _ over	9EaF
¤ _ owner	[LS;
¤ _ paga	ZFa:
¤ _ pagar	Q7f2
¤ _ past	AGf:
¤ _ patient	>F[I
¤ _ pay	GL@g
¤ _ payable	7E[M
¤ _ payer	>DKa
¤ _ payment	DI9k
¤ _ penalty	GH>e
¤ _ pendiente	IKaF
¤ _ per	I:QS
¤ _ plus	NF?^
¤ _ prélevée	hME>
¤ _ rechnung	IJb<
¤ _ remain	;1QY
¤ _ rent	>NIf
¤ _ residuo	aGP?
¤ _ restant	_?M=
¤ _ reste	BJcB
¤ _ return	/HfB
¤ _ règlement	DaDC
¤ _ régler	8HYS
¤ _ saldo	;IRU
¤ _ se	Xa<I
¤ _ sepa	_I?G
¤ _ sie	:DXR
¤ _ so	>[AU
¤ _ spese	@BPY
¤ _ stand	C.dS
¤ _ still	9EaO
¤ _ storneringskosten	C@]I
¤ _ student	aL@C
¤ _ su	N>ZE
¤ _ sur	dJ?=
¤ _ te	RBY@
¤ _ ter	5h:;
¤ _ that	CLHc
¤ _ the	GJAd
¤ _ through	HMb?
¤ _ to	J>VR
¤ _ total	JGIe
¤ _ um	<Jf=
¤ _ unpaid	FaF=
¤ _ vale	UHW:
¤ _ van	fC;?
¤ _ vat	GHDd
¤ _ verschuldigd	G>^K
¤ _ verser	7Gq0
¤ _ votre	FKaH
¤ _ went	aG@D
¤ _ will	lG:=
¤ _ wir	WaP*
¤ _ x	AJEc
¤ _ y	dK@B
¤ _ zahlen	=EWX
¤ _ zelf	?J]L
¤ _ zu	@ACd
¤ _ zum	YD8T
¤ _ ¤	HE7i
¤ _ è	U:QP
¤ _ überweisen	MO>b
¤ a	X?OK
¤ a ingresar	=BZP
¤ a pagar	aLHA
¤ al	BHl3
¤ al mes	NJa9
¤ am	*CSa
¤ am #	+DXa
¤ an	HMg5
¤ aplicado	UHW:
¤ aplicado vale	UHW:
¤ aucun	HaE>
¤ aucun règlement	HaE>
¤ bankgebühr	KIa?
¤ bei	8CbB
¤ bei lieferung	CK?d
¤ bis	KL<e
¤ bitte überweisen	MO>b
¤ bon	RKX;
¤ bon d'achat	RKX;
¤ brutto	CJd=
¤ buchen	nK>3
¤ buchen wir	nK>3
¤ cotisation	>BeB
¤ de frai	;UVM
¤ de gasto	FEh9
¤ de la	SBU?
¤ die	EHcD
¤ débité	eL<?
¤ el	AMf9
¤ en	S=aA
¤ en el	MLg7
¤ en su	JD^6
¤ est	AK9g
¤ frai	@B=f
¤ fällig	;G<j
¤ fällig am	DLBa
¤ gesamt	GJFa
¤ il	EMaB
¤ ils	DBh9
¤ im	MGc:
¤ in	Z7MM
¤ ist	:>Ia
¤ je rechnung	IJb<
¤ la	KKj9
¤ lastschrift	WF?M
¤ mahnkosten	DJ?c
¤ montant	IBAa
¤ nachzahlung	:GDe
¤ ne	?Q^7
¤ ne vous	Ka?E
¤ nicht	=D^F
¤ no	B^Q@
¤ no se	KaBE
¤ non	?McD
¤ non è	D=^L
¤ offen	3AZW
¤ par mois	cIP;
¤ part	?J[O
¤ pendient	@GUU
¤ per	aF>S
¤ por	U=UI
¤ por pagar	9Di?
¤ pour	:EBf
¤ pour le	>LKc
¤ provision	ALDc
¤ prélevé	jLB6
¤ prélevé le	gME9
¤ que	8_CX
¤ qui	RM[@
¤ rest	?DQV
¤ restano	CLf;
¤ reste	-DLc
¤ reste à	0HUZ
¤ réglé	aMIA
¤ se	[H:T
¤ sera	nK>4
¤ sera prélevée	hME>
¤ seront	aMBE
¤ si	ZL7Q
¤ sin	<Wa3
¤ solde	6DR[
¤ solde à	ANbC
¤ sulla	bL?A
¤ summe	FIJa
¤ sur	bICA
¤ total	>=Ff
¤ total à	DI?b
¤ totale	;<>i
¤ tps	AGCd
¤ ttc	YF?V
¤ tva	BJEc
¤ tvq	AGEa
¤ wird	][<?
¤ zahlbar binnen	LMa?
¤ zahlbar bis	HL7j
¤ zero	vJC*
¤ zu	;CT[
¤ zu zahlen	=E[T
¤ à	9?gL
¤ à nous	E@aK
¤ à payer	>DKa
¤ à régler	8HYS
¤ à verser	7Gq0
¤ à votre	9LdJ
¤ échéance	2KJh
¤ échéance :	8MKb
ª	6AEq
ª _ entro	CMJa
ª rata	?KGe
ª rata entro	CMJa
º #	8VNT
º # #	DdJ8
º _ #	BbK<
º b	DGKc
º de	N>F[
à # %	eE4G
à # :	gL6<
à # h	?G<m
à # jour	@FTT
à # ¤	8WLS
à _ #	,>^Y
à _ %	eE4G
à _ :	]9a6
à _ adresser	aK<R
à _ aprè	:Jk3
à _ au	;>k?
à _ avant	9BaK
à _ avec	@aX6
à _ badge	cGN:
à _ caisse	;ZPN
à _ carte	gH<9
à _ cette	aCG?
à _ charge	N;aE
à _ créancier	[C>S
à _ d'information	X[?<
à _ dans	?CaD
à _ demande	<8aJ
à _ domiciliation	CJd9
à _ du	=SXI
à _ en	>Gj;
à _ et	?EhB
à _ frai	CKf;
à _ h	?G=m
à _ il	@NSV
à _ jour	8=eI
à _ la	dFB<
à _ le	?CRa
à _ les	@Ke>
à _ mutuelle	@GG^
à _ ne	Ah5C
à _ nom	AEf=
à _ on	aI@E
à _ paiement	BU3g
à _ par	DKc>
à _ pas	7@bL
à _ payer	EaD9
à _ pour	;@5r
à _ prélèvement	]IU5
à _ que	EKa@
à _ retourner	FGf>
à _ réception	g?>8
à _ sans	H9eB
à _ service	JMaA
à _ sortie	MF^8
à _ source	IE_?
à _ sous	CHf=
à _ sur	i@=H
à _ trésorerie	KL@a
à _ votre	Z9X>
à _ vous	>GcD
à _ zero	wI(6
à _ ¤	2aIM
à _ à	@?]M
à avancer	aHDD
à ce	5;SZ
à ce jour	6>hC
à charge	^=LF
à charge zero	aM@F
à compléter	EKbD
à compter	@ELf
à compter de	9IWa
à compter du	VI@Z
à conserver	5Uj(
à conserver ne	Ah5C
à conserver par	F@]G
à domicile	<A;e
à débiter	=Ej8
à débiter votre	CIc>
à déduire	9?s,
à déduire :	;Al1
à défaut	><@i
à détacher	EAr*
à envoyer	WI^9
à faire les	BJbB
à l'arrivée	REX<
à l'avance :	MJe:
à l'eau	>bBE
à l'hôpital	cGT)
à l'inscription	_ER:
à l'ordre	4BOa
à l'ordre de	?FLa
à l'ordre du	6DOW
à l'université	]KL>
à l'échéance	n9<:
à l'échéance :	IG<b
à l'échéance la	XKX<
à l'étude	A?aQ
à la	V;MS
à la charge	JA]>
à la demande	B@OV
à la réception	g?>8
à la sortie	MF^8
à la source	IE_?
à la trésorerie	KL@a
à les	GcA:
à notre	>FaK
à notre service	JMaA
à nous	H:dF
à nous adresser	aK<R
à nous retourner	FGf>
à part	4?V[
à partir	Z]-C
à partir du	]^->
à payer	I;O^
à payer #	1Eq:
à payer :	j<>E
à payer au	;AeA
à payer pour	CI@c
à payer zero	rI,9
à réception	/@s4
à régler	B>^P
à régler :	LO_@
à régler au	@La@
à régler avant	CJ@c
à régler pour	FJ<f
à régler à	MCc1
à sa	iEB3
à sa charge	jDB1
à solder	aCB@
à solder cette	aCB@
à son	DHl0
à titre	Ph76
à titre d'information	X[?<
à tort	Ac=F
à valider	@Ce:
à valider dans	@Ce:
à valoir	[EP<
à valoir sur	[EP<
à verser	E>k7
à verser à	6IZU
à vos frai	CKf;
à votre	?<_P
à votre caisse	<ZSF
à votre charge	C;^N
à votre créancier	[C>S
à votre demande	A>n2
à votre prélèvement	aLK=
à vous	5h.S
à zero	;dA=
à zéro	<_<M
à ¤	BB3k
à ¤ #	BB3k
à échéance	dD3E
älteste	F@]I
änderungen	CB?a
ça	K5,r
ça _ le	NL<d
è _ #	@CBf
è _ a	C<aP
è _ addebitata	a9T:
è _ al	Z>a+
è _ alcun	Za=@
è _ alla	0CjD
è _ annullato	BaBI
è _ archiviato	AaAD
è _ bolletta	MIa?
è _ carico	6Fk>
è _ con	<jU0
è _ dal	cAH9
è _ dalla	fG8=
è _ di	Ga8W
è _ dovuta	>Tc4
è _ esigibile	CFa@
è _ fattura	Kg?6
è _ il	5=9o
è _ in	NS6b
è _ insoluto	<Bi<
è _ inviato	@Q[;
è _ ma	@DUR
è _ nella	aHR4
è _ pagato	<Kg9
è _ possibile	?Hh9
è _ respinto	>Dg<
è _ revocata	??d?
è _ rifiutata	3Bm;
è _ stato	PCX<
è _ suo	9FDa
è _ versato	^@T9
è a	N5PY
è a carico	6Fk>
è a suo	:M?d
è addebitato	bI>E
è ammesso	8BR^
è ancora	GIaC
è andato	7DTZ
è andato a	7DTZ
è annullata	L]<O
è arrivata	?e7L
è automatico	XDM@
è compresa	aMGC
è compreso	=>YS
è da	JLi9
è di	QJ?]
è domiciliata	WAW8
è dovuta	E]@R
è dovuto	TeG9
è già	S>Y3
è già stato	PCX<
è il	ND?]
è in	HC5i
è interamente	eG8B
è la	=7QZ
è la bolletta	MIa?
è liquidato	h@7@
è ora	CFa@
è ora esigibile	CFa@
è pagata	g@:C
è passata	CAg:
è più	8aY>
è priva	HaC=
è priva di	HaC=
è richiesto	Xa::
è richiesto alcun	BaDG
è rinnovato	;CSY
è sempre	>?bA
è stata	=fJ@
è stata addebitata	a9T:
è stata revocata	??d?
è stata rifiutata	3Bm;
è stato	K[T:
è stato annullato	BaBI
è stato archiviato	AaAD
è stato inviato	@Q[;
è stato respinto	>Dg<
è tornato	<Bi<
è tornato insoluto	<Bi<
è una	Je>B
è una fattura	Kg?6
è valida	C>aG
è versata	jA77
échec	2?jJ
échue	<EAf
échue _ #	<EAe
échue le	<EAe
échue le #	<EAe
échéanc	:e<G
échéance	g.1Q
échéance #	];1O
échéance _ #	c70F
échéance du	XC<L
échéance du #	XC<L
échéance le	b<:B
échéance le #	b<:B
échéance à	QB^:
échéancier	N7L^
éco	9BBj
école	::>i
écrit	@@>c
écrite	HJ@a
édité	7;Ya
édité _ #	;:aU
édité le	7;Ya
édité le #	;:aU
égaux	BDg8
élève	>=Ag
élève :	@@Cc
émis _ #	V;GQ
émis le	:?Ji
émis le #	;@Kg
émise	4d?L
émise _ #	:8Hl
émise _ erreur	@fB>
émise le	:8Hl
émise le #	:8Hl
émise par	@fB>
émise par erreur	@fB>
énergie	P0S]
énergie déduit	i=<<
érabl	EGGb
établie	DQ>W
étant	OST;
étant débité	f?<>
état	:h?;
étienne	ACIa
étude	D@@e
étude de	GDAb
étudiante	CC>f
été	Fe?O
été _ de	m?6?
été _ en	;H^F
été _ il	JKh:
été _ le	7@^[
été _ sur	h@>8
été _ vous	Xd:3
été _ à	bBH=
été débitée	bH>F
été débitée de	bH>F
été facturé	Ee<;
été imputé	_EK>
été imputé sur	aFF@
été refusée	7CdN
été rejeté	@Hh;
été rejeté par	@Hh;
évacuation	>@:j
évacuation des	BDDa
één	7?Ah
één jaar	CKEa
één keer	ACAc
één maand	BHBa
êtes	b@]%
êtes _ :	aLBC
êtes _ automatiquement	dK;K
êtes _ ne	FIbD
êtes mensualisé	nC::
êtes mensualisé :	aLBC
êtes mensualisé ne	FIbD
êtes prélevé	dK;K
êtes prélevé automatiquement	dK;K
être	/7]]
être _ le	DHm1
être _ sur	:FVa
être prélevée	;Jj8
être prélevée le	HLa=
être remboursé	ICg9
índice	F;Eb
índice publicado	F;Eb
íntegra	Y<5V
íntegramente	Gu1)
íntegramente por	Fd=2
íntegro	a]17
íntegro de	]V;<
ögk	Y6[-
última	M>aH
última cuota	GDaB
último	I-RZ
último _ de	@LBa
último _ del	[L9a
último _ recibido	9Lj7
último día	UJ:]
último día del	aM?N
último mes	DEcA
último pago	0AO]
último pago recibido	9Lj7
über	iT5@
über #	?b=M
über # dm	;]^<
über # ¤	Aa3]
über _ #	d:B?
über _ abgebucht	aJ?C
über _ dm	;]^<
über _ vollen	BaED
über _ ¤	9h/V
über den	8aNC
über den vollen	BaED
über einkommensteuer	C?Fb
über einkommensteuer #	EFJa
über gehaltsabrechnung	aBC?
über ihr	iFA;
über ihre	;=bI
über paypal	iG9:
über paypal abgebucht	aJ?C
überholt	@Ud3
übernahme	?Dc>
übernahme _ kita	?Dc>
übernimmt	p+H9
übernimmt _ arbeitgeber	aC@C
übernimmt _ hälfte	5Gl:
übernimmt _ jugendamt	aD:P
übernimmt das	aC9N
übernimmt das jugendamt	aD:P
übernimmt den	f?C:
übernimmt die	X?a3
übernimmt die hälfte	5Gl:
übernimmt ihr	aC@C
übernimmt ihr arbeitgeber	aC@C
übernimmt ihre	eFC9
übernommen	X4e(
überschussguthaben	c7]+
übertrag	5:]X
überweisen	O>NY
überweisen !	aGL@
überweisen _ bis	?IcA
überweisen _ bitte	?GWQ
überweisen _ ziehen	R@b9
überweisen bis	CMJa
überweisen bitte	=KdA
überweisen bitte bis	BKaB
überweisen sie	=HGe
überweisen sie bitte	?GWQ
überweisen sie selbst	GNAa
überweisen wir	[=a0
überweisen wir ziehen	R@b9
überweist	aIQ>
überweist du	DNo3
überweisung	"6gU
überweisung _ #	CM8j
überweisung _ die	JM?_
überweisung _ sepa	IMaA
überweisung bis	EL6f
überweisung bis #	CM8j
überweisung bitte	JM8d
überweisung kein	FJa;
überweisung kein sepa	IMaA
überwiesen	a9AV
überwiesen _ betrachten	JFb@
überwiesen haben	JFb@
überwiesen haben betrachten	JFb@
übrigen	0:r9
übrigen zahlen	CJh9
částka	==Dh
द	2KKp
ब	@DGb
ब ल	@DGb
ल	@DGb`,
};
