// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LINE_TABLE: LearntTable = {
  scale: 0.06411,
  lines: `!	IDGa
! !	;?2p
! #	@FLY
! _ #	dG7F
! _ wessl	TFV@
! _ ¤	<G]S
! dachdeckerei	TFV@
! dachdeckerei wessl	TFV@
! ¤	a>3T
! ¤ #	fH7B
! è	DEj8
#	SEBe
# # #	U>=[
# # %	@HFe
# # :	R5UN
# # ;	9J=m
# # ?	IM:h
# # account	Bc9I
# # al	FF9i
# # amount	AL?e
# # apr	>LNb
# # april	]D?G
# # au	;?P_
# # balance	/FaZ
# # betaalwijze	kKH5
# # brussel	CFGa
# # by	B^>G
# # cash	aC=B
# # chq	WEd/
# # con	JM8d
# # cover	aL;F
# # cuota	8==m
# # days	9DJh
# # debe	HFc;
# # dec	<KBd
# # del	D<7n
# # do	aI;R
# # du	<77r
# # e	AI>e
# # el	JJ@[
# # ersetzt	Fa@H
# # eur	4=g@
# # f	AC?e
# # feb	,LDq
# # grazie	1K__
# # h	=KFi
# # instalment	>LIf
# # is	WC:[
# # jan	7LDl
# # june	:JAf
# # kr	1IMo
# # kwh	DJEd
# # la	:BQa
# # mandate	nJ94
# # mandato	aKDD
# # march	gE?;
# # may	?NIc
# # niet	T@]C
# # no	Ia;I
# # non	cF:U
# # not	8GSV
# # op	cF<@
# # openstaand	6_Y<
# # or	AI?d
# # pagare	@G]O
# # par	M>VO
# # patient	[IZ=
# # pay	>L]M
# # payable	ENCa
# # per	DI=d
# # periodo	>LHf
# # please	@FOa
# # por	aKO6
# # prima	=DVX
# # prime	A:fB
# # prélèvement	UH1S
# # quote	JMa?
# # se	[A7X
# # t	;HAj
# # te	XK>Q
# # this	IbB>
# # ticket	@L[Q
# # tot	DJFa
# # u	DLDb
# # uhr	:FGb
# # und	?MBg
# # uur	P8>a
# # van	IC@a
# # via	aF@D
# # vom	B@5i
# # was	ILaA
# # we	DJDa
# # wordt	aE8D
# # y	Q@AY
# # zero	1G@r
# # ¤	h>(H
# # º	[@AJ
# # è	E]]4
# %	?O[N
# % #	CJFc
# % :	;@Ah
# % a	A@U[
# % de	5A[S
# % del	>Kk5
# % der	MEe9
# % des	BCh5
# % gas	GHFa
# % mwst	DHDd
# % of	F?m4
# % on	9F]T
# % over	JJ?_
# % p	KM?a
# % par	_G0W
# % penalty	?I?j
# % per	@?TU
# % por	_@a0
# % receiv	;OJc
# % resto	9?k7
# % skonto	<BTS
# % totale	DVR8
# % ust	GIDa
# % van	GDb<
# % zu	GFi8
# % à	FLBa
# :	b7ES
# : #	^:,a
# : :	>N>i
# : addebito	aNBC
# : al	[FJ@
# : balance	MHd1
# : betaald	YIQ1
# : change	mE63
# : da	@Gm1
# : declin	BL:g
# : gracia	7OfD
# : less	ZJP:
# : n	@MMc
# : nog	ULR>
# : online	_M_3
# : open	YIQ1
# : paiement	XFO<
# : payment	]IW:
# : residuo	ZFP=
# : resta	UKU6
# : resteert	[FJ@
# : resto	jI2=
# : solde	eJ8E
# : somme	[KO<
# : versamento	6cS4
# : ¤	@FFf
# ;	9HHi
# ; le	aO?M
# ; the	?LaG
# ?	DIBd
# _ !	ND4c
# _ #	[A9c
# _ %	@HFe
# _ :	A=Ih
# _ ?	YH=P
# _ a	W3YJ
# _ ab	FF7c
# _ abbuchung	FG@_
# _ abgebucht	^EO9
# _ abona	gJ8>
# _ abonnement	AJHa
# _ about	LNAa
# _ abril	X9GP
# _ abzug	@G8l
# _ acconto	7?hE
# _ account	9_LM
# _ acompte	7CaH
# _ addebito	dE3F
# _ af	dIK=
# _ after	3IS[
# _ agosto	]<QE
# _ al	<>ZZ
# _ alla	^>IG
# _ alleen	AKbE
# _ als	EXd9
# _ am	R08d
# _ amount	8OZU
# _ annulé	M>aU
# _ ante	F=[O
# _ anual	FL<d
# _ appli	>CbP
# _ apr	?I?i
# _ april	]B5K
# _ aprè	]@1c
# _ are	O@aG
# _ as	Qc;@
# _ at	>J9p
# _ au	<:Pb
# _ aucun	EaF>
# _ auf	B?Hd
# _ aufgehoben	CdI3
# _ auto	>MEc
# _ automatico	dME>
# _ automatique	HL:a
# _ autorizzata	a9I<
# _ avant	A<YT
# _ avoid	EIBc
# _ avril	dHC@
# _ b	;@Bm
# _ balanc	AMJa
# _ balance	Igd%
# _ bankgebühr	IJb=
# _ bar	7JcH
# _ be	bJ9N
# _ because	ILaE
# _ been	QL^?
# _ begleichen	DGl1
# _ bei	1>fG
# _ beitrag	<G@f
# _ bekommen	WH<V
# _ belast	cM>G
# _ belastet	g@<>
# _ belastung	XIY?
# _ berechnen	I@_C
# _ bereit	>@K^
# _ betaald	D9T]
# _ betaalt	aM=O
# _ betaalwijze	kKH5
# _ betalen	L@Ec
# _ bij	;BQZ
# _ bill	X?KL
# _ bin	>KL_
# _ binnen	>F^T
# _ bis	a8Y:
# _ brussel	CFGa
# _ brutto	AIaA
# _ buchen	sC70
# _ by	OTX?
# _ c	AC=k
# _ cada	cLAB
# _ cambio	iEA:
# _ cancelar	HJaC
# _ card	]E@J
# _ cargo	VH/[
# _ carta	aL=F
# _ cash	aC8D
# _ ce	HK_=
# _ cet	G5eD
# _ cfa	EIDa
# _ change	mE63
# _ chaque	LL]>
# _ charg	W@SD
# _ charge	UV<N
# _ che	FaFG
# _ chf	QC=]
# _ chq	WEd/
# _ chèque	JJ5g
# _ claim	c?<?
# _ client	CJaI
# _ clos	;[DP
# _ collect	aKCC
# _ come	bEQ?
# _ compresa	8HHi
# _ consommation	AH@f
# _ conto	aH@B
# _ contributie	;IX]
# _ cool	DaQ?
# _ cost	ALGa
# _ cotisation	?@VT
# _ cottag	DGGa
# _ coupon	DNJa
# _ courant	5DBj
# _ couvert	Z@;P
# _ cuota	,_BV
# _ d	cF4N
# _ da	9ReC
# _ damit	dC<C
# _ das	II>c
# _ date	OI9^
# _ day	CJCi
# _ days	5?Ap
# _ dd	PLa<
# _ debe	HFc;
# _ debit	Q[:O
# _ dec	LE=^
# _ december	<ICe
# _ declin	(>oB
# _ del	=0Rc
# _ della	<JVS
# _ dem	HNCa
# _ den	7M8k
# _ deposit	DI;d
# _ der	>/Ma
# _ dernier	FMCa
# _ des	4=Y^
# _ desde	YG[@
# _ deze	JNa3
# _ di	SQ>U
# _ diciembre	5AGd
# _ die	8JRa
# _ diferencia	;IaS
# _ differenza	8Li:
# _ direct	kL:;
# _ discount	6m-:
# _ do	^G9a
# _ dopo	>C[J
# _ dovuto	Vb<<
# _ du	A0Na
# _ due	J;[M
# _ durch	<D^G
# _ dès	?IZQ
# _ débit	c>N=
# _ débité	hH<<
# _ déduit	BIe=
# _ e	QW'h
# _ ein	b>9M
# _ ella's	XL[@
# _ en	L<PY
# _ ending	wI2,
# _ enero	XG=T
# _ enfant	>cG>
# _ enthalten	=>7j
# _ entro	;EGa
# _ erhalten	S<p#
# _ ersetzt	:V9a
# _ est	2;aS
# _ esta	7hO4
# _ este	FV>[
# _ estg	GJ>b
# _ et	Y]4M
# _ eur	,,dK
# _ euro	_?>J
# _ every	?KgA
# _ exigible	CH=g
# _ extra	IJ@a
# _ f	D9Ie
# _ faccia	jG6G
# _ factura	Za<C
# _ facture	8EX_
# _ factuur	g1S<
# _ falta	5GfN
# _ fattura	CA>c
# _ febrero	]D0U
# _ february	b?CD
# _ fecha	[K4R
# _ fin	:HaK
# _ fine	3Cg>
# _ first	WC?R
# _ for	K8WZ
# _ forfait	>KDe
# _ frai	?A;g
# _ from	XD<R
# _ full	VTU:
# _ further	lC8;
# _ fällig	C;Jb
# _ février	IJBa
# _ für	fD.X
# _ gas	AEAi
# _ gasto	39VT
# _ geen	VD:Z
# _ gelöscht	KbF9
# _ genoeg	cNB?
# _ gesamt	>HDe
# _ geweigerd	;KeB
# _ geïncasseerd	cK;D
# _ già	.d?Y
# _ gracia	GEgH
# _ grazie	4IgK
# _ h	VE6[
# _ ha	;BX]
# _ haben	4UbI
# _ haga	dFD<
# _ has	<^IP
# _ hasta	ELEb
# _ have	6FQi
# _ heathrow	<KFc
# _ het	RB3a
# _ hiermit	GHb9
# _ hold	INFa
# _ holen	aMC@
# _ house	FB>d
# _ hábil	BK=d
# _ i	>D6k
# _ iban	=NDe
# _ ich	Q?:b
# _ ihnen	^C9L
# _ ihrem	WI4T
# _ il	Q2IY
# _ ils	DBh8
# _ im	T<_>
# _ impayé	AIa@
# _ importo	?6Qc
# _ in	L6Na
# _ incasso	W@9Z
# _ ingetrokken	5_b3
# _ insoluto	4FCi
# _ instalment	2a5W
# _ invoice	aUN;
# _ is	2SaO
# _ isapre	bJ:M
# _ issu	>RH[
# _ ist	=PJa
# _ iva	cA3L
# _ jan	>I@k
# _ january	LC<^
# _ janvier	DICb
# _ je	>AKb
# _ jour	DLJa
# _ juillet	DKCa
# _ july	=K<i
# _ june	UI<X
# _ juni	>L_T
# _ karte	a?R4
# _ keine	HfG:
# _ komt	GZN?
# _ kosten	/SXT
# _ kr	1IMo
# _ ksh	AKKa
# _ kwh	>D=k
# _ l	EABf
# _ l'importo	AAg<
# _ la	3SGg
# _ lane	?GHg
# _ las	[K@I
# _ lastschrift	XF@M
# _ le	[(LT
# _ leave	dIC@
# _ les	=FRZ
# _ los	6CdR
# _ m	7D_Q
# _ maak	@N_H
# _ mahnkosten	>H<f
# _ mai	7HVV
# _ mandate	pAJ.
# _ mandato	fIA>
# _ march	o@:6
# _ mastercard	aMBB
# _ may	TJ>U
# _ mehr	9EaT
# _ mei	7HeD
# _ mensualité	ZNV>
# _ mese	_IP>
# _ met	@KXT
# _ miete	<LTX
# _ mill	AKLb
# _ mislukt	<GCa
# _ mit	aGCN
# _ mode	mDB4
# _ moet	?Lm0
# _ mois	aHK8
# _ monatlich	;JaD
# _ money	@[EM
# _ montant	QC6a
# _ mwst	CHAf
# _ n	N<@e
# _ n'a	:I^R
# _ na	?J/s
# _ nach	aH7N
# _ nachzahlung	9GGb
# _ natural	@DQU
# _ ne	;Pd5
# _ neuer	SD^@
# _ new	3Ao9
# _ next	aCAD
# _ nicht	Z@NN
# _ niet	6_LS
# _ no	Ck5F
# _ noch	K7WR
# _ non	SV8Y
# _ none	FKJa
# _ nostro	;Kk5
# _ noth	?a=H
# _ notice	KCaD
# _ nous	6_S@
# _ nov	>FFa
# _ noviembre	Q@HX
# _ now	2;jC
# _ o	DH6i
# _ octubre	bIF=
# _ oder	7G@k
# _ off	[D<N
# _ office	AF=f
# _ ohne	KE.n
# _ om	BI<g
# _ on	[=KN
# _ onderhoud	aLFA
# _ one	Ga@D
# _ online	aM_4
# _ ons	CN>d
# _ ontvangen	+JYf
# _ op	Y0%a
# _ openstaand	-ca7
# _ opnieuw	aI;N
# _ order	gK7@
# _ ou	aM:R
# _ our	@HUX
# _ out	PS7T
# _ outstand	=Ad?
# _ overmaken	@HYO
# _ owing	XF=Q
# _ p	EH=d
# _ pagabile	BCg<
# _ pagamento	lHG4
# _ pagar	9IU_
# _ pagare	3@eR
# _ pagata	UMQ=
# _ pagati	.Ml>
# _ pago	W@1V
# _ pague	HCd8
# _ paid	?GPa
# _ par	Z9;W
# _ para	36Cj
# _ park	CMHa
# _ part	^B6V
# _ past	FI<e
# _ pay	6:bT
# _ payable	1DP^
# _ paypal	_ID@
# _ penalty	>I?l
# _ pendient	-@hB
# _ per	>8Oe
# _ plan	SJ<T
# _ plazo	IMBb
# _ plus	XH:[
# _ por	]7V@
# _ pour	RG=a
# _ premium	?BcC
# _ prima	3=VW
# _ prime	A:eD
# _ pro	>a<R
# _ property	AIFb
# _ prossima	4KhA
# _ provision	<D?l
# _ prélevé	hKA8
# _ prélèvement	CC+g
# _ prévu	TC;R
# _ próxima	3JgA
# _ quarter	@M:j
# _ que	2]Fa
# _ queda	K8aI
# _ quedan	@N^S
# _ questa	OYN>
# _ quota	2YZF
# _ quote	JLa@
# _ r	;EEh
# _ rata	UD<N
# _ rate	?I>h
# _ read	7HKl
# _ rechnung	;BV[
# _ recibo	WGd:
# _ ref	aLBF
# _ rejeté	8EGd
# _ reken	9JhM
# _ remain	Ef9;
# _ rendu	hE?9
# _ rent	:NEi
# _ residuo	T=TH
# _ rest	=?hC
# _ resta	PFa4
# _ restano	>I]K
# _ restant	pL0=
# _ restbetrag	aDI>
# _ resteert	XDN?
# _ resto	Y=a7
# _ risulta	AM>b
# _ row	>CHh
# _ règlement	cL>C
# _ s	BD8g
# _ saldo	]8KG
# _ sans	?FTX
# _ sarà	aI>O
# _ scadenza	<HV_
# _ schadevergoed	>58j
# _ schriftelijk	MH=c
# _ sdd	>L]W
# _ se	V:8_
# _ second	BLFb
# _ segunda	ECCc
# _ segundo	@IBa
# _ semestre	:IBi
# _ septiembre	eL5J
# _ sera	pI7:
# _ seront	eL<C
# _ si	UI+d
# _ sich	Nc6K
# _ skonto	<BTS
# _ solde	U7MS
# _ sont	GI?a
# _ spätesten	@LCe
# _ st	@JIe
# _ staan	IBf=
# _ staat	HH?a
# _ stato	[ES9
# _ still	@L:j
# _ stop	aOIB
# _ street	?FDg
# _ student	)HoE
# _ su	K=7f
# _ sulla	bK@?
# _ suma	:J^O
# _ summe	DEJa
# _ suo	ZFf1
# _ sur	bAGF
# _ t	5FAg
# _ taxe	aC?G
# _ te	;QZK
# _ ten	7HBl
# _ terug	XF@R
# _ teruggeleverd	GJb@
# _ thank	UBc<
# _ that	ILDc
# _ then	OD?X
# _ there	Q:WI
# _ through	QN>Y
# _ ticket	8@Lb
# _ today	HGbB
# _ top	lH;2
# _ tornato	8Jg?
# _ tot	N>NV
# _ total	1R7q
# _ totale	>>eO
# _ toujour	MGi7
# _ tps	@GDb
# _ tramite	aKAB
# _ trimestre	DI@a
# _ ttc	VE>Z
# _ tva	BIEa
# _ tvq	BGEb
# _ u	4=dQ
# _ uhr	4EGg
# _ uitgevoerd	9?dF
# _ un	GK7j
# _ und	CH9f
# _ unpaid	2>cH
# _ ust	DGBb
# _ uur	P8>a
# _ uw	M:OT
# _ v	8WNO
# _ van	d:NH
# _ vehicle	BNMa
# _ vence	=GeB
# _ vencimiento	+F6r
# _ verbleibende	AEm4
# _ verrechnet	IAd8
# _ verrekend	CEe;
# _ versamento	1bRA
# _ versare	52bO
# _ versato	dN:D
# _ versement	5E:q
# _ versicherungsteuer	DJHa
# _ via	cD8H
# _ vidange	=JDa
# _ vielen	4I[S
# _ visit	?HJc
# _ visita	=IEe
# _ voldoen	<ISY
# _ vom	@9g>
# _ von	DDi4
# _ voor	N>a@
# _ voorschotten	WEO=
# _ vorher	HEa@
# _ votre	_?KC
# _ vóór	IK<e
# _ waarvoor	AJa?
# _ water	@LHe
# _ we	Ga7M
# _ we'll	CIAe
# _ week	]GW<
# _ weer	ZE?S
# _ were	<I]K
# _ which	4;cP
# _ wieder	K@ZS
# _ wij	fa3;
# _ will	>DO_
# _ wir	af0=
# _ wird	U_.L
# _ wordt	Z=[C
# _ x	IG<d
# _ xx	:GFg
# _ y	P<Ba
# _ yard	HHFa
# _ year	9JWX
# _ you	RU@V
# _ zahlbar	7GZL
# _ zahlen	:GNZ
# _ zelf	@HaC
# _ zero	J:-s
# _ ziehen	cT>;
# _ zijn	;>YS
# _ zu	-1Z]
# _ zum	nD67
# _ ¤	_>7]
# _ º	Y=?L
# _ à	F=SZ
# _ è	:VVP
# _ échéance	J9WR
# _ último	>JHc
# _ über	?ME_
# _ überweisen	_G?T
# _ überweisung	eC;;
# a #	)=aU
# a estg	GJ>b
# a m	@KAf
# a month	]JX8
# a saldo	e?AA
# a suo	TKj2
# a week	]HX;
# aan	HMAa
# abgebucht	eK;B
# abgelaufen	9Dg:
# abgelehnt	0Bi?
# abgelesen	CDIc
# abr	BF=g
# acconto	DL=c
# account	<b8Q
# account #	CF@j
# acompte	;DdG
# actual	DNIa
# addebito	YH;M
# admin	CLGc
# administratiekosten	?G[N
# af	nB85
# afgeschreven	aJBK
# afschrijv	oHA2
# after	6GaF
# afvalstoffenheff	EJGa
# al	4EFq
# al #	:E@r
# al betaald	5MSZ
# alla	@Hb@
# alle	DHDa
# alle #	DHDa
# altdorf	CEIb
# am	LG<b
# am #	dG=C
# amount	OF1f
# amount due	RJ=_
# an	K>5h
# and	RO;X
# and #	<HGj
# and is	DKDd
# and the	YF>R
# and we'll	@KJc
# and you	=a>K
# annual	CMGc
# annulé	LPV;
# ans	<A6l
# ante	CG@f
# ante del	FJ@d
# août	O=YG
# aplicada	B8i:
# appel	LHCa
# appli	64[Y
# apr	aS0F
# apr #	VT@I
# apr :	cJ6F
# april #	Y>6U
# aprile	_MQ?
# aprile #	EF7i
# are	7B[V
# assessment	CKAc
# at	=LBi
# at #	BNKa
# au	8>[Y
# au #	>;UZ
# auf	TX:S
# auf dem	HNCa
# aufgehoben	Cb>@
# aug	_H?E
# aug #	_H?E
# august #	SD0a
# augustu	J=RV
# ausgeglichen	eB9>
# automatische	UH?U
# autr	EKaD
# autr client	FNb>
# avril	L<:]
# avril #	GC5a
# avviso	DC@c
# b	Ba;S
# b #	?GKe
# back	HKAa
# bags	;EAg
# balance	S9SK
# balance due	aF=R
# balance ¤	aMW+
# bank	>JCg
# bar	k?69
# base	@IMc
# before	FMDa
# beglichen	WEZ:
# bei	9@2o
# beitrag	?>Dc
# belast	kA+<
# belastet	aE>D
# betaalwijze	rKG.
# betalen	=FNX
# bezahlt	rK8-
# bij	"BaZ
# bill	Y?AM
# bis	6VFY
# bis #	6WGV
# bitte	Q<ZN
# bitte nicht	c=GC
# blijft	E7h>
# blijft staan	IBf=
# bonifico	8HQa
# bridge	;KGg
# brussel	CFGa
# btw	BIJc
# bus	BGLb
# bus #	BGLb
# by #	7IOa
# by card	FOg=
# by direct	bMC@
# c	9<:r
# c c	LJAa
# call	=T=_
# card	dKB>
# cargo	SG?U
# carta	eD<<
# cash	hBR7
# charg	cI3G
# charge	5aON
# charge is	BbBC
# che	@LWR
# check	eJ4D
# chf	W=7T
# chf #	W>9Q
# chq	WEd/
# chq #	WEd/
# collection	_K>C
# come	mFA4
# comme	cG>C
# como	aE4W
# con	OA>]
# con addebito	aMEC
# consumo	9KLi
# contanti	gC>;
# copay	UKU@
# cost	@MJb
# could	=IbC
# could not	=IcA
# cover	eD7F
# cr	<CTY
# cuota	9==m
# cuota #	?EGe
# current	4HaO
# current charg	5JaL
# d	BCIa
# da	**mM
# da pagare	;DcK
# da versare	52bO
# dagen	@AGd
# dagen :	IN@a
# dagen na	CJ9j
# dagen over	aIK?
# dat	?M]S
# dated	Ag7>
# dated #	Ag7>
# day	?XEW
# day cool	DaQ?
# days	5UOY
# days #	FKDc
# days after	MK:f
# days and	C_U@
# days for	GK>b
# days in	KG9h
# days net	EM?b
# days of	GFFa
# de	aH=U
# de #	47Ri
# de abril	X9GP
# de agosto	]<QE
# de cada	bMBB
# de chaque	LL]>
# de diciembre	5AGd
# de enero	XG=T
# de febrero	^E0T
# de octubre	bIF=
# de rest	=JaD
# de septiembre	eL5J
# debit	mC=4
# debit #	fE>:
# dec	KD:_
# dec #	WD<P
# dec thank	GMe9
# december	HK1g
# december #	LB8b
# december and	?FFg
# december hebben	@MXO
# declin	5=q/
# del	@X8^
# del #	0a=X
# del mese	]IQ?
# den	=FDd
# denegada	;?j0
# deposit	=G@h
# des	dCF<
# dgn	dJH;
# dh	<B=h
# di	U:8^
# di #	VB9S
# dic	3D6t
# dic #	8H=l
# dicembre	AN<g
# dicembre quota	H_P3
# die	T2VP
# disdetta	>=;f
# dm	?Wc;
# do	OU4_
# do not	aZ7=
# door	?DNX
# du	NP;a
# du #	5D8p
# du mois	^IO6
# due #	IK8o
# due by	ON6k
# durch	hB:8
# débitée	p=/6
# débitée de	dH<?
# déc	4GMo
# décembre	<D@n
# décembre #	<G<n
# décembre nous	He7A
# días	1:Ng
# días a	CM=d
# días de	JM=b
# días hábil	BK=d
# días natural	@DQU
# días y	KIaB
# e #	AGIb
# e genoeg	cNB?
# e geïncasseerd	cL;E
# e mensualité	ZNV>
# e semestre	@KDc
# e termijn	@KDd
# e versement	BF<g
# e échéance	a?U5
# each	ADFd
# each and	>KbE
# ein	WC9W
# eingegangen	aDAD
# eingezogen	hGA<
# einzug	oC>-
# el	Fe@F
# el #	@gE7
# en	O7=c
# en #	EFCb
# en moet	?Lj3
# en ¤	>NbD
# encaissée	XFd4
# ene	JA7]
# ene #	MD?W
# entro	CJ6k
# entro il	IK>c
# er	G>K_
# er avril	dHC@
# er février	IJBa
# er janvier	DICb
# er juillet	DKCa
# er karte	a?R4
# er mai	BK:g
# er trimestre	AKCc
# er versement	;LJg
# erlassen	CbA;
# ersetzt	Ag:E
# es	<MBd
# eseguito	gE1P
# estimat	=GEj
# et	K>QU
# eur #	]6)K
# eur :	cM:B
# eur au	GKf:
# eur fällig	BJ4k
# eur le	aJAC
# eur tag	XIR<
# eur zahlbar	GO6j
# eur zu	BL?d
# eur zum	kG=6
# euro	EV<a
# euro bitte	EMc?
# euro che	MbH9
# euro non	Ab<J
# euro voor	VK]8
# exces	:ISX
# expirée	7@k6
# extra	GKDa
# f	8]HO
# f #	Hd9>
# f cfa	EIDa
# factura	V@<a
# facture	=NFa
# fail	HMDa
# fail which	HMDa
# fall	@LZN
# fall to	ANaC
# fattura	<[2Z
# favor	FDbA
# favor de	FDbA
# feb	RB2Z
# feb #	PI1W
# febbraio	bN&H
# febbraio #	Y=4S
# febbraio e	L^@E
# februar	^W>C
# februar von	cJA@
# februari	^>3R
# februari #	Q;3Z
# februari en	<LAe
# february	ZK8S
# february #	]I9O
# february and	3aCK
# fecha	aJBB
# fecha de	bIB?
# fee	GDbB
# final	<@X]
# first	LG8c
# fondo	HMGa
# for #	aGZ9
# for ella's	XL[@
# for you	8JYS
# for your	>XBY
# for ¤	YJ>R
# forma	sH?,
# forma de	sH?,
# frai	AA>g
# from #	9NaI
# full	?TAa
# fällig	SF;]
# fälligkeit	]L>R
# février	UM)]
# février #	BC3n
# février et	Y_::
# für	dFBE
# gaat	cK@B
# gaat op	cLAC
# gal	:GJh
# gasto	@BI]
# gb	?C?g
# gebühr	=Bc?
# gennaio	a;3R
# gennaio #	RD-[
# gesamt	AJMa
# geweigerd	2Ci>
# gewähren	NN>b
# gewähren wir	NN>b
# geïncasseerd	jJQ.
# gg	8DCe
# giorni	:>XU
# giorni :	CN<c
# giorni al	HGc>
# giorni data	EJaB
# giorni di	XJ9^
# giorni prima	KK=c
# giorni può	OO?a
# giugno	aa@6
# giugno #	_88G
# già	a?P;
# go	ZI?L
# goes	iH>=
# graag	@IXV
# gracia	bDEA
# gracia !	]H=K
# grazie	1K__
# grazie !	>NFd
# h	9>[_
# h #	:IUe
# h avant	J=m5
# ha	=C=j
# haben	7@T]
# haben wir	8BWZ
# half	]K@G
# has been	NMa?
# hasta	HLEa
# have	cG?@
# hebben	Be9M
# heur	5]JG
# heur à	JFa>
# hoeft	DdD9
# hoeft niet	DdD9
# hoja	F@Df
# honorair	>CG_
# hora	I?eB
# hour	=AeE
# hour :	OHaA
# hrs	I6ZS
# hst	DGFb
# i	TB:a
# i v	CEDa
# if	ELDf
# ignore	@aGM
# ihre	CG;f
# il	ZD4Z
# importe	?HDd
# importo	Qa8J
# in	QS@X
# in #	?LGd
# in full	a[E;
# in the	ZI?P
# incassata	eFS1
# incasseren	hC;>
# incasseren we	bGE@
# incasso	_A=G
# incassokosten	<FWN
# instalment	8Ig>
# instalment #	@MKd
# insurance	BMEc
# interest	ALBg
# invoice	GF=g
# is	7@Nf
# is due	:EZP
# is for	J;j8
# is geweigerd	;KeB
# is now	?BYO
# is open	=Kb@
# is paid	NN9e
# is still	KM>c
# issu	E_@N
# ist	9OZM
# iva	bC8I
# iva #	@JKg
# j	_G<G
# jaar	8F8o
# jahre	F>;f
# jan	S<SN
# jan #	Y?e=
# jan :	5A6p
# januar	EbV3
# januari	RF#f
# januari #	QB*_
# januari van	aLG@
# january	QJ@Z
# january #	VG>a
# janvier	_=6S
# janvier #	PC1]
# janvier et	hMF9
# janvier pour	R@Z@
# jour	%G0}
# jour :	;MbC
# jour aprè	FM8g
# jour de	IKBa
# juillet	RK@[
# juillet #	DLCa
# juin #	OD7[
# jul	9DXY
# jul #	?GBd
# juli	R.RN
# juli :	<H9h
# july #	<G=t
# jun	pB:4
# june #	@P0o
# june and	PKa<
# juni	aSY1
# juni #	R:5]
# juni :	B-_J
# juni ist	UBS?
# juni tot	GEa@
# k	8>@k
# kassenzeichen	@]FL
# kd	ACDd
# kg	4@@h
# kl	=FGh
# km	;C<m
# km h	FICc
# komt	CcE<
# konden	=KN[
# kort	5CiA
# kosten	?D@f
# kr	S>8X
# kr #	aI:B
# kr by	AMOa
# ksh	>OOb
# ksh #	>OOb
# kva	E=De
# kw	@D?h
# kwh	:CIh
# kwh :	GIDa
# kwh teruggeleverd	GJb@
# kwijt	Bf:;
# kč	9EJk
# l	2a.p
# l #	=d2V
# la	L@H^
# labour	AGHc
# last	UJ@R
# late	<ESV
# late payment	HNc?
# le	Ta=A
# le #	Gc9=
# leav	bEW:
# leav your	aLBE
# lectura	CJHc
# left	[@NG
# left to	OCa<
# less	BH;d
# lesson	9G@k
# liter	?BBh
# litr	<EAk
# loopt	aNG@
# luglio	>E]T
# m	I>Ec
# m #	1JJr
# m :	7FaD
# maanden ;	CMb?
# maart #	U>DT
# maart is	A7cB
# maggio	_^?>
# maggio #	[:<I
# maggio residuo	SDW@
# mahnung	:Cw(
# mai #	F41f
# mai merci	aJ>K
# mai solde	Y4WB
# mandat	dJG<
# mandat #	aIG@
# mandate	nJ94
# mandato	aKDD
# mar	V;OO
# mar #	U<SL
# march	X?PM
# march :	TM5_
# mars	DQ@_
# mars #	N;3f
# marzo	f2DB
# marzo #	Y@:M
# may	a[G:
# may #	R=%j
# may please	aML9
# mc	;B=l
# mei	_S:D
# mei #	8>?q
# mei betaald	Q;V=
# mei is	>JdG
# mensualidad	6C^M
# mese	BB9e
# mesi	B@/n
# method	rJC.
# mg	BEBe
# mg l	DGCb
# mile	g9>A
# min	5CCo
# minimum	AJ>f
# minimum payment	HM?b
# mit	[J9V
# mit #	RN?^
# mm	BDEa
# mode	sDD-
# mois	0>Nc
# montant	QJ@V
# month	8BS_
# mq	DKHa
# mq #	DKHa
# ms	AHCa
# mwst	FLMa
# mxn	iH9<
# más	XM@S
# märz	@BhF
# n	@FFb
# nacht	D=e=
# nd installment	[LT>
# nd part	<NNf
# net	ALGb
# netto	;IYU
# new	1=XX
# new balance	9@eD
# next	f@?>
# next charge	aMGA
# nicht	19^_
# nicht mehr	9EaS
# nicht von	BLaA
# niet van	>Hd@
# night	[6QI
# no	ba&B
# no balance	Xc=5
# no haga	dFD<
# noch	N@?d
# nog	8<Gd
# nog open	JM@a
# nog te	<FeD
# non	J5YR
# non faccia	jG6G
# not	8FYO
# not cover	8Kj:
# noth	ka8/
# noth further	dEAA
# notice	GI1o
# notice of	JL5k
# nov	1S2h
# nov #	/U5a
# november	@@.v
# november #	<H;r
# novembre	@WC[
# novembre #	=93r
# novembre e	LGDa
# nr	@?Bf
# nr #	@?Bf
# occupanti	DIHb
# oct	HGCa
# october #	9IDj
# octobre #	;G:k
# octobre :	aG>D
# of	;=a[
# of #	B=XS
# of the	>KYP
# of this	@Ni9
# of which	EO>c
# of your	O@KX
# off	LKa@
# offen	8AeB
# ohne	CF;g
# ohne abzug	HI<f
# oktober	B@Ha
# oktober #	DFDa
# om	BJ>c
# omstreek	eFI;
# on	gVD9
# on account	7HbK
# on or	dJAC
# on the	YC3Z
# on we	aOL@
# ontvangen	E;n+
# op	P4SR
# op #	W;TI
# open ¤	UHX9
# openstaand	6_Y<
# openstaand ¤	6_Y<
# operación	[:L3
# oppure	JL@b
# or	FJ5m
# ore	;7Oe
# ore #	GIAc
# ottobre	:B^O
# outstand	9BO[
# over	Y;XB
# owner	UMU>
# owner to	UMU=
# p	>FLa
# paga	eG]4
# pagamento	gB^0
# pagamento a	5DeF
# pagare	@G]O
# pagare con	?Hi7
# pague	<>i9
# pague ante	I?d=
# paid	8M@k
# par	N<RQ
# par carte	OLc9
# pari	BGEa
# patient	R<ZF
# patient balance	6C]V
# pay	:JQ^
# payable by	aIU:
# payment	XE,V
# payment due	:H6u
# payment of	;OHf
# payment plan	@L>d
# penalty	CH=e
# per	9=Kd
# per il	6?i=
# periodo	6J;r
# personen	FDDa
# personn	CGEb
# please	@?S_
# please pay	D?[Q
# plus	GF=c
# pm	;IFm
# pm on	BNNa
# point	>JDc
# por	NWa5
# pour	U]?K
# previou	BLIb
# previou balance	BLIb
# prima	9DU[
# prime	?:fC
# prélèvement	aG1M
# prélèvement automatique	GM<]
# prélèvement le	jKF3
# punto	aDDE
# qm	<=Af
# quota	3BUa
# r	:GHh
# r #	<KNc
# rang	@FCc
# rata	2MFn
# rate	7IaG
# rd part	9MNh
# re	6@aO
# receiv #	QIa>
# rechazada	8Ek8
# rechnungsbetrag	5F@h
# recibo	*<gH
# refund	[KO8
# refusée	:<j8
# rejeté	>K:f
# remain	_XE@
# remain balance	hM<E
# remit	KIc=
# rent	?NAh
# repa	DEBb
# residuo ¤	ZIS8
# rest ¤	^EI=
# resta	aI7W
# restano	S=SQ
# restano ¤	ZAS?
# restbetrag	L8_I
# restbetrag #	0<oB
# restbetrag zero	oD37
# reste à	[EZ=
# resteert	3FoA
# resteert ¤	3FoA
# resto	7LhN
# return	/CaL
# revenu	AIa@
# revenu impayé	AIa@
# reçu	s@.6
# ricevuto	^>M5
# rioolheff	CKLa
# rp	GLFa
# rue	EJCc
# s	=EBf
# saldo	W:6c
# scadenza	]?FK
# scaduta	8?aG
# scaduta il	@JRX
# schrijven	aN?J
# schrijven wij	aN?J
# schuldig	<F@e
# se	U<QP
# second	ALGc
# seconda	ANDa
# seconda rata	ANDa
# send	aJAA
# sepa	YG5V
# sepa direct	dM<B
# sept	Ve<6
# september #	N95_
# session	BIBe
# settembre	bA1E
# sgb	?]T@
# sgb v	?]T@
# sig	GBCc
# sind	FD7i
# smc	BFHc
# so there	T8Y=
# so your	J]N<
# solde	8bKU
# spese	(1cI
# spese di	AF>e
# st #	=Oe@
# st february	?NNb
# st half	9KLi
# st installment	ZLS@
# st payment	=MFc
# staat	9HMa
# staat nog	:LOZ
# stand	9.a_
# std	;R;a
# std à	BU=T
# still	3=aP
# still to	5LeG
# still unpaid	NAaA
# storniert	E<Sa
# stunden	2[a?
# stunden vorher	IEd:
# stück	G@H_
# su	GE]?
# su #	MJY:
# subscription	0ECp
# sul	OH=a
# summe	>g:?
# summe #	Ci=9
# sur	HY>Y
# sur #	>HEd
# sur facture	JaH?
# sur votre	bLJA
# t	47_R
# t m	,BdF
# t n	AJMa
# tage	V?.h
# tage netto	4ILa
# tage x	EMEa
# tage à	EJBa
# tagen	<AP[
# tagen #	MNf9
# tagen ab	KO@a
# tagen nach	JM>b
# tagen netto	LMf;
# tagen ohne	LK/l
# te	=>Xa
# te betalen	P?G^
# te voldoen	<ISY
# ten	:JJg
# ter	7f<=
# termijnen	9Fd@
# th #	=Oe@
# th and	LOb>
# th as	aML>
# th instalment	DMJa
# th january	=HFj
# th of	bHH@
# th or	=Oe@
# thank	UJ;T
# thank you	AN@f
# the	DI=c
# the first	BONa
# this	=_<Q
# through	]K];
# thru	>FHa
# ticket	?IVW
# tl	@ILc
# to #	7KGu
# to be	VM;T
# to hold	INFa
# to pay	?;dK
# to your	aOEC
# tot	?BLa
# totaal	>FEj
# total	G<Dk
# totale	0*Fx
# totale da	?ITX
# transazione	^=L=
# u	>C8j
# uhr	IC>a
# uhr im	DJGa
# uiterlijk	7KBg
# und	J>>c
# und #	OA1b
# under	V>QM
# unles	9LDi
# unter der	aLGC
# up	@MJc
# up to	ANLa
# ustg	>9>h
# uur	2XSP
# uur van	HDa@
# uur à	IE9g
# uw	a@DP
# uw voorschotten	WEO=
# v	=>Dg
# va	HMBa
# van	U6C[
# van #	M7PV
# van uw	]C6M
# vat	FHFd
# vencimiento	UG.W
# verbrauch	@JHa
# verlopen	>FaB
# verrechnet	dH;F
# verschuldigd	G@[K
# vervallen	30iJ
# verzichten	B_?K
# verzichten wir	B_?K
# via	aE?C
# visa	MGa;
# visit	@KGe
# vom	@P2g
# vom #	5Q1i
# von	V?+^
# von #	M<E]
# von ihnen	bH@B
# von ihrem	TI4W
# voor de	aHFE
# votre	HH;e
# vous	ELBa
# vvg	DG?a
# w	e<7A
# was	;BiC
# was declin	7Dn5
# was paid	RG>a
# water	CKJc
# wattle	DJHa
# we	DECg
# we will	RM>Y
# we'll	^L@F
# we'll collect	cNF>
# week	@IAb
# week ¤	AMKb
# weken	KL>b
# went	aGBD
# werkdagen	AE?b
# when	aG?M
# which	S>aF
# wieder	;EbM
# wien	:EKi
# will	bF6L
# will be	dI9G
# will leave	fJE;
# wir	?IEb
# wird	gQG<
# wird am	aMGJ
# wird aufgehoben	CdI3
# wirksam	<_X4
# with thank	ZH3N
# without	cJB?
# without further	eKC<
# wordt	aE0I
# wurde	R=WK
# wurde von	;JgD
# x	C@Dg
# x ¤	:E7p
# xxx	>CDg
# y	f<4O
# year	^E6N
# your new	8Li;
# zahlbar bis	VH[<
# zelf	=HaH
# zelf overmaken	@HbA
# zero	%A<|
# zero #	7JOj
# zero :	;NJd
# ziehen	fC>:
# ziehen wir	fC>:
# zu	28Od
# zu #	@BJf
# zu zahlen	>IbJ
# zusammen mit	aKBD
# zzz	R>e5
# zzz #	R>e5
# zł	7EJh
# ¤ #	fE8H
# ¤ ;	Z=^9
# ¤ a	aAAS
# ¤ al	AFn0
# ¤ am	%DPf
# ¤ an	FNi6
# ¤ aucun	EaF>
# ¤ bankgebühr	IJb=
# ¤ bei	5CdE
# ¤ bis	DL9j
# ¤ brutto	CJb?
# ¤ buchen	sL>4
# ¤ cotisation	?CeA
# ¤ die	EGaD
# ¤ débité	dM=?
# ¤ el	IOa=
# ¤ en	M=e9
# ¤ erhalten	iAF3
# ¤ est	BK:f
# ¤ frai	@B=f
# ¤ fällig	;G)w
# ¤ für	aQI<
# ¤ gesamt	CJFa
# ¤ ils	DBh8
# ¤ im	HDk1
# ¤ in	V9IV
# ¤ ist	/ANc
# ¤ iva	aD:V
# ¤ la	KLj8
# ¤ mahnkosten	DJ?b
# ¤ montant	GFBa
# ¤ nachzahlung	9GGb
# ¤ ne	;R_7
# ¤ nicht	;EaC
# ¤ no	B^R@
# ¤ non	?R_E
# ¤ part	@JaN
# ¤ pendient	@HJ]
# ¤ por	]=PE
# ¤ pour	Z?AS
# ¤ provision	CLDa
# ¤ prélevé	hKA8
# ¤ que	5_LT
# ¤ qui	NM[@
# ¤ rest	P@QP
# ¤ restano	@Me<
# ¤ restbetrag	ZEO?
# ¤ resto	@Kd=
# ¤ sarà	aMDC
# ¤ se	[J7W
# ¤ sera	pL?1
# ¤ seront	aMBE
# ¤ si	ZL6U
# ¤ sin	:Xc3
# ¤ sulla	aL@A
# ¤ summe	FIKa
# ¤ sur	cIE?
# ¤ total	?AFd
# ¤ totale	ECId
# ¤ tps	@GDb
# ¤ ttc	XF>Y
# ¤ tva	BIEa
# ¤ tvq	BGEb
# ¤ wir	eG=C
# ¤ wird	][<A
# ¤ ya	VFS@
# ¤ ziehen	aIBC
# ¤ zu	9BZY
# ¤ à	.?nM
# ¤ échéance	2K<n
# ¤ überweisen	aHCH
# ª	8DDk
# ª rata	?KFb
# º	N;:]
# º b	CHKb
# à #	>GBi
# à votre	]Ga7
# è già	<KaJ
# è stato	[ES9
# échéance	WE7T
# échéance du	_G7D
# último	;JGd
%	>OZQ
% #	CJFc
% :	;@Ah
% : #	JH9h
% : ¤	KL=c
% : à	FJ?a
% _ #	4:0~
% _ a	9?aP
% _ descuento	2GVR
% _ documento	DVR8
% _ l'assurance	gI;:
% _ la	^AW8
% _ month	AJ:i
% _ to	I@aC
% _ with	;OJc
% _ your	>IdB
% _ zero	>e9D
% _ ¤	DG<f
% _ à	<:aM
% a	A@U[
% a month	DLDa
% de	5A[S
% de descuento	2GVR
% de la	8Jl9
% del	>Kk5
% der	MEe9
% des	BCh5
% gas	GHFa
% mwst	DHDd
% of	F?m4
% on	6EX^
% over	JJ?_
% p	KM?a
% p a	KM?a
% par	_G0W
% par l'assurance	gI;:
% penalty	?I?j
% per	@?TU
% per month	HL>b
% por	_@a0
% receiv	;OJc
% receiv with	;OJc
% resto	9?k7
% resto a	9?k7
% skonto	<BTS
% totale	DVR8
% totale documento	DVR8
% ust	GIDa
% van	GDb<
% van de	GDb<
% zu	GFi8
% à	FLBa
: #	L<eK
: # #	Q<VM
: # %	R;MQ
: # :	]C,O
: # a	3HXa
: # am	=OLd
: # apr	:JHj
: # aug	aIAB
: # dagen	BL9h
: # days	:FL]
: # de	4>,z
: # dec	aJ>D
: # december	BL9k
: # dic	DNGa
: # días	EM#z
: # ene	FL@a
: # eur	].a<
: # euro	9F:l
: # f	IFBc
: # feb	<N@j
: # february	,ICz
: # février	aG5L
: # gennaio	:L=h
: # gg	DI@e
: # h	HK?d
: # jan	+E}'
: # januari	[J?J
: # janvier	9LGi
: # jour	>I1p
: # june	JM<f
: # kw	CIAc
: # m	9I2s
: # maart	eH1H
: # mars	EM@c
: # may	9F?l
: # mese	5H@l
: # nov	CNBb
: # on	>MDd
: # pm	AOKa
: # rang	EHCa
: # rp	GLFa
: # st	^NT8
: # tage	1HYS
: # to	9LJj
: # x	JK6b
: # zero	;NJd
: # zu	FJBa
: :	13dL
: : #	<Cg:
: _ #	E?[V
: _ %	R;MQ
: _ :	M6OX
: _ a	S3aF
: _ actual	IJ9g
: _ adherido	+EZ[
: _ al	X@V9
: _ am	Ga4c
: _ amount	AcV5
: _ and	CJcB
: _ apr	:JHj
: _ at	UBa@
: _ attente	4?k@
: _ attiva	0FP[
: _ au	9K[T
: _ aug	aIAB
: _ automatico	aOAF
: _ automatique	hN5G
: _ avant	GGk8
: _ año	>I_N
: _ balance	D]a7
: _ bancaria	jM7?
: _ bedrag	aM?L
: _ bereit	eN8F
: _ betaald	O7W6
: _ betaalt	Z@R9
: _ bij	3Dk>
: _ bis	KKAa
: _ bolletta	9FfF
: _ brandt	BDBd
: _ by	>KjC
: _ caisse	bKC=
: _ can	NPaA
: _ cancelada	AP0a
: _ card	;JHa
: _ charge	O:SU
: _ chf	fL5N
: _ cobrado	aN@C
: _ compte	;DcD
: _ con	EC:b
: _ county	aIC@
: _ cuota	6Km5
: _ da	@FYQ
: _ dagen	BL9h
: _ dal	<_;R
: _ datum	HIk4
: _ days	:FL]
: _ de	?cJO
: _ debit	cKK3
: _ dec	aJ>D
: _ december	BL9k
: _ dei	@D]K
: _ demande	IFbA
: _ der	9Ae@
: _ des	=aF>
: _ deve	_B6Y
: _ di	SE6i
: _ dic	DNGa
: _ direct	mK74
: _ diretto	hM:E
: _ domiciliación	;Hj5
: _ domiciliado	eO9G
: _ du	[4b4
: _ démarche	VJS;
: _ días	EM#z
: _ dû	TLa9
: _ el	7]VJ
: _ en	PCaC
: _ ending	XJ;O
: _ ene	FL@a
: _ engineer	fJ;;
: _ enroll	7FUR
: _ entro	@@_C
: _ est	b?<E
: _ et	HICa
: _ eur	].a<
: _ euro	9F:l
: _ f	GD@c
: _ fattura	;Cg>
: _ feb	;M@k
: _ february	,ICz
: _ for	=@:l
: _ from	6IeI
: _ full	@HO]
: _ février	aG5L
: _ geen	AHaB
: _ geht	8IaV
: _ gennaio	6JGg
: _ gg	DI@e
: _ h	HK?d
: _ het	FOg<
: _ huésp	PA[=
: _ i	KNb?
: _ im	aHJ>
: _ in	bMM;
: _ incasso	aFZ*
: _ interessi	EH<b
: _ jan	&Cy.
: _ januari	[J?J
: _ janvier	9LGi
: _ jour	;H0r
: _ june	GL=b
: _ kein	<H~"
: _ kosten	KId<
: _ krankenkasse	gN9B
: _ kw	CIAc
: _ la	Xa==
: _ le	M;:d
: _ left	9MHg
: _ lesen	DaB@
: _ life	@j?6
: _ m	aE,Y
: _ maart	eH1H
: _ mandato	]JL8
: _ mars	EM@c
: _ mastercard	FFh2
: _ may	8DM^
: _ mese	4EVZ
: _ mit	X?NN
: _ mokoena	DECc
: _ n	3CbV
: _ n'avez	aFBF
: _ naar	aBV2
: _ nicht	2FTa
: _ no	2BgN
: _ noch	ILBa
: _ non	5dU/
: _ nov	CNBb
: _ o	;M:i
: _ ons	BKaA
: _ ontoereikend	F;dC
: _ op	[F[?
: _ or	BKbA
: _ ou	1Gq7
: _ overmaken	CKaE
: _ padre	QCY?
: _ paga	RJa5
: _ pagar	gB=5
: _ paiement	W>ES
: _ par	Fc"l
: _ payment	RD^;
: _ pays	jFU*
: _ penalty	H7d?
: _ penney	JJKa
: _ pm	AOKa
: _ por	]_D8
: _ postale	;Kf8
: _ prélèvement	;Gh:
: _ póliza	gF>:
: _ questa	8Vb:
: _ rang	EHCa
: _ rata	1Kp4
: _ receipt	@BOZ
: _ recibo	1DaT
: _ regularización	WJP@
: _ reken	dE;B
: _ return	>GYR
: _ reçu	XFO<
: _ risico	?DSR
: _ rp	GLFa
: _ salda	=NaQ
: _ sans	Fc?D
: _ sdd	GM^@
: _ sepa	oL9<
: _ sin	AeQ5
: _ somma	VZC@
: _ sort	JMa?
: _ st	^NT8
: _ t	V?>R
: _ tage	1HYS
: _ tax	Aa@M
: _ termijn	AKb:
: _ the	AD3m
: _ titulaire	eI@=
: _ to	hO5H
: _ totale	G[=P
: _ unpaid	E8n2
: _ untersuchung	=NMd
: _ up	a?<S
: _ uw	5Gm7
: _ ventanilla	@MZK
: _ versamento	aZ8>
: _ versare	=Lk5
: _ versé	OF_=
: _ voorschotten	TDU=
: _ votre	CLi5
: _ vous	5AX]
: _ wird	U<VJ
: _ wordt	TL[?
: _ x	JK6b
: _ you	4hD:
: _ zahlen	YLN?
: _ zero	~<"7
: _ ziekenfond	dL;E
: _ zu	I<Ia
: _ ¤	XVT;
: a	S@OM
: abbuchung	bLC<
: acceptgiro	1?o3
: account	AX@[
: activo	gK6I
: addebito	pK?2
: addebito diretto	hM:E
: addebito in	iN=<
: adeudo	fN9E
: al	[FJ@
: al betaald	[FJ@
: am	:JHh
: amex	PKb@
: annullata	Ha9I
: annulliert	Ka@J
: annulé	Ag;B
: annulée	Ge<I
: anulada	Ef;I
: au	AJBb
: aucun	B;aA
: aucune	VJS;
: aucune démarche	VJS;
: automatische	nN4B
: automatische incasso	nN4B
: balance	aE[-
: balance ¤	ZJP:
: bankeinzug	{E"1
: bedrag	EI>b
: belastung	aLDB
: belastung ihre	aLDB
: betaald	dAK&
: betaald ¤	JK]7
: betaalde	TDU=
: betaalde voorschotten	TDU=
: betrag	<;8j
: bezahlt	UI(b
: bezahlt #	;O=g
: biscuit	@CBc
: bitte	;9m>
: bollettino	7Ij5
: bollettino postale	;Kf8
: bonifico	&EcM
: bonifico bancario	0GUU
: bonifico sdd	GM^@
: by	XJn,
: by #	^Ki.
: c	X:2c
: call	;NeM
: cancelado	8t14
: card	IGcC
: cargo	PHX5
: cash	<Ni<
: change	mE63
: chf	>7m;
: chf #	97n<
: chèque	0GjD
: chèque ou	;IdB
: chèque prélèvement	BMa@
: claim	a;[1
: cobro	A1h:
: current	GK9g
: d	>CEd
: da	8Fl>
: da versare	CMh5
: dal	AF<e
: dd	s@>-
: dd #	gM9<
: dec	CJIb
: dec #	CJIb
: declin	BL:g
: declin jan	BL:g
: deduct	bH>A
: deduct at	bH>A
: del	<K>g
: del #	<K>g
: der	?[:Z
: deze	8FiE
: direct	bKL4
: direct debit	bKL4
: domiciliación	gN;@
: domiciliación bancaria	eN<B
: domiciliazione	aOAC
: domiciliazione bancaria	aOAC
: dr	>EDa
: du	]L2Q
: du #	]L2Q
: due	>FUT
: débit	OI@Z
: débit le	9LUa
: eigen	<CUQ
: eigen risico	?DSR
: el	P7g:
: el huésp	PA[=
: eliminata	;f6?
: elle	AIdA
: elle vous	AIdA
: en	/>gI
: en attente	4?k@
: en ventanilla	@MZK
: enero	7C<h
: entro	@N?g
: es	S?_8
: este	<CaS
: este año	>Jd@
: euro	U5Y9
: f	AF9g
: f #	AF9g
: facture	ZTL4
: factuur	[=RB
: factuur naar	aBV2
: feb	:JFg
: february	BOMa
: february #	BOMa
: fr	aG=E
: fr #	aG=E
: full	@bN8
: fällig	8DZN
: geannuleerd	<i4>
: geef	ALaB
: geen	f82O
: gezahlt	aIT4
: gezahlt #	aIT4
: giro	eN=@
: giulia	fJB;
: gracia	^MJ>
: gracia por	aMJ8
: grazie	8Lg<
: het	bEBC
: het ziekenfond	dL;E
: iban	:Gp0
: iban :	:Gp0
: ihre	eM8L
: ihre krankenkasse	gN9B
: il	aa+U
: impayée	8Bk8
: importo	QY@V
: in	:BOg
: incasso	a9K"
: ingetrokken	G_9F
: insoluta	7=g@
: ja	rA08
: jan	;MDg
: jan #	;MDg
: january	DMFc
: january #	DMFc
: k	GHBb
: l'addebito	aJ8X
: l'importo	aEEB
: la	i<AG
: la caisse	bKC=
: la fattura	;Cg>
: la regularización	WJP@
: la somma	VZC@
: lastschrift	qL.C
: le	J@aG
: les	?UUI
: less	ZJP:
: less payment	ZJP:
: ls	h5S.
: m	e<;>
: machtig	iI9;
: mai	[KO<
: mai #	[KO<
: march	?LFd
: march #	?LFd
: mastercard	NMa6
: merci	HKaA
: merci de	HKaA
: mise	JG?b
: mise en	JG?b
: mme	9@Af
: montant	bOC>
: monthly	bK>F
: monthly direct	gM?6
: mp	UKR>
: mp #	UKR>
: mr	@DCc
: mrs	BDDc
: ms	>FBd
: n	,?lN
: n a	ANOa
: nada	b;V)
: ne	BO>^
: nee	,Ct5
: nein	*<u7
: nessuno	g@Q0
: net	BLHa
: net #	BLHa
: neu	7<o2
: new	@Mg=
: next	bHH>
: niet	i7P5
: nihil	o136
: nil	j*W"
: no	/RbP
: no adherido	+EZ[
: noch	RLa2
: noch zu	RLa2
: nog	ULR>
: nog te	ULR>
: non	0;[Y
: non attiva	0FP[
: non deve	eB=C
: none	G8b@
: none #	CE/m
: not	1;Ge
: not enroll	8FRT
: nov	:Ke@
: nuria	AAAb
: néant	pIB'
: off	/Bm9
: offen	69bO
: offen #	2KYU
: office	GI=c
: on	bC:I
: online	VFa4
: open	YIQ1
: open ¤	YIQ1
: overboek geen	DKaG
: overschrijv	/AXS
: paga	aL@G
: pagada	KF5h
: pagado	cEO*
: pagado #	SL[6
: pagamento	OFZ?
: pagata	hEB0
: paghi	IBdA
: pago	lG69
: paid	c9L=
: paid #	WJX;
: paid by	HMaH
: paiement reçu	XFO<
: park	BJEa
: part	MH[=
: pay	<L>e
: payment	OG<^
: payé	iK;;
: payé par	lL@2
: payée	kB7=
: pendiente	SL[6
: per	QNa1
: per questa	=^PD
: premium unpaid	LJa=
: preventivo	E><d
: provision	GFd9
: provision versé	OF_=
: prélèvement	jIH-
: prélèvement automatique	hN5G
: prélèvement sepa	nM/D
: questa	9DhB
: questa bolletta	9FfF
: quota	39W_
: r	J?C^
: r ¤	CHJa
: rechnung	A;M]
: recibo	hD+^
: recibo domiciliado	aO?I
: remplissez	MJd<
: remplissez le	MJd<
: residuo	ZFP=
: residuo ¤	ZFP=
: resta	UA^/
: resta #	/Bq3
: resta zero	gM9B
: reste	^HU0
: reste dû	TLa9
: resteert	[FJ@
: resto	jI2=
: resto :	aJA@
: revers	8m,:
: rid	q?-8
: rose	JJKa
: rose penney	JJKa
: rs	CKEb
: rs #	CKEb
: réglé	SH[2
: réglé #	SH[2
: réglée	bDL+
: s	d4I?
: s #	]7U:
: s ¤	CKDa
: saldo	:8q1
: saldo ontoereikend	F;dC
: scan	KNb=
: sdd	lI59
: sdd mandato	aL@D
: se	QWS9
: see	36Ug
: selbstzahler	0As,
: sepa	hI6C
: sepa lastschrift	cK:F
: sie	CGGa
: sin	a21f
: so	4aVC
: so lesen	DaB@
: solde	dDG5
: somme	[KO<
: storniert	Fe<@
: strictly	ADc?
: strictly #	ADc?
: su	Y9AW
: sì	kJ76
: taken	kH>5
: taken #	kH>5
: tarjeta	aO;T
: this	:GfD
: ticket	B>f<
: transferencia	"AaT
: transferencia domiciliación	;Hj5
: transferencia recibo	:Lm2
: transferencia sin	BKc?
: u	K@I_
: u betaalt	OAX=
: un	<AS[
: una	ILa@
: uw	_J:R
: vale	9dV3
: ventanilla	>Je;
: versamento	6cS4
: versare	>Ak3
: via	DLDa
: virement	<Kg?
: visa #	]H)W
: visa ending	]M?H
: visa mastercard	FFh2
: void	=j49
: void #	>e<=
: voor	XCQ<
: vorkasse	_KP9
: votre	CI8h
: votre compte	aO@M
: vous	^FN@
: vous n'avez	aFBF
: we'll	aJ^6
: wird	aD9U
: wohnfläche	>A@e
: yes	]H1a
: you	8HfC
: you can	NPaA
: your	_@0Z
: zahlung	aKO0
: zelf	>JH]
: zelf overmaken	CKaD
: zero	OaH5
: zero ¤	QaJ%
: ¤	?FcK
: ¤ #	?FdJ
: ¤ :	>K8k
: à	%CqF
: überweisung	-A]Q
: überweisung kein	DKd<
;	GAcL
; #	?MTZ
; _ #	#DsI
; _ account	]HM>
; _ are	]E]2
; _ balance	ANaA
; _ caso	ZM?U
; _ de	*Hv<
; _ debe	DMc@
; _ demá	8NgG
; _ else	AMf<
; _ is	YW?L
; _ la	E9YW
; _ premium	Na?S
; _ recibo	8MgE
; _ reste	GMc9
; _ resto	CKaC
; _ se	@MaH
; _ zahlen	^AM3
; _ ¤	8Kk?
; _ überweisen	KOd<
; a	^E>U
; bitte	GMc?
; copia	dE=?
; de	a_<<
; el	aD[0
; el resto	CKaC
; everyone	AMf<
; everyone else	AMf<
; het	;HaL
; if	XO_;
; il	WA]?
; in	W;BZ
; in caso	ZM?U
; le reste	GMc9
; los	8MeL
; los demá	8NgG
; no	XQ?V
; noth	ZW?L
; noth is	ZW?L
; per	<IaI
; the	S@a;
; the balance	ANaA
; this	aH@K
; u	9Va5
; votre	eHC@
; vous	[=RH
; you	?N_M
; zu	_AK5
; zu zahlen	_AK5
; ¤	(Hu9
; ¤ #	(Hu9
?	)7fe
? _ #	JNAa
? _ auf	D@XO
? _ dan	DLr(
? _ de	BJcC
? _ het	@Jp/
? _ hoeft	@Jq3
? _ in	<Ii8
? _ is	GOaB
? _ kunt	LGaI
? _ la	B@s*
? betaal	MOb>
? chieda	EKd:
? dan	>Ev0
? dan hoeft	BKeB
? dan is	GOaB
? dan kunt	LGaI
? dann	9Hu,
? demandez	ILaA
? regel	HKb=
? regel het	HKb=
? u	KLn1
? votre	7HaP
? vraag	LKa?
? vul	CKd9
? you	KMa;
a #	CVaA
a # #	V<ZJ
a # :	CNCc
a # días	HGm.
a # euro	Hf8A
a # giorni	?I]H
a :	;?:k
a _ !	@CaM
a _ #	O-ZT
a _ :	H"eD
a _ ;	DKaD
a _ a	<Aj8
a _ account	aCV>
a _ al	?g3O
a _ and	Z6XK
a _ annulée	DbBF
a _ aplicado	<Nh:
a _ arriva	cI?A
a _ aseguradora	_AO5
a _ automático	XBT<
a _ avvenuto	1ClD
a _ banco	n?C+
a _ bill	@WX=
a _ by	aF4_
a _ card	GM@a
a _ cargo	04V_
a _ carico	=:XT
a _ charge	FJ>c
a _ check	FEaD
a _ clínica	fK8D
a _ compañía	=Gl5
a _ con	@JbK
a _ cost	BKd>
a _ così	Sa?7
a _ cubre	hH7B
a _ cuenta	aCBH
a _ data	VD_<
a _ date	CJn1
a _ de	_=CP
a _ debit	>HaH
a _ debito	h@9=
a _ del	M=i4
a _ dell'assicurato	6C^N
a _ dell'assistito	DBf9
a _ dell'azienda	e@><
a _ dell'ente	iF?2
a _ dell'inquilino	7Df=
a _ dell'ospite	4Dk9
a _ della	Z9RE
a _ dello	VDY<
a _ di	I7[K
a _ débité	eH@C
a _ débitée	cJ>F
a _ días	HGm.
a _ e	9=bC
a _ el	a/RS
a _ en	;?aN
a _ entro	IL:f
a _ esta	Bg;5
a _ euro	Hf8A
a _ factura	D<_O
a _ fattura	@]6]
a _ favor	D]a0
a _ favore	:CdC
a _ fin	EHb?
a _ fine	P@QO
a _ for	V^J4
a _ form	GMd@
a _ gesture	BaR;
a _ giorni	?I]H
a _ giorno	FJf9
a _ il	G@I_
a _ in	@CJb
a _ invoice	8Je(
a _ l'intero	>HWP
a _ la	Y4]9
a _ le	aEU?
a _ letter	IOc<
a _ los	;_IA
a _ may	L@D_
a _ medicare	WAO?
a _ mese	cIA?
a _ n	C>cE
a _ no	]6VC
a _ non	WU/_
a _ notice	HL@a
a _ o	DEh8
a _ of	3CaT
a _ on	>E_H
a _ one	Ac:J
a _ order	?I_E
a _ paga	DGb:
a _ payée	N7[>
a _ poi	?K]M
a _ por	I=f;
a _ quedan	@BcC
a _ refusé	:MDb
a _ refusée	4EdQ
a _ rejeté	AHf=
a _ ricevuto	@Bf;
a _ sa	@LXR
a _ seguro	;Fg<
a _ so	<IXX
a _ suspensión	KJ_?
a _ tardar	XF8P
a _ tarjeta	ka%"
a _ terminación	D9b7
a _ to	=>2s
a _ totale	MaAL
a _ until	]N<M
a _ vencimiento	gGD4
a _ was	JGb?
a _ will	HXa>
a _ ya	DMaD
a _ your	aGP3
a _ zero	~2+(
a _ ¤	F3ZP
a _ à	bD@A
a abonar	DLcD
a abonar :	3NmF
a balance	BHHa
a bien	lD3>
a bill	Cw=J
a bill :	>Jh9
a bill medicare	WAO?
a bill your	VGV6
a buon	P@QO
a buon fine	P@QO
a c	S@8^
a c #	HJFa
a cancelar	<Dh3
a card	>GM]
a card for	NKd=
a cargo	b/NA
a cargo de	l9?<
a cargo del	>1^P
a carico	m-^"
a carico del	a;W)
a carico dell'assicurato	7E[O
a carico dell'assistito	DBf9
a carico dell'azienda	e@><
a carico dell'inquilino	7Df=
a carico dell'ospite	4Dk9
a carico della	Z9FP
a cero	6n;2
a chara	FBFa
a charge	@GeC
a charge of	@HaI
a check	Y@QH
a check for	=Eg;
a cheque	fGH:
a chi	6Kab
a cobrar	HcD4
a complaint	>8aS
a copy	CEcE
a copy of	CEi;
a courtesy	EdN8
a couvert	h=9<
a couvert la	h=9<
a credit	:Oh<
a credit of	@Ah;
a credito	H<m-
a cubrir	CCf:
a cuenta	67v1
a cuenta #	KCe.
a cuenta :	9;K_
a cuenta del	AHv%
a cuenta ya	DMaD
a cura	_>@S
a debit	bLK8
a debito	S?^0
a debt	FE;e
a demand	Do1<
a demand for	Id9J
a devolver	ld*)
a direct	>HaH
a direct debit	>HaH
a due	@Ji<
a due date	CJn1
a duplicate	BAi7
a duplicate of	DFc?
a débito	XBT<
a débito automático	XBT<
a efecto	>l=4
a estg	GJ>b
a estg :	GJ>b
a expiré	IMf8
a favor	R8a3
a favor aplicado	<Nh:
a favor cubre	hH7B
a favor no	9CgD
a febbraio	ZC=Q
a final de	^M?I
a fine	Q99c
a fine mese	cIA?
a fresh	GaD?
a further	XM>V
a gennaio	XD>Y
a girar	WDQ@
a giugno	C>aI
a goodwill	BaR;
a goodwill gesture	BaR;
a house	GE?c
a ingresar	(2dU
a ingresar #	B<g@
a ingresar :	6HVR
a la	cM@L
a la clínica	fK8D
a la compañía	KJa8
a la cuenta	ZH8X
a la factura	D<_O
a la n	C>cE
a la suspensión	KJ_?
a la tarjeta	gL=>
a las	U@1k
a las #	7J:l
a late	HHDa
a late fee	LH;i
a lei	U:RI
a los	<;@j
a m	@JAg
a mano	>Kg@
a member	=IYW
a miss	MKa?
a mistake	FCd@
a month when	FNc>
a más	XF9O
a más tardar	XF9O
a new	9j4L
a new one	Fa?I
a noi	=EcJ
a nombre	??aO
a nombre de	??aO
a nostro	:CdC
a nostro favore	:CdC
a nuestro	7Ig<
a otro	Ia;N
a pac	l;J-
a pac no	aAV8
a pagamento	.<t7
a pagamento avvenuto	1ClD
a pagamento ricevuto	@Bf;
a pagar	E1_M
a pagar #	97^Q
a pagar :	5FEb
a pagar en	7KeC
a pagar por	]II;
a pagar zero	pD<'
a pagar ¤	H<g4
a pagare	cF@F
a pagare con	HNaE
a pagarlo	8BfF
a parte	=F]L
a partir	F@XT
a partir de	AERa
a pasar	RC<_
a pasar el	RC<_
a payment plan	LN<d
a penalty	FF>c
a petición	;If:
a petición del	<Ie:
a place	DE?a
a posto	Sa?7
a posto così	Sa?7
a pris	VGZ:
a pris en	[NL?
a pris fin	EHb?
a quella	B>j5
a ravenna	XS=O
a read	KMBa
a real	L_@D
a real invoice	L_@D
a rebate	GKa@
a receipt	a:^2
a receipt and	a<Z;
a receipt will	AKc=
a refund	HJk6
a refusé la	ALaE
a request	dT/<
a request for	dT/<
a review	KH:f
a réglé	KKk'
a saldare	KM>a
a saldo	s4Y"
a saldo della	QBa4
a saldo zero	i:=?
a seguito	OC[;
a seguito di	OC[;
a servi	bD@A
a servi à	bD@A
a spese	VDY<
a spese dello	VDY<
a sponsor	HOb=
a stand	@Jc?
a stand order	@Jc?
a storno	Lf6J
a storno totale	MaAL
a su	]YE<
a su aseguradora	_AO5
a su banco	n>D*
a su cargo	04V_
a su compañía	9KgG
a su cuenta	^DP2
a su seguro	;Fg<
a su tarjeta	^b-&
a su vencimiento	gGD4
a suo	C7XQ
a suo carico	@;XR
a tarjeta	N4_*
a tarjeta :	NGZ9
a tarjeta terminación	D9b7
a tax	?Bc<
a tax invoice	@Bd1
a te	]I?P
a tu	ZE>P
a usted	0Bu7
a vat	==g7
a vat invoice	==g7
a versare	:BK]
a versare l'intero	>HWP
a viern	GMEa
a vista	5BXX
a void	BEe>
a void check	FFbA
a vs	Lk-5
a warrant	GJBa
a week	ZHe2
a zero	1m68
a ¤	W8GU
a ¤ #	W8GU
a été annulée	DbBF
a été débité	eH@C
a été débitée	cJ>F
a été payée	N7[>
a été refusé	:MDb
a été refusée	4EdQ
a été rejeté	AHf=
aalst	@>@f
aan	N6aI
aan :	<@=f
aan _ balie	Z9V?
aan _ en	?McG
aan _ het	9DWT
aan _ kas	>I^Q
aan _ kassa	aFB=
aan _ monteur	BJf9
aan _ over	]L^3
aan _ passen	DJd?
aan _ vergo	^^67
aan _ ziekenhui	;NfA
aan de	cDKA
aan de balie	Z9V?
aan de kas	>I^Q
aan de kassa	aFB=
aan de monteur	BJf9
aan een	FK;d
aan hen	G@p1
aan het	5FlE
aan het ziekenhui	;NfA
aan huis	:54l
aan maak	ZGQ>
aan ons	R;a5
aan ons en	?McG
aan ons over	_L?H
aan te	DJd?
aan te passen	DJd?
aan u	7][7
aan uw	=IRX
aanbetal	H%z"
aanbetal _ #	]?V1
aanbetal _ het	HLa?
aanbetal _ ¤	(Ew2
aanbetal ontvangen	&Gz6
aanbetal ontvangen het	HLa?
aanbetal ontvangen ¤	-Jo?
aanbetal ¤	[>W1
aanbetal ¤ #	[>W1
aandeel	:;=i
aangeboden	E_<F
aangerekende	9@^M
aangetekend	@<Ae
aangetekende	DDDa
aankoop	]Dd0
aankopen	;9>g
aanman	4GWO
aanmaningskosten	+]QG
aanmaningskosten _ hoofdsom	GBd9
aanmaningskosten _ we	G>e>
aanmaningskosten geschrapt	GZV9
aanmaningskosten vervallen	ECc=
aanmaningskosten zijn	DaA>
aanslag	1ab>
aanslag :	[FJ@
aanslag : ¤	[FJ@
aanslag _ #	B1S^
aanslag _ geheel	i1EJ
aanslag _ heffingen	F>@d
aanslag _ te	/r3K
aanslag _ ¤	[FJ@
aanslag betalen	KEaC
aanslag gemeentelijke	C9>j
aanslag gemeentelijke heffingen	F>@d
aanslag is	EcDH
aanslag is geheel	i1EJ
aanslag niet	6bR2
aanslag niet te	=h9L
aanslag verminderd	;Lk1
aanslag vernietigd	2p48
aanslagbiljet	,+m8
aanslagbiljet #	;=,s
aanslagbiljet _ belastingen	HB?d
aanslagbiljet gemeentelijke	HB?d
aanslagbiljet gemeentelijke belastingen	HB?d
aanslagnummer	:?Cn
aanslagnummer #	<DIj
aansluit	:NH_
aanvraag	>@bA
aanvrager	k52N
aanvullend	<=O^
aanvullende	CMBa
aanvullende verzeker	CMBa
aardga	IIBb
ab	B:_W
ab #	1>Pf
ab _ buchen	BMa?
ab _ nächsten	?Md?
ab _ rechnung	@FcD
ab _ sie	WL]9
ab _ zweiten	JK>a
ab bitte	RLe3
ab dem	;JSY
ab der	CGaA
ab die	QF[=
ab märz	8<Qa
ab sie	fI<>
abandon	/qE0
abandon _ frai	?j96
abandon de	2s82
abandon de frai	?j96
abandonnée	4r7/
abbiamo	Fb;K
abbiamo _ #	V<YC
abbiamo _ il	lH1I
abbiamo _ la	<3iM
abbiamo _ una	HXT=
abbiamo ricevuto	mH1D
abbiamo ricevuto il	mH1D
abbiamo stornato	A6iC
abbiamo stornato la	A6iC
abbonamento regalo	e>N)
abbuchen	4?cN
abbucher	s55*
abbuchung	a5IE
abbuchung #	y?6#
abbuchung :	LJ?V
abbuchung _ #	g@3@
abbuchung _ ihrem	8LQe
abbuchung _ konto	fIB5
abbuchung _ nicht	AGk8
abbuchung _ taken	bLD=
abbuchung am	qE5/
abbuchung am #	oE61
abbuchung hat	DKcB
abbuchung hat nicht	DKcB
abbuchung vom	fIB5
abbuchung vom konto	fIB5
abbuchung von	4I^c
abbuchung von ihrem	8LQe
abbuchungsauftrag	V4a"
abbuchungsauftrag _ vor	hF5>
abbuchungsauftrag liegt	d@Y"
abbuchungsauftrag liegt vor	hF5>
abbuchungsverfahren	@LdD
abbuonato	5xK'
abbuono	/sM)
abbuono totale	9p48
abend	GE@c
aber	;/Qi
aber auf	J7j:
abfallwirtschaft	?;?g
abgabenbescheid	DDEc
abgebucht	~(V"
abgebucht _ #	fB5=
abgebucht am	fB5=
abgebucht am #	fB5=
abgebucht werden	:=k<
abgeholt	7DAk
abgelaufen	29t3
abgelehnt	"*~"
abgelehnt _ #	:Dq3
abgelehnt bitte	;Io4
abgelesen	2J:o
abgelesen #	CEIc
abgerechnet	e=CC
abgerufen	^>[8
abgesagt	>=g>
abgesagt _ #	JGa@
abgesagt ausfallhonorar	JGa@
abgesagt ausfallhonorar #	JGa@
abgesagte	D?h8
abgesagten	E>i:
abgesagten termin	E>i:
abgesagter	60~"
abgesagter _ ausfallhonorar	I?c<
abgeschlossen	Y6d2
abgesetzt	5pT/
abgetreten	>:n1
abgetreten _ befreiender	IIa@
abgetreten mit	IIa@
abgetreten mit befreiender	IIa@
abgezogen	o/J.
abholung	S3[B
ablage	=e@>
ablage _ nicht	@aGJ
ablage bitte	@aGJ
ablage bitte nicht	@aGJ
ablageexemplar	7p70
ablauf	BB@e
ablauf des	HG:f
able	ADDa
able to	ADDa
ablesung	0;4q
ablesung durch	4=8m
abmeldung	F=aI
abmeldung nach	F>bB
abn	>FBj
abn #	>FBj
abn # #	>FBj
abn _ #	>FBj
abo _ sich	MF?Y
abogada	=D<h
abona	x.Y"
abona #	:FeC
abona # ¤	:FeC
abona _ en	PA[=
abona _ licencia	WEO?
abona _ paciente	8Dh9
abona _ ¤	:FeC
abona el	LAb7
abona el paciente	8Dh9
abona en	<Kg>
abona la	y:@"
abona la licencia	WEO?
abona nada	jE4C
abonada	o[++
abonada _ su	Ob87
abonada en	Ya3.
abonada en su	Ob87
abonado	W=LM
abonado :	<LTa
abonado : #	<LTa
abonado _ parte	;NcJ
abonado el	bF=C
abonado el #	bF=C
abonan	TCV=
abonar	=BeD
abonar #	6EZO
abonar # ¤	6EZO
abonar :	3NmF
abonar : #	3NmF
abonar _ #	2KnE
abonar _ factura	BIe<
abonar _ ventanilla	QHV?
abonar en ventanilla	QHV?
abonar nada	eB@@
abonarla	+jKV
abonarlo	=T_@
abonarse	FEaB
abonarse en	FEaA
abonará	/Dt2
abone	-O_L
abone _ factura	>GST
abone en	>?j:
abone la	>GNX
abone la factura	>IQT
abone por	?JbA
abonen	0Oe=
abonnement	U+OS
abonnement #	>IIc
abonnement :	AL7j
abonnement _ #	OF:_
abonnement _ :	aNa;
abonnement _ door	MF]>
abonnement _ à	ALg=
abonnement is	?F[U
abonnement offert	a>S3
abonnement renouvelé	]O@R
abonné	R@DT
abono	'sb"
abono _ #	-kR*
abono _ de	;n1=
abono _ la	Bi9;
abono _ ¤	1*t9
abono a	AGc9
abono a #	AGc9
abono aplicado	KKa@
abono de	@hA:
abono de la	Ei6;
abono parcial	B?i5
abono por	=Sc2
abono total	?g7@
abono total de	?g7@
abono zero	1*t9
abono zero ¤	1*t9
abono íntegro	Ed:A
about	-FAp
about #	FDBb
about _ #	EL?e
about our	LDAc
about your	ED@a
above _ be	aJa2
above must	=Mb@
above sum	ZFW8
above sum in	XIO>
abr	BF=g
abrechnung _ dem	Z?Q8
abrechnung _ die	JCh9
abrechnung _ direkt	GF]=
abrechnung _ wir	DaAB
abrechnung erfolgt	aL@D
abrechnung erfolgt direkt	aL@D
abrechnung mit	e;L-
abrechnung mit dem	Z?Q8
abrechnungszeitraum	IKEa
abreise	9@V^
abril	T[W=
absage	FBk3
abschlag	S?=a
abschlag _ #	LE7e
abschlagszahlungen	4;y&
abschläge	F0XW
abschläge #	7Cm8
abschläge # ¤	@Ee=
abschläge :	:CSQ
abschläge : #	:CSQ
abschläge _ den	SBT=
abschläge _ wir	?Gk8
abschläge _ ¤	@Ee=
abschläge haben	SBT=
abschläge haben den	SBT=
abschnitt	D?g:
abschnitt _ für	F?aD
abschnitt bitte	F?aD
abschnitt bitte für	F?aD
absence	8=WZ
abteilung	55Xa
abtrennen	D9OY
abtrennen _ aufbewahren	ICa=
abtrennen und	ICa=
abtrennen und aufbewahren	ICa=
abtretungserklärung	EG_@
abuela	KB@]
abuela lupe	@DFa
abui	Gd<A
abui _ u	Gg==
abwassergebühr	DCBa
abwassergebühr vorauszahlung	DCBa
abzgl	O9aA
abzgl _ #	YDR=
abzgl anzahlung	ZEO?
abzgl anzahlung #	ZEO?
abzgl gutschrift	F?bA
abzug	4=YQ
abzüglich	G8o/
abzüglich _ abschläge	>CTQ
abzüglich _ vom	5Bl3
abzüglich anzahlung	9Ig<
abzüglich geleisteter	ABg:
abzüglich geleisteter abschläge	FFb?
abzüglich gutschrift	GGaD
academia	A;?g
academy	@<@e
acc	?EGf
acc #	?EGf
acc # #	AIIb
acc _ #	AIIb
accept #	D8k5
accept _ #	=>J_
accept _ thank	LKd9
accept and	AaV8
accept our	KQa9
accept our thank	LKd9
accept ¤	BMMa
accept ¤ #	BMMa
acceptgiro	,;w(
accepté	X.TJ
accepté :	iL:@
accepté _ #	j8P:
accepté le	@<aF
accepté le #	@<aF
acceptée	8aa.
acceptée _ #	>5m4
accertamento	=EF^
accettano	J9l6
accettano assegni	KFc9
accettato	?aT7
accettato _ #	C3l7
accident	RG;]
accidente	ZJP;
accise	=<Cg
accolta	C9ZP
accolto	>t*;
accolto la	Jd:L
accompagné	CGj8
accompagné _ talon	CGh9
accompagné du	CGh9
accompagné du talon	CGh9
acconti	=0bH
acconti _ versati	<BNW
acconti già	9AVR
acconti già versati	<BNW
acconto	()rA
acconto #	E9ZL
acconto _ il	<F7j
acconto _ versato	;HYM
acconto _ zero	,;u2
acconto _ ¤	QJY;
acconto già	;HYM
acconto già versato	;HYM
acconto ricevuto	3Mn6
acconto versato ¤	ZKQ>
acconto ¤	G;k*
acconto ¤ #	[JU5
acconto ¤ zero	,;u2
accordé	8W^C
accordé _ #	>DWU
accordé le	>DWU
accordé le #	>DWU
accordé pour	GaZ<
accordée	6o?/
account #	@H8n
account # #	3T@c
account :	[81W
account ;	4Im7
account _ #	FEKa
account _ :	PK[<
account _ and	IKg8
account _ are	J_G@
account _ at	;f<@
account _ be	kC7E
account _ full	TU<Q
account _ gave	cOB?
account _ in	VRV/
account _ made	HKc<
account _ month	@NaJ
account _ not	3Bm4
account _ of	6Kg?
account _ paid	hGP1
account _ the	aFHJ
account _ to	:HWP
account _ us	[IR<
account _ ¤	,H:n
account already	HKc<
account already made	HKc<
account and	JUi1
account balance	*J3p
account balance ¤	*K,r
account by #	GMAe
account clos	1jb(
account ending	E=;d
account ending #	E=;d
account for	3=Jh
account for #	>MHc
account from	LCaA
account from #	LCaA
account has	CNaD
account in	SS=S
account in full	TU<Q
account is	k7L6
account is in	PTY3
account is paid	jI:6
account j	^?AF
account no	IC<a
account not	ILb?
account number	=W^C
account number and	IKg8
account number are	J_G@
account of	@XKQ
account of #	IZU>
account office	ChB9
account on	mGH4
account on #	dCQ:
account on the	iK?>
account or	@KaE
account statu	TN]0
account statu :	TN]0
account to	H_L@
account up	>JTQ
account up to	>JTQ
account was	UKX?
account will	lD8>
account will be	lD8>
account with	]GO?
account with us	[IR<
account you	cOB?
account you gave	cOB?
account ¤	EMAa
account ¤ #	EMAa
accountant	>M;c
accreditato	AKd:
accredito	2tM#
accru	KL;b
acct	J<>a
acct #	5=@n
acct # #	;EIg
aceptación	FaN9
aceptada	g/L,
aceptado	1aDP
aceptado no	Ai8:
aceptamo	?K@a
aceptamo efectivo	?K@a
acequia	A<?e
ach	^Ja5
achat	e72N
achter	9@9j
achteraf	2;[R
achteraf betalen	7<RV
achterhaald	=X]6
achterstand	d0QI
achterstand van	;KaI
achterzijde	;CaM
acknowledgement	EZ?M
acompt	56hD
acompt _ :	>Hd?
acompt _ versé	@Ff<
acompt déjà	@Ff<
acompt déjà versé	@Ff<
acompt réglé	>Hd?
acompt réglé :	>Hd?
acompte	L0VP
acompte # ¤	]Ka%
acompte _ #	<AXT
acompte _ :	*=YX
acompte _ solde	f6?3
acompte _ ¤	]Ka%
acompte de	<Cl7
acompte de #	<Cl7
acompte du	DIKb
acompte du #	DIKb
acompte payé	FNd;
acompte payé #	FNd;
acompte versé	<<U[
acompte versé #	aL@V
acompte versé :	,?x2
acorn	BACc
acqua	<@@g
acqui	LJa=
acqui à	LJa=
acquit	[<h-
acquit _ #	lD16
acquit le	[<h-
acquit le #	lD16
acquitte	w54+
acquitter	ACi<
acquitter #	HMaD
acquitter # ¤	HMaD
acquitter _ ¤	HMaD
acquitté	k[-1
acquittée	u'I"
acquittée _ #	mA<7
acquittée le	mA<7
acquittée le #	mA<7
acquittée par	q<38
acreedor	<Hh8
acros	AIEa
act	092v
act #	:?:k
act _ #	@FBc
acting	9^<Z
action	hEX+
action _ be	4aT<
action _ follow	>CYW
action may	>CYW
action may follow	>CYW
action need	f?8<
action requir	a<BG
action will	4aT<
action will be	4aT<
activado	tC*4
active	t87.
active :	iF9?
active : #	aL@C
active _ #	hF6=
activity	DECc
activo	t@.4
activé	?d7Y
actual	=-]U
actual :	9IR[
actual _ #	GI>f
actual read	A=l4
actualización	G>F^
acudir	:KaV
acuerdo	@[8W
ad	1]XB
ad addebitare	BFaC
ad uso	Dj5<
add	:AFi
add _ #	FI<f
add ¤	FI<f
add ¤ #	FI<f
addebitare	?BdA
addebitata	v7I"
addebitate	^=],
addebitati	m?J)
addebitati _ carta	cN>B
addebitati sulla	cN>B
addebitati sulla carta	cN>B
addebitato	gAO.
addebitato _ #	bL>J
addebitato _ carta	p?1D
addebitato _ conto	RAV?
addebitato _ sua	aO@O
addebitato il	bL>J
addebitato il #	bL>J
addebitato in	[EP;
addebitato su	q@,G
addebitato su carta	q@,G
addebitato sulla sua	aO@O
addebiteremo	fGP6
addebiteremo il	aK>F
addebiti	=8;g
addebitiamo	gLA6
addebito	iUF+
addebito #	lA@3
addebito :	w=3(
addebito : #	cKH>
addebito _ #	m?-A
addebito _ :	SC_/
addebito _ a	DEf1
addebito _ banca	aKCA
addebito _ c	MHY8
addebito _ carta	P:U6
addebito _ conto	X;IN
addebito _ dalla	;Ik9
addebito _ del	SKV<
addebito _ in	iF<7
addebito _ insoluto	9Eh;
addebito _ lsv	dI<D
addebito _ riuscito	=@fD
addebito _ sdd	aLBD
addebito _ sepa	PG]8
addebito _ su	sJ-J
addebito _ sul	cNL=
addebito al	aK@B
addebito al #	aK@B
addebito automatico	gCG1
addebito automatico :	DDb3
addebito automatico su	nJ1K
addebito diretto	^:?N
addebito diretto lsv	dI<D
addebito diretto non	9IL[
addebito diretto sdd	aLBD
addebito diretto sepa	PG]8
addebito il	^JQ8
addebito il #	^JQ8
addebito in	Z;CP
addebito in banca	aKCA
addebito in c	MHY8
addebito in conto	[<9U
addebito non	=@fD
addebito non riuscito	=@fD
addebito respinto	=@j3
addebito respinto dalla	EMe:
addebito sdd	X;KL
addebito sdd del	SKV<
addebito sdd il	_H?E
addebito sdd insoluto	9Eh;
addebito sepa	?J=e
addebito su	I7^0
addebito su carta	O:W7
addebito su conto	ID[<
addebito sul	^EN<
addebito sul conto	WIU<
added	a9DP
added _ your	n<G'
added to	l<@6
added to your	n<G'
additional	AG?d
addres	HO>c
adeudado	cDJJ
adeudado en	fM?>
adeudará	fJ?9
adeudará _ la	aKD?
adeudará en	fJ?9
adeudará en la	aKD?
adeudo	oT@+
adeudo _ ref	aKDF
adeudo directo	UEW7
adeudo domiciliado	bM?H
adeudo en	dBK7
adeudo sepa	XA]3
adeudo sepa ref	aKDF
adeyemi	FAGa
adherido	]>JG
adherido _ débito	cBH;
adherido a	XBT<
adherido a débito	XBT<
adherido al	hK8F
adherido al débito	hK8F
adherite	=IcA
adherite _ débito	=IcA
adherite al	=IcA
adherite al débito	=IcA
adhiérase	5Hl?
adhiérase _ débito	5Hk@
adhiérase al	5Hk@
adhiérase al débito	5Hk@
adhérent	>CXY
adhérer	C@c?
adhérer au	C@c?
adhérez	9Cj7
adhérez au	<Fd=
adicional	<>Ge
adjuntamo	ND^?
adjuntamo _ de	FEaB
adjuntamo copia	FEaB
adjuntamo copia de	FEaB
adjustment	%Vk=
adjustment :	G]@J
adjustment _ zero	2-p;
adjustment and	E9r,
adjustment note	EaK<
adjustment ¤	2-p;
adjustment ¤ zero	2-p;
admin	9<Cj
administración	S<3e
administración :	?EHd
administración _ finca	BFDb
administrador	;9;i
administratie	-S]H
administratiekosten	88[T
administratif	FFAa
administration	;QUO
administration charge	?XXD
administrative	aBT>
admise	BcQ7
admission _ #	aHS;
admission ¤	aHS;
admission ¤ #	aHS;
admiten	I<SU
adre	QY:R
adresse	?A=e
adressera	HCaD
adressez	@=Oa
adressez vous	@>N]
adressé	QJa;
adressée	cFE4
adressée au	a@I;
adressée à	bB=E
aduana	J]@G
adult	<BAe
advance	6FS[
advance _ #	>NIc
adverse	e8EA
advice	<=9h
aeroportuali	G>WY
af	iLT&
af _ #	a@6F
af _ de	8aMJ
af _ rekenen	<EaQ
af _ schrijven	NG]8
af _ u	YE]7
af _ uw	l@89
af op #	XE=L
af op de	9FWX
af te	K4j9
af te rekenen	<EaQ
af te schrijven	NG]8
af van	Ni0-
af van de	Ge7:
afbetal	?HCa
afbetalingsplan	GE<c
afdel	>9Ac
affitto	M8YI
affitto di	^>M5
afgeboekt	vw""
afgeboekt _ #	s8>.
afgeboekt _ de	cG@A
afgeboekt van	i>:;
afgeboekt van de	cG@A
afgebroken	7>o0
afgegeven	]DO:
afgelast	C_K8
afgelopen	4@r-
afgerekend	~%8"
afgerekend _ de	i=<9
afgerekend _ uw	fE@9
afgerekend bij	hE;8
afgerekend met	cD9A
afgerekend via	fE@9
afgerekend via uw	fE@9
afgeschreven	qGD.
afgeschreven _ #	aLE?
afgeschreven _ creditcard	bI@A
afgeschreven _ nl	bHF@
afgeschreven _ uw	gC<:
afgeschreven van	v;3*
afgeschreven van creditcard	bI@A
afgeschreven van nl	bHF@
afgeschreven van uw	gC<:
afgesloten	56?n
afgesproken	WB?Q
afgetrokken	;Fg>
afgevoerd	DDIa
afgewezen	,'}+
afgezegd	97t.
afgezegd :	HGi8
afgezegd : ¤	IHg9
afgezegd _ in	<<e?
afgezegd _ ¤	IHg9
afgezegde	D9s*
afgezegde afspraak	D?k1
afhoud	b;K;
afhoud _ het	b;K;
afhoud van	b;K;
afhoud van het	b;K;
afiliado	_>J4
aflever	^?O6
afloss	9A@h
afreken _ door	REV@
afreken servicekosten	HEa>
afreken zijn	REV@
afreken zijn door	REV@
afrekenen	9?m6
afrekenen bij	=Ah8
afschrijv	~9P"
afschrijv #	iJR2
afschrijv :	bI@>
afschrijv : #	bI@>
afschrijv _ #	wAE%
afschrijv _ uw	iJ8D
afschrijv in	bLI;
afschrijv op	aI?D
afschrijv op #	aI?D
afschrijv van	T;PL
afschrijv van uw	iJ8D
afschrijven	C@fD
afschrijven _ het	FNaB
afschrijven is	ELo1
afsluit	><aK
afspraak	93t8
afspraak ¤	IFa@
afspraak ¤ #	IFa@
after # #	<J3r
after # april	SI_;
after # days	KGc=
after # february	TL;X
after # march	aL;K
after # th	eMM;
after _ #	@BHf
after _ :	:FaN
after _ april	SI_;
after _ date	HL:i
after _ february	TL;X
after _ march	aL;K
after _ payment	:Nk7
after _ th	eMM;
after _ the	EIAa
after credit	>a;O
after due	HNDa
after due date	HNDa
after each	gI>8
after it	WL_>
after that	FD-o
after the	?CRY
after this	QD=Z
after week	JNb?
aftrek	>Bh<
aftrek _ uw	@M_I
aftrek van	@GdB
aftrek van uw	@M_I
afvalstoffenheff	B3Sa
afvalstoffenheff #	??>i
ag	566q
ag #	DCHd
again	T?CZ
again !	LKaA
again #	=IGc
again _ #	dF6K
again on	hH6C
again on #	iI7@
against	q^(+
against _ credit	aF@D
against _ invoice	aQD;
against _ on	a=CC
against invoice	?m74
against the	d>G;
against the credit	aF@D
against your	o096
agb	GAaA
age	FFFa
agence	A9Fd
agence de	DCEa
agencia	@6Ei
agencia :	PA[=
agencia : el	PA[=
agencia _ el	M@YH
agency	h8/W
agent	J>Aa
agenzia	N</i
agevolata	C?;f
aggiornamento	JF;g
aggiungono	HGa@
aggiuntivo	CECb
agli	HFcD
agli _ non	HFcD
agli studi	HFcD
agli studi non	HFcD
agm	:IFh
agm _ #	=JIe
agosto	a[??
agotado	1<o2
agre	;:<l
agreement	F<Af
agreement _ #	@DDb
agréé	>HVQ
agua	36Sj
ahead	=aFH
ahead so	FcC8
ahora	9BiJ
ahorre	;;aL
ai	>QRT
ai _ del	Ig6R
ai _ dell'art	D@US
ai _ di	AD=d
ai _ fiscali	J0lD
ai fini del	Kh7G
ai fini fiscali	J0lD
ai genitori	^@CO
ai sensi	D@US
ai sensi dell'art	D@US
aid	N[.R
aid _ :	2e2N
aide	aUQ*
aide _ partielle	?Gd=
aide _ totale	c?<C
aide juridictionnelle	^=Z8
aide juridictionnelle partielle	?Gd=
aide juridictionnelle totale	c?<C
aide sociale	aCJ=
akela	B?@e
akkoord	:)fE
aktiv	t5(/
al #	HY<Z
al # #	O>RQ
al # %	FiD7
al # aprile	@IBb
al # de	-A=t
al # gennaio	EK?b
al # giugno	GLEa
al _ #	I<SV
al _ %	FiD7
al _ :	=bU5
al _ ?	GHo3
al _ a	V>[A
al _ aprile	@IBb
al _ automático	MFd2
al _ con	:Lg<
al _ crediti	BAc=
al _ dan	DHbB
al _ del	4>S_
al _ della	Q8YJ
al _ delle	JLd:
al _ di	<^X6
al _ e	K>ZK
al _ el	M=]C
al _ gennaio	EK?b
al _ giugno	GLEa
al _ het	>BWW
al _ la	O6WL
al _ no	0aJR
al _ o	<JWV
al _ per	WZM2
al _ por	aKP=
al _ u	[@IN
al banco el	TI@T
al betaald	X=ER
al betaald :	XFR/
al betaald dan	DHbB
al cliente	@f6J
al cobro	e[83
al cobro en	bNF@
al cobro por	aLA@
al contado	dAO0
al corriente	f:G=
al dar	?EeC
al dar de	?EeC
al de	?EJa
al destinatario	dIG4
al débito	NG^;
al débito automático	NG^;
al día en	MC[7
al final	>f?<
al final no	?g@:
al fondo	CMaB
al hospital	jK;4
al ingreso	=LST
al mes	OKa9
al mese	HHc;
al momento	UVR6
al momento della	ZEU9
al museo	=CVU
al netto	HHf;
al paciente	?CWW
al pagamento	aCU.
al pagamento la	FEd?
al pago	i5@L
al patrocinio a	VDY<
al recoger	GCa:
al recoger el	GCa:
al recupero	?X[7
al recupero crediti	BAc=
al reservar	UCS;
al ritiro	UHU;
al sistema	?@WW
al solito	aHBB
al taller	bGC<
al van	;Fg>
al vencimiento	iH89
al venerdì	CIaG
al verrekend	1?p7
al versamento	:IjC
alarm	BE?d
albergo	i94N
alcantarillado	BEEc
alcanza	>Hi:
alcanzó	8Ik>
alcun	iU,5
alcun pagamento	Ra9F
alcun versamento	jF56
alcuna	JJf:
alegacion	8^EJ
algemene	A<?c
algemene voorwaarden	A<?c
alguna	[^:I
alicante	BHLa
aliquota	?EdC
all	]M,Z
all _ are	b[4>
all _ for	WLY>
all _ kindly	JMaA
all _ this	eH=B
all _ up	eKH5
all fees	WLY>
all fees for	WLY>
all of	aFP?
all of this	eH=B
all paid	eKH5
all paid up	eKH5
all right	aLK=
all'agenzia	b8H)
all'incasso	Y^?8
all'incasso _ la	cM>E
all'incasso di	=_I;
all'incasso presso	cM>E
all'incasso presso la	cM>E
all'inquilino	eCF5
all'isee	>f8=
all'ufficio tributi	EIb<
alla	g5X5
alla _ automatica	UKa6
alla _ banca	aMAD
alla _ del	@BeD
alla _ di	M@QT
alla _ il	EIe<
alla _ malati	<LeK
alla _ rata	@LYM
alla _ sociale	WGS?
alla _ ¤	iL?;
alla banca	@Fi9
alla banca il	EIe<
alla cassa	]FN9
alla cassa automatica	UKa6
alla cassa malati	<LeK
alla cena	WGS?
alla cena sociale	WGS?
alla compagnia	aLU>
alla consegna	@Am0
alla data	8HGb
alla famiglia	UEV9
alla fonte	MKZ?
alla prenotazione	QDX@
alla scadenza	jDC/
alla società	dG:=
alla sua banca	aMAD
alle	A)W^
alle #	>F?g
alle _ betaald	DKg9
alle _ is	GI>^
alle _ sind	aBMB
alle _ zahlen	DJd=
alle _ zijn	gFB4
alle _ überweisen	;MeE
alle anderen	8KjA
alle anderen überweisen	;MeE
alle beiträge	dBV-
alle beiträge sind	dBV-
alle betaald	@H_H
alle ineen	<C_E
alle scadenze	JIc;
alle übrigen	DJd=
alle übrigen zahlen	DJd=
alleen	G3fI
alleen _ automatische	?NPU
alleen _ de	J@YP
alleen _ informatie	Y^;:
alleen als	C,Z^
alleen de	;?hG
alleen ter	aY9:
alleen ter informatie	Y^;:
allegata	29<q
allegati	M>4f
allegato	T<=d
allen	LA9b
allgemeine	:6Z[
allgemeine haftpflichtversicherung	GFCa
allo	a"LN
allo _ :	fJ=:
allo _ del	?9ZR
allo sportello	b>T/
allo sportello :	fJ=:
allo studio	S05c
allotment	?;<l
allotment #	HDIa
allow	1aDU
allow #	FK>b
allowance	6J;g
almansa	;@Ef
almendro	GHEa
almendro #	GHEa
almeno	A?VN
almeno #	JF@b
alor	4^NS
alquiler	P;B_
alquiler _ abril	3Gk>
alquiler _ contador	AF<f
alquiler _ mayo	iE89
alquiler de	^@S0
alquiler de abril	3Gk>
alquiler de mayo	iE89
alquiler del	@G<g
alquiler del contador	AF<f
already	F;^N
already _ balance	A@_L
already _ by	@NdD
already _ please	LLa<
already _ thank	>NC_
already _ your	LNg7
already been	e@N2
already made	GCg:
already made :	HKc<
already paid	2GM_
already paid please	LLa<
already paid thank	>NC_
already pay	@NdD
already pay by	@NdD
als	;[WF
als #	?=K]
als # stunden	IEb>
als _ bezwaar	KKa:
als _ müssen	KJ@^
als _ stunden	IEb>
als _ verzonden	DbF9
als de	70kB
als gegenstandslo	>XMO
als het	9?T[
als niet	DbF9
als niet verzonden	DbF9
als privatperson	GEaC
als u	87[T
als u bezwaar	KKa:
als uw	:CbW
alsnog	@GaF
also	S:2f
alta	3<fL
altdorf	BCGc
alte	=9O^
altijd	^<=W
alto	HGBa
altre	<CaT
altri	O8K[
altri _ entro	?IYR
altri canali	>E]M
altri eredi	YCS<
altrimenti	FI<e
altro	Q[U6
alumna	>A?g
alumna :	CGHa
alumno	Y<7f
alumno :	<FVa
alway	5@g>
am #	aTT5
am # #	UK6T
am # :	ZH>P
am # bitte	ADcD
am # des	eC<>
am # eingegangen	aDAD
am # eingezogen	bGF?
am # februar	eF@?
am # mai	^BJ=
am # nicht	?DeE
am # september	lE>5
am # und	8L@i
am # vielen	WNc2
am # von	]I4O
am # zusammen	aKBD
am :	8Ak;
am : #	aE8G
am _ #	Z=&d
am _ bar	aK;J
am _ bitte	ADcD
am _ des	eC<>
am _ eingegangen	aDAD
am _ eingezogen	bGF?
am _ februar	eF@?
am _ für	gHA8
am _ mai	^BJ=
am _ mit	PMa:
am _ nicht	=DgC
am _ september	lE>5
am _ tag	NDa7
am _ teil	[?S0
am _ und	8L@i
am _ vielen	WNc2
am _ von	cH5I
am _ zusammen	aKBD
am abbuchungsverfahren	@LdD
am besten	CD@c
am fälligkeitstag	oE:2
am lastschriftverfahren	N?a5
am lastschriftverfahren teil	a?Q2
am monatsersten	eNJ9
am none	;EBk
am none #	<FCi
am pay	5F9p
am pay #	5F9p
am taken	q@9/
am taken #	q@9/
amalgamat	EFEc
ambiente	HJHa
ambulatorio	??Ib
ambulatorio veterinario	ECBa
amend	9gI7
amende	C5ZM
amende _ :	BG?d
amende forfaitaire	BEAc
amende forfaitaire :	CGBa
amende majorée	DFBb
amende minorée	DE9i
amis	O:TO
amis _ le	UEX4
amis randonneur	UEX4
amis randonneur le	UEX4
amm	D@Db
ammesso _ patrocinio	YEQ@
ammesso al	YEQ@
ammesso al patrocinio	YEQ@
amministrazioni	@EEa
amministrazioni condominiali	AFFa
amount #	79Aq
amount # #	CKKa
amount :	?A7j
amount : ¤	?B8i
amount _ #	6;?s
amount _ :	Sa.[
amount _ be	pG=4
amount _ by	YC<T
amount _ due	A9Bh
amount _ february	FLEa
amount _ in	EY>Q
amount _ must	<Mb@
amount _ or	?NaH
amount _ owe	=IaF
amount _ owed	YH<V
amount _ pay	=J7i
amount _ refund	d:>H
amount _ was	^HM<
amount _ your	]DT?
amount _ ¤	R2NS
amount and	CaS8
amount by february	FLEa
amount credit	<p5-
amount due	Q,RO
amount due :	KB"~
amount due ¤	a?ME
amount enclos	EBAa
amount enclos ¤	EBAa
amount has	X?VB
amount of	>e5@
amount on	?NaH
amount on or	?NaH
amount owing	]/Q>
amount owing :	P9[?
amount owing ¤	k@:3
amount paid	76aS
amount paid ¤	85aS
amount payable	a6.[
amount payable by	_F@G
amount shown	a?Q@
amount still	OHg:
amount to	g@;H
amount to be	pIA0
amount to pay	?J=d
amount to your	cDAF
amount to ¤	?K_F
amount was	d:>H
amount was refund	d:>H
amount you owe	=IaF
amount you owed	YH<V
amount ¤	BAAd
amount ¤ #	BAAd
ampa	b5SA
amrani	@??f
amt	V7>W
amtsgericht	=<;j
an	P@UO
an _ abgetreten	G@c@
an _ bitte	Ja@B
an _ is	ECaI
an _ kasse	b:O1
an _ of	5=fI
an _ praxi	PE_8
an _ rezeption	iK@5
an den	V4RH
an der	f4DE
an der kasse	b:O1
an der rezeption	iK@5
an die	J3aL
an einem	ID=b
an estimate	EaV0
an ihre	SCa9
an invoice	?o5:
an patient	2Fj<
an sie	2Wi2
an sie bitte	Ja@B
an uns	^D[1
an unsere praxi	PE_8
anbei	:<Bf
anche	02Sb
anche se	A9aJ
ancora	2)uE
ancora _ il	AIg7
ancora _ pagare	?Cf=
ancora da	@Ch<
ancora da pagare	?Cf=
ancora dovuto	38u/
and	FLGb
and #	?B;p
and # #	CLHa
and # april	@GFc
and _ #	H?K]
and _ :	;6K_
and _ a	ZN:P
and _ any	KEd?
and _ april	@GFc
and _ are	7@]R
and _ be	S]K@
and _ been	E]L=
and _ bill	PWY;
and _ by	?HBd
and _ call	HCaD
and _ case	j>H4
and _ deposit	EJGa
and _ fee	eX<7
and _ fees	L>O_
and _ first	dNK<
and _ for	Pe99
and _ fresh	J^F@
and _ full	H_P4
and _ have	Ya:;
and _ is	AKHc
and _ it	RIe8
and _ letter	M^@F
and _ may	IC>c
and _ miss	?BSU
and _ month	XN>S
and _ never	KKa?
and _ number	I^@I
and _ on	O>B[
and _ owe	UMZ7
and _ pay	aM@R
and _ penalty	E^?S
and _ refund	DCl5
and _ run	aLDB
and _ since	IKa@
and _ supplement	WAO?
and _ this	K9g>
and _ to	aI=F
and _ us	>^X=
and _ was	@Ig8
and _ with	EH;h
and _ write	IGf9
and _ yet	JJa=
and _ your	JZ_;
and _ ¤	6DYZ
and a	@W<^
and a fresh	J^F@
and account	J_G@
and account number	J_G@
and allow	KKa@
and are	CY];
and bank	?HE_
and claim	CHd=
and cover	aJG@
and credit	@5^I
and credit :	F:VO
and credit since	IKa@
and do	EMa@
and has	?aJK
and has been	E]L=
and have	AdA@
and includ	FN@a
and includ #	FN@a
and interest	GL<f
and is	O:=g
and it	;=eF
and it was	AIg7
and keep	JLd=
and mail	JM8g
and never	>AZN
and never miss	?BSU
and not	^L0U
and not a	bR66
and owe	DbD>
and pack	<@Ec
and paid	dK=R
and pay	S<NT
and pay it	]N@J
and pay this	D;YR
and payment	HKe;
and remov	F@Ec
and return	@DSS
and return it	GLe<
and return this	EGaC
and return with	IK7h
and save	?Kj8
and save ¤	ENc?
and send	HFk5
and should	H_?F
and should be	H_?F
and so	aF@I
and the case	j>H4
and the first	dNK<
and the full	H_P4
and then	XF?P
and this	=d:K
and void	FaB@
and we'll	LB8c
and will	jPQ3
and will be	YI_<
and you	IaX;
and you are	=Hi6
and you have	Za<<
and you owe	UMZ7
and your supplement	WAO?
andato	P@QO
andato _ buon	P@QO
andato a	P@QO
andato a buon	P@QO
ander	S;LU
ander _ u	CNaD
andere	=>^M
anderen	I?dB
anderen _ bitte	;LgF
anderen überweisen	;MeE
anderen überweisen bitte	=MdG
anderkonto	Y8SF
andernfall	EC9h
androhung	B?J^
androhung der	E@QW
andré	@CBb
anfahrt	9^=N
anfrage	D=<e
angabe	GD<g
angabe der	HH9g
angaben	EB<e
angeben	<4Ka
angekommen	?>M]
angelastet	WH?Y
angenommen	6/n5
angeordnet	LK@a
angeordnet werden	LK@a
angerechnet	7=l5
anhang	DG8f
anil	BCEb
animal	?<?i
anke	<DDh
ankündigung	HJ<c
anlage	:=:j
anmeldung	E?7j
anmietung	]CO<
anneli	H9<e
annexe	D??d
anni	32Pa
annika	9>@k
anno	A:UW
anno #	@K>g
anno _ #	GJ@c
anno _ :	CKh7
anno a	XK;Z
annual	?@>p
annual _ :	DI;g
annual _ instruction	[MX:
annual assessment	HKBd
annual debit	[MX:
annual debit instruction	[MX:
annual fee	DH?b
annuale	UI?X
annuelle	I7M[
annuelle _ apparaître	ZDS9
annuelle est	8KaM
annuelle fait	ZDS9
annuelle fait apparaître	ZDS9
annulation	D=g9
annule _ remplace	F2s?
annule et	F2s?
annule et remplace	F2s?
annuler	H8aS
annuler _ niet	K;fF
annuler wegen	K;fF
annuler wegen niet	K;fF
annuleren	KAj5
annuleren _ tot	MJa>
annuleren kan	MJa>
annuleren kan tot	MJa>
annuleringskosten	7,mJ
annuleringskosten #	@2kA
annuleringskosten # %	B3w"
annuleringskosten _ #	H?g:
annuleringskosten _ %	B3w"
annuleringskosten ¤	H?g:
annuleringskosten ¤ #	H?g:
annulla	H3q8
annulla _ sostituisce	I4o:
annulla e	I4o:
annulla e sostituisce	I4o:
annullamento	</|'
annullamento :	JHaH
annullamento : #	JHaH
annullamento _ #	HEdD
annullamento _ autotutela	NFa>
annullamento _ morosità	EDa?
annullamento in	NFa>
annullamento in autotutela	NFa>
annullamento per	EDa?
annullamento per morosità	EDa?
annullata	6^N=
annullata _ effettuare	;dBM
annullata non	8h=L
annullata non effettuare	;dBM
annullati	KCg8
annullato	:{50
annullato _ autotutela	Eh@;
annullato dal	Hb>D
annullato e	?bBG
annullato in	Eh@;
annullato in autotutela	Eh@;
annulliert	=w1(
annulliert #	@h>1
annulé	>aN9
annulé _ de	G:gC
annulé _ frai	>]Q<
annulé _ mandat	GaDC
annulé _ non	FTY2
annulé et	Jh9<
annulé la	N@aD
annulé le	W:o%
annulé par	B]R:
annulé par mandat	GaDC
annulé vous	JaBM
annulée	3}@4
annulée _ remplacée	Ka@I
annulée avant	Gc?@
annulée et	Ka@I
annulée et remplacée	Ka@I
année	RZ#a
another	@EcJ
another _ month	aOMA
another method	EOc?
another way	?Hm8
anpassen	=Gi7
anrufen	C?8h
ans	YR2T
anschlus	DJ>d
anschluss	H?c>
ansonsten _ sie	MPd=
ansonsten überweisen	MPd=
ansonsten überweisen sie	MPd=
answer	E@J^
ante	*FaV
ante _ #	*7[Z
ante _ día	CGh:
ante _ envío	Kh9C
ante _ la	CFd>
ante _ vencimiento	LMd;
ante de	4=^M
ante de la	CFd>
ante del	,DaX
ante del #	*7X]
ante del día	CGh:
ante del envío	Kh9C
ante del vencimiento	LMd;
anteil	D4K_
anteil :	=EKZ
anteil : #	=EKZ
anteil _ #	=EKZ
anteil an	;Df:
anteilig	57h=
anteilig _ #	67g?
antelación	DCaG
anterior	"%eh
anterior :	8BaK
anterior _ #	=JKb
anterior _ ¤	.3mG
anterior zero	/4u.
anterior zero ¤	/4u.
anticipada	J@f=
anticipada :	KBb@
anticipare	aJ>D
anticipato	G=aL
anticipato _ #	LDaA
anticipato ¤	LDaA
anticipato ¤ #	LDaA
anticipo	O1aG
anticipo _ #	cC>E
anticipo _ ¤	)3oB
anticipo zero	/4u*
anticipo zero ¤	/4u*
anticipé	D?XO
anticipée	KIk6
antigua	8MhF
antrag	=6m<
antrag _ der	E?f9
antrag auf	H?i7
antragstellung	cF<B
antwoord	<@>e
antérieur	++aa
antérieur :	01p<
antérieur : zero	01p<
antérieur _ zero	01p<
anual	I;=f
anual de	]F?Q
anula	>9r:
anula _ sustituye	D;i?
anula la	E@_M
anula y	D;i?
anula y sustituye	D;i?
anulación	BN^-
anulación _ la	HZQ@
anulación de	B=m,
anulación de la	HZQ@
anulada	Fv=+
anulada _ #	ICk9
anulada _ aviso	@?Ka
anulada _ duplicidad	Ia?K
anulada _ la	KQa=
anulada _ meno	EGb@
anulada _ oficio	Ff?F
anulada con	DEf=
anulada con meno	EGb@
anulada de	Ff?F
anulada de oficio	Ff?F
anulada el	GCl6
anulada la	K_@D
anulada no	]R4@
anulada por	Hl5C
anulada por duplicidad	Ia?K
anulada sin	?8XV
anulada sin aviso	@?Ka
anulado	<WW)
anulado por	>fD<
anwalt	YD@W
any	3=W]
any _ by	KNBa
any _ or	LM@^
any _ paid	LOe;
any _ return	NOb=
any _ to	HLbA
any branch	AL=f
any time	@C:h
anyth	k@;@
anzahlung	3"oF
anzahlung #	I0aE
anzahlung _ #	QEa<
anzahlung _ ¤	=2jC
anzahlung dankend	<Jd<
anzahlung vom	QEa<
anzahlung vom #	QEa<
anzahlung zero	+5w(
anzahlung zero ¤	+5w(
ao	KFAa
aov	ZIQ>
août	M=WL
aparecerán	INe9
aparecerán _ el	INe9
aparecerán en	INe9
aparecerán en el	INe9
apart	01k?
apartado	@CFa
aparte	A=VW
apertura	B?Fc
apertura _ expediente	EAGa
apertura de	EAGa
apertura de expediente	EAGa
apl	QFZ>
apl est	RFX@
aplazada	AH0q
aplicada	8%|.
aplicada _ a	I8gE
aplicada saldo	G<dE
aplicado	E;TW
aplicado :	BDFb
aplicado : #	GMaB
aplicado _ #	GMaB
aplicado _ de	PJW>
aplicado _ pagar	aGH8
aplicado a	8DaG
aplicado por	aC1g
aplicado vale	PJW>
aplicado vale de	PJW>
aplicará _ recargo	MK<a
aplicará un	MK<a
aplicará un recargo	MK<a
aportación	JKaA
apoyo	:?g>
app	X8KS
app scannen	CH9f
apparaître	ZDS9
apparaître _ solde	ZDS9
apparaître un	ZDS9
apparaître un solde	ZDS9
apparecchio	_[=?
appartement	>;:n
appartement #	ABEg
appartient	JIb@
appartient de	JIb@
appeal	2fT5
appeal _ been	GYW7
appeal _ the	JBe=
appeal has	FYW8
appeal has been	GYW7
appel	)AaK
appel _ #	48bL
appel _ cotisation	=N^>
appel _ fond	=B^G
appel _ surtaxé	KA=a
appel de	6Hc?
appel de cotisation	=N^>
appel de fond	=B^G
appel du	E=cA
appel non	KA=a
appel non surtaxé	KA=a
apple	x96&
appli	<aPD
appli _ your	>IcB
appli _ ¤	KHe<
appli after	IM=d
appli to	;FeD
appli to your	>IcB
applicano	LK?_
applicata	9Dm7
applicati	KK?^
application	,?aS
application _ financial	H[?S
application for	9LK^
application for financial	H[?S
applicato	W=_7
apply	K<4j
apply _ you	=JaI
apply _ your	aM@D
apply for	GF:f
apply to you	=JaI
apply to your	aM@D
appointment	89s6
appointment #	IMf:
appointment _ #	ILk4
appointment _ charg	:=g?
appointment are	:=g?
appointment are charg	:=g?
approv	a[K9
approv #	mH83
approv # :	mH83
approv _ #	DZ>J
approv _ :	mH83
approv and	>a>Y
approv at	E[>I
approv at #	E[>I
approval	eb83
approvare	;cO9
approvare in	G]O;
approvato	9@WT
appuntamento	A@aF
appuntamento _ in	HBb>
appuntamento disdetto	HBb>
appuntamento disdetto in	HBb>
apr	TI*[
apr #	TO9O
apr # #	<H>k
apr :	cJ6F
apr : #	>LNc
apr _ #	6F>q
apr jun	4@Fg
apremio	=<TU
april #	P<NT
april # #	8@8q
april # :	4MDo
april # erhalten	7Jf=
april # to	COIb
april # ¤	5MEo
april _ #	+;Xa
april _ :	4MDo
april _ erhalten	7Jf=
april _ to	;a=N
april _ ¤	FL=i
april's	KPd=
aprile	^CR@
aprile #	7BWa
aprile _ #	0=:p
aprobado	aFD?
aprobar	5b_3
aprè	C>aR
aprè _ #	=CdB
aprè _ :	a:S,
aprè _ de	7FZR
aprè _ du	=De@
aprè _ en	MN@Z
aprè _ paiement	fG<F
aprè encaissement	6?k>
aprè le	6;l@
aprè le #	=CdB
aprè mise	MN@Z
aprè mise en	MN@Z
aprè mutuelle	4Jl:
aprè mutuelle :	4Jl:
aprè paiement	[CW-
aprè règlement	U<QG
aprè règlement :	U?V4
aprè réception	?DaL
aprè votre	_DR<
arbeidsloon	H?<h
arbeidsongeval	T>_6
arbeit	=>@e
arbeitgeber	r7I"
arbeitgeber _ den	[GW3
arbeitgeber _ die	PCa6
arbeitgeber führt	_J@G
arbeitgeber führt den	_J@G
arbeitszeit	>S:Z
arbeitszeit #	B<Bf
arbeitszeit # std	ECIa
arbeitszeit _ std	ECIa
archiv	<o57
archiv _ pas	Ba@E
archiv ne	Cc>D
archiv ne pas	Ba@E
archivado	<i>8
archiviato	7w3*
archiviato nessuna	Ah@5
archivio	@kD8
archivio non	Ff9C
archivo	?p<8
archivo no	Eh9B
are	A7Qe
are _ #	>Z<a
are _ be	@LaL
are _ due	C:i9
are _ enroll	=F_F
are _ for	YP:Y
are _ from	:=k7
are _ in	^8WA
are _ liable	?EcB
are _ on	BFAc
are _ until	WJ@U
are _ up	@]R<
are _ within	H@^D
are accept	FNd:
are added	@JaI
are charg	5;fP
are charg in	9=j:
are enroll	gH8<
are enroll in	gH8<
are exempt	>>c@
are in	AIDc
are includ	>LaD
are made	E]R8
are not	V<JS
are not enroll	=F_F
are now	2CeD
are on	EI@b
are payable	?IVQ
are payable by	GMb?
are payable in	EJAc
are paying	^GL<
are paying the	^GL<
are requir	AOIa
are requir to	AOIa
are shown	WSU8
are shown for	[X>@
are still	D8_L
are still due	K<c@
are to	@LaL
are to be	@LaL
are up	aEK;
are up to	bHL9
are ¤	>GAg
are ¤ #	>GAg
area	BDHb
around	WD9a
around #	aH=T
arrangement	ZI<W
arrear	6>Ag
arrear _ #	FGb@
arrear ¤	HGc=
arrear ¤ #	HGc=
arreglo	?ABd
arretrati	/6jN
arretrati _ zero	/8r4
arretrati ¤	/8r4
arretrati ¤ zero	/8r4
arriba	S?KW
arriba _ j	WAT>
arriba indicada j	WAT>
arriendo	<:XZ
arriv	6<Nc
arriv _ #	ANKa
arriva	dB6O
arriva solo	cI?A
arrivata	<d4X
arrive	7V-_
arrivo	8b?J
art	<89t
art #	4<+{
art # :	<H<j
art _ :	<H<j
articl	LM<d
article	:U?[
article #	<UBX
article # #	I@Mb
article _ #	I@Lc
artikel	>TTK
as _ #	=FDg
as _ :	DDBb
as _ as	D@VV
as _ by	IJj5
as _ courtesy	EdN8
as _ goodwill	BaR;
as _ payment	EFf7
as a	5fP9
as a courtesy	EdN8
as a goodwill	BaR;
as bill	H:k5
as of	9IWX
as of #	CJIa
as soon	:C]O
as soon as	:C]O
as the	:d=Q
as usual	dG<E
as we	DFDa
as you	VO>U
as your	CFaC
as your payment	EFf7
ascenseur	@DEd
ascensor	/6@q
ascensor #	>J>f
ascensor no	CCdJ
asegurado	5;p6
asegurado :	6F_T
asegurado : #	GNaE
asegurado _ #	GNaE
asegurado _ ¤	?Lh8
aseguradora	X4FS
aseguradora :	.ETc
aseguradora el	hGG9
ash	BDGa
asilo	Y::N
asistencia _ gratuita	DCb?
asistencia jurídica	DCb?
asistencia jurídica gratuita	DCb?
ask	=ABj
ask _ bank	_LI>
ask _ for	K]Y9
ask _ to	EI;g
ask for	=9Ef
ask the	JN@a
ask you for	K]Y9
ask you to	DI<f
ask your bank	_LI>
asked	R:=]
asked _ to	@MCb
asked for	XB:R
asked us to	@MCb
asociación	;h9D
asociada	aKAN
assegni	KFc9
assegno	G9r%
assegno _ ¤	QBa4
assegno di	QBa4
assegno di ¤	QBa4
assegno tornato	@Be;
assemblea	AX;[
assemblée générale	DDDa
assenza	CBe@
assenza _ riscontro	IKa@
assenza di	CBe@
assenza di riscontro	IKa@
assess	W-:a
assess value	:7Cm
assessment	<BQX
assessment #	@@=k
assessment _ #	ACFg
assessment _ your	QDU<
assessment from	QDU9
assessment from your	QDU9
assessment is	AbBH
assessment statement	GFFa
assicurata	CBDa
assicurativa	C_?N
assicurazione	c:J@
assicurazione _ #	CFe;
assicurazione ¤	CFe;
assicurazione ¤ #	CFe;
assicurazioni	;<@g
assistance	MdEA
assistenza	HR?V
association	96Bk
associativa	aHAC
assolta	?CXQ
assolta _ modo	@F[K
assolta in	@F[K
assolta in modo	@F[K
assunta	EA?d
assuranc	CB>a
assurance	56Kk
assurance nous	SKX@
assurantiebelast	FDCc
assurantiebelast #	FDCc
assurantiebelast # %	FDCc
assurantiebelast _ %	FDCc
assureur	oG91
assuré	a^&J
asume	c;<H
asume la	hDA4
asunto	6?4m
asunto :	;A5i
así _ la	CGc;
así que	<^VA
así que la	CGc;
at	NBGa
at #	FK2l
at # #	DJBc
at # :	>NEf
at _ #	E>L^
at _ %	@TAZ
at _ :	>NEf
at _ branch	JM>a
at _ by	bH>A
at _ counter	YEP=
at _ desk	aB?T
at _ in	QEc9
at _ moment	CNc@
at _ on	?HFc
at _ post	EGm5
at _ request	AQ^<
at _ the	EbG?
at _ three	HMd=
at a	BK7i
at any	@GRV
at any branch	JM>a
at any post	JJm3
at check	VKU?
at check in	VKU?
at checkout	pF;1
at least	@JUQ
at least three	HMd=
at reception	>E^J
at source	e?^,
at source by	bH>A
at the	Z?EV
at the counter	YFP;
at the desk	aB?T
at the end	aMAD
at the moment	CNc@
at the time	FNbB
at your	9?[V
at your request	F?_I
at ¤	N?MS
at ¤ #	N?MS
atelier	A?Dd
atención	9?Bh
atención al	>C9h
atención de	DH@d
atender	?@PZ
atenderá	kE4A
atenderá _ recibo	gF8B
atenderá el	bH=D
atenderá el recibo	bH=D
atentamente	>:?i
att	@E@a
attach	>QH]
attach _ void	FFbA
attach a	FDf<
attach a void	FFbA
attachment	RK^:
attachment _ earning	RK^:
attachment of	RK^:
attachment of earning	RK^:
attend	0BcN
attendiamo	/>dY
attendiamo _ suo	2BdT
attendiamo il	0?_^
attendiamo il suo	2BdT
attendu	Hg0Q
attendu _ #	AECb
attendu le	AECb
attendu le #	AECb
attente	)[c)
attente _ paiement	@4fA
attente de	7aT0
attente de paiement	@4fA
attesa	1<r2
attesa di	DHc=
attestation	DGb?
attestato	FF@b
attiva	^5AU
attiva :	QM:a
attiva _ domiciliazione	HJd;
attiva _ utilizzare	fF=4
attiva dalla	>HcA
attiva la	HJd;
attiva la domiciliazione	HJd;
attiva non	UDO>
attivata	>AaV
attivato	YVK0
attivato _ domiciliazione	fB>3
attivato _ in	AMaH
attivato l'addebito	<KcG
attivato l'addebito in	AMaH
attivato la	fB>3
attivato la domiciliazione	fB>3
attivazione	J<_R
attivazione _ #	3DdJ
attivi	8EZQ
attivi _ domiciliazione	AGcC
attivi l'addebito	@KJZ
attivi la	AGcC
attivi la domiciliazione	AGcC
attivo	a3IF
atto	ED8h
attorney	@BCd
attract	GG8i
attract _ at	LM>a
attract interest	LM>a
attract interest at	LM>a
au # er	aLED
au # février	BFIb
au # janvier	<G9j
au _ automatique	9In/
au _ avant	GIAa
au _ de	?dEH
au _ des	?aL>
au _ er	aLED
au _ février	BFIb
au _ janvier	<G9j
au _ montant	ZE[7
au _ par	j?8D
au _ préautorisé	;DcA
au _ tard	@IGc
au _ votre	XLR@
au bailleur	Y?R>
au bailleur :	?CdA
au cabinet	]AW7
au cabinet votre	IOa@
au capital	?JIb
au capital de	?JIb
au client	FBa=
au comptoir #	cL=C
au delà	;=Eg
au delà de	ILcA
au débit	X@U9
au débit de	eI9E
au débit du	bJ@B
au débit préautorisé	;DcA
au guichet	<BcD
au lieu	TI]?
au lieu de	TI]?
au livreur	]AQ8
au locataire	N@a7
au logement	?FWP
au loyer	D^I@
au loyer de	D^I@
au moin	JK>b
au nouveau	ZE[7
au nouveau montant	ZE[7
au plus	@IGd
au plus tard	@IGc
au prélèvement	OEa'
au prélèvement automatique	9In/
au recouvrement	8Ph/
au recouvrement de	DWZ;
au solde	@b>B
au titre	Tc;<
au titre des	BcB=
au trésorier	=FeA
au verso	6G^V
au zoo	J_@E
aubry	a>>F
auch	),Lj
auch _ die	IEi5
auch _ im	:Gt)
auch bar	AF@a
auch für	GCaB
auch wenn	BJc@
aucun	FjL7
aucun _ attendu	a^69
aucun _ de	gJ=:
aucun _ enregistré	;<i7
aucun _ n'est	@jK1
aucun _ à	g@8=
aucun avoir	CDcA
aucun escompte	IFb=
aucun escompte n'est	IFb=
aucun paiement	e_/7
aucun paiement n'est	U^:@
aucun règlement	_b43
aucun règlement attendu	EaF>
aucun règlement à	g@8=
aucun versement	VZ3S
aucun versement de	gJ=:
aucune	^Q5Q
aucune _ n'est	cW4J
aucune _ à	RC:X
aucune démarche n'est	jG7>
aucune somme	dG=C
aucune somme à	dG=C
auf	)iHR
auf #	B5^R
auf # ¤	E8bJ
auf _ #	Wd8;
auf _ forderung	FUU:
auf _ ist	7UC_
auf _ konto	78Nd
auf _ mahngebühr	J7j:
auf _ rechnung	[>V=
auf _ rückseite	P>ZG
auf _ schreiben	?EBa
auf _ wunsch	EDb?
auf _ zeit	C?I^
auf _ ¤	7aL@
auf antrag	D<aD
auf das	<Z9X
auf dem	Q;QQ
auf dem konto	=ERV
auf den	,_GS
auf der	L3dD
auf der rückseite	P>ZG
auf die	*a^8
auf die forderung	FUU:
auf die mahngebühr	J7j:
auf diesem	?CAb
auf einmal	F@9i
auf es	8WBZ
auf es ist	8WBZ
auf firma	TEY:
auf ihre	56_a
auf ihren	ABdA
auf ihren wunsch	EDb?
auf sie	d?9T
auf unsere	FB>d
auf unserem	@CBd
auf unserem konto	EFCa
auf wunsch	7Fu&
auf zero	:h8:
auf zero ¤	:h8:
aufbewahren	>2cL
aufgehoben	(zS"
aufgehoben die	Kf9C
aufgehoben eine	Ga>G
aufgehoben und	H.q5
aufgerechnet	p663
aufgrund	f@<<
aufnahme	@AFf
aufnahme #	CHJa
aufs	5i:<
aufs haus	<jA6
aufschiebende	<=YP
aufschiebende wirkung	<=YP
auftrag	9OPX
auftrag !	FI>a
auftrag _ ausgeführt	HcA:
auftrag nicht	HcA:
auftrag nicht ausgeführt	HcA:
auftraggeber	8@k9
auftraggeber bitte	ICa?
aug	ZB>K
aug #	ZB>K
aug # :	:MHd
aug _ :	:MHd
august	RG?X
august #	PA0a
august # #	BGJb
august _ #	@FFc
augustu	8PfB
aunque	?=aL
auprè	==VW
auprè _ votre	NI_>
auprè de votre	NI_>
auprè du	FE;b
aus	aMU1
aus _ #	D,l;
aus _ abrechnung	Ca=G
aus _ erlassen	Ie:C
aus _ jahresabrechnung	a>K<
aus _ letzten	FHaE
aus _ nicht	?g@>
aus _ vorjahr	:JeH
aus dem	d6A=
aus dem vorjahr	:JeH
aus der	KS<[
aus der jahresabrechnung	a>K<
aus der letzten	FHaE
aus dieser	aN9=
aus dieser abrechnung	DbA@
aus kulanz	&hU'
aus kulanz erlassen	Ie:C
aus unseren	?C=e
aus vorjahr	R6a"
aus wird	A9ZQ
ausdruck	>m;0
ausfallhonorar	.,u5
ausfallhonorar #	JGa@
ausfallhonorar # ¤	JGa@
ausfallhonorar _ #	;CG]
ausfallhonorar _ ¤	JGa@
ausfallhonorar für	EBe:
ausfertigung	dD;B
ausfüllen	>Gh:
ausfüllen und	@Hh9
ausgebucht	+x>*
ausgebucht _ #	6hT4
ausgebucht _ machen	Bc@<
ausgebucht am	5j38
ausgebucht am #	5j38
ausgebucht und	?i8:
ausgebucht und machen	Bc@<
ausgeführt	GN?c
ausgeführt am	7:>j
ausgefüllt	9Aq/
ausgefüllt _ an	@Jd;
ausgefüllt zurück	@Jd;
ausgefüllt zurück an	@Jd;
ausgeglichen	}7K"
ausgeschlossen	?IWP
ausgestellt	4jZ/
ausgleich	;ae,
auslagen	a1;G
ausreichende	WC@S
ausreichende deckung	WC@S
ausscheiden	=DeA
aussi	>?5n
austritt	<^T:
auswei	<ADh
ausweis	@?aE
auszug	>@W[
auszug aus	AC@c
auszugleichen	3;iS
authorisation	ZCW<
authority	V4)Z
authority :	DMBa
authority : ¤	DMBa
authority _ ¤	DMBa
authoriz	Y;]>
authoriz _ :	PEY9
authoriz _ of	cMF=
authoriz debit	RDc4
authoriz debit :	GG_<
authoriz payment	bKK;
authorize	:Li>
auto	?4Kf
auto #	VF:T
auto # #	aJGB
auto _ :	V=X0
auto _ on	eNF=
auto collect	PDa-
auto collect :	PDa-
auto pay	]<]"
auto pay :	aCK4
auto ¤	=M_H
auto ¤ #	=M_H
autobú	S;YI
automatic	eBEG
automatic _ on	bNF>
automatic payment	^KS4
automatic payment on	bNF>
automatica	I?VN
automatically	X?UB
automatically _ the	cL@A
automatically from	aLBE
automatico	c9X*
automatico :	TC[3
automatico : no	7Ej4
automatico _ #	pH;/
automatico _ carta	eK;H
automatico _ conto	lJ4G
automatico _ no	7Ej4
automatico _ ¤	YM@S
automatico con	MF:a
automatico dalla	fI=9
automatico il	aMDE
automatico il #	aMDE
automatico non	7Hm5
automatico per	8DdG
automatico su	nJ1K
automatico su conto	kK4K
automatique	a=BH
automatique !	>Kd@
automatique : #	MOa>
automatique : non	1BZY
automatique _ #	YMV8
automatique _ non	1BZY
automatique _ pas	eF<B
automatique et	KHa<
automatique ne	eF<B
automatique ne pas	eF<B
automatiquement	dEDG
automatisch	P;SN
automatisch _ ?	FJd8
automatisch afschrijven	;JaK
automatisch betalen ?	FJd8
automatisch bezahlt	aM@D
automatische _ :	>Hf5
automatische _ ?	AOaJ
automatische _ is	6Jn6
automatische incasso :	>Hf5
automatische incasso ?	AOaJ
automatische incasso is	6Jn6
automática	aE;T
automáticamente	uK+:
automáticamente _ su	hM6E
automático	h%c"
automático !	?LaD
automático :	f:AJ
automático : no	I=NY
automático _ #	mG/<
automático _ de	B=dG
automático _ no	I=NY
automático _ su	aBEF
automático _ tarjeta	MEX:
automático _ terminada	aL@I
automático a	U?S6
automático a su	sG0J
automático a tarjeta	KDZ;
automático cbu	aL@I
automático cbu terminada	aL@I
automático con	iL8B
automático con tarjeta	aO>L
automático dado	B=dG
automático dado de	B=dG
automático vto	^L:J
automático vto #	^L:J
automático y	:Gm5
autopay	h*y"
autopay :	8BcB
autopay : not	8FRT
autopay : off	7Fg<
autopay _ #	U?e1
autopay _ begin	GMaB
autopay _ for	eG:?
autopay _ not	c9HM
autopay _ of	hMD8
autopay _ off	&8fJ
autopay _ on	pC52
autopay and	;EbD
autopay do	k<:0
autopay do not	k<:0
autopay is	P6OQ
autopay is off	,:]R
autopay is on	oC63
autopay off	29k7
autopay on	l>N.
autopay payment	dLO8
autopay payment of	hMD8
autopay schedul	nC15
autopay schedul #	eG<<
autopay schedul for	eG:?
autopay will	VL]<
autopay will begin	GMaB
autor	a?Y5
autorisez	DKd>
autorización	d]K"
autorización #	k?D*
autorizado	QG^>
autorizza	;Cm4
autorizza il	DGf=
autorizzata	a9I<
autorizzato	T?eA
autorizzazione	_AC@
autorizzo	CGaB
autorizzo _ banca	CGaB
autorizzo la	CGaB
autorizzo la banca	CGaB
autotutela	?S[C
autotutela respinta	FAb>
autr	4=fS
autr _ :	=Mj6
autr client	FNb>
autr client :	FNb>
autre avis	IF<d
autumn	;<<l
aux _ de	A[V<
aux dépen	G1j0
aux frai	BaR;
aux frai de	BaR;
außerordentlich	@C@a
av	9PGb
available	22Am
available in	DA>d
available to	?8;h
avance	TA[7
avance immédiate	WEU?
avant	<ESZ
avant _ #	,AZZ
avant _ aucun	Gc?@
avant _ date	?Jl;
avant l'échéance	Ja?O
avant la	:FcI
avant la date	DMl6
avant le	9?ZT
avant le #	+A]W
avec _ de	BD6h
avec _ document	E=aG
avec la	CKaD
avec le	X=<]
avec vos	]7Z=
avec vos document	E=aG
avec votre	e@O3
avenu	Ed@9
avenue	Fc>J
aver	aJAA
averci	BI=a
averci scelto	BI=a
avería	F:TX
avesse	@BG_
avesse già	@BG^
avez _ le	LB]7
avez _ réglé	GFaL
avez choisi	OHW?
avez choisi le	THQ?
avez déjà	X?TC
avez déjà réglé	GFaL
avez une	aHJ<
avez vous	:=o1
avis	@@MZ
avis _ :	NMa?
avis _ contravention	>O=a
avis _ cotisation	EZ@S
avis _ est	W>>[
avis _ prélèvement	s@2%
avis _ résiliation	JCa?
avis _ somm	>BPS
avis d'échéance	+JQU
avis de	aS)Z
avis de contravention	>O=a
avis de cotisation	EZ@S
avis de prélèvement	s@2%
avis de résiliation	JCa?
avis des	>BPS
avis des somm	>BPS
avisar	F@_I
aviso	W9aC
aviso _ #	>B9g
aviso _ cobro	<<4j
aviso _ corte	FK@c
aviso _ de	o>/7
aviso _ pago	8?k7
aviso de	=/M_
aviso de cobro	<<4j
aviso de corte	FK@c
aviso de pago	8?k7
aviso previo	n<0:
avoid	?A7k
avoir	ClO"
avoir _ a	<j:@
avoir _ av	Ia@A
avoir _ de	FaB>
avoir _ sur	;gC@
avoir _ ¤	<#wJ
avoir déduit	ICbH
avoir n	@m:7
avoir n a	Kd?B
avoir n av	Ia@A
avoir pour	A=h=
avoir total	0r65
avoir total sur	;gC@
avoir zero	<#wJ
avoir zero ¤	<#wJ
avon	Z:IT
avon _ reçu	ZJL;
avon annulé	a>W<
avon bien	ZJL;
avon bien reçu	ZJL;
avril	Q<8Z
avril #	HC5a
avv	@<Cg
avvenuto	M=^9
avviene _ #	[IT:
avviene in	MKa=
avviso	:aMO
avviso _ #	>CFh
avviso _ e	G@l5
avviso _ in	FcD=
avviso _ pagamento	7.ZR
avviso _ scadenza	>V:S
avviso annulla	KDb?
avviso annulla e	KDb?
avviso annullato	Eh;=
avviso annullato in	FcD=
avviso del	A?Cc
avviso di	1@TV
avviso di pagamento	7.ZR
avviso di scadenza	>V:S
avviso pagopa	[?T6
avviso risultano	T>V9
away	IE:g
ax	mB=3
axle	FADb
axs	EL=d
ayant	?a[A
ayuda	3>ZW
ayuntamiento	fF&Z
ayuntamiento _ el	b@EA
ayuntamiento _ esta	cF>@
ayuntamiento asume	e>D8
ayuntamiento de	U,;h
az	U34_
az #	aA=I
azienda	4ND[
aziendale	U@a4
azul	?EUY
año	AEIa
años	B<9i
aún	.Ar7
aún no	?HcC
b	HJ5j
b #	[C?Q
b :	BG=f
b : #	CG@c
b _ #	H@:h
b _ withheld	KJ[?
b premium	KJ[?
b premium withheld	KJ[?
b v	aZ9;
ba	6@eN
baas	[EK<
baas _ de	[EK<
baas betaalt	[EK<
baas betaalt de	[EK<
back	:?Sb
back _ #	>W<Y
back _ credit	IEaD
back _ your	TFg2
back by	HJCb
back from	ZG]3
back from your	ZG]3
back on	?CDf
back to	=I[N
bacs	p&56
bad	B=;i
badge	JAdA
badge _ désactivé	DKaB
bags	;EAg
bailleur	Vd@0
bailleur :	?CdA
bailleur : #	?CdA
bailleur _ #	?CdA
bailleur et	dK;E
bailleur renonce	?g;:
baja	/iFJ
baja _ #	6w36
baja _ :	D><g
baja _ el	@EJa
baja _ impago	L<bB
baja _ la	;f@E
baja _ última	LGaC
baja comunicada	JBf8
baja de	J_;[
baja el	<aHJ
baja el #	Fg5M
baja en	<fR+
baja en la	?aQ8
baja por	IQW;
baja por impago	L<bB
baja tramitada	@=VX
baja tramitada última	LGaC
bajío	CCAb
bakker	@<Cc
balanc	6AAl
balanc _ #	BMGa
balanc _ for	?JCb
balanc payment	9G?h
balanc payment #	BNIa
balanc payment for	?JCb
balance	N@ZM
balance #	2IgB
balance :	B?@g
balance : ¤	B?@g
balance _ #	"Ba_
balance _ :	_?e"
balance _ after	cLK7
balance _ by	Dd;@
balance _ due	F@Ia
balance _ forward	Q9XD
balance _ low	=Hm3
balance _ nil	hZ,8
balance _ now	BJf;
balance _ on	QKc4
balance _ pay	c7N5
balance _ payable	>@i7
balance _ this	MZ<R
balance _ to	3?n5
balance _ you	hJ@3
balance _ your	@FaP
balance _ zero	T9Da
balance after	5G_O
balance brought	/=eK
balance brought forward	/=eK
balance by	EI9l
balance by #	EK<j
balance clear	Ed@<
balance clear by	Ed@<
balance due	X.[@
balance due #	EOEa
balance due :	+G~"
balance due after	cLK7
balance due ¤	lB2V
balance for	ELBa
balance forgiven	>h79
balance forward	/:q7
balance forward ¤	/:q7
balance in	EH;f
balance is	?CaO
balance is now	BJf;
balance is your	IMb8
balance nil	IJe*
balance now	:]a1
balance now payable	>@j6
balance of	@URQ
balance on	PN;[
balance outstand	r5A#
balance outstand :	gFG*
balance outstand nil	i<5<
balance owing	3=2p
balance remain	X@a8
balance to	d7J8
balance to pay	c7N5
balance too	=Hm3
balance too low	=Hm3
balance ¤	A6Ra
balance ¤ #	"Bda
balance ¤ zero	V:DZ
balie	a9U<
balie _ #	tC*;
ball	FFJa
banca	V<^A
banca _ #	_>8J
banca _ ha	CKh8
banca _ la	eH=>
banca _ non	fJ=C
banca a	SGV;
banca ci	=JbB
banca con	RMR@
banca e	@Kl4
banca il	X;RI
banca il #	Z=8M
banca l'addebito	dL>G
bancair	C?Eb
bancaire	ZAa5
bancaire #	LH_1
bancaire _ #	cKDB
bancaire _ par	CMi4
bancaire le	bKDC
bancaire le #	bKDC
bancaire ou	<J[N
bancaire ou par	CMi4
bancaire à	aKCH
bancaria	o<M:
bancaria #	8Gn3
bancaria :	P>LS
bancaria : no	4EaL
bancaria : non	0FP[
bancaria _ attiva	^L2^
bancaria _ no	4EaL
bancaria _ non	0FP[
bancaria attiva	bL>A
bancaria en	aMD?
bancaria è	VHZ?
bancarie	?=Pa
bancario	_0PH
bancario finanziario	?CAb
banco	a1WA
banco :	a?U9
banco _ #	P4XJ
banco _ :	@H^D
banco _ con	aJJ@
banco _ devolvió	9GZY
banco _ devuelto	9GaQ
banco _ día	cKA?
banco _ el	Fc5A
banco _ enero	^CT;
banco _ este	aF?H
banco _ ha	6>TY
banco _ no	DDn)
banco _ siempre	aDBE
banco a	kJ6=
banco atenderá	_J@I
banco como	fC<B
banco como siempre	aDBE
banco el #	A>XX
banco el día	cKA?
banco en	e@K4
banco ha	9GaQ
banco ha devuelto	9GaQ
banco junto	cLA=
banco junto con	cLA=
banco me	<Dh>
banco no	X7b6
banco nos	2=R^
banco nos ha	6>TY
banco pague	JNa@
bancomat	VA@Z
bancontact	v3?6
bancontact _ #	s@B.
band	=;Jg
band d	CBGd
banda	[:V5
bank	Q<ZR
bank #	a@6H
bank # #	ZB<L
bank :	CDbH
bank _ #	N:^H
bank _ :	@N?a
bank _ before	JJ@a
bank _ build	?Mi@
bank _ customer	iA:8
bank _ de	T@GQ
bank _ die	HMc=
bank _ do	f=B<
bank _ einbehalten	a@I6
bank _ on	iMA7
bank _ or	FK:a
bank _ pay	]NJ?
bank _ please	@KJ]
bank _ scannen	CH9f
bank _ to	:HTa
bank _ within	GLj7
bank _ ¤	HOd>
bank a ¤	HOd>
bank account	VLX?
bank account on	bNK<
bank and	HNb?
bank app	BG8g
bank app scannen	CH9f
bank detail	@BJa
bank die	BN@a
bank draft	k6V.
bank draft customer	iA:8
bank draft do	f=B<
bank gelieve	KN]@
bank gestorneerd	?KeD
bank hat	GMc=
bank hat die	GMc=
bank heeft	7Bm5
bank nicht	:Ci=
bank on or	KM8[
bank op	SH^@
bank op #	SH^@
bank or	ANcH
bank or build	ANcH
bank refus	<I_I
bank sent	BL;f
bank tell	EJcG
bank tell us	EJcG
bank teruggeboekt	>LgB
bank to	ANcD
bank transfer #	SH1X
bank transfer :	?O@b
bank transfer to	BNBc
bank transfer within	GLj7
bank turn	WIf2
bank voert	fD=9
bank voert de	dE?:
bank will	DI?f
bank will pay	bNAB
bank zurückgegeben	=JdD
bank zurückgewiesen	:LfI
bankeinzug	}+b"
bankeinzug #	aET6
bankeinzug :	8Be>
bankeinzug : nein	:Cb@
bankeinzug _ #	i>@6
bankeinzug _ nein	:Cb@
bankeinzug _ sie	FIb?
bankeinzug _ wir	IMb=
banker	aJR@
banker _ ¤	WKY?
banker for	aJR@
banker for ¤	WKY?
banker's	aHO9
banker's order	aHO9
bankgebühr	G?SV
bankomat	kN<N
bankspesen	JDb;
bankverbindung	<9TZ
banque	O@VL
banque _ #	PA@[
banque _ le	THX:
banque _ versera	cJ@A
banque le	:GDc
banque le #	:GDc
banque nous	YBY4
banque nous versera	cJ@A
baobab	E@Fa
bar	j9J9
bar _ #	oCO,
bar _ am	qKD.
bar _ danke	TFV@
bar _ mit	BL@a
bar bezahlt	lEM"
bar bezahlt #	WHS:
bar bezahlt am	qKD.
bar erhalten	cFF9
bar oder	BL@a
bar oder mit	BL@a
barn	?@@e
barra	?EST
barzahlung	>EI]
base	/V:Z
base all'isee	>f8=
base imponible	D?Eb
basislastschrift	m@:4
basislastschrift _ #	eGC:
basislastschrift fälligkeit	aIG@
basislastschrift fälligkeit #	aIG@
basislastschrift mandat	aFD>
basisschool	==@h
basisschool de	==@h
basisverzeker	==Cc
basso	7:fE
basta	G8SY
battery	@DEc
bau	[CT<
bay	I4aW
baz	B>Aa
baño	?V?V
be #	CB?h
be # #	=E@l
be _ #	MB5e
be _ :	iI9=
be _ at	2IS]
be _ automatically	J>^1
be _ before	;LVT
be _ by	XG;^
be _ debit	]NW>
be _ first	JMa>
be _ for	.PZY
be _ from	ZHY>
be _ if	FJaD
be _ in	X6/d
be _ off	OD@a
be _ on	kFH;
be _ our	DIDa
be _ please	JL^@
be _ the	LJAa
be _ this	EaE<
be _ through	]LU?
be added	DF6f
be added to	aN=N
be cancell	DCk=
be cancell if	NLm3
be charg	o^H+
be charg for	D_[5
be charg on	iN@:
be charg to	aNEA
be claim	fJS8
be clos	>Gg>
be collect	aEW5
be collect by	dM:J
be collect from	?G^K
be collect on	fNQ8
be collect through	ZN[<
be credit	?J^M
be credit to	?J^M
be debit	zF2.
be debit :	dL??
be debit on	cNK<
be deduct	aJQ<
be deduct from	aJQ<
be disconnect	HMCa
be draft	oG=4
be draft from	aMBC
be draft on	fMG;
be in	@IEf
be oblig	KNCa
be paid	6GjI
be paid before	GNaA
be paid by	QG:f
be paid first	JMa>
be paid in	;JDg
be paid on	5M[^
be put	NK@_
be sent	7=Eg
be settl	:IbF
be settl by	GMe<
be taken	JWb6
be taken on	mI1:
be used	EFg9
be used for	EEf:
be waiv	DDb@
be withdrawn	aKM9
beachten	AY<Q
beanstandungen	C>p/
beat	8>6m
beatriz	B8<i
beca	Z1b0
beca _ #	Y8f.
beca _ :	cJD;
beca _ comedor	OEX9
beca de	OEX9
beca de comedor	OEX9
beca denegada	?Db>
beca no	ILi8
because	79Gf
bed :	YG]5
bed _ #	6Jh;
bedankt	b2a*
bedankt !	>Av#
bedankt _ de	BEBc
bedankt _ je	AH>b
bedankt _ uw	U>RL
bedankt voor	M9Ia
bedankt voor de	BEBc
bedankt voor uw	U>RL
bedenktijd	:fY,
bedenktijd opgezegd	F[L>
bedrag	EBk@
bedrag #	CFEa
bedrag _ #	41aY
bedrag _ afschrijven	HHaA
bedrag _ automatisch	cM>M
bedrag _ de	=NcI
bedrag _ nog	FDb=
bedrag _ nu	@Cc?
bedrag _ onder	@Ak=
bedrag _ ontvangen	dJ2N
bedrag _ op	cI;J
bedrag _ open	<FUP
bedrag _ overmaken	BMbB
bedrag _ te	aK<K
bedrag _ u	NAa8
bedrag _ uw	DHe=
bedrag _ van	cDEH
bedrag _ verschuldigd	@?l2
bedrag _ via	OJa?
bedrag _ ¤	,>o;
bedrag af	lI78
bedrag automatisch afgeschreven	ANaI
bedrag er	7HcF
bedrag graag	2HgG
bedrag in	^L=R
bedrag is	a:TA
bedrag is nu	@Cc?
bedrag niet afschrijven	HHaA
bedrag nog	ENAa
bedrag over	8=De
bedrag rond	;LaZ
bedrag rond de	=NcI
bedrag staat	6@m3
bedrag staat nog	FDb=
bedrag te	<?O^
bedrag van	3VYQ
bedrag van uw	=Kg>
bedrag van ¤	>BR]
bedrag vóór	?KaK
bedrag vóór #	?KaK
bedrag wordt	aIIB
bedrag wordt automatisch	cM>M
bedrag wordt niet	BIaA
bedrag wordt van	aM?K
bedrag zelf	?KaI
bedrag zelf overmaken	BMbB
bedrag ¤	a/KG
bedrag ¤ #	92aI
bedragen	0dJF
been _ ;	U>a:
been _ against	aDCJ
been _ and	aaA:
been _ by	M_P<
been _ for	?7Z_
been _ from	i<P,
been _ in	8ZJa
been _ off	/aRE
been _ please	EPg2
been _ the	<TcC
been _ this	JGb=
been _ to	k38M
been _ with	CNaD
been accept	Da@N
been added	]GJ<
been approv	<>?i
been cancell	<aX6
been charg	^YT'
been charg to	bIE>
been credit	;aZ>
been credit in	>_GN
been debit	cI@@
been deduct	QEa6
been deduct from	QEa6
been in	cJEA
been invoic	bGA=
been paid	P:HX
been paid and	bC<D
been paid in	EGBa
been paid please	QHf6
been receiv	H9]P
been replac by	CU]=
been set	aDCJ
been set against	aDCJ
been settl	a>R>
been settl ;	X?YF
been supersed	Ca@F
been supersed by	Ca@F
been taken	SRZ2
been taken from	aCCJ
been taken off	8Vc5
been waiv	Ka?7
bees	CBDa
before	:KIb
before #	=YUJ
before # #	@E?o
before # april	FcB<
before # february	RG>X
before # january	FZ9W
before # march	8Jm3
before _ #	OF<a
before _ april	FcB<
before _ february	RG>X
before _ first	HNa?
before _ invoice	8Sb6
before _ is	KOa@
before _ january	FZ9W
before _ march	8Jm3
before dispatch	Lb@B
before the first	HNa?
before then	GE>b
before you	@E@d
befreiender	IIa@
befreiender wirkung	IIa@
befreit	>a^<
befreit _ von	FEb>
befreit nicht	FEb>
befreit nicht von	FEb>
befreiung	;Vf+
befreiung _ der	@^P<
befreiung _ rundfunkbeitrag	FCh6
befreiung von	@^P<
befreiung von der	@^P<
beförderungsentgelt	?cT;
begin	5AHh
begin #	>EHf
beginn	N<C^
begint	>C8j
begleichen	L?VO
begleichen _ #	JNAa
begleichen _ direkt	]EU,
begleichen bis	INAb
begleichen bis #	JNAa
begleichen sie	@HaF
begleicht	eH;L
beglichen	aa93
beglichen _ #	>gN)
beglichen _ überweisen	bEA=
beglichen am	@g2/
beglichen am #	@g2/
beglichen bitte	dE?=
beglichen bitte überweisen	bEA=
begrot	5_W7
begrot _ #	@6e?
begunstigde	?DHa
behalf	HFc;
behalve	5EiE
behandel	>8Sa
behandel _ bij	[JO?
behandel niet	@Cf8
behandlung	=3Ml
behandlung _ #	=FCf
behandlung am	?KJa
behandlung wurde	PD[@
behandlungskosten	/BQa
beheer	W=ML
beheerder	Z=?K
behind	J?5h
bei	/:pO
bei _ #	EFa@
bei _ abholung	]FT:
bei _ am	7DdP
bei _ antragstellung	cF<B
bei _ bank	YM?Y
bei _ berechnen	DJ?a
bei _ bis	FL7j
bei _ buchung	a=S:
bei _ durch	bDQ1
bei _ innerhalb	MNf9
bei _ ist	?@l/
bei _ mit	[KN7
bei _ nicht	1GiB
bei _ stet	KJaA
bei _ zahlung	EM;d
bei _ überweisung	HM<c
bei abholung	L?j/
bei allen	OD<]
bei anmietung	]CO<
bei bankeinzug	GHe6
bei den	Y]A;
bei der abholung	]FT:
bei der antragstellung	cF<B
bei der buchung	a=S:
bei der überweisung	IM>a
bei entlassung	XIR<
bei erteiltem	;JH^
bei ihrer	_?QF
bei lieferung	aE8F
bei lieferung am	CL>c
bei mir	BL;d
bei rückfragen	IE>a
bei teilnahme	@MaI
bei teilnahme am	@MaI
bei uns	N2QU
bei uns ist	@Ah5
bei verspäteter	CE;d
bei zahlung	;IYN
bei zahlung bis	MN>b
bei zahlungsverzug	?D?e
bei zahlungsverzug berechnen	DJ?a
bei überweisung	FHm6
beihilfe	7<p2
beihilfestelle	NaO5
beiliegend	b=2a
beiliegendem	9>;k
beiliegender	6>]N
beim	a<PA
beim zusteller	T@a1
being	Q@1c
beitrag	LW6]
beitrag #	3N_J
beitrag :	AI=e
beitrag _ #	LR1d
beitrag _ bis	LKaD
beitrag _ dem	@LI_
beitrag _ ist	D<YM
beitrag _ nicht	?ZZ4
beitrag _ sie	]D;]
beitrag _ von	i@>4
beitrag _ wir	M?YM
beitrag für	TR7W
beitrag von	DC8i
beitrag von #	TD<a
beitrag von dem	@LI_
beitrag wird	aZ9:
beitrag wird von	dDAD
beitragsbescheid	74n2
beitragseinzug	Z>:[
beitragsforderung	=i7:
beitragsfrei	+~/"
beitragsnummer	4><l
beitragsrechnung	-J]D
beitragsrechnung _ #	CY9S
beitragsrechnung vom	CY9S
beitragsrechnung vom #	CY9S
beitragsrechnung zur	C>8g
beitragsrückerstattung	J?c3
beitragsrückerstattung _ es	TGS?
beitragsrückerstattung verrechnet	TGS?
beitragsrückerstattung verrechnet es	TGS?
beitragssatz	<?8j
beiträge	F3]O
beiträge sind	dBV-
bekannte	<BS[
bekannte konto	=DTY
bekannten _ abbuchen	@LI_
bekannten konto abbuchen	@LI_
bekommen	g@0B
bel	97<k
bel ons	>BCb
belast	z/-1
belast met	YM=V
belast op	JK4h
belasten	~B%.
belasten _ kreditkarte	aJEA
belasten ihre	aJEA
belasten ihre kreditkarte	aJEA
belasten wir	bJAE
belastet	~4<"
belastet _ #	p>.6
belastet am	j=0=
belastet am #	j=0=
belastet werden	BJaA
belastingaangifte	9i6?
belastingdienst	4PQW
belastingen #	GAEc
belastingkantoor	B>@g
belastung	n7a(
belastung _ #	bF7B
belastung _ bitte	=Dk4
belastung _ konto	aLAA
belastung _ lsv	_I@F
belastung ihre	cJ@?
belastung ihre konto	aLAA
belastung per	cE7A
belastung per #	bF7B
belastungsdatum	aDF;
belastungsermächtigung	<Dq-
beleg	/jDA
beleg _ #	=fA<
beleg _ den	ICa?
beleg _ ihre	@@UV
beleg für	>;aL
beleg für den	ICa?
beleg für ihre	@@UV
beleg gs	>bC@
beleg gs #	>bC@
belegart	5o82
belegart :	5o82
belege	IE=d
belege können	JG?a
belkosten	ZIR5
bell	=:<l
bellen	6C4n
bellinzona	;FGe
belmarez	YIQ>
belmonte	>G@b
below	=6lE
below _ #	>L?d
below _ return	JNa@
below and return	JNa@
below are	[GX>
below was	=KcC
ben	?<>e
benali	@ABd
beneficio	]DQ;
benefit	Q5^H
benefit _ straight	aKC?
benefit _ ¤	YMa6
beni	eL]8
bent	TMX:
bent _ niet	dV<0
bent _ ¤	:a8b
bent met	6Eh?
bent ons	]S5H
bent ons niet	dV<0
bent ons ¤	<F@e
bent u	><Ja
bequem	3CW^
bequem per	:H<f
bequem von	;Ii3
bequeme	DGa>
bequeme _ !	DGa>
bequeme lastschriftverfahren	DGa>
bequeme lastschriftverfahren !	DGa>
bequemer	6Bh<
berechnen	71T]
berechnen _ #	@?TT
berechnen _ ihnen	EAaD
berechnen wir	94XX
berechnen wir #	@?TT
berechnen wir ihnen	EAaD
berechnet	/^V@
berechnet _ zurückgenommen	F^C?
berechnung	Ca:G
berechtigt	D;g=
bereikbaar	HE5l
bereikbaar _ werkdagen	JJ<e
bereikbaar op	JJ<e
bereikbaar op werkdagen	JJ<e
bereit	d1i(
bereit _ :	TDX9
bereit _ abschläge	8Eu-
bereit _ haben	D=j;
bereit _ zero	4AjA
bereit abgezogen	6:jD
bereit beglichen	aAI@
bereit bezahlt	wD04
bereit getilgt	7?8j
bereit gezahlt	3=o:
bereit gezahlt zero	4AjA
bereit gezahlte	9Dr/
bereit gezahlte abschläge	BGj6
bereit im	BQY9
berekend	>a]+
bergsig	BCHa
bericht	:95l
berichtigte	@URH
bernasconi	98Fc
beroep	:CZS
beroep gegrond	FZU9
berth	5<9q
berufsgenossenschaft	^>O=
berücksichtigt	CGb?
berücksichtigt werden	IKg7
bescheid	)[MV
bescheid _ #	=SVI
bescheid _ aufgehoben	Gj79
bescheid _ den	H:d@
bescheid ersetzt	H:d@
bescheid ersetzt den	H:d@
bescheid gilt	I?WO
bescheid ist	B^8R
bescheid vom	<RVJ
bescheid vom #	=TWE
bescheid wird	IUY8
bescheid über	6[=a
beschikk	6YSH
beschlossen	BCAa
beschouwen	DbF9
besprochen	eA6J
best	8=;j
bestattungskosten	[IO=
beste	C6/t
bestehen	W1i*
besteht	?Rd/
besteht _ mehr	Ga@B
besteht nicht	Ga@B
besteht nicht mehr	Ga@B
besteht weiter	E;h;
bestell	Bi1U
bestell !	8C0m
bestell is	aa9D
bestellung	:Nf8
besten	UC9a
bestimmt	WT:O
bestuur	4HaM
bestuur _ je	DUZ5
bestuur scheldt	Bf<9
bestuurder	[CM=
bestuurder betaalt	aCO4
bestätigt	IEi5
besuch	:b>K
betaal	"Fv@
betaal _ deze	H?bB
betaal _ gemakkelijk	@MaF
betaal _ via	:Fh9
betaal alleen	BEaC
betaal dan	JKaD
betaal deze	@[T=
betaal je	;IaN
betaal met	;@u,
betaal voortaan	>MbF
betaal voortaan gemakkelijk	@MaF
betaald	Y5a?
betaald #	VGS5
betaald # van	IIa;
betaald :	XFR/
betaald : ¤	XFR/
betaald ? dan	LGaI
betaald _ #	XG8b
betaald _ creditcard	bO?H
betaald _ dan	LGaI
betaald _ het	[GL=
betaald _ ideal	kH6>
betaald _ je	eN8B
betaald _ kunt	DEcB
betaald _ pin	aHD@
betaald _ van	IIa;
betaald _ voor	OI[9
betaald _ zero	0EpG
betaald _ ¤	XFR/
betaald dan	DEaG
betaald dan kunt	DEcB
betaald de	FJb:
betaald door	cH@=
betaald heeft	<FVW
betaald met	kH6=
betaald met creditcard	bO?H
betaald met ideal	cI>C
betaald op	/Cea
betaald per	aJGC
betaald per pin	aJGC
betaald via	iL9B
betaald via ideal	fM<E
betaald zijn	>KU[
betaald ¤ zero	0EpG
betaaldatum	2BBg
betaaldatum _ #	<M@f
betaalde	EAm*
betaalde _ #	:F_G
betaalde _ :	PG^-
betaalde voorschotten	MD]9
betaalmethode	]CP8
betaalmethode :	]CP8
betaalt	e=R@
betaalt _ #	FFi5
betaalt _ al	GOaB
betaalt _ automatische	eN<G
betaalt _ bij	NIX:
betaalt _ cursu	[EK<
betaalt _ de	HHt%
betaalt _ dus	=IdB
betaalt _ een	>KG]
betaalt _ garage	SHW<
betaalt _ het	:Ip.
betaalt _ niet	BG<d
betaalt _ reken	bCA@
betaalt _ via	3Mp=
betaalt _ zelf	CMaC
betaalt _ ¤	:IFa
betaalt de	a=a#
betaalt de cursu	[EK<
betaalt de garage	SHW<
betaalt deze	o99:
betaalt deze reken	bCA@
betaalt eerst	FMe:
betaalt het	ELb>
betaalt niet	hG=6
betaalt niet via	6Ml>
betaalt nog	GJf9
betaalt nog ¤	IL_@
betaalt ons	mB>2
betaalt u	.FXa
betaalt u al	GOaB
betaalt u de	LLj2
betaalt u het	@Km6
betaalt u niet	BF;d
betaalt uw	ZO[7
betaalt via	mM5@
betaalt via automatische	eN<G
betaalt zelf	6F[S
betaalt ¤	BLf=
betaalt ¤ #	4Lm=
betaaltermijn	=I;h
betaalverzoek	>Za*
betaalwijze	a=LJ
betaalwijze :	aAV@
betaalwijze : automatische	nN4B
betaalwijze : incasso	oL32
betaalwijze : machtig	iI9;
betaalwijze : overschrijv	/AXS
betaalwijze : zelf	CKaD
betaalwijze _ automatische	nN4B
betaalwijze _ incasso	oL32
betaalwijze _ machtig	iI9;
betaalwijze _ overschrijv	/AXS
betaalwijze _ zelf	CKaD
betal	O=NW
betal : ¤	-Mt7
betal _ #	d=K<
betal _ :	lBG"
betal _ de	;=fI
betal _ deze	a4ML
betal _ domiciliër	aMBA
betal _ hartelijk	RMR?
betal _ incasso	eJF3
betal _ niet	@KdC
betal _ wij	5HRW
betal _ ¤	;Fm.
betal afgebroken	=Ec?
betal brengen	FK2k
betal brengen wij	FK2k
betal graag	@HcG
betal het	AJ@a
betal in	AJg9
betal is	82=l
betal nog	AKbD
betal nog niet	AKbD
betal ontvangen hartelijk	RMR?
betal op	SJ9b
betal rekenen	FKe=
betal rekenen wij	FKe=
betal uit	bE<N
betal van	Y3Z;
betal van #	aEK7
betal van de	HKb>
betal van deze	Q6QT
betal van ¤	SHT:
betal via	aMBA
betal via domiciliër	aMBA
betal voor	aGJ=
betal ¤	oK-E
betala	>D?d
betalen :	9BWP
betalen : ¤	4DWQ
betalen ?	6CfD
betalen ? regel	HKb=
betalen ? vul	CKd9
betalen _ #	""xG
betalen _ het	EIi3
betalen _ op	@CGa
betalen _ patiënt	aER4
betalen _ regel	HKb=
betalen _ u	?GOY
betalen _ uw	>Gm0
betalen _ vul	CKd9
betalen _ zero	og"0
betalen _ ¤	4AaM
betalen als	@Gk3
betalen bij	?@s,
betalen domiciliër	g><@
betalen door patiënt	aER4
betalen in	AL?c
betalen kan	@IDb
betalen tegen	;G;g
betalen vóór	EF7m
betalen vóór #	HI@d
betalen zero	a_08
betalen ¤	T]J7
betalen ¤ #	""|>
betalen ¤ zero	og"0
betalingen	<;cH
betalingsachterstand	@8ZS
betalingsfrist	?I?c
betalingsfrist :	?I?c
betalingsfrist : #	?I?c
betalingsfrist _ #	?I?c
betalingskenmerk	;@SW
betalingsregel	4>l:
betalingstermijn	FL>a
betalingsverplicht	IHf:
betalingsverplicht _ op	IHf:
betalingsverplicht niet	IHf:
betalingsverplicht niet op	IHf:
betekent	B=TV
betekent _ dat	A>WQ
betekent niet	A>WQ
betekent niet dat	A>WQ
betrachten	<^IN
betrachten _ dies	C8]N
betrachten _ diese	KJd?
betrachten _ unsere	He;>
betrachten sie	?[NK
betrachten sie dies	C8]N
betrachten sie diese	KJd?
betrachten sie unsere	He;>
betrag	a8NO
betrag #	4;Id
betrag # ¤	>HNW
betrag :	+;dT
betrag : #	(AlA
betrag _ #	<MTT
betrag _ ab	kK4<
betrag _ abgebucht	hH<A
betrag _ bei	X=Y7
betrag _ den	XKY>
betrag _ eingezogen	bJ@>
betrag _ erhalten	U>KM
betrag _ in	NC[9
betrag _ liegt	JMt,
betrag _ mit	pE06
betrag _ nicht	5_YG
betrag _ offen	;Gi9
betrag _ per	bJC<
betrag _ sie	^J?S
betrag _ von	^GK>
betrag _ wir	K[8S
betrag _ zum	SJ5g
betrag _ ¤	j?6K
betrag abgebucht	ALb>
betrag bei	ACf=
betrag bereit	jH5<
betrag bis	@BKa
betrag bis zum	FL7j
betrag bitte	7ETa
betrag dankend	^=EH
betrag dankend erhalten	U>KM
betrag dankend in	aK??
betrag eur	;72k
betrag haben	S^<<
betrag haben wir	E_C@
betrag in	eH@<
betrag in den	XKY>
betrag ist	=eEJ
betrag ist nicht	Cj5=
betrag nach	BIh;
betrag nicht	9aMH
betrag von	WX8T
betrag von #	YY4V
betrag weiterhin	CHaB
betrag weiterhin offen	CHaB
betrag wird	X6X4
betrag wird abgebucht	hH<A
betrag wird mit	aM@I
betrag wurde	jB3E
betrag zahlen	DBaD
betrag zero	pB21
betrag zero ¤	pB21
betrag zu	_G=R
betrag zum	QNV@
betrag zwischenzeitlich	KDcD
betreff	?D=a
betreff :	?D=a
betreft	>=9l
betreft :	@E;f
betreibung	=ZLN
betriebskosten	<@XY
betriebskostenabrechnung	=E_W
beträgt	H8Ce
beträgt #	E=Ia
beträgt _ ¤	P>KX
between	>BCf
between #	AHIa
between _ and	BILa
beugel	a^E+
beugel _ sem	aDV>
beugel van	aDV>
beugel van sem	aDV>
bewaar	80X]
bewaar _ deel	J>aA
bewaar _ gedeelte	F;d>
bewaar dit	C5k8
bewaar dit deel	J>aA
bewaar dit gedeelte	F;d>
bewaren	=6k3
bewindvoerder	f@@;
bewindvoerder _ deze	aECD
bewindvoerder betaalt	aECD
bewindvoerder betaalt deze	aECD
bez	f@B9
bez #	f@B9
bez # bar	f@B9
bez _ bar	f@B9
bezahlen	5U_H
bezahlen sie	CKeA
bezahlt	a5=N
bezahlt #	kEJ4
bezahlt # :	;O=g
bezahlt # ¤	WHS:
bezahlt : #	RMa;
bezahlt _ :	;O=g
bezahlt _ direkt	aEBJ
bezahlt _ freuen	aI@D
bezahlt am	@A,e
bezahlt am #	@A,e
bezahlt haben	=Cp5
bezahlt mit	pK9-
bezahlt sind	?C[P
bezahlt wir	aI@D
bezahlt wir freuen	aI@D
bezahlt über	gHG7
bezahlte	>Hl2
bezahlung	M9aH
bezahlung _ eigentum	@CTQ
bezahlung bei	CIg>
bezahlung unser	@CTQ
bezahlung unser eigentum	@CTQ
bezeichnung	@ABc
bezirk	X9W<
bezirksschornsteinfeger	D=?d
bezorgd	FLBb
bezorger	b9])
bezwaar	3cY1
bezwaar _ betekent	A>WQ
bezwaar _ de	=Ne:
bezwaar _ geeft	HDa?
bezwaar _ moet	KKa:
bezwaar maakt	IFe6
bezwaar maakt moet	KKa:
bezwaar maken	>:XV
bezwaar maken betekent	A>WQ
bezwaar maken geeft	HDa?
bezwaar ongegrond	H;i7
bezwaar schort	C?KZ
bezwaar schort de	C?KZ
bezwaar tegen	IIi3
bezwaar tegen de	IIi3
bezwaarschrift	GEl0
bezwaarschrift _ de	GEl0
beëindig	G=f<
beëindig _ betalingsachterstand	G=f<
beëindig wegen	G=f<
beëindig wegen betalingsachterstand	G=f<
beëindigd	F;Na
beëindigen	JEaD
bg	[CT<
bg bau	[CT<
bic	;=?i
bici	>B8j
bieden	ZGQ>
bieden we	ZGQ>
bien	Z52i
bien _ votre	iG:5
bien _ vous	DBBa
bien reçu	ZJL;
bien reçu votre	ZJL;
bien à	DBBa
bien à vous	DBBa
big	D@@a
biglietto	_c5=
bij _ #	8_4R
bij _ betal	5E3p
bij _ betalen	a,HQ
bij _ binnen	O;b<
bij _ boeken	aBM4
bij _ brief	=ABb
bij _ gemeente	BKaF
bij _ in	<]ZB
bij _ incasso	>Nf<
bij _ late	@FJ[
bij _ ophalen	OF[8
bij _ per	?EVV
bij _ uw	:;aI
bij _ van	8c9J
bij _ verzekeraar	VJS:
bij _ zorgverzekeraar	Z;KM
bij aflever	^?O6
bij automatische	>Nf<
bij automatische incasso	>Nf<
bij betal	=GTW
bij de	U(RQ
bij deze	=ABb
bij deze brief	=ABb
bij factuur	Gf=8
bij factuur #	Gf=8
bij het boeken	aBM4
bij het ophalen	OF[8
bij lever	_I4L
bij met	b3Q,
bij met betalen	b3Q,
bij niet	=3:i
bij ons	W7=b
bij opname	@Ff8
bij te	>;Fb
bij te betalen	E<>e
bij te late	@FJ[
bij u	:XK]
bij u in	@^ET
bij uw	V.ZD
bij uw betal	;G8i
bij uw verzekeraar	VJQ=
bij uw zorgverzekeraar	Z;KM
bijbetal	gB?:
bijbetal _ ¤	eDA<
bijbetal van	eDA<
bijbetal van ¤	eDA<
bijbetalen	aBO.
bijbetalen :	EDb:
bijbetalen : ¤	EDb:
bijbetalen _ ¤	EDb:
bijdrage	I,WV
bijdrage _ dit	XBT7
bijdrage _ ingehouden	aM@L
bijdrage voor	SA_*
bijdrage voor dit	XBT7
bijdrage wlz	_K?H
bijgevoegd	V9a6
bildung	dFB;
bildung _ teilhabe	dFB;
bildung und	dFB;
bildung und teilhabe	dFB;
bill #	<CCa
bill :	a9NG
bill : ¤	]I@U
bill _ #	"b=X
bill _ :	1A>n
bill _ a	>AZR
bill _ and	RSZ3
bill _ at	J@^H
bill _ been	aY7>
bill _ for	Bg9J
bill _ from	2cGU
bill _ full	aCCC
bill _ hold	E@f9
bill _ insurance	L<ZP
bill _ issu	Gc@<
bill _ it	CJd<
bill _ medicare	aGAA
bill _ on	HSa>
bill _ our	DHh9
bill _ paid	^=L@
bill _ pay	I?g@
bill _ the	>WYG
bill _ this	a7]+
bill _ to	8VUM
bill _ twice	DaC>
bill _ visa	KI_=
bill _ you	6Lp4
bill _ zero	<aI:
bill as	GLe:
bill but	=?h9
bill come	=JaI
bill date	+8<s
bill date #	AFLd
bill date :	:KGk
bill for	ac/A
bill for #	@=Fg
bill for the	9_DK
bill for this	h@=6
bill has	Qd:N
bill has been	Uf6?
bill in	f:O5
bill in full	aCCC
bill medicare	[AM>
bill medicare and	WAO?
bill no	_M2S
bill no #	?^:K
bill number	>L=a
bill number #	EP?[
bill of	?K@e
bill on	=>iE
bill on hold	E@f9
bill paid	<Nf>
bill patient	:Ce;
bill pay	EGb=
bill payment	=FTa
bill period	DEEa
bill please	TRN:
bill please pay	JFfA
bill replac	G>h=
bill replac the	K@bC
bill the	UXW<
bill to	x*:4
bill to :	>FGa
bill to medicare	aGAA
bill until	CLaB
bill was	UQQ<
bill was paid	Z=QA
bill withdrawn	0eZ#
bill you	@b6S
bill you twice	DaC>
bill your	T8c0
bill your insurance	X=]2
bill zero	IKa@
bill ¤	;aJM
bill ¤ zero	<aI:
bill's	>EI]
biller	8DEj
biller #	@FGc
billete	[l12
bimestre	H9Md
bin	6Q>d
bin clean	VKa9
binnen #	B?[P
binnen # uur	B?_D
binnen # weken	LN?a
binnen _ bedenktijd	GaAG
binnen _ maanden	FH9f
binnen _ tagen	DBf=
binnen _ uur	B?_D
binnen _ weken	FG?e
binnen _ werkdagen	AFAa
binnen _ wochen	MO>c
binnen de	:YPN
binnen de bedenktijd	GaAG
binnen drie	GJ=c
binnen en	aD:V
binnen is	:EfG
binnen vierzehn	IEh8
binnen vierzehn tagen	IEh8
bins	@??h
biotonne	<9:h
bird	D@Ab
bis	?8Fl
bis # auf	IKBa
bis # eur	A<f=
bis # gewähren	NN>b
bis # mit	JN@a
bis # märz	FKh6
bis # ohne	KM>b
bis # zu	FCd@
bis _ #	7=Pb
bis _ auf	IKBa
bis _ ende	:DaJ
bis _ eur	A<f=
bis _ gewähren	NN>b
bis _ januar	MM@_
bis _ mit	JN@a
bis _ märz	FKh6
bis _ nicht	FE<e
bis _ ohne	KM>b
bis _ pay	EL6j
bis _ vollständigen	@CTQ
bis _ zahlung	LMi5
bis _ zu	FCd@
bis ende januar	MM@_
bis ends	JJCa
bis ends #	JJCa
bis freitag #	MN?a
bis längsten	FLAb
bis pay	?K3p
bis pay #	AK6m
bis spätesten	JI8f
bis spätesten #	MO<e
bis zum	3?SZ
bis zum #	8@VU
bis zum ende	:DaJ
bis zum pay	KM:e
bis zur	@BWO
bis zur vollständigen	@CTQ
biscuit	5@=m
bise	B>Bc
bisher	%7Ub
bisher nicht	BHe6
bisherig	5=kA
bisogno	dK<F
bit	TD;]
bite	9D?l
bite _ :	?HDd
bitte	:S^K
bitte _ #	<=P[
bitte _ an	HF?a
bitte _ angeben	F<;f
bitte _ anpassen	=Gi7
bitte _ betrag	CCbC
bitte _ bezahlen	A_Y8
bitte _ die	GLk3
bitte _ einzahlen	]@QA
bitte _ gegenstandslo	E9UT
bitte _ ihre	F?aD
bitte _ kopie	JEf8
bitte _ qr	=If<
bitte _ selbst	ENk:
bitte _ uns	IMa@
bitte _ wir	@Fc@
bitte _ zum	=GH_
bitte _ überweisen	p@<;
bitte _ überweisung	A<l;
bitte abtrennen	ICa=
bitte abtrennen und	ICa=
bitte als gegenstandslo	E9UT
bitte an	EKh<
bitte an die	GLk3
bitte ausgefüllt	ADh9
bitte bar	6GgD
bitte betrachten	Kc>B
bitte betrachten sie	Kc>B
bitte bis	?GL]
bitte bis zum	?KJ]
bitte die	9>]M
bitte diesen	CCbC
bitte diesen betrag	CCbC
bitte eine	JEf8
bitte eine kopie	JEf8
bitte für	F?aD
bitte für ihre	F?aD
bitte in	5Cn2
bitte mit	<FMZ
bitte nicht	r['3
bitte nicht bezahlen	Lb9>
bitte nicht einzahlen	aCBI
bitte nicht überweisen	q?8<
bitte noch	BLk<
bitte noch selbst	GOcC
bitte nur	F;eA
bitte selber	DFb>
bitte selbst	=KOY
bitte sorgen	bA:L
bitte sorgen sie	bA:L
bitte stet	GE>c
bitte stet angeben	GE>c
bitte vernichten	;gD1
bitte vernichten sie	Gb=A
bitte wegwerfen	D_N7
bitte zahlen	>XFX
bitte zahlen sie	>XFX
bitte überweisen wir	@Fc@
bitten	4DSY
bitten sie	IM?a
bitten um	GL?a
bizum	[4b=
bizum _ #	W?9U
bizum _ completado	??h6
bizum _ este	GMl2
bizum _ me	JGj4
bizum de	GHf:
bizum el	kJE3
bizum el #	kJE3
bizum gracia	aME?
bizum no	><s(
bizum no completado	??h6
bizum no me	JGj4
bizum recibido	sD5*
black	CAEb
blad	<?Dj
blatt	9[@[
blatt #	<>Jh
bleiben	.'pA
bleiben #	<Di<
bleiben # ¤	<Di<
bleiben _ ¤	<Di<
bleibt	?'hF
bleibt _ #	HH@_
bleibt _ offen	gF7J
bleibt _ zur	@CTQ
bleibt bestehen	A>h8
bleibt bis	@CTQ
bleibt bis zur	@CTQ
bleibt der	GGp/
bleibt die	=:dE
bleibt ein	;ARY
bleibt fällig	:7~"
bleibt nicht	gF7J
bleibt nicht offen	gF7J
blijft	-"oJ
blijft staan	81aL
blijft u	AIm2
blijft verschuldigd	B&z1
blijft voor	=GUZ
blijven	4<^Q
blk	@HKb
blk #	@HKb
blk # #	@HKb
blk _ #	@HKb
block	U:NP
block _ ten	aB[3
block of	aB[3
block of ten	aB[3
blue	<<8m
bluey	ECCa
board	1:8y
boat	9GBi
body	BB>d
body corporate	CCBa
boedel	Y?[8
boeken	Y<PC
boekhoud	?c?>
boete	=^V:
boete _ na	G^?G
boete ingetrokken	Gb;A
boiler	a<:N
boiler service	cEE=
bois	P16d
boleta	+bGA
boleta _ #	:_O@
boleta del	@bO6
boleta del #	@bO6
bolletta :	X>RD
bolletta : non	bAAI
bolletta _ #	4P6d
bolletta _ :	WCX@
bolletta _ a	^=IH
bolletta _ chiusura	IIg8
bolletta _ da	?CeB
bolletta _ di	ALaD
bolletta _ domiciliata	Q=[?
bolletta _ e	FAbE
bolletta _ luce	dH;C
bolletta _ non	cN;F
bolletta _ pagata	Y?W;
bolletta _ ¤	;BPa
bolletta _ è	45u6
bolletta ancora	BFaE
bolletta da	??h6
bolletta della	dH;C
bolletta della luce	dH;C
bolletta di	:;mG
bolletta di chiusura	IIg8
bolletta domiciliata	t;21
bolletta n	4O:a
bolletta n #	8U>[
bolletta non	KJ^0
bolletta non domiciliata	;BfC
bolletta non pagata	FCaH
bolletta non è	5@p9
bolletta precedente	]<K:
bolletta stimata	HYN?
bolletta va	=JaJ
bolletta va pagata	=JaJ
bolletta è	nO0;
bollette	3>nA
bollette precedenti	8Ev*
bollettino	MGj3
bollettino :	W@AZ
bollettino _ :	WL?X
bollettino _ c	>:aS
bollettino _ l'importo	bL<L
bollettino _ non	eF?7
bollettino _ più	La?@
bollettino allegato	aA<]
bollettino non	Z]D6
bollettino non più	La?@
bollettino postale	7IaK
bollo	,UaI
bollo _ #	8i3F
bollo _ in	@F[K
bollo _ zero	-.u/
bollo assolta	@F[K
bollo assolta in	@F[K
bollo ¤	--q=
bollo ¤ zero	-.u/
bomba	hE6B
bon _ #	:HdC
bon _ déduit	TLR>
bon cadeau	aCT8
bon d'achat	V@a4
bon d'achat déduit	TLR>
bond	P;LW
bond _ je	SG[=
bonifica	;?Q[
bonificación	&lFC
bonificación #	;l?1
bonificación # %	;l?1
bonificación _ #	GcG9
bonificación _ %	;l?1
bonificación del	GcG9
bonificación del #	GcG9
bonificación por	@=i8
bonificado	9k;3
bonificado _ #	9k;3
bonificado al	9k;3
bonificado al #	9k;3
bonificamo	KNh5
bonificamo el	KNh5
bonifici	gC<@
bonifico	18aY
bonifico _ #	_C[9
bonifico _ entro	>Lf;
bonifico _ il	>G8l
bonifico _ non	AKc>
bonifico bancario	0GUU
bonifico del	eGJ3
bonifico del #	eGJ3
bonifico entro	BK:j
bonifico entro il	DK?e
bonifico ricorrente	aLT4
bonifico sdd	>Kg8
bonifico sdd non	AKc>
bonjour	J:Bf
bonne	@^S?
bonne année	FE<e
bonne arrive	?h?7
bono	ZU]5
bono _ #	i;H5
bono _ :	6Bo3
bono de	_@S;
bono de #	_@S;
bono social	1@aQ
bonu	C6O[
bonu _ :	<A<g
bonu _ applicato	]MH;
bonu sociale	G=XN
bonu sociale applicato	]MH;
book	<JQZ
book _ #	6AAr
book _ on	HgF8
book for	CFGa
book show	@FRW
bookkeep	D>Ca
booster	CI@d
booster due	EL@a
borehole	FDBb
borg	j5M/
borg _ niet	JJbA
borg terug	B?j6
borgo	?ACc
borne	Y7>P
borough	97Nd
borrador	3}'*
borrow	@?@c
borrower	<C?i
borrower :	<C?i
borsa	CJn/
borsa regionale	ELk2
borsellino	^7d*
both	:?6t
bought	8;7n
bounc	Q@d9
boursier	<aL<
bovenstaand	RFZ7
bovenstaand bedrag	RFZ7
bowl	8<_M
bowl club	8<_M
box	P14m
box #	;@>j
box _ #	@N@c
bozza	4w,,
brace	J_4M
braille	ECCa
brake	CAAc
brake pads	CAAc
bramble	GaAD
branch	38U_
branch #	CDDe
brandl	^98a
brandstof	=9_Q
brandt	<;=p
brauchen	a<DM
brauchen _ nicht	WF?V
brauchen _ zu	aCL=
brauchen nicht	fCD<
brauchen nicht zu	aCL=
breakfast	DJGb
bremsbeläge	<=Bg
brendan	?GF_
brengen	25eJ
brengen we	88s-
brengen wij	DF>h
brengen wij ¤	IM4i
brennholz	X@ES
bridge	7BAk
brief	3K5o
brief _ u	H^>R
brief is	Ca<G
briefje	L^>O
bright	BABb
bring	1:Fk
bring _ account	<CXN
bring a	EE<d
bring the	EL@e
bring your	=CYN
bring your account	>C[J
bringen	<A@e
bris _ glace	ZKR=
bris de	ZKR=
bris de glace	ZKR=
broadband	47N_
broadband :	KDc?
broken	CCDb
broker	DC?b
bronze	CEFa
brother	?>@i
brought	%5Va
brought _ :	4DdC
brought _ ¤	ADg4
brought forward	'8V^
brought forward :	4DdC
brought forward ¤	ADg4
brouillon	:{,-
brussel	CFGa
brutto	43Qa
brändli	A@Dd
brömmelkamp	WB?V
bso	HE@c
btw	>%4~
btw #	FFBb
btw # %	FFBb
btw _ %	FFBb
btw vrijgesteld	G?Gb
buchen	XA_5
buchen # ¤	HM@[
buchen _ ab	P@TL
buchen _ betrag	fJ=?
buchen _ die	;Ke?
buchen _ wie	iL;8
buchen _ wieder	<Kd?
buchen _ ¤	HM@[
buchen den	jJ<:
buchen den betrag	fJ=?
buchen nicht	<EXN
buchen nicht ab	<EXN
buchen wir	MAb;
buchen wir die	;Ke?
buchen wir wie	iL;8
buchen wir wieder	<Kd?
buchhaltung	2lE5
buchung	FaA=
budget	R_C?
buen	C@ZP
build	<HWX
build _ to	CNaJ
build society	>IXV
build society to	CNaJ
buiten	-=jU
buiten _ bundel	<MVT
buiten de	2>mE
buiten de bundel	<MVT
bulb	HJEa
bulk	k3A6
bulk _ no	h99<
bulk _ to	aGAA
bulk bill	l4A.
bulk bill no	h99<
bulk bill to	aGAA
bulletin	V;EY
bulletin qr	FF<a
bundel	<MVT
buon	L?TO
buon fine	M@ZD
buona	3:V^
buongiorno	>BBc
buono	W?[/
buono regalo	]@S1
bupa	ZBW?
buraliste	<GRU
buraliste agréé	>HVQ
bureau	5EWY
bureau _ poste	>@k2
bureau de	>@k2
bureau de poste	>@k2
buren	;[:V
burial	D@Ad
bursar	A@Ed
bus	O;6a
bus #	?FK^
busines	V6GV
busines _ before	HMd=
busines days before	HMd=
busse	Bc9C
busta	^=CO
busta _ la	;HfK
busta paga	_@N3
busta paga la	;HfK
busy	CBDa
busy bees	CBDa
but	*1eW
but _ bank	@MUV
but _ still	KLc;
but _ the	B=dD
but not	B=cD
but not the	B=dC
but the	8I^M
but your	?MUY
but your bank	@MVU
butti	-kM;
butti pure	6h>=
button	DAEc
buurt	GN>a
bußgeldstelle	:;aa
bv	98;l
by #	:HKk
by # april	AL1w
by # august	GM8i
by # dec	EG=e
by # feb	?J:o
by # february	6I9}
by # jan	CM0t
by # january	@JFk
by # june	=?p5
by # march	<J4t
by :	NG/i
by : #	6K7s
by _ :	MGf3
by _ april	AL1w
by _ at	bLb.
by _ august	GM8i
by _ bank	-FdN
by _ before	:Lm2
by _ date	=G^L
by _ debit	fFM<
by _ dec	EG=e
by _ denplan	ZJQ<
by _ feb	>J:p
by _ february	6I9}
by _ invoice	DaCJ
by _ jan	CM0t
by _ january	?JEl
by _ june	=?p5
by _ landlord	eK:A
by _ march	<J4t
by _ method	EOc?
by _ mortgage	hI9=
by _ no	]j7/
by _ on	da9@
by _ or	<GaH
by _ order	jEQ+
by _ owner	HKo1
by _ to	=JXR
by _ under	_7]6
by _ with	XG_:
by _ ¤	E?3k
by adjustment	Ch>7
by another	EOc?
by another method	EOc?
by banker's	aHO9
by banker's order	aHO9
by bpay	ZK@Q
by card :	<Nn/
by card ¤	&J;u
by cash	MOb?
by cash or	MOb?
by check	:KT[
by cheque	=Jh>
by council	@eB=
by credit	[[I:
by credit card	aNQ;
by customer	HFb>
by direct	fFM<
by direct debit	fFM<
by february	3H=t
by february #	3H=t
by friday	>CTW
by friday #	EH3q
by insurance :	^NL<
by invoice	Dr-4
by invoice #	GbA?
by itself on	bMH=
by jan	CL7l
by jan #	CL7l
by january	<G:m
by january #	<G:m
by mail	=GZN
by march	EMGa
by march #	EMGa
by medicare	eB;H
by mistake	7g=A
by our	EJd>
by patient	YMZ8
by payer	J:hA
by phone	=BYO
by policyholder	GMc=
by policyholder :	GMc=
by post	@B5n
by stand	cJR4
by stand order	cJR4
by telephone	GJbA
by the	J_X>
by the #	8DCl
by the date	BGaH
by then	>B5n
by transfer	DMd@
by vhi	aDA@
by you	N;Fa
by your bank	-FdN
by your denplan	ZJQ<
by your landlord	eK:A
by your mortgage	hI9=
bénéficiaire	^D=[
bénéficiez	=V]=
bücher	0KiP
büro	AA=e
c	<PEc
c #	2ZGV
c # #	?P]H
c _ d	CIb?
c c	Q6[F
c o d	CIb?
c'est	HT2c
c'est la	9E;f
c'est le	aG>P
c'è	c1:_
c'è _ da	g4?I
ca	aHH?
cabe	GLAa
cabe recurso	GLAa
cabin	<H>g
cabinet	R8LX
cabinet _ mutuelle	IOb@
cabinet votre	FNe:
cabinet votre mutuelle	IOb@
cada	Q?>a
cada mes	mJ5;
cadastrale	@FBa
cadeau	cZE-
cadeau abonnement	g;D1
cadeaubon	]5b(
cadeaubon _ nog	XAP=
cadeaubon verzilverd	XAP=
cadeaubon verzilverd nog	XAP=
caducada	;@g8
caducado	9Hn;
caducado y	HKaA
caf	V=^3
cahier	=ELa
cahier de	>GNY
caisse	eI?E
caisse #	bE@B
caisse d'allocation	>AO[
caisse maladie	aG@J
caja	d-IK
caja #	n:2-
caja _ #	bJC?
caja el	bJC?
caja el #	bJC?
caja ribera	ZL@R
cajero	3Fo;
cajero o	<K_Q
cak	=aV<
cak _ de	DbY4
cake	BBEa
calculée	DJ>b
calendario	9?=m
call	<IKa
call #	IEdC
call # #	9GgG
call _ #	6>mA
call _ automat	MNe:
call _ charge	EU^:
call _ you	JIAc
call _ your	ZW=I
call _ ¤	>C?c
call from	aJ@H
call off	IgB6
call our	MNe:
call our automat	MNe:
call out	:PKW
call out charge	EU^:
call to	>DR[
call us	9I^M
calle	>BEe
calle _ #	@DIe
calloway	DEAd
callum	B@Fe
cambia	34e^
cambiar	>SFZ
cambiar la	IOaA
cambie	BDl3
cambio	a4.Z
cambio _ #	hGC8
cambio de	7A@l
came	@:Gf
came _ ¤	EI?c
came to	GJBa
came to ¤	GJBa
camera	<:?h
camp	N96e
camper	?C=g
campo	>FBc
campu	;B4k
campu _ #	BF>d
campu noord	DC?a
can _ cancell	ONi6
can _ drop	LMd;
can _ it	XG9Y
can _ made	LO:d
can _ this	KNf:
can _ to	FNe=
can be	3EVY
can be cancell	ONi6
can be made	LO:d
can ignore	FNr-
can ignore the	IOh9
can see	aG@A
can you drop	LMd;
can't	9;@j
can't _ it	IIBa
can't _ the	CJBa
canada	>DEe
canali	>E]M
cancel	U7WP
cancel _ order	LKe<
cancel _ penalty	I=l6
cancel any	IMk5
cancel it	XM[?
cancel the	HaZ>
cancel this	C>l6
cancel your order	MKf;
cancela	HCaD
cancelación	=2bK
cancelación : #	IKbB
cancelación _ #	IKbB
cancelada	Nc8L
cancelada _ factura	XGP=
cancelada _ se	MAf;
cancelada esta	XGP=
cancelada esta factura	XGP=
cancelada no	MAf;
cancelada no se	MAf;
cancelada por	7jF5
cancelada sin	Gg>>
cancelado	Z_.B
cancelado _ #	7iS1
cancelado _ el	?eCB
cancelado ante	Fg:B
cancelado por	Be=I
cancelar	0=lA
cancelar el	9FTT
cancelar la	MDi:
cancelaremo	ME<e
cancell	5kT6
cancell #	Ad^&
cancell # #	AgP-
cancell :	Jk55
cancell _ #	;Sd<
cancell _ are	:=g?
cancell _ customer	HFb>
cancell _ despatch	KQZ@
cancell _ dispatch	Lb@B
cancell _ do	Ae@F
cancell _ is	E>k4
cancell _ less	HIb@
cancell _ not	?e??
cancell _ payer	J:hA
cancell _ you	CV@W
cancell after	I=h<
cancell and	H_;W
cancell appointment	:=g?
cancell appointment are	:=g?
cancell before	Kc@B
cancell before dispatch	Lb@B
cancell by	@9aP
cancell by customer	HFb>
cancell by payer	J:hA
cancell do	?e??
cancell do not	?e??
cancell from	K[Z:
cancell if	NLm3
cancell if the	OMe:
cancell please	=_N;
cancell see	Lg=9
cancell the	F]K?
cancell with	FFaD
cancell within	D_H@
cancell within the	DaAD
cancell your	B?^L
cancellati	9h?3
cancellation	6,cT
cancellation _ non	G7dK
cancellation charge	@5VO
cancellation fee	I<aE
cancellation for	F8[T
cancellation for non	G7dK
cancellazione	HBb?
canna	BCFa
canna fumaria	BCFa
cannot	12y*
cannot _ it	LEb?
cannot _ used	MOa@
cannot be	>Ng?
cannot be used	MOa@
canone #	<DKn
canone _ #	:DBe
canone _ non	C9k9
canone _ è	THV8
canone di	>ZFT
canone tv	O=UP
canone tv non	HCc?
canone tv è	THV8
canone è	P=OV
cantidad _ indicada	WAT>
cantidad arriba	WAT>
cantidad arriba indicada	WAT>
cantidad que	=CWZ
cantine	S3JX
cantine _ #	EKFa
cantine _ :	N<YC
cantine _ mars	WKT@
cantine _ mois	XLO;
cantine d'octobre	WGT4
cantine d'octobre :	WGT4
cantine de	AGi8
cantine de mars	WKT@
cantine du	XLO;
cantine du mois	XLO;
cantine est	gI?<
cantine et	FHbA
cantine octobre	GEa2
cantine octobre :	GEa2
cap	XA?R
capaciteitstarief	=><j
caparra	c)X8
caparra _ il	WJ@W
caparra _ saldo	W7]6
capital	/79q
capital _ #	9B?k
capital de	?JIb
capital de #	?JIb
capitale	:,aU
capitale sociale	CEDa
captain's	CCAe
car	=JJ]
car insurance	FICa
card	A;Ck
card #	GC=^
card :	=BgN
card : visa	3J^U
card ;	9MVV
card _ #	IPaG
card _ be	]K=J
card _ been	?b?E
card _ can	7Jh>
card _ declin	<Lh9
card _ file	a8W4
card _ hand	CNb?
card _ have	aHT;
card _ in	]Ja4
card _ keep	WLT@
card _ not	<J^R
card _ reception	BLcA
card _ that	_IS8
card _ the	SD6a
card _ visa	3J^U
card _ you	nJH0
card _ ¤	BMg:
card by	BHbA
card cheque	-L]c
card cover	XIN@
card detail	LHi4
card ending in	aJX4
card for	aGGM
card has	:Ji?
card have	>aCB
card issuer	COc=
card machine	pJD4
card on	Y9VC
card on file	a8W4
card or	=KBe
card payment	fE]"
card payment can	8L_I
card saved	SNa<
card saved in	SNa<
card so	FCi0
card so that	_IS8
card statement	B7=f
card to hand	CNb?
card was declin	CMc>
card we	aFV1
card we have	aHT;
card we keep	WLT@
card will	_L@E
card will be	^L@F
card you	aHa.
card ¤	&J;u
card ¤ #	&J;u
cardiologica	<@9f
care	cC_6
care #	fI?<
care _ the	cGC=
care approv	Cb>@
care of	a@6Q
care of the	cGC=
carencia	BFg8
carer	?DCc
caretaker	BA>e
carga	l7/J
carga _ mes	cL=@
carga cada	cL=@
carga cada mes	cL=@
cargado	sA05
cargado _ cuenta	dE@<
cargado _ su	hG1G
cargado en	nA59
cargado en cuenta	dE@<
cargado en su	lJ7G
cargamo	fL9B
cargan	RI_8
cargar	(Dx@
cargar _ recibo	>Ki8
cargar _ su	?JcI
cargar en	?JcI
cargar en su	?JcI
cargaremo	aEL5
cargaremo #	kM5F
cargaremo # ¤	kM5F
cargaremo _ recibo	eN;M
cargaremo _ su	eL>A
cargaremo _ ¤	kM5F
cargaremo el	dO=L
cargaremo en	VJT=
cargaremo en su	eL>A
cargará _ la	qM?3
cargará en la	qM?3
cargo #	fD@>
cargo # #	fD@>
cargo :	hK?9
cargo : #	hK?9
cargo _ #	kBM4
cargo _ :	fK7F
cargo _ a	e;C6
cargo _ asegurado	<Kl5
cargo _ cliente	<Eh9
cargo _ cuenta	l@L2
cargo _ en	;Dh?
cargo _ huésp	@MaE
cargo _ la	j>;B
cargo _ paciente	5DAg
cargo _ quien	aL@D
cargo _ su	bEM-
cargo _ tarjeta	K=c4
cargo a	^;V"
cargo a la	mI4@
cargo a su	ZEV/
cargo a tarjeta	I=c5
cargo automático	T<X-
cargo automático a	U@P:
cargo de	j9E:
cargo de la	a<EF
cargo de quien	aL@D
cargo del	<2cO
cargo del asegurado	<Kl5
cargo del cliente	<Eh9
cargo del huésp	@MaE
cargo del paciente	5DAg
cargo el	@Nd9
cargo en	{@<(
cargo en cuenta	l@L2
cargo en su	bM@E
cargo fijo	::1m
cargo por	/i<T
cargo rechazado	;KeI
cargo rechazado en	;KeI
cargo recurrente	[5Q*
cargo recurrente a	}A"?
carico	e/_0
carico _ #	;Cl6
carico _ :	5Jg>
carico _ comune	pD.9
carico _ dipendente	<KdC
carico _ ditta	[HR<
carico _ famiglia	<MaE
carico _ ssn	iF5=
carico del	a;W)
carico del comune	pD.9
carico del dipendente	<KdC
carico del ssn	iF5=
carico dell'assicurato	7E[O
carico dell'assistito	DBf9
carico dell'azienda	e@><
carico dell'inquilino	7Df=
carico dell'ospite	4Dk9
carico della	Z9FP
carico della ditta	[HR<
carico della famiglia	<MaE
carico ¤	BDf;
carico ¤ #	BDf;
carla	CIaF
carmen :	YMT<
carnet	cES2
carnet _ #	cEU0
carnet de	cEU0
carnet de #	cEU0
carnevale	<D?f
caro socio	WGS?
carpintería	CADb
carretera	@1Ef
carri	_<,Z
carrossier	_FF=
carrozzeria	ZDS7
carrozzeria _ paghiamo	SHY9
carrozzeria la	SHY9
carrozzeria la paghiamo	SHY9
carrozziere	TGY:
carry	AJ:j
carry on	CL?d
carta	k8h"
carta #	WLa"
carta # scaduta	?Ab@
carta # transazione	^=L=
carta _ #	s?.4
carta _ addebito	>KeC
carta _ al	aDI;
carta _ alla	>Jg;
carta _ credito	O5a<
carta _ il	U:i0
carta _ pago	8Uc7
carta _ scaduta	9<j;
carta _ termina	UHX=
carta _ transazione	^=L=
carta _ è	A@j6
carta che	aGQ;
carta che termina	UHX=
carta come	cHD;
carta de	8Uc7
carta de pago	8Uc7
carta di	Z2^0
carta di credito	O5a<
carta non	A?m0
carta non è	FAf8
carta o	>NcD
carta registrata	b@P9
carta è	HE_?
carte #	M[_"
carte # débitée	iD;7
carte _ #	S<TF
carte _ a	NHa5
carte _ au	REY=
carte _ crédit	:6aT
carte _ débitée	pB43
carte _ en	;9WY
carte _ expirée	=;fB
carte _ le	Lb1<
carte _ non	EGa@
carte _ ou	<J[N
carte _ pas	GKk5
carte _ refusée	8:Va
carte _ se	fM;E
carte _ terminant	OIW?
carte _ à	dL=F
carte bancaire	VAa7
carte bancaire #	LH_1
carte bancaire le	aKDC
carte bancaire ou	<J[N
carte de	34U^
carte de crédit	:6aT
carte enregistrée	j6Q,
carte enregistrée a	YLX8
carte enregistrée expirée	=>fD
carte enregistrée le	f@>A
carte expirée	?Fg<
carte le	nJ<4
carte le #	nJ<4
carte n'a	JNd;
carte n'a pas	JNd;
carte n'est	KKc@
carte n'est pas	KKc@
carte o	CDBd
carte ou	>J6i
carte présentée	cI>?
carte présentée au	cI>?
carte se	OIW?
carte se terminant	OIW?
carte visa	??L_
carte vitale	EGa@
carte vitale non	EGa@
cartella	8mU*
cartella _ pagamento	<;e@
cartella di	<;e@
cartella di pagamento	<;e@
cas	85bM
cas _ paiement	KJh6
cas de	><aM
cas de paiement	KJh6
casa	De&Q
casa #	>?<i
casa de	A<?e
case #	@CHb
case _ be	>Gg=
case _ clos	aX8>
case is	fS1E
case is clos	aX8>
case will	>Gg=
case will be	>Gg=
casero	AdE5
casero _ perdona	Bd@8
cash	Z)JS
cash #	jIA2
cash # #	jIA2
cash _ #	fIX,
cash _ cheque	:IP_
cash _ mott	XIO>
cash _ the	;E_J
cash _ this	UBg1
cash cheque	;NWY
cash in	@HOX
cash j	XIO>
cash j mott	XIO>
cash or	3@Sa
cash or cheque	CLcB
cash please	B@]H
cash through	EMc:
cash through the	EMc:
casilla	;;X^
caso _ de	>^P6
caso _ ritardo	JI4h
caso di	<=ZS
caso di ritardo	JI4h
caso omiso	=]JH
caso omiso de	>^P6
cassa	Z98c
cassa automatica	UKa6
cassa del	^E@K
cassa malati	N@Ad
casse	:IGg
cassiere	WGS?
cat	959m
catastral	=;>i
catastral #	FGEc
categoría	?GS[
categoría especial	EMY@
causale	BC?c
causale :	CEAb
caution	8FWa
cauzionale	U<b3
cauzionale :	[HR<
cauzionale non	CEbF
cauzione	h:K2
cauzione non	HEd;
cave	?@Ae
cb	]0k%
cb #	a<U:
cb # débitée	eC7?
cb _ débitée	eC7?
cbu	eI;?
cbu _ en	_K;H
cbu terminada	_K;H
cbu terminada en	_K;H
cc	BAAc
ce #	8>Fl
ce _ :	gF<8
ce _ ci	9^a;
ce _ de	Hj<4
ce _ est	N^W-
ce _ je	bGB>
ce _ la	IF8g
ce _ le	DD2k
ce _ merci	aKP9
ce _ ne	B=aP
ce _ sera	bIJB
ce _ vous	:FcE
ce compte	<Jh=
ce contrat	@a@E
ce courrier	<PRS
ce document	^G9W
ce délai	CBEa
ce dépannage	N@a7
ce formulaire	KMa@
ce jour	a9X=
ce jour :	gF<8
ce mois	:eQ7
ce mois ci	9^a;
ce montant	RD=_
ce montant sera	bIJB
ce que vous	?I[I
ce titre	C[1g
ce titre de	Jc@I
ce trimestre	]<U7
ceci	Jf8G
ceci _ pas	KY?Q
ceci n'est	KY?Q
ceci n'est pas	KY?Q
cedar	:BBb
ceduto	BEaA
celle	6aPG
celle _ #	?Hh7
celle _ est	GGaF
celle ci	=jL+
celle ci est	GGaF
celle de	=Ge>
cello	d<AF
celui	;X]:
celui _ #	E_M>
celui du	E_M>
celui du #	E_M>
cemetery	D>Bd
cena sociale	WGS?
center	?BCa
centraal	Y@P;
centraal beheer	Y@P;
centre	Q80a
centre _ du	EHBb
centre hospitalier	DHAb
centrepay	_CV5
centrepay deduction	WCa;
centro	]C5]
ceramic	>ACe
cero	Tp":
cerrada	?JKc
certifi	FD?a
certificado	7n>0
certificado _ donativo	BdB9
certificado de	9o62
certificado de donativo	BdB9
certificat	DF=d
certificate	B@Ia
cessata	=N[X
cessato	F@h8
cession	WEc7
cestini	?fC;
cestini pure	?fC;
cet _ d'échéance	KbA@
cet _ de	CWX9
cet appel	CWX9
cet appel de	CWX9
cet avis	DP8a
cet avis d'échéance	KbA@
cette	ja88
cette _ ?	;?aK
cette _ a	hY-<
cette _ annule	IBcE
cette _ est	[Z8H
cette _ la	7fM:
cette _ merci	L]N4
cette _ n'est	HDf6
cette _ pour	^J>R
cette _ sera	aJIA
cette _ sous	LM>b
cette _ vous	YW?B
cette année	Ee6O
cette cotisation	e?><
cette date	O=XK
cette dernière	WVK@
cette dette	DaG@
cette facture	hVC-
cette facture ?	<EdB
cette facture a	^^/D
cette facture annule	IBcE
cette facture est	Z^>>
cette facture merci	U>VD
cette facture n'est	HDf6
cette licence	TE[<
cette note	Cb6P
cette relance	B3s0
cette somme	VN>W
cette somme a	aCGD
cette somme est	UG@a
cette somme sera	fKJ>
cette somme sous	LM>b
cette échéance	RH[?
cfa	EIDa
cfdi	,va*
cfdi cancelado	7s:2
cfdi que	LEaB
ch	>CHe
chair	7?Df
chambre	86La
chambre particulière	=9N[
chang	;VMP
chang _ #	BJIb
chang _ mind	BW@O
chang on	BJIb
chang on #	BJIb
chang your	AV?S
chang your mind	BW@O
change	_3<U
change :	lG65
change _ amount	;Nh;
change the	;Mg<
change the amount	;Nh;
change to	@NLZ
chantier	9g=M
chapa	5>fB
chapel	EDGb
chaque	W37a
chaque mois	cGQ3
chara	FBFa
charg	a;VA
charg #	N_9P
charg : #	2K8o
charg : ¤	fKD1
charg _ #	^B9V
charg _ :	N9n2
charg _ card	f<^2
charg _ full	_8X;
charg _ in	HZ@R
charg _ on	[I^5
charg _ the	WYL@
charg _ this	d8DJ
charg _ your	Za=2
charg _ ¤	Y@V>
charg at	@Ed;
charg at ¤	5HaD
charg by	FKe;
charg courant	7DTa
charg for	6RKX
charg for the	K_<G
charg from #	BLaB
charg in	Z9XF
charg in full	_8V=
charg on	RZ8K
charg on #	hK@<
charg revers	@Qd7
charg the	bMG>
charg to	~42"
charg to your	fG@<
charg ¤	eC3N
charg ¤ #	eC3N
charge	9a9d
charge #	<3^Q
charge # #	@JHc
charge # night	@<[H
charge # ¤	3Nn7
charge :	=BLa
charge : #	9NL_
charge : ¤	6A5o
charge _ #	I9Gb
charge _ :	7bIM
charge _ as	BXU=
charge _ been	Gg9>
charge _ cancell	CZT?
charge _ de	WJ>T
charge _ has	Je:B
charge _ hw	GA?b
charge _ l'assurance	6Ji:
charge _ la	N?d>
charge _ le	lF7:
charge _ night	@<[H
charge _ not	H?h;
charge _ paid	aFOA
charge _ par	?Km.
charge _ patient	b=O*
charge _ stand	HCf:
charge _ the	7fC?
charge _ time	Dd=E
charge _ totalité	jG5C
charge _ tw	W@V:
charge _ votre	dH-]
charge _ wk	>]Y;
charge _ you	UMZ6
charge _ zero	=<g8
charge _ ¤	T68g
charge and	SEb3
charge and you	UMZ6
charge cpas	SFZ0
charge de	cEQ)
charge de la	_FT*
charge du patient	MJe.
charge en	cG9H
charge en totalité	cG9H
charge for	3UG_
charge for the	8aHI
charge has	FcE<
charge has been	Gg9>
charge is	4dEL
charge is ¤	@BCg
charge la	cLB=
charge my	FFh2
charge notice has	Ka>E
charge notice hw	GA?b
charge notice tw	W@V:
charge notice wk	>]Y;
charge of #	IM@a
charge par	J=TQ
charge par l'assurance	6Ji:
charge par le	lF7:
charge par votre	dH/a
charge refusée	@ICa
charge still	HCf:
charge still stand	HCf:
charge the	THa8
charge the card	UI]:
charge this	Dd=E
charge this time	Dd=E
charge to	aO:@
charge waiv	BXU=
charge waiv as	BXU=
charge was	Z[Q.
charge your	aKHK
charge zero	rJ3.
charge zero ¤	rJ3.
charge ¤	93^[
charge ¤ #	J6K^
charge ¤ zero	1<p7
charge à	gI;:
charge à #	gI;:
chargeback	;Kc>
charity	=Tf.
charity _ approv	Cb>@
charity care	=Tf.
charity care approv	Cb>@
chat	A@<h
che	RI/i
che _ a	:JHa
che _ con	cGJ;
che _ versa	aB?L
che _ è	DC8h
che ci	bH>H
che ha	bI=K
che le	bLD?
che non	FE@a
che resta	4EYU
che resta a	:JHa
che termina	aGO=
che termina con	aGO=
check	L9O]
check # on	cOM>
check _ #	P>CW
check _ :	YM?S
check _ agreement	XLT?
check _ ending	VKU?
check _ on	pI;3
check _ the	9>[S
check _ to	:HM]
check account	aKW8
check account on	dMBA
check by	JKBa
check for	=Eg;
check in ending	VKU?
check is	<?cH
check need	bF><
check off	XLT?
check off agreement	XLT?
check or	;G]M
check payable	CJ;c
check payable to	CJ;c
check to	=BWW
check up	VD9Z
check up on	aIC@
checkout	f?J;
cheer	a99W
chemin	>CCc
chequ	I*iB
chequ _ to	;DaE
chequ are	C=YM
chequ payable	>JZI
chequ payable to	>JZI
chequ to	BE<g
cheque	,.~C
cheque _ bank	WOQ@
cheque _ debit	=NdA
cheque _ it	MEd;
cheque _ the	@JWR
cheque _ to	FGBa
cheque _ ¤	V=YB
cheque for	R<a<
cheque for ¤	V=YB
cheque or	=JG^
cheque to	4>aN
cheque with	CKaB
cher	K9Ie
cher _ randonneur	UEX4
cher amis	SAW@
cher amis randonneur	UEX4
cher parent	=G9i
chez	5>9n
chez _ buraliste	@KAa
chez un	@KAa
chez un buraliste	@KAa
chf #	>LdG
chf # #	<AZN
chf # :	_?p#
chf # zahlbar	)JaJ
chf :	?F=h
chf : #	?F=h
chf _ #	8?Na
chf _ :	b?o"
chf _ zahlbar	)JaJ
chf zero	xD&@
chi	:5Kr
chi _ l'addebito	@Jk2
chi _ la	<JRX
chi _ pagato	@K[K
chi ha	0DjN
chi ha l'addebito	BLb<
chi ha la	?Lf<
chi ha pagato	@K[K
chi non	HH4k
chi paga	5IWe
chi è	6ESa
chiamate	;BCj
chiami	EDk2
chiami il	EDl0
chieda	@Fj:
chieda _ rimborso	CJe@
chieda il	CJe@
chieda il rimborso	CJe@
chiede	9=WX
chiede il	?JUT
chiedere	7?NX
chiedere la	@GZJ
chiediamo	ba3>
chiedo	@gA8
chiedo niente	@gA8
chien	9N@a
child	1DDh
child's	9a?S
childcare voucher	TF^9
chipguthaben	_Ba.
chiropody	AA8i
chitarra	X3CZ
chiusa	do)'
chiuso	4Z2c
chiuso _ #	>DFc
chiuso il	BACa
chiusura	=>bI
chiusura _ pagare	LJ_@
chiusura da	LJ_@
chiusura da pagare	LJ_@
choir	A@Ce
choisissez	DHcB
choos	;?:i
choose	@MaC
chose	=FPd
chq	lA^#
chq #	aCb,
christma	9DAh
church	EGAb
chèqu	R;RM
chèqu sont	;Gb?
chèque	L6hB
chèque _ #	m?Y*
chèque _ déduit	e???
chèque _ en	?M@b
chèque _ est	7Kh?
chèque _ l'ordre	1?QW
chèque _ mars	UGZ7
chèque _ par	JLe<
chèque _ tip	?Km.
chèque _ virement	@KFa
chèque de	OCl-
chèque de #	?Jn2
chèque de mars	UGZ7
chèque n	dBGJ
chèque n #	dBGJ
chèque ou	6HP_
chèque ou tip	?Km.
chèque ou virement	@KFa
chèque prélèvement	BMa@
chèque retourné	FEk3
chèque à	??OX
chèque à l'ordre	1?QW
chèque énergie	X?Z.
chèque énergie déduit	e???
ci _ #	.@m:
ci _ ancora	EJd<
ci _ avec	IKaB
ci _ il	@D[S
ci _ la	a7OL
ci _ per	EaS;
ci _ à	GGaG
ci dessou	A5]S
ci deve	VO9P
ci est	GGaF
ci est à	GGaF
ci joint	A@bO
ci joint avec	IKaB
ci pensa	hF<;
ci pensa la	hF<;
ci risulta	1<bQ
ci scusiamo	EaS;
ci scusiamo per	EaS;
ci sono	S5WE
ci è	P?KV
ci è pervenuto	SBW8
ciao	K;<e
ciclo	FH@a
cierra	1?Bm
cierra _ #	>DKb
cierra el	>DKb
cierra el #	>DKb
cierre	5AAj
cinco	?@I_
cinq	9;Ha
cinq ans	:>NZ
cinque	L;^E
cinque anni	=:^I
circulación	EG?b
circular	@<9h
cita	A:aQ
cita _ sin	KCe:
cita anulada	LId;
cita cancelada	KEa@
citation	3h4;
city	W24^
city of	8BDg
civic	=I?g
civile	B>Ae
cjib	?6aT
cl	BKNa
clabe	@C?j
clabe #	ACIe
claim	N<eD
claim #	<C@h
claim :	cM:T
claim _ #	R@RM
claim _ back	?Kh;
claim _ been	@AXV
claim _ full	aC8J
claim _ has	@JSV
claim _ medicare	@HSV
claim _ pay	INa>
claim from medicare	@HSV
claim has	?AdN
claim has been	@AXV
claim in	aC8J
claim in full	aC8J
claim it	?Kh;
claim it back	?Kh;
claim please	INa>
claim please pay	INa>
claim the	?Ld@
claim was	Wa>?
claim wc	XGQ?
claim wc #	XGQ?
claim your	GO_?
claimant	=JAb
clas	%YKZ
clas _ all	:gA:
clas de	@^=K
clas n	:gA:
clas n all	:gA:
clase	Z4a?
class	R<Bf
class vert	_GF<
classe	6<5r
classé	Ge?9
classé _ suite	Ge?9
classé sans	Ge?9
classé sans suite	Ge?9
classée	Fg=9
classée _ suite	Fg=9
classée sans	Fg=9
classée sans suite	Fg=9
clause	EJFa
clean	I5Cd
clean _ #	CFCd
clear	pMJ2
clear _ #	o=<3
clear _ by	:DFf
clear _ five	GEj6
clear _ the	bI5K
clear by	@c;C
clear by #	JNEa
clear the	CC>e
clear this	ZJ=T
clear this by	;DHc
clearance	IFBa
clerk	:?>j
clerk _ the	?EDb
cliché	KG@a
cliché _ être	KG@a
cliché peut	KG@a
cliché peut être	KG@a
client	54^d
client #	AD@h
client # #	EIGa
client :	?DM_
client _ #	CHFb
client _ :	EMaB
cliente	9AjC
cliente #	BDHe
cliente :	4]1h
cliente : #	4e>C
cliente _ #	0e>H
cliente no	7Oa2
cliente non	[BR9
clienti	/7Yb
clinic	X42Z
clinica	aDAC
clinique	H?@d
cliënt	@?Ad
cliënte	>>;i
clos	GaHH
clos #	9>Fo
clos # #	CEGd
clos _ #	6;Ct
clos _ account	CgC5
clos at	FcD=
clos balance	?_<G
clos the	CaD@
close	B>Bi
close of	HLGa
club	C;@j
club member	WLU:
clínica	S:5g
clínica dental	DBGa
clínica santa	AJBa
clôturé	E?e7
cm	=FJg
cn	>cZ0
cn #	>cZ0
cn # appli	K@aH
cn _ appli	K@aH
cnd	MI]?
cnd #	MI]?
cnesst	e9P,
co	658q
coach	@:9n
cobertura	X1ZD
cobra	ZdH0
cobra el	ADgB
cobra igual	E@e9
cobrada	h:G4
cobrado	~,4"
cobrado #	hDP8
cobrado _ #	fH=;
cobrado _ banco	aFBA
cobrado _ caja	bG<C
cobrado _ cuenta	2Dk<
cobrado _ tarjeta	bK9H
cobrado a	2Dk<
cobrado a cuenta	2Dk<
cobrado en	iE1B
cobrado en caja	bG<C
cobrado nada	@SVA
cobrado por	l;6=
cobrado por banco	aFBA
cobramo	s;2+
cobramo _ su	k?74
cobramo por	jA78
cobranza	<C;e
cobrar	LDf&
cobrar esta	Bc=L
cobrar la	:<i>
cobraremo	mD,K
cobraremo el	[G;T
cobrarle	AaK6
cobrará	]_K*
cobrará _ la	RAX6
cobrará en	RAX6
cobrará en la	RAX6
cobrará nada	EeE7
cobrará por	dI?E
cobro	NlS%
cobro #	^;:M
cobro # #	eDA<
cobro :	M5d4
cobro _ #	Dp01
cobro _ automático	aER9
cobro _ de	WE@U
cobro _ domiciliación	m295
cobro _ el	C7W[
cobro _ su	fC6K
cobro automático	eGB<
cobro de	?e8L
cobro en	bNF@
cobro no	77][
cobro por	p3:/
cobro por domiciliación	m295
cobro por su	aLA@
cochera	?6Wc
cod	@?@c
code	6@Kh
code #	6QTW
code _ #	>AUZ
code _ the	WH>W
code so	XL_9
codice	?M7g
codice _ #	=BGj
codice avviso	@<Cf
codice cliente	@B6i
coefficient	9?=l
coeficiente	FEEa
col	=9@j
colaboradora	<4ZS
colaboradora con	GL@a
cold	DBEa
colectivo	^IR8
colegiatura	S8SM
colegiatura _ cubre	_H5S
colegio	S>4h
coli	O7UP
colin	D@F_
colle	;?<g
collect	v9^"
collect #	MF?Z
collect # #	?IBg
collect :	SDZ,
collect _ #	aBQ@
collect _ amount	?NhC
collect _ direct	WKS?
collect _ from	SL_>
collect _ on	_F>K
collect _ payment	9OaU
collect _ your	RGb4
collect by	lE7:
collect by direct	eL9G
collect from	_>KA
collect from your	AJa@
collect on	aIT8
collect on #	hO@;
collect rent	@G^L
collect this	YJb1
collect through	WE]1
collect through your	ZN[<
collect your	HLd<
collect your direct	>Me?
collect ¤	eDX8
collect ¤ #	eDX8
collectif	]C?J
collection	]4NJ
collection #	A@dB
collection # #	F@e9
collection _ #	Z=c3
collection date	fG6=
collection date #	bG?@
collection order	?G<d
collector	AA?h
collegato	dJ=>
college	;5;k
collegegeld	I7^Q
collegegeld _ in	aM?I
collegegeld wordt	aM?I
collegegeld wordt in	aM?I
colli	A57j
color	JMf:
colour	cFW6
combustible	K9?e
come	j82Q
come _ e	d;CD
come _ la	<a>N
come _ of	pGA2
come _ on	:KLf
come _ solito	aHBB
come _ the	XF@U
come _ you	@K^I
come _ your	aB:I
come _ ¤	@I;i
come al	aHBB
come al solito	aHBB
come back	EDEa
come da	WH>a
come in	?FEd
come off	b<4O
come off your	aB:I
come out	pE>3
come out of	pGA2
come out on	;LLe
come sempre	hHC7
come to	4EMf
come to ¤	@I;i
comedor	V1RN
comedor _ octubre	VGY2
comedor de	a>_"
comedor de octubre	VGY2
comercializadora	CB?c
comercializadora de	CB?c
coming	C>5j
coming year	XM@R
comision	;B^J
comisión _ mantenimiento	cEB?
comisión de	aF@I
comisión de mantenimiento	cEB?
comitato	VBX3
comitato genitori	VBX3
comité	CABa
commande	LaEG
commande _ avant	Gc?@
commande annulée	Gc?@
commande annulée avant	Gc?@
commande et	?^PA
comme	}H/9
comme _ au	_MH@
comme _ et	Ha?W
comme _ ne	dJF>
comme _ à	dH<?
comme convenu	^I;N
comme convenu au	_MH@
comme d'habitude	pD<.
comment	9IVW
commercial	1hU3
commercial :	:h8A
commercialista	D?Fb
commission	@]<P
commissione	'T]M
commissione per	9Fg@
commissioner	CE?c
commissioni	GKe<
committee	3S[I
committee has	C]@O
commun	FECa
communale	A>;f
commune _ le	=Gf<
commune de	;8<k
communication	1?In
communication _ #	=GEi
communication _ :	FMFa
communication structurée	>F[W
communication structurée :	FMFa
community	<?@i
como _ los	bL@D
como _ no	IaBH
como _ para	VBT7
como _ tarde	=EAd
como garantía	>B:g
como justificante	A?e=
como muy	=EAd
como muy tarde	=EAd
como siempre	mD:8
como todo	bL@D
como todo los	bL@D
comp	MEY@
comp carrier	MEY@
compagnia	g>M/
compagnia _ tutela	UEV;
compagnia di	UEV;
compagnia di tutela	UEV;
compagnie	ES>Y
compani	JId<
company	p?@:
company _ pays	^JQ>
company account	dLB=
company directly	aD?D
company to	o<D+
compare	LL<d
compañía	g<I;
compañía _ seguro	ZH=U
compañía de seguro	ZH=U
compensación	oAF,
compensación _ seguro	=HTU
compensación de	=HTU
compensación de seguro	=HTU
compensada	gA9>
compensado	y76,
compensado _ el	hA<D
compensado _ su	fJ;G
compensado con	}=(0
compensado con el	hA<D
compensado con su	fJ;G
compensar	79m4
compensata	gC?:
compensata con	gC?:
compensation	c7O?
compensato	x66+
compensato _ credito	EDaD
compensato _ il	jG5E
compensato _ la	aFE?
compensato con	}6(,
compensato con il	jG5E
compensato con la	aFE?
compensazione	U:Y9
compensazione _ il	eE7N
compensazione con	aDR1
compenso	N_F6
compensé	l<=4
compensé _ votre	j@A8
compensé avec	l<=4
compensé avec votre	j@A8
compensée	gA=;
compensée _ vos	bAD?
compensée avec	gA=;
compensée avec vos	bAD?
compilare	?GeA
compilare e	@IcC
complaint	=FWV
complementare	>Dh@
complementaria	MEb?
completa	eC=A
completado	??h6
complete	=AbF
completion	JDbB
completo	2>Lf
compliance	DFBa
complément	FCi5
complément _ #	FIc7
compléter	EJaD
componenti	ECEb
comporta	?Dm8
composition	?G?c
compra	K<<g
comprador	;BLa
comprar	GE>a
comprendre	7Z4a
compresa	i<*K
compreso	^8LF
compreso _ bolletta	WC[5
compreso nel	bG6N
compreso nella	UJU>
compression	@E@f
compri dans	LLe8
comprise	fE2Y
comprise dans	iL98
comprobante	4YTE
compromiso	D[<X
compt	<c.K
comptabilité	:j>6
comptable	Fa=U
comptant	]8T;
compte	YKW:
compte :	ZE1c
compte : #	_G7X
compte _ au	g@?=
compte _ ce	>VWA
compte _ créditeur	UZ5>
compte _ de	aC?I
compte _ débiteur	9Dj7
compte _ débité	a@J<
compte _ jour	QEa:
compte _ la	NYN8
compte _ le	dFI>
compte _ notre	_Y<<
compte _ pas	?Cf;
compte _ pour	?gB9
compte _ prélèvement	:Ag;
compte _ taxe	X>8Z
compte _ à	iE;;
compte clôturé	:Gg@
compte de ce	>VWA
compte de la	DYN=
compte de taxe	X>8Z
compte des	bDAH
compte débité	iC=8
compte est	]6V/
compte est créditeur	j<9F
compte est débiteur	9Dj7
compte est à	hI7=
compte fr	UG[=
compte fr #	UG[=
compte le	kI5H
compte le #	kI5H
compte n'est	?Cf;
compte n'est pas	?Cf;
compte par	bL>F
compte postal	WEX;
compte postal le	cM>G
compte rien	KeA9
compte rien pour	?gB9
compte à	L?f4
compte à jour	QEa:
compte étant	WY7:
compte étant débité	f@;@
compter	ACOa
compter _ la	8HW^
compter de	7GZ[
compter de la	8HW^
compter du	UI?Y
compteur	6aAQ
comptoir	O<EZ
comptoir #	cL=C
comptoir # ¤	cL=C
comptoir _ ¤	cL=C
compulsory	8A=h
comunale	PJ?_
comune _ metà	=Jd=
comune _ vicenza	VGW;
comune copre	?Jd;
comune di	R3@e
comune di vicenza	VGW;
comuni	HGBa
comunica	?J[M
comunica la	@J^G
comunicada	JBf8
comunicazione	C[?Q
comunichi	DFAb
comunidad	OAAc
comunidad _ consta	VBT7
comunidad _ de	Bc=I
comunidad _ propietario	aA8O
comunidad _ regant	GADa
comunidad de	b85a
comunidad de propietario	aA8O
comunidad de regant	GADa
comunidad ya	cHC>
comunque	&0~9
común	S:NN
con	cAQA
con #	e<6L
con # días	FM<d
con # il	cME>
con # è	AJaG
con _ !	<G:g
con _ #	f7CJ
con _ :	.9Ld
con _ a	fBF+
con _ al	fH;>
con _ bancaria	:Ki8
con _ bollettino	,CaV
con _ che	aE=W
con _ cupón	?LaH
con _ código	DE4k
con _ de	I;F^
con _ del	Xb=A
con _ deposito	fI9F
con _ depósito	dI?:
con _ devolución	dB?=
con _ di	:fPJ
con _ diretto	9LgJ
con _ documento	<?^X
con _ domiciliado	=MdE
con _ domiciliazione	+LsF
con _ día	JGc>
con _ días	CK6i
con _ e	HOa@
con _ en	M>PT
con _ entro	8:e=
con _ factura	>A@b
con _ fattura	a@J=
con _ il	WG[7
con _ ingiuntivo	IKe;
con _ io	=M_J
con _ n	ef6)
con _ o	8Lv)
con _ pagamento	XEP8
con _ pago	aK9T
con _ por	EMd<
con _ que	eBAC
con _ saldo	oA4A
con _ spese	a??J
con _ sul	OGZ=
con _ suo	lD3?
con _ terminada	bN:I
con _ è	AJaG
con addebito	ICd6
con addebito diretto	=McJ
con addebito in	eJ??
con addebito sul	OGZ=
con bancomat	bHE=
con bollettino	4Ik>
con bonifico	K@c=
con bonifico del	eGJ3
con cargo	YFR/
con cargo a	YFR/
con carta	Q7o"
con carta #	^N@I
con carta di	C;dA
con carta o	>NcD
con cheque	aC[1
con decreto	IKe;
con decreto ingiuntivo	IKe;
con domiciliación	:Ki8
con domiciliación bancaria	:Ki8
con domiciliazione	LJa7
con el	VY0a
con el código	EF3k
con el depósito	dI?:
con el que	XGP=
con el saldo	fA=E
con este	3=W^
con este cupón	?LaH
con este documento	<?^X
con f	5>dM
con f #	5>dM
con fecha	^@6P
con fecha #	^@6P
con il	W?QM
con il bollettino	,CaV
con il deposito	fI9F
con il pagamento	XEP8
con il suo	lD3?
con l'addebito	CHf7
con l'addebito in	>Ih;
con l'app	8DYS
con l'app io	=M_J
con la	iLC:
con la cuota	JLb6
con la domiciliazione	+LsF
con la fattura	a@J=
con la que	aM@D
con le	;@aF
con lectura	<<n4
con lo	SBb6
con meno	;>o1
con meno de	DEd>
con nota	Zi*4
con nota di	?p(:
con recibo	?McD
con recibo domiciliado	?McD
con reducción	7<@h
con su	Y;=]
con su factura	@A<c
con su saldo	fJ;G
con tarjeta	TAa:
con tarjeta #	aKAE
con tarjeta o	ILo-
con tarjeta por	EMd<
con tarjeta terminada	bN:I
con un	>>aJ
con un día	JGc>
concept	5s6-
concepto	7<?l
concepto :	?G?f
concepto de	II=a
concert	<D@e
concession	7:8l
condicion	??:i
condition	48[S
condition de	E?c?
condition général	<C>f
condition of	DHEa
condizioni	K<5i
condizioni economiche	AAIc
condominiali	X6IQ
condominiali #	aJS9
condominiali # :	aJS9
condominiali _ :	aJS9
condominiali _ questo	T>V9
condominiali di	T>V9
condominiali di questo	T>V9
condominio	R6;b
condominio le	ECFa
condominio non	<Gl;
condominio via	?IJb
condominium	@DCc
condomino	BE<b
condonación	@7l4
condonación de	D:f;
condonada	2q20
condonada por	>e;>
condonado	"~@"
condonado _ deuda	DaC=
condonado el	:l58
condonado la	?_K;
condonan	KLb?
condonan los	KLb?
condono	-al%
conducteur	?I@e
conductor	^;LI
conductor _ #	FM>b
conductor _ paga	kB5>
conductor adicional	AD=c
confermata	B-r0
confiance	?D9f
conforme	E-Ne
conformément	9FNa
conformément au	=I>d
conguaglio _ suo	TGW:
conguaglio spese	A]_.
congé	;DAf
conoscenza	nB1=
consegna	:>cH
conseiller	AC7h
consejería	b9N7
consejería _ la	TDW=
consejería abona	YGR=
conservancy	<EBd
conservancy charg	<EBd
conservare	/XKa
conservare _ cura	>Hg9
conservare _ il	E>aC
conservare a	>Hg9
conservare a cura	>Hg9
conservare per	;;YW
conservare per il	E>aC
conservatoire	]A@R
conservatory	EE=d
conserve	'-cZ
conserve _ factura	5<La
conserve _ justificante	@JSW
conserve _ parte	B6p0
conserve el	@JSW
conserve el justificante	@JSW
conserve esta	41[X
conserve esta factura	5<La
conserve esta parte	E9d?
conserve su	:FVX
conserver	O[Z.
conserver _ limitation	HBaC
conserver _ pas	?f<B
conserver _ vos	E=aG
conserver avec	E=aG
conserver avec vos	E=aG
conserver ne	>g:C
conserver ne pas	?f<B
conserver par	D>]H
conserver sans	HBaC
conserver sans limitation	HBaC
conservez	8>M]
conservi	F=e>
conservi _ ricevuta	GHd9
conservi la	MFa:
conservi la ricevuta	GHd9
considerare	G_S5
considérez	F9US
consignation	aBH:
consommation	56:s
consorcio	:<Ce
consorcio _ compensación	=HTU
consorcio de	=FSW
consorcio de compensación	=HTU
consorzio	EE?a
consorzio _ bonifica	EE?a
consorzio di	EE?a
consorzio di bonifica	EE?a
consta	55nE
consta como	M<g)
constat	7^]3
constat d'infraction	7^]3
constituye	Dj86
consulta	MWY)
consultation	84Ya
consumati	<D]Q
consumato	<H_H
consumatore	IIaD
consumer	;AEc
consumi	I5WQ
consumi stimati	=9h8
consumida	GAaM
consumido	>?VW
consumo	QABb
consumo #	>IKc
consumo :	LAb3
consumo : la	WJP@
consumo _ :	F?aN
consumo _ la	WJP@
consumo de	]:3a
consumption	:FBi
contabile	bB8Q
contabilidad	Bk38
contabilità	@m05
contable	;s<-
contact	?D[M
contactles	e8c,
contactles _ #	g??:
contado	^=Y+
contado _ en	bG<C
contado cobrado	bG<C
contado cobrado en	bG<C
contador	7c1b
container	C@;g
contant	~,Z"
contant :	eE?<
contant : #	eE?<
contant _ #	iD>8
contant _ bedankt	jL3C
contant betalen	7Dy(
contant ontvangen	nD9/
contant voldaan	rI77
contanti	l1Q5
contanti :	aJA@
contanti : #	aJA@
contanti _ #	eFG;
contanti _ motta	YHR>
contanti g	YHR>
contanti g motta	YHR>
contanti grazie	cL@<
contatore	=B9i
conteggio	@B>f
content	;CGf
contestation	5Tp(
contestation _ acceptée	Ed7B
contestation est	A]T:
contestation est acceptée	Ed7B
contestato	7Gi:
contester	DA<c
contestuale	aJBA
contestuale _ contanti	aJBA
contestuale in	aJBA
contestuale in contanti	aJBA
conti	;T>W
continu	E_=O
continue _ pay	CLd?
continue to	CLd?
continue to pay	CLd?
continuou	aCBE
conto	_SR5
conto :	bD.V
conto _ #	qC0C
conto _ :	ZK5T
conto _ a	L=K[
conto _ addebito	=?f>
conto _ deve	BLaF
conto _ di	ZKS?
conto _ il	PE8^
conto _ la	@Eo2
conto _ non	0GQd
conto _ previsto	aGCA
conto _ scadenza	cK@?
conto _ è	?LfF
conto canoni	LJb=
conto che	VC]8
conto come	aJE@
conto corrente	PE_,
conto corrente il	gLF?
conto del	*BKh
conto della	@@Ha
conto e	<KaO
conto estinto	;>h=
conto estinto addebito	=?f>
conto iban	AHbA
conto il	iGK2
conto il #	nH>4
conto it	aJH=
conto it #	aJH=
conto la	:NdR
conto non	:Fq/
conto non deve	BLaF
conto non è	?LfF
conto risparmia	BJe;
conto si	IDf<
conto va	AKc?
conto è	UVN4
conto è a	O>ZB
conto è previsto	aGCA
contra	k/I6
contra _ :	3Hk@
contra _ acto	KKAa
contra este	KKAa
contra este acto	KKAa
contra la	B?VT
contra reembolso	V;X5
contra reembolso :	3Hk@
contract	J1Lb
contract :	JGbC
contract _ #	?<aL
contract _ betaalt	aCO4
contract _ ¤	IEbC
contract bestuurder	aCO4
contract bestuurder betaalt	aCO4
contract cancell	J@k6
contract cancell #	J@k6
contractor	=FAe
contractual	GFi7
contraente	;?@f
contrario	k<.R
contrassegno	Z6g-
contrassegno _ dal	hA0?
contrat	Hd?N
contrat #	ADEa
contrat # #	ADEa
contrat _ #	a8/R
contrat _ le	I<YQ
contrat _ n	[?CJ
contrat _ pris	Ja@N
contrat _ résilié	E=aM
contrat de	8ENf
contrat résilié	IdL8
contrat résilié le	K?aH
contrat sera	E?US
contrat sera résilié	E?ZN
contrato	44Ij
contrato _ #	CIAc
contrato de	EC>c
contrato se	HG=c
contratto	1KKa
contratto _ #	A=<j
contratto _ il	CLd@
contravention	:[=X
contravention est	Bi<4
contre	P^U6
contre #	cEB?
contre _ #	ZAc:
contre _ le	>c?>
contre passée	>c?>
contre passée le	>c?>
contribucion	ZKO<
contribuente	;?[[
contribuente :	DECb
contributie	^FW9
contributie #	RA8a
contributie # geïncasseerd	WMW@
contributie _ #	=aU=
contributie _ geïncasseerd	WMW@
contributie _ ons	]H?J
contributie _ we	TFY;
contributie bieden	ZGQ>
contributie bieden we	ZGQ>
contributie van	Aa8[
contribution	T25e
contributo	5.Ya
contributo di	=IJb
contribuyente	:9[S
controle	50YW
controllo	V97U
controparte	l2G0
contrôle	@;Fm
contrôle de	@K]S
convenience	EJc?
conveniencia	:JQa
convenio	=MYP
convenu	[B6W
convenu au	ZD@S
convenzionato	dD?C
convenzione	[8b-
convenzione _ salda	cJ?@
convenzione diretta	hE::
convenzione diretta salda	cJ?@
cool	@VVE
cool _ period	CZW<
cool off	CZW<
cool off period	CZW<
coolabah	B@>d
cooperativa	@@@c
coordinate	?=T]
coordonné	;<_S
coordonné bancair	C?Eb
cop	KFa>
cop #	KFa>
cop # #	GF^>
cop _ #	GF^>
copago	I/v-
copago _ #	M:f3
copago a	?G;f
copago del	>?l2
copago ¤	S?a7
copago ¤ #	S?a7
copay	=2o3
copay _ zero	.3p=
copay ¤	.3p=
copay ¤ zero	.3p=
coperta	o7C.
coperta dal	lD4:
coperto	f@K/
copi	8Dt/
copi of	CKc>
copia	1c]7
copia _ archivio	Gi6>
copia _ archivo	Ib;B
copia _ cortesia	F7TV
copia _ el	<YP9
copia _ factura	H9e@
copia _ fattura	FCk2
copia _ il	0YY1
copia _ la	1Z?^
copia _ su	Kc:E
copia cliente	?)u-
copia conforme	E:J^
copia de	D4q3
copia de factura	H9e@
copia de la	FEaB
copia del	9EaN
copia della fattura	GGf7
copia di	F6YS
copia di cortesia	F7TV
copia fattura	D>cA
copia para	6r:2
copia para archivo	Ib;B
copia para el	<YP9
copia para su	Kc:E
copia per	*qF5
copia per archivio	Gi6>
copia per il	0YY1
copia per la	?@@d
copie	;ai(
copie _ au	>bH=
copie _ la	CCFa
copie _ notre	C=g9
copie _ vos	?aW4
copie _ à	KJa<
copie de	95iI
copie de la	CCFa
copie de notre	C=g9
copie envoyée	KJa<
copie envoyée à	KJa<
copie pour	Qf-;
copie pour vos	Ea<@
copre	^3Z0
copre _ #	9Il4
copre i	ELaB
copre il	7Fk8
copre il #	AKc>
copre solo	>OK^
copropriétair	EI<d
copropriétaire	WG@V
copropriété	?CGc
copy	@qL.
copy _ a	@bBI
copy _ as	DHj5
copy _ for	ZV@D
copy _ not	BaFD
copy _ original	KH]@
copy _ payment	FJcA
copy _ your	>]GI
copy bill	FLf:
copy bill as	FLf:
copy do	BaFD
copy do not	BaFD
copy for	>]GI
copy for your	>]GI
copy invoice	B7RT
copy invoice original	KH]@
copy invoice payment	FJcA
copy not	?cAB
copy not a	@bBI
copy of	C;p3
cordiali	?AFc
cordiali saluti	ADGa
cork	B?Ae
corn	<KMe
corner	>ADf
corona	9><j
corp	DEDb
corporation	?EEf
corre	(WeJ
corre _ cuenta	=Kg<
corre _ su	0FpA
corre de	0Er=
corre de su	1EoB
corre por	>KaL
corre por cuenta	@Mc?
correct	;Pf*
correct invoice	<He/
correctie	;Am3
correction	@G=b
corrente	PE_,
corrente _ #	hKA?
corrente il	gLF?
corrente il #	gLF?
correo	>:bJ
corresponde	.eIH
corriente	f<DA
corriente de	Y@JK
corriente el	aNAI
corriere	c8a*
corrispettivo	Z@a)
corso	aL(Q
corso _ nuoto	Vd@6
corso di	X]6G
corso di nuoto	Vd@6
corte	G;QW
corte _ #	DOGa
corte _ suministro	HIc?
corte de suministro	HIc?
cortesia	F7TV
cortesia _ #	JB?a
cortesia _ di	J>d>
cortesia _ fattura	HGaC
cortesia della	HGaC
cortesia della fattura	HGaC
cortesia priva	J>d>
cortesia priva di	J>d>
cosa	6;Dj
cost	P,F_
cost _ be	d<D=
cost _ the	VM@W
cost _ this	UJX>
cost _ ¤	aE:I
cost of	Y@WB
cost of this	UJX>
cost ¤	0DHh
cost ¤ #	0DHh
costa	NF;_
coste	V_L2
costituisce	Fn4>
costituisce _ di	Hf<C
costituisce fattura	Kf;D
costituisce richiesta	Hf<C
costituisce richiesta di	Hf<C
costo	j-Z4
costo _ gestione	J?c@
costo di	J?c@
costo di gestione	J?c@
costume	C?<i
così	Jb5F
cotisation #	Q-YM
cotisation # encaissée	XFd4
cotisation # ¤	YCa9
cotisation _ #	B;Oa
cotisation _ :	@C=e
cotisation _ encaissée	XFd4
cotisation _ plus	:HfE
cotisation _ prélevée	eI@@
cotisation _ sur	dG9D
cotisation _ un	?^>Y
cotisation _ ¤	YCa9
cotisation _ à	fEB5
cotisation annuelle	3?R_
cotisation est	YIX<
cotisation est prélevée	bLBE
cotisation impayée	JCa?
cotisation n'est	:HfE
cotisation n'est plus	:HfE
cotisation précomptée	dG9D
cotisation précomptée sur	dG9D
cottag	DGGa
cottage	@>?j
cough	BFBa
cough up	BFBa
coulance	7p16
coulance _ in	Bb@B
coulance niet	Bb@B
coulance niet in	Bb@B
could	/EpF
could _ be	;Hg=
could _ drop	FLd;
could _ take	<MgG
could _ transfer	GIbA
could not	1Fr7
could not be	;Hg<
could not take	<MgG
could you drop	FLd;
could you transfer	GIbA
couldn't	9CRZ
couldn't _ the	@Le=
couldn't _ your	HJAc
couldn't charge	=HRT
couldn't charge the	@Le=
couleur	Z?NF
council _ #	6b:D
council _ :	?_:Q
council _ bill	;Ed@
council _ the	]H;O
council meet	UJX>
council on	?eD<
council on #	?eD<
council pays	TKd1
council tax	9CWT
council tax #	B?@j
council tax :	?_:Q
council tax bill	;Ed@
count	?a=a
counter _ #	fJ8E
county	W0Ca
county _ service	aEX4
county council	]?>H
county music	aEX4
county music service	aEX4
county tax	EGCa
county treasurer	AA<g
coupe	[@R=
coupe la	9F_L
coupon	;C7n
coupon à	>MH^
cour	@CIb
cour _ #	@F@f
cour _ :	A=f<
cour _ de	e@5B
cour _ la	?AbB
cour _ à	AIh7
cour annulé	J=m5
cour d'année	?;YN
cour d'année :	A=f<
courant	=3El
couronne	=@?g
courrier	9NaL
course	7PCc
course _ week	JNb?
course _ ¤	DFCa
course after	JNb?
course after week	JNb?
course fee	DE=c
court _ #	2hCB
court at	?GD_
court book	C;bD
court may	>KYO
courtesy	AhC7
couvert	X4KP
couvert _ totalité	f>=A
couvert _ votre	WJT@
couvert la	h=9<
couvert que	9Gi:
couvre	d6J4
couvre _ la	ZCQ:
couvre _ totalité	aF?H
couvre la	aF?H
couvre la totalité	aF?H
cove	FDGa
cover	^9TG
cover _ #	DLgE
cover _ bill	aDCC
cover _ invoice	aCDB
cover _ on	DNEa
cover _ service	DKa@
cover _ your	TE_6
cover by	]BZ6
cover by the	^JQ?
cover by your	VE_2
cover for	EJFa
cover has	GMb@
cover the	XFa4
cover this	f7CF
cover this bill	aDCC
cover this invoice	aCDB
cover this service	DKa@
cover ¤	>Mj9
cover ¤ #	>Mj9
coverage	@GRX
coût	>=K]
cpam	bBI8
cpam _ rhône	bBI8
cpam du	bBI8
cpam du rhône	bBI8
cpas	j0K1
cpas de	hC<8
cpas n'intervient	@?e9
cr	,=bX
cream	CCBd
credit #	AO;Y
credit :	:gL;
credit : ¤	=l/I
credit ?	JJj5
credit _ #	5/mI
credit _ account	]PC9
credit _ and	KLf:
credit _ cn	=Y[7
credit _ cover	aCCC
credit _ for	IHe*
credit _ full	7l5>
credit _ last	IKa@
credit _ statement	F7?c
credit _ you	]CT=
credit _ your	J?j1
credit _ zero	7'|;
credit _ ¤	Qh9F
credit agreement	MMbC
credit balance	^AP?
credit by	RV;T
credit by ¤	WY@>
credit card	M.F_
credit card statement	F7?c
credit in	7l5>
credit in full	7l5>
credit limit	<:9j
credit memo	4o9.
credit note	7{B"
credit note cn	=Y[7
credit of	><s1
credit of ¤	><s1
credit on	f:?=
credit on your	aFDH
credit request	L<b?
credit since	IKa@
credit since last	IKa@
credit so	a@BK
credit this	DaDD
credit to	;Cj>
credit to your	;Dn2
credit union	<9;h
credit you	]F9X
credit ¤	4(~1
credit ¤ #	DNf:
credit ¤ zero	7'|;
creditcard	e)o"
creditcard #	a;]0
creditcard # belast	fB4=
creditcard # geweigerd	>EaA
creditcard # verlopen	>FaB
creditcard _ #	GLg7
creditcard _ belast	fB4=
creditcard _ geweigerd	;Ae>
creditcard _ op	aDQ?
creditcard _ verlopen	8De@
creditcard die	XAQ=
creditcard eindigend	aCQ?
creditcard eindigend op	aCQ?
creditcard is	9Aj7
creditcard is verlopen	@KbE
creditcard op	cM@D
crediter	8ig#
crediter van	<jR+
creditfactuur	+|.%
crediti	3/i@
creditnota	({a"
creditnota #	8a[5
creditnota # #	;j*9
creditnota _ #	6jQ3
creditnota _ factuur	Gf=8
creditnota _ het	EaBC
creditnota _ ¤	HAd=
creditnota bij	Gf=8
creditnota bij factuur	Gf=8
creditnota cn	CFaC
creditnota cn #	CFaC
creditnota voor	EaBC
creditnota voor het	EaBC
creditnota's	>8l4
credito	Pm^"
credito #	[<TA
credito _ #	#_l%
credito _ a	>An2
credito _ al	D?N]
credito _ bolletta	a@CA
credito _ esaurito	;<cC
credito _ il	@h89
credito _ insufficiente	??cB
credito _ o	@LbF
credito _ restano	E<bC
credito _ storno	Mc@K
credito _ ¤	bTD=
credito a	Md<J
credito a storno	Mc@K
credito della	h<=;
credito della bolletta	a@CA
credito di	^VD;
credito di ¤	eW<=
credito n	GDbD
credito n #	GDbD
credito non	II]<
credito per	DJ]8
credito prepagato	W8a>
credito prepagato esaurito	;<cC
credito residuo	UHY;
credito restano	?EdB
credito stralciato	2q-3
credito telefonico	Q?WE
creditor	ZC7U
creditore	6HV_
creek	>;Bh
crete	>><h
cristalli	a;V6
cristalli :	a;V6
croisé	E4Ka
cros	A?Cf
cross	=BCb
crou	C:g<
crown	2M4s
crown _ #	>DLf
crèche	e+DJ
créance	0z4+
créance _ le	Oe>;
créance abandonnée	<g@:
créancier	^@EL
créancier hypothécaire	bFL0
crédit	@gX<
crédit #	Fh@8
crédit _ #	GaE@
crédit de	cE@=
créditeur	SXA9
créditeur de	c;J>
crédito	JcJ:
crédito #	;Z>Q
crédito # #	;Z>Q
crédito _ #	aY.H
crédito _ :	iE59
crédito _ aplicada	J>aG
crédito _ el	Dd>D
crédito aplicada	E8gG
crédito parcial	J>aG
crédito parcial aplicada	J>aG
crédito por	=XW<
crédito por el	Dd>D
créditée	2k59
cse	eDG4
ct	RC?_
cta	R=6^
cta _ #	eG7C
cualquier	19Le
cualquier cajero	IMAa
cualquier oxxo	IJ?a
cuando	17oE
cuando _ la	LHa@
cuando presente	:JeG
cuando pueda	JDc6
cuanto	@Cg:
cuanto recibamo	BGc=
cuatro	EH8d
cuatro años	FH:b
cubierta	8@g>
cubierta _ la	<Ac?
cubierta por	<Ac?
cubierta por la	<Ac?
cubierto	a9L@
cubierto _ #	Z?EM
cubierto _ su	WJP@
cubierto al	a@H?
cubierto al #	a@H?
cubierto todo	WJP@
cubierto todo su	WJP@
cubre	O,dC
cubre #	5Fm8
cubre # ¤	5Fm8
cubre _ #	;JaQ
cubre _ el	hM<<
cubre _ factura	dJ;K
cubre _ importe	eD<C
cubre _ una	FEcA
cubre _ ¤	5Fm8
cubre el	a=K?
cubre el #	@N_F
cubre el importe	eD<C
cubre esta	b6O2
cubre este	@Ec<
cubre hasta	XMa=
cubre la	5?_P
cubre su	LG5]
cubren	FKe=
cubrir	?AaE
cuenta	a>PE
cuenta #	>?bO
cuenta # #	9DBi
cuenta # :	UKU6
cuenta # ¤	2Dl;
cuenta :	M8TP
cuenta : #	XG0[
cuenta _ #	fA?E
cuenta _ a	u@8+
cuenta _ abonado	DMaD
cuenta _ aviso	>Bq4
cuenta _ con	?AbN
cuenta _ el	aKLF
cuenta _ en	eL@@
cuenta _ factura	E_M=
cuenta _ no	=Tc(
cuenta _ partir	cN>I
cuenta _ su	>7m3
cuenta _ un	PLa8
cuenta _ usted	DNc;
cuenta _ ¤	2Dl;
cuenta a	cN>I
cuenta a partir	cN>I
cuenta bancaria	aN?E
cuenta cancelada	<2Ta
cuenta cancelada no	MAf;
cuenta corriente	VM=V
cuenta corriente el	aNAI
cuenta de	@8Qa
cuenta de la	>BTY
cuenta del	XAd0
cuenta el	bCP9
cuenta el #	aFS2
cuenta es	XG:R
cuenta es #	XG:R
cuenta esta	HY<]
cuenta este	;Bq4
cuenta este aviso	>Bq4
cuenta habitual	dHA;
cuenta la	aAN=
cuenta que	SH:X
cuenta tiene un	PLa8
cuenta y	MD>_
cuenta ya	A]R7
cuenta ya abonado	DMaD
cuenta ya no	H^H;
cuesta	:C6m
cui _ in	YHR>
cui sopra	YHR>
cui sopra in	YHR>
cuneo	AMNa
cuneo #	AMNa
cuneo # gennaio	AMNa
cuneo _ gennaio	AMNa
cuota #	O,PS
cuota # #	bAX,
cuota # de	U<QL
cuota :	.T3i
cuota : #	1:<k
cuota _ #	gAEC
cuota _ al	a[63
cuota _ de	a3P?
cuota _ el	@LYT
cuota _ en	bAE:
cuota _ este	UQR3
cuota _ la	PD_;
cuota _ no	0Cq=
cuota _ se	YZ>A
cuota _ socio	_W?9
cuota de	a>N@
cuota de este	UQR3
cuota de socio	eBC;
cuota en	7Gl7
cuota fija	T?PN
cuota fija de	dM>E
cuota fija no	2Gn>
cuota pagada	NK_8
cuota pagada #	NK_8
cuota pendiente	D6K^
cuota por	=FhA
cuota por pagar	LGaC
cuota resultante	P>[7
cuota resultante de	P>[7
cupón	T3UU
cura	X7PK
current	C9Hf
current _ :	8L^L
current account	dIE;
current charg	0E[Z
currently	9Da[
currently _ by	<EgA
currently pay	<EgA
currently pay by	<EgA
curso _ paga	JHa:
curso lo	JHa:
curso lo paga	JHa:
cursu	Y;PF
custom	:S:a
custom only	BY@U
customer #	>>Eh
customer :	@?XT
customer _ #	5e7M
customer _ be	=MbF
customer _ direct	;HRY
customer on	:Gm3
customer will	=MbF
customer will be	=MbF
cut	V>DW
cut _ remov	FAEc
cut and	Z?AS
cut and remov	FAEc
cut off	BJ@h
cylinder	B@>c
cylindre	::@h
código	6=RZ
código _ barra	?EST
código de	>ERV
código de barra	?EST
cómo	@DCe
d	ZI*a
d #	?_:R
d # #	Ge?=
d _ #	Ab;M
d d	Yd<7
d d #	Ed=C
d'abord	4FQa
d'abord le	?MeE
d'accè	DC?b
d'achat	V@a4
d'achat déduit	TLR>
d'acqua	dD>A
d'aide	@HTU
d'allocation	>AO[
d'annulation	A6t.
d'annulation :	HCcB
d'annulation : #	HCcB
d'annulation _ #	HCcB
d'année	<;XP
d'année :	A=f<
d'approvisionner	iC8=
d'approvisionner _ compte	iC8=
d'approvisionner votre	iC8=
d'approvisionner votre compte	iC8=
d'aprè	A4[S
d'assurance	?E7e
d'auteur	VHa<
d'autore	aDa8
d'avoir	6k>-
d'avril	bGB?
d'eau	Cd<D
d'envoi	BHDc
d'escompte	<?Ad
d'escompte _ paiement	ID5g
d'escompte pour	ID5g
d'escompte pour paiement	ID5g
d'essai	=pF,
d'habitation	DFAc
d'habitude	kC6G
d'honneur	;n61
d'ici	2C3s
d'ici _ #	2C3s
d'ici au	8J>i
d'ici au #	8J>i
d'ici le	?E:h
d'ici le #	?E:h
d'imposition	65l6
d'imposta	R:d5
d'impôt	>[8[
d'information	Ua?=
d'infraction	7^]3
d'inscription	dSL*
d'octobre	WGS8
d'octobre :	WGT4
d'office	gBJ3
d'office _ le	IGaB
d'un	(JZY
d'un _ sans	FEc>
d'un _ total	>cBE
d'un _ à	GA8i
d'un avoir	<Kc5
d'un dégrèvement	@aFH
d'un dégrèvement total	@aFH
d'une	?A_K
d'une _ de	JNb@
d'échantillon	4>9k
d'échéance	)IWQ
d'échéance :	?Li:
d'œuvre	EEAb
da #	Z@OE
da :	gIA9
da _ #	=<Dh
da _ :	,?nG
da _ a	:8^K
da _ al	1Cp5
da _ alla	QE[<
da _ entro	=DPY
da _ erste	ZCU?
da _ firmato	QHY?
da _ il	k<:8
da _ in	.Ui6
da _ la	:?VX
da _ non	F^:S
da _ per	=<]R
da _ su	_53[
da _ uns	iF7D
da _ zero	oB6-
da _ ¤	aBT.
da approvare	;cO9
da approvare in	G]O;
da bollo	HECa
da chiedere	?CJX
da compilare	?GeA
da compilare e	@IcC
da conservare	5aX6
da conservare a	>Hg9
da conservare per	E>aC
da der	HFa>
da die	ZCU?
da die erste	ZCU?
da gennaio	;De?
da inviare	ZMQ@
da lei	]@V2
da ottobre	:Kf>
da pagare	JHe6
da pagare #	7AO[
da pagare :	;@x&
da pagare entro	DE>f
da pagare in	;Jg>
da pagare zero	oB6-
da pagare ¤	eAG9
da parte	iE:B
da paypal	bI?A
da presentare	CBk2
da restituire	EIaD
da restituire firmato	EIaD
da saldare	1=jB
da sie	iF7D
da sie uns	iF7D
da sola	f=3?
da solo	hG7L
da solo il	aM?J
da un	9IWX
da versare	5VNT
da versare in	>Kf9
da versare ¤	KFe3
da ¤	EI>c
da ¤ #	EI>c
daan	X>?[
daarna	0=]V
daarna _ bij	CMaC
daarna _ uw	;KPY
daarom	/:X_
daarom _ u	<AQa
daarom niet	;Dg<
daarom ontvangt	<Bg;
daarom ontvangt u	<Bg;
daarvan	<<2p
daarvoor	=;TW
daarvoor een	B=ZO
dabei	JL@_
dach	?AAe
dachdeckerei	TFV@
dachdeckerei wessl	TFV@
dad	AId>
dada	Fi:7
dada _ baja	Fi:7
dada de	Fi:7
dada de baja	Fi:7
dado	7WW@
dado _ baja	<YQD
dado de	;YT@
dado de baja	<YQD
dafür	M?,j
dag	A>OZ
dag nadat	IM?a
dag van	?I_E
dagen	DAIc
dagen :	IN@a
dagen _ de	<H_G
dagen _ factuurdatum	aK@N
dagen na de	IJf9
dagen na factuurdatum	aK@N
dagen over	aIK?
daghospitaal	>DIf
daghospitaal #	>DIf
dagopvang	@G^O
dagteken	:?=p
dagteken :	@LCh
dagteken : #	@LCh
dagteken _ #	?KCi
daher	8Om%
daher _ sie	?FaC
daher an	?FaC
daher an sie	?FaC
daher direkt	:Eg>
dahin _ sie	LLk4
dai	a<2_
dai _ sociali	bCB>
dai servizi	bCB>
dai servizi sociali	bCB>
daily	RA0a
dal	kK<@
dal #	,?;y
dal # #	BKCc
dal # gennaio	CKAb
dal _ #	BKCc
dal _ :	)GlR
dal _ al	:FZU
dal _ cauzionale	n<0<
dal _ che	f@;E
dal _ conto	nAG4
dal _ da	^X:<
dal _ dei	fGP5
dal _ del	?JaK
dal _ della	RD/e
dal _ di	hLI6
dal _ gennaio	CKAb
dal _ prepagato	aF>C
dal _ spese	dK8E
dal borsellino	gD>8
dal cliente	QFh<
dal comune	Ob37
dal conto	Y@a5
dal contributo	aAa7
dal corriere	hA0?
dal credito	kA79
dal credito prepagato	aF>C
dal datore	eG>?
dal datore di	eG>?
dal deposito	n<0<
dal deposito cauzionale	n<0<
dal giudice	AaT:
dal giudice di	AaT:
dal lunedì	@FXR
dal lunedì al	@FXR
dal mese	?BDb
dal ricevimento della	HL5h
dal suo	mD6>
dal suo conto	mF4?
dalen	]::W
dall'addebito	6Gl6
dall'app	HDAa
dall'area	@Hd@
dall'assicurazione	c@K6
dall'assicurazione _ controparte	eB@9
dall'azienda	X>_2
dall'ente	K^>H
dall'inquilino	DDc;
dalla	cNQ0
dalla _ #	>k?8
dalla _ bolletta	<IcK
dalla _ carta	WIZ8
dalla _ del	dIQ?
dalla _ fattura	6?iA
dalla _ il	@N@b
dalla _ n	=mB0
dalla _ pensione	aJAC
dalla _ per	dJ:D
dalla _ rata	AMg:
dalla banca	:ARa
dalla bolletta	<aV6
dalla bolletta n	?eE:
dalla caparra	c=BC
dalla carta	oD82
dalla cauzione	j?7=
dalla compagnia	RKU=
dalla data	FM@b
dalla fattura	>kA3
dalla fattura #	@dB>
dalla fattura n	HfH8
dalla n	GbF@
dalla n #	GbF@
dalla pensione	c=L6
dalla polizza	aCU6
dalla prossima	3Gq=
dalla prossima bolletta	<IcK
dalla prossima rata	DMe;
dalla rata	ALaA
dalla scadenza	@EOW
dalla sua pensione	aJAC
dalla tua	WIZ8
dalla tua carta	WIZ8
dalle	BH>d
dallo	Wl@'
dallo studio	In:-
damage	8FVX
damit	V^H;
damit abgeschlossen	]7[8
damit ist	]BN>
damo	BaFA
dan	+3Pm
dan _ #	<HBe
dan _ de	?AKa
dan _ een	GK:e
dan _ er	GL?a
dan _ het	8HSU
dan _ ik	BFBa
dan _ jaar	LLAa
dan _ u	B<aL
dan _ uw	HI;d
dan _ wij	E>Na
dan _ zelf	@E=d
dan blijft	CGe?
dan een	;LI]
dan hoeft	AIg=
dan hoeft u	AIm0
dan in	ELc@
dan is	?MfA
dan kunt	E@aO
dan kunt u	E@aO
dan niet	@C:f
dan schrijven	GM^=
dan schrijven wij	IMa=
dan voor	YGT>
dan wordt	?KLZ
dan wordt het	@MOW
danach	S6;c
danach bei	JKb?
danach buchen	<Kd?
danach buchen wir	<Kd?
daniel	=BBh
dank	a6Q=
dank !	;E7m
dank :	0Mm;
dank : #	0Mm;
dank _ #	0Mm;
dank _ ihren	CG7e
dank _ wel	]KR2
dank für	<DN_
dank für ihren	CG7e
dank u wel	RLa4
danke	R=CU
danke !	eFL2
danke ! dachdeckerei	TFV@
danke _ dachdeckerei	TFV@
danken	3;iF
danken _ ihnen	>HdA
danken für	=?aI
danken wir	>HdA
danken wir ihnen	>HdA
dankend	Q;i:
dankend _ #	lJ;4
dankend _ :	4KWa
dankend _ am	DHl&
dankend _ bar	hGL.
dankend erhalten	K<iB
dankend erhalten #	lJ;4
dankend erhalten :	4KWa
dankend erhalten am	DHl&
dankend in	ZHR;
dankend in bar	ZHR;
dann	>-W^
dann _ sie	QGi7
dann _ wir	<CeI
dann versäumen	EKaC
dann versäumen sie	EKaC
danno	a=2Z
dans _ #	?U=_
dans _ cahier	>GM[
dans _ mensualité	bNL7
dans _ mois	LHe;
dans _ à	_AY7
dans le	;@QZ
dans le cahier	>GM[
dans le mois	LHe;
dans les	>WBa
dans les #	?U=_
dans les délai	HYS9
dans un	KM=a
dans un délai	MM@^
dans vos	_MI>
dar	9An=
dar _ baja	>ChB
dar de	>ChB
dar de baja	>ChB
darf	FJc@
dará	HHc?
dará _ a	JHc;
dará lugar	JHc;
dará lugar a	JHc;
das _ #	;?8m
das _ bei	5Cp-
das _ bis	AL6i
das _ damit	>Dd=
das _ die	=FTW
das _ entfällt	EdA9
das _ für	Sa<E
das _ geht	bJE=
das _ hat	?Eb?
das _ ist	Qe/A
das _ jahr	4B_N
das _ lastschriftverfahren	DGa>
das _ mit	FNg9
das _ nicht	AL<d
das _ rechnet	iG<9
das _ von	IW>]
das _ wird	D^X3
das _ wurde	T_L2
das _ zahlt	;Mg=
das _ übernimmt	VH_;
das _ überweist	aKK=
das bequeme	DGa>
das bequeme lastschriftverfahren	DGa>
das essensgeld	dFD@
das finanzamt	aTG<
das geld	a7AN
das geld nicht	EG:c
das jobcenter	b8T5
das jobcenter zahlt	;Mg=
das jobcenter überweist	aKK=
das jugendamt	a>QC
das jugendamt übernimmt	VIZ>
das lastschriftmandat	9Fo2
das original	?2m4
das sepa	FMi2
das startgeld	CaZ0
das verfahren	LZX8
das verfahren damit	>Dd=
das verfahren ist	ZT5G
das verwarnungsgeld	VKa4
das war	H[?O
das wasser	MNc>
dass	72Ie
dass sie	LA.k
dat	D.9s
dat _ #	?E:g
dat _ de	8AZR
dat _ op	dBM=
dat _ zo	]F?J
dat bedrag	@NZR
dat er	eL><
dat er op	eL><
dat kan	DL>a
dat u	87^R
dat u de	>DbE
dat wij	_DO@
data _ emissione	6F_W
data _ emissão	DMHa
data addebito	bHH?
data addebito #	bHH?
data de	DMHa
data de emissão	DMHa
data di	aA[@
data di emissione	6F_W
data fattura	<CaK
data scadenza	4LKl
data scadenza #	4LKl
datant	CWX9
datant _ le	CWX9
date	JBHg
date # #	KHEa
date : #	aI@N
date _ #	VI>[
date _ :	<FBh
date _ facturation	AMAe
date _ facture	IJ:d
date _ jan	<MFf
date _ pay	HIaC
date _ payment	FI>c
date _ prélèvement	tK6.
date _ service	=C_H
date _ this	9JXS
date and	CN<g
date by	JOCa
date d'envoi	BHDc
date d'échéance	@HbA
date de	e?-P
date de facturation	AMAe
date de facture	IJ:d
date de prélèvement	tK6.
date for	DF?e
date for payment	GI@a
date of	7EOb
date of service	=C_H
date of this	LN=d
date on	GI=d
date shown	QIg5
date with	<NaD
dated	3bIH
dated #	4hK=
dated # june	H_>G
dated _ #	JFCa
dated _ june	H_>G
dated chequ	JJa>
dater _ signer	AMcA
dater et	AMcA
dater et signer	AMcA
datez _ signez	NMaA
datez et	NMaA
datez et signez	NMaA
dati	<?:h
dato	'S<k
datore	bAI:
datore _ lavoro	bAI:
datore di	bAI:
datore di lavoro	bAI:
datum	1BYW
datum #	EIKa
datum :	?E;m
datum : #	@H>i
datum _ #	=E=n
datum _ :	AGj8
datum splatnosti	FEDb
datum unterschrift	DCe<
datum vystavení	DEDa
dauer	HGAa
dauerauftrag	a,g,
dauerauftrag _ noch	FFe9
dauerauftrag läuft	FFe9
dauerauftrag läuft noch	FFe9
dauerfreigabe	dG7C
dauerfreigabe aktiv	_G>E
daughter	69>p
daughter _ director	=DFd
daughter funeral	=DFd
daughter funeral director	=DFd
davon	:?UX
davon unabhängig	@GaN
davon unberührt	KMf;
day	?IFf
day #	AJDa
day _ march	DMDc
day _ off	DaQ?
day _ receive	IKg;
day _ the	BJAf
day _ ¤	FICa
day charg	DA>e
day cool	DaQ?
day cool off	DaQ?
day for	DJBd
days	;LRY
days #	ADCh
days _ #	?@>m
days _ :	HMGa
days _ grace	IJ?c
days _ on	=Lc?
days _ this	JM?b
days after	eD2H
days ahead	FCDa
days before	EJe?
days from	FIFa
days in	KG9h
days net	EM?b
days of	FEBf
days of grace	IJ?c
days of invoice	GMb?
days of the	ML,t
days please	EDf@
daño	?Oh8
dbc	?CHf
dbc zorgproduct	?CHf
dd	v:k"
dd #	o@U+
dd # #	iB[/
dd _ #	p@T*
dd _ date	hL<9
dd _ refer	=IaC
dd _ unpaid	@Mc?
dd collection	hL<9
dd collection date	hL<9
dd on	dH]3
dd ref	_IP?
dd ref #	_IP?
dd return	8Ji=
dd return unpaid	@Mc?
de # #	d=8F
de # %	:;aQ
de # :	=HTY
de # a	CI<g
de # ab	eNC;
de # abgebucht	dN?H
de # de	XV1T
de # e	bCV.
de # f	ALaD
de # h	C;]K
de # mois	@MCc
de # personn	DGFa
de # recibido	YIQ=
de # se	;McF
de # y	aHBI
de # zzz	D?g7
de :	9@f@
de _ !	:ZHV
de _ #	OI:a
de _ %	:;aQ
de _ :	SFf7
de _ ;	^=KJ
de _ ?	CEAa
de _ ab	eNC;
de _ abgebucht	dN?H
de _ abonnement	HJg9
de _ af	I8aG
de _ al	Q=6a
de _ annulé	Ax@%
de _ anterior	7Bl4
de _ anticipé	KJh6
de _ aplicada	E8gG
de _ art	dD:P
de _ aseguradora	JH2g
de _ así	9YWC
de _ au	7ZNM
de _ aviso	@?aH
de _ banco	[JN@
de _ banque	EIc@
de _ belastingen	BaD?
de _ betaald	JFa<
de _ betaalt	^>X.
de _ betal	6K[^
de _ betalen	H7_N
de _ binnen	@JUR
de _ blijft	?3YP
de _ cargaremo	CGa@
de _ carte	W>Z<
de _ casa	8cAC
de _ celle	M@aL
de _ cette	C_5]
de _ ci	DT?a
de _ commande	dP:?
de _ commune	Cg:A
de _ compañía	UI=Z
de _ compte	aE[-
de _ con	Y6DZ
de _ confiance	?D9f
de _ consommation	?KDa
de _ consulta	dAAB
de _ contributie	ZGQ>
de _ cotisation	Q;DW
de _ courrier	?XNO
de _ cubre	fE@<
de _ cuenta	OMa=
de _ cuota	G3ZU
de _ daarvan	>=7h
de _ dag	GNcA
de _ dan	?Ih;
de _ declaración	S>Y6
de _ dekt	?Ie>
de _ del	+4^[
de _ derecho	aAAE
de _ dernier	_C=M
de _ descontado	hD>7
de _ dette	<aAN
de _ deuda	A@aM
de _ die	l:6H
de _ directo	=LdI
de _ domiciliación	ILj9
de _ dossier	>HM^
de _ dus	CJc@
de _ días	>EYN
de _ e	bCU1
de _ el	*YWU
de _ en	5^?a
de _ es	;9aa
de _ especial	EMY@
de _ est	NW^%
de _ esta	:;k8
de _ estimado	I@fC
de _ et	T>;a
de _ exercice	HB?c
de _ f	ALaD
de _ factura	[XQ"
de _ facture	?L_H
de _ factuur	:GeK
de _ familia	;Kh>
de _ famille	3JjA
de _ fauvignac	OLV@
de _ fecha	<FYN
de _ fianza	t;60
de _ firma	=Kl5
de _ gaat	VDX;
de _ geen	4Za:
de _ ging	Hb>D
de _ gracia	8LaP
de _ gracieuse	G>bA
de _ h	C;]K
de _ hacerlo	EG?b
de _ halen	cKD?
de _ hebben	><f<
de _ heeft	X>CY
de _ helaa	I;_J
de _ het	3?hE
de _ hora	JHe9
de _ incasso	@DfE
de _ int	jK?4
de _ kan	JLg8
de _ komt	5VaI
de _ krijgt	c4W0
de _ kunt	L6fI
de _ la	J.SX
de _ laat	6fAA
de _ las	EI@c
de _ le	U;NS
de _ les	DCAa
de _ loi	IJ@a
de _ los	K@[L
de _ maand	IIaA
de _ mag	B;h7
de _ matrícula	aDU>
de _ mededel	GLbD
de _ merci	RJW?
de _ mutuelle	^F8L
de _ n	1H^Y
de _ naar	[G>N
de _ nadat	IM?a
de _ ne	6a_6
de _ neemt	]G=L
de _ ni	D@@a
de _ niet	0^JR
de _ non	@F_H
de _ nota	K?b:
de _ note	>>R]
de _ notification	G>]H
de _ nómina	_CO8
de _ o	^G=N
de _ offert	:ca5
de _ om	EFAa
de _ ou	GLb@
de _ over	=dC:
de _ paga	lF:4
de _ pago	S@V8
de _ paiement	aAN6
de _ parcial	J>aG
de _ part	e7EL
de _ pasado	KIa>
de _ payant	;GdA
de _ payer	;ASX
de _ pendiente	@_L0
de _ pensión	t?:+
de _ personn	DGFa
de _ pinnen	=Dk5
de _ piso	CJa>
de _ plaza	9KbL
de _ por	>cBM
de _ pour	7;[[
de _ prochaine	9KhB
de _ précédente	;HcC
de _ présentation	HPY7
de _ póliza	HPf0
de _ que	_4W<
de _ rappel	JGaH
de _ recibido	[@V2
de _ regularizar	JIe9
de _ relance	D<_O
de _ renta	:R:a
de _ restant	ODa5
de _ reste	8Aj?
de _ ribera	ZL@R
de _ règlement	>BS^
de _ saldo	fDE7
de _ sans	Kf7D
de _ schort	IIi3
de _ schrijven	PG]:
de _ schuld	C_R:
de _ se	URS=
de _ seguro	RI:[
de _ sera	>GaR
de _ servicekosten	Fa=@
de _ será	cNC>
de _ si	B/g@
de _ sin	Fn45
de _ somme	=YDU
de _ sont	aB7a
de _ sous	KKf?
de _ su	EJAa
de _ succession	JC^7
de _ sur	3;gT
de _ tarjeta	F;OX
de _ tasa	DeA?
de _ te	B@l<
de _ termijn	Z9g3
de _ terug	<?h>
de _ terugvragen	ILd:
de _ tot	ICk5
de _ totalité	KUQ=
de _ transferencia	9I]P
de _ trimestre	]7W5
de _ tussen	DIaB
de _ u	fB4T
de _ uit	dA<J
de _ un	^IL7
de _ va	mD44
de _ vergoedt	I?e3
de _ vervaldag	EMi6
de _ vervalt	=dJ4
de _ volledig	KF4d
de _ voor	^F0a
de _ voorheff	UIa6
de _ vos	?IZR
de _ vous	/aZ>
de _ was	<Ch>
de _ werkdag	]G;W
de _ worden	eCP4
de _ wordt	h8FE
de _ y	T=IX
de _ ya	;BHb
de _ zelf	E5fD
de _ zero	T8TA
de _ ziet	>a?E
de _ zijn	ClF'
de _ zit	dE=B
de _ zona	NLa=
de _ zzz	D?g7
de _ à	C>Ra
de _ última	FIaB
de _ último	HDaE
de aanmaningskosten	A]N7
de aanmaningskosten zijn	DaA>
de aanslag betalen	KEaC
de aanslag is	GbEA
de abono	9t-F
de abril	R[a;
de achterzijde	>Kf9
de adeudo	o<D,
de adeudo directo	=LdI
de afreken	UHa;
de afschrijv	b>HE
de afvalstoffenheff	SBe0
de agua	9DWZ
de alquiler	>E>c
de antelación	DCaG
de app	4BbJ
de apremio	=<TU
de automatische	5HeO
de automatische incasso	9IaQ
de autor	a?Y5
de baja	7bFL
de baja el	<aHJ
de balie	a9U<
de banco	LJa<
de bank	^JZ<
de barra	?EST
de bedenktijd	B[R8
de bedenktijd opgezegd	F[L>
de bedragen	Ba;N
de begrot	@6e@
de behandel	KKAa
de beheerder	aEDA
de belast	PMa9
de belastingdienst	:aUD
de beschikk	BaV:
de bestell	EAh8
de betal	P4MV
de betal uit	dE?:
de betal van	P8a*
de beugel	aDV>
de beugel van	aDV>
de bewindvoerder	aFB@
de bezorger	c@M8
de bijdrage	XBT7
de bijdrage voor	XBT7
de boedel	Y?[8
de boete	LZU8
de borg	a7[/
de borg terug	B?j6
de bulletin	cF=>
de bulletin de	cF=>
de bundel	<MVT
de buren	;[:V
de cada	aL<Q
de cada mes	aMAF
de cadeaubon	e9W0
de caja	gH9C
de caja ribera	ZL@R
de cancelación	@:ZO
de cancelación :	IKbB
de cargo	bHa)
de cargo :	dLA=
de cargo en	aMI@
de carte	;.@i
de carte de	B=5h
de categoría	EMY@
de categoría especial	EMY@
de ce	aRF?
de ce courrier	?XNO
de ce mois	L^C@
de ce rappel	JGaH
de ce trimestre	]<U7
de cette	ZaM3
de cette dette	DaG@
de cette facture	/]h%
de cette relance	F<eC
de chaque	YKX7
de chaque mois	YKX7
de chf	X=[=
de chf #	X=[=
de chèque	q<=2
de circulación	EG?b
de cliente	Ad>H
de cobranza	AG<g
de cobro	3C_S
de cobro #	SA;U
de combustible	79Ci
de comedor	J=G^
de compensación	=HTU
de compensación de	=HTU
de compte	V<8[
de consumo	H>aR
de contravention	=U:Y
de contravention est	De@5
de contributie	ZTM<
de contributie van	Aa8[
de conveniencia	:JQa
de corte	:IN^
de cotisation	4aZ3
de cotisation est	GJ_?
de creditcard	XAQ=
de creditcard die	XAQ=
de crèche	P@^:
de créance	JeK:
de crédit	6oR>
de crédit #	Fh@8
de crédito	,mM6
de crédito aplicada	E8gG
de crédito parcial	J>aG
de crédito por	>XX7
de cuenta	D^;Y
de cuota	>^[4
de cursu	Y;PF
de dag	9HJ^
de dag nadat	IM?a
de dag van	FMc<
de dagteken	GLCa
de dato	B:<f
de deceso	[JQ@
de demora	BF;f
de denuncia	C>7h
de derde	GI;c
de descuento	2GVR
de desistimiento	JLj3
de deuda	:<o2
de deurwaarder	FJ<c
de deux	HG7h
de devolución	;IPU
de devolución #	JFi4
de devolución del	GCi4
de diciembre	8<Fg
de domiciliación	=Hk=
de domiciliación :	GMaC
de domiciliación de	=LdI
de domiciliation	ZDb1
de donativo	BdB9
de door	fH;E
de door u	fH;E
de dos	ABm5
de dos cuota	ACgA
de dossier	8MaD
de dossier offert	E?g7
de douane	DbC=
de durée	HBaC
de décembre	?C<d
de déplacement	W[>;
de eerste	_@IH
de eerste op	fI>B
de eindafreken	=Fc@
de emissão	DMHa
de emissão :	DMHa
de empresa	fK<>
de enero	[E:T
de enero de	NF9_
de enero el	KNe;
de enero se	cMD?
de enero y	IG@a
de envío	1?hJ
de envío zero	7?j9
de esta	iK;:
de esta factura	hGA2
de este	__@?
de este año	WWK:
de este trimestre	SBT<
de expediente	EAGa
de expensa	E6Ya
de factura	-^[1
de factura en	JH?_
de facturation	AMAe
de facture	5eP:
de factuur	=-cR
de factuur van	M8WT
de factuur zelf	I@SV
de faire	_IJ7
de faire un	_IJ7
de familia	G6eN
de febrero de	_D1O
de fondo	aAR2
de formation	bIBC
de frai	7j??
de frai de	?]Y0
de garage	OG]8
de garage rechtstreek	aJ?G
de garantie	S4UM
de garantie ne	?<m5
de garantía	Q>[E
de garantía a	?HaF
de gast	WCQ;
de gasto	EDf9
de gemeente	e3R7
de gemeente betaalt	kH4?
de gemeente neemt	^H@F
de gemeentelijke	=[Y6
de gestion	A@VT
de gestorneerde	ZGQ>
de gestorneerde contributie	ZGQ>
de gestructureerde	GLbD
de gestructureerde mededel	GLbD
de glace	ZKR=
de glace :	ZKR=
de hacer	;LfF
de heer	9>9m
de hele	9A_I
de helft	,Ar=
de helft tussen	DIaB
de hogar	TM:^
de honor	E_C@
de hugo	dE:D
de huur van	ZE:W
de incasso	PDf(
de incasso gaat	CNaD
de incasso van	cAL6
de irpf	YCQ@
de janvier	:F>e
de juin	aJD=
de juiste	9eA>
de julio	[@CL
de julio de	^G=L
de junio	TTU?
de junio de	=CDe
de junio y	]WN1
de kas	>I^Q
de kassa	aFB=
de klant	+>r;
de kliko	VK]8
de kosten	,NcI
de kosten daarvan	>=7h
de kosten van	F@n/
de kosten zijn	8aW8
de kroon	bICB
de l'aide	>>g9
de l'an	aEB@
de l'association	F_@E
de l'assurance	DIBa
de l'avis	?CH^
de l'avis :	BJ@d
de l'eau	B<>h
de l'impôt	ODa5
de l'impôt restant	ODa5
de l'élève	CI@a
de la #	>Fa:
de la aseguradora	JH2g
de la carte	YI?X
de la casa	8cAC
de la commande	bAAF
de la compañía	UI=Z
de la consulta	dAAB
de la cuenta	8HbC
de la declaración	P>[7
de la entidad	CAbA
de la factura	N]S)
de la facture	H<YQ
de la familia	;Kh>
de la famille	3JjA
de la fecha	@JaB
de la fianza	n>:4
de la firma	=Kl5
de la matrícula	]EV;
de la mutuelle	mI94
de la notification	G>]H
de la nómina	YCT<
de la pensión	oA=.
de la prochaine	:NgE
de la póliza	>TZ=
de la renta	:R:a
de la succession	JC^7
de la tarjeta	QCY=
de la tasa	DeA?
de la totalité	KUQ=
de laatste	Ede-
de laatste maand	IIaA
de las	;OSW
de lectura	;8]V
de ledenvergader	=?Be
de ledenvergader is	ADDb
de linde	B@Bb
de link	@KVW
de lo	?@Fa
de los	>/aM
de los que	>K_H
de loyer	aBS7
de lune	FMFa
de lune a	FMFa
de léo	bHM5
de maand	gG:E
de machtig	G7[K
de mai	MF[>
de mantenimiento	a?9Q
de mars	d?X#
de mars :	aHP6
de marta	SIV@
de marzo cargaremo	CGa@
de marzo de	aA;K
de marzo y	bE;E
de mayo	_XE8
de mayo de	V98T
de mayo y	BEf:
de mes	bJH:
de mme fauvignac	OLV@
de mois	UJ[>
de monteur	BJf9
de multa	A>V^
de mutualiteit	]HV=
de más	D9cE
de naheff	:jL/
de namur	d==A
de nieuwe	_>CM
de no	85Na
de no hacerlo	EG?b
de no regularizar	JIe9
de non	HPY7
de non présentation	HPY7
de nota	[5HV
de nota is	_U;P
de nota van	Y5TN
de notaría	bDE:
de notre	>G[P
de notre facture	KYQ@
de notre note	@@d?
de nous	6O]O
de nous en	A[X8
de nouveau	C=n7
de novembre	bH6Z
de nuevo	=BVQ
de obra	5P9e
de officier	D[Q;
de officier van	D[Q;
de oficio	a^8;
de oficio con	dB?=
de onroerende	UIa6
de onroerende voorheff	UIa6
de onroerendezaakbelast	BIaD
de opdrachtgever	C<_L
de ortodoncia	9_<U
de oude	@;]L
de ouder	QDa:
de ouderbijdrage	_EO0
de ouderbijdrage voor	aDL4
de overige	;?g;
de pagar	/9pA
de pago	G=ZP
de pago :	[D^8
de pago la	IHc?
de pago no	[F9X
de pago que	?Lh5
de pago y	XA>W
de paiement :	hGCB
de paiement anticipé	KJh6
de paiement du	FaV9
de participación	HFGa
de participación #	HFGa
de patiënt	4=dJ
de patiënt :	AKb?
de payer	7@I_
de plaat	A@aC
de plaat van	A@c=
de plazo	;Ot)
de plazo :	IIcA
de plazo así	;ZX>
de plus	?b?I
de port	9>hD
de port zero	9@i7
de poste	>@k2
de praktijk	VD:a
de premie	N;j4
de premie kan	KMk2
de premie wordt	hE@8
de proforma	KLaA
de propietario	a<6Z
de proximité	BJg8
de prueba	Ha;J
de prélèvement	^>c,
de prélèvement #	RHa=
de prélèvement :	gI^-
de prélèvement à	7KUa
de punto	.ATY
de quatorze	IId;
de quatorze jour	IId;
de que	:F7q
de quien	aL@D
de rappel	BECa
de receptie	aM^8
de recett	Ed<B
de recett annulé	Ed<B
de recette	8Hb3
de recette annulé	Is*D
de recette est	Jc@I
de rechter	A?SW
de recibo	3a7X
de recibo pendiente	IHb?
de recouvrement :	FHBa
de regant	GADa
de rejet	6U[J
de rejet de	:Cm0
de reken	Z/LO
de reken van	jC79
de relance :	H];R
de remise gracieuse	G>bA
de rent	SDV>
de rent :	SDV>
de reposición	KKAa
de reposición en	KKAa
de reserva	?4dU
de rest	2Br4
de rest komt	;@j7
de resterende	<[HN
de resterende schuld	C_R:
de retard	3RNW
de retard :	EJ/o
de rien	aDBC
de règlement	K<ZL
de référence	F@?d
de régler	7>jJ
de régler #	GNa>
de régler celle	M@aL
de régler la	8Hk>
de résiliation	D>PX
de résiliation pour	JCa?
de sancion	DCdE
de scolarité	>EAd
de seguro #	FG;f
de septembre	@If<
de servicekosten	[CP=
de servicekosten op	REV@
de servicio	@GBa
de ski	dF>=
de socio	f@9E
de soin	@BGa
de sortie	DDDa
de staat	aC;K
de su	e3IE
de su banco	[JN@
de su cuenta	aCU%
de su factura	8NiF
de su fianza	cF@A
de su nómina	aKEC
de su pago	S?V2
de su pensión	dIE>
de su póliza	P@c5
de su seguro	RI:[
de suministro	@B]N
de sus	X5a?
de sus derecho	aABB
de sustitución	WN>W
de séjour	SD8_
de tarifa	?_;H
de taxe	TW4Q
de tegenpartij	dG>@
de tegenpartij betaalt	aMBG
de tier	9Ai9
de tier payant	;GdA
de tout	EH8h
de travaux	:?e?
de tráfico	@9Sa
de tu	lD65
de tva	[;EP
de tweede	T9k9
de universiteit	QLa<
de vecino	EHaD
de vehículo	BGDa
de venta	@@?b
de vergoed	:Em/
de verhuurder	PYR2
de verhuurder betaalt	c>>I
de verkoopopbrengst	^IK@
de versement	U;]A
de verser	<DaS
de vervaldag	bHEG
de verzeker	:Ar4
de verzekeraar	aCN7
de verzekeraar van	fH:A
de viaje	aBH>
de virement	ADFa
de volgende	K@Ia
de volledige	h>;:
de vorder	U8KR
de vorige	63q;
de vorige factuur	8HhC
de vos	R8MT
de vos paiement	bID<
de votre	d7ME
de votre abonnement	HJg9
de votre banque	EIc@
de votre carte	N@j&
de votre compte	aE[-
de votre confiance	?D9f
de votre dossier	@KQY
de votre part	i8G>
de votre règlement	BCaB
de waarborg	^I;U
de waarborgsom	U;a:
de website	>J>d
de wederpartij	U@V8
de werkgever	dF:@
de wit	?@Pa
de woningcorporatie	[LS7
de woningcorporatie betaalt	[LS7
de zaak	6S[T
de ¤	IZ:]
de ¤ #	IZ:]
deadline	-ICo
deal	iBA7
dear	=>?x
dear _ and	HFCb
dear mr	HHIa
dear parent	DGFb
dear tenant	EJCa
debe _ #	HKc<
debe _ en	BMDa
debe _ usted	EHb?
debe abonar	PUa*
debe abonarlo	@JcA
debe nada	hK9)
debe pagar	<Iq.
debeka	_GP;
deberá	:<cH
deberán	HLh8
debit	y@P(
debit #	iE;8
debit :	e@Q7
debit : ¤	mK4<
debit _ #	~B:"
debit _ :	UBg-
debit _ be	bO?D
debit _ bill	aH=R
debit _ cheque	1NnD
debit _ credit	HNbA
debit _ do	XDV=
debit _ first	cOI<
debit _ for	TKa5
debit _ has	FJdF
debit _ held	MF_=
debit _ not	I8>a
debit _ on	aLb3
debit _ please	@HSV
debit _ return	FLl3
debit _ save	ENa@
debit _ set	FJn/
debit _ the	hK^*
debit _ up	FJi4
debit _ us	<L^M
debit _ will	6MhC
debit _ with	WKa5
debit _ you	BLbA
debit _ your	eFM=
debit account	eL>?
debit and	ENa@
debit and save	ENa@
debit cancell	DJi;
debit cancell by	LNa@
debit card	>Kp2
debit card cheque	1NnD
debit customer	V;Y;
debit customer will	=MbF
debit date	fJ?<
debit date :	aJ@A
debit direct	aEL=
debit does	KIl8
debit does not	KIl8
debit for	eL=?
debit from your	_LO>
debit guarantee	BMcC
debit held	?Md>
debit instruction	QDi.
debit instruction for	TKa5
debit instruction has	FJdF
debit instruction held	QGY?
debit is	?LWN
debit is the	GNd=
debit of	dC9P
debit of ¤	RH@Z
debit on	eJJ:
debit on #	_HY4
debit on the	dOAB
debit or	HNbA
debit or credit	HNbA
debit order	pJD0
debit payer	SDU+
debit payer :	IIa3
debit please	YGS?
debit please do	cF?B
debit return	=KOV
debit so you	JM^<
debit start with	WKa5
debit the	eM>C
debit to	iI>8
debit to your	fIC9
debit was return	FLl3
debit we	9MJ^
debit we'll	8Om=
debit will	bME@
debit with	=NVV
debit with us	=NVV
debit you	ANaH
debit your	dMF?
debit ¤	aK<T
debit ¤ #	aK<T
debita	_?9Q
debita _ su	bMG:
debita de	R?<Y
debita de su	bMG:
debitada	dNA@
debitará	hKC;
debito _ #	T@]>
debito _ di	>FCb
debito _ ora	BFa?
debito di	:JaX
debito zero	g:9H
debito è	S=IW
debito è di	>FCb
debito è ora	BFa?
debitore	8FOa
debt	-PZK
debt _ #	?HCf
debt and	L^@G
dec	E@6i
dec #	O>8a
dec # #	;DCj
dec _ #	:DAk
dec _ you	GMd:
dec thank	GMe9
dec thank you	GMe9
decade	Fj4R
decaduto	BFa?
december	=F7q
december #	IB8h
december # #	LADa
december # and	BKMc
december _ #	M@0j
december _ and	BKMc
december _ is	K<aJ
december _ we	@LaE
december _ ¤	EMFa
december and	<BDj
december hebben	@MXO
december ¤	;H;h
december ¤ #	;H;h
deceso	[JQ@
decid	DT[>
decid _ to	HVU?
decid not	HVU?
decid not to	HVU?
deckt	p4;*
deckt die	9@p/
deckung	W5d9
declan	A@Aa
declar	F<Id
declaración _ la	<Z<Z
declaración de	<Z<Z
declaración de la	<Z<Z
declaratie	P_Q/
declareren	aAR/
declareren _ behandel	[JO?
declareren deze	[JO?
declareren deze behandel	[JO?
declin	"5|?
declin _ #	*?jA
declin for	AKe=
declin jan	BL:g
declin jan #	BL:g
declin so	FNf9
decorsi #	JLb>
decorsi # giorni	JLb>
decorsi _ giorni	JLb>
decorso	DGBa
decreto	6eAF
dedotta	=;i<
dedotto	a7W5
dedotto dal	k:79
deducible	_B[4
deducido	_9T>
deduct	n=]"
deduct _ #	KK_@
deduct _ source	bH>A
deduct _ the	JGg6
deduct _ your	sG73
deduct at	bH>A
deduct at source	bH>A
deduct from	mDR(
deduct from the	JGg6
deduct from your	sG73
deduct ¤	KK_@
deduct ¤ #	KK_@
deductible	=HLc
deduction	d5a.
deduction :	eI7?
deduction _ #	2JJ]
deduction _ source	8Cj8
deduction at	8Cj8
deduction at source	8Cj8
deduction cover	ZC_6
deel	"*~?
deel _ de	9Lh?
deel _ u	CFb@
deel _ uw	J>aA
deel betaald	2;n:
deel gecrediteerd	D:g<
deel terug	JLd;
deel voor	J>aA
deel voor uw	J>aA
default	AE?e
defaulter	@KId
defendant	@AAd
defendant :	ABCc
definitieve	=4j?
definitiva	88hF
defunto	R;QP
degenza	CADa
degli	:1Xa
dei	<RTT
dei _ #	9:Dn
dei _ :	ADaD
dei genitori	_:EL
dei lavori	?a_/
dein	V:;^
dein _ die	?Lg;
dein lehrbetrieb	UGQ<
deja	<cMA
deja _ efecto	BeH9
deja sin	BeH9
deja sin efecto	BeH9
dejada	Gc@?
dejada _ efecto	Gc@?
dejada sin	Gc@?
dejada sin efecto	Gc@?
dejó	Y@X+
dejó al	^HG@
dejó de	5Kk;
dekken	gG@/
dekt	l:=0
dekten	[CL:
dekten _ verbruik	WEO=
dekten het	aDE;
dekten het verbruik	WEO=
del #	2WNZ
del # #	8PN[
del # %	<QYG
del # al	@DOa
del # de	>N[L
del # dicembre	FAAb
del # febbraio	Ef:E
del # giugno	9i?;
del # maggio	[RQ6
del # marzo	6EeO
del # novembre	DA>d
del _ %	<QYG
del _ al	@DOa
del _ copre	8M^T
del _ de	fNE@
del _ del	YB]/
del _ di	U:Aa
del _ dicembre	FAAb
del _ el	_F?N
del _ en	XL>W
del _ febbraio	Ef:E
del _ giugno	9i?;
del _ importe	E>cG
del _ in	8Ei@
del _ la	HL?_
del _ le	Cf8?
del _ maggio	[RQ6
del _ marzo	6EeO
del _ no	=^^,
del _ non	:Dl;
del _ nos	bF@=
del _ novembre	DA>d
del _ por	LD=_
del _ que	_C?N
del _ recibo	F]<T
del _ regalo	PKV=
del _ s	GFDa
del _ salvo	EFl4
del _ se	WIU<
del _ sin	ESU;
del _ social	?F>c
del _ va	:MdP
del _ voluntario	^M@H
del _ y	Cd4W
del _ ¤	*Gv<
del ascensor	?GNY
del asegurado	8Bi9
del asegurado :	>Mn5
del ayuntamiento	aFH?
del año	KOd=
del bajío	CCAb
del bono	b==C
del bono social	?F>c
del buono	PKV=
del buono regalo	PKV=
del campo	AHGb
del canone	E>U[
del cliente	6Ve3
del comprador	;BLa
del comune	i;I2
del comune di	[D=R
del condominio	RC8_
del contador	AF<f
del contatore	HIBa
del conto	aCd-
del contrario	bLE;
del contratto	@CeC
del costo	DAe=
del credito	Q7RT
del defunto	[HV4
del deposito	<Hg;
del dipendente	<KdC
del día	OEq"
del día #	PFo"
del envío	Kh9C
del estado	aFa0
del hogar	QF]5
del huésp	@MaE
del irpf	UY5T
del litoral	BDCa
del mandato	=Gf;
del mes	I:NZ
del paciente	.>Oa
del pagamento	0Yc+
del periodo	SFd6
del periodo voluntario	^M@H
del plan	eE@8
del precio	d@H4
del primer	3GW[
del primer trimestre	3GW[
del propietario	8Va@
del próximo	3Kj>
del puerto	@EBc
del recibo	F8m4
del recibo :	S=^'
del saldo	9Bk6
del segundo	ZI:a
del segundo trimestre	_L=O
del seguro	h;0H
del semestre	dH@<
del servizio	YFS=
del ssn	iF5=
del sur	<<?g
del tratamiento	CG?b
del tratamiento de	CG?b
del valle	FFEa
del vehículo	eF>:
del veicolo	;Dh:
delega	aD?N
delen	E;Ac
delen :	EL?a
delet	<fD:
delinquent	BE;h
delinquent after	CFEa
deliver	8G>j
deliver #	?MJc
deliver # #	?MJb
deliver _ #	=JGc
delivery	:@Lc
dell'addebito	?Bg@
dell'agenzia	CIe9
dell'anno	YG:a
dell'art	D@UT
dell'art #	D@UT
dell'art # dpr	HBaA
dell'art _ dpr	HBaA
dell'assicurato	6C^N
dell'assicurazione	jG85
dell'assistito	DBf9
dell'assistito _ #	9IeB
dell'assistito ¤ #	9IeB
dell'avvenuto	F?e;
dell'avvenuto pagamento	F?e;
dell'avviso	A@PY
dell'azienda	d@;A
dell'ente	iF?2
dell'idraulico	=Di6
dell'inquilino	7Df=
dell'intero	>gK5
dell'ospite	3Dj>
della	B:dP
della _ #	EW?Z
della _ :	Y?KR
della _ banca	<KfE
della _ di	3H]W
della _ elettronica	GFdA
della _ n	GaCE
della _ non	A@e@
della _ per	:J_U
della _ precedente	Z9T/
della _ verrà	bM=K
della bolletta	W5PM
della bolletta precedente	]<K:
della cartella	FbE?
della controparte	eK>>
della famiglia	<MaE
della fattura elettronica	GFdA
della luce	dH;C
della polizza	_C=G
della prenotazione	aEJA
della presente	C?]K
della prestazione	BDn/
della retta	;aYC
della ricevuta	@CQW
della spesa	<H]T
della sua	3CdG
della tari	HK_>
della visita	:Bk5
delle	80nC
delle _ già	IJbB
delle _ precedenti	DKd:
delle bollette	=Jj5
delle bollette precedenti	DKd:
delle entrate	9F_Q
delle rate	F@g;
delle tasse	cI@<
dello	Z;IR
dello stato	VDY<
delma	k>*W
delta	R<]<
delà	;=Eg
delà _ #	JOj4
delà de	ILcA
delà de #	JOj4
dem	_6SF
dem #	<A^Q
dem _ :	@Fs0
dem _ der	?EaA
dem _ des	ZVF8
dem _ die	HKaB
dem beiliegenden	JIg6
dem ihnen	aIDG
dem konto	=ERV
dem konto der	CJd;
dem nächsten	[BS6
dem uns bekannten	@LI_
dem vorjahr	:JeH
demand	"[LR
demand _ payment	AN_3
demand for	?Na:
demand for payment	AN_3
demand notice	F?c>
demande	9Nl6
demande _ de	DOaG
demande _ la	FHaA
demande _ paiement	?e['
demande _ remise	G>bA
demande de	9[a6
demande de paiement	?e['
demande de remise	G>bA
demande montant	F?_G
demander	?BbH
demandé	NbCA
demeure	50XR
demeure de	FJ;f
demora	8=3o
demora _ #	<@<g
demá	8NgG
den	ZIS@
den #	5<@p
den _ ab	TLU@
den _ am	E>=c
den _ auf	;TPR
den _ betrag	_QK;
den _ bitte	?CRU
den _ buchen	SK=R
den _ der	?Dj=
den _ diesmal	INa@
den _ enthalten	VDX8
den _ fristlo	II<d
den _ für	TTS9
den _ haben	]ZA5
den _ im	@DK[
den _ in	XKY>
den _ nicht	,WcJ
den _ rechnungsbetrag	@bDC
den _ rechtzeitig	aGU:
den _ so	M?f:
den _ tagen	aUC9
den _ trägt	TC]3
den _ vollständig	n?1:
den _ vom	@URI
den _ von	lQ3B
den _ zahlen	BLaC
den _ zahlschein	;ARY
den _ zahlt	UGQ<
den _ ziehen	aMF@
den _ zur	BGe?
den _ zwischenzeitlich	KDcD
den auftraggeber	ICa?
den auftraggeber bitte	ICa?
den beitrag	^QI?
den beitrag für	TZ<J
den bescheid	CUZ7
den bescheid vom	EVU<
den betrag haben	S^<<
den betrag in	XKY>
den betrag nicht	=aW9
den betrag zu	_G=R
den betrag zwischenzeitlich	KDcD
den eigenanteil	JNa>
den haag	EEFa
den jahresbeitrag	IGe8
den kredit	IDfC
den kurs	UGQ<
den kurs zahlt	UGQ<
den mieter	f@?;
den mindestbetrag	CFd@
den monatsbeitrag	aJP8
den monatsbeitrag von	QNX?
den nebenkosten	VDX8
den nebenkosten enthalten	VDX8
den nächsten	cV<?
den nächsten tagen	bV=?
den rechnungsbetrag	Y<ZQ
den rest	?Hh7
den verbrauch	SBT=
den versicherer	[J:Y
den vertrag	F=Ea
den vollen	V]D>
den vorgang	E^=Q
den weg	EHb@
den weg zur	EHb@
den zoll	Dc??
denegada	%3~'
denegada por	?Ch4
deni	(7x4
deni claim	/Ek?
denise	?E<i
denken	EFBa
denplan	ZJQ<
denplan _ payment	ZJQ<
denplan monthly	ZJQ<
denplan monthly payment	ZJQ<
dent	@@Fe
dentaire	DQ@a
dental	:D<t
dentistry	DEDa
dentro	3UGY
dentro _ los	@E7i
dentro _ plazo	<_b5
dentro de	3ZOP
dentro de los	@E7i
dentro de plazo	<_b5
denuncia	66Sb
departamento	?::j
department	W9<[
department for	CIcJ
department of	Y:7a
deportivo	<c;E
deposit	D8Y[
deposit #	:MHe
deposit # %	;OJc
deposit :	_G5_
deposit : ¤	_G5_
deposit _ #	/GaS
deposit _ %	;OJc
deposit _ balance	@Ig7
deposit _ hold	XM[=
deposit _ since	aHS;
deposit _ ¤	76cP
deposit held	O<g2
deposit held since	aHS;
deposit held ¤	6>l7
deposit paid	<JO[
deposit receiv	.?aX
deposit receiv ¤	1=u%
deposit we hold	XM[=
deposit ¤	3HbG
deposit ¤ #	3HbG
deposito	L6m8
deposito _ :	[HR<
deposito _ non	CEbF
deposito cauzionale	U<b3
deposito cauzionale :	[HR<
deposito cauzionale non	CEbF
depositó	aKAC
depot	GM@a
dept	B;Cb
depto	>CDg
depto #	?CEf
depui	29Zd
depui _ #	DECa
depui _ la	<FeB
depui le	DE@b
depui le #	DECa
depósito	YCX5
depósito _ dejó	^HG@
depósito que	^HG@
depósito que dejó	^HG@
der #	[97W
der _ #	aG/V
der _ :	Ud1D
der _ ab	bIL9
der _ abgebucht	ALb>
der _ abgezogen	dF==
der _ am	JA2e
der _ anmietung	TIY=
der _ auf	@AOZ
der _ befreit	Gd^1
der _ beginnt	IMc@
der _ beitrag	YE:Z
der _ bezahlt	V@UC
der _ bleibt	;CUW
der _ der	88Nb
der _ die	<:iA
der _ ein	ZI@W
der _ einbehalten	iA8:
der _ eingegangen	GIc>
der _ für	>@>g
der _ geht	dGN2
der _ hat	3aSF
der _ ihr	?Ii7
der _ in	]@@O
der _ ist	>Em9
der _ liegt	fGA5
der _ läuft	@B?b
der _ mahnung	KM@_
der _ möglich	2H_I
der _ nicht	)2Va
der _ rechnung	A<t0
der _ unserer	DI=c
der _ verrechnet	P=Z4
der _ vollständig	TC_9
der _ vom	;UOP
der _ von	[:7a
der _ wegen	HBbB
der _ werden	?M_M
der _ wieder	:M_P
der _ wird	SaF@
der _ zu	B:m4
der _ zur	cB=F
der _ zurück	DJe9
der _ übernimmt	M?LU
der abholung	]FT:
der antrag	FHaB
der antragstellung	cF<B
der app	aCL>
der arbeitgeber	9Dn2
der bank	<=ZU
der bei	TIY=
der bei anmietung	TIY=
der beitrag wird	Wa>=
der bescheid	@UX@
der bescheid vom	BUZ0
der bescheid wird	IUY8
der betrag abgebucht	ALb>
der betrag bei	ACd>
der betrag ist	=eEJ
der betrag wird	T5Z6
der betrag wurde	jB3E
der bis	NKb?
der buchung	a=S:
der einspruch	=4dF
der einzug	?Kh7
der erste	TH:a
der fahrer	B@VR
der frist	JIe=
der förderverein	j6>7
der förderverein übernimmt	Y@W;
der gebührenbescheid	Dc>>
der hinterlegten	bG9C
der jahresabrechnung	a>K<
der jahresabrechnung ergibt	YBT=
der jahresbeitrag	aD:L
der kasse	i2O'
der kassier	Z?>S
der kaution	_CR8
der kaution einbehalten	aF?D
der krankenkasse	8@O[
der krankenkasse nicht	:@La
der kurs	TJY:
der kurs ist	TJY:
der käufer	VDW;
der kündigung wegen	HCd;
der letzten	>DUV
der letzten rechnung	FGaC
der mandatsreferenz	aLFB
der mieter	2Fk9
der mitgliedsbeitrag	L_M2
der mitgliedsbeitrag von	NH_=
der mitgliedsbeitrag wird	Ea@:
der nächsten	I=k2
der nächsten rechnung	ECg>
der pension	WE_@
der posten	DYT7
der rechnung	I8aI
der rechnung vom	I=NX
der rechnungsbetrag	_T@:
der rechnungsbetrag wird	aHBF
der rechnungsbetrag wurde	Ua7>
der rente	bFA>
der rest	8LTX
der rezeption	iK@5
der rückseite	P>ZG
der semesterbeitrag	@En/
der vereinsbeitrag	ZHR?
der vertrag	>:Ib
der volle	AZY5
der vorschus	E@VP
der vorstand	?Z;T
der vorstand hat	Bb@?
der werkstatt	8AUW
der widerspruch	@<RT
der zahlung	<@VU
der zuzahlung	@^P<
der zweiten mahnung	KM@_
der ögk	T>Y5
der überweisung	IM<c
derde	GI;c
derdebetaler	n=63
derdebetaler :	n=63
derdebetaler : het	bM?H
derdebetaler _ het	bM?H
derdebetalersregel	Q.f*
derdebetalersregel toegepast	mC1>
derecho	C7Ib
derecho _ autor	a?Y5
derecho de	D7Ha
derecho de autor	a?Y5
deren	8Hh=
dernier	R6UL
dernier _ reçu	BK>e
dernier avis	IE4l
dernier jour	_J?L
dernier paiement	DH9h
dernier rappel	B<k7
dernière	8GgN
dernière _ à	DGa?
dernière facture	>BeI
derrama	^1<R
derrama _ #	V?9P
derrama _ ascensor	CIbC
derrama _ la	VBT9
derrama ascensor	<KJc
derrama de	Q?OR
derrama de la	VBT7
derrama del	=D_L
derrama del ascensor	CIbC
derrama para	CECa
derrama se	aKBG
derzeit	EDCb
des	C=S_
des #	CG=f
des _ #	2X@e
des _ :	/Rf;
des _ d'inscription	<aL<
des _ de	9?Nb
des _ der	F8h:
des _ haben	7Ei7
des _ vor	JEf8
des _ à	=CVR
des ausweis	@?aE
des charg	<Zc2
des class	_GF<
des class vert	_GF<
des copropriétair	IM>b
des dons	BcB=
des droit	<aL<
des droit d'inscription	<aL<
des frai de	>GUU
des jahr	HNaA
des somm	=ATQ
des somm à	=ATQ
des tanneur	FKHa
des troi	FHDa
des unfallgegner	^FL:
des verfahren	W<]-
des widerruf	MBj6
desatasco	RFa6
descontada	n7J*
descontada de	kD0<
descontada la	.Gu/
descontado	t6J&
descontado :	;JaD
descontado : #	;JaD
descontado _ #	;JaD
descontado _ la	jB9;
descontado _ nómina	_D@C
descontado _ planilla	a@@@
descontado _ saldo	<NdI
descontado _ su	dK=B
descontado de	v@.3
descontado de la	jB9;
descontado de su	dK=B
descontado en	_D@C
descontado en nómina	_D@C
descontado por	a@@@
descontado por planilla	a@@@
descontado su	<NdI
descontado su saldo	<NdI
descontamo	>HZV
descontará	eE:H
descontará _ la	aHD>
descontará de	gF@;
descontará de la	aHD>
description	><?h
descrizione	A==e
descuenta	b?K;
descuenta de	^EJ?
descuento	b-DM
descuento _ #	G<[M
descuento _ la	9Jk:
descuento _ nómina	m@9+
descuento de	:E>d
descuento en	^GJ=
descuento por	_=^'
descuento vía	gB=6
descuento vía nómina	gB=6
desde	6PCe
desde _ #	Ea8S
desde _ fecha	LNc=
desde el	CN1c
desde el #	F]9Q
desde enero	7Ko1
desde la fecha	LNc=
desea	BLa@
desestimada	DDj3
desestimado	D2j<
deshalb	6aPC
deshpande	DAFa
desistimiento	:jV'
desistimiento _ no	:o45
desistimiento aceptado	Ai8:
desistimiento aceptado no	Ai8:
desististe	;ZX>
desististe _ de	;ZX>
desk	X9?W
despatch	KQZ@
desplazamiento	?=Af
despué	?/aY
despué _ #	D9aG
despué _ su	R=PL
despué de	M=F^
despué de su	R=PL
despué del	?8hB
despué del #	D9fB
despué el	AHe<
dessou	A5]S
destinatario	T;=]
destinatario :	<B=i
destinée	>i2<
destinée au	Cd6?
destroy	@gA7
detach	>?QV
detach _ return	GD?c
detach and	GD?c
detach and return	GD?c
detail	57Je
detalle	S<8c
detratta	%?x9
detratto	1Cq<
detratto _ questa	<KaJ
detratto il	@GaD
detrazione	33cJ
detrazione fiscale	>DLY
dettaglio	D;:b
dette	NdC<
dette est	iD5?
deuda	QeC9
deuda _ :	e8E5
deuda _ de	OW:Y
deuda _ por	Rg51
deuda condonada	2q20
deuda condonada por	>e;>
deuda extinguida	X[=6
deuda extinguida por	X[=6
deuda pendiente	b%_"
deuda pendiente :	e8E5
deudor	a5Z.
deudor :	h;4?
deurwaarder	FJ<c
deutsche	8DDi
deux	+?Dx
deux _ :	KN@a
deux ans	HI?_
deux fois	4Ha<
deux fois :	KN@a
deux mois	EH8g
deuxième	fH=?
devant	GBaA
devant _ tribunal	GBaA
devant le	GBaA
devant le tribunal	GBaA
deve	XD>[
deve _ niente	ZZ?E
deve _ nulla	Y?GM
deve _ ¤	<:g@
deve anticipare	aJ>D
deve incassare	RHZ>
deve pagare	QW?U
deve versare	[6HU
deve versare ¤	C<jG
devez	I]X7
devez _ #	9Cq0
devez _ rien	Ma<A
devez payer	KNa>
devez rien	SXC3
devi	6fTF
devi _ #	98eD
devi _ le	?:_H
devi _ ne	Ld@<
devi accepté	@<aF
devi accepté le	@<aF
devient	R5XM
devient exigible	@:RY
devolucion	D9K]
devolucion de	FAn/
devolución	D<OY
devolución #	?:[T
devolución # ¤	JFi4
devolución _ #	36dF
devolución _ irpf	aAF8
devolución _ recibo	B<q1
devolución _ ¤	JFi4
devolución de	P:g4
devolución de irpf	YCQ@
devolución del	W=a/
devolución del recibo	G@m3
devolver	_b<%
devolver el	9Do;
devolverá	FCh7
devono	1Kt:
devono utilizzare	1Kt:
devuelta	7C0q
devuelto	"ap=
devuelto #	EAi5
devuelto _ #	A.j:
devuelto _ por	@Cg8
devuelto _ recibo	1CdO
devuelto _ su	#f^a
devuelto el	@:[T
devuelto el #	W:>]
devuelto el recibo	2CeL
devuelto por	'7Zi
devuelto por su	+;bc
devuelto vto	1:l7
devuelto vto #	1:l7
deze	^ZK2
deze _ :	8FdP
deze _ al	aIP=
deze _ alleen	f??D
deze _ als	>GC_
deze _ betaalt	@MdF
deze _ en	>LG_
deze _ in	Sj42
deze _ is	^o-1
deze _ komt	A@c=
deze _ niet	;a[/
deze _ nog	6LkJ
deze _ rechtstreek	jB6<
deze _ staat	j<74
deze _ te	p45=
deze _ u	_RC@
deze _ vervangt	8)y1
deze _ volledig	bG?F
deze _ zelf	9Cr3
deze _ zijn	REV@
deze aanslag	;T]B
deze aanslag is	OR<V
deze aanslag niet	6bR2
deze afreken	G]V=
deze afreken zijn	REV@
deze behandel	IBf1
deze behandel niet	@Cf8
deze brief	7R@a
deze brief is	Ca<G
deze eindafreken	aa;1
deze factuur als	>K8c
deze factuur is	_b90
deze factuur rechtstreek	aC@B
deze factuur vervangt	>-u2
deze herinner	LFaI
deze herinner als	LFaI
deze keer	O>j/
deze keer niet	]?M@
deze kosten	]CQ=
deze les	d5W,
deze maand	Iaa(
deze maar	GaD;
deze niet	_S@I
deze nota	_XE4
deze nota betaalt	@MdF
deze nota is	Y[:D
deze nota volledig	bG?F
deze nota zelf	<Ek7
deze reken	NM/b
deze reken al	]KM=
deze reken is	ZT;F
deze termijn	>HaE
deze vorder	@aT<
dezelfde	@C]K
dezember	-2,~
dezember #	;A8q
dezember :	BJ@a
dezember : #	BJ@a
dezember _ #	@I@b
dgn	dJH;
dh	<B=h
dhr	>;?i
di	BNJa
di #	K6YS
di # euro	;<Ee
di # giorni	NN@_
di # mesi	CI>f
di # ¤	ZCZ>
di _ addebito	aG^0
di _ al	>R:c
di _ alla	>CYS
di _ assolta	@F[K
di _ avviso	T<ON
di _ c	E=aE
di _ che	HAd>
di _ con	@KBd
di _ considerare	H_M8
di _ da	(_e4
di _ dal	:MaI
di _ del	FZ<U
di _ della	W@UJ
di _ di	::YW
di _ e	X@/l
di _ entro	@EZK
di _ euro	;<Ee
di _ fattura	aJ6Z
di _ fiscale	F9j9
di _ giorni	MM7h
di _ ha	=Ed@
di _ il	;>aW
di _ importo	aAL8
di _ in	>?aJ
di _ l'importo	<FXS
di _ la	*?]W
di _ le	Ka^/
di _ legale	UEV;
di _ liberale	Ag98
di _ lo	^G;S
di _ mese	WH:a
di _ mesi	@F<i
di _ n	:NYH
di _ nessun	G_6P
di _ per	<E^O
di _ pratica	@@f@
di _ priva	J>d>
di _ rata	d?R9
di _ respinta	A<f;
di _ sanzione	B5]O
di _ saranno	KK?^
di _ si	6JaI
di _ sollecito	GKb>
di _ somma	>ZW2
di _ sono	]Z?6
di _ sopra	YHR>
di _ tenerne	M^I>
di _ trimestre	X<T7
di _ versamento	^K7^
di _ ¤	e9BK
di _ è	>GaO
di accredito	>[]4
di addebito	aCJ5
di adesione	HJaC
di annullamento	A6s.
di annullamento :	JHaH
di annullamento in	NFa>
di annullamento per	EDa?
di aprile	IEe@
di attivazione	>MT[
di autotutela	GCa?
di autotutela respinta	GCa?
di bolletta	=g@6
di bollo	==K_
di bollo assolta	@F[K
di bonifica	=BGa
di cancellazione	HBb?
di chitarra	X3CZ
di chiusura	IIg8
di chiusura da	LJ_@
di cortesia	F7TV
di cortesia della	HGaC
di cortesia priva	J>d>
di credito	E[[.
di credito #	[<TA
di credito a	Md<J
di credito n	GDbD
di cui sopra	YHR>
di diffida	9>aH
di effetto	@k95
di emissione	6F_W
di emissione :	DI@c
di erogazione	Ag98
di erogazione liberale	Ag98
di fattura	GAg8
di febbraio	2Am9
di fondi	C?eA
di gestione	;[PE
di gestione pratica	@@f@
di giulia	UDZ5
di giustizia	W>OC
di giustizia a	X@T8
di incasso	FFc@
di lavoro	_5T?
di lite	a7X<
di maggio	b>O,
di marzo	a_H%
di marzo è	hD;@
di mora	8[HL
di non	BU:V
di non considerare	H_M8
di non tenerne	M^I>
di notifica	=@?f
di nuoto	Vd@6
di nuovo	6<kD
di ottobre	UFU:
di ottobre :	VHV3
di pace	=WUF
di pagamento	><WV
di pagamento :	ZEY;
di pagare	>FEb
di parcella	:_R@
di preavviso	>@^I
di prova	Ek:9
di provvedere	ECHb
di questa	cUD+
di questa fattura	aT:I
di questa rata	XEP8
di questa somma	BaM:
di questo	U3X@
di questo avviso	T<ON
di questo sollecito	GKb>
di questo trimestre	X<T7
di riscontro	IKa@
di ritardo	IH4f
di ritardo saranno	KK?^
di saldare	;C]L
di scadenza	eV7>
di segreteria	dER6
di settembre	3CdS
di sgravio	D;j6
di stampa	:_@N
di tenuta	f@=[
di tutela legale	UEV;
di un	JM=c
di valenza	HBaA
di valenza fiscale	HBaA
di valore	FX[=
di valore fiscale	J>d>
di versamento	a;BK
di versamento da	D?d=
di vicenza	K=PX
dic	+BUj
dic #	7F=n
dice	?@XU
dice que	ACaG
dicembre	<H.x
dicembre :	A@>e
dicembre _ #	=[HP
dicembre quota	H_P3
dicembre quota #	H_P3
dich	HJ?a
dichiarazione	2?Th
diciembre	/56y
diciembre #	CG>e
diciembre _ #	;FRW
diciembre de	DI@a
diciembre de #	DI@a
did _ cover	GMf9
did not	9_MO
did not cover	GMf9
didn't	;YQL
die #	]<SC
die # euro	M>]D
die # ¤	aFDG
die _ abbuchung	dJ?<
die _ abgelehnt	6GeE
die _ am	VAZ=
die _ an	CG@b
die _ angeben	FIp-
die _ auf	b5GK
die _ aus	5aTE
die _ bei	^GO:
die _ beträge	RIX>
die _ bij	UDS>
die _ bitte	<6n8
die _ bleibt	;<[L
die _ buchen	UJW@
die _ das	CIj6
die _ der	,QUW
die _ des	e6L9
die _ die	cI>D
die _ direkt	PIY9
die _ eine	@CdC
die _ entfällt	<m43
die _ erfolgt	bH??
die _ erstattet	C?bE
die _ euro	M>]D
die _ fassung	FaEA
die _ forderung	a@V:
die _ für	aC>U
die _ fürs	bCEE
die _ gilt	:AL]
die _ haben	MdB6
die _ hat	k@D3
die _ hinfällig	JGf>
die _ ihr	>KaI
die _ ihrer	/:r9
die _ in	^@:W
die _ lastschrift	VLY?
die _ leider	I5dO
die _ mit	;?Na
die _ nach	JBi:
die _ nicht	++z<
die _ noch	;ADb
die _ nr	>ZW2
die _ ons	=@k/
die _ rechnung	C1r>
die _ schon	cLT/
die _ selbst	>AaH
die _ sind	<?j=
die _ storniert	G@cH
die _ trägt	aGB@
die _ vom	8_OG
die _ von	6iY5
die _ ware	JK6f
die _ wird	<aPL
die _ wurde	Za?.
die _ wurden	bE=D
die _ zahlen	JMd;
die _ zahlt	fI@5
die _ ziehen	XY5K
die _ zu	<ASX
die _ zum	<E@e
die _ zur	?9XQ
die _ ¤	aFDG
die _ übernimmt	t0B+
die aan	3Fm4
die abbuchung	FEi4
die abbuchung von	9KiB
die abrechnung erfolgt	aMCG
die abschläge	OHc6
die behandlung wurde	PD[@
die beitragsforderung	=i7:
die beitragsrechnung	GbE:
die beitragsrechnung vom	GbE:
die bestattungskosten	[IO=
die beträge	:JKa
die datum	<aUB
die erstattung	:>n;
die erste	H;QY
die erste abbuchung	dJ?<
die folgenden	JEa>
die forderung	DfL5
die forderung ist	aYE2
die forderung wird	ZV>H
die forderung wurde	AU[@
die frist	FH<d
die frühere	D9f@
die gebühr	]UH;
die gebühr ist	B@UO
die geldstrafe	aD<Q
die gelieferte	JK6f
die gelieferte ware	JK6f
die geplatzte	VLY?
die geplatzte lastschrift	VLY?
die gerichtskosten	dF@<
die grundsteuer	Y:b9
die haftpflicht	cI>?
die haftpflicht des	cI>?
die heimkosten	^@Y;
die hundesteuer	E5bW
die hälfte	3FjA
die hälfte der	;If>
die is	C:h@
die karte	XH:[
die kaution	A=dC
die kaution wird	9AaM
die kosten	c2T5
die kosten der	IEb7
die kosten des	a?U1
die kosten übernimmt	j>;8
die kraftfahrzeugsteuer	S@aC
die krankenkasse	@?Ea
die kursgebühr	UJ_8
die kündigung	?=8h
die lastschrift	;IZM
die lastschrift vom	GMc>
die letzte	YHa9
die letzte rate	ZHe4
die mahngebühr	8X[,
die mahngebühr haben	?RX;
die mahnung	>aO>
die miete	[?KI
die mit	EJ@_
die na	HBb@
die na #	HBb@
die nachnahme	T@a1
die nachzahlung	bY=4
die nachzahlung von	YHR?
die nachzahlung ziehen	aK@E
die niet	EDaB
die nog	LFd:
die notarkosten	VDW;
die nächsten	OJa?
die pflegekasse	YBT8
die pflicht	C>RT
die pflicht zur	C>RT
die prämie	iLG8
die prämie wird	U]>G
die rechnung	ObG?
die rechnung ist	KNa3
die rechnung nr	>ZW2
die rechnung selbst	DBc@
die rechnung wurde	Wa;B
die rechtsschutzversicherung	aBP6
die restlaufzeit	A>VT
die restlichen #	GMl3
die schlussrechnung	DFk5
die schule	RD<Y
die sicherheitsleistung	4BjF
die sie	W9RW
die steuer	=bJ8
die stornierte	J@aG
die stornierte rechnung	J@aG
die u	c?BF
die u bij	VDT;
die van	,5hL
die versicherung	BEl1
die verwarnung	GKe9
die ware	@B]F
die wir	E>p/
die wohnung	K^@N
die zahlung	S:WG
die zahlungspflicht	LHa@
die zahlungspflicht nicht	LHa@
die zeit	M?ZS
die ögk	^@Q@
die übrigen	EGb=
dieci	<8XS
dieci _ dalla	MLd=
dieci giorni dalla	MLd=
dienen	:X7c
dienst	33Oj
dienstag	AFBb
diensten	?DEb
dient	EjC4
dient _ nota	?JcC
dient deze	?NdF
dient nur	c@>H
dies	FdG@
dies _ als	E@e>
dies _ bitte	IWQ?
dies _ ist	d2L=
dies _ keine	FaC?
dies _ wurde	KC8e
dies ist	DY<S
dies ist keine	FaC?
dies schreiben als	E@e>
dies schreiben bitte	IWQ?
dies schreiben wurde	KC8e
diese	XO[0
diese _ bitte	7Hk9
diese _ erhalten	WG@Y
diese _ ersetzt	?,v3
diese _ ist	Bw(:
diese _ schon	MGZ?
diese _ weg	Fc=B
diese _ wurde	if15
diese _ zwei	KJ@^
diese abrechnung	;bS8
diese hier	INa6
diese mahnung	KJd?
diese rechnung	dRS'
diese rechnung ersetzt	?.s9
diese rechnung ist	;l5A
diese rechnung schon	MGZ?
diese rechnung weg	Fc=B
diese rechnung wurde	ej36
diese rechnung zwei	KJ@^
diesem	C:Ka
diesem _ :	@JYK
diesem jahr	UJb9
diesem schreiben	9@OY
diesen	MTa9
diesen _ bitte	E?aC
diesen _ zahlen	DBaB
diesen abschnitt	F?aD
diesen abschnitt bitte	F?aD
diesen betrag	ZQO<
diesen betrag zahlen	DBaB
diesen vertrag	KHc>
dieser	cJFC
dieser _ ersetzt	H:d@
dieser _ gilt	I?WO
dieser _ ist	jN2<
dieser _ nicht	7FgE
dieser _ wurde	Cb>@
dieser abrechnung	DbA@
dieser bescheid ersetzt	H:d@
dieser bescheid gilt	I?WO
dieser gebührenbescheid	Bd;@
dieser rechnung	n-F3
dieser rechnung ist	l96A
dieser rechnung nicht	7FgE
diesmal	FFh;
diesmal _ sie	DMd=
diesmal müssten	CMd=
diesmal müssten sie	CMd=
diesmal nicht	BIb@
diferencia	0A_Z
diferencia a	:Kh@
difetto	BFAa
difference	U>GW
differenza	/@hI
diffida	47R]
différence	:>bK
digital	@@RZ
digitale	G=UX
digitale machtig	QD^9
dimissioni	H_O4
dimissioni ricevute	H_P3
dinero	R0LW
dinero de	@9kD
dinero en	=@>d
dinner	S:YI
dinner money	ZAa7
dinsdag	SB?X
dipendente	XCU;
dir	;_II
dirección	@?;i
dirección de	CCAb
direct	n?Q5
direct _ :	7E[X
direct _ and	ENa@
direct _ cancell	DJi;
direct _ card	2NlK
direct _ customer	V;Y;
direct _ date	bNH>
direct _ does	KIl8
direct _ guarantee	BMcC
direct _ held	?Md>
direct _ instruction	LDh6
direct _ is	?LWN
direct _ payer	SDU+
direct _ please	aDL<
direct _ we	9MJ^
direct _ we'll	8Om=
direct _ will	bME@
direct _ with	=NVV
direct _ you	ANaH
direct _ your	]NY9
direct claim	bN?I
direct debit	^@U@
direct debit :	3FXa
direct debit and	ENa@
direct debit cancell	DJi;
direct debit card	2NlK
direct debit customer	V;Y;
direct debit date	bNH>
direct debit does	KIl8
direct debit guarantee	BMcC
direct debit held	?Md>
direct debit instruction	LDh6
direct debit is	?LWN
direct debit payer	SDU+
direct debit please	YGS?
direct debit the	]N>Q
direct debit we	9MJ^
direct debit we'll	8Om=
direct debit will	bME@
direct debit with	=NVV
direct debit you	ANaH
direct debit your	dOHB
direct lsv	[DX4
direct postfinance	f=8=
direct to	XOS?
directamente	~8-'
directamente _ la	aF@C
directamente a	k>:7
directamente a la	aF@C
directamente al	h@A4
directamente la	dL<D
directement	}98*
directement _ votre	dK>@
directement par	fA7B
directement à	cHD6
direction	GA?b
directiva	=U]4
directiva _ ha	BcA@
directiva le	Dg7D
directiva le ha	Dg7D
directiva no	H3kE
directly	o:B2
directo	n7E/
directo _ la	mK3:
director	W?AT
direkt	q<H"
direkt _ dem	LAZ=
direkt _ ihrer	fJ<B
direkt _ uns	[JN=
direkt an	q?74
direkt an uns	[JN=
direkt in	?Io.
direkt mit	WBR8
direkt mit dem	LAZ=
direkt mit ihrer	fL<C
direktverrechnung	T?V9
direktverrechnung _ der	T?V9
direktverrechnung mit	T?V9
direktverrechnung mit der	T?V9
diretta	[:T(
diretta :	eE<?
diretta salda	cJ?@
direttamente	~,6'
direttamente _ lei	OJ]>
direttamente al	f?=>
direttamente dalla	aD@A
direttamente la	aEBF
direttivo	<YQF
direttivo _ ha	>dB:
direttivo le	?i4>
direttivo le ha	?i4>
direttivo non	I3l@
diretto	a:NE
diretto _ conto	bKS8
diretto _ non	^HJ<
diretto da	cID8
diretto lsv	dI<D
diretto non	4IQZ
diretto non attivo	9IL[
diretto sdd	aLBD
diretto sepa	PG]8
diretto sul	ZK]8
diretto sul conto	ZK]8
diritti	a2MH
diritti _ segreteria	dER6
diritti d'autore	aDa8
diritti di	a7HM
diritti di segreteria	dER6
diritto	:9Kc
diritto allo	FE<e
diritto di	>=_N
disattivazione	EHf>
disc	FDGa
discapacidad	?Yb7
discharg	?ACf
discharg _ #	@EGe
discharge	]F7Y
disconnect	8J^N
disconnection	FA=e
discount	"ZSQ
discount _ #	?:Cc
discount of	GFa@
discount of #	GFa@
discount zero	+"~"
disculpe	:fDH
disdetta	>:]U
disdetta _ dovuto	M>aH
disdetta _ mancato	J7jE
disdetta in	B;j=
disdetta per	I7n<
disdetta per mancato	J7jE
disdetta ricevuta	::Bd
disdetto	==h>
disdetto _ ritardo	HE_@
disdetto in	EAe;
disdetto in ritardo	HE_@
disguido	Bl62
dish	HHEa
dismiss	1pX,
dispatch	Lb@B
dispense	@Ma@
dispense _ cotisation	DWT;
dispense _ de	F?n2
dispense de	CWW7
dispense de cotisation	DWT;
dispense pas	E=^K
dispense pas de	F?n2
dispiace	FV=W
disponibile	X=<g
disponibile #	;AHi
disponible	5GMi
disposal	C@Eb
disposez	?EUT
disposez _ quatorze	JKa?
disposez de quatorze	JKa?
dispositivo	N;e8
disregard	Uk<>
disregard the	aGI8
distinti	X=<V
distinti saluti	X=<V
district	7;<m
district council	FCEa
dit _ #	aIP8
dit _ ;	<H_T
dit _ aan	lD96
dit _ binnen	LO>a
dit _ de	A>ST
dit _ een	E]<W
dit _ geen	3[T/
dit _ is	WWN2
dit _ niet	?R3]
dit _ te	@H<f
dit _ uiterlijk	CNHa
dit _ uw	YCP<
dit _ van	aGBE
dit _ voor	D4j<
dit af	aGBE
dit af van	aGBE
dit bedrag	W7B]
dit bedrag binnen	LO>a
dit binnen	aJQ6
dit binnen #	aJQ6
dit deel	J>aA
dit deel voor	J>aA
dit gedeelte	F;d>
dit gedeelte voor	F;d>
dit graag	AKFa
dit is	,Y]>
dit is een	E]<W
dit is geen	3[T/
dit is uw	>LbI
dit jaar	a_3A
dit kwartaal	TBY5
dit kwartaal is	XBT7
dit niet	<=PY
dit overzicht	IAc>
dividendo	ZKO<
dix	<BIa
dix ans	EE?a
dkv	VA^8
dlamini	A@Cc
dm	>Wc=
do	dE7T
do #	8CCk
do _ #	:AGg
do _ :	;IJg
do _ ;	INa@
do _ collect	aF;P
do _ currently	<EgA
do _ have	EZU;
do _ pay	^]1E
do _ remit	cH;1
do _ send	a@:Q
do _ thing	bMH>
do a	]KU8
do it	HIDa
do not	hP7A
do not currently	<EgA
do not have	EZU;
do not pay	^]1E
do not remit	cH;1
do not send	a@:Q
do noth	BKd=
do so	DF?a
dob	>FIf
dob #	>FIf
dob # #	>FIf
dob _ #	>FIf
doble	:@:i
docket	<DBg
doctor	Ea.a
document	AfE>
document _ conserver	HBaC
document non	JaC<
document à	HBaC
document à conserver	HBaC
documento	XeC6
documento :	6a:e
documento _ #	D#fa
documento _ di	B^T<
documento _ es	[_==
documento _ informativo	aU=8
documento _ no	?^HH
documento _ un	f><=
documento _ valido	FXO<
documento _ válido	Gf=E
documento de	?m77
documento en	@CSS
documento es	h<:;
documento es un	f><=
documento informativo	>aFG
documento informativo no	?^HH
documento no	PcC6
documento no es	[_==
documento no válido	Gf=E
documento non	E^J;
documento non valido	FXO<
documento privo	B^T<
documento privo di	B^T<
documento solo	a:H:
documento ¤	DVR8
doe	W?QN
doen	Y9CZ
doen het	^EO8
doen we	IB:b
does	8:aQ
does _ cover	EIa?
does _ end	LJaG
does not	9<aK
does not cover	EIa?
does not end	LJaG
doesn't	2:a[
doesn't _ this	??^Q
doesn't _ to	AIh7
doesn't put	E@f9
doet	?FQW
doet u	@HXP
dogana	<e=?
doganale	Ib@?
doganali	BaBD
doit	=9WT
doit être	>:ZN
dolor	EDCa
domain	M<8f
domanda	88O_
domestico	B<8j
domicile	:@<f
domicilia _ pago	OOg7
domicilia el pago	OOg7
domiciliación	O9YJ
domiciliación :	GMaC
domiciliación _ #	qER'
domiciliación _ a	=KbH
domiciliación _ adeudo	=LdI
domiciliación _ de	ZBQ6
domiciliación _ en	WMT>
domiciliación _ rellenar	EIaD
domiciliación bancaria	nB>@
domiciliación de	=LdI
domiciliación de adeudo	=LdI
domiciliación ha	K>hD
domiciliada	mFA/
domiciliado	j1X&
domiciliado :	4Ax%
domiciliado : no	KAe2
domiciliado ;	JL3d
domiciliado _ #	[FQ;
domiciliado _ cargo	JJa8
domiciliado _ es	bBGE
domiciliado _ la	hMJ6
domiciliado _ no	KAe2
domiciliado _ pago	=LeC
domiciliado _ tienen	4LmC
domiciliado cargo	eF@@
domiciliado el	LIa:
domiciliado el pago	=LeC
domiciliado en	zA/,
domiciliado en es	bBGE
domiciliado no	_FI@
domiciliado no tienen	4LmC
domiciliar	=4z(
domiciliar _ recibo	IId<
domiciliar el	EGm/
domiciliar el recibo	IId<
domiciliata	_0EM
domiciliation	c:Z0
domiciliation :	TG2d
domiciliation : votre	aO@M
domiciliation _ #	nDP.
domiciliation _ :	UGR<
domiciliation _ active	gF9@
domiciliation _ le	8>j:
domiciliation _ par	4Iv'
domiciliation _ votre	aO@M
domiciliation active	p@30
domiciliation est	^N@N
domiciliation est active	^N@N
domiciliation européenne	gF<=
domiciliation le	jJ<<
domiciliation le #	jJ<<
domiciliation refusée	8Gm.
domiciliation refusée par	AJn+
domiciliation révoquée	6>l6
domiciliation révoquée le	8>j:
domiciliato	h;=6
domiciliazione	R2i*
domiciliazione _ attiva	a@U%
domiciliazione _ dalla	<IfF
domiciliazione _ deve	GMaA
domiciliazione _ stata	@CdB
domiciliazione attiva	i?>/
domiciliazione attiva non	UDO>
domiciliazione bancaria	^?HL
domiciliazione bancaria :	U@UD
domiciliazione bancaria attiva	bL>A
domiciliazione e	CFk5
domiciliazione e non	JHa@
domiciliazione non	1By%
domiciliazione non attiva	5Dp-
domiciliazione non deve	GMaA
domiciliazione è	[?OA
domiciliazione è stata	@CdB
domicilie	=Du,
domicilie _ cuota	BLb>
domicilie _ recibo	EHaC
domicilie su	@Hf:
domicilie su cuota	BLb>
domicilie sus	FIc@
domicilio	16,u
domicilié	_1a*
domiciliée	bHC@
domiciliër	g8X2
domiciliër :	cDN8
domiciliër _ #	u@G)
domiciliër _ de	cLE=
domiciliër _ door	>KcD
domiciliër _ geweigerd	HNi;
domiciliër _ op	H@1f
domiciliër geweigerd	>KcD
domiciliër geweigerd door	>KcD
domiciliër is	VN=^
domiciliër op	pD<6
domiciliër op #	iF>?
domiciliër stopgezet	9=^W
domiciliër uitvoer	iE<9
domiciliër werd	?HTV
domiciliër werd geweigerd	HNi;
domiciliër wordt	gE@B
dominio	CB=d
domizilierung	j4Y/
don	3O4d
don _ nature	BdC:
don _ no	GT>X
don en	BdC:
don en nature	BdC:
don julián	FaT8
don't	RE0j
don't _ a	XI?Y
don't _ by	=GVS
don't _ it	Aa>O
don't _ this	Dd@@
don't _ to	bBMC
don't pay	3j<N
don't pay by	=GVS
don't pay it	Ac@A
don't pay this	EeC8
don't send	aIT8
donación	;o60
donación _ especie	Gc?=
donación en	Gc?=
donación en especie	Gc?=
donat	8q7/
donat _ the	GcF;
donat to	GcF;
donat to the	GcF;
donativo	BdB9
donc	4H^R
donc facturé	F>f=
donc rien	6eBR
donc à	?LRV
done	3S2f
done #	FEIc
done _ #	@EGf
donne _ à	ISW@
donne lieu	ISW@
donne lieu à	ISW@
donné	8A?g
donné sont	<I?c
dons	BcB=
dont	d>)a
dont quittance	oL/;
door _ #	.t3@
door _ :	<KdA
door _ bank	4IfI
door _ de	[T3X
door _ te	O<LU
door _ verzekeraar	G?8c
door _ we	MF]>
door _ werkgever	bG=A
door _ zorgverzekeraar	AGj1
door _ ¤	ZFS6
door de	lK1B
door dus	GaEB
door en	YMa9
door factuur	DiB6
door factuur #	DiB6
door het	UTY,
door maar	OG[;
door nota	GbF?
door nota #	GbF?
door ons	:HZR
door patiënt	aER4
door patiënt ¤	WFT9
door u te	O<LU
door uw	H>XQ
door uw bank	3IdL
door uw zorgverzekeraar	AGj1
door verzekeraar	XBR;
door ¤	@BCd
door ¤ #	@BCd
doorgehaald	3y2)
doorlopend	gA:6
doorlopende	H@d6
doorlopende _ :	UDQ?
doorlopende _ sepa	3FiB
doorlopende machtig	H?a9
doorlopende machtig :	UDQ?
doorlopende machtig sepa	3FiB
dopo	<8dO
dopo _ #	@6k8
dopo _ consegna	JMe;
dopo _ del	PKV=
dopo _ pagamento	_CR5
dopo _ suo	KIY>
dopo il	Q,e+
dopo il pagamento	_CR5
dopo il suo	KIY>
dopo l'utilizzo	PKV=
dopo l'utilizzo del	PKV=
dopo la	BR_<
dopo la consegna	JMe;
doppelt	:w.)
doppelt _ bitte	Bg>8
doppelt berechnet	Dc><
doppia	6p16
doppione	=dY-
doreen	<ECg
dort	9GPa
dorthin	>:^L
dos	?Y3c
dos cuota	ACgA
dos mese	?F;f
dos plazo	^C[3
dos vece	:j:<
dossier	TeJ4
dossier #	=>Bj
dossier :	=<6k
dossier _ #	8<<o
dossier _ au	<<d=
dossier _ recouvrement	VCU<
dossier clos	iM62
dossier de	R;a4
dossier de recouvrement	VCU<
dossier est	d>=?
dossier gesloten	Dd?=
dossier offert	E?g7
dossier transmi	=>c=
dossiernummer	D>=d
dott	A?>f
dott ssa	A@?f
douane	?i;>
douane uniquement	I^E@
double	6u06
double emploi	=f@:
douze	D<^L
douze mois	Q=NR
dovuta	@F_H
dovuta per	A7hN
dovute	HCf9
dovuto	MZV5
dovuto :	V/VD
dovuto : euro	W6Y3
dovuto : ¤	/FXV
dovuto _ #	*#z-
dovuto _ euro	W6Y3
dovuto _ zero	Xe-B
dovuto _ ¤	0FXW
dovuto dal	fC@>
dovuto per	>9^P
dovuto ¤	B[a+
dovuto ¤ #	*#z-
dovuto ¤ zero	Xe-B
down	78YY
down _ #	?KCe
down _ the	:BcE
down _ time	aNDC
down as	IMd?
down for	BKBb
download	GGaC
doña	B?Ma
doña marta	NL]<
dpa	e;T4
dr	PA.d
dr med	C@Gb
draft	g^V%
draft #	TH]>
draft # #	TH]>
draft _ #	eFc,
draft _ not	f=B<
draft customer	iA:8
draft do	f=B<
draft do not	f=B<
draft not	Al>1
draft of	FGaC
draft on	jLE6
draft on #	fMG;
dragen	@U[9
drauf	9i6@
draw	9DZY
drawn	f<9E
drawn _ #	?JaS
drawn _ the	jLA6
drawn _ your	?OMa
drawn from	mC-<
drawn from the	jLA6
drawn from your	?OMa
drawn on	;F]X
drei	D@(x
drei jahre	JK;d
drei monate	JL?b
drie	O=/l
drie _ ¤	AMGa
drie keer	ALFb
drie keer ¤	AMGa
drie maanden	?D7k
drie termijnen	fJ>>
drinkwater	?<YX
drip	BFEb
drive	FF?e
driver	64hO
driver :	=@4l
driver _ collect	7Gl5
driver to	.6w)
driver to collect	7Gl5
driver's	cG?@
driver's _ has	dG@<
driver's insurer	dG@<
driver's insurer has	dG@<
droit _ à	;Fh9
droit d'auteur	VHa<
droit d'inscription	dTJ,
droit de	>D@d
drop	@9XX
drop _ the	TGa?
drop in	EGaD
drop in the	FHcA
drop the	ELaA
dropp	0NXZ
dry	A8Ai
dt	@E@h
dt #	AGCg
du #	ChS?
du # #	9D_S
du # :	@:OY
du # au	C?]K
du # décembre	AE=i
du # e	Hc@>
du # février	?]=P
du # janvier	U6ZE
du # juin	<Qe5
du # mai	aZ<D
du # mars	SaS7
du # novembre	DY5a
du _ #	4=Z_
du _ :	b5KH
du _ a	7Ii@
du _ au	B?TX
du _ de	L8OY
du _ die	FMp1
du _ décembre	AE=i
du _ e	Hb??
du _ février	?]=P
du _ janvier	U6ZE
du _ juin	<Qe5
du _ mai	aZ<D
du _ mars	SaS7
du _ novembre	DY5a
du _ précédent	<LeA
du _ public	aBDN
du _ semestre	MH@a
du _ vous	^G<P
du _ à	AHa?
du bureau	>>^J
du client	/G},
du compte	aDZ7
du compteur	GEFa
du judo	bGF@
du loyer	RFX>
du lundi	FGAa
du matin	J@>d
du mois	bAS6
du mois de	XLO>
du mois précédent	<LeA
du montant	HDc@
du paiement	@Aj3
du patient :	:Ks.
du port	CIAc
du présent	IH>b
du rhône	bBI8
du solde	GHf;
du syndicat	HJ?]
du talon	CGh9
du tier	dK;B
du trésor	aBDN
du trésor public	aBDN
du val	@D>e
du vieux	DBBb
du véhicule	DCh;
dubbel	2|0'
dubbel gefactureerd	>k@5
dubbele	<VSB
duches	CCCc
duda	>?8g
due	8NN^
due #	-ERj
due # #	*EU^
due # april	DL2r
due # february	:IDi
due # january	IM?h
due # july	JFe:
due # march	?M?k
due # september	MNBa
due :	G;^G
due : #	J<^C
due : ¤	@AWN
due _ #	)EWa
due _ :	1JPf
due _ april	DL2r
due _ completion	DKe;
due _ february	8GCl
due _ january	HM?j
due _ july	JFe:
due _ march	?M?k
due _ payment	eI3[
due _ september	MNBa
due _ the	DKaB
due _ week	LOa>
due _ you	Y?W<
due _ zero	|7:"
due _ ¤	36Dd
due after	aIHB
due amount	GI:e
due at	CJg<
due at the	FMb@
due by	DHAj
due by #	EIEe
due date	NHCa
due date #	;LHm
due date :	6MGq
due dt	IKBa
due from	RH_7
due from you	RH_7
due in	BH@c
due jan	aMBB
due jan #	aMBB
due may	GKd=
due may #	GKd=
due on	1JSa
due on #	6E?m
due on completion	DKe;
due on receipt	KFa>
due par	GKb<
due to	WeD4
due today	49Cb
due volte	;hI,
due within	MK9f
due within #	MK9f
due ¤	]8JM
due ¤ #	"<Ya
due ¤ zero	|7:"
dues	YA6[
dunmore	BCCa
duo	F?T[
duplicaat	)Vl"
duplicaat op	><f>
duplicaat voor	:l2A
duplicado	6__0
duplicado _ a	G?_B
duplicado _ factura	F<g;
duplicado _ recibo	=Gg<
duplicado a	BQ];
duplicado de	C:l5
duplicado de factura	F<g;
duplicado de recibo	IHb?
duplicado del	?L_H
duplicado del recibo	?L_H
duplicata	)Ck>
duplicata _ facture	BBf8
duplicata _ impayée	II_:
duplicata _ non	HBb>
duplicata _ vos	Bi68
duplicata de	BCe:
duplicata de facture	BCe:
duplicata facture	B=m-
duplicata facture impayée	II_:
duplicata facture non	HCb?
duplicata pour	=o15
duplicata pour vos	Bi68
duplicate	*ig"
duplicate _ your	?d:@
duplicate bill	9^Q7
duplicate for	:h7<
duplicate for your	?d:@
duplicate of	BeT1
duplicate original	B;bI
duplicato	#Px%
duplicato _ bolletta	DAaG
duplicato _ non	E?c=
duplicato _ uso	Fg8>
duplicato ad	Fg8>
duplicato ad uso	Fg8>
duplicato di	HDaH
duplicato l'originale	?>g7
duplicato richiesto	1+s2
duplicidad	6t73
duplikat	BFo.
dura	>;:k
durante	:A8l
durante #	BJ?a
durata	<@?g
durata di	DLCa
durch	qS<+
durch _ #	8o48
durch _ einspruch	D@LZ
durch _ mieter	]EG@
durch _ nr	DaA@
durch _ rechnung	Db?I
durch _ vom	]g,4
durch den	N)aL
durch den mieter	]EG@
durch die	OOa?
durch die rechnung	Db?I
durch ihre	XJ6[
durch rechnung	?n27
durch rechnung #	Ci7<
durch rechnung nr	DaA@
durch überweisung	S4f*
durchschlag	>j;7
durchschlag für	>j;7
during	ZJ9[
during the	[J9Z
durée	;=Ta
dus _ #	5MU_
dus _ over	eI4L
dus niet	s@,C
dus niet over	fI4H
dus nog	DEbA
dus zelf	@GcH
duty	Y71]
duty _ #	aA<K
duty ¤	aA<K
duty ¤ #	aA<K
dwangbevel	7:3m
dà	FCd<
dès	P2PU
dès _ de	A:f=
dès réception	??PZ
dès réception de	BCaB
débit	j?W,
débit _ :	UAa7
débit _ compte	bJ@B
débit _ dpa	iJ7<
débit _ le	bL=D
débit _ votre	aGH@
débit de	cHG@
débit de votre	aGH@
débit direct	^>U:
débit du	bJ@B
débit du compte	bJ@B
débit préautorisé	W:e/
débit préautorisé :	ECb=
débit préautorisé dpa	iJ7<
débit préautorisé le	bL=D
débiter	<Dm4
débiter _ compte	CIb>
débiter votre	CIb>
débiter votre compte	CIb>
débiteur	U:LN
débiteur :	^@:F
débiteur _ #	8Di?
débiteur de	DCb<
débiteur de #	8Di?
débito	v%Z"
débito _ !	?LaD
débito _ :	Y<ES
débito _ cbu	aL@I
débito _ dado	B=dG
débito _ vto	^L:J
débito _ y	=He?
débito automático	a-a5
débito automático !	?LaD
débito automático :	Y<ES
débito automático cbu	aL@I
débito automático dado	B=dG
débito automático vto	^L:J
débito automático y	=He?
débito en	aBU8
débité	~>8"
débité :	n:=4
débité _ #	r9A.
débité _ la	bJ>F
débité _ votre	hI9@
débité de	sF-<
débité de #	eK>E
débité de votre	hI9@
débité le	eCL8
débité le #	eCL8
débité sur	cDD?
débitée	}1G"
débitée _ #	^DQ3
débitée _ le	lI79
débitée de	oE2:
débitée de #	mF2=
débitée le	>Jh:
débitée le #	>Jh:
débitée à	cF<C
débutera	EMg<
débutera à	FNcA
déc	3GFk
décembre	??7u
décembre #	8F8r
décembre _ #	EKBa
décembre _ la	GGb@
décembre nous	He7A
décennale	BACb
déchet	AFEa
décision	;^a2
décision de	BaA@
décision du	KYW@
déclarez	:I;g
décommandé	=8aO
déduction	16q8
déduire	9An0
déduire :	;Bi3
déduit	Z/q"
déduit :	:Ll;
déduit : #	:Ll;
déduit _ #	:Ll;
déduit _ dû	ICbI
déduit _ la	8<m6
déduit _ reste	KJe=
déduit _ à	KEa9
déduit de	U9h.
déduit de la	8<m6
déduit il	KJe=
déduit il reste	KJe=
déduit net	AEk9
déduit net à	AEk9
déduit reste dû	ICbI
déduit solde	X>W>
déduit solde à	<MaH
déduite	X6h.
déduite _ à	8Mi;
déduite de	h=>?
déduite reste	7@p5
déduite reste à	8Mi;
défaut	:8Sa
défaut _ paiement	F=p6
défaut de	D=l@
défaut de paiement	F=p6
définitif	89fC
dégrèvement	/ll"
dégrèvement _ vous	6iCF
dégrèvement partiel	IKe<
dégrèvement total	3~"&
dégrèvement total vous	6iCF
déjà	K4bG
déjà _ #	?CYN
déjà _ ?	:?]W
déjà _ cette	X?TC
déjà _ zero	/FpB
déjà payé	O;PT
déjà payé ?	@@TY
déjà réglé	a?^"
déjà réglé cette	GFaL
déjà réglé zero	/FpB
déjà versé	?Eh:
déjà versé #	@Ff<
délai	5EEh
délai _ paiement	HI?a
délai cotisation	LWQ?
délai de	@E;g
délai de paiement	HI?a
démarche	ZA?S
démarche _ nécessaire	jH8=
démarche n'est	nE49
démarche n'est nécessaire	jH8=
démission	CWX9
démission datant	CWX9
dépannage	N@a7
départ	0bKR
départ #	@F>d
département	h?=6
dépen	e+a"
dépen nous	[@U;
déplacement	@e:D
déposer	JL9f
dépôt	W3TK
dépôt _ garantie	Z7PI
dépôt de	Y7LM
dépôt de garantie	Z7PI
désactivé	DKaB
désignation	E:@c
désormai	6BkA
détachable	?CVO
détacher	FAr,
día	aCKB
día #	kGU%
día # ;	PNV@
día # se	JNc>
día _ #	>IO_
día _ ;	PNV@
día _ la	<MdB
día _ que	dIB;
día _ sus	MCa1
día de	BCfC
día del	bL7O
día en	MC[7
día en sus	MCa1
días	7:Pd
días _ #	BL;g
días _ de	LM@a
días _ para	JEh:
días _ se	KIBa
días _ sin	I:m2
días a	CM=d
días de	AJ5k
días natural	?DF_
días natural para	JEh:
días natural se	NO9g
días para	IJ:e
días se	EGh9
días sin	?Dk5
días y	KIaB
dû	M5QW
dû #	*7t?
dû # ¤	*7t?
dû :	RYS?
dû : #	#?eG
dû : néant	aa59
dû _ #	";lC
dû _ le	@Bd>
dû _ néant	aa59
dû _ ¤	e8P5
dû chf	SLb:
dû en	<E^H
dû le	;D;f
dû le #	AG>c
dû par	;Bi9
dû par le	@Bd>
dû zero	uE-2
dû zero ¤	uE-2
dürfen	?B7i
e	7?Ol
e #	;D9o
e # #	JLEa
e # jan	JO@b
e _ #	G:XP
e _ :	8V8i
e _ a	4E_K
e _ da	3Tg8
e _ del	HH@_
e _ il	?@aM
e _ jan	JO@b
e _ la	:EjA
e _ le	aWR6
e _ non	G=l1
e _ pensi	MKaA
e _ scusiamo	EaS;
e _ sur	_A=P
e a	6Ak9
e a #	ACj6
e bank	@H[M
e ci scusiamo	EaS;
e genoeg	cNB?
e geïncasseerd	cL;E
e i	[I?Q
e i #	[I?Q
e il	;@=j
e imposte	EGCa
e mail	;aGC
e mensualité	ZNV>
e mese	GLCa
e non pensi	MKaA
e onorari	_@Q2
e poi	TD]?
e poi la	FFaH
e può	IEd<
e rate	LGg<
e se	MI=d
e semestre	@KDc
e sostituisce	I4o:
e sostituisce la	I6k?
e termijn	@KDd
e transfer	AL>d
e v	CAFf
e va	<FTU
e versement	BF<g
e échéance	a?U5
e échéance le	a?U5
each _ the	CLGa
each _ to	DH?c
each and	>KbE
each month	aIFD
ean	B>Bk
early	:9cE
early _ charge	EAl2
early termination	EAg8
early termination charge	EAg8
earning	RK]=
earning order	VLY=
easiest	GNd=
easiest _ to	GNd=
easiest way	GNd=
easiest way to	GNd=
east	EDIb
easy	7>T_
eau	G<5h
eaux	>>Dd
ebill	a&t"
ebill :	;Ch;
ebill _ aktiv	_G>E
ebill _ freigegeben	TF_8
ebill _ lsv	FOaA
ebill _ sie	DLa@
ebill dauerfreigabe	_G>E
ebill dauerfreigabe aktiv	_G>E
ebill mit	aO>J
ebill oder	FOaA
ebill oder lsv	FOaA
ec	eFI2
ec _ bezahlt	cM@=
ec karte	fH?9
ec karte bezahlt	cM@=
ecco	BE;d
economiche	AAIc
ed	EHBa
edificio	=CCh
education	a;M<
een	":Mw
een _ die	KFd<
een _ en	If3J
een _ factuur	HaAI
een _ is	=CWW
een _ jaar	[KZ=
een _ kunt	LFr)
een _ met	>W7d
een _ nota	HGb:
een _ op	GFBa
een _ reken	<a<Q
een _ van	N:Ka
een _ wordt	:H_R
een aanman	JL:e
een achterstand	;KaI
een achterstand van	;KaI
een afbetalingsplan	HF>a
een bedrag	@LcC
een besluit	MIa@
een bezwaarschrift	GEl0
een deel	<KOU
een domiciliër	JMd<
een dwangbevel	IFAa
een heel	[KZ=
een heel jaar	[KZ=
een herinner	KM@a
een jaar	PH<a
een kopie van	DFk4
een kwitantie	<Dg<
een machtig	2Bt7
een nieuwe	8p4A
een nieuwe factuur	HaAI
een nieuwe reken	AgD5
een openstaande	EGg7
een tego	i>8B
een tego van	i>8B
eenpersoonskamer	74Rc
eens	EA8j
eens met	HD?b
eerder	?=[O
eerst	LBc;
eerst _ #	WM[:
eerst _ op	FGa?
eerst af	JF_=
eerst af op	FGa?
eerst de	MNaA
eerst zelf	>JaM
eerste	U**l
eerste _ #	VB6Z
eerste afschrijv	fLC9
eerste halfjaar	GD>a
eerste op	fI>B
eerste op #	hJ?>
eerstvolgende	iE].
efectivo	c)KO
efectivo #	_IE@
efectivo _ #	n68+
efectivo _ tarjeta	:L;f
efectivo el	cA?@
efectivo el #	dAA:
efectivo o	:DT^
efecto	4}D(
efecto _ #	FEfE
efecto _ sanción	Ka@E
efecto la	Di>:
efecto la sanción	Ka@E
efecto no	Hc=?
efectuado	gB[1
efectuar	EHi3
effective	@LCe
effectué	FGb6
effet	?Wa=
effet _ #	EId?
effet le	EIe=
effet le #	EIe=
effetto	<iE9
effettuare	Mb>Q
effettuare _ pagamento	;dBM
effettuato	mA7;
effettui	VY;G
eft	i59O
ehrenmitgli	>p7-
eigen	5Om4
eigen _ #	;DYM
eigen _ wlz	_K?H
eigen administratie	>aJ;
eigen bijdrage	L:i/
eigen bijdrage wlz	_K?H
eigen reken	0Ap8
eigen risico	@8h@
eigen risico #	;DYM
eigenaar	;7aa
eigenanteil	I1XR
eigenanteil _ #	:Jl3
eigenanteil _ abzug	EHk5
eigenanteil _ ¤	[;4_
eigenanteil beträgt	;Jh9
eigenanteil beträgt #	;Jh9
eigenanteil nach	EHk5
eigenanteil nach abzug	EHk5
eigenanteil von	9Cj7
eigendom	/EXW
eigentum	=ART
eight	<;:l
ein	B3aZ
ein _ auf	:aLG
ein _ befreit	FEb>
ein _ gegen	LHa@
ein _ lastschriftmandat	ZI6b
ein _ liegt	8Ah<
ein _ mandat	TIf%
ein _ nicht	cK<Q
ein _ von	:=Hd
ein bitte	fHL6
ein bitte nicht	dK>E
ein die	BEg;
ein erlagschein	UEa3
ein guthaben	6aUF
ein lastschriftmandat	DMb?
ein mandat	NOe;
ein sepa lastschriftmandat	ZI6b
ein sepa mandat	TIf%
einbehalt	r3F+
einbehalt _ gehaltsabrechnung	aBBA
einbehalt vom	b=J:
einbehalt über	m:=3
einbehalt über gehaltsabrechnung	aBBA
einbehalten	~%0"
einbehalten :	eC=<
einbehalten : #	eC=<
einbehalten _ #	a?H8
eind	cA6O
eind _ de	eIB:
eind van	eIB:
eind van de	eIB:
eindafreken	QCg;
eindafreken _ #	@H[R
einde	EB>d
eindigend	aBM>
eindigend _ #	aBM>
eindigend op	aBM>
eindigend op #	aBM>
eine	4PTU
eine _ abrechnung	?WTC
eine _ der	<>u*
eine _ des	F=bD
eine _ lastschriftmandat	EFb=
eine _ rechnung	X^:A
eine _ von	+;hM
eine einzugsermächtigung	CJcB
eine kopie	@:n7
eine kopie des	G@]H
eine kündigung	B@>d
eine monat	II:h
eine nachzahlung	1BjB
eine nachzahlung von	1BjB
eine neue	De=A
eine neue rechnung	Ga@F
eine sepa	EFb=
eine sepa lastschriftmandat	EFb=
eine verrechnung	>Ej7
eine verrechnung der	CKb=
eine verrechnung mit	DGaA
eine zahlung	SUV4
eine zahlung ist	]W;J
einem	?>XP
einen	JJ@_
einen _ der	@Fd?
einen _ erteilt	dG><
einen einziehungsauftrag	aEI<
einen einziehungsauftrag erteilt	cG@>
einen neuen	@aQE
einen teil	<?NV
einen teil der	@Fd?
einer	84P^
einfacher	7L^U
eingang	OR6_
eingang _ #	e9O7
eingang von	^:S7
eingang von #	^:S7
eingegangen _ #	LE8Y
eingegangen am	LE8Y
eingegangen am #	LE8Y
eingegangen die	E][3
eingeht	FG<e
eingelöst	UCW?
eingelöster	RKU;
eingelöster _ :	RKU;
eingelöster gutschein	RKU;
eingelöster gutschein :	RKU;
eingereicht	cA@A
eingestellt	6r16
eingezogen	iCO+
einhebung	aZ>6
einkauf	CE;d
einkommensteuer	>9;k
einkünfte	;>@f
einmal	^<,f
einreichung	HFcB
einschließlich	gA/R
einschreiben	<;<j
einspruch	,Ig@
einspruch _ die	C?NW
einspruch ist	JG:f
einspruch wird	9^IN
einspruch wird die	D@LZ
einwände	@DPW
einzahlen	Y=UH
einzahlung	A6f@
einzahlung _ pay	DNAa
einzahlung bis	DN@c
einzahlung bis pay	DN@c
einzahlungsschein	OJ<c
einzahlungsschein _ bei	>DDb
einzahlungsschein liegt	>DDb
einzahlungsschein liegt bei	>DDb
einzel	C?De
einziehungsauftrag	n-a#
einziehungsauftrag _ haben	cG@>
einziehungsauftrag _ vor	c?>B
einziehungsauftrag erloschen	19l7
einziehungsauftrag erteilt	cG@>
einziehungsauftrag erteilt haben	cG@>
einziehungsauftrag liegt	c?>B
einziehungsauftrag liegt vor	c?>B
einziehungsauftrag von	eL9@
einzug	n6F9
einzug _ #	UA7U
einzug am	rG;.
einzug am #	aJGB
einzug zum	gFC4
einzug zum #	bHF:
einzugsermächtigung	;9k;
einzugsermächtigung _ wir	SLU7
einzuzahlen	5OXI
einzuziehen	SG_5
ejecutivo	F20r
ejemplar	RaY#
ejemplar _ el	@/j<
ejemplar para	-Yd)
ejemplar para el	@/j<
ejemplo	9r8'
ejemplo _ recibo	Bh?2
ejemplo de	<s/)
ejemplo de recibo	Bh?2
el #	ZN=Q
el # %	5:dK
el # de	aP-U
el _ #	aL9M
el _ %	5:dK
el _ :	9D^H
el _ a	j1K@
el _ abona	5Dh?
el _ al	>CAd
el _ ante	:;VU
el _ asume	e>D8
el _ automático	DEg9
el _ cierra	5ADj
el _ con	MG{"
el _ corre	:Kh@
el _ cuando	1Cn<
el _ debe	ELaC
el _ del	^T@H
el _ devuelto	e@E2
el _ domiciliado	/Lr?
el _ durante	GI8b
el _ día	WE[<
el _ el	hS3A
el _ en	E<PY
el _ es	WA4a
el _ está	<JZN
el _ ha	@e=>
el _ la	EHi5
el _ le	<dN6
el _ lo	NbW,
el _ mayo	3Gk>
el _ me	<AaM
el _ mes	;Eh<
el _ mínimo	HCm/
el _ no	aDLG
el _ nos	A>aR
el _ paga	_AQ*
el _ para	7ZPO
el _ pero	FCe:
el _ por	ZQ5W
el _ que	@;Na
el _ queda	a:[C
el _ quedará	4FdQ
el _ recibo	aSN5
el _ sale	aGH5
el _ se	a>GR
el _ será	R>SN
el _ su	IFbI
el _ tendrá	OOg7
el _ total	TRT>
el _ voluntario	FGb=
el _ y	H<UR
el _ ya	]9QM
el _ íntegro	a@DC
el abono a	GCaB
el agua	>>Sa
el alumno	fEE9
el ampa	a5a,
el ascensor	B@@c
el asegurado	ICf6
el ayuntamiento	fa3,
el ayuntamiento asume	e>D8
el banco	N?bB
el banco a	bL@A
el banco como	fC<B
el banco el	oH?/
el banco en	YJP>
el banco me	<Dh>
el banco nos	;@YW
el bizum	GCaC
el bizum no	JGj4
el cargo	O_S&
el cargo automático	HEaD
el cargo por	CdA5
el casero	Bd@8
el cliente	:S_8
el cliente no	8XU;
el cobro de	G^=R
el comedor	V@])
el comedor de	YCW.
el comprobante	@=ZL
el concepto	GF;c
el conductor	SDV>
el consumo	^^8;
el contrato	@AVU
el contrato se	HG=c
el contribuyente	E@a@
el curso lo	JHa:
el de	0Lt,
el de mayo	3Gk>
el depósito	ZER@
el desatasco	RFa6
el descuento	Q6k.
el deudor	CIe>
el dinero	>FAc
el dispositivo	=;m:
el dividendo	ZKO<
el débito	GK_=
el débito automático	GK_=
el día	oG;<
el día #	oG;7
el empleado	]FJ>
el expediente	PcJ3
el expediente queda	ZGa>
el huésp	PA[=
el impago	F?cC
el importe	a=_.
el importe de	^<X0
el importe en	ALaJ
el importe se	]FP5
el importe total	aZ9A
el justificante	:IZU
el justificante de	;Li8
el juzgado	aEJ>
el lune	VE?U
el mes	AHbC
el mismo	CEcD
el mismo día	FHc?
el número	@CN[
el paciente	=9u&
el pago	JBbA
el pago ?	KM_>
el pago con	FG{"
el pago de	L9o"
el pago mínimo	HCm/
el pago no	=LcF
el pago por	b;>P
el pago tendrá	OOg7
el plazo	@BI_
el plazo se	JI<c
el precio	Ca?C
el precio de	Ca?C
el presupuesto	87Xa
el procedimiento	<AWN
el procedimiento de	FGb=
el próximo	RBb7
el próximo recibo	YES<
el que	XGP=
el recargo	AHdE
el recargo pero	JEaA
el recibo a	eK:H
el recibo de	[[<N
el recibo del	W?];
el recibo devuelto	e@E2
el recibo domiciliado	/Lr?
el recibo lo	fG=<
el recibo por	U?B[
el recurso	A<s,
el reembolso	=CaN
el reembolso a	DJbC
el repartidor	_=G9
el resto	FEaA
el resto corre	AMaH
el resto del	TDS;
el saldo	[NS0
el saldo a	a>FE
el saldo de	@XP@
el seguro	M8g:
el seguro de	VE^2
el seguro del	aF<J
el seguro nos	CNaB
el servicio	AD7h
el suministro	CHbF
el taller	8^LF
el titular	aBM7
el torneo	FRY<
el torneo se	FRY<
el total de	aJIA
el trabajo	KaA>
el tránsito	G=o4
el vencimiento	KL@_
el último	aCM<
el último día	[L>O
el último mes	EFaA
electric	;:;n
electricidad	7:8k
electricity	77Ci
electricity bill	=>=e
electronic	BKh8
electrónica	<C=f
electrónica _ #	?F4c
electrónica n	KV>X
electrónica n #	KV>X
elektriciteit	C@Ec
elektrizitätsabgabe	@>Af
elektro	>?Be
elemento	9<Cn
elena	=;@i
elettrica	:@_a
elettrico	;An1
elettronica	GDaF
elettronica _ a	KJg5
elettronica _ saldare	ML]@
elettronica da	ML]@
elettronica da saldare	ML]@
elettronico	Z??V
eliminata	8p14
elk	=GO[
elke	b7=U
elke maand	jK9:
ella's	XL[@
ella's _ on	XL[@
ella's swimm	XL[@
ella's swimm on	XL[@
elle	:7P_
elle _ jamai	N>OT
elle vous	>IdF
ello	cJ:N
elphin	ABDe
els	[GU;
else	7IdJ
else _ pay	BNb@
else _ use	AMcA
else please	@Lf=
else please use	AMaE
eltern	Q=^F
elternbeitrag	Y8FT
eléctrico	<FF_
em	@@?d
email	B?SU
embargo _ su	WIU;
embargo de	VHT=
embargo de su	WIU;
embrague	><Af
emergency	<<>l
emessa	,_CT
emessa _ errore	Cj;<
emessa il	9;Bk
emessa per	Cj;<
emessa per errore	Cj;<
emesso _ #	R==a
emesso il	6@Bm
emesso in	<Ad>
emil	;8<p
emisión	7@>m
emisión :	=LEh
emisión : #	=LEh
emisión _ #	=LEh
emisora	>AFi
emisora #	ADLe
emissione	1aWA
emissione :	DI@c
emissione : #	DI@c
emissione _ #	DI@c
emissão	DMHa
emissão :	DMHa
emissão : #	DMHa
emissão _ #	DMHa
emitida	7]4U
emitida _ #	8X9a
emitida _ error	If@7
emitida el	?a:Y
emitida el #	?a:Y
emitida por	If@7
emitida por error	If@7
emitido _ #	W=GM
emitió	Ee@@
emitió _ error	EcC@
emitió por	EcC@
emitió por error	EcC@
empaste	>@Eg
empfangsschein	68XU
empfänger	<TJQ
emplacement	B?Be
empleado	]FJ>
emploi	=f@:
employer	q=H'
employer _ this	dG@A
employer has	cFF8
employer pays	jE7<
employer pays this	gG9B
employer's	HLb<
employeur	a;V)
employeur ne	ACc@
employeur vous	<LdK
empresa	g:R.
empresa _ la	]JO<
empresa _ no	>EeH
empresa le	BMaE
empresa no	?Me@
empresa paga	ZKM@
empresa paga la	ANaI
empresa ya	>EeH
empresa ya no	>EeH
en # #	HG6b
en # días	DEaB
en # el	eM<F
en # rechazada	8Ek8
en _ #	r2"P
en _ :	WBk/
en _ ;	?L]R
en _ a	e2:T
en _ al	bEC=
en _ ante	=MbF
en _ au	EG=c
en _ avant	=Di<
en _ banco	TIW@
en _ brief	AaN4
en _ cajero	IM=c
en _ ce	ZJS8
en _ compte	Fe;P
en _ concepto	GF;c
en _ cpas	SFZ0
en _ cuenta	Y@SG
en _ cuota	cHB>
en _ d'année	?;YN
en _ desde	>2Eg
en _ deze	][:9
en _ días	CCbA
en _ el	n=8;
en _ empresa	@EcH
en _ es	hH=8
en _ esta	HY<]
en _ este	4Bt5
en _ factura	Q7MX
en _ faveur	1?^T
en _ fecha	_L:Z
en _ fois	Y?;]
en _ hem	@LbF
en _ juzgado	cJ>C
en _ la	a?T4
en _ le	L@^D
en _ merci	5Hn5
en _ met	VMj5
en _ ne	H]_<
en _ no	6ZUF
en _ o	8DYS
en _ oficina	7CbM
en _ op	dB<<
en _ oxxo	IJ?a
en _ pague	<>h@
en _ par	Q=UH
en _ plan	WIT;
en _ plazo	TCk2
en _ rechazada	8Ek8
en _ recibamo	BGc=
en _ recibo	]>RB
en _ refusée	@ICa
en _ siguiente	<Ml7
en _ sin	Bc>@
en _ sur	2l59
en _ tienda	GE@a
en _ totalidad	H^V.
en _ u	9ZYF
en _ un	GI>a
en _ uw	;7g=
en _ valeur	?i@5
en _ van	9;;k
en _ voor	6GcO
en _ y	HL?b
en _ zijn	VF@Y
en _ ¤	B_S;
en _ à	_FQ3
en attente	)[c)
en attente de	7aT0
en beneficio	aFI<
en betaal	ANd@
en betaalt	aKAI
en caja	[A^5
en cajero	FKaA
en cas	::aO
en cas de	><aM
en charge	X9QH
en charge cpas	SFZ0
en charge en	cG9H
en charge la	cLB=
en charge par	J=TQ
en charge refusée	@ICa
en charge à	gI;:
en cour	=7VU
en cour d'année	?;YN
en cualquier	>BKa
en cualquier cajero	IMAa
en cualquier oxxo	IJ?a
en cuanto	BGc=
en cuanto recibamo	BGc=
en cuenta	oUE.
en cuenta #	aNL@
en cuenta :	eK@>
en cuenta el	aIQ;
en cuenta es	aIF>
en cuenta esta	HY<]
en cuenta este	4Bt5
en cuenta la	]AT>
en curso	YL@S
en dan	AL>e
en de	5T0o
en demeure	9:UP
en demeure de	FJ;f
en deux	IH?b
en deux fois	KN@a
en deze	=X^5
en deze brief	AaN4
en dient	AIbE
en dos	cAJC
en dos plazo	^C[3
en déduction	7<k=
en een	HG@a
en efectivo	q2B*
en efectivo #	_IE@
en efectivo el	dAA:
en el	;6Jk
en el banco	?LaO
en el concepto	GF;c
en el juzgado	cJ>C
en el plazo	AIcB
en enero	aCBB
en es	lBB8
en es #	lBB8
en especie	Gc?=
en espèc	e>BH
en este	?@j;
en fin	ZKU@
en fin de	ZKU@
en garantía	aRN*
en garantía sin	Bc>@
en geen	LP>X
en het	@D=d
en hoeft	Wa<>
en hoeft deze	Ta=>
en julio	:Mf?
en junta	>a?H
en kunt	GaE?
en la factura	a<V=
en la fecha	_L:Z
en la oficina	:BfI
en la tarjeta	hE>F
en ligne	J>bD
en ligne de	bNA<
en ligne par	EMg7
en línea	FB@b
en mano	THX=
en met	HA?c
en met #	.H7v
en metálico	iA>9
en moet	>Kn.
en nature	BdC:
en notre	1?^T
en notre faveur	1?^T
en nuestra	<AWX
en nómina	n8E,
en pago	jB;3
en prélèvement	K?c3
en quatre	UH<Y
en quatre fois	VK@U
en recepción	^=KF
en recouvrement	@c7L
en règlement	X9P9
en règlement de	X9P9
en signant	DKd>
en signant ce	DKd>
en souffrance	ADbF
en su	OQ_.
en su cuenta	Y>[1
en su plan	WIT;
en su totalidad	H^V.
en sus	KAc,
en sus pago	MCa1
en tenir	Fe;P
en tenir compte	Fe;P
en tienda	3IGh
en tienda de	;JS[
en totalité	V_M)
en totalité par	gH5B
en tres	SH6f
en troi	LB5j
en troi fois	PE:c
en tu	hLC8
en u	4IjB
en un	<DIa
en une	bK9Q
en une fois	cK;M
en ventanilla	P8_=
en ventanilla o	@LaC
en vermeld	HJb@
en vermeld het	HJb@
en vervalt	=aBN
en voor	J>[L
en vraagt	HNc<
en worden	D_J:
en wordt	4HIh
en ¤	:N_P
en ¤ #	:N_P
encaissement	f7T#
encaissement _ #	_IG=
encaissement le	_IG=
encaissement le #	_IG=
encaisseron	^I?K
encaisseron #	cI??
encaissé	u#O%
encaissé _ #	e97D
encaissé le	e97D
encaissé le #	e97D
encaissée	]%b-
enclos	C8@h
enclos ¤	EBAa
encore	47Ua
encore #	ACg<
encore # ¤	ACg<
encore _ ¤	ACg<
encore de	ILaA
encuentra	oK0?
end	H>>g
endbetrag	3^GI
endbetrag zero	?m2<
ende	Y<IR
ende der	a?CQ
ende januar	MM@_
ended	3^k-
ended _ #	?IcB
ended _ month	MGi5
endet	?>9i
endete	22o7
endete _ #	22o7
endete am	22o7
endete am #	22o7
ending #	aI@I
ending # :	BL:g
ending # declin	BBj+
ending # on	T^:B
ending # was	?IbA
ending _ #	ZG^3
ending _ :	BL:g
ending _ declin	BBj+
ending _ on	T^:B
ending _ was	?IbA
ending in	[H_.
ending in #	[H_.
ends	0=>s
ends #	>E:i
ends _ #	>IId
ends on	<EBg
ends on #	>IId
endziffern	TFY>
endziffern #	TFY>
ene	C<Pa
ene #	L@=Y
energia	;95p
energia _ #	EC?c
energie	;7Gi
energiebelast	66bH
energy	90Gm
energía	690s
enero	U>:a
enero #	4DBn
enero _ #	MC6a
enero _ el	PD?X
enero de	NF9_
enero de #	NF9_
enero el	KNe;
enero se	cMD?
enero y	IG@a
enfant	EX:V
enfant :	;:Aj
enforcement	>E:k
engineer	a6;V
engineer ltd	fJ;;
english	=@<h
enough	PD@W
enpav	FCAa
enpav #	FCAa
enpav # %	FCAa
enpav _ %	FCAa
enregistré	T6l*
enregistrée	XjA"
enregistrée _ #	Xa;<
enregistrée a	YLX8
enregistrée expirée	=>fD
enregistrée le	Xa;<
enregistrée le #	Xa;<
enroll	K5_D
enroll _ autopay	R?b5
enroll in	V8[=
enroll in autopay	R?b5
enroll today	CKd<
enrollment	7HcM
enrolment	T@KS
entbindet	KHe:
ente	A=9i
ente creditore	D@@d
enter	BJGd
entera	_CI@
entfallen	H=aN
entfällt	)ob:
enthalten	Q-f@
enthalten _ an	XGR?
enthalten rechnung	XGR?
enthalten rechnung an	XGR?
enthaltene	2@6n
entidad	R/YP
entidad _ con	GL@a
entidad _ el	aI?E
entidad atenderá	aI?E
entidad atenderá el	aI?E
entidad colaboradora	<4ZS
entidad colaboradora con	GL@a
entire	H]<L
entire balance	I^<K
entitlement _ #	DGHa
entièrement	WD;X
entlassung	O=OY
entlassung #	AGIc
entnommen	r2+2
entonc	?:MZ
entonc no	A@Da
entrada	4@=m
entrada de	?DFb
entrance	DDCb
entrate	9D^S
entraîne	?>Be
entre	7?aQ
entre _ #	8KGi
entre el	8KGi
entre el #	8KGi
entrega	>DbK
entrega de	TGY9
entregado :	aK?A
entregado : #	aK?A
entregado _ #	YG8L
entregue	cHE7
entreprise	TE[<
entreprise _ paie	TE[<
entretien	3<>j
entri	?EJe
entrichten	4EgC
entrichtet	i7P8
entro	.;Rg
entro #	=DQY
entro _ #	.C[W
entro _ giorni	?DSW
entro _ scadenza	KHg:
entro il	%B^V
entro il #	&DbQ
entro la	>Ao2
entro la scadenza	KHg:
entro venerdì #	GMBa
entry	=MCa
entry fee	Hb5a
entschieden	@@kJ
entstehen	YO/a
entstehen _ keine	HaD>
entstehen _ kosten	cA=F
entstehen ihnen keine	HaD>
entstehen keine	cA=F
entstehen keine kosten	cA=F
entwurf	5z/,
entwurf _ nicht	Ef<9
entwurf noch	Cm35
entwurf noch nicht	Ef<9
envelope	:>6k
enviado por	Ea<Y
enviamo	8Q]M
enviamo la	:;eG
enviaremo	5bM7
environmental	98=g
envoi	6G8j
envoyer	iCH4
envoyer _ chèque	dG<D
envoyer de	fF:C
envoyer de chèque	dG<D
envoyez	AFj7
envoyez la	GFc=
envoyé	?G@b
envoyée	C[T6
envoyée _ erreur	D_C?
envoyée _ votre	KJa<
envoyée par	D_C?
envoyée par erreur	D_C?
envoyée à	KJa<
envoyée à votre	KJa<
envío	/aPX
envío _ ¤	7?j9
envío zero	7?j9
envío zero ¤	7?j9
equal	PJ5d
equipo	:C:j
equivoqué	Ef@6
equivoqué _ cliente	Ef@6
equivoqué de	Ef@6
equivoqué de cliente	Ef@6
er	QF5f
er _ #	GD=g
er _ :	<MBc
er _ de	cK>C
er _ een	IcF9
er _ einen	JEb?
er _ geen	YTF.
er _ niet	^S;J
er _ nog	@J_G
er _ ¤	4AaO
er avril	dHC@
er février	IJBa
er février #	?LEc
er geen	UI[<
er is	bGM6
er is niet	?YM<
er janvier	DICb
er juillet	DKCa
er karte	a?R4
er komt	HbE=
er mai	BK:g
er op	bI;J
er op de	eL><
er staat	aM5I
er staat niet	cP85
er trimestre	AKCc
er versement	;LJg
er ¤	IL?a
er ¤ #	IL?a
era	*^6a
era per	<];N
erelid	Ea>?
erelid _ van	Ea>?
erelid vrijgesteld	Ea>?
erelid vrijgesteld van	Ea>?
erf	CBFe
erf #	CBFe
erfolgt	u0;B
erfolgt _ #	^L?S
erfolgt _ mit	aL@D
erfolgt am	aMDB
erfolgt am #	aMDB
erfolgt automatisch	cL=F
erfolgt direkt	aL@D
erfolgt direkt mit	aL@D
erfolgt erst	EJa@
erfolgt per	_HB@
erforderlich	aQK/
ergibt	V;QN
ergibt _ für	YBT=
ergibt sich	V;QN
ergibt sich für	YBT=
erhalt	EI6h
erhalten	hHQ2
erhalten #	rG6.
erhalten :	2HBj
erhalten : #	4HI^
erhalten _ #	mC@H
erhalten _ nach	?Ih7
erhalten _ neue	La@D
erhalten am	DHl&
erhalten eine	La@D
erhalten eine neue	La@D
erhalten rest	>Ib?
erhalten sie	I?VN
erhalten sie nach	?Ih7
erhoben werden	KKbA
erhält	UEa5
erhöht	=bDB
erhöht beförderungsentgelt	?cT;
erinnerung	>;4l
erlagschein	[AX;
erlassen	)tj"
erlassen die	G5m:
erlauben	MA;_
erlauben uns	VG@S
erledigt	jd-(
erloschen	*Sr+
erloschen _ überweisen	KLd>
erloschen bitte	KLd>
erloschen bitte überweisen	KLd>
erläuterungen	@<Ce
ermächtige	CKc@
ermächtige die	EKbA
ermächtigung	XGW=
erneuert	;:Ag
erogazione	=j76
erogazione liberale	=j76
errato	HHa:
errato _ non	HHa:
erreur	7v/A
error	-x2;
error _ disregard	GaDB
error _ la	GaE?
error _ lo	Fb@A
error en	EaM=
error no	Be?=
error no lo	Fb@A
error please	GeA9
error puede	K_F>
error rogamo	J_D?
errore	>r77
errore _ prega	N]J>
errore _ preghiamo	JaBF
errore la	HaCD
errore la preghiamo	JaBF
errore si	N]J>
errore si prega	N]J>
ersetzt	%Su'
ersetzt _ #	@5n3
ersetzt _ bescheid	H:d@
ersetzt _ rechnung	=X]4
ersetzt _ stornierte	J@aG
ersetzt _ vom	EEa?
ersetzt den	H:d@
ersetzt den bescheid	H:d@
ersetzt die	B2o7
ersetzt die rechnung	E7fA
ersetzt die stornierte	J@aG
ersetzt durch	-z%0
ersetzt durch rechnung	Ak48
ersetzt rechnung	C9f;
ersetzt rechnung #	C9f;
ersetzt unsere	F@aF
erst	8:u9
erst _ #	C>bB
erst _ der	BFc@
erst _ wenn	BHm/
erst ab	AIj3
erst ab der	DHg5
erstatten	?<OW
erstattet _ die	HIdB
erstattet ihnen	>8n;
erstattet ihnen die	HIdB
erstattet sie	b@D:
erstattung	4Do,
erstbeitrag	DKg3
erste	Y5?a
erste _ :	HO<c
erste abbuchung	dJ?<
erste miete	HO<c
erste miete :	HO<c
erstellt	4UCa
ersten	AG>f
ersuchen	BL@c
erteilen	8HfG
erteilen _ uns	=Jf@
erteilen sie	=Jf@
erteilen sie uns	=Jf@
erteilt	^K<S
erteilt _ buchen	QLY:
erteilt haben	^GM=
erteilt haben buchen	?NeB
erteiltem	;JH^
erteilter	OKZ=
erteilung	EFb=
erteilung _ sepa	EFb=
erteilung eine	EFb=
erteilung eine sepa	EFb=
erwarten	?LAd
erzwingungshaft	LK@a
erzwingungshaft _ werden	LK@a
erzwingungshaft angeordnet	LK@a
erzwingungshaft angeordnet werden	LK@a
es	^A9]
es #	a=QC
es # #	]E3K
es _ #	P<TP
es _ :	>MVV
es _ als	H@LY
es _ cobro	>a^6
es _ de	;m6L
es _ dem	GLc>
es _ der	<4ZX
es _ ein	KFa:
es _ factura	Ch@=
es _ ihnen	HaD>
es _ informativo	dI=B
es _ justificante	f><=
es _ kein	TH9b
es _ keine	m@/E
es _ nicht	yH%9
es _ noch	#=z,
es _ nur	H@aC
es _ para	P:_4
es _ sie	BJAa
es _ ¤	>Dh>
es automático	X:[4
es bestehen	]9S0
es bitte	G?Ia
es bitte als	H@LY
es bleiben	>Ld>
es bleiben #	>Ld>
es bleibt	a@G=
es bleibt nicht	gF7J
es de	G=Eb
es de #	.GPc
es el	H@[V
es entstehen	HaD>
es entstehen ihnen	HaD>
es fehlen	79bG
es fehlen #	;=[O
es gilt	7VWF
es gilt der	<4ZX
es ihnen	^E=Q
es ist	mA=@
es ist keine	]H@C
es ist nicht	qK,9
es liegt	NK>a
es mit	GLc>
es mit dem	GLc>
es necesario	a_:>
es solo	mF49
es suya	ANaI
es suya :	ANaI
es un	YVO7
es un justificante	f><=
es una	Ba=O
es una factura	Ch@=
es válido	]A;a
esame	?Qa7
esaurito	1;k8
esclusa	8Fi=
escluso	8BbU
escolar	BGGa
escolaridad	8=Z^
escompte	')y,
escompte _ accordé	IFb=
escompte n'est	IFb=
escompte n'est accordé	IFb=
escompte zero	(*v1
escrito	IL?c
escrow	Z:PF
escrow account	WDO8
escuela	Z9:Y
escuela de	X??U
ese	:?8l
ese _ se	DLaL
esecutivo	@@8k
esecutivo _ #	CFFa
esecuzione	?^:K
eseguita	<EVZ
eseguito	<NBj
eseguito _ #	L9/n
eseguito il	[:0_
eseguito il #	[:0_
esempio	>h:7
esempio _ bolletta	>h:7
esempio di	>h:7
esempio di bolletta	>h:7
esente	Qgi"
esente ticket	m+@4
esente zero	12m8
esenti	@Bj7
esenzione	P9aH
esigibile	<%~,
especial	A_K8
especie	Gc?=
espera	8ATZ
espèc	h:CB
espèc _ #	r?;2
espèc au	GN?c
essen	ENDa
essensgeld	[9BW
essensgeld _ vom	aIB>
essensgeld september	SHW?
essere	16aR
essere _ in	KIg7
essere pagato	GJh8
est _ #	?F9g
est _ au	TG9d
est _ dans	aK:S
est _ de	I6aB
est _ directement	dK>@
est _ en	@=RZ
est _ et	eK2M
est _ jour	hI7=
est _ jusqu'au	aJCA
est _ l'indemnité	AaU:
est _ la	8X^@
est _ le	=E_H
est _ objet	Ed??
est _ par	XTR-
est _ payer	]BX-
est _ pour	W:FU
est _ régler	:Gi?
est _ sans	?]T;
est _ sur	eJD8
est _ votre	@GCb
est _ vous	BDf>
est _ à	>YIQ
est acceptée	Cg3?
est active	^N@N
est active :	^N@N
est annulé	AhF4
est annulée	6Lc2
est calculée	DJ>b
est créditeur	j<9F
est de	?FVQ
est de #	CK?a
est donc	;Jj8
est débiteur	9Dj7
est débiteur de	9Dj7
est débitée	mF=/
est déjà	HI>]
est désormai	7EhE
est dû	@GWP
est dû en	@HUQ
est facturée	H?g8
est ouvert	GH?b
est passé	eI:?
est pour	5Gh=
est pour vous	5Gh=
est prélevée	gI<A
est prélevée en	aLBG
est rejetée	C2i=
est revenu	?IbA
est réglée	hK<@
est résilié	LFaA
est sans objet	Ed??
est soldée	eA>F
est suspendue	@G_E
est un	ae59
est à	B:dI
est à jour	hI7=
est à la	9LeC
est à payer	9Dn9
est à régler	:Gi?
esta	XaF9
esta _ :	K?a6
esta _ a	BDbN
esta _ directamente	cG>E
esta _ el	9<fL
esta _ en	@F8e
esta _ está	cI=J
esta _ ha	JaDJ
esta _ la	aHG:
esta _ para	E9bE
esta _ sustituye	=8k>
esta _ ya	X^@=
esta carta	BEAe
esta consulta	7_U/
esta cuenta	8fJ6
esta cuota	ZUA?
esta factura :	K?a6
esta factura está	cI=J
esta factura ha	JaDJ
esta factura no	DBfE
esta factura se	gI2O
esta factura sustituye	=8k>
esta parte	E9d?
esta parte para	E9d?
esta vez	8P]F
establish	GJ=c
estacionar	AD>e
estacionar en	AD>e
estado	SS]/
estado :	Ka_"
estado : anulada	Ef;I
estado _ anulada	Ef;I
estado _ cuenta	69@i
estado _ la	a=G?
estado _ recibo	YDO=
estado de	U2@d
estado de cuenta	69@i
estado de la	a=G?
estado del	WaE7
estado del recibo	YDO=
estancia _ cargo	KKa0
estancia a	KKa0
estancia a cargo	KKa0
estar	<DAb
estate	6QEa
estate _ no	FcC=
estate of	GADb
estate tax	FBAa
este	S[V2
este _ ;	n@61
este _ ante	KLa@
este _ anula	EBaD
este _ de	^>CO
este _ es	o;28
este _ la	<HOZ
este _ le	ADd@
este _ no	6=lH
este _ por	;eI2
este _ se	fP>>
este _ ya	@e7P
este acto	KKAa
este aviso	(Yq,
este cupón	DKaB
este documento	l<B?
este documento es	h<:;
este documento no	WTM8
este extracto	aLN?
este importe	PZN:
este mes no	dGL<
este papel	@m92
este periodo	AX?S
este período	aGC@
este páguelo	:LbK
este recibo	LN^6
este recibo anula	EBaD
este recibo no	A@ZV
este trimestre	a>J6
estg	GJ>b
estg :	GJ>b
estg : #	GJ>b
estg _ #	GJ>b
estima	HX_0
estimada	8R^>
estimada _ :	I>?i
estimada sra	D:?f
estimado	>a4a
estimado :	IVW@
estimado _ :	Ea:W
estimado socio	ZBU;
estimado socio :	ZBU;
estimat	3<aT
estimat bill	GQd7
estimat tax	D?:j
estimate	6kP:
estimate for	CT:]
estimate of	D;h;
estimate only	HaDB
estimée	;Y]5
estingue	4BYW
estinto	O]P<
estinto addebito	=?f>
esto	Zk9/
esto _ es	IcC<
esto es	]a<6
esto no	IcC<
esto no es	IcC<
estrato	=C?i
estrato #	=C?i
estratto	=XUK
estratto conto	?ZY>
estudio	AD<e
está	W8PP
está _ corriente	^AQ"
está _ el	1@a[
está _ pagado	eO@=
está al	[AU"
está al corriente	^AQ"
está cobrada	SBT<
está domiciliada	aJEG
está en	TI7]
está pagada	aFP4
está pagado	TEW1
están	Y6a8
estándar	CHEa
et	E=Ua
et #	GD:h
et _ :	5JYW
et _ avenu	Ed@9
et _ avenue	Fc>J
et _ celui	J>aH
et _ dossier	aE8Q
et _ la	X6bA
et _ le	;Hh>
et _ les	?Gl4
et _ par	Ie:H
et _ pensez	DEl5
et _ reconnaissance	DAk:
et _ un	HKa<
et _ à	0NoK
et de	97>o
et gagnez	GKa=
et joignez	KKh8
et la	[>MH
et le	Z9EQ
et le dossier	aE8Q
et les	CE=f
et ne	GCf?
et non	<w53
et non avenu	Ed@9
et non avenue	Fc>J
et nous	UD7a
et par	@KRU
et remplace	F2s?
et remplace celui	J>aH
et remplace la	H7mB
et remplacée	Ka@I
et remplacée par	Ka@I
et sans	B=@b
et se	=MXX
et signer	AMcA
et signez	NMaA
et votre	>HWW
et vous	Ya6F
eu	8eBC
eu lieu	8eBC
eur	=HUX
eur #	BEp=
eur # by	DMJa
eur :	]I7O
eur : #	:KBi
eur _ #	c7+L
eur _ am	FL7g
eur _ bei	XIR<
eur _ by	DMJa
eur _ plus	GKf:
eur _ wir	dW92
eur au	GKf:
eur au plus	GKf:
eur fällig	BJ4k
eur fällig am	FL7g
eur le	aJAC
eur le #	aJAC
eur tag	XIR<
eur tag bei	XIR<
eur zahlbar	GO6j
eur zu	BL?d
eur zum	kG=6
eure	C?@e
euren	aF@E
euro	FLCb
euro #	7=<p
euro :	>aAR
euro : #	EICc
euro _ #	PD<]
euro _ il	D]@O
euro _ paga	?Gb?
euro bij	FAb@
euro bitte	EMc?
euro che	MbH9
euro in	XJW=
euro non	Ab<J
euro voor	VK]8
européenne	gF<=
even	@5P]
even _ ?	@JYN
even _ you	NOc=
even if	LIl4
even if the	MIe;
even if you	NOc=
evening	?DCe
every	@BVa
everyone	4EjE
everyone _ please	@Lf=
everyone else	6Hm;
everyone else please	@Lf=
everyth	FI9j
evite	9BVa
exam	3;Il
examen	?;7l
examination	;>>j
example	35@n
except	aE@Q
exception	KE@a
exces	T9@_
exces _ by	;IUO
exces payable	;IUO
exces payable by	;IUO
excluido	6=o1
excluido de	6=o1
excursión	FY=R
excus	>l70
executor	>_P>
exemplaar	4t5,
exemplaire	On22
exemplaire _ conserver	<d=@
exemplaire pour	XX??
exemplaire à	<d=@
exemplaire à conserver	<d=@
exemple	?i85
exemple _ facture	?i85
exemple de	?i85
exemple de facture	?i85
exempt	,bW<
exempt _ n	:gA:
exempt clas	:gA:
exempt clas n	:gA:
exempt from	7^[8
exemption	5<Sc
exención	?>h9
exención denegada	D>e<
exento	)vJ*
exento _ cuota	E_C@
exento de	:jI5
exento de cuota	E_C@
exercice	A=9k
exercice #	GIAc
exhaust	0?s3
exige	<CPV
exige _ la	HEg9
exigibl	FcH<
exigible	"Hm=
exigible _ #	BIDb
exigible le	::1q
exigible le #	CKEa
exigirá	H_:P
exime	7:k4
exit	1CT]
exit fee	@CUU
exonération	DV_<
exonéré	"vU%
exonéré _ droit	<aL<
exonéré des	<aL<
exonéré des droit	<aL<
expect	AJGa
expediente	>m8:
expediente _ #	?;Bh
expediente _ cerrado	ZGa>
expediente queda	ZGa>
expediente queda cerrado	ZGa>
expediente sancionador	;i98
expens	[?OE
expens cover	aEU6
expensa	F@Oc
expir	#8^f
expir #	9EfC
expir # #	:Fg@
expir _ #	1DbU
expir _ pay	DOaD
expir and	KGaB
expir on	>KDd
expir on #	>JDd
expir please	DOaD
expir please pay	DOaD
expire	=G7g
expiry	CHBa
expiré	IMf8
expirée	+4|'
expirée _ #	?Gf=
explain	;]>Y
expte	<EJh
expte #	<EJh
expédition	=MYN
expédition _ réception	BCaB
expédition dès	A:f=
expédition dès réception	BCaB
expédié	;IcA
extension	=C@c
extinguida	X[=6
extinguida por	X[=6
extornado	5r;1
extornado #	6n=3
extornado # #	6n=3
extornado _ #	6n=3
extourne	*~-"
extourné	+z5)
extournée	2q81
extournée _ #	2q81
extournée le	2q81
extournée le #	2q81
extra	"3g_
extra _ op	HIaA
extra bijdrage	@BAd
extraction	FFJb
extrait	7A6o
extraordinaria	>?>c
exécutoire	47Pa
f	.PT[
f #	9W]G
f # a	Zd;9
f # da	CEk3
f _ a	Zd;9
f _ da	>Bo0
f cfa	EIDa
fa #	>RHY
fa # #	>RHY
fa _ #	>RHY
fabbri	CABd
fabio	@=Be
fabrieksgarantie	VCT=
fabrieksgarantie _ gaat	VCT=
fabrieksgarantie reken	VCT=
fabrieksgarantie reken gaat	VCT=
fac	7r91
fac simile	7r91
faccia	Z;Q@
faccia _ bonifico	MFa3
faccia bonifici	jC6D
faccia il	RHS@
faccia il bonifico	RHS@
faccia un	DKh:
faccia un bonifico	DKh:
facciamo	KLd>
facciamo _ in	KLd>
facciamo addebiti	KLd>
facciamo addebiti in	KLd>
faccio	Be@;
fach	FDCa
facsimile	7p70
factor	88bN
factur	=IaP
factura	FQ^?
factura #	&C%s
factura # #	9PKX
factura :	^5U0
factura _ #	2Z-a
factura _ :	49aP
factura _ a	GLb5
factura _ abono	9t0-
factura _ cargo	R=W8
factura _ de	L1k3
factura _ del	<[^>
factura _ domiciliada	cK>I
factura _ el	88fC
factura _ en	Je4:
factura _ gracia	gH6A
factura _ ha	dI<I
factura _ la	XIY6
factura _ no	XY:;
factura _ paga	bM>K
factura _ pagó	P;^9
factura _ pida	EKCa
factura _ por	<n;;
factura _ que	=]V=
factura _ r	Kj6H
factura _ sido	JaDJ
factura _ sigue	FEaB
factura _ sin	Gg8F
factura _ total	DIj9
factura _ y	HCaG
factura _ º	Ic?@
factura a	CbN=
factura a #	8b4S
factura a cargo	R=W8
factura al	l@4>
factura anterior	%<|0
factura anulada	Yj"8
factura anulada no	^M6C
factura b	C^@R
factura de	ai48
factura de abono	9t0-
factura definitiva	9:m3
factura del	Da<O
factura del #	Da<O
factura en	8BO_
factura en el	JH?_
factura está	eH<F
factura está domiciliada	cK>I
factura ha	JaDJ
factura ha sido	JaDJ
factura la	^<UE
factura la paga	bM>K
factura le	@^Q9
factura n	CT:V
factura n º	Ic?@
factura no	B9n=
factura no se	:IgL
factura pagada	jDE*
factura pagadera	-<s0
factura pagadera el	-<s0
factura por	4Ce/
factura proforma	6~"4
factura proforma sin	If:H
factura que sigue	FEaB
factura rectificativa	3aa#
factura rectificativa :	GBf:
factura rectificativa por	<q3=
factura rectificativa r	Kj6H
factura rectificativa total	DIj9
factura saldada	o;02
factura se ha	dI<I
factura se pagó	P;^9
factura siguiente	E@UQ
factura sustituye	=8k>
factura sustituye a	=8k>
factura y pida	EKCa
facturado	^B-[
facturado a	jD7:
facturatie	CZ:S
facturation	8QB[
facture	SUM?
facture #	&?1r
facture # #	7OC^
facture # du	>:Ai
facture :	P7>b
facture ?	:?TW
facture _ #	?M7j
facture _ :	?AUZ
facture _ acquittée	2;jA
facture _ de	>?gH
facture _ du	=:@i
facture _ due	AIi<
facture _ en	hH8A
facture _ est	eC;E
facture _ et	CEo2
facture _ forma	=n99
facture _ impayée	=Bk4
facture _ la	:@f=
facture _ le	?bT<
facture _ ne	Rd>H
facture _ nous	?KaQ
facture _ nouveau	K>bK
facture _ objet	I_E?
facture _ par	]a@,
facture _ pas	GPb5
facture _ payée	gC<>
facture _ réglée	cKFA
facture _ sans	DbG?
facture _ soldée	S=aN
facture _ votre	aDG=
facture _ à	N6]F
facture acquittée	y9*.
facture adressée	j=74
facture annule	IBcE
facture annule et	IBcE
facture annulée	5p7<
facture d'avoir	8o30
facture d'eau	Gd=?
facture de	C5]X
facture de #	MM;b
facture du	-W?a
facture du #	/X:a
facture est	SXP?
facture est à	@HcF
facture estimée	;Y]5
facture impayée	II_:
facture merci	U?WE
facture merci de	>?gH
facture n'est	HDf6
facture n'est pas	HDf6
facture non	/6oF
facture non acquittée	2;jA
facture payable	QDc6
facture payable par	QDc6
facture payée par	aB?I
facture pro	=n99
facture pro forma	=n99
facture précédente	.=w;
facture rectificative	<Bl5
facture restant	LEc>
facture reste	8JL[
facture reste due	ALeB
facture reste à	@LE^
facture réglée	qE-8
facture sans	GcA<
facture sans objet	I_E?
facture sera	aHBB
facture soldée	;f=E
facture soldée par	;f=E
facture supprimée	9q2/
facture vous	X[>H
facture à	I<g+
facturen	9AHa
facturé #	N?VS
facturé _ #	?Ii:
facturé _ ¤	1gAP
facturé à	a92[
facturée	V7h(
facturée au	a2R7
factuur	EVY@
factuur #	(V<_
factuur # #	6Q8b
factuur _ #	-LDf
factuur _ al	a>DI
factuur _ betalen	IJe:
factuur _ bij	aGJ=
factuur _ de	G3hD
factuur _ factuur	C@d;
factuur _ geannuleerd	AaEJ
factuur _ gecrediteerd	<i7?
factuur _ komen	@bCN
factuur _ niet	LCf/
factuur _ nog	75aO
factuur _ op	Q;V=
factuur _ te	KEa:
factuur _ u	;JeC
factuur _ vervallen	1fEJ
factuur al	IHbC
factuur als	>K8c
factuur de	J5hC
factuur en	LMc=
factuur is	TaG.
factuur is al	a>DI
factuur is bij	aGJ=
factuur is geannuleerd	AaEJ
factuur is gecrediteerd	>aCJ
factuur is komen	@bCN
factuur is nog	97o5
factuur is op	Q;V=
factuur is vervallen	1fEJ
factuur naar	Z8a,
factuur naar de	T>_6
factuur niet	QX?V
factuur rechtstreek	aC@B
factuur staat	b;EP
factuur te	FId<
factuur te betalen	IJe:
factuur van	@OLY
factuur van #	9OWP
factuur vervangt	>-u2
factuur vervangt #	D8i=
factuur vervangt factuur	C@d:
factuur zelf	D?WU
factuurbedrag	XAT=
factuurbedrag is	aL>K
factuurdatum	JA7e
factuurdatum #	>EJc
factuurdatum # #	@FJa
factuurdatum :	>J?e
factuurdatum : #	>J?e
factuurdatum _ #	7C<l
factuurnr	:>:f
factuurnummer	3;3q
factuurnummer vermelden	<H?d
factuurstatu	TRS4
factuurstatu :	TRS4
faellig	??Db
fahrer	2>bO
fahrprei	Pg>*
fahrprei #	aCL>
fahrprei # ¤	aCL>
fahrprei _ ¤	aCL>
fahrt	A>5j
fahrten	SCY>
fahrtkosten	Y@W;
fail	5CXQ
failure	@FAc
failure to	@FAc
faire	Q?YK
faire _ autr	CKaC
faire _ le	3EhB
faire les	CKaC
faire les autr	CKaC
faire parvenir	HLDa
faire un	ZHZ9
faire un virement	[IP@
fait _ un	WCY6
fait apparaître	ZDS9
fait apparaître un	ZDS9
fait le	<?Ef
faite	?aNA
faktor	DACb
faktura	=TC[
faktura #	B@Hf
fakturadatum	@GLd
fakturadatum #	@GLd
fakturadatum # #	@GLd
fakturadatum _ #	@GLd
falegnameria	98;k
fall	8G@q
fall _ #	BLLb
fall _ the	@LWP
fall _ uns	?Ne?
fall _ you	;Fg?
fall due	CD-w
fall sie	7Hl:
fall sie uns	?Ne?
fall to	3DhF
fall to the	@L]I
fall to you	;Fg?
fallen	a@:O
falscher	?f9;
falta	9-aO
falta _ pago	G;OW
falta de	58dH
falta de pago	G;OW
falta la	=:j3
falta que	hF;7
faltan	0=gN
faltan #	5GhH
faltan # ¤	5GiG
faltan _ ¤	5GiG
fam	68;m
famiglia	a=U<
famiglia non	aE<W
famili	8?Ia
familia	=XZ=
familia _ #	7?l7
familia _ de	EMY@
familia no	hB9<
familia numerosa	A_K8
familia numerosa de	EMY@
familial	C]P@
familiar	aAO9
familiari	?Je<
familie	;:<m
familienbeitrag	CCFc
famill	6ChM
famille	J6QV
famille :	_B<H
family	H3S[
far	:<UX
far :	CKc>
far _ #	=>g<
fare notice	:]LH
farm	DECa
farmacia	A9@g
fassung	8Ij1
fassung _ #	EbE<
fassung vom	EbE<
fassung vom #	EbE<
father	ADAa
fatto	>dP;
fattura	NXP>
fattura #	)T/i
fattura # #	?HBa
fattura # a	CU>_
fattura # del	F@Ea
fattura _ #	/M4k
fattura _ a	CU>_
fattura _ ancora	;>h=
fattura _ approvare	><g=
fattura _ ci	/aa8
fattura _ con	M]@M
fattura _ da	ML^@
fattura _ del	@<=f
fattura _ già	]DI?
fattura _ insoluta	;Df=
fattura _ la	9:kA
fattura _ non	6dLA
fattura _ pagata	j=@8
fattura _ per	Db=@
fattura _ stata	TLP;
fattura _ è	U>[:
fattura a	C?f:
fattura al	18n4
fattura alla	l>/4
fattura ancora	MI_@
fattura annullata	?g=<
fattura da	><j9
fattura da approvare	><g=
fattura del	?V<Z
fattura del #	?V<Z
fattura e	=HdH
fattura e la	<KeK
fattura elettronica	GDaF
fattura elettronica da	ML]@
fattura già	Md8.
fattura già pagata	aID=
fattura n	=PDY
fattura n #	=PDY
fattura non	-Oh6
fattura non ancora	;>h=
fattura precedente	4Dm8
fattura precedente è	@I_H
fattura proforma	;t)6
fattura quietanzata	s06&
fattura risulta	V<U8
fattura risulta già	]DI?
fattura ritirata	-v4+
fattura stornata	Bk8A
fattura stornata con	M]@M
fattura è	YaD3
fattura è stata	TLP;
fatturato	@J]M
fatture	<C2o
fatura	@IHc
fauvignac	OLV@
fauvignac _ somme	OLV@
fauvignac la	OLV@
fauvignac la somme	OLV@
faveur	0=XZ
favor	BKcA
favor :	:b;^
favor _ #	D8t(
favor _ la	O>9d
favor _ pagar	GDb@
favor aplicado	<Nh:
favor cubre	hH7B
favor de	C;dH
favor de la	>HI]
favor de pagar	GDb@
favor no	9CgD
favore	7AcI
fdo	aE=G
fdo :	aE=G
feb	W;CU
feb #	V>LO
feb # #	N:8Z
feb # :	3Gh=
feb _ #	M:6]
feb _ :	3Gh=
febbraio	^E9K
febbraio #	Y=4S
febbraio e	L^@E
febrero	V=>Z
febrero #	?MKa
febrero _ #	]D0Q
febrero de	_D1O
febrero de #	_D1O
februar	[:.a
februar #	;@;r
februar von	kH<6
februari	^>8P
februari #	Q;3Z
februari _ de	[L_<
februari _ ¤	@OK_
februari en	<LAe
februari is	9Rg8
february	XF6X
february #	]D8R
february # #	W=;R
february # :	8LLi
february # and	=HFm
february # to	>LLb
february # you	LP?b
february # ¤	G@:_
february _ #	T=;W
february _ :	8LLi
february _ and	;HFo
february _ to	>LLb
february _ you	LO?b
february _ ¤	L@9Z
february and	3aCL
february fees	@GAc
fecha	S<GX
fecha :	,Gi>
fecha : #	5LDn
fecha _ #	KC:^
fecha _ cargo	kJ@7
fecha _ corte	=KVU
fecha _ factura	CGaG
fecha _ vencimiento	TM;a
fecha de	d=:M
fecha de cargo	kJ@7
fecha de corte	=KVU
fecha de factura	CGaG
fecha de vencimiento	TM;a
fecha límite	>HJ^
federación	WEO?
federal	@ICa
federazione	]EM7
fee #	967o
fee :	58O[
fee : ¤	57K^
fee _ #	CR:c
fee _ been	^JM;
fee _ due	L]R:
fee _ out	aNG@
fee _ taken	cFD=
fee _ the	VE]=
fee _ this	VXa(
fee _ to	_AY5
fee _ total	GaA?
fee appli	DEbC
fee appli to	FJe>
fee for	YXF?
fee for this	X[Q+
fee is due	L]R:
fee note	1=n2
fee notice	ED2j
fee on	DDb@
fee on this	DDb@
fee waiv	4ia&
fee will	MN^@
fee will be	MN^@
fee ¤	N5MX
fee ¤ #	N5MX
fees	C=U]
fees #	>EFh
fees _ #	>F<i
fees _ be	?HbA
fees _ still	J;]J
fees _ this	Q[S;
fees _ zero	97m3
fees are	7:jA
fees are still	J;]J
fees for this	WLY>
fees ¤	55dN
fees ¤ #	BF<f
fees ¤ zero	97m3
fehlen	1-VY
fehlen #	:;QX
fehlen # ¤	;;H_
fehlen _ ¤	;;H_
fehler	FRe0
fehlgeschlagen	/=o=
fehlt	)1oN
fehlte	E?g6
fence	ABBe
fenland	CBCb
fera	jB5G
fera le	gG<9
ferme	>;Aj
fermo	<AVP
fermo _ o	JLb>
fermé	B<Cc
fermé le	D>Fa
fermée	AIEc
fermée _ #	AIEc
fernhill _ insurance	UMU=
fernhill pet	UMU=
fernhill pet insurance	UMU=
ferrante	475s
ferretería	N7N[
ferretería quillamar	a=a6
ferry	<GEf
fertig	8<@h
festgesetzt	<&Nf
festgesetzt _ #	I4aP
festgesetzt werden	CD6i
festgestellt	;;eK
festsetzung	>9?g
feststellen	5@^P
feuille	?VQS
fianza	n8Q(
fianza _ depositó	aKAC
fianza no	I@h9
fianza que	aKAC
fianza que depositó	aKAC
fiat	CCAa
fibra	*5Du
fibre	6:Fm
fibre #	@FEb
fibre # #	BKHb
fibre _ #	;HO_
fidélité	:<Ai
field	BEDa
figur	Rb<=
figura	;GXX
figure au	MK^=
figurent	?Cg:
figurent _ sur	@Cd@
figurent pas	?Cg:
figurent pas sur	@Cd@
fija	Q:YH
fija :	B?cE
fija _ #	VAY;
fija de	dM>E
fija no	2Gn>
fijo	54,t
fila	L<9f
file	PdM<
file _ do	BaFD
file _ not	8bP;
file _ update	HMaA
file charg	pI1<
file copy	2t53
file copy do	BaFD
file copy not	?cAB
file expir	8Cj5
file for	YD^:
file has	XKR9
file please	HMaA
file please update	HMaA
filiale	C<Bf
filing	?QJV
filing _ of	GYW7
filing penalty of	GYW7
fill	=DaO
fill _ the	DKk5
fill in	DKm4
fill in the	DKk5
fils	[<6a
fin	-JSa
fin _ #	?DZN
fin _ la	>GaT
fin _ mois	OI_=
fin de	ACl8
fin de la	>GaT
fin de mois	RJ_8
fin del	CN8j
fin le	BHBa
fin le #	BHBa
final _ before	IH9f
final _ for	?H>i
final _ mes	^M?I
final _ ¤	TN@[
final balance	^D4Q
final balance ¤	MNBa
final date	BJBe
final de	^H>O
final de mes	^M?I
final demand	>9TQ
final invoice	F=f;
final no	?g@:
final notice	7>^F
final payment	LL7g
finale	R=TN
finance	K-YY
finance _ ¤	1<p7
finance charge	1<oA
finance charge ¤	1<p7
financial	8XFU
financial assistance	?eK=
financière	JKh7
financiële	@G]N
finanzamt	7b9X
finanziamento	9;Y]
finanziario	?CAb
finca	:6;m
finden	N:JV
finden _ auf	T?SK
finden sie	N:JV
finden sie auf	T?SK
findet	=B;g
fine	<SD_
fine _ #	Z==a
fine _ ¤	<D8k
fine and	J<Fd
fine if	HN?c
fine is	aL@G
fine of	HLBa
fine office	I<YR
fine ¤	@?Na
fine ¤ #	@?Na
fini	8UZ;
fini _ bulletin	?Kc@
fini _ pagamento	Kh7G
fini del	Kh7G
fini del pagamento	Kh7G
fini doganali	BaBD
fini fiscali	J0lD
fini les	?Kc@
fini les bulletin	?Kc@
finisce	]M<Q
finish	;FNa
finito	?H_G
fino a	;QRQ
fino a #	DX<^
fino al	I<G_
fino al #	L>JY
fire	=@:g
fire _ :	DMBa
fire authority	DMBa
fire authority :	DMBa
firm _ work	TKX?
firm you	TKX?
firm you work	TKX?
firma	74]M
firmato	XGR>
firme	:Fl5
firmenfitnes	aKK>
first	Q9E[
first _ #	a?8M
first _ :	_L<E
first _ claim	>K]K
first _ due	ENHb
first _ each	@OOa
first _ of	MJ;^
first _ property	@K^G
first _ ¤	@EVT
first half	<FTT
first instalment	:JbG
first instalment ¤	ELIa
first lesson	=L[N
first month ¤	LHa?
first of	5MFm
first of each	@OOa
first on	iNL6
first on #	iNL6
first payment	AJ:j
first payment :	7OIm
first payment on	;KDf
first then	=KbF
first then claim	>LZN
first ¤	FN>_
first ¤ #	FN>_
first:#	y%"X
first::	:<8j
first:a	5D8u
first:aan	8>9l
first:aanbetal	L?d0
first:aangetekend	@<Ae
first:aanman	=:aH
first:aanmaningskosten	+SVG
first:aanslag	8aNF
first:aanslagbiljet	/-g=
first:aanslagnummer	??Ei
first:ab	9GZY
first:abandon	4jS4
first:abbonamento	aZ7D
first:abbucher	k5;7
first:abbuchung	T3CM
first:abbuchungsauftrag	L9].
first:abbuono	7mR/
first:abgerechnet	bEB?
first:ablageexemplar	7p70
first:ablesung	1;5q
first:abmeldung	F>bB
first:abn	DIKb
first:abo	Q^Q>
first:abonado	<L;e
first:abone	>GI^
first:abonnement	T6;^
first:abonné	;@Bd
first:abono	,FjE
first:abrechnung	K@;a
first:abtretungserklärung	EG_@
first:abzgl	T:a5
first:abzüglich	J:x"
first:acconti	9>VP
first:acconto	<4aH
first:account	+M;n
first:accredito	8s,-
first:acct	4<@o
first:aceptamo	?K@a
first:achteraf	>FIY
first:acompt	9Ap2
first:acompte	P1LU
first:acquittée	mB=7
first:actualización	G>F^
first:addebitato	r@,F
first:addebito	^-?T
first:adeudo	_a<:
first:adherido	wG"D
first:adherite	=IcA
first:adhiérase	5Hk@
first:adhérez	:Ch;
first:adjustment	,6sB
first:admin	=<Ff
first:administración	@BCa
first:administratiekosten	A=M[
first:adult	AEDa
first:advance	FMaA
first:afdel	?:?c
first:affitto	R=HW
first:afgeboekt	3n:2
first:afgerekend	~*(%
first:afgeschreven	eD@:
first:afschrijv	UG[6
first:afspraak	FDl4
first:after	K=1i
first:afvalstoffenheff	7<:n
first:agence	E=:e
first:aggiornamento	JF;g
first:agua	DAAd
first:ai	BAAc
first:aide	X<a7
first:akela	ECCa
first:al	8OGf
first:all	m>6A
first:alle	U=5[
first:alleen	7aJS
first:allgemeine	A=:i
first:allotment	GCHb
first:almansa	;@Ef
first:alquiler	V=JR
first:als	;9S^
first:also	>CI_
first:alumno	;BCf
first:am	X9HP
first:amalgamat	EFEc
first:ambulatorio	@?>d
first:amende	;=6o
first:amount	I@1n
first:amtsgericht	CBCa
first:an	I65m
first:anbei	>=Ia
first:and	;BOa
first:ander	?=@e
first:andernfall	FC5j
first:androhung	HCd;
first:anfahrt	E;Fc
first:anno	ABAb
first:annual	?@1n
first:annulation	D?c=
first:annule	E^I*
first:annuler	K;fF
first:annuleringskosten	7,mJ
first:annulla	L:dC
first:annullata	Gy,)
first:annullato	Id@4
first:annulliert	?n9-
first:annulé	It7&
first:annulée	Hn59
first:anticipo	)6X]
first:anulación	H6k=
first:anulada	Em-M
first:anulado	Bx0*
first:any	9>7k
first:anzahlung	10Rf
first:apertura	EAGa
first:aplicado	ANbD
first:appartement	BDHd
first:appeal	?0cK
first:appel	22aN
first:appuntamento	EAe;
first:apr	3;Gi
first:april	*34v
first:aprè	<<Bf
first:arbeidsloon	H?<h
first:arbeidsongeval	T>_6
first:arbeitszeit	BT;W
first:arrear	AC<d
first:arretrati	/8r4
first:art	7B9o
first:article	@:Ei
first:as	IQ.g
first:asilo	Y::N
first:ask	8<Me
first:assegno	@Be;
first:assess	a0?U
first:assessment	AD>a
first:assicurazioni	AFGa
first:assurance	BA?d
first:assurantiebelast	FDCc
first:asunto	:?5j
first:at	AHHb
first:atención	>B9h
first:atentamente	?<@g
first:attach	FFbA
first:attendiamo	6DYa
first:attiva	>CVW
first:attivi	AFg=
first:au	@>M^
first:auch	:BaN
first:aucun	L+[P
first:auf	.aLJ
first:auftrag	?N:]
first:august	:>Dg
first:aunque	?=j:
first:aus	_ZN,
first:ausfallhonorar	62m:
first:auslagen	.=@q
first:auszug	AC@c
first:auto	G=^M
first:automatische	j;3H
first:autopay	k&l%
first:autorizzo	CGaB
first:autumn	CCDb
first:avance	WEU?
first:avec	2BkE
first:avez	:=o1
first:avis	G7WQ
first:aviso	f'GL
first:avoir	/pI'
first:avviso	NcN=
first:ayuntamiento	3:=n
first:az	6?Cj
first:azienda	<O/_
first:b	A@6o
first:baja	<>Pa
first:balanc	>F<g
first:balance	X+>a
first:bancontact	h;a6
first:band	B?Ee
first:bank	a0EQ
first:bankeinzug	t1H,
first:bankverbindung	>??e
first:baobab	E@Fa
first:bar	[;DM
first:base	=/-u
first:be	@EId
first:beanstandungen	C>p/
first:beca	U3f/
first:bedankt	%6w2
first:bedrag	5("z
first:before	EHCb
first:beglichen	y'91
first:begrot	<i8:
first:behandlung	@C@e
first:bei	B1Ua
first:beim	GLaD
first:beitrag	H,Dk
first:beitragsbescheid	74n2
first:beitragsfrei	5k;7
first:beitragsrechnung	2(gE
first:bel	=?Cd
first:belastet	k;3>
first:belastung	lB89
first:beleg	<0]Z
first:belegart	5o82
first:bellen	?H<d
first:bequemer	6Bh<
first:bereit	P4l4
first:berth	@ACd
first:bescheid	?.3s
first:beste	I87k
first:bestell	Cf9E
first:betaal	(BkI
first:betaald	mAL"
first:betaalmethode	]CP8
first:betaalverzoek	E.f1
first:betaalwijze	E=MZ
first:betal	j=C8
first:betalen	<B0o
first:betalingen	HGb>
first:betalingsfrist	?I?c
first:betalingsregel	9?t,
first:betalingstermijn	FL>a
first:betrag	S#4b
first:betreff	@D?a
first:betreft	@B<f
first:bewaar	80X]
first:bez	f@B9
first:bezahlt	J;)a
first:bezirksschornsteinfeger	D=?d
first:bezwaar	:CeB
first:beëindig	G=f<
first:bien	A@Ab
first:bij	#%Rf
first:bijbetalen	WEO=
first:bijdrage	8=3l
first:bill	UI"h
first:billete	[i43
first:bis	>>;i
first:bise	B>Bc
first:bitte	GV7a
first:bizum	_<a4
first:blad	>DFg
first:bleibt	A:PW
first:blijft	DH8g
first:block	>Hd=
first:board	EBEb
first:boete	4a6L
first:boleta	5^9F
first:bollettino	*@n4
first:bollo	:'fU
first:bon	47:o
first:bonificación	+mD>
first:bonificado	;gA7
first:bonifico	4=Na
first:bonjour	J:Bf
first:bonne	AB=d
first:bono	13m@
first:bonu	F:XP
first:book	8:=m
first:booster	EL@a
first:borough	FCBb
first:borrador	3}'*
first:borrower	?DCf
first:both	BH>g
first:bourse	9DZY
first:bovenstaand	RFZ7
first:box	@=Df
first:bozza	4w,,
first:bpay	?DKc
first:bright	BABb
first:bring	A@Ac
first:bris	ZKR=
first:brother	C@Db
first:brouillon	:{,-
first:brutto	C=5i
first:btw	A:>l
first:buchung	-f:A
first:budget	@cJ<
first:bulk	p726
first:buongiorno	>BBc
first:busy	CBDa
first:by	S33k
first:c	/6Lc
first:c'est	U@2a
first:cabinet	7;=k
first:cadeaubon	XAP=
first:call	7K)m
first:calloway	GGEa
first:camera	B@Db
first:camp	W<<W
first:can	LJCa
first:cancelada	6v:)
first:cancell	3b'Y
first:cancellation	@4Oa
first:canone	[66a
first:cantine	T6IV
first:caparra	T4[?
first:capital	=<0p
first:capitale	CEDa
first:card	=.S[
first:care	aEW7
first:cargaremo	lL6G
first:cargo	=QPa
first:carpintería	CADb
first:carta	V4h"
first:carte	6W^B
first:cartella	><f=
first:casa	?;Be
first:case	=?De
first:cash	b88Q
first:cassa	@DDa
first:causale	BC?c
first:cb	W2o%
first:ce	XU.V
first:ceci	Ja;J
first:centre	>A<i
first:centrepay	VCa8
first:cerrado	6@Ik
first:certificado	;o7.
first:cet	_@3_
first:cette	cN?G
first:cfdi	7qF/
first:chambre	>9PY
first:charg	a**a
first:charge	%h-a
first:chargeback	;Kc>
first:charity	AWY>
first:check	6;Ei
first:cheer	6;@i
first:chequ	13Dj
first:cheque	62fG
first:cher	K:La
first:chf	.-"~
first:chi	-;Mo
first:chiamate	@DFc
first:chiropody	HF=b
first:chèque	X5_A
first:ci	49eH
first:ciao	K;<e
first:cita	JCi8
first:citation	4h5:
first:city	[67T
first:clabe	ACIe
first:claim	3;UX
first:clas	>X;T
first:clase	b;R9
first:classe	;B>l
first:clear	s842
first:client	=CO_
first:cliente	U0;g
first:clinique	@>Af
first:clos	/&6}
first:club	@=Db
first:clínica	=<?h
first:coach	BAEb
first:cobertura	a>G5
first:cobrado	z2G"
first:cobro	Xm/0
first:cod	ABDa
first:code	DA?d
first:codice	O3/k
first:colegio	BCFa
first:collect	a;5E
first:collection	?DN^
first:come	9;6o
first:comisión	]==R
first:commande	[V9O
first:comment	9IVW
first:commissione	9Fg@
first:commune	879n
first:communication	8@5p
first:como	^G7_
first:company	^GT8
first:compensado	x=-2
first:compensata	gC?:
first:compensato	k8G/
first:compensé	j@A8
first:comprobante	>[9P
first:compte	a+QC
first:comune	48:n
first:comunidad	-:@p
first:con	82X_
first:concept	5s6-
first:concepto	<?]U
first:condicion	@C=e
first:condition	?G5k
first:condizioni	ED;e
first:condominio	8<@m
first:condono	-al%
first:conductor	AD=c
first:conguaglio	G4VI
first:conservare	B?7g
first:conservatoire	]A@R
first:conserve	./Td
first:conservez	8>M]
first:conservi	HCl3
first:consommation	<>Ai
first:consorcio	EA:h
first:consorzio	EE?a
first:constat	7^]3
first:consultation	=:?i
first:consumi	A>b?
first:consumo	87:o
first:contado	JEd8
first:contant	w@:0
first:contanti	aG9N
first:contestation	@@c=
first:conto	Y2HX
first:contra	Z:C[
first:contract	:BVZ
first:contraente	;?Ae
first:contrassegno	Z7i*
first:contrat	aX:E
first:contrato	@=:h
first:contratto	?P9_
first:contre	8aa7
first:contribuente	CA@f
first:contributie	a#YE
first:contribution	N=5c
first:contributo	?3=i
first:controllo	>E@g
first:convenzione	fE;=
first:cooperativa	BBBb
first:copago	N/w(
first:copay	62p9
first:copia	)j^.
first:copie	0gc*
first:copy	8EaI
first:cordiali	ADGa
first:correct	>9k2
first:corrispettivo	[6c+
first:corso	9:Fh
first:corte	8@[M
first:cost	F5+i
first:costo	Y<QK
first:cotisation	IK6a
first:could	HH6n
first:council	0>Q]
first:county	?AAe
first:cour	[TO;
first:couronne	?CIf
first:course	CB<d
first:court	:;bJ
first:courtesy	Ha>I
first:cover	q@+<
first:credit	)XDY
first:creditcard	Y'l/
first:crediter	8ig#
first:creditfactuur	+|.%
first:creditnota	/{S"
first:creditnota's	>8l4
first:credito	"gt%
first:crete	>><h
first:cristalli	a;V6
first:cross	HO@b
first:crown	<>Ak
first:crèche	a>7M
first:créance	9l:5
first:crédito	a7FS
first:cubierto	jE2E
first:cuenta	Z"8Z
first:cuneo	AMNa
first:cuota	Q'*s
first:cupón	Z4LY
first:current	=?;j
first:customer	31Kj
first:cut	EIEa
first:d	<E?g
first:da	8"Qa
first:daarna	D>MX
first:dag	=F<e
first:dagteken	<DAk
first:daily	XD@R
first:dal	;<<h
first:dalla	>J^U
first:dan	M=3i
first:danach	X9AY
first:dank	VM:^
first:danke	A@4f
first:dann	@:=j
first:dans	<BN_
first:das	]V6I
first:dat	B>/m
first:data	R5)_
first:date	>>&~
first:datum	84%{
first:dauerauftrag	:>o0
first:dbc	?CHf
first:dd	[?p+
first:de	[O?N
first:dear	=?@x
first:debe	?B8g
first:debit	bC@J
first:debito	8S1g
first:debt	<d8A
first:dec	6AJt
first:december	DJNb
first:declan	C?Cd
first:decorso	DGCa
first:dedotto	a7W5
first:deducible	_B[4
first:deduct	jD:9
first:deel	D:g<
first:default	FG<c
first:defendant	@ABd
first:dein	@>8f
first:del	Y87W
first:delinquent	BE<f
first:delivery	7D?f
first:demand	2OVI
first:demande	?+gB
first:den	n6P*
first:denuncia	=AAe
first:department	=DDc
first:deposit	";Ym
first:deposito	@Ic>
first:depui	=EaS
first:depósito	7Kg;
first:derdebetaler	n=63
first:derdebetalersregel	a0Y.
first:derecho	<AVa
first:dernier	49eA
first:derrama	S85U
first:des	@KYO
first:descontado	k9B8
first:description	@=Af
first:descrizione	D?@a
first:descuento	f41V
first:desde	N?<b
first:desistimiento	:lC5
first:desististe	;ZX>
first:desplazamiento	D>Dc
first:destinatario	?>Da
first:detach	>>RU
first:detratto	@GaD
first:dettaglio	>>=c
first:deuda	VmD"
first:deutsche	EDFa
first:deux	HDBa
first:devi	;hPG
first:devuelto	0aSS
first:deze	KaR9
first:dezember	68/x
first:die	jK7I
first:dienst	?:;g
first:dies	E_4U
first:diese	FaX0
first:diesen	F?aD
first:dieser	;aV:
first:dimissioni	H_P3
first:dinner	aER8
first:dirección	?A=g
first:direct	c4:J
first:direction	CACa
first:diritti	_8-Q
first:diritto	@>[O
first:discount	("oN
first:disdetta	6,Xa
first:distinti	-@Em
first:dit	LSZ8
first:do	K8)p
first:dob	>FIf
first:document	<aN6
first:documento	0dX/
first:doet	JK?_
first:domiciliación	]7,V
first:domiciliado	n=@@
first:domiciliation	Q9^>
first:domiciliazione	X'Y3
first:domicilie	@Ds-
first:domiciliër	N<]E
first:domizilierung	j4Y/
first:don	=K<a
first:don't	>U8Y
first:donación	Gc?=
first:done	D>Gc
first:door	5E:l
first:doorlopende	H?a9
first:dopo	Ia:X
first:doppelt	Bf@5
first:dossier	-,_W
first:double	3s:0
first:dr	0S>c
first:draft	4r5B
first:driver	E=?c
first:droit	]'EW
first:du	<EYU
first:dubbel	6u8,
first:due	80;s
first:duplicaat	)Vl"
first:duplicado	*.sA
first:duplicata	)Cl=
first:duplicate	-b_/
first:duplicato	#Px%
first:duplikat	BFo.
first:durch	_6JG
first:durchschlag	>j;7
first:débit	d7]*
first:débiteur	^@:F
first:débito	j-R6
first:dégrèvement	0gm"
first:déjà	[BR<
first:dépôt	9@UU
first:early	A=YL
first:ebill	g0a%
first:ecco	BE;d
first:een	54?n
first:eerste	LD>a
first:eigen	49~"
first:eigenanteil	O3RS
first:ein	C5_N
first:einbehalt	p5H-
first:eindafreken	H4eD
first:eine	62Ra
first:einfacher	8L^T
first:eingelöster	RKU;
first:einkünfte	@?@d
first:einschreiben	DADa
first:einspruch	<;b@
first:einwände	@DQV
first:einzahlung	;M_H
first:einzahlungsschein	@F5i
first:einziehungsauftrag	Q2j3
first:einzug	l;3D
first:einzugsermächtigung	?Ak)
first:ejemplar	RaY#
first:ejemplo	<s/)
first:electricity	??>e
first:elle	WI<^
first:elternbeitrag	W>:X
first:emergency	B=@f
first:emessa	:V=V
first:emisora	ADLe
first:emitida	;V=V
first:empaste	?@Eg
first:empfangsschein	6:^O
first:empfänger	A:@g
first:en	+1Mi
first:energia	C??f
first:energía	EBAb
first:enfant	72?q
first:enroll	G=UQ
first:enrollment	@HZV
first:ente	B=8h
first:entrada	BGFc
first:entrega	-HaT
first:entro	><3n
first:entwurf	5z/,
first:er	]19e
first:erelid	Ea>?
first:erf	CBFd
first:erläuterungen	@<Ce
first:ersetzt	,hS+
first:erteilen	@KaC
first:erteilung	EFb=
first:es	Y+G_
first:esame	?Qa7
first:escompte	(*v1
first:escrow	@DRY
first:escuela	T;=^
first:esempio	>h:7
first:esente	_n('
first:esenzione	R@^C
first:espèc	gE^3
first:essensgeld	S@MU
first:esta	_DZ2
first:estado	PTT8
first:estate	HBEb
first:estimada	8a1O
first:estimado	Aa2[
first:estimat	;5]M
first:estimate	AO9b
first:esto	If?;
first:estrato	=C?i
first:está	wF(3
first:eur	/+)~
first:euro	8:>q
first:even	BC@c
first:exam	;BBg
first:examination	BDAb
first:exces	/<>j
first:excursión	?[CO
first:exemplaar	4t5,
first:exemplaire	@n74
first:exemple	?i85
first:exempt	?OD[
first:exención	?>h9
first:exento	-u?1
first:exigible	B@;g
first:exonéré	*s5:
first:expediente	=WCX
first:expédition	F;XU
first:extornado	6n=3
first:extourne	+~0"
first:extournée	9h@9
first:extra	7?O]
first:extrait	FK?b
first:f	H:aJ
first:fac	7r91
first:facsimile	7p70
first:factura	B?_L
first:facturado	jA2M
first:facturation	A@Ia
first:facture	N@IX
first:facturé	b40a
first:factuurdatum	7D@d
first:factuurnr	:>:f
first:factuurnummer	@C?c
first:factuurstatu	TRS4
first:fail	?FQX
first:failure	AFAb
first:fait	=BHe
first:faktura	95?q
first:fakturadatum	@GLd
first:fall	2AHp
first:fam	FCFa
first:familia	Ba2T
first:family	A?=d
first:fatura	@IHc
first:feb	T68Q
first:februar	046x
first:february	P1>V
first:fecha	T=,_
first:federal	@IBa
first:fee	76U]
first:fees	A=.u
first:fenland	CBCb
first:fernhill	7GdI
first:festgesetzt	@<5k
first:fibra	CCFc
first:fibre	AHFe
first:file	2q76
first:fin	5FDk
first:final	B(WS
first:finance	1<p7
first:financial	E<WS
first:finanzamt	:*;u
first:fine	.Y+g
first:fire	BF@c
first:first	E<-l
first:flat	>>Fe
first:foglio	?CKg
first:fond	E=Gb
first:fondo	8D^K
first:for	@M>b
first:forderung	/o2<
first:forfait	]7@Q
first:form	a@6G
first:forma	N=>a
first:fourniture	FDEa
first:fr	(>6~
first:fraccionamiento	@=i;
first:frai	;&jX
first:franchigia	a>[3
first:franchise	38h@
first:franquicia	98?e
first:frau	?<Bi
first:free	C5[W
first:freundliche	B@Cb
first:from	<7If
first:front	DCAe
first:fuel	VC<U
first:full	9:S_
first:fund	<=Be
first:funeral	aI<O
first:further	@FVX
first:fällig	M,LW
first:fälligkeit	S:&i
first:für	1BZ[
first:ga	EKaB
first:gaat	YB9W
first:gap	YAa9
first:garage	7>?k
first:garantie	@e1a
first:garantieleistung	>i87
first:garanzia	6'v+
first:garden	BCEc
first:garderie	EB?a
first:gas	6_7H
first:gaslucht	EIBa
first:gasto	W"[O
first:geachte	@>>h
first:geannuleerd	+{1*
first:geb	DFKa
first:geben	IK>a
first:gebühr	42Jc
first:gebührenbescheid	7&bK
first:gecorrigeerde	5;q,
first:gecrediteerd	0{?'
first:gedeeltelijk	<=i9
first:gedeeltelijke	=+t.
first:gedomicilieerd	{'8&
first:geef	9DGa
first:geen	8)Rg
first:gefahrene	DGEb
first:gegen	g=8?
first:geht	>_<N
first:geld	?FPW
first:gelieve	7]'v
first:gemeente	-82t
first:gemeinde	8<Aj
first:gemäß	^B<X
first:gentile	C99j
first:gepind	{/6+
first:gesamt	G2Fd
first:gesamtbetrag	<:)v
first:geschatte	;7M]
first:geschwisterrabatt	9?g<
first:gesetzliche	B@g=
first:geste	6eV3
first:gestión	<9eB
first:gestorneerd	1*t,
first:gestructureerde	@IDi
first:geïnd	h:C:
first:gift	lW,#
first:gimnasio	A>;f
first:già	-=j]
first:glasschaden	b?Z3
first:gli	B=[N
first:gocardles	aMEB
first:good	1JUS
first:gooi	EcB9
first:government	Z>ZA
first:goä	EBEa
first:graag	8D0p
first:gracia	+-S^
first:gradska	DBDa
first:grazie	1/R]
first:green	BBDi
first:groet	DADb
first:groetj	9<;j
first:ground	LC:b
first:grundabgabenbescheid	ACGd
first:grundprei	=A?g
first:grundsteuer	===k
first:grundsteuerbescheid	@2>k
first:gst	><;k
first:guarde	]K<W
first:guthaben	d6H1
first:gutschein	ZC[;
first:gutschrift	6v:'
first:gutschriften	83o=
first:ha	S8/f
first:haben	@DZM
first:half	8D1t
first:hallo	@?Ma
first:harbour	=?>h
first:hargreave	EDFa
first:hasta	AHLd
first:hat	]Ia7
first:hausverwaltung	98:m
first:hb	BCHc
first:he	AIGc
first:he's	BFEa
first:hecho	@D=e
first:hedge	E?Dd
first:heeft	9AhG
first:hello	@9=i
first:hemo	ib++
first:herinner	>=f>
first:herr	C@Ee
first:herrn	?<@h
first:herroep	6h>;
first:hey	B@;j
first:hi	=8@r
first:hinweise	DB<f
first:hire	9E7q
first:ho	D_>F
first:hochachtungsvoll	@<Af
first:hoekstra	DBEb
first:hoi	L;Bd
first:hoja	AFGe
first:hola	H>La
first:hold	DLGa
first:home	AF<c
first:hon	CADb
first:hondenbelast	@CCe
first:honorair	a9;I
first:honorar	a45I
first:honorario	M<:d
first:honorarnote	.)t.
first:hoogachtend	@=Af
first:hors	@E^G
first:hotel	A@Df
first:household	WC?Q
first:how	H5:h
first:hst	DACe
first:huur	a;DK
first:hygienist	ZJQ<
first:i	I4Eg
first:i'd	FI>b
first:i'm	EDDa
first:i've	O=NW
first:iban	"8Nw
first:ibi	[C=T
first:ich	=?S^
first:ideal	j?e*
first:idraulica	=<@g
first:if	:FMd
first:ignore	<B3i
first:ihre	2)^a
first:im	@<@f
first:imke	@?Ce
first:impayé	?=t*
first:imponibile	FF?a
first:import	CDEb
first:important	B?Ha
first:imposta	H5Ic
first:imposte	W4GO
first:impuesto	K<8h
first:imputé	g?<=
first:in	M18n
first:incassato	v1>+
first:incasso	G8PU
first:incassodatum	u?E+
first:incassokosten	74k7
first:incluido	cL=@
first:income	LL9h
first:indemnité	FGAb
first:indique	EH7e
first:informationen	HDBa
first:infortunio	j:?1
first:infraction	<JJg
first:infringement	9Z-g
first:ingehouden	Q+m'
first:ingetrokken	CV6N
first:ingreso	8M?k
first:inhoud	]<K;
first:ins	=C<f
first:inscription	;B<h
first:instalment	P;%i
first:instruction	@NcH
first:insurance	9?Df
first:interessi	>?:h
first:interest	%"iP
first:internet	A@Fi
first:intervention	3XVQ
first:intestatario	89bG
first:intérêt	?@<i
first:inv	6V:_
first:invita	EcE9
first:invoic	@CYQ
first:invoice	0"5~
first:irrtümlich	;o:0
first:is	<<XZ
first:issu	2LCf
first:ist	C=H^
first:istanza	A9j;
first:it	6;/{
first:it's	;=9m
first:item	>>@f
first:iv	BDDa
first:iva	-)a[
first:j'ai	:[5Z
first:jaarafreken	8*bA
first:jahresabrechnung	?E;e
first:jahresbetrag	@A;g
first:jahresrechnung	9:o1
first:jan	Q44[
first:januar	?21x
first:january	R8?T
first:jeugdfond	SCe4
first:job	@;Ce
first:jobticket	aEAA
first:joignez	AD=d
first:juli	@EAb
first:july	CIIc
first:june	?AJf
first:juni	5>=g
first:jusqu'au	8FGh
first:jänner	898q
first:kamer	T;ZD
first:karim	DDFa
first:karte	?Bf=
first:kartenzahlung	i:I,
first:kassenzeichen	=9Ah
first:kaution	I7WM
first:keep	.+Z]
first:kein	@-m<
first:keine	0Ga1
first:kennzeichen	B@Be
first:kilométrage	BIBa
first:kind	61@p
first:kinderopvang	A?Ad
first:kindly	:<Dg
first:kita	=A>f
first:klanten	@Hc@
first:klantnummer	=@Af
first:klarna	ALn2
first:klein	=;Ai
first:kleine	B?Cc
first:km	BBFf
first:knock	a@@L
first:konto	:FKa
first:kontoauszug	><W[
first:kontoführungsentgelt	aLEB
first:kopie	>oK/
first:kopiefactuur	<?u*
first:korrekturrechnung	=+r3
first:korrigierte	9.o4
first:kort	+ad-
first:kosteloo	8n60
first:kosten	W&3a
first:kostenträger	p202
first:kostenvoranschlag	;gX7
first:kostenübernahme	N=a3
first:kredietkaart	a.h/
first:kreditkarte	B<m7
first:krijgt	KNa>
first:ksh	9:?l
first:kulanz	Hd@:
first:kundenkonto	;C@h
first:kundennummer	?ACg
first:kurtaxe	EFIb
first:kvk	AEJc
first:kwijtgescholden	3q*3
first:kwijtscheld	%Y_>
first:kündigung	C<q0
first:l'addebito	L>h,
first:l'addizionale	NJ^>
first:l'agence	EBaF
first:l'amende	eC?>
first:l'assicurazione	I:d=
first:l'assureur	hB>5
first:l'avviso	FaEA
first:l'azienda	?[U:
first:l'importo	j8G9
first:laatste	.(UP
first:lab	bA=?
first:labour	;V;T
first:landlord's	H[@O
first:larkmobile	@>Ae
first:las	W0JZ
first:last	);Ph
first:lastschrift	^,ME
first:lastschriftkunden	9Dn7
first:lastschriftzahler	c0J%
first:late	#J[U
first:laut	_I>H
first:lavoro	.i7B
first:le	GR?a
first:leaseauto	aCO4
first:leasingfahrzeug	XGR?
first:leave	@G@b
first:lectura	9*aS
first:leden	CJk5
first:left	=D<e
first:legal	aF;O
first:lege	O:NU
first:lei	aF8Q
first:less	J3aJ
first:lesson	i=>;
first:let	??d<
first:letter	HC=b
first:lettura	;V=g
first:letzte	A4UO
first:lever	7>aJ
first:levy	=A>i
first:lezione	^4f<
first:lezioni	._1I
first:library	;[9K
first:licence	ACCa
first:liebe	L9=h
first:lieferung	?GOY
first:lien	BD>c
first:lift	B=>g
first:limpieza	A?=g
first:lindqvist	B?Cc
first:line	CHJa
first:liquidación	4El+
first:liquidada	v33*
first:liquidado	u02,
first:little	?=@g
first:llamada	7BXc
first:lo	K5J_
first:loan	6>5q
first:local	D?[N
first:location	?EAc
first:lockridge	B?Ab
first:logi	TEY:
first:los	R5aD
first:lost	BCFa
first:lot	@ABl
first:loyer	YB0T
first:lpt	UHa=
first:lsv	n"l'
first:lukt	JH@a
first:lunch	GADb
first:luz	B?Ac
first:límite	B2<l
first:línea	UF>a
first:m	<C?i
first:maak	7;7n
first:maandag	=6Dj
first:machtig	X+QF
first:machtigingsformulier	44x)
first:madame	:8Fi
first:mag	@[<O
first:mahngebühr	4EJ_
first:mahnkosten	9(He
first:mahnspesen	<5UU
first:mahnung	5,Ad
first:mai	)2<s
first:mail	=@?i
first:main	GEBc
first:maintenance	@ABc
first:mairie	@BCe
first:make	E@6g
first:malerbetrieb	==Cg
first:malgré	@>8h
first:mancato	JKa;
first:mandat	>Bo8
first:mandato	M;k(
first:mandatsref	aGG@
first:mano	CR:]
first:manodopera	BC?f
first:mar	?E;l
first:march	'>Cy
first:margaret	=BAd
first:marktgemeinde	BABa
first:material	>06q
first:math	BCEa
first:matricule	?FFd
first:matrícula	_&Gh
first:may	;==l
first:me	AZ:V
first:medical	@?:g
first:medicare	K>UQ
first:member	24Pg
first:membership	>5Pa
first:membre	8aIO
first:meno	WIZ5
first:mensa	W=LN
first:mensualisation	aBL>
first:menuiserie	=:4k
first:mercato	DBDa
first:merce	Q[H=
first:merci	A-Gi
first:met	R2KQ
first:meter	:8As
first:meterstand	8I:d
first:mevr	C=Cb
first:mevrouw	DBEa
first:mi	??Bb
first:middagtoezicht	DCCa
first:miete	WEZ8
first:mileage	<@Bg
first:millesimi	A;;e
first:minimum	7:@h
first:minuta	_;<P
first:mise	;:c@
first:miss	>?=h
first:mit	M0YQ
first:mitglieder	FKh6
first:mittagessen	^?9N
first:mme	=>Bh
first:modalité	@>:e
first:mode	B7Oa
first:modello	U@SL
first:modelo	Hg@9
first:modulo	8Co9
first:moin	Y?MJ
first:monday	DJIa
first:monsieur	>:@h
first:montant	E_"[
first:monthly	1D8m
first:mora	9oO2
first:mot	CCAa
first:moved	IF<e
first:mp	kA74
first:mr	=:Cj
first:mrs	><@m
first:ms	><?f
first:muestra	5t7/
first:multa	9d=>
first:municipal	ACFa
first:musikschule	:6R]
first:must	FIAa
first:muster	0~2%
first:musterrechnung	6u8+
first:mutuelle	9@;g
first:mwst	B=@j
first:my	B?>f
first:märz	4:3o
first:müllabfuhr	DADa
first:müllgebühr	8EaP
first:n	/V-Z
first:na	19aO
first:naam	CAaB
first:naar	>AK^
first:nach	0[MV
first:nachnahme	_CI9
first:nachzahlung	,;>q
first:naheffingsaanslag	:X9O
first:name	C@Cd
first:named	BF9f
first:namen	@@=e
first:namur	=FLd
first:ne	qI%E
first:nessun	R/a4
first:nessuna	;Gi<
first:net	E?=m
first:netto	A?2j
first:neue	CC>b
first:new	-2"~
first:next	L6G_
first:nhs	c=:H
first:nicht	"[q3
first:nido	UC:W
first:niederschlagswasser	ACDa
first:niet	B"eK
first:nil	%^(S
first:no	E7a[
first:noch	a5EH
first:nog	n"<J
first:noleggio	>FAb
first:non	a%ZI
first:none	CD>l
first:northern	?>Eb
first:nos	E8O^
first:not	''mM
first:nota	"OUR
first:note	9A%k
first:noth	S3AU
first:notice	4)Fg
first:notre	>]9R
first:nous	XV<O
first:nov	@@Eh
first:november	=ABd
first:nr	C4Gi
first:nueva	?;bV
first:nul	G^E@
first:nulfactuur	7p70
first:null	FaB@
first:nulle	IeD7
first:number	6CAh
first:numero	A<<f
first:nur	6cK@
first:nutzen	DGa>
first:nächste	P@=Y
first:obigen	KD[>
first:objection	FC=f
first:objekt	<BGh
first:objet	;).|
first:objeto	ECGa
first:ocmw	+-n8
first:offen	2(Ap
first:offence	9@?d
first:offene	V5NN
first:offener	[4X>
first:offert	:s31
first:offerta	?V@[
first:offerte	;Zf+
first:office	9a<J
first:offre	=Y3R
first:offset	f:>=
first:oficina	EFBb
first:og	BD>b
first:oggetto	>:5m
first:ohne	9<3m
first:okafor	D@Eb
first:ola	CFEa
first:old	HH@a
first:omaggio	9z4)
first:on	KX0R
first:once	:7eR
first:onder	Z8b.
first:onderwerp	?C7k
first:one	;9Jf
first:oneri	B==h
first:ongeldig	4t5,
first:ons	U@GQ
first:onze	Af:A
first:op	?0Qf
first:open	21P_
first:openstaand	f"HM
first:openstaande	Y:IM
first:operazione	>-;t
first:opgezegd	@KIR
first:opname	<G>j
first:optez	@Er/
first:opvang	IH>d
first:opzeggen	S?=_
first:opzegvergoed	H@N^
first:orden	=Hk=
first:order	<HBc
first:ordine	XV=R
first:ore	8a?I
first:other	A@@b
first:otherwise	9FDc
first:oubliez	@<d@
first:oups	D^M?
first:our	7/Bt
first:out	:BBd
first:outstand	;D0p
first:over	>@Cd
first:overblijven	^9R0
first:overdue	56TQ
first:owed	<@=g
first:owing	=;;f
first:owner	?@:j
first:pac	WAX:
first:paciente	=:8l
first:pack	@C@e
first:pag	X<=K
first:paga	Y=W/
first:pagabile	30eC
first:pagada	J?'^
first:pagado	aA.O
first:pagamenti	*;eZ
first:pagamento	n6,P
first:pagando	7FKb
first:pagar	@H6k
first:pagata	tC9+
first:pagato	~A#"
first:page	@ADg
first:paghi	8DP^
first:pago	I3XL
first:pagopa	?CKZ
first:pague	,<Ta
first:paid	N8"d
first:paiement	S8]A
first:palestra	?>Cd
first:papieren	CGf9
first:par	=E1n
first:para	+3Qg
first:parcel	;?@k
first:parcella	E&j9
first:parent	<HaA
first:parish	DDCb
first:park	@>;e
first:part	E4jB
first:parte	a4^3
first:partial	;Cc@
first:participation	[A8]
first:partie	>4m6
first:pas	=3Sa
first:pasado	C:ZQ
first:pass'sport	Z?T@
first:passez	@CbC
first:passé	I>1m
first:passée	7l76
first:past	"8lB
first:pasti	U;<X
first:pat	aD<X
first:patente	DFGa
first:patient	F-=q
first:patiënt	554s
first:pay	(B?x
first:payable	/<2x
first:payez	2Ep<
first:payment	,7[_
first:paypal	_6Y"
first:payroll	X88V
first:payé	a@/H
first:pd	r?6.
first:pdr	@BHd
first:pedaggi	hB:F
first:pedido	Ji7C
first:penale	?5lI
first:penalización	K=p7
first:pendiente	[&;b
first:pensez	<IeC
first:pensioner	EDBb
first:period	?IGc
first:periode	@JFa
first:periodo	4B4s
first:permit	@A?b
first:período	DKAb
first:petit	?I=f
first:piano	K=:b
first:pin	7JbO
first:pinbetal	c0j"
first:plan	6:Nb
first:plate	8?@l
first:plaza	]=7_
first:plazo	9>2u
first:please	@@Eg
first:po	AEJc
first:poda	ECBb
first:poli	:bEQ
first:police	;]4Y
first:policy	?Y?Y
first:polizza	0XWP
first:por	+J^>
first:port	Y@NK
first:porté	hL8D
first:pos	7>Oc
first:posizione	fP73
first:postfach	DFJa
first:potencia	C;Ch
first:pour	I&eH
first:poursuite	<aV3
first:prairie	@?Cd
first:pratica	=7aL
first:pre	N<KU
first:preavviso	_?W0
first:prelievo	Y7;U
first:premie	Y6?X
first:premio	V5/a
first:premium	P.:h
first:prenotazione	@d:H
first:prepaid	T>]9
first:presente	4>p@
first:prestation	E?Bd
first:prestazione	Y5KT
first:presupuesto	2pB8
first:preventivo	;kP0
first:previou	"*j]
first:pric	DAAc
first:price	;A<d
first:prima	S9*k
first:prime	l75E
first:primer	ZCR@
first:principal	??5n
first:pris	^A'S
first:prix	;@6l
first:pro	-wG1
first:prochain	X@5V
first:prochaine	,>=o
first:proforma	*~@"
first:proformarechnung	+r<3
first:property	P6@b
first:propriétaire	CAAd
first:prospetto	EX?U
first:prossima	9G;i
first:prot	B@Ge
first:prova	F_T7
first:provision	?A9j
first:prueba	BaR3
first:prämienverbilligung	@Bg:
first:prélevé	h@@:
first:prélèvement	P,8c
first:próxima	D?:c
first:próximo	r@,9
first:puede	6=Q^
first:pulizia	?=<i
first:pupil	DDEa
first:purchas	DDDb
first:può	=C^I
first:pénalité	C?SU
first:póliza	3^PN
first:qr	CH9f
first:qty	B@Db
first:qualora	>?Ea
first:quarter	9IEc
first:queda	Ca0]
first:questa	a;MD
first:quien	D@M[
first:quittung	d?]-
first:quota	]'5a
first:quotation	>j>6
first:quote	6bGN
first:qué	<@WV
first:r	O0HX
first:rabatt	C4n>
first:raccomandata	DCGa
first:rais	=aX5
first:rappel	5;aK
first:rata	T:4a
first:rate	:T/j
first:rateizzazione	=>dF
first:ratenzahlung	B=T[
first:re	:=9o
first:read	<<=o
first:reason	BA=e
first:recargo	2TTN
first:receipt	]=<U
first:receiv	?<,l
first:recesso	2HAa
first:rechnung	Q"Gl
first:rechnungsbetrag	>:Af
first:rechnungsdatum	L<0e
first:rechnungskopie	38bN
first:rechnungskorrektur	4t<'
first:rechnungsstatu	ZFZ1
first:rechnungszeitraum	AG@c
first:rechtsbehelfsbelehrung	B?Bc
first:rechtstreek	aHB<
first:recibida	VFO?
first:recibimo	YFW-
first:recibí	v9E0
first:reclami	EK9f
first:recommandé	A?Cd
first:reconexión	:A:i
first:recordatorio	:@e?
first:recouvrement	b<DG
first:recuerde	?D_O
first:recupero	9_4U
first:recurr	aGY8
first:recurso	D>UX
first:redevance	U?=[
first:reed	N7g)
first:ref	@=;j
first:reference	DGKa
first:referencia	8D?j
first:refund	+jN+
first:refuse	EADa
first:reg	>CEg
first:registration	6a3V
first:rego	CFIb
first:reissu	I[W@
first:reken	aBQ=
first:relance	70k8
first:relevé	96fP
first:remain	"*k[
first:remgeld	(2w/
first:reminder	?A6k
first:remise	5_[(
first:remplacée	Ak=3
first:rendez	H;p1
first:renewal	05:q
first:renonciation	LWQ?
first:rent	EB@e
first:renta	>E6i
first:rente	K@C_
first:renunciamo	>l83
first:repa	BBBc
first:reparación	aR@<
first:replac	7^^.
first:replacement	A@:f
first:report	@>WS
first:requerimiento	9IXK
first:reserver	>B<i
first:residuo	]8_4
first:rest	A<3k
first:reste	[.4b
first:restschuld	=a6H
first:resultado	k0;+
first:retainer	*:n<
first:retenido	eCB<
first:retenu	iB9:
first:retenue	a=J6
first:retiramo	Aj;3
first:retrait	]8LF
first:retta	N-0q
first:return	M;Ca
first:revenu	D==g
first:revers	9n15
first:reversal	0u-,
first:revis	70p5
first:revisión	C6Bj
first:reçu	PeB>
first:rg	B>Cf
first:rhône	;??f
first:ri	AEf7
first:ricevuta	/_XB
first:ricevuti	aJG:
first:ricevuto	lF37
first:ricorso	:[SA
first:rid	i+e%
first:rimborso	?ABa
first:ring	@C7i
first:rinnovo	YCV4
first:rinunciamo	7r2.
first:rioolheff	8<Aj
first:riscaldamento	AFAd
first:ritenute	9;j8
first:ritiro	4JIn
first:ritprij	]@:P
first:rogamo	"aaF
first:roll	?EI^
first:rompa	:m74
first:roof	EDCb
first:room	P>OS
first:royal	CDGa
first:rs	<>Fr
first:rufnummer	CHHa
first:ruitschade	b>L:
first:rum	mH>3
first:rut	CEGa
first:ruth	??Cf
first:réclamation	>?cA
first:réf	@BBb
first:référence	QD@[
first:régie	@5>i
first:régl	aDL0
first:réglez	@EfF
first:réglé	^<(N
first:régularisation	:E_G
first:réparation	W/OW
first:résidence	DFFb
first:résiliation	F?n6
first:rétractation	;gJ7
first:rücklastschrift	51g?
first:rücklastschriftgebühr	+)~#
first:rückmeldung	FFDa
first:s	7CAl
first:sa	@KIa
first:sachspende	:i89
first:saldata	kF67
first:saldato	pA31
first:saldo	]1ML
first:sale	?DEb
first:same	BEcA
first:samen	@>>h
first:sample	-~'"
first:sans	7X=Z
first:sanzione	A7Kh
first:satispay	bC;K
first:save	7H_J
first:scad	4AAj
first:scade	7>cB
first:scadenza	H4%i
first:scalato	d?C:
first:scan	CECa
first:schade	[?W6
first:scheck	>@_D
first:schlussrechnung	3/l8
first:school	];5O
first:schoolreken	W<=W
first:schoonmaak	CACa
first:schreinerei	B?Cc
first:sconto	,Ei?
first:scontrino	=U<X
first:scuola	A@Ae
first:sdd	b4f%
first:se	]G>S
first:season	@a^,
first:second	?C9k
first:secretary	B?Cc
first:seen	CHIa
first:segundo	4C7o
first:seguro	691t
first:sehr	BB<h
first:seit	;Eh=
first:selbstbehalt	:?o1
first:self	FDCb
first:semester	@IBc
first:semesterbeitrag	aB;R
first:send	AG<e
first:sent	,:bJ
first:senza	A:aO
first:sepa	v62C
first:september	9EEj
first:service	.8/y
first:servicio	3AaZ
first:servizi	<>[R
first:servizio	>;8j
first:session	a=4M
first:settl	~6&"
first:settle	CFBa
first:settlement	@DDb
first:severn	EDHa
first:sewer	@@=h
first:sezione	;=7h
first:señal	>F]M
first:sgravio	:sR(
first:shipp	1:_X
first:shire	B>Cf
first:si	"4^k
first:sie	UT;X
first:sig	==Bi
first:sign	=KiA
first:signora	S8KU
first:simplifiez	AFdA
first:simulación	;o21
first:sin	,QRR
first:single	@BLa
first:siniestro	ECa>
first:sink	FDAc
first:sinon	IE8e
first:skip	FC<g
first:so	<A6k
first:socio	.i7P
first:sofern	DNbD
first:soggiorno	[HR<
first:soin	XAW=
first:solde	CaND
first:soldée	s;5%
first:sollecito	<<WO
first:sollten	A7UV
first:sommatie	42i:
first:somme	X*OI
first:son	JB9b
first:sono	KAbC
first:sorry	;ZTG
first:sort	DB>l
first:sostituita	;s>-
first:sostituzione	6a:^
first:soumission	>Cb@
first:sous	?K0i
first:specimen	1z3)
first:spesa	Y;7a
first:spese	N)RY
first:spett	B?9g
first:sponsor	]8LJ
first:sportello	?F;g
first:spring	EBDf
first:spécimen	3~,"
first:sr	BA@e
first:sra	EEFa
first:st	;<@l
first:staat	DACd
first:stadt	B<Ad
first:stadtwerke	@<Ae
first:stamp	Q?DX
first:stand	G/QV
first:state	<:Ee
first:statement	'O1w
first:stato	QYa+
first:statu	<ZQF
first:statut	XVY*
first:steueramt	ECGa
first:steuernummer	BHMa
first:still	3A+v
first:stornata	?m?1
first:storneringskosten	95dT
first:storniert	2s*>
first:storno	7pJ"
first:stornogebühr	<(}#
first:stornokosten	44aU
first:stornorechnung	Bu5/
first:strata	^D<M
first:straßenreinigung	@?Eg
first:strippenkaart	5:r/
first:stroom	DBEa
first:student	,9Va
first:studentnummer	@>Ce
first:studio	94@o
first:stuur	<?KZ
first:stérilisation	YE?Z
first:su	J4S]
first:subject	<><h
first:subs	Q=LU
first:subscription	+a8N
first:subtotaal	DBEa
first:suite	?;Ff
first:sujeto	DCDa
first:sum	=;9i
first:suma	A?@c
first:suministro	:E<g
first:summe	>*9s
first:summer	DCCd
first:sunny	B>Be
first:superficie	EDHa
first:supersed	7ae%
first:supplement	;?^O
first:supply	D=Bb
first:supplément	=B;g
first:surcharge	EDBb
first:sustituida	Eh@5
first:sustituye	DFi8
first:suva	VF]9
first:swimm	ACIa
first:syndic	@DBc
first:számla	B@Df
first:t	E5Di
first:ta	:>Dd
first:tag	@J^F
first:tagliando	aA=R
first:take	EM8k
first:taken	TE=R
first:taller	<5@l
first:talon	B@h@
first:tan	FEEa
first:tandartspraktijk	DBCa
first:tantièm	9D>l
first:targa	@BFe
first:tari	C??b
first:tarief	<7@j
first:tarif	;4/n
first:tarifa	><?e
first:tariffa	AC<g
first:tarjeta	;#bP
first:tasa	G6(w
first:tassa	L?F]
first:tasse	U5WI
first:taux	C@Bb
first:tax	>'VY
first:taxe	:7.u
first:taxpayer	5B=l
first:te	>"Hh
first:team	AA=b
first:tegengeboekt	7n<3
first:tego	08p6
first:teilbetrag	:BT_
first:teilnehmer	>EUX
first:telefoon	Cd==
first:telepeaje	aM_9
first:tell	AC>e
first:ten	JU/[
first:tenancy	:LCi
first:tender	aFD@
first:tenga	b<4a
first:term	Q6GY
first:termijn	Z<,R
first:termijnen	IIa;
first:termin	6<P^
first:termine	8A@e
first:terzo	VIQ>
first:test	Fl=0
first:thank	-8Bq
first:that	SA:U
first:that's	UD@S
first:the	UD8b
first:then	AH>c
first:there	N5UU
first:they	FGAa
first:they're	CGFb
first:third	U?OK
first:those	@G>d
first:ti	9=eJ
first:tiene	B;OV
first:tier	U@Z6
first:tikkie	iCQ.
first:time	@b>@
first:tipo	36ZU
first:title	<I@b
first:titulaire	<C^H
first:titular	>8TW
first:to	"=3~
first:toda	eA:>
first:toeristenbelast	@=Bg
first:toernooi	C_K8
first:toeslag	3?iH
first:toll	a:*c
first:toma	>CAf
first:tomador	<;Fd
first:top	@C=g
first:tot	:54n
first:totaal	H2Ie
first:total	C4.~
first:totale	D"E{
first:tout	U2GX
first:toute	<:[Q
first:town	CD@e
first:tps	C>@h
first:trabajo	;h5C
first:trade	FMe?
first:train	3k;7
first:transcurrido	?>PW
first:transferencia	9A5l
first:transport	9>Dl
first:trascorsi	?Bh:
first:trasporto	J<TV
first:tratamiento	+:l:
first:trattenuta	nA:5
first:trattenuto	q773
first:treasurer	=65q
first:treatment	?a<H
first:treppenhau	F@Ad
first:tributo	><8i
first:trip	8ABm
first:trop	<?dA
first:trotz	AF9f
first:tu	JB9i
first:tuesday	GJLa
first:tuition	b51Q
first:tv	ACAb
first:tva	B@>h
first:tvq	C>@e
first:twint	p5<2
first:two	@?9l
first:u	^7GU
first:ufficio	A=9k
first:uit	1ZZB
first:uiterste	3@:k
first:ultimo	/6ZN
first:un	,4@n
first:under	JNBa
first:une	-JW]
first:ungültig	3~%"
first:unica	9D<j
first:unidad	EBBc
first:unit	@ACf
first:university	>DBd
first:universität	@AEb
first:unpaid	;<5l
first:unser	K_5F
first:unsere	6*Ub
first:urgence	CIEa
first:usage	=@Ce
first:usaremo	gF8B
first:uscita	FEFa
first:use	?=P[
first:usted	UD>^
first:utenza	:AFh
first:utr	@DHc
first:uw	S@QO
first:v	=;@i
first:vacuna	DAEa
first:valeur	>W=X
first:valor	LB4d
first:valt	PA]5
first:valuation	?CAe
first:value	EaH>
first:van	RJ&a
first:vanaf	2E]X
first:vastrecht	BC<c
first:vat	V79[
first:vehicle	?90r
first:vence	<<6i
first:vencimiento	<0_M
first:verbale	?Z5U
first:verbeterde	?8h9
first:verbindungen	<HIe
first:verblijfkosten	EGDa
first:verbrauch	AC8h
first:vereinsbeitrag	_<=K
first:vergeet	>DG]
first:vergo	L?MV
first:vermeld	=E9g
first:verminder	::cE
first:verrekend	s?:/
first:versamento	>IaM
first:versandkosten	6=l6
first:versehentlich	Fd?:
first:versicherungsschein	CCFa
first:versé	[>FN
first:vertrag	GgG5
first:vervaldag	a6+V
first:vervaldatum	+5aG
first:vervallen	-}%.
first:vervangen	4v=)
first:vervangt	@>g5
first:verwarnungsgeld	:<-p
first:verwendungszweck	;>>j
first:verzekerde	DEBa
first:verzendkosten	./jV
first:verzonden	90Dr
first:via	L7-s
first:viaje	aJ=G
first:vidange	><=g
first:vielen	#?tM
first:virement	[:XB
first:visa	H5eD
first:visit	7EQa
first:voce	8@eX
first:void	+},%
first:vol	@R>Z
first:voldaan	~2#(
first:volgende	OF<a
first:volledig	Bp03
first:vollständig	;k5<
first:von	h55J
first:voor	>aHP
first:vooraankondig	mC25
first:voorbeeld	4v4*
first:voorbeeldfactuur	5s2-
first:voorbeeldnota	3y0'
first:voorrijkosten	B7Bh
first:voorschot	<A6l
first:vooruitbetaald	q>,7
first:vorauszahlungen	>:8l
first:vorig	8GeL
first:vorschreibung	6T:[
first:vos	K6PV
first:voucher	/;fL
first:vous	_7MS
first:vraag	<FUW
first:vragen	DG:g
first:vrijgesteld	9g5A
first:vroom	CC:i
first:vóór	>G>h
first:waarborg	A@NY
first:want	BKCa
first:warme	f:.B
first:was	89R_
first:wasser	C@Ce
first:wassergebühr	>WBN
first:wastewater	CDCa
first:wat	=DJ^
first:water	B;:i
first:waterschap	B><f
first:watersysteemheff	CC>f
first:ways	;AK]
first:we'd	EIBc
first:we'll	a=.N
first:we're	3@Bn
first:we've	@L8f
first:wegen	AXU?
first:wenn	?H@e
first:wer	8AUT
first:wert	7c5J
first:what	75S_
first:when	"7fi
first:where	?>R]
first:widerruf	>c<U
first:wie	1/YW
first:window	CDCb
first:winter	BDEb
first:wir	W@GS
first:wird	h1@L
first:with	7F8i
first:without	CD?a
first:wordt	r@:6
first:worker	/Ek?
first:woz	@?Ae
first:write	D0l;
first:written	:o>1
first:x	A@8l
first:ya	_3EN
first:yann	@>?f
first:year	:?7n
first:you	TF%u
first:you're	K?4b
first:you've	4?Wi
first:your	K8Bj
first:zahlart	R@Z/
first:zahlbar	BA8j
first:zahlbetrag	H"h&
first:zahlen	7AJ^
first:zahlschein	:BTW
first:zahlstatu	M?Z4
first:zahlung	{3(9
first:zahlungen	@Cf>
first:zahlungsbedingungen	=?9f
first:zahlungseingang	aF7P
first:zahlungserinnerung	68aE
first:zahlungsstatu	WF_2
first:zahlungsweise	D6F]
first:zahlungsziel	9A9j
first:zahlweg	UHT@
first:zahlweise	K@JU
first:ze	E>:f
first:zero	)3"~
first:zit	aGO=
first:zlg	YG]5
first:zo	98Bg
first:zonder	;<TT
first:zoomit	;Ak5
first:zorg	REa<
first:zu	H&OZ
first:zuiveringsheff	@>=i
first:zurückgezogen	6p6,
first:zuschlag	?>U[
first:zuwendungsbestätigung	9p52
first:zuzahlung	M:_B
first:zweitschrift	)da<
first:zählerstand	ABBd
first:¤	J8"~
first:à	OR"y
first:änderungen	EB>a
first:è	W;,i
first:échéance	7/YT
first:échéancier	W8LT
first:éco	:BCh
first:école	DAFa
first:édité	>?>i
first:électricité	GFEa
first:élève	A@Bd
first:émis	<BJf
first:émise	:_DL
first:énergie	B@@c
first:état	;f;;
first:étude	DCEa
first:évacuation	CEDa
first:último	+/RX
first:übertrag	;=W_
first:überweisung	?E1l
first:částka	>?Bf
first:ब	ADDb
fiscal	3e>K
fiscale	9SSN
fiscale _ sensi	HBaA
fiscale ai	HBaA
fiscale ai sensi	HBaA
fiscali	:-oB
fissa	868m
fissa #	E@Dc
fisso	FBAd
fit	BBAg
fitt	:[7V
five	37[Q
five days	C?n4
fix	@B?c
fixe	<C@d
fixe de	<C@d
fixed	Y=7Z
fixed penalty	FBAa
fixing	bIH?
fizetési	EGIa
fizetési határidő	EGIa
flat	<@4q
flat #	H>Cb
flat # #	?AFc
flat _ #	;@Di
fleet	B7f@
fleet account	G9h3
floor	@HDd
flue	BGKb
flue swept	BHKa
fly	>?Eb
foglio	0eDG
foglio #	>@Ch
fognatura	>FBc
fois #	ZC=W
fois :	:KYP
fois _ #	ZGa7
fois _ le	KL@c
fois le	PCa@
fois le #	gJ?;
fois par	:F[O
fold	@Ee:
folgende	IF=d
folgerechnung	0Ko=
folgt	;^PC
folio	WbA=
folio #	a<FN
follow	3f=N
follow _ further	EHBb
follow once	Jc=>
follow without	EHBb
follow without further	EHBb
follow your	BYR?
foncière	4WJR
foncière générale	DEFa
fonction	YD@P
fond	:6TV
fond _ #	XG8a
fond travaux	?:1q
fondi	^<[0
fondo	W2_>
fondo _ reserva	DF6f
fondo de	DE8d
fondo de reserva	DF6f
fondo sanitario	VES@
fondo spese	ZF[7
fontanería belmarez	YIQ>
fonte	MKZ?
food	8<6l
for #	R9TQ
for # days	H>ZM
for # has	aIa2
for :	7::l
for _ #	XL9W
for _ :	ZF5W
for _ a	FGCa
for _ above	G=WV
for _ and	X8IX
for _ assistance	H[?S
for _ bill	MGb5
for _ bin	VKa9
for _ book	5-(z
for _ busines	f79B
for _ by	[G8Z
for _ card	?INX
for _ days	F<[O
for _ expir	CNc=
for _ february	@OOa
for _ final	aDZ;
for _ full	:ENY
for _ guarantee	:=g@
for _ half	dBN2
for _ has	hGa-
for _ house	D?Da
for _ information	aG=L
for _ invoice	aBM2
for _ is	<HEg
for _ last	1ac;
for _ money	IKh7
for _ new	@aIS
for _ of	DJAa
for _ on	@?P^
for _ one	eE?@
for _ only	Lj96
for _ payment	R6aN
for _ please	ZMX9
for _ policy	ABe:
for _ purpos	UKW;
for _ record	R_T%
for _ refund	NNc=
for _ remittance	EEaA
for _ second	@DEa
for _ service	cER:
for _ stay	]G@J
for _ swimm	XL[@
for _ tax	<gK8
for _ term	]@X6
for _ this	bD:K
for _ to	E>WT
for _ train	=i;8
for _ two	IMCa
for _ up	[K=T
for _ visit	Sa:<
for _ when	FJe?
for _ with	BI=e
for _ ¤	@AXT
for a	=H[M
for a refund	NNc=
for any	LLh5
for april	>BfD
for autopay	DLj8
for autopay and	LKg8
for being	CIEa
for choos	;?:i
for collection	e=6H
for each	;Hj:
for ella's	XL[@
for ella's swimm	XL[@
for february	?LEb
for financial	GX>X
for financial assistance	H[?S
for in	?ART
for in full	?ART
for information	a^88
for information only	V_?=
for invoice	Jh6?
for invoice #	Jh6?
for it	SU>P
for jan	?JKc
for january	V@IP
for may	cIN:
for mr	HJBa
for non	G7cL
for non payment	G7cL
for nov	bH;B
for nov #	bH;B
for one	FK@_
for our	@E_J
for paying	iE@<
for payment	IT[8
for payment remittance	EEaA
for taking	HKGa
for the bin	VKa9
for the last	3aa@
for the money	IKh7
for this	qI9?
for this bill	QJX<
for this half	]IT5
for this invoice	eBC=
for this month	YNT>
for this one	gJ@;
for this order	^LU9
for this term	]@X6
for this visit	Sa;:
for this year	K[@M
for train	BACd
for warranty	EAaC
for warranty purpos	EAaC
for you expir	CNc=
for you please	ZMX9
for you to	VG]>
for your	FdT8
for your book	5-(z
for your busines	f79B
for your first	YK^<
for your guarantee	:=g@
for your information	eL@;
for your record	R_T%
for your stay	]G@J
for your tax	>gI6
for ¤	KL<e
for ¤ #	KL<e
fordern	CeB>
fordern sie	IFBa
forderung	5wA6
forderung _ an	B=f;
forderung _ weiter	E;h;
forderung _ wir	[LT5
forderung ausgebucht	Af>;
forderung besteht	E;h;
forderung besteht weiter	E;h;
forderung erledigt	7[_5
forderung ist	aYF1
forderung ist an	CCb=
forderung wird	ZV>H
forderung wurde	AU[@
forderungen	[9V0
forderungsmanagement	@;?f
forfait	J.N^
forfait #	D>F_
forfait _ #	BNEa
forfait _ payé	YIU>
forfait de	=B_G
forfaitaire	IS=^
forfaitaire :	CGBa
forfaitaire : #	CGBa
forfaitaire _ #	ZB;Z
forfaitaire _ frai	FHBa
forfaitaire pour	FHBa
forfaitaire pour frai	FHBa
forge	CDEa
forgiven	;n66
form	M;KY
form #	:IBd
form _ #	=JGd
form below	HKa@
form of	gG;;
form overleaf	FMe<
forma #	,/qK
forma _ #	IBbB
forma _ a	^l/F
forma _ dès	BCaB
forma _ not	Ab@H
forma _ pago	^<?S
forma _ pas	HaDK
forma _ we	JEe9
forma de	^<?S
forma de pago	^<?S
forma destinée	Fa@F
forma diretta	fG:E
forma expédition	BCaB
forma expédition dès	BCaB
forma for	Ba@F
forma invoice	@g>G
forma invoice not	@g>G
forma ne	HaDK
forma ne pas	HaDK
forma not	Mn1G
forma not a	Mn1G
formafactuur	3pD4
formation	bIBC
formulaire	7ChC
formulaire _ verso	9Ig=
formulaire au	9Ig=
formulaire au verso	9Ig=
formular	4>i?
fornitura	5<Qh
fornitura _ sospesa	JK@]
fortnightly	@KQV
forward	5._V
forward :	Y>U;
forward : nil	Y?X1
forward _ bill	9FOY
forward _ nil	Y?X1
forward _ zero	,7x.
forward this	9FTT
forward this bill	9FOY
forward to	EOGa
forward ¤	,7x.
forward ¤ zero	,7x.
fosse	OB=a
foto	>@:h
found	9a;J
four	:B2u
fourniture	CBBc
foyer	==0p
fr	I8Hd
fr #	P9D_
fr :	=G=k
fr : #	=G=k
fraccionado en	dN<G
fraccionamiento	@<m6
fractionnement	B>o1
fragen	EE=e
frai _ #	<CVU
frai _ :	DVW@
frai _ ce	]<U7
frai _ crèche	P@^:
frai _ dossier	8Pe7
frai _ déplacement	W[>;
frai _ gestion	A@VT
frai _ le	h=9;
frai _ ne	aN?L
frai _ non	HPY7
frai _ port	9@i7
frai _ rappel	BECa
frai _ recouvrement	FHBa
frai _ rejet	7UZK
frai _ retard	<aN<
frai _ séjour	YG:W
frai au	A[Z7
frai d'acte	_GR:
frai d'annulation	A8q4
frai d'annulation :	HCcB
frai de #	=CWS
frai de ce	]<U7
frai de crèche	P@^:
frai de dossier	8Pe7
frai de déplacement	W[>;
frai de gestion	A@VT
frai de non	HPY7
frai de port	9@i7
frai de rappel	BECa
frai de recouvrement	FHBa
frai de rejet	7UZK
frai de retard	<aN<
frai de séjour	YG:W
frai du	>NAa
frai pour	_=U(
frai vous	Ca>V
franchigia	a6_2
franchigia _ #	0Lm9
franchigia _ carico	7Ep-
franchigia a	.CQW
franchigia a carico	7Ep-
franchigia da	BJaB
franchigia di	>Mf;
franchise	26dP
franchise _ #	/>Rb
franchise de	2Mv,
franchise de #	2Mv,
franchise à	<Gs,
franquicia	09Ie
franquicia _ #	9:Ai
franquicia _ cargo	BHi7
franquicia a	BHi7
franquicia a cargo	BHi7
franquicia de	>NdB
franquicia de #	>NdB
franz	[JN@
frau	878w
fraud	HEAa
free	?AFd
free trial	NKc=
freehold	AHEb
freigabe	D=a=
freigegeben	D@i5
freitag	@EQY
freitag #	JM<e
freiwilligen	A?ZK
fremdgeld	_DN?
fresh _ is	GaD?
freuen	aI@D
freuen _ auf	aI@D
freuen uns	aI@D
freuen uns auf	aI@D
freundliche	B@Cb
freundliche grüsse	CBDa
freundlichen	@E@a
freundlichen grüßen	@E@a
freya	?>>h
fri	@F<m
fri #	@F<m
friday #	AD3u
friday # march	DLIa
friday _ #	DMFc
friday _ march	DLIa
friday _ usual	aMG@
friday as	aMG@
friday as usual	aMG@
friend	B@>e
frist	3;Ja
frist _ #	@L@e
fristablauf	IF?d
fristgerecht gezahlt	[:WB
fristgerecht widerrufen	J_C>
fristlo	IG9g
from #	+QXa
from # #	>JFf
from # april	0aRQ
from # february	ZE@M
from # january	<J@k
from # july	CLa@
from # march	AJFa
from # october	?HbA
from # to	GMGa
from :	<>?f
from _ #	aB6I
from _ april	0aRQ
from _ bank	bJU5
from _ benefit	GJg7
from _ by	_L?E
from _ check	SKa9
from _ course	C[Y;
from _ credit	d@@D
from _ deposit	x9*0
from _ employer	=NbE
from _ escrow	WDO8
from _ february	ZE@M
from _ held	lH;5
from _ insurer	<Ai9
from _ invoice	7FhB
from _ january	<J@k
from _ july	CLa@
from _ march	AJFa
from _ october	?HbA
from _ of	IK6i
from _ on	;GWc
from _ pay	UA[=
from _ pension	fK=>
from _ salary	aHFC
from _ saved	aNCE
from _ social	eL;A
from account	aECA
from check	?FFc
from escrow	cEF<
from last	@ITW
from medicare	@HSV
from mr	cI<@
from my	>GUU
from next	5H^Q
from pension	V?Z@
from retainer	iJ89
from this	HYZ?
from us	@KCb
from you :	YHS=
from your	eMT3
from your account	OaK;
from your bank	fJ['
from your benefit	GJg7
from your card	>JCd
from your check	WLY>
from your course	JNb?
from your deposit	kF88
from your employer	=NbE
from your escrow	WDO8
from your insurer	<Ai9
from your pay	aNEA
from your pension	fK=>
from your salary	aHFC
from your saved	aNCE
from your social	eL;A
front	P71d
front _ ¤	CABb
front back	CGBc
frühere	?OZ6
frühesten	TH=Z
frühesten _ #	aNEF
frühesten am	aNEF
frühesten am #	aNEF
frühstück	VG@]
ft	:PEd
fue _ el	GD>]
fuel	Q9<a
fuera	9.iI
fuera _ garantía	?HaF
fuera _ plazo	F6l7
fuera de	:.kG
fuera de garantía	?HaF
fuera de plazo	F6l7
fuga	<[MO
fuga interior	A^Q=
full	afC0
full #	=cAA
full # #	=cAA
full :	Ce;?
full : ¤	Ce;?
full _ #	>bSI
full _ appli	B:g=
full _ enthalten	XGR?
full _ of	ZjD,
full _ the	Im[&
full _ you	gGD9
full _ your	fG9I
full _ ¤	@dBC
full amount	4bIE
full balance	<aa0
full balance of	H_J9
full by #	6EBn
full by the	KjT+
full days	A@Ff
full on	QX?P
full or	HMd;
full rate	D<e>
full see	_TE@
full service	XGR?
full service enthalten	XGR?
full settlement	b:N=
full settlement of	b:N;
full time	:9Ga
full ¤	[F=N
full ¤ #	[F=N
fumaria	BCFa
fund _ with	GFe7
fund _ ¤	Ea=D
fund by	dH;>
fund hour	O:6f
funeral director	W?AS
fuori	/2fL
fuori _ a	=JaJ
fuori garanzia	=JaJ
fuori garanzia a	=JaJ
furniture	@KD_
further	a]6B
further _ pay	gIC9
further _ will	3aSC
further action will	5]U:
further fees	@bAG
further notice	aHEF
further to	gFM5
further to pay	gIC9
future	7BlB
future bill	<IgA
fällig	G;OX
fällig #	N<Ga
fällig # wird	eI<>
fällig _ #	"1aJ
fällig _ wird	eI<>
fällig am	"4[O
fällig am #	"2hA
fälligen _ werden	dK;E
fälligen beträge werden	dK;E
fälligkeit	Z6/c
fälligkeit #	UC9Z
fälligkeit # mandat	aIG@
fälligkeit _ mandat	aIG@
fälligkeiten	?C:f
fälligkeiten :	FLAa
fälligkeitstag	q>49
fälligkeitstag _ dem	eIE8
fälligkeitstag von	hIA7
fälligkeitstag von dem	eIE8
fällt	Sk)F
fällt _ an	dG>=
fällt aus	7l63
fällt nicht	dG>=
fällt nicht an	dG>=
février	RJ2_
février #	;C/w
février _ vous	I_@D
février et	Y_::
förderverein	hX80
förderverein _ die	Y@W;
förderverein übernimmt	Y@W;
förderverein übernimmt die	Y@W;
führt _ beitrag	_J@G
führt den	_J@G
führt den beitrag	_J@G
fünf	;B>h
für #	Kb+N
für # bis	HgA8
für _ #	O;@^
für _ :	7?iG
für _ ab	ABf7
für _ ablage	CaB>
für _ am	BAj6
für _ auftrag	FI>a
für _ auftraggeber	ICa?
für _ bis	Ef;=
für _ deckung	WC@S
für _ entstehen	cA=F
für _ ist	H8M^
für _ keine	_N:D
für _ krankenkasse	8;6l
für _ ohne	;=cP
für _ pünktliche	CIb=
für _ rechnung	a8O=
für _ restlaufzeit	A>VT
für _ und	@E;e
für _ unterlagen	N_N0
für _ zoll	Dc??
für ausreichende	WC@S
für ausreichende deckung	WC@S
für das	-@Za
für deckung	cKB=
für den	H[a9
für den auftraggeber	ICa?
für den zoll	Dc??
für die	CfL:
für die restlaufzeit	A>VT
für diese	T,a;
für diese rechnung	a9O7
für diesen	HdM7
für ihr	aD4R
für ihre	:j=M
für ihre ablage	CaB>
für ihre unterlagen	N_N0
für ihren	CF6f
für ihren auftrag	FI>a
für sie	[NI?
für sie ab	ABf7
für sie entstehen	cA=F
für sie ist	VH?Z
für zollzwecke	Ab?@
fürs	8g.U
g	O45j
g #	>C?d
g motta	YHR>
ga	@CdD
gaan	<G>f
gaan _ om	?GBc
gaat	l@7J
gaat _ #	bI=I
gaat _ de	c:BK
gaat _ door	FcB;
gaat _ het	bA:D
gaat _ naar	ZI;V
gaat _ niet	>EWY
gaat _ op	:AKa
gaat _ vanzelf	aLF=
gaat de	7D^W
gaat in	=JbQ
gaat naar	d;F@
gaat niet	FcB;
gaat niet door	FcB;
gaat op	dJ@B
gaat u	EG:e
gaat van	cE=@
gaat van de	cE=@
gaat via	h@><
gagnez	GKa=
gagnon	BDDa
gal	8BFk
ganz	9<SX
ganze	=C5m
gap	]7[:
gap :	YA_9
gap _ ¤	:Dk8
garage	P4Fe
garage _ #	=FW]
garage directement	RIX?
garage rechtstreek	aJ?G
garant	/DsB
garant :	1EpB
garanti	H>MZ
garantie :	T?EY
garantie : #	]NK;
garantie _ #	]NK;
garantie _ au	a2R7
garantie _ kosten	Ha?@
garantie _ peut	KJa:
garantie facturée	a2R7
garantie facturée au	a2R7
garantie ne	?<m5
garantie ne peut	KJa:
garantie non	CZU2
garantiebewij	T<9a
garantiefall	Z?Q8
garantiefall _ mit	Z?Q8
garantiefall abrechnung	Z?Q8
garantiefall abrechnung mit	Z?Q8
garantieleistung	>i87
garantía _ cargo	_Y=7
garantía _ se	=9k<
garantía a	b5E>
garantía a cargo	b5E>
garantía no	=9k<
garantía no se	=9k<
garantía sin	Bc>@
garantía sin cargo	Bc>@
garanzia	6SbG
garanzia _ carico	_<J<
garanzia _ di	KKAa
garanzia a	_<J<
garanzia a carico	_<J<
garden	>>Bo
garderie	:KIa
garderie du	F?>e
gardez	TWZ>
gare	C@Fa
gas	7L<e
gas _ #	9;>k
gas bill	@>@e
gas naturale	GCFa
gaslucht	EIBa
gaslucht ?	EIBa
gaslucht ? bel	EIBa
gaslucht _ bel	EIBa
gast	a:Y(
gastherme	6<?k
gasto _ cancelación	=:w"
gasto _ de	6Gi>
gasto _ devolución	+HQW
gasto _ envío	7?j9
gasto _ notaría	bDE:
gasto común	T:OL
gasto de	N7XQ
gasto de cancelación	@>s*
gasto de devolución	,JOX
gasto de envío	7?j9
gasto de notaría	bDE:
gasto por	c>N6
gasto por devolución	FAhD
gate	<;3m
gate code	EDCa
gave _ when	bMB?
gave us	fM@;
gave us when	bMB?
gaz	>=<j
gaz #	DE?b
gb	;@>l
gb _ #	>H@g
geachte	?<=i
geachte mevrouw	FCFa
geannuleerd	"~?"
geannuleerd _ #	2Yl<
geannuleerd er	8j7?
geb	6<<t
geb #	8@>p
geben	<<6p
geben _ bei	HK:e
geben _ diese	DBf?
geben sie	A@@f
geben sie bei	HK:e
geben sie diese	DBf?
geben wir	FE<e
geboekt	aj2.
gebracht	VS<Q
gebruik	;>[S
gebruiken	GBc>
gebucht	_Jb2
gebäudeversicherung	_II@
gebäudeversicherung ab	bIBB
gebühr	J@ZL
gebühr #	::d@
gebühr # ¤	B?l4
gebühr _ #	BB>b
gebühr _ ¤	B?l4
gebühr für	Z:c/
gebühr ist	B@UO
gebühr kv	C>?c
gebühr nach	@EHa
gebühr übernimmt	dD=<
gebühren	M5=d
gebührenbescheid	-OaF
gebührenbescheid #	>9/m
gebührenbescheid _ #	CP8a
gebührenbescheid _ aufgehoben	Cc=@
gebührenbescheid vom	CT9a
gebührenbescheid vom #	CT9a
gecorrigeerde	5;q,
gecorrigeerde _ te	EIc=
gecorrigeerde factuur	EFe<
gecorrigeerde factuur te	EIc=
gecrediteerd	"~Y"
gecrediteerd _ ¤	B@i7
gecrediteerd met	=fP5
gedeckt	^+h"
gedeclareerd	ag//
gedeclareerd _ uw	aHB<
gedeclareerd bij	aHB<
gedeclareerd bij uw	aHB<
gedeelte	C9k3
gedeelte _ uw	F;d>
gedeelte voor	F;d>
gedeelte voor uw	F;d>
gedeeltelijk	<;t+
gedeeltelijk gecrediteerd	<=i9
gedeeltelijke	=+t.
gedeeltelijke kwijtscheld	@/o3
gedekt	>@f9
gedekt door	>@f9
gedomicilieerd	|'7%
gedomicilieerd niet	j:56
gedrag	?DEb
geef	/;V^
geef _ machtig	EJaF
geef _ nieuwe	ADAa
geef uw	DG=b
geeft _ uitstel	HDa?
geeft geen	HDa?
geeft geen uitstel	HDa?
geehrte	ECBb
geehrter	DF@c
geehrter herr	DF@c
geel	?IId
geen	Qp::
geen _ bekend	AGcA
geen _ de	>:k3
geen _ in	4O;_
geen _ incasso	8IP[
geen _ meer	@E^K
geen _ om	68n4
geen _ u	6cZD
geen _ van	/9v-
geen achterstand	m4;7
geen automatische	8IP[
geen automatische incasso	8IP[
geen betaalverzoek	Ek2E
geen betal	3n=-
geen domiciliër	38w,
geen factuur	F{%0
geen geld	KD;b
geen incasso	5MjF
geen kosten	Nn9-
geen les	9:<h
geen machtig	=Fg>
geen machtig bekend	AGcA
geen premie	Dd<G
geen reken	Dt/0
geen reken u	7iIN
geen uitstel	HDa?
geen uitstel van	HDa?
gefactureerd	>k@5
gefahrene	DGEb
gefahrene _ :	DGEb
gefahrene kilometer	DGEb
gefahrene kilometer :	DGEb
gegeben	m@5:
gegen	d'@M
gegen den	A?ZO
gegen die	>CQV
gegenstandslo	3{98
gegenstandslo _ posten	DYT7
gegenstandslo der	DYT7
gegenstandslo der posten	DYT7
gegeven	1Vo0
gegrond	=gI(
gehaald	a@Q8
gehalt	c;S:
gehalt einbehalten	bLDF
gehaltsabrechnung	dAB=
geheel	nR;'
geheel _ met	aG=G
geheel _ u	g2GK
geheel betaald	uJ-:
geheel kwijtgescholden	g2GK
geheel kwijtgescholden u	g2GK
geheel verrekend	aG=G
geheel verrekend met	aG=G
geht	ZZ6N
geht _ an	UEU>
geht _ den	aBE;
geht _ geld	EH9c
geht _ haus	<jA6
geht _ immer	gKB8
geht an	^@M7
geht an den	aBE;
geht aufs	<jA6
geht aufs haus	<jA6
geht das	@BL[
geht das geld	EH9c
geht direkt	_K@F
geht direkt an	_K@F
geht es mit	GLc>
geht wie	gKB8
geht wie immer	gKB8
geht's	S?d8
geklappt	DKcB
gekozen	@KHa
gekündigt	:8Ge
geld	P)YQ
geld _ #	4AX]
geld _ van	cF@>
geld bitte bis	JNg:
geld nicht	EG:c
geld terug	8=q:
geldbuße	IE?b
geldeingang	p291
gelden	@E9g
geldig	<g2^
geldstrafe	X@NL
geldt	M4Cd
geldt _ vanaf	IMa?
geldt _ voor	_7R4
geldt pas	IMa?
geldt pas vanaf	IMa?
gelegenheid	EA?f
geleistete	7?_G
geleisteter	ABg:
geleisteter abschläge	FFb?
geleverd	;@Fg
geleverde	7H[N
geleverde _ blijven	7H[N
geliefert	?IJc
geliefert am	?IJc
gelieferte	JK2k
gelieferte _ bleibt	JK2k
gelieferte ware	JK2k
gelieferte ware bleibt	JK2k
gelieve	7WQR
gelieve _ bedrag	@GQX
gelieve dit	?a<R
gelieve te	HH<g
geltend	;aCT
gelukt	w16>
gelukt _ ¤	uC.)
gelöscht	Cf9I
gemaakt	Ed8E
gemachtigd	RHY:
gemachtigd _ schrijven	DNaI
gemachtigd dan	>OcJ
gemachtigd dan schrijven	>OcJ
gemakkelijk	=Me@
gemakkelijk _ automatische	@MaF
gemakkelijk via	@MaF
gemakkelijk via automatische	@MaF
gemeente	V+SP
gemeente _ de	dH<B
gemeente _ dit	gD<:
gemeente _ uw	VIc5
gemeente betaalt	kH4?
gemeente betaalt de	dH<B
gemeente neemt	^H@F
gemeentelijke	6NPa
gemeentelijke _ #	D>Bg
gemeentelijke belastingen	>Y8[
gemeentelijke belastingen #	GAEc
gemeentelijke heffingen	F>@d
gemeinde	Y8<]
gemeindeabgaben	?@Eg
gemeld	KH>b
gemiddeld	?H=d
gemiddeld #	?H=d
gemäs	B:h8
gemäß	V<2c
gemäß #	<<:j
gemäß # ustg	@>Ab
gemäß _ ustg	@>Ab
genannte _ zu	FIaB
genehmigt	g?;=
genera	KVa5
general	>A:i
generali	>>;g
generar	B@WM
genitori	Z.MQ
genitori _ il	?GaB
gennaio	[4/^
gennaio #	O>,_
gennaio _ #	7GJg
gennaio _ la	<GN^
gennaio _ n	cLG;
genoeg	eE:D
genoeg saldo	bE;H
genoegen	B?Ca
gent	@@=g
gentile	A89l
gentile cliente	DE6h
gentile signora	IAAa
genügt	DA8g
geom	@@Cc
gepast	9FZM
gepind	~-I#
gepind _ #	s38/
geplaatst	7ECk
geplatzt	R?^8
geplatzte	VLY?
geplatzte _ reichen	VLY?
geplatzte lastschrift	VLY?
geplatzte lastschrift reichen	VLY?
geraghty	ECFa
gerechtsdeurwaarder	>@<g
gerechtskosten	c7h(
gerencia	EBEa
gereserveerd	@>ZS
gerichtskosten	dF@<
gern	?Y3W
gern auch	F=>d
geroyeerd	BX^3
gesamt	A1?m
gesamt #	V>NM
gesamtbetrag	<3/u
geschat	05mC
geschatte	81TY
geschickt	YY<J
geschillen	GD>b
geschillencommissie	FC>b
geschlossen	>9Q[
geschrapt	0x?#
geschrapt de	><f<
geschuldet	=W]:
geschwisterrabatt	8=g<
geschäftsgebühr	7<Ag
geschäftsnummer	AAAa
geseponeerd	7v5,
gesetzliche	A@g>
gesetzliche _ :	DCd>
gesetzliche zuzahlung	A@g>
gesetzliche zuzahlung :	DCd>
gesetzt	@VBV
gesloten	0p*C
gesloten _ #	;7Cj
gesloten op	;5Ck
gesloten op #	<8Di
gesondert	7:U]
geste	6eV3
geste _ :	:h8A
geste commercial	6eV3
geste commercial :	:h8A
gestellt	2bV9
gestion	_7EO
gestion de	BC<b
gestione	@TKY
gestione pratica	@@f@
gestión	M5^F
gestión de	97h@
gestopt	=aV@
gestorneerd	"(z6
gestorneerd _ #	0,u,
gestorneerde	ZGQ>
gestorneerde _ bieden	ZGQ>
gestorneerde contributie	ZGQ>
gestorneerde contributie bieden	ZGQ>
gestrichen	5[KM
gestrichen die	B@bC
gestructureerde	>H[W
gestructureerde _ #	FIBg
gestructureerde mededel	>H[W
gestructureerde mededel #	FIBg
gesture	?_O8
gestuurd	aF4C
get	8?7p
getekend	aJ<E
getilgt	7?8j
gets	><5m
gets _ on	EJ>]
gett	@?J^
geven	<:Pa
gevraagd	Da>F
geweigerd	"9~+
geweigerd _ de	:Ll8
geweigerd _ uw	>KeC
geweigerd door	>Ki;
geweigerd door uw	>KeC
gewohnt	hHL/
gewohnt _ ihrem	^N?J
gewohnt ab	KJ[?
gewohnt von	iM>:
gewohnt von ihrem	^N?J
gewoon	b6d2
gewoon _ van	aJ>F
gewoon berekend	FDa?
gewoon door	aLR;
gewoon weer	fG8J
gewoon weer van	aJ>F
gewünscht	GIh5
gezahlt	N.ZQ
gezahlt #	aIT4
gezahlt # ¤	aIT4
gezahlt _ betrachten	KEb?
gezahlt _ ¤	I?f0
gezahlt haben betrachten	KEb?
gezahlt hat	HGa?
gezahlt ist	?GYN
gezahlt kann	LK;d
gezahlt zero	4AjA
gezahlt zero ¤	4AjA
gezahlte	4<bF
gezahlte _ :	?CNU
gezahlte abschläge	?CNU
gezahlte abschläge :	?CNU
gezahlter	>H[H
gezahlter abschläge	>H[H
geändert	F1aI
geïncasseerd	{-+=
geïncasseerd _ #	XLV?
geïncasseerd op	^MJ@
geïncasseerd op #	^MJ@
geïnd	x50.
geïnd _ #	j;@9
geïnd op	j;@9
geïnd op #	j;@9
gg	8DCe
gibt	CC?e
gift	fv""
gift _ cover	XIN@
gift _ ¤	@o14
gift card	YDQ:
gift card cover	XIN@
gift in	<dF?
gilt	/EcL
gilt _ #	?Ta>
gilt _ für	O9c@
gilt auch für	GCaB
gilt bis	BAdA
gilt bis #	BAdA
gilt der	<4ZX
gilt die	Fc4L
gilt erst	CJf9
gilt nur	E:j7
gimnasio	>:X[
ging	Za@>
ging _ an	Ja@B
ging _ door	Hb>D
ging irrtümlich	Ja@B
ging irrtümlich an	Ja@B
ging niet	Hb>D
ging niet door	Hb>D
giornata	HBb?
giorni	=>XX
giorni :	CN<c
giorni : #	DN?a
giorni _ #	CN?a
giorni _ fattura	EJaB
giorni al	HGc>
giorni dalla	>CST
giorni data	EJaB
giorni data fattura	EJaB
giorni di	aJ5T
giorni prima	KK=c
giorni può	OO?a
giorno	_?X@
giorno #	nGW-
giorno _ #	:Eg<
giorno utile	>IAc
giovedì	KG;b
gira	ZI<U
girado	cF?@
girado _ su	cF?@
girado a	cF?@
girado a su	cF?@
girar	V=[5
girar el	b?L:
giraremo	kI79
girará	b]=6
girl	?A<f
giro	P?<d
girocard	~3&"
girokonto	o=:7
girokonto belastet	aIJA
gita	TQ<V
gita _ ravenna	YT=L
gita a	YT=L
gita a ravenna	YT=L
giudice	>WVE
giudice _ pace	=WUF
giudice di	=WUF
giudice di pace	=WUF
giugno	a]G6
giugno #	^68I
giulia	[3PJ
giulia m	fLB:
giusta	;]U=
giustizia	W>OC
giustizia _ carico	X@T8
giustizia a	X@T8
giustizia a carico	X@T8
give	>AO^
given	5IH_
già	^:KF
già _ :	@DbF
già _ al	DDi7
già _ da	6Ik=
già _ dal	[FM=
già _ il	u:3,
già _ nel	?Ak8
già _ nella	bK=E
già _ questa	^DI4
già _ ¤	0=q@
già detratta	;EeF
già detratto	<KaJ
già incassata	aC3P
già pagata	UB>Q
già pagate	>FFa
già pagati	9M]S
già pagato	K4EX
già pagato non	GKb>
già pagato questa	OGX4
già provveduto al	DDi7
già scadute	KEbB
già versati	<BNW
già versati :	DGl1
già versato	88fG
già versato ¤	0=q@
glace :	ZKR=
glaser	aGD>
glasschaden	a>X7
glasschaden _ #	>EaA
gleichen	A@g6
gli	4RZO
gli _ non	.AiG
gli altri	9GhC
gli interessi	C?[O
gliene	FaD<
glycin	EDCb
gläubiger	D?g7
gläubiger _ de	D?g7
gmbh	.)Fs
gmbh _ #	?HGd
go	EGBa
go _ #	AKKc
go _ but	I;_H
go _ on	E=@h
go _ so	G_F?
go _ the	DI@d
go ahead	EbO5
go off	4FLm
go to	@HWV
gocardles	mK?3
godelieve	<ABe
goed	99^Q
goede	[_8C
goederen	<?r-
goes	v=)@
goes _ on	aHEC
goes _ the	AHLc
goes _ your	cJB@
goes off	jHA7
goes out	mG>6
goes to	:GAk
goes to the	AHKc
goff	@<Ae
going	AH=e
going to	BMCa
gold	CAFa
golf	B@Cd
gomme	69_[
good	8MaM
good _ the	DI6g
good remain	?@NW
good to	MJaB
goodwill	<s<'
goodwill gesture	BaR;
gooi	>q9,
gooi _ maar	Eg@4
gooi deze	Ci>2
gooi deze maar	GaD;
got	>N3g
gouv	ELaA
gouv fr	ELaA
government	R9TO
government _ ¤	aFV9
goä	EBEa
gr	RB@Z
graag	H)^Z
graag _ #	=H>h
graag _ betalen	g/Z0
graag gepast	9FZM
graag uiterlijk	BLFa
graag uiterlijk #	CLFa
graag zelf	?IcB
gracia	^-TC
gracia !	XE8W
gracia :	.Hq6
gracia : #	3Jl=
gracia _ #	3Jl=
gracia _ belmarez	YIQ>
gracia _ la	9L_O
gracia _ su	B5[L
gracia a	DD=d
gracia a su	DD=d
gracia fontanería	YIQ>
gracia fontanería belmarez	YIQ>
gracia por	:2UW
gracia por su	D8]I
graciela	B;Bc
gracieuse	@Y[/
gracieuse accordée	Df;?
gracieuse totale	L^>C
grade	;B>j
grade #	=C@i
grado	2:Nj
gradska	DBDa
gradska plinara	DBDa
grand	CG@a
grant	,eLH
grant :	>j>7
grappa	BIHa
grati	*p?8
gratuit	=LNa
gratuita	9Ya0
gratuite	Ba<G
gratuitement	D=_H
gratuito	GC:c
gravat	DGHa
grave	?E<d
gravel	?EC_
grazie	Q3SL
grazie !	TF1a
grazie :	2Hm:
grazie : #	2Hm:
grazie _ #	2Hm:
grazie _ averci	BI=a
grazie di	_I:U
grazie e	;F0m
grazie per	<6r2
grazie per averci	BI=a
great	<>?h
green	J>=h
green _ garden	GFHa
green thumb	GFHa
green thumb garden	GFHa
green waste	CGFa
greift	=AaH
greta	BBGb
griffierecht	X=e2
groene	=F@b
groep	;C>g
groet	86?j
groetj	Q9I]
groetj els	[GU;
groot	?=<h
gros	@F<e
ground	L?Aa
ground _ for	WLW7
ground rent for	WLW7
group	@9?h
groupe	ADDc
grund	<:n5
grundabgabenbescheid	>BFf
grundabgabenbescheid #	>BFf
grundbuchkosten	]>a6
grundprei	.4dK
grundprei _ #	88g>
grundsteuer	F3aO
grundsteuer b	@AAh
grundsteuerbescheid	<Z9N
gruß	:9;k
grâce	CJa>
grâce à	CKb<
grün	A?Bd
grüsse	CBDa
grüße	>;Ah
grüßen	@E@a
gs	EeI7
gs #	EeI7
gsm	AHGd
gsm #	AHJb
gsm # #	BIKa
gsm _ #	BIKa
gst	D62q
gst #	EFEe
guadual	AC@a
guarante	BA@e
guarantee	7X_9
guard	A=>h
guardada	T7Z+
guarde	VH_=
guarde el	EJd=
guardería	W=Y5
guardería abonada	g?<>
guasto	:9^a
guest	^4U7
guest _ settle	0GgB
guest to	0GgB
guest to settle	0GgB
guichet	;BaF
gunsten	:k-J
gunsten :	:k-J
gut	>>6m
gute	EB@a
gutgeschrieben	%vZ%
gutgeschrieben :	6aL3
gutgeschrieben : #	6aL3
gutgeschrieben _ #	6aL3
guthaben	n-Q"
guthaben _ #	U:V8
guthaben _ dem	:JeH
guthaben _ der	e>A=
guthaben _ nicht	EFh<
guthaben _ wir	>Fh;
guthaben aus	l797
guthaben aus dem	:JeH
guthaben aus der	dE;K
guthaben in	aCL>
guthaben in der	aCL>
guthaben verrechnet	Z@OJ
guthaben von	L<a<
guthaben von #	L<a<
gutschein	]?[0
gutschein :	RKU;
gutschein : #	RKU;
gutschein _ #	WA]4
gutschein _ verrechnet	^IK@
gutschein nr	ZC[;
gutschein nr #	ZC[;
gutschrift	=oF&
gutschrift #	FJaC
gutschrift # ¤	FJaC
gutschrift _ #	@VU5
gutschrift _ den	@bDC
gutschrift _ rechnung	He:A
gutschrift _ ¤	FJaC
gutschrift gs	K>cG
gutschrift gs #	K>cG
gutschrift neukundenbonu	F5m@
gutschrift über	=i::
gutschrift über #	Hc=?
gutschrift über den	@bDC
gutschriften	03w3
gutschriften _ ¤	?5iH
gutschriften zero	?5iH
gutschriften zero ¤	?5iH
guy	BF@b
gym	=A=k
gänze	U^:?
général	R80a
générale	<99m
gültig	>d>O
gültige	;?d5
gültiger	GaEB
h	E;Bn
h #	6DPl
h # au	AOc:
h _ #	?C:m
h _ au	AOc:
h avant	J=m5
ha	AHdJ
ha #	;>=k
ha _ #	5;o4
ha _ a	SJ@Z
ha _ al	CFbI
ha _ che	JKaE
ha _ cobrar	CKaI
ha _ con	gG;;
ha _ de	O<;a
ha _ domiciliazione	?Lf<
ha _ el	9ab9
ha _ in	BNfB
ha _ indietro	DLd<
ha _ l'addebito	GDa>
ha _ la	<T_A
ha _ lo	?>RY
ha _ nada	@SVA
ha _ pagato	N=UL
ha _ rechazada	DBc;
ha _ su	ZBU;
ha _ todo	WJP@
ha attivato	0IoC
ha attivato l'addebito	=KbG
ha attivato la	8MkF
ha caducado	FKdA
ha caducado y	HKaA
ha cobrado	^QI@
ha cobrado nada	@SVA
ha condonado	7jB4
ha condonado el	<i89
ha cubierto	WJP@
ha cubierto todo	WJP@
ha dado	@Fk3
ha dado de	HJb?
ha dato	=E^I
ha devuelto	.>ZY
ha devuelto el	2CeL
ha già	R:IT
ha già pagato	N=UL
ha l'addebito	@Lg7
ha l'addebito in	BNg@
ha la	?Lf<
ha la domiciliazione	?Lf<
ha pagado la	bIB=
ha pagato	UGZ6
ha podido	CGaD
ha podido cobrar	CKaI
ha potuto	A<h<
ha respinto	ZDQ?
ha rimandato	DLd<
ha rimandato indietro	DLd<
ha scelto	8HYW
ha sido	7d>Z
ha sido rechazada	DBc;
ha valore	>DaF
haag	@=Ag
haar	Z<4b
hab	:_;O
hab mich	BfA6
haben	VOU>
haben _ #	4DEc
haben _ ausgebucht	>dB<
haben _ bei	eD;=
haben _ die	JKk6
haben _ gestrichen	D>P[
haben _ ihnen	?aI9
haben _ ihrer	aDBD
haben _ kein	U@<[
haben _ mit	d?;C
haben _ nicht	aI?R
haben _ rechnung	j<5=
haben _ sie	U8Ha
haben _ verbrauch	SBT=
haben _ von	P9[9
haben _ wir	FGc9
haben betrachten	B8Oa
haben betrachten sie	B8Oa
haben buchen	?NeB
haben buchen wir	?NeB
haben danken	>HdA
haben danken wir	>HdA
haben das	G^P;
haben den	QXM6
haben den verbrauch	SBT=
haben die	aNM9
haben im	hH@6
haben sie	P4OU
haben sie #	8FK^
haben sie bei	eD;=
haben sie nicht	eI9S
haben uns	XH?W
haben wir	S]V.
haben wir ausgebucht	>dB<
haben wir gestrichen	D>P[
haben wir ihnen	?aI9
haben wir ihrer	aDBD
haben wir mit	c?<D
haben wir von	P9[9
haben zu	BGAb
haber	cH;E
habitación	<@:h
habitation	BC?a
habitual	dCI8
hace	r?78
hace _ del	cKA<
hace _ que	hF;7
hace cargo	fI@7
hace cargo del	cKA<
hace el	dG<B
hace falta	hF;7
hace falta que	hF;7
hacer	S;MU
hacer _ ;	?McD
hacer nada	T<RP
hacer nada ;	?McD
hacerlo	BF9h
had	AN9i
had u	GaAN
had your payment	ZGQ?
hafen	A:Be
haftpflicht	[C9U
haftpflicht _ unfallgegner	cI>?
haftpflicht des	cI>?
haftpflicht des unfallgegner	cI>?
haftpflichtversicherung	DE@d
haga	WZN:
haga _ ingreso	8IN]
haga _ omiso	=]JH
haga _ transferencia	TDZ@
haga caso	=]JH
haga caso omiso	=]JH
haga transferencia	g?E5
haga una	HEbA
haga una transferencia	HEbA
hai	S?[A
haie	CC=f
hairdresser	=A@d
halbjahr	R;LY
halbprivat	=?aN
halen	qF3;
halen _ ¤	cM:D
halen we	gJ>:
half	J>K_
half _ #	ZK@M
half _ has	]IT5
half _ is	BJd<
half _ ¤	DJAb
half term	QF@[
half year	ZBS?
half year has	WLW7
half yearly	=H<j
halfjaar	GD>a
hall	<Q3e
hallo	@?Ma
halten	<JaK
hammer	>><k
han	eA7V
hand	+A>s
hand to	CKFd
handen	@;g9
handl	>=9i
handset	>a;L
handteken	6;gA
handwerkskammer	AA?b
hanno	RC[8
happen	WA@Q
happy	C?Da
harbour	:<:l
hard	S><a
hardship	:d5C
hargreave	EDFa
harmonie	dA:I
harnwick	GEEa
hartelijk	EIKa
hartelijk _ !	9JAe
hartelijk dank	EIKa
hartelijk dank !	9JAe
hará	[KL?
has _ accept	Da@N
has _ added	]GJ<
has _ and	=>SW
has _ approv	<>?i
has _ be	6ETZ
has _ been	82bS
has _ cancell	<fR8
has _ charg	hL:>
has _ credit	;[]9
has _ deduct	LI_=
has _ in	BJIa
has _ invoic	bGA=
has _ its	3HaP
has _ paid	Q:QP
has _ receiv	M;WR
has _ releas	DKe<
has _ replac	CU]=
has _ set	aDCJ
has _ settl	kB:8
has _ supersed	Ca@F
has _ taken	SRZ2
has _ the	QBh.
has _ this	q>>/
has _ to	K=RY
has _ up	eG=<
has _ withdrawn	Be=D
has _ your	=bDD
has already	d>EE
has been accept	Da@N
has been added	]GJ<
has been approv	<>?i
has been cancell	<fR8
has been charg	hL:>
has been credit	;aZ>
has been deduct	LI_=
has been invoic	bGA=
has been paid	R:RN
has been receiv	M;WR
has been replac	CU]=
has been set	aDCJ
has been settl	dB@B
has been supersed	Ca@F
has been taken	SRZ2
has been withdrawn	Be=D
has clear	dDE3
has ended	FMj6
has expir	=Gn5
has expir and	KGaB
has finish	?JUU
has not	&4iP
has not been	&5dT
has paid its	5JWT
has paid the	hM9A
has paid this	bI@I
has to	5EO_
has to be	6ETZ
has waiv	2n:4
has waiv your	>e><
hasn't	2?Kf
hasn't _ up	HF>b
hast	aER:
hasta	68<v
hasta #	?GYP
hasta _ #	AB@k
hasta el	2>4z
hasta el #	8AAq
hat _ aufschiebende	<=YP
hat _ den	aa</
hat _ die	>IQZ
hat _ geklappt	DKcB
hat _ ihre	IJj6
hat _ lastschrift	GMc=
hat _ wir	>FLX
hat die	[Ca&
hat die lastschrift	GMc=
hat ihnen	=[AR
hat ihre	[CQ3
hat keine	<=YP
hat keine aufschiebende	<=YP
hat nicht	@]T@
hat nicht geklappt	DKcB
hat sich	5^OP
hat sich ihre	JJi7
hat uns	aC=M
hat unsere	]>U4
hatch	=EAe
hatchback	BFCc
határidő	EGIa
hauptforderung	<+q:
haus	Ie7<
haus !	DcE?
haushalt	;:@m
hausratversicherung	@<7j
hausverwaltung	Q0TQ
hausverwaltung sie	fE<=
have _ #	0?Te
have _ account	KMe8
have _ bill	9OfK
have _ by	BH@h
have _ card	aJ7T
have _ debit	aJR<
have _ direct	3FYW
have _ file	aHT;
have _ not	HVU?
have _ off	Vd>1
have _ pay	>dK?
have _ payment	FG>b
have _ receiv	MM=c
have _ the	<dP9
have _ their	4KaT
have _ this	a[8@
have _ to	^O6T
have _ us	@N]K
have _ waiv	OV=P
have _ your	bRFA
have a	9CZT
have a direct	;MaL
have already	:HSR
have already paid	>JXN
have been	aa=6
have been waiv	PaC8
have bill	aD?D
have bill your	aD?D
have cancell	;^LK
have come	aJG?
have credit	DaDD
have credit this	DaDD
have decid	DT[<
have decid not	HVU?
have had	ZGV8
have had your	ZGR=
have it	FJ@i
have it by	JLCb
have left	BJf:
have left the	GJc<
have no	HC9d
have not receiv	MM=c
have noth	aP;E
have noth to	bQ<@
have on	aHT;
have on file	aHT;
have paid	V/LU
have paid their	4KaT
have paid this	Z5N@
have receiv	^B9X
have receiv your	_B9W
have refund	cDAF
have refund this	cDAF
have the	=@Ka
have this	G@?c
have to	F[<Z
have to pay	>dK?
have waiv	@g9<
have written	Bd@@
have written off	CeA:
have you	FKaC
have your account	KMe8
have your card	bK=K
have ¤	:CWY
have ¤ #	:CWY
haven	>?>g
haven't	:BDf
haven't _ up	?G?c
having	6DWc
hay	>PF]
hay _ pagarla	GM[?
hay _ que	Ua?@
hay que	=JYM
hay que pagarla	GM[?
haya	@C?f
hb	@AFe
hb #	ABGd
hd	DFGa
he	:D:m
he's	AFEc
head	<?;i
health	a0AP
health _ has	SMV?
health _ member	WLU:
health club	WLU:
health club member	WLU:
health fund	@F[L
health plan has	SMV?
hear	?E?i
hear from	CNHa
heat	=6<j
heathrow	<KFc
heb	:=@h
hebben _ betal	[FT+
hebben _ geschrapt	:^S4
hebben de	8ZKX
hebben uw	[FT+
hebben uw betal	[FT+
hebben we	35ZY
hebben we geschrapt	><f<
hebben wij	Dc5Z
heben	Tb9B
heben wir	Tb9B
hebt	<An>
hebt _ geen	HI_@
hebt _ zahlungspflicht	LHa@
hebt betaald	7Bo.
hebt die	EDaG
hebt die zahlungspflicht	LHa@
hecho	-3Rf
hecho :	AJEb
hecho despué	INe9
hecho en	;Gl=
hedge	D?@g
hedge _ and	FAEc
hedge cut	F@Ec
hedge cut and	FAEc
heeft	W=XD
heeft _ al	l><1
heeft _ boete	Ja7Y
heeft _ de	@5aF
heeft _ deel	:OfG
heeft _ een	IJBa
heeft _ ons	<M_U
heeft _ openstaande	W<]-
heeft _ tego	i>8B
heeft de	NaW5
heeft de boete	Ja7Y
heeft deze	cDBA
heeft dit	aM=G
heeft een	a>V2
heeft een deel	@OaJ
heeft een tego	i>8B
heeft geen	d>0Y
heeft het	cJ=H
heeft ons	^?8[
heeft onze	P:a4
heeft op	B9^H
heeft u	O=aF
heeft u al	b@H;
heeft u ons	>OcJ
heeft zijn	:;n6
heel jaar	[KZ=
heer	7:6r
heffingen	F>@d
heimkosten	U;g0
heizkosten	;<9k
heizöl	?@Ec
helaa	I;]M
held	R.dE
held _ admission	aHS;
held _ zero	6>l7
held in	lG?5
held on	^L?H
held once	GIaD
held since	aHS;
held since admission	aHS;
held ¤	6>l7
held ¤ zero	6>l7
hele _ is	48jB
hele bedrag	cP:E
hele bedrag is	@Cc?
helemaal	]:U/
helemaal bij	]:Q7
helft	%1eU
helft tussen	DIaB
hello	@9<j
help	7B<l
hem	7a[>
hem zelf	ALaF
hemo	bj.<
hemo _ #	rJ0?
hemo _ cargar	AIcG
hemo _ el	TX@P
hemo _ esta	2l<8
hemo _ la	Ve67
hemo _ su	^?KG
hemo cargado	eIF9
hemo cobrado	pI/G
hemo condonado	Ae?<
hemo enviado	XI=Z
hemo podido	=Ei@
hemo podido cargar	AIcG
hemo recibido	a:BQ
hemo recibido su	^?KG
hen	;<XP
henk	UM=Z
her	AX<a
her _ for	9cBC
her _ on	@ILd
here	+BTc
here's	Q<PX
here's the	J@VS
herinner	3.P]
herinner _ #	GJ8g
herinner _ niet	LFaI
herinner als	LFaI
herinner als niet	LFaI
herr	9;8t
herrn	=5=n
herroep	6h>;
herroep verwerkt	6h>;
hersteller	gB3L
het _ #	;BCe
het _ ?	DKn1
het _ betaald	PJU9
het _ betaalt	YAZ,
het _ bij	RDa=
het _ blijft	=BYT
het _ dan	CH9f
het _ dat	_DS=
het _ de	=GUY
het _ eerst	ALe9
het _ heeft	?aFA
het _ het	?KbF
het _ kan	69o7
het _ komt	DIaB
het _ krijgt	S:aH
het _ mijn	HKb=
het _ niet	@*bU
het _ om	9GV]
het _ ons	aM>W
het _ op	K<Fa
het _ over	9F]V
het _ papier	@_=I
het _ rechtstreek	bHB?
het _ risico	>Mf>
het _ rond	=NcI
het _ scheldt	Bf<9
het _ seizoen	<FTV
het _ staat	?GXQ
het _ uw	@=aR
het _ van	_X8J
het _ veel	EIe8
het _ via	bFA@
het _ vóór	?KaE
het _ wordt	aI:Q
het _ zit	bI?E
het _ ¤	[MV=
het abonnement	<H]V
het bedrag in	^L=R
het bedrag is	]>KG
het bedrag rond	=NcI
het bedrag wordt	cJGE
het beroep	E@YO
het bestuur	6IbI
het bestuur scheldt	Bf<9
het betaalbewij	?Kf=
het betalingskenmerk	=BJ]
het boeken	aBM4
het briefje	L^>O
het cak	=aV<
het cjib	E<k4
het collegegeld	TF_2
het collegegeld wordt	aM?I
het eerst	fG>9
het eigen	>Mf>
het eigen risico	>Mf>
het factuurbedrag	YAQ>
het factuurbedrag is	aL>K
het factuurnummer	9A9j
het gaat	RC@[
het geld	BIdC
het hele bedrag	[R>J
het huis	1r:.
het in	;IQX
het in mijn	HKb=
het leerlingenvervoer	SLa:
het lesgeld	]@W/
het lidmaatschap	AEcB
het loon	b;K;
het niet	?>aJ
het nieuwe	c<GH
het nieuwe bedrag	bGH:
het nieuwe seizoen	<FTV
het ocmw	n4J2
het ocmw komt	DIaB
het ophalen	OF[8
het ophalen van	aIM:
het oud	@_=I
het oud papier	@_=I
het oude	8I[O
het reisbureau	dCA9
het restant	GMh;
het restbedrag	;bT5
het saldo	;@V]
het te	EIe8
het te veel	EIe8
het tego	i>:7
het verbruik	e@A5
het verbruik niet	MCZ8
het volgende	AGCa
het werk	F<k3
het zelf	9JaI
het zelf over	?LdA
het ziekenfond	]CJ@
het ziekenfond betaalt	dL;E
het ziekenhui	K?^C
het ziekenhui betaald	;NfA
hetzelfde	B>h6
heuer	9^9W
heur	4aHJ
heur _ l'avance	JFa>
heur à	JFa>
heur à l'avance	JFa>
hey	B@;j
hi	C89q
hi sue	ZLV<
hi tom	SM[>
hi tom your	SNa<
hicap	YAa9
hier _ mehr	DJ^=
hier nicht	DJ^=
hier nicht mehr	DJ^=
hierbij	<CRa
hiermit	:VaA
hiermit _ und	A6k@
hiermit zurück	Eb=B
hierover	BGFa
high	:@N_
hij	D]:R
hilfe	b;;F
hilft	@;Ad
hill	=>>h
him	:@9l
hin	EB>a
hinfällig	1|23
hinfällig bitte	;k7<
hinterlegt	NBo*
hinterlegten	f>C<
hinterlegten _ verrechnet	bG9C
hinweise	B>;i
hire	I>5n
hire _ #	BFEb
hire _ ¤	:G9m
hire charge	:G8n
hire charge ¤	:G9m
hire ¤	IJFa
hire ¤ #	IJFa
his	6:Lb
hiver	<BEa
hizo	Ia=L
hm	B??h
hm revenue	EAAc
hnos	AACb
ho	Ab)a
ho _ le	Eg>6
ho sbagliato	FaD<
hoa	ABCa
hochachtungsvoll	@<Af
hoeft	f]:3
hoeft _ aanslag	=h9L
hoeft _ meer	He>A
hoeft _ niet	^R9I
hoeft _ over	iB@;
hoeft _ te	fN66
hoeft deze	Zb0=
hoeft deze aanslag	=h9L
hoeft dus	X?XB
hoeft niet	kX11
hoeft niet meer	He>A
hoeft niet over	iB@;
hoeft niet te	eN66
hoeft u niet	]UG2
hoekstra	;:=m
hof	?;<f
hogar	M<QW
hogar #	AFAc
hoi	L;Bd
hoja	=;?p
hoja #	BJKa
hoja # de	BJKa
hoja _ de	BJKa
hola	H>La
hola carmen	YMT<
hola carmen :	YMT<
hold	:1cT
hold _ card	MFj4
hold a card	NKd=
hold for	aMU=
hold no	89YS
hold your	DKGa
holder	;=Cg
holen	jI;E
holen _ uns	dKB<
holen wir	mJ@1
holen wir uns	dKB<
holiday	:BIc
holiday :	MPa@
holli	Z?=Q
hollinshaw	CCDb
hollow	BABf
home	K0<m
home #	8ECk
home insurance	AF<f
home on	@KKa
homeowner	9=@k
homeowner association	FEDa
hon	>:>i
hond	;>Ak
hondenbelast	>:^W
honor	E_C@
honorair	a@4Q
honorar	cT6?
honorario	J;8f
honorario de	@DEb
honorarium	X>RK
honorarnote	0Op(
honoré	ICb=
hoofdsom	A<_L
hoofdsom _ staan	HBb;
hoofdsom blijft	HBb;
hoofdsom blijft staan	HBb;
hoogachtend	@=Af
hoor	ZC>W
hora	B5_S
hora :	=IcH
hora : #	=IcH
hora _ #	9E[S
hora _ el	GNa?
hors	"0vH
hors _ :	>G[J
hors _ automatique	6Lm5
hors délai	I;f=
hors forfait	=ECc
hors prélèvement	2Gs.
hors prélèvement automatique	6Lm5
hospice	@DIa
hospital	TN3[
hospitalisation	>HaF
host	??=h
hostel	DBFc
hot	GCIa
hotel	;:@n
houd	<=j3
houden	VHa:
houden _ de	FHc=
houdt	TF?Y
hour	8WHY
hour : ¤	OHaA
hour _ are	FMaA
hour _ charg	IIa@
hour notice charg	IIa@
hous	Q<<_
house	,_'U
household	T?:[
how	Z^.H
how _ pay	G>=d
how _ read	BdA<
how to	4a7U
how to pay	9><i
how to read	BdA<
how your	?_?T
hr	=@Q^
hrb	ACAc
hrb #	ACAc
hrs	H4ZV
hst	<<Ce
hst #	FEFd
ht	@0Aj
hu	9FCf
hu _ #	;HDe
huber	N:=b
hubiera	E^N?
hugo	Y;7a
huis	*k*G
huisdierplan	]HP:
huitaine	<Ef@
hun	=@ZP
hundesteuer	B5Rb
hut	<HBg
huur :	YH>N
huur _ #	REY=
huur _ ontvangen	aGJ9
huur _ op	HL=a
huur april	8Ei9
huur mei	gDB5
huur van	aE8V
huurdersnummer	ANAb
huurverhog	>J<c
huésp	DAe9
hw	GA?b
hw #	GA?b
hydro	@=Bf
hygienist	YJQ>
hygienist _ #	ZJQ<
hygienist visit	YJQ>
hygienist visit #	ZJQ<
hypothécaire	bFL0
hälfte	3FjA
hälfte der	;If>
hè	j@;<
höchsten	AI?d
höhe	YUK>
höhe gutgeschrieben	:dCC
i	G>Ra
i # euro	6aHQ
i _ #	?LJa
i _ :	UGV?
i _ ?	HIa@
i _ con	5JlC
i _ delle	ILg6
i _ di	8Fv-
i _ euro	6aHQ
i _ non	X]=>
i _ pagamenti	aDP5
i _ the	8XPU
i _ this	>ETY
i _ vanno	EL@b
i _ verranno	ZJ=X
i _ you	_B?G
i consumi	VGV9
i d	g@U2
i diritti	ZG^9
i e	HL:b
i e #	GM:j
i know	IGCa
i pedaggi	aIN<
i suoi	aDP5
i suoi pagamenti	aDP5
i termini	>;ZQ
i v	CEDa
i'd	@PNV
i'd _ the	FT[=
i'd put	FT[=
i'd put the	FT[=
i'm	9=:m
i've	UT?R
i've _ you	GaW5
i've put	gEC7
iban	N4p:
iban :	9Ew)
iban _ #	WC2R
iban de	>LKd
iban de #	>LKd
iban errato	HHa:
iban it	aF6E
iban it #	aF6E
ibi se	eK<?
ich	?^4]
ich _ die	EKbA
ich _ mich	BfA6
ich _ um	MMCa
ich ermächtige	EKbA
ich ermächtige die	EKbA
ich hab	=a;L
ich hab mich	BfA6
ich mir	bEF>
ich nicht	Fa?L
id	l,&F
id #	:JNg
id # #	:JNg
id _ #	aH3P
ideal	j>f"
ideal _ #	qK:/
ideal _ afgebroken	=Ec?
ideal _ betalen	JK9e
ideal betaald	gN6E
ideal betal	8Di:
ideal betal afgebroken	=Ec?
ideal te	JK9e
ideal te betalen	JK9e
idraulica	N;Ja
ie	eH:A
ie #	eH:A
ie # zzz	^K>G
ie _ zzz	^K>G
iets	O=9a
if	8ETc
if _ #	KM>c
if _ already	>Lm6
if _ are	GJAa
if _ by	EKBd
if _ had	NNa@
if _ have	@E[L
if _ is	EGEc
if _ isn't	ELCb
if _ paid	FK2n
if _ pay	0J_N
if _ rather	IMa@
if a	LK?_
if it	AIHb
if paid	@HOX
if this	:DT[
if this is	IIEa
if you	<DaO
if you already	@NdD
if you are	HLBa
if you had	NNa@
if you pay	0J_N
if you'd	EIaD
if you'd rather	IMa@
if you're	BIEa
if you've already	IMe9
if your	7JfF
ignore	@^MH
ignore _ bill	?k:0
ignore _ invoice	Ic9E
ignore _ one	HcD>
ignore if	DL9g
ignore the	^HS6
ignore this	5cJF
ignore this bill	?k:0
ignore this invoice	Ic9E
ignore this one	HcD>
igual	[1^>
ihn	R?@[
ihnen	6gKJ
ihnen _ #	>:YS
ihnen _ betrag	D>hF
ihnen _ die	G6aT
ihnen _ uns	9@k;
ihnen alle	LIh8
ihnen den	CXZ7
ihnen die	FCk7
ihnen eine	NN@a
ihnen erlassen	=eB7
ihnen in	P^=B
ihnen irrtümlich	Ib=G
ihnen keine	HaD>
ihnen keine kosten	HaD>
ihnen liegt	;HYX
ihnen nach	HCh8
ihnen nicht	E@TZ
ihnen zu	aGQ9
ihr	^>KM
ihr _ :	1@aN
ihr _ auf	KGb=
ihr _ aus	O:d6
ihr _ deckt	aBM1
ihr _ führt	_J@G
ihr _ hat	T?UK
ihr _ im	MF8^
ihr _ ist	YYS)
ihr _ läuft	FFe9
ihr _ nicht	VB8Y
ihr _ weist	:b=Z
ihr _ wird	b:c.
ihr _ wurde	?7Gb
ihr _ zum	iA:7
ihr abo	>GAc
ihr abschlag	aNH@
ihr anteil	Q>=_
ihr anteil :	=EKZ
ihr antrag	KGb=
ihr antrag auf	KGb=
ihr arbeitgeber	j=J,
ihr arbeitgeber führt	_J@G
ihr austritt	<_X4
ihr beitrag	XC?[
ihr bisherig	5=kA
ihr dauerauftrag	cAP5
ihr dauerauftrag läuft	FFe9
ihr eigenanteil	3BYa
ihr eigenanteil beträgt	;Jh9
ihr guthaben	c9N-
ihr guthaben von	[FK=
ihr kartenkonto	9aS>
ihr konto	a4]6
ihr konto ist	X:[.
ihr konto wird	eME:
ihr kundenkonto	]?V:
ihr kundenkonto ist	^@Y4
ihr neuer	>K:g
ihr verbrauch	9B:g
ihr widerruf	H[O=
ihre _ #	@C=g
ihre _ :	:=Pa
ihre _ am	aH8S
ihre _ aufbewahren	F?aD
ihre _ bereit	[CQ3
ihre _ bezahlt	aEBJ
ihre _ bis	?N=g
ihre _ die	YH9Z
ihre _ erstattet	DAj>
ihre _ haben	B3i=
ihre _ ist	]Fa0
ihre _ keine	>o/<
ihre _ sie	fE<=
ihre _ und	_O@M
ihre _ vom	Z3b5
ihre _ von	;7aI
ihre _ zu	bL=E
ihre _ zur	;Kf@
ihre _ übernimmt	WMY<
ihre ablage	CaB>
ihre abschläge	a;CI
ihre abschläge haben	SBT=
ihre anschluss	H?c>
ihre anzahlung	:<q-
ihre bank hat	GMc=
ihre hausverwaltung	fE<=
ihre hausverwaltung sie	fE<=
ihre karte	SNZ@
ihre konto	jG=7
ihre konto am	aLAA
ihre kosten	CC=e
ihre krankenkasse	X7RJ
ihre krankenkasse bezahlt	aEBJ
ihre krankenkasse erstattet	FAh?
ihre krankenkasse zahlt	aNAE
ihre kreditkarte	aFQ8
ihre kündigung	<]QI
ihre kündigung haben	>CYO
ihre letzte	<KP^
ihre miete	eM=?
ihre neue	@BXM
ihre unterlagen	N_N0
ihre unterlagen aufbewahren	F?aD
ihre versicherung	W9>]
ihre vorauszahlungen	?FWT
ihre zahlung	U5MR
ihre zahlung vom	a:U6
ihre zahlung zu	bL=E
ihre zahlung zur	;Kf@
ihrem	_@Q@
ihrem _ abbuchen	BLe=
ihrem _ abgebucht	cHE=
ihrem _ at	iKG8
ihrem _ bank	DMaE
ihrem _ bei	gNB@
ihrem _ belastet	bGE?
ihrem _ de	dKM1
ihrem _ per	aJDC
ihrem ausscheiden	=DeA
ihrem e	DMaE
ihrem e bank	DMaE
ihrem girokonto	iH?<
ihrem girokonto belastet	aIJA
ihrem guthaben	h@=G
ihrem gutschein	^IK@
ihrem konto abbuchen	BLe=
ihrem konto abgebucht	cHE=
ihrem konto at	iKG8
ihrem konto bei	gNB@
ihrem konto de	aLM4
ihrem postkonto	cJAD
ihren _ !	CF6f
ihren _ :	;kE,
ihren _ an	8@]J
ihren auftrag	FI>a
ihren auftrag !	FI>a
ihren dauerauftrag	d;I=
ihren lasten	<9^J
ihren vertrag	OMa?
ihren wunsch	EDb?
ihrer	]MQ8
ihrer _ ab	gFK/
ihrer _ abgerechnet	UCX?
ihrer _ abgezogen	bG=G
ihrer _ ist	5bNA
ihrer _ nicht	;>j:
ihrer _ verrechnet	TGS?
ihrer _ vom	c<I:
ihrer _ von	[b5E
ihrer _ wird	:@fC
ihrer _ zurückgewiesen	:LfI
ihrer bank	J@XP
ihrer bank nicht	=Ee?
ihrer bank zurückgewiesen	:LfI
ihrer beitragsrückerstattung	TGS?
ihrer beitragsrückerstattung verrechnet	TGS?
ihrer gebäudeversicherung	bIBB
ihrer gebäudeversicherung ab	bIBB
ihrer information	Pc<>
ihrer karte	6Dl7
ihrer kasse	g@>:
ihrer kaution	l@4:
ihrer krankenkasse	SBe0
ihrer krankenkasse abgerechnet	PD[@
ihrer krankenkasse ein	IKc;
ihrer kreditkarte	hD;=
ihrer versicherung	ILaA
ihrer zahlung	W8U.
ihrer zahlung vom	UBS?
ii	R6>W
iii	T:9V
ik	+cB]
ik _ de	FM@_
ik _ het	[a=?
ik had	GaD;
ik niet	De<;
ik nog	@9bB
il # #	JaIJ
il # %	6BJb
il # agosto	_FJ=
il # del	aIT6
il # dicembre	@UDZ
il # febbraio	[=,a
il # gennaio	F=<j
il # giugno	hBE<
il # luglio	>IYU
il # maggio	k0I:
il # marzo	l<B;
il # ottobre	<DaJ
il :	08h=
il : #	08j;
il _ #	N]W?
il _ %	6BJb
il _ :	fB2J
il _ addebito	YHU;
il _ agosto	_FJ=
il _ al	??aJ
il _ alla	aCDJ
il _ appartient	JIb@
il _ archivio	AaO?
il _ assegno	UDU<
il _ cauzionale	AEeC
il _ con	CFm.
il _ conto	U>TG
il _ copre	?Jd;
il _ credito	]5W5
il _ debito	=E>e
il _ del	S7aF
il _ della	Y2@_
il _ di	a?X>
il _ dicembre	@UDZ
il _ documento	cF<<
il _ e	DG?b
il _ entro	LM6i
il _ era	H@a?
il _ febbraio	[=,a
il _ gennaio	F=<j
il _ giugno	hBE<
il _ gli	?IaB
il _ il	aK;N
il _ in	M<ZI
il _ la	:DbK
il _ le	=l39
il _ luglio	>IYU
il _ maggio	k0I:
il _ manque	>C7g
il _ marzo	l<B;
il _ nella	D??b
il _ ordine	U]?F
il _ ottobre	<DaJ
il _ paga	<IcH
il _ per	;Z@b
il _ premio	JJc@
il _ regalo	]BL9
il _ resta	E8Ha
il _ reste	OFf1
il _ rinuncia	:i:6
il _ si	4COc
il _ sollecito	CGcA
il _ tv	WHU5
il _ va	/:cP
il _ verde	FEd:
il _ versamento	KIY>
il _ viene	EHf5
il _ ¤	bL<R
il bollettino	^;BX
il bollettino allegato	^C>X
il bollettino non	aFM<
il bonifico	L@XK
il buono	]BL9
il buono regalo	]BL9
il canone	^9Y*
il canone di	NJa@
il canone tv	WHU5
il canone è	XDT?
il capitale	L:aR
il cassiere	WGS?
il cliente	R7h9
il codice	:BXQ
il comune	Q8MU
il comune copre	?Jd;
il comune di	DL_@
il condominio	aCW1
il condominio non	<Gl;
il conguaglio	];R>
il consumatore	IIaD
il conto	7bGJ
il contratto	ACEb
il contributo	0Dr=
il corriere	A>k1
il corso	ZcE3
il corso di	ZcE3
il credito	f2<V
il credito di	V9R>
il creditore	>GaR
il danno	e>@<
il debito	MZ=X
il deposito	D@k7
il deposito cauzionale	AEeC
il direttivo	<YQF
il direttivo le	?i4>
il direttivo non	I3l@
il diritto	EH@a
il finanziamento	B>aJ
il giorno	oCY,
il giorno #	pHX+
il manque	8AVW
il manque #	=HcA
il martedì	BG<e
il me	GHDa
il modulo	=HaI
il modulo allegato	HMe;
il ne	ME8b
il nostro	aG>F
il nous	<G_M
il numero	>BIa
il numero verde	FEd:
il pagamento della	7Gl6
il pagamento di	g<Q,
il pagamento è	4KOe
il precedente	FFa?
il premio	];Z>
il premio viene	TLa<
il presente documento	cF<<
il presente sollecito	EGd<
il preventivo	IFaA
il proprietario	U[C6
il proprio	E>aC
il proprio archivio	E>aC
il prossimo	QI9^
il pullman	?F_G
il reclamo	HHi4
il reclamo non	HHi4
il reste	;BGc
il reste #	=DAd
il resto	DJa?
il ricorso	E<ZP
il rimborso	8<y+
il rimborso al	CMaB
il rimborso del	G@cB
il saldo	F6YU
il saldo della	O=_?
il servizio	=HXS
il suo assegno	UDU<
il suo conto	U>TB
il suo credito	]5W5
il suo debito	=E>e
il suo ordine	U]?F
il suo pagamento	WFZ,
il suo versamento	KIY>
il tecnico	aEG=
il termine	9A<h
il termine di	DG@a
il ticket	;aOQ
il totale	[M@N
il veicolo	IBd8
il verbale	@aW8
il verbale è	BaAC
il versamento	7XFY
il vous	DQf8
il vous appartient	JIb@
il vous reste	FLf<
ilaria	DDFa
illustration	7lA4
illustration only	7lA4
ils	<<l9
im	>>YY
im _ #	@C@e
im _ nicht	ADh2
im _ service	XGR?
im _ von	Ve6:
im _ zu	9BXR
im betrag	D@9g
im foyer	FK6i
im full	XGR?
im full service	XGR?
im rückstand	0DcI
im vereinsheim	DI@b
im vorau	a@S<
im vorau zu	:CaL
imke	@?Ce
immer	W@?Y
immeuble	]G;Y
immobilière	CB>c
immondic	EDFa
immédiate	WEU?
immédiatement	E=g;
impaga	;>Na
impagada	%;gS
impagado	0E[Y
impago	:2o?
impago de	DFeC
impayé	*4lB
impayé _ #	=GZS
impayé _ de	CK?a
impayé est	CK?a
impayé est de	CK?a
impayée	3<aV
impfung	;CFf
impianti	b;4[
implante	OD>c
imponibile	;:U_
imponible	D?Eb
import	@CT^
import vat	CDEc
important	916p
important information	B<Db
importe #	:LMX
importe :	4-/w
importe : #	6/0t
importe _ #	*'&~
importe _ :	5Aj<
importe _ a	Eba5
importe _ abonar	N=aB
importe _ cargará	bODF
importe _ de	M6K_
importe _ en	hA:A
importe _ la	Z>Z2
importe _ zero	d>=B
importe de	Z7LL
importe de #	@OBd
importe de la	_>U1
importe declaración	F/Gg
importe declaración de	F/Gg
importe en	ALaJ
importe pendiente	ETh(
importe pendiente :	5Aq/
importe pendiente zero	d>=B
importe que	eT<7
importe se	aFN4
importe se cargará	bODF
importe sin	E>cI
importe sin abonar	E>cI
importe total	aZ9A
importe total de	]S>I
importe ya	^[<K
importi	TEY=
importi _ sospeso	Z;Y1
importi in	Z;Y1
importi in sospeso	Z;Y1
importo #	S"3a
importo :	^A8U
importo _ #	1P[J
importo _ :	U4NP
importo _ al	WL>[
importo _ nuovo	:=h@
importo _ pagare	<@j9
importo _ più	DaA@
importo _ versare	h;A:
importo _ zero	Kl)1
importo _ ¤	*YaE
importo chf	<d3@
importo da	b4R.
importo da pagare	<@j9
importo da versare	h;A:
importo di	:=h@
importo di nuovo	:=h@
importo dovuto	4Vi)
importo dovuto :	U4NP
importo dovuto ¤	/^c-
importo non	DaA@
importo non più	DaA@
importo residuo	d)a*
importo residuo #	58q/
importo residuo zero	o22;
importo ¤	*_F^
importo ¤ #	A1WT
impos	JLCa
impossible	,8v/
imposta	H5Ic
imposta _ bollo	==K_
imposta _ debito	[BQ:
imposta _ fonte	MKZ?
imposta a	[BQ:
imposta a debito	[BQ:
imposta alla	MKZ?
imposta alla fonte	MKZ?
imposta di	8;Eg
imposta di bollo	==K_
imposte	L0Ba
imposte _ onorari	_@Q2
imposte e	^>P6
imposte e onorari	_@Q2
imprescindible	9?l2
impresión	>[S;
impreso	<FaW
impuesto	C;4m
impuesto de	<EDh
impuesto sobre	ACAc
imputation	_DU3
imputé	p;=/
imputé _ la	iB>:
imputé _ votre	fA<>
imputé sur	m<98
imputé sur la	aDG@
imputé sur votre	fA<>
impôt	Nc0L
in # giorni	>HXP
in # termijnen	VM?X
in # was	=H]M
in # will	dOAH
in _ :	]V@E
in _ ;	AEm3
in _ a	g62Q
in _ account	SNZ>
in _ all'isee	>f8=
in _ alla	RG<_
in _ alle	NN=b
in _ amount	b@EE
in _ and	?OJ_
in _ app	U>XC
in _ bestuurder	aCO4
in _ but	DGg6
in _ c	X?W&
in _ canoni	LJb=
in _ card	^OU>
in _ con	P9f4
in _ da	@BXT
in _ dal	=LeH
in _ dalla	fI=9
in _ del	>FI]
in _ di	8:hG
in _ diretta	iF7B
in _ en	JMf9
in _ entro	Y>]?
in _ envelope	DKBa
in _ er	<d;P
in _ erhalten	cFF9
in _ fino	EBAa
in _ for	bGE@
in _ form	FMe<
in _ from	bJ<K
in _ g	YHR>
in _ gebracht	^W<7
in _ geheel	VAR@
in _ giorni	>HXP
in _ grazie	aL>H
in _ hall	>HIe
in _ huisdierplan	]HP:
in _ höhe	[W=B
in _ il	[QR=
in _ in	BIEa
in _ incasso	jE8;
in _ insufficiente	@Ie;
in _ j	FBb8
in _ jahr	UJb9
in _ keer	[C6Z
in _ la	85kL
in _ le	=aO4
in _ nebenkosten	VDX8
in _ nessun	Ca?@
in _ no	SC;^
in _ non	/AnV
in _ nächsten	bV=?
in _ o	DG3l
in _ of	6UUP
in _ or	HMd;
in _ overzicht	IAc>
in _ paga	^@M;
in _ pay	@GaC
in _ payment	=L]R
in _ per	@JYT
in _ plaat	A@c=
in _ please	?eJ8
in _ rate	PC]?
in _ risparmia	BJe;
in _ see	_TE@
in _ settlement	b:N;
in _ so	T=a8
in _ termijnen	l?I+
in _ uw	NFa=
in _ virtuale	@F[K
in _ was	=H]M
in _ wird	_O>Q
in _ within	HEd?
in _ ¤	R2q)
in a	>@:k
in acconto	0Jm@
in addebito	t=3(
in advance	9HL_
in agenzia	aK9X
in and	aH=P
in arrear	DF8h
in assenza	FJaB
in assenza di	FJaB
in attesa	1<r2
in attesa di	DHc=
in automatico	eEG@
in automatico dalla	fI=9
in autopay	R?b5
in autopay and	<IRV
in autotutela	EeM7
in banca il	bHG<
in bar	RAa4
in bar erhalten	cFF9
in base	=dH=
in base all'isee	>f8=
in bij	8Hp;
in bij uw	7Gl=
in bolletta	BDi4
in busta	^?DL
in busta paga	_@N3
in by	>GDf
in c	VBW(
in c c	VBW(
in cash	G=K]
in cash j	XIO>
in caso	H=VR
in caso di	<=ZS
in contanti	^>^-
in contanti g	YHR>
in contanti grazie	cL@<
in conto	S9OP
in conto :	VD6Z
in conto canoni	LJb=
in conto il	WFW<
in conto non	3Hs2
in conto risparmia	BJe;
in contract	aCO7
in contract bestuurder	aCO4
in corso	dKE?
in court	fG>=
in credit	aO:K
in credit by	RV;T
in credit so	a@BK
in data	ZVJ@
in data #	aWK<
in de	aS>K
in de app	8D_K
in de incasso	jE8;
in de plaat	A@c=
in debit	.GnF
in den	PG7c
in den nebenkosten	VDX8
in den nächsten	bV=?
in der	H2Gb
in der app	aCL>
in dieci	@<_I
in diesem jahr	UJb9
in difetto	BFAa
in dit	D<OW
in dit overzicht	IAc>
in drie	aG9K
in ebill	S9b<
in en	DMa@
in ending	VKU?
in ending #	VKU?
in error	@t37
in error please	GeA9
in forma diretta	fG:E
in full	nh9#
in full #	=cAA
in full :	Ce;?
in full on	QX?P
in full or	HMd;
in full see	_TE@
in full settlement	b:N;
in full ¤	aH>K
in garanzia	Dn*0
in giornata	HBb?
in het	_A:M
in höhe	D=aC
in ihrem	2<gN
in ihrem e	DMaE
in its	bI?A
in january	8F@l
in mancanza	E>Fa
in mancanza di	JEa@
in march	;YNY
in march please	ANaH
in meno	UG:_
in misura	=?n0
in misura insufficiente	@Ie;
in modo	@F[K
in modo virtuale	@F[K
in mora	HCBa
in natura	3m;3
in november	CB@b
in october	>C@e
in omaggio	=a^:
in one	IKCa
in ons	:8aR
in op uw	aN?J
in our	QB8a
in parte	0FlG
in più	a9_<
in place	??k6
in place of	DBc=
in question	GHa@
in questo	LN[=
in rechnung	=?o1
in regola	U7a;
in regola con	K?]B
in reken	TNT0
in reken gebracht	^W>.
in ritardo	@<aM
in sachen	==;d
in scadenza	@K]N
in scadenza il	@K]N
in sede	=M^T
in segreteria	7@Qa
in sospeso	Z;Y1
in studio	_IV4
in tabaccheria	FG8h
in termijnen	>HWZ
in the account	eH?@
in the form	FMe<
in the hall	>HIe
in the post	G_R;
in the ¤	KLd;
in three	>H8m
in tien	d?AE
in tien keer	RJ=Y
in tien termijnen	eAK3
in tre	6CXS
in tre rate	6G^J
in twee	NH3d
in two	KI?^
in undici	aHC?
in undici rate	aHC?
in unica	[HW=
in unica soluzione	[HW=
in unserem	BJ>c
in uw	@7n/
in uw huisdierplan	]HP:
in vier	]F<U
in voller	[X@>
in voller höhe	[X@>
in writ	A@L]
in your	U7RN
in your account	VF=U
in your app	SNa<
in your card	^OU>
in zijn	VAR@
in zijn geheel	VAR@
in zwei	aN@F
in zwei raten	aNDC
in ¤	A7dE
in ¤ #	A7dE
inactivo	)9w3
inbegrepen	DA;f
inc	>:@i
incassa	^FI@
incassare	SD]8
incassare _ #	<Fe<
incassare ¤	<Fe<
incassare ¤ #	<Fe<
incassata	{&.,
incassata _ #	_I[6
incassata il	hI@9
incassata tramite	cJ@@
incassato	~+3#
incasseren	r0W%
incasseren _ #	kD77
incasseren _ op	dGE:
incasseren deze	8BgB
incasseren het	aDCB
incasseren we	aGQ;
incasseren wij	X?_3
incasseren ¤	kD77
incasseren ¤ #	kD77
incasso	O3l=
incasso #	i=B9
incasso # #	UE^5
incasso :	JDk,
incasso : nee	2Gn8
incasso : ¤	;Jf>
incasso ?	AOaJ
incasso ? dan	AOaJ
incasso _ #	a9N>
incasso _ :	:Fh:
incasso _ dan	AOaJ
incasso _ de	<Km6
incasso _ in	CNaF
incasso _ nee	2Gn8
incasso _ niet	CMaB
incasso _ u	<Hn3
incasso _ vóór	YK^4
incasso _ zero	-EsC
incasso _ ¤	;Jf>
incasso en	MLa>
incasso gaat	CNbF
incasso gaat in	CNaF
incasso is	5Jo6
incasso krijgt	CLaA
incasso krijgt u	CLaA
incasso mislukt	8?eI
incasso niet	R>T4
incasso op	qJ>2
incasso op #	qJ>2
incasso van	Q=AY
incasso van #	2BHe
incasso vanaf	@Jc;
incasso ¤	V;Y/
incasso ¤ #	hA@0
incasso ¤ zero	-EsC
incassobureau	57aL
incassodatum	z=8)
incassodatum #	z=8)
incassodatum # #	o?84
incassodatum _ #	o?84
incassokosten	.2h;
incl	9@=m
inclu	DK=b
includ	K7[N
includ #	FN@a
includ _ your	WIa1
includ in	^Fc+
includ in your	WIa1
incluida	q544
incluida en	q544
incluido	P8a@
incluido _ el	LJ_:
incluido _ la	QI_2
incluido _ su	WIT;
incluido en	U?XD
incluido en la	QI_2
incluido en su	WIT;
inclusief	9=^M
incluye	>=PZ
incombe	>=^M
income	?89k
indemnité	??Ce
indemnité _ pour	FHBa
indemnité forfaitaire	@D?e
indemnité forfaitaire pour	FHBa
indennizzo	9DaH
indennizzo automatico	9DbF
index	BBCb
indicada	Y@X8
indicada _ mota	WAT>
indicada j	WAT>
indicada j mota	WAT>
indicando	9I:j
indicati	H8n6
indicato	W^9B
indienen	>AFb
indietro	DLd<
indietro l'addebito	DLd<
indique	EH7e
indique _ número	FI9d
indiqué	>IK]
indirizzo	B@Ac
ineen	6<cE
ines	DBBc
infantil	O:9d
inferior	EZS:
inferiore	?[Z7
inferiore a	?[Z7
info	Ma0A
infolge	Gh78
informamo	<LAi
informatie	WS7Q
information	[c"N
information au	cE=A
information only	[^=9
informationen	C??c
informativa	aW1J
informativo	he,-
informativo no	;f?@
informazioni	A>>c
informe	=CZV
infortunio	j:?1
infracción	DMCb
infraction	7>>k
infraction :	BJLb
infringement	8VMS
infringement notice	>_OG
inférieur	IdB9
inférieur _ #	IdB9
inférieur à	IdB9
inférieur à #	IdB9
ingebrekestell	?@Ia
ingehouden	c,f"
ingehouden _ de	fB6>
ingehouden _ pensioen	a>P;
ingehouden _ salari	cE6A
ingehouden _ uw	uE-=
ingehouden op	~;++
ingehouden op pensioen	a>P;
ingehouden op salari	cE6A
ingehouden op uw	uE-=
ingeleverd	?cG<
ingeschreven	96Xa
ingetrokken	"~O"
ingetrokken _ #	?Z^>
ingetrokken _ deze	CGbG
ingetrokken betaal	CGbG
ingetrokken betaal deze	CGbG
ingevolge	f>:H
ingevolge de	g>;A
ingezetenen	?<?h
ingrassia	DDGa
ingreep	FR>^
ingresa	aHK<
ingresado	@Hj7
ingresar	A@_O
ingresar #	><n8
ingresar # ¤	><n8
ingresar :	6HVR
ingresar : #	6HVR
ingresar _ #	6HVR
ingresar _ ¤	><n8
ingresarla	:Gr/
ingrese	<6lB
ingrese _ importe	?9m;
ingrese el	?9m;
ingrese el importe	?9m;
ingreso	>6Qc
ingreso _ cuenta	BJd9
ingreso _ la	0KLn
ingreso de	XGP=
ingreso de #	XGP=
ingreso en	0KJp
ingreso en la	0KLn
inh	;;;j
inhoud	a<Q8
inhoud _ salari	]<K;
inhoud op	]<K;
inhoud op salari	]<K;
inhouden	JKm1
inicia	<EaR
inicio	DEFc
inkasso	-8k9
inkl	49>o
inkomen	<2;l
inkomstenbelast	P?9d
inkomstenbelast #	?@@e
inleveren	50R^
inmuebl	>C?d
innen	g8O,
innen _ aflever	V@U9
innen _ via	d>S5
innen bij	V@U9
innen bij aflever	V@U9
innerhalb	<=M_
innerhalb _ monat	LL@a
innerhalb eine	LL@a
innerhalb eine monat	LL@a
innert	?AF_
innert #	@FLX
innert # tagen	@FLX
innert _ tagen	@FLX
inning	_?T=
inoltre	CE>d
inquilino	=?R_
ins	6;Hj
inschrijfgeld	>Qc+
inschrijfgeld vervalt	AZW.
inscripción	EQY@
inscription	4=;n
inscrit	H=YM
inside	DaF=
insieme	Q7US
insoluta	58q1
insolute	=GOY
insoluto	"M~8
insoluto #	:Fd?
insoluto _ #	-=v0
insoluto _ ¤	:@k6
insoluto sdd	4?k9
inspection	<EYV
installment	G@3p
installment due	0NgB
installment due #	0NgB
installment paid	^NT8
installment paid #	^NT8
installment ¤	GMGa
installment ¤ #	GMGa
instalment	DL>e
instalment #	PB.b
instalment # :	?MJb
instalment # may	@NLa
instalment # of	cF;B
instalment :	:NEj
instalment : #	9NEi
instalment _ #	3K:u
instalment _ :	<I?h
instalment _ may	@NLa
instalment _ of	cF;B
instalment _ out	gKC:
instalment _ ¤	MH8f
instalment of	GE:i
instalment of ¤	QH=_
instalment on	aNZ@
instalment ¤	AKCf
instalment ¤ #	AKCf
instead	DaCF
institution	A>ZS
institution financière	JKh7
instruct	9DBi
instruction	UFo(
instruction _ been	FJdF
instruction _ your	@NcH
instruction _ ¤	YMY;
instruction for	TKa5
instruction for ¤	YMY;
instruction has	FJdF
instruction has been	FJdF
instruction held	QGY?
instruction to	@NcH
instruction to your	@NcH
insufficiente	34v/
insufficiente _ ¤	@>e=
insuffisant	1At/
insuffisante	9Cf?
insuficiente	55j>
insur	ABAb
insurance	68Z_
insurance #	9JaH
insurance :	NAg1
insurance : ¤	YL]0
insurance _ #	9L;l
insurance _ directly	aD?D
insurance _ finish	?JUU
insurance _ paid	@KLZ
insurance _ ¤	WK^8
insurance company	eAJ7
insurance company directly	aD?D
insurance has	8GSX
insurance has finish	?JUU
insurance on	BFdF
insurance paid	5JTX
insurance paid #	?N=e
insurance policy	MMaD
insurance premium	aD?M
insurance to	cL:R
insurer _ settl	cFF>
insurer _ us	OI?W
insurer has	Y;KK
insurer pays	KI4b
insurer pays us	OI?W
int	R9:i
int #	8AEl
intanto	@Fd>
integralmente	Li;F
integralmente _ nota	Na@N
integralmente con	Na@N
integralmente con nota	Na@N
interac	DKbE
interamente	u;03
interamente _ carico	gE8@
interamente a	gE8@
interamente a carico	gE8@
interamente saldata	@I_H
interes	17Eh
interes :	ADdG
interes _ demora	BF;f
interes de	BF;f
interes de demora	BF;f
interesado	GAaC
interessi	11Ua
interessi _ mora	D=PZ
interessi di	D=PZ
interessi di mora	D=PZ
interest	%%b[
interest #	KK@_
interest # %	KK@_
interest :	HJ<f
interest _ %	KK@_
interest _ on	EL=d
interest free	KK6h
interest from	GL?_
interest of	aM@I
interest of #	KNCa
interest rate	>J9k
interest rate on	EL>c
interest runs	HK?a
interest zero	#'~"
interior	A^Q=
internet	/2Og
internetbankieren	GIaE
interno	:=Y_
intero	ZaI%
intero _ da	=>aK
intero dal	Y@:Z
interruption	?CaM
intervention _ #	62_X
intervention _ votre	XHU3
intervention de	XHU3
intervention de votre	XHU3
intervention du	@CbA
intervention du #	@CbA
interé	IJ8g
intestatario	+5fN
intestato	;G;f
intrekken	:Dj8
intrekken van	:Dj8
intussen	DD=f
intégral	pED:
intégral :	aN=M
intégralement	7wB)
intérêt	8:0r
intérêt _ #	?B:h
intérêt de	AE?e
inutile	mG58
inutilmente	JJ?a
inv	/aLH
inv #	6WTL
inv # please	N<bH
inv _ please	N<bH
inviarci	8DaG
inviata	=H]S
inviato al	U@Y>
invita	BeI7
invita _ casa	Cf@6
invita la	Cf@6
invita la casa	Cf@6
invitiamo	DJBa
invitiamo _ pagare	HNaE
invitiamo a pagare	HNaE
invoic	b:[:
invoic _ your	bGA=
invoic for	hD<9
invoic to	JIa;
invoice	@SRP
invoice #	<RQO
invoice # #	09dK
invoice # :	XIY:
invoice # in	Eb;C
invoice :	_F>Z
invoice : ¤	eND9
invoice _ #	1HS[
invoice _ a	@X8a
invoice _ been	Se1B
invoice _ for	aFGM
invoice _ full	dU3>
invoice _ in	:dE?
invoice _ inv	C>aA
invoice _ invoice	@;i5
invoice _ issu	LTa@
invoice _ not	J:h5
invoice _ the	_D?I
invoice _ to	DFaD
invoice _ void	<j>;
invoice _ warranty	EAaC
invoice _ you	ZGS;
invoice _ your	S;VN
invoice _ ¤	da:N
invoice date	:JJi
invoice date :	8KKo
invoice follow	G^Y5
invoice for	@dBF
invoice for :	=BBb
invoice for warranty	EAaC
invoice for your	S;VN
invoice for ¤	L_:X
invoice has	UVJ@
invoice has been	Wa3F
invoice has not	@=eD
invoice in	eQ5?
invoice in full	eQ5?
invoice inv	JbF;
invoice inv #	JbF;
invoice is for	c<GM
invoice is not	OB[9
invoice is void	<l0B
invoice no	;;Jh
invoice no #	;;Jh
invoice not	Bc?B
invoice of	?LWM
invoice of #	@N[G
invoice on	Vd?4
invoice on #	Re@6
invoice original	KH]@
invoice payable	D:f@
invoice payment	FJcA
invoice replac	@9l2
invoice sent	BAf<
invoice sent to	DFc?
invoice so	?IbA
invoice statu	^YK)
invoice statu :	^YK)
invoice supersed	@9f?
invoice thank	ZGS;
invoice thank you	ZGS;
invoice total	@[?L
invorder	a>YF
invullen	;;q1
invullen _ en	DHaB
invullen en	EFd:
invullen in	A>_C
invullen ondertekenen	DHaB
invullen ondertekenen en	DHaB
inès	97@m
io	6@Hg
iron	ABDb
irpf	XR5Z
irpf #	>97o
irrtümlich	6y,,
irrtümlich _ bitte	Df;:
irrtümlich _ sie	Ja@B
irrtümlich an	Ja@B
irrtümlich an sie	Ja@B
irrtümlich erstellt	Dd?<
is #	N74a
is # #	>JIa
is _ #	6C?q
is _ ;	8^^;
is _ afgeschreven	?YM<
is _ amount	FJAa
is _ an	El59
is _ and	D^P@
is _ as	ELIa
is _ be	@MGb
is _ before	EF?b
is _ betaal	=Cm8
is _ betaald	qE,M
is _ bij	q<0:
is _ bill	5Gn:
is _ by	J;k:
is _ credit	aXA5
is _ de	6[d"
is _ debit	BHh/
is _ deze	5?g>
is _ die	-[i/
is _ due	=<QV
is _ duplicate	DFc?
is _ easiest	GNd=
is _ eigen	4El:
is _ er	aR:5
is _ factuur	Hg7A
is _ final	MIg<
is _ for	c9*V
is _ from	aI8P
is _ gecrediteerd	:bBH
is _ gelukt	(AjL
is _ helemaal	:@g@
is _ in	J>9d
is _ its	NeD7
is _ kwijtgescholden	UWJ9
is _ maak	=Gm3
is _ march	BIGa
is _ mogelijk	=@l6
is _ niet	86Ra
is _ no	77dS
is _ of	AFbC
is _ on	=UHY
is _ once	CNg8
is _ ongeluk	<^JL
is _ ons	aGJ=
is _ op	]9/Y
is _ opeisbaar	<?ZR
is _ or	GK@a
is _ outstand	aD9G
is _ paid	fH.T
is _ pay	ALh8
is _ payment	JMm2
is _ receipt	b8Z0
is _ reken	/s5;
is _ responsibility	>FNZ
is _ right	GCaA
is _ te	=YTF
is _ ten	F_E@
is _ to	Y=X@
is _ u	"xEK
is _ until	>H@d
is _ up	a>a2
is _ uw	MaW+
is _ verrekend	BJcJ
is _ voldaan	c9@L
is _ voor	1Bp5
is _ we	^>@M
is _ wij	CFeA
is _ your	e4JJ
is _ ¤	a?SJ
is a	K9Q[
is a bill	5Gn:
is a credit	C[a9
is a duplicate	DFc?
is added	BH?f
is afgewezen	J>aC
is al	Y<Q?
is at	@D@e
is being	cHD<
is bereikbaar	LLBa
is bereikbaar op	LLBa
is betaald	E9h@
is bij	^;HG
is bij het	[GJ?
is bij ons	aGJ=
is bill	W>RB
is bill for	h@=6
is bill to	CLa=
is binnen	g92S
is book	DFGb
is cancell	EP>Z
is charg	ZHa>
is clear	[L>O
is clos	]b2>
is cover	aO@K
is dat	BF=c
is door	6Ho<
is door uw	6Ho<
is due	/gNF
is due #	FL@g
is due at	LNe<
is due on	:V<d
is due within	NK9e
is enclos	LB>]
is fine	CF;d
is for	l-X5
is for you	ENaB
is for your	n7;A
is geannuleerd	5cEH
is gecrediteerd	>_HG
is geen factuur	Ih4B
is geen reken	/s5;
is geheel	jH4D
is geheel kwijtgescholden	g2GK
is gestopt	CJe?
is gestorneerd	CIi5
is geweigerd	/Co:
is given	JIa?
is helemaal	hB8=
is helemaal bij	hB8=
is het	;4TZ
is in	SO?[
is in credit	bU3B
is in debit	2Ko4
is ingehouden	aHC@
is ingehouden op	aHC@
is ingetrokken	5fJ@
is ingetrokken betaal	CGbG
is just	fF;>
is komen	=YTF
is komen te	=YTF
is mislukt	QGb1
is niet	"Eu?
is niet afgeschreven	?YM<
is niet gelukt	(AjL
is niet helemaal	:@g@
is no	DT8]
is nog	75Oc
is nog niet	86Ra
is not	@LWN
is not an	El59
is not paid	NN9g
is noth	nJ,<
is noth to	gP4C
is now	[6^<
is now a	?EWW
is now due	A?aK
is now your	>JcC
is nu	8<_O
is nu opeisbaar	@Cc?
is off	,9]R
is on	eU-C
is on #	LB?^
is on its	NeD7
is op	</[T
is op #	@4^K
is open	;GdD
is owing	>f;:
is paid	[=TB
is paid up	jI:6
is payable	4EaM
is payable by	GJf<
is paying	bLE;
is per	6f>J
is per ongeluk	<^JL
is ready	@DWT
is receiv	GJAa
is reduc	KJh9
is reduc by	KJh9
is remov	Kg6=
is requir	h8:U
is schedul for	aL@G
is settl	99fH
is shown	6KfF
is still	:EhA
is taken	a@I?
is the	D?aF
is the easiest	GNd=
is to	?K>h
is to be	@MGb
is u	@g;8
is u ten	F_E@
is up	gE1C
is up to	hJ3<
is uw	FCbE
is van	TX-W
is van #	>aEE
is vereffend	T=[4
is verlopen	3Do7
is verrekend	^FV3
is verrekend met	aFBI
is vervallen	,gT5
is vervallen u	8cGH
is void	4fP@
is volledig	Sc5E
is voor	'NgF
is voor eigen	4Ej?
is voor u	EHe9
is voor uw	>Ya3
is withdrawn	?i3@
is wrong	ML<c
is your	94kD
is your final	MIg<
is your responsibility	>FNZ
is your to	?Ik5
is ¤	N7*k
is ¤ #	N7*k
isapre	b45X
iscritto	:?7l
iscrizione	HL^5
isee	-RSZ
isee sotto	:b=P
isee valido	;9WX
isn't	/8?o
isn't _ yet	?ELZ
issu	;],_
issu #	7@Jp
issu # #	BFLb
issu _ #	N<Ba
issu _ error	GeE6
issu against	ZUF@
issu for	Hb>I
issu in	GeE7
issu in error	GeE6
issue	>F>l
issuer	COc=
ist _ abgeschlossen	e;9C
ist _ am	CF6h
ist _ ausgeglichen	)?q:
ist _ beglichen	m?59
ist _ bezahlt	jH87
ist _ bis	EFaE
ist _ bitte	9Mq0
ist _ das	Db;G
ist _ dem	aF:T
ist _ den	YE@U
ist _ der	/5eM
ist _ eine	>D^I
ist _ eingegangen	T^?G
ist _ erste	7GeJ
ist _ es	9Y^;
ist _ für	cK<:
ist _ ihre	cX7C
ist _ lastschrift	INa?
ist _ mehr	a@8X
ist _ nicht	+Rj6
ist _ offen	a<LK
ist _ rechnung	Wg-E
ist _ verfahren	7Bl4
ist _ weil	aGQ=
ist _ wenn	>JOZ
ist _ wir	XFR<
ist _ zahlung	]H@C
ist _ zum	LL?a
ist abgelaufen	EIc@
ist alle	_H?H
ist am	I85h
ist am #	V=9]
ist an	-?^P
ist an die	CCb=
ist auf	bE9X
ist aufgehoben	Ch;6
ist ausgeglichen	q>*8
ist bei	C7l;
ist bereit	bF=F
ist bezahlt wir	aI@D
ist bis	<=@i
ist bis zum	LL?a
ist damit	_X2B
ist damit abgeschlossen	e;9C
ist das	5?gE
ist das verfahren	7Bl4
ist der	38Ii
ist die	%MNe
ist die rechnung	7d@T
ist diese	iB5I
ist diese rechnung	iB5I
ist durch	VLQ=
ist durch ihre	dX7A
ist eingegangen	@HWR
ist einzuzahlen	@5i;
ist erloschen	FHg;
ist erloschen bitte	KLd>
ist es	=A9j
ist fällig	CG:e
ist fällig am	CG:e
ist gegenstandslo	8x&/
ist hinfällig	:h9@
ist ihr	;CVS
ist keine	XS?8
ist keine rechnung	FaC?
ist keine zahlung	]H@C
ist mit	9Fl6
ist nicht	aUA@
ist nicht ausgeglichen	)?q:
ist nicht mehr	bD=G
ist nicht möglich	EJaE
ist nicht zu	Yc99
ist noch	/5p<
ist noch nicht	9@n5
ist nur für	cK<:
ist ohne	H@VR
ist schon	]EJ8
ist ungültig	B>e>
ist vollständig	gK;9
ist von	<JbC
ist zum	:bI@
istanza	A8m7
istanza _ autotutela	GCa?
istanza di	A9j;
istanza di autotutela	GCa?
istat	B75r
istituto	CCDa
it	LHAd
it #	kE3?
it _ #	QD?X
it _ :	aMFE
it _ a	FI=f
it _ been	AC@a
it _ by	CH?g
it _ clear	aN?J
it _ declin	?H^G
it _ do	DLaE
it _ from	@Le@
it _ i	_I@N
it _ is	HCa@
it _ on	dKB@
it _ paid	CNGa
it _ sent	Jc<@
it _ so	WN[@
it _ the	Q?>a
it _ us	=I^O
it _ ¤	AC3k
it again	gYO3
it again on	eMI<
it and	9J<g
it back	=EcH
it back from	@Le@
it before	JJEa
it by	=DXW
it goes	BKHa
it in	KDCa
it is clear	aN?J
it off	CLFa
it on #	=MHe
it out	@GNa
it over	bMAB
it so	@F>e
it this	E@_E
it to	<EIe
it up	:ZEa
it was declin	?H^G
it was sent	Jc<@
it with	@IZM
it within	MF6j
it within #	MF6j
it'll	fI>?
it's	I4;l
it's _ #	EIEa
it's ¤	EJEa
it's ¤ #	EJEa
item	B;aT
item :	CJ?g
its _ of	6Mm7
its _ the	DJg5
its part	@Kf<
its share	0J^M
its share the	KNc:
its way	NdD8
itself	C?]P
itv	@GE]
iv	?=@f
iva #	9@6u
iva # %	>C:p
iva _ #	QA>c
iva _ %	>C:p
iva _ zero	12m8
iva art	GGGc
iva art #	GGGc
iva compresa	1AEo
iva esente	12m8
iva esente zero	12m8
ivtm	X^W5
j	c+PC
j mot	RFZ7
j mota	WAT>
j mott	U?Y2
j pruett	hMB7
j'ai	6Z3^
ja	j6+Q
jaar	?FHa
jaar _ de	W;VI
jaar aan	fD@;
jaar in	DGe;
jaar na	II8h
jaarafreken	7Yd5
jaarnota	[@7X
jahr	E4WT
jahr #	7@bI
jahr :	8CN[
jahr : #	8CN[
jahr _ #	7BJa
jahr _ nicht	IBaA
jahre	:0R]
jahre aufbewahren	JF5i
jahren	IJ5f
jahresabrechnung	Y<CV
jahresabrechnung _ sich	YBT=
jahresabrechnung ergibt	YBT=
jahresabrechnung ergibt sich	YBT=
jahresbeitrag	V;VF
jahresbeitrag _ #	VD=U
jahresbeitrag von	YI@O
jahresbeitrag von #	YI@O
jahresbetrag	=A:j
jahreshauptversammlung	AH=c
jahresrechnung	89o1
jamai	;ZLN
jan	M9E]
jan #	U:WJ
jan # #	T=(a
jan # :	5N<m
jan # to	COMa
jan :	5A6p
jan _ #	P<%c
jan _ :	1K7q
jan _ to	COMa
jan mar	9GGf
jan to	AMIc
januar	>J-r
januar #	N98g
januar _ #	>DBb
januar an	JMaA
januari	RE;[
januari #	QB*_
januari _ #	OG@X
januari _ :	CMCa
januari _ de	@N?c
januari van	aLG@
january	NG=c
january #	VE=_
january # #	X?;R
january # :	>NHf
january # and	cJH?
january # balance	FOHa
january # march	4OOm
january # so	JHEa
january # we	KM@a
january # ¤	-JHu
january _ #	V>9T
january _ :	<LFh
january _ and	cJH?
january _ balance	FOHa
january _ is	BKJa
january _ march	3NNn
january _ please	HNDb
january _ so	JHEa
january _ the	@LIe
january _ this	FWX>
january _ we	KM@a
january _ ¤	.JGu
january so this	FWX>
janvier	X<9Z
janvier #	NB0a
janvier _ #	;KBk
janvier _ :	ANCc
janvier _ le	a?Y7
janvier et	dG;D
janvier la	:Hi8
janvier pour	R@Z@
janvier pour le	TA]7
jardin	@?Bd
jaren	7@;k
je	Q:@d
je #	VI>W
je # ¤	YJ>U
je _ !	aJ4V
je _ betaalt	_EH:
je _ contributie	DUZ5
je _ door	XLT<
je _ is	X>a=
je _ niet	FDbE
je _ op	bFEE
je _ vous	>dBD
je _ worden	=@k3
je _ zelf	=K]J
je _ ¤	YJ>U
je abonnement	MFa?
je baas	[EK<
je baas betaalt	[EK<
je bank	XJ_<
je betaalt	AMi8
je creditcard	JDb:
je dat	>HaG
je de	DUZ5
je de contributie	DUZ5
je deze	:9Ld
je gewoon door	XLT<
je hebt	;Yg0
je kunt	DY>W
je licentie	SG[=
je n'ai	?JaE
je ne	<T:]
je ne vous	AeC:
je rechnung	GKa?
je reken	f=Q4
je vous	X>DS
je werkgever	RJY=
jean	9?5l
jede	]D6X
jede jahr	aK@G
jeden	EA<e
jeder	?<9j
jederzeit	@Ft+
jene	A_M<
jene _ #	A_M<
jene vom	A_M<
jene vom #	A_M<
jens	><?g
jeter	Gh6<
jetez	;m43
jetzt	H?=d
jeudi	ECGa
jeugdfond	r7E'
jeugdfond betaalt	WIT>
jeugdfond sport	q;11
jeweil	aC2N
jeweil #	XH?N
jeweil zum	CM@a
job	<V=]
jobcenter	d4j%
jobcenter zahlt	;Mg=
jobcenter überweist	aKK=
jobticket	_DJ@
jobticket :	aEAA
joe	X?WI
joignez	>;YQ
joignez un	F@e<
join	TB?a
joindre	';dV
joindre un	0=p?
joinery	ZE>Q
joint	K<PY
joint _ un	IKaB
joint avec	IKaB
joint avec un	IKaB
jointe	AG>c
jona	;7]Y
joost	CC@c
jori	^??G
josiane	DAGb
jour	SC?^
jour #	dEB=
jour # ¤	eEC;
jour :	bEQ5
jour : #	eE;=
jour _ #	aC:E
jour _ de	;I[L
jour _ facture	?]CJ
jour _ vos	bID<
jour _ vous	JJc<
jour _ ¤	O?;a
jour _ à	[D5d
jour aprè	DJAa
jour de	Sa<N
jour de vos	bID<
jour le	GHb@
jour même	JCd<
jour ouvré	]I<M
jour pour vous	JJc<
journal	CC=e
judgment	@EHb
judicial	bKA<
judo	N<XM
juev	@FBb
jugendamt	Z;PI
jugendamt übernimmt	VIZ>
juillet #	BKAd
juin	aFHC
juin #	OD7[
juin _ par	FW^2
juiste	9eA>
jul	3>Sd
jul #	?GAe
jul sep	?BCb
juli	V(ZF
juli #	4FDo
juli :	<H9h
juli _ #	CI?b
julio _ #	aF=O
julio de	^G=L
julio de #	^G=L
july #	9F;z
july # #	?GGh
july _ #	?GGh
jun	h;6B
june #	JL,n
june # #	;?Dl
june # :	>NBd
june : ¤	LN:d
june _ #	:AAl
june _ :	>NBd
june _ the	OMY@
june _ you	CL_@
june _ ¤	GM;f
june and	PKa<
juni #	N54d
juni # :	FK@a
juni :	B-_J
juni _ #	F:aJ
juni _ :	FK@a
juni _ die	6Fl8
juni _ is	@Ge>
juni _ op	H]N=
juni ist	UBS?
juni tot	GEa@
junio _ #	WA=W
junio de	=CDe
junio de #	=CDe
junio y	]WN1
junior	P=?[
juniper	E@D]
junta	(UDe
junta _ #	@GDb
junta _ le	Dg7D
junta _ no	H2jI
junta de	<@Ch
junta directiva	=U]4
junta directiva le	Dg7D
junta directiva no	H3kE
junto	aJ<Q
junto con	aJ<Q
juridictionnelle	a7b4
juridictionnelle _ :	a@K?
juridictionnelle partielle	?Gd=
juridictionnelle totale	c?<C
juridictionnelle totale :	c?<C
jurídica	JAc:
jurídica gratuita	DCb?
jusqu'au	J9KY
jusqu'au #	N:Da
jusqu'au # #	HB5g
jusqu'au # janvier	KF<a
jusqu'au _ #	HB5g
jusqu'au _ janvier	KF<a
jusqu'au paiement	@FaG
jusqu'à	>Ai<
just	lC8F
just _ you	bHB>
just a	cJ?E
just so	bHB>
just so you	bHB>
justificante	S7ZI
justificante _ pago	a>U1
justificante de	a>U1
justificante de pago	a>U1
justificatif	XFi-
justificatif _ paiement	ZG[6
justificatif de	ZG[6
justificatif de paiement	ZG[6
justitie	D[Q;
justitie _ de	K^@G
justitie heeft de	K^@G
juzgado de	=I<g
jährlich	F66k
jänner	674t
jänner #	>>@h
k	2V4Z
k #	F7?f
k _ #	7hC;
k:after	C;X_
k:after _ bill	=ZVB
k:after _ can	HHAb
k:after _ cancel	K>]L
k:after _ contract	KIb>
k:after _ dated	BL@f
k:after _ deliver	IMd=
k:after _ goeson	fEN:
k:after _ if	;KbE
k:after _ insurance	AFaH
k:after _ money	d>LC
k:after _ not	ED@h
k:after _ owed	CI?f
k:after _ paid	JN@_
k:after _ pay	Y4_0
k:after _ refund	JMe<
k:after _ send	@@o4
k:after _ starts	>HaK
k:after _ subscri	PAa?
k:after _ tell	=a:K
k:after _ we	D:QV
k:after amount	;9dG
k:after bill	aCDJ
k:after by	MN@a
k:after can	SF@_
k:after dated	VH;_
k:after day	@=L^
k:after debit	5BjF
k:after ends	C<8l
k:after instalment	G==d
k:after insurance	;Mf=
k:after lateby	4GJ_
k:after money	:<WS
k:after month	5IcJ
k:after month pay	8Li8
k:after not	?5aU
k:after owed	54aW
k:after owed dated	CMIa
k:after pay	a7b3
k:after pay money	oJ0D
k:after pay you	DKc?
k:after premium	C1hC
k:after premium pay	I:e<
k:after price	=Eu,
k:after price money	BJl5
k:after received	+WM[
k:after received you	5aKP
k:after refund	;[c5
k:after send	AAk>
k:after visit	gBG5
k:after we	G:bD
k:after we if	<Kd?
k:after we you	5Eh:
k:after year	O<G^
k:after you bill	I^>R
k:after you deliver	JMe;
k:after you insurance	AIk7
k:after you pay	f:H2
k:already _ already	<Hg9
k:already _ amount	)BfO
k:already _ bill	e8BH
k:already _ by	FJEb
k:already _ cancel	9Bk<
k:already _ day	RJ9f
k:already _ debit	cGIA
k:already _ deliver	^E7V
k:already _ from	ZM=T
k:already _ if	8QSR
k:already _ instalment	ZK].
k:already _ insurance	e?C;
k:already _ money	+[n7
k:already _ month	CMBa
k:already _ not	]5HT
k:already _ paid	RCX>
k:already _ pay	JCh7
k:already _ please	_:DR
k:already _ rent	DKc>
k:already _ tell	>BOa
k:already _ we	>J]Q
k:already amount	/X^F
k:already amount pay	:<gG
k:already apply	3<l<
k:already before	XBU6
k:already bill	i7=N
k:already cancel	;<gI
k:already contract	^L@K
k:already day	R@F]
k:already debit	X?p"
k:already debit you	fH<B
k:already discount	^<_*
k:already dunning	?X[7
k:already ends	cBG@
k:already if	U=VI
k:already insurance	Fa<A
k:already itself	K?d:
k:already itself not	E@h>
k:already lateby	?Ch;
k:already money	)bg&
k:already month debit	OIa/
k:already must	2FXV
k:already new	cKD?
k:already not	#rBL
k:already not if	:SNT
k:already not money	IaG:
k:already not you	-dZ:
k:already paid	h72X
k:already paid bill	a<R0
k:already paid can	DDfA
k:already paid money	7A^Z
k:already paid not	[@NJ
k:already paid please	cB>Q
k:already paid tell	>FiK
k:already paid thanks	9IP]
k:already paid you	eCBD
k:already pay	^*f*
k:already pay already	>Ie:
k:already pay by	@NdD
k:already pay money	F>dG
k:already pay not	6JRW
k:already pay you	Y<Z.
k:already premium	5@k<
k:already received	PDX;
k:already send	5?_T
k:already tell	HI;f
k:already we pay	TM7^
k:already year	>HWV
k:already you	t0A<
k:already you insurance	e?C;
k:already you money	2Dr3
k:already you not	k>86
k:already you pay	Z=O<
k:amount _ after	cLK7
k:amount _ already	p@+F
k:amount _ apply	=c9Y
k:amount _ bill	JaV1
k:amount _ by	GAGa
k:amount _ contract	GNb@
k:amount _ dated	]IZ;
k:amount _ debit	^BX;
k:amount _ deliver	<JbH
k:amount _ from	mAG5
k:amount _ if	F;]Q
k:amount _ instalment	]OQ@
k:amount _ month	3:mP
k:amount _ must	9G_R
k:amount _ not	DaV;
k:amount _ owed	hHW.
k:amount _ paid	dCP3
k:amount _ pay	TB[@
k:amount _ period	iH7;
k:amount _ permit	RFZ7
k:amount _ please	CaX;
k:amount _ refund	ak-1
k:amount _ rent	NE_7
k:amount _ tell	i:<E
k:amount _ we	Q@aD
k:amount _ within	CH7j
k:amount _ year	>MK[
k:amount _ you	mEA?
k:amount after	STU;
k:amount after money	2F_K
k:amount after you	]?K2
k:amount already	cIR0
k:amount apply	?BVY
k:amount apply you	?K[S
k:amount before	-9]b
k:amount before money	6Dl8
k:amount before you	9?]T
k:amount bill	aa2H
k:amount bill money	D:Ad
k:amount bill not	<W_G
k:amount by	7UOT
k:amount cancel	<i8@
k:amount cancel bill	>c@J
k:amount closed	3@dE
k:amount dated	CJbD
k:amount debit	y:B2
k:amount debit you	aKGH
k:amount deliver	8Lj<
k:amount from	W?LO
k:amount goeson	_=N3
k:amount goeson owed	CHaB
k:amount guarantee	cJA>
k:amount if	YBT?
k:amount if already	hG3L
k:amount if debit	cODF
k:amount if pay	5Cl>
k:amount itself	YIT?
k:amount lateby	7@S[
k:amount lateby you	DNFa
k:amount money	?XKV
k:amount money debit	sH;4
k:amount money if	BN<g
k:amount money month	3FlC
k:amount money must	>JZS
k:amount money not	;Oe:
k:amount money owed	U@YB
k:amount money paid	fBK2
k:amount money rent	OLV@
k:amount money we	=F^N
k:amount money you	MVW=
k:amount month	>E>g
k:amount must	9GfE
k:amount must paid	:KdA
k:amount new	>5L_
k:amount not	"b^O
k:amount not apply	>d@D
k:amount not debit	9@m7
k:amount not owed	DaN=
k:amount not we	CH@d
k:amount not you	^H>V
k:amount owed	a,i5
k:amount owed after	cLK7
k:amount owed by	KM7h
k:amount owed dated	]IZ:
k:amount owed not	cB:F
k:amount owed pay	dHS8
k:amount owed you	kL9;
k:amount paid	n5K:
k:amount paid money	85aS
k:amount paid you	nG0:
k:amount pay	N2UW
k:amount pay by	QC?_
k:amount pay money	X<JT
k:amount pay we	>LNZ
k:amount pay you	3Hp<
k:amount please	>6cK
k:amount please amount	RKV;
k:amount please not	;>jB
k:amount please pay	>NcH
k:amount premium	?D]J
k:amount received	k26C
k:amount refund	Qs5%
k:amount refund money	<p5-
k:amount refund you	^Z9;
k:amount rent	mE1C
k:amount send	O?PU
k:amount tell	OT=R
k:amount thanks	p:53
k:amount year	bF5Q
k:amount year we	eK;B
k:amount you	aVB@
k:amount you already	dE<C
k:amount you amount	Q@IV
k:amount you before	QM]=
k:amount you bill	KaP2
k:amount you contract	GNc>
k:amount you debit	O=SM
k:amount you deliver	>Lg9
k:amount you ends	aJ>L
k:amount you from	aLEB
k:amount you if	WCZ8
k:amount you money	=ZC^
k:amount you month	4C_e
k:amount you must	DJi9
k:amount you not	Aa7V
k:amount you owed	N;ZJ
k:amount you pay	R8NQ
k:amount you refund	[f15
k:amount you rent	OF]9
k:amount you tell	b;IB
k:amount you we	cJ7R
k:apply	AEbI
k:apply _ amount	SK^?
k:apply _ bill	a>BO
k:apply _ debit	HKf;
k:apply _ if	GBeA
k:apply _ instalment	HF>c
k:apply _ month	EL:h
k:apply _ not	@_>S
k:apply _ owed	EAg:
k:apply _ pay	]=V;
k:apply _ we	@aKH
k:apply after	>GKb
k:apply amount	VTT6
k:apply amount money	HaG7
k:apply amount owed	ECaA
k:apply by	:OQR
k:apply by dated	K[>U
k:apply dated	K@C_
k:apply debit	<Dt/
k:apply ends	=@c?
k:apply from	e;CG
k:apply if	7_T?
k:apply if you	BHaE
k:apply money	F2_P
k:apply money amount	FNd:
k:apply month	EBc=
k:apply not	H2k@
k:apply notice	F?c>
k:apply pay	NSV3
k:apply premium	:T[B
k:apply premium money	<@]J
k:apply refund	>?aL
k:apply refund you	DKaH
k:apply tell	M_?U
k:apply you	D=XU
k:before	@FS^
k:before _ before	7FUW
k:before _ bill	=PcB
k:before _ contract	MJ?b
k:before _ dated	>Jk=
k:before _ ends	O[Y=
k:before _ from	EJl:
k:before _ insurance	iF3>
k:before _ money	P/Ea
k:before _ not	K_3[
k:before _ owed	>Gl4
k:before _ pay	AeO:
k:before _ premium	DjL8
k:before _ received	nH/?
k:before _ refund	CFi6
k:before _ tell	[?9Z
k:before _ we	OYU>
k:before already	4@p6
k:before amount	caI)
k:before amount money	aNX=
k:before bill we	aGJ=
k:before by	LMAa
k:before cancel	HE<c
k:before closed	;Kf>
k:before cut	IH?c
k:before dated	;Bq6
k:before debit	S<h2
k:before dunning	YL@V
k:before ends	<RH[
k:before goeson	aJ;L
k:before if	N??a
k:before if you	^L9W
k:before instalment	C>UU
k:before instalment if	?LYO
k:before instalment money	GGaD
k:before insurance	^F<L
k:before itself	>LOY
k:before itself debit	>LOY
k:before lateby	>]HF
k:before money	03mL
k:before month	9Fi@
k:before new	a<6]
k:before not	Rc>B
k:before not cancel	GCe:
k:before not pay	Gc;G
k:before not you	Ea6a
k:before owed	89eD
k:before paid	E?TU
k:before pay	S,t"
k:before pay money	@Gl4
k:before pay not	cC@E
k:before pay you	@Ln5
k:before period	a?T;
k:before received	=?6j
k:before renew	IOc<
k:before rent	BBe<
k:before send	D[>U
k:before tell	VF=a
k:before thanks	BLe:
k:before visit	9EaK
k:before want you	HMaC
k:before we	I^9V
k:before we from	ZMT@
k:before we money	=FGd
k:before we not	FR7a
k:before we you	aC<J
k:before within	:BcI
k:before you contract	MJ?b
k:before you dated	CMl7
k:before you debit	_EG@
k:before you insurance	fG8?
k:before you money	Y<S4
k:before you not	Lj0J
k:before you pay	J_R-
k:before you refund	GGb=
k:before you we	GMd?
k:bill _ after	DYX?
k:bill _ already	Q7RU
k:bill _ amount	RH]?
k:bill _ before	7dGL
k:bill _ bill	:_W8
k:bill _ by	YXX2
k:bill _ can	UbL,
k:bill _ cancel	=Q[<
k:bill _ closed	b:KF
k:bill _ day	EFj:
k:bill _ debit	V6e2
k:bill _ form	a>a4
k:bill _ from	TFV?
k:bill _ goeson	EIaD
k:bill _ guarantee	6Xa:
k:bill _ if	P?n*
k:bill _ itself	?;m>
k:bill _ month	CDaO
k:bill _ must	[TC=
k:bill _ new	Fg9;
k:bill _ not	mV92
k:bill _ owed	Q*iC
k:bill _ paid	b4a/
k:bill _ pay	NFk3
k:bill _ permit	=HaK
k:bill _ please	fHE>
k:bill _ received	VYR-
k:bill _ refund	;SPP
k:bill _ rent	dL6G
k:bill _ send	=ai'
k:bill _ tell	_DR9
k:bill _ thanks	bIBE
k:bill _ valid	Be5T
k:bill _ within	Q=RP
k:bill _ year	<<@h
k:bill _ you	Oa['
k:bill after	4BgG
k:bill after pay	CHb=
k:bill after you	CIaB
k:bill already	]IN>
k:bill already amount	HGaC
k:bill already not	Ya7@
k:bill already paid	j:;I
k:bill already you	gF>8
k:bill amount	S_N-
k:bill amount already	^L9]
k:bill amount money	KZ7]
k:bill amount owed	38s4
k:bill amount pay	9@n=
k:bill amount you	aY9:
k:bill apply	B7p<
k:bill apply refund	ELbH
k:bill before money	@Kq.
k:bill before paid	@I_H
k:bill born	>TZ;
k:bill can	1c^'
k:bill can paid	>Jc@
k:bill can you	?WU<
k:bill cancel	L~2"
k:bill cancel already	EBaD
k:bill cancel bill	HfAB
k:bill cancel not	gR%7
k:bill cancel please	;aL@
k:bill cancel premium	JCa?
k:bill cancel you	<fO3
k:bill closed	;I]G
k:bill closed pay	LJ_@
k:bill contract	CKcC
k:bill dated	6PGf
k:bill day	T;[D
k:bill debit	~:<"
k:bill debit if	NLZ@
k:bill debit month	SNR@
k:bill debit not	k@@=
k:bill debit we	aLAG
k:bill debit you	RAa%
k:bill ends not	?eV"
k:bill ends you	6dV7
k:bill from you	GcA7
k:bill goeson not	FEaB
k:bill guarantee	,1Ih
k:bill if debit	UKW:
k:bill if you	V?X5
k:bill instalment	;;Bc
k:bill insurance	dC:D
k:bill itself	H>cF
k:bill itself not	DBc@
k:bill lateby	EAi;
k:bill money	AABn
k:bill money already	>=eH
k:bill money amount	jO3S
k:bill money can	aLE=
k:bill money day	MMh/
k:bill money debit	aNAM
k:bill money ends	HK@a
k:bill money if	jKB7
k:bill money not	GF:g
k:bill money owed	CF7i
k:bill money paid	^E^#
k:bill money pay	RFa0
k:bill money you	UGX?
k:bill month	YI,j
k:bill must	9CcH
k:bill must pay	?JWQ
k:bill must you	FCn4
k:bill new	4Zi(
k:bill new amount	C<o0
k:bill new pay	CAeA
k:bill not	DYX@
k:bill not apply	cHE4
k:bill not debit	I2m-
k:bill not if	6@kC
k:bill not itself	7AhH
k:bill not must	j<9F
k:bill not owed	f:=R
k:bill not paid	E:l9
k:bill not please	EM]=
k:bill not received	3^TA
k:bill not valid	Be5T
k:bill not we	0iAN
k:bill not you	8VUU
k:bill owed	E#t<
k:bill owed money	B?@d
k:bill paid	}3D"
k:bill paid can	Z=QA
k:bill paid debit	aK>K
k:bill paid from	<Nf>
k:bill paid thanks	bIBE
k:bill paid you	RZD8
k:bill pay	m*_"
k:bill pay amount	[FQ?
k:bill pay by	VFj-
k:bill pay day	ALm3
k:bill pay money	7/{5
k:bill pay not	VUP/
k:bill pay owed	FJcA
k:bill pay received	XFO<
k:bill pay we	f<C9
k:bill pay you	S?QK
k:bill period	5;@l
k:bill please	:fQA
k:bill please amount	CCbC
k:bill please not	2gLA
k:bill please pay	CFq2
k:bill please we	Eb?=
k:bill please you	SQ=^
k:bill premium	PV:Y
k:bill price	AFf>
k:bill price money	CHj4
k:bill received	j:E4
k:bill received you	@JST
k:bill refund	'rS"
k:bill refund amount	8bO?
k:bill refund you	C@f<
k:bill rent	E8X[
k:bill send	>hL:
k:bill send we	TD_=
k:bill subscri	[>?P
k:bill tell by	EaCC
k:bill tell you	:f?>
k:bill thanks	ZGS;
k:bill thanks you	ZGS;
k:bill valid	8cG7
k:bill we	P_]'
k:bill we can	FJbB
k:bill we received	VXM>
k:bill we send	;aSA
k:bill we you	>[TE
k:bill within	3?^R
k:bill year	^1UE
k:bill year insurance	eI;@
k:bill you	WNg&
k:bill you amount	/dEM
k:bill you can	EjC4
k:bill you cancel	A9hG
k:bill you day	YKT5
k:bill you ends	OWS9
k:bill you from	fO;J
k:bill you guarantee	:=g@
k:bill you insurance	HR]@
k:bill you money	[>MK
k:bill you new	Ic@=
k:bill you not	h:J7
k:bill you owed	A@h>
k:bill you paid	]?J=
k:bill you pay	Z7TJ
k:bill you permit	=HaK
k:bill you please	Ce=D
k:bill you refund	CLDa
k:bill you we	O@NV
k:born	+=Hw
k:born not	?Ae=
k:by	GIMa
k:by _ before	:Jk6
k:by _ by	EK:j
k:by _ can	5YRO
k:by _ cut	INBa
k:by _ dated	7c_8
k:by _ debit	]B[4
k:by _ deliver	MM;d
k:by _ dunning	NM?b
k:by _ form	FMaA
k:by _ if	QJ=a
k:by _ instalment	WK:b
k:by _ insurance	BK<g
k:by _ itself	KMb>
k:by _ lateby	GKj7
k:by _ new	aE=S
k:by _ not	5s3B
k:by _ paid	5JP^
k:by _ pay	KCl7
k:by _ permit	PMa;
k:by _ please	<PCd
k:by _ premium	UCj0
k:by _ received	cJ6M
k:by _ thanks	[L6N
k:by _ we	=DSX
k:by _ within	ALo3
k:by _ year	?Kc@
k:by _ you	DCKa
k:by already	H;Fa
k:by amount	?D:h
k:by before	>HaL
k:by bill	8x@1
k:by bill not	He==
k:by cancel	EF:f
k:by closed	IH@b
k:by contract	HEd=
k:by dated	8Wc@
k:by day	;C[Q
k:by day tell	JH>c
k:by debit	NAg>
k:by debit money	8FX]
k:by debit permit	PMb:
k:by discount	GM0q
k:by dunning	We>/
k:by ends	3DaO
k:by ends year	GMm3
k:by form	;HUW
k:by if	EL=f
k:by instalment	?CEc
k:by insurance money	[LW4
k:by itself pay	HOc=
k:by lateby	BICa
k:by money	4F[Y
k:by money not	=aEM
k:by money pay	K6k0
k:by month	PC=a
k:by month owed	dND6
k:by must	BEj8
k:by not	aG'^
k:by not pay	>YIU
k:by notice	JXc9
k:by owed	dFS8
k:by owed debit	ZNP=
k:by owed instalment	XN=a
k:by owed money	gN;C
k:by owed please	<LXR
k:by owed we	-MaS
k:by owed you	ELf3
k:by paid	2?[N
k:by pay	M<aN
k:by pay money	@N>d
k:by pay within	GLj7
k:by permit	cJZ6
k:by please amount	@Od?
k:by please pay	_JL:
k:by premium	HcQ5
k:by price	E8aE
k:by refund	WWR@
k:by refund debit	XK]5
k:by send	GD:f
k:by tell	T8GZ
k:by unless	EK9g
k:by we	2SaI
k:by we discount	NN>b
k:by we not	Gf@;
k:by we pay	DJc@
k:by we you	>CVV
k:by year	N@7i
k:by year after	MN@a
k:by you	L?MY
k:by you can	:GaL
k:by you dated	>B]I
k:by you ends	^H]<
k:by you insurance	CK<f
k:by you money	FNg=
k:by you month	ZJQ<
k:by you not	JY>W
k:by you owed	7Ng>
k:by you we	GNi8
k:can	3D]c
k:can _ already	@FRT
k:can _ amount	5:p:
k:can _ bill	R@^B
k:can _ can	a?OH
k:can _ cancel	LC?b
k:can _ day	KJ-t
k:can _ debit	E9j@
k:can _ dunning	G>l4
k:can _ from	9AfB
k:can _ if	G=^K
k:can _ instalment	?IfA
k:can _ money	_D9X
k:can _ month	DH9j
k:can _ not	@c=Q
k:can _ owed	MCcC
k:can _ pay	=As6
k:can _ please	FKl5
k:can _ premium	@<cG
k:can _ price	HAi8
k:can _ refund	KLi5
k:can _ send	KL_@
k:can _ we	>[MM
k:can _ within	IFcA
k:can _ you	9;_V
k:can amount	DEDa
k:can apply	@;K^
k:can bill	=MVQ
k:can bill you	B>M[
k:can by	U@DY
k:can by before	MJa>
k:can cancel	E1bK
k:can cancel by	MKb>
k:can contract	NI8g
k:can cut	IK9h
k:can debit	9CgB
k:can from	:HSV
k:can from you	>LOY
k:can goeson	KN<d
k:can guarantee	ILBa
k:can instalment	9El8
k:can insurance	VE8a
k:can money must	NPa@
k:can money owed	[KV?
k:can month	?FH]
k:can not	76Ek
k:can not owed	BJaF
k:can not pay	HKf7
k:can not please	JNf9
k:can owed	8>n5
k:can paid	:EeG
k:can paid not	GKe<
k:can pay	)?bU
k:can pay amount	<Lh@
k:can pay by	JLc?
k:can pay debit	8Gg@
k:can please	XG]<
k:can premium	@E^G
k:can received	eJ<>
k:can refund	DBt)
k:can refund you	GDj3
k:can send	GEh:
k:can subscri	GLf;
k:can tell	EFEa
k:can visit	aGQ>
k:can want	GDaD
k:can we	>AVW
k:can we not	M:dF
k:can we you	F>WQ
k:can within day	ML:f
k:can within you	HMd:
k:can year	>HeA
k:can you	4XWO
k:can you after	NK=d
k:can you before	JK?b
k:can you if	H?^H
k:can you instalment	@Kj6
k:can you not	Cg<F
k:can you owed	FFeA
k:can you refund	KLd9
k:can you tell	DFcA
k:can you we	Da5S
k:can you within	LGm5
k:cancel	5ba;
k:cancel _ already	a/[>
k:cancel _ amount	bCN7
k:cancel _ apply	A7cI
k:cancel _ bill	>gM:
k:cancel _ by	Y;^=
k:cancel _ contract	H<QX
k:cancel _ dated	BBi;
k:cancel _ day	<TUI
k:cancel _ debit	GMy"
k:cancel _ if	=Le<
k:cancel _ insurance	=bHI
k:cancel _ lateby	@SNQ
k:cancel _ money	>>}'
k:cancel _ month	6SWJ
k:cancel _ must	-al.
k:cancel _ new	><iD
k:cancel _ not	6j-[
k:cancel _ notice	5?cL
k:cancel _ owed	=XY@
k:cancel _ pay	.Ow)
k:cancel _ period	C>k9
k:cancel _ premium	@Mi0
k:cancel _ send	>ZV?
k:cancel _ subscri	@DVR
k:cancel _ tell	<5Pa
k:cancel _ visit	GDcC
k:cancel _ we	W[].
k:cancel _ within	EIl3
k:cancel _ year	GWW@
k:cancel _ you	E@aL
k:cancel after	<+~%
k:cancel after debit	BDg<
k:cancel after not	MAb>
k:cancel after premium	F=bB
k:cancel after you	GAl3
k:cancel already	-w6.
k:cancel amount	'[d"
k:cancel amount bill	KaBB
k:cancel amount money	MCaA
k:cancel amount owed	FbB=
k:cancel apply	EB=f
k:cancel before	OkT(
k:cancel before bill	Fg:J
k:cancel before debit	YIc9
k:cancel before money	H;l8
k:cancel before owed	KDl5
k:cancel before you	KU_7
k:cancel bill	@]_#
k:cancel bill money	AGe2
k:cancel bill not	>aFJ
k:cancel by	F>p6
k:cancel by day	MJo/
k:cancel by pay	E9m:
k:cancel by we	GAh8
k:cancel by you	C?Ca
k:cancel can	X<RJ
k:cancel can by	_HV9
k:cancel closed	>k=5
k:cancel confirm	IEi5
k:cancel contract	C9XS
k:cancel day	;3[S
k:cancel day if	ECe?
k:cancel debit	%Pm2
k:cancel debit contract	LFe=
k:cancel debit notice	<YX?
k:cancel ends	;@J^
k:cancel from	7g?E
k:cancel if	?>gB
k:cancel if premium	OMe:
k:cancel if you	FAbC
k:cancel instalment	<^IB
k:cancel lateby	W4v.
k:cancel lateby premium	J<h=
k:cancel money	A;~"
k:cancel money owed	K9v,
k:cancel money pay	K?g?
k:cancel must	D9aO
k:cancel must pay	L9Ma
k:cancel not	PhB3
k:cancel not already	h5@C
k:cancel not amount	h0D<
k:cancel not cancel	KCi7
k:cancel not if	FZQ5
k:cancel not owed	Eh:D
k:cancel not pay	#Xa9
k:cancel not tell	>6^Q
k:cancel not you	CST<
k:cancel notice	H:SS
k:cancel owed	?1|0
k:cancel pay	=@dD
k:cancel pay within	FJc<
k:cancel pay you	MBfC
k:cancel please	:]X/
k:cancel please not	>hCB
k:cancel please pay	CUa3
k:cancel premium	AEr.
k:cancel premium money	G<XL
k:cancel premium not	Lb?A
k:cancel premium owed	BBn6
k:cancel received	0Y?[
k:cancel rent	A]Q@
k:cancel send	GaAL
k:cancel starts	LFc;
k:cancel subscri	@D[Q
k:cancel tell	X^J<
k:cancel visit	:BbL
k:cancel we	?93r
k:cancel we received	=CXP
k:cancel within	?bR-
k:cancel within day	A_R5
k:cancel within lateby	HaL?
k:cancel you	<_^>
k:cancel you amount	Ka@J
k:cancel you bill	GVa1
k:cancel you contract	K?MZ
k:cancel you debit	FHm9
k:cancel you insurance	=bCM
k:cancel you not	=]9W
k:cancel you pay	G3s5
k:cancel you we	H[[:
k:closed	>Q@a
k:closed _ already	AG?c
k:closed _ by	HIg9
k:closed _ money	BD7j
k:closed _ not	>Pi5
k:closed _ paid	OOe;
k:closed _ premium	_@U<
k:closed amount	U<JT
k:closed by	DY=X
k:closed day	;HDf
k:closed from	>C<i
k:closed from already	BG>d
k:closed money	N<Z@
k:closed new	^AT:
k:closed not	iZ):
k:closed pay	LJ_@
k:closed pay by	LJ_@
k:closed tell	Db=A
k:closed we	;>Ag
k:closed you	>V7d
k:confirm	LQ_:
k:confirm _ money	Rc?.
k:confirm money	A7eC
k:confirm pay	J4n4
k:confirm you	/eDN
k:confirm you money	6gB0
k:contract	8LIh
k:contract _ before	La@N
k:contract _ bill	>FTW
k:contract _ by	F@dC
k:contract _ day	FK;g
k:contract _ ends	W</Y
k:contract _ money	3;[Q
k:contract _ month	HJcA
k:contract _ not	a=AS
k:contract _ owed	MDd=
k:contract _ pay	GJk6
k:contract _ please	NGe=
k:contract _ premium	D][2
k:contract _ send	MMa@
k:contract cancel not	KGaC
k:contract cancel owed	MDd=
k:contract cancel please	NGe=
k:contract cancel premium	IU_1
k:contract closed	LId;
k:contract ends	<S?_
k:contract goeson	ELAb
k:contract if you	MLaA
k:contract instalment	g?B9
k:contract lateby	ONa?
k:contract money	@:^M
k:contract month	DK<g
k:contract not	=TaE
k:contract not bill	FN<^
k:contract owed	aJH>
k:contract pay	V;TE
k:contract premium	Hh:7
k:contract price	HJ=c
k:contract renew	CD?c
k:contract tell	JFc=
k:contract year	FG=e
k:contract you	?XRN
k:cut	4FIm
k:cut _ amount	>FbE
k:cut _ cancel	D?VQ
k:cut _ day	NN>a
k:cut _ ends	CJj7
k:cut _ if	=a9U
k:cut _ money	F@c@
k:cut _ not	Df5Q
k:cut _ owed	@HYN
k:cut _ pay	C?i>
k:cut _ you	CDbF
k:cut bill pay	MLa;
k:cut day	MNa@
k:cut from	;D;j
k:cut if you	MLa@
k:cut not	;VFZ
k:cut not if	FbG:
k:cut not pay	G>VQ
k:cut owed	<?N[
k:cut pay	5Ar9
k:cut received	B@f9
k:cut we	@=Fb
k:cut we pay	HIk3
k:cut you	=][A
k:cut you amount	>GaL
k:cut you money	MCb?
k:cut you not	K^9U
k:cut you pay	JGc:
k:dated	FGJa
k:dated _ after	ONa?
k:dated _ amount	_N@E
k:dated _ apply	KMAa
k:dated _ bill	4D]Q
k:dated _ debit	TMd;
k:dated _ money	ENDa
k:dated _ month	CK+r
k:dated _ not	D[:[
k:dated _ pay	5OXW
k:dated _ we	HL>c
k:dated _ you	X<A^
k:dated amount	EL<h
k:dated bill	1=N_
k:dated by	7C_N
k:dated can	>ZIM
k:dated cut	:HN]
k:dated debit	~F2'
k:dated form	ADg:
k:dated lateby	>HJa
k:dated lateby pay	BKEa
k:dated leave	FLb>
k:dated money	@F_I
k:dated not	5NPW
k:dated notice	IN?e
k:dated owed	Y4d8
k:dated pay	:A[S
k:dated please	E_S=
k:dated please pay	MIbA
k:dated thanks	<Oc@
k:dated we	9GXW
k:dated you	M;=c
k:day	L>Le
k:day _ already	YM9_
k:day _ amount	d<KA
k:day _ bill	fAEL
k:day _ contract	JFi9
k:day _ debit	9Kf?
k:day _ deliver	LL=c
k:day _ discount	L<aD
k:day _ form	<L^I
k:day _ from	WL8c
k:day _ guarantee	CHm1
k:day _ insurance	gI9E
k:day _ paid	XIR<
k:day _ premium	]XA@
k:day _ starts	JIe:
k:day _ tell	<FK[
k:day _ visit	[La6
k:day _ you	2V]K
k:day after	dD3[
k:day after bill	gH7E
k:day already	<?Ka
k:day amount	TG]@
k:day amount money	:KaE
k:day bill	=dEA
k:day bill not	F]@O
k:day by	EI5n
k:day cancel	;=k<
k:day cancel contract	LKg7
k:day contract	IKp0
k:day dated	?FNV
k:day dated bill	?FNU
k:day debit	eFL>
k:day deliver	JL=b
k:day from	FDAd
k:day from you	?GF^
k:day if	7?aK
k:day if you	CGcB
k:day lateby	LM4l
k:day money	X<-c
k:day money amount	bGD>
k:day month	PG_>
k:day must	FGm4
k:day must you	FGm3
k:day not	?3m?
k:day not pay	iD3U
k:day notice	JK;e
k:day paid	hLS1
k:day pay	1E<t
k:day pay you	<LbL
k:day period	UaC?
k:day please	_IM6
k:day send	X?OK
k:day we	ECx)
k:day you	Y?HS
k:day you form	<L^I
k:day you from	MO?a
k:day you money	gN6X
k:day you not	EGaD
k:day you pay	U@SB
k:debit	bCW?
k:debit _ after	dGZ(
k:debit _ amount	4DbS
k:debit _ apply	9DaN
k:debit _ before	VHZ:
k:debit _ bill	SB^5
k:debit _ by	ERbC
k:debit _ can	OHq+
k:debit _ contract	cI;S
k:debit _ discount	?JZL
k:debit _ ends	N[L=
k:debit _ form	7IeI
k:debit _ from	;Cl@
k:debit _ guarantee	aBHA
k:debit _ if	KTX@
k:debit _ instalment	cGAF
k:debit _ itself	@JcB
k:debit _ money	TG_6
k:debit _ month	eFI:
k:debit _ must	@GhC
k:debit _ new	V@WD
k:debit _ owed	U?g(
k:debit _ paid	N@ZH
k:debit _ pay	[?^2
k:debit _ period	FLb>
k:debit _ permit	aIV3
k:debit _ please	FFp5
k:debit _ rent	PF[;
k:debit _ send	6Ip>
k:debit _ subscri	YJ_9
k:debit _ tell	]:X'
k:debit _ within	FJr/
k:debit _ year	fEL7
k:debit _ you	[Gl#
k:debit already	a=:U
k:debit already bill	mA5<
k:debit already send	:LhC
k:debit amount	H=v%
k:debit amount ends	AMa?
k:debit amount money	WKX7
k:debit amount owed	8KiE
k:debit amount pay	RIf.
k:debit amount you	bI@E
k:debit apply	?S_=
k:debit before	e=]-
k:debit bill	DZa>
k:debit bill pay	MNf:
k:debit bill you	YJP9
k:debit by	@Ta?
k:debit by you	@[NK
k:debit can	>W^@
k:debit can we	HN_?
k:debit cancel	RDa@
k:debit cancel please	IIeC
k:debit closed	;e;C
k:debit contract	UEd;
k:debit cut	CLaH
k:debit dated	bB<C
k:debit day	iGM+
k:debit day after	iIB1
k:debit day pay	<Mi5
k:debit day you	[PR?
k:debit deliver	=KM[
k:debit discount	CGi5
k:debit discount you	<Ih:
k:debit ends	UPh%
k:debit ends money	6JkN
k:debit ends not	D@c@
k:debit ends please	CKd<
k:debit ends we	AGk3
k:debit ends you	ALeM
k:debit from	A<n8
k:debit from you	]9R:
k:debit goeson	UH^9
k:debit goeson not	IOi9
k:debit goeson please	aKS:
k:debit goeson you	@I[N
k:debit guarantee	;bQ-
k:debit guarantee not	<0q2
k:debit if	OE_=
k:debit if pay	8Kk8
k:debit if you	JNbA
k:debit insurance	QB_:
k:debit insurance money	5Lm<
k:debit itself	^?S9
k:debit itself money	1NlE
k:debit itself not	88^U
k:debit lateby	eAV5
k:debit lateby day	YM=P
k:debit leave	JW@S
k:debit money	q9E>
k:debit money amount	9LW[
k:debit money apply	@IgA
k:debit money month	_MX6
k:debit money not	6?VW
k:debit money please	?LaM
k:debit money you	VIX3
k:debit month	mA;F
k:debit month not	VHV5
k:debit month you	dKB@
k:debit must	@Ii:
k:debit new	eEZ/
k:debit new bill	7HkJ
k:debit not	F3eP
k:debit not cancel	KBf8
k:debit not ends	@DH_
k:debit not must	:Hq:
k:debit not pay	u82H
k:debit not please	EHj;
k:debit not we	KHg0
k:debit notice cancel	Ka>E
k:debit notice paid	W@V:
k:debit owed	2=aY
k:debit owed money	?Ke<
k:debit owed you	ANaJ
k:debit paid	tD75
k:debit pay	B9p;
k:debit pay by	BIi9
k:debit pay can	6KbG
k:debit pay discount	OOg7
k:debit pay itself	=LdG
k:debit pay money	jJ1R
k:debit pay not	MCn9
k:debit pay owed	[BQ:
k:debit permit	U;ML
k:debit permit debit	FFh2
k:debit permit ends	OE_-
k:debit please	>Cy+
k:debit please pay	:Fk?
k:debit please you	SIm*
k:debit premium	6Er1
k:debit received	<Ir.
k:debit refund	4Sq2
k:debit renew	jEC4
k:debit rent	HHm'
k:debit send	XS@I
k:debit send form	?Ih?
k:debit send not	gF:?
k:debit send we	QG6e
k:debit starts	GLj6
k:debit subscri	WMa:
k:debit tell	g<DE
k:debit tell you	?KdF
k:debit thanks	gI<@
k:debit thanks you	gI<@
k:debit we month	=JOZ
k:debit we not	GR?^
k:debit we pay	[N?W
k:debit we please	TI^3
k:debit we you	aHJ?
k:debit within	?Lq1
k:debit within day	DNd;
k:debit year	aT^1
k:debit you	aCa3
k:debit you already	PLT?
k:debit you bill	P@b-
k:debit you day	SN8X
k:debit you insurance	]A=P
k:debit you money	<=iI
k:debit you month	nI;1
k:debit you must	LJc;
k:debit you owed	UMZ6
k:debit you pay	5KaM
k:debit you permit	]KQ:
k:debit you please	YMQ;
k:debit you rent	PF[;
k:debit you send	<JhC
k:debit you tell	_6O+
k:debit you we	aGR6
k:deliver	@5Kh
k:deliver _ by	BN@b
k:deliver _ money	4Bf?
k:deliver _ pay	4@v)
k:deliver _ you	QK[>
k:deliver after	:?gD
k:deliver after pay	:Ao1
k:deliver day	7KL]
k:deliver money	"8oI
k:deliver not	^F<V
k:deliver paid	SG/c
k:deliver pay	-@iJ
k:deliver we	QM9a
k:deliver you pay	KGa>
k:discount	7PZQ
k:discount _ amount	CaAE
k:discount _ apply	HDc>
k:discount _ bill	=NcC
k:discount _ if	@IcG
k:discount _ money	@SUD
k:discount _ month	:?y.
k:discount _ owed	;b<S
k:discount _ pay	ELBc
k:discount _ within	MOb=
k:discount _ year	/D{'
k:discount _ you	77p4
k:discount already	5>cK
k:discount amount	6hC;
k:discount amount money	DVR8
k:discount apply	6nH)
k:discount bill	FHcB
k:discount by	UG;[
k:discount debit	D@@a
k:discount free	FEd=
k:discount if	GIe<
k:discount money	F+dH
k:discount money bill	>Kk7
k:discount money month	@KcF
k:discount money year	CLj4
k:discount not	D:^M
k:discount pay	)5dN
k:discount pay within	MOb=
k:discount pay year	8El5
k:discount you	PVY6
k:discount you amount	CaAE
k:dunning _ amount	V@Z8
k:dunning _ can	IJ=e
k:dunning _ not	GE@a
k:dunning _ send	dM?>
k:dunning _ we	]E=O
k:dunning _ year	?J_H
k:dunning _ you	SRY9
k:dunning amount	DWZ;
k:dunning can	6AcE
k:dunning dated	fG6=
k:dunning dated send	dM?>
k:dunning free	DCb?
k:dunning insurance you	aEU6
k:dunning money	AG;i
k:dunning not	_@6]
k:dunning premium	cGA=
k:dunning price	DNBc
k:dunning send	?[U;
k:dunning we	ZF4a
k:dunning you	WE4_
k:ends _ amount	[[Q2
k:ends _ before	aL]9
k:ends _ contract	MM?a
k:ends _ debit	hDO/
k:ends _ ends	9[[C
k:ends _ from	XFX:
k:ends _ if	GGDa
k:ends _ insurance	S]<E
k:ends _ itself	mH8=
k:ends _ money	AEf>
k:ends _ must	LKf;
k:ends _ owed	>ICc
k:ends _ paid	8AWZ
k:ends _ pay	HCt0
k:ends _ please	R[=P
k:ends _ received	cOH<
k:ends _ rent	[NZ<
k:ends _ subscri	>Fg>
k:ends _ we	N=i6
k:ends _ you	D5j@
k:ends amount	NH_>
k:ends bill	>8dJ
k:ends by	@X=_
k:ends can	KH=b
k:ends can you	MI@_
k:ends cancel	D5gH
k:ends cancel not	D:h<
k:ends contract	FH;c
k:ends dated	CH?e
k:ends day	@G;n
k:ends debit	eP=D
k:ends debit itself	oK</
k:ends debit not	:GN[
k:ends from	FJ>e
k:ends if	JH1g
k:ends insurance	IG>]
k:ends itself	YKU9
k:ends money	F:_I
k:ends money debit	eMD;
k:ends month	K>[L
k:ends new	cG;@
k:ends not	8Ek@
k:ends owed	@DXM
k:ends paid	:Lf>
k:ends pay	V>g/
k:ends pay we	JMd<
k:ends period	@CVU
k:ends please	a1[<
k:ends please not	l36G
k:ends please pay	;Kj>
k:ends premium	>aDM
k:ends premium not	Ka=U
k:ends renew	1GhE
k:ends rent	bNCA
k:ends subscri	If:<
k:ends subscri not	If:<
k:ends we not	AFh;
k:ends year	EGdB
k:ends you amount	TFa:
k:ends you from	PI[=
k:ends you insurance	S]<E
k:ends you new	GWa9
k:ends you not	Da?Y
k:ends you paid	?CcA
k:ends you subscri	>Fg>
k:ends you we	Z>X:
k:first:after	(IBp
k:first:already	M9>h
k:first:amount	AO0p
k:first:apply	9.]Z
k:first:before	EY6c
k:first:bill	CBKe
k:first:born	/;6{
k:first:by	FT&k
k:first:can	"H@v
k:first:cancel	0^NG
k:first:closed	8I5o
k:first:confirm	-aQH
k:first:contract	8N:j
k:first:cut	%PKe
k:first:dated	=E1s
k:first:day	E3<o
k:first:debit	A=Kh
k:first:deliver	:*Hn
k:first:discount	4VOO
k:first:dunning	I60v
k:first:ends	%<Sk
k:first:form	C>Ai
k:first:free	0VHV
k:first:from	6J4v
k:first:goeson	SN@V
k:first:guarantee	3^RO
k:first:if	<>Ko
k:first:instalment	A9Dl
k:first:insurance	8CAr
k:first:itself	X3CW
k:first:lateby	:KCe
k:first:money	;J?s
k:first:month	05?x
k:first:must	%8@u
k:first:new	H="|
k:first:not	1SJg
k:first:notice	C;UW
k:first:offer	%_4S
k:first:owed	98Bt
k:first:paid	_8(a
k:first:pay	N1En
k:first:period	@=4v
k:first:permit	'MDq
k:first:please	8J8v
k:first:premium	K><k
k:first:received	V;9a
k:first:refund	"aSN
k:first:renew	?O=d
k:first:rent	A:/~
k:first:send	>G@g
k:first:starts	%L@r
k:first:subscri	MB2j
k:first:tell	1LAo
k:first:thanks	B8Qa
k:first:trial	._II
k:first:undefined	;G7v
k:first:unless	L:.l
k:first:visit	2JIh
k:first:want	3@Mg
k:first:we	GE:p
k:first:week	=:*u
k:first:within	?U8g
k:first:year	)6Qh
k:first:you	EG@p
k:form	=8aa
k:form _ bill	DLdA
k:form _ debit	;Gi;
k:form _ form	FIb@
k:form _ from	8K]V
k:form _ month	LLa<
k:form _ not	EBdC
k:form _ tell	]BY4
k:form _ year	YD[8
k:form apply	<H[V
k:form bill	_>CO
k:form by	BI9j
k:form dated	8Hn2
k:form debit	>Gt+
k:form debit form	HKaD
k:form deliver	IMa@
k:form not	R?NS
k:form owed	OJ>]
k:form pay	cBZ6
k:form send	AHq5
k:form send you	BKm4
k:form valid	G>QX
k:form we	>Gq1
k:form we not	NKh7
k:form within	LK>b
k:form you	L>^F
k:form you tell	^AS8
k:free	)WNX
k:free _ day	LI9f
k:free _ money	DBo0
k:free _ owed	Faa1
k:free _ year	LJb?
k:free by day	LJ:e
k:free money	Ib>A
k:free not	GaW0
k:free trial	NKc=
k:free you	P?MV
k:from _ after	aLHI
k:from _ already	BK5k
k:from _ amount	XHR>
k:from _ bill	0EiM
k:from _ can	XK9b
k:from _ contract	YG>S
k:from _ dated	OFa@
k:from _ day	aECJ
k:from _ debit	6CBm
k:from _ ends	CLdJ
k:from _ from	aID@
k:from _ insurance	7;eM
k:from _ itself	=GcE
k:from _ lateby	?GTV
k:from _ money	n2S.
k:from _ new	;Fm7
k:from _ notice	eLE<
k:from _ pay	]IY3
k:from _ period	7HcK
k:from _ premium	6Tm1
k:from _ refund	gB@<
k:from _ send	bI=K
k:from _ tell	TH=a
k:from _ we	NFb=
k:from _ year	0Al=
k:from _ you	X>l-
k:from after	SM>]
k:from already	6ELf
k:from amount	5LiK
k:from bill	W1NS
k:from bill year	9Eg;
k:from bill you	BGaC
k:from by	O9i6
k:from deliver	LM?^
k:from dunning	gH@<
k:from if	@LS[
k:from instalment	WKd7
k:from insurance	^DQ:
k:from lateby	:EP]
k:from lateby bill	IKa@
k:from money	]@:W
k:from money amount	SKa:
k:from money pay	YKd9
k:from month	<A9j
k:from new	3Cr?
k:from new bill	6Gk?
k:from new ends	5MjC
k:from new period	:Lg;
k:from not	O^>N
k:from not notice	fLH9
k:from not pay	8X]A
k:from owed	JL=c
k:from pay	7Sh9
k:from pay you	9Cj<
k:from period	<EfB
k:from please	IJi0
k:from premium	Q=_A
k:from received not	LJi6
k:from refund	^CQ;
k:from refund you	cF;C
k:from rent	j>A7
k:from send	cD?A
k:from tell	EF=g
k:from we	A>[U
k:from we premium	8Hi<
k:from year new	JKd;
k:from you after	eMR8
k:from you can	aL@Z
k:from you contract	YG>R
k:from you debit	;J?j
k:from you from	fI=;
k:from you insurance	9<hF
k:from you itself	?Hb@
k:from you lateby	?GTV
k:from you money	l<C8
k:from you new	7HgB
k:from you paid	UHW>
k:from you pay	kB<F
k:from you please	ODa8
k:from you refund	gB@<
k:from you send	bI=K
k:from you we	UIa0
k:goeson _ already	dM:J
k:goeson _ bill	CHBc
k:goeson _ by	EOEa
k:goeson _ can	L]@T
k:goeson _ goeson	?DH]
k:goeson _ itself	9MiA
k:goeson _ money	ZWO9
k:goeson _ not	BW=_
k:goeson _ owed	Y_8G
k:goeson _ paid	ZIO>
k:goeson _ pay	M7ZM
k:goeson _ please	FHf9
k:goeson _ price	[G@O
k:goeson _ we	ZC@X
k:goeson _ year	AFaG
k:goeson bill	<fH;
k:goeson by	OH<Z
k:goeson debit	gCJ4
k:goeson dunning	KI@^
k:goeson from	7H<j
k:goeson insurance	a@P8
k:goeson itself	IM<a
k:goeson lateby	aL7L
k:goeson money	[XP1
k:goeson money owed	Ja>G
k:goeson month	bJ:J
k:goeson not	P'lG
k:goeson not pay	??hB
k:goeson owed	3=]R
k:goeson pay	IDl/
k:goeson pay you	BLcA
k:goeson please	UJW=
k:goeson received	<FcI
k:goeson we	H=VS
k:goeson we money	CCh7
k:goeson year	<L?e
k:goeson you	[:NJ
k:goeson you money	D]P9
k:goeson you not	=EM_
k:goeson you pay	O<LU
k:goeson you we	aHK:
k:guarantee _ bill	GNY<
k:guarantee _ can	KJa:
k:guarantee _ day	ONa?
k:guarantee _ debit	<SV=
k:guarantee _ from	CFDa
k:guarantee _ if	G4hB
k:guarantee _ lateby	GDaE
k:guarantee _ money	@eM,
k:guarantee _ pay	W<W/
k:guarantee _ price	@h5<
k:guarantee _ send	?KQY
k:guarantee _ year	7HbR
k:guarantee amount	b>;T
k:guarantee bill	NUU0
k:guarantee cancel	LIa@
k:guarantee cut day	ONa?
k:guarantee debit	>h<>
k:guarantee discount	Da=I
k:guarantee free	Bg=5
k:guarantee if	KHaD
k:guarantee insurance	:KaW
k:guarantee money	[MZ1
k:guarantee month	==;j
k:guarantee not	)a^"
k:guarantee not bill	7Pa>
k:guarantee not can	KJa:
k:guarantee not debit	<SV=
k:guarantee not if	=7fF
k:guarantee not lateby	GDaE
k:guarantee not price	Ga=F
k:guarantee period	Z?Q8
k:guarantee year	6;/r
k:guarantee you	bSE;
k:guarantee you pay	]>N1
k:guarantee you send	?KQY
k:if	ECUa
k:if _ after	DGd@
k:if _ already	-OpA
k:if _ amount	5CgH
k:if _ apply	0Jl>
k:if _ before	@ZMO
k:if _ bill	9DYS
k:if _ can	KJ8g
k:if _ cut	KL@^
k:if _ dated	AJ;h
k:if _ day	iAL@
k:if _ debit	>Bv0
k:if _ deliver	5LdS
k:if _ dunning	SJ?[
k:if _ ends	ZFa4
k:if _ goeson	M<fA
k:if _ guarantee	aF@L
k:if _ instalment	2AlD
k:if _ itself	@H[Q
k:if _ lateby	CFcA
k:if _ leave	ZL:U
k:if _ month	QE0k
k:if _ must	?KOX
k:if _ new	YIa8
k:if _ not	DO-t
k:if _ owed	HCCc
k:if _ paid	"?aa
k:if _ pay	(@cR
k:if _ period	JN?b
k:if _ please	QH@^
k:if _ received	=aGR
k:if _ refund	IAk*
k:if _ subscri	;G^N
k:if _ tell	D?=i
k:if _ we	K@ZM
k:if _ within	LL?a
k:if _ you	a@MF
k:if already day	qI+M
k:if already debit	;LfD
k:if already not	I^7[
k:if already paid	#ChR
k:if already pay	?Hi<
k:if already you	[@JK
k:if amount	M9OY
k:if apply	@DVQ
k:if before	@<aO
k:if bill	';~8
k:if bill already	/Au6
k:if bill debit	:MeI
k:if by	>E:l
k:if by day	NO<d
k:if by ends	KNa?
k:if can	=ALa
k:if cancel	7<cI
k:if cancel after	LLd<
k:if confirm	E6fC
k:if cut	C_P;
k:if cut you	FRY<
k:if debit	b?JC
k:if debit day	8NhH
k:if debit money	gN=@
k:if debit not	@LaL
k:if debit pay	OOg7
k:if debit we	[N@R
k:if discount	[?Z5
k:if discount you	aFE?
k:if dunning	aH<M
k:if goeson	BLBa
k:if lateby	gFD>
k:if lateby day	]MS9
k:if money already	XJd7
k:if month	lA(Q
k:if must we	NNc<
k:if not	<W-s
k:if not by	FJEb
k:if not paid	HJ6h
k:if not pay	56Fd
k:if not received	G_9U
k:if not we	FE@a
k:if owed you	fJ?9
k:if paid	9FDd
k:if paid before	KK>b
k:if paid by	GMAa
k:if pay	"IpN
k:if pay already	9Bj=
k:if pay you	8.eI
k:if premium	=DOZ
k:if premium paid	EMd<
k:if received	>;Ce
k:if refund	?=M]
k:if renew	YB:[
k:if renew if	eMC@
k:if renew you	FJa?
k:if send	=E{%
k:if unless	UL]9
k:if want	O4ZL
k:if want you	D6gC
k:if we	>CBk
k:if within	IFaC
k:if within day	MMa@
k:if year	K<IZ
k:if year from	aLBC
k:if you	IIaF
k:if you already	+;ZW
k:if you apply	>McB
k:if you bill	>KYM
k:if you by	MN=d
k:if you can	MM>c
k:if you day	aJT>
k:if you debit	MDa;
k:if you instalment	CBdC
k:if you insurance	GJaC
k:if you paid	<?QX
k:if you pay	,LcI
k:if you please	KJ<b
k:if you refund	IAk*
k:if you renew	^OS>
k:if you subscri	=MYQ
k:if you we	?JH_
k:instalment	D>YX
k:instalment _ after	oF6:
k:instalment _ amount	b<S6
k:instalment _ before	GKaC
k:instalment _ by	SaDB
k:instalment _ can	KMf9
k:instalment _ debit	mI?1
k:instalment _ from	HIe8
k:instalment _ if	VEb6
k:instalment _ instalment	QEa;
k:instalment _ itself	hL<>
k:instalment _ money	4HOa
k:instalment _ new	fK<=
k:instalment _ not	VD9b
k:instalment _ paid	Aa<V
k:instalment _ pay	RAe4
k:instalment _ premium	;J]M
k:instalment _ year	?JTX
k:instalment _ you	[Cd-
k:instalment already	,AbL
k:instalment already ends	KEbB
k:instalment amount	^4N5
k:instalment apply	C;[N
k:instalment bill	X=8[
k:instalment by	bI]8
k:instalment can	7GJh
k:instalment cancel	8Zp%
k:instalment cancel amount	J;j;
k:instalment day	dG3H
k:instalment debit	nGN*
k:instalment debit itself	cMC?
k:instalment debit month	cMF:
k:instalment debit you	gM:E
k:instalment ends	g:Y0
k:instalment from	mM>9
k:instalment from you	mN>6
k:instalment goeson	BDbG
k:instalment if	>GXR
k:instalment if pay	>Lk5
k:instalment leave	WO]=
k:instalment money	8>Rd
k:instalment money amount	cKI<
k:instalment money by	AO=h
k:instalment money month	@NGa
k:instalment money owed	WM=Z
k:instalment month	PM:_
k:instalment new	?O^S
k:instalment not from	ALd>
k:instalment not paid	Ja:Q
k:instalment not you	1DjL
k:instalment notice	>a4I
k:instalment owed	5@WX
k:instalment paid	PFi,
k:instalment paid instalment	SKc3
k:instalment paid money	FNd;
k:instalment paid you	MJY:
k:instalment pay	2<lE
k:instalment pay you	JNf9
k:instalment please pay	BEh<
k:instalment premium	FF?a
k:instalment received	"BpC
k:instalment received money	<KGa
k:instalment received pay	;NcD
k:instalment we	gG3N
k:instalment year	BFh;
k:instalment you	[?VA
k:instalment you new	fK<=
k:instalment you pay	]H:W
k:instalment you we	cL]/
k:insurance	LAIa
k:insurance _ already	WFX3
k:insurance _ amount	]DW-
k:insurance _ bill	MU@Z
k:insurance _ by	3Kt1
k:insurance _ contract	?HaK
k:insurance _ debit	hFT%
k:insurance _ ends	>LAf
k:insurance _ from	Jc=?
k:insurance _ if	CEaI
k:insurance _ insurance	[EU<
k:insurance _ itself	@MD_
k:insurance _ money	4FgH
k:insurance _ must	L^<[
k:insurance _ not	i*[4
k:insurance _ owed	QAd8
k:insurance _ pay	YTM=
k:insurance _ please	JOq0
k:insurance _ premium	Fk@;
k:insurance _ refund	3ElC
k:insurance _ renew	<K7l
k:insurance _ tell	;GbI
k:insurance _ we	f>3N
k:insurance _ you	a>S=
k:insurance already	SE2a
k:insurance already we	VK6W
k:insurance apply	F^?L
k:insurance apply premium	Ma>D
k:insurance before	>6cN
k:insurance bill	iNN%
k:insurance bill you	<AcM
k:insurance by	f=S7
k:insurance by pay	dJJ<
k:insurance by you	VE[:
k:insurance cancel	?^a2
k:insurance cancel from	Kc==
k:insurance cancel if	NLd;
k:insurance cancel pay	LGp(
k:insurance cancel premium	GaJ8
k:insurance dated	@aa9
k:insurance debit you	aNCD
k:insurance dunning	?IaK
k:insurance ends	=ELa
k:insurance from	4aIS
k:insurance goeson	aNDJ
k:insurance if renew	=K7j
k:insurance instalment	aHBH
k:insurance itself	7FEg
k:insurance leave	;MCg
k:insurance money	>A~%
k:insurance money debit	[JQ9
k:insurance money pay	@EeB
k:insurance money please	JOq0
k:insurance money you	aIV*
k:insurance not owed	<BdI
k:insurance owed money	JOd;
k:insurance paid amount	_KQ/
k:insurance paid by	:Nd@
k:insurance paid debit	UMZ6
k:insurance paid money	6LbE
k:insurance pay	^:[4
k:insurance pay already	[GK>
k:insurance pay we	_D;K
k:insurance pay you	UGX4
k:insurance please	EKc>
k:insurance please pay	EKc>
k:insurance premium	Na/M
k:insurance premium pay	Sd93
k:insurance price	YB9S
k:insurance refund	C;Ea
k:insurance renew	>G;h
k:insurance send	HFaD
k:insurance tell	IN?a
k:insurance we paid	AOd<
k:insurance we pay	aIDC
k:insurance within	aKEH
k:insurance year	S?GW
k:insurance you	P<NY
k:insurance you debit	QK[<
k:insurance you insurance	aH>I
k:insurance you not	a=IG
k:insurance you refund	5FeI
k:insurance you we	QE^?
k:itself	a>NM
k:itself _ amount	FMh8
k:itself _ before	FJ>a
k:itself _ bill	[FN=
k:itself _ by	<MVT
k:itself _ debit	bLAB
k:itself _ ends	XO?Z
k:itself _ from	WNO@
k:itself _ money	>Im=
k:itself _ paid	AKf4
k:itself _ permit	eM9B
k:itself _ send	]IU1
k:itself _ tell	bM?F
k:itself _ we	;AJ^
k:itself _ year	FLaG
k:itself bill	AHb@
k:itself can	FNaC
k:itself debit amount	:Mj<
k:itself debit money	6Jq3
k:itself debit not	dKA?
k:itself debit we	?ADa
k:itself ends	dE;?
k:itself insurance	DM?b
k:itself money	SCk2
k:itself must	EKd6
k:itself not	5/mM
k:itself not pay	fC<?
k:itself not you	>HH]
k:itself owed	aMP;
k:itself paid	dK<B
k:itself pay	SAl#
k:itself pay bill	<Ig@
k:itself pay permit	eM9B
k:itself please	aFM9
k:itself renew	_E5N
k:itself tell	gK9D
k:last:after	<E5s
k:last:already	>A;u
k:last:amount	3T8n
k:last:before	>7>x
k:last:bill	.PCm
k:last:born	36;x
k:last:by	=EAo
k:last:can	7Q:m
k:last:cancel	,Z-l
k:last:closed	2KDi
k:last:confirm	a>KJ
k:last:contract	;:;s
k:last:cut	L2.y
k:last:dated	<JCj
k:last:day	C9Cp
k:last:debit	ZD4b
k:last:deliver	O;4l
k:last:discount	G/Di
k:last:dunning	05Vd
k:last:ends	;MEc
k:last:form	9<Gk
k:last:free	(R=e
k:last:from	L?1o
k:last:goeson	HK;e
k:last:guarantee	D?Gd
k:last:if	8M=p
k:last:instalment	0@Ds
k:last:insurance	D;-w
k:last:itself	Y7<a
k:last:lateby	X0)k
k:last:leave	31Du
k:last:money	9K[[
k:last:month	K>=k
k:last:must	SC?a
k:last:new	-T1u
k:last:not	1M@u
k:last:notice	<'S^
k:last:offer	C[%S
k:last:owed	2AY_
k:last:paid	U5:c
k:last:pay	FBGe
k:last:period	J87o
k:last:permit	H;9h
k:last:please	AT<d
k:last:premium	"GNp
k:last:price	1QTU
k:last:received	F/6v
k:last:refund	MA0p
k:last:renew	QH6_
k:last:rent	;7Eq
k:last:send	8U<f
k:last:starts	.K4u
k:last:subscri	778z
k:last:tell	AA=p
k:last:thanks	U2JT
k:last:trial	&g"T
k:last:undefined	;G7v
k:last:unless	;APa
k:last:valid	IZ<R
k:last:visit	:<.z
k:last:want	13Jj
k:last:we	?R5k
k:last:week	%7<x
k:last:within	+.Si
k:last:year	;5@t
k:last:you	FE<s
k:lateby	=AQb
k:lateby _ amount	WB]=
k:lateby _ before	D@F_
k:lateby _ bill	[@S<
k:lateby _ by	EJaD
k:lateby _ can	LLAa
k:lateby _ closed	?Gp1
k:lateby _ cut	JL9g
k:lateby _ day	FHc>
k:lateby _ ends	=J@f
k:lateby _ from	a>AW
k:lateby _ money	3By5
k:lateby _ not	@aNI
k:lateby _ owed	MBaC
k:lateby _ paid	)F{1
k:lateby _ pay	=ACh
k:lateby _ received	.IUY
k:lateby _ rent	JHm1
k:lateby _ tell	GF?d
k:lateby _ we	Oi@:
k:lateby _ you	aT"b
k:lateby amount	B;aG
k:lateby bill	75sB
k:lateby bill if	IFg;
k:lateby bill money	@EhA
k:lateby bill paid	+Eu8
k:lateby by	BK;j
k:lateby dated	@G;k
k:lateby dated pay	JL@c
k:lateby day before	MOb?
k:lateby day pay	@G6k
k:lateby day you	_IX6
k:lateby ends	>Ii7
k:lateby money	>c=J
k:lateby money you	>]GK
k:lateby month	GEdE
k:lateby month cancel	OMb>
k:lateby month rent	KHh5
k:lateby not we	<aBJ
k:lateby owed before	IE6j
k:lateby owed send	NOh9
k:lateby paid	-FfC
k:lateby pay	%=Cq
k:lateby pay closed	?Il4
k:lateby pay money	"G|/
k:lateby pay received	4JWT
k:lateby pay we	]L=L
k:lateby period	EEk4
k:lateby period pay	FEo/
k:lateby please	MKj6
k:lateby premium	TQW>
k:lateby premium pay	LGaC
k:lateby received	7IN_
k:lateby rent	9@p6
k:lateby tell	71WN
k:lateby visit	Ae<>
k:lateby we	YY6P
k:lateby we you	aNEB
k:lateby within	IHc=
k:lateby year	=AIb
k:lateby you	Z7AV
k:lateby you bill	a@X5
k:leave	N?PV
k:leave _ bill	^GO=
k:leave _ by	dGa6
k:leave _ day	EKc>
k:leave _ form	4HjD
k:leave _ not	:<;j
k:leave _ pay	7Cx.
k:leave _ you	RAa:
k:leave amount	@Nd>
k:leave form	fE?@
k:leave from	fFX+
k:leave from you	aKL=
k:leave money	2@dN
k:leave money pay	FFk6
k:leave money you	9JZQ
k:leave not	1HeV
k:leave not form	4HjD
k:leave pay	?i2S
k:leave premium	=Aj8
k:leave we	8:k>
k:leave you	H?VS
k:money _ after	<J]M
k:money _ already	YI?L
k:money _ amount	j6Z.
k:money _ apply	XL^>
k:money _ before	>GCg
k:money _ bill	^<](
k:money _ by	NI=g
k:money _ can	_EZ=
k:money _ closed	cL<I
k:money _ debit	cJQ9
k:money _ deliver	<NUQ
k:money _ dunning	ad:2
k:money _ ends	bQ1I
k:money _ form	BJaJ
k:money _ from	bBV7
k:money _ goeson	;JTX
k:money _ guarantee	ALaI
k:money _ insurance	B??g
k:money _ itself	aNBA
k:money _ money	HCeC
k:money _ month	kCA>
k:money _ must	AKn6
k:money _ new	fBa'
k:money _ paid	ZR2c
k:money _ period	Q8a>
k:money _ permit	_I;J
k:money _ please	R<YL
k:money _ received	=E:k
k:money _ renew	aMK@
k:money _ rent	RI=a
k:money _ send	KRe;
k:money _ tell	pC0>
k:money _ we	cBEG
k:money _ you	aLEG
k:money after	SB[@
k:money already	a8b%
k:money already amount	:<gG
k:money already bill	<KaJ
k:money already month	SJ_2
k:money already pay	5HkK
k:money already you	dMK9
k:money amount	K?K_
k:money amount after	9Md?
k:money amount money	d@L=
k:money amount owed	UX6X
k:money amount pay	.GZa
k:money amount you	=Mf>
k:money apply	6>hG
k:money apply amount	IIb@
k:money before	Q=TM
k:money bill money	,aV8
k:money by owed	cMC?
k:money by we	EKb@
k:money cancel	P7XR
k:money cancel bill	XGP=
k:money closed	E?_H
k:money closed money	OGb,
k:money dated	DLDe
k:money debit	aK.R
k:money debit ends	jI@3
k:money debit money	9H[[
k:money debit month	aMCC
k:money debit not	TG;Q
k:money debit refund	JV]<
k:money deliver	2ATY
k:money deliver money	EN>b
k:money discount	?ISV
k:money dunning	BJAe
k:money ends	aC,Y
k:money ends you	lJ@7
k:money from	dCKA
k:money from we	cI??
k:money goeson	CJ>c
k:money if	dE+Z
k:money if debit	YJ@L
k:money if not	LF@b
k:money if pay	BL9i
k:money if you	aK9Q
k:money instalment money	9M]T
k:money insurance	HB:g
k:money lateby	;H<n
k:money lateby money	EJCa
k:money leave	iDU3
k:money leave money	@Ef?
k:money leave you	kI?9
k:money month	kOS,
k:money month lateby	DNEa
k:money month money	JFb?
k:money month not	Ta2D
k:money month pay	4LjB
k:money month you	UM_8
k:money must	1HfK
k:money must pay	>LRV
k:money new	S1]G
k:money new amount	@Iq1
k:money new debit	aNEA
k:money new money	<LFa
k:money not	9qCH
k:money not amount	a>?R
k:money not debit	9R]L
k:money not dunning	JeB7
k:money not from	=Id?
k:money not if	JaBD
k:money not owed	F_@K
k:money not paid	=Z6c
k:money not pay	KUT>
k:money not you	?[a/
k:money notice	FNBa
k:money owed amount	BM7i
k:money owed by	FL2p
k:money owed debit	X^=@
k:money owed money	aFR9
k:money paid amount	aHR6
k:money paid money	PD[@
k:money paid pay	aOH>
k:money pay amount	_JV9
k:money pay by	:GVS
k:money pay lateby	JNAb
k:money pay not	>a@R
k:money pay period	R7]9
k:money pay received	DL?b
k:money pay within	LNaA
k:money period	@KH]
k:money permit	]G:N
k:money permit you	bL@@
k:money please	6[VK
k:money please pay	BHFa
k:money please send	HGi6
k:money please you	;^QF
k:money premium	;9hF
k:money premium money	==w*
k:money price	QI9a
k:money price money	IJ?b
k:money received	I=UP
k:money received thanks	8OfC
k:money received you	>IbM
k:money refund	]<CP
k:money rent	@Ak9
k:money rent money	/Bo9
k:money send after	ENg;
k:money send owed	4J_H
k:money send we	cI:E
k:money starts	8MFj
k:money subscri	<F?h
k:money tell	bN6J
k:money thanks you	;K=g
k:money visit	<@?h
k:money we	SdF=
k:money we by	HLAd
k:money we from	cF<C
k:money we not	;JeI
k:money we pay	aH:W
k:money we you	fF@F
k:money week	^HX:
k:money week by	fK=;
k:money year	cDO>
k:money year debit	iI<:
k:money year you	[NT5
k:money you	dAS<
k:money you amount	oG15
k:money you bill	GIf3
k:money you debit	]?[7
k:money you from	nN<3
k:money you if	]E>M
k:money you insurance	>M<g
k:money you lateby	;NbE
k:money you money	#Caf
k:money you month	bLB?
k:money you must	ALk7
k:money you new	KFo.
k:money you not	?LZW
k:money you paid	vE/;
k:money you permit	fIC=
k:money you please	D=dD
k:money you tell	gB6H
k:month	P?Df
k:month _ amount	aFQ>
k:month _ before	cD;E
k:month _ by	aM:U
k:month _ can	GJ<f
k:month _ cancel	LM<d
k:month _ contract	MO>b
k:month _ day	SM>]
k:month _ form	aKBC
k:month _ from	WJe4
k:month _ not	R@[F
k:month _ owed	@Ei=
k:month _ pay	[?a;
k:month _ year	IMDa
k:month after	JG>e
k:month before	JE>d
k:month bill	6DUY
k:month by	>KKe
k:month by owed	FNbA
k:month closed	D5Qb
k:month ends	IB.n
k:month from you	NKa@
k:month guarantee	Z@SC
k:month if not	ON=b
k:month instalment	WI<[
k:month itself	fKW(
k:month lateby	bC7G
k:month money	;9_P
k:month money pay	WJc8
k:month money we	QNX?
k:month new	fK=B
k:month not	_J:X
k:month not debit	;GN[
k:month not pay	kFA?
k:month not you	Eb>E
k:month notice	<HOZ
k:month paid	VKU;
k:month pay	-CmM
k:month pay debit	VLU4
k:month pay money	:IHc
k:month please pay	BLaG
k:month price	@C@d
k:month rent	QHe7
k:month rent from	QO]@
k:month send	RA>a
k:month subscri	8KZU
k:month tell	SI?a
k:month we	YU<I
k:month we before	bE@?
k:month within	FEb>
k:month you amount	@Oe;
k:month you bill	[HT@
k:month you form	^LH>
k:month you premium	[DQ@
k:must _ before	BHm5
k:must _ bill	;FYR
k:must _ by	=ILd
k:must _ debit	fI>=
k:must _ ends	KOh8
k:must _ instalment	JLg9
k:must _ money	=>cJ
k:must _ month	?Jh8
k:must _ not	a8AX
k:must _ paid	?KRY
k:must _ please	AKc>
k:must _ premium	F@i9
k:must _ we	aHZ=
k:must _ week	JMe;
k:must _ within	MK>a
k:must _ year	5@ZQ
k:must _ you	5MYW
k:must amount	?KaS
k:must amount pay	BMbB
k:must before not	^A[5
k:must by	>G2s
k:must lateby	UK@U
k:must money	>9RV
k:must month	<a@V
k:must not	nQ04
k:must not by	GMaA
k:must not pay	fL@7
k:must paid	6Hm>
k:must paid before	HNa?
k:must paid by	>J(z
k:must pay	AFcI
k:must pay bill	<Ij6
k:must pay by	BJf<
k:must pay money	==x,
k:must pay not	k;5M
k:must pay owed	YM?Z
k:must pay you	8UQS
k:must tell we	^LY9
k:must unless	AKc>
k:must unless please	BKd=
k:must we	3CIf
k:must week	KL^@
k:must within week	LMg8
k:must you	5=aW
k:must you bill	KJ@^
k:must you not	?GUQ
k:must you premium	IFa@
k:new _ already	gC9H
k:new _ amount	UOV?
k:new _ before	]G@M
k:new _ bill	=TXD
k:new _ can	BRBa
k:new _ debit	iDW*
k:new _ ends	gG9B
k:new _ from	H@SX
k:new _ goeson	;HXX
k:new _ if	MCh8
k:new _ instalment	TL=Z
k:new _ leave	jLH5
k:new _ money	S7ZJ
k:new _ month	8F^J
k:new _ must	@IWW
k:new _ not	8i;N
k:new _ owed	a5[?
k:new _ pay	KUf-
k:new _ please	=]HT
k:new _ starts	eJJ<
k:new _ tell	?BPY
k:new _ year	NHh6
k:new amount	G.p@
k:new amount money	96p<
k:new amount pay	C?h7
k:new bill	Dca-
k:new bill not	Ei99
k:new bill you	2XcG
k:new dated	4<bG
k:new day	aS>J
k:new debit	~>+"
k:new debit money	dOG;
k:new ends	aCX8
k:new from	GFc>
k:new goeson	CCEa
k:new if	SD:Z
k:new instalment	L?_I
k:new instalment money	ZL8W
k:new instalment not	EKa@
k:new instalment pay	?IbE
k:new money	_/OJ
k:new money leave	aLK>
k:new month	/CUa
k:new not pay	6aa;
k:new owed	XAc5
k:new owed starts	^KL?
k:new pay	63Jf
k:new pay money	=@Q_
k:new pay owed	AHAa
k:new period	4GaQ
k:new permit	8G@i
k:new premium	WB[>
k:new premium debit	TJV>
k:new price	c@6E
k:new price from	?D?f
k:new refund	fC<A
k:new renew	cM>@
k:new tell	JDaA
k:new visit	3V6b
k:new visit you	<C@f
k:new we	>ZAZ
k:new year	B?Gd
k:new year money	OL>_
k:not	<WXQ
k:not _ already	DHaB
k:not _ amount	oBG5
k:not _ before	G4dL
k:not _ by	%<fW
k:not _ can	C<eG
k:not _ cancel	A7gM
k:not _ closed	CF?b
k:not _ contract	JL@a
k:not _ cut	AG6j
k:not _ dated	;?fB
k:not _ day	6>cL
k:not _ debit	L-gD
k:not _ discount	BAhB
k:not _ dunning	>DQX
k:not _ ends	SaCE
k:not _ from	9=fS
k:not _ goeson	DIaA
k:not _ guarantee	1kJ9
k:not _ if	H<VT
k:not _ instalment	PXj#
k:not _ insurance	L9l0
k:not _ itself	^8FQ
k:not _ lateby	69fE
k:not _ leave	>KXW
k:not _ money	?GeE
k:not _ month	8:kB
k:not _ must	aU>4
k:not _ new	1aKR
k:not _ not	VM;X
k:not _ notice	Rb>D
k:not _ owed	dV8A
k:not _ paid	+:^[
k:not _ pay	NYX2
k:not _ period	2EhD
k:not _ permit	2AdW
k:not _ please	-Mx2
k:not _ premium	(1~-
k:not _ price	>aa,
k:not _ received	C5Pb
k:not _ refund	D6Hb
k:not _ renew	@AAb
k:not _ rent	4>lA
k:not _ starts	LGe9
k:not _ subscri	B:fE
k:not _ tell	EP>b
k:not _ valid	B9[S
k:not _ visit	IcH=
k:not _ within	;Co8
k:not _ year	<X[B
k:not _ you	<MiE
k:not already	R7[N
k:not already pay	M2dN
k:not amount	[aH<
k:not amount debit	jI7E
k:not amount owed	fR5)
k:not amount pay	aTH=
k:not amount you	6>^R
k:not apply	^](O
k:not apply money	T=f4
k:not apply pay	_g#5
k:not before	G?O[
k:not before paid	=EYW
k:not before we	FCbA
k:not before you	YXS1
k:not bill	>uG,
k:not bill already	08nA
k:not bill if	GaCF
k:not bill not	KD<_
k:not bill pay	7QaC
k:not bill we	GFb=
k:not bill year	3Dp2
k:not bill you	V[J/
k:not by	10]]
k:not by day	KNa@
k:not by paid	=JAb
k:not by pay	JEa@
k:not by we	FF>d
k:not by you	KEk7
k:not can	+.aX
k:not can cancel	F6n7
k:not cancel	?"mX
k:not cancel money	NIb?
k:not cancel owed	IDcB
k:not cancel premium	MHh6
k:not closed	jX':
k:not confirm	;?hG
k:not contract	5kM?
k:not contract cancel	LbAM
k:not contract not	L]=Y
k:not cut	S5TS
k:not cut not	G?UT
k:not cut pay	ECl3
k:not cut you	JGaD
k:not dated	0SXO
k:not day	:>YX
k:not debit	"W~=
k:not debit amount	AGdA
k:not debit before	LMp.
k:not debit bill	=ARa
k:not debit can	KKh5
k:not debit guarantee	Il5/
k:not debit itself	U=HX
k:not debit money	>=XZ
k:not debit not	=ZQG
k:not debit pay	:8Oa
k:not debit please	FEbE
k:not debit tell	;?iI
k:not debit we	?IYP
k:not debit you	4Y]F
k:not deliver	kZ/3
k:not discount	?:gD
k:not dunning	DZ;P
k:not ends	4=?m
k:not form	77V]
k:not form bill	@EdF
k:not form valid	G>QX
k:not form we	MJf9
k:not free	LI?[
k:not from	@7gD
k:not from new	?Ig7
k:not from pay	:@[R
k:not from please	HMo2
k:not from you	:AfB
k:not goeson bill	ILY?
k:not goeson debit	aM>P
k:not goeson dunning	KI@^
k:not goeson money	Gd=>
k:not goeson you	9VUO
k:not guarantee	,@eP
k:not guarantee you	BIe:
k:not if	(aWL
k:not if already	C^Q:
k:not if bill	LAaB
k:not if cancel	H8q*
k:not if debit	,8gX
k:not if discount	BAhB
k:not if must	JYX;
k:not if not	<WZ5
k:not if pay	@aKF
k:not if refund	J>Ba
k:not if you	4j:L
k:not instalment	72r9
k:not instalment pay	;>s1
k:not insurance	"IoD
k:not insurance by	1DgC
k:not insurance pay	BHf8
k:not itself	"6c^
k:not itself debit	'EmR
k:not lateby	=N]I
k:not lateby rent	C@f>
k:not leave	?CAd
k:not money	+Zn1
k:not money from	;MYZ
k:not money owed	=F_J
k:not money pay	B;dD
k:not money you	S>e3
k:not month	;@Ta
k:not must	lP79
k:not must before	aJ>D
k:not must not	VSK=
k:not must pay	a[=D
k:not must tell	eNC9
k:not new	98Lb
k:not notice	a2Ia
k:not owed	ku"2
k:not owed bill	9BZV
k:not owed dated	CJm3
k:not owed from	XB>Z
k:not owed pay	V[M?
k:not owed please	FMc>
k:not owed you	SH<^
k:not paid	"<~J
k:not paid cut	KL?_
k:not paid day	6FdE
k:not paid money	a?;Y
k:not paid not	GG=b
k:not paid we	CAaA
k:not paid you	?AEg
k:not pay	hn20
k:not pay amount	k@AF
k:not pay before	==aO
k:not pay bill	e:NI
k:not pay by	07lG
k:not pay day	EIc?
k:not pay debit	~5'+
k:not pay from	0FmK
k:not pay if	O<7a
k:not pay instalment	BHf9
k:not pay itself	dH?B
k:not pay lateby	>@h8
k:not pay money	8<P_
k:not pay month	;=i=
k:not pay must	ZZ1F
k:not pay not	S>1g
k:not pay owed	Og7G
k:not pay please	>IdE
k:not pay premium	GHb>
k:not pay rent	:IcF
k:not pay we	fG>K
k:not pay within	AFh;
k:not pay you	R?WL
k:not please	6>eK
k:not please pay	8C~"
k:not please send	KLf8
k:not premium	0x+E
k:not premium owed	Ep9*
k:not premium you	;DeC
k:not price	NhL3
k:not price before	X>]6
k:not received	"LnK
k:not received amount	EMe<
k:not received money	8CdD
k:not received month	KLh6
k:not received new	Ib??
k:not received you	3=^O
k:not refund	@)aa
k:not refund cancel	I=l(
k:not refund you	IBe=
k:not renew by	?ITS
k:not renew you	>LeB
k:not rent	L=a0
k:not send	V0XK
k:not send before	@KLX
k:not send not	@8p.
k:not send owed	DKe<
k:not send pay	iH/W
k:not send we	bKB<
k:not send you	_<c+
k:not subscri	B:^T
k:not subscri you	J@cA
k:not tell	C-]X
k:not tell if	?8XV
k:not tell you	IIg7
k:not thanks	iH:8
k:not valid bill	Gi4@
k:not valid pay	]b9*
k:not valid you	@_8W
k:not visit	JS[>
k:not visit money	HDe:
k:not want you	KMb>
k:not we amount	p@,;
k:not we bill	AbS4
k:not we money	(CrB
k:not we must	cN?'
k:not we not	7aBS
k:not we pay	(=kI
k:not we tell	K]?K
k:not we you	G8bI
k:not within	C>Bc
k:not year	J^<W
k:not year bill	>j@7
k:not year we	8Gl6
k:not you amount	I>d?
k:not you before	?>YN
k:not you bill	@9aZ
k:not you cancel	ME@a
k:not you cut	CJ>c
k:not you day	DIh9
k:not you ends	Cd<I
k:not you instalment	EBk6
k:not you insurance	]8U>
k:not you must	B@gD
k:not you new	=AQa
k:not you owed	8:WV
k:not you pay	QaP0
k:not you permit	;HaS
k:not you please	<DbL
k:not you premium	07{0
k:not you tell	;[RN
k:not you visit	?^GJ
k:not you we	aRP8
k:not you within	>Hh5
k:not you year	Ja8Q
k:notice	<EJa
k:notice _ bill	<CYU
k:notice _ insurance	JJBa
k:notice _ money	fF8=
k:notice _ not	HY5a
k:notice _ pay	;a=K
k:notice _ year	JMc?
k:notice before	LH@_
k:notice by	Aea6
k:notice cancel not	MU?[
k:notice cut	FG=d
k:notice debit	b=K1
k:notice from	LLAa
k:notice month	BG8i
k:notice not	@_.Y
k:notice owed	7Q]C
k:notice paid	W@V:
k:notice tell	HJ?e
k:notice we	LNa@
k:notice year	@a;L
k:notice you	;YMV
k:notice you insurance	JJBa
k:notice you pay	;a@H
k:offer	1bBP
k:offer _ not	Bd=C
k:offer not	GaB>
k:offer pay	8Bm4
k:offer price	Ab<N
k:offer you	Ca:N
k:owed	K>[S
k:owed _ amount	I<O[
k:owed _ bill	E.fM
k:owed _ by	2G_L
k:owed _ can	IG:f
k:owed _ cut	;?h>
k:owed _ dated	^FW=
k:owed _ dunning	ZL=W
k:owed _ form	6Kk>
k:owed _ from	bJ;M
k:owed _ goeson	FBaC
k:owed _ if	LaK<
k:owed _ instalment	:MZT
k:owed _ insurance	EAk6
k:owed _ lateby	9LaF
k:owed _ money	[6QM
k:owed _ not	T@HZ
k:owed _ pay	_P.b
k:owed _ refund	WAZ4
k:owed _ send	Z^3I
k:owed _ tell	=KgB
k:owed _ thanks	>JK^
k:owed _ year	V=[D
k:owed already	TL@[
k:owed amount	E<aC
k:owed amount money	m'CB
k:owed amount pay	GO;f
k:owed before	2<S]
k:owed bill	O+VS
k:owed bill money	>H[S
k:owed bill not	e>J*
k:owed by	/FaY
k:owed by day	ILa@
k:owed by money	9L[a
k:owed can	P8aB
k:owed can you	@JRS
k:owed cancel	5?mA
k:owed cancel by	LNa@
k:owed cancel owed	KHm.
k:owed cancel please	EGcF
k:owed closed	H_@C
k:owed dated	aGAO
k:owed dated money	GMaA
k:owed dated not	=J_F
k:owed day	DH5j
k:owed debit	WHb"
k:owed debit you	XMP<
k:owed discount	;Jq2
k:owed discount money	>Lj9
k:owed discount you	FLe<
k:owed dunning	HH=a
k:owed ends	a;QF
k:owed form	DMn7
k:owed free	BC6g
k:owed from	aBDJ
k:owed goeson	M8f:
k:owed guarantee	BMcC
k:owed if	N:[I
k:owed instalment	?>hA
k:owed insurance	cJY5
k:owed insurance money	DMq/
k:owed itself	nI::
k:owed lateby	[?a<
k:owed money	P=PT
k:owed money must	<Lk7
k:owed money owed	8I;l
k:owed money pay	FNAc
k:owed money refund	PJW>
k:owed money send	dM9B
k:owed money you	<FLa
k:owed month	YJ<[
k:owed new	cI>F
k:owed not	rM)I
k:owed not ends	LJaG
k:owed not goeson	FBaC
k:owed not must	aMD@
k:owed not pay	fV=4
k:owed not year	IKe8
k:owed not you	aIL2
k:owed notice	GG4i
k:owed paid	MBc=
k:owed pay	W3c;
k:owed pay by	>Nd=
k:owed pay money	gJ5a
k:owed pay we	AOcB
k:owed please	[EV@
k:owed please not	kE7;
k:owed please you	FMc>
k:owed premium	J<VP
k:owed premium money	5DXQ
k:owed price	@CaE
k:owed received	?NFa
k:owed refund	EGg<
k:owed refund debit	HNbA
k:owed rent	?IaK
k:owed send owed	DLo0
k:owed starts bill	aLBD
k:owed tell	:Lp4
k:owed tell we	GLm1
k:owed thanks	:Gn1
k:owed unless	=MbF
k:owed visit	LB^;
k:owed we amount	6NjA
k:owed we bill	B;_R
k:owed we money	6F2r
k:owed we not	?<WV
k:owed we pay	8OgH
k:owed we please	RK7c
k:owed we tell	NPaA
k:owed week	IMh8
k:owed week before	LOa>
k:owed within	KJ4j
k:owed within bill	ON@a
k:owed year	B?6n
k:owed you	Xa6K
k:owed you amount	b=5[
k:owed you debit	?aR8
k:owed you from	aIDH
k:owed you insurance	@AdC
k:owed you money	6JWa
k:owed you not	?FOa
k:owed you tell	@McH
k:owed you we	_U<=
k:owed you year	X>WB
k:paid	i7RC
k:paid _ already	aJL3
k:paid _ amount	dM6O
k:paid _ bill	@Kf=
k:paid _ can	_K[<
k:paid _ closed	AFm,
k:paid _ day	;cS8
k:paid _ deliver	gG<8
k:paid _ dunning	:KZV
k:paid _ ends	PM@^
k:paid _ instalment	@KXQ
k:paid _ lateby	MMb=
k:paid _ must	VE^;
k:paid _ new	W>T8
k:paid _ not	t90C
k:paid _ owed	?Au,
k:paid _ pay	T@c-
k:paid _ permit	cMG=
k:paid _ please	],U<
k:paid _ premium	AEf:
k:paid _ refund	cKL>
k:paid _ subscri	aKS=
k:paid _ tell	)=a[
k:paid _ visit	6Co8
k:paid _ we	4DkA
k:paid _ year	YD>[
k:paid _ you	eAb)
k:paid after	>DcC
k:paid already	[>DK
k:paid amount	^F[.
k:paid amount money	VL5]
k:paid amount you	IMb8
k:paid before	<CdG
k:paid bill	Y,_3
k:paid bill please	T.X=
k:paid by	eA;N
k:paid by day	KKd<
k:paid by money	EOEa
k:paid by owed	]KQ?
k:paid by permit	cMG=
k:paid can	S9_;
k:paid can you	EBhA
k:paid closed	hG<>
k:paid cut	XAW?
k:paid debit	pF7A
k:paid debit already	eN=I
k:paid debit you	UK]/
k:paid dunning	9IgF
k:paid ends	5KeI
k:paid from	j9O(
k:paid from you	:Mm4
k:paid goeson	cH@=
k:paid if	EMa>
k:paid instalment	KIq+
k:paid instalment owed	(Mr3
k:paid insurance	VC2R
k:paid itself	UKa6
k:paid lateby please	NMb?
k:paid money	2>oJ
k:paid money closed	JK]7
k:paid money not	cH9H
k:paid money paid	=ODc
k:paid money pay	LIf-
k:paid money you	VMa9
k:paid month	3MdN
k:paid new	/Fr4
k:paid not	c9EO
k:paid not deliver	gG<8
k:paid not must	dH>E
k:paid not owed	OBa7
k:paid not pay	eH=B
k:paid not tell	>HTT
k:paid owed	RId*
k:paid pay	mBH.
k:paid please	z=@-
k:paid please not	aK@L
k:paid please owed	EJf;
k:paid please pay	bEA=
k:paid premium	7Ka^
k:paid price	EK@a
k:paid tell	e;CC
k:paid thanks	~E0-
k:paid thanks you	fH5P
k:paid we	P?a=
k:paid we by	IO?a
k:paid we you	Y>c.
k:paid within	D?h=
k:paid year	TGa:
k:paid you	gDL<
k:paid you amount	aP9A
k:paid you insurance	SC1]
k:paid you money	YGU<
k:paid you must	BLaC
k:paid you not	fH<=
k:paid you subscri	aKS=
k:paid you tell	E@dC
k:pay	S@aK
k:pay _ after	YDV<
k:pay _ already	T>_9
k:pay _ amount	dEQ6
k:pay _ apply	aZ?@
k:pay _ before	D9YS
k:pay _ bill	Q9e<
k:pay _ by	9FV]
k:pay _ can	"Bx@
k:pay _ cancel	C8g@
k:pay _ closed	W>QL
k:pay _ contract	VHb8
k:pay _ cut	FK7h
k:pay _ dated	4GjE
k:pay _ day	?GjC
k:pay _ debit	FBf@
k:pay _ deliver	9MNZ
k:pay _ discount	7JRX
k:pay _ dunning	3h;P
k:pay _ ends	YCZ7
k:pay _ form	JHk6
k:pay _ from	EIe>
k:pay _ instalment	6@bN
k:pay _ insurance	_>QE
k:pay _ lateby	@FOa
k:pay _ leave	aJ>U
k:pay _ money	L>^K
k:pay _ month	TTa9
k:pay _ new	9ag:
k:pay _ offer	EKb<
k:pay _ paid	]JS6
k:pay _ pay	@@cN
k:pay _ period	aDJ@
k:pay _ permit	SF_4
k:pay _ please	DEgB
k:pay _ premium	D>^N
k:pay _ price	?@]M
k:pay _ received	U@a;
k:pay _ refund	)@mF
k:pay _ rent	R@c6
k:pay _ send	CNe;
k:pay _ subscri	;AKb
k:pay _ tell	a>NF
k:pay _ thanks	V@n"
k:pay _ unless	DJaF
k:pay _ visit	;@aU
k:pay _ week	:JYM
k:pay _ year	?XSQ
k:pay _ you	a:a=
k:pay after	:DaJ
k:pay after not	CFd>
k:pay already	O^]*
k:pay already money	HKc<
k:pay already paid	DMaD
k:pay already pay	;9o3
k:pay amount	f0PH
k:pay amount already	fE9K
k:pay amount before	=GYS
k:pay amount bill	aKDE
k:pay amount by	BH/r
k:pay amount itself	aM?M
k:pay amount year	[M@P
k:pay amount you	SD_7
k:pay apply	UBs#
k:pay before	+A_a
k:pay before money	IN'w
k:pay before pay	JN>b
k:pay before thanks	EM_@
k:pay before we	LK?a
k:pay before you	4?iF
k:pay bill	f0QB
k:pay bill before	5Ep4
k:pay bill by	DIdB
k:pay bill debit	aMAJ
k:pay bill if	SI=[
k:pay bill not	"?~"
k:pay bill pay	IJaC
k:pay bill we	f@I4
k:pay bill you	k7?<
k:pay by after	<JbF
k:pay by can	CJe>
k:pay by dated	DIaD
k:pay by day	AIf>
k:pay by debit	:EXQ
k:pay by discount	GM0q
k:pay by insurance	FMaA
k:pay by month	dND8
k:pay by pay	>LFa
k:pay by please	]JN<
k:pay by refund	HLc=
k:pay by tell	>JYM
k:pay can by	KO:e
k:pay can from	JL?a
k:pay can you	DCj;
k:pay cancel	:KXQ
k:pay closed	;B[J
k:pay contract	W8]?
k:pay dated	aEP;
k:pay dated by	;Kf=
k:pay day	)FaS
k:pay day if	JNc>
k:pay debit	r=F:
k:pay debit can	4C]R
k:pay debit cancel	?Gc?
k:pay debit from	9NdG
k:pay debit itself	iK9C
k:pay debit money	m.G(
k:pay debit not	7<cQ
k:pay debit pay	@Jm6
k:pay debit send	oD3K
k:pay debit we	7FhJ
k:pay deliver	3Es-
k:pay dunning	=J<g
k:pay ends	i;G=
k:pay form	PD9c
k:pay from	2?oK
k:pay goeson	S@QL
k:pay goeson money	WFT9
k:pay goeson you	7KSZ
k:pay guarantee	bC=C
k:pay if	S7]F
k:pay if cancel	=>XR
k:pay if debit	kK4K
k:pay if tell	JOe;
k:pay if you	R@OP
k:pay instalment	0=hR
k:pay instalment money	3KaJ
k:pay instalment you	@G_J
k:pay insurance	g@D@
k:pay insurance you	[J=S
k:pay itself	oFN"
k:pay itself debit	fKG2
k:pay itself pay	bM5X
k:pay lateby	*CWc
k:pay lateby bill	4Go6
k:pay lateby month	CFf;
k:pay money	_<[:
k:pay money after	PKV=
k:pay money already	PLa*
k:pay money bill	eL<D
k:pay money cancel	XGP=
k:pay money closed	[IY5
k:pay money debit	RHS@
k:pay money leave	bOH:
k:pay money month	5LY[
k:pay money must	?GYM
k:pay money new	GOf:
k:pay money not	9E>j
k:pay money owed	_I0c
k:pay money paid	jL5A
k:pay money pay	aKGF
k:pay money received	3JV]
k:pay money thanks	3Lq1
k:pay money you	dFAK
k:pay month	R>a;
k:pay month money	7OfO
k:pay month owed	bNB>
k:pay month you	>Nd@
k:pay must	TX>P
k:pay must we	FLEa
k:pay new	VVa.
k:pay new instalment	SN^=
k:pay not	EFn7
k:pay not already	BCb@
k:pay not before	^>:Y
k:pay not by	FK6k
k:pay not can	0EaP
k:pay not debit	+B}+
k:pay not from	cJ:P
k:pay not itself	6Nl>
k:pay not money	5F{'
k:pay not must	cD@J
k:pay not owed	<aL6
k:pay not pay	ZD9a
k:pay not received	;Es.
k:pay not send	BJdA
k:pay not we	7cTA
k:pay not you	S_C>
k:pay notice	@aAV
k:pay owed	QQ[>
k:pay owed by	@Gi8
k:pay owed dated	CJ<f
k:pay owed debit	:Ni?
k:pay owed instalment	7Dm3
k:pay owed money	@L4s
k:pay owed month	^N=J
k:pay owed premium	CDl7
k:pay owed thanks	:Gn1
k:pay owed within	NK9e
k:pay paid	wH=#
k:pay period	P3k2
k:pay permit	nD?2
k:pay please	G8aJ
k:pay please by	?IK]
k:pay please not	a>CR
k:pay premium	JZZ>
k:pay premium money	>FbD
k:pay premium pay	T@D[
k:pay price	5>j<
k:pay received	H9i@
k:pay received amount	pC57
k:pay received bill	JAf+
k:pay received money	8CaP
k:pay received please	8H]P
k:pay received you	SEX?
k:pay refund	;BUT
k:pay refund from	IKa@
k:pay refund money	@DKa
k:pay rent	&EpF
k:pay send	AWg6
k:pay send we	EFaD
k:pay subscri	?;n:
k:pay tell	N(fA
k:pay tell you	a3ZF
k:pay unless	?MaH
k:pay unless you	@ObA
k:pay valid	b;<V
k:pay we	a@SH
k:pay we amount	aEO:
k:pay we bill	aJL?
k:pay we by	=L@e
k:pay we from	HIj7
k:pay we money	=GTR
k:pay we new	;VI]
k:pay we not	aAN?
k:pay we please	WDb.
k:pay we received	2Ku.
k:pay we send	FEaA
k:pay we within	AOaI
k:pay we you	[@PC
k:pay within	IDl<
k:pay within apply	dL8G
k:pay within day	@HfD
k:pay within week	IL?^
k:pay year	g9W-
k:pay year money	aFX7
k:pay year we	eKA<
k:pay year you	5>m6
k:pay you	Q>ZP
k:pay you already	OFa2
k:pay you before	>Fv'
k:pay you bill	N:_C
k:pay you dated	@Jg<
k:pay you debit	A=SW
k:pay you ends	cK=N
k:pay you from	AIbD
k:pay you if	XK[<
k:pay you insurance	e>EK
k:pay you money	#HaZ
k:pay you month	5KfF
k:pay you new	KaX8
k:pay you not	oS%Y
k:pay you pay	3>eP
k:pay you period	bDN0
k:pay you permit	REY;
k:pay you please	;GbL
k:pay you price	@ESU
k:pay you received	gC=>
k:pay you refund	4@WW
k:pay you send	:Al>
k:pay you tell	a>DL
k:pay you within	]FX3
k:period	E;Hi
k:period _ already	<DHf
k:period _ amount	UHa<
k:period _ debit	]JY2
k:period _ if	ZY5P
k:period _ money	@DAf
k:period _ owed	?;RU
k:period _ pay	DFg:
k:period _ received	4EbO
k:period _ year	GIAa
k:period amount	F?RX
k:period bill	>B=i
k:period by	DIAg
k:period from	_B<H
k:period insurance	XJ>S
k:period money	WB/c
k:period not	,HqC
k:period not if	[Y5P
k:period not received	4EbO
k:period pay	5JhC
k:period please	:Kg?
k:period we	Ca@M
k:period you	[;RK
k:permit	P>;d
k:permit _ by	aJAB
k:permit _ money	8BbF
k:permit _ not	=Tg2
k:permit _ owed	DIa?
k:permit _ premium	ADAd
k:permit _ you	LFe8
k:permit debit	WEc.
k:permit debit not	FFh2
k:permit ends	;?eG
k:permit ends money	;Ef:
k:permit from	9EdJ
k:permit from you	=Gg<
k:permit money	ka)4
k:permit not	<@WW
k:permit owed	JG?_
k:permit premium	=CXU
k:permit valid	]K@F
k:permit you	S>YE
k:please	>JaQ
k:please _ amount	->aU
k:please _ before	UD4_
k:please _ bill	MaW6
k:please _ by	BH:r
k:please _ can	]LN=
k:please _ dated	EKd<
k:please _ day	7FbH
k:please _ ends	EIe=
k:please _ form	_JG=
k:please _ from	ADdC
k:please _ guarantee	EAaC
k:please _ money	TC_<
k:please _ month	VIU=
k:please _ new	JYX<
k:please _ not	bW4M
k:please _ owed	[TS8
k:please _ pay	dG>N
k:please _ permit	GJg5
k:please _ premium	:JeE
k:please _ refund	=?SR
k:please _ send	^TN7
k:please _ thanks	7HeD
k:please _ we	>da5
k:please _ within	>B3r
k:please _ you	<OWT
k:please amount	E4eE
k:please amount money	PMZ@
k:please amount pay	CAg5
k:please before	>@YS
k:please bill	Ra;Q
k:please bill guarantee	EAaC
k:please bill not	h<9B
k:please bill you	_F6a
k:please by	:DVY
k:please by pay	=HVP
k:please cancel	JJf:
k:please form send	IKd>
k:please goeson	JGf;
k:please itself	=LUU
k:please lateby	<HBh
k:please leave	AHHd
k:please money	H8x)
k:please money by	LMBb
k:please money pay	>NcH
k:please new	4Pm1
k:please not	oX%D
k:please not amount	<DXX
k:please not pay	vN)/
k:please not send	hA9E
k:please not we	Gd:E
k:please not you	F^O6
k:please notice	IBbG
k:please pay	6AkO
k:please pay amount	=DIc
k:please pay before	BK=g
k:please pay bill	GEdB
k:please pay by	DIEf
k:please pay form	aJB>
k:please pay money	ZCX<
k:please pay new	LCaE
k:please pay not	Db@>
k:please pay we	8Fi@
k:please pay within	IF/p
k:please pay you	?ON[
k:please permit	4HeH
k:please send	3:u9
k:please send money	JLa@
k:please send you	8CeE
k:please visit	CFd@
k:please we	9^XE
k:please we amount	@JVT
k:please we bill	IZU=
k:please we pay	@HN]
k:please we send	HZR@
k:please we you	=EbJ
k:please within	GG1m
k:please year we	IMa@
k:please you	:KgD
k:please you amount	AHh:
k:please you before	aFAC
k:please you bill	=TaB
k:please you can	aM?B
k:please you day	;Kd@
k:please you pay	KADa
k:please you refund	A?LX
k:please you send	F^>J
k:please you we	QbT)
k:premium _ after	JJ=d
k:premium _ already	QYW-
k:premium _ apply	^F?K
k:premium _ bill	J8ZL
k:premium _ by	D@aH
k:premium _ can	>F;j
k:premium _ cancel	BaO6
k:premium _ contract	]^1C
k:premium _ day	YMU?
k:premium _ debit	fDN;
k:premium _ ends	CI>c
k:premium _ from	L8^F
k:premium _ if	EWa5
k:premium _ insurance	aB;P
k:premium _ money	PWT?
k:premium _ month	eGX+
k:premium _ new	5_a7
k:premium _ not	=B_N
k:premium _ owed	Lg;I
k:premium _ pay	?:~"
k:premium _ period	U@RF
k:premium _ please	L[X+
k:premium _ premium	:MeC
k:premium _ received	=EbE
k:premium _ refund	;Hf?
k:premium _ send	E]9T
k:premium _ tell	_T2O
k:premium _ we	d?W6
k:premium _ year	aAS@
k:premium _ you	f>Q:
k:premium after	??K]
k:premium already	R:YD
k:premium already money	9I_R
k:premium amount	5oC@
k:premium amount money	A_Z.
k:premium before	O=^@
k:premium before period	XBS9
k:premium bill	_6j,
k:premium bill tell	]^=>
k:premium by owed	JJc9
k:premium can	GBf?
k:premium cancel	Gn>0
k:premium day	dDA;
k:premium debit	lAO-
k:premium ends	bZ99
k:premium ends you	Y]<?
k:premium from	h<^"
k:premium from you	bFT.
k:premium if	]Ca,
k:premium if pay	BJaC
k:premium instalment	=KCd
k:premium insurance	A=P[
k:premium itself	AGe<
k:premium lateby	FHAb
k:premium money	7TEc
k:premium money debit	lJ=5
k:premium money ends	8L5n
k:premium money month	iN<>
k:premium money not	;8Ma
k:premium money owed	A@Ic
k:premium money paid	dN??
k:premium money pay	aJ]-
k:premium month	T@SJ
k:premium new	bL=H
k:premium not	%dXF
k:premium not bill	J>f9
k:premium not debit	AEf;
k:premium not from	;BdF
k:premium not if	I[>R
k:premium not owed	Wp*3
k:premium not paid	;CHa
k:premium not pay	<7aY
k:premium not received	>Fe?
k:premium not we	MLj7
k:premium not you	)8aX
k:premium notice	;JGa
k:premium paid	p9R%
k:premium paid you	_@FF
k:premium pay already	X^9;
k:premium pay money	E;K[
k:premium pay we	_LR=
k:premium period	N4UR
k:premium period not	#=w9
k:premium please	DMh;
k:premium price	;APZ
k:premium refund	[<JO
k:premium subscri	_c26
k:premium tell	Pa?<
k:premium tell from	bJB?
k:premium we	_I>K
k:premium we debit	@LI_
k:premium we not	ZGQ>
k:premium year	Jh>C
k:premium year money	Q4LU
k:premium year please	>cE;
k:premium you	|;J"
k:premium you from	DBb;
k:premium you money	[;LF
k:premium you month	aL@A
k:premium you not	gE>4
k:premium you pay	AGcC
k:premium you we	gN:E
k:price _ apply	LJb?
k:price _ before	@CaL
k:price _ bill	QiE1
k:price _ by	TG:a
k:price _ can	GDi7
k:price _ dunning	e<D;
k:price _ from	gJF:
k:price _ money	&8Oc
k:price _ month	aL=P
k:price _ pay	UbF:
k:price _ subscri	FH?b
k:price _ tell	BaHB
k:price _ within	?BaL
k:price _ year	@F]O
k:price _ you	I9aI
k:price after	ILb>
k:price amount	.5Jj
k:price amount money	CF:g
k:price before	i2K7
k:price before you	<F]L
k:price bill	8I[U
k:price by	f6U:
k:price debit	_G^5
k:price debit money	AKb@
k:price discount	HI<a
k:price from	<DJb
k:price from you	=DKa
k:price if	3G^T
k:price if you	4Jm?
k:price money	J.3n
k:price money month	^N?M
k:price money you	XKb:
k:price month	DDb@
k:price not	-mS3
k:price not bill	An1=
k:price not pay	=m29
k:price owed	2>Ai
k:price paid	AEm3
k:price pay	v9B,
k:price rent	LBa;
k:price year	TC_?
k:price you money	@CCb
k:price you pay	9<eB
k:price you subscri	FH?b
k:received	U@PN
k:received _ after	?Ih7
k:received _ already	;ENa
k:received _ amount	b@a"
k:received _ apply	d:>U
k:received _ before	AHaE
k:received _ by	WI>W
k:received _ can	7Dt-
k:received _ cancel	?DXQ
k:received _ dated	8Eq1
k:received _ ends	AKd>
k:received _ insurance	6CEi
k:received _ lateby	BLeB
k:received _ money	u;2E
k:received _ month	8Fl7
k:received _ new	5Sl9
k:received _ not	?WKU
k:received _ owed	a@V*
k:received _ paid	TEW/
k:received _ pay	F9aJ
k:received _ please	FLb>
k:received _ premium	@]OE
k:received _ price	VFO?
k:received _ send	-n<<
k:received _ thanks	[GY6
k:received _ we	BCFa
k:received after	E:RZ
k:received amount	r-V"
k:received amount money	^JO?
k:received amount owed	=Le<
k:received before	MNa@
k:received bill	UOY8
k:received bill money	gLB7
k:received by pay	7N;i
k:received by premium	IcU-
k:received can	[LX=
k:received day	H<[J
k:received day money	O@;a
k:received ends	VLX?
k:received form	:Ij6
k:received from	E@UV
k:received from pay	MF]9
k:received instalment	8KeK
k:received lateby	9F_R
k:received money amount	gKT"
k:received money bill	^:S7
k:received money new	8Lh@
k:received money thanks	hH2J
k:received new	9r4:
k:received new bill	Ei8C
k:received not owed	kC3:
k:received owed	O;TN
k:received pay	R1YI
k:received pay bill	eG9I
k:received pay money	@OaH
k:received pay you	Q>OT
k:received please	0CcP
k:received please pay	DHh:
k:received premium	E]S>
k:received refund	L^N;
k:received rent	<Gd?
k:received tell	c9>L
k:received thanks	d@@F
k:received thanks amount	SDY:
k:received thanks money	YM@J
k:received thanks you	,JfM
k:received within	GJ>b
k:received you	WE^9
k:received you after	?Ih7
k:received you amount	aGL7
k:received you bill	?BVX
k:received you money	n>9<
k:received you new	FJc=
k:received you not	KTZ>
k:received you owed	EIe;
k:received you paid	TEW/
k:received you pay	X;_8
k:received you please	FLb>
k:received you price	VFO?
k:received you send	5d<Z
k:refund	9ac;
k:refund _ after	@Gf>
k:refund _ already	3=hP
k:refund _ amount	V_F<
k:refund _ apply	I=k9
k:refund _ bill	UM[5
k:refund _ by	C<g>
k:refund _ can	<cKA
k:refund _ contract	EHb>
k:refund _ from	=;o3
k:refund _ insurance	=@m;
k:refund _ lateby	IKa@
k:refund _ money	<ec"
k:refund _ new	ACf?
k:refund _ not	SHc/
k:refund _ owed	:<k?
k:refund _ paid	CKk8
k:refund _ pay	N]U0
k:refund _ permit	L]R:
k:refund _ please	@Ua<
k:refund _ premium	CEp0
k:refund _ subscri	aIa5
k:refund _ we	T.WI
k:refund _ you	:Kk?
k:refund after	EAl5
k:refund after you	JGc:
k:refund already	>Hn3
k:refund amount	Wf==
k:refund amount bill	BcD@
k:refund amount money	?^GJ
k:refund amount you	XZF=
k:refund apply	J<e:
k:refund bill	Pu8-
k:refund bill amount	JaEB
k:refund bill apply	K@aH
k:refund bill money	5^_/
k:refund by	HQe9
k:refund by money	WY@>
k:refund cancel	EAk&
k:refund cancel you	Id;H
k:refund contract	AGh6
k:refund day	LJb<
k:refund debit	-l;U
k:refund debit you	HLaE
k:refund from	RF]<
k:refund from lateby	IKa@
k:refund insurance	YDa;
k:refund leave	;Ik6
k:refund money	+Vv,
k:refund money already	6IhA
k:refund money apply	KGg;
k:refund money from	@Ah;
k:refund money owed	IKj9
k:refund money pay	S>a/
k:refund money we	H5c=
k:refund money week	_L=I
k:refund money you	J=i8
k:refund new	:0s6
k:refund new money	F5m@
k:refund not	+aXF
k:refund not money	;;o4
k:refund not pay	;mA2
k:refund not you	F@:f
k:refund owed	EdC6
k:refund owed money	He?7
k:refund paid	;I^L
k:refund pay	U2b9
k:refund pay you	3As6
k:refund please	H?i6
k:refund please pay	JFa@
k:refund received	>El3
k:refund received you	AJf;
k:refund send	HHa8
k:refund tell	E=LW
k:refund we	<@o;
k:refund within	LHb<
k:refund you	ONv"
k:refund you after	@Gf>
k:refund you bill	FWV=
k:refund you by	H=k5
k:refund you insurance	7Am?
k:refund you not	S4a9
k:refund you permit	L]R:
k:refund you premium	FJaA
k:refund you we	a@H8
k:renew	b@;W
k:renew _ by	<>cA
k:renew _ cancel	VC<^
k:renew _ debit	THV?
k:renew _ money	mF5?
k:renew _ not	MBf?
k:renew _ pay	cAV+
k:renew _ permit	?Lh<
k:renew _ subscri	XE];
k:renew _ year	ZM=V
k:renew _ you	o?=;
k:renew before	@F[R
k:renew bill	>=<g
k:renew by	VG]@
k:renew if	dK>K
k:renew itself	bFN?
k:renew itself money	dM@?
k:renew itself not	8Hg@
k:renew money	m9)Q
k:renew money pay	hE;9
k:renew money you	_NH@
k:renew month	GJ@^
k:renew not	C=MY
k:renew not paid	=GH]
k:renew not pay	OFb3
k:renew notice	?a;G
k:renew pay	VK@U
k:renew premium	>BAd
k:renew we	bGEC
k:renew we money	aMD>
k:renew year	[E8V
k:renew you	B?z*
k:renew you debit	DJc6
k:renew you permit	?Lh<
k:renew you subscri	XE];
k:rent	K8VZ
k:rent _ already	_^6:
k:rent _ amount	@H]H
k:rent _ before	;IfA
k:rent _ contract	5E[U
k:rent _ money	j@I;
k:rent _ not	W>V>
k:rent _ owed	T>PH
k:rent _ paid	gM6A
k:rent _ pay	bG8Q
k:rent _ period	DLDb
k:rent _ received	dJ;@
k:rent _ rent	6Gj;
k:rent _ we	aHS7
k:rent _ year	kJ.C
k:rent _ you	>Fo3
k:rent amount	f@7F
k:rent amount money	aM>E
k:rent apply	CD>d
k:rent before	AJcB
k:rent bill	g6T8
k:rent bill you	AKaC
k:rent by	CLFc
k:rent can	cIN:
k:rent can received	eJ==
k:rent cancel	Ba?U
k:rent contract	dH8E
k:rent debit	EKe5
k:rent form	=MZS
k:rent from	UK]9
k:rent money	>@Na
k:rent money owed	FM9g
k:rent money you	9KeF
k:rent month	ZY7H
k:rent new	9HaU
k:rent not	%=w=
k:rent owed	5CMa
k:rent owed amount	@HXN
k:rent pay	OHe5
k:rent received	a5_,
k:rent received money	e@Z'
k:rent received not	c@K2
k:rent received owed	W=Y2
k:rent received rent	<Ge=
k:rent visit	g>C:
k:rent we	6Eo1
k:rent you	@=Ef
k:send _ amount	Y;VC
k:send _ before	<CKZ
k:send _ bill	J5ZP
k:send _ by	=ESY
k:send _ can	gDM1
k:send _ dated	c@P5
k:send _ day	;BXP
k:send _ debit	aDBM
k:send _ form	PK[?
k:send _ from	W@=Y
k:send _ if	GJaC
k:send _ insurance	XHT@
k:send _ lateby	;Gl4
k:send _ money	,__*
k:send _ month	UEa?
k:send _ new	?eC?
k:send _ not	O@TN
k:send _ pay	HFf>
k:send _ permit	GNa@
k:send _ please	SHa7
k:send _ premium	>Ko1
k:send _ received	5<fK
k:send _ send	:7p>
k:send _ tell	E>RV
k:send _ we	O;NT
k:send _ within	aDKF
k:send _ you	7LZT
k:send after	==aK
k:send already	FeB?
k:send amount	G<eA
k:send apply	d>BE
k:send bill you	/aOS
k:send by	<@Bf
k:send by pay	DLaC
k:send cancel	@<j<
k:send dated	bER9
k:send debit	gJP)
k:send dunning	[4a4
k:send ends	Xd<-
k:send form	CBj<
k:send goeson	E<bC
k:send if	;?u1
k:send if you	IGc<
k:send instalment	9fF9
k:send lateby	IOa@
k:send money	aXA;
k:send month	;EI_
k:send new	Cf=A
k:send not	Y@YC
k:send not before	?IWO
k:send not pay	_W@=
k:send not you	BJbC
k:send owed	O<a@
k:send owed can	aGH7
k:send owed pay	HNaB
k:send pay	I9XN
k:send pay premium	CMl3
k:send pay received	CDbA
k:send permit	JL_?
k:send please	6Mt.
k:send please bill	?Fj6
k:send please pay	HKe;
k:send received	9DOZ
k:send refund	D>o1
k:send we amount	RLV=
k:send we by	JL?a
k:send we from	?MC_
k:send we pay	UHW>
k:send we within	cJI9
k:send we you	C<WU
k:send within	E?Fa
k:send year	=Hh=
k:send you	EIcC
k:send you bill	O@F[
k:send you can	aK@F
k:send you money	6Aq5
k:send you new	Ab?A
k:send you not	Q@h8
k:send you please	EMa:
k:starts	-ANo
k:starts _ bill	=Ln9
k:starts _ instalment	@Lf@
k:starts _ money	aLI;
k:starts _ new	LJg:
k:starts _ pay	;Ji?
k:starts _ please	ANdA
k:starts bill	aLBD
k:starts by	LM?a
k:starts instalment	>Ml6
k:starts new	TIY@
k:starts owed	HIc:
k:starts you	0BiH
k:starts you bill	ALl9
k:starts you new	CJi;
k:starts you premium	@NaJ
k:subscri _ amount	:@n7
k:subscri _ bill	4UQO
k:subscri _ cancel	VA^=
k:subscri _ ends	@@f@
k:subscri _ from	aGR?
k:subscri _ goeson	Ja>D
k:subscri _ if	fJR9
k:subscri _ lateby	AGp0
k:subscri _ money	u>_"
k:subscri _ must	BKd=
k:subscri _ not	VN^)
k:subscri _ paid	HHaA
k:subscri _ pay	W5aB
k:subscri _ premium	QWL:
k:subscri _ price	FOAa
k:subscri _ renew	YCa<
k:subscri _ tell	SE_7
k:subscri _ we	]XN0
k:subscri _ you	fHM0
k:subscri bill	p,?@
k:subscri by	OIc@
k:subscri can	;GVZ
k:subscri cancel	8Dm=
k:subscri cancel amount	KBb?
k:subscri dated	CJaB
k:subscri debit	K?aJ
k:subscri debit you	dE?<
k:subscri ends	3JfD
k:subscri goeson we	MG[@
k:subscri if	e=I=
k:subscri instalment	EIc@
k:subscri money	X@=W
k:subscri month	7JU]
k:subscri not bill	D]5T
k:subscri not debit	LKa>
k:subscri not pay	_7OB
k:subscri not you	AHg;
k:subscri owed	=?cD
k:subscri paid you	SMV?
k:subscri pay	Z7VB
k:subscri pay by	HMc?
k:subscri pay if	aN[9
k:subscri pay you	cFBB
k:subscri premium	Jp;0
k:subscri premium not	H[N>
k:subscri renew	U=HP
k:subscri renew money	qG<0
k:subscri renew we	_KO:
k:subscri renew you	@Je7
k:subscri send	>h=6
k:subscri we	Q<MU
k:subscri year	=aPJ
k:subscri you bill	>EcA
k:subscri you cancel	VA^=
k:subscri you month	aM5Z
k:subscri you premium	QWL8
k:tell	EJGa
k:tell _ after	BDLa
k:tell _ already	FI;d
k:tell _ amount	]9CM
k:tell _ by	aAQ>
k:tell _ day	DGBc
k:tell _ debit	;[aB
k:tell _ deliver	ML>b
k:tell _ ends	aA8^
k:tell _ form	HD5i
k:tell _ from	M[?P
k:tell _ instalment	[E<a
k:tell _ itself	>Hj8
k:tell _ month	UG:]
k:tell _ new	;:dO
k:tell _ not	aU7U
k:tell _ owed	;a[?
k:tell _ paid	bSD/
k:tell _ pay	>lJ@
k:tell _ please	<FST
k:tell _ premium	DaV<
k:tell _ received	>bAL
k:tell _ refund	IaR@
k:tell _ renew	@Em5
k:tell _ send	6@YV
k:tell _ subscri	HK?c
k:tell _ tell	A>WR
k:tell _ valid	XZH@
k:tell _ we	6DKc
k:tell _ within	JI9h
k:tell after	HF<d
k:tell already	m:5B
k:tell before	;9VV
k:tell before pay	KLj7
k:tell before you	KJCa
k:tell bill	1LPf
k:tell by	=[UC
k:tell can	1?aV
k:tell cancel	Md4V
k:tell cancel not	Lc?I
k:tell cut	DJAa
k:tell debit	aT<C
k:tell ends debit	CRd9
k:tell ends pay	BIaE
k:tell if	@8La
k:tell money	aVY,
k:tell money you	XW@E
k:tell month before	EHCa
k:tell new	P<b9
k:tell not	,hGI
k:tell not form	LD;b
k:tell not owed	Eg:B
k:tell not pay	+v>,
k:tell owed	p6<7
k:tell paid	P=MV
k:tell pay	?Lf=
k:tell pay amount	c@3L
k:tell pay not	BdD<
k:tell price	TF^9
k:tell price you	ILa?
k:tell renew	7Ei:
k:tell rent	eI>>
k:tell valid	GBa=
k:tell we pay	^M>O
k:tell we within	JI;e
k:tell we you	;E]K
k:tell within	IB5k
k:tell within day	LL<c
k:tell year	>OOU
k:tell you	7:Qg
k:tell you from	Ea@R
k:tell you instalment	]N@Q
k:tell you new	CL@c
k:tell you not	A@QV
k:tell you pay	LGi6
k:tell you please	=HYL
k:tell you send	6BcJ
k:tell you we	?LMZ
k:thanks	Z8PM
k:thanks _ amount	?G_G
k:thanks _ debit	iI9=
k:thanks _ lateby	ELaD
k:thanks _ money	BhL:
k:thanks _ owed	mJ90
k:thanks _ pay	Z6j%
k:thanks _ we	=G=h
k:thanks _ you	E;^K
k:thanks amount	RDY=
k:thanks amount money	SDY:
k:thanks before	M9Ia
k:thanks before you	Q<NT
k:thanks money	cJF@
k:thanks pay	H>a@
k:thanks received	nI73
k:thanks we	4@jK
k:thanks we you	<Gm2
k:thanks you amount	?G_G
k:thanks you debit	iI9=
k:thanks you money	/kH@
k:thanks you pay	P4q"
k:thanks you we	=G=h
k:trial	'cGK
k:trial _ cancel	L;j0
k:trial _ month	IDl2
k:trial _ pay	=:n.
k:trial _ subscri	If:<
k:trial _ you	T?TP
k:trial ends	HdU0
k:trial ends subscri	If:<
k:trial not	@9dQ
k:trial not cancel	L;j0
k:trial not you	C@VU
k:trial pay	F?e;
k:unless	F7If
k:unless _ bill	UD_:
k:unless _ money	]KY:
k:unless _ not	KLAa
k:unless _ pay	@GWR
k:unless _ you	DK@a
k:unless cancel	TG<[
k:unless pay	=L]J
k:unless please	;If@
k:unless we you	HL>b
k:unless you	P;YI
k:unless you money	@ObA
k:valid	@_EL
k:valid _ already	BLFb
k:valid _ amount	P7a:
k:valid _ pay	Ji6F
k:valid _ you	8JgB
k:valid bill	Gi4@
k:valid by	E81l
k:valid by already	CLFb
k:valid debit	F<_H
k:valid leave pay	Kh7G
k:valid pay	Xa?1
k:valid within	AFc>
k:visit	7WNY
k:visit _ amount	<JK[
k:visit _ before	IGd>
k:visit _ bill	DOaC
k:visit _ cancel	H7aJ
k:visit _ day	C@m3
k:visit _ debit	a=:Z
k:visit _ if	G]O:
k:visit _ money	@ATT
k:visit _ not	WQT9
k:visit _ owed	A_;W
k:visit _ tell	E@aM
k:visit amount	C<R[
k:visit bill	_n*/
k:visit by	HF>d
k:visit cancel	A8}#
k:visit cancel day	C@p/
k:visit cancel money	IIc@
k:visit cancel not	KCe:
k:visit day	FEk9
k:visit if	D@Cd
k:visit insurance	gH7=
k:visit money	E;_I
k:visit not	6gR;
k:visit not cancel	I9]J
k:visit pay	S@RI
k:visit pay amount	HL?a
k:visit pay you	LOb>
k:visit premium	?EPY
k:visit price	@<b?
k:visit we	>^U@
k:visit you not	H>_J
k:visit you tell	GEa@
k:want	47Pj
k:want _ if	E6fC
k:want _ must	GJg<
k:want _ premium	BLaA
k:want _ you	L6g?
k:want debit pay	JM_?
k:want if	D7^M
k:want if you	E7aG
k:want must	KHa?
k:want not	SG8a
k:want pay	AJEb
k:want send	KMe:
k:want send you	KMe:
k:want tell	KL@b
k:want we	<[RL
k:want we not	E^;U
k:want we you	BJcA
k:want you	>6ZW
k:we _ after	/@aW
k:we _ already	?B_N
k:we _ amount	S^>K
k:we _ apply	X>RK
k:we _ before	<IQ[
k:we _ bill	"OlG
k:we _ by	C>cK
k:we _ can	D8Sa
k:we _ cancel	?5Na
k:we _ contract	??.q
k:we _ day	VD=a
k:we _ debit	<NdK
k:we _ discount	T[:R
k:we _ ends	C=^O
k:we _ free	IMBa
k:we _ from	XD[@
k:we _ goeson	FF;e
k:we _ if	aE7Y
k:we _ insurance	g;?J
k:we _ itself	EAbJ
k:we _ month	a@CK
k:we _ not	N<_N
k:we _ owed	IZ<Z
k:we _ paid	;AaJ
k:we _ pay	?=x6
k:we _ period	9KcL
k:we _ permit	aL?H
k:we _ premium	C7cJ
k:we _ price	EJDa
k:we _ received	U7RR
k:we _ refund	X7VF
k:we _ rent	]G9Q
k:we _ send	9HbI
k:we _ subscri	ZD5Z
k:we _ visit	RF:a
k:we _ want	?E>d
k:we _ year	X[7M
k:we after	A>aI
k:we already	E>8e
k:we amount	WNS@
k:we amount by	QN=]
k:we amount from	PJa9
k:we amount money	Ja9I
k:we amount owed	TM@Z
k:we amount you	aC=R
k:we before	J]+_
k:we before you	aDLA
k:we bill	Maa"
k:we bill money	>>[Q
k:we bill not	.MgG
k:we bill owed	a@T<
k:we bill pay	T@d8
k:we by	@DP]
k:we by day	GM7i
k:we by paid	?Bg;
k:we by pay	AIc>
k:we by we	FLBd
k:we by you	@HWT
k:we can	=FHc
k:we can you	=YKO
k:we cancel you	BAFa
k:we closed	E=Dc
k:we contract	>?^K
k:we cut	>KBe
k:we day from	LNc=
k:we debit	W7]?
k:we debit money	bOBC
k:we debit send	S:[:
k:we debit we	iJB9
k:we debit you	Z?f"
k:we deliver	@CPZ
k:we dunning	<W_@
k:we ends	QP8W
k:we ends debit	;VCa
k:we ends you	UG>W
k:we form	Y?CW
k:we from	_?T?
k:we from already	AJaG
k:we from pay	9Kl9
k:we from you	DJaL
k:we goeson	gB@E
k:we goeson you	fL7E
k:we if	a@R<
k:we if debit	dFF8
k:we if from	VIV9
k:we insurance	Q@aF
k:we insurance you	?Md:
k:we itself you	MNe:
k:we lateby	^B>T
k:we leave	=I<i
k:we money	aJJC
k:we money bill	aJ<W
k:we money by	L>RT
k:we money debit	=E_X
k:we money from	bH3K
k:we money month	bLAB
k:we money not	EBn3
k:we money owed	C?UT
k:we money pay	@MPU
k:we money permit	bL@@
k:we money you	iD9D
k:we month	a?FK
k:we must	VH:Z
k:we must by	CLFb
k:we must money	=GYU
k:we must not	gN/,
k:we must we	=KaG
k:we must you	AL?f
k:we new amount	YBY@
k:we new you	?XFX
k:we not	;GT[
k:we not amount	8]TD
k:we not before	2ZVN
k:we not bill	ABk3
k:we not can	H>^K
k:we not cancel	I?VU
k:we not debit	4H[S
k:we not from	5DTT
k:we not goeson	TH<a
k:we not lateby	KaB@
k:we not money	4:Pa
k:we not owed	Uc6I
k:we not please	?>NX
k:we not received	3?^O
k:we not send	=BYL
k:we not tell	GKBa
k:we not we	;RNS
k:we not year	_E9W
k:we not you	'DaZ
k:we owed	a?TA
k:we owed money	fDJ:
k:we owed not	?3hR
k:we owed you	^9NI
k:we paid	O<_A
k:we paid money	@NXQ
k:we pay	R=WM
k:we pay amount	aK8Z
k:we pay bill	2C]T
k:we pay debit	CIi9
k:we pay from	bMAH
k:we pay month	>NYU
k:we pay not	4HgI
k:we pay subscri	aI<F
k:we pay you	QUS:
k:we period	h=6?
k:we permit	>G7h
k:we please money	4Hk:
k:we please not	bG:R
k:we please pay	8JYU
k:we please we	EIaE
k:we please you	dE3X
k:we premium	JZ_/
k:we premium not	JDaB
k:we premium refund	b@<Q
k:we premium you	SJR@
k:we price	h9>E
k:we received by	DHo/
k:we received money	3GbV
k:we received thanks	VMW:
k:we received you	V:C^
k:we refund	KDl1
k:we refund amount	bDK@
k:we refund you	LGe<
k:we renew	?FIa
k:we rent	SSZ9
k:we send	Ej<M
k:we send amount	ILaA
k:we send money	Pf:2
k:we send within	HEl4
k:we send you	BaW<
k:we subscri	@D8j
k:we tell	1aVK
k:we tell before	KMb?
k:we tell within	OMaA
k:we tell you	1:jF
k:we thanks pay	@@aA
k:we thanks you	FI8d
k:we visit	A>Bd
k:we want	B?<e
k:we want you	DBAa
k:we week	GI?b
k:we within	aA6^
k:we year	+9fM
k:we year you	9GbH
k:we you after	?MbL
k:we you amount	IQ7f
k:we you apply	DDbH
k:we you bill	3Uh=
k:we you by	DFAb
k:we you day	DLBc
k:we you discount	VaG?
k:we you ends	<LaG
k:we you insurance	g>@D
k:we you lateby	HCCb
k:we you money	W9JP
k:we you owed	CcCR
k:we you pay	Q@[B
k:we you please	_KU5
k:we you premium	:=P[
k:we you refund	;Am;
k:we you send	@UF[
k:we you subscri	CJ@a
k:we you want	@FAb
k:we you we	T7_I
k:we you year	?<aS
k:week	;=Ar
k:week _ debit	HLd<
k:week _ owed	ELi5
k:week before	:C[Q
k:week by	cI4J
k:week from	BH=d
k:week month	YO]<
k:week owed	TH@X
k:week rent	INd=
k:week you	MI@a
k:within	@GS[
k:within _ before	aFI@
k:within _ bill	a]17
k:within _ can	NDh9
k:within _ debit	KMd<
k:within _ from	IM7h
k:within _ instalment	bNL7
k:within _ month	LM@^
k:within _ must	FGm3
k:within _ not	?[QI
k:within _ pay	?HBc
k:within _ period	DaAD
k:within _ tell	HF>e
k:within _ we	;__?
k:within _ you	8J[O
k:within amount	H9ZT
k:within apply	cC5N
k:within cancel	GaAG
k:within dated	NN9g
k:within day	=H[Q
k:within day from	IM>a
k:within day must	FGm3
k:within day pay	LN6h
k:within day period	DaAD
k:within day we	HJh8
k:within day you	GG>d
k:within debit	LL_?
k:within guarantee	Zg).
k:within guarantee bill	]X29
k:within lateby month	LM@^
k:within month	>BBi
k:within month after	LL9g
k:within month not	EMd;
k:within month you	IGbC
k:within not	:[XA
k:within owed	Cb>B
k:within received	JJe9
k:within received you	JJf8
k:within tell	MH>b
k:within thanks	?BaI
k:within thanks you	?BaI
k:within we	X9k-
k:within week	@AHb
k:within week by	IN>a
k:within year	IL<c
k:within you	B9^Q
k:within you instalment	bNL7
k:within you not	CEaA
k:year	F@Kc
k:year _ amount	TH]=
k:year _ apply	Hc=B
k:year _ debit	jHJ3
k:year _ from	eLC:
k:year _ instalment	GIm1
k:year _ itself	?LAd
k:year _ lateby	KL?b
k:year _ money	H@K^
k:year _ must	JOd<
k:year _ new	TAa=
k:year _ not	O]8[
k:year _ pay	8;_Q
k:year _ please	=SOQ
k:year _ renew	8HPa
k:year _ send	J.Q[
k:year _ we	F>Af
k:year after	BF.r
k:year already	8Fg=
k:year amount	V1NP
k:year amount money	:DU^
k:year before	.BWS
k:year bill	DhN5
k:year by	=Ai=
k:year debit	V@e5
k:year debit money	>MEc
k:year debit you	[KY;
k:year dunning	1=o1
k:year ends	5b0R
k:year from	M>aJ
k:year from you	4<cO
k:year guarantee	@:2n
k:year if renew	CMGa
k:year insurance	aD=R
k:year itself	:?YV
k:year money	^C9W
k:year money owed	^NL<
k:year month	9GNa
k:year new	AAaI
k:year not	(Ui:
k:year not owed	?ZRC
k:year paid	nD0@
k:year pay	G>K]
k:year please	=_L>
k:year premium	W9SL
k:year premium money	GL?b
k:year price	W@6V
k:year rent	YH*a
k:year unless	IM=c
k:year we paid	[KW4
k:year you not	V]G<
k:year you owed	FLb?
k:year you please	@TLR
k:year you send	TCa9
k:you _ after	98mC
k:you _ already	aBP;
k:you _ bill	FTf2
k:you _ cancel	@LbH
k:you _ closed	aIGI
k:you _ confirm	E6j:
k:you _ cut	?>aP
k:you _ dated	2Te?
k:you _ day	aBW@
k:you _ debit	W@ZB
k:you _ dunning	1@lE
k:you _ free	=M_G
k:you _ goeson	N8J]
k:you _ guarantee	QB@[
k:you _ instalment	B=eK
k:you _ insurance	a<@R
k:you _ itself	QD[@
k:you _ lateby	??[S
k:you _ leave	>D^P
k:you _ must	FaMJ
k:you _ new	4[YJ
k:you _ not	XQR>
k:you _ notice	Ea6c
k:you _ paid	aCP?
k:you _ pay	DHdI
k:you _ permit	e@;J
k:you _ please	ETc;
k:you _ premium	R6aD
k:you _ refund	N@e=
k:you _ renew	@CP^
k:you _ rent	WA[?
k:you _ send	RLa?
k:you _ starts	EEdK
k:you _ subscri	^>d3
k:you _ tell	]NO@
k:you _ unless	1B[Y
k:you _ visit	[M<P
k:you _ we	]TQ;
k:you _ week	RGf;
k:you _ within	=OZM
k:you _ you	XF^?
k:you after	L@i;
k:you after pay	_GV(
k:you after send	HCh8
k:you after tell	GGaA
k:you after you	=GLa
k:you already	U6TP
k:you already debit	?NcA
k:you already ends	aO?J
k:you already month	_N8V
k:you already not	-;v6
k:you already paid	p8H<
k:you already pay	MH]?
k:you already we	cN;O
k:you already you	?:q2
k:you amount	aHX5
k:you amount already	YRO2
k:you amount bill	bT3S
k:you amount debit	<O]K
k:you amount lateby	ADm6
k:you amount money	e:BH
k:you amount paid	cOAA
k:you amount we	@9v"
k:you amount you	@_LR
k:you apply amount	FaF:
k:you apply not	C8bD
k:you apply pay	DZ8^
k:you apply premium	NJe<
k:you apply you	?H[O
k:you before ends	NOa?
k:you before if	^L=X
k:you before insurance	eH@9
k:you before money	ZK]?
k:you before pay	:C]J
k:you before we	^^*K
k:you before year	WCf0
k:you before you	R8D^
k:you bill	OQ[@
k:you bill after	=IcF
k:you bill apply	ELbH
k:you bill before	@H^M
k:you bill by	CLaB
k:you bill cancel	ChJ*
k:you bill day	EAe<
k:you bill ends	[XH:
k:you bill from	T>FX
k:you bill goeson	EEb@
k:you bill if	_E9[
k:you bill lateby	KDe<
k:you bill money	[84j
k:you bill owed	(<y0
k:you bill paid	L9a*
k:you bill pay	O4aF
k:you bill please	5NU^
k:you bill refund	CFj5
k:you bill we	4bTA
k:you bill year	<BWP
k:you bill you	M=r1
k:you by	5PXR
k:you by amount	EJ?b
k:you by ends	DM;h
k:you by pay	CI3m
k:you by we	GeY4
k:you by you	KJ@a
k:you can	>L]O
k:you can not	B?Ad
k:you can pay	6=gG
k:you can premium	@D^F
k:you can send	IJl1
k:you can subscri	GLf;
k:you can visit	aGQ>
k:you can within	OM@a
k:you can you	8QOT
k:you cancel	5[XG
k:you cancel after	F6m7
k:you cancel before	Wa<=
k:you cancel by	EDj6
k:you cancel not	<]LJ
k:you cancel we	I@IY
k:you cancel within	DaAD
k:you cancel you	>Ta?
k:you closed	/W[L
k:you closed you	EC=b
k:you contract	/NV^
k:you contract cancel	E=fC
k:you contract ends	HZ>V
k:you contract not	OKa?
k:you contract you	@_T8
k:you cut	K0TT
k:you cut you	O=RQ
k:you dated	P@XK
k:you dated ends	aNG9
k:you dated you	<D?g
k:you day	aN?N
k:you day cancel	LJf8
k:you day we	?Fg<
k:you debit	VBe9
k:you debit already	aDL6
k:you debit amount	KJb8
k:you debit bill	:Kk9
k:you debit can	EIj6
k:you debit cancel	EVX>
k:you debit day	iK:?
k:you debit form	aMM9
k:you debit from	>Kf:
k:you debit itself	EDg*
k:you debit money	XB[:
k:you debit new	FJaE
k:you debit not	M<]H
k:you debit notice	LaAF
k:you debit permit	eI7E
k:you debit please	GJaA
k:you debit starts	CMaF
k:you debit tell	^8AN
k:you debit we	^=JE
k:you debit you	YDY6
k:you deliver	WAZ=
k:you deliver pay	IMd;
k:you deliver you	aII5
k:you discount you	ZUH7
k:you dunning	h2FG
k:you dunning free	DCb?
k:you ends	?WVM
k:you ends please	>Ki<
k:you ends you	:JfH
k:you form money	9McE
k:you form you	CLh:
k:you free trial	NKc=
k:you from day	_H<Y
k:you from you	eBIE
k:you goeson	47Za
k:you goeson not	GHa@
k:you goeson owed	?IRV
k:you goeson you	@If?
k:you guarantee	_>KI
k:you guarantee cancel	LIa@
k:you guarantee money	]MS7
k:you guarantee you	eD=<
k:you if already	;D_O
k:you if bill	AEf;
k:you if debit	dJN6
k:you if money	FL<b
k:you if not	:WLV
k:you if pay	=DIa
k:you if you	];IL
k:you instalment	f>^/
k:you instalment amount	BFd:
k:you instalment debit	^MJ@
k:you instalment not	Z>T=
k:you instalment you	eF8S
k:you insurance already	UF2^
k:you insurance bill	V8[3
k:you insurance cancel	>IaI
k:you insurance dunning	?IaK
k:you insurance from	=c@C
k:you insurance if	7IId
k:you insurance instalment	bLF>
k:you insurance money	7JWX
k:you insurance not	LGf&
k:you insurance pay	a<O@
k:you insurance refund	BICa
k:you insurance renew	@J?f
k:you insurance tell	IN?a
k:you insurance we	iDA<
k:you insurance you	T>NS
k:you itself	V=JR
k:you itself bill	?HbB
k:you itself debit	IMa=
k:you itself pay	NM]<
k:you lateby	)AdZ
k:you lateby bill	"@~2
k:you lateby by	GO?a
k:you lateby if	NNd=
k:you money	>_XF
k:you money already	JNa@
k:you money before	CIBb
k:you money bill	N8b:
k:you money by	GL:i
k:you money debit	aI=J
k:you money ends	CKCb
k:you money from	KFb=
k:you money month	Q^O@
k:you money not	bWAD
k:you money owed	/D[R
k:you money paid	=L]T
k:you money pay	LXb#
k:you money please	Ea_3
k:you money price	IJ?b
k:you money refund	UGX<
k:you money send	_HK@
k:you money we	N<d6
k:you money year	aK9R
k:you money you	DCl>
k:you month	YC:[
k:you month after	GLa@
k:you month itself	aMa+
k:you month money	<ISZ
k:you month not	aF;W
k:you month paid	XLO;
k:you month we	D]<R
k:you must	F<WT
k:you must amount	BMbB
k:you must money	;@_H
k:you must not	hL8@
k:you must pay	9:aR
k:you must tell	HLaA
k:you must we	?GEa
k:you new amount	;J]O
k:you new bill	2VeA
k:you new day	aJJ=
k:you new debit	kC@1
k:you new ends	LKa>
k:you new from	LGd6
k:you new money	aMR>
k:you new month	7IIc
k:you new not	_?=Y
k:you new owed	aCT>
k:you new premium	SG>^
k:you new refund	gC=<
k:you new visit	<BCd
k:you new we	<F=e
k:you new year	UD6a
k:you not apply	ZT@D
k:you not before	RS=X
k:you not bill	GgH1
k:you not cancel	N=f?
k:you not closed	cP85
k:you not cut	E>u'
k:you not dated	4Bi9
k:you not day	?C_I
k:you not debit	.1qD
k:you not from	AJaC
k:you not goeson	HE>d
k:you not if	@WW?
k:you not instalment	HI_@
k:you not insurance	?@Ka
k:you not must	OhI>
k:you not new	IAAa
k:you not owed	dHBG
k:you not paid	,YTT
k:you not pay	+a_L
k:you not permit	HKe<
k:you not please	HHe>
k:you not premium	;DeC
k:you not refund	B=j7
k:you not renew	>P]G
k:you not subscri	PNb?
k:you not tell	=BXT
k:you not visit	WaG<
k:you not we	N:ZQ
k:you not year	GEb>
k:you offer	U9MR
k:you owed bill	=FWT
k:you owed by	6KdM
k:you owed cancel	B9]P
k:you owed ends	@GKZ
k:you owed if	aH=W
k:you owed money	DBHa
k:you owed not	4o?=
k:you owed pay	_M9a
k:you owed please	_IO9
k:you owed refund	GMl5
k:you owed starts	FNf>
k:you owed we	Z8QF
k:you owed you	E=eA
k:you paid	e;W2
k:you paid already	NJU@
k:you paid bill	M4a1
k:you paid by	bK@F
k:you paid not	=CcC
k:you paid subscri	aIR>
k:you paid we	EJb>
k:you pay already	fH6O
k:you pay amount	/IT_
k:you pay before	C@]L
k:you pay bill	l<@D
k:you pay by	dHDI
k:you pay can	aK?E
k:you pay dated	;Kf=
k:you pay ends	aBH@
k:you pay form	DLaE
k:you pay from	aL6V
k:you pay instalment	1H_S
k:you pay itself	gM9E
k:you pay lateby	.FPa
k:you pay month	XLZ8
k:you pay not	a?IP
k:you pay permit	cJC;
k:you pay please	8=[T
k:you pay premium	[?>W
k:you pay received	k?D0
k:you pay send	7bO?
k:you pay subscri	?LVR
k:you pay tell	X5^?
k:you pay we	_>OH
k:you pay within	FHg=
k:you pay year	SLZ@
k:you pay you	S?a>
k:you period	M<>h
k:you period not	bFB9
k:you permit	fBAG
k:you permit ends	@MVY
k:you permit from	<HaN
k:you please amount	F=XS
k:you please before	IDh:
k:you please money	FMc?
k:you please not	Ke3O
k:you please pay	5BU[
k:you please send	E=UU
k:you please year	DJi:
k:you please you	MY^*
k:you premium	^OQ8
k:you premium already	[=S7
k:you premium bill	fG;?
k:you premium day	fEC5
k:you premium debit	XDV4
k:you premium from	PFY8
k:you premium if	UG].
k:you premium money	I>Ed
k:you premium owed	DD>d
k:you premium pay	XNY=
k:you premium period	Z6QE
k:you premium year	ThB/
k:you premium you	c=K@
k:you price	7WSQ
k:you price year	CHi5
k:you received	VaEB
k:you received bill	fA=D
k:you received new	=j8B
k:you received pay	FEk0
k:you received refund	L^N;
k:you received tell	hC4@
k:you received we	Yf53
k:you received you	D?bF
k:you refund	QHd1
k:you refund amount	^AP?
k:you refund bill	;ETV
k:you refund by	OTX<
k:you refund debit	ZJR;
k:you refund money	QbC@
k:you refund not	CTd3
k:you refund pay	d?H3
k:you refund received	AGd=
k:you refund you	I9q1
k:you renew	e;4P
k:you rent	W>EV
k:you rent before	KNa>
k:you rent money	QL<a
k:you rent owed	DKbA
k:you send	BHaK
k:you send bill	IaH3
k:you send debit	[LN?
k:you send money	EEbB
k:you send not	[EZ=
k:you send owed	?BH]
k:you send pay	>@s,
k:you send please	AZ].
k:you send you	W;KT
k:you subscri by	GNaA
k:you subscri cancel	HI:b
k:you subscri not	BAAb
k:you subscri pay	MFa:
k:you subscri premium	aFRC
k:you subscri renew	N?SM
k:you subscri year	3^TF
k:you subscri you	R@a0
k:you tell already	VHV=
k:you tell before	AHb@
k:you tell day	@KZL
k:you tell debit	=[Z?
k:you tell money	9;j>
k:you tell new	@HbB
k:you tell not	:CaK
k:you tell please	IWQ?
k:you tell price	FFf:
k:you tell we	ZEY@
k:you tell year	ED>c
k:you tell you	_61j
k:you thanks	6@Hc
k:you trial	?=WV
k:you valid	T2XR
k:you visit pay	BJCa
k:you visit you	S@FX
k:you want	6?Dg
k:you want we	EMc?
k:you we before	@d=:
k:you we bill	>bNF
k:you we by	FJ>c
k:you we closed	SG<_
k:you we debit	G?QX
k:you we money	M<aK
k:you we month	aMJ@
k:you we must	>CT[
k:you we new	7XZP
k:you we not	o8=@
k:you we paid	dK=F
k:you we pay	oC1E
k:you we please	>GRU
k:you we tell	8_VA
k:you we year	<EQV
k:you week	ED9h
k:you within day	=Th9
k:you within we	^?OD
k:you year	ON;a
k:you year amount	e@J0
k:you year new	JJe7
k:you year not	1U^@
k:you year owed	ZMW<
k:you year premium	^CP<
k:you year you	6AaN
kaart	0j:T
kaltmiete	9A?g
kam	96hC
kam nach	HGf6
kamer	N8UR
kan	,7Pe
kan _ aan	?KCa
kan _ de	B;aH
kan _ mijn	@CYJ
kan binnen	LM>b
kan in	4F_T
kan je	I;m/
kan ook	9F?f
kan tot	WGa:
kan tot #	MJ_@
kan u	LF@a
kan via	:ASQ
kan via mijn	@CYJ
kann	6AS[
kann _ angeordnet	LK@a
kann auch	<Gr-
kann die	ELaA
kann erzwingungshaft	LK@a
kann erzwingungshaft angeordnet	LK@a
kann nur	MOe;
kanton	@Ag;
kantoor	D<Nb
kantoor is	CICa
karim	>>Ah
karte	aVG=
karte _ #	Zg1)
karte bezahlt	cM@=
karte die	^K?R
kartenkonto	9aS>
kartenzahlung	i:I,
kassa	aFB=
kasse	TdQ'
kasse #	Us0%
kassenwart	9:Xb
kassenzeichen	4N<k
kassenzeichen #	<>Bg
kassier	X=GQ
kassierer	CLGa
kassiert	y6./
kater	7:7o
kaufbetrag	E@?b
kaufbetrag #	E@?b
kaufbetrag # ¤	E@?b
kaufbetrag _ ¤	E@?b
kaufprei	B=?e
kaufprei #	E@@b
kaufprei # ¤	E@@b
kaufprei _ ¤	E@@b
kaufvertrag	@E_G
kaution	d,[0
kaution :	@HSP
kaution : #	@HSP
kaution _ #	@HRQ
kaution einbehalten	aF?D
kaution verrechnet	n9G0
kaution wird	9AaM
kaution wurde	HCa>
kd	;8>m
keep	FCKc
keep _ #	_L?E
keep _ invoice	U<V@
keep _ part	A<g>
keep _ portion	A6m>
keep _ you	WLT@
keep _ your	B]U1
keep for you	WLT@
keep for your	B]U1
keep it	TPT;
keep this	C>WV
keep this invoice	U<V@
keep this part	A<g>
keep this portion	A6m>
keep your	?JBc
keep ¤	_L?E
keep ¤ #	_L?E
keer	Z8PK
keer af	dF>?
keer niet	]?M@
kehrung	<=Af
kein _ fällig	c[1-
kein _ lastschriftmandat	LMg8
kein _ mandat	1=P]
kein bankeinzug	3Hk9
kein gültiger	GaEB
kein sepa	1>UY
kein sepa lastschriftmandat	LMg8
kein sepa mandat	1=P]
keine	aZO(
keine _ erforderlich	Hg9C
keine _ mehr	VPR:
keine _ wirkung	<=YP
keine abbuchung	HFg@
keine aufschiebende	<=YP
keine aufschiebende wirkung	<=YP
keine forderung	JiG2
keine gültige	;?d5
keine kosten	^X:;
keine nachzahlung	v<*/
keine rechnung	:~"5
keine zahlung	QZ:@
keine zahlung erforderlich	/l@F
keine zahlungsaufforderung	8{"6
keinen	(6gQ
keinen _ mehr	<H^N
keinen termin	FLd<
keinen termin mehr	FLd<
keiner	n>13
keller	<?Ce
kenmerk	_@7J
kenmerk _ #	^C:F
kenntni	i>9>
kennzeichen	67Jm
kenteken	:>gF
kept	eB7I
kept _ from	fH<<
kept back	fH<<
kept back from	fH<<
ker	DEBa
ker voaz	DEBa
kestrel	CCDa
ketel	YA@U
kettle	EEGa
kevin	?<Bh
key	?B?e
keys	@DFa
kfz	@@7j
kg	0:<o
ki	CEJa
kilometer	DGEb
kilometer :	DGEb
kilometer : #	DGEb
kilometer _ #	DGEb
kilométrage	@F>c
kim	AEFa
kind	Nl%8
kind :	:9Bj
kinderopvang	A?Ad
kindly _ by	9BcC
kindly _ the	]F:R
kindly _ to	J_I@
kindly disregard	aY><
kindly do	^H>S
kindly pay	JMAa
kindly settle	:B]K
kindly settle by	;D^H
kirchensteuer	a@I6
kit	^65T
kita	U6MT
kita gebühr	TC[9
kitchen	<?>i
kittiwake	=IJg
kl	;BDj
klaar	E6^L
klaar op	AIDa
klant	&9bZ
klanten	;DbI
klanten met	?HZP
klantnr	=@Gg
klantnummer	8?Dg
klarna	<?w'
klasse	>;Aj
klavier	?AGd
klein	:8=m
kleine	B?Cc
kliko	VK]8
klm	:IBd
klm #	:IBd
klus	>s2=
km	8?;r
km #	FGIb
km _ #	BBEf
km h	FICc
knippen	e66H
knock	Y>>U
know	M=2l
koffie	=A:j
komen	6Z9a
komen _ vervallen	<cJ:
komen te	<cJ:
komen te vervallen	<cJ:
kommt	UO7Z
komt	%W^M
komt _ #	;==h
komt _ de	;;eF
komt _ vervallen	FaE<
komt er	IK?a
komt in	A@c=
komt in de	A@c=
komt nog	C]^0
komt te	FaE<
komt te vervallen	FaE<
komt voor	:JcD
kon	4=eQ
kon _ #	<EX]
kon niet	>Bc@
konden	6E_Q
konden _ #	AMaH
konden ¤	AMaH
konden ¤ #	AMaH
konijn	=:?i
konnte	;<j@
konnte _ #	CGc<
konnte _ belastet	BJaA
konnte am	CGc<
konnte am #	CGc<
konnte nicht	?>_J
konnte nicht belastet	BJaA
konnten	2?mC
konten	bGC;
konto	i5LA
konto #	e?C>
konto _ #	K?8a
konto _ an	>L;e
konto _ ausgeglichen	_@-W
konto _ der	gNB@
konto _ eltern	aIB>
konto _ gedeckt	=LbF
konto _ nicht	)?q:
konto _ sie	RMV@
konto ab	UDV?
konto abbuchen	:J]X
konto abgebucht	hGB8
konto am	CJ4a
konto am #	CJ4a
konto at	lID3
konto at #	lID3
konto aus	39fL
konto bei	gNB@
konto bei der	gNB@
konto de	hIJ2
konto de #	hIJ2
konto der	TH]9
konto erloschen	;Bh6
konto ist	W9VC
konto ist ausgeglichen	hE5=
konto ist nicht	)?q:
konto nicht	;GAb
konto wird	eME:
konto zahlbar	>L;e
konto zahlbar an	>L;e
kontoauszug	7;Ua
kontoführungsentgelt	aLEB
kontoführungsentgelt #	aLEB
kontoinhaber	HIl3
koos	BCj6
kopie	FjS/
kopie _ de	C9i=
kopie _ deze	EIbA
kopie _ een	GCh4
kopie _ eigen	Jb>C
kopie _ ihre	>ZBX
kopie _ noch	DCf:
kopie _ uw	4mH3
kopie des	G@]H
kopie für	8O8e
kopie für ihre	>ZBX
kopie van	2%xI
kopie van de	C9l5
kopie van deze	EIbA
kopie van een	GCh4
kopie voor	6t/<
kopie voor eigen	Jb>C
kopie voor uw	6o3@
kopiefactuur	<?u*
kopiefactuur nog	?Ck4
kopiefactuur origineel	HH_>
kopiergeld	?BCf
korrekturrechnung	=+r3
korrigierte	7Gl1
korrigierte fassung	:Ne4
korrigierte rechnung	E@aC
kort	"Vi;
kort #	?jC0
kort # %	?jC0
kort _ %	?jC0
kort _ zero	2&s:
kort ¤	2&s:
kort ¤ zero	2&s:
kost	24aL
kosteloo	1pL(
kosteloo annuleren	LBg9
kosten #	;CaL
kosten _ de	c9N3
kosten _ die	]@7W
kosten _ het	8=Ga
kosten _ ihre	cFB;
kosten _ incasso	AKb@
kosten _ reken	[X;@
kosten _ verfahren	W?X3
kosten _ voor	6?l5
kosten _ ¤	DI>c
kosten daarvan	>=7h
kosten der	IEb7
kosten des	a?U1
kosten des verfahren	W?X3
kosten mislukte	AKb@
kosten mislukte incasso	AKb@
kosten te	JI?a
kosten trägt	MCa8
kosten van	66UZ
kosten van het	8=Ga
kosten voor	k<@1
kosten voor de	ZCT9
kosten zijn	G_V4
kosten übernimmt	j>;8
kosten übernimmt ihre	cFB;
kostenberechnung	:d2G
kostenlo	>_P:
kostenlo an	EHaA
kostennote	V9FV
kostenrechnung	841m
kostenstelle	210r
kostenträger	p202
kostenträger :	p202
kostenvoranschlag	8_c.
kostenvoranschlag _ rechnung	Hf:E
kostenvoranschlag keine	Hf:E
kostenvoranschlag keine rechnung	Hf:E
kostenübernahme	K;d1
kostenübernahme durch	5DgB
kostet	>?6l
kowalchuk	B<Bd
kr	L;6a
kr #	YB8P
kr # #	<EFc
kr _ #	7EGh
kr by	AMOa
kr by #	AMOa
kraftfahrzeugsteuer	S@aC
krankenkasse	J(WW
krankenkasse _ für	dA<E
krankenkasse _ übernommen	4Dp/
krankenkasse abgerechnet	PD[@
krankenkasse bezahlt	aEBJ
krankenkasse erstattet	FAh?
krankenkasse nicht	:@La
krankenkasse nicht übernommen	BFi0
krankenkasse zahlt	aNAE
krankenversicherung	A<QX
kredietkaart	d+e4
kredietkaart #	@2j;
kredit	GCdG
kreditinstitut	6?l2
kreditkarte	b5a0
kreditkarte #	j?Q8
kreditkarte _ #	aEJ?
kreditkarte _ am	SCZ<
kreditkarte _ paypal	>Je9
kreditkarte _ xxxx	UAT=
kreditkarte abgelehnt	8EbE
kreditkarte belastet	hG5G
kreditkarte mit	WGU?
kreditkarte oder	>Je9
kreditkarte oder paypal	>Je9
kreditkarte visa	UAT=
kreditkarte visa xxxx	UAT=
krijgen	HaCI
krijgt	aLT6
krijgt _ geen	_?U5
krijgt _ kwijtscheld	B_H=
krijgt _ nieuwe	@_?O
krijgt _ terug	=B^M
krijgt _ zelf	;MfB
krijgt deze	bDAF
krijgt dit	a;EI
krijgt een	;YWJ
krijgt een nieuwe	@_?O
krijgt geen	@>YR
krijgt u	C=l;
krijgt u geld	MOa?
krijgt u terug	=B^M
krijgt u zelf	;MfB
krijgt ¤	aID=
krijgt ¤ #	aID=
kroon	P;?Z
ksh	.54{
ksh #	8B:t
ksh # :	>OOb
ksh _ :	>OOb
kulanz	'mR#
kulanz _ berechnung	Hd@:
kulanz erlassen	Ie:C
kulanz ohne	Hd@:
kulanz ohne berechnung	Hd@:
kunde	=<X[
kunden	):nK
kunden _ bankeinzug	>Ef9
kundenkonto	[:NI
kundenkonto _ #	>FCd
kundenkonto ist	^@Y4
kundennummer	8<WW
kundennummer #	9EEj
kundenportal	9Mj5
kunnen	59Ra
kunt	9_VB
kunt _ binnen	OMa@
kunt _ de	=>i<
kunt _ deze	ECi>
kunt _ weggooien	DcL3
kunt deze	B^N9
kunt u binnen	OMa@
kunt u deze	ECi>
kunt u weggooien	GUW:
kurs	O6TQ
kurs _ bezahlt	TJY:
kurs _ dein	UGQ<
kurs ist	TJY:
kurs ist bezahlt	TJY:
kurs zahlt	UGQ<
kurs zahlt dein	UGQ<
kursbeginn	G?YR
kursgebühr	UId3
kurtaxe	EFIb
kv	A;>f
kva	E=De
kvg	A?7h
kvk	85;q
kvk #	@EIe
kw	?C>i
kwam _ laat	DJb@
kwam te	DJb@
kwam te laat	DJb@
kwartaal	H=YR
kwartaal is	XBT7
kwh	7@:v
kwh :	GIDa
kwh : #	GIDa
kwh _ #	GIDa
kwh teruggeleverd	GJb@
kwh used	LI7e
kwijt	0o9:
kwijtgescholden	?|U"
kwijtgescholden _ hoeft	YFP@
kwijtgescholden u	YFP@
kwijtgescholden u hoeft	YFP@
kwijtscheld	"^o*
kwijtscheld _ afgewezen	J>aC
kwijtscheld _ de	BaM<
kwijtscheld _ u	IV@a
kwijtscheld afgewezen	A.m5
kwijtscheld is	FR]8
kwijtscheld is afgewezen	J>aC
kwijtscheld u	>Z]?
kwijtscheld van	BaM<
kwijtscheld van de	BaM<
kwijtscheld verleend	*|:2
kwitantie	LBf5
kx	DEGc
kx #	DEGc
käufer	VDW;
können	=MaE
können _ der	JFe:
können _ leider	N;h9
können _ steuerlich	H<OX
können sie	;aCO
können sie steuerlich	H<OX
können wir	F0iF
können wir leider	N;h9
küche	>@Df
kümmern	XIS=
kündigen	=6Gf
kündigen _ den	GC?b
kündigen wir	DB8h
kündigung	K1Bj
kündigung _ unbezahlter	KAaB
kündigung _ wir	>CRU
kündigung _ zahlungsrückstand	HCd;
kündigung haben	>CYO
kündigung haben wir	>CYO
kündigung wegen	F<h8
kündigung wegen unbezahlter	KAaB
kündigung wegen zahlungsrückstand	HCd;
künftig	<Fm.
künftig bequem	?Jd:
künftige	MLZ?
kč	9EJk
l	7X7_
l #	2dDJ
l # #	6_3H
l _ #	2]3K
l'abbonamento	V;QM
l'abbonamento _ è	=ETU
l'abbonamento si è	=ETU
l'abonnement	bE<F
l'acconto	/9_Q
l'acompte	<GaD
l'acompte versé	<Gg;
l'action	ADn3
l'addebito	J?r(
l'addebito _ #	CNcC
l'addebito _ conto	DBi<
l'addebito _ insoluto	aGL>
l'addebito _ non	>Me@
l'addebito _ suo	6Im?
l'addebito _ ¤	YFV9
l'addebito automatico	:Lh=
l'addebito del	DLaB
l'addebito della	<KdG
l'addebito di ¤	YFV9
l'addebito diretto	7Fp1
l'addebito in	GCf=
l'addebito in conto	HCe=
l'addebito non	bLAA
l'addebito sul	6Fm:
l'addebito sul suo	6In?
l'addebito tornato	aGL>
l'addebito tornato insoluto	aGL>
l'addizionale	NJ^>
l'administration	G^W8
l'agrafer	IL@d
l'aide	Q;c6
l'altra	6Bn3
l'altra metà	BId:
l'amende minorée	FHn2
l'amministratore	O=8a
l'an	a>;W
l'anno	aJS=
l'apl	S?WC
l'apl versée	S?WC
l'app	8DYS
l'app io	=M_J
l'apparecchio	UDZ5
l'apparecchio _ giulia	UDZ5
l'apparecchio di	UDZ5
l'apparecchio di giulia	UDZ5
l'arrivée	RGW=
l'assemblée	DBCb
l'assicurazione	K7_G
l'assicurazione _ rimborsa	7FYa
l'assicurazione copre	EOaB
l'association	F_@E
l'assurance	M;UO
l'assurance maladie	QGc-
l'assureur	P?ER
l'assuré	5Do;
l'attestation	;DgF
l'auto	eM==
l'autre	@KaD
l'autre _ est	@KaD
l'autre moitié	@KaD
l'autre moitié est	@KaD
l'avance :	LKg9
l'avance _ facturée	JFa>
l'avance est facturée	JFa>
l'avis	>ND]
l'avis :	BJ@d
l'avis : #	BJ@d
l'avis _ #	BJ@d
l'avoir	7gI<
l'avoir _ #	?cE=
l'avviso	=XNM
l'azienda	fW?/
l'eau	5Z<^
l'employeur	p3:/
l'entrée	[F?T
l'envoi	=JDe
l'esecuzione	?DSW
l'esenzione	>hI-
l'esenzione _ ticket	FZS8
l'esercizio	FD?a
l'expert	XC]<
l'expédition	cD9A
l'hiver	>I?a
l'hôpital	eGG@
l'importo	SOb&
l'importo _ cui	YHR>
l'importo _ già	NGW@
l'importo _ stato	gA6H
l'importo _ ¤	aM@I
l'importo della	Y?X@
l'importo di	cEI;
l'importo di cui	YHR>
l'importo di ¤	aM@I
l'importo entro	KJ7i
l'importo non	8Dj?
l'importo sarà	]?O@
l'importo verrà addebitato	aM?L
l'importo è	a?M=
l'importo è già	NGW@
l'importo è stato	gA6H
l'imposta	SAa7
l'imposta è	?Cf9
l'impôt	ODa5
l'impôt _ à	ODa5
l'impôt restant	ODa5
l'impôt restant à	ODa5
l'incasso	6Fj;
l'indemnité	@aT;
l'indemnité forfaitaire	@aT;
l'infraction	:;I]
l'inps	_B>O
l'intera	]<<X
l'intero	d@K:
l'intero _ è	FF^?
l'intero debito	BFa?
l'intero debito è	BFa?
l'intero importo	eGAF
l'intégralité	eB4O
l'intégralité _ cette	fD=;
l'intégralité de	fD=;
l'intégralité de cette	fD=;
l'obbligo	LK]@
l'obbligo di	LK]@
l'ordre	/?UU
l'ordre _ la	DN9f
l'ordre _ trésor	7DOX
l'ordre de	8AYM
l'ordre de la	DN9f
l'ordre du	6DL[
l'ordre du trésor	7DOX
l'original	>?e?
l'originale	;7n2
l'originale _ stato	<:k5
l'originale è	<:k5
l'originale è stato	<:k5
l'ufficio	CDBa
l'ultima	bY5A
l'université	[DQ:
l'urssaf	WEU?
l'utilizzo	PKV=
l'utilizzo _ buono	PKV=
l'utilizzo del	PKV=
l'utilizzo del buono	PKV=
l'échéance	oH0F
l'échéance :	HH>b
l'échéance _ somme	ZKX=
l'échéance la	ZKX=
l'échéance la somme	ZKX=
l'électricité	9;=j
l'élève	X;KV
l'énergie	BD@c
l'établissement	;<m4
l'état	_=>M
l'étude	L<Ia
la #	5Cg:
la # #	:3k;
la _ #	.ja9
la _ ;	BEm,
la _ ?	3BO^
la _ a	.VTa
la _ abona	^9Z,
la _ adverse	Y<PJ
la _ al	V9OQ
la _ alla	YGL=
la _ annuelle	ZDS9
la _ ante	CG6l
la _ anterior	18r;
la _ antigua	8MhF
la _ anual	YHa7
la _ arrive	?h?7
la _ asociada	aMAG
la _ assicurazione	a>5V
la _ associativa	aHAC
la _ así	CEfB
la _ au	=T]?
la _ banca	lBB2
la _ bancaria	<Dj9
la _ c'est	@EUS
la _ carta	>DOY
la _ casa	aKG@
la _ che	aDJ=
la _ ci	F<Ad
la _ come	[G=P
la _ completa	aIR;
la _ con	Wa:P
la _ condominiale	bM=I
la _ cubre	4AbP
la _ da	E8YW
la _ dalla	]@T;
la _ dans	IKAa
la _ dell'idraulico	=Di6
la _ della	A>Gd
la _ delle	?<aM
la _ des	JT;d
la _ devient	A;P[
la _ directamente	fI;B
la _ directiva	=U]4
la _ e	.?lE
la _ el	mGP/
la _ en	:Sh;
la _ energia	GE?_
la _ este	aPF:
la _ et	Z=DQ
la _ f	FaEA
la _ factura	=LcJ
la _ fattura	>^QA
la _ fue	Z^A:
la _ grati	IGj7
la _ guardada	_>L9
la _ il	a:BK
la _ in	RD]2
la _ indicata	FEb?
la _ junta	>FDc
la _ jurídica	DCb?
la _ la	]0VI
la _ le	E@dC
la _ lo	eC3N
la _ límite	LNc<
la _ malati	^H<W
la _ mitad	BGa;
la _ n	9gN<
la _ n'a	JJa=
la _ n'est	8@fL
la _ ne	D<WV
la _ no	@Ev"
la _ non	(UaF
la _ o	DJ8f
la _ paga	ZDP=
la _ pagada	2HmD
la _ para	::WZ
la _ parte	=HUV
la _ pas	BO>^
la _ pendiente	5a_1
la _ per	I]&a
la _ periódica	8@l<
la _ por	]Y?C
la _ posizione	W:a>
la _ pour	=U;a
la _ precedente	@I_H
la _ prend	gD:F
la _ prima	GH@_
la _ précédente	.=w;
la _ présentée	cI>?
la _ puede	E@PV
la _ pure	Ec@=
la _ può	EJaD
la _ pública	Xa;;
la _ qr	<B^K
la _ que	a98X
la _ qui	XA7a
la _ quietanzata	;HeD
la _ r	;cGL
la _ rata	S>WG
la _ regalo	ODa)
la _ resta	28^U
la _ restant	LEc>
la _ reste	?Bo4
la _ richiesta	<a?Q
la _ risulta	a=G=
la _ sans	l:4F
la _ sarà	P@WM
la _ scuola	XLT9
la _ se	^=FQ
la _ será	AGc?
la _ si	DH>b
la _ sigue	;Cp/
la _ siguiente	??UT
la _ sin	B=o3
la _ sociale	Z@T=
la _ solde	_B>N
la _ structurée	EKe;
la _ su	aD7Z
la _ te	GI_=
la _ uniquement	I^E@
la _ usted	7IbK
la _ va	Q3UR
la _ verrà	V=SG
la _ versée	TFa9
la _ viene	kE1F
la _ votre	PHk*
la _ y	SV;[
la _ ya	S>X;
la _ è	UeA6
la _ íntegra	fH:=
la administración	cH>H
la anterior	B9o2
la anulación	HFeB
la anulación de	HFeB
la app	HJ=b
la art	XB[1
la aseguradora	aA-W
la aseguradora el	hGG9
la asistencia	8[a6
la asistencia jurídica	DCb?
la avería	CJc:
la ayuda	5?WW
la baja	H?UQ
la banca	W@c"
la banca a	BIb=
la banca ha	aHBD
la banda	[:V5
la banque	KF:c
la bici	>B8j
la boleta	@bO6
la boleta del	@bO6
la bolletta	WLV9
la bolletta di	SJa>
la bolletta non	GEd:
la bolletta è	bR<@
la bonne	:a[+
la bonne arrive	?h?7
la butti	8^W9
la butti pure	FaB?
la caf	O>c5
la caisse	eAG9
la cantidad	S=MT
la cantidad arriba	WAT>
la cantine est	gI?<
la caparra	U>h.
la carrozzeria	ZDS7
la carrozzeria la	SHY9
la carta	Q=UN
la carte #	SIX>
la carte présentée	cI>?
la cartella	Ej90
la casa	0q36
la cassa	dA6U
la cassa del	^E@K
la cassa malati	^H<W
la cauzione	BAk4
la cauzione non	HEd;
la charge de	BIc>
la clinica	aDAC
la clínica	dJ?>
la cnesst	e9P,
la cobertura	9>Hf
la cobro	G[?T
la colegiatura	_G4U
la comisión	A]O=
la commande	TXM?
la commission	Ba@B
la commissione	A_K:
la commune	XcO)
la communication	DKbC
la communication structurée	EKe;
la compagnia	i8<<
la compagnia di	UEV;
la compagnie	ES>Y
la compañía	hBC<
la compra	KIa?
la comunidad de	iD=3
la comunidad ya	cHC>
la condonación	D:f;
la condonación de	D:f;
la consegna	JMe;
la consejería	b9N7
la consejería abona	YGR=
la consignation	aBH:
la consulta	aAHA
la contestation	C@k5
la copia	WHV>
la cotisation	^>HJ
la couleur	aCT8
la coupe	aCT8
la cuenta	O5F[
la cuenta :	2Fi@
la cuenta del	>IEa
la cuenta es	GM?]
la cuenta que	aK<M
la cuota	a<^.
la cuota #	>JbI
la cuota de	aHT0
la cuota por	>MaJ
la data	EDaB
la date	:GaK
la de	<JVY
la declaración	J^P/
la delega	=NG^
la demande	>=TS
la derrama	V;TE
la derrama de	R@QL
la derrama del	CIbC
la derrama se	aKBG
la detrazione	:7UU
la devolución	W=DW
la devolución de	LIbB
la devolución del	aEL@
la dichiarazione	;L^M
la différence	FKi5
la domiciliación	,?~.
la domiciliation	:Fj;
la domiciliazione	M?i%
la domiciliazione bancaria	?Gf<
la domiciliazione e	CFk5
la domiciliazione non	GMaA
la domiciliazione è	[?OA
la douane	HaB@
la douane uniquement	I^E@
la décision	AAi8
la empresa	Z4U=
la empresa paga	ANaI
la entidad	8/t9
la entrega	TGY9
la entrega de	TGY9
la espera	@Le:
la factura #	@cK8
la factura :	a=G?
la factura a	<o?-
la factura anterior	6AlD
la factura de	hB<E
la factura en	DLi:
la factura la	T=^F
la factura n	Ic?@
la factura que	FEaB
la factura siguiente	E@UQ
la facture	BOe:
la facture :	P7>b
la facture est	H@aN
la facture n	:aS4
la facture précédente	.=w;
la facture restant	LEc>
la facture reste	ALeB
la falta	FHbB
la falta de	FHbB
la familia	2aX:
la famille	,FjJ
la fattura	FaT2
la fattura #	B^L9
la fattura e	=HdH
la fattura precedente	@I_H
la fattura quietanzata	;HeD
la fattura risulta	X>QA
la fecha límite	LNc<
la federación	WEO?
la federazione	]EM7
la feuille	DWX@
la fianza	h9U+
la fianza no	I@h9
la fianza que	aKAC
la firma	<Jn4
la fornitura	AHAc
la franchigia	7Ln6
la franchigia di	>Mf;
la franchise	0HQ^
la franchise de	8Nq,
la franquicia	>NdB
la franquicia de	>NdB
la gita	XX=H
la gita a	]Z=6
la inscripción	FRY<
la invitiamo	DJBa
la junta	7QRT
la junta directiva	=U]4
la ley	EC=d
la licence de	aLBE
la licencia	WEO@
la licenza	[KT7
la liquidación	2[aB
la livraison	ALaC
la llave	AABa
la luz	8DWY
la línea	a>SA
la mairie	aCX0
la maison	?]>S
la materia	GE?_
la materia energia	GE?_
la matrícula	_>]6
la matrícula en	JOf8
la mañana	HB?a
la mensa	Y?Y.
la mensa di	Z?Q7
la mensilità	cI>E
la mensualidad	bEI7
la mensualisation	7Jk8
la mercancía	R7H[
la minuta	LG]?
la mitad	F?m1
la mitad del	<Fj:
la moitié	:?j7
la moitié de	=IdC
la mora	<5p>
la multa	LZQ@
la multa resta	>;j6
la mutua	k;Q'
la mutua no	=Ec?
la n	J@m5
la n #	P8j7
la nonna	UDZ5
la nostra	Da=S
la nostra fattura	Da=S
la note	L^?T
la notification	G?[L
la nueva	>Ih9
la nómina	YCT<
la obra	NF]9
la oficina	8B_T
la orden	DEk5
la ortodoncia	SIV@
la otra mitad	BGa;
la paga	kB:G
la paga la	bM?B
la paga su	cL>E
la paghiamo	SHY9
la paghiamo noi	SHY9
la paie	gC=<
la part	MMe;
la parte	=Cs1
la participación	aFI<
la participación en	aFI<
la partie	Y<PJ
la partie adverse	Y<PJ
la pensión	oA=.
la permanencia	EDFd
la polizza di	qH07
la polizza qr	<B^K
la polizza è	F_>U
la pose	DK9e
la poste	AL<f
la pratica	9c=P
la precedente	=3q6
la preghiamo	>Q[G
la preghiamo di	>Q[G
la première	QC7c
la prenotazione	H@YL
la prenotazione non	H@YL
la presente	3_@X
la presente fattura	CXZ5
la prima	cOK<
la prima anual	YHa7
la prima en	FLi9
la prime	4@k<
la primera	OB>a
la prise	ALaE
la prise en	ALaE
la proforma	8:m7
la prossima	XC3a
la provision versée	TFa9
la prueba	IGj7
la prueba grati	IGj7
la précédente	;9m4
la présente	QN<a
la présente facture	_[7R
la próxima junta	>FDc
la póliza	4_NN
la póliza por	L@aG
la que	eK<?
la quota	RRZ,
la quota a	8KeQ
la quota associativa	aHAC
la quota di	STR/
la rata condominiale	bM=I
la rata di	HK<a
la rata non	@KWP
la rectificativa	;cGL
la rectificativa r	;cGL
la regularización	aHM<
la regularización es	WJP@
la renta	7YA[
la renta #	F/Gg
la rentrée	<FaI
la reparación	bEDD
la restitution	aJJ@
la restitution du	aJJ@
la retta	V1c-
la revoca	=Gf;
la revoca del	=Gf;
la ricevuta	58[V
la ricevuta del	GHd9
la richiesta	I]7a
la réception	c?<I
la régularisation	a[E/
la régularisation annuelle	ZDS9
la régularisation de	bDD=
la réservation	M?]C
la saisie	[GN=
la sanción	GeV"
la sanción de	DQY=
la sanción se	aL>I
la scadenza	H?h>
la scaliamo	aIC?
la scaliamo dalla	aIC?
la seconda	K<OU
la sera	ABBc
la señal	[6Z-
la señal que	ZDP:
la signature	@K_H
la siguiente	ILaE
la société	XHO7
la sola	B[S>
la somma	_Q?M
la somme	J<PU
la somme de	RJU@
la somme reste	FEc>
la sortie	K[R8
la sortie au	J_@E
la sospensione	B@f>
la sospensione delle	CAl3
la stessa	;LeA
la struttura e	<IbI
la sua	Q4F[
la sua assicurazione	a>5V
la sua banca	jEA3
la sua carta	>DOY
la sua posizione	W:a>
la succession	JC^7
la suite	VCT@
la suite de	_L?L
la suspension	GJ;e
la suspensión del	EODa
la tari	W4a>
la tarjeta	o<>@
la tarjeta guardada	_>L9
la tarjeta que	cHDB
la tarjeta regalo	YHR5
la tasa	[ZS"
la tasa de	VB^.
la tasa se	7Dj:
la tassa	MLc9
la taxe	<Bj;
la taxe foncière	ELa@
la terza	@E?e
la totalidad	_b3F
la totalité	cOC;
la totalité de	P^;O
la totalité des	gJ<?
la totalité du	e9J0
la transferencia	><fF
la trattenuta	;Jj<
la trésorerie	KL@_
la tua	X=A]
la tua scuola	XLT9
la tva	D?aG
la veille	A;h7
la vie	AFdA
la visita	=dZ+
laag	=LMa
laan	DCFa
laat	%Rp9
laat _ deze	AEf=
laat _ ¤	H=d>
laat afgezegd	<;i:
laat dan	KN?a
laat geannuleerd	C7g<
laat voor	DJb@
laat voor deze	DJb@
laatst	;JSY
laatst ontvangen	=KSX
laatste	K]V>
laatste _ #	/f0G
laatste _ :	RIk1
laatste aanman	>3ZJ
laatste maand	HGc>
laatste op	?D=f
laatste op #	@D=e
lab	f?4>
labor	=@T]
laboral	]JK=
laboral _ la	]JK=
laboratorio	;<Dg
laboratory	=6>k
labour #	DACc
lacombe	A?Ab
lacroix	S@PR
lads	?@Cc
lage	D@@e
lago	BCEa
laissez	GH@_
lake	K?Ea
lakshmi	>7?e
lamal	;A@d
lamp	>EKc
land	:<:o
landesjustizkasse	A>@f
landkrei	@>?g
landlord	W9]=
landlord _ the	HIb>
landlord _ this	SIa<
landlord pays	8Nj?
landlord settl	aG@A
lane	36[[
lang	>?O[
langer	7>o8
laps	:F<o
larch	Q=B[
large	B@Ac
large print	ECCa
larkmobile	@>Ae
las	@NSX
las #	KCAa
las # :	ENAa
las _ de	6HM^
las _ en	9EhD
las _ fija	WJP@
las _ las	Z;]7
las _ no	hA<9
las _ que	ED:g
las _ se	SI6b
las _ semana	HMb?
las _ y	FWb8
las cita	KKaD
las clas	:9eH
las contribucion	ZKO<
las costa	eGT'
las cuota	H=WQ
las cuota fija	WJP@
las familia	Y6]3
las familia no	hB9<
las molestia	@e;O
las obra	3b;O
las ocho	FJaG
las ocho semana	HMb?
las última	ILb>
lasciato	S;e7
last # days	ML<d
last _ #	;V_D
last _ :	5JaF
last _ debit	aKX4
last _ for	FKCd
last _ month	HNb?
last _ receiv	8MVV
last _ rent	=Nf?
last _ so	Z_L7
last _ to	ILBa
last _ was	8G]Q
last _ zero	IKa@
last _ ¤	@GaM
last bill	2BiG
last bill zero	IKa@
last bill ¤	CIe=
last date	AG>j
last date #	CKKe
last direct	aMV9
last direct debit	aMV9
last invoice	6Ij:
last month's	GLg9
last month's rent	=Nf?
last one	9@TX
last statement	CJ>c
last time	_B9M
last visit	Da@I
last year	@F<j
last:!	?3Fp
last::	"%=~
last:;	R:#m
last:?	:3&~
last:a	9Q-g
last:aandeel	C=Ea
last:aangetekend	DAEa
last:aanman	7/cB
last:aanslag	7;e_
last:aanslagbiljet	65o2
last:ab	];EO
last:abandonnée	7p80
last:abbuchen	9@Pa
last:abbucher	m@:,
last:abbuchungsauftrag	nH1:
last:abgebucht	o2M%
last:abgelehnt	%,~'
last:abgerechnet	VM>Z
last:abgesagt	CFb?
last:abgeschlossen	]7[8
last:abgesetzt	5pT/
last:abgezogen	s1</
last:ablageexemplar	7p70
last:abona	l?88
last:abonar	ADg9
last:abonnement	5@Nc
last:abono	Mh,L
last:abrechnung	;UD^
last:abril	X?XI
last:acceptgiro	-=t-
last:accolta	C9ZP
last:accordée	Hg8<
last:account	GJ2m
last:acquittée	c-O%
last:activo	gK6I
last:activé	?d7Y
last:actual	8:7m
last:addebitata	d<U'
last:addebitati	JIn1
last:addebitato	AGbE
last:addebito	8eJ5
last:added	3C_[
last:adicional	>>Ma
last:adjustment	8U,^
last:administratie	8EPX
last:administratiekosten	EIaE
last:advice	<A;e
last:af	e?BE
last:afgeboekt	Rf67
last:afgebroken	=Ec?
last:afgegeven	[DO>
last:afgerekend	^>V/
last:afgesproken	dD@>
last:afgewezen	A+q2
last:aflever	^?O6
last:afschrijven	I>aE
last:after	HB9d
last:afvalstoffenheff	<?YV
last:ag	>A=f
last:again	3MJZ
last:agency	^;8Z
last:agenzia	bM<P
last:agosto	O>XL
last:agua	<B/m
last:alcantarillado	BEFb
last:alguna	[^:I
last:all	BDDd
last:allegata	8<Ck
last:allegati	RF>Y
last:allegato	*B_V
last:alta	BCaD
last:altro	Q^C?
last:alumno	DE:e
last:am	.4%~
last:amount	0'Hx
last:amt	_??G
last:an	@7Dg
last:angeben	<4P]
last:angelastet	WH?Y
last:angenommen	CCa>
last:angerechnet	;@e;
last:anneli	AHGa
last:anni	<7VT
last:anno	HI@a
last:annuleringskosten	D8[X
last:annullamento	J<eA
last:annullata	=|-8
last:annullato	Dh:G
last:annulliert	Hl9=
last:annulé	4Z"Y
last:annulée	6sB)
last:année	BEAb
last:ans	05Oa
last:ante	A=]P
last:anterior	35;o
last:anticipé	D?ZN
last:antérieur	?92l
last:anual	=EGb
last:anula	JCb?
last:anulada	6pB'
last:anulado	Fs0@
last:anyth	rA;0
last:aow	aL@J
last:août	P@g8
last:appli	Ch;H
last:approv	>Sa:
last:april	ZM<M
last:aprile	aMU;
last:arbeit	=>@e
last:arbeitgeber	n@34
last:archiv	@h9;
last:archivio	CaQ9
last:archivo	BfG<
last:arrear	<?4k
last:arriv	C>[R
last:arrive	?h?7
last:art	gG8N
last:ascensor	C>;f
last:asegurado	AAaA
last:aseguradora	F<>b
last:assessment	==_D
last:association	?;;j
last:assurance	B;6f
last:assuré	D?F_
last:atentamente	?;@g
last:attach	@;?d
last:attendu	CcD<
last:attente	3Cl<
last:attestation	EIaD
last:attiva	h;E@
last:attivo	X8JJ
last:aufbewahren	>2cL
last:aufgehoben	-y;.
last:aufgerechnet	p663
last:august	^Q:G
last:aus	F.hD
last:ausgebucht	;h=<
last:ausgeführt	WQ?T
last:ausgeglichen	n+M&
last:ausgeschlossen	?IWP
last:auslagen	1=Di
last:auszugleichen	3;iS
last:authority	L94^
last:auto	BB3i
last:automatica	<AUX
last:automatically	/Aa^
last:automatico	O<^"
last:automatique	bA+S
last:automatisch	U?UC
last:automático	Y>V1
last:autopay	]Fa"
last:autorizzata	a9I<
last:autorizzato	8Cj9
last:autotutela	DW=T
last:autumn	@??f
last:av	@=Bf
last:available	>MaR
last:avant	CE>d
last:avenu	Ed@9
last:avenue	Fc>J
last:avis	;>-p
last:aviso	'Tt+
last:avoir	Jl8)
last:avril	YB>P
last:avvenuto	1ClD
last:avviso	0;ac
last:away	;KDb
last:año	DN>d
last:años	AB2j
last:b	8S9c
last:back	9<Hd
last:badge	^H?W
last:bakker	C>G_
last:balance	E="y
last:balie	FJ3h
last:banca	C:YP
last:bancaria	uA;6
last:bancario	d4J>
last:banco	X"TM
last:bancontact	eA@;
last:bank	J:VU
last:bankeinzug	t1B,
last:bankgebühr	G?PX
last:bankverbindung	B@>f
last:banque	7EU[
last:bar	UP5K
last:barn	CBDa
last:barra	EI:f
last:base	DAIa
last:basisverzeker	@A@a
last:beachten	AY<Q
last:bedankt	n?.9
last:bedrag	42X[
last:before	?@;l
last:begleichen	=@UV
last:beglichen	m7C0
last:beheer	_B9Q
last:bei	@<NZ
last:beitrag	AB>c
last:beitragsrechnung	=7n3
last:beiträge	C<RW
last:bekend	AGbB
last:bekommen	d7;B
last:belast	p=(5
last:belasten	mJ66
last:belastet	u7D-
last:beleg	DC;d
last:bell	CCGa
last:belmarez	YIQ>
last:below	M9K[
last:benali	CEDa
last:benefit	D>S[
last:bent	P9d6
last:berechnen	GF@c
last:berechnet	3/kE
last:berechnung	Hd@:
last:berekend	>a]+
last:bescheid	8GaH
last:beschouwen	DbF9
last:bestehen	=;k5
last:bestimmt	XX=?
last:betaalbewij	?Kf=
last:betaald	f8BG
last:betaalt	k983
last:betaalverzoek	/Za,
last:betaalwijze	U<6U
last:betal	)0Y[
last:betalingsachterstand	@<PY
last:betrachten	F[<U
last:betrag	"6^a
last:bezahlen	<YYH
last:bezahlt	Z34T
last:bezwaar	Fj<4
last:beëindigd	H@8f
last:bij	Q8VJ
last:bill	L6;m
last:bimestre	6CXd
last:binnen	aGJ=
last:bins	BADf
last:bis	V>"]
last:bitte	5Ft1
last:block	CHBc
last:boekhoud	?c?>
last:bolletta	<cZ.
last:bollettini	EIe8
last:bollettino	B.u-
last:bollo	55Hh
last:bonificación	C:G_
last:bonifici	iC8D
last:bonifico	29Hi
last:book	L+>g
last:borg	cE8B
last:borrador	:n>2
last:bozza	8p;0
last:branch	GCBb
last:brandt	CDCb
last:brief	<@@e
last:brussel	CFGa
last:brutto	4<[P
last:brömmelkamp	WB?V
last:btw	>,@t
last:buchhaltung	4k06
last:bureau	D5_Q
last:busines	g:;A
last:bv	@>Bd
last:by	E("~
last:bénéficiaire	^D=[
last:c	S5.l
last:cabinet	OF[<
last:caisse	B]T:
last:caja	<9jC
last:cajero	@Lf8
last:cake	BBEa
last:camp	ACEb
last:cancelada	0Z+_
last:cancelado	7R3]
last:cancell	6X0Z
last:canoni	LJb=
last:cantidad	FW?X
last:card	0+"~
last:care	362q
last:cargo	/TKa
last:carico	5>TZ
last:carta	aD4]
last:carte	>@TU
last:casa	0r26
last:cash	W60W
last:cassa	+GUa
last:cauzionale	X=U=
last:centre	<CBf
last:cero	Tp":
last:cerrado	ZGa>
last:chang	?G^J
last:chara	FBFa
last:charg	%4Yh
last:charge	,-Bu
last:check	P=HY
last:checkout	kMA4
last:cheque	.=pF
last:chf	237s
last:child	ADFa
last:chiusa	e^33
last:chiuso	?Z:Y
last:chèque	V=?]
last:ci	7nC*
last:circulación	HIDa
last:circular	C><d
last:claim	3;WV
last:clas	G;Ee
last:classe	EE?b
last:clear	H:XT
last:client	66mE
last:cliente	;"zB
last:clienti	@>RY
last:clinic	[98Q
last:clos	d[0=
last:close	O>Aa
last:clínica	bF6R
last:clôturé	KAa:
last:co	?<Ae
last:cobertura	@@a@
last:cobra	aa2E
last:cobrada	SBT<
last:cobrado	v1*/
last:cobrar	;:h5
last:cobro	*^T@
last:coche	QIT7
last:code	>GaL
last:col	@>Bg
last:colaboradora	@6aO
last:colle	?B>c
last:collect	U::]
last:collection	V9,d
last:collector	EDFa
last:college	D@@a
last:commande	P@Ga
last:commission	Aa?D
last:committee	?:YX
last:communication	DFIa
last:compagnia	dI9F
last:company	4S=]
last:compensation	f;9=
last:completion	=IaL
last:comprador	;BLa
last:compresa	V=7Y
last:compreso	G@[M
last:comprobante	=@dD
last:comptabilité	:j>6
last:comptant	M:ZJ
last:compteur	Ga:K
last:comptoir	<DZV
last:comune	T]A-
last:comunidad	;@Ra
last:concept	5s6-
last:concepto	FA=c
last:condominiali	=C?e
last:condominio	>EAb
last:condonada	8i96
last:condonado	1s-2
last:conductor	RGc<
last:confiance	?D9f
last:conguaglio	=JRW
last:conoscenza	nB1=
last:consejería	g>4D
last:consommation	D?@a
last:consulta	PYU*
last:consumido	MIi5
last:consumo	;<6m
last:contabilidad	Bk38
last:contanti	h?S.
last:contatore	FGBc
last:conto	]aC:
last:contrat	BId<
last:contrato	=>Dc
last:contravention	@:>g
last:contributie	"Id<
last:contribution	=BUV
last:contribuyente	B<ZP
last:controparte	hB=8
last:copia	?88k
last:copy	Mu.-
last:corona	;@@g
last:corrente	AFcA
last:correo	H@j3
last:corriere	a:^0
last:corso	[=DJ
last:corte	?D=e
last:cost	-8-v
last:coste	N[U<
last:così	Sa?7
last:council	430{
last:counter	IJa>
last:county	BBCc
last:coupon	;H<f
last:cour	?=Ag
last:courant	5:Ng
last:courrier	<UaC
last:court	[?9R
last:cover	4=5q
last:cr	:DfE
last:credit	B07n
last:creditcard	MF]>
last:creditfactuur	=j=6
last:crediti	?=[N
last:creditnota	<r"2
last:credito	ClCB
last:crou	C:g<
last:crédit	9aUK
last:crédito	Fp-8
last:ct	?HHa
last:cta	;?Ac
last:cuenta	<_QK
last:cuota	B:XX
last:cupón	?LaH
last:customer	_*ER
last:d	17:s
last:d'annulation	D;i)
last:d'avoir	8o30
last:d'essai	>n:,
last:d'habitude	ZH>S
last:d'imposition	65l6
last:d'imposta	Q<g2
last:d'échantillon	4>9k
last:d'échéance	0/T]
last:da	A<7k
last:dagen	/DIg
last:dagteken	C?@h
last:dal	<@Cd
last:dank	Z6[#
last:data	:>Pa
last:date	S4Bc
last:datum	:5W^
last:day	5GBm
last:days	6QIX
last:dd	cBT6
last:de	NB@_
last:debit	o7"]
last:debito	bB8W
last:debt	@;?h
last:dec	/E<w
last:december	V3.[
last:declin	,8dK
last:deduction	6D<h
last:deel	==RW
last:del	940s
last:delivery	MD:b
last:dell'assicurato	7C[Q
last:dell'assistito	:IcE
last:dell'inquilino	7Df=
last:dell'ospite	4Dk9
last:delà	GGDa
last:demand	'CZQ
last:demandé	Rf;3
last:demeure	9;f<
last:demora	DH=c
last:denegada	)6y/
last:denuncia	FD;c
last:deposit	X8.c
last:dept	D?F^
last:description	@=@g
last:descuento	;KXN
last:desk	5C9o
last:dessou	C5bH
last:destinatario	dIG4
last:destroy	CbF9
last:detail	?@?f
last:dette	>aEO
last:deuda	19hI
last:deurwaarder	GK?a
last:devolución	D4(w
last:devuelto	3%[V
last:deze	H?bB
last:dgn	dJH;
last:dh	<B=h
last:dic	AF@d
last:dicembre	:8:p
last:diciembre	<@Gc
last:diffida	CC?b
last:digital	IKb@
last:direct	]?MD
last:directement	kF<<
last:directly	m@56
last:diretto	W58R
last:discapacidad	F[S>
last:disponible	JK5d
last:disposal	C@Eb
last:disregard	?j5L
last:dlamini	EDGa
last:dm	@[Y?
last:do	J?=b
last:document	8gP4
last:documento	L4aQ
last:doganale	Ib@?
last:domicile	<C>c
last:domiciliación	A-<i
last:domiciliada	gJB3
last:domiciliado	{(<'
last:domiciliar	D8m6
last:domiciliata	j2M*
last:domiciliation	a?K3
last:domicilié	Q7d1
last:domiciliër	m>2F
last:done	C=Bc
last:donné	:E<g
last:door	FFAa
last:doorgehaald	3y2)
last:dorthin	?@YO
last:dossier	6U;_
last:douane	AbBC
last:dovuta	4WLQ
last:dr	'07|
last:drinkwater	?<YX
last:droit	GBr,
last:dropp	EU>S
last:du	0LeS
last:due	"TQT
last:dues	aF>L
last:duplicidad	Jc@A
last:durée	??aS
last:débité	<a^=
last:débitée	B7j6
last:décembre	S95f
last:déduit	JI]<
last:département	aG>E
last:déplacement	S9Ca
last:día	8V@Z
last:días	=DeF
last:dû	"*Im
last:e	G5Ka
last:each	9A8o
last:efecto	?p3>
last:effectuer	bI.Q
last:effetto	Ai;7
last:eigenaar	V<:a
last:eigentum	@CTQ
last:ein	N0H^
last:einbehalten	m?67
last:eindafreken	/2w*
last:eingegangen	I8RX
last:eingeht	FG<e
last:eingezogen	hDH2
last:einkommensteuer	EAEa
last:einschreiben	><@f
last:einzahlen	a>T@
last:einzahlungsschein	HZ;a
last:einziehungsauftrag	dF>8
last:einzuzahlen	8Sa:
last:einzuziehen	VHV:
last:el	>=:f
last:electricity	AADe
last:elektrizitätsabgabe	@>Af
last:elettronico	Z@;V
last:eliminata	:k77
last:els	[GU;
last:eltern	>A@d
last:email	CCBc
last:emil	A<Eg
last:emisión	BACc
last:employeur	UDQ>
last:empresa	n9%L
last:encaissement	6?k>
last:encaissé	T:a2
last:encaissée	a&_4
last:enclos	J?;b
last:endbetrag	:0bR
last:ene	>HHb
last:energie	B?Ta
last:energiebelast	@="x
last:energy	=<>j
last:enfant	Ha>C
last:enregistré	7<k7
last:enroll	5@NY
last:ensuite	AKbH
last:entfällt	8r6*
last:enthalten	S1UR
last:entidad	aKDD
last:entnommen	r2+2
last:entrate	9F_Q
last:entrichten	7IcF
last:entrichtet	e>6L
last:entro	K9%{
last:envelope	AA>c
last:erforderlich	aQK/
last:erhalten	Z7FM
last:erhoben	Pa2R
last:erlassen	0~*'
last:erledigt	Uh50
last:erloschen	/5o6
last:erreur	Ib?A
last:error	7c.P
last:ersetzt	7IaU
last:erstattet	;<ZN
last:escrow	WC=Z
last:esigibile	<%~,
last:especial	EMY@
last:esta	AdE9
last:estado	Y=5Z
last:estinto	;aDA
last:eur	'O_R
last:euro	<)Qi
last:even	BF=e
last:example	77:n
last:excus	@h:5
last:executor	CAaE
last:exemption	D@@d
last:exigible	%Ou"
last:expensa	CAJb
last:expir	5ATa
last:expirée	6;n3
last:extra	ED:h
last:f	77*x
last:facsimile	7p70
last:facturado	<CDa
last:facturatie	G^>H
last:facturé	ASb+
last:facturée	3Gk'
last:factuur	1BaI
last:factuurdatum	YE>U
last:fahrt	EF:e
last:fam	68;m
last:famiglia	>B_I
last:familia	,Vf2
last:famille	@FbJ
last:family	9BXX
last:fattura	F-S]
last:faveur	1?^T
last:favor	k;'a
last:feb	P?8]
last:febbraio	aG@B
last:febrero	VK>Q
last:februar	aJ>F
last:februari	h3P:
last:february	T07Y
last:fecha	>BFa
last:fee	H)>n
last:fees	-K/l
last:fehlgeschlagen	/=o=
last:fehlt	49n7
last:festgesetzt	E9^R
last:festgestellt	??RY
last:festsetzung	@<Dd
last:feststellen	6AaL
last:fianza	kA:7
last:fidélité	>=Cf
last:fijo	?8>e
last:file	46VZ
last:fils	:B@f
last:final	5FaY
last:finance	>@=g
last:finanziario	?CAb
last:fine	82Wa
last:firma	8@eA
last:firme	>Gd=
last:first	7BKb
last:fiscale	G=aM
last:fiscali	:-r;
last:fissa	AA?c
last:fitt	>]8R
last:flat	D?Ga
last:fois	.4c_
last:folgt	GaG9
last:follow	Ba;K
last:foncière	:[@O
last:fond	@9e=
last:fondi	>>h:
last:fondo	A<n1
last:for	<D^N
last:forderung	?iE:
last:forderungen	]9S0
last:forderungsmanagement	A>Ad
last:forfait	:@6m
last:forfaitaire	BE>d
last:forgiven	Ag;>
last:form	@HH[
last:forma	DbM8
last:fornitura	E??g
last:frai	7MAc
last:franchise	U?0g
last:franz	[JN@
last:frau	ECGb
last:free	F<8g
last:friday	@Bk;
last:frist	AH?f
last:from	<@Eb
last:full	mNB<
last:fund	898q
last:future	DHa>
last:fälligkeit	2@=f
last:fälligkeitstag	fA>:
last:février	f84E
last:g	B@Da
last:gal	FDHa
last:garage	U<<^
last:garantie	EL3d
last:garantiebewij	T<9a
last:garantía	0ZDa
last:garanzia	E&s#
last:garden	FEGc
last:gas	>.Bn
last:gast	/Do:
last:gasto	3aTD
last:gb	AD@e
last:geannuleerd	4w'/
last:geboekt	aJH?
last:gebracht	/aX8
last:gebühr	;A<e
last:gebühren	=?OY
last:gebührenbescheid	>2eA
last:gecrediteerd	6iN3
last:gedeckt	/2v,
last:geen	f82O
last:gegenstandslo	7s=?
last:gehaald	_?T8
last:geld	?@e:
last:geltend	=a8V
last:gelukt	N<KV
last:gelöscht	Cg8H
last:gemeente	RJ@Y
last:genehmigt	g?;=
last:genitori	[7NI
last:gennaio	b5AL
last:geom	@@Cc
last:gepind	_;U5
last:gern	FdB=
last:gesamt	94<m
last:geschlossen	>9Q[
last:geschrapt	;u(.
last:geschuldet	=W^9
last:geseponeerd	:r8-
last:gesetzt	@VBV
last:gesloten	:u0.
last:gestellt	JWT8
last:gestopt	C^>L
last:gestorneerd	:K]]
last:gestrichen	>e/I
last:getilgt	7?8j
last:geweigerd	(=r:
last:geïncasseerd	s--F
last:geïnd	m?49
last:giorni	?BDe
last:giugno	Y_S2
last:gmbh	C@@e
last:go	BIAc
last:goff	C?Db
last:grace	HF@a
last:gracia	p<29
last:grado	>A7i
last:grant	CEb?
last:grati	0s53
last:gratuita	@k78
last:gratuito	H?B_
last:grazie	SD:X
last:groet	:?@h
last:grundsteuer	EFbA
last:grundsteuerbescheid	?a=H
last:grüsse	CBDa
last:grüßen	@E@a
last:guarantee	;YY9
last:guard	FDFa
last:guardada	_>L9
last:guichet	BCe=
last:gutgeschrieben	1l8;
last:gutschrift	Df;8
last:général	]>7K
last:générale	ABDb
last:gültig	Bg.R
last:h	C?Ic
last:haag	EEFa
last:haben	E7dD
last:habitual	bDJ:
last:hall	6:=n
last:hand	<YWH
last:hasta	DF=c
last:hat	Q9ZJ
last:hauptforderung	D>TX
last:haus	>^CF
last:heat	B@Cb
last:heeft	=>Q[
last:held	/>kB
last:here	CL;b
last:herinner	::ZL
last:het	YH@W
last:heur	?5@h
last:hinfällig	;_V>
last:hinterlegt	DGh8
last:hire	?CFc
last:hnos	AACb
last:hoa	ABCa
last:hochachtungsvoll	A>Bd
last:hoekstra	C?Dd
last:hogar	;AcH
last:home	X77Z
last:hon	>:>i
last:honorair	+6>o
last:hoogachtend	@=Af
last:hora	O>RQ
last:hospital	T5:^
last:hour	I87i
last:house	6b2I
last:hr	??@e
last:hrs	4DAj
last:ht	><Ob
last:huber	TC@X
last:huis	-n0=
last:huitaine	<Fg:
last:huur	?DVW
last:höhe	g76F
last:iban	?Gg7
last:id	5;@k
last:ideal	QCZ>
last:igual	A2l:
last:ihnen	:HaO
last:il	92%|
last:impaga	A@aM
last:impagada	2@jA
last:impago	G;aR
last:impayé	26p9
last:impayée	8=aU
last:imponibile	=;aY
last:imponible	D?Eb
last:importe	/">~
last:importo	Y"'r
last:impossible	4:o1
last:imposte	6@P_
last:in	,MBk
last:inbegrepen	DA;f
last:inc	B@Cd
last:incassata	o+4=
last:incasso	P00g
last:incassokosten	02o4
last:incl	:@?j
last:includ	;CN_
last:incombe	>=j7
last:indicada	SKZ=
last:indicata	FEb?
last:indicato	dI>C
last:info	Ub4:
last:informatie	^;;U
last:information	NT*]
last:informativo	j:97
last:ingebrekestell	DACa
last:ingehouden	RL>X
last:ingetrokken	)t<2
last:ingezetenen	?<?h
last:ingreso	b6?U
last:inh	@>@g
last:inkl	C=Bd
last:inmuebl	?DAb
last:insoluta	58p4
last:insoluto	/<aS
last:installment	6G>l
last:instalment	.7^V
last:instead	8aCH
last:insuffisante	9Cf?
last:insuficiente	@DaH
last:insur	CBDa
last:insurance	1?Hh
last:interes	>><i
last:interesado	GAaC
last:interessi	BB:f
last:interest	AA2l
last:intero	AbU+
last:intégral	fEV7
last:invoice	;>_T
last:invorder	>Z>W
last:inès	C>Hb
last:io	LK?a
last:is	;/dL
last:ist	24W[
last:it	:ZQQ
last:itself	Q@GY
last:iva	5Z-]
last:j	):5x
last:ja	g@2Q
last:jaar	=@Ae
last:jaarafreken	8Z^9
last:jahresbeitrag	<E6j
last:jan	C>/l
last:januar	@EJd
last:januari	]1=R
last:january	>[IT
last:janvier	f=2L
last:jobcenter	o603
last:jour	K;WQ
last:juin	iB@A
last:juli	XC;S
last:july	a>Z,
last:jun	b<8K
last:june	M=WR
last:juni	aYJ:
last:junio	QP>V
last:junior	;CFc
last:juzgado	bEK=
last:k	97@m
last:kaart	H79^
last:kasse	a7HL
last:kassenwart	=A^U
last:kassenzeichen	B<Ah
last:kassiert	n@5/
last:kaution	OD9]
last:kd	@D@d
last:keine	g=3M
last:keiner	n>13
last:kenntni	k>4@
last:kennzeichen	DABb
last:kg	=?Fi
last:kl	BFGe
last:klant	+@oD
last:km	@EFa
last:know	CBAe
last:konto	k=1G
last:kort	<Bh;
last:kosten	0U"m
last:kowalchuk	B=Cb
last:kr	8ADh
last:kunden	/?eS
last:kva	E=De
last:kw	BFBe
last:kwh	;D:q
last:kwijt	3q.8
last:kwijtgescholden	3w3,
last:kümmern	VJU?
last:kündigen	E>Ea
last:kč	;FJi
last:l	R33g
last:l'amministratore	P>9^
last:l'arrivée	RGW=
last:l'assureur	=FM_
last:l'assuré	;EgB
last:l'importo	:iP.
last:l'inscription	]FU8
last:l'échéance	s:3:
last:l'état	c?<C
last:labor	?CAd
last:labour	;8@j
last:landlord	^B4Q
last:lane	AECd
last:larkmobile	@>Ae
last:last	cA6J
last:lastschrift	m6;"
last:lastschrifteinzug	R3e/
last:lastschriftmandat	:=M^
last:latest	EJEa
last:lavoro	aD@N
last:le	##Jr
last:left	W;OL
last:legali	KK=a
last:lei	0:z)
last:leihinstrument	A??g
last:les	bT38
last:lesson	;=aV
last:letter	D<Fd
last:lever	^G>K
last:levy	:BHf
last:library	?,>r
last:licence	I=I]
last:lift	E@Fb
last:like	Ba;I
last:limit	F?Ab
last:lindqvist	B=Bb
last:line	@CBb
last:link	6@cY
last:liquidada	l977
last:list	FE9g
last:litr	BFAf
last:livreur	]AQ8
last:llav	2Lo<
last:llc	CDFa
last:llp	@>Cc
last:loan	?A?g
last:locale	CE<a
last:locataire	N@a7
last:lock	DHJa
last:lohn	7>[T
last:loyer	N@TN
last:ls	w6'1
last:ltd	N54k
last:luc	ECGa
last:luce	aC:S
last:luglio	?FeA
last:lunch	C<Ef
last:luz	EB=c
last:línea	a>9H
last:m	;=3w
last:ma	H@B^
last:maanden	DH8h
last:maart	X]:D
last:machtig	lB84
last:madame	DCCb
last:madre	e;:P
last:mag	A4;m
last:maggio	GgB8
last:mahngebühr	860q
last:mahnkosten	=C6i
last:mahnspesen	>A5j
last:mahnung	-'g?
last:mai	eN9:
last:mail	7;L^
last:maintenance	B@Ab
last:maintenu	=&o:
last:maintenue	@9f<
last:maison	D_D>
last:maken	X=KS
last:maladie	O?KY
last:management	BBBa
last:manager	;L:_
last:mancante	<Bi6
last:mandat	4=O]
last:mano	>Kg?
last:mar	FEAf
last:march	B:Lc
last:marchetti	ECFa
last:marisol	DBDa
last:mars	V[:K
last:martedì	FI?a
last:marzo	S?VJ
last:material	?><j
last:matin	^C:P
last:may	ZdC4
last:mañana	EA<c
last:mc	BB?b
last:me	GCEa
last:mededel	@DV[
last:medicare	7>Na
last:medio	?E^P
last:mee	1@p:
last:meer	?V:a
last:meerpersoon	CDEa
last:mehr	Pk1J
last:mei	aP/F
last:melden	CGBb
last:member	6a5L
last:membership	eV:4
last:memo	Dg>1
last:mensa	=A9f
last:mensualidad	1aT6
last:merce	@=>h
last:merci	j29E
last:mes	U=TJ
last:mese	?CSX
last:mesi	:?0r
last:message	><7j
last:meter	E>;f
last:method	c>1J
last:mevr	@9?g
last:middagtoezicht	CBEa
last:midi	HHBa
last:mieter	M@a5
last:min	7EDm
last:minorée	FEBa
last:mislukt	%9xB
last:mit	;=?h
last:mobile	O5=i
last:monat	KE@a
last:monatlich	^HP=
last:monsieur	B?Ae
last:montant	."Rx
last:mora	@<9i
last:morosità	EDa?
last:mota	WAT>
last:motor	==Bf
last:mott	U?Y2
last:motta	YHR>
last:ms	@BBd
last:much	WD<W
last:muestra	6u6+
last:mulhearne	D@Eb
last:muster	8r8.
last:musterrechnung	6q6/
last:mutua	h?L1
last:mutual	9FGh
last:mutuelle	?;>f
last:mw	L::c
last:mwst	?=Ak
last:märz	ADaL
last:même	:Ah=
last:mínimo	?E7g
last:móvil	]@?S
last:möglich	*4hS
last:n	%2ch
last:nachgesehen	?h>6
last:nachzahlung	^2.^
last:nada	oT04
last:name	A?>f
last:namur	_9;M
last:nee	,?pI
last:need	l3,J
last:nein	*;t;
last:nessuno	e?IB
last:net	BF<e
last:netto	..ZQ
last:nicht	dH<P
last:niedergeschlagen	=k85
last:niederschlagswasser	@DGb
last:niente	Wd89
last:niet	]?SF
last:nietig	4q00
last:night	-7RZ
last:nihil	aw&#
last:nil	iDM1
last:no	"#]v
last:noch	BFGa
last:noche	FBd<
last:nodig	AQ=^
last:nog	=Rj'
last:noi	i<0W
last:noleggio	]FJ>
last:nom	BGl4
last:nome	:@fJ
last:non	0?~"
last:none	S=W9
last:nota	[%h?
last:notanummer	DD?a
last:note	.FYM
last:noth	q817
last:notice	?"UV
last:notifica	CF8g
last:notte	D>:f
last:nov	G??f
last:november	O?8a
last:noviembre	I;L]
last:now	8;Ce
last:nr	789m
last:nsf	EBg5
last:nueva	DY>U
last:nuevo	?AZQ
last:nuit	FH?a
last:nul	pA.4
last:nula	5u5+
last:nulfactuur	7p70
last:nulla	t8*A
last:nullo	7s5.
last:number	98S^
last:nummer	=6XW
last:néant	rIA&
last:nécessaire	iG8B
last:nómina	r89-
last:o	DBAa
last:objet	<m;6
last:ocmw	jB95
last:october	P@8a
last:octubre	iH>:
last:of	<C<h
last:off	"U]L
last:offen	8;V^
last:offence	AA<c
last:offert	;f;<
last:offerte	<o)4
last:office	3?*x
last:oficina	;Cf<
last:oficio	Id?G
last:oktober	d?IB
last:omaggio	8l65
last:ombudsman	MN@a
last:on	gB"V
last:onbetaald	42m;
last:one	8^RE
last:ongeldig	4t5,
last:online	N=Ca
last:only	Ze"D
last:onorario	[<=V
last:ons	h==G
last:ontoereikend	;9l9
last:ontvangen	Z91]
last:oosterwaard	aG;F
last:op	2';q
last:opeisbaar	<?ZR
last:open	F*^P
last:openstaand	85SW
last:opgehaald	D?Fa
last:option	?BCd
last:opzeggen	H=I]
last:opzegtermijn	aC9L
last:order	M::_
last:ordinaria	>>>h
last:original	G<6l
last:ort	M=6e
last:orthodontic	7<Ai
last:other	>BAf
last:out	722u
last:outstand	'2aN
last:over	^7]9
last:overboek	<Hp/
last:overdue	.*gD
last:overgemaakt	k??/
last:overmaken	TC]1
last:overschrijv	3BOX
last:overschrijven	_:N2
last:owe	+:2t
last:owed	>A:g
last:owing	7W:c
last:p	=@@e
last:pace	GaX4
last:paciente	"PR_
last:padre	VC?[
last:paga	W[#Z
last:pagada	S3b=
last:pagado	c4/P
last:pagamenti	^F])
last:pagamento	5KaM
last:pagar	GZ<_
last:pagare	=f[4
last:pagarla	=j8;
last:pagarlo	6_[1
last:pagata	^R;N
last:pagate	aa*X
last:pagato	VCa:
last:page	AACb
last:pago	6]UQ
last:pagopa	6Ik;
last:paid	F3NY
last:paiement	0OM_
last:parcella	34p0
last:parcialmente	KGa>
last:parent	F8UZ
last:pari	hB>9
last:park	:ADj
last:parkeerbelast	9"?~
last:part	R23j
last:parte	L:^C
last:pas	>G@a
last:pasivo	DCDa
last:patiënt	:WMQ
last:pauschal	BCGb
last:payable	)TRX
last:payant	J@^B
last:payer	%WAn
last:paying	?IfD
last:payment	CAFa
last:paypal	wD1+
last:payroll	TE<V
last:payé	vE;3
last:payée	b@9R
last:paziente	S4Ea
last:penalty	<ECe
last:pendient	b*M?
last:pendiente	"4[^
last:penney	JJKa
last:penningmeester	6=S]
last:pension	a@GB
last:pensione	dC:@
last:pensión	Y=;U
last:period	<@Af
last:periode	C?Ac
last:periodo	*9aL
last:permanente	g40E
last:perrin	BDBa
last:person	EFAa
last:persona	AJ=e
last:personen	FDDa
last:pervenuto	Q=]3
last:phone	BB;g
last:physiotherapy	A?Bd
last:piano	<?UV
last:pianol	+>Dq
last:pin	aHAA
last:pintura	G>:e
last:plan	@4aJ
last:planilla	a@@@
last:plaza	<:[W
last:plazo	98Kc
last:please	:;:o
last:plinara	DBDa
last:plus	G?=b
last:pm	AFGe
last:point	<FDe
last:poli	D@Ja
last:policy	C=[P
last:polizza	V=WE
last:port	>B>d
last:portal	2AZR
last:portion	B@7j
last:porto	<@Ch
last:posizione	6<bL
last:post	FE>d
last:posta	BEg9
last:postale	BJd9
last:poste	?Bk1
last:posten	.:aI
last:postma	DAEb
last:power	A;Ag
last:praktijk	VD?a
last:pratica	AT=Z
last:praxi	:Gl3
last:precedente	49Fa
last:precio	==:g
last:premie	78>h
last:premio	JFg6
last:premium	96;l
last:prenotazione	a?L;
last:prepagato	aG@F
last:prescripción	3]@U
last:presente	:;8m
last:prestazione	19_S
last:prestazioni	CACa
last:previo	9?f>
last:price	;>:g
last:prima	A_4Z
last:principal	:A?e
last:priv	@>Ca
last:process	=Y?Z
last:proforma	1qL'
last:program	AaR9
last:property	??@f
last:propietario	G@_F
last:proprietario	N7]:
last:prova	Em=,
last:provider	eF:@
last:provision	9=V_
last:pruett	dBCA
last:préautorisé	RDaA
last:précédent	C<:g
last:précédente	@DaF
last:prélevée	dL<@
last:prélèvement	K7?^
last:présente	:AbO
last:public	eE&W
last:pueda	JDc6
last:purchas	:>?j
last:pure	EcA<
last:purpos	D<[T
last:période	;NG]
last:périscolaire	:l14
last:póliza	W8NL
last:qty	??Ae
last:quartal	;F?g
last:quarter	I7Ta
last:questa	G:n%
last:quietanza	P2f0
last:quietanzata	}92%
last:quillamar	a=a6
last:quitt	g@A9
last:quittance	h5PW
last:quitte	aW:/
last:quittung	CDj8
last:quota	;X7^
last:québec	=ADe
last:r	+7>s
last:rag	<;?j
last:rappel	86e@
last:rata	J4?a
last:rate	=-Lf
last:ratepayer	@CYU
last:rawcliffe	DC@c
last:ray	CCFb
last:rd	:GLj
last:read	=<Fi
last:real	D[>U
last:rebate	B?=d
last:recargo	=SGT
last:receipt	Y8XI
last:receiv	G;2h
last:recepción	_>T1
last:reception	;?WV
last:rechazada	4:v"
last:rechnung	-I]N
last:rechnungen	=Ak6
last:rechnungsbetrag	Y33j
last:rechnungsdatum	VB<V
last:rechnungsstorno	6s2+
last:rechtsbehelfsbelehrung	B?Bc
last:rechtstreek	eA=@
last:recibo	7=R_
last:recommandé	DABa
last:record	ISX>
last:recouvrement	'RYO
last:ref	4>;k
last:refund	@@Fa
last:refuse	<?Df
last:refusée	(4t;
last:regalo	PKV=
last:regard	B;I^
last:register	FD?a
last:registrada	gL;E
last:regola	dFC<
last:rehm	i<6@
last:rejeté	1@T]
last:rejetée	G>bA
last:rekeningen	W<]-
last:relance	4-l7
last:remain	e*HF
last:remboursement	_GP8
last:remboursé	G=o0
last:remi	AcT2
last:reminder	07TP
last:remit	cH;1
last:remittance	YCZ7
last:remov	EX5[
last:render	Ba=P
last:renewal	7=Ee
last:renta	=@_Q
last:rental	8IWZ
last:rente	HL;f
last:repartidor	i;?0
last:replac	@@>e
last:request	39q7
last:requir	]^8E
last:reserva	@5eR
last:reservar	UCS;
last:resident	A_?I
last:residuo	78;i
last:respinta	C>b@
last:responsibility	2>Fi
last:rest	5>Fe
last:restbetrag	:V3[
last:reste	5DY[
last:restzahlung	:@>h
last:retainer	X@3a
last:retirada	Ff@:
last:retirado	7c2H
last:retro	?GGa
last:retta	;9^T
last:return	=I5i
last:revers	<i.:
last:reverse	6EbO
last:revisión	1_;R
last:reçu	?EQV
last:rib	FJaB
last:ricevuta	=<Cc
last:ricevuto	+9jT
last:richiamo	?EGa
last:richiesta	:IST
last:richiesto	aa&.
last:ricordo	<f@5
last:rid	[;Y1
last:rien	jG0F
last:rifiutata	18j<
last:rimborsa	>JXR
last:rioolheff	>@Cd
last:riscaldamento	?C;f
last:riscosso	eR.R
last:rise	@FIb
last:risico	S8JV
last:ritirata	<l72
last:riuscito	:Bm4
last:road	DBCb
last:roof	DADb
last:room	EFEa
last:rosario	<ABe
last:row	EFIa
last:rs	GDKa
last:rubinetto	9AFg
last:run	ZG?Q
last:règlement	_/a8
last:réception	G=[N
last:réclamé	6j;:
last:réglé	D<)e
last:réglée	N=<X
last:réparation	aA;H
last:réservation	WFS<
last:résiduell	@EGa
last:rückseite	T=FS
last:rückstand	HBaB
last:s	4ABl
last:salaire	aA=L
last:salari	aAM>
last:saldada	r;-2
last:saldare	1=dF
last:saldata	R@[>
last:saldato	]BU7
last:saldo	""Tr
last:sale	EKGa
last:saluti	P98c
last:samen	>?Dg
last:sample	?iA7
last:sanción	?cK5
last:saneamiento	DBCa
last:sanzione	Ba?H
last:scadenza	[58c
last:scaduta	/3r2
last:scadute	KEbB
last:scannen	CH9f
last:schedul	6Ln9
last:scheme	<a>L
last:schlussrechnung	88f<
last:school	497r
last:schors	GMc<
last:schreiben	:S9a
last:schrijven	PHY@
last:schuldig	d4=G
last:scolaire	BDAc
last:scolastica	;?;g
last:scolastico	>DZT
last:scout	=CEe
last:sdd	s9E.
last:season	@BAe
last:secretary	B>Bd
last:secretaría	:BdM
last:secrétariat	GCBa
last:section	E@Ea
last:sede	>IdK
last:segreteria	4:Jb
last:segundo	4Dl@
last:seguro	Ca7W
last:sein	4;Ni
last:sekretariat	A?^Q
last:selbstbeteiligung	^>/Z
last:selbstzahler	+.~%
last:semestre	cE>A
last:sempre	X??O
last:sepa	n>@:
last:separately	67Ua
last:september	]aL7
last:septembre	:>gE
last:septiembre	fN:G
last:servic	B=Ac
last:service	,5Mh
last:servicekosten	7U8a
last:servicio	>BN[
last:settl	D<]R
last:settle	0Gj>
last:sewer	EBCa
last:sewerage	@?<f
last:share	0?Ck
last:show	H;XW
last:shown	BBm7
last:sie	PAc1
last:siempre	gD8F
last:sig	<9?g
last:sign	QK>a
last:signature	;F<f
last:signer	AKcA
last:signora	=@@b
last:sigue	CC@a
last:siguiente	FBd?
last:simile	>n>2
last:sincerely	AAAc
last:sind	;;eG
last:siniestro	=KS[
last:sister	EGFa
last:site	9@aQ
last:skonto	=C[J
last:slip	<IJ]
last:smc	CFHa
last:smt	CABb
last:so	FEAc
last:social	cA4L
last:sociale	^:<V
last:società	bJ?B
last:sofort	GAa<
last:soin	3CWZ
last:soir	ADFd
last:solde	)"2~
last:soldé	c7P:
last:soldée	bCP=
last:solicitor	;@I^
last:solicitud	U=a1
last:solidaritätszuschlag	B?Cc
last:solito	aHB>
last:sollecito	07eD
last:solo	Y<8Z
last:somma	?OLW
last:sommatie	42i:
last:somme	7QLY
last:son	=A?f
last:sons	DAEb
last:sospesa	=FI]
last:sospeso	Y;W7
last:souffrance	ADbF
last:souscrit	?CJa
last:specimen	;n:2
last:spese	P7I]
last:sportello	_BL@
last:spring	>;?j
last:spätesten	<E8i
last:spécimen	6x2)
last:square	_@@F
last:sr	=:<j
last:sra	<69n
last:srl	ZA7U
last:ssn	aB2O
last:st	Q:3g
last:staan	71aM
last:staat	_A6M
last:stampa	IaC;
last:stand	45iH
last:statement	H5Na
last:statt	=B;g
last:statu	9.+u
last:stay	WB>V
last:std	A?Ge
last:steueramt	>?Af
last:stipendio	m735
last:stopgezet	?MTS
last:stornata	Ap73
last:storniert	6z+G
last:storno	Il2?
last:stornorechnung	Kg@>
last:storten	77n3
last:strada	F>=b
last:straight	^H@H
last:stralciato	Ae3>
last:strom	DF>f
last:stroom	@BDa
last:student	@CWT
last:studio	Yb+B
last:successiva	BIb?
last:sue	I^E@
last:suite	Fd4G
last:sum	=;WY
last:summe	=4@j
last:summer	D?Ae
last:supprimée	9q2/
last:surcharge	<=:h
last:surtaxé	KA=a
last:séjour	8<]U
last:sì	aC4U
last:t	?9@g
last:ta	@ABa
last:tag	5F:j
last:tage	ZD,X
last:tagen	XCn+
last:taken	5]U:
last:taller	[D6Z
last:tard	DI9j
last:tarde	?EBd
last:tarifa	?_;H
last:tariff	HCAe
last:tarjeta	E6h#
last:tax	.I+o
last:taxe	D??f
last:team	C>Ca
last:tegemoet	>F[V
last:tegen	<G<f
last:tego	NB7a
last:teil	T:JQ
last:telepas	n>4<
last:tenant	CIAb
last:tercero	B=RZ
last:term	A=-o
last:termijn	25Yg
last:termijnen	0>Me
last:termin	99[R
last:terug	?9aI
last:teruggeboekt	3@kH
last:terugsturen	EEb?
last:tesoriere	6aZ?
last:th	iA2B
last:than	AC=i
last:thank	D=VT
last:that	MF<c
last:them	BD<c
last:themselv	:A^J
last:then	7FKb
last:this	hD6D
last:ti	VGQ@
last:ticket	f%<O
last:tienda	:C7i
last:tilburg	CDBa
last:tilleul	BG=d
last:time	*+[^
last:tip	BId>
last:titular	=FS]
last:tl	@ILc
last:today	;=iE
last:together	;BDe
last:tom	XA@S
last:totaal	627r
last:total	4>Kn
last:totale	1W-^
last:totalidad	g,QA
last:totalité	OaP.
last:tour	CACc
last:tps	@@De
last:trabajo	A=aQ
last:tragen	1>dH
last:train	?a8B
last:traitement	a>?J
last:transfer	3FT[
last:transferencia	4:Pa
last:trasporto	@A@b
last:travaux	<T:a
last:treasurer	:-Y_
last:treatment	=8=j
last:tributi	@C[W
last:trimestre	8I@f
last:trip	?:Ch
last:trotzdem	GHAa
last:trust	N?UR
last:tráfico	@9Sa
last:trésorier	2dP=
last:ttc	37>n
last:tuition	0=4u
last:tun	rB40
last:tva	AEEa
last:tvq	?@Be
last:u	'6Kl
last:ueberweisen	^>[8
last:uhr	NC>Z
last:uit	]=<]
last:uiterlijk	P>3a
last:uitgevoerd	9]4M
last:uitker	UKa6
last:unbezahlt	4/x)
last:ungültig	7fY0
last:uniquement	HaN;
last:unit	FFEb
last:unpaid	--oC
last:uns	[<VE
last:unterlagen	5i:<
last:unterschrift	GE4j
last:up	UZ%Z
last:us	=<Hf
last:use	TB:]
last:used	<9,t
last:ust	@B@f
last:usted	C6bL
last:usual	aG=J
last:usuario	=@ZN
last:uur	40As
last:v	X*.d
last:valeur	JaD@
last:valida	@aV1
last:valido	=aAU
last:validé	GH>]
last:valle	FDCb
last:valor	@Z=N
last:value	<[<M
last:valve	>DGe
last:van	8?8k
last:vat	6>?|
last:vecino	X7>X
last:vehicle	=AaM
last:vence	D>:d
last:vencido	62aM
last:vencimiento	O5%v
last:venerdì	FIk5
last:ventanilla	Z6LH
last:veranlassen	gF:?
last:verbrauch	;A>h
last:verbruik	8??h
last:verde	;?_M
last:vereffenen	:9l3
last:vereist	@DiB
last:verlangen	D9g>
last:verleend	A]T6
last:verlängert	8?=j
last:vernichten	=_L6
last:vernietigd	Dg99
last:verrechnet	j7M+
last:verrekend	=?dK
last:versamento	bE4Z
last:versandt	A]V6
last:versare	G]._
last:versate	eX:4
last:verschuldigd	&a_4
last:versement	F=Pa
last:verser	h<R,
last:versicherer	fF>;
last:verso	6H^V
last:verstrekt	>dA<
last:verstuurd	:IaB
last:vervaldag	77<m
last:vervaldatum	?:0n
last:vervallen	<~7"
last:vervalt	6o%L
last:verven	e9W0
last:verwacht	<b:Q
last:verwarnungsgeld	ACAa
last:verwenden	^O>:
last:verwerkt	HGb>
last:verzekeraar	)]]M
last:verzendkosten	EA4h
last:verzichtet	Al34
last:verzonden	Cd7G
last:vets	A>?f
last:vic	@AFd
last:vicenza	N>=a
last:vidange	<EId
last:virtuale	KH#v
last:visa	eD8F
last:visit	]I*Y
last:visita	04a[
last:void	5q"8
last:voldaan	k>G,
last:voldoen	@;R]
last:volgt	6hB8
last:vollständig	k:98
last:voorbeeld	4v4*
last:voorbeeldfactuur	9n;2
last:voorbeeldnota	7q9/
last:voorrijkosten	>6Ak
last:voorschot	<A:h
last:vor	[6IQ
last:vorauszahlung	?>=g
last:vorauszahlungen	=<5j
last:vorhanden	@EPU
last:vorliegt	CHm.
last:voucher	7?1l
last:vous	T2QQ
last:vrijdag	BH@a
last:vroom	DBEa
last:vvg	DH@a
last:vóór	F@;h
last:w	<?Ef
last:waarborgsom	iA6?
last:waarde	>i@7
last:wage	=E]O
last:waiv	5f?G
last:war	B<;h
last:warn	?<9g
last:warrant	GE@^
last:warranty	>p:-
last:waste	ECCb
last:wastewater	ABDb
last:water	3:;w
last:way	7UTP
last:web	VHa.
last:website	>CWS
last:wechseln	@?ZN
last:week	9EXQ
last:weg	@n5=
last:weggooien	BdJ1
last:wegwerfen	Bg?8
last:weiter	;5ZW
last:wel	5C[Z
last:well	?BCe
last:werden	,8pF
last:werkdagen	AE?c
last:werkgever	q>*9
last:wert	Ii>4
last:wessl	TFV@
last:when	FC;d
last:whitlock	EBCa
last:wir	>i:8
last:withdrawn	,nJ1
last:wohnfläche	@?Bd
last:work	C@Be
last:wurde	DGd?
last:x	BCCb
last:xx	aB@L
last:xxx	@DHb
last:y	nB(P
last:year	B5Am
last:yes	eJ4W
last:yet	>]4_
last:you	K3Ja
last:your	:AMb
last:yourself	>GH^
last:zahlbetrag	&Vq'
last:zahlen	/KK^
last:zahlschein	8A8j
last:zahlscheingebühr	DId:
last:zahlung	7PYP
last:zahlungsaufforderung	,aa'
last:zahlungseingang	6<RY
last:zahlungserinnerung	99e>
last:zahlungsfrist	<B@c
last:zahlungsrückstand	HCd;
last:zahlungsweise	K>3a
last:zahlungsziel	:C9i
last:zeitraum	=EDa
last:zelf	*AkI
last:zero	fTT"
last:ziekenfond	*8Sl
last:ziekenhui	aEAC
last:zien	[:]3
last:zijn	9AQa
last:zn	@=Be
last:zoll	Dc??
last:zollzwecke	Ca?@
last:zone	BECb
last:zorgverzekeraar	K;RT
last:zu	R<PV
last:zugestellt	Q>YA
last:zurück	(^KM
last:zurückgegeben	:@XV
last:zurückgenommen	F^C?
last:zurücksenden	DJaH
last:zusammen	5?Ff
last:zwolle	BAEc
last:º	U@DP
last:échéance	L6%v
last:énergie	9==i
last:íntegra	I??^
last:ögk	X9T8
last:übernommen	]3d.
last:überweisen	R:YJ
last:überweisung	%=Na
laste	X/GS
laste _ de	dAX,
laste _ het	fC@9
laste _ uw	aJH?
laste van	a3IL
laste van de	dAX,
laste van het	fC@9
laste van uw	aJH?
lasten	L6d=
lastschrift	c/c"
lastschrift :	[CU+
lastschrift _ #	R6JO
lastschrift _ ?	LN^?
lastschrift _ von	BIaH
lastschrift _ wir	LJg2
lastschrift _ zum	hK>7
lastschrift ein	aJCF
lastschrift eingezogen	cGCJ
lastschrift mandat	fI=<
lastschrift reichen	VLY?
lastschrift reichen wir	VLY?
lastschrift vom	2DLa
lastschrift vom #	2DLa
lastschrift wurde	BIaH
lastschrift wurde von	BIaH
lastschrift zahlen	LN^?
lastschrift zahlen ?	LN^?
lastschrifteinzug	o1N'
lastschriftkunden	9Dn7
lastschriftmandat	+:a]
lastschriftmandat :	8EK_
lastschriftmandat _ bitte	LIf;
lastschriftmandat _ haben	aM>Q
lastschriftmandat _ sie	6Gm5
lastschriftmandat erteilt	YG:[
lastschriftmandat erteilt haben	aM>Q
lastschriftmandat vor	WLe2
lastschriftverfahren	L>g0
lastschriftverfahren !	DGa>
lastschriftverfahren _ der	BFc?
lastschriftverfahren teil	a?Q2
lastschriftzahler	c0J%
lastschriftzahler :	GA_6
late	.GQc
late _ #	><cD
late _ attract	LL<e
late _ brengen	FK2k
late _ charge	A/kE
late _ fee	H?ZK
late _ is	KK=b
late _ of	Ea.R
late _ pre	aIR>
late _ rekenen	FKe=
late _ waiv	F/o6
late _ ¤	97k:
late betal	@FJ[
late betal brengen	FK2k
late betal is	KK=b
late betal rekenen	FKe=
late cancellation	H7i;
late cancellation fee	J?TQ
late charg	0I6s
late charge	A@6k
late collection	AJ7i
late fee	<[UF
late fee of	Gb4H
late fee waiv	F/o6
late fees	87hA
late fees ¤	97m3
late mother's	WWP<
late mother's pre	aIR>
late payment	;,Hi
late payment attract	NN=c
late payment charge	A/kE
laten	DAbG
later	LC;f
later _ #	DJ@j
later _ the	FHj5
later than	QE;^
later than #	DJ@j
latest	AI>l
laufzeitende	H>e=
laut	C3_U
laut agb	GBb6
lavori	3UXL
lavoro	Ui2=
lavoro eseguito	57In
lavoro non	Ih>1
law	<B=k
lcr	HEl4
le # #	MbR>
le # août	UA_4
le # autr	FNb>
le # avril	g<4A
le # comme	cG>C
le # de	MLa>
le # du	[IQ7
le # décembre	DJBf
le # février	];;S
le # janvier	OA5h
le # juin	l?;?
le # mai	QTW0
le # novembre	5aWE
le :	aM8K
le : #	aM;H
le _ !	?E^P
le _ :	;FUT
le _ ;	?ITT
le _ a	c7:V
le _ addebitato	Xa=G
le _ al	gG=;
le _ août	UA_4
le _ au	GCb?
le _ automatique	;EcJ
le _ autr	FNb>
le _ avant	DMAb
le _ avec	JGb@
le _ avis	W7h/
le _ avril	g<4A
le _ c'est	8gEB
le _ cada	bLA?
le _ cadeau	aCT8
le _ comme	cG>C
le _ condominiali	T>V9
le _ condonado	9jA6
le _ de	^-SK
le _ devient	IDa?
le _ di	Va?@
le _ directement	RIX?
le _ doit	FKc?
le _ du	H5]M
le _ débutera	KMaB
le _ décembre	DJBf
le _ définitif	89fB
le _ el	BLh5
le _ en	H>VQ
le _ est	0BjK
le _ et	BFEb
le _ famille	XL>X
le _ fino	HFaB
le _ fr	jL>6
le _ février	];;S
le _ il	;ANa
le _ indiqué	>IJ^
le _ janvier	OA5h
le _ jour	aMCA
le _ juin	l?;?
le _ la	OU@V
le _ las	JJt*
le _ le	aBM=
le _ mai	QTW0
le _ même	JCd<
le _ n	HHd>
le _ n'a	5[_7
le _ n'est	?Aj6
le _ n'intervient	@?e9
le _ nada	>dB?
le _ ne	EIb7
le _ non	IEe<
le _ novembre	5aWE
le _ on	bGC=
le _ otra	Al7.
le _ paie	]HF@
le _ par	9>Ka
le _ part	KHAa
le _ payant	?AbB
le _ per	:@h<
le _ perçu	d@==
le _ peut	JG;e
le _ por	[H<W
le _ que	G@:k
le _ qui	ZE=T
le _ rejeté	cM@=
le _ renonce	?g;:
le _ reste	R?s#
le _ rien	TL?a
le _ se	RL?Z
le _ stata	H_@E
le _ su	Bb<R
le _ total	TA]7
le _ un	HF:g
le _ una	EaQ3
le _ universitarie	QE^=
le _ versate	aHE@
le _ votre	;Ni;
le _ vous	7aPO
le _ à	N=RR
le abbiamo	6kD=
le addebiteremo	YJa9
le altre	=H_K
le bailleur	=i98
le bailleur renonce	?g;:
le bon	aCT8
le bon cadeau	aCT8
le bonificamo	KNh5
le bonificamo el	KNh5
le cahier	>GM[
le cahier de	>GNY
le cargaremo	fN9G
le cargaremo #	fN9G
le cargará	BOaE
le carrossier	_FF=
le chantier	@dB9
le chèque	3Ij<
le cliché	KG@a
le cliché peut	KG@a
le club	b@?F
le cobrará	_XC?
le complément	RG_=
le compte fr	jL>6
le contrat	H<SV
le coupon	=JRX
le cpas	_<M>
le cpas n'intervient	@?e9
le crédit	BAi8
le cse	^EO:
le dernier	^IS<
le descontará	aHE@
le descontará de	aHE@
le dossier	N<K[
le dossier de	VCU<
le débit	=LcA
le dépôt	g=S,
le dépôt de	lDB2
le enviaremo	5bM7
le forfait	7Fh=
le forfait de	@Fb@
le garage	bGO0
le garage directement	RIX?
le goff	@<Ae
le ha	4fCD
le ha condonado	<cJ8
le hemo	Nh/C
le hemo condonado	DaBA
le jour	O@dA
le jour de	>KYS
le jour du	]KW9
le jour même	JCd<
le lezioni	Q)PW
le locataire	FLd>
le locataire :	FLd>
le loyer	V@]0
le loyer est	<Ej6
le lundi	AFAd
le mandamo	>eB7
le mandat	:BgC
le mandiamo	L_=V
le mercredi	8C@h
le mois	@Cn3
le montant	M3d;
le montant de	aG;R
le montant total	TA]7
le paga	h>=7
le paiement	.aaH
le papa	eK@9
le papa de	eK@9
le pasaremo	n?=8
le pasaremo el	fE@?
le pasaremo la	eDF?
le patient	<Ai<
le portail	TK>Y
le principal	I9g>
le prix	a>[8
le prélèvement automatique	;EcJ
le prélèvement débutera	KMaB
le prélèvement rejeté	cM@=
le prélèvement à	aIK@
le présent	OFe/
le présent avis	W7h/
le rate	^Z>G
le recordamo	NJ@Z
le recouvrement	GGe;
le remboursement	=GQV
le reste	<Hi>
le rogamo	K3SZ
le rogamo que	EDHb
le samedi	A>=i
le sarà	J:h/
le service	><Be
le solde	U<YD
le solde de	lL2B
le solde devient	IDa?
le somme	DHc:
le spese	G]]2
le spese condominiali	T>V9
le spese di	JcQ5
le syndic	W=UF
le système	^M?S
le talon	>C5k
le talon ci	IN=c
le tasse	O?d9
le tasse universitarie	QE^=
le tier	?AbB
le tier payant	?AbB
le tip	@Jc@
le toca	;Hh7
le trop	d@==
le trop perçu	d@==
le verrà	U^?E
le è	=o7,
lead	CCEc
leak	@P@b
learn	>@Bf
lease	EIBb
leaseauto	aCO4
leasingfahrzeug	XGR?
leasingfahrzeug :	XGR?
least	@JNX
least _ busines	HMd=
least three	HMd=
least three busines	HMd=
leav	;JLb
leav _ #	/=iK
leav _ bank	4L>k
leav your	CI7b
leav your bank	4L>k
leav ¤	4@jF
leav ¤ #	4@jF
leave	X>SK
leave _ account	eJF>
leave it	8F?m
leave your	iJB;
leave your account	eJF>
leclerc	:;>k
lectura	):dL
lectura _ :	;<g=
lectura actual	CA.m
lectura anterior	HF2l
lectura estimada	G3h9
leden	VGa2
leden zonder	HIi5
ledenvergader	:<Ah
ledenvergader is	ADDb
ledger	_b;4
leeg	5Jj:
leergut	>8Ma
leerlingenvervoer	aJN6
lees	77?i
leest	Pd=8
leest u	Pd=8
left	@9Y[
left #	BLCc
left _ #	:MEh
left _ pay	U@a6
left _ the	BU]@
left _ you	?I?d
left for	?I?d
left for you	?I?d
left the	CJaC
left to	WAZ6
left to pay	U@a6
legal	^;9[
legal _ cover	aEU6
legal expens	aEU6
legal expens cover	aEU6
legale	M8Ga
lege	O:NU
lege _ de	YGV4
lege aan	YGV4
lege aan de	YGV4
legen	JEf8
legen sie	JEf8
legge	Rb3R
lehnt	9Eg;
lehnt ab	9Eg;
lehrbetrieb	UGQ<
lei	]-KP
lei _ deve	eG=?
lei _ in	TG8U
lei non	d;GH
lei non deve	eG=?
lei paga	]JN7
lei è	fF7J
leider	,7^]
leider _ erlassen	I?e:
leider nicht	6%kM
leider nicht erlassen	I?e:
leider noch	IJc<
leihinstrument	A??g
leisten	@VHW
leistung	=>9n
leistungen	97aX
leistungsdatum	;CDc
lekker	aICA
lent	>A@c
leo	BGFd
les	B:aT
les #	Ha<Y
les # jour	CW1d
les _ #	.7j<
les _ :	aCH8
les _ de	PL@[
les _ du	7F8k
les _ en	DKl4
les _ jour	BU2h
les _ le	CKCa
les _ pour	ED@a
les _ restent	@Fg9
les _ seront	L<_C
les _ sont	=:fA
les autr	AJbD
les bulletin	>I_H
les chèqu	5AXQ
les chèqu sont	;Gb?
les droit	A<^K
les famill	<IaT
les frai	WZL<
les frai de	aZV#
les frai du	>NAa
les glycin	GFEa
les parent	TDZ@
les petit	=FC^
les règlement	>Co1
les tilleul	]A7S
lesen	DaB@
lesen _ ihre	DaB@
lesen sie	DaB@
lesen sie ihre	DaB@
lesgeld	a=f%
lesgeld _ in	VAR@
less	H5[P
less _ #	EGcC
less _ note	L?i8
less _ paid	bMK2
less _ receiv	NMh(
less _ ¤	QGl(
less credit	>=RU
less credit note	L?i8
less deposit	5Ej>
less deposit ¤	=Ll4
less payment	WHd"
less payment receiv	NMh(
less payment ¤	ZJP:
less than	FHj:
less than #	HHd@
lessen	.f9F
lesson	P3]R
lesson #	;JBi
lesson :	ILCa
lesson _ #	4D?p
lesson _ with	FFaC
lesson _ ¤	CG@a
lesson cancell	FFaC
lesson cancell with	FFaC
let	7:aL
let op	??d<
let's	BLJc
letter	5EFf
letter _ #	BIDc
letter _ claim	J[8X
letter of	L^@J
lettera	BD@a
letting	@>Bg
lettre	AA=e
lettura	9UJX
lettura _ #	DGHa
lettura _ :	F_@Q
lettura rilevata	AGHb
letzte	L1PT
letzte frist	<J>h
letzte mahnung	84OU
letzte rate	ZHe4
letzten	5@Ra
letzten _ zero	FHaE
letzten rechnung	>Fi;
letzten rechnung zero	FHaE
letzter	aD>H
level	A@Ce
lever	P;TJ
lever _ #	:N3n
lever na	IJaA
leverancier	;I9g
leverancier _ de	;I7g
levi	BHAf
levy	N8-n
levy _ #	<EDd
levy notice	FI<g
levy ¤	?ECb
levy ¤ #	?ECb
ley	DC=e
lezione	X4k7
lezioni	=VAS
lezioni di	J]2F
lg	V@JR
lg franz	[JN@
lhr	BMKa
li	9bAR
liability	P9NW
liable	9=^Q
liable _ the	EHb=
liable for	<Cf=
liable for the	EHb=
liberado	;KbS
liberale	=j76
libero	CBCa
librari	FDCa
library	2a5W
library fine	FcC>
libro	WE@R
libérée	9JgD
licence	DCCd
licence #	AFDb
licence de	aLBG
licens	?BLa
license	>F;i
licentie	VE[9
lid	572p
lidgeld	]HV=
liebe	K8<i
liebe eltern	@EBa
lieber	KI>a
lief	kA<<
lieferung _ #	BK>d
lieferung am	CL>c
lieferung am #	CL>c
liegen	@I:g
liegt	eIIA
liegt _ kein	MMc<
liegt _ nicht	;DSS
liegt _ vor	3[IU
liegt _ zahlschein	c?>B
liegt bei	/<dM
liegt kein sepa	@KNV
liegt nicht	6=O[
liegt nicht vor	6=O[
liegt uns	/a[A
liegt uns kein	MMc<
liegt uns nicht	;DSS
liegt vor	~8"'
liegt vor zahlschein	c?>B
lien	=A5m
lieu _ #	[Z9D
lieu _ la	DFb=
lieu de	H>aL
lieu le	X@>O
lieu le #	Y@?M
lieu les	J_@E
lieu les #	J_@E
lieu à	<Hh0
life	6b6I
lift	/U.a
light	G@E_
ligne	;:V_
ligne #	;FJe
ligne # #	;GLh
ligne _ #	aF@T
ligne _ le	<N[U
ligne de	bNA<
ligne de #	bNA<
ligne par	EMg7
ligne sera	@IBb
like	IS>[
like last	aF@L
limit	:85p
limit _ #	@9>e
limitation	HBaC
limitation _ durée	HBaC
limitation de	HBaC
limitation de durée	HBaC
limite	=IO]
limite _ #	HOb?
limpieza	>;Ch
limpieza de	DB?c
linde	<8>j
lindenhof	97>n
lindenhof #	?=De
lindenweg	CEGb
lindenweg #	CEGb
lindqvist	<7;i
line	D>9k
line _ #	:JGi
line rental	CMIa
linea	7-Sh
linea #	@HCc
linea _ #	@+kR
linge	79:l
link	?<Me
liquida	o5P0
liquida el	JEk4
liquidación	*Hs*
liquidación _ de	Fc>D
liquidación _ expensa	IE?b
liquidación anulada	Cj:E
liquidación anulada de	Ff?F
liquidación de	>@7l
liquidación de expensa	IE?b
liquidada	y2/)
liquidado	y/.(
liquidar	4.z&
liquidato	l=4;
lis	BMKa
list	<5,x
liste	DE=b
lite	a7X<
liter	?BBh
litige	EE=c
litigio	CACc
litoral	==<e
litr	<EAk
litre	@A;g
little	;;;m
live	EHAb
livraison	5JLa
livraison _ #	:K:i
livreur	]AQ8
livré	:DBd
livré _ #	=EDb
livré le	=EDb
livré le #	=EDb
llamada	6ASf
llamada a	<EAi
llame	=<Bg
llame _ #	?ASa
llame al	=AN_
llame al #	?ASa
llav	2Lo<
llave	<94o
llc	ACBc
llegado	NKd<
llp	<8=i
lo _ a	O<_;
lo _ al	6FYa
lo _ ante	KD<d
lo _ con	@GL[
lo _ de	gF7E
lo _ el	d@DE
lo _ en	aSK>
lo _ entro	MN@_
lo _ il	gG>9
lo _ la	V>Da
lo _ pagado	ZG:[
lo _ por	]<8R
lo _ su	a@M3
lo contrario	@BBb
lo faccia	;E^T
lo ha pagado	aJ@T
lo paga	k;Q"
lo pagó	jD?0
lo paso	PKa?
lo paso por	PKa?
lo que	P=SQ
lo que la	AMaJ
lo riceve	:NbU
lo spurgo	PJ[1
lo stesso	>CeA
lo studente	KLi6
lo studio	F?>b
lo volveremo	a@M5
lo volveremo a	a@M5
loan	D5Ka
loan #	DFEa
loan _ #	=GAf
loan company	_IL:
local	a7KK
local _ tax	LF_?
local property	LF_?
local property tax	LF_?
locale	A?;d
locataire	C?YU
locataire :	=IVW
locataire : #	FLd>
locataire : m	@LD_
locataire _ #	?JOX
locataire _ m	@LD_
location	IB3i
location de	?F>d
locative	@FBa
locative cadastrale	@FBa
locatore	U^@:
locazione	=GaL
lock	HC@_
locker	ND>a
lockout	CCCa
lockridge	<>Af
loft	CABd
logement	N=QT
logi	TEY:
logs	A@=g
lohn	^3GL
lohnabzug	p-A0
lohnanteil	D=US
loi	BCKa
loket	EEAa
long	PG0e
longer	'gY@
longer _ a	NKd=
longer accept	F?OU
longer hold a	NKd=
longer pays	?Cf?
longer stand	Hg;:
look	6OFa
look again	LEb>
look like	HaCA
loon	]9DP
loon _ uitker	?LNW
loon of	?LNW
loon of uitker	?LNW
loopt	[=6X
loopt _ de	bIA=
loopt _ en	ZK=K
loopt het	YL^5
loopt nog	[Na<
loopt via	gF::
loopt via de	bIA=
lopende	^G@M
loredana	B?Be
loro	@Jl5
lors	a?BJ
lors _ la	_CO4
lors de	a?BJ
lors de la	_CO4
los	@K^H
los #	SdC@
los # días	>GMX
los # mese	aLb8
los # ¤	IgC8
los _ #	8.]R
los _ con	/ImL
los _ de	^f/A
los _ del	I_@V
los _ domiciliado	9LN_
los _ en	1GfK
los _ hecho	HMj4
los _ le	VM?[
los _ no	@@_K
los _ por	XC]:
los _ que	=D>e
los _ recibo	:LP[
los _ ¤	HfB<
los daño	?Ki8
los demá	8NgG
los gasto	YYV0
los gasto de	a[K2
los inquilino	CJDa
los mese	dL@B
los otro	=EaM
los pago	FNf9
los pago hecho	INe9
los peaj	gK;?
los primero	FJi7
los que	>K_H
los recibo	+;7v
los recibo domiciliado	9LN_
los servicio	YCR:
los vehículo	C?c?
los último	NDk5
loss	DGEa
lost	;<9m
lot	:A=p
lot #	<@Ao
lote	;E?f
lote y	@F?c
lots	?EH_
lotte	D?Ge
love	=ABd
lovely	FFAa
low	;AdJ
lower	EGEa
loyer	aGGE
loyer :	bM=B
loyer _ janvier	?KF^
loyer _ mai	ZIN<
loyer de	=XG[
loyer de janvier	?KF^
loyer de mai	NJY>
loyer du	?NBb
loyer est	<Ej6
lpt	UHa=
lpt :	UHa=
ls	f1Q3
lsv	~"b"
lsv :	SIZ:
lsv ?	EHm1
lsv _ #	tA-2
lsv _ ebill	DLa@
lsv _ les	?Kc@
lsv _ pas	cD>=
lsv _ per	bF7B
lsv _ prossima	?JcI
lsv _ usare	RHY:
lsv am	aH?E
lsv am #	aH?E
lsv belastung	Z@g6
lsv belastung per	bF7B
lsv dalla	?JcI
lsv dalla prossima	?JcI
lsv fini	?Kc@
lsv fini les	?Kc@
lsv ne	cD>=
lsv ne pas	cD>=
lsv non	jI6B
lsv oder	AKd?
lsv oder ebill	DLa@
ltd	K30j
luc	<;>i
luce	]:1e
luego	8DcJ
lugar	2?Va
lugar _ la	JHc;
lugar a	JHc;
lugar a la	JHc;
lui	3D^W
lui _ ce	FMc?
luis	89@i
luka	=l91
lukt	JH@a
lukt _ niet	JH@a
lun	=BDg
luna	B@@e
lunch	9a2W
lundi	G5SY
lundi #	?F@f
lune	KA6e
lune #	TE@R
lune _ viern	GMEa
lune a	DMBd
lune a viern	GMEa
lunedì	;>Q^
lunedì _ venerdì	CIaG
lunedì al	@FXR
lunedì al venerdì	CIaG
lupe	@DFa
luz	18Mh
luz del	FIAa
là	>>Bc
längsten	?E<f
lässt	>BZR
läuft	a4BP
läuft der	?O_G
läuft noch	FFe9
läuft über	i>:4
légale	OH?[
léo	aEGE
lì	>BBh
lì #	>CJf
lì _ #	BIJb
límite	93Bl
límite _ pago	DLBa
límite de	=49o
límite de pago	DLBa
línea	X1FY
línea _ :	A@bG
m	X:;_
m #	O?VO
m # #	]L>F
m :	4EWP
m : #	@L6k
m : ¤	:FbB
m _ #	QB-b
m _ ¤	6BZL
ma	&7Lo
ma _ tua	EIaC
ma facture	?Z_-
ma il	LK>b
ma la	<5ZZ
maak	=<hH
maak _ bedrag	9HiF
maak _ binnen	FNaA
maak dit	ENaA
maak het	,<cU
maak het bedrag	9HiE
maak je	HJp-
maakt	aAY6
maakt _ nog	CNaD
maakt _ u	KKa:
maakt _ zelf	CJb@
maakt dit	dL<@
maakt moet	KKa:
maakt moet u	KKa:
maakt u	3HhJ
maakt u nog	CNaD
maaltijden	d6E@
maaltijdkaart	g>Q.
maand :	HG_@
maand : ¤	HG_@
maand _ de	=L^J
maand _ ¤	EFf:
maand niet	8c;V
maand zelf	]KN>
maandag	R36b
maandag #	ZJ?N
maandag # januari	^M@I
maandag _ januari	^M@I
maandbedrag	aCQ;
maandelijk	gC<;
maandelijkse	AEaJ
maanden	6=5t
maanden ;	CMb?
maanden _ het	DLd<
maar	-UUO
maar _ de	G^Q9
maar de	F9aV
maar weg	@l<2
maart #	U>DT
maart # en	=NIc
maart _ #	aE<G
maart _ en	=NIc
maart _ nog	;Kg=
maart is	a4V;
maart schrijven	HF^@
machine	pHC7
macht	@FBa
machtig	W*w%
machtig #	aI?C
machtig :	_AO:
machtig : ja	gE<>
machtig _ #	n2K*
machtig _ afgegeven	;Fg?
machtig _ dan	?KUS
machtig _ de	@Ii5
machtig _ ingetrokken	CGbG
machtig _ ja	gE<>
machtig _ niet	@FbF
machtig _ u	VG^2
machtig af	=ISV
machtig bekend	AGcA
machtig ingetrokken	34o5
machtig is	V9X3
machtig is ingetrokken	CGbG
machtig sepa	3FiB
machtig voor	AMe?
machtigingsformulier	34y'
machtigingsformulier _ invullen	EId;
machtigingsformulier bijgevoegd	==h9
machtigingsformulier invullen	@?g9
machtigingskenmerk	eDB>
machtigingskenmerk _ #	dFC?
madame	@3?q
madame perrin	[KZ9
made	7KZR
made #	VJ@Q
made : ¤	HKc<
made _ #	7A^U
made _ the	HJh8
made _ ¤	HKc<
made after	@HbD
made after #	BHc@
made by	LN@^
made in	JMaB
made in the	KOf;
made up	F^E@
madre	Z:V?
maes	<=<k
mag	0PTQ
mag u	ECb9
mag weg	B;c@
maggio	dZA7
maggio #	f41E
maggio _ di	;>hB
maggio _ ¤	SDW@
maggio residuo	SDW@
maggio residuo ¤	SDW@
magistrat	;=>i
magistrat court	>C@d
mahngebühr	(OTT
mahngebühr _ #	=>1n
mahngebühr _ hauptforderung	A1w%
mahngebühr _ wir	?Ld0
mahngebühr ausgebucht	H[S;
mahngebühr erlassen	?8n0
mahngebühr haben	?RX;
mahngebühr haben wir	?RX;
mahngebühr storniert	E>i3
mahnkosten	2'Am
mahnspesen	74Pa
mahnung	"GWR
mahnung _ #	:[2b
mahnung _ androhung	HH:f
mahnung _ wir	GI:e
mahnung berechnen	GI:e
mahnung berechnen wir	GI:e
mahnung ist	@@UT
mahnung und	LJ>b
mahnung und androhung	MJ@a
mahnung vom	=]6[
mahnung vom #	=^7Y
mahnungen	<^3]
mai	gOP.
mai #	_05T
mai # :	[KO<
mai # erhalten	eH:>
mai # ¤	^AI=
mai _ #	B?XP
mai _ :	[KO<
mai _ d'approvisionner	aJ>K
mai _ erhalten	eH:>
mai _ facture	EGaF
mai _ sie	?9^Z
mai _ ¤	^AI=
mai merci	aJ>K
mai merci d'approvisionner	aJ>K
mai solde	Y4WB
mail	CKBc
mail _ #	8c9J
mail _ check	aAQ3
mail _ your	GK?b
mail a	aAQ3
mail a check	aAQ2
mail to	EGBb
main	6:5s
main d'œuvre	EEAb
maintenance	893p
maintenance bill	DC@a
maintenu	=&o:
maintenue	@9f<
mairie	G=Fb
mairie de	@BCe
mais	9=Va
maison	?]>S
majorée	DFBb
make	?GZS
make _ #	DFAa
make _ payable	EIcB
make _ there	aLJ?
make check	EI>a
make check payable	FK>a
make sure there	aLJ?
make your	AG>d
maken	^7UF
maken _ binnen	cJ>?
maken _ geen	HDa?
maken _ niet	A>WQ
maken betekent	A>WQ
maken betekent niet	A>WQ
maken geeft	HDa?
maken geeft geen	HDa?
making	A=6j
mal zum	?NcS
maladie	T=QK
malati	N@Ad
malerbetrieb	T<:a
malgré	?=4l
malgré nos	EE=c
mama	CDFa
man	==5o
management	;;<j
manager	9K8c
manca	;>WV
mancano	30dI
mancano #	68]O
mancano _ #	E=aC
mancano ¤	F>b@
mancano ¤ #	F>b@
mancante	;?h=
mancanza	:KSX
mancanza _ fondi	C?eA
mancanza di	AY[3
mancanza di fondi	C?eA
mancata	B7[R
mancato	8P]F
mancato arrivo	DfA0
mancato pagamento	@3aV
mandaat	j>@5
mandaat _ #	j>@5
mandamo	;d8W
mandantin	@=;f
mandat	U?SH
mandat #	eGC:
mandat :	VJ=Y
mandat _ #	uO1)
mandat _ am	A@h=
mandat _ enregistré	cBB6
mandat _ erloschen	HJaB
mandat _ haben	>Nh;
mandat _ prélèvement	EKaG
mandat _ vor	aJ=H
mandat _ wir	NL8_
mandat bitte	EEj5
mandat de	EKaG
mandat de prélèvement	EKaG
mandat erteilt haben	>Nh;
mandat hinterlegt	BFq-
mandat ist	HJaB
mandat ist erloschen	HJaB
mandat liegt	_HZ/
mandat liegt vor	aJ=H
mandat rum	AGb?
mandat sepa	AKcA
mandat vor	@KLX
mandat vorhanden	@EPU
mandat widerrufen	A?j<
mandat widerrufen am	A@h=
mandate	d8p"
mandate _ #	qA15
mandate held	.Ao4
mandato	w2W"
mandato #	x;.1
mandato _ #	t=05
mandato _ cnd	MI]?
mandato n	e9E5
mandato n cnd	MI]?
mandato revocato	?Fj2
mandato sdd	8Es1
mandato sepa	XCc3
mandatsref	gAA<
mandatsref _ #	gAA<
mandatsreferenz	dJB@
mandatsreferenz _ #	dJB@
mandiamo	G[<Z
mandir	?:?d
mando	7Z<]
mangel	;:o5
mangel deckung	;:o5
mann	aLF@
mano _ obra	?P:a
mano de	?P:a
mano de obra	?P:a
manodopera	BC?f
manodopera #	EH@b
manquant	>CaR
manque	2:Bi
manque #	=HcA
manque # ¤	=HcA
manque _ ¤	=HcA
mantenere	]L:Z
mantenimiento	a?9Q
mantiene	F4fA
manufacture	EF?c
many	R@6Z
many thank	UA:S
maple	B>Bb
mar	L8E]
mar #	O:KV
mar # #	>F;m
mar _ #	4D9q
marca	FD?c
marca _ bollo	HECa
marca da	HECa
marca da bollo	HECa
march	W@JQ
march # #	LA>[
march # ¤	/LFt
march :	TM5_
march : ¤	DO=c
march _ #	LA;]
march _ and	JJ>^
march _ pay	AKbF
march _ your	WNT?
march _ ¤	.L8v
march please	AKbF
march please pay	AKbF
marchandis	;>^K
marchetti	A?Bd
marco	9<e?
marcu	@>?h
mardi	?DDe
margaret	;??f
marie	A>Dc
marina	A?Be
marisol	A>@d
mark	DEbF
mark _ to	HJe9
mark refer	HJe9
mark refer to	HJe9
market	8>@j
marktgemeinde	BABa
mars #	J91i
mars :	ZHT4
mars : #	WKT@
mars _ le	??bM
mars _ à	5KdO
marsh	BBCa
mart	CCFf
mart #	DDHd
marta	a7BW
marta la	eEF1
martedì	<BCf
martedì e	DI?c
martina	=?Bf
marzo #	Z?7N
marzo :	PC_=
marzo : #	XCY>
marzo _ #	[;QI
marzo _ las	<HaL
marzo _ retta	6e]/
marzo cargaremo	CGa@
marzo de	aA;K
marzo de #	aA;K
marzo la	U;]G
marzo no	2@p0
marzo si	MNBa
marzo y	bE;E
marzo è	fD>A
mas	@BaA
maschinell	G>PX
maschinell _ und	H@WQ
maschinell erstellt	G>PX
maschinell erstellt und	H@WQ
mascota	>DXY
massima	H@f;
massimo	?<ZU
master	Q7MV
master account	YHV<
mastercard	p5M4
mastercard #	sFK,
mastercard _ #	i<:;
mastercard ending	aJFA
mastercard ending #	aJFA
match	BKBb
mateo	==>e
materia	EA?c
materia energia	GE?_
material	0WNN
material _ #	<e:>
material und	HBBa
math	ACEb
matin	];4Z
matièr	=BCd
matièr résiduell	=BCd
matricola	=?Ae
matricule	=FDf
matricule :	AMGc
matricule : #	AMGc
matricule _ #	>KGf
matron	<GFf
matrícula	]E;b
matrícula #	<BAd
matrícula :	?KEc
matrícula : #	?KEc
matrícula _ #	<GBf
matrícula a	bK?I
matrícula en	JOf8
matrícula gratuita	BT^1
matter	>D?d
maturity	EKDc
maureen	?GGc
mav	<Gl2
may #	W<;]
may # #	K?7d
may # :	<NFf
may # ¤	_H8V
may _ #	S8KW
may _ :	<NFf
may _ added	LN=d
may _ be	OJg9
may _ this	==eJ
may _ to	GI?c
may _ ¤	^H8W
may apply	KK<a
may be added	LN=d
may follow	>8Oa
may have to	NN?_
may make	>Gh:
may not	FHbC
may not be	OKaA
may pay	MO@a
may please	aML9
may then	ONa?
may ¤	[KV?
may ¤ #	[KV?
mayo	ZPM=
mayo ;	]GI8
mayo _ #	V98U
mayo _ se	BEf:
mayo de	V98T
mayo de #	V98T
mayo y	BEf:
mayo y se	BEf:
mayor	;A?f
mazda	@EIa
mazda #	@EIa
maître	?;@i
mañana	EA<c
mc	N;9a
mdm	EBGa
me	0^7l
me _ #	HG?e
me _ a	>?=e
me _ de	Ef@6
me _ el	6@XU
me _ un	MNa@
me by	IKDb
me equivoqué	Ef@6
me equivoqué de	Ef@6
me faire	MNb>
me ha	JGj4
me la	A>WU
meal	CAd@
mecánica	?<_R
mecánica _ la	CAbA
mecánica de	CAbA
mecánica de la	CAbA
med	C@Gb
mede	=I>e
mededel	6@Nj
mededel #	AH=n
mededel # #	AH=n
mededel _ #	?H;p
medewerker	a:H:
media	9;@j
mediante	NcJ>
mediante la	7Wk3
medical	144w
medical aid	CBAa
medical center	CAAd
medicare	d4GF
medicare and	WAO?
medicare and your	WAO?
medicare no	fF@3
medico	A@?d
medidor	CDHb
medio	25Hj
mee	=3bN
mee _ de	aD=L
mee als	B@]K
mee in	bGB?
mee in de	bGB?
meer	7aWJ
meer _ betalen	9h=H
meer _ op	<DdE
meer _ uw	<Cf?
meer en	>E^H
meer ingehouden	<DdE
meer ingehouden op	<DdE
meer open	aK;;
meer te	Ib?G
meer te betalen	9h=H
meer verschuldigd	[b6;
meer via	<Cf?
meer via uw	<Cf?
meer zelf	:Fn.
meerpersoon	CDEa
meet _ #	<FU[
meet _ whole	aK;D
meet is	BLPa
meet on	>HJe
meet on #	DIKa
meet the	_J:L
meet the whole	aK;D
mehr als	=9ZP
mehr bezahlen	]PA?
mehr möglich	;=k2
mehr offen	^Y85
mei	bIF>
mei #	I=9i
mei _ door	>JdG
mei _ niet	8Ei9
mei _ van	>HcJ
mei betaald	Q;V=
mei is	>JdG
mei is door	>JdG
mei niet	8EeG
mei nog	DEc8
mei nog niet	8Ei9
meine	?HRY
meinem konto	CKc@
melden	5@Hd
melden _ sich	>MaJ
melden sie	>MaJ
melden sie sich	>MaJ
member	2QC^
member #	>?=f
member _ pay	FLf<
member on	BKd=
member who	FKd>
member who pay	FLf<
membership #	MD;Z
membership _ #	B@Pa
membership _ of	aFRC
membership cancell	F?f=
membership fee	aFRC
membership fee of	aFRC
membre	0gFD
membre d'honneur	;n61
memo	.t/A
memo _ non	?b:O
men	BFAd
mend	CFIa
meneer	DFEa
menge	A?Cc
meno	G9cH
meno _ #	L>n(
meno _ scorso	UH<]
meno de	DEd>
meno de #	DEd>
mensa	Q-b?
mensa #	>I>i
mensa _ marzo	eE@A
mensa _ ottobre	VHV3
mensa _ scalata	bH>?
mensa di	Z<X)
mensa di marzo	eE@A
mensa di ottobre	VHV3
mensile	U?RF
mensili	bJ@C
mensilità	aAMB
mensual	oL39
mensualidad	QaJ@
mensualisation	G?q&
mensualisé	p>Q'
mensualisé :	[Ka1
mensualisé : vous	YLV@
mensualisé _ vous	YLV@
mensualité	U@SJ
mensualité # sur	>HEd
mensualité _ #	UK:X
mensualité _ sur	>HEd
mensualité de	]N?M
mensuel	M;[G
mention	A=YV
menu	DIFa
menuiserie	:8n8
meramente	S^?A
meramente informativo	S^?A
mercancía	e5N=
mercato	CBCa
mercato libero	CBCa
merce _ a	D@J]
merce _ pagata	aK@C
merce già	aK@C
merce già pagata	aK@C
merce spedita	A9g>
merci	a:T@
merci !	z;";
merci :	:Jq-
merci : #	:Jq-
merci _ #	:Jq-
merci _ faire	DJh=
merci _ la	@KbD
merci _ nous	=E]O
merci _ payer	IMaD
merci _ régler	8IiC
merci _ verser	BIe<
merci _ votre	bNU.
merci d'approvisionner	iC8=
merci d'approvisionner votre	iC8=
merci de	)LfT
merci de faire	DJh=
merci de la	@KbD
merci de nous	=E]O
merci de payer	IMaD
merci de régler	8IiC
merci de verser	BIe<
merci pour	3Se/
merci pour votre	3Se/
mercredi	6C9m
mes :	=LaS
mes _ garantía	^BU8
mes _ paga	hL4I
mes _ se	CGg9
mes de	T>LR
mes de garantía	^BU8
mes no	bDP?
mes no paga	hL4I
mes no se	CGg9
mese	K:Ma
mese :	VMa?
mese _ #	EGbB
mese _ addebito	WLT;
mese _ el	EKBb
mese _ la	_G@H
mese di	;AWY
mese la	=IeB
mese sin	[D@N
mesi	89;q
mesi _ #	ECd<
mess	@ID]
message	=<;h
met	e?MA
met #	LC>f
met # #	=L>j
met _ #	Z:SH
met _ :	?Gt*
met _ c	Ai3:
met _ gegeven	?GBc
met _ groet	CFDa
met _ incasso	?Mf=
met _ jaar	AH<b
met _ laatste	JNf;
met _ nota	>>eI
met _ op	YI=X
met _ te	JK9e
met _ tego	fH:G
met _ teruggaaf	[@X9
met _ van	=;=g
met _ waarborgsom	dE>D
met _ ziekenhui	aEAC
met automatische	?Mf=
met automatische incasso	?Mf=
met betalen	[.X:
met creditcard	YFa1
met de laatste	JNf;
met de waarborgsom	bF@F
met deze	76bS
met domiciliër	:G^T
met een	<BSX
met het	aWB?
met het ziekenhui	aEAC
met ideal te	JK9e
met incasso	<Fj4
met je	^?2M
met ons	aG>J
met uw	t8F3
met uw tego	fH:G
met uw teruggaaf	[@X9
met vriendelijke	:A?f
met vriendelijke groet	CFDa
meter	/P:l
meter #	CCFf
meter _ #	FEHc
meter read	?JJ_
meterstand	.GaU
meterstand #	?HLe
meterstand # #	?HLe
meterstand _ #	?HLe
method	j?K;
method :	aCZ-
method : cash	<Ni<
method : dd	_BL=
method : direct	dLBA
method : none	,Hp7
method : visa	eO:B
method _ cash	<Ni<
method _ dd	_BL=
method _ direct	dLBA
method _ none	,Hp7
method _ payment	?JMY
method _ visa	eO:B
metodo	7:Qa
metodo _ pagamento	:?Ha
metodo di	:?Ha
metodo di pagamento	:?Ha
mettez	TFZ=
mettez vos	TFZ<
mettre	7Hi=
metà	AAbE
metálico	iA>9
mevr	=6<k
mevrouw	76Ji
mevrouw de	KLa?
mg	@BBh
mg l	DGCb
mi	F@1n
mi dispiace	FV=W
mi fa	LFaC
mia	>D=h
mich	Ha4N
middagtoezicht	BBBc
midi	BFAc
midnight	@LGe
midnight _ #	@LJd
midnight on	@LGe
midnight on #	@LJd
mientra	EFd?
mientra _ resuelve	CHb>
mientra se	CHb>
mientra se resuelve	CHb>
miete	Z>a9
miete :	HO<c
miete : #	HO<c
miete april	7Jf=
miete april #	7Jf=
miete für	_EQ7
miete mai	aGK<
miete mai #	eH:>
miete von	^M?S
mieter	P<XE
mietzin _ #	<H]I
miglia	^?Q=
mijn	3<XT
mijnheer	=;>i
mil	BF>d
mile	a9V;
mileage	8?Bh
mileage _ #	>DCd
mileage in	@GDa
mileage in #	@GDa
mileage out	@GDa
mileage out #	@GDa
milk	=>Fc
mill	9@Bi
mill lane	@JIa
mille	CACa
millesimi	@:9h
min	C<Ia
min _ ¤	UHX9
mind	=S:X
mindestbetrag	CFd@
minibar	-=lK
minimum	9:6p
minimum _ due	GA;d
minimum amount	HI@a
minimum amount due	HI@a
minimum payment	?A9g
minimum payment due	JE@_
ministerio	jI6E
minorée	?BeA
minsten	@KaC
minuta	Wa@5
mio	@GZY
mir	S=6f
mis	4ZZB
mis _ recouvrement	JeB7
mis en	=e8L
mis en recouvrement	JeB7
mise	?4UQ
mise _ demeure	::WN
mise _ recouvrement	BE=d
mise _ service	YOZ?
mise en	A8VO
mise en demeure	::WN
mise en recouvrement	BE=d
mise en service	YOZ?
mislukt	"6~=
mislukt :	1HdD
mislukt _ #	ZI6_
mislukt maak	IMf6
mislukt zelf	7I[W
mislukte	@Jg9
mislukte _ :	AKb@
mislukte incasso	AKb@
mislukte incasso :	AKb@
mismo	76Q_
miss	.6Dn
miss _ due	CJn1
miss _ payment	BHk/
miss a	;BVS
miss a due	CJn1
miss a payment	BHk/
miss appointment	LIaA
mistake	2iT8
misura	;6bR
misura insufficiente	@Ie;
mit	d3UD
mit #	L?IU
mit # ¤	D>PW
mit _ :	9BfD
mit _ bank	CH9f
mit _ beitragsrückerstattung	TGS?
mit _ des	<GUV
mit _ gebäudeversicherung	bIBB
mit _ grüßen	@E@a
mit _ guthaben	h@=G
mit _ gutschein	^IK@
mit _ hinterlegten	bG9C
mit _ karte	bL@?
mit _ kasse	gD8:
mit _ kaution	_IK?
mit _ krankenkasse	ZCY8
mit _ nächsten	d;N6
mit _ oder	;Hl4
mit _ qr	:HaC
mit _ rechnung	BBf7
mit _ sepa	=JPZ
mit _ sparen	@Gf=
mit _ vom	Cb>@
mit _ wirkung	IIa@
mit _ zahlung	E7g(
mit _ ¤	D>PW
mit _ ögk	T?V9
mit bankeinzug	BHd?
mit befreiender	IIa@
mit befreiender wirkung	IIa@
mit beiliegendem	9>;k
mit dem	_JU-
mit dem nächsten	cBF=
mit der	f2IA
mit der hinterlegten	bG9C
mit der nächsten	NC]<
mit der ögk	T?V9
mit ebill	?Ne?
mit ec	bL@?
mit ec karte	bL@?
mit einzugsermächtigung	:Mh?
mit freundlichen	@E@a
mit freundlichen grüßen	@E@a
mit ihrem	d>HC
mit ihrem guthaben	h@=G
mit ihrem gutschein	^IK@
mit ihrer	a4PB
mit ihrer beitragsrückerstattung	TGS?
mit ihrer gebäudeversicherung	bIBB
mit ihrer krankenkasse	ZCY8
mit ihrer zahlung	F9d.
mit kreditkarte	TKW?
mit lastschrift	/Hr2
mit lsv oder	AKd?
mit uns	g@I5
mit verwarnungsgeld	ACAa
mitad	F?m1
mitad _ la	BFaA
mitad del	<Fj:
mitbringen	=?bH
mitgli	=>Cg
mitglieder	;C_S
mitgliedsbeitrag _ #	NH_=
mitgliedsbeitrag von	NH_=
mitgliedsbeitrag von #	NH_=
mitgliedsbeitrag wird	Ea@:
mithin	<B@f
mithin _ zu	CDBa
mithin sind	CDBa
mithin sind zu	CDBa
mittagessen	U8XH
mittagessen märz	_Ba.
mitte	^:;P
mittel _ von	eL9@
mittel einziehungsauftrag	kF58
mittel einziehungsauftrag von	eL9@
mittel lastschrift	AJaH
miércol	>DDb
ml	>CId
mm	=@Dc
mme	QA.i
mme _ est	gDH4
mme _ la	OLV@
mme fauvignac	OLV@
mme fauvignac la	OLV@
mo	@GEa
mobil	;B=i
mobile	XE*f
mobilfunkrechnung	kC@1
modalità _ :	PLW@
modalità pagamento :	PLW@
modalité	@>:e
mode	cSI<
mode :	<F8h
mode _ paiement	Z==R
mode _ règlement	MJb:
mode de paiement	Z==R
mode de règlement	MJb:
modello	P?YI
modello _ #	P?YI
modello f	Q?[G
modello f #	Q?[G
modelo	<b:Y
modelo de	Hg@9
modem	8?O]
modem _ #	>GbM
modem rata	?MGa
modem rata #	?MGa
modo	4:Ah
modo virtuale	@F[K
modulo	2Cr<
modulo _ adesione	HJaC
modulo allegato	HMe;
modulo di	8Dm;
modulo di adesione	HJaC
modérateur	;@QY
modérateur _ régler	IL_<
modérateur à	IL_<
modérateur à régler	IL_<
moet	-7Ua
moet _ aanslag	KEaC
moet _ bedrag	BMbB
moet _ bijbetalen	MOa?
moet de	H7fI
moet de aanslag	KEaC
moet u	DCcF
moet u bijbetalen	MOa?
moet u nog	IJb@
moet u wel	JEa@
moeten	P[7Z
mogelijk	D9m=
mogen	CB3h
moi	7BHe
moi _ le	@N_O
moin	M6QU
moin _ #	V:aC
moin de	@;XP
moin de #	@;aL
mois _ :	MLa>
mois _ mars	TGX7
mois _ à	<F]M
mois ci	9^a;
mois de mars	TGX7
mois précédent	<LeA
mois précédent :	<LeA
mois suivant	IGbA
mois sur	AKEb
mois à	JM:e
moitié	69S^
moitié de	<GbJ
moitié est	@KaD
mokoena	@A>f
molenstraat	@GHd
molenstraat #	@GHd
molestia	?e:R
momento della	ZEU9
mon	4>;o
mon #	>HFa
monat	ND9h
monat der	>JXT
monat nach	MM=c
monate	SB2d
monaten	CE;h
monatlich	f=S3
monatlicher	>ITW
monatlicher abschlag	DL@a
monatsbeitrag _ #	QNX?
monatsbeitrag von	QNX?
monatsbeitrag von #	QNX?
monatsende	[L>T
monatsersten	oJA.
monatsersten _ ihrem	aLFA
monatsersten von	aLFA
monatsersten von ihrem	aLFA
monday	ACLa
monday #	GG?d
monday # january	HIEb
monday _ friday	NNaA
monday _ january	HIEb
monday to	MNaC
monday to friday	NNaA
money _ up	[M@S
money _ your	SE@S
money _ ¤	>BQV
money by	<FJ^
money is	MX^;
money order	8?H_
money to	@H]J
money we	EIcC
moni	lED3
monitor	?@Cb
monnaie	WKT@
monnaie famille	WKT@
monsieur	:79o
mont	FHFa
montag	@;Cf
montant	I[@N
montant :	]26S
montant : #	]26S
montant _ #	],-[
montant _ de	[?X6
montant _ l'impôt	ODa5
montant _ le	cE<L
montant _ payer	;6VX
montant _ sera	d;G8
montant _ votre	NH<_
montant _ à	IdI.
montant de	S=KT
montant de l'impôt	ODa5
montant dû	696l
montant est	BKc@
montant est à	BKc@
montant prélevé	q:95
montant prélevé le	gGF<
montant sera	RHZ=
montant total	M8YP
montant total de	TA]7
montant ttc	Y<AU
montant à	0eEN
montant à payer	;6VX
monte	>@Df
monteur	?G_I
month :	FO?b
month _ #	8GWS
month _ on	]N^:
month _ you	ENb?
month after	EMHa
month before the	NN_@
month end	BDAb
month is	ZN;S
month left	DFa@
month to	EI@f
month until	JOAb
month when	FNc>
month when you	FNc>
month ¤	>F]I
month ¤ #	>F]I
month's	:;k>
month's charg	9<o-
month's rent	=Nf?
monthly	[B?S
monthly _ :	?M:f
monthly _ debit	bJBF
monthly _ from	:Mg=
monthly _ of	RL@S
monthly bill	<HaP
monthly direct	bJBF
monthly direct debit	bJBF
monthly payment	IE9f
monthly payment :	?M:f
monthly premium	<O]U
monto	H7ZV
moor	5B?l
moos	T^C=
mora	(lK:
mora _ #	HF>h
mora _ al	Fa?L
mora stornata	B@h>
moran	5a<D
more	TB<_
more than	DF=g
more to	YLY;
morn	@EAg
moroso	BH8h
mortgage	[><R
most	CE@a
mot	L>TT
mota	WAT>
mother is	aLG@
mother's _ paid	aIR>
mother's pre	aIR>
mother's pre paid	aIR>
motivo	:8R]
motivo :	;8Sa
motor	L88c
motorrijtuigenbelast	O1VZ
mott	U?Y2
motta	YHR>
moulin	>B?g
moved	49YP
moved to	<Ab?
moyen	9;Ie
moyen _ paiement	??G_
moyen de	??G_
moyen de paiement	??G_
mp	g?=B
mp #	g?=B
mp # bonifico	=IUZ
mp _ bonifico	=IUZ
mq	>CEi
mq #	>CEi
mr	:9/|
mrs	:4;x
mrs hallam	VKa9
ms	E45n
ms a	DFEa
much	Q>?^
mucha	II_?
mucha gracia	II_?
muestra	1t30
muestra _ valor	JbE:
muestra sin	JbE:
muestra sin valor	JbE:
mulhearne	6<:n
multa	9pA8
multa _ #	DB;h
multa _ los	>?q2
multa non	JbF7
multa resta	>;j6
mum	a<CI
mum has	iH=5
municipal	O=5m
municipal de	CAGa
municipale	@A:g
municipale de	DD@b
municipality	956q
museo	=CVU
music	a?TA
music service	_CV7
musikschule	96O_
muss	@BGa
muss _ #	FF;d
must	7GcT
must _ ask	KLaC
must _ made	LM?b
must _ paid	7HhC
must _ the	>Ie;
must _ you	LJAa
must be	8GV]
must be made	LM?b
must be paid	7HhC
must now	HJe<
must now ask	KLaC
must pay	<LeB
muster	0~2%
muster _ gültiger	GaEB
muster kein	GaEB
muster kein gültiger	GaEB
musterrechnung	6u8+
mutter	]JK8
mutua	_8LJ
mutua no	=Ec?
mutual	6>;m
mutualiteit	eFJ7
mutualiteit betaalt	]KQ:
mutualité	NCb8
mutuelle	N8NW
mutuelle #	gBJ.
mutuelle # ¤	:Lk8
mutuelle :	cBN5
mutuelle : #	gDS)
mutuelle _ pris	[NL?
mutuelle _ remboursera	HNa@
mutuelle _ ¤	.Bu2
mutuelle a	QLW;
mutuelle a pris	[NL?
mutuelle vous remboursera	HNa@
mutuelle zero	4Bk>
mutuelle zero ¤	4Bk>
muy	8=<i
muy tarde	=EAd
mw	L::c
mwst	;9:v
mwst #	ABAg
mwst # %	DDFe
mwst _ %	DDFe
mxn	iH9<
my	.PS[
my _ bill	>M_G
más	a8GP
más _ el	/I?s
más de	GK8i
más en	KOc>
más tardar	XF9O
más tardar el	0I?s
máximo	;H;k
märz	K0R]
märz #	>DAg
märz :	fB9<
märz im	CG@a
mètasalute	ZAc,
médiateur	JH=b
médiation	EI:f
ménage	BBBd
ménage _ #	EGEa
même	<6gL
mínimo	9<Cf
móvil	O<QV
möchte	Fa?J
möglich	'3mO
müll	@E@a
müllabfuhr	DADa
müllgebühr	T@VA
müllgebühr _ #	8EaQ
müssen _ diese	KJ@^
müssen _ mehr	]PA?
müssen nicht	jK>2
müssen nicht mehr	]PA?
müssen sie	;<NY
müssen sie diese	KJ@^
müssen uns	:H^Q
müssen wir	BE:g
müsst	bFC@
müssten	:@RZ
müssten sie	=J_K
n	>QDa
n # #	@L9h
n # :	XFO<
n # a	a[4<
n # del	<kN3
n # revenu	AIa@
n _ #	JX1]
n _ :	S@LS
n _ a	d[38
n _ de	C@Fc
n _ del	<kN3
n _ revenu	AIa@
n a	Rb=G
n a #	Jd?B
n all	:gA:
n av	Ef;@
n av #	Ef;@
n c	=e9>
n cnd	MI]?
n cnd #	MI]?
n de	><>m
n v	=>Ff
n º	@NH^
n º de	D@Ga
n'a	/Op;
n'a _ pu	GCg:
n'a _ que	9Gi:
n'a couvert	9Gi:
n'a couvert que	9Gi:
n'a pas	.ShB
n'a pas pu	GCg:
n'acquitte	8JfE
n'acquitte plus	8JfE
n'ai	?JaE
n'avez	ZR@M
n'avez _ rien	CaBD
n'avez _ à	gR79
n'avez aucune	MD>Z
n'avez pas	>XCZ
n'avez plus	CaBD
n'avez plus rien	CaBD
n'avez rien	aCO1
n'avez rien à	iE=?
n'avon	9?YQ
n'avon _ pu	@Dk4
n'avon pas	?BWQ
n'avon pas pu	HGc<
n'ayant	BR_=
n'ayant pas	BR_=
n'envoyez	iF7?
n'envoyez _ de	iF7?
n'envoyez pas	iF7?
n'envoyez pas de	iF7?
n'est	3fGP
n'est _ effectuer	gT6<
n'est _ encore	IHf3
n'est _ pas	KJ@_
n'est _ passée	IJg:
n'est _ précomptée	:HfE
n'est _ sur	@GWS
n'est _ un	K@K]
n'est _ une	Bd7G
n'est _ à	?Cf;
n'est accordé	IFb=
n'est attendu	=cCA
n'est jamai	G?f=
n'est nécessaire	jH8=
n'est pas	&TJ^
n'est pas encore	IHf3
n'est pas passée	IJg:
n'est pas un	K@K]
n'est pas une	Bd7G
n'est pas à	?Cf;
n'est plus	5^UG
n'est plus précomptée	:HfE
n'est à	gT6<
n'est à effectuer	gT6<
n'intervient	@?e9
n'ont	2CiD
n'ont _ à	BJbA
n'ont _ été	5DaJ
n'ont pas	6CbI
n'ont pas été	5DaJ
n'ont rien	BKbC
n'ont rien à	BKbC
n'y	BBk6
n'étant	EFaC
n'êtes	>Jl0
n'êtes _ mensualisé	HI_@
n'êtes pas	>@o0
n'êtes pas mensualisé	HI_@
na #	=-kB
na _ betal	RDT;
na _ en	B;b@
na _ van	68w5
na aftrek	>Bh<
na aftrek van	@GdB
na betal	8DTU
na bezwaar	Fj<4
na de	@CWT
na deze	=Mc>
na een	KL>a
na factuurdatum	aK@N
na het	HD>c
na ontvangst	?9dD
na ontvangst van	HEd;
na uw betal	RDT;
na verreken	GIa?
na verzend	GK=c
naam	)4_R
naar	g*LE
naar _ zorgverzekeraar	UIZ>
naar de	N6TZ
naar het	b@;E
naar uw	TGa8
naar uw zorgverzekeraar	UIZ>
nabestaanden	?IWS
nach	3=bU
nach #	;WLP
nach # a	JK?a
nach # tagen	GIa>
nach _ #	DDdA
nach _ :	A?dA
nach _ a	JK?a
nach _ der	E?ZM
nach _ des	C@VP
nach _ ohne	LM=b
nach _ tagen	GIa>
nach _ zahlung	dJ?D
nach ablauf	HE=e
nach abzug	EHk5
nach dem	9;bL
nach dem #	HGb=
nach der	5AcK
nach eingang	6d<[
nach einreichung	HFcB
nach erhalt	HJ9e
nach rechnungsdatum	cLB@
nach verrechnung	IHe<
nach zahlung	HKc:
nach zahlungseingang	<?r-
nachforderung	2aTH
nachgesehen	?h>6
nachnahme	h8K%
nachnahme _ beim	T@a1
nacht	=:cE
nachzahlung	gBAH
nachzahlung #	@GOX
nachzahlung # ¤	@GOX
nachzahlung _ #	A<p4
nachzahlung _ wir	aK@E
nachzahlung _ ¤	@GOX
nachzahlung von	B?i<
nachzahlung von #	B?i<
nachzahlung ziehen	aK@E
nachzahlung ziehen wir	aK@E
nachzahlungen	<Gi9
nada	~P%-
nada :	aJG=
nada ;	?M^N
nada _ pagar	t631
nada más	aGED
nada que	q=:.
nada que pagar	k@@4
nadat	?EN_
nadat u	@FVV
nagekomen	B>UT
nagekomen _ ¤	IFa@
nagekomen afspraak	IFa@
nagekomen afspraak ¤	IFa@
naheff	4aHK
naheffingsaanslag	9X8P
naheffingsaanslag parkeerbelast	<[:K
naidoo	C?Ec
nairobi	C>Dc
name	2L5m
named	=CNa
named _ :	CG:d
namen	<?:i
namur	[69V
namur _ #	;EEh
namur le	=FLd
namur le #	=FLd
napoli	?DHa
national	B==h
natura	3m;3
natural	;=Ed
natural _ a	GMd<
natural para	JEh:
natural se	NO9g
natural siguient a	GMd<
naturale	CBEd
nature	>]AI
nazionale	cI=F
nd _ #	8KIi
nd _ on	;MHe
nd installment	[LT>
nd part	<NNf
nd payment on	;MHe
ne _ #	56_Z
ne _ compte	?gB9
ne _ devez	Ra8.
ne _ dispense	KFf;
ne _ en	DbDM
ne _ envoyer	hD9B
ne _ occupez	aDBC
ne _ pas	,QaO
ne _ payer	]NN"
ne _ plus	58eQ
ne _ que	:>WY
ne _ rien	aEAD
ne _ régler	Ch9D
ne _ tenir	<ZVA
ne _ utiliser	^]82
ne _ verser	f=<>
ne _ être	C?LY
ne dispense	F@US
ne dispense pas	F@US
ne figurent	@Cd@
ne figurent pas	@Cd@
ne la	BO>^
ne nous	aO:>
ne nous devez	^O:=
ne paie	0?n9
ne pas	jT5;
ne pas en	Fe;P
ne pas envoyer	fF:C
ne pas payer	]NN"
ne pas régler	Ch9D
ne pas tenir	<ZVA
ne pas utiliser	^]82
ne payez	?VRL
ne peut	IJd8
ne pouvon	H>aH
ne reste	dG<A
ne riceverà	Ib??
ne rien	h;;>
ne rien verser	f=<>
ne sera	2V4d
ne sera pas	EbE;
ne sont	HCaJ
ne sont pas	IFbB
ne suspend	G?US
ne suspend pas	G?US
ne tenez	?dJ7
ne tenez pas	?dJ7
ne vaut	>ZHO
ne vaut pas	?ZFP
ne vous	Hh?E
ne vous compte	?gB9
ne vous dispense	KFf;
ne vous occupez	aDBC
nebenkosten	O>OR
nebenkosten enthalten	VDX8
nebenkostenabrechnung	?Y?T
nebenkostenabrechnung #	A_@K
nebst	DF@a
necesario	a_:>
necesidad	FEe<
necesidad de	FEe<
necesita	BB8h
nee	+8a_
need _ noth	BKd=
need _ pay	<QZK
need _ ring	_M[7
need a	FG<e
need do	BKd=
need do noth	BKd=
need the	EK@c
need this	<aGL
need to pay	<QZK
need to ring	_M[7
need your	CNBa
neemt	g9.R
negata	'1s;
negativo	=F]R
negozio	?IVQ
nehmen	IeU(
nehmen _ am	<Fh:
nehmen _ lastschriftverfahren	eG:@
nehmen _ nicht	BIa>
nehmen _ zurück	Fa@?
nehmen am	eG:@
nehmen am lastschriftverfahren	eG:@
nehmen wir	2lP.
nehmen wir zurück	Fa@?
nei	?O@c
neighbour	@8Di
nein	*:s@
neither	<G<g
nel	O3ZK
nel _ fattura	Y<X6
nel noleggio	Y<X6
nel noleggio fattura	Y<X6
nel prossimo	WFZ=
nell'addebito	ADeC
nell'addebito automatico	ADeC
nella	P0[M
nella _ del	^B8U
nella _ della	cH:H
nella bolletta	aGK7
nella bolletta della	dH;C
nemen	gF?9
nemen _ mee	bGB?
nemen we	bGB?
nemen we mee	bGB?
neo	A?Ci
nessun	Ev9%
nessun _ da	Y^24
nessun _ dovuto	^p(:
nessun _ richiesto	aZ+7
nessun _ sdd	3In<
nessun _ è	B[>Z
nessun addebito	6eN1
nessun importo	ed.D
nessun importo da	g:<H
nessun mandato	3In<
nessun mandato sdd	3In<
nessun pagamento	NGZ4
nessun pagamento richiesto	eI0B
nessun premio	=j84
nessun versamento	g@9H
nessuna	Kq9%
nessuna _ da	9q/-
nessuno	e?IB
net	J?<n
net #	;DCm
netball	9HDh
netbeheerder	;6:h
netto	/,]T
netto #	@L?e
netto :	>G@b
netto _ imposte	=GSW
netto bis	JK>a
netz	>FEe
neu	-([^
neu #	<EcB
neue	4l@H
neue _ #	;b>F
neue _ folgt	GaG9
neue rechnung	Ec<D
neuen	TYR?
neuer	:5Qa
neuer _ #	A?j8
neuer _ :	?DdD
neuer betrag	>Aj9
neuer betrag :	?DdD
neuer zahlbetrag	CAeA
neuer zahlbetrag #	CAeA
neuf	>ADd
neukundenbonu	F5m@
never	5VRR
never _ a	:BUT
never miss	:AZO
never miss a	;BVS
new	JY5Z
new _ :	aJN?
new _ are	@IYP
new _ debit	^KL?
new _ in	L[?Q
new _ is	cF_9
new _ ¤	6EEg
new balance	0:R_
new charg	/DPb
new charg ¤	6LGe
new direct	^KL?
new direct debit	^KL?
new one	C_>N
new price	jLE6
new purchas	GI>c
new total	N@bI
new year	9GAh
next _ #	fB7C
next _ :	YK6O
next _ debit	7Ki:
next _ due	?F>e
next _ is	:HAd
next _ payment	^I>I
next _ please	FJaE
next _ read	;HGa
next bill	<aRE
next charge	gGD9
next charge #	aGEB
next debit	hL<9
next direct	7Ki:
next direct debit	7Ki:
next instalment	aJP?
next invoice	WCd:
next one	aJ?C
next payment	7G:m
next payment due	AHAa
next read	;GCf
next schedul	BLGa
next schedul read	BLGa
next statement	ZGe6
next year	FMi8
ng	AEJc
nhs	c=8K
ni	,(fS
nicht	CIfC
nicht #	J@TS
nicht _ !	S?c3
nicht _ #	=CPZ
nicht _ ab	@MCa
nicht _ auf	J4bQ
nicht _ bezahlen	]PA?
nicht _ bitte	GHx*
nicht _ den	?REX
nicht _ der	@9UX
nicht _ die	D>J^
nicht _ ein	AC?c
nicht _ es	;@XQ
nicht _ geltend	Bc@<
nicht _ ihrem	?Jf;
nicht _ ist	E=VU
nicht _ kümmern	XIS=
nicht _ lastschriftverfahren	<DaO
nicht _ möglich	;=k2
nicht _ nur	H7h<
nicht _ offen	^Y85
nicht _ sperren	IL?a
nicht _ tun	aFL>
nicht _ und	ADe7
nicht _ uns	?GIa
nicht _ veranlassen	aDI9
nicht _ werden	;;dI
nicht _ wir	WA=W
nicht _ wird	BGAa
nicht _ zahlen	Jf;8
nicht _ zahlung	Qa29
nicht _ überweisen	aBS.
nicht ab	;DXM
nicht ab !	@IYJ
nicht aber	J7i?
nicht aber auf	J7j:
nicht abgebucht	5/eS
nicht abgesagter	I?c<
nicht am	<D[R
nicht am lastschriftverfahren	<DaO
nicht an	U9AW
nicht auf	FDp+
nicht aufgehoben	@*]P
nicht ausgeführt	DaN6
nicht ausgeglichen	#=fY
nicht beglichen	)=aY
nicht belastet	6Ck7
nicht belastet werden	BJaA
nicht berechnet	Aa4Y
nicht bezahlen	Io+9
nicht bezahlt	97r1
nicht bis	JH;d
nicht bis #	KI@_
nicht bitte	EKq2
nicht bitte überweisen	EKq2
nicht der	JId:
nicht ein	39h?
nicht eingegangen	89bI
nicht eingelöst	BHaE
nicht eingezogen	CGc9
nicht einzahlen	aCBI
nicht enthalten	;Bm*
nicht entschieden	JEo.
nicht erhoben	?g=:
nicht erlassen	G0q0
nicht erstattet	AE:e
nicht gedeckt	;5q,
nicht geklappt	DKcB
nicht gezahlt hat	HGa?
nicht mehr	Oe@A
nicht mehr bezahlen	]PA?
nicht mehr möglich	;=k2
nicht mehr offen	^Y85
nicht mit	3AeL
nicht mit der	;K]T
nicht möglich	8@v(
nicht nochmal	QJ^?
nicht offen	n@2=
nicht rechtzeitig	>9^M
nicht statt	>_>W
nicht verrechnet	7Ei?
nicht verwenden	dF;B
nicht von	74Z]
nicht von der	DAl1
nicht von ihrem	?Jf;
nicht vor	S9HX
nicht weiter	aW9G
nicht zahlen	d:5V
nicht zu	i_0;
nicht zu tun	aFP?
nicht zu veranlassen	_DK9
nicht zu zahlen	V]?<
nicht zur	Qa1?
nicht zur zahlung	Qa29
nicht übernommen	5>r*
nicht überweisen	s?7;
nicht überweisen !	fI@B
nicht überweisen wir	aEE?
nichtzahlung	=C9h
nido	C2Ph
niedergeschlagen	9q42
niederschlagswasser	<??h
niemand	DG<c
niente	gS#V
niente _ pagare	n<7:
niente da	r865
niente da pagare	n<7:
niet	BSa<
niet _ #	CF>e
niet _ :	I3t&
niet _ ;	Eb9M
niet _ afspraak	IFa@
niet _ als	CAg7
niet _ automatische	6Nl>
niet _ betal	<1:l
niet _ betalen	mW%.
niet _ bij	:>aO
niet _ dan	AB7m
niet _ de	7:x*
niet _ deze	<DRZ
niet _ doen	XHX=
niet _ domiciliër	g><@
niet _ door	2:t)
niet _ dus	GaEB
niet _ een	>@m.
niet _ en	D_7T
niet _ in	I?MY
niet _ ingehouden	<DdE
niet _ je	5?l>
niet _ loopt	LJaB
niet _ met	"JZ[
niet _ ons	9CeJ
niet _ ontvangen	^GI;
niet _ op	:Yb4
niet _ open	aK;;
niet _ overmaken	iJ;4
niet _ reken	*q8M
niet _ saldo	9ETU
niet _ te	pU1<
niet _ u	8Q[H
niet _ uw	,;jM
niet _ verschuldigd	[b6;
niet _ via	<Cf?
niet _ voor	=:VR
niet _ wordt	]I@T
niet aan	4Bo=
niet aan de	AKf:
niet aan ons	9Dl3
niet afgeschreven	<UX9
niet alle	KH<d
niet automatisch	5?l@
niet betaald	(KQ]
niet betal	F:aS
niet betalen	at"0
niet betalen domiciliër	g><@
niet bij	G5e,
niet dan	::@i
niet dan loopt	LJaB
niet dat	A>WQ
niet dat u	A>WQ
niet door	8d<T
niet door dus	GaEB
niet eens met	HD?b
niet gedekt	>@f9
niet gedekt door	>@f9
niet gelukt	&?V[
niet helemaal	:>l4
niet helemaal bij	:@g@
niet het	1XRS
niet in	)HKe
niet in reken	Bb@B
niet in uw	@Fe;
niet langer	=DOY
niet mee	A@M[
niet meer	CcCP
niet meer ingehouden	<DdE
niet meer open	aK;;
niet meer te	Ib?G
niet meer verschuldigd	[b6;
niet meer via	<Cf?
niet met	;>fG
niet mogelijk	7;r2
niet na	hH6J
niet nagekomen	IFa@
niet nagekomen afspraak	IFa@
niet of	HJ>d
niet ontvangen	%CpM
niet op	/TOW
niet op de	??l3
niet over	uA0:
niet over te	mC<:
niet overmaken	kG7@
niet overschrijven	g@5:
niet te	oS%<
niet te betalen	fZ)0
niet te doen	XHX=
niet van	&6lP
niet van je	6>l8
niet van uw	1Fo>
niet vergo	;Ak1
niet vergo door	;Ak1
niet verrekenen	ECd>
niet verrekenen met	ECd>
niet verschuldigd	1x,0
niet verwerkt	F?g:
niet verzonden	Bs7%
niet via	1Bt3
niet via automatische	6Nl>
niet voldaan	""~T
niet voor	S8^A
niet voor te	cD>A
niet voor u	GOaB
niet zelf	n9,T
niet zelf betalen	e?<?
niet zelf overmaken	iJ;4
nietig	-x/+
nieuw	QCb;
nieuw _ ¤	RDc9
nieuwe	Pf,R
nieuwe bedrag	bGH:
nieuwe factuur	HaAI
nieuwe reken	AgD5
nieuwe seizoen	<FTV
nieuwe termijnbedrag	BJAa
nieuwe volgt	6hB8
night	S4GW
night _ #	:I?j
nihil	[y%"
nil	km:"
nil _ pay	ab85
nil to	ab85
nil to pay	ab85
nine	AD@b
ninguna	k5,T
ningún	g[-G
ningún trámite	aGCG
nix	aJAE
nl	a:<L
nl #	a?=O
nl _ #	ZA>M
no	=VI[
no #	U57i
no # #	a5.V
no # which	G?bB
no :	7=Kb
no _ !	<@<d
no _ #	U6UM
no _ :	b::X
no _ a	%O]]
no _ abonar	a[;E
no _ accept	F?OU
no _ admiten	J?Da
no _ al	Z1aF
no _ anula	JCb?
no _ appli	fX@5
no _ by	GHBa
no _ cobra	;q30
no _ cobro	?m80
no _ como	8Hj8
no _ con	AEl0
no _ debe	ZX:3
no _ debit	-AV^
no _ derecho	9JTT
no _ descuenta	DEaG
no _ diferencia	:KfB
no _ done	JY=P
no _ due	>}+"
no _ el	,?kH
no _ esta	9ZWA
no _ este	U9XE
no _ factura	DN^3
no _ falta	hF;7
no _ fee	Ec5K
no _ ha	46mG
no _ has	2Mg>
no _ hizo	KaA>
no _ importe	?f:@
no _ is	XaE@
no _ la	&ER_
no _ las	<7v%
no _ le	DfB6
no _ nada	|,"O
no _ necesario	a_:>
no _ need	cCE<
no _ ningún	Ze3B
no _ no	:78l
no _ on	7Sg6
no _ paga	3<Xa
no _ pago	5n;8
no _ pague	Ff>3
no _ para	U^6F
no _ pays	?Cf?
no _ podido	=Ei@
no _ por	5:p1
no _ pudo	=Ck;
no _ recibido	5aMP
no _ recibo	m57*
no _ requir	[e71
no _ se	L>QS
no _ stand	Hg;:
no _ su	8ZZ@
no _ tenga	Gb@<
no _ than	TE;Z
no _ this	OcJ4
no _ to	pH16
no _ transferencia	oB38
no _ una	Ba=O
no _ válido	Z?FW
no _ was	D>L[
no _ which	G?bB
no abona	k:9:
no abona nada	jE4C
no abonar	iT4F
no action	_;]-
no adherido	"@lV
no alcanza	>Hi:
no alcanzó	8Ik>
no balance	Wb<7
no cancela	IGg9
no card	9=j9
no cash	@@:f
no charge	Ky">
no charge to	aO:@
no check	aB9I
no check need	bF><
no claim	@IQW
no completado	??h6
no consta	7Ao1
no constituye	Dj86
no corresponde	=^?N
no cubierta	<Ac?
no cubierta por	<Ac?
no cubre	/3nF
no cubre este	@Ec<
no debe	aP63
no debe abonar	a[;E
no devuelta	BD9f
no direct	-AV^
no direct debit	-AV^
no domiciliado	*4z)
no es	Oh5K
no es necesario	a_:>
no es una	Ba=O
no es válido	]A;a
no está	">~7
no está al	"E~3
no exception	KE@a
no fee	JS;Y
no fee is	K]?N
no further	SaG=
no gap	aAB@
no ha	-Eu4
no hace	gF7D
no hace falta	hF;7
no hacerlo	DG?b
no haga	qB34
no haga transferencia	oB38
no hay	HZ:T
no hemo	0<cS
no hemo podido	=Ei@
no hemo recibido	7?RZ
no incluido	-9u<
no incluido en	7@eM
no incluye	>=PZ
no la	=aL4
no later	TE=Y
no later than	TE=Y
no le	-aX1
no lo	2]PP
no longer	'hY@
no longer accept	F?OU
no longer pays	?Cf?
no longer stand	Hg;:
no mandate	<>l/
no me	8QRV
no me ha	JGj4
no money	F]>K
no need	jJ@5
no need to	jJ@5
no nos debe	_L=;
no paga	]9X8
no paga la	;Ei<
no paga nada	iF4F
no pagar	tg"%
no pagar en	dI:G
no pague	c](P
no pague esta	Ef:D
no pague este	cE:H
no paso	<Dh@
no pasó	>Lf=
no payment	Ls;)
no payment due	>v3%
no payment is	^V9=
no payment requir	AbDB
no podrá	86bQ
no proceda	hC5E
no procede	<eI/
no procede su	@b?B
no pudimo	-As=
no queda	aV2@
no refund	E@JZ
no regularizar	JIe9
no regularizar su	JIe9
no requiere	Oc8=
no requiere pago	;fCC
no se	(aWL
no se admiten	J?Da
no se anula	JDa?
no se cobra	GeA8
no se descuenta	DEaG
no se ha	5CYU
no se hizo	KaA>
no se la	EdD7
no se le	DfB6
no se pudo	=Ck;
no show	<Lt"
no show #	F?f9
no sirve	BZP>
no suspende	B?LY
no suspende la	KHa@
no te	gU3D
no tendrán	@JH[
no tenemo	DAi3
no tenemo su	DAi3
no tenga	;VXJ
no tenga en	;VXJ
no tien	aF:S
no tien que	eG:;
no tiene	qN#C
no tiene que	U^;E
no tienen	3Io@
no tienen que	3Io@
no trabajamo	@C[Q
no una	_a;8
no use	aMDE
no válido	Yb2,
no válido para	]O:D
nobody	EEBc
noch	6B^W
noch #	<BTV
noch # ¤	?CaL
noch :	GJ=f
noch _ beglichen	;BeC
noch _ bezahlt	ACj1
noch _ bitte	]NK?
noch _ entrichten	@:N[
noch _ zahlen	^8?Q
noch _ zahlungseingang	HDg6
noch _ ¤	>BNY
noch einmal	_F7W
noch kein	@C[M
noch keinen	HDg6
noch keinen zahlungseingang	HDg6
noch nicht	/YTM
noch nicht beglichen	;BeC
noch nicht bezahlt	ACj1
noch offen	>B]J
noch selbst	GOcC
noch vor	AG=b
noch zu	[/GP
noch zu entrichten	@:N[
noch zu zahlen	^8?Q
noche	CBd?
nochmal _ bitte	VLY?
nochmal ein	VLY?
nochmal ein bitte	VLY?
nodig	@Q9a
nog	@?dM
nog #	b?4P
nog _ #	8DWU
nog _ :	q/E(
nog _ betaald	:0aO
nog _ betalen	S-SL
nog _ dagen	EM:g
nog _ ontvangen	0IpB
nog _ over	^AR:
nog _ verwerkt	IAc>
nog _ via	JOaA
nog _ voldaan	)0iR
nog _ voldoen	HGf5
nog _ ¤	A<Ha
nog even	ZM^:
nog geen	F>TW
nog niet	"X^M
nog niet betaald	:0aO
nog niet ontvangen	0IpB
nog niet verwerkt	IAc>
nog niet voldaan	)0iR
nog open	S4QP
nog open :	f@S-
nog te	N-b?
nog te betalen	T+SL
nog te voldoen	HGf5
nog zelf	<Ll<
nog zelf over	CNaD
nog ¤	:B[M
nog ¤ #	:B[M
nog één	IF?a
noi _ la	>L_I
noi e	>JNW
noleggio	V6OR
noleggio fattura	Y<X6
nom	7?aQ
nom de	AI9f
nombre	7:P_
nombre de	;<UY
nome	67Tg
non	.VdL
non _ #	F6gL
non _ :	&8oC
non _ a	K:]F
non _ accettano	L:j:
non _ addebitato	>Df<
non _ alcun	bK9;
non _ allo	lH6B
non _ andato	,DaZ
non _ anticipare	aJ>D
non _ bonifici	jC6D
non _ chiedo	@gA8
non _ come	AaS:
non _ compreso	=>XS
non _ con	?EMZ
non _ conto	3XSN
non _ da	?@m,
non _ dalla	5<k9
non _ deve	[Q=5
non _ domiciliata	GEd:
non _ dovuta	Gh8A
non _ dovuto	][<B
non _ en	-bUH
non _ essere	FGeC
non _ fare	Y@HL
non _ fattura	Kf<D
non _ gli	IKi5
non _ ha	B7k=
non _ il	_:4f
non _ in	[4W;
non _ l'obbligo	LK]@
non _ la	aKAP
non _ le	?aPA
non _ nell'addebito	ADeC
non _ niente	f<?J
non _ nulla	v-01
non _ paga	AdB2
non _ pagata	Xd(a
non _ pagato	8Rh,
non _ par	9Ap3
non _ passata	FAf8
non _ per	5nC+
non _ più	)VUT
non _ potuto	@:i;
non _ questa	?]W3
non _ richiesta	Hf<C
non _ richiesto	8i=<
non _ ripresentato	HMaA
non _ risulta	3@cL
non _ saldata	F@g@
non _ saranno	I;n-
non _ stata	+3Ya
non _ stato	>EeH
non _ ticket	=DhE
non _ una	Ki;<
non _ valido	La?@
non _ versare	cB?H
non _ à	FHd:
non _ è	Ie:I
non abbiamo	?BQW
non acquittée	"0~*
non ancora	;9m7
non ancora saldata	KEdC
non andato	VHQ8
non andato a	VHQ8
non attiva	"?Sa
non attiva :	8N?d
non attivo	"?Oc
non autorizzato	@FaC
non avenu	Ed@9
non avenue	Fc>J
non basta	6;m;
non c'è	g4>P
non cambia	F@fB
non chiediamo	g??5
non ci	hH<A
non ci deve	[Q=5
non ci risulta	3@cL
non considerare	H_M8
non coperta	>Ce;
non copre	?>g6
non costituisce	Fn4>
non costituisce fattura	Kf;D
non costituisce richiesta	Hf<C
non deve	aI=H
non deve anticipare	aJ>D
non deve pagare	VZ?E
non deve versare	cB?H
non disdetta	K<i:
non domiciliata	;BfC
non dovuto	@dC4
non débitée	C6j6
non décommandé	F>VT
non effettuare	;dBM
non effettui	VY;G
non eseguito	Hc>A
non esente	54r.
non faccia	oB0C
non faccia bonifici	jC6D
non facciamo	KLd>
non facciamo addebiti	KLd>
non ha	28nE
non ha potuto	A<h<
non hanno	-Et<
non la	@>aL
non le	8^Q<
non mis	?Z<W
non mis en	?Z<W
non occorre	fGE>
non oltre	GJ:e
non oltre il	GK;g
non paga	]3HM
non paga il	2NlN
non paga più	8=m8
non pagare	ep".
non pagare allo	nH0J
non pagata	2/|%
non pagato	36kE
non paghi	EeA;
non paghi questa	Ig9C
non payment	B5]T
non pensi	MKaA
non pensi più	MKaA
non più	3jB;
non più valido	La?@
non pris	8?j?
non pris en	8?j?
non présentation	HPY7
non présentée	EGa@
non può essere	KIf6
non remboursé	IAd@
non riconosciuto	7;m3
non riscosso	13^Z
non risulta	*>Lb
non risulta pagato	:Fk3
non riuscito	/<v4
non riuscito :	>JbF
non sarà	=FaT
non sarà ripresentato	HMaA
non serve	cL>E
non si	?YMJ
non si accettano	L:j:
non si è	Ie:I
non sono in	5IhC
non sospende il	EEg9
non sospende l'obbligo	LK]@
non souscrit	>BFa
non surtaxé	KA=a
non tenerne	L_H=
non tenerne conto	L_H=
non tenga	5K]O
non tenga conto	5K]O
non usi	hI;8
non utilizzare	de,6
non utilizzare il	jE6@
non utilizzare per	;h:<
non utilizzi	ZIR=
non va	li%0
non va pagata	]f0;
non vale	AaS:
non vale come	AaS:
non valido	C^K8
non valido per	Gd=C
non validé	GH>]
non vanno	:k76
non versare	^E>X
non viene	/<qA
non è	0XWN
non è andato	,DaZ
non è compreso	=>XS
non è domiciliata	GEd:
non è passata	FAf8
non è più	=]T<
non è richiesto	:e@>
non è stata	+3Ya
non è stato	>EeH
non è una	Ki;<
none	;8Tm
none #	0=*~
none _ #	AKEd
none on	8KcD
nonna	UDZ5
nonostante	HE<d
nonpayment	GH?_
nooit	<XLR
nooit meer	GEf:
noon	EICc
noor	<<Bh
noord	@@=e
nord	@;@d
noreen	CBBa
norma	=C3n
normal	cCAC
norte	EEHa
northbound	7EEg
northern	9;Bg
northfield	l=97
northfield _ trust	m@:1
northfield school	SEW8
northfield school trust	SEW8
nos	TF7c
nos _ devuelto	6>TY
nos _ directamente	eF:?
nos _ el	4BUb
nos _ nada	^I;K
nos _ que	CIaC
nos abona	aIJ<
nos consta	7Cl3
nos debe	_L=;
nos debe nada	_L=;
nos ha	U>GX
nos ha devuelto	6>TY
nos lo	iI8;
nosotro	FD2j
nostra	CZ<V
nostra _ del	Da@P
nostra fattura	CZ<V
nostra fattura del	Da@P
nostri	@?F^
nostro	O:RS
nostro favore	:CdC
not	4OWY
not _ a	kD3?
not _ ahead	JXU=
not _ and	HFb>
not _ be	EEaB
not _ bill	Sy8"
not _ by	-@fO
not _ cash	7CXa
not _ charg	8ah)
not _ deduct	LKd>
not _ demand	Gn29
not _ direct	];LK
not _ from	aX9D
not _ in	,8c[
not _ invoice	DhA4
not _ it	?UXK
not _ on	Da];
not _ paid	7@Ec
not _ pay	MC]>
not _ payment	aZ4N
not _ place	FaP?
not _ real	L_@D
not _ receiv	<Co4
not _ request	dT/<
not _ tax	@Bd1
not _ than	IJBb
not _ the	3HaM
not _ this	@Qg<
not _ to	*O[R
not _ up	8A@g
not _ vat	==g7
not _ yet	Gb@?
not _ you	HV]>
not _ ¤	:_JS
not a	TfB6
not a bill	X~%)
not a demand	Gn29
not a real	L_@D
not a request	dT/<
not a tax	@Bd1
not a vat	==g7
not an	Dk5:
not an invoice	El59
not be	7AbL
not be deduct	LKd>
not been	%@aX
not been charg	:]d*
not been paid	7DI^
not been receiv	>F]L
not bulk	@Dg:
not bulk bill	@Dg:
not cover	"?}4
not cover by	1Fj?
not cover the	HKd:
not cover this	DKa@
not currently	<EgA
not currently pay	<EgA
not end	LJaG
not end your	LJaG
not enroll	/>RV
not enroll in	=F_F
not for	B];U
not for payment	FaAA
not go ahead	JXU=
not had	LHBa
not have	EZU;
not have to	EZW7
not in	JCBa
not includ	8F]S
not issu	Bo;-
not later	IJBa
not later than	IJBa
not paid	??x.
not paid on	MLa=
not pay by	?Gq0
not pay this	F[Y6
not receive	JKaA
not receive your	JKa@
not remit	cH;1
not renew	GXa7
not return	G=8h
not send	a@:Q
not send a	gL<;
not send cash	8D[[
not send payment	eI>9
not settl	E=d=
not take	8aa?
not the	;;WU
not to be	EEaA
not valid	DbA>
not valid for	DaBA
not yet receiv	KIn1
nota #	6A7e
nota _ #	:WMJ
nota _ credito	<bQ.
nota _ crédito	7rG"
nota _ de	R8aI
nota _ in	=HTU
nota _ niet	EdAF
nota _ ons	BLf?
nota _ u	7dR:
nota _ uw	EIbC
nota _ zelf	FHaA
nota _ zero	>HdB
nota betaalt	@MdF
nota betaalt u	@MdF
nota de	2qL"
nota de crédito	7rG"
nota di	8hO)
nota di credito	<bQ.
nota maar	CIb.
nota op	4>eK
nota van	U2[J
nota van #	F7^O
nota volledig	bG?F
nota voor	RF>[
nota zelf	8?RW
nota ¤	>HcC
nota ¤ zero	>HdB
nota's	99Kc
notaio	_@Q2
notanummer	DD?a
notarial	B;Eg
notarkosten	VDW;
notaría	a?CC
note	2aCL
note #	;92k
note :	Cb9H
note _ #	6NcF
note _ crédit	>w=%
note _ invoice	?n62
note cn	=Y[7
note cn #	=Y[7
note d'honorair	NX/[
note de	>w=%
note de crédit	>w=%
note du	DH]>
note du #	DH]>
note for	DU=T
note that	d=<G
noth	rh/(
noth _ due	Rg=8
noth _ is	Yf:4
noth _ pay	qZ)1
noth _ to	jGA3
noth _ you	dKBC
noth for	ba?6
noth for you	eLD>
noth further	ga/6
noth further to	hIB8
noth is	Pk56
noth is due	Fh=9
noth outstand	X=]4
noth to	tW&4
noth to pay	qZ)1
notic	BA@e
notice	2OJ_
notice #	AD@i
notice # #	CDAg
notice :	A<M_
notice : #	HLCb
notice _ :	EMGa
notice _ assessment	A>_D
notice _ been	Kd=@
notice _ cancellation	KE7g
notice _ charg	LLc>
notice _ fine	LK>c
notice _ on	=f;;
notice _ termination	LJa=
notice before	LH@_
notice charg	IIa@
notice date	FKEb
notice for	GHCd
notice has	Kd=@
notice has been	Kd=@
notice hw	GA?b
notice hw #	GA?b
notice in	MNAa
notice is	I^5U
notice no	IJ<_
notice of	<9OZ
notice of assessment	A>_D
notice of cancellation	LG9e
notice of fine	LK>c
notice of termination	LJa=
notice stand	F3k6
notice tw	W@V:
notice tw #	W@V:
notice wk	>]Y;
notice wk #	>]Y;
notifica	<>OY
notifica _ #	GGAa
notifica ¤	GGAa
notifica ¤ #	GGAa
notificación	?BRV
notificada	GaO=
notification	W=UH
notificato	BC:h
notre	0RbJ
notre _ d'honorair	]I>U
notre _ de	GY=N
notre _ du	:GRa
notre _ est	Ad<=
notre facture	@HF^
notre facture du	DS=X
notre faveur	1?^T
notre note	U=YL
notre note d'honorair	]I>U
notre passage	bG@@
notre relance	Cd<<
notre site	8DfD
notte	D>Ab
nous _ #	aH<J
nous _ annulé	a>W<
nous _ au	<g:<
nous _ aux	Hc<A
nous _ bien	]DN9
nous _ cette	XN9X
nous _ directement	hG>=
nous _ donc	5[YD
nous _ encore	>FUS
nous _ la	gG8E
nous _ parvenir	ILDa
nous _ plus	VT@I
nous _ pouvon	H>aH
nous _ prion	?IQ[
nous _ que	?FaB
nous _ rembourseron	AFf;
nous _ revenu	?IbA
nous _ rien	a:_:
nous _ un	AHaJ
nous _ à	>aBG
nous a	^HM;
nous avon	Z:IT
nous avon annulé	a>W<
nous avon bien	ZJL;
nous en	;ZRI
nous encaisseron	^I?K
nous encaisseron #	cI??
nous est	N@[F
nous est revenu	?IbA
nous faire parvenir	ILDa
nous n'avon	9?YQ
nous n'avon pas	?BWQ
nous ne	=7cL
nous ne pouvon	H>aH
nous renonçon	4t2/
nous renonçon au	=h=8
nous renonçon aux	Hc<A
nous renonçon à	>aFA
nous retiron	@o/6
nous retourner	EDk9
nous règle	kF<:
nous régler	BE>b
nous réglon	RIX?
nous réglon le	RIX?
nous versera	cJ@A
nous vous prion	?IQ[
nous vous rembourseron	AFf;
nouveau	W5k4
nouveau montant	XEa3
nouvel	B]<X
nouvel avis	Ja?M
nouvelle	Ae<F
nouvelle facture	Ea@I
nov	;HQ^
nov # #	?FBf
nov # :	BO;g
nov # ¤	^@]9
nov _ #	;E@k
nov _ :	BO;g
nov _ ¤	]@]:
november	7:9r
november #	@C9o
november _ #	@C7n
november _ december	;Dh;
november en	CHCb
novembre	@N1r
novembre #	;93s
novembre _ #	JF;e
novembre e	HD?d
noviembre	F9=i
noviembre y	FL=d
now	0MXY
now _ #	CH:g
now _ by	;Dk9
now _ to	.BjB
now _ you	HLe=
now _ ¤	@=QY
now a	?EWW
now ask	KLaC
now due	;6R^
now fall	=GcA
now fall to	>Gd@
now nil	<m33
now owing	7>VS
now payable	:?n2
now payable by	:Jj:
now your	>JcC
noé	DCBa
nr	@V;[
nr #	C[@R
nr # #	.ZEQ
nr # bitte	AAcD
nr # h	IAGa
nr # vom	@_EG
nr _ #	-XAU
nr _ bitte	AAcD
nr _ h	IAGa
nr _ vom	@_EG
ns	__;>
nsf	=@q-
nsw	BADa
nu	/MFb
nu niet	IX8T
nu opeisbaar	@Cc?
nuestra	6VN[
nuestra _ del	Gb?C
nuestra factura	Ic@=
nuestra factura del	Ic@=
nuestro	5;mK
nueva _ de	B<dJ
nuevamente	47dP
nuevo	66VY
nuevo _ #	@EaH
nuit	7>Yb
nul	hY'=
nul _ non	Ed@9
nul et	Ed@9
nul et non	Ed@9
nula	5u5+
nulfactuur	7p70
null	FaB@
null _ void	FaB@
null and	FaB@
null and void	FaB@
nulla	~Y"2
nulla :	aIEE
nulla _ dovuto	Mb>?
nulla _ gli	GMaB
nulla _ pagare	jb%A
nulla da	gf"=
nulla da pagare	jb%A
nulla è	W_;;
nulla è dovuto	Mb>?
nulle	Fc>J
nulle _ non	Fc>J
nulle et	Fc>J
nulle et non	Fc>J
nullo	6qE+
number	&D:v
number #	>K<b
number :	FFDc
number _ #	?X?W
number _ payment	9MCg
number and	HKg9
number are	J_G@
number of	9LBh
number of payment	9MCg
number with	FI=c
numero	05>p
numero _ #	DJGa
numerosa	A_K8
numerosa _ categoría	EMY@
numerosa de	EMY@
numerosa de categoría	EMY@
nummer	5HEd
nummer #	=Z;W
numéro	98*w
numéro de	?A=e
numéro fiscal	DCCa
nun	C:dD
nuora	b:S2
nuoto	aa89
nuova	Ae@G
nuova _ non	Kb>H
nuovo	0ChI
nuovo _ ¤	G?d<
nuovo importo	A9i:
nuovo importo ¤	G?d<
nur	>ah5
nur _ die	E?cG
nur _ diese	KCf7
nur _ ihre	Va58
nur _ ihrer	Pc<>
nur _ information	Pe<8
nur _ kenntni	i>9>
nur _ teil	@Ff>
nur _ wenn	FEb?
nur _ zollzwecke	Ab?@
nur an	IIa@
nur die	<HaO
nur diese	J1nF
nur dorthin	B<e=
nur einen	@Ff>
nur einen teil	@Ff>
nur für	Mh98
nur für die	G?_P
nur für ihre	Va58
nur für zollzwecke	Ab?@
nur mit	?><f
nur nach	@<KY
nur noch	F@bG
nur zu	Pc<>
nur zu ihrer	Pc<>
nur zur	]g61
nur zur information	Ra@<
nur zur kenntni	eB>?
nuria	?=?d
nurs	]4:R
nurs home	cBAA
nursery	@>@g
nutzen	BBe:
nutzen _ das	DGa>
nutzen sie	DGa>
nutzen sie das	DGa>
nv	U<<Y
nº	_7;I
nº #	_7;I
nächste	_:6Q
nächste _ #	hG7D
nächste _ :	[E>K
nächste abbuchung	gI?9
nächste abbuchung #	dJA=
nächste hu	:IEe
nächste rate	<IVW
nächsten	Y@b.
nächsten _ eine	;XTI
nächsten _ von	dL?E
nächsten rechnung	ECg>
nächsten tagen	bV=?
né _ #	CFHa
né le	CFHa
né le #	CFHa
néant	rIA&
nécessaire	oA/B
née	9>_]
née _ #	?IGb
née le	>HEd
née le #	?IGb
nómina	v4@"
nómina :	cE?7
nómina _ en	9Hj;
número	=;TZ
número _ cuenta	@Bj3
número _ factura	JH?_
número de	:<XV
número de cuenta	@Bj3
número de factura	JH?_
o	"5Nx
o #	GLDa
o _ cualquier	LNc:
o _ dall'area	@Hd@
o _ en	=MAc
o _ in	>MZU
o _ l'app	MM=c
o _ mecánica	C?d@
o _ poste	BNg7
o _ transferencia	AK9i
o _ tre	9Gj8
o a	GHh6
o alle	BNg7
o alle poste	BNg7
o cajero	@Lg7
o con	5DQb
o con l'app	MM=c
o d	CIb?
o e	HG?a
o en	@BOY
o en cualquier	LNc:
o in	9EcD
o in tre	9Gj8
o parcialmente	KGa>
o por	@G5m
o por transferencia	AK9i
o tarjeta	<M9f
obbligato	><Ag
ober	A>=f
oberaabach	<AHd
obigen	KD[>
obigen betrag	KD[>
objection	EB;h
objekt	:BFj
objekt :	?HHd
objet	4t"N
objet :	<V-c
objeto	ECGa
oblig	KNCa
obligación _ pago	HaM>
obligación de pago	HaM>
obligatoire	CD?c
obra _ #	;IXU
obra _ el	e<7C
obra social	^<K;
occorre	cFX4
occulta	>ZP=
occupanti	DHDd
occupez	aDBC
occupez _ rien	aDBC
occupez de	aDBC
occupez de rien	aDBC
occupier	=eA<
ocho	EJg@
ocho semana	HMb?
ochoa	AABd
ocmw	c#k,
ocmw _ de	]<U5
ocmw komt	A>k4
oct	XD<X
oct #	ZD=T
oct # #	=ILd
oct _ #	=ILd
october	<;Bq
october #	6E@p
october you	aOG@
octobre	H=Oa
octobre #	;G:l
octobre # :	FM<c
octobre :	V@U5
octobre : prélèvement	GEa2
octobre _ #	aH<H
octobre _ :	?LQV
octobre _ prélèvement	GEa2
octubre : #	+Ia[
octubre _ #	+Iaa
od	EF?a
oder	"1fV
oder _ karte	BL@a
oder ebill	DLa@
oder lsv	FOaA
oder mit	BL@a
oder mit karte	BL@a
oder paypal	>Je9
odile	AABd
oelze	>KGd
of # #	a9NF
of # :	<NBc
of # april	YA_;
of # june	IZU>
of # may	f9Q6
of _ :	U<;X
of _ account	P@TP
of _ april	_@]9
of _ balance	GGa@
of _ bill	Ecb)
of _ by	eMM;
of _ charge	9Tj0
of _ cheque	CHe<
of _ cost	?Kb>
of _ de	[DW>
of _ deposit	aLFA
of _ donat	>h?6
of _ for	AE8h
of _ from	=@cF
of _ invoice	eLEE
of _ is	H[Y>
of _ june	IZU>
of _ may	f9Q6
of _ next	EaL7
of _ no	@ObG
of _ notice	EK=h
of _ order	ZGU8
of _ original	ML5k
of _ pay	^JT=
of _ payment	Q;c;
of _ placement	UJX>
of _ rent	eLT2
of _ so	BH>g
of _ student	_>;H
of _ to	bK9O
of account	66gL
of assessment	>?aG
of assessment #	GK@e
of bill	;EHa
of cancellation	LG9e
of cancellation for	LI;b
of claim	G[7Z
of completion	LK>a
of december	?LHd
of earning	RK^:
of earning order	VLY=
of een	<Fj6
of fine	LK>c
of grace	FI>e
of hour	?dA;
of in	7HeI
of invoice	Fd^-
of invoice #	KfO2
of issue	FMFb
of january	AJHf
of january #	CMMa
of met	>He>
of met de	>He>
of other	JKa@
of our	FDbA
of payment :	dG9?
of service	=Cj;
of service #	GNFa
of ten	a@Y7
of termination	LJa=
of termination :	LJa=
of the	U9OU
of the deposit	aLFA
of this	aQL@
of this bill	MG_=
of this invoice	kT1<
of this notice	FL=h
of this placement	UJX>
of this rent	ZLW<
of uitker	?LNW
of up	NN?b
of up to	NN?b
of us	DIFa
of via	>K9h
of which	DN=c
of you	EG>b
of your	cOQ8
of your #	ZKN@
of your account	ZD?P
of your bank	aNI@
of your cheque	CHf;
of your pay	^JT=
off	5aj5
off #	/_1R
off _ #	[a^/
off _ balance	I]?L
off _ card	jG=;
off _ late	JBa@
off _ so	B[Y9
off _ the	9c5R
off _ ¤	7RaB
off agreement	XLT?
off by	Ad=@
off by the	EaBB
off enroll	@Jg8
off for	5C4m
off leav	DGaE
off leav ¤	DGaE
off on	aA9H
off on #	cD>B
off or	KKa@
off pay	3Kt,
off period	CZW<
off period so	DaQ?
off so	A_9N
off the card	aMI@
off the late	JBa@
off this	B]S?
off to	CJFb
off what	aAZ3
off your	nI+=
off your card	eI??
offen	3?bS
offen #	.J_Q
offen # ¤	4Km5
offen :	3@XM
offen : #	4Ai:
offen _ #	18bE
offen _ ¤	q;@%
offen ist	<g?6
offen sind	EEAa
offen zero	x<)0
offen zero ¤	x<)0
offence	5=:j
offence _ #	?CKd
offene	R1[A
offene posten	Y6UC
offenen	d:E/
offener	X3UD
offener _ :	^?T7
offener _ zero	jE6;
offener betrag	C8^D
offener betrag :	.IeD
offener betrag zero	jE6;
offer	<17r
offer to	B>Bd
offert	AyF#
offert _ la	D_D>
offert par	D_D>
offert par la	D_D>
offerta	9P4]
offerte	+xk"
offerte _ factuur	Le;G
offerte geen	Le;G
offerte geen factuur	Le;G
offerto	;k;4
office	3X;_
office _ #	?BGf
office _ at	INg8
office _ phone	NMb>
office _ the	EAAb
office _ to	NOa@
office before the	ONa?
office by phone	NMb>
office clos	FAMd
office copy	<p=/
office monday	OOb>
office monday to	OOb>
office or	VKa>
office or at	INg8
office visit	FC<f
officier	D[Q;
officier _ justitie	D[Q;
officier van	D[Q;
officier van justitie	D[Q;
officina	<=6l
offre	0X_D
offre _ casa	HaF;
offre la	HaF;
offre la casa	HaF;
offset	f:>=
offset against	f:>=
oficial	A=Cc
oficial de	D@Ia
oficina	2?Y]
oficio	a^8;
oficio con	dB?=
og	?>;f
oggetto	;Q2i
oggetto :	=:4o
ogni	M8NX
ogni anno	YK@T
ogni mese	cJN1
ohne	-ELa
ohne _ gültig	G>QX
ohne bankeinzug	;Cl2
ohne berechnung	Hd@:
ohne unterschrift	G>QX
ohne unterschrift gültig	G>QX
ohne weitere	HG<c
ohne wert	Ii>4
ok	:?7m
okafor	>>7k
oktober	M9LZ
oktober #	?DCc
oktober :	RHX7
ola	CFEa
olbia	8FGi
old	;5Ei
olmedo	<<Ag
olmo	<;Ak
olmo #	BCHb
oltre	@>Q]
oltre _ #	FF<d
oltre _ termini	GAh8
oltre i	GAf<
oltre i termini	GAh8
oltre il	GK;g
om	?7Sa
om #	AD<g
om # uur	DGBa
om _ betalen	@?Cb
om _ ideal	JK9e
om _ u	>Ac@
om _ uur	DGBa
om deze	f@<;
om dit	aG;S
om dit bedrag	aK=J
om het	<I[Z
om kwijtscheld	EQ]?
om met	=E5l
om met ideal	JK9e
om te	<<<h
om te betalen	@?Cb
oma	mE?0
omaggio	2~C"
ombudsman	FJ<g
omdat	A@Fa
omiso	=]JH
omiso de	>^P6
omschrijv	@78i
omstreek	vB5.
omstreek #	fDC<
omstreek # maart	aJG>
omstreek _ #	hK:9
omstreek _ maart	aJG>
on #	ZO@N
on # august	aH^3
on # december	LO1a
on # feb	MC?[
on # february	Q_6L
on # jan	HD<b
on # january	R@8Z
on # july	aE=I
on # mar	=LGf
on # march	U@SL
on # may	iVJ"
on # nov	AHDe
on # november	SD@Y
on # october	ZH?N
on # september	Tc?>
on :	HH=a
on _ #	]B>W
on _ :	NB;a
on _ ;	8IdE
on _ account	@K@e
on _ after	fKC=
on _ already	HKc<
on _ and	aLDF
on _ as	aMG@
on _ august	aH^3
on _ back	@EST
on _ before	AJBk
on _ bill	O6PZ
on _ card	_C2N
on _ charg	pI1<
on _ check	ZI=O
on _ date	fJI8
on _ day	;CJb
on _ debit	QF^8
on _ december	JN1b
on _ document	Bc@?
on _ due	gL9@
on _ ending	JNa@
on _ expir	8Cj5
on _ feb	MC?[
on _ february	Q_6L
on _ first	CJDa
on _ has	XKR9
on _ house	;iB9
on _ jan	GD<b
on _ january	S@8Y
on _ july	aE=I
on _ last	]J>M
on _ mar	=LGf
on _ march	U@SL
on _ may	iVJ"
on _ next	>I?g
on _ not	bG=C
on _ nov	AHDe
on _ november	SD@Y
on _ october	ZH?N
on _ of	U6e<
on _ own	_BS8
on _ payment	@KI^
on _ phone	?HaI
on _ please	HMaA
on _ property	[HQ<
on _ september	Tc?>
on _ shelf	HgE8
on _ so	=K^M
on _ statement	OHc;
on _ tariff	CJaA
on _ the	WLa@
on _ visa	tG1-
on _ way	LbA@
on account	3;Ql
on account already	HKc<
on account for	=LCf
on and	[J^>
on collection	=K^H
on completion	<Jl5
on delivery	RI^:
on direct	QF^8
on direct debit	QF^8
on est	aC:O
on february	a@>D
on february #	a@>D
on file	[3f.
on file charg	pI1<
on file expir	8Cj5
on file for	YD^9
on file has	XKR9
on file please	HMaA
on friday as	aMG@
on hold	:;ZZ
on its	NeD7
on its way	NeD7
on jan	AL?b
on jan #	AL?b
on january	PA<V
on january #	PA<V
on june	aL@C
on june #	aL@C
on march	bIH?
on march #	bIH?
on monday	RF=Y
on no	[E=P
on or	eJBG
on or after	fLD<
on or before	AJBk
on oublie	@dCB
on our	:eS<
on passe	dEA>
on payment of	aKFA
on purchas	KL;e
on receipt	76dI
on receipt of	98^O
on request	7@WS
on sunday	=DHc
on the	VO7W
on the #	dGS;
on the back	@EST
on the card	XK8V
on the day	>C>h
on the due	gL9@
on the first	CJDa
on the house	;iB9
on the phone	?HaI
on the visa	bL@@
on their	_E=M
on this	NVa4
on this bill	Y7_>
on this document	Bc@?
on this property	[HQ;
on this tariff	CJaA
on thursday	CIBb
on time	0Cq6
on vous	_K=P
on we	aOL@
on your account	D@Bd
on your card	^E?H
on your statement	OIc:
onbetaald	2.r5
once	%EhR
once _ charge	@I_H
once _ has	>CdD
once _ have	?HbG
once the	.Om;
onder	IfO=
onder _ #	Gk3>
onder _ eigen	7@WS
onder _ reken	VCT=
onder _ van	@IDd
onder fabrieksgarantie	VCT=
onder fabrieksgarantie reken	VCT=
onder garantie	Ha?@
onder rembour	Z8b.
onder uw	7@WS
onder uw eigen	7@WS
onder vermeld	@IDd
onder vermeld van	@IDd
onderhoud	a81[
onderlinge	C@Ba
ondertekenen	DHaB
ondertekenen en	DHaB
onderwerp	>A6l
onderwerp :	>A6l
one	@ND_
one #	BLDb
one ?	IDbC
one _ and	IGFa
one _ on	]TC?
one _ the	Yf@1
one at	aMG@
one at the	aMG@
one instead	G8RX
one off	>In,
one time	H?Oa
one to	>IK]
one up	@^X7
one yourself	KJaA
oneri	=:7n
oneri di	@@<h
ongedaan	KfN0
ongegrond	D.r1
ongegrond verklaard	H7h=
ongeldig	4t5,
ongeluk	9k8;
ongeluk _ u	<^JL
ongeluk verstuurd	<^JL
ongeluk verstuurd u	<^JL
oninbaar	*n?5
online	>=aP
online _ or	DNd<
online _ phone	JN:f
online _ the	CK?b
online at	]MW=
online betaald	sM*A
online by phone	JN:f
only	Pp5=
only _ a	Kl2A
only _ is	Ha@E
only _ payment	AaFE
only _ the	cBHC
only no	<b@J
only no payment	AaFE
only not	Kl2A
only not a	Kl2A
only the	>9t0
only this	Ha@E
only this is	Ha@E
onmiddellijk	F<^I
onorari	_@Q2
onorario	Q_@=
onrechte	:l=6
onrechte _ u	?bCK
onrechte verstuurd	CdD;
onroerende	UIa6
onroerende voorheff	UIa6
onroerendezaakbelast	9<U_
ons _ #	4<^Z
ons _ :	5f2V
ons _ dan	>OcJ
ons _ het	=HaW
ons _ is	_@6R
ons _ verschuldigd	6h@B
ons _ zijn	IObB
ons _ ¤	;JUV
ons af	WFW@
ons binnen zijn	IObB
ons dan	GJ=a
ons de	RF@^
ons en	6Gm;
ons gemachtigd	RHY:
ons gemachtigd dan	>OcJ
ons honorarium	^IK@
ons kantoor	L@N[
ons niet	bQ0E
ons niet verschuldigd	6h@B
ons op	CL@b
ons over	cF7I
ons ¤	9;ZZ
ons ¤ #	9;ZZ
ont	a]2?
ont été	bg&1
ontario	FEDa
ontoereikend	/3~%
ontoereikend _ te	>Ei8
ontoereikend bij	>Ei8
ontoereikend bij te	>Ei8
ontvangen	Z2SE
ontvangen #	KB-]
ontvangen _ #	J<US
ontvangen _ dank	RMR?
ontvangen _ mei	YHY:
ontvangen _ u	3Mn7
ontvangen dank	3Mn7
ontvangen dank u	3Mn7
ontvangen hartelijk	RMR?
ontvangen hartelijk dank	RMR?
ontvangen op	AJa?
ontvangen op #	AJa?
ontvangen ¤	c=P(
ontvangen ¤ #	c=P(
ontvangst	;8^M
ontvangst _ uw	HEd;
ontvangst van uw	HEd;
ontvangt	5ac;
ontvangt _ nieuwe	HaAI
ontvangt een	>]MM
ontvangt een nieuwe	HaAI
ontvangt u	4:t?
onze	2a;c
onze _ van	7b[9
onze factuur	H^K=
onze factuur van	H_E@
onze reken	>Z9X
ook	'/1~
ook _ aan	GJAa
ook _ u	IFe6
ook als	IFe6
ook als u	IFe6
oostende	<BGg
oosterwaard	aG;F
op	OR[@
op #	^UK<
op # #	TaM=
op # december	T4.Z
op # februari	X6'a
op # geweigerd	9IcG
op # is	:JgA
op # januari	T8:Z
op # juli	=AcD
op # juni	dFG>
op # maart	Z=9S
op # november	?B<f
op # oktober	GG;d
op # wordt	cM>G
op :	WA<a
op _ #	Cp?C
op _ :	QJ2f
op _ afreken	REV@
op _ borg	jH6A
op _ de	aIX8
op _ december	T4.Z
op _ eerste	dIF:
op _ en	@@;g
op _ februari	X6'a
op _ geweigerd	9IcG
op _ is	9IdL
op _ januari	T8:Z
op _ juli	=AcD
op _ juni	dDBA
op _ kaart	3Ar'
op _ lening	BKaH
op _ loon	UKa5
op _ maart	_<7O
op _ niet	*<o7
op _ nota	a@L?
op _ november	?B<f
op _ oktober	GG;d
op _ reken	E:He
op _ uitker	aIAE
op _ van	V7]@
op _ verkoopopbrengst	^IK@
op _ vervaldag	a?W?
op _ verzoek	EBi6
op _ wordt	cM>G
op afbetal	?HCa
op de	U1SQ
op de #	V@a,
op de eerste	dIF:
op de nota	a@L?
op de verkoopopbrengst	^IK@
op de vervaldag	bHEG
op deze	REV@
op deze afreken	REV@
op het	6UVR
op je	?K]R
op naam	2?^a
op onze	79<q
op onze reken	??Bh
op pensioen	a>P;
op reken	I4j?
op reken van	]=V5
op salari	k:=6
op salari niet	=HcI
op tijd	@AOV
op uw	e<a"
op uw borg	jH6A
op uw lening	BKaH
op uw loon	UKa5
op uw uitker	aIAE
op uw verzoek	EBi6
op vrijdag	A?Ae
op vrijdag #	B?Cd
op woensdag	??=f
op woensdag #	AEEb
opdracht	@>Ra
opdrachtgever	@:_O
opeisbaar	<?ZR
open	L(aQ
open #	;FCi
open :	e?K:
open : ¤	&Fi?
open _ #	"=gY
open _ the	MOc>
open _ zero	xI%=
open _ ¤	%C^M
open again	;JcB
open balance	@A=e
open ¤	[CO@
open ¤ #	#EmF
open ¤ zero	xI%=
openstaand	QEZ?
openstaand _ #	?3i:
openstaand _ vorige	>HdB
openstaand _ zero	bX17
openstaand _ ¤	m34T
openstaand bedrag	VUe"
openstaand saldo	P78g
openstaand saldo ¤	_7M>
openstaand van	>HdB
openstaand van vorige	>HdB
openstaand ¤	_QI1
openstaand ¤ #	?3i:
openstaand ¤ zero	bX17
openstaande	T,f1
openstaande _ :	Z<W.
openstaande factuur	?@f5
openstaande nota	<Ee<
openstaande rekeningen	W<]-
openstaande schuld	Z<W.
openstaande schuld :	Z<W.
operación	Z:L7
operador	kA5:
operazione	>-;t
opgehaald	=9Eg
opgeheven	37s/
opgezegd	9E]M
opgezegd _ #	BeU+
opgezegd per	C;P[
opgezegd per #	EGf8
ophalen	LBc2
ophalen _ de	aIM:
ophalen van	aIM:
ophalen van de	aIM:
opname	<AaN
opname :	5JhB
opname : #	5JhB
opname _ #	2CgK
opnieuw _ maak	ZGQ>
opnieuw aan	ZGQ>
opnieuw aan maak	ZGQ>
oppure	8CJf
oppure _ il	?OaM
oppure con	?O_L
optez	ADq/
optez _ le	@Cq.
optez pour	ADq/
optez pour le	@Cq.
option	=B=i
opvang	:9_V
opvang _ #	BG=h
opzegg	81Dj
opzeggen	e48W
opzeggen kan	UB@[
opzegtermijn	W<2Y
opzegvergoed	C=Fb
opérateur	l970
or	=BNj
or #	=MeB
or # th	=Oe@
or _ #	dJ=G
or _ a	VJ8_
or _ by	[M:Z
or _ card	FNh=
or _ in	@HSW
or _ may	IKb>
or _ of	LOa?
or _ office	LM8h
or _ on	?OaO
or _ order	=AQV
or _ payment	GOaA
or _ reception	EJd;
or _ society	ANcH
or _ th	=Oe@
or _ the	?I.s
or _ us	AMcB
or _ you	NNc?
or _ your	>EYQ
or a	HIAa
or after	fLD<
or after #	fLD<
or at	=FTU
or at reception	EJd;
or at the	FK6k
or before	AJBk
or before #	AKFg
or build	ANcH
or build society	ANcH
or by	GM;g
or call	AJfB
or card	DL?a
or cheque	=J^I
or credit	HNbA
or credit card	HNbA
or money	?BaN
or money order	?BaN
or online	@K]L
or pay	YJ9Z
or pay by	aO@O
or post	YK4a
or post office	LM8h
or through	FN?a
or transfer	=GBf
or your	@K?e
ora	8AeN
ora esigibile	BFa?
orchard	?DEd
orde	cM<M
orden	1@u;
orden _ domiciliación	=Hk=
orden de	=Hj@
orden de domiciliación	=Hk=
order	[<OK
order #	HA=^
order # #	PN?S
order _ #	k;;=
order _ by	7@fE
order _ cancell	LdA=
order _ disregard	aHO9
order _ set	FNe<
order _ still	ELg9
order _ that	@L_E
order cancell	FXa9
order for	<I]N
order is	[Fa1
order is still	ELg9
order number	BG=c
order on #	aKDB
order receiv	jG=5
order receiv #	jG=5
order so	@L_E
order so that	@L_E
order the	@HYO
order was	IcA?
order was cancell	LdA=
ordinaria	7>:p
ordinarie	9:T]
ordine	SZ?Q
ordine è	U]?F
ordnungsamt	DAEa
ordre	F?VO
ordre _ domiciliation	_HG<
ordre de	RD=X
ordre de domiciliation	_HG<
ordre permanent	4Fh<
ordur	=FEd
ore	*P?n
ore #	8=8r
ore di	2aW4
original	11vA
original _ #	=a5P
original _ of	F3i@
original _ offen	KEa>
original _ unpaid	KH]@
original noch	G@c=
original noch offen	KEa>
original wurde	=;h8
origineel	:7o5
origineel _ nog	HJd:
origineel staat	HJd:
origineel staat nog	HJd:
ornella	A>Bg
ort	J;_F
orthodontic	Z55[
ortodoncia	dZ>:
ortodoncia _ #	f>7C
ortodoncia cuota	f>7C
ortodoncia cuota #	f>7C
os	Lf;7
ostheim	==Af
other	E;W[
other _ #	9J^]
other _ insurer	dG@<
other driver's	dG@<
other driver's insurer	dG@<
other side	XMS@
other ¤	9K_]
other ¤ #	9K_]
otherwise	KB4f
otherwise we'll	SH@U
otra	@RMP
otra mitad	BGa;
otra vez	ZHX:
otro	Da?W
otro #	>G]P
ottobre	A1U^
ottobre #	9;6m
ottobre :	VHV3
ou	%6Pl
ou _ chèque	=LNW
ou _ espèc	BK;d
ou _ ligne	LOaA
ou _ prélèvement	CNi3
ou _ sepa	>JOW
ou chèque	5J]Q
ou de	GLb?
ou en	@J@c
ou en espèc	BK;d
ou en ligne	LOaA
ou le	@JVR
ou par	5HKa
ou par chèque	=LNW
ou tip	:HZP
ou tip sepa	>JOW
ou virement	=KFb
oublie	@dCB
oubliez	99hB
oud	?_=K
oud papier	@_=I
oude	+3mE
ouder	F<^N
ouderbijdrage	aAN>
ouderbijdrage voor	aDL4
oui	gD9I
oups	D^M?
our	,[]O
our _ :	?B?e
our _ detail	IGAa
our _ for	8ZSI
our _ forma	NDaA
our _ in	aI?B
our _ line	MNe:
our _ of	JVk+
our _ show	?CCc
our account	<SD^
our account of	IZU>
our automat line	MNe:
our bill	YaU-
our client	P?7b
our estimate	D;h;
our estimate of	D;h;
our invoice	CKaB
our letter	J]?L
our letter of	M^@F
our previou	K<dA
our pro	NDaA
our pro forma	NDaA
our record	@DEa
our record show	DF;c
our request	=GaI
our request for	=GaI
our solicitor	JLe:
our website	ADaG
out	_P/T
out #	V=9P
out _ #	G;>a
out _ the	a?5N
out _ your	wDD(
out charge	DZZ9
out of	v958
out of the	gE<A
out of your	yED%
out on	1a=X
out on #	4FIm
out on the	=KL_
out the	@?_I
out to	DEAa
outside	AI@g
outstand	a*NH
outstand :	eCD@
outstand : ¤	#FfK
outstand _ #	:M?h
outstand _ this	X=]4
outstand _ ¤	#FfK
outstand nil	i<5<
outstand on	aD9H
ouvert	B>8j
ouvré	]I<M
ove	;:5j
over #	?]<S
over _ factuur	FI<d
over _ maken	[?GS
over _ month	@F<g
over _ year	@LXR
over de	FK;e
over het	N?ZM
over te maken	[?GS
over to	UK=V
over voor	?JbA
overblijven	W8X=
overblijven _ :	RHX7
overblijven oktober	RHX7
overblijven oktober :	RHX7
overboek	L4y"
overboek _ machtig	DJaG
overboek geen	BIdD
overboek geen machtig	DJaG
overdue	'EWU
overdue :	=C6j
overgemaakt	b5a0
overige	;?g;
overleaf	@GKa
overmaken :	aM=Z
overmaken ?	@H]J
overmaken _ #	?KYO
overmaken _ de	CLAa
overmaken _ machtig	CKaD
overmaken binnen	@L_D
overmaken binnen #	@L_D
overmaken geen	CKaD
overmaken geen machtig	CKaD
overnight	bH?D
overpayment	F>G_
overschrijv	'7jF
overschrijven	a9O/
overschrijvingsformulier	ZCN7
overzicht	D2K_
owe #	7JaJ
owe # #	CK>g
owe :	1Nr1
owe : ¤	1Nr1
owe _ #	2DMi
owe _ for	a?T8
owe _ noth	ea@1
owe _ zero	oM18
owe _ ¤	&IhJ
owe noth	hH6D
owe us	][:@
owe us noth	ea@1
owe us ¤	8KDf
owe you	aAZ3
owe you for	aAZ3
owe ¤	[E>Z
owe ¤ #	6ESa
owe ¤ zero	oM18
owed	ES'n
owed :	DICa
owed _ #	bM=H
owes	eZ43
owing	LM8e
owing :	N8TO
owing : nil	S:^/
owing _ nil	S:^/
owing _ zero	k@:3
owing ¤	k?99
owing ¤ zero	k@:3
own	T<ZE
own card	aIBA
owner	@9Va
owner :	@DbG
owner _ pay	UMU>
owner to pay	UMU=
oxxo	eH9L
oyelaran	CBGc
ozb	A@YT
où	>?WW
p	C7@m
p #	AFHb
p a	;>RZ
pa	BKGa
pac	s6S"
pac _ el	MHaD
pac _ por	=DaC
pac _ se	bH@>
pac activo	cD@>
pac no	aAV8
pac rechazado	=DaC
pac rechazado por	=DaC
pacchetto	[>S@
pacchetto _ #	aCT<
pacchetto da	aCT<
pacchetto da #	aCT<
pace	8WUJ
pacht	CBAd
paciente	3D[V
paciente :	:85n
pack	298q
pack #	>CFa
package	Y<k(
padr	XK=R
padre	S:]B
pads	@>@f
pag	e50A
pag #	X<=K
pag # #	X<=K
pag :	c@7@
pag _ #	X<=K
paga	s5K-
paga :	lH<9
paga _ #	UIa9
paga _ a	iK6=
paga _ deposito	2NlN
paga _ empresa	oE/<
paga _ il	<Bj8
paga _ la	m,O(
paga _ licencia	VGQ@
paga _ luz	;Nj3
paga _ mano	?JcD
paga _ mese	8Jj?
paga _ mitad	ANaI
paga _ mutua	eM=?
paga _ taller	[GK>
paga a	K9D^
paga al	LC[;
paga al taller	[GK>
paga alla	?Af=
paga con	9@n0
paga directamente	aLBE
paga direttamente	aNCF
paga el	C>f8
paga en	+CmD
paga en mano	?JcD
paga entro	JJq/
paga esta	cI?B
paga il	cDL0
paga il deposito	2NlN
paga in	e<E)
paga la	g9N1
paga la luz	;Nj3
paga la mitad	ANaI
paga la mutua	eM=?
paga nada	iF4F
paga non	8JPZ
paga ogni	8Gi8
paga più	8=m8
paga por	_K<S
paga su	iK9<
paga tu	dDC:
paga tu licencia	VGQ@
paga ¤	cM6O
paga ¤ #	cM6O
pagabile	)Yi6
pagabile _ al	>E>g
pagabile entro	?8aE
pagabile fino	>E>g
pagabile fino al	>E>g
pagada	U4^@
pagada #	4FbY
pagada # de	?IaS
pagada # ¤	BKaB
pagada _ #	LF7Z
pagada _ de	?IaS
pagada _ su	aIDB
pagada _ ¤	BKaB
pagada el	aF7L
pagada el #	aF7L
pagadera	-<s0
pagadera _ #	-<s0
pagadera el	-<s0
pagadera el #	-<s0
pagado	l7;F
pagado #	?I]Y
pagado # ¤	OK_3
pagado _ #	:L[b
pagado _ bizum	eLH:
pagado _ de	+Du0
pagado _ este	NIh*
pagado _ la	gB:B
pagado _ tarjeta	gL:C
pagado _ ¤	OK_3
pagado con	kK;<
pagado con tarjeta	gL:C
pagado el	7DdL
pagado en	jJ:6
pagado la	bI?G
pagado no	dI@I
pagado por	v?0(
pagado por la	eC=C
pagamenti	B:j>
pagamenti _ in	fF?9
pagamenti _ sono	5IhC
pagamenti _ zero	,<t=
pagamenti non	5IhC
pagamenti non sono	5IhC
pagamenti sono	fF?9
pagamenti sono in	fF?9
pagamenti ¤	,<t=
pagamenti ¤ zero	,<t=
pagamento	^:SB
pagamento : addebito	rL49
pagamento : bollettino	7Ij5
pagamento : bonifico	'EdL
pagamento : domiciliazione	aOAC
pagamento : mp	UKR>
pagamento : rid	mK54
pagamento : sdd	lI59
pagamento _ #	:U7m
pagamento _ :	iG@0
pagamento _ addebito	sM3:
pagamento _ bollettino	7Ij5
pagamento _ bonifico	'EdL
pagamento _ carta	[JM;
pagamento _ con	aM?B
pagamento _ domiciliazione	aOAC
pagamento _ in	aJ@A
pagamento _ la	aN:U
pagamento _ mp	UKR>
pagamento _ polizza	E@n/
pagamento _ questa	d>F2
pagamento _ ricevuto	eN:C
pagamento _ rid	oI13
pagamento _ sdd	mI48
pagamento a	Y@@W
pagamento a #	?K1p
pagamento avvenuto	1ClD
pagamento con	ZHQ7
pagamento con carta	[JM;
pagamento contestuale	aJBA
pagamento contestuale in	aJBA
pagamento del	5Zi.
pagamento del #	8]a4
pagamento della	7Gl6
pagamento di	f;S-
pagamento di questa	d>F2
pagamento entro	:K>g
pagamento già	nE9/
pagamento in	CBdA
pagamento la	@<dG
pagamento la polizza	E@n/
pagamento non	:>eG
pagamento paypal	X>V?
pagamento ricevuto	9<n(
pagamento richiesto	eI0B
pagamento ¤	eK8K
pagamento è	1UKc
pagan	M7^L
pagando	/@Va
pagando entro	MI.q
pagano	;HSU
pagar #	48fM
pagar # ¤	48fL
pagar : #	7DOY
pagar _ #	+8gM
pagar _ caja	FHb8
pagar _ cualquier	MM@_
pagar _ del	;AI^
pagar _ factura	:=j8
pagar _ tarjeta	>HUP
pagar _ ventanilla	fB<E
pagar _ zero	fH<=
pagar _ ¤	a7Y>
pagar _ último	EFaA
pagar ante	:DM[
pagar ante del	<EUT
pagar con	=HPX
pagar con tarjeta	>HUP
pagar el	EFaA
pagar el último	EFaA
pagar en caja	FHb8
pagar en cualquier	MM@_
pagar en ventanilla	fB<E
pagar este	<Hj7
pagar hasta	CNDb
pagar la	8Mn6
pagar por el	]II;
pagar zero	pD<'
pagar zero ¤	pD<'
pagar ¤	V8Z4
pagar ¤ #	4:p9
pagar ¤ zero	fH<=
pagare #	6BQZ
pagare # ¤	6BVU
pagare :	;@x&
pagare : #	;Jv'
pagare _ #	"@yD
pagare _ banca	NN=b
pagare _ bonifico	AHaA
pagare _ contanti	JMg7
pagare _ il	?G[N
pagare _ la	HLf:
pagare _ posta	LM@a
pagare _ segreteria	BGCa
pagare _ zero	~D"B
pagare _ ¤	d6DJ
pagare con	,DiJ
pagare con bonifico	AHaA
pagare con il	@Kj5
pagare entro	AE9l
pagare in	2BVZ
pagare in banca	NN=b
pagare in contanti	JMg7
pagare in segreteria	BGCa
pagare le	DJe=
pagare zero	oB6-
pagare zero ¤	oB6-
pagare ¤	eABI
pagare ¤ #	#CqN
pagare ¤ zero	~D"B
pagarla	.Tk(
pagarlo	7[VI
pagará	cD@>
pagaré	-Ar0
pagaré _ #	9Lg<
pagata	a@KJ
pagata #	UMQ=
pagata # #	UMQ=
pagata :	k>6C
pagata _ #	@>S^
pagata _ comune	P9[A
pagata _ di	0Cp3
pagata _ il	_>FI
pagata con	aIM=
pagata entro	@JUS
pagata entro il	@JUS
pagata il	@=Oa
pagata il #	;>Tc
pagate #	MJY:
pagate # su	MJY:
pagate _ su	MJY:
pagati	.KXX
pagato	f5U1
pagato _ carta	mA/I
pagato _ cassa	UKa6
pagato _ fattura	OGX4
pagato _ parte	?MUV
pagato _ sportello	bEG2
pagato _ tenga	GKb>
pagato a	?LQ[
pagato alla	^HS6
pagato alla cassa	UKa6
pagato allo	bEG2
pagato allo sportello	bEG2
pagato con	oA/D
pagato con carta	mA/I
pagato da	[L^-
pagato dal	dJ??
pagato entro	BJaD
pagato in	=KaI
pagato la	>ITY
pagato non	GKb>
pagato non tenga	GKb>
pagato questa	OGX4
pagato questa fattura	OGX4
page	7:;p
page #	;?Am
page # #	CEJb
page _ #	CEJb
paghi	+NgH
paghi _ bolletta	@]L?
paghi _ carta	@Hd@
paghi _ il	?BOX
paghi con	8ER[
paghi con carta	@Hd@
paghi entro	A=h9
paghi questa	=]Q4
paghi questa bolletta	@]L?
paghiamo noi	SHY9
pagina	:HEc
pago	L>XO
pago !	aMJ8
pago #	SG6b
pago :	ZCY=
pago : adeudo	fN9E
pago : del	FNBa
pago : domiciliación	gN;@
pago : giro	eN=@
pago : recibo	nM48
pago : tarjeta	aO;T
pago : transferencia	"AaT
pago : ventanilla	>Je;
pago ?	KM_>
pago _ #	QE=_
pago _ :	/Gw,
pago _ adeudo	fN9E
pago _ con	fL7L
pago _ contado	RKa5
pago _ cuenta	DMaD
pago _ de	~0"=
pago _ del	<CO]
pago _ domiciliación	gN;@
pago _ domiciliado	LA]@
pago _ el	aA@P
pago _ esta	_?J:
pago _ giro	eN=@
pago _ la	@JOY
pago _ los	OFf5
pago _ no	Z=LO
pago _ recibo	iHB5
pago _ su	5Mp5
pago _ tarjeta	YH4a
pago _ tiene	CIaA
pago _ transferencia	"@bU
pago _ un	OOg7
pago _ ventanilla	1Io7
pago _ ya	?Gi5
pago _ zero	8Gj>
pago _ ¤	fH3U
pago a cuenta	DMaD
pago automático	]8R"
pago automático con	iL8B
pago con tarjeta	UG9a
pago de	H5XT
pago de #	aO:[
pago de esta	_?J:
pago de la	<Li@
pago de los	OG[@
pago de su	7No8
pago del	4Gl=
pago domiciliado	hE7D
pago en	K?UJ
pago en el	?EG^
pago fraccionado	7KaU
pago gracia	TGX6
pago gracia :	8Ii8
pago hecho	8Hp5
pago hecho despué	INe9
pago mínimo	>>M]
pago no tiene	CIaA
pago por	a8YE
pago por transferencia	;JbM
pago que	:J^O
pago recibido	1Gs6
pago recibido :	=Ng;
pago recibido zero	8Gj>
pago se	bMCD
pago tardío	:FS[
pago tendrá	OOg7
pago tendrá un	OOg7
pago total	^@Q6
pago total de	hF:>
pago y	P=e:
pago zero	qJ0:
pago zero ¤	qJ0:
pagopa	H4P[
pagopa allegato	@CVT
pague	9UXO
pague _ cualquier	FJ>b
pague _ este	?8jE
pague _ factura	>aR;
pague _ presente	;Fm7
pague _ tarjeta	:HcG
pague _ tienda	;JaS
pague ante	B=aN
pague con	4>jE
pague con tarjeta	:HcG
pague en	HCGa
pague en cualquier	FJ>b
pague en tienda	;JaS
pague esta	<aO8
pague esta factura	>aQ:
pague este	cE:H
pague la	=LeD
pague usted	D>j@
pagá	8?i<
pagó	e/IB
pagó _ #	P;^9
pagó el	P;^9
pagó el #	P;^9
paid	><Ya
paid #	>@_U
paid # #	RDb7
paid # :	1LfD
paid # nd	^NT9
paid :	AK7f
paid _ #	@?Q]
paid _ :	'Ja^
paid _ a	HNh7
paid _ bill	Y4T7
paid _ by	UJ?Y
paid _ card	IE5a
paid _ credit	dK><
paid _ direct	]L:V
paid _ escrow	aMT;
paid _ far	=GbF
paid _ full	h;CE
paid _ ignore	EJf;
paid _ in	?ART
paid _ nd	^NT9
paid _ noth	]LH@
paid _ share	*IZY
paid _ stand	gJ<:
paid _ thank	pL>0
paid _ to	DOc?
paid _ you	cGFG
paid _ zero	#6pJ
paid _ ¤	@LUT
paid and	bC<D
paid and the	bC<D
paid at	HB2g
paid balance	=M[M
paid by	iA8I
paid by #	<DLa
paid by :	AOEb
paid by direct	_M>L
paid by stand	gJ<:
paid by your	WE2W
paid first	JMa>
paid for	J?JZ
paid for in	?ART
paid from	YIT8
paid from your	<NfD
paid in	_=BR
paid in full	h;CE
paid its	5JWT
paid its share	8KNY
paid on	=:Pa
paid on #	a;CR
paid online	TM?Z
paid please ignore	EJf;
paid september	?NGb
paid september #	?NGb
paid so	=GbF
paid so far	=GbF
paid straight	KNa;
paid thank	PL@a
paid thank you	PL@a
paid their	4KaT
paid this	]1R@
paid this bill	Y4T7
paid through	?NVa
paid to	:IcM
paid to your	=K]R
paid up	u<10
paid us	<Lm4
paid when	aJV9
paid when you	aJX7
paid with	oKR+
paid with thank	pL>0
paid within	JIh9
paid within #	JKd=
paid yet	DNaA
paid you	?J<e
paid ¤	*9Wa
paid ¤ #	NG@a
paid ¤ zero	#6pJ
paie	q6H%
paie _ carrossier	_FF=
paie _ mars	fH>;
paie _ taxe	FMc?
paie ce	VCX<
paie de	fF>9
paie de mars	fH>;
paie directement	iF9<
paie le	_FF=
paie le carrossier	_FF=
paie vos	FMc?
paie vos taxe	FMc?
paiement :	eD/X
paiement : #	FL@_
paiement : chèque	=J^J
paiement : prélèvement	rM22
paiement _ #	=XYH
paiement _ :	UBT7
paiement _ aprè	EIa?
paiement _ carte	R<QL
paiement _ chèque	=J^J
paiement _ dans	eM6C
paiement _ de	eB3[
paiement _ la	>>l1
paiement _ le	9FKa
paiement _ ligne	^L=P
paiement _ proximité	BJg8
paiement _ prélèvement	dLI2
paiement _ zero	6Em=
paiement _ à	a>N;
paiement a	Z??a
paiement accepté	wJ%;
paiement anticipé	D?ZN
paiement attendu	fD9E
paiement de	49jA
paiement de la	>>l1
paiement de proximité	BJg8
paiement en #	OBa9
paiement en ligne	aM>M
paiement n'est	U^:@
paiement ne	GJc>
paiement par	S;JR
paiement par carte	R<QL
paiement paypal	[Ea3
paiement préautorisé	EJaE
paiement reçu	;=]T
paiement reçu :	XFO<
paiement reçu le	9IS[
paiement reçu zero	6Em=
paiement à	?K^H
paient	AHh6
palermo	<DHf
palestra	O?B]
panadería	AB@c
panier	dD??
paolo	]=9a
papa	Z9c+
papa _ léo	aIN5
papa de	aIN5
papa de léo	aIN5
papa's	aDV>
papel	;l.?
paper	9@R[
paperles bill	IMa@
papier	?RDZ
papier _ ¤	ZKa9
papieren	BEaC
par	^SS/
par #	ZHM=
par _ #	V@f.
par _ assurance	GD:a
par _ assureur	bM>I
par _ au	aL8S
par _ bancaire	_EU:
par _ banque	"Caa
par _ caf	S?WC
par _ client	HGaA
par _ contrat	a>X5
par _ cse	mM;8
par _ de	Aa@D
par _ du	Fl,@
par _ employeur	XDM>
par _ facture	Bl=4
par _ famille	>Ik8
par _ le	tE91
par _ locataire	FLd>
par _ maison	D_D>
par _ maladie	SF^0
par _ n	Ye:4
par _ ou	6G=j
par _ patient	?Bf=
par _ possible	<Ik.
par _ société	XHO7
par _ soin	4EYV
par _ sur	f@2S
par _ total	<]T@
par _ vous	H^M;
par _ à	PX9a
par avoir	;bBF
par bancontact	fBA9
par carte #	EEe5
par carte au	aL8S
par carte bancaire	_EU:
par cb	hF=@
par celui	Fe;?
par celui du	Fe;?
par chèque	=AOa
par chèque à	EL-r
par compensation	f;9=
par domiciliation	hH:A
par décision	@d=>
par erreur	:u23
par jour	?MEa
par l'assurance	SF^0
par l'assurance maladie	SF^0
par l'assureur	AG?c
par l'assuré	8Dl=
par l'avoir	=g?<
par l'employeur	e=H9
par l'état	a>EC
par la	;aIO
par la caf	S?WC
par la facture	Bl=4
par la famille	>Ik8
par la maison	D_D>
par la mutuelle	5HmZ
par la société	XHO7
par le	ZLZ(
par le client	HGaA
par le locataire	FLd>
par le patient	?Bf=
par lsv	bJAA
par mandat	GaDC
par mois	WDa?
par nos	=;dD
par prélèvement	hHW"
par prélèvement le	bM?F
par virement	G@Ea
par vos	)FfR
par vos soin	5F[S
par votre	Y?JK
par votre assurance	GD:a
par votre assureur	bM>I
par votre banque	%DmR
par votre employeur	oD.?
par votre mutuelle	bK5U
par vous	5@m4
para	1a]D
para _ #	?A:i
para _ al	@J[M
para _ archivo	B^N;
para _ banco	>0n9
para _ cliente	@[QC
para _ con	AAcF
para _ contribuyente	E@a@
para _ de	G4r1
para _ el	<@gA
para _ en	^C?V
para _ la	?D@d
para _ no	B^@S
para _ pago	XSL/
para _ piso	VBT7
para _ reembolso	HGg<
para _ se	:HeG
para archivo	Dk/@
para archivo no	EaBC
para cualquier	8=aQ
para domiciliar	DHbE
para efectuar	EHi3
para el	SLY=
para el #	?B<g
para el banco	>0n9
para el cliente	@[QC
para el contribuyente	E@a@
para el pago	[TE/
para el reembolso	HGg<
para la	8Z[6
para los	8h.J
para pagar	XT=X
para que	+XWQ
para socio	=Ef=
para su	BY^-
para su archivo	DYR;
para su piso	VBT7
para ti	VGQ@
paramaribo	@CGa
parcel	9>@k
parcel #	AHKe
parcel # #	AHKe
parcel _ #	9CGn
parcela	<HAg
parcella	<Li4
parcelle	B@I^
parcial	,)x/
parcial aplicada	J>aG
parcialmente	KGa>
parent	Y-LX
parent _ le	@Gc=
parent account	fAA8
parent's	]BT<
parentpay	UF^:
parentpay balance	VF^9
pari	a<HD
parish	N<Ac
parish of	FDDb
park	C-Am
park #	@JHa
park # #	AOLa
park _ #	AODe
park _ a	@GCa
park charge	CC?a
park permit	aJG>
parkeerbelast	7Y9N
parken	3=^X
parkeren	J=aL
parque	DDBb
part	:4a]
part #	B=1s
part _ déduite	@Le;
part _ la	<GYT
part _ premium	KJ[?
part _ the	DH?c
part _ this	/HcQ
part _ votre	RLb4
part _ your	@=h@
part _ zero	b=N0
part _ ¤	<Ki8
part b premium	KJ[?
part de	AGe;
part de la	AIbA
part directement	UNU>
part for	A=h<
part for your	A=h<
part la	YJ=Y
part mutuelle	Y<a6
part mutuelle #	hBG.
part mutuelle zero	4Bk>
part of	.HeQ
part of this	/HcQ
part paid	<Ok4
part patient #	AKc>
part à	8KaG
part à la	>MPX
parte	V;r)
parte _ #	aK@L
parte _ conservare	<=h<
parte _ la	2Cp;
parte _ solo	dL<E
parte _ su	E9d?
parte da	d4Y1
parte da conservare	<=h<
parte da solo	dL<E
parte de	0Cv4
parte de la	2Cp;
parte del	CHdA
parte il	^LN<
parte para	E9d?
parte para su	E9d?
partenza	:dHA
parti	HK@_
partial	;Cc@
participación	^?FG
participación #	HFGa
participación # %	HFGa
participación _ %	HFGa
participación _ beneficio	aFI<
participación en	aFI<
participación en beneficio	aFI<
participation	e46R
particulière	=9N[
partie	@Qm*
partie _ conserver	>4m6
partie adverse	Y<PJ
partie des	AKd?
partie à	9Vf/
partie à conserver	>4m6
partiel	3@mI
partiel _ #	?Jq/
partiel _ à	>MdA
partiel de	CAEa
partiel reste	8Jr/
partiel reste à	>MdA
partielle	=<j9
partir _ #	Za'L
partir _ día	hN9F
partir _ próximo	2Ji@
partir de	@DPe
partir del #	MG;a
partir del día	hN9F
partir del próximo	2Ji@
partir du	[^.C
partir du #	]^/@
partner	:L>d
party	P8MW
party _ #	?BBe
party _ :	XBX1
party payer	XBX1
party payer :	XBX1
parviendra	B[=[
parviendra sous	Ca>X
parzelle	:AAh
parzelle #	:BBg
parziale	*1~8
parziale _ ¤	A>cE
parziale residuo	F?aC
pas	@JZQ
pas _ :	J@TT
pas _ au	FAg:
pas _ chèque	gDF1
pas _ ci	Fg=:
pas _ compte	<ZVA
pas _ de	RZV0
pas _ demande	Jd<F
pas _ domiciliation	[C[7
pas _ en	F^a:
pas _ facture	Dp?*
pas _ het	HMf:
pas _ jour	?Df;
pas _ le	V;;c
pas _ les	?fI1
pas _ lieu	8eBC
pas _ merci	EGj;
pas _ ne	GJ?^
pas _ paiement	ICi0
pas _ par	9Bi9
pas _ payer	MJa?
pas _ pour	8[/f
pas _ prélever	IHc?
pas _ prélèvement	FCa:
pas _ tenir	Fe;P
pas _ tier	4=k:
pas _ votre	A@[L
pas _ vous	M?bD
pas _ être	GLb<
pas ce	7B]Q
pas celle	Fg=:
pas celle ci	Fg=:
pas compri	LLe8
pas compri dans	LLe8
pas compte	>aHF
pas compte de	@eG8
pas d'escompte	F@Ia
pas d'escompte pour	ID5g
pas de	V-UN
pas de chèque	nE3;
pas de payer	MJa?
pas de prélèvement	>Dd:
pas de régler	LIaF
pas de tier	;GdA
pas demande	Mf9H
pas demande de	Mf9H
pas du paiement	LG_?
pas en	<ZKP
pas en tenir	Fe;P
pas encore	BDcE
pas encore de	ILaA
pas envoyer	fF:C
pas envoyer de	fF:C
pas eu	8eBC
pas eu lieu	8eBC
pas facture	Is20
pas l'amende	HAl2
pas le	;=k5
pas lieu	J_@E
pas lieu les	J_@E
pas mensualisé	HI_@
pas passée	IJg:
pas payer	]NN"
pas prélevé	BHaC
pas pu	D@n3
pas pu prélever	IHc?
pas pu être	GLb<
pas quittance	>:]T
pas régler	Ch9D
pas réglé	A>ZP
pas sur	?C_K
pas tenir	<ZVA
pas tenir compte	<ZVA
pas un	a@BY
pas une	Bd7G
pas une facture	Dp?*
pas utiliser	^]82
pas utiliser le	cD>=
pas utiliser pour	9fD:
pas vanaf	IMa?
pas à	DaU>
pas à jour	?Df;
pas été	3AYT
pasa	X:TN
pasa _ el	^GX/
pasa a	9FfI
pasa por	^GX/
pasa por el	^GX/
pasado	<6Qa
pasado #	J<ZM
pasado # días	K<_F
pasado _ días	H:i9
pasado el	BC,n
pasamo	bEBH
pasamo _ el	bJC@
pasamo por	bJC@
pasamo por el	bJC@
pasar	L=Ea
pasar _ recibo	;CH_
pasar el	O@E]
pasar el recibo	;CH_
pasaremo	~6+7
pasaremo _ recibo	lD>7
pasaremo _ su	l@;6
pasaremo el	mD<7
pasaremo el recibo	lD>7
pasaremo la	eDF?
pasará _ cobro	fK=<
pasará _ el	XBY:
pasará al	WJ;R
pasará al cobro	fK=<
pasará por	XBY:
pasará por el	XBY:
pase	L@c>
pase por	MAc8
pasivo	DCDa
paso	A=WW
paso _ el	PKa?
paso por el	PKa?
pass	^8GL
pass _ the	YD@O
pass to the	:HDb
pass'sport	]>P>
pass'sport _ solde	Z?T@
pass'sport déduit	Z?T@
pass'sport déduit solde	Z?T@
passa	a2*c
passage	S8_D
passage en	aCS;
passare	^K:]
passata	_8[,
passato	[C;Z
passe	f@GD
passe votre	dEA;
passen	>CbB
passen _ ihn	KLg8
passen sie ihn	KLg8
passer	MO@a
passera	]J=Q
passera _ #	]J=Q
passez	>AaJ
passez _ prélèvement	ELa>
passez au prélèvement	ELa>
passez à	@CZL
passi	>DT[
passé	a=1_
passé _ date	VH=a
passé ce	FG>c
passé la	JM>b
passée	/oK-
passée _ #	>c?>
passée le	>c?>
passée le #	>c?>
past	"4aP
past _ after	HLCa
past _ ¤	":~,
past due	"3aP
past due after	HLCa
past due ¤	":~,
pasti	R:OT
pasti _ dal	cEB=
pasti scalati	cEB=
pasti scalati dal	cEB=
pasto	?FM^
pasó	PJc<
pat	O@aI
patente	DFGa
patient	H>ZS
patient #	7Jm6
patient # ¤	7Jm6
patient :	*=Go
patient : #	3GmB
patient _ #	2DjG
patient _ :	.Fu/
patient _ pay	]JT<
patient _ ¤	_<U5
patient account	@DCc
patient balance	7>U_
patient responsibility	Y8U@
patient responsibility :	5Fm6
patient responsibility ¤	a>H;
patient statement	CEBb
patient to	]JT<
patient to pay	]JT<
patient zero	MM]<
patiente	TC?^
patientennummer	>EYO
patientin	CCFc
patiënt	>MTT
patiënt :	3>W]
patiënt : ¤	AKb?
patiënt _ #	"Gx:
patiënt _ ¤	AKb?
patiënt ¤	WFT9
patiënt ¤ #	"Gx:
patrocinio _ spese	VDY<
patrocinio a	VDY<
patrocinio a spese	VDY<
patron	>?Bf
patrón	^GK8
pauschal	BCGb
paws	@ACd
pay	KEGa
pay #	*E"~
pay :	L=UN
pay : #	JO?a
pay : ¤	'AiD
pay _ :	YE>U
pay _ ?	LN8h
pay _ amount	?BcH
pay _ and	<Hi:
pay _ banker's	aHO9
pay _ bill	7DaK
pay _ bpay	ZK@Q
pay _ by	8GVU
pay _ cash	9@_Z
pay _ cheque	OPa@
pay _ direct	KGm,
pay _ february	?MJc
pay _ full	=E]M
pay _ monthly	eNE4
pay _ off	9GdI
pay _ on	lI48
pay _ one	?TaD
pay _ penalty	EaP?
pay _ quarter	R7]9
pay _ this	8d>N
pay _ way	CMd>
pay _ you	:EL]
pay _ your	FL<e
pay _ zero	~="#
pay _ ¤	=AZP
pay after	LO?a
pay another	CMd>
pay another way	CMd>
pay at	;G[N
pay at the	;JSW
pay before	FK9i
pay before #	JNDa
pay by	PEb@
pay by #	VEZ@
pay by :	;L9l
pay by banker's	aHO9
pay by bpay	ZK@Q
pay by card	@EZJ
pay by direct	NGf4
pay by the	LNb>
pay direct	[5V:
pay each	WG:a
pay for	YFT@
pay for the	aFX7
pay in	1=<p
pay in full	@FYP
pay it	Pd9T
pay it by	EGaF
pay method	^FK<
pay method :	^FK<
pay monthly	:LT[
pay off	I?]A
pay off the	cM;L
pay on	UZ7O
pay on this	@^AP
pay online	6FAj
pay or	IMCa
pay the	6DeM
pay the amount	EHf:
pay the first	LO>d
pay the penalty	NMd=
pay the ¤	IN:i
pay this	KWY=
pay this one	?T]B
pay this quarter	R7]9
pay today	@Dg:
pay us	SI]=
pay us and	IMaA
pay us first	CLc=
pay with your	IM@a
pay within	JI8i
pay within #	KI:g
pay your bill	CLaB
pay ¤	kA:J
pay ¤ #	7C[[
pay ¤ zero	~="#
payable	5?[Z
payable :	[=:a
payable : ¤	FLBa
payable _ #	-CTa
payable _ advance	EIAc
payable _ full	?<i<
payable _ policyholder	GMc=
payable _ the	BFj:
payable _ ¤	FLBa
payable at	JK=b
payable au	FL>b
payable by	SBb9
payable by policyholder	GMc=
payable by the	HIg9
payable in	9;[S
payable in advance	EIAc
payable in full	?<i<
payable jusqu'au	<LaA
payable on	6KWa
payable on #	>MKd
payable to	9DPX
payable with	ENe=
payable ¤	TL:_
payable ¤ #	AL>d
payant	^;Z)
payant :	jI5C
payant : ihre	bN>E
payant _ ihre	bN>E
payant intégral	sH,B
payant intégral :	aN=M
payant partiel	;NeB
payant refusé	BMaA
paybill	>F<d
payer	J;SY
payer #	/Cq>
payer # ¤	/Eq?
payer :	^=T1
payer : #	"EuG
payer : néant	lH3=
payer : zero	tI,@
payer _ #	"CwE
payer _ en	=NeB
payer _ la	LI_8
payer _ le	?HDc
payer _ ligne	JKc>
payer _ mois	<LeA
payer _ même	9Cl4
payer _ néant	lH3=
payer _ virement	@Me=
payer _ vos	HMAa
payer _ zero	tI,@
payer _ ¤	cDM9
payer au	9Ch?
payer ce	eI<;
payer du	<LeA
payer du mois	<LeA
payer en ligne	JKc>
payer par	>EaM
payer par la	UMP@
payer par virement	@Me=
payer par vos	HMAa
payer pour	CI@a
payer pour le	CI@a
payer sous	HNe;
payer sur	XG?Z
payer zero	sF.7
payer zero ¤	sF.7
payer à	AJdA
payer à la	BKcA
payeur	oC?0
payez	;RRY
payez _ celle	@aR.
payez par	WHS0
payez pas	=aBQ
payez pas celle	Fg=:
paying	N7SR
paying _ direct	TJ4^
paying _ repairer	^GL<
paying by direct	TJ4^
paying the	XEW?
paying the repairer	^GL<
payment #	/E@o
payment # #	:J@i
payment :	iEF<
payment : #	VJ9R
payment _ account	4HPc
payment _ been	/Bm<
payment _ clear	dDE3
payment _ collect	aLCA
payment _ credit	EEDa
payment _ date	BI9h
payment _ full	bGF>
payment _ is	M>:a
payment _ made	IEg;
payment _ need	EaEF
payment _ one	DLaD
payment _ receiv	?Mn1
payment _ requir	j9?C
payment _ thank	AM9h
payment _ the	FHfA
payment _ this	iE8H
payment _ to	:NaF
payment _ up	]G[1
payment _ with	IGk1
payment _ you	-ISX
payment _ zero	25s+
payment and	N<MX
payment and credit	EEDa
payment are	[@Y8
payment are up	bHL9
payment attract	NN=c
payment by	9F=k
payment can	8KVT
payment can be	8KWS
payment card	:L;g
payment charge	;-[X
payment credit	@Id?
payment credit ¤	@Id?
payment detail	AHCa
payment due	*e-n
payment due #	7GVW
payment due :	;M3t
payment due date	CJ<f
payment fee	AMl3
payment for	H?Eb
payment for #	@KEa
payment for the	8IbF
payment has	R=_.
payment has been	/Bm<
payment has clear	dDE3
payment in	bGF>
payment in full	bGF>
payment is	fPC@
payment is need	EaEF
payment is requir	j9?C
payment made	DId=
payment made after	DId=
payment method :	XH^(
payment must	JNCa
payment not	DMk4
payment of	iB6K
payment of #	jJ:8
payment of ¤	XE?U
payment on account	5IU^
payment option	@GE_
payment plan	3Ai?
payment plan for	HM@^
payment receiv for	eND9
payment receiv thank	AM9h
payment remittance	EEaA
payment requir	@aO@
payment thank	-IRY
payment thank you	-IRY
payment through	aOAF
payment was	GJBa
payment we	aIDB
payment will	aML;
payment will be	aML;
payment ¤	::o?
payment ¤ zero	25s+
paynow	>I:h
paypal	|7J"
paypal :	0?Oa
paypal _ #	dLK;
paypal _ il	X>V?
paypal abgebucht	fL7E
paypal bezahlt	gL?9
paypal has	UI_9
paypoint	?HKZ
payroll	b6:L
payroll deduction	o@E'
pays	f:D<
pays _ #	7MeA
pays _ home	mF>0
pays _ taxe	CJaD
pays _ water	8Nj?
pays for	VH^9
pays the	]DM:
pays this	eCC>
pays us	aE8N
pays your	CJf<
pays your taxe	CJaD
pays ¤	9M_H
pays ¤ #	9M_H
payslip	>Ek1
payé	g8@G
payé #	=MXM
payé # ¤	CNf:
payé ?	@@TY
payé _ #	gJ>;
payé _ cb	aLFC
payé _ ce	5BaI
payé _ l'employeur	YIU>
payé _ la	mA57
payé _ ¤	CNf:
payé le	iJ>7
payé par	N@;X
payé par cb	aLFC
payé par l'employeur	YIU>
payé à	SAa,
payé à la	fH:B
payée	j.E=
payée _ #	H8^F
payée le	H8^F
payée le #	H8^F
payée par	d@=D
paziente	M3I_
pd	r?6.
pd _ #	gB@9
pdr	?BGe
pdr #	?BGe
peaj	bC:[
peaj de	VEBb
pecan	EDDa
pedaggi	k?<9
pedaggio	EDl4
pedido #	KCa;
pedido # ¤	KCa;
pedido _ ante	Kh9C
pedido _ ¤	KCa;
pedido cancelado	Kc>H
pedimo	Ja<K
pedir	?aD?
peeter	C==g
peildatum	>EIb
pellet	?DEd
penale	5R]9
penale _ annullamento	F9j7
penale _ cancellazione	HBb?
penale di	E7o5
penale di annullamento	J;i<
penale di cancellazione	HBb?
penale per	BQX3
penalización	J=hB
penalización _ cancelar	MDi:
penalización por	K=p7
penalización por cancelar	MDi:
penalty	9MTS
penalty _ #	C@;g
penalty _ added	GMCa
penalty _ has	KQV@
penalty _ is	>YNN
penalty and	MM?a
penalty charge has	KQV@
penalty charge is	>YNN
penalty fare	8ZNI
penalty fare notice	;]PD
penalty is	DGBb
penalty is added	GMCa
penalty notice	:9i8
penalty ¤	C?=f
penalty ¤ #	C?=f
pendant	33P_
pendant _ ans	7=[P
pendant _ mois	HBaD
pendant cinq	;?PX
pendant cinq ans	;?PX
pendient	dX=7
pendiente	N<^E
pendiente #	"=_V
pendiente # ¤	-EaN
pendiente :	a.S6
pendiente : #	"5lD
pendiente _ #	".iJ
pendiente _ cobro	;/u)
pendiente _ pago	M;c7
pendiente _ ¤	s67?
pendiente de	9Xe.
pendiente de cobro	;/u)
pendiente de pago	M;c7
pendiente el	B=f>
pendiente zero	}8&-
pendiente zero ¤	}8&-
penney	JJKa
penningmeester	E7Fe
pensa	hF<;
pensa _ banca	dJ?A
pensa la	hF<;
pensa la banca	dJ?A
pensez	3Bw2
pensez _ prélèvement	>Kd@
pensez au	>Kd@
pensez au prélèvement	>Kd@
pensez plus	DEl5
pensez à	:FaK
pensi _ alle	MKaA
pensi più	MKaA
pensi più alle	MKaA
pensiamo	aH9X
pensioen	a>O;
pension	r<@6
pension :	gA=8
pension : #	cAA:
pension _ #	i?=6
pension _ de	<FbI
pension credit	L]R:
pensione	o7D1
pensione _ undici	aHC?
pensione in	aHC?
pensione in undici	aHC?
pensione inps	]G@G
pensione non	5Fp:
pensioner	AC>e
pensionista	FEaE
pensión	i:5J
pensión de	aGF@
people	49]O
per #	S6HX
per # #	ACl3
per _ #	VU-W
per _ allo	<JRW
per _ am	fED<
per _ anni	B?Da
per _ anticipato	LEk6
per _ cliente	A:h;
per _ con	<JaN
per _ d	b<ED
per _ dal	Fc67
per _ del	@i89
per _ dello	_EH9
per _ di	5Rb@
per _ e	;jE6
per _ ein	cC>?
per _ eingezogen	dFAH
per _ erhalten	gI=8
per _ gita	]B@N
per _ ha	5Ij?
per _ il	bF:@
per _ in	DDd>
per _ la	?dB@
per _ lastschrift	cIBF
per _ mail	>bK<
per _ materia	GE?_
per _ mesi	9@YQ
per _ non	GbB?
per _ op	cJDC
per _ proprio	E>aC
per _ r	h=49
per _ scelto	BI=a
per _ sua	?@@d
per _ verstuurd	<aEI
per _ voldaan	s@03
per _ zahlen	JMa>
per abui	Gd<A
per addebito	@J^I
per archivio	Gi6>
per averci	BI=a
per averci scelto	BI=a
per bank	h?M1
per chi	3E]Q
per chi ha	5Ij?
per child	DDFa
per conoscenza	nB1=
per conto	^H=P
per e	>bK<
per e mail	>bK<
per errore	>r85
per errore la	HaCD
per errore si	N]J>
per gli	Hg;8
per i	6ak5
per il	4WOV
per il #	;[%o
per il cliente	A:h;
per il pagamento	Dm2M
per il proprio	E>aC
per incasso	N@e4
per insoluto	AAg8
per intero	abE"
per iscritto	HD=a
per isee	:a;U
per l'addebito	;Bj4
per la	+Z_H
per la gita	]B@N
per la materia	GE?_
per la sua	?@@d
per lastschrift	bDX+
per lastschrift eingezogen	aHFK
per lastschrift zahlen	LN^?
per le	=DL]
per legge	Eh>3
per lo	aG<X
per lsv	dG@A
per mancanza	>T]5
per mancanza di	C_Q:
per mancato	<T^0
per mancato pagamento	J7jE
per month	HL>b
per morosità	EDaB
per ogni	<A:g
per ongeluk	9k8;
per ongeluk verstuurd	<^JL
per paypal	XE2c
per pin	x8+,
per post	A<<e
per questa	7a]C
per questo	a;IS
per quietanza	k'a"
per quietanza #	bAD@
per recesso	LEk6
per recesso anticipato	LEk6
per restare	EDf:
per ricordo	<f@5
per sepa	iD>>
per sepa lastschrift	cIBF
per überweisung	5Io9
percentuale	=JRS
perché	V7-n
perché il	>GYV
perderá	FC;d
perdita	4PJb
perdita occulta	>ZP=
perdona	Bd@8
period	@LHb
period #	@LFe
period # #	CLKa
period _ the	K@]K
period of	DK@f
period so	DaQ?
periode	:>8m
periode :	BJBa
periode _ #	BMIa
periodieke	a5d-
periodieke overboek	a5d-
periodo #	BKKa
periodo # #	BKKa
periodo :	>KBh
periodo _ #	<J@k
periodo _ :	=L>k
periodo facturado	FGEa
periodo voluntario	ZL:W
periodo voluntario :	DNDd
periódica	Y;[1
periódica _ #	g>J3
periódica _ la	<H^M
permanencia	DBJb
permanent	T>k)
permanent _ #	dDD@
permanent à	6Gn3
permanente	m2*B
permiso	8HaY
permit	M72g
pero	90_W
pero la	A4hJ
perrot	B>De
person	:;;k
persona	;<UZ
personal	2;Ap
personalizado	YDb2
personally	EHb=
personally _ for	EHb=
personally liable	EHb=
personally liable for	EHb=
personen	EDBc
personn	@<g=
personne	^?<T
personnel	_;<H
pertanto	9?ZU
pertanto il	=Eg8
pervenuto	M:[J
perçu	k1B8
perçu de	[?T9
período	W>aC
período _ de	DKAb
período de	EGc=
período voluntario	;C^M
período voluntario de	DKAb
peso	:@8j
pet	M@OV
pet _ club	WLU:
pet health	WLU:
pet health club	WLU:
pet insurance	TMX=
petersen	B@Fa
petición	;Id=
petición del	<Ie:
petit	5D8h
peut	:ANa
peut être	>CVU
peuvent	CE>g
peuvent être	HHBb
peux tu	KOc>
pflegekasse	l=G,
pflicht	C>RT
pflicht zur	C>RT
pharmacy	@ABe
phon	=>?e
phone	@:Q^
phone _ #	>GWY
photo	A@Dc
physiotherapy	A?Bd
piano	>1<m
piano di	;EH_
piano tuner	EDFa
pianol	e=;C
pick	f;2J
pick up	^<5S
piega	X7EP
pieza	MB:_
pike	AAAc
pin	h6@?
pina	=;Ag
pinbetal	c0j"
pinbetal _ #	a6k(
pinbetal _ de	ZDM<
pinbetal aan	ZDM<
pinbetal aan de	ZDM<
pine	DADa
pink	;G@f
pinnen	<?p.
pintura	9;WV
piso #	BEEa
pista	CFa@
pitch	ABFf
più	/dFS
più _ scadenze	JIc;
più alle	JIc;
più alle scadenze	JIc;
più dovuta	Kh8?
più dovuto	Id<A
più la	?;m8
più le	?>]S
più valido	La?@
plaat	W6_>
plaat van	A@c=
plac	?GDc
placa	<DIg
place	3:fN
place _ la	XMQ@
place of	DBc=
placement	UJX>
plan	?<TZ
plan #	1DDn
plan :	>F9i
plan _ #	RH?T
plan _ :	BH8f
plan _ de	aHM=
plan _ paid	SMV?
plan _ se	[CV4
plan _ ¤	4Lm;
plan de	JD;]
plan for	DI?a
plan has	SMV?
plan has paid	SMV?
plan paid	>JVU
plan renew on	ZLS=
plan veterinario	OI[<
planilla	m>82
plant	AGLa
plas	B=Cd
plataforma	EBFb
plate	/85v
plate :	>FBe
platz	5<0q
plaza	H0Ii
plaza _ #	@HCb
plazo	8]VD
plazo #	[A^8
plazo _ de	aKA?
plazo _ pago	HJ:h
plazo _ que	;ZX>
plazo _ un	DBd?
plazo así	;ZX>
plazo así que	;ZX>
plazo de	<FIa
plazo de pago	HJ:h
plazo pendient	Ej48
please _ #	@JAg
please _ :	9HTO
please _ a	<FgB
please _ our	JT[@
please _ pay	DaDK
please _ send	bLB>
please _ that	b<9U
please _ the	>?kG
please _ this	<aZ9
please _ up	AYY>
please _ us	<HXV
please _ within	LI3l
please _ your	19fJ
please _ ¤	jB5N
please bin	JdF8
please bring	;@fB
please bring your	DCl3
please change	@Od?
please change the	@Od?
please complete	HMa@
please complete the	JM_@
please destroy	BaK;
please disregard	?e5T
please don't	^J6U
please don't pay	DaEG
please don't send	bLC;
please ignore	OkH:
please ignore this	:oJ8
please let	JL>c
please make	FJl4
please pay	F;YS
please pay :	9HTO
please pay by	FJGa
please pay this	I:iC
please pay us	?Lf=
please pay within	LI4k
please pay ¤	gB;I
please quote	FE8e
please quote your	GI=c
please remit	CI4o
please remit by	LKCa
please retain	EAaC
please retain this	EAaC
please see	DGg;
please send	-;mB
please send a	DId=
please send it	HGg:
please settle	,=r@
please settle it	I@WW
please settle the	4Em9
please settle this	;Kd@
please tear	?i::
please tear this	IaBB
please update	HMaA
please update your	HMaA
plein	@BDa
plinara	DBDa
plombier	B@VX
plot	>@9o
plot #	DDFd
plot _ #	GIEa
plow	BBCd
pls	AFAa
plumb	??@g
plumber's	FFa@
plus	4WTV
plus _ #	?J?g
plus _ ne	<bDJ
plus _ sur	=GdD
plus _ vos	JIaC
plus _ à	[W:=
plus en	9bM>
plus la	@K]O
plus précomptée	:HfE
plus précomptée sur	:HfE
plus rien	Ra>8
plus rien ne	<bDJ
plus rien à	[W:=
plus tard	@H>l
pm	7:Ev
pm _ #	ELJa
pm on	BNNa
pneu	>GJc
po	?CBh
po _ #	DFEb
po box	DFEb
po box #	DFEb
pod	BCEc
poda	?CBd
poder	?C_K
podido	:Bm=
podido _ el	=DgD
podido cargar	AHaE
podido cargar el	BKaJ
podido cobrar	>EcG
podrá	1/bV
poi	I=P[
poi _ la	?Mb@
point	35,u
point #	G?Jc
poli	/TVX
poli geroyeerd	BX^3
police	6Y/e
policy	4PKb
policy #	@E@f
policy _ #	9=Qe
policy _ :	DKCb
policy _ at	KaH;
policy _ on	@MEd
policy cancell	LY[8
policy laps	NN@a
policy renew on	ANKa
policyholder : ¤	GMc=
policyholder _ ¤	GMc=
polish	ADBc
polizza _ #	ACFa
polizza _ annullata	E@l6
polizza _ defunto	[HV4
polizza _ il	@AaX
polizza _ in	<FbC
polizza _ versamento	fE/Q
polizza _ è	aG>N
polizza del defunto	[HV4
polizza di	fE/Q
polizza di versamento	fE/Q
polizza qr	;B[O
polizza è	F_>U
pone	;CcG
poner	_H@N
por	F[V<
por #	6G>i
por # mese	<KFb
por _ :	aA7S
por _ a	9CgB
por _ alumno	aOC?
por _ ante	DDm4
por _ anticipada	LCbE
por _ ayuntamiento	cBA;
por _ con	?aIE
por _ de	=CfJ
por _ del	U7^>
por _ el	cW@;
por _ empresa	h<E5
por _ factura	;XY.
por _ interior	A^Q=
por _ mañana	EA<c
por _ medio	>EcC
por _ mese	<KCc
por _ mutua	Z@V?
por _ n	D@d;
por _ no	@k8?
por _ obra	Bd@8
por _ parte	f@8C
por _ por	C@ZQ
por _ puede	K_F>
por _ póliza	P?^=
por _ rogamo	J_D?
por _ se	4Fj=
por _ su	dB;M
por _ tardío	:FS[
por _ total	Ll3=
por _ y	=K;e
por _ ¤	P:Aa
por abonar	4EXS
por abonar #	8Jh>
por anulación	FUP4
por anulación de	HE^4
por avería	>@WT
por banco	u9@%
por bizum	aAJJ
por bizum el	fKF8
por cancelación	HDe8
por cancelar	MDi:
por cancelar la	MDi:
por cuenta	W?LK
por cuenta de	CJd<
por cuenta del	aEM4
por devolución	FAhD
por domiciliación	r.D"
por duplicidad	6t73
por débito	g;=@
por el	Zm<8
por el alumno	aOC?
por el total	Nk67
por error	=qD)
por error en	EaM=
por error no	Be?=
por error puede	K_F>
por error rogamo	J_D?
por escrito	IL?c
por esta	9<dM
por falta	7:aK
por falta de	7:aK
por favor	4N@c
por fuga	A^Q=
por fuga interior	A^Q=
por impago	?6p3
por la	@u9A
por la empresa	a?L?
por la factura	Ei=6
por la mañana	HB?a
por la mutua	Z@V?
por las	<n2:
por las obra	Bd@8
por lo que	KFa?
por mora	F]?J
por no	A>cF
por otro	>IYU
por pagar	K4US
por pagar #	>MgG
por pagar ¤	[FN7
por pago	T1ZJ
por pago tardío	:FS[
por planilla	m>82
por pronto	4GHa
por pronto pago	4GHa
por resolución	DeB;
por secretaría	<@g9
por su	9@_R
por su banco	8:Wa
por su pago	gME3
por su parte	f@8C
por transferencia ante	GIn2
por transferencia el	dDG;
por un	CK@d
por usted	rD0.
por whatsapp	AA=b
porch	GCEa
porfa	AA>c
porque	@9Y[
port	E1Pf
port _ mercancía	]IS2
port _ ¤	9@i7
port zero	9@i7
port zero ¤	9@i7
portail	FJ8b
portail famille	IL;_
portal	(6eT
portato	R?UK
porte _ famille	WKT@
porte monnaie	WKT@
porte monnaie famille	WKT@
portion	;6dO
portion _ #	KNf8
portion _ your	A7q8
portion for	A5o;
portion for your	A5o;
portion with	JMa@
portion ¤	KNf8
portion ¤ #	KNf8
porto	:=Bk
porté	l9I/
porté _ débit	aM>I
porté au	aM>I
porté au débit	aM>I
porté à	aL9T
portée	aB:T
portée _ débit	bJ@B
portée au	bJ@B
portée au débit	bJ@B
pos	b4=U
pose	>@5m
position	C@c?
position #	C@c?
posizione	dOD>
posizione contabile	dD;K
possiamo	J;bK
possibile	%AlP
possibile _ la	DMf<
possible	PBl0
possible _ demande	JMd;
possible sur	CKaE
possible sur demande	JMd;
possono	;FST
possono essere	;GcA
post _ chequ	JJa>
post _ or	FLaA
post _ us	UHd4
post and	@FaI
post dated	JJa>
post dated chequ	JJa>
post office by	MKb@
post office or	FLaA
post to	JJg6
post to us	JJg6
posta	?BXV
postal _ #	cM>G
postal le	cM>G
postal le #	cM>G
postale	2:o;
postbu	><@e
postbu #	><@e
poste	/<^S
posten	PaW4
postfach	@DIe
postfach #	@DIe
postfach # #	AGJb
postfach _ #	AGJb
postfinance	f=8=
postkonto	dH?C
postma	B@Dd
postmark	FKJa
posto	Ia>M
posto auto	G?aK
posto così	Sa?7
posé	:9@j
posé _ #	@ADc
posé le	@ADc
posé le #	@ADc
potencia	B;Ai
potenza	II?a
potenza _ #	IJBa
pottery	CEFa
potuto	@:i;
pound	AEBa
pour _ #	";*~
pour _ :	@BH_
pour _ anticipé	F@Ia
pour _ archiv	Cd@?
pour _ au	a<R:
pour _ de	W7ZI
pour _ douane	HaB@
pour _ facture	SET<
pour _ impayée	JCa?
pour _ le	P3b>
pour _ montant	Q@a6
pour _ ne	<e>A
pour _ paiement	1cLK
pour _ prélèvement	?>XU
pour _ question	FG@_
pour _ rétracter	JJc<
pour _ totalité	Ga?E
pour acquit	[<h-
pour acquit le	[<h-
pour archiv	>g8=
pour cette	^[E2
pour cette facture	iG6B
pour cotisation	JCa?
pour cotisation impayée	JCa?
pour défaut	KAaF
pour défaut de	KAaF
pour frai	FHBa
pour frai de	FHBa
pour fuite	IaQ@
pour information	cb6*
pour information au	cE=A
pour la	%UYZ
pour la douane	HaB@
pour la facture	1LoD
pour la totalité	Ga?E
pour le	OH7h
pour le #	#@6~
pour le montant	Q@a6
pour le paiement	9fD:
pour le prélèvement	?@_N
pour les	>K^S
pour non	G<TW
pour paiement	6AS[
pour paiement anticipé	F@Ia
pour régler	AHCa
pour toute	@@Ec
pour toute question	FG@_
pour un	CD<f
pour vos	9q02
pour vos archiv	Cd@?
pour votre	2Ra:
pour vous	^8OG
pour vous rétracter	JJc<
pour être	EKh9
pourra	>FP[
poursuite	:aQ>
pouvez	8[NQ
pouvez _ faire	MNe:
pouvez _ tout	HHe<
pouvez _ une	MDg9
pouvez _ à	MLb?
pouvez la	I^<S
pouvez payer	=NYT
pouvez résilier	NLe8
pouvez à	HHe<
pouvez à tout	HHe<
pouvon	G=VW
power	>:?i
pozzo	B@Fa
practice manager	?W?R
practice ¤	UMU=
practice ¤ #	UMU=
prairie	H=9i
praktijk	N;6h
pratica	OSS?
pratica _ al	?>aF
pratica chiusa	fM79
praxi	_1OB
praxi dr	f>B:
pre	a7JJ
pre _ debit	RDc4
pre _ payment	bKK;
pre _ plan	aIR>
pre authoriz	aC_-
pre authoriz debit	RDc4
pre authoriz payment	bKK;
pre paid	aHP<
pre paid plan	aIR>
preavviso	T-_K
preavviso _ annullamento	EDa?
preavviso di	Z=LL
preavviso di annullamento	EDa?
precedente	6"y@
precedente :	5JfD
precedente _ #	GHaA
precedente _ in	JFb<
precedente _ stata	>8jA
precedente _ zero	>Dh9
precedente ¤	5Dm:
precedente ¤ zero	6Dl8
precedente è	>8jA
precedente è stata	>8jA
precedenti	4BXR
precept	EF=e
precetto	;>;k
precio	QE6b
precio de	_^77
predial	>=ZS
prega	8SF^
prega _ saldare	=J[L
prega di	8SF^
prega di saldare	=J[L
preghiamo	>PZI
preghiamo _ pagare	DOdD
preghiamo di	>PZI
preghiamo di pagare	DOdD
prei	Q;H[
prelevata	nDF1
prelevata _ conto	XEV9
prelevata dal	^EP:
prelevata dal conto	XEV9
prelevati	aIAC
prelevati _ paypal	aIAC
prelevati da	aIAC
prelevati da paypal	aIAC
prelevato	^=R7
prelevato dal	cC@>
prelevement	a2l)
prelevement _ #	a2l)
preleveremo	oE2:
preleveremo _ #	aHB@
preleveremo ¤	aHB@
preleveremo ¤ #	aHB@
preleviamo	fJ@7
prelievo	k4-H
prelievo #	iE59
prelievo # #	iE59
prelievo _ #	lE47
prelievo automatico	eI?9
premi	EJDa
premie _ #	HHbB
premie _ meer	>XUC
premie _ op	iD6<
premie _ ¤	XKQ?
premie basisverzeker	@A@a
premie kan	KMk2
premie niet	>VZ?
premie niet meer	>XUC
premie verschuldigd	I^L3
premie wordt	iE>:
premie ¤	HHbB
premie ¤ #	HHbB
premier	T8IU
premier _ de	;JbF
premio	TQ>S
premio _ #	FC?b
premio _ dal	dCA<
premio _ dovuto	Jd=?
premio _ pagare	>:g@
premio _ è	TAd7
premio da	6aV2
premio da pagare	>:g@
premio netto	<D>d
premio non	FWT7
premio viene	TLa<
premio è	U]D@
premis	Ek4A
premium :	FI=c
premium : ¤	GI>c
premium _ #	GB?i
premium _ due	JXW:
premium _ from	fDI4
premium _ longer	4Za6
premium by	?Jn1
premium collect	bK>@
premium is	fTG<
premium is due	JXW:
premium no	4Za6
premium no longer	4Za6
premium notice	AT6c
premium now	?Hj8
premium of ¤	8GZR
premium unpaid	LJa=
premium withheld	UJT;
premium withheld from	UJT;
première	V7Ka
prend	^<FL
prend _ le	@F]O
prend _ à	bEL7
prend effet	EIe=
prend effet le	EIe=
prendra	EJaI
prendra effet	GJd?
prenotazione	X]J<
prenotazione _ è	H@YL
prenotazione non	H@YL
prenotazione non è	H@YL
prepagato	W8a>
prepagato esaurito	;<cC
prepaid	f4[-
prepaid package	aAa2
prepar	:HIf
prepar _ #	=JJb
prepare	9Ai?
prepayment	=FaV
prepayment meter	AHaG
prescripción	3]@U
prescrita	>j:4
prescritti	=a]:
present	[?NH
present _ again	dMW7
present it	dMW7
present it again	dMW7
presenta	8TCa
presentar	c<7]
presentar el	dD:P
presentare	;Ah=
presentarsi	MD?b
presentata	[;QI
presentato	B<bE
presentazione	FGb=
presente	5QQ[
presente _ annulla	KAd>
presente _ documento	ADcC
presente _ factura	<IdH
presente _ sostituisce	B9h;
presente _ è	;v;-
presente atto	KK;d
presente avviso annulla	KDb?
presente documento	cF<<
presente esta	IFe=
presente este	DEj2
presente este documento	DEj2
presente fattura	HWa3
presente fattura è	Gc?=
presente la	0AW^
presente sollecito	EGd<
presidente	8;;k
presso	c<I?
presso _ banca	^KI:
presso la	eHF8
presso qualsiasi	GKe<
prestación	a?T.
prestation	:[8a
prestazione	a*VF
prestazione _ carico	gF6F
prestazione _ coperta	>Ce;
prestazione a	gF6F
prestazione a carico	gF6F
prestazione in	aIBG
prestazione non	8<s'
prestazione non coperta	>Ce;
prestazioni	A@Ac
presupuesto	(aPG
presupuesto _ de	@c>E
presupuesto _ no	Hj97
presupuesto aceptado	66XZ
presupuesto de	HeC6
presupuesto no	FS7^
preventivo	8cND
preventivo _ non	LaDB
preventivo _ è	NaEF
preventivo accettato	C3l7
preventivo di	Cf;<
preventivo non	Gk5=
preventivo non è	NaEF
previa	8;r8
previo	j3M:
previou	""xT
previou _ :	8L^L
previou _ and	J?e>
previou _ nil	97n/
previou _ ¤	4<|"
previou balance	)-kQ
previou balance nil	97n/
previou balance ¤	4<|"
previou bill	E2aT
previou invoice	9En5
previou read	KK5h
previsto	b:5Y
previsto _ #	Z@EQ
previsto _ il	aGCA
previsto per il	aGCA
prezzo	c6,T
pric	DA?d
price	[67X
price :	^H=H
price _ #	dC9C
price is	dLG>
price ¤	8D<l
price ¤ #	8D<l
prij	R<6b
prima _ #	UN>W
prima _ :	NE8d
prima _ del	aJD>
prima _ la	FLb@
prima della	5Qh6
prima en	FLi9
primary	>=?i
prime _ due	Jd@9
primer	S5SI
primer _ #	>E]M
primer trimestre	3GW[
primera	J;=d
primero	S=d=
principal	4)hX
print	4^IP
print #	=GGh
print _ #	AGKe
print on	IJb?
prion	=WJR
prion _ nous	>SUK
prion de	=WJR
prion de nous	>SUK
pris _ charge	]9MC
pris en	]9MC
pris en charge	]9MC
pris fin	BW^:
prise	A3[P
prise _ charge	D>TT
prise en	A3[P
prise en charge	D>TT
priv	@>Ca
priva	AbT4
priva _ effetto	Ea@@
priva _ valore	J>d>
priva di	AbT4
priva di effetto	Ea@@
priva di valore	J>d>
private	>;Fh
privatperson	GEaC
privatrechnung	=5i>
privo	>jK3
privo _ effetto	Fd@:
privo _ valenza	HBaA
privo di	>jK3
privo di effetto	Fd@:
privo di valenza	HBaA
prix	IM<c
prix _ litre	CD?b
prix _ vente	_GR:
prix de	_GR:
prix de vente	_GR:
prix du	AH<f
priya	CF@d
prière	@GaQ
prière de	@GaQ
prlv	aDL0
pro	(pI:
pro _ #	B1aW
pro _ :	GCf6
pro _ destinée	Fa@F
pro _ expédition	BCaB
pro _ for	Ba@F
pro _ invoice	@g>G
pro _ ne	HaDK
pro _ niet	EaAC
pro _ not	Mn1G
pro _ t	KbH=
pro bono	=f=<
pro forma	4jY-
pro forma #	B1aW
pro forma destinée	Fa@F
pro forma expédition	BCaB
pro forma for	Ba@F
pro forma invoice	@g>G
pro forma ne	HaDK
pro forma not	Mn1G
pro formafactuur	3pD4
probate	>@[N
proberen het	?KeG
proceda	hC5E
procede	;eEA
procede _ cobro	?g;;
procede su	@b?B
procedere	@Gk8
procedere _ fermo	ILc=
procedere _ tale	BJaA
procedere a	FKj9
procedimento	>^=N
procedimiento	78UT
procedimiento _ apremio	FGb=
procedimiento de	FGb=
procedimiento de apremio	FGb=
proces	?HKa
proceskosten	Y?FO
process	IR=^
prochain	c9CH
prochain _ :	iL;9
prochain _ le	bNO>
prochain contrôle	6DFg
prochain prélèvement	hL>:
prochain prélèvement :	cMA>
prochaine	3:Zd
prochaine _ vers	4@Gh
prochaine facture	:AaV
prochaine relève	;HJa
procédure	?CAb
producto	BA@b
professional	ECBb
professionnelle	;9:i
profit	E^>L
proforma	"~M"
proforma #	5@m5
proforma _ #	F;p0
proforma _ für	Hb8G
proforma _ la	;f=@
proforma _ non	Ja?K
proforma aceptada	=3k8
proforma no	>j1F
proforma non	Eg9J
proforma per	<f;@
proforma per la	<f;@
proforma rechnung	@eV6
proforma sin	Hh8F
proformarechnung	)pP-
program	AaR9
programado	_I=D
programado _ #	_I=D
promedio	H:Bc
promedio #	H:Bc
prompt	59h<
pronto	6A=h
pronto pago	6EEa
proof	<@WX
propane	DBGb
properti	=>e=
property	CFJa
property :	AHBf
property : #	BHBe
property _ :	LF_?
property tax	Q8VN
property tax #	^MT9
property tax :	LF_?
propietario	I_;]
proposta	KI@a
proprietario	VXL/
proprio	B;QY
proprio archivio	E>aC
propriétaire	2=Ni
propriété	>CVN
prospetto	EX?U
prossima	B:Wa
prossima _ :	:J;i
prossima bolletta	<IcK
prossima rata	+JnG
prossima revisione	@GFa
prossimo	^8HI
prossimo _ #	XE?Q
prossimo _ :	aLKA
prossimo _ in	YM>X
prossimo addebito	eKD>
prossimo addebito :	aLKA
prossimo prelievo	dD==
prot	@?Eg
protect	GACc
protection	FF?a
prova	6UaC
prova _ pagamento	F?e;
prova _ stampa	IaC;
prova dell'avvenuto	F?e;
prova dell'avvenuto pagamento	F?e;
prova di stampa	IaC;
provid	Z:C[
provider	cE9E
provinciale	AA<e
provision	70aY
provision _ #	:E_G
provision _ charg	AD>f
provision insuffisante	9Cf?
provision sur	BG@c
provision versé	OF_=
provision versée	TFa9
provisión	_AL4
provisión _ fondo	_AL4
provisión de	_AL4
provisión de fondo	_AL4
provveda	6Fn@
provvedere	?AUY
provvedere entro	LL;e
provvederà	eL;A
provvedimento	0cQ<
provvedimento del	;e<>
provveduto _ pagamento	EEg:
provveduto al	DDi7
provveduto al pagamento	EEg:
proximité	BJg8
prozesskostenhilfe	LDe;
prueba	>gK8
prueba grati	IGj7
prueba no	C@VU
pruett	a?0X
prämie	ca>8
prämie wird	U]>G
prämienverbilligung	@Bg:
préautorisé	[3k%
préautorisé :	DBd;
préautorisé _ #	oB55
préautorisé dpa	iJ7<
préautorisé le	lA76
préautorisé le #	lA76
précomptée	OB[?
précomptée _ votre	OB[?
précomptée sur	OB[?
précomptée sur votre	OB[?
précédent	#-mQ
précédent :	%5u6
précédent : zero	<LeA
précédent _ zero	<LeA
précédente	%1~2
précédente :	GEeA
précédente : #	GEeA
précédente _ #	GEeA
prélever	jCB&
prélever votre	IHc?
prélevé	t?X"
prélevé :	>Nh9
prélevé _ #	uB;0
prélevé _ le	UMZ;
prélevé _ votre	aMIC
prélevé en	gL@;
prélevé le	uB;0
prélevé le #	uB;0
prélevé sur	KL^=
prélevé sur votre	aMIC
prélevée	pEG/
prélevée _ #	]IU6
prélevée en	fI>>
prélevée le	]IU6
prélevée le #	]IU6
prélevée par	hI;A
prélève	jG:6
prélèvement	W=]E
prélèvement #	RHa=
prélèvement :	SAa@
prélèvement : non	?Ep)
prélèvement _ !	>Kd@
prélèvement _ :	g@R3
prélèvement _ en	DMr-
prélèvement _ et	BGg6
prélèvement _ l'échéance	a@<M
prélèvement _ la	>Mh?
prélèvement _ le	V=k"
prélèvement _ montant	YKf-
prélèvement _ ne	cFE;
prélèvement _ non	5CdI
prélèvement _ novembre	iM:A
prélèvement _ rum	gN<A
prélèvement _ sera	XC8Y
prélèvement _ somme	<Le?
prélèvement _ votre	9OiH
prélèvement _ vous	G?e5
prélèvement _ à	8GN[
prélèvement automatique !	>Kd@
prélèvement automatique et	GHa<
prélèvement automatique ne	eF<B
prélèvement d'échantillon	4>9k
prélèvement de	HK6b
prélèvement de #	<MEe
prélèvement de novembre	iM:A
prélèvement du	4CT^
prélèvement du #	4CT^
prélèvement débutera	KMaB
prélèvement impossible	6=l2
prélèvement la	<Le?
prélèvement la somme	<Le?
prélèvement le	l@0G
prélèvement le #	~@/"
prélèvement mensuel	M;[G
prélèvement ne	@CK[
prélèvement rejeté	39lB
prélèvement rejeté le	5@q*
prélèvement sepa	|G4"
prélèvement sepa rum	fN=B
prélèvement sur	ZB[4
prélèvement suspendu	HMe2
prélèvement à l'échéance	a@<M
présent avis	W7g2
présentation	7IcF
présentation _ la	C@f?
présentation de	8=_P
présentation de la	C@f?
présente	MK7h
présente _ reste	>LGa
présente facture	_[7R
présente facture reste	@LE^
présentée	]DQ7
présentée _ comptoir	cI>?
présentée au	cI>?
présentée au comptoir	cI>?
prévoyance	H@Na
prévu	^A4J
prévu _ #	ZD<J
prêt	T?GZ
próxima	L9aK
próxima _ #	RFg3
próxima _ :	MC9[
próxima _ de	9CAg
próxima cuota	+Fl@
próxima junta	8BBj
próximo	d9[/
próximo _ #	gDA8
próximo _ :	rF.4
próximo _ automático	cJ>@
próximo _ se	ODa9
próximo cobro	eF@<
próximo recibo	a@W+
próximo vencimiento	aKV;
ps	IA:g
pu	19jM
pu _ prélevée	:Jj9
pu _ votre	B?LY
pu prélever	IHc?
pu prélever votre	IHc?
pu être	:Kj;
pu être prélevée	:Jj9
public	T59e
public _ du	GJaA
public accompagné	GJaA
public accompagné du	GJaA
public library	FDIa
public ou	KN?^
publicado	G>F^
pudimo	-As=
pudo	<:q8
pudo _ en	<GgC
pudo cargar	?LaM
pudo cargar en	?LaM
pueda	JDc6
puede	8FQa
puede _ con	=GQV
puede _ el	G>l8
puede _ en	:AN]
puede _ por	@IOY
puede pagar	8DN^
puede pagar con	>HUP
puede pagar en	LL;c
puerta	>BCf
puerto	<;@j
pugh	ECFb
puis	9?TZ
puis _ la	GFc=
puis envoyez	GFc=
puis envoyez la	GFc=
puissance	E=De
pulizia	7:Al
pullman	6BFb
pump	=:@k
pune	@BCc
punti	4;<k
punto	?3Lc
pupil	BDDa
purchas	7>8r
purchase	]?:T
purchase _ #	DFHa
purchase of	CFDc
purchase of #	DFHa
pure	+v2:
pure questo	=l=4
purse	^K@G
put	aEFK
put _ bill	E@f9
put _ on	QJ?^
put _ one	aXD<
put _ wrong	FT[=
put it	AGCc
put the	aRW7
put the wrong	FT[=
put this	ZIW9
put this one	aXD<
può	3?W[
può _ con	@KMZ
può _ l'addebito	@Jh5
può _ la	@HTQ
può _ pagato	GJh8
può chiedere la	AIaD
può essere pagato	GJh8
pyjama	;KBe
pym	DCDc
páguela	@Fn1
páguelo	:IeF
páguese	ED>e
páguese ante	KH>c
pénalité	?4bN
pénalité _ retard	B7^P
pénalité de	B7aS
pénalité de retard	B7^P
période _ #	;KAk
période du	IMAb
période du #	IMAb
périscolaire	:l14
póliza :	;E?k
póliza _ #	>>?g
póliza _ de	Ca=T
póliza _ el	<^[:
póliza _ falta	L@aG
póliza anulada	JaP7
póliza por	L@aG
póliza por falta	L@aG
pública	Ra:L
pünktlich	=GW[
pünktliche	CIb=
pünktliche zahlung	CIb=
q	>BDb
qm	<=Af
qr	"6[d
qr _ im	DH4h
qr code	>E?f
qr einzahlungsschein	>EOX
qr rechnung	4@aK
qty	>>@f
qu'une	EKg8
quale	<=UU
qualora	>?Ea
qualora _ già	?BI]
qualora avesse	@BG^
qualora avesse già	@BG^
quand	=>Na
quand même	=D]O
quando	:>Bg
quanto	_5V?
quanto dovuto	[8TC
quartal	L5XN
quarter	:==s
quarter #	=LGc
quarter _ #	@LJ]
quarterly	AGDa
quatorze	BEaG
quatorze _ pour	IId;
quatorze jour	IId;
quatorze jour pour	IId;
quatre	C83j
quatre _ de	RF>[
quatre fois	VK@U
quayside	DAEa
que	PC=h
que _ #	DH<e
que _ a	d>9M
que _ al	a@IA
que _ cancelada	XGP=
que _ de	@L]V
que _ el	N><g
que _ en	G@YQ
que _ la	A=aN
que _ moitié	@KaD
que _ ningún	g>C=
que _ no	C]6Y
que _ nos	9a=Q
que _ pagar	>Il5
que _ por	aDEG
que _ registrada	gL;E
que _ se	PD;^
que _ sin	D@La
que _ usted	>EP[
que _ vous	a>]6
que abonar	WA=_
que abone	JL9g
que cargaremo	dMBF
que cargaremo en	dMBF
que corre	>M]U
que debe	:FaJ
que debe pagar	>Il5
que deberá	?Dn7
que dejó	bAI5
que dejó al	^HG@
que depositó	aKAC
que el	1HZe
que ha	BGg:
que hacer	T<RP
que hacer nada	T<RP
que ingresar	aP:R
que ingresarla	<In3
que je	aE?E
que je vous	aFBA
que la	E:[S
que la moitié	@KaD
que le	a7ND
que lo	?a3X
que no	+R4k
que no nos	:a>O
que nous	fH8D
que pagar	lH:;
que pagarla	1Va0
que pagarlo	Eb=M
que pasaremo	l@;6
que queda	eM8T
que realizar ningún	aGCG
que sigue sin	FEaB
que tenía	TJR<
que tiene	iL9C
que vous	@<aP
que ya	Ia;L
que ya no	La>A
queda _ efecto	ElE1
queda _ el	A=c@
queda _ la	K_@D
queda _ por	[:]4
queda a	@MLZ
queda anulada la	K_@D
queda cerrado	ZGa>
queda pendiente	B=f?
queda pendiente el	A=c@
queda por	CKeA
queda sin	EiC;
queda sin efecto	ElE1
quedamo	>KaD
quedan	L>bA
quedan #	Q>d6
quedan # ¤	4Bn>
quedan _ pagar	?ObL
quedan _ ¤	1AgK
quedan por	?ObL
quedan por pagar	?ObL
quedará	+7e[
quedará anulada	ICl3
quede	:Ll2
quedó _ al	NHV=
quel	HMb>
quella	'RlN
quella di	;Ef=
quella giusta	;]U=
quello	%SVX
querflöte	?B@f
queri	@GEd
quest'anno	8aGV
quest'anno la	@?XV
questa	_MY"
questa _ ci	aGBD
questa _ la	:?eK
questa _ non	LYR7
questa _ va	8aUF
questa _ è	qJ,<
questa bolletta	_SH3
questa bolletta va	=JaJ
questa bolletta è	iG6D
questa fattura	kP:)
questa fattura non	5]UE
questa fattura è	^S;I
questa rata	UCV3
questa somma	BaM:
questa è	9=fK
question	:;@m
question sur	BD?c
questo	PbR-
questo _ :	S9a7
questo _ non	NYO4
questo _ risultano	T>V9
questo avviso risultano	T>V9
questo bimestre	O>ZB
questo bollettino	Ta<=
questo foglio	:cL<
questo mese	7Dk@
questo sollecito	FHd<
questo trimestre	X<T7
qui	j2,Y
qui _ ce	aI?D
qui _ à	6KJa
qui paie	hG=8
qui reste	6KJa
qui reste à	6KJa
qui sera	h<?7
qui sotto	FMg:
qui vous	_?HG
quien	U<:d
quien no	HDAa
quietanza	h%e"
quietanza #	bAD@
quietanza # giugno	bAD@
quietanza _ giugno	bAD@
quietanzata	{8<%
quietanze	CBg9
quillamar	a=a6
quincena	T@SM
quincenal	fD;<
quindici	DKb<
quindici giorni	DKb<
quintanilla	<=Cg
quinze	FEGa
quinze jour	FEGa
quispe	:8;k
quitt	d;:J
quittance	k3OP
quittance _ loyer	^EP<
quittance de	^EP<
quittance de loyer	^EP<
quitte	aW:/
quittung	];_2
quittung _ #	hF:8
quot	>I_F
quot _ #	?Lc>
quota #	7W[;
quota # da	>8k7
quota _ #	Z?^<
quota _ carico	5KiG
quota _ da	68q3
quota _ questo	X<T7
quota _ trattenuta	dG;E
quota _ è	TXI=
quota a	5JgK
quota a carico	5KiG
quota associativa	aHAC
quota di questo	X<T7
quota fissa	:<;h
quota non	?aI=
quota sindacale	aCM7
quota sociale	^D[4
quota sociale #	aIX;
quotation	<j>6
quote _ #	@4ZO
quote only	Io/>
quote part	;=]Q
quotient	FaDB
quotient familial	FaDB
qué	7=Ob
qué _ un	>Bi6
qué es	>Bi6
qué es un	>Bi6
québec	=ACf
r	UG-[
r #	?X,h
r # #	HP7]
r # a	DALd
r :	>MLc
r : #	>MLc
r _ #	DN8c
r _ a	DALd
r _ d	g@U2
r i	g@U2
r i d	g@U2
r ¤	CHJa
r ¤ #	CHJa
ra	NO3]
rabatt	@U^5
rabatt _ ¤	14q=
rabatt zero	14q=
rabatt zero ¤	14q=
raccomandata	DD=g
raccomandata _ r	DCGa
raccomandata a	DCGa
raccomandata a r	DCGa
radiologist	D??d
rag	<;?j
rahmen	UB<X
rais	8aLB
rais _ error	CeC=
rais a	@>[X
rais in	CeC=
rais in error	CeC=
ramené	6k?5
ramené à	6k?5
ramonage	;:>j
ran	aLT;
randonneur	UEX4
randonneur _ trésorier	UEX4
randonneur le	UEX4
randonneur le trésorier	UEX4
rang	D@D_
rappel	#(Q_
rappel _ #	BD5k
rappel de	>E8h
rappeler	CE8e
rappeler votre	CE8e
rapport	0@Uc
rapporto	;:bS
rata	R<GZ
rata #	T?JP
rata # #	ZFZ6
rata # di	[I:L
rata : #	XK0M
rata _ #	X@RE
rata _ da	@Mi;
rata _ di	[I9M
rata _ il	ZD-f
rata _ viene	@KWP
rata di	@IG^
rata entro	AMHe
rata entro il	AMHe
rata in	8LfF
rata la	CLaA
rata non	?JZO
rata non viene	@KWP
rata scaduta	;JaF
rata unica	?INY
rate #	MB9d
rate :	:COa
rate : #	>J;g
rate _ #	?>Na
rate _ :	9Kd?
rate _ this	[HQ;
rate _ ¤	EK:g
rate da	EN;e
rate for	AL<h
rate già	KEbB
rate già scadute	KEbB
rate ist	AGq-
rate notice	<b3G
rate on this	[HQ;
rate pagate	MJY:
rate pagate #	MJY:
rate residue	;gE6
rateizzazione	<<cF
raten	GD<g
raten zu	GL>c
ratenzahlung	98YZ
ratepayer	@CYU
rather	:FQX
rather we	JNc=
ravalement	7<;q
ravenna	XS=O
rawcliffe	?>8l
ray	7;>o
raymond	A<@b
rd	M@BZ
rd #	=LHe
rd _ #	=KIe
rd part	9MNh
re	:L@i
re :	;>7o
re _ #	>ZAQ
read	&NUY
read #	BBDb
read :	8<i;
read _ #	2D?r
read by	GJGa
read date	GJFa
read your	BdA<
ready	-6El
ready and	JIg8
real	5WPM
real _ tax	DBAa
real estate	FBAa
real estate tax	FBAa
real invoice	L_@D
realice	]VB@
realice ningún	]VB@
realizado	l]:1
realizado _ #	oC56
realizado el	mCC4
realizado el #	oC56
realizar	aEBC
realizar _ trámite	aGCG
realizar ningún	aGCG
realizar ningún trámite	aGCG
reason	=>UT
rebate	2<eN
rec'd	=H@f
recall	<c=G
recargo	*MaN
recargo _ #	H@MV
recargo _ la	F5m1
recargo _ principal	J6p5
recargo anulado	N7k:
recargo condonado	Dbc1
recargo de	C75o
recargo del	K@PS
recargo del #	K@PS
recargo pero	JEaA
recargo pero la	KFaB
recargo por	6bL?
recaudación	??Ag
receipt	QH^=
receipt _ be	AKc=
receipt _ bill	<FJ^
receipt and	a<Z;
receipt of	83XW
receipt of bill	<FJ^
receipt will	AKc=
receipt will be	AKc=
receiv	I<Ja
receiv # #	DGGa
receiv # april	[L]5
receiv # dec	<L[N
receiv # may	[LX=
receiv :	<MXT
receiv _ #	DE<l
receiv _ april	[L]5
receiv _ cheque	_FX9
receiv _ dec	<L[N
receiv _ fee	EHBa
receiv _ full	_Ea1
receiv _ january	gL<:
receiv _ may	[LX=
receiv _ payment	:FVP
receiv _ thank	VA?P
receiv _ to	=MaD
receiv _ you	AM9h
receiv _ zero	1=u%
receiv after	IM<d
receiv by	/ERd
receiv for	WCU4
receiv in	]E^6
receiv in full	_Ea1
receiv thank	AM9h
receiv thank you	AM9h
receiv the	eK1Q
receiv this	JLg7
receiv up	=MaD
receiv up to	=MaD
receiv with	SA?T
receiv with thank	VA?P
receiv your	I=MX
receiv your payment	:FVP
receiv ¤	D<YP
receiv ¤ #	YI@X
receiv ¤ zero	1=u%
receive	BTd:
receive _ good	FKf:
receive _ payment	JMb>
receive your	CIm5
receive your good	FKf:
receive your payment	JMb>
recepción	a<?Y
receptie	aM^8
reception	38aQ
recesso	4DKa
recesso _ ¤	LDaA
recesso anticipato	I@aC
recesso anticipato ¤	LDaA
recett	Db:H
recett _ par	FaAB
recett annulé	Ed<B
recett annulé par	FaAB
recette	8Hb3
recette _ annulé	Jc@I
recette annulé	Is*D
recette est	Jc@I
recette est annulé	Jc@I
rechazada	)4jR
rechazado	":~&
rechazado _ el	;DaE
rechazado _ su	8JhD
rechazado el	9Hi6
rechazado en	;KeI
rechazado en su	;KeI
rechazado por	8Ch>
rechazado por el	;DaE
rechazó	9EbI
rechnen	dDHF
rechnen direkt	aL@D
rechnen wir	YEX:
rechnet	mD93
rechnung #	"M^O
rechnung # #	&^=U
rechnung # vom	EQ>^
rechnung :	fB3K
rechnung _ #	6R?d
rechnung _ an	c2S1
rechnung _ bei	_BM<
rechnung _ bereit	cC=J
rechnung _ bezahlt	^GI>
rechnung _ bitte	BbA>
rechnung _ die	BDb=
rechnung _ direkt	dD;D
rechnung _ durch	/Ue?
rechnung _ frühere	D9f@
rechnung _ gegenstandslo	;l8@
rechnung _ hinfällig	=b?E
rechnung _ ihrer	FDbC
rechnung _ irrtümlich	Dd?A
rechnung _ jahre	KJ@^
rechnung _ noch	DDcF
rechnung _ nur	VD[8
rechnung _ sie	<cZ"
rechnung _ storniert	3aHI
rechnung _ unsere	F@aF
rechnung _ vom	EQ>^
rechnung _ wir	7gO5
rechnung _ zahlen	JCaL
rechnung an	QC^;
rechnung bitte	?aAa
rechnung bitte zahlen	JCaL
rechnung die	C5k<
rechnung die frühere	D9f@
rechnung erledigt	ba2C
rechnung ersetzt	?.s9
rechnung ersetzt die	D5jA
rechnung ersetzt unsere	F@aF
rechnung für	>^6_
rechnung geht	b=M2
rechnung geht an	^@M7
rechnung geht direkt	_K@F
rechnung ging	bV><
rechnung hinfällig	Ak73
rechnung in	DBf?
rechnung ist	YXK1
rechnung ist bei	YIR<
rechnung ist gegenstandslo	;l8A
rechnung ist hinfällig	=b?E
rechnung ist noch	DDbH
rechnung können	@aN0
rechnung können sie	@aN0
rechnung nicht	7FgE
rechnung nur	;bLF
rechnung schon	FFc9
rechnung schon bezahlt	MGZ?
rechnung selbst	DBc@
rechnung vollständig	Nb;H
rechnung vom	:FM]
rechnung vom #	;GN[
rechnung weg	Fc=B
rechnung wurde	aaC1
rechnung wurde durch	Cd=G
rechnung wurde storniert	3aHI
rechnung zero	FHaE
rechnung zero ¤	FHaE
rechnung zwei	KJ@^
rechnung zwei jahre	KJ@^
rechnungen	8=aW
rechnungen _ wir	WHX;
rechnungsbetrag	]85b
rechnungsbetrag #	H?Cb
rechnungsbetrag # ¤	J@MX
rechnungsbetrag :	9F8j
rechnungsbetrag : #	9F8j
rechnungsbetrag _ bereit	dH=C
rechnungsbetrag _ ¤	J@MX
rechnungsbetrag chf	[Gb9
rechnungsbetrag chf #	bGf&
rechnungsbetrag wird	aHBF
rechnungsbetrag wurde	Ua7>
rechnungsdatum	S9)e
rechnungsdatum #	VA7X
rechnungsdatum :	:C?e
rechnungsdatum : #	:C?e
rechnungsdatum _ #	:C?e
rechnungskopie	38bN
rechnungskopie _ noch	GIg1
rechnungskopie betrag	FJ_?
rechnungskopie original	LKi5
rechnungskorrektur	4t<'
rechnungskorrektur :	=YY:
rechnungsnummer	8:7p
rechnungsstatu	ZFZ1
rechnungsstatu :	ZFZ1
rechnungsstorno	6s2+
rechnungszeitraum	>F<f
rechnungszeitraum :	>F<f
rechnungszeitraum : #	>F<f
rechnungszeitraum _ #	>F<f
recht	4+Tf
rechter	A?SW
rechtsbehelf	A?YO
rechtsbehelfsbelehrung	B?Bc
rechtskräftig	CCh;
rechtsschutzversicherung	e@K2
rechtsschutzversicherung _ unsere	aBP6
rechtstreek	~4-%
rechtstreek _ bij	aHB<
rechtstreek _ de	iG7>
rechtstreek _ het	VCU>
rechtstreek _ ons	p?18
rechtstreek _ uw	i?><
rechtstreek aan	eCG7
rechtstreek aan de	iG7>
rechtstreek aan ons	hE7@
rechtstreek bij	cC@C
rechtstreek bij uw	cC@C
rechtstreek gedeclareerd	aHB<
rechtstreek gedeclareerd bij	aHB<
rechtstreek met	eB?=
rechtstreek met het	aEAC
rechtstreek u	aK=K
rechtstreek van	cA@C
recibamo	BGc=
recibe	KC:f
recibida _ señal	VFO?
recibida la señal	VFO?
recibida no	>bBJ
recibido	SDa>
recibido #	[F=Y
recibido :	=Ng;
recibido : #	=Ng;
recibido _ #	_>@M
recibido _ pago	Q6VL
recibido _ ¤	6DZX
recibido el	N8SR
recibido el #	TE6V
recibido el pago	O;SP
recibido su	^?KG
recibido su pago	Q?WH
recibido zero	8Gj>
recibido zero ¤	8Gj>
recibido íntegramente	VCV9
recibimo _ pago	gL;J
recibimo su pago	gL;J
recibir	<?Hc
recibirá	9Hm2
recibo #	C5?f
recibo :	Y5NK
recibo : #	bAM9
recibo _ #	a5OH
recibo _ a	V?JW
recibo _ al	7Ll<
recibo _ alquiler	FF?^
recibo _ comedor	A@I]
recibo _ de	Nd8U
recibo _ domiciliado	:Dj;
recibo _ el	U7RN
recibo _ en	aO?L
recibo _ favor	EaD:
recibo _ la	DBhC
recibo _ no	VDU=
recibo _ pasará	RK;W
recibo _ por	3aJW
recibo _ se	=RaA
recibo _ su	jC9M
recibo _ y	EBaD
recibo _ ¤	7<r9
recibo a	iI6F
recibo a su	iH6F
recibo anula	EBaD
recibo anula y	EBaD
recibo anulado	Hc=K
recibo anulado por	Hc=K
recibo bancario	YJ[*
recibo dado	Gm66
recibo dado de	Gm66
recibo de	DO*l
recibo de su	ZK=X
recibo del	U=[C
recibo devuelto	@#u;
recibo devuelto #	EAi5
recibo devuelto el	aGH;
recibo domiciliado	Z@X-
recibo domiciliado :	DHb8
recibo en	UEV8
recibo girado	cK@C
recibo girado a	cK@C
recibo lo	fG=<
recibo no	64eX
recibo no domiciliado	:Dj;
recibo no se	EDaD
recibo pendient	i3K%
recibo pendiente	?=PX
recibo pendiente de	@@L[
recibo por el	N;LZ
recibo por favor	EaD:
recibo que	ZW9X
recibo rellene	DHbE
recibo se pasará	RK;W
recibo sin	F_R<
recibo y	BEo0
recibí	v9E0
recibí _ efectivo	_IE@
recibí en	iB=3
recibí en efectivo	_IE@
reckon	FEDa
reclaim	;Lg=
reclama	<VaE
reclamación	R5e9
reclamación de	<;dA
reclamación no	BEd=
reclamar	:<aP
reclami	EJ6i
reclami :	GM?b
reclamo	<4W]
reclamo _ sospende	HHi4
reclamo non	HHi4
reclamo non sospende	HHi4
recoger	GCa:
recoger el	GCa:
recogida	;5Hf
recommandé	CA@a
reconduction	d?A@
reconduit	LE8_
reconexión	9A5m
reconnaissance	@;LZ
reconocida	[FQ>
record	DdIB
record _ #	@b=I
record _ stub	G@l1
record for	HAAc
record only	W]9?
record return	G@l1
record return stub	G@l1
record show	DF;c
recordamo	LJ<_
recordatorio	9>^H
recordatorio de	:@e?
recour	DABd
recouvrement :	EHBa
recouvrement : #	EHBa
recouvrement _ #	EHBb
recouvrement _ cette	DWZ;
recouvrement _ clôturé	VCU<
recouvrement _ lsv	_EQ7
recouvrement de	DWZ;
recouvrement de cette	DWZ;
recouvrement direct	_EQ7
recouvrement direct lsv	_EQ7
recouvrement est	aE;F
recover	o8S&
recover _ payroll	mF;0
recover _ pension	V?Z@
recover from	_>V8
recover from pension	V?Z@
recover this	DFb>
recover via	hG>5
recover via payroll	hG>5
recovery	ABAd
rectificativa	-gZ#
rectificativa :	GBf:
rectificativa _ #	;m4G
rectificativa _ a	DHk9
rectificativa _ anulación	Lj6J
rectificativa _ la	;M];
rectificativa por	<q3=
rectificativa por anulación	Lj6J
rectificativa r	;m4G
rectificativa r #	;m4G
rectificativa total	DIj9
rectificativa total a	DIj9
rectificative	<Bl5
rectificative _ à	ELj8
recuerde	?D_O
recuerde _ la	AEaI
recupero	0aCT
recupero crediti	=8TX
recupero ticket	;b;I
recurr	aGY8
recurr _ payment	LN_=
recurr card	LN_=
recurr card payment	LN_=
recurrente	a5P%
recurrente _ :	C:e0
recurrente _ su	lG4G
recurrente a	}A"?
recurrente a su	lG4G
recurrente activo	fH:<
recurso	3V[E
recurso :	@_P6
recurso : se	@_P6
recurso _ la	E<f<
recurso _ reposición	KKAa
recurso _ se	<_U1
recurso _ suspende	KHaA
recurso de	KKAa
recurso de reposición	KKAa
recurso desestimado	KBe7
recurso no	KHaA
recurso no suspende	KHaA
recurso y	DQY=
recurso y se	DQY=
red	GI<f
reddito	LLe;
reden	78aN
redenen	IFd?
redevance	W<=^
redevance du	_G?F
reduc	EHi:
reduc by	KJg:
reducción	47Fg
reducción _ #	8<Cd
reed	_2[%
reed _ voorschotten	/Fk:
reed _ ¤	0EpG
reed betaald	A=e-
reed betaald ¤	0EpG
reed betaalde	:LbE
reed betaalde voorschotten	:LbE
reed voldaan	n>0C
reembolsará	<Kn5
reembolso	H6cA
reembolso :	3Hk@
reembolso _ #	,@t8
reembolso _ su	AIe@
reembolso a	DJbC
reembolso a su	DJbC
reembolso de	AGh3
ref	i2AE
ref #	Y?WB
ref # #	%B={
ref :	7EAj
ref _ #	[:6U
ref mandato	jD<7
refaite	?a@V
refer	6Ek:
refer _ payer	:Hi9
refer to	8Em4
refer to payer	:Hi9
reference	6=8r
reference _ #	9DDg
referencia	H9Eh
referencia #	GLAb
referencia # #	GLAb
referencia _ #	BJAg
referencia de	]BH@
referr	dC:=
referti	aI@V
referto	;C^T
refund	EaX;
refund _ amount	bDK@
refund _ full	=dA?
refund _ your	c<AH
refund _ zero	;#xH
refund in	=dA?
refund in full	=dA?
refund this	cDAF
refund this amount	cDAF
refund to	W[0;
refund to your	d:>H
refund you	GGm1
refund ¤	;#xH
refund ¤ zero	;#xH
refundable	DE>f
refus	'%~%
refus _ the	91p?
refus _ your	?Ne=
refus by	?Ne=
refus by your	?Ne=
refus the	@CXN
refuse	8<Ak
refusé	%%z:
refusé _ la	9B[V
refusé _ prise	ALaE
refusé la	;Kf@
refusé la prise	ALaE
refusée	""~;
refusée _ #	.5eF
refusée _ la	=?i4
refusée _ votre	6FMa
refusée le	.5eF
refusée le #	.5eF
refusée par	+.nK
refusée par votre	6FMa
reg	=CEh
reg #	AJLa
regalo	g%T1
regant	GADa
regard	:9Ah
regatta	JXU=
regatta _ not	JXU=
regatta did	JXU=
regatta did not	JXU=
regel het	HKb=
regel het in	HKb=
regelt	f>7J
regional	>A=f
regionale _ la	[KZ9
regione	aB;R
register	4;5s
registrada	gL:B
registrata	_?U8
registrati	EFaC
registratie	De4S
registration	PS0V
registration _ #	>:Fg
registration _ on	;CIh
registration fee	c_81
registration renewal	C=Ca
registrato	CjB6
registrazione	Lf>?
reglamento	8??j
regler	a2l*
regler _ le	l638
rego	>@@i
rego #	DGIa
regola	S7Z?
regola con	K?]B
regolamento	GH>b
regolare	e3HD
regularización	R6b:
regularización _ de	WJP@
regularización es	WJP@
regularización es de	WJP@
regularizar	JIe9
regularizar su	JIe9
rehearsal	<GHd
rehm	i<6@
reichen	@FbE
reichen sie	:G_I
reichen wir	VLY?
reicht	9>VR
reicht nicht	;Bh=
rein	A:d=
rein netto	A:d=
reisbureau	dCA9
reisebüro	eGH6
reisebüro hat	eGH6
reissu	>]a4
reizen	Q[J?
reject	47o:
rejet	:S]G
rejet _ prélèvement	@Ai1
rejet de	8Bo0
rejet de prélèvement	9Bm1
rejeté	%:lP
rejeté _ #	2?l@
rejeté _ votre	8Gr,
rejeté le	2?l@
rejeté le #	2?l@
rejeté par	4E_U
rejeté par votre	8Gr,
rejetée	:,r1
reken	lMR&
reken :	JJ^?
reken : ¤	JJ^?
reken _ #	EU.b
reken _ betaald	]KM=
reken _ de	Z?U9
reken _ helemaal	hB8=
reken _ hoeft	3hGI
reken _ je	TDX3
reken _ naar	VCT=
reken _ niet	5aY;
reken _ per	;_JK
reken _ te	3Ap3
reken _ van	j?<6
reken _ ¤	JJ^?
reken af te	;Ig>
reken afgeschreven	gM<J
reken afschrijven	:Kh?
reken al	]KM=
reken al betaald	]KM=
reken bij	[J=[
reken deze	;ZXD
reken gaat	YBS;
reken gaat naar	VCT=
reken geboekt	aJH?
reken gebracht	^W>.
reken gehaald	eIA>
reken ik	De<;
reken ik niet	De<;
reken is	_I;P
reken is helemaal	hB8=
reken is niet	:@g@
reken is per	;_JK
reken staat	]K?N
reken u	7iIN
reken u hoeft	7iIN
reken van	bMK7
reken van #	>^=P
reken van de	T@Y:
reken van je	eF<<
reken werkgever	W=T;
reken worden	C<e=
reken zelf	GFaD
rekenen	W:GW
rekenen _ de	MO?_
rekenen _ ¤	HLf:
rekenen vanaf	MO?_
rekenen vanaf de	MO?_
rekenen wij ¤	HLf:
rekeningen	W<[0
rekeninghouder	55q6
rekeningnummer	?FTV
rekent	Gj?-
relance	,Lh9
relance :	Ca5a
releas	8:dK
releas on	D<f9
release	;EYK
release the	?Ic;
relevé	8PLa
relevé _ #	BIGd
relevé _ carte	B=5h
relevé _ compteur	FEFa
relevé _ votre	:=m=
relevé de	5USX
relevé de carte	B=5h
relevé de votre	:=m=
relevé du	>BAk
relevé du #	BIGd
relevé du compteur	GEFa
relevé réel	@@=f
rellenar	DHc?
rellenar _ entregar	HLa?
rellenar y	GLa@
rellenar y entregar	HLa?
rellene	AHf@
rellene _ impreso	DHbE
relève	7DCf
remain	9Fs9
remain _ #	K??d
remain _ is	IMb8
remain _ property	?@MY
remain _ to	FMj7
remain _ ¤	<0p%
remain balance	91m<
remain balance is	IMb8
remain balance ¤	>0m(
remain on	:Jf?
remain outstand	>Ef:
remain payable	;;t0
remain responsible	INc>
remain ¤	L?@b
remain ¤ #	L?@b
remainder	;<^N
rembour	D6r)
rembourse	;DUV
remboursement	N;XL
remboursement de	@KIa
rembourser	6i<4
remboursera	8Iq8
remboursera ensuite	FMd;
remboursera sur	;KeI
rembourseron	AFf;
rembourson	KIe;
remboursé	5Xs'
remboursé par	EBd>
remboursée	=EgB
remboursée par	=EgB
remettre	V?CW
remettre _ livreur	]AQ8
remettre au	Z@LG
remettre au livreur	]AQ8
remgeld	(2w/
remgeld _ laste	AKb?
remgeld ten	AKb?
remgeld ten laste	AKb?
remi	OY>Q
remi à	^AO:
remind	HJCa
reminder	'0Hd
reminder _ #	C@;f
reminder notice	LJ<_
remise	*fNF
remise #	AbG5
remise # %	AbG5
remise _ %	AbG5
remise _ accordée	6q07
remise _ de	FaA?
remise _ sur	G8i;
remise _ totale	L^>C
remise gracieuse	@Y[/
remise gracieuse accordée	Df;?
remise gracieuse totale	L^>C
remise totale	9l68
remise totale accordée	:h9?
remise totale de	I^E@
remit _ #	>GNX
remit by	@GWQ
remitt	,oF,
remittance	R:AY
remov	,xH5
remov from	>f6I
removal	A=Bd
remplace	<-{4
remplace _ du	L>bE
remplace _ facture	H7mB
remplace _ précédente	?=g7
remplace celui	J>aH
remplace la	>1v5
remplace la facture	H7mB
remplace la précédente	?=g7
remplacement	;:Bj
remplacé	7eX:
remplacé _ celui	Fe;?
remplacé par	8^_4
remplacé par celui	Fe;?
remplacée	?p94
remplacée _ la	Ao94
remplacée par	?p94
remplacée par la	Ao94
remplissez	MJd<
remplissez _ formulaire	MJd<
remplissez le	MJd<
remplissez le formulaire	MJd<
rend	<E^N
render	A[=Q
rendez	P9VT
rendez _ annulé	KBd?
rendez _ non	I@j5
rendez vous	P9VT
rendez vous annulé	KBd?
rendez vous non	I@j5
rendu	aM3G
renew	dE?G
renew _ #	dIN;
renew on	gJP8
renew on #	aJP>
renewal _ void	A>d=
renewal is	A>d=
renewal is void	A>d=
renewal notice	?a;G
renonce	?g:?
renoncer	IAc=
renoncer au	IAc=
renonciation	LWQ?
renonçon	4t2/
renonçon au	=h=8
renonçon aux	Hc<A
renonçon à	>aFA
renouvellement	cNB?
renovación	dE[/
renovación _ #	jIA7
renovado	KJ=_
rent	G8Pa
rent #	ALBb
rent _ #	=J;j
rent _ :	2M6r
rent _ april	9Lj7
rent _ be	>O_L
rent _ may	cIN:
rent _ the	>JYP
rent _ this	aLQ:
rent _ ¤	HL<c
rent account	AKCa
rent demand	EF?b
rent due	HMAc
rent for	]FW;
rent for april	9Lj7
rent for may	cIN:
rent for the	CMCc
rent for this	aLQ:
rent is	PK7d
rent receiv	aOEA
rent ¤	BL@g
rent ¤ #	BL@g
renta	-UEb
renta #	F/Gg
renta del	>KEc
rental	a@DM
rental #	<LAf
rental _ :	@M;f
rental _ be	cNBA
rental will	cNBA
rental will be	cNBA
rente	]8,a
rente einbehalten	cCA=
rentrée	8BZU
renueva	dK@C
renueva automáticamente	aNDI
renuncia	?b?R
renuncia a	?b?R
renunciamo	>l83
renunciamo a	Hf<8
reopen	FMb>
repa	;;<n
repa _ #	BD<j
repa annulé	GDi6
repair	[7FT
repairer	^GL<
repairer direct	^GL<
reparación	eIK-
reparación _ de	?HaF
reparación _ garantía	_PJ0
reparación en	_PJ0
reparación en garantía	_PJ0
reparación fuera	?HaF
reparación fuera de	?HaF
reparatie	VQP?
repartidor	i;?0
repayment	KD>b
replac	-Rp1
replac _ invoice	@Ei0
replac by	:pC1
replac by invoice	Jk5;
replac our	D?f;
replac the	J?aE
replace	@?;h
replace _ ¤	DD;e
replacement	9Y/g
replacement :	DA8h
replacement : ¤	EB8g
replacement _ ¤	A@6k
replacement cost	CHCa
reply	CB<h
report	7;@m
report _ #	HLBb
report and	II=c
reporté	fD><
reporté sur	fD><
reposición	=S9f
reposición _ el	IK<e
reposición en	GZ=X
reposición en el	KKAa
representation	FLa9
reprint	<;k6
reprise	@DFc
reprise des	CLLa
représenté	[B8V
représenté _ #	hK8B
représenté le	hK8B
représenté le #	hK8B
requerimiento	1ROT
requerimiento _ pago	7QVJ
requerimiento de	7QVJ
requerimiento de pago	7QVJ
request	A>n=
request _ a	JHf9
request _ payment	VLU0
request for	PFa>
request for payment	VLU0
request premium	KaH;
requiere	Nb3Q
requiere pago	;fCC
requir	_P0Z
requir to	AOIa
reserva	5JR_
reservar	Q9a2
reserve	FGBa
reserver	29dY
reserviert	@C_O
resi	?:ba
residencia	VG[3
resident	.XUK
residente	6;Ta
residue	;gE6
residuo	a"^=
residuo #	46r0
residuo # ¤	46s.
residuo :	d=V.
residuo _ #	"<~3
residuo _ zero	~A"@
residuo _ ¤	W&p"
residuo zero	q20<
residuo zero ¤	o22;
residuo ¤	a:X-
residuo ¤ #	"=~0
residuo ¤ zero	~A"@
resign	?VRO
resign _ #	FWX>
reso	EK@d
resolución	:]2b
resolución _ #	DeB;
respect	:7Wa
respinta	>9k7
respinto	"0~I
respinto _ banca	1DQf
respinto _ sua	@JaG
respinto dalla	"Bka
respinto dalla banca	1DQf
respinto dalla sua	@JaG
respinto la	C<dA
responsabile	=?>e
responsabile del	CDCa
responsable	P=4b
responsibility	N6XL
responsibility :	5Fm6
responsibility : ¤	5Fm6
responsibility _ zero	lA1A
responsibility _ ¤	5Fm6
responsibility ¤	a>H;
responsibility ¤ zero	lA1A
responsible	??^R
responsible _ the	BAi7
responsible for	@@fB
responsible for the	BAi7
rest	@4n?
rest #	7Ki=
rest # ¤	7Ki=
rest _ #	%A_X
rest _ voor	=JaD
rest _ ¤	7Ki=
rest ist	>LLY
rest komt	;@j7
rest of	B@VS
rest zahlbar	;Ho2
rest ¤	]>N?
rest ¤ #	*@oC
resta	C#eN
resta #	/Bq3
resta _ #	+HnR
resta _ a	@Ig7
resta _ pagar	>Jd=
resta _ pagare	@3XV
resta _ suo	9Il9
resta _ ¤	^@V:
resta a	5GN^
resta a suo	9Il9
resta da	@4ZU
resta da pagare	@3XV
resta la	5Li>
resta por	4Fn6
resta por pagar	>Jd=
resta sospesa	=FMX
resta zero	oJ0A
resta zero ¤	eL7K
resta ¤	ZKJ9
restado	@Fd<
restamo	b@O:
restamo _ la	b@O:
restamo de	b@O:
restamo de la	b@O:
restano	0,z?
restano #	>Ie@
restano _ #	>2u1
restano _ a	BIaF
restano _ pagare	AIbD
restano da	>DWU
restano da pagare	AIbD
restano ¤	>2u1
restano ¤ #	>2u1
restant	[PN>
restant _ #	,2q8
restant _ payer	JB@a
restant _ zero	~,#4
restant due	G=m6
restant van	:Bl5
restant ¤	]0]7
restant ¤ #	,2q8
restant ¤ zero	qG-G
restant à	JB@a
restant à payer	JB@a
restante	58aE
restante _ #	68YL
restare	EDf:
restauration	AADb
restauration scolaire	EBFa
restbedrag	CY[=
restbetrag	]MR7
restbetrag #	';u=
restbetrag # ¤	)EqA
restbetrag :	d>E6
restbetrag _ #	5YaB
restbetrag _ ¤	Z@P=
restbetrag bis	JEd<
restbetrag von	:[SD
restbetrag von #	:[SD
restbetrag zero	y@&7
restbetrag zero ¤	qD*F
reste	L8VS
reste #	)CmD
reste # ¤	)CmC
reste _ #	*7jJ
reste _ :	RYS?
reste _ charge	?CYT
reste _ par	@Kf;
reste _ régler	5CTU
reste _ verser	@LaB
reste _ votre	WE5]
reste _ zero	pE17
reste _ ¤	ZBX>
reste due	;2v/
reste dû #	,9nD
reste dû :	RYS?
reste dû par	BLc@
reste dû zero	pE17
reste zero	pH06
reste zero ¤	pH06
reste à charge	?CYT
reste à régler	5CTU
reste à verser	@LaB
reste à votre	WE5]
resteert	L;b5
resteert _ #	*?x:
resteert ¤	W=T:
resteert ¤ #	*?x:
restent	)9oB
restent _ votre	:Nj:
restent dus	C<ZO
restent à	:Nj:
restent à votre	:Nj:
restentgelt	A>aK
restentgelt bis	A>aK
restera	<N_R
resterende	4]UC
resterende schuld	C_R:
resterende termijnen	C]R9
restforderung	;<n/
restituire	@IaJ
restituire firmato	AIcD
restituito	9gG7
restitutie	BJf8
restitution	aJJ@
restitution _ véhicule	aJJ@
restitution du	aJJ@
restitution du véhicule	aJJ@
restituzione	@Ij6
restituzione del	@Ij6
restituée	9g=0
restlaufzeit	A>VT
restlichen #	GMl3
restlichen # ¤	GMl3
restlichen _ ¤	GMl3
restmüll	GELa
restmüll #	GELa
restmüll # l	GELa
restmüll _ l	GELa
resto	@9o?
resto #	BKaB
resto # ¤	BKaB
resto :	aJA@
resto : #	aJA@
resto _ #	aB8K
resto _ precio	VFO?
resto _ ¤	]JN:
resto a	-?mE
resto corre	AMaH
resto de	6CcP
resto del	TDS;
resto del precio	VFO?
restock	GDe;
restock charge	GDe;
restschuld	<_5J
restzahlung	A=U]
resté	7:l8
resté _ suite	@AaA
resté sans	@AaA
resté sans suite	@AaA
restée	GEc>
resuelve	CHb>
result	@A>e
resultado	i0>)
resultado _ ingresar	8Ll7
resultado a	i0>)
resultado a ingresar	8Ll7
resultante	P>[7
resultante _ la	P>[7
resultante de	P>[7
resultante de la	P>[7
resumen	HA9_
retain	?:k<
retain _ invoice	EAaC
retain this	@<g>
retain this invoice	EAaC
retainer	R5b=
retainer _ #	[D?S
retainer exhaust	2Iv+
retard	2PH_
retard :	EJ/o
retard _ #	=E?h
retenido	k?;8
retenido _ la	bFD?
retenido _ su	cE@?
retenido de	eCB<
retenido de la	bFD?
retenu	s;70
retenu _ la	bG>E
retenu _ le	fG;<
retenu _ votre	]EP:
retenu sur	n>>3
retenu sur le	fG;<
retenu sur votre	]EP:
retenue	o7I1
retenue _ la	aJQ>
retenue _ salaire	WDY5
retenue _ vos	SG@T
retenue sur	s8C*
retenue sur salaire	WDY5
retenue sur vos	SG@T
retiene	d;K;
retiene _ su	a=S5
retiene de	e;N2
retiene de su	a=S5
retira	Cd7F
retirada	?c<F
retirada de	EBAb
retirado	0s(8
retiramo	Aj;3
retiro	EHFa
retiron	>o.9
retiré	Hj29
retirée	Bh8;
retour	;4iJ
retour #	I@Ia
retour # #	@CBb
retour _ #	<B;h
retoure	?cOG
retourner	EDk9
retourniert	:AEc
retourné	8<q,
retourné _ provision	BAe:
retourné sans	BAe:
retourné sans provision	BAe:
retrait	c3P@
retrait _ #	lD;6
retrait _ le	gB<:
retrait de	qG9.
retrait de #	qG9.
retrait préautorisé	]<[1
retrait préautorisé le	gB<:
retro	?GGa
retta	LdW1
retta _ #	>DGb
retta gennaio	:DJh
retta massima	G?f:
rettifica	>Ff<
rettificata	0jC1
return	*6Se
return _ #	3EQa
return _ fee	@Lj7
return _ to	>KcF
return _ with	B@]I
return _ you	KJb>
return _ your	AF;g
return _ ¤	?GQU
return and	H?ZN
return it with	HLj3
return nsf	@Gn0
return payment	;I]J
return payment fee	AMl3
return stub	E?RT
return stub with	E?RT
return this	EGaD
return to you	KJb>
return unpaid	,Is7
return unpaid #	@Mc?
return with	IK7h
return with your	KL9f
reus	AILb
reus #	AILb
reus # #	AILb
reus _ #	AILb
rev	ACEc
revenu	59kC
revenu impayé	:Fk6
revenue	253r
revers	"zg"
revers #	8u2+
revers # #	?k<5
revers _ #	?k<5
revers _ full	8i6?
revers in	8i6?
revers in full	8i6?
reversal	0u-,
reverse	5@^X
review	:aHO
revis	3Ud5
revis bill	6.jF
revisione	@GFa
revisión	-b4Z
revoca	8Dl5
revoca _ mandato	=Gf;
revoca del	=Gf;
revoca del mandato	=Gf;
revoca della	CKc@
revocare	@Kg<
revocata	#ku"
revocato	"Xs8
revocato _ #	:GRa
revocato _ con	CHa@
revocato il	:GRa
revocato il #	:GRa
reward	096r
rezeption	iK@5
reçu _ #	K>4i
reçu _ :	8[a3
reçu _ la	AIj4
reçu _ le	>EdA
reçu _ mme	OLV@
reçu _ règlement	eCF-
reçu _ sera	>CQT
reçu _ somme	_HE>
reçu _ titre	BcB=
reçu _ ¤	6Em=
reçu aprè	;Ck6
reçu aprè le	>EdA
reçu au	BcB=
reçu au titre	BcB=
reçu de	>IU_
reçu de mme	OLV@
reçu en	p@4:
reçu la	_HE>
reçu la somme	_HE>
reçu le	L@?^
reçu le #	L@?^
reçu votre règlement	WIV.
reçu vous	YCZ;
reçu zero	6Em=
reçu zero ¤	6Em=
reçu à	2DJc
reçue	U@VE
reçue dans	=AaH
rg	4XUQ
rg #	4XUQ
rhône	Z;?O
rhône énergie	;??f
ri	=Ci8
ri ba	?Ej2
rib	38r8
ribera	WD=[
ricalcolo	:Bk7
riceve	5CeS
riceve un	GEbA
ricevere	BGEa
riceverà	Fd<H
riceverà _ nuova	Hc>B
riceverà una	Fa=M
riceverà una nuova	Hc>B
ricevimento	9BaH
ricevimento _ presente	KN:c
ricevimento della	HL5h
ricevimento della presente	KN:c
ricevuta	2DdL
ricevuta _ #	5:_L
ricevuta _ erogazione	Ag98
ricevuta _ versamento	A>h7
ricevuta bancaria	LIj3
ricevuta del	GHd9
ricevuta di	-Zj"
ricevuta di erogazione	Ag98
ricevuta di versamento	D?d=
ricevuta saldo	9El=
ricevute	E^L=
ricevute _ il	E^L=
ricevuti	m7=0
ricevuto	c4O2
ricevuto _ #	DM_>
ricevuto _ di	QFX?
ricevuto _ suo	mH1D
ricevuto grazie	zI+*
ricevuto il	^HI9
ricevuto il #	DM_>
ricevuto il suo	mH1D
ricezione	9Lf=
richiamo	9>:k
richiedere	=Ih>
richiedere l'addebito	AKcA
richiesta	&]QM
richiesta _ pagamento	=XU,
richiesta di	9WV5
richiesta di pagamento	=XU,
richiesta è	?d5N
richiesto	Q_I)
richiesto alcun	?aDH
riconosciuta	>UXD
riconosciuto	6;hD
riconsegna	;IaM
ricordi	GIaG
ricordiamo _ il	ELb?
ricordiamo che il	ELb?
ricordo	<f@5
ricorrente	dDH3
ricorso	8VWF
ricorso _ dal	BTa<
ricorso _ la	H_H9
ricorso _ prefetto	F;MZ
ricorso accolto	Eq.<
ricorso respinto	E8l1
ricovero	@J^K
rid	m%o"
rid _ attivo	>Kj7
rid _ valuta	aD<@
rid attivo	kC57
rid bancario	iC+=
rid non	>Kj7
rid non attivo	>Kj7
ridge	?>Ce
ridotta	C8RW
riduzione	<7dI
riduzione del	@?m2
rien	~V%(
rien _ cette	@cGC
rien _ la	gI9F
rien _ le	<aDQ
rien _ payer	iM28
rien _ régler	uG*=
rien _ verser	jI5@
rien ne	Oa8Q
rien pour	=hB9
rien pour cette	@cGC
rien pour le	DaE>
rien verser	f=<>
rien à	~A"3
rien à la	gI9F
rien à payer	iM28
rien à régler	uG*=
rien à verser	jI5@
rientra	DcE8
riepilogo	aL@N
riesgo	:<QZ
rifiutata	'6r9
rifiutato	,@uD
rifiuti #	aHT:
rifiuti # :	aHT:
rifiuti _ :	aHT:
right	S4RT
right one	G;f=
right to	;ARX
rijden	?=<f
rilasciata	XET6
rilevata	<FHg
rilevata _ #	BMKa
rilevato	G96h
rimandato	DLd<
rimandato _ l'addebito	DLd<
rimandato indietro	DLd<
rimandato indietro l'addebito	DLd<
rimborsa	'5sL
rimborsa solo	=GK^
rimborsabile	>?YQ
rimborsare	CJg8
rimborseremo	<Bo*
rimborso	Y7W:
rimborso _ fondo	CMaB
rimborso _ sua	AJaD
rimborso al	CMaB
rimborso al fondo	CMaB
rimborso alla	AJaD
rimborso alla sua	AJaD
rimborso del	i<E/
rimessa	BAg1
rimessa diretta	BAg1
ring	E=QZ
ring _ on	=DDd
ring _ or	_M[7
ring _ with	JLj6
ring us or	_M[7
rinnova	bIEC
rinnovo	V<c-
rinnovo _ :	fL:?
rinnovo _ automatico	bN?G
rinnovo _ suo	5Dn3
rinnovo automatico	YGX6
rinnovo automatico :	fL:?
rinnovo non	=IfC
rinuncia	7k9:
rinuncia _ studi	HFcD
rinuncia agli	HFcD
rinuncia agli studi	HFcD
rinuncia al	8m5:
rinunciamo	7r2.
rinunciamo _ di	?f9@
rinunciamo all'incasso	?f9@
rinunciamo all'incasso di	?f9@
rinunciare	J9VW
rioolheff	J99i
ripam	aBI>
riparazione _ garanzia	ZVC9
riparazione fuori	=JaJ
riparazione fuori garanzia	=JaJ
riparazione in	_X7:
riparazione in garanzia	_X7:
riparto	0=@l
ripresentato	ZGN?
riscaldamento	6<6p
riscatto	_A;H
rischio	BB?c
riscontro _ #	JLe;
riscossione	?AUQ
rise	=FGc
riservata	<D[P
risico	@8h@
risico #	;DYM
risico _ ¤	OHc4
risk	FJCa
risolto	JJ?a
risparmia	7IaN
risparmia #	<NVV
risparmia # ¤	<NVV
risparmia _ ¤	<NVV
risulta	9.Pe
risulta _ alla	=HK[
risulta _ pagata	D?bH
risulta _ saldata	aG9]
risulta _ suo	=J^O
risulta non	;Ah@
risulta pagato	9Eh>
risultano	a/9R
risultano _ pagate	lC/B
risultava	>I_L
ritardo	@=La
ritardo _ #	E>aB
ritardo _ applicati	KK?^
ritardo saranno	KK?^
ritardo saranno applicati	KK?^
ritenuta	:Mo1
ritenute	9;j8
ritirata	"~?"
ritirato	a?K<
ritirato _ #	EFbF
ritiriamo	Gf;=
ritprij	U@SL
ritprij _ #	ZGV7
ritprij ¤	ZGV7
ritprij ¤ #	ZGV7
riuscito	]:T(
riuscito :	gE>3
riuscito : ¤	iG:4
riuscito _ ¤	mE72
river	?><i
rivolga	?=?d
road	87Hj
rocío	DBEb
rodrigo	=?@g
rogamo	)]WM
rogamo _ la	/Pm2
rogamo _ tenga	IaO?
rogamo haga	Fa:U
rogamo no	HaJ<
rogamo no tenga	IaO?
rogamo que	EDHb
roll	NB>a
roll #	7FIi
roll # #	8FJh
roll _ #	6BGf
roma	>CHe
roma #	@LNa
rompa	:m74
rompa _ factura	>e?>
rond	jD?=
rond #	eA<B
rond _ #	eIL5
rond de	cJN7
rond de #	cJN6
roof	=;=k
roof _ #	EDCa
roof ¤	EDCa
roof ¤ #	EDCa
room	G:Ff
room _ rout	YHV<
room tax	YHV<
room tax rout	YHV<
rosa	P69a
rosario	<??g
rose	FHHg
rose penney	JJKa
rosso	29j:
rosso _ #	29j:
round	>JCe
roussel	DCGa
rout	YHV<
rout _ master	YHV<
rout to	YHV<
rout to master	YHV<
row	>CCf
royal	B?Cc
royalti	YBS?
rp	BFDf
rs	B>=r
rs #	B?=p
rs # for	:MIf
rs _ for	:MIf
rsa	WET<
rt	9@@i
rt #	6@Cl
rubinetto	9AFg
rubén	:BDg
rue	;?<m
rue des	BCCe
rue du	BHDc
rufnummer	CHHa
ruitschade	b>L:
ruitschade :	b>L:
ruiz	BFCd
rule	:4Ta
rule #	H9_I
rum	uFJ)
rum #	gKD9
rum _ #	nEO-
rum cop	GF^>
rum cop #	GF^>
run	E<=g
run _ on	aJCB
run out	=HaK
rundfunkbeitrag	_P_-
runn	=ZGR
runs	ZB1U
runs _ #	BLIb
runs _ the	cM:I
runs on	gN;=
ruolo	@IAb
rural	>G?d
rut	=A>g
ruth	<;Ai
règle	y>;'
règle directement	nC;4
règle par	9Kg<
règlement	Z@PF
règlement #	YI;V
règlement : #	+HbV
règlement : chèque	;K[O
règlement : prélèvement	hM?A
règlement : virement	>KdC
règlement _ #	/Aa^
règlement _ attendu	;XE]
règlement _ chèque	5CWW
règlement _ croisé	H8US
règlement _ effectuer	a>R5
règlement _ la	T9NS
règlement _ le	:C;i
règlement _ par	aL=P
règlement _ prélèvement	lL8>
règlement _ virement	>KdC
règlement attendu	=^@P
règlement de	Q8WD
règlement de la	X9P9
règlement le	:NdN
règlement par chèque	=CNY
règlement par prélèvement	aL<F
règlement à	]=JE
règlement à effectuer	a>R5
réception	E2eH
réception de	=BWY
réception du	AEc<
réclamation	:9_P
réclamation _ dispense	LG_?
réclamation _ la	KJe:
réclamation ne	HBl.
réclamation ne dispense	LG_?
réclamation ne vous	MJa?
réclamé	5l:8
réel	>?<g
réell	5A_M
réf	<BAe
référence	>=Di
référence client	@Mc?
régie	=4@k
régl	aDL0
régl :	aDL0
régler	2GbU
régler # ¤	GLa>
régler _ #	KNb@
régler _ cabinet	IOa@
régler _ ci	M@aL
régler _ l'arrivée	RGW=
régler _ le	TH;c
régler _ somme	5JWa
régler _ vos	ILa;
régler _ ¤	GLa>
régler au cabinet	IOa@
régler avant	GJDa
régler avant le	GJDa
régler celle	M@aL
régler celle ci	M@aL
régler cette	;BbI
régler cette somme	HK<e
régler en	@GTT
régler la	7GdM
régler la somme	8NeD
régler par la	GJd=
régler par le	bJB@
régler par vos	ILa;
régler pour	GK9g
régler à	KFa8
régler à l'arrivée	RGW=
réglez	/CbM
réglez _ la	BMe@
réglez la	?JXP
réglez nous	?Fi:
réglon	RIX?
réglon _ garage	RIX?
réglon le	RIX?
réglon le garage	RIX?
réglé	U6QG
réglé #	PH_/
réglé # ¤	SH[2
réglé :	=If=
réglé : #	=If=
réglé _ #	8Ik9
réglé _ carte	fL;F
réglé _ cb	aJBF
réglé _ facture	GFaL
réglé _ ¤	@Bl/
réglé cette	GFaL
réglé cette facture	GFaL
réglé directement	hK7D
réglé par	xE.4
réglé par carte	fL;F
réglé par cb	aJBF
réglé zero	/FpB
réglé zero ¤	/FpB
réglé à	fLO2
réglée	M5[G
réglée #	:JaR
réglée # e	:JaR
réglée _ #	IAa3
réglée _ e	:JaR
réglée le	A?h/
réglée le #	IAa3
réglée par	mE8=
régularisation _ #	@CK_
régularisation _ charg	V^Q9
régularisation _ fait	ZDS9
régularisation annuelle fait	ZDS9
régularisation de	bDD=
régularisation des	8_Y;
régularisation des charg	8_Y;
réjean	DBDc
réparation	a-OH
réparation _ garantie	a2R7
réponse	=E=g
réseau	??Cd
réservation	M?]C
réserve	@Cm6
réservé	@G_I
résidence	B>>e
résidence les	CEEc
résiduell	=BCd
résiliation	L3]O
résiliation _ cotisation	JCa?
résiliation _ défaut	KAaF
résiliation anticipée	KIk6
résiliation pour	H<h;
résiliation pour cotisation	JCa?
résiliation pour défaut	KAaF
résilier votre	KKh8
résilié	?XVE
résilié _ de	IHaH
résilié le	G;XT
résilié le #	G;XT
résilié merci	IHaH
résilié merci de	IHaH
rétractation	3nG3
rétractation enregistrée	=i7=
révoquée	6>l6
révoquée _ #	8>j:
révoquée le	8>j:
révoquée le #	8>j:
rééditée	>6jA
rôle	:<7p
rôle _ #	>I<h
rückforderungsbeleg	>aXC
rückfragen	IE>a
rückgabe	7;hB
rücklastschrift	-,p8
rücklastschrift #	C?k4
rücklastschrift _ #	:7u*
rücklastschrift _ deckung	EFa>
rücklastschrift mangel	EFa>
rücklastschrift mangel deckung	EFa>
rücklastschrift vom	@<m3
rücklastschrift vom #	@<m3
rücklastschriftgebühr	+;~"
rücklastschriftgebühr _ #	>Wc6
rückmeldefrist	aF9L
rückmeldung	;>[T
rückseite	K4QX
rückstand	>;@i
rückstand _ #	EF>b
rückzahlung	9Dh7
s	Q95n
s #	W2BV
s _ #	9^7e
s _ a	=?aL
s _ c	FCDa
s _ p	YE?V
s a	17Sl
s l	]B2U
s n	FCDa
s n c	FCDa
s p	=>aM
s p a	=?aL
s ¤	<E;n
s ¤ #	<E=l
s'appliquent	CLa@
s'est	H?j5
s'il	4?Ff
s'élève	DJAa
s'élève _ #	DJAa
s'élève à	DJAa
s'élève à #	DJAa
sa	N6Ba
sa charge	hCD3
sa part	@OYO
sabato	=B6j
sabato #	CF@c
sacco	@EFa
sachen	==;d
sachspende	.w0,
said	8ACj
saint	96=l
sainte	@@Ad
saisie	SQ?Y
saisie administrative	cK>C
saisir	HH<d
saison	869p
saison #	BDDe
sala	9:7r
salaire	b<M>
salari	o8C0
salari _ mogelijk	=HcI
salari niet	=HcI
salari niet mogelijk	=HcI
salario	d;<B
salarié	^CO=
salda	mC>3
salda la	XKO@
saldada	}8++
saldare	);jF
saldare entro	JK=d
saldata	h8K:
saldata non	eD=K
saldate	jG5N
saldato	n=D6
saldiert	uC2/
saldo	b7UB
saldo _ #	#%rH
saldo _ :	]7a"
saldo _ consegna	8Lj<
saldo _ de	MaW'
saldo _ el	fG;?
saldo _ favor	Q8VF
saldo _ il	^<DM
saldo _ la	_D:T
saldo _ presente	QBa4
saldo _ uw	S=LQ
saldo _ zero	QgE%
saldo _ ¤	b1AQ
saldo a	NP_/
saldo a favor	R:^7
saldo alla	8Lj<
saldo alla consegna	8Lj<
saldo anterior	.4bX
saldo anterior zero	/4u.
saldo con	lH;@
saldo de	:WKU
saldo della	R7e/
saldo della presente	QBa4
saldo despué	R=[,
saldo despué de	S?V2
saldo deudor	g5L.
saldo dopo	YGK<
saldo dopo il	YGK<
saldo dovuto	V4]/
saldo dovuto :	R@_,
saldo dovuto ¤	X:QC
saldo finale	[CV5
saldo in	<FGb
saldo insuficiente	55j>
saldo na	RDT;
saldo na uw	RDT;
saldo nihil	XUD@
saldo ontoereikend	;9l9
saldo op	D@VX
saldo pendiente	QCa9
saldo pendiente :	3Ml<
saldo pendiente zero	eI:H
saldo precedente	6Dl8
saldo precedente ¤	6Dl8
saldo zero	j:=?
saldo ¤ #	/0aO
saldo ¤ zero	_RC6
sale	U82m
sale _ #	<FBg
salida	7a3b
salió	=I[Z
salle	C>Ba
saludo	D=Ab
salutation	>>Be
saluti	L63h
salvatore	;<?i
salvo	JAk7
salvo _ fine	FKe6
salvo buon	FKe6
salvo buon fine	FKe6
salón	C>Bf
same _ charg	EFAa
same as	_J@M
same day	?F^I
same day charg	EFAa
samedi	?:9l
samedi #	FACe
samen	B:0q
samira	A==f
sample	-~'"
sample bill	;q9+
san	51:q
sancion	?A]O
sancionador	;i98
sanción	CaP<
sanción _ #	DQY=
sanción de	>HM^
sanción de #	DQY=
sanción se	aL>I
sandra	>??h
saneamiento	BBBa
sanita	_B[/
sanitaria	<:@f
sanitario	TAV;
sanitario nazionale	cI=F
sankt	?>;f
sans	DhBE
sans _ :	JcAD
sans _ ;	LK@b
sans _ avis	GE9g
sans _ comptable	IaD@
sans _ de	I8dE
sans _ ni	=EaM
sans autre avis	IF<d
sans effet	F^R8
sans frai	eG3T
sans intervention	dJ?A
sans intervention de	dJ?A
sans limitation	HBaC
sans limitation de	HBaC
sans objet	<~1"
sans provision	>?i7
sans règlement	:<]T
sans suite	:kK.
sans valeur	DdG9
sans valeur comptable	IaD@
santa	9::l
santi	DABb
santé	;>P^
sanzione	5LPU
sanzione confermata	C6g<
sara	G;j?
saranno	>6m>
saranno applicati	KK?^
sarl	>@&w
sarr	CBFb
sarà	W3YH
sarà _ a	?JZT
sarà _ dal	UJZ;
sarà _ dalla	TIT?
sarà _ il	[G=[
sarà _ in	[<^0
sarà ripresentato	ZGN?
sarà scalato	NJ];
sarà scalato dal	NJ];
sarà trattenuta	XA]2
sat	9W7b
sat #	:=:l
sat # jan	FLCa
sat _ jan	FLCa
satisfecho	bBH:
satisfi	gJA=
satispay	a?LK
saturday	HB?d
sauer	@@Cd
sauf _ franchise	@ObA
sauf la	@ObA
sauf la franchise	@ObA
save	0AYT
save #	=ENW
save _ #	9JdE
save a	@CLW
save ¤	9JdE
save ¤ #	9JdE
saved	THe-
saved _ your	SNa<
saved card	eNC>
saved in	^LX7
saved in your	SNa<
saving account	XLX>
say	YD<S
says	8AHc
sbagliato	6iA;
scad	T?;X
scad #	UB<R
scad # #	UB<R
scad _ #	UB<R
scade	,9aO
scade _ #	8@9m
scade _ :	:Bu*
scade il	.:j?
scade il #	8@9m
scade il :	:Bu*
scadenza	[8>Y
scadenza #	R8MS
scadenza # #	]?OG
scadenza :	LD1Z
scadenza : #	LD1Z
scadenza _ #	a=LJ
scadenza _ :	aL:G
scadenza il	@K]O
scadenza il #	@K]O
scadenza rata	[E8J
scadenza rata :	aL:G
scadenze !	IJf;
scaduta	&-kJ
scaduta _ #	:HJa
scaduta _ non	FEaF
scaduta il	6@Df
scaduta il #	:HJa
scaduto	4?TZ
scalata	q2?3
scalata dal	p9/6
scalati	gE?9
scalati dal	cEB=
scalato	c5U,
scalato _ credito	hB:;
scalato dal	^;U3
scalato dal credito	hB:;
scale	A=9i
scaliamo	cIB<
scaliamo _ carta	aIC?
scaliamo dalla	aIC?
scaliamo dalla carta	aIC?
scan	?TOU
scannen	@C@c
scartata	EXU<
scartata _ sdi	EXU<
sceglie	EIj2
scelto _ in	ZGL=
scelto l'addebito	ZGL=
scelto l'addebito in	ZGL=
schade aan	XI:^
schadenersatz	>:Fb
schadevergoed	>58j
scheck	<<i8
scheck _ nur	CCa>
scheck werden	CCa>
scheck werden nur	CCa>
schedul	h<a0
schedul #	jE38
schedul # #	aH4C
schedul # february	dJJ<
schedul _ #	j?O3
schedul _ date	<MEf
schedul _ february	dJJ<
schedul for	iF4<
schedul for #	aK=C
schedul read	BLGa
schedul withdrawal	ZBY8
schedul withdrawal #	ZBY8
schedule	6=Ce
schelden	8gI5
schelden we	8gI5
scheldt	Bf<9
scheldt _ de	Bf<9
scheme	Q_:@
schijf	B@Ac
schlichtungsstelle	I<?d
schlussrechnung	1+u0
schlüsselübergabe	EJk5
schon	c17W
schon _ :	]L<R
schon bezahlt	bECH
schon bezahlt :	]L<R
school	O0Ha
school bus	aIF?
school fees	T=9[
school meal	HGf9
school trust	SEW8
schoolreisje	>^BT
schoolreken	V:<Y
schoonmaak	A<<f
schort	?9UT
schort _ betal	@<LZ
schort _ betalingsverplicht	IHf:
schort de	?9ST
schort de betal	@<LZ
schreiben	JP;a
schreiben _ als	JAdB
schreiben _ gegenstandslo	E@e>
schreiben _ maschinell	LD;b
schreiben als	E@e>
schreiben als gegenstandslo	E@e>
schreiben bitte	IWQ?
schreiben bitte als	JAdB
schreiben wurde	KC8e
schreiben wurde maschinell	LD;b
schreinerei	B?Cc
schriftelijk	6BId
schriftelijk of	>K]H
schriftelijk te	MH>b
schriftlich	CA9f
schrijf	LJaA
schrijven	tAT"
schrijven _ #	gFC:
schrijven _ af	dCT5
schrijven _ bedrag	KJ?a
schrijven _ de	?Hi9
schrijven _ gewoon	cHB@
schrijven _ het	UL_;
schrijven _ rond	gM<I
schrijven _ vanaf	SMT=
schrijven de	iG?8
schrijven dit	PE=X
schrijven dit af	aGBE
schrijven het	dG=D
schrijven we	tCK&
schrijven wij	JEd1
schrijven wij af	EKaA
schrijven wij het	;NeH
schuld :	Z<W.
schuld is	A]9P
schuldeiser	?=Ad
schulden	_79a
schuldig	b4=J
schule	QA;a
schulgeld	;6=k
schuljahr	DC>d
schäden	CE9e
schäden die	FH>a
schön	?@>d
schüler	B@8g
schülerin	=A?f
schülerin :	=A?f
science	C<Dc
scolair	[KN;
scolaire	8;1s
scolarité	<CFc
scolastica	O=PT
sconto	+BaR
sconto #	DVR8
sconto # %	DVR8
sconto _ %	DVR8
sconto _ ¤	63n<
sconto zero	63n<
sconto zero ¤	63n<
scoperta	B<M_
scoperto	aFEQ
scorso	_G:N
scout	8@Ci
scratch	@GAc
screen	:EFf
scritto	?@Ja
scrivi	C>Da
scuola	B8Ak
scuolabu	CG@a
scusiamo	AbJ6
scusiamo _ il	EaS;
scusiamo per	EaS;
scusiamo per il	EaS;
sdd	v0i"
sdd _ #	a>b/
sdd _ attivo	AKc>
sdd a	aMAA
sdd attivo	VKQ>
sdd da	FIb?
sdd del	NH[;
sdd del #	NH[;
sdd il	_H?E
sdd il #	_H?E
sdd insoluto	+=x.
sdd mandato	t:0/
sdd mandato #	fJA<
sdd non	<Ik3
sdd non attivo	AKc>
sdd respinto	7D[a
sdi	3XTP
se _ #	4JdF
se _ a	P@@a
se _ al	_9O:
se _ aparte	<IcA
se _ attivato	1KlH
se _ automáticamente	mL1@
se _ cada	WN9]
se _ cargar	?LaM
se _ cargará	BOaE
se _ cargo	hI=6
se _ chequ	I>q(
se _ cobrado	^QI@
se _ cobrará	_XC?
se _ de	qE1A
se _ del	]B@T
se _ descontará	aHE@
se _ devolucion	K?G]
se _ el	YMU<
se _ en	D=eK
se _ fattura	8IaQ
se _ già	.CjK
se _ igual	E@e9
se _ l'addebito	<MKZ
se _ la	Aa_4
se _ nada	EeB7
se _ non	BC9h
se _ paso	PKa?
se _ podido	CGaD
se _ por	>SHZ
se _ reembolsará	>Ml6
se _ sin	Ec<I
se _ sola	fLB=
se _ solo	kC99
se _ un	GI/q
se _ una	@@eD
se _ y	La;L
se _ ¤	hM<>
se _ è	F:aK
se abona	6Hl:
se abona en	<Kg>
se abonará	0Do:
se adeudará	fJ?9
se adeudará en	fJ?9
se admiten	J?Da
se anula	H?f:
se aplicará un	MK<a
se carga	mF78
se cargan	RI_8
se cobra	TW_3
se cobra el	IEj6
se cobra igual	E@e9
se cobrará	W]O-
se cobrará en	RAX6
se debita	_?9Q
se debita de	R?<Y
se debitará	hKC;
se deja	Ff?<
se deja sin	Ff?<
se descontará	aI>R
se descuenta	^CO<
se descuenta de	^EJ?
se devolverá	HJc<
se emitió	Ee@@
se emitió por	EcC@
se encuentra	oK0?
se estima	I[a0
se exige	@T]5
se factura	I?g;
se fait	?GLY
se girará	_]@8
se ha	C:aM
se ha attivato	1KlH
se ha cobrado	^QI@
se ha già	.CjK
se ha podido	CGaD
se hace	mE97
se hace cargo	fI@7
se han	gE=?
se hará	[KL?
se hizo	Ia=L
se il	3>bM
se la	Ea0c
se le	hWA7
se le cargará	BOaE
se le cobrará	_XC?
se le descontará	aHE@
se lo paso	PKa?
se mantiene	F4fA
se non	:7Pc
se paga	(?z7
se paga en	3In<
se pagan	8MX_
se pagó	a9R2
se pagó el	P;^9
se pasa	aDM@
se pasa por	^GX/
se pasará al	WJ;R
se pasará por	>DeA
se pudo	=Ck;
se pudo cargar	?LaM
se renueva	aM@H
se renueva automáticamente	aNDI
se resuelve	CHb>
se retiene	d;Q2
se retiene de	d;Q2
se retira	Cd7F
se règle	9Kg>
se règle par	9Kg<
se suspendió	EaM4
se terminant	XHO;
se terminant par	XHO;
season	/aQJ
season ticket	@a_,
seat	L@>e
sech	-@W_
sech monate	DKBa
sech teilbeträge	DMg9
sech wochen	GG=a
second	3@:{
second _ on	ALAe
second half	EH@d
second payment	BLBb
second payment on	EMDa
seconda	5:Kc
seconda _ scaduta	=KaD
seconda rata	->WY
seconda rata scaduta	=KaD
secondary	8@aI
secondo	^I:X
secretary	>=@f
secretaría	3<aX
secrétariat	CBAc
section	96Lh
section #	EHAc
secure	K@a@
security	R>[F
security benefit	eL;A
security deposit	XIc8
sede	9>Ua
see	Vw;-
see #	:jC6
see _ #	4v3,
see _ on	Q;]F
see cn	Ad>>
see cn #	Ad>>
see the	@@^N
see you	a<5Q
see you on	a?6I
seen	6D?l
segreteria	O4IV
segue	4:m1
seguir	>CP[
seguirà	J<aX
seguito	F@NY
seguito di	OC[;
segunda	=BBi
segundo	6;Fm
segundo _ #	>I;f
segundo pago	9N:l
segundo trimestre	^L=Q
segundo vencimiento	>I;f
segundo vencimiento #	>I;f
seguro #	FG;f
seguro _ deceso	[JQ@
seguro _ el	[CS?
seguro _ ha	@MTW
seguro _ la	VGa0
seguro a	ZM@U
seguro colectivo	^IR8
seguro cubre	NAg-
seguro cubre el	aCQ?
seguro de deceso	[JQ@
seguro de hogar	VN:a
seguro del	j?E0
seguro del hogar	QF]5
seguro escolar	BGGa
seguro no	64[Z
seguro nos	CNaB
seguro paga	^KG>
seguro se	RK@V
según	:I5j
según el	D<?d
sehr	@@<j
sehr _ herr	DE@c
sehr geehrte	ECBb
sehr geehrter	DF@c
sehr geehrter herr	DF@c
sei	?F6j
sei mesi	AG9h
seid	DH?a
sein	/8<u
seis	:CaJ
seit	26Nh
seit #	@?6i
seite	;;Fl
seite #	;;Hl
seizoen	2R?c
sekretariat	;<P]
selber	??_J
selbst wir	KM@a
selbstbehalt	M;k/
selbstbeteiligung	]6QD
selbstbeteiligung _ #	4FaH
selbstbeteiligung von	4FaH
selbstbeteiligung von #	4FaH
selbstzahler	*.~#
select	:HbB
self	A>@d
self _ statement	GFFa
self assessment	EABe
self assessment statement	GFFa
sello	T<]=
sello o	A?e=
selon le	_N>U
sem	V_D6
semana	@CO^
semester	<BEa
semesterbeitrag	X=XC
semestre #	CKEa
semi	BJJa
sempre	W6WE
send	P4OY
send _ #	KLa@
send _ anyth	cKC:
send _ cheque	X@QJ
send _ money	ZL;a
send _ your	HNaA
send a	eGN9
send a cheque	fIJ4
send cash	7CcT
send in	IMd;
send it by	INa@
send no	bI@C
send payment	bFAG
send the	?AWR
send us anyth	cKC:
send ¤	KLa?
send ¤ #	KLa?
senden	;:k@
senden _ ihnen	E<WT
senden wir	E<WT
senden wir ihnen	E<WT
senior	@=>e
sensi	D@US
sensi _ #	D@US
sensi dell'art	D@US
sensi dell'art #	D@US
sent _ #	8@Hd
sent _ payment	FLj3
sent _ the	<=XU
sent _ your	X<RJ
sent at	ICc>
sent this	ZI?U
sent to	ZKc)
sent to the	CCaC
senza	9UZG
senza _ di	]C9]
senza commissioni	GKe<
sep	_<:H
sepa	^@[9
sepa :	_GP7
sepa _ #	WB-W
sepa _ :	9KRa
sepa _ bitte	EEi7
sepa _ dater	BJc?
sepa _ debit	dM<B
sepa _ del	IObA
sepa _ ein	aJDF
sepa _ fälligkeit	aIG@
sepa _ hinterlegt	BFq-
sepa _ mandat	hE<8
sepa _ mandate	aL@H
sepa _ mandato	aGCE
sepa _ vorhanden	@EPU
sepa basislastschrift	m@:4
sepa basislastschrift fälligkeit	aIG@
sepa basislastschrift mandat	aFD>
sepa dd	cK;F
sepa dd mandate	aL@H
sepa direct	dM<B
sepa direct debit	dM<B
sepa incasso	hI<6
sepa invullen	DJb=
sepa lastschrift	PAW5
sepa lastschrift ein	aJDF
sepa lastschrift mandat	bL@@
sepa lastschriftmandat	>CfF
sepa lastschriftmandat vor	XLa5
sepa mandat	05Je
sepa mandat bitte	EEj5
sepa mandat hinterlegt	BFq-
sepa mandat liegt	_HZ/
sepa mandat vor	@KLX
sepa mandat vorhanden	@EPU
sepa mandato	aCBC
sepa ref	aGCE
sepa ref mandato	aGCE
sepa rum	fN=B
sepa à	BJd@
sepa à dater	BJc?
separately	57T^
sept	Te;:
september	ELaI
september #	E72k
september # #	8EBl
september :	1IhI
september _ #	7E@m
september _ we	dLF?
septembre	9NaH
ser	Y@V?
sera	a?HJ
sera _ aprè	-<v/
sera _ au	]G7[
sera _ automatiquement	bM;T
sera _ de	mG?H
sera _ en	nF>1
sera _ le	kDB7
sera _ sous	HFh6
sera _ à	a@NE
sera adressée	7XZE
sera débité	i?G5
sera débité de	kI8?
sera débitée	eEG3
sera débitée de	bLDD
sera pas	EbE;
sera portée	bJ@B
sera portée au	bJ@B
sera prélevé	YJT9
sera prélevée	oH@:
sera prélevée le	bLE?
sera prélevée sur	^M?Q
sera représenté	aB5X
sera représenté le	hK8B
sera résilié	C>RX
serena	D<Fb
serez	R];U
seront	J@I^
seront _ au	OI>]
seront _ le	H@A^
seront _ à	[B@S
seront débité	LJa<
seront pas	J[?V
serv	8?Ag
serve	aI9W
servi	bD@A
servi _ solder	bD@A
servi à	bD@A
servi à solder	bD@A
servic	3=Gl
service	H1Hg
service #	^E?K
service # #	CLEe
service :	LJ=]
service : #	QN@V
service _ :	XI?O
service _ la	<@@f
service _ rechnung	XGR?
service _ ¤	BLEc
service charg	4IDm
service charge	>J3k
service de	?BBf
service de la	@BGa
service du	FCaF
service enthalten	XGR?
service enthalten rechnung	XGR?
service recouvrement	DD?a
servicekosten :	:E^L
servicekosten _ deze	REV@
servicekosten op	REV@
servicekosten op deze	REV@
servicio	V2D]
servicio _ #	<FBc
servicio social	dDN)
servir	OL^?
servizi	M0aP
servizi di	;?l6
servizi sociali	a?N9
servizio	F6Hd
servizio _ nazionale	cI=F
servizio di	G?=b
servizio sanitario nazionale	cI=F
será	[9a7
será _ de	aD7V
será _ el	9Ap8
será debitada	dNA@
será válido	8Ci<
serán	?HAc
ses	EFCa
sesión	a7b/
session	R6QN
session #	5A@n
session _ #	BH@e
set	L0WT
set _ #	G@Aa
set _ up	FKg8
set _ your	eE@;
set against	j>C5
set against the	]CM@
set against your	eE@;
set off	D?^L
set one	FKg8
set one up	FKg8
set up	0?]T
settembre	O6[M
settembre :	5FcN
settembre _ #	aK?P
settembre _ pagato	:Kf>
settembre va	:Kf>
settembre va pagato	:Kf>
settl	~6J'
settl #	:a;G
settl ;	X?YF
settl _ #	9JHl
settl _ account	aJ?C
settl _ bank	nEO*
settl _ further	W0b5
settl _ your	bGA>
settl by	u=D*
settl by bank	nEO*
settl from	bGA>
settl from your	bGA>
settl no	Y3]7
settl no further	Y3]7
settl this	jC<9
settl this account	aJ?C
settle	D2nF
settle _ #	EG8i
settle _ bank	AKi7
settle _ by	EJ@a
settle by	8CcE
settle by #	GH<d
settle by bank	AKi7
settle it	H@UZ
settle the	4Dl>
settle this	IEg9
settle up	BJCa
settle with	?EcD
settlement	[6BZ
settlement _ invoice	W=Z?
settlement of	b:N;
settlement of invoice	W=Z?
settore	DDCc
setzen	?>>g
seul	JC7g
seule	=;hF
seule la	J<k1
seven	BE=f
severn	EDHa
sevilla	W>>[
sewer	==Ma
sewerage	4>ba
sezione	9=6j
señal	V4_4
señal _ #	:E]R
señal _ dejó	ZDP:
señal pagada	BKaB
señal pagada #	BKaB
señal que	ZDP:
señal que dejó	ZDP:
señor	@BCb
señor _ :	@BCb
señora	>D?d
sf	>B=g
sf #	>B=g
sgb	?]T@
sgb v	?]T@
sgravio	8nf"
sgravio _ della	@f?=
sgravio parziale	D?f=
sgravio totale	<u5+
sgravio totale della	@f?=
shall	Y:3_
shall _ the	AGBa
shall _ to	]L>I
shall apply	aM@D
shall apply to	aM@D
shall not	<FCc
shar	?G@f
share	2?Re
share _ #	DKCa
share _ remain	KNc:
share _ the	SL^@
share of	:LaM
share of the	:M_I
share the remain	KNc:
she	=??g
she's	<@<g
shed	BBGa
sheet	GAEb
sheila	N>A_
shelf	HgE8
shipp	/:_Z
shipp _ zero	6;q+
shipp ¤	6;q+
shipp ¤ zero	6;q+
shire	A=8m
shire of	B?Ag
shop	:BDe
shortly	bL@M
should	;SaI
should be	=YU@
show	:McD
show #	E>d=
show # nacht	F?f9
show _ #	>;h<
show _ nacht	F?f9
show on	WI@W
shown	VJ_8
shown _ this	EIb@
shown _ your	[U?M
shown below	7FfE
shown for	cR=<
shown on this	EIb@
shri	@=Ae
si	"<ce
si _ a	>FaF
si _ alla	9Ai@
si _ allo	9F^M
si _ assegni	KFc9
si _ avez	.:x@
si _ con	5IdO
si _ desea	BLa@
si _ di	:QIa
si _ el	9Gj@
si _ gli	LL@]
si _ ha	?C[N
si _ hubiera	I^P9
si _ la	<HRT
si _ le	HGaA
si _ lo	EIAa
si _ no	KLg9
si _ paga	?CcC
si _ pagó	CB9h
si _ per	JCAc
si _ rinnovato	=ETU
si _ règlement	H8US
si _ te	JH=c
si _ êtes	5HmD
si abona	HMa@
si accettano	J9l6
si accettano assegni	KFc9
si aggiungono	HGa@
si applicano	LK?_
si el	7D^J
si fa	VNW<
si ha	LNn2
si liquida	JEk4
si liquida el	JEk4
si no	8U9f
si no paga	?CcC
si paga	,XOW
si paga a	@J_G
si paga alla	?Af=
si paga in	=Kj6
si paga la	NO7i
si pagano	;HSU
si prega	<SF[
si prega di	<SF[
si ricordi	HKf8
si rinnova	bIEC
si rivolga	?=?d
si se	EEDb
si tiene	9LiB
si tiene el	:MeI
si votre	62[T
si votre règlement	H8US
si vous	%<}C
si vous avez	.:x@
si vous êtes	5HmD
si ya	.4U]
si ya pagó	CB9h
si è	:a=V
si è rinnovato	=ETU
siamo	J^?H
siamo a	;b;J
sibl	<R8c
sibl discount	Ea<W
sich	E>Kb
sich _ #	^KP=
sich _ den	@DJ]
sich _ sie	YBT=
sich bitte	>NaJ
sich der	F=aA
sich für	U=RL
sich für sie	YBT=
sich nach	BB=c
sich um	^HR=
sicherheitsleistung	Q;aA
sichtbar	:35l
side	H@I_
sido	6c9a
sido _ y	GS?Z
sido rechazada	DBc;
sie	?IHe
sie #	9AFd
sie # ¤	9EUW
sie :	BKcA
sie _ #	7;Pa
sie _ als	KZ?Z
sie _ am	bE6T
sie _ an	<:eG
sie _ auf	IF=e
sie _ bequeme	DGa>
sie _ betrag	@QUO
sie _ bitte	9<P[
sie _ dauerauftrag	?AXL
sie _ deckung	cKB=
sie _ den	97eG
sie _ der	U9_=
sie _ diese	^4_M
sie _ ein	BEeF
sie _ eine	EaDM
sie _ einen	aEI<
sie _ einer	HFAb
sie _ es	DJAa
sie _ für	Z];E
sie _ ihre	DB>d
sie _ im	fF?;
sie _ keine	]@MB
sie _ mahnung	FaM:
sie _ nachzahlung	YBT=
sie _ nicht	wA*F
sie _ per	9GCb
sie _ rechnung	6aSF
sie _ schreiben	@[W4
sie _ sich	QA>^
sie _ tragen	5BaS
sie _ uns	Y8@Z
sie _ vernichten	BN]?
sie _ vertrag	MDd>
sie _ von	U_S:
sie _ weiter	FW^9
sie _ zahlen	G=_H
sie _ zu	_B7Y
sie _ zum	IK3m
sie _ ¤	9EUW
sie ab	?Bj5
sie als	BSe-
sie am	Q@?X
sie am #	AB4g
sie auf	Q<JS
sie bei	R;MR
sie bei der	W>MJ
sie bereit	JCd=
sie bezahlen	95Ae
sie bis	HIDa
sie bitte	:H]O
sie bitte an	HMh7
sie bitte noch	JOaE
sie bitte vernichten	BN]?
sie brauchen	k>2L
sie brauchen nicht	nB4=
sie das bequeme	DGa>
sie den	7<VY
sie den betrag	@AZO
sie die	5@P]
sie die rechnung	DDg?
sie dies	@[MG
sie dies schreiben	@[W4
sie diese	0XWR
sie diese mahnung	KJd?
sie diese rechnung	8[NR
sie direkt	UBa1
sie ein	HMm4
sie eine	4Dl9
sie einen	9DaM
sie entstehen	cA=F
sie entstehen keine	cA=F
sie erhalten	Me;D
sie erhalten eine	La@D
sie es	E?Da
sie es bitte	G?Ia
sie für	UE@U
sie für deckung	cKB=
sie haben	UJ3a
sie haben im	hH@6
sie haben uns	XH?W
sie haben zu	BGAb
sie ihn bitte	HLaB
sie ihr	6?o2
sie ihre	A^T7
sie in	SI=]
sie ist	]P-Z
sie keine	_BV3
sie kostenlo	?aS6
sie können	HBp3
sie künftig	FMd=
sie mir	LO=d
sie mit	@HG]
sie müssen	fK<?
sie müssen nicht	hL93
sie nach	=AQX
sie nehmen	ZAR5
sie nehmen am	eG:@
sie nicht	cX;N
sie nicht von	L>Ja
sie nicht zu	gH=:
sie nur	W/aC
sie selbst	9EMa
sie sich	L@VK
sie sind	Gj=8
sie steuerlich	H<OX
sie uns	I@aG
sie uns den	DDl8
sie uns einen	cG@>
sie unsere	Ch5H
sie unsere rechnung	Kb=B
sie zahlungen	;Mh9
sie zu	5AYW
sie zu tragen	5BaS
sie über	?@>e
siehe	7d0K
siehe _ vom	A_=I
siehe neue	GdE:
siempre	S94^
siepe	FEBa
siete	_@W=
sig	D2:j
sig ra	Q:>a
sign	Z@EO
sign _ for	;JaJ
sign up	GJbC
sign up for	;JaJ
signant	DKd>
signant _ formulaire	KMa@
signant ce	DKd>
signant ce formulaire	KMa@
signature	1AKa
signer	CId@
signor	?A=d
signora	DV<a
signé	<@P^
signé _ #	AD@c
signé le	@@Ad
signé le #	AD@c
signée _ #	^J@J
signée le	^J@J
signée le #	^J@J
sigu	Z>a>
sigue	+9lM
sigue _ pagar	A@k6
sigue pendiente	9FaK
sigue sin	A@k6
sigue sin pagar	A@k6
siguient	<AEa
siguient _ la	EKc@
siguient a	BIdA
siguient a la	EKc@
siguiente	V;SL
siguiente :	_I;U
siguiente _ #	gL<:
siguiente _ de	@FcC
silla	DFEa
sim	WE:Y
similar	KJ<f
simile	7r91
simple	?:Oa
simplifiez	AFdA
simplifiez _ la	AFdA
simplifiez vous	AFdA
simplifiez vous la	AFdA
simulación	;o21
simulación de	;o21
sin	<iEH
sin _ #	??;g
sin _ de	2a^4
sin _ despué	G<UU
sin _ en	7>m;
sin _ la	Ch:F
sin _ no	IL=Z
sin _ por	ec01
sin _ se	D>]M
sin abonar	E>cI
sin aviso	?<TW
sin cargo	0k/V
sin compromiso	KaF;
sin coste	N[U<
sin domiciliar	C7m7
sin efecto	8{9.
sin efecto la	Di>:
sin interes	>E]P
sin la	F;@f
sin necesidad	FEe<
sin necesidad de	FEe<
sin pagar	,&iT
sin que	[GP;
sin validez	A_S2
sin valor	Em;.
since	C?Kd
since #	;I@j
since _ bill	IKa@
since _ ¤	aGS<
since admission	aHS;
since admission ¤	aHS;
since last bill	IKa@
since you	;ES]
sincerely	@>Bb
sind	4LNa
sind #	B?Eb
sind # ¤	HI>a
sind _ #	F@8i
sind _ im	KLf:
sind _ von	EB5i
sind _ zum	BCb@
sind _ ¤	HI>a
sind bezahlt	SJ4U
sind bis	@AaG
sind bis zum	BCd>
sind im	4@o-
sind nicht	JVV=
sind noch	JJ?_
sind wir	@9Ia
sind wir nicht	KD@a
sind zu	8D=i
sindacale	aCM7
single	D@Ea
singola	A@Db
siniestro	>@^W
sinistre	:L@d
sinistro	V.IR
sinistro #	c//S
sink	===l
sink fund	CC>g
sinon	FAAe
sint	=>?f
siphon	:@Fe
sir	EADd
sirve	BZP>
sistema	:<Hg
sister	BDBe
site	9>U^
site _ #	JMDa
sito	=AVX
sitt	FJCa
situation	87dO
six	8;Gf
six _ before	KOaB
six week before	KOaB
ski	cC<D
skifreizeit	;KC_
skip	:7Jf
skonto	<BWO
slip	GACb
slip below	aJ:W
slot	BECd
sluiten	=?9h
small	99<m
smaltimento	DADb
smart	FFAa
smc	BFHc
smile	A?De
sms	F:M[
smt	CABb
snow	:>>g
so #	AD=f
so _ #	CHIc
so _ :	CKc>
so _ bill	@Ic?
so _ can	dF;C
so _ don't	]Y@B
so _ full	G?cC
so _ have	QBZ?
so _ ignore	_a8<
so _ is	[LN=
so _ it	=HCd
so _ money	@L_E
so _ need	EKaD
so _ pay	;[PN
so _ payment	M_B?
so _ sie	8Ya9
so _ subscription	J]M=
so _ the	[F?O
so _ us	LOa?
so _ wir	M?f:
so _ year's	FWX>
so _ you	=Kk:
so _ your	bM@@
so _ ¤	:aMQ
so call	GOaD
so could	CJo2
so could you	BKk6
so don't	:[9b
so far	:<VW
so far :	CKc>
so i	GHCa
so lesen	DaB@
so lesen sie	DaB@
so no	T_A:
so no payment	M_B?
so please do	VMX;
so please ignore	_a8<
so please pay	=JXS
so that	RF_=
so the	4Xm/
so the full	G?cC
so there	XOQ9
so there is	WOQ9
so there's	UVT?
so this	K^U8
so this is	[IO9
so this year's	FWX>
so verhindern	>AaC
so verhindern sie	>AaC
so we	>ETV
so we'll	aB6R
so we're	bDA?
so you	g?T.
so you can	eF<@
so you have	RB[;
so your	C[W@
sobald	6;p.
sobre	:=ZQ
soccorso	E@?b
social	X,KO
social :	7>[T
social _ #	8@bL
social _ benefit	eL;A
social el	g@7;
social paga	NJ]5
social security	PIY:
social security benefit	eL;A
sociale	V-XG
sociale # incassata	_I[6
sociale _ :	3Ar2
sociale _ incassata	_I[6
sociale applicato	]MH;
sociale il	>Hg9
sociali	];LH
society	8OK_
society _ pay	CNaJ
society to	CNaJ
society to pay	CNaJ
società	eD7E
socio	=^NK
socio #	:8Bj
socio :	D8Na
socio : el	ZBU;
socio _ de	B]W;
socio _ el	ZBU;
socio _ honor	E_C@
socio _ quota	YZ?B
socio con	BGaH
socio de	E_C@
socio de honor	E_C@
socio onorario	?h;6
socio sin	E:g@
sociétaire	C>Dg
société	P=I^
sofa	@FIb
sofern	AHh=
sofern der	GGc?
sofern sie	DNbD
sofort	/+x3
sofort fällig	?2dH
soggiorno _ carico	[HR<
soggiorno a	[HR<
soggiorno a carico	[HR<
soglia	Ac;Q
soin	<9WZ
soir	>BCe
soit	<M7l
soit #	@R:e
soit # ¤	ES=_
soit _ #	@KFb
soit _ ¤	ES=_
sol	GIDa
sola	cR8@
solange	DA@c
sold	9]PL
sold _ #	>cB@
solde	[TS8
solde #	1GZY
solde # ¤	2JbP
solde _ :	="r1
solde _ immédiatement	H>d=
solde _ la	9Fm5
solde _ le	I:6e
solde _ payer	Q5]?
solde _ règlement	U?V4
solde _ régler	IM^@
solde _ sur	GE@]
solde _ votre	S8_)
solde _ ¤	Z;NK
solde _ à	4MAh
solde antérieur	++aa
solde antérieur :	01p<
solde aprè	b;J2
solde aprè règlement	U?V4
solde de	S[W2
solde de #	.aTG
solde de votre	QGZ3
solde devient	IDa?
solde dû	Y?+e
solde en	D>MY
solde exigible	<-hI
solde nul	oA/4
solde précédent	+0jL
solde restant	g.,g
solde zero	g=:F
solde zero ¤	g=:F
solde à	E0p/
solde à la	9Fm5
solde à payer	Q5]?
solde à régler	IM^@
solde à votre	3>o:
solder	bD@A
solder cette	bD@A
soldé	~/0*
soldé _ #	g=<<
soldé par	f;9;
soldée	sB9%
soldée par	dX:/
soldée vous	a?WI
soler	BBFc
solfège	?IUQ
soli	BaBD
soli _ doganali	BaBD
soli fini	BaBD
soli fini doganali	BaBD
solicitada	9:WU
solicitar	QDh4
solicitar el	GHd>
solicitor	8=Ec
solicitud	OGe2
solicitud de	CPc8
solidaritätszuschlag	B>Cd
solito	aF=L
sollecito	#BSY
sollecito _ #	B?9g
sollecito _ pagamento	=C^F
sollecito del	IGAa
sollecito del #	IGAa
sollecito di	=C^F
sollecito di pagamento	=C^F
sollten	A7UV
sollten _ bereit	JCd=
sollten _ den	JCj;
sollten sie	B8]N
sollten sie bereit	JCd=
sollten sie den	JCj;
solo #	5Eaa
solo _ efecto	CdE<
solo _ la	J:gC
solo _ parte	,Fs:
solo _ socio	=Ef=
solo a	G^S?
solo a efecto	CdE<
solo come	XBY9
solo il	aM?J
solo informativo	h;;9
solo para	<bR@
solo para socio	=Ef=
solo per	]a3<
solo se	A=aK
soluzione	S>EZ
soluzione _ #	ZG=N
soluzione _ il	FL=b
soluzione entro	FL=b
soluzione entro il	FL=b
some	4<r0
someth	9MeF
somm	8aOJ
somm _ payer	=ATQ
somm à	=ATQ
somm à payer	=ATQ
somma	L_6S
somma _ è	H[M?
sommatie	42i:
somme	X8ON
somme _ avec	cC??
somme _ débitée	ALaD
somme _ le	AA9h
somme _ payer	=KRV
somme _ sur	cIA;
somme _ été	aCGD
somme a	aCGD
somme a été	aCGD
somme compensée	cC??
somme compensée avec	cC??
somme de	RJU@
somme de #	RJU@
somme due	+3[J
somme est	]E<Y
somme reste	FEc>
somme sera débitée	ALaD
somme sous	LM>b
somme à payer	=KRV
sommersemester	@=Dg
sommersemester #	BCFd
son	I0Oa
son #	@F;g
sonderumlage	?AAe
sono #	.4jE
sono # ¤	OIc=
sono _ dal	>I^I
sono _ in	i=,Q
sono _ regola	aDP5
sono _ ¤	OIc=
sono allegati	RF>Y
sono i	FIaA
sono in	aDP5
sono in regola	aDP5
sono state	Uh71
sono stati	aHE?
sons	78<n
sonst	V?0b
sonst _ wir	HKAa
sont	N;QU
sont _ compri	LLe8
sont _ la	@LC_
sont _ sous	H?c>
sont _ à	^F_6
sont de	>CMa
sont exonéré	D6q.
sont pas	IFbB
sont pas compri	LLe8
sont prélevé	JK_=
sont réglé	oK:/
sont à	a@:P
soon	5AYY
soon _ your	EFf7
soon as	:C]O
soon as your	EFf7
sooner	FJBa
sopra	P>TN
sopra _ contanti	YHR>
sopra in	YHR>
sopra in contanti	YHR>
sorgen	bA:L
sorgen _ am	gHA8
sorgen _ für	UE@U
sorgen sie	bA:L
sorgen sie am	gHA8
sorgen sie für	UE@U
sorry	6[ES
sorry _ bill	E_F?
sorry we	A[?R
sorry we bill	E_F?
sort	L>Ga
sort code	@CSZ
sort it	EIGa
sortie _ zoo	J_@E
sortie au	G_>M
sortie au zoo	J_@E
sospende _ di	LK]@
sospende _ pagamento	EEg9
sospende il	EEg9
sospende il pagamento	EEg9
sospende l'obbligo	LK]@
sospende l'obbligo di	LK]@
sospensione	??PW
sospensione delle	CAl3
sospesa	3ATa
sospeso	X:V=
sostituisce	?-{/
sostituisce _ fattura	L8g@
sostituisce _ n	D8i?
sostituisce _ precedente	=Ci:
sostituisce il	FFa?
sostituisce il precedente	FFa?
sostituisce la	A.u7
sostituisce la fattura	L8g@
sostituisce la n	D8i?
sostituisce la precedente	AIaE
sostituita	7w;*
sostituita _ bolletta	?eE:
sostituita _ fattura	>kA3
sostituita _ n	GbF@
sostituita dalla	7w;*
sostituita dalla bolletta	?eE:
sostituita dalla fattura	>kA3
sostituita dalla n	GbF@
sostitutiva	DLa<
sostituzione	5_4d
sotto	/b3a
sotto la	Ba;P
sottoscritto	=EaT
souffrance	ADbF
soumission	>Cb@
source	]<c*
source _ your	^L@F
source by	bH>A
source by your	^L@F
sous	@R[H
sous #	<9]L
sous # heur	C;;f
sous _ heur	C;;f
sous _ jour	=?aH
sous garantie	Zg).
sous huitaine	<Ef@
sous réserve	BDn0
sous total	G:Cb
souscrite	BFGa
soweit	DI;d
soy	@?Ba
sozialamt	iJ9;
sparen	9Do5
sparen _ sich	@Fd?
sparen sie	;Ek:
sparen sie sich	@Fd?
spart	GJa>
spazzacamino	=<Cg
special	5<Uh
special assessment	8AZb
specimen	1z3)
specimen not	JaBB
spedita	?VZ9
spedito	=:[P
spedito il	><]M
spedizione	T[@F
speed	BFIc
spend	?:>f
sperre	?AZN
sperren	EH:c
sperren wir	EH=a
sperrmüll	D?8h
spesa _ carico	aI@C
spesa a	aI@C
spesa a carico	aI@C
spesa non	K[S>
spesa per	8>Ub
spesa per la	GE?_
spese _ #	L9p'
spese _ :	=LQW
spese _ a	L<e1
spese _ di	T>V9
spese _ diffida	CF?a
spese _ e	?HP[
spese _ gestione	=JWX
spese _ giustizia	X@T8
spese _ incasso	<Jj=
spese _ insoluto	8_T2
spese _ lite	a7X<
spese _ saldate	kH76
spese _ stato	VDY<
spese _ ¤	-AoZ
spese a	aA;G
spese condominiali	Z9LH
spese condominiali #	aJS9
spese condominiali di	T>V9
spese del	>F>f
spese dello	VDY<
spese dello stato	VDY<
spese di	SY:U
spese di diffida	CF?a
spese di gestione	=JWX
spese di giustizia	X@T8
spese di lite	a7X<
spese incasso	-EsC
spese incasso ¤	-EsC
spese per	7Am6
spese per insoluto	FDb<
spese straordinarie	Y@M=
spesen	-2kL
spett	A>9h
spett le	A>9h
spetta	9EH^
spital	V@>]
splatnosti	FEDb
split	DG?e
sponsor	p1G1
sponsor's	C[[=
sport	f1W6
sport _ ¤	=LaC
sportelli	@KPT
sportello	a<S>
sportello :	eI=>
spot	>HDb
spread	=IGa
spring	48:v
spring term	CHDd
spurgo	PJ[1
spät	65cH
spät storniert	>=H_
spätesten	3>Jc
spätesten #	MO<e
spätesten _ #	<D7m
spätesten am	=F9k
spätesten am #	>G<i
spécimen	1~F"
spécimen _ chèque	C@c?
spécimen de	C@c?
spécimen de chèque	C@c?
squad	a?@M
square	_@AG
sr	867q
sra	F4Lk
srd	KeDB
srd #	V1a>
srl	Y=6X
ssa	A@?f
ssn	^@GI
st	C?Fk
st #	=Oe@
st # th	=Oe@
st _ #	AMJa
st _ paid	^NT8
st _ th	=Oe@
st february	?NNb
st half	9KLi
st installment	ZLS@
st installment paid	^NT8
st payment	=MFc
staan quitte	aW:/
staat	S>G[
staat _ #	7_>W
staat _ de	UC9Z
staat _ meer	aK;;
staat _ op	HEb>
staat _ open	O6aC
staat dan	cNB?
staat het	AI;g
staat niet	kD05
staat niet meer	aK;;
staat nog	%>^W
staat nog open	+=bM
staat op	SCW>
staat open	?GaB
staat ¤	9b@M
staat ¤ #	9b@M
stad	=@XX
stadt	672q
stadtwerke	;;@h
staff	b69I
staff park	bJG<
stage	/XMZ
stall	FCDb
stamp	I8?b
stamp duty	UB@W
stampa	9e<E
stand #	3=8q
stand _ #	]H<N
stand _ is	INd<
stand _ receiv	jG=5
stand charge	<98i
stand order	a@v"
stand order is	INd<
stand order receiv	jG=5
start #	BLGc
start _ the	<Nm8
start _ your	CHh<
start with	NGk0
start with the	<Nm8
start with your	CHh<
startgeld	QaS0
startgeld wird	WG[9
stata	@bRA
stata _ per	D]N:
stata _ saldata	@I_H
stata addebitata	a:L<
stata annullata	@^?V
stata incassata	X<T7
stata interamente	@I_H
stata interamente saldata	@I_H
stata pagata	P4UM
stata revocata	@CdB
stata rifiutata	4Bm<
state	J^1P
statement _ #	Xa3D
statement _ :	BKEc
statement _ account	E<@g
statement date	9C?s
statement date #	CLMa
statement date :	CNId
statement is	U=SI
statement no	Bh?8
statement no #	Bh?8
statement of	aY6C
statement of #	f<E;
statement of account	E<@g
stati	_H@J
stationnement	CDAc
stationärer	HB?b
stato	PZa'
stato :	PW],
stato : annullata	Ha9I
stato : eliminata	;f6?
stato _ annullata	Ha9I
stato _ dal	UX?G
stato _ dalla	ZAU:
stato _ e	?]CT
stato _ eliminata	;f6?
stato _ il	>:cD
stato _ non	DZ@W
stato _ per	EaD@
stato annullato	?aDI
stato archiviato	BaAC
stato inviato	BUW>
stato prelevato	aH>K
stato respinto	=Di<
stato respinto dalla	=Di<
statt	KV3a
statu	C[U:
statu :	Ir["
statu : annulliert	Ka@J
statu : geannuleerd	F^>E
statu : ingetrokken	G_9F
statu : paid	n618
statu : revers	<f5?
statu : storniert	Fe<@
statu : void	=j49
statu _ annulliert	Ka@J
statu _ geannuleerd	F^>E
statu _ ingetrokken	G_9F
statu _ paid	n618
statu _ revers	<f5?
statu _ storniert	Fe<@
statu _ void	=j49
statut	XVY*
statut :	VYX-
statut : annulé	Ag;B
statut : annulée	Ge<I
statut _ annulé	Ag;B
statut _ annulée	Ge<I
statut _ la	aCL:
statut de	aCL:
statut de la	aCL:
stavolta	<IaN
stay	K@KZ
std	;R;a
std _ #	EV>R
std à	BU=T
std à #	EV>R
steht	-5W_
steht _ aus	?EXP
steht aus	;AeB
steht noch	?IQV
stellen	?;P]
stellen wir	ECaD
stellplatz	<D=g
stellplatz #	AIEa
step	=F>i
sterbegeldversicherung	[IO=
sterilizzazione	a8JC
stern	B>Cf
stessa	;LeA
stesso	I<^D
stet angeben	GE>c
steuer	2[HU
steuerabzug	=B_K
steuerabzug _ lohn	=B_K
steuerabzug vom	=B_K
steuerabzug vom lohn	=B_K
steueramt	8:>k
steuerlich	G<NY
steuernummer	BGLc
steuernummer #	BHLb
steuernummer # #	BHLb
steuernummer _ #	BGLc
sticker	K?@a
still	11oO
still _ come	CJ@a
still _ on	BL@d
still _ to	HIn/
still due	G8j;
still has	ILl2
still has to	ILl2
still not	MMa?
still open	>IYP
still outstand	HKaE
still owing	GK<c
still stand	B5n4
still to come	DK=c
stimata	=XMO
stimati	=9h8
stipendio	k5C3
stitch	9EHh
stop at	BOAd
stopgezet	/9[^
stopp	W>QG
stopp _ your	UEa3
stopp from	mH64
stopp from your	dL@=
stopp the	@LIY
stoppen	QF@[
stopt	>HcC
stor	;=g@
storage	899m
store	W7?Q
stornata	6pE0
stornata _ #	@h>8
stornata _ con	Mc:L
stornata _ nota	M]@M
stornata con	M]@M
stornata con nota	M]@M
stornata il	@h>8
stornata il #	@h>8
stornata in	?IoA
stornata integralmente	Li;F
stornata integralmente con	Na@N
stornato	1[a/
stornato _ #	7eK3
stornato il	7eK3
stornato il #	7eK3
stornato la	A6iC
storneringskosten	/@^R
storneringskosten _ #	51z"
storneringskosten ¤	C=f<
storneringskosten ¤ #	C=f<
storniert	L]X4
storniert #	@gK+
storniert # ¤	M>dC
storniert _ #	-TNO
storniert _ entstehen	JbDA
storniert _ ¤	M>dC
storniert am	0X,V
storniert am #	0X,V
storniert der	F?j6
storniert es	JbDA
storniert es entstehen	JbDA
stornierte	J@aG
stornierte rechnung	J@aG
storno	;qK"
storno _ #	BCi3
storno _ fattura	KaBA
storno _ rechnung	Md;C
storno totale	LaAC
storno zu	Md;C
storno zu rechnung	Md;C
stornogebühr	<(}#
stornogebühr #	G9k4
stornogebühr _ #	H<gA
stornokosten	44aU
stornorechnung	Bu5/
stornorechnung _ re	IaE?
stornorechnung _ rechnung	IbCA
stornorechnung zu	Cq91
stornorechnung zu re	IaE?
stornorechnung zu rechnung	IbCA
stort	W7HW
stort het	a;Z>
storten	,5r<
storten _ #	DI6k
storten tegen #	IL>b
storten voor	HL<d
storten voor #	HL<d
storten wij	JLh6
strada	F>=b
straight	aBFD
straight _ us	aKM;
straight to	aKM;
straight to us	aKM;
stralciato	1s-2
straordinarie	Y@M=
strata	^D<N
strata _ #	BGFa
strata levy	fI??
strata plan	BGFa
strata plan #	BGFa
straßenreinigung	67>m
street	:=<m
stretch	IKi5
stretch to	IKi5
strictly	>@aF
strictly #	ADb@
strictly # days	ADb@
strictly _ days	ADb@
string	@CFa
strippenkaart	V2o*
strom	17>r
stroom	6>8k
struck	8a;P
struck off	A>Cc
struck out	=e@9
structurée	>F[W
structurée :	FMFa
structurée : #	FMFa
structurée _ #	CIDf
struttura	S?c.
struttura e	<IbI
stub	=<[L
stub _ payment	E?RT
stub with	><^H
stub with payment	E?RT
student	T?OQ
student #	>D?f
student :	9J=k
student _ #	CJEb
student _ company	_IL:
student copy	^58X
student loan	_IL:
student loan company	_IL:
student whose	HOc<
studente	bIN/
studenti	>B^K
studentnummer	@>Ce
studi	P<MY
studi non	HFcD
studierendensekretariat	A@Ed
studierendenwerk	B?Ed
studio	IX1Z
studio con	bI?V
studio legale	DCHa
stuk	HHb;
stunde	3:n5
stunden	2_OE
stunden _ abgesagt	IEd:
stunden vorher	IEd:
stunden vorher abgesagt	IEd:
stundung	;;j<
stuur	9?VR
stuur _ kopie	EIbA
stuur een	EIbA
stuur een kopie	EIbA
stuur het	DIs+
stuur je	INc=
stuurt	@C^L
style	EA:e
stérilisation	YE?Z
stück	G@H_
su # :	MJY:
su _ #	+jb<
su _ :	LV[:
su _ ;	ANbI
su _ a	cCDH
su _ abone	==l;
su _ anterior	5GLa
su _ atenderá	gF8B
su _ bancaria	^H:Y
su _ con	D>YN
su _ corriente	bO@I
su _ cubre	ZDS>
su _ de	e5LE
su _ del	=Dm1
su _ di	xH"R
su _ en	VBU@
su _ es	MG9a
su _ este	bIBB
su _ está	aICJ
su _ factura	4DaS
su _ fija	VAY;
su _ fue	>KU[
su _ gracia	TGX6
su _ ha	AGcE
su _ habitual	fH@9
su _ junto	^M@Q
su _ la	_KU5
su _ no	=Wa2
su _ nos	;FK]
su _ o	@CUP
su _ pago	FOaI
su _ para	FEg<
su _ periódica	bFD7
su _ por	Gg9<
su _ quedan	bG@>
su _ quedó	:J_V
su _ se	ZE<a
su _ sin	c<G/
su _ tiene	PLa8
su _ veterinario	OI[<
su _ y	MLa2
su _ ya	QF[>
su archivo	DYR;
su aseguradora	Q9NQ
su banco	Q2PV
su banco atenderá	_J@I
su banco el	4B^a
su banco ha	9GaQ
su banco no	Y7c2
su banco nos	;FK]
su banco pague	JNa@
su cargo	04Pc
su carta	RYS(
su carta #	<ab+
su carta di	}I"J
su compañía	[CU1
su compañía de	]GL:
su comunidad	aJAG
su consumo	M7SQ
su consumo :	LAb3
su conto	UCP=
su contrato	EHCb
su cuenta	c=['
su cuenta :	aN?I
su cuenta a	cN>I
su cuenta bancaria	aN?E
su cuenta corriente	bO@I
su cuenta de	mL<2
su cuenta el	bDBH
su cuenta es	fKA?
su cuenta habitual	dHA;
su cuenta tiene	PLa8
su cuota	ZB_/
su cuota de	YCT>
su cuota en	BNb@
su deuda	?EPZ
su devolución	YCQ@
su devolución de	YCQ@
su domiciliación	GIo4
su empresa	_BW0
su empresa le	BMaE
su empresa no	?Me@
su entidad	eD9S
su entidad atenderá	aI?E
su factura	H@Ga
su factura anterior	8NiF
su fianza	cF@A
su iban	XF_6
su línea	@?ZQ
su nómina	aKEC
su padre	hB;>
su pago !	aMJ8
su pago :	KA^3
su pago de	^M?T
su pago gracia	TGX6
su parte	a?3U
su patrón	^GK8
su pedido	aVE?
su pensión	dIE>
su permiso	=J_L
su piso	Q?[6
su plan veterinario	OI[<
su póliza	N9aA
su questa	a5G;
su recurso	B]N8
su recurso y	DQY=
su saldo	U@IU
su saldo a	YBS:
su seguro	J6dA
su seguro cubre	ZDS>
su seguro de	9LT]
su seguro del	QF]5
su suscripción	WM=Z
su suscripción se	WN?W
su tarjeta :	^MR7
su tarjeta el	KG8a
su tarjeta ha	BBf;
su totalidad	H^V.
su transferencia	UC[,
su transferencia periódica	bFD7
su vencimiento	gGD4
su vencimiento la	]L]5
su visa	oH@-
su última	5C^S
sua	[-QK
sua _ a	pE0:
sua _ contabile	eF?D
sua _ e	@Kl4
sua _ fattura	8E_V
sua _ ha	]<^.
sua _ è	9=T^
sua assicurazione	_>?R
sua banca	hDBD
sua banca e	@Kl4
sua nuora	b:S2
sua pensione	aJAC
sua posizione	U8WF
sua posizione contabile	eF?D
sub	C@?b
subito	<;O^
subject	8:Ja
subject :	<><h
subject _ a	GGe<
subject to a	GGe<
submitt	c5<E
submitt #	<FHd
submitt to	j8@2
subs	L7OY
subs are	HK@b
subs for	ZFZ@
subs for #	]I]9
subscription	WZN:
subscription _ this	D]Q=
subscription _ year	@Ta<
subscription for	<]DP
subscription renew	iME6
subscription this	@Ta<
subscription this year	@Ta<
subtotaal	:AEg
succession	G=ZT
successiva	BIb?
successivo	aI6K
sueldo	;>;g
sueldo y	=>=e
suelta	48r0
suit	;DRa
suite	7[TK
suite _ la	[K9W
suite _ votre	96o7
suite au	ID<_
suite de	T@Y>
suite de la	_L?L
suite à	9P^J
suite à votre	@<g?
suivant	a=O>
sujeto	DCDa
sujeto pasivo	DCDa
sul	j.>K
sul _ #	9@;i
sul _ :	UOU?
sul _ conto	aEP@
sul _ del	aC?D
sul _ e	?F^P
sul _ iban	AHbA
sul _ il	dI?=
sul _ it	dMI<
sul conto	S?VF
sul conto iban	AHbA
sul conto il	dI?=
sul conto it	dMI<
sul retro	?GGa
sul sito	>CVW
sul suo	eFF@
sul suo conto	dFG=
sulla	u;C+
sulla _ carta	bK:I
sulla _ inps	]G@G
sulla _ lasciata	eC:H
sulla _ non	9Dm6
sulla carta	e=O/
sulla carta lasciata	eC:H
sulla pensione	h@J4
sulla pensione inps	]G@G
sulla pensione non	<Ij;
sulla sua	aM9L
sulla sua carta	aM9L
sullo	h?;9
sullo stipendio	h?;9
sum	I4O^
sum _ ¤	G=@h
sum in	XJO?
sum in cash	XIO>
sum is	AKaF
suma	0;Dj
suma a	9KeG
suministro	]6GQ
summe	6U.c
summe #	;f9A
summe eur	C7Bi
summer	89;o
summer term	KMDa
summon	EMEb
sunday	>?=k
sunday _ #	@ILc
sunny	B>Be
sunny tour	EBEa
suo _ :	*IhN
suo _ corrente	_JH=
suo _ di	aAEH
suo _ non	@[N7
suo _ restano	BIaA
suo _ ricorrente	aLT4
suo _ ¤	BDf;
suo assegno	UDU<
suo bonifico ricorrente	aLT4
suo carico	@;XR
suo carico ¤	BDf;
suo conto	j@H8
suo conto corrente	_JH=
suo conto è	Q>YA
suo credito	a5R7
suo credito restano	BIaA
suo debito	WE4a
suo debito è	>FCb
suo ordine	U]?F
suo ordine è	U]?F
suo pagamento	WFZ,
suo versamento	KIY>
suoi _ non	5IhC
suoi _ sono	fF?9
suoi pagamenti	aDP5
suoi pagamenti non	5IhC
suoi pagamenti sono	fF?9
supera	aE7c
superficie	BABf
superior	DBp/
supersed	0Uq"
supersed _ #	2%y,
supersed _ invoice	E_V;
supersed by	=w)2
supersed by invoice	Fe;?
supplement	P2T[
supplement _ paid	WAO?
supplement have	WAO?
supplement have paid	WAO?
supply	58:q
supplément	8:l?
supprimé	-s1/
supprimé par	7i6<
supprimée	9q2/
sur	dO:G
sur #	UC@P
sur _ #	Ff6H
sur _ avoir	d@>B
sur _ carte	VCX5
sur _ compte	WA=Z
sur _ de	T<WI
sur _ dépôt	rE/3
sur _ gouv	ELaA
sur _ mois	9AZ]
sur _ n	Cf?>
sur _ pension	c<R0
sur _ portail	TK>Y
sur _ salaire	aF>N
sur _ site	8DdG
sur carte	Bd8=
sur cette	O;^G
sur cette facture	O;^G
sur facture	dM;*
sur facture #	JaH?
sur facture n	Cf?>
sur la	_K5R
sur la facture	Y[>:
sur le	]>@R
sur le dépôt	nE46
sur le portail	TK>Y
sur les	84Ye
sur notre	5CjA
sur notre site	8DfD
sur présentation	8=aM
sur présentation de	8=aM
sur salaire	_?U7
sur ta	cHC>
sur ta carte	cHC>
sur vos	RD:Z
sur vos prochain	SG@T
sur votre	h<@F
sur votre avoir	d@>B
sur votre carte	?Ie<
sur votre compte	^B:T
sur votre dépôt	bK>A
sur votre pension	_=U2
sur votre prochain	SJa;
sur votre salaire	aF>N
surcharge	5:Li
surcharge _ #	DE?e
surcharge ¤	EEAc
surcharge ¤ #	EEAc
sure _ is	aLJ?
sure there	aLJ?
sure there is	aLJ?
surgeon	ACCd
surrender	Em44
surtaxé	KA=a
sus _ de	b;V8
sus _ se	=d8A
sus _ y	FIc@
sus alegacion	>dQ3
sus dato	BC?d
sus derecho	aABB
sus pago	MCa1
suscripción regalo	SHZ/
suscripción se	WN?W
suscrito	X@Z6
suscrito _ pac	aAV8
suscrito a	aAV8
suscrito a pac	aAV8
suspend	@:ZP
suspend pas	G?US
suspende	B?L[
suspende _ obligación	KHa@
suspende la	KHa@
suspende la obligación	KHa@
suspendida	FbAD
suspendió	EaM4
suspendu	;DQY
suspendue	=Ah?
suspension	:AHc
suspension de	?H_F
suspensión	>CK^
suspensión del	EODa
sustitución	MAb:
sustituida	>o4=
sustituida _ la	Ao63
sustituida por	Ao63
sustituida por la	Ao63
sustituye	:@w/
sustituye _ la	>>r4
sustituye a	=4u4
sustituye a la	=4u4
sustituye al	A<j:
suva	e:Q-
suya :	ANaI
suya : #	ANaI
suya _ #	ANaI
sw	eJA9
sw #	eJA9
sweep	A?Bd
swept	=CGg
swimm _ the	XL[@
swimm on	XL[@
swimm on the	XL[@
switch	1CZU
switch _ direct	9IZN
switch to	8I[M
switch to direct	9IZN
symptombezogene	@ILc
symptombezogene untersuchung	@ILc
syndic	I8Kb
syndic _ paie	N@a7
syndic de	RF;]
syndicat	GH=a
syndicat des	JL@a
syndicu	cC=Q
system	>=;i
système	^M?S
szf	b?K6
számla	B@Df
sábado	7C=i
sábado #	7C=i
säumni	HEAa
säumniszuschlag	?D7h
séanc	;?6m
séanc :	FFAa
séanc : #	FFAa
séanc _ #	ED;e
séance	97aK
sécurité	8=Tb
sécurité sociale	=@Va
séjour	Z:LP
séjour _ #	FLAe
séjour _ en	XHO7
séjour du	FLAe
séjour du #	FLAe
séjour pris	XHO7
séjour pris en	XHO7
sì	[<0a
sólo	9BjA
söhne	cE:J
t	3L<m
t #	G@Bd
t _ #	N?aD
t _ v	:c>J
t b	KbH=
t b v	KbH=
t m	N>RP
t m #	O@bB
t n	?@Fd
t n v	?@Fd
t w	EdC:
t w v	EdC:
ta	S75c
ta _ enregistrée	VJ^9
ta carte	bFMC
ta carte enregistrée	VJ^9
tab	@GTY
tabaccheria	FG8h
table	9C?j
taeg	C:<n
tag	O9QS
tag _ entlassung	XIR<
tag balance	VJ_<
tag bei	XIR<
tag bei entlassung	XIR<
tage	T?5e
tage _ #	?I>h
tage nach	bGBB
tage netto	4ILa
tage x	EMEa
tage x #	EMEa
tage à	EJBa
tage à #	EJBa
tagen #	MNf9
tagen # %	MNf9
tagen _ %	MNf9
tagen _ abzug	LL/j
tagen _ rechnungsdatum	KOBa
tagen ab	VK?Z
tagen nach	JM>b
tagen nach rechnungsdatum	KOBa
tagen netto	LMf;
tagen ohne	KG<f
tagen ohne abzug	LL/j
tagliando	aA<T
taglio	2;Va
taille	CC=f
taille _ haie	CC=f
take _ #	aHU>
take _ from	>LO]
take _ to	?FUS
take no	<CcL
take place	>ZFW
take your	HJ:i
take ¤	aH^4
take ¤ #	aH^4
taken	|GI#
taken #	}8-'
taken _ #	^B6K
taken _ leav	DGaE
taken _ of	aA:J
taken _ the	U9TH
taken _ this	GBaF
taken _ your	q@:6
taken at	j?D.
taken at the	j?D.
taken automatically	VB^4
taken from the	?ECe
taken from your	cDFB
taken off	UMX=
taken off leav	DGaE
taken off the	8Hg>
taken off this	GBaF
taken off your	kD87
taken on	cEL?
taken on #	aE6F
taken out	fFA;
taken out of	fFA;
taking	EGFc
tale	@FTZ
tale addebito	BJaA
talk	HK=e
talk to	HL>d
taller	IM:f
taller de	Fa>I
talon	.:VV
talon #	2A<s
talon _ dessou	IN=c
talon ci	IN=c
talon ci dessou	IN=c
talon détachable	?CVO
tamarack	=CHc
también	AC;g
tan	9=;n
tandart	;9<f
tandartspraktijk	B=@d
tandartspraktijk de	DBCa
tanjong	FFEa
tank	@C?h
tanneur	FKHa
tantièm	9D>l
tantièm _ #	:F@l
tap	CAAd
tard	<GFi
tard _ #	?HQY
tardar	XF8P
tardar _ #	6KAm
tardar el	0I>s
tardar el #	6KAm
tarde	:A>g
tardi	=CT[
tardío	:FS[
targa	<?Bj
targa _ #	@ADh
tari	FZ<T
tari #	UA@a
tarief	D2;n
tarif	/_EM
tarifa	6X3Y
tarifa #	C>Df
tariff	:9?n
tariffa	;9^I
tariffa agevolata	GE?d
tarihi	EHFa
tarihi :	EHFa
tarihi : #	EHFa
tarihi _ #	EHFa
tarjeta #	UaK%
tarjeta # denegada	@Cb<
tarjeta # operación	[:L3
tarjeta :	RFZ/
tarjeta : activo	gK6I
tarjeta _ #	Z3<R
tarjeta _ :	jH5A
tarjeta _ activo	gK6I
tarjeta _ caja	]LZ(
tarjeta _ del	AGm2
tarjeta _ denegada	>Ce:
tarjeta _ el	>h0[
tarjeta _ en	U9Z8
tarjeta _ la	aM7^
tarjeta _ operación	[:L3
tarjeta _ pasó	>Lf=
tarjeta _ sido	DBc;
tarjeta _ teléfono	EMd<
tarjeta _ tiene	]L;U
tarjeta _ ¤	cM@?
tarjeta ante	AGm2
tarjeta ante del	AGm2
tarjeta con	aDG;
tarjeta de	:K^Q
tarjeta el	VF6Q
tarjeta el #	RG7V
tarjeta en	FCBc
tarjeta en caja	]LZ(
tarjeta guardada	T7Z+
tarjeta ha	BBf;
tarjeta ha sido	DBc;
tarjeta no	6HFd
tarjeta no pasó	>Lf=
tarjeta o	ILo-
tarjeta o en	LNaB
tarjeta por	EMd<
tarjeta por teléfono	EMd<
tarjeta que	cHDB
tarjeta rechazada	:@XV
tarjeta regalo	YHR5
tarjeta terminación	M6Z7
tarjeta terminación #	M6Z7
tarjeta terminada	XFP>
tarjeta terminada en	XFP>
tarjeta visa	_GG;
tarjeta visa #	gK8=
tasa :	?CJ[
tasa : #	?CJ[
tasa _ #	?CJ[
tasa _ basura	P?XK
tasa _ en	iA>8
tasa de	J<ZR
tasa de basura	P?XK
tasa por	:]/_
tasa se	7Dj:
tassa	E3R^
tassa rifiuti #	aHT:
tassazione	;e9B
tasse	f-V7
tasse universitarie	l9D4
taux	B@>e
tax	?AP^
tax #	Y:NJ
tax # :	^NT8
tax _ #	DJ/m
tax _ for	D[;P
tax _ inv	J^J=
tax _ notice	KI.n
tax _ pay	]N?O
tax _ so	XL_9
tax _ to	_Ba,
tax bill	A?aE
tax code	_K[5
tax code so	XL_9
tax demand	FB+q
tax invoice	*>eG
tax invoice #	<T7a
tax invoice inv	J^J=
tax payable	CH9e
tax return	Aa>U
tax rout	YHV<
tax rout to	YHV<
tax still	]GY4
tax still to	]GY4
tax ¤	EE=f
tax ¤ #	EE=f
taxe	H>Ee
taxe #	7@Gj
taxe _ #	A@Ha
taxe _ séjour	>IG_
taxe _ this	KNc<
taxe d'habitation	DFAc
taxe de séjour	>IG_
taxe foncière	5YKN
taxe forward	KNc<
taxe forward this	KNc<
taxe reste	IJd<
taxe scolair	[KN;
taxpayer	2B;q
taxpayer :	GFBb
tb	A>=h
tb #	CCAd
td	=X0]
td #	=X0]
te _ #	cM3U
te _ aan	;Ik2
te _ afgezegd	<;i:
te _ betaalt	JNb;
te _ betal	@FJ[
te _ bij	P;TL
te _ binnen	GHbB
te _ dan	WN?X
te _ geannuleerd	C7g<
te _ het	aGBC
te _ naar	IMaA
te _ op	F5=c
te _ pasamo	bJC@
te _ tegen	=DCd
te _ uw	aDEF
te _ vanaf	MO?_
te _ voor	<D]K
te _ vóór	CBDb
te _ zero	a_08
te _ ¤	UZK;
te betalen	?TLX
te betalen :	,C_J
te betalen vóór	HJ5n
te betalen zero	a_08
te betalen ¤	T]J7
te doen	b?M@
te doen het	aGBB
te innen	V@U9
te innen bij	V@U9
te la	bC;L
te laag	=LMa
te laat	3+n>
te laat afgezegd	<;i:
te laat dan	KN?a
te laat geannuleerd	C7g<
te laat voor	DJb@
te late	@FJ[
te late betal	@FJ[
te lo	@G]T
te maken	[?GS
te passen	DJd?
te rekenen	;EO]
te rekenen vanaf	MO?_
te schrijven	JHa9
te storten	45fF
te storten voor	HL<d
te veel	DFn.
te vereffenen	78iA
te vermelden	DBAb
te vervallen	:iC8
te voldoen	?=[R
te voldoen binnen	LMi7
te voldoen vóór	GCaA
tea	@D;j
teacher	FEHb
team	411s
tear	=l<7
tear _ one	IaBB
tear _ up	@eC9
tear this	Df>7
tear this one	IaBB
techniek	]=:L
tecnico	aDG?
tegemoet	>F[V
tegemoetkom	;]W5
tegen	M'aQ
tegen #	4B0t
tegen # #	=G8j
tegen _ #	=GP]
tegen de	;@x&
tegen het	j2D:
tegengeboekt	+z2)
tegengeboekt #	:k@6
tegengeboekt # #	:k@6
tegengeboekt _ #	/s70
tegengeboekt op	8g@;
tegengeboekt op #	8g@;
tegenpartij	dG>@
tegenpartij betaalt	aMBG
tego	a1f.
tego _ uw	i>:7
tego _ ¤	a>N@
tego van	i:E4
tego van ¤	^>KB
teil	B2eB
teil der	3Dm9
teil des	EDf8
teilbetrag	=@Kg
teilbetrag #	6JZa
teilbetrag # :	9MIi
teilbetrag :	AHAe
teilbetrag : #	AHAe
teilbetrag _ #	AHAe
teilbetrag _ :	9MIi
teilbeträge	=BPY
teilen _ uns	IHa@
teilen sie uns	IHa@
teilgutschrift	DLi7
teilgutschrift _ #	DLi7
teilhabe	dFB;
teilkasko	_;8P
teilnahme	:CeN
teilnahme _ lastschriftverfahren	ALd9
teilnahme am	:Kj7
teilnahme am lastschriftverfahren	ALd9
teilnehmer	;@_S
teilnehmer _ lastschriftverfahren	?Ef<
teilnehmer am	?Ef<
teilnehmer am lastschriftverfahren	?Ef<
teilweise	#<uK
tejado	8@<i
tel	CHIc
tel #	CHIc
tel # #	CHIc
tel _ #	CHIc
telecom	B@Bd
telefon	98Hd
telefonico	Q?WE
telefonisch	AC:h
telefoon	@b9N
telepas	q=1:
telepeaje	KIi5
television	BC>b
television licence	CF@a
telken	OK?X
tell	]?MG
tell _ in	NLaB
tell _ the	HMaA
tell us	V@PJ
tell us the	HMaA
telt	=H[M
teléfono	A@aP
temp	I>SY
tempo	@B@e
tempo fino	BI?e
ten	K]3V
ten #	cG=?
ten _ op	?D=f
ten _ verstuurd	CdD;
ten days	CE:i
ten instalment	;D?e
ten laatste	394t
ten laatste op	?D=f
ten laste	X/GS
ten laste van	a3IL
ten onrechte	:l=6
ten onrechte verstuurd	CdD;
tenancy	d>J?
tenancy deposit	f>V6
tenant	>HMa
tender	aFCA
tender :	aFD@
tendrá	FECb
tendrán	?IG^
tenemo	C@h8
tenemo su	DAi3
tenerne	L_H=
tenerne conto	L_H=
tenez	?dJ7
tenez _ compte	?dJ7
tenez pas	?dJ7
tenez pas compte	?dJ7
tenga	GeQ<
tenga _ cuenta	;aOE
tenga _ della	KFaB
tenga conto	1eN<
tenga conto della	KFaB
tenga en	;aOE
tenga en cuenta	;aOE
tenga la	aKL3
tenga saldo	bD4Z
tenir	<eGI
tenir _ de	<ZVA
tenir compte	<eGI
tenir compte de	<ZVA
tenni	ACCc
tenni club	DDDa
tenuta	f@=[
tenuto	<Hi6
tenuto a	AKc;
tenzij	6HZ]
tenzij u	7IaW
tenía	KH]:
ter _ van	<9j7
ter info	_d82
ter informatie	WS7Q
ter vervang	><k1
ter vervang van	><k1
tercero	F<WV
teresa	B>De
term	O:Ac
term #	1A>p
term :	]@SD
term : #	7FOZ
term : dd	nJ04
term : net	BLHa
term : strictly	ADc?
term _ #	6EM_
term _ been	iF5:
term _ dd	nJ04
term _ net	BLHa
term _ strictly	ADb@
term are	IJEa
term has	b@S/
term's	gIB6
terme	AEAf
termijn	W-UT
termijn #	Y9WD
termijn # #	REe7
termijn # van	aB7G
termijn :	9I8o
termijn _ mei	<JO_
termijn _ uiterlijk	<LEe
termijn _ van	aB7G
termijn van	bK=O
termijnbedrag _ ¤	AL=e
termijnbedrag op	RMd8
termijnbedrag van	XG=X
termijnbedragen	_;DL
termijnbedragen _ het	pG.=
termijnen :	ALaB
termijnen : geef	ALaB
termijnen _ #	G1h3
termijnen _ :	gH<D
termijnen _ geef	ALaB
termijnen _ ¤	aD8M
termijnen betaald	IIa;
termijnen betaald #	IIa;
termijnen van	fD6I
termijnen van ¤	aD8M
termin	*0jK
termin am	DBe9
termin mehr	FLd<
termin zu	BIaD
termina	O@A]
termina con #	aGO=
terminación	HaZ8
terminación #	IbY4
terminada	ZDU7
terminada _ #	ZDU7
terminada en	ZDU7
terminada en #	ZDU7
terminado	G2aH
terminado _ #	SA7a
terminado en	eG8I
terminado en #	eG8I
terminant	ZHM;
terminant _ #	ZHM;
terminant par	ZHM;
terminant par #	ZHM;
termination	A;RR
termination :	LJa=
termination : premium	LJa=
termination _ premium	LJa=
termination charge	EAg8
termine	H68k
termine :	;MAh
termine _ #	RK=Y
termine _ pagamento	EI<c
termine di	>D5l
termine di pagamento	EI<c
termini	9GUT
terminé	:Bj7
terminó	7<^V
terminó _ #	8?YX
terminó el	8?YX
terminó el #	8?YX
terpstra	C>Ea
terra	D?F^
terug	FLd@
terug :	We96
terug ?	OOb>
terug _ #	V>:W
terug _ de	69jD
terug _ het	9Bj:
terug op	;@RZ
terug van	<BhB
terug voor	HJk4
terug zodra	<@eB
terugbetal	7<N[
terugboeken	JM^@
teruggaaf	[@X9
teruggeboekt	.gi0
teruggedraaid	(oa&
teruggestort	2qB"
terugsturen	CDaF
terugvragen	ILd:
terza	>D=g
terzo	VIQ>
terzo _ :	VIQ>
tesoriere	6aZ?
tessera	N<DX
test	7I)k
test #	E>Ec
test print	Fl=0
text	P?:c
textform	DA>c
th #	=Oe@
th # th	=Oe@
th _ #	*GZi
th _ it	FNaC
th _ th	=Oe@
th _ usual	aML>
th and	LOb>
th as	aML>
th as usual	aML>
th february #	?JLb
th instalment	DMJa
th january	=HFj
th january #	CLHd
th of	bHH@
th or	=Oe@
th or #	=Oe@
than	EDAe
than # #	GLEd
than # days	KJ>c
than # hour	HHg:
than _ days	KJ>c
than _ hour	HHg:
thank	KI@^
thank # #	;OJc
thank _ !	YG:Z
thank _ #	gJ;=
thank _ :	4Kl7
thank _ sum	SDY:
thank _ ¤	FOb>
thank and	NMc;
thank for	GV3^
thank the	SDY:
thank the sum	SDY:
thank you !	>LCe
thank you :	4Kl7
that	N93p
that _ #	CG?c
that _ can	KMc=
that _ have	IT>]
that _ is	c=P:
that _ remain	LJa@
that _ ¤	AH;g
that date	?EaH
that is	HK@d
that money	@LaC
that the	[F:S
that this	c=>D
that we can	KMc<
that's	U?4]
that's #	@NKa
that's _ #	?C>h
that's _ right	aLK<
that's all	aLK<
that's all right	aLK<
that's ¤	BDBc
that's ¤ #	BDBc
the # day	DaQ?
the _ !	^=LJ
the _ #	K_@R
the _ :	,CWX
the _ amount	=8fH
the _ and	O<aF
the _ are	VE9Z
the _ at	6@Cm
the _ automatically	1OoE
the _ balance	UUa4
the _ below	IDd>
the _ bill	<>_N
the _ by	RC;c
the _ cancel	XM_;
the _ charg	@a@J
the _ child	ECaB
the _ clean	^JY5
the _ clear	@A>f
the _ come	O?OU
the _ cost	X9NO
the _ council	dIV6
the _ days	>aAH
the _ debit	;GVS
the _ did	DaR:
the _ direct	iF@2
the _ door	@ILa
the _ driver's	dG@<
the _ ending	RA=R
the _ fee	N6p1
the _ fees	EaT<
the _ filing	GYW7
the _ for	F1T_
the _ fund	HbC>
the _ go	BIKa
the _ half	GLGa
the _ has	a<JM
the _ have	IL@a
the _ hire	cJH:
the _ hour	E[X?
the _ if	IMAa
the _ in	M?MY
the _ instalment	7JbJ
the _ insurance	aLE@
the _ invoice	;bU=
the _ isn't	EL<e
the _ itself	LBd;
the _ just	cMF;
the _ line	EJ@_
the _ list	SB2f
the _ man	BGAe
the _ may	?HXQ
the _ money	ELEa
the _ month's	?ObF
the _ music	aEX4
the _ must	HM>e
the _ named	FLa?
the _ not	I?<e
the _ notice	JDa@
the _ number	>D5i
the _ once	CBaD
the _ one	J1WV
the _ online	HNd;
the _ only	;?ZY
the _ pass	aJFB
the _ payment	^D4S
the _ plan	[LY=
the _ please	FLc?
the _ portal	;Hg:
the _ premium	aI]<
the _ price	aNK@
the _ rate	bJ;I
the _ remain	FGq-
the _ saved	SNa<
the _ sent	=>bE
the _ shall	7G;h
the _ shown	a?X>
the _ side	XMS@
the _ slip	]F@K
the _ so	^>a2
the _ stand	I;eA
the _ the	DLDa
the _ this	Ya?>
the _ to	7BdJ
the _ under	gD?;
the _ until	<JK^
the _ up	^K>S
the _ value	J]>X
the _ visit	JaBA
the _ was	TXW8
the _ way	CMcB
the _ we	[CX?
the _ will	I?J^
the _ year	[B4[
the _ you	eACI
the _ ¤	W[1W
the above	cAQ:
the above sum	ZFW8
the account is	Q6]B
the amount	a>d3
the amount due	^N9P
the amount has	X?VB
the amount is	NMc=
the amount to	?MSR
the amount you	^M7X
the annual	CMBe
the arrear	FMc?
the association	JG?_
the attach	Nd;M
the back	?DQV
the balance	:SIa
the balance is	;HaQ
the balance of	=VKX
the bank	WH6X
the bar	5U:a
the bill	7<aM
the bin clean	VKa9
the board	;G?k
the boiler	UE@U
the book	7D=l
the brace	Ca;I
the car	WbK4
the card	bCX9
the card ending	dLE=
the card on	SLa=
the card saved	SNa<
the card we	dFP5
the card you	aHa.
the caretaker	DE@a
the case	^QQ5
the case is	hU2=
the case will	>Gg=
the charg	W3_;
the check off	XLT?
the claim	XIY>
the claimant	?LCa
the clean	GLf:
the club	?cB@
the coming	XM@R
the coming year	XM@R
the committee	:Pc=
the committee has	C]@O
the company	?N_F
the content	@JK_
the cost	6HZP
the cost of	?Ie<
the council	eET5
the council meet	UJX>
the council pays	[OX>
the counter	YFP<
the county	e@P9
the county music	aEX4
the course	?YBX
the court	JcN>
the court may	>KYO
the credit	a?BR
the credit on	aFDH
the customer	2EkH
the cut	bFT9
the damage	CRd9
the date	GGaG
the date shown	QIh3
the debt	FCAa
the deposit	[?MH
the deposit of	KOa?
the desk	ZA>W
the direct debit	;GVS
the draft	?@dB
the draw	CKLa
the due	]HV<
the due date	]HV<
the easiest	GNd=
the easiest way	GNd=
the energy	]I@N
the estate	=^PE
the exces	aI9L
the executor	?aS4
the family	>Jd@
the fee	Y;EW
the fee for	[@T=
the fee of	IC=c
the final	iKQ3
the final balance	eK==
the financial	FDDa
the fine	[Gc1
the fine is	aL@G
the firm you	TKX?
the first instalment	>Lf=
the first of	8MGj
the first ¤	FN>_
the form	CIg<
the form overleaf	FMe<
the full	7NaL
the full amount	@9R[
the full balance	CZ_1
the funeral	>[UB
the half	]E?L
the hall	NaBB
the handset	DbC>
the holiday	EKCa
the home	aM@M
the hospital	^CR@
the house	4h4A
the invoice	7;T_
the invoice date	NM4l
the job	FdD7
the last	FWa?
the last day	NNa@
the last month's	?ObF
the last one	B@ZM
the late	:QZK
the late fee	D<i9
the late filing	GYW7
the law	BKEb
the list	ADKb
the matter	?F@b
the moment	BMbE
the money	P@d?
the new	j8L=
the night	CHAb
the office	TG>]
the old	P?MV
the original	GIg:
the other driver's	dG@<
the other side	XMS@
the other ¤	9K_]
the overdue	Ab;H
the park	I;cH
the payment	OIs*
the payment of	aNJ<
the payslip	?El/
the penalty	@Oe7
the penalty charge	AZV=
the phone	=GaQ
the place	G@^F
the plumber's	FFa@
the policy	IV8a
the post	>ab5
the premium	M@p/
the price	[I_:
the property	EI6g
the rate	ZHP>
the rate on	[HQ;
the receipt	DFi4
the regatta	JXU=
the regatta did	JXU=
the remain balance	HLa=
the rent	a;^C
the rental	UN]=
the repairer	^GL<
the repairer direct	^GL<
the rest	<EHa
the right	9:^O
the right one	G;f=
the right to	<HKa
the same	MO>^
the second	>E=j
the shop	BHHb
the society	B]@O
the student	EIi5
the subscription	@Kc>
the sum	>AeA
the sum is	DMa>
the tax	EL8h
the tea	GIBa
the tenant	CLa@
the third	EJCc
the time	@M^H
the toll	JBh;
the total	T@LN
the total shown	cG<D
the treasurer	>DaH
the trial	Z^C?
the tuition	ADaD
the tuition fee	EHb=
the university	aIK;
the upper	IHaA
the vehicle	ONa?
the visa	]IS9
the visa you	VKU?
the water	CAbM
the whole of	[RN=
the wrong	B^W7
the year #	aGGD
the year :	4Kf?
the year ¤	aZ7D
the yearly	YK=O
the zoo	FcD>
the ¤	KaFJ
the ¤ #	KaFJ
their	D>P^
their share	5Lj@
them	L=>c
them _ once	KNc<
them at	KNc<
them at once	KNc<
themselv	S@^@
then	;9Lg
then #	CMIa
then # of	CMIa
then _ it	BMaA
then _ of	AKCe
then _ on	CLCa
then claim	;Eg?
then claim it	CMa@
there	[7LQ
there _ no	>ARZ
there _ noth	cAM?
there is	b?>Q
there is noth	nJ,<
there was	5?cI
there was noth	5?cI
there's _ #	AFd@
there's a	DCAf
there's no	F[>Y
there's noth	bJDA
there's ¤	AFd@
there's ¤ #	AFd@
thereafter	K<7e
therefore	3?Q^
these	Z:.i
they	L@:a
they're	>EBe
thing	_@=O
third	Q9D]
third _ payer	XBX1
third instalment	NE?a
third party	XBX1
third party payer	XBX1
this	YVW3
this _ :	j@(e
this _ ;	>VVJ
this _ ?	CDe@
this _ an	9fEN
this _ and	KfS*
this _ are	fJ;>
this _ at	bL?I
this _ been	cH?A
this _ charg	9<o-
this _ charge	Y]O1
this _ for	C;r/
this _ from	c@PA
this _ has	Z_J/
this _ have	dM>=
this _ in	iZ83
this _ instead	G8RX
this _ invoice	bF>B
this _ is	[XF@
this _ my	Fc=@
this _ need	HJcE
this _ no	Gd>>
this _ notice	Dg=8
this _ now	?EWW
this _ on	TXa4
this _ payable	@FeB
this _ please	U5[1
this _ replac	@5q/
this _ subscription	FWX>
this _ supersed	@9h>
this _ thank	aJ6a
this _ the	I7[Q
this _ through	gE>9
this _ to	J=VO
this _ up	IaBB
this _ was	dV8?
this _ will	fDM<
this _ with	WXY5
this _ within	@KbA
this _ year	SH]7
this _ you	=FiH
this _ your	b>b4
this account	]K2T
this account with	[IR<
this amount by	KI@_
this amount to	cDAF
this amount was	d:>H
this assessment	kL2J
this bill	TZX/
this bill has	Bg8E
this bill in	aCCC
this bill is	P^I?
this bill please	Y4P@
this bill replac	K@bC
this bill to	9FOY
this bill was	]RC>
this by	:?Ih
this by #	>E6s
this charge	=aS:
this charge has	?bBE
this claim	GJbA
this date	HDb>
this document	;h>:
this doesn't	BKaA
this fee	8Rj-
this half	ZEZ3
this half year	TH]5
this invoice	iNP+
this invoice for	R7_;
this invoice has	UVJ@
this invoice in	eQ5?
this invoice is	OaJ9
this invoice on	Vd?4
this invoice replac	@9l2
this invoice supersed	@9f?
this is	@ISW
this is a	K>^M
this is not	RST8
this is now	?EWW
this is your	@@VP
this letter	D@J]
this month	:ZPV
this month's	:9cF
this month's charg	9<o-
this notice	=QEa
this notice is	VF>^
this one	MhH<
this one instead	G8RX
this one up	IaBB
this one yourself	KJaA
this order	_GR5
this part	A<g>
this part for	A<g>
this penalty	[^O0
this penalty charge	^K[5
this placement	UJX>
this policy	>?i:
this portion	@6]P
this portion for	A6m>
this premium	aa>@
this property	[HQ;
this quarter	R7]9
this renewal	<aa2
this slip	BIbC
this statement	a<^.
this statement is	a>V8
this tariff	CJaA
this term	a@X9
this term has	^BV0
this term's	aLH@
this time	PaS:
this visit	Oa8C
this year's subscription	FWX>
this ¤	IKaA
this ¤ #	IKaA
thoma	<<@k
those	/2aU
those who	FF<g
three	JM4b
three _ of	EK@c
three busines	HMd=
three busines days	HMd=
three days	cEM;
three month	DJ@c
through	j:M:
through :	QL:[
through _ #	OE9W
through _ tax	_K[5
through _ the	cN?@
through on	gE:?
through on the	cN?@
through payroll	WF]6
through your tax	_K[5
thru	;CDd
thu	FIIa
thu #	FIIa
thumb	GFHa
thumb garden	GFHa
thur	;JCg
thur _ #	CKFa
thursday	8C9o
thursday #	BIIb
thwaite	FCHa
ti	X/JS
ticket	T>OL
ticket #	F><k
ticket _ #	/m/?
ticket _ carico	0Eh@
ticket _ per	KEf9
ticket _ à	IL_<
ticket a	0Eh@
ticket a carico	0Eh@
ticket dovuto	GYN9
ticket modérateur	;@QY
ticket modérateur à	IL_<
ticket's	YF@U
tidwell	?;?d
tiempo	EE@b
tien	^2CY
tien _ :	ALaB
tien _ hacer	eG:;
tien _ van	gD=:
tien keer	RJ=Y
tien que	[:Y3
tien que hacer	eG:;
tien termijnen	bAQ.
tien termijnen :	ALaB
tien termijnen van	gD=:
tienda	.>Gm
tienda _ conveniencia	:JQa
tienda de	:IO^
tienda de conveniencia	:JQa
tiene	dE0Y
tiene #	0AeD
tiene _ hacer	N=PW
tiene _ pagarla	=eB<
tiene _ pagarlo	Eb=M
tiene _ recibo	+DgI
tiene _ saldo	[IR8
tiene domiciliado	;L^P
tiene domiciliado el	;Li<
tiene el	8MdP
tiene el recibo	:MeI
tiene que	MZ7X
tiene que hacer	N=PW
tiene que pagarla	=eB<
tiene que pagarlo	Eb=M
tiene un saldo	[IR8
tienen	2EeT
tienen _ hacer	?McD
tienen que	3Io@
tienen que hacer	?McD
tienrittenkaart	];[1
tier	T9a7
tier _ :	TEW?
tier _ intégral	sH,B
tier _ partiel	;NeB
tier _ refusé	BMaA
tier garant	/Dt@
tier garant :	1EpB
tier payant	^;X+
tier payant :	jI5C
tier payant intégral	sH,B
tier payant partiel	;NeB
tier payant refusé	BMaA
tijd	>@RU
tikkie	q7P'
tikkie is	[<Y<
tilburg	CDBa
till	:@2u
till #	HMCa
tilleul	Z>5Y
time	7LKa
time _ may	JLe8
time and	IKa?
time of	VHa;
time on #	DLAb
time so	aOAE
time ¤ #	ZJZ>
tin	CH=g
tip	.BjJ
tip _ à	BJc?
tip sepa	3GcM
tip sepa à	BJc?
tipo	15YW
tipo de	86e?
tischlerei	f;;@
title	RD<X
title _ the	SF=V
title to	UG@S
title to the	UG@S
titolare	;CaN
titolo	A76k
titre _ #	@a>X
titre _ dons	BcB=
titre _ nous	>f<B
titre _ recett	Ed<B
titre _ recette	8Hb3
titre d'information	Ua?=
titre de	4Q]6
titre de recett	Ed<B
titre de recette	8Hb3
titre des	BcB=
titre des dons	BcB=
titre exécutoire	<>QV
titre n	B]>U
titre n #	B]>U
titulaire	[@TC
titulaire _ compte	@Fe;
titulaire du	@Fe;
titulaire du compte	@Fe;
titular	U2KT
titular :	9=8k
titular _ la	WCa=
titular de	WCa=
titular de la	WCa=
titular del	ZD=Y
tl	@ILc
to #	4JEw
to # #	ALFb
to # jan	BMHd
to # january	CNNa
to # jun	=KGf
to # march	5LaJ
to # september	>KGg
to :	CEAj
to : rose	JJKa
to _ #	6DV^
to _ :	%CRg
to _ about	HGAb
to _ account	m2M1
to _ and	X>2^
to _ are	EKBa
to _ bank	@NcH
to _ banker	aJR@
to _ bill	CLd@
to _ card	wCE)
to _ club	GcF;
to _ collect	jME;
to _ collection	BJGa
to _ date	KHg:
to _ debit	aFX@
to _ draft	gM@9
to _ ending	Q^4F
to _ family	@M_F
to _ for	r0D+
to _ from	;J=i
to _ future	<NdF
to _ good	TG>T
to _ if	EDk6
to _ in	BX>^
to _ includ	FN@a
to _ invoice	dG=>
to _ jan	BMHd
to _ january	CNNa
to _ jun	=KGf
to _ lane	JIi8
to _ march	5LaJ
to _ my	>NaF
to _ next	=H]K
to _ no	_IG?
to _ off	bM:M
to _ on	R?JV
to _ one	FLaB
to _ or	GNCc
to _ paid	*G^X
to _ payment	FJd@
to _ rent	FLa@
to _ rose	JJKa
to _ september	>KGg
to _ settl	:IbF
to _ so	FG@_
to _ tenant	BJaC
to _ the	6@ZW
to _ to	SL?a
to _ until	9KdB
to _ up	VGj5
to _ used	EEaA
to _ who	HLaC
to _ with	1H[X
to _ you	@EJa
to _ your	/Qs9
to _ ¤	K[?W
to a	?EVT
to an	DNAd
to and	FN@a
to and includ	FN@a
to avoid	BE9k
to be	a>MO
to be collect	jME;
to be debit	dL??
to be draft	gM@9
to be in	ALIa
to be paid	*G^X
to be settl	:IbF
to be used	EEaA
to cancel	a<c<
to cancel your	LJaB
to card	Ia8J
to card ending	Ia8J
to change	AMaD
to charge	BMc=
to clear	FIl2
to collect	>>l:
to collect your	=LeB
to collect ¤	2AaF
to collection	3Bj7
to come	?IRV
to customer	@h7=
to date	Z:a4
to do	d;KC
to do a	aKF?
to enroll	HJb=
to follow	=b7D
to friday	NNaA
to get	AI<f
to go	ZF;R
to hand	CNb?
to have	/GcY
to have your	?Mf<
to hold	FLBd
to hold the	INFa
to it	6?aR
to keep	AI?f
to late	HK>c
to master	YHV<
to master account	YHV<
to mastercard	bJG>
to medicare	aGAA
to new	E_@D
to our	>>UW
to our solicitor	JLe:
to parent	Y>Y=
to patient	X6c2
to pay :	)BX[
to pay by	UF_7
to pay for	aFX7
to pay off	bM:M
to pay on	QG@X
to pay the	@GYP
to pay your	TKa?
to pay ¤	[<<Z
to payer	:Hi9
to reach	@JST
to reach us	@JSS
to read	BdA<
to read your	BdA<
to renew	<H@f
to ring	^LY;
to ring us	_M[7
to schedule	LNa?
to secure	K@a@
to see	BBCe
to set	?Hk6
to set up	HKf8
to settle	Z9a9
to settle this	VI^9
to stay	=IbC
to switch	AMcE
to take	?MEd
to that	KHe<
to that date	KHg:
to the card	qI<0
to the club	GcF;
to the family	AMaD
to the good	UG@S
to them	@EJ[
to them at	KNc<
to this	a@9O
to us and	aKC?
to us by	BK?h
to us for	HMbA
to visa	bME@
to waive	E:g:
to you for	f;<C
to you in	@_>O
to you on	YDZ?
to your	r7V(
to your account	W8d1
to your bank	@NcH
to your banker	aJR@
to your card	eEO;
to ¤	CEDc
to ¤ #	CEDc
toca	5ESa
toch	B@^E
toda	b;@Q
today	/1ZY
today _ claim	ABj3
today and	;El4
todo	X:BZ
todo _ consumo	cHD9
todo _ mese	dL@B
todo _ recibo	>HTX
todo el	ZJ8X
todo los mese	dL@B
todo los recibo	>HTX
todo pagado	gN<9
todo su	WJP@
todo su consumo	WJP@
toegekend	@fM-
toegepast	a0Y.
toegezonden	DZa4
toeristenbelast	>=Ah
toernooi	C_K8
toernooi afgelast	C_K8
toeslag	<=hG
toeslagen	C@PW
toestemm	EKi7
together	_<8M
together with	gMG;
told	:I>i
told us	?KAb
toll	I5Ma
toll _ #	>F@b
toll _ ¤	cDS?
toll notice	FJ=e
toll of	fG^-
toll of ¤	fG^-
tom the	HY[8
tom your	SNa<
tom's	YJa3
toma	5?8n
toma de	:E=h
tomador	HV9^
tombe	?d=C
ton	<D9k
toneel	<AHg
tonelli	a90J
tonte	_AK:
too	E;[P
too late	aMR<
too low	=Hm3
too much	@ENa
took	bC3J
took _ #	WK9a
took _ of	aD<H
took care	aD<H
took care of	aD<H
top	W7BU
top #	5?2t
top up	5FaO
topp	aGT:
topp _ automatically	aGT:
topp up	aGT:
topp up automatically	aGT:
tornato	C;o-
tornato insoluto	G@h3
torneo	@QTO
torneo _ suspendió	FRY<
torneo se	FRY<
torneo se suspendió	FRY<
tort	@b:M
tot	,EhJ
tot #	5;@p
tot # #	DIGb
tot # januari	EH@e
tot _ #	=@=k
tot _ januari	EH@e
tot _ van	LCaA
tot de	98q0
tot nihil	=e;?
totaal	A1Hl
totaal _ #	TJS9
totaal ¤	TJS9
totaal ¤ #	TJS9
total	@[1g
total #	N(O^
total # #	<>Aj
total # ¤	T/SP
total :	N67f
total : #	Y>@V
total : ¤	BB=g
total _ :	0s'9
total _ by	NN6k
total _ chf	SLb:
total _ due	AD9l
total _ esta	eE;F
total _ facture	EaFC
total _ la	Y^E7
total _ n'avez	6iCF
total _ on	aG=F
total _ pagar	V>@^
total _ parcialmente	KGa>
total _ pay	X=BT
total _ ¤	QO?]
total _ à	=a?N
total a pagar	V>@^
total amount	>I8m
total amount due	GKCc
total charge	AHGa
total charge :	AHGa
total chf	K=c?
total chf #	RIe5
total de	Zb6E
total de esta	eE;F
total de la	_YJ-
total due	W?BS
total due by	NN6k
total due ¤	CJ9l
total dû	SLb:
total dû chf	SLb:
total for	EGLb
total ht	D:Dc
total now	IA>f
total now due	JF?b
total o	KGa>
total o parcialmente	KGa>
total of	aG@E
total payable	CH@c
total payable :	FLBa
total pedido	KCa;
total pedido #	KCa;
total pendiente	@C7j
total shown	cG<D
total sur	;gC@
total sur facture	EaFC
total sur la	?_GH
total to	X>BT
total to pay	X=BS
total ttc	<<Dn
total ttc #	EDIb
total ttc :	EGHa
total vous	6iCF
total vous n'avez	6iCF
total zero	QZ?F
total ¤	Q68k
total ¤ #	R<<d
total à	;A>i
totale	6d9V
totale #	;8;m
totale # ¤	G@?d
totale :	U=PP
totale _ #	Dda4
totale _ cartella	FbE?
totale _ da	EX=^
totale _ pagare	W4AV
totale _ ¤	=OL^
totale accordée	:j7=
totale bolletta	C=Bb
totale chf	cB_4
totale chf #	cB_4
totale da	V3?Z
totale da pagare	W4AV
totale de	I^E@
totale della	Bj=<
totale della cartella	FbE?
totale documento	<QNX
totale documento ¤	DVR8
totale ¤	=eFC
totale ¤ #	=eFC
totalidad	Sf?-
totalidad _ la	Fk5<
totalité	caE&
totalité _ cette	=aGG
totalité _ frai	cN?D
totalité _ le	cG9H
totalité _ loyer	RFX>
totalité de	P^;O
totalité de cette	=aGG
totalité de la	QW@S
totalité des	gJ<?
totalité des frai	cN?D
totalité du	e9J0
totalité du loyer	RFX>
totalité par	gH5B
totalité par le	cG9H
totalmente	_Y=C
toujour	)8mJ
tour	2>;r
tous	<:9k
tout _ de	<:n1
tout _ entraîne	EC>c
tout les	DIj7
tout paiement	9Fk7
tout seul	KF?_
toute	>6Ta
toute _ de	>Bg7
toute demande	KFc:
toute question	FG@_
toute réclamation	EI6i
town	9<<o
town council	FCEa
tps	;;<m
tps #	DD@f
tps # %	JIFa
tps _ %	JIFa
tra	>_=V
trabajamo	@C[Q
trabajo	5g:L
tragen	/=hE
train	)p+:
train #	8DKk
train _ #	AGLb
train and	K@Ca
traitement	Y>>N
tramitada	><XX
tramitada _ cuota	LGaC
tramitada última	LGaC
tramitada última cuota	LGaC
tramite	tA43
tramite _ il	cDC>
tran	CBCc
tranche	BCEc
tranquila	kC91
tranquillo	iF;8
transaction	_=<O
transaktion	CDg5
transazione	U-Z6
transazione negata	'1s;
transcurrido	?>LZ
transfer	;EIg
transfer #	SH1X
transfer :	?O@b
transfer _ direct	MJ^;
transfer _ one	IJh5
transfer _ ref	VJc6
transfer by	BN9j
transfer no	ALbA
transfer no direct	ALbA
transfer quot	?Lc>
transfer this	GIbA
transfer this one	IJh5
transfer to	>L@g
transfer within	GLj7
transfer within #	GLj7
transferencia	68V_
transferencia ?	ELi3
transferencia _ del	^@e,
transferencia a	=K;h
transferencia ante	2Et/
transferencia ante del	2Et/
transferencia domiciliación	;Hj5
transferencia el	hD?:
transferencia el #	dDG;
transferencia o	EN6g
transferencia periódica	aAQ-
transferencia recibo	:Lm2
transferencia sin	BKc?
transferr	6K[T
transmettez	E@d>
transmettez la	FAaC
transmi	[8W=
transmi _ votre	aI>O
transmi au	R;b3
transmi à	ZI:U
transmi à votre	aI>O
transport	LG9a
transport _ #	9HJi
transporte	S?E_
tranter	ABGc
tras	KJb<
trascorsi	>@bB
trascorsi #	FCf;
trascorsi # giorni	FCf;
trascorsi _ giorni	@Bn3
traslado	Cg<8
trasloco	CBaJ
trasporto	D:La
trasporto e	FEBa
tratamiento	%6kA
tratamiento de	6F6l
trattenuta	l5W%
trattenuta _ busta	VAU6
trattenuta _ pensione	g<M0
trattenuta _ sua	aJAC
trattenuta dalla	eAD6
trattenuta dalla pensione	_BK9
trattenuta dalla sua	aJAC
trattenuta in	RA[3
trattenuta in busta	VAU6
trattenuta sulla	bAO9
trattenuta sulla pensione	bAO9
trattenuto	}/0*
trattenuto _ busta	dH<@
trattenuto _ caparra	c=BC
trattenuto _ cauzione	aBCB
trattenuto _ deposito	bI=C
trattenuto _ pensione	gD?9
trattenuto dal	bI=C
trattenuto dal deposito	bI=C
trattenuto dalla	m5:9
trattenuto dalla caparra	c=BC
trattenuto dalla cauzione	aBCB
trattenuto in	dH<@
trattenuto in busta	dH<@
trattenuto sulla	aJE>
trattenuto sulla pensione	aJE>
travail	P==a
travaux	3KUa
travaux _ #	;>g;
travel	X;QL
travel account	[KP;
tre	T:>^
treasurer	0XGR
treat	A^:P
treatment	YY-M
treatment _ #	d?<>
treatment estimate	If>;
tree	??@d
trekken	8k<5
trekken _ in	;g?9
trekken wij	;g?9
trekken wij in	;g?9
tremblay	A>Eb
trenta	NO<d
trenta giorni	NO<d
treppenhau	A<?h
tres	D?*u
tres mese	@F9g
treviño	DDEa
trial ended	HdP3
tribunal	59Sa
tributaria	FEBa
tributario	AGFc
tributario :	CLIa
tributi	;?^W
tributo	@6Ua
tributo _ dovuto	ICi7
tributo provinciale	AA<e
tried	1>[W
tried _ charge	BMc=
tried to	3E_Q
tried to charge	BMc=
trim	9;;n
trimestre	R3PV
trimestre _ #	9H=g
trimestre _ a	bH8V
trimestre _ pas	4DaJ
trimestre de	2EWY
trinkwasser	@HDa
trip	DL;f
trip _ #	<LJf
trip to	XC@T
tritt	A:Va
troi	F63t
troi _ :	DF>d
troi ans	ADaE
troi fois	QB6f
troi séanc	FFAa
troi séanc :	FFAa
troisième chèque	TIY@
trombone	>CM[
trop	VSW3
trop _ de	[?T9
trop perçu	_4P<
trop perçu de	[?T9
trotz	:@-q
trotzdem	??NY
trova	:B7k
trova in	:D8j
truck	B@@c
trust	^32]
try	C>:g
try _ card	=NIc
try again	T@?[
try your	<KEd
tráfico	@9Sa
tránsito	;;v0
trägt	V2^=
trägt _ arbeitgeber	eE;?
trägt _ hausverwaltung	MCa8
trägt die	J8TT
trägt ihr	eE;?
trägt ihr arbeitgeber	eE;?
trésor	Y>?X
trésor _ accompagné	GJaA
trésor _ ou	KN?^
trésor public	Y>?X
trésor public accompagné	GJaA
trésor public ou	KN?^
trésorerie	KL@_
trésorière	@;Ae
tsa	BCEb
ttc	N.3m
ttc #	^D@J
ttc :	=BBc
ttc : #	=BBc
ttc _ #	XA<X
tu	p6(U
tu _ de	@HS[
tu _ el	gMG9
tu empresa	dDC:
tu licencia	VGQ@
tu peux	JM;d
tu tarjeta	nKP)
tu visa	aMW>
tua	Y:IT
tua _ non	;Hk4
tua carta	[GS8
tua scuola	XLT9
tuesday	=D?m
tuesday # january	GJLa
tuesday _ #	AKEd
tuesday _ january	GJLa
tuin	BC@c
tuition	]94Y
tuition :	f>2A
tuition _ #	8T@c
tuition _ ¤	WG8Z
tuition fee	ZC[6
tuition invoice	@QCZ
tuition is	CIDa
tun	mB=8
tun _ anderen	AMaG
tun alle	AMaG
tun alle anderen	AMaG
tuned	;B@i
tuner	EDFa
tuning	<<=h
turn	=:aN
turn down	7@fA
tus	<=u=
tussen	4;lC
tussenkomst	/:p0
tutela legale	UEV;
tutte	m6A3
tutte le	m6A3
tutto	i3@C
tuttora	B?VY
tv	?5Hh
tv _ già	KK^:
tv non	HCc?
tv è	THV8
tv è già	KK^:
tva	J2Hh
tva #	BD?m
tva # %	BD?m
tva _ #	B?Hi
tva _ %	BD?m
tvq	<<;l
tvq #	FDAd
tvq # %	IHFa
tvq _ %	IHFa
tw	W@V:
tw #	W@V:
tw # has	W@V:
tw _ has	W@V:
twee	=7<n
twee keer	aLF@
tweede	60Nn
tweede _ #	RF>T
tweede termijn	=9dU
tweepersoonskamer	>:Cl
twice	9h6E
twint	o4;3
twint #	m5:4
two	35;x
type	fT;/
type :	iY5,
typklasse	FI@a
télé	<DAe
téléphone	I?Ka
télépéage	WGh3
término	>BJc
tú	2=p7
u	>RQ[
u _ #	/?dL
u _ :	;J@c
u _ aan	8@gD
u _ alleen	Y;Y9
u _ als	FDaD
u _ automatische	AOaJ
u _ betaald	9;r/
u _ betaalt	JNe9
u _ betalen	L:i9
u _ bij	c8H;
u _ dan	G=7i
u _ de	?CdG
u _ deze	W[G4
u _ dit	UY<P
u _ dus	_>OA
u _ een	PXa1
u _ eerst	FMe:
u _ en	<aI>
u _ geen	a9AM
u _ gemachtigd	=KhA
u _ het	2?oI
u _ in	>D9h
u _ laat	KN?a
u _ maakt	KKa:
u _ machtig	MHa=
u _ niet	^F?W
u _ nog	;A^K
u _ of	@JPV
u _ onrechte	F_E@
u _ ons	aF-S
u _ op	<DaQ
u _ over	CaG>
u _ per	bM;T
u _ premie	GLf7
u _ reken	2Rl2
u _ restant	LMc>
u _ te	1Qu)
u _ uw	>;Fa
u _ van	1fJC
u _ via	cNAD
u _ voor	P=HY
u _ ¤	KX[>
u al	lAA2
u alle	@G^I
u apart	BAi9
u bent	]TH4
u bent ons	^J8J
u betaalt	@DSa
u betaalt de	6CfL
u betaalt deze	4MkK
u betaalt eerst	FMe:
u betaalt niet	]JH:
u betaalt nog	GJf9
u betaalt via	eN<G
u betaalt ¤	BLf=
u bezwaar maakt	KKa:
u bij	E=aH
u bij het	-Gq9
u bijbetalen	MOa?
u dat	EGAb
u dat niet	JK?_
u de premie	GLf7
u de reken	9?k6
u deze	BCdH
u deze herinner	LFaI
u dient	=G_W
u dient deze	?NdF
u dit	DH:h
u dit bedrag	IN@a
u een	;IWW
u een machtig	@MaF
u geen	@m@8
u geld	MOa?
u geld terug	MOa?
u hebt	J:aB
u heeft	_'IN
u heeft de	75TY
u heeft een	d>R2
u heeft geen	d>0Y
u heeft ons	eK;B
u het	5?gI
u het niet	J@MY
u het restant	LMc>
u hoeft	bW3H
u hoeft deze	Za7I
u hoeft dus	X?XB
u hoeft niet	hQ5=
u hoeft zelf	aMDG
u in	=T1k
u krijgt	aa1F
u krijgt deze	bDAF
u krijgt een	?]KN
u krijgt geen	ECj5
u krijgt ¤	aID=
u kunt	5We:
u kunt deze	FaP;
u met	VGY=
u moet	:4M^
u moet de	I7l>
u niet	LJ@a
u niet te	<Y[?
u nog	@JaQ
u nog zelf	BMdB
u nu	NMa@
u ons	M8f3
u ons gemachtigd	=KhA
u ontvangt	Kf;F
u ontvangt een	?^R<
u staat	4aZ>
u te	J7@d
u te betalen	S<VH
u te laat	KN?a
u ten	F_E@
u ten onrechte	F_E@
u terug	<AVU
u tot	MJ@a
u tot #	MJ@a
u uw	@a_1
u voor de	GMm0
u weer	5FWR
u weggooien	GUW:
u wel	M@[I
u wel betalen	JEa@
u wordt	:;l5
u zelf	1AlE
u zelf aan	KKf:
u ¤	Y<CY
u ¤ #	9GL^
ueberweisen	^>[8
uf	VA@R
uf #	>BJe
ufficio	85-v
uhr	EB=e
uhr im	DJGa
ui	M?E_
ui #	M?E_
uit	FcI?
uit _ de	KE^<
uit coulance	9n47
uit dan	GNAa
uit de	_88W
uit dienst	<Cf?
uit handen	@;g9
uiterlijk	F@&o
uiterlijk #	8H9r
uiterlijk # #	CL8g
uiterlijk # februari	AJBd
uiterlijk # januari	CL@f
uiterlijk _ #	OH.g
uiterlijk _ februari	AJBd
uiterlijk _ januari	CL@f
uiterste	2@Ef
uiterste betaaldatum	2BFe
uitgevoerd	<aJD
uitsluitend	DbC=
uitsluitend _ de	DbC=
uitsluitend voor	DbC=
uitsluitend voor de	DbC=
uitstel	@?^J
uitvaart	[I<S
uitvoer	iE<9
uitvoer _ #	iE<9
ultima	9Ak?
ultimo	O2XH
ultimo _ utile	>IAc
ultimo giorno	7F7m
ultimo giorno utile	>IAc
ultimo sollecito	F?aB
um	@?<o
um _ bis	HK=c
um _ uhr	BFFb
um überweisung	HM?_
umsatzsteuer	<=>e
umzug	FLi8
un	-AMq
un #	9CaN
un # %	9CaN
un _ !	IFj5
un _ %	9CaN
un _ :	^KJ<
un _ ?	B=j<
un _ a	MX:_
un _ di	1AaP
un _ en	0<a[
un _ est	@HLa
un _ et	Ig==
un _ interac	DLh8
un _ ne	LMaB
un _ no	Fc>J
un _ per	HDh7
un abono	ECk5
un adeudo	>Ig7
un altro	PaU5
un an	EE<i
un anno	FI>b
un autre	@KdB
un año	GH<b
un bizum	FHd=
un bizum de	GHf:
un bonifico	5@k;
un buraliste	@KAa
un chèque	H:m5
un délai	KM?a
un ingreso	+Dr<
un justificante	f><=
un justificante de	f><=
un justificatif	ZG[6
un justificatif de	ZG[6
un mes	=DCd
un mois	AE:m
un paiement	FJe;
un rib	GJbA
un sms	>Hg;
un solde	K:Fa
un solde de	:FWR
un spécimen	C@c?
un spécimen de	C@c?
un virement	WFW=
un virement interac	DLh8
un'altra	IS_8
una	,UQ^
una _ de	9PNa
una _ in	aMa8
una _ llame	MA?a
una _ recibido	BGd>
una _ si	G<F^
una factura	?r5:
una fattura	Kj;:
una nuova	Eg8K
una parte	;?eF
una parte de	=EhB
una penale	CIaB
una reclamación	aEJ?
una spesa	FKf9
una vez	<@dJ
una vez recibido	BGd>
una volta	>Fi=
unabhängig	<@L]
unabhängig davon	ED>b
unable	;;m9
unable _ collect	>Me?
unable to	;;m9
unable to collect	>Me?
unbedingt	HJ?a
unbezahlt	4/x)
unbezahlter	KAaB
unbezahlter beiträge	KAaB
und	D5Gm
und #	L@PU
und # ¤	;L]J
und _ #	XB4Z
und _ :	_A;L
und _ auf	[^9C
und _ binnen	GGaB
und _ den	9Gh>
und _ hier	E;d@
und _ ihre	<Hd?
und _ keine	FY>U
und _ ohne	F=RW
und _ sie	@X_B
und _ sind	eK;J
und _ zahlen	:F^L
und _ zu	@A^I
und _ ¤	;L]J
und aufbewahren	ICa=
und die	W4RP
und ist	=GcE
und machen	Ac@>
und teilhabe	dFB;
und wird	cN:>
und zwar	LI?b
under	ckE"
under #	W*h4
under # hrs	D;i9
under _ #	SUU?
under _ hrs	D;i9
under our	Bb=A
under rule	K;aD
under rule #	K;aD
under the	a<:V
under your	lE;6
undici	aHC?
undici rate	aHC?
une	5PO_
une _ de	=WZH
une _ des	AKd?
une _ facture	Ea@I
une _ gracieuse	JUX>
une _ la	?Mk6
une _ le	OGa7
une _ ne	KEd8
une _ par	;FXR
une _ sur	>C:g
une _ votre	=JaR
une année	bHCC
une copie	CEh4
une copie de	CEh4
une facture	2aEP
une fois	;AdG
une fois le	OGa7
une fois par	;FXR
une majoration	IE<f
une majoration de	LK@a
une nouvelle	@e<B
une nouvelle facture	Ea@I
une partie	>Kn/
une partie des	AKd?
une question	BD:f
une question sur	BD?c
une remise	JUX>
une remise gracieuse	JUX>
une réclamation ne	KEd8
unfallgegner	^FL:
ungültig	1{J"
ungültig _ neue	HaF<
ungültig falscher	?f9;
unica	G>MZ
unidad	@??h
union	b77]
union subscription	XLT?
unique	@HH]
uniquement	@T]B
unit	7;8v
unit #	=BCp
unit _ #	DFCc
universal	ZE>V
universal credit	aHCL
universitarie	l9D4
universiteit	QLa<
university	M6I^
university of	:A>h
universität	X?>X
unles	B<WY
unles _ by	>>d?
unles _ is	<LIf
unles _ pay	:LYU
unles the	=I@h
unles you	aJT@
unles you pay	:LYU
unmittelbar	x<',
unmittelbar _ uns	iI;8
unmittelbar an	fJ9<
unmittelbar an uns	dM>>
unmittelbar mit	gFB6
uno	EQ?_
unpaid	.4Xa
unpaid #	?LaD
unpaid # #	?LbC
unpaid _ #	<JWU
unpaid _ are	<@=g
unpaid after	IM>c
unpaid after #	JNAa
unpaid debit	?^CU
uns	X=RN
uns _ #	JLb=
uns _ an	:HcB
uns _ betrag	bCHE
uns _ die	>c7R
uns _ einziehungsauftrag	]C[/
uns _ einzugsermächtigung	[LJ=
uns _ kein	KNr.
uns _ lastschriftmandat	?GSV
uns _ sie	WHR=
uns _ vor	3CXU
uns ab	aJD@
uns auf	aI@D
uns auf sie	aI@D
uns bekannten	@LI_
uns bekannten konto	@LI_
uns den	l?]'
uns den betrag	bCHE
uns die	;EM]
uns die #	EMc?
uns dies	>EWS
uns ein lastschriftmandat	DMb?
uns einen	dF>F
uns einen einziehungsauftrag	cG@>
uns ihre	ENb?
uns ist	@Ah5
uns kein	=CPX
uns keine	^CP4
uns liegt	KNr.
uns liegt kein	KNr.
uns nicht	Y:LN
uns nicht vor	;DSS
unser	@ZAX
unser eigentum	@CTQ
unser honorar	_DN?
unsere _ als	Ha?B
unsere _ ist	C@aL
unsere forderung	JMa?
unsere kostennote	aBP6
unsere praxi	PE_8
unserem	8?8m
unserem konto	EFCa
unseren	:9.s
unserer	;9Hf
unserer rechnung	LFd9
unten	99VX
unter	A?Dc
unter _ der	HH9g
unter _ mandatsreferenz	aLFB
unter angabe	GH9i
unter angabe der	HH9g
unter der mandatsreferenz	aLFB
unterlagen	M^R3
unterlagen aufbewahren	F?aD
unterricht	AS<_
unterschrift	@8eA
unterschrift gültig	G>QX
untersuchung	6M=m
untersuchung :	=NMd
untersuchung : #	=NMd
untersuchung _ #	<IKh
until	1;Qd
until #	5E5{
until # march	GNEa
until _ #	SK5b
until _ for	?ART
until _ have	FIaC
until _ is	UH;X
until _ march	GNEa
until it is	[N>N
until paid	?ART
until paid for	?ART
until the	:FUX
until this	5E_N
until we have	FIaC
unverändert	D@dA
up #	<A@j
up :	:Le=
up _ and	BHcE
up _ autopay	DLj8
up _ date	c=],
up _ from	aLBE
up _ her	aIC>
up _ please	DHg6
up _ the	>EYV
up _ your	?JQV
up _ ¤	<LNa
up a direct	SJc5
up automatically	aGT:
up automatically from	aLBE
up by	=IQ[
up for	:I_L
up for autopay	DLj8
up front	EF@b
up on	UD9a
up on #	DNJa
up the	AFBc
up this	_CY0
up to	YA[=
up to #	;JSV
up to and	FN@a
up to date	c=],
update	<GKa
update _ payment	ELaG
update your	<GKa
update your payment	ELaG
upheld	AaR5
upheld and	C[W8
upload	EJaB
upon	AE;e
upon receipt	EI?a
upper	?<R_
upper _ for	IHaA
upper left	HHAb
ur	?<Bh
uren	>Y:R
urgence	CIEa
urgence _ #	EJFa
urgencia	?B5l
us ;	_H<S
us _ #	@G6u
us _ claim	IMaA
us _ days	MMe;
us _ jan	EK=b
us _ no	gJB:
us _ pay	[K:X
us _ receipt	FGd<
us _ the	V;XC
us _ then	@Fl0
us _ this	_JN@
us _ you	aH_.
us and	YI[9
us and claim	IMaA
us anyth	cKC:
us at check	VKU?
us before	HLEa
us direct	jGJ*
us directly	fG==
us first	@G]J
us first then	CMa@
us for	ZKd8
us if	LIa?
us noth	ea@1
us on	LG7d
us or	WKb8
us the	<CVU
us to	8GIb
us when	cMA?
us with	JLi9
us with your	LOa@
us within	NL<e
us within #	NL>c
us ¤	4H>k
us ¤ #	4H>k
usage	F><j
usage #	EGKa
usare _ polizza	RHY:
usare la	RHY:
usare la polizza	RHY:
usaremo	gF8B
usaremo _ tarjeta	gF8B
usaremo la	gF8B
usaremo la tarjeta	gF8B
uscita	CAEe
usd	PE:a
usd #	PE:a
use	C<]R
use your	HECa
used	45kI
used _ payment	EEaA
used for	EEf:
used for payment	EEaA
used up	*Dq5
used ¤	[KO8
used ¤ #	[KO8
user	;Y9O
usi	T1h5
usi _ pagopa	AIg8
usi _ polizza	XGR:
usi il	UHX8
usi la	XGR:
usi la polizza	XGR:
using the	NM=b
uso	5^?T
uso doganale	Ib@?
ust	B=<k
ust #	GFDa
ust # %	GFDa
ust _ %	GFDa
usted	K1Pa
usted _ en	=JRa
usted _ la	BDf;
usted _ recibo	@=SW
usted _ reembolso	KNAa
usted _ transferencia	=Ek=
usted el reembolso	KNAa
usted la	<Dg?
usted puede	KL=b
usted tiene	ZJ?O
ustg	>9>h
usual	gB9E
usuario	-7[Y
usuario #	6EjD
utenza	R>Aa
utenza _ #	AILc
utile	;IIa
utile _ #	AOGa
utiliser	JW])
utiliser _ bulletin	YBT7
utiliser _ le	9fD:
utiliser le	SC[7
utiliser le bulletin	UDX8
utiliser pour	9fD:
utiliser pour le	9fD:
utilizzare	ZdA)
utilizzare _ bollettino	_CD=
utilizzare _ il	;h:<
utilizzare il	^CG3
utilizzare il bollettino	_CD=
utilizzare per	;h:<
utilizzare per il	;h:<
utr	@DHc
utr #	@DHc
uur	0Vi>
uur _ tevoren	HDa@
uur _ ¤	T>k5
uur van	HDa@
uur van tevoren	HDa@
uur à	IE9g
uur à ¤	IE9g
uw _ :	AhG<
uw _ administratie	@WT?
uw _ afgeboekt	m577
uw _ afgeschreven	iM;I
uw _ afschrijven	TE_3
uw _ altijd	FF=b
uw _ betaalt	e=O-
uw _ betal	2Cp1
uw _ bij	C:^C
uw _ de	?HjA
uw _ dekten	[CL:
uw _ dus	[J@Q
uw _ eindigend	VFT?
uw _ en	D=ZP
uw _ factuur	1Fo<
uw _ gaat	HHb>
uw _ geboekt	aJH?
uw _ geen	eK:@
uw _ gegrond	D[W7
uw _ gestorneerd	?KeD
uw _ graag	;GgF
uw _ heeft	N>a1
uw _ het	@KXP
uw _ houdt	XJ>W
uw _ in	TH8Y
uw _ is	OZ[.
uw _ kaart	O?=[
uw _ niet	>JcH
uw _ nog	>JNW
uw _ of	9GdE
uw _ om	?XNU
uw _ ontvangen	mL3?
uw _ overboek	a=K4
uw _ risico	E>YM
uw _ schort	B?NX
uw _ staat	ZLP>
uw _ te	PA8d
uw _ termijnbedrag	CJBa
uw _ teruggeboekt	>LgB
uw _ u	XJ>R
uw _ van	Q7QP
uw _ vergoedt	19eL
uw _ voert	fD=9
uw _ voldoet	aK@I
uw _ voor	]@O;
uw _ werd	?HTV
uw _ worden	H@O[
uw _ wordt	mE3G
uw aandeel	<F@c
uw aanslag	IWU@
uw aanslag is	IWU@
uw abonnement	RH>_
uw account	a1])
uw administratie	6Yj*
uw aov	ZIQ>
uw bank	IBcD
uw bank gestorneerd	?KeD
uw bank heeft	7Bm5
uw bank op	ALaF
uw bank teruggeboekt	>LgB
uw bank voert	fD=9
uw belastingaangifte	9i6?
uw beroep	FR[<
uw bestell	SW.b
uw bestell is	aa9D
uw betal	_:IH
uw betal :	FEa<
uw betal graag	@HcG
uw betal nog	ALaG
uw betal ontvangen	mL3?
uw betal van	_AO.
uw betal voor	aGJ=
uw bewindvoerder betaalt	aECD
uw bezwaar	?cD2
uw bijbetal	aGEA
uw borg	iE4I
uw creditcard	YBU9
uw creditcard eindigend	VFT?
uw deel	5FM^
uw domiciliër is	VN=^
uw domiciliër werd	?HTV
uw domiciliër wordt	gE@B
uw eigen	;VUH
uw eigen administratie	@WT?
uw eigen risico	E>YM
uw gegeven	99bH
uw geld	=:iA
uw hospitalisatieverzeker	SGa2
uw huisdierplan	]HP:
uw kaart	H4d(
uw loon of	?LNW
uw machtig	Z@R>
uw machtig is	[=P8
uw nieuwe	5?Je
uw nieuwe termijnbedrag	CJBa
uw periodieke	a=K4
uw periodieke overboek	a=K4
uw poli	T8LT
uw reken	Y;WE
uw reken afgeschreven	gM<J
uw reken afschrijven	:Kh?
uw reken bij	[J=[
uw reken geboekt	aJH?
uw reken is	]:Q7
uw reken van	7CZT
uw salari	^BN;
uw saldo	a=[2
uw tego	WG]5
uw termijnbedrag	UK=Y
uw termijnbedragen	hF9;
uw teruggaaf	[@X9
uw uitker	eI;C
uw verbruik	BH=a
uw verhuurder	XGX:
uw verzeker	XZ:K
uw verzeker is	C^=P
uw verzekeraar vergoedt	>@o+
uw verzoek	BSe3
uw voorschotten	WEO=
uw voorschotten dekten	WEO=
uw vorige	LE^7
uw waarborgsom	lD5<
uw werkgever	kBI)
uw werkgever betaalt	aJJ>
uw werkgever houdt	aN?J
uw woning	>A]R
uw ziekenfond	:Lg?
uw zoon	a?R/
uw zorgverzekeraar	X5JQ
uw zorgverzekeraar betaalt	cCAB
uw zorgverzekeraar vergoedt	>DI^
uwe	O?>^
v	LT5]
v #	@9Fj
v _ #	AaBD
v ¤	EdC:
v ¤ #	EdC:
va _ :	e@<I
va _ a	=JK_
va _ con	2DoB
va _ el	hD7?
va _ entro	3DaN
va _ in	5JdQ
va _ pagata	:NgG
va _ per	?6eQ
va comunque	:KXe
va fatto	@C^F
va pagata	K]J@
va pagata con	:MfI
va pagata entro	@KYP
va pagato	*Rm?
va pagato a	?LQ[
va pagato entro	DJf<
va pagato in	=L^N
va versata	6In9
vacacion _ #	>CFd
vacanc	Z95_
vacant	Gj3@
vaccin	@IGa
vacuna	>A?g
vado	8?Ff
vado permanente	9CHc
vakbondscontributie	aHK@
val	]9.a
valable	MJ6^
vale #	ABb@
vale _ come	OB_<
vale _ devolución	PJW>
vale _ fattura	<n/8
vale come	aKL3
vale de	PJW>
vale de devolución	PJW>
vale la	=aJ8
vale solo	OB_<
vale solo come	OB_<
valenza	HBaA
valenza _ ai	HBaA
valenza fiscale	HBaA
valenza fiscale ai	HBaA
valeur	5r8>
valeur _ cadastrale	@FBa
valeur _ la	I^E@
valeur comptable	IaD@
valeur locative	@FBa
valeur locative cadastrale	@FBa
valeur pour	I^E@
valeur pour la	I^E@
valid	2c-L
valid _ #	@FEd
valid _ payment	DaBA
valid for	BaBD
valid for payment	DaBA
valida	GIo%
validation	hZ,/
valider	AFc?
valider dans	AFc>
validez	=_Q>
valido	3aNL
valido _ il	Gd=C
valido per	Fc9R
valido per il	Gd=C
validé	GH>]
valle	?9@g
valley	8<>h
valoir	GDc9
valoir _ le	QHV>
valoir sur	GDc9
valoir sur le	QHV>
valor	;j&K
valor #	?c?A
valor # ¤	?c?A
valor _ cobro	Je=A
valor _ ¤	?c?A
valor catastral	A>Ae
valor de	Jd<E
valor de cobro	Je=A
valore	?}?"
valore _ #	6n44
valore di	aB=E
valore fiscale	J>d>
valore ¤	6n44
valore ¤ #	6n44
valt	:7eM
valt _ de	>Dm)
valt _ uw	7@WS
valt buiten	5ChP
valt buiten de	>Dm)
valt onder	_=IM
valt onder uw	7@WS
valuation	8ADg
value	7l-G
value _ #	<a=O
value _ for	BcC9
value of	F_@F
value ¤	;_>G
value ¤ #	;_>G
valuta	f.*I
valuta #	eD7>
valuta # #	cC:?
valuta _ #	i>;9
valve	5=?p
van #	;SRU
van # #	,3a]
van # :	IIa;
van # april	IMd=
van # december	<9Ua
van # februari	8TWI
van # januari	Da4R
van # juli	bB8Q
van # maart	1ae.
van # mei	aU:K
van # oktober	?D>e
van :	@;<f
van _ :	E<g,
van _ aanslag	;7o2
van _ af	L;i1
van _ april	IMd=
van _ beheer	aC<I
van _ belastingdienst	BJdE
van _ betaalbewij	?Kf=
van _ betal	@@hE
van _ borg	eB6?
van _ buren	@TCW
van _ creditcard	k?@8
van _ de	@8Va
van _ december	<9Ua
van _ en	=@S^
van _ factuur	]*]B
van _ februari	8TWI
van _ gaat	]E=H
van _ gemeentelijke	=[Y6
van _ huis	<hB7
van _ huur	;aS@
van _ is	6@j>
van _ jaar	?;aF
van _ januari	Da4R
van _ juli	bB8Q
van _ kaart	c=:R
van _ kredietkaart	aKF@
van _ loon	^;@O
van _ maand	kC5M
van _ maart	1ae.
van _ machtig	:Dj8
van _ mei	aU:K
van _ nl	aDDB
van _ nota	8;hI
van _ ocmw	fC@9
van _ oktober	?D>e
van _ oude	9Am1
van _ patiënt	AKb?
van _ poli	dAAK
van _ premie	;Ig<
van _ reken	jAK5
van _ saldo	aGN9
van _ staat	aB7O
van _ te	DH?a
van _ tegenpartij	aHCB
van _ terug	<g:C
van _ verzekeraar	<bT.
van _ vindt	P<d9
van _ voor	[[E7
van _ vorder	AW@Y
van _ vorige	aGE;
van _ werkgever	iE4?
van _ zijn	?<WW
van _ ¤	;K7k
van betal	:=Lb
van contributie	Ea>?
van creditcard	bI@A
van dalen	c@=A
van de	a>R@
van de auto	aIM:
van de belastingdienst	BJdE
van de borg	eB6?
van de buren	@TCW
van de creditcard	eF<E
van de gemeentelijke	=[Y6
van de maand	hH<A
van de patiënt	AKb?
van de premie	;Ig<
van de reken	cE@>
van de staat	aC;K
van de tegenpartij	aHCB
van de werkgever	dF:@
van der	:7=h
van deze factuur	a5EQ
van dit	BaO?
van drinkwater	ECaC
van een	;:]N
van factuur	<b2N
van factuur #	<b2N
van februari	bKFC
van het	XU]7
van het betaalbewij	?Kf=
van het huis	<hB7
van het loon	b;K;
van het ocmw	fC@9
van je	l:X&
van je creditcard	MF]>
van je reken	f=R2
van justitie	D[Q;
van nl	kEA<
van nl #	eHCA
van ons	Ai8J
van reken	aDDB
van reken nl	aDDB
van sem	aDV>
van u	>B8j
van uw	YS;M
van uw betal	HEd;
van uw creditcard	iH9E
van uw reken	aFJD
van uw verzekeraar	>bO1
van uw vorige	aGE;
van vorig	D=e?
van vorig jaar	D=e?
van vorige	>HdB
van vorige nota	>HdB
van ¤	FS]@
van ¤ #	FS]@
vanaf	6?aS
vanaf #	N=MT
vanaf # februari	cJ:J
vanaf _ #	AI<h
vanaf _ februari	cJ:J
vanaf _ schrijven	:IfB
vanaf _ volgende	GKc>
vanaf de	@IUT
vanaf het	?Lg:
vanaf ¤	IL>c
vanaf ¤ #	IL>c
vandamme	AAEc
vanno	7h;J
vanzelf	pI:7
vanzelf _ uw	dLCA
vanzelf van uw	dLCA
variable _ debit	YLY:
variable direct	YLY:
variable direct debit	YLY:
vasseur	=<;l
vast	AAAf
vastgesteld	Ha?@
vastrecht	BC<c
vat	N2Kc
vat #	>BBo
vat # %	EFDh
vat _ #	dA:B
vat _ %	EFDh
vat at	AFBj
vat at #	EIDf
vat invoice	T<d4
vat ¤	AG@f
vat ¤ #	AG@f
vaut	8WEX
vaut _ demande	Mf9H
vaut _ facture	Is20
vaut _ quittance	>:]T
vaut pas	?ZFP
vaut pas demande	Mf9H
vaut pas facture	Is20
vaut pas quittance	>:]T
vd	DG9k
ve	DeC@
vecchia	;CcL
vecchio	>>Ja
vece	8i7@
vecino :	;BcN
veel	>;_P
vega	=DCe
vehicle	78cQ
vehicle :	DHBb
vehicle _ #	EFFd
vehicle _ :	NLf<
vehículo	X5MN
vehículo _ rent	SDV>
vehículo de rent	SDV>
veicolo	:<p/
veille	>;h9
veit	<<?f
vence	:6@l
vence #	VI;X
vence # #	aJ>P
vence _ #	C;Mb
vence el	0>Pg
vence el #	1>Pg
vencida	:D7i
vencido	-.Ta
vencido _ #	;A0n
vencido el	HL=b
vencimiento	X3MP
vencimiento #	_>)M
vencimiento # #	^A0J
vencimiento :	@>l;
vencimiento : #	/>l>
vencimiento _ #	K;f<
vencimiento la	aL[8
venció	;L[X
vendeur	JJ6f
vendredi	S@?_
vendredi #	DB@d
venerdì	T?XJ
venerdì #	X@1[
venerdì # gennaio	TI>V
venerdì _ gennaio	TI>V
vengono	S=WG
venir	E@F_
venta	@@?b
ventana	D@Ea
ventanilla	P9[E
ventanilla _ de	ZIT8
ventanilla o	?L[J
vente	O89e
veranlassen	[CW4
veranlassen _ übrigen	DJd=
veranlassen alle	>Jg=
veranlassen alle übrigen	DJd=
verbale	5gJB
verbale _ #	E9^P
verbale _ stato	BaAC
verbale archiviato	CdA<
verbale è	BaAC
verbale è stato	BaAC
verbeterde	?8h9
verbindungen	8EEi
verbleibende	<@r>
verbleibende _ #	AEm4
verbleibende nachzahlung	@Fj8
verblijfkosten	EGDa
verblijfskosten	b9<L
verbrauch	?0aT
verbrauchsstelle	>:?h
verbruik	Z2RH
verbruik :	O@j1
verbruik niet	MCZ8
verde	9<U]
verder	mC9C
vereffend	p,F-
vereffenen	78iA
vereinbart	bAN;
vereinsbeitrag	a7CL
vereinskonto	HEEa
vereist	@DiB
verfahren	QSW;
verfahren _ abgeschlossen	>Dd=
verfahren _ damit	e;9C
verfahren _ eingestellt	8h@>
verfahren damit	>Dd=
verfahren damit abgeschlossen	>Dd=
verfahren ist	ZT5G
verfahren ist damit	e;9C
vergader	DCAc
vergeet	>@OY
vergeet niet	DJd?
vergiss	Fe>:
vergleich	S=:^
vergo _ de	cD@@
vergo _ uw	8>La
vergo _ verzekeraar	XBR;
vergo door	J7VP
vergo door uw	8>La
vergo door verzekeraar	XBR;
vergoed	9EeG
vergoedt	/1sE
vergoedt _ #	DFf:
vergoedt _ behandel	BEc=
vergoedt _ niet	<=QY
vergoedt deze	>Bg8
vergoedt deze behandel	BEc=
vergoedt dit	<=QY
vergoedt dit niet	<=QY
vergoedt ¤	DFf:
vergoedt ¤ #	DFf:
vergütung	YZA@
verhindern	>AaC
verhindern sie	>AaC
verhog	H@YO
verhoogde	;]W5
verhoogde tegemoetkom	;]W5
verhuiz	?@[Q
verhuurder	TWV+
verhuurder _ deze	c>>I
verhuurder betaalt	_<N:
verhuurder betaalt deze	c>>I
verkeerde	Bl72
verkeersboete	B@dF
verklaard	FR[<
verkoopopbrengst	^IK@
verlangen	D9g>
verleend	(qM/
verlengd	T?5a
verlopen	/@p6
verlängert	W>4Z
vermeld	4>:n
vermeld _ uw	;GAd
vermeld bij	=G:f
vermeld bij uw	AJBa
vermeld van	=C=i
vermelden	8?;k
verminder	56gB
verminder energiebelast	99bF
verminderd	5]e/
verminderd _ nihil	=e;?
verminderd tot	=e;?
verminderd tot nihil	=e;?
vernichten	;gD1
vernichten sie	Gb=A
vernietigd	"~1,
verona	@IIc
verpflichtet	EA;f
verplicht	<DG^
verranno _ in	<H_L
verrechnen	D;UW
verrechnen _ mit	UHV=
verrechnen wir	F<VW
verrechnen wir mit	UHV=
verrechnet	n;Y"
verrechnet _ #	&8u2
verrechnet _ bleiben	=De@
verrechnet _ bleibt	a@G=
verrechnet _ ist	aACL
verrechnet _ zero	bJ<K
verrechnet es	a7Q3
verrechnet es bleibt	a@G=
verrechnet es ist	aACL
verrechnet restbetrag	bJ<K
verrechnet restbetrag zero	bJ<K
verrechnet und	@_P<
verrechnet werden	DIg9
verrechnung	=Br0
verrechnung der	CKb=
verrechnung mit	DGaA
verreken	GCm-
verreken _ uw	GIa?
verrekend	b3q"
verrekend :	7>o1
verrekend _ de	f;I8
verrekend _ uw	mB<?
verrekend _ ¤	:Bk7
verrekend met	|;<&
verrekend met de	p>-=
verrekend met uw	mB<?
verrekend resteert	?EbD
verrekend resteert ¤	?EbD
verrekend u	IMf7
verrekenen	B<l9
verrekenen met	ECd>
verrà	aSI=
verrà _ il	iK;>
verrà _ in	cLA?
verrà addebitata	gJ=>
verrà addebitato	WOQ;
verrà prelevata	eJ;?
vers	I86e
vers _ #	M77b
vers le	O:7_
vers le #	O:7_
versa	]>FO
versa il	OI[:
versamento :	;Ih?
versamento _ conservare	D?d=
versamento con	?NPZ
versamento da	[<S8
versamento da conservare	D?d=
versamento non	Lg76
versand _ zahlungseingang	?FaD
versand nach	?FaD
versand nach zahlungseingang	?FaD
versandkosten	6=l6
versandkosten _ ¤	6=l6
versandkosten zero	6=l6
versandkosten zero ¤	6=l6
versandt	;aQF
versare	3OWV
versare _ #	):~1
versare _ il	A2YQ
versare _ ¤	9Gn5
versare al	.=x-
versare entro	A3XR
versare entro il	A2YQ
versare in	>FaK
versare l'intero	>HWP
versare ¤	D9m4
versare ¤ #	)9}5
versata	e9K:
versate	oL?.
versate _ intero	^<R<
versate per	^<R<
versate per intero	^<R<
versati	/4k=
versati :	DGl1
versati : ¤	DGl1
versati _ ¤	DGl1
versato	W0ZD
versato _ #	XF=^
versato _ zero	0=q@
versato il	5I<m
versato il #	5I?l
versato in	]DV>
versato ¤	V<W4
versato ¤ #	gJC8
versato ¤ zero	0=q@
verschickt	Bh=5
verschickt bitte	Cb@;
verschuldigd	SYQ9
versehentlich	Ch;7
versehentlich doppelt	Hc@<
versement _ #	@NIa
versement _ le	?EYW
versement _ votre	lE68
versement de	_G;J
versement de votre	eI<?
versement n'est	@_CN
verser	J9h?
verser _ la	>Ki8
verser _ somme	@HaQ
verser au	^J@M
verser à	4JbN
verser à la	AMb=
versera	cJ@A
versez	FKg:
versi	:BcU
versicherer	sD,8
versicherten	<>f>
versicherten zu	?Bg8
versicherung	G5TW
versicherung _ #	GOd;
versicherung _ die	aLAD
versicherung hat	VBa4
versicherungsschein	?>@e
versicherungsschein nr	FBFa
versicherungssteuer	BF:e
versicherungsteuer	WC<V
versino	BLaD
verso	,8Og
verso _ la	;=;f
verspäteter	BE:e
verstraete	BCCc
verstrekt	>dA<
verstuurd	1aW7
verstuurd u	<bEJ
versäumen	DKb@
versäumen sie	DKb@
versé	Y0a@
versé #	N@[D
versé # #	:Gd>
versé :	@@l1
versé : #	WNP=
versé : zero	,>u7
versé _ la	>Je>
versé _ zero	,>u7
versé par	>JeC
versé à	HCe8
versée	Z;W;
versée _ bailleur	aFDC
versée au	aFDC
versée au bailleur	aFDC
vertrag	8VJU
vertrag _ #	HH=e
vertrag _ einer	ONa?
vertrag aufgehoben	@cW3
vertrag mit	ONa?
vertrag mit einer	ONa?
vertragskonto	:AbH
vertrek	BBaB
vervaldag	b2AR
vervaldag #	XA]8
vervaldag _ #	3@^N
vervaldatum	<4[H
vervaldatum :	+<r1
vervaldatum : #	+<r1
vervaldatum _ #	+<r1
vervallen	?vO"
vervallen _ #	96<o
vervallen _ hoeft	3cJN
vervallen de	<@m6
vervallen u	3fFH
vervallen u hoeft	3cJN
vervalt	"YNV
vervang	><k1
vervang van	><k1
vervangen	/h9G
vervangen _ factuur	DiB6
vervangen _ nota	GbF?
vervangen door	4w<)
vervangen door factuur	DiB6
vervangen door nota	GbF?
vervangt	3%~'
vervangt #	D8i=
vervangt # die	H9eE
vervangt _ #	:7r+
vervangt _ die	H9eE
vervangt de	B5h<
vervangt factuur	;8o.
vervangt factuur #	;8o.
verven	e9W0
vervuilingseenheden	EDHa
verwacht	<b:Q
verwaltung	IHFa
verwarnung	>BXU
verwarnung _ verwarnungsgeld	ACAa
verwarnung mit	ACAa
verwarnung mit verwarnungsgeld	ACAa
verwarnungsgeld _ #	>P5g
verwarnungsgeld ist	LRa8
verwenden _ den	>FMZ
verwenden sie	AEAb
verwendungszweck	9:<l
verwendungszweck :	>DAe
verwerkt	/Qp)
very	TA;[
verzeker	>TUS
verzeker _ de	:Ih<
verzeker is	C^=P
verzekeraar	ZOP9
verzekeraar _ de	UDY9
verzekeraar heeft	EFb;
verzekeraar heeft de	:Jg=
verzekeraar van	fH:A
verzekeraar van de	aHCB
verzekeraar vergoedt	>@o+
verzekerd	_2a2
verzekerde	4f8?
verzekerde :	DEBa
verzekeringen	BBBa
verzend	Ea;[
verzendkosten	-/gX
verzendkosten _ zero	03r0
verzendkosten ¤	03r0
verzendkosten ¤ zero	03r0
verzicht	>k;5
verzicht auf	>k;5
verzichten	4mK%
verzichten auf	?l73
verzichten wir	;fH6
verzichtet	Al34
verzilverd	XAP=
verzilverd _ te	XAP=
verzilverd nog	XAP=
verzilverd nog te	XAP=
verzoek	;Gj8
verzoek _ kwijtscheld	EQ]?
verzoek om	EQ]?
verzoek om kwijtscheld	EQ]?
verzoeken	=EaM
verzoeken u	=EaM
verzonden	3n3E
verzonnen	>h:8
verzug	AE9i
verzugszinsen	?C3l
vessel	CAEc
veterinario	K>TU
veterinary	:;@i
vets	A>?f
veuillez	:KK^
veuillez _ pas	JX=X
veuillez ne	JX=X
veuillez ne pas	JX=X
veuillez nous	@IaJ
vez	?IaG
vez _ el	BGd>
vez el	J=b7
vez recibido	BGd>
vez recibido el	BGd>
vhi	aCY7
vi	bP2J
vi #	h>@9
via	e8HI
via _ #	.?<r
via _ ?	DNd>
via _ en	FJb=
via _ link	@KVW
via _ op	hGC;
via _ reken	bDB@
via _ salari	TAZ<
via bancontact	kM6@
via de	d>AH
via de bank	aKAD
via de link	@KVW
via dei	5V=^
via domiciliër	nG>4
via domiciliër op	hGC;
via een	<@m0
via incasso	SKZ9
via internetbankieren	GIaE
via mijn	<CVO
via payroll	hG>5
via uw	c;S4
via uw salari	TAZ<
viaggio	DCEa
viaje	[1WA
viaje _ #	U9a2
viaje de	T9a5
viaje de #	U9a2
vic	?AFe
vicenza	G<Pa
victim	BCAc
vidange	?:=k
vie	=BUW
viel	B?dB
vielen	M:aE
vielen _ !	EG;b
vielen _ für	=DQa
vielen dank	M:aE
vielen dank !	EG;b
vielen dank für	=DQa
viene	^6X9
viene _ dal	aHJ<
viene _ dalla	bI@E
viene addebitato	OHa=
viene pagata	YK?Y
viene prelevata	aKR>
viene prelevata dal	aKR>
viene trattenuta	dG=D
viene trattenuta dalla	bI@E
vient	9=a[
vier	@8WP
vier weken	;I:h
vierde	;e>=
viern	CD?f
viern #	KI?_
viern # de	:KBi
viern _ de	:KBi
vierzehn	IEh8
vierzehn tagen	IEh8
vieux	:?@i
vigente	]65d
vijf	P<NT
vijf dagen	YJY6
vijf dagen na	^LE@
vijf jaar	DC=e
villa	BBDa
villarreal	B@Af
ville	D?;c
vindt	]9a<
vindt plaat	_<b2
violation	DG<h
violazione	C9[O
violin	CGFb
violín	b==P
virement	H<O[
virement _ #	b@S9
virement _ la	@MLW
virement _ le	^E4W
virement du	mC34
virement du #	mC34
virement interac	DLh8
virement permanent	aBa0
virement reçu	oF73
virement reçu le	oF73
virement à	)BkE
virtuale	@F[K
visa	e5N>
visa #	s9Q'
visa # on	UH]<
visa :	>JZS
visa _ #	q:R"
visa _ en	KF];
visa _ in	QJa<
visa _ left	VKU?
visa _ on	UH]<
visa ending	]F]1
visa ending #	aHU8
visa ending in	QJa<
visa mastercard	=BVU
visa terminada	KF];
visa terminada en	KF];
visa xxxx	R>Y9
visa xxxx #	R>Y9
visa you	VKU?
visa you left	VKU?
visit	MH2f
visit #	R=IZ
visit _ #	Q?F[
visit _ ¤	FJAb
visit of	CIIb
visita	8SQT
visita _ disdetta	L=cC
visita a	CI>a
visita cardiologica	<@9f
visita non	IW[8
visita non disdetta	L=cC
visite	8P>a
vista	.<Se
vitale	EGa@
vitale _ présentée	EGa@
vitale non	EGa@
vitale non présentée	EGa@
vitesse	@HGb
vivienda	SF=^
voaz	DEBa
vocal	?CaN
voce	5=da
voert	fD=9
voert _ betal	fD=9
voert de	dE?:
voert de betal	dE?:
voertuig	3FgE
voici	4:aR
voici la	:;l2
void	"~f"
void #	1u0-
void # #	7m54
void _ #	5Xi/
void _ paid	A;o1
void _ to	A^W;
void by	=l@5
void check	FFbA
voir	<aDL
vol	FEfA
voldaan	~1S"
voldaan _ de	gD:;
voldaan _ hoeft	Y=SA
voldaan _ u	lA3?
voldaan per	c<C@
voldaan u	Y=SA
voldaan u hoeft	Y=SA
voldaan uit	dD>=
voldaan uit de	dD>=
voldoen	;<^R
voldoen _ #	3>n<
voldoen _ zero	jN6?
voldoen binnen	EKj6
voldoen binnen #	EKl5
voldoen vóór #	GCaA
voldoen ¤ #	5DYQ
voldoen ¤ zero	jN6?
voldoet	aK@I
voldoet deze	aK@I
volgen	I8]M
volgende	8<_[
volgende _ #	7GdN
volgende _ :	QH=Y
volgende termijn	:HdI
volgt	DbV7
volgt _ de	GJa>
volgt een	HI<d
voll	a9_+
voll berechnet	>=i8
volle	@XPI
volle _ von	B^@K
volledig	CnH1
volledig betaald	iK7D
volledig gecrediteerd	8n0<
volledig vergo	eD??
volledige	Wg59
volledige _ van	?gB9
volledige kwijtscheld	Ae8>
vollen	V]D>
voller	[a<=
voller _ gutgeschrieben	:dCC
voller höhe	[X@>
voller höhe gutgeschrieben	:dCC
vollkasko	4ADf
vollständig	pc*"
vollständig _ sie	W_;9
vollständig bezahlt	lC79
vollständig gedeckt	[=O>
vollständig gutgeschrieben	3q17
vollständigen	@CTQ
vollständigen _ unser	@CTQ
vollständigen bezahlung	@CTQ
vollständigen bezahlung unser	@CTQ
volta	3=VV
volta ci	?LI[
volte	8aGI
volume	Da@H
voluntario :	DNDd
voluntario : #	DODc
voluntario _ #	DODc
voluntario _ pago	GNBa
voluntario de	DK=e
voluntario de pago	GNBa
volveremo	a;DU
volveremo _ girar	WDQ@
volveremo _ pasar	RC<_
volveremo a	a;DU
volveremo a girar	WDQ@
volveremo a pasar	RC<_
vom #	#WYU
vom # aufgehoben	Cb>@
vom # bis	?3S[
vom # haben	7@Ua
vom # januar	GbE:
vom # juni	MfE2
vom # mai	>Ua:
vom # restbetrag	D=cC
vom # wird	AUW<
vom _ #	M>3i
vom _ ab	QGa5
vom _ abgezogen	h>+<
vom _ aufgehoben	Cb>@
vom _ bis	?3S[
vom _ haben	7@Ua
vom _ ist	IgQ5
vom _ januar	GbE:
vom _ juni	MfE2
vom _ mai	aRH4
vom _ nicht	:Ce:
vom _ restbetrag	D=cC
vom _ wird	AUW<
vom _ zu	?Ae>
vom gehalt	a<U<
vom konto	rD8,
vom lohn	^3GL
vom none	BB;i
vom none #	BB;i
vom versicherten	?Bg8
vom versicherten zu	?Bg8
von # eur	VY7L
von # euro	V>:Y
von _ #	laA-
von _ bank	?>cN
von _ bis	JGFa
von _ eur	VY7L
von _ euro	V>:Y
von _ karte	HM]?
von _ kaution	fD8B
von _ krankenkasse	:@La
von _ liegt	;HYX
von _ monaten	FH@b
von _ pension	WE_@
von _ rente	fA?;
von _ versicherung	?Kc?
von _ zahlung	HEg5
von _ zu	aEM=
von _ zuzahlung	@^P<
von chf	cDC?
von chf #	cDC?
von den	<?SY
von der	WTY8
von der bank	@DMY
von der kaution	aF?D
von der krankenkasse	:@La
von der pension	WE_@
von der rente	bFA>
von der zahlung	HEg5
von der zuzahlung	@^P<
von eur	<eM<
von eur #	<eM<
von ihnen liegt	;HYX
von ihnen zu	aGQ9
von ihrem	L=aL
von ihrer	Y=a-
von ihrer bank	HAi7
von meinem	CKc@
von meinem konto	CKc@
von zwei	LL;d
von zwei wochen	MM?a
voor #	>59s
voor # #	@LF_
voor _ #	b>.J
voor _ :	/;s-
voor _ administratie	:iI6
voor _ belastingaangifte	9i6?
voor _ bestell	8B/o
voor _ betal	aJBU
voor _ buren	F[@P
voor _ douane	DbC=
voor _ eerst	fG>9
voor _ eigen	?^N;
voor _ factuur	bEA?
voor _ hele	>bI8
voor _ helft	9Ci=
voor _ incasso	<Ij;
voor _ is	_CK;
voor _ kwartaal	XBT7
voor _ laatste	D^I>
voor _ met	>HaR
voor _ nieuwe	a><S
voor _ reken	K-j:
voor _ staat	;IL[
voor _ van	T?Y:
voor _ volledige	DaAB
voor _ werkgever	W=T;
voor _ ¤	c>=F
voor automatische	BNbE
voor automatische incasso	BNbE
voor de	;L_G
voor de betal	?MLW
voor de buren	F[@P
voor de douane	DbC=
voor de helft	9Ci=
voor deze	q453
voor deze factuur	bEA?
voor dit	WhA'
voor dit kwartaal	XBT7
voor een	YD=U
voor eigen	0]]6
voor eigen administratie	Jb>C
voor eigen reken	1Cn:
voor het	Ko?<
voor het eerst	fG>9
voor het hele	>bI8
voor het volledige	DaAB
voor maart	aDL4
voor reken	X5Z2
voor reken van	T?Y:
voor reken werkgever	W=T;
voor te	bCN2
voor u	T7VH
voor uw	6hMA
voor uw administratie	:aR9
voor uw belastingaangifte	9i6?
voor uw eigen	?^N;
voor uw reken	,7lL
voor voldaan	U3h*
vooraankondig	mC25
voorbeeld	4v4*
voorbeeldfactuur	5s2-
voorbeeldnota	3y0'
voorgelegd	HE=a
voorheff	UIa6
voorrijkosten	1]9T
voorschot	43kF
voorschotten	?<cN
voorschotten :	ODa8
voorschotten _ het	WEO=
voorschotten dekten	WEO=
voorschotten dekten het	WEO=
voortaan	8BfK
voortaan _ via	@MaF
voortaan gemakkelijk	@MaF
voortaan gemakkelijk via	@MaF
voortijdig	H<p1
vooruitbetaald	o9<1
voorwaarden	A<?c
vor _ wird	HDj3
vor gast	aBM6
vor ort	M=6e
vor zahlschein	c?>B
vorau	a@S<
vorau zu	:CaL
vorauszahlung	;<O^
vorauszahlungen	,1aR
vorauszahlungen #	EIAa
vorbei	AJk:
vorder	FaFD
vorder ingetrokken	?c>=
vorder is	c;L:
vorgang	<a6W
vorgelegt	=6j:
vorher	B?Ga
vorig	/8aP
vorig jaar	9:ZQ
vorige	0)wM
vorige _ is	3Fo=
vorige _ u	D2m6
vorige _ ¤	>HcC
vorige factuur	2Dr7
vorige factuur is	3Fo=
vorige nota	<HeB
vorige nota ¤	>HcC
vorjahr	K4aK
vorkasse	{;;"
vorlage	?cA<
vorlesungsbeginn	>C_J
vorliegende	JaD;
vorschreibung	DZ8P
vorschus	=:ZT
vorstand	=X@W
vorstand hat	Bb@?
vos	EUa=
vos _ de	bDD@
vos _ seront	HG@a
vos _ à	>BcB
vos acompt	C;RS
vos archiv	Cd@?
vos charg	YI@U
vos coordonné	ADg:
vos cotisation	gD8C
vos document	E=aG
vos donné	;E=e
vos droit	aEI?
vos frai	[B]7
vos frai de	aCBC
vos mensualité	XKW<
vos paiement	bID<
vos soin	5F[S
vos taxe	<Jh=
vos trajet	QIZ7
votre	a=WD
votre _ #	=BVT
votre _ :	L=;f
votre _ ;	>MF^
votre _ annuelle	6H_R
votre _ au	7a^5
votre _ avant	aGK=
votre _ bancaire	_HM=
votre _ chèque	gGQ0
votre _ datant	CWX9
votre _ de	K@RU
votre _ directement	aMBF
votre _ du	E=dA
votre _ en	^WL2
votre _ enregistrée	cJ>F
votre _ est	nM8=
votre _ facture	4EjM
votre _ fibre	KNaC
votre _ hypothécaire	bFL0
votre _ maladie	aGAJ
votre _ merci	bJB<
votre _ montant	F?_G
votre _ n'est	:Am8
votre _ ne	38~&
votre _ nous	fPF4
votre _ par	XJ>T
votre _ permanent	^AV3
votre _ peut	?Kd@
votre _ postal	WEX;
votre _ prend	7Em?
votre _ qui	cLD=
votre _ règle	eL<C
votre _ s'est	H?j5
votre _ sans	aIZ0
votre _ sera	S<XE
votre _ sur	>_6_
votre _ votre	FLe@
votre _ vous	=AN_
votre _ zero	xD,,
votre _ à	DDm/
votre _ étant	WY7:
votre abonnement	<A_R
votre aide	BdG8
votre amende	ZJ^5
votre apl	RFX@
votre apl est	RFX@
votre assurance	=A[Y
votre assurance nous	SKX@
votre assureur	oG91
votre avoir	i9><
votre banque	JBe@
votre banque le	:GDc
votre banque nous	]CQ4
votre bien	=CQ[
votre bon	[;a7
votre caisse maladie	aGAJ
votre carte	S=a4
votre carte bancaire	[HO>
votre carte de	8=hF
votre carte enregistrée	cJ>F
votre carte n'est	KKc@
votre charge	D=]O
votre charge #	3Nn7
votre charge :	=NYK
votre charge zero	oI6.
votre chèque	R=UH
votre chèque de	UGZ7
votre coli	?El1
votre commande	>a[5
votre compte	i@O1
votre compte :	eG3X
votre compte est	a6P1
votre compte le	kJ8D
votre compte n'est	?Cf;
votre compte par	bL>F
votre compte postal	WEX;
votre compte à	CIc=
votre compte étant	WY7:
votre compteur	?BQZ
votre confiance	?D9f
votre conseiller	CF9e
votre consommation	BF?d
votre contestation	=]Y4
votre contestation est	A]T:
votre contrat	/ISb
votre contrat de	:JTa
votre cotisation	7BdQ
votre créancier	^@EL
votre créancier hypothécaire	bFL0
votre crédit	bAO6
votre crédit de	cE@=
votre demande	;8l>
votre demande de	GBa@
votre demande montant	F?_G
votre dernière	7FfQ
votre dernière facture	7FfQ
votre dette	U]I3
votre dette est	iD5?
votre domiciliation	dKH8
votre domiciliation est	^N@N
votre dossier	^7V?
votre démission	CWX9
votre démission datant	CWX9
votre dépôt	]=Q>
votre dépôt de	]=Q>
votre employeur	p:C.
votre employeur ne	ACc@
votre employeur vous	<LdK
votre entreprise	TE[<
votre facture	c;<L
votre facture de	MM>a
votre fils	cF<D
votre impayé	CK?a
votre impayé est	CK?a
votre impôt	[C?S
votre ligne	:G:h
votre mandat	eB?7
votre mensualisation	BMn2
votre mutualité	>Kj3
votre mutuelle	GCAc
votre mutuelle a	QLW;
votre numéro	;A<g
votre numéro de	CDAa
votre paiement	a76a
votre paiement a	Z??a
votre paiement en	bNA<
votre part	[6=W
votre part votre	FLe@
votre pension	_=U2
votre prochain	VJa;
votre prélèvement	aGR6
votre relevé	@=5i
votre relevé de	B=5h
votre règlement	?3jH
votre réclamation	IFe8
votre référence	>MYU
votre régularisation	VH8Y
votre résiliation	EKe>
votre salaire	aF>N
votre troisième	TIY@
votre troisième chèque	TIY@
votre virement	bCQ6
votre virement permanent	bBO8
voucher	b3Z<
voucher _ #	dDR7
voucher _ the	ZF[9
voucher sport	OBd3
vous	?V[K
vous :	HBBa
vous _ adressé	SAa<
vous _ annulé	NMa<
vous _ au	CLaI
vous _ aucune	MD>Z
vous _ choisi	OHW?
vous _ d'un	=[BZ
vous _ devez	@HYO
vous _ du	?BFb
vous _ décommandé	I@g9
vous _ déjà	P>TP
vous _ désormai	?GcC
vous _ en	KJHd
vous _ et	EAd@
vous _ jusqu'au	CK=e
vous _ la	<TGV
vous _ le	C;N[
vous _ les	??i@
vous _ me	7fY9
vous _ mensualisé	kE==
vous _ nous	^O:=
vous _ par	_@K<
vous _ pas	9QYO
vous _ payer	=MaJ
vous _ payé	?=TT
vous _ plus	AeC?
vous _ pour	eGC9
vous _ prélevé	dM<L
vous _ remboursé	JEa@
vous _ rien	]TL,
vous _ réclamé	>bBO
vous _ résilier	NLe8
vous _ sous	Ca>X
vous _ sur	9H^V
vous _ un	8D9j
vous _ une	Y?JQ
vous _ vie	AFdA
vous _ à	Y?ML
vous _ été	<o62
vous adressera	HCaD
vous annulé	KBd?
vous appartient	JIb@
vous appartient de	JIb@
vous autorisez	DKd>
vous avez choisi	OHW?
vous avez déjà	X?TC
vous avez une	aHJ<
vous bénéficiez	=V]=
vous compte	?gB9
vous compte rien	?gB9
vous devez	9BfI
vous devez payer	KNa>
vous dispense	FaH:
vous dispense pas	KFf;
vous disposez	?EUT
vous est	NaG@
vous et	;Aj<
vous gardez	aMe5
vous incombe	>=j7
vous la	@DaJ
vous la vie	AFdA
vous même	<Ei:
vous n'avez	ZR@M
vous n'avez aucune	MD>Z
vous n'avez pas	>XCZ
vous n'avez plus	CaBD
vous n'avez rien	aCO1
vous n'êtes	>Jl0
vous n'êtes pas	>@o0
vous ne	S^*Q
vous ne nous	^O:=
vous non	I@j5
vous non décommandé	I@g9
vous nous devez	@HYO
vous occupez	aDBC
vous occupez de	aDBC
vous ont	Be<:
vous ont été	Be<:
vous parviendra	B[=[
vous parviendra sous	Ca>X
vous payez par	eH?:
vous pouvez	8aPO
vous pouvez la	I^<S
vous pouvez payer	=NYT
vous pouvez résilier	NLe8
vous pouvez à	HHe<
vous prion	=WJR
vous prion de	=WJR
vous rembourse	@FMY
vous remboursera	8Iq8
vous remboursera ensuite	FMd;
vous remboursera sur	;KeI
vous rembourseron	AFf;
vous reste	FLf<
vous reste #	ILc>
vous réglez	?HVS
vous réglez la	?JWQ
vous rétracter	JJc<
vous sera	(ImA
vous sera adressée	7XZE
vous sont	A[S?
vous êtes	e@Y"
vous êtes mensualisé	kE==
vous êtes prélevé	dM<L
vraag	8CfE
vraag _ aan	EJd;
vraag de	AIm0
vraagt	6?U[
vragen	5A>o
vragen _ de	JL@a
vragen _ ¤	=JIc
vragen over	DH=d
vriendelijke	9@>g
vriendelijke groet	CFDa
vrijdag	O:3c
vrijdag #	=?>h
vrijgesteld	0jG=
vrijgesteld _ contributie	Ea>?
vrijgesteld van	2lI8
vrijgesteld van contributie	Ea>?
vrijstell	>@g>
vroom	>>6o
vs	Kj15
vto	T9c7
vto #	^;d/
vto # #	^;d/
vto _ #	^;d/
vu	;];]
vuelve	]8a9
vuelve a	[9b:
vul	CKd9
vve	:LR[
vve #	P8f9
vve # a	P8f9
vve _ a	P8f9
vve de	E]>L
vvg	DG?a
vw	GEIa
vystavení	DEDa
válido	V^A;
válido _ el	]O:D
válido como	DSZ?
válido para	dN6@
válido para el	]O:D
véhicule	8<aR
vía	j=5@
vía nómina	gB=6
vóór	5TKa
vóór #	2WOX
vóór # #	AG<h
vóór # januari	=@I_
vóór # juni	@DL]
vóór # maart	5A]K
vóór # oktober	KLf:
vóór _ #	PG<_
vóór _ datum	AHaC
vóór _ eerste	INa=
vóór _ januari	=@I_
vóór _ juni	@DL]
vóór _ maart	5A]K
vóór _ oktober	KLf:
vóór de eerste	INa=
vóór die datum	AHaC
w	MP*a
w #	@@Eb
w _ ¤	>dC=
w v	EdC:
w v ¤	EdC:
waarborg	I:>b
waarborg _ u	_I<S
waarborgsom	k5E/
waarborgsom _ u	ALaI
waarde	>m.>
waardepeildatum	=B@e
waarvoor dank	T@U:
waarvoor onze	?aDN
wait	=@;h
wait list	GHBa
waiv	*~O"
waiv _ a	BXU=
waiv _ fee	5fQ6
waiv _ subscription	>e><
waiv _ you	^9RH
waiv as	BXU=
waiv as a	BXU=
waiv the	EZU?
waiv your	>e><
waiv your subscription	>e><
waive	</r-
waive _ subscription	E:g:
waiver	@?aG
waiver _ #	BD?d
walk	DAEa
wall	AFBa
want	<F5q
war	/W?b
war _ möglich	GGa=
war nicht	FGd9
war nicht möglich	GGa=
ware _ bis	@CTQ
ware bleibt	@CTQ
ware bleibt bis	@CTQ
waren	;>ZO
warm	EEDa
warme	b9N:
warme maaltijden	g>Q.
warn	=;.m
warn :	HH5j
warrant	BA3m
warranty	GhM1
warranty purpos	EAaC
warten	JKaB
wartung	S=0b
was	=SXP
was _ #	M?JY
was _ and	Bi@0
was _ before	Dg@8
was _ for	5Ik<
was _ in	A^=U
was _ nsf	GIj2
was _ on	N6VO
was _ unpaid	@L^J
was _ when	bKI:
was _ ¤	aMDA
was a	A;Bc
was approv	GaAC
was cancell	B_?U
was declin	/Av2
was declin for	AKe=
was declin so	FNf9
was due	IJ=g
was due #	MLAa
was in	@EYV
was ist	EMh7
was never	Fa?N
was not	>6n:
was noth	5?cI
was paid	e69L
was paid on	a:KA
was refund	d:>H
was refund to	d:>H
was refus	5Lj=
was return	=Hg?
was return nsf	GIj2
was return unpaid	@L^J
was sent	Gf:?
was sent to	Ha@E
was wrong	M?^L
wash	>CFe
wasser	59Rb
wassergebühr	>WBN
wassergeld	<<Bh
waste	6:;p
wastewater	>B@f
wat	<CHa
water	:2Hp
water #	@KGe
water _ is	9MeK
water bill	=ENZ
water sewerage	8MgF
waterbedrijf	@C[X
waterschap	>=:h
waterschapsbelast	E>XY
watersysteem	?=Bh
watersysteemheff	CB=g
wattle	ACBd
way _ pay	CMf<
way to	CLf=
way to pay	CMf<
ways	9@Ha
ways _ pay	:BK]
ways to	:BK]
ways to pay	:BK]
wc	XGQ?
wc #	XGQ?
wc # #	XGQ?
wc _ #	XGQ?
we _ #	d?I?
we _ accept	?aFJ
we _ af	SE]9
we _ apply	aM@D
we _ ask	HF=f
we _ be	>gK5
we _ bill	[@b/
we _ cancel	GI;c
we _ cancell	=^Y:
we _ collect	OI_@
we _ credit	DaDD
we _ de	V@f+
we _ debit	bMK?
we _ decid	DT[<
we _ have	DE:h
we _ het	V=Z@
we _ in	V;W@
we _ it	?GPa
we _ januari	ZIM=
we _ longer	E@l7
we _ look	KEb>
we _ maand	UK=Y
we _ no	=U[=
we _ not	3<cP
we _ op	bA1Q
we _ opnieuw	UGX<
we _ pass	JLf8
we _ paying	^GL<
we _ present	eMI<
we _ quitte	aW:/
we _ receiv	_B9W
we _ refund	bDM?
we _ the	=L/p
we _ this	3d=L
we _ to	:@YZ
we _ unable	>Me?
we _ waiv	@g9<
we _ you	?[LN
we _ your	<PUT
we _ ¤	mD9=
we accept	=H9g
we agre	:HIh
we are	K88k
we are paying	^GL<
we ask	BI;g
we ask for	HKCc
we bill	MbM4
we bill you	Be?=
we bill your	?CeA
we can't	@BI]
we cannot	94k7
we charg	ZMb6
we charge	EJHa
we collect	uH9.
we collect ¤	cN?B
we could	:LiC
we could not	:LjA
we couldn't	:CRZ
we couldn't charge	=HRT
we de	<Z];
we did	XF@V
we do	DFaF
we do not	EGbB
we don't	<>O]
we eerst	>H^F
we geschrapt	><f<
we geschrapt de	><f<
we had	CG@a
we halen	_M@F
we have	^f?7
we have bill	aD?D
we have cancell	=^Y:
we have credit	DaDD
we have decid	DT[<
we have had	ZGS;
we have on	aHT;
we have receiv	_B9W
we have refund	cDAF
we have to	DFDf
we have waiv	@g9<
we have your	aT=A
we hebben	<aEZ
we het	eD:L
we hold	TAh/
we hold for	aMU=
we keep for	WLT@
we may	JI=b
we mee	bGB?
we mee in	bGB?
we need	:H=i
we niet	8<Bd
we no	E@l7
we no longer	E@l7
we ontvangen	>NcD
we op	gGG5
we op #	jG8:
we paid	<J=f
we proberen	?KeG
we proberen het	?KeG
we ran	aLT;
we receiv	.G=p
we receiv your	5LAi
we schrijven	d=2G
we schrijven de	gFB:
we schrijven het	dG=D
we send	[L<[
we shall	iD9>
we shall apply	aM@D
we staan	aW:/
we staan quitte	aW:/
we take	?LGb
we took	bN7R
we tried	2EbL
we tried to	3E_Q
we u	;c=H
we used	[KO8
we used ¤	[KO8
we were	=LeA
we were unable	>Me?
we will accept	FL>h
we will collect	TLb2
we will take	aNEB
we'd	BH@h
we'll	s66E
we'll _ the	a<@J
we'll _ this	dLA@
we'll _ to	DKBc
we'll _ you	BGh=
we'll _ your	YJ5S
we'll _ ¤	wK9-
we'll ask	aM@A
we'll charge	qK52
we'll charge the	aL9G
we'll collect	aMU:
we'll collect the	ROdA
we'll debit	nJ82
we'll give	ELaA
we'll give you	FLd<
we'll have	@KEe
we'll have to	DMEa
we'll take	pA>4
we'll take the	cHL9
we'll take ¤	pK?2
we're	D85l
we've	BI;g
we've _ your	@G?c
we've written	IbD?
we've written off	JbE=
wear	D@?f
weather	;?Bk
website	5=R_
webspace	===g
wechsel	?Hj4
wechseln	@?ZN
wed	AA?h
wed #	FJAa
wedd	:<?j
wederpartij	U@V8
week _ #	TG>V
week by	aL@D
week ¤	AMKb
week ¤ #	AMKb
weekend	GLDa
weer	N+l8
weer _ bent	7Hh;
weer _ uw	bH@B
weer automatisch	<LaM
weer open	<3j<
weer van	gG:A
weer van uw	bH@B
weg	9qA:
weg _ bank	EHb@
weg en	D=^F
weg zur	EHb@
weg zur bank	EHb@
wegen	'fR:
wegen _ beiträge	KAaB
wegen _ betal	K;fF
wegen betalingsachterstand	G=f<
wegen dubbele	En4/
wegen niet	K;fF
wegen niet betal	K;fF
wegen unbezahlter	KAaB
wegen unbezahlter beiträge	KAaB
wegen voortijdig	H<p1
wegen widerspruch	E<f<
wegen zahlungsrückstand	HCd;
wegenbelast	AhN4
weggooien	BdJ1
wegwerfen	AhD2
weil	X=?a
weist	:b=Z
weiter	a>II
weiter zu	[IZ7
weitere	9<Ie
weiterhin	82l;
weiterhin offen	@?cD
weken	7B=n
weken na	LJ@a
wel	G-[R
wel !	lM0>
welcome	6<:i
welfare	k7>=
welfare aziendale	WA^4
well	9><l
wenig	@FCa
weniger	3Bs/
weniger _ #	IEb>
weniger als	IEb>
weniger als #	IEb>
wenn	-:aT
wenn der	?DXN
wenn die	<Gm9
wenn sie	?=Gb
went	c]5<
went _ so	aZ=8
went out	<aER
went through	kH:9
went through on	aMDB
wer	7@SX
wer den	<Gk6
werd	=FJ]
werd _ door	INi;
werd geweigerd	HNi;
werd geweigerd door	INi;
werden	E0eK
werden _ #	dL8C
werden _ gewohnt	aO?J
werden bitte	ICf8
werden die	>LM_
werden nach	GDb?
werden nicht	=LQ[
werden nur	CCa>
werden von	RI^6
werden wie	aO?J
werden wie gewohnt	aO?J
werden wir	^I?R
were	C;ZY
were _ on	=KHg
were _ to	=LdE
were unable	>Me?
were unable to	>Me?
werfen	Ee<>
werfen _ diese	Fc=B
werfen sie	Ee<>
werfen sie diese	Fc=B
werk	<GYS
werkdag	]E9Y
werkdagen	=>N_
werkgever	~)H"
werkgever _ de	RJT=
werkgever _ deze	eH:G
werkgever betaalt	b6M,
werkgever betaalt de	QMT@
werkgever betaalt deze	dI<G
werkgever houdt	aN?J
werkgever is	:If?
werkgever vergoedt	=JdB
werkstatt	@>Pa
wert	,t71
wert der	5kB+
wessl	TFV@
west	DAEa
western	AC@c
wet	5@<m
wettelijk	===f
wettelijke	?@-t
wettelijke _ verschuldigd	KK=b
wettelijke rente	BF7k
wexcombe	?CAe
wh	@<>f
what _ do	?DaC
what _ have	FHaG
what _ owe	aB@O
what is	?FcE
what to	?DaC
what to do	?DaC
what you	DB@d
what you have	FHaG
what's	DG?a
whatever	CF@a
whatsapp	;?5i
when	=9W]
when _ book	aJX7
when _ collect	aL]8
when the	YA<Z
when you	>>aT
when you book	aJX7
when your	CJaC
where	69T_
where _ appli	GHb@
where a	JIa?
which	Q7UT
which _ ¤	;J]M
which cover	aGEB
which leav	9JYP
which leav ¤	;K_J
which pays	fF=?
which we	ANBa
which you	BDbD
whitcomb	ECBb
whitcombe	EBGa
whitlock	DBAa
who _ by	HMc?
who _ paid	GICa
who _ pay	UM?[
who pay	FLf<
who pay by	HMc?
who will	SM];
whole _ and	aMDD
whole _ this	aUA<
whole of	[RN=
whole of this	aUA<
whose	8FWU
whose fees	HOc<
widerruf	=mH/
widerruf _ nach	LDh6
widerruf ist	I]K8
widerrufen	?Kg:
widerrufen _ #	A>g?
widerrufen _ überweisen	MGdC
widerrufen am	A>g?
widerrufen am #	A>g?
widerrufen bitte	GBbC
widerrufen bitte überweisen	MGdC
widersprochen	=Ji9
widerspruch	4.bQ
widerspruch _ die	A>j4
widerspruch _ keine	@CMY
widerspruch gegen	GBo+
widerspruch hat	@CMY
widerspruch hat keine	@CMY
wie	k/9T
wie _ ab	NJ[>
wie _ heeft	>9cD
wie _ jahr	aK@G
wie _ per	dFF8
wie _ von	kL<8
wie besprochen	fB7F
wie gewohnt	hHL/
wie gewohnt ab	KJ[?
wie gewohnt von	iM>:
wie immer	jG8D
wie jede	aK@G
wie jede jahr	aK@G
wieder	=0[X
wieder _ gewohnt	<Kd?
wieder offen	BAfC
wieder wie	<Kd?
wieder wie gewohnt	<Kd?
wien	:EKi
wiesner	@=Dg
wij _ af	Re26
wij _ bedrag	:LZW
wij _ de	X8XB
wij _ deze	@Wa;
wij _ dit	a:2R
wij _ het	Z?JM
wij _ rente	GK<b
wij _ tien	eG;D
wij _ u	6>Oa
wij _ uw	c?K5
wij _ zelf	i=A7
wij _ ¤	cFI6
wij af	EKaA
wij de	<?[U
wij declareren	fBC6
wij declareren deze	[JO?
wij een	F?XQ
wij gaan	?HDb
wij hebben de	@HPY
wij hebben uw	aGN4
wij het	;AZU
wij het bedrag	;LZU
wij in	Tc<3
wij in tien	eG;D
wij incasseren	h;O/
wij incasseren deze	8BgB
wij incasseren het	aDCB
wij innen	m=76
wij konden	?Hd@
wij konden ¤	AMaH
wij kunnen	?BaQ
wij ontvangen	BKEa
wij op	GFaM
wij op de	VHd0
wij schrijven	mG>2
wij schrijven dit	lKD4
wij u	>DNY
wij uw	FIEa
wij verzoeken	=EaM
wij verzoeken u	=EaM
wij wettelijke	GK<b
wij wettelijke rente	GK<b
wij zien	1ab+
wij zien af	:g<;
wil	FL?b
will _ at	CNGb
will _ be	=CPZ
will _ charg	rKN-
will _ clos	>Gg>
will _ collect	_IY1
will _ credit	@Lc?
will _ debit	qI96
will _ deduct	bM>C
will _ draft	gHE;
will _ in	AT>X
will _ it	fE7J
will _ off	4JBp
will _ out	aLG@
will _ sent	7=Id
will _ the	aE?O
will _ this	eKD<
will _ us	bMA@
will _ waiv	DDb@
will _ withdrawn	dLA=
will _ your	aHX<
will _ ¤	pJ1:
will accept	FL>h
will be charg	rKN-
will be clos	>Gg>
will be collect	_IY1
will be credit	@Lc?
will be debit	qI96
will be deduct	bM>C
will be draft	gHE;
will be sent	7=Id
will be waiv	DDb@
will be withdrawn	dLA=
will begin	GMaB
will charge	cNB>
will charge ¤	cNB>
will collect	WKa2
will collect on	?N^P
will collect this	RM[?
will collect ¤	nL<6
will follow	Fe6I
will get	IKaC
will have	?GIa
will leave	hJC:
will leave your	hJC:
will not	2@_Z
will pay	sI(M
will pay us	bMA@
will refund	HMg8
will take ¤	aNEB
willen	GNaD
wilt _ dit	LN@a
wilt u dit	LN@a
wind	GEDc
window	I</k
windscreen	aHCC
winkel	b:^8
winter	44;s
wir #	96VX
wir # ¤	@<XQ
wir _ #	Q6B[
wir _ ;	bGW.
wir _ alle	LIh8
wir _ am	s@22
wir _ auf	=U5W
wir _ betrag	OHa7
wir _ dem	X[B7
wir _ den	kO;D
wir _ der	E=]G
wir _ die	LR[7
wir _ direkt	bL@C
wir _ eine	aH>L
wir _ erlassen	AaM<
wir _ es	U?=]
wir _ für	=?aI
wir _ ihn	[G;H
wir _ ihrer	lD2>
wir _ leider	FBg6
wir _ mit	fF9N
wir _ nicht	0/hE
wir _ nächsten	OJa?
wir _ rechnung	YEV>
wir _ sie	BD8j
wir _ um	DK;d
wir _ und	DY?X
wir _ uns	X@OJ
wir _ verpflichtet	FB=c
wir _ wie	IK_=
wir _ zurück	Eb=B
wir _ ¤	_<OG
wir ab ;	NPa>
wir auf	:PZH
wir ausgebucht	>dB<
wir bekommen	i:<8
wir belasten	gGB;
wir belasten ihre	aJEA
wir bereit	7?aV
wir bitten	7GL]
wir bitten sie	IM?a
wir bitten um	GL?a
wir buchen	a@S=
wir buchen den	jJ<:
wir buchen nicht	<EXN
wir danken	;=[P
wir danken für	=?aI
wir den beitrag	RF]=
wir den betrag	OHa7
wir die nächsten	OJa?
wir dir	E>VS
wir direkt	bH??
wir erlauben	VG@S
wir erlauben uns	VG@S
wir ersuchen	BL@c
wir fordern	IFBa
wir fordern sie	IFBa
wir freuen	aI@D
wir freuen uns	aI@D
wir gestrichen	D>P[
wir haben die	aQ>=
wir hiermit	Eb=B
wir hiermit zurück	Eb=B
wir ihnen	CbT6
wir ihnen alle	LIh8
wir ihnen erlassen	AaM<
wir ihrem	i<>6
wir ihren	EH?a
wir ihrer	aDBD
wir in	WH[>
wir konnten	6Am3
wir leider	M:^N
wir mit	aZ<2
wir mit dem	X[B7
wir nicht	6^EN
wir nur	ACg:
wir rechnen	dJB?
wir rechnen direkt	aL@D
wir setzen	@ACd
wir sind	XA?X
wir uns	[C9V
wir uns am	_ME@
wir von	O9YC
wir von der	==aJ
wir wie	kK:7
wir wieder	<Kd?
wir wieder wie	<Kd?
wir ziehen	M9i6
wir ziehen den	[ET>
wir zum	aKGA
wir zurück	9k6<
wird	aNFA
wird _ #	j?:I
wird _ am	gJ<>
wird _ beitrag	IMBa
wird _ betrag	DLd>
wird _ bitte	[ET@
wird _ dem	aD2P
wird _ der	P<JR
wird _ eine	Ga>G
wird _ einziehungsauftrag	aHC@
wird _ erhoben	9c;P
wird _ forderung	;=dH
wird _ fälligkeitstag	aMDF
wird _ gewohnt	cKAA
wird _ ihrem	lA8>
wird _ ihrer	hB:E
wird _ konto	^I?H
wird _ mehr	?Sf9
wird _ mit	ICc;
wird _ nicht	D4j;
wird _ pflicht	D@LZ
wird _ rechnung	TW8[
wird _ sobald	><k0
wird _ und	J:aI
wird _ vertrag	B<cA
wird _ von	b>;P
wird abgebucht	z</,
wird am	nD=8
wird am #	lC?9
wird auf	<]7_
wird aufgehoben	9pE#
wird aufgehoben eine	Ga>G
wird das	=CRZ
wird der	99fN
wird der beitrag	IMBa
wird der betrag	DLd>
wird der vertrag	B<cA
wird die	/-Pd
wird die forderung	;=dH
wird die pflicht	D@LZ
wird diese	aM?L
wird diese rechnung	aM?L
wird erst	C<o-
wird ihnen	<fE=
wird ihrer	aGAH
wird in	Z^H/
wird mit	f<DB
wird mit dem	jE4?
wird mit ihrem	aHBG
wird mittel	bHA@
wird mittel einziehungsauftrag	aHC@
wird nicht	+TiB
wird nicht erhoben	?g=:
wird nicht mehr	?Sf9
wird per	aKBK
wird verzichtet	Ce<;
wird vom	fE=9
wird von	e<2U
wird von der	ZA7X
wird von ihrem	hD=A
wird wie	fI@?
wird wie gewohnt	cKAA
wird zum	gJ=A
wirksam	;^OF
wirkung	;<^M
wit	?@Pa
with	K>Ja
with _ :	?KaJ
with _ and	=FeE
with _ bank	ENf;
with _ by	TI@Z
with _ card	?JOY
with _ direct	aK@N
with _ interest	LKe;
with _ may	JNf<
with _ next	>Ik:
with _ on	3CVa
with _ thank	E]?P
with _ the	RDY<
with _ ¤	jMA4
with a	YG7X
with it	CLDa
with no interest	LKe;
with our	E]?P
with our thank	E]?P
with payment	D@QU
with thank	]>X=
with thank the	SDY:
with us	a=OJ
with us direct	cLC<
with your	OEaD
with your bank	ENf;
with your next	AIh;
with ¤	?NGd
with ¤ #	?NGd
withdraw	:LVW
withdraw from	JNb?
withdraw from your	JNb?
withdrawal	XQP>
withdrawal #	ZBY8
withdrawal # #	ZBY8
withdrawal _ #	ZBY8
withdrawal _ ¤	[L@L
withdrawal of	[L@L
withdrawal of ¤	[L@L
withdrawn	C|;%
withdrawn and	Fc<A
withheld	S7DT
withheld from	^<OB
within	@PXM
within #	@NXO
within # days	@NZL
within _ #	Da@H
within _ days	@MbD
within _ week	JJ?^
within five	IEj4
within the #	DaAD
without	I5/s
without _ #	ENHa
without _ :	LDc=
without _ notice	aHDG
without a	BF=c
without further	]D=P
without further notice	aHEF
wk	@YTI
wk #	>]Y;
wlz	_K?H
wochen	8=Hc
wochen _ und	FMcB
wochen vor	HIaA
woensdag	V><Z
wohnfläche	<??g
wohnung	8V1l
wohnung #	@@Bg
wohnung _ #	@=?f
wollen	GE;d
won't	:]@U
won't _ charg	Jc@<
won't _ you	LY_9
won't be	Ca:L
won't be charg	Jc@<
woning	95Ig
woningcorporatie	[LS7
woningcorporatie betaalt	[LS7
wood	?8Ak
woonruimte	FBGa
worden	9EdF
worden _ aan	GE?a
worden gemeld	KH>b
worden niet	FPX8
worden u	DAg;
worden verrekend	FJe:
worden voldaan	3AkB
worden voorgelegd	HE=a
wordt	f3a2
wordt _ #	MJ<]
wordt _ automatisch	<GfA
wordt _ bedrag	@Mg;
wordt _ berekend	FDa?
wordt _ bij	=G_F
wordt _ de	hK7B
wordt _ door	aL@C
wordt _ in	aF6X
wordt _ jaar	eC=G
wordt _ met	T<Z@
wordt _ op	qD9;
wordt _ uw	gI7C
wordt _ van	S;];
wordt _ vijf	aM?I
wordt afgeschreven	nB85
wordt automatisch	fJ;I
wordt automatisch afgeschreven	aL?L
wordt belast	dE;?
wordt dit	R;MW
wordt door	aJ?B
wordt gewoon	FDa?
wordt gewoon berekend	FDa?
wordt geïncasseerd	jI>=
wordt het	7KUa
wordt het bedrag	@Mg;
wordt in	fJ8H
wordt in vijf	aM?I
wordt ingehouden	ZJ:T
wordt ingehouden op	aKBI
wordt maandelijk	gC<;
wordt niet	/;uA
wordt niet automatisch	<GfA
wordt op	RL>Y
wordt op de	cNAC
wordt uw	ADl1
wordt van	aM?K
wordt van uw	aM?K
wordt verrekend	EBb=
work	87:u
work _ #	?IIc
work _ before	NPa@
work days before	NPa@
work out	BC7j
worker	T>V?
worker _ carrier	MEY@
worker comp	MEY@
worker comp carrier	MEY@
worker compensation	XGQ?
worth	A_?G
would	9BBl
woz	87:o
woz waarde	<:?j
wrist	@@Ae
writ	?>De
write	>-jC
write the	GN;d
write to	GG?d
write your account	MMg8
written	1~"&
written _ #	<jC7
written _ by	Dd@=
written _ the	EgA9
written _ this	GaD=
written off	2~#%
written off by	Dd@=
written off the	EgA9
written off this	GaD=
wrong	9YPM
wrong _ on	FT[=
wrong and	KUX=
wrong vat	NAe=
wt	CM^?
wt #	CM^?
wunsch	5@y"
wurde	N]X4
wurde _ #	;2^S
wurde _ der	WK^1
wurde _ es	=U_<
wurde _ ihrer	GBc>
wurde _ rechnung	=VaB
wurde abgelehnt	KG_?
wurde am	:6cM
wurde am #	:6cM
wurde bei	kB6D
wurde bei der	kB6D
wurde bereit	fE<F
wurde die	>KQY
wurde durch	Cd=G
wurde durch die	Db?I
wurde eingestellt	>m3=
wurde ihnen	0bU4
wurde ihrer	c?>E
wurde maschinell	H@WQ
wurde maschinell erstellt	H@WQ
wurde mit	fa.<
wurde mit der	^E@K
wurde storniert	3bFG
wurde von	=?fG
wurde von der	>KdD
wurde von ihrer	GBc>
wurden	Z?^9
wurden aus	Y,e6
während	>FI^
wären	3IhF
x	;<;w
x #	ACFh
x _ #	QE6b
x _ à	FE@e
x ¤	PE7b
x ¤ #	PE7b
xcg	7F?g
xcg #	7F?g
ximena	>>Ah
xx	Y?;Q
xx xxx	AKIa
xxx	4>?n
xxx xx	@IHa
xxxx	TYG?
xxxx #	UZH=
xxxx _ #	@DEa
y	FBCk
y #	YC:U
y # de	^K@G
y _ #	>@XV
y _ :	IHg5
y _ a	@:XS
y _ al	=@XU
y _ cargará	eNC>
y _ de	K:Fb
y _ del	3@aG
y _ despué	AHe<
y _ deuda	aM=R
y _ el	O>aG
y _ en	@JeC
y _ esta	H@e=
y _ expediente	ZGa>
y _ la	F<eE
y _ lo	<DcD
y _ no	L[@S
y _ paga	YLQ>
y _ por	Ee;>
y _ requiere	]@AO
y _ resto	cG:J
y _ se	Qj66
y _ su	KM]@
y _ un	EAu)
y _ ¤	?>=f
y a	KC>e
y ahorre	CEi8
y el	^=@T
y el expediente	ZGa>
y el resto	cG:J
y entregar	HLa?
y evite	;FaQ
y fecha	4Bg=
y firme	>Gd=
y hasta	JBcA
y la	=QN[
y la deuda	aM=R
y le	Ek/P
y lo	^C9Y
y no	Ma:Q
y no se	Cj;3
y penser	VKV@
y retirada	D<Cf
y se cargará	eNC>
y sigue	CCAa
y sustituye	D:j>
y sustituye a	J@cD
y sustituye al	D@bB
y transferencia	?KAa
y ya	R[<T
ya _ :	3En5
ya _ ha	bCCG
ya _ lo	fEI1
ya _ paga	4Bo:
ya _ pagada	hJA6
ya _ por	XB;Z
ya _ se	:VQK
ya abonado	DMaD
ya abonado :	DMaD
ya está	RC5a
ya está pagada	hJA6
ya lo	kD7A
ya lo ha	aJ@T
ya no	"aa;
ya no paga	4Bo:
ya no se	:VQK
ya nos	uI,6
ya nos ha	jL4F
ya pagó	CB9h
ya se ha	=KcK
yann	@>?f
yannick	A<Bd
yard	?F>l
yd	?AEe
year	DF@j
year #	MB:b
year :	1JbF
year : ¤	1JbE
year ;	IMaA
year _ #	OB:^
year _ assessment	GJ?a
year _ been	aJJ<
year _ the	GIBc
year _ you	WIc;
year _ zero	^[8<
year _ ¤	)@YU
year and	DJ;j
year ended	DFGa
year ended #	DFGa
year has	TI^4
year has been	aJJ<
year in	D^@J
year is	PD@]
year of	<JVW
year of assessment	GJ?a
year to	?HUW
year ¤	aZ7H
year ¤ zero	^[8<
year's subscription	>WWE
yearly	R?DX
yes	YE-c
yet	3WFW
yet receiv	KIn1
yildiz	@?Cd
yo	5B<j
you	HEId
you !	<F@j
you #	FM;f
you :	HFk4
you : #	5Nk6
you : ¤	4JaJ
you _ #	%>jL
you _ :	EGf<
you _ a	6C[R
you _ after	<9o5
you _ already	:HSR
you _ and	HHaF
you _ be	FU=b
you _ before	Xd9;
you _ being	CIEa
you _ by	iHD8
you _ charg	CLa@
you _ do	aMBG
you _ down	HNf;
you _ enroll	gH8<
you _ error	Ha@E
you _ for	VW=S
you _ in	P=PT
you _ it	@V8d
you _ left	BJf:
you _ longer	Fc<@
you _ make	KIb=
you _ me	FHGa
you _ need	aF?H
you _ new	GcD:
you _ not	.Z^J
you _ noth	rO.5
you _ on	;HaO
you _ our	HF@b
you _ paid	O5LZ
you _ pay	7G^P
you _ paying	iE@<
you _ pension	L]R:
you _ requir	AOIa
you _ responsible	CGg9
you _ see	aGAA
you _ this	>@aN
you _ to	3?O^
you _ up	<KXR
you _ us	b;EI
you _ with	dCG?
you _ within	Da9T
you _ your	CdZ7
you a	@_S?
you a new	GcD:
you about	JIAa
you already	<MUX
you already pay	@NdD
you and	GF=e
you are	I<dB
you are enroll	gH8<
you are not	5C]N
you are requir	AOIa
you book	aJX7
you by	FIBb
you can see	aG@A
you cancell	@[S?
you cancell within	DaAD
you cannot	NNa@
you chang	Bb>E
you chose	=IQb
you do	DVa@
you do not	5Wg9
you don't	[@@V
you don't need	aF?H
you don't pay	;GOZ
you drop	?EgA
you drop in	KLb>
you expir	CNc=
you expir #	CNc=
you for	VXR=
you for being	CIEa
you for paying	iE@<
you for the	dOE9
you for your	I_W:
you gave us	fM@;
you have	>?VY
you have a	?K]M
you have already	:HSR
you have left	BJf:
you have no	KG>_
you have not	La9]
you have noth	bQ<@
you have paid	R4PR
you have ¤	;EaS
you haven't	@G>c
you in	<^;V
you in error	Ha@E
you like	BK<f
you may	:AWT
you must	>LSV
you must pay	BMaE
you no	Fc<@
you no longer	Fc<@
you on	^5MJ
you on #	=C^M
you on the	d?6F
you only	aKL>
you owe	Q7GZ
you owe #	7JaJ
you owe :	1Nr1
you owe noth	hH6D
you owe us	b8@D
you owe ¤	_I9Y
you owed	XG:X
you paid	;JPZ
you pay	iG<M
you pay by	kHF0
you receive	JaW:
you resign	FWX>
you said	@IBc
you should	FA?a
you still	HL?a
you take	EId@
you the	XF;]
you this	RMc;
you to do	aNJ@
you transfer	GIaC
you transfer this	GIbA
you twice	DaC>
you were	I?7j
you when	LKa@
you will	@HEc
you will get	IKaC
you work	SKX@
you work for	SKX@
you would	@FUX
you ¤	@ABf
you ¤ #	@ABf
you'd	9FXS
you'd _ we	JNc=
you'd rather	=J[M
you'd rather we	JNc=
you'll	6DN_
you're	E9.m
you're _ for	aNKA
you're not	>C8g
you're on	>HH]
you've	8=Z_
you've _ paid	FMbA
you've _ your	9AdU
you've already	IMe9
you've already paid	IMe9
you've been	>H;g
you've had	BGAa
you've made	CObE
you've paid	<KBf
your # refund	[KO8
your _ !	7>9l
your _ #	X4HR
your _ :	I@/n
your _ about	E@ZO
your _ account	pCO*
your _ after	BMh:
your _ again	ZK>N
your _ at	YI<R
your _ away	aNAA
your _ back	HDd<
your _ balance	^;V@
your _ bounc	ELcH
your _ came	@GZO
your _ can	KK?a
your _ card	V?DP
your _ certificate	?JDa
your _ check	<=ZU
your _ claim	@IQW
your _ code	aFa7
your _ company	]>JH
your _ cover	@HRW
your _ credit	aL;H
your _ debit	KCh=
your _ deposit	cHX.
your _ does	@Gf?
your _ dropp	=IfJ
your _ fee	dZB?
your _ fund	UL=V
your _ have	S?Y8
your _ instalment	hG[4
your _ insurer	hJB4
your _ isn't	>CPZ
your _ licence	NLc=
your _ membership	L^B@
your _ monthly	bIM6
your _ mother's	WWP<
your _ no	;Bj<
your _ number	=?aL
your _ of	Na@J
your _ on	N>MW
your _ once	=Md?
your _ only	[]7;
your _ or	;JTa
your _ paid	KN?Z
your _ pay	EFq5
your _ payment	Q:MS
your _ plan	_FX5
your _ please	WK^>
your _ policy	BCdJ
your _ premium	8GaJ
your _ read	?Lr*
your _ record	;bP;
your _ refund	[KO8
your _ refus	=NKa
your _ renew	aJMB
your _ rent	SLX?
your _ return	9UNU
your _ scheme	;JZa
your _ security	eL;A
your _ settl	aG@A
your _ so	6BeS
your _ statement	6F[P
your _ tell	AIbD
your _ the	PEg;
your _ this	?Y[:
your _ to	.>u8
your _ trial	NKc=
your _ turn	WIf2
your _ under	cK@>
your _ until	BLaE
your _ up	>JWN
your _ was	AbAT
your _ we	P>XP
your _ will	a?MB
your _ within	EaS<
your _ you	EaU4
your _ ¤	u40A
your account	ZPa1
your account as	HMb>
your account ending	gJG;
your account for	BFaC
your account from	LCaA
your account has	CNc?
your account is	cJM;
your account number	EFq2
your account on	bCR:
your account to	DHd@
your account up	@JWM
your account will	iD:D
your agent	KK>b
your annual debit	YMY;
your appeal	=fN,
your appeal has	GYW7
your application	;LST
your application for	:LOX
your autopay	dJR6
your autopay payment	dLO8
your balance	l4=F
your balance ¤	y=4"
your bank	IGcF
your bank #	ZI8M
your bank account	WM]5
your bank or	ANcH
your bank refus	=NKa
your bank tell	EJcG
your bank to	ANcD
your bank turn	WIf2
your bank will	JJ@_
your banker	aJR@
your banker for	aJR@
your benefit	JJm-
your bill	-AeW
your bill until	CLaB
your book	5.(z
your busines	f79B
your car	?F>g
your card	Q@TM
your card has	:Ji?
your card so	9Gj8
your card was	ZK^4
your check	RHf7
your check account	aLL>
your cheque	G4q9
your cheque for	V=YB
your cheque to	<Dm.
your child	FG?a
your child's	9a?S
your claim	PZ>T
your complaint	FXW@
your cost	GMa@
your course after	JNb?
your credit	[;@X
your credit balance	_@JD
your credit card	ZJR;
your current account	dIE;
your deductible	=IQ^
your denplan	ZJQ<
your denplan monthly	ZJQ<
your deposit	];W>
your deposit of	F>XO
your direct	=CgF
your direct debit	=CgF
your electricity	AABa
your electricity bill	ABBa
your employer	n=L'
your employer has	cFF8
your employer pays	jE7<
your employer's	HLb<
your enrolment	aKD>
your escrow	WDO8
your escrow account	WDO8
your family	fD:A
your fees	?Hb?
your final bill	aFU8
your first	L<E]
your free	QKb=
your free trial	NKc=
your fund	DJe<
your gas	AD?d
your gas bill	DDBa
your gift	V[J;
your gift card	XEP?
your good	FKf:
your ground	WLW7
your ground rent	WLW7
your guarantee	:=g@
your half	DLFa
your health plan	YHS6
your hospital	B^=I
your information	eL@;
your insurance	I<QW
your insurance company	eAJ7
your insurance has	9GOa
your insurer pays	;N<h
your invoice	c:>C
your landlord	X@c'
your landlord pays	8Nj?
your landlord settl	aG@A
your last	QCc:
your last bill	5Gr4
your last direct	aMV9
your last payment	^KW5
your late mother's	WWP<
your lender	KE_0
your lender will	QDU9
your licence	?WCa
your loan	AOf>
your mastercard	ZI>S
your membership	dBIG
your membership fee	aFRC
your mind	AW=P
your minimum	OM@Z
your minimum payment	OM@Z
your mother is	aLG@
your new balance	;KZQ
your new direct	^KL?
your next statement	=Ie@
your no	@IQW
your no claim	@IQW
your old	A@XV
your order was	LdA=
your own	B>dA
your parent	WM@X
your part	:LaN
your pay	fIL7
your payment	F7ZQ
your payment by	FLDa
your payment detail	HMaA
your payment for	ZGS;
your payment has	cDE5
your pension	jG6?
your plan	=HQ^
your plan by	GNaA
your policy	<FP^
your purse	^K@G
your receipt	A?j;
your record	M[Q:
your record only	W]9?
your record return	G@l1
your rent is	WM=X
your request	B;n5
your responsibility	8BPa
your right to	NDaD
your salary	aHFC
your saved	eNC>
your saved card	eNC>
your security	ZK[;
your security deposit	ZK[;
your social	eL;A
your social security	eL;A
your sponsor's	C[[=
your stand	YI]9
your stand order	UI_:
your statement	GX^=
your stay	aG?L
your subscription	X[Q8
your subscription renew	iME6
your subscription this	@Ta<
your supplement	WAO?
your supplement have	WAO?
your tariff	FFBb
your tax	OcI;
your tax code	_K[5
your tax return	B^=Q
your taxe	NG];
your to	9Gu/
your to pay	:Gv+
your total	aHAC
your tv	UO_<
your tv licence	UO_<
your union	XLT?
your union subscription	XLT?
your universal	bLD>
your universal credit	bLD>
your visa	SE_<
your yearly	WHd?
your ¤	=HQ]
your ¤ #	=HQ]
yourself	;CNa
yourself by	KMAa
z	=>aH
za	9==m
zaak	5S[U
zaal	>?>f
zahlart	i=U(
zahlart :	R@Z/
zahlart : ls	MEX:
zahlart : paypal	=HdA
zahlart _ ls	MEX:
zahlart _ paypal	=HdA
zahlbar	=<^O
zahlbar _ #	W?]=
zahlbar _ abzug	MNAa
zahlbar an	>L;e
zahlbar binnen	KKb?
zahlbar binnen #	LKc=
zahlbar bis	V=MM
zahlbar bis #	[>X?
zahlbar mit	=Jf:
zahlbar ohne	MNAa
zahlbar ohne abzug	MNAa
zahlbar sofort	5=u-
zahlbetrag	MP^#
zahlbetrag #	6@m@
zahlbetrag # ¤	6@m@
zahlbetrag _ ¤	l59:
zahlbetrag zero	q=/B
zahlbetrag zero ¤	q=/B
zahlen #	,8_O
zahlen # ¤	,8bK
zahlen :	c=T.
zahlen : #	"Hp:
zahlen _ #	"CnB
zahlen _ :	@K[L
zahlen _ nicht	nh'+
zahlen _ nur	H3p>
zahlen _ ¤	]:MI
zahlen bis	@HL]
zahlen haben	aKDA
zahlen haben sie	aKDA
zahlen sie	,PZS
zahlen sie nicht	Ek5E
zahlen sie nur	H3p>
zahlen zero	z<+/
zahlen zero ¤	qM/@
zahlender	^G=U
zahler	mA:6
zahlschein	K.OZ
zahlscheingebühr	-Cu4
zahlstatu	M?Z4
zahlstatu :	M?Z4
zahlt	t<I"
zahlt _ an	_L?E
zahlt _ die	BMc>
zahlt _ lehrbetrieb	UGQ<
zahlt das	?Nk8
zahlt dein	UGQ<
zahlt dein lehrbetrieb	UGQ<
zahlt der	TFY9
zahlt direkt	_L?E
zahlt direkt an	_L?E
zahlt nicht	^GH9
zahlt nur	>Bk5
zahlteil	:>5k
zahlung	_DR?
zahlung #	WKT6
zahlung # ¤	WKT6
zahlung :	dM_2
zahlung _ #	U3WI
zahlung _ auf	HHm-
zahlung _ aufgehoben	@9RW
zahlung _ aus	?Cc>
zahlung _ die	8?aU
zahlung _ dieser	aKBB
zahlung _ ebill	XKP>
zahlung _ lastschrift	RL]7
zahlung _ letzten	BKc?
zahlung _ nicht	[TF@
zahlung _ ¤	fHC5
zahlung bestimmt	5fBD
zahlung bis	>L<i
zahlung bis #	MN>b
zahlung bitte	HI<c
zahlung der	GKa>
zahlung des	?IaE
zahlung erfolgt	s506
zahlung erforderlich	/l@F
zahlung frei	DBf?
zahlung ist	]W=J
zahlung ist nicht	]W;J
zahlung mit	=EZM
zahlung nicht	=7]O
zahlung nicht auf	HHm-
zahlung nicht aufgehoben	@9RW
zahlung per	kD?,
zahlung steht	?Cc>
zahlung steht aus	?Cc>
zahlung verwenden	YU7;
zahlung vom	a4U0
zahlung vom #	a4U0
zahlung von	;EaL
zahlung von #	=Fe=
zahlung zu	bL=E
zahlung zu dieser	bL=E
zahlung zur	;Kf@
zahlung über	SH8]
zahlungen	2Aw2
zahlungen _ meinem	CKc@
zahlungen von	CKc@
zahlungen von meinem	CKc@
zahlungsart	mBH>
zahlungsart : sepa	aL<G
zahlungsart : vorkasse	_KP9
zahlungsart : überweisung	/AZS
zahlungsart _ sepa	aL<G
zahlungsart _ vorkasse	_KP9
zahlungsart _ überweisung	/AZS
zahlungsaufforderung	,a_*
zahlungsbedingungen	=?9f
zahlungseingang	F2XU
zahlungserinnerung	37aH
zahlungsfrist	5=De
zahlungspflicht _ auf	LHa@
zahlungspflicht nicht	LHa@
zahlungspflicht nicht auf	LHa@
zahlungsrückstand	HCd;
zahlungsstatu	WF_2
zahlungsstatu :	WF_2
zahlungsverzug	>@<i
zahlungsverzug berechnen	DJ?a
zahlungsverzug berechnen wir	DJ?a
zahlungsweise	P5KP
zahlungsweise :	X>GO
zahlungsweise : bankeinzug	gI:9
zahlungsweise : rechnung	5ADc
zahlungsweise : selbstzahler	?Ie8
zahlungsweise _ bankeinzug	gI:9
zahlungsweise _ rechnung	5ADc
zahlungsweise _ selbstzahler	?Ie8
zahlungsziel	/>1u
zahlungsziel :	=K@e
zahlungsziel : #	=K@e
zahlungsziel _ #	=K@e
zahlweg	UHT@
zahlweg :	UHT@
zahlweise	a?IE
zahlweise :	YGR:
zahn	6C=n
zahn #	7C>m
zahnreinigung	AEGd
zahnspange	]JK8
zal	]G;^
zaragoza	CBCa
zat	Ab=E
zaterdag	7:=l
zaterdag #	=DBd
ze	N:Aa
ze aan	CMb?
zeggen	BH?d
zehn	FFf<
zeit	:87n
zeitraum	;DAc
zelf	;5nK
zelf _ ?	NNb:
zelf _ betalen	FLa=
zelf _ bij	8Bp5
zelf _ geen	CKaD
zelf _ over	]LV6
zelf _ reken	[DO9
zelf _ te	1AMa
zelf aan	HIj6
zelf af	aJ=R
zelf betaalt	FMa>
zelf betalen	a<R4
zelf de	=KOX
zelf geen	gC<<
zelf in	5GKa
zelf in bij	;IgC
zelf indienen	>CKa
zelf niet	X;^8
zelf over	.EkH
zelf over te	8CaQ
zelf overmaken ?	NNb:
zelf overmaken geen	CKaD
zelf te	7El4
zelf te betalen	FLa=
zelle	CEDc
zero	{T:(
zero #	+??t
zero # #	5AGh
zero %	8A3o
zero :	a?O>
zero : #	4M;m
zero _ #	C;8g
zero _ :	b@H>
zero _ by	fM;>
zero balance	W3=T
zero eur	[b2<
zero ¤	~K7"
zero ¤ :	b@H>
zerreißen	8r2+
zes	@BN[
zes _ na	NK@a
zes maanden	@FMY
zettel	=]HJ
zetten	CC:f
zeven	EGc<
zeven jaar	EGc<
zgraggen	@4An
zich	99YW
zie	Eq;/
ziehen	gN[&
ziehen _ am	fD>=
ziehen _ betrag	[ET>
ziehen _ den	SEc6
ziehen _ ein	7?p1
ziehen den	[ET>
ziehen den betrag	[ET>
ziehen wir	qW)5
ziehen wir am	fD>=
ziehen wir zum	aKGA
zieht	=CSU
zieht _ betrag	EKe9
zieht den	EKe9
zieht den betrag	EKe9
ziekenfond	L2O]
ziekenfond betaalt	^JI>
ziekenhui	K?^C
ziekenhui betaald	;NfA
zien	=]Y8
zien _ van	:g<;
zien af	:g<;
zien af van	:g<;
zien geen	<9dD
ziet	Ha=A
ziff	HM@a
ziff #	HM@a
ziffer	=>T[
ziffer #	<?XV
zij	>DPZ
zijn _ de	aIDA
zijn _ niet	IaJ8
zijn _ zijn	HBb@
zijn door	REV@
zijn door u	REV@
zijn geheel	VAR@
zijn nog	IaJ8
zijn nog niet	IaJ8
zijn op	BFAc
zijn voor	<F]L
zijn voor u	<F]L
zinsen	?;aK
zit	W5;_
zit _ in	@Fe;
zit _ uw	lL76
zit bij	MA;^
zit in	mG75
zit niet	@Fe;
zit niet in	@Fe;
zitten	5f;D
zlg	YG]5
zlg _ :	YG]5
zlg bed	YG]5
zlg bed :	YG]5
zn	@=Be
zo	>X:[
zo _ u	Dc?D
zo niet	JLaB
zoal	c:V4
zoal _ in	bG@B
zoal altijd	jC<7
zoal u	HCd7
zodat	a?=R
zodra	11s5
zoll	6a2U
zollzwecke	Ab?@
zon	D@>d
zondag	AE<f
zonder	0AiI
zonder _ kosten	IG?a
zonder _ worden	>6cS
zonder betal	?@bG
zonder kosten	I^V<
zonder machtig	FJa@
zone	1?:s
zoo	Ch<<
zoo _ pas	J_@E
zoomit	3;s.
zoomit :	;Ak5
zoon	]=LJ
zorg	RDa6
zorg _ er	eL><
zorg dan	SJX?
zorg dat	REa<
zorg dat er	eL><
zorgproduct	?CHf
zorgt	@ECa
zorgtoeslag	ABHc
zorgverzeker	E>hI
zorgverzekeraar	U1HX
zorgverzekeraar _ deze	aDO:
zorgverzekeraar _ ons	bBBB
zorgverzekeraar betaalt	cCAB
zorgverzekeraar betaalt ons	bBBB
zorgverzekeraar vergoedt	>DI^
zorgverzekeraar vergoedt deze	DHa>
zu #	NS>Z
zu _ #	*j[3
zu _ :	_9MA
zu _ alle	9Ji?
zu _ beitrag	DE;g
zu _ bis	>G5m
zu _ entrichtet	<CAd
zu _ gunsten	:k-J
zu _ haben	aKDA
zu _ information	Pc<>
zu _ lasten	<9^J
zu _ nr	Ea>K
zu _ rechnung	bL=E
zu _ storniert	>=H_
zu _ zero	z<+/
zu begleichen	AEBa
zu bezahlen	&1sA
zu den	XG?Y
zu dieser	bL=E
zu dieser rechnung	bL=E
zu entrichten	4G_N
zu ihren	4iI3
zu ihren lasten	<9^J
zu ihrer	Kg8A
zu ihrer information	Pc<>
zu re	IaE?
zu re #	IaE?
zu rechnung	;lX*
zu rechnung #	<d[,
zu rechnung nr	Hf@=
zu spät	65cH
zu spät storniert	>=H_
zu tragen	1>eG
zu tun	cFF=
zu tun alle	AMaG
zu veranlassen	_DK9
zu veranlassen alle	@KcB
zu verlangen	F=]H
zu viel	DAf=
zu zahlen	T?@Y
zu zahlen #	,8bK
zu zahlen :	c=T.
zu zahlen bis	EKAa
zu zahlen haben	aKDA
zu zahlen zero	z<+/
zu zahlender	^G=U
zu überweisen	B:P^
zugang	N@YK
zugang _ rechnung	VN?^
zugestellt	O=c3
zuiver	=9?i
zuiveringsheff	?=<k
zulässig	72mB
zum	f6;X
zum #	aIPA
zum # von	=NFd
zum # wirksam	<_X4
zum _ #	7E2s
zum _ :	fK<;
zum _ wirksam	<_X4
zum ende	]@RF
zum fälligkeitstag	fBA8
zum fälligkeitstag von	bMBD
zum monatsersten	fJB9
zum pay	KM:e
zum pay #	KM:e
zunächst	GFbG
zur	O{5.
zur _ #	.64m
zur _ bestimmt	5fBD
zur _ bezahlung	@CTQ
zur _ nicht	A:m0
zur _ rechnung	;Kf@
zur _ verwenden	YU7;
zur _ vom	HVX;
zur bank	EHb@
zur gänze	U^:?
zur information	Ra@<
zur kenntni	eB>?
zur rechnung	Fa@N
zur vollständigen	@CTQ
zur vollständigen bezahlung	@CTQ
zur zahlung	L]I<
zur zahlung bestimmt	5fBD
zur zahlung frei	DBf?
zur zahlung nicht	B<j4
zur zahlung verwenden	YU7;
zurück	*YYL
zurück an	@Ie;
zurückgegeben	2<Di
zurückgegeben _ buchen	@MCa
zurückgegeben _ überweisen	KNe<
zurückgegeben bitte	KNe<
zurückgegeben bitte überweisen	KNe<
zurückgenommen	:g?7
zurückgewiesen	5;u1
zurückgezogen	&~5"
zurücksenden	DJaH
zusammen	T<6d
zusammen mit	aI@B
zusatzbeitrag	69aJ
zuschlag	9=Ra
zusteller	b<R-
zuster	@>>d
zuwendungsbestätigung	9p52
zuwendungsbestätigung über	Bd>@
zuzahlung	@Nc?
zuzahlung # eur	XIR<
zuzahlung :	BBbC
zuzahlung : #	BBbC
zuzahlung _ #	:=p1
zuzahlung _ eur	XIR<
zwar	LI?b
zwei	D9:j
zwei _ aufbewahren	JF5i
zwei _ lang	EEe<
zwei jahre	B?Da
zwei jahre aufbewahren	JF5i
zwei raten	aNCH
zweibettzimmer	VC:^
zweite	MB?^
zweiten mahnung	KM@_
zweitschrift	'be7
zweitschrift _ das	DFc8
zweitschrift _ die	BdE:
zweitschrift _ ihre	Ed;>
zweitschrift _ ihren	GBaB
zweitschrift _ rechnung	D;XQ
zweitschrift auf	GBaB
zweitschrift auf ihren	GBaB
zweitschrift da	A5l7
zweitschrift der	F>ST
zweitschrift der rechnung	F>ST
zweitschrift für	?p.4
zweitschrift für ihre	Ed;>
zweitschrift zahlung	D@b=
zwemmen	<AGh
zwischen	KAi:
zwischenzeitlich	KDcD
zwischenzeitlich _ haben	KDcD
zwolle	A@Dd
zzgl	DBc@
zzgl # ¤	HH_@
zzgl _ ¤	HH_@
zzz	R>e5
zzz #	R>e5
zähler	8[<_
zähler #	BFLc
zähler abgelesen	@XEV
zéro	V^4L
zł	7EJh
¤ # #	a6%M
¤ # :	YKY:
¤ # ;	AOaH
¤ # administratiekosten	?G[N
¤ # af	nC94
¤ # after	>Ic?
¤ # al	<IUV
¤ # alla	@Hb@
¤ # amount	UJ;a
¤ # and	OT=V
¤ # appli	:?[T
¤ # balance	aDW7
¤ # bij	/CYR
¤ # blijft	E7h>
¤ # cash	aJa2
¤ # charge	>aSA
¤ # check	gJ5?
¤ # come	aJAB
¤ # con	BHaI
¤ # copay	VKU?
¤ # could	=IcB
¤ # current	6KaK
¤ # da	H@i:
¤ # day	ILAa
¤ # de	;Fk7
¤ # debit	fE>:
¤ # deposit	DHAc
¤ # due	IHLa
¤ # e	@MHd
¤ # en	Z<ML
¤ # entro	KN=b
¤ # er	=JgE
¤ # exces	=IaM
¤ # fall	@LZN
¤ # fee	PJe8
¤ # gaat	aOCE
¤ # già	WDU2
¤ # goes	dL>B
¤ # has	5NWT
¤ # have	gG@:
¤ # hoeft	DdD9
¤ # i	DGEb
¤ # importo	<b?D
¤ # incasseren	hC;>
¤ # is	@UQR
¤ # iva	fG8D
¤ # konden	=KN[
¤ # kort	<Ej;
¤ # la	YIP@
¤ # leav	cKB@
¤ # less	BH8l
¤ # may	9JaC
¤ # minimum	HM?b
¤ # mxn	iH9<
¤ # new	7DYR
¤ # niet	:[NQ
¤ # no	aa@:
¤ # nog	9?Cf
¤ # noth	aa<5
¤ # off	LKa@
¤ # op	96Wa
¤ # outstand	>BVQ
¤ # over	8DaF
¤ # owner	UMU=
¤ # paga	^H]9
¤ # paid	;N@h
¤ # past	GIa@
¤ # pay	ELAc
¤ # payable	6EaL
¤ # payment	DJ=i
¤ # penalty	FH>c
¤ # per	>=Oa
¤ # plus	NF>]
¤ # remain	Q/RR
¤ # rent	HOBa
¤ # residuo	ZIS8
¤ # resta	bK9S
¤ # resteert	3KkG
¤ # return	0IeC
¤ # schuldig	<F@e
¤ # staat	>MXN
¤ # stand	D0cT
¤ # still	9FaP
¤ # su	EJaB
¤ # te	>>h?
¤ # ter	7f<=
¤ # that	BMGc
¤ # through	ILb>
¤ # to	O?UQ
¤ # total	IHIe
¤ # unpaid	F^H?
¤ # van	fE8C
¤ # vat	GHFc
¤ # verschuldigd	G@[K
¤ # was	SD=_
¤ # went	aGBD
¤ # will	lH9=
¤ # with	UK@R
¤ # y	cLB?
¤ # zelf	@J]K
¤ # ¤	GH8g
¤ : #	%D"~
¤ : bezahlt	)N<w
¤ : gezahlt	aIT4
¤ : noch	RLa2
¤ : offen	JH:k
¤ : pagado	WKX6
¤ : pendiente	SL[6
¤ : resta	KCa;
¤ : reste	^HU0
¤ : réglé	SH[2
¤ : zahlung	RLa2
¤ ;	Z=^9
¤ ; vous	a>W<
¤ _ #	c1KE
¤ _ ;	@MQZ
¤ _ abgezogen	HDaE
¤ _ administratiekosten	?G[N
¤ _ af	nC94
¤ _ after	>Ic?
¤ _ al	<IUV
¤ _ alla	@Hb@
¤ _ am	TA3^
¤ _ amount	UJ;a
¤ _ and	OT=V
¤ _ appli	:?[T
¤ _ au	WI>W
¤ _ balance	U=VE
¤ _ bezahlt	'N;y
¤ _ bij	.CVV
¤ _ bis	FJ3k
¤ _ bitte	>LdF
¤ _ blijft	E7h>
¤ _ cash	aJa2
¤ _ charg	cKA@
¤ _ charge	>aSA
¤ _ check	gJ5?
¤ _ come	aJAB
¤ _ con	?HTX
¤ _ copay	VKU?
¤ _ could	=IcB
¤ _ current	6KaK
¤ _ d'achat	TLR>
¤ _ da	B4SX
¤ _ day	ILAa
¤ _ de	G;Dd
¤ _ debe	>LRW
¤ _ debit	fE>:
¤ _ del	=@Ha
¤ _ deposit	>G@g
¤ _ der	aFC@
¤ _ diese	^:S7
¤ _ dopo	PKV=
¤ _ du	=DAd
¤ _ día	BNj8
¤ _ e	;IDh
¤ _ el	]8d5
¤ _ en	Z<CU
¤ _ entro	IM;d
¤ _ er	=JgE
¤ _ exces	=IaM
¤ _ fall	@LZN
¤ _ frai	?SSQ
¤ _ fällig	CDm4
¤ _ gaat	aOCE
¤ _ gasto	EDf9
¤ _ gezahlt	aIT4
¤ _ già	eDF0
¤ _ goes	dL>B
¤ _ has	5NWT
¤ _ have	gG@:
¤ _ hoeft	DdD9
¤ _ hors	BKb?
¤ _ i	DGEb
¤ _ il	P^9M
¤ _ impayée	BM;e
¤ _ importo	<b?D
¤ _ incasseren	hC;>
¤ _ ingresar	>CZO
¤ _ is	@UQR
¤ _ iva	hG8A
¤ _ konden	=KN[
¤ _ kort	<Ej;
¤ _ kosten	HI;e
¤ _ la	G?WU
¤ _ le	aB-Q
¤ _ leav	cKB@
¤ _ less	BH8l
¤ _ lieferung	CL>c
¤ _ lo	hM9F
¤ _ may	9JaC
¤ _ mes	OKa9
¤ _ minimum	HM?b
¤ _ mois	cIQ9
¤ _ mxn	iH9<
¤ _ más	[L>O
¤ _ new	4AWW
¤ _ nicht	H^<W
¤ _ niet	:[NQ
¤ _ no	a[?<
¤ _ nog	9?Cf
¤ _ noth	aa<5
¤ _ notre	3Fp1
¤ _ nous	I@^M
¤ _ off	LKa@
¤ _ offen	H<ZK
¤ _ op	96Wa
¤ _ outstand	>BVQ
¤ _ over	8DaF
¤ _ owner	UMU=
¤ _ paga	[GZ=
¤ _ pagado	RK]4
¤ _ pagar	K8f0
¤ _ paid	PM@^
¤ _ part	<MRa
¤ _ past	GIa@
¤ _ patient	>F]H
¤ _ pay	EL@d
¤ _ payable	6EaL
¤ _ payer	?EIa
¤ _ payment	DJ=i
¤ _ penalty	FH>c
¤ _ pendiente	OIZ?
¤ _ per	P<MU
¤ _ plus	NG?^
¤ _ prélevé	aNJ?
¤ _ prélevée	aNFA
¤ _ que	XGW<
¤ _ rechnung	GKa?
¤ _ remain	Q/RR
¤ _ rent	=OBi
¤ _ residuo	ZHP@
¤ _ rest	]CK=
¤ _ resta	aAM?
¤ _ reste	YHZ/
¤ _ resteert	3KkG
¤ _ return	0IeC
¤ _ règlement	T_:D
¤ _ régler	<FVV
¤ _ réglé	SH[2
¤ _ schon	8MgL
¤ _ schuldig	<F@e
¤ _ se	Y]<G
¤ _ sepa	bJAE
¤ _ sie	:DVU
¤ _ sin	^=N;
¤ _ sind	CI:e
¤ _ solde	TDg/
¤ _ staat	>MXN
¤ _ stand	D0cT
¤ _ still	9FaP
¤ _ su	K>[E
¤ _ sur	bJC?
¤ _ te	>>h?
¤ _ ter	7f<=
¤ _ that	BMGc
¤ _ the	GKAb
¤ _ through	ILb>
¤ _ to	O?UQ
¤ _ total	IHIe
¤ _ um	9Kf>
¤ _ un	FNaB
¤ _ unpaid	F^H?
¤ _ vale	K@c6
¤ _ valoir	1LoE
¤ _ van	fE8C
¤ _ vat	GHFc
¤ _ verschuldigd	G@[K
¤ _ verser	>In2
¤ _ versé	WJ=a
¤ _ was	SD=_
¤ _ went	aGBD
¤ _ will	lH9=
¤ _ wir	]]E/
¤ _ with	UK@R
¤ _ x	AJCe
¤ _ y	cKBB
¤ _ zahlen	:DaV
¤ _ zahlung	RLZ7
¤ _ zelf	@J]K
¤ _ zero	p>'P
¤ _ zu	LADb
¤ _ zum	WD7X
¤ _ ¤	GF5j
¤ _ à	2FPd
¤ _ è	O>RS
¤ _ été	@NeC
¤ _ überweisen	^J9X
¤ a	aAAS
¤ a ingresar	>CZO
¤ a pagar	aLI?
¤ a été	@NeC
¤ al	AFn0
¤ al mes	OKa9
¤ am	%DPf
¤ am #	&ESc
¤ an	FNi6
¤ aplicado	PJW>
¤ aplicado vale	PJW>
¤ aucun	EaF>
¤ aucun règlement	EaF>
¤ bankgebühr	IJb=
¤ bei	5CdE
¤ bei lieferung	CL>c
¤ bis	DL9j
¤ bis #	NM>b
¤ bitte überweisen	MO@a
¤ bon	TLR>
¤ bon d'achat	TLR>
¤ brutto	CJb?
¤ buchen	sL>4
¤ buchen wir	sL>4
¤ con el	XGP=
¤ cotisation	?CeA
¤ de frai	?SSQ
¤ de gasto	EDf9
¤ de la	MCZ?
¤ die	EGaD
¤ débité	dM=?
¤ el	IOa=
¤ en	M=e9
¤ en el	MMe9
¤ en notre	3Fp1
¤ en su	MEY8
¤ erhalten	iAF3
¤ est	BK:f
¤ frai	@B=f
¤ fällig	;G)w
¤ fällig am	CK-q
¤ für	aQI<
¤ für diese	^:S7
¤ gesamt	CJFa
¤ ils	DBh8
¤ im	HDk1
¤ in	V9IV
¤ ist	/ANc
¤ iva	aD:V
¤ je rechnung	GKa?
¤ la	KLj8
¤ mahnkosten	DJ?b
¤ montant	@B>e
¤ nachzahlung	9GGb
¤ ne	;R_7
¤ ne vous	J_@E
¤ nicht	;EaC
¤ no	B^R@
¤ no se	JaBD
¤ non	?R_E
¤ par mois	cIQ9
¤ part	@JaN
¤ pendient	@HJ]
¤ por	]=PE
¤ por pagar	?Fh>
¤ pour	Z?AS
¤ pour la	4MaX
¤ pour le	TJ5a
¤ provision	CLDa
¤ prélevé	hKA8
¤ prélevé le	eMD;
¤ que	5_LT
¤ que debe	>LRV
¤ qui	NM[@
¤ rest	P@QP
¤ restano	@Me<
¤ restbetrag	ZEO?
¤ reste #	;Lq/
¤ reste dû	<JZO
¤ reste à	*HQ]
¤ resto	@Kd=
¤ resto #	BKaB
¤ sarà	aMDC
¤ se	[J7W
¤ sera	pL?1
¤ sera prélevée	aNFA
¤ seront	aMBE
¤ si	ZL6U
¤ sin	:Xc3
¤ solde à	9MbG
¤ sulla	aL@A
¤ summe	FIKa
¤ sur	cIE?
¤ total	<>Cg
¤ total à	CJAa
¤ totale	<;Af
¤ tps	@GDb
¤ ttc	XF>Y
¤ tva	BIEa
¤ tvq	BGEb
¤ wir	eG=C
¤ wird	][<A
¤ wird am	aIK@
¤ ya	VFS@
¤ zahlbar binnen	MNb>
¤ zahlbar bis	HL9g
¤ zero	~M:+
¤ zero :	_CX2
¤ ziehen	aIBC
¤ ziehen wir	aIBC
¤ zu	9BZY
¤ zu zahlen	:D_R
¤ zzgl #	HLBa
¤ à	-?nN
¤ à nous	J@aI
¤ à payer	?EIa
¤ à régler	<FVV
¤ à valoir	1LoE
¤ à verser	>In2
¤ à votre	<MaJ
¤ échéance	2K<n
¤ échéance :	5M<m
¤ überweisen	aHCH
ª	6BCn
ª _ entro	AMHe
ª rata	?KFb
ª rata entro	AMHe
º	HF?a
º # #	BcN9
º _ #	>aND
º _ :	YC@X
º b	CHKb
º de	P@F[
à # %	dG8J
à # :	dM:>
à # h	?H?h
à # jour	5EXS
à # ¤	3TJV
à _ #	+?^Y
à _ %	dG8J
à _ :	Y=X;
à _ aprè	:Jl3
à _ au	H:g<
à _ avant	.AfH
à _ avec	?aT7
à _ badge	^IP>
à _ caisse	:[OM
à _ carte	jI89
à _ cette	Y@_0
à _ charge	L=aE
à _ créancier	aD<U
à _ d'information	Ua?=
à _ dans	AFbA
à _ demande	:6aI
à _ domiciliation	BKd<
à _ en	8Bj>
à _ et	>EiD
à _ frai	CKh<
à _ h	?H?h
à _ il	@NRX
à _ jour	"=kP
à _ la	cGD>
à _ le	@EL_
à _ les	AKdA
à _ livraison	AMd:
à _ mutuelle	@HG^
à _ ne	>g:C
à _ nom	@Ef>
à _ on	aI@D
à _ paiement	@T5d
à _ pas	8A_Q
à _ payer	Ec@;
à _ pour	<B2q
à _ prélèvement	^JQ6
à _ que	CLaC
à _ restitution	aJJ@
à _ retourner	GGh=
à _ réception	f@?:
à _ réservation	UDW8
à _ sans	BAcC
à _ sortie	MG[;
à _ sous	:Ep5
à _ sur	];R;
à _ trésorerie	KL@_
à _ vous	>GcE
à _ zero	uG-7
à _ ¤	-aHR
à _ à	9AaK
à acquitter	EEp*
à ce	%<[^
à ce jour	&?kO
à charge	Z?LH
à compléter	EJaD
à compter	BDLb
à compter de	8HV^
à compter du	UI?Y
à conserver	O[Z.
à conserver avec	E=aG
à conserver ne	>g:C
à conserver par	D>]H
à conserver sans	HBaC
à domicile	:@<e
à débiter	=Dk6
à débiter votre	DIa>
à déduire	9An0
à déduire :	;Bi3
à défaut	=>?j
à détacher	FAr,
à envoyer	YJ]8
à faire	OB_<
à faire les	CKaC
à jour	o7Q"
à jour de	bID<
à l'arrivée	RGW=
à l'avance :	LKg9
à l'eau	@d=E
à l'hôpital	eHO*
à l'inscription	_FN<
à l'ordre	/?UU
à l'ordre de	8AYM
à l'ordre du	6DL[
à l'université	_KH=
à l'échéance	o:9<
à l'échéance :	HH>b
à l'échéance la	ZKX=
à l'étude	;@]R
à la	U<PR
à la demande	?@KY
à la livraison	AMd:
à la restitution	aJJ@
à la réception	f@?:
à la réservation	UDW8
à la sortie	MG[;
à la trésorerie	KL@_
à les	Fe;=
à nous	C:eG
à nous retourner	GGh=
à part	5?TX
à partir	Y^0E
à partir du	[^/A
à payer	E9UZ
à payer #	.EoA
à payer :	aAI?
à payer au	9CeC
à payer du	<LeA
à payer pour	DJAa
à payer sur	XG?Z
à payer zero	sF.7
à payer à	AKaC
à remettre	Z@LG
à remettre au	Z@LG
à réception	.@t3
à régler	9=dQ
à régler avant	GK;h
à régler en	@GTT
à régler pour	GK9g
à régler à	KFa8
à sa	gDB7
à sa charge	hCD3
à solder	bD@A
à solder cette	bD@A
à son	EIm1
à titre	Mi58
à titre d'information	Ua?=
à tort	Ab>G
à valider	AFc>
à valider dans	AFc>
à valoir	GDc9
à valoir sur	GDc9
à verser	BAl9
à verser à	4JbN
à vos	@E^O
à vos frai	CKh<
à votre	B>ZS
à votre caisse	;[RI
à votre charge	D=]O
à votre créancier	aD<U
à votre demande	A<n0
à votre prélèvement	aLG@
à vous	5f0V
à zero	;cC>
à zéro	V^4L
à ¤	DA6k
à ¤ #	DA6k
à échéance	cG4J
änderungen	EB>a
ça	J6.m
ça _ le	NL>a
è _ #	BDDb
è _ a	T:TH
è _ addebitata	a:L<
è _ al	X?],
è _ alcun	V_:F
è _ alla	1BlF
è _ annullata	@^?V
è _ annullato	?aDI
è _ archiviato	BaAC
è _ bolletta	LJ_@
è _ carico	:GhB
è _ con	[fC.
è _ credito	g4?I
è _ dal	h=B;
è _ dalla	gI9=
è _ detratto	<KaJ
è _ di	G_:X
è _ dovuta	<Td2
è _ dovuto	5aX?
è _ esigibile	BFa?
è _ fattura	Kj;:
è _ fino	>IaF
è _ il	4>8o
è _ in	MS5c
è _ incassata	X<T7
è _ insoluto	=Fe@
è _ interamente	@I_H
è _ inviato	BUW>
è _ la	CVR?
è _ nella	aHP4
è _ pagare	=Mk7
è _ pagata	P4UM
è _ pagato	QD[6
è _ possibile	CHe<
è _ prelevato	_I@L
è _ regola	ZH3Y
è _ respinto	=Di<
è _ revocata	@CdB
è _ rifiutata	4Bm<
è _ stato	NGW@
è _ suo	:IDb
è _ versato	]AS8
è _ ¤	>FCb
è a	F2SY
è a carico	:GhB
è a credito	g4?I
è a suo	:MAc
è addebitato	aJ?E
è ammesso	8BQ]
è ancora	2En;
è annullata	L[=N
è arrivata	Ad7Q
è compresa	aLEC
è compreso	=>XS
è da	<Km7
è da pagare	=Mk7
è di	BC;e
è di ¤	>FCb
è domiciliata	Y?X7
è dovuto	gc22
è già	O@[8
è già detratto	<KaJ
è già stato	NGW@
è il	LE>a
è in	i>)R
è in regola	aJ4W
è interamente	eE<A
è la	;:RY
è la bolletta	LJ_@
è liquidato	gC6C
è ora	BFa?
è ora esigibile	BFa?
è pagata	eC>K
è passata	FAf8
è pervenuto	SBW8
è più	=]T<
è priva	HaB>
è priva di	HaB>
è richiesto	Ob<:
è richiesto alcun	?aDH
è rinnovato	<DRX
è sempre	<?cB
è stata	FcLA
è stata addebitata	a:L<
è stata annullata	@^?V
è stata incassata	X<T7
è stata interamente	@I_H
è stata pagata	P4UM
è stata revocata	@CdB
è stata rifiutata	4Bm<
è stato	NZR=
è stato annullato	?aDI
è stato archiviato	BaAC
è stato inviato	BUW>
è stato prelevato	_I@L
è stato respinto	=Di<
è tornato	=Fe@
è tornato insoluto	=Fe@
è una	Jg;I
è una fattura	Kj;:
è valida	B?aK
è versata	iD89
échec	5@fJ
échue	>FBd
échue _ #	>FDc
échue le	>FDc
échue le #	>FDc
échéanc	5e;K
échéance	a+NH
échéance #	]:"V
échéance # #	^D1I
échéance :	-?p7
échéance : #	-?p7
échéance _ #	V4j4
échéance du	[B,M
échéance du #	[B,M
échéance le	]>OA
échéance le #	]>OA
échéance à	SD[>
échéancier	P6Ea
éco	:BCh
école	<;=h
écrite	HKAa
édité	7;X_
édité _ #	;=aW
édité le	7;X_
édité le #	;=aW
égaux	@Dj5
électricité	DFEa
élève	=>?g
élève :	@ABc
émis	JH8_
émis _ #	U;>U
émis le	;>@l
émis le #	;@Ak
émise	5d=N
émise _ #	;9Hj
émise _ erreur	?g@>
émise le	;9Hj
émise le #	;9Hj
émise par	?g@>
émise par erreur	?g@>
énergie	I3Ta
énergie déduit	e???
établie	DO=Z
était	CZ?Z
étant	KSW=
étant débité	f@;@
état	:h;:
éteinte	Ra79
étienne	BCHa
étude	CA?f
étude de	FD@e
étudiante	AB>e
été	KaCK
été _ de	lB7C
été _ en	<J]I
été _ il	JLb?
été _ la	>LXa
été _ le	:6dZ
été _ sur	k?;9
été _ vous	Te58
été _ à	h@?7
été annulée	DbBF
été débité	eH@C
été débitée	cJ>F
été débitée de	cJ>F
été encaissé	]<U7
été facturé	Ge8<
été imputé	aEG?
été imputé sur	bEC@
été payée	M7ZK
été payée le	H8^F
été refusé	:MDb
été refusée	4EdQ
été rejeté	AHf=
été rejeté par	AHf=
été réglée	XJ<a
évacuation	>@;j
évacuation des	CEDa
één	7?=k
één keer	@DAb
één maand	CHAb
êtes	e@Y"
êtes _ automatiquement	dM<L
êtes mensualisé	kE==
êtes prélevé	dM<L
êtes prélevé automatiquement	dM<L
être	-9_Z
être _ le	EJj6
être _ sur	8FS_
être prélevée	:Jj9
être prélevée le	HLb;
être remboursé	IBg8
índice	G>F^
índice publicado	G>F^
íntegra	Y=5X
íntegramente	Hs8)
íntegramente por	Ec83
íntegro	a]29
íntegro _ esta	a@DC
íntegro de	^X:<
íntegro de esta	a@DC
ögk	W7Y1
última	@<cJ
última _ por	LGaC
última cuota	IDaC
última cuota por	LGaC
última factura	GCd7
último	C)aN
último _ :	;N]L
último _ de	=M?e
último _ del	YL7a
último _ recibido	=Ng;
último aviso	>:_C
último día	TJ4a
último día del	[L>O
último mes	EFaA
último pago	+EGg
último pago :	;OcE
último pago recibido	=Ng;
über	jU2C
über #	:b@N
über # dm	;^]=
über # eur	O>OU
über # ¤	>^4_
über _ #	b;AB
über _ abgebucht	fL7E
über _ dm	;^]=
über _ eur	O>OU
über _ vollen	CaDD
über _ ¤	2g2Z
über den	:aOI
über den vollen	CaDD
über einkommensteuer	E@H_
über gehaltsabrechnung	aBBA
über ihr	gF@<
über ihre	8<aG
über paypal	lH2>
über paypal abgebucht	fL7E
überholt	=Wa2
übernahme	BEa?
übernahme _ kita	BEa?
übernimmt	r,F5
übernimmt _ arbeitgeber	bD<F
übernimmt _ hälfte	7Gj<
übernimmt _ jugendamt	aD:Q
übernimmt das	aD:O
übernimmt das jugendamt	aD:Q
übernimmt den	c@C>
übernimmt die	W>a3
übernimmt die hälfte	7Gj<
übernimmt ihr	bD<F
übernimmt ihr arbeitgeber	bD<F
übernimmt ihre	cFB;
übernommen	]3d.
überschussguthaben	d8^.
übertrag	;=W_
übertrag _ der	FHaE
übertrag aus	FHaE
übertrag aus der	FHaE
überweisen	W@G[
überweisen !	^HL?
überweisen _ bis	?IeA
überweisen _ bitte	>GYP
überweisen _ ihnen	lH4C
überweisen _ selbst	@NG_
überweisen _ ziehen	PA^=
überweisen bitte	=Kh@
überweisen bitte bis	BLeA
überweisen sie	CHEe
überweisen sie bitte	>GYP
überweisen wir	e=M1
überweisen wir ziehen	PA^=
überweist	bINC
überweist du	FMp1
überweisung	(0gT
überweisung _ #	cB2P
überweisung bis	AM7i
überweisung bis #	?M:i
überweisung bitte	IM8f
überweisung kein	DKd<
überwiesen	b<?Y
überwiesen _ betrachten	KEf=
überwiesen haben	KEf=
überwiesen haben betrachten	KEf=
übrigen	.8u2
übrigen zahlen	DJd=
částka	=>Bf
द	3J@p
ब	ADDb
ब ल	ADDb
ल	ADDb`,
};
