// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LINE_TABLE: LearntTable = {
  scale: 0.06244,
  lines: `! !	:?/v
! #	=FL[
! _ #	fF6C
! _ ¤	>G[O
! ¤	b<4S
! ¤ #	fF6A
! è	DFj6
#	PDEe
# # #	V@3c
# # %	?GFc
# # :	I6^S
# # ;	;JAi
# # ?	IMAb
# # a	VD.S
# # account	Bd9F
# # al	EF?h
# # am	BMLa
# # amount	?KCd
# # apr	9LNh
# # au	D>PZ
# # balance	5E]V
# # betaalwijze	fKJ:
# # by	C^@F
# # cover	cL:D
# # cuota	9>>k
# # da	@Jb?
# # days	8CJh
# # debe	HEe9
# # dec	:K@k
# # del	D;6o
# # do	_I9T
# # du	=88s
# # e	?I=i
# # ersetzt	H^@H
# # eur	4<g@
# # euro	a?BJ
# # f	@A=i
# # feb	,KFn
# # final	FAaI
# # grazie	1Ja]
# # h	CJGb
# # instalment	@MMb
# # is	XC8Z
# # jan	6LMk
# # june	;JAg
# # kr	0INq
# # kwh	DIHc
# # la	;B]Y
# # le	dKU;
# # mandate	lI?5
# # march	fE@=
# # may	?NJc
# # nd	aJJB
# # niet	XDa8
# # no	Na:E
# # non	bF<U
# # not	7GRX
# # op	aHBA
# # openstaand	3aY=
# # or	@J@i
# # pagare	=G]L
# # par	K?;[
# # patient	aI[?
# # pay	?K[P
# # payable	EOEa
# # per	DHAc
# # periodo	=LJe
# # por	^MX3
# # prima	=B]T
# # prime	B:f?
# # prélèvement	TH5Q
# # quote	KMa@
# # r	BKLb
# # rent	CNLa
# # saldo	^<>J
# # se	aB8U
# # service	aFGB
# # t	<HEh
# # te	WL?R
# # this	JcA=
# # ticket	@L[P
# # tot	EJJa
# # uhr	9FGh
# # und	@MIb
# # uur	R7@Y
# # van	GCDa
# # via	aG>E
# # vom	DB2j
# # was	HLaB
# # will	>KIb
# # with	7LVY
# # wordt	^E<F
# # y	U@BU
# # your	FKGa
# # zero	3F?q
# # ¤	n<-@
# # º	Z?@J
# # à	_CQ@
# # è	Ea]2
# %	=M]L
# % #	BJEf
# % :	<@Bi
# % a	A?WV
# % de	;@ZP
# % del	<Jn2
# % der	MEf;
# % des	DCj4
# % is	HGCa
# % mwst	CGEc
# % of	E?l6
# % on	7FaQ
# % p	KMBa
# % par	_G3V
# % penalty	@HCf
# % per	>>UU
# % por	^>[/
# % receiv	:NJf
# % resto	>>l2
# % skonto	:BSW
# % sur	@GN[
# % totale	EVR:
# % ust	FHCa
# % van	FCg8
# % zu	GFn3
# % à	ELBb
# :	S7>d
# : #	g:7L
# : :	FNEb
# : addebito	cN@@
# : declin	DL>a
# : n	BMNa
# : paid	8M_J
# : payment	FOaC
# : resta	XIV/
# ;	<HMe
# ; the	DKaB
# ?	DIAe
# _ !	LC5e
# _ #	_B7e
# _ %	?GFc
# _ :	==Ll
# _ ?	XG>Q
# _ a	U0[H
# _ ab	DE:d
# _ abbuchung	GG@^
# _ abgebucht	]DX9
# _ abona	hJ:=
# _ abril	W7KQ
# _ abzug	AFAd
# _ acconto	A?_J
# _ account	Da6O
# _ acompte	8C_J
# _ addebitato	EGaC
# _ addebito	eD2B
# _ af	gGE<
# _ after	5HSa
# _ agosto	Y:RE
# _ al	9>[X
# _ alle	CGEb
# _ alleen	CKa@
# _ als	EVb<
# _ am	I2Ah
# _ amount	4PaN
# _ annulé	L=[T
# _ ante	F=aO
# _ anual	GL?c
# _ appli	=CeO
# _ apr	:ICf
# _ april	ZC:K
# _ aprè	_?1a
# _ are	TAaA
# _ as	Vc;;
# _ at	<I7t
# _ au	B9Q^
# _ aucun	IaE>
# _ auf	A>Ie
# _ aufgehoben	EeH6
# _ august	CNLa
# _ auto	BKCa
# _ automatico	aLE@
# _ autorizzata	a:I;
# _ avant	C;ZS
# _ avril	dHAB
# _ b	;?Bp
# _ balance	"ji-
# _ bankgebühr	JIa?
# _ be	aJ@K
# _ begleichen	EGg6
# _ bei	2=eE
# _ beitrag	<G?f
# _ belast	bM>H
# _ belastet	g><=
# _ belastung	XIX?
# _ bereit	=?Ja
# _ betaald	;GDg
# _ betaalwijze	fKJ:
# _ bij	;ASX
# _ bill	W>QH
# _ bin	>JLd
# _ bis	a8OB
# _ brutto	AHc?
# _ buchen	rB6.
# _ but	@LaI
# _ c	AB=h
# _ cada	aLCC
# _ cancelar	IHe<
# _ cargo	TH/[
# _ carta	aL>D
# _ cash	EM>b
# _ ce	NKa<
# _ cet	G4fA
# _ cfa	EIDa
# _ chaque	ML[=
# _ charg	Z@OF
# _ charge	VW=L
# _ che	<aEG
# _ chf	UD?Z
# _ chèque	RI5c
# _ claim	d?:>
# _ close	BHKd
# _ come	eEQ<
# _ compresa	6GIm
# _ consommation	CH?f
# _ conto	dG@@
# _ cool	G[R>
# _ cost	AKGb
# _ cotisation	=?WT
# _ courant	BMIb
# _ court	BKBd
# _ couvert	a>6M
# _ ct	DHIa
# _ cuota	-^GU
# _ d	^I;P
# _ da	@O_F
# _ damit	h=8>
# _ das	HH>c
# _ day	DIEa
# _ days	3>@q
# _ dd	SJa6
# _ debe	HEe9
# _ debit	Sa:M
# _ dec	KE;b
# _ december	<HEb
# _ declin	'?oB
# _ del	90Ud
# _ della	=IVS
# _ den	6K:k
# _ deposit	DICa
# _ der	>0Q_
# _ dernier	ELDa
# _ dernière	>DcH
# _ des	5<Yb
# _ desde	[F^>
# _ deze	CPa8
# _ di	UT>T
# _ diciembre	3@Jd
# _ die	:JSZ
# _ diferencia	8IaQ
# _ differenza	6Kj9
# _ direct	lL:8
# _ discount	2o/5
# _ do	aH8Z
# _ dovuto	a_>8
# _ du	?0Pc
# _ due	<9fJ
# _ dès	>HVT
# _ débit	d>O<
# _ débité	iH=;
# _ déduit	AGi<
# _ e	QW'c
# _ ein	b?;L
# _ ella's	WLZ>
# _ en	H<Ka
# _ ending	yI2*
# _ enero	YG3X
# _ enfant	:dF>
# _ enthalten	;<4n
# _ entro	<EN[
# _ ersetzt	:U:^
# _ es	^@U@
# _ est	1>^U
# _ esta	5gN3
# _ estg	IJ<c
# _ et	][5L
# _ eur	**cK
# _ euro	a=?H
# _ every	=Ii=
# _ exigible	CG<f
# _ extra	IJ>c
# _ f	C<Mc
# _ faccia	iG8G
# _ factura	a_8@
# _ facture	6HW]
# _ factuur	i3V8
# _ falta	4DgN
# _ febrero	[C6T
# _ february	a?BG
# _ fee	NB9]
# _ final	FAaI
# _ fine	?HBf
# _ for	N9XW
# _ forfait	=JCf
# _ frai	@A<g
# _ from	XD<Q
# _ full	:WZ>
# _ fund	DHIc
# _ further	mC98
# _ fällig	R6NV
# _ février	JJBc
# _ für	;L9j
# _ gas	@EDc
# _ gasto	29XT
# _ gelöscht	LaF:
# _ gesamt	CHEb
# _ geïncasseerd	eK<C
# _ già	/f1[
# _ grazie	:GgD
# _ h	AF@l
# _ ha	8@U[
# _ haben	7V]F
# _ haga	aHE?
# _ has	;^IM
# _ hasta	ELGb
# _ have	7FWi
# _ heathrow	?JFa
# _ het	MB3g
# _ hiermit	IHb6
# _ hold	HNHa
# _ holen	aLD@
# _ hour	XE@P
# _ house	D@>f
# _ hábil	BJ:d
# _ i	;D8p
# _ iban	>MDb
# _ ich	U@;^
# _ ihnen	eC=A
# _ ihre	EKBb
# _ ihrem	VH5U
# _ il	H/QY
# _ ils	DBi7
# _ im	V>WE
# _ immer	DIBa
# _ importo	=7Ya
# _ in	Z<;_
# _ incasso	UA6a
# _ ingetrokken	4]c2
# _ insoluto	5EEi
# _ installment	BMKa
# _ instalment	2a7T
# _ invoice	^QT<
# _ is	3TaI
# _ isapre	bJ9N
# _ issu	?SKV
# _ ist	6SFa
# _ iva	c>5H
# _ j	AIMa
# _ jan	8JHm
# _ january	PB<Y
# _ janvier	CHCa
# _ je	=?La
# _ juillet	FKBa
# _ july	;K@i
# _ june	TI<Z
# _ juni	@M_O
# _ karte	_<T2
# _ keine	JfD<
# _ komt	IYN=
# _ kosten	1Q[N
# _ kr	0INq
# _ ksh	AKKa
# _ kwh	>C>i
# _ l	C@Dg
# _ l'importo	U@[?
# _ la	2OOd
# _ lane	?GKe
# _ las	aK?H
# _ lastschrift	WF@N
# _ le	Z(NQ
# _ leave	hGA?
# _ left	:CbN
# _ les	;ETZ
# _ less	KNDa
# _ los	7CeR
# _ m	5C]S
# _ mahnkosten	?H9j
# _ mai	CK;f
# _ mandate	oAN-
# _ march	qA;4
# _ mastercard	aMBB
# _ may	UJ@T
# _ mayo	Za=C
# _ mehr	;D_U
# _ mese	_IU:
# _ met	@JXP
# _ mislukt	>HAb
# _ mit	aH7U
# _ mode	nCC3
# _ moet	LNi7
# _ mois	aHM9
# _ monat	aMP@
# _ monatlich	8HcB
# _ montant	SB6Y
# _ mwst	BGAf
# _ n	L<Ac
# _ n'a	:I_S
# _ na	AI1r
# _ nach	aH:L
# _ nachzahlung	:GDg
# _ natural	?BPU
# _ nd	aJJB
# _ ne	AMd4
# _ neuer	QA_@
# _ new	:@dG
# _ next	aCDE
# _ nicht	_9OK
# _ no	Lg5D
# _ noch	P7UP
# _ nog	G@Ja
# _ non	TU:W
# _ noth	?c<I
# _ notice	KBbE
# _ nous	6^X>
# _ nov	>EEe
# _ november	DLGb
# _ noviembre	S?IV
# _ now	@=WW
# _ o	DH8j
# _ octubre	cIH;
# _ oder	5FAn
# _ off	aD:L
# _ offen	2>dK
# _ office	BG<h
# _ ohne	LE:i
# _ om	AG@g
# _ on	b<DK
# _ one	Hb?F
# _ online	@Mj8
# _ ons	EN@b
# _ ontvangen	/J]a
# _ op	Z/%^
# _ openstaand	-c^5
# _ opnieuw	_H?K
# _ ordinaria	ELIa
# _ ou	]N;P
# _ our	<HXa
# _ out	MS9W
# _ outstand	E@d>
# _ over	3FSa
# _ overmaken	>HaL
# _ p	EHBc
# _ pagamento	kGN2
# _ pagar	8IWa
# _ pagare	/>iK
# _ pago	Q@;U
# _ pague	IGa7
# _ paid	/KRc
# _ paiement	DL@a
# _ par	^8-[
# _ para	/4Lg
# _ part	_?7V
# _ pas	RB[:
# _ past	FI=e
# _ pay	68dS
# _ payable	2DDm
# _ penalty	>HCh
# _ pendiente	DC8g
# _ per	@;Me
# _ plazo	GMEa
# _ plus	NI>_
# _ por	U<a;
# _ pour	.N/t
# _ premium	=AaF
# _ prima	9<Ma
# _ prime	B:f@
# _ pro	?a<Q
# _ property	BIKb
# _ provision	;C>l
# _ prélevé	gKB6
# _ prélèvement	AB.d
# _ prévu	TC;R
# _ purchas	NNb>
# _ quarter	AM:j
# _ que	3^<c
# _ queda	L8bI
# _ quedan	@M]K
# _ questa	=[U@
# _ qui	OL[@
# _ quota	5]VB
# _ quote	KLaA
# _ r	9FFk
# _ rate	<IDj
# _ read	7HMk
# _ rebate	FJCb
# _ receiv	4LGl
# _ rechnung	>=ZW
# _ recibo	YGe7
# _ ref	aLDC
# _ rejeté	7EHe
# _ reken	8IgL
# _ remain	Dg7<
# _ rent	9MFi
# _ rental	CKDc
# _ residuo	P<TL
# _ rest	+AeJ
# _ resta	SD]-
# _ resto	;>q6
# _ reçu	a=DA
# _ risulta	DL>b
# _ row	>CJh
# _ règlement	eK>@
# _ s	GB4h
# _ saldo	_7<P
# _ sans	<@T[
# _ sarà	aG>O
# _ scadenza	<HU]
# _ schadevergoed	C56k
# _ schriftelijk	LH>a
# _ sdd	?L^W
# _ se	T:8a
# _ second	DLHa
# _ segunda	ECCa
# _ segundo	@HEa
# _ semestre	;H>j
# _ septiembre	aL>J
# _ sera	qI79
# _ seront	kL8A
# _ share	FJHa
# _ si	VI._
# _ sich	Pb6H
# _ skonto	:BSW
# _ solde	I;aP
# _ solo	?LV^
# _ spätesten	BLCa
# _ st	BJJa
# _ staan	JBb?
# _ staat	IHAa
# _ stato	aCR;
# _ still	AL<i
# _ street	?EFf
# _ student	(HqD
# _ su	O;/g
# _ sulla	cLA=
# _ suma	9IaK
# _ summe	FEIa
# _ suo	TJr1
# _ sur	a@FF
# _ t	0EAn
# _ taxe	^B?I
# _ te	:OaG
# _ ten	6GAm
# _ termijn	YI@J
# _ teruggeleverd	EIc?
# _ thank	2GaO
# _ that	JLFa
# _ then	ND=Z
# _ this	Qa;R
# _ through	TN=X
# _ ticket	:ALc
# _ today	HFbB
# _ top	kH94
# _ tornato	8Jg?
# _ tot	M=PU
# _ total	2P>n
# _ totale	?AbM
# _ toujour	MHa@
# _ tps	AGCd
# _ tramite	_KF@
# _ trimestre	GGCc
# _ ttc	WD?Z
# _ tva	AICc
# _ tvq	BGEb
# _ u	5<hO
# _ uhr	3DGn
# _ uitgevoerd	9=bJ
# _ un	JK8i
# _ und	ED;h
# _ unpaid	1?dE
# _ ust	CFAc
# _ uur	R7@Y
# _ uw	L9QT
# _ v	5YNM
# _ van	g8KE
# _ vence	?GbC
# _ vencimiento	%FHp
# _ verbleibende	@Cm2
# _ verrechnet	L@d9
# _ verrekend	BCe<
# _ versamento	=bAD
# _ versare	7/cO
# _ versement	6C?q
# _ via	bE9J
# _ vidange	<JEa
# _ vielen	3HaK
# _ visit	>HKe
# _ visita	@IGf
# _ voldoen	8HaV
# _ vom	?>h;
# _ von	DEi4
# _ voor	Q=a@
# _ vorher	GEc<
# _ votre	a@NE
# _ vóór	IJ>c
# _ waarvoor	BIcA
# _ water	?LJd
# _ we	K_7L
# _ we'll	FICd
# _ week	aGV;
# _ weer	YE?U
# _ were	BKIc
# _ which	4:eO
# _ wieder	K@[T
# _ wij	Zc;=
# _ will	<CQ^
# _ wir	dg19
# _ wird	W[-L
# _ wordt	W>]B
# _ x	HG:e
# _ xx	:FHi
# _ y	S;EW
# _ year	?JWU
# _ zahlbar	@ILY
# _ zahlen	9FPX
# _ zero	S7*p
# _ ziehen	aUA9
# _ zijn	:>[Q
# _ zu	22YZ
# _ zum	oC55
# _ ¤	c;1Y
# _ º	Z;>K
# _ à	O<MY
# _ è	4XWQ
# _ échéance	R7YO
# _ último	?JJa
# _ über	?LCa
# a #	<>^J
# a estg	IJ<c
# a m	AKCe
# a month	^KZ:
# a suo	TJr1
# a week	aHW;
# aan	IM?b
# ab	H@G[
# abgebucht	eJ;@
# abgelaufen	;Dg:
# abgelehnt	0Ck<
# abgelesen	CDHb
# abr	BE>f
# acconto	CK=c
# account	<b8O
# account #	CDEj
# acompte	:DbK
# addebito	XH<L
# admin	ALGd
# administratiekosten	>F^I
# af	nB85
# afschrijv	oH?3
# after	7HaF
# afvalstoffenheff	DJFc
# against	FX>V
# al	:DBs
# al #	9EDr
# alle	BIFd
# alle #	CIGc
# am	MF@a
# am #	fE<B
# amount	TE6^
# amount due	XJ<a
# amount payable	>MHd
# an	J<3g
# and	NP;[
# and #	;GHk
# and is	EJAg
# and we'll	@KJb
# and you	E^>M
# annual	EMJa
# annulé	MPW>
# ans	:B7m
# ante	DHBc
# ante del	HKBa
# août	I<aH
# aplicada	@6j;
# appli	54ZY
# apr	VS@I
# apr #	XT@G
# april #	X?@Q
# aprile	aMR>
# aprile #	GE:e
# are	=DNc
# assessment	CKCd
# at	=LDf
# au	?<aR
# au #	F:XS
# auf	UX:Q
# auf das	KIAa
# aufgehoben	Fb=?
# aug	aH?C
# aug #	aH?C
# august #	NE2a
# augustu	L:ST
# automatische	RH?V
# autr client	HMa>
# avril	O:>X
# avril #	M@:X
# b	C]6S
# b #	>GMf
# bags	;EAh
# balance	P8XJ
# balance due	=I7m
# balance ¤	kLN,
# bank	=JFc
# base	@INc
# before	FNGb
# beglichen	[B[9
# bei	:?0p
# beitrag	<<Dh
# belast	kA,;
# belastet	aC>C
# belastet am	^F@D
# betaalwijze	lJI4
# betalen	=DQV
# betrag	@DYU
# bij	/@WX
# bill	W?BN
# bis	3TFZ
# bis #	3UGW
# bitte	a<C[
# bitte nicht	c<JB
# blijft	F7e@
# blijft staan	JBb?
# bonifico	5FMb
# bridge	>JIe
# bus	AGMb
# bus #	AGMb
# by #	9IUa
# by card	GOg;
# by direct	dME<
# by january	INDa
# c	9<:s
# c #	GGJc
# c c	LJ@a
# call	;UCa
# card	fJD<
# cargo	UE?S
# carta	dD><
# cash	bGU7
# charg	aI8H
# charge	7_QO
# charge is	Bc@B
# che	>LYP
# check	gI3B
# chf	X>9T
# chf #	X?9Q
# collection	cK<?
# come	pE?2
# comme	bG>C
# como	VF?V
# con	R@HU
# con addebito	dLDA
# consumo	9KMj
# cost	AMKb
# could	=IbC
# could not	=IcA
# cover	hA6E
# cover this	aDFA
# cr	:BVU
# cuota	9>=l
# cuota #	>DHd
# d	FBKa
# da	*&pI
# da pagare	9BeE
# da versare	7/cO
# dagen	8AGe
# dagen :	INAa
# dagen na	EI7j
# danach	HLCa
# dat	=L^R
# dated	Bh9<
# dated #	Bh9<
# day	@XFU
# day cool	G[R>
# days	5SRV
# days #	EJEd
# days after	MK8g
# days and	Ea[7
# days at	LKCa
# days for	IJ=d
# days i	LMBa
# days in	KE7i
# days net	CM;f
# days of	JFCc
# days to	NN@^
# de	^H<T
# de #	.5Ns
# de abril	W7KQ
# de agosto	Y:RE
# de cada	aMDC
# de chaque	ML[=
# de diciembre	3@Jd
# de enero	YG3X
# de febrero	aC6S
# de mayo	Za=C
# de noviembre	U?JT
# de octubre	cIH;
# de rest	>J_E
# de septiembre	aL>J
# debe	EDaF
# debit	oC>2
# debit #	gD>:
# dec #	XC?P
# dec thank	GLf:
# december	JI1g
# december #	KB:b
# december and	?EFi
# december en	GNAa
# declin	2>q3
# del	>Y;[
# del #	/[=X
# del mese	]IV<
# delen	?DaI
# den	;FDe
# denegada	;Aj1
# deposit	=HBk
# des	iBB=
# des monat	aMP@
# dgn	aJI;
# dh	<B>h
# di	Y89^
# di #	XA;S
# dic	2B:t
# dic #	5H@o
# dicembre	?M<e
# dicembre quota	HaR6
# die	V2SS
# disdetta	;=<f
# dm	?Vc9
# do	QV5a
# do not	ca7=
# door	>BPY
# du	MP;_
# du #	3G8m
# du mois	_IO7
# due #	IJ?j
# due by	NN8i
# débitée	q;,7
# débitée de	fG9=
# déc	3GMo
# décembre	:BCl
# décembre #	:F<l
# décembre nous	Gd8@
# días	6:Nc
# días a	HM=b
# días de	IM<e
# días desde	LMb?
# días hábil	BJ:d
# días natural	?BPU
# días y	KJa@
# e #	AEIg
# e geïncasseerd	fM=C
# e provision	GLGa
# e semestre	AJAd
# e termijn	=J@i
# e versement	BEAg
# each	BCHb
# each and	>JaE
# ein	XC;W
# eingezogen	hGB:
# einzug	r@=+
# einzug am	aHH=
# el	AeEG
# el #	=hK7
# en	?>=m
# en ¤	@NbB
# ene	I@8_
# entro	BI:i
# entro il	JJAb
# er	J;M]
# er avril	dHAB
# er février	JJBc
# er janvier	CHCa
# er juillet	FKBa
# er karte	_<T2
# er mai	CK;f
# er versement	:LKg
# erlassen	Cb?=
# ersetzt	De:E
# es	:MCe
# eseguito	hE0O
# estimat	<FCk
# et	N>RS
# eur #	a5&H
# eur au	HKf;
# eur fällig	BI@b
# eur le	aJ@D
# eur seront	bM>J
# eur tag	XIP>
# eur zahlbar	FO7j
# eur zu	BL?f
# eur zum	kF46
# euro	IU>[
# euro bitte	CMeA
# euro che	LcF8
# euro in	FKaB
# euro non	?_=K
# euro voor	ZK_:
# exces	:ITV
# expirée	7?l4
# f	;^KM
# f #	Hd;=
# f cfa	EIDa
# factura	Y?9c
# facture	=JDc
# fattura	CZ8T
# favor	DCd@
# favor de	DCd@
# feb	PC6a
# feb #	NJ3X
# febbraio	aM)L
# febbraio #	W<4S
# febbraio e	KaE?
# februar	aU?G
# februar von	eJA=
# februari	_=3S
# februari #	O;6[
# februari en	<LAd
# february	ZK9T
# february #	[H:P
# february and	4a?I
# fecha	aJDC
# fecha de	aJDA
# fee	ICeB
# final	<@]a
# first	OG@[
# fois	bDAQ
# fondo	GLEa
# for ella's	WLZ>
# for you	;I]Q
# for your	@Y@Z
# forma	pD@0
# forma de	pD@0
# frai	BA>d
# full	BV?a
# fällig	YC8T
# fälligkeit	aL=M
# février	VK3[
# février #	@D4p
# février et	a_<9
# für	dEBD
# gaat	cKB@
# gal	8FJi
# gasto	@BI^
# gb	>C@i
# gebühr	=Ae>
# gennaio	^;5S
# gennaio #	QD.[
# geweigerd	-Bj=
# gewähren	NN>b
# gewähren wir	NN>b
# geïncasseerd	eLK;
# gg	8DFe
# giorni	>>P]
# giorni :	DOAe
# giorni al	HFd<
# giorni di	YJ9a
# giorni prima	KK@a
# giugno	bb=5
# giugno #	^7<I
# già	c=H?
# goes	jH<;
# gracia	aBL=
# gracia !	]G<J
# grazie	1Ja]
# grazie !	=MKd
# gst	FIHa
# h	:=[[
# h #	7GQb
# h avant	K>i9
# ha	<B=l
# haben	:=P]
# haben wir	;?SY
# half	aKCF
# has	9MUV
# has been	;O_I
# has not	MK@a
# hasta	GLHa
# have	dG>@
# hebben	Cf9M
# heur	3aKH
# hoeft	EeB;
# hoeft niet	EeB;
# hoja	G>Fd
# honorair	?CEa
# hora	H?fB
# hour	;AgD
# hour :	OHbA
# hrs	J6]Q
# hrs ¤	CJEa
# hst	DGGa
# i	WA=a
# i v	BDEb
# if	DKFb
# ignore	?]IK
# ihre	BF;h
# il	RG:Z
# importe	@HDe
# importo	UZ<F
# in	QU4[
# in #	@KIc
# in full	Db;E
# incasseren	eC<@
# incasseren we	aFFA
# incasso	]B?I
# incassokosten	@H;i
# instalment	<LJh
# instalment #	BMNa
# insurance	CMGc
# int	CLMa
# int #	CLMa
# interest	AKEd
# invoice	HF@f
# is	G>Jd
# is due	:CZQ
# is for	I:i;
# is open	DKc>
# is still	IM>c
# ist	:PYM
# iva	dB5F
# iva #	>JJh
# jaar	<F<i
# jahre	F<9i
# jan	X>6U
# jan :	;@<i
# januar	GaX2
# januari	NF&h
# januari #	QA*a
# januari van	eLG;
# january #	SF?^
# január	FJIa
# január #	FJIa
# janvier	a=3S
# janvier #	KB5a
# janvier au	DLJa
# janvier et	iME8
# jour	3G5w
# jour :	ELdB
# jour aprè	DL8h
# juillet #	BLEa
# juin #	IE@a
# jul	9DZZ
# jul #	;GFf
# juli	C5ZO
# juli :	>H:f
# july	9BcN
# july #	/I?z
# jun	pA75
# june #	?P5n
# june and	QK[>
# juni	ZVZ0
# juni #	=BGi
# juni :	D-^I
# juni tot	EDb@
# k	7:?n
# kd	AEGe
# kept	aKC@
# kept back	aKC@
# kg	5>Ao
# kl	=FGg
# km	?D<o
# km h	HICc
# komt	GdD<
# konden	<JO[
# kort	5CmA
# kort per	BMaF
# kosten	?CDe
# kr	S=7Y
# kr #	bH8A
# kr by	?MOc
# ksh	>OOb
# ksh #	>OOb
# kva	E<Ce
# kw	@D?i
# kwh	8ALe
# kwh :	FICa
# kwh teruggeleverd	EIc?
# kwijt	Ag:9
# kč	8EKm
# l	/Z/l
# l #	9c1T
# la	N?JY
# labour	@FHd
# late	@GNY
# late fee	HJ?a
# late payment	INa@
# le	Wb=6
# le #	Fd89
# leav	cEX8
# left	a?LG
# left to	RBZ9
# less	AG@e
# lesson	8H?n
# lift	@FLc
# liter	?ACh
# litr	=DBj
# loopt	aNI@
# m	5>Ki
# m #	3JIq
# m :	9F^F
# m à	HEBa
# maart #	V?,a
# maart is	A7eA
# maggio	d_<8
# maggio #	Z7BJ
# maggio residuo	U?V=
# mahnspesen	CKCa
# mai #	G5:b
# mai :	F@[L
# mai solde	Z3YA
# mandate	lI?5
# mar	U:PN
# mar #	U<TK
# march	Y?NM
# march #	aC7N
# march :	VM7Z
# mars #	N;:d
# marzo	d0E@
# marzo #	W@6O
# may	[aF;
# may #	S<(f
# may please	^MR8
# mc	:A?l
# mei	fS/B
# mei #	>:Ah
# mei is	?JcG
# mese	DB:e
# mesi	B?1m
# method	pJJ0
# mg	CEDd
# mg l	DGDb
# mile	h9:B
# mileage	AHIa
# min	:BEj
# minimum	BJCd
# mit	[J@P
# mm	BCFa
# mode	qCE/
# moet u	MMc?
# mois	1=Oe
# month	8CU_
# mq	CKIa
# mq #	CKIa
# mwst	EKMa
# mxn	jG6<
# más	WL?U
# märz	ABfF
# nacht	E<f<
# nd part	=NNe
# net	@LIc
# netto	9IZS
# new	5?Sa
# next	h@@<
# next charge	aMFB
# nicht	27_a
# nicht mehr	;EaS
# niet	PWZ:
# niet van	>HcA
# night	[6SH
# no	ab&A
# no balance	Bf@9
# no haga	aHE?
# noch	T@@a
# nog	8;Hd
# nog te	9FiB
# non	K6XU
# non faccia	iG8G
# not	7EYP
# not cover	7Kl8
# noth	ec:2
# noth further	aFAC
# nov	1S6i
# nov #	-V<a
# november	A@2u
# november #	<G@o
# novembre	6X>^
# novembre #	>93r
# nr	?>Ce
# nr #	?>Ce
# nächte	HEEa
# occupanti	DIJa
# october #	9HDo
# octobre	VC?a
# octobre #	8F:m
# octobre :	bG<C
# of	A?Kf
# of #	EA<f
# of the	>KYO
# of this	KNf:
# of which	DO>c
# of your	N@MW
# of ¤	ALHb
# off	LJb=
# offen	9;eC
# ohne	FEDa
# oktober	F?Ia
# oktober #	DFEa
# om	@IBc
# omstreek	fFJ:
# on	hUA8
# on the	VB4a
# op	U2RN
# op #	Z9TG
# open	KGAa
# openstaand	3aY=
# openstaand ¤	3aY=
# operación	]>L3
# oppure	ILDa
# or	GJ7k
# ore	;6Pb
# ore #	HHAa
# otherwise	ANGb
# ottobre	;@_L
# outstand	B@US
# over	]:U@
# owner	WLT?
# owner to	XMT>
# p	@EL_
# paga	fG^2
# pagamento	eAa1
# pagamento a	5DeC
# pagare	=G]L
# pagare con	@Ih8
# pago	EKDa
# pague	:>k6
# pague ante	J?d:
# paid	<LEc
# par	Q=6[
# pari	DHEb
# past	CFaA
# past due	CFaA
# patient	V:XG
# patient balance	:A[Q
# pay	<JRa
# payable by	[I]<
# payment	WE5U
# payment due	<G=j
# payment of	;OHg
# payment plan	CMFa
# penalty	DG>f
# per	9;M_
# per il	1=k7
# periodo	5I>o
# personen	FDEb
# personn	BFEc
# please	A=Xa
# please pay	D=bL
# plus	IE=b
# pm	<HHm
# pm on	ANNa
# point	?JDd
# por	ITj-
# prima	9B]W
# prime	A:fA
# property	DKJa
# prélèvement	ZG4L
# prélèvement le	jKD4
# punto	bBBB
# qm	<<Dh
# quota	7CLk
# r	9GJh
# r #	;KNd
# rang	BGEc
# rata	1LHp
# rate	GJ?a
# rd part	9MNi
# re	ABId
# real	HEBc
# receiv	:MGi
# rechazada	4Fn9
# rechnungsbetrag	3GFg
# recibo	>@TU
# ref	>JNd
# refund	[KQ:
# refusée	<<l7
# rejeté	AJ9g
# remain	aZ?C
# reminder	BMFb
# remit	HHd<
# rent	@MGg
# repa	CEAc
# residuo ¤	^HN:
# restano	R>RS
# restano ¤	XAW@
# restant	_>L>
# restant ¤	_>L>
# restbetrag	Q6[G
# restbetrag #	.;pB
# restbetrag zero	pC18
# reste	ZF=J
# resto	6KgF
# return	.B_L
# rue	DIBd
# s	;EAk
# saldo	U6-f
# scadenza	]@LK
# scaduta	5>eE
# scaduta il	?IRZ
# schrijven	fM=F
# schrijven wij	fM=F
# se	S<QR
# second	BLHc
# seconda	BOLa
# seconda rata	BOLa
# send	aKBA
# sepa	ZG6V
# sepa direct	cM<C
# sept	Uf96
# september	=WZH
# september #	/?<|
# septembre	5SMZ
# session	@GAd
# settembre	dB7F
# sgb	<]UA
# sgb v	<]UA
# sig	FCBc
# sind	ID6i
# smc	BFHc
# so	9a;^
# so your	J]N=
# solde	:]KQ
# spese	&/dG
# spese di	@E@e
# st #	>Oe>
# st half	:KLg
# st payment	@MIa
# staat	@GL[
# stand	8.a_
# start	?LYR
# std	<R<a
# std à	BV>V
# still	:=aM
# still to	:LhA
# still unpaid	NBaB
# storneringskosten	C@]I
# storniert	G=T]
# stunden	0[a?
# stunden vorher	GEe8
# stück	HAHa
# subscription	1ECp
# sul	TG=Z
# summe	>f9?
# summe #	Cj;8
# t	26^S
# t m	(AcF
# tage	V>5b
# tage netto	1IWS
# tage x	FMBb
# tage à	FIBa
# tagen	?CK^
# tagen mit	MO@_
# tagen ohne	MK;e
# te	M?I]
# te voldoen	8HaV
# ten	:JJh
# ter	6g;;
# termijnen	YM?W
# th #	>Oe>
# th and	KOa>
# th as	cMK;
# th instalment	DLKa
# th january	<GEh
# th march	?KHa
# th of	aHIA
# th or	>Oe>
# thank	DNFa
# the	DI@b
# this	<a;R
# through	ZK]>
# thru	?DHa
# ticket	>IUW
# tl	@ILd
# to #	6KIu
# to be	VM@Q
# to hold	HNHa
# to pay	?9^N
# to your	aOEC
# tot	ADAg
# tot #	GFDa
# totaal	@FFd
# total	G:Gk
# total ¤	aHHD
# totale	,'L{
# totale da	>HZU
# transazione	^>M=
# täglich	JBIa
# täglich #	JBIa
# u	>C=h
# uhr	KC?_
# uiterlijk	1LCp
# uiterlijk #	FMDa
# und	M=C^
# und #	T>5a
# under	U>SN
# unles	:LEi
# unpaid	W^C?
# unpaid debit	@_AP
# ustg	?9=g
# uur	4WQP
# uur van	GDb?
# uur à	GD9g
# v	@>Dh
# va	IL@a
# van	Z62^
# van #	V9?W
# van uw	_B7K
# vat	FHEf
# verbrauch	BIHc
# verlopen	;De=
# verrechnet	cF=E
# verschuldigd	G>[N
# vervallen	50jG
# vervuilingseenheden	FDHa
# verzichten	B_<J
# verzichten wir	B_<J
# via	dF<B
# visa	OGa=
# visit	?JGd
# vom	BM4f
# vom #	8N4g
# von	Y?-X
# von #	R=HW
# von ihrem	QH5Y
# voor	WD?S
# votre	GH;e
# vous	FJDa
# vvg	BHAd
# was	6ClA
# was declin	6Do5
# water	DKJa
# we	BEDg
# we will	SM<Z
# we'll collect	bMI<
# week	<IBi
# week ¤	@MKa
# weken	LK;d
# went	aG?D
# werkdagen	CE=e
# when	aG>I
# when you	aJDB
# which	X<YE
# wieder	=BaO
# wien	:ELi
# will	bF7L
# will be	eI<D
# will leave	kIB8
# wir	>HGe
# wird	gQI:
# wird am	bMDI
# wird aufgehoben	EeH6
# wirksam	?^[3
# without	eJD=
# without further	gKF:
# wordt	aD2J
# wurde	V:WB
# wurde von	9JeF
# x	B@Fh
# x ¤	9E8n
# xxx	=BGj
# y	_=8T
# y el	AIEc
# year	^D8M
# your	?CMa
# your new	?Jf<
# zahlbar	ZK1U
# zahlbar bis	]M=F
# zelf	;GcF
# zelf overmaken	>GbA
# zero	+A;y
# zero #	4JOm
# ziehen	fB?9
# ziehen wir	fB?9
# zu	39Ra
# zu #	?@Ki
# zu zahlen	=H_K
# zzz	R<c3
# zzz #	R<c3
# zł	6EKj
# ¤ #	eD;F
# ¤ :	4^2^
# ¤ a	Y>ML
# ¤ al	BGk3
# ¤ am	,BSa
# ¤ an	HMf7
# ¤ aucun	IaE>
# ¤ bankgebühr	JIa?
# ¤ bei	7BbC
# ¤ bis	KL=c
# ¤ brutto	CId<
# ¤ buchen	iK@5
# ¤ cotisation	=BfA
# ¤ da	XL@Y
# ¤ die	DGdA
# ¤ débité	dL=?
# ¤ el	FMd:
# ¤ en	R<a?
# ¤ est	AJ9g
# ¤ frai	AA=f
# ¤ fällig	<F;i
# ¤ ils	DBi7
# ¤ im	MGb;
# ¤ in	Z6LM
# ¤ ist	9>Ja
# ¤ iva	ZB<S
# ¤ la	NKh9
# ¤ mahnkosten	EJ<f
# ¤ nachzahlung	:GDg
# ¤ ne	@R_7
# ¤ nicht	>EaB
# ¤ no	C]P@
# ¤ non	>OfA
# ¤ nous	@HYT
# ¤ offen	4BaU
# ¤ part	?JZO
# ¤ per	aH>R
# ¤ por	U<XG
# ¤ pour	;E@h
# ¤ provision	BKDb
# ¤ prélevé	gKB6
# ¤ que	6_BY
# ¤ qui	OLa?
# ¤ rest	?CQW
# ¤ restano	DLe<
# ¤ reste	*FS^
# ¤ sarà	aMFC
# ¤ se	[H7U
# ¤ sera	qL?1
# ¤ seront	cNAC
# ¤ si	ZL9Q
# ¤ sin	;X_4
# ¤ solde	8ESa
# ¤ sulla	aLA@
# ¤ sur	bICA
# ¤ total	C?Ka
# ¤ totale	GBIe
# ¤ tps	AGCd
# ¤ ttc	YE?Y
# ¤ tva	BICc
# ¤ tvq	BGEb
# ¤ wird	]a<>
# ¤ ya	[DN?
# ¤ zu	=CSY
# ¤ à	;>hJ
# ¤ échéance	3KIm
# ª	7DEm
# ª rata	@LGg
# º	Q89Z
# º b	DGKb
# à #	>G?n
# à votre	^G]7
# è stato	aCR;
# échéance	TF9S
# échéance du	_H>D
# último	<JHh
# über	AIHa
%	<MaO
% #	BJEf
% :	<@Bi
% : #	KI9g
% : ¤	LL?c
% : à	CI;g
% _ #	190~
% _ a	=?_Q
% _ added	AJJe
% _ de	B?aL
% _ descuento	9IQW
% _ documento	EVR:
% _ l'assurance	hI:9
% _ la	_<[*
% _ month	@J;i
% _ su	UDV?
% _ to	G@_D
% _ with	:NJf
% _ your	=JbG
% _ zero	=e:C
% _ ¤	CG;j
% _ à	;:dI
% a	A?WV
% a month	CMCd
% de	;@ZP
% de descuento	9IQW
% de la	8Hm6
% del	<Jn2
% der	MEf;
% des	DCj4
% is	HGCa
% mwst	CGEc
% of	E?l6
% on	5E[]
% p	KMBa
% p a	KMBa
% par	_G3V
% par l'assurance	hI:9
% penalty	@HCf
% per	>>UU
% per month	GL?a
% por	^>[/
% por su	UDV?
% receiv	:NJf
% receiv with	:NJf
% resto	>>l2
% resto a	>>l2
% skonto	:BSW
% sur	@GN[
% totale	EVR:
% totale documento	EVR:
% ust	FHCa
% van	FCg8
% van de	FCg8
% zu	GFn3
% à	ELBb
: #	Q<^N
: # #	a?/U
: # %	U:IR
: # :	,K1~
: # a	3GZ[
: # am	=ONd
: # apr	AIHd
: # aug	cIA?
: # dagen	EL;_
: # days	8DRY
: # de	3?6y
: # dec	aJBC
: # december	@L:l
: # días	DM;j
: # ene	FMDa
: # eur	W,c9
: # euro	:F>i
: # f	HEBe
: # feb	?MGe
: # february	,IDy
: # février	^I=E
: # gennaio	9L>j
: # h	JK@b
: # jan	?MIe
: # januari	aI?I
: # január	FJIa
: # janvier	<LFg
: # jour	EJ5h
: # june	IMDa
: # kw	CIBc
: # m	;I0t
: # maart	eH:A
: # may	<EAk
: # mese	8HBj
: # on	=MFg
: # rang	FHEa
: # tage	/HTX
: # to	:LMh
: # x	GK7e
: :	/1jC
: : #	>@j6
: _ #	L>TW
: _ %	U:IR
: _ :	*8Sh
: _ a	Z4RL
: _ actual	JJ@^
: _ adherido	*DZZ
: _ al	Y?V:
: _ am	OZ9W
: _ amount	DeT6
: _ and	EIf>
: _ ans	FHEa
: _ ante	GHb@
: _ apr	AIHd
: _ at	X@UD
: _ attiva	1FQZ
: _ au	8JaT
: _ aug	cIA?
: _ automatico	aO@E
: _ automatique	fO7J
: _ avant	HEh;
: _ año	?JaH
: _ b	FEHa
: _ balance	IaAA
: _ bancaria	kM8?
: _ banco	O@WL
: _ bedrag	cM=L
: _ bereit	nM0E
: _ betaald	G8a6
: _ betaalt	[BY<
: _ bij	5Bk;
: _ bis	JKAb
: _ by	/Im=
: _ caisse	aJC<
: _ can	NOa?
: _ cancelada	DN0c
: _ card	8IK_
: _ charge	O9LX
: _ compte	<BdF
: _ con	9B?f
: _ county	aHC?
: _ cuota	ENb:
: _ da	?DaN
: _ dagen	EL;_
: _ dal	:a9S
: _ datum	GHj7
: _ days	8DRY
: _ debit	aJL6
: _ dec	aJBC
: _ december	@L:l
: _ del	^G7Z
: _ demande	HEc@
: _ der	7?bB
: _ des	>aC?
: _ deve	bA5X
: _ di	SE8b
: _ direct	lK66
: _ diretto	iM6H
: _ domiciliación	;Hj5
: _ domiciliado	hO9G
: _ du	]3c0
: _ démarche	UHT8
: _ días	DM;j
: _ e	IH?a
: _ el	9aWH
: _ ending	[I;O
: _ ene	FMDa
: _ engineer	gJ6;
: _ enroll	7CVO
: _ entro	JJ;f
: _ est	b?;D
: _ eur	W,c9
: _ euro	:F>i
: _ f	GBAf
: _ fattura	8Bh=
: _ feb	?MGe
: _ february	,IDy
: _ for	?@=i
: _ from	6GeH
: _ full	@GTY
: _ février	^I=E
: _ geen	CIaB
: _ geht	5I^U
: _ gennaio	5JIh
: _ h	JK@b
: _ het	FOg=
: _ huésp	Q@Z<
: _ i	MNc?
: _ im	aGK>
: _ incasso	ZDZ*
: _ interessi	EG=a
: _ jan	:J<k
: _ januari	aI?I
: _ január	FJIa
: _ janvier	<LFg
: _ jour	CH4i
: _ june	FLCa
: _ kein	>G{"
: _ kosten	JIa?
: _ krankenkasse	iN7B
: _ kw	CIBc
: _ la	Wb?:
: _ lastschrift	V?T?
: _ le	>:He
: _ left	;MIf
: _ lesen	Da@?
: _ life	>k<5
: _ m	aD+T
: _ maart	eH:A
: _ mastercard	FGi0
: _ may	;CL^
: _ mese	6DXW
: _ mit	Z@7a
: _ mokoena	EEDa
: _ n'avez	aDED
: _ naar	a@W2
: _ nicht	0FS[
: _ no	/AjH
: _ noch	ILAc
: _ non	6aZ-
: _ o	8L9i
: _ ons	ALa@
: _ ontoereikend	F<dB
: _ op	]D]=
: _ or	CJaA
: _ ou	.Gm@
: _ padre	QAY;
: _ paga	RJZ8
: _ pagar	hC:3
: _ par	Hb"i
: _ payment	6Gh?
: _ pays	iDU*
: _ penalty	G8cA
: _ postale	<Jf;
: _ preghiamo	JOcB
: _ prima	VMY@
: _ prélèvement	;Eg8
: _ póliza	fFA9
: _ questa	ANd7
: _ rang	FHEa
: _ recibo	2BfN
: _ reken	fC9@
: _ return	@HaQ
: _ risico	>DRT
: _ salda	=M]O
: _ sans	Ig<C
: _ santa	>KBb
: _ sepa	lL><
: _ sin	DfQ3
: _ somma	Y[A>
: _ sort	JNa@
: _ t	V>:R
: _ tage	/HTX
: _ the	BB3n
: _ titulaire	eI==
: _ to	cL:A
: _ totale	Ga?L
: _ und	ZE?P
: _ uw	6En3
: _ ventanilla	>KaJ
: _ votre	EKm0
: _ vous	0?W^
: _ wird	V=UK
: _ wordt	TLa=
: _ x	GK7e
: _ you	9fK:
: _ zero	uA(<
: _ ziekenfond	bL=E
: _ zu	@?8h
: _ ¤	LXX?
: _ à	T@PF
: _ è	eB<P
: a	aA3K
: abbuchung	dK@;
: acceptgiro	.<q3
: account	>WAY
: activo	kK4H
: addebito	rKA3
: addebito diretto	iM6H
: addebito in	jN;?
: adeudo	dM;F
: am	<IGg
: amex	[C^4
: annullata	Fi7G
: annulliert	Kf>J
: annulé	El6A
: annulée	Fc9J
: anulada	Gg9I
: au	EJBa
: aucune	UHT8
: aucune démarche	UHT8
: automatische	nN4E
: automatische incasso	nN4E
: bank	IMaB
: bankeinzug	zD"2
: betrag	<=@g
: biscuit	@BAd
: bitte	:8s6
: bollettino	7Hj8
: bollettino postale	<Jf;
: bonifico	'CaU
: bonifico bancario	1FRa
: by	>NaD
: c	B==d
: call	:NeK
: cancelado	=w,2
: cancell	IaJ:
: card	FFgE
: cargo	VHU;
: cash	9Lh:
: chf	D4p4
: chf #	<4q6
: chèque	*FkC
: chèque ou	5I^L
: chèque prélèvement	AMbA
: claim	_9Y2
: cobro	B.i=
: credit	Da@F
: current	GK=c
: d	BCFc
: da	8H^T
: dal	?E<i
: dd	t@@,
: dd #	gM9;
: dec	CJIc
: dec #	CJIc
: declin	DL>a
: declin jan	DL>a
: deduct	bG=B
: deduct at	bG=B
: del	>LCi
: del #	>LCi
: der	=[;[
: direct	_JM7
: direct debit	_JM7
: domiciliación	gM=@
: domiciliación bancaria	eN?B
: domiciliazione	cN>G
: domiciliazione bancaria	cN>G
: dr	@DCc
: du	_K.O
: du #	_K.O
: due	HHEa
: débit	OI@[
: débit le	8LT_
: eigen	<BWR
: eigen risico	>DRT
: el	M6i9
: el banco	O@WL
: el huésp	Q@Z<
: eliminata	:g5?
: elle	@Id@
: elle vous	@Id@
: en	=IYP
: en ventanilla	>KaJ
: enero	6B?h
: entro	ENBd
: es	W=b2
: este	=B_S
: este año	?KcB
: f	DFAd
: f #	DFAd
: facture	^R@7
: factuur	_:Q=
: factuur naar	a@W2
: feb	;JEf
: february	BOMa
: february #	BOMa
: fr	aF:B
: fr #	aF:B
: full	BdO8
: fällig	<G?g
: geannuleerd	=i5;
: geef	@Mc@
: giro	dN>=
: giulia	gJA9
: grazie	;Kf;
: het	aDFC
: het ziekenfond	bL=E
: iban	>Fr.
: iban :	>Fr.
: ihre	gM5N
: ihre krankenkasse	iN7B
: il	Wa+W
: importo	TX?S
: in	:BQe
: incasso	d:H"
: ingetrokken	H]9F
: ja	tA,6
: jan	<MJe
: jan #	<MJe
: l'addebito	aJ8X
: l'importo	kD3E
: l'importo è	fE:E
: l'urssaf	aKAG
: la	m9CD
: la caisse	aJC<
: la fattura	8Bh=
: la preghiamo	JOcB
: la somma	Y[A>
: lastschrift	mJ0B
: ls	j3T.
: m	g97=
: machtig	iJ9;
: march	?LIe
: march #	?LIe
: mastercard	MLc3
: merci	EIc?
: merci de	EIc?
: mme	=>?g
: monthly	_J>J
: monthly direct	fM?8
: mp	WLT=
: mp #	WLT=
: mr	@DEf
: mrs	CCDd
: ms	?FEc
: n	,?jM
: ne	EN?^
: nee	-Cu1
: nein	);u9
: net	ALHb
: net #	ALHb
: neu	6;o2
: next	aHG?
: nil	m588
: no	(OdQ
: no adherido	*DZZ
: non	)<^Z
: non attiva	1FQZ
: non deve	gA>?
: none	"9xA
: none #	HG9i
: not	/;Cf
: not enroll	6DRS
: nov	?Ie<
: nuria	BACc
: néant	oV--
: off	/Cp3
: offen	>=^Z
: office	IJ;e
: on	cC:H
: online	;Fl7
: overboek	CKaG
: overboek geen	EKaH
: overschrijv	,=VW
: paghi	IAd@
: paid	8M_J
: paid by	;McB
: paiement	?LIa
: pay	=K;e
: payment	5I@i
: payé	iLC5
: per	DPf4
: preventivo	I>?a
: provision	?Dj9
: prélèvement	lIC0
: prélèvement automatique	fO7J
: prélèvement sepa	uN,B
: quota	58aY
: r	K>B_
: r ¤	BHIa
: rechnung	I7PW
: recibo	fB*]
: recibo domiciliado	cO>I
: remplissez	MJd<
: remplissez le	MJd<
: resta	XIV/
: revers	:m18
: rid	p>(7
: rs	DKGa
: rs #	DKGa
: s	]4PE
: s #	a5V;
: s ¤	FKBb
: saldo	=8m6
: saldo ontoereikend	F<dB
: scan	JNb>
: sdd	lH1;
: sdd mandato	bL:H
: se	MXX7
: see	44Xd
: selbstzahler	.?s-
: sepa	jI5C
: sepa lastschrift	kL7F
: sie	BGGa
: sin	D8?e
: so	7[[E
: so lesen	Da@?
: storniert	Hf7B
: strictly	ADb@
: strictly #	ADb@
: su	a73Z
: sì	jK59
: t	X@CP
: taken	jH>6
: taken #	jH>6
: tarjeta	aN8U
: this	@Fe@
: ticket	E?e;
: transferencia	"?^Y
: transferencia domiciliación	;Hj5
: transferencia recibo	:Ko0
: transferencia sin	DJb=
: u	9BJ_
: un	>BL^
: una	ILaB
: uw	aJ>R
: ventanilla	?Id=
: versare	?Ai5
: via	DLBc
: virement	<Ih;
: visa #	aG*V
: visa ending	aMCE
: visa mastercard	FGi0
: void	<l27
: void #	=g<;
: voor	Z@Q8
: votre	GH;d
: votre compte	aO?K
: vous	]DQ?
: vous n'avez	aDED
: we	FCaH
: we'll	]Ja6
: wird	^C=N
: wohnfläche	?ABf
: yes	_G0a
: you	=GdA
: you can	NOa?
: your	a@2W
: zelf	@JG]
: zero	T^I,
: zero ¤	U_I%
: ¤	>EcK
: ¤ #	>EcK
: ¤ :	FL>e
: à	-AkB
: überweisung	/?aN
: überweisung kein	EJb<
;	I@aI
; _ account	]FP;
; _ are	^D]4
; _ balance	CNaB
; _ de	2Ho?
; _ debe	FMa?
; _ demá	7MhG
; _ else	AMf<
; _ have	NWY?
; _ is	ZV?L
; _ la	C8aS
; _ premium	O[?T
; _ reste	DMj7
; _ resto	DLbC
; _ se	?LbG
; _ zahlen	MFa?
; _ überweisen	KOe;
; a	bD9U
; bitte	FMaA
; copia	dF?@
; de	a_<:
; diese	WH?Z
; el	XE^0
; el resto	DLbC
; everyone	AMf<
; everyone else	AMf<
; het	;HaK
; if	XO_;
; il	YA[@
; in	W9FV
; la	A@VZ
; le reste	DMj7
; los	7MgK
; los demá	7MhG
; no	JZ@X
; noth	ZV?K
; noth is	ZV?K
; per	<IaH
; please	aUJ?
; the	LDi5
; the balance	CNaB
; u	9Tc.
; votre	eGD@
; you	?NaP
?	)6gd
? _ auf	I=YM
? _ dan	DLr*
? _ de	@IdB
? _ het	?Ip+
? _ hoeft	AHp2
? _ in	7Ii9
? _ is	FOaC
? _ la	@@v+
? _ sie	HJ@b
? bel	C@>f
? chieda	BKh9
? dan	=Ew,
? dan hoeft	BJdA
? dan is	FOaC
? dann	:Gw(
? regel	GKb<
? regel het	GKb<
? u	KLo1
? votre	8H]Q
? vraag	KKd;
? vul	AKg9
? you	KNd;
a #	9VUN
a # #	"?ac
a # :	ENFa
a # días	TG]<
a # euro	Kf8D
a :	?>:i
a _ #	K.U[
a _ :	-"oH
a _ ;	AJaC
a _ a	:?k6
a _ account	]?Z;
a _ al	Ej1H
a _ and	@<aL
a _ annulée	HbBB
a _ aplicado	;Mh;
a _ arriva	dG>=
a _ aseguradora	^AP5
a _ automático	YBT;
a _ avvenuto	3DkD
a _ banco	l?E-
a _ bill	?Va=
a _ by	aF4^
a _ c	GKKa
a _ card	FMAa
a _ cargo	.4T_
a _ carico	?9WQ
a _ charge	EJ=e
a _ check	GFaD
a _ clínica	fK8D
a _ compañía	AHh7
a _ con	@KfI
a _ cost	@Kb@
a _ così	Ub>6
a _ cubre	iH8@
a _ cuenta	cBBI
a _ da	[J?T
a _ data	SEa=
a _ date	DJm1
a _ days	HFHa
a _ de	c:@R
a _ debito	m498
a _ del	M=i7
a _ dell'assicurato	5CaN
a _ dell'assistito	GBe9
a _ dell'azienda	g?=:
a _ dell'ente	jC<2
a _ dell'inquilino	6Df<
a _ dell'ospite	4Bk8
a _ della	W<GP
a _ dello	VCX=
a _ di	H?XO
a _ débitée	cI?F
a _ días	TG]<
a _ e	:<bD
a _ el	a0QS
a _ en	3?aS
a _ entro	IK7g
a _ esta	Bg=4
a _ euro	Kf8D
a _ factura	D=[R
a _ fattura	Bb6a
a _ favor	L[Q:
a _ fin	EHd=
a _ for	D[X8
a _ form	EMaE
a _ gesture	BaP9
a _ giorno	HKf9
a _ il	E<N[
a _ in	?CGd
a _ invoice	9Gi"
a _ l'intero	=GWO
a _ la	Q6d<
a _ le	]EU<
a _ les	]HI@
a _ letter	INd:
a _ los	;_GE
a _ may	K?Ca
a _ medicare	YAN=
a _ mese	bJD>
a _ n	E?bC
a _ no	_2WB
a _ non	_L-_
a _ notice	HMCa
a _ o	FEk4
a _ of	5CaT
a _ on	=E]K
a _ one	Bd9J
a _ order	BHaB
a _ paga	CHb7
a _ poi	<KaO
a _ por	J<d9
a _ quedan	=CfA
a _ refusée	2DfO
a _ rejeté	@Hg=
a _ ricevuto	;?k9
a _ sa	@MYS
a _ seguro	;Fh:
a _ so	:IXY
a _ suspensión	KJa@
a _ tardar	UE8T
a _ tarjeta	lb'"
a _ terminación	E9a7
a _ to	=>3p
a _ totale	M_@L
a _ until	^N?N
a _ vencimiento	fFF3
a _ was	KFd<
a _ with	@GQX
a _ your	[GS4
a _ zero	u;7&
a _ ¤	F1[N
a _ à	aCB@
a balance	BFHa
a bien	m?4;
a bill	Fw<E
a bill :	CIf9
a bill medicare	YAN=
a bill your	UGX4
a c	O=:a
a card	>GNZ
a card for	NKa?
a cargo	b0KE
a cargo de	l:A:
a cargo del	?2[V
a carico	m*_"
a carico del	_9Z)
a carico dell'assicurato	6EZO
a carico dell'assistito	GBe9
a carico dell'azienda	g?=:
a carico dell'inquilino	6Df<
a carico dell'ospite	4Bk8
a carico della	X6IN
a cero	9m?1
a chara	EAFa
a charge	@HeE
a charge of	@IaI
a check	X?QH
a check for	>Ef;
a cheque	fFE=
a chi	6K^f
a cobrar	FbE3
a complaint	>7aP
a copy	CCeC
a copy of	DCi<
a courtesy	EdN6
a credit	=Mf?
a credit of	ABh:
a credito	M8o.
a credito non	cI<E
a cubrir	BBf:
a cuenta	J6l0
a cuenta #	VH[-
a cuenta :	<:L]
a cuenta del	?Fw&
a cura	_<?T
a debit	aKK8
a debito	YHa<
a debt	GD;e
a demand	Gl<9
a due	@Ii;
a due date	DJm1
a duplicate	FAh9
a duplicate of	IFaA
a débito	YBT;
a débito automático	YBT;
a efecto	<n;1
a estg	IJ<c
a estg :	IJ<c
a expiré	HMi8
a favor	Q7d0
a favor aplicado	;Mh;
a favor cubre	iH8@
a favor de	;LSZ
a favor no	6AkD
a favor quedan	@M_I
a febbraio	YD>L
a fine	T9;^
a fine mese	bJD>
a fresh	HbB>
a further	XK=T
a garanzia	FCbC
a gennaio	ZD9Y
a girar	VCT>
a giugno	C<bG
a goodwill	BaP9
a goodwill gesture	BaP9
a house	FE?d
a ingresar	=1YW
a ingresar #	@:k;
a la	dN?H
a la clínica	fK8D
a la compañía	LJ^9
a la cuenta	aH;X
a la factura	D=[R
a la n	E?bC
a la suspensión	KJa@
a la tarjeta	gL;>
a las	R>1j
a las #	6I=h
a late	GHGa
a late charge	HNAa
a late fee	LH;h
a lei	W9SH
a los	:;>n
a m	@JBf
a mano	@Je=
a member	=I]V
a miss	MKa>
a mistake	DBcA
a month when	DNi:
a más	UE:R
a más tardar	UE:R
a new	8k3L
a new one	Fa?J
a noi	9DeI
a nombre	@>[N
a nombre de	@>[N
a otro	Ia<O
a pac	o;M)
a pac no	[AY;
a pagamento	,:w5
a pagamento avvenuto	3DkD
a pagamento ricevuto	;?k9
a pagar	D0bL
a pagar #	65cO
a pagar :	6EFb
a pagar en	6Jh?
a pagar por	aIE;
a pagar zero	qB<'
a pagar ¤	E=g:
a pagare	aE@L
a pagare con	GNaD
a pagarlo	7@fF
a parte	8F_I
a pasar	OA:^
a pasar el	OA:^
a payment plan	MNAa
a payé	aLHA
a penalty	EG<f
a penalty of	JK?d
a petición	=Je8
a petición del	>Je8
a place	DEAa
a posto	Ub>6
a posto così	Ub>6
a pris	EHd=
a pris fin	EHd=
a quella	>;m2
a ravenna	ZS=O
a read	KMAb
a real	La?D
a real invoice	La?D
a rebate	IKa?
a receipt	aBa8
a receipt and	IHd>
a refund	HJg8
a refusé la	@LbE
a request	Ya>D
a request for	Ya>D
a review	KH8f
a réglé	JJl%
a saldare	KM<d
a saldo	h:Z#
a seguito	PBa;
a seguito di	PBa;
a servi	aCB@
a servi à	aCB@
a spese	VCX=
a spese dello	VCX=
a sponsor	GNc<
a stand	CIb;
a stand order	CIb;
a storno	Mj4J
a storno totale	M_@L
a su	^WG;
a su aseguradora	^AP5
a su banco	l>F-
a su cargo	.4T_
a su compañía	<KeG
a su cuenta	aDP1
a su favor	M^E?
a su seguro	;Fh:
a su tarjeta	_d/%
a su vencimiento	fFF3
a summon	FMEa
a suo	E5UP
a suo carico	B:UQ
a tarjeta	Q2a*
a tarjeta :	OFZ9
a tarjeta terminación	E9a7
a tax	A@f7
a tax invoice	AAg/
a te	[I@R
a travé	aA>Q
a travé de	aA>Q
a tu	ZE>N
a usted	0Cw6
a vat	??f3
a vat invoice	??f3
a versare	:AK]
a versare l'intero	=GWO
a vista	6AaU
a void	DFf=
a void check	GGb@
a vs	Rk.4
a warrant	GJ?d
a week	YHb1
a zero	0l3:
a ¤	V8EV
a ¤ #	V8EV
a été annulée	HbBB
a été débitée	cI?F
a été refusée	2DfO
a été rejeté	@Hg=
aalst	=>@h
aan	H2gE
aan :	<>:i
aan _ balie	T=YE
aan _ en	?LcE
aan _ het	6C[P
aan _ kas	=IaP
aan _ over	^M[3
aan _ passen	EJaA
aan _ vergo	a_85
aan _ ziekenhui	;Mf?
aan de	cDNB
aan de balie	T=YE
aan de kas	=IaP
aan een	GK?a
aan hen	H=q0
aan het	4EjF
aan het ziekenhui	;Mf?
aan huis	942n
aan maak	YFR=
aan ons	R:d4
aan ons en	?LcE
aan te	EJaA
aan te passen	EJaA
aan u	4_[5
aan uw	=ISZ
aanbetal	I"z"
aanbetal _ #	_>P7
aanbetal ontvangen	2JkE
aanbetal ¤	[=R9
aanbetal ¤ #	[=R9
aandeel	8=?k
aangeboden	B^;I
aangerekende	8=eE
aangetekend	?<Bf
aankoop	^Ce/
aankopen	<8;g
aanman	:L/l
aanman _ ¤	LN@a
aanmaningskosten	,Ya<
aanmaningskosten _ hoofdsom	G@f:
aanmaningskosten _ we	I<e>
aanmaningskosten geschrapt	HaR<
aanmaningskosten vervallen	FAd=
aanmaningskosten zijn	DaA=
aanslag	#adB
aanslag _ #	A1Ra
aanslag _ te	4n3D
aanslag gemeentelijke	D44m
aanslag is	;j5L
aanslag niet	>]U2
aanslag niet te	Ed9J
aanslag verminderd	@Ni3
aanslag vernietigd	5q86
aanslagbiljet	77cL
aanslagbiljet #	@BCg
aanslagnummer	9?Ef
aanslagnummer #	9AHn
aansluit	8IIa
aanvraag	>?c@
aanvrager	k33I
aanvullend	6;Td
aanvullende	BMAd
aanvullende verzeker	BMAd
aardga	IHCc
ab	D9]W
ab #	0=Ri
ab _ buchen	BMa;
ab _ erstbeitrag	DMaA
ab _ nicht	DGa@
ab _ nächsten	@Mc@
ab _ rechnung	@EdD
ab _ sie	WLa9
ab _ zweiten	JK?_
ab bitte	RLi0
ab dem	<ISZ
ab der	BGbB
ab die	LE^:
ab märz	8=Pd
ab sie	iH:;
abandon	0rG.
abandon _ frai	=k77
abandon de	2s60
abandon de frai	=k77
abandonnée	7s7.
abbiamo	Fa;M
abbiamo _ #	V:[B
abbiamo _ il	gG8F
abbiamo _ la	?4jM
abbiamo _ una	HWR=
abbiamo stornato	E9jB
abbiamo stornato la	E9jB
abbonamento regalo	b>O*
abbuchen	4>cO
abbucher	t25*
abbuchung	a4JD
abbuchung #	y@5%
abbuchung :	KJ?X
abbuchung _ #	i>4<
abbuchung _ ihrem	7LRd
abbuchung _ konto	fIC5
abbuchung _ nicht	?Fk8
abbuchung _ taken	bLD=
abbuchung am	rB6*
abbuchung am #	pC7,
abbuchung hat	BJcB
abbuchung hat nicht	BJcB
abbuchung vom	fIC5
abbuchung vom konto	fIC5
abbuchung von	3H]b
abbuchung von ihrem	7LRd
abbuchungsauftrag	T3e"
abbuchungsauftrag _ vor	fF9=
abbuchungsauftrag liegt	b@["
abbuchungsauftrag liegt vor	fF9=
abbuchungsverfahren	@KbE
abbuonato	3xL&
abbuono	.rV(
abbuono totale	9n69
abend	GDAa
aber	=-Sh
aber auf	J7j<
abfallwirtschaft	?;Dg
abgabenbescheid	DDFb
abgebucht	~&V"
abgebucht _ #	g@5<
abgebucht am	g@5<
abgebucht am #	g@5<
abgebucht werden	:<g=
abgeholt	6CCm
abgelaufen	47u0
abgelehnt	"'~"
abgelehnt _ #	8Cq5
abgelehnt bitte	:Hm6
abgelehnt der	DGa@
abgelesen	3J=n
abgelesen #	AEHe
abgerechnet	fB7F
abgerufen	]=[9
abgesagt	?=h?
abgesagt _ #	JFaA
abgesagt ausfallhonorar	JFaA
abgesagt ausfallhonorar #	JFaA
abgesagte	B;j6
abgesagten	C@h8
abgesagten termin	C@h8
abgesagter	74~"
abgesagter _ ausfallhonorar	IAd8
abgesetzt	5qV,
abgetreten	>7p0
abgezogen	o/I-
abholung	a4QF
ablage	>e?>
ablageexemplar	7q9/
ablauf	AACd
ablauf des	GF;f
able	?CH_
able to	?CH_
ablesung	/:6s
ablesung durch	3<9n
abmeldung	D>aL
abmeldung nach	D>dA
abn	?FJf
abn #	?FJf
abn # #	?FJf
abn _ #	?FJf
abo _ sich	LF?Y
abogada	<C<i
abona	|*U"
abona _ en	Q@Z<
abona _ licencia	YFO@
abona _ paciente	7Ei8
abona el	IBc6
abona el paciente	7Ei8
abona la	{8:%
abona la licencia	YFO@
abona nada	iD6A
abonada	Ya81
abonada _ su	<h::
abonada en	<h::
abonada en su	<h::
abonado	U>PK
abonado _ #	RC>Q
abonado el	gDB;
abonado el #	gDB;
abonan	SCW=
abonar	<@]T
abonar #	9EaM
abonar # ¤	9EaM
abonar _ #	1InG
abonar _ factura	CFd7
abonar _ ventanilla	QGV=
abonar _ ¤	9EaM
abonar en ventanilla	QGV=
abonar nada	f>@<
abonarlo	=UbA
abonarlo en	ENbE
abone	-KfH
abone _ factura	@FUQ
abone el	EKa?
abone en	<>l9
abone la	@FQU
abone la factura	@HTQ
abone por	>Jf=
abonnement	U,QT
abonnement #	=HGd
abonnement :	BK6g
abonnement _ #	QF:^
abonnement _ :	[Ma:
abonnement _ door	OGa>
abonnement _ à	?Lj9
abonnement is	>FaS
abonnement offert	Z=T5
abonnement renouvelé	[N@Q
abono	'tj"
abono _ #	0kZ'
abono _ de	<l5<
abono _ la	Di9=
abono _ ¤	4(s;
abono a	DFc8
abono a #	DFc8
abono aplicado	LKb>
abono de	Ah@<
abono de la	Fi3=
abono parcial	F=k4
abono por	:Uf2
abono total	Ah:=
abono total de	Ah:=
abono zero	4(s;
abono zero ¤	4(s;
abono íntegro	Ee9A
about	.DIm
about #	ED@d
about _ #	FL>e
about a	LKa=
about our	KEBb
about your	ED@c
above sum	VI[:
abr	BE>f
abrechnung _ dem	a?Q:
abrechnung _ die	LEb=
abrechnung _ direkt	GG_>
abrechnung der	?E_L
abrechnung mit	i8L,
abrechnung mit dem	a?Q:
abrechnungszeitraum	HKFa
abreise	<@X^
abril	[ZM=
absage	D?m3
abschlag	T><^
abschlag _ #	LD9e
abschlagszahlungen	3:y&
abschläge	J/O[
abschläge #	9El9
abschläge _ wir	?Gj8
abschnitt	E>i7
abschnitt _ für	G>aB
abschnitt bitte	G>aB
abschnitt bitte für	G>aB
absence	8<]T
abteilung	75aa
abtrennen	B:SV
abtrennen _ aufbewahren	JD_@
abtrennen und	JD_@
abtrennen und aufbewahren	JD_@
abtretungserklärung	CGaA
abuela	OB@]
abuela lupe	>EGb
abui	Ec>A
abui _ u	Fc@=
abwassergebühr	DCCa
abwassergebühr vorauszahlung	DCCa
abzgl	9;hA
abzgl gutschrift	J=aC
abzug	5>Kd
abzüglich	17x,
abzüglich _ vom	9Ak3
abzüglich geleisteter	FCg7
academia	@;Af
academy	A<?h
acc	?DHf
acc #	?DHf
acc # #	BHJa
acc _ #	BHJa
accept #	E7n3
accept _ #	A<K_
accept and	E_V8
acceptgiro	*9y'
accepté	P/_I
accepté _ #	@:g>
accepté le	C<_G
accepté le #	C<_G
acceptée	7_[-
acceptée _ #	<6n5
accertamento	<EIa
acces	EDBa
accettano	J8m5
accettano assegni	KGd8
accettato	@X_5
accettato _ #	A4m6
accident	WG:X
accidente	ZJN<
accise	<<Ag
accolta	G8_Q
accolto	Ct*:
accolto la	Je:J
accompagné	AGj8
accompagné _ talon	AGj8
accompagné du	AGj8
accompagné du talon	AGj8
acconti	/0dI
acconti già	:AQY
acconto	1*kE
acconto #	B:[K
acconto _ #	=IF]
acconto _ il	AE5i
acconto _ versato	;GXN
acconto _ zero	1;s2
acconto _ ¤	^HN:
acconto già	;GXN
acconto già versato	;GXN
acconto ricevuto	:Li7
acconto versato ¤	^HN:
acconto ¤	1;r6
acconto ¤ zero	1;s2
accordé	7VbA
accordé _ #	@CWW
accordé le	@CWW
accordé le #	@CWW
accordé pour	HaZ<
accordée	:lD/
account #	CF;n
account # #	5T@e
account :	Y92V
account _ :	G[<L
account _ and	HKf;
account _ are	IaE@
account _ at	Af@?
account _ be	lC7C
account _ full	UT;P
account _ gave	cNC@
account _ in	aNO1
account _ month	@NaI
account _ of	8Lg?
account _ the	aEIF
account _ us	aHR<
account _ ¤	-E'u
account and	JUh4
account balance	)E4o
account balance ¤	*F*r
account by #	GLDa
account clos	/ig"
account ending	H;8e
account ending #	H;8e
account for	4<Me
account for #	>NMc
account from	KCa?
account from #	KCa?
account has	EMa@
account in full	UT;P
account is in	XPW2
account j	_@BD
account no	JAAa
account number	?T_E
account number and	HKf;
account number are	IaE@
account of	?YOM
account of #	I[U@
account office	FhG8
account on	nFH3
account on #	dBS9
account on the	gJ@=
account or	@KaF
account to	JaL?
account up	MNAa
account up to	MNAa
account will	lC8?
account will be	lC8?
account with	]FO@
account with us	aHR<
account within	J@b@
account within #	J@b@
account you	cNC@
account you gave	cNC@
accountant	>LBa
accreditato	AJe:
accredito	3tW"
accru	KL>d
acct	I;>c
acct #	4<@p
acct # #	<EIi
aceptación	FaP;
aceptada	g-N,
aceptado	5^JL
aceptado no	Gh6<
aceptamo	@JAa
aceptamo efectivo	@JAa
acequia	??>e
ach	aJb3
achat	i68E
acht	@AMZ
achter	8??h
achteraf	37_N
achteraf betalen	;9VR
achterhaald	=Y^2
achterstand	<?TR
achterzijde	:BdK
acknowledgement	EZ@L
acompt	>8aF
acompte	;5U[
acompte #	]HN?
acompte # ¤	bLQ-
acompte _ #	<>RX
acompte _ :	2<TW
acompte _ ¤	bLQ-
acompte de	BCl4
acompte de #	BCl4
acompte du	JGFa
acompte du #	JGFa
acompte versé	,;Ta
acompte versé :	3?q5
acorn	@BCe
acqua	:@?k
acquedotto	A@Cc
acqui	KJa<
acqui à	KJa<
acquitte	w48-
acquitter	BIHa
acquitté	ac92
acquittée	u&Q"
acquittée _ #	l??7
acquittée le	l??7
acquittée le #	l??7
acquittée par	p<48
acreedor	;Hj9
act	273t
act #	9>;j
act _ #	AFAb
acting	:]=Y
action	lMV,
action _ be	DaD?
action _ votre	PK]@
action de votre	PK]@
action requir	e8?B
action will	DaD?
action will be	DaD?
activado	wA'2
active	r78-
active :	lE3@
active : #	gK:A
active _ #	hG7:
activity	CCDe
activo	u>.2
activé	>c8Z
acto	=AVY
actual	2,bV
actual #	IFAa
actual :	JJ:b
actual _ #	HI?e
actual read	@=k7
actualización	E:Ea
acudir	:KaU
acuerdo	Aa3T
ad	0]aA
ad addebitare	AGaD
ad uso	Ck3<
add	:AEh
add _ #	FI;f
add ¤	FI;f
add ¤ #	FI;f
addebitare	=CfB
addebitata	y4I"
addebitate	a<X0
addebitati	n>M%
addebitati _ carta	bN=C
addebitati sulla	bN=C
addebitati sulla carta	bN=C
addebitato	hCL-
addebitato _ #	aK@J
addebitato _ carta	l@1F
addebitato _ conto	S?X>
addebitato _ suo	cKAE
addebitato il	aK@J
addebitato il #	aK@J
addebitato in	aDP:
addebitato in conto	VDV@
addebitato su	q?,F
addebitato su carta	q?,F
addebitato sul suo	cKAE
addebiteremo	eFP5
addebiteremo il	bK=E
addebiti	97=f
addebiti _ conto	@@Ha
addebiti in	@@Ha
addebiti in conto	@@Ha
addebitiamo	gMC6
addebito	jRD(
addebito #	oB?2
addebito :	w=3'
addebito : #	cLJ<
addebito _ #	m?1?
addebito _ :	UCa,
addebito _ a	FDg0
addebito _ banca	aKE?
addebito _ c	QFU6
addebito _ carta	Q;V5
addebito _ conto	T:JM
addebito _ dalla	:Ik7
addebito _ del	RKX=
addebito _ il	PEZ;
addebito _ in	gF>7
addebito _ insoluto	9Di8
addebito _ lsv	gI<C
addebito _ non	VG@Z
addebito _ riuscito	=AhD
addebito _ sdd	dM?E
addebito _ sepa	QFa9
addebito _ su	rJ-K
addebito _ sul	aNL>
addebito al	aKDA
addebito al #	aKDA
addebito automatico	hCD0
addebito automatico :	FDc3
addebito automatico su	qK0L
addebito diretto	a:?M
addebito diretto lsv	gI<C
addebito diretto non	8HM[
addebito diretto sdd	dM?E
addebito diretto sepa	QFa9
addebito il	^JR8
addebito il #	^JR8
addebito in	a:AM
addebito in banca	aKE?
addebito in c	QFU6
addebito in conto	X:;S
addebito non	=AhD
addebito non riuscito	=AhD
addebito respinto	=Aj1
addebito respinto dalla	FLd7
addebito sdd	W;LK
addebito sdd del	RKX=
addebito sdd il	fH>@
addebito sdd insoluto	9Di8
addebito sepa	AJ;d
addebito su	H7a/
addebito su carta	N;Y6
addebito su conto	HD]=
addebito sul	aEL9
addebito sul conto	YIS9
added	]9HM
added _ your	p<K)
added to	m;C7
added to your	p<K)
additional	@F>g
addres	KM=a
adeudado	cDKH
adeudado en	fL?>
adeudará	eJA8
adeudará _ la	_KG?
adeudará en	eJA8
adeudará en la	_KG?
adeudo	qYH&
adeudo _ mandato	cEG@
adeudo directo	UEX8
adeudo domiciliado	dM<H
adeudo en	g?K9
adeudo sepa	Y=]2
adeudo sepa mandato	cEG@
adeyemi	FAHb
adherido	^=GG
adherido _ débito	fBF9
adherido a	YBT;
adherido a débito	YBT;
adherido al	kK6E
adherido al débito	kK6E
adherite	=Ib@
adherite _ débito	=Ib@
adherite al	=Ib@
adherite al débito	=Ib@
adhiérase	4Hl>
adhiérase _ débito	5Hk@
adhiérase al	5Hk@
adhiérase al débito	5Hk@
adhérent	=AaT
adhérer	C@d>
adhérer au	C@d>
adhérez	5Bl7
adhérez au	;Eh:
adicional	:=Je
adjuntamo	ND_?
adjuntamo _ de	FEaD
adjuntamo copia	FEaD
adjuntamo copia de	FEaD
adjustment	*Ul>
adjustment _ zero	4/n=
adjustment and	E9s+
adjustment note	GaS:
adjustment ¤	4/n=
adjustment ¤ zero	4/n=
admin	@8Hc
admin fee	A@Pa
admin fund	FEFc
administración	S92j
administración :	BGIc
administración _ finca	DGEa
administrador	:7?i
administratie	*S[H
administratiekosten	87[R
administratif	EF@a
administration	9O]H
administration charge	@[X@
administrative	_>V<
admise	BdQ8
admission _ #	^HS9
admission ¤	^HS9
admission ¤ #	^HS9
admiten	J:NX
adre	VZ9R
adresse	;A=f
adressera	IBaC
adressez	>;TX
adressez vous	>=PZ
adressée	iH95
adressée au	a?L;
adressée à	aB>F
aduana	J^>F
adult	;A@h
adult _ care	BFDa
adult social	BFDa
adult social care	BFDa
advance	5FVY
advance _ #	>NIe
adverse	f9D>
advice	IA<c
aeroportuali	G<YZ
af	gOW"
af _ #	a@8G
af _ de	8aKK
af _ rekenen	<D]O
af _ schrijven	QEZ7
af _ u	ZD]6
af _ uw	lA69
af op	P@NQ
af op #	YE?L
af op de	7EWV
af te	N4i6
af te rekenen	<D]O
af te schrijven	QEZ7
af van	Ll2,
af van de	Ge69
afbetalingsplan	HE=c
afdel	<:Ae
affitto	/AcN
afgeboekt	uv""
afgeboekt _ #	t8>,
afgeboekt _ de	fF<@
afgeboekt _ oninbaar	AaDA
afgeboekt als	AaDA
afgeboekt als oninbaar	AaDA
afgeboekt van	l<7:
afgeboekt van de	fF<@
afgebroken	7;o1
afgegeven	aBS6
afgelast	C^P5
afgelopen	8>s*
afgerekend	y2?'
afgerekend _ uw	jC>7
afgerekend bij	jD85
afgerekend met	c@5?
afgerekend via	jC>7
afgerekend via uw	jC>7
afgeschreven	rHA2
afgeschreven ;	EGaC
afgeschreven _ creditcard	bI?@
afgeschreven _ nl	bHF?
afgeschreven _ uw	iD;<
afgeschreven op	eKD>
afgeschreven van	z<1)
afgeschreven van creditcard	bI?@
afgeschreven van nl	bHF?
afgeschreven van uw	iD;<
afgesloten	15@r
afgesproken	WB>R
afgetrokken	<Dg=
afgewezen	%&~(
afgezegd	74t/
afgezegd :	IFf9
afgezegd : ¤	JGe:
afgezegd _ in	8:g=
afgezegd _ ¤	JGe:
afgezegde	=9v)
afgezegde afspraak	D>j3
afgifte	EKc=
afgifte van	EKc=
afhoud	b<L:
afhoud _ het	b<L:
afhoud van	b<L:
afhoud van het	b<L:
afiliado	b?K6
afloss	9A@i
afreken	L?]K
afreken servicekosten	ICa;
afrekenen	9>o3
afrekenen bij	>@i7
afschrijv	~8S"
afschrijv #	jJQ4
afschrijv :	aJA@
afschrijv : #	aJA@
afschrijv _ #	xAE&
afschrijv _ uw	iJ6E
afschrijv in	dLI:
afschrijv op	dJ=C
afschrijv op #	dJ=C
afschrijv van	V<OL
afschrijv van #	OG]@
afschrijv van uw	iJ6E
afschrijven	B@fD
afschrijven _ het	GNaC
afschrijven is	DLp0
afsluit	><^H
afspraak	95t4
afspraak ¤	IEaA
afspraak ¤ #	IEaA
after # #	<I6p
after # april	SGa:
after # days	KGe<
after # february	TL=W
after # january	P@UO
after # march	dL<F
after # th	eMM;
after _ #	?BMf
after _ :	<EXO
after _ april	SGa:
after _ date	IK=e
after _ february	TL=W
after _ january	P@UO
after _ march	dL<F
after _ payment	GNl4
after _ th	eMM;
after _ the	FH>e
after _ ¤	8JRS
after credit	@b:M
after due	HMDa
after due date	HMDa
after each	hI>7
after it	WLa=
after that	FD+r
after that the	GI@c
after the	@DQ[
after this	SB;^
after week	JM_<
aftrek	;@n9
aftrek _ uw	=LcE
aftrek van	=FfA
aftrek van uw	=LcE
afvalstoffenheff	E2Sb
afvalstoffenheff #	@>?k
ag	547r
ag #	DCIa
again	R=JX
again !	LKa>
again #	<IHc
again _ #	bE5I
again on	gH6E
again on #	hH7B
against	v[*)
against _ credit	bD@C
against _ invoice	^OF;
against _ on	a;FA
against invoice	>l46
against the	e<H;
against the credit	bD@C
against your	q/:5
agb	GAd=
agence	>:Gg
agence de	ECEa
agencia	E6Fg
agencia :	Q@Z<
agencia : el	Q@Z<
agencia _ el	O?ZC
agency	f63V
agent	L;A]
agenzia	M;0l
agevolata	B?<g
aggiornamento	JE;g
aggiungono	HGc=
agli	KEaC
agli _ non	KEaC
agli studi	KEaC
agli studi non	KEaC
agm	;IHi
agm _ #	>JJf
agosto	^[C;
agotado	,:s0
agre	958u
agreement	F<?g
agreement #	AHHa
agreement # #	BIHa
agreement _ #	>DCf
agréé	@H[N
agua	,5Yl
ahead	AaHI
ahead so	GdC9
ahora	9EbO
ahorre	:;aL
ahorro	]K@N
ai	=PQV
ai _ del	Ii4P
ai _ dell'art	D@VS
ai _ di	?B>f
ai _ fiscali	I3lA
ai fini	GJ[?
ai fini del	Ki5H
ai fini fiscali	I3lA
ai genitori	a<@K
ai sensi	D@VS
ai sensi dell'art	D@VS
aid	RX/M
aid _ :	:b2I
aide	aQV)
aide _ partielle	@He<
aide _ totale	b?;C
aide juridictionnelle	a<[7
aide juridictionnelle partielle	@He<
aide juridictionnelle totale	b?;C
aide sociale	[BL=
akela	C>@d
akkoord	9*hD
aktiv	v3'-
al #	NX1Z
al # #	T>=Y
al # %	JjE5
al # aprile	?HBb
al # de	1A@o
al # gennaio	GJ=f
al # giugno	JLDa
al _ #	M<H[
al _ %	JjE5
al _ :	2gR=
al _ ?	FIn3
al _ a	U=]>
al _ aprile	?HBb
al _ automático	NEf/
al _ con	7Lk;
al _ crediti	C?b>
al _ del	0:T_
al _ della	Y7PM
al _ delle	LKd<
al _ di	<^W9
al _ e	K=YL
al _ el	X?RE
al _ gennaio	GJ=f
al _ giugno	JLDa
al _ het	>@[T
al _ la	=8_Q
al _ no	0aKO
al _ o	:I[S
al _ per	XaM4
al _ por	_KR:
al aan	[LR4
al banco el	TH>T
al betaald	[=<O
al cliente	Dh4H
al cobro	h[:4
al cobro en	aNG@
al cobro por	eMA>
al comune	KCa@
al dar	@EdD
al dar de	@EdD
al de	@EL]
al débito	PF_9
al débito automático	PF_9
al día	VK<^
al final	>f?>
al final no	?g@9
al fondo	CMcA
al hospital	jI:2
al ingreso	@LRS
al mes	NJa9
al mese	HHd;
al momento	aS@:
al museo	;CVT
al netto	GHe>
al paciente	<BYV
al pagamento	_CQ,
al pago de	UIW?
al patrocinio a	VCX=
al recoger	XHS@
al recoger el	XHS@
al recupero	BZa8
al recupero crediti	C?b>
al ritiro	UGV<
al sistema	B@WV
al solito	cHA@
al taller	aGE<
al van	<Dg=
al vencimiento	iH8;
al verrekend	<<i5
al versamento	:Gl>
alarm	@F>g
albergo	h96L
alcantarillado	CDEb
alcanza	:Hl;
alcanzó	:He?
alcun	d^1;
alcun pagamento	X^>D
alcun versamento	cW8?
alcuna	JIh:
alegacion	=bIE
algemene	?<>e
algemene voorwaarden	?=>e
alguna	a[;J
alicante	BHLa
aliquota	?Cf?
all	KP6_
all _ kindly	JMa@
all at	JJEa
all of	ZIZ?
all right	aKIB
all'agenzia	c8H)
all'incasso	V]A5
all'incasso di	@_H8
all'inquilino	fCH7
all'isee	<f8<
all'ufficio tributi	EIb=
alla	c2]5
alla _ assicurazione	@IbD
alla _ automatica	[L]5
alla _ del	CCaD
alla _ di	S>WH
alla _ il	CIf=
alla _ malati	<KaK
alla _ rata	<LYO
alla _ restano	=LaD
alla _ sociale	ZEO=
alla banca	=Fn:
alla banca del	CLaI
alla banca il	CIf=
alla cassa	NHa@
alla cassa automatica	[L]5
alla cassa malati	<KaK
alla cena	ZEO=
alla cena sociale	ZEO=
alla compagnia	[LV?
alla famiglia	XDY:
alla famiglia restano	=LaD
alla fonte	OJY=
alla scadenza	kDA.
alla società	eF:>
alla sua assicurazione	@IbD
alle	2*Vh
alle #	>G@j
alle _ is	GH>a
alle _ zahlen	CIf;
alle _ überweisen	9LeD
alle anderen	7JiA
alle anderen überweisen	9LeD
alle ineen	@BaD
alle poste	@LWQ
alle scadenze	KHg:
alle übrigen	CIf;
alle übrigen zahlen	CIf;
alleen	I*jC
alleen _ automatische	@NLX
alleen _ de	J?[N
alleen _ informatie	[^<:
alleen als	F)aa
alleen de	;BcI
alleen ter	aY:;
alleen ter informatie	[^<:
allegata	/8>r
allegati	N?8d
allegato	X<=b
allen	R>7_
allgemeine	:7]Z
allgemeine haftpflichtversicherung	GEEa
allo	N"S^
allo _ del	@6YS
allo studio	W0:a
allotment	>:Am
allotment #	HEJa
allow	1aGQ
allow #	GJ<e
allowance	7J=f
almansa	;@Gf
almeno	?>_E
almeno #	KF@b
alor	3^MP
alquiler	D?:h
alquiler _ contador	EE>d
alquiler del	DF<f
alquiler del contador	EE>d
already	J:_K
already _ balance	FAaK
already _ by	?NdH
already _ please	JJf9
already _ your	KNk3
already been	^HU5
already paid	1FR[
already paid please	JJf9
already pay	?NdH
already pay by	?NdH
als #	A>L]
als # stunden	IEa?
als _ bezwaar	KKd;
als _ müssen	JJ@]
als _ stunden	IEa?
als _ verzonden	DbG7
als de	81l?
als gegenstandslo	?YKM
als het	=>XX
als niet	DbG7
als niet verzonden	DbG7
als oninbaar	AaDA
als privatperson	FDa@
als u	74[W
als u bezwaar	KKd;
alsnog	CGaD
also	S;2c
alt	GGCa
alta	3;eJ
altdorf	EBHa
alte	A8R^
altijd	a;=V
alto	HFAa
altre	:E_S
altri	P6LW
altri _ entro	?G[O
altri canali	>D]O
altri eredi	]@M<
altri versino	BLaD
altri versino entro	BLaD
altrimenti	GH<f
altro	J^X9
alumna	?@@g
alumna :	CGHb
alumno	_:4d
alumno :	:EW]
alway	CH?d
am #	WWO>
am # #	WK:P
am # :	aG>E
am # ab	aGU?
am # auf	a?CJ
am # des	iB:9
am # eingezogen	cGH>
am # februar	eEA=
am # mai	aJCA
am # nicht	BDj5
am # und	;KDg
am # vielen	ZNa7
am # von	]I6N
am :	^E@G
am _ #	Z=*b
am _ :	a@P;
am _ ab	aGU?
am _ auf	a?CJ
am _ des	iB:9
am _ eingezogen	cGH>
am _ februar	eEA=
am _ für	hGC5
am _ mai	aJCA
am _ mit	QLa9
am _ nicht	@Dl4
am _ tag	PC_8
am _ teil	]=V0
am _ und	;KDg
am _ vielen	ZNa7
am _ von	cG7G
am abbuchungsverfahren	@KbE
am besten	CC@c
am fälligkeitstag	oD:1
am lastschriftverfahren	L=e3
am lastschriftverfahren teil	^>R1
am monatsersten	dNJ:
am none	?E@l
am none #	@FAk
am pay	5E9p
am pay #	5E9p
am taken	r@8/
am taken #	r@8/
amalgamat	CEEc
ambulatorio	?>Ic
ambulatorio veterinario	FDAa
amend	7iL5
amende	54ZO
amende _ :	EG>e
amende forfaitaire	DF@c
amende forfaitaire :	FGAc
amende minorée	ED8g
amersfoort	E@E^
amex	X>VA
amis	O9VK
amis _ le	TD[4
amis randonneur	TD[4
amis randonneur le	TD[4
amm	C@Fc
ammesso _ patrocinio	YEO@
ammesso al	YEO@
ammesso al patrocinio	YEO@
amministrazioni	BDHa
amministrazioni condominiali	BEHa
amount #	59Er
amount # #	CKLa
amount :	>A7l
amount : ¤	?C8k
amount _ #	3:Es
amount _ :	Oc"M
amount _ be	nF?7
amount _ by	ZB=Q
amount _ due	C;S]
amount _ february	GLFa
amount _ in	DX?Q
amount _ owe	?HcD
amount _ owed	ZG8U
amount _ pay	9J<j
amount _ refund	e9=F
amount _ will	aNFC
amount _ your	]DR=
amount _ ¤	S+TN
amount and	CbS9
amount by	GGHa
amount by february	GLFa
amount credit	9q6-
amount due	V.@]
amount due :	LB+f
amount due will	aNFC
amount due ¤	a9Q>
amount enclos	EBBa
amount enclos ¤	EBBa
amount of	Be9<
amount owing	b8:N
amount owing ¤	k==2
amount paid	+6^Q
amount paid ¤	,5]R
amount payable	]38W
amount payable by	_E?H
amount still	OHg:
amount to	i@4F
amount to be	nIE1
amount to pay	<J@e
amount to your	bCAF
amount was	e9=F
amount was refund	e9=F
amount you owe	?HcD
amount you owed	ZG8U
amount ¤	AACg
amount ¤ #	AACg
ampa	a2V;
amrani	?>>f
amt	Z7FQ
amtsgericht	>;<k
an	N@^G
an _ abgetreten	F?e?
an _ bitte	JaAB
an _ krankenkasse	aBAF
an _ of	6>eH
an _ praxi	VFa7
an _ rezeption	kJ>4
an den	W3SH
an der	d=>L
an der rezeption	kJ>4
an die	J2bI
an einem	JD@a
an estimate	GbX0
an ihre	a?^7
an ihre krankenkasse	aBAF
an invoice	?n2;
an patient	0Fj;
an sie	9Xe4
an sie bitte	JaAB
an uns	]DZ1
an unsere	UEY@
an unsere praxi	VFa7
anbei	:@Df
anche	-1Qd
anche se	A9]N
ancora	:'z;
ancora _ il	BHj5
ancora da	DEd;
ancora dovuto	G:m3
and	FKHa
and #	@B<o
and # #	ALKd
and # april	>HGc
and _ #	K>I^
and _ :	:6K_
and _ a	?_HL
and _ any	LDf<
and _ april	>HGc
and _ are	7AaP
and _ be	SaM@
and _ been	E^M?
and _ bill	ZXT5
and _ by	?GBc
and _ fee	hX<3
and _ fees	K;Pb
and _ first	eMK;
and _ for	Ze:4
and _ fresh	JaE?
and _ full	IaP5
and _ have	Fi9<
and _ is	AJGa
and _ it	UIe:
and _ letter	M_=F
and _ may	HC>c
and _ miss	9@TS
and _ never	KJ_?
and _ number	H_>H
and _ of	FIFb
and _ on	K>D]
and _ our	GOa@
and _ pay	aM?P
and _ payable	EKaF
and _ penalty	K^>N
and _ refund	FBm3
and _ run	aLCA
and _ since	GJb>
and _ supplement	YAN=
and _ this	I:eF
and _ to	_G>G
and _ us	@aZ:
and _ was	?Ih8
and _ with	EG;h
and _ write	KGg:
and _ yet	LJd;
and _ your	HY^;
and _ ¤	3CaW
and a	@V=_
and a fresh	JaE?
and account	IaE@
and account number	IaE@
and allow	KJaA
and are	BY]<
and bank	;GCa
and claim	AHf;
and credit	?5_H
and credit :	E:UP
and credit since	GJb>
and do	DMa?
and has	?]JI
and has been	E^M?
and have	AgA@
and i'm	FCGa
and interest	IL>d
and is	R9<j
and it	;>aJ
and it was	@Ih6
and keep	KKd>
and mail	JM9f
and never	9?[L
and never miss	9@TS
and not	AW9Y
and not a	LdB:
and our	?[GQ
and owe	JdA=
and pack	<@Bf
and paid	bI<P
and pay	S;QT
and pay it	]O?I
and pay this	B;aP
and payment	IKe<
and remov	F@Ed
and return this	FHaD
and return with	HJ7g
and save	?Km6
and save ¤	ENg=
and send	FEj4
and should	H_@D
and should be	H_@D
and the fee	aNGC
and the first	eMK;
and the full	IaP5
and this	@d:K
and void	EbB?
and we'll	R?9a
and will	jPP0
and will be	ZI];
and will pay	aM@L
and you	5aX@
and you are	=Hi7
and you have	Gg;=
and your supplement	YAN=
ander	U;HV
ander _ u	ENb@
andere	=AYU
anderen	M?eC
anderen _ bitte	:KfE
anderen überweisen	9LeD
anderen überweisen bitte	<McG
anderkonto	Z7VC
andernfall	ED9g
andré	EBAa
anfahrt	=]>N
anfrage	E;<f
angabe	HD>g
angabe der	IG9h
angaben	EC<d
angeben	;6M_
angekommen	@>P[
angelastet	UH>X
angenommen	4-q2
angeordnet	KJ>_
angeordnet werden	KJ>_
angerechnet	6<m3
anhang	BF=c
anil	CBFb
animal	?<?f
anke	?CDd
ankündigung	GI@_
anlage	8=:m
anmeldung	E@6j
anmietung	aEO=
anmietung vorgelegten	_G@G
anneli	F9;j
annexe	C=@h
anni	2/VU
annika	9>Ak
annika brandt	FGGa
anno	F<Ed
anno #	DLHa
anno _ #	HJEa
anno a	XK<Y
anno scolastico	?JaB
annual	A@Fh
annual _ :	DJ?e
annual _ instruction	XLX;
annual _ is	JHaA
annual debit	XLX;
annual debit instruction	XLX;
annual fee	HH@b
annuel	W@^<
annuelle	B9Ka
annuelle est	9KaM
annulation	D<j6
annule _ remplace	F0s<
annule et	F0s<
annule et remplace	F0s<
annuleren	JAj5
annuleren _ tot	LIa=
annuleren kan	LIa=
annuleren kan tot	LIa=
annuleringskosten	5*nL
annuleringskosten #	?6iB
annuleringskosten # %	A7s"
annuleringskosten _ #	H>f;
annuleringskosten _ %	A7s"
annuleringskosten ¤	H>f;
annuleringskosten ¤ #	H>f;
annulla	I3r9
annulla _ sostituisce	J4p:
annulla e	J4p:
annulla e sostituisce	J4p:
annullamento	>-}'
annullamento _ autotutela	MHa>
annullamento in	MHa>
annullamento in autotutela	MHa>
annullata	;YT?
annullata _ effettuare	FaDM
annullata non	Ed@M
annullata non effettuare	FaDM
annullati	LCg6
annullato	;z1-
annullato _ autotutela	DiA7
annullato dal	Ie<D
annullato e	CaCE
annullato in	DiA7
annullato in autotutela	DiA7
annulliert	Au/+
annulliert #	@q9.
annulé	5^S:
annulé _ de	J:eC
annulé _ non	ISZ1
annulé et	Lf;<
annulé la	N?g>
annulé le	@@v%
annulé par	B[X:
annulée	;z=3
annulée _ remplacée	J^@I
annulée avant	Ic??
annulée et	J^@I
annulée et remplacée	J^@I
année	TW']
another	BEcL
another method	ENd>
another way	>Gq4
anpassen	9Ek5
anrufen	D<7h
ans	aP5O
anschlus	GK>e
anschluss	I?c?
ansonsten _ sie	MPf;
ansonsten überweisen	MPf;
ansonsten überweisen sie	MPf;
answer	E?L]
ante	*E[[
ante _ #	*9Se
ante _ día	CFc@
ante _ envío	Lf6C
ante _ la	EGk7
ante _ sat	GaDC
ante _ vencimiento	LLg9
ante de	==^L
ante de la	EGk7
ante del	+FV]
ante del #	)9Nj
ante del día	CFc@
ante del envío	Lf6C
ante del vencimiento	LLg9
ante el sat	GaDC
anteil	I4Ic
anteil :	=DMY
anteil : #	=DMY
anteil _ #	=DMY
anteil an	<Ee<
anteilig	56j<
anteilig _ #	57g?
antelación	DCaF
anterior	""bj
anterior _ #	@JFc
anterior _ ¤	/1lC
anterior zero	02t-
anterior zero ¤	02t-
anticipada	J?e>
anticipada :	KBb?
anticipare	_J@D
anticipato	E<aO
anticipato _ #	KDb?
anticipato ¤	KDb?
anticipato ¤ #	KDb?
anticipo	Q*]H
anticipo _ #	bB@E
anticipo _ ¤	+2iJ
anticipo zero	.4x)
anticipo zero ¤	.4x)
anticipé	E?QV
anticipée	JGh7
antigua	;MeD
antrag	;4p9
antrag _ der	C?j7
antrag auf	H=h6
antwoord	G>=e
antérieur	/&e^
antérieur :	2,q9
antérieur : zero	2,q9
antérieur _ zero	2,q9
anual	K9Da
anual de	_E=Q
anula	>;s8
anula _ sustituye	F9iA
anula el	KDaA
anula la	D>cJ
anula y	F9iA
anula y sustituye	F9iA
anulación	@O[,
anulación _ la	GaIB
anulación de	@>l)
anulación de la	GaIB
anulada	<yE,
anulada _ #	ICi9
anulada _ aviso	D?O[
anulada _ la	LOa;
anulada _ oficio	FaBE
anulada con	GFb?
anulada de	FaBE
anulada de oficio	FaBE
anulada el	GBl5
anulada la	Lc?D
anulada no	JcBH
anulada por	Lg9E
anulada sin	@<^V
anulada sin aviso	D?O[
anulado	<WV%
anulado por	>eE9
anwalt	XD@V
any	/<Za
any _ by	KNBa
any _ or	LM:e
any _ paid	LOe:
any _ return	OOf:
any _ to	ILaB
any branch	AL?d
any time	@AAf
anyone	EJFc
anyth	m?<<
anzahlung	-"qC
anzahlung #	00aH
anzahlung _ #	WBZ7
anzahlung _ ¤	-2iJ
anzahlung vom	WBZ7
anzahlung vom #	WBZ7
anzahlung zero	23v)
anzahlung zero ¤	23v)
aov	YIQ=
août	G<ZO
apart	.-k?
apartado	BCDc
aparte	B>ZV
apertura	D=Ga
apertura _ expediente	H?H]
apertura de	H?H]
apertura de expediente	H?H]
apl	RF[<
apl est	SFX>
aplicada	7"~+
aplicada _ a	I8gB
aplicada saldo	H=dE
aplicado	L7XL
aplicado :	BBGa
aplicado : #	ILb>
aplicado _ #	ILb>
aplicado _ de	UGW:
aplicado _ pagar	bFC<
aplicado _ saldo	ANaJ
aplicado a	6AdA
aplicado por	^A1c
aplicado su	ANaJ
aplicado su saldo	ANaJ
aplicado vale	UGW:
aplicado vale de	UGW:
aportación	BKd?
apoyo	8<j:
app	W7MP
app scannen	BF<d
apparecchio	^[A<
appartement	><:p
appartement #	AAFh
appartient	IIc@
appartient de	IIc@
appeal	5gW2
appeal _ been	GYV6
appeal _ the	I@g>
appeal has	FYV7
appeal has been	GYV6
appear	@HWR
appel	1JRa
appel _ #	46cH
appel de	>UQP
appel du	C<c@
apple	w:6&
appli :	MKd=
appli : ¤	MKd=
appli _ your	<IdC
appli _ ¤	MHe<
appli to	9Fj?
appli to your	<IdC
applicano	LK?^
applicano _ interessi	LLAa
applicano gli	LLAa
applicano gli interessi	LLAa
applicata	ACm2
applicati	LK>_
application	/<aO
application _ financial	JZ<R
application for	8KMZ
application for financial	JZ<R
applicato	T<c4
apply	N;4k
apply _ you	@I^K
apply _ your	aL@C
apply for	HD9h
apply to you	@I^K
apply to your	aL@C
appointment	99v3
appointment #	JLf:
appointment _ #	JKm2
appointment _ charg	8=g>
appointment are	8=g>
appointment are charg	8=g>
approv	][L8
approv #	nG82
approv # :	nG82
approv _ #	EZ?J
approv _ :	nG82
approv and	>a:R
approv at	GZ?I
approv at #	GZ?I
approval	fc73
approvare	9cT4
approvare in	DaS;
approvato	<@XU
appuntamento	B@aJ
appuntamento _ in	HCe<
appuntamento disdetto	HCe<
appuntamento disdetto in	HCe<
apr	LJ8a
apr #	UO;O
apr # #	9HBf
apr _ #	6FBh
apr jun	4?Fi
apremio	<<TU
april #	T><Y
april # #	9BAk
april # :	3MGp
april # to	COLa
april # ¤	4MHo
april _ #	2>=s
april _ :	3MGp
april _ to	;c=L
april _ ¤	GLAf
april's	JPe<
aprile	aGHB
aprile #	GE:e
aprile _ #	/=<q
aprobado	aFD=
aprobar	2b_1
aprobó	FLBa
aprè	F@XU
aprè _ #	ABbB
aprè _ :	a<V1
aprè _ de	9F]N
aprè le	<:i@
aprè le #	ABbB
aprè mutuelle	9Il8
aprè mutuelle :	9Il8
aprè paiement	[:_+
aquí	?WBa
arbeidsloon	G?=h
arbeidsongeval	V?a7
arbeit	<>Be
arbeitgeber	r6J"
arbeitgeber _ den	aGW2
arbeitgeber _ die	RCa5
arbeitgeber führt	aI@F
arbeitgeber führt den	aI@F
arbeitszeit	?T;Z
arbeitszeit #	B:Ce
arbeitszeit # std	EAIa
arbeitszeit _ std	EAIa
archiv	<p65
archiv _ pas	Ab@E
archiv ne	Bc>E
archiv ne pas	Ab@E
archivado	=nA4
archiviato	6w2*
archiviato nessuna	Ai@3
archivio	@nC6
archivio non	Hg8C
archivo	=q;7
archivo no	Ef8B
are	A7Mh
are _ #	?Z<Y
are _ due	K<d@
are _ enroll	9FaE
are _ for	aN=T
are _ from	9<m5
are _ in	_8_=
are _ liable	>EcB
are _ on	?F?h
are _ to	1DP]
are _ until	VJ@U
are _ up	A_S:
are accept	JNc:
are added	@JaH
are charg	48hO
are charg in	8<m:
are enroll	gG7<
are enroll in	gG7<
are exempt	:=d>
are in	BHDc
are includ	=Kf<
are made	H^T9
are not	V:KT
are not enroll	9FaE
are now	7D]L
are on	EIAb
are paid	_GO?
are payable	>IYO
are payable by	FMb?
are payable in	EJBc
are paying	]GN=
are paying the	]GN=
are requir	BOJa
are requir to	BOJa
are shown	ZSH<
are shown for	aX??
are still	D9aI
are still due	K<d@
are ¤	?GBg
are ¤ #	?GBg
area	ACIc
aren't	E>RX
around	RB:^
around #	^H@R
arrangement	ZH;T
arrear	8<Jc
arrear ¤	FFc>
arrear ¤ #	FFc>
arreglo	>ACd
arretrati	.5lK
arretrati _ zero	/7r5
arretrati ¤	/7r5
arretrati ¤ zero	/7r5
arriendo	<:[X
arriv	7<Ra
arriv _ #	BMLa
arriva	a@8P
arriva solo	dG>=
arrivata	;d4T
arrive	5T3]
arrivo	6_FJ
arrêter	@CE^
art	<7=t
art #	4;.|
art # :	>H:j
art _ :	>H:j
articl	LM8e
article	9U?X
article #	;UAV
artikel	=VRN
as _ #	<FGf
as _ :	DDFa
as _ as	I@VS
as _ by	HIh7
as _ courtesy	EdN6
as _ goodwill	BaP9
as _ is	MMCa
as a	6fQ8
as a courtesy	EdN6
as a goodwill	BaP9
as bill	G9j6
as of	6IYX
as of #	BJKa
as soon	>B^N
as soon as	>B^N
as the	:d>N
as usual	eF<E
as your	GEaB
ascenseur	@DGb
ascensor	-5Bq
ascensor #	=J>f
ascensor no	BBdJ
asegurado	69r3
asegurado :	7D^T
asegurado : #	FNaC
asegurado _ #	FNaC
asegurado _ ¤	ALh7
aseguradora	V5CU
aseguradora :	-DTd
aseguradora el	hHH8
ash	ADFa
asilo	X::O
asistencia _ gratuita	ECb>
asistencia jurídica	ECb>
asistencia jurídica gratuita	ECb>
asistencia se	GIaH
ask	;?Kd
ask _ bank	]LM>
ask _ for	K_Z7
ask _ to	EH=d
ask for	>8Hc
ask the	JM?a
ask you for	K_Z7
ask you to	EH=d
ask your bank	]LM>
asked	P8@]
asked for	XB8R
asociación	8g7C
asociada	aK?L
aspetta	>JXQ
assegni	KGd8
assegno	99q.
assegno tornato	?>h6
assemblea	@Y;[
assenza	BBg=
assenza _ riscontro	HKb@
assenza di	BBg=
assenza di riscontro	HKb@
assess	V,>a
assess value	:6Dn
assessment	AHBg
assessment #	@@Fj
assessment _ #	BCIe
assessment _ your	QBV9
assessment from	QCV7
assessment from your	QCV7
assicurazione	h7O;
assicurazioni	:<?h
assistance	OcE=
assistenza	EQ?X
association	76Cl
associativa	aI@B
associativa _ addebitata	aKBB
assolta	>BVR
assolta _ modo	?EZL
assolta in	?EZL
assolta in modo	?EZL
assunta	D@?e
assur	DDEa
assuranc	<A<j
assurance	73Ml
assurance _ :	?I_G
assurance décennale	ECEa
assurance nous	VIV>
assurantiebelast	DCBd
assurantiebelast #	DCBd
assurantiebelast # %	DCBd
assurantiebelast _ %	DCBd
assureur	mG:0
assuré	b_)K
asume	f6;F
asume la	hDA4
asunto	8>2m
asunto :	<A4i
así _ la	DFe:
así que	2]UA
así que la	DFe:
at	LBJa
at #	JJ-m
at # #	EJ@b
at # %	BU4a
at # :	@NHa
at _ #	H>H_
at _ %	@T4]
at _ :	@NHa
at _ branch	KM@_
at _ by	bG=B
at _ end	aK@D
at _ in	REb<
at _ moment	CNbB
at _ office	YJ@S
at _ on	=HFd
at _ post	FHf=
at _ request	BN_?
at _ the	IcM<
at _ three	IMc>
at a	@J7j
at any	@GPZ
at any branch	KM@_
at any post	LLe<
at least	@JWO
at least three	IMc>
at reception	<E[N
at source	f>],
at source by	bG=B
at the	O?PV
at the end	aK@D
at the moment	CNbB
at the office	YJ@S
at the time	INb?
at your	;>ZV
at your request	G>]L
at ¤	P?NQ
at ¤ #	P?NQ
atelier	A@Ec
atención	:>@i
atención al	>B9g
atención de	DH@b
atender	A@QY
atenderá	oD1=
atenderá _ recibo	hF8@
atenderá el	cH>B
atenderá el recibo	cH>B
atentamente	>:Ai
att	?CAb
attach	;QIY
attach _ void	GGb@
attach a	GDf<
attach a void	GGb@
attachment	TK_;
attachment _ earning	TK_;
attachment of	TK_;
attachment of earning	TK_;
attend	-AfL
attendiamo	8>]Z
attendiamo _ suo	;B_V
attendiamo il	8>W_
attendiamo il suo	;B_V
attendu	4g7O
attendu _ #	ADEb
attendu le	ADEb
attendu le #	ADEb
attente	2ab-
attente de	6]Y3
attesa	.:s/
attesa di	CGa?
attestation	AGg?
attestato	JE>b
attiva	c5=T
attiva :	TM8_
attiva _ domiciliazione	GIh:
attiva _ prossima	@JaL
attiva _ utilizzare	fF<7
attiva dalla	;Hh@
attiva dalla prossima	@JaL
attiva la	GIh:
attiva la domiciliazione	GIh:
attiva non	TCP=
attivata	@B_V
attivato	ZYI0
attivato _ domiciliazione	eB?4
attivato _ in	@LaH
attivato l'addebito	:JgE
attivato l'addebito in	@LaH
attivato la	eB?4
attivato la domiciliazione	eB?4
attivazione	H<^U
attivazione _ #	2CfI
attivi	7EaO
attivi _ domiciliazione	@GeB
attivi l'addebito	@KKY
attivi la	@GeB
attivi la domiciliazione	@GeB
attivo	f4ID
atto	FC7g
attorney	@ACf
attract	HH>e
au #	BAJa
au # #	<PSU
au # er	aKGB
au # février	CFHe
au # janvier	>F<i
au _ #	9NN[
au _ :	F?TV
au _ automatique	9Hn1
au _ avant	IH@a
au _ de	BcGF
au _ des	@bJ<
au _ er	aKGB
au _ février	CFHe
au _ janvier	>F<i
au _ montant	aEa9
au _ par	k>7B
au _ préautorisé	9Bg=
au _ tard	@HHc
au _ votre	TLU@
au bailleur	a>Q?
au bailleur :	?CdB
au cabinet	^@W6
au cabinet votre	HNa@
au capital	>IIe
au capital de	>IIe
au client	G?a<
au delà	;<Ee
au delà de	KLa@
au débit	[>S4
au débit de	fH9C
au débit du	bJA@
au débit préautorisé	9Bg=
au guichet	;@dB
au lieu	VH]?
au lieu de	VH]?
au locataire	OAa:
au logement	>FWQ
au loyer	D^K?
au loyer de	D^K?
au moin	KK?a
au nouveau	aEa9
au nouveau montant	aEa9
au plus	AHHc
au plus tard	@HHc
au prélèvement	PEa)
au prélèvement automatique	9Hn1
au recouvrement	<Mh4
au recouvrement de	DWY<
au réseau	DEDc
au solde	Cb?B
au titre	Vb:;
au titre des	BcB=
au trésorier	=FcC
au verso	4F_T
au zoo	K_?E
aubry	a>>G
auch	*)Qi
auch _ die	JEh7
auch _ im	:Hv&
auch bar	AEEa
auch wenn	AJb@
auction	CKLa
aucun	.mY7
aucun _ attendu	IaE>
aucun _ enregistré	?<g9
aucun _ n'est	7kS.
aucun avoir	EBe<
aucun escompte	JDe:
aucun escompte n'est	JDe:
aucun frai	JM?a
aucun paiement	;e@?
aucun règlement	Te89
aucun règlement attendu	IaE>
aucun versement	R[3U
aucune	^P6R
aucune _ n'est	gW1J
aucune démarche	]C=T
aucune démarche n'est	mE59
auf	)fLR
auf #	A4]S
auf # ¤	D7aI
auf _ #	Ye6:
auf _ forderung	FTX=
auf _ ist	?P?^
auf _ konto	96Ra
auf _ mahngebühr	J7j<
auf _ rechnung	[?V@
auf _ rückseite	Q?ZH
auf _ schreiben	BF@a
auf _ vereinskonto	HGFa
auf _ wunsch	FCe=
auf _ zeit	F?G^
auf _ ¤	8dI?
auf antrag	C<_G
auf das	>Z=S
auf dem	7=^O
auf dem konto	@CVQ
auf den	,aHQ
auf der	O4eD
auf der rückseite	Q?ZH
auf die	-a_4
auf die forderung	FTX=
auf die mahngebühr	J7j<
auf diesem	BC=c
auf einmal	H@9j
auf es	@QCZ
auf es ist	@QCZ
auf firma	RFZ:
auf ihre	69a]
auf ihrem	]GP>
auf ihren	BAf?
auf ihren wunsch	FCe=
auf unsere	HC>b
auf unserem	>BDe
auf unserem konto	DFEa
auf wunsch	4Es)
auf zero	:i87
auf zero ¤	:i87
aufbewahren	>1bK
aufgehoben	)|T"
aufgehoben die	Ia<C
aufgehoben eine	Gb>D
aufgehoben und	H-q8
aufgerechnet	p881
aufgrund	g?;:
aufnahme	@AGg
aufnahme #	CGJb
aufs	5h;;
aufs haus	;kB5
aufschiebende	?<ZN
aufschiebende wirkung	?<ZN
auftrag	8LRX
auftrag !	EHDa
auftrag _ ausgeführt	Jc@<
auftrag nicht	Jc@<
auftrag nicht ausgeführt	Jc@<
auftraggeber	6@k<
auftraggeber bitte	HBa?
aug	[A>J
aug #	[A>J
august #	KB2f
august # #	CGKb
august _ #	AEDe
aunque	>=aK
auprè	?<VU
auprè _ votre	PH_>
auprè de votre	PH_>
auprè du	EE9d
aus	jLM1
aus _ #	F+l;
aus _ abrechnung	Ga>F
aus _ erlassen	Ib;E
aus _ letzten	EGbC
aus _ nicht	?h>>
aus dem	c5O<
aus der	HT:a
aus der letzten	EGbC
aus dieser	HaB@
aus dieser abrechnung	HaB@
aus kulanz	(iZ(
aus kulanz erlassen	Ib;E
aus unseren	>BDa
aus wird	A9aQ
ausdruck	=n:/
ausfallhonorar	3)w4
ausfallhonorar #	JFaA
ausfallhonorar # ¤	JFaA
ausfallhonorar _ #	>CF_
ausfallhonorar _ ¤	JFaA
ausfallhonorar für	EAe:
ausfertigung	eC9B
ausfüllen	;Gk9
ausfüllen und	=Hk7
ausgebucht	+{>(
ausgebucht _ #	7iX1
ausgebucht _ machen	Ed?;
ausgebucht am	9k76
ausgebucht am #	9k76
ausgebucht und	Bj69
ausgebucht und machen	Ed?;
ausgeführt	HM@b
ausgeführt am	5:Bm
ausgefüllt	8Bp/
ausgefüllt _ an	>Ie;
ausgefüllt zurück	>Ie;
ausgefüllt zurück an	>Ie;
ausgeglichen	l>N(
ausgeschlossen	?IXN
ausgestellt	6jZ.
ausgleich	>[c.
auslagen	c3;F
ausreichende	WB@Q
ausreichende deckung	WB@Q
ausscheiden	?Be>
aussi	@>5l
austritt	>]W:
auswei	;AEh
auszug	=?_T
auszug aus	BB?b
authoris	AADa
authorisation	aAZ:
authority	U32[
authoriz	Y:a=
authoriz _ :	OF[8
authoriz _ of	cMG=
authoriz debit	SDa2
authoriz debit :	HG_<
authoriz payment	fKH8
authorize	:Lh?
auto	<0Lf
auto #	WE9S
auto # #	aIFA
auto _ :	V=V1
auto _ on	gNF:
auto collect	RDY)
auto collect :	RDY)
auto pay	Z=^"
auto pay :	^DM1
autobú	T;XI
automatic	cAGE
automatic _ on	cNG?
automatic payment	^KW4
automatic payment on	cNG?
automatica	M>WO
automatically	W>UC
automatically _ the	fL@>
automatically from	bLBC
automatico	d8V)
automatico :	SD]5
automatico : no	6Dl3
automatico _ #	pH<1
automatico _ carta	dK:H
automatico _ conto	lK2H
automatico _ no	6Dl3
automatico con	MG9^
automatico dalla	fI=:
automatico il	bMDD
automatico il #	bMDD
automatico non	7Gm7
automatico per	9CfD
automatico su	qK0L
automatico su conto	oK2L
automatique	a=DJ
automatique !	=Je>
automatique : #	KOb=
automatique : non	1CYX
automatique _ #	[MX;
automatique _ non	1CYX
automatique _ pas	gF;A
automatique et	NHa<
automatique ne	gF;A
automatique ne pas	gF;A
automatiquement	aEBJ
automatisch	O:TN
automatisch _ ?	EIf7
automatisch _ van	WKY>
automatisch af	HE]@
automatisch afschrijven	<JbK
automatisch betalen	CIaD
automatisch betalen ?	EIf7
automatisch bezahlt	fM??
automatische _ :	?Gf3
automatische _ ?	AOaJ
automatische _ is	9Hm1
automatische _ machtig	aOAH
automatische incasso :	?Gf3
automatische incasso ?	AOaJ
automatische incasso is	9Hm1
automatische incasso machtig	aOAH
automática	[D>S
automáticamente	vJ*<
automáticamente _ su	iN9E
automático	i%f"
automático !	>LbD
automático :	c:@J
automático : no	K=NV
automático _ #	pG.9
automático _ de	@>eF
automático _ no	K=NV
automático _ tarjeta	PCV9
automático _ terminada	[K@I
automático a	U?S5
automático a su	oG3J
automático a tarjeta	MBX:
automático cbu	[K@I
automático cbu terminada	[K@I
automático con	iL7?
automático con tarjeta	aO?L
automático dado	@>eF
automático dado de	@>eF
automático vto	aL;I
automático vto #	aL;I
automático y	:Gn2
autopay	i(z"
autopay :	4Af@
autopay : not	6DRS
autopay : off	7Fj8
autopay _ #	V>e/
autopay _ begin	HLa@
autopay _ for	fF:>
autopay _ never	?DZI
autopay _ not	d;EK
autopay _ off	%8hI
autopay _ on	nB46
autopay and	=D]F
autopay and never	?DZI
autopay do	i>85
autopay do not	i>85
autopay is	T5KM
autopay is off	,:aR
autopay is on	mB57
autopay off	19k7
autopay on	j;N2
autopay payment	iMV0
autopay schedul	qA13
autopay schedul #	gF<;
autopay schedul for	fF:>
autopay will	VK^9
autopay will begin	HLa@
autor	a?X4
autorisez	DKd=
autorización	b^I"
autorización #	jAG)
autorizado	RG_>
autorizza	<Co2
autorizza il	EGf:
autorizzata	a:I;
autorizzato	Q?f<
autorizzazione	aBE?
autorizzo	AGcC
autorizzo _ banca	AGcC
autorizzo la	AGcC
autorizzo la banca	AGcC
autotutela	=S[@
autotutela respinta	EBc>
autr	0<jP
autr _ :	;Lk5
autr client	HMa>
autr client :	HMa>
autre	>B]N
autre avis	JF;d
autumn	<;<k
autumn term	EJDc
aux _ de	=[U<
aux dépen	J0l0
aux frai	AaR;
aux frai de	AaR;
außerordentlich	@A;e
av	6PHa
available	04Gk
available in	DA?c
available to	E9<g
avance	VAa8
avance _ :	aKAG
avance _ refusée	CFaA
avance immédiate	YDU>
avance immédiate :	aKAG
avance immédiate refusée	CFaA
avant	?DSY
avant _ #	1BX[
avant _ aucun	Ic??
avant _ date	FJe>
avant l'échéance	Ia@R
avant la	?GYM
avant la date	KNg6
avant le	=>aR
avant le #	0AYZ
avec _ de	BC7k
avec _ document	H>^G
avec _ rib	IKaD
avec la	CKaB
avec le	Y>=[
avec un rib	IKaD
avec vos	]7Z;
avec vos document	H>^G
avec votre	i?L2
avenu	Fe?9
avenue	Gd=K
aver	aHE<
avería	F8UY
avez _ entre	L?cC
avez _ le	O@Y4
avez _ réglé	ICaJ
avez choisi	SFS;
avez choisi le	VEO:
avez déjà	ICaJ
avez déjà réglé	ICaJ
avez réglé	L?cC
avez réglé entre	L?cC
avez une	aGJ9
avis	HF,l
avis _ contravention	>OB[
avis _ est	T=@Z
avis _ prélèvement	p@?"
avis d'échéance	5LHZ
avis de	ZT.S
avis de contravention	>OB[
avis de prélèvement	p@?"
aviso	]7IP
aviso _ #	BB9f
aviso _ cobro	;>=e
aviso _ de	n<23
aviso de	H0-s
aviso de cobro	;>=e
aviso previo	n:/7
avoid	AA6m
avoir	GlM"
avoir _ #	DKa@
avoir _ a	?h8B
avoir _ av	Ha?C
avoir _ de	Ga@@
avoir _ reste	HCaH
avoir _ sur	:eC@
avoir _ ¤	="{I
avoir déduit	FBcF
avoir déduit reste	HCaH
avoir n	@o87
avoir n a	Kg<B
avoir n av	Ha?C
avoir pour	C;i;
avoir total	2q57
avoir total sur	:eC@
avoir zero	="{I
avoir zero ¤	="{I
avon	]A7W
avril	T::V
avril #	M@:X
avv	A<Eh
avvenuto	-AnA
avviene _ #	[HQ8
avviene in	OJ_<
avviso	<a=R
avviso _ #	?DGb
avviso _ e	F=m4
avviso _ in	EdF:
avviso _ pagamento	97;j
avviso _ scadenza	?VBQ
avviso annulla	KCc@
avviso annulla e	KCc@
avviso annullato	DfC9
avviso annullato in	EdF:
avviso del	B@Ha
avviso di	2G1i
avviso di pagamento	97;j
avviso di scadenza	?VBQ
avviso pagopa	[=W7
away	LD2e
ax	m@=3
axle	EAGb
axs	BK<e
ayant	=]Z?
ayuda	1>aW
ayuntamiento	fJ(W
ayuntamiento _ el	b<E@
ayuntamiento _ esta	bE?B
ayuntamiento asume	h9C8
ayuntamiento de	57:s
az	U26]
az #	a@?H
azienda	4MFa
aziendale	V?^5
azul	>DUZ
años	?:=j
aún	?DeA
aún no	?DeA
b	GH8g
b #	ZD>P
b :	AF>f
b : #	CGBc
b _ #	J?=e
b _ withheld	JJ[=
b premium	JJ[=
b premium withheld	JJ[=
b v	^[;=
ba	7@hP
baas	aFK<
baas _ de	aFK<
baas betaalt	aFK<
baas betaalt de	aFK<
back	9?Sb
back _ #	<W;Z
back _ credit	IDc?
back _ your	SFi/
back by	GJEa
back from	XGa.
back from your	XGa.
back into	JDb?
back of the	IN@a
back on	;CEi
back to	@IYQ
bacs	r%74
bad	B>:k
badge	NAd?
badge _ désactivé	DJb@
bags	;EAh
bailleur	ZcA.
bailleur :	?CdB
bailleur : #	?CdB
bailleur _ #	?CdB
bailleur et	eJ:D
bailleur renonce	=h:9
baja	-hDJ
baja _ #	6w56
baja _ :	B=@d
baja _ el	=CNZ
baja _ la	=f?E
baja comunicada	KBg7
baja de	L^<a
baja el	=aGI
baja el #	Fd6O
baja en	=gS-
baja en la	AaR:
baja por	Le@@
baja tramitada	=:aU
bajío	CBAc
bakker	@=Ce
balanc	7@Hg
balanc _ for	@JHa
balanc payment	9EBg
balanc payment for	@JHa
balance :	I<I_
balance : ¤	I<I_
balance _ #	0>[Y
balance _ by	Gd>?
balance _ due	J?MZ
balance _ from	AFbC
balance _ low	@Gl4
balance _ now	CFf;
balance _ on	TJf1
balance _ pay	=@hB
balance _ payable	?>l5
balance _ this	QZ<Q
balance _ to	7>m5
balance _ zero	X4JU
balance _ ¤	VE=_
balance after	8F_K
balance by	HJ:i
balance by #	HLAd
balance clear	HeC<
balance clear by	HeC<
balance due	X2FY
balance due ¤	a>)a
balance for	HLDa
balance forgiven	Ah;7
balance in	EG<e
balance is	B>gB
balance is now	CFf;
balance is your	IMb8
balance nil	XXC?
balance now	=Ye-
balance now payable	?>l4
balance owing	?=>e
balance remain	>Ej:
balance remain from	AFbC
balance to	Q>aG
balance to pay	=@hB
balance too	@Gl4
balance too low	@Gl4
balance ¤	O1TW
balance ¤ #	"=aV
balance ¤ zero	[4JS
balie	W<XC
balie van	DLe<
banca	X8_:
banca _ #	d99E
banca _ debitore	CLaI
banca _ ha	CJh7
banca _ la	eG>9
banca _ non	fI<C
banca a	XFS9
banca ci	>JdA
banca del	@GYV
banca del debitore	CLaI
banca e	>Kl6
banca il	^7KE
banca il #	_85G
banca l'addebito	cL>G
bancaire	[?^3
bancaire #	LIa5
bancaire _ été	BJbC
bancaire a	AJbD
bancaire a été	BJbC
bancaire ou	?KL]
bancaria	r<AC
bancaria :	O>OR
bancaria : no	5F^K
bancaria : non	1FQZ
bancaria _ attiva	aL0a
bancaria _ no	5F^K
bancaria _ non	1FQZ
bancaria attiva	bL?@
bancaria en	eNB>
bancaria è	WH[=
bancario	a6Q@
bancario finanziario	>AAc
banco	a2Y=
banco :	_?V9
banco ;	>KeE
banco _ #	L2]I
banco _ :	@G]E
banco _ con	aIK@
banco _ devolvió	9FZX
banco _ devuelto	9H[Q
banco _ día	fJ@<
banco _ el	Bf9=
banco _ enero	aAY:
banco _ este	cE@E
banco _ ha	4>S[
banco _ no	EDo)
banco _ siempre	bCAE
banco a	iJ8=
banco como	fB<C
banco como siempre	bCAE
banco el	N?UL
banco el #	@;ZW
banco el día	fJ@<
banco en	e?M4
banco ha	9H[Q
banco ha devuelto	9H[Q
banco junto	cK?>
banco junto con	cK?>
banco me	=Df@
banco no	a6c4
banco nos	/<Q_
banco nos ha	4>S[
bancomat	X>AX
bancomat _ ritiro	aJE@
bancomat al	aJE@
bancomat al ritiro	aJE@
bancontact	y3A3
bancontact _ #	u>E+
band	=;Hh
band d	DCHa
banda	a7U5
bank	Q:[R
bank #	c=5F
bank # #	]>;J
bank :	BCdE
bank _ #	O8_H
bank _ :	=M=f
bank _ build	@Mg@
bank _ customer	i@;6
bank _ de	T>JQ
bank _ die	HMe>
bank _ do	c?A=
bank _ einbehalten	cBG6
bank _ on	iMF5
bank _ or	BK=c
bank _ our	@E_E
bank _ pay	aMJ@
bank _ please	>KN]
bank _ scannen	BF<d
bank _ to	:HT^
bank _ ¤	GOb@
bank a ¤	GOb@
bank account on	bNL:
bank and	IMc>
bank app	BE<e
bank app scannen	BF<d
bank detail	=AIb
bank die	CN?a
bank draft	n8S(
bank draft customer	i@;6
bank draft do	c?A=
bank gelieve	JN^?
bank gestorneerd	?KcE
bank hat	HMe=
bank hat die	HMe=
bank heeft	4Am8
bank heeft de	BKaF
bank nicht	6Bm<
bank on or	IM9^
bank op	SH_@
bank op #	SH_@
bank or	ANaH
bank or build	ANaH
bank refus	9GaI
bank sent	@K9g
bank tell	EJcH
bank tell us	EJcH
bank teruggeboekt	?KhA
bank to	@MaD
bank transfer :	>N@d
bank transfer to	ANHa
bank turn	VIf1
bank voert	hB<8
bank voert de	eD=9
bank will	EIAd
bank will pay	aMBC
bank zurückgegeben	;KfF
bank zurückgewiesen	9LeJ
bankeinzug	~(d"
bankeinzug #	aES8
bankeinzug :	7@f=
bankeinzug : nein	8Bb@
bankeinzug _ #	j;A2
bankeinzug _ nein	8Bb@
bankeinzug _ sie	GIe>
bankeinzug _ wir	JLf:
bankeinzug sparen	GJaB
bankeinzug sparen sie	GJaB
banker	]JQ>
banker for	]JQ>
banker's	aHP8
banker's order	aHP8
bankgebühr	A;SS
bankomat	kM;E
bankspesen	IDd<
bankverbindung	6:RY
banque	M@VL
banque _ a	aGL@
banque _ le	THV8
banque _ versera	eI>?
banque le	:HEc
banque le #	:HEc
banque nous	a@T2
banque nous a	aGL@
banque nous versera	eI>?
baobab	F@Fa
bar	_@@P
bar _ am	rIH+
bar bezahlt	vGC%
bar bezahlt am	rIH+
barn	??Be
barra	>DRT
barzahlung	>FM[
base	,V?U
base all'isee	<f8<
base imponible	C>Ec
base rate	?D@g
basislastschrift	l?97
basislastschrift mandat	cEC=
basisschool	>?Cg
basisschool de	>?Cg
basisverzeker	==Ad
basso	69hD
basta	D6TY
battery	CDGc
bau	^CT>
bay	E4cX
baz	C<Ec
baño	@V?U
be #	?B@n
be # #	?EDl
be _ #	KB8e
be _ :	eH<>
be _ at	?K<l
be _ automatically	K=_-
be _ before	?MN]
be _ by	UG=a
be _ debit	]NV<
be _ first	IMc;
be _ for	-PaW
be _ from	XGa>
be _ in	X62a
be _ off	ND@[
be _ on	oF?9
be _ online	IMBa
be _ over	@NLa
be _ the	JIBa
be _ this	FcC=
be _ through	^LS=
be added	CE>b
be cancell	DDi>
be cancell if	LKk2
be charg	n_K)
be charg for	Ca^5
be charg on	hND9
be charg to	bOF@
be claim	bIV:
be clear	GMDa
be collect	^DZ2
be collect by	dM:I
be collect from	@G_H
be collect on	cNR8
be collect through	[N]:
be credit	?I]M
be credit to	?I]M
be debit	wF5.
be debit :	aLC@
be debit on	bNI>
be deduct	aJS9
be deduct from	aJS9
be draft	rH>2
be draft from	cMB@
be draft on	hMH9
be given	DFFa
be in	AHFd
be paid	7GfM
be paid by	KHBb
be paid first	IMc;
be paid in	:JGh
be put	OJ@a
be refund	BEaH
be sent	;>8l
be taken	QX[=
be taken on	jI9;
be used	BCj7
be used for	BCh8
be withdrawn	cKN7
beachten	AW<Q
beanstandungen	F?m4
beat	7=;n
beatriz	B6<j
beca	[0f1
beca _ #	W8f1
beca _ :	dKD<
beca _ comedor	PDY;
beca comedor	ZBN>
beca comedor #	ZBN>
beca de	PDY;
beca de comedor	PDY;
beca denegada	>Cd<
beca no	GLl5
because	57Je
because _ card	HMaB
bed :	aF[7
bed _ #	5Jg<
bedankt	Y>:X
bedankt !	bJ>>
bedankt voor	J?D^
bedenktijd	@c[0
bedenktijd opgezegd	IaK=
bedrag	G?eE
bedrag _ #	31^W
bedrag _ automatisch	dL=L
bedrag _ de	>NcH
bedrag _ niet	@GXU
bedrag _ nog	IEb:
bedrag _ nu	CBb?
bedrag _ onder	@Ag:
bedrag _ op	eI;J
bedrag _ overmaken	EMc>
bedrag _ te	aI=J
bedrag _ u	bCK?
bedrag _ uw	DIc=
bedrag _ van	aGEH
bedrag _ verschuldigd	A<o.
bedrag _ via	NJa=
bedrag _ we	SK];
bedrag af	mG92
bedrag er	7HeD
bedrag gaat	aLBK
bedrag in	^L>Q
bedrag is	H8bC
bedrag is nu	CBb?
bedrag over	7<Dd
bedrag rond	:LaY
bedrag rond de	>NcH
bedrag staat	??n2
bedrag staat nog	IEb:
bedrag te	<>RY
bedrag van	4UZN
bedrag van uw	?Ke?
bedrag vóór	=K^I
bedrag vóór #	=K^I
bedrag wordt	aHK@
bedrag wordt automatisch	dL=L
bedrag wordt niet	@Hb@
bedrag wordt van	aM?J
bedrag zelf	>KcF
bedrag zelf overmaken	EMc>
bedrag ¤	?2aG
bedrag ¤ #	?2aG
bedragen	2dMD
been	XW?N
been _ and	SfB8
been _ by	Q_Q:
been _ for	P:7a
been _ from	g<S-
been _ in	PV>T
been _ off	2bTC
been _ this	JFb=
been _ to	j1=F
been accept	G^?M
been added	]GM<
been approv	??Cc
been cancell	A_X6
been cancell and	MUU@
been charg	^WS+
been charg to	aHD?
been credit	9]Z=
been credit in	;bGM
been deduct	SDa5
been deduct from	SDa5
been in	aHF?
been invoic	aGB>
been paid	C:<k
been paid in	Z@CS
been receiv	BEBa
been replac by	EU]<
been supersed	Cb@E
been supersed by	Cb@E
been taken	XQY2
been taken from	bABI
been taken off	9Wd5
been waiv	=fA6
bees	CBEa
before	@N;l
before #	C[5^
before # #	>FFl
before # april	DcC=
before # january	FZ:U
before _ april	DcC=
before _ is	JOc>
before _ january	FZ:U
before _ minimum	NN_@
before dispatch	LaC@
before i	GMFa
before the minimum	NN_@
before then	HE?b
before you	>CDe
befreit	>a_8
befreit _ von	EEa?
befreit nicht	EEa?
befreit nicht von	EEa?
befreiung	>Vf,
befreiung _ der	A^Q=
befreiung _ rundfunkbeitrag	G@h7
befreiung von	A^Q=
befreiung von der	A^Q=
beförderungsentgelt	?cU:
begin	5?Kg
begin #	=EHd
beginn	O>D]
beginn #	BEFd
begint	<C:i
begleichen	H?ZL
begleichen _ #	JMCa
begleichen _ bitte	LNb=
begleichen _ den	ILAa
begleichen _ die	FLbB
begleichen _ direkt	aEV0
begleichen bis	IMBa
begleichen bis #	JMCa
begleichen sie	@GdD
begleichen sie bitte	LNb=
begleichen sie den	ILAa
begleichen sie die	FLbB
begleicht	fF:K
begleichung	FHa?
beglichen	_Z<,
beglichen _ #	BdL)
beglichen am	Dg1.
beglichen am #	Dg1.
begrot	8aZ7
begrot _ #	A6f>
begunstigde	?DJa
behalf	IGa?
behalve	3CkD
behandel	@4Ya
behandel _ bij	aJP?
behandel niet	@Ch7
behandlung	66Gn
behandlung _ #	>FDd
behandlung am	AKKa
behandlungskosten	1AT]
beheer	U=RK
beheerder	[=@K
behind	K>;c
bei	/8qN
bei _ #	BFd?
bei _ abholung	aCQ9
bei _ am	8ChO
bei _ bank	]M=Y
bei _ berechnen	DJ<b
bei _ bis	GL7k
bei _ durch	cBV4
bei _ ist	A>j0
bei _ mit	^JJ5
bei _ nicht	/El<
bei _ vorgelegten	_G@G
bei _ zahlung	EK;b
bei _ überweisung	HL=b
bei abholung	RDa7
bei allen	VB<X
bei anmietung	aEO=
bei anmietung vorgelegten	_G@G
bei bankeinzug	DGl4
bei den	Y_@;
bei der abholung	aCQ9
bei der überweisung	IM@a
bei entlassung	XIP>
bei erteiltem	<IH^
bei ihrer	d8OD
bei lieferung	cD8B
bei lieferung am	CL?d
bei mir	EK;e
bei rückfragen	HF?c
bei teilnahme	@NaJ
bei teilnahme am	@NaJ
bei uns	K/P[
bei verspäteter	CD>b
bei zahlung	=HN[
bei zahlung bis	NN=d
bei zahlungsverzug	=CBc
bei zahlungsverzug berechnen	DJ<b
bei überweisung	EJi;
beihilfe	<;p/
beihilfestelle	ObO5
beiliegend	d;1a
beiliegendem	6<Bj
beiliegenden	?DZL
beim	bCCG
being	T?4c
beitrag	NW;Y
beitrag #	5OaH
beitrag :	AI>d
beitrag _ #	IO1f
beitrag _ bis	LJaC
beitrag _ dem	>LHa
beitrag _ ist	D<XO
beitrag _ nicht	?Z]4
beitrag _ sie	^B;a
beitrag _ von	h@>5
beitrag _ wir	M>YM
beitrag für	RR3Z
beitrag von	FC7i
beitrag von #	YC;b
beitrag von dem	>LHa
beitrag wird	aY78
beitrag wird von	aDCD
beitragseinzug	Z==U
beitragsforderung	?h;8
beitragsfrei	0~4"
beitragsnummer	7>=i
beitragsrechnung	:U2b
beitragsrückerstattung	U;^2
beitragsrückerstattung _ es	aBM<
beitragsrückerstattung verrechnet	aBM<
beitragsrückerstattung verrechnet es	aBM<
beitragssatz	=?;g
beiträge	26a]
bekannte	>BUX
bekannte konto	?DVU
bekannten _ abbuchen	>LHa
bekannten konto abbuchen	>LHa
bekommen	d?8?
bel	888n
bel ons	?DFa
belast	z/-0
belast _ de	HKaB
belast met	XL>V
belast op	IK1l
belasten	|@%/
belasten _ kreditkarte	aJE@
belasten ihre	aJE@
belasten ihre kreditkarte	aJE@
belasten wir	bI@F
belastet	~1;%
belastet _ #	q;05
belastet am	l;1;
belastet am #	l;1;
belastingaangifte	9j6<
belastingdienst	4NVT
belastingen #	FBFb
belastingkantoor	B>Ff
belastung	q6]"
belastung _ #	cG7A
belastung _ bitte	;Ck5
belastung _ konto	aLC@
belastung _ lsv	_H?E
belastung ihre	cJ?>
belastung ihre konto	aLC@
belastung per	dE9A
belastung per #	cG7A
belastungsdatum	cCG<
belastungsermächtigung	;Dr,
beleg	1iCA
beleg _ #	<d?>
beleg _ den	HBa?
beleg für	B<^N
beleg für den	HBa?
beleg gs	=bCA
beleg gs #	=bCA
belegart	6p91
belegart :	6p91
belege	IE=e
belege _ sie	KGAa
belege können	JG>b
belege können sie	KIBa
belkosten	ZIR:
bell	=:@k
bellen	:@4o
bellinzona	:GKa
belmonte	CG@a
below	=3p@
below _ #	=K?e
below _ return	HNb@
below and return	HNb@
below are	[FW;
below was	=KcB
ben	>;Ae
benali	C?F_
beneficio	]CO9
benefit	P6_I
benefit _ straight	bJ@@
benefit _ ¤	[Ma4
beni	eL^5
bent _ niet	EaBA
bent _ ¤	L_>Q
bent ons	Aa?P
bent ons niet	EaBA
bent u	;9O_
bequem	0DY^
bequem per	:H:g
bequem von	8Ij4
bequeme	CGa?
bequeme _ !	CGa?
bequeme lastschriftverfahren	CGa?
bequeme lastschriftverfahren !	CGa?
bequemer	6Ah<
berechnen	61U]
berechnen _ #	@>US
berechnen wir	83YW
berechnen wir #	@>US
berechnet	0^W?
berechnet _ zurückgenommen	EaA?
berechnung	Ga<C
berechtigt	D<g=
bereikbaar	IG>c
bereit	j0i"
bereit _ haben	H>g:
bereit _ zero	8@g@
bereit abgezogen	<:hB
bereit beglichen	fD;A
bereit bezahlt	v@01
bereit getilgt	6?6k
bereit gezahlt	7:o6
bereit gezahlt zero	8@g@
bereit im	CPX<
berekend	9b_*
bergsig	BCJb
bericht	:95m
bernasconi	79Bl
beroep	:?^P
beroep gegrond	GaU9
berth	6;9q
berufsgenossenschaft	_=S9
berücksichtigt werden	JKi7
bescheid	*YLU
bescheid _ #	=TUH
bescheid _ aufgehoben	Fj89
bescheid _ den	I8dA
bescheid _ einkommensteuer	ECIa
bescheid ersetzt	I8dA
bescheid ersetzt den	I8dA
bescheid gilt	J?XL
bescheid ist	D]6P
bescheid vom	<STJ
bescheid vom #	=UUD
bescheid wird	GSa6
bescheid über	8Z<a
bescheid über einkommensteuer	ECIa
beschikk	7YTH
beschlossen	AC@c
beschouwen	DbG7
besluit	E@^I
besprochen	cB8M
best	;;=h
bestattungskosten	ZJN?
beste	D50w
beste _ van	CFIa
beste ouder	CGIa
bestehen	<:l4
besteht	ALg0
besteht weiter	E<f9
bestell	4h?K
bestellung	-Pj4
besten	UA;]
bestimmt	<]=S
bestuur	3HdM
bestuur _ je	DV]4
bestuur scheldt	Af;:
bestuurder	]AK=
bestuurder betaalt	_BO6
bestätigt	KDj4
besuch	:b<I
betaal	"Bz?
betaal _ deze	G?bA
betaal _ gemakkelijk	?MaF
betaal _ via	7Dj8
betaal alleen	<Cf?
betaal dan	HJaB
betaal deze	DX[;
betaal je	<I^L
betaal met	DAl2
betaal voortaan	>LbE
betaal voortaan gemakkelijk	?MaF
betaalbewij	?H_K
betaald	T4ZG
betaald _ #	=L:l
betaald _ bancontact	bL?C
betaald _ het	]FJ=
betaald _ ideal	jH4>
betaald _ kunt	JCcF
betaald _ pin	hIB?
betaald _ zero	1EmF
betaald dan kunt	JCcF
betaald door	eG=;
betaald met	mH0?
betaald met bancontact	aN@E
betaald met ideal	fI<B
betaald op	2ChV
betaald per	bJFD
betaald per pin	bJFD
betaald via	dK:B
betaald via ideal	aK<E
betaald zijn	@K_Y
betaald ¤	0DhT
betaald ¤ zero	1EmF
betaaldatum	0AFh
betaaldatum _ #	;L@g
betaalde	6@u+
betaalde _ #	=CaC
betaalde voorschotten	ADd;
betaalmethode	]@P5
betaalmethode :	]@P5
betaalt	i:Q=
betaalt _ #	SE[<
betaalt _ al	FOaC
betaalt _ automatische	eL<D
betaalt _ cursu	aFK<
betaalt _ de	IHr%
betaalt _ dus	:IgB
betaalt _ een	>KH]
betaalt _ garage	SHW=
betaalt _ het	8Hp0
betaalt _ niet	EG:d
betaalt _ rechtstreek	aCDI
betaalt _ reken	eB?@
betaalt _ te	KO@a
betaalt _ via	1Mq;
betaalt _ zelf	CMb@
betaalt _ ¤	;GFa
betaalt de	a<^'
betaalt de cursu	aFK<
betaalt de garage	SHW=
betaalt deze	p88;
betaalt deze reken	eB?@
betaalt eerst	ELh9
betaalt het	FLc=
betaalt niet	aEE6
betaalt niet via	4Mn<
betaalt nog	FIi7
betaalt nog ¤	GJc=
betaalt ons	mB=5
betaalt ons rechtstreek	aCDI
betaalt u	8FS]
betaalt u al	FOaC
betaalt u de	LLk5
betaalt u het	BKi8
betaalt u niet	DG:d
betaalt u te	KO@a
betaalt uw	[OX9
betaalt via	lL5?
betaalt via automatische	eL<D
betaalt zelf	1EcM
betaaltermijn	<H=g
betaalverzoek	@gG5
betaalwijze	g?T9
betaalwijze :	V?TF
betaalwijze : automatische	nN4E
betaalwijze : incasso	nL54
betaalwijze : machtig	iJ9;
betaalwijze : overboek	CKaG
betaalwijze : overschrijv	,=VW
betaalwijze _ automatische	nN4E
betaalwijze _ incasso	nL54
betaalwijze _ machtig	iJ9;
betaalwijze _ overboek	CKaG
betaalwijze _ overschrijv	,=VW
betal	8@S_
betal :	fJH?
betal _ #	<DeA
betal _ de	?;eG
betal _ deze	I=MY
betal _ domiciliër	fK@:
betal _ incasso	dHG2
betal _ niet	9Hk>
betal _ wij	:J@g
betal _ ¤	:Mo2
betal afgebroken	:Dd>
betal graag	FGbF
betal het	?IAa
betal in	AIe<
betal is	<2=k
betal nog	;Ih@
betal nog niet	;Ih@
betal op	UH;a
betal uit	dD:L
betal van	5:kC
betal van de	IJa?
betal van deze	I=MY
betal via	fK@:
betal via domiciliër	fK@:
betala	=BAc
betalen	?WIY
betalen :	=AZM
betalen : ¤	4DWR
betalen ?	>C_K
betalen ? regel	GKb<
betalen ? vul	AKg9
betalen _ #	""~D
betalen _ het	FHk3
betalen _ patiënt	YES3
betalen _ regel	GKb<
betalen _ vul	AKg9
betalen _ zero	mk"1
betalen _ ¤	4B[N
betalen bij	>;n0
betalen domiciliër	f<<>
betalen door patiënt	YES3
betalen kan	@HFa
betalen tegen	<E?e
betalen vóór	DE>f
betalen zero	d_07
betalen ¤	T_K2
betalen ¤ #	""~7
betalen ¤ zero	mk"1
betalingen	98gC
betalingsachterstand	B?UW
betalingsfrist	=I@e
betalingsfrist :	=I@e
betalingsfrist : #	=I@e
betalingsfrist _ #	=I@e
betalingskenmerk	;>UT
betalingsregel	8<l;
betalingstermijn	FK@a
betalingsverplicht	JGf:
betalingsverplicht _ op	JGf:
betalingsverplicht niet	JGf:
betalingsverplicht niet op	JGf:
betekent	B;WS
betekent _ dat	C=XO
betekent niet	C=XO
betekent niet dat	C=XO
beth	BCDc
betrachten	=aGK
betrachten _ dies	G9[N
betrachten _ diese	JHb?
betrachten _ unsere	Ge;>
betrachten sie	@]MG
betrachten sie dies	G9[N
betrachten sie diese	JHb?
betrachten sie unsere	Ge;>
betrag	a=JP
betrag #	18Md
betrag # ¤	>ISS
betrag :	.6fL
betrag : #	4=j;
betrag _ ab	iK4?
betrag _ abgebucht	kG9B
betrag _ den	ZJY=
betrag _ eingezogen	iJC=
betrag _ erhalten	Y<&N
betrag _ ihrer	aIDH
betrag _ in	kIF5
betrag _ liegt	KMv*
betrag _ mit	jD9D
betrag _ nicht	5YaH
betrag _ offen	@Ci8
betrag _ per	eID;
betrag _ sie	aG=M
betrag _ von	]FN>
betrag _ wir	I]6T
betrag _ zum	UI8c
betrag _ ¤	n:7A
betrag abgebucht	@Md>
betrag bei	AAg9
betrag bereit	iH5>
betrag bis	?AKa
betrag bis zum	FL:g
betrag bitte	FLBb
betrag buchen	IM@[
betrag buchen wir	IM@[
betrag dankend	a:%F
betrag dankend erhalten	Y<&N
betrag eur	558p
betrag haben	Y^6<
betrag in	ZJY=
betrag in den	ZJY=
betrag ist	Cg4J
betrag ist nicht	Gh6>
betrag nach	BGj8
betrag nicht	;aOE
betrag von	WX8S
betrag von #	XY2S
betrag wird	Z5Z2
betrag wird abgebucht	kG9B
betrag wird ihrer	aIDH
betrag wird mit	dL?E
betrag wurde	j@6G
betrag wurde mit	aDBL
betrag zahlen	C@aC
betrag zero	r<1-
betrag zero ¤	r<1-
betrag zu	]E?Q
betrag zum	VMT@
betrag zwischenzeitlich	KDbD
betreff	@B=c
betreff :	@B=c
betreft	=<9k
betreft :	@E;h
betreibung	<YQJ
betriebskosten	:?YW
betriebskostenabrechnung	;EaX
beträgt	::Df
beträgt #	:?I_
between	=BEk
between #	AHIe
between # and	CIMa
between _ and	CIMa
betwist	@FI]
beugel	_^F-
beugel _ sem	aDX<
beugel van	aDX<
beugel van sem	aDX<
bewaar	:+Ta
bewaar _ deel	H=b@
bewaar _ gedeelte	E9e=
bewaar dit	B2m7
bewaar dit deel	H=b@
bewaar dit gedeelte	E9e=
bewaren	:4m1
bewindvoerder	j?>7
bezahlen	5]PP
bezahlen sie	DIh?
bezahlt	a2@L
bezahlt #	uJ@,
bezahlt :	^K=N
bezahlt _ #	@A3d
bezahlt am	@A3d
bezahlt am #	@A3d
bezahlt haben	IFj7
bezahlt mit	mK@*
bezahlt wird	YH?Y
bezahlt über	nHE1
bezahlung	N;a@
bezahlung bei	DGe=
bezeichnung	A@Cc
bezirk	W7[:
bezirksschornsteinfeger	C;>g
bezorgd	EKBa
bezorger	_>V5
bezwaar	3da-
bezwaar _ betekent	C=XO
bezwaar _ de	?Lb=
bezwaar _ geeft	HDa?
bezwaar _ moet	KKd;
bezwaar maakt	HEf8
bezwaar maakt moet	KKd;
bezwaar maken	>8ZT
bezwaar maken betekent	C=XO
bezwaar maken geeft	HDa?
bezwaar ongegrond	I<h6
bezwaar schort	H>LY
bezwaar schort de	H>LY
bezwaar tegen	IIk4
bezwaar tegen de	IIk4
bezwaarschrift	HEm/
bezwaarschrift _ de	HEm/
beëindigd	C>Oa
beëindigen	ICaD
bg	^CT>
bg bau	^CT>
bic	;=?j
bici	>@9i
bieden	YFR=
bieden we	YFR=
bien	X2+i
bien _ votre	qF/1
bien _ vous	CB@a
bien à	CB@a
bien à vous	CB@a
big	@@?f
biglietto	ae5<
bij _ #	6^4Q
bij _ betal	7D7k
bij _ betalen	G9Ma
bij _ binnen	:=g=
bij _ brief	=ADc
bij _ gemeente	DKaD
bij _ in	>[XC
bij _ incasso	>Mi9
bij _ late	DH<d
bij _ ophalen	PEa6
bij _ per	@DUT
bij _ van	7e5J
bij _ verzekeraar	YIP7
bij _ zorgverzekeraar	[:NK
bij automatische	>Mi9
bij automatische incasso	>Mi9
bij betal	<EXQ
bij de	O#WR
bij deze	=ADc
bij deze brief	=ADc
bij factuur	Hg<8
bij factuur #	Hg<8
bij het ophalen	PEa6
bij lever	cH:@
bij niet	C3:j
bij ons	S8A_
bij opname	>Eg6
bij te	A9=j
bij te betalen	G9Ma
bij te late	DH<d
bij u	=UJZ
bij uw	Z*^@
bij uw betal	=E:g
bij uw verzekeraar	ZIN:
bij uw zorgverzekeraar	[:NK
bijbetal	fC@:
bijbetal _ ¤	dCA=
bijbetal van	dCA=
bijbetal van ¤	dCA=
bijbetalen	LKl4
bijdrage	A)aM
bijdrage wlz	^K@H
bijgevoegd	Y6c5
bildung	cFA:
bildung _ teilhabe	cFA:
bildung und	cFA:
bildung und teilhabe	cFA:
bill #	:AEd
bill :	a8SA
bill _ #	"a9X
bill _ :	0CDh
bill _ a	=?aQ
bill _ and	TP^1
bill _ at	H@^H
bill _ been	Gj:B
bill _ for	Dh8J
bill _ from	1eGS
bill _ full	aCEC
bill _ hold	F>f8
bill _ insurance	K>YR
bill _ issu	Ge=<
bill _ it	DJd;
bill _ medicare	aEA@
bill _ now	CGaF
bill _ on	GT]=
bill _ pay	H?k=
bill _ the	@VYG
bill _ this	a9Y*
bill _ to	8VUN
bill _ twice	BcC=
bill _ visa	NI^=
bill _ you	5Jo3
bill _ zero	;_M7
bill _ ¤	T@OQ
bill as	GKf:
bill but	=Ai8
bill by	FIaG
bill by #	LJaD
bill come	=IaG
bill date	+6=y
bill date #	AFLf
bill date :	9KMj
bill for	^a3=
bill for #	?<Hh
bill for the	8_DL
bill for this	h?>4
bill has	Ch>N
bill has been	Gj:B
bill in	d:S6
bill in full	aCEC
bill is	KYW>
bill is now	CGaF
bill is your	IIaA
bill look	A^@I
bill medicare	]@MA
bill medicare and	YAN=
bill no	bN2S
bill no #	=_9K
bill number	?I@_
bill number #	EN@[
bill of	@K@d
bill on	=<iF
bill on hold	F>f8
bill paid	<Nh=
bill patient	7Af=
bill pay	DHc;
bill payment	>FU[
bill period	EEFa
bill please	H[T>
bill please pay	JEj?
bill replac	F>i;
bill replac the	KAbB
bill the	SXS;
bill to	z):5
bill to :	<HH^
bill to medicare	aEA@
bill until	DLaD
bill withdrawn	,e["
bill you	>d6T
bill you twice	BcC=
bill your	U9c0
bill your insurance	X=]4
bill zero	GJb>
bill ¤	;aJL
bill ¤ #	HEHa
bill ¤ zero	;_M7
bill's	=EI]
biller	9DHk
biller #	?FIe
billete	_i20
bimestre	<C<h
bin	6P?b
bin clean	XKa7
bin this	EbAD
binnen #	8>^O
binnen # dagen	;CaL
binnen # uur	C?_E
binnen # weken	MN<b
binnen _ bedenktijd	Ja@E
binnen _ dagen	<C]M
binnen _ maanden	FH9h
binnen _ tagen	EBh:
binnen _ uur	C?_E
binnen _ weken	GG?e
binnen _ werkdagen	DF?b
binnen de	:ZRJ
binnen de bedenktijd	Ja@E
binnen drie	FJ;e
binnen drie maanden	HK?b
binnen en	aB:R
binnen vierzehn	IEh8
binnen vierzehn tagen	IEh8
bins	B??f
biotonne	;99h
birch	DDHa
bird	D@@d
bis	;6Fk
bis #	I@IZ
bis # auf	IJBa
bis # danach	HLCa
bis # eur	?<bA
bis # gewähren	NN>b
bis # märz	FJf:
bis # zu	FDb@
bis _ #	9=Li
bis _ auf	IJBa
bis _ danach	HLCa
bis _ ende	8C[J
bis _ eur	?<bA
bis _ gewähren	NN>b
bis _ januar	MM@a
bis _ märz	FJf:
bis _ nicht	HC:f
bis _ pay	EK6j
bis _ zahlung	LMj6
bis _ zu	FDb@
bis dahin	A@QX
bis ende januar	MM@a
bis freitag #	MN>c
bis pay	=J7o
bis pay #	@K;j
bis spätesten	IH6h
bis spätesten #	KN;c
bis zum	4@Mb
bis zum #	=BO^
bis zum ende	8C[J
bis zum pay	LM:f
biscuit	6?<m
bise	B>Dd
bisher	)8Kf
bisher nicht	BHe4
bisherig	9>h@
bisogno	fK;@
bit	QB;_
bite	:D@k
bite _ :	@HEc
bitte	?RaH
bitte _ #	:<Qa
bitte _ an	DE@a
bitte _ angeben	D=Ac
bitte _ anpassen	9Ek5
bitte _ betrag	DBaB
bitte _ bezahlen	H[S7
bitte _ die	ILi5
bitte _ einzahlen	^?PB
bitte _ freitag	HMaC
bitte _ gegenstandslo	C7WS
bitte _ ihre	G>aB
bitte _ kopie	HDg9
bitte _ qr	=Gd<
bitte _ selbst	EMh:
bitte _ und	D@dB
bitte _ wir	@Ed?
bitte _ zahlen	aDP@
bitte _ zum	>GLa
bitte _ überweisen	p=:9
bitte abtrennen	JD_@
bitte abtrennen und	JD_@
bitte als gegenstandslo	C7WS
bitte an	FKh9
bitte an die	ILi5
bitte auf	HD@a
bitte ausgefüllt	@Dg9
bitte betrachten	Ia@C
bitte betrachten sie	Ia@C
bitte bezahlen sie	LIaD
bitte bis	>FN]
bitte bis freitag	HMaC
bitte bis zum	@JNY
bitte die	4=_H
bitte diesen	DBaB
bitte diesen betrag	DBaB
bitte eine	HDg9
bitte eine kopie	HDg9
bitte für	G>aB
bitte für ihre	G>aB
bitte geben	A?QZ
bitte geben sie	A?QZ
bitte in	FKh6
bitte mit	9BUT
bitte nicht	vU&2
bitte nicht bezahlen	O]=<
bitte nicht einzahlen	aB@H
bitte nicht überweisen	q<69
bitte noch	@Kq8
bitte noch selbst	FNdA
bitte nur	C;f?
bitte selber	CEe;
bitte selbst	=JOZ
bitte sorgen	a@:I
bitte sorgen sie	a@:I
bitte stet	HDDa
bitte stet angeben	HDDa
bitte vernichten	=gH0
bitte vernichten sie	Hc>?
bitte wegwerfen	BaO7
bitte überweisen	:IaP
bitte überweisen wir	@Ed?
bitten	7ESY
bitten sie	IL>b
bitten um	GL@a
bizum	Z5g8
bizum _ #	V=>Q
bizum _ completado	@?h4
bizum _ este	ELj7
bizum _ me	JFk3
bizum de	FGf9
bizum el	mJG2
bizum el #	mJG2
bizum gracia	eLE9
bizum no	>>q(
bizum no completado	@?h4
bizum no me	JFk3
bizum recibido	qC5,
black	BAEc
blad	:?Gi
blatt	8Z@a
blatt #	8=Kl
bleiben	(%s=
bleiben #	6Ck<
bleiben # ¤	6Ck<
bleiben _ ¤	6Ck<
bleibt	C"m@
bleibt _ #	GH<d
bleibt bestehen	?<i6
bleibt der	FFq-
bleibt die	>:eG
bleibt ein	=@QX
bleibt fällig	@5y"
blijft	+"oL
blijft staan	:0]L
blijft u	DIl3
blijft verschuldigd	B'x1
blijft voor	:ESY
blijven	>;Gc
blk	AHMc
blk #	AHMc
blk # #	AHMc
blk _ #	AHMc
block	T:KT
block _ ten	^CZ4
block of	^CZ4
block of ten	^CZ4
blue	>:=j
bluey	EBCa
board	19;r
boat	8G?l
body	BA>d
body corporate	DBBa
boedel	[>a7
boeken	a<JI
boekhoud	>b??
boete	=_X7
boete _ na	F]@H
boete ingetrokken	Gc<@
boiler	S?A[
bois	R14c
boleta	,dH@
boleta _ #	;^O@
boleta del	AaO7
boleta del #	AaO7
bolletta	[IR>
bolletta _ #	3O7f
bolletta _ :	Z@X<
bolletta _ a	d8DG
bolletta _ chiusura	KIi7
bolletta _ da	FIaF
bolletta _ domiciliata	R?X?
bolletta _ e	JBaE
bolletta _ il	?@Na
bolletta _ luce	cH=C
bolletta _ non	cI=G
bolletta _ è	A5o;
bolletta da	<Ag8
bolletta della	cH=C
bolletta della luce	cH=C
bolletta di	9;oE
bolletta di chiusura	KIi7
bolletta domiciliata	u83,
bolletta n	2O:a
bolletta n #	7U>[
bolletta non	6Kh3
bolletta non domiciliata	<BcC
bolletta non è	BCl9
bolletta precedente	]:L:
bolletta resta	FIaF
bolletta resta da	FIaF
bolletta stimata	GXP@
bolletta è	iJ8=
bollette	0@q;
bollette :	?IaI
bollette precedenti	=Hs&
bollettini	PCaB
bollettino :	a=BV
bollettino _ :	WK@X
bollettino _ c	>7aH
bollettino _ l'importo	eL:L
bollettino _ non	gE<7
bollettino _ più	JaA@
bollettino allegato	_A>Y
bollettino non	YaF3
bollettino non più	JaA@
bollettino postale	8HaN
bollo	/TXH
bollo _ #	8i2C
bollo _ in	?EZL
bollo _ zero	..t3
bollo assolta	?EZL
bollo assolta in	?EZL
bollo ¤	.-q=
bollo ¤ zero	..t3
bomba	gE7@
bon _ déduit	SJU<
bon cadeau	^AQ4
bon d'achat	SJU<
bon d'achat déduit	SJU<
bond	P9NV
bond _ je	UGZ=
bonifica	9>VZ
bonificación	*kJC
bonificación #	9l?0
bonificación # %	9l?0
bonificación _ #	GdD5
bonificación _ %	9l?0
bonificación del	GdD5
bonificación del #	GdD5
bonificación por	>;l5
bonificado	6k?3
bonificado _ #	6k?3
bonificado al	6k?3
bonificado al #	6k?3
bonificamo	JNm3
bonificamo el	JNm3
bonifici	iB:?
bonifico	/5cY
bonifico _ entro	;Ki8
bonifico _ il	?E<k
bonifico _ non	@Jc>
bonifico bancario	1FRa
bonifico del	aHR7
bonifico del #	aHR7
bonifico entro	?J?f
bonifico entro il	BKCb
bonifico o	?MVT
bonifico ricorrente	[LV4
bonifico sdd	>Jf:
bonifico sdd non	@Jc>
bonjour	I:Cg
bonne	C^T=
bonne année	EE>c
bonne arrive	@i>6
bono	]T]3
bono _ #	k:F5
bono _ :	8@r/
bono de	a?T<
bono de #	a?T<
bono social	1?aR
bonu	D5PZ
bonu _ :	=B<d
bonu _ applicato	_LH;
bonu sociale	I:YL
bonu sociale applicato	_LH;
book	.JVX
book _ #	:?@p
book _ on	HhH7
book for	DEFd
bookkeep	A>Cf
booster	CJFd
booster due	EMFa
borehole	FDEa
borg	l5P2
borg terug	B?i7
borne	X7@P
borough	97Qb
borrador	3~*&
borrow	=A@c
borrower	;BCg
borrower :	;BCg
borsa	EIm0
borsa regionale	GLj4
borsellino	a6g)
both	8?7t
bought	8=8m
bounc	N=l2
boursier	<aL;
bowl	ABFa
bowl club	BBFa
box	O23l
box #	;?>i
box _ #	>M?e
bozza	2w.,
bpay	HAOa
brace	F_8K
braille	DBCa
brake	BAAc
brake pads	BAAc
bramble	Fa@B
branch	58[Y
branch #	BCCf
brandl	]98_
brandstof	<:_R
brandt	>:>l
brauchen	a:DN
brauchen _ nicht	WE>V
brauchen nicht	dCH>
breakfast	DJHc
bremen	CGHa
bremsbeläge	<=Eg
brendan	>FGa
brengen	46iB
brengen we	88r/
brengen wij ¤	IM@a
brennholz	X?DV
bridge	9ADk
brief	8L(q
brief _ niet	IDbE
brief _ u	H^?P
brief als	IDbE
brief als niet	IDbE
brief is	Bb;D
briefje	L^>O
bright	BAEa
bring	1;@p
bring a	EE<f
bringen	<BAe
bris _ glace	YKQ;
bris de	YKQ;
bris de glace	YKQ;
broadband	36P_
broadband :	LDd=
broken	EBDc
broker	BB@f
bronze	DDIa
brother	?=Ag
brought	8=>f
brought forward	<??c
brouillon	8{+/
brutto	2/T[
brändli	B?Fd
bso	GDAb
btw	>%6|
btw #	EE@g
btw # %	EE@g
btw _ %	EE@g
btw vrijgesteld	G@I]
buchen	W?b3
buchen #	LK=Z
buchen # ¤	HM@a
buchen _ ab	Q@VI
buchen _ betrag	gJ=>
buchen _ die	;Kh:
buchen _ wie	lL:8
buchen _ wieder	;Ke?
buchen _ ¤	HM@a
buchen den	jI<9
buchen den betrag	gJ=>
buchen nicht	:DXN
buchen nicht ab	:DXN
buchen wir	K@d<
buchen wir die	;Kh:
buchen wir wie	lL:8
buchen wir wieder	;Ke?
buchhaltung	4kK2
buchung	Se4@
buen	C@YQ
build	<G[S
build society	=HYU
building	Y@?S
buiten	/;kT
buiten _ bundel	>MXN
buiten de	3<p@
buiten de bundel	>MXN
bulb	GIEa
bulk	m2@8
bulk _ no	i89<
bulk _ to	aEA@
bulk bill	m3A3
bulk bill no	i89<
bulk bill to	aEA@
bulletin	X:FV
bulletin qr	EF<b
bundel	>MXN
buon	H?WO
buon fine	J@aF
buona	6;bM
buongiorno	>@Be
buono	]?V5
buono regalo	]?V5
bupa	[@W>
buraliste	?GVS
buraliste agréé	@H[N
bureau	8A]T
bureau _ poste	@Aj5
bureau de	@Aj5
bureau de poste	@Aj5
buren	9Z8T
burial	C>Af
bursar	B@Fd
bus	R:8^
bus #	=DKg
busines	7@Na
busines _ before	IMc>
busines days before	IMc>
busse	Ab:B
busta	]<DO
busta _ la	7IfK
busta paga	^?O0
busta paga la	7IfK
busy	CBEa
busy bees	CBEa
but	*2hV
but _ bank	=LWV
but _ still	KLd8
but _ the	C=dC
but not	D=dB
but not the	D=eA
but the	9JaP
but your	<LVX
but your bank	=MXU
butti	4hK9
butti pure	Ad?;
button	C@Ed
buurt	GNBa
bußgeldstelle	::^Y
bußgeldverfahren	@A[N
bv	78=m
by #	<HMk
by # april	@L6s
by # august	IM:i
by # dec	CF>g
by # feb	>I9r
by # february	7H9}
by # jan	BM@g
by # january	BJGi
by # june	>?n8
by # march	=J8x
by # th	JLCa
by :	JF6j
by : #	4KCo
by _ :	KFj/
by _ april	@L6s
by _ at	jKa,
by _ august	IM:i
by _ bank	-EcL
by _ card	bLDC
by _ date	=F]N
by _ debit	fFN:
by _ dec	CF>g
by _ denplan	[IR;
by _ feb	=I9s
by _ february	7H9}
by _ invoice	DaEF
by _ jan	BM@g
by _ january	AJFj
by _ june	>?n8
by _ landlord	fJ:>
by _ march	=J8x
by _ method	ENd>
by _ mortgage	hI:=
by _ no	^k6-
by _ on	da8:
by _ or	<GWS
by _ order	jDJ/
by _ owner	GJm4
by _ th	JLCa
by _ to	:JUU
by _ under	^5]4
by _ with	XGc6
by _ ¤	)F9v
by adjustment	GgB8
by another	ENd>
by another method	ENd>
by banker's	aHP8
by banker's order	aHP8
by bpay	[K?Q
by card :	<Ns(
by card ¤	)I<t
by check	:KS]
by cheque	<Ii>
by council	>e@=
by credit	aYF7
by credit card	bMO7
by customer	IFf<
by direct	fFN:
by direct debit	fFN:
by email	FECa
by february	4H=t
by february #	4H=t
by friday	@CVT
by friday #	CH>i
by hand	@DE_
by insurance :	^ML9
by invoice	Bt+5
by invoice #	Db?A
by itself on	_MH@
by jan	CK8m
by jan #	CK8m
by january	=H9o
by january #	=H9o
by mail	=FaK
by medicare	eA:G
by mistake	:f=>
by our	GJe=
by patient	[Mb5
by payer	H9hA
by phone	?BVS
by policyholder	FMd=
by policyholder :	FMd=
by post	@A8m
by stand	dIE9
by stand order	dIE9
by telephone	GJaC
by the	J_V>
by the #	7DCm
by then	@B6o
by transfer	DKf;
by vhi	bCB?
by you	P:D]
by your bank	-EcL
by your denplan	[IR;
by your landlord	fJ:>
by your mortgage	hI:=
by ¤	Ba?S
by ¤ #	Ba?R
bénéficiaire	]C>[
bénéficiez	=U_=
böhm	FDFa
bücher	4KiO
büro	@A?d
c	6NEe
c #	1YOP
c # #	>Q^D
c _ #	L@NY
c _ pagare	LFX=
c c	U3[B
c'est	MQ5_
c'est la	;E:g
c'est le	aF=N
c'è	b5;^
cabe	GLAa
cabe recurso	GLAa
cabin	BG@f
cabinet	W6MV
cabinet votre	ENf:
cada	S>BZ
cada mes	lJ6<
cadastrale	?FDa
cadeau	gVF*
cadeau abonnement	f<F3
cadeaubon	f3U,
cadeaubon _ nog	W@P<
cadeaubon verzilverd	W@P<
cadeaubon verzilverd nog	W@P<
caducada	8<m2
caducado	=Gi:
caf	Y<^1
cahier	;EP[
cahier de	=GQX
caisse	kF:B
caisse #	eB==
caisse d'allocation	>AN]
caisse maladie	aF?I
caja	e)KJ
caja _ #	dHC>
caja el	dHC>
caja el #	dHC>
caja ribera	[L@Q
cajero	0Do>
cajero o	<KaO
cak	<bW<
cak _ de	EcY5
cake	BBEb
calculée	FJ=d
caldaia	CFEa
calendar	AMIb
calendario	8>>l
call	:HQ^
call #	HEfA
call # #	8FhE
call _ #	5=n?
call _ automat	LNh8
call _ charge	FTa:
call _ you	JHAc
call _ your	YV>L
call _ ¤	AC>d
call from	aK?G
call off	Ih@7
call our	LNh8
call our automat	LNh8
call out	9QLV
call out charge	FTa:
call to	@CSZ
call us	9I^M
calle	>AEd
calle _ #	?CIe
calloway	FECa
callum	C@Hd
cambia	74f[
cambiar	=QHX
cambiar la	GOaC
cambie	BDm3
cambio	753q
cambio de	>DFc
came	>8Hd
came _ ¤	EH@a
camera	;9?j
camp	P8:d
camper	CBEc
campo	?EEb
campu	=A6j
campu _ #	DF=e
campu noord	DBAa
can _ cancell	NNf6
can _ drop	LMd;
can _ it	XG<Y
can _ made	KO@a
can _ this	INf:
can _ to	GNe;
can be	:FNa
can be cancell	NNf6
can be made	KO@a
can ignore	FNr,
can ignore the	JOg8
can pay	GJ@a
can see	aGA@
can you drop	LMd;
can't	::>l
can't _ it	JIBb
can't _ the	DI@b
can't go	JNa@
canada	>DHe
canali	>D]O
cancel	T6[K
cancel _ order	MKf:
cancel _ penalty	I<m2
cancel any	JMm1
cancel it	YNZ?
cancel the	HZ[9
cancel this	D>m4
cancel your order	MKf9
cancela	J@aE
cancelación	:5eN
cancelación : #	IIaB
cancelación _ #	IIaB
cancelación _ falta	J@IZ
cancelación de	GEaC
cancelación por	J@IZ
cancelación por falta	J@IZ
cancelada	/f:O
cancelada _ se	N?h:
cancelada no	N?h:
cancelada no se	N?h:
cancelada por	:gL5
cancelada sin	Kj<8
cancelado	Y]0A
cancelado _ #	5jW1
cancelado _ el	>gB?
cancelado ante	Gf9@
cancelado ante el	GaDC
cancelado por	Dh9H
cancelar	6;iB
cancelar el	7EST
cancelar la	MDh:
cancelaremo	ME<e
cancell	7iZ3
cancell #	@cY+
cancell # #	@eO1
cancell :	Ij=.
cancell _ #	;Wa;
cancell _ are	8=g>
cancell _ customer	IFf<
cancell _ despatch	KP]@
cancell _ dispatch	LaC@
cancell _ do	EcAD
cancell _ is	H@i2
cancell _ less	GHb@
cancell _ not	>fBA
cancell _ payer	H9hA
cancell after	J?h9
cancell and	H]:Y
cancell and you	N_@H
cancell appointment	8=g>
cancell appointment are	8=g>
cancell before	LaB@
cancell before dispatch	LaC@
cancell by	@:[R
cancell by customer	IFf<
cancell by payer	H9hA
cancell do	>fBA
cancell do not	>fBA
cancell from	LZY:
cancell if	LKk2
cancell if the	NMd:
cancell please	?aO=
cancell see	Kb=?
cancell the	L]K<
cancell with	EEbC
cancell within	G_I@
cancell within the	Ga?E
cancell your	@?_N
cancellati	Fg?2
cancellation	43dS
cancellation _ :	K@QR
cancellation charge	=5WP
cancellation fee	I9dC
cancellation fee :	K@QR
cancellazione	ICc?
canna	BCGa
canna fumaria	BCGa
cannot	-1~%
cannot _ it	KDd=
cannot _ used	KNb=
cannot be	:Mi<
cannot be used	KNb=
canon	EGGa
canon _ saneamiento	FGGa
canon de	FGGa
canon de saneamiento	FGGa
canone #	1DJr
canone _ #	9C@h
canone _ non	A:l9
canone _ è	UHU9
canone tv	R<SN
canone tv non	HCf?
canone tv è	UHU9
canone è	P=QS
canoni	@GSX
cantidad	<RF]
cantidad que	C@WX
cantine	P2NY
cantine _ #	EJDb
cantine _ :	I?XN
cantine _ mars	XJU>
cantine de	XJU>
cantine de mars	XJU>
cantine est	iI@?
cantine et	CGdB
cantine octobre	JC_.
cantine octobre :	JC_.
cap	Y@@Q
capaciteitstarief	=>=h
caparra	Y,h4
caparra _ il	YI@U
capital	15=n
capital _ #	8C?m
capital de	>IIe
capital de #	>IIe
capitale	9)eN
capitale sociale	BDEb
captain's	DCAd
car	<II]
card	>9Ck
card #	EC;a
card :	<BjF
card : visa	2IaT
card _ :	aGIA
card _ be	[K?L
card _ been	@b?C
card _ declin	@Me:
card _ file	_6X2
card _ hand	GMb>
card _ have	]HS9
card _ in	]I_3
card _ keep	XLS@
card _ not	>K^R
card _ reception	@LcC
card _ that	aHP9
card _ visa	2IaT
card _ you	mJL0
card at	eIJ<
card balance	ULP<
card balance :	ULP<
card by	AIbA
card cheque	/Kab
card detail	NHk2
card ending in	aJZ5
card for	aGHL
card has	=Jh=
card have	AbB>
card issuer	DNb=
card machine	pJG5
card on	W8XA
card on file	_6X2
card or	=KHb
card payment	aGs'
card saved	TM[:
card saved in	TM[:
card so	HBi/
card so that	aHP9
card statement	@6=g
card to hand	GMb>
card we	bFU1
card we have	]HS9
card we keep	XLS@
card will	^M@F
card xxxx	N@BW
card you	aHY/
card ¤	)I<t
card ¤ #	)I<t
cardiologica	?>6i
care	cCb0
care #	gH;:
care _ the	cE@>
care approv	Dc;?
care of	[?5O
care of the	cE@>
carencia	DEe:
carer	@BEd
caretaker	D?@c
carga	m5,K
carga _ mes	eM>?
carga cada	eM>?
carga cada mes	eM>?
cargado	v@/2
cargado _ cuenta	eE@:
cargado _ su	iI7I
cargado en	oB47
cargado en cuenta	eE@:
cargamo	dL<@
cargan	RI]7
cargar	*Dw?
cargar _ recibo	?Kg:
cargaremo	_FK5
cargaremo #	fL9F
cargaremo # ¤	fL9F
cargaremo _ cuenta	CLaD
cargaremo _ recibo	cN9M
cargaremo _ su	hL>?
cargaremo _ ¤	fL9F
cargaremo el	eO;L
cargaremo en	SIU9
cargaremo en cuenta	CLaD
cargaremo en su	hL>?
cargará _ la	qM>4
cargará en la	qM>4
cargo #	aDCA
cargo # #	aDCA
cargo :	iKC8
cargo : #	iKC8
cargo _ #	mBE3
cargo _ :	eJ;E
cargo _ a	k:=5
cargo _ asegurado	>Km4
cargo _ cliente	<Cm6
cargo _ cuenta	m?M0
cargo _ en	:Bj@
cargo _ huésp	>McC
cargo _ la	j>>A
cargo _ paciente	4EAe
cargo _ su	aDP,
cargo _ tarjeta	K<g2
cargo a	^<Z#
cargo a la	iJ6A
cargo a su	ZEW/
cargo a tarjeta	H<g4
cargo automático	V:X*
cargo automático a	Y?N:
cargo de	k9D9
cargo de la	a<HE
cargo del	<2aS
cargo del asegurado	>Km4
cargo del cliente	<Cm6
cargo del huésp	>McC
cargo del paciente	4EAe
cargo el	;Mh9
cargo en	{>B%
cargo en cuenta	m?M0
cargo en su	aLDE
cargo fijo	883n
cargo por	1g?R
cargo rechazado	7KhJ
cargo rechazado en	7KhJ
cargo recurrente	]5P'
cargo recurrente a	z@%>
carico	e,_-
carico :	?K]H
carico _ #	:Cm4
carico _ :	6Ji=
carico _ comune	oB+;
carico _ dipendente	;JdC
carico _ ditta	[GR9
carico _ famiglia	<LbD
carico _ ssn	kG6:
carico del	_9Z)
carico del comune	oB+;
carico del dipendente	;JdC
carico del ssn	kG6:
carico dell'assicurato	6EZO
carico dell'assistito	GBe9
carico dell'azienda	g?=:
carico dell'inquilino	6Df<
carico dell'ospite	4Bk8
carico della	X6IN
carico della ditta	[GR9
carico della famiglia	<LbD
carico ¤	@Ci:
carico ¤ #	@Ci:
carla	AIaG
carmen :	ZMR;
carnet	gFV2
carnet _ #	gFW1
carnet de	gFW1
carnet de #	gFW1
carnevale	>CEd
caro socio	ZEO=
carpintería	C@Ec
carretera	@1Bh
carri	JA7a
carrossier	^FG<
carrozzeria	YDQ5
carrozzeria _ paghiamo	SH[8
carrozzeria la	SH[8
carrozzeria la paghiamo	SH[8
carrozziere	RDa9
carry	?J:k
carry on	AK?e
carta	m6g"
carta #	SLh"
carta # scaduta	<@f<
carta # transazione	^>M=
carta _ #	o>63
carta _ addebito	=LfC
carta _ al	aDJ:
carta _ credito	T2]7
carta _ pago	>^X>
carta _ scaduta	5;l8
carta _ termina	SIZ?
carta _ transazione	^>M=
carta _ è	@@k6
carta che	aGT:
carta che termina	SIZ?
carta come	eHB;
carta de	>^X>
carta de pago	>^X>
carta di	[/a/
carta di credito	T2]7
carta non	=>p1
carta non è	DAg9
carta registrata	_?T:
carta registrata scaduta	?E_C
carta è	JF^@
carte #	Hab"
carte # débitée	jC;4
carte _ #	R;ZB
carte _ a	LGd6
carte _ au	bH@D
carte _ débitée	p@31
carte _ en	=9YV
carte _ enregistrée	TIX>
carte _ expirée	<9h@
carte _ le	Gc7<
carte _ non	EGa@
carte _ ou	?KL]
carte _ pas	DIo3
carte _ refusée	88Va
carte _ se	fL;D
carte _ à	fJ;@
carte au	8H^W
carte bancaire	V?a6
carte bancaire #	LIa5
carte bancaire a	AJbD
carte bancaire ou	?KL]
carte enregistrée	d5S-
carte enregistrée a	ZKX:
carte enregistrée expirée	?=dC
carte enregistrée le	hB@B
carte expirée	BDe=
carte le	mI=4
carte le #	mI=4
carte n'a	GNe<
carte n'a pas	GNe<
carte n'est	IJf=
carte n'est pas	IJf=
carte o	BBCb
carte ou	?J7i
carte présentée	bHA=
carte présentée au	bHA=
carte visa	<>Qa
carte vitale	DGa@
carte vitale non	EGa@
cartella	@p<0
cas	=8XT
cas de	>:YQ
casa	Ce%T
casa #	??<j
casa _ #	AALd
casa de	><?f
case	5O?e
case #	CCJe
casero	@dG7
casero _ perdona	Ad@9
cash	N*M]
cash _ #	lKa(
cash _ cheque	:INb
cash _ the	=FaH
cash _ this	S>i-
cash _ transfer	HKCa
cash cheque	:MYV
cash or	;@T]
cash or transfer	HKCa
cash please	?=aD
cash through	DMc<
cash through the	DMc<
casilla	6:Z]
caso _ de	>]S7
caso _ ritardo	JH6e
caso di	<<YR
caso di ritardo	JH6e
caso omiso	=aMI
caso omiso de	>]S7
cassa	N79g
cassa automatica	[L]5
cassa malati	R=B]
casse	:HIg
cassiere	ZEO=
cat	857p
catastral	=9@j
catastral #	GHGb
categoría	>FT]
categoría especial	DM[@
causale	AA?e
causale :	DEBa
caution	;EaX
cauzionale	V;d1
cauzionale :	[HP>
cauzionale non	EEbE
cauzione	f9Q3
cauzione non	HDe:
cave	@@Bf
cb	a/k#
cb #	a;X=
cb # débitée	gB4?
cb _ débitée	gB4?
cbu	dJ9A
cbu _ en	^K;H
cbu terminada	^K;H
cbu terminada en	^K;H
cc	DA@b
ce #	<>Hk
ce _ ci	:aZ<
ce _ de	HeD5
ce _ est	8a[3
ce _ je	aGEC
ce _ la	IF8f
ce _ le	DD1l
ce _ merci	aIS5
ce _ sera	bJLA
ce _ vous	:Ej<
ce compte	?Kf>
ce contrat	@aAA
ce document	HI?]
ce délai	ECDa
ce dépannage	OAa:
ce formulaire	KMaA
ce jour	U<YG
ce mois	>dP5
ce mois ci	:aZ<
ce montant	WD@a
ce montant sera	bJLA
ce que	Z@VB
ce que vous	@HaD
ce titre	DT2f
ceci	He9C
ceci _ pas	IX@N
ceci n'est	IX@N
ceci n'est pas	IX@N
cedar	;@?f
ceduto	BFa@
celle	8aHI
celle _ est	IDaE
celle ci	<gO&
celle ci est	IDaE
cello	e<CE
celui	9Va;
celui _ #	E]S;
celui du	E]S;
celui du #	E]S;
cemetery	B>Cd
cena sociale	ZEO=
center	>@?f
centraal	W@T<
centraal beheer	W@T<
central	FGBa
centre	R76]
centrepay	^BX5
centrepay deduction	XBZ>
centro	[B7U
ceramic	>@Dg
cero	3q19
cerrada	AHKa
cerrado	5a8U
certifi	CB>d
certificado	6o?/
certificado _ donativo	@dB:
certificado de	7p52
certificado de donativo	@dB:
certificat	EF=e
certificate	D>I_
cessata	;MYX
cessato	DAi7
cession	VDf4
cestini	?hF7
cestini pure	?hF7
cet _ d'échéance	KaB@
cet _ de	CV]7
cet appel	CV]7
cet appel de	CV]7
cet avis	FP9Z
cet avis d'échéance	KaB@
cette	c]>8
cette _ a	[a??
cette _ annule	JBfB
cette _ est	^Y<>
cette _ la	5fO8
cette _ merci	;aV3
cette _ pour	aH>M
cette _ sera	fJJ@
cette _ sous	MM@a
cette _ vous	ZX>@
cette année	Cc:H
cette cotisation	f=@9
cette date	Q=ZI
cette dernière	VVO=
cette facture	cYF.
cette facture a	AdBE
cette facture annule	JBfB
cette facture est	Z]@6
cette facture merci	ICaJ
cette licence	UD[;
cette note	Dd7M
cette relance	G8n3
cette somme a	aAFC
cette somme sera	fKK?
cette somme sous	MM@a
cfa	EIDa
cfdi	+y]&
cfdi _ ante	GaDC
cfdi cancelado	5u90
cfdi cancelado ante	GaDC
cfdi que	KBc@
ch	<BJg
chair	4>@q
chambre	86La
chambre particulière	<9O[
chang _ #	AIIc
chang on	AIIc
chang on #	AIIc
chang your	DW@S
change	N3?b
change _ amount	COb@
change the	CNbB
change the amount	COb@
change to	@MPX
chantier	8f?M
chapa	6<g?
chapel	ECHa
chaque	Z28a
chaque mois	dFP2
chara	EAFa
charg	e;TA
charg #	Ga9P
charg :	aAKE
charg : #	2JAk
charg _ #	]@<T
charg _ :	O8n2
charg _ card	g=a1
charg _ full	_7a<
charg _ on	YIa8
charg _ the	ZZL=
charg _ your	V_>4
charg _ ¤	a@KD
charg at	DFg:
charg at ¤	3HbD
charg by	HKe<
charg courant	5BRa
charg for	6PPX
charg for the	Ja=D
charg in	Z8ZH
charg in full	a8Y>
charg on	Na8H
charg on #	gKC<
charg revers	>Qd8
charg the	aMG?
charg to	~4/"
charg to your	aJC@
charg ¤	aB0S
charg ¤ #	aB0S
charge	6a:d
charge #	=4^Q
charge # #	@IHc
charge # night	C<YL
charge # ¤	5Mo5
charge :	:BKb
charge : #	7NQ]
charge : ¤	3A7o
charge _ #	H8Fd
charge _ :	8bHM
charge _ as	CXT<
charge _ been	Jg:;
charge _ cancell	IZR;
charge _ card	aFU@
charge _ de	UJ?W
charge _ has	Jd=?
charge _ hw	JACd
charge _ l'assurance	4Jm4
charge _ la	J>f=
charge _ le	jG:8
charge _ night	C<YL
charge _ not	I=i:
charge _ par	?Kn-
charge _ patient	]<Q,
charge _ stand	JEa;
charge _ the	;g@<
charge _ time	Cc?F
charge _ totalité	cF<F
charge _ votre	bH.a
charge _ wk	GZW;
charge _ zero	A=f9
charge _ ¤	V57i
charge account	G@E]
charge and	KDa@
charge cpas	SFY/
charge de	dDP)
charge de la	aFU+
charge du patient	@Ko0
charge en	cF<F
charge en totalité	cF<F
charge for	8VGa
charge for the	<aDF
charge has	JcB8
charge has been	Jg:;
charge has not	OAaF
charge is	;e9P
charge is ¤	ABFa
charge my	FGi0
charge notice hw	JACd
charge notice wk	GZW;
charge of	IDCa
charge of #	IN?a
charge par	I<UQ
charge par l'assurance	4Jm4
charge par le	jG:8
charge par votre	bH0[
charge refusée	BJAb
charge still	JEa;
charge still stand	JEa;
charge the	TH^7
charge the card	UI[9
charge this	Cc?F
charge this time	Cc?F
charge to	bN<=
charge waiv	CXT<
charge waiv as	CXT<
charge was	C^R8
charge your	aJIK
charge zero	sH3,
charge zero ¤	sH3,
charge ¤	92Y^
charge ¤ #	F5Gb
charge ¤ zero	0=r9
charge à	hI:9
charge à #	hI:9
chargeback	AId;
charity	?Sg.
charity _ approv	Dc;?
charity care	?Sg.
charity care approv	Dc;?
chat	A@>f
che	TH/h
che _ a	8IEa
che _ con	cHM9
che _ ha	Z@V=
che _ è	EB7h
che ci	aH>H
che ha	cG=E
che la	Q@Fa
che le	cMFC
che non	FD?b
che resta	2EUV
che resta a	8IEa
che termina	aHP?
che termina con	aHP?
check	N7Pa
check # on	bOM>
check _ #	T>AV
check _ :	aN?T
check _ agreement	YLU@
check _ is	DIBa
check _ on	lI=9
check _ the	7=[U
check _ to	9IUY
check account	]KV8
check account on	aMDC
check by	IKBa
check for	>Ef;
check is	>@cI
check need	fD<8
check off	YLU@
check off agreement	YLU@
check or	:G^M
check out	?WDX
check payable	BJ>b
check payable to	BJ>b
check to	;AW[
check up	YD:W
checkout	cAT8
cheer	T9Aa
chemical	CGKa
chemin	;C?i
chequ	K,bO
chequ to	CFAc
cheque	,0~B
cheque _ bank	WOT=
cheque _ debit	:Nh>
cheque _ it	PDb9
cheque _ the	@I[K
cheque or	=IH^
cheque to	4<aL
cheque with	AKaE
cher	I7He
cher _ randonneur	TD[4
cher amis	R?X@
cher amis randonneur	TD[4
cher parent	;D<j
chez	6><l
chez _ buraliste	@KD_
chez un	@KDa
chez un buraliste	@KD_
chf #	4N_R
chf # #	?A[L
chf :	?F>i
chf : #	?F>i
chf _ #	8?Ra
chf zero	oD.>
chi	84Kp
chi _ l'addebito	>In2
chi _ la	=IRX
chi _ pagato	@KYL
chi ha	*ClK
chi ha l'addebito	AKf;
chi ha la	AKb=
chi ha pagato	@KYL
chi non	JH3k
chi paga	4HZb
chi è	6EUa
chiamate	;ADh
chiami	FEh5
chiami il	GEh4
chieda	=Fk<
chieda _ rimborso	DJaA
chieda il	DJaA
chieda il rimborso	DJaA
chiede	9=XZ
chiede _ rimborso	CNaC
chiede il	?KTU
chiede il rimborso	CNaC
chiedere	9>NW
chiediamo	e]1;
chiedo	>gC5
chiedo niente	>gC5
chien	<N@_
chiesto	aEAA
child	3CGf
child's	9^AQ
childcare	SB]=
childcare voucher	TD^9
chipguthaben	_@f*
chiropody	AA8i
chitarra	W3DY
chiusa	@t4*
chiuso	8Y/e
chiuso _ #	CCGa
chiuso il	F@Db
chiusura	@>bH
chiusura _ pagare	MJa?
chiusura da	MJa?
chiusura da pagare	MJa?
choir	A?Df
choisissez	DGcA
choos	==Dg
choose	@K]I
chose	@GTa
christma	>CAc
church	DFDa
chèqu	Z=;W
chèque	S5cB
chèque _ #	_Bg,
chèque _ déduit	g?=<
chèque _ en	=LAc
chèque _ est	8Kg?
chèque _ l'ordre	4BFc
chèque _ la	FBaC
chèque _ mars	VHZ:
chèque _ par	IKg9
chèque _ tip	:Jj5
chèque _ virement	?KDb
chèque de	OBn+
chèque de #	>Ip/
chèque de mars	VHZ:
chèque ou	3GMc
chèque ou tip	:Jj5
chèque ou virement	?KDb
chèque prélèvement	AMbA
chèque retourné	EEk2
chèque à	ABCd
chèque à l'ordre	4BFc
chèque énergie	]>X+
chèque énergie déduit	g?=<
ci	=SMZ
ci _ ancora	EIf=
ci _ avec	IKaA
ci _ la	^6MI
ci _ à	IEaF
ci dessou	B2]R
ci dessu	IJ;e
ci deve	A[@W
ci est	IDaE
ci est à	IDaE
ci joint	?>fI
ci joint avec	IKaA
ci pensa	hF;:
ci pensa la	hF;:
ci risulta	6;aP
ciao	L:?c
ciclo	EH>c
cierra	0>Dm
cierra _ #	>DLd
cierra el	>DLd
cierra el #	>DLd
cierre	5??j
cinco	<@M^
cinco años	@AUU
cinq	6;Ja
cinq ans	:>OY
cinque	O8aA
cinque anni	;8aE
circulación	CH?d
circular	A;@f
cirugía	BKIa
cita	B8bM
cita _ sin	NBi6
cita anulada	LH_>
cita cancelada	MEa@
citation	1h5<
city	V44^
city of	8@Ek
civic	?I>f
civile	B>Ce
cjib	?6bR
clabe	@B@j
clabe #	@BJf
claim	P<f>
claim #	;A@i
claim :	aL;V
claim _ #	S>RK
claim _ back	?Kg:
claim _ been	??YW
claim _ full	a@;H
claim _ medicare	@HTV
claim _ pay	INb=
claim from medicare	@HTV
claim has	=?dM
claim has been	??YW
claim in	a@;H
claim in full	a@;H
claim it	?Kg:
claim it back	?Kg:
claim please	INb=
claim please pay	INb=
claim the	@Kd?
claim was	Wa==
claim wc	YGP>
claim wc #	YGP>
claim your	FNa?
claimant	?IAd
clas	%WJV
clas _ all	=gA9
clas de	=a;J
clas n	=gA9
clas n all	=gA9
clase	]9]A
class	Q<Dd
class vert	^FH9
classe	6;5s
classé	Fg@8
classé _ suite	Fg@8
classé sans	Fg@8
classé sans suite	Fg@8
classée	Gc>:
classée _ suite	Gc>:
classée sans	Gc>:
classée sans suite	Gc>:
clause	CJFa
clean	H6Cf
clean #	?KIc
clean _ #	DFBf
clean charge	]MM@
clear _ by	AEGa
clear _ the	cI6G
clear by	FcA@
clear the	GDBa
clear this	=KPa
clearance	IFBa
clerk	9>>l
clerk _ the	?DBd
cliché	IGAa
cliché _ être	IGAa
cliché peut	IGAa
cliché peut être	IGAa
client	10a_
client #	ACBh
client # #	EHJa
client :	?BMa
client _ #	BGGc
client _ :	GMa?
cliente	<>m=
cliente #	@CGg
cliente :	1_/e
cliente : #	5h<?
cliente _ #	1g<C
cliente no	<P_-
cliente non	a?N9
clienti	.8ac
clinic	W26V
clinique	L>>b
cliënt	@>Cd
cliënte	>>=f
clock	EKEa
clos	0_QJ
clos #	?=Hj
clos # #	ECHa
clos _ #	:;Em
clos _ account	DhB5
clos at	KdG;
clos balance	D_>E
clos date	GGEa
clos february	EHMa
clos february #	EHMa
clos the	CaBB
close	5AGj
club	F<8m
club de	DCFb
club member	XLU:
clínica	U95j
clínica dental	ABGb
clínica santa	=JAc
clôturé	=Ee;
cm	=EKg
cn	BaX/
cn #	BaX/
cn # appli	J@cF
cn _ appli	J@cF
cnd	NI^@
cnd #	NI^@
cnesst	d7O.
co	75;n
coach	A9;n
cobertura	a1XD
cobra	[bI/
cobra el	@CgB
cobra igual	ECd7
cobrado	~1)"
cobrado #	bFQ8
cobrado _ banco	aDC>
cobrado _ tarjeta	bJ<F
cobrado en	iA)>
cobrado por	j;:;
cobrado por banco	aDC>
cobramo	s;2,
cobramo _ su	j@83
cobramo por	hB97
cobranza	?D8d
cobrar	7Ya8
cobrar esta	Bb?K
cobrar la	?<h=
cobraremo	oB.J
cobraremo el	[F<U
cobrarle	;bK6
cobrará	h_9,
cobrará _ la	aKA@
cobrará en	aKA@
cobrará en la	aKA@
cobrará nada	FgE7
cobro	PjV"
cobro #	a;8N
cobro # #	eDB=
cobro :	O5b2
cobro _ #	Dq0/
cobro _ automático	_DR;
cobro _ de	WD>T
cobro _ domiciliación	m286
cobro _ el	B7VZ
cobro _ su	gA:J
cobro automático	gIB<
cobro de	@d9M
cobro en	aNG@
cobro no	87_Z
cobro por	p2;,
cobro por domiciliación	m286
cobro por su	eMA>
cochera	@4Xb
cod	??Ac
code	7?Ih
code #	8PUT
code # #	@CWT
code _ #	=@VX
code _ the	WH>X
code so	XK^9
codice	CL>b
codice _ #	;BHl
codice avviso	=;Fk
codice cliente	=B6k
coefficient	7@>o
coeficiente	FDFa
col	=8Al
colaboradora	=4^P
colaboradora con	GL=a
cold	ECBc
colectivo	]JQ8
colegiatura	S6XH
colegiatura _ cubre	_H6S
colegio	R?7c
coli	>=VV
colle	;>=h
collect	s7a"
collect #	JF@[
collect # #	<ICi
collect :	WCU*
collect _ #	gC5D
collect _ amount	<Ng?
collect _ direct	VJW=
collect _ from	UK_;
collect _ on	^E<L
collect _ payment	:OaR
collect _ your	RGa2
collect by	lE79
collect by direct	fL9F
collect from	^?N>
collect from your	BIa?
collect on	YLY<
collect on #	eOD=
collect rent	?F_J
collect this	ZJa3
collect through	XD]/
collect through your	[N]:
collect your	CKd<
collect your direct	<Le?
collect ¤	lF<>
collect ¤ #	lF<>
collectieve	CIaC
collectif	^C=J
collection	a3QI
collection #	?AdD
collection # #	FAe;
collection _ #	[>c5
collection date	fF4>
collection date #	bF<A
collection order	>F8e
collector	CABb
collegato	fI<<
college	:4;m
collegegeld	H6bM
colli	?2>i
color	KMe<
colour	cDU8
combustible	O8Bc
come	e:8T
come _ la	9c?M
come _ of	pFA0
come _ on	>JLc
come _ solito	cHA@
come _ you	@J[M
come _ your	_B9J
come _ ¤	?I;j
come al	cHA@
come al solito	cHA@
come back	GDDc
come da	TH?[
come in	@FEb
come off	b<4N
come off your	_B9J
come out	oD?3
come out of	pFA0
come out on	>KMb
come sempre	hGA9
come to	3DOc
come to ¤	?H:j
comedor	U1MS
comedor # %	ZBN>
comedor _ %	ZBN>
comedor _ octubre	YIR>
comedor de	_AY0
comedor de octubre	YIR>
comercializadora	AA=e
comercializadora de	AA=e
coming	D?9i
comision	;?aI
comisión _ mantenimiento	dEA>
comisión de	cD?G
comisión de mantenimiento	dEA>
comitato	WBY5
comitato genitori	WBY5
comité	C@Aa
commande	<h=O
commande _ avant	Ic??
commande annulée	Ic??
commande annulée avant	Ic??
commande et	@aT>
comme	|E-7
comme _ au	aLH>
comme _ et	I^=X
comme _ ne	dIE>
comme _ à	eI;>
comme convenu	_I:N
comme convenu au	aLH>
comme d'habitude	pD;.
comment	:IXV
commercial	6eX0
commercial :	Af8A
commercialista	C>Fd
commission	?^=P
commissione	'TZL
commissione per	AEc?
commissioner	CDAb
commissioni	GJd<
committee	1S]H
committee has	C]>N
communale	A<;g
commune _ le	:Eg:
commune de	87<m
communication	0>Ln
communication #	BKKa
communication # #	BKKa
communication _ #	:GGk
communication structurée	>EaW
community	>>Bg
como _ los	aL@D
como _ no	KaBF
como _ tarde	>ECc
como garantía	>?:g
como justificante	D?e=
como muy	>ECc
como muy tarde	>ECc
como siempre	pB:8
como todo	aL@D
como todo los	aL@D
comp	PCX@
comp carrier	PCX@
compagnia	h?I/
compagnia _ tutela	VDY<
compagnia di	VDY<
compagnia di tutela	VDY<
compagnie	BT?Z
compani	IJ_@
company	s=>9
company _ pays	ZIS?
company account	cKD=
company directly	cD?C
company has	OFa>
company to	p<D-
compare	KK<d
compañía	f<K;
compañía _ seguro	aG;V
compañía de	S@LQ
compañía de seguro	aG;V
compensación	j@O2
compensada	g?;<
compensado	u7>,
compensado _ el	dA>C
compensado _ su	fJ;G
compensado con	|=)0
compensado con el	dA>C
compensado con su	fJ;G
compensar	A7l2
compensata	fDD:
compensata con	fDD:
compensation	g4M<
compensato	y54,
compensato _ credito	V?RD
compensato _ il	jE5D
compensato _ la	dEC;
compensato con	|6*-
compensato con il	jE5D
compensato con la	dEC;
compensazione	P?]9
compensazione _ il	bC9J
compensazione con	_CQ5
compenso	WaD6
compensé	m<?4
compensé _ votre	j?A7
compensé avec	m<?4
compensé avec votre	j?A7
compensée	g?A8
compensée _ vos	d?D=
compensée avec	g?A8
compensée avec vos	d?D=
compilare	?HfA
compilare e	@JdC
complaint	=CZV
complementare	BCg>
complementaria	LCh6
completa	bC@B
completado	@?h4
complete	<@gA
complete the	GKc?
completion	MCf9
completo	1<Od
compliance	DFDa
complément	EDi4
complément _ #	DId;
complémentaire	HGaA
complémentaire _ solidaire	HGaA
complémentaire santé	HGaA
complémentaire santé solidaire	HGaA
compléter	EJaD
componenti	EDHb
comporta	@Bj:
composition	@F?f
compra	Q<TN
comprador	>CNZ
comprendre	<V6[
comprensivo	DBFb
compresa	^=2N
compreso	a7KE
compreso _ bolletta	VCY8
compreso nel	cF6L
compreso nella	UJU>
compression	@DDe
compri dans	KKd9
comprise	gE2W
comprise dans	iL98
comprobante	9ZWG
compromiso	F]9X
compt	:b0O
comptabilité	8k?6
comptable	E]:V
comptant	d?BA
compte :	aD3^
compte : #	bF:O
compte _ #	eC<N
compte _ ce	GVT>
compte _ créditeur	SY7?
compte _ de	eB:E
compte _ débité	]@N;
compte _ la	OXP6
compte _ le	bFJ=
compte _ notre	a[=:
compte _ pour	>fB8
compte _ prélèvement	=@f6
compte _ taxe	a<:Y
compte clôturé	=Ee;
compte de ce	GVT>
compte de la	CYQ;
compte de taxe	a<:Y
compte des	fE?C
compte débité	kB:6
compte est	D3k2
compte fr	THa=
compte fr #	THa=
compte le	nI8H
compte le #	nI8H
compte par	aL?E
compte postal	WEW9
compte rien	Gf?8
compte rien pour	>fB8
compte à	GDc<
compte étant	YY:8
compte étant débité	d?>?
compter	@CNb
compter _ la	7HX^
compter de	6GZ[
compter de la	7HX^
compter du	UI?Z
compteur	5aCP
comptoir	I?Ba
compulsory	9A:j
comunale	SI?]
comune _ metà	;Ke>
comune _ vicenza	aEW9
comune copre	=Jd>
comune di	Q4<c
comune di vicenza	aEW9
comunica	?JaN
comunica la	?J_I
comunicada	KBg7
comunicazione	Ca>P
comunichi	EG@b
comunidad	NA?e
comunidad _ de	Bc=K
comunidad _ propietario	bA;P
comunidad de	b;7^
comunidad de propietario	bA;P
comunque	%/~,
común	Q:OP
con	e@NF
con #	d:>I
con # días	HM;a
con _ !	<HFd
con _ #	g4BH
con _ :	-7Ob
con _ a	dCG.
con _ al	hG>;
con _ bancaria	8Kk6
con _ bollettino	)@cR
con _ che	_E<Z
con _ cupón	=LcH
con _ código	DE0l
con _ de	N9I[
con _ del	UaD?
con _ deposito	fH8E
con _ depósito	dJ>;
con _ devolución	dA@>
con _ di	@dPF
con _ diretto	;LfI
con _ documento	;?_X
con _ domiciliado	=MdF
con _ domiciliazione	*LvH
con _ día	JGc:
con _ días	EJ3j
con _ e	JOa?
con _ en	9=R]
con _ factura	:AEc
con _ fattura	XAN>
con _ il	ZE[;
con _ ingiuntivo	JKd=
con _ io	;LaJ
con _ mese	KMa?
con _ n	ff1)
con _ o	6L|'
con _ pago	bJ9Q
con _ por	ELf;
con _ que	dF9I
con _ saldo	mB5A
con _ spese	a@AG
con _ sul	OGZ<
con _ suo	hB9?
con _ terminada	cN=I
con addebito	ICd2
con addebito automatico	aMBJ
con addebito diretto	ALaI
con addebito in	aID;
con addebito sul	OGZ<
con bancomat	bGC@
con bancomat al	aJE@
con bollettino	.Hl=
con bonifico	J?n2
con bonifico del	aHR7
con cargo	XGT0
con cargo a	XGT0
con carta	G9k0
con carta #	aN?H
con carta di	G6b>
con cheque	bFH;
con decreto	JKd=
con decreto ingiuntivo	JKd=
con domiciliación	8Kk6
con domiciliación bancaria	8Kk6
con domiciliazione	LHa3
con el	RX.a
con el código	DF2i
con el depósito	dJ>;
con el saldo	cB?E
con este	2<]^
con este cupón	=LcH
con este documento	;?_X
con f	4>fJ
con f #	4>fJ
con fecha	a=5M
con fecha #	a=5M
con i	VB:Q
con il	W=QJ
con il bollettino	)@cR
con il deposito	fH8E
con il suo	hB9?
con l'addebito	EHd6
con l'addebito in	:Im;
con l'app	8DaR
con l'app io	;LaJ
con la	kLB6
con la cuota	OK_:
con la domiciliazione	*LvH
con la fattura	XAN>
con la que	aM>J
con lectura	@:l5
con lo	Q@b<
con meno	<>n1
con meno de	FEb>
con nota	ag(5
con nota di	Cq%<
con recibo	=MeE
con recibo domiciliado	=MeE
con reducción	89@g
con su	a:?[
con su factura	=A>d
con su saldo	fJ;G
con tarjeta en	?DI_
con tarjeta o	ILr-
con tarjeta por	ELf;
con tarjeta terminada	cN=I
con un	<>dG
con un día	JGc:
concept	5s7,
concepto	7;Bn
concepto :	BHCg
concepto de	II?b
concert	<AAd
concession	5:5p
condicion	@=<f
condition	77]P
condition de	E?f:
condition général	=CDb
condizioni	J;<e
condizioni economiche	?@Jc
condizioni generali	ECCa
condominiale	aLCE
condominiali	R<8b
condominio	R5>a
condominio le	DCEc
condominio non	?Hc?
condominio via	=IJf
condominium	?CFa
condomino	EF=a
condonación	?8n3
condonación de	D;g;
condonada	:n9.
condonada por	Ad==
condonado	'~E"
condonado _ deuda	DaC=
condonado el	8m63
condonado la	@^N;
condonan	JKb>
condonan los	JKb>
condono	+^p"
conductor	a:NE
conductor _ #	EM=c
conductor _ paga	kD3?
conductor adicional	AD<d
conduire	CDBa
confermata	?+t2
confiance	?DF_
conforme	:.Ud
conformément	=FJ^
conformément au	CI>b
conguaglio _ suo	SEY9
conguaglio spese	G]a/
congé	9C@l
conoscenza	nB->
consegna	:@[Q
conseiller	@B8h
consejería	c6O2
consejería _ la	REY<
consejería abona	YGR=
conservancy	=EEb
conservancy charg	=EEb
conservare	,VLZ
conservare _ cura	<Gi7
conservare _ il	D>aB
conservare a	<Gi7
conservare a cura	<Gi7
conservare per	:;YV
conservare per il	D>aB
conservatoire	a<=N
conservatory	ED=f
conserve	,)^[
conserve _ factura	57N]
conserve _ parte	@5r.
conserve esta	4-[U
conserve esta factura	57N]
conserve esta parte	D8e=
conserve su	=GYV
conserver	7]b*
conserver _ limitation	IAaC
conserver _ pas	Bd;E
conserver _ vos	H>^G
conserver avec	H>^G
conserver avec vos	H>^G
conserver ne	Af8D
conserver ne pas	Bd;E
conserver par	E@^G
conserver sans	IAaC
conserver sans limitation	IAaC
conservez	7>Ma
conservi	>;j8
considerare	E_].
considerarsi	HaAA
considerarsi _ emessa	HaAA
considerarsi non	HaAA
considerarsi non emessa	HaAA
considérez	F8TS
consignation	_BK9
consommation	-4>y
consorcio	<:Gc
consorzio	DD?a
consorzio _ bonifica	DD?a
consorzio di	DD?a
consorzio di bonifica	DD?a
consta	-5sF
constat	6]^2
constat d'infraction	6]^2
constituye	Fi;5
consular	DFDa
consular section	EFEa
consulta	FZ]/
consultation	62Za
consumati	:DaQ
consumato	=FaE
consumatore	IIbA
consumer	=@Cd
consumi	72aN
consumi stimati	<6k6
consumida	G@cH
consumido	@>VW
consumo	N=Aa
consumo _ :	E;cL
consumo de	[<6_
consumption	;EBh
contabile	HC:g
contabilidad	Al46
contabilità	>n03
contable	9x>(
contact	@D[M
contactles	_?g4
contado	_;X1
contador	:c1^
container	B@:h
contant	r?J%
contant _ bedankt	bJ>>
contant _ kan	DLe<
contant betalen	DLe<
contant betalen kan	DLe<
contant ontvangen	qD?)
contant voldaan	kFA5
contanti	a7KI
contanti grazie	eH=8
contatore	AA8f
conteggio	>B>g
content	:CGi
contestation	4Sp)
contestation _ acceptée	Fe5A
contestation est	@aU7
contestation est acceptée	Fe5A
contestato	7Gi9
contester	GB>a
contestuale	aG@?
contestuale _ contanti	aG@?
contestuale in	aG@?
contestuale in contanti	aG@?
conti	:U>T
continu	Ea=N
continue _ pay	DLe>
continue to	DLe>
continue to pay	DLe>
continuou	aBAF
conto	aSS1
conto :	aB1W
conto _ #	rB-D
conto _ :	[J5S
conto _ addebito	??d>
conto _ dalla	BOaI
conto _ deve	BLaF
conto _ di	XJU>
conto _ il	RC:Y
conto _ la	?Cq1
conto _ non	0FLd
conto _ scadenza	dL@?
conto _ è	CKaD
conto canoni	KIb=
conto che	VB_9
conto come	eJD<
conto corrente	MDc*
conto corrente il	hLF>
conto del	.DCj
conto della	>=Ka
conto e	:KaP
conto estinto	<?g>
conto estinto addebito	??d>
conto iban	@HbC
conto il	kFI2
conto il #	qG;4
conto it	eJG;
conto it #	eJG;
conto la	:McO
conto non	=Eq0
conto non deve	BLaF
conto non è	CKaD
conto partirà	BOaI
conto partirà dalla	BOaI
conto risparmia	@Ig;
conto si	FBk5
conto va	<Kf@
conto è	X]?;
contra	s.>6
contra la	@>XR
contra reembolso	_;L6
contract	H5Na
contract #	CGDc
contract :	JFc@
contract _ #	<;_L
contract _ betaalt	_BO6
contract _ ¤	HDaF
contract bestuurder	_BO6
contract bestuurder betaalt	_BO6
contract cancell	JAf:
contract cancell #	JAf:
contractor	=G?e
contractual	IGi7
contraente	9?Cj
contrario	k:.N
contrassegno	_7a/
contrassegno _ dal	g@6<
contrat	IbEJ
contrat #	?CHa
contrat # #	?CHa
contrat _ #	a68L
contrat _ le	I<aO
contrat _ n	[?CN
contrat _ résilié	C:]M
contrat de	8EKd
contrat est	@_EJ
contrat résilié	JcQ6
contrat résilié le	K?aG
contrat sera	C=US
contrat sera résilié	D=ZN
contrato	35Dl
contrato _ #	AHBe
contrato de	FD>b
contrato se	GG>a
contratto	2LJa
contratto _ #	A>Ae
contratto _ il	ELd>
contravention	;[>W
contravention _ sans	JaF@
contravention classée	JaF@
contravention classée sans	JaF@
contravention est	Bj<1
contre	S^C=
contre #	aDAB
contre _ le	>d@=
contre passée	>d@=
contre passée le	>d@=
contribucion	aKP;
contribuente	:?aY
contribuente :	DDCc
contributie	aJG@
contributie #	P@?X
contributie _ #	=[Z;
contributie _ we	UEY8
contributie bieden	YFR=
contributie bieden we	YFR=
contributie van	A]7[
contribution	X-<]
contribution _ #	CFFa
contributo	5+aY
contributo di	<HHc
contribuyente	88aR
controle	9/[Y
controllo	Y:9P
controparte	n2E2
contrôle	?;Gn
contrôle de	@J^P
convenience	GJe<
conveniencia	;IR^
convenio	;M^K
convenu	aC6V
convenu au	[D@P
convenzionato	eB;C
convenzione	[5d.
convenzione _ salda	aI??
convenzione diretta	gD8;
convenzione diretta salda	aI??
conversion	??Jj
cool _ period	EXX;
cool off	EXX;
cool off period	EXX;
coolabah	A??d
cooperativa	>@?f
cop	MGa?
cop #	MGa?
cop # #	FG_?
cop _ #	FG_?
copago	I-w+
copago _ #	L9h/
copago a	9G<f
copago del	=?l3
copago ¤	S?^6
copago ¤ #	S?^6
copay	=3o8
copay _ zero	03o<
copay ¤	03o<
copay ¤ zero	03o<
coperta	q6C+
coperta dal	jB87
coperto	dCH4
copi	8Du-
copi of	BJbA
copia	6aa3
copia _ archivio	Fj8=
copia _ archivo	Hb;A
copia _ cortesia	E7SW
copia _ el	;ZS;
copia _ factura	H8i=
copia _ fattura	A@n.
copia _ il	.YW.
copia _ la	1V?_
copia _ su	Id:D
copia cliente	<)w*
copia conforme	F9N_
copia de	C2u1
copia de factura	H8i=
copia de la	FEaD
copia del	9EaN
copia della	>?PY
copia della fattura	BCk2
copia di	D3YT
copia di cortesia	E7SW
copia di fattura	KF_@
copia fattura	D>d@
copia para	6s<2
copia para archivo	Hb;A
copia para el	;ZS;
copia para su	Id:D
copia per	)qC2
copia per archivio	Fj8=
copia per il	.YW.
copia per la	>@Bc
copie	9an%
copie _ au	>cI<
copie _ notre	B<g9
copie _ vos	AaU4
copie _ à	JIc>
copie de	84kF
copie de notre	B<g9
copie envoyée	JIc>
copie envoyée à	JIc>
copie pour	Rh0:
copie pour vos	Hb=?
copre	b0[*
copre _ #	8Hm4
copre il	4En6
copre il #	BJd=
copropriétair	EH?b
copropriété	>BKc
copy	@tV&
copy _ as	FFi6
copy _ not	>aFD
copy _ payment	EEd;
copy bill	GKf8
copy bill as	GKf8
copy do	>aFD
copy do not	>aFD
copy invoice	A3XQ
copy invoice payment	EEd;
copy not	HaDA
copy of	C:o5
cordiali	<AFe
cordiali saluti	>CGc
core	R=KY
cork	B>Cf
corn	;LMf
corner	>ADg
corona	<=;i
corp	DDHb
corporation	?DHf
corre	(WhE
corre _ cuenta	>Ki:
corre _ su	.FrA
corre de	.Et<
corre de su	/FqB
corre por	>LaM
corre por cuenta	@Nd?
correct	5Ml(
correct invoice	6Al.
correctie	:>p0
correction	CFMc
corrente	MDc*
corrente _ #	kJA>
corrente il	hLF>
corrente il #	hLF>
correo	;:dF
correo #	EFFa
correspondant	MKa?
corresponde	9e:I
corriere	^8b*
corrispettivo	]@a+
corsa	]AK=
corso	aK0L
corso _ nuoto	Wd>8
corso di	Z[9C
corso di nuoto	Wd>8
corte	E:RW
corte _ #	BOJa
corte _ suministro	HIc@
corte de suministro	HIc@
cortesia	E7SX
cortesia _ #	KA?b
cortesia _ di	J?d=
cortesia _ fattura	GFaB
cortesia della	GFaB
cortesia della fattura	GFaB
cortesia priva	J?d=
cortesia priva di	J?d=
cosa	8;Hh
cost	N-K]
cost _ be	d<G=
cost _ the	WM@V
cost _ this	VJX=
cost _ ¤	^D9K
cost of	V?VF
cost of this	VJX=
cost ¤	-CHj
cost ¤ #	-CHj
costa	N=9_
coste	ZZO/
costituisce	If><
costituisce fattura	Ld@A
costo	k*[5
costo _ gestione	J=d?
costo di	J=d?
costo di gestione	J=d?
costume	C?;i
così	Ld4D
cotisation	=aEP
cotisation #	I/UZ
cotisation # ¤	[Bc7
cotisation _ #	A;Ra
cotisation _ :	DA=f
cotisation _ plus	8HeE
cotisation _ prélevée	cHB>
cotisation _ sur	cE=A
cotisation _ un	?]AV
cotisation _ ¤	[Bc7
cotisation annuelle	8>T^
cotisation est	ZG[:
cotisation est prélevée	aKCD
cotisation n'est	8HeE
cotisation n'est plus	8HeE
cotisation précomptée	cE=A
cotisation précomptée sur	cE=A
cottage	@>Ae
coulance	;o25
coulance _ in	Bd>B
coulance niet	Bd>B
coulance niet in	Bd>B
could	6DiJ
could _ be	;Gg<
could _ drop	DLf;
could _ transfer	HIbB
could not	:Gk5
could not be	;Gg;
could you	@F^N
could you drop	DLf;
could you transfer	HIbB
couldn't	6CTY
couldn't _ the	?Lf=
couldn't _ your	IJ@a
couldn't charge	;HVR
couldn't charge the	?Lf=
couleur	a<NA
council _ #	8c@A
council _ :	?^<I
council _ bill	@QBW
council _ the	_G;P
council meet	VJX=
council on	=eC<
council on #	=eC<
council pays	SJg/
council tax	=EP[
council tax #	GBJc
council tax :	?^<I
council tax bill	@QBW
count	?a=Y
county	W-EZ
county _ service	aEX5
county council	^@>H
county court	EKDa
county music	aEX5
county music service	aEX5
county treasurer	BAEa
coupe	^>O;
coupe la	7FbL
coupon	>B8n
coupon à	;LLZ
cour	>@N_
cour _ #	=F>k
cour _ :	D=b@
cour _ de	f@6B
cour _ la	>@aC
cour _ à	?Hj6
cour annulé	K>i9
cour d'année	@:aI
cour d'année :	D=b@
courant	C7Hg
couronne	=?@g
courrier	=OYL
course	9OIb
course _ week	JM_<
course _ ¤	DFBc
course after	JM_<
course after week	JM_<
course fee	CB>f
court	>RB_
court _ #	2iF@
court at	AF@b
court book	F<cB
court may	?KVQ
courtesy	AhF6
couvert	U7KO
couvert que	7Fj:
couverture	BCCa
couvre	h1E3
couvre _ la	[DP;
couvre _ totalité	bE=G
couvre la	bE=G
couvre la totalité	bE=G
cove	FCHa
cover	^7VH
cover _ #	EMdG
cover _ bill	aDEB
cover _ invoice	e@A>
cover _ service	EKc@
cover _ you	?IZK
cover _ your	THa4
cover by	_CY7
cover by the	[JQ@
cover by your	VIa1
cover has	FLaA
cover the	CJk6
cover this	j7@D
cover this bill	aDEB
cover this invoice	e@A>
cover this service	EKc@
cover ¤	GNh8
cover ¤ #	GNh8
coverage	?HSY
coût	@<NY
cpam	cBI8
cpam _ rhône	cBI8
cpam du	cBI8
cpam du rhône	cBI8
cpas	g.N1
cpas de	hC<;
cpas n'intervient	??f9
cr	)<aX
cream	DCDc
credit #	?P;W
credit :	9gL<
credit : ¤	<l/K
credit ?	JJh7
credit _ #	4/qF
credit _ :	MLc>
credit _ account	]OH8
credit _ and	LKe;
credit _ cn	@WZ9
credit _ cover	aCEC
credit _ for	JKe.
credit _ full	7l4=
credit _ last	GJb>
credit _ statement	C7?c
credit _ you	^>R<
credit _ your	O=e/
credit _ zero	:'y:
credit _ ¤	Ig<E
credit agreement	MMbD
credit appli	MLc>
credit appli :	MLc>
credit balance	_@O=
credit by	=ZAV
credit card	N,A_
credit card statement	C7?c
credit in	7l4=
credit in full	7l4=
credit limit	C;<f
credit memo	/q9+
credit note	9zL"
credit note cn	@WZ9
credit of	@<p5
credit of ¤	@<p5
credit on	j6>;
credit on your	bCAG
credit request	J;e<
credit since	GJb>
credit since last	GJb>
credit so	e9@E
credit to	;Ci<
credit to your	<Dn1
credit union	:9:i
credit you	^D:X
credit ¤	9(~2
credit ¤ #	GNf:
credit ¤ zero	:'y:
creditcard	e%k%
creditcard #	e:a/
creditcard # belast	gB4;
creditcard # geweigerd	;Db?
creditcard # verlopen	;De=
creditcard _ belast	gB4;
creditcard _ geweigerd	:?g<
creditcard _ op	ZES;
creditcard _ u	TES>
creditcard _ verlopen	6Bj;
creditcard die	[@O:
creditcard die u	TES>
creditcard eindigend	YEU;
creditcard eindigend op	YEU;
creditcard is	<@k4
creditcard is geweigerd	EE^@
creditcard is verlopen	@JdD
crediter	7if%
crediter van	;jS)
creditfactuur	+~2#
crediti	4/hA
creditnota	({e"
creditnota #	9b]6
creditnota # #	:j(9
creditnota _ #	7kQ5
creditnota _ factuur	Hg<8
creditnota _ het	EaAC
creditnota _ ¤	F=c>
creditnota bij	Hg<8
creditnota bij factuur	Hg<8
creditnota cn	GDaA
creditnota cn #	GDaA
creditnota voor	EaAC
creditnota voor het	EaAC
creditnota's	;3m4
credito	Rid"
credito #	a<R?
credito _ #	"^r&
credito _ :	aIAF
credito _ a	?Bm.
credito _ al	D@O[
credito _ bolletta	^>G?
credito _ esaurito	<<e@
credito _ il	Bi87
credito _ insufficiente	>>eB
credito _ o	9KiB
credito _ restano	C;dC
credito _ stata	BEaB
credito _ storno	Ma?J
credito a	La=I
credito a storno	Ma?J
credito dell'app	]AK=
credito della	g;?:
credito della bolletta	^>G?
credito di	8]PB
credito n	FFaD
credito n #	FFaD
credito non	RAZ>
credito per	CGa7
credito prepagato	Y8a<
credito prepagato esaurito	<<e@
credito residuo	YFZ9
credito restano	;Ef@
credito stralciato	1r.1
credito telefonico	R=XC
credito è	BEaB
credito è stata	BEaB
creditor	YC9R
creditore	2IS^
creek	><Cg
crete	>>;i
crew	EDGb
cristalli	];T4
cristalli :	];T4
croisé	D3J]
cros	A?Df
cross	?AFa
crou	B:g=
crown	6K<g
crown _ #	=CLh
crèche	e-EK
crèche sont	WHS@
créance	1|6(
créance _ le	Ne?;
créance abandonnée	@h@9
créancier	^?GG
créancier hypothécaire	cEL,
crédit	IgT/
crédit #	Di?7
crédit _ #	EaE@
crédit de	cDD<
créditeur	OVM7
crédito	PaO9
crédito #	:[>R
crédito # #	:[>R
crédito _ #	_[+H
crédito _ :	kD57
crédito _ aplicada	I?bE
crédito _ el	Ec=E
crédito aplicada	G7eH
crédito parcial	I?bE
crédito parcial aplicada	I?bE
crédito por	=XW<
crédito por el	Ec=E
créditée	6k57
cse	gDH2
ct	QB@_
cta	S<3^
cta _ #	fF7B
cualquier	/6Rc
cualquier cajero	IM@a
cualquier oficina	GMaC
cualquier oxxo	II?_
cuando	86lE
cuando _ la	LF^>
cuando presente	9HgA
cuando pueda	IDg5
cuanto	AGf;
cuanto recibamo	AGf;
cuatro	CG<b
cuatro años	DG=a
cubierta	9@h=
cubierta _ la	=@e>
cubierta por	=@e>
cubierta por la	=@e>
cubierto	^7IH
cubierto _ #	X=GO
cubierto al	_?K<
cubierto al #	_?K<
cubre	P(f>
cubre #	5El9
cubre # ¤	5El9
cubre _ #	9I]P
cubre _ el	iM<>
cubre _ factura	cI=K
cubre _ importe	eB;B
cubre _ una	CBe>
cubre _ ¤	5El9
cubre el	c9G?
cubre el importe	eB;B
cubre esta	d2M3
cubre este	?Ee<
cubre hasta	ZM]>
cubre la	4>cN
cubre su	KF6]
cubren	GJh;
cubrir	?@c@
cuenta	a<OG
cuenta # #	:EGh
cuenta # :	XIV/
cuenta :	L6TO
cuenta : #	WH2[
cuenta _ #	h@AF
cuenta _ :	UAT=
cuenta _ a	kA=4
cuenta _ aviso	HAl3
cuenta _ club	FIaA
cuenta _ con	@@bN
cuenta _ en	eMB?
cuenta _ factura	DaP>
cuenta _ los	aMM?
cuenta _ no	<Vd)
cuenta _ partir	dN=I
cuenta _ su	<7o5
cuenta _ usted	BMc<
cuenta a	dN=I
cuenta a partir	dN=I
cuenta bancaria	aNAC
cuenta cancelada	?2Sa
cuenta cancelada no	N?h:
cuenta corriente	YL@R
cuenta de	I6L^
cuenta de la	@BTX
cuenta de los	aMD@
cuenta del	V?h-
cuenta del club	FIaA
cuenta el	cBN9
cuenta el #	aGR0
cuenta es	ZG7S
cuenta es #	ZG7S
cuenta esta	GY<]
cuenta este	B@n2
cuenta este aviso	HAl3
cuenta habitual	dHB=
cuenta la	_?P=
cuenta que	SH<Z
cuenta ya	I_I;
cuenta ya no	I_I;
cuesta	=?8l
cui	9E_T
cuneo	ALNa
cuneo #	ALNa
cuneo # gennaio	ALNa
cuneo _ gennaio	ALNa
cuota #	V(KQ
cuota # #	nA52
cuota # de	Z:[<
cuota :	4R6d
cuota _ #	h@<H
cuota _ de	l6K6
cuota _ diciembre	CEaK
cuota _ el	@KZU
cuota _ en	cAJ:
cuota _ este	TVM=
cuota _ la	O@b=
cuota _ no	DCc?
cuota _ se	ZZ>@
cuota _ socio	aV?9
cuota de	eBLA
cuota de diciembre	CEaK
cuota de este	TVM=
cuota de socio	e@C<
cuota domiciliada	FKcB
cuota en	7Hl8
cuota fija de	aL?F
cuota pendiente	E9U]
cuota por	<EiA
cuota se	aMCC
cupón	T0TS
cura	Z7OJ
current	I7Ed
current account	dHD=
current charg	;GFg
currently	5DaW
currently _ by	:EgC
currently pay	:EgC
currently pay by	:EgC
curso _ paga	JHa:
curso lo	JHa:
curso lo paga	JHa:
cursu	Z:QG
custom	>R<a
customer #	?<Ej
customer :	B?VX
customer _ #	6e6J
customer _ be	?McB
customer _ direct	:FWU
customer on	;En1
customer will	?McB
customer will be	?McB
cut	U=@X
cut _ remov	E@Ed
cut and	Y>?S
cut and remov	E@Ed
cut off	?IAh
cv	ECHa
cylinder	=>Cc
cylindre	=9@h
código	6=TV
código _ barra	>DRT
código de	=DQU
código de barra	>DRT
cómo	@DEe
d	ZH&a
d #	Aa:N
d # #	Gf>=
d _ #	Aa;L
d d	Zd<5
d d #	Fe<A
d'abord	3FU[
d'abord le	@MbF
d'accè	DD;f
d'achat	SJU<
d'achat déduit	SJU<
d'acqua	bD>B
d'aide	?HWS
d'allocation	>AN]
d'annulation	B6q.
d'annulation :	HAdB
d'annulation : #	HAdB
d'annulation _ #	HAdB
d'année	=:[K
d'année :	D=b@
d'approvisionner	jC?;
d'approvisionner _ compte	jC?;
d'approvisionner votre	jC?;
d'approvisionner votre compte	jC?;
d'aprè	C3]R
d'assurance	:F8g
d'auteur	XGZ<
d'autore	_Ad7
d'avoir	6kB+
d'avril	aGD?
d'eau	Bd<A
d'entrée	EDBc
d'envoi	AGFa
d'escompte	;C3j
d'escompte _ paiement	GD;c
d'escompte pour	GD;c
d'escompte pour paiement	GD;c
d'essai	>oJ-
d'habitation	DEBb
d'habitude	hC6G
d'honneur	?n</
d'ici	6C5q
d'ici _ #	6C6q
d'ici au	?JBc
d'ici au #	?JBc
d'ici le	>E;j
d'ici le #	>E<j
d'imposta	T9h3
d'impôt	>[4Z
d'information	X[@:
d'infraction	6]^2
d'inscription	]XQ-
d'office	hBK1
d'office _ le	FGaB
d'un	*E[Y
d'un _ sans	GEaB
d'un _ total	?dBD
d'un _ à	IB8f
d'un avoir	AIc4
d'un dégrèvement	@aGG
d'un dégrèvement total	@aGG
d'une	>B_J
d'une _ de	JNc@
d'échantillon	4<8k
d'échéance	1K[P
d'œuvre	EDAb
da #	X?QE
da :	gH@8
da _ #	=<Eg
da _ :	4=iE
da _ a	<7]L
da _ al	1@o4
da _ entro	=BTW
da _ erste	ZDV=
da _ firmato	PHZ@
da _ il	m:99
da _ in	;T_:
da _ la	9@XX
da _ non	E_:R
da _ per	=<^P
da _ uns	hF8E
da _ zero	lA9,
da _ ¤	c?Q-
da approvare	9cT4
da approvare in	DaS;
da bollo	HDBa
da compilare	?HfA
da compilare e	@JdC
da conservare	4[Y5
da conservare a	<Gi7
da conservare per	D>aB
da considerarsi	HaAA
da considerarsi non	HaAA
da der	HFa=
da die	ZDV=
da die erste	ZDV=
da gennaio	=Ed?
da lei	a@T0
da marzo	FJ?_
da ottobre	9Jh<
da pagare	ELd;
da pagare #	6@RX
da pagare :	<>u,
da pagare entro	BC=g
da pagare zero	lA9,
da pagare ¤	i?A6
da parte	kD4@
da paypal	eH<?
da presentare	BBk2
da saldare	09o;
da sie	hF8E
da sie uns	hF8E
da sola	g;4=
da solo	hG5N
da solo e	[J@S
da solo il	aM?K
da un	;GYW
da versare	2VQW
da versare ¤	8Ep5
da ¤	FHBa
da ¤ #	FHBa
daan	Z>>a
daarna	-;_S
daarna _ bij	AMeB
daarna _ uw	:JQX
daarom	08Va
daarom _ u	<?U[
daarom niet	:Ch;
daarom ontvangt	=Ag:
daarom ontvangt u	=Ag:
daarvan	;;1p
daarvoor	<<ZT
daarvoor een	B=]O
dabei	HMAb
dach	A@Ac
dad	CIe<
dada	Ej:7
dada _ baja	Ej:7
dada de	Ej:7
dada de baja	Ej:7
dado	:WX@
dado _ baja	>YRB
dado de	=YU>
dado de baja	>YRB
dafür	P>,k
dag	A>RV
dag van	?JaF
dagen	>@Id
dagen :	INAa
dagen _ de	?H_E
dagen _ factuurdatum	aJ@M
dagen _ u	KFaB
dagen na de	JJf:
dagen na factuurdatum	aJ@M
daghospitaal	>DKg
daghospitaal #	>DKg
dagli	_@BI
dagopvang	@EaH
dagteken	:=:m
dagteken :	ALFd
dagteken : #	ALFd
dagteken _ #	?KFf
daher	;Mo%
daher _ sie	>Ec@
daher an	>Ec@
daher an sie	>Ec@
daher direkt	7GfA
dahin	A@QX
dahin _ sie	KLn0
dai	b<3[
dai _ sociali	cB@=
dai servizi	cB@=
dai servizi sociali	cB@=
daily	S?5Z
dal	lI>=
dal #	(??y
dal # #	BKFb
dal # gennaio	AJ@e
dal _ #	BKFb
dal _ :	'FnP
dal _ al	<IT]
dal _ cauzionale	m<2<
dal _ che	cB=G
dal _ conto	h?K3
dal _ credito	iB;H
dal _ da	^X9<
dal _ dei	iGO3
dal _ del	=IaG
dal _ della	TE3f
dal _ di	hHH5
dal _ gennaio	AJ@e
dal _ prepagato	cE<C
dal _ spese	aJ?C
dal borsellino	iD;7
dal cliente	RGh8
dal comune	Lc-6
dal comune di	_F<O
dal conto	Z?a1
dal contributo	[B[8
dal corriere	g@6<
dal credito	kA69
dal credito prepagato	cE<C
dal datore	bF@?
dal datore di	bF@?
dal deposito	m<2<
dal deposito cauzionale	m<2<
dal giudice	AaS8
dal giudice di	AaS8
dal mese	@BFa
dal ricevimento della	HL7h
dal suo	oB4=
dal suo conto	hE:?
dal suo credito	aJBM
dal tabaccaio	@MaF
dal tuo	gD>A
dalen	a9;V
dall'addebito	8Gk5
dall'app	HE?b
dall'area	?GbA
dall'assicurazione	d?O5
dall'assicurazione _ controparte	fB?:
dall'azienda	X>^4
dall'inquilino	B>h8
dalla	gLR/
dalla _ #	@k=8
dalla _ bolletta	>IeK
dalla _ carta	WIa8
dalla _ del	cIR@
dalla _ di	?M_L
dalla _ fattura	8?j?
dalla _ il	?M>d
dalla _ n	=oA.
dalla _ pensione	aK@D
dalla _ per	cI;D
dalla _ rata	>Lg<
dalla banca	9AP^
dalla bolletta	<cU5
dalla bolletta n	?fC8
dalla caparra	e;>A
dalla carta	pC:1
dalla cauzione	h?7>
dalla compagnia	SLT;
dalla fattura	Al?4
dalla fattura #	Dd@>
dalla fattura n	GhI7
dalla n	FbF@
dalla n #	FbF@
dalla pensione	d=P7
dalla polizza	]CV8
dalla prossima	1Gt>
dalla prossima bolletta	>IeK
dalla prossima rata	?Mg=
dalla rata	<Lg>
dalla scadenza	>DOV
dalla sua pensione	aK@D
dalla tua	WIa8
dalla tua carta	WIa8
dalle	AG>g
dallo	XjF+
dallo sdi	FM]=
dallo studio	Hn5/
damage	:EU[
damit	Xc<>
damit ist	c<I:
damo	@a9J
dan	-3Rl
dan _ #	;GGa
dan _ de	;BM[
dan _ een	HK:e
dan _ er	GL?c
dan _ het	7GXT
dan _ ik	CF@a
dan _ u	A;[Q
dan _ uw	FH:e
dan _ wij	L@NV
dan _ zelf	@F;e
dan blijft	DGe?
dan een	;KH^
dan hoeft u	BJdA
dan in	ELd@
dan is	?MeA
dan komt	IL?a
dan kunt	H?XR
dan kunt u	H?XR
dan niet	?C9i
dan schrijven	FMa=
dan schrijven wij	HN^=
dan voor	WFW>
dan wordt	>JOY
dan wordt het	>LRV
danach	S39e
danach bei	HHe:
danach buchen	;Ke?
danach buchen wir	;Ke?
daniel	@BAd
dank	e:R9
dank !	7BNd
dank :	/Jo4
dank : #	/Jo4
dank _ #	/Jo4
dank _ wel	aJW3
dank u wel	aJW3
danke	U?JP
danken	;<^M
danken für	<>aG
dankend	Y7i7
dankend _ #	jJI/
dankend _ :	7He^
dankend _ bar	wHF'
dankend erhalten	P9k>
dankend erhalten #	jJI/
dankend erhalten :	7He^
dann	?*Z]
dann _ sie	REj4
dann _ wir	9CfI
dann zu	CFDa
danno	c:2[
dans _ #	@T?_
dans _ cahier	=GPZ
dans _ mensualité	bNL9
dans _ mois	KHd<
dans _ à	b?X5
dans l'attente	@MYR
dans le	9@T[
dans le cahier	=GPZ
dans le mois	KHd<
dans les	?XC[
dans les #	@T?_
dans les délai	G[T7
dans un	LM>a
dans un délai	MM?a
dans vos	_LJ?
dar	;Ao:
dar _ baja	?Ci@
dar de	?Ci@
dar de baja	?Ci@
darse	M@NV
darse _ baja	M@NV
darse de	M@NV
darse de baja	M@NV
dará	GFg:
dará _ a	IFg8
dará lugar	IFg8
dará lugar a	IFg8
das _ #	:?9l
das _ bis	@K7i
das _ die	>FXU
das _ entfällt	Fd@:
das _ für	Qa9D
das _ geht	bIF=
das _ hat	<Cg:
das _ in	R@FX
das _ ist	=j5D
das _ jahr	6A[P
das _ lastschriftverfahren	CGa?
das _ mit	CNi6
das _ nicht	?H<e
das _ rechnet	kF:6
das _ wird	L]U4
das _ wurde	:dS0
das _ zahlt	<Me=
das _ übernimmt	XG^9
das _ überweist	aKM>
das bequeme	CGa?
das bequeme lastschriftverfahren	CGa?
das essensgeld	fFD@
das finanzamt	^VE;
das geld	f42P
das geld nicht	CF;d
das jahr	HB?f
das jahr #	JICa
das jobcenter	e5U1
das jobcenter zahlt	<Me=
das jobcenter überweist	aKM>
das jugendamt	[>QD
das jugendamt übernimmt	ZHY=
das kassenzeichen	IK@a
das lastschriftmandat	<Fm1
das original	?2k8
das sepa	GMf4
das startgeld	CaZ2
das verfahren	9_V=
das verfahren ist	B]@M
das verwarnungsgeld	BYW>
das war	Ga?O
das wasser	MMc=
dass	43Nd
dass sie	I@0j
dat	I-7r
dat _ #	EMAc
dat _ de	7BaR
dat _ op	bBS@
dat _ zo	^E@H
dat bedrag	@NaP
dat er	cKA?
dat er op	cKA?
dat kan	CM?a
dat u	>7XU
dat u de	=DaF
dat wij	_DT=
data	N>C^
data _ emissione	=C_I
data addebito	bIH>
data addebito #	bIH>
data di	_@_:
data di emissione	=C_I
data scadenza	3LLm
data scadenza #	3LLm
datant	CV]7
datant _ le	CV]7
date	GBKg
date # january	CMOa
date _ :	:D@k
date _ facturation	@MEc
date _ jan	<MJe
date _ january	CMOa
date _ payment	FGBa
date _ prélèvement	qL90
date _ service	@CaK
date _ this	IM?e
date and	HNAb
date d'envoi	AGFa
date d'échéance	?Hc?
date de	d=9J
date de facturation	@MEc
date de prélèvement	qL90
date for	DCBd
date of	9DTa
date of service	@CaK
date on	HI>d
date shown	RHa>
date with	:Mc@
dated	1aQA
dated #	2hK<
dated # june	Ha>F
dated _ #	JFEa
dated _ june	Ha>F
dated chequ	IJa?
datez	JLaA
dati	>?7i
dato	3Y?]
datore	d@G:
datore _ lavoro	d@G:
datore di	d@G:
datore di lavoro	d@G:
datum	0BWX
datum #	EILa
datum :	BEAc
datum : #	AHDh
datum _ #	=ECm
datum _ :	?Fj:
datum splatnosti	FEEa
datum unterschrift	CCe<
dauer	JG@a
dauerauftrag	e*i(
dauerauftrag _ noch	EFf8
dauerauftrag ist	a@G@
dauerauftrag läuft	EFf8
dauerauftrag läuft noch	EFf8
dauerfreigabe	fG7B
dauerfreigabe _ ebill	dM@@
dauerfreigabe aktiv	_G=E
daughter	96Al
daughter _ director	;CFd
daughter funeral	;CFd
daughter funeral director	;CFd
davon	7@UW
davon unberührt	JMi7
dawn	HCGa
day	AHDg
day #	?JEi
day _ march	FMGa
day _ off	G[R>
day _ receive	JKe<
day _ the	EJBd
day _ ¤	FI@c
day before	[NX@
day charg	C??d
day cool	G[R>
day cool off	G[R>
day for	DJGa
day to	IMEa
days	=KPZ
days #	AEEj
days _ #	AA>o
days _ :	HMGa
days _ grace	HJEa
days _ on	=Jg:
days _ this	LM?c
days after	fD0H
days ahead	ECCd
days and	Fa[7
days at	LKCa
days before	FJf>
days i	LMBa
days in	KE7i
days net	CM;f
days of	HEAg
days of grace	HJEa
days of the	ML4j
days please	FEaE
daño	HNh3
dbc	>CIg
dbc zorgproduct	>CIg
dd	{9j"
dd #	l@Y,
dd # #	gA^.
dd _ #	o?Y(
dd _ date	gK<;
dd _ refer	<He@
dd _ unpaid	?LbA
dd collection	gK<;
dd collection date	gK<;
dd on	dGa0
dd ref	aIR=
dd ref #	aIR=
dd return	7Jg@
dd return unpaid	?LbA
de # #	d<8F
de # %	<;YT
de # :	/K4t
de # a	CI9j
de # ab	eND;
de # abgebucht	aN@G
de # de	VW5T
de # e	fFJ7
de # euro	_K?Q
de # f	BMaA
de # h	D;^J
de # mois	@MCd
de # personn	DGFa
de # se	:MdD
de # zzz	?=h6
de :	=D4n
de _ !	6[PO
de _ #	UG7^
de _ %	<;YT
de _ :	MFe;
de _ ;	_<JJ
de _ ?	>CCd
de _ a	AUFa
de _ ab	eND;
de _ abgebucht	aN@G
de _ abonnement	FIe8
de _ af	Q:f8
de _ al	U:8[
de _ annulé	BkU&
de _ ans	CLDa
de _ aplicada	G7eH
de _ art	bC9Q
de _ aseguradora	JF4h
de _ así	@VZB
de _ au	5aNJ
de _ aviso	@?bF
de _ avoir	]?IN
de _ banco	]HO=
de _ banque	FIe?
de _ belastingen	AaC>
de _ betaald	^LO5
de _ betaalt	_=Y0
de _ betal	9K_]
de _ betalen	I5cL
de _ blijft	?3[M
de _ cargaremo	AIa@
de _ carte	aC7S
de _ casa	6cAC
de _ celle	L=cJ
de _ cette	B];Z
de _ ci	ES@]
de _ commande	[X?E
de _ commune	@j7E
de _ compañía	YI;Z
de _ compte	iFL3
de _ comunidad	>[NQ
de _ con	]7GU
de _ confiance	?DF_
de _ consommation	?KGb
de _ contributie	YFR=
de _ cotisation	Q9FT
de _ cubre	gD>;
de _ cuenta	ON_8
de _ cuota	O0YO
de _ daarvan	>;8h
de _ dag	GNc?
de _ dan	@Ig;
de _ dekt	?Hf<
de _ del	,3dX
de _ derecho	a@BD
de _ descontado	iB;7
de _ dette	;aAM
de _ deuda	A>cL
de _ die	l:6J
de _ directo	>LcH
de _ domiciliación	HLj9
de _ dus	EIa@
de _ días	?EZM
de _ e	fFI9
de _ el	)WYU
de _ en	6[D]
de _ es	=8^]
de _ especial	DM[@
de _ est	:Vd%
de _ esta	=9l7
de _ estimado	I;h?
de _ et	D@>i
de _ euro	_K?Q
de _ exercice	GACb
de _ f	BMaA
de _ factura	JbZ%
de _ facture	,MfL
de _ familia	9Jj;
de _ famille	0KnA
de _ fianza	t:5/
de _ firma	>Kl6
de _ gaat	XBY8
de _ geen	4Y_8
de _ ging	Hc=E
de _ gracia	9KeC
de _ gracieuse	E<e?
de _ h	D;^J
de _ hacerlo	EF@b
de _ hebben	>=e=
de _ heeft	[<BX
de _ helaa	H:_K
de _ het	4?hG
de _ hora	JHb:
de _ in	HHaC
de _ incasso	?CgB
de _ int	iK?4
de _ is	<[UI
de _ jori	aBDB
de _ kan	JLf9
de _ komt	4V]G
de _ krijgt	a3X/
de _ kunt	K6fH
de _ la	N,Q[
de _ laat	6h>?
de _ las	DH>d
de _ le	V;IU
de _ les	?@Cd
de _ loi	IJAa
de _ mag	C:j5
de _ mededel	GKbD
de _ merci	QJZ>
de _ mutuelle	_E4K
de _ n	1HbQ
de _ ne	4[b5
de _ neemt	]G?L
de _ ni	EA>c
de _ niet	3aNM
de _ non	;EeF
de _ nota	F?dB
de _ note	<>WZ
de _ notification	G>_E
de _ nómina	aAQ8
de _ o	aG:P
de _ of	JLa@
de _ offert	7db4
de _ om	FEAa
de _ op	WN2]
de _ ou	GLc>
de _ over	=e@;
de _ paga	jG<3
de _ pague	IAaH
de _ parcial	I?bE
de _ part	[;PN
de _ pasado	MJa@
de _ payant	9Fe@
de _ pendiente	@^P0
de _ pensión	t?8+
de _ personn	DGFa
de _ piso	EIbA
de _ plaza	8JdJ
de _ por	=cHH
de _ pour	5>S_
de _ prima	C@WO
de _ prochaine	9KjA
de _ précédente	:GdA
de _ présentation	HPZ8
de _ présente	7XFa
de _ póliza	GRd0
de _ que	a2R=
de _ rappel	KDcD
de _ regularizar	IIf9
de _ reken	VNa<
de _ renta	=Y8Z
de _ reste	@E_H
de _ ribera	[L@Q
de _ règlement	=BW[
de _ saldo	jBB4
de _ sanción	aGL?
de _ sans	Mf>=
de _ schort	IIk4
de _ schrijven	SF]9
de _ schuld	F^T8
de _ se	TQS?
de _ seguro	PJ;]
de _ servicekosten	Ha=>
de _ será	aMD?
de _ si	?0cD
de _ sin	Co66
de _ somme	=YFQ
de _ sont	c@8X
de _ sous	KKd@
de _ su	EJ?b
de _ succession	GBb2
de _ sur	16hR
de _ tarjeta	E;L[
de _ tasa	@dF=
de _ te	bE8J
de _ termijn	X8f7
de _ terug	;>h?
de _ teruggeboekt	BKaF
de _ terugvragen	JLe9
de _ tot	HDl5
de _ transferencia	8I_P
de _ tussen	CHa?
de _ u	dA9U
de _ uit	f?:I
de _ un	^GJ<
de _ va	mA55
de _ vergoedt	K?c3
de _ verschuldigd	IBb@
de _ vervaldag	DLj8
de _ vervalt	Ge8@
de _ volledig	QE8^
de _ voor	MK,o
de _ voorheff	TI^9
de _ vos	=IaP
de _ vous	5bU=
de _ was	=Ci>
de _ weer	NF^?
de _ werkdag	aG;V
de _ worden	cDN5
de _ wordt	g9FI
de _ y	Q=MV
de _ ya	8CGb
de _ zelf	D3fC
de _ zero	]6K7
de _ ziet	=b>F
de _ zijn	ImG%
de _ zit	dE>A
de _ zona	NLb<
de _ zonder	GGbB
de _ zzz	?=h6
de _ à	A=SZ
de _ última	FHb@
de _ último	IDc>
de aanmaningskosten	AYR6
de aanmaningskosten zijn	DaA=
de aanslag	@XTL
de aanslag is	4mC=
de abono	7t/D
de abril	W[S<
de achterzijde	<Ki8
de adeudo	o:I)
de adeudo directo	>LcH
de afreken	VHa6
de afschrijv	c<HD
de afvalstoffenheff	VAd/
de agua	:CZ[
de ahorro	]K@N
de alquiler	>F@a
de antelación	DCaF
de app	5AcI
de apremio	<<TU
de atención al	EI?a
de automatische	4FfN
de automatische incasso	7HbP
de autor	a?X4
de baja	9aHI
de baja el	=aGI
de balie	W<XC
de balie van	DLe<
de banco	LK_>
de bank	YJa;
de barra	>DRT
de bedenktijd	FZS:
de bedenktijd opgezegd	IaK=
de bedragen	Ba:M
de begrot	@6f?
de behandel	KKBa
de belast	NMc9
de belastingdienst	;XYD
de beschikk	B_V:
de bestell	GAf9
de betal	T7E]
de betal uit	eD=9
de betal van	G@j5
de beugel	aDX<
de beugel van	aDX<
de bewindvoerder	eF?;
de bezorger	_>V5
de bien	GJDa
de boedel	[>a7
de boete	L[W7
de borg	c7^2
de borg terug	B?i7
de bulletin	cE>>
de bulletin de	cE>>
de bundel	>MXN
de buren	9Z8T
de cada	ZL@O
de cadeaubon	e8W1
de caja	[L@Q
de caja ribera	[L@Q
de cancelación	==_M
de cancelación :	IIaB
de cancelación por	J@IZ
de cargo	_Hb%
de cargo :	fLD;
de cargo en	aMJ?
de carte	>7aU
de categoría	DM[@
de categoría especial	DM[@
de ce	aW;D
de ce mois	O^D?
de ce rappel	KDcD
de cette	P^M<
de cette facture	2Wn"
de cette somme	B[R@
de chaque	YJX7
de chaque mois	YJX7
de chf	V<_;
de chf #	V<_;
de chèque	q<>0
de circulación	CH?d
de client	AKaF
de cliente	Bd@K
de cobranza	BG<e
de cobro	5DcN
de cobro #	QB<T
de combustible	88Fi
de comedor	K>F^
de compte	X>>a
de consumo	H9ZR
de contravention	=U?Z
de contravention est	Ef@3
de contributie	XTR5
de contributie van	A]7[
de conveniencia	;IR^
de correo	AFIa
de correo #	EFFa
de corte	6GVX
de cotisation	6fW5
de cotisation est	GHa=
de creditcard	[@O:
de creditcard die	[@O:
de crèche	RA]9
de crèche sont	WHS@
de créance	IdM:
de crédit	<sE(
de crédit #	Di?7
de crédito	+lQ5
de crédito aplicada	G7eH
de crédito parcial	I?bE
de crédito por	>YW9
de cuenta	Ja9W
de cuota	?^]4
de cursu	Z:QG
de dag	6HIa
de dag van	GMe;
de dagteken	FLEa
de dato	C;=d
de deceso	ZJQ>
de definitieve	NMb>
de demora	BF=d
de denuncia	B>6i
de derde	HI=b
de descuento	9IQW
de descuento en	>LaO
de desistimiento	JMi7
de deurwaarder	EI=c
de deux	GF7j
de devolución	>IPV
de devolución #	IEi6
de devolución del	ICg8
de diciembre	6:Fi
de diciembre de	DK@c
de domiciliación	<Hj=
de domiciliación :	IMaB
de domiciliación de	>LcH
de domiciliation	ZEb/
de donativo	@dB:
de door	bI@F
de door u	bI@F
de dos	C@l4
de dos cuota	CBe@
de dossier	CCaG
de dossier offert	EAh8
de douane	CcC=
de droit	MCaC
de durée	IAaC
de décembre	=B:i
de déplacement	Ya>:
de eerste	a>FF
de eerste op	eJ?A
de eindafreken	7Bg<
de empresa	eJ<=
de enero	aE1W
de enero de	KE<^
de enero el	KNf:
de enero se	dMH<
de enero y	KG@_
de envío	/>hH
de envío zero	7?j<
de esta	[WA>
de esta factura	PUQ8
de este	ab8>
de este año	TVM=
de expediente	H?H]
de expensa	E6a]
de factura	4_^.
de factura en	IH@_
de facturation	@MEc
de facture	1d[.
de factuur	B-dO
de factuur van	P9UR
de factuur zelf	I?TV
de faire	aHI5
de faire un	aHI5
de familia	I4fM
de febrero	]C5T
de febrero de	aC3O
de fondo	[@T3
de formation	bH?A
de frai	3k==
de frai de	;^X3
de garage	QG[;
de garantie	S2WM
de garantie :	aK@P
de garantie ne	>;r5
de garantía	T;YD
de garantía a	?GcD
de gast	SBT<
de gasto	EDf;
de gelegenheid	MKAa
de gemeente	e3R:
de gemeente betaalt	hG5A
de gemeentelijke	=aZ5
de gestion	@?UV
de gestorneerde	YFR=
de gestorneerde contributie	YFR=
de gestructureerde	GKbD
de gestructureerde mededel	GKbD
de glace	YKQ;
de glace :	YKQ;
de hacer	:MeG
de heer	8>9n
de hele	=?_G
de helft	2GiG
de helft tussen	CHa?
de hogar	SL9^
de honor	DaA@
de hugo	dD;B
de huur van	aE9U
de incasso	RCg'
de incasso gaat	BMaE
de incasso teruggeboekt	BKaF
de incasso van	dAM5
de irpf	YBR>
de janvier	;E?f
de juin	bKC;
de juiste	:g?;
de julio de	YK?P
de junio de	>CDe
de junio y	]XN0
de kachel	E^>I
de kas	=IaP
de klant	&=r:
de kliko	ZK_:
de kosten	*NfG
de kosten daarvan	>;8h
de kosten van	F@k0
de kosten zijn	6bX5
de l'aide	=>h;
de l'an	_FD@
de l'année	9GaN
de l'association	F_@D
de l'assurance	DIBa
de l'assureur	?NfC
de l'avis	<AOa
de l'avis :	AJHa
de l'eau	A;=i
de l'infraction	@@OU
de l'élève	BIAa
de la #	;Dc;
de la aseguradora	JF4h
de la carte	]G@V
de la casa	6cAC
de la compañía	YI;Z
de la comunidad	?]PN
de la cuenta	7HeA
de la dette	@TE]
de la entidad	EBbA
de la factura	HaU-
de la facture	5CYY
de la familia	9Jj;
de la famille	0KnA
de la fianza	n<:4
de la firma	>Kl6
de la matrícula	[CW<
de la mutuelle	nH63
de la notification	G>_E
de la nómina	[BW<
de la pensión	m@<1
de la prochaine	9MgF
de la présente	7XFa
de la póliza	<WX?
de la renta	=Y8Z
de la sanción	aGL?
de la succession	GBb2
de la tarjeta	VBT=
de la tasa	@dF=
de laatste	Aag'
de las	;OTS
de las #	HK@a
de le	IGbD
de lectura	99YY
de ledenvergader	<>Ag
de ledenvergader is	ACEb
de linde	AA@e
de link	@JYT
de lo	??Ha
de los	A-aL
de los que	>KbD
de loyer	TAc8
de lune	GMGa
de lune a	GMGa
de léo	dGK4
de ma	JK@a
de maand	fG=J
de machtig	H3aF
de mantenimiento	b@9S
de mars	c=]'
de mars :	XJU>
de marzo cargaremo	AIa@
de marzo de	[@9L
de marzo y	dE<D
de mayo	]a;A
de mayo de	T7<Q
de mayo y	CEd>
de mes	aJK:
de mme	aBKB
de multa	B=W_
de mutualiteit	]HU=
de más	F9dC
de naheff	8hP.
de namur	d<;A
de nieuwe	a=DJ
de no	86R]
de no hacerlo	EF@b
de no regularizar	IIf9
de non	HPZ8
de non présentation	HPZ8
de nota	a:IR
de nota is	aS:L
de nota van	[5UL
de notariskosten	]BK@
de notaría	bBE:
de notre	;F^K
de notre facture	IZR>
de notre note	??f@
de nous	3N_L
de nous en	@aX8
de nouveau	B<m7
de novembre	cG8V
de noviembre	U?IT
de nuevo	=@WQ
de obra	;O=c
de officier	C[Q:
de officier van	C[Q:
de oficio	a[:;
de oficio con	dA@>
de onroerende	TI^9
de onroerende voorheff	TI^9
de onroerendezaakbelast	CIaC
de opdrachtgever	D;_M
de ortodoncia	9b9T
de oude	@;]K
de ouder	PDa<
de ouderbijdrage	TKY8
de overige	<?g:
de pagar	17r>
de pago	J@VQ
de pago :	Q@[B
de pago de	A@Ia
de pago la	HH_@
de paiement :	fG?N
de paiement du	E]T:
de participación	GEGa
de participación #	GEGa
de patiënt	6<eH
de patiënt :	@Jb@
de payer	7?N^
de plaat	AAaC
de plaat van	AAe<
de plazo	@Lm1
de plazo así	CW[>
de port	:<hD
de port zero	;@i:
de poste	@Aj5
de praktijk	XB:a
de premie	N:l3
de premie kan	KLj2
de premie wordt	gEA:
de proforma	LLc=
de propietario	a<:[
de proximité	GJf:
de prueba	Ga;K
de prélèvement	a=g,
de prélèvement #	RH^?
de prélèvement :	fJ^/
de prélèvement à	8JRa
de punto	,;WX
de póliza	EDCa
de quatorze	IHf8
de quatorze jour	IHf8
de que	:F6r
de recett	Fc?A
de recett annulé	Fc?A
de recette	GbBA
de recette annulé	IfBD
de rechter	D>PX
de recibo	/]<U
de recibo pendiente	IDb?
de recouvrement	HHBa
de recouvrement :	HHBa
de recurso	KIaD
de recurso no	KIaD
de referencia	@CaO
de rejet	4SaH
de rejet de	9Dp2
de reken	].LL
de reken van	iD6;
de relance :	H];Q
de remise	D@_J
de remise gracieuse	E<e?
de rent	VCU<
de rent :	VCU<
de reserva	>4eT
de rest	4Ap5
de rest komt	<@j7
de resterende	<YJM
de resterende schuld	F^T8
de retard	6UMS
de retard :	DI1m
de rien	aCDC
de règlement	K<aL
de référence	G?@c
de régler	@;jG
de régler #	CNc?
de régler celle	L=cJ
de régler la	KHaD
de rôle	CEGa
de saint	ADDd
de sancion	CCeH
de saneamiento	FGGa
de scolarité	ACAc
de seguro #	AF:g
de septiembre	XI>U
de servicio	@FFa
de ski	fF>;
de socio	f?9E
de soin	?CJa
de sortie	DDAd
de staat	aC:K
de su	h3IG
de su banco	]HO=
de su cuenta	aBX#
de su fianza	cE?@
de su pensión	dHB=
de su póliza	O@a5
de su seguro	PJ;]
de suministro	@B^M
de sus	V5a?
de sus derecho	bABB
de sustitución	WM=Y
de séjour	TB<a
de tarifa	>^<H
de taxe	WX6O
de tegenpartij	bH?A
de tenue	aFCD
de tenue de	aFCD
de tier	8Ak7
de tier payant	9Fe@
de tout	GI;f
de travaux	:@g<
de tráfico	?9U]
de tu	mD56
de tva	Z;FP
de tweede	a9eA
de universiteit	RLZ@
de vecino	CEd?
de vehículo	BFDb
de venta	>?Ad
de vente	W@JR
de vergoed	8Dp-
de verhuurder	PZS1
de verhuurder betaalt	a?@I
de verkoopopbrengst	]HL?
de versement	V;aA
de verser	:C_P
de vervaldag	eGGF
de vervaldatum	aMX<
de verzeker	8@t3
de verzekeraar	aCO7
de verzekeraar van	fH:A
de viaje	a?H:
de virement	>EJa
de volgende	K?KZ
de volledige	j=98
de vorige	B3m<
de vos	E9TX
de votre	g9FI
de votre abonnement	FIe8
de votre avoir	]?IN
de votre banque	FIe?
de votre carte	aKEF
de votre compte	iFL3
de votre confiance	?DF_
de votre part	_=S?
de votre règlement	ACbA
de waarborg	aH;V
de waarborgsom	T;a7
de website	<J@d
de wederpartij	W=V5
de werkgever	cF7C
de wit	?@Qa
de woningcorporatie	aLV6
de woningcorporatie betaalt	aLV6
de zaak	8T[S
de ¤	OY:a
de ¤ #	OY:a
deadline	-JGq
deal	j@=8
dear	<;=v
dear _ your	BOKa
dear customer	AEHa
dear mr	GHIb
dear parent	ADEi
debe _ #	GJd<
debe _ usted	EHe>
debe abonar	RSa(
debe abonarlo	?Ig@
debe nada	Vc<6
debe pagar	FJi5
debe pagar #	LLe?
debeka	_GO:
deberá	:;eG
deberá _ ante	GGaA
deberá abonar	B@ZO
deberán	GLh9
debit	{>R#
debit #	jD97
debit :	h?S3
debit : ¤	iK8=
debit _ #	~@A"
debit _ :	UBi2
debit _ ;	aHDC
debit _ be	fO?B
debit _ bill	]I@R
debit _ cheque	2Nq?
debit _ credit	HNc?
debit _ do	XCV=
debit _ first	fOI8
debit _ for	SJa5
debit _ has	EJdG
debit _ held	LF]=
debit _ not	K8>b
debit _ on	aLc2
debit _ please	>FUV
debit _ return	CLp/
debit _ save	EOe?
debit _ set	GIt,
debit _ the	fK]+
debit _ up	IIl3
debit _ us	=L^L
debit _ will	8Mj?
debit _ with	UI]3
debit _ you	BKc>
debit _ your	dGQ:
debit _ ¤	_E=N
debit account	dJ<@
debit and	EOe?
debit and save	EOe?
debit cancell	BHj9
debit cancell by	LNa@
debit card	8Ku0
debit card cheque	2Nq?
debit customer	X=Y7
debit customer will	?McB
debit date	cJ??
debit direct	aDN<
debit does	KIi8
debit does not	KIi8
debit for	gK><
debit from your	[NW=
debit guarantee	BMcC
debit held	BMe=
debit instruction	QDh,
debit instruction for	SJa5
debit instruction has	EJdG
debit instruction held	QFY?
debit is	?LWO
debit is the	FNc>
debit of	aC4S
debit of ¤	MI=]
debit on	gJM8
debit on #	^I]1
debit on the	dOB@
debit or	HNc?
debit or credit	HNc?
debit order	pJC0
debit payer	QDY+
debit payer :	GHa.
debit please	[GR?
debit please do	eE>@
debit return	;KPW
debit so you	JLa8
debit start with	UI]3
debit the	dM>E
debit to	jH<9
debit to your	gHA:
debit was	@HUS
debit was return	CLp/
debit we	:LI^
debit we'll	9Ol=
debit will	bMH?
debit with	@NUW
debit with us	@NUW
debit you	@NaH
debit your	eMC>
debit ¤	^K<R
debit ¤ #	^K<R
debita	_>:S
debita _ su	mMF3
debita de	T?;[
debita de su	mMF3
debitará	gKE;
debito _ #	aACE
debito _ a	DZU?
debito _ ora	AFbA
debito è	AFbA
debito è ora	AFbA
debitore	;FLc
debt	/QaI
debt _ #	CHCe
debt and	L_=G
dec	E@<i
dec #	Q=;a
dec # #	;DBl
dec _ #	:DAn
dec _ you	GLe;
dec thank	GLf:
dec thank you	GLf:
decade	Ck2Q
decaduto	AFbA
december	?C7q
december #	HA:h
december # #	JABd
december # and	BJLd
december _ #	M?3j
december _ and	BJLd
december _ is	J;_O
december and	=BDk
december en	GNAa
december so	GLJa
december ¤	9G=g
december ¤ #	9G=g
deceso	ZJQ>
decid	DTa>
decid _ to	JUW@
decid not	JUW@
decid not to	JUW@
deckt	p1=&
deckt die	;Bk3
deckung	T5f7
declan	A>Cd
declar	H<Ja
declaración	Lb;=
declaración de	Ac=>
declaratie	JaT/
declareren	bAS-
declareren _ behandel	aJP?
declareren deze	aJP?
declareren deze behandel	aJP?
declin	"0~6
declin _ #	+?kB
declin for	@Ke>
declin jan	DL>a
declin jan #	DL>a
decorsi #	IKd<
decorsi # giorni	IKd<
decorsi _ giorni	IKd<
decorso	CG@b
decreto	:gD>
dedotta	>9h:
dedotto	^6X1
dedotto dal	k:67
deducible	^Ba4
deducido	b;P>
deduct	q<a"
deduct _ source	bG=B
deduct _ the	KFg4
deduct _ your	tF80
deduct at	bG=B
deduct at source	bG=B
deduct from	nCP%
deduct from the	KFg4
deduct from your	tF80
deductible	=GL_
deduction	d4_,
deduction :	gH>6
deduction _ #	:KLX
deduction _ source	8Cj8
deduction at	8Cj8
deduction at source	8Cj8
deduction cover	ZCa7
deel	"*~E
deel _ de	:Ki:
deel _ uw	H=b@
deel betaald	29n6
deel gecrediteerd	B8g=
deel terug	IKf9
deel voor	H=b@
deel voor uw	H=b@
default	?DGb
defendant	B?Cc
defendant :	DBEa
definitieve	=2l;
definitieve _ te	NMb>
definitiva	;7kD
defunto	R:RO
degenza	CAEa
degli	8.aU
dei	>QTR
dei _ #	8<Co
dei _ :	BCaA
dei dati	ACBa
dei genitori	^;GM
dei lavori	<aa1
dein	U9>^
dein _ die	?Kf9
dein lehrbetrieb	UFQ:
deja	<cN>
deja _ efecto	AdJ9
deja sin	AdJ9
deja sin efecto	AdJ9
dejada	HaBA
dejada _ efecto	HaBA
dejada sin	HaBA
dejada sin efecto	HaBA
dejó	X@[,
dejó al	^GH@
dejó de	5Lk;
dekken	iDA,
dekt	k8B-
del #	2VNZ
del # #	@PMY
del # %	:SWJ
del # al	@DOa
del # de	>NZL
del # dicembre	GABe
del # febbraio	Bi;@
del # giugno	6l:8
del # maggio	]PR2
del # marzo	9D^O
del # novembre	F@<e
del _ %	:SWJ
del _ al	@DOa
del _ copre	9L_Q
del _ de	dLDB
del _ del	[@a,
del _ di	T<?a
del _ dicembre	GABe
del _ el	aF=O
del _ en	ZL<X
del _ febbraio	Bi;@
del _ giugno	6l:8
del _ importe	F:aG
del _ in	7EjB
del _ la	GK=c
del _ le	Ae>@
del _ maggio	]PR2
del _ marzo	9D^O
del _ no	?ab*
del _ non	8Cn<
del _ nos	bG@=
del _ novembre	F@<e
del _ por	PD=_
del _ que	^E@Q
del _ recibo	Fa<V
del _ regalo	OKX<
del _ s	FECa
del _ salvo	GGk4
del _ se	bIEB
del _ sin	FTU?
del _ social	>E@d
del _ trimestre	6@aT
del _ va	:MdM
del _ y	Ef5R
del _ ¤	+Fu>
del ascensor	=GM[
del asegurado	7Ai:
del asegurado :	?Mk7
del ayuntamiento	^FF@
del año	JOf:
del bajío	CBAc
del bono	a;AD
del bono social	>E@d
del buono	OKX<
del buono regalo	OKX<
del campo	BGFa
del canone	D>Ta
del cliente	2Uf5
del club	FIaA
del comprador	>CNZ
del comune	j=F:
del comune di	[F=R
del condominio	TA7_
del contador	EE>d
del conto	WBe+
del contrario	aLE;
del contrato	@EWQ
del contratto	CCeA
del costo	A@e>
del credito	P6RR
del debitore	CLaI
del defunto	ZHV5
del deposito	=Hd>
del dipendente	;JdC
del día	NDq"
del día #	OEo"
del envío	Lf6C
del estado	cG^1
del hogar	OF]4
del huésp	>McC
del irpf	VY5U
del litoral	ABBc
del mandato	<Gh:
del mes	I8H^
del nido	RBV?
del paciente	/<N[
del pagamento	3Xj%
del paziente	>D@d
del periodo	UCb6
del plan	fE@8
del precio	bBE:
del propietario	9Uc=
del próximo	4Kk>
del recibo	59w5
del recibo #	LFbB
del recibo :	@@q/
del regolamento	HH@a
del saldo	7Al7
del seguro	i;/J
del semestre	fFA:
del servizio	YCT;
del ssn	kG6:
del suo	@E]N
del sur	:;>h
del tratamiento	BF?b
del tratamiento de	BF?b
del valle	FFFa
del vehículo	dG><
del veicolo	<Bh9
delen	F8G_
delet	=fD;
delinquent	AE?f
delinquent after	CECa
deliver	9G?j
deliver #	?LKb
deliver # #	@MKa
deliver _ #	>JGe
delivery	3AAk
dell'addebito	=>k=
dell'agenzia	CGe8
dell'anno	YG<X
dell'app	]AK=
dell'art	D@UT
dell'art #	D@UT
dell'art # del	II@a
dell'art # dpr	GBa@
dell'art _ del	II@a
dell'art _ dpr	GBa@
dell'assicurato	5CaN
dell'assistito	GBe9
dell'assistito _ #	8IdC
dell'assistito ¤ #	8IdC
dell'avvenuto	D>e9
dell'avvenuto pagamento	D>e9
dell'avviso	?BUZ
dell'azienda	g?;A
dell'ente	jC<2
dell'idraulico	>Ci6
dell'impianto	[E@R
dell'inquilino	6Df<
dell'intero	<gT1
dell'ospite	4Bi<
della	C<aL
della _ #	EV?X
della _ banca	:KfD
della _ di	3H]U
della _ elettronica	FDe>
della _ n	GaEE
della _ non	A=g@
della _ per	8H_T
della _ precedente	_:J;
della _ verrà	bL=J
della bolletta	V5RM
della bolletta precedente	]:L:
della cartella	FaF>
della controparte	bJ@@
della famiglia	<LbD
della fattura elettronica	FDe>
della luce	cH=C
della polizza	_A?F
della prenotazione	aCK8
della presente	?BRW
della prestazione	BBn1
della retta	9YYF
della retta di	@SZK
della ricevuta	@AQV
della spesa	;F^R
della sua	3Ah@
della tari	FKa@
delle	;-p?
delle bollette	;Ij1
delle entrate	8EaP
delle rate	F?h8
delle tasse	aHD;
dello	Z9JP
dello stato	VCX=
delma	j@-W
delta	T8]6
delta _ patient	UEU=
delta dental	UEU=
delta dental patient	UEU=
delvaux	CEIb
delà	;<Ee
delà _ #	KNe6
delà de	KLa@
delà de #	KNe6
dem	Z5UF
dem #	>@[S
dem _ :	EEr0
dem _ der	@Eb@
dem _ des	_WA9
dem _ verrechnet	aBT@
dem beiliegenden	JIh8
dem ihnen	aIBG
dem konto	@CVQ
dem konto der	EJd;
dem nächsten	YBT7
dem uns bekannten	>LHa
demand	(a"h
demande	;Oi=
demande _ de	CObF
demande _ la	EHa?
demande _ paiement	Fn54
demande _ remise	E<e?
demande de	=aR@
demande de paiement	Fn54
demande de remise	E<e?
demande montant	HAaD
demander	<AbF
demandé	QcE>
demeure	:3Oe
demora	6;4o
demora _ #	;><h
demá	7MhG
den	[JW>
den #	4;Co
den _ ab	TKU@
den _ am	I=?a
den _ auf	:TPR
den _ bereit	_H>Q
den _ betrag	^QM<
den _ bitte	>BVR
den _ buchen	TL;R
den _ der	?Cl<
den _ diesmal	GNc@
den _ enthalten	YDW9
den _ fristlo	IH<e
den _ für	UUR8
den _ haben	aY<6
den _ im	?DNY
den _ in	ZJY=
den _ nicht	=[QL
den _ rechnungsbetrag	@_ED
den _ rechtzeitig	^HS=
den _ so	N@g:
den _ tagen	]VJ<
den _ trägt	VD]4
den _ vollständig	aCG>
den _ vom	@VOK
den _ von	cRD?
den _ zahlschein	@BQW
den _ zahlt	UFQ:
den _ ziehen	^LG?
den _ zur	BGd?
den _ zwischenzeitlich	KDbD
den auftraggeber	HBa?
den auftraggeber bitte	HBa?
den beitrag	_RH?
den beitrag für	UZ8I
den bescheid	BVZ5
den bescheid vom	EWS>
den betrag buchen	IM@[
den betrag haben	Y^6<
den betrag in	ZJY=
den betrag nicht	?aZ:
den betrag zu	]E?Q
den betrag zwischenzeitlich	KDbD
den eigenanteil	IM]@
den haag	DDEb
den jahresbeitrag	LGd9
den kredit	ICgC
den kurs	UFQ:
den kurs zahlt	UFQ:
den mieter	h?=:
den mindestbetrag	EGgA
den monatsbeitrag	[IQ7
den monatsbeitrag von	PLX@
den nebenkosten	YDW9
den nebenkosten enthalten	YDW9
den nächsten	aW=B
den nächsten tagen	_W>B
den rechnungsbetrag	[;ZM
den rest	@Hh6
den restbetrag	K_?B
den versicherer	[J:X
den vertrag	F=Bd
den vertrag ohne	MIaB
den vollen	R[G=
den vollen betrag	[RK@
den vorgang	Fa;N
den weg	DHb@
den weg zur	DHb@
den zoll	Db=A
denegada	"0~&
denegada por	?@h6
deni	(8x.
deni claim	.Dm=
denise	@E=h
denplan	[IR;
denplan _ payment	[IR;
denplan monthly	[IR;
denplan monthly payment	[IR;
dent	A@Fb
dental	@@Ej
dental _ responsibility	UEU=
dental patient	UEU=
dental patient responsibility	UEU=
dentro	<Q6i
dentro _ los	AE9h
dentro de	=V=a
dentro de los	AE9h
dentro del	JIAa
denuncia	45W_
departamento	>9;j
department	[9@X
department for	BIaN
department of	a::Y
deportivo	=d:B
deposit	J7Sa
deposit #	9MHh
deposit # %	:NJf
deposit :	_G7a
deposit : ¤	_G7a
deposit _ #	5IWa
deposit _ %	:NJf
deposit _ balance	?Ek4
deposit _ hold	XM]<
deposit _ since	^HS9
deposit _ ¤	84_R
deposit held	S<e1
deposit held since	^HS9
deposit held ¤	5?l8
deposit of	C?O]
deposit of ¤	D?QZ
deposit paid	=JQY
deposit receiv	+<iU
deposit receiv #	@L[P
deposit receiv ¤	3=t%
deposit we	WL[>
deposit we hold	XM]<
deposit ¤	=JTW
deposit ¤ #	=JTW
deposito	O5m4
deposito _ :	[HP>
deposito _ non	EEbE
deposito cauzionale	V;d1
deposito cauzionale :	[HP>
deposito cauzionale non	EEbE
dept	A;Bd
depto	>BEg
depto #	?BFg
depui	08^b
depui _ #	DDBc
depui _ la	:FeC
depui le	CCBd
depui le #	DDBc
depósito	aBX3
depósito _ dejó	^GH@
depósito que	^GH@
depósito que dejó	^GH@
der #	Y75X
der _ :	Xe-D
der _ ab	bHL8
der _ abgebucht	@Md>
der _ abgezogen	eE<>
der _ am	MA.c
der _ anmietung	TIU?
der _ auf	@?PY
der _ befreit	Gf]4
der _ beginnt	HMf=
der _ bei	?@XQ
der _ beitrag	[C<Y
der _ bezahlt	W@Z?
der _ bleibt	=@UZ
der _ der	68Oc
der _ die	<:gE
der _ einbehalten	k?6:
der _ eingegangen	FHe<
der _ für	??@g
der _ geht	eGM2
der _ hat	4]UF
der _ ihr	>Hk4
der _ ist	ACl9
der _ liegt	hF>3
der _ läuft	AA<c
der _ m	aNGC
der _ mahnung	KM@_
der _ nicht	'2W]
der _ rechnung	@:t1
der _ unserer	EI=b
der _ verrechnet	R<[1
der _ vom	<TNP
der _ von	a8;[
der _ werden	>MaM
der _ wieder	;KaK
der _ wurde	RGY?
der _ zu	HEi8
der _ zur	bABE
der _ zurück	CIj3
der _ übernimmt	L?KV
der abholung	aCQ9
der app	^BH=
der arbeitgeber	<Bm2
der bank	==WW
der bei	TIU?
der bei anmietung	TIU?
der beitrag für	DDGa
der beitrag wird	U]<<
der bescheid	?VX>
der bescheid vom	CVZ3
der bescheid wird	GSa6
der betrag abgebucht	@Md>
der betrag bei	@@f9
der betrag ist	Cg4J
der betrag wird	T5]4
der betrag wurde	j@6G
der bis	OLa?
der einspruch	?5dF
der einzug	?Kf8
der erste	VF<a
der fahrer	C@VQ
der frist	JHd=
der förderverein	h5?4
der förderverein übernimmt	X@X:
der gebührenbescheid	Ea?>
der hinterlegten	aG<B
der jahresbeitrag	aD?F
der kasse	d=M6
der kassier	Y?>S
der kaution	aBQ:
der kaution einbehalten	bF>C
der krankenkasse	7@Na
der krankenkasse nicht	8@La
der käufer	WDX:
der letzten	<DVT
der letzten rechnung	EGbC
der mandatsreferenz	bKDB
der mandatsreferenz m	aNGC
der miete	NJZ@
der mieter	2Gn5
der mitgliedsbeitrag	M^L.
der mitgliedsbeitrag von	NF_<
der mitgliedsbeitrag wird	Fa@8
der nächsten	H=l1
der nächsten rechnung	DAh;
der pension	WDa?
der posten	FXW6
der rechnung	M6aH
der rechnung vom	J=LY
der rechnungsbetrag	bR<;
der rechnungsbetrag wurde	Sa;B
der rente	dE?=
der rest	;LXV
der rezeption	kJ>4
der rückseite	Q?ZH
der semesterbeitrag	ADl4
der vereinsbeitrag	]GS<
der vertrag	?8Kb
der volle	AX[7
der vorschus	E>XN
der vorstand	?Y9U
der vorstand hat	Cb>?
der werkstatt	8@VY
der widerspruch	>;US
der zahlung	C?TV
der zuzahlung	A^Q=
der zweiten mahnung	KM@_
der ögk	T>[3
der überweisung	IL=b
derde	HI=b
derdebetaler	o;44
derdebetaler :	o;44
derdebetalersregel	T-g&
derdebetalersregel toegepast	nB1=
derecho	C5La
derecho _ autor	a?X4
derecho de	E6J^
derecho de autor	a?X4
deren	=GcA
dernier	R:KU
dernier _ reçu	BK?a
dernier jour	aI>I
dernier paiement	EH;d
dernière _ à	ADf;
dernière échéance	>DcH
derrama	[18R
derrama #	a@DF
derrama _ #	W=>N
derrama _ ascensor	BHbC
derrama ascensor	;KKe
derrama del	=B^M
derrama del ascensor	BHbC
derrama para	DDDa
derrama se	bJCB
derzeit	FDAd
des	D;ZZ
des #	CE>d
des _ #	2V4h
des _ :	/Rm4
des _ d'inscription	<aL;
des _ de	6=Lb
des _ der	G9g;
des _ haben	8Ei7
des _ vor	HDg9
des _ à	@FUU
des charg	>Xd3
des class	^FH9
des class vert	^FH9
des copropriétair	IM@_
des dons	BcB=
des droit	<aL;
des droit d'inscription	<aL;
des frai de	<FUT
des monat	aMP@
des tanneur	FJHa
des unfallgegner	aEK9
des verfahren	V=a.
des widerruf	NDi7
des érabl	EHGa
desatasco	PF[5
descontada	n7P*
descontada de	lE09
descontada la	,Fv/
descontado	u3K&
descontado :	<HaE
descontado : #	<HaE
descontado _ #	<HaE
descontado _ la	k@8:
descontado _ nómina	_D@B
descontado _ planilla	b?A@
descontado _ saldo	9NdI
descontado de	u?10
descontado de la	k@8:
descontado en	_D@B
descontado en nómina	_D@B
descontado por	b?A@
descontado por planilla	b?A@
descontado su	9NdI
descontado su saldo	9NdI
descontamo	9FaX
descontará	dD;F
descontará _ la	aGD>
descontará de	fEA;
descontará de la	aGD>
description	><@h
descrizione	B;>e
descuenta	d@H;
descuenta de	aEH@
descuento	c-CM
descuento _ #	E;]L
descuento _ la	7Kk;
descuento _ nómina	n@9.
descuento de	9E>c
descuento en	]GO;
descuento por	a<a*
descuento vía	hB<8
descuento vía nómina	hB<8
desde	5NFf
desde _ #	Fa9V
desde _ fecha	LNc=
desde el	DM.f
desde el #	Fa:U
desde enero	7Kq.
desde la fecha	LNc=
desea	=Kc@
desestimada	CCk1
desestimado	C4l:
deshalb	5bOE
deshkar	[?GQ
deshpande	D@Fb
desistimiento	?jT)
desistimiento _ no	Am36
desistimiento aceptado	Gh6<
desistimiento aceptado no	Gh6<
desististe	CW[>
desististe _ de	CW[>
desk	M=GY
despatch	KP]@
desplazamiento	@;Cf
despué	10[a
despué _ #	B:cF
despué de	BF@c
despué del	<8k>
despué del #	B:g@
despué el	AIg=
dessou	B2]R
dessu	IJ;e
destinatario	2>?j
destinatario :	CCEc
destinée	=l2;
destinée au	Cf6>
destroy	BgB7
detach _ return	HF>a
detach and	HF>a
detach and return	HF>a
detail	67Ta
detail _ you	JEbB
detalle	U98f
detratta	(4|.
detratto	5Cm<
detratto il	CGaC
detrazione	20iF
detrazione fiscale	=CK[
dettaglio	D;9a
dette	Mg5?
deuda	?l8?
deuda _ de	ZWC<
deuda _ por	:m90
deuda condonada	:n9.
deuda condonada por	Ad==
deudor	?:p6
deurwaarder	EI=c
deutsche	ACFd
deux	)<Ht
deux ans	HHAa
deux fois	2FaA
deux mois	EG9g
deuxième	fH<A
devant	FBa@
devant _ tribunal	FBa@
devant le	FBa@
devant le tribunal	FBa@
deve	WG;]
deve _ nulla	b8AK
deve anticipare	_J@D
deve fare	U=MN
deve fare nulla	U=MN
deve pagare	UX>S
deve pagare nulla	aDCL
deve versare	Z7JS
devez	4dZ:
devez _ #	AFk5
devez _ rien	HbBD
devez payer	KM^?
devi	;fYC
devi _ #	88eD
devi _ le	B:^I
devi _ ne	Mh@:
devi accepté	C<_G
devi accepté le	C<_G
devient	T3ZN
devient exigible	B8TY
devolucion	D8Fa
devolucion de	FAq+
devolución	E<PY
devolución #	?:^R
devolución # ¤	IEi6
devolución _ #	34hC
devolución _ irpf	a@J8
devolución _ recibo	E;o4
devolución _ ¤	IEi6
devolución de	R9b5
devolución de irpf	YBR>
devolución del	W=a1
devolución del recibo	H@k6
devolver	5fP(
devolver el	7En9
devolverá	ECn1
devono	2Is;
devono utilizzare	2Is;
devuelta	8>0t
devuelto	"^z4
devuelto #	E@i7
devuelto _ #	?-k7
devuelto _ por	>Af:
devuelto _ recibo	2CcN
devuelto _ su	"db]
devuelto el	@9[T
devuelto el #	T:@]
devuelto el recibo	2CdN
devuelto por	&9ai
devuelto por su	):eb
devuelto vto	08n4
devuelto vto #	08n4
deze	Z[O1
deze _ alleen	c@AE
deze _ als	>DAa
deze _ betaalt	AMbF
deze _ en	>LJ^
deze _ in	>l;2
deze _ is	Sp/1
deze _ komt	AAe<
deze _ niet	6^a.
deze _ rechtstreek	kB4:
deze _ u	_OD@
deze _ vervangt	7+y,
deze _ volledig	cD=E
deze _ zelf	;Bq1
deze aanslag	EPZ;
deze aanslag is	SQ;U
deze aanslag niet	>]U2
deze afreken	9aS?
deze behandel	JBf0
deze behandel niet	@Ch7
deze brief	=T2f
deze brief als	IDbE
deze brief is	Bb;D
deze eindafreken	ac9+
deze factuur als	>H4e
deze factuur is	Ya96
deze factuur rechtstreek	aD?A
deze factuur vervangt	?/r3
deze keer	<Li:
deze kosten	]DP;
deze les	g3[*
deze maand	SaZ)
deze maar	HcB;
deze nota	bVE1
deze nota betaalt	ALbE
deze nota is	ZZ6F
deze nota volledig	cD=E
deze nota zelf	>Dj6
deze reken	=M;e
deze reken is	@aJK
deze telt	DCaA
deze vorder	@[W7
dezelfde	@C^J
dezember	/53~
dezember #	9?;t
dezember :	DJ@c
dezember : #	DJ@c
dezember _ #	CI@d
dgn	aJI;
dh	<B>h
dhr	>;@i
di	@NJ_
di #	M0^P
di # euro	99Id
di # mesi	CH=e
di # ¤	X>_:
di _ addebito	aFa.
di _ al	?M8b
di _ alla	:C]R
di _ assolta	?EZL
di _ c	C:d>
di _ che	G?b@
di _ con	;KIb
di _ considerare	FaS3
di _ da	)Ye+
di _ dal	:M_K
di _ del	CZ=P
di _ della	W?UI
di _ di	89YY
di _ e	[=/k
di _ euro	99Id
di _ fattura	LM?]
di _ fiscale	F:j9
di _ giorni	MM9g
di _ ha	<Df@
di _ i	WFa9
di _ il	9>_S
di _ importo	aAQ9
di _ in	@BbE
di _ la	9ENa
di _ le	O^],
di _ legale	VDY<
di _ liberale	@h:6
di _ lo	aF:U
di _ mese	ZF:]
di _ mesi	?E:j
di _ n	;O[E
di _ nessun	V[3P
di _ per	=H[N
di _ pratica	B@g?
di _ priva	J?d=
di _ rata	aES>
di _ respinta	A;e<
di _ sanzione	B5[Q
di _ saranno	LK>_
di _ sollecito	BHh5
di _ somma	<Z[0
di _ sono	aZ>5
di _ sul	?GFa
di _ tenerne	LaI>
di _ versamento	_J7a
di _ ¤	b6HI
di _ è	;FVZ
di accredito	?Ya2
di addebito	]CP3
di adesione	HJaC
di annullamento	E6o4
di annullamento in	MHa>
di attivazione	:LS^
di autotutela	FAa@
di autotutela respinta	FAa@
di bolletta	;gB6
di bollo	=<J_
di bollo assolta	?EZL
di bonifica	<AIa
di cancellazione	ICc?
di chitarra	W3DY
di chiusura	KIi7
di chiusura da	MJa?
di cortesia	E7SW
di cortesia della	GFaB
di cortesia priva	J?d=
di credito	GW]+
di credito #	a<R?
di credito a	La=I
di credito n	FFaD
di credito è	BEaB
di diffida	:<aG
di effetto	Al;4
di emissione	=C_I
di emissione :	@H>f
di erogazione	@h:6
di erogazione liberale	@h:6
di fattura	G>j1
di febbraio	AHbE
di garanzia	V@JT
di gestione	<aOC
di gestione pratica	B@g?
di giulia	UC[5
di giustizia	U=MD
di giustizia a	W?R5
di incasso	FEaA
di lavoro	a5QA
di lite	a8Z=
di maggio	]NJ=
di marzo	^aC'
di mora	6]GL
di non	?R>X
di non considerare	FaS3
di non tenerne	LaI>
di notifica	>@=g
di nuoto	Wd>8
di nuovo	5<iC
di ogni	aL@D
di pace	>XUE
di pagare	=DL]
di parcella	7^X:
di preavviso	<@_I
di proprietà	DDDb
di prova	Fi:6
di questa	YaF2
di questa somma	D]L7
di questo sollecito	BHh5
di riscontro	HKb@
di ritardo	HG4g
di ritardo saranno	LK>_
di scadenza	eV?<
di sgravio	D;j5
di stampa	;aAL
di tenuta	f>:X
di tutela legale	VDY<
di un	IL?b
di una	??ZN
di valenza	GBa@
di valenza fiscale	GBa@
di valore	EYZ?
di valore fiscale	J?d=
di versamento	c:BI
di versamento da	B=f;
di vicenza	N=PW
dic	.@Xc
dic #	5E@q
dice	@?ZT
dice que	BBbF
dicembre	:F/u
dicembre #	JBAa
dicembre :	@>;l
dicembre _ #	;aJK
dicembre quota	HaR6
dicembre quota #	HaR6
dichiarazione	4?Xe
diciembre	-58z
diciembre #	AF@g
diciembre _ #	9ESW
diciembre de	CI>e
diciembre de #	CI>e
did _ cover	HMe;
did not	9_QK
did not cover	HMe;
didn't	=ZPJ
didn't go	DaCF
die #	a:S>
die # euro	N=aC
die # ¤	dE?E
die _ abbuchung	eJA:
die _ abgelehnt	4GeD
die _ am	UAa;
die _ an	>E>e
die _ auf	b4GK
die _ aus	6aVC
die _ bei	aFS5
die _ beträge	RHY>
die _ bij	UCU<
die _ bitte	<6m:
die _ bleibt	??Sa
die _ buchen	WIS@
die _ das	FGi4
die _ der	0LXX
die _ des	c6M:
die _ die	eI<C
die _ direkt	SIU8
die _ eine	@CcB
die _ entfällt	<m82
die _ erfolgt	eG<>
die _ erstattet	E?bE
die _ euro	N=aC
die _ fassung	GbAB
die _ forderung	a<T5
die _ für	cB4X
die _ fürs	aGGK
die _ gilt	;BMa
die _ haben	7eG7
die _ hat	k@B2
die _ hinfällig	IFf=
die _ ihr	@J^H
die _ ihrer	.8r7
die _ in	^A:U
die _ können	?SOO
die _ lastschrift	WLY?
die _ leider	J4iK
die _ mit	<@Oa
die _ nach	JCg:
die _ nicht	.*}8
die _ noch	@?Ea
die _ nr	CYV3
die _ ons	>@m0
die _ rate	NAaA
die _ rechnung	E-t?
die _ schon	bKW1
die _ selbst	??aJ
die _ sind	>>j<
die _ storniert	H@cG
die _ trägt	bG@A
die _ unserer	C@YW
die _ vom	9^PH
die _ von	AfQ9
die _ wird	<^PK
die _ wurde	Rd?2
die _ wurden	aF<E
die _ zahlen	HMh9
die _ zahlt	fIA1
die _ ziehen	VY8M
die _ zum	<E@f
die _ zur	>8YQ
die _ ¤	dE?E
die _ übernimmt	u0C(
die aan	3Fn2
die abbuchung	@Em2
die abbuchung von	8KhB
die abschläge	PGb7
die beitragsforderung	?h;8
die beitragsrechnung	HbH8
die beitragsrechnung vom	HbH8
die bestattungskosten	ZJN?
die betreibung	A@[O
die beträge	9IIb
die datum	<aX>
die erstattung	C=j>
die erste	T?F[
die erste abbuchung	eJA:
die folgenden	KEaA
die forderung	?kC9
die forderung ist	A]Q/
die forderung wurde	@U^?
die frist	EI>c
die frühere	C8h<
die gebühr	Ya8M
die gebühr für	eH:E
die geldstrafe	^B@L
die geplatzte	WLY?
die geplatzte lastschrift	WLY?
die gerichtskosten	cF>>
die grundsteuer	^9c9
die haftpflicht	bH>?
die haftpflicht des	bH>?
die heimkosten	]@a9
die hundesteuer	D4cV
die hälfte	6Ei@
die hälfte der	=If<
die is	A;i>
die karte	ZE9^
die kaution	1?jB
die kaution wird	7C_O
die kosten	b3V4
die kosten der	KFa9
die kosten des	Z?V2
die kosten übernimmt	h>>8
die kraftfahrzeugsteuer	T?aC
die krankenkasse	>>Ga
die kündigung	==7j
die lastschrift	:IXP
die lastschrift vom	FLa?
die letzte	YHc8
die letzte rate	YHe6
die mahngebühr	7U])
die mahngebühr haben	BRW;
die mahnung	<bY7
die miete	V?TD
die mit	DJ@_
die na	IBaA
die na #	IBaA
die nachzahlung	aX=3
die nachzahlung ziehen	cK?D
die niet	DDbC
die nog	LG_<
die notarkosten	WDX:
die nächsten	PIa=
die pflegekasse	aBO8
die pflicht	B>SU
die pflicht zur	B>SU
die prämie	gMI7
die prämie wird	T^;E
die rechnung	Ya>>
die rechnung ist	ROT7
die rechnung nr	CYV3
die rechnung selbst	HAcA
die rechnung und	IKbC
die rechnung wurde	aT5?
die rechtsschutzversicherung	aBU5
die restlaufzeit	B=WU
die restlichen #	INf9
die rohrreinigung	[HM?
die sache	DDAa
die schlussrechnung	DEn3
die schule	TF;[
die sicherheitsleistung	8Cf@
die sie	W9RX
die steuer	;aJ:
die stornierte	K?aG
die stornierte rechnung	K?aG
die u	c>FB
die u bij	VCV7
die van	59_R
die versicherung	FCi0
die verwarnung	GKb<
die wir	G>m2
die wohnung	J^>Q
die zahlung	P:aE
die zahlungspflicht	LH_?
die zahlungspflicht nicht	LH_?
die zeit	M@YU
die ögk	[@T@
die übrigen	FHb=
dieci	<6ZP
dieci _ dalla	MLe;
dieci giorni dalla	MLe;
dienen	8Y5d
dienst	24Oi
dienstag	@EBe
diensten	>CF_
dient	JgA/
dient _ nota	AIeB
dient deze	CMcE
dient nur	c@=H
dies	/kHB
dies _ bitte	HVS@
dies _ keine	K_D>
dies _ wurde	LA9e
dies ist	JW?S
dies ist keine	K_D>
dies schreiben bitte	HVS@
dies schreiben wurde	LA9e
diese	TMa/
diese _ bitte	4Fn7
diese _ erhalten	XG?Z
diese _ ersetzt	@.v4
diese _ ist	Hy%9
diese _ weg	Fb>B
diese _ wurde	]l64
diese _ zwei	JJ@]
diese abrechnung	<cR8
diese hier	JLa5
diese mahnung	JHb?
diese rechnung	_QU(
diese rechnung ersetzt	@.s8
diese rechnung ist	?m6@
diese rechnung weg	Fb>B
diese rechnung wurde	Tq:6
diese rechnung zwei	JJ@]
diesem	D8PW
diesem _ :	?I_D
diesem _ überschnitten	GEbA
diesem jahr	SIf7
diesem schreiben	=?NX
diesem schreiben überschnitten	GEbA
diesen	PU]6
diesen _ bitte	E>dA
diesen _ zahlen	C@bA
diesen abschnitt	G>aB
diesen abschnitt bitte	G>aB
diesen betrag	YPQ;
diesen betrag zahlen	C@bA
diesen vertrag	LHa=
dieser	0SZG
dieser _ ersetzt	I8dA
dieser _ gilt	J?XL
dieser _ nicht	;DcC
dieser _ wurde	Fb=?
dieser abrechnung	HaB@
dieser bescheid ersetzt	I8dA
dieser bescheid gilt	J?XL
dieser gebührenbescheid	Gc>>
dieser rechnung	7;jD
dieser rechnung nicht	;DcC
diesmal	GFh<
diesmal _ sie	CMb>
diesmal müssten	CMa>
diesmal müssten sie	CMa>
diesmal nicht	DId>
diez	@FVP
diferencia	/@_X
diferencia a	9Kh?
difetto	AE=e
difference	R=JV
differenza	,@mJ
diffida	63U[
différence	<>bL
dig	JIEa
digital	@ASY
digitale	F;UX
digitale machtig	PC^=
dimissioni	GaR6
dimissioni ricevute	HaR6
dinero	72Va
dinero de	@9l@
dinero en	?@?c
dinner	X;ZF
dinner money	aA]:
dipendente	a@R9
dir	:aLF
dirección	=?9l
dirección de	CDDa
direct	o=Q3
direct _ :	?EWV
direct _ and	EOe?
direct _ cancell	BHj9
direct _ card	4NlK
direct _ customer	X=Y7
direct _ date	aNG?
direct _ does	KIi8
direct _ from	[N@T
direct _ guarantee	BMcC
direct _ held	BMe=
direct _ instruction	MEf3
direct _ is	?LWO
direct _ of	VK>X
direct _ payer	QDY+
direct _ please	bDK<
direct _ was	@HUS
direct _ we	:LI^
direct _ we'll	9Ol=
direct _ will	bMH?
direct _ with	@NUW
direct _ you	@NaH
direct _ your	^NY8
direct claim	aN?J
direct debit	_>U>
direct debit :	8FU[
direct debit and	EOe?
direct debit cancell	BHj9
direct debit card	4NlK
direct debit customer	X=Y7
direct debit date	aNG?
direct debit does	KIi8
direct debit from	[N@T
direct debit guarantee	BMcC
direct debit held	BMe=
direct debit instruction	MEf3
direct debit is	?LWO
direct debit of	VK>X
direct debit payer	QDY+
direct debit please	[GR?
direct debit the	]N>S
direct debit was	@HUS
direct debit we	:LI^
direct debit we'll	9Ol=
direct debit will	bMH?
direct debit with	@NUW
direct debit you	@NaH
direct debit your	cOFA
direct lsv	^DV0
direct postfinance	h>:<
direct to	YOU=
directamente	|70%
directamente _ compañía	cM@F
directamente _ la	bF@B
directamente a	l?;4
directamente a la	bF@B
directamente al	f>D3
directamente la	fK8D
directamente su	aMDF
directement	~95+
directement _ la	NNZ>
directement _ votre	eK@=
directement par	eA6D
directement à	dGC3
direction	FAAa
directiva	=U_5
directiva _ ha	Ce=B
directiva le	Dg4E
directiva le ha	Dg4E
directiva no	I3jF
directly	q9C/
directly _ the	aBEA
directo	o4D.
directo _ la	nI27
director	W>AS
direkt	v8H"
direkt _ dem	OA[=
direkt _ ihrer	aIAC
direkt _ uns	YKO?
direkt an	r;54
direkt an uns	YKO?
direkt in	?Go0
direkt mit	]BQ7
direkt mit dem	OA[=
direktverrechnung	V?V:
direktverrechnung _ der	V?V:
direktverrechnung mit	V?V:
direktverrechnung mit der	V?V:
diretta	T:X,
diretta :	eE;@
diretta salda	aI??
direttamente	~*5#
direttamente _ lei	QI[>
direttamente al	f@=@
direttamente dalla	b@A?
direttivo	=ZOD
direttivo _ ha	?dC:
direttivo le	@h7=
direttivo le ha	@h7=
direttivo non	I-nC
diretto	a9ME
diretto _ conto	_JQ9
diretto _ non	^HK=
diretto da	eI>8
diretto lsv	gI<C
diretto non	2HRZ
diretto non attivo	8HM[
diretto sdd	dM?E
diretto sepa	QFa:
diretto sul	XK[9
diretto sul conto	XK[9
diritti	[8RN
diritti d'autore	_Ad7
diritti di	=>>e
diritto	<8Kb
diritto allo	GD=e
diritto di	?=aN
disattivazione	EHf@
disc	DEIa
discapacidad	@Wd2
discharg	=@Cj
discharg _ #	AEGc
discharge	_G7V
disconnect	6J_P
disconnection	DACb
discount	"]QK
discount _ #	>9Dc
discount of	FFa>
discount of #	FFa>
discount zero	-#{&
disculpe	6d;T
disdetta	A9aV
disdetta _ dovuto	O<eC
disdetta in	E;dA
disdetta ricevuta	:9Gd
disdetto	=<i@
disdetto _ ritardo	IGb>
disdetto in	GBh9
disdetto in ritardo	IGb>
disguido	@k=/
dish	HGCb
dismiss	6pZ)
dispatch	LaC@
dispense	=Hd?
dispense _ cotisation	BSZ8
dispense _ de	E?m1
dispense de	@R]6
dispense de cotisation	BSZ8
dispense pas	D<_J
dispense pas de	E?m1
dispiace	DU=W
disponibile	X<?c
disponibile #	9@Hk
disponible	>GOb
disposal	DAFa
disposez	?DUU
disposez _ quatorze	JKa>
disposez de quatorze	JKa>
dispositivo	L;c=
disregard	Ri6@
disregard the	aFL7
distinti	a;8Q
distinti saluti	a;8Q
district	6::s
district council	FCFa
dit	XUK=
dit _ ;	<GbS
dit _ aan	pC6-
dit _ betaal	@K[P
dit _ binnen	MO<d
dit _ de	B=TS
dit _ een	E]=Y
dit _ geen	9[T-
dit _ is	Q^@@
dit _ niet	@T5a
dit _ te	@H<f
dit _ uw	]CK<
dit _ voor	D1l;
dit _ wordt	[EN=
dit bedrag	V5HW
dit bedrag binnen	MO<d
dit deel	H=b@
dit deel voor	H=b@
dit gedeelte	E9e=
dit gedeelte voor	E9e=
dit graag	BKGa
dit is	0V_@
dit is een	E]=Y
dit is geen	9[T-
dit jaar	ba6C
dit niet	<=RW
dit overzicht	HAb?
dividendo	aKP;
dix	:ALa
dkv	TA]9
dlamini	B?Cd
dm	>Vb;
do	fE7S
do #	7BFl
do _ #	9@Gj
do _ :	;IJg
do _ collect	aF7Q
do _ currently	:EgC
do _ have	EaT<
do _ pay	][2E
do _ remit	bJ:3
do _ send	^A>S
do _ thing	bMG?
do a	]JY4
do not	kP7A
do not currently	:EgC
do not have	EaT<
do not pay	][2E
do not remit	bJ:3
do not send	^A>S
do noth	CKc=
do zapłaty	ABIb
dob	=FLf
dob #	=FLf
dob # #	=FLf
dob _ #	=FLf
doble	;>;i
docket	=CEg
doctor	I_*^
document	6hJ@
document _ conserver	IAaC
document non	IdB7
document à	IAaC
document à conserver	IAaC
documento	Si=7
documento :	5d;f
documento _ #	F"p]
documento _ di	C^V:
documento _ es	^_:9
documento _ informativo	aQ=4
documento _ valido	DWP9
documento _ válido	Id>F
documento de	Am76
documento no	UcB5
documento no es	^_:9
documento no válido	Id>F
documento non	E[M9
documento non valido	DWP9
documento privo	C^V:
documento privo di	C^V:
documento solo	a9J6
documento ¤	EVR:
dodici	C@aB
dodici mesi	C@aB
doe	T?RN
doe je	DHaE
doen	Y<CX
doen het	]DO:
doen we	LC8c
does	9:aS
does _ cover	FJd=
does not	:<aK
does not cover	FJd=
doesn't	3:[[
doesn't _ this	A>ZR
doesn't _ to	CHi5
doesn't put	F>f8
doet	?FVS
doet u	@H[M
dogana	>cA<
doganale	Gf><
doit	A8ZR
doit être	A:[L
domain	K==b
domanda	68Ta
domestico	C;7k
domicile	;A;f
domicilia _ pago	NNd8
domicilia el pago	NNd8
domiciliación	Q7aJ
domiciliación :	IMaB
domiciliación _ #	oDT&
domiciliación _ a	;JbH
domiciliación _ adeudo	>LcH
domiciliación _ de	[BP<
domiciliación _ en	[MV<
domiciliación bancaria	nAA>
domiciliación de	>LcH
domiciliación de adeudo	>LcH
domiciliación ha	J=kD
domiciliada	iCF3
domiciliado	n/W%
domiciliado :	8?y%
domiciliado : no	N@d1
domiciliado ;	IL2c
domiciliado _ #	]EL?
domiciliado _ cargo	JJb6
domiciliado _ cuenta	aNK?
domiciliado _ es	cAGC
domiciliado _ la	fLK6
domiciliado _ no	N@d1
domiciliado _ pago	?LcB
domiciliado _ tienen	3LoC
domiciliado el	JIb8
domiciliado el pago	?LcB
domiciliado en	y@.-
domiciliado en cuenta	aNK?
domiciliado en es	cAGC
domiciliado no	aDF?
domiciliado no tienen	3LoC
domiciliar	;5~&
domiciliar _ recibo	GHg:
domiciliar el	CFq.
domiciliar el recibo	GHg:
domiciliata	]/FO
domiciliation	b9Z0
domiciliation :	UG-d
domiciliation : votre	aO?K
domiciliation _ #	pDM.
domiciliation _ :	WEQ7
domiciliation _ active	gF;?
domiciliation _ le	:>h;
domiciliation _ par	5Js(
domiciliation _ votre	aO?K
domiciliation active	qA4-
domiciliation est	aM@M
domiciliation est active	aM@M
domiciliation européenne	jE:;
domiciliation le	lI9=
domiciliation le #	lI9=
domiciliation refusée	9Fn)
domiciliation refusée par	CKi-
domiciliation révoquée	7>l5
domiciliation révoquée le	:>h;
domiciliato	k;;2
domiciliazione	Q1m%
domiciliazione _ attiva	^@R#
domiciliazione _ dalla	=IfF
domiciliazione _ deve	GLa?
domiciliazione _ non	O@Ga
domiciliazione _ stata	@?d@
domiciliazione attiva	g=@,
domiciliazione attiva non	TCP=
domiciliazione bancaria	a?LH
domiciliazione bancaria :	V@XC
domiciliazione bancaria attiva	bL?@
domiciliazione e	CEl3
domiciliazione e non	JHc?
domiciliazione non	/A}"
domiciliazione non attiva	2Du*
domiciliazione non deve	GLa?
domiciliazione è	a<P?
domiciliazione è stata	@?d@
domicilie	<Dz*
domicilie _ cuota	BLc?
domicilie _ recibo	FIdC
domicilie su	@Ij;
domicilie su cuota	BLc?
domicilie su recibo	IKaF
domicilie sus	GJdA
domicilio	33,u
domicilié	a/a*
domiciliée	eGC=
domiciliër	g6X2
domiciliër :	aCU7
domiciliër _ #	s@I)
domiciliër _ de	fMD>
domiciliër _ door	>KeC
domiciliër _ geweigerd	HMb;
domiciliër _ het	PIZ?
domiciliër _ op	I?/e
domiciliër _ uw	aMFI
domiciliër _ vergeet	HFaA
domiciliër en	HFaA
domiciliër en vergeet	HFaA
domiciliër geweigerd	>KeC
domiciliër geweigerd door	>KeC
domiciliër is	WM=^
domiciliër op	pD;6
domiciliër op #	iF>>
domiciliër stopgezet	9<_X
domiciliër uitvoer	iE;9
domiciliër werd	>HUV
domiciliër werd geweigerd	HMb;
domiciliër wordt	kF=D
dominio	CB?d
domizilierung	i2[-
don	5M6a
don _ nature	DdB:
don _ no	IQ=X
don en	DdB:
don en nature	DdB:
don julián	G[U9
don't	VC/e
don't _ a	XH>Y
don't _ by	<GTS
don't _ card	ACBa
don't _ it	Bb;M
don't _ the	FIGa
don't _ this	Ee?=
don't _ to	aAHD
don't pay	3k;P
don't pay by	<GTS
don't pay it	Cc>B
don't pay this	FfB7
don't send	aIU8
donación	<o40
donación _ especie	Hc>=
donación en	Hc>=
donación en especie	Hc>=
donat	>p8.
donat _ the	HdF;
donat to	HdF;
donat to the	HdF;
donativo	@dB:
donc	<?aP
donc facturé	E>h=
done	1S3i
done #	EEKc
done _ #	?EJg
donne _ à	KSW?
donne lieu	KSW?
donne lieu à	KSW?
donné	<@@e
donné sont	?I@a
dons	BcB=
dont	=?:j
door _ #	/s2?
door _ :	:If>
door _ bank	4IgJ
door _ de	[U1Z
door _ te	O:NR
door _ verhuurder	aHN<
door _ verzekeraar	F?7b
door _ we	OGa>
door _ werkgever	eG;<
door _ zorgverzekeraar	@Gj0
door _ ¤	XES5
door de	kJ4B
door dus	HaFC
door en	WM[7
door factuur	Ci@6
door factuur #	Ci@6
door het	USZ(
door maar	NG]<
door nota	E_G@
door nota #	E_G@
door ons	:FaN
door patiënt	YES3
door patiënt ¤	UFU8
door u te	O:NR
door uw	H=UQ
door uw bank	4IeM
door uw zorgverzekeraar	@Gj0
door verzekeraar	VAR:
door ¤	>BDd
door ¤ #	>BDd
doorgehaald	4y7(
doorlopend	i?83
doorlopende	J@f9
doorlopende _ :	UDR>
doorlopende _ sepa	5Fk@
doorlopende machtig	L?a<
doorlopende machtig :	UDR>
doorlopende machtig sepa	5Fk@
dopo	6:dO
dopo _ #	?4k:
dopo _ consegna	ILb:
dopo _ del	OKX<
dopo il	=-t0
dopo l'utilizzo	OKX<
dopo l'utilizzo del	OKX<
dopo la	ARa9
dopo la consegna	ILb:
doppelt	9x,)
doppelt _ bitte	Cf>9
doppelt berechnet	De<<
doppia	4o56
doppione	9da*
doreen	=DCg
dort	6FNa
dorthin	?7bJ
dos	CY/_
dos cuota	CBe@
dos mese	?I>b
dos vece	7i8=
dossier	+gT=
dossier #	B>Bi
dossier :	B<6l
dossier _ #	><<n
dossier _ au	A=d<
dossier gesloten	He>;
dossier offert	EAh8
dossier transmi	B>d;
dossiernummer	C=>e
dott	@?>g
dott ssa	@@?f
douane	>h;>
douane uniquement	H^E@
double	0w03
double emploi	=k>5
double pour	GaIB
douze	E;^K
douze mois	P<PQ
dovuta	>CeB
dovuta per	J8eN
dovute	GCf9
dovuto	CaW:
dovuto per	<:bJ
dovuto ¤	0ba3
down	44]V
down _ #	?KBc
down _ the	9BeB
down _ time	aNFA
down as	HMd>
down for	AKDb
download	HGaA
doña	C?K^
doña marta	QL];
dpa	f<S4
dr	0B;s
dr med	G@Ga
draft	haV"
draft #	UIa:
draft # #	UIa:
draft _ #	iFd*
draft _ not	c?A=
draft _ your	^IO@
draft customer	i@;6
draft do	c?A=
draft do not	c?A=
draft from your	^IO@
draft not	@n<1
draft of	EGaG
draft on	mLG4
draft on #	hMH9
dragen	>UZ7
drauf	;i5@
draw	<CYZ
drawn	f;;B
drawn _ #	?JZV
drawn _ the	mLD4
drawn _ your	AOMa
drawn from	nB.8
drawn from the	mLD4
drawn from your	AOMa
drawn on	=G^X
drei	C>)t
drei jahre	HJ<d
drei monate	HL@_
drie	P=1k
drie maanden	=D6k
drie termijnen	eJ@@
drinkwater	?<[Y
drip	BFDa
dritte	ACaC
drive	GECa
driver	<0aP
driver :	AA0p
driver's	dG?=
driver's _ has	dG@;
driver's insurer	dG@;
driver's insurer has	dG@;
droit d'auteur	XGZ<
droit d'inscription	^YN0
droit de	ACAb
drop	>9WZ
drop _ the	UFa?
drop in	DFaE
drop in the	EGcB
drop the	DLaB
dropp	0MZ[
dry	B8Ak
dt	@EGf
dt #	AGIe
du #	CgV<
du # #	9BbM
du # :	?9QW
du # au	C=^I
du # décembre	?D;j
du # e	Fc=A
du # février	?a?P
du # janvier	U6WH
du # juin	<Se4
du # mai	aX<A
du # mars	R[V9
du # novembre	FW7X
du _ #	3<aZ
du _ :	d7KE
du _ a	8Hh?
du _ au	B>TV
du _ de	J7N[
du _ die	EMp0
du _ décembre	?D;j
du _ e	Ec<C
du _ février	?a?P
du _ janvier	U6WH
du _ juin	<Se4
du _ mai	aX<A
du _ mars	R[V9
du _ novembre	FW7X
du _ précédent	;Jg?
du _ public	aBGL
du _ semestre	PG?a
du _ vous	^H<R
du _ à	BGc<
du client	0Gz-
du compte	XD^8
du judo	_HH?
du loyer	SFW?
du lundi	FFAa
du matin	J@?d
du mois	a@Y7
du mois précédent	;Jg?
du montant	GCeB
du paiement	LFa>
du patient	=FDb
du patient :	@Ko0
du premier	RG@Y
du premier semestre	RG@X
du présent	IG<e
du rhône	cBI8
du solde	GFi9
du syndicat	EI?_
du talon	AGj8
du tier	eK:B
du trésor	aBGL
du trésor public	aBGL
du val	>CAd
du vieux	DBBa
du véhicule	EBi7
dubbel	0{/)
dubbel gefactureerd	=l@5
dubbele	?TWB
duches	CCDd
duda	<=;h
due	?OI_
due #	7DX]
due # #	5EXW
due # april	DL8n
due # february	9IGm
due # january	HLAg
due # july	KCh7
due # march	=LCh
due :	P<3_
due : #	Q=AS
due : ¤	MD3d
due _ #	4DTd
due _ :	0JOi
due _ april	DL8n
due _ be	aNFC
due _ completion	EKg9
due _ february	8FEp
due _ january	GLAg
due _ july	KCh7
due _ march	=LCh
due _ receipt	G@WO
due _ the	DKc@
due _ you	Z>X>
due _ zero	p2K"
due _ ¤	88-t
due after	DKg;
due amount	IJ=a
due and	AHaG
due at	FKb@
due at the	FLd=
due by	DGDf
due by #	FGGb
due date #	7LLm
due date :	3MJs
due from	THa:
due from you	THa:
due in	AH@d
due jan	bMI@
due jan #	bMI@
due may	EJf;
due may #	EJf;
due on	3HXU
due on #	7EAh
due on completion	EKg9
due on receipt	KEa?
due par	FKd=
due rate :	JLb>
due to	VdF4
due today	48Hb
due volte	:iL-
due will	aNFC
due will be	aNFC
due within	MK<e
due within #	MK<e
due ¤	V1ZE
due ¤ #	"9_a
due ¤ zero	p2K"
dues	a=:W
dunmore	BBDa
duo	J>P_
duplicaat	+Rq%
duplicaat op	=<e=
duplicaat voor	<k2>
duplicado	&Wk*
duplicado _ a	G>aB
duplicado _ factura	F;g9
duplicado _ recibo	=Cj;
duplicado a	CSX?
duplicado de	D9m3
duplicado de factura	F;g9
duplicado de recibo	IDb?
duplicado del	@LeE
duplicado del recibo	@LeE
duplicata	(Ao9
duplicata _ facture	BBf7
duplicata _ impayée	HEc9
duplicata _ non	ICd7
duplicata _ vos	Ci;5
duplicata de	CAf:
duplicata de facture	CAf:
duplicata facture	B:r'
duplicata facture impayée	HEc9
duplicata facture non	JC_>
duplicata pour	>n53
duplicata pour vos	Ci;5
duplicate	-fj"
duplicate _ at	KGe=
duplicate _ your	Cc<>
duplicate bill	;ZS6
duplicate for	=h9;
duplicate for your	Cc<>
duplicate of	DfR0
duplicate original	>9fF
duplicate sent	KGe=
duplicate sent at	KGe=
duplicato	&K|"
duplicato _ non	F=f<
duplicato _ uso	Fh4>
duplicato ad	Fh4>
duplicato ad uso	Fh4>
duplicato l'originale	@?g:
duplicato richiesto	2(r2
duplicidad	:p;5
duplikat	BEm/
dura	?=<f
durante	7?<k
durante #	DJ>a
durante _ mese	@L_H
durata	<><l
durata di	CKEa
durch	lW=.
durch _ #	9m2<
durch _ einspruch	C?L[
durch _ mieter	aED?
durch _ nr	Ic@?
durch _ rechnung	G^@I
durch _ vom	=h3=
durch den	U&]G
durch den mieter	aED?
durch die	QLa;
durch die rechnung	G^@I
durch ihre	SH9X
durch rechnung	Ap/7
durch rechnung #	Ci3>
durch rechnung nr	Ic@?
durchschlag	>j=6
durchschlag für	>j=6
during	ZJ;[
during the	[J;Z
durée	;<T_
dus _ over	eG8J
dus niet	jG5F
dus niet over	fG8G
dus zelf	@FcI
duty	Z70Z
duty _ #	a@<J
duty ¤	a@<J
duty ¤ #	a@<J
dwangbevel	894m
dà	ECf:
dès	S1PR
dès _ de	?<h<
dès réception	>@TY
dès réception de	ACbA
débit	kAX,
débit _ :	W?a7
débit _ compte	bJA@
débit _ dpa	iJ9>
débit _ en	AEaB
débit _ le	aL=E
débit _ votre	_FL?
débit de	aFK>
débit de votre	_FL?
débit direct	a?U<
débit du	bJA@
débit du compte	bJA@
débit préautorisé	Y7d/
débit préautorisé :	HAb?
débit préautorisé dpa	iJ9>
débit préautorisé en	AEaB
débit préautorisé le	aL=E
débiter	;Em4
débiter _ compte	BJd>
débiter votre	BJd>
débiter votre compte	BJd>
débiteur	X7MK
débiteur :	^A9G
débiteur _ #	7@j8
débiteur de	G>c4
débiteur de #	7@j8
débito	u%]"
débito _ !	>LbD
débito _ :	[<CP
débito _ cbu	[K@I
débito _ dado	@>eF
débito _ por	DKaB
débito _ vto	aL;I
débito _ y	=Hd>
débito automático	b-]6
débito automático !	>LbD
débito automático :	[<CP
débito automático cbu	[K@I
débito automático dado	@>eF
débito automático vto	aL;I
débito automático y	=Hd>
débito en	^AX9
débito rechazado	DKaB
débito rechazado por	DKaB
débité	~@="
débité :	q871
débité _ #	r7D-
débité _ la	iH;?
débité _ votre	iI<=
débité de	vE/7
débité de #	aK?G
débité de votre	iI<=
débité le	dCO7
débité le #	dCO7
débité sur	cCDA
débitée	}0G"
débitée _ #	^CP2
débitée _ le	mJ97
débitée de	qC08
débitée de #	oD0;
débitée le	:Ji:
débitée le #	:Ji:
débitée à	bE9B
débutera	ENh<
débutera _ la	GOaD
débutera à	FNcA
débutera à la	GOaD
déc	2FFm
décembre	>=;u
décembre #	7E6s
décembre _ #	DKCb
décembre _ la	FGbA
décembre nous	Gd8@
décennale	BABd
déchet	@EEb
décision	:^a.
décision de	AaB?
décision du	L]Y=
déclarant	DFFa
déclarez	<J9h
décommandé	<7aO
déduction	17o;
déduire	8@s-
déduire :	:Bk3
déduit	^*q"
déduit :	:Kl9
déduit : #	:Kl9
déduit _ #	:Kl9
déduit _ dû	F@eD
déduit _ la	7<m5
déduit _ reste	IIh9
déduit _ à	NF^:
déduit de	U9j-
déduit de la	7<m5
déduit il	IIh9
déduit il reste	IIh9
déduit net	AFi=
déduit net à	AFi=
déduit reste	Z@ND
déduit reste dû	F@eD
déduit solde	Y;V=
déduit solde à	=LcG
déduite	Z5h.
déduite _ votre	]?IN
déduite _ à	8Mm8
déduite de	g<@>
déduite de votre	]?IN
déduite reste	5?t0
déduite reste à	8Mm8
défaut	:;Na
défaut _ paiement	EAl5
défaut de	B@i=
défaut de paiement	EAl5
définitif	68dF
définitive	GDaD
définitive _ à	GEaE
dégrèvement	/hp"
dégrèvement _ vous	9fFF
dégrèvement partiel	JJc;
dégrèvement total	4~"%
dégrèvement total vous	9fFF
déjà	K7aF
déjà _ ?	8MV[
déjà _ cette	ICaJ
déjà _ zero	3Cn=
déjà réglé	a;]"
déjà réglé cette	ICaJ
déjà réglé zero	3Cn=
délai	4DHi
délai _ paiement	EG=e
délai cotisation	JST>
délai de	;D9m
délai de paiement	EG=e
démarche	]C=T
démarche n'est	mE59
démission	CV]7
démission datant	CV]7
dépannage	OAa:
départ	3bIS
départ #	BF=d
département	j<<6
dépen	f*a"
dépen nous	[AV;
déplacement	Dd9B
déposer	IL:f
dépôt	V3XI
dépôt _ garantie	X6RJ
dépôt de	X6OM
dépôt de garantie	X6RJ
désactivé	DJb@
désignation	D8Bd
désormai	4Al@
détachable	>AVN
détacher	D@r.
día	cBIG
día #	mFV%
día # ;	NNW@
día _ #	;ITa
día _ ;	NNW@
día _ cobra	HHaA
día _ la	>Mg<
día de	ECeD
día del	bK7M
día se	HHaA
día se cobra	HHaA
días	99Nd
días _ #	EM<f
días _ de	LNAa
días _ para	JDh9
días _ se	KJCa
días _ sin	K:o0
días a	HM=b
días de	BJ3m
días natural	?BDa
días natural para	JDh9
días natural se	NN6i
días para	KK9f
días se	HId<
días sin	DCj4
días y	KJa@
dû	O0SV
dû #	/6nA
dû # ¤	/6nA
dû :	=]CT
dû _ #	=ADd
dû _ le	DBb?
dû _ ¤	b3S4
dû en	<E_H
dû le	>D@e
dû le #	AIDa
dû par	?Bg:
dû par le	DBb?
dû zero	lA71
dû zero ¤	lA71
dürfen	?B8h
e	2@Vh
e #	;C>t
e # #	JMEa
e _ #	E9UR
e _ :	?O6m
e _ a	2C_K
e _ da	5Ug:
e _ del	GF?a
e _ e	GCaE
e _ il	>@aM
e _ la	:AjB
e _ le	dWC8
e _ pensi	MKaA
e a	4@l9
e a #	>Bi8
e bank	?GaM
e ci	I_@P
e geïncasseerd	fM=C
e i	ZI?T
e i #	ZI?T
e il	;@<k
e imposte	EGBa
e mail	8aFH
e non	4aEQ
e non pensi	MKaA
e onorari	aAU3
e poi la	FFaJ
e provision	GLGa
e può	HEc>
e rate	LGg9
e se	LI?b
e semestre	AJAd
e sostituisce	J4p:
e sostituisce la	K6k@
e spese	DFAb
e termijn	=J@i
e transfer	@K>e
e v	B@Fg
e va	9FUW
e versement	BEAg
each	[@JO
each _ to	CHBa
each and	>JaE
each month	cIFB
ean	@=Dm
early	:9cF
early _ charge	D@o/
early termination	E@i5
early termination charge	E@i5
earning	TK^=
earning order	VLZ>
easiest	FNc>
easiest _ to	FNc>
easiest way	FNc>
easiest way to	FNc>
east	EEJa
easy	:>T_
eau	J96f
eaux	>>Ce
ebill	a&v"
ebill :	:Bi;
ebill _ aktiv	_G=E
ebill _ freigegeben	VE^;
ebill _ lsv	FOaB
ebill _ sie	BKd?
ebill dauerfreigabe	_G=E
ebill dauerfreigabe aktiv	_G=E
ebill mit	dO<H
ebill oder	FOaB
ebill oder lsv	FOaB
ec	fEN.
ec _ bezahlt	bL@<
ec karte	gI?5
ec karte bezahlt	bL@<
ecco	BE?c
economiche	?@Jc
edificio	;BEh
education	a:O9
een	";Qt
een _ ?	@EOX
een _ die	JFa=
een _ en	Hi2L
een _ factuur	K^@I
een _ hoeven	IMaB
een _ jaar	aK[<
een _ kunt	LDs+
een _ met	?U7c
een _ nota	JFe8
een _ op	GF@a
een _ reken	>^<Q
een _ van	6BMe
een _ wordt	9GbN
een aanman	IK;d
een afbetalingsplan	IE?a
een bedrag	@KeA
een besluit	LHa?
een bezwaarschrift	HEm/
een domiciliër	KMb<
een dwangbevel	HFAa
een heel	aK[<
een heel jaar	aK[<
een jaar	QI@[
een kopie van	FFj3
een kwitantie	AGf<
een machtig	3@r=
een nieuwe	<m2D
een nieuwe factuur	K^@I
een nieuwe reken	DfC5
een openstaande	EEj6
eenpersoonskamer	;5Wa
eens	FC8g
eens met	HAAb
eerder	=?[O
eerst	MAg5
eerst _ #	WN[<
eerst _ de	UJW?
eerst _ op	HEa=
eerst af	LE_<
eerst af op	HEa=
eerst de	MNa@
eerst zelf	;I_M
eerste	U*-h
eerste _ #	SB8Y
eerste afschrijv	gLB8
eerste op	eJ?A
eerste op #	gJ@=
eerstvolgende	kE[-
efectivo	h+JM
efectivo _ #	q88&
efectivo _ tarjeta	9L;g
efectivo el	aNIE
efecto	5~@(
efecto _ #	GDeD
efecto _ sanción	Ka?E
efecto _ se	ObAH
efecto del	GZ@O
efecto la	Di>:
efecto la sanción	Ka?E
efecto no	He==
efectuado	f@O9
efectuar	DGj4
effective	?LDf
effectué	JFb3
effet	=Xb:
effet _ #	BHe;
effet le	BIf:
effet le #	BIf:
effetto	=jH8
effettuare	Xa=Q
effettuare _ pagamento	FaDM
effettuato	n>6:
eft	j26M
ehrenmitgli	?p>,
eigen	6Lt+
eigen _ #	<AZK
eigen _ wlz	^K@H
eigen administratie	DaH9
eigen bijdrage	J5l)
eigen bijdrage wlz	^K@H
eigen reken	2Ap7
eigen risico	@3j>
eigen risico #	<AZK
eigenaar	85a]
eigenanteil	K0TR
eigenanteil _ #	GKc7
eigenanteil _ abzug	GHl0
eigenanteil _ ¤	_:3]
eigenanteil nach	GHl0
eigenanteil nach abzug	GHl0
eigenanteil von	;Bh8
eigendom	7H;h
eigentum	AF@c
eight	;:;n
ein	F0aY
ein _ befreit	EEa?
ein _ gegen	LH_?
ein _ lastschriftmandat	ZI6b
ein _ liegt	4Ai<
ein _ mandat	SJh%
ein _ neue	HGCa
ein _ nicht	dI:N
ein _ von	<=Hd
ein bitte	eGI6
ein bitte nicht	dJ<E
ein bußgeldverfahren	@A[N
ein die	@Dj9
ein erlagschein	UE_4
ein guthaben	:aTE
ein jahr	KLCa
ein lastschriftmandat	EMc=
ein mandat	NOd<
ein sepa lastschriftmandat	ZI6b
ein sepa mandat	SJh%
einbehalt	u0C*
einbehalt _ gehaltsabrechnung	aBBA
einbehalt vom	f:F4
einbehalt über	l:=4
einbehalt über gehaltsabrechnung	aBBA
einbehalten	~#1"
einbehalten :	gB::
einbehalten : #	gB::
einbehalten _ #	c=F6
eind	f@:K
eind _ de	eIB8
eind van	eIB8
eind van de	eIB8
einde	FC?a
eindigend	bAN8
eindigend _ #	bAN8
eindigend op	bAN8
eindigend op #	bAN8
eine	9LRY
eine _ abrechnung	>YZ=
eine _ der	>=w'
eine _ des	D<g@
eine _ lastschriftmandat	DFb<
eine _ mit	AFcD
eine _ rechnung	Y^<?
eine _ von	;<TZ
eine einzugsermächtigung	CKaC
eine kopie	A9s2
eine kopie des	F?aE
eine kündigung	A>?c
eine monat	HI;f
eine nachforderung	?ARY
eine nachzahlung	?CdA
eine nachzahlung von	?CdA
eine neue	Df=A
eine neue rechnung	Ha@G
eine sepa	DFb<
eine sepa lastschriftmandat	DFb<
eine verrechnung	<Ek6
eine verrechnung der	CKb=
eine verrechnung mit	BGe>
eine zahlung	]V>H
eine zahlung ist	]V>H
einen _ der	CFi9
einen _ erteilt	dF?;
einen einziehungsauftrag	aDG:
einen einziehungsauftrag erteilt	bF@=
einen neuen	@^NE
einen teil	=?OV
einen teil der	CFi9
einer	85Ma
einfacher	6K_V
eingang	IU-d
eingegangen	?NQX
eingeht	JF;f
eingeleitet	?BRV
eingelöst	Z@S?
eingereicht	e9?B
eingestellt	<o34
eingezogen	kCP+
einhebung	aZ=4
einkommensteuer	<7:p
einkünfte	:=Bf
einmal	e:)h
einschreiben	::Aj
einsehen	KIBa
einspruch	-Hg?
einspruch _ die	C>PW
einspruch ist	JG<f
einspruch wird	8_HM
einspruch wird die	C?L[
einwände	>DTU
einwände _ die	@HWP
einwände gegen	@HWP
einwände gegen die	@HWP
einzahlen	Y;YB
einzahlung	A1g;
einzahlung _ pay	FNCa
einzahlung bis	FNFa
einzahlung bis pay	FNFa
einzahlungsschein	PN=^
einzahlungsschein _ bei	<BBc
einzahlungsschein liegt	<BBc
einzahlungsschein liegt bei	<BBc
einzel	C?Ff
einziehungsauftrag	o+d"
einziehungsauftrag _ abbuchung	cL>A
einziehungsauftrag _ haben	bF@=
einziehungsauftrag _ vor	c>>C
einziehungsauftrag erloschen	/7n4
einziehungsauftrag erteilt	bF@=
einziehungsauftrag erteilt haben	bF@=
einziehungsauftrag liegt	c>>C
einziehungsauftrag liegt vor	c>>C
einziehungsauftrag von	fL:>
einzug	n6G6
einzug _ #	V?7V
einzug am	mEB.
einzug zum	hGC3
einzug zum #	cIG9
einzugsermächtigung	;8n<
einzugsermächtigung _ wir	SLW9
einzuzahlen	6LaF
einzuziehen	TG_6
ejecutivo	G0.s
ejemplar	MaZ"
ejemplar _ el	?/l:
ejemplar para	.ae&
ejemplar para el	?/l:
ejemplo	8p?)
ejemplo _ recibo	@i<5
ejemplo de	:s1,
ejemplo de recibo	@i<5
el #	[O6S
el # #	XR@L
el # %	78aK
el # de	^R.T
el _ #	dL3K
el _ %	78aK
el _ :	<D_F
el _ a	k1L<
el _ adeudado	JJa@
el _ al	>C@c
el _ ante	:9[O
el _ asume	h9C8
el _ automático	DBj5
el _ cierra	4AEi
el _ con	NFy"
el _ corre	<Kh?
el _ cuando	9HgA
el _ debe	DLaD
el _ del	^R@M
el _ devuelto	e@G4
el _ domiciliado	,Ls@
el _ durante	FG=a
el _ día	WEa:
el _ el	jS2@
el _ en	E9SW
el _ es	W=0c
el _ ha	Bb>@
el _ la	CHh5
el _ le	8cQ4
el _ lo	MaZ,
el _ me	=AaN
el _ mes	:Dj<
el _ mínimo	GCq+
el _ no	dEFH
el _ nos	?>^Q
el _ paga	a?P(
el _ para	;YSM
el _ pero	GCc;
el _ por	ZO9T
el _ que	@<O_
el _ queda	?:cL
el _ recibo	aSK4
el _ sale	bHF3
el _ se	_?FO
el _ será	T=SM
el _ su	IFcF
el _ tendrá	NNd8
el _ total	aTAA
el _ voluntario	FFd;
el _ y	J<OV
el _ ya	V8TK
el abono a	GCaB
el agua	7@Y_
el alumno	iCA:
el ampa	_3a,
el ascensor	B@@d
el asegurado	LBk0
el ayuntamiento	iY4,
el ayuntamiento asume	h9C8
el banco	PBb?
el banco a	aKBA
el banco como	fB<C
el banco el	qF=0
el banco en	YIQ<
el banco me	=Df@
el banco nos	9?ZW
el bizum	FBe>
el bizum no	JFk3
el cargo	KaX"
el cargo a	aLCI
el cargo automático	IBaA
el cargo de	IIdA
el cargo por	AbG0
el casero	Ad@9
el cliente	;Ra2
el cliente no	=XS9
el cobro de	E^?T
el comedor	VD[4
el comedor de	[IQ=
el comprobante	@>XM
el concepto	DF<d
el conductor	VCU<
el consumo	]a8:
el contrato se	GG>a
el contribuyente	D?b>
el curso	?CaV
el curso lo	JHa:
el de	RQZ>
el depósito	[ES>
el desatasco	PF[5
el descuento	P5j/
el deudor	CIf;
el dinero	?FAe
el dispositivo	;;l?
el dividendo	aKP;
el débito	GLc;
el débito automático	GLc;
el día	pF;;
el día #	pG=5
el empleado	^GI?
el huésp	Q@Z<
el importe	c9a*
el importe de	c;S/
el importe se	aKM9
el importe total	_Z6@
el juzgado	aFL;
el lune	TE?V
el mes	>HcA
el mismo	@DaE
el mismo día	GGaA
el número	<BP[
el número de	=EUV
el paciente	:6x"
el pago	K@dB
el pago ?	KMa?
el pago con	GGz"
el pago de	=8|%
el pago mínimo	GCq+
el pago no	@LcC
el pago por	d8BL
el pago tendrá	NNd8
el pedido	H>aF
el plazo	>BPZ
el precio	EaAA
el precio de	EaAA
el presupuesto	>5Z_
el procedimiento	;@YM
el procedimiento de	FFd;
el próximo	Q@a8
el próximo recibo	_DO<
el recargo	?BgC
el recargo pero	IEc>
el recibo a	eJ:H
el recibo de	Ya>P
el recibo del	S=c9
el recibo devuelto	e@G4
el recibo domiciliado	,Ls@
el recibo lo	hF:=
el recibo por	U@@Z
el recurso	A=s*
el reembolso	<BaN
el reembolso a	DJdC
el repartidor	_;L6
el resto	9JdJ
el saldo	YPR2
el saldo a	^?JD
el saldo de	@XNB
el sat	GaDC
el segundo	?CaE
el seguro	O7g5
el seguro de	XE]2
el seguro del	aG=J
el servicio	AC7h
el siguiente	[K[?
el taller	9_KG
el titular	aAP6
el torneo	ERZ<
el torneo se	ERZ<
el total de	aJP>
el trabajo	Kb@>
el tránsito	F<p4
el último	bBP9
el último día	aM?N
el último mes	CDbA
electric	;::n
electricidad	5;9n
electricity	67Gh
electricity bill	=>@d
electronic	BKi7
electrónica	:CBd
electrónica _ #	=F7d
electrónica n	KV>Y
electrónica n #	KV>Y
elektriciteit	A@Fd
elektrizitätsabgabe	@>Bf
elektro	B?Db
elemento	8;Fo
elena	=9Dh
elettrica	8BaZ
elettrico	=Am4
elettronica	EBbD
elettronica _ a	JIf3
elettronica _ saldare	MLa>
elettronica da	MLa>
elettronica da saldare	MLa>
elettronica pagamento	OOb?
elettronica pagamento a	OOb?
elettronico	Z@AW
eliminata	7q13
elk	?EQZ
elke	b8=R
elke maand	hK8>
ella's	WLZ>
ella's _ on	WLZ>
ella's swimm	WLZ>
ella's swimm on	WLZ>
elle	74T^
elle _ jamai	N=PT
elle vous	>IdF
ello	aI9Q
elphin	@ADd
els	[GX9
else	7HgF
else _ pay	BMc?
else _ use	AMe@
else please	ALe?
else please use	BMaE
eltern	L;bC
elternbeitrag	Z6DU
elternbeitrag für	T@EW
eléctrico	=BBe
em	?@Bc
email	A>XT
embargo	R@TP
embargo _ su	UHV9
embargo de	UHV<
embargo de su	UHV9
embassy	EGDa
embrague	?<Bf
emergency	<<>g
emessa	,^GR
emessa _ errore	Bk>6
emessa il	:9Ak
emessa per	Bk>6
emessa per errore	Bk>6
emesso _ #	T=?X
emesso il	7@Fl
emil	;8>m
emisión	7@Bk
emisión :	<LKg
emisión : #	<LKg
emisión _ #	<LKg
emisora	>AHc
emisora #	@CLg
emissione	5aY?
emissione :	@H>f
emissione : #	@H>f
emissione _ #	@H>f
emitida	6]6U
emitida _ #	:W<b
emitida _ error	GeB6
emitida el	?[<a
emitida el #	?[<a
emitida por	GeB6
emitida por error	GeB6
emitido _ #	Z;HH
emitió	Ee??
emitió _ error	FcB?
emitió por	FcB?
emitió por error	FcB?
empaste	=?Fg
empfangsschein	46^Q
empfänger	<TMP
emplacement	B>Ce
empleado	^GI?
emploi	=k>5
employer	u:F%
employer _ this	cEA>
employer has	dEE:
employer pays	jC79
employer pays this	eE:?
employer's	GLd:
employeur	a9W%
employeur ne	ADb@
employeur vous	=LdI
empresa	i6T*
empresa _ la	aJO<
empresa _ no	=GdI
empresa le	ALf;
empresa no	AMc@
empresa paga	ZKM>
empresa paga la	BNaH
empresa ya	=GdI
empresa ya no	=GdI
en # #	ME4^
en # días	DEaC
en # fois	bEBO
en # rechazada	4Fn9
en _ #	s,&F
en _ :	WBj,
en _ ;	>L^Q
en _ a	f29U
en _ al	fE;=
en _ au	CH?c
en _ avant	EIc@
en _ banco	YGS?
en _ bij	EKa@
en _ cajero	IL=c
en _ ce	]IW2
en _ compte	Ee;P
en _ concepto	DF<d
en _ cpas	SFY/
en _ cuenta	Z?UD
en _ cuota	dFC>
en _ d'année	@:aI
en _ de	@D_M
en _ desde	?2Bh
en _ deze	?aL=
en _ días	CBcA
en _ el	iC@=
en _ empresa	>EgH
en _ entidad	aDFU
en _ es	hG=:
en _ esta	GY<]
en _ este	9Ar3
en _ factura	S8LW
en _ fecha	^L9X
en _ fois	]?7]
en _ hem	?KcD
en _ juzgado	cJ=@
en _ la	U<a5
en _ le	P>]B
en _ merci	2Fp5
en _ met	TLi1
en _ ne	G]^;
en _ no	4ZUC
en _ nooit	HFaA
en _ o	<GQY
en _ op	eB;<
en _ oxxo	II?_
en _ pago	ML?_
en _ pague	==g=
en _ par	S?OJ
en _ plan	WIV9
en _ plazo	TFf6
en _ rechazada	4Fn9
en _ recibamo	AGf;
en _ recibo	Z=X<
en _ refusée	BJAb
en _ siguiente	8Lr5
en _ sin	Ac>?
en _ sur	2l7;
en _ tarjeta	R?MP
en _ totalidad	8fH:
en _ u	8YZC
en _ un	IGCa
en _ uw	=5j8
en _ valeur	?j?5
en _ van	::<i
en _ voor	9EcN
en _ web	LG_@
en _ y	HK>b
en _ zijn	WE@X
en _ ¤	C^S;
en _ à	^ET2
en attente	2ab-
en attente de	6]Y3
en beneficio	aEH:
en betaal	CMc?
en caja	a=^6
en cajero	GJaA
en cas	=8XU
en cas de	>:YQ
en caso	>E]P
en charge	T8SI
en charge cpas	SFY/
en charge en	cF<F
en charge par	I<UQ
en charge refusée	BJAb
en charge à	hI:9
en compte	JLaD
en cour	=5[M
en cour d'année	@:aI
en cualquier	>AL^
en cualquier cajero	IM@a
en cualquier oficina	GMaC
en cualquier oxxo	II?_
en cuanto	AGf;
en cuanto recibamo	AGf;
en cuenta	qUD.
en cuenta :	dLB=
en cuenta el	aHR:
en cuenta es	iID:
en cuenta esta	GY<]
en cuenta este	9Ar3
en cuenta la	a?U>
en dan	AL>e
en de	3S1m
en demeure	@BBe
en deux	HH?_
en deze	=YY9
en dient	@GdD
en dos	dF9K
en déduction	6;j=
en een	HG@a
en efectivo	w60)
en el	:4Pf
en el banco	@L_O
en el concepto	DF<d
en el juzgado	cJ=@
en el plazo	@HeA
en enero	aBE@
en es	lAB9
en es #	lAB9
en especie	Hc>=
en espèc	j;B?
en este	=>j8
en fin	YKX=
en fin de	YKX=
en garantía	[PR&
en garantía sin	Ac>?
en geen	MO?Y
en het	>B<e
en hoeft	MaB>
en julio	:Mg>
en junta	>a?J
en kunt	IaC=
en la factura	[;U?
en la fecha	^L9X
en la tarjeta	cDCG
en las	ILb@
en ligne	<<hH
en los próximo	SM?a
en línea	@B=g
en mayo	IFa?
en met	E@?c
en met #	1G5t
en moet	JMh2
en nature	DdB:
en nuestra	?CZT
en nómina	o7I,
en pago	k>83
en place	HJaD
en prélèvement	J>d2
en quatre	TH>[
en recepción	_<MB
en recouvrement	Ac=E
en segunda	DMHa
en signant	DKd=
en signant ce	DKd=
en souffrance	BEaG
en su	NU^.
en su cuenta	Y>]1
en su plan	WIV9
en su totalidad	8fH:
en sus	EHe:
en tenir	Ee;P
en tenir compte	Ee;P
en tienda	3GFj
en tienda de	<JT[
en totalité	MbP+
en totalité par	iI5A
en tres	WH8d
en troi	LA9d
en tu	jLE6
en un	?DJa
en une	aL;T
en une fois	aL>P
en ventanilla	M7_=
en ventanilla o	>KcA
en vergeet	HFaA
en vergeet nooit	HFaA
en vermeld	KJa@
en vermeld het	KJa@
en vigor	@HR^
en vigueur	>DYT
en voor	H>]K
en vraagt	FNf;
en we	aM@B
en worden	C_L:
en wordt	7GGh
en ¤	=M]P
en ¤ #	=M]P
encaissement	s9P%
encaissement _ #	aJH=
encaissement le	aJH=
encaissement le #	aJH=
encaisseron	^H>M
encaisseron #	dI?>
encaissé	fC.U
encaissée	a%^2
enclos	E6Bg
enclos ¤	EBBa
encore	49Nb
end	J@?b
end _ the	]IT?
end of the	]IT?
endbetrag	6aIG
endbetrag zero	Am1>
ende	Y;JO
ende der	_>AQ
ende januar	MM@a
ended	3^n(
ended _ #	>Ig=
ended _ month	MFi6
endet	A<:h
endete	01q5
endete _ #	01q5
endete am	01q5
endete am #	01q5
ending # :	DL>a
ending # declin	ACk+
ending # on	N^:J
ending # was	>JbB
ending _ #	aG^2
ending _ :	DL>a
ending _ declin	ACk+
ending _ on	N^:J
ending _ was	>JbB
ending in	aH_-
ending in #	aH_-
ends	/=?s
ends #	=E:j
ends _ #	>IIf
ends on	<ECg
ends on #	>IJf
endziffern	TGZ?
endziffern #	TGZ?
ene	D;UZ
ene #	J?@a
energia	979m
energie	;6Li
energiebelast	55cF
energy	;1Ji
energía	873s
enero	V<8^
enero #	4DGl
enero _ #	LB:]
enero de	KE<^
enero de #	KE<^
enero el	KNf:
enero se	dMH<
enero y	KG@_
enfant	FW:S
enfant :	<:?j
enforcement	@H?b
engineer	]7:S
engineer ltd	gJ6;
england	EBEa
english	9@=h
enjoy	>FFa
enough	PD=W
enpav	EBBa
enpav #	EBBa
enpav # %	EBBa
enpav _ %	EBBa
enregistré	Z3j%
enregistré aprè	HKa?
enregistrée	ZkD"
enregistrée _ #	aa;=
enregistrée a	ZKX:
enregistrée expirée	?=dC
enregistrée le	aa;=
enregistrée le #	aa;=
enroll	P5^E
enroll _ autopay	W>b5
enroll in	a7Z=
enroll in autopay	W>b5
enroll today	CJd=
enrollment	6HcJ
enrolment	R>MS
entbindet	KGh8
ente	@<<j
ente creditore	D?Ae
enter	CJGd
entera	aCH>
entfallen	H=]M
entfällt	*ld=
enthalten	R-i:
enthalten _ an	YFQ?
enthalten rechnung	YFQ?
enthalten rechnung an	YFQ?
enthaltene	5@6m
entidad	S/ZO
entidad _ con	GL=a
entidad _ el	bH?C
entidad atenderá	bH?C
entidad atenderá el	bH?C
entidad colaboradora	=4^P
entidad colaboradora con	GL=a
entire	H_;K
entire balance	Ha;K
entitlement	BFFc
entitlement _ #	DGIa
entièrement	WD=W
entlassung	Q=OY
entlassung #	@FId
entnommen	r/+2
entonc	B9Ia
entrada	3?<n
entrada de	>CFc
entrance	DBDc
entrate	8C_R
entraîne	>>Ed
entre	7<cP
entre _ #	9JGh
entre el	9JGh
entre el #	9JGh
entre temp	L?cC
entrega	-HhJ
entreprise	UD[;
entreprise _ paie	UD[;
entretien	0;>l
entri	>CIg
entrichten	9GdE
entrichtet	d9[1
entro	1<Oh
entro #	<CTV
entro # giorni	@DYO
entro _ #	3ER_
entro _ giorni	?CTU
entro _ scadenza	KGg9
entro il	+D[X
entro il #	-F[Y
entro la	AEk7
entro la scadenza	KGg9
entry	=MH^
entry fee	Gc3]
entrée	GBHa
entschieden	C>dM
entstehen	XO0a
entstehen _ keine	JaB?
entstehen ihnen	GY@P
entstehen ihnen keine	JaB?
entwurf	6x/-
entwurf _ nicht	Gg;7
entwurf noch	Fl53
entwurf noch nicht	Gg;7
envelope	>>8i
enviamo	<QXL
enviamo la	?<bI
enviaremo	Cf;>
environmental	89>f
envoi	4F?d
envoyer	hBK2
envoyer _ chèque	bH>D
envoyer de	eG<B
envoyer de chèque	bH>D
envoyez	DFi6
envoyez la	FFc<
envoyé	<J>d
envoyée	A^V7
envoyée _ erreur	DaB>
envoyée _ votre	JIc>
envoyée par	DaB>
envoyée par erreur	DaB>
envoyée à	JIc>
envoyée à votre	JIc>
envío	.ZPT
envío _ ¤	7?j<
envío zero	7?j<
envío zero ¤	7?j<
equipo	<A;g
equivoqué	Fg@7
equivoqué _ cliente	Fg@7
equivoqué de	Fg@7
equivoqué de cliente	Fg@7
er	IK=d
er _ #	ICEa
er _ :	;NLc
er _ de	aKAB
er _ een	IbF9
er _ einen	KEb?
er _ geen	7dH5
er _ nog	?H_D
er _ omkijken	EJaA
er _ ¤	6@aP
er avril	dHAB
er février	JJBc
er février #	@LDf
er geen	VH[:
er geen omkijken	EJaA
er is	AVR?
er is niet	CXN<
er janvier	CHCa
er juillet	FKBa
er karte	_<T2
er komt	IaEC
er mai	CK;f
er nicht	GHEa
er op	aH=I
er op de	cKA?
er staat	Ma>U
er versement	:LKg
er ¤	IL>c
er ¤ #	IL>c
era	(_6a
era per	=a<P
eredi	]@LB
erelid	DaC=
erelid _ van	DaC=
erelid vrijgesteld	DaC=
erelid vrijgesteld van	DaC=
erf	BBGe
erf #	BBGe
erfolgt	k:CE
erfolgt _ #	_L=S
erfolgt am	aMCC
erfolgt am #	aMCC
erfolgt automatisch	hL9E
erfolgt erst	FIa>
erfolgt per	cE?>
erforderlich	]X6?
ergibt	F>SU
ergibt _ eine	G?UR
ergibt sich	F>SU
ergibt sich eine	G?UR
erhalt	GI:f
erhalten	_GY5
erhalten #	nHB,
erhalten :	6DHh
erhalten : #	:EJZ
erhalten _ #	dCJK
erhalten _ die	@JUO
erhalten _ neue	La@D
erhalten eine	La@D
erhalten eine neue	La@D
erhalten sie	N=XJ
erhoben werden	JKaA
erhält	VDb5
erhöht	=cEA
erhöht beförderungsentgelt	?cU:
erinnerung	<:6l
erlagschein	[AX9
erlassen	+wi"
erlassen die	J4m;
erlauben	PB<a
erledigt	=m/9
erloschen	&Mu)
erloschen _ überweisen	MKf<
erloschen bitte	MKf<
erloschen bitte überweisen	MKf<
erläuterungen	@;Ee
ermächtige	BKd?
ermächtige die	FKa@
ermächtigung	XFW=
erneuert	;8Ah
erogazione	>j84
erogazione liberale	>j84
errato	IIf:
errato _ non	IIf:
erreicht	ILaA
erreur	9u1A
erreur _ de	FcFC
erreur merci	FcFC
erreur merci de	FcFC
error	-w3:
error _ la	FaE>
error _ lo	EcA?
error en	D[M=
error no	Bf><
error no lo	EcA?
error please	HgA8
error puede	K_G=
error rogamo	I_G>
errore	>s83
errore _ prega	NaK>
errore non	KaEB
errore si	NaK>
errore si prega	NaK>
ersetzt	)Rv'
ersetzt _ #	>3p1
ersetzt _ bescheid	I8dA
ersetzt _ rechnung	?V^4
ersetzt _ stornierte	K?aG
ersetzt _ vom	EEa@
ersetzt den	I8dA
ersetzt den bescheid	I8dA
ersetzt die	E2q5
ersetzt die rechnung	F9g>
ersetzt die stornierte	K?aG
ersetzt durch	2y%0
ersetzt durch rechnung	Bm28
ersetzt rechnung	A7j9
ersetzt rechnung #	A7j9
ersetzt unsere	E?aE
erst	79t7
erst _ #	D?aD
erst _ der	?FdA
erst ab	@Ij6
erst ab der	DHg7
erstatten	@<MW
erstattet _ die	HHaA
erstattet ihnen	@7m<
erstattet ihnen die	HHaA
erstattet sie	b?C7
erstattung	:Eo,
erstbeitrag	DLl4
erstbeitrag bitte	DMaA
erste	b79X
erste abbuchung	eJA:
erstellt	5TBa
ersten	@FAf
erstmal	aLG?
ersuchen	BL@c
erteilen	9HeH
erteilen _ uns	>JeA
erteilen sie	>JeA
erteilen sie uns	>JeA
erteilt	]M;T
erteilt _ buchen	PLY;
erteilt haben	]FN=
erteilt haben buchen	=NfB
erteiltem	<IH^
erteilter	PKX=
erteilung	DFb<
erteilung _ sepa	DFb<
erteilung eine	DFb<
erteilung eine sepa	DFb<
erwarten	BL@d
erzwingungshaft	KJ>_
erzwingungshaft _ werden	KJ>_
erzwingungshaft angeordnet	KJ>_
erzwingungshaft angeordnet werden	KJ>_
es	PI=a
es #	^;RB
es # #	aC0H
es _ #	X;TJ
es _ :	@LVU
es _ als	H?J[
es _ cobro	>]^6
es _ de	;l6L
es _ dem	GLd?
es _ der	@1^R
es _ ein	OF_:
es _ factura	HdA;
es _ ihnen	JaB?
es _ kein	UG8b
es _ keine	C_>U
es _ nicht	lK0F
es _ noch	DCc?
es _ nur	KAaF
es _ para	T9d/
es _ que	^@EH
es _ ¤	<BiB
es automático	X:]3
es bitte	F>G^
es bitte als	H?J[
es bleibt	a?F=
es de	B>Ha
es entstehen	JaB?
es entstehen ihnen	JaB?
es fehlen	79dF
es fehlen #	;=ZO
es fehlen noch	DCc?
es gilt	;S[B
es gilt der	@1^R
es ist	XQ:U
es ist nicht	aP?H
es liegt	QJ?^
es mit	GLd?
es mit dem	GLd?
es necesario	]]7<
es solo	gG9;
es suya	BNaH
es suya :	BNaH
es un	;]^;
es una	GY<P
es una factura	HdA;
es válido	_@:Z
esame	@P_5
esaurito	3:m7
esclusa	8Fi<
escluso	@>cG
escolar	?GFb
escolaridad	7=[]
escompte	((y+
escompte _ accordé	JDe:
escompte n'est	JDe:
escompte n'est accordé	JDe:
escompte zero	(*u1
escrito	HKAa
escrow	a9QC
escrow account	XBQ8
escuela	Y78Y
escuela de	Y>=S
ese	8@:k
ese _ se	AKcI
esecutivo	@A=j
esecutivo _ #	CFHb
esecuzione	@a8J
eseguita	<BY^
eseguito	:MBg
eseguito _ #	L7.n
eseguito il	^9/^
eseguito il #	^9/^
esempio	;i;7
esempio _ bolletta	;i;7
esempio di	;i;7
esempio di bolletta	;i;7
esente	Xfh"
esente ticket	n-?5
esente zero	02m8
esenti	=Am5
esenzione	N6_D
esigibile	:(~0
especial	B_K8
especie	Hc>=
espera	:AWX
espèc	a9FI
espèc _ #	l=:6
espèc au	GM?b
essen	EMDa
essensgeld	a9?Y
essensgeld _ vom	dJA>
essensgeld september	TGY=
essere	75]T
essere _ in	JIh6
essere pagato	FIh8
est _ au	WG9b
est _ chaque	UG@W
est _ dans	aK:V
est _ de	@9i:
est _ directement	eK@=
est _ en	A<Q[
est _ et	_O9N
est _ l'indemnité	@[V7
est _ la	6Z^?
est _ le	?E]J
est _ objet	Gd@>
est _ par	^RQ*
est _ payer	b@P/
est _ pour	Z7GR
est _ régler	;Hl:
est _ sans	A^R8
est _ sur	hJB6
est _ votre	AHDb
est _ vous	3Mh=
est acceptée	Ci1>
est active	aM@M
est active :	aM@M
est annulé	DeG0
est annulée	:Na2
est calculée	FJ=d
est de	HIc=
est donc	=Jj9
est débitée	mF<0
est déjà	OF=Y
est désormai	6DhE
est dû	@GXP
est facturée	H@f;
est ouvert	HG@_
est passé	fG:<
est pour	3Gj=
est pour vous	3Gj=
est prélevée	iH;?
est prélevée en	aLCE
est rejetée	B1k:
est revenu	@Hb@
est réglée	iK>8
est sans objet	Gd@>
est un	Ih>E
est à	(:hS
est à la	7LgC
est à payer	>Ck:
est à régler	;Hl:
esta	ScL2
esta _ de	[DM@
esta _ directamente	dF<D
esta _ el	:;eM
esta _ en	@F>c
esta _ la	bHF9
esta _ para	D8dA
esta _ sustituye	>9k>
esta _ ya	]^9;
esta carta	>DBe
esta consulta	5bR-
esta cuenta	7eK8
esta cuota	^RA<
esta factura sustituye	>9k>
esta parte	D8e=
esta parte para	D8e=
esta vez	7N]G
establish	IK<e
estacionar	CC=f
estacionar en	CC=f
estado	RXb/
estado :	T]d"
estado : anulada	Gg9I
estado _ anulada	Gg9I
estado _ cuenta	77Ee
estado de	77Ee
estado de cuenta	77Ee
estancia _ cargo	MKa3
estancia a	MKa3
estancia a cargo	MKa3
estar	>C@d
estate	8NGa
estate _ no	JaHC
estate of	FADa
estatu	BR@]
este	PaX2
este _ ;	mA8/
este _ ante	JKaB
este _ de	a<CQ
este _ la	=INZ
este _ le	CEb@
este _ no	6<iM
este _ por	=dK2
este _ se	fO<>
este _ ya	Ae7N
este aviso	)Xx%
este comprobante	MaDB
este cupón	EKaA
este documento	e=K>
este documento no	[TK7
este extracto	^KP=
este importe	PWP:
este mes	?XGT
este papel	Al94
este periodo	CX>R
este período	aHE?
este páguelo	=LeL
este recibo	TMa4
este recibo no	A>YU
este recibo se	aRG?
esterilización	^?>W
estg	IJ<c
estg :	IJ<c
estg : #	IJ<c
estg _ #	IJ<c
estima	HYa-
estimada	:S_>
estimada _ :	H<Ai
estimada sra	D:Be
estimado	?_5a
estimado :	JSY<
estimado _ :	D];U
estimado _ recurso	Kb@B
estimado socio	XBW=
estimado socio :	XBW=
estimado su	Kb@B
estimado su recurso	Kb@B
estimat	1:cN
estimat bill	GPd5
estimat tax	B=7j
estimate	6gT7
estimate _ this	JaDG
estimate for	BU8a
estimate of	C:h:
estimate only this	JaDG
estimée	8Ya4
estinto	9a]:
estinto addebito	??d>
esto	Zi7-
esto _ es	JbB<
esto es	^d;3
esto no	JbB<
esto no es	JbB<
estrato	>CAh
estrato #	>CAh
estratto	@TVI
estratto conto	BWY=
estudio	@E<e
está	M8MY
está _ al	ELbC
está domiciliada	bGCC
está en	TI;_
está pagada	gBJ2
están	<:fD
estándar	CIGa
esté	aIAC
et	>>]Z
et #	GD7i
et _ :	6IZT
et _ avenu	Fe?9
et _ avenue	Gd=K
et _ celui	K9dF
et _ la	Z4bA
et _ le	;If;
et _ les	@Fj6
et _ par	Ic;H
et _ pensez	EEn4
et _ prochain	JLcB
et _ reconnaissance	GAk<
et _ un	GKc>
et _ à	1NoJ
et de	94>q
et gagnez	DKd=
et joignez	KKi7
et la	a<FK
et le	W<JQ
et les	DD<e
et mme	EFGa
et ne	EAh=
et non	@v72
et non avenu	Fe?9
et non avenue	Gd=K
et nous	UC8a
et nous la	aLBG
et remplace	F0s<
et remplace celui	K9dF
et remplace la	H5mC
et remplacée	J^@I
et remplacée par	J^@I
et sans	D>@c
et se	?MYT
et votre	<IXX
et vous	Za7G
et à	FBbD
eu	FaBB
eu lieu	FaBB
eur	6FZW
eur #	ECl?
eur # by	BMId
eur :	?KFe
eur : #	?KFe
eur _ #	e5(J
eur _ bei	XIP>
eur _ by	BMId
eur _ plus	HKf;
eur _ wir	eX94
eur au	HKf;
eur au plus	HKf;
eur fällig	BI@b
eur fällig #	ELDa
eur le	aJ@D
eur le #	aJ@D
eur seront	bM>J
eur tag	XIP>
eur tag bei	XIP>
eur zahlbar	FO7j
eur zu	BL?f
eur zum	kF46
eure	B>Bd
euren	aF?F
euro	EL>d
euro #	5=>s
euro :	?[AQ
euro _ #	OD>a
euro _ il	F_@I
euro _ paga	>GbB
euro _ wir	aKE@
euro bij	F@d<
euro bitte	CMeA
euro che	LcF8
euro in	YJW<
euro non	?_=K
euro voor	ZK_:
européenne	jE:;
even	C3T[
even _ ?	>JYN
even _ you	MOb>
even if	KHl5
even if the	MHg7
even if you	MOb>
evening	?ECc
everyone	5DjE
everyone _ please	ALe?
everyone else	7Hm<
everyone else please	ALe?
everyth	FH>e
evite	7GS[
exam	7?Ff
examen	C<9h
examination	;>Ag
example	65Ck
except	aD@Q
exces	V5@a
exces _ by	:IVN
exces payable	:IVN
exces payable by	:IVN
excluido	5;r/
excluido de	5;r/
excursión	JY;S
excus	=m9/
executor	<_Q=
exemplaar	3u7*
exemplaire	Rm3/
exemplaire _ conserver	@d<@
exemplaire pour	XX@@
exemplaire à	@d<@
exemplaire à conserver	@d<@
exemple	<i>4
exemple _ facture	<i>4
exemple de	<i>4
exemple de facture	<i>4
exempt	+bW8
exempt _ n	=gA9
exempt clas	=gA9
exempt clas n	=gA9
exempt from	6_[6
exemption	6:Sb
exención	>:j7
exención denegada	C<e;
exento	-uM'
exento _ cuota	DaA@
exento de	6kJ4
exento de cuota	DaA@
exercice	@<=l
exercice #	FHGb
exhaust	.@s3
exige	??VX
exige _ la	HDh5
exigibl	EeN7
exigible	"Hn9
exigible _ #	BIEa
exigible le	;79p
exigirá	Ha;M
exime	=8l1
exit	3AVX
exit fee	>BWS
exonération	DWa;
exonéré	"tS'
exonéré _ droit	<aL;
exonéré des	<aL;
exonéré des droit	<aL;
exp	C@aP
expect	?JHa
expediente	5p2?
expediente _ #	@:Ci
expediente sancionador	>k:3
expens	Z?PG
expens cover	[FW8
expensa	G<T^
expir	"8ca
expir #	5EiE
expir # #	7FjA
expir _ #	.DfS
expir _ we	KLa@
expir on	;JCg
expir on #	;JDg
expire	>E<f
expiry	DICb
expiry date	EJFd
expiré	HMi8
expirée	-1{(
expirée _ #	AGe=
explain	9^=Y
expte	<DKh
expte #	<DKh
expédition	:NYL
expédition _ réception	ACbA
expédition dès	?<h<
expédition dès réception	ACbA
extend	GJDa
extension	>A>f
extornado	5s</
extornado #	6n=2
extornado # #	6n=2
extornado _ #	6n=2
extourne	)~&"
extourné	+y4*
extournée	0r:0
extournée _ #	0r:0
extournée le	0r:0
extournée le #	0r:0
extra	"2ga
extra bijdrage	AAEa
extract	BGDa
extract from	BGDa
extraction	DEJb
extrait	6A:m
extraordinaria	>>>i
exécutoire	97RX
f	0PXY
f #	:X]E
f # :	EH?c
f # a	Ve>8
f # da	CEh5
f _ #	@MO[
f _ :	<E>i
f _ a	Ve>8
f _ da	>Bm0
f cfa	EIDa
fa #	=SHZ
fa # #	=SHZ
fa _ #	=SHZ
fabbri	E@Ce
fabio	A=De
fabrieksgarantie	VBT<
fabrieksgarantie _ gaat	VBT<
fabrieksgarantie reken	VBT<
fabrieksgarantie reken gaat	VBT<
fac	6s90
fac simile	6s90
faccia	]9O;
faccia _ bonifico	ND^2
faccia bonifici	kB4E
faccia il	RGT?
faccia il bonifico	RGT?
faccia un	BKk:
faccia un bonifico	BKk:
facciamo	KMd<
facciamo _ in	KMd<
facciamo addebiti	KMd<
facciamo addebiti in	KMd<
faccio	@gB9
fachada	AAGa
facsimile	7q9/
factor	74iE
factur	9GaP
factura	HP^>
factura #	"?.s
factura # #	8OLY
factura _ #	2Y1_
factura _ :	><UU
factura _ a	IHc4
factura _ abono	8u2-
factura _ cargo	R<X6
factura _ de	K0l4
factura _ del	:Z^=
factura _ domiciliada	fI;F
factura _ el	aA9O
factura _ en	:g;>
factura _ la	[HZ4
factura _ no	6hF=
factura _ paga	bM=K
factura _ pida	FJCa
factura _ por	>m>9
factura _ que	;^X<
factura _ r	Kj4G
factura _ sigue	FEaD
factura _ sin	Hh7F
factura _ total	DIh9
factura _ un	NKaB
factura _ y	IIbH
factura _ º	Jb=B
factura a	EeK7
factura a #	;b8K
factura a cargo	R<X6
factura al	cC?D
factura anterior	>?iI
factura anulada	Dx&B
factura de	^g:6
factura de abono	8u2-
factura definitiva	<9o/
factura del	A[?O
factura del #	A[?O
factura el #	IDaN
factura en	;AR_
factura en el	IH@_
factura está	fI;F
factura está domiciliada	fI;F
factura la	a;OF
factura la paga	bM=K
factura le	B^R5
factura n	CU9T
factura n º	Jb=B
factura no	S:a?
factura pagada	jAH,
factura por	CXV;
factura proforma	7z%2
factura proforma sin	Ie;H
factura que	@TMR
factura que sigue	FEaD
factura rectificativa	0_a%
factura rectificativa :	FAf:
factura rectificativa por	?q2=
factura rectificativa r	Kj4G
factura rectificativa total	DIh9
factura se	XM?T
factura siguiente	A>WP
factura sustituye	>9k>
factura sustituye a	>9k>
factura y pida	FJCa
facturado	aA-[
facturado a	gD8;
facturatie	AX<S
facturation	7RA]
facture #	%><r
facture # #	7NF]
facture # du	<:Bi
facture :	><;g
facture ?	E@?c
facture _ #	?N7i
facture _ :	==dO
facture _ acquittée	.9m>
facture _ de	ICaJ
facture _ du	<:@j
facture _ due	NEe;
facture _ en	hE7>
facture _ et	DCr0
facture _ forma	;p>7
facture _ impayée	HDb:
facture _ la	6Ah=
facture _ le	EbR?
facture _ nouveau	J>bI
facture _ objet	KdC>
facture _ par	_c37
facture _ pas	HU_5
facture _ réglée	cJH;
facture _ sans	FaH=
facture _ votre	]EH>
facture _ à	N5b@
facture a	AdBE
facture acquittée	u;-*
facture adressée	j<86
facture annule	JBfB
facture annule et	JBfB
facture annulée	?r98
facture d'avoir	8n7-
facture d'eau	Fe==
facture de	J1_Q
facture de #	PK?a
facture du	,TBa
facture du #	-V<a
facture définitive	GDaD
facture est	VWN<
facture est à	BHaG
facture estimée	8Ya4
facture f	@KF[
facture f #	@KF[
facture impayée	HEc9
facture merci	ICaJ
facture merci de	ICaJ
facture non	,6pA
facture non acquittée	.9m>
facture payée	b?CA
facture payée par	d?=C
facture pro	;p>7
facture pro forma	;p>7
facture précédente	E8l=
facture rectificative	:@r0
facture rectificative à	CHaA
facture restant	KDc=
facture reste	?GJ[
facture reste à	?LG]
facture sans	Hh?;
facture sans objet	KdC>
facture sera	dIAB
facture soldée	?a@D
facture soldée par	?a@D
facture supprimée	7q50
facture toujour	JG]@
facture toujour impayée	JG]@
facture vous	WX@G
facture à	=BbF
facturen	:AM[
facturé #	N>TV
facturé _ #	CIn4
facturé _ ¤	.g@O
facturé à	a83X
facturée	V2o'
facturée au	b3R8
factuur	@W[A
factuur #	)UHZ
factuur # #	0P=b
factuur _ #	(KId
factuur _ al	aC?B
factuur _ betalen	IIb;
factuur _ de	I4iD
factuur _ factuur	EAb?
factuur _ gecrediteerd	?k6;
factuur _ niet	>T[=
factuur _ nog	>5_N
factuur _ te	N?e3
factuur _ u	:IfB
factuur _ vervallen	;bGH
factuur als	>H4e
factuur de	J6hB
factuur en	LM^>
factuur is	Xa<6
factuur is al	aC?B
factuur is gecrediteerd	Af=G
factuur is nog	>8k7
factuur is vervallen	;bGH
factuur naar	^:d,
factuur naar de	V?a7
factuur niet	VT@U
factuur rechtstreek	aD?A
factuur te	FHf9
factuur te betalen	IIb;
factuur van #	9OXN
factuur vervangt	?/r3
factuur vervangt #	E8k8
factuur vervangt factuur	E@b>
factuur zelf	E>YT
factuurbedrag	cDE?
factuurdatum	I@:g
factuurdatum #	=ELd
factuurdatum # #	?FLb
factuurdatum :	=JHd
factuurdatum : #	=JHd
factuurdatum _ #	5CFl
factuurnr	8?>d
factuurnummer	6<6n
factuurnummer vermelden	=H>d
faellig	C@G]
fahrer	0<cM
fahrprei	Zi:)
fahrprei #	^BH=
fahrprei # ¤	^BH=
fahrprei _ ¤	^BH=
fahrt	A=6i
fahrten	TAY<
fahrtkosten	X@X:
fail	4AdF
failure	@EAc
failure to	@EAc
faire	T>UL
faire _ autr	AKbC
faire _ virement	aHP>
faire les	AKbC
faire les autr	AKbC
faire un	[GZ4
faire un virement	aHQ<
fait	,GaW
fait _ d'un	HaDF
fait l'objet	HaDF
fait l'objet d'un	HaDF
fait le	=?Ff
fait à	BIaC
faite	=]R>
faktor	D?Cf
faktura	8TAW
faktura #	A>Hg
fakturadatum	@GMd
fakturadatum #	@GMd
fakturadatum # #	@GMd
fakturadatum _ #	@GMd
falegnameria	98?j
fall	=EGg
fall _ #	ALMc
fall _ uns	=Ng?
fall _ you	:FeA
fall due	DD=d
fall on	DMKa
fall sie	=Ng?
fall sie uns	=Ng?
fall to	3DeH
fall to you	:FeA
fallen	a@?N
falscher	?f8;
falta	>-aP
falta _ pago	F?OV
falta de	39gF
falta de pago	F?OV
falta la	;:l2
falta que	hE:7
faltan	.<jN
faltan #	7GfI
faltan # ¤	7GgI
faltan _ ¤	7GgI
fam	87>m
famiglia	^<X:
famiglia _ ¤	=LaD
famiglia non	aE:W
famiglia restano	=LaD
famiglia restano ¤	=LaD
famili	9?Ic
familia	;Y];
familia _ #	.=r5
familia _ de	DM[@
familia no	hA:9
familia numerosa	B_K8
familia numerosa de	DM[@
familiar	_AQ<
familiari	=If=
familie	:9;n
familienbeitrag	BBHc
famill	3AoE
famille	J6TU
famille :	aA<E
family	I3VY
far	A?;f
fare _ bonifico	_N@Q
fare il	_N@Q
fare il bonifico	_N@Q
fare notice	;Z[=
fare nulla	Y;KK
farmacia	E9Cb
fassung	8Jk/
fassung _ #	HcB<
fassung vom	HcB<
fassung vom #	HcB<
father	DB@a
fatt	bCCB
fatt #	bCCB
fatto	>bN<
fattura #	%U5e
fattura # #	>JHa
fattura # a	ES@_
fattura # del	D?Ic
fattura _ #	/L<i
fattura _ a	ES@_
fattura _ ancora	9<i:
fattura _ approvare	;6j;
fattura _ con	M_@M
fattura _ da	MLa>
fattura _ del	>:Ch
fattura _ la	9:k?
fattura _ non	7_T@
fattura _ pagamento	OOb?
fattura _ pagata	h;J1
fattura _ per	Cb?>
fattura _ stata	]O@E
fattura a	M<_:
fattura al	87l5
fattura alla	j>24
fattura ancora	LH^?
fattura annullata	Cl<9
fattura da	<6m8
fattura da approvare	;6j;
fattura del	=X=[
fattura del #	=X=[
fattura e	<HdH
fattura e la	<KaK
fattura elettronica	EBbD
fattura elettronica da	MLa>
fattura elettronica pagamento	OOb?
fattura già	Tf7/
fattura già pagata	hD@3
fattura n	=QGa
fattura n #	=QGa
fattura non	6He5
fattura non ancora	9<i:
fattura proforma	7t/2
fattura quietanzata	o3:)
fattura risulta	X=R>
fattura ritirata	/v;)
fattura stornata	Df;?
fattura stornata con	M_@M
fattura è	_^58
fattura è stata	]O@E
fatturati	@EXL
fatturato	?IaJ
fatture	>A1p
fatura	?HHd
favor	DGf?
favor :	:a:]
favor _ #	<:r2
favor _ la	L=<b
favor _ pagar	ECd?
favor aplicado	;Mh;
favor cubre	iH8@
favor de	9:jG
favor de la	<GNa
favor de pagar	ECd?
favor no	6AkD
favor quedan	@M_I
favor quedan #	@M_I
favore	@DP^
feb	X;FS
feb #	U@LO
feb # #	L99[
feb # :	4Ej9
feb _ #	K88^
feb _ :	4Ej9
febbraio	cE.I
febbraio #	W<4S
febbraio e	KaE?
febrero	Y=/a
febrero #	@ML_
febrero _ #	[C3P
febrero de	aC3O
febrero de #	aC3O
februar	[>,_
februar #	;=;q
februar von	kH=5
februari	a<3R
februari #	O;6[
februari _ de	[L]>
februari _ door	HNaB
februari _ ¤	?NK^
februari en	<LAd
februari is door	HNaB
february	YF8Y
february #	[D:T
february # #	W==R
february # :	9LLh
february # and	9GHn
february # to	=LLe
february # you	JO@a
february # ¤	F@;a
february _ #	T=>V
february _ :	9LLh
february _ and	8GGp
february _ to	=LLe
february _ you	JO@a
february _ ¤	L?9a
february and	4a?I
february fees	AGBe
fecha	W;=]
fecha :	8MMi
fecha : #	8MMi
fecha _ #	LD>a
fecha _ cargo	kJC5
fecha _ corte	:IZQ
fecha _ factura	AGcE
fecha _ vencimiento	UM?W
fecha de	c<DI
fecha de cargo	kJC5
fecha de corte	:IZQ
fecha de factura	AGcE
fecha de vencimiento	UM?W
fecha límite	<FOY
fecha límite de	DLBd
federación	YFO@
federal	?HBa
federazione	[DO5
fee #	:5;o
fee :	98PZ
fee : ¤	:7K^
fee _ be	JKaA
fee _ been	^IO<
fee _ due	M]R:
fee _ taken	dFE;
fee _ the	UD^>
fee _ this	O^]2
fee _ to	_>b3
fee _ total	IaE>
fee _ ¤	9XIT
fee appli	DDdC
fee appli to	FJj:
fee for	V^9F
fee for this	QaG8
fee is due	M]R:
fee note	@UGQ
fee notice	HDFa
fee of	>aAT
fee of ¤	@^GL
fee waiv	7ge#
fee will	LM_>
fee will be	LM_>
fee ¤	O4NV
fee ¤ #	O4NV
fees	B<Y[
fees #	=DGf
fees _ #	=F;l
fees _ be	?Hc@
fees _ still	J<]I
fees _ zero	<8l5
fees are	49k?
fees are still	J<]I
fees for	NE:e
fees ¤	86cO
fees ¤ #	BF;h
fees ¤ zero	<8l5
fehlen	2-VZ
fehlen #	:;PY
fehlen # ¤	:;G_
fehlen _ #	DCc?
fehlen _ ¤	:;G_
fehlen noch	DCc?
fehlen noch #	DCc?
fehler	GPg.
fehlgeschlagen	09p;
fehlt	&0sL
fehlte	D@g5
fence	DBCc
fenland	DAEb
fera	hB8F
fera le	fG>:
ferme	=<?j
fermo	:@VO
fermo _ o	IKd<
fermé	C:Af
fermé le	D<Cc
fermée	AIEa
fermée _ #	AIEa
fernhill _ insurance	XMT>
fernhill pet	XMT>
fernhill pet insurance	XMT>
ferrante	489m
ferry	;HHe
fertig	8;Bh
festgesetzt	:&Qf
festgesetzt _ #	H4_N
festgesetzt werden	DE2l
festgestellt	<;gM
festsetzung	<9=j
feuille	=VSQ
few	EIAa
fianza	m5R%
fianza :	]CH@
fianza no	K>h8
fiat	CCAb
fiat panda	GGGa
fibra	)4Iu
fibra _ #	FEGb
fibre	68Ml
fibre #	?ECg
fibre # #	AKGd
fibre _ #	;GUa
fidélité	9<?i
field	AFDa
figur	Ub=;
figura	<FYU
figure au	NKb>
figurent	@Ai6
figurent _ sur	AAe=
figurent pas	@Ai6
figurent pas sur	AAe=
fija	J;bK
fija :	D?cB
fija _ #	U@Z<
fija de	aL?F
fijo	23.w
fila	ID=a
file	QdM8
file _ do	>aFD
file _ not	:_Y7
file _ update	IMaB
file charg	qH13
file copy	3r55
file copy do	>aFD
file copy not	HaDA
file expir	7Ek4
file for	ZD_:
file has	UIV7
file on	bLDG
file please	IMaB
file please update	IMaB
filiale	C<De
filing	>PLU
filing _ of	GYV6
filing penalty of	GYV6
fill	>EaM
fill _ the	DKj8
fill in	CKl7
fill in the	DKj8
fils	a:6Y
fin	(JUe
fin _ #	>DaM
fin _ la	=GaP
fin de	AEh?
fin de la	=GaP
fin del	AN@d
fin le	BHAb
fin le #	BHAb
final _ for	AGDb
final balance	_C6M
final bill	7DaP
final de	aH?O
final invoice	D;g<
final no	?g@9
final notice	DE=f
finale	W;NT
finance	M,WY
finance _ ¤	0=r9
finance charge	0=oB
finance charge ¤	0=r9
financial	:XDV
financial assistance	BdK;
financière	IJi5
financiële	>F^L
finanzamt	:_7U
finanzamt nicht	JWX>
finanziamento	:9[Y
finanziario	>AAc
finca	93<r
finch	FEHa
find	L@_E
finden	N;IX
finden _ auf	T@QL
finden sie	N;IX
finden sie auf	T@QL
findet	>A:g
fine	?S<_
fine _ #	Y<>a
fine _ paid	JNBb
fine _ ¤	>D;i
fine and	J<I_
fine if	HNAb
fine if paid	JNBb
fine is	aL@E
fine of	HMDa
fine office	I;_L
fine ¤	@>L_
fine ¤ #	@>L_
fini	9TY@
fini _ bulletin	>Kc@
fini _ pagamento	Ki5H
fini del	Ki5H
fini del pagamento	Ki5H
fini fiscali	I3lA
fini les	>Kc@
fini les bulletin	>Kc@
finisce	_N?P
finish	:EO^
finito	=F_G
fino a	;QQS
fino a #	DX>Z
fino al	J;K[
fino al #	N=NU
fire	<>:l
firm _ work	TJY?
firm you	TJY?
firm you work	TJY?
firma	=6TV
firmato	YGQ?
firme	7Fp2
firmenfitnes	]KJ>
first	S8HZ
first _ #	Y>;N
first _ :	aL@C
first _ claim	>K^K
first _ each	@ON_
first _ of	OI;a
first _ ¤	@DXP
first half	:DXS
first instalment	8JeE
first instalment ¤	CMJa
first lesson	ANMb
first month	AFaG
first month ¤	MGb>
first of	5LGj
first of each	@ON_
first on	iNL7
first on #	iNM7
first payment	@I@e
first payment :	4NFo
first payment on	=JIa
first then	<JeF
first then claim	>KaN
first ¤	EMAa
first ¤ #	EMAa
first:#	{""W
first::	B<<h
first:a	3C5w
first:aan	9>8k
first:aanbetal	I=b6
first:aangetekend	?<Af
first:aanmaningskosten	.S]B
first:aanslag	,]RI
first:aanslagbiljet	;97n
first:aanslagnummer	??Fb
first:ab	8G[Z
first:abandon	6jS3
first:abbiamo	bG?S
first:abbonamento	[[<B
first:abbucher	l2<5
first:abbuchung	V1?P
first:abbuchungsauftrag	M:a-
first:abbuono	6ja/
first:abgerechnet	bCC@
first:ablageexemplar	7q9/
first:ablesung	0:7q
first:abmeldung	D>dA
first:abn	BHMc
first:abo	S_T9
first:abonado	>LAd
first:abone	>GI_
first:abonnement	U39[
first:abonné	9ACf
first:abono	5FjD
first:abrechnung	N?7b
first:abtretungserklärung	CGaA
first:abzgl	A<h9
first:abzüglich	49~"
first:acconti	=@QW
first:acconto	:8aJ
first:account	"O%q
first:accredito	9t.,
first:acct	3;@q
first:aceptamo	@JAa
first:acompte	A7QZ
first:acquittée	l?A7
first:actualización	E:Ea
first:addebitato	m@+G
first:addebito	a.=T
first:adeudo	aaD4
first:adherido	xG"C
first:adherite	=Ib@
first:adhiérase	5Hk@
first:adhérez	6Aj;
first:adjustment	.4tB
first:admin	C8Ja
first:administración	:?Cg
first:administratiekosten	B<L[
first:adult	@DEa
first:advance	EMaB
first:afdel	=;?d
first:afgeboekt	3n>1
first:afgerekend	s:.1
first:afgeschreven	gD>9
first:afschrijv	YE_4
first:afspraak	HDi6
first:after	L;-p
first:afvalstoffenheff	6;:n
first:agence	B>?e
first:aggiornamento	JE;g
first:agua	EABe
first:ai	B@Ad
first:aide	X<a7
first:akela	FBBa
first:al	9QGc
first:alle	9G6j
first:alleen	5aKR
first:allgemeine	@<<h
first:allotment	FCHb
first:almansa	;@Gf
first:alquiler	CD>e
first:als	;9T^
first:also	@AFa
first:alumno	:ADf
first:am	Z<7U
first:amalgamat	CEEc
first:ambulatorio	@>=f
first:amende	==2p
first:amount	J>(x
first:amtsgericht	CADb
first:an	P65f
first:anbei	<AIa
first:and	=AM]
first:ander	>>>f
first:andernfall	EC4j
first:anfahrt	C:Gg
first:annual	?A;h
first:annulation	D=g<
first:annule	C_H+
first:annuleringskosten	5*oL
first:annulla	L:iB
first:annullata	F~'%
first:annullato	Ic>9
first:annulliert	>x3)
first:annulé	Iz2%
first:annulée	Hl1:
first:anticipo	&/Z[
first:anulada	Du&O
first:anulado	@w-,
first:any	9>7m
first:anzahlung	&/Rf
first:apertura	H?H]
first:aplicado	@M_G
first:appartement	BCHe
first:appeal	>,fH
first:appel	>C=e
first:appuntamento	GBh9
first:apr	2:El
first:april	*58s
first:aprè	?@Eb
first:arbeidsloon	G?=h
first:arbeidsongeval	V?a7
first:arbeitszeit	CU=W
first:arrear	CB9e
first:arretrati	/7r5
first:art	:A8o
first:article	@:Fj
first:as	JP/e
first:asilo	X::O
first:ask	89Sb
first:assegno	?>h6
first:assess	[0BV
first:assicurazioni	@FGb
first:assuranc	AGGa
first:assurance	CA<g
first:assurantiebelast	DCBd
first:asunto	;?3k
first:at	BHHe
first:atención	?A;g
first:atentamente	@<Bf
first:attach	GGb@
first:attendiamo	CE>d
first:attiva	=CU[
first:attivi	?Fi;
first:au	B=K^
first:auch	;D_Q
first:aucun	-*eM
first:auf	-aPJ
first:auftrag	@M;^
first:august	:?Df
first:aunque	>>i<
first:aus	UcT-
first:ausfallhonorar	:.m;
first:auslagen	0<@o
first:auszug	BB?b
first:authoris	AADa
first:auto	F5^K
first:automatische	k91J
first:autopay	k%o"
first:autorizzo	AGcC
first:autumn	DCBa
first:avance	YDU>
first:avec	4BnI
first:avis	Q>"l
first:aviso	h)&T
first:avoir	2rF%
first:avviso	Ng5?
first:ayuntamiento	57:s
first:az	5?Dj
first:azienda	=N3_
first:b	??8n
first:baja	6=PZ
first:balanc	>E@f
first:balance	?7(~
first:bancontact	g;a2
first:band	B>Fe
first:bank	]1GQ
first:bankeinzug	r0M(
first:baobab	F@Fa
first:bar	g;7E
first:base	<0=p
first:be	?EJc
first:beanstandungen	F?m4
first:beca	Q2j1
first:bedankt	H>Da
first:bedrag	1%({
first:before	FIFa
first:beglichen	t%;3
first:begrot	>k88
first:behandlung	BCBd
first:bei	E-YW
first:beim	IJbG
first:beitrag	F)Hj
first:beitragsfrei	9k<7
first:beitragsrechnung	?4?j
first:bel	=@Ed
first:belastet	j:6<
first:belastung	lB76
first:beleg	?/aY
first:belegart	6p91
first:bellen	EH9h
first:bequemer	6Ah<
first:bereit	T1l7
first:berth	?ADh
first:bescheid	>-3u
first:beste	J79l
first:bestell	Ee9J
first:betaal	(AlK
first:betaald	w<K"
first:betaalmethode	]@P5
first:betaalwijze	V?TF
first:betal	a@KE
first:betalen	<A1m
first:betalingen	HGc=
first:betalingsfrist	=I@e
first:betalingsregel	<=u+
first:betalingstermijn	FK@a
first:betrag	S""_
first:betreff	@B>b
first:betreft	@C;g
first:bewaar	:+Ta
first:bezahlt	I7(^
first:bezirksschornsteinfeger	C;>g
first:bezwaar	:BeA
first:bien	A@@c
first:bij	(%Wc
first:bijdrage	:;7k
first:bill	SG"f
first:billete	_g61
first:bis	A<7k
first:bise	B>Dd
first:bitte	LT0d
first:bizum	_<_3
first:blad	<CIf
first:bleibt	B:RW
first:blijft	DF?a
first:blk	CHMa
first:block	?Hc>
first:board	E@Db
first:boete	3Z:M
first:boleta	4]:F
first:bollettino	7OYL
first:bollo	@&dR
first:bon	47<o
first:bonificación	.lH@
first:bonificado	8fE7
first:bonifico	2=5n
first:bonjour	I:Cg
first:bonne	BB?c
first:bono	.2n>
first:bonu	H7ZM
first:book	<9=j
first:booster	EMFa
first:borough	FBCb
first:borrador	3~*&
first:borrower	?DEd
first:both	AH>h
first:bourse	;D]Y
first:box	@<Cf
first:bozza	2w.,
first:bpay	>DLd
first:bright	BAEa
first:bring	?@Ae
first:bris	YKQ;
first:brother	B@Eb
first:brouillon	8{+/
first:brutto	C=6i
first:btw	A:=i
first:buchung	<f9?
first:budget	>cM=
first:bulk	q52;
first:buongiorno	>@Be
first:busy	CBEa
first:by	S25j
first:c	298q
first:c'est	W>0]
first:cabinet	49<o
first:cadeaubon	W@P<
first:call	6L)n
first:camera	B@Dc
first:camp	V<?Y
first:can	KJCa
first:cancelada	:u9*
first:cancell	1b%Y
first:cancellation	A;Ac
first:canon	EGGa
first:canone	Z57a
first:cantine	S6HY
first:caparra	39i>
first:capital	?93l
first:capitale	BDEb
first:card	7/S_
first:care	_DU7
first:cargaremo	iL5G
first:cargo	;TP[
first:carpintería	C@Ec
first:carta	Z4j#
first:carte	8Xa>
first:casa	<;Cg
first:case	A?He
first:cash	[:.a
first:cassa	>CCc
first:causale	AA?e
first:cb	X0r%
first:ce	GQ<[
first:ceci	Ia;G
first:cedar	ADBa
first:centre	<??g
first:centrepay	WB_9
first:cerrado	;@Ii
first:certificado	9p7.
first:cet	^?7^
first:cette	aMFB
first:cfdi	5rK,
first:chambre	>8PY
first:charg	a)0Z
first:charge	+h0^
first:chargeback	AId;
first:charity	CT[=
first:check	8:Jg
first:cheer	8<Bh
first:chequ	862r
first:cheque	46iD
first:cher	K8L_
first:chf	20+~
first:chi	*9Nn
first:chiamate	DBGa
first:chiropody	HE=c
first:chèque	S5bA
first:ci	S?A[
first:ciao	L:?c
first:cita	LBi8
first:citation	2h6:
first:city	a67S
first:clabe	@BJf
first:claim	/<Va
first:clas	<V9R
first:clase	d>T<
first:classe	<A@j
first:clear	_A6R
first:client	>@O_
first:cliente	U0>h
first:clinique	?>Ae
first:clos	4%6z
first:club	@=Dd
first:clínica	;;?j
first:coach	A@Fc
first:cobertura	d?E7
first:cobrado	~.3%
first:cobro	Um0-
first:cod	AADa
first:code	D?Ah
first:codice	O20n
first:collect	b<6E
first:collectieve	CIaC
first:collection	?CXW
first:come	>:6n
first:comedor	ZE8[
first:comisión	^;<T
first:commande	DW>V
first:comment	:IXV
first:commissione	AEc?
first:commune	75:o
first:communication	8>:p
first:como	^F9_
first:company	aFU:
first:compensado	x=,2
first:compensata	fDD:
first:compensato	k9E4
first:compensé	j?A7
first:comprobante	;]7N
first:compte	L/VQ
first:comune	17<p
first:comunidad	)<@p
first:con	61[]
first:concept	5s7,
first:concepto	>>aU
first:condicion	AB?c
first:condition	=G7k
first:condizioni	ECCa
first:condominio	9;Aj
first:condono	+^p"
first:conductor	AD<d
first:conforme	FCEa
first:conguaglio	J5ZG
first:conservare	?=4j
first:conservatoire	a<=N
first:conserve	5+Od
first:conservez	7>Ma
first:consommation	A>Df
first:consorcio	AA9j
first:consorzio	DD?a
first:constat	6]^2
first:consultation	<:Ah
first:consumi	A:e;
first:consumo	;6<k
first:contado	WAa6
first:contant	x@3)
first:contestation	A>d<
first:conto	X2JW
first:contra	a9AZ
first:contract	:BQ[
first:contraente	:?Ci
first:contrassegno	_8^+
first:contrato	?@=d
first:contratto	>M<_
first:contre	>d@=
first:contribuente	CAAe
first:contributie	a(>R
first:contribution	O;6c
first:contributo	=/Gd
first:controllo	<CCf
first:convenzione	dE<=
first:cooperativa	ABBc
first:copago	N,y&
first:copay	03o>
first:copia	*ga,
first:copie	2ee%
first:copy	<?bD
first:cordiali	>CGc
first:correct	82p0
first:corrispettivo	^5d-
first:corso	89Fh
first:corte	5?aM
first:cost	D73f
first:costo	Z;NM
first:cotisation	HK,b
first:could	GH9j
first:council	4D-p
first:county	>?Ch
first:cour	[TS:
first:couronne	>BJh
first:course	B?>h
first:court	<;aM
first:cover	o>,>
first:credit	)XEZ
first:creditcard	Z%p/
first:crediter	7if%
first:creditfactuur	+~2#
first:creditnota	0{T"
first:creditnota's	;3m4
first:credito	"et"
first:crete	>>;i
first:cristalli	];T4
first:crown	:=?n
first:crèche	a?8M
first:créance	<m94
first:crédito	[5FS
first:cubierto	kD1D
first:cuenta	P"?c
first:cuneo	ALNa
first:cuota	R'"s
first:cupón	Y0MV
first:current	<>Bi
first:customer	-0Nm
first:cut	CHBd
first:d	;E?m
first:da	E"Gg
first:daarna	B=OX
first:dag	?F<c
first:dagteken	:BCk
first:daily	VC?R
first:dal	;;<g
first:dan	L>3h
first:danach	X7@Z
first:dank	VM@Z
first:danke	FA<_
first:dann	A9<l
first:dans	;BNa
first:das	[V:I
first:dat	B;0m
first:data	O50^
first:date	<;*|
first:datum	61#~
first:dauerauftrag	;?o0
first:dbc	>CIg
first:dd	^>m*
first:de	[M?M
first:dear	:<>v
first:debe	@>8j
first:debit	a@:G
first:debito	AQ4c
first:debt	;d9B
first:dec	3AJu
first:december	CJNb
first:declan	C>Ed
first:decorso	DGAb
first:dedotto	^6X1
first:deducible	^Ba4
first:deduct	kD99
first:deel	B8g=
first:default	GFCa
first:defendant	@?Cf
first:dein	B>;d
first:del	[76W
first:delinquent	BE?d
first:deliver	?JFa
first:delivery	:D>i
first:demand	9T4^
first:den	n2Q+
first:dental	EEJa
first:denuncia	<@Bg
first:department	9DBh
first:deposit	":]i
first:deposito	?Jf:
first:depui	;EaR
first:depósito	8Jg<
first:derdebetaler	o;44
first:derdebetalersregel	c.]*
first:derecho	=@R_
first:dernier	8APY
first:derrama	S6;T
first:des	@KYN
first:descontado	k7D7
first:description	@=Bf
first:descrizione	D=@c
first:descuento	c60T
first:desde	M<>a
first:desistimiento	@kE3
first:desististe	CW[>
first:desplazamiento	E=Gb
first:destinatario	A?Ab
first:detach	A@M[
first:detratto	CGaC
first:dettaglio	=>=d
first:deuda	@x,&
first:deutsche	DCFa
first:devi	<iQJ
first:devuelto	-aRS
first:deze	JUa5
first:dezember	97/w
first:die	mG6H
first:dienst	>9>e
first:dies	I_4U
first:diese	A^],
first:diesen	G>aB
first:dieser	@Za7
first:dimissioni	HaR6
first:dinner	aES7
first:dirección	@A@e
first:direct	c1>H
first:direction	@ADa
first:diritti	>>>d
first:diritto	B=aN
first:discount	*"nM
first:disdetta	76Oa
first:distinti	"?Fr
first:dit	KRa7
first:do	I>+n
first:dob	=FLf
first:document	;cP4
first:documento	;cQ3
first:domiciliación	[6)X
first:domiciliado	m=?>
first:domiciliation	P8^>
first:domiciliazione	V%a2
first:domicilie	?Dx+
first:domiciliër	N;aF
first:domizilierung	i2[-
first:don	?I<^
first:don't	@S<X
first:donación	Hc>=
first:done	D?Ib
first:door	3D=i
first:doorlopende	L?a<
first:dopo	H]<W
first:doppelt	?g=7
first:dossier	5,^S
first:double	5s:0
first:dr	9R@^
first:draft	4s3C
first:driver	C=Db
first:droit	<<<h
first:drop	FHFb
first:du	<D[R
first:dubbel	3t8-
first:due	A5*~
first:duplicaat	+Rq%
first:duplicado	++w9
first:duplicata	(Ao8
first:duplicate	/]a,
first:duplicato	&K|"
first:duplikat	BEm/
first:durata	ECBb
first:durch	b3KB
first:durchschlag	>j=6
first:débit	f5_+
first:débiteur	^A9G
first:débito	k-P8
first:dégrèvement	2dq"
first:déjà	a@R8
first:dépôt	;@QY
first:e	<>Ei
first:early	A=ZL
first:ebill	i/c'
first:ecco	BE?c
first:een	23@n
first:eigen	94~"
first:eigenanteil	R2QP
first:ein	A6aJ
first:einbehalt	s2D-
first:eindafreken	W;4f
first:eine	5,Sa
first:einfacher	8LaU
first:einkünfte	?>Bc
first:einschreiben	C@Eb
first:einspruch	>9d=
first:einwände	?DUT
first:einzahlung	8KaC
first:einzahlungsschein	?D4i
first:einziehungsauftrag	R0j1
first:einzug	l:3H
first:einzugsermächtigung	;?p'
first:ejemplar	MaZ"
first:ejemplo	:s1,
first:electricity	>>@f
first:elle	WG;a
first:elternbeitrag	V<;X
first:emergency	B>Ab
first:emessa	:U?W
first:emisora	@CLg
first:emitida	:V>V
first:empaste	>?Fg
first:empfangsschein	58bL
first:empfänger	A:Ag
first:en	/,Og
first:energia	C>Ba
first:energía	E@Cb
first:enfant	91=p
first:enroll	R=NR
first:enrollment	?IYV
first:ente	A<;i
first:entrada	BGGb
first:entrega	2I_O
first:entro	?::q
first:entwurf	6x/-
first:er	>:?j
first:erelid	DaC=
first:erf	CBGd
first:erläuterungen	@;Ee
first:ersetzt	/gX(
first:erteilen	BKbC
first:erteilung	DFb<
first:es	;<)s
first:esame	@P_5
first:escompte	(*u1
first:escrow	?CVY
first:escuela	S9;^
first:esempio	;i;7
first:esente	cm+%
first:esenzione	Q?a@
first:essensgeld	T@MV
first:esta	^GW2
first:estado	KYZ;
first:estatu	BR@]
first:este	.QZV
first:estimada	=]5P
first:estimado	A_1]
first:estimat	;4^N
first:estimate	AN7d
first:esto	Lk>5
first:estrato	>CAh
first:eur	/,.y
first:euro	89Bl
first:even	ABBc
first:exam	9BBi
first:exces	,;?j
first:excursión	?[CP
first:exemplaar	3u7*
first:exemplaire	Gn82
first:exemple	<i>4
first:exención	>:j7
first:exento	/sA0
first:exigible	C>@g
first:exonéré	)q8;
first:expediente	>VEX
first:expédition	E<YV
first:extornado	6n=2
first:extourne	*~)"
first:extournée	;h?9
first:extra	8?R[
first:extract	BGDa
first:extrait	EJ?d
first:f	H:aB
first:fac	6s90
first:facsimile	7q9/
first:facturado	i:3G
first:facturation	@>K]
first:facture	KF8i
first:facturé	a66[
first:factuur	#K4k
first:factuurdatum	5CEe
first:factuurnr	8?>d
first:factuurnummer	@CAb
first:fail	?EOZ
first:failure	AEAa
first:fait	?BHd
first:faktura	84@r
first:fakturadatum	@GMd
first:fall	6AGh
first:fam	FCGa
first:familia	Ca3V
first:family	?>>h
first:fattura	WI@U
first:fatura	?HHd
first:feb	T49R
first:februar	02:x
first:february	Q0>W
first:fecha	Q=0a
first:federal	@IBa
first:fee	/@-u
first:fees	?=6m
first:fenland	DAEb
first:fernhill	5FdI
first:festgesetzt	@=0p
first:festsetzung	EDBa
first:fibra	CCFb
first:fibre	@HEf
first:file	3o87
first:fin	3CUm
first:final	H3Jd
first:finance	0=r9
first:financial	E<WT
first:finanzamt	9'?w
first:fine	.Z4b
first:fire	EFBc
first:first	C;8k
first:flat	<>Ei
first:foglio	=CKi
first:fond	D=Na
first:fondo	8CaJ
first:for	@Q?a
first:forderung	6q19
first:forfait	]6@P
first:form	c>5C
first:forma	Y@BR
first:fourniture	FCFa
first:fr	%=7~
first:fraccionamiento	A;l7
first:frai	@*lP
first:franchigia	W<^2
first:franchise	56n9
first:franquicia	:8=h
first:frau	><Ch
first:free	D8WY
first:freundliche	B?Db
first:from	?8Gd
first:front	DC@f
first:fuel	WC<X
first:full	;:U_
first:fund	;=Bf
first:funeral	aI=K
first:further	@EVX
first:fällig	X.#b
first:fälligkeit	Y8(b
first:für	2AYY
first:ga	FKaA
first:gaat	ZC8V
first:gap	Y@a9
first:garage	5<@n
first:garantie	?e0X
first:garantieleistung	Ai96
first:garanzia	1#x-
first:garde	?CZP
first:garden	BBEc
first:garderie	D?:f
first:gas	7a4E
first:gasto	W%[O
first:geachte	@=Ag
first:geannuleerd	*}/(
first:geb	DELa
first:geben	IJ=b
first:gebühr	80R_
first:gebührenbescheid	@.?l
first:gecorrigeerde	.9r%
first:gecrediteerd	,y<*
first:gedeeltelijk	<;k6
first:gedeeltelijke	=*t.
first:gedomicilieerd	~'7&
first:geef	8E5l
first:geen	D,Mh
first:gefahrene	DGFb
first:gegen	h>9?
first:geht	=a.P
first:geld	;EVQ
first:gelieve	:a)q
first:gemeente	083r
first:gemeinde	8<Cj
first:gemäß	[A=X
first:gentile	B96j
first:gepind	~,/&
first:gesamt	=2@l
first:gesamtbetrag	?8:k
first:geschatte	:4O[
first:geschwisterrabatt	9=h;
first:gesetzliche	C?g<
first:geste	;bZ1
first:gestión	;:fC
first:gestorneerd	0(t-
first:gestructureerde	?HIg
first:geïnd	j:B9
first:gift	pU/#
first:gimnasio	A<>f
first:già	.=f_
first:glasschaden	c=Y/
first:gli	)=aP
first:good	7IWU
first:gooi	DeA:
first:government	[>YA
first:goä	DBFa
first:graag	=C3l
first:gracia	445r
first:gradska	CAEa
first:grazie	:9.s
first:green	CAEi
first:groet	D@Gd
first:groetj	9;=j
first:ground	NC>a
first:grundabgabenbescheid	@BHd
first:grundprei	8A<m
first:grundsteuer	>=;l
first:grundsteuerbescheid	>0<p
first:gst	=;<l
first:guthaben	_4V/
first:gutschein	^@Y8
first:gutschrift	5y<'
first:gutschriften	:1l>
first:ha	H6:g
first:haben	=CXO
first:half	9D6q
first:hallo	?>Oc
first:harbour	C?Da
first:hasta	>GLe
first:hat	bGb0
first:hausverwaltung	67=n
first:hb	BCIc
first:he's	BFEb
first:hecho	BD?b
first:hedge	E?De
first:heeft	9?kC
first:hello	?9<l
first:hemo	ka,*
first:herr	B?Fd
first:herrn	?<Bh
first:herroep	De>9
first:het	SL?W
first:hey	A>?h
first:hi	>7Bp
first:hinweise	CB=g
first:hire	7D7p
first:ho	Ba?E
first:hochachtungsvoll	?<Ag
first:hoekstra	CAFa
first:hoi	M;Cd
first:hoja	@FIe
first:hola	I=N]
first:home	>C>g
first:hon	C@F_
first:hondenbelast	?BCg
first:honorair	A@Gb
first:honorario	K;:f
first:honorarnote	?=aQ
first:hoogachtend	@<Bf
first:hotel	?>Dg
first:household	XB?P
first:how	P8=b
first:hst	E@Fb
first:huur	XB8W
first:huurverhog	BKCa
first:hygienist	[IR;
first:i	=3Dm
first:i'd	GJ>a
first:i'm	CCCb
first:i've	N=LY
first:iban	"7M}
first:ibi	[D>U
first:ich	<>Ua
first:ideal	j>g%
first:idraulica	@;Cf
first:if	:ENd
first:ignore	AA6g
first:ihre	.*a^
first:im	@;Bf
first:imke	@?De
first:impayé	B>r+
first:imponibile	DE>b
first:import	BDGa
first:important	?=He
first:importe	XR/T
first:importo	BO"h
first:imposta	>7Gf
first:imposte	X4LN
first:impuesto	M<;j
first:imputé	i?;=
first:impôt	>_AK
first:in	N08n
first:incasso	D7UT
first:incassodatum	u>F,
first:incassokosten	52n3
first:incluido	eM>?
first:indemnité	GEBb
first:indique	DG:d
first:infortunio	k9A2
first:infraction	AJLc
first:infringement	:P7a
first:ingehouden	O)l"
first:ingetrokken	BS6R
first:ingreso	7M@k
first:inhoud	_>L<
first:inner	EEHa
first:inquilina	CEFa
first:ins	>A:e
first:inscription	@A<h
first:instalment	O=/e
first:instruction	?NaI
first:insurance	7?Dd
first:interessi	=<9l
first:interest	""dN
first:internet	C@Ee
first:intervention	1XWM
first:intestatario	77dF
first:intérêt	@B<g
first:inv	6V;a
first:invita	FcF:
first:invoice	2#"~
first:irrtümlich	;o62
first:is	A@^N
first:issu	.LFe
first:issue	FIHa
first:ist	H<L[
first:istanza	@8j:
first:istituto	DBFb
first:it	682x
first:it's	:?9j
first:item	=??g
first:iv	@DEd
first:iva	+(cY
first:j'ai	<[6Y
first:jahresbetrag	EC<e
first:jan	M2>[
first:januar	=02x
first:january	R7>S
first:jeugdfond	QAg3
first:job	?9Cg
first:jobticket	cCB>
first:joignez	@B>c
first:juli	=C?i
first:july	CGHa
first:june	?AJg
first:juni	8>=g
first:jusqu'au	8FKk
first:just	BJFa
first:jänner	8:8u
first:kamer	S:aB
first:karte	?Ah=
first:kassenzeichen	;:@p
first:kaution	Q8RN
first:keep	2,aY
first:kein	E,k>
first:keine	5Fd3
first:kennzeichen	D=Fb
first:kilométrage	DJBa
first:kind	73>p
first:kindly	>;1r
first:kita	>@?g
first:klachten	D@Na
first:klanten	?Gc@
first:klantnummer	=?Cg
first:klarna	CKl4
first:klasse	HDHa
first:klein	;;Bh
first:kleine	B>Gb
first:km	AAFg
first:knock	a>>G
first:konto	9HRa
first:kopie	AlQ-
first:kopiefactuur	C>u&
first:korrekturrechnung	;+t2
first:korrigierte	8+s0
first:kort	,cf0
first:kosteloo	8m;-
first:kosten	S&5c
first:kostengutsprache	LA^>
first:kostenträger	q14/
first:kostenvoranschlag	;da0
first:kostenübernahme	M:d0
first:kowalchuk	CBFc
first:kredietkaart	b.j.
first:kreditkarte	D;q3
first:krijgt	KNc<
first:ksh	99?m
first:kulanz	Ic?8
first:kundenkonto	?CFc
first:kundennummer	@BId
first:kurtaxe	DEIb
first:kvk	@EKe
first:kwijtgescholden	6q(2
first:kwijtscheld	'Xa:
first:kündigung	DBn1
first:l'acconto	JB?^
first:l'addebito	P=d,
first:l'addizionale	MJa=
first:l'agence	ECaG
first:l'amende	dC@>
first:l'assemblea	CFGa
first:l'assicurazione	:>h=
first:l'assurance	Q?TK
first:l'assureur	iA>4
first:l'avviso	FcC@
first:l'azienda	=aS8
first:l'importo	j9@>
first:laatste	70]J
first:lab	b?@?
first:labour	;Y8P
first:landlord's	J^@M
first:larkmobile	@=Cf
first:las	W-JY
first:last	2=As
first:lastschrift	b*JF
first:lastschriftkunden	;Em7
first:lastschriftzahler	d/J"
first:late	'I^R
first:laut	aH<I
first:lavoro	.i5A
first:le	IO?^
first:leaseauto	_BO6
first:leasingfahrzeug	YFQ?
first:leave	=G?e
first:lectura	5(]S
first:leden	DJm4
first:left	=C;f
first:legal	_F;O
first:leistungsdatum	ADCa
first:les	KI=d
first:less	H3YQ
first:lesson	i===
first:let	;<f;
first:letter	DB?d
first:lettura	>W<f
first:letzte	G<RV
first:lever	69eF
first:levy	;@Dh
first:lezione	_6d;
first:lezioni	-^2I
first:library	:[:K
first:licence	?ACe
first:liebe	K8=f
first:lieferung	>FOZ
first:lien	ABCd
first:lift	@=:k
first:limpieza	A=<j
first:lindqvist	E<E_
first:liquidación	D_O;
first:liquidada	w04(
first:little	?>Bf
first:llamada	>AV^
first:lo	N5K^
first:loan	6>;o
first:local	D?aM
first:locataire	?LBb
first:location	>DAd
first:lock	BGEb
first:lockridge	@?Ae
first:logi	RFZ:
first:los	S2e@
first:lost	AAFc
first:lot	A@Eh
first:loyer	YB/T
first:lpt	UI_>
first:lsv	r"o%
first:lukt	IH@a
first:lunch	F@Ee
first:luz	@@Ad
first:límite	@1<l
first:línea	UG=a
first:m	<B@j
first:maak	5;=i
first:maandag	>5Ej
first:machtig	X*OF
first:machtigingsformulier	02v*
first:madame	:6Fk
first:mag	A[;P
first:mahngebühr	5ETV
first:mahnkosten	:'Md
first:mahnspesen	<3[O
first:mahnung	A8:g
first:mai	'2?t
first:mail	;A@i
first:main	GCBd
first:maintenance	@ACa
first:mairie	?BCd
first:make	G@9d
first:malerbetrieb	A=Df
first:malgré	@=8h
first:mancato	JKc?
first:mandat	?Ap5
first:mandato	O<k*
first:mandatsref	_FG@
first:mano	ER=]
first:manodopera	BC?h
first:maple	BEBa
first:mar	@E>j
first:march	&=F|
first:margaret	8B@j
first:marktgemeinde	BADc
first:material	>/5s
first:math	ABFc
first:matricule	>EJc
first:matrícula	V,Fh
first:may	<=@h
first:me	AZ<S
first:medical	=@;i
first:medicare	K?VS
first:member	12Qe
first:membership	25Ud
first:membre	6ZLN
first:mensa	X>?W
first:mensualisation	_BO>
first:menuiserie	A?Ec
first:mercato	C@Cc
first:merce	9_M@
first:merci	F6%y
first:met	W3WO
first:meter	:8Bp
first:meterstand	;H8d
first:mevr	B>Db
first:mevrouw	DBEa
first:mi	@??d
first:middagtoezicht	DBEb
first:mieter	@NWX
first:mileage	=ADf
first:millesimi	C;>e
first:minimum	9;5m
first:minuta	_9:N
first:mise	FDCa
first:miss	:>>h
first:mit	R0SO
first:mitglieder	FJf:
first:mittagessen	^>5M
first:mme	?>Eb
first:mode	K6XQ
first:modelo	JcB9
first:modulo	6Cp:
first:monsieur	=:Bi
first:montant	K["Y
first:monthly	0D7p
first:mora	7nP/
first:moved	HE=d
first:mp	l?73
first:mr	<:Cn
first:mrs	>;@p
first:ms	=;Ai
first:muestra	6u7-
first:multa	:fE<
first:municipal	BCEa
first:municipalidad	ECFa
first:musikschule	:4WZ
first:must	DJBc
first:muster	1~2"
first:musterrechnung	4u6,
first:mutuelle	3A<j
first:muy	CFFa
first:mwst	C;Cf
first:my	A=?h
first:märz	3;3n
first:müllabfuhr	D@Fa
first:müllgebühr	:DaO
first:n	2X2X
first:na	17fN
first:naam	C@d@
first:naar	<AMa
first:nach	7XE[
first:nachnahme	dCF6
first:nachzahlung	):@t
first:naheffingsaanslag	9W:O
first:name	CADc
first:named	GF6e
first:namen	A>=d
first:namur	<FLa
first:ne	pG'E
first:nessuna	9Fm:
first:net	B<Di
first:netto	?=3o
first:neue	AB<d
first:new	'2%~
first:next	N4G[
first:nhs	e=7E
first:nicht	"an6
first:nido	UB>V
first:niederschlagswasser	ACDc
first:niet	K"eJ
first:nil	%^8J
first:no	7;XZ
first:noch	A?MW
first:nog	a%>a
first:noleggio	9EAk
first:non	Q&]O
first:none	FD>m
first:northern	>;De
first:nos	I8K^
first:not	%+jO
first:nota	'SB^
first:note	<>3k
first:noth	]->R
first:notice	9-4{
first:notre	>a;N
first:nous	ZY9O
first:nov	?@Ej
first:november	:@Ci
first:nr	D2Do
first:nueva	A;aX
first:nul	G_D@
first:nulfactuur	7q9/
first:null	EbB?
first:nulle	IeE3
first:number	1B@o
first:numero	?;?i
first:numéro	FCCa
first:nur	>aMB
first:nutzen	CGa?
first:nächste	O@AW
first:nächster	BKHa
first:objection	HC@e
first:objekt	<BGi
first:objet	:(1~
first:objeto	EBHa
first:ocmw	*-p6
first:offen	<3#z
first:offence	;??h
first:offener	X7OI
first:offert	7u30
first:offerta	=X?Z
first:offerte	8Re'
first:office	9Z=L
first:offre	>[1Q
first:offset	h8C8
first:og	?D=f
first:oggetto	>98k
first:ohne	:<3n
first:okafor	DAEa
first:oltre	JHBa
first:omaggio	7z0)
first:on	KY0Q
first:onder	_>V5
first:onderwerp	@A;h
first:one	:8Kf
first:oneri	B>;g
first:ongeldig	4u7*
first:ons	W@HQ
first:ontvangen	J=?^
first:onze	Ag9E
first:ook	A@PY
first:op	F-Nc
first:open	B3=i
first:openstaand	c%/f
first:operazione	=-8v
first:opgezegd	<KJU
first:opname	;FEi
first:optez	@Ep/
first:opvang	HH?b
first:opzeggen	P@?_
first:opzegvergoed	G?N^
first:orden	<Hj<
first:order	3FBh
first:ordine	_S:Q
first:ore	>_>J
first:other	AABa
first:otherwise	:CCe
first:oubliez	?<e?
first:oups	B^K@
first:our	5/Hp
first:out	>BDc
first:outstand	@A2n
first:over	=>Ce
first:overdue	?=8h
first:owed	;@?f
first:owing	>8?e
first:owner	@?;g
first:pac	[@W9
first:paciente	>::i
first:pack	DB@b
first:paga	[=Y0
first:pagabile	A=De
first:pagada	LD)]
first:pagado	_?-I
first:pagamenti	.:][
first:pagamento	d0>I
first:pagando	7EN^
first:pagar	@F:e
first:pagata	t<8,
first:pagato	~A%"
first:page	?CIj
first:paghi	9CSY
first:pago	G+]L
first:pagopa	>DK]
first:pague	+:Y]
first:paid	U5"^
first:paiement	V5]@
first:palestra	?>Ed
first:papieren	DFg9
first:par	:E1p
first:para	+49z
first:parcel	9?@m
first:parcella	U4<g
first:parent	:EaD
first:parish	DCDb
first:park	<==h
first:part	M1d@
first:parte	a3a2
first:partial	9Bd@
first:participation	[?8a
first:partie	B5o3
first:pas	E5N^
first:pasado	B9aP
first:pass'sport	Z;U=
first:passez	=Be@
first:passé	I?2k
first:passée	7l74
first:past	#:hX
first:pasti	T;<Z
first:pat	]E@W
first:patente	BEGb
first:patient	200~
first:patiënt	755o
first:pay	*B8~
first:payable	/<(}
first:payez	,Cu8
first:payment	7:Ct
first:paypal	_0Z"
first:payroll	X9=U
first:payé	^=0O
first:pdr	@BIe
first:pedaggi	fB<C
first:pedido	Lg5D
first:penale	@1nI
first:penalización	J=p6
first:penalty	=F.j
first:pendiente	a#=_
first:pensez	=IdD
first:pensioner	EDBd
first:per	eF;D
first:period	@HFe
first:periode	>IFf
first:periodo	6A7m
first:permit	?>>e
first:período	DJAa
first:petit	?I=e
first:piano	L:9d
first:pin	:IbO
first:pinbetal	]0t"
first:plan	59S_
first:plate	7>Bm
first:plaza	[<;^
first:plazo	7>7p
first:please	EC3w
first:pls	AHDb
first:po	>BIi
first:poda	GCCa
first:point	GHDa
first:poli	<bCT
first:police	;[3Z
first:policy	<aCY
first:polizza	,XXO
first:por	6a)c
first:porté	dK8F
first:pos	8=Pc
first:post	D@^K
first:postfach	DEKa
first:potatura	FCFa
first:potencia	C:Di
first:pour	a&[C
first:poursuite	<cQ.
first:prairie	??Cb
first:pratica	@6bI
first:pre	K:NS
first:preavviso	_=Q3
first:prelievo	Y6>U
first:premie	W3DV
first:premio	W47^
first:premium	M,Df
first:prenotazione	Ce;K
first:prepaid	M@b>
first:presente	9=m?
first:prestation	D?Bd
first:prestazione	]3KP
first:presupuesto	4pG6
first:preventivo	>lP-
first:previou	+1^a
first:pric	D@Ad
first:price	6><h
first:prima	W6/h
first:prime	o5/?
first:primer	ZBZ=
first:principal	@>3p
first:pris	^B+Q
first:prix	>@7i
first:pro	5uI1
first:prochain	V@;V
first:prochaine	0?Al
first:proforma	+~K"
first:proformarechnung	,pA2
first:pronto	EG?b
first:property	;8:r
first:propriétaire	CBBd
first:prot	@?Hf
first:prova	G_T8
first:provision	>@;k
first:prueba	@aP2
first:prämienverbilligung	?>j6
first:prélevé	l??7
first:prélèvement	O+8c
first:próxima	G@=b
first:próximo	n=38
first:puede	6<O_
first:pulizia	?=:i
first:purchas	BBBd
first:può	8B^L
first:pénalité	C?WQ
first:póliza	1]LQ
first:qr	BF<d
first:qty	B@Db
first:qualora	<>@d
first:quarter	=GGb
first:quayside	G>H[
first:queda	Ge1_
first:questa	L@aI
first:quien	E>La
first:quota	Y(5b
first:quotation	<l:4
first:quote	=aGO
first:qué	<?XV
first:r	P.KW
first:rabatt	E3n=
first:rais	<aW6
first:rappel	=A@c
first:rata	P:6a
first:rate	:S)h
first:rateizzazione	@=aH
first:ratenzahlung	B;VZ
first:re	;<<j
first:read	?:@h
first:reason	BA;e
first:recargo	3TXH
first:receiv	;=)m
first:recesso	=BH_
first:rechnung	0""~
first:rechnungsbetrag	(:3q
first:rechnungsdatum	I;2d
first:rechnungskopie	46hK
first:rechnungskorrektur	4u?%
first:rechnungszeitraum	?GEb
first:rechtsbehelfsbelehrung	B?Dc
first:rechtstreek	aHC<
first:recibimo	aHW-
first:recibí	u711
first:reclami	FK=c
first:recommandé	DAGa
first:reconexión	:A7l
first:recouvrement	d:BF
first:recuerde	>CaK
first:recupero	:a0R
first:recurr	^FY6
first:recurso	C?UY
first:redeem	ULP<
first:redevance	V?8Z
first:reed	P3l%
first:ref	E<>d
first:reference	CGLb
first:referencia	7DCi
first:refund	,mN-
first:refuse	EAEa
first:reg	@CGd
first:registration	4a9S
first:rego	CEJb
first:reissu	JaV?
first:reizen	SJZ@
first:relevé	=:?m
first:remain	+.^_
first:remgeld	+0z,
first:reminder	?A<f
first:remise	8a['
first:remplacée	?k>3
first:rendez	J9v-
first:renewal	-7:q
first:renonciation	JST>
first:rent	>D/q
first:renta	9D=i
first:rente	M?B^
first:renunciamo	Bk57
first:repa	E@Dd
first:reparación	aT>;
first:replac	6^a/
first:replacement	<@9k
first:report	><]O
first:reposición	EW@Y
first:reserver	>B=h
first:rest	B>4i
first:restauration	CCFa
first:reste	X4/f
first:restschuld	@_5G
first:retainer	&9p:
first:retenido	fCB;
first:retenu	iB<9
first:retenue	a=I5
first:retiramo	@i=1
first:retrait	^9LG
first:retta	M-0m
first:return	O;@a
first:revenu	D=>f
first:revenue	FBEa
first:revers	7p42
first:reversal	2v/+
first:revis	71p6
first:revisión	C6Dj
first:reçu	KhA@
first:rg	B=Df
first:rhône	9??i
first:ri	?Ci6
first:ricevuta	4aCL
first:ricorso	:]SB
first:rid	f)j#
first:rimborso	A?Ba
first:ring	?B9h
first:rinnovo	]CW3
first:rinunciamo	=s1.
first:rioolheff	7<Ci
first:riscaldamento	BDBa
first:ritenute	8:k7
first:ritiro	5JJl
first:ritprij	^?<O
first:rogamo	<fJ9
first:roll	@CEc
first:rompa	:m94
first:room	Q<QQ
first:rs	:<Et
first:rufnummer	DHHa
first:ruitschade	d?I8
first:rum	mID2
first:rut	CDGa
first:ruth	??Dd
first:règlement	R@:^
first:réclamation	@@d=
first:réf	?ADd
first:référence	TB?]
first:régie	?5=k
first:régl	aAQ0
first:réglez	@EgB
first:réglé	a<*M
first:régularisation	<Cb@
first:réparation	a0PP
first:résiliation	IEg8
first:rétractation	<gM5
first:rücklastschrift	40j>
first:rücklastschriftgebühr	+%~"
first:rückmeldung	FEEa
first:s	6A@n
first:sa	AKIb
first:sachspende	6k87
first:saldata	oB15
first:saldato	iD:1
first:saldo	T-LV
first:sale	ADHa
first:same	BEcD
first:samen	?>>h
first:sample	-~-"
first:sans	6Z9V
first:sanzione	@9Rg
first:satispay	cD=I
first:save	7HaG
first:scad	3BEk
first:scadenza	F6.h
first:scalato	d>C:
first:scan	CDFa
first:scartata	HaAA
first:schade	_=X3
first:scheck	>?_D
first:schlussrechnung	;4aK
first:school	];2Q
first:schoolreken	V;>W
first:schoonmaak	B@Db
first:schreinerei	B>Ed
first:sconto	.Hg?
first:scontrino	<W;X
first:scuola	@A@e
first:sdd	a5h#
first:se	aI?U
first:season	=ab-
first:second	>A<i
first:secretary	B?Dc
first:seen	BGKa
first:segundo	6B9k
first:seguro	5;2q
first:sehr	AA<h
first:seit	=Df<
first:selbstbehalt	9>n3
first:semesterbeitrag	^A9Q
first:send	?F>d
first:sent	+9dI
first:senza	>;^Q
first:sepa	x52E
first:september	<FHi
first:service	/6/{
first:servicio	7A^^
first:servizi	<=aQ
first:servizio	?;7i
first:session	a<5K
first:settl	y60*
first:settle	BECe
first:settlement	CDFc
first:sewer	@?=h
first:sezione	8=7j
first:sgravio	8rY&
first:shipp	0:^V
first:shire	A=Cf
first:shri	EBFa
first:si	"2]k
first:sie	QY@R
first:sig	<>Dh
first:sign	<Kj>
first:signora	Q:JW
first:simplifiez	?EcA
first:simulación	;p5/
first:sin	)QRT
first:single	@BI_
first:siniestro	@Bd;
first:sink	EC@b
first:sinon	LF:b
first:skip	GB>e
first:so	:A6m
first:socio	-j3Q
first:soggiorno	[GR9
first:soin	aAU:
first:solde	I_1G
first:soldée	nB:/
first:sollecito	DBAa
first:sollten	C7VV
first:somme	^1*a
first:son	J@9b
first:sono	QAf?
first:sorry	:aUG
first:sort	B@@n
first:sostituita	<u=-
first:sostituzione	5_9a
first:soumission	<Ab>
first:sous	@L1h
first:specimen	1|6%
first:spesa	W;5b
first:spese	L%TY
first:spett	A>:h
first:sponsor	]7NF
first:spring	D@Bg
first:spécimen	3~0"
first:sr	C@Bc
first:st	<<Ak
first:staat	D@Bf
first:stadt	B<Cd
first:stadtwerke	><Ag
first:stamp	P?CY
first:stand	J-RV
first:state	<9Ee
first:statement	(N4w
first:stato	QWb(
first:statu	EVV>
first:statut	UVa)
first:steueramt	EBHb
first:steuernummer	BHNa
first:still	:@1o
first:stornata	>m@1
first:storneringskosten	64dT
first:storniert	;s%=
first:storno	9tM"
first:stornogebühr	<)}"
first:stornokosten	53^U
first:stornorechnung	Bv2/
first:strata	aD<N
first:straßenreinigung	A?Gf
first:strippenkaart	19s.
first:stroom	CBEc
first:student	/8V_
first:studentnummer	@>Dd
first:studio	74Ao
first:stuur	:>Ja
first:stérilisation	aD>[
first:su	J3UZ
first:sub	GABa
first:subject	<?>g
first:subs	@A=g
first:subscription	,a7M
first:subtotaal	DAFa
first:suite	@9Jf
first:sujeto	DBEa
first:sum	<8:i
first:suma	D>@a
first:suministro	:B=h
first:summe	?'=q
first:summer	ECDe
first:sunny	A>Ce
first:superficie	DDIa
first:supersed	5[i%
first:supplement	>?]Q
first:supply	@=@g
first:supplément	DB<c
first:surcharge	EBCb
first:sustituida	Ci@6
first:sustituye	AEl5
first:suva	UE[8
first:swimm	@CP^
first:számla	BAEc
first:t	E4Cj
first:ta	=?Cc
first:tag	@JaD
first:tagliando	aA>R
first:take	EL:h
first:taken	VD<Q
first:taller	<3Bm
first:talon	B@gB
first:tan	DDEb
first:tandartspraktijk	CADa
first:tantièm	8CEl
first:targa	@AGd
first:tari	=<@e
first:tarief	<7Bi
first:tarif	8/0t
first:tarifa	@;Cc
first:tariffa	AC?e
first:tarjeta	>%aO
first:tasa	/54w
first:tassa	?A?e
first:tasse	8;bH
first:taux	B@Bc
first:tax	3*@t
first:taxe	57/w
first:taxpayer	4A@l
first:te	1"'~
first:team	BB?a
first:tegengeboekt	7o<2
first:tego	*5s7
first:teilbetrag	>EFe
first:teilnehmer	;DYY
first:telefoon	DeB9
first:telepeaje	]Ma7
first:tell	BCAa
first:ten	DU,]
first:tenancy	9KCi
first:tender	i@=9
first:tenga	c<4Z
first:term	T5EX
first:termijn	a;9K
first:termin	6<S]
first:termine	3?Cd
first:terzo	[FR7
first:test	Fm=-
first:thank	=8Cm
first:that	T?9T
first:the	TD7f
first:then	?H@c
first:there	:=Kb
first:there's	UH@[
first:they	LG@]
first:they're	DIIa
first:third	]<O>
first:those	AF>c
first:three	Ca>L
first:ti	7>aS
first:ticket	@@_O
first:tiene	D@=f
first:tier	U=a4
first:tikkie	gBU/
first:time	Ab??
first:tipo	06ZU
first:title	AJDa
first:titre	XQ>M
first:titulaire	<BaC
first:titular	@4VX
first:to	"<-~
first:toeristenbelast	@=Cf
first:toernooi	C^P5
first:toeslag	1=kD
first:toll	a7-b
first:toma	>BDf
first:tomador	;9Fe
first:top	AC<f
first:tot	<76m
first:totaal	>2@m
first:total	C0"~
first:totale	B">~
first:tout	85Kd
first:toute	::^K
first:town	BCEe
first:tps	D>Ai
first:trabajo	:g5D
first:trade	FMd@
first:train	3l;7
first:transcurrido	@>SU
first:transferencia	9A5k
first:transport	9<Fo
first:trascorsi	>Bh:
first:trasporto	K:ZM
first:tratamiento	,9o8
first:trattenuta	m@<:
first:trattenuto	s523
first:treasurer	=5?o
first:treatment	?^AH
first:treppenhau	E?Ac
first:tri	DDGa
first:tributo	B;<e
first:trip	9AAk
first:trop	;=eA
first:trotz	BE=d
first:tu	HB=d
first:tuesday	GJKb
first:tuition	d11N
first:tv	BBBb
first:tva	A?>l
first:tvq	C>Af
first:twint	q4;1
first:two	=?8o
first:u	MCAd
first:ufficio	C=9g
first:uit	1Z[=
first:uiterste	1A9m
first:ultimo	1>M_
first:un	34@l
first:une	;II_
first:ungültig	1~%"
first:unica	@C?h
first:unidad	EBBa
first:unit	@ADe
first:university	<CCf
first:universität	?@Fd
first:unpaid	<<6k
first:unser	K^<I
first:unsere	7*Wa
first:usage	=?Fe
first:use	:<Oa
first:utenza	9@Fm
first:utr	ABIb
first:uw	W@NP
first:v	@=Ea
first:vacuna	DAEa
first:valeur	>W@W
first:valor	N<6g
first:valt	OA]4
first:valuation	AC@c
first:value	EaG>
first:van	FI)e
first:vanaf	5D]X
first:vaste	CIEa
first:vastrecht	CB=c
first:vat	U67[
first:vehicle	A72p
first:vence	;=9i
first:vencimiento	G93b
first:verbale	=[5X
first:verbeterde	=7j7
first:verbrauch	CA8i
first:vereinsbeitrag	a<=K
first:vergeet	?BJZ
first:vergo	I=PV
first:vermeld	=D<f
first:verminder	99dD
first:verrekend	t>:.
first:versamento	=G^K
first:versandkosten	7<m7
first:versehentlich	Ed?9
first:versé	Z>IN
first:vertrag	EfH1
first:vervaldag	a8.R
first:vervaldatum	>?<c
first:vervallen	5{/'
first:vervangen	7t9*
first:vervangt	><i5
first:verwarnungsgeld	@<0n
first:verwendungszweck	;BAg
first:verzekerde	ED@b
first:verzendkosten	/1hV
first:verzonden	9/Fr
first:via	P5*p
first:viaje	aI;E
first:vidange	=<>h
first:vielen	LC2c
first:ville	EDGa
first:violin	EHGa
first:virement	a=T>
first:visa	G2bC
first:visit	9FS[
first:visita	;KSS
first:voce	7?fW
first:void	(~.#
first:vol	AQ@Z
first:voldaan	~3")
first:volledig	Cn24
first:vollständig	<l3=
first:von	k53F
first:voor	(g3^
first:vooraankondig	oB24
first:voorbeeld	4w7)
first:voorbeeldfactuur	5t5,
first:voorbeeldnota	0z3&
first:voorrijkosten	A7Ch
first:voorschot	@A8h
first:vorauszahlungen	>::k
first:vorschreibung	5T;Y
first:vos	J5TS
first:voucher	.<fL
first:vous	[<LT
first:vraag	;FYU
first:vragen	HF=d
first:vrijgesteld	7g2?
first:vroom	CA=i
first:waarborg	@?NY
first:want	@KFe
first:warme	g7,@
first:was	:9R^
first:wasser	D@Ef
first:wassergebühr	?WCM
first:wastewater	CCCb
first:wat	=DK]
first:water	C;9j
first:waterschap	A>=g
first:watersysteemheff	CB?d
first:ways	@FPX
first:we'd	GIBb
first:we'll	a=1Q
first:we're	3AAo
first:we've	>L;d
first:wegen	AVV<
first:welkomstkort	BHaB
first:wenn	@H@f
first:wer	4?VU
first:wert	:c2K
first:what	74Va
first:when	6>Gh
first:where	@<T]
first:widerruf	Ie:R
first:wie	11XX
first:window	FEBa
first:winter	ADDe
first:wir	U@KU
first:wird	l2<P
first:with	9G=j
first:without	FC=c
first:wordt	s?94
first:worker	.Dm=
first:woz	?>@f
first:write	@1k:
first:written	8q;/
first:x	@?9j
first:y	D?Ga
first:ya	a/AI
first:yann	@>@e
first:year	<@Ai
first:you	HI.u
first:you're	B?1j
first:you've	3>Xf
first:your	I7Bo
first:zahlart	Q>[/
first:zahlbar	LB"s
first:zahlbetrag	j88<
first:zahlen	9G8j
first:zahlschein	:@VV
first:zahlstatu	O9a2
first:zahlung	{<)3
first:zahlungen	@D^I
first:zahlungseingang	aD:K
first:zahlungsweise	K7PQ
first:zahlungsziel	7>>g
first:zahlweg	UFV?
first:zahlweise	J?MV
first:ze	E>9g
first:zero	"4"~
first:zit	[GR<
first:zlg	aF[7
first:zo	:8>g
first:zonder	>:PX
first:zoomit	;Al3
first:zorgverzekeraar	ADDa
first:zu	D'Hb
first:zuiveringsheff	@>>j
first:zurückgezogen	6q6-
first:zuschlag	?<TZ
first:zuwendungsbestätigung	8q41
first:zuzahlung	S9^?
first:zweitschrift	#bc8
first:zählerstand	BBBd
first:¤	P7"~
first:à	LO%t
first:änderungen	BB@b
first:è	Y;/h
first:échéance	C84j
first:échéancier	V9RT
first:éco	9BAk
first:école	DBGa
first:édité	>?@g
first:élève	B@Cc
first:émis	=BJe
first:émise	:_CI
first:énergie	>@?g
first:état	;f=:
first:évacuation	CEDa
first:último	.6Ck
first:übertrag	9;Z_
first:überweisung	AB4h
first:částka	==Dh
first:ब	@DGc
fiscal	/d?K
fiscale	7PWL
fiscale _ sensi	GBa@
fiscale ai	GBa@
fiscale ai sensi	GBa@
fiscali	I3hP
fissa	96;k
fissa #	C?Eb
fisso	GADe
fit	BACe
fitt	;[6W
five	49P[
five days	GEaB
fix	<A;i
fixe	@BBc
fixe de	ABBc
fixed	Z<7Y
fixed penalty	GAAa
fixing	bIG>
fizetési	DGJa
fizetési határidő	DGJa
flat	@C6r
flat #	K<Cb
flat # #	>AFe
flat _ #	:?Cj
fleet	C/h4
fleet account	F0j*
floor	?GFb
flower	FDHa
flue	BGJb
flue swept	BHKa
fly	8@@j
fläche	AGFb
foglio	/dHG
foglio #	=@Bh
fois	J=WV
fois _ #	fJE>
fois le	^G@N
fois le #	fKE;
fois par	7E^L
fold	?Dd>
folgende	HD=c
folgerechnung	.Jq<
folgt	:_QB
folio	UcA;
folio #	]:GM
follow	5e>N
follow _ representation	JNY@
follow once	JcA=
follow your	EXS=
follow your representation	JNY@
foncière	2WJR
foncière générale	CDEa
fonction	[D?N
fond	;<Cp
fond travaux	@;>h
fondi	a=a.
fondo	Y7b9
fondo _ reserva	BE4h
fondo de	AE7i
fondo de reserva	BE4h
fondo spese	XDa7
fonte	OJY=
food	4;8m
for #	Q8MX
for # #	UE?S
for # days	H=aL
for :	9:@k
for _ #	WO)_
for _ :	aE:Q
for _ above	I<XU
for _ again	L_I?
for _ and	Y7JY
for _ assistance	JZ<R
for _ bill	@Ie<
for _ bin	XKa7
for _ book	C/>i
for _ by	]D>N
for _ days	G<]N
for _ deposit	KFa?
for _ expir	FNb=
for _ february	@OOa
for _ final	[D[;
for _ full	=JGa
for _ guarantee	8=gB
for _ half	dB=>
for _ has	aLF@
for _ house	C?Ec
for _ information	eH<G
for _ is	>GDi
for _ last	>^QE
for _ money	HLi8
for _ of	EIBb
for _ on	@>S]
for _ one	eD?B
for _ only	Ll95
for _ payment	;CYQ
for _ please	[MZ<
for _ policy	@Cf9
for _ purpos	VIX;
for _ record	JeX#
for _ refund	MNa=
for _ remittance	CDa?
for _ return	@LaD
for _ review	KI?a
for _ second	?CDb
for _ stay	]G@G
for _ swimm	WLZ>
for _ tax	=gJ6
for _ the	Xa??
for _ this	aK@M
for _ to	G=[R
for _ train	=j>7
for _ visit	QaD:
for _ when	GJc?
for _ with	AI@g
for _ ¤	H?VY
for a	@I]K
for a refund	MNa=
for a review	KL?_
for any	LLk2
for autopay	CKi7
for autopay and	LKf6
for being	DIJa
for choos	==Dg
for collection	h:4A
for each	>Gm5
for ella's	WLZ>
for ella's swimm	WLZ>
for february	AMIb
for financial	HW:X
for financial assistance	JZ<R
for information	_];7
for information only	Xa><
for invoice	Jf7?
for invoice #	Jf7?
for it	UU?O
for it again	L_I?
for jan	AJOa
for january	V@FQ
for money	aG@T
for nov	bG:B
for nov #	bG:B
for one	EI?a
for our	?D_G
for payment	GaGF
for payment remittance	CDa?
for the above	UI[<
for the bin	XKa7
for the last	>^QE
for the money	HLi8
for the second	ADDa
for the year	PT;W
for the ¤	@L]K
for this	kJ:F
for this month	ZNU=
for this one	hIA8
for this visit	QaD9
for train	DADc
for warranty	D@bB
for warranty purpos	D@bB
for you expir	FNb=
for you please	[MZ<
for you to	WF^=
for your	@cU=
for your book	C/>i
for your first	XK^<
for your guarantee	8=gB
for your information	fL>;
for your payment	>IaB
for your record	JeX#
for your stay	]G@G
for your tax	?gG6
for ¤	MQ:b
for ¤ #	MQ:b
fordern	BfA?
fordern sie	HDDb
forderung	4x<5
forderung _ an	C9i8
forderung _ weiter	E<f9
forderung _ wir	^JT2
forderung ausgebucht	BfA;
forderung besteht	E<f9
forderung besteht weiter	E<f9
forderung ist	AaU0
forderung ist an	E@e:
forderung wurde	@U^?
forderungsmanagement	B;Cc
forfait	L,Pa
forfait #	A=Dd
forfait _ #	CMDa
forfait _ payé	XIX@
forfait de	;AaG
forfaitaire :	FGAc
forfaitaire : #	FGAc
forfaitaire _ #	[A:X
forfaitaire _ frai	HHBa
forfaitaire de	^F@M
forfaitaire de #	^F@M
forfaitaire pour	HHBa
forfaitaire pour frai	HHBa
forge	DAFa
forgiven	@n34
fork	EDFa
form	O;LV
form #	=IBd
form _ #	@IFb
form below	FKd>
form of	hF<9
form overleaf	FMd>
forma	TYS2
forma #	..rG
forma _ #	HAf@
forma _ a	^l-F
forma _ dès	ACbA
forma _ pago	e>CG
forma _ pas	FaCK
forma _ we	JCi3
forma de	e>CG
forma de pago	e>CG
forma destinée	EaAE
forma diretta	gG9F
forma du	GEaE
forma du #	GEaE
forma expédition	ACbA
forma expédition dès	ACbA
forma for	GcBD
forma invoice	JcAG
forma invoice not	JcAG
forma ne	FaCK
forma ne pas	FaCK
forma not	Ln0G
forma not a	Ln0G
formafactuur	:qE-
formation	bH?A
formulaire	6Dj@
formulaire _ verso	8Ig>
formulaire au	8Ig>
formulaire au verso	8Ig>
formular	5>i@
fornitura	3;Te
fortnightly	@KWU
forward	0<Lc
forward _ bill	:FSX
forward this	9FZR
forward this bill	:FSX
forward to	COHa
fosse	P@@a
fosse septique	CGGa
foto	?@9h
found	9c8H
four	9A5s
fourniture	CACc
foyer	;</p
fr	J6Mb
fr #	P7G^
fr # #	aCU>
fr :	;G?k
fr : #	;G?k
fraccionado en	aN?F
fraccionamiento	@;p3
fractionnement	A?n2
fragen	EE=e
frai _ #	;BUU
frai _ :	EVX@
frai _ crèche	RA]9
frai _ dossier	CHh7
frai _ déplacement	Ya>:
frai _ gestion	@?UV
frai _ le	h;99
frai _ non	HPZ8
frai _ port	;@i:
frai _ recouvrement	HHBa
frai _ rejet	4S[J
frai _ retard	BcC>
frai _ séjour	YE?V
frai _ tenue	aFCD
frai au	BaW7
frai d'acte	]FT5
frai d'annulation	C7n4
frai d'annulation :	HAdB
frai de #	<BWS
frai de crèche	RA]9
frai de dossier	CHh7
frai de déplacement	Ya>:
frai de gestion	@?UV
frai de non	HPZ8
frai de port	;@i:
frai de recouvrement	HHBa
frai de rejet	4S[J
frai de retard	BcC>
frai de séjour	YE?V
frai de tenue	aFCD
frai du	@NBa
frai pour	^;S+
franchigia	Y4a1
franchigia _ #	0Lq4
franchigia _ carico	5Ep/
franchigia a	,BRV
franchigia a carico	5Ep/
franchigia da	AGa@
franchigia di	=Lh;
franchise	45gM
franchise _ #	/=X]
franchise de	1Lx)
franchise de #	1Lx)
franchise à	<Gu)
franquicia	27Kc
franquicia _ #	8:@h
franquicia _ cargo	BHl4
franquicia a	BHl4
franquicia a cargo	BHl4
franquicia de	=Mf@
franquicia de #	=Mf@
franz	[IN?
frau	969v
free	@>Fe
free and	Ca@O
free trial	NJc<
free until	OLaB
freehold	AGFc
frei	@AUW
freigabe	I?_:
freigegeben	E=j7
freitag	>DQ[
freitag #	HM9h
freiwilligen	A?^G
fremdgeld	^DO?
fresh _ is	HbB>
freundliche	B?Db
freundliche grüsse	CAEa
freundlichen	?DBa
freundlichen grüßen	?DBa
freya	B@@b
fri	AE<j
fri #	AE<j
friday	A@S^
friday #	@C?m
friday # march	DLJb
friday _ #	CMGc
friday _ march	DLJb
friday _ usual	aMGA
friday as	aMGA
friday as usual	aMGA
friend	B?>i
frist	1:Lb
frist _ #	>KAf
fristablauf	ID?d
fristgerecht widerrufen	Jd?<
fristlo	HG:g
from #	0PVc
from # #	>JHg
from # :	BNJa
from # april	3aLW
from # january	>J@h
from # march	?JGa
from # october	?Gc@
from # to	GMGa
from :	;?@e
from _ #	bB6H
from _ account	KaP?
from _ april	3aLW
from _ bank	cJT7
from _ benefit	EKg4
from _ by	_L@E
from _ check	SKa7
from _ course	EYX9
from _ credit	h>=A
from _ deposit	x9,/
from _ employer	>MbC
from _ escrow	XBQ8
from _ estate	DEaA
from _ held	nH<5
from _ insurer	<Ch:
from _ invoice	7Eh@
from _ january	>J@h
from _ last	AFbC
from _ march	?JGa
from _ october	?Gc@
from _ of	IK:a
from _ on	9FTd
from _ pay	RA]>
from _ pension	dL=?
from _ saved	aNDE
from _ social	eK;A
from _ ¤	_L?I
from account	dFB?
from check	?FGc
from escrow	cFF<
from gift	ULP<
from gift card	ULP<
from medicare	@HTV
from mr	_H?E
from my	<FWR
from next	5G_P
from pension	T?a>
from retainer	iH89
from the estate	DEaA
from us	AJBb
from you :	WGW?
from your	cLV1
from your account	LbL:
from your bank	gKZ&
from your benefit	EKg4
from your card	?HAe
from your check	XLZ;
from your course	JM_<
from your credit	bCBE
from your deposit	hI::
from your employer	>MbC
from your escrow	XBQ8
from your insurer	<Ch:
from your last	AFbC
from your pay	aNDB
from your pension	dL=?
from your saved	aNDE
from your social	eK;A
front	R63b
front _ ¤	B@Cb
front back	CFAd
frühere	@J_1
frühesten	VH@X
frühstück	UG@a
ft	;MFb
fue	7WL[
fue _ por	FLa?
fuel	Q:<d
fuera	90jL
fuera _ garantía	?GcD
fuera _ plazo	C5n6
fuera de	90kK
fuera de garantía	?GcD
fuera de plazo	C5n6
fuga	<ZPM
fuga interior	C]T=
full	[gB6
full #	?dD>
full # #	?dD>
full :	Af9?
full : ¤	Af9?
full _ #	,c8W
full _ appli	D9g>
full _ enthalten	YFQ?
full _ of	Al=4
full _ the	JmT(
full _ your	dF:F
full _ ¤	>dC@
full amount	6bHC
full balance	>^e+
full balance of	IaH:
full by	Q^8D
full by #	7FJl
full by the	LkD.
full days	BAHd
full or	JLc<
full rate	F<e>
full service	YFQ?
full service enthalten	YFQ?
full time	:;Ja
fumaria	BCGa
fund _ with	FFe:
fund _ ¤	Gd;C
fund by	cH9@
fund hour	R:4e
funeral director	X>AR
fuori	1/hJ
fuori _ a	>K^K
fuori garanzia	>K^K
fuori garanzia a	>K^K
further	ag,@
further _ will	BaAF
further action	=[BO
further action will	EaD>
further fees	AcAE
further notice	eHGB
further to	iGR4
future	5Bp?
future bill	:JhB
fällig #	V;CS
fällig # wird	aIB>
fällig _ #	1=5v
fällig _ wird	aIB>
fällig am	6>6p
fällig am #	8A9m
fälligen _ werden	eL;C
fälligen beträge werden	eL;C
fälligkeit	X45a
fälligkeit #	LF9c
fälligkeit grundsteuer	CHHa
fälligkeiten	BC:f
fälligkeitstag	s<49
fälligkeitstag _ dem	dIF:
fälligkeitstag von	gHA8
fälligkeitstag von dem	dIF:
fällt	Om,D
fällt _ an	gG<=
fällt aus	8m9/
fällt nicht	gG<=
fällt nicht an	gG<=
février	WI/^
février #	:D/x
février _ #	ODBa
février et	a_<9
förderverein	fX9.
förderverein _ die	X@X:
förderverein übernimmt	X@X:
förderverein übernimmt die	X@X:
führt	VAT@
führt _ beitrag	aI@F
führt den	aI@F
führt den beitrag	aI@F
fünf	;B>g
für	>^OI
für #	Pc&I
für # bis	Ih>9
für _ #	O:Aa
für _ :	4<kB
für _ ab	DAe7
für _ ablage	EbA>
für _ am	F@h5
für _ auftrag	EHDa
für _ auftraggeber	HBa?
für _ bis	Fg8?
für _ deckung	WB@Q
für _ ist	I8L^
für _ jahr	IG?d
für _ krankenkasse	::3m
für _ ohne	9<cQ
für _ restlaufzeit	B=WU
für _ und	AF6j
für _ unterlagen	@bS1
für _ wohnung	Ha@T
für _ zoll	Db=A
für ausreichende	WB@Q
für ausreichende deckung	WB@Q
für das	+:Zb
für das jahr	JICa
für deckung	bJB;
für den	S[W4
für den auftraggeber	HBa?
für den zoll	Db=A
für die	BkI;
für die restlaufzeit	B=WU
für diese	P3^A
für diesen	IeJ8
für ihr	dC6N
für ihre	/l<N
für ihre ablage	EbA>
für ihre unterlagen	@bS1
für ihren	BFDa
für ihren auftrag	EHDa
für januar	XX?I
für sie ab	DAe7
für zollzwecke	Dc@?
fürs	9f+U
g	6<4p
g #	?DCb
ga	BCeB
gaan	>F@c
gaan _ om	?GEa
gaat	n?7I
gaat _ #	bIBG
gaat _ de	d9BG
gaat _ door	IcB;
gaat _ het	_@;F
gaat _ naar	[H;X
gaat _ niet	>CWW
gaat _ op	8ALa
gaat _ vanzelf	bLC@
gaat de	6DaV
gaat in	:JaQ
gaat naar	d9F>
gaat naar de	T@OM
gaat niet	IcB;
gaat niet door	IcB;
gaat op	cJ@D
gaat rechtstreek	aKBC
gaat rechtstreek naar	aKBC
gaat u	DG:e
gaat van	aF=A
gaat van de	aF=A
gaat via	h?>:
gagnez	DKd=
gagnon	CCDb
gal	7BFl
ganz	8<RY
ganze	AC3n
gap	_6];
gap :	Y@a9
gap _ ¤	;Di:
garage	T2Da
garage _ #	?FT[
garage directement	UHV?
garant	-EpH
garant :	.FpB
garanti	H?NZ
garantie :	Y><a
garantie _ au	b3R8
garantie _ kosten	Ga?@
garantie _ peut	LJf:
garantie facturée	b3R8
garantie facturée au	b3R8
garantie ne	>;r5
garantie ne peut	LJf:
garantie non	C[S5
garantiefall	a?Q:
garantiefall _ mit	a?Q:
garantiefall abrechnung	a?Q:
garantiefall abrechnung mit	a?Q:
garantieleistung	Ai96
garantía _ cargo	_[:6
garantía _ se	>8m;
garantía a	c4D=
garantía a cargo	c4D=
garantía no	>8m;
garantía no se	>8m;
garantía sin	Ac>?
garantía sin cargo	Ac>?
garanzia	8Rc@
garanzia _ carico	^:I>
garanzia _ di	KK=c
garanzia a	^:I>
garanzia a carico	^:I>
garde	?CZP
garden	>=Do
garden waste	DEFb
garderie	8HL^
garderie du	D?>f
gardez	UW^8
gare	B@Fb
gas	6IAc
gas _ #	89>k
gas bill	>=Bg
gas naturale	FAEa
gast	Y9^(
gastherme	9<Cj
gasto	N>aE
gasto _ cancelación	<=q"
gasto _ de	4GgB
gasto _ devolución	,IPX
gasto _ envío	7?j<
gasto _ notaría	bBE:
gasto común	R:RM
gasto de	O9WP
gasto de cancelación	?Al(
gasto de devolución	-KNY
gasto de envío	7?j<
gasto de notaría	bBE:
gasto por	d>O6
gasto por devolución	H@fC
gate	984q
gate code	EDDb
gave	]IR@
gave _ when	dLB>
gave us	gL@;
gave us when	dLB>
gaz	=<:k
gaz #	DE>c
gb	<??m
gb _ #	AHAf
geachte	?<Ah
geannuleerd	#~C"
geannuleerd _ #	1Wk:
geannuleerd er	Ai8=
geb	6:<s
geb #	7>>p
geben	=<8o
geben _ bei	HK9e
geben _ diese	CAe=
geben sie	@?Ee
geben sie bei	HK9e
geben sie diese	CAe=
geben wir	GF;e
geboekt	_i/+
gebracht	ZQ<L
gebruik	9?aT
gebruik het	@CK[
gebruiken	GBa>
gebucht	bIb3
gebäudeversicherung	]HJ@
gebühr #	:9i<
gebühr # ¤	B?o0
gebühr _ #	?@Bd
gebühr _ das	^HH>
gebühr _ ¤	B?o0
gebühr für	a;a/
gebühr kv	C=@f
gebühr nach	>CL[
gebühr von	DEEa
gebühr von #	DEEa
gebühr übernimmt	bDA;
gebühren	Q5Ga
gebührenbescheid	5SLX
gebührenbescheid #	B;Be
gebührenbescheid _ #	DP?a
gebührenbescheid _ aufgehoben	Gd>>
gebührenbescheid vom	ET@W
gebührenbescheid vom #	ET@W
gecorrigeerde	.9r%
gecorrigeerde _ te	EHe:
gecorrigeerde factuur	EEh8
gecorrigeerde factuur te	EHe:
gecrediteerd	"~a"
gecrediteerd _ creditnota	H_>F
gecrediteerd _ ¤	A@i6
gecrediteerd met	<gU2
gedeckt	b,m"
gedeclareerd	af,.
gedeclareerd _ uw	aHC<
gedeclareerd bij	aHC<
gedeclareerd bij uw	aHC<
gedeelte	C8l2
gedeelte _ uw	E9e=
gedeelte voor	E9e=
gedeelte voor uw	E9e=
gedeeltelijk	<9t*
gedeeltelijk gecrediteerd	<;k6
gedeeltelijke	=*t.
gedeeltelijke kwijtscheld	@/o3
gedekt	=@f8
gedekt door	=@f8
gedomicilieerd	~'6%
gedomicilieerd niet	m634
gedrag	?CFb
geef	-;Pf
geef _ nieuwe	ADAa
geef uw	CG>b
geeft	CCaJ
geeft _ uitstel	HDa?
geeft geen	HDa?
geeft geen uitstel	HDa?
geehrte	EBCb
geehrte frau	IHDa
geehrter	DF?d
geehrter herr	DF?d
geel	?IJd
geen	9sD=
geen _ bekend	CGb@
geen _ de	<:l2
geen _ in	<K:a
geen _ incasso	:GK[
geen _ meer	CDbD
geen _ om	;8l3
geen _ u	:a]=
geen _ van	29v+
geen _ voor	a@JM
geen automatische	:GK[
geen automatische incasso	:GK[
geen betaalverzoek	Ei5C
geen betal	6l<.
geen domiciliër	57v*
geen factuur	Iz)+
geen geld	NC<c
geen incasso	5LjF
geen kosten	Tn7+
geen les	<<<f
geen machtig	?Ff>
geen machtig bekend	CGb@
geen omkijken	EJaA
geen omkijken meer	EJaA
geen premie	Ge;C
geen reken	Mt*.
geen reken u	;bIL
geen uitstel	HDa?
geen uitstel van	HDa?
gefactureerd	=l@5
gefahrene	DGFb
gefahrene _ :	DGFb
gefahrene kilometer	DGFb
gefahrene kilometer :	DGFb
gegen	f)FL
gegen _ rechnung	?GMZ
gegen den	?>aJ
gegen die	<CTU
gegen die rechnung	@HWP
gegenstandslo	7|:3
gegenstandslo _ posten	FXW6
gegenstandslo der	FXW6
gegenstandslo der posten	FXW6
gegeven	6Wc:
gegrond	?gL)
gehaald	a>T8
gehalt	f:R8
gehaltsabrechnung	cAC?
geheel	R^L<
geheel _ met	aC;G
geheel verrekend	aC;G
geheel verrekend met	aC;G
geht	_X4J
geht _ an	WER>
geht _ den	a@D8
geht _ geld	CG;c
geht _ haus	;kB5
geht _ immer	fJD8
geht an	a?P7
geht an den	a@D8
geht aufs	;kB5
geht aufs haus	;kB5
geht das	@D:f
geht das geld	CG;c
geht direkt	_J@D
geht direkt an	_J@D
geht es mit	GLd?
geht vom	aLGB
geht wie	fJD8
geht wie immer	fJD8
geht's	Q?d9
geklappt	BJcB
gekündigt	86Hf
gekündigt wird	HD@a
geld	S%[J
geld _ #	<ECc
geld _ bis	?HYP
geld _ van	cE@>
geld bitte bis	INi8
geld nicht	CF;d
geld terug	6=q8
geldbuße	JE=b
geldeingang	x0=)
gelden	@E;d
geldig	Ch2[
geldstrafe	a@KJ
geldt	O0Ea
geldt _ vanaf	HMa@
geldt _ voor	a6R3
geldt pas	HMa@
geldt pas vanaf	HMa@
gelegenheid	E@?h
geleistete	7>^G
geleisteter	FCg7
geleverd	;@Ih
geliefert	@JLc
geliefert am	@JLc
gelieve	7VVN
gelieve _ te	GKbB
gelieve dit	Ab<N
gelieve te	HH?c
geltend	=aET
gelukt	m9GH
gelöscht	Ef;G
gemaakt	Ce;C
gemachtigd	RFY8
gemachtigd _ schrijven	ANaG
gemachtigd dan	?NbH
gemachtigd dan schrijven	?NbH
gemakkelijk	<LdA
gemakkelijk _ automatische	?MaF
gemakkelijk via	?MaF
gemakkelijk via automatische	?MaF
gemeente	Y*VL
gemeente _ de	bG<D
gemeente _ dit	hD;9
gemeente _ uw	UId4
gemeente betaalt	hG5A
gemeente betaalt de	bG<D
gemeentelijke	7BPd
gemeentelijke _ #	FBFb
gemeentelijke belastingen	>Z9W
gemeentelijke belastingen #	FBFb
gemeinde	Z7?a
gemeindeabgaben	>?Bj
gemeld	LH?a
gemiddeld	@H>c
gemiddeld #	@H>c
gemäs	?7j6
gemäß	X;4a
gemäß #	;<:j
gemäß # ustg	A>?c
gemäß _ ustg	A>?c
genehmigt	g?<;
general	<A:o
general de	EFDa
general rate	FHCa
generali	=>:g
generar	C@UO
genitori	Z*OO
genitori _ il	>GbA
gennaio	Y30^
gennaio #	O=,_
gennaio _ #	7GJh
gennaio _ la	?HM^
genoeg	dE=E
genoeg saldo	aE?H
genoegen	A?Cb
gent	@?<g
gentile	@96l
gentile _ rossi	ZLM@
gentile cliente	DE7e
gentile signora	IB?a
gentile signora rossi	ZLM@
genügt	EA8f
geom	@?Ed
gepind	|+Y"
gepind _ #	t15/
geplaatst	8EDi
geplatzt	S?]6
geplatzte	WLY?
geplatzte _ reichen	WLY?
geplatzte lastschrift	WLY?
geplatzte lastschrift reichen	WLY?
geprüft	@BRV
geraghty	FBFa
gerechtsdeurwaarder	=??e
gerechtskosten	d8j(
gerencia	EBGa
gereserveerd	B=[P
gerichtskosten	cF>>
gern	?Y4U
gern auch	F;Ac
geroyeerd	EW_2
gesamt	60:v
gesamtbetrag	?3Gj
geschat	.2p<
geschatte	7-XW
geschickt	aV5I
geschillen	EC=d
geschillencommissie	DB=f
geschlossen	D9QZ
geschrapt	.xB"
geschrapt de	>=e=
geschuldet	>U^:
geschwisterrabatt	8<g<
geschäftsgebühr	9=Ag
geschäftsnummer	B?>d
geseponeerd	>y6)
gesetzliche	B?f=
gesetzliche _ :	EAd>
gesetzliche zuzahlung	B?f=
gesetzliche zuzahlung :	EAd>
gesloten	5o*B
gesloten _ #	<5@n
gesloten op	<3@n
gesloten op #	=5Al
gesondert	89W]
geste	;bZ1
geste _ :	Af8A
geste commercial	;bZ1
geste commercial :	Af8A
gestellt	3aU8
gestion	a7EO
gestion de	@C;d
gestione	=TFZ
gestione pratica	B@g?
gestión	Q4[D
gestión de	88i@
gestopt	>[X>
gestorneerd	%&z5
gestorneerd _ #	/*u-
gestorneerde	YFR=
gestorneerde _ bieden	YFR=
gestorneerde contributie	YFR=
gestorneerde contributie bieden	YFR=
gestrichen	1[KO
gestrichen die	D?cA
gestructureerde	=H]W
gestructureerde _ #	FIAh
gestructureerde mededel	=H]W
gestructureerde mededel #	FIAh
gesture	?aN6
gestuurd	dE5<
get	8?8t
getilgt	6?6k
gets	><9k
gets _ on	EK@^
gett	A?J^
geven	?9Q^
gevraagd	Ca=J
geweigerd	"8~+
geweigerd _ de	5Ln9
geweigerd _ uw	=KfA
geweigerd door	=Kj9
geweigerd door uw	=KfA
gewohnt	iHM.
gewohnt _ ihrem	_N?I
gewohnt ab	IJ]>
gewohnt von	jM>8
gewohnt von ihrem	_N?I
gewoon	a4d.
gewoon _ van	bJ?E
gewoon berekend	FDb<
gewoon door	[KQ;
gewoon weer	eF8L
gewoon weer van	bJ?E
gewünscht	FHg5
gezahlt	03aY
gezahlt _ betrachten	JAf:
gezahlt _ ¤	8@g@
gezahlt haben	I@]J
gezahlt haben betrachten	JAf:
gezahlt hat	IFa?
gezahlt kann	LK9d
gezahlt zero	8@g@
gezahlt zero ¤	8@g@
gezahlte	8:aL
gezahlter	?F^D
gezahlter abschläge	?F^D
geändert	E0dF
geïncasseerd	z*)B
geïnd	x47+
geïnd _ #	m;A6
geïnd op	m;A6
geïnd op #	m;A6
gg	8DFe
gibt	EB?e
gift	gx""
gift _ balance	ULP<
gift _ ¤	=o12
gift card	ULP<
gift card balance	ULP<
gift in	=cE>
gift of	R^C@
gift of ¤	R^C@
gilt	7@eK
gilt _ #	=Ua;
gilt _ für	T7_C
gilt bis	?=e?
gilt bis #	?=e?
gilt der	@1^R
gilt die	Gd4K
gilt erst	EJf:
gilt nur	F;j5
gimnasio	>8Y[
ging	[aB7
ging _ an	JaAB
ging _ door	Hc=E
ging irrtümlich	JaAB
ging irrtümlich an	JaAB
ging niet	Hc=E
ging niet door	Hc=E
giornata	HAe?
giorni	A>Ma
giorni :	DOAe
giorni : #	EOEb
giorni _ #	DOEb
giorni _ scadenza	@GSQ
giorni al	HFd<
giorni dalla	>BTS
giorni dalla scadenza	@GSQ
giorni di	aJ5S
giorni prima	KK@a
giorno	b?a7
giorno #	lGY,
giorno _ #	<Fg=
giorno utile	>IAe
giovedì	KG=c
gira	ZI<V
girado	dE>?
girado _ su	dE>?
girado a	dE>?
girado a su	dE>?
girar	V;]4
girar el	d>J8
giraremo	kJ6:
girará	c^=5
girl	>@=g
giro	S=Ba
girocard	~0%"
girokonto	q;94
gita	TQ<V
gita _ ravenna	ZS=M
gita a	ZS=M
gita a ravenna	ZS=M
giudice	>VXC
giudice _ pace	>XUE
giudice di	>XUE
giudice di pace	>XUE
giugno	a]F5
giugno #	a5<L
giulia	a3PL
giulia m	gL@8
giusta	<^S<
giustizia	U=MD
giustizia _ carico	W?R5
giustizia a	W?R5
giustizia a carico	W?R5
give	>@Qa
given	5IQX
già	^:ME
già _ al	HDj7
già _ da	:Hh=
già _ dal	[EO8
già _ il	r830
già _ nel	@?k6
già _ nella	aK>F
già _ non	Y?KP
già _ per	BKaI
già _ ¤	0=pA
già detratta	;CeD
già incassata	QH<[
già pagata	PB9W
già pagate	?EH_
già pagato	F3H[
già pagato non	BHh5
già provveduto	B>Ja
già provveduto al	HDj7
già scadute	KDcB
già versato	@5cE
già versato ¤	0=pA
glace	Q@OR
glace :	YKQ;
glaser	aGD>
glasschaden	b=W4
glasschaden _ #	;Cc@
gli	#Q_M
gli _ di	LCaD
gli _ versino	BLaD
gli altri	9Ek>
gli altri versino	BLaD
gli interessi	D@ZQ
gli interessi di	LCaD
gliene	EcE:
glycin	DDCa
gläubiger	?=h6
gläubiger _ de	?=h6
gmbh	,(Fu
gmbh _ #	?GHe
go	FDDa
go _ but	K;_F
go _ on	C<@h
go _ so	HaE@
go _ the	DH?d
go ahead	FcP6
go off	3EJo
gocardles	iK@6
godelieve	;@Df
goed	99bO
goede	HaAB
goes	u>)B
goes _ on	cHB?
goes _ the	CHKb
goes _ your	cIBB
goes off	jH@7
goes on	ZJ?P
goes out	nG>3
goes to	<G?n
goes to the	DHKb
goff	@;Cd
going	AG?d
gold	D?G]
golf	C@Fd
gomme	78_Y
gone	@ASY
good	2N]O
good remain	DGCa
goodwill	;t<)
goodwill gesture	BaP9
gooi	>p8.
gooi _ maar	Ei>4
gooi deze	Bj<3
gooi deze maar	HcB;
got	>M2d
gouv	BLd<
gouv fr	BLd<
government	U8TK
government _ ¤	aEY8
goä	DBFa
graag	,3W]
graag _ #	@HDa
graag _ betalen	;;n2
graag _ overmaken	GKaD
graag _ zelf	INaA
graag nog	INaA
graag nog zelf	INaA
graag uiterlijk	CKFa
graag uiterlijk #	DKFa
graag zelf	DGaB
graag zelf overmaken	GKaD
gracia	]0HS
gracia !	YE9S
gracia :	.Dt0
gracia : #	3Gl:
gracia _ #	3Gl:
gracia _ la	9KaK
gracia _ su	>==f
gracia por	898l
gracia por su	BBAa
graciela	C9Da
gracieuse	>[]0
gracieuse accordée	Ce8B
gracieuse totale	Ka=C
grade	;B?l
grade #	<C@k
grado	38Oi
gradska	CAEa
gradska plinara	CAEa
grand	CF@c
grant	.cMB
grant :	Ah?8
grappa	BIHa
grati	)rF4
gratuit	>HRX
gratuita	9Yc0
gratuite	A_>E
gratuitement	B<aE
gratuito	GD9c
gravat	DFGa
grave	JE@_
gravel	?CBd
grazie	X8ML
grazie !	YE5R
grazie :	1Fn9
grazie : #	1Fn9
grazie _ #	1Fn9
grazie di	_G>L
grazie e	=E;f
great	<=@h
green	?>?p
green _ garden	HFIa
green thumb	HFIa
green thumb garden	HFIa
green waste	DGGa
greift	:AaJ
greta	BAHd
griffierecht	X=h1
groene	=A?e
groep	:B?g
groet	76<l
groetj	N8K_
groetj els	[GX9
groot	?<;i
gros	>F<h
ground	E?=e
ground rent	HE;c
group	=7<m
groupe	@BEf
grund	9;n7
grundabgabenbescheid	>AGf
grundabgabenbescheid #	>AGf
grundbuchkosten	]>^7
grundprei	33eL
grundprei _ #	78h;
grundsteuer	B/cN
grundsteuer _ summe	CHHa
grundsteuer b	B?@h
grundsteuerbescheid	:[7J
grupo	FCGa
gruß	99?j
grâce	CIa>
grâce à	CJa;
grün	B?Eb
grüsse	CAEa
grüße	=:Ci
grüßen	?DBa
gs	CfH9
gs #	CfH9
gsm	AGKa
gsm #	BHLa
gsm # #	BIMa
gsm _ #	BIMa
gst	G53q
gst #	FFIc
guadual	?@=c
guarante	DAAa
guarantee	4V^8
guard	A<Ai
guardada	M6b*
guarde	EIc?
guarde el	EIc?
guardería	Y:[4
guardería abonada	h;<<
guasto	=8a[
guest	a4T8
guest _ settle	3Gh@
guest to	3Gh@
guest to settle	3Gh@
guichet	:@dC
gunsten	;k/F
gunsten :	;k/F
gut	>=7n
gute	CCAa
gutgeschrieben	"v[#
gutgeschrieben :	8aN4
gutgeschrieben : #	8aN4
gutgeschrieben _ #	8aN4
guthaben	g(]"
guthaben _ #	8<j@
guthaben _ der	i<;;
guthaben _ nicht	EFf=
guthaben _ wir	<He?
guthaben aus	g4D4
guthaben aus der	cB;I
guthaben in	^BH=
guthaben in der	^BH=
guthaben verrechnet	a?KI
guthaben von	9<i?
guthaben von #	9<i?
gutschein	^@Y8
gutschein _ #	^@Y8
gutschein nr	^@Y8
gutschein nr #	^@Y8
gutschrift	?oK&
gutschrift _ #	FVV7
gutschrift _ den	@_ED
gutschrift _ rechnung	Hf8B
gutschrift gs	N?aG
gutschrift gs #	N?aG
gutschrift neukundenbonu	I5iA
gutschrift zur	Ia@C
gutschrift zur rechnung	Ia@C
gutschrift über	>k88
gutschrift über #	Id=<
gutschrift über den	@_ED
gutschriften	11u5
gutschriften _ ¤	B2fG
gutschriften zero	B2fG
gutschriften zero ¤	B2fG
gym	=?Ae
gänze	S^<?
général	P71a
générale	;8<k
gültig	?c=L
gültige	?<f5
h	7;Ko
h #	5COf
h # au	?Oc=
h _ #	AB:m
h _ au	?Oc=
h avant	K>i9
ha	>GgI
ha #	:=?i
ha _ #	::o3
ha _ anulada	KaDH
ha _ che	JJaE
ha _ con	gH9;
ha _ de	P;;b
ha _ domiciliazione	AKb=
ha _ el	7^^=
ha _ in	FMaB
ha _ indietro	DKe<
ha _ l'addebito	FCc;
ha _ la	8Ua>
ha _ lo	@=SX
ha _ pagato	Q?QO
ha _ rechazada	DAc9
ha _ sin	ES_=
ha _ su	XBW=
ha attivato	1Hq?
ha attivato l'addebito	<JeE
ha attivato la	9KiE
ha cobrado	[NL@
ha condonado	5jB4
ha condonado el	:i99
ha dado	@Fk3
ha dado de	GJd=
ha dato	:C_I
ha devuelto	/>[Y
ha devuelto el	2CdN
ha già	W8DW
ha già pagato	Q?QO
ha l'addebito	?Kj7
ha l'addebito in	FMbA
ha la	AKb=
ha la domiciliazione	AKb=
ha pagado	V=TG
ha pagado la	f?>:
ha pagato	UHa9
ha podido	AEe@
ha potuto	@:h=
ha respinto	XDP?
ha rimandato	DKe<
ha rimandato indietro	DKe<
ha scelto	3HaX
ha sido	;d=]
ha sido anulada	KaDH
ha sido rechazada	DAc9
ha valore	<CbG
haag	@=Bf
haar	Y=7a
hab	7_;N
hab mich	AgA5
haben	YNU=
haben _ #	CC<f
haben _ ausgebucht	=e@<
haben _ die	JKk5
haben _ gestrichen	D<Na
haben _ ihnen	?aI9
haben _ kein	X?:a
haben _ mit	f>;@
haben _ sie	W8G[
haben _ von	S9a;
haben _ wir	OKY>
haben betrachten	D7O[
haben betrachten sie	D7O[
haben buchen	=NfB
haben buchen wir	=NfB
haben das	L]M;
haben die	_LM8
haben im	hE@7
haben sie	C2XV
haben uns	[G>W
haben wir	Y[V'
haben wir ausgebucht	=e@<
haben wir gestrichen	D<Na
haben wir ihnen	?aI9
haben wir mit	e><A
haben wir von	S9a;
haben zu	CGCa
haber	cG;G
habitación	9?:j
habitation	@ADc
habitual	bDJ9
hace	s?8:
hace _ del	bLB=
hace _ que	hE:7
hace cargo	hH?5
hace cargo del	bLB=
hace el	eH>?
hace falta	hE:7
hace falta que	hE:7
hacer	T6LT
hacer _ ;	=MeE
hacer nada	U7RN
hacer nada ;	=MeE
hacerlo	BF9h
had	<L<g
haftpflicht	]B;U
haftpflicht _ unfallgegner	bH>?
haftpflicht des	bH>?
haftpflicht des unfallgegner	bH>?
haftpflichtversicherung	DDBd
haga	[XM:
haga _ ingreso	9GN^
haga _ omiso	=aMI
haga _ transferencia	UD[=
haga caso	=aMI
haga caso omiso	=aMI
haga transferencia	i>E4
haga una	HDd?
haga una transferencia	HDd?
hai	P=ZD
haie	DB=g
hairdresser	<BAe
halbprivat	>=bM
halen	mF6=
halen _ ¤	bMA@
halen we	dJG:
half	I<M]
half _ #	^K?J
half _ charge	ANHa
half _ is	DIf;
half _ ¤	DJ?f
half term	UE<Z
half was	DLHa
half yearly	>H@e
half yearly charge	ANHa
hall	8R1d
hallam	P@UQ
hallo	?>Oc
halten	@I_I
hammer	>=<i
han	e@4T
hand	-=?q
hand to	DJEd
handen	>9g9
handl	;=9o
handset	Ba<G
handteken	6;j>
handwerkskammer	@A@d
hanno	@Fe>
happen	Y?@P
happy	A?Af
harbour	<;=j
hard	U?;a
hardship	9c5D
harmonie	f?<E
hartelijk _ !	8IBf
hartelijk dank !	8IBf
hará	[JM=
has _ accept	G^?M
has _ added	]GM<
has _ and	<<XV
has _ approv	??Cc
has _ be	5ETZ
has _ been	46aX
has _ cancell	AdS8
has _ charg	gK<=
has _ credit	9a_9
has _ deduct	LIa;
has _ in	AJHa
has _ invoic	aGB>
has _ its	:HYS
has _ paid	D;R]
has _ releas	AJg:
has _ replac	EU]<
has _ supersed	Cb@E
has _ taken	XQY2
has _ the	L?o-
has _ this	h@D7
has _ to	J=QY
has _ up	dE;>
has _ us	@FJ[
has _ withdrawn	Dg;C
has _ your	>c@B
has been accept	G^?M
has been added	]GM<
has been approv	??Cc
has been cancell	AdS8
has been charg	gK<=
has been credit	9]Z=
has been deduct	LIa;
has been invoic	aGB>
has been paid	F;T[
has been replac	EU]<
has been supersed	Cb@E
has been taken	XQY2
has been withdrawn	Dg;C
has ended	FLi6
has expir	=Fl3
has finish	=ISV
has not	46fP
has not been	76^Z
has paid its	<KRW
has paid this	cF>D
has run	ELaA
has to	5EO_
has to be	5ETZ
has waiv	6m<3
has waiv your	?e==
hasn't	6<Ig
hasn't _ up	KE=c
hast	aDU7
hasta	58=s
hasta #	>EZQ
hasta _ #	@@Al
hasta el	2<7x
hasta el #	6@Bs
hat _ aufschiebende	?<ZN
hat _ den	[a;/
hat _ die	@JR[
hat _ geklappt	BJcB
hat _ ihre	IHn3
hat _ lastschrift	HMe=
hat _ wir	?EKZ
hat die	YBe#
hat die lastschrift	HMe=
hat ihnen	>Z?T
hat ihre	aDS5
hat keine	?<ZN
hat keine aufschiebende	?<ZN
hat nicht	@ZUA
hat nicht geklappt	BJcB
hat sich	8^PN
hat sich ihre	KHk5
hat uns	_C?M
hat unsere	a=Q3
hatch	:FDj
határidő	DGJa
hauptforderung	<,r8
haus	Fg8<
haus !	AcG=
haushalt	>9?m
hausratversicherung	C<@c
hausverwaltung	Q0UR
hausverwaltung sie	fF;>
have _ #	.=Xa
have _ account	JMi6
have _ bill	8NgI
have _ by	CHDf
have _ card	bJ6R
have _ debit	aIU<
have _ direct	7DXW
have _ file	]HS9
have _ money	KMBa
have _ not	JUW@
have _ off	Xf<1
have _ pay	?dJB
have _ payment	HF@b
have _ receiv	ML<e
have _ the	<eR8
have _ their	6IaQ
have _ this	^c+A
have _ to	[W6V
have _ waiv	A[=P
have _ ¤	JMDa
have a	;CXV
have a direct	=L^M
have already	=FUP
have been	Wb>6
have bill	cD?C
have bill your	cD?C
have cancell	@[IM
have come	bJG=
have decid	DT]=
have decid not	JUW@
have it	EJCc
have left	BIh8
have left the	GId;
have no	NA9b
have not receiv	ML<e
have noth	]Y<C
have noth to	^Y<A
have on	]HS9
have on file	]HS9
have paid	R=JX
have paid their	6IaQ
have receiv	IHCa
have refund	bCAF
have refund this	bCAF
have the	=@M^
have this	H??c
have to	G[;Z
have to pay	?dJB
have waiv	?i99
have written	Be>>
have written off	Cg?:
have your account	JMi6
have your card	dK;I
have ¤	6@aS
have ¤ #	6@aS
haven't	=AAe
haven't _ up	AGAa
having	9DZ_
hay	=OG]
hay _ pagarla	FO[?
hay _ que	S]@A
hay que	;J[L
hay que pagarla	FO[?
haya	@B?f
hb	?AGg
hb #	ABHe
hb _ #	DFJa
he	@C=j
he's	@EDd
head	=?9l
health	^3DT
health _ has	VKT>
health _ member	XLU:
health club	XLU:
health club member	XLU:
health fund	@EYP
health plan has	VKT>
hear	@E?h
hear from	CMHa
heat	968q
heathrow	?JFa
heb	<>Cd
hebben _ betal	aGJ2
hebben _ geschrapt	;]S5
hebben de	9XNU
hebben uw	aGJ2
hebben uw betal	aGJ2
hebben we	56ZV
hebben we geschrapt	>=e=
hebben wij	Ad5a
heben	Td:A
heben wir	Td:A
hebt	=AlB
hebt _ de	Z]B@
hebt _ geen	IHa>
hebt _ zahlungspflicht	LH_?
hebt die	DCaG
hebt die zahlungspflicht	LH_?
hecho	02Wa
hecho :	BJFb
hecho en	;Gk<
hedge	D>Ag
hedge _ and	E@Ed
hedge cut	E@Dd
hedge cut and	E@Ed
heeft _ al	r:8(
heeft _ boete	Ka8W
heeft _ de	A6cE
heeft _ deel	=NcG
heeft _ een	KIEa
heeft _ incasso	BKaF
heeft _ nota	cD=E
heeft _ ons	>L^R
heeft de	Q_Y/
heeft de boete	Ka8W
heeft de incasso	BKaF
heeft deze	cD=E
heeft deze nota	cD=E
heeft dit	iL:8
heeft het	eH8F
heeft ons	^>:W
heeft onze	S9Z4
heeft op	B:^H
heeft u	N:^C
heeft u al	b=I9
heeft u ons	?NbH
heeft zijn	:;n2
heel jaar	aK[<
heer	596t
heimkosten	T<i.
heizkosten	;:@g
heizöl	@@Fb
helaa	H9]M
held	Z-aB
held _ admission	^HS9
held _ zero	5?l8
held in	mG>3
held on	^L@I
held since	^HS9
held since admission	^HS9
held ¤	5?l8
held ¤ zero	5?l8
hele _ is	97iA
hele bedrag	cQ:D
hele bedrag is	CBb?
helft	)4eT
helft tussen	CHa?
hello	?:<m
help	8B?j
hem	7_Z>
hemo	cf45
hemo _ #	nH6?
hemo _ cargar	CJaH
hemo _ el	Ca;U
hemo _ esta	2k>5
hemo _ la	Zg36
hemo _ su	X=QF
hemo cargado	cIG:
hemo cobrado	mF3D
hemo condonado	@g?7
hemo enviado	XI?Z
hemo podido	>Dj@
hemo podido cargar	CJaH
hemo recibido	W9GT
hemo recibido su	X=QF
hen	<9[O
her	EX8]
her _ for	=bF?
her _ on	=GKg
here	-AXa
here _ #	JLGa
here's	Q;RV
here's the	I@WS
herinner	7/2x
herinner _ #	IK>c
herr	998q
herrn	=5?n
herroep	De>9
herroep verwerkt	De>9
hersteller	fC1K
het _ #	8@Fc
het _ ?	EKn0
het _ altijd	aHBA
het _ bedrag	TRQ?
het _ betaald	;Mf?
het _ betaalt	aBO0
het _ bij	QDaA
het _ blijft	9@aQ
het _ dan	@H7j
het _ dat	aDT;
het _ de	=FPZ
het _ eerst	?Mh;
het _ heeft	@aFD
het _ het	;JcF
het _ is	:FbM
het _ komt	CHa?
het _ krijgt	P;]J
het _ mijn	GKb<
het _ niet	]'SS
het _ om	8FZ^
het _ ons	[M?W
het _ op	I:Fb
het _ over	8EaT
het _ papier	A_=K
het _ rechtstreek	aHB@
het _ risico	<Mi=
het _ rond	>NcH
het _ scheldt	Af;:
het _ seizoen	>FSW
het _ staat	@EYP
het _ uw	A?]S
het _ van	^Z:E
het _ veel	EIf9
het _ via	aFBA
het _ vóór	=JbD
het _ wordt	_H<O
het _ zit	aJCI
het _ ¤	]LW:
het abonnement	<H[W
het bedrag	FBbK
het bedrag gaat	aLBL
het bedrag in	^L>Q
het bedrag is	G>[K
het bedrag rond	>NcH
het bedrag wordt	aJGD
het beroep	F@YO
het bestuur	4IeI
het bestuur scheldt	Af;:
het betaalbewij	>Kg=
het betalingskenmerk	=AI]
het briefje	L^>O
het cak	<bW<
het cjib	E=k5
het collegegeld	TDa2
het eerst	hG=8
het eigen	<Mi=
het eigen risico	<Mi=
het factuurbedrag	fE<@
het factuurnummer	<C:g
het gaat	QC@a
het geld	DId?
het hele bedrag	YS>L
het huis	4s9,
het in	:HTX
het in mijn	GKb<
het leerlingenvervoer	SL]9
het lesgeld	_JZ5
het loon	b<L:
het niet	@?aK
het nieuwe	b;GI
het nieuwe bedrag	aFJ9
het nieuwe seizoen	>FSW
het ocmw	o5K/
het ocmw komt	CHa?
het ophalen	PEa6
het ophalen van	^IL9
het oud	A_=K
het oud papier	A_=K
het oude	7I[P
het reisbureau	bBD:
het restant	FLe:
het saldo	:>Ya
het te	EIf9
het te veel	EIf9
het tego	m;93
het volledige	9]QG
het volledige bedrag	?WNP
het werk	H<m1
het zelf	9IaG
het zelf over	>Le@
het ziekenfond	^DI@
het ziekenfond betaalt	bL=E
het ziekenhui	L@]B
het ziekenhui betaald	;Mf?
het zoal	aHBA
het zoal altijd	aHBA
hetzelfde	A?i3
heuer	:a;V
heur	2ZIL
hey	A>?h
hi	A7;p
hi sue	ZLV>
hi tom	TM[:
hi tom your	TM[:
hicap	Y@a9
hier	H>PY
hier _ mehr	FG^<
hier nicht	FG^<
hier nicht mehr	FG^<
hierbij	:BXX
hiermit	8U^>
hiermit _ und	?4k?
hiermit zurück	Dd;A
hieronder	>GIa
hierover	AGHa
high	9?N^
hij	Ba9S
hilfe	c;;E
hilft	?9>h
hill	?=?g
him	<>;i
hin	BC<c
hinfällig	7{81
hinfällig bitte	Ck78
hinterlegt	NAq)
hinterlegten	e>E;
hinterlegten _ verrechnet	aG<B
hinweise	A><j
hire	H>4o
hire _ #	?EEc
hire _ ¤	9F:l
hire charge	9F:m
hire charge ¤	9F:l
his	48N_
hiver	;BEa
hizo	Ib<K
hm	A?@e
hm revenue	DBBa
hnos	B@Fb
ho	@d+Y
ho _ le	Dh?6
ho sbagliato	EcE:
hoa	BAAc
hochachtungsvoll	?<Ag
hoeft	g_56
hoeft _ aanslag	Ed9J
hoeft _ meer	>f??
hoeft _ niet	Xa>F
hoeft _ over	fBD9
hoeft _ te	jI68
hoeft deze	Gk3<
hoeft deze aanslag	Ed9J
hoeft niet	pT,0
hoeft niet meer	>f??
hoeft niet over	fBD9
hoeft niet te	jI67
hoeft u niet	]RK1
hoeft zelf	bMAG
hoeft zelf niet	bMAG
hoekstra	<9>j
hoeven niet	DMcB
hoeven niet te	DMcB
hof	;:=i
hogar	L<QW
hogar #	?F@f
hoi	M;Cd
hoja	=:Bn
hoja #	AJLb
hoja # de	AJLb
hoja _ de	AJLb
hola	I=N]
hola carmen	ZMR;
hola carmen :	ZMR;
hold	<2aU
hold _ card	MFm3
hold a card	NKa?
hold for	ZLT?
hold no	7:XS
holder	<>De
holen	jH>E
holen _ uns	eJC;
holen wir	nIA1
holen wir uns	eJC;
holiday	;BJb
holiday :	MOa?
holli	Z>=O
hollinshaw	DBEa
hollow	C@Cc
home	K-?h
home #	6DDl
home _ #	DLGb
home insurance	?E?f
home on	@KIa
homeowner	9=@k
homeowner association	FEEa
hon	?:Ae
hond	;=@l
hondenbelast	<8_U
honor	DaA@
honorair	V@=a
honorario	J;9g
honorario de	@CFb
honorarium	V>SK
honorarnote	9bW<
honoré	GDb<
hoofdsom	A9aJ
hoofdsom _ staan	HAe:
hoofdsom blijft	HAe:
hoofdsom blijft staan	HAe:
hoogachtend	@<Bf
hoor	ZC?V
hope _ all	aJIA
hora	D2aP
hora :	FIe?
hora : #	FIe?
hora _ #	=DaN
hora _ el	FNb>
hors	#5sK
hors _ :	?GZL
hors _ automatique	5Lo5
hors délai	H>g;
hors forfait	<EGe
hors prélèvement	3Gr0
hors prélèvement automatique	5Lo5
hospice	CDJa
hospital	VM6Z
hospitalisation	=GbC
host	A?@g
hostel	CBGa
hotel	>9Aj
houden	TGd9
houden _ de	DGf;
houdt	SE?Y
hour	:UHY
hour : ¤	OHbA
hour _ are	DLc?
hour _ charg	HI_@
hour notice charg	HI_@
hous	T:;^
house	-^)U
household	S><Z
how	a_-E
how _ pay	VL=Y
how _ read	Ad@<
how to	<d7G
how to read	Ad@<
how your	A^>U
hr	@?N]
hrb	CCCa
hrb #	CCCa
hrs	I5[T
hrs _ #	BIEb
hrs ¤	CJEa
hrs ¤ #	CJEa
hst	;;>l
hst #	EDGa
ht	@.Bm
hu	8FFg
hu _ #	8HHh
huber	Y49W
hubiera	C_O@
hugo	X98a
huis	+l&I
huisdierplan	aGS9
hun	;?ZQ
hundesteuer	C4Ra
hut	>GCd
huur :	aG:J
huur _ door	XMQ>
huur _ op	GL<]
huur van	_E8T
huur wordt	dNA=
huurder	@EaF
huurdersnummer	@MAb
huurverhog	<I9g
huurverhog _ #	BKCa
huurverhog per	BKCa
huurverhog per #	BKCa
huésp	D@e8
hw	JACd
hw #	JACd
hydro	@<De
hygienist	ZIR>
hygienist _ #	[IR;
hygienist visit	ZIR>
hygienist visit #	[IR;
hypothécaire	cEL,
hälfte	6Ei@
hälfte der	=If<
hè	k?>:
höchsten	?IAc
höhe	YUM>
höhe gutgeschrieben	7eCB
i	D=U[
i # euro	4aGP
i _ #	?KOa
i _ ?	IIb>
i _ con	7JjC
i _ di	EGo2
i _ euro	4aGP
i _ non	Z_>;
i _ the	:XTM
i _ this	>FWV
i _ verranno	YK=X
i _ you	_A=H
i d	e?U/
i e	HM>g
i e #	GM?f
i pagamenti	?HZQ
i pedaggi	_HM:
i termini	=:aO
i v	BDEb
i'd _ the	FU[=
i'd put	FU[=
i'd put the	FU[=
i'll	BKFc
i'm	6;:p
i've	TR?U
i've _ you	GaW4
i've put	gED5
iban	Q3q8
iban :	;Ex'
iban _ #	XC3R
iban de	>LLc
iban de #	>LLc
iban errato	IIf:
iban it	aG6D
iban it #	aG6D
ibi se	gJ;=
ich	A^3]
ich _ die	FKa@
ich _ mich	AgA5
ich ermächtige	FKa@
ich ermächtige die	FKa@
ich hab	;b;J
ich hab mich	AgA5
ich mir	bGI<
ich nicht	K_>K
id	j.'H
id #	>JOc
id # #	>JOc
id _ #	bH2M
ideal	o;f"
ideal _ #	tJ;,
ideal _ afgebroken	:Dd>
ideal _ betalen	IK9e
ideal betaald	kL1@
ideal betal	6Ci9
ideal betal afgebroken	:Dd>
ideal te	IK9e
ideal te betalen	IK9e
idraulica	@;Cf
ie	eG8@
ie #	eG8@
ie # zzz	]K=H
ie _ zzz	]K=H
iets	K=7e
if	9EVb
if _ #	KM;g
if _ already	<Ko5
if _ are	EI?d
if _ by	DJ?k
if _ don't	JJBa
if _ get	LLaD
if _ had	NNa<
if _ is	FEDe
if _ isn't	DLDa
if _ paid	EJ0o
if _ pay	1KaM
if _ rather	HMb@
if already	HN@a
if already paid	HN@a
if it	BIFe
if paid after	FHaB
if paid by	HMCc
if this	AEAe
if we have	ILEa
if you	<CbN
if you already	?NdH
if you are	FLBa
if you had	NNa<
if you pay	1KaM
if you'd	CIaC
if you'd rather	HMb@
if you're	@IEa
if you've already	ILg7
if your	8JeD
ignore _ bill	@h=4
ignore _ invoice	If7C
ignore _ one	GdD<
ignore if	HL:a
ignore the	aHW7
ignore this	4bO>
ignore this bill	@h=4
ignore this invoice	If7C
ignore this one	GdD<
igual	]4a>
ihn	T<@V
ihnen	0hMK
ihnen _ #	>9YR
ihnen _ betrag	E?fE
ihnen _ die	I4dR
ihnen _ kosten	GY@P
ihnen _ uns	8?k;
ihnen alle	MJa;
ihnen den	EYZ9
ihnen erlassen	;gA6
ihnen irrtümlich	Id;G
ihnen keine	JaB?
ihnen keine kosten	JaB?
ihnen liegt	9GYW
ihnen nach	IEc8
ihnen nicht	F@RZ
ihnen zu	cFP8
ihr	a<EK
ihr _ :	4?aN
ihr _ auf	LFa=
ihr _ aus	^B@R
ihr _ beträgt	TMa9
ihr _ de	ZLQ@
ihr _ deckt	_CN4
ihr _ führt	aI@F
ihr _ hat	T?PN
ihr _ im	MF=[
ihr _ ist	Vb?8
ihr _ läuft	EFf8
ihr _ nicht	YA;V
ihr _ weist	A^?W
ihr _ wird	_:e-
ihr _ wurde	F5Da
ihr _ zum	i@<6
ihr abo	@G?c
ihr abschlag	aNI@
ihr anteil	U<<_
ihr anteil :	=DMY
ihr antrag	LFa=
ihr antrag auf	LFa=
ihr arbeitgeber	j<M*
ihr arbeitgeber führt	aI@F
ihr austritt	?^[3
ihr beitrag	[A>Z
ihr bisherig	9>h@
ihr dauerauftrag	f<N2
ihr dauerauftrag läuft	EFf8
ihr eigenanteil	<CO]
ihr guthaben	V:]0
ihr kartenkonto	@aR<
ihr konto de	ZLQ@
ihr konto wird	eMF<
ihr lastschriftmandat	KGaB
ihr neuer	<J<f
ihr verbrauch	9B>e
ihr widerruf	HaQ:
ihre _ #	@B<g
ihre _ :	=?O]
ihre _ am	_G9O
ihre _ an	LM@^
ihre _ aufbewahren	G>aB
ihre _ bereit	aDS5
ihre _ bis	ANCc
ihre _ die	ZI:]
ihre _ erstattet	EBc?
ihre _ haben	16n@
ihre _ hat	T@SM
ihre _ ist	FHbH
ihre _ keine	Ck69
ihre _ sie	fF;>
ihre _ vom	<<m6
ihre _ von	=6aG
ihre _ übernimmt	XLa9
ihre ablage	EbA>
ihre abschläge	b=/I
ihre anschluss	I?c?
ihre anzahlung	9=i:
ihre bank hat	HMe=
ihre hausverwaltung	fF;>
ihre hausverwaltung sie	fF;>
ihre konto	iF?6
ihre konto am	aLC@
ihre kosten	DB:g
ihre krankenkasse	V5VJ
ihre krankenkasse erstattet	GBaA
ihre krankenkasse zahlt	bN?F
ihre kreditkarte	_ER7
ihre kündigung	?aQI
ihre kündigung haben	?CXO
ihre miete	bL??
ihre neue	?B_J
ihre unterlagen	@bS1
ihre unterlagen aufbewahren	G>aB
ihre versicherung	Y8;^
ihre versicherung hat	]@KA
ihre vorauszahlungen	@DXR
ihre zahlung	7<RW
ihrem	_BR?
ihrem _ abbuchen	BJd9
ihrem _ abgebucht	gI=@
ihrem _ at	cJG9
ihrem _ bank	ELaD
ihrem _ bei	hNA@
ihrem _ belastet	cFE>
ihrem _ de	dJL4
ihrem _ verrechnet	aCCL
ihrem ausscheiden	?Be>
ihrem e	ELaD
ihrem e bank	ELaD
ihrem girokonto	hF?=
ihrem guthaben	h?=F
ihrem konto abbuchen	BJd9
ihrem konto abgebucht	gI=@
ihrem konto at	cJG9
ihrem konto bei	hNA@
ihrem konto de	aLM6
ihrem postkonto	bIAD
ihren	G[T=
ihren _ !	BFDa
ihren _ :	>kD*
ihren _ an	8A]J
ihren auftrag	EHDa
ihren auftrag !	EHDa
ihren dauerauftrag	f:L=
ihren lasten	<8^K
ihren vertrag	OMc>
ihren wunsch	FCe=
ihrer	cKO4
ihrer _ ab	cFP/
ihrer _ abgezogen	dG<G
ihrer _ ist	8^R:
ihrer _ nicht	7@k:
ihrer _ verrechnet	aBM<
ihrer _ vom	eA@C
ihrer _ von	[c6E
ihrer _ zurückgegeben	DLaK
ihrer _ zurückgewiesen	9LeJ
ihrer bank	I?^H
ihrer bank nicht	:Dh?
ihrer bank zurückgegeben	DLaK
ihrer bank zurückgewiesen	9LeJ
ihrer beitragsrückerstattung	aBM<
ihrer beitragsrückerstattung verrechnet	aBM<
ihrer information	Rc;=
ihrer karte	5Cm3
ihrer kasse	i9>9
ihrer kaution	n<46
ihrer krankenkasse	UFb2
ihrer krankenkasse ein	GJd<
ihrer kreditkarte	lE;;
ihrer versicherung	IKa@
ii	Q57Y
iii	T9=U
ik	'bDa
ik _ de	GJ@^
ik _ het	aa==
ik had	HcB;
ik niet	Fd>;
ik nog	?:f<
il #	UY>N
il # #	AaPJ
il # %	6@Ma
il # agosto	_FH?
il # aprile	WVW=
il # del	_IW6
il # dicembre	?UCX
il # febbraio	a;/a
il # gennaio	<>>p
il # giugno	eA?E
il # maggio	r1?6
il # marzo	k<G;
il # ottobre	<BcF
il :	?E>h
il : #	?FCd
il _ %	6@Ma
il _ :	aF;^
il _ addebito	YHT=
il _ agosto	_FH?
il _ al	?>aJ
il _ alla	dA@G
il _ appartient	IIc@
il _ aprile	WVW=
il _ archivio	B[P?
il _ cauzionale	AEgA
il _ ci	aADE
il _ con	BEk4
il _ copre	=Jd>
il _ credito	a4W7
il _ del	S6bD
il _ della	c82f
il _ di	NCc@
il _ dicembre	?UCX
il _ e	DF@b
il _ entro	LM>b
il _ era	F?b?
il _ febbraio	a;/a
il _ gennaio	<>>p
il _ giugno	eA?E
il _ gli	>He?
il _ il	bK9M
il _ in	M:aG
il _ la	6CfG
il _ le	>l48
il _ lo	T@RG
il _ maggio	r1?6
il _ manque	;B8i
il _ marzo	k<G;
il _ nella	C>>c
il _ ottobre	<BcF
il _ paga	;IfF
il _ pagamento	_?II
il _ per	8W?b
il _ premio	HIe<
il _ regalo	aAN;
il _ residuo	?JaD
il _ resta	F8J^
il _ reste	9Ip2
il _ rinuncia	8j97
il _ si	DAEa
il _ sollecito	BDi;
il _ tv	XGS7
il _ va	5;[Q
il _ verde	GFb<
il _ viene	CHh7
il bollettino	]8FS
il bollettino :	aIAF
il bollettino allegato	aC?U
il bollettino non	[FN9
il bonifico	P>TK
il buono	aAN;
il buono regalo	aAN;
il canone	_9Y-
il canone di	RIX?
il canone tv	XGS7
il capitale	L:aQ
il cassiere	ZEO=
il cliente	W6i4
il codice	;BXR
il comune	R5OS
il comune copre	=Jd>
il comune di	ELaB
il condominio	^EU4
il condominio non	?Hc?
il conguaglio	_;OC
il consumatore	IIbA
il conto	2aGJ
il contratto	ACBd
il contributo	2Cr6
il corso	ZbB7
il corso di	ZbB7
il credito	b6?U
il credito di	<FcE
il creditore	;FZR
il danno	g<?;
il debito	<];a
il deposito	E?l6
il deposito cauzionale	AEgA
il direttivo	=ZOD
il direttivo le	@h7=
il direttivo non	I-nC
il diritto	EH@b
il finanziamento	A>_K
il giorno	nC[+
il giorno #	nHY*
il manque	9AWU
il manque #	@Ie=
il martedì	BG=c
il me	GHDa
il modulo	;HcG
il modulo allegato	FLd>
il noleggio	]G@O
il nostro	_F=F
il nous	:FaN
il numero	>DNW
il numero verde	GFb<
il pagamento	3aUP
il pagamento è	5KLf
il posto	CDBc
il precedente	DDf=
il premio	^:Y@
il premio viene	UM^>
il presente sollecito	CDi8
il preventivo	HDe>
il primo	YF@R
il proprietario	Y^>7
il proprio	D>aB
il proprio archivio	D>aB
il prossimo	TH8]
il pullman	>FaD
il reclamo	GGg5
il reclamo non	GGg5
il reste	8AM^
il reste #	;DH_
il resto	DJe<
il ricorso	E;[Q
il rimborso	9=x/
il rimborso al	CMcA
il rimborso del	F?hA
il saldo	H5ZP
il saldo della	T>]?
il servizio	;HYS
il suo credito	a4W7
il suo pagamento	bBM&
il termine	:C<g
il ticket	L[8a
il totale	aN?N
il veicolo	GAf8
il verbale	>aY:
il verbale è	AaBC
il versamento	4WMU
il vous	DPg6
il vous appartient	IIc@
il vous reste	GKe;
illustration	6lD5
illustration only	6lD5
ils	<=k9
im	D<ZX
im _ #	=C>k
im _ nicht	BDh1
im _ service	YFQ?
im _ von	Vd67
im betrag	E?9h
im foyer	GK5g
im full	YFQ?
im full service	YFQ?
im vorau	gD8?
imke	@?De
immer	[?>U
immeuble	aF<V
immobilière	@EC_
immondic	DDEa
immédiate	YDU>
immédiate :	aKAG
immédiate : l'urssaf	aKAG
immédiate _ l'urssaf	aKAG
immédiate _ par	CFaA
immédiate refusée	CFaA
immédiate refusée par	CFaA
immédiatement	G=g:
impaga	=?QY
impagada	>DNZ
impago	95gI
impago de	ECf?
impayé	/1v4
impayé _ #	@FZP
impayée	9<aP
impfung	=BGc
impianti	c>4_
implante	NC<d
imponibile	:8Xa
imponible	C>Ec
import	@BS^
import vat	BDFa
important	44?n
important information	>:Eh
importe #	:KOZ
importe :	7./x
importe : #	9/0u
importe _ #	*&(~
importe _ :	9=l6
importe _ a	Jab2
importe _ abonar	F>bH
importe _ al	UDV?
importe _ del	=RLY
importe _ en	g?<A
importe _ la	Y=a2
importe _ no	[[>D
importe cubierto	UDV?
importe cubierto al	UDV?
importe de	_6GI
importe de #	@OAd
importe de la	_<W1
importe pendiente	LVa,
importe que	cT=9
importe se	cIJ9
importe sin	F>bH
importe sin abonar	F>bH
importe total	_Z6@
importe total de	_P<G
importi	@KWL
importo #	W"=V
importo :	^?@L
importo _ #	8ROM
importo _ al	YK>Y
importo _ nuovo	:>fB
importo _ pagare	:>j9
importo _ zero	.n7<
importo _ ¤	8a5a
importo chf	>c9@
importo da	Z3^8
importo da pagare	:>j9
importo di	:>fB
importo di nuovo	:>fB
importo dovuto	2o,M
importo ¤	*ZKZ
importo ¤ #	?0^Q
impossible	-8w-
imposta	>6Gf
imposta _ bollo	=<J_
imposta _ fonte	OJY=
imposta alla	OJY=
imposta alla fonte	OJY=
imposta di	9:Cf
imposta di bollo	=<J_
imposte	Q.H]
imposte _ onorari	aAU3
imposte e	^>S9
imposte e onorari	aAU3
imposto	FEIa
imprescindible	;>n.
impresión	<aR=
impreso	;E_T
impuesto	G:7r
impuesto _ vehículo	EIEa
impuesto de	?FEe
impuesto sobre	?CAg
imputation	^CW3
imputé	p:A,
imputé _ la	i@?6
imputé _ votre	hA<=
imputé sur	o;86
imputé sur la	bCD>
imputé sur votre	hA<=
impôt	Id2L
in # giorni	?HXP
in # termijnen	YM?W
in # was	=H]M
in _ ;	GFk8
in _ ?	DGaE
in _ a	f72R
in _ account	aO8L
in _ all'isee	<f8<
in _ alla	SG>^
in _ alle	NN>a
in _ and	HO@_
in _ app	V=YB
in _ bestuurder	_BO6
in _ bite	DKGa
in _ but	CGg7
in _ by	Na3G
in _ c	YAS'
in _ canoni	KIb=
in _ card	_OU?
in _ con	V>X@
in _ da	?BUU
in _ dal	;LgE
in _ dalla	fI=:
in _ de	GLaD
in _ del	>DK[
in _ di	78iG
in _ diretta	jF7A
in _ en	JNd;
in _ entro	X;b:
in _ er	?b;O
in _ fino	DBAa
in _ form	FMd>
in _ from	aI=H
in _ gebracht	aU=5
in _ giorni	?HXP
in _ grazie	cH<>
in _ hall	?HJ^
in _ huisdierplan	aGS9
in _ höhe	[W<D
in _ il	iPD;
in _ in	?IK^
in _ incasso	iE8;
in _ insufficiente	?He<
in _ jahr	SIf7
in _ keer	aA;V
in _ la	63oH
in _ le	;aP4
in _ monthly	^M@I
in _ nebenkosten	YDW9
in _ nessun	BaBB
in _ no	WB=^
in _ non	-@lY
in _ nächsten	_W>B
in _ o	CF8i
in _ of	8VVK
in _ on	HT_=
in _ or	JLc<
in _ overzicht	HAb?
in _ paga	]?N9
in _ partirà	BOaI
in _ payment	>LaP
in _ per	=I[R
in _ plaat	AAe<
in _ please	@fL7
in _ rate	_F<M
in _ risparmia	@Ig;
in _ si	V@UJ
in _ so	Z7^5
in _ termijnen	rA=/
in _ to	EKDa
in _ uw	NE_:
in _ virtuale	?EZL
in _ was	=H]M
in _ wird	^N?P
in _ ¤	72u0
in a	?>9k
in addebito	v=0(
in advance	8HO^
in agenzia	[J>W
in and	aF>K
in arrear	EG<e
in assenza	EJc@
in assenza di	EJc@
in attesa	.:s/
in attesa di	CGa?
in automatico	dEF>
in automatico dalla	fI=:
in autopay	W>b5
in autopay and	@HJX
in autotutela	DbP3
in banca	VCZ?
in base	;cP:
in base all'isee	<f8<
in bij	8Go9
in bij uw	8Em;
in bolletta	BDg8
in busta	]>EJ
in busta paga	^?O0
in by	AFDe
in c	YAS'
in c c	YAS'
in caso	G<WR
in caso di	<<YR
in contanti	e;T+
in contanti grazie	eH=8
in conto	U8MN
in conto :	VB8Z
in conto canoni	KIb=
in conto il	WFZ<
in conto non	2Hu3
in conto partirà	BOaI
in conto risparmia	@Ig;
in contract	_BN6
in contract bestuurder	_BO6
in corso	eKD=
in court	dHB>
in credit	aJ@I
in credit by	=ZAV
in credit so	e9@E
in data	[XK=
in data #	aXK<
in de	RR@R
in de app	9B_I
in de incasso	iE8;
in de plaat	AAe<
in debit	4GgE
in den	OB=e
in den nebenkosten	YDW9
in den nächsten	_W>B
in der	G2Ee
in der app	^BH=
in dieci	A;_I
in diesem	RGa>
in diesem jahr	SIf7
in difetto	AE=e
in dit	D;PW
in dit overzicht	HAb?
in drie	fH>A
in due	]L:V
in ebill	O5g9
in en	BMb?
in error	@r26
in error please	HgA8
in forma	aAAN
in forma diretta	gG9F
in full	jl0(
in full #	?dD>
in full :	Af9?
in full by	Q^8D
in full or	JLc<
in garanzia	Hn(.
in giornata	HAe?
in het	^C=O
in höhe	E=aA
in ihrem	3=jJ
in ihrem e	ELaD
in its	aJ>B
in january	7F@n
in mancanza	C<Df
in mancanza di	HDa@
in march	<YPX
in march please	AMaG
in meno	VF;[
in misura	=>m2
in misura insufficiente	?He<
in modo	?EZL
in modo virtuale	?EZL
in natura	6j=5
in negozio	DKc@
in november	@B@d
in october	=B>h
in omaggio	;Zg0
in one	HJDa
in ons	57]U
in op uw	bN>K
in our	PB<_
in person	KJ?a
in più	[8a@
in place	??j8
in place of	CBc=
in posta	@GRX
in reception	@I]L
in rechnung	:;r-
in regola	>FYQ
in reken	UJZ,
in reken gebracht	aU?,
in ritardo	@=]K
in sachen	<<?e
in sede	<L^T
in segreteria	;@P[
in studio	]IX3
in tabaccheria	DG;g
in termijnen	:HZZ
in the account	cHBA
in the app	HN@b
in the form	FMd>
in the hall	?HJ^
in the post	G_R=
in the ¤	LLd<
in this	TE_:
in three	AG>c
in tien	a?BG
in tien keer	PI>[
in tien termijnen	dAK5
in tre	BIBa
in twee	SG6a
in two	LJ@_
in undici	aGFA
in undici rate	aGFA
in unserem	BIAa
in uw	KAb9
in uw huisdierplan	aGS9
in vier	^D<W
in voller	]X@:
in voller höhe	]X@:
in writ	>?P]
in your	X6RL
in your app	TM[:
in your card	_OV>
in ¤	B7bG
in ¤ #	B7bG
inactivo	)8x1
inbegrepen	E@;e
inc	?9Bh
incassa	]FH@
incassata	y)"4
incassata tramite	bJD?
incassato	w21*
incasseren	s0W%
incasseren _ #	jD98
incasseren _ op	cGE:
incasseren deze	:Ci>
incasseren het	aEGA
incasseren we	^FS;
incasseren wij	V@b0
incasseren ¤	jD98
incasseren ¤ #	jD98
incasso	P2m9
incasso #	j<?;
incasso # #	XDZ6
incasso :	JCm+
incasso : nee	3Go5
incasso : ¤	:Ih=
incasso ?	AOaJ
incasso ? dan	AOaJ
incasso _ #	^8NB
incasso _ :	8Fk6
incasso _ dan	AOaJ
incasso _ de	>If9
incasso _ nee	3Go5
incasso _ niet	ALd?
incasso _ u	<Hr2
incasso _ vóór	YKa4
incasso _ zero	.FsE
incasso _ ¤	:Ih=
incasso en	KL_=
incasso gaat	BMaF
incasso is	9Hm2
incasso krijgt	CLd@
incasso krijgt u	CLd@
incasso machtig	aOAH
incasso mislukt	9;i@
incasso niet	S<V0
incasso op	mH>2
incasso op #	mH>2
incasso teruggeboekt	BKaF
incasso van	R=BZ
incasso van #	5BIf
incasso vanaf	BJb;
incasso ¤	W<V,
incasso ¤ #	fAB.
incasso ¤ zero	.FsE
incassobureau	66bJ
incassodatum	|=:&
incassodatum #	|=:&
incassodatum # #	p?:3
incassodatum _ #	p?:3
incassokosten	/0j8
incl	:>Bh
inclu	FLAd
includ	K2^J
includ _ your	ZIY2
includ in	_Eg,
includ in your	ZIY2
incluida	o458
incluida en	o458
incluido	R9^C
incluido _ el	NI_9
incluido _ la	QI_4
incluido _ su	WIV9
incluido en	U@XG
incluido en la	QI_4
incluido en su	WIV9
inclusief	=<_I
incluye	>>P]
incombe	<<]L
income	<7>j
indemnité	?=Cf
indemnité _ pour	HHBa
indemnité forfaitaire	AB?f
indemnité forfaitaire pour	HHBa
indennizzo	:CaG
indennizzo automatico	:CcE
index	ABCe
indicando	:I9j
indicati	G7m7
indicato	Va9?
indienen	=@Ha
indietro	DKe<
indietro l'addebito	DKe<
indique	DG:d
indique _ número	GI<a
indiqué	=HOZ
indirizzo	DAAb
ineen	::dC
ines	EBCc
infantil	N86c
inferior	CZX8
inferiore	>Za4
inferiore a	>Za4
info	La2A
infolge	Ig99
informamo	=LBh
informatie	XR9S
information	^a#H
information about	DCEb
information au	cC<A
information only	a^;8
informationen	A?@d
informativa	bW4I
informativo	cb-,
informativo no	>cC?
informazioni	<>=e
informe	:BaV
infortunio	k9A2
infracción	DMDa
infraction	;@Af
infraction :	AJLc
infringement	7MZI
infringement notice	>X];
inférieur	KeD;
inférieur _ #	KeD;
inférieur à	KeD;
inférieur à #	KeD;
ingebrekestell	?@Ka
ingehouden	a(i"
ingehouden _ de	eB4?
ingehouden _ pensioen	a>S:
ingehouden _ salari	eC6@
ingehouden _ uw	rD.<
ingehouden op	~:,+
ingehouden op pensioen	a>S:
ingehouden op salari	eC6@
ingehouden op uw	rD.<
ingeleverd	?bJ9
ingeschreven	;6Y_
ingetrokken	"~U"
ingetrokken _ #	=Y_=
ingetrokken _ deze	EFaE
ingetrokken betaal	EFaE
ingetrokken betaal deze	EFaE
ingevolge	g<9F
ingevolge de	h<;>
ingezetenen	><@g
ingrassia	ECHb
ingreep	FR>^
ingresa	[GL=
ingresado	?Gi7
ingresar #	<:q5
ingresar # ¤	<:q5
ingresar _ ¤	<:q5
ingresarla	9Gq/
ingrese	;4k?
ingrese _ importe	?9h<
ingrese el	?9h<
ingrese el importe	?9h<
ingreso	28Xb
ingreso _ cuenta	@Hf8
ingreso _ la	,JKo
ingreso en	+JJq
ingreso en la	,JKo
inh	399o
inhoud	]=T9
inhoud _ salari	_>L<
inhoud op	_>L<
inhoud op salari	_>L<
inhouden	IKo/
inicia	=D^T
inkasso	28l8
inkl	0<@o
inkomen	=1:m
inkomstenbelast	T?6d
inkomstenbelast #	A@?f
inleveren	51Q^
inmuebl	?DAb
innen	i=E5
innen _ via	c>S7
inner	EEHa
innerhalb	=?Ed
innerhalb _ #	EGDa
innert	>@LZ
inning	a@VA
inoltre	AD>d
inps	L@YN
inquilina	CEFa
inquilina :	CEFa
inquilino	;>Q_
ins	9:Gf
inschrijfgeld	?Og'
inschrijfgeld vervalt	@Za*
inscripción	DQZ?
inscription	8;;n
inscrit	I<[J
inside	I_G?
insieme	R4XQ
insoluta	73r/
insoluto	"K~.
insoluto #	8Cg;
insoluto _ #	+:x.
insoluto _ ¤	7?k7
insoluto sdd	0;l8
inspection	>DYU
installment	5B+v
installment _ #	GMGa
instalment	EK9h
instalment #	QB3^
instalment # :	@MKb
instalment # may	>MLa
instalment # of	fGB=
instalment :	COJa
instalment : #	COKa
instalment _ #	6K;s
instalment _ :	<I?j
instalment _ due	GLEa
instalment _ may	>MLa
instalment _ of	fGB=
instalment _ out	gKG;
instalment _ ¤	KH8g
instalment are	EKBa
instalment is	FNDa
instalment of	FE<e
instalment of ¤	OH<a
instalment on	aOa=
instalment premium	FGDa
instalment ¤	=KEg
instalment ¤ #	=KEg
instead	DbEB
institution	>=aO
institution financière	IJi5
instruct	:EEi
instruction	WEp&
instruction _ been	EJdG
instruction _ your	?NaI
instruction _ ¤	ULY<
instruction for	SJa5
instruction for ¤	ULY<
instruction has	EJdG
instruction has been	EJdG
instruction held	QFY?
instruction to	?NaI
instruction to your	?NaI
insufficiente	14u4
insufficiente _ ¤	>>e>
insuffisant	,@x1
insuffisante	:Cf?
insuficiente	64i=
insur	@BBa
insurance	87Y]
insurance #	?JaC
insurance :	N>i0
insurance : ¤	YL]2
insurance _ #	:LDi
insurance _ directly	cD?C
insurance _ finish	=ISV
insurance _ ¤	WJ]9
insurance company	eAH6
insurance company directly	cD?C
insurance has	9FTV
insurance has finish	=ISV
insurance on	@FeF
insurance paid	1JVT
insurance policy	MMbB
insurance premium	[D>N
insurance to	aL<Q
insurer	U<MM
insurer _ paid	[G;R
insurer _ settl	aFE>
insurer _ us	OJ@X
insurer has	Z:EM
insurer has paid	[G;R
insurer pays	JI5b
insurer pays us	OJ@X
int	O9:f
int #	9@Di
intanto	>Fe>
integralmente	Lf=E
integralmente _ nota	Na@N
integralmente con	Na@N
integralmente con nota	Na@N
interac	CKe>
interamente	gB4@
interamente _ carico	bF9D
interamente a	bF9D
interamente a carico	bF9D
interes	35Lc
interes :	DBgB
interes _ demora	BF=d
interes de	BF=d
interes de demora	BF=d
interesado	G@^E
interessi	1.W^
interessi _ mora	E<Q]
interessi di	E<Q]
interessi di mora	E<Q]
interest	#%bX
interest #	KK@a
interest # %	KK@a
interest :	KJ?c
interest _ #	HK<e
interest _ %	KK@a
interest _ on	FK;d
interest free	LK6h
interest from	CL>c
interest rate	>I:g
interest rate on	FL<c
interest runs	GJ@a
interest zero	#'~"
interior	C]T=
internet	,0Uc
internetbankieren	IIaD
interno	<?X^
intero	VbQ%
intero _ da	@=aH
intero dal	WA=[
interposición	LIaD
interposición _ recurso	LIaD
interruption	=AaK
intervention _ #	61^Y
intervention _ votre	ZFV3
intervention de	ZFV3
intervention de votre	ZFV3
intervention du	BCaB
intervention du #	BCaB
intervento	@YAX
interé	JJ:d
intestatario	,2gJ
intestato	<F@c
intrekken	>Ej7
intrekken van	>Ej7
intussen	FC?c
intégral	nF-J
intégral _ à	aN?L
intégral reste	aN?L
intégral reste à	aN?L
intégralement	5xB(
intérêt	8:1q
intérêt _ #	@B9i
intérêt de	AE?d
inutile	lF57
inutilmente	HJ>c
inv	._LF
inv #	4TSJ
inv # please	O<eF
inv _ please	O<eF
inviamo	@EZQ
inviato	[YG?
inviato al	W?Y>
invita	AeK6
invita _ casa	Cg@5
invita la	Cg@5
invita la casa	Cg@5
invitiamo	BJDa
invitiamo _ pagare	GNaD
invitiamo a pagare	GNaD
invoic	c8T;
invoic _ your	aGB>
invoic for	iD=7
invoic to	KIa<
invoice	<SWM
invoice #	7RZG
invoice # #	29fJ
invoice # in	Hc;A
invoice :	DGDa
invoice _ #	-KXR
invoice _ :	=SDa
invoice _ a	KR=a
invoice _ been	Vf2<
invoice _ due	GDaB
invoice _ full	cV5<
invoice _ in	;aN=
invoice _ inv	B>b@
invoice _ invoice	B;i7
invoice _ no	J@aF
invoice _ not	><j<
invoice _ the	aC>F
invoice _ void	BeE;
invoice _ warranty	D@bB
invoice _ your	V:TM
invoice _ ¤	N^8a
invoice date	AJFl
invoice date :	?KMf
invoice follow	GaZ5
invoice for	HcH@
invoice for :	ABEa
invoice for warranty	D@bB
invoice for your	V:TM
invoice for ¤	Na:V
invoice has	XWI>
invoice has been	Yd2>
invoice in	dQ9=
invoice in full	dQ9=
invoice inv	JaI?
invoice inv #	JaI?
invoice is	?aGK
invoice is void	Bh4C
invoice no	B8Ke
invoice no #	B8Ke
invoice not	If>A
invoice on	If?8
invoice payable	A8k;
invoice payment	EEd;
invoice replac	B:k5
invoice sent	GAd=
invoice sent to	IFaA
invoice statu	Je=>
invoice statu :	Je=>
invoice supersed	@:f?
invoice total	Ba?I
invoice was	KSX@
invorder	Z>YF
invullen	99q2
invullen _ en	DHaA
invullen en	DEh7
invullen in	>=d=
invullen ondertekenen	DHaA
invullen ondertekenen en	DHaA
inès	97Ao
io	4>Kf
iron	AAFb
irpf	YP:X
irpf #	>85p
irrtümlich	6{),
irrtümlich _ bitte	Cj79
irrtümlich _ sie	JaAB
irrtümlich an	JaAB
irrtümlich an sie	JaAB
irrtümlich erstellt	Cc@=
is #	Q53a
is # #	?KHa
is _ #	6@;r
is _ ;	;^a6
is _ afgeschreven	CXN<
is _ an	Cm57
is _ at	@E]J
is _ be	BMHc
is _ before	DD@c
is _ betaal	>Bn4
is _ betaald	aB=L
is _ bij	iA:D
is _ bill	7Dm8
is _ by	M;h=
is _ credit	]TL3
is _ de	:]c(
is _ debit	VIa3
is _ deze	<:f<
is _ due	D:XN
is _ duplicate	IFaA
is _ easiest	FNc>
is _ eigen	7Ek9
is _ factuur	Lo3@
is _ final	MJd=
is _ for	h6*S
is _ from	cH9O
is _ gecrediteerd	Ad>E
is _ gelukt	7DaJ
is _ in	L>;b
is _ its	OeC8
is _ kwijtgescholden	Bd?<
is _ maak	=Fh5
is _ march	AHGb
is _ mogelijk	@?k5
is _ niet	:7R_
is _ of	EEa@
is _ on	?UKW
is _ ongeluk	@]JL
is _ op	d<7N
is _ opeisbaar	>>XR
is _ open	EJb?
is _ or	HLCa
is _ paid	ZH<U
is _ pay	AKh9
is _ payment	FKl3
is _ reken	7p5:
is _ right	GCaA
is _ te	>WTD
is _ ten	F^G?
is _ to	M?[M
is _ u	*oHI
is _ until	=G@e
is _ uw	0^b-
is _ voor	-Au4
is _ we	_<=O
is _ wij	FGaE
is _ within	MK8i
is _ ¤	a>RH
is a	?AV[
is a bill	7Dm8
is a credit	FY_;
is a duplicate	IFaA
is added	BH@h
is afgewezen	H@cB
is al	b?H:
is al betaald	aC?B
is at	?CAe
is being	eFD:
is betaald	<>ZT
is bij	;AYU
is bill	[=R<
is bill for	h?>4
is bill to	DLa>
is binnen	g54M
is cancell	JV>X
is charg	[G^;
is clear	aL@O
is clos	Gf9A
is dan	IN?_
is door	8Hn;
is door uw	8Hn;
is due	2hU=
is due #	EKBg
is due at	LMe;
is due on	;V<f
is due within	MK<e
is enclos	M@@_
is fine	ED<c
is for	b8b4
is for you	GNaC
is for your	eIA>
is free	Ca?O
is free and	Ca@O
is geannuleerd	?aBF
is gecrediteerd	AcFD
is geen	2RH[
is geen factuur	Lo3@
is geen reken	7p5:
is geheel	V[>E
is gesloten	EDGa
is gestopt	DIb>
is gestorneerd	GHg6
is geweigerd	3Cl:
is given	JHa?
is het	;4UY
is in credit	aR>>
is includ	_F@G
is ingehouden	aHB?
is ingehouden op	aHB?
is ingetrokken	6iK9
is ingetrokken betaal	EFaE
is just	gC;<
is komen	>WTD
is komen te	>WTD
is mislukt	MGc/
is niet	.Ih@
is niet afgeschreven	CXN<
is niet gelukt	7DaJ
is no	GR6^
is nog	:6Ob
is nog niet	:7R_
is not an	Cm57
is not paid	ON=d
is now	H4eE
is now a	>DTX
is now due	F<]H
is now your	@JcB
is nu	:<^P
is nu opeisbaar	CBb?
is off	,9aS
is on	eS-E
is on its	OeC8
is op	17[U
is op #	7=_J
is open	CFdB
is over	PI>Z
is owing	Af?;
is paid	K?aE
is payable	4EdJ
is payable by	GJd=
is paying	cLC;
is per	;e=H
is per ongeluk	@]JL
is reduc	OMd<
is remov	Jh6=
is requir	a@;U
is schedul	aKW@
is shown	9Hj<
is still	=DgA
is still open	EJb?
is taken	a>IA
is the	J?cB
is the easiest	FNc>
is to	AK=k
is to be	BMHc
is u	Bg?5
is u ten	F^G?
is uw	=FbG
is van	VW-W
is van #	>aDB
is verlopen	2Cm7
is verrekend	]EV6
is vervallen	5bU4
is vervallen u	@_EI
is void	7bQA
is volledig	CaAH
is voor	)LgD
is voor eigen	7Ei>
is voor u	EGd8
is voor uw	>X[4
is withdrawn	?j3=
is wrong	NL9h
is your	<5nD
is your final	MJd=
is your to	@Hl4
is ¤	P5*k
is ¤ #	P5*k
isapre	a34Y
iscritto	9@6p
iscrizione	ELa5
isee	0OUY
isee sotto	<a=L
isee valido	::X[
isn't	06Bn
isn't _ yet	=EKZ
issu	;^+^
issu #	6?Mq
issu # #	CFMb
issu _ #	M;G^
issu _ error	HeE8
issu against	]UF@
issu for	Ga@H
issu in	HeE8
issu in error	HeE8
issue	=GBo
issue date	FIIa
issuer	DNb=
ist	4ZLX
ist _ #	ON6_
ist _ beglichen	g?8?
ist _ bitte	;Np.
ist _ das	Dc9E
ist _ es	<Y]5
ist _ ihre	Na@E
ist _ lastschrift	JNa>
ist _ nicht	6Mi4
ist _ offen	F=XM
ist _ rechnung	Wa6>
ist _ unterschrift	J@WQ
ist _ weil	bGP;
ist _ wenn	CK=d
ist _ zum	LL=b
ist abgelaufen	EHd@
ist alle	aE=E
ist am	Q8:d
ist am #	Z;=Z
ist an	B>PY
ist an die	E@e:
ist aufgehoben	Gh;7
ist bei	>BbF
ist bereit	fC9=
ist bis	@=Fd
ist bis zum	LL=b
ist damit	Cd?B
ist das	?BdD
ist der	96Mg
ist die	2HIe
ist die rechnung	<aAQ
ist durch	]W<@
ist einzuzahlen	A5k8
ist erloschen	GHd:
ist erloschen bitte	MKf<
ist es	B?:i
ist für	XK@Y
ist gegenstandslo	;{)+
ist hinfällig	=h<>
ist ihr	=BaO
ist keine	BeC:
ist keine rechnung	K_D>
ist nicht	aa7E
ist nicht möglich	DIcB
ist nicht zu	_a94
ist noch	;6eD
ist noch nicht	A=k2
ist ohne	I@WQ
ist ohne unterschrift	J@WQ
ist ungültig	A;g:
ist von	:Jg>
ist zum	;aL=
istanza	@6n7
istanza _ autotutela	FAa@
istanza di	@8j:
istanza di autotutela	FAa@
istat	B56r
istituto	DBEa
istituto comprensivo	DBFb
it	KGAf
it #	jE5@
it _ #	QD?Z
it _ :	aMDE
it _ a	EIBa
it _ been	@@Ea
it _ by	CH?h
it _ declin	>H_G
it _ from	ALb@
it _ is	HCa?
it _ on	eKA@
it _ sent	Jc<@
it _ so	WNa@
it _ the	R?;b
it _ us	>I^M
it _ ¤	?B3n
it again	g[Q2
it again on	eMG<
it and	>D?d
it back	=EaK
it back from	ALb@
it by	<DXX
it cost	aIJB
it for	S[<S
it from	aM@L
it goes	EKGa
it in the	RE@[
it is	U@CY
it now	HGaB
it off	CKEb
it on #	>MHf
it on the	aHAI
it over	bN@A
it so	?F=e
it this	E@^G
it to	:EKe
it up	=aE]
it was declin	>H_G
it was sent	Jc<@
it with	@JTU
it within	MF6i
it within #	MF6i
it won't	DGBa
it'll	dI>A
it's	H0;n
it's _ #	DIDa
it's ¤	DIDa
it's ¤ #	DIDa
item	F<_T
item :	CJEa
its _ of	AMaG
its _ the	EJg6
its part	>Jg:
its share	8J[P
its share the	JN_<
its way	OdB9
itself	D>aO
itself _ #	HJ@]
itv	;FCc
iv	<<Ak
iva #	7@6w
iva # %	;B:r
iva _ #	X<=a
iva _ %	;B:r
iva _ zero	02m8
iva art	FFGc
iva art #	FFGc
iva compresa	1BFl
iva esente	02m8
iva esente zero	02m8
ivtm	Y]T3
j	c/3O
j pruett	fLE:
j'ai	8Z3^
ja	l5(O
jaar	>H?g
jaar _ de	V9ZF
jaar aan	eDB<
jaar in	EGf:
jaar na	II:f
jaarafreken	;_S?
jaarnota	^?9M
jahr	E1]N
jahr #	9?dB
jahr :	9AOY
jahr : #	9AOY
jahr _ #	7AK]
jahr _ nicht	IAb@
jahre	8/Ra
jahre aufbewahren	IF6h
jahren	FJ5j
jahresabrechnung	Z?<Z
jahresbeitrag	Z;YA
jahresbetrag	CB<f
jamai	@]HN
jan	Q:-c
jan #	Y=8R
jan # #	T;3U
jan # :	7NFm
jan :	;@<i
jan _ #	R;1Z
jan _ :	2K>o
jan mar	9FJd
jan to	?MLc
januar	?J-r
januar #	N87i
januar _ #	AD@e
januar _ wir	D_H?
januari	PE>a
januari #	QA*a
januari _ de	DM>b
januari _ u	=LdH
januari af	?LYR
januari van	eLG;
january	OF>c
january #	UE>a
january # #	Y>;O
january # :	;NIh
january # and	bIHA
january # march	4OPm
january # so	JGGa
january # we	IN>f
january # ¤	*IGu
january _ #	X=6S
january _ :	:LFj
january _ and	bIHA
january _ march	3NNn
january _ no	^F@I
january _ please	GNFa
january _ so	JGGa
january _ the	@LId
january _ this	GXY?
january _ we	IN>f
january _ ¤	+IFt
january so this	GXY?
january ¤	RE>V
january ¤ #	RE>V
január	FJIa
január #	FJIa
janvier	Y<=X
janvier #	IA4c
janvier _ #	=KCe
janvier et	eG<E
janvier la	7Hj7
jardin	??@f
jaren	5@=o
je	P7Cc
je _ betaalt	_EH:
je _ contributie	DV]4
je _ door	XLV;
je _ is	X<Y=
je _ niet	HDe?
je _ op	aEJ@
je _ vous	<eAA
je _ worden	<>l5
je _ zelf	>JaI
je abonnement	NGa@
je baas	aFK<
je baas betaalt	aFK<
je bank	[J^;
je betaalt	>Ll8
je creditcard	LDa:
je dat	>G^H
je de	DV]4
je de contributie	DV]4
je deze	;9Kc
je gewoon door	XLV;
je hebt	:Yi.
je hoeft	bM@M
je kunt	DY<X
je licentie	UGZ=
je n'ai	>JaF
je ne	9S;^
je ne vous	?fC8
je rechnung	HJd;
je reken	h<R2
je vous	V?CU
je werkgever	UIW;
jean	<;;m
jede	[C9X
jede jahr	aK?H
jeden	EA<f
jeder	<<:m
jederzeit	?Ex(
jene	B^N=
jene _ #	B^N=
jene vom	B^N=
jene vom #	B^N=
jens	?;Af
jeter	Eh7;
jetez	9m62
jetzt	G<Ad
jeudi	ECFa
jeugdfond	p5Q#
jeugdfond betaalt	WHU>
jeugdfond sport	p9=,
jeweil	bB2L
jeweil #	ZF>M
jeweil zum	AKBc
job	;X=^
jobcenter	e1l%
jobcenter _ die	?LJZ
jobcenter zahlt	<Me=
jobcenter überweist	aKM>
jobticket	bAL<
jobticket :	cCB>
joe	X=XF
joignez	<;XP
joignez un	F@g:
join	S?=a
joindre	2EYT
joindre _ votre	@GMW
joindre à	@GNV
joindre à votre	@GMW
joint	Q;RU
joint _ un	IKaA
joint avec	IKaA
joint avec un	IKaA
jointe	BGAb
jona	;8^Z
joost	CC@b
jori	^>>F
josiane	DAIa
jour	CFAi
jour :	DLbD
jour _ facture	@]EM
jour _ vous	IJc:
jour _ ¤	<B=e
jour _ à	EJ=f
jour de	7^FP
jour le	GGd>
jour même	KDb<
jour ouvré	^I=L
jour pour vous	IJc:
journal	DC>c
judgment	ADJd
judicial	bK?<
judo	N9[H
juev	?FAg
juev #	BFDc
juev _ #	DGEa
jugendamt	Z;PI
jugendamt übernimmt	ZHY=
juillet #	@KBd
juin #	IE@a
juin _ par	HX]1
juiste	:g?;
jul	3=We
jul #	;GEg
jul sep	<ACe
juli	Q.aC
juli #	5EDn
juli :	>H:f
juli _ #	EH<c
julio _ #	WI>R
julio de	YK?P
julio de #	YK?P
july	W?YC
july #	-G=~
july # #	@FFg
july # ¤	KOBa
july _ #	@FGg
july _ ¤	KOBa
jun	h:4B
june #	FK2o
june # #	;?Ek
june # :	@NFc
june : ¤	LM=_
june _ #	:@An
june _ :	@NFc
june _ please	PM^@
june _ ¤	FL>b
june and	QK[>
juni #	7;Dr
juni # :	IK@a
juni :	D-^I
juni _ #	I:]J
juni _ :	IK@a
juni _ op	H]N<
juni tot	EDb@
junio _ #	U@=W
junio de	>CDe
junio de #	>CDe
junio y	]XN0
junior	R<=Y
juniper	A@Ab
junta	'UCg
junta _ #	<GCh
junta _ le	Dg4E
junta _ no	I3hL
junta de	<@Ef
junta directiva	=U_5
junta directiva le	Dg4E
junta directiva no	I3jF
junto	aI:P
junto con	aI:P
juridictionnelle	a6b4
juridictionnelle _ :	a?K?
juridictionnelle partielle	@He<
juridictionnelle totale	b?;C
juridictionnelle totale :	b?;C
jurídica	L@b8
jurídica gratuita	ECb>
jusqu'au	L;-j
jusqu'au #	M;1e
jusqu'au # #	KB>_
jusqu'au _ #	KB>_
jusqu'à	CAi:
just	mB9D
just _ you	cHA>
just a	bG@@
just so	cHA>
just so you	cHA>
justificante	><^S
justitie	C[Q:
justitie _ de	K^@G
justitie heeft	FaEB
justitie heeft de	K^@G
juzgado de	=J<d
jährlich	K5:g
jänner	682y
jänner #	>@Al
k	0Z3W
k #	I5<k
k _ #	7gE:
k:after	A9[]
k:after _ bill	?YX=
k:after _ can	GG>g
k:after _ cancel	L>]L
k:after _ contract	MIe;
k:after _ dated	BK?g
k:after _ deliver	HLa<
k:after _ ends	G?[O
k:after _ goeson	fEO;
k:after _ if	;KdC
k:after _ instalment	DLaB
k:after _ insurance	@F^K
k:after _ money	K?_E
k:after _ not	GEEc
k:after _ owed	DHEb
k:after _ paid	LOAa
k:after _ pay	W4i-
k:after _ refund	KMa<
k:after _ send	@Bk:
k:after _ starts	=F_K
k:after _ subscri	QAa@
k:after _ tell	=_=L
k:after _ we	C9OZ
k:after _ year	@FUO
k:after amount	<:cF
k:after dated	VG<^
k:after day	D??f
k:after debit	?BdI
k:after ends	A;9m
k:after instalment	H<=h
k:after insurance	;Mf=
k:after lateby	>GNW
k:after money	?;]K
k:after month	4IdL
k:after month pay	7Ll6
k:after not	A2aN
k:after owed	53[V
k:after owed dated	CMHa
k:after pay	P5m3
k:after pay you	AJf=
k:after premium	@1mA
k:after premium pay	H8g=
k:after price	ACu,
k:after price money	GJk6
k:after received	3PQT
k:after received you	;aKP
k:after refund	<_b4
k:after send	ACf?
k:after tell	?BXP
k:after visit	hBI3
k:after we	G:aG
k:after we if	;Ke?
k:after we you	5Ej7
k:after year	R:F]
k:after you bill	I_?Q
k:after you deliver	ILb:
k:after you ends	H?[O
k:after you insurance	@Jm7
k:after you pay	e?H9
k:already _ already	?Ef;
k:already _ amount	)@eO
k:already _ before	@AdI
k:already _ bill	b9@T
k:already _ by	EIGa
k:already _ cancel	9Aj?
k:already _ closed	MaAB
k:already _ day	SJ8d
k:already _ debit	dGGC
k:already _ from	aL?Q
k:already _ if	6SRT
k:already _ instalment	[Ja/
k:already _ insurance	e<E8
k:already _ money	%Zj<
k:already _ month	ALCa
k:already _ not	a1IS
k:already _ pay	NEg2
k:already _ please	T;NP
k:already _ rent	AJb?
k:already _ tell	<BQ[
k:already _ we	>JaP
k:already amount	1VaA
k:already amount money	C[N>
k:already amount pay	A<dF
k:already apply	>>e@
k:already before	U@X5
k:already bill	p49I
k:already cancel	<<gH
k:already day	]F/i
k:already debit	X>s"
k:already debit you	eI=B
k:already discount	g=K3
k:already dunning	BZa8
k:already ends	aAHC
k:already if	V>WF
k:already insurance	Eb;B
k:already itself	J?d;
k:already itself not	E@f>
k:already lateby	<Ch;
k:already money	4iP0
k:already month	SBY@
k:already month debit	QIb3
k:already must	0EXT
k:already new	dKB>
k:already not	(p?N
k:already not if	8TMV
k:already not money	IaF;
k:already not you	-eW9
k:already paid	i/3R
k:already paid bill	ICaJ
k:already paid can	HDdD
k:already paid money	*BZ^
k:already paid not	V?PK
k:already paid tell	>GjI
k:already paid you	U@SG
k:already pay	K9s-
k:already pay already	@Fd<
k:already pay by	?NdH
k:already pay money	G;aH
k:already pay not	;HRV
k:already pay you	aDP3
k:already premium	6=j:
k:already received	OC[;
k:already send	3=aS
k:already tell	II9h
k:already we	jC)S
k:already we pay	XM8]
k:already you	p-F>
k:already you bill	@IQV
k:already you insurance	e<E8
k:already you money	1Bw-
k:already you not	j<:6
k:already you pay	a<G>
k:amount _ already	cB9K
k:amount _ apply	?a9X
k:amount _ bill	Sd=D
k:amount _ by	M?KY
k:amount _ contract	HN_@
k:amount _ dated	_GW<
k:amount _ debit	Y@_9
k:amount _ from	q?<6
k:amount _ if	C:bN
k:amount _ instalment	^OU=
k:amount _ month	?:dN
k:amount _ not	EY[:
k:amount _ owed	_Fa4
k:amount _ pay	O<[J
k:amount _ period	jF8;
k:amount _ refund	]i,.
k:amount _ rent	PF]:
k:amount _ tell	f:>F
k:amount _ we	^@<U
k:amount _ within	BH8h
k:amount _ year	?LMZ
k:amount _ you	eG<M
k:amount after	,Xg?
k:amount after money	5EbF
k:amount already	_LJ;
k:amount already you	UDV?
k:amount apply	<DYX
k:amount apply you	<KYT
k:amount before	4:Xa
k:amount before money	9Cj:
k:amount bill	ac)F
k:amount bill money	D:Ed
k:amount by	:Y@]
k:amount by owed	aNBI
k:amount cancel	Hf9>
k:amount closed	??d@
k:amount dated	DJcC
k:amount debit	{5B1
k:amount debit you	aJGE
k:amount ends	P?TP
k:amount from	V;QK
k:amount from you	M?QS
k:amount goeson	CBe<
k:amount guarantee	bHA?
k:amount if	aHLD
k:amount if debit	aNEF
k:amount itself	ZIR?
k:amount itself you	bLBL
k:amount lateby	;EKa
k:amount money	;[NT
k:amount money debit	uF>2
k:amount money if	@NAd
k:amount money instalment	aOM@
k:amount money must	LM;h
k:amount money not	<Nd:
k:amount money owed	B@ZR
k:amount month	>FDb
k:amount must	CGaK
k:amount must pay	KKb?
k:amount new	C7N^
k:amount not	"^aM
k:amount not apply	@aAE
k:amount not debit	8@m7
k:amount not owed	HZQ?
k:amount not pay	WJR@
k:amount not we	GG?d
k:amount owed	O;f@
k:amount owed by	JL:d
k:amount owed dated	_GW;
k:amount owed money	eAIC
k:amount owed you	nK98
k:amount paid	S4a?
k:amount paid money	,5]R
k:amount pay	K1Na
k:amount pay by	VB;[
k:amount pay money	^9BU
k:amount pay we	?KUU
k:amount please	L5VP
k:amount please amount	RKV<
k:amount please money	<MeF
k:amount please not	8:nB
k:amount please pay	:MdH
k:amount premium	>C^I
k:amount received	a:%G
k:amount refund	Ss:#
k:amount refund money	9q6-
k:amount refund you	a[7;
k:amount rent	aGAD
k:amount send	O@NX
k:amount we you	I?ZP
k:amount year	aF7P
k:amount year we	dJ;A
k:amount you	dSC9
k:amount you already	cD=B
k:amount you amount	P@LU
k:amount you before	QMa=
k:amount you bill	MdH7
k:amount you contract	HNa?
k:amount you debit	O<WL
k:amount you from	bKEA
k:amount you if	VBZ7
k:amount you money	HX2a
k:amount you month	4Cad
k:amount you must	EIi6
k:amount you not	B_<T
k:amount you owed	P9^E
k:amount you pay	@CVY
k:amount you please	M^E?
k:amount you refund	Zc14
k:amount you rent	PF]8
k:amount you tell	b=HD
k:amount you we	aJ=P
k:apply	@LaJ
k:apply _ amount	SKa=
k:apply _ bill	c;@M
k:apply _ debit	GKf<
k:apply _ if	E?eA
k:apply _ instalment	JE?b
k:apply _ month	EK9h
k:apply _ not	=a?O
k:apply _ owed	F<l6
k:apply _ pay	^;Y8
k:apply _ you	DEbH
k:apply after	<FIb
k:apply amount	WSZ3
k:apply amount money	JaI>
k:apply amount owed	F>f<
k:apply amount pay	aJEE
k:apply by	;MUN
k:apply debit	8Cw-
k:apply ends	=?e=
k:apply from	d:?H
k:apply if	6aW=
k:apply if you	@IaF
k:apply money	I0aP
k:apply money amount	CNh9
k:apply month	D@d=
k:apply not	K2l?
k:apply pay	@m:H
k:apply premium	;TaC
k:apply premium money	<@aJ
k:apply refund	<=bJ
k:apply refund you	AIbG
k:apply tell	L[@O
k:apply you	J;XR
k:before _ amount	@JST
k:before _ contract	LJ?a
k:before _ cut	JKBa
k:before _ dated	BJi<
k:before _ debit	UPU@
k:before _ from	DIl8
k:before _ insurance	iD5>
k:before _ money	S*JY
k:before _ month	aJP@
k:before _ not	V_'^
k:before _ owed	JIa?
k:before _ pay	7aNB
k:before _ premium	DhM8
k:before _ refund	BEk7
k:before _ tell	^=9V
k:before _ we	:Y[A
k:before already	2?p7
k:before amount	e^A,
k:before amount money	aNZ<
k:before dated	<@l:
k:before debit	Q;e<
k:before ends	=QMW
k:before goeson	bH;L
k:before if	I@Ab
k:before if you	ZL@X
k:before instalment	B?O[
k:before instalment if	<MaN
k:before instalment money	DGaE
k:before insurance	_F>K
k:before itself	?MUV
k:before itself debit	?MUV
k:before money	;2jI
k:before month	9Ek?
k:before new	^<5[
k:before not	Y_@>
k:before not cancel	FCg:
k:before not pay	Hc<F
k:before not you	Da9]
k:before owed	88bH
k:before owed money	?@NX
k:before paid	:IIa
k:before pay	Q2q(
k:before pay money	?Fj6
k:before pay not	bBBA
k:before pay you	ELk4
k:before premium	@?QU
k:before received	:?8i
k:before renew	HNc;
k:before rent	BBf:
k:before send	A[@W
k:before tell	WF;a
k:before want you	FLbA
k:before we	O^5T
k:before we from	YMT>
k:before we money	=EFf
k:before we not	GO9a
k:before we you	aD@H
k:before year subscri	M^@G
k:before you can	LKb>
k:before you contract	LJ?a
k:before you dated	KNf7
k:before you insurance	fG:>
k:before you money	^9M0
k:before you not	?h9I
k:before you pay	;aG:
k:before you refund	GFc=
k:before you we	GMe>
k:bill _ already	P6VQ
k:bill _ amount	@Hf>
k:bill _ apply	@TTM
k:bill _ before	7eMA
k:bill _ bill	>aY7
k:bill _ by	_[K9
k:bill _ can	RgK-
k:bill _ cancel	@Q^=
k:bill _ day	JEe;
k:bill _ debit	Y6d.
k:bill _ form	c>]0
k:bill _ from	SFX@
k:bill _ goeson	FIc?
k:bill _ guarantee	5Wa>
k:bill _ if	W=l#
k:bill _ itself	?;n=
k:bill _ money	YIZ;
k:bill _ month	ECaL
k:bill _ must	YQH=
k:bill _ new	Gj89
k:bill _ not	aZF.
k:bill _ owed	7/u=
k:bill _ paid	a1^9
k:bill _ pay	MBl5
k:bill _ permit	<H_N
k:bill _ please	RXQ=
k:bill _ received	L^O8
k:bill _ refund	;RQR
k:bill _ rent	cL7H
k:bill _ send	@ag&
k:bill _ tell	_CU6
k:bill _ thanks	f@?<
k:bill _ valid	Ee5T
k:bill _ we	bQEC
k:bill _ within	D>VP
k:bill _ year	:;Ee
k:bill _ you	PbY%
k:bill after	;CbH
k:bill after pay	BGe<
k:bill after you	BHeA
k:bill already	aJS:
k:bill already amount	IFaC
k:bill already not	[a7?
k:bill already paid	k63J
k:bill already you	^HJ9
k:bill amount	aaT,
k:bill amount money	TX7V
k:bill amount owed	<8o4
k:bill amount pay	5?w4
k:bill amount you	bX9;
k:bill apply	@6r9
k:bill apply money	KCaH
k:bill apply refund	BJaH
k:bill born	GM^:
k:bill by	7LcA
k:bill can	7a^+
k:bill can you	@SZ<
k:bill cancel	>~;"
k:bill cancel bill	Ig@?
k:bill cancel not	?l;E
k:bill cancel please	B]I?
k:bill cancel you	AfP4
k:bill closed pay	MJa?
k:bill contract	CJdC
k:bill dated	<RDd
k:bill day	W;]A
k:bill debit	~6;"
k:bill debit not	m==:
k:bill debit we	aL?H
k:bill debit you	S?["
k:bill ends	9SVM
k:bill ends not	Ad]"
k:bill ends you	:_Y8
k:bill from	<[VD
k:bill from you	:dD=
k:bill goeson not	FEaD
k:bill guarantee	,,Ih
k:bill if	[R;Q
k:bill if cancel	JWP?
k:bill if debit	SHY9
k:bill if you	lE:9
k:bill instalment	8<La
k:bill insurance	gE5C
k:bill itself	G=eE
k:bill itself not	HAcA
k:bill lateby	E@l8
k:bill money	9C@q
k:bill money already	C=gE
k:bill money can	aJF:
k:bill money day	MMj/
k:bill money debit	aM@J
k:bill money if	jJC7
k:bill money not	GE;g
k:bill money owed	GE=e
k:bill money pay	XGY<
k:bill money we	aMGA
k:bill month	ZI9[
k:bill must	<@hB
k:bill must you	FBm6
k:bill new	2Xn&
k:bill new amount	A9u-
k:bill new pay	DAcA
k:bill not	@Z[?
k:bill not apply	FYZ<
k:bill not debit	M4j+
k:bill not if	C@dB
k:bill not itself	8AiG
k:bill not must	b@@D
k:bill not paid	1:{2
k:bill not please	HJa>
k:bill not valid	Ee5T
k:bill owed	=+y=
k:bill owed money	@=Db
k:bill paid	{<>)
k:bill paid by	_K<S
k:bill paid debit	dJ=G
k:bill paid from	<Nh=
k:bill paid thanks	f@?<
k:bill paid you	_U;4
k:bill pay	r'b&
k:bill pay by	[G_5
k:bill pay day	MNd=
k:bill pay money	30y6
k:bill pay not	VTT-
k:bill pay owed	EEd;
k:bill pay please	^FH@
k:bill pay we	]:P=
k:bill period	4:Am
k:bill please	:gN@
k:bill please amount	DBaB
k:bill please not	<eEC
k:bill please pay	FHg;
k:bill please we	Ed?;
k:bill please you	C]8a
k:bill price	AGeA
k:bill price money	BHi8
k:bill refund	'qW"
k:bill refund amount	9aQA
k:bill refund you	A?k;
k:bill rent	G6YX
k:bill send	CeP8
k:bill send we	RCa;
k:bill subscri	]?BM
k:bill tell	aV9F
k:bill tell amount	QC]@
k:bill tell you	<eB=
k:bill valid	9cK2
k:bill we	Cb_)
k:bill we can	FHbA
k:bill we send	=aO@
k:bill we you	>[VF
k:bill within	/=aO
k:bill year	b0V?
k:bill year insurance	dH=?
k:bill you	[Mg"
k:bill you amount	9aIF
k:bill you can	DjF1
k:bill you cancel	E:gI
k:bill you day	YJW5
k:bill you ends	OUT;
k:bill you from	eO;J
k:bill you guarantee	8=gB
k:bill you if	]O=S
k:bill you money	]<JK
k:bill you new	JbA=
k:bill you not	f;K1
k:bill you owed	DAh;
k:bill you paid	_?I<
k:bill you pay	T=ZF
k:bill you permit	<H_N
k:bill you please	Cc?E
k:bill you refund	DKEa
k:bill you we	U@JW
k:born	,6Gr
k:born not	F@c>
k:by _ amount	[DU?
k:by _ bill	9WaC
k:by _ by	FK<i
k:by _ can	4YTN
k:by _ cut	HNCa
k:by _ dated	:eMA
k:by _ debit	bCa.
k:by _ deliver	MM?a
k:by _ dunning	MM?a
k:by _ form	FMb@
k:by _ if	PJ>a
k:by _ instalment	WK<a
k:by _ insurance	AK?g
k:by _ itself	KLe;
k:by _ lateby	FJj7
k:by _ new	[E>T
k:by _ not	:t0E
k:by _ paid	<KUR
k:by _ pay	GIn4
k:by _ permit	PLb7
k:by _ please	8QEa
k:by _ premium	WBi2
k:by _ received	gH6@
k:by _ tell	CBaG
k:by _ thanks	eK5C
k:by _ we	?ER[
k:by _ within	EMm4
k:by _ year	?Kf=
k:by _ you	EBKa
k:by already	I;Ja
k:by amount	?E=d
k:by before	@H]M
k:by bill	?x/3
k:by bill not	Hg<;
k:by cancel	FE:g
k:by closed	JH?a
k:by contract	JDd<
k:by dated	9Ue:
k:by day	9B[P
k:by day tell	JH>c
k:by debit	PBd=
k:by debit money	8E[a
k:by debit permit	PLc6
k:by discount	GM9h
k:by dunning	XeB,
k:by ends	0C]K
k:by ends year	GMm2
k:by form	;GWU
k:by if	FL@a
k:by instalment	@DHc
k:by instalment money	EODa
k:by insurance money	ZKX3
k:by itself pay	GOe;
k:by lateby	BIDa
k:by money	1F[T
k:by money pay	;Fj8
k:by month	NE@a
k:by month owed	eME6
k:by must	BEl5
k:by not	aG(a
k:by not pay	?WLO
k:by notice	JZc8
k:by owed	dER9
k:by owed debit	ZNV;
k:by owed discount	GObA
k:by owed instalment	YN?Z
k:by owed money	fN=B
k:by owed please	9LYS
k:by owed we	/L[S
k:by owed you	FKf6
k:by paid	=E:j
k:by pay	S:_I
k:by pay money	?N=e
k:by pay we	ZG;T
k:by permit	bJa4
k:by please pay	aJK:
k:by premium	HcR7
k:by price	F8_G
k:by refund	]VN;
k:by refund debit	_K[2
k:by send	IF>b
k:by tell	7<Na
k:by unless	FK9j
k:by we	4RYO
k:by we discount	NN>b
k:by we not	Jg<:
k:by we pay	FJd>
k:by we you	@CWX
k:by year	M?6h
k:by you	Q>PR
k:by you can	7GaJ
k:by you ends	aF]6
k:by you insurance	AK?g
k:by you money	FNe>
k:by you month	[IR;
k:by you not	IZ@X
k:by you owed	<Me=
k:by you we	FNh7
k:can	6DZd
k:can _ already	;EUR
k:can _ amount	4<n=
k:can _ bill	R>aB
k:can _ cancel	LBAa
k:can _ day	LJ-s
k:can _ debit	G9fD
k:can _ dunning	H?l5
k:can _ from	6@l:
k:can _ if	G=aH
k:can _ instalment	?IfB
k:can _ lateby	HKaE
k:can _ money	WE=]
k:can _ month	BH7l
k:can _ not	Aa@N
k:can _ owed	<AeE
k:can _ pay	;@u3
k:can _ please	EJm6
k:can _ premium	A:eC
k:can _ price	HAg;
k:can _ refund	KKg5
k:can _ send	JMa@
k:can _ we	=^CV
k:can _ within	IDf?
k:can _ you	88dQ
k:can apply	A:L_
k:can bill	:JVQ
k:can bill you	@=M]
k:can by	U@LP
k:can by before	LIa=
k:can cancel	F2eH
k:can cancel by	MKc>
k:can cancel you	MM_?
k:can contract	MH9f
k:can cut	GJ>e
k:can debit	5Cl<
k:can from	9HUV
k:can from you	=LM[
k:can goeson	JN>b
k:can guarantee	IL>c
k:can instalment	IJe<
k:can insurance	WD9b
k:can money must	NPa?
k:can month	=FKa
k:can not	64Ih
k:can not owed	DHe@
k:can not pay	HJe:
k:can not please	KMc:
k:can owed	D?d>
k:can paid not	GJd<
k:can pay	.=Ya
k:can pay amount	<Km:
k:can pay debit	9HaH
k:can please	XF_;
k:can refund	CAu(
k:can refund you	EBo0
k:can send	FEi:
k:can subscri	GKe;
k:can tell	DFDa
k:can thanks	JNa@
k:can thanks you	JNa@
k:can visit	]FP<
k:can want	FDaC
k:can we	:@WX
k:can we not	N9eE
k:can we you	E=UT
k:can within day	MK<c
k:can within you	FMe:
k:can year	?Gd?
k:can you	2V[N
k:can you after	MK>b
k:can you before	JK@_
k:can you bill	H@XN
k:can you if	K@[K
k:can you instalment	AKh9
k:can you not	Dh=C
k:can you owed	FFd>
k:can you refund	KLb:
k:can you tell	IDbE
k:can you we	Ad6Q
k:can you within	LEm6
k:cancel	5ac8
k:cancel _ already	A;j?
k:cancel _ amount	:T_6
k:cancel _ apply	C7aL
k:cancel _ bill	?gP9
k:cancel _ by	X:a<
k:cancel _ contract	G=SW
k:cancel _ dated	DBh:
k:cancel _ day	>UTH
k:cancel _ debit	DOw"
k:cancel _ if	?Kk5
k:cancel _ instalment	IEaC
k:cancel _ insurance	;dDI
k:cancel _ lateby	>RPQ
k:cancel _ money	C>|%
k:cancel _ month	6UTM
k:cancel _ must	EIp.
k:cancel _ new	><hC
k:cancel _ not	>h*[
k:cancel _ notice	?<eI
k:cancel _ owed	@L_D
k:cancel _ pay	8Qv(
k:cancel _ period	E=l7
k:cancel _ premium	?Jl.
k:cancel _ send	;ZVB
k:cancel _ tell	<5Ta
k:cancel _ visit	HCc@
k:cancel _ we	V]]%
k:cancel _ within	FIq.
k:cancel _ you	>CdI
k:cancel after	:*~"
k:cancel after debit	@Cg:
k:cancel after not	N@f=
k:cancel after premium	C=e@
k:cancel after you	H?n1
k:cancel already	0w50
k:cancel amount	)Ye"
k:cancel amount bill	Lc@C
k:cancel amount money	NBh9
k:cancel amount owed	JaK7
k:cancel apply	CA@c
k:cancel before	QjX"
k:cancel before bill	Fi;I
k:cancel before debit	ZIh7
k:cancel before money	G:p4
k:cancel before owed	KCj6
k:cancel before send	FbA?
k:cancel before you	JV^6
k:cancel bill	?^_(
k:cancel bill money	GHd7
k:cancel bill pay	GAbF
k:cancel by	G?p7
k:cancel by day	MKp/
k:cancel by pay	C9m9
k:cancel by we	F@j5
k:cancel by you	E?@b
k:cancel can	V;SL
k:cancel can by	^H[7
k:cancel closed	Ld=9
k:cancel confirm	KDj4
k:cancel contract	D9_Q
k:cancel dated	?_BR
k:cancel day	;3[U
k:cancel day if	ECg;
k:cancel debit	)Kn3
k:cancel debit contract	KFe;
k:cancel debit notice	DUX=
k:cancel ends	7=Ja
k:cancel from	5fAH
k:cancel if	A>eB
k:cancel if premium	NMd:
k:cancel if you	F@cB
k:cancel instalment	=aLC
k:cancel lateby	W5x+
k:cancel lateby premium	I>e>
k:cancel money	;;~"
k:cancel money owed	L:p0
k:cancel money pay	M=h=
k:cancel month	MEAa
k:cancel must	D7]N
k:cancel must pay	K8NZ
k:cancel new	H^O?
k:cancel not	9y:4
k:cancel not cancel	LBj6
k:cancel not if	JZS6
k:cancel not owed	Kk7C
k:cancel not pay	7kF>
k:cancel not tell	@9dP
k:cancel not you	IPV;
k:cancel notice	G8XN
k:cancel owed	C5y2
k:cancel pay	>=cF
k:cancel pay within	FJh8
k:cancel pay you	LAbB
k:cancel please	:a^-
k:cancel please not	BeDB
k:cancel please pay	CSb2
k:cancel premium	BIp.
k:cancel premium money	G<XK
k:cancel premium not	La=C
k:cancel premium owed	DEi:
k:cancel received	6TEY
k:cancel rent	B]Q?
k:cancel starts	MFe<
k:cancel tell	WaL:
k:cancel visit	9FbK
k:cancel we	?83t
k:cancel we received	>BWQ
k:cancel within	BdT.
k:cancel within day	E_V7
k:cancel within lateby	G]L>
k:cancel you	=a_<
k:cancel you amount	La>J
k:cancel you bill	FV_1
k:cancel you contract	K@La
k:cancel you debit	GHk:
k:cancel you insurance	;e=N
k:cancel you not	Aa:T
k:cancel you owed	ABFa
k:cancel you pay	G1u5
k:cancel you received	DaDI
k:cancel you refund	LCeB
k:cancel you we	KaY8
k:cancel you within	NMa?
k:closed	,VAh
k:closed _ by	JIi8
k:closed _ money	GC<e
k:closed _ paid	OOd<
k:closed _ premium	]<Y9
k:closed amount	F@KZ
k:closed day	?GDe
k:closed from	DCDa
k:closed new	]@S8
k:closed not	Da=I
k:closed pay	MJa?
k:closed pay by	MJa?
k:closed tell	Db<B
k:closed we	CAEa
k:closed you	AV5b
k:confirm	BTf8
k:confirm _ money	3fF4
k:confirm money	B7dC
k:confirm pay	K4m6
k:confirm you	2fFM
k:confirm you money	8gB2
k:contract	7IJf
k:contract _ bill	>HSV
k:contract _ by	FBdD
k:contract _ day	EJ;f
k:contract _ ends	V:8T
k:contract _ money	2;[S
k:contract _ month	GIe@
k:contract _ not	a8@R
k:contract _ owed	MBe;
k:contract _ pay	KIl6
k:contract _ please	MFh:
k:contract _ premium	E^[3
k:contract _ you	V@PM
k:contract cancel not	IBbD
k:contract cancel owed	MBe;
k:contract cancel please	MFh:
k:contract cancel premium	IUa4
k:contract closed	NIf:
k:contract ends	:U?a
k:contract goeson	DK?b
k:contract if	D@I]
k:contract if you	NJc>
k:contract instalment	f=P5
k:contract lateby	OMb>
k:contract money	@8aK
k:contract month	CJ;g
k:contract not	=SaF
k:contract not bill	FN=]
k:contract owed	aJH>
k:contract pay	Y=RD
k:contract premium	Fi:5
k:contract price	FJ=d
k:contract renew	AD@e
k:contract tell	KGc=
k:contract we	BJFa
k:contract year	GH>a
k:cut	6DKj
k:cut _ amount	=FaF
k:cut _ cancel	C@WQ
k:cut _ day	MN>b
k:cut _ ends	AHm5
k:cut _ if	@a:T
k:cut _ money	F?aB
k:cut _ not	Cg2Q
k:cut _ pay	A=k>
k:cut _ you	BCeC
k:cut bill	G?ZN
k:cut bill pay	MLe8
k:cut by	BHCa
k:cut day	MMc=
k:cut from	<C9k
k:cut not	9SEa
k:cut not if	GdH:
k:cut not pay	F=UR
k:cut owed	?BNZ
k:cut pay	7@s5
k:cut received	?=f9
k:cut we	<=Ia
k:cut we pay	IIj0
k:cut you	Caa=
k:cut you amount	=GZO
k:cut you money	MBaA
k:cut you not	K_:V
k:cut you pay	HFh6
k:dated	EGLa
k:dated _ after	NNa?
k:dated _ debit	QLe6
k:dated _ not	Ga9X
k:dated _ pay	<MWT
k:dated _ send	HIc=
k:dated _ we	JL=d
k:dated _ you	Z9FW
k:dated amount	GL<d
k:dated bill	2@Kf
k:dated by	HFFb
k:dated can	@ZIO
k:dated cut	6FUX
k:dated debit	|F<'
k:dated ends	[AY@
k:dated form	@Ch:
k:dated lateby	<GN_
k:dated lateby pay	AJBf
k:dated leave	FKc=
k:dated not	7NPW
k:dated notice	IMEa
k:dated owed	]4c7
k:dated pay	<A[R
k:dated please	D^N@
k:dated thanks	<Ne=
k:dated we	GFaB
k:dated you	L9;f
k:day	K=Hj
k:day _ already	XL8a
k:day _ bill	iB8L
k:day _ contract	KFm6
k:day _ day	IK2n
k:day _ debit	8Kh?
k:day _ deliver	LK>b
k:day _ discount	M;bB
k:day _ form	>M^I
k:day _ from	UK9_
k:day _ guarantee	BIm0
k:day _ insurance	iH9@
k:day _ month	aJ5O
k:day _ paid	XIP>
k:day _ premium	]X=?
k:day _ starts	IIe;
k:day _ tell	<FNY
k:day _ visit	]K_4
k:day _ you	5TZN
k:day after	eD4Y
k:day after bill	gH9C
k:day already	<=Ha
k:day amount	UG]?
k:day amount money	;KbE
k:day bill	@dH@
k:day by	EI4o
k:day cancel	>?m9
k:day cancel contract	MLg9
k:day contract	KKo1
k:day dated	DJ>d
k:day dated bill	DJ?c
k:day debit	dEM5
k:day deliver	JL<d
k:day from	GCDb
k:day if	6?]Q
k:day lateby	LL5i
k:day money	4?=n
k:day month	YJ=U
k:day not	73r<
k:day not pay	]K:^
k:day notice	KL;f
k:day paid	jLS.
k:day pay	0D@q
k:day pay you	9LeH
k:day period	W^D?
k:day please	aGQ0
k:day send	Y?NK
k:day we	NGv*
k:day you	W?KS
k:day you form	>M^I
k:day you money	fN8X
k:day you not	DGaE
k:debit	cAW=
k:debit _ after	dG[+
k:debit _ amount	1CdQ
k:debit _ apply	8DaO
k:debit _ before	VH]8
k:debit _ bill	RAa3
k:debit _ by	GQf?
k:debit _ can	QIq,
k:debit _ contract	aI>R
k:debit _ discount	>J^H
k:debit _ ends	MaO7
k:debit _ form	5IgG
k:debit _ from	:Bl?
k:debit _ if	JT[=
k:debit _ itself	CJbA
k:debit _ money	IHf:
k:debit _ month	hFH:
k:debit _ must	ADgD
k:debit _ new	T?]@
k:debit _ not	PXO@
k:debit _ owed	KAl0
k:debit _ paid	<KX]
k:debit _ pay	a=Y1
k:debit _ period	ELb>
k:debit _ permit	aIT4
k:debit _ please	FEr4
k:debit _ premium	NEaC
k:debit _ rent	QFY;
k:debit _ send	6Ip>
k:debit _ subscri	YJe4
k:debit _ tell	_9Y%
k:debit _ valid	]B?Q
k:debit _ within	FLo1
k:debit _ year	gDM7
k:debit _ you	[Fm"
k:debit already	c::R
k:debit already bill	n@49
k:debit already send	9Ki@
k:debit amount	G9t*
k:debit amount ends	>Mg:
k:debit amount money	OJX8
k:debit amount owed	8Ik;
k:debit amount you	bIBE
k:debit apply	=Ta=
k:debit before	h=F@
k:debit before please	NNaA
k:debit bill	GY_6
k:debit bill pay	LNk7
k:debit bill you	WKQ;
k:debit by	?Sc=
k:debit by you	?[NK
k:debit can we	ALe9
k:debit can you	NFaA
k:debit cancel please	IIcD
k:debit closed	Ee==
k:debit contract	TEd;
k:debit cut	CKcJ
k:debit dated	aB=F
k:debit day	jGO(
k:debit day after	hJC4
k:debit day pay	7Ml5
k:debit day you	ZOS?
k:debit deliver	?KQW
k:debit discount	>Fm3
k:debit discount you	7Hl8
k:debit ends	SIl#
k:debit ends money	8IfN
k:debit ends not	A>i>
k:debit ends please	FKaE
k:debit ends we	DFj3
k:debit ends you	AKeL
k:debit form	LJa>
k:debit from	B<q7
k:debit from please	BMc?
k:debit from you	_7R7
k:debit goeson	VH]:
k:debit goeson not	IOh:
k:debit goeson please	ZJO;
k:debit goeson you	>I]P
k:debit guarantee	8bO)
k:debit guarantee not	=0p6
k:debit if you	FMf?
k:debit insurance	KDa>
k:debit insurance money	:Li<
k:debit itself	^>U=
k:debit itself money	3NkA
k:debit itself not	58aU
k:debit lateby	eAU5
k:debit lateby day	ZM;O
k:debit leave	LW@R
k:debit money	u8C;
k:debit money apply	?JeE
k:debit money month	cLY3
k:debit money not	:=VW
k:debit money owed	@M]L
k:debit money pay	aKCH
k:debit money please	?K_M
k:debit money you	SGZ3
k:debit month	lA=A
k:debit month not	ZGQ3
k:debit month you	bKC@
k:debit must	BIi8
k:debit new	dF^(
k:debit new bill	6HkJ
k:debit not	H1cN
k:debit not cancel	K@h:
k:debit not must	9Er5
k:debit not pay	v34H
k:debit not please	AGp9
k:debit not tell	ELbC
k:debit not we	LFj.
k:debit not you	[@HL
k:debit owed	4<eT
k:debit owed money	?Kg;
k:debit owed you	AMaI
k:debit paid	oG56
k:debit pay	,8|>
k:debit pay by	BIn7
k:debit pay discount	NNd8
k:debit pay itself	?LbF
k:debit pay not	UDi;
k:debit permit	T:ML
k:debit permit debit	FGi0
k:debit permit ends	KDa-
k:debit please	;B}(
k:debit please pay	8Dm<
k:debit please you	QIm+
k:debit premium	6Fq1
k:debit received	:Hu*
k:debit refund	4Sp-
k:debit renew	kED2
k:debit rent	EGl&
k:debit send	YV>G
k:debit send form	?Ih?
k:debit send not	gG:>
k:debit send we	SE7d
k:debit starts	DKn3
k:debit starts please	KM_@
k:debit subscri	ZMa;
k:debit tell	g<DF
k:debit tell you	AJaE
k:debit thanks	gI@>
k:debit thanks you	gI@>
k:debit unless	VFT<
k:debit unless you	VFT<
k:debit we month	=IO[
k:debit we not	HT@^
k:debit we pay	aN@U
k:debit we please	TIa1
k:debit we you	aHIB
k:debit within	>Lu0
k:debit within day	ENg9
k:debit year	ZU_/
k:debit you	bBa4
k:debit you already	QLT?
k:debit you amount	8J[W
k:debit you bill	M@h/
k:debit you day	PN<Y
k:debit you debit	N@WI
k:debit you insurance	]A<O
k:debit you money	A<hH
k:debit you month	rI80
k:debit you must	LIa<
k:debit you pay	2KgK
k:debit you permit	]KO9
k:debit you please	WMV9
k:debit you rent	QFY;
k:debit you send	;JfD
k:debit you tell	^6P+
k:debit you we	]GO6
k:deliver	>5Jl
k:deliver _ by	BN@c
k:deliver _ pay	9;w'
k:deliver _ you	8Oo.
k:deliver after	?=e@
k:deliver after pay	B?n.
k:deliver already	?JZL
k:deliver day	8KNa
k:deliver money	%7lH
k:deliver we	RM:a
k:deliver you	8CTY
k:deliver you pay	JFe8
k:discount	9OaN
k:discount _ amount	DaCB
k:discount _ apply	HCa@
k:discount _ bill	<Mf?
k:discount _ if	?IdH
k:discount _ money	=TUC
k:discount _ month	6>{+
k:discount _ owed	C_?M
k:discount _ pay	FLBc
k:discount _ within	MNe:
k:discount _ year	.D{*
k:discount _ you	88q2
k:discount already	4>cJ
k:discount amount	9iD8
k:discount amount money	EVR:
k:discount apply	4oG(
k:discount bill	IGaC
k:discount by	VI9a
k:discount debit	B@Ba
k:discount free	FCf;
k:discount if	FId>
k:discount money	H*dC
k:discount money bill	=Hi9
k:discount money month	;KfE
k:discount money year	ALl4
k:discount not	D7aH
k:discount pay	+3kE
k:discount pay within	MNe:
k:discount pay year	8Dk7
k:discount you	QSa6
k:discount you amount	DaCB
k:dunning	K?KZ
k:dunning _ amount	T>^5
k:dunning _ by	MNf9
k:dunning _ can	HJ>e
k:dunning _ from	]J@R
k:dunning _ not	FEAb
k:dunning _ send	eM>=
k:dunning _ we	^D<N
k:dunning _ you	WQZ7
k:dunning amount	DWY<
k:dunning can	8?bG
k:dunning closed	MaA@
k:dunning dated	fF4>
k:dunning dated send	eM>=
k:dunning free	ECb>
k:dunning insurance you	[FW8
k:dunning money	CG<h
k:dunning not	a?5]
k:dunning not we	aEAA
k:dunning premium	cG@=
k:dunning price	CMCa
k:dunning send	?[Z6
k:dunning we	YD6_
k:dunning you	aC._
k:ends _ amount	aaS5
k:ends _ before	YLa7
k:ends _ contract	LM>b
k:ends _ debit	hDP.
k:ends _ from	XFW<
k:ends _ insurance	Q]=D
k:ends _ itself	nH=8
k:ends _ money	@Dg?
k:ends _ must	LKb;
k:ends _ not	4YZG
k:ends _ owed	=HBc
k:ends _ paid	@HCc
k:ends _ pay	LBp3
k:ends _ please	U]<K
k:ends _ received	cOI8
k:ends _ rent	]NZ9
k:ends _ subscri	=Fm7
k:ends _ we	Q:g8
k:ends _ you	=3q<
k:ends before	F[S?
k:ends bill	<5jD
k:ends by	AY:a
k:ends can	KH=b
k:ends can you	MH@_
k:ends cancel	G4fH
k:ends cancel not	I9j8
k:ends contract	FH;e
k:ends dated	DICa
k:ends day	?GUV
k:ends debit	aMFE
k:ends debit itself	pJB.
k:ends debit not	<GL[
k:ends from	FIAa
k:ends if	NH5d
k:ends itself	[JW9
k:ends money	I9fC
k:ends money debit	dLE9
k:ends month	Q>PO
k:ends new	dG<>
k:ends not	9?s7
k:ends owed	@AaG
k:ends pay	T;q*
k:ends pay we	JMe9
k:ends period	=AYS
k:ends please	2Dq>
k:ends please pay	=Ji>
k:ends premium	?aJH
k:ends premium not	La=V
k:ends renew	3GiD
k:ends rent	cNC@
k:ends subscri	Ie;;
k:ends subscri not	Ie;;
k:ends we not	DEe<
k:ends year	DGh>
k:ends you amount	TDa8
k:ends you from	PI[>
k:ends you insurance	Q]=D
k:ends you new	HV_9
k:ends you not	Ka?Y
k:ends you subscri	=Fm7
k:ends you we	]<X;
k:first:after	)I?r
k:first:already	N8?f
k:first:amount	AU%t
k:first:apply	D1U_
k:first:before	Aa6d
k:first:bill	BFEi
k:first:born	.:6v
k:first:by	ET&k
k:first:can	"GBv
k:first:cancel	2aJF
k:first:closed	2K1t
k:first:confirm	1bQI
k:first:contract	5M9k
k:first:cut	"PKf
k:first:dated	=F6o
k:first:day	@4>q
k:first:debit	A;Hj
k:first:deliver	?*Fn
k:first:discount	6RST
k:first:dunning	E6/w
k:first:ends	+;Hw
k:first:form	C>Dg
k:first:free	-WIV
k:first:from	9H0x
k:first:goeson	SO<W
k:first:guarantee	/_RO
k:first:if	9>Mp
k:first:instalment	<8Fj
k:first:insurance	6B?s
k:first:itself	U2@Z
k:first:lateby	<H9k
k:first:leave	@?TV
k:first:money	5J=w
k:first:month	475~
k:first:must	*5>v
k:first:new	F<#y
k:first:not	/SJg
k:first:notice	J<=g
k:first:offer	&_3R
k:first:owed	?;9{
k:first:paid	d7"W
k:first:pay	R6>p
k:first:period	@>3x
k:first:permit	,KDn
k:first:please	8L.~
k:first:premium	LE'v
k:first:price	OF0f
k:first:received	Y:6a
k:first:refund	"aTR
k:first:renew	>O:f
k:first:rent	<;+~
k:first:send	<G@i
k:first:starts	"J<r
k:first:subscri	PB7f
k:first:tell	2K;t
k:first:thanks	?B"{
k:first:trial	-^GK
k:first:undefined	;I1y
k:first:unless	Q7-n
k:first:visit	/HJg
k:first:want	3AKe
k:first:we	ID8r
k:first:week	;9.s
k:first:within	?T2k
k:first:year	%8Gu
k:first:you	FG=s
k:form	=8Y_
k:form _ amount	BKbE
k:form _ bill	BKdA
k:form _ debit	9Em:
k:form _ from	4L_V
k:form _ month	LLb:
k:form _ not	FCgC
k:form _ price	EKc>
k:form _ tell	]Aa4
k:form _ year	ZEY7
k:form apply	;GbR
k:form bill	_=EL
k:form by	CI<f
k:form debit	?Fs+
k:form deliver	JMa@
k:form not	S@PT
k:form owed	UI@Z
k:form pay	aC]3
k:form send	@Hn9
k:form send you	ALbB
k:form valid	I>PX
k:form we	=Gn3
k:form we not	NKf8
k:form within	MJ=c
k:form you	I>_K
k:form you amount	BKbE
k:form you tell	^AV8
k:free	'YOW
k:free _ day	KI;e
k:free _ money	D@p1
k:free _ owed	Gca0
k:free _ year	LJaA
k:free by day	KI;d
k:free money	KdA@
k:free not	HaX/
k:free trial	NJc<
k:from _ already	BK5k
k:from _ amount	aGO>
k:from _ bill	-DnK
k:from _ can	YJ8b
k:from _ contract	ZG=P
k:from _ dated	NFb@
k:from _ day	cEBG
k:from _ debit	:A?m
k:from _ dunning	[F>S
k:from _ ends	@LcI
k:from _ insurance	6<fK
k:from _ itself	=GbG
k:from _ lateby	:DZS
k:from _ money	q1T-
k:from _ new	9Dp6
k:from _ notice	gLF<
k:from _ pay	^G[5
k:from _ period	:FaM
k:from _ please	UBY<
k:from _ premium	4Ul5
k:from _ refund	jB>8
k:from _ send	bI<N
k:from _ tell	UG;_
k:from _ we	EGg=
k:from _ year	0@m=
k:from _ you	T=m.
k:from after	SL>^
k:from already	:FFi
k:from amount	4KiJ
k:from bill	[1OK
k:from bill year	9Dg;
k:from bill you	CFbB
k:from by	I7k8
k:from by we	EKaB
k:from debit	MD]?
k:from debit amount	ULP<
k:from dunning	gG>>
k:from form	@K[M
k:from if	@LS[
k:from instalment	YKe7
k:from insurance	]CR8
k:from lateby	:DPa
k:from lateby bill	GJb>
k:from money	a?:S
k:from money amount	WJY9
k:from money pay	ZKb9
k:from month	=A:h
k:from new	0Cu@
k:from new bill	2Fq>
k:from new ends	6MiD
k:from new period	<Lg=
k:from not	S^>M
k:from not notice	hLK8
k:from not pay	8Y]@
k:from owed	JL=b
k:from pay	7Qj7
k:from pay you	8Di?
k:from period	;EfB
k:from please	FJo*
k:from please pay	DNaC
k:from premium	R=_<
k:from received not	LJk3
k:from refund	aAP8
k:from refund you	gE:?
k:from rent	l=@6
k:from send	dD=D
k:from tell	DG<c
k:from we	D=aS
k:from we premium	7Gj:
k:from year new	IKd<
k:from you after	eMT4
k:from you can	]J?Z
k:from you contract	[G=N
k:from you day	aFEG
k:from you debit	?H;j
k:from you from	dH@;
k:from you insurance	7=hF
k:from you itself	?GcD
k:from you lateby	:DZS
k:from you money	m;H9
k:from you new	5GjB
k:from you paid	UGX;
k:from you pay	mA<H
k:from you please	LCe3
k:from you refund	jB>8
k:from you send	bI<N
k:from you tell	WI@Y
k:from you we	LLf4
k:goeson	T@MT
k:goeson _ bill	BGAd
k:goeson _ can	K]?T
k:goeson _ if	LKa@
k:goeson _ itself	:Mi?
k:goeson _ money	ZUO9
k:goeson _ not	SX2b
k:goeson _ owed	Y_9G
k:goeson _ paid	aGK4
k:goeson _ pay	Q6XI
k:goeson _ please	DGi7
k:goeson _ price	]G@N
k:goeson _ renew	aEAC
k:goeson _ we	XC@X
k:goeson bill	;hH9
k:goeson by	NH>Y
k:goeson debit	fCM1
k:goeson dunning	JI?_
k:goeson from	:H:i
k:goeson insurance	[?P6
k:goeson itself	HL?_
k:goeson lateby	aL5M
k:goeson money	]WP3
k:goeson money owed	Ja>E
k:goeson month	dJ;H
k:goeson not	R&nB
k:goeson not pay	@?eG
k:goeson owed	99]P
k:goeson pay	IBp,
k:goeson pay you	DLaB
k:goeson please	VIU;
k:goeson received	?CfC
k:goeson we	J=WP
k:goeson we money	CBj4
k:goeson year	=L?f
k:goeson you	Y9OK
k:goeson you money	F^L8
k:goeson you paid	XGQ;
k:goeson you pay	O:NR
k:goeson you we	aHK<
k:guarantee _ bill	FNZ:
k:guarantee _ can	LJf:
k:guarantee _ day	ONc;
k:guarantee _ debit	=SU;
k:guarantee _ from	BFBe
k:guarantee _ if	85mA
k:guarantee _ money	EeN/
k:guarantee _ pay	W:Y-
k:guarantee _ price	Ah8:
k:guarantee _ send	?KNY
k:guarantee _ year	5HeP
k:guarantee amount	d=9R
k:guarantee bill	NQZ0
k:guarantee cancel	LIc<
k:guarantee cut day	ONc;
k:guarantee debit	@j7;
k:guarantee discount	Fa<J
k:guarantee free	?g;8
k:guarantee if	GEbB
k:guarantee insurance	:JaU
k:guarantee money	[MV7
k:guarantee month	>>=f
k:guarantee not	+b]%
k:guarantee not bill	7Oa<
k:guarantee not can	LJf:
k:guarantee not debit	=SU;
k:guarantee not if	>7fE
k:guarantee not price	Ga>F
k:guarantee pay you	ELaF
k:guarantee period	a?Q:
k:guarantee year	2:0s
k:guarantee you	]TH:
k:guarantee you pay	_=N.
k:guarantee you send	?KNY
k:if _ after	CGe?
k:if _ already	8Pg=
k:if _ amount	9CcL
k:if _ bill	<?WW
k:if _ by	@FUU
k:if _ can	JI8g
k:if _ cut	KL>b
k:if _ dated	AJ@e
k:if _ day	SAa?
k:if _ debit	>Aw1
k:if _ dunning	RJ<a
k:if _ ends	YFa6
k:if _ goeson	L;fA
k:if _ guarantee	aE=J
k:if _ instalment	>BaG
k:if _ itself	;H]T
k:if _ lateby	@FaE
k:if _ leave	YL9Y
k:if _ month	RD4i
k:if _ must	@JPX
k:if _ new	WIb9
k:if _ not	FL0s
k:if _ owed	KBEa
k:if _ paid	,;W^
k:if _ pay	)?hN
k:if _ please	SH?a
k:if _ premium	L?a@
k:if _ refund	KBi)
k:if _ subscri	9G_P
k:if _ tell	C;@i
k:if _ we	J?YN
k:if _ within	ML?a
k:if already day	aK@U
k:if already debit	>LdC
k:if already not	I]8a
k:if already paid	-B^N
k:if already pay	FEn2
k:if amount	M7OZ
k:if amount you	Y?W@
k:if apply	@EVR
k:if before	;:_M
k:if bill	,:~2
k:if bill already	ADf:
k:if bill debit	7MfI
k:if by	>D8n
k:if by day	MN?a
k:if by ends	LNa@
k:if can	<BO]
k:if cancel	5;cK
k:if cancel after	LKc=
k:if confirm	G6eC
k:if cut	AaL>
k:if cut you	ERZ<
k:if day	aIEM
k:if debit	e=EC
k:if debit day	6NiF
k:if debit money	eM@@
k:if debit not	@KaJ
k:if debit pay	NNd8
k:if debit we	aM?S
k:if discount	]?a4
k:if discount you	cGD>
k:if dunning	aI8M
k:if ends	_K@M
k:if goeson	?KBb
k:if lateby	gEB>
k:if lateby day	^MQ9
k:if money already	UId6
k:if money not	NN?a
k:if month	n@'M
k:if must we	ONb>
k:if not	=W+q
k:if not by	EJEa
k:if not paid	LL;e
k:if not pay	46Cg
k:if not received	Ga9T
k:if not we	GE>d
k:if owed you	eJA8
k:if paid	<GI_
k:if paid after	FHaB
k:if paid before	IK?b
k:if paid by	HM@e
k:if pay	"GkO
k:if pay by	ILaB
k:if pay you	30jD
k:if premium	>DI]
k:if received	>8Hb
k:if received pay	H?LY
k:if refund	A;I^
k:if renew	UC8[
k:if renew if	eMC?
k:if renew you	DJc?
k:if send	CE{"
k:if starts	FHaB
k:if tell	@@Gb
k:if unless	VLa:
k:if visit	@GRW
k:if want	N4[I
k:if want you	F6fC
k:if we	AB9p
k:if we you	FLBa
k:if within day	MLa>
k:if year	H;H^
k:if year from	aMBE
k:if you	LGaF
k:if you already	0;aR
k:if you amount	E@aJ
k:if you by	KM>c
k:if you can	LM=c
k:if you day	aKU=
k:if you debit	ICc=
k:if you ends	CLaF
k:if you instalment	>BfB
k:if you paid	=:TX
k:if you pay	,LeH
k:if you please	KJ=d
k:if you refund	KBi)
k:if you renew	_OS=
k:if you subscri	<M[R
k:if you we	?II_
k:instalment	G=XX
k:instalment _ after	rE64
k:instalment _ amount	H=bD
k:instalment _ before	HJaA
k:instalment _ by	SaK>
k:instalment _ can	KLg9
k:instalment _ debit	lI@1
k:instalment _ from	IIh8
k:instalment _ if	VDg2
k:instalment _ itself	fK;A
k:instalment _ money	IHBa
k:instalment _ new	gK;>
k:instalment _ not	MD;e
k:instalment _ paid	Da?P
k:instalment _ pay	O=l1
k:instalment _ premium	<K^L
k:instalment _ year	>ISX
k:instalment _ you	hB[3
k:instalment already	,>fI
k:instalment already ends	KDcB
k:instalment already money	HMc?
k:instalment amount	>DcG
k:instalment amount you	SN>Y
k:instalment apply	E<aH
k:instalment bill	[:;W
k:instalment by	aI^9
k:instalment can	7FNe
k:instalment cancel	:Yq%
k:instalment cancel amount	K<g<
k:instalment day	bG2J
k:instalment debit	kGN-
k:instalment debit itself	cM?A
k:instalment debit month	gNB;
k:instalment debit you	fM;D
k:instalment ends	p9I/
k:instalment from	mMB6
k:instalment from you	kN@6
k:instalment goeson	ABcE
k:instalment if	<FZR
k:instalment if pay	<Ll6
k:instalment leave	VNa<
k:instalment money	B;Oa
k:instalment money by	FO@e
k:instalment money month	>NFc
k:instalment money owed	UM>[
k:instalment month	QL:a
k:instalment new	?OaT
k:instalment not from	=Lf>
k:instalment not paid	Jb:S
k:instalment not you	?EVT
k:instalment notice	;a=E
k:instalment owed	H@Bc
k:instalment owed instalment	HKb?
k:instalment pay	5<q=
k:instalment pay you	HNj7
k:instalment please	?C]J
k:instalment please pay	?Dh;
k:instalment premium	DD<f
k:instalment received	#?q=
k:instalment received money	@IIY
k:instalment received pay	@N_B
k:instalment we	fG4N
k:instalment year	AEk9
k:instalment you	W=ZD
k:instalment you new	gK;>
k:instalment you pay	UG@U
k:instalment you we	bK]0
k:insurance	O@Ha
k:insurance _ already	XF_/
k:insurance _ amount	aEY0
k:insurance _ by	5Jq4
k:insurance _ debit	eFS&
k:insurance _ ends	=LAf
k:insurance _ from	Jc?>
k:insurance _ if	BDbG
k:insurance _ insurance	aFW:
k:insurance _ itself	@MD_
k:insurance _ money	;DeF
k:insurance _ must	Q[=X
k:insurance _ not	j(X6
k:insurance _ owed	V@^8
k:insurance _ pay	aTO9
k:insurance _ please	KNn2
k:insurance _ premium	Km94
k:insurance _ refund	1EmE
k:insurance _ renew	;K9j
k:insurance _ send	aJBF
k:insurance _ tell	;FcH
k:insurance _ we	h>5K
k:insurance _ you	]?V?
k:insurance already	VE3a
k:insurance already we	YK8T
k:insurance amount you	aFM@
k:insurance apply	G^@N
k:insurance apply premium	Ma<F
k:insurance before	?4dL
k:insurance bill	hMP"
k:insurance bill you	=@dL
k:insurance by	h=Q5
k:insurance by pay	bJK;
k:insurance by you	VHa:
k:insurance can refund	LNa>
k:insurance cancel	=]_2
k:insurance cancel from	Kc?<
k:insurance cancel if	MLd;
k:insurance cancel pay	KEp+
k:insurance cancel premium	GaI7
k:insurance dated	AZ_7
k:insurance ends	9EO]
k:insurance from	3^MQ
k:insurance if renew	<K9i
k:insurance instalment	aIAF
k:insurance itself	4EEh
k:insurance leave	:MCh
k:insurance money	H>z"
k:insurance money debit	]HR5
k:insurance money pay	FBaB
k:insurance money please	KNn2
k:insurance money you	]HU(
k:insurance not owed	FAbI
k:insurance not you	BIEb
k:insurance owed money	HOe;
k:insurance paid amount	aKS0
k:insurance paid by	@MaA
k:insurance paid money	5KaD
k:insurance pay	_:^3
k:insurance pay already	[GM>
k:insurance pay not	NIY@
k:insurance pay we	aD9L
k:insurance pay you	UHX3
k:insurance please	DKbA
k:insurance please pay	DKbA
k:insurance premium	Na1K
k:insurance premium pay	Ud94
k:insurance price	XB:U
k:insurance refund	5?Hd
k:insurance renew	>F6m
k:insurance send	HFaC
k:insurance tell	IN>b
k:insurance we paid	BOd;
k:insurance we pay	aHEB
k:insurance year	U?EY
k:insurance year premium	FCaD
k:insurance you	R<LY
k:insurance you debit	PKa;
k:insurance you insurance	_J=I
k:insurance you not	b<HG
k:insurance you refund	2FgI
k:insurance you we	REa@
k:itself	a>MJ
k:itself _ amount	ILj4
k:itself _ before	CI@a
k:itself _ bill	^FJ@
k:itself _ by	<MVU
k:itself _ debit	dK@@
k:itself _ ends	WN>[
k:itself _ money	;Hl<
k:itself _ new	^OM?
k:itself _ paid	AKi4
k:itself _ permit	iM8@
k:itself _ send	aIX2
k:itself _ tell	bN?G
k:itself _ we	9AJ_
k:itself _ year	EKbE
k:itself bill	AGbA
k:itself can	CMbB
k:itself debit amount	=Mh:
k:itself debit money	6Iq2
k:itself debit not	aJC<
k:itself debit we	=AEa
k:itself ends	fE:>
k:itself insurance	BM=c
k:itself money	SBk1
k:itself must	DJh6
k:itself not	6/mL
k:itself not pay	fD:?
k:itself not you	@HG^
k:itself owed	bMO;
k:itself paid	hK;=
k:itself pay	P@m"
k:itself pay bill	<IfB
k:itself pay permit	iM8@
k:itself please	aEK7
k:itself renew	aE5M
k:itself tell	eK8E
k:last:after	=F2v
k:last:already	9A:v
k:last:amount	8S8k
k:last:apply	JHDa
k:last:before	A7;z
k:last:bill	4S6r
k:last:born	27:r
k:last:by	=E?o
k:last:can	=U/p
k:last:cancel	.W-l
k:last:closed	'MLc
k:last:confirm	c>GL
k:last:contract	;<;s
k:last:cut	M/0t
k:last:dated	:K=o
k:last:day	?9Dp
k:last:debit	YD3c
k:last:deliver	N;4m
k:last:discount	I6<n
k:last:dunning	/2Vd
k:last:ends	BP5l
k:last:form	7<Ji
k:last:free	&S;d
k:last:from	KA0r
k:last:goeson	BL?f
k:last:guarantee	B@Ef
k:last:if	1M=q
k:last:instalment	0@@s
k:last:insurance	E=,z
k:last:itself	W6;a
k:last:lateby	U1-j
k:last:leave	60Dv
k:last:money	:JYa
k:last:month	N?4p
k:last:must	QD4f
k:last:new	+Q)v
k:last:not	/N<x
k:last:notice	E2Dm
k:last:offer	@Z'S
k:last:owed	2GPj
k:last:paid	O5Db
k:last:pay	JFAh
k:last:period	C7=o
k:last:permit	J;1m
k:last:please	?TB^
k:last:premium	&J?w
k:last:price	3WEa
k:last:received	G+8s
k:last:refund	HB.t
k:last:renew	MD8_
k:last:rent	C6Do
k:last:send	9V:e
k:last:starts	.K4r
k:last:subscri	8:%~
k:last:tell	G@<n
k:last:thanks	K6L[
k:last:trial	%h"Q
k:last:undefined	;I1y
k:last:unless	<@RY
k:last:valid	M]9Q
k:last:visit	<=(|
k:last:want	/3Jj
k:last:we	CR2m
k:last:week	&78y
k:last:within	%-Ug
k:last:year	A93~
k:last:you	EE9v
k:lateby	DBIc
k:lateby _ amount	XBa5
k:lateby _ before	B@RV
k:lateby _ bill	[@V;
k:lateby _ by	DJbB
k:lateby _ closed	FFo3
k:lateby _ cut	ILAa
k:lateby _ day	EGe<
k:lateby _ ends	<I@g
k:lateby _ from	X>GU
k:lateby _ if	TG9]
k:lateby _ money	<=z0
k:lateby _ not	@^PC
k:lateby _ owed	M@g;
k:lateby _ paid	JOe:
k:lateby _ pay	=>[T
k:lateby _ period	^GK@
k:lateby _ received	1H[R
k:lateby _ rent	IHp.
k:lateby _ tell	GE>f
k:lateby _ we	Ui.>
k:lateby _ you	ZR*_
k:lateby amount	C<dD
k:lateby bill	W2aC
k:lateby bill money	=Bi@
k:lateby by	AL=i
k:lateby dated	=G=p
k:lateby day before	MOa?
k:lateby day pay	?F9j
k:lateby day you	_Ia6
k:lateby ends	@Gk6
k:lateby money	;f>G
k:lateby money you	?aIK
k:lateby month	@CiE
k:lateby month cancel	NMd=
k:lateby month rent	JHj4
k:lateby month you	NNAa
k:lateby owed	U_)M
k:lateby owed send	LNd:
k:lateby pay	%7Of
k:lateby pay closed	FIk6
k:lateby pay day	MO>b
k:lateby pay money	.Fw.
k:lateby pay received	8IaM
k:lateby pay we	^L?G
k:lateby period	EBn2
k:lateby period pay	FCo1
k:lateby please	NLb>
k:lateby premium	RN[;
k:lateby received	4FWW
k:lateby rent	8?p5
k:lateby tell	><1n
k:lateby visit	>eB=
k:lateby we	YX8N
k:lateby within	HHc<
k:lateby year	;@P^
k:lateby you	Y7EV
k:lateby you amount	IEa@
k:lateby you bill	[@Y3
k:leave	O<PV
k:leave _ after	@JO[
k:leave _ bill	_GM=
k:leave _ by	dG^6
k:leave _ day	FKb@
k:leave _ form	/HkE
k:leave _ not	:=;j
k:leave _ pay	8Cu0
k:leave _ you	PAa9
k:leave form	dEA@
k:leave from	gFU*
k:leave from you	bKK;
k:leave money	3@cN
k:leave money pay	LGh8
k:leave money you	<I^N
k:leave not	+GhT
k:leave not form	/HkE
k:leave pay	Eh4Q
k:leave premium	<Ah<
k:leave we	9:iA
k:leave you	H?WP
k:leave you after	@LaU
k:money _ after	=IaL
k:money _ already	aH?K
k:money _ amount	Z7RI
k:money _ apply	WLa?
k:money _ before	;FJb
k:money _ bill	Z>e1
k:money _ by	OHAb
k:money _ can	^Da=
k:money _ debit	hIO8
k:money _ discount	NHa=
k:money _ dunning	bd;/
k:money _ ends	eR3D
k:money _ from	dBR8
k:money _ goeson	:IRY
k:money _ guarantee	ALbH
k:money _ insurance	B?Af
k:money _ itself	aNC@
k:money _ lateby	IGFa
k:money _ money	BFcE
k:money _ month	bBL@
k:money _ must	BJn5
k:money _ new	m>_&
k:money _ not	>^;^
k:money _ paid	IT0j
k:money _ permit	^H:H
k:money _ please	=9jG
k:money _ received	=D<k
k:money _ refund	[NS@
k:money _ renew	aMJA
k:money _ send	LQe:
k:money _ tell	o@5:
k:money _ thanks	<NcB
k:money _ you	aLFE
k:money after	SB^>
k:money already	h4^+
k:money already amount	A<dF
k:money already money	ECbE
k:money already month	QIa3
k:money already paid	@MAc
k:money already you	kM>9
k:money amount	:>Ng
k:money amount after	;Md>
k:money amount money	V=WA
k:money amount must	MM_@
k:money amount owed	MY,b
k:money amount pay	8FVW
k:money apply	3>iF
k:money apply amount	GHbA
k:money before	N;YJ
k:money bill	9UQU
k:money bill money	Bb>A
k:money by owed	eME<
k:money by we	GJb?
k:money can	WE:a
k:money cancel	=9_Q
k:money closed	=AYP
k:money dated	CKDc
k:money debit	aJ(R
k:money debit ends	lIA1
k:money debit money	:G^a
k:money debit month	aLDA
k:money debit not	UF;Q
k:money debit refund	IVa8
k:money deliver	>H7m
k:money deliver money	DM>c
k:money discount	>GVZ
k:money dunning	AJAf
k:money ends	^A;R
k:money ends you	lI@5
k:money from	hBE?
k:money from we	bI?A
k:money from you	[F=P
k:money goeson	?I<h
k:money if	cC,Y
k:money if not	MEAa
k:money if pay	EK<c
k:money if you	aJ9P
k:money instalment	PF?^
k:money insurance	J?9f
k:money insurance bill	aDFA
k:money lateby	:G@m
k:money lateby money	GICa
k:money leave	lDQ2
k:money leave money	DFaD
k:money leave you	kH=9
k:money month	qOP)
k:money month lateby	ANEd
k:money month money	aNDC
k:money month not	?aEB
k:money month pay	=NcC
k:money month you	TM_4
k:money new	J3WZ
k:money not	"tFH
k:money not by	ILBb
k:money not debit	8OaM
k:money not dunning	LfD8
k:money not from	=Id>
k:money not paid	CZ,e
k:money not pay	2Ub>
k:money not you	-ac-
k:money owed	;IZV
k:money owed amount	HNAa
k:money owed by	EK1t
k:money owed debit	V_=A
k:money owed you	?KQY
k:money paid	EH:m
k:money paid money	BNEe
k:money paid pay	]NJ=
k:money pay amount	JNf;
k:money pay by	;FXQ
k:money pay not	Gb:N
k:money pay owed	IMGa
k:money pay received	CK?c
k:money pay we	:I_G
k:money pay within	MNa@
k:money pay you	=ETW
k:money period	@KJa
k:money permit	^G;M
k:money permit you	cL?A
k:money please	6Y[I
k:money please send	HGh8
k:money please you	<]TD
k:money premium	@7eH
k:money premium apply	MMbB
k:money premium money	B;v*
k:money price	PH>a
k:money received	-CPd
k:money received thanks	<Nd?
k:money received you	?IbL
k:money refund	_:EM
k:money rent	-Ak:
k:money rent money	6Ak6
k:money send after	HNc;
k:money send owed	3J_G
k:money starts	8MFk
k:money subscri	=FEd
k:money tell	bN6I
k:money thanks	XBa6
k:money thanks you	?JAg
k:money visit	>??e
k:money we	[a7A
k:money we from	dE;A
k:money we not	;HdJ
k:money we owed	NLaC
k:money we send	FYS@
k:money we you	gD=E
k:money week	]HV:
k:money week by	hK?6
k:money within	HI@a
k:money year	bDR<
k:money year debit	iI::
k:money year you	YMU8
k:money you	fCQ<
k:money you amount	lE46
k:money you before	?EUS
k:money you bill	7Hp9
k:money you debit	c=W7
k:money you from	nM=2
k:money you if	^D>M
k:money you insurance	;M;i
k:money you money	2DJf
k:money you month	aLA?
k:money you must	BLi8
k:money you new	WCh1
k:money you not	EY=Z
k:money you paid	^K=Q
k:money you pay	G@h<
k:money you permit	gIB:
k:money you please	C;j>
k:money you tell	gA:C
k:money you we	aJDG
k:month	Q>Ch
k:month _ amount	^EN>
k:month _ before	aD<G
k:month _ can	FI=c
k:month _ cancel	LL=a
k:month _ contract	MO=c
k:month _ day	SM;_
k:month _ form	aKCA
k:month _ from	ZJe3
k:month _ money	V@OL
k:month _ month	VJ;Y
k:month _ not	S@ZF
k:month _ owed	BEh@
k:month _ pay	S>d:
k:month _ price	RO^@
k:month after	JG<f
k:month before	HD>d
k:month bill	3D[V
k:month by	?KNd
k:month by owed	HNaF
k:month closed	F3Qc
k:month ends	E@3k
k:month from you	OJc:
k:month guarantee	Y@RG
k:month if not	ON;e
k:month instalment	WI>a
k:month itself	dKZ'
k:month lateby	aD7F
k:month money	J7VP
k:month money pay	VJd9
k:month money we	PLX@
k:month new	eJ>D
k:month not debit	:GOa
k:month not if	DFaC
k:month not pay	cFIB
k:month not you	S_<C
k:month notice	:GQ[
k:month pay	3BjM
k:month pay debit	QKY5
k:month pay money	BJ8g
k:month please pay	BMcE
k:month price	@C>e
k:month rent	SHh1
k:month rent from	QN]@
k:month subscri	8J]R
k:month tell	RI>[
k:month we	aR?F
k:month we before	bFA?
k:month within	GEa@
k:month you	Y@RI
k:month you amount	?Og;
k:month you bill	ZHU@
k:month you form	^LG?
k:month you owed	GOaA
k:month you pay	IMaC
k:must _ before	FIe@
k:must _ bill	?FZR
k:must _ by	=IRa
k:must _ debit	iF?;
k:must _ ends	KOg7
k:must _ instalment	KKg:
k:must _ money	@;fC
k:must _ not	d87^
k:must _ paid	@IXS
k:must _ please	CKc?
k:must _ premium	F@j<
k:must _ we	]G]9
k:must _ week	JMc>
k:must _ within	MK=c
k:must _ year	:>aL
k:must _ you	:LSX
k:must amount pay	EMc>
k:must before not	]@X4
k:must by	@F5o
k:must money	F9J^
k:must not	]f3?
k:must not by	GLa?
k:must not paid	CLa@
k:must not pay	cUB7
k:must paid	=Hk>
k:must paid by	@J.w
k:must pay	FBcD
k:must pay bill	AHj3
k:must pay by	BJh<
k:must pay money	A:v,
k:must pay not	h9:J
k:must pay owed	XM>Z
k:must pay you	8TRQ
k:must refund	C@XR
k:must tell	[FZ?
k:must tell we	^LX9
k:must tell within	NL@a
k:must unless	CKc>
k:must unless please	CKc=
k:must we	5AIf
k:must within	@@cA
k:must within week	LNf;
k:must you	8=[Z
k:must you before	MMaA
k:must you bill	JJ@]
k:must you pay	ECcF
k:must you premium	JFbC
k:new _ already	j?8C
k:new _ before	^G@N
k:new _ bill	;U[B
k:new _ can	@PBb
k:new _ debit	hC[+
k:new _ ends	fG=>
k:new _ from	H?QY
k:new _ goeson	<GYY
k:new _ if	JBl:
k:new _ instalment	UK=Y
k:new _ leave	jLG7
k:new _ money	U5ZH
k:new _ month	6F]K
k:new _ not	8i<J
k:new _ owed	N8YO
k:new _ pay	MTh+
k:new _ please	>]FS
k:new _ starts	eHH;
k:new _ tell	?AOZ
k:new _ year	KGj7
k:new amount	J)q=
k:new amount money	93n;
k:new amount pay	><n4
k:new before	KKaB
k:new bill	Dda*
k:new bill if	REZ@
k:new bill not	Fi8:
k:new bill you	-VfF
k:new dated	5<bF
k:new day	_U@I
k:new debit	~<("
k:new debit money	eOG;
k:new ends	ZCa:
k:new from	KFc<
k:new goeson	ACBb
k:new if	QC<[
k:new instalment	Z>YB
k:new instalment money	VK@Y
k:new instalment not	DJc?
k:new instalment pay	;IcF
k:new money	a*UD
k:new money leave	dLK<
k:new month	.DW^
k:new not	1MTZ
k:new not pay	6^X<
k:new owed	a@a3
k:new owed starts	]JL<
k:new pay	83Nd
k:new pay money	?@TZ
k:new pay owed	AH@d
k:new period	6GaQ
k:new permit	8GCh
k:new premium	a?S@
k:new premium debit	TJX>
k:new price	b?7F
k:new price from	<D>g
k:new refund	eB?>
k:new renew	cM?A
k:new visit	2U7e
k:new visit you	=DAe
k:new we	BZ?Y
k:new year	:?Ei
k:new year money	PL?_
k:new you tell	@EQV
k:not	9WZR
k:not _ already	*GfG
k:not _ amount	a?Z3
k:not _ before	J1bL
k:not _ bill	7P^C
k:not _ by	";fT
k:not _ can	@;dI
k:not _ cancel	B9fM
k:not _ cut	CI>b
k:not _ dated	=?dB
k:not _ day	F>YP
k:not _ debit	U(aA
k:not _ discount	CAhC
k:not _ dunning	=DPW
k:not _ from	4EcT
k:not _ goeson	FHe?
k:not _ guarantee	+iF;
k:not _ if	K9WX
k:not _ instalment	WTg%
k:not _ insurance	N6l.
k:not _ itself	_5DR
k:not _ lateby	16kD
k:not _ leave	<JZV
k:not _ month	99kA
k:not _ must	RdG;
k:not _ new	/aKT
k:not _ not	QS=X
k:not _ notice	R_?E
k:not _ owed	CaMB
k:not _ paid	6<[R
k:not _ pay	LaW1
k:not _ period	1DeF
k:not _ permit	1BdW
k:not _ please	2Ht6
k:not _ premium	/0~*
k:not _ price	BZb+
k:not _ received	>9Eg
k:not _ refund	E4Ha
k:not _ renew	@?Cb
k:not _ rent	5=jF
k:not _ starts	NGh4
k:not _ subscri	A:iD
k:not _ tell	CQ;d
k:not _ valid	A9[S
k:not _ visit	PaH8
k:not _ we	R@OV
k:not _ within	:Am:
k:not _ year	AWa=
k:not _ you	>LjB
k:not after	c@AM
k:not amount	EfO<
k:not amount debit	hF:C
k:not amount owed	Gi=5
k:not amount pay	]UI9
k:not amount you	5;_Q
k:not apply	Wa3L
k:not apply money	Y=c3
k:not apply pay	Dl8?
k:not before	J>OZ
k:not before we	EDc@
k:not before you	VYU*
k:not bill	2tQ,
k:not bill already	77kA
k:not bill if	HaCF
k:not bill not	LF<^
k:not bill pay	:Pa>
k:not bill we	FFa@
k:not bill year	2Cp4
k:not bill you	[^C0
k:not by	3.aX
k:not by pay	IAf=
k:not by we	HGAc
k:not by you	IDj7
k:not can	).bY
k:not can cancel	I5m8
k:not cancel	B"nU
k:not cancel money	NHd=
k:not cancel premium	LGf3
k:not closed	Il2P
k:not confirm	>=fD
k:not contract	1jN?
k:not contract cancel	LaCL
k:not cut	R5SO
k:not cut not	F=TU
k:not cut pay	EBo3
k:not cut you	JEaC
k:not dated	AY?W
k:not day	@ANa
k:not debit	"T}<
k:not debit amount	BHcA
k:not debit before	LLj4
k:not debit bill	<>Q]
k:not debit can	HJl5
k:not debit guarantee	Hm7-
k:not debit itself	U9GX
k:not debit money	<<Y[
k:not debit not	<WRH
k:not debit pay	:6O]
k:not debit tell	9?kG
k:not debit we	>IYP
k:not debit you	1Z]B
k:not deliver	Ia>B
k:not discount	A<dI
k:not dunning	DZ:O
k:not ends	5<Dl
k:not form	86V[
k:not form bill	>DeF
k:not form valid	I>PX
k:not form we	LJd9
k:not free	KI?[
k:not from	E5hE
k:not from new	=Ij7
k:not from pay	:@^Q
k:not from please	HMo1
k:not from you	9@fF
k:not goeson debit	_L>O
k:not goeson dunning	JI?_
k:not goeson money	Hd>=
k:not goeson you	:TTQ
k:not guarantee	+=fM
k:not guarantee you	BJe:
k:not if	*^TL
k:not if already	D_U8
k:not if bill	MBaA
k:not if cancel	H9q*
k:not if debit	07bX
k:not if discount	CAhC
k:not if must	MZZ;
k:not if not	>Va6
k:not if pay	=_KG
k:not if refund	L=?c
k:not if you	4j>O
k:not instalment	71q;
k:not instalment pay	:>p5
k:not insurance	"GnD
k:not insurance by	0DgD
k:not insurance pay	@Fk4
k:not itself	"5a]
k:not itself debit	(DhR
k:not lateby	?J_H
k:not lateby rent	D@f<
k:not leave	?C@c
k:not money	1]m-
k:not money pay	C8fC
k:not money you	V=g0
k:not month	:>VX
k:not must	fU5?
k:not must before	_J@D
k:not must not	OaJ@
k:not must pay	cY:B
k:not must tell	fMA9
k:not must we	IF@a
k:not new	66Ld
k:not notice	_3Pa
k:not owed	J|14
k:not owed dated	DIl4
k:not owed pay	ZX=N
k:not owed please	HMa>
k:not owed you	UH9^
k:not paid	"<}E
k:not paid by	HI6k
k:not paid not	GG?a
k:not paid you	;G>h
k:not pay	hl4-
k:not pay amount	o=BD
k:not pay before	=<VV
k:not pay bill	U@SN
k:not pay by	.7lF
k:not pay day	EHc@
k:not pay debit	~4')
k:not pay from	.IkJ
k:not pay if	N<6d
k:not pay instalment	@Gg:
k:not pay itself	fG=@
k:not pay lateby	;>j9
k:not pay money	:<SZ
k:not pay month	;=k:
k:not pay must	a_3G
k:not pay not	Y>2e
k:not pay owed	Wa:D
k:not pay please	@LbD
k:not pay premium	GHb>
k:not pay rent	<HbE
k:not pay we	hC=J
k:not pay within	CDj8
k:not pay you	EAaL
k:not please	7:gM
k:not please pay	8A~"
k:not please send	KLf8
k:not premium	4x+G
k:not premium owed	Hq7,
k:not premium you	=CdB
k:not price	PiL-
k:not price before	Z=a5
k:not received	)M_O
k:not received amount	EMd=
k:not received month	KKg:
k:not received new	Hc@<
k:not received pay	G@KZ
k:not received you	3;_P
k:not refund	B%Xd
k:not refund cancel	I<n)
k:not refund you	IBa>
k:not renew by	>ITS
k:not renew you	?LcC
k:not rent	M=a.
k:not send	X2XM
k:not send not	?7q1
k:not send owed	DIf<
k:not send pay	jG-U
k:not send we	bKB=
k:not send you	];c,
k:not subscri	F;aQ
k:not subscri you	J?aC
k:not tell	G,]Y
k:not tell if	@<^V
k:not tell you	IHh:
k:not valid bill	Jk7<
k:not valid leave	GJ[?
k:not valid pay	]a9-
k:not valid you	B^=T
k:not visit	MRZ=
k:not visit money	HCe<
k:not want you	KMg;
k:not we	<OOZ
k:not we bill	@dP5
k:not we money	<Di<
k:not we must	NdI4
k:not we not	9ZDQ
k:not we pay	?:^M
k:not we send	TE?a
k:not we tell	L^<K
k:not we you	K6aF
k:not within	C<Fa
k:not year	L];Y
k:not year bill	=kC5
k:not year we	<Hj6
k:not you amount	M=c?
k:not you before	<=[L
k:not you bill	?8ZX
k:not you cancel	MF@_
k:not you cut	DK@a
k:not you day	BHh:
k:not you debit	BDbI
k:not you ends	Dd>F
k:not you instalment	IAj4
k:not you insurance	^8R=
k:not you money	_Y9K
k:not you must	E=k@
k:not you new	>AOa
k:not you owed	<9VU
k:not you pay	OZV1
k:not you permit	:I]T
k:not you please	=DcJ
k:not you premium	46|1
k:not you tell	9[OO
k:not you visit	@_FF
k:not you we	[QR;
k:not you within	;Hi7
k:not you year	Kb9Q
k:notice	@GFe
k:notice _ amount	HDaF
k:notice _ bill	9BeE
k:notice _ money	eF<;
k:notice _ not	IU:]
k:notice _ pay	B_?M
k:notice _ year	JMaA
k:notice by	?d[6
k:notice cancel	J[5a
k:notice debit	c=N1
k:notice from	KKAa
k:notice month	BG:g
k:notice not	CW=V
k:notice owed	<Ne:
k:notice tell	HJAb
k:notice we	LMd;
k:notice you	=VPU
k:notice you pay	BaAH
k:offer	1aAN
k:offer _ money	EDaE
k:offer _ not	Ac>E
k:offer not	EbAA
k:offer pay	6Am4
k:offer price	Aa>N
k:offer you	D]8L
k:owed _ after	QLc;
k:owed _ amount	N8RU
k:owed _ before	LN@a
k:owed _ bill	O/]S
k:owed _ by	6GTX
k:owed _ can	HF<f
k:owed _ cut	=>j:
k:owed _ dated	_EZ;
k:owed _ dunning	aM<Q
k:owed _ form	9Jg>
k:owed _ from	aI=N
k:owed _ goeson	J@aC
k:owed _ if	LaJ:
k:owed _ instalment	8M]S
k:owed _ insurance	E?j7
k:owed _ lateby	EKd>
k:owed _ money	a4RH
k:owed _ owed	OEbA
k:owed _ pay	XO=V
k:owed _ refund	Z=Y2
k:owed _ send	Z]<E
k:owed _ tell	=Ki?
k:owed _ thanks	>HO[
k:owed _ year	U=a<
k:owed already	UK@[
k:owed amount	D?TW
k:owed amount money	_(SA
k:owed amount pay	GN<e
k:owed before	?@Ma
k:owed bill	)*lO
k:owed bill money	@GaQ
k:owed by	<DZT
k:owed by day	JMa@
k:owed by money	LM<a
k:owed can	S9c>
k:owed cancel	6?kA
k:owed cancel by	LNc?
k:owed cancel owed	KGj0
k:owed cancel please	DFeC
k:owed dated	bGEI
k:owed dated not	@H^F
k:owed day	DH@f
k:owed debit	REi"
k:owed debit you	UNR@
k:owed discount	9It0
k:owed discount money	;Ko4
k:owed discount you	FLc>
k:owed ends	[8QH
k:owed form	DNcB
k:owed free	FD>a
k:owed goeson	L7g:
k:owed guarantee	BMcC
k:owed if	P8^G
k:owed instalment	P?]E
k:owed insurance	aI^8
k:owed insurance money	FMn2
k:owed itself	mH98
k:owed money	^<LN
k:owed money must	HNaA
k:owed money owed	DJ7j
k:owed money paid	cNH;
k:owed money pay	DNBd
k:owed money refund	UGW:
k:owed money send	cL@@
k:owed month	WJ>[
k:owed new	bH9E
k:owed not	ZU:S
k:owed not goeson	J@aC
k:owed not must	cLA?
k:owed not pay	jT90
k:owed not year	ILh8
k:owed not you	D[V8
k:owed notice	FG@a
k:owed paid	@Af;
k:owed pay	[;QF
k:owed pay money	jG3T
k:owed pay we	AOcB
k:owed please	aDU@
k:owed please not	kC7:
k:owed please you	HMa>
k:owed premium	N:aI
k:owed premium money	;EZN
k:owed price	@D_H
k:owed received	@NFa
k:owed refund	EGh=
k:owed refund debit	HNc?
k:owed send owed	@Kt,
k:owed starts bill	bJ@C
k:owed tell	9Kp4
k:owed tell we	HLl1
k:owed unless	?McB
k:owed visit	DDb=
k:owed we	?XFY
k:owed we amount	9Oh@
k:owed we bill	E9bN
k:owed we money	BF7i
k:owed we not	E:XV
k:owed we pay	9OfG
k:owed we please	RJ7d
k:owed week	LMa@
k:owed within	KJ6k
k:owed year	?=:m
k:owed you	_Z:H
k:owed you amount	d:6X
k:owed you debit	@aU7
k:owed you from	aIDG
k:owed you insurance	=@cC
k:owed you money	2HZU
k:owed you please	FMDa
k:owed you tell	@MaI
k:owed you we	aU?<
k:owed you year	X>Z?
k:paid	g4KK
k:paid _ already	aNCG
k:paid _ amount	UV<R
k:paid _ bill	@K^F
k:paid _ by	^M<L
k:paid _ can	aJa:
k:paid _ day	=bU9
k:paid _ dunning	=LXV
k:paid _ ends	DNAa
k:paid _ goeson	@NbG
k:paid _ money	<H[T
k:paid _ must	?Jh:
k:paid _ not	l:3L
k:paid _ owed	X=_5
k:paid _ pay	MCm4
k:paid _ permit	cMH=
k:paid _ please	d;Q=
k:paid _ refund	iKN9
k:paid _ subscri	]JT<
k:paid _ tell	@BIa
k:paid _ thanks	JL9g
k:paid _ unless	ZJ?W
k:paid _ year	YD=Z
k:paid _ you	M>x*
k:paid after	>H^G
k:paid already	X<MH
k:paid amount	VIa3
k:paid amount money	GO?a
k:paid amount you	IMb8
k:paid bill	I6gE
k:paid bill please	ICaJ
k:paid bill you	PLZ?
k:paid by	e??I
k:paid by day	KJd<
k:paid by permit	cMH=
k:paid can	H@gB
k:paid can you	H@gB
k:paid cut	_@^0
k:paid debit	nD1B
k:paid debit already	aNCG
k:paid debit you	RLX>
k:paid dunning	AJaG
k:paid ends	@MYS
k:paid from	l6P"
k:paid from you	9Mo3
k:paid goeson	eG=;
k:paid insurance	VD2Q
k:paid itself	[L]5
k:paid lateby please	NLc>
k:paid money	"<jX
k:paid money pay	5Mo4
k:paid money you	7Ms3
k:paid not	b9>X
k:paid not owed	Y?W0
k:paid not pay	aFE?
k:paid owed	<In0
k:paid pay	dCV.
k:paid please	x>;2
k:paid please owed	JJf9
k:paid premium	8JaZ
k:paid price	FJAa
k:paid tell	a5O@
k:paid thanks	~@2*
k:paid we	=Am;
k:paid we you	BAq0
k:paid year	XF_<
k:paid you	aGO?
k:paid you bill	@K^F
k:paid you insurance	TB5Z
k:paid you money	JGd:
k:paid you must	CKb@
k:paid you not	f?>:
k:paid you subscri	]JT<
k:pay _ after	^CT9
k:pay _ already	V9[;
k:pay _ amount	aHQ=
k:pay _ apply	dYA;
k:pay _ before	K;MZ
k:pay _ bill	E>fE
k:pay _ by	6GQb
k:pay _ can	"At?
k:pay _ cancel	28lC
k:pay _ closed	?=aK
k:pay _ contract	WGa:
k:pay _ cut	FJ6g
k:pay _ dated	5GiD
k:pay _ day	>Gk?
k:pay _ debit	GCbH
k:pay _ deliver	;MQV
k:pay _ discount	DM:h
k:pay _ dunning	5i:P
k:pay _ ends	eEGC
k:pay _ form	JHj5
k:pay _ from	HDaE
k:pay _ goeson	?JXQ
k:pay _ if	EDfA
k:pay _ instalment	<=aO
k:pay _ insurance	a<OC
k:pay _ leave	^J>S
k:pay _ money	?;dN
k:pay _ month	UOa6
k:pay _ must	U@OQ
k:pay _ new	(^fD
k:pay _ notice	IHcA
k:pay _ offer	FLc:
k:pay _ owed	HMb?
k:pay _ pay	B<jC
k:pay _ period	_BK>
k:pay _ permit	TF_4
k:pay _ please	CChC
k:pay _ premium	F<_K
k:pay _ price	==bI
k:pay _ received	a;i&
k:pay _ refund	&?mD
k:pay _ rent	U@a6
k:pay _ send	IIg8
k:pay _ subscri	<BMa
k:pay _ tell	^<U@
k:pay _ thanks	QEh,
k:pay _ visit	<?aT
k:pay _ we	@PRX
k:pay _ week	9J^I
k:pay _ you	U=c;
k:pay after	9AhB
k:pay after not	EDb>
k:pay already	[aR.
k:pay already pay	96m7
k:pay amount	a7RH
k:pay amount already	aF=J
k:pay amount by	GG2o
k:pay amount debit	W?MO
k:pay amount itself	cM>L
k:pay amount money	aEJ=
k:pay amount owed	QM]@
k:pay amount you	OFb<
k:pay apply	5Ub:
k:pay before	-@aa
k:pay before money	IN+u
k:pay before pay	IN@b
k:pay before we	KKAa
k:pay before you	5>hE
k:pay bill	Y4RK
k:pay bill by	GIe>
k:pay bill debit	bLBJ
k:pay bill not	7E~"
k:pay bill pay	JIa@
k:pay bill send	FaGD
k:pay bill you	m@;7
k:pay born	MHaE
k:pay by after	:IaH
k:pay by can	BJe?
k:pay by day	>Hi:
k:pay by discount	GM9i
k:pay by insurance	EMc?
k:pay by money	BLbA
k:pay by month	eMD7
k:pay by pay	;LTX
k:pay by refund	GLc>
k:pay by tell	?JaI
k:pay by we	IK8k
k:pay can	H?Ka
k:pay can by	JO@a
k:pay can from	HL>b
k:pay can you	EAl9
k:pay cancel	:EZQ
k:pay contract	V7]?
k:pay day	0FT]
k:pay day dated	FK@b
k:pay debit	r;F<
k:pay debit can	6DXU
k:pay debit cancel	>Gd?
k:pay debit from	7NgG
k:pay debit itself	jK8D
k:pay debit money	d+N2
k:pay debit not	9;cL
k:pay debit owed	?NUS
k:pay debit pay	?It0
k:pay debit send	kD5K
k:pay debit we	8EiG
k:pay deliver	=Ck3
k:pay dunning	>J:i
k:pay ends	i;H>
k:pay form	PD<a
k:pay from	3BlJ
k:pay from you	Q?VJ
k:pay goeson	T=TH
k:pay goeson money	UFU8
k:pay goeson you	:JTW
k:pay guarantee	bB=B
k:pay if	Q6bA
k:pay if cancel	;=[R
k:pay if debit	rK4I
k:pay if tell	JOf:
k:pay if you	S@OO
k:pay instalment	+>jO
k:pay instalment money	5Kg@
k:pay instalment you	@Gg:
k:pay insurance	i?D8
k:pay insurance you	ZJ?P
k:pay itself	qEM"
k:pay itself debit	dJK/
k:pay itself pay	bM2^
k:pay lateby	/CUe
k:pay lateby month	@Df<
k:pay money	[<^>
k:pay money after	OKX<
k:pay money closed	AKn1
k:pay money leave	dOI8
k:pay money month	2LZ[
k:pay money not	<EAf
k:pay money owed	;JCc
k:pay money pay	_N9Z
k:pay money received	9GTY
k:pay money thanks	6Ko2
k:pay month	V>b5
k:pay month owed	aNAB
k:pay month you	>NdA
k:pay new	UWa-
k:pay new amount	C@bH
k:pay new instalment	RNa?
k:pay not	;Bt:
k:pay not already	A@d>
k:pay not apply	F_I@
k:pay not before	^>9[
k:pay not by	GK<e
k:pay not can	,D^N
k:pay not debit	-A})
k:pay not from	dJ7N
k:pay not itself	4Mn<
k:pay not money	9Fx*
k:pay not must	dBAE
k:pay not owed	>bP3
k:pay not pay	aA5_
k:pay not received	8Dr1
k:pay not send	DIbA
k:pay not we	;cT=
k:pay not you	Q^E<
k:pay notice	A^@P
k:pay owed by	DFg:
k:pay owed dated	BJAf
k:pay owed debit	:Nl=
k:pay owed money	8K8s
k:pay owed month	^N;K
k:pay owed premium	EBm4
k:pay owed within	MK<e
k:pay paid	sHD%
k:pay period	N@h7
k:pay permit	oD@0
k:pay please	L5^I
k:pay please by	@HNY
k:pay please not	a=CQ
k:pay premium	LVW=
k:pay premium money	>FaF
k:pay premium pay	S@?]
k:pay price	9<j9
k:pay received	R7f9
k:pay received amount	dMH:
k:pay received money	:@cL
k:pay received please	8GaN
k:pay received you	YAT@
k:pay refund	9AXR
k:pay refund from	GJb>
k:pay refund money	@CNY
k:pay rent	'CqE
k:pay send	DWb6
k:pay subscri	I<[M
k:pay subscri by	INb@
k:pay tell	B0p8
k:pay tell you	E?[J
k:pay thanks	B>dA
k:pay unless	>LaJ
k:pay unless you	>OcB
k:pay valid	d8AQ
k:pay we	a=TH
k:pay we after	FObA
k:pay we amount	aDP=
k:pay we bill	aJM?
k:pay we by	<LCc
k:pay we money	=I@d
k:pay we new	>ZH[
k:pay we not	a@O:
k:pay we please	WEc1
k:pay we received	7Ht-
k:pay we send	DFa@
k:pay we you	M@[F
k:pay within	SDj9
k:pay within apply	gJ6B
k:pay within day	BGg@
k:pay within week	GL@a
k:pay year	e9V4
k:pay year we	fK>;
k:pay year you	:?k6
k:pay you	S>]N
k:pay you already	TEW6
k:pay you before	ILg5
k:pay you bill	H@bB
k:pay you dated	CKi:
k:pay you debit	<>VW
k:pay you ends	bL@N
k:pay you from	AIbC
k:pay you if	TI^:
k:pay you insurance	e<BK
k:pay you money	)H_W
k:pay you month	4IhE
k:pay you new	3]a9
k:pay you not	aT2Y
k:pay you pay	7=cR
k:pay you period	aCO0
k:pay you permit	TFX=
k:pay you please	;EcN
k:pay you premium	E@YP
k:pay you received	n@78
k:pay you refund	/?WU
k:pay you send	:Do7
k:pay you tell	_=HJ
k:period	C;Gj
k:period _ already	>CKf
k:period _ amount	VHc<
k:period _ debit	aJY0
k:period _ if	XX7Q
k:period _ money	BDDb
k:period _ not	DHb?
k:period _ owed	A<SU
k:period _ pay	@Dg;
k:period _ year	GIAa
k:period _ you	:VLa
k:period amount	H@QY
k:period bill	>CAe
k:period by	DHBg
k:period from	aB:H
k:period insurance	ZI=S
k:period money	XB0b
k:period not if	XY7O
k:period owed	DMIb
k:period pay	5Go:
k:period please	:KfA
k:period send	EHaB
k:period we	C_@M
k:period you	]9QI
k:period you pay	RH_@
k:permit	N>9g
k:permit _ money	;BbE
k:permit _ not	<Tg5
k:permit _ premium	BC?d
k:permit _ you	OFg7
k:permit debit	ZEe,
k:permit debit not	FGi0
k:permit ends	@;fC
k:permit ends money	>Ef:
k:permit from	;FcJ
k:permit from you	<Hj;
k:permit money	kb)7
k:permit not	<@VX
k:permit premium	>BZS
k:permit you	T>[A
k:please	@LaT
k:please _ amount	-=fQ
k:please _ before	YD8[
k:please _ bill	LX_5
k:please _ by	AGDk
k:please _ can	aLS;
k:please _ ends	EIf<
k:please _ form	]JM;
k:please _ from	ADeC
k:please _ guarantee	D@bB
k:please _ money	XCX=
k:please _ new	IWa9
k:please _ not	Ta9M
k:please _ owed	ZRW5
k:please _ permit	GIk2
k:please _ premium	=JcF
k:please _ refund	<>UR
k:please _ send	aUR8
k:please _ we	>c_1
k:please _ within	=A<l
k:please _ year	@AL[
k:please _ you	?NZP
k:please amount	N3cC
k:please amount pay	@@i5
k:please amount you	@EaF
k:please before	>A[R
k:please bill	Kc?M
k:please bill guarantee	D@bB
k:please bill pay	AIaI
k:please bill you	aE4]
k:please by	=DYV
k:please cancel	HIf;
k:please form	GJaH
k:please form send	IKf=
k:please goeson	KGi8
k:please itself	<LXT
k:please lateby	:GCi
k:please leave	AHJa
k:please money	D8x-
k:please money by	LMCa
k:please money pay	>NcG
k:please new	/Qm0
k:please not	l[+B
k:please not amount	;A[W
k:please not owed	ICeF
k:please not pay	qV00
k:please not send	iB@E
k:please not tell	W@TK
k:please not we	Fe:D
k:please not you	C^S3
k:please notice	IBm?
k:please owed	CDbA
k:please pay	9AeV
k:please pay amount	>DN_
k:please pay before	DK@f
k:please pay bill	GDk>
k:please pay by	CHLb
k:please pay form	aJD>
k:please pay new	LBaB
k:please pay not	Fb?>
k:please pay we	7Ej>
k:please pay within	IF9j
k:please pay you	>OQZ
k:please send	89x6
k:please send money	JLa@
k:please we	8aZE
k:please we amount	?IWS
k:please we bill	GZX=
k:please we pay	@GLa
k:please we send	G[S@
k:please we you	;DbI
k:please within	HG0m
k:please year we	HMaA
k:please you	?QST
k:please you amount	?Hj9
k:please you before	bFE@
k:please you bill	8QaC
k:please you can	aMBA
k:please you pay	3?R_
k:please you refund	A>OV
k:please you we	P_Y&
k:premium _ already	S[W0
k:premium _ before	IFaE
k:premium _ bill	J8cG
k:premium _ by	G?dB
k:premium _ can	@E=h
k:premium _ cancel	D^W7
k:premium _ contract	^]8B
k:premium _ day	YMV?
k:premium _ debit	fCP;
k:premium _ from	N8^E
k:premium _ if	EVa5
k:premium _ insurance	]@;O
k:premium _ money	ITa;
k:premium _ month	gEW(
k:premium _ new	KaE>
k:premium _ not	X>LT
k:premium _ owed	Se:E
k:premium _ pay	>6~"
k:premium _ please	JX].
k:premium _ refund	=He@
k:premium _ send	D_9W
k:premium _ tell	SX7V
k:premium _ we	e=W3
k:premium _ year	]AW>
k:premium _ you	n;J9
k:premium after	?>O[
k:premium already	?>bM
k:premium already money	:I]O
k:premium amount	8nF=
k:premium amount money	AaY0
k:premium apply	X?LS
k:premium before	>CcG
k:premium bill	fEF>
k:premium bill tell	^]>>
k:premium by	8VJW
k:premium by owed	FJe9
k:premium can	F@i9
k:premium cancel	Go?.
k:premium debit	l?P.
k:premium debit month	aLCE
k:premium debit you	MIW@
k:premium ends	bY:7
k:premium ends you	W]<=
k:premium from	i9]"
k:premium from you	bEQ-
k:premium if	]Bc*
k:premium if pay	AKdA
k:premium instalment	8JBj
k:premium insurance	H;Oa
k:premium itself	@Ff;
k:premium lateby	IHIa
k:premium money	8MM^
k:premium money by	FJaA
k:premium money debit	lIA6
k:premium money ends	:L<j
k:premium money month	gN>@
k:premium money not	=7Id
k:premium money owed	>>N_
k:premium money pay	aJa/
k:premium month	R?UM
k:premium new	bK=E
k:premium not	6cSD
k:premium not bill	J>f;
k:premium not debit	@Dg<
k:premium not from	:AeD
k:premium not if	Ga?P
k:premium not owed	_n%4
k:premium not paid	IH>b
k:premium not pay	?6_U
k:premium not we	MLi8
k:premium not you	49[X
k:premium notice	=D]M
k:premium paid	O;aG
k:premium paid you	a<FB
k:premium pay already	V^?=
k:premium pay money	E:RX
k:premium pay we	]LT=
k:premium pay you	HFBa
k:premium period	H>SV
k:premium price	<@TX
k:premium received	8H_Z
k:premium refund	];KL
k:premium subscri	Sc99
k:premium tell	Sa<<
k:premium tell from	aKBB
k:premium we	aEAI
k:premium we debit	>LHa
k:premium we not	YFR=
k:premium we send	D_H?
k:premium year	NhB<
k:premium year money	Z2OM
k:premium year please	=aJ;
k:premium you	z9M"
k:premium you from	GAa8
k:premium you month	cL>@
k:premium you not	gD?4
k:premium you pay	:Dg@
k:premium you we	dM=D
k:price _ apply	LIb?
k:price _ before	>A]J
k:price _ bill	PhI0
k:price _ by	TG:Y
k:price _ can	FDj5
k:price _ dunning	e<G<
k:price _ from	gJE9
k:price _ money	+6Qc
k:price _ month	]L>P
k:price _ pay	TaT3
k:price _ subscri	FI@a
k:price _ tell	@aJ;
k:price _ within	?BaK
k:price _ year	:F^Q
k:price _ you	W6UI
k:price after	ILb>
k:price amount	)1Ml
k:price amount money	FE@c
k:price before	k1L3
k:price before you	:E_M
k:price bill	7H[S
k:price by	g5S:
k:price debit	aG_4
k:price debit money	?Jc?
k:price discount	GI=a
k:price from	;CLa
k:price from you	:DMa
k:price if you	MLb>
k:price money	I,5m
k:price money month	^M?O
k:price money you	WJa;
k:price not	.kX.
k:price not bill	Cm5:
k:price not pay	=m19
k:price owed	2?Jc
k:price paid	CFm1
k:price pay	v8?.
k:price rent	JA_9
k:price year	RBc:
k:price you money	ABGa
k:price you pay	<7h=
k:price you subscri	FI@a
k:received	S@QQ
k:received _ already	:ET_
k:received _ amount	[Hg#
k:received _ bill	<_LG
k:received _ by	VH=Z
k:received _ can	HEh7
k:received _ cancel	@DZP
k:received _ ends	DJf;
k:received _ insurance	2CDl
k:received _ lateby	AKdA
k:received _ money	a=HH
k:received _ month	@JaH
k:received _ new	:UYL
k:received _ owed	BFl3
k:received _ pay	N3dB
k:received _ please	GLc=
k:received _ send	4l<8
k:received _ thanks	YDh.
k:received _ we	CBDb
k:received _ you	,PaP
k:received after	E8SX
k:received amount	h(i"
k:received amount money	cIM8
k:received amount owed	DKe;
k:received before	MMa=
k:received bill	aPR9
k:received by pay	9M7j
k:received by premium	IcW/
k:received day	;B<f
k:received ends	WL]=
k:received from	D@UV
k:received from pay	OEa8
k:received lateby	:DcN
k:received money	WO?P
k:received money amount	_Kd%
k:received money thanks	cF<B
k:received new	As08
k:received new bill	Jh7C
k:received not	2XQO
k:received pay	I,cG
k:received pay money	HNe<
k:received pay you	?BOZ
k:received please	2CcL
k:received please pay	EHd8
k:received premium	F]W;
k:received refund	M^M=
k:received tell	f6=D
k:received thanks	g=M8
k:received thanks money	]J>G
k:received thanks you	2IfE
k:received we	M_K@
k:received you	HBk:
k:received you not	OR^8
k:received you owed	JHc9
k:received you pay	^8^5
k:received you please	GLc=
k:received you send	<a=Z
k:refund	;[f8
k:refund _ after	=Gh=
k:refund _ already	>?aS
k:refund _ amount	Y^E;
k:refund _ apply	H=j<
k:refund _ bill	WJZ3
k:refund _ by	D<f@
k:refund _ can	;cM?
k:refund _ contract	EIa@
k:refund _ from	=<o2
k:refund _ insurance	B?l;
k:refund _ lateby	GJb>
k:refund _ money	8gi"
k:refund _ new	>Di=
k:refund _ not	PDf,
k:refund _ owed	=9eC
k:refund _ paid	GJi8
k:refund _ pay	NUa/
k:refund _ permit	M]R:
k:refund _ please	BS^@
k:refund _ premium	BEp3
k:refund _ subscri	[Ia5
k:refund _ we	S/XK
k:refund _ you	<Gl;
k:refund after	DBl4
k:refund after you	JFe8
k:refund already	?Go4
k:refund amount	[d>:
k:refund amount bill	@bEA
k:refund amount money	@]JE
k:refund amount you	XZG=
k:refund apply	I;i4
k:refund apply money	MLc>
k:refund bill	PsA&
k:refund bill amount	HaEB
k:refund bill apply	J@cF
k:refund bill money	9_[0
k:refund by	2Qj=
k:refund cancel	FBk*
k:refund cancel you	Jc;H
k:refund contract	BGj8
k:refund day	MJc<
k:refund debit	0l6V
k:refund debit you	HLcD
k:refund from	REa;
k:refund from lateby	GJb>
k:refund insurance	XCa:
k:refund leave	>Ih8
k:refund money	)Xs+
k:refund money apply	KGc>
k:refund money from	ABh:
k:refund money pay	=>u0
k:refund money we	;6j>
k:refund money week	aL=K
k:refund money you	I;j8
k:refund new	90s6
k:refund new money	I5iA
k:refund new not	BGcC
k:refund not	/ZVF
k:refund not money	C<o4
k:refund not pay	?mA-
k:refund not you	I>=e
k:refund owed	GdD8
k:refund owed money	Ie?8
k:refund paid	@J_L
k:refund pay	O.f>
k:refund pay money	CAeB
k:refund pay you	3@q8
k:refund please	H@m3
k:refund please pay	JGe=
k:refund received	<Dm2
k:refund received you	@Jg:
k:refund send	JHa:
k:refund tell	E?JY
k:refund we	:An;
k:refund within	KEi8
k:refund you	QMz"
k:refund you after	=Gh=
k:refund you amount	CSZ@
k:refund you bill	DWX9
k:refund you by	I=j7
k:refund you insurance	;@m>
k:refund you not	J5g:
k:refund you permit	M]R:
k:refund you premium	FJdA
k:refund you we	b?F5
k:renew	g>8V
k:renew _ bill	^K:^
k:renew _ by	;=cA
k:renew _ cancel	VC=]
k:renew _ debit	VHV<
k:renew _ money	lF5A
k:renew _ not	PBg<
k:renew _ pay	b?X)
k:renew _ permit	@Lf;
k:renew _ subscri	VE^:
k:renew _ you	n?<?
k:renew before	?FaR
k:renew bill	??Da
k:renew by	VGa?
k:renew if	dL>I
k:renew itself	eFP<
k:renew itself money	bMAA
k:renew itself not	6Gg?
k:renew money	p8'M
k:renew money pay	jD89
k:renew money you	aMH?
k:renew month	EK@b
k:renew not	G=OU
k:renew not paid	>GHa
k:renew not pay	PDc3
k:renew notice	@a?E
k:renew pay	UJ?V
k:renew please	JMaC
k:renew premium	;A?i
k:renew premium money	DGCa
k:renew we	cHDD
k:renew we money	aMC?
k:renew year	ZE9T
k:renew you	I?u+
k:renew you debit	HJb8
k:renew you permit	@Lf;
k:renew you subscri	VE^:
k:renew you tell	EJaD
k:rent	K8ZY
k:rent _ already	_^6:
k:rent _ before	9Gi;
k:rent _ contract	2EdK
k:rent _ money	ZG6X
k:rent _ owed	HMAa
k:rent _ pay	cF9H
k:rent _ period	GLFa
k:rent _ rent	?Nc@
k:rent _ we	]HQ5
k:rent _ year	kI0B
k:rent _ you	JFg4
k:rent amount	c>BA
k:rent before	AJdA
k:rent bill	e6V8
k:rent bill you	@KaC
k:rent cancel	Ba=U
k:rent contract	dF6D
k:rent debit	FKe4
k:rent form	<LZQ
k:rent from	UI^<
k:rent goeson	eFBC
k:rent itself	cNC@
k:rent money	D?QV
k:rent money owed	HMAa
k:rent month	]X9E
k:rent new	9HaR
k:rent not	"=y8
k:rent owed	5APc
k:rent paid	GOaC
k:rent pay	RGe2
k:rent received	KI@[
k:rent send	aK@F
k:rent visit	h=B8
k:rent we	5Dn1
k:rent you	B;Oa
k:send _ amount	a9NB
k:send _ before	<DG^
k:send _ bill	I4YS
k:send _ by	@EQY
k:send _ can	eCL0
k:send _ dated	eAN6
k:send _ day	;BYO
k:send _ debit	aC@Q
k:send _ form	OK]?
k:send _ from	Z?:Z
k:send _ lateby	;Ek6
k:send _ money	;aW.
k:send _ month	RE_?
k:send _ new	>f@A
k:send _ not	U?VH
k:send _ pay	K?j=
k:send _ permit	INbA
k:send _ please	TE_:
k:send _ premium	DKr.
k:send _ received	E@UU
k:send _ send	86t8
k:send _ tell	E@RW
k:send _ we	M:OT
k:send _ you	2FZU
k:send after	A>bJ
k:send already	Kf??
k:send amount	L:e<
k:send apply	d<CD
k:send bill you	5ZPQ
k:send by	<@Ed
k:send by pay	DKc@
k:send cancel	?>g<
k:send dated	aFQ=
k:send debit	kHN)
k:send dunning	a5Y5
k:send ends	Wd=+
k:send form	CBi=
k:send goeson	E<bE
k:send if	9>u3
k:send if you	HGf<
k:send instalment	7hC6
k:send lateby	INe:
k:send money	D_V?
k:send month	;FGa
k:send new	Bd:C
k:send not	a9YD
k:send not before	?JUP
k:send not pay	aV@?
k:send not please	FLaG
k:send not you	@IaD
k:send owed	V8d8
k:send owed can	_FJ<
k:send pay	I7[N
k:send pay premium	KLk1
k:send permit	ILa@
k:send please	4Lw-
k:send please bill	>Em5
k:send please pay	HKf9
k:send received	?BPX
k:send refund	E@m/
k:send we amount	QLV>
k:send we by	HMAc
k:send we from	?MBa
k:send we pay	YIY;
k:send we you	F>Ca
k:send within	D=I]
k:send year	<Gh<
k:send you apply	KGe=
k:send you can	aJ@F
k:send you debit	bMAC
k:send you money	HIj5
k:send you new	@bAA
k:send you not	W<h2
k:send you pay	S@SN
k:send you please	EJb:
k:starts	*@On
k:starts _ bill	;Ki8
k:starts _ instalment	>Lg@
k:starts _ money	aJJ:
k:starts _ new	KIh9
k:starts _ pay	:Il>
k:starts _ please	=Ni>
k:starts bill	bJ@C
k:starts by	LM?a
k:starts instalment	=Mm4
k:starts new	TIY?
k:starts new instalment	CLaF
k:starts owed	HGd;
k:starts pay	TMa@
k:starts please	KM_@
k:starts please pay	KM_@
k:starts you	.BgN
k:starts you bill	>Kg9
k:starts you new	CIi;
k:starts you premium	?NbJ
k:subscri _ amount	:@o4
k:subscri _ bill	2UQO
k:subscri _ by	?F[M
k:subscri _ cancel	WBa;
k:subscri _ debit	CGaO
k:subscri _ ends	??eB
k:subscri _ from	ZHU@
k:subscri _ goeson	Ka?B
k:subscri _ if	eIQ9
k:subscri _ lateby	BEp0
k:subscri _ money	s@a"
k:subscri _ must	CKc=
k:subscri _ not	WNb*
k:subscri _ pay	X5ZC
k:subscri _ premium	SXJ=
k:subscri _ renew	VDZ@
k:subscri _ tell	SEa8
k:subscri _ we	aXM2
k:subscri _ you	fKN/
k:subscri bill	n,C=
k:subscri by	OIf<
k:subscri can	<GZV
k:subscri cancel	2Fq6
k:subscri cancel amount	LBe:
k:subscri dated	CJa@
k:subscri debit	L>_H
k:subscri debit not	AJaC
k:subscri debit you	bGA>
k:subscri ends	5JgD
k:subscri if	f<I@
k:subscri instalment	BIaA
k:subscri leave	ZO@S
k:subscri money	Y>BT
k:subscri month	8IXY
k:subscri not bill	D]3R
k:subscri not debit	LKf:
k:subscri not pay	]8NE
k:subscri not you	=Ih<
k:subscri owed	>@bG
k:subscri paid you	VKT>
k:subscri pay	[6X?
k:subscri pay by	HLb?
k:subscri pay if	ZNZ9
k:subscri pay you	cFD?
k:subscri premium	4r82
k:subscri renew	U=HO
k:subscri renew money	oG=/
k:subscri renew we	aKO;
k:subscri renew you	?Jg7
k:subscri send	<i<6
k:subscri we	Q;RR
k:subscri year	@aPH
k:subscri you	HZS<
k:subscri you bill	<EdB
k:subscri you cancel	WBa;
k:subscri you month	_M1[
k:subscri you premium	TXJ9
k:tell	GKCd
k:tell _ after	CEJb
k:tell _ already	DI<e
k:tell _ amount	^7PE
k:tell _ by	a@R@
k:tell _ day	EGBc
k:tell _ debit	=[[B
k:tell _ ends	Z@9a
k:tell _ form	IC3l
k:tell _ from	SZ=P
k:tell _ guarantee	G@YQ
k:tell _ instalment	XF?Z
k:tell _ itself	?Gk6
k:tell _ lateby	LNAa
k:tell _ month	WF:Z
k:tell _ new	;9dJ
k:tell _ not	VS:W
k:tell _ owed	BY[:
k:tell _ paid	eSF-
k:tell _ pay	AlO8
k:tell _ please	<DRV
k:tell _ premium	CaY<
k:tell _ received	>aDG
k:tell _ renew	@Dm2
k:tell _ send	4@ZV
k:tell _ tell	?>WS
k:tell _ want	HCbA
k:tell _ we	4CCj
k:tell _ within	KI8g
k:tell after	IF?b
k:tell already	p97;
k:tell apply	@RLT
k:tell before	::aQ
k:tell before pay	JLk6
k:tell before you	JIDa
k:tell bill	2OXc
k:tell by	G^)X
k:tell can	D>QY
k:tell cancel	Nc7R
k:tell ends	?KdF
k:tell ends debit	DSa9
k:tell ends pay	@I_F
k:tell form	JF@a
k:tell from	NH?a
k:tell guarantee	aCAJ
k:tell if	B:Qa
k:tell insurance	HGBb
k:tell money	@Xk/
k:tell money you	[W?D
k:tell month before	DGEa
k:tell new	S:e:
k:tell not	*iJG
k:tell not form	MC9f
k:tell not owed	Fb@?
k:tell not pay	(w?+
k:tell not we	CIaD
k:tell owed	s4C0
k:tell owed not	_@BJ
k:tell pay amount	b?:F
k:tell pay not	BeK9
k:tell price	SEa8
k:tell price you	IKc=
k:tell renew	5Fi<
k:tell rent	eI>>
k:tell valid	F>g9
k:tell we within	LI9h
k:tell we you	<EaG
k:tell within	IB;k
k:tell within day	ML<e
k:tell year	>PPS
k:tell you	0?Sh
k:tell you new	CLBd
k:tell you not	B>RU
k:tell you owed	LN@a
k:tell you pay	MEk2
k:tell you please	=FYM
k:tell you send	4BeJ
k:tell you we	>KK[
k:thanks	]<FS
k:thanks _ amount	?Bh;
k:thanks _ debit	iF:;
k:thanks _ money	4jR8
k:thanks _ owed	nH;-
k:thanks _ pay	aFQ>
k:thanks _ we	?GFe
k:thanks before	J?D^
k:thanks money	aGR;
k:thanks pay	>?d>
k:thanks received	oJ=1
k:thanks we	?HFb
k:thanks you amount	?Bh;
k:thanks you debit	iF:;
k:thanks you money	4jS7
k:thanks you pay	^GZ9
k:thanks you we	?GFe
k:trial	&cGI
k:trial _ cancel	L:k.
k:trial _ month	HCl4
k:trial _ not	Jb@G
k:trial _ pay	?7n2
k:trial _ subscri	Ie;;
k:trial _ you	R>SQ
k:trial bill	KcAA
k:trial bill not	KcAA
k:trial ends	HcV/
k:trial ends subscri	Ie;;
k:trial not	@:bO
k:trial not cancel	L:k.
k:trial not you	B?VT
k:trial pay	D>e9
k:unless	=7Mg
k:unless _ bill	XDa3
k:unless _ money	aKY8
k:unless _ not	MLAa
k:unless _ pay	?G[O
k:unless _ we	HI@a
k:unless _ you	BJ=f
k:unless cancel	TC=]
k:unless pay	@LaD
k:unless please	<Ih?
k:unless we you	GL<c
k:unless you	B?^R
k:unless you day	KOaA
k:unless you money	>OcB
k:valid	=^HM
k:valid _ amount	N7a:
k:valid _ by	JMEa
k:valid _ pay	Ij3G
k:valid _ you	7Nh?
k:valid bill	Jk7<
k:valid by	295u
k:valid debit	H<aD
k:valid leave	GJ[?
k:valid leave pay	Ki5H
k:valid pay	VaA0
k:valid within	BDd;
k:valid you	=UPP
k:visit	8WMY
k:visit _ amount	FK@a
k:visit _ before	IFd9
k:visit _ by	aI=J
k:visit _ cancel	J5aK
k:visit _ day	F@k6
k:visit _ debit	a<=Y
k:visit _ if	HZS=
k:visit _ not	HQZ<
k:visit _ owed	K_;P
k:visit _ tell	E?]K
k:visit _ you	CHbD
k:visit amount	B:TY
k:visit bill	^o)1
k:visit by	IF=e
k:visit cancel	E9~"
k:visit cancel day	F@o1
k:visit cancel money	LIaB
k:visit cancel not	NBi6
k:visit day	FDk3
k:visit if	C?Cd
k:visit money	9;bH
k:visit month	?G>c
k:visit not	7fQ<
k:visit not cancel	I7aJ
k:visit pay	V@PI
k:visit pay amount	FK@a
k:visit pay you	LOa>
k:visit price	@9d=
k:visit we	>aS@
k:visit you not	I=^L
k:want	47Nm
k:want _ amount	MN?a
k:want _ if	G6eD
k:want _ must	HJg:
k:want _ pay	?DXQ
k:want _ premium	=KaC
k:want _ you	L7gA
k:want debit pay	KMa?
k:want if	C8aL
k:want if you	C9bF
k:want must	KGc=
k:want not	TG6a
k:want send	KMg8
k:want send you	KMg8
k:want tell	JL?b
k:want we	@YOM
k:want we not	L[<T
k:want we you	CJcB
k:want you	>7ZY
k:want you amount	MO?a
k:we _ after	0@^Z
k:we _ apply	[>SG
k:we _ before	=KO[
k:we _ bill	%On?
k:we _ by	D>hE
k:we _ can	D6XV
k:we _ cancel	@7O_
k:we _ contract	>@.s
k:we _ day	LH8i
k:we _ debit	?KcH
k:we _ discount	UZ;Q
k:we _ ends	B=aQ
k:we _ free	MNAa
k:we _ from	YCY:
k:we _ goeson	FF:f
k:we _ if	aD7X
k:we _ insurance	f;@J
k:we _ itself	F?dG
k:we _ month	c?CI
k:we _ not	G@aN
k:we _ owed	XV>Q
k:we _ paid	HG?a
k:we _ pay	::~/
k:we _ period	8JbL
k:we _ permit	aL>H
k:we _ premium	D8aL
k:we _ received	G?RV
k:we _ refund	W6TI
k:we _ rent	[F9S
k:we _ send	8GbH
k:we _ subscri	ZC9Z
k:we _ visit	TG@a
k:we _ want	?D>d
k:we _ year	TZ8M
k:we after	E@ZO
k:we already	J>>a
k:we amount by	RN=a
k:we amount from	QIZ9
k:we amount money	Ja:G
k:we amount owed	YM<]
k:we before	I]/_
k:we before you	aDL=
k:we bill	R]e"
k:we bill money	@>^O
k:we bill not	8BjA
k:we bill owed	]?X:
k:we bill pay	R@g4
k:we by	DF>m
k:we by day	GM:f
k:we by we	FLGa
k:we can	;GHd
k:we can cancel	NL@a
k:we can you	>[HQ
k:we cancel	:KJ^
k:we cancel you	ABFa
k:we closed	N><b
k:we contract	=>aM
k:we cut	<KAf
k:we day from	KNd=
k:we debit	Z6^<
k:we debit money	dOCB
k:we debit send	Q;a;
k:we debit we	gJC9
k:we debit you	]?b"
k:we deliver	@BUU
k:we dunning	;Y^A
k:we dunning amount	Ea@D
k:we ends	NR9X
k:we ends debit	<XDa
k:we ends you	VG>X
k:we form	Y>@X
k:we from	_?PC
k:we from pay	6Kk:
k:we from you	EJaH
k:we goeson	gB?G
k:we goeson you	fL7D
k:we if	fAKA
k:we if debit	cGH7
k:we if from	VIW8
k:we insurance	T?_>
k:we insurance you	<Nf<
k:we itself you	LNh8
k:we lateby	_A=V
k:we lateby we	aNH@
k:we leave	<J<l
k:we money	dIEE
k:we money by	N>SR
k:we money debit	=CbS
k:we money from	^H=J
k:we money month	cLC?
k:we money not	HAm5
k:we money owed	B=]Q
k:we money permit	cL?A
k:we money you	kC<@
k:we month	_?EM
k:we must	FV:b
k:we must not	Te8<
k:we must you	DL>d
k:we new amount	W@a>
k:we new you	@WEX
k:we not	:FQ]
k:we not amount	5]WB
k:we not before	/YVM
k:we not bill	?Bk6
k:we not can	H=aO
k:we not cancel	K>WR
k:we not debit	2GaP
k:we not from	3CSV
k:we not goeson	SH>a
k:we not lateby	JaB@
k:we not money	78Ma
k:we not owed	^Z6H
k:we not please	A@L[
k:we not received	?AXP
k:we not send	>CZK
k:we not we	>ULS
k:we not year	aE8W
k:we not you	*EbV
k:we offer	GGDa
k:we owed	c<Y;
k:we owed cancel	EFbG
k:we owed money	gCN5
k:we owed not	A4hO
k:we owed you	_8MH
k:we paid	O;d<
k:we pay	M;]M
k:we pay amount	aL8Z
k:we pay before	JL?a
k:we pay bill	E@ZK
k:we pay debit	BIk:
k:we pay from	cL?G
k:we pay month	?NZT
k:we pay subscri	aHC@
k:we pay you	KUa7
k:we period	i<5?
k:we permit	;G9g
k:we please not	eD8O
k:we please pay	6J]Q
k:we please you	cE9T
k:we premium	IYb1
k:we premium refund	d?;O
k:we premium you	SJR=
k:we price	f7BE
k:we received by	CGp/
k:we received money	9DdK
k:we received you	T=8d
k:we refund	MHj4
k:we refund amount	aCJ@
k:we refund you	LGe;
k:we renew	?DIa
k:we rent	UTY7
k:we send	Ej@F
k:we send amount	JLb?
k:we send money	Ah>3
k:we send within	GDl5
k:we send you	E^U<
k:we subscri	BFAa
k:we tell	1aVH
k:we tell before	KMc>
k:we tell you	09nC
k:we thanks	4RXM
k:we thanks pay	??d=
k:we thanks you	GI9c
k:we visit	B>Eg
k:we want	@@<e
k:we want you	CBBa
k:we week	GHBa
k:we within	=EAg
k:we year	)8iK
k:we year you	;FdD
k:we you after	?LaL
k:we you amount	JP5f
k:we you apply	DCdD
k:we you before	EI=d
k:we you bill	3Sh;
k:we you by	CG>i
k:we you discount	W[F@
k:we you ends	>KaH
k:we you insurance	h>=F
k:we you lateby	E@L^
k:we you money	U7NP
k:we you paid	_OI@
k:we you pay	I>f;
k:we you please	_KX6
k:we you premium	==M^
k:we you refund	<@j>
k:we you send	?WC]
k:we you subscri	BIAa
k:we you want	@EAb
k:we you we	V6]H
k:we you year	=<]Q
k:week	<<=t
k:week _ debit	ILa<
k:week _ paid	MPa@
k:week before	=DDd
k:week before you	KKbA
k:week by	eJ9D
k:week from	?H@c
k:week month	ZO^;
k:week rent	INg9
k:within _ before	aEJ?
k:within _ bill	]]06
k:within _ can	NDi8
k:within _ dated	GKDc
k:within _ debit	JMe:
k:within _ from	JL:c
k:within _ instalment	bNL9
k:within _ month	MM?a
k:within _ not	@ZY@
k:within _ notice	JAaA
k:within _ pay	>GI]
k:within _ period	Ga?E
k:within _ tell	HFAa
k:within _ we	:a]=
k:within _ you	;HSX
k:within amount	G8]Q
k:within apply	eA2K
k:within bill	NM<c
k:within bill dated	NM=b
k:within cancel	Ja@E
k:within dated	NN=d
k:within day	>H[Q
k:within day from	KM@a
k:within day pay	LM9f
k:within day period	Ga?E
k:within day we	HIh7
k:within day you	IFCa
k:within debit	KL^?
k:within guarantee	[h(1
k:within guarantee bill	_W2:
k:within lateby	BU?a
k:within lateby month	MM?a
k:within month	?@Fe
k:within month after	LK9g
k:within month not	FMb=
k:within month you	HFc@
k:within not	@aPE
k:within owed	Hc=?
k:within received	JJe:
k:within received you	JKe:
k:within tell	LH?a
k:within we	Y6l-
k:within week	ABHa
k:within week by	HNCb
k:within year	IL>b
k:within you	E8_O
k:within you instalment	bNL9
k:within you not	DDaC
k:year	HAHg
k:year _ already	DH>e
k:year _ amount	VGa=
k:year _ apply	LcB<
k:year _ debit	mHK2
k:year _ from	cKE:
k:year _ instalment	EHl4
k:year _ itself	ALFa
k:year _ lateby	KLAa
k:year _ money	RB9a
k:year _ must	KOe<
k:year _ new	TA_@
k:year _ not	:^Aa
k:year _ owed	MSY?
k:year _ pay	8:aO
k:year _ please	=SPP
k:year _ renew	5IPa
k:year _ send	V-OZ
k:year _ we	H=Fc
k:year after	AF/q
k:year already	8Ee?
k:year amount	R2UM
k:year amount money	BG@e
k:year before	BC9i
k:year bill	McO3
k:year by	=@f@
k:year debit	T@h5
k:year debit money	<MCf
k:year debit you	]KY<
k:year dunning	2:r.
k:year ends	5a0P
k:year form	@JJZ
k:year from	L?]I
k:year from you	5>dM
k:year guarantee	?:3n
k:year insurance	aD=S
k:year itself	9>WW
k:year month	9FMa
k:year new	?AdC
k:year not	6UTM
k:year not owed	CZR<
k:year paid	hB:?
k:year pay	G;NY
k:year please	<]R:
k:year premium	V7QK
k:year premium money	IL?a
k:year price	V@6W
k:year renew	IJ@a
k:year rent	[G*a
k:year subscri	aTI@
k:year unless	JL<c
k:year we paid	aJZ5
k:year you not	=bU=
k:year you owed	EKc?
k:year you send	a@a8
k:you _ after	>9lA
k:you _ already	_CQ9
k:you _ apply	ZHQ?
k:you _ bill	MTa2
k:you _ can	K?SS
k:you _ cancel	@JbF
k:you _ confirm	H6l8
k:you _ cut	?<dM
k:you _ dated	IZ?V
k:you _ debit	V?ZB
k:you _ deliver	CEaC
k:you _ dunning	5@gF
k:you _ free	>KbE
k:you _ from	KFd@
k:you _ goeson	M;Ma
k:you _ guarantee	QA=a
k:you _ instalment	I=aI
k:you _ insurance	a;@W
k:you _ itself	RCa@
k:you _ lateby	F?ZT
k:you _ leave	<D_P
k:you _ new	7ZaH
k:you _ not	[NQ;
k:you _ notice	D[7b
k:you _ owed	OM]@
k:you _ paid	dEGE
k:you _ pay	EGeE
k:you _ permit	g?>H
k:you _ please	IRc8
k:you _ premium	Q4fA
k:you _ refund	O?eA
k:you _ rent	a@Y:
k:you _ send	IJaB
k:you _ starts	ACfK
k:you _ subscri	a>g,
k:you _ tell	aLO;
k:you _ unless	3A]W
k:you _ visit	WP@S
k:you _ we	_TN:
k:you _ you	ZC_=
k:you after	M>i:
k:you after pay	dEN,
k:you after send	IEc8
k:you after tell	FEaD
k:you after you	>FL[
k:you already	V5YH
k:you already debit	?Nd@
k:you already ends	aO@J
k:you already month	]N7W
k:you already not	,=x6
k:you already paid	e;V9
k:you already pay	OGa?
k:you already we	cN<O
k:you already you	G:p1
k:you amount	aGZ3
k:you amount already	VWU.
k:you amount bill	bP7P
k:you amount debit	<O^L
k:you amount lateby	CJaF
k:you amount money	j93O
k:you amount not	9]QI
k:you amount owed	VDb9
k:you amount we	2:|"
k:you amount within	MN>b
k:you amount you	;aQR
k:you apply	6P[J
k:you apply amount	IaF>
k:you apply money	L?ZT
k:you apply not	E9cD
k:you apply pay	CY;Y
k:you apply premium	MJc<
k:you before ends	NNc;
k:you before if	ZL>Y
k:you before insurance	eIA9
k:you before money	XJ_>
k:you before pay	:A]L
k:you before we	[a.L
k:you before year	TCe0
k:you before you	U1KY
k:you bill	SP[;
k:you bill apply	BJaH
k:you bill by	DLaD
k:you bill cancel	EhL'
k:you bill day	I@g;
k:you bill ends	[WJ6
k:you bill goeson	FEb@
k:you bill if	_D=Z
k:you bill lateby	KDj8
k:you bill money	a62j
k:you bill owed	NEe;
k:you bill paid	TD[2
k:you bill pay	M0eB
k:you bill refund	@Fq5
k:you bill send	FLaG
k:you bill we	2bP>
k:you bill year	<BXQ
k:you bill you	L@q-
k:you by	7NWQ
k:you by ends	CM>d
k:you by pay	CH8k
k:you by we	Gea1
k:you by you	JJ?b
k:you can	=LaO
k:you can bill	?RJX
k:you can not	?=Cc
k:you can pay	4;hH
k:you can please	aHW@
k:you can premium	@D^G
k:you can send	JIl1
k:you can subscri	GKe;
k:you can visit	]FP<
k:you can you	:OLZ
k:you cancel	8[WE
k:you cancel after	F6n5
k:you cancel before	Xb?<
k:you cancel by	CDl4
k:you cancel not	@[MH
k:you cancel we	J?JY
k:you cancel within	Ga?E
k:you cancel you	>U^>
k:you closed	5SWN
k:you closed you	EC?a
k:you contract	,JZ[
k:you contract cancel	E:iC
k:you contract ends	G[>W
k:you contract not	NK^>
k:you contract renew	EGBa
k:you contract you	?_S8
k:you cut	P/RU
k:you cut you	S;NP
k:you dated	<BTZ
k:you dated cut	INaA
k:you dated ends	bMJ5
k:you dated you	<D>j
k:you day	aM;R
k:you day cancel	MKi7
k:you day you	@FcA
k:you debit	XCe5
k:you debit already	^AK1
k:you debit amount	JHa6
k:you debit bill	;Jj:
k:you debit can	CHm6
k:you debit cancel	FVX?
k:you debit day	hK;>
k:you debit form	aMM8
k:you debit from	:Kh:
k:you debit itself	CAi(
k:you debit money	bAS5
k:you debit new	HJaF
k:you debit not	L;aG
k:you debit permit	iI8B
k:you debit please	FJb@
k:you debit starts	ALcD
k:you debit tell	]7?S
k:you debit we	^=JE
k:you debit you	YCZ9
k:you deliver	U@[@
k:you deliver pay	HLe:
k:you discount you	[TJ7
k:you dunning	X5KQ
k:you dunning free	ECb>
k:you ends if	GLBa
k:you ends please	AJh;
k:you ends you	=FeE
k:you form money	:McG
k:you form you	CKg;
k:you free trial	NJc<
k:you from day	_H;Z
k:you from you	dBGG
k:you goeson	/5^^
k:you goeson not	HHa@
k:you goeson owed	@HXO
k:you goeson you	;Ji@
k:you guarantee	a:MG
k:you guarantee cancel	LIc<
k:you guarantee money	[MV7
k:you guarantee you	fB<8
k:you if bill	?Dh9
k:you if debit	bJP4
k:you if money	GL@a
k:you if not	8WMT
k:you if pay	=CNX
k:you if you	a;EM
k:you instalment	g<a.
k:you instalment amount	CEe9
k:you instalment debit	]LK@
k:you instalment money	K?]C
k:you instalment not	f=I9
k:you instalment you	]E=U
k:you insurance already	XE5a
k:you insurance bill	V6a/
k:you insurance cancel	<KaG
k:you insurance from	?cAD
k:you insurance if	8IFd
k:you insurance instalment	aMFA
k:you insurance money	6JUZ
k:you insurance not	TAi(
k:you insurance owed	CGaE
k:you insurance pay	a>LB
k:you insurance refund	CIAa
k:you insurance renew	AJ@e
k:you insurance tell	IN>b
k:you insurance we	hDA?
k:you insurance you	V=LS
k:you itself	U<KR
k:you itself bill	>GbC
k:you itself debit	FMb>
k:you itself pay	OM^=
k:you lateby	=>T^
k:you lateby bill	@Fi9
k:you lateby by	FO@a
k:you lateby pay	YH?V
k:you money	>aVE
k:you money by	GL=g
k:you money debit	aI=K
k:you money ends	CKCb
k:you money from	IFc<
k:you money month	R[P=
k:you money not	6_JG
k:you money owed	:FN[
k:you money pay	3[o%
k:you money please	Da_6
k:you money price	HIAa
k:you money refund	VFX=
k:you money we	a?QB
k:you money year	ZK:V
k:you money you	GDk;
k:you month	WB>Z
k:you month after	FLaA
k:you month itself	]M^*
k:you month money	:GUY
k:you month not	_F8V
k:you month we	Ga<N
k:you must	@<aQ
k:you must amount	EMc>
k:you must money	>>aG
k:you must not	eT6@
k:you must pay	97_O
k:you must tell	GLaB
k:you must we	@GF_
k:you new amount	9GcD
k:you new bill	-Wj;
k:you new debit	lA=3
k:you new ends	NKX@
k:you new from	PFd8
k:you new money	aMJ@
k:you new month	6IId
k:you new owed	aAU<
k:you new refund	eB?=
k:you new visit	<CDc
k:you new we	;F=e
k:you new year	SD:_
k:you new you	]@PE
k:you not before	YV4]
k:you not bill	DhH/
k:you not can	?CJ^
k:you not cancel	P=bA
k:you not cut	D=v(
k:you not debit	-0uB
k:you not from	?JbD
k:you not goeson	EG<c
k:you not if	?VX<
k:you not instalment	HIa@
k:you not insurance	??Ja
k:you not money	RVS>
k:you not must	UaG;
k:you not new	HB@b
k:you not paid	2YKZ
k:you not pay	1]WK
k:you not permit	HKe;
k:you not please	GGi9
k:you not premium	=CdB
k:you not refund	@<m5
k:you not renew	@O_E
k:you not send	BBaD
k:you not subscri	QN_?
k:you not tell	8AYT
k:you not visit	Y]I<
k:you not we	G3aK
k:you not year	LEa?
k:you offer	R8PQ
k:you owed cancel	A9XU
k:you owed from	OO^?
k:you owed if	[H@W
k:you owed money	N@Ea
k:you owed not	8n>>
k:you owed pay	_L9a
k:you owed please	_HN:
k:you owed refund	GMl5
k:you owed send	KOe>
k:you owed starts	GNf=
k:you owed we	<IV[
k:you paid	S@a6
k:you paid by	fL@A
k:you paid subscri	[HT>
k:you paid we	EIc<
k:you paid you	EUY=
k:you pay already	gG6L
k:you pay amount	1IRa
k:you pay before	5AaM
k:you pay bill	[>LK
k:you pay by	eGHB
k:you pay can	aK@D
k:you pay form	ELaF
k:you pay from	bK7T
k:you pay instalment	=MTS
k:you pay itself	iL9?
k:you pay lateby	>K;j
k:you pay month	bLM<
k:you pay not	]@JK
k:you pay permit	dJC:
k:you pay please	;<[S
k:you pay premium	Z>=V
k:you pay received	h;H2
k:you pay send	8dM;
k:you pay tell	[3Z@
k:you pay we	b=HJ
k:you pay within	FGaG
k:you pay year	UK]>
k:you pay you	R;c;
k:you period	L;@g
k:you period not	bEC8
k:you permit	dBFF
k:you permit from	=HaK
k:you permit not	?IaG
k:you please amount	F;_K
k:you please before	HDh8
k:you please money	GLd>
k:you please not	Nc5N
k:you please pay	3@YY
k:you please send	D;WW
k:you please year	DJj8
k:you please you	S]I:
k:you premium	XLX:
k:you premium bill	hE;=
k:you premium debit	WCV0
k:you premium from	QDY7
k:you premium if	UG]/
k:you premium money	H9Ka
k:you premium owed	DC=g
k:you premium pay	XNa<
k:you premium period	YE;T
k:you premium year	UfD,
k:you premium you	d=GC
k:you price	+WYO
k:you price money	HL?b
k:you price year	DHi4
k:you received	^a>?
k:you received bill	g=;>
k:you received new	Dj7A
k:you received pay	HBq-
k:you received refund	M^M=
k:you received tell	l?0;
k:you received we	ah6/
k:you refund	TEe/
k:you refund already	CNaC
k:you refund amount	_@O=
k:you refund bill	:CYT
k:you refund by	:Wa?
k:you refund debit	YJS<
k:you refund money	CaHB
k:you refund not	KLb1
k:you refund pay	f:G5
k:you refund received	AGe<
k:you refund you	O6n/
k:you renew	g;1Q
k:you rent	Z=@Y
k:you rent before	KOb>
k:you rent goeson	XMQ>
k:you rent money	QK<a
k:you rent owed	CKc?
k:you send	EBeE
k:you send bill	OZK9
k:you send debit	[MM?
k:you send not	aE]8
k:you send owed	?@La
k:you send pay	?>s/
k:you send please	@aa-
k:you send you	Z:LS
k:you starts	[I@V
k:you subscri by	GNa@
k:you subscri cancel	DH:g
k:you subscri leave	ZO@S
k:you subscri not	AACb
k:you subscri pay	LDb7
k:you subscri renew	N@TN
k:you subscri year	2]UD
k:you subscri you	OAb4
k:you tell already	UGW>
k:you tell before	AGf>
k:you tell debit	;^]<
k:you tell if	KK@]
k:you tell money	<:g>
k:you tell new	@HbB
k:you tell not	8DbI
k:you tell please	HVS@
k:you tell premium	XFX?
k:you tell price	FFh9
k:you tell year	EDDa
k:you tell you	_42h
k:you thanks	<C>f
k:you trial	?;WW
k:you valid	<2aV
k:you visit pay	@JDa
k:you visit we	KMa@
k:you visit you	T@DX
k:you want	5?Ak
k:you want we	EMd?
k:you we amount	_@GF
k:you we before	>e?:
k:you we bill	<aPD
k:you we by	FJ@c
k:you we closed	XF?Z
k:you we debit	F@UV
k:you we money	T;_<
k:you we month	aMH@
k:you we new	6YZP
k:you we not	i??F
k:you we pay	eC9K
k:you we please	:FRV
k:you we tell	;aS?
k:you we year	;DRV
k:you week	ED<g
k:you within day	CWb:
k:you within we	^=KE
k:you year new	HJf9
k:you year not	3R^?
k:you year owed	WLX<
k:you year premium	aCM<
k:you year you	8B_P
kaart	/i6V
kachel	E^>I
kaltmiete	<A<h
kam	57kD
kam nach	GEg8
kamer	M7WR
kan	15Qc
kan _ aan	>JFa
kan _ de	C7dF
kan _ mijn	?CXK
kan binnen	NM=c
kan je	H8p0
kan ook	6DCe
kan tot	TFb:
kan tot #	LJa?
kan u	KF?a
kan via	9ATQ
kan via mijn	?CXK
kann	6AU[
kann _ angeordnet	KJ>_
kann die	FLc?
kann erzwingungshaft	KJ>_
kann erzwingungshaft angeordnet	KJ>_
kann nur	MNa<
kanton	>@i9
kantoor	E<Ma
kantoor is	DIEa
karen	CABb
karim	><Cf
karte	[[F=
karte _ #	Zg-/
karte bezahlt	bL@<
karte die	aJ?Q
kartenkonto	@aR<
kas	_?H?
kasse	RkT#
kassenwart	79[a
kassenzeichen	4O>h
kassenzeichen #	9=Aj
kassier	W>IQ
kassiert	{5/+
kater	99:n
kaufbetrag	F??c
kaufbetrag #	F??c
kaufbetrag # ¤	F??c
kaufbetrag _ ¤	F??c
kaufprei	C<?e
kaufprei #	F@?b
kaufprei # ¤	F@?b
kaufprei _ ¤	F@?b
kaufvertrag	@E]J
kaution	b)^/
kaution einbehalten	bF>C
kaution verrechnet	k9F1
kaution wird	7C_O
kd	;6Ao
keep _ for	J]?Y
keep _ invoice	Y;TB
keep _ part	D<f?
keep _ portion	A1n;
keep _ you	XLS@
keep _ your	B^R3
keep for you	XLS@
keep for your	B^R3
keep it	EaY?
keep it for	J^?W
keep this	E;]R
keep this invoice	Y;TB
keep this part	D<f?
keep this portion	A1n;
keep your	BK;h
keer	S<QP
keer af	dE>>
kehrung	>;>i
kein	3TMW
kein _ lastschriftmandat	LLi7
kein _ mandat	3=Oa
kein bankeinzug	2Hi;
kein sepa	4>SY
kein sepa lastschriftmandat	LLi7
kein sepa mandat	3=Oa
keine	L[Z*
keine _ erforderlich	W[:?
keine _ mehr	;aS;
keine _ wirkung	?<ZN
keine aufschiebende	?<ZN
keine aufschiebende wirkung	?<ZN
keine forderung	MiE5
keine gültige	?<f5
keine kosten	]W7=
keine nachzahlung	r<.3
keine rechnung	=}%2
keine zahlung	;f>B
keine zahlung erforderlich	;cAD
keine zahlungsaufforderung	:n54
keinen	78aR
keinen _ mehr	>G^L
keinen termin	GKd:
keinen termin mehr	GKd:
keller	>@Ea
kenmerk	^B:K
kenmerk _ #	_B<E
kenntni	j>:>
kennzeichen	25Nk
kenteken	:?iE
kept	eD9L
kept _ from	hH;9
kept back	hH;9
kept back from	hH;9
ker	DEBa
ker voaz	DEBa
kestrel	C@Cb
kettle	EDGa
kevin	?<Ee
key	>B@f
keys	BDHb
kfz	CABa
kg	15=v
ki	CEKa
kies	B@N^
kilometer	DGFb
kilometer :	DGFb
kilometer : #	DGFb
kilometer _ #	DGFb
kilométrage	@E>e
kim	@CFd
kind	Ok&6
kind :	;8@l
kindly _ by	=DbF
kindly _ the	]F;R
kindly disregard	]W=>
kindly do	aG?R
kindly pay	HLCa
kindly settle	>DWX
kirchensteuer	cBG6
kit	a55S
kita	U5OS
kita gebühr	SD[7
kitchen	9?>o
kittiwake	>IKg
kl	:BEk
klaar	F5aI
klaar _ de	CDCa
klachten	D@N]
klant	"8dV
klanten	:BcE
klanten met	>GZO
klantnr	<AIg
klantnummer	6>Fj
klarna	<<y%
klasse	>:Bi
klavier	>?Hb
klein	:8>m
kleine	B>Gb
kliko	ZK_:
klm	<GBf
klm #	<GBf
klus	Bq:2
km	;?;u
km #	FFJa
km _ #	CADg
km h	HICc
knippen	d58G
knock	[<<Q
know	J<3k
koffie	>BEe
komen	:Y7c
komen _ vervallen	>bI9
komen te	>bI9
komen te vervallen	>bI9
kommt	VO8Z
komt	%U]K
komt _ #	;<=h
komt _ de	8<gF
komt _ vervallen	HaE;
komt _ ¤	JM?b
komt er	IK>b
komt er ¤	JM?b
komt in	AAe<
komt in de	AAe<
komt nog	C^^1
komt te	HaE;
komt te vervallen	HaE;
komt voor	9IdC
kon	<=[R
kon niet	<@e@
konden	5EaR
konden _ #	@MbH
konden ¤	@MbH
konden ¤ #	@MbH
konijn	>9Bj
konnte	9:k=
konnte nicht	<=aH
konnten	>AjC
konten	bGC;
konto	f6HH
konto #	f>E;
konto _ #	M>;[
konto _ an	<K?c
konto _ bitte	aFFB
konto _ der	hNA@
konto _ eltern	dJA>
konto _ gedeckt	<KdB
konto _ sie	TLU>
konto ab	WCV=
konto abbuchen	:I]W
konto abgebucht	jH;:
konto am	EI5_
konto am #	EI5_
konto at	iID1
konto at #	iID1
konto bei	hNA@
konto bei der	hNA@
konto de	gIJ1
konto de #	gIJ1
konto der	VH]:
konto eingezogen	WIQ@
konto erloschen	8Dj3
konto nicht	<ECa
konto wird	eMF<
konto zahlbar	<K?c
konto zahlbar an	<K?c
kontoauszug	;C[Q
kontoinhaber	HHn3
koos	B?l0
kopie	EgX,
kopie _ de	D;f=
kopie _ een	HBh2
kopie _ eigen	Ia>E
kopie _ ihre	@[@W
kopie _ noch	HAh6
kopie _ uw	<jH/
kopie des	F?aE
kopie für	7M4e
kopie für ihre	@[@W
kopie van	7"|F
kopie van de	E;g9
kopie van een	HBh2
kopie voor	<q/:
kopie voor eigen	Ia>E
kopie voor uw	=m4<
kopiefactuur	C>u&
kopiefactuur nog	HCl1
kopiefactuur origineel	HGa?
kopiergeld	@BCd
korrekturrechnung	;+t2
korrigierte	6Do-
korrigierte fassung	8Me3
korrigierte rechnung	E?bC
kort	"]l;
kort #	AkF3
kort # %	AkF3
kort _ %	AkF3
kort _ maand	BMaF
kort _ zero	5'q=
kort per	BMaF
kort per maand	BMaF
kort ¤	5'q=
kort ¤ zero	5'q=
kost	13dF
kost _ #	@DRV
kosteloo	2mU%
kosteloo annuleren	LCf9
kosten #	>A]I
kosten _ de	e5L4
kosten _ die	a?8X
kosten _ het	9;Ha
kosten _ ihre	cFD;
kosten _ incasso	?Jc?
kosten _ reken	_U8@
kosten _ verfahren	X?X4
kosten _ voor	4>n4
kosten _ ¤	DI>b
kosten daarvan	>;8h
kosten der	KFa9
kosten des	Z?V2
kosten des verfahren	X?X4
kosten mislukte	?Jc?
kosten mislukte incasso	?Jc?
kosten te	JH>b
kosten trägt	KBa4
kosten van	65XZ
kosten van het	9;Ha
kosten voor	j<C0
kosten voor de	[BT;
kosten zijn	EaV1
kosten übernimmt	h>>8
kosten übernimmt ihre	cFD;
kostenberechnung	?d5C
kostengutsprache	LA^>
kostenlo	@_P7
kostenlo an	FIaA
kostennote	W8LQ
kostenrechnung	:4;i
kostenstelle	306q
kostenträger	q14/
kostenträger :	q14/
kostenvoranschlag	:Wk(
kostenvoranschlag _ rechnung	He<D
kostenvoranschlag keine	He<D
kostenvoranschlag keine rechnung	He<D
kostenübernahme	K9f/
kostenübernahme durch	3BiA
kostet	=>5m
kowalchuk	C;Cd
kr	L:5a
kr #	ZA5O
kr # #	>FGc
kr _ #	7EHi
kr by	?MOc
kr by #	?MOc
kraftfahrzeugsteuer	T?aC
krankenkasse	M'VW
krankenkasse _ für	eA;I
krankenkasse _ übernommen	4Cn1
krankenkasse erstattet	GBaA
krankenkasse nicht	8@La
krankenkasse nicht übernommen	AEi1
krankenkasse zahlt	bN?F
krankenversicherung	@=OZ
kredietkaart	e+h1
kredietkaart #	G1j9
kredit	HBdG
kreditinstitut	;<s+
kreditkarte	_3f.
kreditkarte #	e=W8
kreditkarte # abgelehnt	CFaA
kreditkarte _ #	fDK9
kreditkarte _ abgelehnt	CFaA
kreditkarte _ am	TCZ;
kreditkarte _ belastet	]I?F
kreditkarte _ paypal	@If8
kreditkarte abgelehnt	5DfB
kreditkarte belastet	jH6G
kreditkarte oder	@If8
kreditkarte oder paypal	@If8
kreditkarte xxxx	_ER>
kreditkarte xxxx #	_ER>
krijgen	HaBE
krijgt	aLU6
krijgt _ een	LN@a
krijgt _ geen	a>U4
krijgt _ kwijtscheld	B^M8
krijgt _ nieuwe	A]>P
krijgt _ terug	=BaL
krijgt _ zelf	9MeB
krijgt deze	aDBF
krijgt dit	^=FJ
krijgt een	<XVG
krijgt een nieuwe	A]>P
krijgt geen	D;]O
krijgt u	E=l7
krijgt u een	LN@a
krijgt u geld	MOc=
krijgt u terug	=BaL
krijgt u zelf	9MeB
kroon	M<=]
ksh	/4:x
ksh #	7ACr
ksh # :	>OOb
ksh _ #	FJHa
ksh _ :	>OOb
kulanz	*nW#
kulanz _ berechnung	Ic?8
kulanz _ wir	BUT@
kulanz erlassen	Ib;E
kulanz ohne	Ic?8
kulanz ohne berechnung	Ic?8
kunde	><X]
kunden	&8nH
kunden _ bankeinzug	<Dh7
kundenkonto	MCBc
kundenkonto _ #	AFIa
kundennummer	;>?g
kundennummer #	:EJj
kundenportal	7Mn0
kunnen	68XX
kunt	;cPD
kunt _ binnen	NLaA
kunt _ deze	IAi?
kunt _ weggooien	BaO0
kunt deze	B_O7
kunt u binnen	NLaA
kunt u deze	IAi?
kunt u weggooien	GRY7
kunt uw	KAd@
kurs	R7NZ
kurs _ dein	UFQ:
kurs zahlt	UFQ:
kurs zahlt dein	UFQ:
kursbeginn	D@[R
kursgebühr	GLl2
kurtaxe	DEIb
kv	A;>h
kva	E<Ce
kvg	@>=f
kvk	64<s
kvk #	@DJf
kw	>B?j
kwam _ laat	DJb@
kwam te	DJb@
kwam te laat	DJb@
kwartaal	0A]Z
kwh	4=Aq
kwh :	FICa
kwh : #	FICa
kwh _ #	FICa
kwh teruggeleverd	EIc?
kwh used	KG:b
kwijt	2p<7
kwijtgescholden	,~W"
kwijtscheld	"]p(
kwijtscheld _ afgewezen	H@cB
kwijtscheld _ de	C]M;
kwijtscheld _ u	KW?^
kwijtscheld afgewezen	@.p1
kwijtscheld is	FR]5
kwijtscheld is afgewezen	H@cB
kwijtscheld u	ES]:
kwijtscheld van	C]M;
kwijtscheld van de	C]M;
kwijtscheld verleend	)z;2
kwitantie	AGf<
kx	EEHd
kx #	EEHd
käufer	WDX:
können	<MaC
können _ der	JEe:
können _ leider	N:h9
können _ steuerlich	K=MX
können sie	;aFL
können sie steuerlich	K=MX
können wir	F/jE
können wir leider	N:h9
küche	=ADf
kümmern	ZIU=
kündigen	=7Di
kündigen _ den	GC?b
kündigen wir	CA7i
kündigung	R46j
kündigung _ wir	>BST
kündigung des	LGaH
kündigung haben	?CXO
kündigung haben wir	?CXO
künftig	<Gm.
künftig bequem	@Jc8
künftige	JLa=
kč	8EKm
l	6V7_
l #	+cEK
l # #	6_4G
l # täglich	JBIa
l _ #	2]4K
l _ täglich	JBIa
l'abbonamento	U9QK
l'abbonamento _ è	>EUT
l'abbonamento si è	>EUT
l'abonnement	aEFA
l'acconto	(8aS
l'acompte	:FaE
l'acompte versé	:Gf<
l'action	BDq1
l'addebito	J>s(
l'addebito _ #	BNbC
l'addebito _ conto	C@o8
l'addebito _ insoluto	aGJ@
l'addebito _ non	=Lf>
l'addebito _ suo	6Gm<
l'addebito _ ¤	YFV<
l'addebito automatico	:Ki:
l'addebito del	ALfB
l'addebito del #	GNbC
l'addebito della	:JdE
l'addebito di ¤	YFV<
l'addebito diretto	7Fr1
l'addebito in	EAm9
l'addebito in conto	FAk:
l'addebito non	cK?@
l'addebito sul	5Em9
l'addebito sul suo	9Hj=
l'addebito tornato	aGJ@
l'addebito tornato insoluto	aGJ@
l'addizionale	MJa=
l'administration	HZZ8
l'agence	X@VD
l'agrafer	HK?e
l'aide	T:c8
l'altra	5@n5
l'altra metà	@Id<
l'amende minorée	HHr,
l'amministratore	N=:a
l'an	[>=X
l'anno	aJR?
l'année	5EcH
l'apl	U?WB
l'apl versée	U?WB
l'app	8DaR
l'app io	;LaJ
l'apparecchio	UC[5
l'apparecchio _ giulia	UC[5
l'apparecchio di	UC[5
l'apparecchio di giulia	UC[5
l'arrivée	TDW;
l'article	?GPT
l'assemblea	CFGa
l'assemblée	BABc
l'assicurazione	M8aE
l'assicurazione _ rimborsa	6FXZ
l'association	F_@D
l'assurance	M:TR
l'assurance maladie	MGe&
l'assureur	R?CQ
l'assuré	5Dq:
l'attente	@MYR
l'attestation	;DiB
l'auto	gK<;
l'autorizzazione	aJH>
l'autre	?KbD
l'autre _ est	?KbD
l'autre moitié	?KbD
l'autre moitié est	?KbD
l'avance :	MKe9
l'avis	;PH^
l'avis :	AJHa
l'avis : #	AJHa
l'avis _ #	AJHa
l'avoir	:gI:
l'avoir _ #	Ac@>
l'avviso	=ZOL
l'avviso di	KaGB
l'azienda	fX?0
l'eau	4ZA[
l'employeur	p5:/
l'entrée	[E?Q
l'envoi	=IFd
l'esecuzione	<BSX
l'esenzione	>hK/
l'esenzione _ ticket	EXW7
l'esercizio	CC?a
l'expert	WB_5
l'ha	^G?R
l'hiver	;GDd
l'hôpital	cEJ>
l'importo	UW_*
l'importo _ già	PCW=
l'importo _ stato	aA=H
l'importo _ ¤	aJ@F
l'importo della	Z>Z>
l'importo di	eI>B
l'importo di ¤	aJ@F
l'importo entro	KI?d
l'importo non	8Ci>
l'importo sarà	Z?RC
l'importo verrà addebitato	aL@L
l'importo è	_<J>
l'importo è già	PCW=
l'importo è stato	aA=H
l'imposta	S@a9
l'imposta è	BAd;
l'indemnité	@[U:
l'indemnité forfaitaire	@[U:
l'infraction	::I]
l'intera	Y?=[
l'intero	h?I:
l'intero _ è	AFbA
l'intero debito	AFbA
l'intero debito è	AFbA
l'intero importo	bGBG
l'intégralité	e@7O
l'intégralité _ cette	fB>9
l'intégralité de	fB>9
l'intégralité de cette	fB>9
l'obbligo	LJ_@
l'obbligo di	LJ_@
l'ordre	2AOa
l'ordre _ la	FM>b
l'ordre _ trésor	4DTT
l'ordre de	>EL[
l'ordre de la	FM>b
l'ordre du	4DQW
l'ordre du trésor	4DTT
l'original	?@e=
l'originale	<7n5
l'originale _ stato	=:k7
l'originale è	=:k7
l'originale è stato	=:k7
l'ultima	^Y=C
l'université	WDT<
l'urssaf	YDU>
l'urssaf _ votre	aKAG
l'utilizzo	OKX<
l'utilizzo _ buono	OKX<
l'utilizzo del	OKX<
l'utilizzo del buono	OKX<
l'échéance	lH5D
l'échéance :	JF>b
l'échéance _ somme	XKW<
l'échéance la	XKW<
l'échéance la somme	XKW<
l'électricité	8:=k
l'élève	X;GU
l'énergie	DEBb
l'établissement	==l4
l'état	_==L
l'étude	P:OZ
la #	3Bg<
la # #	82k>
la _ #	,i^1
la _ :	SS@T
la _ ;	IFf1
la _ ?	5AQ^
la _ a	*VU[
la _ abona	[7a)
la _ adverse	a>PF
la _ al	_9LM
la _ alla	ZFM=
la _ ante	DGCa
la _ anterior	66m?
la _ antigua	;MeD
la _ anual	UHa6
la _ arrive	@i>6
la _ asociada	bM@F
la _ assicurazione	a?6R
la _ associativa	aI@B
la _ así	AGfE
la _ au	<S^?
la _ banca	l@C-
la _ bancaria	=Dl6
la _ carta	<CQW
la _ casa	aLG@
la _ che	cCK>
la _ ci	>>@g
la _ come	aG=R
la _ completa	YJS9
la _ con	[Z=K
la _ condominiale	bM=I
la _ cubre	2=fN
la _ cuota	GJbE
la _ da	B6]W
la _ dalla	_@V;
la _ dans	IK@a
la _ dell'idraulico	>Ci6
la _ della	A=Gc
la _ delle	?;aK
la _ des	EQBa
la _ devient	C:SZ
la _ di	[P>M
la _ directamente	gI:A
la _ directiva	=U_5
la _ domiciliada	FKcB
la _ e	.?gL
la _ el	rCI-
la _ en	:Qm;
la _ es	A@bN
la _ este	aPG9
la _ et	^9@R
la _ f	EaI@
la _ factura	9LhI
la _ fattura	=^Q?
la _ foncière	CKaE
la _ grati	JEj9
la _ guardada	SBU?
la _ il	a8EF
la _ in	TD_1
la _ junta	?FDc
la _ jurídica	ECb>
la _ la	].RK
la _ le	CCfB
la _ lo	dB6N
la _ límite	KMa?
la _ malati	cD:R
la _ mitad	@Fc;
la _ n	;gM9
la _ n'a	IKd<
la _ n'est	5AfL
la _ ne	B<WW
la _ no	BBw"
la _ non	"UdF
la _ o	CJ8h
la _ paga	ZDQ<
la _ pagada	4GkB
la _ para	7;V[
la _ parte	=HYS
la _ pas	EN?_
la _ pendiente	5__+
la _ per	9^*g
la _ periódica	9?l:
la _ por	aa;F
la _ pour	?S<_
la _ prend	hD9H
la _ précédente	E8l=
la _ présentée	bHA=
la _ puede	KG=a
la _ pure	Dc?<
la _ può	CHbD
la _ pública	Z^<<
la _ qr	:B^L
la _ que	c6<R
la _ qui	UA6^
la _ rata	O=aH
la _ regalo	QD_*
la _ resta	16aR
la _ restant	KDc=
la _ reste	B>n0
la _ richiesta	=a=P
la _ risulta	a;I:
la _ sans	j94G
la _ santé	HGaA
la _ sarà	O?WM
la _ scuola	ULU7
la _ se	e=8X
la _ será	AFe=
la _ si	DH=d
la _ sigue	8En0
la _ siguiente	<>WS
la _ sin	D>o4
la _ sociale	[@V>
la _ solde	_A?N
la _ structurée	FKc<
la _ su	]B8Z
la _ te	GIa>
la _ unica	@KZN
la _ uniquement	H^E@
la _ usted	:IfF
la _ va	R5VQ
la _ vence	CEaO
la _ verrà	U;a<
la _ versée	UD_6
la _ viene	iE4H
la _ votre	RFp(
la _ vous	>TYL
la _ y	CX;_
la _ ya	3@p?
la _ è	[bE4
la _ échéance	NKX@
la _ íntegra	fH:<
la administración	bI:J
la anterior	F7s-
la anulación	FDgA
la anulación de	FDgA
la art	WC^/
la aseguradora	[?.X
la aseguradora el	hHH8
la asistencia	;Z_5
la asistencia jurídica	ECb>
la asistencia se	GIaH
la avería	DIe8
la ayuda	3?[V
la baja	G?WO
la banca	[A]"
la banca a	AIe=
la banca ha	aHBC
la banda	a7U5
la banque	NE3i
la bici	>A9i
la boleta	AaO7
la boleta del	AaO7
la bolletta	[IV5
la bolletta di	TI^=
la bolletta non	BCl9
la bolletta resta	FIaF
la bolletta è	fL;@
la bonne	9a]+
la bonne arrive	@i>6
la butti	8^T6
la butti pure	DaA>
la caf	R>c5
la caisse	gBC9
la cantine est	iI@?
la caparra	T=h0
la carrozzeria	YDQ5
la carrozzeria la	SH[8
la carta	Q<VN
la carte	^@MD
la carte présentée	bHA=
la cartella	Hi=0
la casa	.r26
la cassa	g>6O
la cassa malati	cD:R
la cauzione	AAk4
la cauzione non	HDe:
la charge de	FIa<
la clínica	dJ>>
la cnesst	d7O.
la cobertura	9=Gg
la cobro	H[@S
la colegiatura	^G5W
la comisión	@]R;
la commande	L]P=
la commission	AaAB
la commissione	B_J<
la commune	ZeM&
la communication	EKaB
la communication structurée	FKc<
la compagnia	j7;:
la compagnia di	VDY<
la compagnie	BT?Z
la compañía	gAD=
la complémentaire	HGaA
la complémentaire santé	HGaA
la comunidad de	iD?2
la condonación	D;g;
la condonación de	D;g;
la consegna	ILb:
la consejería	c6O2
la consejería abona	YGR=
la consignation	_BK9
la contestation	C?k4
la contravention	IYP?
la copia	ZDS:
la cotisation	^?IK
la couleur	^AQ4
la coupe	^AQ4
la cuenta	P3JZ
la cuenta :	2Fk=
la cuenta del	?HLa
la cuenta es	HM?]
la cuenta que	bK>L
la cuota	aC^.
la cuota #	<IcG
la cuota de	aOR6
la cuota domiciliada	FKcB
la cuota por	=LcH
la date	>G_K
la de	<IXX
la delega	:MI^
la demande	>?VR
la derrama del	BHbC
la derrama se	bJCB
la detrazione	:4ZQ
la dette	@TE]
la devolución	U=DY
la devolución del	[EM>
la dichiarazione	;LbH
la différence	GJg<
la disdetta	B?K[
la domiciliación	(?~+
la domiciliation	7Do8
la domiciliazione	N>j#
la domiciliazione bancaria	?Hj9
la domiciliazione e	CEl3
la domiciliazione non	GLa?
la domiciliazione è	a<P?
la douane	HaC?
la douane uniquement	H^E@
la décision	@Ak8
la empresa	X4X=
la empresa paga	BNaH
la entidad	80r5
la espera	?Lf9
la factura #	BeM6
la factura a	=l?1
la factura anterior	>?iI
la factura de	gB=F
la factura en	DLl:
la factura la	W>^G
la factura n	Jb=B
la factura que	FEaD
la factura siguiente	A>WP
la facture	BQe<
la facture :	><;g
la facture est	G@^M
la facture n	<_S7
la facture précédente	E8l=
la facture restant	KDc=
la falta	FHaC
la falta de	FHaC
la familia	,_Z=
la famille	)FkK
la fattura	K_R.
la fattura #	>_N7
la fattura e	<HdH
la fattura risulta	X=R>
la fecha límite	KMa?
la federación	YFO@
la federazione	[DO5
la fianza	h6V(
la fianza :	]CH@
la fianza no	K>h8
la firma	>Jm5
la franchigia	5Kn:
la franchigia di	=Lh;
la franchise	1HR^
la franchise de	8Nr,
la franquicia	=Mf@
la franquicia de	=Mf@
la gita	YY=J
la gita a	_[>2
la inscripción	ERZ<
la interposición	LIaD
la invitiamo	BJDa
la junta	7QRV
la junta directiva	=U_5
la ley	EC;g
la licencia	YFO@
la licenza	YLU6
la liquidación	3]g<
la llave	=A@c
la luz	9DSa
la línea	a?S@
la mairie	e?T+
la maison	=]>R
la matrícula	a@W:
la matrícula en	HNh8
la mañana	IC@a
la mensa	RJ_5
la mensilità	cI?G
la mensualidad	_CK6
la mensualisation	6Jl6
la mercancía	;8Q[
la minuta	MH^=
la mitad	E?l3
la mitad del	>Fh<
la moitié	7?m7
la moitié de	<IeC
la mora	>7jE
la multa resta	@:k5
la mutua	h:Q&
la mutua no	=Fd?
la n	HDl4
la n #	P8l5
la nonna	UC[5
la nostra	B^=S
la nostra fattura	B^=S
la notification	F>[L
la nómina	[BW<
la obra	KE_:
la orden	CEm3
la otra	CDb?
la otra mitad	@Fc;
la paga	gD>G
la paga la	dM>A
la paga su	bL?D
la paghiamo	SH[8
la paghiamo noi	SH[8
la paie	hB<=
la part	MMe9
la parte	F=p.
la participación	aEH:
la participación en	aEH:
la partie	a>PF
la partie adverse	a>PF
la pensión	m@<1
la permanencia	EDMb
la polizza di	oI47
la polizza qr	:B^L
la polizza è	G_<S
la pose	CK:e
la poste	BL;g
la pratica	:c=Q
la precedente	>0s2
la première	OB;b
la prenotazione	G@ZJ
la prenotazione non	G@ZJ
la presente	4ZET
la presente fattura	CW[0
la prima	^PQ4
la prima anual	UHa6
la prima en	FLh9
la prime	4?l:
la prise	@LbE
la prise en	@LbE
la prochaine facture	DHaE
la prochaine échéance	NKX@
la proforma	<9o3
la prossima	ZB7^
la provision versée	UD_6
la prueba	JEj9
la prueba grati	JEj9
la précédente	89n3
la présente	OM?^
la présente facture	aY=O
la próxima junta	?FDc
la póliza	0aOK
la que	fL:F
la quota	QRa,
la quota a	:KdO
la quota associativa	aI@B
la quota di	AZR:
la quota non	=aPA
la rata condominiale	bM=I
la rata di	IK<_
la rata non	<KWP
la reclamación	FF_@
la reclamación no	FF_@
la renta	7^BO
la retta	[1_+
la revoca	<Gh:
la revoca del	<Gh:
la ricevuta	34aR
la richiesta	G_:X
la réception	e=<D
la régularisation	]_;6
la régularisation de	aDE=
la saisie	]FK=
la sanción	GcV"
la sanción de	FQY>
la sanción se	aL?I
la scadenza	G<l:
la scaliamo	aIE>
la scaliamo dalla	aIE>
la seconda	G;US
la seconda rata	A@aL
la sera	AACa
la señal	X7]0
la señal que	aCO9
la siguiente	HJdD
la société	ZFM2
la sola	?[U;
la somma	aS=L
la somme	?;Q^
la somme reste	CDe<
la sortie	JaT6
la sortie au	K_?E
la sospensione	B@e?
la sospensione delle	CAk2
la source	GEa>
la stessa	:Lf@
la struttura e	=IdH
la sua	P9:h
la sua assicurazione	a?6R
la sua banca	jCA/
la sua carta	<CQW
la succession	GBb2
la suite	YCR?
la suite de	_K?K
la suspension	EJ<d
la suspensión	@GK[
la suspensión del	ENCa
la tari	]6Z;
la tarjeta	i<DB
la tarjeta guardada	SBU?
la tarjeta regalo	aGP6
la tasa	a]L"
la tasa de	WB_-
la tassa	QLa:
la taxe	>Bk6
la taxe foncière	ELb@
la tenga en	IaD?
la terza	?FDb
la totalité	fR@:
la totalité de	Jd2Q
la totalité des	bJB@
la totalité du	g8H0
la transferencia	B;g@
la trattenuta	7Ij;
la trésorerie	JL@_
la tua	X;A[
la tua scuola	ULU7
la tva	C>aJ
la veille	?;h7
la vie	?EcA
la visita	?c[(
laag	<KMa
laan	DBFa
laat	"Sw0
laat _ deze	BEg<
laat _ krijgt	LN@a
laat _ ¤	I=b@
laat afgezegd	99j9
laat dan	JN?a
laat dan krijgt	LN@a
laat geannuleerd	D9e=
laat voor	DJb@
laat voor deze	DJb@
laatst	:GZQ
laatst ontvangen	<IZP
laatste	L]^:
laatste _ #	+e1I
laatste _ :	TIj3
laatste maand	HGc>
laatste op	?D>g
laatste op #	AE>f
lab	h=5=
labor	;@Ua
laboral	[KL=
laboral _ la	[KL=
laboratorio	;<Bh
laboratory	=6?h
labour #	D?Bi
lacombe	D?Ba
lacroix	U?PR
lads	@@Cb
lady	DHGa
lage	D@>f
lago	CBFa
lake	L<Ga
lakshmi	;8@e
lamal	<@Bd
lamp	=ELc
land	:;9p
landesjustizkasse	B=?g
landkrei	?>@g
landlord	W6_;
landlord _ the	IHc=
landlord _ this	SIZ=
landlord pays	7Mh>
landlord settl	aGA@
lane	:<@i
lang	>=QX
langer	5>q4
laps	9FAk
larch	A@He
large	A?Be
large print	DBCa
larkmobile	@=Cf
las	=IWU
las # :	DN?d
las _ cuota	<H_G
las _ de	9GIb
las _ del	E^K>
las _ en	9FhE
las _ las	a6[6
las _ no	g@@9
las _ que	DE<e
las _ se	VI8a
las _ semana	IL_=
las _ y	?XZC
las clas	99bL
las contribucion	aKP;
las costa	i?S%
las cuota	A>XS
las expensa	UV?S
las familia	X4^2
las familia no	hA:9
las molestia	?e5W
las obra	2b;O
las ocho semana	IL_=
las última	JKe<
lasciato	U;e7
last # days	LL8h
last _ #	KW?R
last _ :	>If=
last _ debit	aJ]3
last _ for	EKGa
last _ month	INb?
last _ receiv	:LWR
last _ rent	9Mi<
last _ so	^a?8
last _ to	ILCa
last _ zero	GJb>
last _ ¤	>E_O
last bill	<BlE
last bill zero	GJb>
last bill ¤	AFbC
last date	@HDl
last date #	DLNa
last day to	IMEa
last direct	]LX8
last direct debit	]LX8
last five	NLa@
last month's	DLk7
last month's rent	9Mi<
last one	9@WX
last statement	@I>c
last time	_B?K
last visit	@]AI
last year	?EBg
last:!	F1Cp
last:#	aDFQ
last::	"#6~
last:;	S8&k
last:?	:1%~
last:a	7P/g
last:aandeel	B>Cc
last:aangetekend	DBFa
last:aanslag	6<fZ
last:aanslagbiljet	@Cg<
last:ab	a9CJ
last:abandonnée	7q8/
last:abbuchen	8?Ra
last:abbucher	m@:,
last:abbuchungsauftrag	tF-4
last:abgebucht	m1S%
last:abgelehnt	%*~#
last:abgelesen	@RE[
last:abgerechnet	TM?a
last:abgesagt	EFa?
last:abgesetzt	5qV,
last:abgezogen	u16.
last:ablageexemplar	7q9/
last:abona	l@65
last:abonar	CEg8
last:abone	Ha@G
last:abonnement	1=Re
last:abono	5i4M
last:abrechnung	;U>a
last:abril	W?XI
last:abzug	JL>d
last:acceptgiro	+:u-
last:accolta	G8_Q
last:accordée	Fj2<
last:account	HI,n
last:acquittée	_+Y%
last:activo	kK4H
last:activé	>c8Z
last:actual	::6m
last:addebitata	e<U*
last:addebitati	IIr,
last:addebito	;eG8
last:added	3Ba[
last:adicional	==Pa
last:adjustment	:V,V
last:administratie	8KOZ
last:advice	MK?a
last:af	d?H@
last:afgeboekt	Sf56
last:afgebroken	:Dd>
last:afgegeven	]CO;
last:afgerekend	a<Y/
last:afgesproken	dC>=
last:afgewezen	>*s0
last:afschrijven	G>aF
last:after	I?6i
last:afvalstoffenheff	=>ZV
last:ag	=@?g
last:again	7NHY
last:agency	^;;Z
last:agent	BCAc
last:agenzia	]L@O
last:agosto	N>]F
last:agreement	ZA?S
last:agua	BB<e
last:alcantarillado	DDFa
last:alguna	a[;J
last:all	FEDb
last:allegata	4;Cl
last:allegati	UG@Y
last:allegato	%A^Z
last:alta	BBaE
last:alumno	BD;f
last:am	236s
last:amount	+(Kz
last:amt	^?@G
last:an	=7Ie
last:angeben	<6O]
last:angelastet	UH>X
last:angenommen	BBb>
last:angerechnet	9?h9
last:anneli	AHHb
last:anni	:4]J
last:annuleringskosten	C8ZY
last:annullamento	H<e?
last:annullata	;~+;
last:annullato	Fh6F
last:annulliert	Gn8>
last:annulé	3V-Z
last:annulée	<s<*
last:année	AFCe
last:ans	.4S^
last:ante	C>[R
last:anterior	62@l
last:anticipé	E?ST
last:antérieur	A77h
last:anual	9EO_
last:anula	JCa>
last:anulada	<rB&
last:anulado	Dq/8
last:anyth	sA;.
last:août	DAg<
last:appli	De;H
last:approv	@R_?
last:apremio	@A]J
last:april	_N9G
last:aprile	aOU9
last:arbeit	<>Be
last:arbeitgeber	mA44
last:archiv	@i<9
last:archivio	AbS9
last:archivo	@gF:
last:arrear	?>7h
last:arriv	C>aL
last:arrive	@i>6
last:art	fF8K
last:ascensor	A?9h
last:asegurado	@Aa@
last:aseguradora	I<?_
last:asked	J@B^
last:assessment	EFFc
last:association	?;8l
last:assurance	C::e
last:assuré	A>Eb
last:atentamente	?;Ag
last:attach	@:=g
last:attendu	GcA=
last:attente	ACd=
last:attestation	BIeB
last:attiva	i;EE
last:attivo	Y:HN
last:auf	E^L;
last:aufbewahren	>1bK
last:aufgehoben	/z>-
last:aufgerechnet	p881
last:august	_N<H
last:aus	K3YS
last:ausgebucht	9h:;
last:ausgeführt	YN>T
last:ausgeglichen	n(M*
last:ausgeschlossen	?IXN
last:auslagen	0=>n
last:authority	M78]
last:auto	??2h
last:automatica	=ATZ
last:automatically	,@^^
last:automatico	O:_"
last:automatique	dA'U
last:automatisch	T@WB
last:automático	Z>X0
last:autopay	]Fa%
last:autorizzata	a:I;
last:autorizzato	6Cj:
last:autotutela	DV>S
last:autumn	@=?g
last:av	@<Cf
last:available	;MaN
last:avant	AD>d
last:avenu	Fe?9
last:avenue	Gd=K
last:avis	8<?j
last:aviso	)Ww&
last:avoir	En6-
last:avril	UB=V
last:avvenuto	3DkD
last:avviso	C>Fa
last:away	=J=b
last:ayuntamiento	ET>a
last:año	CP>a
last:años	?@5j
last:b	3S6e
last:back	9;Kb
last:badge	cG=T
last:baja	@PRN
last:bakker	C?Fb
last:balanc	JGGa
last:balance	Q8"n
last:balie	II6g
last:banca	F9YL
last:bancaria	v?;/
last:bancario	h=G;
last:banco	Z"QT
last:bancontact	h?<9
last:bank	H9XT
last:bankeinzug	w0A'
last:bankgebühr	B<QT
last:banque	5ET]
last:bar	=W@U
last:barn	DAFa
last:barra	EH7e
last:base	DAIb
last:basisverzeker	C@D_
last:beachten	AW<Q
last:bedrag	D:=n
last:before	??Cd
last:begleichen	;@XQ
last:beglichen	n6D0
last:behandel	ACBc
last:beheer	_A8P
last:bei	?;SY
last:beitrag	?@?f
last:bekend	CGaA
last:bekommen	e69@
last:belast	q=(4
last:belasten	jH78
last:belastet	x5B+
last:belastingen	@aBD
last:beleg	CC:e
last:bell	CCHa
last:below	M8PV
last:benefit	B=WY
last:bent	U8d3
last:berechnen	GE>f
last:berechnet	2/kE
last:berechnung	Ic?8
last:berekend	9b_*
last:bescheid	<GcD
last:beschouwen	DbG7
last:bestehen	<:l4
last:bestimmt	=d@C
last:betaalbewij	>Kg=
last:betaald	Y<FS
last:betaalt	j:;5
last:betaalverzoek	?gH2
last:betaalwijze	lJI4
last:betal	36N_
last:betalen	;ZDa
last:betrachten	GY=U
last:betrag	&:It
last:bezahlen	9bHP
last:bezahlt	U4?U
last:bezwaar	Ej=3
last:beëindigd	EA;c
last:bij	2@_L
last:bill	K;.q
last:bimestre	=D?f
last:bins	CADd
last:bis	U<([
last:bitte	6Fr1
last:block	DGBa
last:boekhoud	>b??
last:bolletta	Dda'
last:bollettini	DHh6
last:bollettino	G;g.
last:bollo	52Ig
last:bonificación	B9I^
last:bonifici	hC8F
last:bonifico	07Nc
last:book	>*7w
last:borg	bE4C
last:borrador	:n?2
last:bozza	8r<.
last:bpay	SJS?
last:branch	FCBa
last:brief	9CBe
last:brutto	4;]N
last:btw	<)@v
last:buchhaltung	3l15
last:bureau	E4_R
last:bv	?=Ce
last:by	A'"~
last:bénéficiaire	]C>[
last:c	S53g
last:cabinet	REY?
last:caisse	@aT8
last:caja	E9hH
last:cajero	>Kh6
last:cake	BBEb
last:camp	?ADf
last:cancelada	:](^
last:cancelado	8U2^
last:cancell	6a-]
last:cancellation	D@SX
last:canoni	KIb=
last:cantidad	HW@W
last:card	-*"~
last:care	258o
last:cargo	)TJc
last:carico	5=TY
last:carta	]D5[
last:carte	=?RX
last:casa	/s27
last:cash	M66d
last:cauzionale	V=X<
last:center	BEBb
last:centre	>EEa
last:cero	3q19
last:chair	IFHa
last:chang	?G^M
last:chara	EAFa
last:charg	*:Lq
last:charge	.-Ct
last:check	N=IZ
last:cheque	-:vC
last:chf	74An
last:child	ADHa
last:chiusa	Ld=9
last:chiuso	@Z:Z
last:chèque	V<;c
last:ci	7lG'
last:circular	C>Cc
last:claim	16XU
last:clas	G9Ge
last:classe	DE>e
last:clear	M:YP
last:client	24oE
last:cliente	;"zC
last:clienti	>>R[
last:clinic	a5:N
last:clos	9b.O
last:close	ACDb
last:club	R?B[
last:clínica	cF6T
last:co	>=Bc
last:cobertura	>>a@
last:cobra	aa5C
last:cobrado	p661
last:cobranza	AHAa
last:cobro	+[YA
last:coche	PHW6
last:code	=GcH
last:col	@>Dh
last:colaboradora	B7^M
last:colle	@@?d
last:collect	O>?[
last:collection	X;(d
last:college	D?Ab
last:commission	@a@C
last:committee	?8ZW
last:communication	EFJa
last:compagnia	dI<C
last:company	4Q>_
last:compañía	bIBA
last:compensation	h8:;
last:completion	>HcA
last:comprador	>CNZ
last:compresa	Y>5T
last:compreso	E?aM
last:comprobante	A>fD
last:comptabilité	8k?6
last:compteur	G[=K
last:comune	W_;/
last:comunidad	7=U^
last:concept	5s7,
last:concepto	E@Ba
last:condominiali	@CCc
last:condominio	=CBd
last:condonada	@g?4
last:condonado	4t,0
last:conductor	SGb;
last:confiance	?DF_
last:conguaglio	<HaQ
last:conoscenza	nB->
last:consegna	CCaB
last:consejería	j:6>
last:consommation	@><h
last:consulta	GZa/
last:consumido	MJh9
last:consumo	:::n
last:contabilidad	Al46
last:contanti	VEW8
last:conto	ZbB=
last:contrat	BIb?
last:contrato	??Bc
last:contravention	A=Ec
last:contributie	4U=a
last:contribution	;@aQ
last:contribuyente	A<[O
last:controparte	hA;9
last:copia	T9;c
last:copy	Mu7,
last:corona	@?@d
last:corrente	AFc?
last:correo	D?m1
last:corriere	]8b*
last:corso	a<EJ
last:corte	>C:e
last:cost	396m
last:coste	MYY8
last:così	Ub>6
last:cotisation	VQ6R
last:council	324y
last:counter	_M?O
last:county	BBFd
last:coupon	<G8j
last:cour	@<>i
last:courant	2:Li
last:courrier	BVZ@
last:court	^=5Q
last:cover	0B6n
last:cr	9CdE
last:credit	B/9m
last:creditcard	OGa>
last:creditfactuur	=j>6
last:crediti	@=ZO
last:creditnota	<s#/
last:credito	DlCA
last:crou	B:g=
last:crédit	Dj>6
last:crédito	Eq.6
last:ct	@HIc
last:cta	;?Be
last:cuenta	=[TE
last:cuota	H5aU
last:cupón	=LcH
last:current	CDHa
last:customer	a,BS
last:d	17?p
last:d'annulation	E8i2
last:d'avoir	8n7-
last:d'essai	?n=*
last:d'habitude	WH?S
last:d'imposta	R;h2
last:d'échantillon	4<8k
last:d'échéance	63Pd
last:da	B<7j
last:dagen	7DCh
last:dagteken	C>Db
last:dal	8@Bh
last:dank	a>EE
last:data	:>Ra
last:date	I6Al
last:datum	;7Sa
last:day	;FBg
last:days	6OIW
last:dd	cBU8
last:debit	m5"U
last:debito	aA;W
last:debt	>;>i
last:dec	/D>v
last:december	U41[
last:declin	+4iI
last:deductible	@IYS
last:deduction	5C<i
last:deel	A?UW
last:del	630u
last:delivery	?FAa
last:dell'assicurato	6CYQ
last:dell'assistito	8HbE
last:dell'inquilino	6Df<
last:dell'ospite	4Bk8
last:delà	GFDa
last:demand	/L2k
last:demandé	Ug92
last:demora	CH?a
last:denegada	&6{/
last:denuncia	EC<d
last:deposit	V98a
last:dept	E>F_
last:description	@=Bf
last:desk	@B=d
last:dessou	E2dF
last:destroy	DbG8
last:dette	=aEN
last:deuda	;:[W
last:deurwaarder	GK?a
last:devolución	F4&y
last:devuelto	2"]V
last:deze	G?bA
last:dgn	aJI;
last:dh	<B>h
last:dic	CDBb
last:dicembre	96<n
last:diciembre	=AEd
last:diffida	@B@b
last:digital	IKb>
last:direct	^>LC
last:directement	mF7<
last:directly	mA47
last:diretto	V2:R
last:discapacidad	EZV<
last:disponible	RK6c
last:disposal	DAFa
last:disregard	?h/L
last:dm	AZX>
last:do	A?:i
last:document	;gO4
last:documento	X7LZ
last:doganale	Gf><
last:domicile	<D>c
last:domiciliación	A-=g
last:domiciliada	dIE3
last:domiciliado	}&='
last:domiciliar	C8m6
last:domiciliata	f4K*
last:domiciliation	_?K0
last:domicilié	S6e0
last:domiciliër	m<3C
last:done	E;Be
last:donné	>D;f
last:door	FE>c
last:doorgehaald	4y7(
last:dorthin	@=]L
last:dossier	;T<^
last:douane	Ab@B
last:dovuta	4URI
last:dr	:27t
last:drinkwater	?<[Y
last:droit	F@s+
last:dropp	ET=T
last:du	2LfT
last:due	.XBa
last:dues	cB@A
last:duplicidad	Lg>@
last:durée	@>]S
last:débité	;]a;
last:débitée	@7j9
last:décembre	T85j
last:déduit	LG^:
last:département	cE=D
last:déplacement	S8Da
last:día	8U@[
last:días	ACcE
last:dû	,)Uc
last:e	N74e
last:each	6A8r
last:efectivo	aHNI
last:efecto	Ap4<
last:effectuer	RR<Y
last:effetto	Ak?5
last:eigenaar	U<:a
last:ein	M0G_
last:einbehalten	l>78
last:eingegangen	::XW
last:eingeht	JF;f
last:eingezogen	iDJ3
last:einkommensteuer	FAFb
last:einschreiben	==Bf
last:einsehen	KIBa
last:einzahlen	a=T@
last:einzahlungsschein	HW;^
last:einziehungsauftrag	iD;5
last:einzuzahlen	;O^9
last:einzuziehen	XHV<
last:el	>;<g
last:electricity	A@Dg
last:elektrizitätsabgabe	@>Bf
last:elettronico	[B<Y
last:eliminata	8l76
last:els	[GX9
last:else	KL>c
last:eltern	>@Ae
last:email	CCCb
last:emessa	ER@U
last:emil	?;Fg
last:emisión	B@Cc
last:employeur	TCR<
last:empresa	t:%J
last:encaissée	a%^2
last:enclos	L=>a
last:endbetrag	;-dQ
last:ene	<HHc
last:energia	BEKb
last:energie	B>T[
last:energiebelast	?<"w
last:energy	=:Bf
last:enero	[H?M
last:enfant	Ka@B
last:enregistré	=<k8
last:enroll	3CMZ
last:ensuite	@KdH
last:entfällt	8q8,
last:enthalten	X2UR
last:entidad	fK@?
last:entnommen	r/+2
last:entrate	8EaP
last:entrichten	>K^G
last:entrichtet	d>3J
last:entro	I8*u
last:envelope	B@>c
last:erforderlich	]X6?
last:erhalten	P4ZE
last:erhoben	Oa2O
last:erlassen	/~."
last:erledigt	=n33
last:erloschen	*5n7
last:erreur	Gb@B
last:error	4a3Q
last:ersetzt	6HaT
last:erstattet	:=[M
last:escrow	XD=a
last:esigibile	:(~0
last:especial	DM[@
last:espera	AF@c
last:esta	@g?8
last:estado	]<5a
last:estimat	EGHd
last:estinto	>aC?
last:eur	&O]S
last:euro	:)Rj
last:even	@E<h
last:example	77:n
last:excus	?i<3
last:executor	BAaD
last:exemption	D?Bd
last:exigible	(Nt"
last:exp	C@aP
last:expensa	D@N]
last:expir	6?YY
last:expirée	69n2
last:extra	FC;f
last:f	9:+v
last:fachada	BBGa
last:facsimile	7q9/
last:factura	8KNY
last:facturado	9?Be
last:facturatie	F_>H
last:facturé	@Tb*
last:facturée	0Cp(
last:factuur	CJ>]
last:factuurdatum	YG@U
last:fahrt	EF;c
last:fam	87>m
last:famiglia	AAaG
last:familia	*We5
last:famille	DFbG
last:family	:BXX
last:fattura	8<#x
last:favor	h;+]
last:feb	Q>;a
last:febbraio	bEBA
last:februar	^L=H
last:februari	l3O:
last:february	V08[
last:fecha	>AFd
last:fee	I%Ih
last:fees	0I3k
last:fehlgeschlagen	09p;
last:fehlt	46n8
last:festgesetzt	C9^S
last:festgestellt	??UX
last:festsetzung	A;Fd
last:fianza	kA98
last:fidélité	>=@g
last:fijo	>8>f
last:file	:3VX
last:fils	9A@g
last:final	7EcO
last:finance	=@@g
last:finanziario	>AAc
last:fine	+/^a
last:firma	9?eA
last:firme	>Fd=
last:first	8BL^
last:fiscale	G<aK
last:fiscali	I3lA
last:fitt	?]8Q
last:flat	B@Gb
last:fois	*5d[
last:folgt	EbE=
last:follow	Fb,L
last:foncière	9ZCN
last:fondi	>>g7
last:fondo	A?h4
last:for	=D^P
last:forderung	?iD>
last:forderungsmanagement	C>Da
last:forfait	9?2n
last:forfaitaire	@DBd
last:forgiven	Dh8=
last:form	@GGa
last:forma	CiN5
last:fornitura	E@Bc
last:foyer	CDBa
last:frai	;JBd
last:franchise	W=.h
last:franz	[IN?
last:frau	ECHa
last:free	H;6h
last:frist	@H@f
last:from	=?Ad
last:full	sHC2
last:fund	987q
last:future	CHbC
last:fällig	'O^I
last:fälligkeit	7>?e
last:fälligkeitstag	g@>9
last:février	g86A
last:g	CABc
last:gal	FDHa
last:garage	U<?a
last:garantie	DK3f
last:garantía	0YFX
last:garanzia	F"u(
last:garden	GDHb
last:gas	;-Au
last:gast	3Em:
last:gasto	2aUB
last:gb	AC@f
last:geannuleerd	6x,-
last:geboekt	bJI@
last:gebracht	/_Z7
last:gebühr	>?Ea
last:gebühren	??ZS
last:gecrediteerd	9hO6
last:gedeckt	;4o.
last:gegenstandslo	:s?;
last:gehaald	a=U8
last:gekündigt	BC?b
last:geld	<=h8
last:geldig	I^@W
last:geltend	>a9S
last:gelukt	?EG]
last:gelöscht	Eg6I
last:gemeente	TI?[
last:genehmigt	g?<;
last:genitori	[5QE
last:gennaio	c3CG
last:geom	@?Ed
last:gern	GcA>
last:gesamt	93Ao
last:geschlossen	D9QZ
last:geschrapt	7w,,
last:geschuldet	>V^:
last:geseponeerd	;s8-
last:gesloten	@u0/
last:gestellt	IXW6
last:gestopt	C^?K
last:gestorneerd	;JZa
last:gestrichen	;e1I
last:getilgt	6?6k
last:geweigerd	(=p:
last:geïncasseerd	t++I
last:geïnd	j><7
last:giorni	>AM]
last:giugno	TaN2
last:gmbh	CABb
last:go	CI@c
last:goff	B=Eb
last:grace	HFAb
last:gracia	w?12
last:grado	@A6k
last:grant	DEb>
last:grati	0t31
last:gratuita	?l58
last:gratuito	H?@a
last:groet	:?Af
last:group	DCEc
last:grundsteuer	DGc@
last:grundsteuerbescheid	>]?F
last:grüsse	CAEa
last:grüßen	?DBa
last:gst	CCHa
last:guarantee	7XX7
last:guardada	SBU?
last:guichet	DAc?
last:gutgeschrieben	0l8:
last:gutschrift	Bg:5
last:général	a?8K
last:générale	@ADb
last:gültig	Cg,P
last:h	D>M_
last:haag	DDEb
last:haben	G6gA
last:habitual	aDK;
last:half	O??Y
last:hall	78;p
last:hand	>XXH
last:hasta	@D>d
last:hat	L:ZO
last:hauptforderung	D=WU
last:haus	>^CD
last:head	FHAa
last:heat	D@Dc
last:held	2<lB
last:here	AM;f
last:herinner	><:i
last:herrn	EBGa
last:heur	?7@j
last:hinfällig	>^Y>
last:hinterlegt	EGg8
last:hire	?BGe
last:hnos	B@Fb
last:hoa	BAAc
last:hochachtungsvoll	A>Dd
last:hoekstra	C>Dd
last:hogar	;BcI
last:home	V4<V
last:hon	?:Ae
last:honorair	68=k
last:hoogachtend	@<Bf
last:hora	N=SQ
last:hospital	W4=^
last:hour	L76h
last:house	6a4H
last:hr	A?G_
last:hrs	4CBq
last:hst	ECFa
last:ht	<=Qe
last:huber	a==J
last:huis	/p-=
last:huur	=DVT
last:höhe	f78J
last:iban	?Gh9
last:id	6;Ch
last:ideal	MA]=
last:igual	A6m;
last:il	;1'y
last:impayé	22r7
last:impayée	??XV
last:imponibile	=9_S
last:imponible	C>Ec
last:importe	*"?~
last:importo	a"4q
last:impossible	78o-
last:imposte	5?Pa
last:in	*GCl
last:inbegrepen	E@;e
last:inc	C?Eb
last:incassata	j/*B
last:incasso	O12d
last:incassokosten	11n4
last:incl	<?Ce
last:includ	;AP]
last:incombe	==j7
last:indicato	dI<D
last:info	Tc6:
last:informatie	]=<V
last:information	SU0Q
last:informativo	i8<6
last:ingebrekestell	DACc
last:ingehouden	PL<[
last:ingetrokken	%w=/
last:ingezetenen	><@g
last:ingresar	YN@O
last:ingreso	U<HX
last:inh	B?Ad
last:inkl	AACc
last:inmuebl	@DBa
last:insoluta	93p2
last:insoluto	.7eM
last:installment	CH>e
last:instalment	-9Ne
last:instead	9bFE
last:insuffisante	:Cf?
last:insuficiente	?A]F
last:insurance	,AGi
last:interes	@>>g
last:interesado	G@^E
last:interessi	CB;e
last:interest	?D4i
last:intero	%af+
last:intégral	eG:A
last:invoice	E@J]
last:invorder	;YAW
last:inès	B>If
last:io	MJ@a
last:is	?0bN
last:ist	44U]
last:it	;XQQ
last:itself	Q@EZ
last:iva	7[-Z
last:j	,:>r
last:ja	h>.P
last:jaar	<BJa
last:jaarafreken	=a7E
last:jahr	=HUR
last:jahresbeitrag	?F=d
last:jan	C>:g
last:januar	@EKc
last:januari	X2BV
last:janvier	l;7F
last:jobcenter	l7/6
last:jour	3=U^
last:juillet	ZJT=
last:juin	h@A>
last:juli	[C9O
last:july	a<_'
last:jun	c;6H
last:june	M>YO
last:juni	^WK7
last:junio	PQ?U
last:junior	:CFf
last:juzgado	aFL:
last:k	85Ao
last:kaart	H69_
last:karte	aJFC
last:kasse	_6FK
last:kassenwart	;@_U
last:kassenzeichen	B;Ai
last:kassiert	nA7.
last:kaution	MC;[
last:kd	@DCe
last:kenntni	l>4A
last:kennzeichen	E@Cc
last:kg	AAHd
last:kl	AEGc
last:klant	'?nC
last:km	@EGg
last:know	BC?d
last:konto	m<1D
last:kort	=Bk7
last:kosten	0U"j
last:kowalchuk	D<Ea
last:kr	7@Fh
last:kunden	.>dQ
last:kva	E<Ce
last:kw	AEBg
last:kwh	:A;q
last:kwijt	4s06
last:kwijtgescholden	6w1,
last:kümmern	WIW>
last:kündigen	D@Cb
last:kč	;EKj
last:l	U02j
last:l'amministratore	P><]
last:l'arrivée	TDW;
last:l'assureur	AFIa
last:l'assuré	:EjB
last:l'importo	9iS/
last:l'infraction	@@OU
last:l'inscription	aEZ4
last:l'échéance	r:77
last:l'état	b?;C
last:labor	@D@e
last:labour	;5Ck
last:landlord	YB:U
last:lane	EDHc
last:larkmobile	@=Cf
last:last	cB5I
last:lastschrift	k5>"
last:lastschrifteinzug	V2c-
last:lastschriftmandat	7<Pa
last:later	IMBa
last:latest	DJFb
last:lavoro	_C>M
last:le	).+~
last:left	Y<OM
last:legali	JJ=_
last:lei	.<{(
last:leihinstrument	B?=f
last:les	eT37
last:lesson	:;bX
last:letter	F=7h
last:lever	aF9I
last:levy	:@Gh
last:liberale	D_B?
last:library	=+@r
last:licence	J>JZ
last:licens	?CUU
last:lift	D?Ff
last:like	Ca?J
last:limit	F>Ca
last:lindenhof	EBIc
last:lindqvist	B<Ba
last:line	@DBb
last:link	9@bX
last:list	FE9h
last:litr	BFCf
last:llc	CCGa
last:llp	?>Ae
last:loan	>@@h
last:locale	BD=a
last:locataire	OAa:
last:lock	EHKa
last:lohn	3>ZS
last:loyer	P?SO
last:ls	w4%0
last:ltd	L41i
last:luc	EBHa
last:luce	_A<S
last:lunch	C<Ee
last:luz	GB@a
last:límite	@FXN
last:línea	a>8M
last:m	@<3x
last:ma	F?Ba
last:maanden	CH;f
last:maart	[[C@
last:machtig	kB:5
last:madame	DBFa
last:madre	e8:O
last:mag	B4=j
last:maggio	Jj7=
last:mahngebühr	<71o
last:mahnkosten	@C8f
last:mahnspesen	?@5j
last:mahnung	C;>c
last:mai	fM"6
last:mail	8;L^
last:maintenance	DABa
last:maintenu	=%r7
last:maintenue	@9h:
last:mairie	P?LR
last:maison	BaE=
last:maken	[>GS
last:maladie	P>IZ
last:management	CA@a
last:manager	<JA^
last:mancante	<Cj5
last:mandat	2?M^
last:mano	>Jg;
last:mar	FEBe
last:march	A:Md
last:marchetti	ECGa
last:mars	U[<H
last:martedì	FJ@_
last:marzo	T>YH
last:material	?>@i
last:matin	bA:J
last:may	UeE4
last:mayo	N_/J
last:mañana	FA=c
last:mc	@A@d
last:mededel	@CXZ
last:medicare	6?Ra
last:medio	?EaN
last:mee	3=r4
last:meer	?W<^
last:mehr	Ti0H
last:mei	bM2C
last:member	:_;I
last:membership	eW:2
last:memo	Ch?.
last:mensa	>A;f
last:mensualidad	BaG5
last:merce	D=@g
last:merci	c77R
last:mes	U<PL
last:mese	CDKa
last:mesi	8?1q
last:message	>:8l
last:meter	C=<g
last:method	g?E<
last:mevr	>8@h
last:middagtoezicht	CBFa
last:mieter	M@a/
last:min	<DGg
last:mislukt	+7sA
last:mit	:>>i
last:mobil	CCGa
last:mobile	P4Ai
last:monat	HEDa
last:monatlich	^FT<
last:monsieur	B?Ce
last:montant	*"Qy
last:mora	@;<h
last:motor	>=Eh
last:much	VC=W
last:muestra	6v8*
last:mulhearne	D=Cg
last:muster	8r;.
last:musterrechnung	6s9-
last:mutua	h>M0
last:mutual	>EFd
last:mutuelle	B:=d
last:mw	N8:a
last:mwst	><Ak
last:märz	@D_L
last:même	5>l<
last:mínimo	=C7h
last:móvil	a@>V
last:möglich	13gT
last:n	&0ej
last:nachgesehen	>i>6
last:nachzahlung	Y22Z
last:nada	aa/;
last:name	B?Ad
last:namur	_69K
last:nee	-?rI
last:need	b<6Q
last:nein	):t<
last:net	@E9j
last:netto	+,ZQ
last:nicht	>KPT
last:niedergeschlagen	<l85
last:niederschlagswasser	@CHc
last:niente	aa=;
last:nietig	4s0.
last:night	/6S^
last:nihil	Ky1%
last:nil	]Q*K
last:no	""Vu
last:noche	FAf:
last:nodig	BQ:_
last:nog	;Ok%
last:noi	g<3U
last:noleggio	]FK<
last:nom	CGk4
last:nome	=@gI
last:non	0@~"
last:none	'>pA
last:nota	[-_P
last:notanummer	DDBa
last:note	8O*d
last:noth	_I;H
last:notice	G%:s
last:notifica	FF7i
last:notte	B>7i
last:nov	G>>h
last:november	R?:a
last:noviembre	J9O[
last:now	5>Ka
last:nr	>6@j
last:nsf	FBg7
last:nueva	CY>W
last:nuevo	?>]O
last:nul	lF24
last:nula	5u7*
last:nulfactuur	7q9/
last:nulla	oD-H
last:nullo	5r5/
last:number	5;Qa
last:nummer	<6YX
last:néant	rU++
last:nécessaire	fJ:I
last:nómina	t85-
last:objet	:lD3
last:obra	@PEY
last:ocmw	m@54
last:october	R?6_
last:octubre	iHA8
last:of	?B<d
last:off	"NbL
last:offen	5BaL
last:offence	C@?c
last:offert	;f:;
last:offerte	:r*0
last:office	1?0x
last:okafor	DAGc
last:oktober	a@M?
last:omaggio	:m83
last:on	i@"Q
last:one	9^RI
last:ongeldig	4u7*
last:online	7<Oa
last:only	Yf"A
last:onorario	a;<T
last:ons	i>:H
last:ontoereikend	<9l:
last:ontvangen	Y=0X
last:op	4(=o
last:opeisbaar	>>XR
last:open	=+eN
last:openstaand	<0aI
last:opgehaald	C>Ha
last:opzeggen	L=F]
last:opzegtermijn	^C=H
last:order	L9<a
last:ordinaria	==?h
last:original	E:Bc
last:ort	K=5g
last:orthodontic	6;Di
last:other	?@Cf
last:ottobre	WB_@
last:out	914r
last:outstand	72gC
last:over	^7]5
last:overboek	9Gs-
last:overdue	?8SX
last:overgemaakt	i>@1
last:overmaken	ZDS6
last:overschrijv	1;Na
last:overschrijven	b;M2
last:owe	582r
last:owed	>AAd
last:owing	6T6_
last:owner	@APa
last:p	<@>h
last:pace	F[W7
last:paciente	"MUZ
last:padre	VB@Z
last:paga	WZ%V
last:pagada	T7f:
last:pagado	Y4CP
last:pagar	MT=Z
last:pagare	7iU9
last:pagarla	?l89
last:pagarlo	5^[0
last:pagate	>^=[
last:pagato	[GX=
last:page	@@Bc
last:pago	.kRL
last:pagopa	8Il8
last:paid	?6^U
last:paiement	0XZP
last:parcialmente	KGb>
last:parent	F<XY
last:park	:ADi
last:parkeerbelast	:"@~
last:part	F69n
last:parte	a>IC
last:pas	?GAa
last:pasivo	DBEa
last:patiënt	:UPQ
last:pauschal	ABHb
last:payable	(S[O
last:payant	L@^@
last:payer	"Y4y
last:paying	>Hg@
last:payment	FH>a
last:paypal	xC/*
last:payroll	SE?T
last:payé	sE@.
last:paziente	7:Ma
last:penalty	@FGa
last:pendient	:6ZV
last:pendiente	";U[
last:penningmeester	3;W[
last:pension	a@K=
last:pensione	eB:?
last:pensión	]8:N
last:period	<@>j
last:periode	C@Aa
last:periodo	0:_L
last:permanente	j3/A
last:person	FF?a
last:persona	DI=c
last:personen	FDEb
last:personn	DGFa
last:phone	@A9j
last:physiotherapy	@>Dd
last:piano	<>VT
last:pianol	+>Ep
last:pintura	G>8e
last:piso	B^=P
last:place	?LTQ
last:plan	J8:f
last:planilla	b?A@
last:plaza	;;aT
last:plazo	68Hf
last:please	9;;l
last:plinara	CAEa
last:plus	E>>e
last:pm	CFIe
last:point	>EFe
last:poli	B?I]
last:policy	9<]N
last:polizza	Z<WB
last:portal	2AaQ
last:portion	@C5j
last:porto	<?Ci
last:post	FBGa
last:posta	AGg6
last:postale	BIf:
last:poste	@Cj4
last:postma	DAFa
last:power	C;Ce
last:praktijk	XC>]
last:pratica	ET;X
last:praxi	@Hj3
last:precedente	39Gb
last:precio	><=g
last:prelevato	KF]?
last:premie	96Ch
last:premio	FDn/
last:premium	64Ao
last:prepagato	_G@F
last:prescripción	@^?H
last:presente	:;9m
last:prestazione	/9aR
last:prestazioni	CABc
last:previo	9>g<
last:price	;=?f
last:prima	=a7Y
last:principal	9B?e
last:print	Ba@N
last:priv	>?Ae
last:process	<Z>Z
last:proforma	3mO%
last:program	DaT8
last:property	E@Dc
last:propietario	F@_F
last:proprietario	M3a5
last:prova	Fj<,
last:provider	gF8=
last:provision	7=Tb
last:prueba	H_@A
last:pruett	b@DA
last:préautorisé	SCb?
last:précédent	@9La
last:précédente	>CaE
last:prélevée	bKA@
last:prélèvement	K7=^
last:présente	=A_O
last:public	gF+W
last:pueda	IDg5
last:purchas	9=Af
last:pure	Dc@=
last:purpos	C;]S
last:période	9KAd
last:périscolaire	8l45
last:póliza	Z6QG
last:qty	A?Cd
last:quartal	;F=f
last:quarter	DDBa
last:questa	3?r)
last:quietanzata	z9A#
last:quitt	g??9
last:quittance	C6aa
last:quitte	aW:/
last:quittung	DDg9
last:québec	=@Ed
last:r	*5=v
last:rag	<:@j
last:rappel	C>Ca
last:rata	H4C[
last:rate	G,9m
last:ratepayer	?BZT
last:rawcliffe	EBBb
last:ray	BBGc
last:rd	7GLl
last:read	=9Hh
last:rebate	@?;h
last:recargo	:POR
last:receipt	a7a>
last:receiv	@?,l
last:recepción	_=T0
last:reception	9>XT
last:rechazada	39z"
last:rechnung	1M;a
last:rechnungen	@Ak4
last:rechnungsbetrag	[6;d
last:rechnungsdatum	WA=X
last:rechnungsstorno	5s8*
last:rechtsbehelfsbelehrung	A?Dc
last:rechtstreek	d@<A
last:recibo	74a]
last:recommandé	B?>g
last:record	HSX=
last:recouvrement	+RYO
last:ref	6=Aj
last:referencia	@CaO
last:refund	?>Db
last:refuse	<?Ef
last:refusée	--t:
last:regalo	OKX<
last:regard	B<Fb
last:register	EE?a
last:rehm	h96?
last:rejeté	.?XZ
last:rejetée	E<e?
last:relance	EBBc
last:remain	e.HJ
last:remboursement	^FR8
last:remboursé	G<p.
last:remi	AcW1
last:reminder	@;<g
last:remit	bJ:3
last:remittance	XBa7
last:remov	EX4a
last:render	Ba=P
last:renewal	5>Df
last:renta	>>_O
last:rental	8HVa
last:repartidor	_;L6
last:replac	C@Aa
last:request	9<i@
last:requir	^Z6C
last:reserva	?4fQ
last:resident	@^BH
last:residuo	98?f
last:respinta	B@d=
last:responsibility	9?Hf
last:rest	>@Fc
last:restbetrag	?V2X
last:reste	6E[Z
last:restzahlung	=@De
last:retainer	W?4X
last:retirada	Df?9
last:retirado	9c3G
last:retro	BFEa
last:retta	;9aW
last:return	<F6h
last:revers	?j38
last:reverse	8DcM
last:revisión	3^<Q
last:reçu	@FQV
last:rib	FJeB
last:ricevuta	<@Cc
last:ricevuto	5=]Z
last:richiamo	?EGa
last:richiesto	Uj4/
last:ricordo	;gA7
last:rid	^7a1
last:rien	eL7I
last:rifiutata	,6l;
last:right	aFBK
last:rimborsa	<JXR
last:rioolheff	=@Fe
last:riscaldamento	AB?c
last:riscosso	fN+S
last:rise	@FJc
last:risico	V8GY
last:ritirata	9k<3
last:riuscito	:Cm8
last:roof	C@Cd
last:rosario	A@Af
last:row	FFJa
last:rs	FDKa
last:rubinetto	9AGf
last:run	YE?O
last:règlement	d.e3
last:réception	N<OV
last:réclamé	5j9<
last:réglé	B<(i
last:réglée	7=Y_
last:réparation	QE@X
last:résiduell	@DHc
last:rückseite	U=GS
last:s	7AEk
last:salaire	^@?J
last:salari	a@M?
last:saldada	p</0
last:saldare	09j=
last:saldata	YAV=
last:saldato	aER;
last:saldo	%"ak
last:sale	DKHa
last:saluti	V65]
last:samen	=>Eg
last:sample	?iA7
last:sanción	>cJ5
last:saneamiento	DADa
last:sanzione	Ca?H
last:scadenza	Z79a
last:scaduta	13q1
last:scadute	KDcB
last:scannen	BF<d
last:schedul	9Ki:
last:scheme	:b@K
last:school	39:p
last:schors	GMc=
last:schreiben	>Q8a
last:schrijven	RFX=
last:scolaire	BCFb
last:scolastica	:><h
last:scolastico	:A]R
last:scout	<DFb
last:sdd	w5H(
last:season	BBBe
last:secretary	A>Dd
last:secretaría	;BdJ
last:secrétariat	FBDa
last:section	D@Ea
last:sede	<JcL
last:segreteria	;;Ja
last:segundo	DDaD
last:seguro	@^6X
last:sein	?A6l
last:sekretariat	A@^Q
last:selbstbeteiligung	_=5T
last:selbstzahler	*+~"
last:semestre	fBA;
last:sempre	[>@N
last:sep	Y@AR
last:sepa	m;@8
last:separately	45W[
last:september	[ZM7
last:septembre	7<jB
last:servic	C<Ca
last:service	,7Pb
last:servicekosten	6S6c
last:servicio	@@M[
last:settl	D9aQ
last:settle	2Gj=
last:sewer	DBFa
last:sewerage	@=?h
last:share	0?Fk
last:show	H;YV
last:shown	B?n4
last:sie	?Cm.
last:siempre	hB:L
last:sig	=6Ag
last:sign	RK5e
last:signature	;E=g
last:signer	@K_E
last:signora	=@>c
last:sigue	EB?a
last:siguiente	CAf>
last:simile	?o@1
last:sincerely	C?Da
last:sind	=:j?
last:site	>CZU
last:skonto	:C[O
last:slip	:GNY
last:smc	CFIb
last:smt	CABc
last:so	EF@c
last:social	bB5L
last:sociale	^8AQ
last:society	E?Ma
last:sofort	A;l1
last:soin	1CVZ
last:solde	-"7~
last:solicitor	>BH_
last:solidaritätszuschlag	B?Ec
last:solito	cHA?
last:sollecito	==[Q
last:solo	W;9Z
last:somme	8QPW
last:son	<@?h
last:sons	D@Fb
last:sospesa	=GMY
last:souffrance	BEaG
last:souscrit	@CG^
last:specimen	;n;2
last:spese	S9G]
last:spring	==De
last:spätesten	;E8m
last:spécimen	7x4)
last:square	a@@E
last:sr	;:>j
last:sra	=5>l
last:srl	Z@6W
last:ssn	dB1M
last:st	S:6e
last:staan	90]M
last:staat	aA6M
last:stampa	IaB;
last:stand	41kF
last:statement	E4N_
last:statt	>A;g
last:statu	3-,v
last:stay	X@?S
last:std	C=He
last:steueramt	=?Be
last:stipendio	n653
last:stopgezet	=MSU
last:stornata	Cl75
last:storniert	Bz&F
last:storno	Iu/>
last:stornorechnung	Jj>=
last:storten	57o3
last:strada	E=<d
last:stralciato	?f3>
last:stroom	@CEa
last:student	>AXS
last:studio	aa)9
last:successiva	AHc?
last:sue	I^E@
last:suite	Fd6D
last:sull'originale	IFAa
last:sum	<9YX
last:suministro	BECa
last:summe	=1Bl
last:summer	E>Ce
last:supply	HAIa
last:supprimée	7q50
last:surcharge	;<:j
last:séjour	9<ZU
last:sì	dC3T
last:t	?7Bi
last:ta	A@D_
last:tag	8E9i
last:tage	YC-W
last:tagen	DEr/
last:taken	EaD>
last:taller	ZB7[
last:tard	DH=b
last:tarde	ADEa
last:tarifa	>^<H
last:tariff	HCBa
last:tarjeta	C4l"
last:tax	2M7g
last:team	A>Bf
last:tegen	=FAc
last:tego	MB6b
last:teil	R:LR
last:telepas	o?4<
last:temp	L>YU
last:tenant	BHAb
last:tercero	@=VY
last:term	I:8e
last:termijn	35Ze
last:termijnen	BB6g
last:termin	;<aR
last:termini	LDAa
last:terug	?:aJ
last:teruggeboekt	0@lI
last:terugsturen	FDb>
last:tesoriere	4aX>
last:tetto	CaC@
last:th	iA5?
last:thank	1CNj
last:that	MD>a
last:them	CD<c
last:themselv	:@_H
last:then	:FJd
last:this	kC8A
last:ti	XHQ?
last:ticket	g%=Q
last:tienda	8D9i
last:tilleul	@E?e
last:time	=)Kh
last:tip	BIcA
last:titular	>EVa
last:tl	@ILd
last:to	T?BR
last:today	5=jA
last:toepass	DEAa
last:together	<BEe
last:totaal	82>t
last:total	5@Ln
last:totale	/U1a
last:totalité	2a_/
last:tour	CACd
last:tps	@@Df
last:trabajo	?=cQ
last:tracciabile	@@PU
last:tragen	2=eH
last:train	>a<A
last:traitement	[>?K
last:transfer	1DYT
last:transferencia	49T]
last:trasporto	<?;i
last:travaux	=T<]
last:treasurer	=0Kf
last:treatment	>:@i
last:tributi	@AaV
last:trimestre	9GAj
last:trip	>:Dh
last:trotzdem	IH?c
last:trust	N>UR
last:tráfico	?9U]
last:trésorier	/cM<
last:ttc	96>m
last:tuition	0;=o
last:tun	oA63
last:tva	BEFc
last:tvq	?@Bf
last:u	'4Rf
last:ueberweisen	]=[9
last:uhr	QB?X
last:uit	^;9]
last:uiterlijk	M>2^
last:uitgevoerd	:^8K
last:uitker	WK]5
last:unberührt	G@RU
last:unbezahlt	2-w)
last:ungültig	7f]0
last:uniquement	F_R9
last:unpaid	.+qB
last:uns	Z:UD
last:unterlagen	Eh7;
last:unterschrift	HD0n
last:up	D^*_
last:us	><Ie
last:use	UA>a
last:used	:7.t
last:ust	@B?f
last:usted	?7eK
last:usual	aF<J
last:usuario	??[L
last:uur	523~
last:v	Z(-c
last:valeur	KcC?
last:valida	A_V4
last:valido	?b;X
last:validé	EG@a
last:valle	GDDb
last:valor	@[<N
last:value	?Z=Q
last:valve	>CGc
last:van	7?7m
last:variabile	ABEa
last:vat	7=A{
last:vecino	[6=X
last:vehicle	:>]K
last:vence	C@=b
last:vencido	30eG
last:vencimiento	K8@g
last:ventanilla	Y5OI
last:veranlassen	hF9@
last:verbrauch	=@@h
last:verbruik	8=?h
last:verde	=?]N
last:vereist	?Aj>
last:verlangen	D9dA
last:verleend	@^U7
last:verlängert	9@=h
last:vernichten	?]Q6
last:vernietigd	Ej86
last:verrechnet	g:Q/
last:verrekend	=?cJ
last:versamento	VU<_
last:versandt	C]X4
last:versare	E[3_
last:versato	O@E[
last:verschuldigd	4aa0
last:versement	L>=i
last:verser	f;T*
last:versicherer	gE=<
last:versicherungsteuer	?FGa
last:verso	5G^T
last:verstrekt	@cF;
last:verstuurd	7Gd@
last:vervaldag	39@k
last:vervaldatum	B@J]
last:vervallen	1~@"
last:vervalt	<m"F
last:verven	e8W1
last:vervuilingseenheden	FDHa
last:verwacht	B^@O
last:verwarnungsgeld	BC@a
last:verwenden	aN;7
last:verwerkt	HGc=
last:verzekeraar	&a^J
last:verzendkosten	EA4f
last:verzichtet	?p20
last:verzonden	Dd6F
last:vets	@>Ae
last:vic	@AGd
last:vicenza	P=8a
last:vidange	<FJa
last:virement	B?N_
last:virtuale	LG"z
last:visa	g@:@
last:visit	]G/V
last:visita	;4Q_
last:void	9p(7
last:voldaan	k8P(
last:voldoen	M9OV
last:volgt	9gC9
last:vollständig	l8:4
last:voorbeeld	4w7)
last:voorbeeldfactuur	9n=1
last:voorbeeldnota	8q;.
last:voorrijkosten	?7Bj
last:voorschot	;@:i
last:vor	]7GS
last:vorauszahlung	@>?e
last:vorauszahlungen	<;5j
last:vorliegt	BHm/
last:voucher	:=4j
last:vous	U1OR
last:vrijdag	@F>c
last:vroom	EAFa
last:vvg	BHAc
last:vóór	E?Ab
last:w	D?Fb
last:waarborgsom	g@7@
last:waarde	Cj<8
last:wage	?F]P
last:waiv	5bHC
last:war	D<?f
last:warn	?;8h
last:warrant	GCBa
last:warranty	>o:.
last:waste	DADa
last:wastewater	ABDc
last:water	:8=r
last:way	7USS
last:web	OHg/
last:website	?EOa
last:wechseln	@>]K
last:week	8DaO
last:weg	>p:2
last:weggooien	AcM.
last:wegwerfen	Be@8
last:weiter	=6X[
last:wel	6A[U
last:well	@ADd
last:werden	-8rB
last:werkdagen	CE>b
last:werkgever	s=(9
last:wert	Ii>2
last:when	CBCa
last:whitlock	DCDa
last:wir	>i6:
last:wird	B?MZ
last:withdrawn	*nL+
last:wohnfläche	A?Ce
last:work	A>?g
last:wurde	DGe=
last:x	CBFe
last:xx	aA@L
last:xxx	@DHa
last:y	oA,G
last:year	G4Fi
last:yes	dI2V
last:yet	?_5]
last:you	H1Ic
last:your	;ALa
last:yourself	<FI^
last:zahlbar	@CO[
last:zahlschein	8?:i
last:zahlscheingebühr	DJd:
last:zahlung	<PTR
last:zahlungsaufforderung	:p33
last:zahlungseingang	99RZ
last:zahlungsfrist	<@@d
last:zahlungsziel	>A;e
last:zaragoza	FCBa
last:zeitraum	?EC_
last:zelf	-AkI
last:zero	cSa"
last:ziekenfond	*8Vo
last:ziekenhui	aEAD
last:zien	a:^2
last:zijn	;AHd
last:zn	?=Ce
last:zoll	Db=A
last:zollzwecke	EbA?
last:zone	BEBb
last:zorgverzekeraar	K:TQ
last:zu	U@;a
last:zugestellt	[?VA
last:zurück	'[LM
last:zurückgegeben	9@SW
last:zurückgenommen	EaA?
last:zurückzuzahlen	ECaC
last:zusammen	6@Aj
last:zwolle	B@Fb
last:zł	BGLa
last:º	U@AP
last:échéance	J;=c
last:énergie	7==l
last:íntegra	J?D]
last:ögk	[:T8
last:übernommen	Z3f)
last:überweisen	U8YE
last:überweisung	/7Na
last:částka	FBGa
laste	Y.HR
laste _ de	gAX-
laste _ het	fC=:
laste _ uw	bJI@
laste van	]2JK
laste van de	gAX-
laste van het	fC=:
laste van uw	bJI@
lasten	L5d>
lastschrift	d/d"
lastschrift :	[BX)
lastschrift _ #	T6IQ
lastschrift _ ?	MOb?
lastschrift _ von	?JgG
lastschrift _ wir	LJf4
lastschrift _ zum	iK=7
lastschrift eingezogen	aGDJ
lastschrift mandat	hI<9
lastschrift reichen	WLY?
lastschrift reichen wir	WLY?
lastschrift vom	3DJc
lastschrift vom #	3DJc
lastschrift wurde	?JgG
lastschrift wurde von	?JgG
lastschrift zahlen	MOb?
lastschrift zahlen ?	MOb?
lastschrifteinzug	p0O%
lastschriftkunden	;Em7
lastschriftmandat	*9Z_
lastschriftmandat :	;FI^
lastschriftmandat _ bitte	MIg<
lastschriftmandat _ haben	aN>Q
lastschriftmandat _ sie	8Hm4
lastschriftmandat erteilt	ZF9^
lastschriftmandat erteilt haben	aN>Q
lastschriftmandat vor	XLg/
lastschriftmandat vor bitte	NNaA
lastschriftverfahren	H=k.
lastschriftverfahren !	CGa?
lastschriftverfahren _ der	BGb@
lastschriftverfahren _ nicht	@LdE
lastschriftverfahren teil	^>R1
lastschriftzahler	d/J"
lastschriftzahler :	G@_4
late	1EQd
late _ #	@<aH
late _ charge	A.kF
late _ fee	I>aJ
late _ of	Ec-Q
late _ pre	[HT>
late _ waiv	G,q5
late _ ¤	;8i>
late betal	DH<d
late cancellation	I7j:
late cancellation fee	K>VQ
late charg	3I3s
late charge	@@9h
late charge of	HNAa
late collection	@J9e
late fee	=aVB
late fee of	Hd4E
late fee waiv	G,q5
late fees	<8i?
late fees ¤	<8l5
late mother's	WVR=
late mother's pre	[HT>
late payment	:*Rb
late payment charge	A.kF
laten	EAcC
later	NB:f
later _ #	EI@h
later _ the	HGk3
later than	SE=Y
later than #	EI@h
latest	AI@k
laufzeitende	J=f;
laut	?4eT
laut agb	HAd8
lavori	2UXI
lavoro	Yj/:
lavoro eseguito	48Ko
lavoro non	Ig>1
law	<A>j
lcr	GDl5
le # #	HbW>
le # août	U@^0
le # autr	HMa>
le # avril	m:97
le # comme	bG>C
le # de	OLZ=
le # du	[IS9
le # décembre	AGEe
le # février	];>T
le # janvier	OB0h
le # juin	i=D=
le # mai	TVT2
le # novembre	;aSE
le # septembre	8TST
le :	aM=K
le : #	aM>G
le _ !	<D^L
le _ :	<EZQ
le _ a	[9=X
le _ addebitato	Ya>G
le _ al	hI<;
le _ août	U@^0
le _ au	DAc>
le _ automatique	BEbE
le _ autr	HMa>
le _ avant	AMEa
le _ avec	IGaA
le _ avis	V7i.
le _ avril	m:97
le _ c'est	>eC@
le _ cada	cL?@
le _ cadeau	^AQ4
le _ comme	bG>C
le _ condonado	6kD0
le _ copia	??bN
le _ de	Z,XK
le _ devient	LDa@
le _ di	Va>C
le _ directement	UHV?
le _ doit	EIg<
le _ du	G6]O
le _ débutera	LNaB
le _ décembre	AGEe
le _ définitif	69fD
le _ el	IJc;
le _ en	F>ZN
le _ est	5BfJ
le _ et	ADGa
le _ famille	[M;Z
le _ fino	HFaC
le _ fr	mM>5
le _ février	];>T
le _ il	9AN]
le _ indiqué	>HM[
le _ janvier	OB0h
le _ jour	aMC?
le _ juin	i=D=
le _ le	aBH?
le _ mai	TVT2
le _ mensuel	ILaB
le _ même	KDb<
le _ n	FGf=
le _ n'a	DPa8
le _ n'est	F@h5
le _ n'intervient	??f9
le _ nada	CcB>
le _ ne	IK_4
le _ non	ICg<
le _ novembre	;aSE
le _ on	bFC>
le _ otra	Al8/
le _ paie	_HD?
le _ par	6>O^
le _ part	OG>b
le _ payant	=Bd@
le _ per	8?j9
le _ perçu	cA@=
le _ peut	IG=c
le _ por	[G>V
le _ public	BEAb
le _ que	G@8k
le _ qui	ZC;S
le _ rejeté	cM@=
le _ renonce	=h:9
le _ reste	S?k#
le _ rien	XK>^
le _ se	TM>Y
le _ septembre	8TST
le _ stata	I_?H
le _ su	Ab<R
le _ un	GE<f
le _ una	BaT2
le _ votre	<Ni:
le _ vous	6YRP
le _ à	S<NR
le abbiamo	4kF<
le addebiteremo	YJa9
le altre	;GcI
le bailleur	;k88
le bailleur renonce	=h:9
le bollette	@F]R
le bon	^AQ4
le bon cadeau	^AQ4
le bonificamo	JNm3
le bonificamo el	JNm3
le cahier	=GPZ
le cahier de	=GQX
le cargaremo	bM<G
le cargaremo #	bM<G
le cargará	@NaE
le carrossier	^FG<
le chantier	?dG7
le cliché	IGAa
le cliché peut	IGAa
le club	a@@F
le cobrará	aXF@
le complément	QH_=
le compte fr	mM>5
le contrat	J;RV
le coupon	;JYT
le cpas	^9NA
le cpas n'intervient	??f9
le crédit	EAh8
le cse	]FQ:
le dernier	aIW;
le descontará	_HE@
le descontará de	_HE@
le dossier	BAAc
le débit	;Lg=
le délai	HLBb
le département	WHS@
le dépôt	b>[-
le dépôt de	fEK4
le enviaremo	Cf;>
le forfait	7Eh>
le forfait de	>Ec@
le garage	cGN/
le garage directement	UHV?
le goff	@;Cd
le ha	3hBB
le ha condonado	:cK8
le hemo	Oj2?
le hemo condonado	CbB=
le inviamo	@EZQ
le jour	RAd<
le jour de	>K[O
le jour du	^KU6
le jour même	KDb<
le lezioni	R(OZ
le locataire	HLaA
le locataire :	HLaA
le loyer	XAZ4
le loyer est	=Ej5
le lundi	CF?e
le mandamo	=fB7
le mandat	8CgE
le mandiamo	La<U
le mercredi	6BAh
le mois	?Ao0
le montant	B8aJ
le montant de	aJ:T
le montant sera	FJaC
le paga	l;96
le paiement	*aXI
le paiement de	@BUP
le papa	gK<8
le papa de	gK<8
le pasaremo	o?;9
le pasaremo el	hE==
le pasaremo la	cDG@
le patient	=Ag<
le plier	IKaB
le portail	TL>Y
le portail famille	_N?T
le premier	YAZ=
le principal	H7j9
le prix	Y?Y;
le prélèvement	JBaB
le prélèvement automatique	BEbE
le prélèvement débutera	LNaB
le prélèvement mensuel	ILaB
le prélèvement rejeté	cM@=
le prélèvement à	[GK?
le présent	OEg,
le présent avis	V7i.
le recordamo	LJ?a
le recouvrement	FFe9
le reste	BJi@
le rogamo	K2R[
le rogamo que	FEFa
le samedi	C>Be
le sarà	Z;a3
le service	>=Cd
le solde	S<aC
le solde de	gK==
le solde devient	LDa@
le somme	IHc:
le spese	D^[5
le spese di	NdO4
le syndic	Y<TD
le système	_L?S
le talon	<C8j
le talon ci	HN=b
le tier	=Bd@
le tier payant	=Bd@
le tip	@Jd=
le toca	<Hi7
le trop	cA@=
le trop perçu	cA@=
le verrà	V]?E
le è	<o6.
lead	CCFd
leak	@RAb
learn	B@Ed
leaseauto	_BO6
leasingfahrzeug	YFQ?
leasingfahrzeug :	YFQ?
least	@IQU
least _ busines	IMc>
least three	IMc>
least three busines	IMc>
leav	:JJe
leav _ #	1=hM
leav _ bank	2L>n
leav your	EI7a
leav your bank	2L>n
leav ¤	5@iG
leav ¤ #	5@iG
leave	Z;QM
leave _ account	dHBA
leave _ bank	bNG?
leave it	8G@j
leave your	kI>;
leave your account	dHBA
leave your bank	bNG?
leclerc	;;@j
lectura	'7hI
lectura _ #	IFAa
lectura _ :	?>h=
lectura actual	DA/k
lectura actual #	IFAa
lectura anterior	HG3f
lectura estimada	E3i9
leden	VGd0
leden zonder	HJj5
ledenvergader	8;@j
ledenvergader is	ACEb
ledger	_b83
leeg	/In5
leergut	<8M^
leerlingenvervoer	^IO9
lees	66>i
leest	Od@9
leest u	Od@9
left	A:Y[
left #	DKCe
left _ #	:LEh
left _ pay	V>Y6
left _ the	AT[>
left _ you	@H@a
left for	@H@a
left for you	@H@a
left the	CIc?
left to	X>X6
left to pay	V>Y6
legal	_7>V
legal _ cover	[FW8
legal expens	[FW8
legal expens cover	[FW8
legale	K8Ha
legen	HDg9
legen sie	HDg9
legge	Ub2S
lehnt	9Dg;
lehnt ab	9Dg;
lehrbetrieb	UFQ:
lei	]+KR
lei _ deve	cG@>
lei non	b;EH
lei non deve	cG@>
lei paga	aJM9
leider	-5_[
leider _ erlassen	H>f9
leider nicht	7#kL
leider nicht erlassen	H>f9
leider noch	GHd9
leihinstrument	B?=f
leistung	><<j
leistungen	84]T
leistungsdatum	:BCd
lekkage	A]@M
lekker	cHB?
lendemain	UA?V
lender	IC^@
lent	>ACd
leo	BFGc
les	F:aP
les #	L[;W
les # jour	EV1f
les _ #	,6i>
les _ :	aBL9
les _ de	IL<b
les _ des	@FVT
les _ du	7F:k
les _ en	CJm2
les _ enregistré	HKa?
les _ jour	DT5g
les _ le	BJBa
les _ pour	DB@d
les _ seront	M<^B
les _ sont	G;aN
les autr	?IcA
les bulletin	=IaI
les droit	D;[L
les famill	<IbQ
les frai de	Z^U%
les frai du	@NBa
les paiement enregistré	HKa?
les parent	VCX>
les petit	<DAb
les pénalité	NHd?
les règlement	?An1
les tilleul	a?6P
lesen	Da@?
lesen _ ihre	Da@?
lesen sie	Da@?
lesen sie ihre	Da@?
lesgeld	]<j%
less	A5^P
less _ #	EGaC
less _ note	L>i8
less _ receiv	]Kc'
less _ ¤	>Mj:
less credit	A<OW
less credit note	L>i8
less deposit	;GYQ
less payment	]Kc'
less payment receiv	]Kc'
less than	EHh:
less than #	GGbA
lessen	-g<C
lesson	T0]P
lesson #	>JEg
lesson :	HMAb
lesson _ #	4D>q
lesson _ with	EEbB
lesson _ ¤	AH>f
lesson cancell	EEbB
lesson cancell with	EEbB
let	58aG
let _ know	KMBa
let op	;<f;
let's	BKIc
letter	5EBg
letter _ #	BIEb
letter _ claim	I[6T
letter of	L^>J
lettera	BCAb
letting	@>Dg
lettre	A?<i
lettura	<ULV
lettura _ #	DGIb
lettura _ :	Ia>O
lettura rilevata	CGIc
lettura rilevata #	EGJa
letzte	U6KT
letzte frist	9J?j
letzte mahnung	<=;l
letzte rate	YHe6
letzte zahlung	?KXL
letzten	7@PZ
letzten _ zero	EGbC
letzten rechnung	EGbC
letzten rechnung zero	EGbC
letzter	]D=G
level	@?Dg
lever	W;[A
lever _ #	<N6l
leverancier	BHAa
leverancier _ de	BI>a
levi	CHBd
levy	M55e
levy _ #	<DBe
levy ¤	?DBd
levy ¤ #	?DBd
ley	EC:h
lezione	Y5j8
lezioni	>WCS
lezioni di	L]1G
lg	X?KP
lg franz	[IN?
li	6cCK
liability	Q8PW
liable	9;aM
liable _ the	FHb?
liable for	;Bh=
liable for the	FHb?
liberado	9JdP
liberale	>j84
library	/[3U
library fine	EeD<
libro	VD?U
libérée	;If?
licence	ABCg
licence #	BGEb
licence _ #	AGFa
licence is	M]?J
licencia	S<MP
licens	>CMa
license	=F=h
licentie	UFY:
lid	779n
lidgeld	]HU=
liebe	I8<g
liebe eltern	@DBb
lieber	JI?^
lief	k@?=
lieferung _ #	BK?e
lieferung am	CL?d
lieferung am #	CL?d
liegen	@H<e
liegt	bHLA
liegt _ kein	MMf:
liegt _ nicht	8CSS
liegt _ vor	0[JT
liegt _ zahlschein	c>>C
liegt bei	/<eM
liegt nicht	5=P[
liegt nicht vor	5=P[
liegt uns	+aZD
liegt uns kein	MMf:
liegt uns nicht	8CSS
liegt vor	~5"%
liegt vor zahlschein	c>>C
lien	<@:l
liet	QHW@
lieu _ #	WY6H
lieu _ la	FEf<
lieu de	H;cH
lieu le	W?=Q
lieu le #	W@>O
lieu les	K_?E
lieu les #	K_?E
lieu à	AHh/
liever in	IKBa
life	3b4H
lift	2U0^
light	G@F_
ligne	-7Xa
ligne #	AFJd
ligne # #	AGMd
ligne _ #	AGMd
ligne _ le	;NaU
ligne sera	AIAb
like	JU>]
limit	>:9i
limit _ #	F:@d
limitation	IAaC
limitation _ durée	IAaC
limitation de	IAaC
limitation de durée	IAaC
limite	;HO_
limite _ #	HOc?
limpieza	>9Fi
limpieza de	CB=g
linde	;7@k
lindenhof	:5?m
lindenhof #	?=Cd
lindenweg	CEHc
lindenweg #	CEHc
lindqvist	>4<i
line	D>:m
line _ #	:JGh
line rental	CLHa
linea	<,Tg
linea #	@GDd
linea _ #	?+lP
linge	6:9l
link	B9Na
liquida	s5S(
liquida el	HEm3
liquidación	0aa;
liquidación _ de	Fd?C
liquidación _ expensa	HDDb
liquidación anulada	Fd>D
liquidación anulada de	FaBE
liquidación de	>?:l
liquidación de expensa	HDDb
liquidada	w04(
liquidado	l=66
liquidar	JMf9
liquidato	n:49
list	B4-t
liste	DD@c
lite	a8Z=
liter	?ACh
litige	GE=c
litigio	BAAe
litoral	;;>f
litr	=DBj
litre	AA9g
little	;;;m
live	DGAc
livraison	;K;i
livraison _ #	;K<g
livré	9D?h
livré _ #	<ECe
livré le	<ECe
livré le #	<ECe
llamada	<@Pb
llamada a	CC?e
llame	><He
llame _ #	?AYZ
llame al	>@Ua
llame al #	?AYZ
llave	:;4n
llc	@ACe
llegado	MJc=
llp	;8?j
lo _ a	N<a9
lo _ al	3EY[
lo _ ante	JD@b
lo _ con	@GL[
lo _ de	gF4E
lo _ debe	EJaC
lo _ directamente	aMDF
lo _ el	b?EC
lo _ en	bQK=
lo _ entro	NN;e
lo _ il	fF>:
lo _ la	U<B^
lo _ pagado	[H>W
lo _ por	a;;V
lo _ su	f>I2
lo cobramo	bJFA
lo contrario	@AAc
lo faccia	<D]S
lo ha pagado	aJ@S
lo paga	j;T"
lo paga directamente	aMDF
lo pagó	jC=1
lo paso	QKa@
lo paso por	QKa@
lo que	L>WT
lo que debe	EJaC
lo riceve	9MbR
lo spurgo	NJ_4
lo stesso	:AaL
lo studente	KLk5
lo studio	H>?_
lo volveremo	^@O8
lo volveremo a	^@O8
loan	A5Lb
loan _ #	<GBe
loan company	^JM<
local	[5HL
local _ tax	NF_>
local property	NF_>
local property tax	NF_>
locale	>?:f
locataire	D?aR
locataire :	<IVW
locataire : #	HLaA
locataire : m	?LBc
locataire _ m	?LBc
locatie	?F@b
location	KA4i
location de	@E?c
locative	?FDa
locative cadastrale	?FDa
locatore	W^?;
locazione	:EaI
lock	K?>b
locker	OC>a
lockridge	:=Ag
lodg	CDBb
loft	D?Ed
logement	P=RR
logi	RFZ:
logs	@>>f
lohn	d2FH
lohnabzug	n-N,
lohnanteil	H>TS
long	OG0c
longer	'f[<
longer _ a	NKa?
longer accept	G?UR
longer hold a	NKa?
longer pays	?Bg>
longer stand	Ii9:
look	4NGc
look again	KDd;
look like	EbB@
loon	]9CQ
loon _ uitker	?LOW
loon of	?LOW
loon of uitker	?LOW
loopt	[=4Z
loopt _ de	eI>=
loopt _ en	XK@N
loopt het	YLa5
loopt nog	[NY<
loopt via	jF79
loopt via de	eI>=
loredana	@>Cf
loro	@Im5
lors _ la	VFT<
lors de la	VFT<
los	DKbD
los #	VaC@
los # mese	aKb9
los # ¤	MdE2
los _ #	8.aS
los _ con	/GnH
los _ de	]c.A
los _ del	Ha;W
los _ domiciliado	9LMa
los _ en	1GjN
los _ hecho	JLn1
los _ le	XM?Z
los _ no	?A^L
los _ por	XAa8
los _ que	CC?c
los _ recibo	<LQ_
los _ ¤	MdD6
los abono	DCcC
los daño	HJi4
los demá	7MhG
los gasto	YXT/
los gasto de	aZK.
los inquilino	@JCb
los mese	eK@?
los pago	ENl5
los peaj	hK8B
los primero	GKh8
los producto	EFBa
los que	>KbD
los recibo	+::v
los recibo domiciliado	9LMa
los servicio	YCU:
los socio	FMaE
los vehículo	E?c?
lost	:;:m
lot	9@>s
lot #	;@Cp
lote	:EAf
lote y	=FCd
lots	?ECd
lotte	D?Hd
love	;A=j
lovely	FDAa
low	;@fF
loyer _ janvier	?JBb
loyer de	0Z=a
loyer de janvier	?JBb
loyer du	?MCc
loyer est	=Ej5
lpt	UI_>
lpt :	UI_>
ls	g/R3
lsv	~"i"
lsv :	THX>
lsv ?	IHk2
lsv _ #	s@-4
lsv _ ebill	BKd?
lsv _ ihrer	BJbE
lsv _ les	>Kc@
lsv _ pas	cC==
lsv _ per	cG7A
lsv _ prossima	=JdJ
lsv _ usare	RHY9
lsv am	bF=D
lsv am #	bF=D
lsv belastung	W?j3
lsv belastung per	cG7A
lsv dalla	=JdJ
lsv dalla prossima	=JdJ
lsv fini	>Kc@
lsv fini les	>Kc@
lsv le	aKKA
lsv le #	aKKA
lsv ne	cC==
lsv ne pas	cC==
lsv non	iI8C
lsv oder	@Je>
lsv oder ebill	BKd?
lsv von	BJbE
lsv von ihrer	BJbE
lt	]@@U
ltd	K21i
luc	=:?i
luce	[84e
luego	8CbJ
lugar	4=S]
lugar _ la	IFg8
lugar a	IFg8
lugar a la	IFg8
lui	6BaT
lui _ ce	GLa@
luis	<7De
luka	>l81
lukt	IH@a
lukt _ niet	IH@a
lun	<BDg
luna	BAAc
lunch	=Z3X
lundi	I3R[
lundi #	AF?c
lune	LA8b
lune a	EMDc
lunedì	?>>h
lupe	>EGb
luz	37Mi
là	:<Fc
längsten	?E?c
lässt	=AZP
läuft	]3@T
läuft der	@NaG
läuft noch	EFf8
läuft über	m=71
légale	RH<]
léo	cDF@
lì	=ABj
lì #	>CKg
lì _ #	BIJb
límite	71Fi
límite _ pago	CKBc
límite de	<27s
límite de pago	CKBc
línea	W.IW
línea _ :	C?cD
m	T9D[
m #	P>WM
m # #	[K=I
m :	3E]H
m : #	?LCh
m : ¤	;G_D
m _ #	RA6X
m _ mme	EFGa
m _ ¤	6CYL
m et	EFGa
m et mme	EFGa
m à	HEBa
ma	'4Kp
ma _ tua	CIcA
ma facture	=Wb-
ma il	KJ@a
ma la	@9XY
maak	=;dM
maak _ #	FMaC
maak _ bedrag	8HjB
maak het	*<aT
maak het bedrag	8HiB
maak je	HJo.
maak ¤	FMaC
maak ¤ #	FMaC
maakt	_@U6
maakt _ nog	CNaE
maakt _ u	KKd;
maakt _ zelf	AIcA
maakt dit	gL:>
maakt moet	KKd;
maakt moet u	KKd;
maakt u	4HgJ
maakt u nog	CNaE
maaltijden	f5I@
maaltijdkaart	i>U0
maand _ de	<KaH
maand niet	=_<V
maand zelf	^KO<
maandag	W14]
maandag #	]I>I
maandag # januari	aL?D
maandag _ januari	aL?D
maandbedrag	^DP@
maandelijk	dC;>
maandelijkse	AEdF
maanden	6<6s
maanden _ het	DLa?
maanden na	LM@^
maar	.TVO
maar _ de	H^Q9
maar de	G6cR
maar weg	@k<4
maart #	V?,a
maart _ #	aE=I
maart is	A7eA
machine	nHF9
macht	ADBc
machtig	W(y(
machtig #	aJ>E
machtig # #	aMDC
machtig :	aAP9
machtig : ja	iE9;
machtig _ #	q1H'
machtig _ afgegeven	<Df=
machtig _ de	@Hi7
machtig _ ingetrokken	EFaE
machtig _ ja	iE9;
machtig _ niet	BDcD
machtig _ u	VF_0
machtig bekend	CGb@
machtig ingetrokken	42o8
machtig is	X9Y/
machtig is ingetrokken	EFaE
machtig sepa	5Fk@
machtig voor	BLe=
machtigingsformulier	/2w*
machtigingsformulier _ invullen	DIf:
machtigingsformulier bijgevoegd	8;h8
machtigingsformulier invullen	?=g:
machtigingskenmerk	hDB;
machtigingskenmerk _ #	fFD=
madame	>2?q
madame perrin	[Ka8
made	7MYT
made #	UJ?R
made _ #	8?_R
made _ the	HJm3
made after	AFaC
made after #	CFb?
made in the	JNe;
made up	H_E@
madre	W6W;
maes	<<Ag
mag	.OWQ
mag u	BAe8
mag weg	B:d@
maggio	fa97
maggio #	Z7BJ
maggio _ di	7?k?
maggio _ ¤	U?V=
maggio residuo	U?V=
maggio residuo ¤	U?V=
magistrat	<<:j
magistrat court	>A=f
mahngebühr	,LXS
mahngebühr _ #	>>0o
mahngebühr _ hauptforderung	D2v&
mahngebühr _ wir	AJd1
mahngebühr ausgebucht	E[T>
mahngebühr erlassen	G7m1
mahngebühr haben	BRW;
mahngebühr haben wir	BRW;
mahngebühr storniert	G>f4
mahnkosten	5&Gk
mahnspesen	82WW
mahnung	.L2o
mahnung _ #	;a6]
mahnung _ androhung	HGCa
mahnung _ wir	HI<b
mahnung berechnen	HI<b
mahnung berechnen wir	HI<b
mahnung ist	C?]O
mahnung vom	<_7Y
mahnung vom #	=_8W
mahnungen	AY5a
mai	gOJ,
mai #	^-/Y
mai :	F@[L
mai _ #	A=aL
mai _ facture	EGaF
mai _ sie	@9aZ
mai solde	Z3YA
mail	AGFa
mail _ #	3d7J
mail _ check	_AP6
mail _ your	GK=g
mail a	aAP5
mail a check	aAQ2
mail to	GGBc
main	7;6p
main d'œuvre	EDAb
maintain	CCCa
maintenance	891r
maintenu	=%r7
maintenue	@9h:
mairie	O;Ca
mairie de	?BCd
mais	7=UZ
maison	=]>R
majoration	APDa
make _ #	CFAc
make _ there	aKK?
make sure there	aKK?
make your	BF@c
make ¤	EFAb
make ¤ #	EFAb
maken	R6[K
maken _ geen	HDa?
maken _ niet	C=XO
maken betekent	C=XO
maken betekent niet	C=XO
maken de	HLaB
maken geeft	HDa?
maken geeft geen	HDa?
making	@<7j
mal zum	?MdQ
maladie	S<UI
malati	R=B]
malerbetrieb	A=Df
malgré	?=4l
malgré nos	EC<d
mama	BDGa
man	<<9o
management	<:;i
manager	9I>b
manca	7>VW
mancano	5.cI
mancano #	87[Q
mancano # ¤	?CIa
mancano _ #	E<aD
mancano _ ¤	?CIa
mancano ¤	F=aA
mancano ¤ #	F=aA
mancante	<@j;
mancanza	9JRW
mancanza di	AXY1
mancata	C7YS
mancato	8aOI
mancato arrivo	CdI2
mancato pagamento	@?OZ
mandaat	i??6
mandaat _ #	i??6
mandamo	;c:S
mandantin	??8h
mandat	V<SL
mandat :	WK=Y
mandat _ #	wR/*
mandat _ am	AAd<
mandat _ enregistré	cAC3
mandat _ haben	=Nj;
mandat _ prélèvement	DKdG
mandat _ vor	bJ<G
mandat _ wir	MK8a
mandat bitte	DEg6
mandat de	DKdG
mandat de prélèvement	DKdG
mandat erteilt haben	=Nj;
mandat hinterlegt	DEq,
mandat liegt	aHZ/
mandat liegt vor	bJ<G
mandat rum	BGb>
mandat sepa	BKaA
mandat widerrufen	AAe<
mandat widerrufen am	AAd<
mandate	l6n"
mandate _ #	qA43
mandate held	7@n2
mandate ie	aJAC
mandate ie #	aJAC
mandate overleaf	KMb>
mandato	z1U"
mandato #	x9,2
mandato _ #	u=.5
mandato _ cnd	NI^@
mandato n	i9@7
mandato n cnd	NI^@
mandato per	?JTV
mandato per addebito	@L^L
mandato revocato	?Gg6
mandato sdd	7Ep5
mandato sepa	YCe7
mandatsref	g?A:
mandatsref _ #	g?A:
mandatsreferenz	cJB@
mandatsreferenz _ #	cJB@
mandatsreferenz m	aNGC
mandatsreferenz m #	aNGC
mandiamo	Ga<Y
mandir	=:>f
mando	2X?a
mangel	::m6
mangel deckung	::m6
mann	bKE>
mano	3NQ^
mano _ obra	AP=a
mano de	AP=a
mano de obra	AP=a
manodopera	BC?h
manodopera #	EH?d
manquant	?C]Q
manque	/9@k
manque #	@Ie=
manque # ¤	@Ie=
manque _ ¤	@Ie=
mantenere	[M=Y
mantenimiento	b@9S
mantiene	D5g?
many	>E@b
maple	?>?e
mar	K7Ga
mar #	N9LV
mar # #	>E=l
mar _ #	1C;t
marca	GC?c
marca _ bollo	HDBa
marca da	HDBa
marca da bollo	HDBa
march	a?IP
march #	YC7R
march # ¤	.LHu
march :	VM7Z
march _ #	MA=]
march _ pay	AJeB
march _ your	VNX@
march _ ¤	.L?v
march please	AJeB
march please pay	AJeB
marchetti	A>De
marco	==dA
marcu	@?Af
mardi	>CDf
margaret	6>>n
marie	@=Ee
marina	C>Gb
marisol	>>@e
mark	DDdB
mark _ to	GJe:
mark refer	GJe:
mark refer to	GJe:
market	7>Ck
marktgemeinde	BADc
mars #	K87g
mars :	UIY<
mars : #	XJU>
mars _ le	>?bN
mart	>CFe
mart #	?CHc
marta	[7AY
marta la	fCD2
martedì	>AFb
martedì e	FH@c
martina	=>Cf
marzo #	Y?7P
marzo :	UC[>
marzo : #	ZDV?
marzo _ #	a;NF
marzo _ las	<IcJ
marzo _ retta	5h_0
marzo cargaremo	AIa@
marzo de	[@9L
marzo de #	[@9L
marzo la	T<aH
marzo y	dE<D
mas	@Aa@
maschinell	H=RW
maschinell _ und	J?YP
maschinell erstellt	H=RW
maschinell erstellt und	J?YP
mascota	>DZY
massima	HAe;
massimo	<;YW
master	T5QQ
master account	[GX<
mastercard	o5P2
mastercard #	rFM-
mastercard _ #	h=:;
mastercard ending	cID?
mastercard ending #	cID?
mateo	<<Bd
materia	EABb
material	/YNL
material _ #	=f9=
material und	HAAa
math	@BFd
matin	a84V
matièr	=AEg
matièr résiduell	=AEg
matricola	=?Fd
matricule	<EIf
matricule :	@MLb
matricule : #	@MLb
matricule _ #	>KLe
matron	<HJe
matrícula	YK9c
matrícula #	8>Bj
matrícula :	@JHc
matrícula : #	@JHc
matrícula _ #	=FCg
matrícula a	dK=H
matrícula del	DHAb
matrícula en	HNh8
matrícula gratuita	DS^0
matter	=B<j
maturity	EJBe
maureen	BHJa
mav	8Dn/
may #	U;<_
may # #	L?9c
may # :	<NGg
may # ¤	_G6S
may _ #	K9Ja
may _ :	<NGg
may _ accept	IMaA
may _ be	NJg5
may _ this	>;fI
may _ to	GH@c
may _ ¤	_G6T
may apply	LJ<c
may be	A@]P
may follow	F:Dc
may have to	OO>b
may make	@Gh8
may pay	MO@a
may please	^MR8
may refund	LNa>
may then	NNa;
mayo ;	^HI;
mayo _ #	S7=S
mayo _ se	CEd>
mayo de	T7<Q
mayo de #	T7<Q
mayo y	CEd>
mayo y se	CEd>
mayor	;=>g
mazda	?FJd
mazda #	?FJd
maître	>9Ak
mañana	FA=c
mb	EFHa
mc	P99a
mc #	eDB=
mdm	DAHb
me	0Y7l
me _ #	HG@d
me _ a	:?;i
me _ de	Fg@7
me _ el	7@YT
me _ un	NNb=
me by	IKDb
me equivoqué	Fg@7
me equivoqué de	Fg@7
me faire	MMaC
me ha	JFk3
me hace	@LaI
me la	>=YT
meal	BDaF
mecánica	A<_P
mecánica _ la	EBbA
mecánica de	EBbA
mecánica de la	EBbA
med	G@Ga
mede	<JFd
mededel	5>Rj
mededel #	AH=n
mededel # #	AH=n
mededel _ #	?G<o
medewerker	^:M8
media	89Bk
mediante	T_K9
mediante la	<Qj3
medical	.54z
medical aid	@C=d
medical center	DADa
medicare	i2CF
medicare _ your	V@JR
medicare and	YAN=
medicare and your	YAN=
medicare no	hD?4
medico	A@Cc
medidor	CDKb
medio	13Jj
mee	E5aM
mee _ de	aD>M
mee als	@?aH
mee in	aGB>
mee in de	aGB>
meer	-[ZL
meer _ betalen	@c@E
meer _ factuur	HFaA
meer _ op	;DeE
meer _ uw	<Bf=
meer een	HFaA
meer een factuur	HFaA
meer en	7AdA
meer ingehouden	;DeE
meer ingehouden op	;DeE
meer naar	EJaA
meer te	@c@E
meer te betalen	@c@E
meer verschuldigd	_a39
meer via	<Bf=
meer via uw	<Bf=
meet #	AMMa
meet _ #	;EUa
meet _ whole	dJ:A
meet on	?HKc
meet the	bI9L
meet the whole	dJ:A
mehr	2iJE
mehr als	B:^K
mehr möglich	;<l2
mei	bJ9C
mei #	>:Ah
mei _ door	?JcG
mei is	?JcG
mei is door	?JcG
meinem	@GaI
meinem konto	BKd?
melden	5@Hd
melden _ sich	?M_J
melden sie	?M_J
melden sie sich	?M_J
member	0RC]
member #	9>>l
member _ #	EIGa
member _ pay	GLe<
member on	CKc=
member who	FKc?
member who pay	GLe<
membership _ #	B?R^
membership cancell	E>i<
membre	2gIB
membre d'honneur	?n</
memo	)u.@
memo _ non	@b8O
men	BEDd
mend	CEJb
menge	C>Ec
meno	<8fN
meno _ #	<>n1
meno _ scorso	VF=Y
meno de	FEb>
meno de #	FEb>
mensa	K.fC
mensa #	?H?g
mensa _ scalata	fI<=
mensile	W>SC
mensili	cJFB
mensual	mL38
mensualidad de	=KJ^
mensualisation	C@u%
mensualisé	s;U#
mensualisé :	aI^3
mensualisé : vous	ZKT?
mensualisé _ vous	ZKT?
mensualité de	aM?O
mensuel	K;ZJ
mention	B?XU
menu	DIEa
menuiserie	A?Ec
meramente	XYC>
meramente informativo	XYC>
mercancía	;7aR
merce	3WVF
merce _ a	C>L[
merce spedita	B9h=
merci !	w9,5
merci :	;Hp,
merci : #	;Hp,
merci _ #	;Hp,
merci _ faire	BIm:
merci _ la	CId@
merci _ nous	:D_M
merci _ payer	INaE
merci _ régler	BGfB
merci _ verser	AIg8
merci _ votre	a]3H
merci d'approvisionner	jC?;
merci d'approvisionner votre	jC?;
merci de	/IhO
merci de faire	BIm:
merci de la	CId@
merci de nous	:D_M
merci de payer	INaE
merci de régler	BGfB
merci de verser	AIg8
mercredi	5B;l
mes _ garantía	_AV7
mes _ la	WMZ=
mes _ se	DFf9
mes de	T=OO
mes de garantía	_AV7
mes no	GDaD
mes no se	DFf9
mese	J;Ha
mese :	XL_;
mese _ #	EFd?
mese _ addebito	WMU<
mese _ la	]G@L
mese di	8?ZZ
mese la	9JgB
mese sin	]C=O
mesi	77=o
mesi _ #	CAd<
mess	@FBb
messa	BDGa
message	=:;k
met	fAKC
met #	IC9g
met # #	<L=l
met _ #	a8VD
met _ :	?Fs+
met _ borg	aHBG
met _ c	@k18
met _ gegeven	?GEa
met _ incasso	=Mj9
met _ jaar	?JDc
met _ laatste	JMc;
met _ nota	>>eG
met _ te	IK9e
met _ tego	dF<G
met _ teruggaaf	a?X:
met _ van	><:h
met _ waarborgsom	fE<B
met _ ziekenhui	aEAD
met automatische	=Mj9
met automatische incasso	=Mj9
met bancontact	aN@E
met creditcard	_ES<
met de	N@RR
met de laatste	JMc;
met de waarborgsom	bF@D
met deze	76fP
met domiciliër	:EaS
met een	;AWV
met het	aWD:
met het ziekenhui	aEAD
met ideal te	IK9e
met incasso	;Em3
met je	_A2M
met ons	aG?E
met uw	p8K3
met uw tego	dF<G
met uw teruggaaf	a?X:
met vriendelijke	:@?f
meter	0O<j
meter #	ABGh
meter _ #	FEIe
meter read	?IM_
meterstand	3E^T
meterstand #	>HMf
meterstand # #	>HMf
meterstand _ #	>HMf
method	m?V,
method :	_BY*
method : cash	9Lh:
method : dd	_BM;
method : direct	aKE@
method : none	9Fh7
method : visa	eO=B
method _ cash	9Lh:
method _ dd	_BM;
method _ direct	aKE@
method _ none	9Fh7
method _ payment	?IPW
method _ visa	eO=B
metodo	7>l4
metà	>AfA
mevr	>5=k
mevrouw	67Ij
mevrouw de	KLcC
mg	@BCh
mg l	DGDb
mi	HC2m
mi dispiace	DU=W
mi fa	LEaA
mia	@D<h
mich	Dc4Q
middagtoezicht	BADd
midi	BE@b
midnight	AKIb
midnight _ #	ALKb
midnight on	AKIb
midnight on #	ALKb
mientra	CEcA
mientra _ resuelve	CGa>
mientra se	CGa>
mientra se resuelve	CGa>
miete	X>]:
miete _ #	RK>]
miete für	_DO6
mieter	P<WG
mietzin _ #	<GaL
miglia	_?U<
mijn	3;ZT
mijnheer	>:@i
mil	CF?e
mile	b8[;
mileage	9?Bk
mileage _ #	?EEc
mileage in	AGFa
mileage in #	AGFa
mileage out	AGFa
mileage out #	AGFa
milk	>@Cd
mill	=>Fj
mille	B@Cc
millesimi	B::h
min	8<>j
mind	AT<W
mindestbetrag	EGgA
minibar	2=kJ
minimum	9:5s
minimum _ :	@KSR
minimum payment	A@/o
ministerio	kI5E
minorée	BAj=
minsten	AKaB
minuta	VaB7
mio	?GZ[
mir	R<7h
mis	5WaB
mis _ recouvrement	LfD8
mis en	?e;K
mis en recouvrement	LfD8
mise	E:Dd
mise _ demeure	DCDb
mise _ recouvrement	BEAb
mise _ service	YO[?
mise en	G@Fa
mise en demeure	DCDb
mise en recouvrement	BEAb
mise en service	YO[?
mislukt	)5tD
mislukt _ #	YI7a
mislukt maak	FNl4
mislukt zelf	5G^R
mislukte	?Ii7
mislukte _ :	?Jc?
mislukte incasso	?Jc?
mislukte incasso :	?Jc?
mismo	85T]
mismo _ se	HHaA
mismo día se	HHaA
miss	-4Gm
miss _ due	DJm1
miss _ payment	=Gm/
miss a	8@WP
miss a due	DJm1
miss a payment	=Gm/
miss appointment	LIa?
mistake	4hS5
mistake and	FZ?R
misura	74aQ
misura insufficiente	?He<
mit	i1QD
mit #	RB4e
mit # %	JNBa
mit # eur	aMDC
mit # ¤	MB<b
mit _ %	JNBa
mit _ :	7@j?
mit _ bank	BF<d
mit _ beitragsrückerstattung	aBM<
mit _ des	@E]J
mit _ endziffern	_IM>
mit _ eur	aMDC
mit _ grüßen	?DBa
mit _ guthaben	h?=F
mit _ hinterlegten	aG<B
mit _ karte	bL@<
mit _ kasse	iC69
mit _ kaution	aGO?
mit _ krankenkasse	ZHS;
mit _ miete	NJZ@
mit _ nächsten	b:P5
mit _ oder	9Gn3
mit _ rechnung	5Bl5
mit _ sepa	=ISZ
mit _ sparen	>Gh<
mit _ vom	Fb=?
mit _ ¤	MB<b
mit _ ögk	V?V:
mit bankeinzug	CHf=
mit bankeinzug sparen	GJaB
mit beiliegendem	6<Bj
mit dem	aIU-
mit dem nächsten	cBE<
mit der	h1K=
mit der hinterlegten	aG<B
mit der miete	NJZ@
mit der nächsten	LD^>
mit der ögk	V?V:
mit ebill	@Ne?
mit ec	bL@<
mit ec karte	bL@<
mit einzugsermächtigung	8Mh?
mit freundlichen	?DBa
mit freundlichen grüßen	?DBa
mit ihrem	b=HG
mit ihrem guthaben	h?=F
mit ihrer	o98A
mit ihrer beitragsrückerstattung	aBM<
mit ihrer krankenkasse	ZHS;
mit kreditkarte	VJY:
mit kreditkarte oder	CKa?
mit lastschrift	-Gt0
mit lsv	HIc=
mit lsv oder	@Je>
mit uns	h?E3
mit verwarnungsgeld	BC@b
mitad	E?l3
mitad _ la	@Eb?
mitad del	>Fh<
mitbringen	;@bI
mitgli	=<Eh
mitglieder	?EaT
mitgliedsbeitrag _ #	NF_<
mitgliedsbeitrag von	NF_<
mitgliedsbeitrag von #	NF_<
mitgliedsbeitrag wird	Fa@8
mithin	>B?g
mithin _ zu	EDAc
mithin sind	EDAc
mithin sind zu	EDAc
mittagessen	U5]C
mittagessen märz	_@f*
mitte	a:;P
mittel _ von	fL:>
mittel einziehungsauftrag	kF68
mittel einziehungsauftrag von	fL:>
mittel lastschrift	?JbG
mittwoch	DJBb
miércol	?DCc
ml	<BIe
mm	=?Ed
mme	O@0f
mme _ est	gCH5
mo	AGCc
mobil	;A?i
mobile	YC.f
mobilfunkrechnung	kD@4
modalità _ :	PLZ>
modalità _ mp	@J@c
modalità pagamento :	PLZ>
modalità pagamento mp	@J@c
mode	hQP2
mode :	:E6k
mode _ paiement	jFJ2
mode _ règlement	OIa@
mode de	_E^/
mode de paiement	jFJ2
mode de règlement	OIa@
modelo	;a;W
modelo de	JcB9
modem	2=P]
modem _ #	9FcM
modem rata	:MFf
modem rata #	:MFf
modo	?EZL
modo virtuale	?EZL
modulo	1Cu;
modulo _ adesione	HJaC
modulo allegato	FLd>
modulo di	7Cp;
modulo di adesione	HJaC
modérateur	:@PZ
modérateur _ régler	HLd;
modérateur à	HLd;
modérateur à régler	HLd;
moet	44Qd
moet _ bedrag	EMc>
moet _ bijbetalen	MOc=
moet de	I4hD
moet u	EBh@
moet u bijbetalen	MOc=
moet u nog	IIg<
moet u wel	KDd<
moeten	SY7V
mogelijk	G9k<
mogen	@B?d
moi	8AKa
moin	?6Q[
moin _ #	C;]K
moin de	C;YP
moin de #	C;]K
mois _ :	JJf:
mois _ le	aCKE
mois _ à	<FaG
mois ci	:aZ<
mois précédent	;Jg?
mois précédent :	;Jg?
mois suivant	IFbC
mois sur	BJEa
mois à	IL8g
moitié	48V[
moitié de	;GcJ
moitié est	?KbD
mokoena	@??h
mokoena n	HEGa
molenstraat	AGId
molenstraat #	AGId
molestia	=c4Z
momento _ un	GMaB
momento con un	KMa?
mon	5=;m
mon #	?IFa
monat	JD:h
monat der	>J[R
monat nach	LL<c
monate	UB6b
monaten	AF<f
monatlich	d<W4
monatlicher	?IXT
monatlicher abschlag	AL?b
monatsbeitrag _ #	PLX@
monatsbeitrag von	PLX@
monatsbeitrag von #	PLX@
monatsende	ZL>T
monatsersten	mIC0
monatsersten _ ihrem	aLGA
monatsersten von	aLGA
monatsersten von ihrem	aLGA
monday	CD?l
monday #	IGCd
monday # january	JIFa
monday _ january	JIFa
money _ your	RF@U
money _ ¤	?BPU
money by	;FJa
money is	NV_9
money order	:?I^
money to	?I[L
money we	CJaD
moni	lEF2
monitor	==Ah
monnaie	XJU>
monnaie famille	XJU>
monsieur	:6;q
montag	@:Bi
montant	KY=O
montant :	a02N
montant : #	a02N
montant _ #	Y*.a
montant _ le	cC=G
montant _ payer	?8Ta
montant _ sera	f9G8
montant _ sur	aHEB
montant _ votre	NH=b
montant _ à	Qe;2
montant de	PE5d
montant débité	aIFD
montant dû	98:j
montant prélevé	r884
montant prélevé le	eEF;
montant sera	SG]=
montant à	2eCJ
montant à payer	?8Ta
monte	>AFf
monteur	AHd@
month :	EOAb
month _ #	5F[Q
month _ on	]N_:
month _ you	CNh<
month after	FMEa
month before	MNa@
month before the	NNa?
month end	CB@b
month from	TL@X
month is	YN>Q
month left	DFc=
month to	DI?f
month when	DNh;
month when you	DNi:
month ¤	:EaH
month ¤ #	:EaH
month's rent	9Mi<
monthly _ :	>L:f
monthly _ debit	bI>G
monthly _ from	;Mf>
monthly _ of	OL@V
monthly bill	;H^O
monthly direct	bI>G
monthly direct debit	bI>G
monthly payment	JD9f
monthly payment :	>L:f
monthly premium	>O]T
monto	J7YU
moor	6A@l
moos	S]D<
mora	'mN5
mora _ #	IF?f
mora _ al	Fa?K
mora stornata	I@eA
moran	5a?B
more	N?D]
more than	DE=e
morn	?EAf
morning	EJIa
moroso	CG7i
mortgage	[>=T
most	CF;d
mot	DBCa
mother is	bKG>
mother's _ paid	[HT>
mother's pre	[HT>
mother's pre paid	[HT>
motivo	:7T]
motivo :	;8Ua
motor	O6;c
motorrijtuigenbelast	Q0WY
moulin	>A@g
moved	67ZN
moved to	>@e<
moyen	:<]Y
mp	h>;C
mp #	h>;C
mp # bonifico	9HP]
mp # sepa	aOAH
mp _ bonifico	9HP]
mp _ sepa	aOAH
mq	<BFl
mq #	<BFl
mr	>92}
mrs	:3>u
mrs hallam	XKa7
ms	D49m
ms a	DEEb
much	R=@^
muestra	1u6.
muestra _ valor	KcE;
muestra sin	KcE;
muestra sin valor	KcE;
mulhearne	3A?g
multa	5nE8
multa _ #	E?<j
multa _ los	>?o4
multa non	IcE5
multa resta	@:k5
mum	b;FF
mum has	jG;5
municipal	L;6i
municipal de	AAFd
municipale	A?>d
municipale de	BBAe
municipalidad	ECFa
municipality	98:l
museo	;CVT
music	]=TA
music service	_CU;
musikschule	94Va
muss	@@J^
muss _ #	GE>c
must	8GcT
must _ ask	MMb?
must _ made	KM@a
must _ paid	>HdF
must _ the	>He;
must be	=GPa
must be made	KM@a
must be paid	>HdF
must now	IJf9
must now ask	MMb?
must pay	=Li@
muster	1~2"
musterrechnung	4u6,
mutter	aKH9
mutua	]8JN
mutua no	=Fd?
mutual	;<>g
mutualiteit	eGJ8
mutualiteit betaalt	aLR:
mutualité	QCc6
mutuelle	P6MU
mutuelle #	g?E-
mutuelle # ¤	=Li7
mutuelle :	dBP3
mutuelle : #	hDU'
mutuelle _ #	ZAR@
mutuelle _ remboursera	GNaA
mutuelle _ ¤	)Cx1
mutuelle vous remboursera	GNaA
mutuelle zero	/Do>
mutuelle zero ¤	/Do>
muy	7;<l
muy tarde	>ECc
mw	N8:a
mwst	;7<s
mwst #	BACd
mwst # %	CDCj
mwst _ %	CDCj
mxn	jG6<
my	-QR[
my _ bill	>M_G
más	^7IP
más _ el	1HCm
más de	IL8h
más en	KNbD
más tardar	UE:R
más tardar el	0HCo
máximo	<H;j
märz	G.Y[
märz #	=CBk
märz :	hA8=
mètasalute	ZAd,
médiateur	JG=d
médiation	FI9h
mémoire	@aJO
ménage	AABf
ménage _ #	DGEa
ménage de	DGFa
ménage de #	DGFa
même	<5lJ
mínimo	69Cg
móvil	Q=OW
möchte	L_?I
möglich	/2lP
müll	?D?f
müllabfuhr	D@Fa
müllgebühr _ #	9DaP
müssen _ diese	JJ@]
müssen nicht	gS>2
müssen sie	@?F_
müssen sie diese	JJ@]
müssen uns	>GaP
müssen wir	AD;f
müsst	aFD@
müssten	9?Q[
müssten sie	<I^M
n	:RJ^
n # #	BJ9h
n # a	h]/9
n # del	>jM4
n _ #	MW.^
n _ a	j]/5
n _ de	B>Dg
n _ del	>jM4
n a	Sd:E
n a #	Jf<B
n all	=gA9
n av	Ee<A
n av #	Ee<A
n c	?f8=
n cnd	NI^@
n cnd #	NI^@
n de	?:Al
n v	><Ef
n º	6OIa
n º #	8VNS
n º de	C>De
n'a	8Ft9
n'a _ pu	DBh:
n'a _ que	7Fj:
n'a couvert	7Fj:
n'a couvert que	7Fj:
n'a pas	/Ko<
n'a pas pu	DBh:
n'acquitte	:JfE
n'acquitte plus	:JfE
n'ai	>JaF
n'avez	^U4O
n'avez _ rien	CaFD
n'avez _ à	bX;7
n'avez pas	:VGX
n'avez plus	CaFD
n'avez plus rien	CaFD
n'avez rien	cL@?
n'avez rien à	cL@?
n'avon	8>ZO
n'avon _ pu	ACj7
n'avon _ reçu	@GUO
n'avon pas	:@XO
n'avon pas pu	FFc?
n'avon pas reçu	@GUO
n'ayant	BS^;
n'ayant pas	BS^;
n'envoyez	iG8=
n'envoyez _ de	iG8=
n'envoyez pas	iG8=
n'envoyez pas de	iG8=
n'est	6gGK
n'est _ effectuer	]X?>
n'est _ encore	IGl1
n'est _ pas	LI@a
n'est _ passée	GHj8
n'est _ précomptée	8HeE
n'est _ sur	@GWR
n'est _ un	I>M]
n'est _ une	Fb:F
n'est accordé	JDe:
n'est attendu	?c?@
n'est jamai	F>h;
n'est pas	-SGZ
n'est pas encore	IGl1
n'est pas passée	GHj8
n'est pas un	I>M]
n'est pas une	Fb:F
n'est plus	5_SD
n'est plus précomptée	8HeE
n'est à	]X?>
n'est à effectuer	]X?>
n'intervient	??f9
n'ont	?H]L
n'ont _ à	@Id@
n'ont rien	@JdC
n'ont rien à	@JdC
n'y	BBl6
n'étant	FFbA
n'êtes	<Ln/
n'êtes _ mensualisé	HIa@
n'êtes _ prélevé	@KbH
n'êtes pas	<@r/
n'êtes pas mensualisé	HIa@
n'êtes pas prélevé	@KbH
na #	=-m?
na _ en	A;bB
na _ van	58v8
na aftrek	;@n9
na aftrek van	=FfA
na betal	8CUT
na bezwaar	Ej=3
na deze	<Me<
na factuurdatum	aJ@M
na het	GD=d
na ontvangst	>9eB
na ontvangst van	HGb=
na verreken	GIa?
na verzend	HK>a
naam	'2aN
naar	k'M@
naar _ verzekeraar	^JH@
naar _ zorgverzekeraar	VHW>
naar de	M7Ra
naar een	DJ@b
naar het	a?;F
naar uw	SF]6
naar uw zorgverzekeraar	VHW>
nabestaanden	?IXR
nach	1:eT
nach #	=ZBU
nach # a	JK?a
nach _ #	DDbB
nach _ :	>@g@
nach _ a	JK?a
nach _ der	H?aK
nach _ und	FJe:
nach ablauf	GD>e
nach abzug	GHl0
nach dem	;;aK
nach dem #	JGd=
nach der	8DbJ
nach eingang	<a;a
nach erhalt	HJ>a
nach rechnungsdatum	aLFA
nach verrechnung	JHe9
nach vollständiger	FIa>
nach zahlung	HJd7
nach zahlungseingang	EAg6
nachforderung	3]LK
nachgesehen	>i>6
nachnahme	n?;.
nacht	?9bI
nachzahlung	k@>C
nachzahlung #	?ESW
nachzahlung # ¤	?ESW
nachzahlung _ #	M<m1
nachzahlung _ wir	cK?D
nachzahlung _ ¤	?ESW
nachzahlung von	O?d;
nachzahlung von #	O?d;
nachzahlung ziehen	cK?D
nachzahlung ziehen wir	cK?D
nachzahlungen	;Ih=
nada	wZ#4
nada :	dIE<
nada ;	=MaM
nada ; los	ANaI
nada _ los	ANaI
nada _ pagar	j;C2
nada que	n9?-
nada que pagar	j;C2
nadat	GJ:e
nagekomen	B>ZQ
nagekomen _ ¤	IEaA
nagekomen afspraak	IEaA
nagekomen afspraak ¤	IEaA
naheff	2_LJ
naheffingsaanslag	8W9P
naheffingsaanslag parkeerbelast	;Z:L
naidoo	C?Gb
nairobi	C=Fb
name	2L4l
named _ :	JH7d
namen	;>9i
namur	Z36T
namur _ #	;DFd
namur le	<FLa
namur le #	<FLa
napoli	>DHd
national	D=>g
natura	6j=5
natural	;<Cd
natural _ a	IMc>
natural para	JDh9
natural se	NN6i
natural siguient a	IMc>
naturale	BAEb
nature	@]AI
nazionale	dE8G
nc	=XNM
nc #	>[GM
nd _ #	7KIh
nd _ on	=MMb
nd part	=NNe
nd payment on	=MMb
ne _ #	83aZ
ne _ compte	>fB8
ne _ devez	=k?2
ne _ dispense	JEg:
ne _ en	DdAN
ne _ envoyer	gC:A
ne _ occupez	aCDC
ne _ pas	,MaR
ne _ payer	aNP#
ne _ plus	47fQ
ne _ que	5=SZ
ne _ régler	Bi9D
ne _ tenir	BYV?
ne _ utiliser	^^73
ne _ verser	e==>
ne _ être	C?MX
ne dispense	F?US
ne dispense pas	F?US
ne figurent	AAe=
ne figurent pas	AAe=
ne la	EN?_
ne nous	QaCC
ne nous devez	HbBD
ne paie	/?n8
ne pas	jS7;
ne pas en	Ee;P
ne pas envoyer	eG<B
ne pas payer	aNP#
ne pas régler	Bi9D
ne pas tenir	BYV?
ne pas utiliser	^^73
ne payez	?VSL
ne peut	HIg8
ne pouvon	H=aI
ne riceverà	Hc@<
ne rien	h;;>
ne rien verser	e==>
ne sera	4U6d
ne sera pas	AcE8
ne sont	GAaH
ne sont pas	HEcA
ne suspend	F>US
ne suspend pas	F>US
ne tenez	AeG5
ne tenez pas	AeG5
ne vous	Ki?B
ne vous compte	>fB8
ne vous dispense	JEg:
ne vous occupez	aCDC
nebenkosten	R>SN
nebenkosten enthalten	YDW9
nebenkostenabrechnung	?Z<V
nebenkostenabrechnung #	Aa=M
nebst	BEAb
necesario	]]7<
necesidad	GEe=
necesidad de	GEe=
necesita	@C9i
nederland	DB@a
nee	,9a_
need _ give	NNaA
need _ noth	CKc=
need _ pay	>PVO
need _ ring	^M[6
need a	HD>b
need do	CKc=
need do noth	CKc=
need the	FJAc
need to	]ER?
need to give	NNaA
need to pay	>PVO
need to ring	^M[6
need your	EMAa
neemt	g90P
negata	%1t;
negativo	=E_N
negozio	=I_L
nehmen	HgU)
nehmen _ am	;Eh;
nehmen _ lastschriftverfahren	hF8@
nehmen _ nicht	?He>
nehmen _ zurück	Ec?>
nehmen am	hF8@
nehmen am lastschriftverfahren	hF8@
nehmen wir	1mR.
nehmen wir zurück	Ec?>
nei	AEFb
nei _ nulla	LaDG
nei termini nulla	LaDG
neighbour	@7Gi
nein	(:s@
neither	>F=g
nel	R1]H
nel _ fattura	Z<Z6
nel noleggio	Z<Z6
nel noleggio fattura	Z<Z6
nel prossimo	XEW;
nell'addebito	ADc@
nell'addebito automatico	ADc@
nella	U2YN
nella _ del	]A7V
nella _ della	bG=G
nella bolletta	_GL7
nella bolletta della	cH=C
nemen	eF@=
nemen _ mee	aGB>
nemen we	aGB>
nemen we mee	aGB>
neo	@=Ef
nessun	8{3'
nessun _ da	[a25
nessun _ dovuto	Eo.>
nessun _ richiesto	>g<9
nessun _ sdd	2HlB
nessun _ è	?]>Z
nessun addebito	6dN-
nessun importo	eb/B
nessun mandato	2HlB
nessun mandato sdd	2HlB
nessun premio	;l84
nessuna	Kq<"
nessuna _ da	9o1.
net	K>@h
net #	9BCp
netball	9HEj
netbeheerder	=59h
netto	2)]Q
netto #	=LCf
netto :	?F=e
netto _ imposte	?FWT
netto bis	IK>e
netz	?FFe
neu	.'_[
neu #	9DcC
neue	6kDE
neue _ #	:c;H
neue _ bitte	K[?T
neue _ folgt	EbE=
neue rechnung	Eg>?
neuer	8/R[
neuer _ #	B?i9
neuer betrag	B?g<
neuer zahlbetrag	DAcA
neuer zahlbetrag #	DAcA
neuf	=DBa
neukundenbonu	I5iA
never	4UQQ
never _ a	6?WQ
never _ for	JF@a
never ask	JF@a
never ask for	JF@a
never miss	6?ZM
never miss a	8@WP
new	LY.Y
new _ !	DIJa
new _ :	aIT?
new _ debit	]JL<
new _ in	Ma=R
new _ is	dCd4
new _ ¤	1B:s
new amount	LFaB
new balance	,8Fk
new balance ¤	GG?f
new charg	2FCh
new charg ¤	7KDh
new direct	]JL<
new direct debit	]JL<
new one	D_=O
new price	jLG7
new purchas	FI@^
new year	6GBh
news	EDCc
next	_@LF
next _ #	eB8E
next _ :	ZK>J
next _ debit	;Ke?
next _ due	?G=g
next _ is	9H?h
next _ of	aKCG
next _ payment	bI>D
next _ please	FJaD
next _ read	9HEd
next bill	9aVB
next charge	fFD9
next charge #	aFDA
next debit	fK?;
next direct	;Ke?
next direct debit	;Ke?
next instalment	bJT=
next invoice	XBd;
next one	aI>B
next payment	8G:n
next payment due	AH@d
next read	9GDh
next schedul	@LEe
next schedul read	@LEe
next statement	ZGf4
next year	FMj7
next ¤	aNGA
next ¤ #	aNGA
ng	AEJd
nguyen	CBFb
nhs	e=5H
ni	/'kQ
nicht	@IfB
nicht #	I@WR
nicht _ !	S>f3
nicht _ ab	AMBa
nicht _ auf	J4cO
nicht _ bitte	GHy)
nicht _ den	=QIV
nicht _ der	B8WV
nicht _ die	B=Ha
nicht _ ein	>CAc
nicht _ es	<AVS
nicht _ geltend	Ed?;
nicht _ ihrem	BJd9
nicht _ ist	F>YR
nicht _ kümmern	ZIU=
nicht _ lastschriftverfahren	:CaO
nicht _ möglich	;<l2
nicht _ nur	J5f?
nicht _ und	BDe6
nicht _ veranlassen	cDI7
nicht _ werden	89fD
nicht _ wir	Y?;U
nicht _ zahlen	Re8:
nicht _ zahlung	Q^-8
nicht _ überweisen	e?O.
nicht ab	9DYM
nicht ab !	>IXK
nicht aber	I6gF
nicht aber auf	J7j<
nicht abgebucht	40eS
nicht abgesagter	IAd8
nicht am	:C[Q
nicht am lastschriftverfahren	:CaO
nicht an	V;@[
nicht auf	FCo1
nicht aufgehoben	>+aO
nicht ausgeführt	AbM7
nicht beglichen	-:aU
nicht belastet	8Dj6
nicht berechnet	Ab3[
nicht bezahlen	Lh/8
nicht bezahlt	>;m7
nicht bis	JH;d
nicht bis #	LI>c
nicht bitte	FJn2
nicht bitte überweisen	FJn2
nicht der	JIg8
nicht ein	39h?
nicht eingegangen	;:hA
nicht eingelöst	AFfC
nicht eingezogen	BFf;
nicht einzahlen	aB@H
nicht enthalten	>An+
nicht entschieden	JEr,
nicht erhoben	?h::
nicht erlassen	E/p2
nicht erstattet	?E8g
nicht gedeckt	:4s+
nicht geklappt	BJcB
nicht gezahlt hat	IFa?
nicht mehr	=n=D
nicht mehr möglich	;<l2
nicht mit	/@hK
nicht mit der	8KaR
nicht möglich	5@v&
nicht nochmal	UHa@
nicht rechtzeitig	=6aM
nicht statt	<a=W
nicht verrechnet	:Cf>
nicht verwenden	cF:B
nicht von	72X[
nicht von der	CAh3
nicht von ihrem	BJd9
nicht vor	S9IX
nicht weiter	aU:F
nicht zahlen	i64V
nicht zu	k_18
nicht zu veranlassen	aEK7
nicht zu zahlen	Z^<:
nicht zu überweisen	aDAJ
nicht zur	Q^-<
nicht zur zahlung	Q^-8
nicht übernommen	6>q+
nicht überweisen	s<68
nicht überweisen !	bHAB
nicht überweisen wir	cEB=
nichtzahlung	?B8g
nido	E0Oe
niedergeschlagen	:q72
niederschlagswasser	:>Ah
niemand	DF;d
niente	a[(Y
niente _ pagare	dJ=C
niente da	lB8:
niente da pagare	dJ=C
niet	<Vb=
niet _ #	EE@b
niet _ :	R1r+
niet _ ;	Fb<L
niet _ afspraak	IEaA
niet _ als	B?j4
niet _ automatische	4Mn<
niet _ betal	C0:k
niet _ betalen	f[&-
niet _ dan	FG?d
niet _ de	7:z(
niet _ deze	=FQZ
niet _ doen	[HU:
niet _ domiciliër	f<<>
niet _ door	3;s(
niet _ dus	HaFC
niet _ een	?>n.
niet _ en	H_4U
niet _ in	K=QV
niet _ ingehouden	;DeE
niet _ je	4>m;
niet _ met	>QD]
niet _ ons	7BfJ
niet _ op	:Xe0
niet _ overmaken	jJ;7
niet _ reken	(o9I
niet _ saldo	9CRU
niet _ te	sV1:
niet _ u	;QYG
niet _ uw	0<hJ
niet _ verschuldigd	_a39
niet _ via	<Bf=
niet _ voor	;:YQ
niet _ wordt	]H@S
niet aan	4Bp:
niet aan de	CMh8
niet aan ons	8Cm3
niet afgeschreven	>TY4
niet alle	KH>b
niet automatisch	6?l?
niet betaald	3HSW
niet betalen	V}"-
niet betalen domiciliër	f<<>
niet dan	69?i
niet dat	C=XO
niet dat u	C=XO
niet door	;d;U
niet door dus	HaFC
niet eens met	HAAb
niet gedekt	=@f8
niet gedekt door	=@f8
niet gelukt	5BN[
niet in	%EMb
niet in reken	Bd>B
niet in uw	?Ef9
niet langer	:COY
niet meer	:eEM
niet meer ingehouden	;DeE
niet meer te	@c@E
niet meer verschuldigd	_a39
niet meer via	<Bf=
niet met	:?fF
niet mogelijk	7;q2
niet na	jF5>
niet nagekomen	IEaA
niet nagekomen afspraak	IEaA
niet of	HI@b
niet ontvangen	9I_Q
niet op	0SPW
niet op de	=?o1
niet over	uA16
niet over te	mC=7
niet overmaken	iF9@
niet overschrijven	j>39
niet te	Z]4A
niet te betalen	Vb,1
niet te doen	[HU:
niet van	)6iN
niet van je	5=k:
niet van uw	8Jl<
niet vergo	;@k0
niet vergo door	;@k0
niet verrekenen	DCb?
niet verrekenen met	DCb?
niet verschuldigd	Er,1
niet verwerkt	F?f;
niet verzonden	Ct8"
niet via	0@t2
niet via automatische	4Mn<
niet voldaan	"%~F
niet voor	P8a@
niet voor te	bD@A
niet voor u	FOaC
niet zelf	n:+R
niet zelf betalen	g<:<
niet zelf overmaken	jJ;7
nietig	.z1(
nieuw	SDa=
nieuw _ ¤	SEa<
nieuwe	Mf*M
nieuwe _ deze	GaDG
nieuwe bedrag	aFJ9
nieuwe factuur	K^@I
nieuwe reken	DfC5
nieuwe seizoen	>FSW
nieuwe termijnbedrag	>JCc
nieuwe volgt	9gC9
night	S4KU
night _ #	7IAm
night _ ¤	FMDa
nihil	H{/"
nil	er"#
nil _ pay	Za75
nil to	Za75
nil to pay	Za75
nine	BD?e
ninguna	N==^
ningún	ba.G
ningún ingreso	_@FD
ningún trámite	aFBG
nix	cJB@
nl	_:<P
nl #	Z?=R
nl # #	QD>X
nl _ #	^@=K
no	<VK[
no #	F8<n
no # #	>:8n
no # which	I>cA
no :	4@La
no _ !	<A;d
no _ #	A3]V
no _ :	S<?a
no _ a	%K[_
no _ abonar	^Z=B
no _ abone	Ha@G
no _ accept	G?UR
no _ action	=[BO
no _ admiten	J=Ca
no _ anula	JCa>
no _ appli	dX?3
no _ by	IGAa
no _ cobra	:r2+
no _ cobro	An9-
no _ como	;Gn4
no _ con	ADk2
no _ debe	Vc<6
no _ debit	3@U]
no _ derecho	>HSS
no _ descuenta	FDbH
no _ diferencia	;KdD
no _ done	JZ=Q
no _ due	B~,"
no _ el	,@hJ
no _ esta	8^TB
no _ este	X:ZC
no _ factura	GN^-
no _ falta	hE:7
no _ fee	Ib7I
no _ for	HIaC
no _ ha	:8mE
no _ hizo	Kb@>
no _ importe	Gc:C
no _ is	WaH8
no _ la	&BQc
no _ las	<7v&
no _ le	GdC4
no _ nada	u1(Q
no _ necesario	]]7<
no _ need	g@B7
no _ ningún	Ki5K
no _ no	<88l
no _ on	8Ph7
no _ paga	0;Z[
no _ pagado	?MaP
no _ pago	6m=9
no _ pague	Gg=3
no _ para	X_8B
no _ pays	?Bg>
no _ podido	>Dj@
no _ por	19t/
no _ pudo	EBg9
no _ que	Z]=>
no _ recibido	7[NP
no _ reclama	KY>X
no _ requir	ab41
no _ se	J=P[
no _ stand	Ii9:
no _ su	<XaA
no _ tenga	Ff?8
no _ than	UE<Z
no _ this	ObJ3
no _ to	tD02
no _ transferencia	sA/9
no _ un	JV?Q
no _ una	GY<P
no _ válido	a=EW
no _ was	F<O[
no _ which	I>cA
no abona	l:59
no abona nada	iD6A
no abonar	hT6F
no action	f6[+
no adherido	"@kU
no alcanza	:Hl;
no alcanzó	:He?
no balance	Af>=
no cancela	LEh7
no card	:;j=
no cash	EB;d
no charge	Qz"?
no charge to	bN<=
no check	eA8J
no check need	fD<8
no completado	@?h4
no consta	:>s.
no constituye	Fi;5
no corresponde	;]EK
no cubierta	=@e>
no cubierta por	=@e>
no cubre	,0nF
no cubre este	?Ee<
no cubre la	EJDa
no debe	]a;A
no debe abonar	^Z=B
no devuelta	I@:i
no direct	3@U]
no direct debit	3@U]
no domiciliado	+3{'
no es	Sf3I
no es necesario	]]7<
no es un	JV?Q
no es una	GY<P
no es válido	_@:Z
no está	?Dh=
no fee	KQ=Y
no fee is	Ma@K
no further	9g<@
no further action	=[BO
no gap	bA?@
no ha	:Go5
no hace	hE7A
no hace falta	hE:7
no hacerlo	DF?c
no haga	uA/5
no haga transferencia	sA/9
no hay	IY;S
no hemo	29bT
no hemo podido	>Dj@
no hemo recibido	9<S[
no incluido	,:u>
no incluido en	6AeO
no incluye	>>P]
no insurance	FBb@
no la	;aL7
no la tenga	IaD?
no later	UE>Z
no later than	UE>Z
no le	2[Z0
no lo	0aTM
no longer	&gZ<
no longer accept	G?UR
no longer pays	?Bg>
no longer stand	Ii9:
no mandate	:<o.
no me	7RQW
no me ha	JFk3
no money	I]=M
no need	kI?3
no need to	kI?3
no nos debe	[WA@
no paga	X7]<
no paga la	:Gi>
no pagar	ua""
no pagar en	fH8F
no pague	d](R
no pague esta	Gf9D
no pague este	eD9F
no paso	ACfA
no pasó	=Lj=
no payment	Vx+(
no payment due	Bv8"
no payment is	][9;
no podrá	>5cN
no procede	?eJ1
no procede su	Fc>A
no pudimo	-At<
no refund	E@LY
no regularizar	IIf9
no regularizar su	IIf9
no requiere	Gd;B
no requiere pago	;eCC
no se	*_VJ
no se admiten	J=Ca
no se anula	JDa?
no se cobra	FeC3
no se descuenta	FDbH
no se ha	;DWU
no se hizo	Kb@>
no se la	FcF8
no se le	GdC4
no se pudo	EBg9
no se reclama	KY>X
no show	AHw"
no show #	G?g8
no sirve	@aP<
no sirve para	BbE@
no suspende	D?K[
no suspende la	KFa@
no te	hW3?
no tenemo	E@k2
no tenemo su	E@k2
no tenga	?UTI
no tenga en	?UTI
no tien	dD9P
no tien que	fE9=
no tiene	bT2D
no tiene que	[]7A
no tienen	1Go=
no tienen que	1Go=
no trabajamo	A@[P
no use	aLCE
no válido	af0.
no válido para	_O9D
nobody	DDCc
noch	3AX^
noch #	@AYP
noch # ¤	DCaC
noch :	HI=f
noch _ bitte	]ML<
noch _ entrichten	D:SU
noch _ zahlen	@>G^
noch _ zahlungseingang	GCh6
noch einmal	cE7U
noch keinen	GCh6
noch keinen zahlungseingang	GCh6
noch nicht	8aFR
noch offen	B>aG
noch selbst	FNdA
noch vor	AG>b
noch zu	:1VT
noch zu entrichten	D:SU
noch zu zahlen	@>G^
noche	BAe?
nochmal _ bitte	WLY?
nochmal ein	WLY?
nochmal ein bitte	WLY?
nodig	?P7b
nog	;@eL
nog #	d>5M
nog _ #	8?ZP
nog _ betaald	@4YS
nog _ betalen	Z%X@
nog _ dagen	HM;e
nog _ domiciliër	IH_>
nog _ ontvangen	;Ih@
nog _ over	_@Q7
nog _ overmaken	GNa@
nog _ verwerkt	HAb?
nog _ via	JOa@
nog _ voldaan	*/kP
nog _ voldoen	FEj0
nog betalen	NJbB
nog even	[Ma:
nog geen	G<UV
nog geen domiciliër	IH_>
nog niet	%XUN
nog niet betaald	@4YS
nog niet ontvangen	;Ih@
nog niet verwerkt	HAb?
nog niet voldaan	*/kP
nog open	>9P[
nog te	X&b6
nog te betalen	["X@
nog te voldoen	FEj0
nog zelf	;Ln9
nog zelf overmaken	GNa@
nog ¤	;@aK
nog ¤ #	;@aK
nog één	IE@a
noi _ la	<KaJ
noi e	>IOV
noleggio	X7RO
noleggio fattura	Z<Z6
nom	7?[S
nom de	@I:e
nombre	89Q_
nombre de	;;TY
nome	:5Th
non	/UdH
non _ #	F7eO
non _ :	&9kE
non _ a	O8[D
non _ accettano	K9i:
non _ addebitato	>Cf<
non _ addebiti	@@Ha
non _ ai	GJ[?
non _ alcun	V[=G
non _ allo	kE7@
non _ andato	8EUZ
non _ anticipare	_J@D
non _ bonifici	kB4E
non _ chiedo	>gC5
non _ come	D[X8
non _ compreso	<>[R
non _ con	?DNY
non _ conto	<XMO
non _ da	??o+
non _ dalla	9<i:
non _ domiciliata	BCl9
non _ dovuta	Ej7@
non _ dovuto	]X?B
non _ en	/aUJ
non _ esenzione	D>UQ
non _ essere	FFeA
non _ fare	_<DK
non _ fattura	Ka@B
non _ gli	IJi6
non _ ha	@2p@
non _ il	]46e
non _ in	a4HB
non _ l'obbligo	LJ_@
non _ la	bI=T
non _ nell'addebito	ADc@
non _ niente	j6;I
non _ nulla	g9B4
non _ paga	CcC4
non _ pagata	Bf,a
non _ pagato	8Rh.
non _ par	;Ak4
non _ passata	DAg9
non _ per	8lF)
non _ più	%TVX
non _ potuto	?9j;
non _ questa	A_R4
non _ questo	aEGH
non _ richiesto	<i=;
non _ ripresentato	GMaB
non _ risulta	8=aK
non _ saranno	J9r*
non _ stata	B3Jc
non _ ticket	DFbC
non _ una	Je@:
non _ valido	JaA@
non _ à	FEq-
non _ è	He:K
non abbiamo	>CQU
non acquittée	"/~'
non ancora	:7n6
non andato	[GO:
non andato a	[GO:
non attiva	"?Sa
non attiva :	9N@c
non attivo	"?Lc
non autorizzato	@F^F
non avenu	Fe?9
non avenue	Gd=K
non basta	29p<
non c'è	e8>S
non cambia	E@dB
non chiediamo	i<=5
non ci	5VVN
non ci risulta	8=aK
non considerare	FaS3
non coperta	<Bf9
non copre	@?g7
non costituisce	If><
non costituisce fattura	Ld@A
non deve	bJ=H
non deve anticipare	_J@D
non deve fare	U=MN
non deve pagare	YY@D
non disdetta	M:m8
non domiciliata	<BcC
non dovuto	CdF1
non débitée	A7i9
non décommandé	G=VV
non effettuare	FaDM
non emessa	HaAA
non eseguito	La=C
non esente	=6r-
non faccia	pB0D
non faccia bonifici	kB4E
non facciamo	KMd<
non facciamo addebiti	KMd<
non ha	17nF
non ha potuto	@:h=
non la	C?_J
non le	;aM9
non mis	AZ>Y
non mis en	AZ>Y
non occorre	aEH;
non oltre	HI<f
non oltre il	HJ=d
non paga	]4JJ
non paga il	0OoN
non paga più	6=n4
non pagare	hp%.
non pagare allo	lE3F
non pagata	41}'
non pagato	<6cK
non paghi	Ff>=
non paghi questa	Kg7D
non pensi	MKaA
non pensi più	MKaA
non più	:jE4
non più valido	JaA@
non pris	8>l?
non pris en	8>l?
non présentation	HPZ8
non présentée	EGa@
non può	?BKa
non può essere	JHj4
non riconosciuto	;=i3
non riscosso	/5^a
non risulta	5=Fd
non risulta pagato	;Ej5
non riuscito	1>u6
non sarà	<FeJ
non sarà ripresentato	GMaB
non serve	dM=E
non si	>XNE
non si accettano	K9i:
non si è	He:K
non sospende	D@]J
non sospende il	FCi;
non sospende l'obbligo	LJ_@
non souscrit	@BE_
non tenerne	K^H=
non tenerne conto	K^H=
non tenga	@IYN
non tenga conto	@IYN
non usi	eI>7
non utilizzare	fc/3
non utilizzare il	jE6?
non utilizzare per	>h;:
non utilizzi	[HR9
non va	dk)6
non va pagata	Fi5@
non vale	D[X8
non vale come	D[X8
non valido	BaM5
non valido ai	GJ[?
non valido per	Ib>C
non validé	EG@a
non vanno	El64
non versare	^F@V
non viene	,<rA
non è andato	8EUZ
non è compreso	<>[R
non è domiciliata	BCl9
non è passata	DAg9
non è più	7ZZ:
non è richiesto	>f@=
non è stata	B3Jc
non è una	Je@:
none	"8as
none #	7;/~
none _ #	EKEb
none on	>JbB
nonna	UC[5
nonostante	KE=d
nooit	;YA[
nooit _ een	HFaA
nooit meer een	HFaA
noon	FIEa
noor	<<Bh
noord	??@c
nord	>;Cd
norma	>B6k
normal	cCAD
norte	EDHa
northbound	>DGe
northern	88@k
northfield	i=?8
northfield _ trust	i@?3
northfield school	UEX8
northfield school trust	UEX8
northfold	?GAc
nos	MH<a
nos _ devuelto	4>S[
nos _ directamente	eF8?
nos _ el	:@Md
nos _ nada	ZQ@K
nos _ que	EIa>
nos abona	aIH<
nos consta	CAi6
nos debe	[WA@
nos debe nada	[WA@
nos ha	U=HW
nos ha devuelto	4>S[
nos lo	jJ8<
nosotro	FE7f
nostra	B[;X
nostra fattura	B[;X
nostri	D@5l
nostro	T;7c
not	9KWX
not _ a	kC3?
not _ ahead	JYV>
not _ and	IFa>
not _ be	CDa@
not _ bill	Uy4"
not _ by	&@eN
not _ cash	5EWa
not _ charg	6aj&
not _ deduct	JJa@
not _ demand	Ji=7
not _ direct	b=KA
not _ from	aV6F
not _ in	(:a^
not _ invoice	CiB4
not _ on	Eaa8
not _ paid	JE2n
not _ pay	NCa=
not _ payment	cZ5L
not _ place	F^R>
not _ real	La?D
not _ receiv	JGk5
not _ request	Ya>D
not _ tax	AAg/
not _ the	4G]O
not _ this	4Vj:
not _ to	9RD_
not _ up	9BAd
not _ vat	??f3
not _ with	KG=e
not _ yet	Gb=B
not _ you	HW[>
not _ ¤	Ja9Q
not a	KgG4
not a bill	Z}%'
not a demand	Ji=7
not a real	La?D
not a request	Ya>D
not a tax	AAg/
not a vat	??f3
not an	Cm48
not an invoice	Cm57
not be	7AbL
not be deduct	JJa@
not been	2CV]
not been charg	8]f)
not been paid	KI8h
not bulk	@Fg8
not bulk bill	@Fg8
not cover	"@~6
not cover by	0EjA
not cover the	IKg8
not cover this	EKc@
not currently	:EgC
not currently pay	:EgC
not enroll	+ARX
not enroll in	9FaE
not for	?a7V
not for payment	Eh?>
not go ahead	JYV>
not have	EaT<
not have to	EaV8
not includ	9DaR
not issu	@q8-
not paid	B?v,
not paid for	FLAc
not paid on	LLa>
not pay by	=Hs0
not pay on	FbF?
not pay this	7^_9
not receive	JLc?
not receive your	JLc?
not remit	bJ:3
not renew	FZc5
not return	G=6j
not send	^A>S
not send a	dK=>
not send cash	6FYZ
not send payment	eI=;
not take	GaR?
not the	=;UV
not to be	CDa?
not valid	EbC=
not yet receiv	KHm1
nota	PTR@
nota #	5C=d
nota _ #	8VPJ
nota _ aan	SKT@
nota _ afreken	]BK@
nota _ credito	;_V,
nota _ crédito	6rL"
nota _ de	P9cJ
nota _ in	@GRU
nota _ niet	GbAF
nota _ ons	BJf=
nota _ u	7bP<
nota _ uw	EHfA
nota _ zelf	EGd@
nota _ zero	@Gd@
nota betaalt	ALbE
nota betaalt u	ALbE
nota de	/qR"
nota de crédito	6rL"
nota di	9eT(
nota di credito	;_V,
nota is	aU>>
nota maar	CHd/
nota op	4=eK
nota van	Y2[H
nota van #	F6aM
nota van afreken	]BK@
nota volledig	cD=E
nota zelf	8>SU
nota ¤	?Gf?
nota ¤ zero	@Gd@
nota's	99Jc
notaio	aAU3
notaire	GEFa
notanummer	DDBa
notarial	B;Ff
notariskosten	]BK@
notarkosten	WDX:
notaría	a>CB
note	.e/V
note #	<8@i
note :	Db9H
note _ #	8Oa@
note _ crédit	<sE(
note _ invoice	?n34
note cn	@WZ9
note cn #	@WZ9
note d'honorair	OX0X
note de	<sE(
note de crédit	<sE(
noth	hq3,
noth _ due	Tj<5
noth _ is	[f>4
noth _ pay	oa-+
noth _ to	kI?7
noth _ you	eJB@
noth for	dc=4
noth for you	fKD=
noth further	db58
noth further to	jJA8
noth is	Um53
noth is due	Hk<7
noth to	oZ+3
noth to pay	oa-+
notic	AA@h
notice	7PCf
notice #	CFGg
notice # #	DFHd
notice :	@;UY
notice _ #	:HUY
notice _ be	E@aD
notice _ been	Lc?>
notice _ cancellation	LAAa
notice _ charg	KKc=
notice _ on	?f@;
notice _ your	HI@a
notice charg	HI_@
notice has	Lc?>
notice has been	Lc?>
notice hw	JACd
notice hw #	JACd
notice is	K_7N
notice of	B<9m
notice of cancellation	LBCa
notice stand	C2m5
notice will	E@aD
notice will be	E@aC
notice wk	GZW;
notice wk #	GZW;
notifi	IH@a
notifica	==QY
notifica _ #	HF>d
notifica ¤	HF>d
notifica ¤ #	HF>d
notificación	?BQX
notificada	E^T<
notification	Y<VH
notificato	CB=f
notre	;NUT
notre _ d'honorair	]I@Q
notre _ de	FZ>N
notre _ du	8FRa
notre _ est	Ad=;
notre facture	@HG^
notre facture du	DU=X
notre note	T<aI
notre note d'honorair	]I@Q
notre passage	aGFB
notre relance	Bd=:
notre site	?KaI
notte	B>Fa
nous _ #	bG;L
nous _ au	=h:;
nous _ aux	Gd<?
nous _ bien	cHF5
nous _ cette	[N8T
nous _ directement	hF==
nous _ la	fG:E
nous _ parvenir	GLFa
nous _ pouvon	H=aI
nous _ prion	=HR[
nous _ que	=FcC
nous _ rembourseron	?Df@
nous _ revenu	@Hb@
nous _ réglé	aMK@
nous _ votre	Z?IO
nous _ à	=aCH
nous a	bGI8
nous a réglé	aMK@
nous avon	]A7W
nous devez	Ga=N
nous en	;ZRK
nous encaisseron	^H>M
nous encaisseron #	dI?>
nous est	=DbG
nous est revenu	@Hb@
nous faire	GLDa
nous faire parvenir	GLFa
nous n'avon	8>ZO
nous n'avon pas	:@XO
nous ne	:7dN
nous ne pouvon	H=aI
nous renonçon	4t3.
nous renonçon au	>h<8
nous renonçon aux	Gd<?
nous renonçon à	=aG@
nous retiron	=n25
nous retourner	CCl8
nous règle	hE?7
nous régler	BEAa
nous réglon	UHV?
nous réglon le	UHV?
nous versera	eI>?
nous vous prion	=HR[
nous vous rembourseron	?Df@
nouveau	T3m7
nouveau _ à	>FVZ
nouveau montant	[Eb5
nouvel	Ba>V
nouvelle	Bd>F
nov	=FTa
nov # #	>FBe
nov # ¤	^?_8
nov _ #	:E@i
nov _ ¤	]?^:
november	89<t
november #	@D;s
november _ #	BB9l
november _ december	?Cf>
november en	AGBd
novembre	<P-s
novembre #	<93t
novembre _ #	ME?a
novembre e	KC=e
noviembre	F7=k
noviembre y	HK>a
now	*LaU
now _ #	BG8i
now _ by	>Cj9
now _ to	.AhC
now _ you	IMd=
now _ ¤	E=SY
now a	>DTX
now ask	MMb?
now due	A4XU
now fall	>GbC
now fall to	>GbC
now nil	>m70
now owing	I@Ea
now payable	;=q0
now payable by	>Ig;
now your	@JcB
noé	DC?d
nr	8V=a
nr #	:[BS
nr # #	5aHL
nr # ersetzt	IaBI
nr # h	L@Ha
nr _ #	4ZCP
nr _ ersetzt	IaBI
nr _ h	L@Ha
ns	a^==
nsf	<Aq-
nsw	BBFa
nu	2MJa
nu niet	JW9U
nu opeisbaar	CBb?
nuestra	8VPX
nuestra _ del	FbAC
nuestra factura	GcB>
nuestra factura del	GcB>
nuestro	>=eO
nueva _ de	E>cM
nuevamente	79aO
nuevo	34V^
nuevo _ #	@FaG
nuit	;;Va
nul	eY+>
nul _ non	Fe?9
nul et	Fe?9
nul et non	Fe?9
nula	5u7*
nulfactuur	7q9/
null	EbB?
null _ void	EbB?
null and	EbB?
null and void	EbB?
nulla	tb"7
nulla :	aGCC
nulla _ dovuto	Eg=?
nulla _ gli	GLaA
nulla _ pagare	Ym,G
nulla da	Up*C
nulla da pagare	Ym,G
nulla è	[a;;
nulla è dovuto	Eg=?
nulle	Gd=K
nulle _ non	Gd=K
nulle et	Gd=K
nulle et non	Gd=K
nullo	5pL+
nullo _ presente	JJa?
nullo il	JJa?
nullo il presente	JJa?
number	%BAt
number #	@J=b
number :	FFFb
number _ #	?XAY
number _ payment	8LDh
number and	GKf;
number are	IaE@
number of	8KCi
number of payment	8LDh
numero	-7Fm
numero _ #	FJFa
numero verde	@B]M
numerosa	B_K8
numerosa _ categoría	DM[@
numerosa de	DM[@
numerosa de categoría	DM[@
nummer	1FFc
nummer #	;Z:V
numéro	<7,u
numéro de	?A@c
numéro fiscal	BACc
nun	E;aF
nuora	a8S0
nuoto	c_5=
nuova	Fd9L
nuova _ non	L_@H
nuovo	.;nB
nuovo _ ¤	F@c>
nuovo importo	=8j:
nuovo importo ¤	F@c>
nur	<aj0
nur _ die	E>dG
nur _ diese	KCd8
nur _ ihre	Eh6;
nur _ ihrer	Rc;=
nur _ information	Od:;
nur _ kenntni	j>:>
nur _ teil	BFi8
nur _ wenn	GDa@
nur _ zollzwecke	Dc@?
nur die	>HaP
nur diese	J0lG
nur dorthin	C8j8
nur einen	BFi8
nur einen teil	BFi8
nur für	=n=5
nur für die	G>_Q
nur für ihre	Eh6;
nur für zollzwecke	Dc@?
nur mit	><;h
nur nach	@;J[
nur noch	E@cD
nur zu	Rc;=
nur zu ihrer	Rc;=
nur zur	Zg72
nur zur information	Q^@@
nur zur kenntni	fA@?
nuria	?=?e
nurs	a2?P
nurs home	b@CD
nursery	A=Ai
nutzen	@Bg:
nutzen _ das	CGa?
nutzen sie	CGa?
nutzen sie das	CGa?
nv	T;AX
nº	^69J
nº #	^69J
nächste	a98O
nächste _ #	gF7C
nächste abbuchung	iI?6
nächste abbuchung #	cI@>
nächste hu	9IHe
nächsten	Y:d0
nächsten _ ab	JI^>
nächsten _ eine	:YVJ
nächsten _ von	bL?E
nächsten rechnung	DAh;
nächsten tagen	_W>B
nächster	@GPa
nächte	HEEa
né _ #	CDFb
né le	CDFb
né le #	CDFb
néant	rU++
nécessaire	kC0F
née	:>[Z
née _ #	=HHd
née le	=FEf
née le #	=HHd
nómina	z3A"
nómina :	dE?7
nómina _ en	;Hj9
número	@;TY
número _ cuenta	@Ak3
número _ factura	IH@_
número de	9<XW
número de cuenta	@Ak3
número de factura	IH@_
o	"4Jz
o _ cualquier	LNg7
o _ dall'area	?GbA
o _ en	:M@d
o _ in	<LaT
o _ l'app	NM>b
o _ mecánica	G@b@
o _ poste	@Nh6
o _ transferencia	BK@b
o a	HGh6
o alle	@Nh6
o alle poste	@Nh6
o cajero	>Jj3
o con	;IMb
o con l'app	NM>b
o en cualquier	LNg7
o parcialmente	KGb>
o por	BF;g
o por transferencia	BK@b
o tarjeta	:L:h
obbligato	>;Dh
ober	A=>f
oberaabach	<@Ih
objection	FB=i
objekt	:AGk
objekt :	@GHd
objet	4q-G
objet :	<X0a
objeto	EBHa
obligación _ pago	HaO?
obligación de pago	HaO?
obligatoire	CD?b
obra	QY?L
obra _ #	@HTW
obra _ el	e=5C
obra social	_<M<
occorre	aDX4
occulta	?[P>
occupanti	DHEd
occupez	aCDC
occupez _ rien	aCDC
occupez de	aCDC
occupez de rien	aCDC
occupier	@e==
ocho	GJf;
ocho semana	IL_=
ochoa	A@Df
ocmw	e#o'
ocmw _ de	a:T4
ocmw komt	A?j2
oct	ZB9U
oct #	aB:R
oct # #	;HLf
oct _ #	;HLf
october	@:Ar
october #	5E?v
octobre	K=M[
octobre #	7F9n
octobre # :	FM<d
octobre :	[>S3
octobre : prélèvement	JC_.
octobre _ #	bG:H
octobre _ prélèvement	JC_.
octubre _ #	:L?g
od	BE>h
oder	"0fV
oder beihilfestelle	CHaC
oder ebill	BKd?
oder lsv	FOaB
oder paypal	@If8
odile	A@Bf
oelze	CLIb
of # #	]8NF
of # :	;NCe
of # april	Z@^;
of # june	I[U@
of # may	e9S6
of _ :	U=4[
of _ account	R>UO
of _ april	_@a8
of _ balance	GHa?
of _ bill	;ea)
of _ by	eMM<
of _ charge	HUX?
of _ cheque	CGe=
of _ cost	@Jc=
of _ de	aE]6
of _ deposit	aKFA
of _ donat	Cg?5
of _ for	A@Be
of _ from	=BbH
of _ is	IaZ<
of _ june	I[U@
of _ may	e9S6
of _ next	EcI8
of _ notice	FKAf
of _ order	VLY>
of _ pay	_JU:
of _ payment	S<e8
of _ placement	VJX=
of _ rent	hJN/
of _ so	BHAg
of _ student	a>AC
of _ to	aK<M
of _ ¤	EI>e
of a	@UXE
of account	87jE
of assessment	EHDc
of bill	>DGa
of cancellation	LBCa
of charge	EJDa
of claim	F[;P
of completion	KK>c
of december	>LHd
of each	SK@S
of earning	TK_;
of earning order	VLZ>
of een	ADj3
of grace	EICd
of hour	Cc@;
of invoice	9fP7
of invoice #	=hI6
of issue	ELHb
of january	@IHc
of january #	BMLa
of met	?Hg:
of met de	?Hg:
of our	ECbC
of payment	a?JA
of payment :	cE9?
of service	@Cg?
of ten	]AX8
of the	[8NP
of the deposit	aKF@
of this bill	ILd=
of this invoice	WZ@J
of this notice	GKAe
of this placement	VJX=
of this rent	]KS;
of uitker	?LOW
of up	NN@a
of up to	NN@a
of us	EJGa
of via	AJ7f
of which	DO>c
of your	cPP9
of your bank	aNI>
of your cheque	CGe<
of your pay	_JU:
off	8Xm0
off #	-_2S
off _ #	Yca0
off _ balance	I^>N
off _ card	jG<;
off _ late	JBc>
off _ so	EZZ9
off _ the	:b:M
off _ ¤	4RaB
off agreement	YLU@
off by	AeB=
off enroll	BIc;
off for	6B4m
off leav	DFaD
off leav ¤	DFaD
off on	a?9H
off on #	cC=C
off or	KLb>
off pay	4Ju+
off period	EXX;
off period so	G[R>
off so	?a8K
off the	QZP@
off the balance	Ka@J
off the late	JBc>
off this	A^R?
off to	DIEd
off what	aAY4
off your	nH*=
off your card	eH>@
offen	,HaN
offen :	6=QV
offen : #	:D^F
offen _ #	58XQ
offen ist	DfA5
offence	8<;m
offence _ #	BEMa
offene	X6?a
offenen	EHk4
offener	U7LO
offener _ :	8He>
offener _ zero	jB87
offener betrag	V8PJ
offener betrag :	8He>
offener betrag zero	jB87
offer	<06p
offer to	B=Bc
offert	FyF"
offert _ la	BaE=
offert par	BaE=
offert par la	BaE=
offerta	<P4]
offerte	,yl"
offerte _ factuur	La?F
offerte geen	La?F
offerte geen factuur	La?F
offerto	:k:4
office	4V7a
office _ #	?BGj
office _ at	INb>
office _ the	B@Ja
office before	NMaA
office before the	NNb>
office by	LL?c
office copy	=q>/
office of	DACg
office of the	DACg
office or	XJa>
office or at	INb>
office visit	GC;h
officier	C[Q:
officier _ justitie	C[Q:
officier van	C[Q:
officier van justitie	C[Q:
officina	;=>e
offre	0Y_A
offre _ casa	HaF;
offre la	HaF;
offre la casa	HaF;
offset	h8C8
offset against	h8C8
oficial	@=Dd
oficial de	CBHa
oficina	=CN^
oficio	a[:;
oficio con	dA@>
og	==:j
oggetto	<N4h
oggetto :	>88l
ogni	O7TS
ogni anno	[L@R
ogni mese	fJK0
ohne	4FDf
ohne _ gültig	I>PX
ohne abzug	HF6m
ohne bankeinzug	:Bo.
ohne berechnung	Ic?8
ohne unterschrift	I>PX
ohne unterschrift gültig	I>PX
ohne weitere	GF<c
ohne wert	Ii>2
ok	9=<m
okafor	@<Bf
oktober	N:Ea
oktober #	BCDc
olbia	8EIj
old	84Bl
olmedo	=;Ce
olmo	<:Dg
oltre	?<U[
oltre _ #	FE?e
oltre _ termini	F@j5
oltre i	E?h9
oltre i termini	F@j5
oltre il	HJ=d
olvídese	GJaF
olvídese de	GJaF
om	C9U]
om #	@B?e
om # uur	CEBd
om _ ideal	IK9e
om _ u	?@bD
om _ uur	CEBd
om deze	h=;8
om dit	aF=P
om dit bedrag	aJ>E
om het	<IaZ
om kwijtscheld	DOa@
om met	=D5k
om met ideal	IK9e
oma	mD?1
omaggio	.~L"
ombudsman	EI<e
omdat	C?E_
omiso	=aMI
omiso de	>]S7
omkijken	EJaA
omkijken _ naar	EJaA
omkijken meer	EJaA
omkijken meer naar	EJaA
omschrijv	?6<j
omstreek	vA8,
omstreek #	fDC;
omstreek # maart	aIF>
omstreek _ #	fK;;
omstreek _ maart	aIF>
on # april	@NaK
on # august	ZKa5
on # december	LN1_
on # feb	OB@Z
on # february	Q_6K
on # jan	GDEa
on # january	R?8[
on # july	XH<Y
on # mar	>KFg
on # march	R@XJ
on # may	eZM#
on # nov	@HDe
on # september	Xc?8
on :	HHAa
on _ #	]A@V
on _ :	<E<k
on _ account	DI>h
on _ after	hKA<
on _ and	cLB@
on _ april	@NaK
on _ as	aMGA
on _ august	ZKa5
on _ back	@DSU
on _ before	@IEh
on _ bill	7?aU
on _ card	aC4N
on _ charg	qH13
on _ check	_F;M
on _ date	gJG:
on _ day	@BJa
on _ debit	PDa6
on _ december	JM1b
on _ document	Cc@?
on _ due	iK:=
on _ ending	NMa@
on _ expir	7Ek4
on _ feb	OB@Z
on _ february	Q_6L
on _ first	DJDd
on _ has	UIV7
on _ house	;iB:
on _ invoice	YT9O
on _ jan	GDDa
on _ january	S?8Z
on _ july	XH<Y
on _ last	aK=N
on _ mar	>KFg
on _ march	R@XJ
on _ may	eZM#
on _ next	=JAg
on _ not	bF=A
on _ notice	E@aD
on _ nov	@HDe
on _ of	I6k<
on _ on	aKDK
on _ own	_AR:
on _ payment	>KM]
on _ phone	?GaJ
on _ please	IMaB
on _ property	]GP;
on _ september	Xc?8
on _ shelf	GhG8
on _ so	=J_J
on _ statement	OHa<
on _ tariff	GIaA
on _ the	XL]@
on _ visa	uF1.
on _ way	Nc@?
on _ website	DGBc
on account	=:;p
on account for	=LHf
on and	ZIa@
on collection	>I]H
on completion	>Io1
on direct	PDa6
on direct debit	PDa6
on est	aB:M
on february	a?@D
on february #	a?@D
on file	Z2f+
on file charg	qH13
on file expir	7Ek4
on file for	[Da8
on file has	UIV7
on file on	bLDG
on file please	IMaB
on friday as	aMGA
on hold	99VZ
on its	OeC8
on its way	OeC8
on jan	>LCc
on jan #	>LCc
on january	Q@=V
on january #	Q@=V
on june	_N@F
on june #	_N@F
on late	HLBa
on march	cIH?
on march #	cIH?
on may	aJF@
on may #	aJF@
on monday	QF@Y
on no	aB>K
on or	bJCI
on or after	hLB;
on or before	@IEh
on oublie	?cC=
on our	;f<A
on passe	cDB=
on purchas	KK9h
on receipt	96fF
on receipt of	;9aL
on request	8>WS
on sunday	DFHa
on the	QN<U
on the #	bFP=
on the back	@DSU
on the card	[J7V
on the day	CB@d
on the due	iK:=
on the first	DJDd
on the house	;iB:
on the phone	?GaJ
on the visa	cL?A
on their	^E=K
on this	@^a6
on this bill	GFa?
on this document	Cc@?
on this notice	H@aB
on this property	]GQ:
on this tariff	GIaA
on thursday	CHGa
on thursday #	EJIa
on top	WL>Q
on until	MMaA
on your account	G>?g
on your statement	OHb;
onbetaald	F=e=
once	0LZT
once _ has	BEaE
once _ have	AGcE
once the	:Y_@
onder	MdK?
onder _ #	Ik5<
onder _ eigen	=AXT
onder _ reken	VBT<
onder _ van	?HGc
onder fabrieksgarantie	VBT<
onder fabrieksgarantie reken	VBT<
onder garantie	Ga?@
onder rembour	_>V5
onder uw	=AXT
onder uw eigen	=AXT
onder vermeld	?HGc
onder vermeld van	?HGc
onderhoud	]8/]
onderlinge	@@Bb
ondertekenen	DHaA
ondertekenen en	DHaA
onderwerp	??8k
onderwerp :	??8k
one #	DLDc
one ?	IDcB
one _ from	JLEa
one _ in	K[Z:
one _ month	IMBa
one _ on	]TE>
one _ the	Yf?2
one at	aKF?
one at the	aKF?
one instead	F8TZ
one off	=Jq.
one time	H>TZ
one to	>IK[
one up	?]T9
one with	EaBF
one yourself	KJeB
oneri	>;4n
oneri di	@@:g
ongedaan	IhP.
ongegrond	D.q1
ongegrond verklaard	H5l8
ongeldig	4u7*
ongeluk	=j89
ongeluk _ u	@]JL
ongeluk verstuurd	@]JL
ongeluk verstuurd u	@]JL
oninbaar	*o?4
online	"<pP
online _ #	HH?c
online _ or	DNb@
online _ phone	LN<d
online _ the	BK=g
online by phone	LN<d
only	Lq8:
only _ a	Km0@
only _ is	Ie?D
only no	?b@H
only not	Km0@
only not a	Km0@
only the	<8t1
only this	Ie?D
only this is	Ie?D
onmiddellijk	D:e?
onorari	aAU3
onorario	Qa<=
onrechte	;m>3
onrechte verstuurd	DeC;
onroerende	TI^9
onroerende voorheff	TI^9
onroerendezaakbelast	::X^
ons _ #	?>h>
ons _ :	2f3T
ons _ dan	?NbH
ons _ en	HIbB
ons _ het	;HZV
ons _ is	a@6R
ons _ verschuldigd	EaBA
ons _ zijn	KOaA
ons _ ¤	:HWR
ons af	YEW?
ons binnen	>MWS
ons binnen zijn	KOaA
ons dan	FJ@_
ons de	UE>^
ons en	6Em:
ons gemachtigd	RFY8
ons gemachtigd dan	?NbH
ons honorarium	]HL?
ons kantoor	M?M[
ons niet	TY4X
ons niet verschuldigd	EaBA
ons op	FLBa
ons over	bF:H
ons rechtstreek	aCDI
ont	O_D>
ont été	Uj33
ontario	FEEa
ontoereikend	,1~#
ontoereikend _ te	>Cj8
ontoereikend bij	>Cj8
ontoereikend bij te	>Cj8
ontvangen	^-TB
ontvangen #	LA0a
ontvangen _ #	P9RP
ontvangen _ u	9Ml5
ontvangen dank	9Ml5
ontvangen dank u	9Ml5
ontvangen op	BIcA
ontvangen op #	BIcA
ontvangst	;7^J
ontvangst _ uw	HGb=
ontvangst van uw	HGb=
ontvangt	C_U;
ontvangt _ nieuwe	K^@I
ontvangt een	K^>S
ontvangt een nieuwe	K^@I
ontvangt u	59u8
onze	8]@a
onze _ !	CaF@
onze _ van	5aa7
onze factuur	H_J=
onze factuur van	HaD@
onze reken	=Z9[
ook	%,2~
ook _ aan	GI>a
ook _ u	HEf8
ook als	HEf8
ook als u	HEf8
oostende	<AIg
op	PO]>
op #	aRN<
op # #	PcQ;
op # april	>BbP
op # december	W4-Y
op # februari	V8'b
op # geweigerd	5IhD
op # januari	R87a
op # juli	?=cC
op # juni	aFG>
op # maart	a<9R
op # mei	NZ:N
op # november	?B=e
op # oktober	HG;d
op # september	RMb;
op # wordt	bM>H
op :	a@:[
op _ #	As@>
op _ :	RI0j
op _ april	>BbP
op _ borg	iG7@
op _ de	[IX9
op _ december	W4-Y
op _ eerste	bIF:
op _ eigen	FKaE
op _ en	@@:h
op _ februari	V8'b
op _ geweigerd	5IhD
op _ januari	R87a
op _ juli	?=cC
op _ juni	fCB=
op _ kaart	0At)
op _ loon	TKa5
op _ maart	a;6M
op _ mei	NZ:N
op _ niet	,8p3
op _ nota	[AM=
op _ november	?B=e
op _ oktober	HG;d
op _ reken	F9Jb
op _ salari	dL>I
op _ september	RMb;
op _ uitker	bI>E
op _ van	V7YD
op _ verkoopopbrengst	]HL?
op _ vervaldag	[>Y=
op _ verzoek	ECi4
op _ wordt	bM>H
op be	GJEa
op be #	GJEa
op de	]2KQ
op de #	cGN;
op de eerste	bIF:
op de nota	[AM=
op de verkoopopbrengst	]HL?
op de vervaldag	eGGF
op het	5USU
op je	>KaS
op naam	1=a[
op onze	78>n
op onze reken	>>Bg
op pensioen	a>S:
op reken	M2i=
op reken van	a=W7
op salari	j9A5
op salari niet	=H_I
op tijd	?@RT
op uw	h;^"
op uw borg	iG7@
op uw loon	TKa5
op uw reken	bLD?
op uw salari	dL>I
op uw uitker	bI>E
op uw verzoek	ECi4
op vrijdag	C>Ad
op vrijdag #	D>@c
op werkdagen	IIEa
op woensdag	?>>f
op woensdag #	BDFa
opdracht	>?Ra
opdrachtgever	@:_P
opeisbaar	>>XR
open	4+]a
open #	DEEb
open _ #	<?:k
open _ the	OOb?
open again	CJaC
open balance	H@C^
openstaand _ #	>1j9
openstaand _ vorige	@Gd@
openstaand _ zero	fW22
openstaand _ ¤	@;TU
openstaand saldo	:8Ia
openstaand van	@Gd@
openstaand van vorige	@Gd@
openstaand ¤	bPL0
openstaand ¤ #	>1j9
openstaand ¤ zero	fW22
openstaande	53p;
openstaande factuur	E<m-
openstaande nota	>Ce:
operación	a=L8
operador	jA5;
operazione	=-8v
opgehaald	?8Ff
opgeheven	56s.
opgezegd	8CaP
opgezegd _ #	?eW'
opgezegd per	A=P^
opgezegd per #	DFi5
ophalen	MBd0
ophalen _ de	^IL9
ophalen van	^IL9
ophalen van de	^IL9
opname	:?cK
opname :	3Ii?
opname : #	3Ii?
opname _ #	1BiH
opnieuw	R@Y@
opnieuw _ maak	YFR=
opnieuw aan	YFR=
opnieuw aan maak	YFR=
opposizione	E@OY
oppure	7BP_
oppure _ il	=NaO
oppure con	=OcH
optez	?Cn2
optez _ le	>Cm2
optez pour	?Cn2
optez pour le	>Cm2
opvang	;9aY
opvang _ #	AG?e
opzegg	9-Sg
opzeggen	g19U
opzegtermijn	a<5R
opzegvergoed	C>Ia
opérateur	m8:1
or	>APh
or #	>MdA
or # th	>Oe>
or _ #	bJAI
or _ a	WJ9^
or _ by	aM:Y
or _ card	FMg?
or _ may	IKd=
or _ of	KOa?
or _ office	LM7g
or _ order	<AQV
or _ payment	FNaC
or _ reception	EJc=
or _ society	ANaH
or _ th	>Oe>
or _ the	AI0u
or _ us	CMaE
or _ you	MNc@
or _ your	=D[M
or a	HI@a
or after	hLB;
or after #	hLB;
or at	?FVP
or at reception	EJc=
or at the	JJ;g
or bank transfer	FNaD
or before	@IEh
or before #	AKJd
or build	ANaH
or build society	ANaH
or by	JM>c
or call	AJdB
or card	AL@a
or credit	HNc?
or credit card	HNc?
or money	@CaM
or money order	@CaM
or on	IK<e
or pay	]J:Z
or pay by	aOAN
or post	YK4_
or post office	LM7g
or transfer	@GBc
or we	KOBa
or your	@K@e
ora	4@gO
ora esigibile	AFbA
orchard	@CFb
orden	2@t>
orden _ domiciliación	<Hj=
orden de	<Hi?
orden de domiciliación	<Hj=
order	Z:RI
order #	:ADg
order _ #	i<B:
order _ by	6@fE
order _ cancell	LbB<
order _ disregard	aHP8
order _ set	ENg8
order _ still	JNc=
order _ ¤	U>A^
order cancell	GX^5
order for	>H^J
order is	HFi8
order is still	JNc=
order number	CF;d
order of	]D@K
order or	EL@a
order receiv	jG=5
order receiv #	jG=5
order was	KbB>
order was cancell	LbB<
ordinaria	8><n
ordinarie	<9XY
ordine	XY4Z
ordre	G?WQ
ordre _ domiciliation	_IH>
ordre de	QE?[
ordre de domiciliation	_IH>
ordre permanent	5Ff<
ordur	;EDe
ore	.Q?m
ore #	9<8s
ore di	5]W:
original	0-{8
original _ #	<a1Q
original _ of	G3i@
original _ offen	KCb<
original noch	H>d<
original noch offen	KCb<
original wurde	?<h8
origineel	<:l3
origineel _ nog	LId8
origineel staat	LId8
origineel staat nog	LId8
ornella	@>Df
ort	K;]D
orthodontic	a45Y
ortodoncia	eZB6
ortodoncia _ #	f;:A
ortodoncia cuota	f;:A
ortodoncia cuota #	f;:A
os	Lf;8
ostheim	<<Cg
other	D;U]
other _ #	9J_]
other _ insurer	dG@;
other driver's	dG@;
other driver's insurer	dG@;
other ¤	9K_]
other ¤ #	9K_]
otherwise	K?4i
otherwise we'll	SH?V
otra mitad	@Fc;
otra vez	[HZ;
ottobre	80Wa
ottobre #	794q
ou	%5Sk
ou _ chèque	BN:f
ou _ en	GN@a
ou _ espèc	BK>a
ou _ ligne	LOb?
ou _ prélèvement	AMj0
ou _ sepa	>JMZ
ou au	HL<d
ou chèque	4I]S
ou de	GLc>
ou en	@JDa
ou en espèc	BK>a
ou en ligne	LOb?
ou le	?JVS
ou par	8HCh
ou par chèque	BN:f
ou par prélèvement	FMa=
ou tip	9GWU
ou tip sepa	>JMZ
ou virement	>KDc
oublie	?cC=
oubliez	88j<
oud	@_=L
oud papier	A_=K
oude	-3nD
ouder	F9_L
ouder van	AFGa
oui	gC7I
oups	B^K@
our	-ZYQ
our _ :	?C@b
our _ and	F^>N
our _ debit	@L^N
our _ detail	HG@b
our _ for	7YTL
our _ forma	NDb?
our _ in	aJ>D
our _ line	LNh8
our _ of	IWm)
our _ show	?CEb
our account	:TE]
our account of	I[U@
our automat line	LNh8
our bill	X^X.
our client	Q?6d
our direct	@L^N
our direct debit	@L^N
our estimate	C:h:
our estimate of	C:h:
our invoice of	DN_@
our letter	K]<L
our letter of	M^>I
our previou	J<f>
our pro	NDb?
our pro forma	NDb?
our record	CD>e
our record show	DFCa
our request	=F]H
our request for	=F]H
our solicitor	HLd<
out	]M8O
out #	V>>P
out _ #	H<A]
out _ the	_>5N
out _ your	yCB%
out by	Ja@R
out charge	DZX8
out of	u959
out of the	gD=@
out of your	{CB#
out on	0a?T
out on #	6FIk
out on the	@JKa
out the	@?aG
outside	@I@h
outstand	,0cP
outstand _ #	=L?g
ouvert	F>9g
ouvré	^I=L
ove	@97h
over #	D]>O
over _ factuur	JI;e
over _ maken	]?AT
over _ month	BG;h
over _ year	?L[O
over de	HJ>a
over het	P?ZJ
over te maken	]?AT
over to	WK<T
over voor	>Jd>
overblijven	Y9UE
overboek	K3{"
overboek geen	CIbF
overdue	0R=g
overdue :	<C>g
overgemaakt	a4]+
overige	<?g:
overleaf	?FN[
overmaken :	ZL<a
overmaken ?	=GaH
overmaken _ de	?LCb
overmaken binnen	DKaA
overmaken binnen #	DKaA
overnight	aH?E
overschrijv	%6lF
overschrijven	c8Q.
overschrijvingsformulier	]AN4
overzicht	D0M]
owe #	=IaF
owe # #	EJEb
owe :	1Nr3
owe : ¤	1Nr3
owe _ #	;BAm
owe _ for	b>P<
owe _ zero	oL27
owe _ ¤	*GkD
owe by	HMEa
owe by #	HMEa
owe us	=b=H
owe us ¤	CJCc
owe you	aAY4
owe you for	aAY4
owe ¤	bC0_
owe ¤ #	@DEf
owe ¤ zero	oL27
owed	HQ+i
owed :	BICa
owed _ #	cM9I
owes	fX84
owing	ON'd
owing _ zero	k==2
owing ¤	j=<6
owing ¤ zero	k==2
own	W;a>
own card	aHAB
owner	C8XW
owner :	BEaI
owner _ pay	XMT>
owner to	WJT@
owner to pay	XMT>
oxxo	dG6M
oyelaran	DAIc
ozb	?@ZQ
où	=>XV
p	A6Cn
p #	AEIe
p a	;>V[
pac	w5W"
pac _ el	LFd@
pac _ por	;CcB
pac _ se	bH>?
pac activo	cCA=
pac no	[AY;
pac rechazado	;CcB
pac rechazado por	;CcB
pacchetto	[=T@
pacchetto _ #	[CU<
pacchetto da	[CU<
pacchetto da #	[CU<
pace	9XUI
pacht	EB?e
paciente	4@]R
paciente :	973p
pack	887o
pack #	=BCd
package	Z;k*
padr	VK?R
padre	Q8_?
pads	?@@f
pag	a72E
pag :	e?4>
paga	t1M.
paga :	jG;:
paga _ #	_K]8
paga _ a	iK6=
paga _ deposito	0OoN
paga _ empresa	qE0:
paga _ il	;Ci6
paga _ la	k,O)
paga _ le	@BaO
paga _ licencia	XHQ?
paga _ luz	=Ni2
paga _ mese	5Il@
paga _ mitad	BNaH
paga _ mutua	cM>?
paga _ su	aMDF
paga _ taller	[GM>
paga a	H9G^
paga al	[GM>
paga al taller	[GM>
paga con	:@o0
paga directamente	eL>E
paga directamente su	aMDF
paga el	H=d8
paga en	-CmD
paga entro	IIr.
paga esta	eH=?
paga il	aCO2
paga il deposito	0OoN
paga in	b<H)
paga la	g7N,
paga la luz	=Ni2
paga la mitad	BNaH
paga la mutua	cM>?
paga non	3IRZ
paga ogni	7Gi;
paga più	6=n4
paga por	aK=S
paga su	hK<;
paga tu	dFC:
paga tu licencia	XHQ?
paga usted	@FO[
paga ¤	gN7L
paga ¤ #	gN7L
pagabile	8a>L
pagabile _ al	=EGc
pagabile fino	=EGc
pagabile fino al	=EGc
pagada	N3gC
pagado	h16K
pagado #	:MZ_
pagado _ bizum	fKH;
pagado _ la	bC?C
pagado _ tarjeta	bKAA
pagado con	fKA;
pagado con tarjeta	bKAA
pagado la	f?<C
pagado por	x>.(
pagado por bizum	bLH@
pagado por la	bC?C
pagamenti	(5oF
pagamenti _ zero	0;s8
pagamenti ¤	0;s8
pagamenti ¤ zero	0;s8
pagamento	Y?Z?
pagamento :	K@^C
pagamento : addebito	rL0>
pagamento : bollettino	7Hj8
pagamento : bonifico	(DbS
pagamento : domiciliazione	cN>G
pagamento : mp	WLT=
pagamento : rid	jK1@
pagamento : sdd	lH1;
pagamento _ #	-VNa
pagamento _ :	EMc>
pagamento _ addebito	sL/>
pagamento _ bollettino	7Hj8
pagamento _ bonifico	(DbS
pagamento _ con	eM<A
pagamento _ domiciliazione	cN>G
pagamento _ in	cG=>
pagamento _ la	aM;U
pagamento _ mp	WLT=
pagamento _ polizza	C?n/
pagamento _ ricevuto	bM<G
pagamento _ rid	nH-<
pagamento _ sdd	nG1:
pagamento a	X@OG
pagamento avvenuto	3DkD
pagamento con	FJa>
pagamento contestuale	aG@?
pagamento contestuale in	aG@?
pagamento del	7[o*
pagamento del #	:ac1
pagamento di	GJh:
pagamento entro	9I9i
pagamento già	nA8.
pagamento in	EAg<
pagamento la	B;aK
pagamento la polizza	C?n/
pagamento mp	@J@c
pagamento mp #	@J@c
pagamento non	>>aG
pagamento paypal	V>WD
pagamento ricevuto	J>a/
pagamento tracciabile	@@PU
pagamento tramite	aI?B
pagamento è	5UKe
pagan	I5aK
pagando	.?Va
pagando entro	MI,t
pagar	O?K[
pagar #	27kJ
pagar # ¤	27lH
pagar : #	:DTU
pagar _ #	*8lH
pagar _ caja	CHd5
pagar _ del	<@I^
pagar _ el	YI@a
pagar _ factura	><h5
pagar _ ventanilla	g@;C
pagar _ zero	eG;?
pagar _ ¤	^5[6
pagar _ último	CDbA
pagar ante	<CPX
pagar ante del	=EVS
pagar el	CDbA
pagar el último	CDbA
pagar en	N?LU
pagar en caja	CHd5
pagar en ventanilla	g@;C
pagar hasta	ALDb
pagar la	8Ln3
pagar por el	aIE;
pagar zero	qB<'
pagar zero ¤	qB<'
pagar ¤	X7Y3
pagar ¤ #	2:q8
pagar ¤ zero	eG;?
pagare	@V]A
pagare #	5ATW
pagare # ¤	5BWS
pagare :	<>u,
pagare : #	<Iq-
pagare _ #	"<{>
pagare _ banca	NN>a
pagare _ bonifico	BIaA
pagare _ il	?F_K
pagare _ la	GKg9
pagare _ sportello	RDS<
pagare _ zero	|B"A
pagare _ ¤	a4HG
pagare allo	RDS<
pagare allo sportello	RDS<
pagare con	'CmG
pagare con bonifico	BIaA
pagare con il	>Jm5
pagare entro	?C:j
pagare in	7?VW
pagare in banca	NN>a
pagare le	EJd>
pagare nulla	aDCL
pagare zero	lA9,
pagare zero ¤	lA9,
pagare ¤	i?=F
pagare ¤ #	%CqK
pagare ¤ zero	|B"A
pagarla	.Rl)
pagarlo	4ZWI
pagará	cCA=
pagaré	3?k9
pagata _ #	9B^X
pagata _ comune	R6a:
pagata con	ZHM>
pagata con il	XIN>
pagata il	AE<c
pagata il #	AE<c
pagate	8]E_
pagato	f4a3
pagato _ #	@IeB
pagato _ carta	n;.F
pagato _ cassa	[L]5
pagato _ parte	=LYU
pagato _ tenga	BHh5
pagato a	@LSZ
pagato alla	[L]5
pagato alla cassa	[L]5
pagato con	o;.B
pagato con carta	n;.F
pagato da	^Ka/
pagato dal	aJC?
pagato entro	CIaA
pagato il	W@BT
pagato in	<Jd@
pagato la	<GUZ
pagato non	BHh5
pagato non tenga	BHh5
page	39<u
page #	:AEn
page # #	EFKa
page # of	DKLa
page _ #	EFKa
page _ of	DKLa
paghi	+QdD
paghi _ bolletta	?]M<
paghi _ carta	?GbA
paghi _ con	EJd@
paghi _ il	A?UR
paghi con	:EVU
paghi con carta	?GbA
paghi entro	E@a@
paghi entro il	E@a@
paghi questa	<^P2
paghi questa bolletta	?]M<
paghiamo noi	SH[8
pagina	7GDe
pago #	BF>d
pago :	W@QI
pago : #	fF)R
pago : adeudo	dM;F
pago : del	FNEa
pago : domiciliación	gM=@
pago : giro	dN>=
pago : recibo	lL4:
pago : tarjeta	aN8U
pago : transferencia	"?^Y
pago : ventanilla	?Id=
pago ?	KMa?
pago _ #	ZD,b
pago _ :	,D{(
pago _ adeudo	dM;F
pago _ con	gK6F
pago _ de	y9%E
pago _ del	<CLa
pago _ despué	ENaC
pago _ domiciliación	gM=@
pago _ domiciliado	O?a<
pago _ el	a>>T
pago _ esta	IBcA
pago _ giro	dN>=
pago _ los	VDZ;
pago _ recibo	gFE5
pago _ su	BOg8
pago _ tarjeta	OG<_
pago _ tiene	KIa?
pago _ transferencia	"=aX
pago _ un	NNd8
pago _ ventanilla	6Il7
pago _ ya	?Gh8
pago _ zero	7Fk>
pago _ ¤	kI0X
pago automático	]3X"
pago automático con	iL7?
pago con	;COX
pago con tarjeta	=GF^
pago de	80cM
pago de esta	IBcA
pago de los	VDZ;
pago del	6Ek:
pago del recibo	FF_@
pago domiciliado	kC:@
pago en	P;PO
pago en el	?BG_
pago fraccionado	8JaT
pago gracia	VDX1
pago gracia :	7Fl4
pago hecho	:Ip5
pago mínimo	<=Oa
pago no tiene	KIa?
pago por	^4X;
pago por transferencia	=JdE
pago que	?JO[
pago recibido	/Dt3
pago recibido :	<Li8
pago recibido zero	7Fk>
pago se	fN8I
pago tardío	:DR[
pago tendrá	NNd8
pago tendrá un	NNd8
pago y	;Bf<
pagopa	G4RX
pagopa allegato	>CVT
pague	:TYO
pague _ cualquier	FI=a
pague _ este	>8kC
pague _ factura	@]T:
pague _ presente	<Gn7
pague _ tarjeta	>GdC
pague _ tienda	<J^S
pague ante	F>aP
pague con	8=l@
pague con tarjeta	>GdC
pague en	HBDb
pague en cualquier	FI=a
pague en tienda	<J^S
pague esta	>aP8
pague esta factura	@^S:
pague este	eD9F
pague la	>MdD
pague usted	B>l@
pagá	:@h<
pagó	a9FL
paid	9=Ye
paid #	,I=u
paid :	?L:f
paid _ #	*CNi
paid _ :	3LTf
paid _ a	IMg6
paid _ by	[J>Q
paid _ card	JD:]
paid _ collection	AJaG
paid _ credit	kK=4
paid _ direct	UM@W
paid _ escrow	[LV9
paid _ full	i7<E
paid _ ignore	JJf9
paid _ share	2GVa
paid _ thank	mKE0
paid _ this	aJDC
paid _ to	DOe=
paid _ you	=MCb
paid _ zero	-7hE
paid after	FHaB
paid after #	FHaB
paid at	;G8j
paid balance	AMaA
paid by	f@?F
paid by #	?DPZ
paid by your	XD1V
paid first	IMc;
paid for	XB>U
paid from	UJY6
paid from your	;NfD
paid in	a9GO
paid in full	i7<E
paid its	<KRW
paid on	1DOe
paid on #	BN@d
paid online	GNBa
paid please ignore	JJf9
paid since	JOaA
paid straight	KOd;
paid the	TK>Y
paid their	6IaQ
paid through	?N][
paid to	:IbG
paid to your	=K]M
paid us	?Kl5
paid with	mKE0
paid with thank	mKE0
paid yet	CMaA
paid you	BI9d
paid ¤	(7[T
paid ¤ #	:FPV
paid ¤ zero	-7hE
paie	q4K%
paie _ carrossier	^FG<
paie _ mars	dG@;
paie _ taxe	GLa@
paie ce	WCY>
paie de	gF>9
paie de mars	dG@;
paie directement	jE7<
paie le	^FG<
paie le carrossier	^FG<
paie vos	GLa@
paie vos taxe	GLa@
paiement :	c>4W
paiement : #	CMAb
paiement : chèque	9JaM
paiement : prélèvement	kM6A
paiement _ aprè	HKa?
paiement _ carte	M=RR
paiement _ chèque	9JaM
paiement _ dans	gL3@
paiement _ la	>?n1
paiement _ le	9EHa
paiement _ proximité	GJf:
paiement _ prélèvement	aLD?
paiement _ zero	5Dp=
paiement a	];?a
paiement anticipé	E?ST
paiement de	58iA
paiement de la	>?n1
paiement de proximité	GJf:
paiement du	?[TB
paiement enregistré	HKa?
paiement enregistré aprè	HKa?
paiement ne	HIe>
paiement par	O;HX
paiement par carte	M=RR
paiement paypal	aCa3
paiement préautorisé	FIaA
paiement reçu	,AaW
paiement reçu le	:GQZ
paiement reçu zero	5Dp=
paiement à	BJd>
paient	?Fi5
palermo	<CHg
palestra	O>C]
panadería	D@Ba
panda	FDFa
paolo	]=9^
papa	[9d)
papa _ léo	bHM5
papa de	bHM5
papa de léo	bHM5
papa's	aDX<
papel	<m3>
paper	6?UZ
paperles bill	GMa@
papier	9SA^
papier _ ¤	ZK_9
papieren	ADaB
par	aQW+
par #	]KK?
par _ #	V?k/
par _ :	NVT@
par _ assurance	FC>a
par _ assureur	bM=H
par _ bancaire	bBP<
par _ banque	"C_b
par _ caf	U?WB
par _ client	DFd=
par _ contrat	c>V5
par _ cse	nM;5
par _ de	AaAC
par _ du	6n3F
par _ employeur	YAN9
par _ et	^G@N
par _ facture	Al=4
par _ famille	=Ik:
par _ le	sC;1
par _ locataire	HLaA
par _ maison	BaE=
par _ maladie	QF_*
par _ merci	FcFC
par _ n	Ce>A
par _ ou	8G4p
par _ patient	ABe=
par _ société	ZFM2
par _ soin	3EXU
par _ sur	e?7N
par _ total	>aV@
par _ vous	HaQ7
par _ à	RX'c
par avoir	>aBF
par bancontact	f@<9
par carte	Y>GS
par carte bancaire	bBP<
par cb	hE=@
par celui	Fe?=
par celui du	Fe?=
par chèque	5APa
par chèque ou	DLBb
par chèque à	GL0o
par compensation	h8:;
par domiciliation	jH8?
par décision	@d?:
par erreur	:v25
par erreur merci	FcFC
par l'assurance	QF_*
par l'assurance maladie	QF_*
par l'assureur	CGAc
par l'assuré	7Dm<
par l'avoir	>h=;
par l'employeur	d>J:
par l'urssaf	CFaA
par l'état	a>CB
par la	:bKL
par la caf	U?WB
par la facture	Al=4
par la famille	=Ik:
par la maison	BaE=
par la mutuelle	4Hoa
par la société	ZFM2
par le	^JX(
par le client	DFd=
par le locataire	HLaA
par le patient	ABe=
par lsv	cJC@
par lsv le	aKKA
par mois	YC]@
par nos	A<dB
par prélèvement	fHa"
par virement	G?C_
par vos	'FfR
par vos soin	3FZS
par votre	[=KL
par votre assurance	FC>a
par votre assureur	bM=H
par votre banque	%EnR
par votre carte	TMZ?
par votre employeur	rA.;
par votre mutuelle	aK5T
par vous	4@n2
para	2a[H
para _ #	?B>e
para _ archivo	BaP9
para _ banco	=/m9
para _ cliente	>]O@
para _ con	>?eE
para _ contribuyente	D?b>
para _ de	H1s3
para _ el	;=iB
para _ en	aA=W
para _ la	CDAc
para _ no	B]?S
para _ pago	ZVI-
para _ reembolso	HGj;
para _ se	=HfD
para archivo	Cl.?
para cualquier	8<aL
para domiciliar	CGcC
para efectuar	DGj4
para el	PFa?
para el #	@BAc
para el banco	=/m9
para el cliente	>]O@
para el contribuyente	D?b>
para el pago	]VD.
para el reembolso	HGj;
para la	;U[8
para los	5j,M
para pagar	WR;Z
para que	0XZO
para socio	<Ci8
para su	4[^3
para su archivo	BZS:
para ti	XHQ?
paramaribo	@BHb
parcel	9>Ah
parcel #	AGMd
parcel # #	AGMd
parcel _ #	:CIm
parcela	:GCf
parcelle	A@Ef
parcial	-&v3
parcial aplicada	I?bE
parcialmente	KGb>
parent	]/NT
parent _ :	BIEa
parent _ le	>Fc>
parent account	eAA:
parent's	_AU;
parentpay	YEa<
parentpay balance	ZF];
pari	U@JT
parish	L<@c
parish of	FCDa
park	C.Gm
park _ #	CNEb
park _ a	AEDa
park charge	@A@b
park permit	_JG?
parkeerbelast	7Z:M
parken	7>^U
parkeren	H;]I
parque	DDDa
part	53gZ
part #	C</t
part _ déduite	>Mf<
part _ facture	IFaD
part _ la	=EYQ
part _ premium	JJ[=
part _ the	CHBb
part _ this	7HbN
part _ votre	SLd3
part _ your	C=gB
part _ zero	d9H2
part _ ¤	CKi7
part b premium	JJ[=
part de	FEd8
part directement	SMU;
part eur	BMNa
part eur #	BMNa
part for	D=h<
part for your	D=h<
part la	YJ;[
part mutuelle	a9U7
part mutuelle #	g?E-
part mutuelle zero	/Do>
part of	6GbO
part of this	7HbN
part paid	BOo1
part patient	4BTR
part patient #	AKb?
parte	c9j%
parte _ #	aJ@K
parte _ conservare	9=i<
parte _ la	6?m9
parte _ resto	HMa?
parte _ solo	eL<F
parte _ su	D8e=
parte da	d3Y1
parte da conservare	9=i<
parte da solo	eL<F
parte de	3@u2
parte de la	6?m9
parte del	DGdA
parte il	_LO9
parte para	D8e=
parte para su	D8e=
partenza	5cP?
parti	FJAa
partial	9Bd@
participación	^?EH
participación #	GEGa
participación # %	GEGa
participación _ %	GEGa
participación _ beneficio	aEH:
participación en	aEH:
participación en beneficio	aEH:
participation	i13R
particulier	?CP[
particulière	<9O[
partie	EPm+
partie _ conserver	B5o3
partie adverse	a>PF
partie à	<Uh*
partie à conserver	B5o3
partiel	2=pB
partiel _ #	BIp-
partiel _ à	:Mf@
partiel de	@@Ga
partiel reste	6It+
partiel reste à	:Mf@
partielle	=<l6
partir _ #	[]'K
partir _ día	iO9D
partir _ próximo	4Ki@
partir de	@DNb
partir del #	NG:a
partir del día	iO9D
partir del próximo	4Ki@
partir du	]^.D
partir du #	^_.B
partirà	@LdI
partirà dalla	@LdI
partner	;M=d
party	S5IW
party _ #	=AAf
party _ :	]BT3
party payer	]BT3
party payer :	]BT3
parviendra	AZ?X
parviendra sous	B[@V
parzelle	;A@i
parzelle #	<AAh
parziale	)+~7
parziale _ ¤	C<eB
parziale residuo	F9i;
parziale residuo ¤	I@aC
pas _ :	L@QV
pas _ au	IBe:
pas _ automatiquement	@KbH
pas _ chèque	gEE3
pas _ ci	Gf?8
pas _ compte	BYV?
pas _ dans	FEaE
pas _ de	YYU/
pas _ demande	Kc=F
pas _ domiciliation	aDY7
pas _ en	IaJB
pas _ facture	HmA)
pas _ het	IMe:
pas _ le	]<=a
pas _ les	?fL/
pas _ lieu	FaBB
pas _ merci	CEn9
pas _ ne	EL>^
pas _ paiement	GAm/
pas _ par	>Ai8
pas _ payer	MIa?
pas _ pour	5a4b
pas _ prélever	HGaB
pas _ prélèvement	K@c8
pas _ tenir	Ee;P
pas _ tier	1>m9
pas _ votre	=@aI
pas _ être	ELd=
pas ce	7C^Q
pas celle	Gf?8
pas celle ci	Gf?8
pas compri	KKd9
pas compri dans	KKd9
pas compte	@bED
pas compte de	DfC7
pas d'escompte	FE:b
pas d'escompte pour	GD;c
pas de	U,US
pas de chèque	mF49
pas de payer	MIa?
pas de prélèvement	>Ai7
pas de régler	KHaD
pas de tier	9Fe@
pas demande	Mc=H
pas demande de	Mc=H
pas du paiement	LFa>
pas en	<ZMO
pas en tenir	Ee;P
pas encore	ACcE
pas envoyer	eG<B
pas envoyer de	eG<B
pas eu	FaBB
pas eu lieu	FaBB
pas facture	Ju4-
pas l'amende	IBl2
pas le	8=m6
pas lieu	K_?E
pas lieu les	K_?E
pas mensualisé	HIa@
pas passée	GHj8
pas payer	aNP#
pas prélevé	?Hh@
pas prélevé automatiquement	@KbH
pas pu	A?n5
pas pu prélever	HGaB
pas pu être	ELd=
pas quittance	C:^U
pas reçu	@GUO
pas reçu votre	@GUO
pas régler	Bi9D
pas réglé	B@ZP
pas sur	@AaJ
pas tenir	BYV?
pas tenir compte	BYV?
pas un	a=DX
pas une	Fb:F
pas une facture	HmA)
pas utiliser	^^73
pas utiliser le	dC==
pas utiliser pour	9fC<
pas vanaf	HMa@
pas à	NaEF
pasa	Y9QP
pasa _ el	aFY/
pasa a	8GeG
pasa por	aFY/
pasa por el	aFY/
pasada	]@CG
pasado	:4XW
pasado #	J;ZO
pasado # días	K;_H
pasado _ días	J:j9
pasado el	AA4m
pasamo	cDAE
pasamo _ el	cIA?
pasamo por	cIA?
pasamo por el	cIA?
pasar	L;Ab
pasar _ recibo	=AGa
pasar el	N?B]
pasar el recibo	=AGa
pasaremo	|6,5
pasaremo _ recibo	jC?7
pasaremo _ su	k@=6
pasaremo el	lD;6
pasaremo el recibo	jC?7
pasaremo la	cDG@
pasará	^?JH
pasará _ cobro	jK=9
pasará _ el	W@a8
pasará al	YI9P
pasará al cobro	jK=9
pasará por	W@a8
pasará por el	W@a8
pase	K?bB
pase por	M@b9
pasivo	DBEa
paso	;;VZ
paso _ el	QKa@
paso por el	QKa@
pass	a9IM
pass _ the	^D>H
pass to	=ICc
pass to the	>ICb
pass'sport	]:R;
pass'sport _ solde	Z;U=
pass'sport déduit	Z;U=
pass'sport déduit solde	Z;U=
passa	U:1e
passage	S8aC
passage en	bCX:
passare	[K<a
passata	]5a,
passato	_D;Y
passe	g@GA
passe votre	dEA9
passen	=BdA
passen _ ihn	JLf9
passen sie ihn	JLf9
passer	LNAa
passera	[J;R
passera _ #	[J;R
passez	=AaI
passez _ prélèvement	ELb@
passez au	ELaD
passez au prélèvement	ELb@
passi	<BWY
passé	a;/a
passé _ date	WH=[
passé ce	GG?a
passé cette	ME?_
passé la	JL?a
passée	.rM*
passée _ #	>d@=
passée le	>d@=
passée le #	>d@=
past	"6_]
past _ ¤	%<y0
past due	"5aa
past due ¤	%<y0
pasti	V9QQ
pasti _ dal	dEA<
pasti scalati	dEA<
pasti scalati dal	dEA<
pasto	>EOa
pasó	OKi<
pat	P@ZK
patente	BEGb
patient	E;aN
patient #	9Jk6
patient # ¤	9Jk6
patient :	/=Ln
patient : #	9Hn;
patient _ #	8FkD
patient _ :	(Hu4
patient _ pay	^JT?
patient _ ¤	]>Y3
patient account	ADDc
patient balance	5:V[
patient responsibility	R<SK
patient responsibility ¤	a@H?
patient statement	GEDa
patient to	^JT?
patient to pay	^JT?
patiente	QC>]
patientennummer	:B]J
patientin	DBHb
patiënt	=LWT
patiënt :	3<YZ
patiënt : ¤	@Jb@
patiënt _ #	%Gx:
patiënt _ ¤	@Jb@
patiënt ¤	UFU8
patiënt ¤ #	%Gx:
patrocinio _ spese	VCX=
patrocinio a	VCX=
patrocinio a spese	VCX=
patron	?>Ch
patrón	]GL8
pauschal	ABHb
paws	AAHc
pay	JEIb
pay #	+E#~
pay :	O>RQ
pay : #	JO>c
pay : ¤	(AcS
pay _ ?	JN:e
pay _ amount	DBdE
pay _ and	8Hk9
pay _ banker's	aHP8
pay _ bill	;D^M
pay _ bpay	[K?Q
pay _ by	7FaP
pay _ direct	LGj.
pay _ february	>MKe
pay _ first	BLaD
pay _ full	?E_I
pay _ monthly	bMF8
pay _ off	9GbI
pay _ on	mI45
pay _ one	>Q^C
pay _ penalty	HaU;
pay _ remain	JJbA
pay _ this	:e=K
pay _ way	BMe=
pay _ you	8EM^
pay _ your	DL<d
pay _ zero	~8%"
pay after	JO@a
pay another	BMe=
pay another way	BMe=
pay before	GK?a
pay by #	XE_>
pay by :	;MDi
pay by banker's	aHP8
pay by bpay	[K?Q
pay by direct	OGd4
pay direct	[7W7
pay each	WG=a
pay in	.<Am
pay it	Uc9O
pay it by	CFcD
pay method	aEM>
pay method :	aEM>
pay monthly	?NaI
pay off	G?aB
pay off the	cM6N
pay on	O]8S
pay on this	AaAM
pay online	:FDf
pay or	JMBb
pay the	7ChI
pay the amount	FHf8
pay the first	MOBa
pay the penalty	NMd=
pay the remain	JJbA
pay the ¤	JN=f
pay this	HYX=
pay this one	>Q_B
pay today	@Fg8
pay us	VHa;
pay us first	BLe;
pay with your	GM@a
pay within	IIBb
pay within #	IIDa
pay your	]GT?
pay your bill	DLaD
pay ¤	i@?H
pay ¤ #	7C^V
pay ¤ zero	~8%"
payable	7?a[
payable :	]<@T
payable _ #	2DEj
payable _ advance	DIBc
payable _ full	D@^S
payable _ policyholder	FMd=
payable _ the	CEj:
payable at	KI;e
payable by	TAe:
payable by policyholder	FMd=
payable by the	GHh8
payable in	;>Lj
payable in advance	DIBc
payable in full	D@^S
payable on	4JaT
payable on #	=MLe
payable par	UC@Y
payable to	<EBd
payable with	FNf<
payable ¤	BMCa
payable ¤ #	BMCa
payant	_8]'
payant :	kF3D
payant : ihre	eN<E
payant _ ihre	eN<E
payant intégral	nF1?
payant intégral reste	aN?L
payant refusé	>KbA
paybill	;D=h
payer	K<UY
payer #	1Bt8
payer # ¤	1Ds9
payer :	e7P1
payer : #	"FeP
payer : zero	uF+;
payer _ #	"CoD
payer _ en	<Ng@
payer _ la	RKY>
payer _ le	>GHa
payer _ ligne	JJ_?
payer _ mois	;Jg?
payer _ même	6?n2
payer _ virement	BLa?
payer _ vos	IN@b
payer _ zero	uF+;
payer _ ¤	bDS3
payer au	9Ai=
payer ce	fG<9
payer du	;Jg?
payer du mois	;Jg?
payer en ligne	JJ_?
payer le	<CLa
payer par	=D]L
payer par virement	BLa?
payer par vos	IN@b
payer pour	CIAa
payer pour le	CIAa
payer sous	FMe<
payer zero	pJ09
payer zero ¤	pJ09
payeur	oB>1
payez	6RWS
payez _ celle	AaV,
payez par	ZHT5
payez pas	@aAP
payez pas celle	Gf?8
paying	T8B[
paying _ direct	WG9W
paying _ repairer	]GN=
paying by direct	WG9W
paying the	YE[<
paying the repairer	]GN=
payment	CFMa
payment #	1DIj
payment # #	=JFd
payment :	gCQ7
payment : #	XJ6N
payment _ :	WE[8
payment _ account	8IEi
payment _ by	FJbD
payment _ collect	aLA@
payment _ date	BI>h
payment _ due	FRa>
payment _ is	T=:]
payment _ made	JDg<
payment _ on	@GJX
payment _ receiv	?Ml4
payment _ requir	aC?D
payment _ thank	CM6k
payment _ to	:Md?
payment _ you	2G]P
payment _ zero	&4~%
payment and	O:RQ
payment are	@CcG
payment by	:F<k
payment card	;K;g
payment charge	=-YY
payment credit	AHf=
payment credit ¤	AHf=
payment detail	IMaB
payment due	+d>a
payment due #	0F^P
payment due :	;MBn
payment due date	BJAf
payment fee	AMn2
payment for	9B@f
payment for #	@JI_
payment is	gRK8
payment is due	FSa>
payment is requir	aC?D
payment made	EGd<
payment made after	EGd<
payment method :	WFa(
payment not	EMj6
payment of	fA<J
payment of #	jJ:8
payment on	DJAf
payment on account	8IFh
payment plan	<EM]
payment receiv thank	CM6k
payment remittance	CDa?
payment still	KGcA
payment term :	XFY@
payment thank	3GZO
payment thank you	3GZO
payment through	aNAF
payment we	aICA
payment will	fMQ6
payment will be	fMQ6
payment within	LHa@
payment within #	LHa@
payment ¤	%4xP
payment ¤ #	CN@d
payment ¤ zero	&4~%
paynow	;H8l
paypal	|3R"
paypal :	1AP]
paypal _ #	bLJ?
paypal _ il	V>WD
paypal abgebucht	_J@D
paypal bezahlt	mK>0
paypal has	YI^8
paypoint	@HMX
paypoint shop	MMaA
payroll	a5=L
payroll deduction	mAG%
pays	g7E>
pays _ #	6MgA
pays _ home	oE:1
pays _ taxe	DJaB
pays _ this	aKD@
pays _ water	7Mh>
pays for	WGa6
pays the	_CM:
pays this	dBB<
pays us	]E8O
pays your	CJf<
pays your taxe	DJaB
pays ¤	9MaG
pays ¤ #	9MaG
payslip	<Dm2
payé	h91I
payé _ cb	cLFB
payé _ l'employeur	XIX@
payé par	N=<Y
payé par cb	cLFB
payé par l'employeur	XIX@
payée	d:9T
payée par	h<;;
paziente	07Ld
pdr	?AHg
pdr #	?AHg
peaj	bC7[
peaj de	VD?a
pecan	ADFc
pedaggi	l?=7
pedaggio	EBl5
pedido	@YNM
pedido _ ante	Lf6C
pedido cancelado	La;H
pedimo	Hb=E
pedir	>aD>
peeter	B=Cf
peildatum	=EJd
pellet	?CEe
penale	6Nb7
penale _ annullamento	F6m;
penale _ cancellazione	ICc?
penale di	F9l8
penale di annullamento	I=e?
penale di cancellazione	ICc?
penale per	@SW3
penalización	I<k?
penalización _ cancelar	MDh:
penalización por	J=p6
penalización por cancelar	MDh:
penalty	5RJ^
penalty _ #	DA?i
penalty _ added	HMCb
penalty _ has	KPZ>
penalty _ notice	<[ZA
penalty charge	>QLX
penalty charge has	KPZ>
penalty fare	9Ya>
penalty fare notice	<a]9
penalty is	FGBa
penalty is added	HMCb
penalty ¤	EA@f
penalty ¤ #	EA@f
pendant	-1S]
pendant _ ans	7<ZQ
pendant _ mois	ICaE
pendant cinq	;>PX
pendant cinq ans	;>PX
pendient	A_F@
pendiente	DAbD
pendiente #	/;XV
pendiente :	(4^N
pendiente : #	(4^N
pendiente _ #	%+aP
pendiente _ cobro	;/t*
pendiente _ pago	W2[6
pendiente _ ¤	q/.G
pendiente de	GUb,
pendiente de cobro	;/t*
pendiente de pago	W2[6
pendiente el	B<j9
pendiente zero	s21+
pendiente zero ¤	s21+
penningmeester	G5Ic
pensa	hF;:
pensa _ banca	cJ>A
pensa la	hF;:
pensa la banca	cJ>A
pensez	2B{1
pensez _ prélèvement	=Je>
pensez au	=Je>
pensez au prélèvement	=Je>
pensez plus	EEn4
pensez à	8EdK
pensi _ alle	MKaA
pensi più	MKaA
pensi più alle	MKaA
pensiamo	[I:X
pensioen	a>R:
pension	t;@2
pension :	i?;6
pension : #	e??9
pension _ #	l=;3
pension _ de	8FfI
pension credit	M]R:
pensione	q6H/
pensione _ undici	aGFA
pensione in	aGFA
pensione in undici	aGFA
pensione inps	^G?F
pensione non	5Fn9
pensioner	ACAf
pensionista	FDaE
pensión	j64D
pensión de	_GG?
people	48^N
per #	S3KW
per # #	=Bi8
per # juli	O?E[
per _ #	YV/T
per _ am	gCC8
per _ anni	C=5i
per _ anticipato	KEi6
per _ cliente	A:h9
per _ con	;JbK
per _ d	a<FE
per _ dal	Cd96
per _ del	Bg<8
per _ della	DFaD
per _ dello	_DJ9
per _ di	3Oc=
per _ diretto	@L^L
per _ e	>jD8
per _ ein	fB<<
per _ eingezogen	aFBI
per _ erhalten	jG<6
per _ ha	3IiA
per _ juli	O?E[
per _ la	=dB@
per _ lastschrift	aICG
per _ mail	<cK=
per _ mesi	7?[O
per _ non	EaB@
per _ op	aJE@
per _ ordinaria	ECBa
per _ pagamento	:m0O
per _ proprio	D>aB
per _ r	e?B;
per _ sua	>@Bc
per _ verstuurd	@^DI
per _ zahlen	MOb?
per abui	Ec>A
per addebito	?KaI
per addebito diretto	@L^L
per archivio	Fj8=
per chi	1FaN
per chi ha	3IiA
per conoscenza	nB->
per conto	^G@N
per e	<cK=
per e mail	<cK=
per errore	>t8.
per errore non	KaEB
per errore si	NaK>
per gli	Hh;4
per i	7^i8
per il	2TRS
per il #	6a%n
per il cliente	A:h9
per il pagamento	:m0O
per il proprio	D>aB
per incasso	P@b5
per insoluto	>=h9
per intero	_dI"
per iscritto	GD@b
per isee	>]<S
per l'addebito	:Ck3
per la	.[Bc
per la sua	>@Bc
per lastschrift	cDT,
per lastschrift zahlen	MOb?
per le	?CO[
per legge	Eh=5
per lo	ZF<W
per lsv	bF@C
per mancanza	>Qa3
per mancanza di	E_O6
per mancato	>cK2
per month	GL?a
per ogni	9?:j
per ongeluk	=j89
per ongeluk verstuurd	@]JL
per paypal	XD1a
per pin	u63(
per post	C;>d
per questa	<V_A
per quietanza	x.1'
per recesso	KEi6
per recesso anticipato	KEi6
per ricordo	;gA7
per sepa	gD?>
per sepa lastschrift	aICG
per überweisung	GIh9
percentuale	<JTS
perché	X70k
perché il	@IXT
perderá	DB;f
perdita	5QKb
perdita occulta	?[P>
perdona	Ad@9
period	@KIc
period #	AKHe
period of	DJ@g
period so	G[R>
periode	<?9i
periode _ #	BMKa
periodieke	[3f+
periodieke overboek	[3f+
periodo #	AKKd
periodo # #	AKKd
periodo :	@KFe
periodo _ #	<JCj
periodo _ :	<LGe
periodo voluntario	YL=W
periodo voluntario :	ENIa
periódica	X:a0
periódica _ #	f>O2
periódica _ la	<G_K
permanencia	DBPa
permanent	U<m(
permanent _ #	bAG@
permanent à	5Gn3
permanente	m1*@
permiso	7H]X
permit	O65e
pero	9.]V
pero la	@2gJ
perrot	B>Ge
person	::;m
person discount	B@H]
persona	<:UV
personal	7;>l
personalizado	XCb/
personally	FHb?
personally _ for	FHb?
personally liable	FHb?
personally liable for	FHb?
personen	EDAe
personn	?;h:
personne	a?=U
personnel	^;;I
pertanto	7?XX
pertanto a	?J[N
pertanto il	=Dh:
pervenuto	D=[O
perçu	c-IG
perçu de	[?V:
período	V>[F
período _ de	DJAa
período voluntario	<B^M
período voluntario de	DJAa
peso	;@:i
pet _ club	XLU:
pet health	XLU:
pet health club	XLU:
pet insurance	WMU>
petersen	B@G_
petición	<Jd<
petición del	=Jd9
petit	5A6m
peut	;BGd
peuvent	ACBe
peuvent être	FFFa
peux tu	HOc>
pflegekasse	j<H+
pflicht	B>SU
pflicht zur	B>SU
pharmacy	B@Dd
phon	<=>f
phone	A<Na
phone _ #	>EZS
photo	A?Dd
physiotherapy	@>Dd
piano	>0@n
piano di	7AJ_
pianol	f<=A
pick	g91F
pick up	a:5M
pida	@HJa
piega	[6GM
pieza	PB;[
pike	ABBb
pin	l4E3
pina	<;@j
pinbetal	]0t"
pinbetal _ #	e4j(
pine	ACDb
pink	;GBf
pintura	9;[T
piso	6T;g
piso #	FEDa
piso _ que	CHaH
pista	DEe>
pitch	@BHb
più	;bHN
più _ scadenze	KHg:
più alle	KHg:
più alle scadenze	KHg:
più dovuta	Ki8@
più dovuto	Ia?A
più il	@Fc@
più la	@:p6
più le	?>aU
più valido	JaA@
plaat	V6a?
plaat van	AAe<
plac	AFBe
placa	;CJh
place	/:dP
place _ the	@@]J
place of	CBc=
placement	VJX=
plan	D;Hf
plan #	1DGm
plan :	;F;k
plan _ :	BIDa
plan _ be	FNaG
plan _ de	_HN=
plan _ paid	VKT>
plan _ se	^BW3
plan _ ¤	7Li<
plan by	FMaB
plan de	L@>a
plan for	DJDa
plan has	VKT>
plan has paid	VKT>
plan paid	@JWR
plan renew on	YLS?
plan veterinario	MI^;
planilla	n<71
plant	BGKb
plas	B=Dd
plataforma	DBFa
plate	/69y
plate :	>FCe
plate _ #	AFFc
platz	683n
plaza	I/Ke
plaza _ #	?G@d
plazo	6WXD
plazo #	Z@a8
plazo _ de	cJA<
plazo _ pago	GG>c
plazo _ que	CW[>
plazo así	CW[>
plazo así que	CW[>
plazo de	;CL^
plazo de pago	GG>c
plazo pendient	Ci87
please _ #	?KIf
please _ a	:Fo7
please _ another	COaD
please _ it	=_UA
please _ send	bKC=
please _ the	K=gB
please _ this	A^a.
please _ up	DYZ<
please _ us	;GZT
please _ within	LI5l
please _ your	B>XU
please _ ¤	h@=D
please bin	KdF9
please bring	@AaL
please complete	FMg<
please complete the	HMe;
please destroy	EbJ;
please disregard	?e6P
please do	UJ[?
please don't	bJ6Q
please don't send	cKD;
please ignore	PiO2
please ignore this	;mP2
please let	JL?e
please let us	KMDa
please pay	I<Lc
please pay the	EDaK
please pay this	I9m@
please pay us	>Lh;
please pay within	LI6k
please pay ¤	e@BA
please quote	HB=d
please quote your	IHAa
please remit	EI9k
please remit by	LKAc
please retain	D@bB
please retain this	D@bB
please send	6?hC
please send a	BIf<
please send it	HGf;
please settle	5:v3
please settle by	KLf;
please settle it	K=]R
please settle this	6Jh?
please tear	Bi:9
please update	IMaB
please update your	IMaB
plein	?@Dc
plier	IKaB
plinara	CAEa
plombier	A>VX
plot	??:p
plot #	DCHc
plow	ABDd
pls	AGBa
plumb	?>Dg
plumb heat	GCGa
plumber's	DEc>
plus	/VTX
plus _ #	?I?i
plus _ ne	=bBG
plus _ sur	<GcF
plus _ vos	JHaC
plus _ à	]R:;
plus en	?aL=
plus la	@K]N
plus précomptée	8HeE
plus précomptée sur	8HeE
plus rien	S_A6
plus rien ne	=bBG
plus rien à	]R:;
plus tard	@G@j
pm	88Gw
pm on	ANNa
pneu	=GJg
po	?BEc
pod	ACFa
poda	ACCd
poder	;CaH
podido	:Aq;
podido _ el	>ChE
podido cargar	?GeB
podido cobrar	@DeH
podrá	4.cR
poi	I<K_
poi _ la	<MdC
point	,3/z
point #	H?Ha
poli	0SVX
poli geroyeerd	EW_2
police	6W/d
policy	2PMd
policy #	>DAg
policy # #	DGFa
policy _ #	9<Qd
policy _ :	DJDa
policy _ at	KaJ=
policy _ on	?MDf
policy cancell	LYY9
policy renew on	@NKb
policyholder	>CYR
policyholder : ¤	FMd=
policyholder _ ¤	FMd=
polish	@CAe
polizza _ #	@BDb
polizza _ annullata	C>j6
polizza _ defunto	ZHV5
polizza _ il	?A^Y
polizza _ in	:GcB
polizza _ versamento	gE2Q
polizza _ è	bG>M
polizza del defunto	ZHV5
polizza di	gE2Q
polizza di versamento	gE2Q
polizza qr	:B]N
polizza è	G_<S
pone	;CdG
pool	FDDb
por	GbME
por #	7G?i
por # mese	=KEd
por _ :	c@:K
por _ a	8Ah<
por _ alumno	cNA>
por _ anticipada	LBcE
por _ con	@_JE
por _ de	2ElG
por _ del	W6^=
por _ el	a[Q4
por _ empresa	d=H8
por _ factura	>XZ,
por _ interior	C]T=
por _ mañana	FA=c
por _ medio	=Fe@
por _ mese	=K@f
por _ mutua	[>T?
por _ n	CGc=
por _ no	Ah<=
por _ obra	Ad@9
por _ pago	7GK[
por _ parte	eA9C
por _ por	G?YR
por _ puede	K_G=
por _ póliza	P<a:
por _ que	?EgH
por _ rogamo	I_G>
por _ se	4Di>
por _ su	eB<K
por _ tardío	:DR[
por _ total	?l4>
por _ y	AK=c
por _ ¤	U7@]
por abonar	5CXR
por abonar #	9Hh<
por anulación	FSQ6
por anulación de	HDa3
por avería	@?WS
por banco	w5M"
por banco el	aLLA
por bizum	a?UC
por bizum el	hJH7
por cancelación	ICe7
por cancelar	MDh:
por cancelar la	MDh:
por cuenta	Y?KK
por cuenta de	AJf;
por cuenta del	aFK7
por devolución	H@fC
por domiciliación	r-G&
por duplicidad	:p;5
por débito	i8?=
por el	ZjA3
por el alumno	cNA>
por el importe	BaBH
por el total	Ak5<
por error	=qE*
por error en	D[M=
por error no	Bf><
por error puede	K_G=
por error rogamo	I_G>
por escrito	HKAa
por esta	=:eG
por falta	5;dH
por falta de	5;dH
por favor	5MF^
por fuga	C]T=
por fuga interior	C]T=
por impago	>9m6
por la	Gr:=
por la empresa	^@M?
por la factura	Dm;5
por la mañana	IC@a
por la mutua	[>T?
por las	:n64
por las obra	Ad@9
por lo	?FgF
por lo que	?Fi>
por mora	E[>M
por no	?:dD
por otro	>IaP
por pagar	D8[R
por pagar #	>MdH
por pagar ¤	]DK6
por pago	0=aP
por pago tardío	:DR[
por planilla	n<71
por pronto	7GK[
por pronto pago	7GK[
por resolución	Cd@<
por secretaría	<>g;
por su	:AX_
por su banco	79aa
por su parte	eA9C
por su póliza	UDV?
por teléfono	CCaH
por transferencia	5FJa
por un	CLAc
por usted	rE2+
por whatsapp	?@?c
porfa	@A?b
porque	>9YZ
port	30Vg
port _ ¤	;@i:
port zero	;@i:
port zero ¤	;@i:
portail	CJ;b
portail famille	FL>_
portal	'8eS
portato	T=XJ
porte _ famille	XJU>
porte monnaie	XJU>
porte monnaie famille	XJU>
portion	;4hL
portion _ #	LNf:
portion _ your	A3r6
portion for	A1p8
portion for your	A1p8
portion with	KLaA
portion ¤	LNf:
portion ¤ #	LNf:
porto	:<Bl
porté	m7R/
porté _ débit	^L@H
porté au	^L@H
porté au débit	^L@H
porté à	dL;M
portée	aB;U
portée _ débit	bJA@
portée au	bJA@
portée au débit	bJA@
pos	c2?Q
pose	=?6m
position	A>g;
position #	A>g;
posizione	Ah7E
possiamo	K:bL
possibile	+AcR
possibile _ la	GMd;
possible	QCj2
possible _ demande	IMd:
possible sur	=Hi<
possible sur demande	IMd:
post _ chequ	IJa?
post _ or	GLaA
post _ us	VHe6
post and	@E_H
post dated	IJa?
post dated chequ	IJa?
post office or	GLaA
post to	JJg8
post to us	JJg8
posta	>CWW
postal	T@YB
postale	57q8
postbu	?:@d
postbu #	?:@d
poste	-;aQ
posten	6bR<
postfach	@DJe
postfach #	@DJe
postfach # #	BFKb
postfach _ #	BFKb
postfinance	h>:<
postkonto	dG>B
postma	B?Ec
postmark	EKIa
posto	K[@K
posto auto	F@aK
posto così	Ub>6
posé	8:@i
posé _ #	>@Cd
posé le	>@Cd
posé le #	>@Cd
potatura	FCFa
potencia	B;Cj
potenza	HHAa
potuto	?9j;
pound	ADDa
pour	Ha<U
pour #	aHGE
pour _ #	'8)~
pour _ :	=AK^
pour _ anticipé	F@MY
pour _ archiv	Cc@?
pour _ au	a;X:
pour _ de	B9TW
pour _ douane	HaC?
pour _ le	h2Q7
pour _ ne	:g=B
pour _ paiement	1bMK
pour _ prélèvement	<=XS
pour _ rétracter	IJc:
pour archiv	<h9<
pour cette	?[]4
pour frai	HHBa
pour frai de	HHBa
pour fuite	HaT?
pour information	ce3-
pour information au	cC<A
pour la	,TTY
pour la douane	HaC?
pour le	IH;f
pour le #	*?5{
pour le paiement	9fC<
pour le prélèvement	<?aL
pour les	>KaP
pour mémoire	@aJO
pour non	J:UX
pour nous	ACEb
pour paiement	7@XW
pour paiement anticipé	F@MY
pour toute	@?Ha
pour un	AD<g
pour une	aIEB
pour vos	<q10
pour vos archiv	Cc@?
pour votre	@a5W
pour vous	a6UB
pour vous rétracter	IJc:
pour être	DIk6
pourra	@FO[
poursuite	:aL<
pouvez	7WTN
pouvez _ faire	MMg8
pouvez _ tout	HHf;
pouvez _ une	LCh5
pouvez _ à	MLf=
pouvez la	Hb=S
pouvez payer	=NaU
pouvez résilier	MLc6
pouvez à	HHf;
pouvez à tout	HHf;
pouvon	G<WU
power	>9Ai
pozzo	C?Fa
practice ¤	XMT>
practice ¤ #	XMT>
prairie	G>?a
praktijk	O:6h
pratica	1YXF
pratica _ al	?<_E
praxi	M5ZR
pre	a5LG
pre _ debit	SDa2
pre _ payment	fKH8
pre _ plan	[HT>
pre authoriz	aC^+
pre authoriz debit	SDa2
pre authoriz payment	fKH8
pre paid	[HT>
pre paid plan	[HT>
preavviso	W1^J
preavviso di	];FH
precedente	>"qG
precedente _ #	EGd?
precedente _ in	GCi7
precedente _ zero	>Cg:
precedente ¤	9Ck9
precedente ¤ zero	9Cj:
precedenti	9EXN
precedenti :	>GSP
precept	EF>d
precetto	9<>i
precio	MF8^
precio de	_^85
predial	=<]O
prefetto	@ONW
prega	@T;a
prega di	@T;a
preghiamo _ non	@]FN
preghiamo _ pagare	CNcB
preghiamo di non	@]FN
preghiamo di pagare	CNcB
prei	Q:HZ
prelevata	lDK1
prelevata _ conto	XDV:
prelevata dal	]ER:
prelevata dal conto	XDV:
prelevati	bH>A
prelevati _ paypal	bH>A
prelevati da	bH>A
prelevati da paypal	bH>A
prelevato	a;R5
prelevement	b1j(
prelevement _ #	b1j(
preleveremo	pC26
preleveremo _ #	bHB?
preleveremo ¤	bHB?
preleveremo ¤ #	bHB?
preleviamo	eIA7
prelievo	l2.F
prelievo #	hE2;
prelievo # #	hE2;
prelievo _ #	iE4:
prelievo automatico	eH>8
premi	FJBb
premie _ #	GHaE
premie _ meer	=WUC
premie _ op	hD2<
premie _ ¤	VJS@
premie basisverzeker	C@D_
premie kan	KLj2
premie niet	=VYA
premie niet meer	=WUC
premie verschuldigd	K_L4
premie wordt	iE?:
premie ¤	GHaE
premie ¤ #	GHaE
premier	U9SN
premier _ de	;HcE
premier semestre	RG@X
premio _ #	EBCa
premio _ dal	dBB;
premio _ dovuto	Jd<@
premio _ pagare	?7f=
premio _ è	SBc8
premio da	6aa1
premio da pagare	?7f=
premio netto	>D>b
premio non	EVW:
premio viene	UM^>
premis	Ci;:
premium :	EH=d
premium : ¤	FH=d
premium _ #	@AAf
premium _ due	JXT9
premium _ from	fDI2
premium _ longer	1Ya5
premium by	>Kn4
premium collect	cK>?
premium is	fSG;
premium is due	JXT9
premium no	1Ya5
premium no longer	1Ya5
premium notice	BR>^
premium now	>Gj7
premium of ¤	:GYR
premium withheld	TJT9
premium withheld from	TJT9
première	V6M[
prend	];FM
prend _ le	=F^M
prend _ à	cEJ4
prend effet	BIf:
prend effet le	BIf:
prendra	DIdG
prendra effet	EJi=
prenotazione	ZZJ=
prenotazione _ è	G@ZJ
prenotazione non	G@ZJ
prenotazione non è	G@ZJ
prepagato	Y8a<
prepagato esaurito	<<e@
prepaid	f2a+
prepaid package	^A]3
prepar	:HKi
prepar _ #	=JLe
prepare	5@k<
prescripción	@^?H
prescrita	Di;3
prescritti	KU_9
prescrizione	D@Ja
present _ again	dMX8
present it	dMX8
present it again	dMX8
presenta	:PFa
presentar	b>2a
presentar el	dD9M
presentare	:Ah<
presentarsi	MC@c
presentata	Y;RJ
presentato	@=bE
presentazione	FFd<
presente	%QUZ
presente _ annulla	J@f?
presente _ documento	DCbB
presente _ factura	;GeF
presente _ sostituisce	@9l9
presente _ è	;u<*
presente atto	LK:d
presente avviso annulla	KCc@
presente esta	IGa>
presente este	FDh3
presente este documento	FDh3
presente fattura	CW[0
presente fattura è	Gd?<
presente la	2@Za
presente sollecito	CDi8
presidente	87<m
presso	b=BE
presso _ banca	^KI:
presso la	dGF8
presso qualsiasi	GJd<
prestación	_@W-
prestation	9W:b
prestazione	[+VH
prestazione _ carico	iD5C
prestazione _ coperta	<Bf9
prestazione a	iD5C
prestazione a carico	iD5C
prestazione in	bI@E
prestazione non	6;t(
prestazione non coperta	<Bf9
prestazioni	@??f
presupuesto	.^QG
presupuesto _ de	@c@A
presupuesto _ no	In55
presupuesto aceptado	73aW
presupuesto de	Ii>5
presupuesto no	IT4]
prev	GGIa
preventivo	<aOD
preventivo _ non	L_F@
preventivo _ è	NbED
preventivo accettato	A4m6
preventivo di	Hj7:
preventivo non	Ji9;
preventivo non è	NbED
previa	7:r6
previo	i1Y4
previou	(#oY
previou _ and	H?f;
previou _ ¤	07|"
previou balance	*.hU
previou balance ¤	07|"
previou bill	A2gN
previou read	LK9b
previsto	a;6W
prezzo	e6,P
pric	D@?e
price	a2=T
price :	aHAF
price _ #	dC<C
price for	GGaF
price is	cLH>
price ¤	6D>k
price ¤ #	6D>k
prij	R;;a
prima _ #	UN?[
prima _ :	QB6c
prima _ del	aKD>
prima _ la	GLd?
prima della	>Ra9
prima en	FLh9
primary	>=@i
prime	^JR?
prime :	D?aA
prime : #	D?aA
prime _ #	D?aA
prime _ due	Ke=:
prime due	L@aD
prime n'est	H]@K
primer	X3NJ
primer _ #	<D_L
primera	I<Ac
primero	R<e<
principal	4'lT
principal _ interest	KL@a
print	.^IP
print #	>GNc
print _ #	AFMb
print on	HJb?
prion	<WKQ
prion _ nous	=SUJ
prion de	<WKQ
prion de nous	=SUJ
pris	ZDP@
pris _ charge	a7KE
pris en	a7KE
pris en charge	a7KE
pris fin	BX_8
prise	@3aP
prise _ charge	B>UT
prise _ compte	JLaD
prise en	@3aP
prise en charge	B>UT
prise en compte	JLaD
priv	>?Ae
priva	@aV4
priva _ effetto	DcB>
priva _ valore	J?d=
priva di	@aV4
priva di effetto	DcB>
priva di valore	J?d=
private	=;Gi
privatperson	FDa@
privatrechnung	?6i>
privo	?kN1
privo _ effetto	GeB9
privo _ valenza	GBa@
privo di	?kN1
privo di effetto	GeB9
privo di valenza	GBa@
prix	GN@b
prix _ litre	DD@a
prix _ vente	]FT5
prix de	]FT5
prix de vente	]FT5
prix du	BG<e
priya	DECd
prière	?G]O
prière de	?G]O
prlv	aAQ0
pro	-mN:
pro _ #	?1[U
pro _ :	GBj2
pro _ destinée	EaAE
pro _ du	GEaE
pro _ expédition	ACbA
pro _ for	GcBD
pro _ invoice	JcAG
pro _ ne	FaCK
pro _ niet	Ga>D
pro _ not	Ln0G
pro _ t	IbG>
pro bono	@f>8
pro forma	5g^/
pro forma #	?1[U
pro forma destinée	EaAE
pro forma du	GEaE
pro forma expédition	ACbA
pro forma for	GcBD
pro forma invoice	JcAG
pro forma ne	FaCK
pro forma not	Ln0G
pro formafactuur	:qE-
probate	??ZO
proberen het	>JfH
procede	=dG;
procede _ cobro	Df=:
procede su	Fc>A
procedere	>Hl7
procedere _ fermo	IKf9
procedere _ tale	AKdA
procedere a	CJi8
procedimento	>a=L
procedimiento	78VT
procedimiento _ apremio	FFd;
procedimiento de	FFd;
procedimiento de apremio	FFd;
proces	?HL[
proceskosten	Z>GN
process	NS=[
prochain	g7GF
prochain _ :	jL@6
prochain _ le	cNN=
prochain contrôle	3DEi
prochain prélèvement	jKA5
prochain prélèvement :	dMB<
prochaine	09]d
prochaine _ vers	4@Ek
prochaine facture	9A_X
prochaine relève	<GHc
prochaine échéance	NKX@
procédure	CBCa
producto	B?@e
professional	ECBc
professionnelle	:9=j
profit	C_>G
proforma	"~V"
proforma #	4?m5
proforma :	DHaG
proforma _ #	F7q/
proforma _ für	Hc7F
proforma _ la	@aC=
proforma _ non	Jb=K
proforma aceptada	>2j:
proforma del	MNa?
proforma del #	MNa?
proforma no	:p1C
proforma non	Df;I
proforma per	Ac?=
proforma per la	Ac?=
proforma rechnung	BaX6
proforma sin	Ig8F
proformarechnung	,oR+
program	DaT8
programado	_I?C
programado _ #	_I?C
promedio	G;@e
promedio #	G;@e
promis	AEAb
pronto	4?Ce
pronto pago	6DG_
proof	:?ZY
propane	C@Gd
properti	;=e=
property	?FOa
property :	IJHa
property _ #	CIHe
property _ :	NF_>
property _ paid	_I<L
property tax	@9^Q
property tax :	NF_>
propietario	MY=^
proposta	KH>b
proprietario	WZK1
proprietà	DDDb
proprio	A<QZ
proprio archivio	D>aB
propriétaire	6;Oh
propriété	FF=c
prossima	<>S^
prossima bolletta	>IeK
prossima rata	?Mg=
prossima revisione	?FDa
prossimo	]:HK
prossimo _ #	WD?O
prossimo _ :	aLL@
prossimo _ in	XL>X
prossimo addebito	eJE;
prossimo addebito :	aLL@
prossimo prelievo	eD<?
prot	@>Gg
protect	F@Fa
protection	JE@_
prova	7WZA
prova _ pagamento	D>e9
prova _ stampa	IaB;
prova dell'avvenuto	D>e9
prova dell'avvenuto pagamento	D>e9
prova di	IO@V
prova di stampa	IaB;
provid	a:Ba
provider	fF8@
provinciale	>@:h
provision	2/gQ
provision _ #	<Dc@
provision _ charg	@C@f
provision insuffisante	:Cf?
provision sur	AF@d
provision sur charg	DGDa
provision versée	UD_6
provisión	a?L4
provisión _ fondo	a?L4
provisión de	a?L4
provisión de fondo	a?L4
provveda	5Fm>
provvedere	?FUW
provvedere _ bonifico	@IaD
provvedere con	@IaD
provvedere con bonifico	@IaD
provvedere entro	KJ;e
provvederà	fL<>
provvedimento	0aS8
provvedimento del	;c?<
provveduto	B>Ja
provveduto _ pagamento	IFf>
provveduto al	HDj7
provveduto al pagamento	IFf>
proximité	GJf:
prozesskostenhilfe	KCb=
prueba	<gK6
prueba grati	JEj9
prueba no	B?VT
pruett	^>>J
prämie	ca?8
prämie wird	T^;E
prämienverbilligung	?>j6
préalable	aI?K
préautorisé	^2k#
préautorisé :	F@c>
préautorisé _ #	oA36
préautorisé dpa	iJ9>
préautorisé en	AEaB
préautorisé le	mA57
préautorisé le #	mA57
précomptée	PB[=
précomptée _ votre	PB[=
précomptée sur	PB[=
précomptée sur votre	PB[=
précédent	49[[
précédent :	;Jg?
précédent : zero	;Jg?
précédent _ zero	;Jg?
précédente	./{0
précédente :	GBf>
précédente : #	GBf>
précédente _ #	GBf>
prélever	jBG)
prélever votre	HGaB
prélevé	v>Z"
prélevé :	=Mh9
prélevé _ #	uA<.
prélevé _ le	VM];
prélevé _ votre	aMJC
prélevé en	eME;
prélevé le	uA<.
prélevé le #	uA<.
prélevé sur	LL_>
prélevé sur votre	aMJC
prélevée	mDI.
prélevée _ #	^IU6
prélevée en	dIA<
prélevée le	^IU6
prélevée le #	^IU6
prélevée par	gH>>
prélève	mG86
prélèvement	V<_D
prélèvement #	RH^?
prélèvement :	PAeA
prélèvement : non	@Dr)
prélèvement _ !	=Je>
prélèvement _ #	^@GG
prélèvement _ :	iAV0
prélèvement _ en	ELo-
prélèvement _ et	AGk6
prélèvement _ l'échéance	aB=L
prélèvement _ la	<Mi@
prélèvement _ le	T<l"
prélèvement _ ne	cFI;
prélèvement _ non	7CcJ
prélèvement _ novembre	hL<=
prélèvement _ rum	dN<C
prélèvement _ sera	aC8X
prélèvement _ somme	:Lh=
prélèvement _ votre	7OjG
prélèvement _ vous	D>g5
prélèvement _ à	;GM_
prélèvement _ été	BKdG
prélèvement a	BKdG
prélèvement a été	BKdG
prélèvement automatique !	=Je>
prélèvement automatique et	FHe=
prélèvement automatique ne	gF;A
prélèvement d'échantillon	4<8k
prélèvement de	II9_
prélèvement de #	@LFb
prélèvement de novembre	hL<=
prélèvement du	2DT^
prélèvement du #	2DT^
prélèvement débutera	LNaB
prélèvement impossible	9<l.
prélèvement la	:Lh=
prélèvement la somme	:Lh=
prélèvement le	o=+A
prélèvement le #	~?,"
prélèvement mensuel	K;ZJ
prélèvement ne	?CIa
prélèvement rejeté	18lD
prélèvement rejeté le	4?q,
prélèvement sepa	~F0"
prélèvement sepa rum	hN<B
prélèvement sur	aA]0
prélèvement suspendu	FMn-
prélèvement à l'échéance	aB=L
présent avis	V7i1
présentation	6JaE
présentation _ cette	@ERW
présentation _ la	D@e?
présentation de	7<bM
présentation de cette	@ERW
présentation de la	D@e?
présente	MI;f
présente _ reste	=LJ[
présente facture	aY=O
présente facture reste	?LG]
présentée	aCS5
présentée _ comptoir	bHA=
présentée au	bHA=
présentée au comptoir	bHA=
prévoyance	K@MZ
prévu	^>9H
prêt	P=KZ
próxima	U9QO
próxima _ :	PC?Y
próxima _ de	8CBg
próxima cuota	;Kg<
próxima junta	7CBh
próximo	b6e+
próximo _ #	hC?7
próximo _ :	oF73
próximo _ automático	dKB>
próximo _ se	NDc:
próximo cobro	eGA;
próximo recibo	d>^0
próximo recibo se	REZ@
próximo vencimiento	[Lc9
ps	IB>d
pu	18mK
pu _ prélevée	<Ji7
pu _ votre	??OW
pu prélever	HGaB
pu prélever votre	HGaB
pu être	9Kl9
pu être prélevée	<Ji7
public	V5<d
public _ du	FIa@
public accompagné	FIa@
public accompagné du	FIa@
public library	GCJa
public ou	KN?^
publicado	E:Ea
pudimo	-At<
pudo	D9o4
pudo _ en	GIaB
pueda	IDg5
puede	8EP^
puede _ con	EJ@a
puede _ el	F=n5
puede _ en	=DCe
puede _ por	<GXP
puede pagar	:EFa
puede pagar en	KL<a
puede pagar por	<H[M
puerta	;ACh
puerto	<;Dk
pugh	ECGa
puis	8?T[
puis _ la	FFc<
puis envoyez	FFc<
puis envoyez la	FFc<
puissance	E<Ce
pulizia	7:@n
pullman	6BHa
pump	=:Ak
pump _ #	EEHa
pune	@@Cg
punti	4;=l
punto	F,J_
purchas	7<?j
purchase	]?:Q
purchase _ #	CFIa
purchase of	BEEd
purchase of #	CFIa
pure	3v46
pure questo	:l>2
purse	_J<G
put	aDHI
put _ bill	F>f8
put _ on	SJ@]
put _ one	aWE;
put _ wrong	FU[=
put it	BF@e
put the	aSX4
put the wrong	FU[=
put this	YIX7
put this one	aWE;
put your	]DP@
può	/=Xa
può _ con	;KRZ
può _ il	>BcC
può _ in	II<e
può _ l'addebito	=Ik2
può _ la	@GVN
può _ pagato	FIh8
può essere pagato	FIh8
può pagare	=J?f
può pagare con	=MVU
può pagare in	ML9e
pv	EHDa
pyjama	<KFi
pym	DDDc
páguelo	:IhE
páguese	DDBd
páguese ante	KHCa
père	?C_K
pénalité	?2eN
pénalité _ retard	A5cM
pénalité de	A5_Q
pénalité de retard	A5cM
période _ #	<K?n
période du	KL@d
période du #	KL@d
périscolaire	8l45
póliza :	?E@f
póliza _ #	;==j
póliza _ de	>_>W
póliza _ el	8_^9
póliza anulada	IaO3
pública	TZ;M
pünktlich	=GYZ
q	?CDa
qm	<<Dh
qr	"3Xh
qr _ im	DF8f
qr code	=D@g
qr einzahlungsschein	=DRV
qr rechnung	:BQ]
qty	?>Af
qu'une	FJi6
quale	<=XU
qualora	<>@d
qualora _ già	>AE_
qualsiasi	@E]M
quand	9<QZ
quand même	;AaG
quando	;=Gf
quanto	a3W=
quanto dovuto	a6W?
quartal	M3^I
quarter	3D3u
quarter #	?LGe
quarter _ #	=LIf
quatorze _ pour	IHf8
quatorze jour	IHf8
quatorze jour pour	IHf8
quatre	A86n
quayside	F>F^
que	V?:c
que _ #	EI>c
que _ a	a?;M
que _ abonarlo	EJaC
que _ al	_@M@
que _ de	>L_U
que _ el	L;=h
que _ en	G?[O
que _ la	A=_K
que _ moitié	?KbD
que _ nada	aBCG
que _ ningún	f=A<
que _ no	C^4[
que _ nos	Aa?N
que _ pagar	KKb?
que _ por	aCEG
que _ se	MD;_
que _ usted	=CP[
que _ vous	a>a5
que abonar	X@Ba
que abonar nada	aGEC
que abone	IL=d
que cargaremo	dMCE
que cargaremo en	dMCE
que corre	=L^U
que debe abonarlo	EJaC
que debe pagar	KKb?
que deberá	@El7
que dejó	b@K5
que dejó al	^GH@
que el	1H[d
que ha	CGf;
que hacer	U7RN
que hacer nada	U7RN
que ingresar	YR=P
que ingresarla	;Hn2
que je	aD?D
que je vous	bEB>
que la	A:[W
que la moitié	?KbD
que le	i4G=
que lo	?a8W
que no	2K6j
que no nos	B]@M
que pagar	kB=2
que pagarla	3Ua0
que pagarlo	Bb<M
que pasaremo	k@=6
que realizar	bBBB
que realizar ningún	aFBG
que sigue sin	FEaD
que tenía	RKT>
que tiene	aK?C
que vous	;:^O
que ya	Hb:K
que ya no	Lb>?
queda	?WVC
queda _ efecto	GnC0
queda _ el	B<h;
queda _ la	Lc?D
queda _ por	B<f8
queda anulada la	Lc?D
queda pendiente	B;i9
queda pendiente el	B<h;
queda sin	GjA=
queda sin efecto	GnC0
quedamo	=Ld@
quedan	N<a<
quedan #	U<c0
quedan # ¤	3@p;
quedan _ pagar	>ObK
quedan _ ¤	1?gI
quedan por	>ObK
quedan por pagar	>ObK
quedará	:8Y_
quedará anulada	JBn1
quede	9Kl3
quel	IMaB
quella	-TeL
quella giusta	<^S<
quello	5SKX
querflöte	ABAe
queri	>HEf
quest'anno	9ZKS
quest'anno la	@?WW
questa	JSd'
questa _ la	7?gJ
questa _ non	EXT:
questa _ è	cJ?<
questa bolletta	X[H2
questa fattura	_^=4
questa somma	D]L7
questa è	;=fH
question	;;Bk
question sur	BCBa
questo	OgI3
questo _ :	U7a:
questo _ non	Y]>=
questo avviso	M[=W
questo bollettino	Vb9>
questo foglio	9cQ;
questo mese	5Em?
questo sollecito	ACl2
qui	h.-Y
qui _ ce	_I?E
qui _ à	7LIa
qui paie	gG=9
qui reste	7LIa
qui reste à	7LIa
qui sera	j9<7
qui sotto	ELh9
qui vous	^=FK
quien	V99f
quien no	ICAa
quietanza	w*P'
quietanzata	x9F"
quietanze	@@k5
quincena	U@TK
quincenal	fD:<
quindici	CLd;
quindici giorni	CLd;
quintanilla	<=Eg
quispe	:8=l
quitt	f:9I
quittance	@3eU
quitte	aW:/
quittung	89q1
quota #	=ZX?
quota _ #	F=aK
quota _ da	>7k8
quota _ trattenuta	_G?F
quota _ è	SZJ;
quota a	:KdO
quota associativa	aI@B
quota di	@ZLJ
quota di #	J>c?
quota fissa	>;>e
quota non	<aI>
quota non è	=aPA
quota sindacale	aAO6
quota sociale	[EW<
quota variabile	ABEa
quotation	;l:5
quote	3RWO
quote _ #	B2ZO
quote only	Jp/=
quote part	;:]O
quotient	GaCD
quotient familial	GaCD
qué	8<Pa
qué _ un	=Aj6
qué es	=Aj6
qué es un	=Aj6
québec	=@De
r	UA5Z
r #	AR,g
r # #	LN9[
r # a	DBKd
r :	>MLd
r : #	>MLd
r _ #	FL:b
r _ a	DBKd
r _ d	e?U/
r i	e?U/
r i d	e?U/
r ¤	BHIa
r ¤ #	BHIa
ra	LN4^
rabatt	A[V7
rabatt _ ¤	13r>
rabatt zero	13r>
rabatt zero ¤	13r>
raccomandata	CB?d
radiologist	E@?d
rag	<:@j
rahmen	VA=W
rais	7aLA
rais _ error	CcC=
rais a	@=[W
rais in	CcC=
rais in error	CcC=
ramené	6k=6
ramené à	6k=6
ramonage	;9?k
ran	[KW;
randonneur	TD[4
randonneur _ trésorier	TD[4
randonneur le	TD[4
randonneur le trésorier	TD[4
rang	??Ah
rappel	0-0z
rappel _ #	CC8i
rappel de	AGAa
rappeler	FE>a
rappeler votre	FE>a
rapport	1@Xa
rapporto	:;bU
rata	V:CZ
rata #	]>6P
rata # #	iH98
rata # di	aI<F
rata _ #	c@AD
rata _ da	@Li9
rata _ di	aI;H
rata _ il	9JAh
rata _ viene	<KWP
rata condominiale	aLCE
rata entro	CMJb
rata entro il	CMJb
rata la	CKc?
rata non	=JZO
rata non viene	<KWP
rata unica	>HRY
rate #	VB:]
rate # eur	ELDa
rate :	>C[P
rate _ #	I>.r
rate _ eur	ELDa
rate _ scadute	GDaK
rate _ this	]GQ:
rate _ ¤	EK?d
rate da	DM@b
rate for	AMFc
rate già	KDcB
rate già scadute	KDcB
rate invoice	C?Cf
rate ist	CGq.
rate notice	;a>D
rate on	UE@Y
rate on this	]GQ:
rate residue	9hD8
rateizzazione	=:cG
raten	VF+h
raten zu	IMBa
ratenzahlung	:4XZ
ratepayer	?BZT
rather	:GOZ
rather we	INd<
ravalement	:<;n
ravenna	ZS=O
rawcliffe	>=9k
ray	7:?l
raymond	@;?d
rc	@CQZ
rd	Q>CV
rd #	<LHh
rd _ #	:JIf
rd part	9MNi
re	DK0k
re :	;>;j
re _ #	?[CO
reach us	@EXU
read	"L[W
read #	B@El
read :	5<l9
read _ #	2EBt
read _ :	FLFa
read you	KEb@
read your	Ad@<
ready	,4Hm
ready and	IHj5
real	6WWG
real invoice	La?D
realice	_MD>
realice ningún	_MD>
realizado	m_90
realizado _ #	qB65
realizado el	oBA3
realizado el #	qB65
realizar	dB@A
realizar _ trámite	aFBG
realizar ningún	aFBG
realizar ningún trámite	aFBG
reason	>>ZU
rebate	4;hJ
rec'd	<HEa
recall	:b;E
recargo	*JdM
recargo _ #	JD4k
recargo _ la	F2s.
recargo _ principal	J5p4
recargo anulado	N8i;
recargo condonado	Cbe/
recargo de	B52s
recargo del	LE6h
recargo del #	LE6h
recargo pero	IEc>
recargo pero la	IEaA
recargo por	:cH>
recaudación	??Ee
receipt	>IeC
receipt _ bill	@EI^
receipt and	IHd?
receipt for	DEa@
receipt of	;3WZ
receipt of bill	@EI^
receiv	H<La
receiv # dec	:KaI
receiv :	>MXP
receiv _ #	@C@m
receiv _ :	>H_J
receiv _ dec	:KaI
receiv _ january	hJ?7
receiv _ payment	<EYL
receiv _ thank	aC6L
receiv _ to	<Lf<
receiv _ you	CM6k
receiv _ zero	3=t%
receiv after	HL;f
receiv by	1CT]
receiv thank	CM6k
receiv thank you	CM6k
receiv this	KKh6
receiv up	<Lf<
receiv up to	<Lf<
receiv with	YC6O
receiv with thank	aC6L
receiv your	3@SY
receiv your payment	<EYL
receiv ¤	.:aY
receiv ¤ #	<H9i
receiv ¤ zero	3=t%
receive	DTe8
receive _ good	HKe:
receive _ payment	JMb=
receive your	EIn4
receive your good	HKe:
receive your payment	JMb=
recepción	[:AW
reception	17cO
recesso	;?Q[
recesso _ ¤	KDb?
recesso anticipato	H@bC
recesso anticipato ¤	KDb?
recett	Db=H
recett _ par	GaBB
recett annulé	Fc?A
recett annulé par	GaBB
recette	GbBA
recette annulé	IfBD
rechazada	'2kU
rechazado	"6~%
rechazado _ el	;CcD
rechazado _ su	5IkC
rechazado el	8Ej7
rechazado en	7KhJ
rechazado en su	7KhJ
rechazado por	6Bm9
rechazado por el	;CcD
rechazó	8FdH
rechnen	cDCG
rechnen wir	ZET:
rechnet	lF92
rechnung #	&HhD
rechnung # #	/aCP
rechnung # vom	HQ>]
rechnung _ #	1REa
rechnung _ an	_2U0
rechnung _ bereit	aD>C
rechnung _ bezahlt	cL;E
rechnung _ bitte	CcD;
rechnung _ die	DEb:
rechnung _ direkt	h?7B
rechnung _ durch	Ga>H
rechnung _ frühere	C8h<
rechnung _ gegenstandslo	?i<@
rechnung _ hinfällig	BaAD
rechnung _ ihrem	dHBD
rechnung _ ihrer	EDaD
rechnung _ irrtümlich	CcA?
rechnung _ jahre	JJ@]
rechnung _ noch	B>e>
rechnung _ nur	UDZ9
rechnung _ sie	<c^%
rechnung _ storniert	?aDI
rechnung _ unsere	E?aE
rechnung _ vom	HQ>]
rechnung _ wir	9gN2
rechnung _ ¤	GFbB
rechnung an	QB^9
rechnung bezahlen	BJbE
rechnung die	B2o8
rechnung die frühere	C8h<
rechnung ersetzt	@.s8
rechnung ersetzt die	E6j=
rechnung ersetzt unsere	E?aE
rechnung für	A^6[
rechnung geht	b;M2
rechnung geht an	a?P7
rechnung geht direkt	_J@D
rechnung ging	aS?9
rechnung hinfällig	Bo40
rechnung in	CAe=
rechnung ist	LdG6
rechnung ist gegenstandslo	?j;A
rechnung ist hinfällig	BaAD
rechnung ist noch	B>cA
rechnung können	AaN/
rechnung können sie	AaN/
rechnung nicht	;DcC
rechnung nr	=IKa
rechnung nr #	@KL]
rechnung nur	<aLG
rechnung selbst	HAcA
rechnung und	IKbC
rechnung vollständig	ZY;D
rechnung vom	?DNa
rechnung vom #	@FOY
rechnung weg	Fb>B
rechnung wurde	^c>2
rechnung wurde durch	Ga>H
rechnung wurde storniert	?aDI
rechnung zero	EGbC
rechnung zero ¤	EGbC
rechnung zwei	JJ@]
rechnung zwei jahre	JJ@]
rechnungen	><XS
rechnungsbetrag	_9.e
rechnungsbetrag #	B@Ab
rechnungsbetrag :	=F<f
rechnungsbetrag : #	=F<f
rechnungsbetrag _ #	NE9b
rechnungsbetrag _ bereit	fD;A
rechnungsbetrag wurde	Sa;B
rechnungsdatum	U7.a
rechnungsdatum #	T>8U
rechnungsdatum :	8B@j
rechnungsdatum : #	8B@j
rechnungsdatum _ #	8B@j
rechnungskopie	46hK
rechnungskopie _ noch	IDn.
rechnungskopie betrag	HGa?
rechnungskopie original	LJ^<
rechnungskorrektur	4u?%
rechnungskorrektur :	=Ya<
rechnungsnummer	8;9l
rechnungsstorno	5s8*
rechnungszeitraum	<ECe
rechnungszeitraum :	<ECe
rechnungszeitraum : #	<ECe
rechnungszeitraum _ #	<ECe
recht	2+Xf
rechtbank	@E@b
rechter	D>PX
rechtsbehelf	B>]L
rechtsbehelfsbelehrung	B?Dc
rechtskräftig	EBi=
rechtsschutzversicherung	e@P2
rechtsschutzversicherung _ unsere	aBU5
rechtstreek	~3*%
rechtstreek _ bij	aHC<
rechtstreek _ de	gG7>
rechtstreek _ het	YBT6
rechtstreek _ ons	o>55
rechtstreek _ uw	i>><
rechtstreek aan	gBB7
rechtstreek aan de	gG7>
rechtstreek aan ons	gE;>
rechtstreek bij	eC=C
rechtstreek bij uw	eC=C
rechtstreek gedeclareerd	aHC<
rechtstreek gedeclareerd bij	aHC<
rechtstreek met	eB>?
rechtstreek met het	aEAD
rechtstreek naar	aKBC
rechtstreek naar uw	aKBC
rechtstreek van	bBAB
recibamo	AGf;
recibe	IB:f
recibida	>^@V
recibida no	?aEH
recibido #	aE8V
recibido :	<Li8
recibido : #	<Li8
recibido _ #	W?LJ
recibido _ pago	V4ON
recibido _ ¤	3BYV
recibido el	Q8EX
recibido el #	SE5U
recibido el pago	D=QU
recibido su	X=QF
recibido su pago	X=QF
recibido zero	7Fk>
recibido zero ¤	7Fk>
recibimo _ pago	hL:F
recibimo su	[HP@
recibimo su pago	hL:F
recibir	<>Mb
recibirá	8Gn2
recibo #	D3Af
recibo # ¤	LFbB
recibo :	Y6RK
recibo : #	a@S;
recibo _ #	^3QG
recibo _ a	W=HY
recibo _ alquiler	IF@]
recibo _ comedor	=>J]
recibo _ de	Qg5U
recibo _ domiciliado	:Ck:
recibo _ el	W8SN
recibo _ en	aOBK
recibo _ favor	EaG9
recibo _ la	@Ci@
recibo _ no	WBS;
recibo _ olvídese	GJaG
recibo _ pasará	SJ<U
recibo _ por	7aJ[
recibo _ se	@ObA
recibo _ su	kB5M
recibo _ ¤	<;q:
recibo a	iH5F
recibo a su	jH6E
recibo anulado	Jb?I
recibo anulado por	Jb?I
recibo bancario	ZHZ(
recibo dado	Jo57
recibo dado de	Jo57
recibo de	CM-m
recibo de su	YK>W
recibo del	R:b<
recibo devuelto	A"v8
recibo devuelto #	E@i7
recibo devuelto el	aGH;
recibo domiciliado	_=T,
recibo domiciliado :	GFb7
recibo domiciliado no	^EI@
recibo en	TEX:
recibo girado	eJ<B
recibo girado a	eJ<B
recibo lo	hF:=
recibo no	63gX
recibo no domiciliado	:Ck:
recibo por el	P;KY
recibo por favor	EaG9
recibo que	aW7W
recibo rellene	CGcC
recibo se pasará	SJ<U
recibo sin	E]P;
recibo y	AEu/
recibo y olvídese	GJaG
recibí	u711
recibí en	q<;,
reckon	DDDb
reclaim	9Kh>
reclama	<VaF
reclamación	C@YR
reclamación no	EDc;
reclamar	<:_S
reclami	FJ:f
reclami :	IMAa
reclamo	;1Z[
reclamo _ sospende	GGg5
reclamo non	GGg5
reclamo non sospende	GGg5
recoger	XHS@
recoger el	XHS@
recogida	94Mf
recommandé	A?=h
reconduction	e?B?
reconduit	ND:_
reconexión	9A4n
reconnaissance	?=Ka
reconnaissance _ l'infraction	@@OU
reconnaissance de	@@OU
reconnaissance de l'infraction	@@OU
reconocida	[EO>
record	<fHE
record _ #	Bb<I
record _ stub	G>m3
record for	FACb
record only	Bd>>
record return	G>m3
record return stub	G>m3
record show	DFCa
recordamo	KI;_
recour	E@@g
recouvrement :	GHBa
recouvrement : #	GHBa
recouvrement _ #	GHBa
recouvrement _ cette	DWY<
recouvrement _ lsv	cDO3
recouvrement de	DWY<
recouvrement de cette	DWY<
recouvrement direct	cDO3
recouvrement direct lsv	cDO3
recover	q7U#
recover _ payroll	nF=.
recover _ pension	T?a>
recover from	_>U5
recover from pension	T?a>
recover this	DEc<
recover via	gG@6
recover via payroll	gG@6
recovery	ABBd
rectificativa	0c^%
rectificativa :	FAf:
rectificativa _ #	Bi2E
rectificativa _ a	DHi9
rectificativa _ anulación	Lh5J
rectificativa _ la	;Ia<
rectificativa por	?q2=
rectificativa por anulación	Lh5J
rectificativa r	Bi2E
rectificativa r #	Bi2E
rectificativa total	DIh9
rectificativa total a	DIh9
rectificative	:@r0
rectificative _ à	CKk5
rectificative à	CHaA
recuerde	>CaK
recuerde _ la	@DcD
recupero	3^BV
recupero crediti	>:SY
recupero ticket	;b8I
recurr	^FY6
recurr _ payment	KNg9
recurr card	KNg9
recurr card payment	KNg9
recurrente	b4Q)
recurrente _ :	F9d1
recurrente _ su	lF6F
recurrente a	z@%>
recurrente a su	lF6F
recurrente activo	fH:=
recurso	2U^@
recurso :	?aN6
recurso : se	?aN6
recurso _ la	C=f<
recurso _ se	<_S0
recurso _ suspende	KGc@
recurso desestimado	KBf5
recurso no	KGc@
recurso no suspende	KGc@
recurso y	FQY>
recurso y se	FQY>
reddito	JKd=
redeem	ULP<
redeem _ gift	ULP<
redeem from	ULP<
redeem from gift	ULP<
reden	68_M
redenen	HDg<
redevance	Z<<[
redevance du	aF>D
reduc	FIh:
reduc by	OMd=
reducción	45Id
reducción _ #	:;Cc
reed	e0a"
reed _ ¤	1EmF
reed betaald	K<]+
reed betaald ¤	1EmF
reed voldaan	q=*A
reembolsará	>Jk3
reembolso	O6^B
reembolso _ su	@Ih@
reembolso a	DJdC
reembolso a su	DJdC
reembolso de	CGh3
ref	i23L
ref #	X@GN
ref # #	'CGz
ref :	6GFc
ref _ #	^89Q
ref mandato	jB;:
refaite	>a@U
refer	4Co9
refer _ payer	7Gl:
refer to	5Dp5
refer to payer	7Gl:
reference	8=<o
reference _ #	9CCh
referencia	K8Ff
referencia #	HLAc
referencia # #	HLAc
referencia _ #	CIAh
referr	dA?=
referti	^H?S
referto	;B_Q
refund	HaZ:
refund _ amount	aCJ@
refund _ full	?cC>
refund _ your	d;@G
refund _ zero	=&xJ
refund in	?cC>
refund in full	?cC>
refund this	bCAF
refund this amount	bCAF
refund to	YZ-;
refund to your	e9=F
refund you	FGo/
refund ¤	=&xJ
refund ¤ zero	=&xJ
refundable	FE9i
refus	)(~"
refus _ the	=1p>
refus _ your	>Me=
refus by	>Me=
refus by your	>Me=
refus the	?A[L
refuse	7;Cl
refusé	3"u:
refusé _ la	4@ZX
refusé _ prise	@LbE
refusé la	@LbE
refusé la prise	@LbE
refusée	""~9
refusée _ #	.5gD
refusée _ l'urssaf	CFaA
refusée _ la	<Aj5
refusée _ votre	7FMa
refusée le	.5gD
refusée le #	.5gD
refusée par	-/mK
refusée par l'urssaf	CFaA
refusée par votre	7FMa
reg	?CGd
reg #	CIMa
regalo	h"U/
regard	98Ah
regatta	JYV>
regatta _ not	JYV>
regatta did	JYV>
regatta did not	JYV>
regel het	GKb<
regel het in	GKb<
regelt	f>8F
regional	>@Ad
regionale _ la	YK[8
regione	aA<Q
register	4<5t
registrada	aKBA
registrata	]>W9
registrata scaduta	?E_C
registrati	EFa@
registratie	Gb8Q
registration	RS3U
registration _ #	<:Ei
registration _ on	:CKi
registration fee	c_:1
registration renewal	A>Ga
registrato	AlD8
registrazione	Ki<?
reglamento	7?<l
regler	a1j(
regler _ le	m6/6
rego	>@?j
rego #	DGJa
regola	=EWT
regolamento	GH>b
regularización	N8e;
regularizar	IIf9
regularizar su	IIf9
rehearsal	;FHf
rehm	h96?
reichen	?EdC
reichen sie	9FcI
reichen wir	WLY?
reicht	B?SS
reicht nicht	CCh<
rein	=6d=
rein netto	=6d=
reisbureau	bBD:
reisebüro	cFI4
reisebüro hat	cFI4
reissu	:Vi.
reizen	RaJ=
reizen _ reken	SJZ@
reizen op	SJZ@
reizen op reken	SJZ@
reject	05p=
rejet	:P^F
rejet _ prélèvement	@Bj5
rejet de	8Dp3
rejet de prélèvement	8Cn4
rejeté	':jS
rejeté _ #	3>m;
rejeté _ votre	6Hs-
rejeté le	3>m;
rejeté le #	3>m;
rejeté par	3F^U
rejeté par votre	6Hs-
rejetée	9'x,
reken	eQS.
reken :	IHb:
reken : ¤	IHb:
reken _ #	CW1d
reken _ de	V?[;
reken _ hoeft	9fDF
reken _ je	XDX2
reken _ naar	VBT<
reken _ niet	CaH?
reken _ per	@aJK
reken _ te	;Hh=
reken _ van	k?<6
reken _ ¤	IHb:
reken af te	;Hh=
reken afschrijven	8Jl=
reken bij	[J>Y
reken deze	=[ZB
reken gaat	aAR9
reken gaat naar	VBT<
reken geboekt	bJI@
reken gebracht	aU?,
reken gehaald	cI@?
reken ik	Fd>;
reken ik niet	Fd>;
reken is	<a;a
reken is per	@aJK
reken u	;bIL
reken u hoeft	;bIL
reken van	jN?8
reken van #	?_>N
reken van de	S@^<
reken van je	eF;=
reken werkgever	Y<V:
reken worden	O=a@
reken zelf	HDaB
rekenen	[;8g
rekenen _ de	NO?a
rekenen vanaf	NO?a
rekenen vanaf de	NO?a
rekeninghouder	94q4
rekeningnummer	=EST
rekent	MjB+
relance	5YJQ
relance :	E]8Y
releas	99hH
releas on	D<e<
release	;CYN
release the	?Hd;
relevé	@SGa
relevé _ #	AHIc
relevé _ compteur	FEIa
relevé de	>^>W
relevé du	=BEi
relevé du #	AHIc
relevé réel	?AGc
rellenar	CHc>
rellenar _ entregar	HLa?
rellenar y	GLc>
rellenar y entregar	HLa?
rellene	@Gh>
rellene _ impreso	CGcC
relève	8CAh
remain	8Gt6
remain _ #	=?Bg
remain _ is	IMb8
remain _ property	DF@b
remain _ to	FMf;
remain _ your	AFbC
remain _ ¤	-3y,
remain balance	,3qA
remain balance is	IMb8
remain balance ¤	.3u/
remain from	AFbC
remain from your	AFbC
remain outstand	B?h7
remain payable	;<s0
remain responsible	JMa?
remain ¤	>?Ce
remain ¤ #	>?Ce
remainder	9<aK
rembour	_>V5
rembourse	9DWU
remboursement	R=QQ
rembourser	9i<3
remboursera	6It7
remboursera _ présentation	CMaI
remboursera ensuite	DMg;
remboursera sur	<KfI
remboursera sur présentation	CMaI
rembourseron	?Df@
rembourson	LIe:
remboursé	3Wt%
remboursé par	DBa@
remboursée	=EgA
remboursée par	=EgA
remettre	@H=h
remgeld	+0z,
remgeld _ laste	@Jb@
remgeld ten	@Jb@
remgeld ten laste	@Jb@
remi	SV>S
remi à	a@O9
reminder	126t
reminder _ #	DAAd
reminder _ your	CLCa
remise	(eQA
remise #	@cD6
remise # %	@cD6
remise _ %	@cD6
remise _ accordée	<n/8
remise _ de	Ec@?
remise _ sur	F5l8
remise _ totale	Ka=C
remise gracieuse	>[]0
remise gracieuse accordée	Ce8B
remise gracieuse totale	Ka=C
remise totale	>k76
remise totale accordée	Ae;<
remise totale de	GaC?
remit _ #	@GUQ
remit by	>EVR
remit by #	ILaB
remitt	,rK,
remittance	a?MA
remov	+yG4
remov from	=g4J
removal	A=Ce
remplace	;+{2
remplace _ du	K>dA
remplace _ facture	H5mB
remplace _ précédente	<=i5
remplace celui	K9dF
remplace la	=0v5
remplace la facture	H5mB
remplace la précédente	<=i5
remplacement	;;Bl
remplacé	5fW6
remplacé _ celui	Fe?=
remplacé par	7_^1
remplacé par celui	Fe?=
remplacée	?p85
remplacée _ la	@o85
remplacée par	?p85
remplacée par la	@o85
remplissez	MJd<
remplissez _ formulaire	MJd<
remplissez le	MJd<
remplissez le formulaire	MJd<
rend	9DaL
render	Aa=Q
rendez	Q8TS
rendez _ annulé	MBg>
rendez _ non	K>k4
rendez vous	Q8TS
rendez vous annulé	MBg>
rendez vous non	K>k4
rendu	7O>d
renew	dE=J
renew _ #	hIO6
renew on	gJP7
renew on #	aJP=
renewal _ void	A>d>
renewal is	A>d>
renewal is void	A>d>
renewal notice	@a?E
renonce	=h8?
renoncer	KAd;
renoncer au	KAd;
renonciation	JST>
renonçon	4t3.
renonçon _ recouvrement	Ea@D
renonçon au	>h<8
renonçon au recouvrement	Ea@D
renonçon aux	Gd<?
renonçon à	=aG@
renouvellement	cNH?
renovable	CDCa
renovable _ %	DECa
renovación	fEX0
renovación _ #	jHD6
renovado	LK=]
rent	I7Oc
rent _ #	>J?i
rent _ :	0MHo
rent _ be	;NaL
rent _ ¤	IL>b
rent account	?KGc
rent for	aI:Q
rent is	QJ8a
rent receiv	aOH=
rent ¤	BLBh
rent ¤ #	BLBh
renta	)ZKX
renta del	9LKd
rental	_>EI
rental #	:L?i
rental _ :	>M=g
rental _ be	aNBD
rental will	aNBD
rental will be	aNBD
rente	^70^
rente einbehalten	dC@<
rentrée	>EMa
renueva	eKAB
renuncia	?aAP
renuncia a	?aAP
renunciamo	Bk57
renunciamo a	Gg::
renvoyer	HIaC
reopen	GMd=
repa	<:=p
repa _ #	CD<k
repa annulé	GEh5
repa du	MNCa
repa du #	MNCa
repair	[7AW
repairer	]GN=
repairer direct	]GN=
reparación	dJM-
reparación _ de	?GcD
reparación _ garantía	_ON,
reparación en	_ON,
reparación en garantía	_ON,
reparación fuera	?GcD
reparación fuera de	?GcD
reparatie	UPQ@
repartidor	_;L6
repayment	IEAa
replac	.Ot/
replac _ invoice	@Ck0
replac _ one	JBaF
replac by	:oD1
replac by invoice	Jm59
replac our	B=f;
replac the	J?aF
replac the one	JBaF
replace	A@9j
replace _ ¤	EC:f
replacement	6Y0h
replacement :	FA8j
replacement : ¤	FB9h
replacement _ ¤	B@6k
reply	AC>e
report	67Gj
report _ #	FLAb
report and	FHAa
reporté	cDA=
reporté sur	cDA=
reposición	=T9f
reposición _ el	HJ=c
reposición en	FZ=X
representation	HLb4
reprint	?;n3
reprise	@DEc
reprise des	CKJa
représenté	_A8T
représenté _ #	gK9B
représenté le	gK9B
représenté le #	gK9B
requerimiento	8T9c
requerimiento _ pago	?TA[
requerimiento de	?TA[
requerimiento de pago	?TA[
request	@>hC
request _ a	KGf9
request premium	KaJ=
requiere	Fd3U
requiere pago	;eCC
requir	aT/S
requir to	BOJa
reserva	5GTa
reservar	M<a:
reserve	FFCb
reserve fund	FFHa
reserver	08fY
resi	?8ba
residencia	TFa2
resident	+WZI
resident's	@IaC
residente	5:Ta
residue	9hD8
residuo	G'SY
residuo _ #	):x3
residuo _ zero	rC+B
residuo ¤	_7X/
residuo ¤ #	"<{2
residuo ¤ zero	rC+B
resign _ #	GXY?
reso	FJ@c
resolución	;a=Z
resolución _ #	Cd@<
respect	:6Zc
respinta	>:l6
respinto	"0~F
respinto _ banca	/DPe
respinto _ sua	?KdG
respinto dalla	"Bj_
respinto dalla banca	/DPe
respinto dalla sua	?KdG
respinto la	E<cA
responsabile	<<?g
responsabile del	BCCa
responsable	P=3d
responsibility	I8VV
responsibility _ zero	nE1F
responsibility ¤	a@H?
responsibility ¤ zero	nE1F
responsible	:<_N
responsible _ the	BBg;
responsible for	@AeB
responsible for the	BBg;
rest	,1rA
rest _ #	@ANX
rest _ voor	>J_E
rest ist	>KKZ
rest komt	<@j7
rest of	B>[N
rest zahlbar	<Fp0
rest ¤	D@^E
rest ¤ #	D@^E
resta	3%mQ
resta _ #	3IdT
resta _ a	?Ig8
resta _ pagar	>Jf<
resta _ pagare	@3aR
resta _ suo	8Hm8
resta _ ¤	eG>I
resta a	4FM]
resta a suo	8Hm8
resta da	@3^Q
resta da pagare	@3aR
resta la	7Kk9
resta por	4Eo4
resta por pagar	>Jf<
resta sospesa	<FLY
resta zero	xH'=
restado	@Dd>
restamo	b?O:
restamo _ la	b?O:
restamo de	b?O:
restamo de la	b?O:
restano	2)y=
restano #	<If@
restano _ #	@/s3
restano _ a	?IaI
restano _ pagare	AHdB
restano da	>CYT
restano da pagare	AHdB
restano ¤	@/s3
restano ¤ #	@/s3
restant _ #	%2u7
restant due	H;m6
restant van	<Ak4
restant ¤	]/Z5
restant ¤ #	%2u7
restante	99_G
restante _ #	99ZK
restauration	A?De
restauration scolaire	FBFc
restbedrag	3[]=
restbetrag	PNZ=
restbetrag #	.;pC
restbetrag # ¤	/GnF
restbetrag _ #	:[ZA
restbetrag bis	KEc;
restbetrag von	=aSC
restbetrag von #	=aSC
restbetrag zero	v@,6
restbetrag zero ¤	nF0J
reste	H5WU
reste #	6AaL
reste # ¤	7BaK
reste _ #	26eN
reste _ :	=]CT
reste _ par	AKf;
reste _ régler	:FMZ
reste _ votre	WD7[
reste _ zero	lA71
reste _ ¤	7BaK
reste due	=/w*
reste dû #	58gH
reste dû :	=]CT
reste dû par	ELaA
reste dû zero	lA71
reste exigible	IEb?
reste à	N@HY
reste à régler	:FMZ
reste à votre	WD7[
resteert	?=i;
resteert _ #	?=i;
resteert ¤	?=i;
resteert ¤ #	?=i;
restent	5:dI
restent _ votre	=Og:
restent dus	D<ZN
restent à	=Og:
restent à votre	=Og:
restentgelt	B=]I
restentgelt bis	B=]I
restera	>N^P
resterende	3[YA
resterende schuld	F^T8
resterende termijnen	@YZ6
restforderung	:;q.
restituire firmato	AIaD
restituito	5hH8
restitutie	CJf7
restituzione	AIi5
restituzione del	AIi5
restituée	=f>1
restlaufzeit	B=WU
restlichen #	INf9
restlichen # ¤	INf9
restlichen _ ¤	INf9
restmüll	GELa
restmüll #	GELa
restmüll # l	GELa
restmüll _ l	GELa
resto	"9yK
resto _ a	HMa?
resto a	,>pB
resto de	3CaQ
restock	GDg8
restock charge	GDg8
restschuld	?^4I
restzahlung	=@De
resté	9:o4
resté _ suite	BCaB
resté sans	BCaB
resté sans suite	BCaB
restée	GDe;
resuelve	CGa>
result	@@=f
resumen	HC;^
retain	?9k<
retain _ invoice	D@bB
retain this	@;h<
retain this invoice	D@bB
retainer	R6c<
retainer _ #	^C=Q
retainer exhaust	.Gx)
retard	5RF]
retard :	DI1m
retard _ #	EJ0n
retenido	k@?6
retenido _ la	aEE@
retenido _ su	dED9
retenido de	fCB;
retenido de la	aEE@
retenu	u;6/
retenu _ la	dF<E
retenu _ le	fF>:
retenu _ votre	^EM;
retenu sur	o=>2
retenu sur le	fF>:
retenu sur votre	^EM;
retenue	p6G2
retenue #	ALIa
retenue _ la	^IV:
retenue _ salaire	UEZ5
retenue _ vos	UF@S
retenue sur	s6D'
retenue sur salaire	UEZ5
retenue sur vos	UF@S
retiene	d;L6
retiene _ su	_<T5
retiene de	e;N2
retiene de su	_<T5
retira	Ce5E
retirada	?b:D
retirada de	GCBa
retirado	6r)7
retiramo	@i=1
retiro	EHEa
retiron	;n08
retiré	Gj18
retirée	Bi:4
retour	?4kC
retour #	I@Ja
retour # #	>BAe
retour _ #	;B=h
retourner	DCm8
retourniert	8@Ec
retourné	6>p,
retourné _ provision	AAg8
retourné sans	AAg8
retourné sans provision	AAg8
retrait	e3P?
retrait _ #	mC<5
retrait _ le	iB::
retrait de	qF7-
retrait de #	qF7-
retrait préautorisé	_=[2
retrait préautorisé le	iB::
retro	BFEa
retta	QdU/
retta _ #	=BFb
retta _ nido	RBV?
retta del	RBV?
retta del nido	RBV?
retta gennaio	9BJi
retta massima	G@e:
rettifica	<Ei:
rettificata	/jB1
return	-5Rf
return _ #	4DSa
return _ fee	@Ll5
return _ to	?KaG
return _ with	D?[N
return _ you	JJa@
return _ your	@E<f
return _ ¤	?GOW
return and	H@UR
return by	BDDa
return check	@GUO
return it with	JNc=
return nsf	?Go0
return payment	=I]K
return payment fee	AMn2
return stub	F?TS
return stub with	F?TS
return this	FHaF
return to you	JJa@
return unpaid	*Hp9
return unpaid #	?LbA
return with	HJ7g
return with your	JL9e
reus	AINb
reus #	AINb
reus # #	AINb
reus _ #	AINb
rev	BBEa
revenu	68jC
revenu impayé	<Dl5
revenue	341v
revers	"yh"
revers #	6t2-
revers # #	=k:8
revers _ #	=k:8
revers _ full	8g>>
revers in	8g>>
revers in full	8g>>
reversal	2v/+
reverse	6>bW
review	9]IN
review _ the	H@aE
revis	4Pi1
revis bill	6/n>
revisione	?FDa
revisión	+a6Y
revoca	6Do3
revoca _ mandato	<Gh:
revoca del	<Gh:
revoca del mandato	<Gh:
revoca della	BId?
revocare	>Kj<
revocata	"mr"
revocato	"Ru4
revocato _ #	:FQ_
revocato il	:FQ_
revocato il #	:FQ_
reward	477p
rezeption	kJ>4
reçu _ #	L=9d
reçu _ :	7Za3
reçu _ la	AHl2
reçu _ règlement	bHM.
reçu _ sera	@BSS
reçu _ titre	BcB=
reçu _ ¤	5Dp=
reçu aprè	>Bh7
reçu au	BcB=
reçu au titre	BcB=
reçu le	M@FY
reçu le #	M@FY
reçu votre	aDIG
reçu votre règlement	bHM.
reçu vous	a?[<
reçu zero	5Dp=
reçu zero ¤	5Dp=
reçu à	7@J]
reçue	9@aK
reçue dans	:@aH
rg	6VSR
rg #	6VSR
rhône	[:BM
rhône énergie	9??i
ri	;Al7
ri ba	=Cm2
rib	48t9
ribera	WC=[
ricalcolo	;Cj7
riceve	4BcQ
riceve un	GDbA
ricevere	AGFa
riceverà	Ff<D
riceverà _ nuova	Hc?@
riceverà una	Gb?I
riceverà una nuova	Hc?@
ricevimento	7AeF
ricevimento _ presente	KN<d
ricevimento della	HL7h
ricevimento della presente	KN<d
ricevuta	%DbS
ricevuta _ erogazione	@h:6
ricevuta _ versamento	B=f;
ricevuta di	2Vn"
ricevuta di erogazione	@h:6
ricevuta di versamento	B=f;
ricevute	D_O=
ricevute _ il	D_O=
ricevuto	g6I8
ricevuto _ #	FL_?
ricevuto grazie	wH+1
ricevuto il	ZEN:
ricevuto il #	FL_?
ricezione	<Ke<
richiamo	7>8o
richiedere	>Hf>
richiedere l'addebito	AJa@
richiesta	,h@Q
richiesta _ pagamento	Gi=8
richiesta di	@gD?
richiesta di pagamento	Gi=8
richiesta è	Cc5M
richiesto	?bY(
riconosciuta	?RaA
riconosciuto	8=fA
riconsegna	=I_I
ricordi	FIfC
ricordiamo _ il	GLa@
ricordiamo che il	GLa@
ricordo	;gA7
ricorrente	fDI1
ricorso	8YWE
ricorso _ dal	BT[:
ricorso _ la	J_H8
ricorso _ prefetto	G:NY
ricorso _ sanzione	IYN@
ricorso _ sospende	JGaC
ricorso accolto	Dp,=
ricorso non	JGaC
ricorso non sospende	JGaC
ricorso respinto	F8p3
ricovero	?J_I
rid	p#o"
rid _ attivo	=Kl5
rid _ valuta	bD<@
rid attivo	kD66
rid bancario	jA-;
rid non	=Kl5
rid non attivo	=Kl5
ridge	?>Dd
ridotta	B7PX
riduzione	<5eI
riduzione del	<=o1
rien	|a".
rien _ faire	TBZ?
rien _ la	hG8A
rien _ le	9aDP
rien _ payer	_R7<
rien _ régler	qJ.=
rien _ verser	fH9=
rien ne	<a>T
rien pour	>gB8
rien pour le	CbD=
rien verser	e==>
rien à	|H)3
rien à faire	TBZ?
rien à la	hG8A
rien à payer	_R7<
rien à régler	qJ.=
rien à verser	fH9=
rientra	DbC>
riesgo	>:PZ
rifiutata	%5q9
rifiutato	)AwE
right	R4QU
right one	G;f<
right to	@AQW
rijden	=?<f
rilasciata	XCS2
rilevata	=FIh
rilevata #	EGJa
rilevato	I:4j
rimandato	DKe<
rimandato _ l'addebito	DKe<
rimandato indietro	DKe<
rimandato indietro l'addebito	DKe<
rimborsa	&4uI
rimborsa solo	=FJ]
rimborsabile	=@YR
rimborsare	CJe<
rimborsato	7aLC
rimborseremo	9@m.
rimborso	Y6V=
rimborso _ fondo	CMcA
rimborso _ sua	=IeC
rimborso al	CMcA
rimborso al fondo	CMcA
rimborso alla	=IeC
rimborso alla sua	=IeC
rimborso del	k;B/
ring	D=SX
ring _ on	;EAh
ring _ or	^M[6
ring _ with	ILk4
ring us or	^M[6
rinnova	aIHD
rinnovo	U=f0
rinnovo _ :	bM<C
rinnovo _ automatico	aN@G
rinnovo _ suo	6Cm3
rinnovo automatico	[GY:
rinnovo automatico :	bM<C
rinnovo non	AJcB
rinuncia	5l::
rinuncia _ studi	KEaC
rinuncia agli	KEaC
rinuncia agli studi	KEaC
rinuncia al	6n3;
rinunciamo	=s1.
rinunciamo _ di	Af9>
rinunciamo all'incasso	Af9>
rinunciamo all'incasso di	Af9>
rinunciare	K:WW
rioolheff	L9;i
ripam	^?L;
riparazione _ garanzia	[VD8
riparazione fuori	>K^K
riparazione fuori garanzia	>K^K
riparazione in	bX88
riparazione in garanzia	bX88
riparto	.>An
ripresentato	[GL@
riscaldamento	7<6o
riscatto	a@=G
rischio	FA=c
riscontro _ #	JKd=
riscossione	?@WQ
riscosso	Z@NM
rise	=FGe
riservata	=B]M
risico	@3j>
risico #	<AZK
risico _ ¤	LFi1
risk	DICb
risolto	JK@a
risparmia	8HaL
risparmia #	>NWT
risparmia # ¤	>NWT
risparmia _ ¤	>NWT
risulta	C)Nc
risulta _ alla	<HJa
risulta _ pagata	<CaN
risulta _ saldata	^C=a
risulta _ suo	@H_O
risulta ancora	>>VZ
risulta già	RC>]
risulta non	<Ag>
risulta pagato	:Eg;
risultano	AA2m
risultava	>IaK
ritardo	@<N^
ritardo _ #	F?d?
ritardo _ applicati	LK>_
ritardo saranno	LK>_
ritardo saranno applicati	LK>_
ritenuta	:Mm5
ritenute	8:k7
ritirata	"~D"
ritirato	_@L>
ritirato _ #	DDaF
ritiriamo	Eg@8
ritprij	W>RJ
ritprij _ #	aFS5
ritprij ¤	aFS5
ritprij ¤ #	aFS5
riuscito	D=l4
river	@=@g
rivolga	==@d
road	87:r
rocío	DAGa
rodrigo	=?@g
rogamo	BaJI
rogamo _ la	KY]5
rogamo _ tenga	FZS?
rogamo haga	Ga:V
rogamo no	E^N;
rogamo no tenga	FZS?
rogamo que	FEFa
rohrreinigung	[HM?
roll	PA>[
roll #	9FJh
roll # #	:FKf
roll _ #	6AFj
roma	=CIg
roma #	@LOb
rompa	:m94
rompa _ factura	=e@>
rond	iBA>
rond #	cA>A
rond _ #	dHM5
rond de	cIM6
rond de #	aIO6
roof	;:>l
roof _ #	CCCa
roof ¤	CCCa
roof ¤ #	CCCa
room	H9Gd
room _ rout	[GX<
room tax	[GX<
room tax rout	[GX<
rosa	N5:c
rosario	?>?f
rose	FFGe
rossi	ZLM@
rosso	6:k:
rosso _ #	6:k:
round	>IAd
rout	[GX<
rout _ master	[GX<
rout to	[GX<
rout to master	[GX<
router	A@VQ
row	>CBk
royal	E>F^
royalti	[AT>
rp	BEFa
rs	@<@p
rs #	A=@n
rs # for	:MIg
rs _ for	:MIg
rsa	UCY>
rt	7@@i
rt #	5@Ao
rubinetto	9AGf
rubén	;BFf
rue	:?=i
rue des	BCCb
rue du	BFDa
rufen sie	@EMZ
rufnummer	DHHa
ruitschade	d?I8
ruitschade :	d?I8
ruiz	DGCa
rule	?5T]
rule #	G:^K
rum	tFJ)
rum #	fLC9
rum # fr	aMM?
rum _ #	nFQ.
rum _ fr	aMM?
rum cop	FG_?
rum cop #	FG_?
run	E8>g
run _ on	aJBC
run out	<HaM
rundfunkbeitrag	aN]-
runn	=ZGR
runs	]B2T
runs _ #	BMKa
runs _ the	cM:I
runs on	fM<=
ruolo	@H<g
rural	=G@c
rut	>@?g
rut #	EFLa
ruth	<;Bi
règle	x<>#
règle directement	mC>4
règle par	9Ih;
règlement : chèque	9KZQ
règlement : prélèvement	kM;@
règlement : virement	=Ie?
règlement _ #	>FBd
règlement _ chèque	3CUY
règlement _ croisé	G8WR
règlement _ le	8A>k
règlement _ par	aL=N
règlement _ prélèvement	rM5=
règlement _ virement	=Ie?
règlement attendu	?^BN
règlement le	<NbO
règlement par chèque	=BPX
règlement par prélèvement	gM;B
règlement à	aI@S
réception	N3ZP
réception de	9@[V
réclamation	<9aM
réclamation _ dispense	LFa>
réclamation _ la	IHg5
réclamation ne	HAn/
réclamation ne dispense	LFa>
réclamation ne vous	MIa?
réclamé	4m8:
réel	=ADe
réell	6@aH
réf	:@Cg
référence	?9Fi
référence _ l'avis	ACBa
référence client	>Mc@
référence de	ACBa
référence de l'avis	ACBa
régie	<5Ck
régl	aAQ0
régl :	aAQ0
régler	;HaR
régler #	@K]K
régler # ¤	BLd?
régler :	MOa?
régler : #	LOa?
régler _ #	KNc>
régler _ cabinet	HNa@
régler _ ci	L=cJ
régler _ l'arrivée	TDW;
régler _ le	TF>_
régler _ somme	HK?d
régler _ vos	HLg:
régler _ ¤	BLd?
régler au	@LaA
régler au cabinet	HNa@
régler celle	L=cJ
régler celle ci	L=cJ
régler cette somme	HK?d
régler par la	FJf=
régler par le	aJBA
régler par vos	HLg:
régler pour	EJ;g
régler pour le	FKAc
régler à	LCd2
régler à l'arrivée	TDW;
réglez	2CcM
réglez la	>IYQ
réglez nous	=Fj8
réglon	UHV?
réglon _ garage	UHV?
réglon le	UHV?
réglon le garage	UHV?
réglé	Y2IH
réglé _ #	COj6
réglé _ carte	eK;D
réglé _ cb	aJBF
réglé _ facture	ICaJ
réglé _ temp	L?cC
réglé _ ¤	3Cn=
réglé cette	ICaJ
réglé cette facture	ICaJ
réglé directement	dJ9D
réglé entre	L?cC
réglé entre temp	L?cC
réglé par	sE/:
réglé par carte	eK;D
réglé par cb	aJBF
réglé zero	3Cn=
réglé zero ¤	3Cn=
réglé à	iLS,
réglée	H5aQ
réglée par	hH3C
régularisation _ charg	W^V7
régularisation de	aDE=
régularisation des	7a]9
régularisation des charg	7a]9
réjean	DBEb
réparation	Z.SN
réparation _ garantie	b3R8
réponse	<E=h
réseau	A@Be
réserve	?Cj9
réservé	9FcC
résidence	<>=i
résidence les	CEEa
résidence secondaire	HHEa
résiduell	=AEg
résiliation	L6VT
résiliation anticipée	JGh7
résilier votre	LKf5
résilié	=XXE
résilié _ de	HFbE
résilié le	E;YS
résilié le #	E;YS
résilié merci	HFbE
résilié merci de	HFbE
rétractation	5nJ2
rétractation enregistrée	>k7;
rétracter	IJa@
révoquée	7>l5
révoquée _ #	:>h;
révoquée le	:>h;
révoquée le #	:>h;
rééditée	=/n@
rôle	;<9o
rôle _ #	?H<i
rückforderungsbeleg	@WXC
rückfragen	HF?c
rückgabe	4<iC
rücklastschrift	-*s5
rücklastschrift #	C>l3
rücklastschrift _ #	:6w(
rücklastschrift _ deckung	DFa>
rücklastschrift mangel	DFa>
rücklastschrift mangel deckung	DFa>
rücklastschrift vom	@<m2
rücklastschrift vom #	@<m2
rücklastschriftgebühr	)9~"
rücklastschriftgebühr _ #	>Wd8
rückmeldefrist	^F=I
rückmeldung	;=aR
rückseite	L4QX
rückstand	9;1q
rückzahlung	8Dj5
s	I8:o
s #	]/DP
s _ #	=_7c
s _ a	>@]N
s _ c	FCCb
s _ p	ZG:V
s a	36Rh
s l	aA0T
s n	FCCb
s n c	FCCb
s p	>?aO
s p a	>@]N
s v	aH@J
s v p	aH@J
s ¤	?C<k
s ¤ #	@D>i
s'est	G?m4
s'il	?DGa
s'élève	CIAb
s'élève _ #	CIAb
s'élève à	CIAb
s'élève à #	CIAb
sa	S6>a
sa charge	iDC/
sabato	@B<f
sabato #	EF@b
sacco	@DGa
sache	CD@a
sachen	<<?e
sachspende	-y/)
said	;ABe
saint	56<r
sainte	?AAd
saisie	VP>V
saisie administrative	bJ?D
saisir	GH?a
saison	76>m
saison #	ABIf
sala	785s
salaire	c<L=
salari	p7E0
salari _ mogelijk	=H_I
salari niet	=H_I
salari niet mogelijk	=H_I
salario	d:>@
salarié	aCR?
salda	n@@0
salda la	YKQ?
saldada	p</0
saldare	,7mB
saldare entro	GJAb
saldata	k9M3
saldate	mF5I
saldato	l?A,
saldo	^9[=
saldo _ #	*%jR
saldo _ :	4Jl9
saldo _ de	Ia?C
saldo _ el	fF;=
saldo _ favor	Q5YC
saldo _ il	GGBb
saldo _ la	_E7T
saldo _ su	M^E?
saldo _ uw	LB=[
saldo _ zero	Ug>)
saldo _ ¤	(1hJ
saldo a	TJa4
saldo a favor	R8a2
saldo a su	M^E?
saldo anterior	-0bU
saldo anterior zero	02t-
saldo chf	^F@I
saldo chf zero	^F@I
saldo con	kH==
saldo de	:WIT
saldo della	T>]?
saldo finale	_@O3
saldo in	9DIc
saldo insuficiente	64i=
saldo nihil	^RC;
saldo ontoereikend	<9l:
saldo op	A@ZX
saldo pendiente	QA_6
saldo pendiente :	4Jl9
saldo precedente	9Cj:
saldo precedente ¤	9Cj:
saldo zero	aC@K
saldo ¤ #	30bN
saldo ¤ zero	_V=@
sale	X72j
sale _ #	<GFg
salida	7_7^
salió	;G_V
salle	A>Ac
saludo	C=Bb
salutation	?<Ce
saluti	R21d
salvatore	:;@j
salvo	L@j7
salvo _ fine	HKe8
salvo buon	HKe8
salvo buon fine	HKe8
salón	C=Cf
same day	@F]L
samedi	@;;j
samedi #	E@Ae
samen	G81q
samira	B;<g
sample	-~-"
sample bill	<p=+
san	23;r
sanatorio	_G@N
sancion	AAaN
sancionador	>k:3
sanción	D_Q9
sanción _ #	FQY>
sanción de	=GN]
sanción de #	FQY>
sanción se	aL?I
sandra	>??g
saneamiento	BABd
sanita	^DY/
sanitaria	>;Cc
sanitario	V?U=
sanitario nazionale	dE8G
sankt	?=:k
sans	IeAH
sans _ :	Kc?C
sans _ ;	LK?c
sans _ avis	HD:f
sans _ comptable	JaB@
sans _ de	P8aF
sans _ ni	;E^L
sans _ plier	IKaB
sans _ veuillez	HXT?
sans action	PK]@
sans action de	PK]@
sans autre avis	JF;d
sans effet	G^S9
sans frai	dA5T
sans intervention	hI:=
sans intervention de	hI:=
sans le	IKaB
sans le plier	IKaB
sans limitation	IAaC
sans limitation de	IAaC
sans objet	=~<"
sans provision	?@k4
sans règlement	;<[S
sans suite	?iJ-
sans valeur	FeJ8
sans valeur comptable	JaB@
santa	4:<p
santa _ s	>KBb
santi	D@@b
santé	;>Pa
santé solidaire	HGaA
sanzione	1KRW
sanzione confermata	@5j;
sara	G=k9
saranno	=4q8
saranno applicati	LK>_
sarl	;?3l
sarà	^/WC
sarà _ a	<H]Q
sarà _ dal	WJa9
sarà _ dalla	TIW>
sarà _ in	^;]1
sarà attiva	BLbA
sarà attiva dalla	BLbA
sarà ripresentato	[GL@
sarà scalato	QI_:
sarà scalato dal	QI_:
sarà trattenuta	XB^6
sat	7W8e
sat #	7>;p
satisfecho	aCK:
satisfi	gJ@=
satispay	[@RG
saturday	GACd
sauer	?>Dg
sauf _ franchise	>OcB
sauf la	>OcB
sauf la franchise	>OcB
save	0AYW
save #	;FLX
save _ #	7IfD
save ¤	7IfD
save ¤ #	7IfD
saved	^Ga+
saved _ your	TM[:
saved card	gNC=
saved in	^KX7
saved in your	TM[:
saving account	YLW>
say	WD?T
says	8@Hd
says this	@K_E
sbagliato	AfB9
scad	T@;V
scad #	VC=Q
scad # #	VC=Q
scad _ #	VC=Q
scade	4?7p
scade _ #	9C;k
scade il	9C;k
scade il #	9C;k
scadenza	Z7AW
scadenza #	Q9SP
scadenza # #	a>QD
scadenza _ #	^=DL
scadenze !	GJg;
scaduta	*.mH
scaduta _ #	:HMa
scaduta il	<CHa
scaduta il #	:HMa
scaduto	5>_V
scala	BBBb
scalata	r1@1
scalata dal	q9/5
scalati	gE>8
scalati dal	dEA<
scalato	e4X,
scalato _ credito	fC<;
scalato dal	c:S0
scalato dal credito	fC<;
scalato dal suo	aJBM
scale	?<:i
scaliamo	cID<
scaliamo _ carta	aIE>
scaliamo dalla	aIE>
scaliamo dalla carta	aIE>
scan	>UPT
scannen	BF<d
scartata	CUX8
scartata _ sdi	CUX8
scartata dallo	FM]=
scartata dallo sdi	FM]=
sceglie	EHj3
scelto	P?RQ
scelto _ in	YDP9
scelto l'addebito	YDP9
scelto l'addebito in	YDP9
schade aan	VI8_
schadenersatz	>:Ec
schadevergoed	C56k
scheck	<;j7
scheck _ nur	BBb>
scheck werden	BBb>
scheck werden nur	BBb>
schedul	j;a,
schedul #	mD46
schedul # #	cG6A
schedul # february	dIJ<
schedul _ #	m>S0
schedul _ date	<LFf
schedul _ february	dIJ<
schedul for	jE6:
schedul for #	bIB@
schedul read	@LEe
schedul withdrawal	[CY:
schedul withdrawal #	[CY:
schedule	7?Fd
schelden	9hJ/
schelden we	9hJ/
scheldt	Af;:
scheldt _ de	Af;:
scheme	Na9A
schijf	A@Ac
schlichtungsstelle	H<=f
schlussrechnung	8/t9
schon	h31U
schon _ :	^K=N
schon bezahlt	hJ8G
schon bezahlt :	^K=N
school	P.Ja
school bus	aHE@
school fees	S=:^
school meal	GEg:
school trust	UEX8
schoolreisje	>^CV
schoolreken	U9=Y
schoonmaak	?;=g
schort	A8VQ
schort _ betal	C;MY
schort _ betalingsverplicht	JGf:
schort de	B8UQ
schort de betal	C;MY
schreiben	7U<c
schreiben _ #	I^@H
schreiben _ als	I@bD
schreiben _ maschinell	MC9f
schreiben bitte	HVS@
schreiben bitte als	I@bD
schreiben vom	I]@K
schreiben vom #	I^@H
schreiben wurde	LA9e
schreiben wurde maschinell	MC9f
schreinerei	B>Ed
schriftelijk	7AKd
schriftelijk of	?K^J
schriftelijk te	MH>a
schriftlich	B@9h
schrijf	KIa@
schrijft de	GEa?
schrijven	q@U"
schrijven _ #	iE@9
schrijven _ af	eCT3
schrijven _ bedrag	NJ=Z
schrijven _ de	BHg?
schrijven _ gewoon	aHBC
schrijven _ het	RK^7
schrijven _ rond	iM9H
schrijven _ vanaf	SLU<
schrijven de	lE>6
schrijven dit	QE<W
schrijven het	dG<C
schrijven we	tBI"
schrijven we vanaf	ALaC
schrijven wij	JDc1
schrijven wij af	EKaA
schrijven wij het	<NeG
schuld	=U=Z
schuld is	Ca;R
schuldeiser	>>Bd
schulden	a49a
schule	SC;]
schulgeld	;6>i
schuljahr	DBBa
schäden	CE9g
schäden die	EH>b
schön	A??b
schüler	A?8h
schülerin	@@?f
schülerin :	@@?f
science	C<Be
scolair	]KK:
scolaire	7:6r
scolarité	>AJa
scolastica	O<VR
scolastico	K>QV
sconto	*E^P
sconto #	EVR:
sconto # %	EVR:
sconto _ %	EVR:
sconto _ ¤	92n=
sconto zero	92n=
sconto zero ¤	92n=
scoperta	@<P^
scorso	_F;K
scout	8ADe
scratch	@H<g
screen	>EHe
scritto	>AMa
scrivi	??Db
scuola	C6Fk
scuolabu	<CAg
scusiamo	EeB7
sdd	u/n"
sdd _ #	Z<f,
sdd _ attivo	@Jc>
sdd a	bM@?
sdd da	GHa?
sdd del	NI]=
sdd del #	NI]=
sdd il	fH>@
sdd il #	fH>@
sdd insoluto	':z,
sdd mandato	t:+3
sdd mandato #	dJ?>
sdd non	<Ii7
sdd non attivo	@Jc>
sdd respinto	4D[a
sdi	5TWJ
sdi _ considerarsi	HaAA
sdi da	HaAA
sdi da considerarsi	HaAA
se _ #	5HcD
se _ a	[A6b
se _ al	Q>aD
se _ aparte	;If>
se _ attivato	2JnF
se _ automáticamente	nL4D
se _ cada	VN:a
se _ cargará	@NaE
se _ cargo	kH<5
se _ chequ	F=s&
se _ cobrado	[NL@
se _ cobrará	aXF@
se _ de	rC1?
se _ del	^A>U
se _ descontará	_HE@
se _ devolucion	L>Ca
se _ el	[UQ<
se _ en	G?_N
se _ già	=A^K
se _ igual	ECd7
se _ l'addebito	>MJZ
se _ la	@^]2
se _ nada	GhA8
se _ non	BC;e
se _ paso	QKa@
se _ podido	AEe@
se _ reembolsará	@Lj6
se _ sin	Db;I
se _ sola	eLE@
se _ solo	jE8;
se _ un	HJ/o
se _ una	C?fA
se _ y	K_=O
se _ ¤	eM>A
se _ è	E;_M
se adeudará	eJA8
se adeudará en	eJA8
se admiten	J=Ca
se anula	H?g8
se anula el	KDaA
se carga	mF86
se cargan	RI]7
se cobra	TTa0
se cobra el	HEj6
se cobra igual	ECd7
se cobrará	d^;1
se cobrará en	aKA@
se debita	_>:S
se debita de	T?;[
se debitará	gKE;
se deja	Eg?<
se deja sin	Eg?<
se descontará	[H>R
se descuenta	aBM<
se descuenta de	aEH@
se devolverá	GJh7
se emitió	Ee??
se emitió por	FcB?
se estima	IZ]/
se exige	@Ra1
se exigirá	KJBa
se factura	I@g8
se girará	]^@8
se ha	F;_P
se ha attivato	2JnF
se ha cobrado	[NL@
se ha già	=A^K
se ha podido	AEe@
se hace	nE99
se hace cargo	hH?5
se han	hD9@
se hará	[JM=
se hizo	Ib<K
se il	2<bM
se la	F[0g
se le	gUE5
se le cargará	@NaE
se le cobrará	aXF@
se le descontará	_HE@
se lo paso	QKa@
se mantiene	D5g?
se non	;5Ra
se paga	,Ay7
se paga en	6Kk>
se pagan	7MZ]
se pasa por	aFY/
se pasará al	YI9P
se pasará por	=BgA
se pudo	EBg9
se reclama	KY>X
se renueva	aLAF
se resuelve	CGa>
se retiene	c<P2
se retiene de	c<P2
se retira	Ce5E
se règle	8Ig=
se règle par	9Ih;
se suspendió	CaN4
se sustituye	Ja?E
se sustituye por	Ja?E
se terminant	aKM<
se terminant par	aKM<
season	.]QI
season ticket	=ab+
seat	LBBb
sech	7@Ma
sech monate	BKDa
sech teilbeträge	BMg9
sech wochen	HDBa
second	3>:v
second _ :	JLBa
second _ of	IMDb
second _ on	CKEa
second _ ¤	DMHb
second half	EG?e
second instalment	@F]N
seconda	89Kc
seconda rata	2>Q]
secondaire	HHEa
secondary	5?aI
secondo	aH;Y
secretary	?=Bg
secretaría	3:dS
secrétariat	EAAb
section	76Oh
secure	K@b>
security	R=XH
security benefit	eK;A
sede	8=W]
see	Qy4.
see #	<jB5
see _ #	6v3+
see _ on	8>bQ
see cn	Cc>=
see cn #	Cc>=
see the	FABb
see you	D@Da
seen	6CBl
segreteria	57Hg
segue	29o-
seguirà	J;YZ
seguito	L?XN
seguito di	PBa;
segunda	=BBg
segundo	+:Gj
segundo _ #	>I@a
segundo pago	;M<i
segundo vencimiento	>I@a
segundo vencimiento #	>I@a
seguro #	AF:g
seguro _ #	AIIa
seguro _ deceso	ZJQ>
seguro _ el	aAQ=
seguro _ ha	?MSW
seguro _ la	UG]0
seguro a	]N>W
seguro colectivo	]JQ8
seguro cubre	N>h,
seguro cubre el	]BO>
seguro de deceso	ZJQ>
seguro de hogar	UN9a
seguro del	i@F1
seguro del hogar	OF]4
seguro escolar	?GFb
seguro no	32Z]
seguro paga	_IF<
según	8E4n
según el	C9?e
sehr	@@;j
sehr _ frau	IHDa
sehr _ herr	DE?e
sehr geehrte	EBCb
sehr geehrte frau	IHDa
sehr geehrter	DF?d
sehr geehrter herr	DF?d
sei	?D5l
sei mesi	@G9h
seid	CG@a
sein	8<)w
seis	9BaJ
seit	76Nf
seit #	@>7j
seite	8:Go
seite #	8:In
seizoen	5RE_
sekretariat	:<UZ
selber	B?aI
selbst wir	KM?b
selbstbehalt	O<l/
selbstbeteiligung	a4X>
selbstbeteiligung _ #	7DaE
selbstbeteiligung von	7DaE
selbstbeteiligung von #	7DaE
selbstzahler	)+~"
select	;Gb@
self	A=Ag
self storage	FBEa
sello	==dG
sello o	D?e=
selon le	^M?T
sem	VaD3
semana	<CQa
semester	;@Dd
semesterbeitrag	Z;XA
semestre	Z>OJ
semestre #	BJAc
semi	BJIa
sempre	[5aB
send	U4MY
send _ anyth	cKB<
send _ cheque	aFBL
send _ money	KLAa
send _ your	INc?
send a	dFM7
send a cheque	cHI7
send cash	5EaS
send in	JNg:
send payment	bDCF
send the	>@WR
send us anyth	cKB<
send us the	@DUR
send ¤	JMa@
send ¤ #	JMa@
senden	:<eI
senior	@=>g
sensi	D@VS
sensi _ #	D@VS
sensi dell'art	D@VS
sensi dell'art #	D@VS
sent _ #	6@Oe
sent _ the	;<[S
sent _ your	[;QI
sent at	IAd<
sent at your	KGe=
sent this	WH?V
sent to	ZId+
sent to the	CBaB
senza	?Q[H
senza _ di	_C8a
senza commissioni	GJd<
sep	b:;C
sepa	]?^8
sepa :	_GR;
sepa _ #	aB2S
sepa _ :	:KR[
sepa _ bitte	DEg8
sepa _ dater	BJaC
sepa _ debit	cM<C
sepa _ del	JOa>
sepa _ hinterlegt	DEq,
sepa _ mandat	kE97
sepa _ mandate	]K?I
sepa basislastschrift	l?97
sepa basislastschrift mandat	cEC=
sepa dd	aJ9F
sepa dd mandate	]K?I
sepa direct	cM<C
sepa direct debit	cM<C
sepa incasso	gI>8
sepa invullen	EJe<
sepa lastschrift	QAV1
sepa lastschrift mandat	hL=<
sepa lastschriftmandat	>CgE
sepa lastschriftmandat vor	YKa4
sepa mandat	26Hh
sepa mandat bitte	DEg6
sepa mandat hinterlegt	DEq,
sepa mandat liegt	aHZ/
sepa mandato	bCD>
sepa rum	hN<B
sepa à	AJcB
sepa à dater	BJaC
separately	45V]
sept	Tf98
september #	-<:~
september # #	:EEh
september :	KMBa
september _ #	:ECj
september _ we	cJF?
septembre	?JbG
septique	CGGa
ser	X?Y=
sera	n=<L
sera _ au	^F7[
sera _ de	kG?F
sera _ en	hFB1
sera _ gratuitement	FBaD
sera _ le	iDF6
sera _ sous	JCn4
sera _ à	a=UD
sera débité	i=N/
sera débité de	kJ9?
sera débité le	ELaE
sera débitée	aEM3
sera pas	AcE8
sera portée	bJA@
sera portée au	bJA@
sera prélevé	ZJV9
sera prélevé sur	JM_@
sera prélevée	lHB:
sera prélevée le	cKD>
sera prélevée sur	aN?P
sera représenté	_A5W
sera représenté le	gK9B
sera résilié	A<QX
serena	A;Ee
serez	Q];T
seront	K=K^
seront _ au	OJ<^
seront _ de	RFa>
seront _ le	L@<_
seront débité	NH[;
seront pas	J[>T
serv	8?Ai
serve	aJ:U
servi	aCB@
servi _ solder	aCB@
servi à	aCB@
servi à solder	aCB@
servic	78Fl
service	B.Lh
service #	@ICa
service _ la	=?Dc
service _ rechnung	YFQ?
service _ ¤	ELEa
service charg	3JIm
service charge	?H6i
service charge #	BIBb
service de	?BAg
service de la	?AGd
service du	FAaG
service enthalten	YFQ?
service enthalten rechnung	YFQ?
service recouvrement	DD=a
servicekosten :	>BaB
servicio	T0G]
servicio _ #	=EFb
servicio _ del	_F@D
servicio de	?CN^
servicio social	bEP*
servicio social del	_F@D
servir	OL^?
servizi	O-]O
servizi di	:?k9
servizi sociali	b>M8
servizio	D6If
servizio _ nazionale	dE8G
servizio di	H>=c
servizio sanitario nazionale	dE8G
será	]7b4
será _ de	cC6T
será _ el	9An8
será válido	9Bk=
serán	AHAd
sesión	c7c/
session	V2PM
session #	3ADo
session _ #	AG@f
set	R/WR
set _ #	F@Bb
set _ a	KFb@
set _ the	]@LI
set _ up	FLi7
set _ your	fE@;
set against	k<E4
set against the	^AN>
set against your	fE@;
set off	D?aL
set one	FLi7
set one up	FLi7
set up	6?]R
set up a	KFb@
settembre	U6PP
settembre _ #	YK@P
settembre _ pagato	9Jh<
settembre va	9Jh<
settembre va pagato	9Jh<
settl	|?B,
settl #	;b;E
settl _ #	:LKi
settl _ account	aI?B
settl by	r<7/
settl the	TE@S
settl this	iC<9
settl this account	aI?B
settle	H.mB
settle _ #	CG?f
settle _ by	DJ@g
settle by	9Ci@
settle by #	FICa
settle it	J=[W
settle the	FEa?
settle this	GDj9
settle up	BIEa
settle with	>EaE
settlement	N@=c
settore	CBCa
setzen	>==i
seul	JC3l
seule	<=iB
seule la	I<n/
seven	BEAd
sevilla	V>@W
sewer	<<N^
sewerage	2<a^
sezione	8<6k
señal	U6]:
señal _ dejó	aCO9
señal que	aCO9
señal que dejó	aCO9
señor	AACa
señor _ :	AACa
señora	?A>g
sf	?BBf
sf #	?BBf
sgb	<]UA
sgb v	<]UA
sgravio	6lj"
sgravio _ della	AeA<
sgravio _ residuo	G?e=
sgravio parziale	C;h<
sgravio parziale residuo	G?e=
sgravio totale	:u4+
sgravio totale della	AeA<
shall	]71^
shall _ the	CGAb
shall _ to	aL?F
shall apply	aL@C
shall apply to	aL@C
shall not	BHEa
shan't	Da?E
shar	<GAi
share	6>Rc
share :	ALaC
share _ #	FKBc
share _ remain	JN_<
share of	JM@a
share the remain	JN_<
share ¤	aK@S
she	>@?h
she's	;A<f
shed	@AGb
sheet	K@Aa
sheila	N=D_
shelf	GhG8
ship	@D^K
shipp	/:]Z
shipp _ zero	7<p-
shipp ¤	7<p-
shipp ¤ zero	7<p-
shire	@<>j
shire of	B>Bf
shop	<AGb
short	DGEd
shortly	bLCL
should	8S^F
should be	=YW<
show	>MaE
show #	F>e=
show # nacht	G?g8
show _ #	B<l7
show _ nacht	G?g8
show _ the	XKW?
show _ your	?GF^
show on	WH@X
shown	WHd4
shown _ this	GFa?
shown _ your	YT?O
shown below	=DdC
shown for	bQ>=
shown on this	GFa?
shri	@=Af
si	#;be
si _ a	=FaD
si _ alla	>CdE
si _ assegni	KGd8
si _ avez	,:|<
si _ desea	=Kc@
si _ el	7Fn;
si _ esta	KF_@
si _ gli	LL>b
si _ ha	?BaH
si _ hubiera	I_S:
si _ la	;GTS
si _ le	GFaA
si _ no	JLg9
si _ paga	=C^I
si _ pagó	EC7g
si _ per	IABa
si _ rinnovato	>EUT
si _ règlement	G8WR
si _ te	IG=c
si _ êtes	/HqD
si abona	JMb?
si accettano	J8m5
si accettano assegni	KGd8
si aggiungono	HGc=
si applicano	LK?^
si applicano gli	LLAa
si chiede	GBaJ
si el	<EbF
si elle	M@RR
si fa	VNW<
si liquida	HEm3
si liquida el	HEm3
si no	6U:e
si no paga	=C^I
si paga	+WPT
si paga a	>J_F
si paga in	;Lj7
si paga la	NO4l
si prega	HT<]
si prega di	HT<]
si ricordi	FKi7
si rinnova	aIHD
si rivolga	==@d
si se	EEEa
si tiene	5KkA
si tiene el	7MfI
si votre	:1]Q
si votre règlement	G8WR
si vous	";~@
si vous avez	,:|<
si vous êtes	/HqD
si ya	04V[
si ya pagó	EC7g
si è	:c>T
si è rinnovato	>EUT
siamo	K_>L
siamo a	9c;J
sibl	<Q8c
sibl discount	Da;V
sich	=>Lb
sich _ #	^JN=
sich _ den	?CJa
sich bitte	?M_H
sich der	H?d=
sich die	DGd?
sich eine	G?UR
sich nach	AB=c
sicherheitsleistung	Y;[A
sichtbar	<36k
side	J@K^
sido	9c9c
sido anulada	KaDH
sido rechazada	DAc9
sie	>HJf
sie #	BAEd
sie :	DKaD
sie _ #	:<S]
sie _ als	JX=[
sie _ am	dD3T
sie _ an	D;aE
sie _ auf	HD>c
sie _ bequeme	CGa?
sie _ betrag	?RVM
sie _ bitte	9:M^
sie _ dauerauftrag	=?[L
sie _ deckung	bJB;
sie _ den	:6dG
sie _ der	T7a=
sie _ diese	M4fT
sie _ ein	BEfE
sie _ eine	GaGK
sie _ einen	aDG:
sie _ einer	HF?d
sie _ es	FH>c
sie _ für	[^:D
sie _ gezahlt	KCb>
sie _ ihre	CA>c
sie _ im	fC?;
sie _ in	[QO@
sie _ mahnung	EaQ:
sie _ nicht	wG)F
sie _ per	:G@d
sie _ rechnung	>bIF
sie _ schreiben	D[Y2
sie _ sich	P@A]
sie _ tragen	7AaR
sie _ uns	]7>[
sie _ vernichten	DM]@
sie _ vertrag	MFa?
sie _ von	WaF>
sie _ weiter	IV[8
sie _ zahlen	J?[K
sie _ zu	aB:V
sie _ zum	GK5j
sie ab	AAi4
sie als	ARf0
sie am	P@EZ
sie am #	DB9e
sie auf	P=KT
sie bei	N:RO
sie bei der	S=RH
sie bereit	H>g:
sie bezahlen	94Ia
sie bitte	:H]O
sie bitte an	IMc;
sie bitte noch	JNaC
sie bitte vernichten	DM]@
sie brauchen	j<2L
sie brauchen nicht	lC6?
sie das bequeme	CGa?
sie den	6;XZ
sie den betrag	??aN
sie die	4BQ^
sie die rechnung	HIf?
sie dies schreiben	D[Y2
sie diese	4XVO
sie diese mahnung	JHb?
sie diese rechnung	?aGP
sie direkt	WA]4
sie ein	HMm3
sie einen	9C^L
sie erhalten	Qe9C
sie erhalten eine	La@D
sie es	D>@d
sie es bitte	F>G^
sie für	TD@S
sie für deckung	bJB;
sie haben	ZE5]
sie haben im	hE@7
sie haben uns	[G>W
sie haben zu	CGCa
sie ihn bitte	HLbB
sie ihre	@aU7
sie ihren	@CSQ
sie in	RI=_
sie ist	aQ/X
sie kostenlo	@_Q5
sie können	H@o1
sie künftig	HMe=
sie mir	LN<b
sie müssen	bT;@
sie müssen nicht	eU75
sie nehmen	a?Q3
sie nehmen am	hF8@
sie nicht von	K=Ka
sie nicht zu	fH?9
sie nur	Y.aB
sie selbst	:EMa
sie sich	K@XJ
sie sind	JkA6
sie steuerlich	K=MX
sie uns	G?aH
sie uns den	EEn6
sie uns einen	bF@=
sie unsere	Bh5F
sie unsere rechnung	Ja@A
sie zahlungen	7Ll8
sie zu	8AYV
sie zu tragen	7AaR
sie über	?@=e
siehe	6e0I
siehe _ vom	Ba=F
siehe neue	GdB<
siempre	X76_
siepe	GDAb
siepe e	HECa
siete	a?U<
sig	B/<j
sig ra	N;?]
sign	Y>BS
sign _ for	<I_K
sign up for	<I_K
signant	DKd=
signant _ formulaire	KMaA
signant ce	DKd=
signant ce formulaire	KMaA
signature	1AJa
signer	BIcC
signez	JLaA
signor	?@;f
signora	AV9]
signora rossi	ZLM@
signé	<?Ra
signé _ #	@C@d
signé le	???g
signé le #	@C@d
sigu	X?Z>
sigue	/8jO
sigue _ de	>ILZ
sigue _ pagar	B?i9
sigue pendiente	>DaL
sigue sin	B?i9
sigue sin pagar	B?i9
siguient	@AGa
siguient _ la	FKaA
siguient a	FIc@
siguient a la	FKaA
siguiente	U8XI
siguiente :	_H<S
siguiente _ #	gL?:
siguiente _ de	@FdA
silla	DFEa
sim	VF:[
similar	KI>d
simile	6s90
simple	>;Q_
simplifiez	?EcA
simplifiez _ la	?EcA
simplifiez vous	?EcA
simplifiez vous la	?EcA
simulación	;p5/
simulación de	;p5/
sin	7hFG
sin _ #	B@;f
sin _ :	JDcB
sin _ de	0]b5
sin _ despué	F=TV
sin _ en	6>n9
sin _ la	Ch9E
sin _ no	IK8[
sin _ por	cb11
sin abonar	F>bH
sin aviso	C<ZU
sin cargo	3j.X
sin compromiso	KbD:
sin coste	MYY8
sin domiciliar	B8o3
sin efecto	;{:.
sin efecto la	Di>:
sin interes	?C]P
sin la	H;?e
sin necesidad	GEe=
sin necesidad de	GEe=
sin pagar	.(gR
sin que	aGP;
sin validez	A_S/
sin valor	Go8-
since	D=Kb
since #	<HDd
since _ bill	GJb>
since _ last	>JD_
since _ ¤	]FS:
since admission	^HS9
since admission ¤	^HS9
since last bill	GJb>
since you	9ESa
sincerely	@=Bb
sind	#LQa
sind #	B>Ga
sind # eur	LHa@
sind _ #	J@=f
sind _ eur	LHa@
sind _ im	KLg8
sind _ von	F@4l
sind nicht	JXR<
sind noch	MI;e
sind wir	C:I^
sind zu	AD>e
sindacale	aAO6
singapur	IH?d
singer	FCFa
single	E@Cc
single _ discount	B@H]
single person	B@H]
single person discount	B@H]
singola	AADb
siniestro	;?cT
sinistre	<L?c
sinistro	U-HR
sinistro #	d.-T
sink	>=>i
sink fund	BB?e
sinon	JCAa
sint	=<@h
siphon	8CDd
sir	E@Fa
sirve	@aP<
sirve para	BbE@
sistema	=<Gf
sister	CDCa
site	=@Oc
sito	;?VX
sitt	GJCa
situation	77eI
six	7;Cj
ski	dC;F
skifreizeit	<KCa
skip	:6Mf
skip one	NOa?
skonto	:BYP
slip	G?Ca
slip below	[I<W
slot	AEAf
small	:9<n
smaltimento	D@Ed
smart	DGAb
smc	BFHc
smile	B>Fe
sms	D;QY
smt	CABc
snow	??Dc
so #	?CAl
so _ #	FI=i
so _ bill	?Ic@
so _ can	eE<A
so _ full	GAcA
so _ have	T=Z>
so _ ignore	^]8>
so _ is	_PD?
so _ it	<ICe
so _ pay	9aPJ
so _ payment	W[B<
so _ sie	7Zd6
so _ subscription	J[O=
so _ the	ZE@P
so _ us	LOb>
so _ wir	N@g:
so _ year's	GXY?
so _ you	=Kl9
so _ your	bL<A
so _ ¤	<aPL
so call	HNaB
so could	AJo2
so could you	AKk6
so don't	:a8a
so far	A?=e
so lesen	Da@?
so lesen sie	Da@?
so no	][A7
so no payment	W[B<
so please do	UM[;
so please ignore	^]8>
so please pay	<IYQ
so that	UF];
so the	4Wk/
so the full	GAcA
so there	]T@A
so there's	TVQ@
so this	M^V5
so this is	ZFR;
so this year's	GXY?
so verhindern	=AaC
so verhindern sie	=AaC
so we	@EVS
so we'll	aA8Q
so we're	bC@>
so you	j:R*
so you can	eE<?
so you have	V=a8
so your	C[Y=
so ¤	KK@c
so ¤ #	KK@c
sobald	4:r,
sobre	9<WR
soccorso	E@Bc
social	a+LN
social :	7=aS
social _ #	7=eG
social _ ayuntamiento	_F@D
social _ benefit	eK;A
social care	BFDa
social del	_F@D
social del ayuntamiento	_F@D
social el	f?5>
social paga	MIa4
social security	PIW9
social security benefit	eK;A
sociale	U-YK
sociale #	;FCg
sociale _ :	4As/
sociale applicato	_LH;
sociale il	;Hj9
sociale è	aF<R
sociali	^8KG
society	7PM^
società	eC7E
socio #	87Dl
socio :	E7P_
socio : el	XBW=
socio _ de	@[U9
socio _ el	XBW=
socio _ honor	DaA@
socio _ quota	aY=B
socio con	?FdE
socio de	DaA@
socio de honor	DaA@
socio onorario	>i:6
socio sin	E:f?
sociétaire	D<Fe
société	Q;H^
sofa	@EJa
sofern	EGh;
sofern der	JFd>
sofort	7(o?
sofort fällig	B/gC
soggiorno _ carico	[GR9
soggiorno a	[GR9
soggiorno a carico	[GR9
soglia	Bc=I
soin	:8W^
soir	?CCc
soit	;M9m
soit #	=R<f
soit # ¤	CS@_
soit _ #	AKFb
soit _ ¤	CS@_
sol	FICa
sola	bR==
solange	C@Ac
sold	5aRH
sold _ #	=cC@
solde	NTQ<
solde _ #	5^?W
solde _ :	2,q9
solde _ immédiatement	K>d<
solde _ le	@8>i
solde _ payer	^;@L
solde _ régler	JMb:
solde _ votre	M?d1
solde _ ¤	d8>R
solde _ à	5J=j
solde antérieur	/&e^
solde antérieur :	2,q9
solde de	U^F?
solde de #	7aND
solde de votre	gK==
solde devient	LDa@
solde dû	a51T
solde en	?7ZX
solde exigible	9.jG
solde nul	kF45
solde à	A3o:
solde à payer	^;@L
solde à régler	JMb:
solde à votre	6?n8
solder	aCB@
solder cette	aCB@
soldé	h5L8
soldé par	i888
soldée	lMF)
soldée par	iU4+
soler	BAHb
solfège	>Jc@
solicitada	88]N
solicitar	QEd4
solicitar el	GHb=
solicitor	:?Be
solicitud	>Dm1
solicitud de	DKf6
solidaire	HGaA
solidaritätszuschlag	B=De
solito	fE<G
sollecito	-E=m
sollecito _ #	D@;g
sollecito _ pagamento	EICa
sollecito di	EICa
sollecito di pagamento	EICa
sollten	C7VV
sollten _ bereit	H>g:
sollten _ den	HBg<
sollten sie	D8aK
sollten sie bereit	H>g:
sollten sie den	HBg<
solo _ efecto	AfF9
solo _ la	J:dE
solo _ parte	HMa?
solo _ socio	<Ci8
solo a	BaZ:
solo a efecto	AfF9
solo come	W>a7
solo e	[J@S
solo il	aM?K
solo para	9eQ>
solo para socio	<Ci8
solo per	aa0@
solo se	=;dJ
solo una	HMa?
solo una parte	HMa?
soluzione	N@H]
soluzione _ il	FLAc
soluzione entro	FLAc
soluzione entro il	FLAc
some	3;u,
somebody	LNAa
someone	DNGa
somm	;aIJ
somma	La8O
somma _ è	GaJ@
somme	[9EX
somme _ #	UM?]
somme _ avec	cBD=
somme _ débitée	@KbD
somme _ exigible	B>QS
somme _ intervention	bI@?
somme _ le	?A:l
somme _ sur	dHA;
somme _ été	aAFC
somme a	aAFC
somme a été	aAFC
somme compensée	cBD=
somme compensée avec	cBD=
somme due	7C8j
somme reste	CDe<
somme sans	bI@?
somme sans intervention	bI@?
somme sera débitée	@KbD
somme sous	MM@a
somme sur	@I_K
somme à	VE@V
sommersemester	?=Ef
sommersemester #	@BFf
son	J/UW
son #	?E9h
sonderumlage	A@Ac
sono #	G9UY
sono # ¤	NGf>
sono _ dal	@I^G
sono _ ¤	NGf>
sono allegati	UG@Y
sono i	HIc=
sono state	Yh6/
sono stati	bHE>
sons	76?l
sonst	V@2a
sonst _ wir	IJ@a
sont	B<PY
sont _ compri	KKd9
sont _ facturé	EGaE
sont _ le	@EIb
sont _ sous	H>c=
sont _ à	jM@6
sont annulé	NHd?
sont de	?BL^
sont exonéré	C6o1
sont pas	HEcA
sont pas compri	KKd9
sont prélevé	GKb:
sont réglé	pI9.
sont à	7EIa
soon	7@YY
soon as	>B^N
sopra	A@UW
sorgen	a@:I
sorgen _ am	hGC5
sorgen _ für	TD@S
sorgen sie	a@:I
sorgen sie am	hGC5
sorgen sie für	TD@S
sorry	7aBU
sorry _ bill	CaF>
sorry _ the	IHaC
sorry we	@[?U
sorry we bill	CaF>
sort	O=Ha
sort _ #	@CWT
sort code	>BSY
sort code #	@CWT
sort it	EIEd
sortie _ zoo	K_?E
sortie au	G_<O
sortie au zoo	K_?E
sospende	D@]J
sospende _ di	LJ_@
sospende _ pagamento	FCi;
sospende il	FCi;
sospende il pagamento	FCi;
sospende l'obbligo	LJ_@
sospende l'obbligo di	LJ_@
sospensione	?>QY
sospensione delle	CAk2
sospesa	3?WZ
sostituisce	@,}/
sostituisce _ fattura	K8h@
sostituisce _ n	F7i?
sostituisce _ precedente	>Ak9
sostituisce il	DDf=
sostituisce il precedente	DDf=
sostituisce la	B.v7
sostituisce la fattura	K8h@
sostituisce la n	F7i?
sostituisce la precedente	CHaD
sostituita	8x9*
sostituita _ bolletta	?fC8
sostituita _ fattura	Al?4
sostituita _ n	FbF@
sostituita dalla	8x9*
sostituita dalla bolletta	?fC8
sostituita dalla fattura	Al?4
sostituita dalla n	FbF@
sostitutiva	HKa<
sostituzione	3^6e
sotto	3^6a
sotto la	Fa@G
sottoscritto	<E^T
souffrance	BEaG
soumission	<Ab>
source	];e)
source _ your	aL@E
source by	bG=B
source by your	aL@E
sous #	?8aJ
sous # heur	C:7k
sous _ heur	C:7k
sous _ jour	A=aH
sous garantie	[h(1
sous quinze	LEaF
sous quinze jour	LEaF
sous réserve	ADl3
sous total	F8Af
souscrite	@FHc
soweit	EH=b
soy	>?Ad
sozialamt	kI7:
sparen	7Dq4
sparen _ sich	?Fg>
sparen sie	9Em9
sparen sie sich	?Fg>
spart	DJe<
spazzacamino	=<Fg
special	6:X_
special assessment	8@cV
specimen	1|6%
spedita	?VZ7
spedito	=<YP
spedito il	>=[N
speed	BEIc
spend	F<?e
sperren	AH=e
sperren wir	BH?c
sperrmüll	C>8h
spesa _ carico	bI=B
spesa _ la	C@PY
spesa a	bI=B
spesa a carico	bI=B
spesa non	M[P?
spesa per	5<Ta
spese	PGa<
spese _ #	49r-
spese _ :	?KWT
spese _ a	O<f1
spese _ diffida	AE>c
spese _ gestione	>JXZ
spese _ giustizia	W?R5
spese _ incasso	;Il:
spese _ insoluto	?aU1
spese _ lite	a8Z=
spese _ notifica	AEBa
spese _ saldate	nG63
spese _ stato	VCX=
spese _ ¤	-Am]
spese a	aB9F
spese condominiali	XB:Z
spese del	=F?e
spese dello	VCX=
spese dello stato	VCX=
spese di	WY<P
spese di diffida	AE>c
spese di gestione	>JXZ
spese di giustizia	W?R5
spese di lite	a8Z=
spese di notifica	AEBa
spese incasso	.FsE
spese incasso ¤	.FsE
spese per	4>q4
spese per insoluto	DAd<
spese straordinarie	VAT?
spesen	.1kJ
spett	@>:j
spett le	@>:j
spetta	9DEa
spital	V??[
splatnosti	FEEa
split	EG@a
sponsor	o/L+
sponsor's	JW]=
sport	f/_.
sport _ ¤	=KaE
sportabonnement	VKT=
sportello	F@[O
spot	>HBd
spread	?HH^
spring	287u
spring term	AGCg
spurgo	NJ_4
spät	95dE
spät storniert	E=K_
spätesten	3>Mb
spätesten #	KN;c
spätesten _ #	=D6n
spätesten am	>G:l
spätesten am #	@G=h
spécimen	1~I"
spécimen _ chèque	C@d>
spécimen de	C@d>
spécimen de chèque	C@d>
squad	a=@K
square	_@@F
sr	869p
sra	=5=m
srd	OjC>
srd #	Y.a<
srl	X;5]
ssa	@@?f
ssn	b@FE
st	C>Hn
st #	>Oe>
st # th	>Oe>
st _ #	@NJc
st _ th	>Oe>
st half	:KLg
st payment	@MIa
staan quitte	aW:/
staat _ #	=aBP
staat _ de	VA7Y
staat _ op	KDc:
staat _ open	:<aH
staat het	HI<e
staat niet	G_@Q
staat nog	0;[S
staat nog open	==aK
staat op	UBU=
stad	<?[U
stadt	677o
stadtwerke	::Bj
staff	d5=J
staff _ #	aDFC
staff park	aKG<
stage	>JQX
stamp	I7?c
stamp duty	UA@X
stampa	:c?C
stand	CGbB
stand #	4<8n
stand _ is	JNc=
stand _ receiv	jG=5
stand charge	984m
stand order	c>t"
stand order is	JNc=
stand order receiv	jG=5
start #	AKGe
start _ the	:Mo5
start _ your	BHi;
start with	NFk.
start with the	:Mo5
start with your	BHi;
startgeld	UaS1
startgeld wird	YFa:
stata	4fSA
stata _ per	C[Q8
stata addebitata	a8P8
stata revocata	@?d@
stata rifiutata	3Am<
state	M_3P
statement _ #	Y]7A
statement _ :	?JEe
statement _ account	F?Db
statement _ for	aJFA
statement date	8@@p
statement date #	BKNb
statement date :	@MKd
statement is	U=SK
statement is for	aJFA
statement no	CgA8
statement no #	CgA8
statement of	^Y7@
statement of #	g;C:
statement of account	F?Db
stati	aG?J
stationnement	CDCc
stationärer	I@>d
stato	PWg%
stato :	VTa(
stato : annullata	Fi7G
stato : eliminata	:g5?
stato _ annullata	Fi7G
stato _ dal	YY;D
stato _ dalla	[?T<
stato _ eliminata	:g5?
stato _ il	?;_H
stato _ per	DaC@
stato annullato	BaCG
stato archiviato	AaBC
stato inviato	CUX>
stato prelevato	aG=J
stato respinto	<Dj?
stato respinto dalla	<Dj?
statt	KS1a
statu	@aS=
statu :	HtY"
statu : annulliert	Kf>J
statu : cancell	IaJ:
statu : geannuleerd	E]=F
statu : ingetrokken	H]9F
statu : revers	=g<=
statu : storniert	Hf7B
statu : void	<l27
statu _ annulliert	Kf>J
statu _ cancell	IaJ:
statu _ geannuleerd	E]=F
statu _ ingetrokken	H]9F
statu _ revers	=g<=
statu _ storniert	Hf7B
statu _ void	<l27
statut	UVa)
statut :	UVa)
statut : annulé	El6A
statut : annulée	Fc9J
statut _ annulé	El6A
statut _ annulée	Fc9J
stavolta	9GeI
stay	O?OV
std	<R<a
std _ #	EV>S
std à	BV>V
std à #	EV>S
steht	17Y^
steht aus	8>h=
stellen	?<SY
stellen wir	DCbC
stellplatz	@D@c
step	<F@f
sterbegeldversicherung	ZJN?
sterilizzazione	c5I?
stern	B=Fe
stessa	:Lf@
stesso	B<aF
stet	HCBc
stet angeben	HDDa
steuer	3YJU
steuerabzug	<A]J
steuerabzug _ lohn	<A]J
steuerabzug vom	<A]J
steuerabzug vom lohn	<A]J
steueramt	7;>k
steuerlich	J=MY
steuernummer	AFMb
steuernummer #	AHMb
steuernummer # #	AHMb
steuernummer _ #	AFMb
sticker	J>?a
still	1.pM
still _ come	EI@_
still _ on	CL@d
still _ pay	5GTV
still _ to	HIn0
still at	ZOY@
still due	K9g>
still has	ILl1
still has to	ILl1
still not	MNb>
still open	@HaH
still owing	HJ>b
still stand	D5o2
still to	4EM^
still to pay	5GTV
stimata	=WPN
stimati	<6k6
stipendio	l5G2
stitch	<FId
stop at	AOAf
stopgezet	/8Xa
stopgezet _ over	KNaC
stopgezet gelieve	KNaC
stopgezet gelieve over	KNaC
stopp	X>SF
stopp _ your	XE_2
stopp from	kG94
stopp from your	fK@;
stoppen	SF>Y
stopt	=HdD
stor	==g?
storage	:88o
store	Y7>P
stornata	8rC)
stornata _ #	>h=8
stornata _ con	Mh8M
stornata _ nota	M_@M
stornata con	M_@M
stornata con nota	M_@M
stornata il	>h=8
stornata il #	>h=8
stornata in	?Co=
stornata integralmente	Lf=E
stornata integralmente con	Na@N
stornato	4]X4
stornato _ #	7eI7
stornato il	7eI7
stornato il #	7eI7
stornato la	E9jB
storneringskosten	-?]Q
storneringskosten _ #	32{"
storneringskosten ¤	C;i:
storneringskosten ¤ #	C;i:
storniert	)c^4
storniert #	DeK/
storniert # ¤	N>cB
storniert _ #	5TQL
storniert _ ¤	N>cB
storniert am	7V)U
storniert am #	7V)U
storniert der	G>j7
stornierte	K?aG
stornierte rechnung	K?aG
storno	>vM"
storno _ #	FBg8
storno _ fattura	KaAB
storno _ rechnung	Nd:D
storno totale	Ld?D
storno totale fattura	LaHA
storno zu	Nd:D
storno zu rechnung	Nd:D
stornogebühr	<)}"
stornogebühr #	I7m4
stornogebühr _ #	K:l@
stornokosten	53^U
stornorechnung	Bv2/
stornorechnung _ re	HaE?
stornorechnung _ rechnung	Md@A
stornorechnung zu	Cq71
stornorechnung zu re	HaE?
stornorechnung zu rechnung	Md@A
stort	Y7IT
stort het	a<Z?
storten	+3v8
storten _ #	CH4n
storten tegen #	HL>c
storten voor	HK:g
storten voor #	HK:g
storten wij	KLi6
strada	E=<d
straight	d@DB
straight _ us	aJI<
straight to	aJI<
straight to us	aJI<
stralciato	1t/0
straordinarie	VAT?
strata	aC;O
strata _ #	@HHa
strata levy	gH=>
strata plan	@HHa
strata plan #	@HHa
straßenreinigung	67?m
street	;;@m
stretch	HKj4
stretch to	HKj4
strictly	>?aE
strictly #	ADb@
strictly # days	ADb@
strictly _ days	ADb@
string	AADd
strippenkaart	X1n(
strom	16Gk
stroom	:::o
struck	8b=L
struck off	B>Cc
struck out	>eD7
structurée	>EaW
structurée _ #	BIIe
struttura	R>d.
struttura e	=IdH
stub	><^K
stub _ payment	F?TS
stub with	?<aH
stub with payment	F?TS
student	T<SN
student #	?C>d
student :	9J>i
student _ #	BIEb
student _ company	^JM<
student copy	]6>X
student finance	QD@Z
student loan	^JM<
student loan company	^JM<
student whose	HNd;
studente	bGR.
studentnummer	@>Dd
studi	P;OX
studi non	KEaC
studiedag	HAHa
studierendensekretariat	A@Fd
studierendenwerk	D?Gc
studio	LT2V
studio con	_I?V
stuk	GHa?
stunde	/7o5
stunden	._QB
stunden _ abgesagt	GEe8
stunden vorher	GEe8
stunden vorher abgesagt	GEe8
stundung	9<l:
stuur	9>TT
stuur het	CHq-
stuur je	JNb>
stuurt	=@cG
style	D@9f
stérilisation	aD>[
stück	HAHa
su _ #	+k]<
su _ :	PWU?
su _ ;	@MaG
su _ a	eBCF
su _ abone	==k:
su _ anterior	<G@d
su _ atenderá	hF8@
su _ bancaria	]H9W
su _ con	D?[M
su _ corriente	bN@H
su _ cubre	[BR=
su _ de	_3RF
su _ del	;Bp+
su _ di	wI"P
su _ en	Z@Y>
su _ es	YI<V
su _ este	bF@@
su _ fija	U@Z<
su _ fue	=JXZ
su _ gracia	VDX1
su _ ha	4IgH
su _ habitual	eHA;
su _ junto	_M>S
su _ la	]KU5
su _ le	@KbE
su _ no	BXa/
su _ nos	:FK]
su _ para	GEd=
su _ periódica	bEF8
su _ por	Ld9<
su _ quedó	8I^U
su _ se	XD=a
su _ sin	b>H/
su _ veterinario	MI^;
su _ y	OMa3
su _ ya	QFZ>
su archivo	BZS:
su aseguradora	P=NS
su banco	O2ST
su banco ;	@McG
su banco el	3@a^
su banco ha	9H[Q
su banco no	a6d0
su banco nos	:FK]
su cargo	-4Oc
su carta	SYT&
su carta #	9]d,
su carta di	xJ"K
su compañía	[CU0
su compañía de	_GI:
su comunidad	aKBI
su consumo	C6XO
su conto	TCQ=
su cuenta	d=^&
su cuenta a	dN=I
su cuenta bancaria	aNAC
su cuenta corriente	bN@H
su cuenta de	lL<2
su cuenta el	aDAJ
su cuenta es	gKA?
su cuenta habitual	dHB=
su cuota	]B^3
su cuota en	BNb?
su deuda	HHf>
su devolución	YBR>
su devolución de	YBR>
su domiciliación	FHp4
su empresa	_AV*
su empresa le	ALf;
su empresa no	AMc@
su entidad	gD7S
su entidad atenderá	bH?C
su factura	W?>]
su favor	M^E?
su fianza	cE?@
su iban	aG^7
su línea	C?ZO
su padre	g@=<
su pago en	VE?S
su pago gracia	VDX1
su parte	a?6S
su patrón	]GL8
su pensión	dHB=
su permiso	<JaK
su piso	DHaE
su plan	T@a<
su plan veterinario	MI^;
su póliza	L7a@
su recibo y	IKaF
su recurso	D]P:
su recurso y	FQY>
su saldo	V?GW
su saldo a	aAR9
su seguro	J5f@
su seguro cubre	[BR=
su seguro de	:LUa
su seguro del	OF]4
su suscripción	XM>Y
su suscripción se	XN@V
su tarjeta :	]MV6
su tarjeta el	LG:a
su tarjeta ha	BBf:
su totalidad	8fH:
su transferencia	TAb*
su transferencia periódica	bEF8
su vencimiento	fFF3
su vencimiento la	YL[5
su visa	oIB+
sua	a/NQ
sua _ a	pB17
sua _ di	U@JW
sua _ e	>Kl6
sua _ ha	a:b,
sua _ è	8<Ya
sua assicurazione	_>CM
sua banca	hBC>
sua banca e	>Kl6
sua nuora	a8S0
sua pensione	aK@D
sub	B@@d
subito	?:Qa
subject	:<Ee
subject :	<?>g
submitt	e3?@
submitt #	9EHg
submitt _ delta	UEU=
submitt to	k7A/
submitt to delta	UEU=
subs	A:M^
subs _ ¤	HHEa
subs are	GK@b
subscription	W[O;
subscription _ this	D^S=
subscription _ year	?Ua=
subscription for	=]DL
subscription renew	iLE7
subscription this	?Ua=
subscription this year	?Ua=
subtotaal	:@Ff
succession	F;]P
successiva	AHc?
successivo	[I>P
sueldo	<<<g
sueldo y	>=>e
suelta	37q2
suit	=DQa
suite	;aRI
suite _ la	[J:V
suite _ votre	79n7
suite de	XAV>
suite de la	_K?K
suite à	7LaI
suite à votre	<:h>
suivant	d=W:
suivra	@_DL
sujeto	DBEa
sujeto pasivo	DBEa
sul	m-=L
sul _ #	5?<k
sul _ :	UOW<
sul _ conto	]EO<
sul _ del	bC=B
sul _ e	>FaQ
sul _ iban	@HbC
sul _ il	eI==
sul _ it	cMI=
sul conto	R=ZE
sul conto iban	@HbC
sul conto il	eI==
sul conto it	cMI=
sul retro	BFEa
sul sito	<BWW
sul suo	eEG=
sul suo conto	dFI9
sull'originale	IFAa
sulla	u9E+
sulla _ carta	cK9I
sulla _ inps	^G?F
sulla _ lasciata	fC9H
sulla _ non	7Cn6
sulla carta	f=P1
sulla carta lasciata	fC9H
sulla pensione	h?N3
sulla pensione inps	^G?F
sulla pensione non	:Hi:
sulla sua	aM:L
sulla sua carta	aM:L
sullo	i>;7
sullo stipendio	i>;7
sum	E4R_
sum _ ¤	=B2q
sum of	EH?e
sum of ¤	EJ@c
suma	2:Hh
suma a	7JeG
suministro	_3DP
summe	6R,d
summe #	<f8@
summe eur	D7Dg
summer	:8:q
summer term	KMCa
summon	FMEa
sunday	D=>k
sunday _ #	?HLc
sunny	A>Ce
sunny tour	EBFb
suo	aGID
suo _ :	=JZL
suo _ corrente	aHK;
suo _ di	XI@T
suo _ non	>aS9
suo _ restano	>Ie@
suo _ ricorrente	[LV4
suo _ ¤	@Ci:
suo bonifico ricorrente	[LV4
suo carico	B:UQ
suo carico :	?K]H
suo carico ¤	@Ci:
suo conto	lDB7
suo conto corrente	aHK;
suo credito	a4R8
suo credito restano	>Ie@
suo debito	aM;O
suo pagamento	bBM&
superficie	BACe
superior	AAo1
supersed	-Su"
supersed _ #	1#{+
supersed _ invoice	C_W<
supersed by	:x(1
supersed by invoice	Df8?
supplement	P3UZ
supplement _ paid	YAN=
supplement have	YAN=
supplement have paid	YAN=
supply	2>9r
supplément	9:o>
supprimé	/r1/
supprimé par	5k5<
supprimée	7q50
sur	gK;B
sur _ #	Gh5E
sur _ avoir	dA>C
sur _ carte	TAZ2
sur _ compte	YA?W
sur _ de	W:WI
sur _ dépôt	oE54
sur _ gouv	BLd<
sur _ mois	8AaZ
sur _ n	Ae@?
sur _ pension	a<T/
sur _ portail	TL>Y
sur _ salaire	aF@N
sur _ site	?K^K
sur carte	?d;=
sur cette	89iC
sur cette facture	89iC
sur charg	DGDa
sur demande	BAaD
sur facture	^Q>+
sur facture n	Ae@?
sur la	eK-U
sur la facture	YaA;
sur le	a>:Q
sur le dépôt	gF<9
sur le portail	TL>Y
sur les	81Yd
sur notre	9HfB
sur notre site	?KaI
sur présentation	7<cL
sur présentation de	7<cL
sur salaire	]?V7
sur ta	cHC?
sur ta carte	cHC?
sur vos	RD:Z
sur vos prochain	UF@S
sur votre	j<AC
sur votre avoir	dA>C
sur votre carte	?He9
sur votre compte	_B<R
sur votre dépôt	dK=@
sur votre pension	]=V0
sur votre prochain	RJ^:
sur votre salaire	aF@N
surcharge	47Mi
surcharge _ #	DD@c
surcharge ¤	ED@b
surcharge ¤ #	ED@b
sure _ is	aKK?
sure there	aKK?
sure there is	aKK?
surgeon	>BBf
surrender	Do33
sus	@WYH
sus _ de	b;W6
sus _ se	Be;=
sus _ y	GJdA
sus alegacion	BeR/
sus dato	CA=f
sus derecho	bABB
suscripción regalo	SHZ0
suscripción se	XN@V
suscrito	ZA[:
suscrito _ pac	[AY;
suscrito a	[AY;
suscrito a pac	[AY;
suspend	@<ZP
suspend pas	F>US
suspende	D?K[
suspende _ obligación	KFa@
suspende la	KFa@
suspende la obligación	KFa@
suspendida	FdAE
suspendió	CaN4
suspendu	;ERX
suspendue	=@j<
suspension	8?Ia
suspension de	>HaD
suspensión	=BH_
suspensión del	ENCa
sustitución	L@a<
sustituida	>o8?
sustituida _ la	?p:2
sustituida por	?p:2
sustituida por la	?p:2
sustituye	::z.
sustituye _ la	?9s3
sustituye a	>4v4
sustituye a la	>4v4
sustituye al	@:l:
sustituye por	Ja?E
suva	e9T+
suya :	BNaH
suya : #	BNaH
suya _ #	BNaH
sw	cJA>
sw #	cJA>
sweep	@>Df
swept	<BHg
swimm _ the	WLZ>
swimm on	WLZ>
swimm on the	WLZ>
switch	3B[T
switch _ direct	9IZN
switch to	8I[M
switch to direct	9IZN
symptombezogene	EHLa
symptombezogene untersuchung	EHLa
syndic	L6M^
syndic _ copropriété	BFFa
syndic _ paie	OAa:
syndic de	UD;a
syndic de copropriété	BFFa
syndicat	DH>a
syndicu	aBAQ
system	A>;g
système	_L?S
szf	_=N6
számla	BAEc
sábado	6C<l
sábado #	6C<l
säumni	HF@_
säumniszuschlag	DDBa
séanc	;>8k
séanc :	FEAa
séanc : #	FEAa
séanc _ #	ED=d
séance	96cH
sécurité	8=Sa
sécurité sociale	=@U[
séjour	S9NS
séjour _ #	IK@a
séjour _ en	ZFM2
séjour du	IK@a
séjour du #	IK@a
séjour pris	ZFM2
séjour pris en	ZFM2
sì	_>/^
sólo	9=l>
söhne	cE9H
t	2LAi
t #	J@Ad
t _ #	K=aC
t _ v	;c=I
t b	IbG>
t b v	IbG>
t m	N;ZH
t m #	L?aB
t n	??Fd
t n v	??Fd
t w	GeC9
t w v	GeC9
ta	S74b
ta _ enregistrée	XJ_;
ta carte	bFJD
ta carte enregistrée	XJ_;
tabaccaio	@MaF
tabaccheria	DG;g
table	<B@g
taeg	C9<n
tag	S8OT
tag _ entlassung	XIP>
tag balance	WJ_<
tag bei	XIP>
tag bei entlassung	XIP>
tage	T>;_
tage _ #	AH<h
tage nach	bH@D
tage netto	1IWS
tage x	FMBb
tage x #	FMBb
tage à	FIBa
tage à #	FIBa
tagen _ abzug	ML?b
tagen _ erhalt	LNAa
tagen ab	YK?W
tagen mit	MO@_
tagen ohne abzug	ML?b
tagliando	[A=R
taglio	/:aa
taille	DB=g
taille _ haie	DB=g
take	N?Fa
take _ #	fGQ;
take _ from	;LL_
take _ payment	[KR?
take _ to	?EVQ
take no	=AdF
take place	<[FT
take your	GJ>e
take ¤	hGZ0
take ¤ #	hGZ0
taken	vDK(
taken #	|8,)
taken _ #	]C<J
taken _ leav	DFaD
taken _ of	aA:I
taken _ the	9?eU
taken _ this	EAdC
taken _ your	q@=6
taken automatically	UA^2
taken from	R>DW
taken from the	CC@c
taken from your	cCIB
taken off	YMX<
taken off leav	DFaD
taken off the	<Fh9
taken off this	EAdC
taken off your	lD66
taken on	aEP@
taken on #	_F<F
taken out	gFA8
taken out of	gFA8
taking	EFKa
tale	>FT[
tale addebito	AKdA
tale termine	IJAa
talk	GK<e
talk to	GK=d
tall	BJFa
taller	GL:f
taller de	Fa=I
talon	&9[Q
talon #	1@:s
talon _ dessou	HN=b
talon ci	HN=b
talon ci dessou	HN=b
talon détachable	>AVN
tamarack	;CHe
también	BB;g
tan	:<>l
tandart	<9:g
tandartspraktijk	A=Ae
tandartspraktijk de	CADa
tanjong	FFGb
tank	@BAf
tanneur	FJHa
tantièm	8CEl
tantièm _ #	8FGl
tap	CBAe
tard	=FEf
tardar	UE8T
tardar _ #	9KBi
tardar el	0HAp
tardar el #	9KBi
tarde	<ABd
tardi	9DT[
tardío	:DR[
targa	;>Ci
targa _ #	@AEg
tari #	S@>a
tarief	@2<n
tarif	-_OD
tarifa	7X7W
tarifa #	D=Ff
tariff	:7Al
tariffa	;7cE
tariffa agevolata	HF@c
tarihi	DHGb
tarihi :	DHGb
tarihi : #	DHGb
tarihi _ #	DHGb
tarjeta	DBaM
tarjeta #	X^M#
tarjeta # denegada	@Cc:
tarjeta # operación	]>L3
tarjeta :	SD[/
tarjeta : activo	kK4H
tarjeta _ #	[3>Q
tarjeta _ :	jG4A
tarjeta _ activo	kK4H
tarjeta _ denegada	>Bf6
tarjeta _ el	9h6W
tarjeta _ en	U8a5
tarjeta _ la	^M7a
tarjeta _ operación	]>L3
tarjeta _ pasó	=Lj=
tarjeta _ sido	DAc9
tarjeta _ teléfono	ELf;
tarjeta con	_EG=
tarjeta de	;KaS
tarjeta el	VF8R
tarjeta el #	QG9W
tarjeta en	3C@l
tarjeta guardada	M6b*
tarjeta ha	BBf:
tarjeta ha sido	DAc9
tarjeta no	5HCd
tarjeta no pasó	=Lj=
tarjeta o	ILr-
tarjeta o en	LMa?
tarjeta por	ELf;
tarjeta por teléfono	ELf;
tarjeta rechazada	:>ZV
tarjeta regalo	aGP6
tarjeta terminación	M7[7
tarjeta terminación #	M7[7
tarjeta terminada	YFP=
tarjeta terminada en	YFP=
tarjeta visa	aFF6
tarjeta visa #	jJ7:
tasa	_K?O
tasa _ basura	R=YJ
tasa de	M:YR
tasa de basura	R=YJ
tasa por	:^/_
tassa	A6S_
tassazione	9f<@
tasse	d2[9
tasse universitarie	fE9=
taux	A@?e
taux de	DBDb
tax	>FHe
tax #	C>Dj
tax _ #	FG>c
tax _ :	DB=f
tax _ be	JOb@
tax _ for	D^>O
tax _ inv	J]N@
tax _ pay	]N;M
tax _ so	XK^9
tax _ to	[GX<
tax bill	KD@a
tax code	_J[6
tax code so	XK^9
tax invoice	2B_S
tax invoice #	?QAZ
tax invoice inv	J]N@
tax payable	FH>a
tax rout	[GX<
tax rout to	[GX<
tax year	FLFb
tax ¤	EEBa
tax ¤ #	EEBa
taxe	I=Fc
taxe #	7@Gj
taxe _ #	B@Ia
taxe _ séjour	>IFa
taxe _ this	JNb<
taxe d'habitation	DEBb
taxe de	NF>a
taxe de séjour	>IFa
taxe foncière	3YKO
taxe forward	JNb<
taxe forward this	JNb<
taxe reste	GHe8
taxe scolair	]KK:
taxpayer	0@?p
tb	B=@g
tb #	DBCe
td	:Y2Z
td #	:Y2Z
te _ #	cM8Q
te _ aan	9Im4
te _ afgezegd	99j9
te _ betal	DH<d
te _ bij	6;YP
te _ dan	XN?Z
te _ geannuleerd	D9e=
te _ het	aGBC
te _ la	HaBF
te _ naar	JMaB
te _ op	E4;d
te _ pasamo	cIA?
te _ tegen	=CJa
te _ uw	cBDD
te _ vanaf	NO?a
te _ voor	;BaH
te _ zero	d_07
te _ ¤	S^L5
te betalen :	(CaJ
te betalen vóór	HI;g
te betalen zero	d_07
te betalen ¤	T_K2
te doen	aDM<
te doen het	aFBC
te la	cD<J
te laag	<KMa
te laat	.(v6
te laat afgezegd	99j9
te laat dan	JN?a
te laat geannuleerd	D9e=
te laat voor	DJb@
te late	DH<d
te late betal	DH<d
te lo	?F^S
te maken	]?AT
te passen	EJaA
te rekenen	;DSa
te rekenen vanaf	NO?a
te schrijven	MGa7
te storten	23hF
te storten voor	HK:g
te veel	CEr,
te vereffenen	=9aP
te vervallen	<hC5
te voldoen	H:WR
te voldoen vóór	HEc<
te worden	B?S]
tea	?C>g
teacher	EEIa
team	333s
tear	?n<4
tear _ up	CfA9
tear this	Fg>8
techniek	^=:I
tegemoetkom	<]X4
tegen	O(eL
tegen #	3A4s
tegen # #	=F8j
tegen _ #	<FR]
tegen de	;?v)
tegen het	h3E:
tegengeboekt	+{0'
tegengeboekt #	9kA5
tegengeboekt # #	9kA5
tegengeboekt _ #	0t6.
tegengeboekt op	8f>=
tegengeboekt op #	8f>=
tegenpartij	bH?A
tego	b0g*
tego _ uw	m;93
tego van	fBK5
tego vorige	HIaB
teil	A2gB
teil der	5Dk7
teil des	GEg8
teilbetrag	?B?m
teilbetrag #	;MMf
teilbetrag # :	;MMf
teilbetrag :	AHEe
teilbetrag : #	AHEe
teilbetrag _ #	AHEe
teilbetrag _ :	;MMf
teilbeträge	>@PX
teilen _ uns	IGb?
teilen sie uns	IGb?
teilgutschrift	DKm3
teilgutschrift _ #	DKm3
teilhabe	cFA:
teilkasko	a:9M
teilnahme	:BfK
teilnahme _ lastschriftverfahren	AKd9
teilnahme am	:Jj7
teilnahme am lastschriftverfahren	AKd9
teilnehmen	SLV?
teilnehmer	=?_P
teilnehmer _ lastschriftverfahren	AEe<
teilnehmer am	AEe<
teilnehmer am lastschriftverfahren	AEe<
teilweise	%:qL
tejado	9?@g
tel	CHId
tel #	CHId
tel # #	CHId
tel _ #	CHId
telecom	B?Ea
telefon	78Nb
telefonico	R=XC
telefonisch	CC?e
telefoon	@a<L
telepas	r=18
telepeaje	JHh4
television	BB@b
telken	NK@Z
tell	[?MH
tell us	U@PK
telt	<GZM
teléfono	@?_P
temp	H;WW
tempo	@B@d
tempo fino	CH?e
ten	Ja1X
ten #	cH:@
ten _ op	?D>g
ten _ van	XS@G
ten _ verstuurd	DeC;
ten days	CE?b
ten instalment	;D?d
ten laatste	197s
ten laatste op	?D>g
ten laste	Y.HR
ten laste van	]2JK
ten onrechte	;m>3
ten onrechte verstuurd	DeC;
tenancy	b<L<
tenancy deposit	e=W2
tenant	<FKa
tender	h@<:
tender :	i@=9
tenemo	D@j5
tenemo su	E@k2
tenerne	K^H=
tenerne conto	K^H=
tenez	AeG5
tenez _ compte	AeG5
tenez pas	AeG5
tenez pas compte	AeG5
tenga	OdR4
tenga _ cuenta	=cKD
tenga _ della	JEd?
tenga conto	9dM<
tenga conto della	JEd?
tenga en	=cKD
tenga en cuenta	=cKD
tenga la	aJL6
tenga saldo	aB4Y
tenir	AeDH
tenir _ de	BYV?
tenir compte	AeDH
tenir compte de	BYV?
tenni	BBHc
tenni club	DDIb
tenth	EJAc
tenue	aFCD
tenue _ compte	aFCD
tenue de	aFCD
tenue de compte	aFCD
tenuta	f>:X
tenuto	=Fj5
tenuto a	AJe9
tenzij	6G]]
tenzij u	6HdU
tenía	RKT>
ter	VVS?
ter _ van	=7n2
ter info	^e:2
ter informatie	XR9S
ter vervang	>:o.
ter vervang van	>:o.
tercero	D;[T
teresa	A=Gc
term	M9Ee
term #	1A@t
term :	]>W@
term : #	5DTW
term : dd	nI04
term : net	ALHb
term : strictly	ADb@
term _ #	3CP^
term _ come	aFCB
term _ dd	nI04
term _ net	ALHb
term _ strictly	ADb@
term and	HKCb
term's	iHA7
terme	@EDe
termijn	[,QP
termijn #	c;8C
termijn # van	rGC*
termijn _ #	aGBB
termijn _ mei	:JTa
termijn _ van	rGC*
termijn van	_J>O
termijnbedrag _ ¤	@K>c
termijnbedrag op	QMf7
termijnbedrag van	WF>Y
termijnbedragen	a:FI
termijnen :	@Mc@
termijnen : geef	@Mc@
termijnen _ :	gI><
termijnen _ geef	@Mc@
termijnen _ ¤	dD=I
termijnen van	jD9G
termijnen van ¤	dD=I
termin	*4jH
termin am	FCc8
termin mehr	GKd:
termin zu	@I_G
termina	L@C^
termina _ #	Q@IV
termina con #	aHP?
terminación	HaY8
terminación #	IbW5
terminada	[DU8
terminada _ #	[DU8
terminada en	[DU8
terminada en #	[DU8
terminado	I1aH
terminado _ #	QB6a
terminado en	dG7J
terminado en #	dG7J
terminant	^KK=
terminant _ #	^KK=
terminant par	^KK=
terminant par #	^KK=
termination	?<PU
termination charge	E@i5
termine	J2=j
termine :	9MBi
termine _ pagamento	BG=d
termine di	?D6j
termine di pagamento	BG=d
termini	;:[R
termini _ è	LaDG
termini nulla	LaDG
termini nulla è	LaDG
terminé	8Cl7
terminée	?F[Q
terminó	7:aT
terminó _ #	7>]V
terminó el	7>]V
terminó el #	7>]V
terpstra	B=Ea
terra	A8Cf
terug	0KgE
terug ?	OOd<
terug _ de	4:hD
terug _ het	<Bl6
terug op	9@O[
terug van	@CgA
terug voor	GIl3
terug zodra	<@eA
terugbetal	7<N[
terugboeken	JL_?
teruggaaf	a?X:
teruggeboekt	.gf1
teruggedraaid	(pd'
teruggeleverd	@@aI
teruggestort	0qC"
terugvragen	JLe9
terza	<D@e
terzo	[FR7
terzo _ :	[FR7
tesoriere	4aX>
tessera	8>Eg
test	6I)l
test #	E>Ed
test print	Fm=-
tetto	CaC@
text	O?9d
textform	AA?c
th #	>Oe>
th # th	>Oe>
th _ #	*Gaj
th _ th	>Oe>
th _ usual	cMK;
th and	KOa>
th as	cMK;
th as usual	cMK;
th february #	>ILb
th instalment	DLKa
th january	<GEh
th january #	@KHe
th march	?KHa
th of	aHIA
th or	>Oe>
th or #	>Oe>
than	FBCc
than # #	FKEd
than # days	MJ@b
than # hour	GHe;
than _ days	MJ@b
than _ hour	GHe;
thank # #	:NJf
thank _ !	[D?Q
thank _ #	mG96
thank _ :	9Jn4
thank _ ¤	FOa?
thank for	LU<V
thank you !	?KJb
thank you :	9Jn4
that	K<8m
that _ #	CG=e
that _ can	KMb>
that _ have	IU>]
that _ is	VLa>
that _ remain	LJa>
that _ ¤	?G7k
that date	?E_H
that is	IKAb
that the	[G;R
that we can	KMb=
that's	W=5^
that's #	ANLa
that's _ #	@C?h
that's _ right	bLJ;
that's all	bLJ;
that's all right	bLJ;
that's ¤	BDBd
that's ¤ #	BDBd
the # day	G[R>
the _ !	>?V[
the _ :	<EFc
the _ above	9VKX
the _ amount	>8iF
the _ and	R:XK
the _ are	UD9[
the _ at	7@Bi
the _ automatically	2OmG
the _ balance	VVa0
the _ below	KCi8
the _ bill	:<cI
the _ by	CIBi
the _ cancel	XM]<
the _ card	aKDC
the _ charg	Aa@I
the _ charge	;XaD
the _ child	FCaA
the _ clean	aJX3
the _ clear	CADa
the _ come	P?QS
the _ cost	W:OO
the _ council	eGX5
the _ days	Aa@J
the _ debit	:FWU
the _ did	DaR9
the _ direct	iE@3
the _ door	?IKa
the _ driver's	dG@;
the _ due	a@GK
the _ ending	TA?P
the _ fee	P3p1
the _ fees	F[V;
the _ filing	GYV6
the _ five	NLa@
the _ for	-3Ti
the _ fund	Je@<
the _ goes	DLGa
the _ has	a=MI
the _ have	IL?a
the _ hire	fIG7
the _ hour	DaW>
the _ if	HLBa
the _ in	M@KZ
the _ instalment	4JhC
the _ insurance	aLDA
the _ isn't	EK@b
the _ itself	L@e:
the _ just	dME;
the _ line	BJ=d
the _ list	UA4a
the _ man	BFDb
the _ may	?GWS
the _ money	DLFa
the _ month's	;NaH
the _ music	aEX5
the _ must	JM@a
the _ named	FKb?
the _ not	J?<e
the _ notice	HBa?
the _ number	=A3p
the _ of	?G[S
the _ once	CBaE
the _ one	G1ZU
the _ online	KNg8
the _ only	;?aZ
the _ overleaf	DKaD
the _ part	INaC
the _ payment	aD:Q
the _ period	ICaJ
the _ plan	[Ka9
the _ please	ELc@
the _ portal	8Hg;
the _ premium	ZI[<
the _ price	aMI@
the _ rate	cI<I
the _ remain	EGn0
the _ saved	TM[:
the _ sent	?>bC
the _ shall	;F;h
the _ shown	V>^>
the _ so	_>a/
the _ stand	I9fB
the _ that	GNEa
the _ this	Wa??
the _ to	;AbL
the _ under	hD@8
the _ visit	JaC@
the _ was	XVY2
the _ way	BLf=
the _ we	]CV?
the _ will	OA4d
the _ year	aB6U
the _ you	h@AD
the _ ¤	6^@Z
the above	bDW8
the above sum	VI[:
the amount	PAh;
the amount due	_N<M
the amount is	OMc=
the amount you	aM5T
the app	>FQV
the arrear	FMd=
the association	HG=a
the attach	Nc<L
the back	?DQW
the balance	@OPY
the balance is	:DaK
the balance of	>VMX
the bank	XG4Y
the bar	:V<[
the bill	8<dK
the bin clean	XKa7
the board	;FBh
the book	<B=l
the brace	Ba=H
the car	YaJ7
the card	eBU7
the card ending	fLE<
the card on	PKc9
the card saved	TM[:
the card we	dFP4
the card you	aHY/
the caretaker	EDAa
the charg	M@a6
the check off	YLU@
the claimant	BLBa
the clean	HLf;
the club	AcCB
the committee	9Nb?
the committee has	C]>N
the company	>M_F
the content	?KKb
the cost	7GZQ
the cost of	@IcA
the council	dEU6
the council meet	VJX=
the council pays	ZOY<
the county	g?P6
the county music	aEX5
the court	?dOC
the court may	?KVQ
the credit	e>?M
the credit on	bCAG
the customer	-DmG
the cut	cDS9
the damage	ESe8
the date	HGaE
the date shown	SHb:
the day before	[NX@
the debt	ED?d
the deposit	a>DK
the deposit we	WL[>
the difference	ZL[>
the direct debit	:FWU
the draft	>@dA
the due	aHKB
the due date	aHKB
the easiest	FNc>
the easiest way	FNc>
the exces	cI7L
the executor	=aT5
the family	?Ie>
the fee	S?Ba
the fee is	MKaD
the fee of	HC=d
the final	jIP1
the final balance	fJ==
the financial	ECDa
the fine	aEc/
the fine is	aL@E
the firm you	TJY?
the first instalment	<Lh;
the first of	8MGg
the first ¤	EMAa
the form	CIg<
the form overleaf	FMd>
the full	7ObC
the full amount	>:Ta
the full balance	DZc0
the funeral	@[TA
the gate	GHAb
the half	^D>I
the hall	Ma?C
the handset	JdA=
the holiday	GKBa
the hospital	aBR;
the house	3h7?
the invoice	;8ZX
the invoice date	NM:e
the job	HeC8
the last day	NOaB
the last five	NLa@
the last month's	;NaH
the last one	C@ZN
the last two	LM_@
the late	:QVP
the late fee	H=g:
the late filing	GYV6
the law	BJEa
the list	BCKc
the mandate	KMb>
the mandate overleaf	KMb>
the matter	>D<g
the minimum term	NN_@
the moment	BMaE
the money	P@d@
the morn	BLGa
the new	h7O<
the new amount	LFaB
the night	CHAa
the office	VF=a
the old	N@LW
the one dated	ITX@
the original	IIe=
the other driver's	dG@;
the other ¤	9K_]
the overdue	Bb:D
the owner	@EYT
the park	H9eG
the payment	QIr*
the payment of	aNL<
the payslip	>Dn0
the penalty	BNf8
the penalty charge	E[Y=
the period	KK@e
the phone	=E]P
the place	G@]G
the plumber's	DEc>
the policy	IV8c
the post	>]c3
the premium	M?o0
the price	ZIa:
the rate	]GP=
the rate on	]GQ:
the receipt	BEj3
the regatta	JYV>
the regatta did	JYV>
the remain	?UZG
the remain balance	IMa;
the rent	^9_?
the rental	UNa<
the repairer	]GN=
the repairer direct	]GN=
the rest	AF>j
the right	=9]N
the right one	G;f<
the right to	@GLZ
the same	KQ@[
the second	>D>h
the shop	CGHa
the society	B^?M
the student	DIk4
the subscription	@Je>
the sum	5EdE
the sum is	GKa>
the tax	GK;e
the tenant	BKaA
the third	CJBd
the toll	NAf;
the total	U@OL
the total shown	bF<C
the treasurer	EGGc
the trial	YaE>
the tuition	@DaE
the tuition fee	FHb?
the university	bGK8
the upper	IGa@
the vehicle	NNa;
the visa	_IS9
the wait	HIBa
the wait list	HIBa
the water	FAbG
the way	[A@M
the week	AICg
the whole of	TTS=
the wrong	BaV6
the year	NO?a
the year #	aFGB
the yearly	XJ@N
the zoo	FcB>
the ¤	JaHI
the ¤ #	JaHI
their	E=S[
their share	7Jh?
them	J<Ea
them _ once	JNb<
them at	JNb<
them at once	JNb<
themselv	S?_>
then	98Ng
then #	BMJa
then # of	BMJa
then _ it	ALaD
then _ of	?LCg
then _ on	BLCa
then claim	;Ej?
then claim it	BLb?
there	a@:Z
there _ no	@?VZ
there _ noth	WO?R
there is	aG4U
there is no	HAEa
there's _ #	AFcA
there's a	DBBe
there's no	FY=]
there's noth	aJFB
there's ¤	AFcA
there's ¤ #	AFcA
thereafter	I:6g
therefore	5?Ra
these	X:*n
they	N?9b
they're	?FAg
thing	_?:O
thing we	EHGa
third	X5CW
third _ payer	]BT3
third instalment	KC=b
third party	]BT3
third party payer	]BT3
this	UXZ3
this _ :	a@3d
this _ a	1XVO
this _ an	:eFJ
this _ and	QiF2
this _ are	fI:>
this _ at	bK?G
this _ been	aH?E
this _ by	@R[J
this _ charge	E_M9
this _ for	H8t-
this _ from	c>Q=
this _ has	VcD7
this _ in	hZ71
this _ instead	F8TZ
this _ is	X_H<
this _ my	Fc?@
this _ need	IJbE
this _ no	Ge>?
this _ notice	Df>8
this _ now	>DTX
this _ on	<Xa9
this _ payable	?FfA
this _ please	DJn3
this _ replac	B5q0
this _ subscription	GXY?
this _ supersed	@9h<
this _ the	J4aM
this _ through	fE?7
this _ to	N=UO
this _ was	]Z7D
this _ will	dAT;
this _ with	XW]2
this _ within	=Kh@
this _ you	6DjB
this _ your	d=c1
this _ ¤	SK<a
this account	TL;S
this account with	aHR<
this amount	aNDB
this amount by	IIAb
this amount to	bCAF
this amount was	e9=F
this assessment	jL2I
this bill	IaY0
this bill by	GIe>
this bill has	Gj:B
this bill in	aCEC
this bill replac	KAbB
this bill to	:FSX
this by	C?Ic
this by #	>E5u
this charge	@_O6
this charge has	AaCE
this date	IDb>
this debt	K^=H
this document	<h=;
this fee	5Nm*
this from your	XOY?
this half	XFW>
this invoice	aSW.
this invoice for	U6^<
this invoice has	XWI>
this invoice in	dQ9=
this invoice is	AfK9
this invoice on	If?8
this invoice replac	B:k5
this invoice supersed	@:f?
this is	=IXS
this is a	0IaP
this is not	VQU6
this is now	>DTX
this is your	?@XO
this letter	DBBe
this month	=VRT
this notice	>OXM
this notice is	XF>]
this one	OjF7
this one instead	F8TZ
this one yourself	KJeB
this part	D<f?
this part for	D<f?
this penalty	F^M9
this penalty charge	JNY@
this placement	VJX=
this policy	?@g:
this portion	B4aP
this portion for	A1n;
this premium	Z[=@
this property	]GQ:
this renewal	<aa2
this rent	[KR>
this statement	a<^0
this statement is	^>W8
this tariff	GIaA
this term's	bJF?
this time	T[W4
this up	HaDB
this visit	NaAC
this year	NXT@
this year the	IEaC
this year's subscription	GXY?
this ¤	GKaB
this ¤ #	GKaB
thoma	><Bj
those	23_P
those who	FF?a
three	MI9a
three _ of	HKBb
three busines	IMc>
three busines days	IMc>
three days	fEO7
through	l7P7
through :	QK;[
through _ #	ND<X
through _ tax	_J[6
through _ the	fM==
through on	eF=@
through on the	fM==
through payroll	YF]2
through your tax	_J[6
thru	:BDf
thu	FIIa
thu #	FIIa
thumb	HFIa
thumb garden	HFIa
thur	;KKf
thur #	@MMa
thursday	;C;n
thursday #	AHHe
ti	W0HY
ticket	W@SO
ticket #	I=>h
ticket _ #	4n*>
ticket _ carico	5Ef?
ticket _ per	LEc:
ticket _ à	HLd;
ticket a	5Ef?
ticket a carico	5Ef?
ticket da	HLa@
ticket dovuto	KYP=
ticket modérateur	:@PZ
ticket modérateur à	HLd;
ticket è	GG@a
ticket's	[E@V
tidwell	<9;i
tiempo	DE=d
tien	_3HO
tien _ :	@Mc@
tien _ hacer	fE9=
tien _ van	hD;:
tien keer	PI>[
tien que	a9Y6
tien que hacer	fE9=
tien termijnen	_AT0
tien termijnen :	@Mc@
tien termijnen van	hD;:
tienda	.?Fm
tienda _ conveniencia	;IR^
tienda de	;IPa
tienda de conveniencia	;IR^
tiene	WJ/c
tiene _ abonar	aGEC
tiene _ hacer	O8PW
tiene _ pagarla	?eB:
tiene _ pagarlo	Bb<M
tiene _ realizar	bBBB
tiene _ recibo	6JUY
tiene domiciliado	<K^O
tiene domiciliado el	=Lh<
tiene el	5LeP
tiene el recibo	7MfI
tiene que	SZ4R
tiene que abonar	aGEC
tiene que hacer	O8PW
tiene que pagarla	?eB:
tiene que pagarlo	Bb<M
tiene que realizar	bBBB
tienen	0CiS
tienen _ hacer	=MeE
tienen que	1Go=
tienen que hacer	=MeE
tienrittenkaart	b9b1
tier	T6f4
tier :	@BZS
tier _ :	YCS?
tier _ intégral	nF1?
tier _ refusé	>KbA
tier garant	,Es@
tier garant :	.FpB
tier payant	_8Y(
tier payant :	kF3D
tier payant intégral	nF1?
tier payant refusé	>KbA
tijd	;?TS
tikkie	o4Q+
tikkie is	Z;Z:
till	:@4s
till #	IMEa
till the	FFFa
tilleul	Y=5V
time	@MDc
time _ may	ILg8
time and	HKa?
time of	LNa@
time on #	CLCb
time so	aOBE
time ¤ #	ZJa=
tin	CH<f
tinte	HF@]
tip	,BjM
tip _ à	BJaC
tip sepa	3FaO
tip sepa à	BJaC
tipo	/5YW
tipo de	85e?
title	?GCc
title _ the	AJDa
titolare	:AaK
titolo	B66j
titre	Sa;H
titre _ #	?Z@Y
titre _ dons	BcB=
titre _ nous	@e<A
titre _ recett	Fc?A
titre _ recette	GbBA
titre d'information	X[@:
titre de	@i8H
titre de recett	Fc?A
titre de recette	GbBA
titre des	BcB=
titre des dons	BcB=
titre exécutoire	>>SS
titre n	AZ@W
titre n #	AZ@W
titulaire	Z?Y>
titulaire _ compte	@Fd;
titulaire du	@Fd;
titulaire du compte	@Fd;
titular	Y.LQ
titular :	8>9k
titular _ la	WC[:
titular de	WC[:
titular de la	WC[:
titular del	[?;a
tl	@ILd
to #	4JJq
to # #	@LHi
to # jan	AMLb
to # january	CNNa
to # jun	<KGh
to # march	1KeB
to :	BD@i
to _ !	CIHa
to _ #	8DW]
to _ :	&BWe
to _ about	IG@d
to _ account	o2R/
to _ and	_;3W
to _ are	EJ@_
to _ bank	?NaI
to _ banker	]JQ>
to _ bill	BLbC
to _ card	wCA(
to _ club	HdF;
to _ collect	fLC;
to _ date	LHe:
to _ debit	ZGX>
to _ dental	UEU=
to _ draft	jMB8
to _ ending	S^5D
to _ february	ALLb
to _ for	n148
to _ from	<J@d
to _ future	<NgB
to _ if	CDk6
to _ in	EV@Z
to _ invoice	dE=>
to _ jan	AMLb
to _ january	CNNa
to _ jun	<KGh
to _ march	1KeB
to _ my	>M_F
to _ next	<HaF
to _ no	aIE>
to _ of	DJDa
to _ off	cM6O
to _ office	IECa
to _ on	1@Ua
to _ one	ELaC
to _ or	GNDa
to _ paid	-G_V
to _ payment	GJj<
to _ r	DNHa
to _ rent	FKa@
to _ settl	?MKa
to _ tenant	AKaB
to _ the	8?]U
to _ to	UL?Y
to _ university	VH]?
to _ up	UFj4
to _ us	YGZ@
to _ used	CDa?
to _ with	0G^P
to _ your	-Qq:
to _ ¤	Q^0a
to an	DNFa
to avoid	CE8j
to be	a=JO
to be collect	fLC;
to be debit	aLC@
to be draft	jMB8
to be in	DKIa
to be paid	-G_V
to be used	CDa?
to bill	BIaB
to cancel	]<f7
to cancel your	LKa@
to card	Ia9H
to card ending	Ia9H
to change	BMaB
to change the	FOaB
to charge	AMc>
to clear	HIj6
to collect	1@jF
to collect your	;LeB
to collection	4Cj8
to customer	=h6>
to date	+E]Q
to delta	UEU=
to delta dental	UEU=
to do	b;KC
to do a	dKE<
to enroll	HJd;
to find	XJ?R
to follow	<c6C
to get	BI;g
to go	YF;S
to hand	GMb>
to have	0GcX
to have your	?Mg;
to hold the	HNGa
to it	8=cL
to keep	CI6l
to keep your	GN?b
to late	HK=g
to master	[GX<
to master account	[GX<
to mastercard	dJF<
to medicare	aEA@
to new	Ca>B
to our	=>[R
to our solicitor	HLd<
to parent	a?Z;
to patient	W4a3
to pay :	%A]Y
to pay by	ZGb7
to pay off	cM6O
to pay this	Y[3W
to pay your	TKZ?
to pay ¤	^:=X
to payer	7Gl:
to reach	@JRT
to reach us	@JSS
to read	Ad@<
to read your	Ad@<
to renew	:ICb
to ring	^MZ6
to ring us	^M[6
to schedule	KMa@
to secure	K@b>
to see	DBDb
to set	>Gl5
to set up	GKf8
to settle	Y9[<
to settle this	YI_:
to stay	AHe>
to stop	aKV?
to switch	CMaI
to take	>LJc
to tell	JHDa
to that	KGaA
to that date	LHe:
to the card	pI<0
to the club	HdF;
to the university	VH]?
to them	@ELY
to them at	JNb<
to this	_@;P
to us and	bJ@@
to us by	BJBd
to waive	D:g;
to you	EGaG
to you for	f:<B
to you in	A^>O
to your	q5Z%
to your account	U8e/
to your bank	?NaI
to your banker	]JQ>
to your card	fDK8
to ¤	IE?d
to ¤ #	IE?d
toca	4ES[
toch	@;c@
today	10aV
today #	FGCb
today _ #	EGFa
today _ claim	@Cj5
today and	9Ek4
todo	X;CZ
todo _ mese	eK@?
todo _ recibo	>HTX
todo el	[K8Y
todo los mese	eK@?
todo los recibo	>HTX
todo pagado	jM;5
toegekend	FhK)
toegepast	c.]*
toegezonden	CXa1
toepass	DEAa
toeristenbelast	>=Ch
toernooi	C^P5
toernooi afgelast	C^P5
toeslag	;<jC
toeslagen	@>SS
toestemm	EJk7
together	]<9P
together with	fMH<
told	:H>j
told us	?J@c
toll	L.Pa
toll _ #	;F@h
toll _ ¤	bDR@
toll of	fH]-
toll of ¤	fH]-
tom the	IXZ4
tom your	TM[:
tom's	]Ib1
toma	3>>l
toma de	7EDf
tomador	HV9a
tombe	>cAE
tomo	EJGa
ton	>E9i
toneel	;BJi
tonelli	a:;H
tonte	b@I:
too	G:[M
too late	aMU;
too low	@Gl4
took	^B;I
took _ #	BLNa
took _ of	aC<F
took care	aC<F
took care of	aC<F
top	X6DR
top #	3=2t
top up	7F_J
topp	]GU:
topp _ automatically	]GU:
topp up	]GU:
topp up automatically	]GU:
tornato	D7r+
tornato insoluto	H=h5
torneo _ suspendió	ERZ<
torneo se	ERZ<
torneo se suspendió	ERZ<
tort	@b9M
tot	+CfO
tot #	5<:v
tot # #	DIJb
tot # januari	DHCd
tot _ #	<ABk
tot _ januari	DHCd
tot de	;8s.
tot nihil	@e:=
totaal	70Ds
total	?[/g
total #	;+Ao
total # #	B@Gd
total # ¤	G3De
total :	R7?^
total : #	Z?DR
total : ¤	EBAh
total _ #	OT0_
total _ :	1s'8
total _ by	LM;a
total _ due	BDAj
total _ la	Ua@@
total _ n'avez	9fFF
total _ on	aG>F
total _ pagar	W<AY
total _ parcialmente	KGb>
total _ pay	X<DS
total _ ¤	BS5m
total _ à	=a<L
total a pagar	W<AY
total amount	?I@g
total charge	?HIa
total charge :	?HIa
total chf	DDNc
total de	Nc7K
total de la	]YE6
total due	Z>OI
total due by	LM;a
total due ¤	BI>k
total for	EGNb
total ht	B9Cg
total now	IABg
total now due	KEBd
total o	KGb>
total o parcialmente	KGb>
total payable	BIDb
total pendiente	GB?e
total shown	bF<C
total sur	:eC@
total sur la	=bFF
total to	W=DU
total to pay	X<ER
total ttc	A>Ii
total vous	9fFF
total vous n'avez	9fFF
total zero	U[@C
total ¤	K:=h
total ¤ #	M?@b
total à	:@Ah
totale	:d9V
totale #	;8>n
totale # ¤	I?Ae
totale :	Y<PK
totale _ #	+dQ>
totale _ cartella	FaF>
totale _ n	LaHA
totale _ pagare	Z2HQ
totale _ ¤	:PK]
totale accordée	Ah8;
totale bolletta	C=Fb
totale da	X2GU
totale da pagare	Z2HQ
totale de	GaC?
totale della	Bg?;
totale della cartella	FaF>
totale documento	9RPQ
totale documento ¤	EVR:
totale fattura	LaHA
totale fattura n	LaHA
totale ¤	<f2?
totale ¤ #	<f2?
totalidad	7o89
totalidad _ la	:g;>
totalité	acE'
totalité _ cette	?aGF
totalité _ la	@a8W
totalité _ le	cF<F
totalité _ loyer	SFW?
totalité de	Jd2Q
totalité de cette	?aGF
totalité de la	@a8W
totalité des	bJB@
totalité du	g8H0
totalité du loyer	SFW?
totalité par	iI5A
totalité par le	cF<F
toujour	'9mJ
toujour impayée	JG]@
tour	2=;s
tous	>97k
tout _ de	@<n4
tout _ entraîne	FC@b
tout les	DHk2
tout paiement	;Hj9
tout seul	KF?a
toute	55XZ
toute _ de	=Ai7
toute demande	KDe8
toute réclamation	FH7h
town	8;Bl
town council	FBEc
tps	;;;q
tps #	DD@f
tps # %	IHFa
tps _ %	IHFa
tra	=a>U
trabajamo	A@[P
trabajo	3f:K
tracciabile	@@PU
trade	?HYU
tragen	0=hF
train	)q.9
train #	9CNi
train _ #	CHMa
train and	K@Da
traitement	Z>>M
tramitada	:8_T
tramite	w<4.
tramite _ il	h>?:
tran	DAEd
tranche	BAFe
tranquila	kB92
tranquillo	iG<8
transaction	]=@M
transaktion	>Cj1
transazione	S.]7
transazione negata	%1t;
transcurrido	@>OZ
transcurrido _ plazo	JJCa
transcurrido el plazo	JJCa
transfer	=DJd
transfer :	>N@d
transfer _ direct	MJ_<
transfer _ one	KIj3
transfer by	@N9l
transfer no	ALcA
transfer no direct	ALcA
transfer this	HIaC
transfer this one	KIj3
transfer to	>LCc
transferencia	27Sf
transferencia ?	BMo2
transferencia _ #	6IaR
transferencia _ del	^@T5
transferencia a	@K<d
transferencia ante	3Gk<
transferencia ante del	3Gk<
transferencia domiciliación	;Hj5
transferencia o	BM8g
transferencia periódica	a?X-
transferencia recibo	:Ko0
transferencia sin	DJb=
transferr	:I[R
transmettez	D@g>
transmettez la	FAbB
transmi	[;[;
transmi _ votre	[I?Q
transmi au	U<c5
transmi à	[I;U
transmi à votre	[I?Q
transport	MI=a
transport _ #	9HLi
transporte	U>FZ
tranter	BAId
tras	JJf:
trascorsi	=@bB
trascorsi #	FCh8
trascorsi # giorni	FCh8
trascorsi _ giorni	>Bo1
traslado	DdA9
trasloco	CAaI
trasporto	D5Sa
trasporto e	FD?b
tratamiento	%4lB
tratamiento de	5E7l
trattamento	ACBa
trattamento _ dati	ACBa
trattamento dei	ACBa
trattamento dei dati	ACBa
trattenuta	o3Y"
trattenuta _ busta	U@W4
trattenuta _ pensione	g;O4
trattenuta _ sua	aK@D
trattenuta dalla	g@D7
trattenuta dalla pensione	aAM:
trattenuta dalla sua	aK@D
trattenuta in	P@]0
trattenuta in busta	U@W4
trattenuta sulla	a@Q<
trattenuta sulla pensione	a@Q<
trattenuto	~./*
trattenuto _ busta	gG;?
trattenuto _ caparra	e;>A
trattenuto _ cauzione	aBAB
trattenuto _ deposito	aI<C
trattenuto _ pensione	gDA8
trattenuto dal	aI<C
trattenuto dal deposito	aI<C
trattenuto dalla	n469
trattenuto dalla caparra	e;>A
trattenuto dalla cauzione	aBAB
trattenuto in	gG;?
trattenuto in busta	gG;?
trattenuto sulla	dIF;
trattenuto sulla pensione	dIF;
travail	U<>]
travail :	_HC@
travaux	2JaV
travaux _ #	:?h;
travel	Y:LP
travel account	aIU9
travé	aA>Q
travé de	aA>Q
tre	Y;+e
tre rate	bI4W
treasurer	3Y?V
treat	A_<Q
treatment	[X0J
treatment _ #	e?:=
treatment estimate	HdB;
tree	??Ab
trekken	6n85
trekken _ in	:j<9
trekken wij	:j<9
trekken wij in	:j<9
trenta	MN<d
trenta giorni	MN<d
treppenhau	E:@d
tres	F=)w
tres mese	BF7i
treviño	CBGb
tri	DDGa
trial ended	HdP3
tribunal	68WZ
tributaria	FDAb
tributario	@FIa
tributi	:=aW
tributo	C6ZY
tributo _ dovuto	ICh9
tributo provinciale	>@:h
tried	/?[Y
tried _ charge	AMc>
tried _ take	@NQZ
tried to	1F_S
tried to charge	AMc>
tried to take	@NQZ
trim	9:;o
trimestre	?;Mc
trimestre _ #	8F?g
trimestre _ a	aF9U
trimestre de	1AaX
trinkwasser	@HDa
trip	GI=f
trip _ #	>KLa
trip to	XC@R
tritt	D:VY
troi	C63q
troi _ :	DE>d
troi ans	EFaI
troi fois	RB<_
troi séanc	FEAa
troi séanc :	FEAa
troisième chèque	UHY?
trombone	<@Na
trop	_RU/
trop _ de	[?V:
trop perçu	e.O:
trop perçu de	[?V:
trotz	;>1n
trotzdem	=<MY
trova	8B5l
trova in	8D7k
truck	B?Ba
trust	]28[
try	E>:g
try _ card	=NId
try again	U@>Z
try your	=KEe
tráfico	?9U]
tránsito	9;v1
trägt	U2a8
trägt _ arbeitgeber	dF;@
trägt _ hausverwaltung	KBa4
trägt die	K9UR
trägt ihr	dF;@
trägt ihr arbeitgeber	dF;@
trésor	a=CV
trésor _ accompagné	FIa@
trésor _ ou	KN?^
trésor public	a=CV
trésor public accompagné	FIa@
trésor public ou	KN?^
trésorerie	JL@_
trésorière	?;@e
tsa	BCFd
ttc	D-6r
ttc :	DC@d
ttc : #	DC@d
ttc _ #	BB?f
tu	p6+S
tu _ de	>IPZ
tu _ el	eLG8
tu empresa	dFC:
tu licencia	XHQ?
tu peux	HL=b
tu tarjeta	lKQ&
tu visa	aMW>
tua	X7IT
tua _ non	;Hl7
tua carta	aGT7
tua scuola	ULU7
tuesday	<DAj
tuesday # january	GIKb
tuesday _ #	AKEb
tuesday _ january	GIKb
tuinbeurt	WFP?
tuition	]85W
tuition :	g=1A
tuition _ #	7V=c
tuition _ ¤	XG8Y
tuition fee	aB[5
tun	jAA6
tun _ anderen	@L_G
tun alle	@L_G
tun alle anderen	@L_G
tuned	:A>j
tuning	;;=k
turn	?7aL
turn down	8?g?
turn on	FMaC
tus	>=pB
tussen	5<kC
tussen _ en	FGEa
tussenkomst	-8s.
tutela legale	VDY<
tutto	h3AB
tuttora	@=]U
tv	=5Ff
tv _ già	MK];
tv non	HCf?
tv è	UHU9
tv è già	MK];
tva	I1Kj
tva #	ACAj
tva # %	ACAj
tva _ #	C?Gf
tva _ %	ACAj
tvq	;:;o
tvq #	FCAc
twee	>5Ck
twee keer	aKF@
tweede	:/Kl
tweede termijn	;9gU
tweepersoonskamer	>:Fl
twice	6h5D
twint	p3;2
twint #	m4;4
two	34Au
two _ one	LDFa
type	gQ:.
type :	kW3*
täglich	JBIa
täglich #	JBIa
télé	>D?e
téléphone	N?;d
télépéage	YFf3
término	;CHe
término de	CNGa
tú	.<q7
u	<SOa
u _ :	@I@b
u _ aan	ADaH
u _ aanman	LN@a
u _ alleen	[;W<
u _ als	GDaF
u _ automatische	AOaJ
u _ bedrag	GMCb
u _ betaald	H@gB
u _ betaalt	HNe:
u _ betalen	K7l5
u _ bij	9BWT
u _ dan	E<4l
u _ de	C=bK
u _ deze	OaI2
u _ dit	[X>G
u _ dus	fL:L
u _ een	>]a7
u _ eerst	ELh9
u _ en	;bI:
u _ geen	@>VR
u _ gemachtigd	>Jg?
u _ het	=@aP
u _ in	BD=e
u _ laat	JN?a
u _ maakt	KKd;
u _ machtig	IHa;
u _ niet	kA0X
u _ nog	>?bF
u _ onrechte	F^G?
u _ ons	YS2X
u _ op	:BdS
u _ over	CaH>
u _ per	bM9T
u _ premie	CLj6
u _ reken	6Rh5
u _ restant	LM_>
u _ te	3My%
u _ uw	@:M[
u _ van	4dLB
u _ via	cM@B
u _ voor	ZA=Y
u al	f?H2
u al betaald	HDdD
u apart	?Aj:
u bent	0fFA
u betaalt de	6BdM
u betaalt eerst	ELh9
u betaalt niet	SIS6
u betaalt nog	FIi7
u betaalt via	eL<D
u bezwaar maakt	KKd;
u bij	O>VM
u bij het	6IgE
u bijbetalen	MOc=
u de premie	CLj6
u de reken	:?k5
u deze	CAgG
u dient	?F]V
u dient deze	CMcE
u dit	BI<f
u dit bedrag	IN?b
u een	;HYT
u een aanman	LN@a
u een machtig	@MaF
u geen	Cm>9
u geld	MOc=
u geld terug	MOc=
u heeft	]-;^
u heeft de	64ZS
u heeft ons	cJ=@
u het	5>kE
u het niet	J@NY
u het restant	LM_>
u hoeft	gV)I
u hoeft deze	Md5I
u hoeft niet	pJ09
u in	=R4h
u krijgt	a_6I
u krijgt deze	aDBF
u krijgt geen	I?l2
u kunt	9Y]<
u kunt de	FGd@
u kunt deze	E[Q9
u kunt uw	KAd@
u met	XEX=
u moet	>0P[
u moet de	I4k9
u niet te	>Y_>
u nog	>I_Q
u nog betalen	NJbB
u nog zelf	AMfB
u ons	M4f0
u ons gemachtigd	>Jg?
u ontvangt	Ug-D
u ontvangt een	K^@I
u staat	8_Z<
u te	K7Eb
u te betalen	Q:YF
u te laat	JN?a
u ten	F^G?
u ten onrechte	F^G?
u terug	<ASV
u uw	<ag1
u weggooien	GRY7
u wel	V=YC
u wel betalen	KDd<
u wordt	;;m3
u zelf	1@lD
u zelf aan	KJe8
u zelf de	>NPV
u ¤	[:DU
u ¤ #	9FPZ
ueberweisen	]=[9
uf #	<BKh
ufficio	942r
ufficio tributi	EDBa
uhr	GB>d
uhr _ #	BJJb
ui	L>Fa
ui #	L>Fa
uit	JfG;
uit _ de	OD]<
uit coulance	=l56
uit de	a89V
uit dienst	<Bf=
uit handen	>9g9
uiterlijk	E>.j
uiterlijk #	8G?k
uiterlijk # #	@K8l
uiterlijk # februari	AJBf
uiterlijk # januari	EL@e
uiterlijk _ #	OG/f
uiterlijk _ februari	AJBf
uiterlijk _ januari	EL@e
uiterlijk op	<GO]
uiterste	0@Hg
uiterste betaaldatum	1AKe
uitgevoerd	<[LC
uitker	]G?O
uitsluitend	CcC=
uitsluitend _ de	CcC=
uitsluitend voor	CcC=
uitsluitend voor de	CcC=
uitstel	C?_J
uitvaart	aI;N
uitvoer	iE;9
uitvoer _ #	iE;9
ultimo	S8MN
ultimo _ utile	>IAe
ultimo giorno	7G<j
ultimo giorno utile	>IAe
um	>><m
um _ bis	HJ=d
um _ uhr	BFGa
umsatzsteuer	;=<f
umzug	FKi5
un	.CHt
un #	8B^L
un # %	8B^L
un _ !	HFj5
un _ %	8B^L
un _ :	]KK<
un _ ?	E;h?
un _ a	;Y4h
un _ de	7MPY
un _ del	KH8g
un _ di	@FJ^
un _ et	Jj=<
un _ interac	DKh7
un _ no	Jf=I
un _ per	GDh7
un abono	IBl5
un adeudo	>Ih5
un altro	O^T6
un an	ED=g
un anno	FJ@a
un autre	BJbH
un año	FH=b
un bizum	EHe<
un bizum de	FGf9
un bonifico	2@j;
un buraliste	@KD_
un chèque	_Da.
un délai	KM>a
un mes	:BGd
un mes de	AHDb
un mois	?C9k
un rib	FJeA
un saldo	<Z7c
un saldo a	>a>[
un sms	=Gg:
un solde	>?<h
un spécimen	C@d>
un spécimen de	C@d>
un virement	XDW:
un virement interac	DKh7
un'altra	GTZ:
una	'VUZ
una _ de	?KLa
una _ in	aLa8
una _ llame	NC@_
una _ si	F<I]
una factura	Ep49
una fattura	Je@7
una nuova	Fd9L
una parte	?;dF
una penale	CIaB
una spesa	IKb9
una vez	<;gF
una volta	<Fh?
unabhängig	9ANa
unabhängig davon	BF;d
unable	9:l9
unable _ collect	<Le?
unable to	9:l9
unable to collect	<Le?
unbedingt	GJ>^
unbedingt _ kassenzeichen	IK@[
unbedingt das	IK@[
unbedingt das kassenzeichen	IK@[
unberührt	G@RU
unbezahlt	2-w)
und	?2Pk
und #	P>SR
und # ¤	BLaA
und _ #	XA3]
und _ :	^C7N
und _ auf	[]8C
und _ binnen	GGa@
und _ den	:Eh@
und _ hier	G=cA
und _ ihre	<He?
und _ keine	HY>W
und _ ohne	H=PY
und _ zahlen	?F_I
und _ zu	ABbB
und _ ¤	BLaA
und abrechnung	@DaL
und aufbewahren	JD_@
und das	HI?a
und die	U4PS
und ist	?EbE
und ist ohne	J@WQ
und machen	Ea@H
und teilhabe	cFA:
und wird	eJ;:
und zwar	LI>e
under	eiC"
under #	Z)h3
under # hrs	F;h9
under _ #	VTT@
under _ direct	WIU@
under _ hrs	F;h9
under our	Db??
under rule	K<_G
under rule #	K<_G
under the	a:9S
under the direct	WIU@
under your	mD;4
understand	KK@a
undici	aGFA
undici rate	aGFA
une	?NF_
une _ de	;Rb@
une _ gracieuse	JSa=
une _ la	@Li6
une _ le	bMI?
une _ ne	JDg7
une _ par	9FYP
une _ sur	>A;f
une année	bGDA
une copie	BEg7
une copie de	BEg7
une facture	Ab;O
une fois le	bMI?
une fois par	9FYP
une majoration	ID=f
une majoration de	LJ@b
une nouvelle	@e>C
une partie	BKl1
une question	AC>d
une question sur	BCBa
une quittance	H>_P
une remise	JSa=
une remise gracieuse	JSa=
une réclamation ne	JDg7
unfallgegner	aEK9
ungültig	0|N"
ungültig _ neue	FaD>
ungültig falscher	?f8;
unica	1?T_
unica soluzione	?CWU
unidad	A?@e
union	c78[
union subscription	YLU@
unique	=GK[
uniquement	=Sb>
unit	8;:{
unit #	=ADo
unit _ #	DFEb
universal	ZF;X
universal credit	aHBN
universitarie	fE9=
universiteit	RLZ@
university	N6H^
university of	8A?k
universität	Y?@Y
unles	A;WY
unles _ by	>=d?
unles _ is	;KHf
unles _ pay	7L]V
unles the	<H@j
unles you pay	7L]V
unmittelbar	w<,)
unmittelbar _ uns	eI?9
unmittelbar an	hI99
unmittelbar an uns	cK?>
unmittelbar mit	bHE7
uno	DQ>a
unpaid	11][
unpaid #	>KaE
unpaid # #	>KaE
unpaid _ #	<JXQ
unpaid _ are	=@<h
unpaid after	IM;g
unpaid after #	JM>d
unpaid debit	>_AR
uns	a=QK
uns _ #	KLc=
uns _ an	<Ge>
uns _ betrag	bCHC
uns _ die	<d8R
uns _ einziehungsauftrag	^BZ/
uns _ kein	KMr-
uns _ lastschriftmandat	=GRV
uns _ vor	/BWT
uns am	aKAM
uns bekannten	>LHa
uns bekannten konto	>LHa
uns den	i>[%
uns den betrag	bCHC
uns die	9EJb
uns die #	CMeA
uns dies	@EWQ
uns ein lastschriftmandat	EMc=
uns einen	dE>?
uns einen einziehungsauftrag	bF@=
uns ihre	EMa?
uns kein	:COW
uns keine	_BM3
uns liegt	KMr-
uns liegt kein	KMr-
uns nicht	X9OM
uns nicht vor	8CSS
unser	CZ1a
unser honorar	^DO?
unsere	T>PS
unsere _ als	Gb>A
unsere _ ist	G?^J
unsere kostennote	aBU5
unsere praxi	VFa7
unserem	7?:l
unserem konto	DFEa
unseren	981q
unserer	9:Lc
unserer mandantin	ML?b
unserer rechnung	LEb;
unten	;<VW
unter	A>Ec
unter _ der	IG9h
unter _ mandatsreferenz	bKDB
unter angabe	HG9i
unter angabe der	IG9h
unter der mandatsreferenz	bKDB
unterlagen	>aN;
unterlagen aufbewahren	G>aB
unterricht	DR<^
unterschrift	A8fA
unterschrift gültig	I>PX
untersuchung	;K@i
untersuchung _ #	AHKc
until	7<Km
until #	4E6z
until # january	HLJa
until _ #	UL?W
until _ have	FHaA
until _ is	UG;Z
until _ january	HLJa
until it is	]N@L
until the	<FXT
until we have	FHaA
unverändert	H?b@
up	=GZU
up #	>@@h
up :	:Lf<
up _ #	J?PV
up _ and	DHbD
up _ autopay	CKi7
up _ from	bLBC
up _ her	aIB?
up _ please	EHf7
up _ the	=D_Q
up _ your	?ITU
up _ ¤	=LN_
up a direct	RJc7
up automatically	]GU:
up automatically from	bLBC
up by	>IR^
up for	;H]N
up for autopay	CKi7
up front	FECb
up on	WD<W
up on #	DNKa
up the	CD@d
up this	_AZ2
up to #	<HZK
update	;FJa
update your	;FJa
upheld	EcQ1
upheld and	H[V6
upload	FJb@
upon	CC:e
upon receipt	IG?a
upper	@<R_
upper _ #	KLDa
upper _ for	IGa@
upper left	GG@a
upper left #	KLDa
ur	?;Cj
uren	=Y7S
urgencia	@C5j
us ;	_G<U
us _ #	CF7s
us _ days	LLe=
us _ jan	DKBb
us _ no	fKB8
us _ pay	ZK<X
us _ receipt	EEd;
us _ the	Z:XB
us _ then	?En1
us _ you	cHc-
us and	ZHa8
us anyth	cKB<
us direct	jGH+
us directly	eG==
us first	@H[N
us first then	BLb?
us for	aIa7
us if	LIf:
us on	LG9f
us or	WJb6
us the	;AYR
us to	9GJa
us when	eLA=
us when you	bOEA
us with	ILg9
us with your	LOa@
us within	NL<d
us within #	NL=c
us you	HOc>
us ¤	;G<j
us ¤ #	;G<j
usage	F<=l
usare _ polizza	RHY9
usare la	RHY9
usare la polizza	RHY9
uscita	CAEb
usd	QB:a
usd #	QB:a
use	D:^Q
use the	>IVR
used	62mD
used #	KLBa
used _ payment	CDa?
used for	BCh8
used for payment	CDa?
used up	+Dq4
used ¤	[KQ:
used ¤ #	[KQ:
user	:Y>M
usi	V/f7
usi _ pagopa	BIg9
usi _ polizza	YGO:
usi il	VGV8
usi la	YGO:
usi la polizza	YGO:
using the	NM?a
uso	4]AR
uso doganale	Gf><
ust	A=<k
ust #	GEDa
ust # %	GEDa
ust _ %	GEDa
usted	L-QZ
usted _ la	CDe>
usted _ recibo	?=RX
usted _ reembolso	JMBa
usted _ transferencia	ADi=
usted el	@IH^
usted el reembolso	JMBa
usted la	?Di=
usted no	e=KD
usted puede	KL=c
usted tiene	aJ?O
ustg	?9=g
usual	iB:B
usuario	-6^V
usuario #	4CkF
utenza	V<B]
utenza _ #	AIMb
utile	:IHe
utiliser	GXa(
utiliser _ bulletin	XAU6
utiliser _ le	9fC<
utiliser le	RB]6
utiliser le bulletin	UCW7
utiliser pour	9fC<
utiliser pour le	9fC<
utilizzare	[aF)
utilizzare _ bollettino	_AE;
utilizzare _ il	>h;:
utilizzare il	^BG4
utilizzare il bollettino	_AE;
utilizzare per	>h;:
utilizzare per il	>h;:
utr	ABIb
utr #	ABIb
uur	2Um:
uur _ tevoren	GDb?
uur _ ¤	W=i5
uur van	GDb?
uur van tevoren	GDb?
uur à	GD9g
uur à ¤	GD9g
uw _ :	Jh9=
uw _ administratie	GWT<
uw _ afgeboekt	o273
uw _ afgeschreven	_L@I
uw _ afschrijven	TDa0
uw _ altijd	EF<d
uw _ betaald	XGQ;
uw _ betaalt	e<Q*
uw _ bij	UH=a
uw _ de	@HjA
uw _ door	UMW@
uw _ en	A=UV
uw _ gaat	HIa?
uw _ geboekt	bJI@
uw _ geen	gJ8@
uw _ gegrond	D_U9
uw _ gestorneerd	?KcE
uw _ graag	AFeD
uw _ heeft	P:a1
uw _ houdt	WI9X
uw _ in	UI=U
uw _ is	;]g0
uw _ kaart	M>>a
uw _ niet	BLaJ
uw _ nog	9HQV
uw _ of	9GeC
uw _ om	>VNV
uw _ ontvangen	kJ5=
uw _ overboek	]<P4
uw _ risico	D?[M
uw _ schort	F?PV
uw _ staat	]KU9
uw _ te	Q@;b
uw _ termijnbedrag	?JDa
uw _ teruggeboekt	?KhA
uw _ u	YH@P
uw _ van	N;LY
uw _ vergoedt	09fK
uw _ verzeker	BNHa
uw _ voert	hB<8
uw _ werd	>HUV
uw _ worden	SF@X
uw _ wordt	nF0E
uw _ ¤	6NeW
uw aandeel	:FCe
uw aanvullende	BNHa
uw aanvullende verzeker	BNHa
uw abonnement	SH=^
uw administratie	0Yj%
uw aov	YIQ=
uw bank	GAeA
uw bank gestorneerd	?KcE
uw bank heeft	4Am8
uw bank op	ALaE
uw bank teruggeboekt	?KhA
uw bank voert	hB<8
uw belastingaangifte	9j6<
uw beroep	FQa7
uw bestell	@XFW
uw betal	O=OR
uw betal graag	FGbF
uw betal nog	:KjB
uw betal ontvangen	kJ5=
uw betal van	9Ml5
uw bezwaar	DcF2
uw borg	jE4I
uw creditcard	[CU9
uw creditcard is	DEa?
uw deel	:IR[
uw domiciliër is	WM=^
uw domiciliër werd	>HUV
uw domiciliër wordt	kF=D
uw eigen	>TXJ
uw eigen administratie	GWT<
uw eigen risico	D?[M
uw geld	G?aM
uw hospitalisatieverzeker	RHb4
uw huisdierplan	aGS9
uw kaart	L1f&
uw loon of	?LOW
uw machtig	a?T:
uw machtig is	[<Q6
uw nieuwe	3=Gg
uw nieuwe termijnbedrag	?JDa
uw periodieke	]<P4
uw periodieke overboek	]<P4
uw poli	U7LS
uw reken	Y>QI
uw reken afschrijven	8Jl<
uw reken bij	[J>Y
uw reken geboekt	bJI@
uw reken staat	bLD?
uw salari	aAP9
uw saldo	]<a/
uw tego	aFT5
uw termijnbedrag	UK>[
uw teruggaaf	a?X:
uw uitker	hH9B
uw verbruik	?JDc
uw verhuurder	ZEV6
uw verzeker	X[:G
uw verzeker is	D^>N
uw verzekeraar heeft	MCa<
uw verzekeraar vergoedt	<?r*
uw verzoek	BSe/
uw waarborgsom	mB49
uw werkgever	kBJ(
uw werkgever betaalt	[IM>
uw werkgever houdt	bN>K
uw woning	@BaR
uw ziekenfond	;Kg;
uw zoon	b>U0
uw zorgverzekeraar	W2MP
uw zorgverzekeraar betaalt	eBAA
uw zorgverzekeraar vergoedt	@CI]
uwe	>ADf
v	JS4a
v #	?7Fm
v _ #	CaAD
v p	aH@J
v ¤	GeC9
v ¤ #	GeC9
va _ a	<JLa
va _ con	1Co?
va _ el	hB8<
va _ entro	8EZM
va _ in	3IgL
va _ pagata	:MfD
va _ per	E:aP
va comunque	:J[_
va fatto	@D]H
va pagata	5aNC
va pagata con	:LgG
va pagato	0Uh?
va pagato a	@LSZ
va pagato entro	EJf;
va pagato in	=KaG
va versata	1Ip8
vacacion _ #	?BHd
vacanc	Z:5^
vacant	Fi;:
vaccin	AIIb
vacuna	=@Dd
vado	8>Fg
vado permanente	:BHd
vakbondscontributie	]HK?
val	_8,a
valable	<N<f
vale _ come	O>a9
vale _ devolución	UGW:
vale _ fattura	:m25
vale come	D[X8
vale de	UGW:
vale de devolución	UGW:
vale la	9aO6
vale solo	O>a9
vale solo come	O>a9
valenza	GBa@
valenza _ ai	GBa@
valenza fiscale	GBa@
valenza fiscale ai	GBa@
valeur	5q9<
valeur _ cadastrale	?FDa
valeur _ la	H^E@
valeur comptable	JaB@
valeur locative	?FDa
valeur locative cadastrale	?FDa
valeur pour	H^E@
valeur pour la	H^E@
valid	0b.L
valid _ #	@EHc
valida	GMp'
validation	a]/7
valider	BDd;
valider dans	BDd;
validez	=_R8
valido	4ZPM
valido _ fini	GJ[?
valido _ il	Ib>C
valido ai	GJ[?
valido ai fini	GJ[?
valido per	Hb;O
valido per il	Ib>C
validé	EG@a
valle	=:<l
valley	7<Af
valoir	[ER<
valoir sur	[ER<
valor	>m#J
valor #	>d>@
valor # ¤	>d>@
valor _ cobro	Ib;C
valor _ ¤	>d=A
valor catastral	A<Cf
valor de	Ib:E
valor de cobro	Ib;C
valore	B~>"
valore _ #	8n14
valore di	bA=D
valore fiscale	J?d=
valore ¤	8n14
valore ¤ #	8n14
valt	:7dQ
valt _ de	=Cn+
valt _ uw	=AXT
valt buiten	5BiR
valt buiten de	=Cn+
valt onder	Y<LO
valt onder uw	=AXT
valuation	<@Df
value	=n.F
value _ #	;^=L
value _ for	AcC9
value of	GaBD
value ¤	>a>H
value ¤ #	>a>H
valuta	g-+K
valuta #	hC<;
valuta # #	eD:=
valuta _ #	k?:7
valve	4<@m
van #	:RSV
van # #	/0_Z
van # april	ILcD
van # december	=9S_
van # februari	:TXH
van # januari	Ea6S
van # maart	2]h1
van # mei	ZR>L
van # oktober	>C@d
van # tot	IHEa
van :	A8:i
van _ #	<RTR
van _ :	D>i8
van _ aanslag	?8n/
van _ af	M;i1
van _ april	ILcD
van _ beheer	aC;I
van _ betaalbewij	>Kg=
van _ betal	?;lC
van _ borg	dB4@
van _ buren	?R@U
van _ creditcard	lA@9
van _ de	<9Ya
van _ december	=9S_
van _ en	:AUa
van _ factuur	?0hG
van _ februari	:TXH
van _ gaat	aD?I
van _ gemeentelijke	=aZ5
van _ heeft	FaEB
van _ huis	=i@6
van _ huur	<]QB
van _ januari	Ea6S
van _ kaart	g;;N
van _ kredietkaart	aKFA
van _ loon	];AN
van _ maand	hC4L
van _ maart	2]h1
van _ machtig	>Ej7
van _ mei	ZR>L
van _ nl	cEDA
van _ nota	:9hH
van _ ocmw	fC=:
van _ oktober	>C@d
van _ openstaande	KG^@
van _ oude	<?k0
van _ patiënt	@Jb@
van _ poli	bAAO
van _ premie	<Hf=
van _ reken	nAI2
van _ saldo	aFM6
van _ staat	aB6O
van _ tegenpartij	aHAB
van _ tego	^@P=
van _ terug	>h:C
van _ tot	HHDa
van _ verzekeraar	9cR*
van _ vindt	Q<d5
van _ voor	X[F8
van _ werkgever	gE1B
van _ zijn	?=WW
van _ ¤	>J8k
van afreken	]BK@
van betal	<;Na
van contributie	DaC=
van creditcard	bI?@
van dalen	c?<A
van de	a<SB
van de auto	^IL9
van de borg	dB4@
van de buren	?R@U
van de creditcard	fE9C
van de gemeentelijke	=aZ5
van de maand	gH>D
van de patiënt	@Jb@
van de premie	<Hf=
van de reken	bE?@
van de staat	aC:K
van de tegenpartij	aHAB
van de werkgever	cF7C
van der	96:k
van dit	A]O?
van drinkwater	DCaC
van een	<8bI
van factuur	=b0M
van factuur #	=b0M
van februari	dKFC
van het	VOc3
van het betaalbewij	>Kg=
van het huis	=i@6
van het loon	b<L:
van het ocmw	fC=:
van je	m9X%
van je creditcard	OGa>
van je reken	h<R1
van justitie	C[Q:
van justitie heeft	FaEB
van nl	lE?:
van nl #	jG@>
van ons	Bi:F
van reken	cEDA
van reken nl	cEDA
van sem	aDX<
van toepass	DEAa
van u	>A;i
van uw	WR>K
van uw betal	HGb=
van uw creditcard	eK:G
van uw reken	aFHC
van uw verzekeraar	;cM-
van vorige	@Gd@
van vorige nota	@Gd@
vanaf	6?cS
vanaf #	O=OS
vanaf # februari	cI:J
vanaf # januari	=NcI
vanaf _ #	@I<g
vanaf _ februari	cI:J
vanaf _ januari	=NcI
vanaf _ schrijven	;HeC
vanaf _ volgende	FKe=
vanaf de	?IUT
vanaf de volgende	GMaF
vanaf het	@Le;
vanaf ¤	HL>b
vanaf ¤ #	HL>b
vandamme	AAGc
vanno	>h:I
vanzelf	qH99
vanzelf _ uw	aLCF
vanzelf van	dJ?D
vanzelf van uw	aLCF
variabile	ABEa
variable _ debit	ZKW=
variable direct	ZKW=
variable direct debit	ZKW=
vasseur	=<:k
vast	@ADg
vaste	BIBb
vastgesteld	Hb=A
vastrecht	CB=c
vat	J1Mb
vat #	>ABo
vat # %	DEDi
vat _ #	e@<B
vat _ %	DEDi
vat at	BEDh
vat at #	EIFf
vat invoice	??f3
vat ¤	@G@i
vat ¤ #	@G@i
vaut	9UKV
vaut _ de	@@OU
vaut _ demande	Mc=H
vaut _ facture	Ju4-
vaut _ quittance	C:^U
vaut pas demande	Mc=H
vaut pas facture	Ju4-
vaut pas quittance	C:^U
vaut reconnaissance	@@OU
vaut reconnaissance de	@@OU
vd	DF8k
ve	Be>?
vecchia	8CeM
vecchio	==Sa
vece	6h6@
vecino :	8BgM
veel	=;^Q
vega	>DAe
vehicle	:7dN
vehicle :	DHBe
vehicle _ #	DEFf
vehicle _ :	RLe;
vehículo	[2QH
vehículo _ rent	VCU<
vehículo a	DFDa
vehículo de rent	VCU<
veicolo	8:q.
veille	<;h:
veit	;9Bk
vence	74Il
vence #	YI9W
vence # #	^J;P
vence _ #	?;Qb
vence el	,>Tg
vence el #	->Uf
vencida	9B<j
vencido	*+]W
vencido _ #	9=0o
vencimiento	a77X
vencimiento #	]A8I
vencimiento # #	]D>G
vencimiento :	SF>Q
vencimiento : #	CG>b
vencimiento _ #	VB7P
vencimiento la	YLZ6
venció	7L[X
vendeur	GH:e
vendredi	T@>_
vendredi #	CA?h
venerdì	V>MP
venerdì #	Y@8V
venerdì # gennaio	SI?V
venerdì _ gennaio	SI?V
vengono	T=TH
venir	C?I_
venta	>?Ad
ventana	E@Fa
ventanilla	N7YH
ventanilla o	=J]J
vente	Q6<e
veranlassen	^CV3
veranlassen _ übrigen	CIf;
veranlassen alle	<Ij;
veranlassen alle übrigen	CIf;
verbale	3gK@
verbale _ #	E8aM
verbale _ stato	AaBC
verbale archiviato	EdB<
verbale è	AaBC
verbale è stato	AaBC
verbeterde	=7j7
verbindungen	?DEe
verbleibende	;>r>
verbleibende _ #	@Cm2
verbleibende nachzahlung	@Dn1
verblijfskosten	c8;L
verbrauch	24cU
verbrauchsstelle	>:?i
verbruik	a2a=
verde	9<WZ
verder	kB9C
vereffenen	=9aP
vereffent	aF@O
vereinbart	e@I<
vereinsbeitrag	^6BL
vereinskonto	GEEa
vereist	?Aj>
verfahren	IT[<
verfahren _ eingestellt	@dA<
verfahren ist	B]@M
vergader	CB?e
vergeet	==RU
vergeet _ meer	HFaA
vergeet niet	EJaA
vergeet nooit	HFaA
vergeet nooit meer	HFaA
vergiss	Fd>8
vergleich	S=:a
vergo _ de	dC>A
vergo _ uw	8>Ma
vergo _ verzekeraar	VAR:
vergo door	I5XP
vergo door uw	8>Ma
vergo door verzekeraar	VAR:
vergoed	8DhE
vergoedt	+0sE
vergoedt _ #	EEg9
vergoedt _ behandel	BEd;
vergoedt _ niet	<=RW
vergoedt de	ME_@
vergoedt deze	>Ai7
vergoedt deze behandel	BEd;
vergoedt dit	<=RW
vergoedt dit niet	<=RW
vergoedt ¤	EEg9
vergoedt ¤ #	EEg9
vergütung	XYA@
verhindern	=AaC
verhindern sie	=AaC
verhog	H?ZQ
verhoogde	<]X4
verhoogde tegemoetkom	<]X4
verhuisd	HJGa
verhuiz	@?XS
verhuurder	UXU(
verhuurder _ deze	a?@I
verhuurder betaald	aHN<
verhuurder betaalt	^=O;
verhuurder betaalt deze	a?@I
verkeerde	Em41
verkeersboete	B?fE
verklaard	FQa7
verkoopopbrengst	]HL?
verlangen	D9dA
verleend	(oM/
verlengd	V@3Z
verlopen	,>u/
verlängert	X=2X
vermeld	3?=m
vermeld _ het	GGBa
vermeld _ uw	=FBc
vermeld bij	>F=d
vermeld van	=BAi
vermelden	;@:j
verminder	55hA
verminder energiebelast	88dD
verminderd	;]d/
verminderd _ nihil	@e:=
verminderd tot	@e:=
verminderd tot nihil	@e:=
vernichten	=gH0
vernichten sie	Hc>?
vernietigd	)~1+
verona	@IIc
verpflichtet	EA>c
verplicht	<EI]
verranno _ in	9I_N
verrechnen	D9XQ
verrechnen _ mit	VHW@
verrechnen wir	G:[Q
verrechnen wir mit	VHW@
verrechnet	s9X"
verrechnet _ #	'7u/
verrechnet _ bleiben	5Cl;
verrechnet _ bleibt	a?F=
verrechnet _ ist	b>AK
verrechnet _ zero	bH=J
verrechnet es	b3P/
verrechnet es bleibt	a?F=
verrechnet es ist	b>AK
verrechnet restbetrag	bH=J
verrechnet restbetrag zero	bH=J
verrechnet und	@aJ;
verrechnet werden	DHf9
verrechnung	<Bs-
verrechnung der	CKb=
verrechnung mit	BGe>
verreken	F?r,
verreken _ uw	GIa?
verrekend	e/p"
verrekend :	9=o2
verrekend _ de	c8U3
verrekend _ te	AHbB
verrekend _ uw	o@9?
verrekend _ ¤	<@j8
verrekend met	}9>%
verrekend met de	p=-;
verrekend met uw	o@9?
verrekend nog	AHbB
verrekend nog te	AHbB
verrekend resteert	BCaC
verrekend resteert ¤	BCaC
verrekend u	HLg6
verrekenen	E=h:
verrekenen met	DCb?
verrà	aSM4
verrà _ dal	aI@G
verrà _ il	hJ;?
verrà _ in	aKAA
verrà addebitata	fJ=@
verrà addebitato	XPR8
verrà prelevata	hI;>
verrà prelevata dal	aI@G
vers	K77c
vers _ #	L66c
vers le	N96a
vers le #	N96a
versa	Z>JL
versa il	OI[>
versamento _ conservare	B=f;
versamento con	=MR[
versamento da	a9P5
versamento da conservare	B=f;
versamento non	Si;2
versandkosten	7<m7
versandkosten _ ¤	7<m7
versandkosten zero	7<m7
versandkosten zero ¤	7<m7
versandt	;[RF
versare	1M^S
versare _ #	47w3
versare _ il	D2XP
versare al	,<x.
versare entro	C2ZN
versare entro il	D2XP
versare l'intero	=GWO
versare ¤	46t7
versare ¤ #	46t7
versata	d8F?
versate	CaK;
versati	44gC
versato	U-_>
versato :	@ONa
versato : #	@ONa
versato _ zero	0=pA
versato il	;I:n
versato il #	;I=l
versato in	YDW@
versato ¤	O;_6
versato ¤ #	^HN:
versato ¤ zero	0=pA
verschickt	Bi<4
verschickt bitte	Cc@;
verschuldigd	EZa4
verse	]HK?
versehentlich	Ch<6
versehentlich doppelt	Id@:
versement _ le	?D[Y
versement _ votre	gG::
versement de	aH>O
versement de votre	aL@B
versement n'est	A^@M
verser	M6h<
verser _ somme	>H]O
verser au	dH<G
verser à	7I[U
versera	eI>?
versera _ somme	bI@?
versez	FKf:
versi	8AeU
versicherer	vB+4
versicherten	;=g<
versicherten zu	>Bg9
versicherung	H5TZ
versicherung _ #	HNb=
versicherung _ die	aKAA
versicherung hat	[@W2
versicherungsschein	>>=g
versicherungsschein _ #	EDJa
versicherungssteuer	=E9i
versicherungsteuer	ZA:R
versino	AKcB
versino entro	BLaD
verso	/9Sc
verso _ la	@=<d
verspäteter	CC=c
verstrekt	@cF;
verstuurd	3aZ5
verstuurd _ kunt	HaAC
verstuurd u	AaCI
versäumen	EJc?
versäumen sie	EJc?
versé	[*d:
versé #	=DWL
versé :	3?q5
versé : zero	2=r7
versé _ #	G?YL
versé _ zero	2=r7
versé par	BJbC
versé à	PDa<
versée	]:X5
versée _ bailleur	aEDD
versée au	aEDD
versée au bailleur	aEDD
vertrag	8SMT
vertrag _ #	HH<b
vertrag _ einer	OMb>
vertrag _ einhaltung	MIaB
vertrag aufgehoben	@aX0
vertrag mit	OMb>
vertrag mit einer	OMb>
vertrag ohne	MIaB
vertrag ohne einhaltung	MIaB
vertragskonto	9BdG
vervaldag	_3KM
vervaldag #	V@^6
vervaldag _ #	2@aL
vervaldatum	G?Ca
vervaldatum :	>LHb
vervaldatum : #	>LHb
vervaldatum _ #	>LHb
vervallen	"}W"
vervallen _ #	:6<p
vervallen _ hoeft	8jGO
vervallen de	?>k7
vervallen u	;bCI
vervallen u hoeft	8jGO
vervalt	-[HS
vervang	>:o.
vervang van	>:o.
vervangen	2h6D
vervangen _ factuur	Ci@6
vervangen _ nota	E_G@
vervangen door	6u9)
vervangen door factuur	Ci@6
vervangen door nota	E_G@
vervangt	2&~%
vervangt #	E8k8
vervangt # #	IJa;
vervangt # die	I:eF
vervangt _ #	:5s+
vervangt _ die	I:eF
vervangt de	B7h;
vervangt factuur	;6p/
vervangt factuur #	;6p/
verven	e8W1
vervuilingseenheden	EDHa
verwacht	B^@O
verwarnung	?AaP
verwarnung _ verwarnungsgeld	BC@b
verwarnung mit	BC@b
verwarnung mit verwarnungsgeld	BC@b
verwarnungsgeld	3HR]
verwarnungsgeld _ #	DP6d
verwarnungsgeld ist	APe4
verwenden _ den	?FQW
verwenden sie	BD@b
verwendungszweck	;>>g
verwendungszweck :	;B@h
verwerkt	;Nm%
very	VB:[
verzeker	>SVS
verzeker _ de	8Hj;
verzeker is	D^>N
verzekeraar	YMO8
verzekeraar _ de	SD[7
verzekeraar heeft	ICa:
verzekeraar heeft de	9Ih?
verzekeraar van	fH:A
verzekeraar van de	aHAB
verzekeraar vergoedt	<?r*
verzekerd	]1a3
verzekerde	6h<:
verzekerde :	ED@b
verzekeringen	=CAc
verzend	FZ<[
verzendkosten	/1hW
verzendkosten _ zero	13q3
verzendkosten ¤	13q3
verzendkosten ¤ zero	13q3
verzicht	?k:5
verzicht auf	?k:5
verzichten	6nL%
verzichten auf	@l54
verzichten wir	;gI5
verzichtet	?p20
verzilverd	W@P<
verzilverd _ te	W@P<
verzilverd nog	W@P<
verzilverd nog te	W@P<
verzoek	:Gj8
verzoek _ kwijtscheld	DOa@
verzoek om	DOa@
verzoek om kwijtscheld	DOa@
verzoeken	?E]L
verzoeken u	?E]L
verzonden	2m4D
verzonnen	=i:7
verzug	AD9h
verzugszinsen	=B5k
vessel	D@Gd
veterinario	F?VW
veterinary	@<Db
vets	@>Ae
veuillez	;KJ_
veuillez _ pas	JY<X
veuillez ne	JY<X
veuillez ne pas	JY<X
vez	@EcF
vez el	J=c8
vhi	aCY6
vi	cO2F
vi #	h<?:
via	e6KI
via _ #	1>=r
via _ ?	COe>
via _ en	HJc<
via _ link	@JYT
via _ op	iGB<
via _ reken	bDB>
via _ salari	U@a9
via bancontact	eK6C
via de	e>=H
via de link	@JYT
via dei	2X>^
via domiciliër	pG=5
via domiciliër op	iGB<
via een	>>l2
via incasso	SK[8
via internetbankieren	IIaD
via mijn	<BWO
via payroll	gG@6
via uw	h9P/
via uw salari	U@a9
viaje	]0UB
viaje _ #	a9^2
viaje de	a9^4
viaje de #	a9^2
vic	?AGe
vicenza	H<O[
victim	BCBc
vidange	C9@k
vie	<BWU
viel	C?g=
vielen	S=MO
vielen _ !	@ESY
vielen dank	S=MO
vielen dank !	@ESY
viene	^6W;
viene _ dal	aHL<
viene addebitato	QH]>
viene pagata	VJ@X
viene prelevata	ZKR?
viene prelevata dal	ZKR?
viene trattenuta	aH@E
vient	<=aW
vier	>8US
vier weken	=I=f
vier wochen	JJ:b
vierde	<d>=
viern	BD@f
viern # de	:JFe
viern _ de	:JFe
vierzehn	IEh8
vierzehn tagen	IEh8
vieux	:@@i
vigencia	DJIa
vigente	_28b
vigor	@HR^
vigueur	>DYT
vijf	Z>FT
vijf dagen	WJZ8
vijf jaar	DCAb
villa	BBDa
villarreal	@@Ae
ville	?>:j
ville de	EDGa
vindt	a:^;
vindt plaat	_<c.
violation	FHFa
violazione	A9[P
violin	BGFc
violín	b=<P
virement	L:NX
virement _ #	e@3?
virement _ la	@LPW
virement _ le	_H:Q
virement interac	DKh7
virement permanent	_?c/
virement à	:IS[
virtuale	?EZL
visa	f4P=
visa #	t8M&
visa # on	WG[:
visa :	;JaP
visa _ #	n:R"
visa _ en	KF]:
visa _ in	QJa:
visa _ on	WG[:
visa ending	aG[/
visa ending #	cHS6
visa ending in	QJa:
visa mastercard	9CSV
visa terminada	KF]:
visa terminada en	KF]:
visa xxxx	T>W=
visa xxxx #	T>W=
visit	QF.h
visit #	S=KY
visit _ #	LBDa
visit _ ¤	FI?c
visita	,UOS
visita _ disdetta	N;h@
visita a	GH=c
visita cardiologica	?>6i
visita non	JV]5
visita non disdetta	N;h@
visite	7OB]
vista	.;ab
vitale	DGa@
vitale _ présentée	EGa@
vitale non	EGa@
vitale non présentée	EGa@
vitesse	@HGc
vitesse _ #	ALIa
vivienda	UF>^
voaz	DEBa
vocal	=CbK
voce	4=e[
voert	hB<8
voert _ betal	hB<8
voert de	eD=9
voert de betal	eD=9
voertuig	,CiE
voici	18hL
voici la	7:m2
void	"~e"
void #	0v2,
void # #	6n93
void _ #	4Yj/
void _ paid	A;n3
void _ to	?_T>
void by	;k?6
void check	GGb@
voir	<ZFM
vol	EDh>
voldaan	}0T"
voldaan _ de	fB9=
voldaan _ u	n=0=
voldaan per	a=DA
voldaan uit	cC>>
voldaan uit de	cC>>
voldoen	E9[Q
voldoen _ #	1=j?
voldoen binnen	EJc@
voldoen binnen #	EJf<
voldoen vóór	GEb?
voldoen vóór #	HEc<
voldoen ¤ #	2B[O
volgen	G4_N
volgende	E:TX
volgt	G_P=
volgt een	IH@a
voll	b8e)
voll berechnet	?>k6
volle	@WUE
volledig	DkT.
volledig gecrediteerd	9k.<
volledig vergo	eC>@
volledige	Uh66
volledige _ van	Ai?8
volledige bedrag	?WNP
volledige kwijtscheld	@e5?
vollen	R[G=
vollen betrag	[RK@
voller	a];9
voller _ gutgeschrieben	7eCB
voller höhe	]X@:
voller höhe gutgeschrieben	7eCB
vollkasko	2BLc
vollständig	li+'
vollständig _ sie	aW:6
vollständig gutgeschrieben	3r06
vollständiger	FIa>
volta	2?SY
volta ci	@LI[
volte	6aKH
volume	A_>F
voluntario :	ENIa
voluntario _ pago	GNDa
voluntario de	DJ?c
voluntario de pago	GNDa
volveremo	Z9ET
volveremo _ girar	VCT>
volveremo _ pasar	OA:^
volveremo a	Z9ET
volveremo a girar	VCT>
volveremo a pasar	OA:^
vom #	"Y]T
vom # aufgehoben	Fb=?
vom # bis	A2Ra
vom # haben	;=Q[
vom # januar	HbH8
vom # juni	Ai87
vom # mai	@T^:
vom # restbetrag	E<bD
vom # wird	BVW<
vom _ #	P?5f
vom _ ab	RG_6
vom _ abgezogen	j>/:
vom _ aufgehoben	Fb=?
vom _ bis	A2Ra
vom _ haben	;=Q[
vom _ ist	MhN0
vom _ januar	HbH8
vom _ juni	Ai87
vom _ mai	dPF/
vom _ nicht	;Bh9
vom _ restbetrag	E<bD
vom _ wird	BVW<
vom _ zu	>Bd?
vom gehalt	b<V;
vom konto	sB8*
vom lohn	d2FH
vom none	CB<g
vom none #	CB<g
vom rundfunkbeitrag	MXO?
vom versicherten	>Bg9
vom versicherten zu	>Bg9
von #	IY@Y
von # eur	WZ5K
von # euro	U<;Y
von # tagen	HICa
von _ #	l^<,
von _ bank	<>_O
von _ bis	KGFa
von _ eur	WZ5K
von _ euro	U<;Y
von _ karte	FL_?
von _ kaution	fB7B
von _ krankenkasse	8@La
von _ liegt	9GYW
von _ monaten	DHAb
von _ pension	WDa?
von _ rente	iA=9
von _ tagen	HICa
von _ versicherung	?Kc?
von _ zahlung	GDg4
von _ zu	cEK;
von _ zuzahlung	A^Q=
von chf	bDE>
von chf #	bDE>
von den	<>UW
von der	WP[3
von der kaution	bF>C
von der krankenkasse	8@La
von der pension	WDa?
von der rente	dE?=
von der zahlung	GDg4
von der zuzahlung	A^Q=
von eur	;eM:
von eur #	;eM:
von ihnen liegt	9GYW
von ihnen zu	cFP8
von ihrem	L<aL
von ihrer	[<^,
von ihrer bank	DBi5
von meinem	BKd?
von meinem konto	BKd?
von uns	?TD_
von zwei	LL=c
von zwei wochen	NM>b
voor #	A54q
voor _ #	OK@]
voor _ administratie	:hH5
voor _ belastingaangifte	9j6<
voor _ bestell	BC@b
voor _ buren	Da@N
voor _ douane	CcC=
voor _ eerst	hG=8
voor _ eigen	F^L8
voor _ hele	<aK7
voor _ helft	CHa?
voor _ incasso	>Ii;
voor _ laatste	FaM>
voor _ met	=G_S
voor _ nieuwe	a=:S
voor _ reken	N,l6
voor _ van	R?]9
voor _ volledige	Eb@B
voor _ werkgever	Y<V:
voor _ ¤	e<<A
voor automatische	CNaE
voor automatische incasso	CNaE
voor de	=I^G
voor de buren	Da@N
voor de douane	CcC=
voor de helft	CHa?
voor deze	m587
voor dit	Wk8,
voor een	XD?U
voor eigen	2]Z8
voor eigen administratie	Ia>E
voor eigen reken	3Cm:
voor elke	AKaC
voor het	HmE;
voor het eerst	hG=8
voor het hele	<aK7
voor het volledige	Eb@B
voor reken	Y4^/
voor reken van	R?]9
voor reken werkgever	Y<V:
voor te	aCP2
voor u	Q4VJ
voor uw	5iMA
voor uw administratie	:aR7
voor uw belastingaangifte	9j6<
voor uw eigen	F^L8
voor uw reken	+5oH
vooraankondig	oB24
voorbeeld	4w7)
voorbeeldfactuur	5t5,
voorbeeldnota	0z3&
voorgelegd	FD<c
voorheff	TI^9
voorrijkosten	1_<S
voorschot	31lD
voorschotten	6=kM
voortaan	9BgI
voortaan _ via	?MaF
voortaan gemakkelijk	?MaF
voortaan gemakkelijk via	?MaF
voortijdig	H:k6
voorwaarden	?=>e
vor _ wird	HDg5
vor _ überweisen	NNaA
vor ablauf	JLbA
vor bitte	NNaA
vor bitte überweisen	NNaA
vor der	GAa>
vor gast	b@O4
vor ort	K=5g
vor zahlschein	c>>C
vorau	gD8?
vorauszahlung	:=Q_
vorauszahlungen	+/bS
vorauszahlungen #	FIAa
vorbei	?Ij:
vorder	8c@N
vorder ingetrokken	@d>;
vorgang	>a5S
vorgelegt	@6i<
vorgelegten	_G@G
vorher	A?La
vorig	<>=h
vorig jaar	<>=h
vorige	F(pG
vorige _ u	@2o5
vorige _ ¤	?Gf?
vorige factuur	HDaB
vorige nota	?Gf?
vorige nota ¤	?Gf?
vorjahr	[6BY
vorlage	>cC<
vorlesungsbeginn	=CaH
vorliegende	IbC=
vorschreibung	IX8O
vorschus	<:aR
vorstand	=UIT
vorstand hat	Cb>?
vos	5Xe@
vos _ de	cCG=
vos _ seront	IH?a
vos _ sont	=FP[
vos acompt	A:WP
vos archiv	Cc@?
vos document	H>^G
vos donné	>D<d
vos droit	cBG<
vos frai	ZA_5
vos frai de	bCBA
vos mensualité	UNa@
vos soin	3FZS
vos taxe	?Kf>
vos trajet	VFY2
votre	c=PI
votre _ #	8AYR
votre _ :	J==e
votre _ annuelle	8HaO
votre _ au	D^U<
votre _ avant	bGU:
votre _ bancaire	^GP;
votre _ chèque	fFR/
votre _ datant	CV]7
votre _ directement	aMAA
votre _ du	G<f>
votre _ en	DZ[9
votre _ enregistrée	cI?F
votre _ est	aPF@
votre _ et	]FM?
votre _ fibre	JMaB
votre _ hypothécaire	cEL,
votre _ la	XJQ@
votre _ maladie	aE@I
votre _ merci	bIC9
votre _ montant	HAaD
votre _ n'est	?GjB
votre _ ne	18~%
votre _ nous	hOB5
votre _ permanent	]>V2
votre _ postal	WEW9
votre _ pour	JEcK
votre _ prend	:Ek<
votre _ qui	cLE<
votre _ rien	aDDM
votre _ règle	eJ>>
votre _ s'est	G?m4
votre _ sans	_IZ.
votre _ sera	Z?IS
votre _ sur	;_6]
votre _ votre	HLf>
votre _ vous	B>O]
votre _ zero	pH5,
votre _ à	JEh4
votre _ étant	YY:8
votre abonnement	6AcQ
votre aide	?bL6
votre apl	SFX>
votre apl est	SFX>
votre assurance	>?aY
votre assurance nous	VIV>
votre assureur	mG:0
votre avoir	i8@:
votre banque	GAeA
votre banque le	:HEc
votre banque nous	_AO4
votre bien	>DT[
votre caisse maladie	aE@I
votre carte	T=UD
votre carte bancaire	ZHR<
votre carte enregistrée	cI?F
votre carte n'est	IJf=
votre charge	C<_M
votre charge #	5Mo5
votre charge :	@N[I
votre charge zero	pH5,
votre chèque	Q=WF
votre chèque de	VHZ:
votre commande	Gc?B
votre compte	m@I5
votre compte :	eF4T
votre compte bancaire	aLIG
votre compte est	H3f3
votre compte le	oI7@
votre compte par	aL?E
votre compte postal	WEW9
votre compte étant	YY:8
votre compteur	=BRa
votre confiance	?DF_
votre conseiller	CE:e
votre consommation	:IAg
votre contestation	;]Y1
votre contestation est	@aU7
votre contrat	-HUa
votre contrat de	9JPa
votre contrat sera	D>ZO
votre cotisation	;AdO
votre créancier	^?GG
votre créancier hypothécaire	cEL,
votre crédit	a@Q5
votre crédit de	cDD<
votre demande	88r;
votre demande de	F@c?
votre demande montant	HAaD
votre dette	Ua::
votre domiciliation	cJJ7
votre domiciliation est	aM@M
votre dossier	=?aL
votre démission	CV]7
votre démission datant	CV]7
votre dépôt	a=P=
votre dépôt de	a=P=
votre employeur	o8E)
votre employeur ne	ADb@
votre employeur vous	=LdI
votre entreprise	UD[;
votre facture	e:@I
votre facture de	QK@[
votre fils	dC;C
votre ligne	9F:h
votre mandat	eA@3
votre mensualisation	?Lj2
votre mutualité	?Kk2
votre mutuelle	EBBe
votre numéro	:@?f
votre paiement	C3@e
votre paiement a	];?a
votre part	R:FU
votre part votre	HLf>
votre pension	]=V0
votre prochain	TI[:
votre prélèvement	aGT4
votre prélèvement a	ELaH
votre règlement	D2kB
votre réclamation	HFf8
votre référence	=M[N
votre régularisation	WH;W
votre résiliation	CJi:
votre salaire	aF@N
votre troisième	UHY?
votre troisième chèque	UHY?
votre virement	_@R4
votre virement permanent	a@O7
voucher	d2Z:
voucher _ #	eBQ8
voucher _ the	aF[9
voucher sport	QAa2
vous	?W[J
vous :	HBAa
vous _ annulé	NMa;
vous _ choisi	SFS;
vous _ d'un	<ZDY
vous _ du	=AFd
vous _ décommandé	K>j7
vous _ déjà	?@aS
vous _ désormai	?FdB
vous _ en	JHFb
vous _ ensuite	?GXQ
vous _ et	FAcA
vous _ jusqu'au	CKCc
vous _ la	<UGY
vous _ le	A:O[
vous _ les	>?h?
vous _ me	>eX4
vous _ mensualisé	mC<:
vous _ ne	J@NY
vous _ nous	HbBD
vous _ par	a?J;
vous _ pas	6L^K
vous _ payer	;LcH
vous _ plus	BcE>
vous _ pour	eGD:
vous _ prélevé	cK=L
vous _ remboursé	IBg<
vous _ rien	_[=6
vous _ réclamé	>a?O
vous _ réglé	L?cC
vous _ résilier	MLc6
vous _ sous	B[@V
vous _ sur	:H]W
vous _ un	8E<h
vous _ une	Y>NN
vous _ vie	?EcA
vous _ été	;p9/
vous adressera	IBaC
vous annulé	MBg>
vous appartient	IIc@
vous appartient de	IIc@
vous autorisez	DKd=
vous avez choisi	SFS;
vous avez déjà	ICaJ
vous avez réglé	L?cC
vous avez une	aGJ9
vous bénéficiez	=U_=
vous compte	>fB8
vous compte rien	>fB8
vous devez	<@cH
vous devez payer	KM^?
vous dispense	C]O7
vous dispense pas	JEg:
vous disposez	?DUU
vous est	P[F?
vous et	6?k;
vous gardez	[Lh2
vous incombe	==j7
vous la	=CaI
vous la vie	?EcA
vous même	9Dm9
vous n'avez	^U4O
vous n'avez pas	:VGX
vous n'avez plus	CaFD
vous n'avez rien	cL@?
vous n'êtes	<Ln/
vous n'êtes pas	<@r/
vous ne	Ce0U
vous ne nous	HbBD
vous non	K>k4
vous non décommandé	K>j7
vous nous	YI@X
vous occupez	aCDC
vous occupez de	aCDC
vous ont	Ce?9
vous ont été	Ce?9
vous parviendra	AZ?X
vous parviendra sous	B[@V
vous payez par	fH=:
vous pouvez	6XUL
vous pouvez la	Hb=S
vous pouvez payer	=NaU
vous pouvez résilier	MLc6
vous pouvez à	HHf;
vous prion	<WKQ
vous prion de	<WKQ
vous rembourse	?EPX
vous remboursera	6It7
vous remboursera ensuite	DMg;
vous remboursera sur	<KfI
vous rembourseron	?Df@
vous reste	GKe;
vous reste #	KKa?
vous réglez	=HXS
vous réglez la	>JXR
vous rétracter	IJc:
vous sera	6JfD
vous sont	A[T?
vous êtes	c@^#
vous êtes mensualisé	mC<:
vous êtes prélevé	cK=L
vraag	8Bl?
vraag _ aan	FKd9
vraag de	AHp.
vraagt	6>TZ
vragen	7?Al
vragen _ de	KL?a
vragen over	HG>b
vriendelijke	9?>g
vrijdag	M83h
vrijdag #	B><g
vrije	CACa
vrijgesteld	0fI?
vrijgesteld _ contributie	DaC=
vrijgesteld van	0kK7
vrijgesteld van contributie	DaC=
vrijstell	==j:
vroom	?<8n
vs	Oi82
vto	P6b5
vto #	Z8d,
vto # #	Z8d,
vto _ #	Z8d,
vu	@a:a
vuelve	]9c9
vuelve a	[9d:
vul	AKg9
vve	:KWX
vve #	O7i6
vve # a	O7i6
vve _ a	O7i6
vve de	E]=M
vvg	BHAd
vw	GEIa
válido	W^A;
válido _ el	_O9D
válido como	ER[>
válido para	fM3?
válido para el	_O9D
véhicule	;;aO
vía	k<4=
vía nómina	hB<8
vóór	5QKa
vóór #	6ULa
vóór # #	>H@f
vóór # januari	>AL]
vóór # maart	?EGa
vóór # oktober	JLf9
vóór _ datum	AGaB
vóór _ eerste	JNc=
vóór _ januari	>AL]
vóór _ maart	?EGa
vóór _ oktober	JLf9
vóór de eerste	JNc=
vóór die	@F_F
vóór die datum	AGaB
w	-R5d
w #	B@Ec
w _ ¤	@eC;
w v	GeC9
w v ¤	GeC9
waarborg	H9Ba
waarborg _ u	bH<T
waarborgsom	l4G.
waarde	<m(>
waardepeildatum	?ABd
waarvoor	DW]<
waarvoor dank	GHa>
wait	=?6n
wait for	DDCa
wait list	GGAa
waiv	"~V"
waiv _ a	CXT<
waiv _ fee	9fS1
waiv _ subscription	?e==
waiv as	CXT<
waiv as a	CXT<
waiv the	EZR?
waiv your	?e==
waiv your subscription	?e==
waive	:0s-
waive _ subscription	D:g;
waiver	@?aG
waiver _ #	BD>e
walk	CBDb
want	<E6q
war	0TEa
war _ möglich	FHc<
war nicht	EGg8
war nicht möglich	FHc<
waren	<<XP
warme	d6S:
warme maaltijden	i>U0
warn	=9*q
warn :	HH4k
warrant	C>2m
warranty	GiM-
warranty purpos	D@bB
warten	JIb>
wartung	R</a
was	6TWS
was _ #	P>KW
was _ and	HiB2
was _ back	]IO>
was _ before	DgC9
was _ by	?KXO
was _ for	7Ik<
was _ in	C^<R
was _ nsf	GHj3
was _ on	7>X[
was a	><?h
was approv	Hb=E
was declin	.Bv1
was declin for	@Ke>
was due	II>d
was due #	LK@a
was ist	FLg6
was never	I^@J
was not	>8n<
was paid	;I<k
was refund	e9=F
was refund to	e9=F
was refus	8Kh=
was return	?Hf@
was return nsf	GHj3
was sent	He9@
was sent to	Ia?D
was wrong	M?]M
wash	=CGf
wasn't	IBDa
wasser	69Td
wassergebühr	?WCM
wassergeld	<<Eh
waste	:8=m
wastewater	>B@g
wat	;CK_
wat _ u	NL>b
water	=0Ln
water #	?KHe
water _ #	FKEb
water _ is	7LcK
water bill	<FR[
water sewerage	7LfE
waterschap	>=<g
waterschapsbelast	E=YX
watersysteem	?=Cf
watersysteemheff	CB>e
wattle	AECb
way _ pay	BLh;
way to	BKg=
way to pay	BLh;
ways	=DN[
ways _ pay	>FPY
ways to	>FPY
ways to pay	>FPY
wc	YGP>
wc #	YGP>
wc # #	YGP>
wc _ #	YGP>
we _ #	d=IA
we _ accept	AaEJ
we _ af	UCa;
we _ apply	aL@C
we _ ask	GFAa
we _ be	<hP4
we _ bill	_?_0
we _ can't	IMaA
we _ cancel	GI?b
we _ cancell	DaU9
we _ collect	OI_@
we _ de	T@g*
we _ debit	bMI>
we _ decid	DT]=
we _ dit	GFAa
we _ have	EE8i
we _ het	V=a?
we _ in	U<XC
we _ it	?FR[
we _ januari	ZHM:
we _ longer	D?l7
we _ look	JDd;
we _ maand	UK>[
we _ no	>Sa?
we _ not	><^O
we _ op	cB1R
we _ opnieuw	TGZ;
we _ pass	HLe:
we _ paying	]GN=
we _ present	eMG<
we _ quitte	aW:/
we _ refund	aCJ?
we _ send	CEAa
we _ the	<O3n
we _ this	5d>K
we _ to	8@[Y
we _ unable	<Le?
we _ waiv	?i99
we _ your	?NTS
we _ ¤	jCE8
we accept	=G:f
we agre	:HGh
we are	L99h
we are paying	]GN=
we ask	BH;h
we ask for	HKCd
we bill	JbN5
we bill you	@f?<
we bill your	=EbF
we can't	@BH^
we cannot	65n6
we charg	ZMc5
we charge	FJIa
we collect	uGA+
we could not	KLa@
we couldn't	6CTY
we couldn't charge	;HVR
we de	<YZA
we do	BFbE
we do not	DGd@
we don't	<?L]
we eerst	@GaB
we geschrapt	>=e=
we geschrapt de	>=e=
we had	CG@c
we have	Ye?;
we have bill	cD?C
we have cancell	DaU9
we have decid	DT]=
we have on	]HS9
we have refund	bCAF
we have to	EGDd
we have waiv	?i99
we have your	aT=@
we hebben	>ZGW
we het	fC;K
we hold	VBi-
we hold for	ZLT?
we keep for	XLS@
we may	KI;g
we mee	aGB>
we mee in	aGB>
we need	=F=i
we niet	5;Dc
we no	D?l7
we no longer	D?l7
we ontvangen	CNaC
we op	gFG3
we op #	jF<8
we paid	@J<d
we proberen	>JfH
we proberen het	>JfH
we ran	[KW;
we receiv	0E<o
we receiv your	7K@g
we schrijven	f=1F
we schrijven de	hEA8
we schrijven het	dG<C
we shall	kD9<
we shall apply	aL@C
we staan	aW:/
we staan quitte	aW:/
we take	ALHa
we tried	/FcN
we tried to	1F_S
we u	<d>C
we used	[KQ:
we used ¤	[KQ:
we vanaf	ALaC
we were	;KcF
we were unable	<Le?
we will accept	GM?g
we will collect	ULb.
we'd	CH>i
we'll	r5;D
we'll _ the	]=?O
we'll _ this	bJAA
we'll _ to	CJBd
we'll _ you	DGg?
we'll _ your	ZJ7R
we'll _ ¤	wK?*
we'll ask	aMC@
we'll bill	aNBB
we'll charge	sK70
we'll charge the	bK:G
we'll collect	aMV6
we'll collect the	RObA
we'll debit	mH:2
we'll give	GLaA
we'll give you	GLc>
we'll have	@KEc
we'll have to	DMEa
we'll take	u?=2
we'll take the	cJL:
we'll take ¤	pKA1
we're	D84m
we've	=I>e
we've _ your	?F?d
we've written	JaD?
we've written off	JbE<
wear	C?Ea
weather	;>Ai
web	H=h=
website	6?Ig
webspace	<=?f
wechsel	?Hl5
wechseln	@>]K
wed	A@Bg
wedd	8<>l
wederpartij	W=V5
week	M@OX
week before	JLEa
week by	aKC@
week ¤	@MKa
week ¤ #	@MKa
weer	U+f<
weer _ uw	bGA?
weer automatisch	;L^L
weer open	C4k;
weer van	gG;=
weer van uw	bGA?
weg	8qF2
weg _ #	R@B]
weg _ bank	DHb@
weg en	D=_E
weg zur	DHb@
weg zur bank	DHb@
wegen	%jQ9
wegen dubbele	Fm9-
wegen voortijdig	H:k6
wegen widerspruch	E<e=
wegenbelast	AhP3
weggooien	AcM.
wegwerfen	@fD0
weil	Z=Ba
weist	A^?W
weiter	cAII
weiter zu	[I^6
weitere	<:La
weiterhin	;.o6
weiterhin offen	D=cB
weken	:B6r
weken na	LJAa
wel	C*bI
welcome	99<h
welfare	i5@=
welfare aziendale	W@a6
welkomstkort	@G_C
well	;==k
wenig	CFBb
weniger	1Bs/
weniger _ #	IEa?
weniger als	IEa?
weniger als #	IEa?
wenn	09_U
wenn das	HL;d
wenn der	@DZK
wenn die	@Gg>
wenn sie	A>Ia
went	a^7;
went _ so	aY@8
went out	=]DO
went through	hG<9
wer	3>SY
wer den	:Hk7
werd	=FM]
werd _ door	INa;
werd geweigerd	HMb;
werd geweigerd door	INa;
werden	E-jJ
werden _ #	bK9H
werden _ gewohnt	_O@J
werden bitte	HBe9
werden die	>KO]
werden nach	HDc?
werden nicht	;LO]
werden nur	BBb>
werden von	RH]6
werden wie	_O@J
werden wie gewohnt	_O@J
were	F:UZ
were _ on	<KIf
were _ to	<KdB
were unable	<Le?
were unable to	<Le?
werfen	Ee:?
werfen _ diese	Fb>B
werfen sie	Ee:?
werfen sie diese	Fb>B
werk	<EZU
werkdag	aF;X
werkdagen	??Gf
werkdagen _ #	IJFa
werkgever	~(I"
werkgever _ de	OJY>
werkgever _ deze	eH<D
werkgever betaalt	c5N,
werkgever betaalt de	PMV@
werkgever betaalt deze	dI=D
werkgever houdt	bN>K
werkgever is	:HeA
werkgever vergoedt	9JgB
werkstatt	D>N]
wert	,u:/
wert der	7jE+
west	CAFa
western	@ABe
wet	3@;l
wettelijk	<=;h
wettelijke	@@8j
wettelijke rente	AECa
wexcombe	>C@d
wh	@;>h
what _ do	>C_E
what _ have	EHaF
what _ owe	aB?P
what is	@EaJ
what to	>C_E
what to do	>C_E
what you	HBAb
what you have	EHaF
what's	GG>a
whatever	BE?b
whatsapp	:<8i
when	H:M_
when _ claim	aKD@
when _ collect	^K^9
when i	DMHa
when the	Y@:Y
when your	BJc@
where	78S^
where _ appli	IHaD
where a	KHa?
which	T6VP
which _ to	IOBa
which _ ¤	?K[N
which is	FIaD
which leav	>LWS
which leav ¤	@M^J
which pays	bF?B
which you	CDcG
while	@A^L
whitcomb	EBCc
whitlock	CBCb
who	E@SX
who _ by	HLb?
who _ paid	HIBc
who pay	GLe<
who pay by	HLb?
who will	SM^;
whole _ this	YWG>
whole of	TTS=
whole of this	YWG>
whose	<GYP
whose fees	HNd:
widerruf	DmE/
widerruf _ nach	KEf4
widerruf ist	J]L;
widerrufen	=Gl6
widerrufen _ #	<>h;
widerrufen _ überweisen	MGaE
widerrufen am	<>h;
widerrufen am #	<>h;
widerrufen bitte	FBeC
widerrufen bitte überweisen	MGaE
widersprochen	=Hf:
widerspruch	5,dQ
widerspruch _ die	A>l1
widerspruch gegen	DAr(
wie	k0<S
wie _ ab	MJ[<
wie _ heeft	>:bE
wie _ jahr	aK?H
wie _ per	cGH7
wie _ von	kL=7
wie am	JI_>
wie besprochen	dC8J
wie gewohnt	iHM.
wie gewohnt ab	IJ]>
wie gewohnt von	jM>8
wie immer	iF7C
wie jede	aK?H
wie jede jahr	aK?H
wieder	@-_R
wieder _ gewohnt	;Ke?
wieder offen	E@cC
wieder wie	;Ke?
wieder wie gewohnt	;Ke?
wien	:ELj
wiesner	@;Fh
wij _ #	NK;e
wij _ af	Uf16
wij _ bedrag	;L[Y
wij _ de	V6[A
wij _ deze	@W];
wij _ dit	X;7Y
wij _ het	Z?LJ
wij _ tien	cG:D
wij _ u	5=O_
wij _ uw	g=G2
wij _ zelf	i=@7
wij _ ¤	bFK9
wij af	EKaA
wij declareren	fBD5
wij declareren deze	aJP?
wij een	B?[P
wij gaan	@HDa
wij hebben de	@GTW
wij hebben uw	aGJ2
wij het	>?YV
wij het bedrag	<L[W
wij in	Wc;4
wij in tien	cG:D
wij incasseren	h<Q.
wij incasseren deze	:Ci>
wij incasseren het	aEGA
wij innen	l=76
wij konden	>Hd@
wij konden ¤	AMaH
wij kunnen	?C]P
wij op	GEdH
wij op de	UGe1
wij schrijven	nF=4
wij schrijven dit	mKC3
wij u	?DH^
wij verzoeken	?E]L
wij verzoeken u	?E]L
wij zien	0_a,
wij zien af	7g=<
wij ¤	NL>a
wij ¤ #	NL>a
wil	EL?d
will	aBCR
will _ at	CNIa
will _ be	<BPZ
will _ charg	qKQ*
will _ collect	aH[0
will _ credit	@Kb=
will _ debit	pI95
will _ deduct	cMAA
will _ draft	dIE?
will _ in	@SAW
will _ it	fE5J
will _ off	2JBp
will _ paid	bJ=P
will _ sent	;>;j
will _ taken	MYQ?
will _ this	gKD:
will _ us	aLAB
will _ withdrawn	hL>;
will _ you	?HZN
will _ your	eGV=
will _ ¤	mJ5;
will accept	GM?g
will be charg	qKQ*
will be collect	aH[0
will be credit	@Kb=
will be debit	pI95
will be deduct	cMAA
will be draft	dIE?
will be paid	bJ=P
will be sent	;>;j
will be taken	MYQ?
will be withdrawn	hL>;
will begin	HLa@
will charge	dNB>
will charge ¤	dNB>
will collect	WKa1
will collect on	@N]O
will collect this	TNZ?
will collect ¤	jLB6
will follow	Eh3G
will have	@GJa
will leave	mI@7
will leave your	mI@7
will not	3@_Y
will pay	pI(K
will pay it	aM@L
will pay us	aLAB
will refund	IMi6
wind	GDDd
window	5<=p
windscreen	aHBA
winter	52<s
wir #	:6YT
wir # ¤	@;YP
wir _ #	R4<a
wir _ ;	IHp.
wir _ ab	aJH?
wir _ alle	MJa;
wir _ am	s>12
wir _ auf	<U2V
wir _ betrag	OFa4
wir _ dann	CFDa
wir _ dem	YaB5
wir _ den	dT@C
wir _ der	B=]I
wir _ die	NRV9
wir _ direkt	aKBC
wir _ ein	LC?Z
wir _ eine	aH=K
wir _ erlassen	@]L<
wir _ es	DAGa
wir _ für	<>aG
wir _ gewohnt	aMAI
wir _ ihn	[E;H
wir _ ihre	_I?I
wir _ ihrer	fD6A
wir _ leider	BAj4
wir _ mit	dF;N
wir _ nicht	//jE
wir _ nächsten	PIa=
wir _ rechnung	[EY<
wir _ sie	@A7l
wir _ um	EK;e
wir _ und	FV=Y
wir _ verpflichtet	FB?b
wir _ wie	HKa=
wir _ zurück	Dd;A
wir _ ¤	^<NH
wir ab ;	MPb=
wir am	_@HF
wir auf	=OaH
wir ausgebucht	=e@<
wir belasten	fF@<
wir belasten ihre	aJE@
wir bereit	<?]W
wir bitten	9GLa
wir bitten sie	IL>b
wir bitten um	GL@a
wir buchen	d?P;
wir buchen #	LK=Z
wir buchen den	jI<9
wir buchen nicht	:DXN
wir danken	;<^M
wir danken für	<>aG
wir den beitrag	SF]>
wir den betrag	OFa4
wir die nächsten	PIa=
wir dir	C<XR
wir direkt	bH>@
wir ersuchen	BL@c
wir fordern	HDDb
wir fordern sie	HDDb
wir gestrichen	D<Na
wir haben die	bO;<
wir hiermit	Dd;A
wir hiermit zurück	Dd;A
wir ihnen	5_SA
wir ihnen alle	MJa;
wir ihnen erlassen	@]L<
wir ihrem	j<A6
wir ihren	GKAa
wir in	XHZ;
wir konnten	FFe:
wir leider	M9aP
wir mit	c[;2
wir mit dem	YaB5
wir nicht	7ZDQ
wir nur	@Ch:
wir rechnen	bJE@
wir setzen	@ABc
wir sind	XA=[
wir uns	ZC:U
wir uns am	aME?
wir von	P:[E
wir von der	9=aK
wir wie	nJ87
wir wie gewohnt	aMAI
wir wieder	;Ke?
wir wieder wie	;Ke?
wir würden	CFDa
wir würden dann	CFDa
wir ziehen	L:k6
wir zum	^KG@
wir zum #	aLI@
wir zurück	9k5<
wir zusammen	aMEB
wird	gLC?
wird _ #	m>9K
wird _ am	iJ?9
wird _ betrag	CLe<
wird _ dem	aB6O
wird _ der	O=OS
wird _ eine	Gb>D
wird _ einziehungsauftrag	_GE@
wird _ erhoben	9c8Q
wird _ fälligkeitstag	aMEE
wird _ gewohnt	eK?@
wird _ ihrem	mA8>
wird _ ihrer	eB=F
wird _ konto	cI?F
wird _ kreditkarte	aIDH
wird _ mehr	CSa<
wird _ mit	IAe7
wird _ nicht	E5k<
wird _ pflicht	C?L[
wird _ rechnung	VT8Z
wird _ sobald	=;l/
wird _ und	J9aI
wird _ vertrag	B<aE
wird _ von	_>;Q
wird abgebucht	x<3,
wird am	oC=7
wird am #	mB?8
wird auf	:]8a
wird aufgehoben	:oJ'
wird aufgehoben eine	Gb>D
wird automatisch	cJ@<
wird der	88gM
wird der betrag	CLe<
wird der vertrag	B<aE
wird die	53Fh
wird die pflicht	C?L[
wird diese	aL@I
wird diese rechnung	aL@I
wird erst	C<o-
wird ihnen	:eI9
wird ihrem	cHAB
wird ihrer	cGBG
wird ihrer kreditkarte	aIDH
wird in	a_E0
wird mit	l<C>
wird mit dem	hD8>
wird mit ihrem	aG@G
wird mittel	bFB?
wird mittel einziehungsauftrag	_GE@
wird nicht	)UhA
wird nicht erhoben	?h::
wird nicht mehr	CSa<
wird per	bKBJ
wird verzichtet	Af=9
wird vom	gE=:
wird von	g<2T
wird von der	ZB9Z
wird von ihrem	gD>A
wird wie	hJ>?
wird wie gewohnt	eK?@
wird zum	gI>@
wirksam	=]SA
wirkung	=:_J
wit	?@Qa
with	O<Ia
with _ and	<EeC
with _ bank	CNi8
with _ by	QI?]
with _ direct	bK?P
with _ interest	LKd;
with _ may	JNg;
with _ next	>Hk:
with _ on	4COd
with _ payment	[E?V
with _ thank	E^>K
with _ ¤	iK@5
with a	]G9T
with it	ELDa
with no interest	LKd;
with our	E^>K
with our thank	E^>K
with payment	D?SU
with thank	aAOB
with us	a<NF
with us direct	fK?<
with your	PCbB
with your bank	CNi8
with your check	EHaB
with your next	AIi:
with ¤	@NHc
with ¤ #	@NHc
withdraw	<KSY
withdraw from	JM_<
withdraw from your	JM_<
withdrawal	[NQ@
withdrawal #	[CY:
withdrawal # #	[CY:
withdrawal _ #	[CY:
withdrawn	=wH"
withdrawn _ #	^L?M
withdrawn and	Fd<?
withheld	R6FS
withheld from	];NB
within _ #	Ga>H
within _ week	IJ@a
within the	F_:O
within the #	Ga?E
without	L10t
without _ :	LEd=
without _ notice	eHFC
without a	BE;e
without further	aD@L
without further notice	eHGB
wk #	GZW;
wlz	^K@H
wochen	9;Ag
wochen _ und	IMdA
woensdag	Z<7a
woensdag #	UB?V
wohnfläche	=>Ai
wohnung	6T/n
wohnung #	B?Bd
wohnung _ #	@<Af
wollen	FH=a
won't	:]@W
won't _ charg	IdD;
won't _ you	M[^8
won't be	Cb>J
won't be charg	IdD;
woning	84Jg
woningcorporatie	aLV6
woningcorporatie betaalt	aLV6
wood	@8Aj
woonruimte	FBIa
word	BEEa
worden	HEaB
worden _ aan	FD>b
worden gemeld	LH?a
worden niet	GSV7
worden u	BAf>
worden verrekend	EJg:
worden voorgelegd	FD<c
wordt	i2a+
wordt _ #	NJ>[
wordt _ automatisch	;FfA
wordt _ bedrag	AMd=
wordt _ berekend	FDb<
wordt _ bij	6Ce@
wordt _ de	pK5>
wordt _ door	jK<;
wordt _ in	]E6X
wordt _ jaar	dC?B
wordt _ met	S=]>
wordt _ niet	XGM@
wordt _ op	pC79
wordt _ uw	hG:@
wordt _ van	R<^;
wordt afgeschreven	n@75
wordt afgeschreven op	eKD>
wordt automatisch	fI9H
wordt automatisch afgeschreven	aL=K
wordt belast	dD;>
wordt betaald	aNAE
wordt de	SK?a
wordt dit	Q;OX
wordt door	hH<:
wordt gewoon	FDb<
wordt gewoon berekend	FDb<
wordt geïncasseerd	fHA<
wordt het	5JW[
wordt het bedrag	AMd=
wordt in	fJ;G
wordt ingehouden	[J8T
wordt ingehouden op	aJ@H
wordt maandelijk	dC;>
wordt niet	/:sB
wordt niet automatisch	;FfA
wordt op	RL=Y
wordt op de	dNAC
wordt rond	bLBE
wordt rond de	aMBE
wordt uw	ADm0
wordt van	aM?J
wordt van uw	aM?J
wordt verrekend	=?f:
wordt verrekend met	QGX@
work	96Ao
work _ #	<HHf
work out	CC?b
worker	V=U@
worker _ carrier	PCX@
worker comp	PCX@
worker comp carrier	PCX@
worker compensation	YGP>
worth	Ba<G
would	:BCj
woz	969o
woz waarde	=9>j
wrist	A@Ef
writ	>>Ef
write	;.mA
write the	GN9f
write to	FF@d
write your account	MMf9
written	1~)"
written _ #	:iD8
written _ by	DfG;
written _ the	DfB9
written _ this	HbB<
written off	1~*"
written off by	DfG;
written off the	DfB9
written off this	HbB<
wrong	;WTI
wrong _ on	FU[=
wrong and	LTX?
wrong vat	MAd=
wt	AL_>
wt #	AL_>
wunsch	3>x%
wurde	G]^/
wurde _ #	96aU
wurde _ der	VJa,
wurde _ es	AT]=
wurde _ ihrer	GBc?
wurde _ rechnung	?Ua@
wurde abgelehnt	JFa>
wurde am	2;gO
wurde am #	2;gO
wurde bereit	aFBF
wurde die	:JTV
wurde durch	Ga>H
wurde durch die	G^@I
wurde eingestellt	Cl4:
wurde ihnen	/aV2
wurde ihrer	c?=C
wurde maschinell	J?YP
wurde maschinell erstellt	J?YP
wurde mit	fZ29
wurde mit der	dC=I
wurde storniert	AbAG
wurde von	=?eI
wurde von der	<KeE
wurde von ihrer	GBc?
wurden	U:c3
wurden aus	W,f6
wären	3HkA
würden	CFDa
würden _ zu	CFDa
würden dann	CFDa
würden dann zu	CFDa
x	<;=x
x #	ABHg
x _ #	RE6b
x ¤	PD7c
x ¤ #	PD7c
xcg	<E>f
xcg #	<E>f
ximena	>>Cg
xx	Z?=Q
xxx	4?Cl
xxx xx	@HJc
xxxx	TaH=
xxxx #	U]I9
xxxx _ #	ABDa
y	@BAp
y #	YC;R
y # de	_J@E
y _ #	C?ZS
y _ a	A8YQ
y _ al	?=XU
y _ cargará	fMB<
y _ de	K;Ea
y _ del	9>aE
y _ despué	AIg=
y _ deuda	_M>R
y _ el	Q>aD
y _ en	@IdC
y _ esta	G>l:
y _ la	E<eD
y _ lo	<DbF
y _ no	Ma@T
y _ paga	YMS=
y _ por	Ef;<
y _ que	GJBa
y _ se	Qj85
y _ un	GAz%
y _ ¤	==<i
y a	JB:g
y ahorre	BFm2
y el	P@D^
y entregar	HLa?
y evite	:DbQ
y firme	>Fd=
y hasta	ICbC
y la	=QUU
y la deuda	_M>R
y le	Bk/O
y lo	aB8W
y no	=a;U
y no se	Ej;4
y olvídese	GJaF
y olvídese de	GJaF
y pague	HBdE
y retirada	G<Df
y se cargará	fMB<
y sustituye	E7l?
y sustituye a	K>fD
y sustituye al	E>cB
y ya	Q[<U
ya _ :	<?j7
ya _ en	cH@@
ya _ ha	cC?K
ya _ lo	gFI3
ya _ paga	2Co<
ya _ pagada	lI95
ya _ por	YA=X
ya _ se	8VRM
ya está	VA3]
ya está pagada	lI95
ya lo	kB6?
ya lo ha	aJ@S
ya no	"d^;
ya no paga	2Co<
ya no se	8VRM
ya nos	vH.3
ya nos ha	jK6E
ya pagó	EC7g
ya se ha	9JgJ
yann	@>@e
yannick	?;Cf
yard	AF@g
yd	?@De
year	CFEg
year #	RB=a
year :	FLDa
year ;	IMaB
year _ #	PB=^
year _ you	VHa:
year _ your	MOaA
year _ ¤	:A<l
year and	DJ=c
year ended	DGKc
year ended #	DGKc
year is	VC?V
year of	<K]S
year's premium	FCaD
year's subscription	=WWF
yearly	O@HU
yearly charge	ANHa
yes	ZC-e
yet	3VJS
yet receiv	KHm1
yildiz	=?Bh
yo	5@;j
you	FFIf
you !	>FGa
you #	EM;f
you :	PEm/
you : #	:Ni8
you : ¤	4HcD
you _ #	-=hI
you _ :	FFg:
you _ a	7BaP
you _ after	;:k:
you _ already	=FUP
you _ be	EV?^
you _ before	Xc;:
you _ being	DIJa
you _ by	mHA7
you _ do	aLAE
you _ down	FNe>
you _ enroll	gG7<
you _ error	Ia?D
you _ for	YV>O
you _ in	S:QS
you _ it	AV5f
you _ left	BIh8
you _ longer	Ha=A
you _ make	JIb<
you _ me	EIGa
you _ new	HcD:
you _ not	*Y_I
you _ noth	gY;8
you _ on	;G^N
you _ our	HF?c
you _ owe	T@NS
you _ paid	>GJ^
you _ pay	7F[V
you _ pension	M]R:
you _ requir	BOJa
you _ responsible	EGe;
you _ see	aGAA
you _ this	A?XQ
you _ to	4>Pa
you _ up	=KWU
you _ with	cBEB
you _ within	G_8P
you _ you	>GZI
you _ your	-f_7
you _ ¤	U>KV
you a new	HcD:
you about	KI@b
you already	<N[U
you already pay	?NdH
you and	KE>e
you are	I<h>
you are enroll	gG7<
you are not	1B_L
you are requir	BOJa
you by	EJDc
you can see	aGA@
you cancell	CZU>
you cancell within	Ga?E
you cannot	NNb>
you chang	Fd<C
you did	K[@V
you do	EUaB
you do not	2Vh<
you don't	_?<Q
you don't pay	:GL[
you drop	<Ej>
you drop in	KLb?
you expir	FNb=
you expir #	FNb=
you for	Z[G?
you for being	DIJa
you for it	LaDB
you for the	dNE8
you for your	.aY?
you gave	]IR@
you gave us	gL@;
you have	3FYX
you have a	@J]M
you have already	=FUP
you have left	BIh8
you have no	OE>^
you have not	Ma7a
you have noth	^Y<A
you have ¤	6BaL
you haven't	BF?b
you in	>]<T
you in error	Ia?D
you left	@TZK
you like	DK;e
you may	;@XS
you must pay	CMbD
you no	Ha=A
you no longer	Ha=A
you on	=8Q_
you only	aKM?
you owe	D<Fc
you owe #	=IaF
you owe :	1Nr3
you owe by	HMEa
you owe us	CJFa
you owe ¤	dI*a
you owed	YF6W
you paid	BM<f
you pay	iG:M
you pay by	nHC0
you receive	KaV:
you resign	GXY?
you should	E?8k
you so	SH@]
you still	GK@a
you take	CIc@
you the	VF=]
you this	QMa=
you to do	bNJ?
you transfer	HIaD
you transfer this	HIbB
you twice	BcC=
you used	JKBa
you were	N>8h
you when	LJa?
you will	@HGc
you work	TJY@
you work for	TJY@
you ¤	?ABg
you ¤ #	?ABg
you'd	8FYS
you'd _ we	INd<
you'd rather	=JZN
you'd rather we	INd<
you'll	4DOa
you're	>:-r
you're _ for	aNJ@
you're not	<C9h
you're on	=HGa
you've	4<Za
you've _ paid	FKe=
you've _ your	8AfT
you've already	ILg7
you've already paid	ILg7
you've been	AG@c
you've had	CGAa
you've made	@ObB
you've paid	?JFd
your #	]@BP
your # refund	[KQ:
your _ !	A?Ea
your _ #	Y4FR
your _ :	J@3n
your _ account	rAO'
your _ after	@Mf7
your _ and	>VOR
your _ at	YI>T
your _ away	bM>@
your _ back	HDg:
your _ balance	c9U8
your _ bounc	ELcG
your _ can	IJ@b
your _ card	VB=S
your _ certificate	=KEe
your _ check	<>aR
your _ code	aFa6
your _ company	]>GH
your _ cover	<HQW
your _ credit	aL<J
your _ debit	KBe?
your _ deposit	aH[-
your _ does	?Ge?
your _ dropp	>IgJ
your _ each	aLBD
your _ ending	aGMA
your _ fee	_]3I
your _ fund	WJ;T
your _ have	V?Y7
your _ instalment	fGa6
your _ insurer	fJA8
your _ isn't	=CPY
your _ licence	PLc>
your _ monthly	cHM6
your _ mother's	WVR=
your _ no	;Bj;
your _ number	??cK
your _ of	KaNC
your _ on	O=LY
your _ once	@Ld=
your _ only	Pb<;
your _ or	;JVY
your _ order	PGaB
your _ paid	LN=Z
your _ pay	HFm;
your _ payment	[?1^
your _ plan	_Fa1
your _ please	VJ]?
your _ policy	>CgF
your _ premium	:G]M
your _ read	>Lr*
your _ record	?aS;
your _ refund	[KQ:
your _ refus	;NM]
your _ renew	aJL@
your _ rent	>OR]
your _ return	9TPQ
your _ scheme	:JZa
your _ security	eK;A
your _ settl	aGA@
your _ so	4BfQ
your _ statement	4F[P
your _ tell	@JgB
your _ the	QAj5
your _ this	?ZX;
your _ to	/>u8
your _ trial	NJc<
your _ turn	VIf1
your _ under	eJA<
your _ until	CLaF
your _ was	7d;W
your _ we	S=ZM
your _ will	f>EF
your _ within	JcS8
your _ you	FaW6
your _ ¤	t3/A
your account	VQ_2
your account as	IMd=
your account ending	iHD;
your account for	BEaB
your account from	KCa?
your account has	ENb?
your account number	FFq4
your account on	bAQ;
your account to	CHdA
your account will	iD9D
your agent	LK=d
your annual debit	ULY<
your appeal	@gN*
your appeal has	GYV6
your application	:KUP
your application for	9LQT
your autopay	hKX/
your autopay payment	iMV0
your balance	m3:E
your balance ¤	w<2"
your bank	FGdF
your bank #	WJ:O
your bank account	aM[2
your bank or	ANaH
your bank refus	;NM]
your bank tell	EJcH
your bank to	@MaD
your bank turn	VIf1
your banker	]JQ>
your banker for	]JQ>
your benefit	GJo,
your bill	0@_X
your bill is	IJb>
your bill until	DLaD
your book	C0>j
your car	?F?d
your card	N>UP
your card has	=Jh=
your card so	9Fk5
your check	QHf:
your check account	aLK>
your cheque	B9q:
your cheque to	:Cm2
your child	FG=b
your child's	9^AQ
your cost	HLb>
your course after	JM_<
your credit	^:;W
your credit balance	a@IA
your credit card	YJS<
your current	aIDA
your current account	dHD=
your deductible	=IQZ
your denplan	[IR;
your denplan monthly	[IR;
your deposit	X8^;
your deposit of	G;YM
your direct	<BdI
your direct debit	<BdI
your electricity	@BBa
your employer	q;K%
your employer has	dEE:
your employer pays	jC79
your employer's	GLd:
your enrolment	aLDA
your escrow	XBQ8
your escrow account	XBQ8
your family	eD:B
your fees	?Hc>
your final	>JcY
your final bill	MJd=
your first	K:Ea
your free	RJc<
your free trial	NJc<
your fund	FJb@
your gas	?ECa
your good	HKe:
your guarantee	8=gB
your half	DLFa
your health plan	ZGS8
your information	fL>;
your insurance	H<RV
your insurance company	eAH6
your insurance has	9FQX
your insurer pays	:N=h
your invoice	d:>A
your is	TE^=
your landlord	]>b%
your landlord pays	7Mh>
your landlord settl	aGA@
your last	XBY@
your last bill	@Fi9
your last direct	]LX8
your last payment	_LO9
your late mother's	WVR=
your lender	LC^-
your lender will	QCV7
your licence	BW@a
your licence is	M]?J
your loan	BOh<
your monthly	?HLa
your mother is	bKG>
your new	T?QO
your new balance	:GaG
your new direct	]JL<
your next bill	>^U?
your next statement	<Hf?
your number	LMAa
your old	??ZW
your order was	LbB<
your own	B>e@
your part	=L_N
your pay	gIM5
your payment	-6fR
your payment detail	IMaB
your payment of	4HaJ
your pension	jG6@
your plan by	GNa@
your policy	?EM]
your purse	_J<G
your receipt	EAg9
your record	DaS8
your record only	Bd>>
your record return	G>m3
your rent	aJDE
your rent is	WM?U
your representation	JNY@
your request	C;n8
your responsibility	=BRZ
your right to	OEe@
your saved	gNC=
your saved card	gNC=
your security	ZKZ:
your security deposit	ZKZ:
your social	eK;A
your social security	eK;A
your sponsor's	JW]=
your stand	[Ha:
your stand order	WIa;
your statement	IWZ@
your stay	]F?J
your subscription	ZZQ8
your subscription renew	iLE7
your subscription this	?Ua=
your supplement	YAN=
your supplement have	YAN=
your tax	QdJ9
your tax code	_J[6
your taxe	PG]7
your tenancy	WKS@
your to	:Gs1
your to pay	;Gv+
your tv	VN^:
your tv licence	VN^:
your union	YLU@
your union subscription	YLU@
your universal	bLD;
your universal credit	bLD;
your visa	SE^?
your visa ending	UNX@
your yearly	VId@
your ¤	:GQ^
your ¤ #	:GQ^
yourself	9ASW
yourself by	KMBa
z	9;aE
za	:<?j
zaak	8T[S
zaal	;>?g
zahlart	g<Y"
zahlart :	Q>[/
zahlart : ls	LCZ8
zahlart : paypal	?Gb?
zahlart _ ls	LCZ8
zahlart _ paypal	?Gb?
zahlbar	E:VS
zahlbar _ #	T>a8
zahlbar _ von	JMAa
zahlbar an	<K?c
zahlbar binnen	JJb>
zahlbar binnen #	LJc=
zahlbar bis	U<SF
zahlbar bis #	[=X=
zahlbar innerhalb	JMAa
zahlbar innerhalb von	JMAa
zahlbar sofort	A:h8
zahlbetrag	fV<6
zahlbetrag #	*>u@
zahlbetrag # ¤	*>u@
zahlbetrag _ ¤	]0M7
zahlbetrag zero	j88<
zahlbetrag zero ¤	j88<
zahlen	@BTZ
zahlen #	@7YN
zahlen # ¤	C8ZL
zahlen _ #	<FO^
zahlen _ nicht	Mm3C
zahlen _ nur	I2q?
zahlen _ ¤	C8ZL
zahlen bis	@HOZ
zahlen sie	.NYV
zahlen sie nicht	Mm3C
zahlen sie nur	I2q?
zahlender	aC9P
zahler	mC<2
zahlschein	K-QW
zahlscheingebühr	*Cx3
zahlstatu	O9a2
zahlstatu :	O9a2
zahlt	o:Q"
zahlt _ an	aM?D
zahlt _ die	BMa@
zahlt _ lehrbetrieb	UFQ:
zahlt das	>Mk6
zahlt dein	UFQ:
zahlt dein lehrbetrieb	UFQ:
zahlt der	SGZ9
zahlt direkt	aM?D
zahlt direkt an	aM?D
zahlt nicht	aFH9
zahlt nur	>Aj4
zahlteil	9;5k
zahlung :	fKY1
zahlung _ #	6CYQ
zahlung _ auf	HFq*
zahlung _ aufgehoben	?9TV
zahlung _ aus	<Af8
zahlung _ ebill	ZJN<
zahlung _ lastschrift	TKU:
zahlung _ nicht	ZRK@
zahlung _ per	]EJ@
zahlung bestimmt	=d@C
zahlung bis	?K;i
zahlung bis #	NN=d
zahlung bitte	HH<b
zahlung des	BGd=
zahlung erfolgt	iH7@
zahlung erforderlich	;cAD
zahlung frei	CAe=
zahlung ist nicht	]V>H
zahlung mit	>CXN
zahlung nicht	=7_L
zahlung nicht auf	HFq*
zahlung nicht aufgehoben	?9TV
zahlung per	o?;+
zahlung steht	<Af8
zahlung steht aus	<Af8
zahlung verwenden	XS2=
zahlung über	YE9a
zahlungen	1Bz0
zahlungen _ meinem	BKd?
zahlungen von	BKd?
zahlungen von meinem	BKd?
zahlungsart	l?J<
zahlungsart : sepa	hL9F
zahlungsart : überweisung	0>^P
zahlungsart _ sepa	hL9F
zahlungsart _ überweisung	0>^P
zahlungsaufforderung	9p27
zahlungseingang	O0UW
zahlungserinnerung	>C@c
zahlungsfrist	3;Hd
zahlungspflicht _ auf	LH_?
zahlungspflicht nicht	LH_?
zahlungspflicht nicht auf	LH_?
zahlungsverzug	<@?f
zahlungsverzug berechnen	DJ<b
zahlungsverzug berechnen wir	DJ<b
zahlungsweise	Q5VF
zahlungsweise :	W<JN
zahlungsweise : bankeinzug	fI9<
zahlungsweise : rechnung	4>Ha
zahlungsweise : selbstzahler	>Hd;
zahlungsweise _ bankeinzug	fI9<
zahlungsweise _ rechnung	4>Ha
zahlungsweise _ selbstzahler	>Hd;
zahlungsziel	1;4q
zahlungsziel :	=JAe
zahlungsziel : #	=JAe
zahlungsziel _ #	=JAe
zahlweg	UFV?
zahlweg :	UFV?
zahlweise	a>ME
zahlweise :	YFV9
zahn	8B>l
zahn #	6B@m
zahnreinigung	DEIa
zahnspange	aKH9
zal	]G=a
zapłaty	ABIb
zaragoza	ABBc
zat	Ac=B
zaterdag	6:<m
zaterdag #	;B@h
ze	N:Ba
ze aan	BMb?
zeggen	?F>g
zeggen wij	HKBa
zehn	GFf;
zeit	>76m
zeitraum	>DAa
zelf	<1rJ
zelf _ ?	NNe:
zelf _ betalen	EJa;
zelf _ bij	8@p3
zelf _ over	aLU6
zelf _ reken	aEN8
zelf _ te	0BHf
zelf aan	IIi5
zelf af	^J<R
zelf betaalt	BNf<
zelf betalen	^:V1
zelf de	<KPX
zelf geen	gC;=
zelf in	4FLa
zelf in bij	<HgA
zelf indienen	>BLZ
zelf niet	Z:a9
zelf niet over	bMAG
zelf over	-EjN
zelf over te	8DZW
zelf overmaken	IDcA
zelf overmaken ?	NNe:
zelf te	:Cm2
zelf te betalen	EJa;
zelle	BEDb
zero	pUD'
zero #	+>Ev
zero # #	9@Gi
zero %	8@<j
zero :	=LYN
zero : #	EM:i
zero _ #	4?7t
zero eur	<d7H
zero ¤	~N<"
zerreißen	9s2)
zes _ na	NK@a
zettel	:aIK
zetten	GB;d
zeven	HFc@
zeven jaar	HFc@
zgraggen	>2Ap
zich	79ZW
zie	Fm93
ziehen	dM[(
ziehen _ am	eEB=
ziehen _ den	TFc8
ziehen _ ein	7Ap0
ziehen wir	nV-5
ziehen wir am	eEB=
ziehen wir zum	^KG@
zieht	?DTV
zieht _ betrag	EJf;
zieht den	EJf;
zieht den betrag	EJf;
ziekenfond	R2H^
ziekenfond betaalt	^JK<
ziekenhui	L@]B
ziekenhui betaald	;Mf?
zien	<]Y:
zien _ van	7g=<
zien af	7g=<
zien af van	7g=<
zien geen	=9cE
ziet	Ga<@
ziffer	:<XX
ziffer #	;>YU
zij	<CSZ
zijn _ de	aHB?
zijn _ niet	IaL8
zijn _ u	5_SC
zijn _ zijn	IBaA
zijn nog	IaL8
zijn nog niet	IaL8
zijn op	AGEa
zijn voor	:E_M
zijn voor u	:E_M
zimmer	DDJa
zinsen	?;bK
zit	T5=_
zit _ in	?Ef9
zit _ uw	mL77
zit bij	LA>a
zit in	nG73
zit niet	?Ef9
zit niet in	?Ef9
zitten	3f<G
zlg	aF[7
zlg _ :	aF[7
zlg bed	aF[7
zlg bed :	aF[7
zn	?=Ce
zo	@W=U
zo _ u	?d>>
zo niet	IKa@
zoal	c9Y3
zoal _ in	cFAA
zoal altijd	mB96
zoal u	ICg4
zodat	c=<P
zodra	44m9
zoll	6a1S
zollzwecke	Dc@?
zon	D@?b
zondag	@D?c
zonder	2@iG
zonder _ kosten	IF@a
zonder _ worden	@6aU
zonder betal	D?^J
zonder kosten	I_X;
zonder machtig	EJb?
zone	2?=o
zoo	Ej99
zoo _ pas	K_?E
zoomit	2:u*
zoomit :	;Al3
zoon	^;OF
zorg _ er	cKA?
zorg dan	RJZ=
zorg dat er	cKA?
zorgproduct	>CIg
zorgt	@ED_
zorgtoeslag	@AId
zorgverzeker	E<jG
zorgverzekeraar	T.KW
zorgverzekeraar _ deze	XFS<
zorgverzekeraar _ ons	dBBA
zorgverzekeraar betaalt	eBAA
zorgverzekeraar betaalt ons	dBBA
zorgverzekeraar vergoedt	@CI]
zorgverzekeraar vergoedt deze	FHa>
zu	<ZIW
zu _ #	6hZ-
zu _ :	LD4i
zu _ alle	7Il=
zu _ beitrag	CD:g
zu _ bis	AG9m
zu _ entrichtet	?B?f
zu _ gunsten	;k/F
zu _ information	Rc;=
zu _ lasten	<8^K
zu _ nr	Kc;J
zu _ storniert	E=K_
zu bezahlen	=?YM
zu den	ZG<Z
zu entrichten	;HZO
zu ihren	6iH4
zu ihren lasten	<8^K
zu ihrer	Mg6@
zu ihrer information	Rc;=
zu re	HaE?
zu re #	HaE?
zu rechnung	:jW%
zu rechnung #	7ca)
zu rechnung nr	Mi=<
zu spät	95dE
zu spät storniert	E=K_
zu tragen	2=fG
zu tun	aEK?
zu tun alle	@L_G
zu veranlassen	aEK7
zu veranlassen alle	>Kh?
zu verlangen	F=]G
zu viel	E@i:
zu zahlen #	C8ZL
zu zahlen bis	ILBa
zu zahlender	aC9P
zu überweisen	I9Na
zugang	O@XJ
zugang _ rechnung	TM>a
zugestellt	U<e1
zuiver	<8?j
zuiveringsheff	?<=l
zulässig	:1mB
zum	g39Y
zum #	eFNA
zum # auf	LMBa
zum # wirksam	?^[3
zum _ #	6E3s
zum _ :	kJ77
zum _ auf	LMBa
zum _ der	^@FO
zum _ wenn	BKa@
zum _ wirksam	?^[3
zum ende	]?QG
zum ende der	^@FO
zum fälligkeitstag	i@?7
zum fälligkeitstag von	dLCB
zum monatsersten	eJD9
zum pay	LM:f
zum pay #	LM:f
zunächst	FFbF
zur	Q|2+
zur _ #	-54m
zur _ bestimmt	=d@C
zur _ nicht	@:l0
zur _ verwenden	XS2=
zur _ vom	GR[:
zur bank	DHb@
zur gänze	S^<?
zur information	Q^@@
zur kenntni	fA@?
zur rechnung	F_?J
zur zahlung	NYP6
zur zahlung bestimmt	=d@C
zur zahlung frei	CAe=
zur zahlung nicht	A<l/
zur zahlung verwenden	XS2=
zurück	(WWL
zurück an	>Ie;
zurückgegeben	,9Df
zurückgegeben _ buchen	AMBa
zurückgegeben _ überweisen	LNc=
zurückgegeben bitte	LNc=
zurückgegeben bitte überweisen	LNc=
zurückgenommen	>f=8
zurückgewiesen	69r2
zurückgezogen	'~4"
zurückzuzahlen	ECaC
zusammen	T=2f
zusammen mit	aJAC
zusatzbeitrag	59[M
zuschlag	9;Q_
zuster	A=@c
zusätzlich	_H?P
zuwendungsbestätigung	8q41
zuwendungsbestätigung über	@e>@
zuzahlung	ENb<
zuzahlung # eur	XIP>
zuzahlung :	DAbB
zuzahlung : #	DAbB
zuzahlung _ #	;;q1
zuzahlung _ eur	XIP>
zwar	LI>e
zwei	F7=i
zwei _ aufbewahren	IF6h
zwei _ lang	DDd<
zwei jahre	?>H^
zwei jahre aufbewahren	IF6h
zweibettzimmer	WB8a
zweiten mahnung	KM@_
zweitschrift	"aj4
zweitschrift _ das	DCc:
zweitschrift _ die	CaF:
zweitschrift _ ihre	Fc>>
zweitschrift _ ihren	HBaA
zweitschrift _ rechnung	F9WP
zweitschrift auf	HBaA
zweitschrift auf ihren	HBaA
zweitschrift da	B5j9
zweitschrift der	F<QT
zweitschrift der rechnung	F<QT
zweitschrift für	Ao,6
zweitschrift für ihre	Fc>>
zweitschrift zahlung	D=e:
zwemmen	<AHf
zwischen	K@k8
zwischenzeitlich	KDbD
zwischenzeitlich _ haben	KDbD
zwolle	A?Ec
zzgl	DAcA
zzgl # ¤	IGaA
zzgl _ ¤	IGaA
zzz	R<c3
zzz #	R<c3
zähler	9Z=a
zähler #	BFMc
zéro	:_=L
zł	6EKj
¤ # #	a5,M
¤ # ;	BOaI
¤ # administratiekosten	>F^I
¤ # af	nC93
¤ # after	>Ib@
¤ # am	aOLD
¤ # amount	YI<X
¤ # and	ST=Q
¤ # appli	:@ZR
¤ # at	CKEa
¤ # balance	XD[9
¤ # blijft	F7e@
¤ # cash	eHZ0
¤ # charge	>aT@
¤ # check	gJ3@
¤ # come	aI@B
¤ # could	=IcA
¤ # da	E>k9
¤ # day	IKAa
¤ # de	<Fi9
¤ # debit	gD>:
¤ # deposit	EHCe
¤ # e	@LHc
¤ # en	?JO[
¤ # er	<JgD
¤ # exces	=I[N
¤ # fee	PJk5
¤ # gaat	aOCD
¤ # già	^BJ=
¤ # goes	dK<A
¤ # gst	IIIa
¤ # has	=MZO
¤ # have	fG?;
¤ # hoeft	EeB;
¤ # i	DGFa
¤ # importo	@_BC
¤ # in	[S>N
¤ # incasseren	eC<@
¤ # incassokosten	JK<d
¤ # iva	eF5D
¤ # kept	aKC@
¤ # konden	<JO[
¤ # kort	;Em9
¤ # la	ZIN@
¤ # leav	dKB>
¤ # less	DHAc
¤ # mxn	jG6<
¤ # new	;FMb
¤ # niet	<[NN
¤ # no	GaG@
¤ # nog	9=Cf
¤ # off	LJb=
¤ # on	cPF?
¤ # op	93U_
¤ # over	8E_I
¤ # owner	XMT>
¤ # paga	^H^9
¤ # past	GId<
¤ # pay	GLBb
¤ # payable	9EaM
¤ # payment	DI=h
¤ # penalty	FH>e
¤ # per	=:QW
¤ # plus	OF=]
¤ # remain	;0QZ
¤ # residuo	^HN:
¤ # restant	_>L>
¤ # return	/HeC
¤ # saldo	EK=c
¤ # so	>aAV
¤ # stand	E0cT
¤ # still	>E[N
¤ # storneringskosten	C@]I
¤ # student	aLAA
¤ # te	SAZ?
¤ # ter	6g;;
¤ # that	CLHb
¤ # through	HLb?
¤ # to	N?VQ
¤ # total	KGJd
¤ # uiterlijk	FMDa
¤ # unpaid	E_G@
¤ # van	gC;?
¤ # vat	GHEe
¤ # verschuldigd	G>[N
¤ # went	aG?D
¤ # will	lG:>
¤ # with	XK@O
¤ # y	cLAA
¤ # zelf	>JaJ
¤ # ¤	HG9f
¤ :	0Y,q
¤ : #	1C3}
¤ : offen	IM:h
¤ _ #	k.AE
¤ _ ;	@MQZ
¤ _ administratiekosten	>F^I
¤ _ af	nC93
¤ _ after	>Ib@
¤ _ am	R@IT
¤ _ amount	YI<X
¤ _ and	ST=Q
¤ _ appli	:@ZR
¤ _ at	CKEa
¤ _ au	XH>W
¤ _ balance	Q:XG
¤ _ bezahlt	>NFc
¤ _ bis	EI0q
¤ _ bitte	?KdF
¤ _ blijft	F7e@
¤ _ cash	eHZ0
¤ _ charg	aKB@
¤ _ charge	>aT@
¤ _ check	gJ3@
¤ _ come	aI@B
¤ _ could	=IcA
¤ _ d'achat	SJU<
¤ _ da	G2UT
¤ _ day	IKAa
¤ _ de	K9Cd
¤ _ debit	gD>:
¤ _ del	=?Ia
¤ _ deposit	BHBg
¤ _ der	bE@?
¤ _ dopo	OKX<
¤ _ du	;C>i
¤ _ día	BMi9
¤ _ dû	;AZQ
¤ _ e	:HAi
¤ _ el	R;q3
¤ _ en	GFDa
¤ _ entro	IM@b
¤ _ er	<JgD
¤ _ et	@IDc
¤ _ exces	=I[N
¤ _ fee	NEcA
¤ _ frai	<RTO
¤ _ gaat	aOCD
¤ _ gasto	EDf;
¤ _ già	^BJ=
¤ _ goes	dK<A
¤ _ gst	IIIa
¤ _ has	=MZO
¤ _ have	fG?;
¤ _ hoeft	EeB;
¤ _ hors	BKc?
¤ _ i	DGFa
¤ _ il	=_BI
¤ _ impayée	CK=c
¤ _ importo	@_BC
¤ _ in	aQ;N
¤ _ incasseren	eC<@
¤ _ incassokosten	JK<d
¤ _ incl	EKIa
¤ _ ingresar	<AaP
¤ _ iva	hF5A
¤ _ kept	aKC@
¤ _ konden	<JO[
¤ _ kort	;Em9
¤ _ kosten	GG=d
¤ _ la	U=QH
¤ _ le	^@8P
¤ _ leav	dKB>
¤ _ less	DHAc
¤ _ lieferung	CL?d
¤ _ mes	NJa9
¤ _ mois	bHQ;
¤ _ mxn	jG6<
¤ _ más	YK>Q
¤ _ new	9CKd
¤ _ nicht	JZ=V
¤ _ niet	<[NN
¤ _ noch	?BAe
¤ _ nog	9=Cf
¤ _ nous	F?aM
¤ _ off	LJb=
¤ _ offen	G=h>
¤ _ on	cPF?
¤ _ op	93U_
¤ _ over	8E_I
¤ _ owner	XMT>
¤ _ paga	ZF^<
¤ _ pagar	R6a5
¤ _ past	GId<
¤ _ patient	>F]H
¤ _ pay	GLAc
¤ _ payable	9EaM
¤ _ payer	>CL]
¤ _ payment	DI=h
¤ _ penalty	FH>e
¤ _ pendiente	KLaH
¤ _ per	J9PS
¤ _ plus	NF>_
¤ _ prélevé	bNK?
¤ _ prélevée	aNG?
¤ _ rechnung	HJd;
¤ _ remain	;0QZ
¤ _ rent	=NIg
¤ _ residuo	^HL?
¤ _ restant	_>L>
¤ _ reste	AIcA
¤ _ return	/HeC
¤ _ règlement	CaDB
¤ _ régler	6GZQ
¤ _ saldo	=IST
¤ _ se	W[?J
¤ _ sepa	^I@H
¤ _ sie	:DXR
¤ _ sind	DI>c
¤ _ so	>aAV
¤ _ stand	E0cT
¤ _ still	>E[N
¤ _ storneringskosten	C@]I
¤ _ student	aLAA
¤ _ su	P<XF
¤ _ sur	bJB?
¤ _ te	SAZ?
¤ _ ter	6g;;
¤ _ that	CLHb
¤ _ the	HJAc
¤ _ through	HLb?
¤ _ to	N?VQ
¤ _ total	KGJd
¤ _ totale	@E^O
¤ _ uiterlijk	FMDa
¤ _ um	=Je>
¤ _ unpaid	E_G@
¤ _ vale	UGW:
¤ _ van	gC;?
¤ _ vat	GHEe
¤ _ verschuldigd	G>[N
¤ _ verser	8Gq0
¤ _ votre	?KaI
¤ _ went	aG?D
¤ _ will	lG:>
¤ _ wir	U[Q,
¤ _ with	XK@O
¤ _ x	AJDe
¤ _ y	cKBE
¤ _ zahlen	?EVV
¤ _ zelf	>JaJ
¤ _ zu	@@Da
¤ _ zum	ZD9S
¤ _ ¤	HE6i
¤ _ à	@CN]
¤ _ è	U:RO
¤ _ überweisen	MN>a
¤ a	Y>ML
¤ a ingresar	<AaP
¤ a pagar	bLBE
¤ al	BGk3
¤ al mes	NJa9
¤ am	,BSa
¤ am #	-CXa
¤ an	HMf7
¤ aplicado	UGW:
¤ aplicado vale	UGW:
¤ aucun	IaE>
¤ aucun règlement	IaE>
¤ bankgebühr	JIa?
¤ bei	7BbC
¤ bei lieferung	CL?d
¤ bis	KL=c
¤ bitte überweisen	MN>a
¤ bon	SJU<
¤ bon d'achat	SJU<
¤ brutto	CId<
¤ buchen	iK@5
¤ buchen wir	iK@5
¤ cotisation	=BfA
¤ da	XL@Y
¤ de frai	<RTO
¤ de gasto	EDf;
¤ de la	SBU?
¤ die	DGdA
¤ débité	dL=?
¤ el	FMd:
¤ en	R<a?
¤ en el	MLe;
¤ en su	LC]4
¤ est	AJ9g
¤ frai	AA=f
¤ fällig	<F;i
¤ fällig am	ELAa
¤ ils	DBi7
¤ im	MGb;
¤ in	Z6LM
¤ ist	9>Ja
¤ iva	ZB<S
¤ je rechnung	HJd;
¤ la	NKh9
¤ mahnkosten	EJ<f
¤ montant	EABa
¤ nachzahlung	:GDg
¤ ne	@R_7
¤ ne vous	K_?E
¤ nicht	>EaB
¤ no	C]P@
¤ non	>OfA
¤ non è	D=aI
¤ nous	@HYT
¤ offen	5AZW
¤ par mois	bHQ;
¤ part	?JZO
¤ per	[F=U
¤ por	U<XG
¤ por pagar	;Di?
¤ pour	;E@h
¤ pour le	>LLa
¤ provision	BKDb
¤ prélevé	gKB6
¤ prélevé le	dLE9
¤ que	6_BY
¤ qui	OLa?
¤ rest	?CQW
¤ restano	DLe<
¤ reste	)CMc
¤ reste à	-HVZ
¤ sarà	aMFC
¤ se	[H7U
¤ sera	qL?1
¤ sera prélevée	aNG?
¤ seront	cNAC
¤ si	ZL9Q
¤ sin	;X_4
¤ solde	8ESa
¤ solde à	BMaA
¤ sulla	aLA@
¤ sur	bICA
¤ total	?=Gd
¤ total à	DIAa
¤ totale	=9>g
¤ tps	AGCd
¤ ttc	YE?Y
¤ tva	BICc
¤ tvq	BGEb
¤ wird	]a<>
¤ wird am	aIL@
¤ ya	[DN?
¤ zahlbar binnen	MNb>
¤ zahlbar bis	HL6j
¤ zero	vLA+
¤ zu	=CSY
¤ zu zahlen	?EYS
¤ à	;=gL
¤ à nous	F?bJ
¤ à payer	>CL]
¤ à régler	6GZQ
¤ à verser	8Gq0
¤ à votre	9LcJ
¤ échéance	3KIm
¤ échéance :	8NKh
ª	5BEn
ª _ entro	CMJb
ª rata	@LGg
ª rata entro	CMJb
º	HG@_
º #	8VNS
º # #	DaM;
º _ #	@_LD
º b	DGKb
º de	O>C^
à # %	gF7H
à # :	gL6<
à # h	?G<n
à # jour	@GUT
à # ¤	3VLT
à _ #	*=_X
à _ %	gF7H
à _ :	^8Y8
à _ adresser	[K@Q
à _ aprè	8Il4
à _ au	9>k?
à _ avant	9BaK
à _ avec	@[V5
à _ badge	cGL9
à _ caisse	8[PM
à _ carte	gH<9
à _ cette	aCG?
à _ charge	N<^F
à _ chèque	@GMW
à _ créancier	[C=S
à _ d'information	X[@:
à _ dans	ADc@
à _ demande	:9cI
à _ domiciliation	BJe:
à _ en	>Gk8
à _ et	=EhA
à _ frai	DLf;
à _ h	?G<o
à _ il	@NSX
à _ jour	4=dK
à _ la	dFD;
à _ le	<CTa
à _ les	?Kf?
à _ mutuelle	@GG^
à _ ne	Af8D
à _ nom	@Eg=
à _ on	cI?D
à _ paiement	@U4g
à _ par	IIc<
à _ pas	6AcL
à _ payer	EdB9
à _ pour	<@6m
à _ prélèvement	[IV6
à _ retourner	FGg=
à _ réception	f??8
à _ sortie	LF]9
à _ source	GEa>
à _ sous	DIe<
à _ sur	j?;F
à _ trésorerie	JL@_
à _ votre	Z8ZA
à _ vous	>GbF
à _ zero	sJ.9
à _ ¤	,aIP
à _ à	=?aI
à ce	3;TY
à ce jour	5>eF
à charge	[>NI
à compléter	EJaD
à compter	ADLd
à compter de	7HW^
à compter du	UI?Z
à conserver	7]b*
à conserver avec	H>^G
à conserver ne	Af8D
à conserver par	E@^G
à conserver sans	IAaC
à domicile	;A;f
à débiter	<El5
à débiter votre	CIc>
à déduire	8@s-
à déduire :	:Bk3
à défaut	=<@i
à détacher	D@r.
à envoyer	XJa7
à faire les	AKbC
à joindre	@GMW
à joindre à	@GMW
à l'arrivée	TDW;
à l'avance :	MKe9
à l'eau	>cBB
à l'hôpital	cFR&
à l'inscription	_EQ:
à l'ordre	2AOa
à l'ordre de	>EL[
à l'ordre du	4DQW
à l'université	ZKL?
à l'échéance	l:=;
à l'échéance :	JF>b
à l'échéance la	XKW<
à l'étude	@?aP
à la	Y9LQ
à la réception	f??8
à la sortie	LF]9
à la source	GEa>
à la trésorerie	JL@_
à les	Ff<:
à notre	=F^K
à nous	K8_I
à nous adresser	[K@Q
à nous retourner	FGg=
à part	6?S]
à partir	[^1E
à partir du	]_1B
à payer	H:Oa
à payer #	0Dr:
à payer :	f:DD
à payer au	9@fA
à payer du	;Jg?
à payer par	?GXO
à payer pour	CIAa
à payer zero	pJ09
à réception	1@s4
à régler	B?[Q
à régler :	MOa?
à régler au	@LaA
à régler avant	CJ@c
à régler pour	EJ;g
à régler à	LCd2
à sa	iDB1
à sa charge	iDC/
à solder	aCB@
à solder cette	aCB@
à son	DHl2
à titre	Qi65
à titre d'information	X[@:
à tort	Ab=F
à valider	BDd;
à valider dans	BDd;
à valoir	[ER<
à valoir sur	[ER<
à verser	H?j6
à verser à	7I[U
à vos frai	DLf;
à votre	B=]R
à votre caisse	:[SH
à votre charge	C<_M
à votre chèque	@GMW
à votre créancier	[C=S
à votre demande	>>r0
à votre prélèvement	_KL=
à vous	7g0T
à zero	<cB>
à zéro	:_=L
à ¤	B@4n
à ¤ #	B@4n
à échéance	dD4F
änderungen	BB@b
ça	K5,r
ça _ le	NL?a
è _ #	BCDb
è _ a	C=[O
è _ addebitata	a8P8
è _ al	[=Z*
è _ alcun	[Z?C
è _ alla	/BlC
è _ annullato	BaCG
è _ archiviato	AaBC
è _ bolletta	MJa?
è _ carico	6Ek?
è _ con	:iV1
è _ dal	bAH:
è _ dalla	gH:<
è _ di	F_8X
è _ dovuta	>Tb4
è _ esigibile	AFbA
è _ fattura	Je@7
è _ fino	@I_G
è _ il	2>8p
è _ in	PS7c
è _ insoluto	:Bi=
è _ inviato	CUX>
è _ nella	aHP4
è _ pagato	9Kj9
è _ possibile	?Hf<
è _ respinto	<Dj?
è _ revocata	@?d@
è _ rifiutata	3Am<
è _ stato	PCW=
è _ suo	:HCb
è _ versato	a@R8
è a	M1O[
è a carico	6Ek?
è a suo	:M@d
è ammesso	8BRa
è ancora	GJeB
è andato	8EUZ
è andato a	8EUZ
è annullata	L^=O
è annullato	LbFA
è arrivata	@e8L
è automatico	VCO<
è compresa	aME@
è compreso	<>[R
è da	IKi:
è domiciliata	W?T6
è dovuta	E^@Q
è dovuto	VfE9
è già	U=W/
è già stato	PCW=
è il	LE@_
è in	HD7f
è interamente	hF9A
è la	98UV
è la bolletta	MJa?
è liquidato	h@7@
è ora	AFbA
è ora esigibile	AFbA
è pagata	h@;D
è passata	DAg9
è più	7ZZ:
è priva	HaC=
è priva di	HaC=
è richiesto	Za<9
è rinnovato	<CTW
è sempre	>>d@
è stata	<gL@
è stata addebitata	a8P8
è stata revocata	@?d@
è stata rifiutata	3Am<
è stato	NYR>
è stato annullato	BaCG
è stato archiviato	AaBC
è stato inviato	CUX>
è stato respinto	<Dj?
è tornato	:Bi=
è tornato insoluto	:Bi=
è una	Jd?C
è una fattura	Je@7
è valida	B>aF
è versata	iB96
échec	1?iI
échue	;E@g
échue _ #	<EBe
échue le	<EBe
échue le #	<EBe
échéanc	;e;K
échéance	h/0P
échéance #	[=3Q
échéance _ #	e7.E
échéance du	XC<M
échéance du #	XC<M
échéance le	b=<C
échéance le #	b=<C
échéance à	RB^8
échéancier	P7I]
éco	9BAk
école	9;=j
écrit	?@=d
écrite	HJAa
édité	7:Y_
édité _ #	;<]W
édité le	7:Y_
édité le #	;<]W
égaux	ADh8
élève	>=@g
élève :	@ABd
émis	OG@W
émis _ #	W:GP
émis le	:>Ih
émis le #	:?Ji
émise	5c?J
émise _ #	:8Hl
émise _ erreur	@eB?
émise le	:8Hl
émise le #	:8Hl
émise par	@eB?
émise par erreur	@eB?
énergie	P1U^
énergie déduit	g?=<
érabl	EHGa
établie	DP@V
étant	NSW:
étant débité	d?>?
état	;g;:
étude	DB?c
étude de	FC@d
étudiante	CC>e
été	Gd@P
été _ de	o?6=
été _ en	:IaD
été _ il	IKa>
été _ le	7>_Z
été _ sur	h??8
été _ vous	Xf72
été _ à	bCG;
été annulée	HbBB
été débitée	cI?F
été débitée de	cI?F
été facturé	Ee=:
été imputé	^EN=
été imputé sur	aEE?
été refusée	2DfO
été rejeté	@Hg=
été rejeté par	@Hg=
évacuation	?@:i
évacuation des	CEDa
één	6?Aj
één keer	ACCb
één maand	BHAa
êtes	c@^#
êtes _ automatiquement	cK=L
êtes mensualisé	mC<:
êtes prélevé	cK=L
êtes prélevé automatiquement	cK=L
être	/8]^
être _ le	CIl4
être _ sur	;EWa
être prélevée	<Ji7
être prélevée le	GLb<
être remboursé	IBf8
índice	E:Ea
índice publicado	E:Ea
íntegra	X=8Y
íntegramente	Gt.)
íntegramente por	Hc<6
íntegro	b[38
íntegro de	^V;<
ögk	X8a.
última	N=[J
última cuota	GDdB
última factura	XHQ@
último	J-RY
último _ de	?LE^
último _ del	[L8Z
último _ recibido	<Li8
último día	TJ;a
último día del	aM?N
último mes	CDbA
último pago	1AO^
último pago recibido	<Li8
über	kV3A
über #	@a?L
über # dm	:]^<
über # eur	V?CW
über # ¤	B^5^
über _ #	a;BB
über _ abgebucht	_J@D
über _ dm	:]^<
über _ eur	V?CW
über _ ¤	7f1Y
über den	7aMC
über einkommensteuer	C?Fe
über gehaltsabrechnung	aBBA
über ihr	gEA=
über ihre	9<bF
über paypal	gG=;
über paypal abgebucht	_J@D
überholt	@Sd1
übernahme	ABc;
übernahme _ kita	ABc;
übernimmt	q,I7
übernimmt _ arbeitgeber	cC<C
übernimmt _ hälfte	8Fh=
übernimmt _ jugendamt	_D;P
übernimmt das	aD:O
übernimmt das jugendamt	_D;P
übernimmt den	d?D;
übernimmt die	U>a4
übernimmt die hälfte	8Fh=
übernimmt ihr	cC<C
übernimmt ihr arbeitgeber	cC<C
übernimmt ihre	cFD;
übernommen	Z3f)
überschussguthaben	d8c*
übertrag	9;Z_
übertrag _ der	EGbC
übertrag aus	EGbC
übertrag aus der	EGbC
überweisen	P?NZ
überweisen !	]GM>
überweisen _ bis	@Ie?
überweisen _ bitte	>FXR
überweisen _ selbst	@NG_
überweisen _ ziehen	SA_<
überweisen bitte	<KeB
überweisen bitte bis	CKaB
überweisen sie	<IFh
überweisen sie bitte	>FXR
überweisen wir	Y>a2
überweisen wir ziehen	SA_<
überweist du	EMp0
überweisung	"6dW
überweisung _ #	BL;g
überweisung _ die	IM@a
überweisung bis	CL7i
überweisung bis #	BL;g
überweisung bitte	IM9f
überweisung kein	EJb<
überwiesen	a9@W
überwiesen _ betrachten	JEc?
überwiesen haben	JEc?
überwiesen haben betrachten	JEc?
übrigen	/;r5
übrigen zahlen	CIf;
částka	==Di
द	2KKo
ब	@DGc
ब ल	@DGc
ल	@DGc`,
};
