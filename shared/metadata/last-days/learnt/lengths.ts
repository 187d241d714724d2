// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LENGTH_TABLE: LearntTable = {
  scale: 0.04895,
  lines: `a:!	M'/u
a:#	0ANc
a:%	>-<z
a:.	M?Jc
a::	8R#y
a:?	+VPO
a:a	P]?K
a:aan	:KRa
a:ab	Xf?7
a:ablauf	j;AC
a:abzug	MeF<
a:after	4B5u
a:agreement	WH@Z
a:ahead	b=<G
a:almeno	:MLa
a:als	:7Oj
a:am	ELl>
a:an	?KJ]
a:anche	aK?F
a:ander	QB<X
a:année	DMc?
a:ante	b(%P
a:antelación	RE>V
a:anticipación	VA@O
a:anticipo	LH@Y
a:aprè	*X'b
a:are	KC;h
a:arrive	CKg9
a:art	:NXV
a:as	AH>e
a:assureur	KLCa
a:at	@YUJ
a:auf	ga:9
a:avant	a22N
a:avec	R@EY
a:avis	;7Dm
a:aviso	<<An
a:año	A?aK
a:back	CGCd
a:bank	IEMa
a:be	^Na=
a:before	V@/X
a:begleichen	LiL7
a:bezorgd	MgN9
a:bij	OF:]
a:bill	J;Ki
a:binnen	Q0=j
a:bis	2Xk7
a:brief	e^=9
a:but	FC>g
a:calendario	ea@5
a:cancel	VK<U
a:carta	_H=C
a:carte	Fd;C
a:caso	O<BZ
a:ce	>q:8
a:cette	bMHC
a:charge	ECHh
a:che	aOKD
a:chi	5KUZ
a:ci	Va5I
a:cirugía	GD8i
a:claim	KEEa
a:cliente	6JLf
a:como	XA?Z
a:compter	=OMW
a:con	4P9m
a:condition	EM@d
a:condizioni	@J<f
a:contract	]D_=
a:contrario	7Z=V
a:contrato	=BYX
a:contratto	aaI=
a:così	EL@c
a:cover	AHBi
a:cualquier	?[HQ
a:cumple	IKk5
a:curso	dIJ?
a:d'avance	dDT<
a:da	4bWO
a:daarna	=Ui8
a:dal	9SJT
a:dalla	,X8[
a:dan	77Zc
a:danach	YZa8
a:das	ed82
a:dat	L9QU
a:data	Y]V:
a:date	OaJA
a:de	Oa:R
a:del	Na:H
a:della	Uc6D
a:delle	6HEl
a:demeure	C:Kg
a:den	lLA=
a:der	aZ/F
a:des	_T;G
a:desde	7_BK
a:despué	J:TW
a:deze	C}E%
a:di	a=@Q
a:die	X">r
a:dies	@gH>
a:disdetta	8H]Q
a:do	eF9?
a:don't	IDCd
a:donc	Y89_
a:door	JDdB
a:dopo	X;=Y
a:droit	B=Ra
a:due	G66n
a:durch	HJFa
a:dénonciation	3JR_
a:día	@W?P
a:each	>TOS
a:een	?0aS
a:ein	C67n
a:einddatum	MFbE
a:einde	ZC?L
a:eine	=BAi
a:einer	=FFg
a:el	Fe]6
a:email	AJ>g
a:end	C>T[
a:ende	cELB
a:ending	BHi:
a:entro	9=1v
a:er	SG_?
a:erbij	6DZO
a:erhalt	GiK7
a:es	A4Me
a:est	YYT<
a:está	:FZR
a:euro	3ah7
a:fall	:EWW
a:fecha	X;@V
a:fee	DHKd
a:fin	k>K=
a:fine	fLK;
a:frist	X;FP
a:from	HL=a
a:fällig	@bDE
a:für	]?SJ
a:garantie	C?7o
a:geen	E<>j
a:gekündigt	iI:D
a:geschlossen	BIk5
a:go	>JKc
a:grati	CA:j
a:has	F@OZ
a:hasta	>3aQ
a:have	G:Ap
a:heeft	FBId
a:het	aF=J
a:hábil	/Y4Z
a:i	UaP>
a:if	F7Ib
a:ihnen	CCCh
a:ik	4GWX
a:il	<RWN
a:im	X.3Y
a:in	].IR
a:intende	[NY<
a:is	dON:
a:issue	Iad4
a:it	T8CU
a:it's	ZH]?
a:its	K>Ha
a:je	IF/a
a:jour	>a?S
a:jusqu'au	G@_G
a:kann	;^DJ
a:km	HEBe
a:kündigen	[@DK
a:l'avance	e<@B
a:l'envoi	=b?D
a:l'échéance	fU>;
a:la	NT0Z
a:lang	D,ZO
a:las	6C8v
a:last	NJ@a
a:late	HFIc
a:later	6BAp
a:lavorativi	Q.@j
a:le	IEgC
a:lease	YL]=
a:least	?NBf
a:les	aa<9
a:letter	;]CI
a:lettre	dJP:
a:ley	ECIb
a:lo	RR+b
a:loi	@3Do
a:los	B24x
a:mail	^_P8
a:may	EC@g
a:me	M<0a
a:melden	C-Jq
a:mes	8JHk
a:met	U7aJ
a:mogen	BACj
a:moin	VI9X
a:mois	QAc>
a:moment	@H4o
a:month	AGDf
a:more	aLCD
a:move	IDJc
a:más	0W-g
a:même	>HSZ
a:na	7T0]
a:naar	T:.[
a:nach	4a7M
a:nadat	GcIA
a:natural	Qf2@
a:ne	NA0i
a:netto	A]<J
a:new	EJDb
a:niet	??SX
a:nieuwe	TJ=T
a:no	K/:g
a:nos	<a?V
a:not	aEOE
a:notice	JK+d
a:notification	L;Je
a:nous	LM%f
a:o	XU(Z
a:oder	Y0Kk
a:of	VP:U
a:off	IDAf
a:ohne	Ba]:
a:ombudsman	IGJb
a:on	N*K]
a:ons	P75l
a:onze	ZN;L
a:op	]?k1
a:open	BD=g
a:opzegtermijn	@@>g
a:or	jW@:
a:otro	Y?b<
a:ou	Fe:E
a:oud	JJ8i
a:our	=EP[
a:out	T>TL
a:ouvrabl	E=Gf
a:ouvré	43:w
a:over	a[S:
a:par	UP]@
a:para	5j5N
a:parti	>MKa
a:partir	>BMa
a:pas	J:1n
a:pec	BJ8h
a:per	N(J^
a:period	dKY6
a:periodo	XNY@
a:período	^Ma;
a:peut	J<Bk
a:please	^WF@
a:plus	-?Dr
a:por	n*[0
a:preaviso	aG=K
a:preavviso	kE99
a:première	HDHa
a:presente	Dx@(
a:price	GK@a
a:prima	[;*U
a:prior	lKK6
a:prix	IH?e
a:provision	@VJR
a:préavi	I>:d
a:présent	G@@f
a:puis	E@VW
a:può	9>:o
a:qr	MdL;
a:que	=QJa
a:qui	[b@<
a:rate	QBb?
a:recepción	PdE;
a:recibo	HdBA
a:reconduction	<J]P
a:rekenen	?XKO
a:renew	cS^4
a:renewal	IF@b
a:rental	?KGe
a:rinnova	HKaI
a:rinnovato	[NY<
a:réception	FZ<R
a:s	e>5I
a:sa	LDIa
a:salvo	0IGo
a:same	MH6a
a:sauf	3HWY
a:scadenza	^7JJ
a:schreiben	EgK9
a:schriftelijk	aFEB
a:schriftlich	lCT3
a:se	CRo:
a:sein	gHE<
a:senza	M^]>
a:sera	UG9b
a:service	FJFa
a:shown	DHFc
a:si	P.UQ
a:sich	_;f8
a:sie	F7RZ
a:siempre	>AEh
a:siguient	@W@O
a:siguiente	YC?Z
a:sin	]bO8
a:since	E=;m
a:sofern	8IYQ
a:soit	[bA9
a:son	F;7k
a:sonst	dDBE
a:spätesten	?aAH
a:stilzwijgend	ULd8
a:su	aTHB
a:sul	kHC=
a:superada	HG8h
a:sur	F?8o
a:tacitamente	XMa;
a:tard	=J9i
a:tegen	NK6_
a:tenzij	6KEi
a:term	a=^;
a:termina	=AYL
a:termine	HEeB
a:terug	I0Eq
a:tevoren	Z87O
a:than	:LIh
a:that	^3;R
a:then	CEaG
a:they	^B:H
a:this	2fNC
a:tien	ED>i
a:time	CE=n
a:to	N@VQ
a:tot	FGbA
a:tout	JKBa
a:u	;D@h
a:um	^Aa6
a:un	cYB<
a:una	,>7|
a:und	MDz)
a:unles	%FNn
a:us	:H6k
a:usted	@:=r
a:uw	a9QK
a:va	a;WL
a:vanaf	ET;W
a:vencimiento	g]79
a:verlängert	GDbA
a:verlängerung	PJ=T
a:via	cJ@B
a:von	90Ra
a:voor	R3_I
a:vooraf	J>9b
a:voorhand	gA:B
a:vorher	O28a
a:votre	W@LS
a:vous	AW7_
a:want	jI@8
a:we'll	J<Ig
a:wenn	;L?k
a:werden	;YEV
a:weten	L;;a
a:which	U?MY
a:wieder	YaP=
a:wij	::Ao
a:will	M[[?
a:wir	aQ>J
a:wird	U4Ga
a:with	PT8V
a:without	JG>g
a:worden	W2>a
a:wordt	Z^O<
a:writ	UB7T
a:written	SD=X
a:x	F33q
a:y	3;eU
a:ya	?7Jd
a:year	gKC>
a:you	L0Jb
a:your	YN&X
a:zijn	SW=M
a:zu	:g?C
a:zugang	>eA?
a:zum	nR=8
a:{x}	E/~5
a:¤	)ALi
a:ça	GE7l
a:è	H-Lc
a:être	K<Hh
aa:# #	NI6]
aa:# %	B">~
aa:# euro	5Rj?
aa:# km	KICb
aa:# {x}	JA4m
aa:# ¤	97[a
aa:. #	N-]Q
aa:; in	?HVV
aa:a #	B?=n
aa:a la	fOBA
aa:a partir	E8VV
aa:aan vast	@GCg
aa:ahead .	S@BU
aa:al vencimiento	eCHC
aa:al {x}	GEaB
aa:am {x}	BHl8
aa:an .	4D>s
aa:ante .	Y=:M
aa:ante de	M@IZ
aa:anticipación a	nLK1
aa:aprè la	AW<S
aa:aprè mise	C=Kf
aa:art .	<;[]
aa:at the	@a9P
aa:at ¤	MNBa
aa:au moin	aKBG
aa:au plus	?Q<c
aa:avant .	8;@l
aa:avant l'échéance	hJE9
aa:avant la	S??U
aa:avant le	PH>V
aa:before it	DIDa
aa:before the	_G?F
aa:before {x}	gOH9
aa:begleichen .	LhM8
aa:bij u	K^[<
aa:bis {x}	>Cj;
aa:brief bij	McN>
aa:dagteken .	N<Nd
aa:date .	fGCS
aa:date of	BnD3
aa:de #	Dcc4
aa:de antelación	SE@R
aa:de dagteken	N:Mf
aa:de garantía	HEGd
aa:de la	?R;Z
aa:de las	<ICk
aa:de preaviso	^H>H
aa:del {x}	S7Q_
aa:della presente	HnE1
aa:desde el	=eP;
aa:deze brief	JkK5
aa:di preavviso	kE:8
aa:dies schreiben	EgK9
aa:du {x}	M8?g
aa:e così	FMAa
aa:e si	EMk6
aa:einde van	YK@K
aa:einer frist	FM:g
aa:el {x}	4+q=
aa:en demeure	C:Kg
aa:en el	T4>_
aa:ende der	iG@9
aa:er nicht	:K?i
aa:es nicht	GM<h
aa:fecha de	Z4I]
aa:fin de	aHEF
aa:gekündigt werden	BLMa
aa:gekündigt wird	iMK5
aa:hasta el	D;WQ
aa:het einde	ZC?L
aa:hábil .	@4Cs
aa:hábil siguient	N3Mn
aa:il {x}	4Mk9
aa:in a	IIIa
aa:in textform	gFK?
aa:in writ	YC<M
aa:invoice .	LhI9
aa:it ends	8LKh
aa:jusqu'au {x}	IJe<
aa:l'échéance .	X>AS
aa:la date	6UEY
aa:la fecha	Z4I]
aa:la fin	c@@G
aa:la ley	EDIa
aa:la notification	L;Je
aa:la recepción	KeL<
aa:la réception	IY=R
aa:las part	@MFe
aa:lavorativi .	DADk
aa:le {x}	FGo2
aa:mail .	a[I8
aa:met {x}	>JaC
aa:mise en	C:Kg
aa:mit einer	BM9i
aa:moin avant	eMJ;
aa:más .	<IFi
aa:na de	EX?O
aa:na het	I<Hg
aa:nach der	:OHX
aa:nach zugang	@hB;
aa:nadat deze	LhM8
aa:netto .	KnL1
aa:nicht mit	GM;e
aa:nicht spätesten	GMFa
aa:nicht {x}	>N?k
aa:notice .	"YAp
aa:notifica .	GAIc
aa:of this	9hA>
aa:of {x}	<SWZ
aa:ohne abzug	MeF<
aa:on the	HJ;f
aa:on {x}	A8W[
aa:op voorhand	gA:B
aa:op {x}	8>m7
aa:out .	a@Y>
aa:ouvré .	@AAk
aa:para cirugía	GD8i
aa:partir de	H3Em
aa:plus .	9FJl
aa:plus tard	>M=e
aa:preavviso .	oJ=2
aa:presente .	HkF5
aa:prima della	[G?L
aa:prior to	nMM2
aa:que se	RHc;
aa:que vous	8?;q
aa:ricevimento della	LhG8
aa:rinnovato per	aNV=
aa:s notice	eH??
aa:salvo disdetta	?NBe
aa:salvo que	>MHf
aa:sauf dénonciation	;MAg
aa:scadenza .	XA=P
aa:schriftlich gekündigt	aMEE
aa:se termine	TKa=
aa:sein .	bMJ@
aa:si intende	[NY<
aa:son terme	aNM@
aa:suivant la	AIMb
aa:termine le	TKa=
aa:terug .	K8Mi
aa:textform gekündigt	bOO?
aa:the date	BuB,
aa:the end	GJ>b
aa:the same	:I9q
aa:the term	bJAB
aa:this letter	;UDR
aa:to the	[E<X
aa:to {x}	BKd>
aa:unles you	>MDj
aa:van de	[T7N
aa:van tevoren	Z98O
aa:vast .	>IDi
aa:vencimiento .	a?BI
aa:verlengd .	JJ2i
aa:vor ablauf	dK@A
aa:vorher .	J@D[
aa:votre assureur	KLCa
aa:wenn er	=LBg
aa:werden .	6IIm
aa:wird .	b8HN
aa:with {x}	DMJa
aa:written notice	UE?U
aa:y se	>Kk<
aa:you cancel	FNFa
aa:zu begleichen	LiL7
aa:zum ende	bIB@
aa:zum {x}	^Ka;
aa:{x} .	G:}-
aa:{x} ;	@Hh:
aa:{x} and	BJf;
aa:{x} e	NKf;
aa:{x} notice	;K8q
aa:{x} prima	?L;i
aa:{x} vor	ANAg
aa:¤ #	2EMa
aa:à l'avance	e<@B
aa:à partir	HM=a
b0:#	F>6j
b0::	ldG.
b0:a	(d;T
b0:ab	CEDd
b0:about	:CAn
b0:after	@O7^
b0:al	JDCg
b0:alle	8<4t
b0:almeno	a?;J
b0:als	)8;z
b0:altri	0U+g
b0:and	?AAl
b0:another	?I1p
b0:aprè	@==n
b0:auf	EIl5
b0:avez	AT4Y
b0:binnen	.f.O
b0:bis	AGLc
b0:bitte	?aLS
b0:by	<J?l
b0:cada	;?0u
b0:con	a0%R
b0:conservé	EFEd
b0:d	CV5^
b0:da	5X6d
b0:dan	@U4Z
b0:das	aMMA
b0:depui	C;5r
b0:di	6GgJ
b0:dopo	?6>x
b0:dura	>@g>
b0:durante	>>8s
b0:durée	<>r-
b0:duurt	ACd?
b0:en	/1+~
b0:entro	4]/T
b0:every	BG9o
b0:for	C:YV
b0:further	8b7N
b0:für	,;_Q
b0:garantie	LJ>d
b0:hasta	GGHa
b0:have	<T>Y
b0:höchsten	?FBj
b0:in	2N*n
b0:innert	Cf>?
b0:is	=1Ta
b0:jeweil	,GNd
b0:jusqu'à	?ELc
b0:kündigungsfrist	mD83
b0:last	<B6t
b0:laufzeit	4<YL
b0:least	_@@L
b0:les	8Z;R
b0:los	8Q1^
b0:me	pLJ0
b0:met	9>Cj
b0:mindesten	G@Cc
b0:minsten	Z<7R
b0:mit	X:.S
b0:na	D;WT
b0:net	Ak2;
b0:nicht	iLI6
b0:noch	@>7o
b0:nog	/e,L
b0:of	2McF
b0:ogni	=G0v
b0:on	3GFp
b0:ons	cKb/
b0:opzegtermijn	P:>U
b0:otro	2C8u
b0:over	HG:j
b0:pendant	<7Cl
b0:per	"+Za
b0:por	%:Xa
b0:pour	"7aZ
b0:primero	HBAf
b0:résiliation	aGHB
b0:sous	<W;V
b0:term	=5v+
b0:than	K@<c
b0:tiene	AV?U
b0:to	;:?s
b0:tot	K8>e
b0:trascorsi	F7Am
b0:twelve	@IYN
b0:u	[65T
b0:uiterlijk	aD?E
b0:um	*B@t
b0:upon	MG@a
b0:vale	?<aE
b0:van	V8ZI
b0:voor	/<XS
b0:weer	=E8n
b0:weitere	=HCi
b0:wij	BIHc
b0:wir	*8/~
b0:with	BJIb
b0:within	;U<Z
b0:you	S7cA
b0:{x}	P5bD
b0:à	.o/:
b1:#	WI5W
b1:%	I=/s
b1::	.2Hs
b1:aan	Y3<f
b1:abonnement	EKm3
b1:account	WE:^
b1:agreement	EHh9
b1:al	^F=P
b1:and	<FJe
b1:at	]=3V
b1:baja	Z@=N
b1:bedrag	MgL9
b1:conclu	DLf;
b1:contrario	hML7
b1:da	aHEG
b1:dan	CG;j
b1:dans	:Y?S
b1:de	RE9a
b1:den	AEGg
b1:despué	HCEd
b1:di	dA?E
b1:disdetta	h>?9
b1:duración	CGi7
b1:durata	;@y%
b1:durée	>K?i
b1:délai	>Z>N
b1:en	BW=W
b1:es	>Bi>
b1:est	cA6C
b1:extend	;K@k
b1:for	1D-{
b1:frist	ZK3N
b1:für	<COa
b1:garantía	IJCb
b1:give	R:@W
b1:heeft	?U:Y
b1:in	G00h
b1:innerhalb	8R?W
b1:is	HAaG
b1:ist	>VIQ
b1:je	<>aT
b1:jeweil	8GSa
b1:kann	CFLa
b1:kündigungsfrist	BFGc
b1:la	=9YU
b1:le	f[T3
b1:les	:LIc
b1:less	fLK;
b1:lo	iGI8
b1:los	@e9C
b1:länger	;BFh
b1:mail	S@IV
b1:moin	5=8s
b1:momento	;KJe
b1:more	DGFf
b1:más	=?:r
b1:nous	S@BR
b1:of	>L?g
b1:om	Aa9Q
b1:op	OIg8
b1:opzeggen	[B@H
b1:pay	LCJa
b1:payable	IoE2
b1:per	K:;f
b1:più	@92t
b1:plazo	/Ml:
b1:plus	I58g
b1:por	<IYT
b1:preaviso	iDF:
b1:preavviso	XC9Q
b1:préavi	[?6O
b1:périod	9IN^
b1:que	[>6V
b1:reconduit	DLAd
b1:renew	6J:w
b1:repart	BK9l
b1:report	E?Le
b1:rinnova	BN@d
b1:se	@5;n
b1:sich	5I9s
b1:sie	a8BF
b1:sont	C@Aj
b1:telken	BK>e
b1:ten	T@EV
b1:term	<ga1
b1:termijn	a?TE
b1:termine	4L:_
b1:the	L=1i
b1:u	Hf0E
b1:um	6I>l
b1:up	96Tc
b1:vale	?CNV
b1:verlengd	8L]N
b1:verlängerung	AKHc
b1:wieder	;FCk
b1:wij	ADJe
b1:wir	[56V
b1:wird	L6Z]
b1:writ	I?Mf
b1:ya	=H?h
b1:{x}	NBi9
b1:¤	EO0a
b1:à	b?<H
b2:#	3a"d
b2:%	EYa:
b2::	?"Mk
b2:;	-AWk
b2:and	5QRV
b2:are	HT8[
b2:au	NV8Q
b2:be	:PCa
b2:by	FAIa
b2:cliente	LJFa
b2:da	C?Al
b2:danach	BMGb
b2:dat	D@Ch
b2:de	K>PX
b2:del	a>]A
b2:di	ZK4S
b2:disdetta	mKG2
b2:door	<K>h
b2:du	<<Bl
b2:e	Cc6J
b2:een	c5HL
b2:eine	SU]?
b2:en	8e-T
b2:er	D=XU
b2:es	JGCb
b2:est	63eN
b2:for	5;-~
b2:in	704~
b2:is	9OMW
b2:ist	Lda6
b2:it	UD;Z
b2:je	Se9A
b2:krijgt	<<Fj
b2:kunt	HCMc
b2:le	*YUW
b2:moment	@ML]
b2:more	[=GM
b2:no	T>8U
b2:non	EW5[
b2:notice	mJ>7
b2:of	^8QT
b2:on	=E:q
b2:op	9G2q
b2:per	bFX:
b2:period	AMAd
b2:please	VeK8
b2:por	N?-c
b2:que	d=<D
b2:renew	ANHd
b2:se	-QWR
b2:sera	@BAh
b2:si	.8W]
b2:sich	7K?l
b2:sie	HB9f
b2:te	KS>T
b2:tell	FJNa
b2:term	>?Nc
b2:the	cAQ=
b2:to	?U6a
b2:u	OHaF
b2:una	[3aE
b2:unles	iKL7
b2:uns	hAH?
b2:va	NK7]
b2:vanno	H?If
b2:vengono	GABg
b2:verlängert	<KAk
b2:von	D?Kh
b2:voor	aC[?
b2:vous	:d.J
b2:wij	A;Ih
b2:wir	@A]R
b2:wordt	JKk4
b2:y	@Y9S
b2:you	M0aZ
b2:your	]0AT
b2:{x}	KT*a
b2:¤	@W4a
b2:à	?:M]
b2:è	1:Bs
b:#	<X_F
b:%	3QKT
b:;	?MFa
b:a	UaK@
b:aan	PY7O
b:aangegaan	GLi7
b:ab	1Z<^
b:ablauf	:IJh
b:abo	Y@UH
b:about	H6;m
b:account	VT6P
b:afbetalingsplan	@DCi
b:after	4O?c
b:again	I9Bn
b:agreement	ECk=
b:al	7<){
b:algemene	G=aO
b:alla	478}
b:alle	N;.l
b:almeno	]?:M
b:alor	>2dE
b:als	Y04]
b:altri	;U+d
b:ander	RD?V
b:annuo	JI5j
b:année	]WJ@
b:another	<I1q
b:ante	307}
b:antelación	fB3@
b:any	SG@V
b:apply	8JIj
b:aprè	9G6h
b:are	+R,m
b:arrendamiento	FKd@
b:as	bIBD
b:ascensor	IC?f
b:así	3E:r
b:at	f//O
b:au	VQ@O
b:auch	NgW5
b:auf	+FcR
b:aus	9WYI
b:automatico	^I=M
b:automatisch	NK:a
b:automáticamente	NK5f
b:aux	HB4l
b:avant	0?:s
b:avanti	ZH>V
b:avez	8NZL
b:avis	j4:=
b:aviso	i7<?
b:avviene	>W=W
b:avviso	7IFl
b:back	7;?v
b:bailleur	<HCh
b:baja	]82J
b:bank	CECf
b:be	4IPa
b:been	?C/w
b:before	>LJb
b:bei	P/1i
b:betaal	NfN:
b:betal	LcM?
b:betrag	DlI6
b:beträgt	ADe@
b:bewaar	=C8p
b:bezwaar	M7Mj
b:bij	P@PW
b:bill	>aFG
b:binnen	.b/T
b:bis	>;;s
b:bitte	LQ;U
b:bleibt	?F;k
b:blijft	:<6s
b:blijven	B?;o
b:bond	G<Gb
b:brauchen	dC@?
b:brief	j@B;
b:c	>JFg
b:cada	9?@n
b:can	F>TU
b:carencia	CC4n
b:carri	FMDd
b:carry	@MKd
b:carta	eIC@
b:carte	?4@r
b:cas	<7Dq
b:caso	a69V
b:ce	VC9Y
b:certificat	HI>f
b:change	=HHh
b:chaque	aT4M
b:charg	E7Bo
b:chi	gT,@
b:ci	T]+H
b:claim	HEHe
b:client	YR7Q
b:cliente	A?3j
b:cobertura	A>9r
b:come	9;Va
b:como	7;ZY
b:complaint	J@Ke
b:compte	T=DZ
b:comptez	F=@k
b:comunica	mK?7
b:con	j8K?
b:conclu	BJh9
b:condition	YVR@
b:condizioni	VUZ@
b:congé	k?8<
b:conservé	DEBd
b:continu	]K<J
b:contrario	oJK1
b:contrat	E=aL
b:contrato	49Y[
b:contratto	3AbP
b:courrier	NF@W
b:cuando	=HHf
b:cuenta	=8?l
b:d	BR5b
b:da	HL2c
b:daarna	BT,a
b:dal	:;Va
b:dan	ND9_
b:danach	/9R_
b:dann	HX4U
b:dans	BT6Y
b:dat	aS+J
b:daten	D=Hh
b:de	;RPW
b:debe	fXA7
b:deberá	N>Ja
b:del	O-V]
b:della	F>?k
b:delle	jCU7
b:dem	Z7ZK
b:demande	UC<S
b:demeure	CiF9
b:dentro	6V3X
b:denuncia	O3?o
b:deposit	H>Hd
b:deposito	HG?d
b:depui	L94q
b:der	4ANf
b:derzeit	FEAd
b:des	94=r
b:descuento	Cc8K
b:desde	?DDf
b:desistir	HLCa
b:despué	6@<q
b:deuda	K??g
b:deux	U5:h
b:deze	??XV
b:dice	_G8O
b:die	?>T]
b:disdetta	m9H9
b:disdetto	aNFH
b:dispone	Fm>4
b:disposez	EaBF
b:dit	@E?e
b:doce	MIe:
b:doen	EE;f
b:doet	jDB7
b:doit	a4Ed
b:donné	gA=D
b:door	4B5v
b:dopo	3/Wa
b:dos	I=?k
b:droit	=@cK
b:dura	:;cE
b:duración	:@s0
b:durante	<>3v
b:durata	08q6
b:durch	=;Im
b:durée	28s6
b:duurt	;Aj9
b:défaut	QcF>
b:déjà	ECFe
b:délai	ZQ*Q
b:dénonciation	aGGF
b:día	9EFl
b:each	@JPa
b:een	c=<R
b:eerste	M=[K
b:ein	7^7X
b:eine	JfV:
b:einer	Y?BP
b:einhaltung	gHK9
b:either	dKK<
b:elke	W:8a
b:elle	];JL
b:en	HZ/Z
b:end	TI=T
b:ends	NJ=a
b:ensuite	S@.c
b:entenderá	?MEe
b:entro	3^.T
b:equipo	F:T^
b:er	Y9FW
b:es	a=a:
b:escrito	_I@C
b:ese	?I>k
b:essere	<<Fj
b:est	I-XZ
b:esta	G1Sc
b:et	QH;Y
b:etwa	>IEi
b:eur	KaCG
b:euro	7MNV
b:every	?F8q
b:extend	UH=U
b:factura	7UIQ
b:facture	DcDA
b:fall	r585
b:fare	?]CI
b:faut	gA:<
b:fermo	GG?h
b:fin	aH@E
b:fino	7<8q
b:for	>:Rc
b:frai	>aIR
b:free	7JFk
b:frist	ZK1O
b:from	a@<H
b:further	O^2L
b:für	G?QX
b:gaat	>DOZ
b:garanti	J;Aj
b:garantie	H?7q
b:garantía	FA:m
b:geef	;AIh
b:gegen	G6Jn
b:geht	hF=?
b:get	<CFk
b:gilt	T7]E
b:give	Z6=Q
b:go	MKDa
b:graag	PT;R
b:grati	HJHa
b:ha	3>^R
b:haben	:5Kh
b:hace	7/;|
b:had	Z8=P
b:has	]9@V
b:hasta	2B@w
b:hat	W>a=
b:have	XH3X
b:hear	aDED
b:hebben	7>]M
b:heeft	FaY<
b:hiermit	Ci[2
b:hire	;HbG
b:huur	7FQ_
b:huurder	H>@h
b:höchsten	>EBk
b:i	FF@a
b:ihn	aGDC
b:ihnen	.X7^
b:ihr	^<_>
b:ihre	=H6j
b:ik	a?WF
b:im	;]=L
b:inachtnem	dI<A
b:initial	CIf=
b:innerhalb	5]>M
b:innert	Cf>?
b:internet	DaX9
b:into	X<GV
b:invitiamo	NfK9
b:is	/LP^
b:ist	+]aG
b:it's	_<4K
b:jederzeit	7FBm
b:jusqu'au	PA4]
b:jusqu'à	?ELc
b:kan	K=8b
b:kann	S>ES
b:keep	YDa;
b:klachten	I,Eu
b:kommen	aaK;
b:komt	AF>e
b:krijgt	.c6V
b:kunnen	EIFa
b:kunt	6>Bp
b:kwijtscheld	M;Jg
b:können	O2@b
b:kündigung	NB3]
b:kündigungsfrist	b>5F
b:l'abbonamento	;AaK
b:la	@SH[
b:laat	[9?O
b:landlord	?WKX
b:las	HG(i
b:last	7;^O
b:laufzeit	G3f@
b:law	@AaR
b:le	OV;U
b:least	a>=J
b:leest	9Gp/
b:lei	;?7t
b:les	1P2i
b:less	hAI?
b:lettera	eNB=
b:lettre	YH?M
b:ligne	<ENf
b:like	LDaD
b:livraison	H3Mn
b:lo	X@*V
b:long	cMBD
b:look	JK:h
b:loopt	8CWW
b:looptijd	BGn3
b:los	1X"b
b:länger	U@DU
b:läuft	0D_N
b:maar	kH^-
b:mail	j63E
b:mancanza	a^C>
b:massimo	C@Ai
b:may	3ADu
b:me	s/08
b:mediante	fLK;
b:meet	=GAj
b:mehr	]?VD
b:meld	F@>f
b:melden	E?Hg
b:member	aIGC
b:meno	cKF?
b:merci	UaF>
b:met	S8CU
b:mezzo	lME5
b:mindesten	G@Cc
b:minimum	6=aJ
b:minsten	Z<7R
b:mismo	P<XN
b:mit	UL(W
b:moet	YU?L
b:moin	Y33Y
b:moment	2GIm
b:momento	/GEq
b:more	T;A[
b:muss	^:>L
b:must	^P;J
b:más	G34p
b:máximo	@CAf
b:médical	FI?f
b:mínimo	P>^C
b:naar	[W>F
b:nach	%Y2a
b:nada	S;D[
b:ne	V7OT
b:need	_C@H
b:net	Ak2;
b:neue	>GDi
b:new	0<aT
b:next	PF<[
b:nicht	jDBC
b:niet	^O1M
b:no	i<AF
b:noch	T<LW
b:nog	.a*V
b:noleggio	?F^J
b:non	US?L
b:nos	aS;G
b:nosotro	<EO_
b:not	_Z:A
b:notice	o:6:
b:notificación	aJJB
b:nouveau	9G;n
b:nouvell	HLAd
b:nuevo	F=@l
b:numéro	H@[P
b:nur	MFaE
b:obra	C=8l
b:oder	]R?F
b:of	U;^G
b:off	;/]^
b:oggetto	EEn2
b:ogni	;D/w
b:ohne	@Y-a
b:oltre	=UBY
b:om	>P3a
b:once	@6Bq
b:one	UL@Q
b:online	7DHi
b:ons	Y9YE
b:onze	D4WV
b:ook	:;9s
b:op	@=Ff
b:opnieuw	BJ<k
b:oponerse	mML3
b:opzegg	YK?P
b:opzeggen	k>;<
b:opzegtermijn	R87V
b:otro	aA4O
b:ou	HM7^
b:our	:XJW
b:out	ABAf
b:over	3D3u
b:overeenkomst	7IgC
b:pagamento	Bg?=
b:pagare	JaEB
b:paid	GbBE
b:paiement	?OBV
b:par	jN0C
b:para	o9*F
b:part	[@;O
b:parte	<:[Y
b:parti	eKH>
b:partir	V=<Z
b:party	_YK>
b:parviendra	D?Ih
b:pas	T7PR
b:pasado	H@Jd
b:passé	Dd:K
b:pay	K@Hd
b:payable	HsD,
b:payment	AV@O
b:pec	lD:<
b:pendant	<5>q
b:per	]3KQ
b:periode	RI9_
b:periodo	/BO]
b:permanencia	9Cl;
b:período	ALHb
b:petit	QF8c
b:peut	49Cz
b:piano	D@=g
b:plan	GC?d
b:plazo	MPm2
b:please	ApB=
b:plus	R/IZ
b:podrá	6:Er
b:poi	C@SZ
b:policy	=BaM
b:por	O7YO
b:possible	;GAk
b:possono	>BKc
b:preaviso	d@B@
b:preavviso	OA4]
b:presente	AN<a
b:prezzo	<GM^
b:prima	??Na
b:primero	HBAf
b:prorroga	UH6Y
b:préavi	q5%?
b:prévenir	5FDm
b:prórroga	fFIB
b:próximo	Ze=<
b:pued	7BAn
b:puede	>6@p
b:può	;S9_
b:qualsiasi	9JHg
b:quando	5ABp
b:que	a0OP
b:queda	2;^N
b:qui	a8W?
b:raccomandata	j[D1
b:rate	Y<2]
b:reach	Y]L>
b:rechnung	>eEA
b:recibo	BY=R
b:reclami	I?Ea
b:recommandé	vIG)
b:recommandée	iIC6
b:reconduction	NA;^
b:reconduit	aG5U
b:recour	F>Ie
b:remain	?J?m
b:rendez	??Ih
b:renew	VH8a
b:renewal	6GHl
b:renouvelé	RK9Z
b:renovado	ZL>O
b:rent	<Q<e
b:rental	@IId
b:renueva	[I8R
b:repart	OJ5e
b:report	D>Kf
b:resta	CH=k
b:reste	G?Dg
b:return	L7Fl
b:ricorso	I5Bp
b:rien	@9:n
b:rinnova	QL:[
b:rinnovato	;MEh
b:rinnovo	ME8a
b:rinuncia	gLF;
b:roll	UG-c
b:règlement	M^[9
b:réception	fHJ<
b:réclamation	I>Eh
b:résiliation	oDB1
b:s	]@9P
b:sagt	eLJ<
b:salvo	tDD/
b:same	jLD8
b:sans	6M>e
b:sarà	I6Dk
b:sauf	o@?9
b:scadenza	PG=a
b:schriftelijk	m5D?
b:seit	GAAi
b:selbst	=JVS
b:senza	IJ;c
b:sera	C40r
b:serve	bNH@
b:service	DFBg
b:servicio	_6BS
b:setzt	RK?Z
b:shall	>KEf
b:should	D9Hn
b:si	b:BO
b:sich	P83j
b:sie	aM&O
b:sigue	aH3N
b:sin	?8Bl
b:sind	1GRa
b:siniestro	C8:l
b:so	a9>K
b:sofern	bLI@
b:sola	D>Ej
b:solito	JBFb
b:solo	fB@@
b:son	a3;K
b:sono	8TbA
b:sont	2Z9U
b:sous	:V;Y
b:souscrit	JMaA
b:spese	?^CM
b:stand	F=@h
b:stilzwijgend	XH-Z
b:stoppen	aEY9
b:su	H6M]
b:subject	D?7j
b:successive	;K8n
b:suo	DC8m
b:sur	M1Aa
b:suspension	CICd
b:take	=+Ov
b:tard	Z?BN
b:tegenbericht	ZJ@P
b:telken	[A([
b:tell	M8Ha
b:ten	PQ?T
b:tenzij	m?C;
b:term	-Mp8
b:termijn	a?QE
b:terminat	dMM=
b:termine	SZ0K
b:terug	M5Ll
b:than	L<;e
b:thank	LL@b
b:that	+_CW
b:the	X=LP
b:then	RE/c
b:they	;B?o
b:this	D;Eg
b:ti	@F=j
b:tiene	1H8k
b:time	M]=L
b:toch	M<Ad
b:tot	G87k
b:tous	K?Dh
b:tout	34>x
b:toute	a;AN
b:trascorsi	D3@q
b:tu	aAg5
b:tutto	<6Ra
b:twelve	@IYN
b:tácitamente	AL7n
b:término	GIcA
b:uiterlijk	aD=N
b:um	TU:S
b:un	_S@E
b:una	]%KS
b:und	[G.X
b:under	=ELa
b:une	Z5UP
b:unles	~M?"
b:unpaid	Ia=L
b:uns	q3:=
b:unter	gFK:
b:until	QH?Y
b:upon	KG>_
b:us	a;5U
b:usted	QX6L
b:uw	16Jg
b:va	YC-[
b:vale	0)aQ
b:vanaf	QE:Y
b:vanno	C=>n
b:vanzelf	CBbB
b:vast	?DaD
b:vencimiento	>g>D
b:vengono	GABg
b:verhuurder	6HCk
b:verlengd	aGU?
b:verlängert	UG9a
b:verlängerung	0GCt
b:vertrag	A@YU
b:vez	B9Dp
b:via	>?XQ
b:vigencia	SBg8
b:vigente	<D9m
b:vincolo	?EZL
b:volta	=G8p
b:vom	:<Jh
b:voor	F6WS
b:voortgezet	OK9_
b:vos	;7Jk
b:votre	^0g7
b:vuole	mD<4
b:wait	HH:j
b:was	@8TV
b:we	X-,_
b:we'll	8]PL
b:weer	NA1k
b:weitere	=HCi
b:wenn	fSB>
b:wer	M=:[
b:werden	E@Dg
b:which	4FTa
b:who	RG>Z
b:wie	JQ2^
b:wieder	F?:g
b:wil	[Y?B
b:will	:F8n
b:wir	;a>W
b:wird	ScO;
b:wish	bLJ?
b:with	5>Ph
b:within	:V<Z
b:worden	>B;m
b:would	[K@N
b:writ	v>G0
b:written	jJJ8
b:wurde	6EbH
b:ya	GG;g
b:year	cDAE
b:you're	>DbD
b:your	G<jC
b:zahlung	@ZHL
b:zeggen	GB;a
b:zij	:K=k
b:zijn	Tc?A
b:zit	AF=k
b:zonder	OF<^
b:zu	96;r
b:zum	a=;I
b:{x}	W=C]
b:¤	8^DP
b:à	^g.B
b:è	;IPa
b:écrit	X<ES
b:été	@=aJ
b:être	J8Fk
bb:# #	?8YU
bb:# %	9RMQ
bb:# and	@;YP
bb:# de	FAe?
bb:# die	BJh:
bb:# if	NdL=
bb:# per	FW?W
bb:# {x}	I7:o
bb:# ¤	;^AO
bb:. #	7PUU
bb:: #	[1[I
bb:: {x}	2<1{
bb:a further	1a3X
bb:a los	>'<~
bb:a mezzo	lME5
bb:a été	AFbE
bb:after that	;JLg
bb:al {x}	>J9j
bb:and renew	UJ>W
bb:and you	>IHh
bb:art .	N6PY
bb:at least	a>=J
bb:automática por	AMEc
bb:automáticamente por	EL6l
bb:avec un	;^[F
bb:avis de	c9=B
bb:aviso de	W>AR
bb:bail est	XNY?
bb:be return	L@Lc
bb:bedrag binnen	MgL9
bb:bei uns	eCF@
bb:bij de	K9Gi
bb:bis {x}	VF7[
bb:cas de	@BGg
bb:caso di	EDCb
bb:con preavviso	KG:^
bb:con raccomandata	a_M6
bb:con una	iCa/
bb:conclu pour	DKg:
bb:condition de	]aD<
bb:congé donné	dKD>
bb:contract ends	EMDc
bb:contrario con	hML7
bb:contratto si	HL9d
bb:dans les	=Y>T
bb:de baja	a@9K
bb:de eerste	@>[K
bb:de factuur	M3Km
bb:de la	9QbC
bb:de las	aLEI
bb:de los	@T?S
bb:de moin	AG@f
bb:de no	faI2
bb:de nous	Y_H:
bb:de overeenkomst	=KdE
bb:de régler	NaN?
bb:de votre	BZ>U
bb:del {x}	DH7l
bb:dentro de	:X6T
bb:despué de	CCBh
bb:di disdetta	iGG5
bb:donné par	dJG<
bb:duración de	FJh8
bb:durata :	@Dj5
bb:durata di	BGo2
bb:délai de	aP/K
bb:een termijn	hA=E
bb:einhaltung einer	cLL=
bb:el plazo	?a3P
bb:el servicio	a7EX
bb:el {x}	20Sb
bb:en cas	E@Gf
bb:en demeure	IgJ:
bb:en el	DR:W
bb:en la	RB?T
bb:en los	=gC>
bb:en un	=7=o
bb:en wordt	PM<[
bb:ends on	BLCf
bb:er nicht	e?IG
bb:er verlängert	CMEa
bb:es de	=CVU
bb:es por	HLg:
bb:est de	a@5K
bb:euro #	HI7a
bb:extend by	=KAi
bb:for a	8DaJ
bb:for another	FK5h
bb:for successive	<L;l
bb:for the	3A?u
bb:for up	KHDc
bb:for {x}	bIFB
bb:frist von	aN:I
bb:from you	iFI8
bb:garantía de	KJ@c
bb:give you	.8Ay
bb:ha durata	GLd=
bb:haben sie	C:El
bb:het binnen	?PCX
bb:if you	9.^_
bb:il contratto	;E^N
bb:il {x}	E;d@
bb:in caso	EEDa
bb:in writ	n>I8
bb:inachtnem van	dI<A
bb:innerhalb von	9Y?P
bb:is extend	=KBh
bb:is more	KCJa
bb:it is	@UBX
bb:it will	DMGc
bb:it's been	FF<h
bb:jederzeit mit	-GBt
bb:jeweil um	RL>[
bb:jusqu'au {x}	PC5a
bb:krijgt u	B6Fp
bb:kunt u	@BHk
bb:können sie	EDKc
bb:la cobertura	DEBh
bb:la prórroga	mLK2
bb:laat het	]:FM
bb:las obra	DB9i
bb:las part	kMI5
bb:laufzeit bis	^E8S
bb:le bail	:LS_
bb:le délai	RG:Y
bb:le préavi	gH?<
bb:le {x}	W1^G
bb:less than	iKJ9
bb:lettre recommandée	gJC8
bb:lo contrario	eNN:
bb:los primero	HBAf
bb:länger als	;BFh
bb:mehr als	;DIk
bb:membership runs	HNFa
bb:merci de	VbI;
bb:met inachtnem	dI<A
bb:moin de	7?<o
bb:momento con	?JKb
bb:more than	@@Bn
bb:must be	@7Gq
bb:must give	@IHc
bb:más de	=>:r
bb:nicht mehr	cK[7
bb:nicht mit	lLI4
bb:not less	hKJ:
bb:o pec	jIK5
bb:of your	7KOd
bb:om de	A@9h
bb:on the	JM<f
bb:on {x}	3CXW
bb:op de	SE2d
bb:op met	OH?W
bb:op {x}	;:Oc
bb:paid within	MfN9
bb:par lettre	eLH8
bb:par écrit	^=GL
bb:pay within	LCJa
bb:payable within	LjI6
bb:per altri	4@/x
bb:per {x}	JH<b
bb:period of	2OUT
bb:periodo de	BH5n
bb:più di	@92t
bb:plazo de	@S(a
bb:please pay	MbL>
bb:plus de	?5:s
bb:por otro	CH>f
bb:preaviso de	eFJ:
bb:preavviso di	XE:R
bb:prorroga por	OJ;]
bb:préavi :	kF>5
bb:préavi d	=LJe
bb:préavi de	YE@M
bb:préavi est	XG=N
bb:può essere	C?Hj
bb:que no	[A@S
bb:raccomandata o	eKK:
bb:reconduit pour	ML@^
bb:rendez vous	FFJa
bb:renew for	MI6f
bb:renew unles	fLM:
bb:renovado por	?NDf
bb:repart pour	BK9l
bb:rinnova di	NM@[
bb:runs until	@MDh
bb:salvo disdetta	aON?
bb:se ha	<E5p
bb:se non	V=AW
bb:se prorroga	QH5]
bb:se renueva	TJ8X
bb:sera reconduit	DLEb
bb:setzt sich	AL@h
bb:si rinnova	JL:b
bb:sich um	KI8c
bb:sie können	W=KS
bb:sont conservé	HHHa
bb:stilzwijgend verlengd	DK:e
bb:successive period	@L=h
bb:suspension possible	ELFa
bb:telken met	OF:]
bb:tell us	@8Jl
bb:term :	CjJ7
bb:term of	@Al8
bb:termijn van	c@6L
bb:termine di	MO5X
bb:the contract	ENJa
bb:the last	@B9q
bb:the renewal	7LJi
bb:to be	8UDY
bb:to us	bELB
bb:to you	8R?]
bb:tous les	K?Dh
bb:tout moment	:JJd
bb:tácitamente por	AL7n
bb:u kunt	AGFb
bb:um jeweil	>J?g
bb:um {x}	cMK;
bb:un plazo	MS5V
bb:una antelación	oIB2
bb:una vez	EDFg
bb:und ist	;^JP
bb:und verlängert	@MDe
bb:unles you	mLL3
bb:unpaid for	MKCa
bb:unter einhaltung	gHK9
bb:until {x}	TK?V
bb:up to	:T=[
bb:van de	<8,t
bb:van een	aLI@
bb:verlengd met	4MaM
bb:verlängert sich	IH8g
bb:verlängerung kann	9MMg
bb:verlängerung um	?JGe
bb:vous avez	@S?W
bb:vous disposez	EaBF
bb:vous parviendra	D?Ih
bb:we may	AILb
bb:we need	rJL.
bb:we will	:NLe
bb:wenn er	[?JP
bb:wieder für	;FCk
bb:wordt stilzwijgend	JL:a
bb:writ within	D=Mj
bb:y a	@B6o
bb:y se	MA=_
bb:you about	>KFg
bb:you can	;JFh
bb:you give	bLM@
bb:you have	JR5a
bb:you may	@MNb
bb:your account	OP;U
bb:zahlbar innert	MaL?
bb:{x} ;	QD9W
bb:{x} and	@FHd
bb:{x} con	A:j<
bb:{x} danach	?K?h
bb:{x} de	2JHp
bb:{x} e	LF-i
bb:{x} en	S@-a
bb:{x} et	WE0a
bb:{x} kündigungsfrist	aJ>H
bb:{x} pour	B[a9
bb:{x} salvo	iMK7
bb:{x} se	ZM[=
bb:{x} und	UI;X
bb:{x} unles	rKJ-
bb:{x} y	3A9u
bb:¤ #	JX?P
bb:à la	E<Ee
bb:à tout	@KK^
bb:è di	IId>
f:!	aBUB
f:#	@JSV
f:%	><Hd
f:.	EDLb
f:?	/;Z^
f:a	;mPB
f:aan	Q_3K
f:ab	<TRW
f:abbuchung	>Ae@
f:aber	Y<AP
f:ablauf	4=aM
f:abonnement	886o
f:account	3V]M
f:after	?[PL
f:again	Pc[5
f:agreement	dFAD
f:ahí	>Y[C
f:al	=^SK
f:all	a]E@
f:alleen	WA?T
f:almeno	EICc
f:also	:@Kb
f:altri	WC>Z
f:am	aEAI
f:an	O/-m
f:anche	>3)}
f:anno	KBGa
f:annual	7O>d
f:annuelle	^GR?
f:année	P>NU
f:another	?BdB
f:ante	9FSa
f:anticipación	F=R[
f:any	>[9U
f:app	f8<K
f:are	>LNa
f:arrêter	ABe>
f:as	6Vj7
f:assureur	A??j
f:atentamente	=B3p
f:aussi	BBHd
f:avant	S6aF
f:avec	:=Lf
f:avez	6:ZT
f:año	@H:l
f:b	XL:S
f:back	KE<a
f:baja	R@TO
f:balance	U??]
f:bank	LO>Z
f:be	?dHL
f:before	:=UV
f:beginnt	BB>g
f:bei	L]<N
f:bescheid	=E7m
f:betaalt	AiU8
f:betal	:8@t
f:bien	I=9c
f:bij	E1#}
f:binnen	S;VP
f:bis	HQ7_
f:bitte	CQ+a
f:bleibt	[T6M
f:blijft	KU:Y
f:bonne	M=9_
f:buon	EF:i
f:but	@TDV
f:by	:47z
f:c'est	DVb;
f:cada	W1ZP
f:call	e9>@
f:cambia	AHh:
f:can	8bMH
f:can't	@XGT
f:canone	ZA9X
f:card	E+Lw
f:casa	]?5K
f:ce	TaT<
f:cette	?HPa
f:change	ALFe
f:charg	@AYV
f:chat	i?D;
f:chi	1;Hh
f:chiuso	DIFc
f:ci	D46t
f:claim	DS:W
f:client	=_9P
f:cliente	P6P[
f:clos	NG=a
f:cláusula	I<Fd
f:code	ZhB8
f:come	?:XW
f:compagnia	QW?T
f:comunidad	HB=i
f:con	=SSQ
f:conforme	CD?i
f:consommation	JIDb
f:consumer	>HZO
f:contract	@DZL
f:contrato	>CKa
f:contratto	=N^M
f:copie	V;Ca
f:cordiali	:;aU
f:cour	aP?J
f:cover	GaDD
f:cualquier	RD@U
f:cuenta	9R3a
f:cuota	a8=N
f:cure	[I8_
f:customer	J[>U
f:d	4SKW
f:d'hiver	6AHn
f:daarna	YYd2
f:dag	>Q8g
f:dalla	Z[]8
f:dalle	PC?b
f:dann	LR8X
f:dans	:WaB
f:dass	AIDg
f:date	HD=e
f:debit	NlL<
f:del	<6Ua
f:della	28bM
f:den	XF0X
f:derecho	G;Fg
f:des	>XGV
f:despué	Ea_>
f:deuda	PfE8
f:deux	@CTa
f:deze	-MLf
f:diciembre	P2La
f:die	O_2P
f:dies	DcJ@
f:direct	NlL<
f:diritto	AR8c
f:disdetta	E@bD
f:do	;ad8
f:don't	^5RD
f:donné	]<UL
f:dopo	]Q4M
f:dos	];a;
f:dossier	a;Na
f:drop	?UA]
f:due	DiIP
f:durante	9F[W
f:durch	<[=P
f:durée	N5M_
f:dès	>ASd
f:défaut	XmI/
f:délai	GS=V
f:día	R6bC
f:e	JlM<
f:een	OU;R
f:ein	Ub6B
f:einde	9JKb
f:eine	;P:b
f:einen	OI>_
f:elle	?TXM
f:ende	E9dG
f:ensuite	A^f2
f:er	RGh>
f:es	]Z?D
f:escrita	GFBb
f:escrito	B;i?
f:ese	DZd6
f:essere	>AGk
f:est	aWM=
f:esta	a_T4
f:está	?q=2
f:eur	1j[8
f:euro	P_T=
f:even	AY6S
f:expir	KJaA
f:factuur	8>[Z
f:faire	B@Ib
f:fee	?UBW
f:fees	:XRW
f:fermé	QC=a
f:fianza	GC>c
f:fin	P5ZL
f:finish	P;4h
f:fino	]<ML
f:firma	Q;UU
f:first	:>[O
f:fixed	LW8Y
f:foto	E=Hg
f:frai	0f5Q
f:free	DB?f
f:freundliche	ZI@M
f:freundlichen	AFGf
f:from	G8[N
f:gaat	eSU;
f:garanti	BJDa
f:garantie	XX=H
f:geen	Y/.n
f:gegen	I_:J
f:geht	Ba8P
f:gekündigt	=9WV
f:geld	?@8l
f:geldig	OH7b
f:genügt	aGa9
f:gesloten	F<>p
f:gilt	^L[>
f:gli	C]=S
f:grati	:R0_
f:groet	c6>E
f:grüßen	AFGf
f:h	4MGf
f:ha	<0Aq
f:haben	70Xa
f:hai	<CbF
f:has	GE-l
f:hasta	8PXZ
f:hat	7[<Z
f:have	H1UX
f:hay	T?IV
f:hebben	AH9d
f:heeft	WS2a
f:het	"Qaa
f:hoeft	[<OJ
f:huurder	<KW^
f:if	Ca6X
f:ihnen	A6Gf
f:ihr	^K6L
f:ihre	PAaF
f:il	KCi?
f:importo	F7Ed
f:innerhalb	LEAa
f:instalment	E]Z?
f:insurance	I>@d
f:invoice	K/Ds
f:it	>Uj=
f:iva	P95k
f:jahr	Ve?<
f:jeweil	TCa>
f:junta	C<YQ
f:jusqu'au	f.QB
f:kan	@DHd
f:kann	?4=s
f:kantoor	F>@l
f:karte	O@7d
f:keep	<LUS
f:keer	9@Bk
f:keine	8<Y_
f:klachten	;<Ua
f:know	>ZYE
f:kosten	EX_>
f:kostet	8BFi
f:krijgt	;D6m
f:kunt	?=ZU
f:können	]WR=
f:kündigen	>?Of
f:kündigung	f?G@
f:kündigungsfrist	5Ef=
f:l	GZ;R
f:l'avance	KZ_;
f:la	Ga?U
f:laatste	6Dh<
f:las	4TM[
f:lassen	MHEa
f:last	R=6e
f:late	HJ@f
f:le	=JVS
f:leave	;FYP
f:lei	?<bG
f:les	2Z6a
f:lettre	OLa@
f:ley	<V3d
f:lieu	D>Eb
f:lo	I_>M
f:loopt	8[h6
f:los	N@]L
f:lot	LV@S
f:ltd	ABIe
f:m	L3P^
f:ma	_S5V
f:maar	DC<j
f:mail	_8QE
f:manutenzione	[@<U
f:may	aU?I
f:me	b@DG
f:melden	=aJM
f:merci	>I2k
f:met	@aVI
f:mijn	PBBa
f:mindestlaufzeit	@Jf>
f:mit	4LYU
f:moet	DU=Z
f:moin	FDaK
f:mois	U<PV
f:moment	U9KW
f:monitor	aJCD
f:month	@UKV
f:mora	KfF:
f:multa	N_<D
f:must	I]^<
f:más	V^W9
f:même	[>UM
f:n'avez	DKaD
f:nach	@Q=Y
f:nada	R<YH
f:name	;PD_
f:ne	Mia-
f:need	@=;p
f:nel	DB8l
f:new	I@OX
f:nicht	W?QO
f:noch	AX8R
f:nodig	JI?c
f:nog	fHZ6
f:noi	DQ@^
f:non	8VQP
f:noth	I7Nc
f:nous	GHbG
f:nouveau	7=[T
f:novedad	IG?f
f:nuevo	GH?d
f:number	:IRT
f:nuovo	G<;g
f:o	1]EX
f:oder	?da7
f:of	K1Q]
f:oficina	>DWS
f:ogni	IEEa
f:om	aX>>
f:on	JRf;
f:one	^<e6
f:onze	VV6N
f:ook	V[.M
f:op	3B[W
f:open	<4YV
f:opzeggen	Y>b>
f:opzegtermijn	RKh7
f:or	[T9J
f:ore	?IHc
f:otherwise	[K];
f:otra	C4aS
f:otro	X6VM
f:ou	?Y._
f:our	IX6W
f:out	U@[G
f:over	6KPZ
f:overeenkomst	L?P^
f:owner	7QJ_
f:paga	@[5R
f:pagamento	a]<A
f:pago	?P7a
f:paid	I19v
f:para	NB7c
f:park	AO=a
f:part	W/TQ
f:partir	:2Oe
f:pas	K]Y<
f:pass	A=Bd
f:passé	PN:Y
f:pay	;;Lf
f:payment	^G>O
f:pec	Cag5
f:per	6@T^
f:period	=>aO
f:periodo	9:k:
f:período	LLc>
f:peut	9HJe
f:più	*b=Q
f:place	?a<P
f:plan	>APa
f:plazo	K^7P
f:please	?DaM
f:poi	B_;M
f:policy	I^@J
f:polizza	BO;a
f:por	D8VX
f:possible	A@=j
f:pouvez	ICGa
f:precio	7=Ao
f:presente	.YPP
f:prezzo	Q<DZ
f:prij	;G]J
f:prima	7NFa
f:prix	^C];
f:prorroga	D=aI
f:prueba	P@7e
f:próxima	^>=N
f:puede	;5Ob
f:put	;GBk
f:può	RJ=Y
f:qr	;a9R
f:quand	?B@l
f:quando	UDa>
f:que	FCj?
f:queda	GY9T
f:quedamo	cKL=
f:questo	^Qb7
f:qui	8>Ih
f:r	EX@S
f:rata	>5Di
f:recesso	I?Dc
f:rechnung	MJ>_
f:reclami	?HQ[
f:reconduit	RCd;
f:refundable	?ESY
f:remain	QcS:
f:remise	P>EZ
f:renew	=B;i
f:renewal	]R?K
f:rental	E@Aj
f:reply	;CSU
f:resta	>>>p
f:reste	IBbC
f:revisión	Y;FO
f:ricevimento	6HT^
f:ricorso	Ega4
f:rien	?HbG
f:rinnovo	aIg.
f:rispondiamo	@LVT
f:roll	GGi7
f:rule	aAS>
f:résiliation	T9_H
f:s	WE8[
f:saludo	@HGe
f:saluti	Y2TJ
f:same	JDn2
f:sans	JP/]
f:scadenza	;9RT
f:schriftelijk	7=^Q
f:sconto	8>8s
f:se	2gKL
f:seguro	F=1p
f:sein	<=<p
f:senza	AV@X
f:service	WbV8
f:servicio	XaW:
f:si	4KUW
f:sie	+QFa
f:sigue	a?EQ
f:sin	EB6l
f:sind	YJd8
f:sinistro	JK:e
f:so	9.Ao
f:son	BFbE
f:sono	aW<B
f:sont	cSHA
f:sous	<BVY
f:spese	FsE.
f:spätesten	;NQT
f:staat	PW8Q
f:stilzwijgend	LCa@
f:stop	<[BQ
f:sua	D9Cl
f:successivo	KaDD
f:sul	FE6m
f:suo	L==l
f:sus	W<:P
f:suspendue	CbBF
f:t	9AWT
f:tacite	aMY8
f:tacitement	SIa;
f:take	LP@V
f:tale	NgL8
f:tard	7EZP
f:tarjeta	HDaE
f:te	WI:Z
f:team	BW<]
f:tell	FFf?
f:tempo	<AAi
f:ten	C>SW
f:tenzij	AIcA
f:term	HAaE
f:terme	F;SR
f:termine	=aRE
f:tevoren	;FK^
f:textform	<C]U
f:than	=[DR
f:thank	LG>^
f:the	Iaa>
f:then	=]c7
f:there	AC9q
f:thing	HDIb
f:ti	1X0a
f:tiene	E4Hd
f:tient	J?Gf
f:time	5PVR
f:to	;GPa
f:tomador	H@L[
f:toute	AQ<a
f:tutti	@DHb
f:u	PJ=]
f:uhr	a36]
f:uit	SeE<
f:uiterlijk	0@Qc
f:um	]Ch6
f:una	A8XW
f:und	4M1m
f:une	B@Gd
f:unit	CA:n
f:unles	IIi7
f:unpaid	JdE=
f:uns	W;PP
f:up	BOaE
f:us	F>gB
f:uur	Ba=K
f:va	[T=K
f:van	G?SW
f:vanaf	;M8n
f:vanno	8EPa
f:vencimiento	K8ZO
f:vengono	X@EP
f:verlengd	:DPb
f:vertrag	VaR<
f:vez	I8Ci
f:vi	IR@a
f:via	5<-z
f:viene	7G?p
f:vol	A=P^
f:volta	LbI>
f:vom	D^@N
f:von	?K_H
f:voor	LLeA
f:voorwaarden	>9N^
f:vor	V>NQ
f:vorher	>aJE
f:vos	RQe4
f:votre	]=9Z
f:vous	;Y[I
f:vriendelijke	@DGd
f:we	@QXM
f:we'll	V>TL
f:we've	aDh4
f:weer	YV?L
f:weiter	_Ca;
f:wenn	??XW
f:werden	Q6Na
f:weten	@;WS
f:which	?WVK
f:who	DS;a
f:wie	YZ:R
f:wieder	fFC;
f:wij	jVB<
f:will	;iFM
f:with	NN)b
f:within	D8Nc
f:without	FcG@
f:worden	DF6f
f:wordt	5[QW
f:would	GO:a
f:wurde	E;Hk
f:y	6]g7
f:ya	:>Kk
f:year	ADbB
f:you	DIdE
f:you're	cIZ9
f:ze	D<]L
f:zelf	9L?e
f:zijn	L4RW
f:zit	aEc:
f:zugang	U8Ha
f:{x}	MBaJ
f:ça	LUa@
f:è	YTU>
f:été	DE@c
f:être	>@Fi
f:über	;RJW
ff:! !	^;DP
ff:# %	><Hd
ff:# .	:XKS
ff:# a	>FaL
ff:# eur	1e[<
ff:# euro	LaKD
ff:# h	5N7k
ff:# il	aL?L
ff:# uhr	a?6S
ff:# y	@He?
ff:# {x}	_<1P
ff:# ¤	VS@Q
ff:% p	<6XM
ff:: .	5H8l
ff:: il	d:9K
ff:: la	EaID
ff:: le	D6Qh
ff:: {x}	JEt.
ff:; in	H?WY
ff:; la	PS=V
ff:a #	2YHT
ff:a .	<3XN
ff:a las	6d8I
ff:a los	::dD
ff:a partir	D:UV
ff:a su	QT7U
ff:a {x}	>]5U
ff:ab {x}	9>ZU
ff:after that	OaT>
ff:after {x}	>AO_
ff:al {x}	X,LX
ff:alle #	W>/h
ff:am {x}	a;AV
ff:ante del	G7Va
ff:any time	>WHS
ff:at any	:WHY
ff:au plus	>>@j
ff:au {x}	2U9a
ff:avant le	C>Na
ff:before {x}	KI@d
ff:bent u	ZY<H
ff:betaalt u	KdM?
ff:betalen .	H>Gd
ff:binnen {x}	?@YU
ff:bis #	GB7n
ff:bonne année	ECFc
ff:cada {x}	a=IO
ff:can be	DIJc
ff:chiuso il	EJHa
ff:con la	S9YT
ff:con {x}	=.X^
ff:contratto si	LU^?
ff:cordiali saluti	<EaQ
ff:dal ricevimento	6HT^
ff:dal {x}	Q@JX
ff:dalle #	PC?b
ff:dan bent	_aL8
ff:dans les	AbAH
ff:date .	I/Es
ff:date :	AmJF
ff:days .	?KXT
ff:de antelación	BDDb
ff:de anticipación	F=R[
ff:de dag	?SC^
ff:de las	R5[N
ff:de los	eA>I
ff:de una	QF=_
ff:de usted	aaH9
ff:de votre	aD^:
ff:de {x}	B3>o
ff:del contrato	I8Aj
ff:del {x}	3DDj
ff:di {x}	J;VR
ff:direct debit	NlL<
ff:doet u	aWX<
ff:du code	KaIB
ff:du {x}	3V7^
ff:durante {x}	9F[W
ff:e il	Ua?K
ff:e le	LB>_
ff:el {x}	cM4Q
ff:en cour	b.@Q
ff:en la	S58f
ff:en {x}	JT4W
ff:ende der	7>bL
ff:ese día	ICe<
ff:est à	N?SQ
ff:finish on	RH<^
ff:fino al	]<ML
ff:for a	@WNN
ff:for you	[D^=
ff:frai de	FlE9
ff:freundlichen grüßen	AFGf
ff:h .	JCIa
ff:have to	:@N^
ff:if the	VC8]
ff:if we	R@VM
ff:if you	FT,b
ff:il #	e@6U
ff:il canone	UA9]
ff:il contratto	HXc8
ff:il se	IGl4
ff:il {x}	D7aR
ff:in de	c74^
ff:in der	9[SL
ff:in the	QR@P
ff:in your	=INa
ff:in {x}	Y0NV
ff:is op	?_@H
ff:je in	_LU?
ff:jeweil {x}	ZJc8
ff:jusqu'au {x}	i/KB
ff:klachten over	>AYU
ff:krijgt u	BN>a
ff:kunt u	D>YV
ff:l'avance .	L[]=
ff:la compagnia	QW?T
ff:la consommation	JIDb
ff:la junta	E>[M
ff:la polizza	BO;a
ff:la résiliation	O:YP
ff:las #	=V9W
ff:las part	F8UW
ff:last {x}	JEEb
ff:le contrat	EQ;_
ff:le service	L_Z=
ff:le {x}	D+Nc
ff:les {x}	AbNE
ff:lieu le	GB>h
ff:los {x}	Na_8
ff:m .	=<WY
ff:melden .	BaV>
ff:met een	UA<_
ff:met vriendelijke	@DGd
ff:met {x}	ATg:
ff:mit der	>CDi
ff:mit freundlichen	AFGf
ff:must be	U]X=
ff:nach der	>9Fo
ff:nada .	H@NX
ff:nicht .	dWM9
ff:nicht mehr	CI?i
ff:niet ?	FK7i
ff:niet op	A5Bn
ff:non deve	J8Kb
ff:not for	KJb@
ff:nous vous	4=Lj
ff:of {x}	CHCf
ff:ohne kündigung	dGT6
ff:on a	<A?o
ff:on the	>fAC
ff:on {x}	LLaD
ff:op {x}	7"kI
ff:par lettre	JHaA
ff:par tacite	YM[?
ff:para que	CDBh
ff:pas de	=a:T
ff:pendant {x}	F?[S
ff:per il	Yb:=
ff:plus tard	;LAe
ff:por escrito	C;eB
ff:por otro	GKaA
ff:pour vous	ZV;O
ff:pour {x}	]6XH
ff:prima .	@>Ka
ff:può essere	AHKd
ff:que no	DA>l
ff:que vous	GBf>
ff:reconduit tacitement	ZKY@
ff:roll on	IIf;
ff:salvo que	Iaa8
ff:se la	H=Cg
ff:se non	=[RK
ff:se prorroga	D=aI
ff:se termine	B;TQ
ff:seguro de	JA=d
ff:si la	FC>h
ff:si no	Da;O
ff:sie nicht	KL6b
ff:sie sich	DFGd
ff:sie uns	A@?l
ff:sous {x}	>ER^
ff:tacite reconduction	YM[?
ff:tale termine	NgL8
ff:tell us	LKd=
ff:termina el	a?HI
ff:termine le	B;TQ
ff:than {x}	E]?K
ff:thank you	LH>]
ff:that you	GH>h
ff:the agreement	CJHb
ff:the box	M@@h
ff:the last	@EEh
ff:there is	JJFa
ff:to pay	AGJe
ff:to the	J;VP
ff:to {x}	W=?X
ff:to ¤	KG9j
ff:tot {x}	b.2L
ff:tout moment	GCCb
ff:u het	@>La
ff:uiterlijk {x}	9AFe
ff:until {x}	_E;K
ff:up to	9S9^
ff:us {x}	@LYM
ff:van tevoren	@JAe
ff:van ¤	TJb>
ff:verlängert sich	KWb9
ff:vom {x}	8>Au
ff:voor de	G8If
ff:vous avez	7?4r
ff:vous n'avez	DKaD
ff:vous pouvez	ICGa
ff:vriendelijke groet	@DGd
ff:we have	aE=V
ff:we may	VU?M
ff:we will	KjI;
ff:wij u	RG@[
ff:wir {x}	B?Bi
ff:wird der	EBHa
ff:wird die	LT@U
ff:with the	<I@l
ff:within #	:GR^
ff:y el	@>:k
ff:y la	IfQ7
ff:you .	AHaE
ff:you may	U9MW
ff:you pay	GB;k
ff:you tell	LKd=
ff:zum {x}	IHGb
ff:{x} #	4R=b
ff:{x} .	W;HZ
ff:{x} :	L^Y@
ff:{x} ;	^S-N
ff:{x} a	A:aP
ff:{x} al	=9<t
ff:{x} and	GVaC
ff:{x} auf	;@Bk
ff:{x} avant	BAe@
ff:{x} bis	>W=T
ff:{x} dalla	[a^7
ff:{x} de	1BLe
ff:{x} di	Q@ZL
ff:{x} e	<<ZV
ff:{x} en	3MBj
ff:{x} et	Daa7
ff:{x} in	VQ9U
ff:{x} na	<W<]
ff:{x} no	G^>H
ff:{x} of	R:Ba
ff:{x} opzegtermijn	KLh8
ff:{x} per	<@Ob
ff:{x} pour	I=aK
ff:{x} prima	;?Gf
ff:{x} si	S>QR
ff:{x} van	?H8l
ff:{x} voor	=BeG
ff:{x} vor	;9Na
ff:{x} vorher	?aLD
ff:{x} y	10/~
ff:{x} zum	HYZ=
ff:{x} à	54_Z
ff:¤ .	AL9a
ff:à #	89=s
ff:à défaut	[oK*
ff:à l'avance	KZ_;
ff:à tout	GCCb
form:false false false	"MUg
form:false false true	%6Xp
form:false ours	,ETm
form:false true false	^F4R
form:false true true	H<Na
form:true false false	I:5h
form:true false true	~94(
form:true ours	~4+8
form:true theirs	SG1[
form:true true false	X8"^
form:true true true	~E6(
ka:after	7[JT
ka:amount	3k,G
ka:apply	30Se
ka:before	c8AT
ka:bill	>p:<
ka:by	=[f<
ka:can	/N8h
ka:closed	S3_E
ka:cut	OW7N
ka:dated	NbR<
ka:day	@[GN
ka:debit	X^3H
ka:deliver	'[6[
ka:discount	K&Az
ka:dunning	5ZTR
ka:ends	p4j(
ka:free	JB3g
ka:from	4b;R
ka:goeson	=4~0
ka:guarantee	HO/f
ka:if	;@cQ
ka:instalment	Q1aK
ka:insurance	[2<]
ka:itself	:Bu9
ka:leave	8P]S
ka:money	0CMe
ka:month	%.Mz
ka:must	P?UV
ka:new	@-4t
ka:not	:OUZ
ka:owed	=a3S
ka:paid	7'Tk
ka:pay	8~)1
ka:period	o<b)
ka:permit	eEY7
ka:please	cI:E
ka:premium	;-<v
ka:price	>N;d
ka:received	5^QH
ka:refund	I.2v
ka:renew	H<|4
ka:rent	BGAd
ka:send	LJ5a
ka:starts	4WcB
ka:subscri	WS0T
ka:thanks	SY<K
ka:trial	9<_L
ka:valid	GDdC
ka:visit	?P5b
ka:want	Y;SF
ka:we	KZ?R
ka:within	Y5RQ
ka:year	S=bA
kaa:after bill	KoK1
kaa:after dated	MdN;
kaa:after ends	J3Jn
kaa:after goeson	ILj6
kaa:after not	@SXH
kaa:after year	CHKd
kaa:already ends	fCHB
kaa:already not	^<@K
kaa:before already	nLK3
kaa:before cancel	mNK3
kaa:before contract	fMK=
kaa:before ends	kE@?
kaa:before if	dH;A
kaa:before new	4I[_
kaa:before not	C;@c
kaa:before period	eLF;
kaa:before price	?ML_
kaa:before renew	ZI:U
kaa:before tell	a@GD
kaa:before year	WC@O
kaa:before you	R5EX
kaa:by notice	=MXS
kaa:by you	9hW9
kaa:can cancel	=HUW
kaa:can not	:GDj
kaa:can you	GDCg
kaa:cancel by	DNFb
kaa:cancel goeson	lNK4
kaa:cancel not	BELb
kaa:cancel notice	?J_H
kaa:cancel tell	8KS]
kaa:contract if	L@7b
kaa:dated bill	Fv@*
kaa:dated ends	bKH@
kaa:debit you	>EBi
kaa:ends by	6MTc
kaa:ends contract	bGW<
kaa:ends not	a?NM
kaa:ends period	gMD9
kaa:ends rent	cLG?
kaa:ends tell	WJ<O
kaa:ends year	aL]6
kaa:ends you	b-GS
kaa:from owed	I^<G
kaa:from we	5C9t
kaa:goeson you	>AGf
kaa:if goeson	8JaY
kaa:if lateby	TKa=
kaa:if not	?>]Q
kaa:if renew	M@w/
kaa:if tell	=EUW
kaa:if we	SW?L
kaa:if you	M6ZQ
kaa:itself renew	IBm4
kaa:lateby before	7EFi
kaa:lateby cancel	UF@R
kaa:lateby tell	;KYP
kaa:money year	CF?g
kaa:not before	(HQg
kaa:not by	T=TO
kaa:not cancel	5?aM
kaa:not goeson	?Ko2
kaa:not if	<FNd
kaa:not paid	?EEh
kaa:not pay	<_:J
kaa:not refund	QG>Z
kaa:not renew	4HYe
kaa:not tell	0EdI
kaa:not you	a^G:
kaa:notice tell	>CV]
kaa:notice you	gIE<
kaa:pay rent	=]LM
kaa:pay you	;TEU
kaa:period if	ZLa=
kaa:price money	MA@^
kaa:renew contract	@MEb
kaa:renew itself	GHk<
kaa:renew year	XLk/
kaa:rent before	:M?k
kaa:tell cancel	^KU@
kaa:tell not	LD;]
kaa:tell notice	OD=a
kaa:tell pay	;RFa
kaa:tell we	9I:k
kaa:unless cancel	+INj
kaa:unless tell	;JLc
kaa:want you	1D[U
kaa:we by	IeL>
kaa:we contract	TF@]
kaa:we tell	5GPc
kaa:within you	dCV:
kaa:year ends	YK]<
kaa:you already	7CYZ
kaa:you before	4DQ]
kaa:you bill	<_IH
kaa:you can	7TGa
kaa:you cancel	88cL
kaa:you debit	XN5S
kaa:you deliver	LaMC
kaa:you ends	_-a;
kaa:you form	@ZWD
kaa:you from	:H>d
kaa:you if	;<Li
kaa:you insurance	a<7W
kaa:you not	S5WM
kaa:you pay	Jg??
kaa:you premium	V@<[
kaa:you received	F@Q_
kaa:you renew	9KXY
kaa:you tell	=D;g
kaa:you we	V9CV
kb:after	:T6d
kb:already	K2<k
kb:amount	-h>F
kb:apply	<AKf
kb:before	C:Ma
kb:bill	G~%)
kb:by	FO8b
kb:can	546~
kb:cancel	{<&@
kb:closed	=aQJ
kb:contract	C=|6
kb:cut	>J2h
kb:dated	?OfB
kb:day	U1.c
kb:debit	=SPO
kb:deliver	O%1y
kb:discount	<l,B
kb:dunning	UC<Z
kb:form	T%j>
kb:free	,4Jo
kb:from	CP<^
kb:goeson	Z69a
kb:guarantee	;.*~
kb:if	bE?N
kb:instalment	HE'm
kb:insurance	H,cL
kb:itself	^D1Y
kb:leave	W&DV
kb:money	>ZJN
kb:month	TN-S
kb:must	d3:U
kb:not	mK9B
kb:notice	j-"K
kb:offer	8+aN
kb:owed	<_)U
kb:paid	:a;L
kb:pay	1~/"
kb:permit	M1aO
kb:please	Ou1<
kb:premium	<_BO
kb:price	"HIu
kb:received	Ja7Q
kb:refund	FJ4b
kb:renew	dD#a
kb:rent	b(d>
kb:send	L1Cj
kb:starts	..eP
kb:subscri	G>aM
kb:tell	v15I
kb:thanks	M[*U
kb:trial	77k;
kb:unless	}R/*
kb:valid	52kE
kb:want	r@>7
kb:we	]H?S
kb:week	G<aS
kb:within	5h6U
kb:year	gIJC
kbb:after by	@GNg
kbb:after ends	BHFf
kbb:after lateby	/S8k
kbb:after we	KDIa
kbb:after you	.VSU
kbb:already renew	bM?L
kbb:already you	M:Ca
kbb:amount money	@dU=
kbb:amount pay	@VHU
kbb:amount within	EjF8
kbb:apply tell	eGJF
kbb:apply you	;U[N
kbb:before ends	"F4~
kbb:before not	]H>I
kbb:before period	RJ9Z
kbb:before you	;;Nd
kbb:bill money	>aDK
kbb:bill pay	IsE,
kbb:bill tell	Y;KS
kbb:bill within	<TBV
kbb:bill you	:^9M
kbb:by already	ND<[
kbb:by not	JU@X
kbb:by notice	gJ=>
kbb:by renew	TJ?Y
kbb:by we	8;UZ
kbb:by you	E96m
kbb:can by	KBIe
kbb:can cut	E>Dh
kbb:can from	5JGj
kbb:can not	>@Hh
kbb:can renew	9HLf
kbb:can tell	S:FT
kbb:can we	>CDj
kbb:can within	F/Fu
kbb:can you	T-6e
kbb:cancel can	dKH>
kbb:cancel contract	5I8q
kbb:cancel lateby	[H?K
kbb:cancel must	fEH=
kbb:cancel notice	IC8]
kbb:cancel renew	=KCg
kbb:cancel tell	oZD)
kbb:cancel you	bS=C
kbb:contract by	X?9U
kbb:contract goeson	?IRZ
kbb:contract if	Z>BT
kbb:contract renew	@N3k
kbb:contract you	B8=l
kbb:cut can	CKDc
kbb:dated you	:6VW
kbb:debit money	FObA
kbb:debit we	HEAh
kbb:deliver within	V;IX
kbb:ends contract	Q>5^
kbb:ends if	ZI:Q
kbb:ends renew	BMCf
kbb:ends tell	XZ?D
kbb:ends we	A@Ke
kbb:ends you	H0XX
kbb:from contract	BL<h
kbb:from ends	MI?]
kbb:from you	cL3D
kbb:goeson before	aI5O
kbb:goeson by	QG=Z
kbb:goeson if	jLZ0
kbb:goeson period	]L?K
kbb:goeson you	aF<F
kbb:if bill	9O=a
kbb:if by	@]?K
kbb:if cancel	:BBh
kbb:if contract	OW^?
kbb:if goeson	aINA
kbb:if not	lQH6
kbb:if renew	uE/?
kbb:if tell	>:X_
kbb:if want	J?>]
kbb:if we	Oa=J
kbb:if you	d6:U
kbb:insurance you	>GcH
kbb:itself if	cON=
kbb:itself period	bL8N
kbb:itself renew	^V0H
kbb:itself unless	cOM<
kbb:lateby before	2LCk
kbb:lateby cancel	b?DC
kbb:lateby you	S3YL
kbb:leave you	IJ?]
kbb:money pay	HkG5
kbb:money rent	U;Jb
kbb:money send	N@La
kbb:money within	KsI,
kbb:money you	9HeE
kbb:month you	<J@h
kbb:must by	=PE[
kbb:must tell	l7>B
kbb:must we	_?;P
kbb:must within	BGDb
kbb:new rent	7H;q
kbb:new starts	?GWQ
kbb:new we	KC=a
kbb:new you	?J<m
kbb:not before	.D>y
kbb:not can	P7=a
kbb:not cancel	j<=F
kbb:not if	O2aG
kbb:not lateby	b:=L
kbb:not new	AKAh
kbb:not paid	EaID
kbb:not pay	8nC7
kbb:not received	=^?K
kbb:not refund	D?Mf
kbb:not renew	eCB@
kbb:not send	;<Km
kbb:not tell	U@6U
kbb:not want	jCB;
kbb:not we	bUB>
kbb:not within	7KE]
kbb:notice rent	aON>
kbb:owed after	IeH>
kbb:owed if	<ZJP
kbb:owed you	HO?W
kbb:paid within	MfN9
kbb:pay bill	Bd>A
kbb:pay by	Bg;<
kbb:pay can	HDKd
kbb:pay lateby	?YAN
kbb:pay owed	@RIR
kbb:pay we	>XGO
kbb:pay within	C{@,
kbb:pay you	:p98
kbb:period if	cI>C
kbb:period not	fNL;
kbb:period unless	fKI;
kbb:permit ends	PKb;
kbb:please pay	LlK4
kbb:please within	CjD:
kbb:please you	^YE>
kbb:price you	=U7h
kbb:received you	9h<C
kbb:renew before	UL9V
kbb:renew by	WI@Q
kbb:renew can	"IJ~
kbb:renew cancel	aMLB
kbb:renew from	;RK^
kbb:renew if	rI>4
kbb:renew itself	^E&[
kbb:renew not	iEE<
kbb:renew period	aI<O
kbb:renew tell	kG>8
kbb:renew unless	yD?*
kbb:renew visit	bML>
kbb:renew year	bXG?
kbb:rent before	Paj1
kbb:rent by	UF?R
kbb:rent if	]L5N
kbb:rent money	aHGC
kbb:send we	Q=9a
kbb:send within	:0Gx
kbb:send you	=6Dp
kbb:subscri ends	RL?V
kbb:subscri not	bIIC
kbb:tell before	ZG8N
kbb:tell by	6BZU
kbb:tell cancel	FW4Z
kbb:tell lateby	P>D[
kbb:tell not	d@FC
kbb:tell we	T<1^
kbb:tell within	=?>e
kbb:thanks you	Ka=E
kbb:unless cancel	hWC1
kbb:unless tell	eKH<
kbb:unless you	qD?1
kbb:visit you	9>Gm
kbb:want goeson	8JFk
kbb:want not	bEED
kbb:want we	nH<3
kbb:want you	YW1H
kbb:we after	B?An
kbb:we amount	@<Dj
kbb:we before	9CSX
kbb:we by	HR?U
kbb:we can	9>Iq
kbb:we debit	8R_G
kbb:we from	YJ?N
kbb:we goeson	5H<o
kbb:we if	FCJd
kbb:we must	kBE9
kbb:we not	Q:@]
kbb:we please	agB2
kbb:we send	OU?O
kbb:we tell	hEAA
kbb:we within	-8>s
kbb:we you	4i7S
kbb:within lateby	<R?W
kbb:within you	W:YH
kbb:year goeson	cLH?
kbb:year if	gK?A
kbb:year tell	gID;
kbb:year we	N<<a
kbb:year you	@;4q
kbb:you after	N63n
kbb:you already	JB@a
kbb:you amount	JcJ>
kbb:you apply	G;T]
kbb:you before	H6eF
kbb:you bill	?g@B
kbb:you by	D?=m
kbb:you can	709{
kbb:you cancel	fJ2B
kbb:you contract	=Bp>
kbb:you cut	=8?r
kbb:you dated	Pa6H
kbb:you debit	>6aT
kbb:you discount	@;6o
kbb:you ends	DE+l
kbb:you form	>Ds.
kbb:you from	N9>b
kbb:you goeson	U>MR
kbb:you guarantee	A=N_
kbb:you if	7WNT
kbb:you instalment	@U>W
kbb:you itself	;?ZV
kbb:you leave	b;DF
kbb:you money	?SFW
kbb:you must	U]4I
kbb:you new	Q=,a
kbb:you not	]89V
kbb:you offer	C=M[
kbb:you owed	KN4a
kbb:you pay	=PDY
kbb:you period	E;[R
kbb:you permit	:BS^
kbb:you please	IV?R
kbb:you premium	?Z>N
kbb:you received	=>Qb
kbb:you refund	S9Ea
kbb:you renew	P:+]
kbb:you rent	->Nl
kbb:you send	X6BU
kbb:you starts	?DId
kbb:you subscri	C:aT
kbb:you tell	E,Fg
kbb:you trial	?@^H
kbb:you valid	IJaA
kbb:you visit	>PRR
kbb:you want	s;S,
kbb:you we	V7bC
kbb:you within	7J4c
kbb:you year	^GW?
kf:after	X_Q:
kf:already	>XRO
kf:amount	>:9q
kf:apply	W]T=
kf:before	9MaP
kf:bill	B)Wg
kf:by	K@F_
kf:can	IP@[
kf:cancel	J7YT
kf:closed	=#Lk
kf:cut	HfQ>
kf:day	10Wa
kf:debit	V4R[
kf:discount	50:z
kf:dunning	KjE<
kf:ends	I8r7
kf:from	*KT_
kf:goeson	ZSn+
kf:guarantee	XR*S
kf:if	.^MV
kf:insurance	>U;_
kf:itself	^4q,
kf:lateby	:XaA
kf:leave	5KlC
kf:month	<JQ[
kf:new	W2LU
kf:notice	J4l>
kf:offer	V/)m
kf:owed	@f<H
kf:paid	O/Kk
kf:pay	=aNG
kf:period	8Ar8
kf:premium	^a0I
kf:price	BEaQ
kf:received	0=Wb
kf:renew	L<l?
kf:rent	S<i?
kf:subscri	0KFb
kf:tell	H_a:
kf:trial	>FcB
kf:unless	dSk'
kf:valid	OC.g
kf:visit	Y;,i
kf:want	L=SU
kf:week	BGAg
kf:within	=RYK
kk: {D} 	N4TV
kk: {D} after	JB?h
kk: {D} already	>9/t
kk: {D} by	??RT
kk: {D} from you	CL>^
kk: {D} guarantee	JD@e
kk: {D} not	FA7k
kk: {D} we	@C:k
kk: {D} you	8*dE
kk:after you {D} 	Ha;N
kk:after {D} 	E<7o
kk:already {D} 	KDEf
kk:bill {D} 	_33P
kk:by renew {D} you cancel	FNFa
kk:by {D} 	?"8~
kk:can within {D} 	I@Jd
kk:can you {D} 	=D?p
kk:can {D} 	CFEe
kk:contract renew {D} 	;J5s
kk:contract {D} 	EFcA
kk:ends {D} 	Aeb2
kk:goeson before {D} 	HK;f
kk:guarantee {D} 	A?,t
kk:if not {D} 	8JAk
kk:if not {D} before cancel	aOOA
kk:if renew {D} 	aI4N
kk:if renew {D} if not	>N<j
kk:if you {D} 	Z=^>
kk:if {D} 	R/:e
kk:insurance {D} 	B<aD
kk:lateby {D} 	-T]E
kk:must within {D} 	K:Lh
kk:new {D} 	DC<h
kk:not cancel {D} before	iNJ4
kk:not {D} 	.69u
kk:notice {D} 	q425
kk:owed within {D} bill dated	LcL>
kk:pay by {D} 	LlI3
kk:pay within {D} 	G~C"
kk:pay within {D} after bill	NiM6
kk:pay within {D} pay	NcM=
kk:pay {D} 	;x3.
kk:renew itself {D} 	8D:o
kk:renew {D} 	@H:h
kk:renew {D} if not	?LBd
kk:rent {D} 	5EWT
kk:tell not {D} before ends	aOMB
kk:tell within {D} 	8&@|
kk:tell {D} 	1C<u
kk:we after {D} 	HCHe
kk:we by {D} 	H?Ig
kk:we tell {D} 	qFA3
kk:we within {D} 	?-Gx
kk:we within {D} bill dated	J9Ng
kk:we you {D} 	<8;w
kk:we {D} 	1:WX
kk:within {D} 	?H=a
kk:you contract {D} 	GJg9
kk:you goeson {D} 	JIaB
kk:you guarantee {D} 	MJ>d
kk:you lateby {D} 	Q=<W
kk:you not {D} 	8H@j
kk:you owed {D} 	CA=k
kk:you subscri {D} 	EJg:
kk:you {D} 	cIHE
kk:you {D} from you	IaBD
kk:you {D} you	C;6s
km:	H?Gd
km:after	3^@T
km:after bill	KoK1
km:after dated	MdN;
km:after ends	J3Jn
km:after not	@SXH
km:before	r7/I
km:before already	oLL2
km:before cancel	mNK3
km:before ends	zF=-
km:before ends cancel	aMJ=
km:before ends you	gMK8
km:before if	dH>@
km:before not	GD?]
km:before period	bMK=
km:before tell	fA8?
km:before you	Y77R
km:before you dated	@EJc
km:before you ends	nHE1
km:bill	9H>a
km:by	7Uq2
km:can	<;6u
km:cancel	V35Y
km:closed	8;bH
km:cut	A;Ei
km:dated	UpJ-
km:debit	@aAG
km:deliver	26>q
km:discount	C-Cv
km:dunning	C@YO
km:ends	T:n5
km:from	/g8N
km:from day	HFCa
km:from owed	I^<G
km:from received	JcB?
km:from you	7J4f
km:goeson	%=ZY
km:guarantee	@83x
km:if	4@^U
km:if not	,HXZ
km:if not before	@MCd
km:if not lateby	CMFa
km:if renew	TJq,
km:if renew itself	LNh8
km:instalment	<BdA
km:insurance	<GRW
km:itself	+8aQ
km:itself renew	<DcE
km:lateby	R8MS
km:leave	00U^
km:money	7/]X
km:month	.@=w
km:must	H5Z]
km:new	3<2y
km:not	8Y=Z
km:not cancel	@A;m
km:not pay	Bc;C
km:not tell	:IEj
km:not you	Ea@D
km:notice	_7/S
km:notice before	;JJg
km:notice tell	ADCc
km:notice you	iJG9
km:owed	3S1_
km:pay	/x44
km:permit	BFaE
km:please	_XD@
km:premium	>?>l
km:price	9A0t
km:price money	BHCh
km:renew	)<aP
km:rent	19Mb
km:send	4A5n
km:starts	AY_?
km:subscri	@FCj
km:tell	oP.?
km:tell we	@?Ek
km:tell you	;NXP
km:trial	9<_L
km:unless	3B'|
km:unless cancel	1K3v
km:unless cancel before	=N?g
km:unless tell	<J@j
km:visit	DGGd
km:want	eH?=
km:we	EF&p
km:we you	<JSV
km:within	6>;s
km:year	,OSV
km:you	?LC_
km:you bill	Df<A
km:you cancel	@>Bp
km:you ends	R@VK
km:you insurance	N>:f
km:you tell	E@Cg
km:you we	M;4b
kn:	J-Ua
kn:after	<P5d
kn:after lateby	0VBa
kn:after you	B[0U
kn:already	E2+t
kn:already you	<=Gl
kn:amount within	EuF-
kn:apply	@1Do
kn:before	:2ZX
kn:before you	9LZU
kn:bill	QP%U
kn:bill pay within	KpJ/
kn:by	5U.f
kn:by after	GLFa
kn:by already	DJBd
kn:by renew	5K?t
kn:by you	BK@i
kn:can	F53m
kn:can by	KBIe
kn:can from	:JGf
kn:can within	H1Gs
kn:can you	X@:T
kn:can you by	F?Lh
kn:can you within	I<Mg
kn:cancel	v41=
kn:cancel lateby	cJD?
kn:cancel must	dFL>
kn:cancel notice	QG>T
kn:cancel tell	mKG4
kn:contract	27~"
kn:contract if renew	7L7r
kn:contract renew	5I2z
kn:contract renew itself	BNJa
kn:cut	T=@^
kn:day	?=Dk
kn:debit	0:WZ
kn:deliver	X3=k
kn:discount	Il@6
kn:ends	:Ya@
kn:ends by renew	@MDh
kn:ends if renew	BLEc
kn:form	L;h;
kn:free	=;PY
kn:from	*LKg
kn:from you	iE?;
kn:goeson	";<}
kn:goeson before	@K7k
kn:guarantee	<8"~
kn:if	6IAf
kn:if cancel	:BBh
kn:if goeson	;K5n
kn:if not	JQ<V
kn:if not cancel	^NL@
kn:if not lateby	a>HP
kn:if not within	:AHg
kn:if renew	@F%q
kn:if tell	4HIn
kn:if you	j,Y9
kn:instalment	<83x
kn:insurance	W6b<
kn:itself	%@0~
kn:itself period	DM:j
kn:itself renew	1I@q
kn:lateby cancel	b?DC
kn:lateby you	C8dC
kn:leave	a9@I
kn:money	>56v
kn:money within	KqI.
kn:month	Z<<R
kn:must	[B5O
kn:must tell	nML2
kn:must we	jIE>
kn:must within	BGDb
kn:new	JaAI
kn:not	_:"[
kn:not cancel	hET8
kn:not goeson	?LVR
kn:not lateby	k:?B
kn:not renew	bJI@
kn:not we	dIJA
kn:not within	7KE]
kn:not you	G]<J
kn:notice	h+"K
kn:notice rent	aON>
kn:offer	B:aE
kn:owed	FX)Z
kn:paid within	MfN9
kn:pay	/~4,
kn:pay amount within	MgM9
kn:pay by	Dd<?
kn:pay lateby	?YAN
kn:pay within	Cu@2
kn:period	,HS_
kn:permit	hEFB
kn:please	Sa5H
kn:please pay within	MhL8
kn:please within	CjD:
kn:premium	=1Gl
kn:premium money	MGBc
kn:price	:@VR
kn:received	C1If
kn:refund	]7?^
kn:renew	.A"~
kn:renew by	=KAi
kn:renew if not	dNM;
kn:renew itself	.D3z
kn:renew itself period	DM:j
kn:renew period	9K<n
kn:renew tell	kLL1
kn:renew unless	dNI=
kn:renew unless cancel	aNL?
kn:rent	B2hL
kn:send	K77c
kn:send within	<1Gv
kn:starts	7BfE
kn:subscri	G+s7
kn:tell	l0-K
kn:tell lateby	Q?E^
kn:tell not	bGKA
kn:tell we	UC@Q
kn:tell we within	3-Gy
kn:tell within	>?=e
kn:tell you	[UY>
kn:trial	@Aj6
kn:unless	W<>W
kn:unless cancel	hLF8
kn:valid	-4o:
kn:visit	XIa@
kn:want	f82B
kn:we	T-6d
kn:we after	D@Bl
kn:we by	>TBW
kn:we goeson	HK>a
kn:we please	aEHA
kn:we tell	k?<<
kn:we tell you	4XDZ
kn:we within	.;?q
kn:we you	"W-n
kn:we you lateby	R[8I
kn:we you within	MeM<
kn:within	1f6Z
kn:within lateby	<R>W
kn:year	15_Q
kn:you after	KGIa
kn:you already	0DCv
kn:you amount within	McL<
kn:you before	I@i=
kn:you by	>8Fs
kn:you can	BD@k
kn:you contract	L@l5
kn:you ends	XQ@M
kn:you form	BFm4
kn:you goeson	=CVR
kn:you guarantee	HE5n
kn:you if	>ZWG
kn:you lateby	LU2U
kn:you not	WA<V
kn:you owed	@:9r
kn:you pay lateby	?XBO
kn:you period	@@_J
kn:you received	3>Sd
kn:you renew	M=2]
kn:you rent	8GTa
kn:you subscri	AEs.
kn:you tell	H92b
kn:you want	_>:G
kn:you we	R8XL
kn:you we tell	aKFB
kn:you within	<M:a
kp:after	S6D^
kp:already	HFaI
kp:amount	7d>L
kp:apply	%?Jq
kp:before	"N;w
kp:bill	E];R
kp:by	H@Eb
kp:can	)5?~
kp:cancel	8?'{
kp:closed	IX>W
kp:confirm	j@W6
kp:contract	a9]<
kp:cut	*ACo
kp:dated	2jIC
kp:day	-3a]
kp:deliver	+DGh
kp:discount	7;Rb
kp:dunning	S,7l
kp:ends	V<;a
kp:form	U0Ca
kp:free	?XaD
kp:from	*LV^
kp:goeson	p4;H
kp:guarantee	=3Re
kp:if	SF6_
kp:instalment	@V9Z
kp:insurance	kP:D
kp:itself	u;&B
kp:lateby	;9?s
kp:leave	R-MU
kp:money	8dMH
kp:must	@=/v
kp:new	]8;Z
kp:not	MU>W
kp:notice	"4=~
kp:offer	75Wb
kp:owed	0v3D
kp:paid	FcOB
kp:pay	2fDQ
kp:period	dPQ;
kp:permit	NX;Q
kp:please	GI3g
kp:price	,PLb
kp:refund	)CEn
kp:renew	a:7S
kp:rent	H?O[
kp:starts	V[c1
kp:subscri	Z:TM
kp:tell	3RFb
kp:thanks	;CP^
kp:trial	H2n6
kp:unless	?S=a
kp:visit	hG(I
kp:want	5I6r
kp:week	KG*o
kp:within	0OHa
last	ZQr%
n:#	T]?G
n:%	:NQO
n:.	W]1G
n:;	<QCb
n:a	.aMP
n:aan	XA;_
n:about	:A>q
n:account	VC8a
n:after	>U/]
n:again	I9Bn
n:agreement	EHh9
n:al	LL5]
n:alle	7;2w
n:almeno	a?;J
n:alor	>2dE
n:als	U79^
n:altri	0U+g
n:an	aFV<
n:and	'ZXO
n:annuo	JI5j
n:another	?I1p
n:antelación	hE@<
n:any	@JGf
n:aprè	=8:t
n:are	AN4e
n:at	a<2U
n:au	YP5M
n:auf	?Kh;
n:automatically	?NIe
n:automatisch	EK9g
n:automática	AMEc
n:avez	@S?W
n:aviso	a9=F
n:back	G=Bk
n:bail	BLbC
n:baja	_<5I
n:be	3O?e
n:bedrag	MgL9
n:been	CD7n
n:bei	BL<f
n:bent	JF>g
n:bezwaar	N?Na
n:bij	@<@o
n:bill	?MG^
n:binnen	.b/T
n:bis	T<5a
n:bitte	CT=Z
n:blijft	>A8n
n:blijven	EABi
n:brief	cHHD
n:by	V=9X
n:cada	:>@l
n:can	GJDd
n:cancel	aLEC
n:carencia	GE;g
n:cette	McM<
n:che	<[OK
n:ci	QZ<I
n:client	JX=S
n:comptez	F=@k
n:con	f-HF
n:conclu	BJg:
n:congé	fF?>
n:conservé	DEBd
n:contrario	jML6
n:contrat	<AaG
n:contrato	8ESW
n:contratto	<Cj?
n:d	CV5^
n:da	>P-g
n:daarna	6Z3a
n:dan	^K&Q
n:danach	2?/z
n:dann	J[;O
n:dans	9W8Y
n:dat	PN7W
n:del	Z9h8
n:demande	UC<S
n:den	;[AQ
n:dentro	7W4V
n:denuncia	O:@i
n:deposito	HG?d
n:depui	@84u
n:der	=LVQ
n:des	CF>e
n:despué	CB>i
n:deux	W;=a
n:deve	daL7
n:dice	XH:W
n:die	@LTS
n:disdetta	s;81
n:dispone	Fm>4
n:disposez	EaBF
n:donné	^B@O
n:door	9C6r
n:dopo	=3:x
n:du	=S7[
n:dura	=:dC
n:duración	>Au+
n:durante	>>8s
n:durata	29o5
n:durée	+8r7
n:duurt	=Bl6
n:délai	QT7P
n:een	c1IM
n:eerste	@>[K
n:eine	N^Z?
n:einhaltung	gHK9
n:el	@W8Y
n:elke	@:8u
n:en	%V"p
n:entro	3_/S
n:er	T7KX
n:es	J;eB
n:est	W#XP
n:et	<Q6c
n:etwa	>IEi
n:euro	F<R]
n:every	AF8p
n:extend	:I>o
n:factura	9aKE
n:factuur	L7Ki
n:fall	b=@L
n:first	GF?d
n:for	69Rf
n:frist	ZK1O
n:from	hIB;
n:further	1a3X
n:für	F3aQ
n:garanti	LFAc
n:garantie	IA9m
n:garantía	GHAe
n:garanzia	HI?f
n:get	<HFh
n:gilt	Y=[@
n:give	L7>^
n:ha	9DXR
n:has	^@BR
n:hasta	EGGc
n:have	FN<a
n:heeft	7gZ7
n:höchsten	>EBk
n:i	1T,c
n:ihre	BAFe
n:il	_SW;
n:in	>?"z
n:innerhalb	6P>Z
n:innert	Cf>?
n:is	9IUX
n:ist	9gP>
n:it's	aD7H
n:jeweil	%BQg
n:jusqu'à	?ELc
n:kan	AB?k
n:kann	M?FY
n:klachten	L:Kg
n:komt	AF>e
n:krijgt	1E7r
n:kunt	>=Di
n:können	L@Mc
n:kündigung	MF<Z
n:kündigungsfrist	d?5D
n:laat	I<Ca
n:last	;?3w
n:laufzeit	T6d<
n:least	a>=J
n:les	+W9^
n:less	iKJ9
n:like	5EaL
n:lo	fS;<
n:loopt	<EaK
n:looptijd	BGn3
n:los	5a(W
n:länger	;BFh
n:läuft	.EgB
n:maar	iJ_/
n:mail	a;<I
n:massimo	C@Ai
n:may	7KLh
n:me	jAB9
n:melden	F@He
n:meno	bMJ?
n:met	K8Da
n:mindesten	G@Cc
n:minimum	<BaF
n:minsten	Z<7R
n:mit	V2-Z
n:moin	M:5b
n:moment	?LK_
n:momento	5JHj
n:more	U;B[
n:muss	cEE@
n:must	H9@g
n:más	646}
n:máximo	@CAf
n:mínimo	XBa=
n:na	B:VU
n:nach	9]7P
n:net	Ak2;
n:nicht	iG<B
n:no	i30F
n:noch	<=4r
n:nog	.d*P
n:non	FW3Z
n:not	Z]@@
n:notice	j;7?
n:nous	_I:I
n:nuevo	GJEb
n:nur	<;_N
n:o	fFFF
n:of	A<aO
n:ogni	<G0u
n:om	@Z3U
n:on	(=&~
n:once	K>Hg
n:ons	Y=_<
n:ook	@C@i
n:op	<>U]
n:opzeggen	eA@?
n:opzegtermijn	R87V
n:otro	*C7|
n:ou	;:Ao
n:over	CO0g
n:overeenkomst	=KbE
n:pagamento	FkA4
n:paid	IcBB
n:par	Z*=b
n:para	Q=1f
n:parviendra	D?Ih
n:pas	QC?V
n:pasado	H@Jd
n:payable	HsD,
n:pec	pGB4
n:pendant	<7Cl
n:per	S)SS
n:period	?NI]
n:periodo	<DUR
n:più	:U.c
n:plan	?HGa
n:plazo	6Jm;
n:please	RqE-
n:plus	R47a
n:poi	6ICm
n:por	32Uc
n:pour	@7ZV
n:preaviso	e@C>
n:preavviso	SA7X
n:primero	HBAf
n:prorroga	IK;a
n:prorrogado	FMBd
n:préavi	u:*4
n:prévenir	5FDm
n:périod	9IN^
n:que	a05S
n:queda	<EAn
n:raccomandata	hKJ8
n:rate	VC@V
n:reclami	J?Fa
n:reconduction	<ECi
n:reconduit	HK:f
n:renew	?I9p
n:renouvelé	[M<P
n:renovado	?NDf
n:rent	BJ@i
n:renueva	>K9k
n:repart	?J6p
n:report	D>Kf
n:resta	EH=j
n:rinnova	9M;m
n:rinnovo	DI=b
n:roll	9K4p
n:régler	IgL7
n:résiliation	nDB2
n:sagt	eLJ<
n:salvo	eLL:
n:sans	@RLX
n:sauf	dECD
n:schriftelijk	e6FN
n:se	'FLl
n:seit	GAAi
n:sera	7=5t
n:si	=6Nc
n:sich	1H4z
n:sie	ZG0R
n:sigue	CJ7k
n:sind	<X1W
n:solito	DBFe
n:somme	MaLA
n:sont	<XAR
n:sous	<V;W
n:spese	?ZCR
n:stilzwijgend	5K3t
n:su	5BWY
n:successive	;K8n
n:sur	FKEc
n:take	A8@p
n:te	Pe6B
n:telken	-E,~
n:term	(Om8
n:termijn	b?SD
n:terminat	dMM=
n:termine	K[2L
n:than	N<;d
n:the	X.EV
n:then	QF2e
n:tiene	9K=d
n:time	:IDi
n:to	MR,Z
n:tot	K7;g
n:tous	K?Dh
n:tout	<ABi
n:trascorsi	D3@q
n:tu	VCg7
n:twelve	@IYN
n:tácitamente	EN;i
n:uiterlijk	aD?E
n:um	0X:e
n:un	^TJ@
n:una	W2VL
n:und	X[2F
n:unles	zBH%
n:unpaid	IE=g
n:uns	n:B<
n:upon	MG@a
n:us	]=?Q
n:uw	>>Gf
n:va	PI1^
n:vale	46]L
n:vanaf	?IAd
n:vanno	C>>n
n:vast	?DaD
n:vengono	GABg
n:verlängert	7J<o
n:verlängerung	;HCi
n:vertrag	8AbF
n:vez	B9Dp
n:vincolo	@IPW
n:voor	F7[N
n:vos	CAEh
n:votre	.HTV
n:we	f28D
n:weer	9C2u
n:weitere	=HCi
n:wer	cDAE
n:werden	F2Hm
n:which	7HXV
n:wie	;@5q
n:wieder	GA;e
n:wij	>2>p
n:will	:FCj
n:wir	K%9l
n:wird	Q,X_
n:with	8CQe
n:within	;W<Y
n:worden	@C<k
n:wordt	2SaK
n:writ	l>I:
n:wurde	9FcE
n:ya	9H<l
n:you	M/aU
n:your	Y-b@
n:zijn	V^@F
n:zit	AG=k
n:¤	8W"j
n:à	Nh@C
n:è	,3Tj
p:!	,-a[
p:#	DaFO
p:%	+NGa
p:.	HDGf
p::	QT=T
p:;	,>5|
p:?	g"4_
p:a	I<ZV
p:aangegaan	TK;Y
p:ab	BM@d
p:ablauf	GG8b
p:abo	P@WQ
p:abonnement	@IaL
p:about	V=_B
p:accident	EF=h
p:account	B=Pa
p:advance	E=Dj
p:af	N>=c
p:afschrijv	K=Me
p:after	J9I^
p:al	T@[F
p:alla	F5>n
p:alle	S:NR
p:almeno	I:Gh
p:als	=WTK
p:also	JCEa
p:altro	XH>P
p:an	:2Kn
p:anche	;M<g
p:and	M@F^
p:anno	eF@>
p:annual	BILb
p:année	jZ:;
p:another	hDI<
p:ante	=.<w
p:antelación	=GGk
p:anual	WU:I
p:anualidad	<@Gi
p:any	3L:j
p:app	[:8Y
p:apply	CJFe
p:arrive	N>6e
p:art	S+Gb
p:artikel	L3Sg
p:artículo	I=XT
p:ascensor	XU1Y
p:assicurazione	K?:k
p:au	KQ1a
p:auch	8=Gm
p:auf	<1^[
p:auszug	LSb9
p:auto	WY;F
p:automatically	aIDA
p:automatico	h78I
p:aux	LYb;
p:avant	8?7v
p:avanti	jLM4
p:avec	8[SG
p:avez	I;Bi
p:avis	J;P^
p:año	a:8S
p:b	G;SX
p:back	:A_I
p:bail	IF=]
p:baja	7FBn
p:balance	B/T^
p:banco	JB=b
p:bank	<DIj
p:barca	J]_:
p:basta	=HVT
p:be	-CSc
p:before	+>7~
p:beginn	FEh:
p:beginnt	]JV@
p:bei	&K<o
p:beide	M<Id
p:beitrag	fI@>
p:bent	G<Hj
p:bescheid	?E>i
p:betaalt	@R=X
p:betal	aX7D
p:betalen	;Q>Y
p:betrag	GaFC
p:bien	E=Hf
p:bij	&-a^
p:bitte	@N4c
p:bleibt	jQD5
p:blijven	T]_7
p:bonjour	]1i3
p:brauchen	8DHk
p:buiten	?AhG
p:by	V7VN
p:c	Y8QN
p:c'est	PX@N
p:cada	]?CQ
p:caduca	?EUY
p:caldaia	LB;a
p:call	=L[N
p:can	;<Jf
p:can't	ILFa
p:canone	@ABl
p:capital	B=_G
p:card	8DaF
p:carga	8;bH
p:cargo	^f49
p:carri	cXI;
p:carta	Q;Ef
p:carte	VOd8
p:cas	CBEj
p:casa	:A=m
p:caso	C@QX
p:ce	9HFd
p:cette	=-<w
p:chaque	W=IY
p:charg	9HXU
p:charge	GJDc
p:che	_/SG
p:chf	>pD9
p:chi	T5>]
p:claim	?7Ip
p:cliente	e35J
p:clos	RJ>Z
p:como	N:H^
p:compte	6@6r
p:compter	Ca7H
p:comune	;BgH
p:con	M:L[
p:conclu	RJ9]
p:condizioni	OD?a
p:contract	@=jD
p:contrat	k/@B
p:contrato	U<TK
p:contratto	R6OR
p:correo	U]<D
p:corte	H??h
p:courrier	9EQa
p:court	]L<N
p:cover	MGCb
p:cuenta	GF;f
p:cuota	a96O
p:customer	S@2i
p:d	T<TM
p:d'année	kJI3
p:da	^Y,E
p:daarna	f</G
p:dag	=A9r
p:dal	7IbK
p:dalla	P:Ai
p:dalle	MT<a
p:dan	GG)h
p:danach	dGHA
p:dann	^9;J
p:das	=DaO
p:dat	dN=H
p:date	;n+D
p:day	7?Bm
p:days	BDBm
p:dear	FDdA
p:debit	8IKj
p:dei	H7P]
p:del	J[,[
p:dem	;75x
p:demeure	?XDO
p:den	c8SE
p:derzeit	iJK7
p:des	47Xe
p:descuento	=?YX
p:desde	=P&f
p:despué	3a8^
p:deux	Y9UL
p:deve	MH8a
p:deze	KX3S
p:di	@HPX
p:die	Ua7J
p:dies	>a@M
p:direct	8GIk
p:dit	_N7N
p:do	FS7[
p:doen	Sa>A
p:does	CLDc
p:doet	E<Bk
p:domain	OaGB
p:don't	W];F
p:dont	M=;g
p:door	a<LM
p:dopo	I4+m
p:dos	Dd;J
p:due	.b;T
p:dura	aR?D
p:durata	O@[J
p:dus	8XYQ
p:duur	>KUV
p:duurt	<FYX
p:délai	>^3P
p:día	@8XV
p:e	aL@J
p:een	H?7h
p:eens	88^^
p:eerder	3Y8c
p:eerste	K;=g
p:efecto	:E[^
p:ein	A?,q
p:einddatum	5<=p
p:einde	BLBf
p:eine	R_S@
p:einen	C8@p
p:einer	>5At
p:elle	]8MO
p:ende	H.YW
p:ends	:IEk
p:ensuite	a>DH
p:entro	0&Ax
p:equipo	Q7LZ
p:er	PfP<
p:era	F>Ai
p:erstellt	ECBg
p:es	7[?[
p:escrito	BJHd
p:essere	F?Cf
p:est	U;RQ
p:está	a9=K
p:euro	Rob*
p:every	G@Hb
p:example	C[8X
p:expir	MC?a
p:f	WD=]
p:facture	;WAZ
p:facturé	Q=JZ
p:factuur	^U@C
p:faire	[:KN
p:fatta	@AHa
p:faut	Ja@L
p:fecha	0/aV
p:fee	;M;_
p:fest	bUK>
p:fin	Z9=V
p:fine	L@UR
p:finisce	_Ja8
p:fixed	8A?l
p:fois	K7cC
p:formule	aE5T
p:fr	@a^6
p:frau	95_O
p:frist	=4Vb
p:full	?BWX
p:fällig	QA?[
p:für	R]/L
p:gaan	[L?O
p:garage	UI^@
p:garantie	>=:n
p:garantía	D8Bm
p:gas	;?;n
p:gebühr	1Z@V
p:gegen	@6?p
p:geht	@_:W
p:gekündigt	@NE[
p:geld	QH;_
p:gentile	X??[
p:genügt	ICHe
p:geschlossen	QI:^
p:gezahlt	CCGb
p:give	;FHh
p:già	[A1]
p:gli	A7>p
p:go	;=Qb
p:goed	B<Ha
p:goes	W<_?
p:good	OJ:d
p:gracia	W;JV
p:grati	?>ST
p:grazie	KV?U
p:h	.EHo
p:ha	lT-<
p:haben	?0[X
p:hace	Wd3=
p:hallo	D:@j
p:has	ZM4N
p:hasta	X(0e
p:hat	>=aO
p:have	?cAL
p:hay	F=Cc
p:hebt	=Q[G
p:heeft	9Oh>
p:hello	A;Fa
p:het	HK0i
p:hoeft	[?ES
p:hora	<BFl
p:huur	>G?f
p:hábil	JCGc
p:i	6XSP
p:i'm	=W2^
p:ich	ZA;Z
p:if	YI/R
p:ihnen	ON8X
p:ihr	Z.aD
p:ihre	aWM?
p:ihrer	O_H@
p:il	@XLU
p:im	a1CP
p:in	P?H[
p:inachtnem	:LGh
p:includ	7CGq
p:indeterminato	?HJc
p:información	F@PY
p:innerhalb	8[<S
p:instruction	LB?a
p:interest	>TC[
p:is	BP=a
p:ist	SA9]
p:iva	GiD9
p:ja	?A4o
p:jaar	XL7T
p:jahr	baD8
p:janvier	O8bK
p:jeden	EB?j
p:jeweil	kaJ/
p:jullie	]J?L
p:jusqu'au	F9Dc
p:jährlich	eHV6
p:kan	D6Ka
p:kann	F?>j
p:karte	HA:f
p:keep	aF5J
p:keer	IaKB
p:kein	aJIB
p:keine	T>;U
p:kleine	L]2S
p:know	aD9D
p:kosten	HR7W
p:krijgt	ZR8R
p:kunt	7R3f
p:kündigung	Q@G[
p:l'abbonamento	cKBA
p:l'anno	WC=]
p:l'avance	GF@h
p:laat	Ga<K
p:lang	FD7m
p:las	T65a
p:later	>46w
p:laufende	5DaF
p:laufzeit	K@cD
p:lease	aFZ<
p:least	CKAg
p:legal	GG;i
p:lei	aE:J
p:let	aB=C
p:letter	BdSA
p:lettre	D?Ck
p:lid	baH9
p:liever	kL>A
p:like	/>Ko
p:list	RA;Z
p:lo	Hg)L
p:local	M6R[
p:loopt	T=3V
p:lopende	PK=Z
p:los	:)Ct
p:läuft	Z4:T
p:m	>PWS
p:ma	D;(y
p:maand	Ra2O
p:maar	8^8Q
p:mag	7<aO
p:mail	D:VW
p:mancanza	;6>r
p:mando	MT<U
p:mantenimiento	bMHA
p:mañana	<CHj
p:me	e9)G
p:meer	I)Lf
p:melden	TY<J
p:mensual	OaAB
p:merci	[>NM
p:mes	WaX7
p:mese	X=BV
p:met	F(_V
p:meter	DaKF
p:mindestlaufzeit	Z9FR
p:minimum	T@HS
p:mise	8VTL
p:mit	79<u
p:modem	_G=F
p:moet	GB?g
p:mogen	6GAn
p:moin	D8@q
p:mois	9CRa
p:moment	0V@e
p:mon	HIGa
p:monsieur	DaT@
p:month	^5JG
p:more	Y=QI
p:muss	DH=j
p:must	;C@n
p:muy	>>WW
p:más	laH5
p:möchte	;MKf
p:müssen	H:;i
p:na	C=Ie
p:naar	O[a>
p:nach	JX;Q
p:nada	g><C
p:natural	AX5T
p:nel	EF<g
p:neu	dRB<
p:new	@*Pm
p:next	Q>EZ
p:nicht	MM(^
p:niet	aW(I
p:nieuwe	haG4
p:niks	dHX8
p:no	;MM]
p:noch	2EaP
p:nog	2^XE
p:noi	^9DK
p:non	K-L]
p:nos	JE7a
p:nostro	B@:i
p:not	.IFp
p:nota	0aIP
p:notice	:DBn
p:notre	BeI@
p:nous	SZW<
p:nu	mF;A
p:nulla	>J<h
p:number	@C@l
p:numero	;B^N
p:nur	Wa<E
p:o	&VTT
p:oder	X??T
p:of	@GUX
p:off	,RaQ
p:offerta	8KFi
p:oficina	Za<?
p:ogni	DBDf
p:ohne	]H;O
p:oltre	>a;G
p:on	^C?O
p:once	B@Na
p:only	;A5r
p:ons	L7WN
p:ont	_KX<
p:onze	FZa<
p:ook	ZM9O
p:op	M;Ga
p:opzeggen	7E3t
p:opzegtermijn	<A3s
p:or	LV5T
p:otro	q<55
p:ou	?NJ[
p:our	CS5a
p:over	^Z>D
p:overeenkomst	aI1S
p:p	V7;c
p:pagamento	A?Fl
p:pago	@XGN
p:paid	;:^M
p:paiement	K=Gg
p:para	S5IW
p:part	aQKB
p:partir	C>_K
p:pas	NaOA
p:pass	:FEh
p:passe	K?PY
p:passé	<HKg
p:pay	7=T[
p:payment	?T?W
p:payé	JdQ;
p:pec	HCFg
p:per	J=Ce
p:period	Q;9^
p:petit	JKl5
p:peut	?FDi
p:piano	:FaR
p:pièc	W?A]
p:più	3HSY
p:place	P?NT
p:plan	U6[H
p:plazo	X3;^
p:please	?DCj
p:plus	R,TV
p:poi	gW>8
p:policy	;A<q
p:polizza	I;^L
p:por	jSA8
p:posto	RXa>
p:preaviso	/CUa
p:preavviso	D>Gb
p:preisgarantie	?BWV
p:premium	JPd;
p:presente	PR2_
p:prezzo	=IV^
p:pric	GGMa
p:price	>HIg
p:prima	5GX[
p:prime	9XVK
p:primera	GCDc
p:print	DHFa
p:prix	D>XZ
p:prorroga	cB>C
p:prélèvement	X;TL
p:próximo	EV=X
p:puede	>6=s
p:puis	a@GK
p:put	CG=i
p:può	87XW
p:période	]@>M
p:póliza	ZF:O
p:quando	8A]P
p:queda	:QJX
p:quello	dDEC
p:question	a@EM
p:qui	8aUD
p:quindi	aBPC
p:r	=DId
p:rappel	GcP>
p:rata	E]@J
p:rate	M:PX
p:read	BGEc
p:recesso	AAKa
p:recibo	JU7V
p:recommandée	EKDc
p:reconduction	H<@c
p:reconduit	_G?J
p:regola	FF>g
p:reken	aN=G
p:relance	MaGB
p:remplacement	EABe
p:renew	2A<x
p:rent	OA>]
p:rental	C?Oa
p:renueva	bHBD
p:resta	AM8d
p:reste	.Z=a
p:restez	A]9X
p:retard	N<Le
p:return	Y?AR
p:rien	QV:V
p:ring	JKFb
p:rinnova	fD>?
p:rinnovo	ZA7U
p:rinuncia	ECHe
p:rond	?DSa
p:runs	aHHE
p:réception	DaP?
p:réclamation	CJGd
p:s	S:7d
p:sale	@UYI
p:salvo	D<Jk
p:samedi	Y>AV
p:sans	K/O^
p:sarà	=;=p
p:sauf	KT?V
p:scade	UG8R
p:scadenza	A??h
p:schade	T<SP
p:schreiben	DBAh
p:schriftelijk	WG?W
p:schrijven	=EEf
p:se	SG?W
p:season	ML:g
p:sein	CH@h
p:sera	O2PU
p:serve	AF?k
p:service	P>]H
p:servicio	Ma?G
p:should	CA@h
p:sich	gY@7
p:sie	9"D|
p:siempre	W@LO
p:sigue	a6RJ
p:siguiente	]4a;
p:sin	I74j
p:sind	HYd?
p:siniestro	]8BY
p:so	a^A?
p:sola	lKP4
p:solde	H<Kf
p:solo	EVa?
p:son	M<If
p:sono	XeS6
p:sonst	<MSU
p:sont	R1;j
p:sous	?GBh
p:spese	6lL=
p:spätesten	E<Gi
p:stand	ICb@
p:start	aEW?
p:statement	LDFc
p:still	>[TL
p:stoppen	@DZR
p:stopt	?AIh
p:sua	>E;j
p:sur	DI>d
p:t	>Z._
p:tard	>6Ir
p:tarde	E@Ci
p:tarif	;AQb
p:tarifa	8>Kd
p:tarjeta	KX_;
p:team	7:?q
p:tecnico	DGBg
p:tegen	I;aO
p:telken	gH?9
p:tempo	5AFm
p:ten	HGDa
p:tenant	KK<g
p:term	LcN@
p:terme	eFBA
p:termijn	>KCh
p:termine	a<FO
p:than	174~
p:that	98Jj
p:then	iQ?9
p:they	]A9H
p:this	J7B_
p:through	HaCD
p:ti	_U<Q
p:tiene	S@Ca
p:todo	>TEV
p:tot	QV=P
p:total	Gl.?
p:totale	ES>U
p:toujour	^fD7
p:toute	@K=i
p:transferencia	?a8Q
p:tu	a5a7
p:tácitamente	UC>V
p:término	Y==W
p:ufficio	GBFb
p:uhr	D3Hi
p:un	G(3{
p:unbestimmte	P:L^
p:und	WQ+T
p:under	KU=U
p:une	E:^T
p:unit	MA7e
p:uns	NG2_
p:up	X5^C
p:us	R58Z
p:usted	=4:|
p:uur	>R(l
p:uw	>CVX
p:v	=59r
p:va	Z:@S
p:valable	9FJj
p:van	GM9d
p:vanaf	;3Cq
p:vanzelf	aIFC
p:vast	a@X>
p:vencimiento	R=<d
p:venerdì	a@FH
p:verlengd	WF?R
p:verlängert	gFJ;
p:vertrag	aNDD
p:verzeker	S9Cg
p:vez	K<;g
p:vigencia	GABb
p:vigente	cE;G
p:virement	N;M]
p:visit	RG;Y
p:visite	V>GW
p:vivienda	DFCe
p:vom	Z]N?
p:von	[U_7
p:voor	Qd8G
p:vooraf	GCKb
p:voorwaarden	:=Pf
p:vor	;QK^
p:vorher	?;Bn
p:votre	YNa?
p:vous	:ROV
p:want	CT>Z
p:was	R8<]
p:we	dPJD
p:week	IL1p
p:weer	9EAm
p:weg	]:CS
p:weiter	U0CY
p:weitere	]?CV
p:werden	?W;S
p:werkdagen	C<<l
p:weten	>@Q[
p:what	Ed<D
p:where	CIGc
p:which	_F>J
p:wieder	e6GH
p:wij	Ia3K
p:wil	BF9k
p:will	;7UY
p:wish	JJGa
p:with	+OQ[
p:within	8R;e
p:without	[??U
p:won't	;CQ[
p:worden	ZZM@
p:wordt	bV1E
p:work	9:2|
p:writ	JJEb
p:write	4DHo
p:written	@JGc
p:wurde	QB>a
p:x	H:?i
p:y	OU>P
p:ya	<0>q
p:you	:ROZ
p:your	I>YS
p:ze	9CCl
p:zelf	7R;d
p:zijn	2S6]
p:zit	RD>Z
p:zonder	^gE3
p:zu	Lf@E
p:zum	D1Ng
p:zur	aREE
p:¤	:dKH
p:º	aL;P
p:è	eF<E
p:échéance	^@1T
p:été	aU[6
p:être	C=V[
p:über	EIf@
s:# #	3NE_
s:# :	NN;]
s:# a	8Qg>
s:# days	FFGe
s:# de	7[aC
s:# der	Aa?M
s:# die	D=gC
s:# for	JFAb
s:# il	@RCU
s:# in	I>8n
s:# klachten	MBIa
s:# la	4VJa
s:# le	>_X?
s:# les	KaFB
s:# per	GB2s
s:# term	?[EL
s:# your	B5Oa
s:# {x}	=TFS
s:# ¤	>A:g
s:# à	CbBE
s:# ⏎	6a5[
s:. #	XB3Z
s:. a	a[5H
s:. are	>XGT
s:. art	>7bI
s:. cas	CFKb
s:. caso	T8;g
s:. chi	7F9o
s:. contract	8GWR
s:. contrato	<JaJ
s:. contratto	GIj8
s:. dat	IdA?
s:. de	1JN_
s:. die	5@aW
s:. el	^0>N
s:. en	DAEd
s:. est	:HO]
s:. garantie	MLCa
s:. garanzia	IJ>g
s:. i	@>aL
s:. il	A<aU
s:. in	AR<a
s:. is	?NJ]
s:. je	Mc9G
s:. krijgt	:_DO
s:. kunt	;LJh
s:. la	BaAJ
s:. law	@BEj
s:. le	6HCi
s:. lo	479y
s:. melden	EDKb
s:. no	WF@R
s:. non	[aE;
s:. nouvell	IMBb
s:. per	gGG;
s:. reclami	L7Gl
s:. se	^94J
s:. sie	YW@G
s:. su	NG=b
s:. term	<HYL
s:. the	[=WD
s:. u	>b:Q
s:. votre	B?k8
s:. vous	Mhf.
s:. we	FB@a
s:. wer	QB@a
s:. wij	GVb>
s:. will	=<Go
s:. you	GW?V
s:. {x}	;D<o
s:. ¤	Jg<?
s:. ⏎	WZ5G
s:: .	WD2Z
s:: con	;??n
s:: de	8C_P
s:: entro	?8XX
s:: sous	IBGb
s:: {x}	I89i
s:: ⏎	CZ@Z
s:; la	:JAk
s:? het	Z1>X
s:a #	Hd@A
s:a de	@;Ra
s:a del	;A?k
s:a indeterminato	;LGe
s:a of	G=^I
s:a period	<VGV
s:a prórroga	hKH9
s:a que	iNM7
s:al .	L?HZ
s:am .	aFZ<
s:and a	IcQ<
s:another .	aJLB
s:are for	LH>f
s:art #	C=WX
s:at time	dJK;
s:au .	<;:q
s:au de	:J5i
s:be for	AMHc
s:be in	E<Ik
s:bis .	NF>[
s:bis kündigungsfrist	aJ>H
s:bis ⏎	P?[F
s:by at	bNM=
s:chf #	GkC6
s:cliente en	KFFd
s:con antelación	oIB2
s:con de	;LGi
s:contract on	EMDc
s:contrat {x}	aGBB
s:contratto durata	@KGb
s:dan met	aKHB
s:dan u	??XS
s:dans délai	<R>W
s:date {x}	FN@a
s:date ⏎	Fh9:
s:de #	@]ME
s:de .	?JNZ
s:de al	E@Hh
s:de binnen	M=Ld
s:de con	E?TW
s:de el	P@XP
s:de en	aa<<
s:de is	<[?T
s:de part	aC:I
s:de se	C>VU
s:de van	@IdH
s:de wordt	;VaJ
s:de y	.GXg
s:del .	BN;]
s:del al	]H;M
s:del en	>IGh
s:der und	fCH?
s:der wird	TbU:
s:des .	@JVW
s:des :	BEAf
s:di in	dC>B
s:di non	BG:j
s:die beträgt	BEh<
s:die kann	9FKi
s:die von	9FCj
s:du :	7=Cf
s:du de	?CTY
s:durata il	LMf;
s:een .	aXH=
s:een van	aB>L
s:eine von	TV_<
s:el .	%RXT
s:el con	V<[K
s:el de	=KMW
s:el del	dHO@
s:el no	bJJD
s:el podrá	>?Hj
s:el puede	eNN;
s:el que	;]XL
s:el se	@L[M
s:el y	CE?e
s:el ⏎	<4VX
s:en #	>YNI
s:en .	:F[O
s:en daarna	CL<d
s:en jusqu'au	CL?b
s:en plazo	8L3c
s:en {x}	7K@m
s:en ⏎	d<a:
s:ends {x}	aKAI
s:entro {x}	=ITU
s:er mit	aOO?
s:er sich	ELBa
s:est dans	L@Gc
s:est le	B@YO
s:est par	9KP^
s:est pour	LGk5
s:for .	;LGh
s:for further	SH7[
s:for period	ANBe
s:for to	?D;o
s:for unles	jLL6
s:fr #	=i9;
s:ha di	CLaF
s:hasta {x}	B;8n
s:het .	=^=J
s:het binnen	1JDd
s:ihr läuft	FLHa
s:il a	@B5n
s:il di	/=>m
s:il e	fGM?
s:il in	UK_>
s:il per	@CYQ
s:il può	=CDl
s:il si	AKAe
s:il va	@VHV
s:il è	7^WQ
s:in .	aT=@
s:in :	CDh;
s:in di	PS@S
s:in e	PIa?
s:in last	ECHe
s:in momento	0HFo
s:in not	aOMB
s:in within	D=Mj
s:inachtnem een	aMJ@
s:innerhalb {x}	@iC;
s:is .	Ya/@
s:is for	?C^M
s:is than	KCJa
s:is {x}	@a7J
s:it be	CLaD
s:it for	GMBd
s:jederzeit einer	1GJo
s:jeweil {x}	hML6
s:jusqu'au .	?HRa
s:la .	bJ5H
s:la :	V>DS
s:la al	@HJc
s:la de	2<_S
s:la del	<5Yf
s:la des	9==m
s:la di	?aY>
s:la en	/a?b
s:la in	ACcF
s:la le	PbA?
s:la no	b7BC
s:la per	:CQV
s:la è	<D<k
s:las se	:VJZ
s:laufzeit {x}	aH<C
s:le .	F2VU
s:le avec	2FDo
s:le et	RK6[
s:le la	KaFC
s:le peut	6GHl
s:le que	?FbG
s:le si	DDGd
s:le un	>d;A
s:le {x}	DF9g
s:les de	J:Fi
s:lo con	KI<a
s:lo in	@HGe
s:los de	GA=j
s:los se	EBDg
s:m ⏎	:GTc
s:may this	?KKa
s:met van	bH:F
s:must it	gKG<
s:ne pas	?=WT
s:nicht .	@DDj
s:nicht einer	jMH6
s:niet .	;SFa
s:niet met	G9Jl
s:non disdetto	gOI<
s:not .	EHGb
s:not than	aCCG
s:of #	JV>S
s:of .	>==r
s:on and	XH?X
s:op .	?>0m
s:op {x}	6=;v
s:op ⏎	b7UM
s:oponerse la	lML3
s:over factuur	M8Mh
s:par de	d@KF
s:par recommandée	dKE;
s:per .	8@/{
s:peut le	5IIk
s:please within	LeL;
s:poi avanti	aG>O
s:por con	cJD>
s:por de	R@TO
s:por más	gKJ8
s:préavi de	XG=N
s:que de	bLDB
s:que el	A=ZP
s:renew successive	AM@e
s:renew you	mMH4
s:runs {x}	JI>a
s:salvo de	aMM@
s:sans de	HG>i
s:sauf donné	bKF?
s:se a	Y^Z8
s:se en	4*=~
s:se par	cD<H
s:se por	=AeR
s:se prorrogado	FMBd
s:se tous	L@Eg
s:sera pour	AJ?f
s:sera sous	KELa
s:si di	RL<Y
s:si entro	H:Gi
s:si in	JJ@a
s:si per	@MaE
s:sich {x}	dIL<
s:sofern nicht	aLI@
s:su .	Y:=a
s:su es	Q[W<
s:successive of	;K8n
s:sur compte	A;@i
s:t {x}	8E=k
s:te .	WR9R
s:termina {x}	BH>d
s:thank for	LL@b
s:that you	<ZLT
s:the for	>KAj
s:the has	jGS7
s:the may	9GHj
s:the period	K?VR
s:to about	>LKd
s:to and	@aBF
s:to for	4G:u
s:tot .	DJDa
s:tot met	=KAh
s:total #	?c'L
s:total ¤	JbE@
s:u binnen	HADc
s:u de	7JGh
s:u niet	V<?W
s:um {x}	bNO>
s:un de	^MR?
s:un di	ZP<I
s:un se	:?Ik
s:una de	]?b:
s:und sich	]H:Q
s:unles give	jMN6
s:unles party	bML>
s:unter einer	bKL>
s:until .	:LIg
s:up {x}	AHd@
s:uw .	aT8J
s:uw is	IF6k
s:valid {x}	7LFj
s:van .	EDCf
s:vanno entro	J?Lc
s:voor .	[Z@B
s:vous de	Cba9
s:vous la	4HHl
s:we'll you	CKCe
s:wenn nicht	Z]I=
s:wij u	EfD@
s:will you	AFFi
s:wordt voor	VKk2
s:write you	9YFV
s:y de	>aYB
s:y el	<aWA
s:y prorroga	aMBF
s:year {x}	DJBf
s:year ⏎	@KAc
s:you a	F@Ci
s:your .	D=Ck
s:your for	KJ4o
s:your is	?:aJ
s:your runs	DMCf
s:zonder kosten	LbM>
s:zu .	*27}
s:zum und	eGE>
s:{x} #	Dc[?
s:{x} .	^>?T
s:{x} :	Y@:[
s:{x} a	]CY>
s:{x} aprè	FI?c
s:{x} aviso	kGG5
s:{x} daarna	=C>h
s:{x} danach	8?YS
s:{x} de	;@aY
s:{x} durata	BFc<
s:{x} en	>A1s
s:{x} ende	CK>h
s:{x} het	9ETZ
s:{x} il	+SBo
s:{x} in	>I<g
s:{x} is	OG9b
s:{x} kündigungsfrist	fE?;
s:{x} la	7OX[
s:{x} le	?[B]
s:{x} les	G@Ah
s:{x} opzeggen	mII1
s:{x} que	TG:Y
s:{x} renew	ZJ<S
s:{x} roll	UJ6^
s:{x} se	ME5]
s:{x} si	]<<K
s:{x} the	XA+_
s:{x} then	CNIa
s:{x} u	I2S^
s:{x} una	DJg:
s:{x} uw	LY>O
s:{x} vous	8E6p
s:{x} we	=EJc
s:{x} wordt	_J;K
s:{x} you	FHCa
s:{x} {x}	a1"d
s:{x} à	DI@e
s:¤ .	>RaH
s:¤ for	DEBg
s:¤ if	JbFB
s:¤ is	JaJB
s:¤ per	@?7k
s:¤ ⏎	<bCE
s:à de	Za:?
s:à le	DLDb
s:à moment	,BBs
s:à pendant	C>@g
s:è da	9E9n
s:è per	:INc
s:échéance {x}	FJEa
s:être dans	M>Nc
s:⏎ #	=a?H
s:⏎ .	3Tf@
s:⏎ are	JBDe
s:⏎ de	ea39
s:⏎ der	=7Zj
s:⏎ di	aZD>
s:⏎ en	E@?h
s:⏎ in	?EZT
s:⏎ innerhalb	LBJa
s:⏎ invitiamo	NfK9
s:⏎ is	FV?Q
s:⏎ kunt	AFFa
s:⏎ la	]B6P
s:⏎ no	>XCP
s:⏎ obra	ICAc
s:⏎ per	?COX
s:⏎ que	WK8X
s:⏎ term	EJg6
s:⏎ the	AFOa
s:⏎ u	J?Ce
s:⏎ you	EW9W
s:⏎ {x}	8VIS
s:⏎ ¤	IfF;
s:⏎ à	c_97
t:# # #	R6[T
t:# # ⏎	>b6N
t:# % ⏎	H>Bb
t:# . de	EVb=
t:# . le	C:U[
t:# . ⏎	@CQ]
t:# durata .	LMf;
t:# eur ⏎	?eQC
t:# euro .	P[];
t:# ¤ .	UP<U
t:# ¤ ⏎	?^.T
t:. # :	BSc?
t:. # die	CKbA
t:. # il	F?Hd
t:. # ⏎	@fB:
t:. el contrato	<JaJ
t:. en cas	CFKb
t:. il contratto	GIj8
t:. il se	cMFA
t:. in caso	IEDd
t:. sans nouvell	IMBb
t:. si el	PD@Z
t:. we will	F=Lh
t:. you must	aNIA
t:. ⏎ #	V0&f
t:. ⏎ art	>7bI
t:. ⏎ i	BCCk
t:. ⏎ il	?:Oh
t:. ⏎ la	6aHI
t:. ⏎ le	1ULa
t:. ⏎ se	Q98V
t:. ⏎ si	AAEk
t:. ⏎ the	^>Z@
t:. ⏎ votre	EAc@
t:. ⏎ vous	Dak,
t:. ⏎ we	CKGa
t:: {x} .	LG>_
t:: ¤ #	]=CY
t:? laat het	U=HW
t:a la prórroga	hKH9
t:a meno que	iNM7
t:a tempo indeterminato	;LGe
t:a term of	HId=
t:and renew for	XJ>T
t:art . #	C=WX
t:at a time	hKK6
t:bis {x} .	NF>[
t:bis {x} kündigungsfrist	aJ>H
t:bis {x} ⏎	P?[F
t:chf # #	GkC6
t:con preavviso di	JH;^
t:con una antelación	oIB2
t:con {x} de	EMIa
t:contract ends on	EMDc
t:dans un délai	?O@Y
t:de las part	aKEC
t:de votre part	TE?Z
t:del {x} al	]H;M
t:durata . il	LMf;
t:een termijn van	gA<G
t:el plazo de	DS<V
t:el {x} .	*0ZZ
t:el {x} y	KE@^
t:el {x} ⏎	<4VX
t:en cas de	<;Em
t:en cour jusqu'au	CNAa
t:en el plazo	DS<V
t:en met {x}	7K@m
t:en un plazo	=7>r
t:ends on {x}	aKAI
t:entro il {x}	=ITU
t:for a further	SH7[
t:for successive period	ANBe
t:for up to	KEDe
t:for {x} .	@NMa
t:for {x} unles	jLL6
t:fr . #	=i9;
t:ha durata di	CLaF
t:hasta el {x}	1=;p
t:il {x} e	fGM?
t:in caso di	B?Bf
t:in qualsiasi momento	9JHg
t:in the last	FGLa
t:in writ not	aOMB
t:in writ within	D=Mj
t:inachtnem van een	aMJ@
t:innerhalb von {x}	@iC;
t:is more than	KCJa
t:is renew for	CLDd
t:jederzeit mit einer	1GJo
t:jeweil um {x}	hML6
t:jusqu'au {x} .	?HRa
t:laufzeit bis {x}	aH<C
t:le délai de	UJ:T
t:le préavi est	XG=N
t:le {x} .	G6[N
t:le {x} et	RK6[
t:le {x} pour	FJd=
t:met inachtnem van	bH:F
t:nicht mit einer	kMJ6
t:niet eens met	I=Lg
t:not less than	hKJ:
t:of ¤ #	JV>S
t:on {x} and	YH?W
t:op {x} .	@?3j
t:oponerse a la	lML3
t:par lettre recommandée	dKE;
t:please pay within	MaL@
t:poi va avanti	aG>O
t:por {x} más	gKJ8
t:préavi est de	XG=N
t:renew for successive	AM@e
t:runs to {x}	@MJc
t:sans nouvell de	IMBb
t:se prorroga por	YJ<S
t:si rinnova di	VM?S
t:sich um {x}	dIL<
t:successive period of	@L=h
t:sur votre compte	A;@i
t:t m {x}	8E=k
t:termina el {x}	CHAb
t:thank you for	LL@b
t:to you about	>MLc
t:tot en met	=KAh
t:tot {x} .	DJDa
t:total ¤ #	?a'S
t:um jeweil {x}	bNO>
t:un délai de	[S@I
t:un plazo de	LR4W
t:unles either party	bML>
t:unles you give	jMN6
t:unter einhaltung einer	cLL=
t:until {x} .	:LIg
t:up on {x}	DLd=
t:valid until {x}	>NFe
t:van ¤ #	JU7Z
t:wenn er nicht	[?JP
t:write to you	9YFV
t:y se prorroga	aMBF
t:year . ⏎	@KAc
t:your membership runs	FMEc
t:{x} . #	5>Xa
t:{x} . daarna	LG@[
t:{x} . il	:FFg
t:{x} . la	4F]W
t:{x} . les	IBCf
t:{x} . si	H>Ea
t:{x} . then	CNIa
t:{x} . ⏎	N>OX
t:{x} al {x}	[H:P
t:{x} and is	RK=a
t:{x} and renew	[J?Q
t:{x} en wordt	[L;N
t:{x} y se	aJ@J
t:{x} {x} #	>X?]
t:{x} ⏎ kündigungsfrist	eF?<
t:¤ # .	OLaD
t:¤ # for	DEBg
t:¤ # if	JbFB
t:¤ # is	JaJB
t:¤ # per	@?7k
t:¤ # {x}	B7Md
t:¤ # ⏎	=[AM
t:¤ . ⏎	I^R@
t:à défaut de	UeM8
t:à tout moment	,BBs
t:⏎ art .	8MYN
t:⏎ la invitiamo	NfK9
t:⏎ zahlbar innerhalb	LBJa
t:⏎ ¤ #	HU:S
unit:day	Kv"U
unit:month	W"gS
unit:week	l2.W
unit:year	"(c~
w:!	E%,{
w:#	<OTW
w:%	7>@l
w:.	GBJf
w:;	@ET[
w:aan	<VFX
w:aangegaan	GLi7
w:aangetekend	i6=M
w:aangetekende	WH?P
w:ab	=e4L
w:ablauf	^7DP
w:abo	W@UJ
w:abonnement	=>[L
w:abono	DCLc
w:about	E4Ck
w:abzug	MeF<
w:acuerdo	W?DZ
w:afbetalingsplan	@DCi
w:after	@S1d
w:agence	I9;i
w:agreement	LKf=
w:ahead	a=:I
w:ahí	@CYU
w:al	NU<U
w:algemene	F;aR
w:alguna	a@@K
w:all	:;_I
w:alle	Q8/m
w:alleen	hJ<B
w:allow	6Y:S
w:almeno	S@BW
w:alor	81_L
w:als	])<[
w:also	=JUX
w:altrimenti	1aDS
w:am	ALaJ
w:amount	LdK<
w:anche	YA.[
w:ancora	OD;a
w:ander	P;NV
w:anno	mMW/
w:annuo	JI5j
w:année	WU_8
w:another	MG0d
w:answer	IAJa
w:ante	U"&d
w:antelación	X@NL
w:anticipación	O@CX
w:anualidad	kMC6
w:any	NC<_
w:app	aEX?
w:appeal	MAKb
w:apply	>FEh
w:aprè	0T"j
w:are	PX'W
w:arrendamiento	[Ja<
w:arrendatario	[@@M
w:arriva	E?L_
w:arrive	AJf;
w:article	;NIb
w:as	[E7S
w:ascensor	IC?f
w:assureur	JKDa
w:así	T;0a
w:attention	Y:VG
w:attiron	a<WC
w:auch	JeT:
w:aufhören	aKHB
w:auszug	W@LR
w:auto	B>S[
w:automatisch	NK:b
w:automática	GGAa
w:aux	B91t
w:avant	W-9a
w:avanti	cFSA
w:avez	8MYN
w:avis	_%DS
w:avisa	AJIa
w:aviso	g.1H
w:avviso	7IFl
w:año	[=YF
w:b	aILF
w:back	779x
w:bailleur	<HCh
w:baja	[PS?
w:balance	EL@a
w:banco	5Q2f
w:bank	@?Bm
w:basta	N^l-
w:bastano	aE>F
w:because	YFa@
w:bedrag	CV7T
w:been	JA,q
w:before	N@=]
w:begleichen	LiL7
w:behouden	WL?U
w:bei	P=,d
w:beiliegendem	NbM>
w:beim	G@RX
w:bent	7=Nf
w:bericht	7G>l
w:berth	UKa?
w:beschwerden	I?Md
w:betaal	NfN:
w:betaalt	@iIC
w:betrag	=fE@
w:beträgt	ADe@
w:bewaar	=C8p
w:bezorgd	MgN9
w:bezwaar	L2Lo
w:bij	NL@X
w:bijna	?Ee>
w:bill	BaBI
w:binnen	1_.W
w:bisogno	FGe?
w:bitte	GI9^
w:bleibt	B@6n
w:blijft	9<4u
w:blijven	B?;o
w:bond	C8aE
w:box	[[R>
w:brauchen	cA?A
w:brief	p[K.
w:but	>Y=V
w:cada	C<Jb
w:calendario	]a@:
w:call	N?Aa
w:can	V=PO
w:canone	L;2m
w:car	^C<K
w:card	EIaD
w:carencia	CC4n
w:carry	>FU[
w:carta	iE?>
w:carte	9F2g
w:cas	?,Fn
w:casa	6;8t
w:caso	N*1i
w:ce	Nj-H
w:celle	REd<
w:certificada	g<G=
w:certificat	GG=h
w:certificato	HH4o
w:cessazione	I<N_
w:change	GDEc
w:changer	WF?Z
w:chaque	aQO@
w:charg	CB=k
w:charge	P?YN
w:check	CBBj
w:chi	^P@H
w:chiedere	H:Ck
w:chiusura	LCDf
w:ci	QaL?
w:cierre	eC@@
w:cirugía	GD8i
w:claim	B=9s
w:client	R>,g
w:cliente	3:In
w:clos	@J[N
w:close	aAGI
w:cobertura	:U6]
w:code	:PEb
w:come	C4aM
w:complaint	J?Jg
w:completion	RlI4
w:compte	aQ<I
w:compter	=OMW
w:comptez	F=@k
w:comunica	aGa9
w:conclu	JIf?
w:condition	[XS<
w:congé	i?K<
w:conservé	??=k
w:consommation	:JGh
w:contester	I8Ck
w:continu	aHc5
w:conto	W?8a
w:contract	[Ld6
w:contrario	aT<J
w:contrato	E6ZT
w:contratto	MLd>
w:copertura	X?>W
w:correo	UBg4
w:corte	H4Il
w:costo	G<:k
w:così	LL?^
w:cover	<=Q^
w:cualquier	4YE[
w:cuando	BDCd
w:cuenta	HJ:^
w:cumple	OGa@
w:cuota	?2=v
w:customer	RC;^
w:d	IO5^
w:d'année	ZM^;
w:d'avance	bCZ:
w:da	2_GZ
w:dabei	:HVQ
w:dag	aQT<
w:dal	3NKa
w:dalla	B]:P
w:damage	KBKb
w:damit	F2Za
w:dan	F9Na
w:danach	<RZN
w:data	PZa6
w:daten	D=Hh
w:dato	E9Cm
w:davon	PK@Y
w:day	OD<_
w:debe	eU]0
w:deberá	I:@e
w:della	Ma<Q
w:delle	O:A_
w:demande	PB4]
w:demeure	JkB:
w:den	jR=@
w:dentro	Da@L
w:denuncia	KM;Z
w:deposit	D>Hf
w:deposito	HG?d
w:depui	A61w
w:depósito	YaL=
w:derecho	:X>U
w:derzeit	ADaF
w:des	LI1b
w:descuento	B^8P
w:desde	9]JL
w:desistir	HLCa
w:despué	2/Eq
w:deuda	J??f
w:deux	P58k
w:devuelve	K<Ki
w:deze	:sR/
w:dice	[E2W
w:die	L0Ig
w:diefstal	A;Dk
w:dies	9XDQ
w:diritto	J58h
w:disdetta	aHR=
w:dispone	Dj>:
w:dispose	H<Fh
w:disposez	?^AM
w:dit	>H=d
w:do	eD3B
w:doce	MIe:
w:document	GFEe
w:doen	@82r
w:doet	pC@1
w:doit	[3Bh
w:don't	C=Bl
w:donc	V<8b
w:donné	_<MI
w:door	T8VM
w:dopo	@&Rd
w:dos	D;<p
w:dossier	EFIc
w:droit	<M_J
w:due	UK-a
w:dura	J;bB
w:duración	C?q7
w:durante	<=3w
w:durata	:7o8
w:durch	9HBh
w:durée	F7q7
w:dus	678v
w:duurt	EAi:
w:dès	QaEA
w:défaut	Hc>C
w:délai	UP)V
w:dénonciation	U@LQ
w:dépôt	HfI<
w:día	?S8_
w:dürfen	C=Ki
w:een	Y6TP
w:eerder	@>Qa
w:eerste	F=]I
w:effect	MIaC
w:eigen	:HWU
w:ein	7QEd
w:einde	ZB:Q
w:eine	IbQC
w:einer	S<>[
w:einhaltung	eFG=
w:einmal	BFaC
w:eintrag	KBGd
w:either	eJBB
w:elk	>HSX
w:elke	W:8a
w:elle	d5Z>
w:email	UH<R
w:end	K<MZ
w:ende	cELB
w:endet	OIe:
w:ending	BEp2
w:ends	IG<a
w:enough	dLL>
w:ensuite	V=;]
w:enter	=MLd
w:entonc	R?ZL
w:entrega	JAHg
w:entro	+a5V
w:equipo	E:S_
w:er	Y:UL
w:era	78aT
w:erhalt	AcIB
w:erhalten	GdI?
w:es	aO^9
w:esa	GIg:
w:escrito	cCK@
w:essere	::Qc
w:est	U=TN
w:esta	:aKE
w:este	NQ:W
w:está	7D]P
w:etwa	>IEi
w:eur	Dd=E
w:euro	=TcB
w:every	>E6t
w:expir	GHaK
w:expiration	BJDb
w:expiry	SK?V
w:extend	_G;J
w:factura	4aHG
w:facture	?m>5
w:facturé	K4Dg
w:fait	VAa>
w:fall	j/K=
w:familia	=BNa
w:fare	<]@K
w:fattura	?fA=
w:faut	k>4=
w:fecha	X3QP
w:fermo	E@=l
w:fijo	;>aP
w:file	CLJa
w:fin	f6LB
w:final	AKLa
w:fine	q>>3
w:finisce	T>Bc
w:fino	GT<a
w:first	M?NX
w:fix	LDLa
w:fixed	A;cC
w:for	N:M[
w:form	H<Jh
w:forma	WbB@
w:formule	@Hl5
w:fr	?g8?
w:frai	9_CR
w:free	@GBg
w:frist	]C:P
w:from	ZQ5O
w:further	SbN=
w:fällig	GfR9
w:für	W5PR
w:gaat	>BXP
w:garantie	A9.|
w:garantía	M;6n
w:geben	NE=_
w:geef	;AIh
w:geen	H9<h
w:gegen	F,Hx
w:geht	iFB<
w:geld	@<Hl
w:geschlossen	MGi5
w:get	:7;v
w:gilt	Y3b>
w:give	Y7<S
w:given	_@U>
w:gli	MZ9N
w:go	<GBh
w:goed	B96o
w:graag	PT;R
w:grati	=>6q
w:gratuitement	BB:o
w:ha	:/^W
w:haben	K0Gh
w:hace	5V:V
w:had	P5QV
w:haga	B@Cd
w:hai	:Z]C
w:half	GDCa
w:has	R4KZ
w:hasta	8IWU
w:hat	J0ZX
w:have	T?/c
w:hay	o?49
w:hear	^C?G
w:hebben	J6XY
w:hebt	7gY;
w:held	LJBb
w:herinner	CdI@
w:hiermit	Ci[2
w:hinweise	C7Bp
w:hoeft	E;ZZ
w:home	=HFh
w:hoy	L:=l
w:huur	@>Ld
w:huurder	H><h
w:hábil	-UPW
w:höchsten	<@?o
w:i	OS@S
w:ich	gEH<
w:igual	[Ia7
w:ihn	]E@G
w:ihnen	+R/i
w:ihr	[;[C
w:ihre	<DCh
w:ihrem	>JFf
w:ik	R;ZK
w:ils	LbL<
w:im	RR@P
w:immer	<ERa
w:inachtnem	cI:D
w:informe	BIFc
w:initial	MHe;
w:innert	Cf>?
w:internet	DaX9
w:into	V:[L
w:invece	hD<B
w:inviata	E9<i
w:invitiamo	NfK9
w:invoice	CZ>M
w:iscritto	fHD<
w:issu	Kca4
w:issue	HX^>
w:it's	c8NC
w:its	LU?V
w:iva	O@8e
w:ja	JCBa
w:jaar	@C_M
w:je	aVCC
w:jederzeit	7FBm
w:jetzt	:@5q
w:jour	HX>R
w:jusqu'au	O8TR
w:jusqu'à	?ELc
w:just	7IWX
w:kalenderjahr	NCAa
w:kan	M>8a
w:kann	M]?K
w:keep	XB_>
w:keine	7F>n
w:kept	IJ?f
w:klachten	I,Eu
w:km	LBAb
w:kommen	__H:
w:komt	MB<b
w:kostenlo	HCId
w:krijgt	-[1^
w:kun	Y:3a
w:kunnen	EIFa
w:kunt	6>Bp
w:kwijtscheld	M;Jg
w:können	O2@b
w:kündigen	Z?CK
w:kündigungsfrist	b>5F
w:l	23?v
w:l'abbonamento	9A[M
w:l'abonnement	E<Ja
w:l'anno	WA=X
w:l'app	LD9e
w:l'avance	d<KA
w:l'envoi	=b?D
w:laat	[8>P
w:landlord	9VI^
w:lang	;,]Q
w:langer	8=<n
w:las	FJ"m
w:lassen	@?Gi
w:last	97WX
w:late	CR<X
w:laten	?C>i
w:later	4A?s
w:laufzeit	R3d>
w:laut	SB@X
w:lavorativi	Q.@j
w:law	?OYP
w:lease	VHc:
w:least	VR5P
w:leest	9Gp/
w:left	A==n
w:lei	7Y5[
w:les	8Q2h
w:let	_;VD
w:letter	EX?P
w:lettre	aEKA
w:letzten	:<;o
w:ley	Ha:L
w:licence	MIaC
w:lift	JGCd
w:ligne	<ENf
w:like	H@aG
w:limite	92Av
w:livraison	U2Jg
w:llegado	aKIB
w:lo	WI0X
w:locataire	_?AL
w:location	<CaP
w:loi	?OD[
w:long	aK?H
w:look	FD:m
w:loopt	a<TI
w:looptijd	ZFl.
w:lopende	]HU@
w:los	/Y"d
w:luego	D??e
w:länger	Q@BY
w:läuft	G@aM
w:ma	PW:M
w:maand	MI?_
w:maar	dAZ8
w:mail	mO?8
w:make	@84q
w:mal	O=I[
w:mancanza	D[2X
w:massimo	A7?o
w:matter	BKCe
w:may	1>@{
w:me	lX?4
w:medico	DA1t
w:meer	T3>j
w:meet	=GAj
w:mehr	];RG
w:meld	=?<k
w:melden	>'Ey
w:member	ZE<Q
w:meno	a@=L
w:merci	a^<8
w:mes	7CFn
w:mese	@C9j
w:met	U0OU
w:metton	LmL2
w:mi	e:R;
w:miete	YI?O
w:mijn	YD_:
w:mindesten	G>Be
w:mindestlaufzeit	OFj4
w:minimum	7;aU
w:minsten	Z<7R
w:mismo	K7UV
w:moet	W>>_
w:mogen	=?Bm
w:moin	Y4CW
w:mois	ZU^6
w:moment	-C4z
w:momento	/GEq
w:month	O>?a
w:mora	<25r
w:more	_:9Q
w:move	A?Fg
w:muss	]7<P
w:más	8H4m
w:máximo	=A:l
w:médiateur	JAHb
w:médiation	LHFa
w:médical	FI?f
w:mínimo	S>aE
w:n	SeN6
w:n'a	F>VV
w:na	5R>_
w:nach	/c-W
w:nada	L[Z>
w:nadat	GcIA
w:natural	Pf1A
w:ne	J.7m
w:need	ZB:N
w:nel	;]5P
w:net	?q14
w:netto	?a8F
w:neue	=ECk
w:new	-:aV
w:next	CE:f
w:ni	;]:O
w:nicht	dGHD
w:niente	=D>i
w:nieuwe	SH<W
w:no	]?QJ
w:noch	90Hp
w:nog	.a*a
w:noi	J?=b
w:noleggio	T?XI
w:norma	H@<m
w:nosotro	6>Gl
w:not	][:D
w:noth	PE3_
w:notice	XG6V
w:notifica	AbBB
w:notificación	MQ?T
w:notification	L;Je
w:notre	;W;X
w:nouveau	9G;n
w:nouvell	FL@g
w:nuestra	SW>L
w:nuestro	KaJB
w:nuevo	[14b
w:number	UF?X
w:numéro	H@[P
w:nuove	9KDh
w:nuovo	=D>k
w:nächste	dWC>
w:o	VV:P
w:obra	B<6n
w:oder	^7<a
w:off	9-Zc
w:offert	C<SU
w:office	e<HB
w:oggetto	>8iB
w:ogni	G:.v
w:ohne	VcJ<
w:old	EG:l
w:oltre	:b7K
w:om	4V;W
w:ombudsman	IGJc
w:on	L4XU
w:once	?M@^
w:online	5BCo
w:only	?A]I
w:ons	[-NQ
w:onze	T@PO
w:ook	D:4m
w:op	NBeB
w:open	AB;k
w:opgezegd	>H<g
w:opnieuw	?C7q
w:opzeg	dLA?
w:opzegg	_J>J
w:opzeggen	k>:<
w:opzegtermijn	M3>a
w:or	cWI=
w:other	aA;E
w:otro	[5RJ
w:ou	Dk,G
w:oud	JJ8i
w:our	2RMa
w:out	G7Ga
w:ouvrabl	A;Bj
w:ouvré	F19o
w:over	OS9X
w:overeenkomst	GGe@
w:overmaken	MbN?
w:p	@GS]
w:paga	_/?Y
w:pagamento	6b;I
w:pagar	Hm;6
w:pago	<K<a
w:paid	>V8V
w:paiement	=N<X
w:par	eMV8
w:para	aa6D
w:park	:?Ap
w:part	Z<GP
w:parte	U6XK
w:partei	VaGA
w:parti	WA=U
w:partir	BJDa
w:partire	HAEa
w:parviendra	D?Ih
w:pas	I,Cf
w:pasado	B>R[
w:pass	K=Fh
w:passé	Dd:L
w:payable	HvD)
w:payment	AW;S
w:pendant	;5Dm
w:per	a*HU
w:periode	^H@N
w:periodo	^@UE
w:permanencia	1@fK
w:pero	=:Ka
w:person	>KFe
w:petit	IE7g
w:peut	9/9|
w:piano	<>;l
w:più	>^BR
w:plan	QS;U
w:plazo	FLn9
w:please	Np=8
w:plus	E=?g
w:podrá	I4@h
w:poli	Y>XI
w:por	i;U<
w:porque	^bX5
w:possibile	BLIa
w:possible	;FAl
w:possono	>AGe
w:posto	P_5F
w:potenza	LAHe
w:pratica	JCIb
w:preaviso	f;6D
w:preavviso	a>AE
w:premie	E69n
w:premium	:BOa
w:première	FDFa
w:prend	HCHe
w:presentar	F9@m
w:presente	3s29
w:previo	a<?H
w:prezzo	8EKc
w:price	9ILa
w:prij	aJCE
w:prima	V:?U
w:primero	C>;m
w:primo	Z8;[
w:prior	]I>O
w:prorogato	UJ8]
w:prorrogado	XJa>
w:prossima	bEBC
w:provider	CIEd
w:provision	?QHW
w:prueba	G?SX
w:préavi	n..D
w:présent	F?N_
w:présente	KmK2
w:prévenir	4FCn
w:próximo	Sd[5
w:ps	ACi;
w:pued	5A@p
w:puede	6H7m
w:puis	?TSN
w:put	?X9S
w:può	2L>i
w:période	:>]U
w:qr	LjL6
w:qualsiasi	9JHg
w:quando	3X:]
w:que	K8N]
w:queda	G-ZS
w:qui	fZP4
w:quien	bGDB
w:quindi	:X5V
w:quota	Wa>G
w:qué	>EST
w:raccomandata	ZWL@
w:rappel	8T@W
w:rata	@BDg
w:rate	V7XJ
w:rather	eMH<
w:reach	OQ?U
w:read	BGEa
w:recedere	ABBd
w:recepción	KcCA
w:rechnung	9hB?
w:rechnungsdatum	KlF4
w:rechtzeitig	:GEi
w:recibo	:b3M
w:reclami	I?Ea
w:recommandé	gNE<
w:recommandée	kFO2
w:reconduction	N>QT
w:reconduite	WGa9
w:record	PJ<a
w:recour	F>Ie
w:reken	aaU6
w:rekenen	?XKO
w:remain	VJ?T
w:remboursement	K:Ig
w:remplacé	GB8n
w:rendez	??Ih
w:rendu	?9Fk
w:renewal	5N=n
w:renouvelle	eK_2
w:renouvelé	TJ8W
w:renovación	R@@V
w:rent	?O;f
w:rental	IBBa
w:renueva	eGW;
w:repart	aIPD
w:report	B9Hk
w:reposición	N3Fc
w:rest	9DXQ
w:resta	?D:p
w:reste	E<Cj
w:return	M3Ak
w:richiesta	?8Cm
w:ricorso	I5Bp
w:rien	85Bn
w:right	@a=F
w:rinnovo	L@aM
w:rinuncia	iLF9
w:ritardo	K=Dj
w:ritiro	a6BO
w:ruht	IDLb
w:rule	OD@[
w:runs	^EW>
w:règlement	VXW<
w:réception	NU8U
w:réclamation	G:Dk
w:régler	BbCA
w:réponse	ICDd
w:résiliation	m??7
w:s	f5Z<
w:sa	QM@S
w:sagt	eLJ<
w:saisir	KC>g
w:same	cF3M
w:sans	3IFh
w:sauf	b<ND
w:save	HJEa
w:scade	RDh7
w:scadenza	V5RO
w:schade	F=Dh
w:schreiben	GfC?
w:schriftelijk	s2>9
w:schriftlich	^@TC
w:scritta	IaV>
w:se	X<VJ
w:sein	aA;S
w:seit	C>@n
w:send	GU?U
w:sera	KF'k
w:service	N@<a
w:servicio	TN9S
w:shall	LH@]
w:sich	U3RV
w:sie	YG7V
w:siempre	=;Bl
w:siguient	:[<M
w:siguiente	Q?<a
w:since	E<;n
w:sind	>FUY
w:siniestro	C8:l
w:six	UL]@
w:so	Z7GR
w:socio	bHV<
w:soin	K9Hh
w:soit	VaT8
w:sola	?WHP
w:solito	H;;l
w:solo	_:RD
w:somme	A_W@
w:son	]+:V
w:sono	5P_F
w:sonst	]V;D
w:sont	<Z8T
w:sous	MS8V
w:souscrit	JMaA
w:später	BIEc
w:staat	XB:a
w:stand	F=?i
w:standard	cGI@
w:statt	D3TZ
w:stesse	aMEC
w:still	HE<j
w:stillschweigend	aK=I
w:stilzwijgend	aFQD
w:stoppen	aBX;
w:stuurt	c<CF
w:su	K@VT
w:sua	aC_>
w:subject	D>7k
w:suffit	aGIB
w:sul	hB3J
w:suo	TB6d
w:superada	HG8h
w:sur	OC5c
w:sus	KD?]
w:suspenso	E?Hi
w:tag	EKEb
w:take	<*Nx
w:tard	NU.X
w:tardar	GC>b
w:tarif	RA:^
w:tarjeta	KGaA
w:tauschen	HCJd
w:tegen	[>4U
w:tegenbericht	ZJ@P
w:telken	Z@KL
w:tell	K6Ae
w:tempo	5UL[
w:ten	HO9^
w:tenemo	AHDe
w:tenzij	a>?K
w:term	JGp4
w:terme	aA[?
w:termijn	e>PC
w:termina	<9TW
w:terminate	<JKc
w:terug	F;Bj
w:tevoren	X83R
w:textform	^C9R
w:than	E=7n
w:thank	KI?f
w:the	K<Qa
w:them	GGHb
w:there	Ua;J
w:there's	BMEd
w:they	a91J
w:this	7ZOR
w:ti	>F<k
w:tien	A?ZL
w:tiene	3FO_
w:time	KZ3R
w:toch	M<Ad
w:told	:B?j
w:tomador	TH<S
w:ton	XCc9
w:tous	K?Dh
w:tout	=26w
w:toute	Y8WG
w:transcurrido	Ka;M
w:tras	[9BU
w:trascorsi	D3@q
w:treinta	Z?AP
w:tribunal	HO=]
w:tu	R7^F
w:tutto	V4NU
w:término	_Ba<
w:u	=ZWI
w:uit	=>Ma
w:uiterlijk	TH?V
w:un	bU?B
w:una	G;M_
w:und	VCaA
w:under	<DXT
w:unles	rIE4
w:unpaid	Ia=L
w:uns	i.IE
w:unter	h>E=
w:us	U::a
w:use	CIGf
w:uso	IBf>
w:uw	N.N^
w:va	a9>V
w:vale	:RZJ
w:van	aQKA
w:vanaf	LQ1[
w:vanno	S=>c
w:vanzelf	=>k8
w:vast	@=aG
w:vencimiento	ae,>
w:vengono	GABg
w:verhuurder	6HCk
w:verlengd	bCQ>
w:verlengen	<IVU
w:verlängerung	>C6l
w:versement	@_CF
w:verser	HuD*
w:versé	C8Fi
w:vertragsende	QB@a
w:verzug	@YJO
w:vi	XT]:
w:viene	X:9a
w:vigencia	QAi7
w:vigente	:CWV
w:vigueur	JI@b
w:vincolo	?EZL
w:visit	<FFi
w:vol	Y8SS
w:voldoen	OkN5
w:volta	=G8p
w:vom	H+Qf
w:voor	R/aL
w:vooraf	JR9[
w:voorhand	gA:B
w:voortgezet	SH3_
w:vorher	N1D[
w:vos	N0Af
w:votre	[.cA
w:vraagt	>6Eq
w:vuole	gBP7
w:vóór	QJ8^
w:wait	YH:U
w:want	iE<;
w:warn	OD@Z
w:warranty	KCAe
w:was	85Q]
w:we	T76a
w:we'll	2UaM
w:weer	L<Ca
w:weiter	K@Ia
w:weitere	MH@_
w:wenn	ZO:P
w:wer	Q<8X
w:werden	9O=d
w:weten	Q69Y
w:where	NJ?a
w:which	E<P_
w:who	c[;=
w:wie	SK,Y
w:wij	:PHa
w:will	=NIb
w:winter	ZIf7
w:wir	@^9X
w:with	?GNa
w:within	:U<[
w:without	BW<Y
w:wollen	fII:
w:worden	M.4m
w:would	NI>Z
w:writ	a;LF
w:written	eC<E
w:wurde	NBaC
w:während	KBGd
w:x	>H1g
w:y	L@]M
w:ya	M6LZ
w:year	s@K2
w:you	A<U_
w:you're	MAaD
w:your	M?aH
w:zahlung	@ZHL
w:zeggen	SW6O
w:zelf	F>Hb
w:zich	M<<e
w:zij	TJ9W
w:zijn	U^5H
w:zit	RBb>
w:zonder	KE9b
w:zu	0]3Y
w:zugang	=e>A
w:zum	rK7:
w:zur	8D>h
w:{x}	Q:jC
w:¤	/SNZ
w:à	Y];H
w:ça	MW?Z
w:è	G:Ia
w:écrit	R8TP
w:été	21][
w:être	G/Au
w:überweisen	<cJB`,
};
