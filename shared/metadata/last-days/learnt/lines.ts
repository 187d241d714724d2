// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LINE_TABLE: LearntTable = {
  scale: 0.06532,
  lines: `!	J?Ia
! !	9B0r
! _ #	eH6D
! _ wessl	WHU?
! _ ¤	:HT[
! dachdeckerei	WHU?
! dachdeckerei wessl	WHU?
! ¤	_?3R
! ¤ #	gI7A
! è	DEj8
#	PDDf
# !	<KEf
# #	WI?V
# # #	[?;Y
# # %	?I:l
# # :	I:TW
# # ;	=I6o
# # ?	IM6k
# # account	Bc:F
# # acompte	AGe>
# # al	II5j
# # amount	BLAc
# # apr	>LOb
# # april	bB>A
# # au	>BSZ
# # b	BILa
# # balance	)Caa
# # betaalwijze	jLI6
# # betalen	@OIa
# # by	C^?G
# # cash	_D:D
# # chq	UEc0
# # con	IM8d
# # cover	aM;H
# # cuota	8??l
# # da	DMa=
# # days	4DJl
# # debe	HGe8
# # dec	8K@j
# # del	?>7p
# # dernier	HM@c
# # do	_I;U
# # du	=9:p
# # e	>K@f
# # el	EH@_
# # en	XB@M
# # ersetzt	Fa?F
# # est	DP9_
# # eur	0=g@
# # f	>D@g
# # feb	.MEr
# # grazie	1H^]
# # h	=JGg
# # importo	:EDh
# # instalment	<LIh
# # is	RC7]
# # jan	6MFm
# # june	9JAf
# # kr	3JNn
# # kwh	EJFd
# # las	ZL=K
# # last	YI>K
# # m	CMEc
# # mandate	mK66
# # march	hD@:
# # may	=NId
# # merci	@LN]
# # mode	iFC8
# # month	:NCg
# # no	Ka>F
# # non	a?4_
# # not	:JOX
# # op	^H=F
# # openstaand	6aZ=
# # or	?JAd
# # pagare	AGaK
# # pague	G@aC
# # par	J@XP
# # patient	aJS@
# # pay	=K^L
# # per	GH@c
# # periodo	?LJf
# # please	@EO]
# # por	dJM7
# # pour	Q[=Q
# # prima	=DS[
# # prime	A=dC
# # prélèvement	TH3R
# # période	BNMa
# # quote	JMb>
# # rata	;NIf
# # saldo	[B9T
# # se	aA7V
# # second	CMIa
# # solde	>XBa
# # t	;G?m
# # te	VL;W
# # this	JbB>
# # ticket	?L^L
# # tot	EJHa
# # total	CGDb
# # u	<HAh
# # uhr	5FBj
# # und	<NDh
# # uur	O;A]
# # van	JE4l
# # vervaldag	BJAa
# # vom	C?2k
# # we	DJCc
# # will	AKJa
# # wordt	aF9D
# # zahlbar	=MAe
# # zero	,HAt
# # ¤	f>'L
# # è	@bY0
# % #	CI?h
# % :	=CFc
# % a	<>_S
# % by	FNJa
# % d'escompte	CI@b
# % de	8C[Q
# % del	@Kh8
# % den	;Mf<
# % der	MEf8
# % des	CDh4
# % la	9Fj8
# % mehrwertsteuer	FB@f
# % mwst	EGDe
# % of	E@k6
# % on	;G]Q
# % over	KK@^
# % p	KL>b
# % par	fF2J
# % penalty	?H?k
# % per	?ASU
# % por	^BZ2
# % receiv	?OJa
# % resto	9@k7
# % skonto	>DUQ
# % totale	CWR7
# % van	GFa>
# % you	VKZ/
# % zu	GFi8
# % à	EMBa
# :	a:JO
# : #	a<(]
# : :	ANAf
# : addebito	aNBB
# : al	[FJ=
# : balance	NJc2
# : cambio	rF1/
# : change	mF26
# : da	?Gn0
# : declin	AL;f
# : entregado	>>n2
# : gracia	=Oe?
# : le	AM@b
# : less	YKO=
# : n	>MMe
# : nog	NM[7
# : nous	AKaD
# : office	FKAa
# : online	^Na2
# : open	ZJS,
# : pagato	QGX;
# : paiement	WGP<
# : payment	aJW;
# : please	@Kf;
# : recibido	OE]2
# : rendu	hD=8
# : residuo	aGN>
# : resta	[KR8
# : resteert	[FJ=
# : resto	qG&7
# : saldo	bMH<
# : solde	hJ5B
# : somme	ZLP=
# : su	:OcK
# : versamento	8cQ6
# : you	KNa@
# : ¤	NE?^
# ;	?L8n
# ; le	fO?A
# ; please	G[?R
# ; the	<JRW
# ?	EIBd
# _ #	]B8c
# _ %	?I:l
# _ :	B@Gi
# _ ?	XH=P
# _ a	S5WO
# _ ab	GD3c
# _ abgebucht	aFQ;
# _ abgelehnt	9GUS
# _ abona	fJ8?
# _ abonnement	@JHc
# _ about	[N=M
# _ abril	X9@R
# _ abzug	?G9l
# _ acconto	4@jD
# _ account	8aML
# _ acompt	9LTa
# _ acompte	9EaH
# _ addebito	eF2D
# _ af	hIL8
# _ after	5IQ]
# _ agosto	^<OE
# _ al	?AU]
# _ alla	^?IC
# _ alle	AHDa
# _ alleen	AKaF
# _ als	EXe8
# _ am	Y20a
# _ amount	8NXW
# _ annullata	I^Q7
# _ annulé	M>^T
# _ ante	E=TV
# _ anterior	BMFa
# _ anual	FM>b
# _ aplicado	=MXT
# _ appel	=LHf
# _ appli	>DbO
# _ apr	>I@i
# _ april	aA6G
# _ aprè	]B2b
# _ arbeid	F>Cg
# _ are	N@[H
# _ as	Pc;@
# _ at	>J8q
# _ au	D:S[
# _ aucun	EaGA
# _ auf	=;YS
# _ aufgehoben	DdI3
# _ auto	9M@i
# _ automatico	eMF<
# _ automatique	HL;a
# _ automatische	ZN<a
# _ automático	FN=]
# _ autorizzata	_9L;
# _ avant	@;ZS
# _ avec	FK@a
# _ avril	eHE>
# _ b	;BBo
# _ balance	Hfa+
# _ bankgebühr	IJb>
# _ bar	;KaH
# _ be	bJ8N
# _ bedrag	?IBc
# _ been	TL]>
# _ begleichen	DFl1
# _ bei	2@eF
# _ beitrag	;HAe
# _ bekommen	SD9[
# _ belast	aN@I
# _ belastet	hA9=
# _ belastung	WJ[?
# _ bereit	=BGa
# _ betaald	9<Sg
# _ betaalt	]L8]
# _ betaalwijze	jLI6
# _ betalen	F@L_
# _ between	FMDa
# _ bij	;BSX
# _ bill	W<GO
# _ bin	>KL_
# _ binnen	<DaU
# _ bis	^;W?
# _ blijft	GLd;
# _ boete	IKc;
# _ brutto	@IaA
# _ btw	KG@^
# _ buchen	rE:0
# _ by	NTZ@
# _ c	?>;o
# _ cada	gLA<
# _ cambio	nA27
# _ cargo	WI0Z
# _ carta	_L>G
# _ cash	_D5F
# _ cet	H7dB
# _ cette	@aCL
# _ cfa	FJEa
# _ change	mF26
# _ chaque	ML]=
# _ charg	WA^?
# _ charge	PU4U
# _ che	FaFG
# _ chf	N?)g
# _ chq	UEc0
# _ chèque	EK6h
# _ claim	c=<@
# _ client	@KaH
# _ cliente	IK?b
# _ clos	<ZDP
# _ collect	aKEC
# _ come	eFQ<
# _ compresa	6EEm
# _ compte	=NHc
# _ consommation	@GCe
# _ conto	aH=E
# _ contributie	<IZa
# _ cool	GZQ@
# _ cost	ALHa
# _ cottag	DGGa
# _ courant	8F@i
# _ court	BKAa
# _ couvert	UA;U
# _ credit	aR@A
# _ cuota	,_CU
# _ d	d@4R
# _ d'escompte	CI@b
# _ da	6NcJ
# _ daarna	FL9h
# _ damit	aG?E
# _ dan	GJ@b
# _ das	QH;Y
# _ date	PI:^
# _ days	1?At
# _ dd	RL_=
# _ debit	U[8L
# _ dec	GF<c
# _ december	<HBf
# _ declin	*@o>
# _ del	84Oh
# _ della	=KUS
# _ den	/KUa
# _ deposit	AI5k
# _ der	>4Na
# _ dernier	DM;i
# _ dernière	>G^J
# _ des	7=Ta
# _ desde	YI[@
# _ deuda	@Y;a
# _ di	XN?P
# _ diciembre	<C>j
# _ die	8JO]
# _ diferencia	:LdJ
# _ differenza	9Mg<
# _ direct	jL:;
# _ discount	9k/=
# _ do	]H:a
# _ domiciliër	bMG?
# _ door	:EBf
# _ dopo	A@YL
# _ dovuto	TX:J
# _ du	<5Hi
# _ due	M;[J
# _ durch	U;aF
# _ dès	=IaG
# _ débit	c?Q=
# _ débité	hJ<>
# _ déduit	>>P[
# _ día	DFCb
# _ e	LT)m
# _ each	HJ?b
# _ een	CD>c
# _ ein	c?:I
# _ ella's	XL]>
# _ emitida	EHGa
# _ en	J=J_
# _ ending	xI4*
# _ enero	YH8U
# _ enfant	=cH>
# _ ensuite	GLBa
# _ enthalten	<@9i
# _ entregado	==l<
# _ entro	;FL]
# _ erhalten	P>i5
# _ ersetzt	:Y8_
# _ est	;;_S
# _ esta	6iP3
# _ este	FX>[
# _ estg	HJ>b
# _ et	Z]8J
# _ eur	(.eK
# _ euro	_A?J
# _ every	?KeB
# _ exigible	UD<S
# _ f	A<If
# _ faccia	lF5=
# _ factura	WX8W
# _ facture	2EJi
# _ factuur	^1RF
# _ factuurdatum	@LEb
# _ falta	6GcL
# _ fattura	@?>e
# _ febrero	^F2S
# _ february	c@CB
# _ fecha	TK6Y
# _ fehlt	CFCb
# _ fin	=JaH
# _ fine	4De@
# _ first	VC>R
# _ for	H8Y[
# _ forfait	=LBf
# _ forma	kKA6
# _ fr	CCBb
# _ frai	;B9l
# _ from	_D=J
# _ full	VTT:
# _ further	lB:;
# _ fällig	a:EL
# _ février	VG9V
# _ für	aG.]
# _ gaat	SL;]
# _ gas	CGCg
# _ gasto	28XR
# _ geen	SA;]
# _ gelöscht	KbG9
# _ genoeg	bNAA
# _ gesamt	?IEc
# _ gestorneerd	BKBa
# _ geweigerd	6IXW
# _ geïncasseerd	cK;D
# _ già	/cAY
# _ gracia	DDi>
# _ grazie	5GaP
# _ h	UF8[
# _ ha	:CYZ
# _ haben	5WbB
# _ haga	eGF9
# _ hard	cLI>
# _ has	;_KL
# _ hasta	BKDf
# _ have	6DQi
# _ heathrow	?KGa
# _ hebt	TL:V
# _ het	UD4a
# _ hiermit	HIb8
# _ hold	FNFb
# _ holen	aMD>
# _ house	GD?b
# _ hábil	BK>c
# _ i	>F7k
# _ ich	Q@<_
# _ id	bI8D
# _ ihnen	aE;I
# _ ihr	LD<_
# _ ihre	DI;f
# _ ihrem	WI8R
# _ il	O4Ea
# _ ils	DBh8
# _ im	Q>a?
# _ impayé	@Ja?
# _ importe	=IFe
# _ importo	?8Tb
# _ in	K4Ka
# _ incasso	^A4R
# _ includ	FM<f
# _ incluido	FJAa
# _ ingetrokken	6ac4
# _ inkl	EEAb
# _ insoluto	3FCk
# _ instalment	0a4X
# _ insurance	=NEf
# _ invoice	aWM;
# _ is	4UaM
# _ isapre	aK<L
# _ issu	>TIZ
# _ ist	=KN^
# _ iva	aA5N
# _ jan	;JBm
# _ january	HD>a
# _ je	1CJl
# _ jour	DLCd
# _ juillet	DKEa
# _ july	=K=h
# _ june	SI<Z
# _ juni	>MaP
# _ junio	TWS@
# _ jusqu'au	BL>f
# _ karte	a>T3
# _ keine	GfG9
# _ komt	I[N?
# _ kosten	/RaM
# _ kr	3JNn
# _ ksh	ALLa
# _ kwartaal	@Hd?
# _ kwh	@E>k
# _ l	GBBe
# _ l'importo	C@f<
# _ la	=GDf
# _ lane	?HBj
# _ las	XJ<O
# _ laste	;JGf
# _ lastschrift	ME:Z
# _ late	ILDa
# _ le	a-IS
# _ leave	cIAD
# _ lectura	AJ@h
# _ ligne	KM?_
# _ livré	ALEd
# _ los	7BeO
# _ m	:DaL
# _ maak	@N_G
# _ maaltijden	;JcD
# _ mag	>GNa
# _ mahnkosten	?I>e
# _ mai	8IZS
# _ make	GNaC
# _ mandate	nDK1
# _ mandato	dJB?
# _ march	nA<6
# _ may	SJ>W
# _ mayo	X[F@
# _ mededel	EMJa
# _ mehr	8CP]
# _ mehrwertsteuer	FB@f
# _ mei	7HeC
# _ mensualité	aNU=
# _ mese	^IP>
# _ met	7IJb
# _ miete	:LSa
# _ mill	BKLa
# _ mislukt	<GCb
# _ mode	iEA8
# _ moet	BKj5
# _ mois	aHM7
# _ monatlich	<JbB
# _ money	@ZEN
# _ montant	ND7]
# _ muss	GMBa
# _ mwst	DGAg
# _ möglich	YKd7
# _ n	[;?T
# _ n'a	;H_Q
# _ na	@J/s
# _ nach	]H4X
# _ nachzahlung	7GGd
# _ namur	BKJa
# _ natural	@DOW
# _ ne	<Qc5
# _ nebst	KI?b
# _ neu	I<dB
# _ new	9Dq7
# _ niet	:aMN
# _ no	Ck5F
# _ noch	M9Ja
# _ non	PV4^
# _ none	EJIa
# _ nostro	DNi6
# _ nota	Dc8I
# _ noth	Aa?J
# _ notice	KCaD
# _ nov	?FGa
# _ novembre	GKGa
# _ now	1<iD
# _ o	CI4k
# _ octubre	aIH<
# _ oder	WD6O
# _ off	aE<M
# _ office	@HAd
# _ ohne	IG+q
# _ oltre	NN<e
# _ om	AH>g
# _ on	Z?HQ
# _ onderhoud	cMF<
# _ one	Ha>E
# _ online	aMb3
# _ ons	CN@d
# _ op	S5%g
# _ openstaand	,e[:
# _ opnieuw	^J>L
# _ order	jL3@
# _ ore	MI@a
# _ otherwise	ENFa
# _ ou	[M<P
# _ our	?DJa
# _ out	RS8Q
# _ outstand	<E_E
# _ overmaken	@I^I
# _ owing	WE=S
# _ p	FI=e
# _ pagabile	DFh;
# _ pagado	7MAj
# _ pagamento	kHL4
# _ pagar	7GVb
# _ pagare	2NZW
# _ pagata	YLU7
# _ pagati	2MhA
# _ pago	_@2K
# _ pagopa	CK=c
# _ pague	GDaC
# _ paid	=GMe
# _ par	]:7V
# _ para	38Dh
# _ park	DMHa
# _ part	]C7W
# _ past	EI;f
# _ pay	?<cN
# _ payable	3;V[
# _ paypal	fJD8
# _ penalty	=I?n
# _ pendient	,@hA
# _ per	<6Li
# _ plan	RJ>T
# _ plazo	@KBh
# _ please	EOaA
# _ plus	WH;[
# _ poi	AJ;f
# _ por	^7U@
# _ pour	OE7h
# _ preleveremo	eL;B
# _ premium	@CaG
# _ price	cKG>
# _ prima	5=TY
# _ prime	A=dD
# _ pro	=a<Q
# _ property	AIFb
# _ prossima	5LhA
# _ provision	<E?k
# _ prélevé	eLB;
# _ prélevée	dM@?
# _ prélèvement	AD-f
# _ prévu	TB9S
# _ próxima	5KeC
# _ période	BNMa
# _ quarter	RL8_
# _ que	=ZCa
# _ queda	E9ZQ
# _ questa	PYP<
# _ quota	3X^F
# _ quote	JMa?
# _ r	;FFh
# _ rata	RE9S
# _ rate	=J@i
# _ read	6GLm
# _ rechnung	<@Fc
# _ recibido	OEa4
# _ recibo	XGc;
# _ refus	=MUW
# _ rejeté	;FJa
# _ reken	8FdQ
# _ remain	Cf9<
# _ rendu	hC=9
# _ rent	9NEj
# _ residuo	V?PK
# _ rest	?AdE
# _ resta	VGX;
# _ restano	7Hj=
# _ restant	lL1N
# _ restbetrag	_EI>
# _ resteert	XCO<
# _ restent	?GUU
# _ resto	a?^0
# _ retenue	aLF=
# _ rise	CJLa
# _ risico	?M^J
# _ risulta	DMAa
# _ row	?DIg
# _ rs	9@h<
# _ règlement	bL?C
# _ s	DE6h
# _ saldo	Q:YC
# _ sans	>EUX
# _ sarà	bI=N
# _ scadenza	:HXa
# _ schadevergoed	<59j
# _ schriftelijk	MH<d
# _ sdd	?L^V
# _ se	X;7^
# _ second	ALGa
# _ seconda	@MGa
# _ segunda	EDBd
# _ segundo	BJCa
# _ semestre	:H@k
# _ senza	II@a
# _ septiembre	dL8J
# _ sera	oJ99
# _ seront	fM=@
# _ si	RI,d
# _ sich	Ob9H
# _ since	@MaC
# _ sind	AJ;f
# _ skonto	>DUQ
# _ so	BOFa
# _ solde	R8OT
# _ sont	II=a
# _ sous	FKCa
# _ spätesten	CMEb
# _ st	@KJd
# _ staan	GCf<
# _ staat	CIAc
# _ stand	<IFd
# _ stato	XFV8
# _ still	:EBi
# _ storten	FL<c
# _ street	?DCf
# _ student	*InE
# _ su	K?4h
# _ sulla	bK@?
# _ suma	9JaJ
# _ summe	CFHa
# _ suo	UFa;
# _ t	9G?g
# _ ta	BMKa
# _ take	DN>f
# _ tarjeta	=K;g
# _ taxe	aD@E
# _ te	&PaO
# _ telt	FN@a
# _ ten	;ICi
# _ term	DMIa
# _ teruggeleverd	FJaB
# _ that	HMDd
# _ the	SH?]
# _ then	OE>Y
# _ there	S5XH
# _ through	UN=U
# _ ticket	7AN_
# _ tier	<H@e
# _ top	kJ<4
# _ tornato	7Jg@
# _ tot	N@PU
# _ total	/S9r
# _ totale	9?bV
# _ toujour	MHi7
# _ tps	AGEb
# _ trimestre	AJAc
# _ ttc	OE?]
# _ tva	BJFa
# _ tvq	BHFa
# _ twee	DMCa
# _ tweede	TL>R
# _ u	0>hO
# _ uhr	0EBn
# _ uitgevoerd	9@cH
# _ un	GL7j
# _ und	AG9h
# _ unpaid	4>dE
# _ ust	DGDa
# _ uur	O;A]
# _ uw	O<NR
# _ v	8UKT
# _ van	h=HH
# _ vanzelf	iNI5
# _ vence	>FbF
# _ vencimiento	(G7t
# _ verbleibende	ADl5
# _ verrechnet	NCb8
# _ verrekend	>Eh:
# _ versamento	3cND
# _ versare	34bP
# _ versato	gO7G
# _ versement	/C9v
# _ versicherungsteuer	DJHa
# _ vervaldag	<H?f
# _ vervaldatum	[L:M
# _ vervallen	eD9G
# _ via	]C2R
# _ vidange	=KDa
# _ vielen	8K_L
# _ visa	lJ77
# _ visit	@HJc
# _ visita	<IFc
# _ voldoen	8JK_
# _ volgende	6KgD
# _ vom	F9e=
# _ von	CBi=
# _ voor	O=aA
# _ vorher	IEa@
# _ vos	>G>f
# _ votre	a?EK
# _ vto	0H?n
# _ vóór	IK8i
# _ waarvoor	AKb7
# _ was	F>]T
# _ water	?MIe
# _ we'll	DJBd
# _ week	aHW=
# _ weer	ZF@R
# _ were	;I]L
# _ which	3=cQ
# _ wij	Y]6M
# _ wir	Zg&F
# _ wird	R^-Q
# _ wordt	X>[D
# _ x	HH>e
# _ xx	:HGh
# _ y	J<?b
# _ yard	IIGa
# _ year	:JVX
# _ zahlbar	1HXV
# _ zahlen	:GNZ
# _ zahlender	BLDa
# _ zahlung	6J<l
# _ zelf	@Hc?
# _ zero	h2"Z
# _ ziehen	dU@8
# _ zijn	9=XV
# _ zu	/5Qc
# _ zum	pD55
# _ ¤	e?:S
# _ º	Z>AK
# _ à	E?M^
# _ è	8YMW
# _ échue	?FGc
# _ échéance	H;WT
# _ último	?LGc
# _ über	?PD_
# _ überweisen	^H?T
# _ überweisung	eD<;
# a #	.A]Q
# a cuenta	9KW[
# a estg	HJ>b
# a m	AL@g
# a month	]JZ7
# a pagar	@JEb
# a saldo	J?a.
# a suo	PId<
# a week	aHX;
# aan	<M?g
# aanmaningskosten	IJ?b
# abgebucht	aLBC
# abgelaufen	3>YR
# abgelehnt	/Dj@
# abgelesen	EGKa
# abr	DI@e
# acconto	=K8i
# account	:a9U
# account #	CGBj
# acompte	8EbJ
# actual	DNIa
# addebito	YH=L
# addebito automatico	bMG=
# admin	CLHb
# administratiekosten	>E^J
# af	nB86
# afgeschreven	aKBK
# afschrijv	nIB2
# after	5GaI
# afvalstoffenheff	EKHa
# al	6GBt
# al #	:G;v
# al betaald	;NSX
# alla	>Ib@
# alle	>ICe
# alle #	BIFb
# altdorf	EFIa
# am	LH>a
# am #	dH=C
# amount	JG3h
# amount due	MK<c
# an	M@8e
# and	RO>W
# and #	<HGj
# and is	CKCd
# and it	>Ed@
# and the	ZF?P
# and we'll	ALJb
# and you	=a?K
# annual	CMHc
# annulé	LPV=
# ans	<A5n
# ante	DE8j
# ante del	GKAc
# août	W=a;
# août #	2F>o
# aplicada	F7h9
# appel	LJDa
# appli	86YY
# apr	_S/G
# apr #	VT?H
# apr :	cJ6F
# april #	Z>4T
# aprile	^MR?
# aprile #	EF6i
# are	7BZX
# assessment	?LBd
# at	>LAi
# at #	CNKb
# au	:BaV
# au #	@@YU
# auf	TX7T
# auf das	LJ@a
# aufgehoben	CaA@
# aug	XG?L
# aug #	XG?L
# august #	RD0]
# augustu	B=N]
# aus	@G8f
# ausgeglichen	dD:=
# autr	CLaC
# autr client	DNb?
# avril	J>?^
# avril #	GD8a
# avviso	Y@AO
# año	ALFa
# b	CV;[
# b #	CJMa
# back	ILAa
# bags	;EBh
# bal	*Ch=
# balance	M:SO
# balance due	ZF?W
# balance ¤	aMZ+
# bank	>KCg
# bar	f>6>
# base	=ILf
# bedrag	4A<n
# bei	9@.r
# beitrag	>?Fc
# belast	jB,=
# belastet	_F@D
# bereit	;EbB
# besten	eLA9
# besten dank	eLA9
# betaald	;M]a
# betaalwijze	qKI/
# betalen	=GOX
# betrag	9DSa
# bezahlt	^F;U
# bij	#CaT
# bij ons	DOCa
# bill	X@BL
# binnen	DJ@b
# bis	8VGY
# bis #	8XHV
# bitte	R<VR
# bitte nicht	dAAC
# blijft	B8j<
# blijft staan	GCf<
# bonifico	5HOd
# bridge	;KGh
# btw	?HEd
# bus	CIMa
# bus #	CIMa
# busines	JN@a
# by #	8JPa
# by card	CKaO
# by direct	aNEA
# c	9:7s
# c c	LKAa
# call	>U>^
# card	hJB:
# card ending	eLE<
# cargo	QF?W
# carta	cE<@
# cash	fCN:
# cash or	CNBe
# charg	eI3D
# charge	5aNO
# charge is	CbCC
# check	dJ6C
# chf	T>5W
# chf #	W@:P
# chq	UEc0
# chq #	UEc0
# clos	@CLf
# collection	aL?B
# come	lF6;
# comme	bH>C
# como	bF7Q
# con	M@:a
# con addebito	dME=
# consumo	=KKg
# contanti	gD?;
# copay	VLV?
# cost	>MIc
# could	>IbB
# could not	>Ic@
# cover	eE8F
# cover by	cM<C
# cr	;BSY
# cuota	8?=m
# cuota #	>FFf
# current	4H_O
# current charg	6J_M
# cvf	DBIa
# d	=>Ih
# da	'*jP
# da pagare	8@[S
# da versare	34bP
# dagen	@CIb
# dagen :	IN@a
# dagen na	EK8j
# dagen over	_JM?
# dan	FK?c
# dankend	,BhF
# dankend erhalten	/FiB
# dat	?M]R
# dated	Ag5?
# dated #	Ag5?
# day	?WFX
# day cool	GZQ@
# days	0VPX
# days #	FKCd
# days after	MK;f
# days and	C^U@
# days for	GK?a
# days in	LH:g
# days net	FM=c
# days to	MN?a
# de	^H;U
# de #	24Rk
# de abril	X9@R
# de agosto	^<OE
# de cada	cMBA
# de chaque	ML]=
# de diciembre	AC>g
# de enero	YH8U
# de febrero	aG2Q
# de junio	TWS@
# de mayo	X[F@
# de octubre	aIH<
# de rest	=JZO
# de septiembre	dL8J
# debit	mD>3
# debit #	eE@<
# dec	JE;a
# dec #	TE=S
# dec thank	INf7
# december	IJ2f
# december #	LE8d
# december and	@BHh
# declin	6>q.
# del	QQ5X
# del #	OU8R
# del mese	aIQ@
# den	=GCe
# denegada	;?k/
# deposit	=H@i
# dernier	GM@c
# dernière	UGa>
# des	dCF<
# dgn	dKI:
# dh	<C?h
# di	W;6_
# di #	WC8V
# dic	/F4z
# dic #	6I;q
# dicembre	AM=f
# dicembre #	JE?a
# dicembre quota	H]R6
# die	N4TU
# disdetta	;><f
# dm	<Xd;
# do	NU6a
# do not	bZ8<
# door	=EUT
# door u	EKj5
# dopo	5LeJ
# du	LM:d
# du #	5?4u
# du mois	^HP4
# due #	PI5^
# due by	MN7j
# due date	DNKa
# durch	gC:9
# débitée	n>17
# débitée de	dH=?
# déc	5IMm
# décembre	>EAl
# décembre #	=I7r
# décembre nous	Hd8B
# déduit	B=Db
# días	2=Pd
# días a	GN>c
# días de	JM>a
# días fecha	KN9g
# días hábil	BK>c
# días natural	@DOW
# días para	JL>a
# días y	KIb@
# e #	CGJa
# e del	IJCa
# e genoeg	bNAA
# e geïncasseerd	bL<E
# e mensualité	YOV@
# e semestre	BIBc
# e termijn	2LFp
# e versement	AE=h
# e échéance	b@V5
# each	=@XS
# each and	?L_I
# each month	TN@S
# each on	CPEa
# eigen	?M^J
# eigen risico	?M^J
# ein	[B3V
# eingezogen	gHC=
# einzug	mC?0
# el	Fd?H
# el #	BfE9
# emessa	ABFa
# emessa il	ABFa
# en	N88f
# en #	DGEb
# en moet	BKj3
# en ¤	=NcC
# encaissée	YFd4
# ene	PA6U
# ene #	SB;Q
# enero	FJCa
# entro	EI6k
# entro il	IJ=d
# er	H@J_
# er avril	eHE>
# er février	VG9V
# er janvier	@JFd
# er juillet	DKEa
# er karte	a>T3
# er mai	EL<e
# er trimestre	>LBe
# er versement	;LJg
# erlassen	DbB:
# ersetzt	?c2Z
# es	=K@e
# eseguito	dF6N
# est	<OJa
# estimat	=GFi
# et	L>SS
# et #	?JDe
# eur	@KQW
# eur #	^6)J
# eur :	aN?A
# eur au	IJi7
# eur fällig	9J5m
# eur le	aJBB
# eur tag	XJR=
# eur zahlbar	IO6j
# eur zu	EMEa
# eur zum	lG:5
# euro bitte	FMc>
# euro che	LbH8
# euro da	@E9g
# euro non	@c>F
# euro voor	WL_6
# exces	<IP[
# expirée	7Aj9
# extra	GLBb
# f	7_JK
# f #	Ie<;
# f cfa	FJEa
# factura	U?;a
# facture	:K>f
# factuur	:?Ah
# factuurdatum	BKEa
# fail	HNEa
# fail which	HNEa
# fall to	BNaC
# fattura	=[3Z
# favor	GDc@
# favor de	GDc@
# feb	QB3[
# feb #	MI2Z
# febbraio	aL*I
# febbraio #	Y?2S
# februar	XV@I
# februar von	bJC@
# februari	_@4Q
# februari #	V?)X
# februari en	<LCd
# february	ZJ8S
# february #	]I8O
# february and	7]DP
# fecha	ZH@K
# fecha de	[H?J
# fee	HCbB
# final	<AX]
# fine	FMDa
# first	JH8f
# folio	BKIa
# folio #	BKIa
# for #	^H[;
# for each	DMHa
# for ella's	XL]>
# for you	7JYU
# for your	?XDX
# for ¤	WJ>U
# forfait	ANEb
# forma	pIA0
# forma de	pIA0
# fr	VE:X
# fr #	VE:X
# frai	CD>g
# frai de	DEAe
# from #	9NaK
# full	?UBa
# fällig	UF0Y
# fällig am	XM8K
# fälligkeit	[K@O
# février	ZK)W
# février #	L@0c
# février et	Z^;9
# für	aC?M
# gaat	eKA@
# gaat op	dLB@
# gal	:GJh
# gb	>C@f
# gebühr	=@d?
# gen	CJBc
# gen #	DKFa
# gennaio	a=2R
# gennaio #	PE-]
# gesamt	=ILe
# geschlossen	GC<d
# geweigerd	5Dg>
# gewähren	NN?a
# gewähren wir	NN?a
# geïncasseerd	hJR0
# gg	:EEc
# giorni	:?XU
# giorni :	EN?a
# giorni al	HGc?
# giorni dalla	?EIa
# giorni data	EJb@
# giorni di	XJ9^
# giorni prima	KK<d
# giorni può	OO?a
# giugno	aa?7
# giugno #	^99H
# già	^@N:
# go	ZI>K
# goes	iI;?
# graag	@JaQ
# graag zelf	BLaD
# gracia	ZCT?
# grazie	1H^]
# grazie !	<NEf
# h	;A]]
# h #	;JVd
# h avant	I<p/
# ha	;D>k
# haben	7@Oa
# haben wir	7BR^
# has been	PM_>
# hasta	JLFa
# hat	@a<E
# have	dH@=
# hebben	5a9c
# hebben wij	8b;a
# heur	5_JD
# heur à	JFa>
# hier	Ca@I
# hkm	AHKa
# hoeft	DdD9
# hoeft niet	DdD9
# hoja	IDFc
# honorair	>DH_
# hora	F?bH
# hora a	MK>b
# hour	<=eH
# hour :	OHb?
# hrs	H7YT
# hst	DHGb
# i	VE<^
# iban	cKE@
# if	JLDb
# ihre	BE=c
# il	XB-a
# il #	aNKA
# importe	:GBj
# importo	Oa9K
# in	QP=a
# in #	<MCf
# in credit	f:E=
# in full	[[E;
# in the	ZJ@O
# incassata	gGW.
# incasseren	jC=;
# incasseren we	dFG=
# incasso	cB3F
# incassokosten	=FRR
# instalment	4IeB
# instalment #	;LJi
# insurance	CNGa
# interest	BLCg
# invoice	CH?g
# is	=?Ra
# is due	7DWT
# is for	E=o1
# is geweigerd	6IXW
# is nog	JK9e
# is now	=BXP
# is open	=Le=
# is paid	NN;d
# is still	DEDb
# is ¤	EMDa
# issu	Ea?L
# ist	9KTT
# ist noch	G?VN
# iva	aC9I
# iva #	AKLe
# j	_H>F
# jaar	;H:m
# jahre	G>:g
# jan	T=QO
# jan #	[@b?
# jan :	6A7o
# januar	DbX3
# januari	UE+a
# januari #	TA:X
# januari de	>MIa
# januari van	cLC?
# january	SI>Y
# january #	YG;Y
# january please	@HZO
# janv	^H<G
# janvier	c?7P
# janvier #	UB*Z
# janvier et	gME:
# janvier pour	R?a>
# jour	(F2|
# jour :	=Mc@
# jour aprè	IM:f
# jour de	JA>i
# juillet #	CMDb
# juin #	MD9a
# jul	7EYZ
# jul #	<HDe
# juli	V0RJ
# juli :	;H8i
# july	@DUY
# july #	>H:r
# jun	oB:4
# june #	?Q0o
# june and	SKa:
# juni	[U[1
# juni #	Q86]
# juni :	C3^I
# juni tot	HFa@
# k	9?@j
# kassenzeichen	@]GK
# kd	CFFb
# kg	5A@i
# kl	<GDj
# km	=E>l
# km h	FHDc
# komt	AcH<
# konden	?KPX
# kontant	]BZ1
# kort	>CaG
# kort per	@LdA
# kosten	?CAf
# kr	Q?:Z
# kr #	_K=C
# kr by	AMOa
# ksh	=OOc
# ksh #	=OOc
# kva	E>Ec
# kw	BEAf
# kwh	<DIh
# kwh :	GJDa
# kwh teruggeleverd	FJaB
# kwijt	Cf7<
# kč	9EJk
# l	3a.k
# l #	=d2R
# la	WA?W
# labour	BGHb
# las	VI:S
# las #	ZL=K
# last	SJ?T
# late	;FRW
# late payment	INaB
# le	Sa=B
# le #	Dc;?
# leav	aIS=
# leav your	aMED
# lectura	EKJa
# left	Z@NH
# left to	NC^<
# less your	T@T7
# lesson	9HAk
# letter	AGFc
# liter	@CCg
# litr	:G@m
# loopt	cNF=
# luglio	=E_Q
# m	FBIc
# m #	3K@v
# m :	:HbB
# maanden ;	AMb@
# maart #	R<DV
# maart is	B:bD
# maggio	Y]?D
# maggio #	TA?P
# mahngebühr	BI?c
# mahnspesen	AJAa
# mahnung	7Av)
# mai #	H40c
# mai bezahlt	aFM>
# mai merci	aK>J
# mai solde	R6ZB
# mandat	dIF=
# mandate	mK66
# mar	V=KP
# mar #	V>PM
# march	X@NM
# march :	SM4a
# mars	CS@]
# mars #	L>2g
# marzo	d1IC
# marzo #	Y@6N
# matrícula	KM=d
# may	_[G;
# may #	Q=%i
# may please	_MO8
# mc	BDBh
# mei	_T=A
# mei #	6>@r
# mei betaald	W<S7
# mei is	?KcF
# mei van	aMDJ
# member	BNMa
# mensualidad	9E]M
# mese	DB;b
# mesi	B?-o
# met	^L@H
# method	qKF/
# mg	CEBd
# mg l	DHBb
# mile	f:<A
# mileage	CIIa
# min	0DEs
# minimum	AJ>g
# minimum payment	IM?b
# mit	VJ9Z
# mit #	RN?^
# mm	@@Dd
# mode	oEB2
# mois	/>Ra
# mois :	@E_F
# montant	MI@Y
# month	6BTa
# month ¤	8L7m
# mxn	hH:<
# märz	ADiC
# n #	aKFB
# n'a	AGd@
# n'a pas	AGd@
# nacht	F>d>
# nd installment	YLT?
# nd part	<NNe
# net	?KCf
# netto	7IMa
# new	3>aS
# new balance	<@aI
# new charg	?OVO
# next	e?=A
# next charge	aMEA
# nicht	29bY
# nicht mehr	:FaQ
# nicht von	BKh/
# niet van	>He>
# night	Z7QJ
# no	da%@
# no balance	Zb:5
# no haga	eGF9
# noch	PA;e
# noch zu	?HRa
# nog	7=Id
# nog niet	KC7h
# nog open	KN?b
# nog te	9FaL
# non faccia	lF5=
# non è	EC;e
# not	:FRW
# not cover	9Kn5
# nota	@b9N
# noth	i_91
# noth further	cDAC
# notice	HI4m
# notice of	KK6j
# nov	2S/i
# nov #	.U2d
# november	BC0s
# november #	?I<o
# novembre #	><3r
# nr	@ACe
# nr #	@ACe
# o	FEBb
# occupanti	DJIa
# oct	HHBb
# october #	9HCk
# octobre #	SC5X
# octobre :	]I@I
# of	:?[a
# of #	B@YS
# of this	BNh9
# of which	FO>b
# of your	O@KX
# of ¤	CLGa
# offen	T>[A
# ohne	>F<k
# ohne abzug	GI=f
# oktober	AALa
# oktober #	>EFb
# om	CJBb
# om #	EJEa
# omstreek	eFI<
# on	gVB:
# on account	9IbL
# on or	kJ@;
# on the	XD6Y
# on we	aOLA
# ontvangen	G<k1
# op	[6SE
# op #	a=U=
# open ¤	PHa8
# openstaand	6aZ=
# openstaand ¤	6aZ=
# operación	W?O:
# oppure	JL?c
# or	CJ7m
# ore	=:Pc
# ore #	HIAa
# ottobre	?DaP
# ottobre #	AF?b
# outstand	8BO[
# over	I;dB
# over te	EMAb
# owner	VLU>
# owner to	VMU=
# p	>GIc
# paga	eFa4
# pagamento	dCW7
# pagamento a	4FfB
# pagare	AGaK
# pagare con	@Hj3
# pago	YF6T
# pague	=?fA
# pague ante	I@d;
# paid	7LLe
# par	K?TR
# par carte	OMc:
# par chèque	TM?Y
# para	BD=c
# part	FM@a
# patient	R=VH
# patient balance	9EX[
# pay	9KQ^
# pay by	GNFa
# payable by	aIX9
# payable jusqu'au	EM@b
# payment	YF,T
# payment due	6H:u
# payment of	:ODg
# payment plan	BM@b
# penalty	CG>d
# per	59Jh
# per il	6@h<
# periodo	7J>r
# pers	BEEd
# personn	DHGa
# please pay	C?ZS
# plus	FF;d
# pm	;IFn
# point	=JEc
# por	OSb6
# por pagar	@MbC
# pour	VZ;M
# previou	BKIc
# previou balance	BKIc
# prima	:DS]
# prime	?=dC
# prélèvement	[G3L
# prélèvement automatique	GM<a
# prélèvement le	hLF6
# punto	aCDE
# période	BNMa
# qm	>@Ed
# que	L@Ea
# quota	5CUa
# r	:GAk
# r #	=JDg
# rang	AGCc
# rata	2MEp
# rate	5I_J
# rd part	<NNf
# re	3@aN
# recargo	DFIa
# receiv #	QJa=
# rechazada	9Fj:
# rechnungsbetrag	2EAk
# recibo	+;fF
# refund	[LO7
# refusée	:=i9
# rejeté	=K;e
# remain	^YE@
# remain balance	gM=D
# remainder	BJh:
# remit	KKa?
# rent	>NBi
# repa	CFCb
# residuo ¤	YJS;
# rest	Q8UI
# rest :	9MXU
# rest ¤	^GI;
# resta	aBO@
# resta ¤	aIY1
# restant	B?bD
# restant ¤	CEc<
# restbetrag	E8^S
# restbetrag #	2=m?
# restbetrag zero	lI5B
# resteert	2GfR
# resteert ¤	3GnB
# resto	NBaC
# return	0BdG
# return unpaid	6Hj8
# revenu	@Ja?
# revenu impayé	@Ja?
# reçu	s@-6
# ricevuto	a?N2
# rioolheff	BLLb
# rp	GKGa
# rue	CG@e
# s	=FBf
# saldo	R:,o
# samen	@IFa
# scadenza	W?ET
# scadenza #	>Ia]
# scaduta	/@aL
# scaduta il	5HQ]
# schrijven	gK?<
# schrijven wij	aM@F
# schuldig	<D<h
# se	V=QN
# second	?LHd
# seconda	BNCb
# seconda rata	BNCb
# send	aJC@
# sepa	YH5V
# sepa direct	dM=@
# sept	Ue<7
# september #	N;8^
# session	=H@i
# settembre	aB1F
# sgb	>[PG
# sgb v	>[PG
# short	;Ji7
# si	EL?b
# sig	HADc
# sind	CC/q
# smc	CGJb
# so	@[G[
# so there	V3Z<
# so your	I]N<
# solde	5V3m
# spese	-5aL
# spese di	BEAc
# st #	<Nf@
# st february	?NNc
# st half	9LLi
# st payment	=MFd
# staat	<GGa
# staat nog	=JH_
# stand	70Wd
# start	=LYV
# std	=S=Y
# std à	DU>S
# still	/>aW
# still to	1McQ
# still unpaid	OAaB
# storniert	D<Sa
# strom	BJMa
# stunden	3[a>
# stunden vorher	IEd:
# stück	D@Gc
# su #	OJX:
# subscription	1ECo
# sul	QJ<a
# summe	7h<>
# summe #	Bj>6
# sur	CW6d
# sur #	:GFh
# sur facture	KbI=
# t	77aM
# t m	1CfA
# t n	AJMa
# tage	R@/j
# tage nach	cLH;
# tage netto	4IM^
# tage x	FMDa
# tage à	EJCa
# tagen	;@Oa
# tagen #	MNe:
# tagen ab	KN@a
# tagen nach	KN@a
# tagen netto	MNi8
# tagen ohne	KK-n
# te	=>XZ
# te betalen	J?OZ
# te storten	FL<c
# te voldoen	8JN]
# ten	:IFh
# ten laste	;JGf
# ter	8f==
# termijnen	<Gd>
# terug	bH>B
# th #	<Nf@
# th and	MOa>
# th as	aNM?
# th instalment	CMJa
# th january	>HFi
# th of	aHIA
# th or	<Nf@
# thank	VK<R
# thank you	?OAg
# the	JH<_
# then	CMKb
# this	S_;I
# through	^K[;
# through your	WMa;
# thru	>HI_
# ticket	>IZR
# tischlerei	jFB7
# tl	@ILc
# to #	7KGs
# to be	WL6W
# to hold	FNFb
# to pay	<;eK
# tot	>CJc
# totaal	9FFm
# total	L<Ea
# total #	GFCa
# total a	>IaO
# total ¤	TJ@R
# totale	)*E|
# totale da	@KUW
# transazione	[?O>
# u	H;+n
# u hebt	]M?K
# uhr im	DJDc
# uiterlijk	;LCe
# um	CIIa
# um #	CIIa
# und	IA?c
# und #	MD1b
# unles	9LEj
# unpaid	V]I@
# up	@MKc
# up to	@NMb
# ustg	A<?f
# uur	1UTS
# uur van	HDa@
# uur à	KH>b
# uw voorschotten	VEQ<
# v	>=Dh
# va	HMAa
# valor	DCMb
# van	a7/a
# van #	N8G^
# van uw	]F:J
# van ¤	mI0:
# vat	FIGd
# vehicle	CKIb
# vencimiento	TF/W
# verbrauch	@JIb
# verbruik	:LLh
# verrechnet	GA5b
# verschuldigd	F=I]
# vervaldag	AIAb
# vervaldatum	TG/]
# vervaldatum :	VK1X
# vervallen	83gG
# verzichten	D^?L
# verzichten wir	D^?L
# visa	MHa;
# visit	AKHc
# vom	BP0h
# vom #	8Q0j
# von	TA-_
# von #	G>Ec
# von ihnen	cKC@
# von ihrem	TI7V
# voor	ZB?T
# voor deze	RJT@
# votre	L@Ea
# votre avoir	PEY;
# vous	^F:I
# vto	8J>l
# vto #	8J>l
# vvg	CF>b
# w	e;6A
# war	MNaC
# warme	;JcD
# warme maaltijden	;JcD
# was	:BhE
# was declin	9Fo0
# was paid	UG=[
# was refus	=MUW
# water	DLJb
# wattle	DKIa
# we will	XM?O
# we'll	aLBD
# we'll collect	bNH>
# week	>IBc
# week ¤	@MKc
# weken	JL?b
# went	aHBD
# werkdagen	BF?b
# which	P5dD
# wieder	;EeB
# wien	;EGb
# will	dG7J
# will be	fI:D
# will leave	iJB;
# wird	fQI;
# wird am	aMIE
# wird aufgehoben	DdI3
# wirksam	=_Z3
# with thank	WI1Q
# with your	aLc3
# without	cJD>
# without further	eLD;
# wordt	aF3F
# wurde	P;E]
# wurde abgelehnt	@IPU
# wurde belastet	bB:B
# wurde von	<JgC
# x	DBCf
# x ¤	:F8n
# xxx	?EEg
# y	h=4L
# year	]G8M
# you pay	SLT=
# your	FG6h
# your new	>Mf?
# zahlung	YJT?
# zelf	QHc8
# zelf overmaken	@Id<
# zero	"C<~
# zero #	3JOn
# zero :	>NHc
# ziehen	fD==
# ziehen wir	gD?9
# zu	29Mg
# zu #	BCKe
# zu zahlen	>JaK
# zu zahlender	BLDa
# zzz	P?a>
# zzz #	P?a>
# zł	8FKh
# ¤ #	cG8J
# ¤ ;	T>f5
# ¤ a	a=AW
# ¤ ab	JH;Z
# ¤ acompte	>MEc
# ¤ al	FFl/
# ¤ am	5DSa
# ¤ an	HNk4
# ¤ au	bKCA
# ¤ aucun	EaGA
# ¤ auf	CCh9
# ¤ bankgebühr	IJb>
# ¤ bei	8EcD
# ¤ bis	EL9j
# ¤ brutto	BJb?
# ¤ buchen	qMA4
# ¤ consommation	AGCd
# ¤ cotisation	@De?
# ¤ die	DHaF
# ¤ débité	dM=A
# ¤ en	R>d5
# ¤ erhalten	hDJ5
# ¤ est	VJ:Z
# ¤ frai	<C>h
# ¤ fällig	RC"a
# ¤ gasto	@GAb
# ¤ ihre	@LAa
# ¤ ils	DBh8
# ¤ im	JDm4
# ¤ in	U;FX
# ¤ ist	3ATa
# ¤ iva	]E<O
# ¤ la	MLl5
# ¤ mahnkosten	DJ@a
# ¤ montant	EHAb
# ¤ nachzahlung	7GGd
# ¤ ne	<Sa7
# ¤ nicht	=Fc?
# ¤ no	I]O@
# ¤ non	?SaB
# ¤ paiement	AMEb
# ¤ par	a@;Q
# ¤ pendient	?IJ]
# ¤ por	Z@TC
# ¤ pour	XA8^
# ¤ provision	BLEa
# ¤ prélevé	eLB;
# ¤ restano	FNg6
# ¤ restbetrag	YFP?
# ¤ resto	>Kj6
# ¤ sarà	cMD@
# ¤ se	aJ8T
# ¤ sera	oL?3
# ¤ seront	aNDA
# ¤ si	ZM7T
# ¤ sin	<Yb3
# ¤ su	XL<V
# ¤ sulla	aKAA
# ¤ summe	EJIa
# ¤ sur	aF@G
# ¤ total	=AFe
# ¤ totale	EDJd
# ¤ tps	AGEb
# ¤ ttc	RF>[
# ¤ tva	CJFa
# ¤ tvq	BHFa
# ¤ von	aJ;W
# ¤ vous	=DLa
# ¤ wir	fF=E
# ¤ wird	^Z;B
# ¤ ya	TDa9
# ¤ ziehen	aJDC
# ¤ zu	=CQ]
# ¤ à	/BkQ
# ¤ échéance	,K=t
# ¤ überweisen	bIEC
# ª	9FEj
# ª rata	?LFa
# º	N?<a
# º b	DIIb
# à #	?IDh
# à votre	]Ga5
# è	@SaI
# è annullata	I^Q7
# è già	=KaH
# è stato	XFV8
# échéance	OF9Z
# échéance du	[I;H
# émis	<UBa
# último	;KEf
# über	?KJ_
%	@NZP
% #	CI?h
% :	=CFc
% : #	KI9h
% : ¤	KL<e
% : à	ELAa
% _ #	9;5z
% _ a	9AaP
% _ appli	;l25
% _ descuento	3HXP
% _ documento	CWR7
% _ l'assurance	hJ=5
% _ la	^AV9
% _ month	AJ:j
% _ owe	VKZ/
% _ su	QGZ?
% _ to	H@aB
% _ with	?OJa
% _ your	>JdB
% _ zero	<e:B
% _ ¤	FH6j
% _ à	=<bJ
% a	<>_S
% a month	DLCa
% by	FNJa
% by #	FNJa
% d'escompte	CI@b
% de	8C[Q
% de descuento	3HXP
% de la	:Ji;
% del	@Kh8
% den	;Mf<
% der	MEf8
% des	CDh4
% la	9Fj8
% mehrwertsteuer	FB@f
% mwst	EGDe
% of	E@k6
% on	8GY]
% over	KK@^
% p	KL>b
% p a	KL>b
% par	fF2J
% par l'assurance	hJ=5
% penalty	?H?k
% per	?ASU
% per month	HL>c
% por	^BZ2
% receiv	?OJa
% receiv with	?OJa
% resto	9@k7
% resto a	9@k7
% skonto	>DUQ
% totale	CWR7
% totale documento	CWR7
% van	GFa>
% van de	GFa>
% you	VKZ/
% you owe	VKZ/
% zu	GFi8
% à	EMBa
: #	K?hI
: # #	S>SO
: # %	R=ON
: # :	VE-X
: # a	4HX_
: # am	?OMb
: # apr	;JIj
: # aug	cJ@@
: # dagen	CL6j
: # days	<FM[
: # de	7A-x
: # dec	aJ=D
: # december	BL7m
: # días	EM)v
: # ene	BL?c
: # eur	Y0a?
: # euro	:>UR
: # f	IGBc
: # feb	;M?l
: # february	*IC{
: # février	XF0R
: # gennaio	<L<h
: # gg	EI?f
: # h	IM<f
: # jan	"E|)
: # januari	^I3J
: # janvier	OG9W
: # jour	?I/q
: # june	IM<f
: # kw	FKEa
: # l	CJDb
: # m	;J.v
: # maart	dI3F
: # mars	GM@c
: # may	9E=m
: # mese	8JAk
: # nov	CNCa
: # on	<MEf
: # pm	BOKa
: # rang	FIDa
: # rp	GKGa
: # st	]NU8
: # tage	1HXT
: # to	8LJk
: # uhr	XJ:L
: # x	NK7a
: # zero	>NHc
: :	04bO
: : #	=Ch9
: _ #	L?XS
: _ %	R=ON
: _ :	H7PZ
: _ a	T4[F
: _ actual	:IaU
: _ adherido	.ESa
: _ al	Y?W9
: _ am	Fa6a
: _ amount	@cU5
: _ and	@JaG
: _ ante	IIb=
: _ apr	;JIj
: _ at	WCa>
: _ attente	2?l?
: _ attiva	/FP[
: _ au	8GZX
: _ auf	?e9F
: _ aug	cJ@@
: _ automatico	aOAD
: _ automatique	gN7G
: _ automático	nM3;
: _ avant	FGk7
: _ año	>IaK
: _ balance	D]a8
: _ bancaria	ZKW*
: _ banco	Q@VL
: _ be	AODd
: _ bedrag	aL?L
: _ bereit	lN1E
: _ betaald	M7Z/
: _ betrag	_Y?@
: _ bij	3Dl9
: _ bis	JKBa
: _ bolletta	:GfA
: _ brandt	CDCc
: _ by	=LjA
: _ c	<C<j
: _ caisse	ZE:X
: _ cancelada	:U/a
: _ card	<KH_
: _ charge	Q:TT
: _ cheque	5N]a
: _ chf	eN6P
: _ cobrado	aO?C
: _ come	::aN
: _ compte	;DdE
: _ con	BC5g
: _ county	aI@A
: _ cuota	9Jl6
: _ da	=AaJ
: _ dagen	CL6j
: _ dal	<a:O
: _ datum	GIl4
: _ days	<FM[
: _ de	>^KR
: _ debit	eKJ3
: _ debita	^MJ>
: _ dec	aJ=D
: _ december	BL7m
: _ dei	@B^J
: _ demande	JFc@
: _ der	1>_O
: _ des	>_I<
: _ deve	]F9X
: _ direct	mK74
: _ diretto	gN:F
: _ domiciliación	=Hh7
: _ domiciliado	hO7E
: _ du	[5a7
: _ déjà	eN>?
: _ démarche	UKU8
: _ días	EM)v
: _ dû	RL]9
: _ el	:WYN
: _ en	KDeB
: _ ending	ZJ:N
: _ ene	BL?c
: _ engineer	fJ:;
: _ enroll	6GUR
: _ entro	BCaB
: _ est	a?KB
: _ et	aF7X
: _ eur	Y0a?
: _ euro	:>UR
: _ f	ED?e
: _ fattura	>Ff@
: _ feb	9M?m
: _ february	*IC{
: _ for	?A<j
: _ from	6IgE
: _ full	@HR[
: _ février	XF0R
: _ für	CB?c
: _ geen	>He?
: _ geht	9IaU
: _ gennaio	8KFg
: _ gg	EI?f
: _ h	IM<f
: _ het	GOg;
: _ huésp	QB[<
: _ i	KMb?
: _ il	;DaS
: _ im	aHL>
: _ in	cLM:
: _ incasso	]FT1
: _ ingresar	4IXU
: _ interessi	CH=b
: _ is	=j;7
: _ j	@HEa
: _ jan	"Cx0
: _ januari	^I3J
: _ janvier	OG9W
: _ jour	;H.s
: _ july	LOAa
: _ june	GL<c
: _ kein	7FjC
: _ konto	^J6Y
: _ kosten	KId<
: _ krankenkasse	iN7@
: _ kw	FKEa
: _ la	Y^:B
: _ lastschrift	O@GW
: _ le	D8ZS
: _ left	;NIf
: _ lesen	D_B@
: _ life	<i@8
: _ m	WG*^
: _ maart	dI3F
: _ mandato	LFY7
: _ mars	GM@c
: _ mastercard	FFg3
: _ may	8DNa
: _ mese	5CTa
: _ mit	V@ON
: _ mois	BO;h
: _ mokoena	DECc
: _ n	2DcU
: _ naar	^CX1
: _ nicht	0DdK
: _ no	1BbU
: _ noch	5EbO
: _ non	5dW.
: _ not	eLE=
: _ nov	AFCd
: _ o	=H;h
: _ ons	BKaA
: _ ontoereikend	E<cC
: _ op	E=l<
: _ open	<[XE
: _ or	AKbA
: _ ou	1Gt2
: _ overmaken	ALc=
: _ padre	QDZ?
: _ paga	RJZ8
: _ pagar	l?76
: _ pagare	UZM>
: _ paghi	<^PE
: _ paiement	W>HP
: _ par	Fa"m
: _ para	BGl/
: _ pays	jFV+
: _ penalty	H9c@
: _ penney	JKKa
: _ pm	BOKa
: _ por	]aB8
: _ postale	7HaI
: _ preghiamo	HXY@
: _ prélèvement	;Gf=
: _ póliza	fH>;
: _ questa	7Tg6
: _ rang	FIDa
: _ rata	2Kn5
: _ receipt	?BRZ
: _ recibo	5EYW
: _ regularización	XIO@
: _ reken	dD9I
: _ return	?HZQ
: _ reçu	WGP<
: _ reçue	YL=U
: _ risico	@EWN
: _ rp	GKGa
: _ sans	Fc?C
: _ sepa	lL2U
: _ sie	ALf=
: _ sin	AhN5
: _ solo	CLa@
: _ sort	JMa>
: _ st	]NU8
: _ tage	1HXT
: _ tassa	B[M=
: _ termijn	CKa9
: _ the	AD3m
: _ titulaire	eH@;
: _ to	hN6G
: _ total	aF>F
: _ totale	Ga?N
: _ uhr	XJ:L
: _ una	9Sc7
: _ unpaid	D8n2
: _ untersuchung	>NNc
: _ up	^B<U
: _ uw	8Hk7
: _ van	?@=g
: _ verde	AFAd
: _ versamento	^X;A
: _ versare	>Mk5
: _ versati	5?f=
: _ versé	OG_=
: _ visit	FKAa
: _ volta	?MPR
: _ vom	YH@U
: _ voorschotten	RDY:
: _ votre	CKj4
: _ vous	6AV^
: _ wird	T=UK
: _ wordt	SL[?
: _ x	NK7a
: _ you	4hB8
: _ zahlen	]LJ@
: _ zahlung	a?W7
: _ zero	y402
: _ ziekenfond	dL:E
: _ zu	J<J_
: _ ¤	YTQ>
: a	R2A]
: a ingresar	4IXU
: abbuchung	aMD>
: acceptgiro	1>n4
: account	BX@[
: activo	gJ6J
: addebito	nLC1
: addebito diretto	gN:F
: addebito in	gO>>
: adeudo	gN7E
: al	[FJ=
: al betaald	[FJ=
: am	;KIg
: amex	NMcB
: annullata	Gd6H
: annulliert	IaAI
: annulé	?g;C
: annulée	Dh:G
: anulada	Ae<J
: au	AIAc
: aucun	B:aA
: aucune démarche	UKU8
: automatische	mM5C
: automatische incasso	mM5C
: avant	EL<f
: avant le	EL<f
: balance	]GY/
: balance ¤	YKO=
: bankeinzug	}D"/
: bedrag	FI?a
: betaald	lAA0
: betaald ¤	IL_5
: betaalde	RDY:
: betaalde voorschotten	RDY:
: betal	WCT7
: betrag	?B>f
: bezahlt	XI)_
: bezahlt #	<O?f
: biscuit	@CBb
: bitte	<:n<
: bollettino	,ES[
: bollettino postale	7HaI
: bonifico	"EaX
: bonifico bancario	4IYP
: by	YKl-
: by #	_Lg/
: c	V?7b
: call	<NfJ
: cambio	rF1/
: cambio #	iG2;
: cancelada	^S45
: cancelado	&x00
: card	HGdB
: cargo	QIW5
: carte	RGS=
: cash	=Nj8
: cero	vE)=
: change	mF26
: chf	[6W<
: chf #	O8a>
: chf zero	rE,B
: chèque	1Gn>
: chèque ou	:Ii<
: claim	[8a2
: cobro	@2h8
: current	HK:e
: d	ADEc
: da	CFg<
: da pagare	VJQ@
: da versare	CMh5
: dal	=G9k
: das	GIa@
: dd	tA?,
: dd #	fM:<
: de	Q?>d
: dec	DKIa
: dec #	DKIa
: declin	AL;f
: declin jan	AL;f
: deduct	aH?@
: deduct at	aH?@
: del	:L@g
: del #	:L@g
: der	=^AT
: description	AFBa
: deze	6Za=
: die	B?[Q
: direct	dKJ3
: direct debit	dKJ3
: do	fLE;
: domiciliación	iM5A
: domiciliación bancaria	gM6C
: domiciliazione	eN:C
: domiciliazione bancaria	eN:C
: domiciliër	bLBA
: dr	@DEa
: du	[L5O
: du #	]L3M
: due	<GVT
: débit le	7MVc
: eigen	<DZL
: eigen risico	@EWN
: el	N8h;
: el banco	Q@VL
: el huésp	QB[<
: eliminata	:g6=
: elle	BIdA
: elle vous	AIdA
: en	.>cM
: en attente	2?l?
: enero	8C<h
: enero #	?LFb
: entregado	>>n2
: entregado #	iG2;
: entro	EOAc
: eredi	DE>c
: es	N=XH
: es #	aMBA
: este	=CdN
: este año	>Jf;
: eur	DH;f
: eur #	DH;f
: euro	V)]9
: f	@G9f
: f #	@G9f
: facture	YUN4
: factuur	]=T<
: factuur naar	^CX1
: feb	:JCh
: feb #	:JDh
: february	=NLd
: february #	=NLd
: fr	VF8P
: fr #	VF8P
: frau	BHBa
: full	?bM8
: fällig	5E^K
: garage	CCBa
: geannuleerd	<h6>
: geef	AMaA
: geen	o3.?
: gezahlt	[KT6
: gezahlt #	[KT6
: giro	fN;@
: giulia	dKC<
: gracia	bNH;
: gracia por	cNH8
: grazie	8Mg<
: hasta	HN@b
: het	aEDA
: het ziekenfond	dL:E
: iban	:Go2
: iban :	:Go2
: ihre	OD>]
: ihre krankenkasse	iN7@
: impayée	9Cj9
: importo	RY?V
: in	;DRf
: incasso	^9K=
: ingetrokken	G_:E
: insoluta	7>g>
: j	7@:j
: ja	vB02
: jan	:MDg
: jan #	:MDg
: january	ALEf
: january #	ALEf
: k	FFBc
: k #	FGCc
: keine	k@53
: keiner	h>88
: l'addebito	aJ9W
: la	bW<F
: la caisse	ZE:X
: la fattura	>Ff@
: la preghiamo	HXY@
: la regularización	XIO@
: la tassa	B[M=
: lastschrift	sL-?
: le	B=SX
: lectura	KL:f
: leistung	AHBa
: les #	X[@E
: less	YKO=
: less payment	YKO=
: liegt nicht	?HYN
: loyer	_F:P
: ls	h6R.
: lune	ELJa
: m	i<8:
: machtig	iJ;8
: mai	ZLP=
: mai #	ZLP=
: march	?LDe
: march #	?LDe
: mastercard	QMa6
: merci	?IJa
: merci de	HKe;
: mise	KHAa
: mise en	KHAa
: mit	4@<j
: mme	6?>j
: montant	Z@>Q
: monthly	aK?I
: monthly direct	eM@8
: mp	TLT>
: mp #	TLT>
: mr	AEDb
: mrs	CEEb
: ms	=E=f
: muebl	>@=e
: mw	@EDb
: n	,@lL
: n a	>MOc
: nada	h:N'
: ne	BO@a
: nee	+DqD
: nein	+<t7
: nessun	_X9I
: nessuno	f_D2
: net	BLHa
: net #	BLHa
: neu	7<o1
: new	CMd?
: next	bII>
: nicht	r=3.
: niet	~64(
: nihil	~)"1
: nil	d(a"
: ninguno	aY'(
: no	0TdM
: no adherido	.ESa
: noch	SLa2
: noch zu	SLa2
: nog te	SMV8
: non	-?aT
: non attiva	/FP[
: non deve	aF@F
: none	X5U6
: none #	<C0o
: not	1:Ge
: not enroll	8GRS
: noth	gH1S
: nov	7Jg@
: nulla	n970
: nuria	BBCa
: néant	^GQ3
: obermoser	:IBh
: off	,An7
: offen	18_S
: offen #	0LZV
: office	FKAa
: office visit	FKAa
: on	f?8E
: online	UGc4
: open	ZJS,
: open ¤	ZJS,
: oui	jH;<
: overboek	9ILZ
: overboek geen	BKcD
: overschrijv	/@YR
: paga	cL@F
: pagada	JG4g
: pagamento	LEa<
: pagata	iED-
: pagato #	CLa=
: paghi	I=j:
: pago	jG::
: pague	6Fk8
: paid	d:K<
: paid #	XJW:
: paid by	GMaH
: paiement reçu	WGP<
: part	OI[:
: pay	7J;j
: pay #	<LDb
: payable	;HdA
: payment	MG9b
: paypal	G=WQ
: payé	iJ;:
: payé par	lKA3
: payée	lB6<
: pendiente	QLa5
: per	QPb2
: per questa	<^SA
: please	>ERS
: premium unpaid	LJa?
: preventivo	F><d
: provision	GGd:
: provision versé	OG_=
: prélèvement	kJF.
: prélèvement automatique	gN7G
: prélèvement sepa	oN.D
: questa	1DHa
: questa bolletta	:GfA
: quota	29W_
: r	G@D_
: r ¤	CIJa
: rata	GLaB
: rechnung	?:Q[
: recibido	OE]2
: recibido ¤	OE]2
: recibo	dD(a
: recibo domiciliado	bO>G
: remplissez	MJc>
: remplissez le	MJc>
: rendu	hD=8
: residuo	aGN>
: residuo ¤	aGN>
: resta	ZDZ/
: resta #	)Dt2
: resta zero	qM.F
: reste	^JT3
: reste dû	RL]9
: resteert	[FJ=
: resto	qG&7
: resto zero	kN4B
: revers	8m.:
: reçu	]BU+
: reçu :	]BU+
: rid	u@)5
: rien	a>4O
: rose	JKKa
: rose penney	JKKa
: rs	?J<h
: rs #	?J<h
: réglé	TIZ1
: réglé #	TIZ1
: réglée	cDK+
: s	a5NE
: s #	N9WK
: s ¤	DLBa
: saldo	J7m)
: saldo ontoereikend	E<cC
: scan	IKd;
: scan de	ILe8
: sdd	_EG3
: sdd mandato	MGV@
: se	RaP8
: se debita	^MJ>
: see	47Pg
: selbstzahler	1At)
: sepa	jJ4?
: sepa lastschrift	hL7A
: sie	?FAf
: sin	a22f
: so	4aX@
: so lesen	D_B@
: solde	YCV-
: solde à	UHQ<
: somme	ZLP=
: storniert	Ee>?
: strictly	BEb>
: strictly #	BEb>
: su	K:8e
: su saldo	]N@T
: sì	lJ65
: taken	jJ?7
: taken #	jJ?7
: tarjeta	cO:Q
: tenga	4aa3
: this	8Td?
: ticket	B>f;
: to	AOHb
: transaction	W?M:
: transazione	^:^8
: transferencia	"AfS
: transferencia domiciliación	=Hh7
: transferencia recibo	=Mj4
: transferencia sin	CKaA
: tutte	YEa-
: u	KABd
: un	;CQ[
: una	HLa@
: uw	_J:Q
: vale	<bX3
: ventanilla	;Jh8
: versamento	8cQ6
: versare	?Bj3
: via	CJEc
: virement	<Kh=
: visa	bBM@
: visa #	dF&N
: visa ending	]M?G
: visa mastercard	FFg3
: void	=j69
: void #	>e><
: voor	[CO<
: vorkasse	^LO:
: votre	CJ;f
: votre compte	aO@N
: we'll	_K^7
: wird	aD:S
: wohnfläche	@BBc
: yes	]H1a
: you	9HgB
: your	YB5]
: your bank	OMW@
: zelf	3HRX
: zelf overmaken	ALc<
: ¤	BDbK
: ¤ #	BDbK
: ¤ :	?L;h
: à	"BcT
: überweisung	,AbM
: überweisung kein	DKf7
;	JBfF
; #	@MSY
; _ #	%ErK
; _ account	^HL=
; _ are	]E]2
; _ balance	CNaB
; _ caso	ZM?U
; _ de	*Iw7
; _ debe	CMbA
; _ demá	9NfG
; _ deuda	EBcC
; _ el	5Gl8
; _ else	BMf<
; _ esta	?BiC
; _ it	;McK
; _ la	E9^T
; _ mese	IJa?
; _ premium	Na@R
; _ recibo	6NiE
; _ reste	VMc4
; _ zahlen	aDK4
; _ ¤	;LfF
; _ überweisen	KOg:
; a	_F>T
; bitte	GMc>
; copia	bF@@
; de	Z^:>
; el	ZAa+
; er	ZI9a
; everyone	BMf<
; everyone else	BMf<
; het	;CfI
; if	XOa;
; il	X@a;
; in	W??[
; in caso	ZM?U
; l'importo	>Kd@
; la	><Sa
; la deuda	EBcC
; le reste	VMc4
; los	9NeK
; los demá	9NfG
; no	U]9Q
; noth	ZW>M
; noth is	ZW>M
; pague	?AjB
; pague esta	?BiC
; pay	<NdB
; per	=HaH
; queda	@Hj7
; the	MUa<
; the balance	CNaB
; u	3Tg7
; votre	fIC?
; vous	a=RG
; you	@M_L
; zu	aEH6
; zu zahlen	aEH6
; ¤	*It9
; ¤ #	*It9
?	+;hb
? _ #	FHAe
? _ auf	FDaE
? _ dan	BLq*
? _ de	EJdA
? _ el	:Hh<
? _ het	@Hl8
? _ hoeft	@Iq3
? _ in	;Il6
? _ kunt	KGi?
? _ la	BBt'
? bel	ECAb
? betaal	MOa?
? chat	JNDa
? chieda	FKe9
? dan	?Fw/
? dan hoeft	AKeC
? dan kunt	KGi?
? dann	:Ht-
? demandez	JKd<
? demandez la	JLa?
? regel	HLb>
? regel het	HLb>
? u	JLp.
? votre	9IaN
? vraag	KLf9
? vul	FKc:
? vul de	GNa@
? you	KNa;
a # #	Y;YI
a # :	DMDb
a # días	IGj2
a # euro	Nc6D
a # giorni	:IaJ
a :	6B6o
a : ¤	FOBa
a _ #	I-cO
a _ a	>Bj8
a _ account	_CW>
a _ al	?e1S
a _ and	[7VK
a _ annulée	BcAD
a _ aplicado	<Nj6
a _ arriva	cI?A
a _ aseguradora	Q?a1
a _ automático	ZBR<
a _ avvenuto	/DnB
a _ banco	c;T#
a _ bill	>[S<
a _ by	[G6^
a _ card	GMAa
a _ cargo	.5Sb
a _ carico	@:VW
a _ carta	ZO?R
a _ charge	FK?c
a _ check	GFaC
a _ cheque	HAe?
a _ clínica	dL:D
a _ compañía	>Hl3
a _ cost	ELa@
a _ così	W^@7
a _ credito	8k,G
a _ cubre	dG?B
a _ cuenta	bDAG
a _ data	WGa?
a _ date	BKn1
a _ de	aC?P
a _ debit	@HaG
a _ debito	fF:=
a _ del	IAa@
a _ dell'assicurato	6D^M
a _ dell'assistito	CBg9
a _ dell'azienda	cB@=
a _ dell'ente	jF=2
a _ dell'inquilino	7Ef<
a _ dell'ospite	3Dk9
a _ della	[;QD
a _ dello	VEX<
a _ dependencia	>HSV
a _ di	M;aE
a _ débité	cJBC
a _ débitée	dJ>D
a _ déduit	BIf;
a _ días	IGj2
a _ e	9=bC
a _ el	?/Nm
a _ en	08mC
a _ entrega	VHP@
a _ entro	JL;d
a _ esta	Af=4
a _ este	@UW9
a _ euro	Nc6D
a _ factura	>0m?
a _ fattura	A]7a
a _ favore	<>_H
a _ fin	FHc>
a _ for	VWT/
a _ form	GMcA
a _ gesture	BZT;
a _ giorni	:IaJ
a _ giorno	FJe:
a _ il	G@Cc
a _ informativo	AaCD
a _ invoice	<Id*
a _ keep	Ef;K
a _ l'intero	>IYN
a _ la	Q7ZH
a _ les	]JO=
a _ letter	JOc=
a _ los	:^M?
a _ mese	cJB?
a _ n	C>cD
a _ no	]7RG
a _ non	XT0^
a _ notice	HK?c
a _ nous	YLS:
a _ o	FEi7
a _ of	6DaT
a _ on	?F_H
a _ one	?f9H
a _ order	@I_E
a _ paga	CIc:
a _ payée	O7Z;
a _ poi	@LaN
a _ por	K=g7
a _ quedan	;Bh@
a _ refusé	<NG_
a _ refusée	5DZV
a _ rejeté	<HcM
a _ ricevuto	ACf:
a _ sa	@LYP
a _ seguro	>Fe=
a _ so	=HYW
a _ suspensión	LI_?
a _ tardar	XF:Q
a _ tarjeta	na&"
a _ terminación	E9a6
a _ to	>?1s
a _ totale	NaAL
a _ until	]N<L
a _ vencimiento	fH??
a _ was	JEaA
a _ will	IX]=
a _ y	KJ>a
a _ ya	DLe=
a _ your	]FR/
a _ zero	~1%"
a _ ¤	I7RV
a _ à	Ta58
a _ été	CE?b
a abonar	CLe>
a abonar :	2Mp@
a balance	CGHa
a bien	eD2R
a bill	=w;J
a bill :	=Gi7
a bill keep	Ef;K
a bill your	YFV2
a c	SA:a
a c #	HJDa
a cancelar	;Ak0
a cancelar en	=Bg6
a card	=FQ[
a card for	OIe=
a cargo	a-MD
a cargo de	m;>:
a cargo del	C/_L
a carico	p,["
a carico del	]8R;
a carico dell'assicurato	6EaO
a carico dell'assistito	CBg9
a carico dell'azienda	cB@=
a carico dell'inquilino	7Ef<
a carico dell'ospite	3Dk9
a carico della	X:JP
a cero	8m<2
a charge	@GfA
a charge of	@HbG
a check for	<Fg;
a cheque	jEC6
a chi	7Kaa
a cobrar	8^a4
a complaint	A7aX
a copy of	EGh;
a correct	Hd8D
a courtesy	EdO7
a couvert	e?H7
a couvert la	i?6;
a credit	=Qe=
a credit of	BCg;
a credito	P@j/
a cubrir	CCf:
a cuenta	46oE
a cuenta #	SDc&
a cuenta :	?;L]
a cuenta del	:Ht(
a cuenta el	-LYj
a cuenta ya	DLe=
a cuenta ¤	2EYM
a cura	[:FQ
a debit	aLK:
a debito	T=^3
a debt	FE:e
a demand	BfJ7
a demand for	DYS<
a devolver	lc+%
a direct	@HaG
a direct debit	@HaG
a due	@Jh=
a due date	BKn1
a duplicate	DBh8
a duplicate of	FEb@
a débito	ZBR<
a débito automático	ZBR<
a déjà	UJ<S
a efecto	=l=3
a estg	HJ>b
a estg :	HJ>b
a expiré	ALl5
a favor	Q<d.
a favor aplicado	<Nj6
a favor cubre	dG?B
a favor no	6EjD
a favor quedan	=LdC
a febbraio	ZD<Q
a fine	Q:=b
a fine mese	cJB?
a fresh	HaE>
a fresh one	J_F@
a further	XL?V
a gennaio	YD=Y
a girar	XDQ?
a giugno	D@aF
a goodwill	BZT;
a goodwill gesture	BZT;
a house	HF@c
a ingresar	41]T
a ingresar #	=9VS
a la clínica	dL:D
a la compañía	KJa6
a la cuenta	aI8V
a la dependencia	>HSV
a la entrega	VHP@
a la factura	F;aH
a la n	C>cD
a la suspensión	LI_?
a la tarjeta	fM=@
a las	WA0j
a las #	8J9m
a late	IIEa
a late fee	LI;i
a lei	T9XB
a los	<;>l
a m	@K?g
a mano	:ITW
a marzo	BBaE
a member	=IZV
a miss	MKa?
a mistake	FCd@
a month when	FNc>
a más	XF;Q
a más tardar	XF;Q
a new	9k3L
a new one	Cc=I
a noi	>EcI
a nombre	=[RE
a nombre de	@;^M
a nostro	98UT
a nostro favore	<>_H
a nuestro	5?QY
a nuestro favor	8BXP
a otro	Ia=L
a pac	j=K0
a pac no	aBT:
a pagamento	-=u4
a pagamento avvenuto	/DnB
a pagamento ricevuto	ACf:
a pagar	>QaH
a pagar #	>6WV
a pagar :	Ha7L
a pagar en	7IdE
a pagar por	]FK7
a pagar zero	rC8'
a pagar ¤	[=LJ
a pagare	^:DR
a pagare con	INbB
a pagarlo	;DdD
a parte	6CfH
a pasar	SC:_
a pasar el	UD=a
a payment plan	LN<d
a payé	eKE>
a penalty	GF?c
a petición	:Gh8
a petición del	<Gg8
a posto	]]<6
a posto così	W^@7
a pris	WH[:
a pris en	[NK?
a pris fin	FHc>
a quella	EAi5
a ravenna	XS?M
a real	M_@D
a real invoice	M_@D
a receipt	_6c/
a receipt and	a=X;
a receipt will	AKb>
a reclamar	@UW9
a reclamar este	@UW9
a refund	HJm4
a refusé la	;K_S
a request	fS.<
a request for	fS.<
a review	KI;e
a rischio	>>9h
a réglé	NJi&
a saldo	f7X-
a saldo della	YCZ3
a saldo zero	j=<=
a saldo ¤	=Jl4
a seguito	OE]8
a seguito di	OE]8
a servi	dB=A
a servi à	dB=A
a spese	VEX<
a spese dello	VEX<
a sponsor	IOb>
a stand	@Jb?
a stand order	@Jb?
a statement	F^?X
a storno	Mf6K
a storno totale	NaAL
a su	aPM9
a su aseguradora	aCJ6
a su banco	c;U#
a su cargo	.5Sb
a su compañía	:KfF
a su cuenta	^EO5
a su favor	V]::
a su seguro	>Fe=
a su tarjeta	aa/%
a su vencimiento	hHB3
a suo	D7UT
a suo carico	B:VT
a tarjeta	N3a)
a tarjeta #	fJ<>
a tarjeta :	LD[:
a tarjeta terminación	E9a6
a tax	BBb<
a tax invoice	CBd3
a te	]I?P
a tu	_F<L
a tu tarjeta	iL>9
a uso	Gh8B
a usted	5Cs9
a vat	@=g7
a vat invoice	@=g7
a versare	;DNZ
a versare l'intero	>IYN
a vista	7D]S
a void	CFd>
a void check	GFb@
a vs	Mh36
a warrant	GJBa
a week	ZIe3
a zero	0n68
a ¤	Y:ET
a ¤ #	Y:ET
a été annulée	BcAD
a été débité	cJBC
a été débitée	dJ>D
a été déduit	BIf;
a été payée	O7Z;
a été refusé	<NG_
a été refusée	5DZV
a été rejeté	<HcM
aalst	@?Ae
aan	J7_O
aan :	>B:k
aan _ #	.=bL
aan _ balie	W;VE
aan _ de	DKa@
aan _ en	@MbF
aan _ het	=EWR
aan _ kantoor	UHW>
aan _ kas	;HIa
aan _ kassa	d@S3
aan _ monteur	@Ji6
aan _ over	^M_4
aan _ passen	DKe<
aan _ vergo	__67
aan _ ziekenhui	;Ng;
aan bij	AGaE
aan bij de	DKa@
aan de	aDKF
aan de balie	W;VE
aan de kas	;HIa
aan de kassa	d@S3
aan de monteur	@Ji6
aan een	HL?a
aan hen	I?o3
aan het	5EkF
aan het ziekenhui	;Ng;
aan huis	934n
aan maak	ZIR=
aan ons	U?^6
aan ons en	@MbF
aan ons kantoor	UHW>
aan ons over	_M?G
aan te	DKe<
aan te passen	DKe<
aan u	5^X@
aan uw	=JUT
aanbetal	H"w&
aanbetal :	X>]4
aanbetal : nihil	dA8G
aanbetal : ¤	3Hm6
aanbetal _ het	WHW;
aanbetal _ nihil	dA8G
aanbetal _ ¤	%Ey4
aanbetal ontvangen	%GuU
aanbetal ontvangen het	DLb?
aanbetal ontvangen ¤	0Km=
aanbetal ¤	a@T.
aanbetal ¤ #	a@T.
aandeel	7;<k
aangeboden	Ga>@
aangerekende	:A_M
aangetekend	@=Be
aangetekende	EDDa
aangifte	6HBj
aankomst	CD>i
aankomst #	CD>i
aankoop	_Dd.
aankopen	D;?b
aanman	1SUM
aanman _ ¤	NO@_
aanmaningskosten	+aPJ
aanmaningskosten _ hoofdsom	FBd9
aanmaningskosten _ we	F<e?
aanmaningskosten geschrapt	GaX9
aanmaningskosten vervallen	EDb=
aanmaningskosten zijn	EaA>
aanslag	2eX@
aanslag :	[FJ=
aanslag : ¤	[FJ=
aanslag ?	LI?a
aanslag _ #	C3Qa
aanslag _ geheel	i3DJ
aanslag _ heffingen	G?Bb
aanslag _ in	B@QT
aanslag _ te	0q5J
aanslag _ volledig	=aBH
aanslag betalen	JFb@
aanslag gemeentelijke	D:?h
aanslag gemeentelijke heffingen	G?Bb
aanslag inkomstenbelast	EBDb
aanslag inkomstenbelast #	EBDb
aanslag is	HaFD
aanslag is geheel	i3DJ
aanslag is volledig	=aBH
aanslag niet	9aV.
aanslag niet te	@g:K
aanslag verminderd	>Ml.
aanslag vernietigd	1r35
aanslagbiljet	)*j;
aanslagbiljet #	=?+t
aanslagbiljet _ belastingen	HB?d
aanslagbiljet gemeentelijke	HB?d
aanslagbiljet gemeentelijke belastingen	HB?d
aanslagjaar	CGGa
aanslagnummer	;@Dn
aanslagnummer #	<DHk
aansluit	9MM]
aantal	;@;h
aantal _ :	>G?j
aanvaard	fG3G
aanvraag	8=_R
aanvraag _ #	=@]O
aanvrager	j63N
aanvullend	=>O]
aanvullende	AMCc
aanvullende verzeker	AMCc
aardga	IIBb
ab	B<_V
ab #	1?Mh
ab # uhr	DJAa
ab _ #	O@OR
ab _ buchen	DMb7
ab _ nächsten	@Md>
ab _ rechnung	?D[O
ab _ sie	YJ[:
ab _ uhr	DJAa
ab _ zweiten	KL@a
ab bitte	PJj1
ab dem	9FO^
ab die	JFd6
ab diesen	LOb@
ab märz	9=Qa
ab märz buchen	EM^@
ab sie	bJ@A
abajo	CH=c
abandon	.rF/
abandon _ frai	?k:5
abandon de	2s80
abandon de frai	?k:5
abandonnée	6v8*
abbiamo _ #	T>VJ
abbiamo _ il	jH8B
abbiamo _ la	<4jK
abbiamo _ una	JWU>
abbiamo ricevuto	kH8=
abbiamo ricevuto il	kH8=
abbiamo stornato	@7j@
abbiamo stornato la	@7j@
abbonamento regalo	f8P(
abbonato	A^?R
abbuchen	0>fP
abbucher	q77,
abbuchung	^5EF
abbuchung #	wA8%
abbuchung :	LJ@V
abbuchung _ #	eA7@
abbuchung _ ihrem	9LTd
abbuchung _ ihrer	QES<
abbuchung _ konto	eJC7
abbuchung _ möglich	HK]?
abbuchung _ nicht	AGn2
abbuchung _ taken	aLD>
abbuchung am	pE7/
abbuchung am #	oF81
abbuchung hat	EJbB
abbuchung hat nicht	EJbB
abbuchung nicht	HK]?
abbuchung nicht möglich	HK]?
abbuchung vom	eJC7
abbuchung vom konto	eJC7
abbuchung von	;AZ_
abbuchung von ihrem	9LTd
abbuchung von ihrer	QES<
abbuchungsauftrag	W6c"
abbuchungsauftrag _ vor	fH8?
abbuchungsauftrag liegt	aBa#
abbuchungsauftrag liegt vor	fH8?
abbuchungsverfahren	@Ke@
abbuonato	5xK'
abbuono	-sN+
abbuono totale	8o39
abend	A??f
aber	93Gn
aber auf	K<eA
abfallwirtschaft	?;?h
abgaben	EAcF
abgabenbescheid	DFFb
abgebrochen	&Az-
abgebucht	~+T"
abgebucht _ #	fC8<
abgebucht am	fC8<
abgebucht am #	fC8<
abgebucht werden	9<m:
abgeholt	6B@l
abgelaufen	,5jH
abgelaufen _ nicht	GJa>
abgelehnt	"+~"
abgelehnt _ #	:Dr3
abgelehnt bitte	;Jn4
abgelehnt der	EHe7
abgelesen	4K=l
abgelesen #	DGIa
abgerechnet	f>CE
abgerufen	_=]6
abgesagt	5Qe;
abgesagt _ #	JGa@
abgesagt ausfallhonorar	JGa@
abgesagt ausfallhonorar #	JGa@
abgesagte	FAf9
abgesagten	D>i:
abgesagten termin	D>i:
abgesagter	71~"
abgesagter _ ausfallhonorar	I@c<
abgeschlossen	l7N/
abgesetzt	6pO/
abgetreten	>;n0
abgetreten _ befreiender	IIa@
abgetreten mit	IIa@
abgetreten mit befreiender	IIa@
abgewiesen	A;d@
abgezogen	m.G:
abholung	W4b9
ablage	?e>?
ablage _ nicht	CaCL
ablage bitte	CaCL
ablage bitte nicht	CaCL
ablageexemplar	7p80
ablauf	BBBc
ablauf der	IJaB
ablauf des	HG:f
able	CDDa
able to	CDDa
ablesung	.;6r
ablesung durch	6?:k
abmeldung	E>aI
abmeldung nach	F?aC
abn	=GBj
abn #	=GBj
abn # #	=GBj
abn _ #	=GBj
abo _ sich	MF@Y
abogada	?D=f
abogado	A/]Z
abona	z1V"
abona #	;HdC
abona # ¤	;HdC
abona _ en	QB[<
abona _ licencia	WEP>
abona _ paciente	7Eh;
abona _ ¤	;HdC
abona directamente	gF:A
abona el	OB^8
abona el paciente	7Eh;
abona en	<Kf>
abona la	w;B%
abona la licencia	WEP>
abona nada	iE4A
abonada	k[:"
abonada _ su	Kd96
abonada en	Vd4.
abonada en su	Kd96
abonada por	iC;;
abonado	a6;O
abonado #	5JBk
abonado # #	5JBk
abonado :	3JLh
abonado : #	3JLh
abonado _ #	BC@a
abonado _ parte	:NdJ
abonado el	eHA=
abonado el #	eHA=
abonan	RCW?
abonar	?H]H
abonar #	9FaF
abonar # ¤	9FaF
abonar :	0JWa
abonar : #	0JWa
abonar _ #	/HW]
abonar _ factura	BIe<
abonar _ la	GEEa
abonar _ ventanilla	VFR?
abonar en ventanilla	OHW?
abonar la	?EGa
abonar nada	eCA?
abonar por	XGf7
abonarla	*gBa
abonarlo	?Sa>
abonarlo en	EKbB
abonarse	EEaB
abonarse en	EEaB
abonará	/Es2
abone	0IbK
abone _ factura	?ISS
abone en	ABh;
abone la	@DQV
abone por	AGaB
abonen	2Nd?
abonnement	W.PP
abonnement #	?JJb
abonnement :	?L9i
abonnement _ #	NG3e
abonnement _ :	[N];
abonnement _ door	MF^<
abonnement _ à	CLf=
abonnement du	EM=f
abonnement du #	EM=f
abonnement offert	]>S1
abonnement renouvelé	_N@P
abono	-o^)
abono #	=78p
abono _ #	-mQ%
abono _ de	7]S9
abono _ el	Ca<M
abono _ la	Bk94
abono _ ¤	0*t5
abono a	@Hd7
abono a #	@Hd7
abono aplicado	LJe:
abono de	?jK/
abono de #	DGb@
abono de la	El64
abono parcial	D3s,
abono por	7U]C
abono por el	Ca=H
abono total	?n.<
abono total de	?n.<
abono zero	0*t5
abono zero ¤	0*t5
abono íntegro	Fh89
about	:B?o
about _ #	BL>g
about it	ICDa
about our	LECb
about your	PC<[
above _ be	_Ja3
above must	<Mc@
above sum	ZGV9
above sum in	XJN@
abr	DI@e
abrechnung _ dem	Y?S8
abrechnung _ die	JEj6
abrechnung _ direkt	HF]:
abrechnung _ wir	DaAB
abrechnung der	@FaO
abrechnung erfolgt	aLAD
abrechnung erfolgt direkt	aLAD
abrechnung mit	c<N.
abrechnung mit dem	Y?S8
abrechnungszeitraum	ILFa
abreise	:@]a
abril	UZS@
abril de	=II_
abril de #	=II_
absage	FCj4
abschaltung	DE5j
abschlag	M?=a
abschlag :	ML=a
abschlag : #	ML=a
abschlag _ #	PF8_
abschlagszahlungen	6;z%
abschläge	K2ZQ
abschläge #	8Dk:
abschläge # ¤	@Fd>
abschläge :	;DUO
abschläge : #	;DUO
abschläge _ den	UBS=
abschläge _ wir	?Fo0
abschläge _ ¤	@Fd>
abschläge haben	UBS=
abschläge haben den	UBS=
abschnitt	D?g:
abschnitt _ für	E?aD
abschnitt bitte	E?aD
abschnitt bitte für	E?aD
absence	<>YV
abteilung	56[Z
abtrennen	C:WO
abtrennen _ aufbewahren	JD_@
abtrennen und	FAf9
abtrennen und aufbewahren	JD_@
abtretungserklärung	FH_>
abuela	QC?Z
abui	Ge<A
abui _ u	Hf>>
abwasser	ADGb
abwassergebühr	DDBa
abwassergebühr vorauszahlung	DDBa
abzgl	I9_K
abzgl _ #	YER<
abzgl anzahlung	YFP?
abzgl anzahlung #	YFP?
abzgl gutschrift	G?a?
abzug	B=ZN
abzüglich	F9t,
abzüglich _ #	WEa>
abzüglich _ abschläge	@DZK
abzüglich _ vom	8Cl3
abzüglich anzahlung	2Dh:
abzüglich anzahlung #	9Gb@
abzüglich geleisteter	@Di8
abzüglich geleisteter abschläge	GGe:
abzüglich gutschrift	JHaC
academia	B<@f
academy	@=Ae
académico	?GHc
académico #	?GHc
acc	@FHf
acc #	@FHf
acc # #	BJJb
acc _ #	BJJb
accept #	C:k4
accept _ #	_:=U
accept _ thank	MLa<
accept _ the	0HaO
accept and	AaV5
accept as	H<WX
accept at	0HaO
accept at the	0HaO
accept our	LR^<
accept our thank	MLa<
accept ¤	AMMa
accept ¤ #	AMMa
acceptgiro	-<w(
accepté	h+MB
accepté :	cJ5^
accepté _ #	x9G,
accepté _ comptoir	9@XU
accepté au	9@XU
accepté au comptoir	9@XU
accepté le	>?bB
accepté le #	>?bB
acceptée	^YM-
acceptée _ #	<7m6
accertamento	>GH]
accettano	K9m5
accettano assegni	KFd8
accettato	>[Z8
accettato _ #	A1l8
accident	RH<[
accidente	ZJP=
accise	=>Cf
accolta	E=TS
accolto	?v+8
accolto la	Kc;K
accompagné	BGk7
accompagné _ talon	CHh9
accompagné du	CHh9
accompagné du talon	CHh9
acconti	<3^P
acconti _ versati	8CSU
acconti già	7B[P
acconti già versati	8CSU
acconti versati	5>dC
acconto	9+mD
acconto #	Q7XG
acconto # :	XMR>
acconto _ #	<DYT
acconto _ il	:G8j
acconto _ saldo	jCA,
acconto _ versato	9I[K
acconto _ zero	(;x3
acconto _ ¤	LK^9
acconto già	9I[K
acconto già versato	9I[K
acconto ricevuto	.JO_
acconto ricevuto #	@MOW
acconto versato	9DaG
acconto versato ¤	YLQ?
acconto ¤	B<l*
acconto ¤ #	]KQ5
acconto ¤ zero	(;x3
accordé	9Va@
accordé _ #	>CXW
accordé le	>CXW
accordé le #	>CXW
accordé pour	Haa:
accordée	7p=0
account #	9J9r
account # #	0U?f
account :	X90Z
account : ¤	RK?V
account ;	5Il8
account _ #	DFKb
account _ :	PKZ>
account _ a	@E_H
account _ and	IKg8
account _ at	OcJ>
account _ be	jD9F
account _ clear	fG?:
account _ full	QW:S
account _ gave	aOD@
account _ in	VQU/
account _ made	HKe;
account _ month	@NaJ
account _ not	0;t*
account _ of	5Lh?
account _ only	<FbJ
account _ the	dGBI
account _ ¤	0F6o
account already	HKe;
account already made	HKe;
account and	JSi2
account as	;EW[
account balance	'L4r
account balance ¤	'M,s
account by #	GMCc
account clos	2ka(
account ending	F?:c
account ending #	F?:c
account for	19Kk
account for #	@NHa
account from	KEb?
account from #	KEb?
account has	DNaD
account holder	??Fa
account in	PU=T
account in full	QW:S
account is	n3M5
account is clear	fG?:
account is in	QSW2
account is not	1;s,
account is paid	jK96
account is ¤	[<?T
account j	^?@G
account no	HC<a
account not	fFD8
account number	<VaA
account number and	IKg8
account office	@gA9
account on	jG@=
account on #	cDQ;
account on the	kK?:
account or	?KbE
account stand	YGU8
account stand at	YGU8
account statu	PM^2
account statu :	PM^2
account up	:IUQ
account up to	:IUQ
account will	kD9?
account will be	kD9?
account with us	[IR<
account you	aOD@
account you gave	aOD@
accountant	@M<c
accreditato	ALd:
accredito	1uM"
accru	KL=a
acct	J=?a
acct #	5>@o
acct # #	:FIi
aceptación	AaMC
aceptada	d3S/
aceptado	6^FQ
aceptado _ #	;89m
aceptado no	Ci8<
aceptamo	@K?b
aceptamo efectivo	@K?b
acequia	C>Ac
ach	_Jb4
achat	d83O
achter	C63m
achter de	M?=^
achteraf	0;]O
achteraf betalen	4=TU
achterhaald	@[Z7
achterstand	c0NM
achterstand _ ¤	>Le@
achterstand van	<IYO
achterstand van ¤	>Le@
achterzijde	@DaP
acknowledgement	DZ?N
acompt	C2aN
acompt _ :	=Hg<
acompt _ versé	AGi7
acompt déjà	4HWZ
acompt déjà versé	AGi7
acompt réglé	=Hg<
acompt réglé :	=Hg<
acompte	F5VT
acompte # ¤	]La#
acompte _ #	<D]O
acompte _ :	+=aV
acompte _ le	7I@i
acompte _ solde	d:A7
acompte _ ¤	]La#
acompte _ à	>KIa
acompte de	9Fi?
acompte de #	<Fj8
acompte payé	AMg:
acompte payé #	GNc;
acompte reçu	9G9m
acompte versé	=<Q^
acompte versé #	^M?V
acompte versé :	->x*
acorn	AACc
acqua	9@Ai
acque	DC@b
acque del	DC@b
acquedotto	AACa
acqui	MK^?
acqui à	MK^?
acquit	^6d*
acquit _ #	iE49
acquit _ caissier	g@-@
acquit le	^6d*
acquit le #	iE49
acquit le caissier	g@-@
acquitte	x63+
acquitter	9@^N
acquitter #	HMd>
acquitter # ¤	HMd>
acquitter _ le	FNa?
acquitter _ ¤	HMd>
acquitter avant	FNa?
acquitter avant le	FNa?
acquitté	pX*1
acquitté par	iI9;
acquittée	k(F<
acquittée _ #	tA=.
acquittée _ ce	II^@
acquittée le	tA=.
acquittée le #	tA=.
acquittée par	r=44
acquittée à	II^@
acquittée à ce	II^@
acreedor	9CdN
act	292v
act #	<@:j
act _ #	@GBb
actief	SHV<
actif	9E]V
acting	9^=Y
action	jHW)
action _ be	6aV;
action _ follow	>FWX
action may	>FWX
action may follow	>FWX
action need	f@9?
action requir	b<AD
action will	6aV;
action will be	6aV;
activado	tC*5
active	k5/M
active :	lF8<
active _ #	WH9R
active _ next	YB>W
activity	DE?f
activo	q?/7
activé	Ad8X
acto	=;Fj
actual	;0^U
actual :	=JO[
actual _ #	:GYX
actual _ :	B@l4
actual read	A@j6
actual ¤	]KM4
actualización	G=F_
acuda	FCbD
acuda a	FCbD
acudir	<L_V
acuerdo	?a8U
ad	/^^=
ad adempiere	GBDa
ad oggi	EBaC
ad uso	=j7=
add	;BEi
add _ #	FJ;f
add ¤	FJ;f
add ¤ #	FJ;f
addebitare	@DdA
addebitata	u8L"
addebitate	b=])
addebitati	l@K*
addebitati _ carta	cN?B
addebitati sulla	cN?B
addebitati sulla carta	cN?B
addebitato	n?M(
addebitato _ #	bL>J
addebitato _ carta	mA4E
addebitato _ conto	QAX?
addebitato il	bL>J
addebitato il #	bL>J
addebitato in	[EQ;
addebitato in conto	UEU@
addebitato su	mB0H
addebitato su carta	mB0H
addebiteremo	gGO5
addebiteremo il	aL=F
addebiti	K8;^
addebitiamo	fLC7
addebito	iXD,
addebito #	n@?0
addebito # #	aJCD
addebito :	y>3%
addebito : #	dLG<
addebito _ #	o?,>
addebito _ :	RCa.
addebito _ a	CFg2
addebito _ banca	aLBA
addebito _ c	QIW5
addebito _ carta	V=R7
addebito _ conto	W8OJ
addebito _ dalla	<Il8
addebito _ del	OLY>
addebito _ il	QF[@
addebito _ in	hH<8
addebito _ insoluto	9Eh;
addebito _ lsv	VH9W
addebito _ riuscito	;?hC
addebito _ sdd	aLBE
addebito _ sepa	OG]9
addebito _ su	rI/I
addebito _ sul	kL>;
addebito al	cJ:B
addebito al #	cJ:B
addebito automatico :	EDb.
addebito automatico su	nI2J
addebito diretto	a:@P
addebito diretto lsv	VH9W
addebito diretto non	9IQW
addebito diretto sdd	aLBE
addebito diretto sepa	OG]9
addebito diretto sul	iM?=
addebito il	bJN7
addebito il #	bJN7
addebito in	Y9KL
addebito in banca	aLBA
addebito in c	MIX<
addebito in conto	Y8FQ
addebito lsv	aJBF
addebito non	;?hC
addebito non riuscito	;?hC
addebito respinto	>Ai4
addebito respinto dalla	EMe9
addebito sdd	T<PL
addebito sdd del	OLY>
addebito sdd il	^H@E
addebito sdd insoluto	9Eh;
addebito sepa	@I>d
addebito su	M:[2
addebito su carta	T=S8
addebito su conto	HE[>
addebito sul	dEJ7
addebito sul conto	XIS>
added	a;DO
added _ your	n=F'
added to	l=?5
added to your	n=F'
additional	BH@c
adempiere	GBDa
adeudado	dEIJ
adeudado en	gM@=
adeudará	dK@<
adeudará _ la	_LD@
adeudará en	dK@<
adeudará en la	_LD@
adeudo	oT@/
adeudo _ ref	aJDD
adeudo _ sepa	]FL?
adeudo anterior	;@7j
adeudo directo	TEX8
adeudo directo sepa	]FL?
adeudo domiciliado	cL=H
adeudo en	eBL6
adeudo sepa	]Aa2
adeudo sepa ref	aJDD
adeyemi	D@Fc
adherido	a?BK
adherido _ débito	cCG;
adherido a	ZBR<
adherido a débito	ZBR<
adherido al	jL6G
adherido al débito	jL6G
adherite	?JcA
adherite _ débito	?JcA
adherite al	?JcA
adherite al débito	?JcA
adhiérase	7IjA
adhiérase _ débito	8IiB
adhiérase al	8IiB
adhiérase al débito	8IiB
adhérent	<BW[
adhérer	DBc@
adhérer au	DBc@
adhérez	7Bl6
adhérez _ retrait	@Ga?
adhérez au	<Fd=
adhérez aux	@Ga?
adhérez aux retrait	@Ga?
adicional	<?Id
adjunta	GNdA
adjuntamo	PGa?
adjunto	>7eH
adjustment	%Wk>
adjustment _ zero	1.p<
adjustment and	D9s,
adjustment note	EaK<
adjustment ¤	1.p<
adjustment ¤ zero	1.p<
admin	9<Di
administración	P=3f
administración :	@FIc
administración _ finca	AGEb
administrador	?=>e
administratie	-SZK
administratiekosten	78ZU
administratiekosten :	FF<f
administratiekosten : ¤	FF<f
administratiekosten _ #	FD@a
administratiekosten ¤	FD@a
administratiekosten ¤ #	FD@a
administration	;SRQ
administration charge	@ZRI
administrative	aCU<
admise	BcT6
admission _ #	]JS:
admission ¤	]JS:
admission ¤ #	]JS:
admiten	K=QV
adre	LL5c
adresse	?5U_
adressera	HCaD
adressez	?;SY
adressez vous	?=QZ
adressée	dEG1
adressée au	aAI9
adressée à	cC=A
adult	>CBd
advance	6GO^
advance _ #	>MJc
adverse	e9F>
advice	=>9h
advocaat	S?C[
aeroportuali	G=[R
af	iJS+
af _ #	cB6C
af _ de	:aLI
af _ rekenen	?E]K
af _ schrijven	NG]8
af _ u	[E]7
af _ uw	lB78
af op #	[G;I
af op de	9GWW
af te	L3l7
af te rekenen	?E]K
af te schrijven	NG]8
af van	Mi1.
af van de	Hd89
afbetal	?H@b
afbetalingsplan	GF=b
afdel	?:Bb
affitto	M:ZI
affitto di	a?N2
afgeboekt	yv""
afgeboekt _ #	t5<-
afgeboekt _ de	cG@A
afgeboekt van	p:45
afgeboekt van de	cG@A
afgebroken	,=jE
afgegeven	ZDT7
afgehaald	[F?K
afgelast	B_K8
afgelopen	+Ao>
afgerekend	~)>"
afgerekend _ de	iA::
afgerekend _ uw	fFB7
afgerekend aan	aI>B
afgerekend aan de	aI>B
afgerekend bij	hC:9
afgerekend met	bE:B
afgerekend via	fFB7
afgerekend via uw	fFB7
afgeschreven	pFG,
afgeschreven _ #	cKC>
afgeschreven _ creditcard	aH@C
afgeschreven _ nl	bHF@
afgeschreven _ uw	gC<:
afgeschreven van	v;3,
afgeschreven van creditcard	aH@C
afgeschreven van nl	bHF@
afgeschreven van uw	gC<:
afgesloten	579p
afgesproken	XC?O
afgetrokken	;Fg;
afgevoerd	EEIa
afgewezen	(%x8
afgezegd	:Mo,
afgezegd :	HFi8
afgezegd : ¤	HGg9
afgezegd _ in	A=bB
afgezegd _ ¤	HGg9
afgezegde	F;r+
afgezegde afspraak	FAj3
afhal	8>VP
afhalen	cHI8
afhoud	b<J;
afhoud _ het	b<J;
afhoud van	b<J;
afhoud van het	b<J;
afiliado	_@J5
aflever	Z?U4
afloss	:BAg
afreken	I?[Q
afreken servicekosten	MEa;
afrekenen	7?p6
afrekenen bij	=Ai8
afschrijv	~:O"
afschrijv #	jKK3
afschrijv :	aJ@@
afschrijv : #	aJ@@
afschrijv _ #	xB@&
afschrijv _ uw	gK9F
afschrijv in	aMG=
afschrijv op	_I?E
afschrijv op #	_I?E
afschrijv van	Q<RK
afschrijv van uw	gK9F
afschrijv ¤	gN=:
afschrijv ¤ #	gN=:
afschrijven	8AjN
afschrijven _ het	GNg9
afschrijven is	FMp/
afsluit	?>]I
afspraak	<6t7
afspraak ¤	JG_@
afspraak ¤ #	JG_@
after # #	;I5r
after # april	PIa;
after # days	KFc>
after # february	RL7]
after # march	^M=L
after # th	eMM;
after _ #	>BHh
after _ :	L<YJ
after _ april	PIa;
after _ complaint	?RY7
after _ date	GL;h
after _ days	F?[J
after _ february	RL7]
after _ march	^M=L
after _ payment	QH]0
after _ th	eMM;
after _ the	EHAa
after credit :	W@U;
after due	GNDa
after due date	GNDa
after each	gJ>8
after it	WKa>
after that	DD-p
after the	@DO]
after week	KNa?
after your	LYS3
after your complaint	?RY7
after your payment	THT:
aftrek	>Ck9
aftrek _ uw	?NaH
aftrek van	?Hf?
aftrek van uw	?NaH
afvalstoffenheff	B5Sa
afvalstoffenheff #	@@@g
ag	577q
ag #	EEIb
again	S?@a
again #	?IGb
again _ #	eF8H
again _ the	GEaF
again on	hG7B
again on #	jI8>
against	p_4%
against _ credit	aG@D
against _ invoice	aRB<
against _ on	b>AC
against invoice	@m73
against the	d=F;
against the credit	aG@D
against this	<Z[7
against your	p285
agb	CAb=
agence	<8Dh
agence de	EDFa
agencia	@7Fh
agencia :	QB[<
agencia : el	QB[<
agencia _ el	N@YG
agency	f93W
agent	K=Aa
agente	FICa
agenzia	M=/g
agevolata	A=5i
aggiornamento	JG<g
aggiungono	IGa@
aggiuntivo	DFCb
agli	HFcD
agli _ non	HFcD
agli studi	HFcD
agli studi non	HFcD
agm	;JGf
agm _ #	>KJd
agosto	a^=>
agotado	1=q.
agre	D73k
agre _ pay	bL;P
agre to	cK9M
agre to pay	bL;P
agree	@FWP
agreement	D==i
agreement _ #	@EDc
agréé	=HPW
agua	36Tl
agua de	BDCa
ahead	<aEK
ahead so	FcC8
ahora	9;bS
ahorre	?B^N
ahorre _ #	IHa=
ahorre un	IHa=
ahorre un #	IHa=
ai	<RRU
ai _ del	Jh6O
ai _ di	CD=c
ai _ fiscali	J1lC
ai fini del	Lh6H
ai fini fiscali	J1lC
aid	M].R
aid _ :	2e2N
aide	[PP<
aide _ partielle	AHe;
aide _ totale	c@<C
aide juridictionnelle	_>a6
aide juridictionnelle partielle	AHe;
aide juridictionnelle totale	c@<C
aide sociale	aDK;
akela	A>Af
akkoord	8)eE
aktenzeichen	=BEg
aktiv	p672
al # #	@=cI
al # %	IhC8
al # aprile	BI@b
al # de	-B=u
al # gennaio	GL?c
al _ #	8=aQ
al _ %	IhC8
al _ :	@dT4
al _ ?	GGp2
al _ a	U?ZB
al _ aprile	BI@b
al _ automático	KHe4
al _ con	:Lg=
al _ crediti	CBb=
al _ credito	@b?D
al _ dan	FHaB
al _ de	LFDc
al _ del	4?S_
al _ della	P9OS
al _ delle	JLc;
al _ di	;bS2
al _ e	H=]K
al _ el	O=a@
al _ en	L@aE
al _ gennaio	GL?c
al _ het	?AYU
al _ in	=D=e
al _ la	Q9UM
al _ legale	II?^
al _ no	/aLQ
al _ o	>KTV
al _ per	XYO2
al _ por	ZKQ>
al _ sin	c@;I
al _ u	]?LA
al aan	TMV>
al banco el	VG?R
al betaald	[>EP
al betaald :	YFP2
al betaald ?	KIbF
al betaald dan	FHaB
al cliente	Ag7F
al cobro	dT5M
al cobro en	bNG>
al contado	gBO/
al corriente	_6N@
al credito	FaAH
al dar	@FeA
al dar de	@FeA
al de	@DLa
al destinatario	gJ@5
al débito	MH_<
al débito automático	MH_<
al día en	LEa7
al final	?f?=
al final no	?g@;
al fondo	CLaB
al hospital	jK;5
al ingreso	?LRT
al massimo	AK>d
al mes	NKa9
al mese	KIa;
al momento	aUE2
al momento della	XFW9
al museo	>FTU
al netto	IIe<
al paciente	>DVX
al pagamento	fBL'
al pagamento la	DEd?
al pago	g6CK
al patrocinio a	VEX<
al prefetto	H>YN
al recoger	DDf8
al recoger el	HD_;
al recupero	@X[7
al recupero crediti	CBb=
al reservar	VER;
al ricevimento	:Eh<
al ricevimento del	:Eh<
al ritiro	TJV<
al sistema	?@VW
al solito	aHAA
al taller	aHD?
al tasso	FE=b
al van	J?b6
al vencimiento	kG67
al verrekend	1Cq7
al versamento	:JjB
al voldaan	dD=I
alarm	AE@e
albergo	h:5O
albert	CABc
alcantarillado	AEDe
alcanza	.:t3
alcanzó	7Jj@
alcun	nQ3&
alcun pagamento	QWN8
alcun versamento	qC-/
alcuna	KKf;
alegacion	=YFT
algemene	C;Bd
algemene voorwaarden	F@D_
alguna	a^9I
alicante	CILa
aliquota	9Cf@
all	iL"Z
all _ are	a[6>
all _ for	WMX?
all _ it	ELCa
all _ kindly	IMa@
all _ this	cJ@A
all _ to	jN3A
all _ up	bLI8
all fees	WMX?
all fees for	WMX?
all of it	ELCa
all of this	cJ@A
all paid	bLI8
all paid up	bLI8
all right	aMK=
all the	@IH_
all'affitto	jD7:
all'agenzia	c9H*
all'incasso	Y^>8
all'incasso _ la	cM?B
all'incasso di	@_H=
all'incasso presso	cM?B
all'incasso presso la	cM?B
all'inquilino	dBH5
all'isee	?e8=
all'ufficio tributi	EIa>
alla	d6X9
alla _ assicurazione	EKaA
alla _ automatica	VK]6
alla _ banca	aLC?
alla _ del	>DdG
alla _ della	<YY6
alla _ il	FIe;
alla _ malati	BLaK
alla _ rata	?MXP
alla _ sociale	XGS=
alla _ ¤	gLB9
alla banca	@Fj8
alla banca il	FIe;
alla cassa	aGL7
alla cassa automatica	VK]6
alla cassa malati	BLaK
alla cena	XGS=
alla cena sociale	XGS=
alla compagnia	aLW<
alla consegna	WAa(
alla data	9IGa
alla famiglia	RGZ:
alla fonte	ML[=
alla porta	09XV
alla prenotazione	OEY?
alla riscossione della	H[J>
alla scadenza	lED)
alla società	dG;=
alla sua assicurazione	EKaA
alla sua banca	aLC?
allacciamento	>ZPG
alle	a,IO
alle #	<GAh
alle _ betaald	BLf9
alle _ in	?EU^
alle _ is	EJ>_
alle _ sind	h?A;
alle _ zahlen	DJd=
alle _ zijn	bFG;
alle _ überweisen	;MeF
alle anderen	8KjB
alle anderen überweisen	;MeF
alle beiträge	aBa0
alle beiträge sind	aBa0
alle betaald	>GaG
alle ineen	<G_E
alle scadenze	JI_?
alle übrigen	DJd=
alle übrigen zahlen	DJd=
alleen	@>eJ
alleen _ automatische	?NOV
alleen _ informatie	Kh::
alleen als	=.]a
alleen de	;?bM
alleen ter	Ud9:
alleen ter informatie	Kh::
allegata	39;p
allegati	N?4g
allegato	R<6k
allen	DA2h
allgemeine	;:^R
allgemeine haftpflichtversicherung	EECa
allo	_%RG
allo _ :	fJ=;
allo _ del	@9YR
allo sportello	_=Y,
allo sportello :	fJ=;
allo studio	V27a
allotment	?;<l
allow	3_FT
allow #	GK?a
allowance	7K=e
almansa	<AFe
almendro	GIFa
almendro #	GIFa
almeno	@?VN
almeno #	JF@b
almería	DEAd
aloi	9<Al
alor	4^PO
alquiler	S=IW
alquiler _ abril	5Hj;
alquiler _ contador	@G=e
alquiler _ mayo	gG8<
alquiler de	^CS1
alquiler de abril	5Hj;
alquiler de mayo	gG8<
alquiler del	?G<g
alquiler del contador	@G=e
already _ by	>MeF
already _ please	JJl0
already _ thank	?OBa
already _ your	LNf8
already been	d?M4
already made	FDh9
already made :	HKe;
already paid	FEDa
already paid please	JJl0
already paid thank	?OBa
already pay	>MeF
already pay by	>MeF
als	<]WD
als #	@>Ka
als # stunden	JEa?
als _ bezwaar	LK_<
als _ in	GEj2
als _ stunden	JEa?
als _ verzonden	CeAD
als de	=1k?
als gegenstandslo	?WIU
als het	6>Va
als hinfällig	G[Q=
als niet	Bd=N
als niet verzonden	CeAD
als privatperson	GFaB
als u	::^O
als u bezwaar	LK_<
als uw	8@cU
alsnog	BFaF
also	O:.i
alt	BECb
alt #	DFHa
alta	/7aU
altdorf	CDHb
alte	6<ZZ
alte rechnung	CJaE
altijd	^<@U
alto	CB<e
altre	=D]S
altri	P8PV
altri _ entro	>IZQ
altri canali	<CaH
altri eredi	ZCR;
altrimenti	FI=e
alumna	>CAe
alumna :	EIIa
alumno	T:8j
alumno :	?GWZ
alunna	AGCb
alvast	:E^L
alway	O?g6
am #	aTM;
am # #	KF8]
am # :	YI@O
am # ab	YIW@
am # bezahlt	9IAg
am # bitte	FDaE
am # des	fC=<
am # ein	TG;U
am # eingezogen	bHG@
am # februar	dFB?
am # mai	cDG:
am # nicht	?Cj;
am # september	kFB6
am # und	8L<j
am # vielen	ZNc0
am # von	^I7M
am # zahlung	YJT?
am :	;Aj:
am : #	aE8G
am _ #	Y>'d
am _ ab	YIW@
am _ bar	_K=G
am _ bezahlt	9IAg
am _ bitte	FDaE
am _ des	fC=<
am _ ein	TE;V
am _ eingezogen	bHG@
am _ februar	dFB?
am _ für	fGA9
am _ mai	cDG:
am _ mit	OLb:
am _ nicht	=Ck:
am _ september	kFB6
am _ tag	MEb6
am _ teil	]?T/
am _ und	8L<j
am _ vielen	ZNc0
am _ von	dH7G
am _ zahlung	YJT?
am abbuchungsverfahren	@Ke@
am act	@IIa
am besten	EFCa
am fälligkeitstag	pD82
am lastschriftverfahren	N?]A
am lastschriftverfahren teil	^@R0
am monatsersten	eNJ9
am none	;F=o
am none #	<F=n
am pay	6G;o
am pay #	6G;o
am taken	tA:,
am taken #	tA:,
amalgamat	EGEb
ambiente	GJHa
ambulatorio	?>Ib
ambulatorio veterinario	EDBa
amend	9hG7
amende	@:d@
amende _ :	CG=e
amende forfaitaire	@C=h
amende forfaitaire :	DG@c
amende majorée	CB=f
amende minorée	CB1o
amis	P;TL
amis _ le	UFX5
amis randonneur	UFX5
amis randonneur le	UFX5
amm	DAFb
amount #	2;@u
amount # #	AKKb
amount :	=B7j
amount : ¤	>C8i
amount _ #	0=<w
amount _ :	HaCS
amount _ after	YAR6
amount _ be	qG96
amount _ by	UF?X
amount _ due	A;Df
amount _ february	FLGa
amount _ in	FY>R
amount _ must	;MbA
amount _ or	?NaF
amount _ owe	<IaH
amount _ owed	XH<W
amount _ pay	=J5j
amount _ refund	e=>H
amount _ to	eHP"
amount _ was	aIM?
amount _ your	aEP:
amount _ ¤	L6NW
amount and	DaN8
amount below	?Be=
amount by	JHDa
amount by february	FLGa
amount credit	<p1.
amount due	T'SM
amount due #	;NDh
amount due :	2?I^
amount due after	W@U;
amount has	W>UC
amount leav	^LI?
amount leav your	^LI?
amount now	BF3l
amount of	>e6?
amount on	>NaJ
amount on or	?NaF
amount overdue	:@,q
amount owing	Z1LJ
amount owing :	Q;XB
amount owing ¤	kB;3
amount paid	37ZY
amount paid ¤	67ZV
amount payable	]:/]
amount shown	a@Q@
amount still	eDW"
amount still to	eHP"
amount to	fB6N
amount to be	pJ>1
amount to pay	?J:f
amount to your	cEAF
amount to ¤	?LaF
amount was	e=>H
amount was refund	e=>H
amount will	XG>V
amount will be	XG>V
amount you owe	<IaH
amount you owed	XH<W
amount ¤	CCBb
amount ¤ #	CCBb
ampa	a7T>
amrani	AB@d
amt	R7>Z
amtsgericht	?><i
an _ abgetreten	G?c?
an _ bitte	Ja?C
an _ kasse	a:^,
an _ of	5PaF
an _ praxi	QG^9
an _ rezeption	iLA5
an alle	@K<d
an den	W5LN
an der	e0?K
an der kasse	b:M5
an der rezeption	iLA5
an die	J3]N
an einem	JE=b
an estimate	GbS4
an ihre	SBc8
an invoice	>s45
an patient	2Fi<
an sie	3Wj3
an sie bitte	Ja?C
an unsere praxi	QG^9
anbei	;>@g
anche	'3Z_
anche se	D=bG
ancora	0)tI
ancora _ #	@GUV
ancora _ il	?Ij2
ancora _ pagare	>@h;
ancora da	>Ai9
ancora da pagare	>@h;
ancora dovuto	47u/
and	ILFa
and #	>A=r
and # #	BMHb
and # april	AGEc
and # december	MDLa
and _ :	:6K^
and _ a	[H9W
and _ any	KFd?
and _ april	AGEc
and _ are	5@aO
and _ be	L[Y6
and _ been	G^J?
and _ bill	NVV?
and _ by	?RBW
and _ case	j=I4
and _ charge	P>_>
and _ deposit	DKFa
and _ fee	fX<6
and _ fees	I>Mb
and _ first	bNL>
and _ for	Va7B
and _ fresh	J_F?
and _ full	I^P4
and _ had	_NI?
and _ have	Za9;
and _ is	>LJc
and _ it	aGh1
and _ letter	M^@G
and _ may	HD>c
and _ miss	>@PX
and _ month	WN>U
and _ never	JKe9
and _ not	?J^K
and _ on	O@BZ
and _ owe	SMY:
and _ pay	aN@S
and _ payable	EHf=
and _ refund	DEk5
and _ run	aLCA
and _ since	IKa@
and _ supplement	hA>9
and _ this	K<f?
and _ to	bK8G
and _ us	=^V@
and _ was	>Ej4
and _ with	EH:i
and _ write	JHf:
and _ yet	KJc:
and _ your	GZ_=
and _ ¤	7EVa
and a	BX=]
and a fresh	J_F?
and allow	JKa@
and are	EZ[;
and bank	<IDa
and can't	BHa?
and can't be	BHb=
and claim	CIf:
and claim the	IMa?
and cover	aKH?
and credit	?5aO
and credit :	E;VN
and credit since	IKa@
and do	DMb=
and has	@]HL
and has been	G^J?
and have	Ae@>
and includ	CN?d
and includ #	CN?d
and interest	HL<e
and is	O9Dd
and it	:>iA
and it was	?Ek3
and keep	JLc>
and mail	IJ8f
and never	>@XQ
and never miss	>@PX
and no	>^IK
and not	_G0Z
and not a	cM69
and owe	DaD?
and pack	=AEb
and paid	cK<S
and pay	U?MT
and pay this	F=US
and payment	HKe<
and pays	YM<W
and remov	FAFb
and return	@DRU
and return it	FKe<
and return this	EGaC
and return with	HJ7h
and save	@Lj7
and save ¤	ENc>
and send	QDo-
and should	Ia>E
and should be	Ia>E
and the account	YGU8
and the case	j=I4
and the first	bNL>
and the full	I^P4
and the penalty	GXY9
and then	XF?Q
and this	>f:H
and was	@LVX
and we	S]>K
and we'll	LB9b
and we've had	_NI?
and will	hOR4
and will be	XJ_<
and win	DHEa
and win a	DHEa
and you	H[W=
and you are	<Hi6
and you have	[];<
and you owe	SMY:
and you'll	KLc<
and your supplement	hA>9
and ¤	ZHa>
and ¤ #	ZHa>
ander	I:Da
ander _ de	@J?d
ander _ u	ANg>
ander _ we	XF^?
andere	=@aL
anderen	K?f>
anderen _ bitte	:LgF
anderen überweisen	;MeF
anderen überweisen bitte	<MdG
anderkonto	[:TB
andernfall	FC<e
androhung	C@K]
androhung der	E@RV
andré	ADCa
anfahrt	9]9V
anfahrt _ #	F>Bc
anfahrt und	F@Gd
anfrage	F><d
angabe	GF>e
angabe der	II:f
angaben	DB=d
angeben	<6N_
angekommen	@>K_
angelastet	XI@X
angenommen	7,n6
angeordnet	LK@_
angeordnet werden	LK@_
angerechnet	:=n1
anhang	EH8e
anil	BBEc
animal	@>@g
anke	;EFg
ankündigung	JK@a
anlage	:>:j
anmeldung	EA;g
anmietung vorgelegten	_F@H
annahmestelle	B?Ea
anneli	G;=e
annexe	@?Bd
anni	13S[
annick	CADa
annika	9?Aj
anno	@9WW
anno #	>J?g
anno _ #	HKAb
anno _ :	BDg8
anno a	XJ=X
annual	@A?n
annual _ :	DJ<g
annual _ instruction	[MY:
annual assessment	HL@e
annual debit	[MY:
annual debit instruction	[MY:
annual fee	FH@a
annuale	TI?Y
annuelle	K8H[
annuelle _ :	NH;Z
annuelle _ apparaître	ZER9
annuelle est	9KaM
annuelle fait	ZER9
annuelle fait apparaître	ZER9
annulation	C=g9
annule	>XT>
annule _ remplace	G2v:
annule et	G2v:
annule et remplace	G2v:
annuler	G8^S
annuler _ niet	I;fH
annuler wegen	I;fH
annuler wegen niet	I;fH
annuleren	H<aF
annuleren _ tot	LJd;
annuleren kan tot	LJd;
annuleringskosten	3-lJ
annuleringskosten #	>2jB
annuleringskosten # %	@4w#
annuleringskosten _ #	H?g;
annuleringskosten _ %	@4w#
annuleringskosten ¤	H?g;
annuleringskosten ¤ #	H?g;
annulla	DHb4
annulla _ sostituisce	EJ]:
annulla e	EJ]:
annulla e sostituisce	EJ]:
annullamento	;/}'
annullamento :	JHaG
annullamento : #	JHaG
annullamento _ #	IFdE
annullamento _ autotutela	MGa@
annullamento _ morosità	DCa@
annullamento della	ICaA
annullamento in	MGa@
annullamento in autotutela	MGa@
annullamento per	DCa@
annullamento per morosità	DCa@
annullata	"_U9
annullata _ effettuare	<dBM
annullata non	:h=L
annullata non effettuare	<dBM
annullati	JCg7
annullato	3|70
annullato _ autotutela	Ei@9
annullato dal	Gb=E
annullato e	DaCF
annullato in	Ei@9
annullato in autotutela	Ei@9
annulliert	8w1'
annulliert #	>h>1
annulé	<aN8
annulé _ de	H9gC
annulé _ frai	@]S9
annulé _ mandat	HaEB
annulé _ non	CRZ3
annulé et	Jh8>
annulé la	NAaD
annulé le	W;n(
annulé par	C]R;
annulé par mandat	HaEB
annulée	4pE@
annulée _ ne	Cf?A
annulée _ pas	?fCN
annulée _ remplacée	LaCI
annulée avant	Hb@?
annulée et	GX;a
annulée et remplacée	LaCI
annulée le	J<g=
annulée ne	?fCN
annulée ne pas	?fCN
année	SZ%_
another	CFeF
another #	aKEH
another _ month	aOMA
another method	EOc>
another way	@Il9
anpassen	=Hk5
anrufen	CC:f
ans	[S4Q
anschlus	CJ>d
anschluss	D<[J
anschluss _ #	D<aI
ansonsten _ sie	MPf:
ansonsten überweisen	MPf:
ansonsten überweisen sie	MPf:
answer	E?K^
ante	(FbV
ante _ #	)8Z[
ante _ día	CHg:
ante _ envío	Kj8@
ante _ vencimiento	KMc<
ante de	5>aO
ante del	,DaX
ante del #	)8X^
ante del día	CHg:
ante del envío	Kj8@
ante del vencimiento	KMc<
ante la	=LZU
anteil	A6UY
anteil :	?ELY
anteil : #	?ELY
anteil _ #	?ELY
anteil _ den	>FbG
anteil an	>FbG
anteil an den	>FbG
anteilig	67j:
anteilig _ #	67i;
antelación	DCaF
anterior	""og
anterior #	?L=e
anterior :	<DaI
anterior _ anulada	H@bF
anterior _ zero	:JbM
anterior _ ¤	0;eP
anterior gracia	1HmA
anterior queda	H@bF
anterior queda anulada	H@bF
anterior zero	+1y'
anterior zero ¤	4;p1
anterior ¤	:JbM
anterior ¤ zero	:JbM
anticipada	I?g=
anticipada :	KAc@
anticipato	a:PD
anticipato _ #	JDaB
anticipato ¤	JDaB
anticipato ¤ #	JDaB
anticipo	X*_?
anticipo _ #	dE>C
anticipo _ ¤	%4nE
anticipo cubrió	a:S5
anticipo zero	+6v*
anticipo zero ¤	+6v*
anticipé	>?H_
anticipée	JHn3
antigua	;NgD
antrag	=6gB
antrag _ der	D@h6
antrag auf	H?[J
antragstellung	dD;?
antwoord	:@?f
antérieur	**aX
antérieur :	/2t6
antérieur : zero	02q9
antérieur _ zero	02q9
anual	G=?e
anual de	^G?O
anula	G:k=
anula _ anterior	IBe8
anula _ sustituye	D<hA
anula la	A=aP
anula la anterior	IBe8
anula y	D<hA
anula y sustituye	D<hA
anulación	BN^.
anulación de	B>l.
anulada	Cx@'
anulada _ #	JCj:
anulada _ aviso	@@Ka
anulada _ duplicidad	IaAJ
anulada _ la	KR^;
anulada _ meno	EGb@
anulada _ oficio	Fe@F
anulada con	EFf=
anulada con meno	EGb@
anulada de	Fe@F
anulada de oficio	Fe@F
anulada el	HCk8
anulada no	aP7@
anulada por	Hl6A
anulada por duplicidad	IaAJ
anulada sin	?9XV
anulada sin aviso	@@Ka
anulada y	MUa<
anulado	:XX'
anulado por	>cE=
any	3>Ya
any _ by	KNBa
any _ or	KM@^
any _ paid	LNe;
any _ return	NOc=
any _ shop	OO?a
any _ to	ILaA
any _ with	=M>i
any branch	?L>f
any time	?B<g
anyth	j?<A
anzahlung	B"n@
anzahlung #	B*g@
anzahlung _ #	->aT
anzahlung _ erhalten	8Jm1
anzahlung _ wir	?Bc?
anzahlung _ ¤	<4jB
anzahlung dankend	5Im2
anzahlung dankend erhalten	8Jm1
anzahlung erhalten	1F4p
anzahlung erhalten #	8I7j
anzahlung eur	ZAT9
anzahlung haben	?Bc?
anzahlung haben wir	?Bc?
anzahlung ist	bEJ;
anzahlung vom	SG]9
anzahlung vom #	SG]9
anzahlung zero	*6w)
anzahlung zero ¤	*6w)
ao	KEAa
aoife	CAEb
aov	aHQ:
aow	aJDE
août	U=YA
août #	2F>o
aparecerán	HNe9
aparecerán _ el	HNe9
aparecerán en	HNe9
aparecerán en el	HNe9
apart	02k?
apartment	@ACe
aperta	<?7k
apertura	C@Fb
apl	PG^9
apl est	RG[<
aplazada	BH1p
aplicada	8&~&
aplicada :	<Bm3
aplicada : #	>Fe=
aplicada _ #	>Fe=
aplicada _ a	J9i@
aplicada _ ¤	GAj9
aplicada saldo	I@_H
aplicado	E=SW
aplicado : #	GLd=
aplicado _ pagar	_HK8
aplicado a	9D_G
aplicado por	]G1f
aplicará	EJEb
aplicará _ recargo	MK<b
aplicará un	MK<b
aplicará un recargo	MK<b
aportación	MLa@
apotheek	B?Bd
apoyo	<Ag;
app	Y8JR
app #	CFGa
app scannen	DH8f
apparaître	ZER9
apparaître _ solde	ZER9
apparaître un	ZER9
apparaître un solde	ZER9
apparecchio	^Y?@
appartement	@>;m
appartement #	BDFg
appartient	JId=
appartient de	JId=
appeal	3gR7
appeal _ been	HZU7
appeal _ the	JDd?
appeal has	HZU8
appeal has been	HZU7
appeal was	GXY9
appel	,9_R
appel _ #	69dF
appel _ cotisation	>O_=
appel _ fond	?D^E
appel _ surtaxé	KB>_
appel de	7Ic>
appel de cotisation	>O_=
appel de fond	?D^E
appel du	C>e>
appel non	KB>_
appel non surtaxé	KB>_
appelé	A>Bd
apple	x97&
appli	>^OH
appli _ #	<BGc
appli _ your	?IcB
appli _ ¤	KHd=
appli after	JM>c
appli to	;FeC
appli to your	?IcB
applicano	ML@^
applicata	:Dk8
applicati	LK@^
application	+@aQ
application _ financial	I[@S
application for	8MKa
application for financial	I[@S
applicato	W>a6
apply	J<7j
apply _ you	<GaH
apply _ your	aM@D
apply for	HG;e
apply to you	<GaH
apply to your	aM@D
appointment	68oA
appointment #	IMe;
appointment _ #	CLk5
appointment _ charg	<>e@
appointment are	<>e@
appointment are charg	<>e@
approv	kV:5
approv #	kI:5
approv # :	kI:5
approv _ #	CZ>J
approv _ :	kI:5
approv and	@a?T
approv at	D[>I
approv at #	D[>I
approval	ec63
approvare	;dP8
approvare in	H]O=
approvata	p8,2
approvata _ #	p8,2
approvato	78WZ
appuntamento	A?aG
appuntamento _ in	HAb=
appuntamento disdetto	HAb=
appuntamento disdetto in	HAb=
apr	TJ)[
apr #	TP8O
apr # #	=H?j
apr :	cJ6F
apr : #	?MNb
apr _ #	7F?p
apr jun	4@Gg
apremio	?=US
april #	Q=MT
april # #	8@7q
april # :	/MDr
april # erhalten	7Jf>
april # to	@NHd
april # ¤	5MFn
april _ #	,<W]
april _ :	/MDr
april _ erhalten	7Jf>
april _ to	;_>R
april _ ¤	DL?i
april's	KPe=
aprile	^DQ@
aprile #	9CV]
aprile _ #	0>:o
aprobada	r<#>
aprobada en	>GHc
aprobado	_GG@
aprobar	6ab4
aprè	B;eI
aprè _ #	>B]P
aprè _ :	f;M+
aprè _ de	1FdH
aprè _ du	=Df=
aprè _ paiement	gI;H
aprè _ payant	CNa?
aprè déduction	?Md?
aprè déduction de	?Md?
aprè encaissement	5@n9
aprè le	7=eJ
aprè le #	?EcA
aprè mutuelle	9Kh=
aprè mutuelle :	9Kh=
aprè paiement	^BX*
aprè paiement :	iF2C
aprè paiement de	=Jk3
aprè règlement	X=NE
aprè règlement :	YAR2
aprè réception	>D]J
aprè réception du	@Dg5
aprè tier	CNa?
aprè tier payant	CNa?
aprè votre	^ER=
arbeid	A>Be
arbeidsloon	I@@f
arbeidsloon #	KFCa
arbeidsloon # uur	KFCa
arbeidsloon _ uur	KFCa
arbeidsongeval	V?_5
arbeit	=@Ad
arbeitgeber	u8H"
arbeitgeber _ den	[HZ3
arbeitgeber _ die	ODc4
arbeitszeit	>S:Z
arbeitszeit #	C6Ak
arbeitszeit # std	E:Fg
arbeitszeit _ std	E:Fg
arbitrio	BAFd
archiv	=n78
archiv ne	Ea@F
archiva	DcA>
archiva _ expediente	DcA>
archiva el	DcA>
archiva el expediente	DcA>
archivado	<i?8
archiviato	6}1%
archiviato nessuna	@gB6
archivio	?o?7
archivio non	Fh8C
archivo	=w36
archivo no	Ge;A
are	A9Pf
are _ #	>Z=[
are _ a	=^X:
are _ at	LMAa
are _ be	@L[L
are _ due	B:i:
are _ enroll	>G^G
are _ for	YL:[
are _ from	;=l6
are _ in	]:TE
are _ liable	?FbC
are _ on	CHAb
are _ up	?aT=
are accept	CNd;
are charg	5<cS
are charg in	;>i:
are enroll	gI9<
are enroll in	gI9<
are exempt	>>c@
are in	CJEb
are includ	@LaE
are made	E[T:
are not	U9OQ
are not enroll	>G^G
are now	5DbE
are on	FJ?a
are payable	@IZL
are payable by	FMe;
are payable in	FKBa
are paying	^GK<
are paying the	^GK<
are requir	BOJa
are requir to	BOJa
are shown	YQR9
are shown for	aV?@
are still	B7]O
are still due	K<cA
are to	@L[L
are to be	@L[L
are up	_FP;
are up to	_IQ9
are ¤	?HCf
are ¤ #	?HCf
area	BDIa
around	WE<[
around #	aI@Q
arrangement	aI;T
arrear	4>Bf
arrear _ #	EHb@
arrear ¤	HHe;
arrear ¤ #	HHe;
arreglo	:BAg
arreglo de	BGHa
arrendador	mH35
arretrati	/7kM
arretrati _ zero	/9r5
arretrati ¤	/9r5
arretrati ¤ zero	/9r5
arrh	4D[_
arrh versé	4D[_
arriba	R@LV
arriba _ j	VBU?
arriba indicada j	VBU?
arriendo	=;YY
arriv	8=Pb
arriv _ #	BNLa
arriva	eB7L
arriva solo	cI?A
arrivata	=[8a
arrive	8U,a
arrivo	4bBH
art	?97t
art #	6=,z
art # :	>I=h
art _ :	>I=h
articl	LM=c
article	;U?Y
article #	<UAW
article # #	JANb
article _ #	JALc
artikel	=TWH
arts	XDS:
as _ #	<ECf
as _ :	CBCc
as _ as	D@VU
as _ by	IJj5
as _ courtesy	EdO7
as _ from	@NZP
as _ goodwill	BZT;
as _ is	dJ>B
as _ payment	DFe8
as a	5fQ9
as a courtesy	EdO7
as a goodwill	BZT;
as alway	[E@K
as bill	I<j5
as it	cKA@
as it is	fLC9
as of	8IYX
as of #	BKJa
as payment	DBeE
as soon	:C]P
as soon as	:C]P
as the	9cGL
as usual	aG:J
as you	SN8a
as your	BEbB
as your payment	DFe8
asbl	A@Ca
ascenseur	<CCd
ascensor	I6?f
ascensor #	<K>f
ascensor no	BBbO
asegurado	4:p6
asegurado :	7FaQ
asegurado : #	GNaD
asegurado _ #	GNaD
asegurado _ ¤	?Lh8
aseguradora	X5KP
aseguradora :	/GPd
aseguradora _ otro	KFa=
aseguradora del	TFX8
aseguradora del otro	KFa=
aseguradora el	hHE9
ash	BDEa
asiento	2a?O
asilo	V<<R
asistencia _ gratuita	EDb>
asistencia jurídica	EDb>
asistencia jurídica gratuita	EDb>
ask	<K>j
ask _ bank	^LJ>
ask _ for	HhA?
ask _ to	DG<f
ask for	?9Ef
ask the	JNAa
ask us	IBCa
ask you	Ag;L
ask you for	JiE2
ask you to	CG=e
ask your bank	^LJ>
asked	P<:a
asked _ to	?MDc
asked for	WD:R
asked us to	?MDc
asociación	:h;B
asociación de	@=>d
assegni	KFd8
assegno	>:~"
assegno _ ¤	QCa4
assegno di	QCa4
assegno di ¤	QCa4
assegno tornato	ACd<
assemblea	=U:c
assemblée générale	CEEa
assenza	ECe?
assenza _ riscontro	JLb@
assenza di	ECe?
assenza di riscontro	JLb@
assess	W-<_
assess value	96Dn
assessment	;AQX
assessment #	=<=p
assessment # #	GEKa
assessment _ #	CBGf
assessment _ your	QGT@
assessment from	RGT;
assessment from your	RGT;
assessment is	BbBH
assessment statement	GEEa
assicurata	@AEd
assicurativa	CaAH
assicurazione	d;I@
assicurazione _ #	CGf:
assicurazione ¤	CGf:
assicurazione ¤ #	CGf:
assicurazioni	<=Af
assistance	JbDE
assistenza	HS@T
association	:7Cj
associativa	aIBD
associazione	>BAe
assolta	?DWR
assolta _ modo	@FZM
assolta in	@FZM
assolta in modo	@FZM
assunta	FBCb
assuranc	??>d
assurance	77Nh
assurance _ :	BKaC
assurance nous	SKZ=
assurantiebelast	EDCc
assurantiebelast #	EDCc
assurantiebelast # %	EDCc
assurantiebelast _ %	EDCc
assureur _ juridique	]KJ?
assureur protection	]KJ?
assureur protection juridique	]KJ?
assuré	^](M
asume	]9LG
asume _ coste	bC>@
asume el	bC>@
asume el coste	bC>@
asume la	]?T5
asunto	7>4m
asunto :	;?5j
así _ la	EFb?
así que	>]VA
así que la	EFb?
at #	DL3l
at # #	EKAd
at # :	=NFg
at _ #	>@Na
at _ %	?TBY
at _ :	=NFg
at _ bank	IO<e
at _ branch	GM?b
at _ by	aH?@
at _ counter	YEP=
at _ desk	M>YI
at _ end	aMAD
at _ gate	HK=a
at _ in	QFc9
at _ moment	CNd>
at _ of	eAD:
at _ on	@IGb
at _ post	EGl7
at _ request	CQ]<
at _ the	<aa7
at _ three	IMb>
at a	DL8h
at and	DDd<
at any	?HOZ
at any branch	GM?b
at any post	JJl5
at check	VLV?
at check in	VLV?
at checkout	qF91
at least three	IMb>
at our	KNaB
at reception	>E^I
at source	e?a,
at source by	aH?@
at the	P@PU
at the counter	YFQ;
at the desk	M>YI
at the end	aMBC
at the gate	HK=a
at the moment	CNd>
at the time	GNbA
at time	eAD:
at time of	eAD:
at your	9;Q^
at zero	cG9T
at ¤	D?RW
at ¤ #	D?RW
atelier	6:=n
atención	<BCg
atención al	?C8h
atenderá	lF2A
atenderá _ recibo	hG6B
atenderá el	cH<E
atenderá el recibo	cH<E
atendió	>6Va
atentamente	?;@h
atla	>@8h
att	AEAa
attach	4KS[
attach _ void	GFb@
attach a	GFe=
attach a void	GFb@
attachment	PLa:
attachment _ earning	PLa:
attachment of	PLa:
attachment of earning	PLa:
attend	0BdN
attendiamo	0@eW
attendiamo _ suo	3CfP
attendiamo il	1@a[
attendiamo il suo	3CfP
attendu	Hh0M
attendu _ #	BFEa
attendu le	BFEa
attendu le #	BFEa
attente	(Zd)
attente _ paiement	@3fA
attente de	7aR1
attente de paiement	@3fA
attesa	3>r/
attesa di	@Gh7
attestation	EGa@
attestato	HGBa
atti	Hj4:
attiva	_7EP
attiva :	VM9a
attiva _ domiciliazione	HJd:
attiva _ prossima	AIaI
attiva _ utilizzare	fF>3
attiva dalla	@GcA
attiva dalla prossima	AIaI
attiva la	HJd:
attiva la domiciliazione	HJd:
attiva non	UEN?
attivata	>C_U
attivato	XWL0
attivato _ domiciliazione	dAA1
attivato _ in	ANaI
attivato l'addebito	;LcG
attivato l'addebito in	ANaI
attivato la	dAA1
attivato la domiciliazione	dAA1
attivazione	H?aN
attivazione _ #	2CfE
attivi	1EdM
attivi _ diretto	<IeD
attivi _ domiciliazione	CGbB
attivi l'addebito	4GaT
attivi l'addebito diretto	<IeD
attivi la	CGbB
attivi la domiciliazione	CGbB
attivo	a5HH
attivo _ #	OI@T
attivo dal	>KAc
atto	9B7n
attorney	@CDd
attract	GH9h
attract _ at	MM?a
attract interest	MM?a
attract interest at	MM?a
au # er	aLFB
au # février	BHJa
au # janvier	_D7H
au _ automatique	6HfF
au _ avant	FI?b
au _ de	=e>O
au _ des	?aM=
au _ er	aLFB
au _ février	BHJa
au _ janvier	_D7H
au _ montant	XGa5
au _ par	hB3L
au _ préautorisé	<DcA
au _ tard	BJGc
au _ votre	XMR?
au bailleur	XAU=
au bailleur :	ACd?
au cabinet	aBU6
au cabinet votre	JOa?
au capital	AKKa
au capital de	AKKa
au client	H@^=
au comptoir	S<SG
au comptoir #	cL<D
au comptoir par	VK>Y
au delà	7=Ei
au delà de	ILf=
au débit	XBU9
au débit de	cK=D
au débit du	bJ?B
au débit préautorisé	<DcA
au gardien	C9<h
au guichet	:DdC
au lieu	TJ^>
au lieu de	TJ^>
au livreur	^BR7
au locataire	T@[:
au logement	<DSX
au loyer	D^J?
au loyer de	D^J?
au moin	KL>a
au nouveau	XGa5
au nouveau montant	XGa5
au plus	BJGd
au plus tard	BJGc
au prélèvement	DEf<
au prélèvement automatique	6HfF
au recouvrement	5Sj-
au recouvrement de	FZT=
au solde	Bb>@
au titre	Oc<?
au titre des	BcB=
au trésorier	=Gf>
au verso	3@[]
aubry	b@?D
auch	%-Oi
auch _ die	HEi4
auch _ im	=Ht*
auch bar	DH?a
auch für	GCaA
auch mit	:Hk4
auch wenn	CJc@
aucun	;jZ0
aucun _ attendu	c_49
aucun _ de	[IR4
aucun _ enregistré	@>h7
aucun _ n'est	BjI.
aucun _ ne	04Ek
aucun _ à	h@6=
aucun avoir	ECcA
aucun escompte	JEe:
aucun escompte n'est	JEe:
aucun frai	GM?[
aucun paiement	aa90
aucun paiement n'est	Va7>
aucun règlement	bc14
aucun règlement attendu	FaG>
aucun règlement à	h@6=
aucun versement	X[2Q
aucun versement de	gK9=
aucun virement	R=W=
aucune	ZP4R
aucune _ n'est	cX5H
aucune _ à	VB;R
aucune démarche n'est	iI9;
aucune somme	dG>B
aucune somme à	dG>B
auf	,fGV
auf #	C7[T
auf # ¤	E:bG
auf _ #	Yc;:
auf _ forderung	EUW6
auf _ freigabe	<Cd@
auf _ ist	8WB_
auf _ konto	7=Nc
auf _ mahngebühr	I1n>
auf _ rechnung	[?Z8
auf _ rückseite	O>VL
auf _ vom	LFd;
auf _ wunsch	FEa?
auf _ ¤	9aN>
auf antrag	D>bC
auf das	>Z7Y
auf dem	O<RR
auf dem konto	;DSW
auf den	)aEW
auf der	K3aF
auf der rückseite	O>VL
auf die	0a^6
auf die forderung	EUW6
auf die mahngebühr	I1n>
auf diesem	ADBa
auf einmal	FA:h
auf es	9XAZ
auf es ist	9XAZ
auf firma	SE[9
auf ihre	::W]
auf ihre freigabe	<Cd@
auf ihrem	aHW?
auf ihren	BCd@
auf ihren wunsch	FEa?
auf sie	c?8U
auf unser	?>:h
auf unser konto	DFAb
auf unsere	HC<e
auf unserem	ADAe
auf unserem konto	HGBa
auf wunsch	7Es)
auf zero	;g9<
auf zero ¤	;g9<
aufbewahren	?4eH
aufforderung	EE:f
aufgehoben	*}N"
aufgehoben die	Id;A
aufgehoben eine	Ha?H
aufgehoben und	E7m6
aufgerechnet	o793
aufgrund	eB>;
aufnahme	ABFf
aufnahme #	DIJa
aufs	5j::
aufs haus	<kA5
aufschiebende	==YP
aufschiebende wirkung	==YP
aufsichtsrat	D?Bf
auftrag	1ZLY
auftrag _ ausgeführt	JcA:
auftrag nicht	JcA:
auftrag nicht ausgeführt	JcA:
auftraggeber	48^Y
auftraggeber :	C?:h
auftraggeber bitte	ICa<
auftragssumme	F?^P
aug	UB>P
aug #	UB>P
aug # :	=MIb
aug _ :	=MIb
august #	OB0b
august # #	CHJb
august _ #	AFFc
augustu	5QcI
aunque	A>aJ
auprè	<>TY
auprè du	FD:c
aus	^IU8
aus _ #	@.gF
aus _ abrechnung	Cb?C
aus _ erlassen	Id<D
aus _ jahresabrechnung	U=IR
aus _ letzten	GHaD
aus _ nicht	@eA=
aus _ vorjahr	7Ag=
aus dem	a5U8
aus dem vorjahr	7Ag=
aus der jahresabrechnung	U=IR
aus der letzten	GHaD
aus dieser	aP9=
aus dieser abrechnung	DbA@
aus es	aFHC
aus kulanz	)kS(
aus kulanz erlassen	Id<D
aus unseren	>C9f
aus vorjahr	V7b"
aus wird	B;YR
ausdruck	=l=1
ausfallhonorar	0-u4
ausfallhonorar #	JGa@
ausfallhonorar # ¤	JGa@
ausfallhonorar _ #	<DHa
ausfallhonorar _ ¤	JGa@
ausfallhonorar für	FBe:
ausfertigung	c@F9
ausfüllen	>Hh9
ausfüllen und	?Hh8
ausgebucht	,y=)
ausgebucht _ #	7hU3
ausgebucht _ machen	Bc@<
ausgebucht am	6j48
ausgebucht am #	6j48
ausgebucht und	@k6;
ausgebucht und machen	Bc@<
ausgeführt	HQBa
ausgeführt _ #	?BFb
ausgeführt am	6?Ai
ausgeführt am #	?BFb
ausgefüllt	8Aq/
ausgefüllt _ an	?Ie;
ausgefüllt zurück	?Ie;
ausgefüllt zurück an	?Ie;
ausgeglichen	~9K"
ausgeschlossen	?JTR
ausgestellt	6j[/
ausgestellt bitte	GaB@
ausgleich	NRd@
auslagen	a1;F
ausscheiden	=Ef?
aussi	>B5n
austritt	=_V9
auswei	@C@g
auswei #	@CAf
ausweis	A>e=
auszug	>AZX
auszug aus	BCAc
auszugleichen	3:a[
authorisation	ZCW<
authority	X4)X
authority :	DMBa
authority : ¤	DMBa
authority _ ¤	DMBa
authoriz	[;[<
authoriz _ :	RFX:
authoriz _ of	eLD<
authoriz debit	SDc4
authoriz debit :	HG_<
authoriz payment	cJH;
authorize	:Lh?
auto	>3Kg
auto #	WE=Q
auto _ :	M=XE
auto _ on	gND;
auto collect	RDa*
auto collect :	RDa*
auto pay	a;_"
auto pay :	^CO3
auto ¤	@NaD
auto ¤ #	@NaD
autobú	Q;NT
automatic	fBDH
automatic _ on	dND?
automatic payment	_KR5
automatic payment on	dND?
automatically	X?TE
automatically _ the	bM@B
automatically _ ¤	cOAE
automatico	_;W3
automatico :	SDa0
automatico : no	8Fj1
automatico _ #	pH;-
automatico _ carta	hK8G
automatico _ conto	lJ5F
automatico _ no	8Fj1
automatico con	PG;[
automatico dalla	fI=:
automatico il	aMFB
automatico il #	aMFB
automatico non	7Il6
automatico per	7CfD
automatico su	nI2J
automatico su conto	kJ5J
automatique	a?BG
automatique !	@Le:
automatique : #	NN]<
automatique : non	5CVZ
automatique _ #	XMX7
automatique _ gagnez	@LQU
automatique _ non	5CVZ
automatique _ pas	eF=B
automatique c'est	GIa:
automatique et gagnez	@LQU
automatique ne	eF=B
automatique ne pas	eF=B
automatiquement	hD?F
automatisch	R@QL
automatisch _ ?	GJe8
automatisch _ van	TK_<
automatisch afschrijven	=JcD
automatisch betalen	EJaC
automatisch betalen ?	GJe8
automatisch bezahlt	aN@D
automatische _ :	7Fn1
automatische _ ?	AOe@
automatische _ is	5Jn5
automatische _ krijgt	CMbA
automatische _ ¤	SKa8
automatische incasso :	7Fn1
automatische incasso ?	AOe@
automatische incasso is	5Jn5
automatische incasso krijgt	CMbA
automatische incasso ¤	SKa8
automobilistica	@<Be
automática	aE;T
automáticamente	uK,;
automáticamente _ su	hM8B
automáticamente de	aNE@
automáticamente de su	aOGA
automático	h*c"
automático !	@MaF
automático :	b8HG
automático : no	H;US
automático _ #	nH-<
automático _ abonar	eL9M
automático _ de	@<i;
automático _ no	H;US
automático _ tarjeta	LCY:
automático a	U=T4
automático a su	sH/J
automático a tarjeta	JB[;
automático con	iM7A
automático con tarjeta	aP?M
automático dado	@<i;
automático dado de	@<i;
automático no	h>7B
automático no abonar	eL9M
automático vto	aL8I
automático vto #	aL8I
automático y	<Hl5
autopay	j,w"
autopay :	I?d<
autopay : not	8GRS
autopay : off	4Dh:
autopay : on	cI=?
autopay _ #	SAe3
autopay _ begin	GMaB
autopay _ for	eG;>
autopay _ not	b9IM
autopay _ of	iLA8
autopay _ off	"6eI
autopay _ on	s@-2
autopay _ your	@ObA
autopay and	:EdB
autopay do	j<:0
autopay do not	j<:0
autopay is	T6OO
autopay is off	*9[R
autopay is on	nB36
autopay off	/6p4
autopay on	o?J-
autopay payment	eLL8
autopay payment of	iLA8
autopay schedul	lD18
autopay schedul #	bH;@
autopay schedul for	eG;>
autopay will	VL^<
autopay will begin	GMaB
autor	]?W5
autorisation	aA:K
autorisation _ #	cD=?
autorisez	EKe=
autorización	]^K+
autorización #	l?D*
autorizza	<Bp0
autorizza il	FGh9
autorizzata	_9L;
autorizzato	V?e<
autorizzo	CHa@
autorizzo _ banca	CHa@
autorizzo la	CHa@
autorizzo la banca	CHa@
autotutela	?UZB
autotutela respinta	GBa?
autr	N;XP
autr _ :	<Mj7
autr client	DNb?
autr client :	DNb?
autre	P@]J
autre avis	GD<c
autumn	;=>l
autumn term	EIEa
aux _ de	>YWE
aux _ préautorisé	BHa?
aux dépen	L3g2
aux frai	A[W7
aux frai de	A[W7
aux retrait	@Ga?
aux retrait préautorisé	@Ga?
außerordentlich	=DAa
av	:QHa
av # #	KPV@
av _ #	KPV@
available	42<p
available in	FB>c
available to	A8;h
avance	T@]4
avance _ refusée	DFa@
avance immédiate	WDU=
avance immédiate refusée	DFa@
avancer	aHCE
avant	:DR^
avant _ #	*AY]
avant _ :	^N=E
avant _ aucun	Hb@?
avant _ date	:Kn:
avant l'échéance	Ja?P
avant la	:EdH
avant la date	>No4
avant le	6@XY
avant le #	*Aa[
ave	BHFa
avec _ de	BD4l
avec _ document	E=aF
avec ce	HBp,
avec la	DKaB
avec le	T>;a
avec vos	]8Z;
avec vos document	E=aF
avec votre	l=L0
avenu	EcA;
avenue	Gc@G
aver	bK?B
averci	@G=c
averci scelto	@G=c
avería	D<TZ
avería _ #	<K<k
avesse	?AG_
avesse già	?AH^
avez _ entre	MBaG
avez _ le	O=YJ
avez _ réglé	EEaL
avez déjà	[=QB
avez déjà réglé	EEaL
avez enregistrée	P>YA
avez une	_FL;
avez vous	9=n3
avis	<ILX
avis _ :	PMa?
avis _ contravention	?Q?[
avis _ cotisation	F[>S
avis _ est	X@=[
avis _ il	7h<?
avis _ prélèvement	u>2#
avis _ résiliation	JCa?
avis _ somm	?BPS
avis d'échéance	+GTT
avis de	aP%^
avis de contravention	?Q?[
avis de cotisation	F[>S
avis de prélèvement	u>2#
avis de résiliation	JCa?
avis des	?BPS
avis des somm	?BPS
avis ne	>W7U
aviso _ #	?B:f
aviso _ cobro	>93j
aviso _ corte	GJ@a
aviso _ de	n<16
aviso _ pago	5;m4
aviso de	6,Qd
aviso de cobro	>93j
aviso de corte	GJ@a
aviso de pago	5;m4
aviso previo	m:1:
avoid	MA6b
avoir	ClM)
avoir #	PEY;
avoir # à	PEY;
avoir _ #	:MI[
avoir _ a	=k:=
avoir _ av	JcA<
avoir _ de	FaB=
avoir _ sur	<hC;
avoir _ ¤	<#wH
avoir _ à	[?T:
avoir a	G?Ha
avoir du	<P6d
avoir déduit	J>hD
avoir n	>r:+
avoir n #	@dG8
avoir n a	Le??
avoir n av	JcA<
avoir partiel	MDa?
avoir pour	C?h<
avoir sur	BcAG
avoir total	1s61
avoir total sur	<hC;
avoir zero	<#wH
avoir zero ¤	<#wH
avon	T9@^
avon _ le	X@?W
avon _ reçu	aHJ+
avon annulé	]>X9
avon bien reçu	aHJ+
avril	O=<Z
avril #	GD8a
avv	@?Be
avvenuto	L?_7
avviene _ #	[IS:
avviene in	LKa=
avvisi	IC9g
avviso	8_JR
avviso _ #	:ADm
avviso _ e	G5q5
avviso _ in	FdD<
avviso _ pagamento	30]P
avviso _ scadenza	TV:L
avviso annulla	J8i=
avviso annulla e	J8i=
avviso annullato	Fg=<
avviso annullato in	FdD<
avviso del	?@Dc
avviso di	E5S[
avviso di pagamento	30]P
avviso di scadenza	TV:L
avviso pagopa	W<V;
avviso pagopa #	DGIa
avviso risultano	W@T:
avviso ritirato	;r8.
away	GP7b
ax	mB=3
axle	EBDb
axs	EL>b
ayant	?aaB
ayuda	4>TZ
ayuda _ la	>HSV
ayuda a	>HSV
ayuda a la	>HSV
ayuntamiento	dE2W
ayuntamiento _ el	fB=>
ayuntamiento _ esta	dF<B
ayuntamiento _ la	R@[<
ayuntamiento asume	^;T5
ayuntamiento asume el	bC>@
ayuntamiento asume la	R@[<
ayuntamiento de	U.:g
az	V45a
az #	]A=H
azienda	4MEa
aziendale	R>YL
azul	@GVX
año	?DGe
año _ #	@K@f
años	C>8h
aún	-8x0
aún _ ha	H@f8
aún no	=;m7
aún no ha	H@f8
b	HG=i
b #	XD=U
b :	=H;j
b : #	CH@d
b _ #	IB:h
b _ :	?HbD
b _ withheld	KJ[?
b f	?Ge@
b premium	KJ[?
b premium withheld	KJ[?
b v	aZ;;
ba	L;aA
ba insoluta	@Ie;
baan	D];W
baas	ZFL<
baas _ de	ZFL<
baas betaalt	ZFL<
baas betaalt de	ZFL<
back	F=O_
back _ #	;W<a
back _ the	?GTT
back _ your	aE^8
back by	GJDb
back from	cGO=
back from your	cGO=
back on	?DEe
back the	bJ>F
back to	;IaN
bacs	p'66
bad	A<<j
badge	N@bD
badge _ désactivé	AKaC
bags	;EBh
bailleur	NeC7
bailleur :	ACd?
bailleur : #	ACd?
bailleur _ #	ACd?
bailleur et	cK=E
bailleur renonce	?f<:
bain	>EHd
baja	-hFJ
baja _ #	5w53
baja _ :	C=>f
baja _ impago	K=bB
baja _ la	>i;C
baja _ última	LGaC
baja a	C^?T
baja comunicada	KDg6
baja de	K_:a
baja el	=aJG
baja el #	Gf6J
baja en	=fR,
baja en la	AaO9
baja no	N[O;
baja por	HUT;
baja por impago	K=bB
baja tramitada	B=VW
baja tramitada última	LGaC
bajío	DDCa
bakker	@<Db
bal	a-a<
bal _ f	a@V9
balanc	7A@l
balanc _ #	BLFa
balanc _ for	AKDa
balanc payment	:F=h
balanc payment #	CNGa
balanc payment for	AKDa
balance #	2IgA
balance :	B@Bd
balance : ¤	B@Bd
balance _ #	"C_b
balance _ :	j?Y"
balance _ after	cNJ;
balance _ by	Ad;A
balance _ due	F@J[
balance _ forward	Q:ZD
balance _ from	CIaF
balance _ low	>Hm4
balance _ nil	g[,:
balance _ now	EKg9
balance _ on	RLa6
balance _ pay	b9M6
balance _ payable	?Ci7
balance _ this	GX=V
balance _ to	4@m5
balance _ you	hKA3
balance _ zero	O<G]
balance after your	THT:
balance brought	1>eH
balance brought forward	1>eH
balance by	EI:k
balance by #	EL?g
balance clear	Bd?<
balance clear by	Bd?<
balance due	_/TA
balance due #	7N<n
balance due :	cCa"
balance due after	cNJ;
balance due ¤	jC2W
balance for	CLBa
balance forgiven	>h79
balance forward	/:q8
balance forward ¤	/:q8
balance in	=Cc@
balance is now	EKg9
balance is your	IMb8
balance nil	HMd+
balance now	<^b0
balance now payable	?Cj5
balance on	PN<Y
balance outstand	l7F,
balance outstand :	aHL3
balance outstand nil	h>5>
balance owing	2?3o
balance remain	Z@Y:
balance remain from	CIaF
balance to	b8H>
balance to pay	b9M6
balance too	>Hm4
balance too low	>Hm4
balance ¤	<9Ta
balance ¤ #	"Bda
balance ¤ zero	P=G[
balie	Y;UB
balie _ #	rE+;
balie van	FNa@
banca	W=ZD
banca _ #	_@:I
banca _ ha	DKf:
banca _ la	fH?5
banca _ non	fK=C
banca a	RGX9
banca ci	?JbC
banca con	RNR@
banca e	=Kl5
banca il	X=TH
banca il #	Z?:L
banca l'addebito	dL>D
bancair	=;S[
bancair _ changé	ECa?
bancair ont	ECa?
bancair ont changé	ECa?
bancaire	]>Y2
bancaire #	GIa4
bancaire :	W?M:
bancaire : transaction	W?M:
bancaire _ #	bKFB
bancaire _ par	DMi5
bancaire _ transaction	W?M:
bancaire _ été	BIa=
bancaire a	CJa>
bancaire a été	BIa=
bancaire le	aKFB
bancaire le #	aKFB
bancaire ou	>JYP
bancaire ou par	DMi5
bancaria	i>S6
bancaria #	9Hm3
bancaria :	O?KU
bancaria : no	4FZO
bancaria : non	/FP[
bancaria _ no	4FZO
bancaria _ non	/FP[
bancaria attiva	gK8@
bancaria non	1GSW
bancaria non attiva	1GSW
bancaria è	VHZ@
bancarie	>>Pa
bancario	^1WC
bancario finanziario	?C@b
banco	]2SJ
banco :	dAW0
banco ;	@LaF
banco _ #	T6RK
banco _ :	DIe:
banco _ con	ZFM@
banco _ devolvió	:HWY
banco _ devuelto	9HZS
banco _ día	bKB@
banco _ el	Eb4T
banco _ enero	^DU<
banco _ este	aH?H
banco _ ha	6<YV
banco _ siempre	bBCA
banco a	iJ8=
banco atenderá	aK>H
banco como	gB=?
banco como siempre	bBCA
banco el #	C>UX
banco el día	bKB@
banco en	iAG2
banco ha	9HZS
banco ha devuelto	9HZS
banco junto	cL@>
banco junto con	cL@>
banco me	?Dh=
banco no	X;]5
banco nos	2=U[
banco nos ha	7>WV
bancomat	c<;S
bancontact	w4>7
bancontact :	WCT7
bancontact : betal	WCT7
bancontact _ #	qBD/
bancontact _ betal	WCT7
band	==Kf
band d	DCHd
banda	X<W7
bank	P;WU
bank #	]A6K
bank # #	XC<M
bank :	DDdE
bank _ #	J<aI
bank _ :	@N@a
bank _ build	@Mj@
bank _ customer	iB<7
bank _ de	R?HV
bank _ dit	mJ=3
bank _ do	f=B<
bank _ einbehalten	bBI5
bank _ no	?LP]
bank _ on	iK?<
bank _ or	DL=a
bank _ our	AGe@
bank _ pay	]NL>
bank _ please	@LJ[
bank _ scannen	DH8f
bank _ to	:IU[
bank _ within	IMi7
bank _ ¤	HOe=
bank a ¤	HOe=
bank account on	bLGA
bank again	^K;M
bank and	HNb?
bank app	CG7g
bank app scannen	DH8f
bank detail	@CGa
bank die	HO@a
bank draft	k7X-
bank draft customer	iB<7
bank draft do	f=B<
bank gelieve	KN^?
bank gestorneerd	@KeB
bank has	BLAc
bank hat	@JNX
bank heeft	3>fN
bank heeft de	=HVW
bank mandate	V>a-
bank nicht	<Eh;
bank om	@LL^
bank on or	HN<]
bank op	RI^@
bank op #	RI^@
bank or	BNeG
bank or build	BNeG
bank refus	;HaG
bank refus our	DIh9
bank regelt	aJD>
bank said	?LP]
bank said no	?LP]
bank sent	DL<d
bank tell	FIeC
bank tell us	FIeC
bank teruggeboekt	?Lg@
bank to	@NcE
bank transfer #	PJ1Y
bank transfer :	@OAa
bank transfer to	CODa
bank transfer within	IMi7
bank turn	VIf3
bank voert	eE?9
bank voert de	cFA:
bank will	HI=d
bank will pay	bNBB
bank zurückgegeben	=Ih<
bank zurückgewiesen	:MgF
bankeinzug	~-b"
bankeinzug #	aFV5
bankeinzug :	8Be>
bankeinzug : nein	;CbA
bankeinzug _ #	j=D5
bankeinzug _ nein	;CbA
bankeinzug _ sie	FIa@
bankeinzug _ wir	JMc<
banker	]JS?
banker _ ¤	XKZ>
banker for	]JS?
banker for ¤	XKZ>
banker's	aIO8
banker's order	aIO8
bankgebühr	E@QX
bankomat	i@8D
banksia	FDIb
bankspesen	JEb<
bankverbindung	<:WW
banque	M@PR
banque _ a	ZIR=
banque _ le	VHT;
banque _ refusé	MM<a
banque _ versera	eK>?
banque a	LM<]
banque a refusé	MM<a
banque compte	?KNZ
banque du	ZG<O
banque le	;HEb
banque le #	;HEb
banque nous	^>W/
banque nous a	ZIR=
banque nous versera	eK>?
baobab	EBEa
bar	a2TE
bar #	XL>L
bar _ #	k?N1
bar _ am	mMF3
bar _ danke	WHU?
bar _ kassa	K@a7
bar _ mit	DM?a
bar bezahlen	;KOY
bar bezahlt	xDD"
bar bezahlt #	]ES1
bar bezahlt am	mMF3
bar erhalten	oB;)
bar oder	?LKa
bar oder mit	DM?a
barn	@@@e
barra	@ENX
barzahlung	9@e@
base	-W9Y
base #	?FKg
base all'isee	?e8=
base imponible	D@Fb
basislastschrift	kA<7
basislastschrift _ #	bHE=
basislastschrift mandat	aGF?
basisschool	>>Ag
basisschool de	>>Ag
basisverzeker	=<Fb
basso	9>j=
basta	I8QY
battery	AEFb
bau	aCT<
bay	H6aX
baz	C?@a
baño	:V<Y
be #	@D@j
be # #	;FAn
be _ #	MC6e
be _ :	hK:?
be _ against	?FaE
be _ at	2IO_
be _ automatically	G;[L
be _ before	=LWR
be _ by	VG;a
be _ debit	_MV;
be _ first	KNa=
be _ for	/PZW
be _ from	XH_;
be _ if	FJbC
be _ in	V7/e
be _ no	JMFa
be _ off	JB7e
be _ on	lGG:
be _ our	?HBe
be _ over	ANLa
be _ please	JL_@
be _ the	JJBb
be _ this	FbB<
be _ through	[LU@
be added	EF8d
be added to	aN>L
be cancell	DBn9
be cancell if	NLm2
be charg	u^C(
be charg for	Da[6
be charg on	iNC:
be charg to	aOFA
be claim	hKS5
be clos	>Gf>
be collect	aFX3
be collect by	dM;K
be collect from	?H_I
be collect on	eNP8
be collect through	YN[=
be credit	@K^L
be credit to	@K^L
be debit	{G3,
be debit :	cM@@
be debit automatically	dJ=I
be debit on	gNJ:
be deduct	RHa4
be deduct from	RHa4
be draft	nH=6
be draft on	eMI<
be given	AEFa
be in	=ICh
be oblig	LNCa
be paid	5GmE
be paid by	PH8i
be paid first	KNa=
be paid in	:JCh
be paid on	4MXa
be put	MKAa
be sent	6<Hf
be set	AHe:
be settl	<JaG
be settl by	IMe<
be taken automatically	9AaW
be taken on	lJ4;
be used	FFg9
be used for	FEf:
be waiv	DDc@
be withdrawn	cJJ9
beachten	A_8N
beanstandungen	EAp-
beantragen	GI?a
beat	=@=g
beatriz	C8<i
beca	X2c1
beca _ #	Y:e0
beca _ :	bJI9
beca _ comedor	NEX9
beca de	NEX9
beca de comedor	NEX9
beca denegada	?Db>
beca no	JLh8
because	7:Eg
bed	SC[@
bed :	YG]5
bed _ #	6Jg;
bedankt	]1a3
bedankt !	7Cu)
bedankt _ de	DHEa
bedankt _ uw	S>OQ
bedankt uw	=LGa
bedankt voor	D8TU
bedankt voor de	DHEa
bedankt voor uw	S>OQ
bedenktijd	9fX.
bedenktijd opgezegd	E]J?
bedrag	DCgF
bedrag :	6CQX
bedrag : ¤	:EXP
bedrag _ #	14Wa
bedrag _ automatisch	aM?M
bedrag _ de	RKX<
bedrag _ geïncasseerd	aLEF
bedrag _ niet	7BSa
bedrag _ nog	HFa=
bedrag _ nu	BDb?
bedrag _ onder	@@l:
bedrag _ ontvangen	cK2Q
bedrag _ op	^I7S
bedrag _ open	?HTP
bedrag _ te	aK=H
bedrag _ u	OBa6
bedrag _ uw	HFg6
bedrag _ van	dAJ;
bedrag _ vanzelf	aNCK
bedrag _ verschuldigd	??k2
bedrag _ via	UH]<
bedrag _ we	TL[@
bedrag _ ¤	3=ZS
bedrag af	lI77
bedrag blijft	FKb>
bedrag er	8If@
bedrag gaat	^C0[
bedrag gaat vanzelf	aNCK
bedrag graag	0GeO
bedrag in	_M=O
bedrag is	a;SA
bedrag is nu	BDb?
bedrag niet	9CRZ
bedrag niet van	CLaE
bedrag nog	FNAa
bedrag op	_L@E
bedrag over	8>Jb
bedrag rond	;L_Z
bedrag rond de	@MaH
bedrag staat	-<v2
bedrag staat nog	HFa=
bedrag te	=@O]
bedrag uiterlijk	FNGa
bedrag van	9UaK
bedrag van uw	EGh6
bedrag van ¤	@DWY
bedrag voor	QK>[
bedrag vóór	@KVV
bedrag wordt	bIK@
bedrag wordt automatisch	aM?M
bedrag wordt geïncasseerd	aLEF
bedrag wordt niet	>Gg;
bedrag wordt van	aN>L
bedrag zelf	>K]N
bedrag ¤	c/IJ
bedrag ¤ #	81aK
bedragen	/dEK
been	VS?R
been _ ;	U?_<
been _ against	aFBL
been _ and	^c?6
been _ by	I^S<
been _ for	B8W^
been _ from	i>N.
been _ in	7[I]
been _ off	*_TJ
been _ out	UB?[
been _ please	ENh2
been _ the	=ScC
been _ this	IGb=
been _ to	h1:O
been _ with	DOaE
been accept	Ca@J
been added	^GK:
been approv	<?Ag
been cancell	8bV6
been charg	_[O&
been charg to	aJE@
been credit	;ZZE
been credit in	>aFN
been debit	dI@?
been deduct	RF_7
been deduct from	RF_7
been in	aJDB
been invoic	bHC>
been made	@J;c
been paid	R9HT
been paid and	bC=E
been paid in	DHAa
been paid please	PJg6
been receiv	K:aM
been replac by	DU]=
been set	aFBL
been set against	aFBL
been settl	_?P@
been settl ;	X@VH
been supersed	CaAE
been supersed by	CaAE
been taken	MQa/
been taken from	aDAL
been taken off	2Ti0
been waiv	Ka?7
been withdrawn	BaO?
been written	@ZAR
been written off	@ZAR
bees	CCDa
before	9IKc
before #	<XRP
before # #	AFBn
before # april	GcB=
before # february	RH?X
before # january	EY;X
before # march	;Kk5
before _ #	OF?a
before _ april	GcB=
before _ february	RH?X
before _ first	HOa?
before _ invoice	8Nb8
before _ is	KOa@
before _ january	EY;X
before _ march	;Kk5
before dispatch	LaAD
before the	>SbA
before the first	HOa?
before then	GE?b
before you	>EAc
befreiender	IIa@
befreiender wirkung	IIa@
befreit	>]Z?
befreit _ von	GEc<
befreit nicht	GEc<
befreit nicht von	GEc<
befreiung	<Wi*
befreiung _ der	A^P<
befreiung _ rundfunkbeitrag	FDj4
befreiung von	A^P<
befreiung von der	A^P<
beförderungsentgelt	9]PD
begin	6AJg
begin #	?DGh
beginn	M=B^
begint	?B8i
begleichen	O@VM
begleichen _ bitte	KNa>
begleichen _ die	HLd?
begleichen _ direkt	_FQ.
begleichen sie	?HaE
begleichen sie bitte	KNa>
begleichen sie die	HLd?
begleicht	eI<G
beglichen	cX?1
beglichen _ #	?fP)
beglichen _ dank	PIT?
beglichen _ überweisen	cF?<
beglichen am	Af30
beglichen am #	Af30
beglichen bitte	eF><
beglichen bitte überweisen	cF?<
beglichen vielen	PIT?
beglichen vielen dank	PIT?
begrot	5aV6
begrot _ #	B9d@
begunstigde	?EIa
behalf	HFc<
behalve	5FjC
behandel	@;S]
behandel _ #	@AIc
behandel _ bij	[JO?
behandel niet	BEf8
behandelaar	BCEa
behandeldatum	?>i7
behandlung	=6Qi
behandlung _ #	>FBg
behandlung am	@LJa
behandlung wurde	QCa@
behandlungskosten	0BV]
beheer	Z>KJ
beheerder	Z>>K
behind	L@3h
bei	06qP
bei _ abholung	aG[5
bei _ am	2DaY
bei _ antragstellung	dD;?
bei _ bank	YM@W
bei _ berechnen	EK@_
bei _ bis	GM7j
bei _ bitte	JI=d
bei _ buchung	]?Q9
bei _ des	B@bA
bei _ durch	cES/
bei _ eingegangen	KG@^
bei _ innerhalb	MNe:
bei _ ist	TAb-
bei _ mit	aKL9
bei _ nicht	4IhA
bei _ stet	LKb?
bei _ vorgelegten	_F@H
bei _ zahlung	CM=d
bei _ überweisung	HM>a
bei abholung	R=j.
bei allen	ID9a
bei anmietung vorgelegten	_F@H
bei bankeinzug	GHf5
bei den	Y^B:
bei der abholung	aG[5
bei der antragstellung	dD;?
bei der buchung	]?Q9
bei der überweisung	JM@_
bei entlassung	XJR=
bei erteiltem	;JI]
bei lieferung	bF8B
bei lieferung am	EM@a
bei mir	EL;d
bei rückfragen	GB6i
bei teilnahme	@LbC
bei teilnahme am	@LbC
bei uns	Q6OU
bei uns ist	UBa5
bei verspäteter	DG=b
bei zahlung	>JXM
bei zahlung bis	NN=d
bei zahlungsverzug	@EAc
bei zahlungsverzug berechnen	EK@_
bei überweisung	GIm5
beihilfe	7<[R
beihilfe und	<GNY
beihilfestelle	KaQ5
beiliegend	e>1_
beiliegendem	;>:k
beiliegender	6?]N
beim	a;PA
beim zusteller	V?a0
being	WB3[
beitrag	OU4^
beitrag #	2OZO
beitrag :	@I=e
beitrag _ #	JR3c
beitrag _ :	LH?a
beitrag _ bis	LKf=
beitrag _ dem	@LI_
beitrag _ ist	F?ZK
beitrag _ nicht	A[a/
beitrag _ sie	]G>Y
beitrag _ von	iA>4
beitrag _ wir	M?ZM
beitrag für	PR7Y
beitrag für #	?YGP
beitrag nicht	9BQZ
beitrag von	DE:h
beitrag von #	VE=a
beitrag von dem	@LI_
beitrag wird	ba:6
beitrag wird von	eD@D
beitragsbescheid	74n3
beitragseinzug	Y?;[
beitragsforderung	=h99
beitragsfrei	,~0"
beitragsnummer	9@=j
beitragsnummer #	AEGc
beitragsnummer # #	AEGc
beitragsnummer _ #	AEGc
beitragsrechnung	-K]C
beitragsrechnung _ #	DZ9Q
beitragsrechnung vom	DZ9Q
beitragsrechnung vom #	DZ9Q
beitragsrechnung zur	B>7g
beitragsrückerstattung	MAa5
beitragsrückerstattung _ es	THS@
beitragsrückerstattung verrechnet	THS@
beitragsrückerstattung verrechnet es	THS@
beitragssatz	<?9j
beitragsservice	@<=d
beiträge	=2^S
beiträge sind	aBa0
bekannte	=CWX
bekannte konto	>EXV
bekannten _ abbuchen	@LI_
bekannten konto abbuchen	@LI_
bekommen	bC0J
bel	68=m
bel ons	>@Ae
belast	z/01
belast _ de	MLa>
belast _ ¤	eJ:@
belast op	KK4h
belast voor	k876
belasten	}B&/
belasten _ kreditkarte	aJEA
belasten ihre	aJEA
belasten ihre kreditkarte	aJEA
belasten wir	bK@E
belastet	~67+
belastet _ #	o?16
belastet am	i>3<
belastet am #	i>3<
belastet werden	?HNW
belastingaangifte	<f:@
belastingdienst	5QRU
belastingen #	GBEc
belastingkantoor	A=?g
belastung	s-Y4
belastung _ #	a;6T
belastung _ bitte	=Ek4
belastung _ konto	bMA@
belastung _ lsv	aCAF
belastung erfolgt	cKBC
belastung ihre	kG>4
belastung ihre konto	bMA@
belastung per	dF8@
belastung per #	cH7@
belastungsdatum	bDE;
belastungsermächtigung	=Ds+
beleg	,k=L
beleg _ #	=fA<
beleg _ den	ICa<
beleg _ ihre	@ATW
beleg für	><aJ
beleg für den	ICa<
beleg für ihre	@ATW
beleg gs	?bC@
beleg gs #	?bC@
belegart	6o92
belegart :	6o92
belege	HF>d
belege können	JH@a
belkosten	ZJR5
bell	?;:k
bellen	6D2m
bellinzona	9FHf
belmarez	YIQ>
belmonte	BGBa
below	:5qB
below _ #	?LDc
below _ return	JNa@
below and return	JNa@
below are	aBX?
below was	>Kd@
belt	;<cK
ben	;:=h
benali	CBDb
beneficio	aEP?
benefit	R6]H
benefit _ straight	_LF@
benefit _ ¤	YMb4
benefit each	cJC?
beni	dL_8
bent	RLW?
bent _ niet	iS27
bent _ ons	HBd<
bent _ ¤	;]6a
bent met	5Fj;
bent ons	]NN;
bent ons niet	iS5*
bent ons ¤	=G=e
bent u	?>Ka
bent u ons	HBd<
bequem	-@dV
bequem per	<H?c
bequem von	<Hk-
bequeme	DGa>
bequeme _ !	DGa>
bequeme lastschriftverfahren	DGa>
bequeme lastschriftverfahren !	DGa>
bequemer	;De?
berechnen	94S]
berechnen _ #	A>RV
berechnen _ ihnen	GEaD
berechnen wir	:5VY
berechnen wir #	A>RV
berechnen wir ihnen	GEaD
berechnet	(VZJ
berechnet _ zurückgenommen	G]D@
berechnung	Aa;H
berechtigt	?9fA
bereikbaar	JG8h
bereikbaar _ werkdagen	KJ=c
bereikbaar op	KJ=c
bereikbaar op werkdagen	KJ=c
bereit	X.f7
bereit _ :	IEd0
bereit _ abschläge	:Fu,
bereit _ am	_E9D
bereit _ haben	D;]K
bereit _ zero	4Bk?
bereit abgezogen	+7dU
bereit beglichen	h?B6
bereit bezahlt	]>Q7
bereit bezahlt :	NNY7
bereit geleistete	5CWO
bereit getilgt	:B;g
bereit gezahlt	,=[W
bereit gezahlt zero	4Bk?
bereit gezahlte	:Et,
bereit gezahlte abschläge	BGl3
bereit im	CRZ7
berekend	=a^)
bergsig	CDIa
bericht	;>2o
berichtigte	@XOK
bernasconi	<9Ga
beroep	8QYK
beroep gegrond	GXX:
beroep is	C[S6
berth	4=:q
berth #	DIIa
berufsgenossenschaft	_=P=
berücksichtigt	7:m5
berücksichtigt werden	HLg7
bescheid	*[OT
bescheid #	KD>d
bescheid _ #	=OTQ
bescheid _ aufgehoben	Gh97
bescheid _ den	G:d>
bescheid ersetzt	G:d>
bescheid ersetzt den	G:d>
bescheid gilt	H?VO
bescheid ist	C^9R
bescheid ist aufgehoben	IaC;
bescheid vom	<OUP
bescheid vom #	=PUL
bescheid wird	JP]7
bescheid über	6[=[
beschikk	3VNQ
beschikk _ #	Aa;C
beschlossen	CD@a
beschouwen	CeAD
besprochen	dB7I
besso	?IIc
best	9><i
bestaan	F;^G
bestattungskosten	aIN=
beste	>70w
beste _ de	NH>[
bestehen	W.i'
besteht	9KaB
besteht weiter	E<g:
bestell	Ok4E
bestell !	>F8f
bestell _ niet	7Em9
bestell is	]Z:C
bestell niet	>DVU
bestell nog	7Em9
bestell nog niet	7Em9
bestellung	ANa>
bestemd	Ei=:
besten	=>,o
besten dank	?D0i
bestimmt	WT9N
bestuur	5M]M
bestuur _ je	EXW7
bestuur scheldt	Ce;:
bestuurder	ZDP<
bestuurder betaalt	ZDR5
bestätigt	HEj4
besuch	;b>I
betaal	"CsG
betaal _ de	<HJ^
betaal _ deze	GAc>
betaal _ factuur	GJa?
betaal _ gemakkelijk	@MaE
betaal _ het	D;fC
betaal _ met	GKj1
betaal _ via	>Hc@
betaal aan	<HJ^
betaal aan de	<HJ^
betaal deze	<WPM
betaal deze factuur	GJa?
betaal je	:HQW
betaal met	:8x*
betaal uiterlijk	HMAa
betaal voortaan	?MbE
betaal voortaan gemakkelijk	@MaE
betaalbaar	@LH]
betaald	W5XG
betaald # #	YL:W
betaald # van	HI]9
betaald :	UGT2
betaald : ¤	UGT2
betaald ? dan	KGeC
betaald _ #	S@*j
betaald _ bancontact	bMB=
betaald _ creditcard	dO?E
betaald _ dan	KGeC
betaald _ dank	RL>U
betaald _ het	[GL=
betaald _ ideal	lH:9
betaald _ je	eN<<
betaald _ kunt	EEe@
betaald _ pin	eIA;
betaald _ van	HI]9
betaald _ voor	PJZ;
betaald _ zero	"E}E
betaald _ ¤	UGT2
betaald bij	sB./
betaald dan	EEbE
betaald dan kunt	EEe@
betaald de	FKc8
betaald door	cHA>
betaald heeft	:FXV
betaald met	pI53
betaald met creditcard	dO?E
betaald met ideal	dJ?@
betaald op	*@ai
betaald op #	2I;o
betaald per	bJDA
betaald per pin	bJDA
betaald via	iJ==
betaald via ideal	eJ@@
betaald waarvoor	NN=X
betaald waarvoor dank	NN=X
betaald zijn	@LXX
betaald ¤	GBc9
betaald ¤ #	mG9;
betaald ¤ zero	"E}E
betaaldag	;H@f
betaaldatum	2@?j
betaaldatum #	CMHa
betaaldatum _ #	?L@e
betaalde	R<UF
betaalde _ #	:FcA
betaalde termijnbedragen	=KSQ
betaalde termijnbedragen :	=KSQ
betaalde voorschotten	Y>KI
betaalde voorschotten :	OIX<
betaalmethode	]CP7
betaalmethode :	]CP7
betaalstatu	QA[3
betaalstatu :	QA[3
betaalt	a>QE
betaalt _ #	EFj5
betaalt _ arts	XDS:
betaalt _ automatische	hM;A
betaalt _ bij	MJY;
betaalt _ cursu	ZFL<
betaalt _ de	GHu#
betaalt _ dus	=Je>
betaalt _ een	?JAb
betaalt _ garage	SHW<
betaalt _ het	8Ir.
betaalt _ niet	0DKc
betaalt _ nog	JNa@
betaalt _ rechtstreek	aECF
betaalt _ reken	dD??
betaalt _ te	KN?a
betaalt _ via	,LbP
betaalt _ voor	eJH8
betaalt _ zelf	CMb>
betaalt _ ¤	;IJ[
betaalt alleen	@Kd>
betaalt de	c=a"
betaalt de arts	XDS:
betaalt de cursu	ZFL<
betaalt de garage	SHW<
betaalt deze	m8>8
betaalt deze reken	dD??
betaalt dit	ZGP:
betaalt eerst	EMh5
betaalt het	BFf9
betaalt niet	eGAG
betaalt niet via	/L_Q
betaalt nog ¤	JKj2
betaalt ons	mC>2
betaalt u	/GU_
betaalt u de	LLh4
betaalt u het	BKn4
betaalt u niet	@F9g
betaalt u nog	JNa@
betaalt u te	KN?a
betaalt uw	YO[7
betaalt via	oM4;
betaalt via automatische	hM;A
betaalt zelf	0CdN
betaalt ¤	CKf;
betaalt ¤ #	5Lm<
betaaltermijn	/8Ph
betaalverzoek	>Y[1
betaalwijze	a>MI
betaalwijze :	_CW=
betaalwijze : automatische	mM5C
betaalwijze : domiciliër	bLBA
betaalwijze : incasso	nL50
betaalwijze : machtig	iJ;8
betaalwijze : overboek	AKaD
betaalwijze : overschrijv	/@YR
betaalwijze : zelf	ALc<
betaalwijze _ automatische	mM5C
betaalwijze _ domiciliër	bLBA
betaalwijze _ incasso	nL50
betaalwijze _ machtig	iJ;8
betaalwijze _ overboek	AKaD
betaalwijze _ overschrijv	/@YR
betaalwijze _ zelf	ALc<
betal	S>MS
betal :	OEa=
betal : #	EKcJ
betal : ¤	4Np7
betal _ #	L<]G
betal _ :	gFO'
betal _ de	5@mF
betal _ deze	d5JA
betal _ domiciliër	dKA?
betal _ hartelijk	TMQ;
betal _ incasso	hKD-
betal _ niet	>LeA
betal _ op	GABa
betal _ probeer	?JaC
betal _ tegemoet	@GL[
betal _ wij	:IXO
betal _ ¤	@Hl+
betal afgebroken	4Cl8
betal brengen	FL2k
betal brengen wij	FL2k
betal gelukt	qE2-
betal graag tegemoet	@GL[
betal het	@JBa
betal in	AKh9
betal is	82<m
betal met	<HKZ
betal mislukt	7In3
betal nodig	F^G?
betal nog	ALbB
betal nog niet	ALbB
betal ontvangen	_KD@
betal ontvangen hartelijk	TMQ;
betal op	KJ9b
betal rekenen	FKh9
betal rekenen wij	FKh9
betal uit	_F=M
betal van	S6b7
betal van #	cEH6
betal van de	5Jo=
betal van deze	V9KT
betal van ¤	NHY5
betal verwacht	=a@R
betal via	WI6W
betal via domiciliër	dKA?
betal voor	bAJ2
betal voor deze	eAE5
betal ¤	rL+F
betala	?D@b
betalen :	6?UT
betalen : ¤	/E[M
betalen ?	8DeD
betalen ? regel	HLb>
betalen ? vul	FKc:
betalen _ #	"(mP
betalen _ :	ANAc
betalen _ het	DHj1
betalen _ op	@DH_
betalen _ patiënt	d?S"
betalen _ regel	HLb>
betalen _ u	6JWU
betalen _ uw	;DeE
betalen _ verreken	aDP9
betalen _ vul	FKc:
betalen _ zero	oh"/
betalen _ ¤	0C_J
betalen als	>El1
betalen bij	9>n6
betalen domiciliër	f?<D
betalen door	]=KG
betalen door patiënt	d?S"
betalen dus	>FbO
betalen in	BL?c
betalen na	aDP9
betalen na verreken	aDP9
betalen tegen	=H=f
betalen voor	@F5m
betalen vóór	CF7n
betalen vóór #	GI?f
betalen zero	_^18
betalen ¤	V^I8
betalen ¤ #	""y?
betalen ¤ zero	oh"/
betalingen	=;^K
betalingsachterstand	;8VW
betalingsfrist	@I@b
betalingsfrist :	@I@b
betalingsfrist : #	@I@b
betalingsfrist _ #	@I@b
betalingskenmerk	6@SY
betalingskort	AHe;
betalingsregel	2<jB
betalingstermijn	5,eH
betalingstermijn #	IM=a
betalingstermijn # dagen	IM=a
betalingstermijn _ dagen	IM=a
betalingsverplicht	IIg:
betalingsverplicht _ op	IIg:
betalingsverplicht niet	IIg:
betalingsverplicht niet op	IIg:
betekent	C=UT
betekent _ dat	B>XP
betekent niet	B>XP
betekent niet dat	B>XP
betrachten	<_IN
betrachten _ dies	A6TU
betrachten _ diese	KIc?
betrachten _ unsere	Jf:A
betrachten sie	>aML
betrachten sie dies	A6TU
betrachten sie diese	KIc?
betrachten sie unsere	Jf:A
betrag	a9MP
betrag #	/<Gh
betrag # ¤	>INW
betrag :	(;eP
betrag : #	*Bn;
betrag _ #	;M]K
betrag _ ab	cJE=
betrag _ abgebucht	eG?A
betrag _ an	_ML<
betrag _ bei	X?Y6
betrag _ bis	DI;f
betrag _ den	WKZ?
betrag _ durch	V:Q=
betrag _ eingezogen	hJ8>
betrag _ erhalten	Z?JI
betrag _ eur	^@9O
betrag _ in	XAU5
betrag _ konto	aK>M
betrag _ liegt	KNv*
betrag _ mit	qE.<
betrag _ nicht	.cNa
betrag _ offen	:Gj7
betrag _ per	aKC>
betrag _ sie	mG1E
betrag _ von	XG^,
betrag _ weiterhin	D>cB
betrag _ wir	JZ2Y
betrag _ zum	TI7e
betrag _ ¤	j@3R
betrag abgebucht	@Ld;
betrag auf	FL;e
betrag bei	ADe=
betrag bereit	dJ=?
betrag bis zum	GL9i
betrag bitte	8GXW
betrag dankend	a?EE
betrag dankend erhalten	Z?JI
betrag dankend in	aLB@
betrag eur	:85j
betrag haben	U^=;
betrag haben wir	G_C?
betrag in	bIF=
betrag in den	WKZ?
betrag ist durch	V:Q=
betrag ist nicht	Ai88
betrag nach	CJg=
betrag nicht	*ae7
betrag nicht von	GLj0
betrag sind	EDAa
betrag von	ZX:P
betrag von #	YZ6S
betrag von ihrem	UNW@
betrag wird abgebucht	eG?A
betrag wird eingezogen	aK;I
betrag wird mit	fK;H
betrag wird nicht	2KeQ
betrag wurde	iC7C
betrag zahlen	CCaD
betrag zero	x?.(
betrag zero ¤	rD2/
betrag ziehen	MI>Y
betrag ziehen wir	MI>Y
betrag zu	_G=R
betrag zwischenzeitlich	KDbE
betreff	:C<i
betreff :	:C<i
betreft	;=8n
betreft :	<C:i
betreibung	2Z[<
betreibung wird	99l0
betreibung zurückgezogen	Bd;<
betrieb	@@Dc
betriebskosten	;@aN
betriebskostenabrechnung	:B^_
beträge	>N[L
beträgt	M;Ea
beträgt #	H?J^
beträgt _ ¤	S@JV
between	?C>g
between #	BIJa
between _ and	CJLa
beugel	a^H+
beugel _ sem	]EW=
beugel van	]EW=
beugel van sem	]EW=
beurt	3ECj
bewaar	4DR[
bewaar _ bon	@?Aa
bewaar _ deel	J<bB
bewaar _ gedeelte	G7f?
bewaar deze	:89i
bewaar deze bon	@?Aa
bewaar dit	?R_,
bewaar dit deel	J<bB
bewaar dit gedeelte	G7f?
bewahren	HBBa
bewahren sie	HBBa
bewaren	<5l2
bewindvoerder	r96)
bewohner	a><B
bewoner	=AN_
bewoner :	@CQa
bez	gAB8
bez #	gAB8
bez # bar	gAB8
bez _ bar	gAB8
bezahlen	0UcH
bezahlen :	;He<
bezahlen sie	:Hn2
bezahlt	a8;O
bezahlt # :	<O?f
bezahlt # ¤	UJU:
bezahlt :	QJZ?
bezahlt : #	DLf3
bezahlt _ :	<O?f
bezahlt _ direkt	aEBI
bezahlt _ ec	dHG8
bezahlt _ freuen	aI@D
bezahlt _ girocard	dLA@
bezahlt am	DC-b
bezahlt am #	DC-b
bezahlt haben	:@hA
bezahlt mit	yI0'
bezahlt mit girocard	dLA@
bezahlt sind	?E]L
bezahlt und	?LNX
bezahlt wir	aI@D
bezahlt wir freuen	aI@D
bezahlt über	jJH3
bezahlte	>Go/
bezahlung	N;aH
bezahlung bei	CHj7
bezeichnung	8B<h
bezirk	Y9X;
bezirksgericht	?CDa
bezirksschornsteinfeger	?=<g
bezoek	Ca?T
bezorgd	FKCa
bezorger	b8a*
bezwaar	1a^8
bezwaar _ betekent	B>XP
bezwaar _ de	<Df<
bezwaar _ geeft	GDaA
bezwaar _ kan	HM@a
bezwaar _ moet	LK_<
bezwaar _ ongegrond	C>LY
bezwaar is	@ZBP
bezwaar is ongegrond	C>LY
bezwaar maakt	JFc8
bezwaar maakt moet	LK_<
bezwaar maken	=:YV
bezwaar maken betekent	B>XP
bezwaar maken geeft	GDaA
bezwaar ongegrond	F=h7
bezwaar schort	C@LY
bezwaar schort de	C@LY
bezwaar tegen	IIi3
bezwaar tegen de	IIi3
bezwaarschrift	ADj@
bezwaarschrift _ de	FEm1
beëindig	G=f;
beëindig _ betalingsachterstand	G=f;
beëindig wegen	G=f;
beëindig wegen betalingsachterstand	G=f;
beëindigd	F<O[
beëindigen	JFf>
bg	aCT<
bg bau	aCT<
biasca	?BDb
biblioteca	AAFa
bic	:><j
bici	>B9j
bieden	ZIR=
bieden we	ZIR=
bien	X+:j
bien _ la	cK=B
bien _ le	[IL;
bien _ votre	gC4M
bien parvenu	aGI:
bien reçu	bCJ)
bien reçu le	[IL;
bien reçu votre	_EK1
bientôt	@G=c
big	DAAa
biglietto	_c5>
bij _ #	7a4M
bij _ betal	6F0r
bij _ betalen	Z.JQ
bij _ binnen	K?]E
bij _ boeken	]CL5
bij _ brief	>CBb
bij _ in	;^]?
bij _ incasso	=Ne?
bij _ op	f9X1
bij _ ophalen	PFZ7
bij _ oud	Be?8
bij _ penningmeester	@HUO
bij _ per	?FWU
bij _ uw	;<cE
bij _ van	9b;I
bij _ verzekeraar	UKU8
bij _ volgende	HLb@
bij _ zorgverzekeraar	[;MJ
bij afhal	8>VP
bij afhalen	cHI8
bij aflever	Z?U4
bij automatische	=Ne?
bij automatische incasso	=Ne?
bij betal	<GMa
bij de	],MK
bij de penningmeester	@HUO
bij de volgende	HLb@
bij deze	:=U^
bij deze brief	>CBb
bij factuur	Gf>8
bij factuur #	Gf>8
bij het boeken	]CL5
bij het ophalen	PFZ7
bij het oud	Be?8
bij lever	_G4K
bij met	a5T,
bij met betalen	a5T,
bij niet	<3;i
bij ons	c69T
bij oplever	?KaA
bij opname	CGe4
bij te	>;J_
bij te betalen	E<Ae
bij u	8YO[
bij u in	?_FR
bij uw	T.YG
bij uw betal	;G:h
bij uw verzekeraar	UKS;
bij uw zorgverzekeraar	[;MJ
bijbetal	fD@9
bijbetal _ ¤	eFA;
bijbetal van	eFA;
bijbetal van ¤	eFA;
bijbetalen	ZDR/
bijbetalen :	EDb9
bijbetalen : ¤	EDb9
bijbetalen _ ¤	EDb9
bijdrage	D+RZ
bijdrage _ #	;KAg
bijdrage _ dit	YCT6
bijdrage _ ingehouden	aM@K
bijdrage _ ¤	XH:]
bijdrage voor	UA[4
bijdrage voor dit	YCT6
bijdrage wlz	_K?G
bijgevoegd	U9a6
bildung	dFB;
bildung _ teilhabe	dFB;
bildung und	dFB;
bildung und teilhabe	dFB;
bill #	<DDa
bill :	Y9SF
bill _ #	"a@Y
bill _ :	0A=p
bill _ a	9<bN
bill _ and	NR_3
bill _ are	AbB>
bill _ at	K@^I
bill _ been	aX8>
bill _ bill	G7aN
bill _ for	Gb>J
bill _ from	2dFU
bill _ full	dF>D
bill _ hold	EAe9
bill _ insurance	L;]M
bill _ is	aE@V
bill _ issu	Ic?;
bill _ it	@]V;
bill _ keep	WOI@
bill _ medicare	aG@C
bill _ not	G@K[
bill _ now	BHaF
bill _ on	HS[>
bill _ our	EIf;
bill _ paid	_>M:
bill _ pay	I@XP
bill _ the	?SWK
bill _ this	[0ZA
bill _ to	8WUM
bill _ twice	FaE?
bill _ visa	KJ^?
bill _ you	6Ln7
bill _ zero	:aJ9
bill _ ¤	R<MR
bill as	HLc=
bill but	>?i8
bill come	>JaH
bill date	-::s
bill date #	BGLc
bill date :	6KFo
bill for	a^+I
bill for #	A?Fg
bill for the	:[?U
bill for this	h==7
bill from	>NaE
bill has	Pd;M
bill has been	Tf7?
bill in	g;O2
bill in full	dF>D
bill is not	G@K[
bill is now	BHaF
bill it	]]:A
bill itself	HCaE
bill keep	Ef;K
bill look	F]?L
bill medicare	WAR?
bill no	]O5R
bill no #	@_:J
bill not	AWT4
bill number	=N<a
bill number #	ER>Z
bill of	?J>e
bill on	=?hE
bill on hold	EAe9
bill paid	<Nf>
bill patient	9Be<
bill pay	EIa?
bill payment	=HU[
bill period	DFEa
bill please	TUL:
bill please keep	WOI@
bill please pay	KIe@
bill replac	G=j;
bill replac the	I>e@
bill the	VXX<
bill to	v8=2
bill to medicare	aG@C
bill to the	aLBB
bill total	T@T7
bill total ¤	T@T7
bill until	DLaB
bill was	TOS?
bill was paid	Z@R:
bill withdrawn	0d[%
bill you	=h4O
bill you twice	FaE?
bill your	W8c-
bill your insurance	X=a.
bill yourself	@EQT
bill zero	IKa@
bill ¤	9[NL
bill ¤ zero	:aJ9
bill's	=GJ]
biller	;CDi
biller #	@GGc
billete	[l12
bimestre	F1Jo
bin	8R?c
bin clean	WL[:
binnen # uur	B@_D
binnen # weken	KN@a
binnen _ #	;GWU
binnen _ bedenktijd	Fa?F
binnen _ maanden	GH9f
binnen _ monat	JK=c
binnen _ tagen	ECe>
binnen _ uur	B@_D
binnen _ weken	FHAd
binnen _ werkdagen	AG@b
binnen _ wochen	HN:e
binnen de	8[PM
binnen de #	CMaA
binnen de bedenktijd	Fa?F
binnen drie	GJ<d
binnen eine	JK=c
binnen eine monat	JK=c
binnen en	_E;S
binnen is	6CaO
binnen vier	GM;d
binnen vier wochen	IN?a
binnen vierzehn	HEg9
binnen vierzehn tagen	HEg9
binnen zijn	?FaO
bins	?@=i
biotonne	=9:g
birba	B_>K
bird	EABb
bis	?:Em
bis # auf	KJCa
bis # bei	KK@a
bis # eur	A<h:
bis # gewähren	NN?a
bis # mit	KO@a
bis # märz	GKj4
bis # ohne	LM?a
bis # uhr	EFaE
bis # zu	FCcA
bis :	@L3m
bis : #	@L3m
bis _ #	;AJf
bis _ auf	KJCa
bis _ bei	KK@a
bis _ ende	;DaI
bis _ eur	A<h:
bis _ gewähren	NN?a
bis _ januar	MM@_
bis _ mit	KO@a
bis _ märz	GKj4
bis _ nicht	HE=c
bis _ ohne	LM?a
bis _ pay	FK7i
bis _ uhr	EFaE
bis _ zahlung	LMh6
bis _ zu	FCcA
bis ende januar	MM@_
bis freitag #	ML@b
bis heute	??PX
bis pay	CK3q
bis pay #	EL6n
bis spätesten	JI<c
bis spätesten #	LN@_
bis zum	5BR[
bis zum #	9CTV
bis zum ende	;DaI
bis zum pay	KN;d
bis zur	@BUQ
biscuit	6A>l
bise	>=Ae
bisher	#6Ya
bisher nicht	6Al7
bisherig	7?j<
bisogno	cL=D
bit	TE:^
bite	8E?k
bite _ :	AIDc
bitte	9Q]O
bitte _ #	<?M]
bitte _ angeben	G=:f
bitte _ anpassen	=Hk5
bitte _ bar	)3w,
bitte _ betrag	CCaD
bitte _ bezahlen	FaP:
bitte _ der	DIh8
bitte _ die	GaY3
bitte _ diese	K@^G
bitte _ einzahlen	_HN9
bitte _ gegenstandslo	E9XQ
bitte _ ihre	E?aD
bitte _ kopie	JFd:
bitte _ mehr	Ab>G
bitte _ qr	?Hf<
bitte _ und	C@f=
bitte _ uns	JNb>
bitte _ wir	CHb?
bitte _ zahlen	X=a8
bitte _ zum	>IM[
bitte _ überweisen	v?5:
bitte _ überweisung	B>j;
bitte abtrennen	FAf9
bitte abtrennen und	FAf9
bitte als gegenstandslo	E9XQ
bitte an	FKg;
bitte an die	HLi5
bitte angeben	IG>a
bitte ausgefüllt	ADh:
bitte bar	9HdD
bitte betrachten	Kf9@
bitte betrachten sie	Kf9@
bitte bis	@GQY
bitte bis zum	@KNY
bitte den	99J_
bitte die	8=TU
bitte diesen	CCaD
bitte diesen betrag	CCaD
bitte eine	JFd:
bitte eine kopie	JFd:
bitte für	V=[=
bitte für ihre	E?aD
bitte gleichen	>Bd?
bitte gleichen sie	>Bd?
bitte in	8Ei8
bitte mit	>FNY
bitte nicht	iV>)
bitte nicht bezahlen	Oc/@
bitte nicht einzahlen	bO8F
bitte nicht mehr	Ab>G
bitte nicht überweisen	z>-;
bitte nur	EO^<
bitte nur diese	LAaG
bitte selber	CBg:
bitte selbst	8IRX
bitte selbst zahlen	BJf>
bitte sorgen	aA:M
bitte sorgen sie	aA:M
bitte stet	IE>b
bitte stet angeben	IE>b
bitte vernichten	;iE/
bitte vernichten sie	Ib@?
bitte wegwerfen	DbK4
bitte zahlen	@W?b
bitte zahlen sie	@W=d
bitte überweisen der	EIc?
bitte überweisen wir	CHb?
bitte überweist	KNbA
bitten	6DSY
bitten um	HL?a
bizum	T4j6
bizum _ #	J9e:
bizum _ completado	BAd;
bizum _ del	KJ=c
bizum _ el	iI=6
bizum _ este	HMk4
bizum _ me	KHf7
bizum al	+@m8
bizum al #	+@m8
bizum ante	GF;g
bizum ante del	KJ=c
bizum de	IHd;
bizum el	lK58
bizum el #	lK58
bizum gracia	cLA=
bizum no	B>m/
bizum no completado	BAd;
bizum no me	KHf7
bizum recibido	tF..
black	@@Db
blad	?@Fi
blad #	BHKb
blad # van	BHKb
blad _ van	BHKb
blanc	DBGa
blatt	<[AZ
blatt #	>?Jg
bleiben	,)nC
bleiben #	=Dk7
bleiben # ¤	=Dk7
bleiben _ #	81gB
bleiben _ ¤	=Dk7
bleibt	B%gI
bleibt _ #	HJ?a
bleibt _ offen	dG:J
bleibt _ zu	eF:N
bleibt _ zur	@CRS
bleibt bestehen	B;h9
bleibt bis	@CRS
bleibt bis zur	@CRS
bleibt der	GIn2
bleibt die	>;eC
bleibt ein	@EPX
bleibt fällig	;8}"
bleibt nicht	mA1I
bleibt nicht offen	dG:J
bleibt nicht zu	eF:N
bleue	GJJa
blijft	M"fG
blijft _ over	iG3D
blijft bestaan	F;^G
blijft niet	iG3D
blijft niet over	iG3D
blijft staan	64]L
blijft u	=In1
blijft verschuldigd	<%~*
blijft voor	:ET]
blijven	3>aM
blk	AILb
blk #	AILb
blk # #	AILb
blk _ #	AILb
block	U;NO
block _ ten	aCZ4
block of	aCZ4
block of ten	aCZ4
blue	=<9m
bluey	DDDa
board	286x
boat	:G@j
body	CB>d
body corporate	DCCa
boedel	[?[6
boek	aC6Q
boeken	W<PI
boekhoud	<b?A
boete	:dO>
boete _ administratiekosten	GF>c
boete _ ingetrokken	Eb@B
boete _ staan	HCf8
boete blijft	HCf8
boete blijft staan	HCf8
boete ingetrokken	Ha=A
boete is	@f><
boete is ingetrokken	Eb@B
bogotá	B@Da
boiler	b;AK
boiler service	aDCC
bois	M38d
boleta	BaJA
boleta _ #	4^NG
boleta _ fue	cF<D
boleta del	=cO5
boleta del #	=cO5
boleta ya	cF<D
boleta ya fue	cF<D
bolletta #	@@@d
bolletta :	^A@X
bolletta _ #	/N5i
bolletta _ :	U@[@
bolletta _ a	]=JG
bolletta _ chiusura	IHh8
bolletta _ da	OD[<
bolletta _ di	@KbC
bolletta _ domiciliata	Q>a;
bolletta _ e	B=fE
bolletta _ il	?BId
bolletta _ luce	cI;C
bolletta _ non	bO<E
bolletta _ pagata	_>U6
bolletta _ va	^@G=
bolletta _ ¤	=CP[
bolletta _ è	,9z4
bolletta ancora	AEbA
bolletta annulla	CBaK
bolletta annulla e	CBaK
bolletta da	>@i4
bolletta della	cI;C
bolletta della luce	cI;C
bolletta di	8ZXE
bolletta di chiusura	IHh8
bolletta domiciliata	u:3.
bolletta già	dKB8
bolletta già pagata	dKB8
bolletta n	1O:a
bolletta n #	6T=]
bolletta non	LI_,
bolletta non domiciliata	:Bg>
bolletta non pagata	HAcD
bolletta non è	2@s8
bolletta precedente	]:L:
bolletta questa	ALdF
bolletta questa va	ALdF
bolletta resta	GJaC
bolletta resta da	GJaC
bolletta stimata	IYM@
bolletta va	>KaH
bolletta va pagata	>KaH
bolletta è	mP1;
bollette	*9gM
bollette _ :	;CZM
bollette _ sono	JMb<
bollette precedenti	0<gD
bollette precedenti :	;CZM
bollette precedenti sono	JMb<
bollettini	N>RP
bollettino	JGd<
bollettino _ :	WL?X
bollettino _ c	=<_K
bollettino _ l'importo	aK?K
bollettino _ non	dDB0
bollettino _ più	La?B
bollettino _ è	aFK>
bollettino allegato	ZB6c
bollettino di	;<TX
bollettino non	ZaF4
bollettino non più	La?B
bollettino non è	aFK>
bollettino postale	4G]N
bollo	)T]K
bollo _ #	9h4D
bollo _ in	@FZM
bollo _ zero	-/t/
bollo assolta	@FZM
bollo assolta in	@FZM
bollo auto	aC8R
bollo ¤	,.q=
bollo ¤ zero	-/t/
bolzano	?A@d
bomba	gB5D
bon	P>QT
bon #	>A=l
bon _ #	;IcD
bon _ a	ZDU@
bon _ déduit	PKa2
bon cadeau	[=_0
bon d'achat	UCa/
bon d'achat a	ZDU@
bon d'achat déduit	UMS9
bond	M<KY
bond _ je	QIa>
bonifica	:?O]
bonificación	(lDE
bonificación #	;k@1
bonificación # %	;k@1
bonificación _ #	GcJ7
bonificación _ %	;k@1
bonificación del	GcJ7
bonificación del #	GcJ7
bonificación por	BAg:
bonificado	9k<2
bonificado _ #	9k<2
bonificado al	9k<2
bonificado al #	9k<2
bonificamo	KNi5
bonificamo el	KNi5
bonifici	jB;8
bonifico	.;a[
bonifico _ entro	BMf:
bonifico _ il	:G9l
bonifico _ it	AOLa
bonifico _ la	1NnH
bonifico _ non	?Kd<
bonifico _ rid	BKi4
bonifico _ saldo	dN<L
bonifico _ è	VLZ5
bonifico a saldo	dN<L
bonifico bancario	4IYP
bonifico del	bHQ1
bonifico del #	bHQ1
bonifico entro	EK9j
bonifico entro il	FLCa
bonifico per il	>J@d
bonifico per la	1NnH
bonifico ricorrente	ZMU6
bonifico sdd	>Kf9
bonifico sdd non	?Kd<
bonjour	G:Dh
bonne	@^T?
bonne année	FF>c
bonne arrive	?g>8
bono	ZU]5
bono _ #	h<J5
bono _ :	7Eq/
bono de	_@T;
bono de #	_@T;
bono social	1AUU
bonu	@7QY
bonu _ :	=B<f
bonu _ applicato	]MJ9
bonu sociale	E<YL
bonu sociale applicato	]MJ9
book _ #	3ABu
book _ on	HgF8
book for	AGHa
bookkeep	D?Da
booster	?I>e
booster due	BL>c
boot	BCAc
borehole	FDCb
borg	b4CG
borg _ niet	KJk6
borg terug	B@k4
borgo	@ACb
borne	Y8?P
borough	:8Mc
borrador	4}(*
borrow	@@Ab
borrower	=DAh
borrower :	=DAh
borsa	EIm2
borsa regionale	FKj5
borsellino	]7a8
both	9?6t
bought	8=7n
bounc	J@m4
bounc _ will	VMY?
bounc we	VMY?
bounc we will	VMY?
boursier	=_M=
bovenstaand	PG[7
bovenstaand bedrag	PG[7
bovenstaande	D?>f
bowl	:=_M
bowl club	:=_L
box	W33d
box #	9A>k
box _ #	<M?e
boyd	FHEa
bozen	?>Bd
bozza	4w.+
brace	J]5N
braille	EAAc
brake	DCAc
brake pads	DCAc
bramble	EaAD
branch	39X]
branch #	CEDe
brandl	^:8a
brandstof	>;]Q
brandt	=<An
brauchen	_=EL
brauchen _ nicht	XF?V
brauchen _ zu	_DL>
brauchen nicht	eDE;
brauchen nicht zu	_DL>
brave	CS?[
breakfast	EKGa
bremsbeläge	<=Cg
brendan	>GFa
brengen	47gF
brengen we	9:r.
brengen wij	DF?g
brengen wij ¤	JM4i
brest	7KLi
bridge	8CBj
brief	4K0q
brief _ u	Hf>I
brief is	Ea;F
briefje	M^>L
bright	BBCa
bring	,9Sa
bring _ account	8EWQ
bring a	FF:e
bring it	ELGa
bring the	?GaC
bring your	:EYO
bring your account	;E[L
bringen	=BAd
bris _ glace	aKS;
bris de	aKS;
bris de glace	aKS;
british	DIIa
broadband	7:Ka
broadband :	LCc?
broken	CE@b
broker	DC@b
bronze	DFGa
brother	=>?k
brought	(6X]
brought _ :	5El7
brought _ ¤	AEe8
brought forward	+9[V
brought forward :	5El7
brought forward ¤	AEe8
brouillon	;z-.
brown	FBHa
brutto	36SY
brändli	BAFc
brömmelkamp	XC@U
bso	CB;e
btw	:23~
btw #	FFBc
btw # %	FFBc
btw _ %	FFBc
btw vrijgesteld	H?Hb
buchen	ZBb0
buchen _ betrag	gIE<
buchen _ die	;KeB
buchen _ wie	fL<<
buchen _ wieder	<LdA
buchen den	jIC9
buchen den betrag	gIE<
buchen nicht	=EVO
buchen nicht ab	=EVO
buchen wir	NBf7
buchen wir die	;KeB
buchen wir wie	fL<<
buchen wir wieder	<LdA
buchhaltung	3lE5
buchung	DaBB
budget	RaB@
buen	A?[O
buena	CABa
build	=IYW
build _ to	CObH
build society	>IYV
build society to	CObH
buiten	,:jT
buiten _ bundel	;MSW
buiten de	1;nE
buiten de bundel	;MSW
bulb	HKDa
bulk	j5B8
bulk _ no	f;;=
bulk _ to	aG@C
bulk bill	j6C0
bulk bill no	f;;=
bulk bill to	aG@C
bulletin _ dessou	aGN=
bulletin ci dessou	aGN=
bulletin qr	GD>a
bundel	;MSW
buon anno	CJ:f
buona	3;aV
buone	?FF_
buone feste	?FF_
buongiorno	>ACd
buoni	YJ;M
buono	^2W<
buono _ differenza	U=^9
buono regalo	^?R2
buono usato	U=^9
buono usato differenza	U=^9
buraliste	<GL[
buraliste agréé	=HPW
bureau	4CS^
bureau _ poste	?Ai6
bureau de	<<cD
bureau de poste	?Ai6
buren	9]8V
burial	EABc
bursar	A@De
bus	N=4c
bus #	<DGb
busines	R8EZ
busines _ before	IMb>
busines day	@MYQ
busines days before	IMb>
busse	Da;D
busta	_?@P
busta _ la	;IeL
busta paga	aAN2
busta paga la	;IeL
busy	CCDa
busy bees	CCDa
but	*2fW
but _ still	KLc;
but _ the	D?aE
but not	D?aE
but not the	D?bD
but the	;J]N
but your	?MVW
butti	,mK<
butti pure	6h@?
butti via	EbD<
button	DAFb
bußgeld	?Q_?
bußgeldstelle	<=aY
bv	88<m
by #	:HKm
by # april	>J1x
by # august	GM8j
by # dec	FH>d
by # feb	AJ<n
by # february	7I9}
by # jan	?M/y
by # january	?KFl
by # june	<@o5
by # march	=I6s
by :	NG/j
by : #	3K8u
by _ :	JFa?
by _ april	>J1x
by _ at	aLb/
by _ august	GM8j
by _ bank	.EgK
by _ before	=Lk5
by _ card	aL@J
by _ committee	G]T7
by _ credit	aGK9
by _ date	>I_J
by _ debit	eGO;
by _ dec	FH>d
by _ denplan	XJU;
by _ direct	fNE8
by _ ending	iKH6
by _ feb	@J<n
by _ february	7I9}
by _ invoice	DaFH
by _ jan	?M/y
by _ january	?KFm
by _ june	<@o5
by _ landlord	eK:C
by _ march	=I6s
by _ method	EOc>
by _ mortgage	gH:>
by _ no	^i8.
by _ on	aa8B
by _ or	=GdC
by _ order	iGQ*
by _ owner	IKn2
by _ to	>KYP
by _ under	^7^6
by _ with	UHa;
by _ ¤	I?1j
by adjustment	Ah>7
by another	EOc>
by another method	EOc>
by banker's	aIO8
by banker's order	aIO8
by bpay	aL>Q
by card :	;Np-
by card on	EK;g
by card ¤	'K;t
by cash	NOe<
by cash or	NOe<
by check	;KSZ
by cheque	<KfA
by council	@eC=
by credit	[[H;
by credit card	[NQ=
by customer	HEc=
by direct	eGO;
by direct debit	eGO;
by february	3H>t
by february #	3H>t
by friday	@DQ[
by friday #	FI3q
by insurance :	_NK:
by invoice	Es+4
by invoice #	Ge:>
by itself on	aNI?
by jan	DK8l
by jan #	DK8l
by january	<G=l
by january #	<G=l
by mail	?HaK
by march	FNGa
by march #	FNGa
by medicare	eE>E
by medicare no	eHD7
by mistake	8k<>
by mistake please	DaDA
by patient	YM[9
by payer	J;gA
by phone	?CXO
by phone or	CHaC
by policyholder	GMd<
by policyholder :	GMd<
by post	AB6m
by stand	bJS5
by stand order	bJS5
by telephone	FJbA
by the	OaJC
by the #	9DDk
by the committee	G]T7
by the date	DIaF
by then	>D5n
by transfer	ELaC
by us	AM?c
by vhi	aDAA
by visa	dKC<
by you	F=Ea
by your	a@W?
by your bank	.EgK
by your denplan	XJU;
by your landlord	eK:C
by your mortgage	gH:>
bénéficiaire	Y@;a
bénéficiez	=X]>
bücher	2KgN
büro	?><h
c	BJCd
c #	6ULT
c # #	=DVZ
c # is	JAg8
c _ #	N;Gc
c _ :	d@0E
c _ d	DJb?
c _ is	H?aJ
c c	P8aC
c c #	YD:W
c f	a?3H
c o d	DJb?
c'est	BQBa
c'est _ simple	=Fg:
c'est la	:E:g
c'est le	aF<Q
c'est plus	@Jc>
c'est plus simple	@Jc>
c'est votre	bKF<
c'è	_28b
c'è _ da	f7@G
cabin	;H=i
cabinet	T8JX
cabinet votre	INc;
cada	T??]
cada mes	nJ78
cada vecino	?JaG
cadastrale	@FCa
cadeau	cXL/
cadeau abonnement	g=F1
cadeaubon	U3d9
cadeaubon _ het	i=89
cadeaubon _ nog	XCR;
cadeaubon dekt	_@Q9
cadeaubon verzilverd	XCR;
cadeaubon verzilverd nog	XCR;
caducada	;Ag8
caducado	<Jk<
caducado y	JMaB
caf	R8^C
cahier	=FOZ
cahier de	>HQW
caisse #	eGA=
caisse _ nous	HH>a
caisse d'allocation	<CL]
caisse maladie	bH@H
caissier	g@-@
caja	a,IR
caja #	gD77
caja _ #	bKD?
caja _ ahorro	RKX?
caja de ahorro	RKX?
caja el	bKD?
caja el #	bKD?
cajero	2BdJ
cajero o	;JYX
cak	>aa9
cak _ de	DaZ5
cake	CCFa
calculée	FJ?a
calendario	:A=m
call	<ILa
call #	GFeB
call # #	9GgG
call _ #	6?jE
call _ automat	MNe;
call _ charge	EU]:
call _ with	JOaA
call _ you	JH?d
call _ your	ZW>I
call _ ¤	?D@b
call from	aJAF
call off	IgB7
call our	MNe;
call our automat	MNe;
call out	:PKW
call out charge	EU]:
call the	KJ@^
call to	?DR[
call us	:JaI
call us with	JOaA
calle	@CFd
calle _ #	BFIc
calloway	AA@g
callum	CAEe
cambia	66fY
cambiar	=SDZ
cambie	DFk4
cambio	a5*V
cambio #	iG2;
cambio _ #	aID@
cambio de	8BAj
came	=<Hf
came _ ¤	EI?d
came to	HJBa
came to ¤	HJBa
camera	<;@h
camp	M95f
camp _ ¤	GMCa
camp cost	GMCa
camp cost ¤	GMCa
camper	?C>f
campo	;BAg
campu	<B5i
campu _ #	CH?c
campu noord	ED?a
can _ cancell	OOi7
can _ drop	LMd;
can _ it	YG9Y
can _ made	KO:e
can _ this	KNf:
can _ to	FNd=
can be	4FUY
can be cancell	OOi7
can be made	KO:e
can ignore	GNr-
can ignore the	JOg:
can see	aG@A
can you drop	LMd;
can't	.9Gk
can't _ it	JICa
can't _ the	AJBa
can't _ this	FLh9
can't be	@FUR
canada	?DGd
canal	EGIa
canali	<CaH
cancel	T8WP
cancel _ order	LKd=
cancel _ penalty	I>j7
cancel any	JNk4
cancel it	YNZ?
cancel the	H[Y?
cancel this	C?l5
cancel your order	MLe;
cancelación	<4bL
cancelación : #	IKaB
cancelación _ #	IKaB
cancelada	dS<B
cancelada _ factura	XBW9
cancelada _ rede	WDW<
cancelada _ se	L?g<
cancelada con	e;C5
cancelada en	_@S8
cancelada en rede	WDW<
cancelada esta	XHO>
cancelada esta factura	XHO>
cancelada no	L?g<
cancelada no se	L?g<
cancelada por	4lG6
cancelada sin	Ai;?
cancelado	mI%@
cancelado _ #	;eIF
cancelado _ del	LaAG
cancelado _ el	9fEA
cancelado ante	Ff=B
cancelado ante del	LaAG
cancelado el	<g;L
cancelado el #	<g;L
cancelado en	j964
cancelado por	;f>J
cancelar	32z3
cancelar el	9AbF
cancelar en	=Bg6
cancelar la	L<l2
cancelaremo	LF=d
cancell	4iS;
cancell #	@ea&
cancell # #	AgO-
cancell :	Ii77
cancell _ #	;Uc;
cancell _ are	7:k7
cancell _ customer	HEc=
cancell _ despatch	KQZ@
cancell _ dispatch	LaAD
cancell _ do	Bg>E
cancell _ is	G<p0
cancell _ less	GHb@
cancell _ no	Ka@D
cancell _ not	9h>>
cancell _ payer	J;gA
cancell _ the	DMaA
cancell _ you	BX>X
cancell after	I=h<
cancell and the	M@YL
cancell and you	Na?I
cancell appointment	<>e@
cancell appointment are	<>e@
cancell before	Kb@C
cancell before dispatch	LaAD
cancell by	?9^O
cancell by customer	HEc=
cancell by payer	J;gA
cancell by your	KLe<
cancell do	9h>>
cancell do not	9h>>
cancell from	L[Z:
cancell if	NLm2
cancell if the	ONd;
cancell please	?aM8
cancell see	Lj;4
cancell so	Ea@Y
cancell with	FFaD
cancell within	H^I@
cancell your	B@aI
cancellata	@i9:
cancellati	7i?5
cancellation	3-bU
cancellation _ non	G8bN
cancellation charge	@6WO
cancellation fee	G<bC
cancellation for	F8ZV
cancellation for non	G8bN
cancellazione	HCa@
cane	CC?a
canna	@CDc
canna fumaria	BCGa
cannot	+2{0
cannot be	6Lo<
canone #	>EIm
canone _ #	:ECe
canone _ già	WHQ<
canone _ non	B:l9
canone _ è	VIU8
canone d'affitto	WHQ<
canone d'affitto già	WHQ<
canone di	>YHT
canone tv	P?UP
canone tv non	HEb?
canone tv è	VIU8
canone è	O?NV
cantidad _ indicada	VBU?
cantidad arriba	VBU?
cantidad arriba indicada	VBU?
cantidad que	?CWY
cantine	W3IU
cantine _ :	O>Y@
cantine _ fermée	AIGa
cantine _ mars	XLV>
cantine _ mois	XKO=
cantine d'octobre	WHT2
cantine d'octobre :	WHT2
cantine de	MGa3
cantine de mars	XLV>
cantine du	XKO=
cantine du mois	XKO=
cantine est	bF>I
cantine et	FIc?
cantine octobre	GF_4
cantine octobre :	GF_4
cap	WB@S
capaciteitstarief	ABAf
caparra	a1a6
caparra _ #	DF>g
caparra _ il	XJ@U
caparra _ saldo	V<[9
caparra ricevuta	;Jd=
capital	58<n
capital _ #	;FEh
capital de	AKKa
capital de #	AKKa
capital pendiente	MG?_
capitale	S,_J
captain's	CDBd
car	?JK[
car insurance	EJCa
card	B<Dj
card #	FC;_
card :	:BaT
card : visa	3K]V
card : ¤	<LQW
card ;	9MVV
card _ :	NIbC
card _ be	]L>I
card _ been	@bAB
card _ can	7Jf@
card _ declin	=Lh8
card _ file	a8[0
card _ hand	ANc?
card _ have	]HT;
card _ in	^Ka4
card _ keep	_GS5
card _ not	>KaN
card _ reception	BLdA
card _ that	_IU8
card _ the	OD4d
card _ visa	3K]V
card _ you	nIJ0
card _ ¤	aK@Q
card before	<Kk6
card before #	<Kk5
card by	?HbB
card cheque	,Lad
card detail	LDm0
card ending in	aKV6
card for	aFHL
card has	;Kj<
card have	@aDA
card issuer	ENd;
card machine	pJC3
card on	X:XC
card on file	a8[0
card or	=KBe
card payment	eEX'
card payment :	OMn8
card payment can	8LaL
card payment ¤	tN,I
card saved	MHb8
card saved in	TN]:
card so	FCj-
card so that	_IU8
card statement	C7=f
card to	?LPV
card to hand	ANc?
card was declin	CMc>
card we	bGV1
card we have	]HT;
card we keep	YKR?
card will	_M@E
card you	^FT?
card you keep	aJQ;
card ¤	'K;t
card ¤ #	'K;t
cardiologica	>A9f
care	gCa3
care #	eH=<
care _ the	cGD=
care approv	@b?A
care of	c@/N
care of the	cGD=
carencia	DFf9
carer	ADEa
caretaker	CB<e
carga	j81J
carga _ mes	aL@A
carga cada	aL@A
carga cada mes	aL@A
cargado	r@26
cargado _ cuenta	cF@=
cargado _ su	gE5G
cargado en	l@7:
cargado en cuenta	cF@=
cargado en su	iG<G
cargamo	hK=;
cargan	PJ^9
cargar	*Ev=
cargar _ recibo	>Ki7
cargar _ su	@JaI
cargar en	@JaI
cargar en su	@JaI
cargaremo	aEN0
cargaremo #	jM6E
cargaremo # ¤	jM6E
cargaremo _ cuenta	AMaG
cargaremo _ recibo	fK<G
cargaremo _ su	dL>A
cargaremo _ ¤	jM6E
cargaremo el	eL=E
cargaremo en	ZJR7
cargaremo en cuenta	AMaG
cargaremo en su	dL>A
cargará _ la	oMA5
cargará en la	oMA5
cargo #	eEB>
cargo # #	eEB>
cargo :	iKR5
cargo : #	iKR5
cargo _ #	kET0
cargo _ :	hK5F
cargo _ a	e<C5
cargo _ asegurado	<Ll5
cargo _ cliente	=Dl1
cargo _ cuenta	m@O-
cargo _ en	;Ch?
cargo _ huésp	@MaE
cargo _ la	g=A@
cargo _ paciente	5DBf
cargo _ quien	aK@D
cargo _ su	dGM+
cargo _ tarjeta	K=d3
cargo a	_=W"
cargo a la	nJ4?
cargo a su	ZGX.
cargo a tarjeta	I=d4
cargo automático	T<X.
cargo automático a	U@Q:
cargo de	g9M6
cargo de la	];KD
cargo de quien	aK@D
cargo del	@/cM
cargo del asegurado	<Ll5
cargo del cliente	=Dl1
cargo del huésp	@MaE
cargo del paciente	5DBf
cargo el	?Nd9
cargo en	~@@"
cargo en cuenta	m@O-
cargo en su	dM>E
cargo fijo	880n
cargo por	,k<S
cargo rechazado	:JfI
cargo rechazado en	:JfI
cargo recurrente	^6N-
cargo recurrente a	|A"=
carico	h.a0
carico :	=L_H
carico _ #	<Dk5
carico _ :	3Kh=
carico _ cliente	:GCb
carico _ comune	o?;,
carico _ dipendente	<Lf@
carico _ ditta	ZHS=
carico _ famiglia	8MdD
carico _ paziente	QIX@
carico _ servizio	QEU@
carico _ ssn	iG8:
carico del	]8R;
carico del cliente	:GCb
carico del comune	o?;,
carico del dipendente	<Lf@
carico del paziente	QIX@
carico del servizio	QEU@
carico del ssn	iG8:
carico dell'assicurato	6EaO
carico dell'assistito	CBg9
carico dell'azienda	cB@=
carico dell'inquilino	7Ef<
carico dell'ospite	3Dk9
carico della	X:JP
carico della ditta	ZHS=
carico della famiglia	8MdD
carico ¤	CDf;
carico ¤ #	CDf;
carmen :	YMR>
carnet	cFR3
carnet _ #	dFS0
carnet de	dFS0
carnet de #	dFS0
carnevale	=EAe
caro	P@IY
caro socio	XGS=
carpet	GECb
carpintería	C@Db
carretera	?1Eg
carri	]>-^
carriage	=DFa
carrossier	_FG>
carrozzeria	[DQ8
carrozzeria _ paghiamo	UIV=
carrozzeria la	UIV=
carrozzeria la paghiamo	UIV=
carrozziere	PH]8
carry	BK9j
carry on	DL>d
cart	SC=a
carta	j5d"
carta #	^Ma"
carta # scaduta	?Bc?
carta # transazione	[?O>
carta _ #	r@-7
carta _ addebito	?KdA
carta _ al	aEJ;
carta _ alla	>Kf>
carta _ credito	Q6a8
carta _ il	U<k/
carta _ pago	,SQR
carta _ scaduta	9>j:
carta _ termina	WIW<
carta _ transazione	[?O>
carta _ è	FDg8
carta a	XB=T
carta che	cHQ:
carta che termina	WIW<
carta come	cID:
carta de	+SPS
carta de pago	,SQR
carta di	Y3^0
carta di credito	Q6a8
carta non	CBk1
carta non è	HDe:
carta o	?Md@
carta registrata	d5V7
carta è	CDd@
carte #	Naa"
carte # débitée	hD<8
carte _ #	U?Y?
carte _ :	W?M:
carte _ a	IHd4
carte _ au	QF[<
carte _ crédit	?7^P
carte _ débitée	nC56
carte _ en	8:YY
carte _ enregistrée	QJY=
carte _ est	;Fh;
carte _ expirée	<<fC
carte _ le	Ja1I
carte _ non	EFc=
carte _ ou	>JWQ
carte _ pas	ILn2
carte _ refusée	7:Xa
carte _ se	dM=G
carte _ terminant	MJX>
carte _ vous	P>YA
carte _ à	bN@G
carte bancaire	Y?[5
carte bancaire #	GIa4
carte bancaire :	W?M:
carte bancaire a	CJa>
carte bancaire le	aKFB
carte bancaire ou	>JYP
carte de	86XY
carte de crédit	?7^P
carte enregistrée	e7T-
carte enregistrée a	SL[;
carte enregistrée expirée	=@fD
carte enregistrée le	eB@A
carte expirée	AGf;
carte le	qJ;1
carte le #	qJ;1
carte merci	JEa5
carte n'a	JOg8
carte n'a pas	JOg8
carte n'est	LMb?
carte n'est pas	LMb?
carte o	CBAe
carte ou	@K8g
carte présentée	cK>>
carte présentée au	cK>>
carte que	P>YA
carte que vous	P>YA
carte se	MJX>
carte se terminant	MJX>
carte visa	=AMa
carte vitale	EGc=
carte vitale non	EFc=
cartella	7mV/
cartella _ pagamento	=8eA
cartella di	=8eA
cartella di pagamento	=8eA
cas	86_O
cas _ paiement	KJi5
cas de	=<YP
cas de paiement	KJi5
casa	Cf%P
casa #	@@>h
casa _ #	BBFb
casa de	B=@d
case #	@CHc
case _ be	>Gg=
case _ clos	aY8?
case is	fT1E
case is clos	aY8?
case will	>Gf>
case will be	>Gg=
casero	_Z8&
casero _ perdona	>i@1
cash	a(PJ
cash #	eJ?;
cash # #	eJ?;
cash _ #	_JX6
cash _ cheque	7IId
cash _ mott	XJN@
cash _ the	<GaI
cash _ this	TCe2
cash _ transfer	GJ@a
cash cheque	8NJa
cash in	>FJ^
cash j	XJN@
cash j mott	XJN@
cash or	1@Id
cash or cheque	=KWO
cash or transfer	GJ@a
cash please	@AZL
cash recd	a@c2
cash through	CMd:
cash through the	CMd:
casilla	<=X]
caso _ de	A]P:
caso _ ritardo	KJ7f
caso di	==ZR
caso di ritardo	KJ7f
caso omiso	@_EI
caso omiso de	A]P:
cassa	V96h
cassa _ #	hG3P
cassa automatica	VK]6
cassa malati	LB@e
casse	:IAh
cat	;7;k
catastral	:<?j
catastral #	AGEf
categoría	@GSZ
categoría especial	FL[<
causale	@A=e
causale :	DFBa
caution	E9WU
cauzionale	W>c3
cauzionale :	ZJQ?
cauzionale non	CDbF
cauzione	f=K5
cauzione non	HEc=
cave	>?Ag
cb	j1h"
cb #	m<N3
cb # débitée	dD9@
cb _ débitée	dD9@
cbu	eI;@
cbu _ en	_K;H
cbu terminada	_K;H
cbu terminada en	_K;H
cc	CCCb
cdmx	?;?h
ce #	9>Cm
ce _ :	Y>Q@
ce _ ci	:]^9
ce _ de	Xk6:
ce _ est	KWa5
ce _ il	9ZZ5
ce _ je	aHD?
ce _ la	YF7_
ce _ le	NC4g
ce _ merci	XLT>
ce _ ne	A=^Q
ce _ nous	MNo6
ce _ par	?GTY
ce _ sera	eIBD
ce _ vous	;DcE
ce compte	=Kh<
ce contrat	BaAC
ce courrier	<QOV
ce document	_H5Y
ce délai	ECDa
ce dépannage	T@[:
ce formulaire	KMb>
ce jour	a:Z<
ce jour :	Z>MB
ce loyer	[BO7
ce mois	CcO5
ce mois ci	:]^9
ce montant par	?GTY
ce montant sera	eIBD
ce que	X@SH
ce que vous	?GaI
ce rappel	B=k8
ce titre	D[2f
ce titre de	Jc?J
ce trimestre	d9R4
ceci est	GZU7
cedar	:DCa
cedolino	[CV@
ceduto	CDa@
celle	8eP@
celle _ #	?Ih8
celle _ est	IFaE
celle ci	=nM'
celle ci est	IFaE
celle de	>Ge<
cello	c=BG
celui	6VWJ
celui _ #	F_M>
celui du	F_M>
celui du #	F_M>
cemetery	E>Dd
cena sociale	XGS=
center	?BBa
centraal	Z?MB
centraal beheer	[AN:
centre	N7*g
centre de	BFDa
centre hospitalier	EH=e
centrepay	aDS5
centrepay deduction	VDa;
centro	^E6Z
ceramic	@BDd
cero	Uo"9
cerrada	AKKa
certifi	FD?_
certificado	:nA.
certificado _ donativo	AcB:
certificado de	;n71
certificado de donativo	AcB:
certificat	EF=d
certificate	G<Ca
cessata	>N]X
cessato	G@g9
cession	WEc7
cestinare	;iB7
cestini	AdD<
cestini pure	AdD<
cet _ d'échéance	KaCB
cet _ de	DWZ9
cet _ ne	>W7U
cet appel	DWZ9
cet appel de	DWZ9
cet avis	=a:P
cet avis d'échéance	KaCB
cet avis ne	>W7U
cette	iT?:
cette _ ?	9?aL
cette _ a	eY)N
cette _ annule	JCbG
cette _ comme	b?L7
cette _ directement	c??A
cette _ en	gK?7
cette _ est	Q[;R
cette _ la	6fO:
cette _ merci	U[J2
cette _ n'est	JDg5
cette _ ne	<Dl3
cette _ pour	aL@Q
cette _ sera	aJGC
cette _ sous	LM<c
cette _ vous	ZX>A
cette année	Fd6M
cette cotisation	f>=<
cette date	K>YK
cette dernière	WWI@
cette dette	@aF?
cette facture	jTE)
cette facture ?	:EeB
cette facture a	_^.@
cette facture annule	JCbG
cette facture est	Zc;9
cette facture merci	]<NA
cette facture n'est	JDg5
cette intervention	KQY8
cette lettre	F>F_
cette licence	PEa=
cette note	Ma?L
cette relance	E8o4
cette réparation	XGb5
cette somme a	bDEB
cette somme est	H@:h
cette somme sera	fKFA
cette somme sous	LM<c
cette échéance	g=M/
cfa	FJEa
cfdi	"{a)
cfdi cancelado	5t:1
cfdi que	LEaA
ch	@EId
ch #	@GKb
ch # #	@GKb
ch _ #	@GKb
chair	5@Cf
chambre	87La
chambre particulière	>:PY
chang	:UMS
chang _ #	DJIa
chang _ mind	BW@O
chang on	DJIa
chang on #	DJIa
chang your	AV@R
chang your mind	BW@O
change	o,F<
change :	hJ6:
change _ :	p>4/
change _ amount	:Nh;
change the	:Mg=
change the amount	:Nh;
change to	>ML]
changé	>Bc@
chantier	:g=L
chapa	5>gA
chapel	EEGc
chaque	W46b
chaque mois	cHS2
charg	b=T?
charg #	N_9Q
charg : #	4K;l
charg : ¤	fLD4
charg _ #	YA@W
charg _ :	N9n2
charg _ card	j?Y1
charg _ full	a:Y=
charg _ on	ZI_7
charg _ the	dW?<
charg _ this	e8CL
charg _ visa	cLB@
charg _ you	5Dh=
charg _ your	[_:4
charg _ ¤	YBV>
charg are	HMi6
charg at	>Fd=
charg at ¤	4IaE
charg by	FLe<
charg courant	5CMe
charg for	7QHY
charg for the	Ka>E
charg from	?L_H
charg from #	?L_G
charg in	W:YG
charg in full	a:W>
charg on	RY7M
charg on #	gKB<
charg revers	?Rd8
charg the	iK>:
charg to	~5="
charg to card	gCA;
charg to the	f@A?
charg to visa	cLB@
charg to your	eG=>
charg ¤	aB@N
charg ¤ #	aB@N
charge	;a;a
charge #	<4^S
charge # #	@IGc
charge # night	A=[I
charge # ¤	3Nn8
charge : #	%LfJ
charge : zero	nK3:
charge : ¤	DA3j
charge _ #	G9RY
charge _ :	8aJN
charge _ after	;[Q3
charge _ as	CUX>
charge _ been	Fg;>
charge _ cancell	FZQ@
charge _ de	XL?R
charge _ has	Jd<@
charge _ hw	G@Ac
charge _ l'assurance	3HeQ
charge _ la	N@g<
charge _ le	nD74
charge _ licence	[MM@
charge _ night	A=[I
charge _ not	JAe@
charge _ paid	aEO@
charge _ par	AKl.
charge _ patient	X;PI
charge _ somme	BMc>
charge _ stand	ICe;
charge _ the	6gD?
charge _ this	bB>O
charge _ time	Cc=G
charge _ totalité	jF6C
charge _ tw	W@V:
charge _ votre	_F1X
charge _ wk	@aY;
charge _ you	a?N/
charge _ your	9GbP
charge _ zero	Q;W.
charge _ ¤	R74j
charge account	CBEa
charge and	QGb6
charge and you	SMY8
charge cpas	VFV3
charge de	^CQ8
charge de la	_GW)
charge du patient	@EaM
charge en	cF:H
charge en totalité	cF:H
charge for the	8aHI
charge for this	bB>O
charge has	FcC>
charge has been	Fg;>
charge is	5dBN
charge is ¤	?A<i
charge it	YIZ?
charge la	XKQ6
charge la licence	[MM@
charge my	FFg3
charge notice has	Ka@D
charge notice hw	G@Ac
charge notice tw	W@V:
charge notice wk	@aY;
charge of	HDAb
charge of #	IN@a
charge par	F;UT
charge par l'assurance	3HeQ
charge par la	BCaT
charge par le	nD74
charge par votre	_F2W
charge refusée	AJCa
charge stand	BCc>
charge still	ICe;
charge still stand	ICe;
charge the	TIa8
charge the card	UI]9
charge this	Cc=G
charge this time	Cc=G
charge to	hL97
charge to you	bBD>
charge waiv	>q25
charge waiv as	CUX>
charge was	aaK0
charge withdrawn	@h84
charge zero	pK32
charge zero ¤	pK32
charge ¤	72]]
charge ¤ #	L6Ga
charge ¤ zero	0<q9
charge à	nI;-
charge à #	nI;-
chargeback	;Jc?
charity	9Tg1
charity _ approv	@b?A
charity care	:Uh.
charity care approv	@b?A
chat	??;j
chauffage	;<Cj
che	TJ,i
che _ a	<KEa
che _ con	dIJ;
che _ ha	VBZ>
che _ versa	aC?L
che _ è	DC8h
che ci	bH?F
che ha	aI8[
che la	X@CZ
che le	aMF?
che lo	<HaU
che non	FE@a
che resta	5GWV
che resta a	<KEa
che termina	^IN>
che termina con	^IN>
check	K;Pa
check # on	aON?
check _ #	P?DW
check _ :	YN>S
check _ agreement	YMV=
check _ ending	YLU;
check _ on	oJ<4
check _ the	:>[S
check _ to	;IMa
check account	]LW6
check account on	dNBC
check by	LKBa
check for	<Fg;
check in ending	VLV?
check is	>BaK
check need	aG?=
check off	YMV=
check off agreement	YMV=
check or	;G]N
check out	BX?W
check payable	DJ;c
check payable to	DJ;c
check to	?BVX
check up	WE;X
check up on	aID?
checkout	g?F:
cheer	Z:;X
chemin	@CEa
chequ	I)iC
chequ _ not	A=k9
chequ _ to	<CaC
chequ are	;7[M
chequ payable	@KZI
chequ payable to	@KZI
chequ to	CF;g
cheque	?/x=
cheque #	oIA+
cheque _ debit	?OcA
cheque _ it	OHa?
cheque _ the	?KPX
cheque _ transfer	;KYN
cheque _ ¤	U>Y@
cheque for	Q;a8
cheque for ¤	U>Y@
cheque has	YGU9
cheque is	K@XV
cheque or	6HTS
cheque or transfer	;KZK
cheque to	6A_M
cheque with	BLaC
cher	K:Lc
cher _ randonneur	UFX5
cher amis randonneur	UFX5
cher parent	<G9j
chez	2P5k
chez _ buraliste	BK@b
chez un	BK?b
chez un buraliste	BK@b
chf	I@TV
chf #	=HbM
chf # #	4BBj
chf # :	^Cp#
chf # payable	TL9V
chf # zahlbar	)K^I
chf :	PD<Y
chf : #	QE>W
chf _ #	AA;j
chf _ :	aCo"
chf _ payable	RK5Z
chf _ zahlbar	)K^I
chf zero	~;"<
chi	93Ir
chi _ l'addebito	@Kk3
chi _ la	;FVT
chi _ pagato	@L[K
chi ha	/DjM
chi ha l'addebito	BMb=
chi ha la	?Lf=
chi ha pagato	@L[K
chi non	ED2l
chi paga	5IWd
chi è	7GQa
chiamata	CB:d
chiamate	;BDi
chiami	=:q0
chiami _ numero	EEaD
chiami il	DDf<
chiami il numero	EEaD
chiavi	>EYZ
chieda	4=VW
chieda _ rimborso	CIg=
chieda il	;Im9
chieda il rimborso	CIg=
chiede	8?YX
chiede il	>JVT
chiedere	9AOV
chiedere la	@H[I
chiediamo	]a5G
chiediamo di	IL?^
chiedo	AfB9
chiedo niente	AfB9
chien	9NAa
chiesto	X_D?
child	1EAj
child's	9_@T
childcare	QDa@
childcare voucher	TG_8
chimney	CCFa
chipguthaben	_Bb,
chiropody	;@8k
chitarra	X4DX
chiusa	_c+?
chiusa con	AdA=
chiuso	=W4a
chiuso il	I@B^
chiusura	<=cG
chiusura _ pagare	LJa@
chiusura da	LJa@
chiusura da pagare	LJa@
choir	A@Dd
choisi	G?TW
choisi le	K?NX
choisissez	EIc@
choos	>A<f
choose	@MXN
chose	<FPe
chq	u@Y"
chq #	kBa%
christma	:ECg
church	EFAc
chèqu	T:PN
chèqu sont	<Gc?
chèque	N7cF
chèque _ #	d>Y5
chèque _ déduit	dA?@
chèque _ en	?MAa
chèque _ est	9Lh>
chèque _ impayé	FIa?
chèque _ l'ordre	.ASV
chèque _ mars	UHZ7
chèque _ par	KLd=
chèque _ tip	@Kl/
chèque _ virement	?KJ]
chèque de	QDn)
chèque de #	AJo1
chèque de mars	UHZ7
chèque encaissé	XB]2
chèque n	cBFJ
chèque n #	cBFJ
chèque ou	7IS[
chèque ou tip	@Kl/
chèque ou virement	?KJ]
chèque retourné	GEk4
chèque revenu	FIa?
chèque revenu impayé	FIa?
chèque à	=@NY
chèque à l'ordre	.ASV
chèque énergie	UA].
chèque énergie déduit	dA?@
chère	HH@a
ci _ #	-Dl=
ci _ en	YKP=
ci _ la	_6PE
ci _ per	BaN:
ci _ à	IFaF
ci dessou	@4YX
ci dessu	NBAa
ci dessu en	YKP=
ci deve	XO7P
ci est	IFaE
ci est à	IFaE
ci joint	7EhC
ci pensa	fCE4
ci pensa la	fCE4
ci risulta	29fM
ci risulta il	DKe;
ci scusiamo	BaN:
ci scusiamo per	BaN:
ci sono	T9UE
ci è	T@GZ
ci è pervenuto	WBT<
ciao	L:=c
ciclo	GI@a
cierra	0@Bn
cierra _ #	>EKb
cierra el	>EKb
cierra el #	>EKb
cierre	6CBh
cimitero	FDFa
cinco	?CJ^
cinq	9<Fb
cinq ans	:>La
cinque	G=^I
cinque anni	9<^L
circolazione	DDDb
circulación	EF@c
circular	A=:g
cita	B<aQ
cita _ sin	KDc<
cita anulada	LJc<
cita cancelada	JFaA
citation	3g6<
city	W34^
city of	8BEh
civic	?K@f
civile	C?Bd
cjib	@7_S
clabe	@D?i
clabe #	ADIe
clae	>>Bf
claim	NDbD
claim #	7=;l
claim :	dM9S
claim _ #	P=OS
claim _ back	<Kj9
claim _ been	@AWV
claim _ full	aC8K
claim _ has	@JSU
claim _ medicare	@IPW
claim _ pay	INa>
claim from medicare	@IPW
claim has	?AdN
claim has been	@AWV
claim in	aC8K
claim in full	aC8K
claim it	<Kj9
claim it back	<Kj9
claim please	INa>
claim please pay	INa>
claim the	@Me=
claim was	X^?@
claim wc	XHR?
claim wc #	XHR?
claimant	?JBa
clas	&ZKY
clas :	DJHa
clas _ all	9fA:
clas de	A]?K
clas n	9fA:
clas n all	9fA:
clase	[5[>
class	S>@e
class vert	_ID?
classe	9>7p
classé	GdA9
classé _ suite	GdA9
classé sans	GdA9
classé sans suite	GdA9
classée	Fj<7
classée _ suite	Fj<7
classée sans	Fj<7
classée sans suite	Fj<7
clause	BEEc
clean	H7Cd
clean _ #	CHDc
clean charge	]MO@
cleaner	>F?e
clear	wAK+
clear _ #	k65:
clear _ by	<EFd
clear _ five	GGi7
clear _ the	kF.H
clear by	=c:D
clear by #	JNDa
clear the	@D=f
clear this	WN=V
clear this by	=FHb
clearance	IGBa
clerk	:@=j
clerk _ the	?EDa
cliché	LI@a
cliché _ être	LI@a
cliché peut	LI@a
cliché peut être	LI@a
client	26]f
client #	AFEg
client # #	DJKa
client :	<ELc
client _ #	<H<m
client _ :	CMbB
cliente	8AaQ
cliente #	>=@q
cliente # #	ECIe
cliente :	3^3a
cliente : #	3g@:
cliente _ #	4c=O
cliente _ con	6IN]
cliente a	IJc>
cliente no	8U[1
cliente non	aCN<
clienti	1:^_
clientèle	CGFb
clinic	Y4BW
clinic : ¤	TMT:
clinic _ ¤	TMT:
clinica	aFAF
clinique	A;>i
clio	@>@f
cliënt	A@>e
cliënte	>>;i
clock	BKFa
clos	BaHN
clos #	;@Gm
clos # #	EFHc
clos _ #	79Ct
clos _ account	Dg@6
clos at	AbA?
clos balance	8a:M
close	M?;h
close of	HLHa
club	@;?l
club member	XLV8
club's	UAW9
club's account	WAY2
clínica	R;8f
clínica dental	CBGa
clôturé	B=ZO
cm	<FIh
cn	?cV3
cn #	?cV3
cn # appli	K@aG
cn _ appli	K@aG
cnesst	e9R,
co	779p
coach	@;:n
coal	CDDb
cobertura	V2[D
cobertura _ en	@LYT
cobra	XgG0
cobra el	ADhA
cobra igual	FAe:
cobra nada	HdE<
cobrada	f8O/
cobrado	~(F"
cobrado #	lDN4
cobrado _ #	V@4N
cobrado _ banco	aGB?
cobrado _ caja	aJ>D
cobrado _ cuenta	3Ek:
cobrado _ tarjeta	hJ5E
cobrado a	3Ek:
cobrado a cuenta	3Ek:
cobrado con	cK<F
cobrado con tarjeta	cK<F
cobrado en	oA*:
cobrado en caja	aJ>D
cobrado por	n;59
cobrado por banco	aGB?
cobramo	s<01
cobramo _ su	jA66
cobramo por	jC79
cobranza	D=@h
cobrar	GBm"
cobrar en	6>g=
cobrar esta	Ab>K
cobrar la	;>g@
cobraremo	mF.F
cobraremo #	dN;D
cobraremo # ¤	dN;D
cobraremo _ ¤	dN;D
cobraremo el	]H8T
cobrarle	@aL8
cobrará	ZcG*
cobrará _ la	P@Z5
cobrará en	P@Z5
cobrará en la	P@Z5
cobrará nada	FbF;
cobrará por	cJ@E
cobro	NnS%
cobro #	_<;J
cobro # #	fDA;
cobro :	K3f4
cobro _ #	Fo/2
cobro _ a	Wa:;
cobro _ automático	]EQ<
cobro _ de	WE@U
cobro _ domiciliación	l3:5
cobro _ el	G7VY
cobro _ su	jB4D
cobro automático	dFC<
cobro de	@d9N
cobro en	iI@8
cobro en su	bJCA
cobro no	77Ya
cobro por	o3=/
cobro por domiciliación	l3:5
cochera	?7Vc
cod	BBBa
coda	CBaH
code	)>^Z
code #	:QSV
code _ #	=BKa
code _ pay	AFd>
code _ the	WG>Y
code om	JH:c
code so	VL^;
code to	ADaC
code to pay	AFd>
codice	@J>e
codice _ #	?DFj
codice avviso	A=Bg
codice cliente	CC:g
coefficient	;A=k
coeficiente	GFDb
col	>:Ai
colaboradora	99ZQ
cold	ECEa
colectivo	]JO:
colegiatura	R9VL
colegiatura _ cubre	^H9O
colegio	T>3h
coli	C,Ua
colin	BAEa
colle	<@>g
collect	t9^"
collect #	MG?Y
collect # #	AJBf
collect :	UDZ)
collect _ #	aCQ@
collect _ amount	EKaA
collect _ direct	VKT@
collect _ from	PLa>
collect _ on	]D@L
collect _ payment	9OaU
collect _ the	INaD
collect _ your	QHb4
collect by	kF8;
collect by direct	fL:H
collect from	^AM?
collect from your	AJa?
collect on	^IU9
collect on #	hO@;
collect on the	INaD
collect rent	@H_K
collect through	WFa3
collect through your	YN[=
collect your	HLd;
collect your direct	>Me>
collect ¤	eEX9
collect ¤ #	eEX9
collecte	DKFa
collectieve	EI^@
collectif	ZB@M
collection	_4OH
collection #	D>d@
collection # #	J>e9
collection _ #	a<c3
collection date	fH6=
collection date #	bH@@
collection order	=F<e
collector	CA@g
collegato	fI?<
college	<6<j
collegegeld	F7bN
collegegeld _ in	aM@H
collegegeld wordt	aM@H
collegegeld wordt in	aM@H
colli	A8>f
collège	DCBb
color	IMe:
colour	cFY6
combustibl	@@Dc
combustible	Q?Fa
come	j9,U
come _ :	EJ7h
come _ e	b<DI
come _ la	<a>L
come _ mese	aL?C
come _ of	pIB2
come _ on	<LMe
come _ solito	aHAA
come _ you	>K]L
come _ your	cA3I
come _ ¤	BJ<h
come al	aHAA
come al solito	aHAA
come back	@DDd
come da	UH>^
come in	?GEc
come off	d:/P
come off your	cA3I
come ogni	aJ:T
come ogni mese	aL?C
come out	qG?2
come out of	pIB2
come out on	=LMc
come sempre	dG?C
come to	7FOe
come to ¤	BJ<h
comedor	X3PN
comedor _ octubre	WHW2
comedor de	a@W#
comedor de octubre	WHW2
comercializadora	C=>f
comercializadora de	DC?c
coming	N>5c
comision	;B^K
comisión _ mantenimiento	gEB9
comisión de	eF@B
comisión de mantenimiento	gEB9
comitato	UEY5
comitato genitori	UEY5
comité	B>Bb
commande _ #	ACEd
commande _ avant	Hb@?
commande _ été	Y]A@
commande a	Y]A@
commande a été	Y]A@
commande annulée	Bh<<
commande annulée avant	Hb@?
commande du	Dd8O
commande et	@]OB
comme	~G';
comme _ ne	cKF?
comme _ à	dH=>
comme convenu	aJ=M
comme d'habitude	pE>-
commencera	GLg<
comment	:IWW
commercial	,kX1
commercial :	9h8B
commercialista	E@Ia
commission	A^<O
commissione	)T^K
commissione per	;Ff@
commissioner	EEAb
commissioni	HLe<
committee	4WUI
communale	B<>e
commune _ le	<Cf@
commune de	?9@f
communication	3BGn
communication :	DMBd
communication : #	DMBd
communication _ #	>H?l
communication _ :	FMGa
communication structurée	>GaU
communication structurée :	FMGa
community	=?Ah
como _ el	DHEa
como _ los	cL@C
como _ no	HbAF
como _ para	VAT7
como _ sin	F>e<
como _ tarde	>GCc
como _ y	EKh8
como comprobante	FFk5
como garantía	AD:f
como justificante	45q>
como justificante sin	F>e<
como muy	>GCc
como muy tarde	>GCc
como máximo	AKDb
como siempre	mC:7
como todo	cL@C
como todo los	cL@C
compagnia	f>N-
compagnia _ tutela	WEU;
compagnia di	WEU;
compagnia di tutela	WEU;
compagnie	FS?Y
compani	JIc=
company	p@?9
company _ pays	aJM?
company account	eL><
company directly	aEAC
company to	o<F+
compare	@I9h
compañía	d=K=
compañía _ seguro	ZG=S
compañía de	Q@MR
compañía de seguro	ZG=S
compensa	fI;A
compensación	pAJ)
compensación _ seguro	>IUT
compensación de	>IUT
compensación de seguro	>IUT
compensada	gA9>
compensado	t6<+
compensado _ el	fA=?
compensado _ su	aKAI
compensado con	y>..
compensado con el	fA=?
compensado con su	aKAI
compensar	88m6
compensata	fD?;
compensata con	fD?;
compensation	a7PD
compensato	v79+
compensato _ credito	ADcD
compensato _ il	kH5F
compensato _ la	aFD?
compensato con	}8',
compensato con il	kH5F
compensato con la	aFD?
compensazione	W<Y6
compensazione _ il	fE6L
compensazione con	bDP1
compenso	Q_E6
compensé	q:<2
compensé _ votre	o<?4
compensé avec	q:<2
compensé avec votre	o<?4
compensée	gB>:
compensée _ vos	bBD>
compensée avec	gB>:
compensée avec vos	bBD>
competente	=AAd
compilare	?GeA
compilare e	AJcC
compili	BKg;
compili il	BKg;
complaint	4K_H
complementare	BAhA
complementaria	WH^@
completa	bC@C
completado	BAd;
complete	<BcF
completion	EDg>
completo	P7K^
completo de	ZIV;
compliance	CGAb
complément	9:XQ
complément _ #	5>L^
complémentaire	HGa@
complémentaire _ solidaire	HGa@
complémentaire santé	HGa@
complémentaire santé solidaire	HGa@
compléter	@Fq.
compléter _ à	CKe<
compléter et	CKe<
compléter et à	CKe<
componenti	EDFb
comporta	<?_K
composition	=HAc
compra	M<;f
comprador	:CK]
comprar	HH=a
compraventa	aF=D
comprendre	8^5Y
compresa	g<+M
compreso	a8P;
compreso _ bolletta	WE[5
compreso _ canone	WHQ<
compreso nel	bCAC
compreso nel canone	WHQ<
compreso nella	UJU=
compression	?EBf
compri dans	LLc;
comprise	gE2Q
comprise dans	jK9>
comprobante	UQR=
comprobante _ pago	c6K+
comprobante de	^4I>
comprobante de pago	c6K+
compromiso	@O9_
compt	?a2J
comptabilité	<j?6
comptable	G^<Q
comptant	a:U7
compte	aIU:
compte #	6?Dl
compte :	VC1d
compte : #	]H8Z
compte _ :	_C:I
compte _ au	bEBB
compte _ ce	FTX=
compte _ créditeur	UY5@
compte _ débiteur	9Ej7
compte _ débité	a@K=
compte _ jour	PE];
compte _ le	iCE:
compte _ notre	_Y<=
compte _ par	gO>B
compte _ pas	<@j4
compte _ pour	>gD8
compte _ prélèvement	:Ag:
compte _ soldé	ZG]6
compte _ taxe	Z?9W
compte _ à	^B3V
compte avant	aGBB
compte clôturé	7EXZ
compte de	A_@[
compte de ce	?TXB
compte de la	8YMY
compte de taxe	Z?9W
compte des	bEBG
compte débité	jD@7
compte est	a7U*
compte est créditeur	i<9G
compte est débiteur	9Ej7
compte est soldé	aLAH
compte est à	iI98
compte fr	XG[8
compte fr #	XG[8
compte le	jJ7H
compte le #	jJ7H
compte n'est	<@j4
compte n'est pas	<@j4
compte postal le	fM>?
compte rien	KeC8
compte rien pour	>gD8
compte soldé	{?,'
compte à	=?t%
compte à jour	PE];
compte à la	fL;J
compte étant	WX8;
compte étant débité	f?;A
compter	@DLc
compter _ #	RJ>[
compter _ la	9IT^
compter de	9HXZ
compter de la	9IT^
compter du	PH:a
compter du #	RJ>[
compteur	5]NM
compteur :	HH?c
compteur : #	HH?c
compteur _ #	HH?c
comptoir	Q8QL
comptoir #	cL<D
comptoir # ¤	cL<D
comptoir _ ¤	cL<D
comptoir par	VK>Y
compté	dN<=
compulsory	8B=g
comunale	MH=c
comune	UM@S
comune _ famiglia	gB:?
comune _ metà	@Kc>
comune _ vicenza	UIX=
comune copre	<Kg;
comune di	Q6Ad
comune di vicenza	UIX=
comuni	HHCa
comunica	@J[L
comunicada	KDg6
comunicazione	BY?T
comunichi	=E:j
comunidad	NBCb
comunidad _ consta	VAT7
comunidad _ de	Cb>H
comunidad _ propietario	]@:Q
comunidad _ regant	GADa
comunidad de	a96]
comunidad de propietario	]@:Q
comunidad de regant	GADa
comunidad ya	cHD;
comunque	'0~5
común	N;RN
con	c>PD
con #	g>8H
con # días	FN=c
con # il	cMG>
con _ !	<J;g
con _ #	b:GK
con _ :	/<Nb
con _ a	aD>O
con _ al	gI9>
con _ automático	iM7>
con _ bancaria	;Li7
con _ bollettino	)D]Y
con _ che	aF>U
con _ cupón	?HcH
con _ código	FG4k
con _ de	F9I^
con _ del	Va>B
con _ deposito	gK8G
con _ depósito	dJ@:
con _ devolución	cB@?
con _ di	;fTF
con _ diretto	9LgI
con _ documento	=AaU
con _ domiciliado	=MdE
con _ domiciliazione	-LrC
con _ día	JGb?
con _ días	CK8h
con _ e	DOc>
con _ en	L<OT
con _ entro	9<h:
con _ factura	@GG^
con _ fattura	aAJ;
con _ il	XH]5
con _ ingiuntivo	JLe;
con _ io	>M_I
con _ n	_h7-
con _ o	8Ky+
con _ pagamento	YGQ5
con _ pago	aK9Z
con _ permanente	cG;@
con _ por	EMe;
con _ próxima	@MbK
con _ que	fBA@
con _ saldo	oF3B
con _ spese	aA@G
con _ sul	QHW@
con _ suo	lD4?
con _ terminada	bN;H
con _ è	;HeF
con addebito	JDc4
con addebito diretto	=LdI
con addebito in	iI=7
con addebito sul	QHW@
con bancomat	bJD?
con bollettino	4Ij<
con bonifico del	bHQ1
con cargo	_HP+
con cargo a	aHR,
con carta	Q9p"
con carta di	C=d@
con carta o	?Md@
con cheque	^HS9
con decreto	JLe;
con decreto ingiuntivo	JLe;
con domiciliación	;Li7
con domiciliación bancaria	;Li7
con domiciliazione	MJa7
con el código	FH4j
con el depósito	dJ@:
con el que	XHO>
con el saldo	bFBG
con este	29Lc
con este cupón	?HcH
con este documento	=AaU
con f	8BcL
con f #	8BcL
con fecha	]@7O
con fecha #	]@7O
con il	S6SQ
con il bollettino	)D]Y
con il deposito	gK8G
con il pagamento	YGQ5
con il suo	lD4?
con l'addebito	CIh1
con l'addebito in	>Jk5
con l'app	9EVV
con l'app io	>M_I
con la	eMF<
con la cuota	LLa5
con la domiciliazione	-LrC
con la fattura	aAJ;
con la próxima	@MbK
con la que	aMAD
con le	<C_H
con lectura	BAl5
con lo	UBb5
con meno	;>o1
con meno de	CEd>
con nota	Zi,3
con nota di	Aq+:
con pago	aN?@
con questo	J]<Z
con recibo	?McE
con recibo domiciliado	?McE
con reducción	7>Fd
con su	i@6T
con su factura	CG@_
con su saldo	jK7F
con tarjeta	VBa9
con tarjeta o	FLq1
con tarjeta por	EMe;
con tarjeta terminada	bN;H
con un	??aJ
con un día	JGb?
concept	6r7.
concepto	9<?l
concepto :	BGAd
concepto de	JI@_
concerne	G=8g
concerne :	HJ@_
concert	>E@e
concession	7<9k
concesso	9q#5
condicion	39bP
condition	57aS
condition de	E?c>
condition général	=B<h
condition of	DHFa
condizioni	L>5g
condizioni economiche	CBIb
condominiali	Z8HO
condominiali #	ZKU;
condominiali # :	ZKU;
condominiali _ :	ZKU;
condominiali _ questo	W@T:
condominiali di	W@T:
condominiali di questo	W@T:
condominio	X59_
condominio le	CDGa
condominio non	>Fl8
condominio via	@JKb
condominium	@DDb
condomino	?D;c
condonación	@:l5
condonación de	D<d=
condonada	-t0.
condonada por	>e<?
condonado	#~E"
condonado _ cuota	AWR>
condonado _ deuda	F_C@
condonado el	:l49
condonado la	?^M;
condonado la cuota	AWR>
condonamo	?TX?
condonan	JLa@
condonan los	JLa@
condonato	3x/&
condono	/Xo%
conducteur	@FBe
conductor	Z:UD
conductor _ #	FM>c
conductor _ paga	kC4A
conductor adicional	AE<d
confermata	D0t-
confiance	N=HZ
confianza	BE4d
confirma	B:e?
confirma _ sanción	B:e?
confirma la	B:e?
confirma la sanción	B:e?
confirmée	96VR
conforme	O)VW
conformément	7GPa
conformément au	;J?e
conguaglio _ suo	PHX=
conguaglio a	KMZ@
conguaglio spese	D_Z0
congé	<FCd
conoscenza	kV.;
consegna	T>X@
consegnato	>J3m
conseil	@VA_
conseiller	BE7f
consejería	a:O7
consejería _ la	QEY=
consejería abona	ZGQ<
conservancy	=FBc
conservancy charg	=FBc
conservare	.WFa
conservare _ cura	@If9
conservare _ il	E>aC
conservare a	@If9
conservare a cura	@If9
conservare per	:;P]
conservare per il	E>aC
conservatoire	a>@O
conservatory	DF?c
conserve	&,e[
conserve _ factura	5=P]
conserve _ parte	C5o3
conserve el	>AN^
conserve esta	20bS
conserve esta factura	5=P]
conserve esta parte	F7e?
conserve su	;GWW
conserver	RZ[-
conserver _ limitation	IAaA
conserver _ pas	?g=D
conserver _ vos	E=aF
conserver avec	E=aF
conserver avec vos	E=aF
conserver ne	?f;E
conserver ne pas	?g=D
conserver par	E>]G
conserver sans	IAaA
conserver sans limitation	IAaA
conservez	9?QY
conservi	X<a8
conservi _ ricevuta	aFP4
conservi la	[CS2
conservi la ricevuta	aFP4
considerarsi	HaBA
considerarsi _ emessa	HaBA
considerarsi non	HaBA
considerarsi non emessa	HaBA
consideri	9[VC
consideri _ il	GJe;
consideri _ la	?aQ<
consideri nulla	?aQ<
consideri nulla la	?aQ<
consideri nullo	@QWK
consideri nullo il	GJe;
considérer	J^?X
considérez	G?UQ
consignation	bBI7
consommation	KH;b
consommation _ m	AGFa
consorcio	;=Bf
consorcio _ compensación	>IUT
consorcio de	=GTV
consorcio de compensación	>IUT
consorzio	CE=b
consorzio _ bonifica	CE=b
consorzio di	CE=b
consorzio di bonifica	CE=b
consta	68gP
consta como	R>a,
consta que	EIbA
constat	2]^5
constat d'infraction	:]_2
constituye	Fj86
consulta	OXU.
consultar	YG@V
consultation	76W^
consultation _ #	@C7i
consulte	<CKa
consumati	<DYW
consumato	@I^G
consumatore	GJaD
consumer	<BGb
consumi	J6WR
consumi stimati	<9h:
consumida	GAaN
consumido	=>VX
consumo	LHBb
consumo #	CIIa
consumo :	NAb3
consumo : la	XIO@
consumo _ #	?JMd
consumo _ :	H@bJ
consumo _ de	HO>b
consumo de	Z<7a
consumo medio	CC?d
consumption	:GCh
contabile	cB9Q
contabilidad	Bl27
contabilità	=o.3
contable	6o:2
contact	:CXW
contactles	q.R"
contactles _ #	f@<=
contactles _ accept	[DU8
contactles payment	i5L)
contactles payment accept	[DU8
contactpersoon	>>?c
contactpersoon is	>>?c
contado	_?[)
contado _ en	aJ>D
contado cobrado	aJ>D
contado cobrado en	aJ>D
contador	9a4b
container	B><g
contant	~0T"
contant :	eE><
contant : #	eE><
contant _ #	iD=8
contant _ bedankt	lM1C
contant _ de	8Lh@
contant _ kan	FNa@
contant _ overmaken	<KWT
contant betalen	8Cx(
contant betalen kan	FNa@
contant ontvangen	sB9&
contant voldaan	rJ86
contanti	l+S5
contanti _ #	dHF<
contanti _ motta	XHR>
contanti con	BMaC
contanti g	XHR>
contanti g motta	XHR>
contanti grazie	cM@<
contatore	;?8m
contatore _ #	EGFa
conteggio	?B<h
content	<DHe
contestation	6Qp*
contestation _ acceptée	G_=F
contestation est	BYY;
contestation est acceptée	G_=F
contestato	8Gi9
contester	EB<c
conti	<T8[
continu	F_=N
continue _ pay	CLd?
continue to	CLd?
continue to pay	CLd?
continuou	bCCB
conto	^TT2
conto :	S;DW
conto : la	<KdG
conto : non	-=[a
conto _ #	pB-F
conto _ :	^K7U
conto _ a	L?JZ
conto _ addebito	=?e?
conto _ al	LE?^
conto _ ancora	GE_>
conto _ dalla	;Mg=
conto _ deve	BNaG
conto _ il	TE6a
conto _ la	8Bs.
conto _ non	9:aX
conto _ previsto	aHC@
conto _ questa	Aa:a
conto _ scadenza	dK?=
conto _ è	@MfE
conto canoni	LKa@
conto che	WC]8
conto collegato	cIC=
conto come	gI<;
conto corrente	QF_+
conto corrente il	gLF@
conto corrente non	<LfH
conto del	)BJi
conto della	@?Ha
conto dello	aI=F
conto e	8JbK
conto estinto	;?g?
conto estinto addebito	=?e?
conto iban	AHb@
conto il	jGL1
conto il #	oI<4
conto it	bJH=
conto it #	bJH=
conto la	:NcQ
conto non	9Cq.
conto non deve	BNaG
conto non è	@MfE
conto risparmia	CJi5
conto si	ICg;
conto solo	Fe=8
conto va	?Ie>
conto è	XUM5
conto è a	P@XA
conto è previsto	aHC@
contra	j1I7
contra _ :	4JiB
contra la	D@VT
contra reembolso	W<V5
contra reembolso :	4JiB
contract	F1Le
contract :	IHaC
contract _ #	=<aM
contract _ betaalt	ZDR5
contract _ ¤	IGaD
contract bestuurder	ZDR5
contract bestuurder betaalt	ZDR5
contract cancell	J@k6
contract cancell #	J@k6
contractor	<G?f
contractual	HGh8
contraente	=@Bd
contrario	k=-Q
contrassegno	[4f/
contrassegno _ dal	h>/@
contrat	Je<N
contrat #	@DCb
contrat # #	@DCb
contrat _ #	_7/S
contrat _ du	RGY>
contrat _ le	G?WR
contrat _ n	Z?DK
contrat _ résilié	C>aO
contrat de	6FOg
contrat prévoyance	RGY>
contrat prévoyance du	RGY>
contrat résilié	IeJ8
contrat sera	D@TU
contrat sera résilié	D@YP
contrato	26An
contrato _ #	CIAc
contrato de	ED=c
contrato se	IH?b
contratto :	ACAa
contratto _ #	[95R
contratto _ attivato	Ea@B
contratto mai	Ea@B
contratto mai attivato	Ea@B
contravention	<[?W
contravention est	Bk>-
contre #	bFB?
contre _ #	[Ba:
contre _ le	>d@=
contre passée	>d@=
contre passée le	>d@=
contribucion	ZKT6
contribuente	<@ZZ
contribuente :	DFDb
contributi	9D;k
contributie	]FW9
contributie #	QA9[
contributie # geïncasseerd	WMX@
contributie _ #	>aT>
contributie _ geïncasseerd	WMX@
contributie _ we	UHa7
contributie bieden	ZIR=
contributie bieden we	ZIR=
contributie van	G[7[
contribution	S37e
contributo	93_Z
contribuyente	:7[T
contribuyente :	CE@b
control	M@KY
controle	30ZW
controllo	T87W
controparte	k3H1
contrôle	@<Fm
convenience	EKc?
conveniencia	;JSZ
convenio	<LXQ
convenu	ZD8U
convenu au	[G@Q
convenzionato	eD>@
convenzione	Y8c.
convenzione _ salda	aKCB
convenzione diretta	fE==
convenzione diretta salda	aKCB
cool _ period	FYW=
cool off	FYW=
cool off period	FYW=
coolabah	BA?c
cooperativa	AAAc
coopérative	GGBa
coordinate	@>T]
coordonné	89_P
coordonné _ ont	ECa?
coordonné bancair	=;S[
coordonné bancair ont	ECa?
cop	JC]>
cop #	JC]>
cop # #	FC_>
cop _ #	FC_>
copago	J1x)
copago _ #	K;f4
copago a	BH=c
copago del	=@l3
copago ¤	R@a8
copago ¤ #	R@a8
copay	93p4
copay _ zero	.4p=
copay ¤	.4p=
copay ¤ zero	.4p=
coperta	l8H)
coperta _ sua	RJS=
coperta dal	nD18
coperta dalla	MC]7
coperta dalla sua	RJS=
coperto	a4X)
coperto _ dal	eE8F
coperto interamente	eE8F
coperto interamente dal	eE8F
copi	8Bq6
copia	/ae6
copia _ archivio	Gi4>
copia _ archivo	Ja;B
copia _ cortesia	F9UT
copia _ el	>QZ.
copia _ factura	I=d?
copia _ fattura	EOb4
copia _ il	1T^/
copia _ la	2ZB[
copia _ per	Xa??
copia _ ricevuta	DHDa
copia _ su	Ja<G
copia cliente	@+x'
copia conforme	D;F_
copia de	E8p2
copia de factura	I=d?
copia de la	FCc?
copia del	69l9
copia della	@OOW
copia della fattura	ER[9
copia della ricevuta	DHDa
copia di	F7YR
copia di cortesia	F9UT
copia di fattura	LHa@
copia fattura	FBb@
copia informativa	bZ>4
copia para	7kF-
copia para archivo	Ja;B
copia para el	>QZ.
copia para su	Ja<G
copia per	*qG4
copia per archivio	Gi4>
copia per il	1T^/
copia per la	?@?c
copie	8oc"
copie _ au	?bI>
copie _ cette	?AeA
copie _ information	VX>A
copie _ notre	D=g8
copie _ vos	@^PD
copie _ à	LKa<
copie de	6/jL
copie de cette	?AeA
copie de notre	D=g8
copie envoyée	LKa<
copie envoyée à	LKa<
copie pour	Og-;
copie pour information	VX>A
copie pour vos	Ea>A
copre	[6a4
copre _ #	;Kj6
copre _ la	cL>G
copre _ una	DLaC
copre i	GMaB
copre il	:Fj9
copre il #	CLa?
copre questa	CAc:
copre solo	6K]Z
copre solo una	DLaC
copropriétair	FI<e
copropriété	;BEf
copy	;rM.
copy _ a	BcBJ
copy _ as	EFk4
copy _ for	W^<=
copy _ not	@g?;
copy _ original	KH]@
copy _ payment	EJcB
copy _ your	1]Y;
copy bill	HLc<
copy bill as	HLc<
copy for	<aDA
copy for your	<aDA
copy invoice	D6UQ
copy invoice as	JGc=
copy invoice original	KH]@
copy invoice payment	EJcB
copy not	<g=<
copy not a	BcBJ
copy not for	BbA=
copy of	74v0
cordiali	>BFc
cordiali saluti	@DGa
cork	BA@b
corn	;JKg
corner	>ADg
corona	8?=k
corp	EEFa
corporate	@BWW
corporation	@FDf
corre	(VfJ
corre _ cuenta	<Lg>
corre _ su	0Er>
corre de	0Er<
corre de su	2FoA
corre por	=LaN
corre por cuenta	@MbB
correct	:Pe,
correct bill	HaM>
correct invoice	=He1
correctie	:Al4
correction	BH>a
corrente	QF_+
corrente _ #	hKB@
corrente _ è	<LfH
corrente il	gLF@
corrente il #	gLF@
corrente non	<LfH
corrente non è	<LfH
correo	:9Sa
corresponde	,aPS
corresponde _ #	CFaI
corretto	>Hf3
corriente	a7KB
corriente _ adeudo	M>[8
corriente el	aOAI
corriere	e6^+
corrispettivo	UCa1
corsa	]DJ?
corso	aN)P
corso _ nuoto	Ud?8
corso di	Y^7D
corso di nuoto	Ud?8
corte	G<QX
corte _ suministro	HHbB
corte de suministro	HHbB
cortesia	F9UU
cortesia _ #	KD?a
cortesia _ di	J>c?
cortesia _ fattura	HFbB
cortesia della	HFbB
cortesia della fattura	HFbB
cortesia priva	J>c?
cortesia priva di	J>c?
cortile	DDCa
cosa	8=Fh
cost	M*L^
cost _ #	L?TO
cost _ be	d>D>
cost _ the	XM>W
cost _ ¤	aE9H
cost of	Z@VB
cost of this	VKW>
cost ¤	,@VW
cost ¤ #	,@VW
costa	PF<]
coste	^VN+
coste _ la	dD<;
coste _ servicio	5]Y?
coste del	5]Y?
coste del servicio	5]Y?
costituisce	Io3A
costituisce _ di	Je<E
costituisce fattura	Lg:E
costituisce richiesta	Je<E
costituisce richiesta di	Je<E
costo	iDV1
costo _ gestione	J>d@
costo _ il	e7@>
costo di	J>d@
costo di gestione	J>d@
costo per	aS<<
costo per il	e7@>
costume	C@<i
così	Pa6F
cotisation #	S-XM
cotisation # encaissée	YFd4
cotisation # ¤	YC_:
cotisation _ #	A;Jd
cotisation _ :	?C9h
cotisation _ des	@F;e
cotisation _ encaissée	YFd4
cotisation _ plus	:Y]>
cotisation _ prélevée	eH@?
cotisation _ sur	cH<C
cotisation _ un	@_=Y
cotisation _ ¤	YC_:
cotisation _ à	fDB7
cotisation annuelle	2?Qc
cotisation du	aFCJ
cotisation est	ZIX;
cotisation est prélevée	cKBD
cotisation impayée	JCa?
cotisation n'est	:Y]>
cotisation n'est plus	:Y]>
cotisation précomptée	cH<C
cotisation précomptée sur	cH<C
cottag	DGGa
cottage	>??j
coucou	C@Ba
cough	BFBa
cough up	BFBa
coulance	8p/6
coulance _ in	Cb>C
coulance niet	Cb>C
coulance niet in	Cb>C
could	/ErE
could _ be	<Hf=
could _ charge	HLb?
could _ drop	FLc<
could _ take	<NeI
could _ transfer	IIaB
could not	/Fu5
could not be	<If<
could not charge	HLb?
could not take	<NeI
could you drop	FLc<
could you transfer	IIaB
couldn't	8CRZ
couldn't _ the	ALd=
couldn't _ your	HJAb
couldn't charge	>IRT
couldn't charge the	ALd=
couleur	[?ND
council _ #	8b:E
council _ :	?^:R
council _ bill	<DdA
council _ the	]I<O
council _ this	_M>N
council meet	VKW>
council on	@eF<
council on #	@eF<
council pays	aJ^/
council tax	:CXS
council tax #	D@>i
council tax :	?^:R
council tax bill	<DdA
count	<Z:d
counter _ #	eJ8J
county	W2@_
county _ service	aFW4
county council	Z>@R
county music	aFW4
county music service	aFW4
county tax	FGDa
county treasurer	BB=f
coupe	aAQ=
coupe la	:G_K
coupon	<B7m
coupon à	>JEa
coupure	GF?b
cour :	ALEa
cour _ #	<F@h
cour _ :	?=f=
cour _ de	d@6C
cour _ la	>Ac@
cour _ à	AJh7
cour annulé	K>k7
cour d'année	<<aL
cour d'année :	?=f=
courant	E3Ah
courant #	CICa
couronne	=@?h
courrier	2MXV
course	5Q@f
course _ week	KNa?
course _ ¤	EG?b
course after	KNa?
course after week	KNa?
course fee	FG?a
court _ #	5fDC
court book	B<bD
court may	=LYP
court on	7fL@
court on #	8gM>
courtesy	AhE6
couvert	Y6LM
couvert _ totalité	gA:@
couvert _ votre	cFG:
couvert la	i?6;
couvert la totalité	aD@E
couvert que	:Gi9
couverture	<C=f
couvre	h.X%
couvre _ ce	@Hb?
couvre _ la	[DO:
couvre _ totalité	i:<H
couvre cette	dD>B
couvre la	i:<H
couvre la totalité	i:<H
couvrent	f;U,
cover	b:JK
cover _ #	ELhC
cover _ invoice	aDEB
cover _ service	GLa?
cover _ the	fE<S
cover _ whole	lE83
cover _ your	a@Z.
cover by	k=J;
cover by the	fE=Q
cover by your	^@Z)
cover for	DKGa
cover has	GMaA
cover the whole	lE83
cover this	m:E<
cover this invoice	aDEB
cover this service	GLa?
cover ¤	@Mj6
cover ¤ #	@Mj6
coverage	@HQY
coût	??I^
cpam	bBJ7
cpam _ rhône	bBJ7
cpam du	bBJ7
cpam du rhône	bBJ7
cpas	a&]%
cpas de	iB9:
cpas n'intervient	AAc<
cpas prend	eF?;
cr	-=aT
cream	CDCb
credit #	AP=Y
credit :	PeK7
credit : ¤	&k@H
credit ?	KJj5
credit _ #	G+gF
credit _ account	]T@:
credit _ and	KLe;
credit _ cn	?X]6
credit _ for	HJb-
credit _ full	8q/<
credit _ last	IKa@
credit _ statement	F7?c
credit _ you	[HY<
credit _ your	R<h&
credit _ zero	3&|<
credit _ ¤	@gEF
credit balance	aBQ?
credit by	QW;T
credit by ¤	VY?=
credit card	L/H^
credit card statement	F7?c
credit in	9m7;
credit in full	8q/<
credit limit	?;9j
credit memo	4o:-
credit note	:vF%
credit note cn	?X]6
credit note for	Kb>A
credit of	?=u0
credit of ¤	?=u0
credit on	d6K0
credit on your	[?S5
credit request	L=a?
credit since	IKa@
credit since last	IKa@
credit so	b=BJ
credit this	CaBE
credit to	<Dl:
credit to your	<Ep/
credit union	>:=f
credit you	]F:X
credit ¤	E#r)
credit ¤ #	QA[-
credit ¤ zero	3&|<
creditcard	g+n"
creditcard #	a=[2
creditcard # belast	eC5>
creditcard # geweigerd	@FaB
creditcard _ #	HLg6
creditcard _ belast	kA0;
creditcard _ geweigerd	:Be>
creditcard _ op	]EQ=
creditcard _ verlopen	8EeA
creditcard die	YCP?
creditcard eindigend	]DQ=
creditcard eindigend op	]DQ=
creditcard is	M@d/
creditcard is geweigerd	BGaA
creditcard is verlopen	;HhA
creditcard op	aMAE
crediter	9hi#
crediter van	=iR+
creditfactuur	+|/%
crediti	2-hA
creditnota	)u_&
creditnota #	5ZVB
creditnota # #	;o(4
creditnota _ #	7hT6
creditnota _ factuur	Gf>8
creditnota _ het	FaBC
creditnota _ ¤	ICc>
creditnota bij	Gf>8
creditnota bij factuur	Gf>8
creditnota voor	FaBC
creditnota voor het	FaBC
creditnota's	>9l5
credito	Ok]"
credito #	W=W>
credito :	3-bE
credito : #	3-bE
credito _ #	*]b2
credito _ a	@Am3
credito _ al	D>Oa
credito _ bolletta	a>CB
credito _ esaurito	:=bC
credito _ il	AfO8
credito _ insufficiente	;:j<
credito _ o	@MaH
credito _ restano	F<aD
credito _ storno	Mc@K
credito _ ¤	cQF;
credito _ è	8[YD
credito a	Mb=J
credito a storno	Mc@K
credito copre	cK>L
credito dell'app	]DJ?
credito della	h;>=
credito della bolletta	a>CB
credito di	aRI8
credito di ¤	fS>;
credito n	FEaF
credito n #	FEaF
credito non	KIa9
credito parziale	G>eA
credito per	CIa7
credito prepagato	U:a?
credito prepagato esaurito	:=bC
credito residuo	[<[8
credito restano	>EeB
credito stralciato	1r-2
creditor	ZC8R
creditore	3NV[
creditore :	CA>d
creek	?<Cg
crete	@@=g
cristalli	]<W3
cristalli :	]<W3
croisé	D6I]
croisé _ ce	HBp,
croisé avec ce	HBp,
cros	A@Df
cross	>CDb
crou	E:f=
crown	4N5q
crown _ #	?ELe
crèche	b-HK
crèche les	8C>i
crèche sont	WGZ;
créance	/|:,
créance _ le	Oe>:
créance abandonnée	>e@=
créance est	@_IF
créancier	Y>BV
créancier :	AFDa
créancier hypothécaire	aGN0
crédit	CeZ:
crédit #	Gh@8
crédit _ #	HaD@
crédit de	dC>>
crédit partielle	C;fA
créditeur	TX?;
créditeur de	d<F@
crédito	JdL9
crédito #	<[>O
crédito # #	<[>O
crédito _ #	^Z-F
crédito _ :	iCD-
crédito _ aplicada	I>cF
crédito _ el	Ad>F
crédito aplicada	D8n:
crédito parcial	I>cF
crédito parcial aplicada	I>cF
crédito por	>XX=
crédito por el	Ad>F
créditée	4i8;
cse	eFJ2
ct	SD>_
cta	Z=4X
cta _ #	jF5<
cualquier	17Rc
cualquier _ colaboradora	EICa
cualquier duda	ECAa
cualquier entidad	EICa
cualquier entidad colaboradora	EICa
cualquier oficina	JNa@
cualquier oxxo	JJ?a
cuando	%6nN
cuando _ la	NHa<
cuando presente	;KeE
cuando pueda	KFb9
cuanto	@Ci5
cuanto recibamo	BHd:
cuatro	FI9b
cuatro años	GI;a
cubierta	E>d:
cubierta _ la	;@e=
cubierta por	;@e=
cubierta por la	;@e=
cubierto	a9O=
cubierto _ la	UBU>
cubierto _ su	XIO@
cubierto al	aBGA
cubierto al #	aBGA
cubierto todo	XIO@
cubierto todo su	XIO@
cubre	V1^@
cubre #	5Dm7
cubre # ¤	5Dm7
cubre _ #	:K^N
cubre _ el	dM@>
cubre _ factura	gI9J
cubre _ importe	aBQ@
cubre _ una	DFbB
cubre _ ¤	5Dm7
cubre el	^?O=
cubre el #	>NaE
cubre el importe	eF:H
cubre esta	b<J8
cubre este	^=J0
cubre este importe	BHaB
cubre hasta	UN]?
cubre la	<@]P
cubre la factura	dN;K
cubre su	JG8]
cubren	FJg9
cubrir	ABbC
cubrió	a:S5
cuenta	_?RE
cuenta #	G@^J
cuenta # #	;C<n
cuenta # resta	XJU1
cuenta # ¤	3Fl9
cuenta :	P9WL
cuenta : #	[H2X
cuenta _ #	Y@BR
cuenta _ a	tB;,
cuenta _ abonado	DLe=
cuenta _ aviso	?Dp6
cuenta _ con	?AbN
cuenta _ corriente	M>[8
cuenta _ en	bKI=
cuenta _ factura	FaI>
cuenta _ no	?Tb(
cuenta _ partir	bO?J
cuenta _ resta	XJU1
cuenta _ su	><j5
cuenta _ un	ML[<
cuenta _ usted	FNa>
cuenta _ ¤	3Fl9
cuenta a	bO?J
cuenta a partir	bO?J
cuenta al	P=Z4
cuenta al corriente	M>[8
cuenta bancaria	aN?E
cuenta cancelada	;4Pa
cuenta cancelada no	L?g<
cuenta corriente	WN>U
cuenta corriente el	aOAI
cuenta de	E7Ma
cuenta de la	;DVX
cuenta del	TAb6
cuenta es	YH9Q
cuenta es #	YH9Q
cuenta esta	HY=]
cuenta este	<Cp6
cuenta este aviso	?Dp6
cuenta habitual	cIC=
cuenta la	aDK>
cuenta que	SH=W
cuenta se	TMS@
cuenta tiene un	ML[<
cuenta y	OD>_
cuenta ya	A]T2
cuenta ya abonado	DLe=
cuenta ya no	H^I:
cuenta ¤	2EYM
cuenta ¤ #	2EYM
cuesta	;C8k
cui _ in	XHR>
cui sopra	XHR>
cui sopra in	XHR>
cuota #	O/NU
cuota # #	cCW,
cuota # de	S<TL
cuota # ¤	WKa;
cuota :	0U6f
cuota : #	2==j
cuota _ #	cBGF
cuota _ abonada	RAX9
cuota _ al	^[87
cuota _ de	b4S<
cuota _ diciembre	CFaG
cuota _ el	?LZT
cuota _ en	cBB;
cuota _ este	XQQ2
cuota _ la	SD^<
cuota _ no	1Dq;
cuota _ se	[a;A
cuota _ socio	_X@9
cuota _ ¤	b>Q5
cuota a	EFaI
cuota de	a>GO
cuota de diciembre	CFaG
cuota de este	XQQ2
cuota de socio	eCC<
cuota del	UD>^
cuota domiciliada	GKb@
cuota en	6Hm7
cuota están	a>Q2
cuota están abonada	RAX9
cuota fija	T?QM
cuota fija de	cM>E
cuota fija no	3Gm=
cuota pagada	KLa;
cuota pagada #	KLa;
cuota pendiente	E9L]
cuota por	>Fi=
cuota por pagar	LGaC
cuota resultante	R?]3
cuota resultante de	R?]3
cuota se	eL=@
cuota zero	De66
cups	@ECb
cups _ #	@ECb
cups es	@ECb
cups es #	@ECb
cupón	Q4SX
cura	V5UH
current	C9Hf
current _ :	9L_K
current account	bJE<
current charg	1E[Y
currently	9Ea[
currently _ by	<FgB
currently pay	<FgB
currently pay by	<FgB
curso _ paga	IGa:
curso lo	IGa:
curso lo paga	IGa:
cursu	V;QH
custom	5K/l
customer	JT@Y
customer #	?=Eh
customer # #	CDLc
customer :	@=YT
customer _ #	Be7I
customer _ :	AICd
customer _ be	>MaE
customer _ direct	;HRY
customer on	9El4
customer will	>MaE
customer will be	>MaE
cut	V?FU
cut _ remov	FAFb
cut and	Z?BR
cut and remov	FAFb
cut off	CIAg
cv ketel	aKFA
cvf	DBIa
cycl	@BTa
cylinder	=??e
cylindre	?<Ae
código	6>N]
código _ barra	@ENX
código de	?EMY
código de barra	@ENX
cómo	@EDe
d	YI-a
d #	@^;Q
d # #	Ff?<
d _ #	A_;O
d d	Wa<<
d d #	Da<I
d ª	EEJa
d'abord	5HO]
d'abord le	?NdG
d'accè	EEBa
d'achat	S?TL
d'achat _ couvert	ZDU@
d'achat a	ZDU@
d'achat a couvert	ZDU@
d'achat déduit	UMS9
d'acompte	?B?b
d'acqua	aE?F
d'affitto	WHQ<
d'affitto _ versato	WHQ<
d'affitto già	WHQ<
d'affitto già versato	WHQ<
d'aide	@HXQ
d'allocation	<CL]
d'annulation	=6u/
d'annulation :	GBcC
d'annulation : #	GBcC
d'annulation _ #	GBcC
d'année	8;[N
d'année :	?=f=
d'approvisionner	hE:=
d'approvisionner _ compte	hE:=
d'approvisionner votre	hE:=
d'approvisionner votre compte	hE:=
d'aprè	B5[P
d'assurance	?F9d
d'auteur	XIZ<
d'autore	aC^9
d'avance	aJBL
d'avance _ de	aLGA
d'avance lors	aLGA
d'avance lors de	aLGA
d'avoir	6iI%
d'avril	aHF=
d'eau	Ba>S
d'envoi	=EDg
d'envoi _ #	ALKa
d'escompte	?@H^
d'escompte _ paiement	JE;b
d'escompte pour	IE:c
d'escompte pour paiement	JE;b
d'essai	@kK1
d'habitation	CEAd
d'habitude	kD8D
d'hiver	>B>h
d'honneur	;l63
d'ici	0D2u
d'ici _ #	/D2u
d'ici au	8J;j
d'ici au #	8J;j
d'ici le	;F<j
d'ici le #	;F<j
d'imposition	74l6
d'imposta	Q;d5
d'impôt	Aa9X
d'information	YZ??
d'infraction	:]_2
d'inscription	ePO)
d'octobre	L;VP
d'octobre :	WHT2
d'office	hAG5
d'office _ le	JHaC
d'ufficio	:m<2
d'un	)LZW
d'un _ sans	HFb>
d'un _ total	>cDE
d'un _ à	FA5k
d'un avoir	<Mc4
d'un dégrèvement	@aGI
d'un dégrèvement total	@aGI
d'une	<TZJ
d'une _ de	E_Q7
d'échantillon	3>8k
d'échéance :	ALh:
d'œuvre	FB?e
da :	eJA<
da _ #	?:Hf
da _ :	3Ao?
da _ a	56bI
da _ al	1Ep5
da _ alla	<Ck1
da _ con	@FI^
da _ entro	>ESW
da _ erste	VA]8
da _ firmato	QHY>
da _ il	f97C
da _ in	,Uk5
da _ la	:7aV
da _ non	F_<P
da _ per	>=_O
da _ su	_75Z
da _ uns	hG8C
da _ zero	qD11
da _ ¤	dAL9
da approvare	;dP8
da approvare in	H]O=
da compilare	?GeA
da compilare e	AJcC
da conservare	5_W6
da conservare a	@If9
da conservare per	E>aC
da considerarsi	HaBA
da considerarsi non	HaBA
da die	VA]8
da die erste	VA]8
da gennaio	<BdC
da incassare	HI]@
da incassare alla	HI]@
da inviare	ZMR@
da lei	a?X2
da ottobre	9Jh>
da pagare	GCaB
da pagare #	:BPY
da pagare :	4Ct2
da pagare entro	FFAc
da pagare in	6Ik;
da pagare zero	qD11
da pagare ¤	f@BE
da parte	iD8D
da paypal	aIAA
da presentare	DDk2
da restituire	EJaC
da restituire firmato	EJaC
da saldare	0=iB
da sie	hG8C
da sie uns	hG8C
da sola	h;;;
da solo	jG4J
da solo il	aL?J
da un	:ISY
da versare :	:Mh=
da versare a	8CiC
da versare con	@FI^
da versare entro	@II_
da versare in	?Kh6
da versare ¤	TEa/
da ¤	FI?b
da ¤ #	FI?b
daan	[@@T
daar	=B@f
daarna	;;Ta
daarna _ bij	CMaC
daarna _ het	FK<a
daarna _ uw	<KVT
daarna _ wij	=FXL
daarna gaat	LK>]
daarom	0<[[
daarom _ u	<ARZ
daarom niet	<Dg9
daarom ontvangt	<Ci:
daarom ontvangt u	<Ci:
daarvan	>;2p
daarvoor	>;WU
daarvoor een	C=]M
dach	?AAe
dach beschlossen	DEEa
dachdeckerei	WHU?
dachdeckerei wessl	WHU?
dad	BJg;
dada	Ek:4
dada _ baja	Ek:4
dada de	Ek:4
dada de baja	Ek:4
dado	9[W8
dado _ baja	<]P?
dado de	;aR<
dado de baja	<]P?
dafür	H?,l
dag	K=KY
dag nadat	JM@a
dag van	XHZ=
dagen	DBIb
dagen :	IN@a
dagen _ #	FNEa
dagen _ de	<IZL
dagen na de	IKd;
dagen over	_JM?
daghospitaal	?FJf
daghospitaal #	?FJf
dagli	e>:>
dagopvang	AHbG
dagteken	;B<q
dagteken :	?LAk
dagteken : #	?LAk
dagteken _ #	>LAl
dagvaarden	JM@a
daher	:Ml+
daher _ sie	?FaC
daher an	?FaC
daher an sie	?FaC
daher direkt	<Ff;
dahin _ sie	LMl4
dai	h=2O
dai _ sociali	bEB=
dai servizi	bEB=
dai servizi sociali	bEB=
daily	PB1b
dak	?@UZ
dal	eJCA
dal #	)B4~
dal # #	EL@c
dal # gennaio	AKAd
dal _ #	AK=g
dal _ :	&EoR
dal _ al	<GYU
dal _ cauzionale	l>0>
dal _ che	eA;E
dal _ come	aJ>B
dal _ conto	lBG5
dal _ credito	P9Y=
dal _ da	]X:=
dal _ dei	fHP5
dal _ della	SE2c
dal _ di	hMJ5
dal _ gennaio	AKAd
dal _ prepagato	aG?E
dal _ spese	fK7A
dal borsellino	gD@8
dal cliente	UFh:
dal comune	Kc76
dal conto	Y?a0
dal conto come	aJ>B
dal contributo	aAa8
dal corriere	h>/@
dal credito	jB7;
dal credito prepagato	aG?E
dal datore	eIB<
dal datore di	eIB<
dal deposito	l>0>
dal deposito cauzionale	l>0>
dal giudice	B[T<
dal giudice di	B[U9
dal mese	>CCb
dal prossimo	6Kk:
dal ricevimento della	IL7f
dal suo	Y<S9
dal suo conto	jG7C
dal suo credito	L<[>
dal tuo	aGAC
dale	>ACf
dalen	]<<U
dall'addebito	7Gl0
dall'app	HD@a
dall'area	@Hd?
dall'assicurazione	b@L7
dall'assicurazione _ controparte	dB@;
dall'azienda	X=a1
dall'ente	G^=G
dall'inquilino	DDb=
dall'ufficio	8fU5
dalla	dOO1
dalla _ #	8k?:
dalla _ :	EaP@
dalla _ bolletta	9GTW
dalla _ carta	XJY9
dalla _ del	bIKI
dalla _ fattura	2?m=
dalla _ il	ANAa
dalla _ n	;nA1
dalla _ pensione	aJAE
dalla _ per	bK<C
dalla _ polizza	RJS=
dalla _ rata	AMh8
dalla banca	<AOa
dalla bolletta	<aT7
dalla bolletta n	>eE:
dalla caparra	a?CD
dalla carta	v?.0
dalla carta di	bH;I
dalla cauzione	hB8@
dalla compagnia	QKV:
dalla data	EMBb
dalla fattura	Am?2
dalla fattura #	CcC<
dalla fattura n	FgE9
dalla n	@bG@
dalla n #	@bG@
dalla pensione	d<J7
dalla polizza	[DV6
dalla prossima	,DkJ
dalla prossima bolletta	9GTW
dalla prossima fattura	;HgD
dalla prossima rata	DMf9
dalla rata	BLaA
dalla scadenza	@FOV
dalla sua pensione	aJAE
dalla sua polizza	RJS=
dalla tua	XJY9
dalla tua carta	XJY9
dalle	@I>f
dallo	]jG%
dallo _ da	9WaA
dallo stipendio	e:O7
dallo studio	Gn:.
damage	8FXW
damit	UaH;
damit abgeschlossen	Z8]8
damit ist	YER=
damo	CaI@
dan	*4Qn
dan _ #	<IDe
dan _ de	:BCe
dan _ een	HL=c
dan _ het	9IVR
dan _ ik	BF@b
dan _ u	C6aN
dan _ uw	DG9g
dan _ wij	E@TW
dan _ zelf	BH=e
dan blijft	AHf>
dan een	;LM[
dan hoeft	@Ig=
dan hoeft u	AJk3
dan in	GLbA
dan is	?Mi>
dan kunt	F8ZS
dan kunt u	F8ZS
dan niet	AF=c
dan schrijven	HM_<
dan schrijven wij	IN]<
dan voor	ZGR?
dan wordt	<JDb
danach	P8<c
danach bei	JLaA
danach buchen	<LdA
danach buchen wir	<LdA
daniel	=CCh
dank	X:OL
dank !	=F6m
dank :	1Mm9
dank : #	1Mm9
dank _ #	+LiO
dank _ ihren	CF6g
dank für	>ELa
dank für ihren	CF6g
dank je	XN:P
dank je wel	XN:P
danke	O==]
danke !	iFG6
danke ! dachdeckerei	WHU?
danke _ dachdeckerei	WHU?
danke für	OI?Y
danken	5;o;
danken _ die	BCb>
danken _ ihnen	@Jb@
danken für	?@aM
danken für die	BCb>
danken wir	?Dn2
danken wir ihnen	@Jb@
dankend	O=i<
dankend _ #	pK>/
dankend _ :	4LWc
dankend _ am	CHl'
dankend _ bar	eIM0
dankend erhalten	L>iA
dankend erhalten #	pK>/
dankend erhalten :	4LWc
dankend erhalten am	CHl'
dankend in	YJQ=
dankend in bar	YJQ=
dann	@.Xa
dann _ sie	RGe;
dann _ wir	>CfF
dann versäumen	EKaC
dann versäumen sie	EKaC
danno	a>3Y
dans _ #	@UAa
dans _ cahier	>HPY
dans _ mensualité	aNN9
dans _ mois	LHe<
dans _ à	]A]5
dans l'attente	@MZP
dans le	:@P[
dans le cahier	>HPY
dans le mois	LHe<
dans les	>XEX
dans les #	@UAa
dans les délai	GYT6
dans un	LL=a
dans un délai	MM?^
dans vos	]MM?
dans votre	^KS@
dar	7AeG
dar _ baja	<B]N
dar de	<B]N
dar de baja	<B]N
darf _ mit	HNaA
darf nicht	HNaA
darf nicht mit	HNaA
dará	IGb?
dará _ a	KGb<
dará lugar	KGb<
dará lugar a	KGb<
das _ #	<@:k
das _ bei	3Dp-
das _ bis	BK3m
das _ damit	<De=
das _ die	;G[U
das _ entfällt	AfA7
das _ für	Pa9I
das _ geht	dJE<
das _ haben	f<B:
das _ hat	>Dc=
das _ ist	Kc.O
das _ jahr	7D^L
das _ lastschriftverfahren	DGa>
das _ mit	FNf:
das _ nicht	?K9h
das _ rechnet	gH@:
das _ von	JW>a
das _ wird	IZZ5
das _ wurde	SaO,
das _ zahlt	UKX8
das _ übernimmt	VI_;
das _ überweist	aLQ7
das bequeme	DGa>
das bequeme lastschriftverfahren	DGa>
das essensgeld	eGE=
das finanzamt	]TG;
das geld	a6CO
das geld nicht	BC5h
das jahr	GDAa
das jobcenter	d9V2
das jobcenter zahlt	UKX8
das jobcenter überweist	aLQ7
das jugendamt	a>RC
das jugendamt übernimmt	VIZ?
das konto	?D9i
das krankenhau	@FVQ
das lastschriftmandat	8Fp0
das original	<0eF
das sepa	FNh3
das startgeld	Ca[0
das verfahren	KZY7
das verfahren damit	<De=
das verfahren ist	[T7E
das verwarnungsgeld	TK_3
das war	I[?N
das wasser	NOb>
dass	85La
dass sie	MC1i
dat	K/:m
dat _ #	?G;f
dat _ de	8CYR
dat _ niet	B@_I
dat _ op	cAJA
dat _ zo	]E?I
dat er	eL=>
dat er op	eL=>
dat het	CMEa
dat is	YB;]
dat kan	@L<d
dat u	78aO
dat u de	=D^K
dat wij	aBL@
data :	8KCh
data : #	8KCh
data _ #	RS@P
data _ emissione	7E_X
data addebito	bIH?
data addebito #	bIH?
data di emissione	7E_X
data fattura	<C^H
data scadenza	5MMk
data scadenza #	5MMk
datant	DWZ9
datant _ le	DWZ9
date	MCJb
date !	jM;9
date #	HHEc
date # #	EIFd
date : #	bH3J
date _ #	[G3V
date _ :	<FAj
date _ agre	^LI?
date _ facturation	@NCe
date _ facture	HK;c
date _ invoice	NMBa
date _ issue	CMMa
date _ jan	<MEe
date _ pay	IJaA
date _ payment	EH>d
date _ prélèvement	sL8/
date _ service	;C^K
date _ this	9JZP
date above	LOBa
date and	CN<h
date as	^LI?
date as agre	^LI?
date by	DN?f
date d'envoi	=EDg
date de	aA1R
date de facturation	@NCe
date de facture	HK;c
date de prélèvement	sL8/
date du	bJ:H
date for	BD?g
date for payment	EH@b
date limite	<JJd
date of	3EPe
date of invoice	NMBa
date of issue	CMMa
date of service	;C^K
date of this	KN>d
date on	BI;i
date shown	PJg5
date with	<N^K
dated	4bEL
dated #	5hI>
dated # june	H_>H
dated _ #	JFCa
dated _ june	H_>H
dated _ may	Ia;O
dater _ signer	ANe>
dater et	ANe>
dater et signer	ANe>
dati	;?:i
dato	)R8m
datore	b<AG
datore _ lavoro	b<AG
datore di	b<AG
datore di lavoro	b<AG
datum	3AXZ
datum #	=IDg
datum :	ND1b
datum : #	PF3]
datum _ #	ND3a
datum _ :	;Gj9
datum splatnosti	FFEb
datum unterschrift	>Dg:
datum van	A>ZQ
datum vystavení	DFEa
dauer	GGBa
dauerauftrag	a.h*
dauerauftrag _ den	AIh9
dauerauftrag _ diesen	cAC=
dauerauftrag deckt	b@I9
dauerauftrag deckt diesen	cAC=
dauerauftrag läuft	FHe:
dauerauftrag läuft noch	FHe:
dauerfreigabe	dH6C
dauerfreigabe aktiv	_H<E
daughter	69?p
daughter _ director	=DGd
daughter funeral	=DGd
daughter funeral director	=DGd
davanti	CA2l
davon	7>Ka
davon unabhängig	@H]K
davon unberührt	LMg9
day	EGFc
day #	@KEb
day _ march	CMEc
day _ off	GZQ@
day _ receive	JKg;
day _ the	AJ@g
day _ ¤	EJAb
day as	aHH@
day before	aNW@
day charg	B@>e
day cool	GZQ@
day cool off	GZQ@
day for	EJBd
days	8MR[
days #	ADBh
days _ #	@A>m
days _ :	HMFa
days _ date	NMBa
days _ grace	IJ?c
days _ on	=Kb@
days _ this	JM?c
days after	eC1I
days ahead	DAEb
days and	B^T@
days before	FJd?
days from date	NMBa
days in	FD7h
days net	FM=c
days of	FFDd
days of grace	IJ?c
days of invoice	IMb?
days of the	ML-s
days please	EFdA
daño	?Qf;
dbc	?DHf
dbc zorgproduct	?DHf
dd	s;k"
dd #	oAT-
dd # #	hCY0
dd _ #	oAS+
dd _ date	hL<:
dd _ refer	?Ia@
dd _ unpaid	ALc?
dd collection	hL<:
dd collection date	hL<:
dd mandate	HFaF
dd on	dHa3
dd ref	_JR?
dd ref #	_JR?
dd return	:Ii<
dd return unpaid	ALc?
de # #	c?7G
de # %	;=]O
de # :	9IR^
de # a	CK=h
de # ab	fNE:
de # abgebucht	aNEH
de # de	YV3Q
de # e	aEW1
de # euro	aK@N
de # f	AMaC
de # h	C<_J
de # mois	AMCb
de # recibido	XJT<
de # se	:MeB
de # y	aGBH
de # zzz	A@cA
de :	5?fB
de : #	GNAa
de _ !	8UC^
de _ #	MI7d
de _ %	;=]O
de _ :	PFd<
de _ ;	X=DV
de _ ?	BDBa
de _ ab	fNE:
de _ abgebucht	aNEH
de _ abonnement	GJg9
de _ af	M:bB
de _ al	U@1^
de _ annulé	Bx>'
de _ anterior	:Bj5
de _ anticipé	KJi5
de _ aplicada	D8n:
de _ art	dE:O
de _ aseguradora	KI1g
de _ así	:ZWB
de _ au	8[NJ
de _ avant	@G>e
de _ avec	]D;T
de _ banque	EIi8
de _ belastingen	CaD@
de _ betaald	LGa:
de _ betaalt	d;W&
de _ betal	;MYY
de _ betalen	H9aL
de _ bij	>Ah7
de _ binnen	@KVQ
de _ blijft	8.[Q
de _ caja	RKX?
de _ cargaremo	BHa?
de _ carte	b?S8
de _ casa	9aBE
de _ celle	M@aK
de _ cette	D_4a
de _ ci	<MaI
de _ code	BHEa
de _ commande	cT=;
de _ commune	Be9K
de _ compañía	XI<Y
de _ compte	aCY*
de _ con	Z5IW
de _ confiance	N=HZ
de _ consommation	6<a]
de _ consulta	dB@D
de _ contributie	ZIR=
de _ cotisation	O;CX
de _ courrier	?WOO
de _ cuando	2FaU
de _ cubre	dFC=
de _ cuenta	ROZ<
de _ cuota	;6]X
de _ daarvan	?<7h
de _ dag	aLY9
de _ dan	9IbF
de _ declaración	S?LR
de _ dekt	=Je>
de _ dekte	cB?@
de _ del	+1[c
de _ derecho	aAAE
de _ dernier	aC=J
de _ des	?ENa
de _ descontado	gE=9
de _ dette	:bAL
de _ deuda	A=bN
de _ die	b:=O
de _ directo	>LfC
de _ domiciliación	IMj;
de _ dossier	?IOa
de _ du	>TZH
de _ dus	<DTS
de _ détruire	Ia@?
de _ días	>EVP
de _ e	aEV3
de _ eerst	KKj5
de _ el	2YVT
de _ en	7]:e
de _ es	:8^a
de _ especial	FL[<
de _ est	N]]#
de _ esta	@?eA
de _ estimado	J@eA
de _ está	KAf1
de _ et	a/GS
de _ euro	aK@N
de _ exercice	CB@f
de _ f	AMaC
de _ factura	[ST.
de _ facture	FKaA
de _ factuur	00xM
de _ familia	9Lj=
de _ famille	4Kl<
de _ fauvignac	OLW?
de _ fecha	:F[L
de _ fianza	q;69
de _ fidélité	EGEa
de _ frai	aIC@
de _ geen	9[a:
de _ ging	Ib>C
de _ gracia	6McN
de _ gracieuse	H?d;
de _ h	C<_J
de _ ha	@IN]
de _ hacerlo	FG?b
de _ halen	bKF@
de _ hebben	@>e<
de _ heeft	a<<T
de _ het	4@iB
de _ hora	IIe9
de _ incasso	@EfE
de _ int	kK@4
de _ is	AOaB
de _ kan	ILb?
de _ komt	4X]E
de _ krijgt	d6X.
de _ kunt	M7eG
de _ la	P-SX
de _ laat	7g@@
de _ lacroix	VHW>
de _ le	V;NQ
de _ les	DD<d
de _ línea	_G>D
de _ maanden	?LVQ
de _ mag	C;h8
de _ matrícula	]ER=
de _ mutuelle	X@2W
de _ n	0G_W
de _ naar	YH8W
de _ nadat	JM@a
de _ ne	6_XA
de _ neemt	ZH@P
de _ ni	EAAa
de _ nota	X<a4
de _ note	?=R^
de _ notification	I?aI
de _ nómina	M8f(
de _ o	]H:O
de _ of	8KGc
de _ offert	;bT?
de _ om	EE7i
de _ onder	GFBa
de _ ou	GLc>
de _ over	6c@K
de _ paga	jF;7
de _ pago	QCW:
de _ paie	lG86
de _ para	7D4q
de _ parcial	I>cF
de _ part	e:HH
de _ partielle	C;fA
de _ pasada	bED?
de _ pasado	LJ_@
de _ payant	:Ge>
de _ payer	>CNZ
de _ pendiente	>_EE
de _ pensión	q?D*
de _ período	]L:U
de _ pinnen	AEk4
de _ plaza	<KaK
de _ por	AhAI
de _ pour	9DR^
de _ prochaine	;KgA
de _ précédente	<He>
de _ présentation	IQX7
de _ póliza	GNe3
de _ público	E>:f
de _ que	_4QB
de _ recibida	:H<g
de _ recibido	ZCW2
de _ recibo	:EgH
de _ regularizar	JJe9
de _ relance	G=^P
de _ rellenar	KM^@
de _ renta	9T:a
de _ restant	OFa4
de _ reste	9Bj<
de _ règlement	>BT]
de _ réservation	@HaJ
de _ saldo	fEC8
de _ sans	Gi7=
de _ schort	IIi3
de _ schrijft	SE[?
de _ schrijven	RHa4
de _ schuld	D^T:
de _ seguro	SI6]
de _ sera	>G^M
de _ servicekosten	Ja7@
de _ será	eNB;
de _ si	A-l;
de _ signée	TG>[
de _ sin	Gr22
de _ somme	>[?V
de _ sont	_B:Z
de _ sous	LLe?
de _ su	FH@a
de _ succession	H>RW
de _ sur	1>X]
de _ tarjeta	H>NV
de _ tasa	EcE<
de _ te	DBn7
de _ termijn	Y:f8
de _ terug	?@h<
de _ teruggeboekt	=HVW
de _ terugvragen	IMc;
de _ tot	FEj6
de _ totalité	IWR<
de _ transferencia	;J]O
de _ trimestre	_8V3
de _ tussen	DIaB
de _ u	f@3U
de _ uit	dB=H
de _ un	_JH;
de _ une	GE:h
de _ va	lC64
de _ vergoedt	KAe3
de _ verser	DHb>
de _ vervaldag	EMl4
de _ vervalt	=fO/
de _ volledig	LB5c
de _ voor	aE0a
de _ voorheff	VIa5
de _ vos	?EUV
de _ vous	@aLL
de _ was	ADh=
de _ weer	KH_?
de _ werkdag	]H=S
de _ worden	cDQ7
de _ wordt	j:DC
de _ ya	:[<a
de _ zelf	C5jA
de _ zero	S8X;
de _ ziet	>a@D
de _ zijn	EjG-
de _ zit	eC;@
de _ zona	NM_>
de _ zonder	IIaC
de _ zzz	A@cA
de _ à	A@P_
de aanbetal	H7c3
de aanmaningskosten	AaP8
de aanmaningskosten zijn	EaA>
de aanslag betalen	JFb@
de aanslag is	HbCA
de abono	7w.=
de abril	SZW?
de abril de	=II_
de achterzijde	DMa?
de adeudo	m;J-
de adeudo directo	>LfC
de afreken	ZHa7
de afschrijv	b>HD
de afvalstoffenheff	RDd1
de agua	7DZY
de alquiler	@E?b
de antelación	DCaF
de app	4DcI
de apremio	?=US
de arts	XDS:
de automatische	5IeO
de automatische incasso	8JaP
de autor	]?W5
de avería	<K<k
de baja	6_BR
de baja a	C^?T
de baja el	=aJG
de balie	Y;UB
de balie van	FNa@
de banco	LJa;
de bank	]Ja8
de barra	@ENX
de bedenktijd	@aP9
de bedenktijd opgezegd	E]J?
de bedragen	>a8U
de begrot	B9d@
de belast	PMa:
de belastingdienst	;aWB
de beschikk	C_U<
de bestell	?Ai:
de betaaltermijn	7=dR
de betal	a4II
de betal uit	cFA:
de betal van	J;f-
de beugel	]EW=
de beugel van	]EW=
de bewindvoerder	bFA>
de bezorger	c@L9
de bijdrage voor	YCQ?
de boedel	[?[6
de boete	GcS3
de boete blijft	HCf8
de boete is	Db@=
de borg	]7[8
de borg terug	B@k4
de bulletin	eB;@
de bulletin de	eB;@
de bundel	;MSW
de buren	9]8V
de cada	aL<P
de cada mes	aMAF
de cadeaubon	aC^6
de caja	hJ:@
de cancelación	>:[N
de cancelación :	IKaB
de cargo	aIa(
de cargo :	gL@;
de cargo en	bNJ?
de carte	<0Df
de carte de	C?7f
de categoría	FL[<
de categoría especial	FL[<
de ce	aRI<
de ce courrier	?WOO
de ce mois	U]A=
de ce rappel	JEbH
de ce trimestre	^>U6
de ces	]G>K
de cette	^ZH4
de cette dette	@aF?
de cette facture	SQV&
de cette relance	I=cF
de chaque	XJY8
de chaque mois	XJY8
de charg	bI>F
de chf	UAZ?
de chf #	UAZ?
de chèque	t=94
de circulación	EF@c
de client	@GQZ
de cliente	?b@M
de cliente #	JDJa
de cobranza	N@I]
de cobro	6DcN
de cobro #	UB<R
de combustible	??Kb
de comedor	J<I^
de commande	CKDa
de compensación	>IUT
de compensación de	>IUT
de compte	T=8]
de consumo	H?[Q
de contravention	=V<X
de contravention est	DhA.
de contributie	ZTM<
de contributie van	G[7[
de conveniencia	;JSZ
de corte	=HN]
de cotisation	5aY6
de cotisation est	GK_>
de creditcard	YCP?
de creditcard die	YCP?
de crèche	QA_7
de crèche sont	WGZ;
de créance	JeL9
de crédit	:mT=
de crédit #	Gh@8
de crédit partielle	C;fA
de crédito	/nO0
de crédito aplicada	D8n:
de crédito parcial	I>cF
de crédito por	?XX8
de cuota	?^[4
de cursu	X<RE
de dag	;IMa
de dag nadat	JM@a
de dag van	GMc<
de dagteken	ILCa
de dato	E;>e
de deceso	^JN@
de demora	CG;e
de denuncia	E?<d
de derde	HJ=a
de descuento	3HXP
de desistimiento	JLg6
de deuda	:4aJ
de deurwaarder	GK?a
de deux	BE7j
de devolución	>JSR
de devolución #	JFg7
de devolución del	GCi4
de diciembre	7<VX
de domiciliación	/GbQ
de domiciliación :	HMc=
de domiciliación de	>LfC
de domiciliación rellenar	KM^@
de domiciliation ?	JLa?
de donación	>a<E
de donativo	AcB:
de door	fG;B
de door u	fG;B
de dos	DCi8
de dos cuota	DDdE
de dossier	7Nd?
de dossier offert	D>h7
de douane	EbC?
de durée	IAaA
de décembre	<B:j
de déplacement	Va>;
de eerste	dAFC
de eerste op	jJ?<
de eindafreken	=GcA
de emisión	AKIb
de empresa	fM;B
de enero	[F4W
de enero a	ALKb
de enero de	OG;]
de enero el	JNe<
de enero se	dND>
de envío	3?hG
de envío zero	8?i9
de esta	jL;7
de esta factura	lAB-
de este	_[B?
de este año	WWL9
de este trimestre	UBS<
de expensa	H8Y_
de factura	0]^/
de factura en	KI?_
de facturation	@NCe
de facture	4eO@
de factuur	K?VT
de factuur van	>:Qa
de factuur zelf	H?UV
de faire	ZHV6
de faire un	aJF;
de familia	B7aT
de febrero de	^D3O
de fondo	Y@TD
de fondo recibida	:H<g
de formation	aIDA
de frai	2i>D
de frai de	?][1
de février :	PMaA
de garage	NG^8
de garage rechtstreek	aJ>G
de garantie	Q3UP
de garantie :	JJa@
de garantie ne	@Aj8
de garantía	Q>]D
de garantía a	@HaA
de gast	VCT7
de gasto	EDf:
de gemeente	e5S3
de gemeente betaalt	iA@6
de gemeentelijke	=[Y8
de gestion	A@XR
de gestorneerde	ZIR=
de gestorneerde contributie	ZIR=
de glace	aKS;
de glace :	aKS;
de goede	JaD=
de hacer	7KhA
de heer	<@;k
de hele	X<TC
de helft	.Br:
de helft tussen	DIaB
de hogar	UL;]
de honor	EaB@
de hugo	cF:E
de huur van	YE9V
de huurder	@G]H
de incasso	WCa4
de incasso gaat	DNc?
de incasso is	aKBH
de incasso loopt	NOa@
de incasso teruggeboekt	=HVW
de incasso van	bAQ7
de iva	F@Cb
de janvier	?E7g
de juin	_KE@
de juiste	;d@?
de julio	V?=S
de julio de	TF=V
de junio	WUU=
de junio de	=DEe
de junio y	_XN0
de justice	BA>g
de kachel	F]@J
de kas	7HCf
de kassa	d@S3
de klant	+Ph7
de kliko	WL_6
de kosten	,O^I
de kosten daarvan	?<7h
de kosten niet	J.dU
de kosten van	F?o.
de kosten zijn	7aVB
de kroon	aJFA
de l'aide	@@f:
de l'an	]F@F
de l'association	G_@C
de l'avis	@DKa
de l'avis :	CKCc
de l'eau	?=?h
de l'impôt	OFa4
de l'impôt restant	OFa4
de l'élève	AG>d
de l'étude	BJ?d
de la #	?Ha:
de la aseguradora	KI1g
de la carte	fG5V
de la casa	9aBE
de la commande	bGC@
de la compañía	XI<Y
de la consommation	7?aI
de la consulta	dB@D
de la cuenta	9IbD
de la cuota	;=j;
de la declaración	R?]3
de la entidad	FCb;
de la factura	EXW;
de la facture	F?]M
de la familia	9Lj=
de la famille	4Kl<
de la fecha	>JbB
de la fianza	l=9?
de la línea	_G>D
de la matrícula	^ER9
de la mutuelle	eA3J
de la n	CTa@
de la notification	I?aI
de la nómina	_EP9
de la pensión	oB>0
de la prochaine	<NeF
de la póliza	<S]?
de la renta	9T:a
de la tarjeta	REY>
de la tasa	EcE<
de la totalité	IWR<
de laatste	Iff*
de las	%KhR
de lectura	=:bL
de ledenvergader	=ACd
de ledenvergader is	BFCa
de leverancier	:J:g
de llav	4AKe
de lo	BBGa
de los	?2aM
de los que	?KaF
de loyer	_DW5
de léo	bIL6
de maand	fF;E
de machtig	C2Ma
de machtig die	ZI;W
de mai	MGa=
de main	CCCa
de mandat	JOaC
de mantenimiento	a=6V
de mars	d?Y#
de mars :	aHR5
de marta	SGX@
de marzo cargaremo	BHa?
de marzo de	]B8K
de marzo y	aE<F
de mayo	^XI7
de mayo de	V:6S
de mayo y	CEf:
de mes	aJH;
de mme fauvignac	OLW?
de mme lacroix	VHW>
de mois	WKZ?
de monteur	@Ji6
de multa	B>V^
de mutualiteit	]IV<
de más	9;aZ
de naheff	<fP2
de namur	f<<=
de nieuwe	a=CR
de no	96La
de no hacerlo	FG?b
de no regularizar	JJe9
de non présentation	IQX7
de nota	[6EY
de nota is	^V<O
de nota van	Y4PS
de notariskosten	^BL=
de notaría	bEF:
de notre	=SVJ
de notre facture	KZP?
de notre note	C?d>
de nous	3NcL
de nous en	B[Y8
de nous verser	DIc:
de nouveau	D<o5
de novembre	QI6_
de noviembre	K?C_
de nuevo	2<f>
de obra	6NNY
de obra #	DE@f
de officier	E[R<
de officier van	E[R<
de oficio	_^9<
de oficio con	cB@?
de onroerende	VIa5
de onroerende voorheff	VIa5
de onroerendezaakbelast	?I^L
de opdrachtgever	C<aK
de ortodoncia	:d<J
de oude	B<^H
de ouder	REc5
de ouderbijdrage	bFN.
de ouderbijdrage voor	aFK5
de overige	=Aj7
de pagar	4;lD
de pago :	aDa8
de pago la	JIaA
de pago no	Y;DU
de pago que	ALg7
de pago y	Pa6H
de paiement :	hHDB
de paiement anticipé	KJi5
de paiement du	H]M>
de paiement et	_5V:
de participación	HGGa
de participación #	HGGa
de patiënt	/<cR
de patiënt :	CKd;
de payer	6>M]
de plaat	DBaB
de plaat van	EBb>
de plazo	;Pr+
de plazo :	JId?
de plazo así	<ZX>
de plus	?c>E
de port	6:^S
de port zero	7@n0
de post	?CL]
de poste	?Ai6
de praktijk	O3:l
de premie	L;j8
de premie kan	KLk2
de premie wordt	iE?9
de proforma	LLaA
de propietario	Y=8Z
de proximité	@Jh8
de prueba	Ha;K
de prélèvement	]?a1
de prélèvement #	SIa<
de prélèvement :	fJ_.
de prélèvement à	6KXa
de punto	2BRZ
de qr	BHEa
de qr code	BHEa
de quatorze	IHe9
de quatorze jour	IHe9
de que	:D6q
de quien	aK@D
de rappel	=9Dd
de receptie	]M^8
de recett	Fc=B
de recett annulé	Fc=B
de recette	8Hb4
de recette annulé	Ir+E
de recette est	Jc?J
de rechter	B@UT
de recibo	2^>S
de recibo pendiente	IEh8
de recibo sin	GcA?
de recouvrement	S@OP
de recouvrement :	GIBa
de regant	GADa
de rejet	7S]H
de rejet de	;Dl1
de reken	_3AQ
de reken gaat	bMAC
de reken van	]D6N
de relance :	I]?K
de remise gracieuse	H?d;
de rent	RDW=
de rent :	RDW=
de reserva	?5cT
de reserver	6Zg.
de reserver is	K]H@
de rest	/?ZU
de rest komt	;Al5
de resterende	=ZJM
de resterende schuld	D^T:
de retard	5UKV
de retard :	FJ/n
de retenue	<EPX
de retenue sur	<EPX
de rien	aEDB
de règlement	L=]F
de référence	G@@c
de régler	9?hJ
de régler #	HN_>
de régler celle	M@aK
de régler cette	KHFa
de régler la	8Hm:
de résiliation	B?RW
de résiliation pour	JCa?
de rôle	EGHa
de saldo	8HbK
de sancion	EDg@
de sangre	B?Bd
de scolarité	?F@c
de seguro #	GH<e
de septembre	?Jf:
de servicekosten	[DN?
de servicio	A>=f
de ski	cGA<
de socio	fB:D
de soin	@?Cc
de sortie	;DAe
de staat	^C;H
de su	^5SD
de su caja	RKX?
de su cuenta	dCT"
de su declaración	QN;a
de su factura	<NhB
de su fianza	cGA?
de su nómina	C;e0
de su pago	RCW2
de su pensión	aDO:
de su póliza	QAa7
de su seguro	SI6]
de sus	W9ZE
de sus derecho	aABB
de sustitución	WN>W
de séjour	SD9_
de tarifa	Aa<E
de taxe	VV5P
de tegenpartij	cH?@
de tegenpartij betaalt	aMBG
de termijnen	NL]?
de tier	9Bl3
de tier payant	:Ge>
de tout	b>2I
de travaux	:Af>
de trop	DbAB
de tráfico	@9XX
de tu	nD70
de tva	^:BM
de tweede	R8hA
de universiteit	NMa;
de vecino	EIaA
de vencimiento	JIEa
de venta	CBAa
de verenig	c=D-
de vergoed	6Ep,
de verhuurder	PYS1
de verhuurder betaalt	e<<G
de verkoopopbrengst	_IM?
de versement	OM];
de verser	>CZT
de vervaldag	aIGF
de verzeker	:Cr3
de verzekeraar	i?C5
de verzekeraar heeft	aBK=
de verzekeraar van	fH:A
de viaje	_BK?
de virement	JD=b
de volledige	h>:9
de vorder is	dZ4>
de vorige	65u7
de vorige factuur	4Ko@
de vos	K4I_
de vos paiement	aIF<
de votre	e8LE
de votre abonnement	GJg9
de votre banque	EIi8
de votre carte	RAi%
de votre compte	aCY*
de votre confiance	N=HZ
de votre part	i;I:
de votre règlement	DCaA
de waarborg	_I<S
de waarborgsom	U;]4
de website	?J?c
de wederpartij	OEY;
de werkgever	bF>?
de winkel	a=>C
de woningcorporatie	aLQ9
de woningcorporatie betaalt	aLQ9
de zaak	4OZY
de ¤	La:Y
de ¤ #	La:Y
deadline	1ICm
deadline :	@NLc
deal	kCB3
dear	???v
dear _ and	HGCb
dear customer	ICBa
dear mr	GIIa
dear parent	EHHa
dear tenant	DJDa
debe _ en	AJFa
debe _ usted	FId;
debe abonar	NTd+
debe abonarlo	@He?
debe abonarlo en	DLaD
debe nada	gL6&
debe pagar	<Hp1
debe pagarla	IKa=
debe pagarla usted	IKa=
debeka	aGQ;
deben _ ante	FMaD
deberá	9;^O
deberá _ ante	HH_@
deberán	FLg9
debit	u@Q-
debit #	hE<9
debit :	dBS6
debit : #	nM53
debit : ¤	nL49
debit ?	VLU@
debit _ #	~C4%
debit _ :	UCh+
debit _ ask	@JMW
debit _ be	bO>D
debit _ bill	dG:P
debit _ cheque	1NnF
debit _ credit	INbA
debit _ do	]DT7
debit _ first	cOI;
debit _ for	VMa5
debit _ has	GJeC
debit _ held	PG];
debit _ not	I:@_
debit _ on	aMd0
debit _ please	?GYQ
debit _ return	GLl3
debit _ save	FNa@
debit _ set	GJn/
debit _ the	hKa(
debit _ up	HIj2
debit _ us	<L_K
debit _ will	5MhC
debit _ with	WI]5
debit _ your	dFR8
debit account	dL?A
debit and	FNa@
debit and save	FNa@
debit automatically	dJ=I
debit bounc	VMY?
debit bounc we	VMY?
debit call	JNa?
debit call us	JNa?
debit cancell	EIi:
debit card	=Kp4
debit card cheque	1NnF
debit customer	V;Y:
debit customer will	>MaE
debit date	hJ=:
debit date :	bJ>A
debit direct	_EN>
debit does	KIq3
debit does not	KIq3
debit for	eL>>
debit from	aLGC
debit from your	^LP>
debit guarantee	DNbC
debit held	>NcA
debit instruction	TEh,
debit instruction for	VMa5
debit instruction has	GJeC
debit instruction held	THW>
debit is	9JOW
debit is the	HNd<
debit of	bB4V
debit of #	]D9X
debit of ¤	RI@[
debit on	eJK:
debit on #	^IW9
debit on the	cOCB
debit or	INbA
debit or credit	INbA
debit order	nJD2
debit payer	UDT)
debit payer :	IJ]2
debit please	ZGT<
debit please do	dH;C
debit return	>JRT
debit so you	KN]<
debit start with	WI]5
debit the	eL>D
debit to	jI=8
debit to your	fIB9
debit was return	GLl3
debit we	8LK_
debit we'll	8Om=
debit will	]LQ<
debit with	>NWV
debit with us	>NWV
debit you	DNbD
debit your	eNF@
debit ¤	aL<U
debit ¤ #	aL<U
debita	a>9Q
debita _ su	bLG;
debita de	R><Y
debita de su	bLG;
debitada	eN@=
debitará	jL@;
debitará _ su	bNBE
debitará de	bNBE
debitará de su	bNBE
debito _ #	WA[<
debito _ di	?GCa
debito _ ora	BEa=
debito di	<KaV
debito residuo	:<9g
debito zero	d=;H
debito è	S>KU
debito è di	?GCa
debito è ora	BEa=
debitore	9FKc
debt	8R[E
debt _ #	@ICe
debt _ off	]RA=
debt and	L^@I
debt off	E[Y5
debt written	]RA=
debt written off	]RA=
dec	DB7j
dec #	M?9]
dec # #	<DCj
dec _ #	<DBl
dec _ you	IMf9
dec thank	INf7
dec thank you	INf7
decade	Gl3O
decaduto	@hN/
december	?C;q
december #	KD8g
december # #	KCDa
december # and	CKMa
december :	VE4Z
december : ¤	LD4b
december _ #	M?2k
december _ and	CKMa
december _ is	L;aG
december _ we	>L^U
december _ ¤	HD3g
december and	>?Fk
december is	?@_E
december ¤	=I;h
december ¤ #	=I;h
deceso	^JN@
decid	DT[>
decid _ to	IUU@
decid not	IUU@
decid not to	IUU@
deckt	t1B"
deckt _ betrag	cK;E
deckt _ rechnung	_=L2
deckt die	Z=S3
deckt diesen	cAC=
deckt diesen betrag	cK;E
deckt nur	>IaH
deckung	Y5c6
deckung zurückgegeben	IMaA
declan	C@@a
declar	F=Jd
declaración :	4IXU
declaración _ la	;[<W
declaración de	;[<X
declaración de la	;[<W
declaratie	Q_R0
declaratie _ aan	UHW>
declareren	aAR/
declareren _ behandel	[JO?
declareren deze	[JO?
declareren deze behandel	[JO?
declin	"2{@
declin _ #	*?j@
declin for	BLd>
declin jan	AL;f
declin jan #	AL;f
declin so	GMe:
decorsi #	JKb?
decorsi # giorni	JKb?
decorsi _ giorni	JKb?
decorso	EHCa
decreto	6cCE
decreto ingiuntivo	B>WP
dedotta	??g=
dedotto	b8S7
dedotto dal	j:7:
deducible	^Ba4
deducido	_9T>
deduct	j>X+
deduct _ source	aH?@
deduct _ the	LGe7
deduct _ your	kEF/
deduct at	aH?@
deduct at source	aH?@
deduct from	hDU&
deduct from the	LGe7
deduct from your	kEF/
deductible	=HJd
deduction	e6].
deduction :	dI8@
deduction _ #	4JI]
deduction _ source	8Dj7
deduction at	8Dj7
deduction at source	8Dj7
deduction cover	ZD_7
deel	.*~<
deel _ #	9NfL
deel _ de	:KgC
deel _ het	?Gg7
deel _ u	BGc?
deel _ uw	J<bB
deel betaald	1;o5
deel gecrediteerd	;9m6
deel terug	FKd<
deel van	<Fj5
deel van het	?Gg7
deel voor	J<bB
deel voor uw	J<bB
default	@C;g
defaulter	AKJb
defendant	@ABd
defendant :	BCDc
definitieve	@7hA
definitiva	98hE
defunto	R=PQ
degenza	DAEa
degli	92Ya
dei _ #	8<Em
dei _ :	BDb@
dei genitori	^=HH
dei lavori	A[_2
dein	W;<a
dein _ die	DLe9
dein lehrbetrieb	VHQ;
deja	?aMB
deja _ efecto	DbH9
deja sin	DbH9
deja sin efecto	DbH9
dejada	HcA?
dejada _ efecto	HcA?
dejada sin	HcA?
dejada sin efecto	HcA?
dejó	YAV6
dejó de	7Lj:
dekken	gFD,
dekt	u5="
dekt _ hele	k?85
dekt dit	mE42
dekte	cB?@
dekte _ hele	cB?@
dekte het	cB?@
dekte het hele	cB?@
dekten	YCO7
dekten _ verbruik	VEQ<
dekten het	_EH:
dekten het verbruik	VEQ<
del #	;ULW
del # %	:SYH
del # al	AEOa
del # de	?OXO
del # dicembre	FCAb
del # febbraio	Fd<I
del # gennaio	f?O8
del # giugno	8i?;
del # maggio	ZPS7
del # marzo	2BhN
del # novembre	EB?c
del _ %	:SYH
del _ ;	YT@R
del _ al	AEOa
del _ conductor	WCT:
del _ copre	5MaU
del _ de	ePDB
del _ del	P<h.
del _ di	X:BX
del _ dicembre	FCAb
del _ en	UG=a
del _ febbraio	Fd<I
del _ gennaio	f?O8
del _ giugno	8i?;
del _ importe	B?cE
del _ in	8GiA
del _ la	^D9Y
del _ le	Cf9?
del _ maggio	ZPS7
del _ marzo	2BhN
del _ no	=Yd)
del _ non	;Dl:
del _ nos	bFA=
del _ novembre	EB?c
del _ per	ZGR8
del _ por	LG?^
del _ que	aD?O
del _ regalo	PJW<
del _ s	FFCa
del _ salvo	CEk6
del _ sanitario	K]N<
del _ sin	FSV8
del _ social	@GBa
del _ trimestre	F>ZN
del _ va	PLc@
del _ voluntario	aL?J
del _ y	Aa4]
del _ ¤	)Gw7
del asegurado	8@i9
del asegurado :	=Mn5
del ayuntamiento	aEJ@
del año	KOd=
del bajío	DDCa
del banco	B?M[
del bono	c?<B
del bono social	@GBa
del buono	PJW<
del buono regalo	PJW<
del campo	@IGc
del canone	E@U[
del cliente	.TTU
del cobro	]V?D
del comprador	:CK]
del comune	f4E@
del comune di	]F>M
del condominio	a@3X
del contador	@G=e
del contatore	DC=i
del conto	ZDf-
del contrario	cMD;
del contratto	;8m7
del coste	5[^>
del costo	BBd@
del credito	R8PW
del defunto	[IU5
del deposito	>Ie;
del deudor	HNaC
del dipendente	<Lf@
del día	OFo#
del día #	PGn%
del envío	Kj8@
del estado	SCc=
del hogar	SGa6
del huésp	@MaE
del irpf	TY7T
del mandato	>Ge<
del mes	D:UW
del mes de	TD@]
del nido	PCV@
del otro	WCT:
del otro conductor	WCT:
del paciente	->QZ
del pagamento	0[b-
del periodo	O=d:
del periodo voluntario	aL?J
del plan	fF@7
del precio	bAK3
del presente	HMCa
del primer	1HY[
del primer trimestre	1HY[
del propietario	5]UN
del próximo	6Kh=
del puerto	@EBb
del recibo	I6l0
del recibo :	U<]%
del saldo	>Fh9
del segundo	^F8[
del segundo trimestre	cG;M
del seguro	e;0K
del semestre	cH?=
del servizio	YET<
del servizio sanitario	QEU@
del ssn	iG8:
del sur	=?@f
del titular	^93V
del trabajo	]=U1
del tratamiento	CG?b
del tratamiento de	CG?b
del valle	FGFa
del vehículo	eF?:
del veicolo	=Dg9
del último	KCj3
delen	?>Dc
delet	>fD:
delinquent	AC<g
delinquent after	CDEa
deliver	9G=i
deliver #	@MGc
deliver # #	ANKa
deliver _ #	?KIc
delivery	<AId
dell'addebito	@Dg>
dell'agenzia	FId<
dell'anno	ZH;[
dell'app	]DJ?
dell'art	D@VS
dell'art #	D@VS
dell'art # dpr	HCaA
dell'art _ dpr	HCaA
dell'assicurato	6D^M
dell'assicurazione	hH95
dell'assistito	CBg9
dell'assistito _ #	:JdB
dell'assistito ¤ #	:JdB
dell'autorità	;C<f
dell'avvenuto	I@c>
dell'avvenuto pagamento	I@c>
dell'avviso	B@MZ
dell'azienda	cA=A
dell'ente	jF=2
dell'idraulico	>Di6
dell'inquilino	7Ef<
dell'intero	=gK4
dell'ospite	3Dj>
dell'ufficio	>aT;
della	B?cN
della _ #	@LXK
della _ :	Y>KQ
della _ banca	;LeF
della _ di	2GV^
della _ elettronica	HEe@
della _ n	Gb@E
della _ non	A?g>
della _ per	;K]U
della _ precedente	a8R2
della _ verrà	bM=K
della _ è	XBW@
della bolletta	W3RK
della bolletta precedente	]:L:
della cartella	EaE@
della controparte	dK?>
della famiglia	8MdD
della fattura elettronica	HEe@
della fattura n	NaDI
della luce	cI;C
della polizza	^A:K
della presente	K@XI
della prestazione	DDn/
della rata	7IaH
della retta	<aXD
della ricevuta	<BSX
della spesa	>H[T
della sua	1CbM
della tari	KL^?
della tassa	H[J>
della visita	:Bj7
delle	9/oB
delle _ già	IKaB
delle _ precedenti	GLd9
delle bollette	?Jm/
delle bollette precedenti	GLd9
delle entrate	9D^T
delle rate	EAf<
delle tasse	aJB=
dello	Z=HR
dello stato	VEX<
delma	j?,T
delta	S;a>
deltour	bCAG
delà	7=Ei
delà _ #	INk3
delà de	ILf=
delà de #	INk3
dem	_4OL
dem #	<AWX
dem _ #	@C7k
dem _ :	?Gr1
dem _ am	hJ>?
dem _ der	?Ec?
dem _ des	YXH8
dem _ die	ILd=
dem beiliegenden	HIaD
dem ihnen	aIDF
dem konto	;DSW
dem konto der	BJe9
dem nächsten	[CT6
dem uns bekannten	@LI_
dem vorjahr	7Ag=
demand	"WOP
demand _ money	BIa:
demand _ payment	CM^6
demand for	<Ib7
demand for money	BIa:
demand for payment	CM^6
demand notice	G>e=
demande	0Mj>
demande _ de	ENaE
demande _ la	FGb@
demande _ paiement	?c]%
demande _ remise	H?d;
demande de	3Zb:
demande de paiement	?c]%
demande de remise	H?d;
demander	@DaH
demandez	?BcI
demandez la	JLa?
demandé	Nd>C
demandé _ la	ML@^
demandé à	GZ<V
demeure	52WR
demeure de	FI:g
demora	9=4o
demora _ #	=@<g
demá	9NfG
den #	6>Ao
den _ am	F@;d
den _ auf	8UNV
den _ bereit	cH<L
den _ betrag	iD>1
den _ bitte	:;N[
den _ buchen	PL@T
den _ der	@Dm6
den _ diesmal	INe9
den _ enthalten	UEZ8
den _ fristlo	JJ<c
den _ für	UTV5
den _ haben	a[D3
den _ im	@EEa
den _ in	aIT=
den _ nicht	,Xg@
den _ rechnungsbetrag	>cEA
den _ rechtzeitig	]HU:
den _ selbst	IMa?
den _ so	M@h7
den _ tagen	cS@B
den _ trägt	WFa/
den _ vollständig	l@3;
den _ vom	@VTE
den _ von	kR5B
den _ zahlen	4Km7
den _ zahlschein	=BQY
den _ zahlt	VHQ;
den _ ziehen	bMH>
den _ zur	?DMZ
den _ zwischenzeitlich	KDbE
den auftraggeber	ICa<
den auftraggeber bitte	ICa<
den beitrag für	TZ=H
den bescheid	BVa3
den bescheid vom	EWV;
den betrag haben	U^=;
den betrag in	WKZ?
den betrag nicht	=[a*
den betrag von	aIJI
den betrag zu	_G=R
den betrag zwischenzeitlich	KDbE
den eigenanteil	JNa@
den endziffern	UJY@
den endziffern #	UJY@
den hund	X<=a
den jahresbeitrag	FGaB
den kredit	IDgB
den kurs	VHQ;
den kurs zahlt	VHQ;
den mieter	h>>8
den mindestbetrag	DFf;
den monatsbeitrag	[IQ@
den nebenkosten	UEZ8
den nebenkosten enthalten	UEZ8
den neuen	AIh9
den nächsten	eT<<
den nächsten tagen	eT=<
den rechnungsbetrag	a>TN
den rest	8FaJ
den restbetrag	K^@B
den schaden	aLC?
den selbstbehalt	WHS?
den strom	>IXX
den verbrauch	UBS=
den versicherer	[K;Y
den vertrag	G?Fa
den vollen	S^D>
den vorgang	F_>O
den weg	GKb>
den weg zur	GKb>
den zoll	@a8P
denegada	)4~'
denegada por	?Dh4
deni	)8w4
deni claim	0Ek?
denise	DE<c
denplan	XJU;
denplan _ payment	XJU;
denplan monthly	XJU;
denplan monthly payment	XJU;
dent	?>Cf
dentaire	@M=_
dental	:C?q
dentistry	DEFa
dentro	3VGY
dentro _ los	>E7j
dentro _ plazo	=_b5
dentro de	4[OP
dentro de los	>E7j
dentro de plazo	=_b5
denuncia	97Sa
departamento	M=<b
departamento de	O==a
department	Z81b
department for	CIcI
department of	X;8a
dependencia	>HSV
deportivo	=a;F
deposit	C9[Z
deposit #	=MGd
deposit # %	?OJa
deposit :	^H5a
deposit : ¤	^H5a
deposit _ #	3G]U
deposit _ %	?OJa
deposit _ :	DLk3
deposit _ balance	AJe8
deposit _ hold	WM[>
deposit _ not	HMg6
deposit _ the	_KC@
deposit _ with	<JcE
deposit _ ¤	69cP
deposit held	M=e:
deposit held ¤	7?k7
deposit is	BIa>
deposit paid	;JWT
deposit receiv	+@kR
deposit receiv ¤	3?q,
deposit we hold	WM[>
deposit ¤	1IbG
deposit ¤ #	1IbG
depositar	BLHb
deposito	O9k7
deposito _ :	ZJQ?
deposito _ non	CDbF
deposito cauzionale	W>c3
deposito cauzionale :	ZJQ?
deposito cauzionale non	CDbF
depositó	aKBB
depot	FM?a
dept	?;Be
depto	@DDf
depto #	@DEe
depui	09ad
depui _ #	>C>g
depui _ la	=DdD
depui le	>C<h
depui le #	>C>g
depósito	ZDa.
der #	^98S
der _ #	^T'Z
der _ :	Sg0G
der _ ab	cIL9
der _ abgebucht	@Ld;
der _ abgezogen	eG>:
der _ am	KB3e
der _ befreit	Hd_1
der _ beginnt	IMaB
der _ bei	@DWT
der _ beitrag	ZF;Y
der _ betrag	NTT<
der _ bezahlt	X@TA
der _ bleibt	;FUW
der _ der	99Mc
der _ die	<:iB
der _ einbehalten	iB9:
der _ ergibt	ZCV;
der _ für	9@=k
der _ geht	dHN3
der _ hat	5[WA
der _ ihr	@Jg:
der _ in	]A>O
der _ ist	RHb7
der _ konnte	AKGa
der _ liegt	eHA8
der _ läuft	HB<a
der _ möglich	1Ei;
der _ nicht	.4Na
der _ rechnung	@8y,
der _ verrechnet	R;Z.
der _ vollständig	SCa8
der _ vom	=TRL
der _ von	Z;<a
der _ wegen	HBbC
der _ werden	?MaJ
der _ wieder	;L_N
der _ wird	RaF=
der _ wurde	SWQ=
der _ zahlung	IHaA
der _ zu	>=j<
der _ zur	cA>C
der _ zurück	>ANX
der _ zurückgegeben	?Lg>
der _ übernimmt	S6SL
der abbuchung	LK^?
der abholung	aG[5
der antrag	FEc@
der antragstellung	dD;?
der app	^DO8
der arbeitgeber	9Eo1
der bank	;=^R
der bank zurückgegeben	?Lg>
der bankeinzug	SI]=
der beitrag für	>CDe
der beitrag wird	W^A8
der bescheid	@ZV:
der bescheid vom	BU[1
der bescheid wird	JP]7
der betrag abgebucht	@Ld;
der betrag bei	BDc?
der betrag wird	UEY0
der betrag wurde	iC7C
der bis	MKa@
der buchung	a;Y7
der einspruch	A;[N
der einzug	@Kh4
der erste	P@9d
der frist	JIe<
der fristgerechten	IHaA
der fristgerechten zahlung	IHaA
der förderverein	j7A5
der förderverein übernimmt	YAW<
der gebührenbescheid	?h99
der gebührenbescheid wird	Bd=>
der hinterlegten	cH<?
der jahresabrechnung	U=IR
der jahresabrechnung ergibt	ZCV:
der jahresbeitrag	_G;J
der kasse	i3K+
der kassier	[@?Q
der kaution	U?c-
der kaution einbehalten	aG@B
der krankenkasse	9AN[
der krankenkasse nicht	;AKa
der kurs	N@YI
der kurs ist	PJ[:
der käufer	VEU=
der kündigung wegen	HCd<
der letzten	>EUV
der letzten rechnung	FGbA
der mandatsreferenz	aKFA
der miete	MJZ@
der mieter	1Gl8
der mitgliedsbeitrag	M_M3
der mitgliedsbeitrag von	NH^?
der mitgliedsbeitrag wird	Fa@:
der neue	K@a?
der neue betrag	K@a?
der nächsten	G<n0
der nächsten rechnung	CCi;
der pension	VDa>
der posten	HZM?
der rechnung vom	I=OW
der rechnungsbetrag	aOL4
der rechnungsbetrag wird	aHCG
der rechnungsbetrag wurde	SVM7
der rente	bGC>
der rest	8JXX
der rest ist	<Mg<
der rezeption	iLA5
der rückseite	O>VL
der semesterbeitrag	?En/
der stadt	@F=c
der verein	W<U9
der verein übernimmt	W<U9
der vereinsbeitrag	XHU@
der vertrag	?<Fc
der volle	BZV8
der vorschus	F@WO
der vorstand	;U;Z
der vorstand hat	DbA=
der wasserhahn	FI?a
der werkstatt	8ASW
der widerspruch	@9UR
der zahlung	9AO[
der zuzahlung	A^P<
der ögk	R>Z6
der überweisung	JM>a
derde	FC;e
derdebetaler	m>85
derdebetaler :	m>85
derdebetaler : het	bM@G
derdebetaler _ het	bM@G
derdebetalersregel	Q.i%
derdebetalersregel toegepast	lC1=
derecho	E8Ha
derecho _ autor	]?W5
derecho de	G8H_
derecho de autor	]?W5
deren	:Ih=
dernier	N5WO
dernier _ reçu	=KBd
dernier avis	IE4k
dernier délai	HOEa
dernier jour	^K=P
dernier paiement	CH5l
dernier rappel	A8d>
dernière	RGd;
dernière _ à	BHaA
dernière facture	>CeE
dernière échéance	>G^J
derrama	b3?L
derrama _ #	W@:O
derrama _ ascensor	YHa>
derrama _ el	AFDa
derrama _ la	VAT8
derrama ascensor	>LKa
derrama de	Q?OQ
derrama de la	VAT7
derrama del ascensor	YHa>
derrama para	AFCa
derrama para el	AFDa
des	>>Sb
des #	@B9i
des _ #	6Z?a
des _ :	.Q^D
des _ d'inscription	=_M=
des _ de	8AQ^
des _ der	E:i8
des _ du	EI?a
des _ haben	9Fh7
des _ ist	/Hq5
des _ vor	JFd:
des _ zahlt	LJ]@
des _ à	?CVR
des ausweis	A>e=
des charg	>Za3
des class	_ID?
des class vert	_ID?
des copropriétair	JM>b
des dons	BcB=
des droit	=_M=
des droit d'inscription	=_M=
des famill	BFCa
des frai	O@H[
des frai de	?HZN
des parent	aKG<
des somm	>BTQ
des somm à	>BTQ
des unfallgegner	^FN9
des unfallgegner zahlt	LJ]@
des verfahren	V9NJ
des widerruf	MDi6
des érabl	EHFa
desatasco	TGZ7
descontada	n7I1
descontada _ ayuda	>Ko/
descontada de	jE2<
descontada la	2Hv+
descontada la ayuda	>Ko/
descontado	t9L%
descontado :	;KaE
descontado : #	;KaE
descontado _ #	;KaE
descontado _ la	jC89
descontado _ nómina	_D<D
descontado _ saldo	<NdJ
descontado _ su	cK<B
descontado de	vB-1
descontado de la	jC89
descontado de su	cK<B
descontado en	_D<D
descontado en nómina	_D<D
descontado su	<NdJ
descontado su saldo	<NdJ
descontar	6Il6
descontará	mG8>
descontará _ la	gJE9
descontará _ su	eJ>B
descontará de	nH<6
descontará de la	gJE9
descontará de su	eJ>B
description	::<k
description _ price	@EAa
descrizione	B>>d
descuenta	d<K4
descuenta _ nómina	aAK?
descuenta _ su	[GO>
descuenta de	aDK:
descuenta de su	[GO>
descuento	a%BY
descuento _ #	B=SV
descuento _ la	<Li<
descuento _ nómina	nC9*
descuento _ pago	?HSS
descuento _ planilla	gAD-
descuento de	?I@a
descuento en	aHK:
descuento por	Y,bA
descuento por planilla	gAD-
descuento vía	hE<5
descuento vía nómina	hE<5
desde	7QBf
desde _ #	Ea8S
desde _ fecha	LOb>
desde el	DO2a
desde el #	G]9O
desde enero	:Ll4
desde la	9GRV
desde la fecha	LOb>
desea	=HTW
desestima	HCaE
desestima _ recurso	HCaE
desestima su	HCaE
desestima su recurso	HCaE
desestimada	DEi4
desestimado	F7g?
deshalb	6bS=
deshpande	DAFa
desistimiento	:jS+
desistimiento _ no	:o46
desistimiento aceptado	Ci8<
desistimiento aceptado no	Ci8<
desististe	<ZX>
desististe _ de	<ZX>
desk	N7QT
despacho	AE;f
despatch	KQZ@
desplazamiento	?>Ce
despué	I+XW
despué _ #	D:bE
despué _ su	P@RL
despué de	X0@]
despué de su	P@RL
despué del	>:i@
despué del #	D:f@
despué el	BIc<
dessou	@4YX
dessu	NBAa
dessu _ espèc	YKP=
dessu en	YKP=
dessu en espèc	YKP=
destinatario	B3YT
destinatario :	>C;h
destinée	@h2=
destinée au	Dc8?
destra	FJAa
destroy	Bj=7
detach	=>QV
detach _ return	HE@b
detach and	HE@b
detach and return	HE@b
detail	57Oa
detail _ you	JBd?
detalle	U<4f
detratta	)?v8
detratto	1Br:
detratto _ questa	=KaH
detratto il	@HaD
detrazione	34bK
dettaglio	C::b
dette	MeD>
dette est	iC7:
deuda	PeE:
deuda :	.4YN
deuda : ¤	26]I
deuda _ :	e:D7
deuda _ de	JR,h
deuda _ en	=aJ4
deuda _ no	;UTI
deuda _ por	Qh52
deuda _ ¤	26]I
deuda anterior	92aO
deuda condonada	-t0.
deuda condonada por	>e<?
deuda es	?F=d
deuda extinguida	Wa=7
deuda extinguida por	Wa=7
deuda pendiente	a(a"
deuda pendiente :	e:D7
deudor	R5d6
deudor :	a6<M
deurwaarder	GK?a
deutsche	:DEh
deux	<@Jm
deux _ :	FM?c
deux _ sur	iB1E
deux ans	HG>a
deux fois	8La;
deux fois :	KM@a
deux mois	FH8g
deux reçu	U=[1
deuxième	eE;E
devant	CCaD
devant _ tribunal	ICaA
devant le	CCaD
devant le tribunal	ICaA
deve _ entro	DNCc
deve _ nulla	Z;IN
deve _ ¤	>?dB
deve fare	S8b6
deve incassare	VIW?
deve pagare	OW@V
deve versare	X<GV
deve versare ¤	DAfI
devez	J]U9
devez _ #	:CaF
devez _ rien	Q_<?
devez payer	KNa>
devez plus	YR@F
devez plus rien	YR@F
devez rien	P]=1
devi	3VMW
devi _ #	99fA
devi _ le	==aD
devi _ ne	Li>4
devi _ vaut	Lc??
devi accepté	<=aG
devi accepté le	>?bB
devi gratuit	I@7d
devi ne	Lc??
devi ne vaut	Lc??
devient	Q4YN
devient exigible	?9RZ
devolucion	C9La
devolucion de	DAo.
devolución	I>RU
devolución #	@<aQ
devolución # ¤	JFg7
devolución _ #	67fD
devolución _ irpf	aAG;
devolución _ recibo	A;r0
devolución _ ¤	JFg7
devolución de	W9a/
devolución del	U=b1
devolución del recibo	F@m2
devolver	aa>"
devolver el	9Dn;
devolverá	GDh7
devono	3Ks9
devono utilizzare	3Ks9
devuelta	7D1p
devuelto	"bs8
devuelto #	FAi5
devuelto _ #	D/l6
devuelto _ por	BEd;
devuelto _ recibo	3CfJ
devuelto _ su	"cbZ
devuelto el	@<_O
devuelto el #	W;@a
devuelto el recibo	3CgG
devuelto por	'6ad
devuelto por su	*:e]
devuelto vto	6;m3
devuelto vto #	6;m3
deze	Z[J8
deze _ :	7DY[
deze _ ?	I>>d
deze _ al	^IN:
deze _ alleen	i9>@
deze _ betaalt	AMeC
deze _ binnen	dIE8
deze _ en	=J?e
deze _ in	Gi6@
deze _ is	Zp5-
deze _ komt	B@e<
deze _ maar	DaD<
deze _ niet	1ObE
deze _ nog	,Fs=
deze _ rechtstreek	lC4=
deze _ staat	j=82
deze _ te	q748
deze _ telt	Ee:G
deze _ u	bPB=
deze _ vervangt	8(|+
deze _ volledig	aHAE
deze _ voor	V??X
deze _ zelf	9D]L
deze aanslag	;dW2
deze aanslag is	SO=V
deze aanslag niet	9aV.
deze afreken	KaS=
deze behandel	KDe0
deze behandel niet	BEf8
deze bon	@?Aa
deze brief	9U=a
deze brief is	Ea;F
deze declaratie	UHW>
deze eindafreken	da:.
deze factuur	aIEK
deze factuur als	BJ=a
deze factuur is	ab@,
deze factuur rechtstreek	aDAA
deze factuur vervangt	<+w/
deze herinner	KEgA
deze herinner als	KEhA
deze keer	S=j.
deze keer niet	]>P<
deze les	a6[/
deze licentie	TLX?
deze maand	HaZ<
deze maar	HcD9
deze mag	GaG>
deze niet	_S@E
deze nota	ZVK9
deze nota betaalt	AMeC
deze nota is	aa8B
deze nota niet	7CgG
deze nota volledig	aHAE
deze nota zelf	=Fn1
deze reken al	_LJ;
deze telt	FCaA
deze termijn	?IbB
deze vorder	B[Q>
dezember	638}
dezember #	;C7q
dezember :	WH>X
dezember : #	WH>X
dezember _ #	TB9a
dezember fehlt	DLa<
dezember ist	?LOZ
dgn	dKI:
dh	<C?h
dhr	@=Cf
di	CNGb
di #	K;VV
di # euro	8==l
di # mesi	CI>f
di # ¤	[DZ<
di _ a	MW;^
di _ addebito	bG^0
di _ al	;S=a
di _ alla	>D[Q
di _ assolta	@FZM
di _ avviso	W>LO
di _ c	C>bB
di _ che	IBd;
di _ con	@LDc
di _ considerare	HaN5
di _ da	%ah1
di _ dal	;NYQ
di _ del	FV?X
di _ della	U<[F
di _ di	79S^
di _ diretto	>KR]
di _ e	WA't
di _ euro	7==l
di _ fattura	aN5X
di _ fiscale	G:i:
di _ giorni	MM8g
di _ già	WES=
di _ ha	=FdA
di _ il	;>^U
di _ importo	^AL<
di _ in	H?]J
di _ l'importo	<G]M
di _ la	-?]W
di _ le	T]_,
di _ legale	WEU;
di _ liberale	@g99
di _ lo	^H;T
di _ mese	WH;a
di _ mesi	@G=i
di _ n	;OXK
di _ nessun	Ga6O
di _ non	@PGW
di _ parziale	G>eA
di _ per	;C_O
di _ pratica	A@f?
di _ priva	J>c?
di _ rata	f;I@
di _ respinta	?7i;
di _ sanzione	D4]N
di _ saranno	LK@^
di _ si	5KdG
di _ sollecito	GKa=
di _ somma	?aW2
di _ sono	ZX:E
di _ sopra	XHR>
di _ tenerne	M^I>
di _ trimestre	X>T8
di _ versamento	]K7_
di _ ¤	d:MB
di _ è	:GUa
di accredito	>a_3
di addebito	aBFB
di addebito diretto	>KR]
di allacciamento	>ZPG
di annullamento	?3w,
di annullamento :	JHaG
di annullamento in	MGa@
di annullamento per	DCa@
di aprile	IFf=
di attivazione	?MSa
di autotutela	GDa?
di autotutela respinta	GDa?
di bolletta	=fB6
di bollo	=?L^
di bollo assolta	@FZM
di bonifica	;BFb
di cancellazione	HCa@
di chf	@]=T
di chf #	@]=T
di chitarra	X4DX
di chiusura	IHh8
di chiusura da	LJa@
di cortesia	F9UT
di cortesia della	HFbB
di cortesia priva	J>c?
di credito	H[[-
di credito #	W=W>
di credito a	Mb=J
di credito n	FEaF
di credito parziale	G>eA
di cui sopra	XHR>
di dicembre	S@7a
di diffida	7<_L
di effetto	>k96
di emissione	7E_X
di emissione :	EJ@c
di erogazione	@g99
di erogazione liberale	@g99
di fattura	ICg9
di febbraio	E?j8
di fondi	C@eB
di gestione	;[PF
di gestione pratica	A@f?
di giulia	WEV8
di giustizia	W>Q@
di giustizia a	X@V5
di incasso	HHaB
di lavoro	_2LH
di lite	_8Y<
di maggio	b?Q+
di marzo	aaJ%
di marzo è	hD:?
di mora	8[JK
di non	BW;U
di non considerare	HaN5
di non tenerne	M^I>
di notifica	>??f
di novembre	CG8h
di nuoto	Ud?8
di nuovo	6W]C
di ottobre :	WIW2
di pace	?VVE
di pagamento	@=YT
di pagamento :	_EW;
di pagamento n	BD;e
di pagare	?GJ^
di parcella	:S<X
di preavviso	=@^I
di prova	>n73
di provvedere	GEKa
di questa	cXC)
di questa fattura	bU8G
di questa rata	YGQ5
di questa somma	C^J<
di questo	W6V@
di questo avviso	W>LO
di questo sollecito	GKa=
di questo trimestre	X>T8
di riscontro	JLb@
di ritardo	CB5i
di ritardo saranno	LK@^
di saldare	<CXS
di saldare entro	OO9g
di scadenza	eU8=
di scadenza rata	iBC9
di segreteria	bFQ8
di settembre	2DeQ
di sgravio	E=f:
di sospensione	JK@_
di stampa	:^AO
di tenuta	i@=X
di treviso	EHEa
di tutela legale	WEU;
di un	KM=c
di una	?@Ka
di valenza	HCaA
di valenza fiscale	HCaA
di valore	FXa=
di valore fiscale	J>c?
di versamento	X8<[
di versamento da	D?c>
diario	BA>c
dic	'DMr
dic #	5H7t
dic # :	>NBe
dic _ :	>NBe
dicembre	BE,u
dicembre #	GE;d
dicembre :	>@>h
dicembre : #	?D@f
dicembre _ #	;YKO
dicembre quota	H]R6
dicembre quota #	H]R6
dich	CI<d
dichiarazione	2@Th
diciembre	&8Fq
diciembre #	DG=f
diciembre : #	HMg:
diciembre _ #	;GI^
diciembre de	DI<c
diciembre de #	DI<c
did _ cover	INe9
did not	7aQL
did not cover	INe9
didn't	<YQJ
die #	Y=TE
die # euro	N@a@
die _ abbuchung	eI@<
die _ abgelehnt	6GdD
die _ an	EG@a
die _ angeben	GJp-
die _ auf	b6GK
die _ aus	7aSE
die _ bei	aHP5
die _ bereit	aDM>
die _ beträge	QH[;
die _ bij	VES=
die _ bitte	=7n4
die _ bleibt	:7^K
die _ buchen	UKZ>
die _ das	CIk5
die _ de	=G_M
die _ den	@KaG
die _ der	.RTV
die _ des	S6_8
die _ die	dI=D
die _ direkt	VIU5
die _ durch	?BKa
die _ ein	EH@a
die _ eine	@DdC
die _ entfällt	_h0-
die _ erfolgt	cH>?
die _ erstattet	D?d=
die _ euro	N@a@
die _ fassung	Fa?A
die _ forderung	]?X8
die _ für	^D;Y
die _ fürs	bDDD
die _ gilt	:AOZ
die _ haben	PfA0
die _ hat	k@D4
die _ hinfällig	JGcA
die _ ihr	>LaF
die _ ihrer	0;q6
die _ in	]B:W
die _ kann	@HWL
die _ komen	K:SX
die _ lastschrift	XLY>
die _ leider	K6dN
die _ miete	WIT>
die _ mit	A>NZ
die _ nach	HCe@
die _ nicht	."wF
die _ noch	<BEa
die _ nr	?]U1
die _ nur	5=iN
die _ ons	=Bj1
die _ op	OC0a
die _ openstaat	JHa@
die _ rechnung	5-kT
die _ schon	dLQ0
die _ selbst	@BaF
die _ sind	4:]V
die _ storniert	HCaI
die _ trägt	_DK3
die _ vom	6]LO
die _ von	:hX5
die _ ware	KK8d
die _ wird	>aOK
die _ wurde	Xa<>
die _ wurden	bF=C
die _ zahlen	JMb<
die _ zahlt	fIB4
die _ ziehen	[Z>C
die _ zu	;?ZT
die _ zum	<EAd
die _ zur	@;WR
die _ übernimmt	h/X"
die aan	3Fm5
die abbuchung	HFj.
die abbuchung von	:Kj@
die abschläge	NGi/
die alte	:Bh@
die alte rechnung	CJaE
die behandlung wurde	QCa@
die beitragsforderung	=h99
die beitragsrechnung	HbF:
die beitragsrechnung vom	HbF:
die bestattungskosten	aIN=
die beträge	;KKa
die datum	<]NN
die erstattung	>?VU
die erstattung durch	?BKa
die erste abbuchung	eI@<
die erste rechnung	HXP@
die folgenden	JEb=
die forderung	CdL8
die forderung ist	[YF3
die forderung wird	ZV?H
die forderung wurde	AVa<
die frist	EH?c
die frühere	E:e@
die fälligen	RJU>
die fälligen beträge	RJU>
die gebühr	VZJ@
die gebühr bleibt	F?c?
die gebühr entfällt	>e?=
die gebühr für	aBID
die gebühr ist	>RIV
die geldstrafe	ZF?Q
die gelieferte	KK8d
die gelieferte ware	KK8d
die geplatzte	XLY>
die geplatzte lastschrift	XLY>
die gerichtskosten	dF@;
die grundsteuer	Y;a9
die haftpflicht	bI??
die haftpflicht des	bI??
die hausverwaltung	aDCC
die heimkosten	^AY:
die hundesteuer	F7aU
die hälfte	4Gj?
die hälfte der	=Je?
die is	C:h?
die karte	XD3e
die kaution	>?h>
die kaution wird	:BbJ
die kosten	c/Y*
die kosten der	KEb7
die kosten des	^?S1
die kosten trägt	TIS;
die kosten werden	AAh0
die kosten übernimmt	e<I3
die krankenkasse	CADa
die kursgebühr	TJa7
die kündigung	==9h
die lastschrift	@JaH
die lastschrift vom	GMj3
die letzte	YJa:
die letzte rate	YJd6
die mahngebühr	;Sa,
die mahngebühr haben	ATW8
die mahngebühr nicht	J3kD
die mahnung	9k@7
die mahnung ist	Hb@;
die miete	[@IK
die miete direkt	SLT>
die miete für	^F?M
die na	HAb@
die na #	HAb@
die nachnahme	V?a0
die nachzahlung	cY@3
die nachzahlung von	YIU>
die neue	aHK@
die neue miete	aKL:
die niet	FDbA
die nog	JGd;
die nog openstaat	JHa@
die notarkosten	VEU=
die nächsten	PJ]?
die pflegekasse	Z@HS
die pflicht	C@RT
die pflicht zur	C@RT
die prämie	kNC8
die prämie wird	T]?C
die raten	AD;f
die rechnung	JaOC
die rechnung bereit	aDM>
die rechnung des	BGc8
die rechnung ist	YOQ2
die rechnung nr	?]U1
die rechnung selbst	FDb@
die rechnung vom	C@M[
die rechnung wurde	ZY;B
die rechtsschutzversicherung	bBN7
die restlaufzeit	B?WS
die restlichen #	HMm1
die rohrreinigung	aHN=
die schlussrechnung	CEp1
die schule	NF@Y
die sicherheitsleistung	8DfG
die sie	W9TS
die steuer	>aIC
die stornierte	E=eD
die stornierte rechnung	E=eD
die u	a=JB
die u bij	WES:
die van	*3eP
die versicherung	EEl/
die verwarnung	HKaB
die ware	?>YM
die wir	EAn2
die zahlung	P6]E
die zahlung ist	E@bA
die zuzahlung	P=YE
die ögk	b?I?
die übrigen	EEd:
dieci	;7UW
dieci _ dalla	MMc=
dieci giorni dalla	MMc=
dienen	:X6d
dienst	34Lk
dienstag	?FBc
diensten	>CI_
dient	DjE1
dient _ nota	?KdB
dient deze	?MfB
dient nur	b@?G
dient u	ENbF
dies _ als	C=RU
dies _ bitte	IXU7
dies _ ist	f3H<
dies _ keine	Fd<B
dies _ wurde	KC7e
dies ist	@XY=
dies ist keine	Fd<B
dies schreiben als	C=RU
dies schreiben bitte	IXU7
dies schreiben gegenstandslo	CDaD
dies schreiben wurde	KC7e
diese	[KY7
diese _ bitte	5Gn8
diese _ ersetzt	?,w1
diese _ ist	Ko%K
diese _ nicht	5ZXE
diese _ schon	PJX?
diese _ weg	Fc>?
diese _ wurde	bc:4
diese _ zwei	HF>a
diese abrechnung	8bW8
diese hier	JMc3
diese mahnung	HGa?
diese rechnung	lSK.
diese rechnung ersetzt	@-t6
diese rechnung ist	Lj4?
diese rechnung schon	PJX?
diese rechnung weg	Fc>?
diese rechnung wurde	]f<5
diese rechnung zwei	HF>a
diesem	E;LZ
diesem jahr	TKd8
diesem schreiben	<ANY
diesen	SOa8
diesen _ bitte	D?aC
diesen _ nicht	.Vf5
diesen _ zahlen	CCaB
diesen _ überweisen	GLb@
diesen abschnitt	E?aD
diesen abschnitt bitte	E?aD
diesen beitrag	WCT@
diesen beitrag nicht	;GgA
diesen betrag nicht	5X^;
diesen betrag zahlen	CCaB
diesen betrag überweisen	GLb@
diesen vertrag	JHd<
dieser	fHCE
dieser _ :	k@53
dieser _ ersetzt	G:d>
dieser _ gilt	H?VO
dieser _ ist	oL.7
dieser _ nicht	:GeC
dieser _ wurde	CaA@
dieser abrechnung	DbA@
dieser bescheid	@J_C
dieser bescheid ersetzt	G:d>
dieser bescheid gilt	H?VO
dieser betrag	XB9a
dieser gebührenbescheid	Ab??
dieser rechnung	k/L,
dieser rechnung ist	l:5A
dieser rechnung nicht	:GeC
diesmal _ sie	CNi6
diesmal müssten	CMf;
diesmal müssten sie	CMf;
diez	@FVP
diferencia	.>^Z
diferencia a	7FXY
difetto	AG@a
difference	O:MY
differenz	7B^]
differenza	G3e<
diffida	26R^
différence	4:fL
digitale	H=F_
digitale machtig	QEa6
dimissioni	H]R6
dimissioni ricevute	H]R6
dinero	N2J[
dinero _ más	G;eA
dinero de	B;iC
dinero en	>CAc
dinner	R;WK
dinner money	ZB[:
dinsdag	PB<a
dinsdag #	UG@T
dipendente	c=I1
diputación	bD<M
dir	8_EP
dirección	>?:k
dirección de	AC?f
direct	k@O9
direct _ ?	VLU@
direct _ and	FNa@
direct _ call	JNa?
direct _ cancell	EIi:
direct _ card	2NlK
direct _ customer	V;Y:
direct _ date	eNG:
direct _ does	KIq3
direct _ guarantee	DNbC
direct _ held	>NcA
direct _ instruction	OEg4
direct _ is	9JOW
direct _ of	UJ<a
direct _ payer	UDT)
direct _ please	bDL9
direct _ votre	mK66
direct _ we	8LK_
direct _ we'll	8Om=
direct _ will	]LQ<
direct _ with	>NWV
direct _ you	?NcI
direct _ your	[OY<
direct claim	cN?H
direct debit	a@TC
direct debit ?	VLU@
direct debit and	FNa@
direct debit call	JNa?
direct debit cancell	EIi:
direct debit card	2NlK
direct debit customer	V;Y:
direct debit date	eNG:
direct debit does	KIq3
direct debit guarantee	DNbC
direct debit held	>NcA
direct debit instruction	OEg4
direct debit is	9JOW
direct debit of	UJ<a
direct debit payer	UDT)
direct debit please	ZGT<
direct debit the	^N>P
direct debit we	8LK_
direct debit we'll	8Om=
direct debit will	]LQ<
direct debit with	>NWV
direct debit you	?NcI
direct debit your	dOHD
direct lsv	V@PG
direct lsv votre	eM?<
direct postfinance	h?:;
direct to	UOW?
directamente	~8.'
directamente _ la	aF@C
directamente a	l?87
directamente a la	aF@C
directamente al	h@A3
directamente la	bL?D
directamente su	aHDD
directement	~88%
directement _ l'hôpital	RKY>
directement _ votre	iKA<
directement par	gB9A
directement sur	aNL?
directement sur votre	aNL?
directement à	k>>1
directement à l'hôpital	RKY>
direction	GA@a
directiva	;W]3
directiva _ ha	AcB@
directiva le	Cf8B
directiva le ha	Cf8B
directiva no	H3kD
directly	s;<0
directo	l8G.
directo _ la	lK5:
directo sepa	]FL?
director	V?@T
direkt	m<H-
direkt _ dem	JC];
direkt _ ihrer	mI8<
direkt ab	JJ_:
direkt an	g=1F
direkt in	@Io.
direkt mit	ZCR5
direkt mit dem	JC];
direkt mit ihrer	kK7@
direktverrechnung	S?W:
direktverrechnung _ der	S?W:
direktverrechnung mit	S?W:
direktverrechnung mit der	S?W:
diretta	X8U1
diretta :	dD<@
diretta _ il	Z@<W
diretta salda	aKCB
direttamente	~-7&
direttamente _ lei	OIa@
direttamente al	e?=@
direttamente dalla	dC?<
direttamente la	aGAF
direttivo	=YPF
direttivo _ ha	?e@<
direttivo le	@i4?
direttivo le ha	@i4?
direttivo non	J4kB
diretto	W:UF
diretto _ conto	bLR:
diretto _ non	^GL;
diretto da	dIB8
diretto lsv	VH9W
diretto non	4IUV
diretto non attivo	9IQW
diretto sdd	aLBE
diretto sepa	NG]9
diretto sul	QIa9
diretto sul conto	aL[:
diritti	^4MJ
diritti _ segreteria	bFQ8
diritti d'autore	aC^9
diritti di	[9HO
diritti di segreteria	bFQ8
diritto	;=Ma
diritto allo	FE=e
diritto di	@AbI
disattivazione	EHg=
disc	GCDa
discapacidad	?Xb6
discharg	?ACg
discharg _ #	AEGe
discharge	_F7W
disconnect	:K]P
disconnection	DA>e
discount	"YYP
discount _ #	A<Db
discount of	HGb=
discount of #	HGb=
discount zero	)%|"
disculpe	8aBX
disculpe _ molestia	@EN]
disdetta	7:aT
disdetta _ dovuto	N?_H
disdetta _ mancato	J8hG
disdetta in	A;k=
disdetta per	I8l=
disdetta per mancato	J8hG
disdetta ricevuta	29Ia
disdetto	6YZ;
disdetto _ ritardo	HEa?
disdetto in	FAe:
disdetto in ritardo	HEa?
disguido	An40
dismiss	1pW,
dispatch	LaAD
dispense	?K_D
dispense _ cotisation	EVU;
dispense _ de	F?o/
dispense de	DVY5
dispense de cotisation	EVU;
dispense pas	D;aM
dispense pas de	F?o/
dispiace	GX>T
dispone _ #	HGaC
dispone de #	HGaC
disponibile	Z?=c
disponibile #	<CHh
disponible	4?@q
disposal	CAFb
disposez	@EWR
disposez _ quatorze	JJa?
disposez de quatorze	JJa?
dispositivo	M<d9
disregard	N^J?
disregard _ bill	7Cc9
disregard the	aGF:
disregard this	5BeF
disregard this bill	7Cc9
distacco	?I@e
distinti	Z==R
distinti saluti	Z==R
distribución	:BEi
district	7;;n
district council	FDEa
dit _ #	gIS2
dit _ ;	=IaQ
dit _ aan	mD66
dit _ binnen	LO>a
dit _ de	T4]P
dit _ een	>E_H
dit _ gaat	gI<F
dit _ geen	6cM,
dit _ is	WXO2
dit _ niet	1b2S
dit _ ons	IH@_
dit _ staat	7AgB
dit _ te	CG;f
dit _ u	fK5D
dit _ uw	T?A[
dit _ van	cF>E
dit _ voor	0/sA
dit _ vóór	EK@a
dit bedrag	V5H[
dit bedrag binnen	LO>a
dit bedrag gaat	gI<F
dit bedrag niet	<FP[
dit bedrag staat	7AgB
dit binnen	aJT7
dit binnen #	aJT7
dit deel	J<bB
dit deel voor	J<bB
dit gedeelte	G7f?
dit gedeelte voor	G7f?
dit in	jA=7
dit in op	bGH>
dit is	*JbC
dit is een	>E_H
dit is geen	6cM,
dit is uw	:BH^
dit jaar	b^3A
dit kwartaal	UC[1
dit kwartaal is	YCT6
dit met de	aFW5
dit met ons	IH@_
dit niet	*6Sa
dit overzicht	AeK/
dit voor	aDN9
ditta	i<=C
ditta di	aGAG
ditta non	cE=C
dividendo	ZKT6
dix	=BK^
dix ans	EE?a
dkv	UA^9
dlamini	B@Dc
dm	<Xc<
do	dD9V
do #	;E@l
do _ #	>DHd
do _ :	;JKf
do _ ;	INaA
do _ collect	aG<O
do _ currently	<FgB
do _ have	FXV<
do _ mail	_JB@
do _ pay	aa-E
do _ remit	bI82
do _ send	_@5Q
do _ thing	bNI?
do a	^KU7
do it	IJDa
do not	iM;B
do not currently	<FgB
do not have	FXV<
do not mail	_JB@
do not pay	aa-E
do not remit	bI82
do not send	_@5Q
do noth	PKc9
do so	EF?a
dob	>FJf
dob #	>FJf
dob # #	>FJf
dob _ #	>FJf
doble	<A:i
doc	@R=V
doce	K@=c
docket	=EEf
doctor	Ea0a
document	8l=E
document _ conserver	IAaA
document non	KaE9
document pour	?W>^
document à	IAaA
document à conserver	IAaA
documento	Ze?:
documento :	6c<a
documento _ #	F%h^
documento _ cobro	Gl<1
documento _ di	B_T<
documento _ es	]a=>
documento _ informativo	eG;9
documento _ no	BcBE
documento _ un	g9<?
documento _ valido	GZN;
documento _ válido	Hg<A
documento de	:b0U
documento de cobro	Gl<1
documento es	j5:<
documento es un	g9<?
documento informativo	;Pa6
documento informativo no	BcBE
documento no	SeB1
documento no es	]a=>
documento no válido	Hg<A
documento non	G^J:
documento non valido	GZN;
documento privo	B_T<
documento privo di	B_T<
documento solo	e4G9
documento ¤	CWR7
doe	X?QL
doen	b:FN
doen het	_FT3
doen we	YA:V
does	(:aV
does _ cover	DJf8
does _ pay	;Gf>
does not	(;cQ
does not cover	DJf8
does not pay	;Gf>
doesn't	1;aZ
doesn't _ this	?@[R
doesn't _ to	?Gi6
doesn't put	EAe9
doet	?GSU
doet u	@IWP
dog	@>Eb
dogana	=d=>
doganale	IaB@
doganali	CaAD
doit	=;ZS
doit _ parvenir	GKCa
doit nous	GKCa
doit nous parvenir	GJCa
doit être	A=^I
dolor	EDCa
domain	K=9f
domanda	77P_
domanda di	E=j3
domestic	?BBa
domestico	:<:k
domicile	=B;e
domicilia _ pago	OOi6
domicilia el pago	OOi6
domiciliación	O9WL
domiciliación :	HMc=
domiciliación _ #	oFS)
domiciliación _ a	@J_H
domiciliación _ adeudo	>LfC
domiciliación _ de	YCQ:
domiciliación _ en	WMT>
domiciliación _ rellenar	EIe:
domiciliación _ y	KM^@
domiciliación bancaria	pB;A
domiciliación de	>LfC
domiciliación de adeudo	>LfC
domiciliación ha	L>iA
domiciliación rellenar	KM^@
domiciliación rellenar y	KM^@
domiciliada	mFD.
domiciliado	i3Z(
domiciliado :	5Bx#
domiciliado : no	JBd4
domiciliado ;	LL3b
domiciliado _ cargo	KKa9
domiciliado _ es	cAFC
domiciliado _ la	gMM6
domiciliado _ no	JBd4
domiciliado _ pago	>MeA
domiciliado _ su	fM7G
domiciliado _ tienen	5MlC
domiciliado a	WN7^
domiciliado cargo	eFA>
domiciliado el	MJb:
domiciliado el pago	>MeA
domiciliado en	zB0.
domiciliado en es	bBGE
domiciliado en su	fM7G
domiciliado no	_FI@
domiciliado no tienen	5MlC
domiciliado se	@MSa
domiciliar	<7x*
domiciliar _ recibo	IId<
domiciliar el	EGl0
domiciliar el recibo	IId<
domiciliata	c0GH
domiciliation	c8U9
domiciliation :	Y@@U
domiciliation : oui	aIDC
domiciliation : votre	aO@N
domiciliation ?	JLa?
domiciliation ? demandez	JLa?
domiciliation _ #	oFW+
domiciliation _ :	UFT4
domiciliation _ active	i@;<
domiciliation _ demandez	JLa?
domiciliation _ le	8?i:
domiciliation _ nous	XJ?Q
domiciliation _ oui	aIDC
domiciliation _ par	3Jx(
domiciliation _ votre	aO@N
domiciliation active	tB3+
domiciliation active :	eK>>
domiciliation européenne	fF>=
domiciliation européenne active	bH@?
domiciliation le	kK<:
domiciliation le #	kK<:
domiciliation refusée	6Gq+
domiciliation refusée par	AJo*
domiciliation révoquée	6?l6
domiciliation révoquée le	8?i:
domiciliato	l4<5
domiciliazione	S4h+
domiciliazione _ attiva	aBP'
domiciliazione _ dalla	<Gi@
domiciliazione _ deve	FMaB
domiciliazione _ non	J?WN
domiciliazione _ stata	ACe@
domiciliazione attiva	h?>2
domiciliazione attiva non	UEN?
domiciliazione bancaria	a?HJ
domiciliazione bancaria attiva	gK8@
domiciliazione bancaria non	1GSW
domiciliazione e	DHk5
domiciliazione non	4Dv'
domiciliazione non attiva	7Fn/
domiciliazione non deve	FMaB
domiciliazione partirà	GKaH
domiciliazione partirà dalla	GKaH
domiciliazione è	Z@R?
domiciliazione è stata	ACe@
domicilie	>Fr1
domicilie _ cuota	BLc=
domicilie _ recibo	FIaD
domicilie su	@Ig:
domicilie su cuota	BLc=
domicilie sus	FId>
domicilio	17-t
domicilié	V(aF
domiciliée	cHC@
domiciliër	k<V/
domiciliër :	iEC7
domiciliër _ #	tAI*
domiciliër _ de	aLF@
domiciliër _ door	?KbE
domiciliër _ geweigerd	HNk8
domiciliër _ het	PI]:
domiciliër _ niet	bKC>
domiciliër _ op	HA3e
domiciliër _ stopgezet	@GDa
domiciliër gelieve	ZKZ<
domiciliër geweigerd	?KbE
domiciliër geweigerd door	?KbE
domiciliër is	YO>]
domiciliër op	nE>7
domiciliër op #	iF??
domiciliër stopgezet	6=hS
domiciliër uitvoer	gF>;
domiciliër werd	=HNZ
domiciliër werd geweigerd	HNk8
domiciliër werd stopgezet	@GDa
domiciliër wordt	hE@@
dominio	BA=e
domizilierung	f7Y3
don	/N1j
don _ nature	CdD:
don _ no	IU>W
don en	CdD:
don en nature	CdD:
don julián	GaV6
don't	VF/h
don't _ a	YH>Y
don't _ by	<GWS
don't _ it	Cb<O
don't _ this	EcAA
don't _ to	aAOC
don't pay	4j<O
don't pay by	<GWS
don't pay it	Dc>C
don't pay this	FcC9
don't send	^JR;
donación	;j5:
donación _ especie	Gc@<
donación en	Gc@<
donación en especie	Gc@<
donat	8q8/
donat _ the	HcG;
donat to	HcG;
donat to the	HcG;
donativo	AcB:
donc	3H]T
donc facturé	G>f;
donc rien	7eBP
donderdag	RD?V
donderdag #	RD?V
done	YT,J
done #	;DFl
done _ #	<EGi
donne _ à	JSW?
donne lieu	JSW?
donne lieu à	JSW?
donné	R7;[
donné sont	9J@e
dons	BcB=
dont	f@*_
dont quittance	nL0;
door _ #	0t2@
door _ :	-Ir3
door _ bank	4IjD
door _ de	YV1X
door _ te	M:Fa
door _ verhuurder	ZJS<
door _ verzekeraar	LB<_
door _ we	MF^<
door _ werkgever	bG>A
door _ zorgverzekeraar	CHh3
door _ ¤	WIS;
door de	lK0D
door dus	GaGB
door en	XM^9
door factuur	EjC6
door factuur #	EjC6
door het	UVV.
door maar	OF]:
door nota	HcG>
door nota #	HcG>
door ons	:CQa
door patiënt	d?S"
door patiënt ¤	UIT=
door u te	O;PR
door uw	J@^H
door uw bank	4IhG
door uw verzekeraar	?D>c
door uw zorgverzekeraar	CHh3
door verzekeraar	O>QP
door ¤	@BBe
door ¤ #	@BBe
doorgehaald	3x3(
doorlopend	gB:6
doorlopende	J>b>
doorlopende _ :	UDT=
doorlopende _ sepa	3FjA
doorlopende machtig	G@c6
doorlopende machtig :	UDT=
doorlopende machtig sepa	3FjA
dopo	:Nf=
dopo _ #	@5j:
dopo _ consegna	JMc=
dopo _ del	PJW<
dopo _ pagamento	[=V0
dopo _ suo	KGX@
dopo il	NaS"
dopo il pagamento	[=V0
dopo il suo	KGX@
dopo l'utilizzo	PJW<
dopo l'utilizzo del	PJW<
dopo la	=PZK
dopo la consegna	JMc=
doppelt	;y,(
doppelt _ bitte	Cj97
doppelt ausgestellt	GaB@
doppelt ausgestellt bitte	GaB@
doppelt berechnet	Fc?;
doppelt verschickt	Id?;
doppia	7p37
doppione	6qP(
doreen	=FBf
dort	8GT^
dorthin	>;^L
dos	-ZFa
dos cuota	DDdE
dos mese	AG;f
dos plazo	_Ba1
dos vece	;i5>
dossier	QfG;
dossier #	779q
dossier # #	ACFd
dossier :	==8m
dossier _ #	7:=q
dossier _ au	==e<
dossier _ recouvrement	WBX8
dossier clos	eO;6
dossier de	T;c0
dossier de recouvrement	WBX8
dossier en	_CF>
dossier est	bA=E
dossier gesloten	Dd@;
dossier offert	D>h7
dossier transmi	>>d<
dossiernummer	FA?c
dott	@>>h
dott ssa	B@?f
douane	@i:?
double	7t36
double emploi	=fB:
douze	E;]M
douze mois	Q<MT
dovuta	=N[F
dovuta _ intero	?8jC
dovuta per	?8iJ
dovuta per intero	?8jC
dovute	HAf9
dovuto	KZW6
dovuto : euro	W)]5
dovuto : ¤	.=Ma
dovuto _ #	/#x.
dovuto _ euro	W)]5
dovuto _ zero	Wf+D
dovuto _ ¤	/=Mb
dovuto dal	fEA=
dovuto per	?:]P
dovuto ¤	F[],
dovuto ¤ #	/#x.
dovuto ¤ zero	Wf+D
down	75XZ
down _ #	@LCd
down _ the	:;j>
down _ time	aMEC
down and	H@YP
down as	INe>
down for	BKDa
download	GHaB
doña	B=Kc
doña marta	PL]:
dpa	d=T4
dpto	<:<f
dr	M>1f
dr med	C@Fa
draft	f_X%
draft #	UH]=
draft # #	UH]=
draft _ #	dFc-
draft _ not	f=B<
draft customer	iB<7
draft do	f=B<
draft do not	f=B<
draft not	Bk>2
draft of	FGaD
draft on	iLG7
draft on #	eMI<
dragen	BUZ:
drauf	8j5?
draw	Y>JO
drawn	d?9F
drawn _ #	?J[R
drawn _ the	jLB6
drawn _ your	?ONb
drawn from	jF,?
drawn from the	jLB6
drawn from your	?ONb
drawn on	;GaW
drei	7@Ke
drei jahre	JL:f
drei monate	JM>b
drei raten	6GdA
drie	N;.m
drie _ ¤	@MGb
drie keer	=LCd
drie keer ¤	@MGb
drie maanden	?E7k
drie termijnen	fE:G
drinkwater	@<[W
drip	BGEb
dritte	;DZO
drive	EE@e
driver	25eV
driver :	9@7k
driver _ collect	:Hk5
driver to	27v(
driver to collect	:Hk5
driver's	bGAA
driver's _ has	bHB=
driver's insurer	bHB=
driver's insurer has	bHB=
droit _ à	7>dN
droit d'auteur	XIZ<
droit d'inscription	ePM+
droit de	?E@c
drop	>8YX
drop _ the	THb>
drop in	FHbB
drop in the	GId@
dropp	1PZY
dry	B9Ch
dt	?F?h
dt #	@HBh
du	?LP]
du #	KeQ@
du # #	5C[[
du # :	C;TS
du # au	D@^H
du # décembre	DF<i
du # e	Hc>?
du # février	4a<[
du # janvier	a4U>
du # juin	=Rd5
du # mars	S]T8
du # novembre	EY5[
du _ #	2?Xb
du _ :	O.^?
du _ a	7HeN
du _ ci	TFY<
du _ de	M:QU
du _ die	GNn4
du _ décembre	DF<i
du _ e	Gb=@
du _ février	4a<[
du _ janvier	a4U>
du _ juin	=Rd5
du _ mars	S]T8
du _ novembre	EY5[
du _ précédent	<Lf?
du _ public	aBDN
du _ sera	]?c+
du _ vous	^H<O
du _ à	=<h<
du bureau	@@_H
du chantier	BGGa
du client	0F|,
du compte	]EZ6
du compteur	D=aM
du judo	aGFB
du loyer	NE^7
du lundi	GICa
du matin	LCAa
du mois	_AR<
du mois de	XKO>
du mois précédent	<Lf?
du moulin	CE@c
du musst	aKCC
du paiement	A@_H
du patient	>ABd
du patient :	AMu*
du port	BHBc
du présent	JH>a
du rhône	bBJ7
du solde	DHh9
du syndicat	IK@]
du talon	CHh9
du tier	cL<B
du total	><h=
du trésor	aBDN
du trésor public	aBDN
du val	@B;h
du vieux	ECCa
du véhicule	EDf=
dubbel	2wF&
dubbel _ deze	Fc9F
dubbel gefactureerd	?j@6
dubbel verstuurd	EPV4
dubbele	>WSA
duches	CCBc
duda	A@;e
due # april	:L0y
due # february	5JAn
due # jan	bI0C
due # january	AL?p
due # july	HFe;
due # march	9L>o
due # september	INAb
due :	Y:ZA
due : #	O;d=
due : ¤	,AVV
due _ #	7EX[
due _ :	+ZHa
due _ april	:L0y
due _ as	^LI?
due _ completion	GLa?
due _ credit	W@U;
due _ february	2F?r
due _ jan	aI/C
due _ january	@L?q
due _ july	HFe;
due _ march	9L>o
due _ may	H@aJ
due _ payment	cJ4a
due _ september	INAb
due _ week	LOa@
due _ you	]5W=
due _ zero	v8B"
due _ ¤	#8Gi
due after	a?L>
due after credit	W@U;
due amount	FJ<c
due at	@Je@
due at the	CMaC
due by	AHAk
due by #	BHDg
due date	JHDc
due date #	5LHq
due date :	.LFx
due date as	^LI?
due dt	FKBa
due from	X:^7
due from you	X:^7
due in	AI@c
due jan	aMBC
due jan #	aMBC
due january	:NGi
due january #	:NGi
due june	CMCa
due june #	CMCa
due may	FLd>
due may #	FLd>
due on	,JPb
due on #	2F>o
due on completion	GLa?
due on receipt	JFa=
due par	GJd:
due rate	:Ek;
due to	VdE3
due today	49Db
due volte	9j=E
due within	MK9f
due within #	MK9f
due ¤	T:JU
due ¤ #	">Tg
due ¤ zero	v8B"
dues	YA6Y
dunmore	@CBc
duplicaat	+Wl"
duplicaat _ uw	<j4<
duplicaat _ verzoek	J6hF
duplicaat op	C2k=
duplicaat op verzoek	J6hF
duplicaat voor	:o-;
duplicaat voor uw	<j4<
duplicado	5fV0
duplicado :	AaE8
duplicado _ a	G<aA
duplicado _ factura	E:j5
duplicado _ recibo	>Dl4
duplicado a	EHa;
duplicado de	A4_Q
duplicado de factura	E:j5
duplicado de recibo	IEh8
duplicado del	@L_E
duplicado del recibo	@L_E
duplicata	*Ii?
duplicata _ facture	CBi4
duplicata _ impayée	JI_:
duplicata _ non	IBb>
duplicata _ pas	4Ea1
duplicata _ vos	Bk58
duplicata de	CCg5
duplicata de facture	CCg5
duplicata facture	C<o(
duplicata facture impayée	JI_:
duplicata facture non	IBc=
duplicata l'original	?CUT
duplicata ne	4Ea1
duplicata ne pas	4Ea1
duplicata pour	=p16
duplicata pour vos	Bk58
duplicate	*ln"
duplicate _ your	?g6=
duplicate bill	9^P:
duplicate for	<i3<
duplicate for your	?g6=
duplicate of	?hN1
duplicate original	D=aN
duplicato	%Xs%
duplicato _ bolletta	C?cA
duplicato _ il	4Eg4
duplicato _ non	D<e;
duplicato _ uso	<l2@
duplicato ad	>f;@
duplicato ad uso	>f;@
duplicato di	ICaF
duplicato l'originale	A>g7
duplicato richiesto	4,q3
duplicidad	4t84
duplikat	7ee+
duplikat für	<j6@
dura	?<:j
durante	:B8l
durante #	CJ>b
durata	;A;i
durata _ contratto	GG@a
durata del	GG@a
durata del contratto	GG@a
durata di	CMCb
durch	pP;4
durch _ #	<q.9
durch _ guthaben	V:Q=
durch _ mieter	_EE>
durch _ nr	Ec?>
durch _ rechnung	Eb>H
durch _ versicherung	@CQW
durch _ vom	]g.4
durch den	S+]G
durch den mieter	_EE>
durch die rechnung	Eb>H
durch ihr	a6K9
durch ihr guthaben	V:Q=
durch ihre	YM5Z
durch ihre versicherung	@CQW
durch rechnung	>r.4
durch rechnung #	Am2:
durch rechnung nr	Ec?>
durch überweisung	U7d(
durchgeführt	aBJ7
durchschlag	?j;7
durchschlag für	?j;7
during	SJ9a
during the	TK9_
durée	:=Ua
dus	UVR=
dus _ #	6KR_
dus _ over	aC6W
dus _ u	@Kk9
dus doe	^J@K
dus niet	wA.6
dus niet over	eI6G
dus nog	CFb@
dus zelf	;ASW
duty	X8.c
duty _ #	aB=J
duty ¤	aB=J
duty ¤ #	aB=J
dwangbevel	984l
dà	GEc=
dès	G1Ka
dès #	GE6f
dès _ de	B:f<
dès _ prochaine	<HaG
dès la	;HXY
dès la prochaine	<HaG
dès réception	A?TW
dès réception de	DCaA
débit	l>T.
débit _ #	cF1E
débit _ :	NBb:
débit _ compte	bJ?B
débit _ dpa	hJ8<
débit _ le	kC:9
débit _ votre	aIK?
débit a	OHa@
débit de	aIIA
débit de votre	aIK?
débit direct	X;AN
débit du	bJ?B
débit du compte	bJ?B
débit préautorisé	R<g1
débit préautorisé :	CCc>
débit préautorisé dpa	hJ8<
débit préautorisé le	aL?E
débit prévu	gC>;
débite	aJH@
débiter	7AaJ
débiter _ compte	?I_K
débiter votre	?I_K
débiter votre compte	?I_K
débiteron	aJH@
débiteron _ compte	aJH@
débiteron votre	aJH@
débiteron votre compte	aJH@
débiteur	U;MM
débiteur :	^A:G
débiteur _ #	9Ei=
débiteur de	DCc;
débiteur de #	9Ei=
débito	u)a"
débito _ !	@MaF
débito _ :	W:LO
débito _ dado	C?bJ
débito _ no	h>7B
débito _ por	CGaG
débito _ rechazado	AEaC
débito _ vto	aL8I
débito _ y	>Ie@
débito automático	a1]2
débito automático !	@MaF
débito automático :	W:LO
débito automático dado	C?bJ
débito automático no	h>7B
débito automático vto	aL8I
débito automático y	>Ie@
débito en	dAU6
débito rechazado	CGaG
débito rechazado por	CGaG
débité	~?9"
débité :	o<>1
débité _ #	q;B-
débité _ de	cIAD
débité _ la	fI9E
débité _ votre	bFI>
débité de	oC;:
débité de #	fJ<E
débité de la	eJ;F
débité de votre	bFI>
débité le	cDO8
débité le #	cDO8
débité sur	bEE@
débitée	z3J"
débitée _ #	^DR3
débitée _ le	jJ:9
débitée de	oF29
débitée de #	mF2<
débitée le	?Ih9
débitée le #	?Ih9
débitée à	bF=C
débutera	FNe=
débutera à	GObB
déc	4BFm
décembre	5?3~
décembre #	;H5u
décembre _ #	EKCa
décembre _ la	GHd=
décembre nous	Hd8B
décennale	CBCa
déchet	AECb
décision	=_a0
décision de	CaB?
décision du	KYX@
déclarez	;K9g
décommandé	=8_O
décompte	:DDk
déduction	/9t6
déduction :	@J_C
déduction : #	@J_C
déduction _ #	@J_C
déduction _ votre	?Md?
déduction de	8@l<
déduction de votre	?Md?
déduire	8Co1
déduire :	:Di5
déduit	a)p%
déduit :	6Ln:
déduit : #	6Ln:
déduit _ #	0Kq5
déduit _ dû	JDaI
déduit _ la	7>m4
déduit _ reste	LDg?
déduit _ à	LEa6
déduit de	Z4f-
déduit de la	7>m4
déduit il	LDg?
déduit il reste	LDg?
déduit net	DEl5
déduit net à	DEl5
déduit reste	TD]8
déduit reste dû	JDaI
déduit solde	W?W?
déduit solde à	=MaH
déduite	V1aD
déduite _ à	9Ni;
déduite de	g???
déduite reste	9Gl7
déduite reste à	9Ni;
défaut	84Ub
défaut _ paiement	E;t/
défaut de	D:q8
défaut de paiement	E;t/
définitif	99gA
définitive	IFaB
défunt _ #	7MYY
dégrèvement	.qi"
dégrèvement _ vous	4jFH
dégrèvement partiel	JKd=
dégrèvement total	0~"'
dégrèvement total vous	4jFH
déjà	B.dO
déjà _ #	AEaD
déjà _ :	0Jp3
déjà _ ?	>@XV
déjà _ cette	[=QB
déjà _ zero	3Fm?
déjà déduite	a<X4
déjà payé	68jH
déjà prélevé	RGX>
déjà réglé	aBL@
déjà réglé cette	EEaL
déjà réglé zero	3Fm?
déjà versé	@Gj6
déjà versé #	AGi7
délai	5FEh
délai _ paiement	FH<c
délai cotisation	KWP?
délai de	AF;g
délai de paiement	FH<c
démarche _ nécessaire	jI9<
démarche n'est	nF56
démarche n'est nécessaire	jI9<
démission	DWZ9
démission datant	DWZ9
dépannage	T@[:
départ	0aLR
départ #	AF>d
département	h?@3
dépen	h,a"
dépen nous	]@T;
déplacement	?e9E
déposer	FL8h
déposer votre	HOBa
dépôt	T6TN
dépôt _ garantie	X:RG
dépôt de	X:OK
dépôt de garantie	X:RG
désactivé	BKaC
désignation	F<Ba
désormai	7Bk?
détacher	HDp-
détruire	Fe?=
día #	gHW)
día # ;	ONX?
día # se	HNd?
día _ #	?KP^
día _ ;	ONX?
día _ la	=MYQ
día _ que	dIC;
día _ sus	ME]2
día de	BCaK
día de la	>NaN
día del	bL8L
día en	LEa7
día en sus	ME]2
días	:<Qa
días _ #	DM=e
días _ de	LN@a
días _ factura	KN9g
días _ para	JEf<
días _ se	KHBa
días _ sin	J<k4
días a	GN>c
días de	AJ5k
días fecha	KN9g
días fecha factura	KN9g
días natural	@DG_
días natural para	JEf<
días natural se	NN9g
días para	JK=b
días se	FHh7
días sin	@Ek4
días y	KIb@
dû	L6TT
dû #	+<v;
dû # ¤	+<v;
dû :	VSa3
dû : #	"9lD
dû : chf	EBf5
dû : néant	f]/6
dû : zero	mA69
dû _ #	"8r@
dû _ chf	EBf5
dû _ le	ABe<
dû _ néant	f]/6
dû _ zero	oA3?
dû _ ¤	e=R1
dû chf	TMc9
dû en	=F_E
dû le	:C;g
dû le #	AI=d
dû par	=Ak5
dû par le	ABe<
dû zero	uE.1
dû zero ¤	uE.1
dürfen	?B7i
e	:CKk
e #	<E9p
e # jan	JO>c
e _ #	C=XQ
e _ :	3Q4m
e _ a	0FeE
e _ da	7Vd8
e _ dalla	FX>X
e _ de	YH@R
e _ il	<aKK
e _ jan	JO>c
e _ la	:>p@
e _ le	]ST5
e _ non	F>l2
e _ sanzione	GMc1
e _ scusiamo	DXW@
e _ sur	aC?M
e a	6Bm7
e a #	DDj6
e bank	@H^I
e chieda	JHaA
e ci scusiamo	DXW@
e del	IJAb
e del #	IJAb
e genoeg	bNAA
e geïncasseerd	bL<E
e i	ZI<U
e i #	[J?Q
e il	<AAg
e imposte	?C@e
e la	EU[<
e la sanzione	GMc1
e le	EGFa
e mail	:_DM
e mensualité	YOV@
e onorari	]BU3
e poi	UFa;
e poi la	FHaF
e può	KFc=
e rate	LGf<
e saldo	t9,-
e se	MI=d
e semestre	BIBc
e sostituisce	EJ]:
e sostituisce il	EbAF
e sostituisce la	H+s@
e spese	AB@d
e termijn	2LFp
e transfer	@M@c
e v	DCIe
e va	?ETU
e versement	AE=h
e échéance	b@V5
e échéance le	b@V5
each	[?PK
each _ the	BMGa
each _ to	DI>d
each _ you	_K?Q
each and	?L_I
each month	aIDF
each on	CPEa
ean	C>=l
earlier	8>l8
early	=:eC
early _ charge	D@l3
early termination	E@f8
early termination charge	E@f8
earning	OL_<
earning order	TLY=
easiest	HNd<
easiest _ to	HNd<
easiest way	HNd<
easiest way to	HNd<
east	FEIa
easy	8?Ra
eau	G;5h
eaux	==Cf
eaux du	BBAb
ebill	d,m"
ebill :	K@g1
ebill : paiement	ZLM;
ebill _ aktiv	_H<E
ebill _ freigegeben	VG]9
ebill _ lsv	GOaB
ebill _ paiement	ZLM;
ebill _ sie	DLaA
ebill dauerfreigabe	_H<E
ebill dauerfreigabe aktiv	_H<E
ebill oder	GOaB
ebill oder lsv	GOaB
ec _ bezahlt	iM8;
ec karte bezahlt	iM8;
ecco	@E;e
echte	INX5
echte factuur	KI[8
economiche	CBIb
ed	CDAc
edificio	8??l
education	a<N<
een	&@Lt
een _ die	MHa@
een _ en	EgE<
een _ factuur	EWP0
een _ is	<CXV
een _ jaar	ZKa;
een _ kunt	LIt(
een _ met	?W:a
een _ nota	IGd7
een _ op	FEBa
een _ overboek	VDb7
een _ reken	=_>O
een _ tot	F6h:
een _ van	G=SX
een _ voor	@HPX
een _ wordt	=I^Q
een aanman	KL;e
een achterstand	>JZK
een achterstand van	>JZK
een afbetalingsplan	GF?a
een bedrag	?LdB
een besluit	NIa@
een bezwaarschrift	EEl3
een deel	7GRV
een deel van	<Fj5
een domiciliër	IMc>
een dwangbevel	IGAa
een heel	ZKa;
een heel jaar	ZKa;
een incassobureau	KI=a
een jaar	QI=a
een kopie	?CQU
een kopie van	FGm0
een kwitantie	;Di:
een machtig	3Bv4
een nieuwe	9n5B
een nieuwe reken	BeD9
een openstaande	EGe8
een overzicht	FTa6
een overzicht van	FTa6
een periodieke	VDb7
een periodieke overboek	VDb7
een reken	A2l;
een tego	h=:A
een tego van	h=:A
een tweede	M;eE
eenpersoonskamer	65Tb
eens	FA9j
eens met	HDCa
eenvoudig	@Fd;
eenvoudig _ ideal	@Fd;
eenvoudig via	@Fd;
eenvoudig via ideal	@Fd;
eerder	@;ZO
eerst	KBd=
eerst _ #	XMZ:
eerst _ de	SJY?
eerst _ op	GG_@
eerst af	JF_?
eerst af op	GG_@
eerst de	LNc=
eerst zelf	>K]K
eerste	S-:e
eerste _ #	]C2T
eerste _ ontvangen	=Ij2
eerste afschrijv	dLB<
eerste halfjaar	HD<a
eerste herinner	>?=e
eerste op	jJ?<
eerste op #	kJ@8
eerste termijn	4FfG
eerste termijn ontvangen	=Ij2
eerstvolgende	fGX1
efectivo	X+ZG
efectivo _ #	eA?5
efectivo _ tarjeta	<M8f
efectivo el	bEAA
efectivo el #	cED;
efectivo o	<HWX
efecto	5|C*
efecto _ #	HEdE
efecto _ liquidación	HbF>
efecto _ sanción	IaAD
efecto la	Eh>8
efecto la liquidación	HbF>
efecto la sanción	IaAD
efecto no	Gd=?
efectuado	gC^0
efectuar	EHj3
effectif	JL?a
effective	ALCd
effectuer	]DO@
effectué	BId9
effet	?Xb:
effet _ #	DIc@
effet le	EJc>
effet le #	EJc>
effetto	<iC:
effettuare	Oa=Q
effettuare _ pagamento	<dBM
effettuato	lA88
effettui	XY;G
eft	i57O
ehrenmitgli	>p8.
eigen	6Mg>
eigen _ #	;D^G
eigen _ door	8IJ]
eigen _ wlz	_K?G
eigen administratie	=aN;
eigen bijdrage	M8]C
eigen bijdrage wlz	_K?G
eigen reken	1Bp7
eigen risico	@7eF
eigen risico #	;D^G
eigen risico door	8IJ]
eigen risico van	NJa>
eigenaar	98a_
eigenanteil	I4XS
eigenanteil #	>A:g
eigenanteil # ¤	?A:f
eigenanteil _ #	<Jj9
eigenanteil _ abzug	BIj7
eigenanteil _ ¤	[>7a
eigenanteil beträgt	=Kf=
eigenanteil beträgt #	=Kf=
eigenanteil nach	BIj7
eigenanteil nach abzug	BIj7
eigenanteil von	<Dh9
eigendom	/F[S
eigene	eE:=
eigentum	>BRS
eight	=;8m
ein	H6[U
ein _ auf	;aKC
ein _ befreit	GEc<
ein _ für	RMg5
ein _ gegen	LHi4
ein _ lastschriftmandat	YI7a
ein _ liegt	9CZK
ein _ mandat	QI_=
ein _ nicht	fJ:O
ein _ von	?@Na
ein bitte	dDS2
ein bitte nicht	fJ;A
ein die	ADl3
ein erlagschein	VHZ:
ein guthaben	7aUA
ein mandat	NOf:
ein sepa lastschriftmandat	YI7a
ein sepa mandat	QI_=
ein wird	FE;b
einbehalt	s4>2
einbehalt _ gehalt	>FOX
einbehalt _ gehaltsabrechnung	aCCA
einbehalt vom	c>@I
einbehalt vom gehalt	>FOX
einbehalt über	l;?3
einbehalt über gehaltsabrechnung	aCCA
einbehalten	~&/"
einbehalten :	eD><
einbehalten : #	eD><
einbehalten _ #	a@I8
eind	e?6M
eind _ de	eHC9
eind van	dHA?
eind van de	eHC9
eindafreken	TCe;
eindafreken _ #	@I]Q
einde	BC>e
eindigend	aCM<
eindigend _ #	aCM<
eindigend op	aCM<
eindigend op #	aCM<
eindigt	HH7c
eindigt _ #	XJ:V
eindigt op	XJ:V
eindigt op #	XJ:V
eine	:OST
eine _ abrechnung	@XTD
eine _ der	=;x)
eine _ des	G?e@
eine _ für	A8eC
eine _ ist	UX<X
eine _ lastschriftmandat	DGa>
eine _ mit	DGaE
eine _ rechnung	W_:C
eine _ von	,;aO
eine eigene	eE:=
eine einzugsermächtigung	BLe?
eine kopie	>1w+
eine kündigung	AA>d
eine monat	HI6j
eine nachzahlung	0A_N
eine nachzahlung von	0A_N
eine neue	Bf<B
eine neue rechnung	Hb>F
eine quittung	@LaE
eine sepa	DGa>
eine sepa lastschriftmandat	DGa>
eine verrechnung	?Gj5
eine verrechnung der	DLa>
eine verrechnung mit	EHb=
eine zahlung	VWT5
eine zahlung ist	]Y:J
einem	??YO
einen _ der	FIaA
einen _ erteilt	cH?=
einen _ von	CBf<
einen einziehungsauftrag	aHF=
einen einziehungsauftrag erteilt	bH@>
einen teil der	FIaA
einer	73Pa
einer summe	DL=e
einfacher	7L^U
eingang	HR1f
eingang _ #	e:P7
eingang von	^;T6
eingang von #	^;T6
eingegangen _ #	MG9X
eingegangen am	MG9X
eingegangen am #	MG9X
eingegangen die	C^]1
eingeht	;:_O
eingelangt	=8Ya
eingeleitet	78^Q
eingelöst	V<]7
eingelöst rest	W?Y<
eingelöster	TLS<
eingelöster _ :	TLS<
eingelöster gutschein	TLS<
eingelöster gutschein :	TLS<
eingereicht	bB@B
eingestellt	7r33
eingestellt das	BaFC
eingezogen	jCF=
einhebung	_Z?8
einheit	<ACe
einheit #	=CHi
einkauf	EF?a
einkommensteuer	<8:m
einkünfte	;?Ae
einmal	[H,e
einreichung	GGd@
eins	HH@^
einschließlich	bA2W
einschreiben	<<=j
einspruch	.Jg@
einspruch _ abgewiesen	A;d@
einspruch _ die	C@RS
einspruch ist	JH;e
einspruch wird	;^HN
einspruch wurde	A;d@
einspruch wurde abgewiesen	A;d@
einwände	@EOW
einzahlung	F:aG
einzahlungsschein	HL?d
einzahlungsschein _ bei	?GAd
einzahlungsschein liegt	?GAd
einzahlungsschein liegt bei	?GAd
einzel	B@Ee
einziehungsauftrag	t,a"
einziehungsauftrag _ haben	bH@>
einziehungsauftrag _ vor	g=9A
einziehungsauftrag erloschen	1:k8
einziehungsauftrag erteilt	bH@>
einziehungsauftrag erteilt haben	bH@>
einziehungsauftrag liegt	g=9A
einziehungsauftrag liegt vor	g=9A
einziehungsauftrag von	fL9=
einziehungsauftrag vorhanden	TJX@
einzug	o8G7
einzug _ #	VA7U
einzug am	qG;/
einzug am #	aKHA
einzug per	aJEA
einzug von	ELa?
einzug zum	gFB7
einzug zum #	bHF<
einzugsermächtigung	D9l0
einzugsermächtigung _ nicht	>Jm1
einzugsermächtigung _ vor	cI>>
einzugsermächtigung _ wir	QLW9
einzugsermächtigung liegt vor	cI>>
einzuzahlen	5UPP
einzuziehen	SH_3
ejecutivo	H40s
ejemplar	KeV/
ejemplar _ el	<Jh1
ejemplar _ la	>6UR
ejemplar para	-Xa6
ejemplar para el	?0n5
ejemplar para la	>6UR
ejemplo	9r7)
ejemplo _ recibo	CfA4
ejemplo de	;s.+
ejemplo de recibo	CfA4
ejercicio	>G[U
el #	ZN:U
el # %	19eJ
el # de	cP*S
el _ #	[M:R
el _ %	19eJ
el _ :	0CaK
el _ ;	BFcA
el _ a	k5IA
el _ abona	6Dg?
el _ al	@FAb
el _ ante	<=aO
el _ asume	^;T5
el _ automático	ADj7
el _ cierra	5CCj
el _ como	b@BK
el _ completo	_BW7
el _ con	EGgA
el _ corre	:Lh@
el _ cuando	2Em>
el _ cubrió	a:S5
el _ debe	GLd:
el _ deberá	FMaD
el _ del	aK>M
el _ devuelto	dAF3
el _ domiciliado	0Lq?
el _ durante	HJ9a
el _ día	XFa:
el _ el	jR5>
el _ en	?>[R
el _ es	WA4a
el _ está	=K[M
el _ ha	@e==
el _ la	EJh5
el _ le	;fM6
el _ lo	NcY*
el _ mayo	5Hj;
el _ me	?CbI
el _ mes	;Fi;
el _ mínimo	EBo,
el _ no	bDFI
el _ nos	?>aN
el _ paga	aBP)
el _ para	:YRM
el _ pero	GCe9
el _ que	L;H]
el _ queda	a:[@
el _ quedará	4HbS
el _ recibo	]RN5
el _ sale	aHG4
el _ se	_?<Y
el _ será	T=TM
el _ sigue	CBg;
el _ su	JGgA
el _ tendrá	OOi6
el _ total	UHc(
el _ una	CAf>
el _ ya	T9WK
el _ íntegro	aD:Y
el abono	W>WA
el abono a	GBaA
el administrador	@A?c
el agua	@=T^
el alquiler	]IQ?
el alumno	eFF8
el ampa	a7a*
el anticipo	e:S1
el anticipo cubrió	a:S5
el archivo	J_@G
el ascensor	=?>f
el asegurado	HCf7
el ayuntamiento	bYE+
el ayuntamiento asume	^;T5
el banco	M@]G
el banco a	aLBB
el banco como	gB=?
el banco el	mHA1
el banco en	[JR;
el banco me	?Dh=
el banco nos	;>_P
el bizum	IEaC
el bizum no	KHf7
el bono	<GMX
el cargo	Iaa"
el cargo de	HGe;
el cargo por	Cf>4
el casero	>i@1
el cliente	:W]1
el cliente no	8]N;
el cobro de	G]=S
el comedor	XBX.
el comedor de	]EQ4
el comprobante	-=mE
el concepto	GF;c
el conductor	RDW=
el consumo	aY=?
el contrato se	IH?b
el contribuyente	G>b?
el coste	bC>@
el curso lo	IGa:
el de	0Mr5
el de mayo	5Hj;
el depósito	YFS>
el depósito que	ELaC
el desatasco	TGZ7
el descuento	T2p(
el descuento por	@9m5
el detalle	CD@b
el deudor	CJd>
el dinero	;GAf
el dispositivo	=<l:
el dividendo	ZKT6
el débito	?Hf9
el débito automático	@Je:
el día	iG>A
el día #	jHA7
el día de	>NaN
el empleado	^DJ;
el equipo	;C>f
el expediente	Q_?I
el expediente queda	aFa<
el huésp	QB[<
el impago	F?bC
el importe	^;c)
el importe completo	ZIV;
el importe de	W>[0
el importe en	@JaH
el importe se	aFN=
el importe total	YRW*
el ingreso	BH=f
el justificante	=JXT
el justificante de	=Mg:
el juzgado	aFK>
el lune	WF@T
el mes	AHcC
el mismo	DEaF
el mismo día	FHb@
el paciente	;;u'
el pago	H@^I
el pago ?	KMa=
el pago con	GI|"
el pago de	M=k2
el pago mínimo	EBo,
el pago no	>LcG
el pago por	b<?L
el pago tendrá	OOi6
el plazo	=CEc
el plazo se	HI;e
el portal	?DAd
el precio de	Da?E
el presente	Cc?C
el presupuesto	:8Za
el principal	FDe:
el procedimiento	>@YM
el procedimiento de	FEb>
el propietario	Qa=;
el próximo	TBb5
el próximo recibo	ZES<
el que	XHO>
el recargo	AIcF
el recargo pero	KEa>
el recibo a	hI6F
el recibo de	Z[9Q
el recibo del	SAa=
el recibo devuelto	dAF3
el recibo domiciliado	0Lq?
el recibo lo	gG>8
el recibo por	a?;U
el recibo se	?BaP
el recurso	B>o0
el reembolso	>E[M
el reembolso a	FLaB
el reglamento	DDBa
el repartidor	a>F7
el resto	?BZU
el resto del	TFT:
el resto lo	@NZO
el saldo	UOX.
el saldo de	@YNB
el seguro	L8f;
el seguro de	XE[3
el seguro del	aH;K
el sello	F@c=
el servicio	DD9f
el sábado	=F>f
el sábado #	=F>f
el taller	:^KG
el titular	aCP3
el torneo	ESX<
el torneo se	ESX<
el total de	aOJ@
el trabajo	KaA?
el tránsito	H>n5
el usuario	HId8
el vencimiento	KL?a
el último	cCN:
el último día	aL>L
el último mes	EFb?
electric	;:<n
electricidad	9:6k
electricity	78Di
electricity bill	<?>e
electronic	BLg:
electrónica	9>7k
electrónica _ #	BL8a
electrónica n	GU;]
electrónica n #	GU;]
elektriciteit	@@=f
elektrizitätsabgabe	@>Be
elektro	??Bd
elemento	:=Dm
elena	8:;m
elettrica	<A_[
elettrico	=Cp0
elettronica	GDaE
elettronica _ a	LKi5
elettronica _ saldare	MM]?
elettronica da	MM]?
elettronica da saldare	MM]?
elettronico	Z@@S
eliminata	7p23
elk	;FAd
elkaar	:ESW
elke	e:CJ
elke maand	mL=6
ella's	XL]>
ella's _ on	XL]>
ella's swimm	XL]>
ella's swimm on	XL]>
elle	72Md
elle _ jamai	N?PT
elle _ prélevée	aPK?
elle _ à	=F^Q
elle est	?EYY
elle est à	=F^Q
elle vous	>IfB
ello	aJ=N
elphin	ACDe
els	^FY5
else	6IdJ
else _ pay	BNb@
else _ use	AMc?
else please	ALd?
eltern	Q=aH
elternbeitrag	Z8FR
elvira	DDDa
eléctrica	ECGb
eléctrico	=FAa
em	ABBb
email	B?UT
embargo _ su	YIS7
embargo de su	YIS7
embrague	>?Be
emergency	==>k
emessa	1XSM
emessa _ #	>?Fc
emessa _ errore	Bk:<
emessa il	<=Ch
emessa il #	>?Fc
emessa per	Bk:<
emessa per errore	Bk:<
emesso _ #	V??U
emesso il	8BDk
emesso il #	:DGi
emesso in	=?d@
emil	<:=o
emisión	7A@m
emisión :	=MGg
emisión : #	=MGg
emisión _ #	=MGg
emisora	8<Na
emisora #	:=O^
emissione	1aWA
emissione :	EJ@c
emissione : #	EJ@c
emissione _ #	CH?e
emitida	7]4W
emitida _ #	;Y:_
emitida _ error	Ie?9
emitida el	Ba;X
emitida el #	Ba;X
emitida por	Ie?9
emitida por error	Ie?9
emitido _ #	V<HM
emitido por	Ee<?
emitió	Cf?A
emitió _ error	Ce@A
emitió por	Ce@A
emitió por error	Ce@A
empaste	?AEg
empfangsschein	44[S
empfänger	<UMO
emplacement	X@@W
empleado	^DJ;
emploi	=fB:
employer	n:I1
employer _ longer	@GOY
employer _ this	fF>@
employer has	dGF6
employer no	@GOY
employer no longer	@GOY
employer pays	gH;=
employer pays this	dJ>C
employer settl	aJ?I
employer settl this	aJ?I
employer's	HLa;
employeur	g>O'
employeur _ la	aJEA
employeur ne	ADbB
employeur vous	<MeI
empresa	j6P.
empresa _ de	9HaR
empresa _ la	aJN>
empresa _ no	=EfF
empresa le	W>TD
empresa no	6Hk?
empresa paga	[KK@
empresa paga la	AOaJ
empresa ya	ZAN=
empresa ya no	=EfF
emprunté	CGJa
emprunté _ #	CGJa
emprunté le	CGJa
emprunté le #	CGJa
en # #	HH7a
en # el	eM<F
en # rechazada	9Fj:
en _ #	p6#S
en _ :	S:PN
en _ ;	?L]P
en _ a	f1:Q
en _ al	aFF9
en _ alquiler	ZJX6
en _ ante	;MaL
en _ app	BF@b
en _ avant	@Dl7
en _ brief	?aIE
en _ ce	UKY;
en _ compte	Ge:P
en _ concepto	GF;c
en _ cpas	VFV3
en _ cuota	dEE9
en _ d'année	<<aL
en _ daarna	JNaD
en _ december	@KKc
en _ desde	<2Dh
en _ deze	a[<6
en _ días	CBaE
en _ een	E4aJ
en _ el	nA;9
en _ empresa	CGaI
en _ en	RE^@
en _ es	fH>;
en _ esta	HY=]
en _ este	5Ds7
en _ factura	R7NU
en _ faveur	?7]M
en _ fecha	_M:X
en _ fois	Y?>a
en _ hem	@LcB
en _ j	YKP=
en _ junta	AKBc
en _ juzgado	cK>C
en _ la	S<ZE
en _ le	H=aK
en _ merci	=Gq-
en _ met	U=o3
en _ ne	Ha_=
en _ niet	=I]R
en _ no	8[SF
en _ nu	Gb@?
en _ o	:GWS
en _ oficina	4>aO
en _ op	cC>=
en _ ou	@MPW
en _ oxxo	JJ?a
en _ pague	<?h?
en _ par	M<VL
en _ plan	VIS>
en _ plazo	VDd9
en _ rechazada	9Fj:
en _ recibamo	BHd:
en _ recibo	T_E7
en _ refusée	AJCa
en _ siguiente	;Nm7
en _ sin	=c?A
en _ sur	2l78
en _ tarjeta	T@NL
en _ tienda	CD<c
en _ totalidad	RZO.
en _ u	:ZOP
en _ un	IJ?_
en _ uw	<6i:
en _ valeur	?j@4
en _ van	9;:l
en _ vece	@C=f
en _ voluntario	HLe;
en _ voor	4FfM
en _ worden	E<_T
en _ y	CK7i
en _ zijn	VF@X
en _ ¤	B_T;
en _ à	fFP)
en attente	(Zd)
en attente de	7aR1
en beneficio	aFI<
en betaal	><o8
en betaal met	F=l8
en caja	d4Z/
en cas	::ZR
en cas de	=<YP
en caso de	DGaE
en charge	X:QI
en charge cpas	VFV3
en charge en	cF:H
en charge la	XKQ6
en charge par	F;UT
en charge refusée	AJCa
en charge à	nI;-
en compte	KMaC
en cour	_4MH
en cour d'année	<<aL
en cualquier	?@SW
en cualquier oficina	JNa@
en cualquier oxxo	JJ?a
en cuanto	BHd:
en cuanto recibamo	BHd:
en cuenta	rTH)
en cuenta #	jLD4
en cuenta :	fLA=
en cuenta el	fHQ5
en cuenta es	aIEA
en cuenta esta	HY=]
en cuenta este	5Ds7
en cuenta la	]DQ?
en dan	CM?d
en de	5U/n
en demeure	9:TQ
en demeure de	FI:g
en deux	HH>b
en deux fois	KM@a
en deze	=Y_4
en deze brief	AaP4
en die	FG=c
en dient	AIcC
en dos	a<IH
en dos plazo	_Ba1
en déduction	:?h>
en efectivo	d3^/
en efectivo el	cED;
en efectivo o	DJj.
en el	=6Gm
en el alquiler	ZJX6
en el banco	2DYT
en el concepto	GF;c
en el juzgado	cK>C
en enero	aD?I
en es	mBB7
en es #	mBB7
en especie	Gc@<
en espèc	e>P<
en espèc j	YKP=
en este	=<k=
en garantía	ZSN+
en garantía sin	=c?A
en geen	La1W
en het	AE?b
en hoeft	Xa=;
en hoeft deze	T]=;
en julio	:Mf>
en junta	<aAH
en kunt	HaF=
en la app	BF@b
en la factura	^=W8
en la fecha	_M:X
en la junta	AKBc
en la oficina	:AgD
en la tarjeta	jE<G
en la web	[K@R
en ligne	N>aB
en ligne de	dNA7
en ligne par	FMe9
en los próximo	XK>W
en línea	GCBa
en mano	THX;
en mayo	HH^?
en met	MC@^
en met #	+I8y
en metálico	jC@6
en moet	<;cE
en nature	CdD:
en notre	.7_O
en notre faveur	.7_O
en nuestra	8?^S
en nómina	o:@-
en ordre	aD7E
en otro	?d?;
en pago	iC<5
en papel	@4Cj
en período	HLe;
en período voluntario	HLe;
en place merci	ZNT?
en prélèvement	K@d3
en quatre	WH>V
en recepción	]>BR
en recouvrement	@c8J
en rede	WDW<
en rede de	WDW<
en règlement	W9Q9
en règlement de	W9Q9
en signant	EKe=
en signant ce	EKe=
en souffrance	:=SY
en su	UOZ/
en su cuenta	^?W/
en su plan	VIS>
en su tarjeta	C@ZU
en su totalidad	RZO.
en sus	KBc-
en sus pago	ME]2
en suspenso	@LYT
en tenir	Ge:P
en tenir compte	Ge:P
en tienda	5IHf
en tienda de	;JTY
en totalité	ReL#
en totalité par	gF6C
en tres	TH6f
en troi	KC6k
en troi fois	OE:e
en tu	hK?@
en u	5IiA
en un	=FJ_
en une	aK<P
en une fois	bK>L
en ventanilla	O9b9
en ventanilla o	ALb@
en vermeld	HKa@
en vermeld het	HKa@
en vervalt	@a>M
en voor	J=YO
en vraagt	GNf9
en worden	E_J8
en wordt	5IJf
en ¤	8M^U
en ¤ #	8M^U
encaissement	e8Z"
encaissement _ #	^KJ=
encaissement le	^KJ=
encaissement le #	^KJ=
encaisseron	[I@M
encaisseron #	dI@=
encaissé	s%L+
encaissé _ #	a=8G
encaissé dossier	m626
encaissé le	a=8G
encaissé le #	a=8G
encaissée	]%c-
enclos	B8>k
encore	+6Y^
encore #	@AaC
encore # ¤	CCj7
encore _ domiciliation	JLa?
encore _ place	NNa@
encore _ ¤	CCj7
encore de	JKd<
encore de domiciliation	JLa?
encore en	NNa@
encore en place	NNa@
encore à	6H_Q
encuentra	nF-R
end	H@?f
end _ the	aJW@
end of the	aJW@
endbetrag	2^GH
endbetrag zero	>l3;
ende	Y<HT
ende der	a?DP
ende januar	MM@_
ended	2^l-
ended # april	FHFa
ended _ #	?IcA
ended _ april	FHFa
ended _ month	LGh6
endet	@A;h
endete	22o7
endete _ #	22o7
endete am	22o7
endete am #	22o7
ending # :	AL;f
ending # and	MI^?
ending # declin	ACl)
ending # on	S]:C
ending # was	:IaR
ending _ #	aH]3
ending _ :	AL;f
ending _ and	MI^?
ending _ declin	ACl)
ending _ on	S]:C
ending _ was	:IaR
ending in	]I_.
ending in #	]I_.
ends	2?@q
ends #	?F<h
ends _ #	?IId
ends on	=FDg
ends on #	?IId
endziffern	SGZ?
endziffern #	SGZ?
ene	K>JW
ene #	RA:S
ene # #	>EHh
ene _ #	>EHh
energia	;:7n
energia _ #	FD?c
energie	;8Gi
energiebelast	77bG
energy	62Jk
energía	<>;h
enero	M=Ea
enero #	6B:o
enero _ #	NC8]
enero _ el	RE@V
enero a	ALKb
enero de	OG;]
enero de #	OG;]
enero el	JNe<
enero se	dND>
enero y	KH?a
enfant	>W7[
enfant :	<:Bj
enforcement	>F<i
engineer	Z6;X
engineer ltd	fJ:;
english	=@=g
enkel	JW=a
enough	F?UW
enough for	:GdB
enpav	FDBa
enpav #	FDBa
enpav # %	FDBa
enpav _ %	FDBa
enregistré	P5a:
enregistré _ ce	RET>
enregistré aprè	JK]@
enregistré pour	RET>
enregistré pour ce	RET>
enregistrée	SkF"
enregistrée _ #	Y[<=
enregistrée _ expiré	@Nh<
enregistrée a	SL[;
enregistrée a expiré	@Nh<
enregistrée dans	]^;C
enregistrée expirée	=@fD
enregistrée le	Y[<=
enregistrée le #	Y[<=
enroll	L7_C
enroll _ autopay	R@c4
enroll in	V9a<
enroll in autopay	R@c4
enroll today	ELd<
enrollment	8HcK
ensuite	D7=i
entbindet	KGg6
ente	A9:j
ente creditore	D?@d
enter	BJFe
entera	aCG>
entfallen	H>^L
entfällt	5la3
enthalten	U/d<
enthalten _ an	WGS@
enthalten rechnung	WGS@
enthalten rechnung an	WGS@
enthaltene	3A5o
entidad	K2UV
entidad _ el	aI?F
entidad atenderá	aI?F
entidad atenderá el	aI?F
entidad colaboradora	;9]M
entire	H]<L
entire balance	H]=K
entitlement _ #	EHHa
entièrement	cD8N
entlassung	O>OX
entlassung #	BHIb
entnommen	q4,2
entonc	?<MZ
entonc no	ABBa
entrada	4>8q
entrada de	BEGa
entrance	EECa
entrate	9C^V
entraîne	A?Cd
entre	8?aR
entre _ #	8LGj
entre el	8LGj
entre el #	8LGj
entre temp	MBaG
entrega :	8N=j
entrega _ cuenta	VGZ;
entrega a	VGZ;
entrega a cuenta	VGZ;
entrega de	THZ8
entregada _ #	<L^P
entregado	C>g@
entregado #	[C-N
entregado # :	iG2;
entregado :	aL>G
entregado : #	aL>G
entregado _ #	RG8S
entregado _ :	iG2;
entregar en	KM^@
entregue	cHB?
entreprise	PEa=
entreprise _ paie	PEa=
entretien	B??d
entri	@GId
entrichten	4>aN
entrichtet	i9Q7
entro	0=Sf
entro #	?DPY
entro _ #	-CZY
entro _ scadenza	KHh8
entro il	'A^W
entro il #	'DaT
entro la	?Cn3
entro la scadenza	KHh8
entro venerdì #	IMCa
entry	=O@c
entry fee	Gb3b
entschieden	?AeM
entstehen	UZ.V
entstehen _ keine	JaE?
entstehen _ kosten	]U8<
entstehen ihnen keine	JaE?
entstehen keine	]U8<
entstehen keine kosten	]U8<
entwurf	6y1,
entwurf _ nicht	Ff;9
entwurf noch	Ek57
entwurf noch nicht	Ff;9
envelope	:@7l
enviado	?eQ4
enviado por	9n2A
enviamo	:QaM
enviamo la	<=dH
enviaremo	7aO<
environmental	9:>f
envoi	3H9j
envoyer	iCJ2
envoyer _ chèque	cH=D
envoyer de	fF:B
envoyer de chèque	cH=D
envoyez	@Ap0
envoyez la	HGe;
envoyé	<Y8_
envoyée	@Ub,
envoyée _ erreur	A[R5
envoyée _ votre	IAf8
envoyée par	A[R5
envoyée par erreur	A[R5
envoyée à	IAf8
envoyée à votre	IAf8
envíeno	0Ho9
envío	1^ST
envío _ ¤	8?i9
envío zero	8?i9
envío zero ¤	8?i9
equal	PJ4e
equipo	9C:i
equivoqué	EgB5
equivoqué _ cliente	EgB5
equivoqué de	EgB5
equivoqué de cliente	EgB5
er	ON7c
er _ #	OE:a
er _ :	;MDb
er _ au	DJEa
er _ de	cL=C
er _ einen	IDb>
er _ geen	aQI,
er _ niet	i_*;
er _ nog	EcKH
er _ omkijken	DJaB
er _ ¤	.AoG
er avril	eHE>
er blijft	JEc5
er blijft niet	iG3D
er février	VG9V
er février #	XI7R
er geen	RI]=
er geen omkijken	DJaB
er is	aDOA
er is niet	:WQ?
er janvier	@JFd
er juillet	DKEa
er karte	a>T3
er komt	J_F@
er mai	EL<e
er nog	?KaI
er op	aJ6Q
er op de	eL=>
er staan	?KZK
er staat	dL2F
er staat niet	fO45
er trimestre	>LBe
er trimestre #	BMDa
er versement	;LJg
er zijn	<[JU
era	,a7a
era per	=^>K
eredi	W>JU
erelid	Ea>@
erelid _ van	Ea>@
erelid vrijgesteld	Ea>@
erelid vrijgesteld van	Ea>@
erf	CCFe
erf #	CCFe
erfolgt	x/5F
erfolgt _ #	_L@P
erfolgt _ mit	aLAD
erfolgt am	bME@
erfolgt am #	bME@
erfolgt automatisch	aL@F
erfolgt direkt	aLAD
erfolgt direkt mit	aLAD
erfolgt erst	CIa@
erfolgt per	_IB?
erforderlich	aRI0
ergibt	V;NQ
ergibt _ für	ZCV:
ergibt sich	V;NQ
ergibt sich für	ZCV:
erhalt	FI9f
erhalten	dGJ=
erhalten #	XC)X
erhalten :	PB8c
erhalten : #	a@=R
erhalten _ #	o>7C
erhalten _ :	*HjK
erhalten _ bitte	BMc>
erhalten _ nach	=Ik4
erhalten _ neue	La?D
erhalten am	CHl'
erhalten eine	La?D
erhalten eine neue	La?D
erhalten rest	?Jb>
erhalten sie nach	=Ik4
erhoben werden	KKaA
erhält	UEc3
erhöht	7]FJ
erhöht beförderungsentgelt	9]PD
erinnerung	=<.q
erlagschein	W>Y@
erlagschein _ bei	AHe7
erlagschein liegt	AHe7
erlagschein liegt bei	AHe7
erlassen	*|d"
erlassen die	I6l7
erlauben	PB<a
erlauben uns	VF@S
erledigt	lZ5&
erloschen	*Sr*
erloschen _ überweisen	KKh:
erloschen bitte	KKh:
erloschen bitte überweisen	KKh:
erläuterungen	A<Dd
ermächtige	CKc?
ermächtige die	FKb@
ermächtigung	XGV>
erneuert	:9Ag
erneute	?j5C
erogazione	<j66
erogazione liberale	<j66
errato	FHb:
errato _ non	FHb:
erreichbar	H@Ac
erreur	4w3A
erreur _ de	GaED
erreur _ votre	H8bJ
erreur de	;b:Z
erreur merci	GaED
erreur merci de	GaED
erreur à votre	H8bJ
error	-w?6
error _ disregard	GaDA
error _ la	FcC>
error _ lectura	F=f7
error de	F=f7
error de lectura	F=f7
error en	GZO;
error no	Ce?@
error please	Gf?:
error puede	L^F@
error rogamo	K_D@
errore	9lP,
errore _ prega	N]J?
errore si	N]J?
errore si prega	N]J?
ersatz	42k9
ersetzt	)Sr+
ersetzt _ #	@3gB
ersetzt _ bescheid	G:d>
ersetzt _ rechnung	=]a/
ersetzt _ vom	GGa@
ersetzt den	G:d>
ersetzt den bescheid	G:d>
ersetzt die	C4p5
ersetzt die rechnung	F8g>
ersetzt durch	0|".
ersetzt durch rechnung	@p05
ersetzt rechnung	B7^K
ersetzt rechnung #	B7^K
ersetzt unsere	E<dD
ersetzt unsere rechnung	I>aG
erst	8;t:
erst _ #	EAc?
erst _ der	AGe=
erst _ wenn	CHe<
erst ab	@Hg=
erst ab der	EHi4
erst nach	BIaB
erstatten	A>PU
erstattet	CYU@
erstattet _ die	GGeA
erstattet ihnen	>;n7
erstattet ihnen die	GGeA
erstattet sie	aBE8
erstattung	7EcA
erstattung _ ihre	@CQW
erstattung durch	?BCb
erstattung durch ihre	@CQW
erstbeitrag	EKf5
erste	UD;]
erste _ :	9N;i
erste abbuchung	eI@<
erste miete	9N;i
erste miete :	9N;i
erste rechnung	HXP@
erstellt	6SDa
ersten	AG?f
erstmal	bLH=
erstmal am	aMJ?
ersuchen	BKCa
erteilen	7HhE
erteilen _ uns	<Jh<
erteilen sie	<Jh<
erteilen sie uns	<Jh<
erteilt	^M>P
erteilt _ buchen	QMY;
erteilt haben	]HO:
erteilt haben buchen	?NdA
erteiltem	;JI]
erteilter	NJZ>
erteilung	DGa>
erteilung _ sepa	DGa>
erteilung eine	DGa>
erteilung eine sepa	DGa>
erwarten	@LCb
erzwingungshaft	LK@_
erzwingungshaft _ werden	LK@_
erzwingungshaft angeordnet	LK@_
erzwingungshaft angeordnet werden	LK@_
es	XG=a
es #	d<Q:
es # #	[E3M
es _ #	P>UO
es _ :	>LYU
es _ ab	DIAa
es _ als	I@MY
es _ cobro	=aW4
es _ como	E>QY
es _ de	>f:T
es _ dem	FLc?
es _ der	>0_S
es _ ein	SJZ>
es _ factura	;e9R
es _ ihnen	JaE?
es _ informativo	Ne8>
es _ justificante	g9<?
es _ keine	jI->
es _ nicht	yL"6
es _ noch	%<x2
es _ nur	I@aE
es _ para	O:a3
es _ sie	@H?d
es _ ¤	?Cg@
es automático	[;X6
es bestehen	^9S1
es besteht	HJh3
es bitte	G?Ja
es bitte als	I@MY
es bleiben	?Md>
es bleiben #	?Md>
es bleibt	g@A>
es bleibt nicht	mA1I
es de	J=Bb
es de #	0FRb
es el	K@YU
es entstehen	9k?7
es entstehen ihnen	JaE?
es fehlen	3<dG
es fehlen #	5?aO
es gilt	8SVK
es gilt der	>0]U
es ihnen	aF>L
es ist	mE<<
es ist keine	^H=B
es ist nicht	nR.6
es liegt	KI9e
es mit	FLc?
es mit dem	FLc?
es necesario	ab2>
es solo	Zd04
es solo informativo	Ig:A
es suya	AOaJ
es suya :	AOaJ
es un	Y[H:
es un cobro	IbA<
es un justificante	g9<?
es una	F_9M
es una factura	Fm=8
es verbleibt	XGX=
es válida	EZO:
es válido	]?6a
esa	EGAd
esa fecha	EGAd
esame	?Q]7
esaurito	5<l5
esclusa	9Fi7
escluso	8BcS
escolaridad	8?aa
escompte	"&v?
escompte _ accordé	JEe:
escompte n'est	JEe:
escompte n'est accordé	JEe:
escompte zero	%)z(
escrito	JL>c
escritura	<=Bi
escritura de	<=Bi
escrow	Z;PE
escrow account	XFN:
escuela	Z97Y
escuela de	Z@:U
ese	9>6n
ese _ se	ELaK
esecutivo	A?9l
esecutivo _ #	BGGa
esecuzione	?^:J
eseguita	d@6G
eseguito	5KDl
eseguito _ #	K;2j
eseguito il	Y<5a
eseguito il #	Y<5a
esempio	>g;8
esempio _ bolletta	>g;8
esempio di	>g;8
esempio di bolletta	>g;8
esente	Oik"
esente ticket	m+F4
esente zero	02n8
esenti	BCi7
esenzione	P8]F
esigibile	4%}I
esonero	B[M=
esonero _ :	B[M=
especial	BaN2
especie	Gc@<
espera	<CVW
espèc	i;O;
espèc #	_G=F
espèc _ #	pA94
espèc _ comptoir	RI_3
espèc _ de	@L_B
espèc _ guichet	FNBa
espèc _ mott	YKP=
espèc au comptoir	RI_3
espèc au guichet	FNBa
espèc j	YKP=
espèc j mott	YKP=
essensgeld	[:GR
essensgeld _ vom	bIB<
essensgeld september	SG^5
essere	38cN
essere _ in	LJe:
essere pagato	HKh8
est _ #	>G9h
est _ au	O<4k
est _ dans	_L<S
est _ de	K7a@
est _ depui	BHBa
est _ directement	iKA<
est _ en	@>Qa
est _ et	gF1R
est _ jour	iI98
est _ jusqu'au	aJD@
est _ l'indemnité	CWZ;
est _ la	7WaE
est _ le	)3j^
est _ objet	Df?;
est _ par	TaI(
est _ parvenu	aGI:
est _ payer	]?](
est _ pour	P4WP
est _ régler	<Ii<
est _ sans	@]V8
est _ sur	dJE9
est _ verser	@IH^
est _ votre	9CO^
est _ vous	DCe>
est _ à	=SWJ
est acceptée	Ec9C
est annulé	AjE/
est annulée	1?aO
est bien parvenu	aGI:
est calculée	FJ?a
est couvert	hC9=
est créditeur	i<9G
est de #	EKAa
est donc	>Jj7
est débiteur	9Ej7
est débiteur de	9Ej7
est débitée	lF?0
est déjà	UG6V
est désormai	8EgE
est dû	@HXO
est dû en	@IVO
est expirée	;Fh;
est facturée	G>l2
est fermée	CHCa
est le	>@^P
est maintenu	F5SV
est ouvert	GC<f
est parti	;[AY
est passé	fI<;
est payé	<a=T
est pour	7Hg>
est pour vous	7Hg>
est prélevée	gI>?
est rejetée	D8g;
est resté	AIe9
est revenu	BJaA
est réglée	fL?A
est résilié	LFaB
est sans	AaHB
est sans objet	Df?;
est soldé	h@8>
est soldée	a?7W
est suspendue	<FVR
est transmise	C?aE
est un	ag-B
est une	G4bO
est versé	DAd?
est à	@9_Q
est à jour	iI98
est à la	:Le@
est à payer	8@s3
est à régler	<Ii<
est à verser	@IH^
est à votre	:DQZ
esta	Z]F;
esta _ :	aGS1
esta _ a	DFaK
esta _ anula	F@cF
esta _ aún	>=j8
esta _ como	DD=c
esta _ de	XTM4
esta _ directamente	bG?C
esta _ el	<>dL
esta _ en	?G5k
esta _ está	bJ?J
esta _ ha	IbCH
esta _ la	bGI8
esta _ no	9NJ]
esta _ para	E7cE
esta _ sustituye	><i>
esta _ ya	cZ7:
esta boleta	W<a4
esta boleta ya	cF<D
esta carta	<T@c
esta carta de	AWW8
esta consulta	;aN4
esta cuenta	>fG8
esta deuda	FM[=
esta factura	eGFH
esta factura :	aGS1
esta factura anula	F@cF
esta factura está	bJ?J
esta factura ha	IbCH
esta factura no	:6Oa
esta factura se	fI1P
esta factura sustituye	><i>
esta parte	F7e?
esta parte para	F7e?
esta vez	<QZG
establish	IKAa
estacionar	CF>f
estacionar en	CF>f
estado	SRa0
estado :	TW]"
estado : anulada	Ae<J
estado : cancelada	^S45
estado _ anulada	Ae<J
estado _ cancelada	^S45
estado _ cuenta	69Bh
estado _ la	a?F:
estado _ recibo	[CM:
estado de	T2Ab
estado de cuenta	69Bh
estado de la	a?F:
estado del	UfC2
estado del recibo	[CM:
estancia _ cargo	MK_2
estancia a	MK_2
estancia a cargo	MK_2
estar	<F7h
estar _ el	?G7k
estat	B?De
estate _ no	Ab@?
estate has	aAT;
estate of	EABe
estatu	@WAZ
este	U]S1
este _ :	NA7e
este _ ;	kA;2
este _ a	D;VY
este _ ante	KLa?
este _ anula	D@aE
este _ de	_>EL
este _ es	aa/6
este _ fue	Oa<@
este _ la	<HQX
este _ le	ABdA
este _ no	77gN
este _ por	9gH2
este _ se	kN9@
este _ ya	@e8N
este aviso	,Xn1
este comprobante	LaEC
este cupón	DHcA
este documento	n6@B
este documento es	j5:<
este documento no	ZRM5
este extracto	aLO@
este importe	KXV0
este mes no	cHK>
este papel	>k3>
este periodo	CZ:S
este páguelo	;MbL
este recibo	UYQ"
este recibo a	HA]@
este recibo anula	D@aE
este recibo fue	Oa<@
este recibo no	B>aS
este recibo se	dP?C
este trimestre	a>I5
esterilización	O=Dd
estg	HJ>b
estg :	HJ>b
estg : #	HJ>b
estg _ #	HJ>b
estima	HV_4
estimada	7KaH
estimada _ :	HBBg
estimada sra	F?Bb
estimado	7a5b
estimado :	JZT>
estimado _ #	9=a_
estimado _ :	H[;W
estimado cliente	FACa
estimado socio	[AU:
estimado socio :	[AU:
estimat	1=]S
estimat bill	GQd6
estimat tax	F?;h
estimate	5lN7
estimate for	BS;^
estimate of	EOd:
estimate only	DeC<
estimée	;Xb2
estingue	5BYW
estinto	N^Q;
estinto addebito	=?e?
esto	[j:0
esto _ es	KcF=
esto es	^a<7
esto no	KcF=
esto no es	KcF=
estrato	=D?h
estrato #	=D?h
estratto	7KAc
estratto conto	:WTS
estudiante	DBIa
estudio	@;=i
está	Y<Z@
está _ corriente	]CP&
está _ el	0A[^
está _ pagado	eO@=
está al	[BU%
está al corriente	]CP&
está cobrada	UBS<
está domiciliada	aKGF
está en	TI7]
está pagada	aIL9
está pagado	bDJ/
están	S0]:
están abonada	RAX9
estándar	BICb
esté	]F?Q
et #	EC:j
et _ #	XE<V
et _ avenu	EcA;
et _ avenue	Gc@G
et _ bientôt	CI>a
et _ celui	K>aH
et _ de	VV@Q
et _ dossier	aC:L
et _ la	U7h;
et _ le	;FaN
et _ les	BIi8
et _ par	Je;H
et _ pensez	CCk5
et _ reconnaissance	AAj:
et _ un	KLi0
et _ une	GZU7
et _ à	1NnH
et charg	bJ>A
et de	:8Am
et gagnez	?JVQ
et gagnez #	>KE_
et joignez	LLf9
et la	[5HO
et le	YT@K
et le dossier	aC:L
et les	RG>]
et ne	HCg=
et non	;qB2
et non avenu	EcA;
et non avenue	Gc@G
et non une	GZU7
et nous	RD9a
et peinture	=DAf
et remplace	G2v:
et remplace celui	K>aH
et remplace la	H7q;
et remplacée	LaCI
et remplacée par	LaCI
et sans	B>Ba
et se	=MYV
et signer	ANe>
et votre	?IZR
et vous	Ya9D
et à bientôt	CI>a
eu	8f?J
eu lieu	9g@B
euer	FDCa
eur	@HQY
eur #	9Hu;
eur # by	EMJa
eur :	aJ<M
eur : #	<LEg
eur _ #	c8-J
eur _ am	=L8h
eur _ bei	XJR=
eur _ bis	CL4m
eur _ by	EMJa
eur _ plus	IJi7
eur _ wir	dY;2
eur _ zahlen	EMDa
eur _ zum	EMCc
eur au	IJi7
eur au plus	IJi7
eur fällig	9J5m
eur fällig am	=L8h
eur le	aJBB
eur le #	aJBB
eur tag	XJR=
eur tag bei	XJR=
eur zahlbar	IO6j
eur zahlbar bis	JO7i
eur zero	sE,C
eur zu	EMEa
eur zum	lG:5
eure	D@Ad
euren	aF?G
euro	IBFa
euro #	3@;u
euro :	=[AR
euro : #	BJDd
euro _ #	bD5J
euro _ il	@[BR
euro _ paga	@IaA
euro _ wir	aMG@
euro bij	FAd<
euro bitte	FMc>
euro che	LbH8
euro da	@E9g
euro in	XKW>
euro non	@c>F
euro voor	WL_6
européenne	fF>=
européenne active	bH@?
even	<4O^
even _ ?	@JaK
even _ you	NOc=
even if	LJk5
even if the	MJd<
even if you	NOc=
evening	@EDe
event	ELHa
every	@CWa
everybody	DDEa
everyone	4EjE
everyone _ please	ALd?
everyone else	5Im<
everyone else please	ALd?
everyth	GJ:i
evita	L>e?
evita el	L>e?
evite	9BV]
exam	6=Ik
examen	:3XQ
examination	<??h
example	279r
except	[F@S
exception	LF@a
exces	T;A]
exces _ by	=JYK
exces payable	=JYK
exces payable by	=JYK
excluido	7=n2
excluido de	7=n2
excursión	GV?T
excus	@l80
executor	6hI6
exemplaar	5t6,
exemplaire	Ep.5
exemplaire _ conserver	?d>?
exemplaire pour	YX?@
exemplaire à	:^:K
exemplaire à conserver	?d>?
exemple	?i95
exemple _ facture	?i95
exemple de	?i95
exemple de facture	?i95
exempt	-aX;
exempt _ n	9fA:
exempt clas	9fA:
exempt clas n	9fA:
exempt from	9aa8
exemption	6<Ua
exención	?>h9
exención denegada	C?e<
exento	+sQ+
exento _ cuota	EaB@
exento de	:jK4
exento de cuota	EaB@
exercice	==<m
exercice #	EIBe
exhaust	0@r5
exige	:CQV
exige _ la	DBg:
exigibl	FcF=
exigible	6Im:
exigible _ #	X;:O
exigible au	:ICg
exigible le	R2,[
exigible le #	Z>?K
exigirá	H^9T
exime	<9k8
exime del	EAc@
exit	2DU]
exonération	DVa:
exonéré	%vW%
exonéré _ droit	=_M=
exonéré des	=_M=
exonéré des droit	=_M=
expect	@KHa
expediente	Ai2C
expediente #	@<Gh
expediente _ #	C@De
expediente _ cerrado	aFa<
expediente queda	aFa<
expediente queda cerrado	aFa<
expediente sancionador	?f?;
expens	a@NE
expens cover	]FR6
expensa	F@Nd
expir	"9]i
expir #	:FfB
expir # #	;Ff?
expir _ #	2FbT
expir and	HIa?
expir on	>LEc
expir on #	>LFb
expire	?I9f
expiry	BHAb
expiré	ALl5
expirée	(4~(
expirée _ #	@Ig<
explain	=[?Y
expte	<DGe
expte #	<DGe
expédition	>L[L
expédition _ réception	DCaA
expédition dès	B:f;
expédition dès réception	DCaA
expédié	;Ih6
extension	>C?d
extinguida	Wa=7
extinguida por	Wa=7
extornado	6r;1
extornado #	6m=3
extornado # #	6m=3
extornado _ #	6m=3
extourne	*~-"
extourné	.x4,
extournée	.~5"
extournée _ #	2p93
extournée le	2p93
extournée le #	2p93
extra	"5j]
extra _ op	HHc<
extra bijdrage	BDDa
extraction	EEJc
extrait	8C9n
extraordinaria	?A?c
exécutoire	<?PZ
exécutoire _ #	CGLa
exécutoire le	@FKd
exécutoire le #	CGLa
f	<KSX
f #	8SYO
f # a	[e;8
f # da	DFj3
f :	a@U;
f _ #	@QK[
f _ a	[e;8
f _ da	>Do0
f cfa	FJEa
fa #	?VIV
fa # #	?VIV
fa _ #	?VIV
fabbri	DADc
fabio	A>Ce
fabrieksgarantie	W?V;
fabrieksgarantie _ gaat	W?V;
fabrieksgarantie reken	W?V;
fabrieksgarantie reken gaat	W?V;
fac	9r;1
fac simile	9r;1
faccia	Z;PE
faccia bonifici	lB5;
faccia il	QGU=
faccia il bonifico	QGU=
faccia un	AJaM
faccia un bonifico	AJaM
facciamo	LMd>
facciamo _ in	LMd>
facciamo addebiti	LMd>
facciamo addebiti in	LMd>
faccio	CeB:
face	?BFa
fach	EEDa
fachada	@DE^
facsimile	4t9.
factor	98bO
factur	<FbO
factura #	%@Ar
factura # #	5HL_
factura :	eAM*
factura _ #	?V+f
factura _ :	7;_O
factura _ a	GLc4
factura _ abono	8x1%
factura _ cargo	Q8Z3
factura _ con	n;43
factura _ de	N2l0
factura _ del	:[a=
factura _ domiciliada	bL?I
factura _ el	97gB
factura _ en	Ai9<
factura _ está	TF[?
factura _ gracia	]FH?
factura _ ha	eI;H
factura _ la	TBa3
factura _ no	YX9;
factura _ paga	aN?K
factura _ pagó	O=_8
factura _ por	:m=:
factura _ que	>]T=
factura _ r	Ki7H
factura _ sido	IbCH
factura _ sigue	FCc?
factura _ sin	Gc=F
factura _ total	EFi:
factura _ º	Id>=
factura a	DeJ>
factura a #	4e.T
factura a cargo	Q8Z3
factura al	kA5?
factura anterior	'?|3
factura anterior gracia	6IhK
factura anula	F@cF
factura anulada	Up"5
factura anulada no	^K9C
factura cancelada	k874
factura de	Od*T
factura de abono	8x1%
factura definitiva	::n1
factura del	A_<M
factura del #	A_<M
factura electrónica	=:9g
factura en	;DQa
factura en el	KI?_
factura es	WCQ=
factura está	eI=G
factura está domiciliada	bL?I
factura ha	IbCH
factura ha sido	IbCH
factura la paga	aN?K
factura le	C^L;
factura n	BW:T
factura n º	Id>=
factura no	9=Ua
factura no está	HGaA
factura no se	9HiH
factura pagada	kEC+
factura pagadera	-=s/
factura pagadera el	-=s/
factura pendiente	IDa@
factura por	5@f0
factura proforma	9}"0
factura proforma no	@cAE
factura proforma sin	Jb?H
factura que	>ZKL
factura que sigue	FCc?
factura rectificativa	4a]%
factura rectificativa :	HDe;
factura rectificativa por	:q5<
factura rectificativa r	Ki7H
factura rectificativa total	EFi:
factura saldada	r>-2
factura se ha	eI;H
factura se pagó	O=_8
factura siguiente	C@UQ
factura sin	H^L?
factura sustituye	><i>
factura sustituye a	><i>
facturado	]C.[
facturado a	hE::
facturatie	CZ<R
facturation	7OD]
facture #	)B.x
facture # #	;TF[
facture # du	A?Ef
facture :	R:>a
facture ?	8@ZR
facture _ #	=K4n
facture _ :	>AM_
facture _ acquittée	09o8
facture _ annulée	4n@C
facture _ de	>>gI
facture _ du	@>Df
facture _ due	AIl7
facture _ en	iI6?
facture _ est	cF<H
facture _ et	EEp2
facture _ forma	>n98
facture _ impayée	>Bk2
facture _ la	;@h9
facture _ le	@bZ7
facture _ merci	3Jn?
facture _ ne	Ua>I
facture _ nous	?L^O
facture _ nouveau	K>cI
facture _ objet	IaD=
facture _ par	]d?*
facture _ pas	IMd5
facture _ payer	E9l8
facture _ payée	hC<9
facture _ prélevée	aIFA
facture _ réglée	bLGB
facture _ sans	FcH?
facture _ soldée	P<]O
facture _ votre	aCJ7
facture _ vous	ID_>
facture _ à	O8]D
facture _ été	GXT<
facture a	FaR;
facture a été	GXT<
facture acquittée	~;%"
facture adressée	k>63
facture annule	JCbG
facture annule et	JCbG
facture annulée	6x4-
facture annulée ne	?fCN
facture au	;@9h
facture ci	=DaP
facture d'acompte	?B?b
facture d'avoir	:n30
facture d'eau	Ge=>
facture de	:6][
facture de #	MJ8e
facture du	/U<d
facture du #	0V8d
facture définitive	IFaB
facture est annulée	4n@C
facture est à	AIaG
facture estimée	;Xb2
facture fa	J[L>
facture fa #	J[L>
facture impayée	JI_:
facture merci	V;OR
facture merci de	>>gI
facture n'est	JDg5
facture n'est pas	JDg5
facture non	+5sB
facture non acquittée	09o8
facture non soldée	?B^P
facture payable par	TFb6
facture payée	_@FF
facture payée par	a@?I
facture pro	>n98
facture pro forma	>n98
facture précédente	%;aa
facture précédente merci	3Jn?
facture précédente nous	?MbH
facture rectificative	=Ao/
facture rectificative à	CIa?
facture restant	LFc>
facture reste	8KOX
facture reste due	ALg=
facture reste à	@MGa
facture restée	KG^@
facture restée impayée	KG^@
facture réglée	qE-6
facture sans	HcB;
facture sans objet	IaD=
facture sera	dHA=
facture sera prélevée	aIFA
facture soldée	;f<E
facture soldée par	;f<E
facture supprimée	9p3/
facture à	N3n"
facture à payer	E9l8
facturen	;AGa
facturé	AaRF
facturé #	N@US
facturé _ #	?Ii9
facturé _ ¤	1hBN
facturé à	b:1X
facturée	T<g*
facturée au	a3Q7
factuur #	&T6k
factuur # #	=U:_
factuur :	GF9e
factuur _ #	4N<i
factuur _ al	a@DH
factuur _ betaald	aCEB
factuur _ betalen	JJe;
factuur _ bij	[IK?
factuur _ de	I4i@
factuur _ factuur	D?f:
factuur _ geannuleerd	@cCJ
factuur _ gecrediteerd	=i7A
factuur _ niet	GLc,
factuur _ nog	73R]
factuur _ op	Q4PX
factuur _ te	KGa:
factuur _ u	7=m5
factuur _ vervallen	2m9I
factuur _ via	BKaD
factuur _ ¤	QG9Y
factuur al	IHe?
factuur als	BJ=a
factuur de	K7gC
factuur is	ZaE(
factuur is al	a@DH
factuur is bij	[IK?
factuur is geannuleerd	@cCJ
factuur is gecrediteerd	>b@J
factuur is niet	09pB
factuur is nog	87t*
factuur is op	W<S7
factuur is vervallen	2m9I
factuur januari	TD<W
factuur naar	a9b+
factuur naar de	V?_5
factuur niet	PY@S
factuur rechtstreek	aDAA
factuur staat	a<FO
factuur te	FId<
factuur te betalen	JJe;
factuur van	7PCe
factuur van #	<ROT
factuur vervalt	=UFX
factuur vervangt	<+w/
factuur vervangt #	F8k9
factuur vervangt factuur	D?f9
factuur zelf	D>ZR
factuurbedrag	a=N5
factuurbedrag is	bL>J
factuurdatum	G@6g
factuurdatum #	<EJf
factuurdatum # #	?FKc
factuurdatum :	?JAd
factuurdatum : #	?JAd
factuurdatum _ #	7C?m
factuurnr	;>;e
factuurnummer	4<4p
factuurnummer vermelden	<G?d
factuurstatu	URS4
factuurstatu :	URS4
faellig	@ADb
fahrer	3?eM
fahrprei	Pi?(
fahrprei #	^DO8
fahrprei # ¤	^DO8
fahrprei _ ¤	^DO8
fahrt	B?4k
fahrten	TD[9
fahrtkosten	YAW<
fail	4DZN
failure	AGAb
failure to	AGAb
faire	P?aD
faire _ autr	AKbC
faire _ le	2DfE
faire les	AKbC
faire les autr	AKbC
faire parvenir	FL@e
faire un	aJV:
faire un virement	aJO@
fait	?HUY
fait _ de	OU?T
fait _ un	XDW6
fait _ virement	DJaC
fait apparaître	ZER9
fait apparaître un	ZER9
fait le	<AEf
fait par	@I?c
fait un	DJaC
fait un virement	DJaC
faite	AZQ?
faktor	EBDa
faktura	;TCa
faktura #	=?Gj
fakturadatum	@HLc
fakturadatum #	@HLc
fakturadatum # #	@HLc
fakturadatum _ #	@HLc
falegnameria	889m
fall	3EKi
fall _ #	BLLb
fall _ uns	?Nf=
fall _ you	=Gf=
fall away	JaCB
fall due	@E-w
fall on	CMKa
fall on #	CNLa
fall sie	6B^O
fall sie uns	?Nf=
fall to	6DgG
fall to you	=Gf=
fallen	a@;L
falscher	@e:<
falta	2*pA
falta _ pago	G<OW
falta _ saldo	8HbK
falta de	39bN
falta de pago	G<OW
falta de saldo	8HbK
falta enero	5@k6
falta la	99p.
falta que	gE;8
faltan	+=^X
faltan #	1GnC
faltan # ¤	1GnB
faltan _ ¤	1GnB
fam	99=l
famiglia	_<U9
famiglia non	d@7S
famili	5>Hd
familia :	e2<U
familia _ #	19Z[
familia _ de	FL[<
familia no	gD;;
familia numerosa	7[GO
familia numerosa de	FL[<
familial	C^Q@
familiar	a>L?
familiari	@Lc>
familie	9:6q
familienbeitrag	BCGc
famill	6BkI
famille	J8NW
famille :	_B=F
family	G5UZ
far	9=UW
far :	DKc=
far _ #	;@f>
fare	X>MO
fare _ bonifico	^N=Z
fare il	^N=Z
fare il bonifico	^N=Z
fare notice	=VOM
farm	DDBb
farmacia	A9Ah
fascia	A=cA
fassung	8Ki1
fassung _ #	EbE<
fassung vom	EbE<
fassung vom #	EbE<
fast	@LBa
father	BEAa
fatto	8aQC
fatto _ il	Ad;H
fattura #	(Q.o
fattura # #	@GDa
fattura # del	9=Bh
fattura _ #	,L7n
fattura _ ancora	=<aR
fattura _ approvare	><g>
fattura _ ci	1a]<
fattura _ da	NM^?
fattura _ del	5:;l
fattura _ già	[EK?
fattura _ il	2o81
fattura _ insoluta	;Ef=
fattura _ la	9;hB
fattura _ non	4fL:
fattura _ pagata	o=:0
fattura _ per	Dc==
fattura _ quietanzata	4eK5
fattura _ risulta	FEf;
fattura _ saldata	<Fg@
fattura _ stata	UMS4
fattura _ è	U<VJ
fattura a	>@aM
fattura al	5:k8
fattura alla	k?04
fattura ancora	MHa=
fattura annullata	>n56
fattura da	=<k9
fattura da approvare	><g>
fattura del	<V8_
fattura del #	<V8_
fattura di	EF>b
fattura e	BIbF
fattura elettronica	GDaE
fattura elettronica da	MM]?
fattura emessa	FDc8
fattura già	Og6/
fattura già pagata	aID<
fattura n	5OK[
fattura n #	5OK[
fattura non	/Om/
fattura non ancora	<=h;
fattura precedente	(Dx7
fattura proforma	;u(2
fattura quietanzata	v/2%
fattura risulta	a;L.
fattura risulta già	[EK?
fattura ritirata	0s8.
fattura stornata	>o8>
fattura è	b[?,
fattura è stata	UMS4
fatturato	=H_N
fatture	5?(y
fatura	AIHc
faut	>DAc
fauvignac	OLW?
fauvignac _ somme	OLW?
fauvignac la	OLW?
fauvignac la somme	OLW?
faveur	:5ZR
favor :	4b@a
favor _ #	H:|"
favor _ la	V@5c
favor _ no	<eEG
favor _ pagar	GDc?
favor _ total	TNU8
favor aplicado	<Nj6
favor cubre	dG?B
favor de	B>eG
favor de la	<IJ]
favor de pagar	GDc?
favor no	6EjD
favor quedan	=LdC
favore	/=V[
favore _ #	DFl.
favore chf	DFl.
favore chf #	DFl.
favour	?@e>
fdo	aG>H
fdo :	aG>H
feb	V<CU
feb #	T@JQ
feb # #	P;9X
feb # :	1Fh>
feb _ #	N;6a
feb _ :	1Fh>
febbraio	_B<K
febbraio #	X=1T
febrero	V>>Z
febrero #	@NLa
febrero _ #	aD3P
febrero de	^D3O
febrero de #	^D3O
februar	a8.[
februar #	R<4]
februar von	kH>6
februari	]?1U
februari #	V?)X
februari _ de	WMa?
februari _ door	INa@
februari _ ¤	3NKl
februari en	<LCd
februari is	:Rg8
februari is door	INa@
february	YE6Y
february #	^D8R
february # #	W?<Q
february # :	6LMk
february # and	8IHp
february # to	=MLc
february # you	IP;f
february # ¤	FB<^
february _ #	T?<V
february _ :	6LMk
february _ and	7IHq
february _ for	HE?a
february _ to	<LKd
february _ you	IO;f
february _ ¤	KB;Z
february and	7]DQ
february fees	>GCd
fecha	O>HZ
fecha :	-Gk<
fecha : #	5KW^
fecha _ cargo	mJA5
fecha _ corte	?LXS
fecha _ emisión	AKIb
fecha _ factura	EJaE
fecha _ vencimiento	KL<e
fecha de	aA8O
fecha de cargo	mJA5
fecha de corte	?LXS
fecha de emisión	AKIb
fecha de factura	EJaE
fecha de vencimiento	KL<e
fecha factura	KN9g
fecha límite	?HL]
federación	WEP>
federal	=ICa
federazione	XFR:
fee #	876p
fee :	5;PY
fee : ¤	6:La
fee _ #	BS9c
fee _ been	_JL:
fee _ due	L]T9
fee _ in	@^CG
fee _ out	aNG@
fee _ payable	MIb=
fee _ taken	dEE<
fee _ the	WF^<
fee _ this	WX^'
fee _ to	aAX5
fee _ total	Fa@?
fee appli	CFcB
fee appli to	EKf=
fee for	ZXG>
fee for this	YZS*
fee is due	L]T9
fee is payable	MIb=
fee note	1>n2
fee notice	ED3j
fee on	DDc@
fee on this	DDc@
fee rs	HKBa
fee rs #	HKBa
fee waiv	4ge%
fee ¤	M5LY
fee ¤ #	M5LY
fees	H>SY
fees #	>FFh
fees _ #	<G=j
fees _ be	?Jb@
fees _ still	J;]J
fees _ this	P[S<
fees _ zero	87m3
fees are	8:gE
fees are still	J;]J
fees for this	WMX?
fees on	@aFN
fees ¤	36eL
fees ¤ #	BG=f
fees ¤ zero	87m3
fehlen	./XW
fehlen #	5=TW
fehlen # ¤	6=L_
fehlen _ ¤	6=L_
fehler	GRg/
fehlgeschlagen	':y7
fehlt	'3rG
fehlt noch	?D4m
fehlt uns	FNaA
fehlte	FAh5
feliz	?IAc
fell	FGEa
fence	ADAe
fenland	DBDa
fenna	>??g
fenster	HG@a
fera	jB6E
fera le	gG<9
ferme	><Ai
fermo	=BXN
fermo _ o	JKb?
fermé	D?Ea
fermée	?FBe
fermée _ #	DLHa
fernhill _ insurance	VMU=
fernhill pet	VMU=
fernhill pet insurance	VMU=
ferrante	688p
ferrari	>@@e
ferreira	@=Bf
ferretería	I:Ga
ferretería quillamar	ZCU@
ferry	=HEf
fertig	9>Bg
feste	?FF_
festgesetzt	<(Qd
festgesetzt _ #	J5]N
festgesetzt werden	DE7h
festgestellt	<=eJ
festsetzung	?:?g
feststellen	8BZR
feuille	?TIY
fianza	e5Q:
fianza :	[EM=
fianza _ #	WF?X
fianza _ cubre	IMaB
fianza _ depositó	aKBB
fianza _ puede	HId@
fianza no	H?l5
fianza no cubre	IMaB
fianza no puede	HId@
fianza que	aKBB
fianza que depositó	aKBB
fibra	+5Av
fibra _ #	GGDa
fibre	7:Hl
fibre #	@FDd
fibre # #	CLHb
fibre _ #	<IQa
fiducia	DE0g
fidélité	7;?m
fidélité :	EGEa
fidélité : #	EGEa
fidélité _ #	EGEa
field	CDCa
figli	GEBb
figur	Qb>=
figura	7aHM
figura en	<c:T
figure au	NLa?
figurent	AEg:
figurent _ sur	BFb@
figurent pas	AEg:
figurent pas sur	BFb@
fija	Q9[F
fija :	A?dB
fija _ #	TAa9
fija de	cM>E
fija no	3Gm=
fijo	43,t
fila	E<La
file	PeN9
file _ not	:aR?
file _ update	IMaA
file charg	pJ1=
file copy	4s75
file copy not	BaBG
file expir	:Di6
file for	YE^;
file has	WJT7
file please	IMaA
file please update	IMaA
file will	kN6B
filed	AD9g
filiale	<=Uc
filing	?QJU
filing _ of	HZU7
filing penalty of	HZU7
fill	=FaO
fill _ the	DLk6
fill in	CLm5
fill in the	DLk6
fils	[<7Z
fin	/JV]
fin _ #	>D[M
fin _ la	>GaR
fin _ mois	QJ^=
fin _ periodo	GNEa
fin de	BCh=
fin de la	>GaR
fin de mois	UL^:
fin del	EN?e
fin del periodo	GNEa
fin le	BIAb
fin le #	BIAb
final _ before	IG:d
final _ for	>G?i
final _ ¤	RN?a
final balance	^E5P
final balance ¤	INAb
final date	CJBe
final de	]H?O
final demand	?<TP
final invoice	F>f:
final no	?g@;
final notice	4:ZJ
final payment	JL9e
finale	Q=VK
finance	C0_Z
finance _ ¤	0<q9
finance charge	0<pA
finance charge ¤	0<q9
financial	7WCY
financial assistance	?cHA
finanzamt	<a<U
finanzamt nicht	JUW=
finanziamento	9=W^
finanziario	?C@b
finca	T4.o
finden	O:NS
finden _ auf	T>UJ
finden sie	O:NS
finden sie auf	T>UJ
findet	;=:j
fine	=RBa
fine _ #	Z?=_
fine _ ¤	>E9j
fine and	J=Gd
fine if	HN@a
fine is	_L@I
fine of	GLAc
fine office	J<ZO
fine ¤	@AP[
fine ¤ #	@AP[
fini	;UZ<
fini _ bulletin	BKb?
fini _ pagamento	Lh6H
fini del	Lh6H
fini del pagamento	Lh6H
fini doganali	CaAD
fini fiscali	J1lC
fini les	BKb?
fini les bulletin	BKb?
finisce	]M;R
finish	<FO^
fino	@EKb
fino _ #	HM?a
fino a	>QRP
fino a #	FX>[
fino al	G<@e
fino al #	J>E_
fioul	C>Ab
fire	=A:g
fire _ :	DMBa
fire authority	DMBa
fire authority :	DMBa
firm _ work	TLX?
firm you	TLX?
firm you work	TLX?
firma	55bJ
firma y	<Gb?
firmato	XHR>
firme	8Fn2
firmenfitnes	ZLN=
first	M;K[
first _ #	^?8L
first _ :	aM:J
first _ claim	<KaL
first _ due	@NEg
first _ each	@OOa
first _ of	OK9_
first _ on	WH?O
first _ property	@L]H
first _ ¤	?DSW
first half	<ERW
first instalment	1Io8
first instalment ¤	DLGa
first lesson	>MZN
first month ¤	KGa?
first of	6MFl
first of each	@OOa
first on	iNM6
first on #	jNL6
first payment	AJ4m
first payment :	8OCo
first payment due	COFd
first payment of	TN>X
first payment on	<KBf
first then	<JfB
first then claim	=KYP
first ¤	LM?Z
first ¤ #	LM?Z
first:#	|("T
first::	:=9j
first:a	B@9p
first:aan	:?9l
first:aangetekend	@=Be
first:aanman	<8^F
first:aanmaningskosten	-SSM
first:aanslag	9[NM
first:aanslagbiljet	-+eA
first:aanslagnummer	?@Ei
first:aantal	<@<g
first:ab	8EYZ
first:abandon	2jT3
first:abbonamento	]Z8C
first:abbucher	i7>7
first:abbuchung	X3DJ
first:abbuchungsauftrag	L;a1
first:abbuono	6mQ0
first:abgerechnet	cFD>
first:ablageexemplar	7p80
first:ablesung	3=8o
first:abmeldung	F?aC
first:abn	DJKa
first:abo	R_O>
first:abonada	iC;;
first:abonado	W90P
first:abonnement	T76a
first:abonné	8AAg
first:abono	'DfL
first:abrechnung	LA;a
first:abschlag	;H?e
first:abschläge	=B<f
first:abtretungserklärung	FH_>
first:abzgl	T;a4
first:abzüglich	H:y#
first:acconti	3>VT
first:acconto	H5]G
first:accord	FG>b
first:account	CJ9c
first:accredito	7s,-
first:acct	4=@p
first:aceptamo	@K?b
first:achteraf	@GJX
first:acompt	1@dN
first:acompte	J6LZ
first:acque	DC@b
first:acquittée	I=6^
first:active	;AR^
first:actualización	G=F_
first:addebitato	u>*;
first:addebito	a-?Q
first:adeudo	]a6A
first:adherido	xF"C
first:adherite	?JcA
first:adhiérase	8IiB
first:adhérez	7Bi:
first:adjustment	+7t@
first:admin	==Ge
first:administración	@CDa
first:administration	D@Ca
first:afdel	?;@b
first:affitto	Q>IU
first:afgeboekt	Fm41
first:afgerekend	~-''
first:afgeschreven	eC@;
first:afreken	5>^S
first:afschrijv	[GY4
first:afspraak	FCm4
first:after	H;1l
first:afvalstoffenheff	8<:n
first:agence	D=:e
first:agenzia	E@:c
first:aggiornamento	JG<g
first:agua	>>>h
first:ai	CABb
first:aide	Q6^F
first:al	:NKa
first:algemene	DCEa
first:all	r?/=
first:alla	>;SZ
first:alle	g</I
first:alleen	+kIU
first:allgemeine	A@=g
first:allotment	HEIa
first:almansa	<AFe
first:alquiler	T?KS
first:already	=LCa
first:als	=9Ua
first:also	@DI^
first:alumno	=CDd
first:alvast	;FaH
first:am	S9CT
first:amalgamat	EGEb
first:ambulatorio	@>=e
first:amende	5BaK
first:amount	N@2j
first:amtsgericht	DBEa
first:an	H44l
first:anbei	??Fb
first:anche	?<[S
first:and	;CMa
first:ander	8;9l
first:andernfall	FC7i
first:androhung	HCd<
first:anfahrt	@4?k
first:anno	ACBb
first:annual	?@2n
first:annulation	B?c=
first:annule	A_H'
first:annuler	I;fH
first:annuleren	KEb>
first:annuleringskosten	3-lJ
first:annulla	M1jB
first:annullata	H~#0
first:annullato	GdA6
first:annulliert	<n9-
first:annulé	Es8'
first:annulée	Fv0)
first:anticipo	"6Ub
first:antrag	NEa@
first:anulación	I8j=
first:anulada	Cj1O
first:anulado	?u//
first:any	:?8j
first:anzahlung	&3Zf
first:aperta	AB;e
first:aplicado	@NcD
first:apotheek	B?Bd
first:appartement	CDId
first:appeal	@0bK
first:appel	15aL
first:appuntamento	FAe:
first:apr	4<Gh
first:april	.55t
first:aprè	<9Ci
first:arbeidsloon	I@@f
first:arbeidsongeval	V?_5
first:arbeitszeit	CU<U
first:arrear	?C:e
first:arretrati	/9r5
first:arrh	<EaU
first:art	9B:n
first:article	A:Ej
first:as	GR*j
first:asilo	V<<R
first:ask	88Ig
first:asociación	@=>d
first:assegno	ACd<
first:assess	[1?V
first:assessment	?E>a
first:assicurazioni	@FFb
first:associazione	>BAe
first:assurance	CB@d
first:assurantiebelast	EDCc
first:asunto	:>4k
first:at	AI?f
first:atelier	CDFa
first:atención	@C;g
first:atentamente	@=Af
first:attach	GFb@
first:attendiamo	7F[]
first:attiva	>DUW
first:attivi	4Ep9
first:au	[=KH
first:auch	:CaN
first:aucun	6&oH
first:auf	1dMF
first:auftrag	;RA^
first:august	;?Eg
first:aunque	A>i:
first:aus	__J,
first:ausfallhonorar	73m:
first:auslagen	/<Bp
first:auswei	BDIc
first:auszug	BCAc
first:auto	E<^N
first:automatische	f;8H
first:autopay	m'k%
first:autorisation	;EFa
first:autorizzo	CHa@
first:autumn	DCCb
first:avance	WDU=
first:avec	3@mC
first:avez	9=n3
first:avis	C<WQ
first:aviso	bLEJ
first:avoir	/mH4
first:avv	CADb
first:avviso	@fKA
first:ayuntamiento	2;<o
first:az	6?Dk
first:azienda	;N1_
first:aún	JK_=
first:b	BB7o
first:baja	<=RZ
first:bal	Z<QH
first:balanc	>F;g
first:balance	X-@a
first:banco	9<6k
first:bancomat	^BN<
first:bancontact	i8V4
first:band	B@Fd
first:bank	[/9[
first:bankeinzug	s2J,
first:bankomat	^@=M
first:bankverbindung	>?>f
first:baobab	EBEa
first:bar	l66B
first:barzahlung	<@f>
first:base	=0/t
first:baz	A@Eb
first:be	AFIc
first:beanstandungen	EAp-
first:beca	Q4h/
first:bedankt	-6n>
first:bedrag	4("}
first:before	FICb
first:beglichen	w*92
first:begrot	;h;:
first:behandelaar	BCEa
first:behandlung	AC?f
first:bei	D3TZ
first:beim	GLe>
first:beitrag	K.Ei
first:beitragsbescheid	74n3
first:beitragsfrei	5k<7
first:beitragsrechnung	1(gD
first:bel	;>Af
first:belastet	k<6=
first:belastung	qC91
first:beleg	=0^X
first:belegart	6o92
first:bellen	?I9d
first:bequemer	;De?
first:bereit	N5a@
first:berth	@BCd
first:bescheid	?-2u
first:beschikk	@8=i
first:beste	A96o
first:bestell	=k6<
first:betaal	'BgO
first:betaald	a>CE
first:betaalde	8EEa
first:betaalmethode	]CP7
first:betaalstatu	QA[3
first:betaalt	@FCd
first:betaaltermijn	?E9f
first:betaalverzoek	F.g/
first:betaalwijze	H>NW
first:betal	Y:;U
first:betalen	<A;h
first:betalingen	HEe;
first:betalingsfrist	@I@b
first:betalingsregel	;As-
first:betalingstermijn	GL7e
first:betrag	Q*3c
first:betreff	:D<h
first:betreft	<A:j
first:betreibung	7aZ2
first:bewaar	4DR[
first:bez	gAB8
first:bezahlen	=IcI
first:bezahlt	K;"]
first:bezirksschornsteinfeger	?=<g
first:bezwaar	9Oc?
first:beëindig	G=f;
first:biblioteca	AAFa
first:bien	N>F^
first:bij	%'Nh
first:bijbetalen	VEQ<
first:bijdrage	<>6j
first:bill	WG"g
first:billete	ai53
first:bis	:8La
first:bise	>=Ae
first:bitte	@Q=d
first:bizum	V>f0
first:blad	AEHe
first:bleibt	A;OX
first:blijft	?F9h
first:blk	CILa
first:block	>Id=
first:board	ECFa
first:boete	3[.R
first:boleta	/a4M
first:bolletta	QK<]
first:bollette	8AXP
first:bollettino	@Ak5
first:bollo	8(gT
first:bon	.6Tb
first:bonificación	-mB@
first:bonificado	;fA7
first:bonifico	0>N^
first:bonjour	I:Dg
first:bonne	@?<g
first:bono	14n>
first:bonu	D:ZM
first:book	3N;e
first:booster	BL>c
first:borough	FCCa
first:borrador	4}(*
first:borrower	AFDd
first:both	BH>g
first:bourse	:E]W
first:bovenstaand	PG[7
first:box	=?Df
first:bozza	4w.+
first:bpay	?EKc
first:bright	BBCa
first:bring	=?=h
first:bris	aKS;
first:brother	A@Ed
first:brouillon	;z-.
first:brutto	C=6h
first:btw	@;@n
first:buchung	,h9=
first:budget	>dH=
first:bulk	n937
first:bulletin	GZ=V
first:buone	?FF_
first:buongiorno	>ACd
first:buono	T;WF
first:busy	CCDa
first:by	V34j
first:c	19Mc
first:c'est	Y@0a
first:cabinet	59<n
first:cadeaubon	[8NJ
first:caisse	9>=h
first:call	8I*n
first:calloway	FHFa
first:camera	A@Dc
first:camp	V<=X
first:can	LKDa
first:cancelada	2x8*
first:cancelado	z+0"
first:cancelar	I?[W
first:cancell	3c)X
first:cancellation	=4Q_
first:canone	Y99a
first:cantine	U5JT
first:caparra	O;a:
first:capital	B<3m
first:capitale	@DBb
first:card	</S[
first:care	aF[5
first:cargaremo	lJ6B
first:caro	S@PR
first:carpintería	C@Db
first:carta	Q-e8
first:carte	@WY@
first:cartella	9Wb:
first:casa	@<Bd
first:case	>AEd
first:cash	b4HL
first:cassa	<@Be
first:cat	I;Bb
first:causale	CC@a
first:cb	U3o&
first:centraal	>DaO
first:centre	>A7m
first:centrepay	UDa9
first:cerrado	9BJi
first:certificado	<n7/
first:cet	[V3O
first:cfdi	5rG.
first:ch	CGLb
first:chambre	?9PY
first:change	j8.F
first:charg	^(;Y
first:charge	"j9X
first:chargeback	;Jc?
first:charity	BXX>
first:check	6<Gh
first:cheer	8<@h
first:chequ	35Ei
first:cheque	31]R
first:cher	L:N^
first:chf	:5"~
first:chi	,<Ko
first:chiamate	BDFb
first:chiropody	DE=d
first:chiusa	5N=[
first:chèque	^5_<
first:ci	4;eI
first:ciao	L:=c
first:cita	JEg9
first:citation	5h69
first:city	[67S
first:clabe	ADIe
first:claim	2:VX
first:clas	?X=T
first:clase	b;Q9
first:classe	<B=l
first:clear	i/0@
first:client	=COa
first:cliente	a+@b
first:clinique	>;?i
first:clos	1&8{
first:club	A;Ec
first:clínica	==?i
first:coach	BBFa
first:cobertura	a@G5
first:cobrado	q/;1
first:cobro	Xl21
first:code	EA;f
first:codice	P63g
first:colegio	ABEb
first:coli	Z<:Z
first:collect	d82B
first:collecte	DKFa
first:collectieve	EI^@
first:collection	?EO]
first:combustibl	@@Dc
first:come	:>1q
first:comisión	a==M
first:commande	T[7R
first:comment	:IWW
first:commissione	;Ff@
first:commune	;5<k
first:communication	9B5r
first:como	]A0h
first:company	]GU9
first:compensado	v>0/
first:compensata	fD?;
first:compensato	h:M.
first:compensé	m@?6
first:comprobante	dV(E
first:compte	^*W=
first:comune	39=o
first:comunichi	=F=g
first:comunidad	/:@p
first:con	:3Wa
first:concept	6r7.
first:concepto	<@^V
first:condicion	AC7i
first:condition	?F4m
first:condizioni	EE:g
first:condominio	4=Bo
first:condono	/Xo%
first:conductor	AE<d
first:conforme	3:fG
first:conguaglio	J6RM
first:consegna	BD@b
first:conservare	@;1m
first:conservatoire	a>@O
first:conserve	--Yc
first:conservez	9?QY
first:conservi	?Bp2
first:consommation	48?r
first:consorcio	EA;g
first:consorzio	CE=b
first:constat	4]_4
first:consultation	@=Fd
first:consulte	@CAb
first:consumi	A?aA
first:consumo	<96r
first:contactles	h3V"
first:contado	HFe8
first:contant	~@5)
first:contanti	d<OC
first:contestation	BAa?
first:conto	a/OP
first:contra	[;CY
first:contract	:@O_
first:contraente	>@Cc
first:contrassegno	[5g,
first:contrat	ZY9G
first:contrato	@>8i
first:contratto	6O5d
first:contre	:b[6
first:contribuente	BBBe
first:contributie	[%YE
first:contribution	N=7b
first:contributo	A8Cf
first:controllo	?EAf
first:convenzione	dE>?
first:cooperativa	BCCa
first:copago	M1x'
first:copay	33q:
first:coperto	E8a;
first:copia	,c^3
first:copie	2dh(
first:copropriété	GFEa
first:copy	/PaC
first:cordiali	@DGa
first:correct	?9j3
first:corrispettivo	W:b3
first:corso	:;Fh
first:corte	3AYQ
first:cost	G5'j
first:costo	X;RL
first:cotisation	MK:a
first:coucou	C@Ba
first:could	IH7m
first:council	2?Qa
first:county	@BBc
first:coupon	DI:e
first:cour	WTQ=
first:couronne	?CIg
first:course	=D<f
first:court	:<bH
first:courtesy	Ga@I
first:cover	y9";
first:credit	)]EU
first:creditcard	Y)j0
first:crediter	9hi#
first:creditfactuur	+|/%
first:creditnota	.tT*
first:creditnota's	>9l5
first:credito	"fw"
first:crete	@@=g
first:cristalli	]<W3
first:cross	GOAb
first:crown	=?Bk
first:crèche	_>7I
first:créance	:k:6
first:créancier	AFDa
first:crédito	[4CV
first:cubierto	fF5E
first:cuenta	^"-]
first:cuota	R'(s
first:cups	@ECb
first:cupón	W5KZ
first:current	<?;j
first:customer	1AKi
first:cut	FJEb
first:d	<F?g
first:da	."X[
first:daarna	H>>e
first:dag	:E;g
first:dagteken	;F?m
first:dal	<==g
first:dalla	;HdM
first:dan	K72m
first:danach	T9A[
first:dank	GF1i
first:danke	?A5g
first:dann	?;;k
first:dans	:BL_
first:das	[U0R
first:dat	M=+h
first:data	N6*a
first:date	O<#h
first:datum	64"~
first:dauerauftrag	;>r-
first:dbc	?DHf
first:dd	X?p-
first:deadline	;JJd
first:dear	>@@w
first:debe	?A6i
first:debit	bD@J
first:debito	:R3e
first:debt	Hb2<
first:dec	9CJq
first:december	:=h;
first:declan	D?Dc
first:dedotto	b8S7
first:deducible	^Ba4
first:deduct	nC3:
first:deel	a8f4
first:default	EE9e
first:defendant	AACc
first:dein	B?:e
first:del	X:6X
first:delinquent	BB=e
first:deliver	@HCa
first:delivery	9E>f
first:demand	1OVI
first:demande	A.i=
first:den	j1HA
first:denuncia	>ABd
first:department	=EFc
first:deposit	";am
first:deposito	@Kc=
first:depui	>CaT
first:depósito	8Kj3
first:derdebetaler	m>85
first:derdebetalersregel	a/],
first:derecho	>DVZ
first:dernier	39h>
first:derrama	T:7T
first:des	@HG^
first:descontado	i;C:
first:description	A>Ce
first:descrizione	E@@a
first:descuento	f/,_
first:desde	M?<c
first:desistimiento	:lC7
first:desististe	<ZX>
first:desplazamiento	E?Eb
first:destinatario	@?@a
first:detach	==RV
first:detratto	@HaD
first:dettaglio	=>>c
first:deuda	aeD%
first:deutsche	EDGa
first:deux	h=,S
first:deve	7=bD
first:devi	;TGX
first:devuelto	2aTP
first:dezember	98,y
first:dic	FI>c
first:diciembre	@E9h
first:die	fJ9K
first:dienst	?;<f
first:diese	MaU-
first:diesen	E=ZR
first:dimissioni	H]R6
first:dinner	aFT6
first:dirección	B@=f
first:direct	_46R
first:direction	DADa
first:diritti	^9.S
first:disconnection	JADa
first:discount	'"rL
first:disdetta	.-[]
first:distinti	(?Ep
first:dit	HVV?
first:do	J=(q
first:dob	>FJf
first:document	/gBI
first:documento	/^[8
first:doet	IK<b
first:domanda	E=j3
first:domiciliación	a6+T
first:domiciliado	m?@A
first:domiciliation	X8a1
first:domiciliazione	W(a/
first:domicilie	AFo2
first:domiciliër	L=cA
first:domizilierung	f7Y3
first:don	;K<a
first:don't	>U9Z
first:donación	Gc@<
first:done	/7Dn
first:door	3D7o
first:doorlopende	G@c6
first:dopo	S[9U
first:doppelt	Bi;6
first:doppione	7r01
first:dos	+8gW
first:dossier	-,_S
first:double	3r<0
first:dovuto	36/p
first:dpto	@<=d
first:dr	1P>e
first:draft	5r5?
first:driver	F>Ac
first:droit	^&HT
first:drop	DEFd
first:du	>G[Q
first:dubbel	4{)+
first:due	;2<r
first:duplicaat	+Wl"
first:duplicado	)?nA
first:duplicata	,Jj;
first:duplicate	-fg%
first:duplicato	%Xs%
first:duplikat	7ee+
first:durata	DD?a
first:durch	a8IE
first:durchschlag	?j;7
first:débit	j6S0
first:débiteur	^A:G
first:débito	d0Z3
first:débité	fI:G
first:déduit	i<:;
first:dégrèvement	0mj"
first:déjà	E<eA
first:délai	HI?a
first:dépôt	5>TZ
first:early	B=[J
first:ebill	f1a%
first:ecco	@E;e
first:een	66Al
first:eerste	?@UT
first:eigen	26q8
first:eigenanteil	N6_G
first:ein	A7[R
first:einbehalt	q6F-
first:eindafreken	I4dD
first:eine	4,W_
first:einfacher	8L^U
first:eingang	ABCa
first:eingelöster	TLS<
first:einkommensteuer	CCAc
first:einkünfte	A@Ab
first:einschreiben	DBEa
first:einspruch	>:bA
first:einzahlung	:KWR
first:einzahlungsschein	BI5h
first:einziehungsauftrag	U1h4
first:einzug	j<5E
first:einzugsermächtigung	L>h"
first:ejemplar	MeR2
first:ejemplo	;s.+
first:electricity	?@>e
first:elektro	@AEb
first:elle	MC4h
first:elternbeitrag	X=:V
first:emergency	C?@e
first:emessa	;W;V
first:emisora	@CGg
first:emitida	<V=W
first:empaste	?AEf
first:empfangsschein	55aN
first:empfänger	B;Af
first:en	(3Mi
first:encaissé	a;=E
first:ene	=B@h
first:energia	C@@e
first:energía	DAAd
first:enfant	93@p
first:enroll	G>VP
first:ensuite	Q<?]
first:ente	C><g
first:entrada	CHGb
first:entrega	.FcT
first:entro	?=4m
first:entwurf	6y1,
first:envoyée	AYT5
first:er	^17f
first:erelid	Ea>@
first:erf	DCGd
first:erhöht	;_9H
first:erinnerung	CC:h
first:erläuterungen	A<Dd
first:ersatz	;3k8
first:ersetzt	1kT%
first:erteilen	@KcA
first:erteilung	DGa>
first:es	V&Ae
first:esame	?Q]7
first:escompte	#(rD
first:escritura	=CEe
first:escrow	@DSX
first:escuela	S<=^
first:esempio	>g;8
first:esente	^p*'
first:esenzione	R@aA
first:espèc	gA]3
first:essensgeld	R?SP
first:esta	^DY8
first:estado	TUS3
first:estate	EBDc
first:estatu	@WAZ
first:este	=aLQ
first:estimada	=W7T
first:estimado	Ea4[
first:estimat	;7^L
first:estimate	<Y8V
first:esto	Ih>:
first:estrato	=D?h
first:estratto	BD>d
first:está	wH'8
first:euer	FDCa
first:eur	-+&~
first:euro	5::v
first:even	@B@e
first:exam	=DBf
first:examination	BDBa
first:exces	/<@i
first:exemplaar	5t6,
first:exemplaire	:q37
first:exemple	?i95
first:exempt	>PDZ
first:exención	?>h9
first:exento	.sD3
first:exigible	V95S
first:exonéré	+t68
first:expediente	=XDW
first:expte	@FIa
first:expédition	E;YS
first:extornado	6m=3
first:extourne	+~0"
first:extourné	/s<.
first:extournée	:fA;
first:extra	9@Pa
first:extrait	EL@a
first:f	D<]K
first:fac	9r;1
first:facsimile	4t9.
first:factura	D@XQ
first:facturado	jA2L
first:facture	P?JX
first:facturé	a;.Y
first:factuur	J@K_
first:factuurdatum	6B?e
first:factuurnr	;>;e
first:factuurnummer	@C@c
first:factuurstatu	URS4
first:fail	?GRW
first:failure	BGAa
first:fait	=DId
first:faktura	;7@p
first:fakturadatum	@HLc
first:falegnameria	D@Fb
first:fall	1=Em
first:fam	FCGa
first:familia	Aa4L
first:family	A@<d
first:fatura	AIHc
first:feb	V79O
first:februar	(65~
first:february	P2<W
first:fecha	RA,a
first:federal	>ICa
first:fee	:6Ta
first:fees	==-u
first:fenland	DBDa
first:fernhill	6GdH
first:festgesetzt	@=7j
first:fibra	DDFc
first:fibre	@GEf
first:file	5p88
first:fin	5EFj
first:final	B)VT
first:finance	0<q9
first:financial	F=WR
first:finanzamt	9*;u
first:fine	0W-i
first:fino	CLJa
first:fire	BF@d
first:first	:<Ck
first:flat	?@Ef
first:foglio	@DKf
first:fognatura	EGGa
first:fond	D<Fc
first:fondo	3ETW
first:for	:KXS
first:forderung	-j1B
first:forfait	^7>R
first:form	bB6E
first:forma	O=Ba
first:fr	.?9}
first:fraccionamiento	=9j=
first:fragen	FEEa
first:frai	9(gZ
first:franchigia	Z>^1
first:franchise	29l;
first:franquicia	::Bb
first:frau	B>Dg
first:free	D6aS
first:freundliche	BACb
first:from	:9Jg
first:front	CDBd
first:fuel	VD=T
first:full	9:T_
first:fully	Y@PB
first:fund	=?Be
first:funeral	aJ=N
first:fällig	K.JX
first:fälligkeit	V8%_
first:für	0:Y^
first:ga	EKb@
first:gaat	Q;3_
first:gap	U?k.
first:garage	5=>n
first:garantie	=b.^
first:garantieleistung	=h98
first:garantía	AGCa
first:garanzia	7(u-
first:garden	CCFb
first:gas	7a:F
first:gaslucht	FJCa
first:gasto	T"WR
first:geachte	A<=i
first:geannuleerd	.|&,
first:geb	FGLa
first:geben	IK@a
first:gebühr	2R@[
first:gebührenbescheid	8%bL
first:gecorrigeerde	6<q-
first:gecrediteerd	-~>%
first:gedeeltelijk	0>q6
first:gedeeltelijke	?-s.
first:gedomicilieerd	z)8'
first:geef	;EGb
first:geen	4+Sl
first:gefahrene	DHEb
first:gegen	f;3H
first:geheel	Ra7>
first:geht	>_<M
first:geleverd	::<j
first:gelieve	4Z<i
first:gemeente	-81v
first:gemeinde	6<Ak
first:gemäß	_D=T
first:gentile	C:;i
first:gepind	{05+
first:gerechtsdeurwaarder	@@Ad
first:gerichtsstand	@B;e
first:gesamt	E4De
first:gesamtbetrag	/:+w
first:geschatte	:7M^
first:geschwisterrabatt	<@g<
first:gesetzliche	AAi:
first:geste	6eY2
first:gestión	;6g?
first:gestorneerd	2+t-
first:gestructureerde	?IDj
first:gezahlt	UA]5
first:geïnd	g<F;
first:gift	mW-#
first:gimnasio	@=9h
first:giraremo	cI@@
first:già	+;ad
first:glasschaden	c?Y3
first:gli	A=YR
first:gläubiger	-?g?
first:gocardles	aMEC
first:good	1JSU
first:government	Y?a?
first:goä	FBFa
first:graag	;F5l
first:gracia	%/T_
first:gradska	DBEa
first:grazie	/3Jf
first:green	BBEi
first:groet	B?Cd
first:groetj	9<;j
first:ground	KD;a
first:grundabgabenbescheid	ACEf
first:grundprei	>A>g
first:grundsteuer	>><k
first:grundsteuerbescheid	?2?k
first:gruß	?>Be
first:gst	==;l
first:guarde	YL?X
first:guten	BF@a
first:guthaben	^3BN
first:gutschein	X;_4
first:gutschrift	-o@:
first:gutschriften	83o=
first:ha	X:,f
first:haben	<5i@
first:half	:E3s
first:hallo	>?Ee
first:handschuhe	DFGa
first:harbour	>?@g
first:hasta	DJMa
first:hat	^I_6
first:hausverwaltung	98:m
first:hb	CDIc
first:he	AIGb
first:he's	BHFa
first:health	?HaJ
first:hebesatz	HFFa
first:hecho	AF?e
first:hedge	F@Ed
first:heeft	9=bL
first:hello	@:<i
first:hemo	_k*7
first:herinner	>>cA
first:herr	C@Ee
first:herrn	@=@g
first:herroep	4h><
first:het	PJ@Y
first:hey	AA=j
first:hi	<:9t
first:hinweise	DB=f
first:hire	:F7q
first:ho	>_;N
first:hochachtungsvoll	@=Af
first:hoekstra	DAEc
first:hoi	J<Bd
first:hoja	BIIc
first:hola	D<Hb
first:hold	CMFa
first:home	BF=c
first:hon	CADb
first:hondenbelast	@DEd
first:honorair	d97F
first:honorar	_57J
first:honorario	M;9c
first:honorarnote	,(s/
first:hoofdsom	BB>c
first:hoogachtend	@=Af
first:hospital	T?CW
first:hotel	@@Bf
first:household	VD@R
first:how	D6,p
first:hst	EACd
first:huur	V;EP
first:hygienist	XJU;
first:i	L1Ee
first:i'd	GI=b
first:i'm	EDCa
first:i've	O?NV
first:iban	";Lv
first:ibi	aC9V
first:ich	??WZ
first:ideal	n9Q&
first:idraulica	=<Ag
first:if	9FNe
first:ignore	=B3i
first:ihre	2/]b
first:ihrem	?eA6
first:iii	9A@h
first:im	?>Af
first:imke	@>Af
first:impayé	?>w'
first:imponibile	EFAb
first:import	AEDc
first:important	A@Fa
first:importi	:]EY
first:importo	>NQY
first:imposta	G4Gf
first:imposte	V6JO
first:impuesto	C<:g
first:imputé	j><9
first:in	M59k
first:incassata	K>3^
first:incassato	~51(
first:incasso	F8TQ
first:incassodatum	v@D*
first:incassokosten	63i9
first:incluido	iK98
first:income	MK<e
first:indemnité	DE@d
first:indicare	GG?_
first:indique	GI<a
first:information	C>Bb
first:informationen	GB?d
first:infortunio	i;A2
first:infraction	?KKd
first:infringement	:Y.f
first:ingehouden	S,k'
first:ingeschreven	EDBa
first:ingetrokken	CU6O
first:ingreso	8M;l
first:inhoud	a?P8
first:inicio	FIDa
first:ins	>D=e
first:inscription	8S8d
first:insoluto	6AQX
first:instalment	J;%m
first:instruction	@NeG
first:insurance	:@Hb
first:int	CEIa
first:interessi	@?<g
first:interest	""jQ
first:internet	AABh
first:intervention	%VdL
first:intervento	>W@]
first:intestatario	67bJ
first:intérêt	?A=i
first:inv	9W;_
first:invita	EcE:
first:invoice	/"4~
first:irrtümlich	<p71
first:is	<=^U
first:issu	2KCf
first:ist	F>I]
first:istanza	B;g<
first:it	38.{
first:it's	8?9n
first:item	<=?j
first:iv	@CCd
first:iva	-+a[
first:ivtm	aCBF
first:j'ai	9Y4^
first:jaarafreken	7)bA
first:jahresabrechnung	@G<e
first:jahresbetrag	AC=f
first:jahresrechnung	8:l6
first:jan	P55Z
first:januar	@63v
first:january	V76R
first:jetzt	9CQW
first:jeugdfond	TDe3
first:job	>9Bh
first:joignez	=DDa
first:juli	AE=e
first:july	DJIa
first:june	@CKe
first:juni	5>=f
first:jusqu'au	=HJe
first:jänner	:;7q
first:kamer	P;_C
first:kan	>COY
first:karim	EDGa
first:karte	98Q_
first:kartenzahlung	i:H-
first:kassenzeichen	<:Bi
first:kaution	E5RV
first:keep	(MZY
first:kehrung	>CDd
first:kein	@,k>
first:keine	3Fa2
first:kennzeichen	B@Be
first:kind	92Ao
first:kinderopvang	O=<]
first:kindly	:=Ff
first:kita	>A?f
first:klant	AADe
first:klanten	@Hd?
first:klantnr	@ABf
first:klantnummer	?ABe
first:klarna	AKp0
first:klein	>>Cf
first:kleine	B@Cc
first:kleingartenverein	BADc
first:klinikum	DBCa
first:km	BBGf
first:knock	a@@L
first:konto	5@If
first:kontoauszug	;=XZ
first:kontoführungsentgelt	aLFA
first:kopie	>iL5
first:kopiefactuur	?2x*
first:korrekturrechnung	>+s2
first:korrigierte	:.o4
first:kort	+_f-
first:kosteloo	:n:/
first:kosten	TB*a
first:kostenrechnung	@<<d
first:kostenträger	p212
first:kostenvoranschlag	6pO2
first:kostenübernahme	O>_5
first:kredietkaart	a0f2
first:kreditkarte	J<j7
first:krijgt	KNb=
first:ksh	9:@l
first:kulanz	IcA;
first:kunde	?BCf
first:kundenkonto	;D@h
first:kundennummer	@B?i
first:kurtaxe	FGJa
first:kvk	=?Bi
first:kwijtgescholden	5n-6
first:kwijtscheld	&Xa>
first:kündigung	C=q1
first:l'addebito	N@h*
first:l'addizionale	OI]@
first:l'agence	GDaB
first:l'amende	fD?:
first:l'assicurazione	I>e<
first:l'assureur	gC@7
first:l'avoir	a4K^
first:l'avviso	FaD?
first:l'azienda	@[V:
first:l'importo	h@F<
first:l'ufficio	AE@a
first:laatst	?KWR
first:laatste	P&PQ
first:lab	c@;?
first:labour	9V8W
first:landkrei	BAAd
first:large	FB?a
first:larkmobile	A>Bd
first:las	i/9U
first:last	-;Nf
first:lastschrift	b+N;
first:lastschriftkunden	;Fm7
first:lastschriftzahler	b1K&
first:late	&IZW
first:laut	^I>K
first:lavoro	/j8?
first:le	FMEa
first:leaseauto	ZDR5
first:leasingfahrzeug	WGS@
first:leav	@NBb
first:leave	<E@e
first:lectura	5,U[
first:leden	DIo0
first:left	7D6l
first:legal	aF;M
first:lege	N9MV
first:lei	aG:P
first:leistung	DCHa
first:les	EIBa
first:less	W3XG
first:lesson	i><>
first:let	=?ZL
first:letter	HB=b
first:lettura	;T;l
first:letzte	@4QT
first:lever	8<aJ
first:levy	>A=j
first:lezione	^8b=
first:lezioni	/a2H
first:library	;a:J
first:licence	@DCa
first:liebe	K:?h
first:lieferung	;AK_
first:lien	@E>c
first:lift	C>?e
first:liggeld	B@@e
first:limpieza	B?@e
first:lindqvist	B@Dc
first:liquidación	3Le6
first:liquidada	w-7+
first:liquidado	t13-
first:little	@>@f
first:llamada	9Ba^
first:lleve	4<Z]
first:lo	P._H
first:loan	7?5o
first:local	C@VT
first:locataire	@JE_
first:location	>EBc
first:lockridge	C@Ca
first:logi	SE[9
first:los	Q6^F
first:lost	CDEa
first:lot	BBCk
first:loyer	Q<,]
first:lpt	THa=
first:lsv	n#o#
first:lukt	IH@_
first:lunch	HBDb
first:luz	C@Bc
first:límite	A2:o
first:línea	VG9d
first:m	>C@h
first:maak	7<8o
first:maandag	@<Hg
first:machtig	X-TC
first:machtigingsformulier	35w*
first:madame	<9Ei
first:mag	AY=Q
first:mahngebühr	5FK]
first:mahnkosten	8)Hf
first:mahnspesen	95TW
first:mahnung	5+Ad
first:mai	+3;r
first:mail	=A?i
first:main	HGBc
first:maintenance	?AAc
first:mairie	BCEc
first:make	C?Da
first:malerbetrieb	==Bg
first:malgré	A>8h
first:mancato	KLd8
first:mandat	9<r;
first:mandate	JGa>
first:mandato	O;k%
first:mandatsref	aGG?
first:mano	ES/c
first:manodopera	ECCc
first:mar	BG<j
first:march	*?Dw
first:margaret	>BBb
first:marktgemeinde	BBCa
first:material	?14r
first:math	BDFa
first:matricule	=FFf
first:matrícula	a(Fh
first:may	<?<k
first:me	>[3a
first:mededel	EC@b
first:medical	H?F_
first:medicare	Q=XH
first:meer	:Ag<
first:member	-5Nj
first:membership	<6Qa
first:membre	:aKL
first:meno	WIZ6
first:mensa	S:HW
first:menuiserie	@=9h
first:mercato	DCDa
first:merci	6/Bq
first:met	P3SQ
first:meter	<=Bp
first:meterstand	=N?_
first:mevr	C>Cb
first:mevrouw	AACb
first:mi	ABDa
first:middagtoezicht	DCDa
first:miete	TEa8
first:mieter	<MS]
first:mileage	=BAf
first:millesimi	A<<e
first:min	c?:N
first:minimum	8:?i
first:minuta	]4<N
first:mise	99aC
first:miss	>>?f
first:mit	V0SL
first:mitglieder	GKj4
first:mittagessen	^?8M
first:mme	S7:Z
first:modalité	@?<d
first:mode	C9O[
first:modelo	IdA<
first:modo	7>6k
first:modulo	8Cn9
first:moin	X>LL
first:monday	CKKa
first:monsieur	>:Ai
first:montant	JZ#c
first:monthly	3E7m
first:mora	7pN1
first:mot	CCAa
first:moved	IG:g
first:mp	jC85
first:mr	?<Di
first:mrs	?=@m
first:ms	?=Be
first:muestra	5t8/
first:multa	8e>>
first:municipal	BDGb
first:municipalidad	ECEa
first:musikschule	:6Ta
first:must	FJAa
first:muster	0}/)
first:musterrechnung	6u9+
first:mutuelle	7>8j
first:mwst	A<=l
first:my	A@>f
first:märz	3:6l
first:möbelhau	CADa
first:möchten	KN_?
first:müllabfuhr	DAEa
first:müllgebühr	8DT]
first:n	.V.[
first:n'envoyez	bF>D
first:na	/:cO
first:naam	CBaB
first:naar	>AFa
first:nach	/ZOV
first:nachnahme	_DG:
first:nachzahlung	(:>s
first:nadie	Bh/P
first:naheffingsaanslag	;X:O
first:name	DADc
first:named	=E<e
first:namen	B@?d
first:namur	<HMe
first:ne	mC,P
first:nee	E>8g
first:need	?KHa
first:nessun	](UD
first:nessuna	<Fk9
first:net	C?:m
first:netto	I7Db
first:neue	?@=d
first:new	.2"~
first:next	K8L]
first:nhs	c<:G
first:nicht	"^n4
first:nido	SA8Z
first:niederschlagswasser	ADFa
first:niet	D"jJ
first:nil	'_(T
first:no	=5eY
first:noch	T4OR
first:nog	h"DM
first:noleggio	8C=g
first:nombre	E6Ch
first:non	Z'SR
first:none	BE@j
first:nonostante	LLAa
first:northern	@>Fa
first:nos	H6J_
first:not	"#mP
first:nota	%NWP
first:notaría	?AEd
first:note	3N'a
first:noth	W,=T
first:notice	4#Gi
first:notificato	BBEb
first:notre	6[5[
first:nouveau	@FCd
first:nov	>?>j
first:november	=B?d
first:nr	E7Gh
first:nuestra	^>BM
first:nueva	D@aU
first:nulfactuur	7p80
first:nulle	IdD8
first:number	7A<k
first:numero	C>Ac
first:numéro	CDCb
first:nur	-h[5
first:nutzen	CGb=
first:nächste	T>9W
first:número	:F5m
first:obigen	MFZ@
first:objection	GC=e
first:objekt	;CFi
first:objet	:)0|
first:objeto	EDGa
first:ocmw	,/m7
first:offen	/+Dm
first:offence	8B?d
first:offene	R6OP
first:offener	S8a?
first:offert	;s60
first:offerta	?X@W
first:offerte	<Zg)
first:office	:]<J
first:offre	=a3P
first:offset	g:<>
first:oficina	CE>f
first:og	BD?a
first:oggetto	;:5p
first:ohne	:<4m
first:okafor	EADb
first:oktober	@EBc
first:ola	AHFa
first:old	HH?a
first:omaggio	:z5)
first:on	NY.S
first:once	;9gK
first:onder	[9a.
first:onderwerp	<B8j
first:one	;9Hg
first:oneri	B==h
first:ongeldig	4u4+
first:ons	H5?c
first:onze	:c8M
first:op	H0Fk
first:open	42Lb
first:openstaand	g"O>
first:openstaande	U<JN
first:operación	R=a2
first:operazione	>.:u
first:opgezegd	=KNP
first:opname	;G?k
first:optez	CFm5
first:opvang	JJ@b
first:opzeggen	Q@?^
first:opzegvergoed	E@N]
first:orari	DIGa
first:orden	<Gl;
first:order	/X<]
first:ordine	Hg3R
first:ordre	a=<O
first:ore	9a>G
first:other	BAAa
first:otherwise	CFBa
first:oubliez	A<d?
first:our	6.Cs
first:out	<CCc
first:outstand	a:?[
first:over	<AAh
first:overblijven	_8R.
first:overdue	57TR
first:overschrijvingsopdracht	B@Cb
first:overzicht	84:l
first:owed	=A>f
first:owing	>><e
first:owner	@@:j
first:pac	W8a9
first:pacht	SC@W
first:paciente	?;9k
first:pack	?DAe
first:pag	Y==J
first:paga	c;O+
first:pagabile	21gB
first:pagada	JA(^
first:pagado	aA"Q
first:pagamenti	,;dZ
first:pagamento	l64L
first:pagando	8FJc
first:pagante	E<f7
first:pagar	CG7j
first:pagata	J7+]
first:pagato	~65"
first:page	>CFj
first:paghi	9BQ]
first:pagina	AIKd
first:pago	H3YL
first:pagopa	[=IK
first:pague	->Od
first:paid	N9-a
first:paiement	T7_?
first:palestra	??Dd
first:papieren	DHd;
first:par	>D/n
first:para	-5Pg
first:parcel	<AAk
first:parcella	G(k7
first:parent	<H]G
first:parish	DCDc
first:park	>?9g
first:parkeren	a?=S
first:part	E1dI
first:parte	b5^1
first:partial	9DcA
first:participation	ZB:a
first:partie	?5m6
first:partita	a@EK
first:parzelle	CCHa
first:pas	<3V^
first:pasado	D<YQ
first:pass'sport	Y@U@
first:passez	9Af@
first:passi	@FP]
first:passé	G>2n
first:passée	7l85
first:past	"7jE
first:pasti	V;<V
first:pat	YD>[
first:patente	CEGa
first:patient	E/?o
first:patiënt	340u
first:patiëntenfactuur	DAEb
first:patron	@BDd
first:pauline	@DG_
first:pay	+C@w
first:payable	>9=j
first:payez	4Fn@
first:payment	)7[a
first:paypal	]5O@
first:payroll	W89V
first:payé	d5;C
first:pd	r@6/
first:pdr	ADHd
first:pedaggi	gC:E
first:pedido	8N0e
first:penale	?7kH
first:penalización	I=o7
first:penalty	>VKO
first:pendiente	X(<c
first:pensez	8D_Q
first:pensioner	FDBa
first:per	]?LH
first:period	@IHc
first:periode	=IGd
first:periodo	5A7s
first:permit	?B?b
first:período	;K:l
first:petit	AI?d
first:piano	W=9W
first:pin	4EaV
first:pinbetal	f1i"
first:plan	6;Mc
first:plate	8?@k
first:plaza	a>8]
first:plazo	=>3u
first:please	<=Ig
first:pls	BHBa
first:po	BEJc
first:poda	DCAb
first:poi	D>8i
first:poli	:cGM
first:police	<]7X
first:policy	>Z>[
first:polizza	/aSQ
first:ponga	3FbV
first:por	)Ja;
first:porté	dM<G
first:pos	O4[V
first:pose	DEFa
first:posizione	eJ5C
first:post	D?WQ
first:potatura	DCGa
first:potencia	D@Cd
first:pour	K#gG
first:poursuite	<aX3
first:prairie	@@Ab
first:pratica	74_Q
first:pre	O;KU
first:preavviso	a?U1
first:precio	<9>g
first:preleveremo	dG<?
first:prelievo	^71V
first:premie	Y7?X
first:premier	NC>a
first:premio	U3,d
first:premium	Q.;f
first:prenotazione	9c=N
first:prepaid	o6O+
first:presente	6>p>
first:prestation	EADb
first:prestazione	W3MU
first:presupuesto	7y55
first:preventivo	6rG-
first:previou	"+g^
first:pric	@??e
first:price	9;6i
first:prima	T9)k
first:prime	g93I
first:primer	[DQ@
first:principal	=94s
first:pris	Z?%Y
first:prix	9=3m
first:pro	2vD0
first:prochain	X@5U
first:prochaine	'=<t
first:proforma	)zE(
first:proformarechnung	-t;2
first:property	Q7Ba
first:propriétaire	A<Cg
first:prospetto	GW@U
first:prossima	8G:k
first:prot	?AHf
first:prova	F^U8
first:provision	?B9j
first:provisión	9FYR
first:prueba	@^S5
first:prämie	DGFa
first:prämienverbilligung	ABh9
first:prélevé	gAA;
first:prélèvement	R.;_
first:próxima	B@9d
first:próximo	j?)C
first:pued	AF?b
first:puede	5:VY
first:pulizia	A>>h
first:pupil	@BCc
first:purchas	CDDc
first:può	2CaJ
first:págueno	3Dl8
first:páguese	HGBa
first:pénalité	B?XP
first:póliza	4^OM
first:qr	AD4h
first:qty	CAEa
first:qualora	>>Fa
first:quartal	SB5^
first:quarter	3IFg
first:quayside	DAFa
first:queda	?_*a
first:questa	b8O?
first:question	IICa
first:questo	:j@I
first:quietanzata	o:61
first:quietanzato	t26+
first:quittance	kI85
first:quittung	o4V&
first:quota	[)3a
first:quotation	Aj=6
first:quote	9bGN
first:qué	<AWW
first:r	O1IX
first:rabatt	D5m=
first:raccomandata	CBHa
first:radiator	D>aP
first:rais	>]X7
first:rappel	4JXI
first:rata	X71W
first:rate	9T-l
first:rateizzazione	>@cB
first:ratenzahlung	A>UZ
first:rauchfangkehrermeister	D@Ab
first:re	9=9q
first:read	==>n
first:reason	DC?c
first:recargo	2RQQ
first:receipt	]>=T
first:receiv	;>Fj
first:recesso	0IAa
first:rechnung	S"Do
first:rechnungsbetrag	=8De
first:rechnungsdatum	M<-d
first:rechnungskopie	6:bK
first:rechnungskorrektur	3s>'
first:rechnungsstatu	[F]0
first:rechnungszeitraum	AHAb
first:rechtsanwältin	DBFa
first:rechtsbehelfsbelehrung	B@Cc
first:rechtstreek	aIB=
first:recibida	VGP<
first:recibimo	[GS.
first:recibí	x9?0
first:reclamación	;7_G
first:reclami	DI9g
first:reclamo	?J;i
first:recommandé	@>Be
first:reconexión	@E@c
first:reconnection	CGCb
first:recordatorio	9@f>
first:recouvrement	e<BE
first:recover	dG=>
first:recupero	7a.Z
first:recurr	^HV8
first:recurso	C@UW
first:redevance	T??Z
first:reed	S6_4
first:ref	8;:r
first:referencia	9D?i
first:refund	,jO)
first:refuse	EAAa
first:reg	?BFg
first:register	ABEb
first:registration	7a4V
first:rego	DGJa
first:regularización	<BeG
first:reissu	J[U?
first:reizen	PK[?
first:relance	5.k7
first:relevé	65bX
first:remain	"+kZ
first:remboursement	>KJa
first:remgeld	(1u2
first:reminder	?A6k
first:remise	5bW)
first:remplacement	AAEf
first:remplacée	Dm>0
first:rendez	H;q0
first:renewal	Q58Y
first:renonciation	KWP?
first:rent	@BAh
first:renta	=E7i
first:rente	L?B_
first:renunciamo	=k85
first:repa	DBEa
first:reparación	]P@K
first:reparatie	DRY@
first:replac	7Zc-
first:replacement	?A9g
first:report	=>^K
first:requerimiento	9G[I
first:reserver	@?:j
first:residencia	@FdH
first:residuo	Z*j/
first:reso	GF>c
first:rest	><0o
first:resta	:B0q
first:restant	I2[P
first:restbetrag	W'WJ
first:reste	^09a
first:restschuld	S^8F
first:restzahlung	AB@d
first:resultado	j-9G
first:retainer	,<n;
first:retenido	gC@9
first:retenu	oC28
first:retenue	a?L2
first:retiramo	7t3(
first:retrait	_9DI
first:retta	N-1q
first:return	J;Da
first:revenu	E>=f
first:revenue	F@C_
first:revers	:n.5
first:reversal	1u/,
first:revis	71p5
first:revisión	C5@k
first:reçu	La=N
first:rg	C?Df
first:rhône	<@?f
first:ri	7Dn4
first:ricevuta	)]]C
first:ricevuti	aKF:
first:ricevuto	nH44
first:richiesta	C;g:
first:ricorso	<TSG
first:rid	l._%
first:rien	bABC
first:rimborso	ABCa
first:rimessa	fB9?
first:ring	BD6j
first:rinnovo	YDV3
first:rinunciamo	6v/-
first:rioolheff	9=Aj
first:riscaldamento	AFBc
first:ritenute	9;j7
first:ritiro	5JIm
first:ritprij	a@;O
first:rogamo	"a]E
first:roll	@EI^
first:rompa	9l96
first:roof	CBBd
first:room	P?PQ
first:rozeboom	BAEd
first:rs	8:0~
first:rufnummer	CIIa
first:ruitschade	c?O:
first:rum	kIA6
first:rut	DEHa
first:ruth	@?De
first:réclamation	>?f=
first:récépissé	@<[N
first:réf	AEDa
first:référence	QD=]
first:régie	@5?i
first:régl	aFM0
first:réglez	@FcF
first:réglé	a>%J
first:régularisation	<E_F
first:réparation	Y1OR
first:résidence	CDEe
first:résiliation	F@n6
first:rétractation	=iD7
first:rücklastschrift	52g>
first:rücklastschriftgebühr	,)~"
first:rückmeldung	EFDa
first:s	6CAl
first:sachspende	:h8:
first:saldata	nG17
first:saldato	rB4-
first:saldo	V+WH
first:sale	@EFb
first:salida	>CEh
first:salut	EABa
first:same	BFcA
first:samen	B?>g
first:sample	.~'"
first:sans	1a;Y
first:sanzione	8a9R
first:satispay	aD<J
first:save	8H^J
first:scad	/>=n
first:scade	5:bD
first:scadenza	M4'c
first:scalato	l=P1
first:scan	<>UT
first:scartata	HaBA
first:schade	a?Y4
first:scheck	?AaB
first:schildersbedrijf	A@Cd
first:schlussrechnung	1/l9
first:school	[;2R
first:schoolreken	X<>T
first:schoonmaak	CADa
first:schreinerei	<>Bf
first:sconto	.Gi=
first:scontrino	?W>V
first:scuola	A@Be
first:sdd	e4c"
first:season	?a^.
first:second	@C6m
first:seconda	A>VY
first:secretary	B@Cb
first:section	BE?c
first:seen	BHJa
first:segundo	5A6o
first:seguro	582r
first:sehr	CC?g
first:seit	;Gi<
first:seite	BGLa
first:selbstbehalt	:@o1
first:self	FDCb
first:semester	@I@d
first:semesterbeitrag	aB<P
first:send	>F<f
first:sent	&[_A
first:senza	@<^P
first:sepa	u65@
first:september	<E:h
first:service	.:1y
first:servicio	4SUY
first:servizi	=>[Q
first:servizio	><7j
first:session	_>4O
first:settl	~7""
first:settle	@F@c
first:settlement	:EEe
first:sewer	@A>g
first:sezione	:=6k
first:señal	4E[R
first:señor	AFCa
first:sgravio	7sP)
first:shipp	19aV
first:shire	B>Cf
first:si	"8]l
first:sie	WT9Y
first:sig	>=Ch
first:sign	=Kj@
first:signora	U;PP
first:simple	<p04
first:simplifiez	AFf>
first:simulación	=n33
first:sin	%JdC
first:single	@BMa
first:siniestro	E<b:
first:sink	FDAb
first:sinon	GE:e
first:situazione	<AQU
first:skip	HD<f
first:so	>A8j
first:socio	/h8O
first:sofern	DNbD
first:soggiorno	ZHS=
first:soin	Q@QO
first:soldée	t=4%
first:sollecito	8OIU
first:sollten	?8aK
first:solo	>f><
first:sommatie	53j8
first:sommation	ECCa
first:somme	U+LL
first:son	HC9d
first:sono	M?dC
first:sorry	;ZPK
first:sort	CB=m
first:sostituita	9t>-
first:sostituzione	6_;a
first:soumission	=DaB
first:sous	a>-f
first:sparen	HMa@
first:spazzacamino	?CGa
first:specimen	0{3(
first:spedita	Cf;:
first:spesa	W<C[
first:spese	L*TY
first:spett	C?<e
first:sponsor	a9LJ
first:sportello	AG=f
first:sprechzeiten	GJHa
first:spring	EBEe
first:spécimen	4~."
first:sr	EBCb
first:sra	CBDd
first:srd	M5RR
first:st	;<Al
first:staat	DB@e
first:stad	CA?c
first:stadt	B=Bd
first:stadtbücherei	B?Cc
first:stadtwerke	><Af
first:staff	bD?G
first:stamp	R@EV
first:stand	N0GX
first:state	=<Ef
first:statement	"R,r
first:statu	<ZKK
first:statut	XVY+
first:steueramt	FDHa
first:steuernummer	<?Ff
first:still	+A)z
first:stornata	<mA1
first:storneringskosten	67bU
first:storniert	/u*>
first:storno	5tE"
first:stornogebühr	8*~"
first:stornokosten	43aU
first:stornorechnung	Av3/
first:stort	EM?c
first:strata	_D;M
first:straßenreinigung	A@Gf
first:strippenkaart	.;t-
first:strom	FCFa
first:stroom	DCFa
first:student	/;Ta
first:studentnummer	A?Cd
first:studio	81=s
first:stuur	>@MX
first:stérilisation	YE@Z
first:su	S6OZ
first:sub	NB@]
first:subject	:::l
first:subs	Q>LU
first:subscription	?a7L
first:subtotaal	DBDc
first:suite	?<Aj
first:sujeto	BABc
first:sum	<;7i
first:suma	A?@c
first:suministro	9D<i
first:summe	8+8u
first:summer	CCDe
first:sunny	B?Cd
first:superficie	EDIa
first:supersed	9]e%
first:supplement	8?^P
first:supply	C>Bc
first:supplément	=C9h
first:surcharge	FEAa
first:sustituida	@o:/
first:sustituye	C=j4
first:suva	YF]7
first:swimm	BDJa
first:syndic	@ECc
first:számla	BAEe
first:t	F6Eh
first:ta	:=Fd
first:tagliando	[A>S
first:take	EM9j
first:taken	SG?S
first:taller	;4?m
first:talon	BAg@
first:tan	FFFa
first:tantièm	:D@l
first:targa	?BFg
first:tari	B?Bb
first:tarief	8;7p
first:tarif	;40n
first:tarifa	728m
first:tariffa	CE=f
first:tarjeta	:'aQ
first:tasa	F8'w
first:tassa	L;F_
first:tasse	T6[G
first:tatzeit	@EEa
first:taux	DBDa
first:tax	>'VY
first:taxe	:B/r
first:taxpayer	7C?k
first:te	<"Kh
first:team	B?>b
first:tegengeboekt	7o<2
first:tego	2:j=
first:teil	6I>k
first:teilbetrag	;CT_
first:teilnehmer	@FUW
first:telefoon	Cc>>
first:telepeaje	cM^9
first:tell	AD>e
first:teléfono	;G<i
first:ten	IT-^
first:tenancy	:LDh
first:tender	aFBA
first:tenez	6e?C
first:tenga	b;5a
first:ter	:WOJ
first:term	R7HX
first:termijn	X<+T
first:termijnen	HI]9
first:termin	7>Q]
first:termine	5A>i
first:test	Gj?2
first:thank	43Gp
first:that	TB8V
first:that's	UE@S
first:then	CI>c
first:there	R1UW
first:they	CC8h
first:they're	CIHa
first:third	R?SJ
first:those	?H=d
first:three	F[;O
first:ti	6?aS
first:tiene	A<PV
first:tier	W@a)
first:tikkie	jFO0
first:time	>b>A
first:tip	?BTT
first:tipo	47ZS
first:title	<I@b
first:titulaire	=D^G
first:titular	<:SY
first:to	"<7~
first:toda	cF<@
first:toeristenbelast	@>Bf
first:toernooi	B_K8
first:toeslag	3>iG
first:toll	a;+b
first:toma	8BAi
first:tomador	;;Ge
first:toneel	>CEg
first:top	BD=f
first:tot	73>l
first:totaal	Z,BQ
first:total	E43x
first:totale	;"H|
first:tout	S1QT
first:toute	9;aP
first:tovaglie	CAGe
first:town	DDBd
first:tps	C?Ag
first:trabajo	2i5D
first:trade	FMd@
first:train	4k;7
first:transacción	b?Y/
first:transazione	e.W/
first:transcurrido	A=RV
first:transferencia	9B6k
first:transport	:>Ek
first:trascorsi	>Bh:
first:trasporto	G;Ra
first:tratamiento	.<k9
first:trattenuta	nA<5
first:trattenuto	v71/
first:treasurer	=87p
first:treatment	@a=G
first:treppenhau	EABd
first:trial	@MSQ
first:tributo	?=9h
first:trip	:>Ai
first:troi	FA>g
first:trop	=>f<
first:trotz	ADFa
first:tu	M@Cb
first:tuesday	DJMa
first:tuition	a53Q
first:tussentijdse	CA:e
first:tutte	i<;9
first:tv	ACAb
first:tva	9@>n
first:tvq	C?Ad
first:tweede	@E5j
first:twint	x2J#
first:two	@?5o
first:u	[9Ca
first:ufficio	B>;j
first:uit	1ZZC
first:uiterlijk	=HEf
first:uiterste	5A8l
first:ultimo	26[K
first:un	".[a
first:under	HNAa
first:une	-MYV
first:ungültig	3~'"
first:unica	7E>i
first:unidad	FCAc
first:unit	ABEe
first:university	@DCb
first:universität	@AEb
first:unpaid	;<6k
first:unser	IY0T
first:unsere	4.Qe
first:urgence	CKGa
first:usage	>ADe
first:usaremo	fF:A
first:use	A=O[
first:ust	>BGf
first:usted	G@7e
first:utenza	<AEg
first:utr	@CHd
first:uw	W=MR
first:v	><?h
first:vacuna	DBFa
first:valeur	<O=a
first:valor	E85n
first:valt	P>a2
first:valuation	@DBd
first:value	DaI>
first:valuta	Q=<[
first:van	RM#b
first:vanaf	4CY[
first:vastrecht	BC<c
first:vat	U8;[
first:vehicle	@91q
first:vence	<<5j
first:vencimiento	@0^L
first:verbale	=_5N
first:verbeterde	A8i7
first:verbindungen	>HIc
first:verblijfkosten	FGEa
first:verbrauch	AA5m
first:verbruik	:@;k
first:vereinsbeitrag	^=>K
first:vergeet	57[V
first:vergo	I<KZ
first:vermeld	<C;h
first:verminder	9:cE
first:verrekend	k?F+
first:versamento	=I]L
first:versandkosten	7<l5
first:versehentlich	D[;M
first:versement	68a[
first:versicherungsschein	CDGa
first:verstreicht	CFBa
first:vertrag	GfF6
first:vervaldag	_6(X
first:vervaldatum	"6aJ
first:vervallen	0~",
first:vervangen	6v=)
first:vervangt	B?g6
first:verwarnung	DFBa
first:verwarnungsgeld	:=-r
first:verwendungszweck	;??i
first:verzendkosten	.0kU
first:verzonden	:1Es
first:via	Y80l
first:viaje	aJ=E
first:vidange	?=>g
first:vielen	"?tJ
first:vigencia	?KLc
first:virement	U7PM
first:visa	B6bK
first:visit	8ERa
first:voce	9@fS
first:void	,~,#
first:vol	?Q>[
first:voldaan	t4"F
first:volgende	[E4L
first:volledig	Ro-/
first:vollständig	;k5<
first:von	h46J
first:voor	:aRH
first:vooraankondig	mC36
first:voorbeeld	4u5+
first:voorbeeldfactuur	5s3-
first:voorbeeldnota	2z1'
first:voorrijkosten	92/x
first:voorschot	7BMi
first:vooruitbetaald	p>,;
first:vorauszahlungen	=;9l
first:vorder	EaB>
first:vorig	8FfK
first:vorige	==Hc
first:vorschreibung	5T8[
first:vos	X0UH
first:voucher	*:fN
first:vous	W9LX
first:vraag	<GWU
first:vragen	FE:i
first:vrijgesteld	<k7:
first:vroom	DD;h
first:vve	=:@h
first:vóór	9G:l
first:waarborg	A@MY
first:warme	c8-E
first:was	5:Qa
first:wasser	CACd
first:wassergebühr	?WBM
first:wastewater	EDCa
first:wat	;EGa
first:water	B;:i
first:waterschap	A=>g
first:watersysteemheff	CC>f
first:ways	<BI]
first:we'd	FJBc
first:we'll	c>/N
first:we're	5BCm
first:we've	AU5b
first:wegen	BWW;
first:wenn	=H?f
first:wer	29Q[
first:wert	7c6G
first:what	87S^
first:when	"5hj
first:where	??Sa
first:why	AJcD
first:widerruf	4h9R
first:widerspruch	ID;d
first:wie	10YW
first:will	XE<_
first:window	CCDb
first:winter	CADb
first:wird	m5<J
first:with	7E6k
first:withdrawn	IaCA
first:without	DE?_
first:wohnbau	C@Dc
first:woonsticht	@@Ad
first:wordt	oAD6
first:worker	0Ek?
first:woz	=@Af
first:write	C0m9
first:written	5p>2
first:währung	BDDa
first:x	<@5p
first:ya	b3HH
first:yann	A?Ae
first:year	:A8m
first:you	QE(v
first:you're	HA6d
first:you've	5@Wg
first:your	L:Ci
first:zahlart	T@[*
first:zahlbar	@@@g
first:zahlbetrag	I"f3
first:zahlen	9CDb
first:zahlschein	;BPY
first:zahlstatu	L?[6
first:zahlteil	>A>c
first:zahlung	g1+P
first:zahlungen	@De>
first:zahlungsart	T?KO
first:zahlungsaufforderung	9'h?
first:zahlungsbedingungen	>?:e
first:zahlungseingang	a;H;
first:zahlungserinnerung	57_G
first:zahlungsfrist	>E;e
first:zahlungsstatu	XEa1
first:zahlungsweise	E6G[
first:zahlungsziel	:A9i
first:zahlweg	UHT?
first:zahlweise	F=GZ
first:ze	C?:e
first:zeitraum	@ECa
first:zero	#0"~
first:ziff	CHEa
first:zinsen	CFDc
first:zit	aGP=
first:zlg	YG]5
first:zo	:8Af
first:zonder	6:K_
first:zoomit	=@k4
first:zorg	PF];
first:zorgverzekeraar	ABCa
first:zu	N(OX
first:zuiveringsheff	@?>i
first:zur	=4hG
first:zurückgezogen	5q6+
first:zuschlag	A?YX
first:zuwendungsbestätigung	:o73
first:zuzahlung	L7^G
first:zwei	5CaH
first:zweite	=GVW
first:zweitschrift	*_]@
first:zwemmen	ECHa
first:zwischensumme	C@>e
first:zähler	DGMa
first:zählerstand	DEEb
first:¤	P:"~
first:à	GL"~
first:änderungen	DB?a
first:è	W=,i
first:échéance	20YW
first:échéancier	W8NS
first:éco	:CDh
first:école	DBEb
first:édité	<?<k
first:électricité	BBCc
first:élève	A@Cc
first:émis	@GLb
first:émise	:_AN
first:énergie	@?>f
first:état	8e;=
first:étude	@ABc
first:évacuation	DEFa
first:último	4.RW
first:übertrag	<>W^
first:überweisen	FL;f
first:überweisung	AE2k
first:částka	>?Ce
first:ब	AEEb
fiscal	4g?H
fiscale	7SSR
fiscale _ sensi	HCaA
fiscale ai	HCaA
fiscale ai sensi	HCaA
fiscali	;/nD
fissa	97:l
fissa #	FAEb
fisso	EB@e
fit	BCCg
fitt	<[9U
five	35ZS
five days	@?n5
fix	@CAb
fixe	=D@d
fixe de	=D@c
fixed	[<3a
fixed penalty	GBCa
fixing	bIG?
fizetési	EHIa
fizetési határidő	EHIa
flat	=B4r
flat #	H@Cb
flat # #	@BGc
flat _ #	=@Dh
fleet	A8f?
fleet account	E:h3
floor	>IBf
flue	AHJd
flue swept	AIJc
fly	<@Fc
foglio	1eGC
foglio #	>ACh
fognatura	ADCb
fois #	[D>W
fois :	:K[M
fois _ #	aG]3
fois _ le	KLDa
fois _ taux	FJCa
fois le #	jJC7
fois le taux	FJCa
fois par	;D^L
fold	CHa=
folgebeitrag	CHGa
folgende	KI@a
folgerechnung	0Kn>
folgt	:_OD
folio	Uc<A
folio #	Y@?W
follow	Cd<L
follow :	IK?b
follow _ further	DICb
follow once	Kc=?
follow without	DICb
follow without further	DICb
follow your	AZS>
foncière	5VLQ
foncière générale	CEFa
fond	:8RW
fond _ #	UD6c
fond de	BCAd
fond travaux	@:2q
fondi	[=TC
fondo	U3[F
fondo _ #	9H<g
fondo _ reserva	EG9e
fondo de	EF;c
fondo de reserva	EG9e
fondo recibida	:H<g
fondo recibida #	:H<g
fondo sanitario	XER@
fontanería belmarez	YIQ>
fonte	ML[=
food	8=7k
for #	Q;TR
for # days	I?[K
for # has	aJa3
for # january	DJJa
for :	5;:m
for _ #	WJ:X
for _ :	aQ/P
for _ ;	;a;O
for _ above	G>WV
for _ account	<<_L
for _ and	Z:MS
for _ assistance	I[@S
for _ bill	EDi2
for _ bin	WL[:
for _ book	41-v
for _ busines	g:;?
for _ by	]G9X
for _ days	G=aM
for _ expir	CNc=
for _ february	<OOd
for _ file	Db??
for _ final	[EZ;
for _ guarantee	<<f@
for _ half	cAN4
for _ has	hH]-
for _ house	D@Da
for _ information	cF:M
for _ invoice	bDK4
for _ is	=HBh
for _ january	DJJa
for _ last	4a_<
for _ money	FcW1
for _ muddle	<aAG
for _ new	>XYG
for _ on	=5gI
for _ one	eE>A
for _ only	Oh88
for _ payment	U5_@
for _ please	aLW8
for _ policy	@Ce:
for _ purpos	O^U8
for _ record	R[V%
for _ refund	NNd<
for _ remittance	FEa@
for _ return	@M_H
for _ second	ADDa
for _ service	bEQ;
for _ swimm	XL]>
for _ tax	>eL9
for _ term	aAZ7
for _ the	M[6S
for _ this	cE9L
for _ to	H?SV
for _ train	>i;8
for _ two	INCa
for _ up	KJ?[
for _ visit	Sa;=
for _ when	EJdA
for _ with	CJ>d
for _ your	<LgC
for a refund	NNd<
for any	LLi5
for april	=CeE
for autopay	DLj9
for autopay and	LLf9
for choos	>A<f
for collection	f;6C
for each	9Hi<
for ella's	XL]>
for ella's swimm	XL]>
for february	>LDc
for financial	GX?W
for financial assistance	I[@S
for in	@ARR
for in full	@ARR
for information	abM*
for information only	Xa<>
for invoice	Kg7@
for invoice #	Kg7@
for it	Qb8O
for jan	?JJd
for may	bIO:
for mr	GHCa
for non	G7aO
for non payment	G7aO
for nov	bH<A
for nov #	bH<A
for one	GK?_
for our	?E_J
for paying your	;Lk5
for payment	IYX6
for payment remittance	FEa@
for taking	HKGa
for tax	V^A?
for tax purpos	W_A>
for the bin	WL[:
for the last	6]Z@
for the money	HJi7
for the muddle	<aAG
for this	rOA5
for this account	<<_L
for this bill	IEb8
for this half	aIT6
for this invoice	gDA?
for this month	WNV?
for this one	gK@:
for this order	^LT9
for this rent	WFO=
for this term	aAZ7
for this visit	Sa<;
for this year	EZ7Y
for train	CBEb
for warranty	DAaD
for warranty purpos	DAaD
for you	T?OP
for you expir	CNc=
for you please	aLW8
for your	GaR=
for your book	41-v
for your busines	g:;?
for your file	Db??
for your first	YL^<
for your guarantee	<<f@
for your information	fK>:
for your payment	Y>Y8
for your record	R[V%
for your tax	?fI8
for ¤	IK>e
for ¤ #	IK>e
fordern	Ad@B
fordern sie	JFAa
fordern wir	Ff><
forderung	4v>9
forderung _ an	B=f;
forderung _ weiter	E<g:
forderung _ wir	aKU2
forderung aus	DN@Y
forderung ausgebucht	Af@:
forderung besteht	E<g:
forderung besteht weiter	E<g:
forderung erledigt	9Wa:
forderung ist	[XG2
forderung ist an	CDa=
forderung wird	ZV?H
forderung wurde	AVa<
forderungen	a9V1
forderungsmanagement	?;@g
forfait	J0K_
forfait _ payé	[GR=
forfait de	:B[N
forfaitaire	JNAa
forfaitaire :	DG@c
forfaitaire : #	DG@c
forfaitaire _ #	ZC:Z
forfaitaire _ frai	GIBa
forfaitaire pour	GIBa
forfaitaire pour frai	GIBa
forge	CDDa
forgiven	<n66
form	L=NU
form #	:JCc
form _ #	>KFd
form below	HKa@
form of	hG;;
form overleaf	FMd<
forma	JaM?
forma #	+/rI
forma _ #	IBc@
forma _ a	^l0G
forma _ dès	DCaA
forma _ is	Ne<N
forma _ pago	a=BR
forma _ we	JEd:
forma _ your	D_@K
forma de	a=BR
forma de pago	a=BR
forma destinée	Ga>F
forma diretta	fG:E
forma expédition	DCaA
forma expédition dès	DCaA
forma for	Da@G
forma for your	D_@K
forma geen	Jg8G
forma invoice	Af@J
forma invoice not	Af@J
forma niet	If:F
forma not	Mn2H
forma not a	Mn2H
forma this	Ne<N
forma this is	Ne<N
formafactuur	6oE4
formation	aIDA
formulaire	6CcL
formulaire _ verso	9Ki9
formulaire au	9Ki9
formulaire au verso	9Ki9
formular	6?ZO
formular umseitig	>Ee=
fornitura	5<Pi
foro	=AAd
forward	71aQ
forward :	Y@]3
forward : nil	[AP9
forward _ bill	9FOY
forward _ nil	[AP9
forward _ zero	,8w0
forward this	8FTT
forward this bill	9FOY
forward to	DOIa
forward ¤	,8w0
forward ¤ zero	,8w0
fosse	PC?a
foto	>@;g
found	9b:I
four	7A1w
four week	INDa
fourniture	CC@c
foutje _ ons	EaB@
foutje van	EaB@
foutje van ons	EaB@
foyer	>>.r
fr	G<Ff
fr #	M<Cb
fr :	>H=j
fr : #	>H=j
fraccionado en	bN>I
fraccionamiento	P8g1
fractionnement	B?o1
fragen	CC>f
fragen zur	FEEa
frai _ #	<E[N
frai _ :	DVW@
frai _ ce	^>U6
frai _ crèche	QA_7
frai _ dossier	7Rg5
frai _ déplacement	Va>;
frai _ gestion	A@XR
frai _ la	>>?f
frai _ le	h=88
frai _ ne	aN@L
frai _ non	IQX7
frai _ port	7;^P
frai _ rappel	=9Dd
frai _ recouvrement	GIBa
frai _ rejet	8SaI
frai _ retard	=aGG
frai _ séjour	XF;X
frai _ à	FKb?
frai au	Ba]6
frai d'annulation	?7t+
frai d'annulation :	GBcC
frai de #	>EaM
frai de ce	^>U6
frai de crèche	QA_7
frai de dossier	7Rg5
frai de déplacement	Va>;
frai de gestion	A@XR
frai de la	>>?f
frai de non	IQX7
frai de port	7;^P
frai de rappel	=9Dd
frai de recouvrement	GIBa
frai de rejet	8SaI
frai de retard	=aGG
frai de séjour	XF;X
frai du	;K>f
frai pour	_=W(
franchigia	V7g-
franchigia _ #	2Ln5
franchigia _ carico	8Fo.
franchigia a	0DSU
franchigia a carico	8Fo.
franchigia da	=Jd@
franchigia di	AMc>
franchise	48fL
franchise _ #	0@Ra
franchise de	3Mu/
franchise de #	3Mu/
franchise à	=Ht+
franquicia	1:Ma
franquicia _ #	9<Cg
franquicia _ cargo	BHl3
franquicia a	BHl3
franquicia a cargo	BHl3
franquicia de	>NdC
franquicia de #	>NdC
frau	598x
fraud	HCBa
free	=CGb
free trial	NKb?
freehold	BIFa
frei	<>K_
freigabe	KC]?
freigegeben	F@i2
freitag	@EPZ
freitag #	IK=f
freiwilligen	B>aH
fremdgeld	aFO<
fresh _ is	HaE>
fresh one	J_F@
fresh one is	J_F@
freuen	aI@D
freuen _ auf	aI@D
freuen uns	aI@D
freuen uns auf	aI@D
freundliche	BACb
freundliche grüsse	DBDa
freundlichen	@EAb
freundlichen grüßen	@EAb
freya	??>h
fri	@G>k
fri #	@G>k
friday #	BF3u
friday # march	DLJa
friday _ #	CLEd
friday _ march	DLJa
friday _ to	JJ<b
friday _ usual	aMGA
friday as	aMGA
friday as usual	aMGA
friedhofsverwaltung	C@@e
friend	CA>e
frist	7=Ja
frist _ #	CL?d
fristablauf	IE<f
fristgerecht gezahlt	X;XC
fristgerecht widerrufen	G_D?
fristlo	DC5j
from #	%QXj
from # #	<JDh
from # april	1[TP
from # january	:J>m
from # july	CLa?
from # october	>IbB
from # to	GMGa
from :	;?@f
from _ #	^E3M
from _ account	LaNB
from _ april	1[TP
from _ bank	_JV7
from _ benefit	LHe5
from _ check	RLa9
from _ course	B[Y<
from _ credit	dB?F
from _ deposit	{:(.
from _ employer	>NcC
from _ escrow	XFN:
from _ estate	CFaC
from _ held	mI95
from _ insurer	=Aj7
from _ invoice	7Gi?
from _ january	:J>m
from _ july	CLa?
from _ last	CIaF
from _ money	cL7H
from _ october	>IbB
from _ of	HK<f
from _ on	<GYa
from _ or	DMAa
from _ pay	R<VL
from _ pension	iH9J
from _ salary	bIEC
from _ social	eL;B
from account	aGDB
from check	?GGc
from date	NMBa
from date of	NMBa
from escrow	bEG<
from medicare	@IPW
from mr	bI=A
from my	>EVT
from next	3BO^
from now	AOaF
from now on	AOaF
from pension	V@Z@
from retainer	iL8;
from the estate	CFaC
from the money	cL7H
from this	IXZ?
from us	@LCb
from you	K9ZQ
from your	fMQ4
from your account	RbH:
from your bank	dJ[(
from your benefit	LHe5
from your card	@KCb
from your check	VLY?
from your course	KNa?
from your deposit	qF45
from your employer	>NcC
from your escrow	XFN:
from your insurer	=Aj7
from your last	CIaF
from your pay	aNDA
from your pension	fL==
from your salary	bIEC
from your social	eL;B
front	P81d
front _ ¤	DAAb
front back	BHCb
frühere	?NZ8
frühesten	aF;V
frühesten _ #	hKC=
frühesten am	hKC=
frühesten am #	hKC=
frühstück	UG@a
ft	9LCh
fue	R[>O
fue _ el	KB7^
fue _ en	eC=A
fue _ por	@^MH
fue cancelada	]HI>
fuel	P9=a
fuera	;.kE
fuera _ garantía	@HaA
fuera _ plazo	G6l6
fuera de	<.mB
fuera de garantía	@HaA
fuera de plazo	G6l6
fuga	;[LN
fuga interior	@^S>
full	adB/
full #	?cA@
full # #	?cA@
full :	AeC9
full : ¤	AdD9
full _ #	=cTG
full _ appli	A:f>
full _ credit	I^@L
full _ enthalten	WGS@
full _ of	ZjE,
full _ thank	bI6F
full _ the	Kk['
full _ you	hI@9
full _ your	dH;I
full _ ¤	?cI=
full amount	4cGF
full balance	<aa/
full balance of	H_K9
full by	Sa<G
full by #	6FDn
full by the	MhU-
full days	BAGd
full on	PY?P
full or	JNb=
full rate	C<e?
full see	ZQW:
full service	WGS@
full service enthalten	WGS@
full settlement	a;N<
full settlement of	b;N:
full thank	aKF@
full thank you	aKF@
full time	9:Ha
full with	bI6F
full with thank	bI6F
full ¤	[F=N
full ¤ #	[F=N
fully	Y@OC
fully _ up	aCQ7
fully paid	aCP8
fully paid up	aCQ7
fumaria	BCGa
fund _ with	GGe7
fund _ ¤	Ca=D
fund by	cH<>
fund hour	N<7f
funeral director	Y@AQ
fuori	/0iH
fuori _ a	<IdC
fuori garanzia	<IdC
fuori garanzia a	<IdC
fuori termine	HCaA
furniture	@JE_
further	cX7E
further _ pay	fHD9
further _ will	5[TC
further action will	6aV:
further due	c:FD
further fees	<a?H
further notice	aHFF
further to	gFO6
further to pay	fHD9
future	6CmA
future bill	<Jg@
fußzeile	H@?a
fx	BEDa
fällig	N:MU
fällig #	T:?Z
fällig # wird	cJ>?
fällig :	aH+J
fällig : #	bH-G
fällig _ #	K0^E
fällig _ wird	cJ>?
fällig am	@3[M
fällig am #	E2f@
fällig in	?LAd
fälligen _ werden	cK>E
fälligen beträge	RJU>
fälligen beträge werden	cK>E
fälligkeit	_6.V
fälligkeit #	_@4K
fälligkeit :	RG:V
fälligkeit : #	TH:T
fälligkeit _ #	LE7a
fälligkeiten	<B:g
fälligkeiten :	GL@a
fälligkeitstag	q?59
fälligkeitstag _ dem	eIF8
fälligkeitstag von	hIC7
fälligkeitstag von dem	eIF8
fälligkeitstermin	NJZ@
fällt	Ve*P
fällt _ an	eG;>
fällt aus	6f:I
fällt nicht	eG;>
fällt nicht an	eG;>
février	YH/Y
février #	O@)d
février :	PMaA
février _ #	]E>N
février _ vous	Y];B
février et	Z^;9
förderverein	hZ:.
förderverein _ die	YAW<
förderverein übernimmt	YAW<
förderverein übernimmt die	YAW<
fünf	<C@f
für #	Na(N
für # bis	JgA9
für _ #	F-i<
für _ :	5:jF
für _ ab	ADf9
für _ ablage	Cb@?
für _ am	BBk4
für _ auftrag	EF:d
für _ auftraggeber	ICa<
für _ bis	Hf;<
für _ deckung	[A@O
für _ entstehen	e==F
für _ ist	M:H^
für _ keine	aO8D
für _ krankenkasse	8=4m
für _ ohne	;>dO
für _ pünktliche	DJa=
für _ rechnung	^6PG
für _ restlaufzeit	B?WS
für _ sepa	@J]P
für _ steuer	DZX6
für _ und	@F;f
für _ unterlagen	McG2
für _ zoll	@a8P
für das	/B[]
für deckung	cJB>
für den	HaQ>
für den auftraggeber	ICa<
für den zoll	@a8P
für die	AgF>
für die restlaufzeit	B?WS
für diese	U-a9
für diese rechnung	a7S5
für diesen	HdN7
für ihr	ZD7W
für ihre	;hLA
für ihre ablage	Cb@?
für ihre steuer	DZX6
für ihre unterlagen	McG2
für ihren	:D0m
für ihren auftrag	EF:d
für januar	SU<T
für sie	hL?;
für sie ab	ADf9
für sie entstehen	e==F
für sie ist	ZH9Z
für zollzwecke	Bb=@
fürs	=f-R
fürs finanzamt	;i87
g	O64h
g #	=EAf
g _ #	@CDd
g motta	XHR>
ga	ABdC
gaan	5BX[
gaan _ om	@GBb
gaan we	?JBb
gaat	d<9U
gaat _ #	fJ=D
gaat _ de	f9EB
gaat _ door	FdA9
gaat _ het	bC=@
gaat _ niet	?F[S
gaat _ op	7>If
gaat _ uw	jF9A
gaat _ van	kK7A
gaat _ vanzelf	Q?TL
gaat _ verhuizen	HG>a
gaat de	1Daa
gaat het	GK>_
gaat in	9GcW
gaat in op	=ET]
gaat naar	f:G;
gaat naar de	U?RK
gaat niet	1^IZ
gaat niet door	FdA9
gaat niet vanzelf	8?YW
gaat om	?IFa
gaat op	gJ@<
gaat op #	cJF>
gaat u	GG8f
gaat u verhuizen	HG>a
gaat van	nC65
gaat van de	dG?<
gaat vanzelf	kK7A
gaat vanzelf van	kK7A
gaat via	j>;:
gagnez	?JVQ
gagnez #	>KE_
gagnez # ¤	>KE_
gagnez _ ¤	>KE_
gagnon	DDFa
gal	9CGj
ganz	/;_X
ganze	=D6l
gap	Z8e3
gap :	YA^:
gap _ ¤	;Di:
garage	Q3Ef
garage #	CLJa
garage _ #	:FX^
garage directement	RJX?
garage rechtstreek	aJ>G
garant	/?u=
garant :	2Fo@
garante	@MaS
garanti	L@NW
garantie :	H>WR
garantie : #	aNF<
garantie _ #	gNE8
garantie _ au	a3Q7
garantie _ kosten	Fa@@
garantie _ peut	LK_<
garantie est	LE@a
garantie facturée	a3Q7
garantie facturée au	a3Q7
garantie ne	@Aj8
garantie ne peut	LK_<
garantie non	:]V1
garantiebewij	R<9a
garantiefall	Y?S8
garantiefall _ mit	Y?S8
garantiefall abrechnung	Y?S8
garantiefall abrechnung mit	Y?S8
garantieleistung	=h98
garantía _ cargo	^Y?4
garantía _ se	?<i=
garantía a	b5F9
garantía a cargo	b5F9
garantía no	?<i=
garantía no se	?<i=
garantía sin	=c?A
garantía sin cargo	=c?A
garanzia	6UaF
garanzia _ carico	^;L8
garanzia _ di	KKAa
garanzia a	^;L8
garanzia a carico	^;L8
garde	@CWT
garden	>>Cn
garder	KD1m
garderie	:KMY
garderie du	GBAd
gardez	SWZ?
gardien	B8<g
gare	C?Ea
gas	7J0j
gas _ #	:<@k
gas bill	A?Bd
gas naturale	GCGa
gaslucht	FJCa
gaslucht ?	FJCa
gaslucht ? bel	FJCa
gaslucht _ bel	FJCa
gast	[<Z(
gastherme	8?Bh
gasto _ cancelación	;:x"
gasto _ de	7Hi>
gasto _ devolución	/HTS
gasto _ envío	8?i9
gasto _ notaría	bEF:
gasto común	N<TL
gasto de	L8VS
gasto de cancelación	>>t(
gasto de devolución	1KRT
gasto de envío	8?i9
gasto de notaría	bEF:
gasto por	c>Q5
gasto por devolución	E@hC
gate	=<0n
gate code	EEAb
gave _ when	aMC@
gave us	eMB<
gave us when	aMC@
gaz	?=>i
gaz #	FGBa
gb	;@>j
gb _ #	@HAf
geachte	?;<k
geachte mevrouw	EDEa
geannuleerd	%~9"
geannuleerd _ #	5VjA
geannuleerd _ factuur	GlD1
geannuleerd de	JYS?
geannuleerd de factuur	K]H@
geannuleerd er	:i8C
geannuleerd op	:o0<
geb	7><t
geb #	9B?p
geben	=>7o
geben _ bei	IK=b
geben _ diese	DDe=
geben sie	BBCd
geben sie bei	IK=b
geben sie diese	DDe=
geben wir	DE;f
geboekt	]j3-
gebruik	:>]P
gebruiken	XCc:
gebucht	aIa1
gebäudeversicherung	aHJ<
gebäudeversicherung ab	cIAA
gebühr #	;5dA
gebühr # ¤	B>l4
gebühr _ #	9:7k
gebühr _ erlassen	L6hB
gebühr _ ¤	B>l4
gebühr bleibt	F?c?
gebühr entfällt	>e?=
gebühr für	]7b/
gebühr ist	>RIV
gebühr kv	D=Bc
gebühr nach	>>I]
gebühr wird	D@]N
gebühr übernimmt	bD?>
gebühren	M58h
gebührenbescheid	.RaE
gebührenbescheid #	?90m
gebührenbescheid _ #	CM8c
gebührenbescheid _ aufgehoben	DaAA
gebührenbescheid vom	EU;Z
gebührenbescheid vom #	EU;Z
gebührenbescheid wird	Bd=>
gecorrigeerde	6<q-
gecorrigeerde _ te	FIc=
gecorrigeerde factuur	EGe<
gecorrigeerde factuur te	FIc=
gecrediteerd	"~["
gecrediteerd _ creditnota	Ga9C
gecrediteerd _ moet	D;eE
gecrediteerd _ ¤	D?l3
gecrediteerd en	<XUC
gecrediteerd met	<gP3
gedeckt	^-a:
gedeckt _ überweisen	KMd<
gedeckt bitte	KMd<
gedeckt bitte überweisen	KMd<
gedeclareerd	^f0/
gedeclareerd _ uw	aIB=
gedeclareerd bij	aIB=
gedeclareerd bij uw	aIB=
gedeelte	D6l4
gedeelte _ uw	G7f?
gedeelte voor	G7f?
gedeelte voor uw	G7f?
gedeeltelijk	/=y*
gedeeltelijk gecrediteerd	@?f;
gedeeltelijke	?-s.
gedeeltelijke kwijtscheld	A1o2
gedekt	>@g8
gedekt door	>@g8
gedomicilieerd	{(8&
gedomicilieerd niet	i;78
gedrag	?DEb
geef	2@ZY
geeft _ uitstel	GDaA
geeft geen	GDaA
geeft geen uitstel	GDaA
geehrte	FCDb
geehrter	DEAc
geehrter herr	EFBb
geel	=JIe
geen	Vk5C
geen _ bekend	@He=
geen _ de	?;j4
geen _ gelieve	MMc=
geen _ in	7S<]
geen _ incasso	7IUV
geen _ meer	?DXQ
geen _ nodig	F^G?
geen _ om	97o1
geen _ ontlenen	Kd@;
geen _ u	8aaA
geen _ van	,7}&
geen achterstand	m4=6
geen automatische	7IUV
geen automatische incasso	7IUV
geen betaalverzoek	Fj1E
geen betal	0jN+
geen betal nodig	F^G?
geen domiciliër	2:z,
geen domiciliër gelieve	MMc=
geen factuur	E~"1
geen geld	IC;c
geen geldig	DM@Z
geen incasso	:MfF
geen kosten	Mq6+
geen les	9<>g
geen machtig	2=[U
geen machtig bekend	@He=
geen omkijken	DJaB
geen omkijken meer	DJaB
geen premie	Dd<F
geen reken	Fx(-
geen reken u	9gJN
geen uitstel	GDaA
geen uitstel van	GDaA
gefactureerd	?j@6
gefahrene	DHEb
gefahrene _ :	DHEb
gefahrene kilometer	DHEb
gefahrene kilometer :	DHEb
gegeben	o>29
gegen	c+CO
gegen den	B?aN
gegen die	=BRV
gegenstandslo	3|<8
gegenstandslo _ posten	HZM?
gegenstandslo der	HZM?
gegenstandslo der posten	HZM?
gegenstandslo die	FbCE
gegeven	1Wk7
gegrond	:iK1
gegrond de	Cf;7
gehaald	dAT3
gehalt	b;N>
gehalt einbehalten	cKDF
gehalt nicht	?Fb>
gehalt verrechnet	PEY=
gehaltsabrechnung	cBC>
geheel	dKL#
geheel _ met	lF1E
geheel _ u	g4GK
geheel betaald	tJ.7
geheel kwijtgescholden	g4GK
geheel kwijtgescholden u	g4GK
geheel verrekend	aG<H
geheel verrekend met	aG<H
geheel voldaan	Q8X:
geht	[[7L
geht _ an	VEU>
geht _ den	aBF:
geht _ geld	FD9d
geht _ haus	<kA5
geht _ immer	gKC8
geht an	^@N7
geht an den	aBF:
geht aufs	<kA5
geht aufs haus	<kA5
geht das	@?M[
geht das geld	FD9d
geht der	FG<c
geht direkt	_K@E
geht direkt an	_K@E
geht es mit	FLc?
geht vom	aKG?
geht wie	gKC8
geht wie immer	gKC8
geht's	TCa;
geklappt	EJbB
gekozen	>GCa
gekregen	9e1V
gekündigt	89Ic
geld _ #	2>[]
geld _ niet	;Ag@
geld _ van	aE@A
geld _ wir	k<@3
geld bei	@IZL
geld bitte bis	JNf;
geld gaat	HAc-
geld nicht	BC5h
geld terug	;<q8
geldbuße	IF@a
geldeingang	n167
gelden	AE6i
geldig	<Q6_
geldt	V2B^
geldt _ vanaf	ILa?
geldt _ voor	f4K)
geldt pas	ILa?
geldt pas vanaf	ILa?
gelegenheid	EA?f
geleistete	2?UT
geleisteter	@Di8
geleisteter abschläge	GGe:
geleverd	7:<l
geleverd _ de	AHDa
geleverd aan	AHDa
geleverd aan de	AHDa
geleverde	6H^K
geleverde _ blijven	6H^K
geliefert	AJLa
geliefert am	AJLa
gelieferte	JK2j
gelieferte _ bleibt	JK2j
gelieferte ware	JK2j
gelieferte ware bleibt	JK2j
gelieve	;TUP
gelieve #	ELaD
gelieve _ over	ZKQ<
gelieve bij	GD:e
gelieve dit	@a?N
gelieve niet	bL@F
gelieve te	HI=g
gelieve zelf	KMo3
gelieve zelf over	LMe>
gelijke	=K>e
gelten	ACBa
geltend	:]FP
gelukt	w30H
gelukt :	kH3E
gelukt _ ¤	qE6+
gelöscht	Eg9J
gemaakt	Fc9F
gemachtigd	RIZ:
gemachtigd _ schrijven	DNaH
gemachtigd dan	>OcI
gemachtigd dan schrijven	>OcI
gemakkelijk	=Me@
gemakkelijk _ automatische	@MaE
gemakkelijk via	@MaE
gemakkelijk via automatische	@MaE
gemeente	U-SO
gemeente _ de	fE9C
gemeente _ dit	bBK3
gemeente _ uw	XJb6
gemeente betaalt	iA@6
gemeente betaalt de	fE9C
gemeente betaalt dit	WGT:
gemeentelijke	6NP[
gemeentelijke _ #	E?Bf
gemeentelijke belastingen	?Z7X
gemeentelijke belastingen #	GBEc
gemeentelijke heffingen	G?Bb
gemeinde	X8:^
gemeindeabgaben	?BGf
gemeindesteuern	FH@a
gemeindesteuern #	FH@a
gemeld	LH=d
gemiddeld	>H=d
gemiddeld #	>H=d
gemäs	D:h8
gemäß	X>4a
gemäß #	>?;g
gemäß # ustg	DABa
gemäß _ ustg	DABa
gen	=IBg
gen #	DKFa
genannte _ zu	HJb>
genannten	CJaD
genehmigt	h?:<
genera	KVa6
general	=@8j
general de	DD@a
generali	@@>d
generar	B@TP
genitori	Y1OO
genitori _ il	@IaC
gennaio	Y7-a
gennaio #	ND-a
gennaio _ #	5HGj
gennaio _ la	;HP]
gennaio _ n	fLI9
genoeg	dE8G
genoeg saldo	aE;J
genoegen	C?Ba
gent	=>:i
gentile	A9:j
gentile _ rossi	XLO>
gentile cliente	EE8i
gentile signora rossi	XLO>
genügt	FC;d
geom	;?Bg
gepast	9G^H
gepind	~.C%
gepind _ #	r4;0
gepind _ de	dH=@
gepind aan	dH=@
gepind aan de	dH=@
geplaatst	7FDj
geplatzt	RA]:
geplatzte	XLY>
geplatzte _ reichen	XLY>
geplatzte lastschrift	XLY>
geplatzte lastschrift reichen	XLY>
geprüft	??SU
gerechtsdeurwaarder	?@9i
gerechtskosten	d7i'
gereserveerd	=;XW
gerichtskosten	dF@;
gerichtsstand	@B;e
gerichtsstand ist	@B;e
gern	AZ4S
gern auch	H>Aa
geroyeerd	?Z]4
gesamt	?2?n
gesamt #	S>MR
gesamtbetrag	-3.y
gesamtbetrag _ #	EBAa
gesamtkosten	79:k
geschat	06mB
geschatte	83SZ
geschickt	ZX<I
geschillen	HE?b
geschillencommissie	GE>b
geschlossen	?8Q[
geschrapt	3wB"
geschrapt de	@>e<
geschuldet	<V]:
geschwisterrabatt	;?g<
geschäftsbedingungen	A@Cb
geschäftsgebühr	7=Cf
geseponeerd	7w7,
gesetzliche	AAi;
gesetzliche _ :	DDd>
gesetzliche zuzahlung	AAi;
gesetzliche zuzahlung :	DDd>
gesetzt	@VCU
gesine	AECa
geslaagd	uD61
gesloten	/n+D
gesloten _ #	=9Eh
gesloten op	>7Ei
gesloten op #	>9Fg
gesondert	8<Va
geste	6eY2
geste _ :	9h8B
geste commercial	6eY2
geste commercial :	9h8B
gestellt	3cV8
gestion	^8EN
gestion de	BE=b
gestione	>RJ]
gestione pratica	A@f?
gestión	M2OY
gestión de	95j=
gestopt	6[PO
gestorneerd	"(z9
gestorneerd _ #	1,u,
gestorneerde	ZIR=
gestorneerde _ bieden	ZIR=
gestorneerde contributie	ZIR=
gestorneerde contributie bieden	ZIR=
gestrichen	6ZOI
gestrichen die	C@c?
gestructureerde	=HXZ
gestructureerde _ #	GJBf
gestructureerde mededel	=HXZ
gestructureerde mededel #	GJBf
gesture	?^R8
gestuurd	dF2>
get	8@:o
getekend	^I9K
getilgt	:B;g
gets	>=6l
gets _ on	FK?a
gett	@?J^
geven	=9R^
gevraagd	Ea?C
geweigerd	":~+
geweigerd _ de	9Lm8
geweigerd _ uw	>KeC
geweigerd door	>Ki:
geweigerd door uw	>KeC
gewend	9E^I
gewend bent	9E^I
gewesen	AF?b
gewohnt	hIM0
gewohnt _ ihrem	^N@I
gewohnt von	iM?:
gewohnt von ihrem	^N@I
gewone	PC9_
gewoon	]9a9
gewoon _ van	bK>D
gewoon berekend	FEa?
gewoon door	[LV:
gewoon weer	fG9E
gewoon weer van	bK>D
gewünscht	FIh5
gezahlt	W'b>
gezahlt #	gEE1
gezahlt # ¤	[KT6
gezahlt _ betrachten	KFh5
gezahlt _ offen	UA]5
gezahlt _ ¤	I@f0
gezahlt haben	F@dB
gezahlt haben betrachten	KFh5
gezahlt ist	<E]K
gezahlt kann	LL<c
gezahlt zero	)=r6
gezahlt zero ¤	4Bk?
gezahlte	1<bI
gezahlte _ :	@DPS
gezahlte abschläge	<CNX
gezahlte abschläge :	@DPS
gezahlter	?I^E
gezahlter abschläge	?I^E
gezien	D@Ab
geändert	G2bG
geïncasseerd	{..;
geïncasseerd _ #	XLW?
geïncasseerd op	_LH@
geïnd	x5//
geïnd _ #	k<>9
geïnd op	k<>9
geïnd op #	k<>9
gg	:EEc
gibt	DDAc
gift	fv""
gift _ ¤	Bo22
gift card	UGS<
gift in	;dE@
gill	AAEb
gilt	/DcM
gilt _ #	?Va<
gilt _ für	P;b?
gilt _ neue	K@a?
gilt auch für	GCaA
gilt bis	C@e?
gilt bis #	C@e?
gilt der	>0]U
gilt der neue	K@a?
gilt die	Fc4K
gilt erst	AHaF
gilt nur	F<k4
gimnasio	=9Xa
ging	Za@@
ging _ an	Ja?C
ging _ door	Ib>C
ging irrtümlich	Ja?C
ging irrtümlich an	Ja?C
ging niet	Ib>C
ging niet door	Ib>C
giné	_<<D
giornata	F@c?
giorni	=>XX
giorni :	EN?a
giorni _ fattura	EJb@
giorni al	HGc?
giorni dalla	;CRV
giorni data	EJb@
giorni data fattura	EJb@
giorni di	^D5W
giorni prima	KK<d
giorni può	OO?a
giorno #	lHT2
giorno _ #	9GaF
giorno utile	?JAb
giovedì	JH<b
gira	ZJ<T
girado	fF;?
girado _ su	fF;?
girado a	fF;?
girado a su	fF;?
girar	X<[6
girar el	a>N:
giraremo	kI7<
giraremo _ recibo	cI@@
giraremo el	cI@@
giraremo el recibo	cI@@
girará	c[?6
girl	>A9i
giro	L;<e
girocard	~2N"
girokonto	h97C
gita	RP;Z
gita _ ravenna	YS?K
gita a	YS?K
gita a ravenna	YS?K
giudice	?VWF
giudice _ pace	?VVE
giudice di	?VVE
giudice di pace	?VVE
giugno	a^F6
giugno #	]79I
giulia	[4LM
giulia m	dM@<
giusta	;]T=
giustizia	W>Q@
giustizia _ carico	X@V5
giustizia a	X@V5
giustizia a carico	X@V5
give	:=YV
given	dH=J
given _ ¤	p=4/
già	^<HF
già _ :	DEaD
già _ al	BEi;
già _ con	fC>:
già _ consideri	<=r1
già _ da	7Jk=
già _ dal	_GJ:
già _ il	m=-Q
già _ in	aLL-
già _ nel	>Aj9
già _ nella	bK=F
già _ questa	aEG2
già _ suo	kM57
già _ ¤	1=p=
già detratta	;EgD
già detratto	<GdD
già incassata	bD3M
già pagata	V@;T
già pagate	?FDa
già pagati	>NTX
già pagato	M6EV
già pagato consideri	@@j<
già pagato non	IMaC
già pagato questa	SIU3
già provveduto	T@IU
già provveduto al	BEi;
già scadute	JEbB
già versati	8CSU
già versati :	CHl2
già versato	<7^Q
già versato ¤	1=p=
gk	DCDa
glace :	aKS;
glaser	bH@?
glasschaden	c?W6
glasschaden _ #	=Fb@
gleichen	ACbB
gleichen _ ihr	>Cg:
gleichen sie	>Bd?
gleichen sie ihr	>Cg:
gli	5LYU
gli _ di	G@ZM
gli _ non	.AiF
gli altri	9HhC
gli interessi	B?XR
gli interessi di	G@ZM
gliene	GaF<
glisser	JK>a
glycin	GFFa
gläubiger	>;aF
gläubiger _ de	A@cA
gläubigerin	FKBa
gmbh	I&>a
gmbh _ #	=IHf
go	DHBb
go _ #	AKLc
go _ but	I;^H
go _ on	E=?h
go _ the	EJ@d
go _ your	@GUV
go ahead	EcM5
go off	5HLl
go on	V@ES
go out	WF>U
go to	@IXU
gobierno	VD:W
gobierno _ estado	VD:W
gobierno del	VD:W
gobierno del estado	VD:W
gocardles	nK@2
godelieve	<BCe
goed	89_O
goede	Oa:K
goede _ ontvangen	UL@W
goede orde	UL@W
goede orde ontvangen	UL@W
goederen	;>r-
goes	w68>
goes _ on	aIDD
goes _ the	@IKd
goes _ your	b:Q:
goes off	k:T.
goes off your	_;V/
goes on	SJ>Z
goes out	oH=4
goes to	:H?l
goes to the	@IKd
goff	@=Ae
going	BG?c
gold	DBEa
golf	CADc
gomme	9;a[
gone	EBAb
good	6QZM
good _ ours	JI@^
good _ the	EJ7g
good remain	??KZ
good remain ours	JI@^
good to	MKaB
goodwill	<r=(
goodwill gesture	BZT;
gooi	?c:B
gooi _ maar	EW?L
gooi _ weg	FbF=
gooi deze	Eh?3
gooi deze maar	HcD9
gooi maar	FbF=
gooi maar weg	FbF=
got	=O1h
gouv	ELa@
gouv fr	ELa@
government	R;UM
government _ ¤	aGW9
goä	FBFa
gr	K?>b
gr #	PG@Z
graag	I*X^
graag _ #	>H>g
graag _ betalen	h1X/
graag _ overmaken	BKaC
graag _ zelf	KOe<
graag gepast	9GaF
graag nog	KOe<
graag nog zelf	KOe<
graag overmaken	CK>d
graag tegemoet	@GL[
graag zelf	?Ie@
graag zelf overmaken	BKaC
grab	?BHg
grabpflege	AF9j
grace	@@Ia
gracia	_)XA
gracia :	.Ht/
gracia : #	4Jm8
gracia _ #	4Jm8
gracia _ belmarez	YIQ>
gracia _ la	7LbM
gracia _ su	D7]I
gracia a	FG>c
gracia a su	FG>c
gracia fontanería	YIQ>
gracia fontanería belmarez	YIQ>
gracia por	74VX
gracia por su	F:^F
gracia y	NNbA
graciela	B<Bb
gracieuse	AZ[-
gracieuse accordée	Ed=?
gracieuse totale	L_>C
grade	;C?j
grade #	=D@h
grado	6=Rc
gradska	DBEa
gradska plinara	DBEa
grand	CHAa
grant	,cLI
grant :	>j=7
grappa	BFGb
grati	8l<;
grati _ de	L@;f
gratuit	A<Ic
gratuita	:ab,
gratuite	Ab;C
gratuitement	E?aF
gratuito	HE>a
grave	CF=c
gravel	?FD_
graz	9:?m
grazie	W7LM
grazie !	]D+O
grazie :	4Hl7
grazie : #	4Hl7
grazie _ #	4Hl7
grazie _ averci	@G=c
grazie _ il	YJR?
grazie _ la	;:k9
grazie di	aJ9U
grazie e	=G3j
grazie per	<7i@
grazie per averci	@G=c
grazie per il	YJR?
grazie per la	;:k9
great	=??g
green	J?=g
green _ garden	GFIa
green thumb	GFIa
green thumb garden	GFIa
green waste	BGGa
greift	=BaH
greta	:>Ae
griffierecht	W>b8
groene	=GAa
groep	=EBe
groep #	AHHb
groet	76?k
groetj	T9MW
groetj els	^FY5
groot	@<>g
gros	@G<f
grote	?CDa
ground	J@Ab
ground _ for	WLW8
ground rent for	WLW8
group	@:@f
groupe	BDDc
grund	88iB
grund :	:@T]
grundabgabenbescheid	>BDh
grundabgabenbescheid #	>BDh
grundbuchkosten	^@Z6
grundprei	/4gD
grundprei _ #	:8i:
grundsteuer	F4_P
grundsteuer b	@A@j
grundsteuerbescheid	;[;L
grupo	C@Eb
gruß	:<<i
grâce	EKb7
grâce à	ELb6
grün	CACb
grüsse	DBDa
grüße	?<Bg
grüßen	>D?d
grüßt	?@Cd
gs	FeH7
gs #	FeH7
gsm	AIGc
gsm #	BIKa
gsm # #	BJLa
gsm _ #	BJLa
gst	D72t
gst #	DHFd
gst _ #	GIIa
guadual	@EA_
guarante	B@=g
guarante for	CFCc
guarantee	9V^:
guard	B=>h
guardada	V7Z+
guarde	RIb<
guarde el	FJe<
guardería	U?[5
guardería abonada	g@;?
guasti	FKBa
guasto	:8[]
guest	^4X6
guest _ settle	0GgB
guest to	0GgB
guest to settle	0GgB
guichet	9DaG
guild	AABe
gunsten	6fJD
gunsten :	@l(V
gunsten _ #	=jO"
gunsten chf	C@m/
gunsten chf #	C@m/
gut	>?7m
gute	DAAa
guten	BF@a
guten tag	BF@a
gutgeschrieben	%v[#
gutgeschrieben :	6aN3
gutgeschrieben : #	6aN3
gutgeschrieben _ #	6aN3
guthaben	],GV
guthaben _ #	B;RZ
guthaben _ dem	@LcC
guthaben _ der	^=>P
guthaben _ es	I^>I
guthaben _ nicht	GIg:
guthaben _ verrechnet	AJc?
guthaben _ wir	7BWa
guthaben aus	[4-e
guthaben aus dem	@LcC
guthaben aus der	VC6_
guthaben in	^DO8
guthaben in der	^DO8
guthaben ist	>DF^
guthaben nicht	3;t/
guthaben reicht	QCZ;
guthaben verrechnet	]@OF
guthaben von	N>^0
guthaben von #	N>^0
guthaben wurde	AJc?
guthaben wurde verrechnet	AJc?
gutschein	]:^/
gutschein :	TLS<
gutschein : #	TLS<
gutschein _ #	XDa5
gutschein _ rest	W?Y<
gutschein _ verrechnet	aJI?
gutschein eingelöst	W?Y<
gutschein eingelöst rest	W?Y<
gutschein nr	XFa;
gutschein nr #	XFa;
gutschrift	4jJ6
gutschrift #	IJaB
gutschrift # ¤	IJaB
gutschrift _ #	CYV,
gutschrift _ den	=cDA
gutschrift _ rechnung	Hg;;
gutschrift _ ¤	IJaB
gutschrift gs	M?bE
gutschrift gs #	M?bE
gutschrift neukundenbonu	H7n<
gutschrift zur	Gf;:
gutschrift zur rechnung	JaB=
gutschrift über	<k<2
gutschrift über #	Id?6
gutschrift über den	=cDA
gutschriften	03v4
gutschriften _ ¤	?5hG
gutschriften zero	?5hG
gutschriften zero ¤	?5hG
gutter	>=?e
guy	CFCa
gwen	B@Db
gym	@B>i
gänze	Z]5@
général	R91[
générale	>::l
gültig	<bEF
gültige	?>d6
gültiger	IaF?
h	H>Ej
h #	6FQl
h # au	AOc;
h _ #	AE7n
h _ au	AOc;
h avant	I<p/
ha	BFeI
ha #	<?<k
ha _ #	5<o4
ha _ al	FHaI
ha _ anulada	GaCG
ha _ che	JKc?
ha _ con	fI>:
ha _ de	P>=^
ha _ domiciliazione	?Lf=
ha _ el	:_f5
ha _ en	aL@V
ha _ esta	eG<;
ha _ il	DCaH
ha _ in	DNeC
ha _ indietro	ELc?
ha _ la	@U]>
ha _ lo	>>N]
ha _ nada	7Hf6
ha _ pagato	G;]I
ha _ rechazada	EEa=
ha _ su	[AU:
ha _ todo	XIO@
ha abonado	^CH@
ha attivato	1IoA
ha attivato l'addebito	<KcH
ha attivato la	9LjC
ha caducado	HLbB
ha caducado y	JMaB
ha cobrado	aNFC
ha condonado	7jA5
ha condonado el	<i7;
ha condonado la	AWR>
ha cubierto	XIO@
ha cubierto todo	XIO@
ha dado	BFn0
ha dado de	IJaC
ha dato	?F[L
ha devuelto	/?ZX
ha devuelto el	3CgG
ha già	T:LM
ha già pagato	G;]I
ha l'addebito	@Mf7
ha l'addebito in	DNf@
ha la	?Lf=
ha la domiciliazione	?Lf=
ha pagado	T=YE
ha pagado la	cIA<
ha pagato	VIW8
ha potuto	A=g=
ha respinto l'addebito	]H7a
ha rimandato	ELc?
ha rimandato indietro	ELc?
ha rimborsato	XEV:
ha scelto	6HaU
ha sido	5aIZ
ha sido anulada	GaCG
ha sido rechazada	EEa=
ha un	?IaE
ha valore	=E_J
haag	A>Bf
haar	UK3a
hab	5_7S
hab mich	EfA6
habe	??@c
haben _ #	9FAd
haben _ am	8D9i
haben _ ausgebucht	?dA;
haben _ bei	^D6P
haben _ dankend	=Mf;
haben _ die	JKh9
haben _ dies	DFe:
haben _ erhalten	CHl0
haben _ ihnen	>XFS
haben _ ihrer	aDAA
haben _ kein	XA<Y
haben _ mit	dA;@
haben _ nicht	]H=Y
haben _ rechnung	k<7>
haben _ schon	C=cA
haben _ sie	T7Ha
haben _ verbrauch	UBS=
haben _ von	U?W=
haben _ wir	KI_8
haben betrachten	B6Na
haben betrachten sie	B6Na
haben buchen	?NdA
haben buchen wir	?NdA
haben danken	@Jb@
haben danken wir	@Jb@
haben das	I]Q;
haben den	SYK7
haben den verbrauch	UBS=
haben die	]OU1
haben die rechnung	f=<B
haben im	hIB6
haben ist	BDr+
haben ist dies	DFe:
haben sie	P/ZK
haben sie #	=HG^
haben sie bei	^D6P
haben sie nicht	eJ:S
haben sie schon	C=cA
haben uns	ZJ@U
haben wir ausgebucht	?dA;
haben wir dankend	=Mf;
haben wir erhalten	CHl0
haben wir ihnen	>XFS
haben wir ihrer	aDAA
haben wir mit	cA=A
haben wir von	U?W=
haben zu	AHAb
haber	UF8W
habitación	<A:g
habitation	BDBa
habitual	cDK9
hace	o<?5
hace _ de	IC]?
hace _ del	fK;>
hace _ que	gE;8
hace cargo	]AN2
hace cargo de	IC]?
hace cargo del	fK;>
hace el	fH=>
hace falta	gE;8
hace falta que	gE;8
hacer	Q;UN
hacer _ :	aIE>
hacer _ ;	?McE
hacer el	BFe8
hacer nada	U=OP
hacer nada :	aIE>
hacer nada ;	?McE
hacerlo	DG7j
had	@T8g
had _ #	CIBb
had a	CKGa
had u	IhBB
hafen	C>Db
haftpflicht	Z@:X
haftpflicht _ unfallgegner	bI??
haftpflicht des	bI??
haftpflicht des unfallgegner	bI??
haftpflichtversicherung	XB<a
haga	a]I7
haga _ omiso	@_EI
haga _ transferencia	TC[>
haga caso	?bCH
haga caso omiso	@_EI
haga transferencia	h?E1
haga una	IDc@
haga una transferencia	IDc@
hai	D@XQ
haie	BD?e
hairdresser	O@=]
hairdresser and	VH@V
halbjahr	U;GZ
halbprivat	>?cH
halen	wE21
halen _ ¤	hM=:
halen het	aLD>
halen we	kJ@5
half	J>K_
half _ has	aIT6
half _ is	CKg9
half _ ¤	CK@d
half year has	WLW8
half yearly	>G=f
halfjaar	HD<a
hall	=R5c
hallo	>?Ee
halloran	BC@d
halten	<HYR
halv	MG?^
hamburg	=@Dd
hammer	=><k
hammer _ #	FGAc
han	eB7V
hand	*A>u
hand to	CIEa
handen	B=g9
handl	??:h
handl _ ¤	DKAa
handset	>a<K
handteken	6;g@
handwerkskammer	BB?b
hann	>?Dg
hanno	SDZ9
happy	X>CU
harbour	;<<k
hard	T?<Z
hardship	:d6D
harmonie	eC<F
hartelijk _ !	:K@f
hartelijk dank !	:K@f
hará	UIX<
has _ accept	Ca@J
has _ added	^GK:
has _ and	N<XL
has _ approv	<?Ag
has _ be	8ER[
has _ been	;3bS
has _ cancell	7lM8
has _ charg	iM8@
has _ credit	<a_8
has _ deduct	MJa?
has _ invoic	bHC>
has _ its	3IaN
has _ made	FL<a
has _ out	CKg9
has _ paid	Z7MG
has _ please	DMaE
has _ receiv	P=UQ
has _ releas	EKc=
has _ replac	DU]=
has _ set	aFBL
has _ settl	jB<:
has _ supersed	CaAE
has _ taken	MQa/
has _ the	NBi/
has _ this	qC;3
has _ to	F>P[
has _ up	eG==
has _ withdrawn	Cf>A
has _ your	:a>O
has agre	eK<C
has agre to	eK<C
has already	m<<>
has already been	Z?QC
has already paid	dL7H
has been	WX>N
has been accept	Ca@J
has been added	^GK:
has been approv	<?Ag
has been cancell	7lM8
has been charg	iM8@
has been credit	<][<
has been deduct	MJa?
has been invoic	bHC>
has been made	FL<a
has been paid	T7TI
has been receiv	P=UQ
has been replac	DU]=
has been set	aFBL
has been settl	cCAC
has been supersed	CaAE
has been taken	MQa/
has been withdrawn	Cf>A
has clear	lE95
has ended	CLk6
has expir	8HcN
has expir and	HIa?
has finish	@JVS
has not	&5mL
has not been	)6cT
has paid its	5JWS
has paid the	fM<A
has paid this	gH:H
has run	CJe<
has run out	CKg9
has settl	TH[?
has settl its	EMb?
has to	7EMa
has to be	8ER[
has waiv	3m;5
has waiv your	?d?<
hasn't	4@Md
hasn't _ up	HHAa
hast	aET:
hasta	5==v
hasta #	@GYP
hasta _ #	?E?n
hasta el	4A6y
hasta el #	:DCp
hat _ aufschiebende	==YP
hat _ den	]a=.
hat _ die	?IO[
hat _ geklappt	EJbB
hat _ ihre	IIi7
hat _ lastschrift	GMm1
hat den	^HL=
hat die	ZAa7
hat die lastschrift	GMm1
hat ihnen	?[BO
hat ihre	aCS1
hat keine	==YP
hat keine aufschiebende	==YP
hat nicht	AZV@
hat nicht geklappt	EJbB
hat sich	6]QN
hat sich ihre	KJh8
hat uns	aD=K
hat unsere	]@U5
hatch	>FCd
hatchback	CFEb
hatten	G[@R
határidő	EHIa
hauptforderung	<-n@
haus	Ia8F
haus !	BcE>
haushalt	<;@l
hausrat	8<8n
hausratversicherung	A=8i
hausverwaltung	N1US
hausverwaltung sie	dG?>
haut	=<>j
have _ #	2@Ue
have _ account	LMc:
have _ been	NaAC
have _ bill	9OfJ
have _ by	EIAg
have _ card	aK8R
have _ debit	^JR;
have _ direct	4FYV
have _ file	]HT;
have _ not	CaO=
have _ off	Xe=1
have _ pay	@cKA
have _ payment	EG=d
have _ the	AaKF
have _ their	3MaV
have _ this	]Z;A
have _ to	ZL8W
have _ waiv	QU>P
have _ your	_SM>
have a	:DZS
have a direct	;LaM
have already	<FVP
have already paid	?H]J
have another	GIb>
have been	^[<8
have been waiv	R[D8
have bill	aEAC
have bill your	aEAC
have cancell	<]KM
have come	aGFC
have credit	CaBE
have credit this	CaBE
have decid	DT[=
have decid not	IUU@
have had	YHX:
have had your	YIS?
have it	HKBg
have it by	KLCc
have left	8FaL
have left the	<FaP
have no	JC8d
have not been	NaAC
have noth	_P=E
have noth to	aP>@
have on	]HT;
have on file	]HT;
have paid	Q1MY
have paid their	3MaV
have paid this	Y6O>
have refund	cEAF
have refund this	cEAF
have settl	;FL_
have the	?BJa
have this	G@?d
have to	H[;[
have to pay	@cKA
have waiv	?dC<
have waiv this	Da=C
have written	@c?C
have written off	Be@;
have your account	LMc:
have your card	bK>I
have ¤	<DXX
have ¤ #	<DXX
haven	>??g
haven't	;DDe
haven't _ up	?H@c
having	6EWb
hay	:PAb
hay _ pagarla	GI^>
hay _ que	RaB@
hay que	;ERW
hay que pagarla	GI^>
haya	.Cc[
hb	@BGe
hb #	BCHd
hc	BEGb
he	;C<l
he's	AGEa
head	<@;i
health	c28W
health _ member	XLV8
health club	XLV8
health club member	XLV8
health fund	?FYN
hear	>C?j
hear from	DNHa
heard	FIGa
heat	>6=i
heathrow	?KGa
heb	99=l
heb ik	A?Bd
hebben _ betal	_BQ2
hebben _ geschrapt	=]W1
hebben _ ontvangen	=KgD
hebben de	4[K]
hebben je betal	^EM7
hebben uw	XFS;
hebben uw betal	XFS;
hebben we	57XX
hebben we geschrapt	@>e<
hebben wij	=ZDZ
heben	Tc9B
heben wir	Tc9B
hebesatz	HFFa
hebt	<@aQ
hebt _ #	AI;g
hebt _ de	Ra?K
hebt _ geen	@DRW
hebt _ pflicht	JJc7
hebt betaald	5Cs,
hebt die pflicht	JJc7
hebt ons	KH?a
hecho	.3Ue
hecho :	BKFb
hecho despué	HNe9
hecho en	<Fk=
heden	?=aK
hedge	E?Af
hedge _ and	FAFb
hedge cut	FAEb
hedge cut and	FAFb
heeft	WFW@
heeft _ al	l?<0
heeft _ automatische	:MKa
heeft _ boete	Ja9V
heeft _ de	@5aF
heeft _ deel	:LhC
heeft _ een	JIDa
heeft _ incasso	=HVW
heeft _ nota	_GH@
heeft _ ons	;L_W
heeft _ openstaande	X8]/
heeft _ reken	kK4G
heeft _ tego	h=:A
heeft de	XaR5
heeft de boete	Ja9V
heeft de incasso	=HVW
heeft deze	eF@?
heeft deze nota	_GH@
heeft dit	aN=G
heeft een	^=Z1
heeft een deel	?MeF
heeft een tego	h=:A
heeft geen	f=1U
heeft het	cI<H
heeft ons	_?8Y
heeft onze	I>a4
heeft op	A9[M
heeft u	O=_B
heeft u al	bAK8
heeft u ons	>OcI
heeft uw	<PE^
heeft zijn	:;n6
heel jaar	ZKa;
heer	9=9o
heffingen	G?Bb
heimkosten	Y>h,
heizkosten	;=<i
heizöl	<>Ci
held	I-hH
held _ #	BKBa
held _ admission	]JS:
held _ and	AHb=
held _ zero	7?k7
held for	;@[T
held in	kH>6
held on	_M>H
held once	GIaF
held since admission	]JS:
held ¤	7?k7
held ¤ zero	7?k7
hele	cFBH
hele _ :	VLO@
hele _ is	5:iC
hele bedrag	dO:D
hele bedrag is	BDb?
hele verbruik	VLO@
hele verbruik :	VLO@
helemaal	^=T0
helemaal bij	a=T4
helft	&2eS
helft tussen	DIaB
hello	@:<j
help	8C=l
hem	5NXW
hem zelf	ALc@
hemo	Zp/;
hemo _ #	sJ0>
hemo _ cargar	DJaJ
hemo _ esta	9g?<
hemo _ la	Yc78
hemo _ su	S?EV
hemo cargado	eIF:
hemo cobrado	qG.G
hemo condonado	Cc?>
hemo enviado	ZF;a
hemo podido	<Dp3
hemo podido cargar	DJaJ
hemo recibido	V<EU
hemo recibido su	S?EV
hemo retirado	;dC?
hemo retirado esta	;dC?
hen	=;VR
henk	NI5b
her	BW=a
her _ for	:bBC
her _ on	?ILe
here	)CTd
here's	R=OX
here's the	K@VS
herencia	aM=S
herencia _ el	aM=S
herinner	0+O^
herinner _ #	@I3o
herinner _ niet	K;QY
herinner als	K;QY
herinner als niet	K;QY
herr	9<9s
herr j	AJJa
herrn	=6>m
herroep	4h><
herroep verwerkt	4h><
hersteller	hC3J
het _ #	9B@g
het _ ?	AKn1
het _ af	N@?W
het _ altijd	aGE>
het _ bedrag	VPT>
het _ betaald	PJV3
het _ betaalt	]BV*
het _ bij	REa<
het _ blijft	:>aP
het _ dan	DI:e
het _ dat	aBR<
het _ de	?HXV
het _ eerst	ALe9
het _ heeft	?_HA
het _ het	>KaI
het _ kan	7?m9
het _ komt	DIaB
het _ krijgt	V:]D
het _ mijn	HLb>
het _ naar	?H<g
het _ niet	@,^U
het _ om	:GU]
het _ ons	]N?U
het _ op	V@AY
het _ over	;E_R
het _ papier	?a=G
het _ rechtstreek	bIA?
het _ risico	?Mi9
het _ rond	=NbI
het _ scheldt	Ce;:
het _ seizoen	@GTU
het _ staat	@HVQ
het _ uw	@>[S
het _ van	XW6T
het _ veel	CHg6
het _ verbruik	VLO@
het _ via	cG@@
het _ voor	@;P^
het _ wordt	aJ?M
het _ zit	bK@C
het aan	aOM@
het abonnement	@I_O
het bedrag blijft	FKb>
het bedrag gaat	UE5]
het bedrag in	_M=O
het bedrag rond	=NbI
het bedrag van	@GTV
het bedrag wordt	_KL@
het beroep	E?[L
het bestuur	7N]I
het bestuur scheldt	Ce;:
het betaalbewij	@Le>
het betalingskenmerk	>DJa
het boeken	]CL5
het briefje	M^>L
het cak	>aa9
het cjib	E<k5
het collegegeld	RFb1
het collegegeld wordt	aM@H
het eerst	gG?8
het eigen	?Mi9
het eigen risico	?Mi9
het factuurbedrag	ZAP<
het factuurbedrag is	bL>J
het factuurnummer	9B:i
het gaat	UC>Y
het gaat om	?IFa
het geld	A>l/
het geld gaat	HAc-
het hele	YM@Q
het hele bedrag	]Q>I
het hele verbruik	VLO@
het huis	3q;.
het in	=ISU
het in mijn	HLb>
het kantoor	?EN]
het leerlingenvervoer	TL[;
het lesgeld	^@Y,
het lidmaatschap	AGf;
het loon	b<J;
het niet	>@ZQ
het nieuwe	d=FF
het nieuwe bedrag	cHF:
het nieuwe seizoen	@GTU
het ocmw	p4H/
het ocmw komt	DIaB
het ophalen	PFZ7
het ophalen van	aIM9
het oud	?a=G
het oud papier	?a=G
het oude	8JaF
het reisbureau	eC@6
het restant	>KjA
het restbedrag	;bS5
het saldo	:AW]
het saldo van	@DM^
het te	A=s,
het te veel	CHg6
het tego	gB=9
het termijnbedrag	aJHA
het verbruik	e@B4
het verbruik niet	LC[8
het verschil	AKaG
het volgende	BGBa
het werk	F=k4
het zelf	=KaI
het zelf over	BMaB
het ziekenfond betaalt	dK:D
het ziekenhui	J@_=
het ziekenhui betaald	;Ng;
het zoal	aGE>
het zoal altijd	aGE>
hetzelfde	C=i5
heuer	:^9V
heur	5]GI
heur _ l'avance	JFa>
heur de	@f?;
heur à	JFa>
heur à l'avance	JFa>
heute	==L]
hey	AA=j
hi	B:4s
hi all	BFKa
hi sue	[LV;
hi tom	TN[>
hi tom your	TN]:
hicap	YA^:
hier	?4Y]
hier _ mehr	FJ^;
hier nicht	FJ^;
hier nicht mehr	FJ^;
hieraan	Kd@;
hieraan _ u	Kd@;
hieraan kunt	Kd@;
hieraan kunt u	Kd@;
hierbij	?CRZ
hiermit	8_X<
hiermit _ und	B7k@
hiermit zurück	Eb>@
hieronder	@H9g
hierop	2Vb3
hierover	CGEa
high	<@N^
hij	DX<X
hilfe	b;;F
hilft	A=Bb
hill	=>?h
him	;@:k
hin	EC>a
hinfällig	0{41
hinfällig bitte	<k7<
hinterlegt	MBq'
hinterlegte	PA9^
hinterlegten	g?A:
hinterlegten _ verrechnet	cH<?
hinweise	B?<h
hire	G@5p
hire _ #	DGFa
hire _ ¤	;G8n
hire charge	:G7n
hire charge ¤	;G8m
his	C6Dd
historia	CC<g
hiver	=BEa
hizo	Ia>K
hkm	AHKa
hm	CC@e
hm revenue	FEBa
hnos	@@Bc
ho	?b)a
ho _ le	Dg@5
ho sbagliato	GaF<
hoa	BCCa
hochachtungsvoll	@=Af
hoeft	ga;2
hoeft _ aanslag	@g:K
hoeft _ meer	Ra>:
hoeft _ niet	_P;G
hoeft _ over	hCA>
hoeft _ te	eQ66
hoeft deze	[a19
hoeft deze aanslag	@g:K
hoeft dus	W@YA
hoeft niet	lX4/
hoeft niet meer	Ra>:
hoeft niet over	hCA>
hoeft niet te	eQ66
hoeft u	UQT?
hoeft u niet	]UJ0
hoekstra	=;?l
hoeven niet	CMaC
hoeven niet te	CMaC
hof	?<=e
hogar	O=OW
hogar #	AFAc
hoi	J<Bd
hoi marieke	[JL@
hoja	@@Bl
hoja #	CKKa
hoja # de	CKKa
hoja _ de	CKKa
hola	D<Hc
hola _ !	FKHa
hola carmen	YMR>
hola carmen :	YMR>
hold	B1aS
hold _ back	aL=Y
hold _ card	LAo0
hold _ us	YFW8
hold a card	OIe=
hold for	ZMW>
hold no	7:ZT
hold with	YFW8
hold with us	YFW8
hold your	DKGa
holder	9:<k
holen	jI<E
holen _ uns	eKD;
holen wir	mJB1
holen wir uns	eKD;
holiday	;?Fd
holli	[>=P
hollinshaw	CDDb
hollow	CBBf
home	I2?m
home #	9FBj
home insurance	BG=e
home on	@KLa
homeowner	:>@j
hon	?;?i
hond	=?Bi
hondenbelast	=:X^
hondenbelast #	FKDa
honor	C]@G
honorair	dA1M
honorar	bV9>
honorar #	iD;7
honorario	K;8e
honorario de	BEEa
honorarium	X>LO
honorarnote	-Lo*
honoré	IDb<
hoofdsom	=9]R
hoofdsom _ staan	GCb;
hoofdsom blijft	GCb;
hoofdsom blijft staan	GCb;
hoogachtend	@=Af
hoor	ZD>V
hora	A6]T
hora :	?IeC
hora : #	?IeC
hora _ #	:EVU
hora _ el	HNa?
hora a	MK>b
hora a #	MK>b
hors	"1vE
hors _ :	@HYK
hors _ automatique	4Lp2
hors délai	J<f=
hors forfait	>FEb
hors prélèvement	2Ht-
hors prélèvement automatique	4Lp2
horst	?=?e
hospice	BEIa
hospital	PN3_
hospitalisation	>H_I
host	@@@f
hostel	DBFc
hot	GDIa
hotel	:8Bh
houd	<>k3
houden	eAZ3
houden _ de	EIb?
houden _ in	fDC:
houden dit	bGH>
houden dit in	bGH>
houdt	SE@Y
hour	8VHZ
hour : ¤	OHb?
hour _ are	EMa@
hour _ charg	IIaA
hour notice charg	IIaA
hous	O>=_
house	.^'W
household	S?9a
how _ pay	B6SV
how _ read	Cd?;
how to	0YQO
how to pay	36VZ
how to read	Cd?;
how your	C]?V
hr	>@R]
hrb	BBCc
hrb #	BBCc
hrs	H5YV
hst	<<De
hst #	FEGd
ht	>3Bi
hu	9GDf
hu _ #	:IEe
huber	N;?a
hubiera	D_M?
hugo	X<8a
huis	+j+H
huisdierplan	]GP:
huissier	C=aI
huitaine	:Eg>
hun	?@ZN
hund	R9<a
hundesteuer	E7Oa
hut	;HAi
huur	EEEa
huur :	XI?O
huur _ ontvangen	aGM9
huur _ op	GK=]
huur april	8Ei8
huur mei	fDF4
huur van	aE8T
huurder	>F_I
huurdersnummer	ANAb
huurverhog	AK=a
huésp	CAf9
hw	G@Ac
hw #	G@Ac
hydro	?<=h
hygienist	WJU>
hygienist _ #	XJU;
hygienist visit	WJU>
hygienist visit #	XJU;
hypothécaire	aGN0
hälfte	4Gj?
hälfte der	=Je?
hè	hA;=
héritier	;D[T
höchsten	@I@d
höhe	WS;Q
höhe gutgeschrieben	;dBB
i # euro	KaEK
i # ¤	RE]>
i _ #	@LJa
i _ :	VGU@
i _ con	6KkC
i _ delle	ILj3
i _ di	8Ft/
i _ euro	KaEK
i _ non	Ya?>
i _ pagamenti	[FR4
i _ the	9YPT
i _ this	?FUW
i _ vanno	BL@c
i _ verranno	VJ>Y
i _ you	_B@G
i _ ¤	RE]>
i consumi	VFU>
i conti	DZ;Q
i d	f@V3
i diritti	YG]:
i e	HL9c
i e #	GM9j
i know	IGCa
i nostri	EGaF
i pagamenti delle	JMb<
i pedaggi	ZJO>
i suoi	Z>MH
i suoi pagamenti	[FR4
i termini	><YQ
i'd _ the	GUZ>
i'd put	GUZ>
i'd put the	GUZ>
i'm	;=:m
i've	UT?S
i've _ you	HaV4
i've put	gFD6
iban	S5r5
iban :	<Fv*
iban _ #	VD5S
iban de	CMLa
iban de #	CMLa
iban errato	FHb:
iban es	6KJk
iban es #	6KJk
iban it	_F8F
iban it #	_F8F
ibarlucea	<>6n
ibarlucea otal	DFDa
ibi se	eK>=
ich	;]0c
ich _ mich	EfA6
ich ermächtige	FKb@
ich ermächtige die	FKb@
ich hab	?a<H
ich hab mich	EfA6
ich mir	bFG>
ich nicht	Ia@L
id	h+"M
id #	=LOd
id # #	=LOd
id _ #	TF'a
ideal	l=V'
ideal :	>JRS
ideal : scan	ILe8
ideal _ #	lLD5
ideal _ afgebroken	/AaQ
ideal _ betalen	JK;c
ideal _ scan	ILe8
ideal betaald	jM89
ideal betal	a;T(
ideal betal afgebroken	4Cl8
ideal te	JK;c
ideal te betalen	JK;c
idraulica	P<I_
idrico	?FK_
ie	eI;A
ie #	eI;@
ie # zzz	^L>F
ie _ zzz	^L>F
ieder	@@_H
iets	S5WO
if	9FTd
if _ #	JN?b
if _ already	=Ll8
if _ by	CKDd
if _ had	LNaA
if _ is	DGDd
if _ isn't	ELEa
if _ paid	FK4l
if _ pay	.J^P
if _ rather	ILb?
if it	?IGd
if not	LM@a
if paid	@HNY
if this	:DRa
if this is	IHDa
if you	<D_Q
if you already	>MeF
if you had	LNaA
if you have	BEaF
if you pay	.J^P
if you'd	EIaC
if you'd rather	ILb?
if you've already	KMb;
if your	7GgE
ignore	9aQF
ignore _ bill	?l81
ignore _ invoice	Ic:E
ignore _ one	IbC>
ignore if	CK9g
ignore the	QFa4
ignore this	7cKE
ignore this bill	?l81
ignore this invoice	Ic:E
ignore this one	IbC>
igual	a0a;
ihn	Q>?a
ihnen	2eMM
ihnen _ #	;6Q]
ihnen _ betrag	EDeE
ihnen _ die	I7aR
ihnen _ gebühr	C]P5
ihnen _ uns	:@k9
ihnen alle	JJi7
ihnen am	@;XS
ihnen am #	@;XS
ihnen den	=WYG
ihnen die	@[^*
ihnen die gebühr	C]P5
ihnen erlassen	?eC4
ihnen in	Q^==
ihnen irrtümlich	Ib<G
ihnen keine	HO>[
ihnen keine kosten	JaE?
ihnen liegt	<IXX
ihnen nach	HCk4
ihnen nicht	F@XU
ihnen zu	aGM=
ihr	];DV
ihr _ :	6>ZQ
ihr _ abschlag	NM>Z
ihr _ aus	G@RW
ihr _ de	aMX:
ihr _ deckt	a9O2
ihr _ im	VF9T
ihr _ ist	WYQ9
ihr _ kam	NMa?
ihr _ läuft	FHe:
ihr _ nicht	K=Aa
ihr _ reicht	QCZ;
ihr _ weist	8aVG
ihr _ wird	a>b2
ihr _ wurde	:1Lc
ihr _ zahlt	fJO;
ihr _ zum	gB<9
ihr abo	?HCb
ihr abschlag	aNI?
ihr anteil	I>I]
ihr anteil :	?GMX
ihr arbeitgeber	n>F*
ihr austritt	=_Z3
ihr beitrag	[A@Z
ihr bisherig	7?j<
ihr dauerauftrag	a=S7
ihr dauerauftrag deckt	b@I9
ihr dauerauftrag läuft	FHe:
ihr eigenanteil	4BQ]
ihr eigenanteil beträgt	>Kg8
ihr einspruch	BAl2
ihr guthaben	]1QD
ihr guthaben reicht	QCZ;
ihr guthaben von	[HO4
ihr guthaben wurde	AJc?
ihr kartenkonto	:aT9
ihr konto	b5S=
ihr konto de	aMX:
ihr konto ist	U:TH
ihr konto wird	eMF:
ihr kundenkonto	aAZ9
ihr kundenkonto ist	]Aa4
ihr lastschriftmandat	B@Ia
ihr neuer	JK:a
ihr neuer abschlag	NM>Y
ihr rückstand	FL@_
ihr rückstand beträgt	FL@_
ihr verbrauch	8E=g
ihr widerruf	GaQ:
ihre _ #	9AVX
ihre _ :	O;8e
ihre _ am	ZG9U
ihre _ aufbewahren	E?aD
ihre _ bereit	aCS1
ihre _ bezahlt	aEBI
ihre _ bis	ANBd
ihre _ bitte	:e@G
ihre _ die	]J9Y
ihre _ erstattet	EFh<
ihre _ haben	G8j6
ihre _ keine	Ap,E
ihre _ konnte	GKa;
ihre _ nicht	3Bm6
ihre _ rechnung	*HaY
ihre _ sie	kE6;
ihre _ vom	[6c3
ihre _ von	:7aP
ihre _ zahlt	]LO5
ihre _ zahlung	>DWO
ihre _ zu	cL<E
ihre _ zur	=Lf@
ihre _ übernimmt	cDO/
ihre ablage	Cb@?
ihre abschläge	b;AF
ihre abschläge haben	UBS=
ihre anschluss	D<[J
ihre anzahlung	;Aq.
ihre anzahlung haben	?Bc?
ihre freigabe	<Cd@
ihre haftpflichtversicherung	aJC@
ihre hausverwaltung	dG?>
ihre hausverwaltung sie	dG?>
ihre konto	iF=8
ihre konto am	bMA@
ihre kosten	FD@b
ihre krankenkasse	Z8V@
ihre krankenkasse bezahlt	aEBI
ihre krankenkasse erstattet	GGcA
ihre krankenkasse zahlt	_LL7
ihre kreditkarte	^C[-
ihre kreditkarte konnte	GKa<
ihre kündigung	=^PH
ihre letzte	7CL]
ihre letzte rechnung	<IL[
ihre miete	eL>=
ihre neue	@BXM
ihre selbstbeteiligung	9GOZ
ihre steuer	DZX6
ihre unterlagen	McG2
ihre unterlagen aufbewahren	E?aD
ihre unterlagen bitte	<cBH
ihre unterlagen keine	Ea>K
ihre versicherung	T5GZ
ihre versicherung hat	YCU7
ihre versicherung übernimmt	cDH4
ihre vorauszahlungen	<DYT
ihre zahlung	Q7OT
ihre zahlung vom	];R8
ihre zahlung zu	cL<E
ihre zahlung zur	=Lf@
ihrem	^DO@
ihrem _ abbuchen	:IkO
ihrem _ abgebucht	jG@9
ihrem _ at	hKI8
ihrem _ aus	WGN>
ihrem _ bank	FMaC
ihrem _ bei	hNC>
ihrem _ belastet	bGE@
ihrem _ de	gKN/
ihrem _ eingezogen	WH=[
ihrem _ nicht	=;l2
ihrem _ verrechnet	V@QD
ihrem _ war	HK^?
ihrem ausscheiden	=Ef?
ihrem e	FMaC
ihrem e bank	FMaC
ihrem gehalt	GC^>
ihrem girokonto	iI@;
ihrem guthaben	g@@>
ihrem guthaben aus	WGN>
ihrem guthaben verrechnet	aEBM
ihrem gutschein	aJI?
ihrem konto abbuchen	:IkO
ihrem konto abgebucht	cGH:
ihrem konto at	hKI8
ihrem konto bei	hNC>
ihrem konto de	cLO2
ihrem postkonto	aJDE
ihren _ !	FI<a
ihren _ :	=kC,
ihren _ an	?C^E
ihren _ die	UK^:
ihren auftrag	EF:d
ihren dauerauftrag	_>MA
ihren lasten	;7ZR
ihren lasten :	FHa@
ihren vertrag	ONc=
ihren wunsch	FEa?
ihrer	]KQ:
ihrer _ ab	dCCE
ihrer _ abgerechnet	VBX?
ihrer _ abgezogen	eH;B
ihrer _ ist	FaR7
ihrer _ nicht	=@i:
ihrer _ verrechnet	THS@
ihrer _ vom	a?Q7
ihrer _ von	Yc6E
ihrer _ wird	;BeC
ihrer _ zurückgewiesen	:MgF
ihrer bank nicht	>Fe>
ihrer bank zurückgewiesen	:MgF
ihrer beitragsrückerstattung	THS@
ihrer beitragsrückerstattung verrechnet	THS@
ihrer gebäudeversicherung	cIAA
ihrer gebäudeversicherung ab	cIAA
ihrer information	Tc;=
ihrer karte	7Dm.
ihrer kasse	fA><
ihrer kaution	f=-O
ihrer kaution abgezogen	eJ;C
ihrer krankenkasse	N@[F
ihrer krankenkasse abgerechnet	QCa@
ihrer krankenkasse ein	HLf8
ihrer kreditkarte	a@L9
ihrer kreditkarte ist	QES<
ihrer rente	aFAL
ihrer versicherung	BIh2
ihrer zahlung	[;P1
ii	Q8?W
iii	S9:W
ik	/eAY
ik _ de	FO@]
ik _ het	XZ9K
ik had	HcD9
ik heb	?EEc
ik niet	Df;;
ik nog	B9c@
il #	WP>S
il # %	7CSZ
il # agosto	_GK;
il # con	aMEH
il # del	_IT7
il # dicembre	@SD]
il # febbraio	[?,]
il # gennaio	J@;g
il # giugno	hCE;
il # luglio	>JaR
il # maggio	f1FD
il # marzo	k<C:
il # novembre	U?LO
il # ottobre	@E_K
il # settembre	EH?c
il :	-8eA
il : #	,8f@
il _ %	7CSZ
il _ :	e@.N
il _ a	6dBV
il _ addebito	YHW:
il _ agosto	_GK;
il _ al	@>aI
il _ appartient	JId=
il _ archivio	AaO@
il _ assegno	WET=
il _ cauzionale	BEeB
il _ cliente	GG?_
il _ con	@Dm2
il _ conto	W@QE
il _ copre	AKc<
il _ credito	b8O6
il _ dal	dGBA
il _ debito	>G@d
il _ del	O4fE
il _ della	R.PV
il _ di	a?RB
il _ dicembre	@SD]
il _ documento	aH<B
il _ e	BD=f
il _ entro	LM3m
il _ era	HAa?
il _ faut	ADCa
il _ febbraio	[?,]
il _ gennaio	J@;g
il _ giugno	hCE;
il _ gli	@JaB
il _ il	aJ9S
il _ in	L:XM
il _ la	;DdI
il _ le	>k2<
il _ lo	W?PE
il _ luglio	>JaR
il _ maggio	f1FD
il _ manque	AE;d
il _ marzo	k<C:
il _ nella	B?@b
il _ novembre	U?LO
il _ ordine	GY>Z
il _ ottobre	@E_K
il _ paga	7HJ^
il _ per	;XAa
il _ premio	LKb@
il _ regalo	^AK9
il _ resta	O9G]
il _ reste	TDc2
il _ rinuncia	<i;7
il _ sarà	8;k6
il _ settembre	EH?c
il _ si	4;Kf
il _ sollecito	D=f?
il _ sul	RK^;
il _ tv	XHT5
il _ va	.6[Z
il _ viene	LEb3
il _ ¤	dL<R
il bollettino	_<BW
il bollettino allegato	aCBO
il bollettino non	aFN9
il bonifico entro	NO?b
il buono	[AQ8
il buono regalo	^AK9
il canone	^:Y*
il canone di	MJ]?
il canone tv	XHT5
il capitale	K;^S
il cliente	J9bJ
il codice	8C]L
il comune	L8LY
il comune copre	AKc<
il condominio	]Ca2
il condominio non	>Fl8
il conguaglio	Z=U;
il consumatore	GJaD
il conto	Fh;;
il contributo	7Dq;
il corriere	F>i2
il corso	[cE3
il corso di	[cE3
il credito	e2:[
il credito di	U:T<
il creditore	>G^O
il danno	d>A=
il datore	aAO;
il datore di	aAO;
il debito	NZ>V
il deposito	EAi:
il deposito cauzionale	BEeB
il dipendente	fC<=
il direttivo	=YPF
il direttivo le	@i4?
il direttivo non	J4kB
il diritto	EH@a
il disguido	Hb>@
il giorno	nDY.
il giorno #	nIV-
il mancato	CDBa
il mandato	BIf6
il manque	2=ZW
il manque #	=Jg<
il martedì	BH=d
il modulo	8IhC
il modulo allegato	ILe:
il ne	QA8a
il nido	MDb=
il noleggio	_H>K
il nostro	T@9Z
il nous	2?Md
il numero	=@K_
il numero cliente	GG?_
il pagamento con	?Ig<
il pagamento della	7Gm7
il pagamento di	f=R,
il pagamento in	E@[M
il pagamento non	F[?Z
il pagamento va	GHaA
il pagamento è	7KMf
il paziente	a>R>
il posto	?D?d
il precedente	A^J<
il prelievo	BLg4
il premio	^;UB
il premio viene	TMa=
il presente documento	aH<B
il presente sollecito	E=g<
il preventivo	JEc?
il proprietario	N]F9
il proprio	E>aC
il proprio archivio	E>aC
il prossimo	UH6^
il pullman	;BZT
il reclamo	IHi4
il reclamo non	IHi4
il reste	=@Ma
il reste #	?BGb
il resto	3<hK
il resto è	@CeB
il ricorso	;aQ.
il ricorso al	H@[I
il rid	DLe9
il rimborso	:=z+
il rimborso al	CLaB
il rimborso del	GAcC
il saldo	E3YW
il saldo della	Q8a@
il servizio	>FWT
il suo archivio	Ge:F
il suo assegno	WET=
il suo bonifico	XBX8
il suo conto	W@RA
il suo credito	b8O6
il suo debito	>G@d
il suo ordine	GY>Z
il suo pagamento	XGV.
il suo versamento	KGX@
il tecnico	dDG:
il termine	=A<h
il termine di	DIBa
il ticket	;]OQ
il totale	p(a"
il veicolo	EBd=
il verbale	@bP;
il verbale è	Bd>D
il versamento	4VAa
il vous	EOi5
il vous appartient	JId=
il vous reste	FLf;
illustration	:lB5
illustration only	:lB5
ils	>=p1
im	H@TU
im _ #	>D?g
im _ :	VF6^
im _ des	HH=d
im _ mit	CKm2
im _ nicht	AEh1
im _ service	WGS@
im _ sind	EDAa
im _ von	Td6<
im _ zu	3>Q^
im auftrag	HKc<
im betrag	CB9h
im betrag sind	EDAa
im dezember	YH@Q
im foyer	FK3l
im full	WGS@
im full service	WGS@
im rückstand	0DbJ
im vereinsheim	DJ@b
im vorau	a?QC
im vorau zu	6AWT
imke	@>Af
immer	ZA:Z
immeuble	]I<Y
immobilière	DC?b
immondic	EEHb
immédiate	WDU=
immédiate _ par	DFa@
immédiate refusée	DFa@
immédiate refusée par	DFa@
immédiatement	E=f=
impaga	8:Gb
impagada	&;hQ
impagado	,ALa
impago	:0p?
impago de	FGbF
impayé	*4iH
impayé _ #	>I^M
impayé _ de	EKAa
impayé est	EKAa
impayé est de	EKAa
impayée	4;dR
impfung	<CGf
impianti	_<5[
implante	QF@a
imponibile	;;U_
imponible	D@Fb
import	?BR_
import vat	CFFb
important	824q
important information	A<@d
importe	POY@
importe #	3HJb
importe # ¤	@OLW
importe :	41.w
importe : #	842r
importe _ #	+,(~
importe _ :	1Ap9
importe _ a	5am(
importe _ abonar	M>b<
importe _ cargará	bOFC
importe _ de	U8E]
importe _ en	m;,B
importe _ la	T>a3
importe _ pagar	e(W2
importe _ zero	g>;A
importe _ ¤	=NGa
importe a	Y"e+
importe a abonar	SMV?
importe a pagar	e(W2
importe completo	ZIV;
importe completo de	ZIV;
importe de	V8PM
importe de #	@OCd
importe de la	W>Z2
importe declaración	F0Gf
importe declaración de	F0Gf
importe en	@JaH
importe pendiente	FUg(
importe pendiente :	4Bu+
importe pendiente zero	g>;A
importe que	dT?5
importe se	^FL<
importe se cargará	bOFC
importe sin	C>cH
importe sin abonar	C>cH
importe total	YRW*
importe total de	^U;K
importe ya	Y[@L
importi _ sospeso	Y>W4
importi in	Y<V7
importi in sospeso	Y>W4
importo	NcN;
importo #	a"'P
importo :	Y85a
importo _ #	.QSQ
importo _ a	;[:Z
importo _ al	WK@Z
importo _ nuovo	;=gB
importo _ pagare	=>j9
importo _ più	Ca@A
importo _ sospeso	a6]6
importo _ versare	d?D?
importo _ zero	Em+4
importo _ ¤	+YYM
importo chf	<e4?
importo da	]6X2
importo da pagare	=>j9
importo da versare	d?D?
importo di	;=gB
importo di nuovo	;=gB
importo dovuto	2ac*
importo dovuto ¤	0]c.
importo in	^6[6
importo in sospeso	a6]6
importo intero	CJ?b
importo non	Ca@A
importo non più	Ca@A
importo residuo	b*].
importo residuo #	89n2
importo residuo zero	m44?
importo ¤	*^Bd
importo ¤ #	>*P^
impos	JMCa
impossible	.9v+
imposta	G4Fg
imposta _ bollo	=?L^
imposta _ debito	Z?R<
imposta _ fonte	ML[=
imposta a	Z?R<
imposta a debito	Z?R<
imposta alla	ML[=
imposta alla fonte	ML[=
imposta di	:=Gf
imposta di bollo	=?L^
imposte	J0Ca
imposte :	<DAd
imposte _ onorari	]BU3
imposte e	a?T7
imposte e onorari	]BU3
impresa	=;;h
imprescindible	8?n0
impresión	AZS;
impresión mecánica	HH]?
impreso	:DIa
impuesto	=:6m
impuesto de	AFFe
impuesto predial	GHJa
impuesto sobre	BDAc
imputation	aDS1
imputé	q9;7
imputé _ la	hD>9
imputé _ votre	i?<9
imputé sur	o<94
imputé sur la	_FH@
imputé sur votre	i?<9
impôt	La3N
impôt #	O<J[
impôt # :	ZLQ?
impôt _ :	ZLQ?
in # giorni	?IYN
in # payment	CPEa
in # termijnen	ZM@Q
in # was	>I]K
in # will	bODH
in _ ;	AEm3
in _ a	h62P
in _ account	QOZ?
in _ al	aBPB
in _ all'isee	?e8=
in _ alle	NN>a
in _ amount	aAEF
in _ and	=NK_
in _ app	W=VE
in _ automatico	EJBa
in _ bestuurder	ZDR5
in _ bite	ALFa
in _ but	EGg5
in _ c	WAW(
in _ canoni	LKa@
in _ card	]OU?
in _ con	O<e7
in _ da	@EXS
in _ dal	1AnA
in _ dalla	eJ@:
in _ del	>FH]
in _ della	=Gb@
in _ di	29eM
in _ diretta	hG8C
in _ e	BDHa
in _ en	KNd<
in _ entro	Y?^>
in _ er	>b<Q
in _ erhalten	aHG;
in _ favour	BCh9
in _ fino	EEAa
in _ for	aCJ7
in _ form	FMd<
in _ from	aK>M
in _ g	XHR>
in _ gebracht	VSL/
in _ geheel	YDN@
in _ giorni	?IYN
in _ grazie	_L?H
in _ hall	?IJd
in _ huisdierplan	]GP:
in _ höhe	]W=@
in _ il	]LQ@
in _ incasso	jF8;
in _ insufficiente	AJe;
in _ j	JE^:
in _ jahr	TKd8
in _ keer	aD9W
in _ la	98lJ
in _ le	>aO4
in _ nebenkosten	UEZ8
in _ nessun	Da@?
in _ no	a;;T
in _ non	-DnY
in _ now	>?[P
in _ nächsten	eT=<
in _ o	EH3k
in _ of	4NQY
in _ on	FUa@
in _ or	JNb=
in _ orde	UL@W
in _ overzicht	I?d>
in _ paga	]AM:
in _ pay	>HaC
in _ payment	=LZV
in _ plaat	EBb>
in _ please	AdI8
in _ rate	RD]>
in _ risparmia	CJi5
in _ school	aMI@
in _ see	ZQW:
in _ settlement	b;N:
in _ si	d@DH
in _ so	U<[7
in _ summe	DL=e
in _ termijnen	kBL)
in _ thank	aKF@
in _ to	DICa
in _ uw	UFY8
in _ virtuale	@FZM
in _ voordeel	7@RX
in _ was	>I]K
in _ wird	aO=P
in _ with	GGc1
in _ within	IGd?
in _ your	RE=^
in _ ¤	V:e3
in a	?C:j
in acconto	/Jo?
in addebito	e<2G
in addebito automatico	EJBa
in advance	9HHb
in agenzia	bJ8X
in and	_H<R
in anticipo	aAL9
in any	JKCa
in arrear	DG8g
in assemblea	D[=Y
in assenza	IKaA
in assenza di	IKaA
in attesa	3>r/
in attesa di	@Gh7
in automatico	eFG@
in automatico dalla	eJ@:
in autopay	R@c4
in autopay and	;ITT
in autotutela	EfM6
in banca il	cIG;
in bar	TDY7
in bar erhalten	aHG;
in base	>dE=
in base all'isee	?e8=
in bij	8Hr5
in bij de	HLc@
in bij uw	8Hk=
in bolletta	CFh4
in busta	^@BN
in busta paga	_AN3
in by	?GEd
in c	VDV+
in c c	VDV+
in cash	G=J^
in cash j	XJN@
in caso	G=VR
in caso di	==ZR
in contanti	_Aa+
in contanti con	BMaC
in contanti g	XHR>
in contanti grazie	cM@<
in conto	Q9SO
in conto :	N<Da
in conto canoni	LKa@
in conto il	XFY7
in conto non	1Jt5
in conto risparmia	CJi5
in contract	ZDR7
in contract bestuurder	ZDR5
in corso	dKE?
in court	fH?<
in credit	gK9B
in credit by	QW;T
in credit so	b=BJ
in data	]UK>
in data #	_UL:
in de	aO?L
in de app	9DaH
in de incasso	jF8;
in de plaat	EBb>
in debit	-GlL
in december	2==o
in den	TH6a
in den nebenkosten	UEZ8
in den nächsten	eT=<
in der	H1L]
in der app	^DO8
in dieci	A>aM
in diesem jahr	TKd8
in difetto	AG@a
in dit	E;NW
in dit overzicht	I?d>
in drei	SG?]
in drie	_G9K
in drie keer	BMDa
in ebill	T:a<
in einer	CL;f
in einer summe	DL=e
in ending	VLV?
in ending #	VLV?
in error	?s=1
in error please	Gf?:
in forma diretta	fG:E
in full	pf<"
in full #	?cA@
in full :	AeC9
in full by	Sa<G
in full on	PY?P
in full or	JNb=
in full see	ZQW:
in full settlement	b;N:
in full thank	aKF@
in full with	bI6F
in full ¤	aH?L
in garanzia	Cn,3
in giornata	F@c?
in goede	UL@W
in goede orde	UL@W
in het	W5ON
in höhe	D=b@
in ihrem	>DaR
in ihrem e	FMaC
in ihrer	ZD9Y
in its	cI>@
in january	:GBj
in je	CJCa
in mancanza	F?Db
in march	<TMa
in march please	ANaE
in meno	WI<]
in misura	>>m1
in misura insufficiente	AJe;
in modo	@FZM
in modo virtuale	@FZM
in mora	HCCa
in natura	4l<5
in november	FDAa
in october	?C?e
in omaggio	<]^;
in one	GKCa
in ons	;8aH
in ons voordeel	@EUQ
in op	[?BO
in op #	=ET]
in op uw	fJ;A
in our	I=]H
in our favour	BCh9
in part	7:q0
in parte	-=rB
in più	];]<
in place	P6b>
in place for	WFO=
in place of	>;]Q
in question	GHaA
in questo	MNZ>
in rechnung	>@o/
in regola	W,d.
in reken	TRT/
in reken gebracht	^Y<3
in ritardo	A=^K
in rosso	.:dF
in sachen	>=<d
in sede	>M^S
in segreteria	8BQ[
in sospeso	a0^)
in studio	^IV4
in tabaccheria	[H2b
in termijnen	?HYY
in the account	cH>B
in the app	GH?b
in the form	FMd<
in the hall	?IJd
in the post	HaN<
in the school	aMI@
in the ¤	LLe;
in three	?I8l
in tien	bBFD
in tien keer	TK>W
in tien termijnen	aDN6
in tre	6EVT
in tre rate	8H^I
in tutto	;GBh
in twee	QG5a
in two	MJ=^
in undici	aICA
in undici rate	aICA
in unica	ZGV?
in unica soluzione	ZGV?
in unserem	DK>b
in uw	A7cA
in uw huisdierplan	]GP:
in via	@-hQ
in vier	]G=S
in voller	aX@=
in voller höhe	aX@=
in with	UE@X
in writ	@AMa
in your	T8NP
in your account	TF;X
in your app	TN]:
in your card	]OU?
in zijn	YDN@
in zijn geheel	YDN@
in zwei	_N?G
in zwei raten	aNCD
in ¤	A7]N
in ¤ #	A7]N
inactivo	+8v6
inail	aC@B
inbegrepen	FFAa
inc	;9=l
incassa	^EI?
incassant	cMM=
incassant id	cMM=
incassare	GDe5
incassare _ #	;Gd>
incassare _ consegna	HI]@
incassare alla	HI]@
incassare alla consegna	HI]@
incassare ¤	;Gd>
incassare ¤ #	;Gd>
incassata	s'08
incassata il	jIA6
incassata tramite	cK@A
incassato	{/I"
incassato con	i>:6
incasseren	r1O.
incasseren _ #	hD9;
incasseren _ op	fFG8
incasseren _ weer	9E^I
incasseren deze	<Ee>
incasseren het	bDCA
incasseren wij	^Aa0
incasseren ¤	hD9;
incasseren ¤ #	hD9;
incassi	f>9B
incassi del	gE>8
incasso	P5m:
incasso #	g>@=
incasso # #	UF]6
incasso :	IDo-
incasso : ja	nL::
incasso : nee	0GkK
incasso : ¤	;If?
incasso ?	AOe@
incasso ? dan	AOaJ
incasso _ #	a:N@
incasso _ :	8Dn2
incasso _ dan	AOaJ
incasso _ de	=Kn3
incasso _ gelukt	^J9Z
incasso _ in	DObA
incasso _ ja	nL::
incasso _ nee	0GkK
incasso _ niet	/Kq>
incasso _ nog	NOa@
incasso _ u	:GeB
incasso _ vóór	ZKf1
incasso _ zero	-EsC
incasso _ ¤	;If?
incasso deze	:IQa
incasso en	LLa:
incasso gaat	DNcA
incasso gaat in	DObA
incasso gestorneerd	BMb>
incasso is	SHU5
incasso krijgt	?JXM
incasso krijgt u	?JXM
incasso loopt	NOa@
incasso loopt nog	NOa@
incasso mislukt	6>l=
incasso niet	S>MQ
incasso op	nJA4
incasso op #	nJA4
incasso stopgezet	;Mo/
incasso teruggeboekt	=HVW
incasso van	P=EW
incasso van #	0BMd
incasso vanaf	@Jc;
incasso ¤	V<W/
incasso ¤ #	jB<1
incasso ¤ zero	-EsC
incassobureau	48aQ
incassodatum	z>8(
incassodatum #	w>:+
incassodatum # #	n@95
incassodatum _ #	r@81
incassokosten	/1f>
incl	8@<o
inclu	ELAa
includ	J5WS
includ #	CN?d
includ # #	FOEa
includ _ #	FOEa
includ _ your	YI[2
includ in	aE^0
includ in your	YI[2
incluida	q653
incluida en	q653
incluido	U9a9
incluido _ el	TGa-
incluido _ la	RIa2
incluido _ su	VIS>
incluido en	[>Z9
incluido en el	ZJX6
incluido en la	RIa2
incluido en su	VIS>
inclusief	4;ZT
incluye	?>RX
incombe	@?]L
income	=8:l
income tax	GK:g
indemnité	>@De
indemnité _ pour	GIBa
indemnité forfaitaire	@D@e
indemnité forfaitaire pour	GIBa
indennizzo	8CcD
indennizzo automatico	8CdC
index	BBBc
indicada	X@Y8
indicada _ mota	VBU?
indicada j	VBU?
indicada j mota	VBU?
indicando	8J<i
indicare	GG>a
indicata	9BbM
indicati	G9n7
indicato	V^5K
indien	HA8h
indienen	<ADd
indietro	ELc?
indietro l'addebito	ELc?
indique	GI<a
indique _ número	IK>a
indiqué	@KN[
indirizzo	CBCa
ineen	7?dD
ines	DCCc
infantil	O:9d
inferior	F[S:
inferiore	@Z]7
inferiore a	@Z]7
info	Oa2@
infolge	Fh89
información	BA6h
informamo	<LBi
informatie	FaT?
informatie _ betalen	BT^<
informatie over	<<l2
information	Vc?A
information :	>X^3
information ;	Qa:B
information _ no	DcDH
information _ this	GX?R
information au	dB;A
information only	]]9:
information only no	DcDH
informationen	A><d
informativa	^[1H
informativo	Wo7#
informativo no	?i;@
informazione	Oa@>
informazioni	68Ma
informe	<B]U
infortunio	i;A2
infracción	DMDb
infraction	:@@i
infraction :	BKMa
infringement	9UOR
infringement notice	?]QG
inférieur	JdB:
inférieur _ #	JdB:
inférieur à	JdB:
inférieur à #	JdB:
ingebrekestell	??Ha
ingediend	aL>N
ingehouden	b.h"
ingehouden _ de	gB6;
ingehouden _ pensioen	_>P;
ingehouden _ salari	eE7>
ingehouden _ uw	tE<1
ingehouden op	~<2.
ingehouden op pensioen	_>P;
ingehouden op salari	eE7>
ingehouden op uw	tE<1
ingeleverd	=cCB
ingeschreven	;?YZ
ingeschreven _ de	EDBa
ingeschreven bij	EDBa
ingeschreven bij de	EDBa
ingetrokken	"~X"
ingetrokken _ #	@Z_=
ingetrokken _ deze	CGf?
ingetrokken betaal	CGf?
ingetrokken betaal deze	CGf?
ingevolge	eB;G
ingevolge de	fA<A
ingezetenen	@>Af
ingiuntivo	B>WP
ingreep	FS>^
ingresa	]GH?
ingresada	JLh7
ingresado	AIh8
ingresar #	99aN
ingresar # ¤	99aN
ingresar : #	1F]N
ingresar _ #	1F]N
ingresar _ ¤	99aN
ingresarla	7G]M
ingresarla en	@ISS
ingrese	;9lA
ingrese _ importe	><m9
ingrese el	><m9
ingrese el importe	><m9
ingreso	<8Qd
ingreso _ cuenta	;Jg7
ingreso _ la	0KNl
ingreso de	XHO>
ingreso de #	XHO>
ingreso en	/KIp
ingreso en la	0KNl
inh	<<>g
inhoud	[>W4
inhoud _ salari	]?N9
inhoud op	a?P8
inhoud op salari	]?N9
inhouden	GHbB
inicia	>IaO
inicio	BEIc
inkasso	2;h<
inkl	3;8s
inkomen	<3<l
inkomstenbelast	LA7f
inkomstenbelast #	<B>g
inleveren	41Q_
inmuebl	=EAd
innen	g8P+
innen _ aflever	W@U:
innen _ via	d>S6
innen bij	W@U:
innen bij aflever	W@U:
innerhalb	<?M^
innerhalb _ monat	KK@a
innerhalb eine	KK@a
innerhalb eine monat	KK@a
innert	=>Fa
innert #	?BLY
innert # tagen	?BLY
innert _ tagen	>AKZ
inning	^@S=
inoltre	DF>c
inps	I>YU
inquilino	R>MY
ins	6;Ji
inschrijfgeld	<Rb-
inschrijfgeld vervalt	@[W/
inscripción	ERX?
inscription	4Q8i
inscripto	DGIa
inscrit	C?]M
inside	CbF9
insieme	^6LO
insieme all'affitto	jD7:
insoluta	/9v.
insolute	>ENZ
insoluto	"My=
insoluto #	:Fe>
insoluto : #	EGa@
insoluto _ #	,<w/
insoluto _ ¤	:?XN
insoluto sdd	4?k7
inspection	=EXV
installment	EA5q
installment due	-MhE
installment due #	-MhE
installment paid	]NU8
installment paid #	]NU8
installment ¤	FMHa
installment ¤ #	FMHa
instalment	DL@d
instalment #	JC.g
instalment # :	@MJa
instalment # may	ANLa
instalment # of	dF;A
instalment :	7NEl
instalment : #	7NEk
instalment _ #	0K;v
instalment _ :	=JAf
instalment _ may	ANLa
instalment _ of	dF;A
instalment _ out	gKC;
instalment _ ¤	MI9e
instalment is	INBa
instalment of	IG;g
instalment of ¤	QI>^
instalment on	aNY@
instalment receiv	ZIY5
instalment ¤	AKCf
instalment ¤ #	AKCf
instead	FaAJ
institution	@?UX
instruct	<FDg
instruction	P<d@
instruction _ been	GJeC
instruction _ your	@NeG
instruction _ ¤	ZMY:
instruction for	VMa5
instruction for ¤	ZMY:
instruction has	GJeC
instruction has been	GJeC
instruction held	THW>
instruction to	@NeG
instruction to your	@NeG
insufficiente	14y,
insufficiente _ ¤	@@f<
insuffisant	2By%
insuffisante	0Bo<
insuficiente	55j>
insur	>BAd
insurance	68[^
insurance #	;KaI
insurance :	NAg0
insurance : ¤	YMa/
insurance _ #	:M=j
insurance _ directly	aEAC
insurance _ finish	@JVS
insurance _ ¤	WKa:
insurance company	eBI7
insurance company directly	aEAC
insurance has	:FSW
insurance has finish	@JVS
insurance on	BFcG
insurance paid	3JTX
insurance paid #	?N?e
insurance payment	:J9k
insurance premium	]E?L
insurance to	dL:R
insurer _ agre	eK<C
insurer _ settl	aJQ6
insurer _ us	PI@V
insurer has	T=RI
insurer has agre	eK<C
insurer pays	LI5a
insurer pays us	PI@V
int	R8:i
int #	6BDn
intanto	@Df;
integralmente	Lh<G
interac	>JH^
interamente	x;.1
interamente _ carico	eG;?
interamente _ suo	eE8F
interamente a	eG;?
interamente a carico	eG;?
interamente dal	eE8F
interamente dal suo	eE8F
interes	16Ie
interes _ demora	CG;e
interes de	CG;e
interes de demora	CG;e
interesado	G@aB
interessi	52Sa
interessi _ #	@MFd
interessi _ mora	D>QX
interessi di	B<Oa
interessi di mora	D>QX
interest	"&c]
interest :	IJ=e
interest _ on	EL=d
interest free	LK7g
interest from	FM@_
interest of	aL=K
interest of #	LN?c
interest rate	>J6l
interest rate on	EL=c
interest runs	IK?a
interest zero	"'~"
interior	@^S>
interne	/eCR
internet	.2Te
internet en	JM>a
internetbankieren	HKb@
interno	;;a]
intero	acH&
intero _ da	??aH
intero dal	YA:Z
interruption	@D^K
intervention	4Qb@
intervention _ #	84[Y
intervention _ votre	aIS2
intervention de votre	aIS2
intervention du	03o6
intervento	;T?c
interé	HH9g
intestatario	)5fO
intestatario :	BC:g
intestatario : eredi	DE>c
intestatario _ eredi	DE>c
intestato	>G=e
intrekken	:El5
intrekken van	:El5
intussen	DC?d
intussen betaald	NHbE
intégral	qDD9
intégral :	aN>M
intégralement	Dr=,
intérêt	7;/t
intérêt _ #	@D8j
intérêt de	BG=f
inutile	mG49
inv	"bGU
inv #	&UOa
inv # please	O<bG
inv _ please	O<bG
invece	<JR^
inviarci	6EaG
inviata	=VTP
inviato al	V?Y>
invita	CeI7
invita _ casa	Ce@6
invita la	Ce@6
invita la casa	Ce@6
invitiamo	DFAb
invitiamo a	DECa
invoic	Y8c4
invoic _ this	VB_3
invoic _ your	bHC>
invoic for	gE;:
invoic to	NJ_;
invoice #	<QQQ
invoice # #	0:cN
invoice # :	ZIX9
invoice # in	Eb;C
invoice # which	G;e@
invoice :	^F>Y
invoice : ¤	eND:
invoice _ #	2GR^
invoice _ a	AW8a
invoice _ been	Th>5
invoice _ do	AdCH
invoice _ for	aCIN
invoice _ full	cX3>
invoice _ in	:eD?
invoice _ inv	E?a@
invoice _ invoice	B?f8
invoice _ issu	LV[@
invoice _ not	K8j3
invoice _ the	[YL9
invoice _ void	<k<=
invoice _ warranty	DAaD
invoice _ which	G;e@
invoice _ you	aHK=
invoice _ your	Q:XM
invoice _ ¤	c[;M
invoice as	JGc=
invoice date	2IJm
invoice date :	.JJx
invoice follow	F^Z5
invoice for	HbAF
invoice for :	=CCa
invoice for warranty	DAaD
invoice for your	Q:XM
invoice for ¤	K^;X
invoice has	UUO4
invoice has been	Vd@6
invoice has not	A:hB
invoice in	cT5?
invoice in full	cT5?
invoice inv	KbG:
invoice inv #	KbG:
invoice is for	c<GM
invoice is not	PCZ8
invoice is void	<m0B
invoice no	>>Hf
invoice no #	>>Hf
invoice not	CaAC
invoice of	<OXK
invoice of #	=P[F
invoice on	ZaB6
invoice on #	UbB8
invoice original	KH]@
invoice payable	D;f?
invoice payment	EJcB
invoice replac	B>h5
invoice sent	DAe>
invoice sent to	FEb@
invoice so	BJaB
invoice stand	MAg6
invoice statu	_ZL'
invoice statu :	_ZL'
invoice supersed	B:f=
invoice thank	YIS>
invoice thank you	YIS>
invoice total	=[<O
invoice was	CKf=
invorder	a<aE
invullen	:;q1
invullen _ en	DHaA
invullen en	CFd;
invullen in	B>_C
invullen ondertekenen	DHaA
invullen ondertekenen en	DHaA
inès	99Bk
io	6BGg
iron	ABDb
irpf	WR7Y
irpf #	>:9m
irrtümlich	7{**
irrtümlich _ bitte	Bj8:
irrtümlich _ sie	Ja?C
irrtümlich an	Ja?C
irrtümlich an sie	Ja?C
irrtümlich erstellt	Fc@>
is #	N94_
is # #	=KHa
is _ !	?J@c
is _ #	:@Ei
is _ :	_M>F
is _ ;	;aa8
is _ accept	L@XS
is _ afgeschreven	:WQ?
is _ amount	FJBa
is _ an	Gl49
is _ as	CLHa
is _ be	?MGc
is _ before	DG?c
is _ betaal	@Em6
is _ betaald	qC-H
is _ bij	p=28
is _ bill	,;z%
is _ but	OOc=
is _ by	H<k;
is _ credit	aV>5
is _ de	ISa=
is _ debit	AIh0
is _ december	7I>h
is _ demand	C>e:
is _ deze	7@e?
is _ die	0ag-
is _ due	;=RV
is _ duplicate	FEb@
is _ easiest	HNd<
is _ eigen	5Em7
is _ enough	8EcI
is _ er	aR<8
is _ estimate	Jd>?
is _ factuur	Gi8?
is _ final	MKd?
is _ for	i86P
is _ from	aH5U
is _ gecrediteerd	:[PE
is _ gelukt	(CfO
is _ helemaal	:Bg>
is _ het	XYE?
is _ in	J;MZ
is _ its	MeD7
is _ kwijtgescholden	UYJ9
is _ laat	JDaB
is _ maak	BIl4
is _ meer	F^P?
is _ mogelijk	<?l8
is _ niet	Q6SS
is _ no	89bT
is _ of	@GbA
is _ once	ALh8
is _ ongeluk	=]JL
is _ op	]:-Y
is _ opeisbaar	>@YR
is _ or	DK@a
is _ outstand	d>8H
is _ paid	gB9Q
is _ pay	BLi8
is _ payable	DLaC
is _ payment	FMl3
is _ receipt	b;R3
is _ reken	0mM/
is _ responsibility	@FJ[
is _ separately	@G]I
is _ te	>_P@
is _ to	LS^<
is _ u	"sMG
is _ until	>G>e
is _ up	_CU6
is _ uw	N[R<
is _ verrekend	AJdH
is _ voldaan	a?BL
is _ voor	MAa2
is _ waarvoor	QG?X
is _ we	]@@O
is _ wij	DEdB
is _ your	g2CS
is _ ¤	T?QO
is a	I3ZX
is a bill	1@p6
is a credit	E[^:
is a demand	C>e:
is a duplicate	FEb@
is actief	eK=:
is added	CH?f
is afgewezen	I<bA
is al	V=OJ
is al verrekend	7NgI
is an estimate	Jd>?
is at	=D6l
is being	bHD=
is belast	_I=I
is bereikbaar	LLCa
is bereikbaar op	LLCa
is betaald	J8dB
is bij	]=IG
is bij het	]HH>
is bij ons	[IK?
is bill	R;WC
is bill for	h==7
is bill to	@Kd<
is binnen	c4T<
is book	CGHb
is cancell	FR>Z
is clear	iF5=
is clos	Za1J
is dan	JN@a
is dat	CG=b
is de	E6gO
is done	@^HE
is door	7DbS
is door uw	9Hl:
is due	)hMI
is due #	EL>i
is due at	KNe<
is due by	@GYN
is due on	6V9i
is due within	MK9f
is een	;C^M
is enclos	LC@a
is fine	AG<d
is for	l-UD
is for you	DNi8
is for your	o46Q
is geannuleerd	7cCH
is gecrediteerd	>aDG
is geen factuur	Gj5@
is geen reken	1y*8
is gegrond	Cf;7
is gegrond de	Cf;7
is geheel	lH3C
is geheel kwijtgescholden	g4GK
is gelukt	lD5@
is gestopt	;EZS
is gestorneerd	@FdE
is geweigerd	*BjM
is given	GIaA
is held	?Hf>
is helemaal	gD:<
is helemaal bij	gD:<
is het	=7SY
is in	ME8k
is in credit	cT1A
is in debit	2Lo4
is ingehouden	aIB@
is ingehouden op	aIB@
is ingetrokken	6eCE
is ingetrokken betaal	CGf?
is just	gF;<
is komen	>_P@
is komen te	>_P@
is mislukt	RHb1
is mrs	FG@_
is need	VUN@
is niet	"?|=
is niet afgeschreven	:WQ?
is niet gelukt	(CfO
is niet helemaal	:Bg>
is niet meer	F^P?
is niet mogelijk	M@c>
is no	DR7^
is nog	86Qa
is nog niet	86S^
is not accept	L@XS
is not an	Gl49
is noth	]]+6
is noth to	Oc3;
is now	^6TD
is now a	?EWU
is now due	@@[L
is now payable	DLaC
is now your	@JcA
is nu	;>aM
is nu opeisbaar	BDb?
is off	*8[R
is off for	5DLa
is on	eS+E
is on #	JD?_
is on its	MeD7
is on the	BDJa
is ongegrond	A:US
is op	=-S[
is op #	G7]F
is open	:FaI
is outstand	@KZN
is owing	?b@A
is paid	]=S@
is paid up	jK96
is payable	4EaM
is payable by	HKf<
is paying	cMB;
is per	7g=H
is per ongeluk	=]JL
is receiv	GIBa
is reduc	JJh9
is reduc by	KJh8
is remov	Ke9>
is requir	h9:V
is schedul for	ZM?I
is settl	:;eH
is shown	9LdI
is still	7CfF
is still due	GMa?
is taken	g@I8
is te laat	JDaB
is the	D@_H
is the easiest	HNd<
is to	>K>i
is to be	?MGc
is u	Bf::
is unpaid	HLAa
is up	dA0P
is up to	fK5>
is uw	:^LJ
is van	S^-R
is van #	>^CH
is vereffend	Z?W0
is verlopen	+:y/
is verlopen en	;IfB
is verrekend	]EX4
is verrekend met	eF<H
is vervallen	&Xh#
is vervallen u	:aQA
is verwerkt	@?ST
is void	3gPA
is voldaan	aEF?
is volledig	Ra6C
is volledig kwijtgescholden	=aBH
is voor	(OgE
is voor eigen	5Ei>
is voor u	AFi7
is voor uw	@ZZ5
is what	:EaN
is withdrawn	?g4B
is wrong	ML<c
is your	56pA
is your final	MKd?
is your responsibility	@FJ[
is your to	CJm1
is ¤	M1Da
is ¤ #	M1Da
isapre	a67X
iscritto	;?6l
isee	.QUW
isee sotto	:a>Q
isee valido	<;WW
isn't	/:>o
issu	<]-_
issu #	7AKq
issu # #	CGLa
issu _ #	M<Da
issu _ error	HeD8
issu _ january	EJOa
issu against	ZUE@
issu for	Ia>J
issu in	HeD8
issu in error	HeD8
issue	>G?m
issue a	IKDa
issuer	ENd;
ist	@SQR
ist _ abgeschlossen	c<=D
ist _ abgezogen	;EH]
ist _ am	;F7k
ist _ ausgeglichen	(>w(
ist _ beglichen	n@4:
ist _ bezahlt	NAZ/
ist _ bitte	:Nq/
ist _ das	Ae;D
ist _ dem	aF;Q
ist _ den	XE;]
ist _ der	/8aS
ist _ eingegangen	O]9X
ist _ einspruch	@=YS
ist _ erste	9HcK
ist _ es	:Wc5
ist _ für	dH;:
ist _ ihr	U:DY
ist _ ihre	bX8@
ist _ lastschrift	HNb?
ist _ mahnung	HIi2
ist _ mehr	_<AX
ist _ nicht	.Rm2
ist _ none	DFDa
ist _ offen	a7SD
ist _ rechnung	Rl-@
ist _ schreiben	CDaD
ist _ uns	VEY@
ist _ verfahren	5Bm5
ist _ weil	^HT<
ist _ wenn	:JRY
ist _ wir	WFT;
ist _ zahlung	^H=B
ist _ zu	RbDC
ist _ zum	LL?a
ist _ überweisung	2?dV
ist abgelaufen	EJg9
ist abgelehnt	LGb>
ist alle	lE16
ist am	J;:e
ist am #	V?<Z
ist an	/@aG
ist an die	CDa=
ist auf	aE9X
ist auf dem	aF@F
ist aufgehoben	Ak75
ist ausgeglichen	v?%3
ist beglichen	AFcC
ist bei	>6p<
ist bei uns	VEY@
ist bereit	G;VW
ist bereit beglichen	aF@I
ist bereit bezahlt	CBb;
ist bezahlt wir	aI@D
ist binnen	IM?a
ist bis	@>Ag
ist bis zum	LL?a
ist damit	_Z3@
ist damit abgeschlossen	c<=D
ist das	4?gE
ist das verfahren	5Bm5
ist der	28Fk
ist die	&OPc
ist die rechnung	6dAT
ist dies schreiben	CDaD
ist diese	eCBE
ist diese rechnung	hE7I
ist durch	YKQ5
ist durch ihr	V:Q=
ist durch ihre	bY8>
ist eingegangen	=FWU
ist eingestellt	?aG@
ist einzuzahlen	E<f:
ist erloschen	FHi8
ist erloschen bitte	KKh:
ist es	>A9i
ist fehlgeschlagen	4FmA
ist fällig	;H<g
ist fällig am	;H<g
ist für	RF?[
ist gegenstandslo	7|'+
ist gegenstandslo die	FbCE
ist hinfällig	9h:@
ist in	iC88
ist keine	UZ2H
ist keine rechnung	Dg=:
ist keine zahlung	^H=B
ist mit	7BhC
ist nicht	[V>N
ist nicht ausgeglichen	(>w(
ist nicht mehr	a?HC
ist nicht möglich	FJb?
ist nicht zu	Xg68
ist noch	13mA
ist noch nicht	8:o<
ist noch zu	DAi7
ist nur für	dH;:
ist schon	_FL2
ist storniert	GOZ@
ist trotz	E?aN
ist ungültig	B?d>
ist vollständig	hL:9
ist von	;Jd?
ist weiterhin	D;f>
ist weiterhin offen	D;f>
ist zum	9]BR
ist über	FBAa
istanza	A:k9
istanza _ autotutela	GDa?
istanza di	B;g<
istanza di autotutela	GDa?
istat	B87q
istituto	DCEa
it	JM=e
it #	jE6?
it _ #	QF>Y
it _ :	aMEE
it _ a	FI?e
it _ been	BDBa
it _ by	DIAf
it _ clear	aN>K
it _ declin	=EbC
it _ do	DLaE
it _ from	>Lg=
it _ it	aK=N
it _ not	^I<W
it _ on	dK@A
it _ paid	CNHa
it _ sent	Kc:A
it _ so	XN^>
it _ the	N@NW
it _ to	bKLC
it _ us	=IXT
it _ ¤	CC9h
it again	dTN;
it again on	eMH<
it and	LI;^
it as	bFU<
it at	;LaV
it at the	<McL
it back	;CgE
it back from	>Lg=
it by	@GWW
it cost	aJJD
it for your	WOI@
it goes	DLGa
it is	_?;W
it is clear	aN>K
it is not	^I=U
it now	@Hg>
it off	ALGb
it on	bBOD
it on #	=MHe
it out	>DOa
it over	aNBC
it so	;E9j
it this	F@^F
it up	8Y?e
it was declin	=EbC
it was sent	Kc:A
it with	9ZQN
it with your	BaV=
it within	NG6j
it within #	NG6j
it won't	AHBa
it'll	dJ?A
it's	H5:m
it's _ #	BIDb
it's ¤	CJDa
it's ¤ #	CJDa
item	>;aW
item :	=H=k
its _ ;	CMk/
its _ of	8Ml:
its _ the	GKe8
its part	ALh7
its part ;	FOa>
its share	.J^M
its share the	KNe:
its way	MdD8
itself	L<[M
itself remain	BCfA
iuv	;d9O
iv	;=@i
iva #	:B6{
iva # %	@D<s
iva _ #	SA=d
iva _ %	@D<s
iva _ zero	02n8
iva art	GGGc
iva art #	GGGc
iva compresa	1CEp
iva esente	02n8
iva esente zero	02n8
ivtm	X^N;
j	a-NH
j mot	PG[7
j mota	VBU?
j mott	XBW2
j pruett	gN=:
j'ai	6X2a
ja	m7,J
jaar	>EHa
jaar _ de	Y<XF
jaar aan	fD@;
jaar in	DHd;
jaar na	HI9g
jaarafreken	6Xd6
jaarnota	ZC:X
jahr	L6XO
jahr #	:BaH
jahr :	9DSU
jahr : #	9DSU
jahr _ #	7CO[
jahr _ nicht	JCaA
jahre	9/Na
jahre aufbewahren	LH5h
jahren	IJ7e
jahresabrechnung	P<C]
jahresabrechnung _ sich	ZCV:
jahresabrechnung ergibt	ZCV:
jahresabrechnung ergibt sich	ZCV:
jahresbeitrag	Q;QN
jahresbeitrag #	CI?c
jahresbeitrag _ #	PF9a
jahresbetrag	>B;j
jahreshauptversammlung	AH>c
jahresrechnung	89k7
jamai	;[NM
jan	O;D]
jan #	W<UK
jan # #	S=)a
jan # :	6N;n
jan # and	HM@d
jan # to	BOMa
jan :	6A7o
jan _ #	O<&c
jan _ :	2L6r
jan _ and	HM@d
jan _ to	BOMa
jan _ ¤	FN@a
jan mar	:GHe
jan to	@MJc
januar	;K,t
januar #	M;8h
januar _ #	;FCc
januar _ wir	E_H?
januar an	HMa@
januari	P@>]
januari #	TA:X
januari # :	bK=A
januari # ¤	bLE?
januari _ #	OB6a
januari _ :	aK<D
januari _ dan	JN@_
januari _ dank	8OgE
januari _ de	@M=e
januari _ niet	D@f;
januari _ op	@J@c
januari _ ¤	^H<J
januari de	>MIa
januari nog	F@f:
januari nog niet	F@f:
januari van	eKA>
januari ¤	RE;V
januari ¤ #	RE;V
january	RF9a
january #	XF;^
january # #	VA<S
january # :	8NDm
january # and	eIB?
january # balance	DOGd
january # march	3OOm
january # please	HNFa
january # so	JGEa
january # we	GL@c
january # your	@LId
january # ¤	6JFo
january _ #	T@9V
january _ :	7LCn
january _ and	eIB?
january _ balance	DOGd
january _ for	[J?I
january _ is	[J=L
january _ march	2NNo
january _ please	FMEc
january _ so	JGEa
january _ the	@KHg
january _ this	FWX>
january _ we	GL@d
january _ ¤	6JFp
january please	@GYQ
january so this	FWX>
janv	^H<G
janvier	a<8Y
janvier #	TB)a
janvier # #	6LHi
janvier # :	ANHb
janvier _ #	GIBa
janvier _ :	<MBg
janvier _ le	a>Y7
janvier et	cH<D
janvier la	;Ei7
janvier pour	R?a>
janvier pour le	T@^6
jardin	@@Bd
jaren	8A9l
je	V;6e
je #	VI>W
je # ¤	XJ>U
je _ !	^K:K
je _ #	8GQ^
je _ afschrijven	9NIf
je _ bent	?J;e
je _ betaalt	_EJ:
je _ contributie	EXW7
je _ door	XLW;
je _ gaat	DJbB
je _ in	EG@a
je _ is	d?L2
je _ le	FE@a
je _ les	DJ>d
je _ niet	FEg>
je _ van	cLAD
je _ voor	X=PC
je _ vous	?dDA
je _ worden	<@l1
je _ zelf	;HRT
je _ ¤	XJ>U
je baas	ZFL<
je baas betaalt	ZFL<
je betaalt	@Lj7
je betal	aBW-
je betal voor	^EM7
je creditcard	KEb:
je dat	>HdB
je de	EXW7
je de contributie	EXW7
je deze	<9Kc
je gewoon	XLT@
je gewoon door	XLW;
je hebt	:X[J
je kunt	EX?W
je licentie	QIa>
je machtig	cIE7
je n'ai	?JaE
je ne	;V9]
je ne vous	@eE9
je rechnung	HKb>
je reken	Z>RD
je reken afschrijven	9NIf
je salari	^L<T
je vous	V?GT
je wel	XN:P
je werkgever	QJ]9
jean	4<1s
jede	aC3R
jede jahr	cI<C
jeden	EC?d
jeder	==9j
jederzeit	XCs'
jederzeit im	[JX9
jene	BaK=
jene _ #	BaK=
jene vom	BaK=
jene vom #	BaK=
jens	89:l
jersey	:FBj
jeter	Dk3:
jetez	=l18
jetzt	?9Ia
jeudi	DDGa
jeugdfond	r8E&
jeugdfond betaalt	XIW:
jeugdfond sport	q;10
jeweil	bD2M
jeweil #	XH@N
jeweil zum	BM@b
job	9S<a
jobcenter	e5k#
jobcenter _ die	RK>W
jobcenter zahlt	UKX8
jobcenter überweist	aLQ7
jobticket	_DM@
joe	X?YG
joignez	:=aP
joignez un	GBc>
join	TC@[
joindre	&:aW
joindre un	1=p>
joinery	YF@Q
joint	G<PZ
jointe	BHAa
jona	87]X
jonte	EFFa
joost	DDBa
jori	]=>I
josiane	DBHb
josé	CDAc
jour	UC@]
jour #	aHDA
jour # ¤	bHE?
jour :	V>X>
jour : #	hF79
jour : zero	0D_[
jour _ #	dD6B
jour _ de	?J[K
jour _ vos	aIF<
jour _ vous	JJaA
jour _ zero	0D_[
jour _ ¤	SC>W
jour _ à	aD5d
jour aprè	FK@a
jour de	RZ;Q
jour de vos	aIF<
jour le	HIb@
jour même	JDd<
jour ouvré	aH;O
jour pour vous	JJd;
journal	DD>e
journey	ALHa
judgment	?EHb
judicial	[G;U
judo	N;YM
juev	BHBb
jugendamt	Z;QH
jugendamt übernimmt	VIZ?
juillet #	@LBe
juin #	MD9a
juin _ par	HW]1
juiste	;d@?
jul	2?Td
jul #	<HCg
jul sep	?BCc
juli	V+aC
juli #	4G?q
juli :	;H8i
juli _ #	DJ?b
julio	S@NP
julio _ #	SE<X
julio de	TF=V
julio de #	TF=V
july #	:G9y
july # #	@IHf
july # and	aHEC
july # ¤	KOAb
july _ #	AIHf
july _ and	aHEC
july _ ¤	KOAb
jun	g<7C
june #	IL-o
june # #	<ADk
june # :	;NDd
june : ¤	KN:e
june _ #	;BAk
june _ :	;NDd
june _ the	KM[@
june _ you	CLa@
june _ ¤	NM;c
june and	SKa:
juni	[EV@
juni #	M44c
juni # :	FJ?b
juni :	C3^I
juni _ #	F<cH
juni _ :	FJ?b
juni _ die	7Gl9
juni _ is	>Eg:
juni _ op	J_N<
juni tot	HFa@
junio _ #	XA=U
junio de	=DEe
junio de #	=DEe
junio y	_XN0
junior	P=?[
junta	EJAd
junta #	AIDb
junta _ #	<IEc
junta _ le	Cf8B
junta _ no	H2jH
junta de	<DFf
junta directiva	;W]3
junta directiva le	Cf8B
junta directiva no	H3kD
junto	aJ=Q
junto con	aJ=Q
juridictionnelle	^9b3
juridictionnelle _ :	a@J?
juridictionnelle partielle	AHe;
juridictionnelle totale	c@<C
juridictionnelle totale :	c@<C
jurídica	IAe9
jurídica gratuita	EDb>
jusqu'au	H=Bb
jusqu'au #	K>8g
jusqu'au # #	JD;c
jusqu'au # janvier	HH8e
jusqu'au _ #	JD;c
jusqu'au _ janvier	HH8e
jusqu'à	=Bk9
just	j?>H
just _ you	bHA>
just a	cK?C
just so	bHA>
just so you	bHA>
justice	BA>g
justificante	E/iE
justificante _ el	F@c=
justificante _ pago	_:T3
justificante de	_:T3
justificante de pago	_:T3
justificante sin	F>e<
justificatif	YGf/
justificatif _ paiement	[HW5
justificatif de	[HW5
justificatif de paiement	[HW5
justitie	E[R<
justitie _ de	K^@F
justitie heeft de	K^@F
juzgado de	@J>e
jährlich	L87h
jänner	893v
jänner #	>?>j
k	3V6[
k #	F8@e
k _ #	7gD<
k:after	C=ZZ
k:after _ before	7H_M
k:after _ bill	;XXD
k:after _ can	HHAa
k:after _ cancel	K?]L
k:after _ contract	JId;
k:after _ dated	BL?h
k:after _ deliver	IMb?
k:after _ goeson	eFS7
k:after _ if	<LbE
k:after _ money	X;QI
k:after _ not	V?9b
k:after _ owed	@I<i
k:after _ pay	X5Z9
k:after _ refund	FJl6
k:after _ rent	MMa@
k:after _ send	@@p3
k:after _ starts	>IaI
k:after _ subscri	PAa?
k:after _ tell	?_;L
k:after _ we	B:Fa
k:after _ year	@HRS
k:after amount	;5fH
k:after by	NOAa
k:after cancel	B:YT
k:after dated	PE2j
k:after day	>;Ed
k:after debit	7?lB
k:after ends	C=;j
k:after instalment	9DDc
k:after insurance	<Nf<
k:after lateby	:GEc
k:after money	5;eH
k:after month	4GfH
k:after month pay	7Ll3
k:after not	>9[T
k:after owed	49[Y
k:after owed dated	CMGc
k:after pay	^7a1
k:after pay money	oK1H
k:after pay you	DLbA
k:after premium	B2j?
k:after premium pay	I:g8
k:after price	=Es.
k:after price money	AJj7
k:after received	+WHa
k:after received you	4aMP
k:after refund	OX_1
k:after send	?@fF
k:after visit	gAI5
k:after we	G-gA
k:after we if	<LdA
k:after we you	>Gf:
k:after year	T;GY
k:after you	NRY<
k:after you before	8Nf>
k:after you bill	J]?R
k:after you debit	XNO>
k:after you deliver	JMc=
k:after you insurance	AIl5
k:after you money	@FVR
k:after you pay	c:M/
k:after you refund	IKc?
k:already _ already	:HbH
k:already _ amount	%9iM
k:already _ bill	b9AO
k:already _ by	CJGb
k:already _ cancel	;CgB
k:already _ day	IJ8h
k:already _ debit	dHI@
k:already _ deliver	_F8T
k:already _ from	ZM>R
k:already _ instalment	ZKf(
k:already _ insurance	eAC<
k:already _ money	+[l;
k:already _ must	CKd<
k:already _ not	]5GT
k:already _ paid	S@X<
k:already _ pay	GNi2
k:already _ please	_<IM
k:already _ tell	:BRZ
k:already _ valid	Ja@E
k:already _ we	;:Ra
k:already amount	0Wc@
k:already amount pay	99k=
k:already apply	2=m;
k:already bill	l97O
k:already by	HF<e
k:already cancel	T;ZB
k:already contract	^K@I
k:already debit	Z?p"
k:already debit you	eI=C
k:already discount	ZA^4
k:already dunning	@X[8
k:already ends	fBD=
k:already if	X>VG
k:already insurance	Fc;=
k:already itself	^?O9
k:already itself not	E?h?
k:already lateby	;EcC
k:already money	&bh0
k:already money amount	@OMW
k:already month	VCW@
k:already month debit	TJ^0
k:already must	4GYT
k:already new	aGY2
k:already not	.s>N
k:already not if	.R[Q
k:already not money	J_I9
k:already not owed	^S<=
k:already not pay	DaLD
k:already not you	0c[7
k:already owed	2EnB
k:already paid	f::S
k:already paid bill	_<O.
k:already paid can	EEg?
k:already paid money	6Ba]
k:already paid not	a;LJ
k:already paid please	cBEI
k:already paid tell	;ElI
k:already paid you	bB=S
k:already pay	g-c"
k:already pay already	?Id;
k:already pay by	=McK
k:already pay money	E<hC
k:already pay not	6KUW
k:already pay you	W?[/
k:already premium	6Ak:
k:already send	1=[[
k:already we pay	SM7_
k:already year	@IYR
k:already you	t+C>
k:already you bill	=IL_
k:already you insurance	eAC<
k:already you money	3Dq3
k:already you not	l?77
k:already you pay	X@T5
k:already you we	R>aC
k:amount _ after	aAY(
k:amount _ already	qA,D
k:amount _ apply	>c9X
k:amount _ bill	DiW-
k:amount _ by	?BKa
k:amount _ can	8GfI
k:amount _ contract	FNc?
k:amount _ dated	cHR:
k:amount _ debit	aCZ<
k:amount _ deliver	<JcH
k:amount _ from	mBJ2
k:amount _ guarantee	C?c5
k:amount _ if	D>ZX
k:amount _ instalment	^FZ1
k:amount _ lateby	=KRY
k:amount _ month	98lM
k:amount _ must	:H_R
k:amount _ not	VUR6
k:amount _ owed	iCT2
k:amount _ paid	dDM8
k:amount _ pay	RE^=
k:amount _ period	gG;<
k:amount _ permit	PG[7
k:amount _ received	Y7Z)
k:amount _ refund	ah9)
k:amount _ rent	MF_8
k:amount _ tell	g;>G
k:amount _ we	O1aC
k:amount _ week	IM?a
k:amount _ within	CH7j
k:amount _ year	<MPZ
k:amount _ you	pFD6
k:amount after	RI_1
k:amount after money	5G[O
k:amount after you	[=P-
k:amount already	gHO0
k:amount apply	?BT[
k:amount apply you	?KZT
k:amount before	.9Yg
k:amount before money	7Dk;
k:amount before you	<=aT
k:amount bill	aZ,P
k:amount bill if	aKBM
k:amount bill money	C=Ac
k:amount bill not	;[aB
k:amount by	6UQR
k:amount cancel	<i9C
k:amount cancel bill	=cAJ
k:amount closed	8BaF
k:amount dated	GKaD
k:amount day	bF;N
k:amount day you	fI@7
k:amount debit	z7?6
k:amount debit money	WE?R
k:amount debit not	i0?K
k:amount deliver	9=t0
k:amount ends	c@HB
k:amount ends you	hKD9
k:amount form	ZJV7
k:amount goeson	^9Q3
k:amount goeson owed	??f?
k:amount guarantee	bJA?
k:amount if	XCT?
k:amount if already	hH4J
k:amount if debit	cOFC
k:amount if pay	5Dl<
k:amount itself	[JU8
k:amount itself you	bMCE
k:amount lateby	:AQ^
k:amount leave	aLH>
k:amount leave you	aLH>
k:amount money	=YGa
k:amount money amount	;Kf@
k:amount money debit	rI<5
k:amount money if	AN:h
k:amount money month	5FlA
k:amount money must	?KXU
k:amount money not	=Qd:
k:amount money paid	fCI8
k:amount money received	Y;]"
k:amount money rent	OLW?
k:amount money we	=GYT
k:amount month	=F=g
k:amount must	5EdL
k:amount must paid	9KcB
k:amount must pay	LKa@
k:amount new	=6RY
k:amount not	-^]P
k:amount not apply	?c@D
k:amount not can	<Ki9
k:amount not debit	5Ap:
k:amount not itself	9DVa
k:amount not owed	YUF;
k:amount not we	BI>e
k:amount not you	@>Ma
k:amount owed	]1g5
k:amount owed after	bAN.
k:amount owed by	IM5j
k:amount owed dated	aI[:
k:amount owed not	]E?Q
k:amount owed pay	aJX8
k:amount owed you	jL;;
k:amount paid	l3L9
k:amount paid money	67ZV
k:amount paid you	s=/6
k:amount pay	W-QT
k:amount pay money	T=KV
k:amount pay not	iW9.
k:amount pay we	?MRV
k:amount pay you	3Js4
k:amount period	@D<f
k:amount permit	lJ;5
k:amount please	H:aG
k:amount please amount	[LN9
k:amount please money	GIc;
k:amount please not	J>a?
k:amount please pay	7LjE
k:amount please you	OB;d
k:amount premium	@EaK
k:amount received	n69>
k:amount refund	Mt0%
k:amount refund money	<p1.
k:amount refund you	[_88
k:amount rent	mH1D
k:amount send	M=QV
k:amount tell	UQ9R
k:amount thanks	r<32
k:amount we money	?=n6
k:amount we not	;AaK
k:amount we please	8BXP
k:amount within	CJAb
k:amount within week	IM?a
k:amount year	aE4W
k:amount year we	gK9?
k:amount you	eT@@
k:amount you already	eE<@
k:amount you before	PN]>
k:amount you bill	DhQ,
k:amount you contract	FNc=
k:amount you dated	fL;J
k:amount you debit	R@PM
k:amount you deliver	=Li:
k:amount you ends	aJ@L
k:amount you from	eLBA
k:amount you guarantee	C?c5
k:amount you if	[FU9
k:amount you instalment	[GR8
k:amount you lateby	FNaB
k:amount you money	<aC^
k:amount you month	=?Za
k:amount you must	DKh:
k:amount you not	Ea6V
k:amount you owed	K:[M
k:amount you pay	U9RG
k:amount you please	V]::
k:amount you refund	ab=*
k:amount you rent	NG^9
k:amount you tell	b<IC
k:amount you we	cJ8Q
k:apply	?FbK
k:apply _ amount	SL_=
k:apply _ bill	b?@R
k:apply _ debit	HLi7
k:apply _ if	HAg?
k:apply _ instalment	JG>c
k:apply _ month	FL:g
k:apply _ not	B_>R
k:apply _ owed	B9l8
k:apply _ pay	]=X8
k:apply _ tell	E<_Q
k:apply after	@FIc
k:apply amount	VST6
k:apply amount money	HaH7
k:apply amount owed	FCaA
k:apply by	;OSP
k:apply by dated	LZ>T
k:apply cancel	Gf@1
k:apply debit	?Dt-
k:apply ends	CDa>
k:apply from	f<EA
k:apply if	8_T=
k:apply if you	BIbD
k:apply money	H2bL
k:apply money amount	GNd8
k:apply month	FBc>
k:apply not	E2m=
k:apply notice	G>e=
k:apply pay	MWT2
k:apply premium	:R]@
k:apply premium money	<AaJ
k:apply refund	>@aL
k:apply refund you	DLaG
k:apply tell	Ma>T
k:apply you	B7[U
k:before _ before	4FWY
k:before _ bill	8Jl7
k:before _ contract	MJ@a
k:before _ dated	7Im:
k:before _ debit	aON>
k:before _ ends	PZY=
k:before _ from	IIi:
k:before _ insurance	gG5@
k:before _ money	P.Cb
k:before _ month	cKN:
k:before _ not	Ia3[
k:before _ owed	8eH;
k:before _ pay	IaW9
k:before _ premium	EhO8
k:before _ received	jF/I
k:before _ refund	CGi8
k:before _ tell	]<9Z
k:before _ we	N[Y:
k:before _ within	6GZS
k:before _ you	LFa@
k:before already	R;c0
k:before amount	ha=,
k:before bill	WSN?
k:before bill we	[IK?
k:before cancel	HE=c
k:before closed	<Ld?
k:before cut	JI@b
k:before dated	;>q7
k:before debit	Q<n0
k:before ends	=QKY
k:before goeson	aH8N
k:before guarantee	B>Aa
k:before if	L@@b
k:before if you	]L9X
k:before instalment	C>SX
k:before instalment if	@LYO
k:before instalment money	HGaC
k:before insurance	^G<M
k:before itself	>LRX
k:before itself debit	>LRX
k:before lateby	?^GD
k:before money	=4eM
k:before money owed	?L_D
k:before money pay	MNa=
k:before month	:Fi?
k:before new	]=6a
k:before not	Fc<O
k:before not cancel	HEc<
k:before not pay	U_7D
k:before not within	8G_M
k:before not you	E]7^
k:before owed	3;i@
k:before owed dated	@KUP
k:before paid	H8]F
k:before pay	XBk%
k:before pay money	AFk4
k:before pay not	aDBD
k:before pay you	?KgB
k:before period	a@T:
k:before received	Y</d
k:before renew	JOb=
k:before rent	6@l8
k:before tell	S;SP
k:before thanks	5Lj=
k:before visit	9EaJ
k:before want you	IMaA
k:before we	M_9Q
k:before we from	[MU>
k:before we money	@GIa
k:before we not	GS5a
k:before we you	aD=J
k:before within	Y?T>
k:before you contract	MJ@a
k:before you dated	>No5
k:before you debit	aCE>
k:before you insurance	eH8?
k:before you money	Z=P?
k:before you not	Ki1J
k:before you pay	HWY9
k:before you refund	FGa?
k:before you we	KNc>
k:bill _ after	@ZSF
k:bill _ amount	NNa=
k:bill _ before	7bIK
k:bill _ bill	:_V:
k:bill _ by	WYV8
k:bill _ can	VaK3
k:bill _ cancel	9@l?
k:bill _ closed	a9LJ
k:bill _ dated	UW>K
k:bill _ day	EGi=
k:bill _ debit	T6e:
k:bill _ form	a@]2
k:bill _ guarantee	8Va:
k:bill _ if	P>p(
k:bill _ itself	8:iV
k:bill _ month	DDaN
k:bill _ new	MfE3
k:bill _ not	lX:1
k:bill _ owed	X+f>
k:bill _ paid	Z3h5
k:bill _ pay	NFm1
k:bill _ permit	>I_K
k:bill _ please	cEDH
k:bill _ received	^RP'
k:bill _ rent	cL7G
k:bill _ send	;cj"
k:bill _ tell	aDP9
k:bill _ thanks	VFQ:
k:bill _ valid	Df5P
k:bill _ within	O?VM
k:bill _ year	=>Ag
k:bill _ you	PaV0
k:bill after	2:s8
k:bill after pay	DJa?
k:bill after you	BJb@
k:bill already	^JO9
k:bill already amount	HGc@
k:bill already not	Va6>
k:bill already paid	m:9F
k:bill already received	:Eh<
k:bill already you	e:J6
k:bill amount	Z]F)
k:bill amount already	ZL<]
k:bill amount money	M[@U
k:bill amount owed	28s3
k:bill amount pay	9<r:
k:bill amount you	_Y9<
k:bill apply	C8p<
k:bill apply refund	DLcF
k:bill before amount	g?9C
k:bill before money	CLn0
k:bill before paid	3Hl@
k:bill born	@VZ:
k:bill can	0jW#
k:bill can paid	AJc?
k:bill can you	>XX8
k:bill cancel	O}2#
k:bill cancel already	D@aE
k:bill cancel bill	Hi=@
k:bill cancel not	hO'6
k:bill cancel please	=^L8
k:bill cancel premium	JCa?
k:bill cancel you	;bU3
k:bill closed	>L_A
k:bill closed pay	LJa@
k:bill contract	BKdB
k:bill dated	1OFk
k:bill day	L5[Q
k:bill debit	x8?.
k:bill debit if	OL[>
k:bill debit month	TNQ@
k:bill debit not	j?@?
k:bill debit we	aL@F
k:bill debit you	TB]"
k:bill deliver	;FOa
k:bill ends not	?dW%
k:bill ends you	8dS7
k:bill from you	Gc?B
k:bill goeson not	FCc?
k:bill guarantee	-1Od
k:bill if debit	YHT:
k:bill if you	T?Z5
k:bill instalment	;>Ga
k:bill insurance	eC=A
k:bill itself	L=dB
k:bill itself not	FDb@
k:bill lateby	EBf?
k:bill leave	JHa>
k:bill leave money	JHa>
k:bill money	GB>l
k:bill money already	@=eH
k:bill money amount	hI=?
k:bill money can	aH@Q
k:bill money day	MMi0
k:bill money debit	_N>O
k:bill money if	iLD9
k:bill money not	GF;f
k:bill money owed	ZE:T
k:bill money paid	YE]4
k:bill money pay	TEa8
k:bill month	VI-j
k:bill must	;DcG
k:bill must you	GEn3
k:bill new	>Wh*
k:bill new amount	E?m1
k:bill new pay	BAeA
k:bill not apply	cGE4
k:bill not cancel	@:jD
k:bill not debit	F3o8
k:bill not if	6=n>
k:bill not itself	<CeE
k:bill not must	c6AW
k:bill not owed	c:?R
k:bill not paid	B5lB
k:bill not pay	VYG=
k:bill not please	FJ_>
k:bill not received	5]V@
k:bill not valid	Df5P
k:bill not we	1j?M
k:bill not you	9_C[
k:bill owed	C"lH
k:bill owed money	CE;g
k:bill paid	|1E%
k:bill paid can	Z@R:
k:bill paid debit	aL?J
k:bill paid from	<Nf>
k:bill paid thanks	[EK:
k:bill paid you	TYG1
k:bill pay	r"a&
k:bill pay amount	[FR?
k:bill pay by	UEe8
k:bill pay day	@KfC
k:bill pay money	8-~.
k:bill pay not	UVO5
k:bill pay owed	EJcB
k:bill pay received	WGP<
k:bill pay we	h<@9
k:bill pay you	[=DV
k:bill period	6<@k
k:bill please	=fOA
k:bill please amount	CCaD
k:bill please not	3jHC
k:bill please pay	DEs1
k:bill please we	Cb@?
k:bill please you	SM?]
k:bill premium	RW9Y
k:bill price money	GIj3
k:bill received	bPI4
k:bill received you	?JXQ
k:bill refund	'sS"
k:bill refund amount	9bM>
k:bill refund you	DAh8
k:bill rent	F9Ua
k:bill send	AdN;
k:bill send we	PEa<
k:bill send you	R<QS
k:bill subscri	[??P
k:bill tell	Ka?L
k:bill tell you	;e@@
k:bill thanks	SIY;
k:bill thanks you	YIS>
k:bill trial	<k</
k:bill valid	:dG2
k:bill we	Q[_)
k:bill we bill	I@aH
k:bill we can	GKaB
k:bill we paid	>KRY
k:bill we received	VXP:
k:bill we send	:cO<
k:bill we you	@[UD
k:bill within	4?cJ
k:bill within day	KM@a
k:bill year	_0WC
k:bill year insurance	gH;<
k:bill you	ROg,
k:bill you already	Z[??
k:bill you amount	-iBP
k:bill you bill	Ga@V
k:bill you can	FgF5
k:bill you cancel	@3hT
k:bill you day	YLQ:
k:bill you ends	SWQ=
k:bill you from	dO<L
k:bill you guarantee	<<f@
k:bill you money	[@JO
k:bill you new	Sh;7
k:bill you not	i4Q2
k:bill you owed	BAg?
k:bill you paid	V?R;
k:bill you pay	W6[F
k:bill you permit	>I_K
k:bill you please	Eb@F
k:bill you tell	_LG@
k:bill you we	K7aH
k:born	->Iu
k:born not	@Be;
k:by	HJLa
k:by _ before	=Je<
k:by _ bill	CVa@
k:by _ by	FK=h
k:by _ can	6YNT
k:by _ cancel	@XQJ
k:by _ dated	7da7
k:by _ day	@FYO
k:by _ debit	aB_4
k:by _ deliver	JL=c
k:by _ dunning	MN?a
k:by _ form	CMaC
k:by _ if	QJ>_
k:by _ instalment	WK;b
k:by _ insurance	@J7k
k:by _ itself	KMc=
k:by _ lateby	IKk6
k:by _ not	1oJ>
k:by _ paid	7KRa
k:by _ pay	L@g=
k:by _ permit	]GZ3
k:by _ please	<XD]
k:by _ premium	UDi2
k:by _ received	cK8K
k:by _ thanks	[L4M
k:by _ we	8DTY
k:by _ within	BLo2
k:by _ year	@Ld?
k:by already	F<?f
k:by already pay	NL>]
k:by amount	=E7j
k:by before	?HaK
k:by bill	9y?0
k:by bill not	Ie==
k:by bill please	Lc;E
k:by cancel	DF:g
k:by closed	II>c
k:by contract	DEaC
k:by dated	:W_C
k:by day	=DZQ
k:by day tell	JH=d
k:by debit	MAdA
k:by debit money	7EY]
k:by debit permit	NMc;
k:by discount	IN/r
k:by dunning	Yc?0
k:by ends	4D^N
k:by ends year	GNl4
k:by form	<IUW
k:by from	KMAa
k:by if	FL>f
k:by instalment	CEGa
k:by insurance money	]LX2
k:by itself pay	HOc=
k:by money	2H[X
k:by money not	<cFK
k:by money pay	L1l0
k:by month	NC?a
k:by month owed	dNE7
k:by must	BEj8
k:by not	aG%_
k:by not pay	GV@[
k:by notice	JWc8
k:by owed	eGS7
k:by owed debit	aNN>
k:by owed instalment	XN=[
k:by owed money	jN;=
k:by owed please	<J]M
k:by owed we	,LaT
k:by owed you	KKbE
k:by paid	1?XQ
k:by pay money	?N?d
k:by pay within	IMi7
k:by permit	bIV8
k:by please amount	?Oc@
k:by please pay	aJL:
k:by premium	IbN:
k:by price	F8eA
k:by refund	dTE9
k:by refund debit	WL]7
k:by send	FD;e
k:by tell	V9GX
k:by unless	FK:f
k:by we	1NdJ
k:by we discount	NM>b
k:by we money	@L=e
k:by we not	<ad1
k:by we pay	DKbA
k:by we you	>BUV
k:by year	KA9i
k:by you	O?NW
k:by you can	:HaL
k:by you dated	>FaF
k:by you ends	_G_:
k:by you insurance	BL<f
k:by you money	GNf=
k:by you month	XJU;
k:by you not	IX>Z
k:by you owed	7Nf@
k:by you pay	HN@c
k:by you permit	cHB;
k:by you we	GNj8
k:can	5Cac
k:can _ already	FGBa
k:can _ amount	?:s5
k:can _ bill	PAaA
k:can _ can	[>OI
k:can _ day	KK.r
k:can _ debit	E>k=
k:can _ dunning	3=q3
k:can _ from	5A^L
k:can _ if	F=aH
k:can _ instalment	>Ji=
k:can _ money	aE=T
k:can _ month	DH8k
k:can _ not	?Q>d
k:can _ pay	;EeD
k:can _ premium	A4kA
k:can _ price	IBl4
k:can _ refund	LMh5
k:can _ send	JL_?
k:can _ we	>[LN
k:can _ within	JGe?
k:can _ you	0;dT
k:can apply	B<Eb
k:can bill	:KTT
k:can bill not	J[L@
k:can bill you	C>PX
k:can by before	LJd;
k:can cancel	95cK
k:can cancel by	MLc>
k:can cancel dunning	5@k:
k:can contract	NJ8g
k:can cut	IK9i
k:can debit	7D_J
k:can from	;ITU
k:can from you	>LNY
k:can goeson	KO=c
k:can instalment	:Ej9
k:can insurance	VE8a
k:can money must	NPa@
k:can money owed	[KX@
k:can month	>GIa
k:can not	-2Br
k:can not owed	ADgA
k:can not pay	IKj2
k:can not please	KMj4
k:can not you	3<aR
k:can owed	7>n5
k:can paid	=FfC
k:can paid not	HLe<
k:can pay	*@_X
k:can pay amount	8Jo9
k:can pay by	JLaA
k:can pay debit	7Di>
k:can please	XG^;
k:can premium	@FaD
k:can price	CHBa
k:can received	dJ=>
k:can refund	EDt'
k:can refund you	GFl1
k:can send	GFi9
k:can subscri	GLf;
k:can tell	GGDa
k:can visit	]GO=
k:can we	=LSS
k:can we not	G;[T
k:can we you	F?[L
k:can within day	ML<e
k:can within month	MM@a
k:can within you	GMe:
k:can year	=G]J
k:can you	8L[O
k:can you after	ML=c
k:can you before	JLAa
k:can you cancel	LF@a
k:can you if	F@aC
k:can you instalment	>Lk6
k:can you not	CY@X
k:can you owed	E;]O
k:can you premium	I3m8
k:can you refund	LMc;
k:can you tell	FFbB
k:can you we	Ca4U
k:can you within	LHm6
k:cancel	5_a:
k:cancel _ already	^0YH
k:cancel _ amount	aa=5
k:cancel _ apply	@8cH
k:cancel _ bill	7gQ8
k:cancel _ by	Y<a;
k:cancel _ closed	Fc8S
k:cancel _ contract	H=SV
k:cancel _ dated	A=k:
k:cancel _ day	=SUJ
k:cancel _ debit	DXm"
k:cancel _ discount	=9Pa
k:cancel _ if	<Wa;
k:cancel _ insurance	>bHH
k:cancel _ lateby	?OXJ
k:cancel _ money	><~(
k:cancel _ month	6SWJ
k:cancel _ must	/ao+
k:cancel _ new	?;iE
k:cancel _ not	8h0^
k:cancel _ notice	8CaL
k:cancel _ owed	>Qa=
k:cancel _ pay	1Oy%
k:cancel _ period	C?i;
k:cancel _ please	MJa?
k:cancel _ premium	@Oh0
k:cancel _ price	LHi6
k:cancel _ send	@WY=
k:cancel _ subscri	@DUS
k:cancel _ tell	<6Q_
k:cancel _ visit	IEbC
k:cancel _ we	Uab*
k:cancel _ within	EIl3
k:cancel _ year	FWW?
k:cancel _ you	BAfG
k:cancel after	<,~%
k:cancel after debit	B@g<
k:cancel after premium	E=bA
k:cancel after you	IBm2
k:cancel already	0v6/
k:cancel amount	"[j"
k:cancel amount bill	Jd?A
k:cancel amount money	MDa@
k:cancel amount owed	EYM=
k:cancel apply	CB?e
k:cancel before	MpM(
k:cancel before bill	FdAI
k:cancel before debit	YHd9
k:cancel before money	F:n6
k:cancel before owed	LDk6
k:cancel before you	KU_7
k:cancel bill	@]_"
k:cancel bill money	DHd4
k:cancel bill not	>aGK
k:cancel by	E;s4
k:cancel by day	MKm1
k:cancel by pay	F;l9
k:cancel by we	HBf9
k:cancel by you	A?G^
k:cancel can	U8RN
k:cancel can by	^I]6
k:cancel closed	>o=,
k:cancel confirm	HEj4
k:cancel contract	C:TV
k:cancel dated	Aa?P
k:cancel day	:4ZS
k:cancel day if	CBf?
k:cancel debit	%Vg2
k:cancel debit contract	KEd=
k:cancel debit notice	=YY>
k:cancel dunning	V=a<
k:cancel ends	9AJ^
k:cancel from	3g>H
k:cancel if	=:aK
k:cancel if premium	ONd;
k:cancel if you	C?eA
k:cancel lateby	W4w,
k:cancel lateby premium	K<h=
k:cancel money	@C~"
k:cancel money owed	J:t-
k:cancel money pay	L>f@
k:cancel month	OG@_
k:cancel must	D;aK
k:cancel must pay	L=Ja
k:cancel new	IXT@
k:cancel not	LkA4
k:cancel not already	f6?U
k:cancel not amount	h6B9
k:cancel not bill	D=ZU
k:cancel not cancel	KCh9
k:cancel not debit	Cf=<
k:cancel not if	DcG6
k:cancel not owed	Di9E
k:cancel not pay	'Va:
k:cancel not tell	>7^R
k:cancel not you	=XR9
k:cancel notice	G9TR
k:cancel owed	?.|1
k:cancel pay	==iA
k:cancel pay within	FKd;
k:cancel pay you	K8k>
k:cancel please	:^a)
k:cancel please not	@k@;
k:cancel please pay	AUa.
k:cancel premium	BGr-
k:cancel premium money	G>WL
k:cancel premium not	Lc>@
k:cancel premium owed	BDm5
k:cancel premium pay	KCj8
k:cancel received	]E>U
k:cancel received lateby	KJc8
k:cancel starts	MIa<
k:cancel tell	W^L<
k:cancel visit	;G_K
k:cancel we	?84q
k:cancel we received	@EWP
k:cancel within	BaP/
k:cancel within day	E]Q9
k:cancel within lateby	GaK?
k:cancel you	;ab<
k:cancel you amount	Ka@K
k:cancel you bill	HW]-
k:cancel you debit	DGn8
k:cancel you discount	=9Pa
k:cancel you insurance	>cCK
k:cancel you not	?YAT
k:cancel you pay	F4x.
k:cancel you subscri	@EXP
k:cancel you we	FYd2
k:closed	;PAd
k:closed _ already	EI@a
k:closed _ by	HHf;
k:closed _ money	CD4k
k:closed _ not	=Ph6
k:closed _ paid	OOc=
k:closed _ premium	^@W<
k:closed _ we	GG>b
k:closed already	DHFa
k:closed amount	X=AX
k:closed by	DW?[
k:closed day	=IEe
k:closed from	BE>f
k:closed from already	FJ@a
k:closed money	M?^<
k:closed new	]AV;
k:closed not	g[-9
k:closed pay by	LJa@
k:closed tell	Ea>A
k:closed we	:@Ef
k:closed you	=V7f
k:confirm _ money	Sg8/
k:confirm money	<7_O
k:confirm pay	J8o2
k:confirm you	.fGI
k:confirm you money	9j93
k:contract	;KLd
k:contract _ before	La@N
k:contract _ bill	?ETW
k:contract _ by	GBcD
k:contract _ day	FK<e
k:contract _ ends	U=0Y
k:contract _ money	5=[Q
k:contract _ month	WIa?
k:contract _ not	_?AT
k:contract _ owed	MEb@
k:contract _ pay	GJj7
k:contract _ please	NHe=
k:contract _ premium	D_Z2
k:contract _ send	LMa?
k:contract cancel	@LSO
k:contract cancel not	KHaC
k:contract cancel owed	MEb@
k:contract cancel please	NHe=
k:contract cancel premium	HW^2
k:contract closed	JIg9
k:contract ends	:SA^
k:contract goeson	FMAa
k:contract if you	MLa@
k:contract instalment	f?A;
k:contract itself	@HI^
k:contract lateby	ONb?
k:contract money	R;ZJ
k:contract month	CK<g
k:contract not	=V[E
k:contract not bill	FM=_
k:contract owed	aJI=
k:contract pay	U>UD
k:contract premium	Hg:8
k:contract price	GH<e
k:contract renew	CE>c
k:contract tell	JHc=
k:contract we	AKFa
k:contract year	FH<e
k:contract you	@XRO
k:contract you bill	NKaC
k:cut	3FGp
k:cut _ amount	?GbD
k:cut _ cancel	C@WP
k:cut _ day	NN<d
k:cut _ ends	BJk8
k:cut _ if	Aa:X
k:cut _ money	GCe=
k:cut _ not	Ff5M
k:cut _ owed	?FTS
k:cut _ pay	D@h?
k:cut _ you	BCaG
k:cut after	FC>c
k:cut bill pay	MMa:
k:cut by	BIAa
k:cut day	MNaB
k:cut from	?C:j
k:cut if you	NLa>
k:cut money	CFAb
k:cut not	=QF^
k:cut not if	I_H>
k:cut not pay	F@QW
k:cut owed	;;K_
k:cut pay	5@r9
k:cut received	CBf8
k:cut we	C>I_
k:cut we pay	JHm2
k:cut we you	LLAa
k:cut you	?_XB
k:cut you amount	?GaK
k:cut you money	MEb?
k:cut you not	Ka8T
k:cut you owed	KK?_
k:cut you pay	JGf5
k:dated _ after	ONb?
k:dated _ amount	_N@D
k:dated _ bill	.B]X
k:dated _ debit	aKV>
k:dated _ money	^K0O
k:dated _ month	CK+r
k:dated _ not	FW<^
k:dated _ pay	6NaT
k:dated _ we	JM@a
k:dated _ you	W<B]
k:dated amount	AL<j
k:dated bill	2?R[
k:dated by	5C^S
k:dated can	=YAT
k:dated cut	=IRZ
k:dated debit	}G6'
k:dated ends	aABE
k:dated ends debit	aM;F
k:dated form	;Di9
k:dated lateby	;IIe
k:dated lateby pay	CLFa
k:dated leave	ELa?
k:dated money	7EaL
k:dated not	6NPW
k:dated notice	EL>i
k:dated owed	T4a@
k:dated pay	3BS^
k:dated please pay	MHd?
k:dated thanks	>OaD
k:dated we	9GXY
k:dated you	Y=9Y
k:day	L@Ke
k:day _ already	aM8_
k:day _ amount	g?I=
k:day _ bill	eCHI
k:day _ contract	JGf=
k:day _ debit	5K]N
k:day _ deliver	IH:g
k:day _ discount	L>_D
k:day _ form	BMbA
k:day _ from	VM9b
k:day _ guarantee	CIk3
k:day _ insurance	fH;B
k:day _ premium	_XA>
k:day _ starts	JJd;
k:day _ tell	=FOX
k:day _ visit	[Lb6
k:day _ you	7UaJ
k:day after	aD3_
k:day after bill	fI8F
k:day after received	KK?a
k:day after you	YO<X
k:day already	9>I_
k:day amount money	<K]H
k:day bill	=d?H
k:day bill not	G];U
k:day by	FJ6m
k:day cancel	J?m7
k:day cancel contract	LLd:
k:day contract	HKm2
k:day dated	@GQR
k:day dated bill	@GQR
k:day debit	bELE
k:day deliver	IK?a
k:day from	EEBc
k:day from you	@HHa
k:day if	7?bJ
k:day if you	BGe?
k:day lateby	HM6l
k:day money	Q=:a
k:day month	PG^?
k:day must	GHl5
k:day must you	GHl4
k:day not	A6k@
k:day not pay	iD4S
k:day notice	IK<e
k:day paid	gKT2
k:day pay	1F>r
k:day pay you	<LbL
k:day period	U^C?
k:day please	]KP8
k:day send	X@OI
k:day we	ECg@
k:day you	]@ER
k:day you debit	<NL[
k:day you form	BMbA
k:day you from	MO?a
k:day you money	cN;V
k:day you not	FGaB
k:day you pay	TBV>
k:debit	bCVA
k:debit _ after	cGa(
k:debit _ already	NJ[?
k:debit _ amount	8EaQ
k:debit _ apply	-;r@
k:debit _ before	OEa>
k:debit _ bill	QCc2
k:debit _ by	CQaG
k:debit _ can	WHr)
k:debit _ contract	bH<R
k:debit _ day	XI@R
k:debit _ discount	@K[K
k:debit _ ends	P]I=
k:debit _ form	6IiF
k:debit _ from	?Ck<
k:debit _ guarantee	aAJA
k:debit _ instalment	eGAA
k:debit _ insurance	aCDH
k:debit _ itself	?KcA
k:debit _ money	SH]:
k:debit _ month	fGM7
k:debit _ must	?GiC
k:debit _ owed	PPe(
k:debit _ paid	J@_F
k:debit _ pay	aAX1
k:debit _ period	DLc=
k:debit _ permit	aJV1
k:debit _ please	HFi:
k:debit _ rent	OF]9
k:debit _ send	8Ir8
k:debit _ starts	FMbC
k:debit _ subscri	YK]:
k:debit _ tell	a<W&
k:debit _ valid	R:VH
k:debit _ within	EIr.
k:debit _ year	hEN4
k:debit _ you	VGi*
k:debit after	OZK6
k:debit after you	;[Q3
k:debit already	_>:X
k:debit already bill	kC7:
k:debit already send	:LhA
k:debit amount	EGr*
k:debit amount ends	@Ma@
k:debit amount money	XJX8
k:debit amount owed	3Za>
k:debit amount pay	QHh+
k:debit amount you	bJBB
k:debit apply	>RVM
k:debit before	g;R7
k:debit before please	MNa?
k:debit bill paid	?MbG
k:debit bill pay	bKF8
k:debit bill you	WKT7
k:debit by	NaV9
k:debit by you	YWI?
k:debit can	>VOS
k:debit can we	FNe:
k:debit cancel please	JIj<
k:debit cancel you	D>LY
k:debit closed	Jb:B
k:debit contract	cCa3
k:debit cut	?JUS
k:debit dated	aB9F
k:debit day	hHN+
k:debit day after	hJB3
k:debit day pay	;Mi5
k:debit day you	]PP?
k:debit deliver	<LPZ
k:debit discount	DHl1
k:debit discount you	=Ij7
k:debit ends	XNd*
k:debit ends money	7KhN
k:debit ends not	AAh6
k:debit ends please	GLb>
k:debit ends we	EHn-
k:debit ends you	<LhP
k:debit form	FJe=
k:debit from	==p?
k:debit from you	_9W2
k:debit goeson	RHb6
k:debit goeson not	INk7
k:debit goeson please	]KQ;
k:debit goeson you	?IaI
k:debit guarantee	:dN0
k:debit guarantee not	;3o4
k:debit if pay	9Lk6
k:debit if you	BLk;
k:debit instalment you	bMAK
k:debit insurance	E@^K
k:debit insurance money	9Lk:
k:debit insurance you	VO[@
k:debit itself	Y?T>
k:debit itself money	+LV]
k:debit itself not	::^U
k:debit lateby	fAY3
k:debit lateby day	aL=N
k:debit money	q:H=
k:debit money amount	:LU[
k:debit money apply	@IfB
k:debit money debit	jNA:
k:debit money month	]MZ7
k:debit money not	6@VX
k:debit money please	?LaL
k:debit money you	XIX0
k:debit month	lA<F
k:debit month not	WHW1
k:debit month you	aMEB
k:debit must	@Hk7
k:debit new	aDb/
k:debit new bill	7GnB
k:debit not	E3iL
k:debit not apply	3>lE
k:debit not before	8G_H
k:debit not cancel	LDh6
k:debit not must	9Ip=
k:debit not pay	x;1G
k:debit not tell	ELaB
k:debit not we	MIn)
k:debit not you	Y?KP
k:debit notice cancel	Ka@D
k:debit notice paid	W@V:
k:debit owed	3>cV
k:debit owed money	?Kf;
k:debit owed you	AMbD
k:debit paid	vB61
k:debit pay	F:k=
k:debit pay by	@IaE
k:debit pay can	5KaH
k:debit pay discount	OOi6
k:debit pay itself	<LdG
k:debit pay money	hI8O
k:debit pay not	LEl8
k:debit pay owed	Z?R<
k:debit pay you	?GSU
k:debit permit	R=KP
k:debit permit debit	FFg3
k:debit permit ends	PF]0
k:debit please	BC|%
k:debit please pay	;Gl<
k:debit please you	RIo)
k:debit premium	0AcS
k:debit received	=Jp/
k:debit refund	3Tq4
k:debit renew	jED4
k:debit rent	WEa"
k:debit send form	=Il9
k:debit send not	dI@<
k:debit send we	TA?a
k:debit starts	HLj4
k:debit subscri	N=j:
k:debit tell	k5GB
k:debit tell you	AKbG
k:debit thanks	hK==
k:debit thanks you	hK==
k:debit unless	MK[=
k:debit unless you	MK[=
k:debit we month	>KK[
k:debit we pay	[N=Y
k:debit we please	UI]4
k:debit within	QKf.
k:debit within day	DNb>
k:debit year	YTb0
k:debit year money	@aJE
k:debit you	bCZ4
k:debit you already	RLS=
k:debit you bill	OCd,
k:debit you day	RN8X
k:debit you from	_M>U
k:debit you insurance	bC;K
k:debit you money	:?jH
k:debit you month	oI;/
k:debit you must	KHe9
k:debit you not	aHGF
k:debit you owed	SMY8
k:debit you pay	/HhI
k:debit you permit	^KR6
k:debit you please	ZMR9
k:debit you rent	OF]9
k:debit you send	=Jg@
k:debit you tell	c9M+
k:debit you valid	<@bN
k:deliver	;7Oj
k:deliver _ by	DOBa
k:deliver _ money	7Cf>
k:deliver _ pay	5Aq5
k:deliver _ we	=_AO
k:deliver _ you	QKb7
k:deliver after	;@j?
k:deliver after pay	<Cp0
k:deliver bill	?B9f
k:deliver day	9KSW
k:deliver money	"9mL
k:deliver not	XC=]
k:deliver paid	TG2a
k:deliver pay	+>nA
k:deliver received	3AgF
k:deliver we	IG7d
k:deliver you pay	JG_?
k:discount	7L[T
k:discount _ amount	?[PC
k:discount _ apply	IEc<
k:discount _ bill	>MeA
k:discount _ if	BKaI
k:discount _ money	?TTE
k:discount _ month	;@x-
k:discount _ not	D<eG
k:discount _ owed	<c<R
k:discount _ pay	BKEb
k:discount _ within	MOc;
k:discount _ year	2Fy'
k:discount _ you	99p3
k:discount already	6@aN
k:discount amount	6jB8
k:discount amount money	CWR7
k:discount apply	8kK.
k:discount bill	??k2
k:discount by	RG:a
k:discount cancel	J8g@
k:discount debit	EBAa
k:discount free	FFf:
k:discount from	]N@Z
k:discount if	HIaB
k:discount money	F.fD
k:discount money bill	?Jk6
k:discount money month	AKbF
k:discount money year	BLi5
k:discount not	E;_I
k:discount pay	%/jP
k:discount pay within	MOc;
k:discount pay year	;Gj5
k:discount you	QRZ8
k:discount you amount	@aBD
k:dunning	I@Ha
k:dunning _ amount	O>TP
k:dunning _ can	IK=d
k:dunning _ not	FCAb
k:dunning _ pay	:<cD
k:dunning _ send	dM?>
k:dunning _ we	fD3I
k:dunning _ year	?KaG
k:dunning _ you	TSW:
k:dunning amount	aXI7
k:dunning can	5CaH
k:dunning dated	fH6=
k:dunning dated send	dM?>
k:dunning free	EDb>
k:dunning insurance you	]FR6
k:dunning money	AG:j
k:dunning not	T2NZ
k:dunning premium	cFB=
k:dunning price	DNCa
k:dunning send	>cK8
k:dunning we	WG5a
k:dunning we you	_L9S
k:dunning you	RD2b
k:dunning you amount	UE=W
k:ends _ amount	Z[Q3
k:ends _ before	[L^:
k:ends _ can	aJ@Z
k:ends _ contract	KM?b
k:ends _ debit	dBS3
k:ends _ ends	:ZaA
k:ends _ from	YHX9
k:ends _ insurance	R^<D
k:ends _ itself	oI9;
k:ends _ money	AEbB
k:ends _ must	LLi7
k:ends _ owed	>JCb
k:ends _ paid	9CUY
k:ends _ pay	HAh=
k:ends _ please	S[>O
k:ends _ received	dPI:
k:ends _ rent	aNY;
k:ends _ subscri	>Fh=
k:ends _ we	PAf8
k:ends _ you	G8h>
k:ends amount	PI]>
k:ends bill	;*kQ
k:ends by	CW>^
k:ends can	LJ<b
k:ends can you	MJ?a
k:ends cancel	B4fK
k:ends cancel not	C9i=
k:ends contract	EH:e
k:ends dated	BH>e
k:ends day	>H=j
k:ends debit	jQ8D
k:ends debit itself	pK>-
k:ends debit not	;GN[
k:ends from	FI?c
k:ends if	LH0f
k:ends insurance	IF>^
k:ends lateby	<DTR
k:ends money	F;^J
k:ends money debit	cMD=
k:ends money not	;Ef;
k:ends money pay	MOa>
k:ends month	I>[M
k:ends new	dH;?
k:ends not	8Dm?
k:ends not debit	CCa@
k:ends owed	?EWM
k:ends paid	:Lf>
k:ends pay	WAi,
k:ends pay money	JMa@
k:ends pay we	IMf:
k:ends period	@EWS
k:ends please	a2U=
k:ends please not	m43F
k:ends please pay	;Kl<
k:ends premium	?aDL
k:ends premium not	L[>U
k:ends renew	4HfD
k:ends rent	dND?
k:ends send	WH<U
k:ends subscri	He:>
k:ends subscri not	He:>
k:ends we not	BFp.
k:ends year	FHcB
k:ends you amount	MFd;
k:ends you from	PJa<
k:ends you insurance	R^<D
k:ends you new	FY^8
k:ends you not	?]<a
k:ends you paid	@Dc@
k:ends you subscri	>Fh=
k:ends you we	aBT<
k:first:after	3P<m
k:first:already	K7Hc
k:first:amount	EK4o
k:first:apply	8+a]
k:first:before	ET<b
k:first:bill	BELc
k:first:born	0=7{
k:first:by	ER+l
k:first:can	'=Gs
k:first:cancel	6^LF
k:first:closed	8H2q
k:first:confirm	'YRP
k:first:contract	3LBh
k:first:cut	%OKe
k:first:dated	=C-w
k:first:day	D6;p
k:first:debit	C?Kh
k:first:deliver	</Au
k:first:discount	3RQS
k:first:dunning	F94t
k:first:ends	'=Tj
k:first:form	?>>m
k:first:free	2RHY
k:first:from	=H3t
k:first:guarantee	3_RO
k:first:if	=@Km
k:first:instalment	I9Ah
k:first:insurance	;D@p
k:first:itself	Y7AX
k:first:lateby	7KAh
k:first:leave	A@UX
k:first:money	>I;t
k:first:month	56;x
k:first:must	"6Kp
k:first:new	G<#|
k:first:not	1VIf
k:first:offer	(Y6[
k:first:owed	:8Bu
k:first:paid	]6._
k:first:pay	K3Ep
k:first:period	B>2u
k:first:permit	)LHn
k:first:please	9G=s
k:first:premium	J>=k
k:first:received	Z7;a
k:first:refund	"aQW
k:first:renew	@M<e
k:first:rent	I:*}
k:first:send	?ECh
k:first:starts	'L?q
k:first:subscri	LC3j
k:first:tell	4P?m
k:first:thanks	E8Jc
k:first:trial	/aJF
k:first:undefined	<G7w
k:first:unless	K80l
k:first:visit	0KBn
k:first:want	3ALh
k:first:we	FF8r
k:first:week	C;(r
k:first:within	ER;e
k:first:year	-6Ni
k:first:you	EG@q
k:form	A9W^
k:form _ bill	CLdA
k:form _ debit	BFg9
k:form _ form	FJb@
k:form _ from	8J]U
k:form _ month	KMa;
k:form _ not	ECg@
k:form _ tell	^CZ4
k:form _ year	YEa7
k:form _ you	YIX>
k:form apply	<HZV
k:form bill	_=EN
k:form by	BJ9k
k:form dated	:Il4
k:form debit	?Gu*
k:form debit form	HKaD
k:form deliver	JNa@
k:form owed	OK?a
k:form pay	cBO<
k:form send	DGh@
k:form send we	JNb>
k:form send you	AKo4
k:form valid	H@PX
k:form we	>Hq1
k:form we not	NLi5
k:form within	MK@a
k:form you	H?f@
k:form you tell	_CT8
k:free	+VOX
k:free _ bill	NaD>
k:free _ day	LJ;e
k:free _ money	EBp/
k:free _ owed	Dac0
k:free _ year	MKa@
k:free by day	LK<d
k:free money	Eb=B
k:free not	HdW/
k:free not bill	NaD>
k:free trial	NKb?
k:from _ already	BK4l
k:from _ amount	[IR<
k:from _ bill	.?aU
k:from _ can	VK8d
k:from _ contract	XH?S
k:from _ day	aFDI
k:from _ debit	8EAl
k:from _ ends	DLcI
k:from _ from	aKO9
k:from _ insurance	8<gI
k:from _ itself	FHa=
k:from _ lateby	?GRW
k:from _ money	m3X*
k:from _ new	6Er:
k:from _ notice	eLE<
k:from _ pay	TH_7
k:from _ period	.GlI
k:from _ please	VDY?
k:from _ premium	6Sj=
k:from _ refund	fC@=
k:from _ send	fI=D
k:from _ tell	UH:b
k:from _ we	]GZ7
k:from _ year	2Ci?
k:from _ you	S>g:
k:from after	RM@a
k:from already	:HKe
k:from amount	1IjS
k:from bill	V2OR
k:from bill year	9Eg<
k:from bill you	CHaB
k:from by	L;h9
k:from by we	FLa@
k:from by you	aLAB
k:from dated bill	NMBa
k:from deliver	KM@_
k:from dunning	dI??
k:from instalment	XKf7
k:from insurance	_DP:
k:from lateby	8CXW
k:from lateby bill	IKa@
k:from money	ZA3^
k:from money amount	TLZ;
k:from money pay	YKe7
k:from month	LA4f
k:from new	.?oI
k:from new bill	4BaN
k:from new ends	8Mh@
k:from new period	0Kp8
k:from not	P_<O
k:from not notice	eLH:
k:from not pay	8X]A
k:from owed	HK:e
k:from pay	8Qi;
k:from pay you	:Cn6
k:from period	;Eh=
k:from please	IIk.
k:from please pay	CKa@
k:from premium	Q=a@
k:from received not	LKi7
k:from refund	aDP:
k:from refund you	eH8C
k:from rent	f>a2
k:from send	aE@C
k:from tell	FE;h
k:from we	M=UP
k:from we from	DNdI
k:from we please	JMaC
k:from we premium	8Hi<
k:from year new	HKe:
k:from you after	bNT:
k:from you before	^J<M
k:from you bill	<EWW
k:from you can	ZL@Z
k:from you contract	XH?S
k:from you debit	=J@h
k:from you from	gK<=
k:from you insurance	9<iC
k:from you itself	II]:
k:from you lateby	?GRW
k:from you money	l>A8
k:from you new	0HmA
k:from you not	aQ?Q
k:from you paid	SIY<
k:from you please	NDb8
k:from you refund	fC@=
k:from you send	fI=D
k:from you tell	aJ@Y
k:from you we	]HV5
k:goeson _ already	dL;H
k:goeson _ bill	CIAc
k:goeson _ by	FOFa
k:goeson _ can	L^@S
k:goeson _ goeson	@DLZ
k:goeson _ if	MKa@
k:goeson _ insurance	?D>c
k:goeson _ itself	:MiA
k:goeson _ money	ZXN<
k:goeson _ not	EZ=a
k:goeson _ owed	Z^7F
k:goeson _ paid	[IO;
k:goeson _ pay	I7RV
k:goeson _ please	EHg9
k:goeson _ premium	8IV[
k:goeson _ renew	aED@
k:goeson _ year	BFbE
k:goeson bill	=gI9
k:goeson by	LE<^
k:goeson debit	d@CB
k:goeson debit you	aLBH
k:goeson from	9I=h
k:goeson insurance	T<OM
k:goeson itself	YK7Y
k:goeson lateby	aM8K
k:goeson money	ZZP3
k:goeson money owed	Ia=G
k:goeson month	cI;I
k:goeson new	bUI:
k:goeson not	P)kF
k:goeson not pay	@?fG
k:goeson not want	NOa@
k:goeson owed	29aT
k:goeson pay	GBe>
k:goeson pay you	CKd@
k:goeson please	VJV=
k:goeson received	=FcJ
k:goeson we	G;RW
k:goeson we money	EDg7
k:goeson year	;G=g
k:goeson you	V<PM
k:goeson you insurance	?D>c
k:goeson you money	D^Q6
k:goeson you not	=FM^
k:goeson you paid	VIS>
k:goeson you pay	M:Fa
k:goeson you we	_IM;
k:guarantee _ bill	EUV;
k:guarantee _ can	LK_<
k:guarantee _ contract	CId;
k:guarantee _ day	POa@
k:guarantee _ debit	QRP;
k:guarantee _ from	DGEa
k:guarantee _ if	J5^L
k:guarantee _ lateby	GEaE
k:guarantee _ money	<gO7
k:guarantee _ pay	W<Y'
k:guarantee _ price	?g8<
k:guarantee _ send	@KRX
k:guarantee _ year	8HbR
k:guarantee _ you	_3WM
k:guarantee amount	P?TN
k:guarantee bill	JYU/
k:guarantee cut day	POa@
k:guarantee debit	>h>:
k:guarantee discount	Ba<I
k:guarantee free	@h96
k:guarantee if	JGaC
k:guarantee insurance	?J[W
k:guarantee money	_MR2
k:guarantee month	>=<j
k:guarantee not	N[X"
k:guarantee not bill	2VY=
k:guarantee not can	LK_<
k:guarantee not debit	QRP;
k:guarantee not if	?;eE
k:guarantee not lateby	GEaE
k:guarantee not price	Ea?D
k:guarantee not you	g5V<
k:guarantee period	Y?S8
k:guarantee year	88.t
k:guarantee you pay	a=Q(
k:guarantee you send	@KRX
k:if _ after	DFcB
k:if _ already	-Os>
k:if _ apply	0Jk?
k:if _ before	<WOR
k:if _ bill	<E^N
k:if _ can	LJ9f
k:if _ dated	@J:j
k:if _ day	fAKD
k:if _ debit	>Cy*
k:if _ deliver	6LcQ
k:if _ dunning	QI<^
k:if _ ends	YD_6
k:if _ goeson	N<eD
k:if _ guarantee	aG@L
k:if _ instalment	3CkD
k:if _ lateby	BGdB
k:if _ leave	ZM;T
k:if _ money	TD@]
k:if _ month	TD2h
k:if _ must	>KSU
k:if _ new	WFe/
k:if _ not	CO-t
k:if _ owed	I@Cd
k:if _ paid	">a]
k:if _ pay	)?aV
k:if _ period	JM@a
k:if _ premium	I@YL
k:if _ received	Wa>M
k:if _ refund	IAo'
k:if _ subscri	>IaO
k:if _ tell	C>@g
k:if _ we	OBbD
k:if _ within	LM?a
k:if _ you	a?PC
k:if already day	pI,L
k:if already debit	=MdF
k:if already not	I^8[
k:if already paid	"?jP
k:if already pay	?Jf@
k:if amount	J:N]
k:if amount you	V?WF
k:if apply	@EXN
k:if before	@=aO
k:if bill	'<~5
k:if bill already	/Bu6
k:if bill debit	:MeH
k:if by	9D;m
k:if by day	NO>b
k:if by ends	JNa?
k:if can	>@O]
k:if cancel	5>dJ
k:if cancel after	MKd<
k:if closed	IA9g
k:if confirm	B:cC
k:if confirm you	B:e?
k:if cut	C_Q;
k:if cut you	ESX<
k:if debit	b?LC
k:if debit bill	:HWW
k:if debit day	9NgF
k:if debit money	gN=>
k:if debit not	?M_N
k:if debit pay	OOi6
k:if debit we	[N?R
k:if debit you	aEGD
k:if discount	_=W/
k:if discount you	_@Q7
k:if dunning	aJ=J
k:if goeson	CLBa
k:if instalment	DH;c
k:if lateby	hFE;
k:if lateby day	^MT8
k:if money already	WJd7
k:if month	jA)S
k:if must we	MOc<
k:if not	;U,u
k:if not by	EJGa
k:if not paid	GJ5j
k:if not pay	34Cg
k:if not received	Da:U
k:if not we	FF>b
k:if owed you	dK@<
k:if paid	:FFd
k:if paid before	LKAa
k:if paid by	GMBa
k:if pay	"HnQ
k:if pay already	8CiA
k:if pay not	FE:g
k:if pay we	GMj2
k:if pay you	71gH
k:if premium	=DPY
k:if premium paid	ELd<
k:if received	8==m
k:if refund	8:VX
k:if renew	S@9a
k:if renew if	cMFA
k:if renew you	FKa?
k:if send	>?z&
k:if send pay	IAn3
k:if tell	A<Ae
k:if unless	VMa:
k:if we	?CBk
k:if within	IGaA
k:if within day	MMaA
k:if year	R=KT
k:if you already	,<aS
k:if you apply	>McB
k:if you by	MN>d
k:if you can	MM=d
k:if you day	_KT=
k:if you debit	LDb:
k:if you ends	?KaG
k:if you instalment	BDcC
k:if you insurance	EIaC
k:if you lateby	KN>a
k:if you new	_LM@
k:if you owed	L@WN
k:if you paid	=?TV
k:if you pay	,LbL
k:if you please	LK<a
k:if you received	aHHE
k:if you refund	IAo'
k:if you renew	^OT?
k:if you subscri	?MXQ
k:instalment	G>XW
k:instalment _ after	oF69
k:instalment _ amount	e>O3
k:instalment _ before	IKbA
k:instalment _ by	QaFC
k:instalment _ can	XLb5
k:instalment _ debit	iJC3
k:instalment _ from	FIh5
k:instalment _ if	UBb8
k:instalment _ instalment	PEa<
k:instalment _ itself	hL>=
k:instalment _ money	4IWX
k:instalment _ month	aF@P
k:instalment _ new	fK><
k:instalment _ not	TG<a
k:instalment _ paid	2_SK
k:instalment _ pay	NAq%
k:instalment _ premium	<K_J
k:instalment _ year	?ITW
k:instalment _ you	VDa8
k:instalment already	,BfJ
k:instalment already ends	JEbB
k:instalment amount	c3V"
k:instalment apply	B<ZN
k:instalment bill	W>:[
k:instalment by	cI^7
k:instalment can	:IIh
k:instalment cancel	5Yp'
k:instalment cancel amount	I<i<
k:instalment contract	BJDa
k:instalment day	cH5G
k:instalment debit	lHQ+
k:instalment debit itself	aNEA
k:instalment debit month	bMF;
k:instalment debit you	fM:E
k:instalment ends	e<Z1
k:instalment from	hJN3
k:instalment from you	aKV4
k:instalment goeson	AFcF
k:instalment if	>GYR
k:instalment if pay	?Lj6
k:instalment itself	cNAA
k:instalment leave	VOe7
k:instalment money	2@Ri
k:instalment money amount	gLE9
k:instalment money by	GO>e
k:instalment money month	KM>a
k:instalment money owed	LM>a
k:instalment month	OL:_
k:instalment new	AOdG
k:instalment not from	@Kd=
k:instalment not paid	Ja:U
k:instalment not you	2DjK
k:instalment notice	?a6I
k:instalment owed	/@X[
k:instalment paid	UDb2
k:instalment paid instalment	RLc3
k:instalment paid money	GNc;
k:instalment paid you	KJ]8
k:instalment pay	-=mF
k:instalment pay you	JNf8
k:instalment please pay	EHf>
k:instalment premium	FF?_
k:instalment received	.BbN
k:instalment received money	;LSS
k:instalment received pay	RId.
k:instalment we	fH6M
k:instalment year	BFg=
k:instalment you	X>X@
k:instalment you can	[NP>
k:instalment you new	fK><
k:instalment you paid	7JfE
k:instalment you pay	ZI;V
k:instalment you we	cL^0
k:insurance	MBFb
k:insurance _ already	UGX7
k:insurance _ amount	YBa)
k:insurance _ before	DBaH
k:insurance _ by	5Ks3
k:insurance _ contract	@I]N
k:insurance _ debit	eFV%
k:insurance _ ends	>LDe
k:insurance _ from	Kb>A
k:insurance _ if	CEaH
k:insurance _ insurance	]FT:
k:insurance _ money	6FfH
k:insurance _ must	N^:[
k:insurance _ not	f-QC
k:insurance _ owed	RCa;
k:insurance _ pay	XVQ:
k:insurance _ please	JOq1
k:insurance _ premium	Fl?:
k:insurance _ refund	?Dl=
k:insurance _ renew	=L7l
k:insurance _ send	MD6g
k:insurance _ tell	=FdG
k:insurance _ we	e@4N
k:insurance _ year	ILaF
k:insurance _ you	]AY9
k:insurance already	PG4a
k:insurance already we	SK8X
k:insurance apply	F^@L
k:insurance apply premium	Ma?D
k:insurance before	B8aO
k:insurance bill	qLK"
k:insurance bill paid	dM9I
k:insurance bill you	;BfG
k:insurance by	m=E@
k:insurance by not	eHD7
k:insurance by pay	aKT8
k:insurance by you	^@W0
k:insurance cancel	Aaa1
k:insurance cancel from	Lb>?
k:insurance cancel if	NMd<
k:insurance cancel pay	KGo*
k:insurance cancel premium	HbG;
k:insurance dated	A][9
k:insurance dunning	=IZO
k:insurance ends	<GM_
k:insurance from	;]HP
k:insurance if renew	>L7j
k:insurance itself	9GIe
k:insurance leave	SK?U
k:insurance money	8@y4
k:insurance money debit	aJP9
k:insurance money pay	BFf=
k:insurance money please	JOq1
k:insurance money you	XJU:
k:insurance not	?LaM
k:insurance not owed	@Dg:
k:insurance owed money	KOe;
k:insurance paid amount	_KO-
k:insurance paid bill	eI=I
k:insurance paid by	<NcB
k:insurance paid debit	SMY8
k:insurance paid money	5LaG
k:insurance paid you	CMm+
k:insurance pay	Z<[;
k:insurance pay bill	PGZ0
k:insurance pay we	aD;J
k:insurance pay you	NH_4
k:insurance please pay	FLf:
k:insurance premium	Ba,Y
k:insurance premium pay	Qe91
k:insurance price	[A<Q
k:insurance refund	C=H^
k:insurance refund you	WEX9
k:insurance renew	9D6m
k:insurance send	IFaC
k:insurance tell	JO@a
k:insurance we not	=Me<
k:insurance we paid	BOd<
k:insurance we pay	fIB=
k:insurance year	T@FW
k:insurance you	L>TV
k:insurance you debit	MKa8
k:insurance you insurance	bI=E
k:insurance you not	l=@B
k:insurance you refund	+GmG
k:itself	a?MN
k:itself _ amount	FLl2
k:itself _ before	HI>a
k:itself _ bill	YGP@
k:itself _ by	;MZT
k:itself _ debit	gK;A
k:itself _ ends	XO@Y
k:itself _ from	WNP?
k:itself _ money	JIe<
k:itself _ paid	DLd5
k:itself _ permit	eM9C
k:itself _ send	aJV3
k:itself _ tell	cM>F
k:itself _ we	;CLa
k:itself _ year	HLbD
k:itself bill	?IaJ
k:itself by	KO<c
k:itself can	FNaC
k:itself debit amount	9Mp2
k:itself debit money	JJf5
k:itself debit not	UIQ4
k:itself debit we	>DH^
k:itself ends	cD9D
k:itself insurance	HM=c
k:itself must	GLc7
k:itself not	70lL
k:itself not pay	fC<@
k:itself not you	?HK[
k:itself owed	bMQ9
k:itself paid	dK=B
k:itself pay	RAn"
k:itself pay bill	>JfA
k:itself pay permit	eM9C
k:itself please	^FQ7
k:itself renew	aE7L
k:itself tell	iK7C
k:itself you debit	aM@J
k:last:after	DL-q
k:last:already	;A<w
k:last:amount	4S:o
k:last:before	8=>{
k:last:bill	1OCm
k:last:born	48=w
k:last:by	=F@q
k:last:can	5SCe
k:last:cancel	6W-l
k:last:closed	1KBk
k:last:confirm	X5>^
k:last:contract	B7Di
k:last:cut	G5-|
k:last:dated	;IHg
k:last:day	C<Cn
k:last:debit	[D4b
k:last:deliver	M9@g
k:last:discount	D1?o
k:last:dunning	02Ql
k:last:ends	8MGd
k:last:form	?;Cl
k:last:free	*Q;e
k:last:from	J@2p
k:last:goeson	KI=c
k:last:guarantee	C?Id
k:last:if	7K=r
k:last:instalment	7>Dp
k:last:insurance	H<+v
k:last:itself	Y8:c
k:last:lateby	Q8)q
k:last:leave	92?u
k:last:money	9Jaa
k:last:month	ID<j
k:last:must	RC>a
k:last:new	.Q7t
k:last:not	4I@v
k:last:notice	;8Qa
k:last:offer	EU'Z
k:last:owed	9@X^
k:last:paid	U5:c
k:last:pay	GDFe
k:last:period	I97q
k:last:permit	J:>e
k:last:please	@T<e
k:last:premium	"JLo
k:last:price	0VMX
k:last:received	H00z
k:last:refund	H@1r
k:last:renew	GG5h
k:last:rent	<6Jo
k:last:send	?S9f
k:last:starts	.K2w
k:last:subscri	875{
k:last:tell	AC:r
k:last:thanks	U5LQ
k:last:trial	)j"Q
k:last:undefined	<G7w
k:last:unless	<BQ[
k:last:visit	:99v
k:last:want	12Jh
k:last:we	@P7k
k:last:week	%8=x
k:last:within	./Pl
k:last:year	;6As
k:last:you	IE;r
k:lateby	;BRd
k:lateby _ already	HHBa
k:lateby _ amount	YD]<
k:lateby _ before	D?Fa
k:lateby _ bill	a@S<
k:lateby _ can	MMAa
k:lateby _ closed	CJn2
k:lateby _ cut	KL=d
k:lateby _ day	GHd=
k:lateby _ ends	>J>g
k:lateby _ from	V>?]
k:lateby _ instalment	GLk4
k:lateby _ money	5CmA
k:lateby _ paid	'CjI
k:lateby _ pay	>CDg
k:lateby _ price	GJ>b
k:lateby _ received	0IaK
k:lateby _ rent	KHk2
k:lateby _ tell	IG<f
k:lateby _ thanks	8Er0
k:lateby _ we	Pk?9
k:lateby _ you	aS%c
k:lateby amount	B<_K
k:lateby apply	NN@a
k:lateby bill	75jL
k:lateby bill if	GFh9
k:lateby bill money	?En8
k:lateby bill paid	(BcQ
k:lateby bill thanks	9Ki>
k:lateby by	CL<i
k:lateby dated	?G;k
k:lateby dated pay	JLBb
k:lateby day before	MOb>
k:lateby day pay	@H8k
k:lateby day you	_I[6
k:lateby ends	=EeG
k:lateby money	?eHD
k:lateby money you	?aHK
k:lateby month	HEgB
k:lateby month cancel	NMb>
k:lateby month owed	VMY?
k:lateby month rent	KHg6
k:lateby not we	=aCI
k:lateby owed before	IC4k
k:lateby owed send	OOh8
k:lateby paid	+E_M
k:lateby pay	&=Ni
k:lateby pay closed	CLj6
k:lateby pay money	'Hu5
k:lateby pay received	7JcE
k:lateby pay we	^L?K
k:lateby pay you	IN>c
k:lateby period	FDi7
k:lateby period pay	HEl2
k:lateby please	D?p3
k:lateby premium	TSU?
k:lateby premium pay	LGaC
k:lateby received pay	BOf:
k:lateby rent	:Am:
k:lateby tell	91[I
k:lateby thanks	LN:f
k:lateby visit	Bf:?
k:lateby we	UY5R
k:lateby we you	aNFB
k:lateby within	IIb>
k:lateby year	<CGb
k:lateby year money	JM>c
k:lateby you	Y:BU
k:lateby you bill	a@W6
k:leave	P>PT
k:leave _ bill	^HP>
k:leave _ by	cDa1
k:leave _ day	GLb>
k:leave _ form	6GiB
k:leave _ not	;=>h
k:leave _ pay	6Dy,
k:leave _ we	JK?b
k:leave amount	BNc>
k:leave can	]M;K
k:leave ends	@FCb
k:leave form	fFA>
k:leave from	cFW3
k:leave money	1BcN
k:leave money pay	DGm2
k:leave money you	:JZQ
k:leave not	#AnI
k:leave not form	6GiB
k:leave owed	g?=B
k:leave pay	=j2S
k:leave premium	>Ai7
k:leave we	8:j?
k:leave you by	^HW*
k:money _ after	=JaM
k:money _ already	YG8P
k:money _ amount	i6Z/
k:money _ apply	YL^>
k:money _ before	AIEd
k:money _ bill	a=[-
k:money _ by	OJ;f
k:money _ closed	eL;A
k:money _ debit	]KU;
k:money _ deliver	8MZN
k:money _ discount	MJa@
k:money _ dunning	_c86
k:money _ ends	dR-I
k:money _ from	cDW6
k:money _ guarantee	?LVV
k:money _ insurance	>@@g
k:money _ itself	]M<Q
k:money _ leave	UL;Y
k:money _ money	EDgC
k:money _ month	jCC=
k:money _ must	=Jj=
k:money _ new	gD_)
k:money _ not	LX=]
k:money _ paid	WS2d
k:money _ period	Q4aB
k:money _ permit	_I=I
k:money _ please	X?ZD
k:money _ received	;@)u
k:money _ refund	VKT;
k:money _ renew	aNL@
k:money _ send	CQi?
k:money _ tell	nC1>
k:money already	Y;g,
k:money already amount	99k=
k:money already bill	=KaH
k:money already month	UJ_1
k:money already pay	6IlB
k:money already you	eMJ9
k:money amount	K@K^
k:money amount after	;Mc@
k:money amount not	C@RV
k:money amount owed	[X8P
k:money amount pay	/G^X
k:money amount we	JJ9c
k:money amount you	?NeA
k:money apply	6>iF
k:money apply amount	JHaA
k:money before	O>PT
k:money before bill	RJT@
k:money bill money	.aU3
k:money bill not	ZF@W
k:money by owed	aMDA
k:money by pay	HNBa
k:money by we	DLaA
k:money cancel	O7VU
k:money cancel bill	XHO>
k:money closed money	IHg-
k:money dated	^J=J
k:money debit	bL/N
k:money debit ends	jIB3
k:money debit money	:HY]
k:money debit not	ZI;K
k:money debit refund	KVa=
k:money deliver	/CUa
k:money deliver money	GN?a
k:money discount	?ITT
k:money dunning	ELEa
k:money ends	ZE4X
k:money ends you	jJ@9
k:money form	WL:a
k:money from	dDQ=
k:money from we	hI?:
k:money from you	ZG@Q
k:money goeson	BJ<e
k:money if	gH-U
k:money if not	LG?c
k:money if pay	BL6l
k:money if you	hJ8E
k:money instalment money	7M^U
k:money insurance	FC<h
k:money itself	@JBc
k:money itself debit	@JBd
k:money lateby	?J?k
k:money lateby money	GJCa
k:money leave	jFT2
k:money leave money	AGf?
k:money leave you	mJ?9
k:money month	gPO4
k:money month lateby	ENFa
k:money month not	Rb3A
k:money month pay	5LjA
k:money month you	TMa8
k:money must	5HbO
k:money must pay	>KM]
k:money new	R2XN
k:money new amount	;Hi=
k:money new debit	bNEA
k:money new money	=KXP
k:money not	8qBI
k:money not amount	^?<R
k:money not debit	:S[L
k:money not dunning	JeB8
k:money not from	<IcC
k:money not if	LaAE
k:money not owed	F]<Q
k:money not paid	?[9]
k:money not pay	GXV=
k:money not received	JH=d
k:money not we	KL@b
k:money not you	@Zc-
k:money notice	EMAd
k:money owed amount	=K8m
k:money owed by	EL3p
k:money owed debit	X_=B
k:money owed insurance	EMaB
k:money owed money	_GQ>
k:money owed not	CIGa
k:money owed pay	ENIa
k:money paid amount	eHO5
k:money paid money	NEa@
k:money paid pay	bOH<
k:money paid thanks	AOCa
k:money pay amount	aJZ8
k:money pay by	9HYQ
k:money pay day	JOAa
k:money pay debit	PL<Y
k:money pay lateby	JNBa
k:money pay not	TbBB
k:money pay owed	HMIa
k:money pay period	S3^8
k:money pay received	<L>i
k:money period	>KIa
k:money permit	[H;N
k:money permit you	aMB@
k:money please	5YXK
k:money please by	IL>d
k:money please pay	>GQY
k:money please send	HGk3
k:money please you	;]RD
k:money premium	<;jD
k:money premium money	=>v+
k:money price	RJ:^
k:money price money	IK?b
k:money received	N;YH
k:money received money	V;a.
k:money received thanks	6OfK
k:money received you	;JaQ
k:money refund	]5CO
k:money refund you	?K[R
k:money rent	8Ak>
k:money rent money	0Bo9
k:money send	[@KM
k:money send after	GNf:
k:money send owed	6J]I
k:money send we	bJ=B
k:money starts	8NGj
k:money subscri	<H@h
k:money tell	aM5O
k:money thanks	VGX?
k:money thanks you	<L>g
k:money visit	<A@g
k:money we	Qc@F
k:money we by	KLDa
k:money we from	eG>?
k:money we lateby	JN>d
k:money we not	;FWW
k:money we pay	]J9W
k:money we send	>XPR
k:money we you	dHBG
k:money week	^HX:
k:money week by	fL<=
k:money within	?GPZ
k:money year	eEQ;
k:money year debit	iI>:
k:money year you	_NT6
k:money you	cAQ?
k:money you amount	mDA0
k:money you bill	JJc:
k:money you by	HMAa
k:money you debit	UA]?
k:money you from	nN?2
k:money you if	^G?K
k:money you insurance	<M8j
k:money you lateby	?Od?
k:money you money	"DZh
k:money you month	aLBA
k:money you must	@Lg=
k:money you new	QHl/
k:money you not	:LY]
k:money you paid	wG.9
k:money you permit	gJD=
k:money you please	V?c:
k:money you refund	W>S4
k:money you tell	gC7E
k:month	R@Bd
k:month _ amount	^FN=
k:month _ before	eA:B
k:month _ by	[M;T
k:month _ can	IJ;f
k:month _ cancel	LM<d
k:month _ contract	MN?a
k:month _ day	SM?]
k:month _ form	aLEC
k:month _ from	VJe5
k:month _ money	Y<PK
k:month _ owed	IDh?
k:month _ paid	AJ=b
k:month _ pay	_>[:
k:month after	EF@f
k:month already	aF:V
k:month before	JE>d
k:month bill	6CO^
k:month by	>KMd
k:month by owed	FNb?
k:month closed	D6Ma
k:month debit	UEY@
k:month ends	ID/l
k:month free	EJe=
k:month goeson	YH;P
k:month if not	OM>b
k:month instalment	YJ?W
k:month itself	eL^&
k:month lateby	bC8H
k:month money	G:aL
k:month money pay	WJc9
k:month money you	[N=K
k:month new	dJ:E
k:month not	UL?Y
k:month not debit	=GQX
k:month not pay	iGCB
k:month not you	;bT@
k:month notice	<GO[
k:month owed	ZB@T
k:month owed we	VMY?
k:month paid	VKT;
k:month pay	*ClO
k:month pay debit	ULW2
k:month pay money	>JDc
k:month please pay	CMaG
k:month premium	U>QJ
k:month premium money	[@CN
k:month price	CEBa
k:month rent	PHc8
k:month send	^;8S
k:month subscri	9K^Q
k:month tell	SJ?[
k:month we	]T=D
k:month we before	dC?>
k:month within	HGa>
k:month you amount	OM[9
k:month you bill	ZHV@
k:month you form	]ML>
k:month you premium	[EQ@
k:must _ before	BHm6
k:must _ bill	5WYO
k:must _ by	>ILd
k:must _ debit	cK;Q
k:must _ ends	LPh8
k:must _ instalment	JLf9
k:must _ money	=AbI
k:must _ month	@Kf;
k:must _ not	]<CX
k:must _ paid	?LQZ
k:must _ please	?Kc@
k:must _ premium	CAaF
k:must _ week	JMf9
k:must _ within	GH9f
k:must _ year	6A]M
k:must _ you	<IVX
k:must amount	=L_N
k:must amount pay	ANf;
k:must before not	aCZ7
k:must by	?G2s
k:must cancel	:FPa
k:must money	?:M[
k:must month	;b?W
k:must not	mR/5
k:must not by	FMaB
k:must not pay	fKA8
k:must paid	3@mC
k:must paid before	HNa@
k:must paid by	?J)x
k:must paid not	LMEa
k:must pay	GAm:
k:must pay bill	:Gj6
k:must pay by	CIe=
k:must pay money	>@w+
k:must pay not	h?9M
k:must pay owed	ZM>Y
k:must pay we	JOCa
k:must pay you	9SRT
k:must price	BFf<
k:must refund	C@RT
k:must tell we	^M[9
k:must tell within	NL?_
k:must unless	?Kc@
k:must unless please	?Kd?
k:must we	6DEh
k:must week	JM^@
k:must within	=D_H
k:must within week	MMh7
k:must you	6=ZX
k:new _ already	eE:J
k:new _ amount	UYN=
k:new _ before	]G@N
k:new _ can	BRCa
k:new _ debit	lBU*
k:new _ ends	fI:B
k:new _ if	NCf9
k:new _ instalment	TL@W
k:new _ leave	fMJ:
k:new _ money	[9ZC
k:new _ month	9F_H
k:new _ must	@IUX
k:new _ not	5i<N
k:new _ owed	[5]>
k:new _ paid	=KN[
k:new _ pay	JT[=
k:new _ please	:aMP
k:new _ starts	eKI<
k:new _ tell	?BPY
k:new _ year	LHf:
k:new amount	B/t@
k:new amount money	;7r9
k:new amount owed	DNn0
k:new amount pay	B=j6
k:new bill	@eY1
k:new bill money	UNa;
k:new bill not	Ef;H
k:new bill paid	>KNZ
k:new bill please	D^K?
k:new bill we	ELaH
k:new bill you	2TXX
k:new dated	4<bF
k:new day	aQ;L
k:new debit	~@%&
k:new debit money	mME1
k:new ends	Q@QI
k:new from	IFb@
k:new goeson	BCCa
k:new if	SE9[
k:new instalment	I@aL
k:new instalment money	VK6W
k:new instalment not	DKb@
k:new instalment pay	?Id@
k:new lateby	;L@h
k:new money	f2RA
k:new month	/CXa
k:new not pay	8a[;
k:new owed	X@b9
k:new owed starts	]LK?
k:new pay	E3Ka
k:new pay money	<AR_
k:new pay owed	@HAb
k:new period	-FjO
k:new permit	7G?j
k:new premium	XCZ?
k:new premium debit	RJV@
k:new price	cA4G
k:new price from	@F@d
k:new refund	eD>A
k:new renew	cM=@
k:new rent	UDa@
k:new tell	IDaA
k:new visit	5V7a
k:new visit you	>DBd
k:new we	>ZJT
k:new we you	CMaD
k:new year	@JCd
k:new year money	NL?a
k:new year not	JV@T
k:new you	aL<U
k:new you pay	CM?b
k:new you tell	@ETU
k:not	=VYQ
k:not _ already	<IgC
k:not _ amount	mJC7
k:not _ before	G3fI
k:not _ bill	?P^F
k:not _ by	"=eX
k:not _ can	D=aJ
k:not _ cancel	B:eL
k:not _ closed	DG?b
k:not _ contract	IL=b
k:not _ cut	BG6i
k:not _ dated	;Af@
k:not _ day	=@^N
k:not _ debit	H/hF
k:not _ discount	6=o;
k:not _ dunning	>FSV
k:not _ form	I@OW
k:not _ from	2=iT
k:not _ goeson	PI]>
k:not _ guarantee	2jH9
k:not _ if	F:QZ
k:not _ instalment	TU_/
k:not _ insurance	V8i'
k:not _ itself	a9KN
k:not _ lateby	;<fE
k:not _ leave	>KYW
k:not _ money	CGfA
k:not _ month	D;m8
k:not _ must	dT=5
k:not _ new	2fEP
k:not _ not	SM=W
k:not _ notice	Rb=E
k:not _ owed	dV7A
k:not _ paid	%.pR
k:not _ pay	L[S;
k:not _ period	CQ_=
k:not _ permit	2AdW
k:not _ please	+GnA
k:not _ premium	)/~;
k:not _ price	>Za/
k:not _ received	=?T_
k:not _ refund	a7>a
k:not _ renew	DBBa
k:not _ rent	.<r<
k:not _ starts	MIa=
k:not _ subscri	F;hA
k:not _ tell	GV>]
k:not _ valid	?2bS
k:not _ visit	G]R>
k:not _ within	9@l?
k:not _ year	;WaB
k:not _ you	7MiH
k:not after	aDEO
k:not already	W7LW
k:not already not	?WHU
k:not already pay	K4hL
k:not amount	UVS;
k:not amount debit	hI9C
k:not amount owed	gP5(
k:not amount pay	ZWL>
k:not amount you	2?dO
k:not apply	Uc3I
k:not apply money	W<f5
k:not apply pay	^m"7
k:not before	>IVT
k:not before paid	8FeH
k:not before we	FCaE
k:not before you	MWa,
k:not bill	:tM*
k:not bill already	5:kB
k:not bill not	LG;]
k:not bill pay	7CdH
k:not bill we	GFb<
k:not bill year	3En5
k:not bill you	VZP%
k:not by	1@Y]
k:not by day	KLc<
k:not by paid	=JBb
k:not by pay	H]Q=
k:not by we	EG>d
k:not by you	HDj;
k:not can	&3eV
k:not can cancel	I8m7
k:not can debit	@JYP
k:not can not	@HI^
k:not can pay	FHaF
k:not can you	8E]M
k:not cancel	>"sU
k:not cancel money	NIa@
k:not cancel owed	HFd@
k:not cancel premium	NIg8
k:not closed	lW(4
k:not confirm	=@hE
k:not contract	8jO>
k:not contract cancel	LbCK
k:not contract not	MZ>[
k:not cut	U7TQ
k:not cut pay	DAeC
k:not cut you	JFaD
k:not dated	/QXQ
k:not day	:>_Q
k:not debit	"V~?
k:not debit amount	CIbD
k:not debit bill	<AT[
k:not debit can	KKi4
k:not debit guarantee	Il43
k:not debit itself	U>KU
k:not debit money	>?WZ
k:not debit must	GLaA
k:not debit pay	86QY
k:not debit please	HFcC
k:not debit send	CEf;
k:not debit tell	:>jH
k:not debit we	@IXP
k:not deliver	l[.2
k:not discount	1:aO
k:not dunning	@Y6R
k:not ends	3??n
k:not ends you	=DHa
k:not form	89U]
k:not form bill	AEcE
k:not form valid	H@PX
k:not form we	NJd:
k:not free	MJ>[
k:not from	98eL
k:not from new	AIf8
k:not from pay	<@aP
k:not from please	CJt/
k:not from you	7>aR
k:not goeson debit	aM>N
k:not goeson money	Ed=>
k:not goeson pay	@ERV
k:not goeson you	;VSN
k:not guarantee	+@eP
k:not guarantee you	CJd;
k:not if	"aYM
k:not if already	D^R9
k:not if bill	MAaB
k:not if can	L@n2
k:not if cancel	I9r)
k:not if debit	"3uS
k:not if discount	6=o;
k:not if must	IZV;
k:not if not	=YX3
k:not if pay	@_NC
k:not if refund	K>Ab
k:not if you	9i6R
k:not instalment	30u7
k:not instalment pay	8>t1
k:not insurance	"KdP
k:not insurance amount	HMg6
k:not insurance by	*DaJ
k:not insurance pay	FIf6
k:not itself	"2]h
k:not itself debit	#EcV
k:not itself you	6>aY
k:not lateby	=N_G
k:not lateby bill	LBd:
k:not lateby rent	B@f>
k:not leave	6CN_
k:not leave you	>Ld@
k:not money	,Xn3
k:not money from	:MX[
k:not money owed	>FbD
k:not money pay	B;XO
k:not money you	X@f/
k:not month	;@VZ
k:not must	nQ67
k:not must not	UUH>
k:not must pay	jU7>
k:not must send	aKEE
k:not must tell	fMA9
k:not new	<:He
k:not notice	a7Dc
k:not owed	nq)-
k:not owed bill	>DaO
k:not owed dated	BJm3
k:not owed from	XD9^
k:not owed please	FMb?
k:not owed you	SH=^
k:not paid	";~E
k:not paid cut	LL>a
k:not paid day	>F]J
k:not paid money	b@:V
k:not paid not	;AWU
k:not paid please	>GHa
k:not paid you	BCAh
k:not pay	hn5,
k:not pay amount	iN?A
k:not pay before	=>bI
k:not pay bill	bDLI
k:not pay by	09mF
k:not pay day	GIaC
k:not pay debit	}4/(
k:not pay from	2Ep?
k:not pay if	M;3e
k:not pay instalment	@DRU
k:not pay itself	cI@A
k:not pay lateby	ACg:
k:not pay money	;>P]
k:not pay month	P=a:
k:not pay must	]W,K
k:not pay new	Hj99
k:not pay not	L?+l
k:not pay owed	Ki4G
k:not pay please	=GfC
k:not pay premium	GHb=
k:not pay received	.<n7
k:not pay rent	:JcD
k:not pay tell	Ma>I
k:not pay we	dF:R
k:not pay within	EFf=
k:not pay you	M=_F
k:not please	0MYN
k:not please pay	4=q=
k:not please send	KLi5
k:not please you	=d=R
k:not premium	1t/F
k:not premium owed	Do:+
k:not premium you	<FdD
k:not price	KmJ/
k:not price before	X>a7
k:not received	"HcW
k:not received money	9Dk7
k:not received month	KLh5
k:not received new	JaA@
k:not received not	HaG>
k:not received you	4AbJ
k:not refund	?)_a
k:not refund cancel	F>k*
k:not refund you	IBf:
k:not renew by	<IUU
k:not renew you	?Lf?
k:not rent	6:gM
k:not send	S,YO
k:not send not	?<n.
k:not send owed	CJe<
k:not send pay	iH1U
k:not send we	ZKR6
k:not send you	_<e*
k:not subscri	A<^T
k:not subscri you	JBbC
k:not tell	?%gU
k:not tell if	?9XV
k:not tell you	JIg8
k:not thanks	gC:J
k:not valid bill	Hg8A
k:not valid not	D]M<
k:not valid pay	^b='
k:not valid you	C^<S
k:not visit money	IEe:
k:not want you	JMe<
k:not we amount	oB-;
k:not we bill	4XTN
k:not we debit	BFe8
k:not we money	)Ev:
k:not we must	eN?%
k:not we not	7aIM
k:not we pay	*8hP
k:not we tell	L]?L
k:not we you	E9[P
k:not within	1=Gd
k:not year	O]=U
k:not year bill	@j@8
k:not year we	9Hk6
k:not you amount	L=c@
k:not you before	@<aL
k:not you bill	B>XY
k:not you cancel	ME@a
k:not you cut	DJ?b
k:not you day	FIg8
k:not you ends	Dc=L
k:not you from	HG?^
k:not you instalment	R=e2
k:not you insurance	e7N;
k:not you must	@Al=
k:not you new	>BR[
k:not you owed	:7YX
k:not you pay	L]L@
k:not you permit	;G_T
k:not you please	9?q4
k:not you premium	/7~0
k:not you tell	<ZRP
k:not you visit	@^EJ
k:not you we	PZY*
k:not you within	?Ig6
k:not you year	I_9Q
k:notice	=HIa
k:notice _ bill	?FXT
k:notice _ insurance	IGBb
k:notice _ money	eE8?
k:notice _ not	HX6_
k:notice _ pay	=a>K
k:notice _ year	JMc@
k:notice by	@da7
k:notice can	IGAa
k:notice cancel not	MT?[
k:notice cancel you	N^F@
k:notice cut	GG@a
k:notice debit	b=M1
k:notice month	CF8i
k:notice not	@]/Z
k:notice owed	:M]H
k:notice paid	W@V:
k:notice tell	IK?e
k:notice we	LNaA
k:notice year	Aa<L
k:notice you	@YGX
k:notice you insurance	IGBa
k:notice you pay	=aBG
k:offer	5]HR
k:offer _ not	@f=@
k:offer not	GaB;
k:offer pay	9Dl5
k:offer price	@d=L
k:offer you	C];N
k:owed	L?[S
k:owed _ amount	H:SZ
k:owed _ bill	G0dL
k:owed _ by	6I^M
k:owed _ can	IR8e
k:owed _ cancel	I>R[
k:owed _ cut	9@k9
k:owed _ dated	^FY<
k:owed _ dunning	OI9a
k:owed _ form	3Jp8
k:owed _ from	bJ<L
k:owed _ if	T^J;
k:owed _ instalment	<MYU
k:owed _ insurance	B=l7
k:owed _ lateby	=M]I
k:owed _ money	W:UJ
k:owed _ month	^M@J
k:owed _ not	I>N_
k:owed _ pay	cL._
k:owed _ received	8d6R
k:owed _ refund	Z;W:
k:owed _ send	e[1B
k:owed _ tell	>KhA
k:owed _ thanks	>KHa
k:owed _ unless	?K^G
k:owed _ year	W=[C
k:owed after	a@JJ
k:owed after refund	W@U;
k:owed amount	K6_D
k:owed amount money	h.M9
k:owed amount pay	ZH9]
k:owed before	1RPV
k:owed bill money	>G[T
k:owed bill not	a?O/
k:owed by	-EZa
k:owed by day	HLa@
k:owed by money	8L[]
k:owed by pay	@HOU
k:owed can	O7aH
k:owed can you	@EG]
k:owed cancel	4CcI
k:owed cancel by	MOaA
k:owed cancel owed	LHj1
k:owed cancel please	FEeC
k:owed cancel you	BN]5
k:owed closed	Ha@B
k:owed dated money	FMaA
k:owed dated not	=J_G
k:owed day	EH5j
k:owed debit	XIb"
k:owed debit you	VMR?
k:owed discount	;Jq2
k:owed discount money	?Kj9
k:owed discount you	ELf;
k:owed dunning	II=b
k:owed ends	[8IL
k:owed form	CMm7
k:owed free	FF8e
k:owed from	Y:BT
k:owed from you	[;QH
k:owed goeson	R5f7
k:owed guarantee	DNbC
k:owed if	J4bF
k:owed instalment	:>o8
k:owed instalment you	EIi1
k:owed insurance	cJX5
k:owed insurance money	FMr.
k:owed itself	oI:9
k:owed lateby	V=i7
k:owed money	P9RS
k:owed money must	?Kl6
k:owed money owed	7J=k
k:owed money pay	YK5a
k:owed money send	dM6E
k:owed month	YJ<Z
k:owed must	?K^G
k:owed not	oN*L
k:owed not cancel	J@h.
k:owed not must	NaB?
k:owed not pay	dV@6
k:owed not received	GJ>c
k:owed not send	bGCO
k:owed not year	JLe9
k:owed not you	aGO.
k:owed notice	HF3i
k:owed paid	JDc>
k:owed pay	S4f:
k:owed pay by	ANc?
k:owed pay money	gJ4a
k:owed pay we	?OdA
k:owed period	EZ@S
k:owed please	VNY<
k:owed please form	GMa?
k:owed please not	kG5=
k:owed please pay	@IMZ
k:owed please you	BYV:
k:owed premium	I=XO
k:owed premium money	3DXR
k:owed price	@CbC
k:owed received	?NEa
k:owed refund	FHe?
k:owed refund debit	INbA
k:owed rent	=H[M
k:owed send owed	EKm9
k:owed starts bill	[KK@
k:owed tell	:KbK
k:owed tell we	GKaA
k:owed thanks	<Hk4
k:owed unless	>MaE
k:owed visit	JD^<
k:owed we amount	6Nk?
k:owed we bill	C;_Q
k:owed we money	8G4q
k:owed we not	;<^R
k:owed we pay	8OgH
k:owed we please	RJ6b
k:owed week	JMf:
k:owed week before	LOa@
k:owed within	KJ4j
k:owed within bill	ON@a
k:owed year	C>8m
k:owed you	Ub7F
k:owed you amount	c=6Z
k:owed you debit	@aT6
k:owed you from	aIEF
k:owed you insurance	==fF
k:owed you money	5HTa
k:owed you not	9FRa
k:owed you premium	IJBa
k:owed you send	PJ?X
k:owed you tell	@MdE
k:owed you we	aR<?
k:owed you year	X=XA
k:paid	f8TE
k:paid _ already	kG=.
k:paid _ bill	4DkG
k:paid _ by	WI?V
k:paid _ can	TIf6
k:paid _ closed	=Hr)
k:paid _ day	;cS8
k:paid _ deliver	hH:9
k:paid _ dunning	;KZU
k:paid _ instalment	>KTZ
k:paid _ must	XG_9
k:paid _ new	Z?Q8
k:paid _ not	s:/D
k:paid _ owed	DCu'
k:paid _ paid	aKAH
k:paid _ pay	VA]2
k:paid _ permit	aMFA
k:paid _ please	a-Q<
k:paid _ premium	FFe9
k:paid _ refund	dLK>
k:paid _ subscri	ZLV=
k:paid _ tell	(;W^
k:paid _ visit	6Bn:
k:paid _ we	5Ei@
k:paid _ year	ZC>[
k:paid _ you	eAa*
k:paid after	>EcD
k:paid already	Z=@T
k:paid amount	_GW1
k:paid amount money	[L2Z
k:paid amount you	IMb8
k:paid bill	U-a@
k:paid bill please	S/Y<
k:paid bill you	GMaA
k:paid by	eB:O
k:paid by day	LJc>
k:paid by money	DOFb
k:paid by owed	aKP@
k:paid by permit	aMFA
k:paid can	S<a5
k:paid can you	FBl<
k:paid closed	U?a1
k:paid cut	XBV>
k:paid day	9CiD
k:paid debit	qF/D
k:paid debit already	dN>H
k:paid debit please	eI:F
k:paid debit you	TL]/
k:paid deliver	gL9A
k:paid dunning	8IgD
k:paid ends	5JdH
k:paid form	nM?-
k:paid from	h>R&
k:paid from you	:Mm1
k:paid goeson	cHA>
k:paid if	ZKQ9
k:paid if you	bM=E
k:paid instalment	EGo5
k:paid instalment owed	&Ms6
k:paid insurance	W@4P
k:paid itself	VK]6
k:paid lateby please	NMc>
k:paid money	:?kH
k:paid money closed	ELb4
k:paid money not	bJ:H
k:paid money paid	>OEb
k:paid money pay	OHb-
k:paid money you	RM^;
k:paid month	1IgF
k:paid new	1Fr1
k:paid not	d6JI
k:paid not deliver	hH:9
k:paid not must	dJ>C
k:paid not owed	OC[;
k:paid not pay	eI>@
k:paid not tell	>IST
k:paid not you	V?TB
k:paid owed	OJe+
k:paid pay	mCa"
k:paid please	v>:<
k:paid please not	aJ@L
k:paid please owed	FKd>
k:paid please pay	cF?<
k:paid premium	8L[]
k:paid price	FL@a
k:paid subscri	ZAR<
k:paid tell	i:C?
k:paid thanks	kD8D
k:paid thanks you	aI4T
k:paid unless	gE@7
k:paid unless you	gE@7
k:paid visit	_CZ7
k:paid we	P?a?
k:paid we by	IO@a
k:paid we you	Y=c.
k:paid within	F@f@
k:paid you amount	YRC@
k:paid you bill	5DbP
k:paid you insurance	SC4[
k:paid you money	aHS=
k:paid you must	CLe=
k:paid you not	dG<G
k:paid you owed	VKZ/
k:paid you subscri	ZLV=
k:paid you tell	C<OX
k:pay _ already	U?XD
k:pay _ amount	bFN>
k:pay _ apply	]^<A
k:pay _ before	;:[Z
k:pay _ bill	N>g<
k:pay _ by	:GS_
k:pay _ can	"Dy=
k:pay _ cancel	B5ZM
k:pay _ closed	X@FU
k:pay _ contract	VIb8
k:pay _ cut	HL:f
k:pay _ day	AHdG
k:pay _ debit	EBi>
k:pay _ discount	6IOY
k:pay _ dunning	6f;R
k:pay _ ends	;:s3
k:pay _ form	JHk5
k:pay _ from	FJg;
k:pay _ if	OFb@
k:pay _ instalment	9@dL
k:pay _ insurance	b?OB
k:pay _ itself	cGHG
k:pay _ lateby	<GO^
k:pay _ leave	TG5c
k:pay _ money	F?_O
k:pay _ month	RV]9
k:pay _ new	;Yk2
k:pay _ offer	EHm0
k:pay _ pay	ABcK
k:pay _ period	aEIA
k:pay _ permit	RE[=
k:pay _ please	>D^N
k:pay _ premium	E>aJ
k:pay _ received	Z>^7
k:pay _ refund	'?pE
k:pay _ rent	W@]:
k:pay _ send	AMh:
k:pay _ subscri	:BJb
k:pay _ tell	a.MN
k:pay _ thanks	ZBk"
k:pay _ valid	BXY;
k:pay _ visit	=BVV
k:pay _ we	>TaI
k:pay _ week	:JYM
k:pay _ you	a:Z;
k:pay after	GBd?
k:pay after not	AGe>
k:pay after you	4Ki?
k:pay already	UaT-
k:pay already before	5IdD
k:pay already money	HKe;
k:pay already not	?h;:
k:pay already paid	DLe=
k:pay already pay	<8o2
k:pay amount	_7WD
k:pay amount already	eC:K
k:pay amount before	>GYT
k:pay amount bill	gK=C
k:pay amount by	CG/r
k:pay amount debit	P@YI
k:pay amount itself	aL>L
k:pay amount not	@GVT
k:pay amount we	>]FX
k:pay amount year	aM?K
k:pay amount you	SC^;
k:pay apply	VIs"
k:pay before	>AYZ
k:pay before money	HN)v
k:pay before not	3DiB
k:pay before we	KJ>b
k:pay before you	M>aG
k:pay bill	g5LE
k:pay bill before	8Eo4
k:pay bill debit	aLAH
k:pay bill if	SI=[
k:pay bill not	K9q"
k:pay bill pay	IKaA
k:pay bill we	bNN0
k:pay bill you	b7=V
k:pay by after	;J^K
k:pay by already	>M;i
k:pay by can	CJf=
k:pay by day	DIaB
k:pay by debit	<ETU
k:pay by discount	IN/q
k:pay by money	@LYK
k:pay by month	cNE8
k:pay by pay	DMAd
k:pay by please	aJO;
k:pay by refund	GMc>
k:pay by tell	@K[I
k:pay can by	KO:e
k:pay can from	JL?a
k:pay can you	DFk9
k:pay cancel	9I^L
k:pay closed	?EYK
k:pay contract	W9a?
k:pay dated	^DQ?
k:pay dated by	;Kf=
k:pay day	(G_V
k:pay day if	HNd?
k:pay day you	>MTS
k:pay debit	u>I2
k:pay debit can	5E]P
k:pay debit cancel	?Gc?
k:pay debit ends	UKT@
k:pay debit from	;NcG
k:pay debit itself	jJ8A
k:pay debit money	m.I%
k:pay debit not	4=gQ
k:pay debit pay	AJj9
k:pay debit please	CGd5
k:pay debit send	nC3N
k:pay debit we	8GmA
k:pay deliver	'Ew3
k:pay dunning	?H<f
k:pay ends	a"PH
k:pay form	NE?_
k:pay from	0@oK
k:pay from you	M@_>
k:pay goeson	a<OD
k:pay goeson money	UIT=
k:pay goeson you	5KMa
k:pay guarantee	eC<>
k:pay if	N3]J
k:pay if cancel	>?XR
k:pay if debit	kK6I
k:pay if refund	<Dj3
k:pay if we	NP=c
k:pay if you	P@MS
k:pay instalment	1>aV
k:pay instalment money	3IUT
k:pay instalment you	?DN[
k:pay insurance	k@D:
k:pay insurance you	aK>Q
k:pay itself	pGN"
k:pay itself debit	iKE2
k:pay itself pay	cN4X
k:pay lateby	2GUb
k:pay lateby bill	8Hm7
k:pay lateby month	DFh8
k:pay leave	[=Q=
k:pay money	X>_=
k:pay money after	PJW<
k:pay money already	KMa8
k:pay money bill	dL8U
k:pay money cancel	XHO>
k:pay money debit	PIU@
k:pay money leave	eOH8
k:pay money month	5LU[
k:pay money new	IOf:
k:pay money not	:F?i
k:pay money owed	^J1c
k:pay money paid	kM8;
k:pay money pay	bKGF
k:pay money received	3LVa
k:pay money thanks	2Mq0
k:pay money you	iHI9
k:pay month	S=[B
k:pay month money	7OeO
k:pay month owed	aOBB
k:pay month you	OLZ>
k:pay must	VV9S
k:pay must we	GLCa
k:pay must within	>MVP
k:pay new	W]V/
k:pay new instalment	SOa;
k:pay not	U=g6
k:pay not apply	AaBB
k:pay not before	Q;MS
k:pay not bill	=FcK
k:pay not by	FJ7k
k:pay not can	0F[Q
k:pay not debit	*C~(
k:pay not from	cK;L
k:pay not itself	.LaN
k:pay not money	2DcD
k:pay not must	bF@L
k:pay not owed	:bJ:
k:pay not received	;It,
k:pay not send	AHaI
k:pay not tell	D6l>
k:pay not valid	BXY;
k:pay not we	/a_<
k:pay not you	ba:=
k:pay notice	@_@W
k:pay owed	QPY@
k:pay owed by	>Gi9
k:pay owed dated	BJ<f
k:pay owed debit	;Ni@
k:pay owed instalment	;Dk3
k:pay owed money	:L5u
k:pay owed month	^N=I
k:pay owed premium	ECj9
k:pay owed thanks	<Hk4
k:pay owed within	MK9f
k:pay paid	rFH"
k:pay period	]-h-
k:pay permit	kD@5
k:pay please	E9bJ
k:pay please before	JN@b
k:pay please by	?JNZ
k:pay please not	a?AT
k:pay premium money	@GaF
k:pay price	5?k9
k:pay received	C:lB
k:pay received amount	rD36
k:pay received bill	NBd+
k:pay received from	=Li6
k:pay received money	;E]S
k:pay received please	;J^N
k:pay received you	RFZ>
k:pay refund	;DTT
k:pay refund from	IKa@
k:pay refund money	@FJ]
k:pay rent	4DiH
k:pay rent year	SLT>
k:pay send	;Ri@
k:pay send we	EDbB
k:pay subscri	>;o9
k:pay tell	L3_H
k:pay tell you	Z3XH
k:pay unless	?MaF
k:pay unless you	@Oc@
k:pay valid	b==R
k:pay visit	:;k:
k:pay we	a@TD
k:pay we amount	^GQ;
k:pay we bill	^KN;
k:pay we by	?K6n
k:pay we from	HIh:
k:pay we money	?GZK
k:pay we new	@VIX
k:pay we not	dBL;
k:pay we please	XEc/
k:pay we received	1Hp;
k:pay we send	GFc>
k:pay we within	BOaF
k:pay we you	g@M6
k:pay week	@IVN
k:pay within	HEk=
k:pay within apply	bL:G
k:pay within day	CHcE
k:pay within week	IL>_
k:pay year	d:W3
k:pay year debit	>IaL
k:pay year we	aJ=K
k:pay year you	6?l8
k:pay you	S?ZP
k:pay you already	OEZ9
k:pay you before	9Dn8
k:pay you bill	H?g>
k:pay you cancel	F?YL
k:pay you dated	^IU7
k:pay you debit	;<^P
k:pay you deliver	^ML6
k:pay you ends	dL<L
k:pay you from	AIcB
k:pay you if	ULa8
k:pay you insurance	f?FG
k:pay you money	%HcV
k:pay you month	5JgD
k:pay you new	L[Y4
k:pay you not	sT"[
k:pay you pay	6@bO
k:pay you period	bEL2
k:pay you please	:F[R
k:pay you received	e=K8
k:pay you refund	5APa
k:pay you send	<?s5
k:pay you tell	b;CM
k:pay you we	@UMV
k:pay you within	[FY4
k:period	G<Hh
k:period _ already	<DFh
k:period _ amount	VH_>
k:period _ debit	^KY3
k:period _ if	aV6Q
k:period _ insurance	9NhD
k:period _ money	@FAf
k:period _ not	IKa?
k:period _ owed	W<QI
k:period _ received	3FbP
k:period _ year	GIAa
k:period amount	E@PZ
k:period bill	:C8o
k:period by	EJCg
k:period from	_E>G
k:period insurance	WJ?T
k:period money	a@(W
k:period not	.Fr@
k:period not if	aV6Q
k:period not received	5FdJ
k:period pay	6GiC
k:period please	8Ki>
k:period send	FIaD
k:period we	Ca=O
k:period you	O=aG
k:period you insurance	9NhD
k:period you pay	QIc;
k:permit	Q><b
k:permit _ by	aJAB
k:permit _ money	:DcB
k:permit _ not	=Uf2
k:permit _ owed	DIa@
k:permit _ premium	@E?e
k:permit _ you	JGg8
k:permit debit	TEb0
k:permit debit not	FFg3
k:permit ends	D@aI
k:permit ends money	=Gh7
k:permit from	8EfG
k:permit from you	=Gh;
k:permit money	ma)3
k:permit not	=AVV
k:permit owed	GH@a
k:permit premium	>DWV
k:permit you	R>ZD
k:please	>JaR
k:please _ amount	/=fP
k:please _ before	UE5^
k:please _ bill	KOc.
k:please _ by	CI7v
k:please _ can	]MM=
k:please _ dated	DKc=
k:please _ day	7GbG
k:please _ ends	DJg<
k:please _ from	@Cg>
k:please _ guarantee	DAaD
k:please _ lateby	AIGa
k:please _ money	Z=Z>
k:please _ month	VIU>
k:please _ new	KYW;
k:please _ not	^Y:E
k:please _ owed	YTS:
k:please _ pay	aHCJ
k:please _ permit	GJg5
k:please _ premium	:KeD
k:please _ refund	=@SR
k:please _ send	aRL6
k:please _ tell	UT@S
k:please _ thanks	3Bs1
k:please _ we	<d[6
k:please _ within	?C2r
k:please _ you	>OUU
k:please amount	I5g>
k:please amount by	JJ=e
k:please amount money	MM[@
k:please amount pay	OB_4
k:please amount we	HEc;
k:please bill	Yc5M
k:please bill guarantee	DAaD
k:please bill not	g=9B
k:please bill you	aF8a
k:please by	;EXW
k:please by pay	<HWP
k:please cancel	ICk3
k:please form	CJfB
k:please form send	HKi8
k:please goeson	KIf:
k:please itself	8JSW
k:please itself pay	BJf>
k:please lateby	?JEd
k:please leave	AIHd
k:please money	F;~"
k:please money by	LMBb
k:please money pay	9Lj<
k:please new	4Qn0
k:please not	lR5?
k:please not amount	<FXY
k:please not bill	5J^6
k:please not owed	HIaJ
k:please not pay	pP7'
k:please not send	iC5F
k:please not we	He9D
k:please not you	W^G2
k:please notice	KDaH
k:please pay	7AjQ
k:please pay amount	=DHd
k:please pay before	CK>e
k:please pay bill	HDdA
k:please pay by	EIBh
k:please pay form	aJB>
k:please pay lateby	IM=h
k:please pay money	ZEV>
k:please pay new	MDaE
k:please pay not	?_L4
k:please pay thanks	7Io3
k:please pay we	9GdF
k:please pay within	IG/p
k:please pay you	@NLa
k:please permit	5HeG
k:please refund	GHf5
k:please send	19mC
k:please send money	ILb>
k:please send we	JH>b
k:please send you	5CgD
k:please unless	GFa@
k:please visit	DHd?
k:please we	<]XF
k:please we bill	I^Q=
k:please we you	?FaH
k:please within	GH2m
k:please year we	JMc<
k:please you	=Q]K
k:please you amount	DIj7
k:please you before	aGCB
k:please you bill	JTX=
k:please you by	JL?c
k:please you can	aM@B
k:please you day	;Kd?
k:please you pay	LADa
k:please you send	F^@I
k:please you we	KdV'
k:premium _ after	GI;g
k:premium _ already	SWY.
k:premium _ amount	>BQW
k:premium _ apply	aD>H
k:premium _ bill	J9]K
k:premium _ can	=E9k
k:premium _ cancel	?_CS
k:premium _ contract	]^2C
k:premium _ day	ZMS?
k:premium _ debit	gDN<
k:premium _ discount	aLAH
k:premium _ ends	@JAc
k:premium _ from	K9_D
k:premium _ if	LX_4
k:premium _ instalment	PK8d
k:premium _ insurance	]A<M
k:premium _ leave	bOM?
k:premium _ money	MXX=
k:premium _ month	eFW+
k:premium _ new	8a]9
k:premium _ not	?@^R
k:premium _ owed	JfAF
k:premium _ pay	E9~&
k:premium _ please	MZ[(
k:premium _ premium	9LaO
k:premium _ received	2B]]
k:premium _ refund	<Ig=
k:premium _ send	D^:R
k:premium _ tell	bS1L
k:premium _ we	f@Y2
k:premium _ year	]BT>
k:premium _ you	g?L>
k:premium after	>:L]
k:premium already	P?[C
k:premium already money	:JaO
k:premium amount	5o=D
k:premium amount money	Ca[-
k:premium before	O;XJ
k:premium before period	YCT7
k:premium bill	_4k,
k:premium bill tell	^]>=
k:premium by owed	JKc8
k:premium can	GBf@
k:premium cancel	Gn?2
k:premium day	dDA<
k:premium debit	lAP+
k:premium debit month	aMCF
k:premium ends	]Y8B
k:premium ends you	Y^<=
k:premium from	g<^"
k:premium from you	cET,
k:premium if	WCa=
k:premium if discount	aLAH
k:premium if pay	CJbA
k:premium if you	dN=P
k:premium instalment	=LBd
k:premium insurance	B>P[
k:premium itself	@Gg8
k:premium lateby	CICc
k:premium leave	[I;K
k:premium money	<RFa
k:premium money by	CKaB
k:premium money debit	kI;=
k:premium money ends	4L6o
k:premium money leave	bOM?
k:premium money month	hN<>
k:premium money not	<:O_
k:premium money owed	<<Gi
k:premium money paid	bN@@
k:premium money pay	aJ_,
k:premium money you	bNDD
k:premium month	S@UI
k:premium new	^A9[
k:premium not	%bZG
k:premium not bill	K@e;
k:premium not debit	AEe<
k:premium not from	=BdD
k:premium not if	Ja?N
k:premium not money	8Cn6
k:premium not owed	Vq*4
k:premium not paid	<CDe
k:premium not pay	>6aY
k:premium not received	?Gh:
k:premium not we	MLi8
k:premium not you	,9cU
k:premium notice	<JI^
k:premium paid	f7Z%
k:premium pay already	Ya:=
k:premium pay by	GL?b
k:premium pay money	D;MX
k:premium pay we	_LQ<
k:premium pay you	DC;f
k:premium period	O7RS
k:premium period not	%>v9
k:premium please	CMk9
k:premium price	;ARY
k:premium received	Q@OS
k:premium refund	[=KM
k:premium rent	@Ci7
k:premium send	@aW8
k:premium subscri	bb33
k:premium tell	Pa@:
k:premium tell from	aKC>
k:premium we	]J=N
k:premium we debit	@LI_
k:premium we from	FMa>
k:premium we send	E_H?
k:premium year	Mg:F
k:premium year money	T7OQ
k:premium year please	?cE=
k:premium you	y<M"
k:premium you from	ECa>
k:premium you money	]<LD
k:premium you month	aLAC
k:premium you not	hE=3
k:premium you pay	?E^K
k:premium you we	iN7G
k:price _ apply	LKa@
k:price _ bill	Rl?2
k:price _ by	VH<X
k:price _ dunning	e>D;
k:price _ ends	I_>I
k:price _ from	gKE9
k:price _ insurance	aH?E
k:price _ money	(:Pa
k:price _ month	ZK;Q
k:price _ not	;Hk<
k:price _ pay	b_B4
k:price _ subscri	EI>c
k:price _ tell	7_Y;
k:price _ within	?D[N
k:price _ you	E;aJ
k:price after	HLa@
k:price amount	-5Fl
k:price amount money	AF:h
k:price before	h/O8
k:price before you	;B_L
k:price bill	8aSL
k:price by	g8W9
k:price cancel	J@RS
k:price debit	]G]6
k:price debit money	AJaA
k:price discount	HJ<a
k:price from	=FN_
k:price from you	>FN^
k:price if	4GaP
k:price if you	6Kl?
k:price money	I->h
k:price money month	aM<N
k:price money you	WL_<
k:price month	FFa@
k:price not	0[[<
k:price not bill	Aq-=
k:price not pay	>l48
k:price owed	2?Ch
k:price paid	BFm3
k:price pay	r7>5
k:price rent	L?a;
k:price year	TE_?
k:price you money	ADCa
k:price you not	3JlC
k:price you pay	V;YA
k:price you subscri	EI>c
k:price you tell	9aU7
k:received	W?NP
k:received _ after	;Gm3
k:received _ already	<GMa
k:received _ amount	g?a"
k:received _ apply	a<@V
k:received _ before	CId?
k:received _ bill	jU7=
k:received _ by	WH7^
k:received _ can	7Dt-
k:received _ cancel	>DXR
k:received _ closed	TDV@
k:received _ dated	9Fp1
k:received _ day	?Y?]
k:received _ ends	DLd;
k:received _ insurance	6EFi
k:received _ lateby	:IhB
k:received _ money	q?1L
k:received _ month	7Dp3
k:received _ new	6McE
k:received _ owed	_AW-
k:received _ paid	UFW.
k:received _ pay	F>bG
k:received _ please	/@u/
k:received _ premium	?aOG
k:received _ price	VGP<
k:received _ send	.o<<
k:received _ thanks	YHX9
k:received _ you	?F_N
k:received after	A9UY
k:received amount	t0R"
k:received amount money	aKS7
k:received amount owed	>Le>
k:received bill money	gLC5
k:received by pay	7N9i
k:received by premium	KbS2
k:received closed	_=U6
k:received dated	:Je@
k:received day	O=TK
k:received day money	L@7a
k:received debit	@MbA
k:received form	;Ii7
k:received from	A@aS
k:received from pay	MG[<
k:received instalment	6JcU
k:received lateby	;FiA
k:received money	UJR@
k:received money amount	gKW#
k:received money bill	^;T6
k:received money new	9Lj=
k:received money thanks	hI2K
k:received new	8s67
k:received new amount	ANaF
k:received new bill	Cl5@
k:received not owed	iE4<
k:received owed	M:PR
k:received pay	R7_>
k:received pay bill	oE/D
k:received pay money	?Oe>
k:received pay you	ABcG
k:received please	+;aZ
k:received please pay	KKaA
k:received refund	K^N<
k:received rent	=Gd?
k:received tell	]9<Q
k:received thanks amount	TEW;
k:received thanks money	RL>S
k:received thanks you	-KaS
k:received within	GK>a
k:received you	^Ca6
k:received you after	=Ik4
k:received you amount	fAA5
k:received you bill	K=XS
k:received you money	oA6>
k:received you new	GKd<
k:received you not	UZV7
k:received you owed	FHaA
k:received you paid	UFW.
k:received you pay	X?_7
k:received you please	3Aq/
k:received you price	VGP<
k:received you send	6d=[
k:refund	8ab@
k:refund _ after	>DXR
k:refund _ already	5<eQ
k:refund _ amount	]Y>;
k:refund _ apply	I=j;
k:refund _ by	C?j:
k:refund _ can	=bN>
k:refund _ cancel	Zb:F
k:refund _ from	7:^X
k:refund _ insurance	6?iF
k:refund _ lateby	IKa@
k:refund _ leave	JHa>
k:refund _ money	3fc'
k:refund _ new	AEh;
k:refund _ not	TGb.
k:refund _ owed	;=gD
k:refund _ paid	DKj9
k:refund _ pay	RWU;
k:refund _ permit	L]T9
k:refund _ please	BU^=
k:refund _ premium	AEn2
k:refund _ received	[DM?
k:refund _ refund	>EcF
k:refund _ subscri	]Ja5
k:refund _ we	V0YD
k:refund _ you	9Fn@
k:refund after	E?l6
k:refund after you	JFc;
k:refund already	?Gm3
k:refund amount	Vj<9
k:refund amount bill	>fE;
k:refund amount you	X[F;
k:refund apply	K=d:
k:refund bill	Ss='
k:refund bill amount	HcC?
k:refund bill apply	K@aG
k:refund bill leave	JHa>
k:refund bill money	7^_.
k:refund bill pay	?3nE
k:refund by	HQd;
k:refund by money	VY?=
k:refund cancel	CBj'
k:refund cancel you	Ie;F
k:refund contract	CIc=
k:refund day	LJa=
k:refund debit	2l:O
k:refund from	TG[;
k:refund from lateby	IKa@
k:refund leave	;Ji8
k:refund money	,Wx'
k:refund money already	9Ki<
k:refund money apply	KFf<
k:refund money from	BCg;
k:refund money owed	ILg;
k:refund money pay	TBb,
k:refund money we	L4e2
k:refund money week	^L=L
k:refund money you	B=n2
k:refund new	<1s4
k:refund new money	H7n<
k:refund not	6aY>
k:refund not money	<=p1
k:refund not pay	Mm?(
k:refund not you	H@8g
k:refund owed	GeC3
k:refund owed money	Ie@4
k:refund paid	7FgD
k:refund paid you	AGbD
k:refund pay	S2h3
k:refund pay money	KBc?
k:refund pay you	4Bs4
k:refund please	IBl2
k:refund please pay	KGe9
k:refund received	<Fl4
k:refund received you	@Kf;
k:refund send	HZW/
k:refund tell	G>LW
k:refund visit	?YS?
k:refund we	5:bX
k:refund we you	M?e:
k:refund within	KIb=
k:refund year	KD=a
k:refund you	OEp)
k:refund you after	>DXR
k:refund you amount	XMJ?
k:refund you bill	=FWW
k:refund you by	H@m2
k:refund you insurance	5@gH
k:refund you not	U6a4
k:refund you permit	L]T9
k:refund you premium	FIb@
k:refund you received	[DM?
k:refund you we	_BK6
k:renew	a?;X
k:renew _ by	>?bB
k:renew _ cancel	VD=a
k:renew _ debit	VHV>
k:renew _ money	lF6>
k:renew _ not	NCf?
k:renew _ pay	bBY*
k:renew _ permit	@Lh;
k:renew _ subscri	VG]=
k:renew _ year	YM>V
k:renew _ you	o@=;
k:renew bill	=><g
k:renew if	bL@K
k:renew itself	cFO?
k:renew itself money	cMC?
k:renew itself not	9HfB
k:renew money	l<+P
k:renew money pay	hF=7
k:renew money you	aNI?
k:renew month	HJ@]
k:renew not	M@NU
k:renew not paid	@JHa
k:renew not pay	LFd2
k:renew notice	>^<K
k:renew premium	MA@a
k:renew premium money	BHEa
k:renew we	aGDE
k:renew we money	aMC?
k:renew year	[E9V
k:renew you	A>s7
k:renew you debit	EIc6
k:renew you permit	@Lh;
k:renew you subscri	VG]=
k:rent	M;TY
k:rent _ already	_a7;
k:rent _ amount	@IaC
k:rent _ before	<IeB
k:rent _ contract	8F^O
k:rent _ goeson	RLa=
k:rent _ lateby	HLa@
k:rent _ money	hAH?
k:rent _ not	V@X<
k:rent _ owed	R?QH
k:rent _ paid	eL9A
k:rent _ pay	cG6P
k:rent _ period	GMEa
k:rent _ received	cJ;@
k:rent _ rent	6Gi?
k:rent _ year	jI.E
k:rent _ you	BFm2
k:rent already	WHQ=
k:rent amount	cA:H
k:rent amount money	_M?F
k:rent apply	DD?c
k:rent before	@HbE
k:rent bill	_3PN
k:rent bill you	AKaB
k:rent by	@K?h
k:rent can	bIO:
k:rent can received	dJ>=
k:rent contract	cI:G
k:rent debit	EKf3
k:rent form	=N[Q
k:rent from	[IW6
k:rent money	@AOZ
k:rent money owed	8M7l
k:rent money you	BKaH
k:rent month	YY9H
k:rent new	9IYX
k:rent not	2<jL
k:rent not lateby	HLa@
k:rent owed	S>TJ
k:rent owed amount	@IaI
k:rent owed money	COGd
k:rent paid	<bQ<
k:rent pay	WGa9
k:rent please	QIa?
k:rent received	]5_2
k:rent received money	eB[(
k:rent received not	aBM3
k:rent received owed	W>Z0
k:rent received rent	=Ge=
k:rent visit	f??;
k:rent we	6Fn2
k:rent year we	VKR=
k:rent you	=@Bi
k:send _ amount	X7ZA
k:send _ before	9XCX
k:send _ by	>EVW
k:send _ can	fBO/
k:send _ dated	cBO5
k:send _ day	=CYN
k:send _ debit	aCDK
k:send _ form	OK[?
k:send _ from	[B?S
k:send _ if	HJaA
k:send _ lateby	@Ij5
k:send _ money	*aa+
k:send _ month	VE^>
k:send _ new	9cN=
k:send _ not	Q=LW
k:send _ owed	J6Ed
k:send _ paid	?Le9
k:send _ pay	HBh>
k:send _ please	URX6
k:send _ premium	?Kp/
k:send _ received	6>fJ
k:send _ send	;;p9
k:send _ tell	;[HO
k:send _ we	O=OR
k:send after	?9cJ
k:send already	Ce@D
k:send amount	C>_N
k:send apply	f@E;
k:send bill you	/aRQ
k:send by	:??j
k:send cancel	;9aI
k:send cancel by	JGa>
k:send dated	dEQ9
k:send debit	gIK2
k:send dunning	^2]3
k:send ends	@dW-
k:send form	@@gD
k:send goeson	F=bB
k:send if	<?u0
k:send if you	IGb>
k:send instalment	:eE9
k:send lateby	JOa@
k:send money	aVC9
k:send month	;EJ^
k:send new	Ah:B
k:send not before	@I]H
k:send not pay	_WA=
k:send not you	VSN<
k:send owed	KP]?
k:send owed can	_EL6
k:send owed pay	INe<
k:send pay	H6YO
k:send pay premium	DMk3
k:send pay received	CDb?
k:send permit	JLa?
k:send please	8Tr'
k:send please bill	@Ei7
k:send please pay	IHk3
k:send received	6DGb
k:send refund	E=t*
k:send we	PACa
k:send we amount	QJY6
k:send we from	?ND_
k:send we pay	TIZ=
k:send we within	bKL:
k:send we you	D<ZR
k:send within	D@I]
k:send year	9[f6
k:send you	CKfA
k:send you bill	E>Cb
k:send you can	aJ@F
k:send you debit	aLC@
k:send you money	4@s3
k:send you new	;aN@
k:send you not	Q@k5
k:send you owed	G8bJ
k:send you paid	?Le9
k:send you pay	L;]I
k:send you permit	CGbJ
k:send you please	GVX;
k:send you tell	=a;Q
k:starts	.BNo
k:starts _ bill	?Ip6
k:starts _ instalment	AMf?
k:starts _ new	LIj7
k:starts _ pay	;Jh@
k:starts _ please	CNcB
k:starts bill	[KK@
k:starts instalment	AMg;
k:starts new	RF]>
k:starts new instalment	ELaD
k:starts owed	HJc:
k:starts you	2BhI
k:starts you bill	BMl7
k:starts you new	CIl9
k:starts you premium	@NaG
k:subscri _ amount	;Am8
k:subscri _ bill	4VPP
k:subscri _ by	aET@
k:subscri _ cancel	SC]?
k:subscri _ ends	ABcE
k:subscri _ goeson	Ia>E
k:subscri _ if	dKS;
k:subscri _ lateby	@Go1
k:subscri _ money	r@a'
k:subscri _ must	?Kd?
k:subscri _ not	WO]*
k:subscri _ paid	IIb?
k:subscri _ pay	W6WI
k:subscri _ premium	RWK;
k:subscri _ renew	ZCa:
k:subscri _ tell	WDa8
k:subscri _ we	aWO1
k:subscri _ you	cHP3
k:subscri amount	EKHa
k:subscri bill	q->>
k:subscri by	OIc?
k:subscri can	-DcQ
k:subscri cancel	7Cn>
k:subscri cancel amount	KCb?
k:subscri debit	I=]K
k:subscri debit you	_EL9
k:subscri ends	4JcE
k:subscri goeson	ICaE
k:subscri goeson we	MG]>
k:subscri if	c=Q:
k:subscri instalment	CIcA
k:subscri itself	UNV@
k:subscri money	[A=U
k:subscri money amount	CNaB
k:subscri month	8IWZ
k:subscri not bill	E]5U
k:subscri not debit	ZHU7
k:subscri not pay	_7OB
k:subscri not you	AIg9
k:subscri owed	;>eB
k:subscri pay	W4YC
k:subscri pay by	HMc?
k:subscri pay if	[N]8
k:subscri pay you	aHCF
k:subscri premium	Kp:0
k:subscri premium not	I[N?
k:subscri renew	W>IM
k:subscri renew money	pG=/
k:subscri renew we	^KN=
k:subscri renew you	AIf7
k:subscri send	=h=7
k:subscri we	N<PT
k:subscri you bill	>Ed=
k:subscri you cancel	SC]?
k:subscri you month	[M8W
k:subscri you premium	RWK9
k:tell	CKHb
k:tell _ after	BFLa
k:tell _ already	D^4a
k:tell _ amount	[:FP
k:tell _ apply	=aAM
k:tell _ before	C9WW
k:tell _ bill	?Cg;
k:tell _ by	a@S>
k:tell _ day	DGBc
k:tell _ debit	?[ZC
k:tell _ deliver	ML=a
k:tell _ ends	YA9_
k:tell _ form	GC3k
k:tell _ from	]P;K
k:tell _ instalment	bB=H
k:tell _ itself	<BhF
k:tell _ month	Jb5E
k:tell _ new	9EeC
k:tell _ not	Oc:P
k:tell _ owed	2Uc<
k:tell _ paid	bSE1
k:tell _ pay	AiKE
k:tell _ please	>FTS
k:tell _ premium	DaT>
k:tell _ received	@aBH
k:tell _ refund	IaR@
k:tell _ renew	DGk7
k:tell _ send	6>YV
k:tell _ subscri	GK?c
k:tell _ tell	:=R[
k:tell _ valid	XLY=
k:tell _ visit	B;f;
k:tell _ we	7CId
k:tell _ within	KI9h
k:tell after	IE<d
k:tell already	m:7?
k:tell amount not	Ja<F
k:tell amount pay	[C@Z
k:tell before	;9YT
k:tell before pay	KKk5
k:tell before you	JIBa
k:tell bill	.>c_
k:tell by	<YYA
k:tell can	4@^V
k:tell cancel	LU8[
k:tell cancel before	K;cF
k:tell cancel not	MbAI
k:tell cut	FI?a
k:tell dated	EKGa
k:tell debit	_U=B
k:tell ends	ILaD
k:tell ends debit	ARd9
k:tell if	@6Dg
k:tell money	^XQ7
k:tell month before	FHBa
k:tell new	S<a7
k:tell not	/fFL
k:tell not form	KE:b
k:tell not owed	Cj9B
k:tell not pay	1s@4
k:tell not valid	>L[C
k:tell owed	r(9>
k:tell paid	S?IU
k:tell pay	OEa;
k:tell pay amount	aB4P
k:tell pay not	@^Y1
k:tell pay you	DFc=
k:tell price	SD]>
k:tell price you	JLa@
k:tell received	;eIS
k:tell received you	JfP0
k:tell renew	8Fj9
k:tell rent	eH?>
k:tell send	5hO:
k:tell thanks	@MZP
k:tell valid	HCa?
k:tell we pay	_N?N
k:tell we within	KI:e
k:tell we you	:EYO
k:tell within	?>3p
k:tell within day	LM<c
k:tell year	>TNQ
k:tell you	+E[_
k:tell you after	COJa
k:tell you bill	@9j:
k:tell you from	Da?T
k:tell you instalment	^N@Q
k:tell you lateby	HKa<
k:tell you month	Ke>6
k:tell you new	FJ;e
k:tell you not	-fOV
k:tell you owed	?AZJ
k:tell you pay	MFj5
k:tell you please	?HZL
k:tell you send	6?dI
k:tell you we	?IH_
k:thanks	V9OS
k:thanks _ amount	AIaD
k:thanks _ bill	RCY.
k:thanks _ debit	iJ:9
k:thanks _ money	EiH;
k:thanks _ owed	oK60
k:thanks _ pay	Y6m"
k:thanks _ we	?I?e
k:thanks _ you	B:VV
k:thanks amount	TEV=
k:thanks amount money	TEW;
k:thanks before	@6Pa
k:thanks before pay	:Ge?
k:thanks before you	J;F^
k:thanks pay	I?^D
k:thanks received	hK<;
k:thanks we	4>t8
k:thanks we you	=Im3
k:thanks you amount	AIaD
k:thanks you bill	SCW0
k:thanks you debit	iJ:9
k:thanks you money	0kEA
k:thanks you pay	V5n"
k:thanks you we	?I?e
k:trial	'gGI
k:trial _ cancel	L;j3
k:trial _ month	HDl2
k:trial _ paid	BaL:
k:trial _ pay	?:n0
k:trial _ subscri	He:>
k:trial _ you	R?VP
k:trial ends	GcU1
k:trial ends subscri	He:>
k:trial not	9G_F
k:trial not cancel	L;j3
k:trial not you	A@WT
k:trial pay	I@c>
k:unless	H8If
k:unless _ bill	WE];
k:unless _ money	aLZ;
k:unless _ not	LMBa
k:unless cancel	PD?]
k:unless pay	<KaK
k:unless please	9IeB
k:unless we bill	JHa=
k:unless we you	BJ=f
k:unless you	R>XI
k:unless you money	@Oc@
k:valid	:^FR
k:valid _ already	DLHa
k:valid _ amount	R8a;
k:valid _ new	>Z?a
k:valid _ pay	Kj5G
k:valid _ you	7Z_=
k:valid bill	Hg8A
k:valid by	J:3f
k:valid by already	DLHa
k:valid debit	H=^G
k:valid from	@LF_
k:valid leave pay	Lh6H
k:valid not	?aKI
k:valid not you	Ja<J
k:valid pay	Xa?;
k:valid within	@Fe;
k:visit	5TRX
k:visit _ amount	<KNY
k:visit _ before	IGc?
k:visit _ bill	DWV>
k:visit _ by	]I@P
k:visit _ cancel	I8aJ
k:visit _ day	EAk5
k:visit _ debit	a=;Y
k:visit _ if	H]P:
k:visit _ money	@ASU
k:visit _ not	TRW7
k:visit _ owed	Ba:W
k:visit _ tell	F@aM
k:visit _ within	WK[@
k:visit amount	@8YV
k:visit bill	al+0
k:visit by	JG?c
k:visit cancel	B:|%
k:visit cancel day	EAn2
k:visit cancel money	JId?
k:visit cancel not	KDc<
k:visit day	FEj9
k:visit if	GCDc
k:visit insurance	dI:?
k:visit money	B<^K
k:visit money not	LNa=
k:visit not	8gR:
k:visit not cancel	I;]J
k:visit pay you	MOb>
k:visit price	A;aA
k:visit refund	EXU?
k:visit we	>_V?
k:visit you not	E?^K
k:visit you tell	IFb@
k:want	4<Pi
k:want _ amount	LN?a
k:want _ must	GKc@
k:want _ you	L;g?
k:want by	@JXU
k:want debit	?IXM
k:want debit pay	KM^?
k:want if	G=YQ
k:want if you	H>aK
k:want must	KG_@
k:want not	TG9^
k:want pay	?JK^
k:want send	JMf9
k:want send you	JMf9
k:want tell	LMAa
k:want we	;ZSL
k:want we not	H]<U
k:want we you	?IbB
k:want you	@@WX
k:want you amount	MN?a
k:want you if	HCaE
k:we _ after	6A^V
k:we _ already	?C_M
k:we _ apply	M:NU
k:we _ before	=NN[
k:we _ bill	.MkE
k:we _ by	B@bL
k:we _ can	C9TZ
k:we _ cancel	=6Gf
k:we _ contract	AA.q
k:we _ dated	?IM[
k:we _ day	[D@U
k:we _ debit	9L]R
k:we _ discount	Ua9Q
k:we _ dunning	IJAa
k:we _ ends	V;RL
k:we _ free	IMCa
k:we _ from	ZDZ@
k:we _ goeson	FG9g
k:we _ if	Z>DW
k:we _ insurance	i<BC
k:we _ itself	CBcI
k:we _ month	aADJ
k:we _ not	L>[S
k:we _ owed	LT8_
k:we _ paid	>@YN
k:we _ pay	C:},
k:we _ period	7JgG
k:we _ permit	gL@=
k:we _ premium	QZU?
k:we _ price	?TLP
k:we _ received	P9QT
k:we _ refund	X9WE
k:we _ rent	[G:R
k:we _ send	CGbF
k:we _ subscri	aG6W
k:we _ visit	QG:c
k:we _ want	?E?d
k:we _ year	[a4F
k:we after	@=WR
k:we already	JU3^
k:we already you	RC?Y
k:we amount by	PM=_
k:we amount from	aIM7
k:we amount money	Ka:E
k:we amount not	<UOS
k:we amount owed	GH<b
k:we amount pay	EOaB
k:we amount you	cC;K
k:we before	K^.Z
k:we before you	bBL?
k:we bill	N_a(
k:we bill money	;<Qa
k:we bill not	2Ql8
k:we bill owed	]?V;
k:we bill pay	UCb8
k:we by	>FSa
k:we by day	FM8i
k:we by money	NO=b
k:we by paid	?Cg;
k:we by pay	AIb?
k:we by we	HLCb
k:we by you	@HSX
k:we can	=AHf
k:we can amount	GIi8
k:we can cancel	MK<a
k:we can you	<P[I
k:we closed	D:Ah
k:we contract	;@^L
k:we cut	;IBg
k:we day	aCGK
k:we day from	KNb>
k:we debit	a9Y8
k:we debit money	dOC?
k:we debit send	P;^7
k:we debit we	hJE9
k:we debit you	a@a"
k:we dunning	5RaG
k:we dunning amount	G_>D
k:we ends	NQ:Y
k:we ends debit	=XBZ
k:we ends you	VI>V
k:we form	N=Ea
k:we form you	>MaL
k:we from	]@TE
k:we from already	@J^H
k:we from new	ZOK@
k:we from pay	:Ko2
k:we goeson	iEB@
k:we goeson you	gL6E
k:we if	b@N@
k:we if debit	dGG9
k:we if from	VJV:
k:we if year	eK?:
k:we insurance you	@Nc<
k:we itself you	MNe;
k:we lateby	[5ON
k:we lateby pay	D8e=
k:we leave	>I<i
k:we money bill	]L>U
k:we money by	M>VP
k:we money debit	>G^V
k:we money from	dI3H
k:we money month	aLAC
k:we money not	CBn3
k:we money pay	@MOW
k:we money permit	aMB@
k:we money you	[D5U
k:we month	i:BD
k:we must	UH:]
k:we must by	EMGa
k:we must money	?HZR
k:we must not	hN/+
k:we must we	=KaF
k:we must you	BL>f
k:we new instalment	SIX@
k:we new you	@XGV
k:we not	6IU]
k:we not amount	6Li=
k:we not before	2ZTP
k:we not bill	4?s.
k:we not cancel	I@SV
k:we not debit	5EXU
k:we not from	3D[R
k:we not goeson	UI@Z
k:we not lateby	KaC@
k:we not money	5:Oa
k:we not owed	[T1R
k:we not pay	QEg5
k:we not please	:WMP
k:we not received	7BaO
k:we not send	9BWQ
k:we not tell	E?ZN
k:we not we	=QMT
k:we not year	aD7V
k:we not you	"YYU
k:we owed	Y>c8
k:we owed money	hGE9
k:we owed not	@BcG
k:we owed you	a8KL
k:we paid	N=b>
k:we pay	R>WN
k:we pay amount	aL8[
k:we pay bill	5EaS
k:we pay debit	CJi9
k:we pay from	aNAJ
k:we pay month	?NYV
k:we pay not	5EZY
k:we pay subscri	dK;C
k:we pay within	LO9g
k:we pay you	NTW;
k:we period	g>6?
k:we permit	;H8h
k:we please money	8Ev-
k:we please not	eF7M
k:we please pay	8JaR
k:we please we	GJaA
k:we please you	cE6U
k:we premium	Ja_2
k:we premium refund	bB=N
k:we premium you	TIR@
k:we price	e;=J
k:we received by	EJl2
k:we received money	3HaY
k:we received pay	NG]1
k:we received you	T;F[
k:we refund	JGl0
k:we refund amount	aEK?
k:we refund you	LGf:
k:we rent	OQ^;
k:we send	>m>L
k:we send amount	@LYU
k:we send money	Qg:3
k:we send within	HEk5
k:we send you	=]SK
k:we starts	DJBa
k:we subscri	?D7l
k:we tell	.dON
k:we tell before	KLd=
k:we tell within	PLaA
k:we tell you	07iI
k:we thanks you	GJ=a
k:we visit	@=<h
k:we want	=<;i
k:we want you	E?Ba
k:we week	EH=d
k:we within	YB5b
k:we year	):cQ
k:we year you	:GbF
k:we you after	?McJ
k:we you amount	FSDa
k:we you apply	<?]U
k:we you bill	MSZ?
k:we you by	CF<f
k:we you day	CLCc
k:we you discount	VaF?
k:we you ends	;LcE
k:we you insurance	j>@>
k:we you lateby	ID@d
k:we you money	R4GW
k:we you not	H>Pa
k:we you owed	CdEO
k:we you please	_JU5
k:we you premium	7aBQ
k:we you price	EUV:
k:we you refund	<Bl;
k:we you subscri	DLBa
k:we you want	@FAb
k:we you we	P7VR
k:we you year	<=aT
k:week	=>Bp
k:week _ debit	IMb?
k:week _ not	^K>W
k:week _ owed	BKe>
k:week before	9C]N
k:week by	cJ5I
k:week from	PH:[
k:week month	XO]<
k:week owed	RH@Z
k:week pay	@NPT
k:week rent	INc?
k:week you	VG<^
k:within _ after	CHGa
k:within _ before	_GO;
k:within _ bill	Va/D
k:within _ can	NGg:
k:within _ contract	ZL^<
k:within _ debit	KMd<
k:within _ from	FJ3k
k:within _ instalment	aNN9
k:within _ month	LM@_
k:within _ must	GHl4
k:within _ pay	?H@e
k:within _ tell	IG=d
k:within _ we	=_^=
k:within _ you	:KaN
k:within after	OMAa
k:within amount	C;YS
k:within apply	aC6P
k:within cancel	Aa<R
k:within dated	NN9g
k:within day	>HZR
k:within day bill	H^?P
k:within day from	JL>b
k:within day must	GHl4
k:within day pay	LN9e
k:within day we	IKg8
k:within day you	GH9i
k:within debit	LL]@
k:within guarantee	aa'+
k:within guarantee bill	W]39
k:within guarantee not	eI8<
k:within lateby month	LM@_
k:within month	=BAj
k:within month after	KL9f
k:within month not	CMd<
k:within month you	HGd@
k:within not	8Ug5
k:within owed	Ba=D
k:within received	JJc;
k:within received you	JJe9
k:within tell	NH<d
k:within thanks	AEaC
k:within thanks you	AEaC
k:within we	W;k.
k:within week	?BHb
k:within week from	JM?a
k:within year	FJ;f
k:within you	K:aL
k:within you instalment	aNN9
k:year	FAIc
k:year _ apply	Ic<C
k:year _ by	aC^:
k:year _ debit	kHL2
k:year _ from	dLD:
k:year _ instalment	HIk3
k:year _ itself	DK>c
k:year _ lateby	HJ;f
k:year _ must	JOd<
k:year _ new	SAa=
k:year _ not	PZ4_
k:year _ owed	ZUM@
k:year _ pay	:<bN
k:year _ please	<RQQ
k:year _ renew	=HP_
k:year _ send	E1R[
k:year _ we	O??a
k:year _ you	>USR
k:year after	AF-r
k:year already	5FcJ
k:year amount	R2LW
k:year amount money	:EV]
k:year before	/?XR
k:year bill	EiGB
k:year by	>Aj;
k:year debit	T@c;
k:year debit money	>L@f
k:year dunning	8Ak6
k:year ends	6b-S
k:year from	I?YQ
k:year from you	5=dM
k:year guarantee	?<2n
k:year insurance	bD=O
k:year itself	:@XV
k:year money	^@-a
k:year money owed	gLJ:
k:year month	:GNa
k:year not	,Vh9
k:year not apply	Jd>?
k:year not owed	@ZNI
k:year paid	mD1@
k:year pay	N=IZ
k:year please	>]N>
k:year premium	Y;TI
k:year premium money	HL@b
k:year price	Y?7T
k:year rent	ZI,]
k:year unless	JM?a
k:year we by	@KaB
k:year we paid	aLY3
k:year we you	@GWV
k:year you not	Y^D<
k:year you owed	FKb@
k:year you please	?SNR
k:year you send	SAb8
k:you _ after	F6l>
k:you _ bill	UO[6
k:you _ can	K@RU
k:you _ cancel	?GcL
k:you _ confirm	LGa@
k:you _ cut	=@T[
k:you _ dated	<Uc?
k:you _ debit	S@YG
k:you _ dunning	09r=
k:you _ free	=NaD
k:you _ from	?GgG
k:you _ goeson	Q7LY
k:you _ instalment	C>dL
k:you _ insurance	]=CS
k:you _ itself	TEa>
k:you _ lateby	B@WU
k:you _ must	CdJO
k:you _ new	7Z[E
k:you _ notice	Fa8a
k:you _ paid	[IQ>
k:you _ pay	GJcE
k:you _ permit	dC@H
k:you _ please	JSb7
k:you _ premium	L5aI
k:you _ refund	R>c?
k:you _ send	OGb>
k:you _ starts	CFgH
k:you _ subscri	Z@c8
k:you _ tell	aRP>
k:you _ thanks	5E1p
k:you _ unless	1C]W
k:you _ visit	[N;Q
k:you _ want	EKaE
k:you _ week	QHi9
k:you after	O?c@
k:you after pay	^FY(
k:you after send	HCk4
k:you after tell	GHaA
k:you after you	=FEa
k:you already	V8QR
k:you already debit	@Ne<
k:you already ends	eO<G
k:you already month	_N7V
k:you already not	)OaQ
k:you already owed	3HkC
k:you already paid	p:J8
k:you already pay	VHS=
k:you already we	bN<O
k:you already you	<5u/
k:you amount	bJS6
k:you amount already	aQM0
k:you amount bill	dH4P
k:you amount itself	PJ^:
k:you amount lateby	?Bf@
k:you amount money	d;GD
k:you amount paid	cOA?
k:you amount pay	>MGb
k:you amount please	eB?N
k:you amount we	9Hr2
k:you amount you	<aMT
k:you apply	@QPS
k:you apply amount	GaG9
k:you apply money	MAfM
k:you apply not	B8dB
k:you apply pay	EV:a
k:you apply premium	NKe;
k:you before bill	]A>R
k:you before ends	NOa@
k:you before if	]L=Y
k:you before insurance	dI@;
k:you before money	dHJ7
k:you before pay	T;TE
k:you before we	^],I
k:you before year	VCg/
k:you before you	R6Ca
k:you bill after	?JbH
k:you bill apply	DLcF
k:you bill before	4IgL
k:you bill by	DLaB
k:you bill day	C>_K
k:you bill ends	[VJ:
k:you bill from	S>GY
k:you bill goeson	FDd<
k:you bill if	_F:Z
k:you bill lateby	KGg;
k:you bill money	a>-f
k:you bill owed	)=t=
k:you bill paid	G8h3
k:you bill pay	S7a@
k:you bill please	CHMa
k:you bill refund	DGi6
k:you bill subscri	aFC?
k:you bill tell	U@SJ
k:you bill we	6_VB
k:you bill year	=BVQ
k:you bill you	RBm2
k:you by	<QTS
k:you by amount	EK>c
k:you by ends	DM<g
k:you by pay	DH6k
k:you by we	>bOC
k:you by you	KKAa
k:you can	>O_K
k:you can not	D=G_
k:you can pay	4=hG
k:you can premium	@FaD
k:you can send	IJm1
k:you can subscri	GLf;
k:you can visit	]GO=
k:you can we	DfH:
k:you can you	7POT
k:you cancel	6X]D
k:you cancel after	D6m6
k:you cancel before	Ub=?
k:you cancel by	EDk5
k:you cancel not	>[QF
k:you cancel you	@W]?
k:you closed	.VZN
k:you closed you	BE:e
k:you contract	3OWa
k:you contract cancel	D?gB
k:you contract ends	FZ?U
k:you contract not	OKa@
k:you contract you	B_V6
k:you cut	K3VQ
k:you cut you	Q=QN
k:you dated cut	HOaB
k:you dated ends	aNH8
k:you dated lateby	DHaF
k:you dated you	4CAk
k:you day	aO@L
k:you day cancel	KKg7
k:you day we	@Gg<
k:you day you	aDQ@
k:you debit	PBbD
k:you debit already	[DM3
k:you debit amount	MIb6
k:you debit bill	6JfK
k:you debit can	FHk4
k:you debit day	gL;@
k:you debit ends	EDiA
k:you debit form	[NN8
k:you debit from	8IeR
k:you debit itself	CEj%
k:you debit money	]C].
k:you debit new	EIcA
k:you debit not	O=_E
k:you debit notice	LaBD
k:you debit permit	cJ8G
k:you debit please	GKa?
k:you debit starts	EMaD
k:you debit tell	_9CL
k:you debit we	a>IH
k:you deliver	^CS>
k:you deliver pay	IMc=
k:you deliver you	_IM5
k:you dunning	e5DK
k:you dunning free	EDb>
k:you ends pay	EMaD
k:you ends please	>Ki<
k:you ends you	9IZS
k:you form money	=Nf>
k:you form you	BKi:
k:you free trial	NKb?
k:you from day	^I>X
k:you from you	eCHF
k:you goeson	77Nf
k:you goeson not	GIa@
k:you goeson owed	=GG^
k:you goeson you	:J[N
k:you guarantee	V8NR
k:you guarantee money	aNL8
k:you guarantee not	Y;OB
k:you guarantee you	cD:L
k:you if already	;F_K
k:you if bill	@Fg;
k:you if debit	cJP7
k:you if money	EM>a
k:you if not	<ULW
k:you if pay	:DEa
k:you if send	HCg;
k:you if you	a<PF
k:you instalment	d?a/
k:you instalment amount	DGb>
k:you instalment debit	^LK>
k:you instalment from	UJX<
k:you instalment itself	cNAA
k:you instalment money	E@_D
k:you instalment not	[?T<
k:you instalment you	bG9T
k:you insurance already	SG5a
k:you insurance amount	^E?T
k:you insurance bill	b6S*
k:you insurance cancel	@KcE
k:you insurance dunning	?JaK
k:you insurance from	Kc<A
k:you insurance if	8IKc
k:you insurance instalment	aMH>
k:you insurance leave	TK?S
k:you insurance money	+BHh
k:you insurance not	@Ek.
k:you insurance pay	a=V;
k:you insurance renew	AJ@e
k:you insurance tell	JO@a
k:you insurance you	O@YK
k:you itself	W@LQ
k:you itself bill	?Jc?
k:you itself debit	BLl0
k:you itself money	eN:@
k:you itself pay	NM]<
k:you lateby	)B[a
k:you lateby bill	"@vE
k:you lateby by	FO@a
k:you lateby if	NNe;
k:you leave from	@KaD
k:you money	>aWF
k:you money already	KNb@
k:you money before	FHDa
k:you money bill	O:a<
k:you money by	HM;h
k:you money debit	aK>K
k:you money ends	ELDa
k:you money from	DEl2
k:you money month	P^V8
k:you money not	cYB@
k:you money owed	1?Q[
k:you money paid	?MaR
k:you money pay	KXa,
k:you money please	E[a1
k:you money price	JK?b
k:you money refund	b;V1
k:you money send	_IN?
k:you money we	O=c=
k:you money week	]O@G
k:you money year	[K9S
k:you money you	Q@i;
k:you month	VN4Z
k:you month after	EJaB
k:you month itself	^Mb+
k:you month not	RC4a
k:you month paid	XKO=
k:you month we	G[?P
k:you must	G:VV
k:you must amount	ANf;
k:you must money	:B_J
k:you must not	hK8>
k:you must pay	8;]R
k:you must refund	C@SS
k:you must tell	GLc?
k:you must we	@G@e
k:you must you	CBaG
k:you new amount	9I^Q
k:you new bill	-TfF
k:you new day	aGFF
k:you new debit	lEB-
k:you new ends	NK[>
k:you new from	OGc8
k:you new month	6IMb
k:you new not	_@?U
k:you new owed	aDU=
k:you new pay	:EO]
k:you new premium	XG>[
k:you new refund	fE?<
k:you new visit	=CCd
k:you new we	AJ?b
k:you new year	SB9a
k:you new you	aAQB
k:you not apply	[S@C
k:you not before	TS;Y
k:you not bill	1]X>
k:you not can	@AGa
k:you not cancel	O@k9
k:you not closed	aS:7
k:you not cut	E@z"
k:you not dated	7He?
k:you not debit	,3mH
k:you not from	AIaF
k:you not goeson	KF?a
k:you not if	5WaA
k:you not insurance	??N]
k:you not itself	<C@b
k:you not must	NlF>
k:you not owed	cW<C
k:you not paid	3PIa
k:you not pay	1bWH
k:you not permit	HLf:
k:you not please	?Dn8
k:you not premium	;=hA
k:you not price	XXJ=
k:you not refund	B;l/
k:you not renew	?Q]F
k:you not rent	>JLa
k:you not send	@DcE
k:you not subscri	ONb?
k:you not tell	@CWS
k:you not visit	W^C?
k:you not we	M;ZQ
k:you not year	HFb>
k:you offer	X9QK
k:you owed	>S[L
k:you owed bill	9aEK
k:you owed by	5LeL
k:you owed cancel	D;]N
k:you owed dated	aLCB
k:you owed from	MO^?
k:you owed if	[F=Z
k:you owed money	G@N[
k:you owed not	.q5P
k:you owed pay	_L9a
k:you owed please	[GW4
k:you owed refund	INg;
k:you owed starts	CJj;
k:you owed we	]5QE
k:you owed you	F<cD
k:you paid	a;R=
k:you paid already	PJT>
k:you paid bill	K6c2
k:you paid by	bJ@F
k:you paid can	NHbE
k:you paid not	<DdB
k:you paid subscri	[JR?
k:you paid we	EId;
k:you pay already	bH:R
k:you pay amount	E@]L
k:you pay before	I@b@
k:you pay bill	s>=<
k:you pay by	dH?P
k:you pay can	aL@E
k:you pay dated	;Kf=
k:you pay debit	Q=SJ
k:you pay ends	dCCA
k:you pay form	BLf=
k:you pay from	[L7Z
k:you pay goeson	Z>OD
k:you pay if	aKQ?
k:you pay instalment	3H]T
k:you pay itself	jM8A
k:you pay lateby	4HGc
k:you pay month	VLZ;
k:you pay not	f@AK
k:you pay permit	bKC=
k:you pay please	9=SZ
k:you pay received	lAJ.
k:you pay send	;^W;
k:you pay subscri	?LXO
k:you pay tell	T3VK
k:you pay we	e>ND
k:you pay within	GIaC
k:you pay you	a>a5
k:you period	E>>m
k:you period money	BLDa
k:you period not	bFC8
k:you permit	iB>G
k:you permit from	;GcI
k:you please amount	G=aP
k:you please before	IEi7
k:you please bill	fM9B
k:you please money	ELd>
k:you please not	Dn/M
k:you please pay	4AYY
k:you please send	F?ZP
k:you please year	EKj9
k:you please you	IXa*
k:you premium	aSR6
k:you premium already	YAS9
k:you premium bill	hD<:
k:you premium day	fDC6
k:you premium debit	XCX3
k:you premium money	G>Ka
k:you premium owed	C@:h
k:you premium pay	UHa9
k:you premium period	a7PB
k:you premium we	@EE_
k:you premium year	TgD0
k:you premium you	^<KI
k:you price	4YSP
k:you price money	FJ;e
k:you price not	A)x/
k:you price year	EIg7
k:you received	XeE;
k:you received before	EMaE
k:you received bill	[88_
k:you received money	?B?e
k:you received new	<j8B
k:you received not	>aCL
k:you received pay	>Dm2
k:you received refund	K^N<
k:you received tell	iC5=
k:you received we	ag51
k:you received you	N;_D
k:you refund	OGc5
k:you refund amount	aBQ?
k:you refund bill	L<VQ
k:you refund by	PTV?
k:you refund debit	^JL9
k:you refund money	VcG5
k:you refund not	=Qj1
k:you refund pay	a:T,
k:you refund received	@Hd>
k:you refund year	KD=a
k:you refund you	@=n>
k:you renew	f=7M
k:you rent before	KN_?
k:you rent bill	@I^H
k:you rent debit	PMY@
k:you rent from	SMS@
k:you rent money	RK>^
k:you rent owed	BKcA
k:you send bill	HaI9
k:you send money	>@]L
k:you send owed	>CH^
k:you send pay	?@q.
k:you send please	AYd*
k:you send you	Z:QM
k:you subscri by	HNaA
k:you subscri cancel	EI;b
k:you subscri debit	<L]K
k:you subscri ends	DNDb
k:you subscri not	XA;^
k:you subscri pay	MFa8
k:you subscri renew	Q@SK
k:you subscri year	=]TA
k:you subscri you	PAc0
k:you tell already	XIU=
k:you tell before	AFc?
k:you tell day	@KaI
k:you tell debit	>aY?
k:you tell money	9<k=
k:you tell new	AIb@
k:you tell not	:8hI
k:you tell please	IXU7
k:you tell premium	YHW?
k:you tell price	GEc>
k:you tell year	GG@b
k:you tell you	U6<i
k:you thanks	;=Sa
k:you trial	@=XU
k:you valid	J1YV
k:you visit	@TE]
k:you visit money	HOCa
k:you want	6?Fe
k:you want we	BMd@
k:you we before	>d<@
k:you we bill	=bOF
k:you we by	FJ>d
k:you we closed	UI=]
k:you we debit	D?TW
k:you we dunning	E>l1
k:you we form	:KbL
k:you we money	P=VO
k:you we month	aNIA
k:you we must	9BRa
k:you we new	8Y[L
k:you we not	l:9J
k:you we owed	:Kq+
k:you we paid	cK@C
k:you we pay	iC@<
k:you we please	=GQV
k:you we tell	2eX7
k:you we year	;EPW
k:you week	JC8f
k:you within day	?Td=
k:you within we	]@OD
k:you year	NL=a
k:you year amount	b@GB
k:you year new	KKb;
k:you year not	6U_=
k:you year owed	[MX;
k:you year premium	aDQ9
k:you year subscri	aKCD
k:you year you	6AaO
kaart	1j>Q
kachel	F]@J
kaltmiete	9A>g
kam	43^O
kam nach	HHf7
kamer	J8[P
kamp	95[W
kampgeld	?4bJ
kan	1:Mh
kan _ de	BAdC
kan _ mijn	?DZI
kan aan	GNa@
kan aan de	GNa@
kan binnen	MM=c
kan in	4G]V
kan je	I@l0
kan niet	:=M^
kan ook	:HAc
kan tot	[G[?
kan tot en	WN?N
kan u	LI@a
kan via	:BUP
kan via mijn	?DZI
kann	5BLa
kann _ angeordnet	LK@_
kann auch	=Gr,
kann die	DMc?
kann erzwingungshaft	LK@_
kann erzwingungshaft angeordnet	LK@_
kann nicht	CJ:f
kann nur	NOe;
kanton	AAh:
kantoor	B;Md
kantoor is	BCBd
kapper	=>Af
karim	>?Bg
karte	QU>T
karte :	]@5a
karte : #	]@5a
karte _ #	Tg.G
karte bezahlt	iM8;
karte die	_L>Q
karte in	EM7i
kartenkonto	:aT9
kartenzahlung	i:H-
kas	b;JD
kas #	]BZ1
kassa	X8]7
kassa #	K@a7
kasse	Rc_"
kasse #	Us/%
kasse nicht	>Ag5
kassel	<>?k
kassenwart	7:Wa
kassenzeichen	4O=k
kassenzeichen #	;>Bi
kassier	Y>KM
kassierer	@HAa
kassiert	y7..
kater	797o
kaufbetrag	FAAa
kaufbetrag #	FAAa
kaufbetrag # ¤	FAAa
kaufbetrag _ ¤	FAAa
kaufprei	B>@d
kaufprei #	FBAa
kaufprei # ¤	FBAa
kaufprei _ ¤	FBAa
kaufvertrag	@D]K
kaution	_+]5
kaution :	-HXP
kaution : #	-HXP
kaution _ #	)FRW
kaution abgezogen	eJ;C
kaution einbehalten	aG@B
kaution verrechnet	s:I(
kaution wird	:BbJ
kaution wurde	FC_7
kd	>;Ai
keep	ANJa
keep _ #	^L@F
keep _ invoice	T;Y@
keep _ part	D:f@
keep _ portion	B7l>
keep _ us	aJQ;
keep _ you	YKR?
keep _ your	EUa3
keep for you	YKR?
keep for your	EUa3
keep it	TXQ:
keep this	4QXS
keep this invoice	T;Y@
keep this part	D:f@
keep this portion	B7l>
keep with	aJQ;
keep with us	aJQ;
keep your	?JDb
keep ¤	^L@F
keep ¤ #	^L@F
keer	X7UI
keer _ te	_>?T
keer af	aG=H
keer niet	]>P<
kehrung	9>Ag
kein	ELCb
kein _ fällig	cZ1.
kein _ lastschriftmandat	LMl2
kein _ mandat	0?VW
kein bankeinzug	4Ij9
kein einziehungsauftrag	>Cp)
kein gültiger	IaF?
kein lastschriftmandat	?@;g
kein sepa	0@[S
kein sepa lastschriftmandat	LMl2
kein sepa mandat	0?VW
keine	Y[R'
keine _ berechnet	E9@e
keine _ erforderlich	Ci9D
keine _ mehr	XOQ9
keine _ nötig	YR<H
keine _ rechnung	Jf6C
keine _ wirkung	==YP
keine abbuchung	IFi<
keine aufschiebende	==YP
keine aufschiebende wirkung	==YP
keine einzahlung	b>@F
keine erneute	?j5C
keine forderung	KiH3
keine gültige	?>d6
keine kosten	Yb75
keine lastschrift	DMbB
keine nachzahlung	w=*.
keine rechnung	;~"3
keine zahlung	DMg"
keine zahlung erforderlich	1m;F
keine zahlungsaufforderung	<|"?
keinen	+5nG
keinen _ mehr	<HaM
keinen termin	FLc>
keinen termin mehr	FLc>
keinen zahlungseingang	D<_H
keiner	n=03
keller	;?Bh
kenmerk	Z<6R
kenmerk :	9BBf
kenmerk _ #	_C;E
kenntni	i>:>
kennzeichen	79Lj
kenteken	3<cO
kenteken _ #	>H>d
kept	gB5H
kept _ from	eI==
kept back	eI==
kept back from	eI==
kerb	AFEa
kerbrat	8>=n
keuken	D;Fg
kevin	@>Cf
key	=B:h
key deposit	AHBa
kfz	<=1q
kg	2:9r
ki	@HJa
kilometer	DHEb
kilometer :	DHEb
kilometer : #	DHEb
kilometer _ #	DHEb
kilométrage	AC@c
kind	Ol%8
kind :	=;Dg
kinderopvang	O=<]
kindly _ by	8CcC
kindly _ the	^F;P
kindly _ to	K^I@
kindly disregard	aZ>;
kindly do	]H?T
kindly pay	KMBa
kindly settle	8BaL
kindly settle by	:D^H
kirchensteuer	bBI5
kit	]74T
kita	V7PQ
kita gebühr	TB[9
kitchen	=>?h
kittiwake	?KKd
kl	:DBm
klaar	B3]P
klaar _ de	BC?b
klaar op	AICa
klacht	@EQU
klant	&L^[
klant #	AAAg
klanten	:DdG
klanten met	?HaO
klantnr	?@Ag
klantnr #	ADCc
klantnummer	7?Dg
klarna	<>x%
klasse	>=Ai
klavier	@BGc
klein	<;@j
kleine	B@Cc
kleingartenverein	BADc
kliko	WL_6
klinikum	B?Bb
klm	<JCa
klm #	<JCa
klopt	I@QV
klus	>s46
km	;A<q
km #	FGGa
km _ #	CCFf
km h	FHDc
knippen	[?AR
knock	X>>V
know	M<3i
koffie	>C=h
komen	8]4b
komen _ vervallen	>eG8
komen te	>eG8
komen te vervallen	>eG8
kommt	KP8_
komt	%VaJ
komt _ #	:<;j
komt _ de	<<dG
komt _ vervallen	HbD=
komt in	B@e<
komt in de	EBb>
komt nog	D^_/
komt te	HbD=
komt te vervallen	HbD=
komt voor	:Je@
kon	3<fL
kon _ #	;EW]
kon niet	=Ae<
konden	6GdM
konden _ bedrag	BId>
konden dit	DLbE
konden dit bedrag	DLbE
konijn	>;@h
konnte	7;cH
konnte _ #	CGe:
konnte _ belastet	BJf6
konnte am	CGe:
konnte am #	CGe:
konnte nicht	;=WS
konnte nicht belastet	BJf6
konnten	4;p<
konnten _ keinen	8>m5
konnten wir	@?cG
kontant	]BZ1
konten	bHC:
konto	h;LB
konto #	f@D=
konto _ #	LA:_
konto _ an	>L:f
konto _ bitte	aFEE
konto _ der	gMDL
konto _ eltern	bIB<
konto _ gedeckt	<LcE
konto _ nicht	&>aS
konto _ werden	AKGa
konto ab	XDU>
konto abbuchen	4Hd[
konto abgebucht	gGE7
konto am	CK7a
konto am #	CK7a
konto at	kIE3
konto at #	kIE3
konto aus	>B_M
konto bei	bFIA
konto bei der	gMDL
konto de	hIJ:
konto de #	hIJ:
konto der	SH^8
konto eingezogen	UG@Z
konto erloschen	;Ck/
konto ist	T9PN
konto ist ausgeglichen	iF59
konto ist nicht	&>aS
konto nicht	/BZ^
konto nicht ausgeglichen	3GSa
konto wird	eMF:
konto zahlbar	>L:f
konto zahlbar an	>L:f
kontoauszug	6<Sa
kontoführungsentgelt	aLFA
kontoführungsentgelt #	aLFA
kontoinhaber	GIl3
kontonummer	FLaG
kontostand	;ACd
kontostand #	;ACd
koos	<Ck8
koper	=AOY
kopie	CbY2
kopie _ betalen	9l9;
kopie _ de	>3q5
kopie _ deze	GId<
kopie _ een	HDg4
kopie _ eigen	Jc=B
kopie _ ihre	8YWF
kopie _ noch	ECe:
kopie _ uw	6mL3
kopie der	C<j;
kopie für	4PNY
kopie für ihre	8YWF
kopie niet	9l9;
kopie niet betalen	9l9;
kopie van	4#}A
kopie van de	>3r/
kopie van deze	GId<
kopie van een	HDg4
kopie voor	7u.>
kopie voor eigen	Jc=B
kopie voor uw	7o4B
kopiefactuur	?2x*
kopiefactuur nog	CFk5
kopiefactuur origineel	II_?
kopiergeld	@CDf
korrekturrechnung	>+s2
korrigierte	8Hk1
korrigierte fassung	9Ne4
korrigierte rechnung	FBaE
kort	"Wi;
kort #	@jD0
kort # %	@jD0
kort :	YI4c
kort _ %	@jD0
kort _ maand	@LdA
kort _ zero	1's;
kort per	@LdA
kort per maand	@LdA
kort ¤	1's;
kort ¤ zero	1's;
kost	26ZS
kost _ #	?FRU
kosteloo	2qH0
kosteloo annuleren	J@WM
kosteloo geannuleerd	Id:B
kosten #	:C_G
kosten _ de	b;Q4
kosten _ die	^=7W
kosten _ het	;;Ga
kosten _ ihre	]AQ-
kosten _ incasso	AJaA
kosten _ reken	]V;?
kosten _ verfahren	Z?V3
kosten _ von	WIU<
kosten _ voor	7=m5
kosten _ ¤	@@:i
kosten daarvan	?<7h
kosten des	^?S1
kosten des verfahren	Z?V3
kosten mislukte	AJaA
kosten mislukte incasso	AJaA
kosten niet	J.dU
kosten te	KJ@_
kosten trägt	P?a2
kosten trägt ihre	TIS;
kosten van	84WY
kosten van het	;;Ga
kosten voor	j9D1
kosten voor de	Z?W8
kosten werden	AAh0
kosten werden von	WIU<
kosten zijn	H[U>
kosten zijn voor	<Ee>
kosten übernimmt	e<I3
kosten übernimmt ihre	aCO5
kostenberechnung	;c4F
kostenlo	?_P=
kostennote	Y9ER
kostenrechnung	:55k
kostenstelle	411q
kostenträger	p212
kostenträger :	p212
kostenvoranschlag	4kZ+
kostenvoranschlag _ rechnung	Ic>G
kostenvoranschlag keine	Ic>G
kostenvoranschlag keine rechnung	Ic>G
kostenübernahme	K<c3
kostenübernahme durch	5CgA
kostet	>@7k
kowalchuk	B<Bc
kr	K=8a
kr #	WC;Q
kr # #	=FFb
kr _ #	8EGg
kr by	AMOa
kr by #	AMOa
kraamzorg	G@G_
kraftfahrzeugsteuer	P>XS
krankenhau	?FTT
krankenkasse	K*UY
krankenkasse _ den	YNR>
krankenkasse _ für	d?>G
krankenkasse _ übernommen	5Dp-
krankenkasse abgerechnet	QCa@
krankenkasse bezahlt	aEBI
krankenkasse ein	?FZO
krankenkasse erstattet	GGcA
krankenkasse nicht	;AKa
krankenkasse nicht übernommen	BGi2
krankenkasse zahlt	_LL7
krankenversicherung	A=RV
kratten	ELKa
kredietkaart	c-c6
kredietkaart #	E4g=
kredit	GCeE
kreditinstitut	0Am2
kreditkarte	e6a-
kreditkarte #	g?W1
kreditkarte # abgelehnt	>H_D
kreditkarte # wurde	UE[<
kreditkarte _ #	^FM@
kreditkarte _ abgelehnt	>H_D
kreditkarte _ am	REZ=
kreditkarte _ nicht	GKa<
kreditkarte _ paypal	>Kf8
kreditkarte _ wurde	UE[<
kreditkarte _ xxxx	VBS=
kreditkarte abgelehnt	8FbE
kreditkarte belastet	hG7G
kreditkarte ist	PDU:
kreditkarte konnte	GKa<
kreditkarte konnte nicht	GKa<
kreditkarte mit	WHT@
kreditkarte oder	>Kf8
kreditkarte oder paypal	>Kf8
kreditkarte visa	VBS=
kreditkarte visa xxxx	VBS=
kregen	:DaM
krijgen	DfAI
krijgt	aIQ>
krijgt _ #	]EV;
krijgt _ een	MO@a
krijgt _ geen	^?V4
krijgt _ kwijtscheld	B_J<
krijgt _ nieuwe	Aa>N
krijgt _ ons	>MFa
krijgt _ terug	=BaJ
krijgt _ zelf	>McE
krijgt deze	d>@D
krijgt dit	c9EE
krijgt een	?ZPP
krijgt een nieuwe	Aa>N
krijgt geen	@>SW
krijgt u	D>i=
krijgt u een	MO@a
krijgt u geld	MOa?
krijgt u terug	=BaJ
krijgt u zelf	>McE
krijgt van	>MFa
krijgt van ons	>MFa
krijgt ¤	aJF=
krijgt ¤ #	aJF=
kroon	P=@Y
ksh	/71|
ksh #	8C6v
ksh # :	=OOc
ksh _ :	=OOc
kulanz	*pP%
kulanz _ berechnung	IcA;
kulanz erlassen	Id<D
kulanz ohne	IcA;
kulanz ohne berechnung	IcA;
kunde	;;X]
kunde #	?B@h
kunden	);nI
kunden _ bankeinzug	>Ee:
kundenkonto	Z<RG
kundenkonto _ #	>GCe
kundenkonto ist	]Aa4
kundennr	>@Fb
kundennr #	>@Fb
kundennummer	9<Ja
kundennummer #	:FHi
kundennummer bei	HJAa
kundenportal	9Mh8
kunnen	6:N^
kunt	:XYF
kunt _ betalen	NNa?
kunt _ binnen	ONa@
kunt _ de	A9aJ
kunt _ deze	FCn9
kunt _ geen	Kd@;
kunt _ weggooien	EeJ2
kunt deze	C]S5
kunt ook	ADc=
kunt u binnen	ONa@
kunt u de	K=RT
kunt u deze	FCn9
kunt u geen	Kd@;
kunt u weggooien	HWV9
kurs	N3US
kurs _ bezahlt	PJ[:
kurs _ dein	VHQ;
kurs ist	PJ[:
kurs ist bezahlt	PJ[:
kurs zahlt	VHQ;
kurs zahlt dein	VHQ;
kursbeginn	F@ZQ
kursgebühr	SIe4
kurtaxe	FGJa
kv	=9<j
kv _ #	E?Bf
kva	E>Ec
kvg	B@8h
kvk	:;=n
kvk #	?FEd
kw	?C@j
kw #	EGGa
kwam _ laat	DHb?
kwam te	DHb?
kwam te laat	DHb?
kwartaal	K=]G
kwartaal is	YCT6
kwh	:B;v
kwh :	GJDa
kwh : #	GJDa
kwh _ #	GJDa
kwh teruggeleverd	FJaB
kwh used	LI9d
kwijt	/lF3
kwijtgescholden	:~U"
kwijtgescholden _ hoeft	[BS?
kwijtgescholden u	[BS?
kwijtgescholden u hoeft	[BS?
kwijtscheld	"cm&
kwijtscheld _ afgewezen	I<bA
kwijtscheld _ de	CaO<
kwijtscheld _ het	F1m;
kwijtscheld _ u	IV@a
kwijtscheld _ voor	6m63
kwijtscheld afgewezen	A/n4
kwijtscheld is	FP^9
kwijtscheld is afgewezen	I<bA
kwijtscheld u	@Wc7
kwijtscheld van	CaO<
kwijtscheld van de	CaO<
kwijtscheld verleend	*z<3
kwitantie	N?a@
kx	DFIa
kx #	DFIa
käufer	VEU=
können _ der	IHb=
können _ leider	O=i4
können _ steuerlich	F>QU
können sie	Sa8M
können sie steuerlich	F>QU
können wir	D1eJ
können wir leider	O=i4
küche	>AFe
kümmern	XIS=
kündigen	;6Dg
kündigen _ den	GC?b
kündigen wir	A@:h
kündigung	J4Ai
kündigung _ unbezahlter	KAaB
kündigung _ wir	@EPV
kündigung _ zahlungsrückstand	HCd<
kündigung wegen	F<h9
kündigung wegen unbezahlter	KAaB
kündigung wegen zahlungsrückstand	HCd<
künftig	9F^R
künftig bequem	>Hg3
künftig den	FLa>
künftige	OMZ:
kč	9EJk
l	9W5a
l #	4dDH
l # #	8_3G
l _ #	5]4K
l'abbonamento	X=QJ
l'abbonamento _ è	?FTU
l'abbonamento si è	?FTU
l'abonnement	W;a?
l'acconto	/9eE
l'acconto _ #	6Gi9
l'acompte	;Hd@
l'acompte versé	@Id=
l'action	@Dn3
l'addebito	G@q-
l'addebito _ #	COm5
l'addebito _ conto	ACaI
l'addebito _ insoluto	aGM=
l'addebito _ non	>NeA
l'addebito _ sul	6JiD
l'addebito _ suo	9Jl@
l'addebito _ ¤	WGX9
l'addebito automatico	7Ll;
l'addebito del	DLg7
l'addebito del #	IOh8
l'addebito della	<JXS
l'addebito di ¤	WGX9
l'addebito diretto	.Ex2
l'addebito diretto sul	:KfE
l'addebito non	cLA:
l'addebito sul	8Hl;
l'addebito sul suo	7KoA
l'addebito tornato	aGM=
l'addebito tornato insoluto	aGM=
l'addizionale	OI]@
l'administration	Ha[:
l'agence	VBZ?
l'agrafer	ILAc
l'aide	L<]H
l'aide _ logement	=FZR
l'aide au	=FZR
l'aide au logement	=FZR
l'altra	1@q0
l'altra metà	:Ej4
l'amende minorée	EHn2
l'amministratore	[;8W
l'an	W?7^
l'anno	aJT<
l'app	9EVV
l'app io	>M_I
l'apparecchio	WEV8
l'apparecchio _ giulia	WEV8
l'apparecchio di	WEV8
l'apparecchio di giulia	WEV8
l'arrivée	QHX>
l'artisan	^>c2
l'assemblée	FDDa
l'assemblée générale	FDEa
l'assicurazione	P:]E
l'assicurazione _ rimborsa	8FU]
l'assicurazione _ rimborsato	XEV:
l'assicurazione copre	GOaB
l'assicurazione ha	VEX:
l'assicurazione ha rimborsato	XEV:
l'association	G_@C
l'assurance	F;WS
l'assurance maladie	HFbD
l'assureur	Q?GQ
l'assuré	7Dq4
l'atelier	FGAa
l'attendon	BMc>
l'attente	@MZP
l'attestation	<EeH
l'auto	eL>>
l'autorizzazione	YKL?
l'avance :	LKi7
l'avance _ facturée	JFa>
l'avance est facturée	JFa>
l'avis	<S:b
l'avis :	CKCc
l'avis : #	CKCc
l'avis _ #	CKCc
l'avis est	GX<[
l'avoir _ #	9WJN
l'avviso	>YPK
l'azienda	dWD0
l'eau	3a<^
l'employeur	o4=0
l'enfant	DLAb
l'entrée	[G?T
l'envoi	<IDf
l'esecuzione	@ESV
l'esenzione	@iG0
l'esenzione _ ticket	G[Q9
l'est	BK;g
l'est pas	BK;g
l'expert	XC]:
l'expédition	aE<B
l'hiver	>J?a
l'hébergement	VHW>
l'hébergement _ mme	VHW>
l'hébergement de	VHW>
l'hébergement de mme	VHW>
l'hôpital	eFF?
l'ignorer	CQa7
l'importo	TLa+
l'importo _ addebitato	aKCG
l'importo _ cui	XHR>
l'importo _ da	>NdD
l'importo _ già	OFW@
l'importo _ il	KK9h
l'importo _ stato	hC6I
l'importo _ ¤	aM@I
l'importo della	X>Z?
l'importo di	bFJ<
l'importo di cui	XHR>
l'importo di ¤	aM@I
l'importo entro	KK:f
l'importo non	5Cn9
l'importo è	]@L=
l'importo è già	OFW@
l'importo è stato	hC6I
l'imposta	S@b6
l'imposta è	?Bf8
l'impôt	OFa4
l'impôt _ à	OFa4
l'impôt restant	OFa4
l'impôt restant à	OFa4
l'incasso	6?Na
l'indemnité	BWY<
l'indemnité forfaitaire	BWY<
l'infraction	;<Ja
l'inps	_C?N
l'intera	[?=W
l'interno	CaD?
l'intero	_AO:
l'intero _ è	EE_=
l'intero debito	BEa=
l'intero debito è	BEa=
l'intero importo	eH?G
l'intégralité	dC7L
l'intégralité _ cette	eE><
l'intégralité de	eE><
l'intégralité de cette	eE><
l'obbligo	LK^?
l'obbligo di	LK^?
l'obligation	KFc<
l'obligation de	KFc<
l'ordre	M;SP
l'ordre _ la	EN:e
l'ordre _ trésor	3DNX
l'ordre de	4BYM
l'ordre de la	EN:e
l'ordre du	3DLa
l'ordre du trésor	3DNX
l'original	4aZ@
l'original _ resté	;=]O
l'original est	;dE?
l'original étant	;>ZS
l'original étant resté	;>ZS
l'originale	<Sg-
l'originale _ stato	>:k5
l'originale è	>:k5
l'originale è stato	>:k5
l'ufficio	<<XR
l'ultima	cY6@
l'université	[CR8
l'urssaf	WDU=
l'utilizzo	PJW<
l'utilizzo _ buono	PJW<
l'utilizzo del	PJW<
l'utilizzo del buono	PJW<
l'échéance	oH/G
l'échéance :	FI=c
l'échéance _ le	YM[<
l'échéance _ somme	[KV>
l'échéance la	[KV>
l'échéance la somme	[KV>
l'électricité	:<?i
l'élève	W8LW
l'énergie	EFBa
l'établissement	=>l3
l'état	_>@K
l'étude	S=Ea
la #	5Df=
la # #	:4k:
la _ #	,h_9
la _ ;	U0l*
la _ ?	5CRa
la _ a	0ZQZ
la _ abona	^;Y.
la _ adverse	[=PG
la _ al	X;QL
la _ alla	]HJ6
la _ annuelle	ZER9
la _ ante	CH8k
la _ anterior	,9x>
la _ antigua	;NgD
la _ arrive	?g>8
la _ assicurazione	a@7W
la _ associativa	aIBD
la _ así	DCfB
la _ au	=UWG
la _ banca	jD;G
la _ bancaria	;D[O
la _ carta	=DM]
la _ casa	aLH@
la _ che	aEI=
la _ ci	D;?g
la _ come	aG;P
la _ completa	[JQ=
la _ con	X[=L
la _ condominiale	aN>J
la _ cubre	5CcP
la _ da	E8YX
la _ dalla	]BU;
la _ dell'idraulico	>Di6
la _ della	B=Ka
la _ delle	==aK
la _ des	LT=a
la _ devient	@:R[
la _ directamente	fI<A
la _ directiva	;W]3
la _ domiciliada	GKb@
la _ e	3@kE
la _ el	lET1
la _ electrónica	><Dd
la _ emisora	EE<d
la _ en	AQe;
la _ energia	HE@_
la _ es	J@]M
la _ este	aRF6
la _ et	VZ?H
la _ f	EQ<W
la _ fa	IaK>
la _ factura	9LhH
la _ fattura	:_R@
la _ fija	VKV@
la _ foncière	CKaC
la _ fue	]]@9
la _ grati	IFj7
la _ guardada	a@K9
la _ haga	=XUF
la _ il	a:CK
la _ in	RF[4
la _ judicial	[G;U
la _ junta	?HDc
la _ jurídica	EDb>
la _ la	Z3XG
la _ le	F@f@
la _ lettera	=ZKN
la _ lo	fE3O
la _ límite	KNc<
la _ malati	ZI>Y
la _ merci	L:a=
la _ mitad	BIa?
la _ n	<eT3
la _ n'a	JJb=
la _ n'est	9VaC
la _ ne	98T]
la _ no	:Qv"
la _ non	CYW@
la _ o	CK9e
la _ paga	i<C)
la _ pagada	3IkB
la _ para	:;V[
la _ parte	?IUT
la _ partirà	GKaH
la _ pas	AI<a
la _ pendiente	8a_3
la _ per	I_(]
la _ periódica	8Ak<
la _ posizione	W:]>
la _ pour	;U:e
la _ precedente	5JhH
la _ prend	gE:D
la _ prima	DGBa
la _ précédente	,<z5
la _ présentée	cK>>
la _ pure	FaC?
la _ può	FId=
la _ pública	Y^<;
la _ qr	9BUU
la _ que	^;=W
la _ quedará	@KbI
la _ qui	M@KX
la _ quietanzata	<IdC
la _ r	<cGL
la _ rata	Q@ZE
la _ regalo	RA_*
la _ registrata	G=fB
la _ resta	02iJ
la _ restant	LFc>
la _ reste	2@bI
la _ richiesta	7aEK
la _ risulta	i=@3
la _ règle	eKC9
la _ sans	l;3E
la _ santé	HGa@
la _ scuola	XKU7
la _ se	a<FP
la _ será	AEc?
la _ si	FI?b
la _ sigue	;?o7
la _ siguiente	>?UT
la _ sin	D?o2
la _ sociale	XAV>
la _ solde	_B?M
la _ structurée	ELf:
la _ su	]A8Y
la _ suivante	D@aM
la _ sulla	@EVT
la _ sur	R<UR
la _ usted	8KbI
la _ va	P4VR
la _ verrà	^;LD
la _ versée	VG_9
la _ via	AX>X
la _ viene	mC0C
la _ votre	NIj,
la _ y	SV=Y
la _ ya	P<QP
la _ è	caA0
la _ íntegra	fH;;
la administración	aD<M
la anterior	C9o3
la anulación	GGeC
la anulación de	GGeC
la app	@E=e
la art	YCZ2
la aseguradora	Z>>S
la aseguradora del	TFX8
la aseguradora el	hHE9
la asistencia	:Ya7
la asistencia jurídica	EDb>
la avería	EKa<
la ayuda	:AZQ
la baja	H=VR
la banca	W?g"
la banca a	AId;
la banca ha	XFV=
la banda	X<W7
la banque	GF:e
la bici	>B9j
la boleta	=cO5
la boleta del	=cO5
la bolletta	YOW3
la bolletta :	bM>N
la bolletta di	PIa;
la bolletta non	FEf9
la bolletta resta	GJaC
la bolletta è	aS<?
la bonne	;ba,
la bonne arrive	?g>8
la butti	6aV9
la caf	L@g4
la caisse	]>?P
la cantidad	R>NS
la cantidad arriba	VBU?
la cantine est	bF>I
la caparra	S?f5
la carrozzeria	[DQ8
la carrozzeria la	UIV=
la carta	O5aH
la carta di	=JaG
la carta registrata	G=fB
la carte	V;NM
la carte #	WJT?
la carte présentée	cK>>
la carte que	P>YA
la cartella	Gf?3
la casa	2o47
la cassa	^C8[
la cassa malati	ZI>Y
la caution	9Gk=
la cauzione	DBj5
la cauzione non	HEc=
la charge	OD^:
la charge de	BIe8
la clinica	aFAF
la clínica	aJB@
la cnesst	e9R,
la cobertura	5?Ih
la cobro	H[?T
la colegiatura	^G8Q
la comisión	BaP>
la commission	Ca@@
la commissione	C^N7
la commune	XbR)
la communication	EKcA
la communication structurée	ELf:
la compagnia	i9<;
la compagnia di	WEU;
la compagnie	FS?Y
la compañía	gCE<
la complémentaire	HGa@
la complémentaire santé	HGa@
la compra	LIa?
la comunidad de	gE?6
la comunidad ya	cHD;
la condonación	D<d=
la condonación de	D<d=
la consegna	JMc=
la consejería	a:O7
la consejería abona	ZGQ<
la consignation	bBI7
la consommation	f9N5
la consulta	aBGC
la contestation	CAj6
la copia	REZ<
la copia della	EHc>
la cotisation n'est	>[Y?
la couleur	]CS9
la coupe	]CS9
la créance	>ZHM
la créance est	@_IF
la cuenta	Y3CX
la cuenta :	2Gj?
la cuenta del	;ICd
la cuenta es	GM@]
la cuenta que	aK>J
la cuota	[<]7
la cuota #	@JcD
la cuota domiciliada	GKb@
la cuota fija	VKV@
la cuota por	>LcE
la cuota se	bL?C
la date	?EaL
la de	=KZU
la declaración	J^Q+
la delega	<NIa
la demande	?=WP
la dependencia	>HSV
la derrama	_;T<
la derrama de	R?RK
la derrama del	YHa>
la detrazione	99SV
la deuda	7r7F
la devolución	Z=BV
la devolución de	XHS=
la dichiarazione	<M]M
la differenza	<Lj4
la différence	:@m6
la ditta	j@:1
la domiciliación	/@~/
la domiciliation	8FiL
la domiciliazione	J?h1
la domiciliazione bancaria	=GUS
la domiciliazione e	DHk5
la domiciliazione non	FMaB
la domiciliazione partirà	GKaH
la domiciliazione è	Z@R?
la douane	HbA@
la décision	ACj7
la empresa	Z4X8
la empresa paga	AOaJ
la entidad	71eJ
la entrega	THZ8
la entrega de	THZ8
la escuela	]H?H
la espera	ALd;
la factura #	=[_&
la factura :	a?F:
la factura a	=s:'
la factura anterior	2BpD
la factura de	aA8O
la factura en	ELj8
la factura n	Id>=
la factura que	FCc?
la factura siguiente	C@UQ
la facture	CKaC
la facture #	G[@R
la facture :	R:>a
la facture est	Y@PD
la facture f	HJ@[
la facture fa	J[L>
la facture n	=dR/
la facture précédente	,<z5
la facture restant	LFc>
la facture reste	ALg=
la falta	GIaE
la falta de	GIaE
la famiglia	]C<U
la famiglia non	]C<U
la familia	SOT5
la famille	+EaQ
la fattura	IZS?
la fattura e	BIbF
la fattura n	FNa=
la fattura precedente	5JhH
la fattura quietanzata	<IdC
la fattura risulta	c=G4
la fecha límite	KNc<
la federación	WEP>
la federazione	XFR:
la fianza	g:U0
la fianza :	[EM=
la fianza no	H?l5
la fianza que	aKBB
la fiducia	DE0g
la finca	a=4^
la fornitura	BHAc
la franchigia	0Js4
la franchigia di	AMc>
la franchise	2HQ^
la franchise de	9No0
la franquicia	>NdC
la franquicia de	>NdC
la garantie est	LE@a
la gita	UU<Q
la gita a	aY@8
la inscripción	ESX<
la invitiamo	DFAb
la invitiamo a	DECa
la junta directiva	;W]3
la ley	FD<e
la licence de	aLBE
la licencia	WEP?
la licenza	[KU6
la liquidación	1ZcA
la livraison	@LbC
la llave	@ABa
la luz	7EXY
la línea	Z?RG
la línea de	>Ed@
la mairie	bAR7
la maison	?]?Q
la majoration	?aH8
la mano	=CaI
la materia	HE@_
la materia energia	HE@_
la matrícula	a>V=
la matrícula en	GOh6
la mañana	HC?a
la mensa	Y@Z.
la mensa di	YAR6
la mensilità	aH@F
la mensualidad	bFF8
la mensualisation	7Ik6
la mercancía	Q9H[
la minuta	LI]@
la mitad	==t/
la mitad del	6An6
la moitié	,9s8
la moitié de	?IcC
la mora	;7o>
la multa	K_N<
la multa resta	@=i6
la multa è	XY?C
la mutua	j<S(
la mutua no	@Fb@
la mutuelle	S?FS
la n	CFr1
la n #	GDo3
la nonna	WEV8
la nostra	:cCI
la nostra fattura	D]=S
la nostra lettera	?aQ<
la note	L]?W
la notification	I@ZM
la nueva	=Hi7
la nómina	_EP9
la obra	OG]8
la oferta	LJa?
la oficina	8AaQ
la orden	EGk5
la ortodoncia	SGX@
la otra	EGaD
la otra mitad	BIa?
la paga	gC>F
la paga la	bM?B
la paga su	cL>A
la paghi	:IfB
la paghiamo	UIV=
la paghiamo noi	UIV=
la pague	Cf;G
la paie	eE?>
la part	MMd<
la parte	?Dp4
la participación	aFI<
la participación en	aFI<
la partie	[=PG
la partie adverse	[=PG
la pensión	oB>0
la permanencia	DEDe
la polizza di	jF=1
la polizza qr	9BUU
la polizza è	F^>U
la porti	=Df:
la poste	?L8i
la potenza	MNAa
la pratica	:d=L
la precedente	;/s5
la preghiamo	?S[E
la preghiamo di	?S[E
la première	PC8d
la prenotazione	E>^I
la presentación de	HHaA
la presente	/_AX
la presente fattura	>Xa4
la prestación	DFb<
la prima	aLP<
la prima anual	ZGa7
la prima en	GLi8
la prime	2>YR
la primera	RB>_
la prise	<Jg=
la prise en	<Jg=
la prochaine	JGaA
la prochaine facture	=HdD
la proforma	8<n4
la prossima	[B3a
la provision versée	VG_9
la prueba	IFj7
la prueba grati	IFj7
la précédente	>8q0
la présente	RP=^
la présente facture	_[7S
la próxima factura	CMaL
la próxima junta	?HDc
la période	?FM^
la póliza	0^TL
la que	fK<<
la quota	XJa"
la quota a	9JeO
la quota associativa	aIBD
la quota di	TTR1
la quota viene	aEAF
la rata condominiale	aN>J
la rata di	JK<^
la rata non	?LVQ
la reclamación	;aN7
la reclamación no	DEa@
la rectificativa	<cGL
la rectificativa r	<cGL
la regularización	]GL;
la regularización es	XIO@
la remise	>P_@
la renta	6a=[
la renta #	F0Gf
la renta de	Fa@I
la rentrée	?FdA
la reserva	C>aX
la restitution	aJJ@
la restitution du	aJJ@
la retta	S4e0
la revoca	>Ge<
la revoca del	>Ge<
la ricevuta	L8XO
la ricevuta del	>Gf;
la richiesta	IY8^
la réception	b?;L
la régularisation	_[E0
la régularisation annuelle	ZER9
la régularisation de	aFF>
la réservation	P>a8
la saisie	aGR8
la sanción	GeU#
la sanción se	bL=J
la scadenza	H@g>
la scaliamo	aJE?
la scaliamo dalla	aJE?
la seconda	K>RS
la sera	ABCc
la señal	]9Y,
la señal que	aDN;
la signature	>K^I
la siguiente	HMbD
la société	YGP4
la sola	CaT=
la somma	dL=E
la somme	F;VR
la somme de	PKX>
la somme reste	?Ff>
la sortie	H[U8
la sospensione	@Af>
la sospensione delle	ABl4
la source	GFa?
la spesa	N@]8
la stessa	8Lg?
la struttura e	=JbH
la sua	P4G[
la sua assicurazione	a@7W
la sua banca	iF:I
la sua carta	>EQW
la sua posizione	W:]>
la sua richiesta	D:Ja
la suite	WCW:
la suite de	_L@G
la suma	HJ?b
la suspension	HK;d
la tari	X5a;
la tarjeta	q==>
la tarjeta guardada	a@K9
la tarjeta que	eHAC
la tarjeta regalo	ZEQ6
la tasa	]XT%
la tasa de	VAa/
la tasa se	7Fj:
la taxe	:=h?
la taxe est	CGaD
la taxe foncière	ELa>
la terza	AE@e
la tienda	B>aS
la titulaire	eHA:
la totalidad	ac4F
la totalité	lL:<
la totalité de	VW;M
la totalité des	hH<<
la totalité du	b<M1
la transferencia	=<]Q
la trattenuta	=Ki<
la trésorerie	KL>a
la tua	S<Ba
la tua scuola	XKU7
la tva	D?eA
la veille	@<h7
la vie	AFf>
la visita	7dU>
la vivienda	YL@V
la vía	WC;X
la web	[K@R
laag	=MP[
laat	(Qn:
laat _ deze	BFf=
laat _ krijgt	MO@a
laat _ ¤	I>d>
laat afgezegd	@;g<
laat dan	JN=b
laat dan krijgt	MO@a
laat geannuleerd	D6k8
laat voor	DHb?
laat voor deze	DHb?
laatst	6IVZ
laatst _ betal	BOf:
laatst ontvangen	7JVY
laatst ontvangen betal	BOf:
laatste _ #	0g1D
laatste _ :	SKi3
laatste aanman	5.YK
laatste maand	HHb?
laatste op	=D>h
laatste op #	>D>g
laatste termijn	aE?C
lab	f?3?
label	>FCb
labor	;=Pb
laboral	]KL>
laboral _ la	]KL>
laboratorio	<;Bi
laboratory	=6<k
labour #	A<>i
lacombe	B@Ab
lacroix	O?QV
lacroix est	VHW>
lads	?@Db
lage	A>@f
lager	D8:f
lago	CCEa
lake	M@D_
lakshmi	=9?e
lamal	;A@d
lambert	:A<j
lamp	=ELd
land	:>:n
landesjustizkasse	A=?g
landkrei	@>?g
landlord	W7a:
landlord _ the	CId>
landlord _ this	fEH7
landlord pays	KI[9
landlord pays this	iJ7B
landlord settl	aG@A
lane	48Za
lang	<>Oa
langer	1ao*
langer _ u	<hH1
laps	:G<o
larch	O?Da
large	A<:i
large print	B>:g
larkmobile	A>Bd
las	=NUX
las # :	EN@b
las _ cuota	M?a<
las _ de	6GIa
las _ del	C_M>
las _ en	9Ek:
las _ fija	XIO@
las _ las	Z<a8
las _ no	gB>8
las _ que	ED;f
las _ se	UI6_
las _ semana	IMaA
las _ y	JYb9
las cita	KKaD
las clas	8:dG
las contribucion	ZKT6
las costa	fGT&
las cuota	G=TV
las cuota de	EK9f
las cuota fija	XIO@
las familia	V8^3
las familia no	gD;;
las molestia	>[9Z
las obra	1T;]
las ocho	HLaF
las ocho semana	IMaA
las tres	P@UA
las tres cuota	P@UA
las última	JMb>
lascia	:fL3
lasciato	U<e5
last # days	NM<d
last _ #	=V_C
last _ :	9K_H
last _ debit	bKa2
last _ for	FKCd
last _ month	IOb?
last _ on	CLCa
last _ receiv	9Lm9
last _ rent	=NeA
last _ so	a_J7
last _ was	5GaM
last _ zero	IKa@
last _ ¤	9E[R
last bill	/?cN
last bill zero	IKa@
last bill ¤	BIi9
last date	@H?j
last date #	CKLd
last direct	aMX9
last direct debit	aMX9
last invoice	;Kg<
last month's	HLg9
last month's debit	VMY?
last month's rent	=NeA
last one	<@RY
last paid	-FdF
last payment receiv	DMq0
last statement	=FMa
last time	_B;L
last year	?G?i
last:!	B1Hn
last:%	II?^
last::	");~
last:;	R<%j
last:?	:5&~
last:a	9Q1f
last:aan	JDAa
last:aandeel	C>Ea
last:aangetekend	CAEa
last:aanman	2+aE
last:aanslag	7VYQ
last:aanslagbiljet	55m4
last:ab	[;GO
last:abandonnée	8u9+
last:abbuchen	4?Sb
last:abbucher	m?:-
last:abbuchungsauftrag	pH09
last:abgebucht	p4M%
last:abgelehnt	",~)
last:abgerechnet	RH<_
last:abgesagt	FEd<
last:abgeschlossen	o8E3
last:abgesetzt	6pO/
last:abgezogen	p.D8
last:ablageexemplar	7p80
last:abona	k@88
last:abonada	R<[8
last:abonar	<?aQ
last:abonnement	5@Ra
last:abono	MX)T
last:abrechnung	;UD]
last:abschläge	8A2m
last:abwasser	ADGb
last:acceptgiro	.<s.
last:accolta	E=TS
last:acconto	??Ba
last:accordée	Hg9<
last:account	DHAe
last:aceptada	mD2=
last:acompte	cH=E
last:acquittée	b,LE
last:actief	3KmD
last:action	=TDZ
last:activo	gJ6J
last:activé	Ad8X
last:actual	9:6m
last:addebitata	d=X(
last:addebitati	IIm1
last:addebitato	AEbE
last:addebito	9cN4
last:added	2C^[
last:adempiere	GBDa
last:adeudo	X1S@
last:adicional	??Oa
last:adjunta	GNdA
last:adjustment	7U)_
last:administrador	@??c
last:administratie	:HQT
last:administratiekosten	EIf>
last:advice	=B<d
last:advocaat	S?C[
last:af	c9:N
last:afgeboekt	Re67
last:afgebroken	1B^R
last:afgegeven	XDT;
last:afgelopen	.EkA
last:afgerekend	^@[-
last:afgesproken	dD?=
last:afgewezen	B*r2
last:aflever	Z?U4
last:afschrijven	@@cM
last:after	C?9f
last:afvalstoffenheff	<@ZT
last:ag	>?>h
last:again	7KI]
last:agency	^;:Z
last:agent	BCBa
last:agenzia	dL;P
last:agosto	S?VI
last:agreement	VD?X
last:agua	=B/m
last:aktiv	h9D5
last:alcantarillado	DFGa
last:alguna	a^9I
last:all	@EEd
last:alle	jE59
last:allegata	7<Aj
last:allegati	TH@X
last:allegato	%@Ne
last:allotment	FDGa
last:alquiler	;CTX
last:alta	A?^I
last:altro	Q^E?
last:alumno	DF9f
last:alway	[E@K
last:am	&8%~
last:amount	7*@u
last:amt	_@?F
last:an	B9Ff
last:angeben	>6SZ
last:angelastet	XI@X
last:angenommen	DCa>
last:angerechnet	=@h8
last:annahmestelle	B?Ea
last:anneli	AIHa
last:anni	88XT
last:anno	EI<c
last:annuleringskosten	@8[X
last:annullamento	G=dB
last:annullata	"uD1
last:annullato	@l8D
last:annulliert	El9=
last:annulé	1[#X
last:annulée	0iI;
last:année	AFAc
last:ans	05Oa
last:ante	A=]N
last:anterior	3*Es
last:anticipé	F@bF
last:antérieur	=70n
last:anual	=FJ_
last:anula	JCb?
last:anulada	1v?&
last:anulado	Au0;
last:anyth	sA;.
last:anzahlung	<D3j
last:aow	bL?J
last:août	SAj4
last:aparte	TZW:
last:app	M>KY
last:appeal	Da9L
last:appli	If=H
last:approv	dJE4
last:apremio	A@ZM
last:april	WN>N
last:aprile	_NV<
last:arbeit	=@Ad
last:arbeitgeber	n@44
last:archiv	@g:;
last:archiviato	CgB9
last:archivio	BaR9
last:archivo	?n<:
last:arrear	:?2m
last:arriv	C>[R
last:arrive	?g>8
last:art	fG8N
last:ascensor	>?=g
last:asegurado	A@aA
last:aseguradora	H;9b
last:assessment	>;_D
last:association	?<;j
last:assuranc	DIAa
last:assurance	C98e
last:assuré	D>Ba
last:atentamente	?<Ag
last:attach	>G;c
last:attendu	CdC;
last:attente	2Cm:
last:attiva	g<L9
last:attivo	^9EI
last:auf	?V[A
last:aufbewahren	?4eH
last:aufgehoben	-|5,
last:aufgerechnet	o793
last:auftrag	E<<h
last:auftraggeber	:G[S
last:august	_P:G
last:aus	D,eM
last:ausgebucht	<h=;
last:ausgeführt	WP?S
last:ausgeglichen	r,L"
last:ausgeschlossen	?JTR
last:auslagen	2>Di
last:auszugleichen	3:a[
last:authority	M94^
last:auto	B=4j
last:automatica	;BWW
last:automatically	0>]a
last:automatico	J;[E
last:automatique	gB(P
last:automatisch	VAV@
last:automático	]>S0
last:autopay	]F[#
last:autorizzata	_9L;
last:autorizzato	7Al4
last:autotutela	DX=T
last:autumn	A@Ae
last:av	>;Ai
last:available	?M[Q
last:avancer	aHCE
last:avant	CF>d
last:avenu	EcA;
last:avenue	Gc@G
last:avis	==0m
last:aviso	*Or1
last:avoir	Jm9"
last:avril	VC?R
last:avv	A@Cc
last:avvenuto	/DnB
last:avviso	/<aa
last:away	9V@Z
last:año	DN=d
last:años	BC2i
last:b	9P9h
last:baan	E]>Q
last:back	7<Ge
last:badge	aI@X
last:baja	@HRX
last:bakker	C?H_
last:balance	B="|
last:balie	:E=i
last:banca	J9XL
last:bancaire	aK@L
last:bancaria	j@N,
last:bancario	c4Q>
last:banco	V"TM
last:bancontact	fBA:
last:bank	I;RY
last:bankeinzug	u3B,
last:bankgebühr	H@QW
last:bankverbindung	CAAc
last:banque	6EWY
last:bar	WR4H
last:barn	CBDa
last:barra	FJ;e
last:base	CBJa
last:basisverzeker	@A@a
last:beachten	D[9Q
last:bedankt	n>/5
last:bedrag	C/ZV
last:before	@A=j
last:begleichen	=@UU
last:beglichen	o2F.
last:beheer	aA9O
last:bei	@1YV
last:beitrag	T:1e
last:beitragsrechnung	>8m3
last:beiträge	D<RV
last:bekend	@Hd?
last:bekommen	a9>E
last:belast	o>25
last:belasten	jI97
last:belastet	z9?(
last:belastingen	@]AJ
last:beleg	CB;e
last:bell	CDBb
last:belmarez	YIQ>
last:below	E7ZQ
last:benefit	E>SZ
last:bent	L=aD
last:berechnen	II@b
last:berechnet	+'jO
last:berechnung	IcA;
last:berekend	=a^)
last:berücksichtigt	8;h9
last:bescheid	8GbE
last:beschouwen	CeAD
last:bestaan	F;^G
last:bestehen	?7l4
last:bestemd	H]M>
last:bestimmt	XX;?
last:betaalbewij	@Le>
last:betaald	]6@Q
last:betaaldatum	=@F_
last:betaalt	i74H
last:betaalverzoek	0Ya,
last:betaalwijze	T<8W
last:betalingsachterstand	=;L]
last:betrachten	H[>V
last:betrag	13Re
last:bezahlen	>YYE
last:bezahlt	X55V
last:bezwaar	Fh>5
last:beëindigd	HA9e
last:bien	CHBa
last:bientôt	CI>a
last:bij	J9NX
last:bijdrage	>=]G
last:bill	K8?k
last:bimestre	8DWd
last:bins	CBFe
last:bis	V@"]
last:bitte	3@UT
last:bitten	8H^J
last:block	EIDa
last:boek	aE;G
last:boeken	3GhO
last:boekhoud	@c?>
last:bolletta	<c[-
last:bollettini	EId9
last:bollettino	?.u.
last:bollo	75Jd
last:bonificación	C:I^
last:bonifici	kC7;
last:bonifico	.9Wa
last:book	X)7X
last:borg	eE7@
last:borrador	;m?3
last:bozen	CBEa
last:bozza	8p;0
last:branch	HDCa
last:brandt	CDCb
last:brief	<?@e
last:brutto	3<[P
last:brömmelkamp	XC@U
last:btw	=4@n
last:buchhaltung	4k16
last:bureau	E5_P
last:busines	h;;@
last:bußgeldstelle	EBBb
last:bv	@>Be
last:by	D*"~
last:bénéficiaire	_D=Z
last:c	O5,r
last:cabinet	PEa:
last:caisse	:[d,
last:caissier	g@-@
last:caja	N2bF
last:cajero	>FVR
last:cake	CCFa
last:callum	FDGa
last:camp	BDEa
last:cancelada	"a=]
last:cancelado	i9,T
last:cancell	1Y9V
last:cancellata	@i9:
last:cancellation	C@NZ
last:canoni	LKa@
last:cantidad	FV@W
last:card	0."~
last:care	375p
last:cargo	+ZFe
last:carico	1<S^
last:carta	WB2b
last:carte	<@SV
last:casa	2s05
last:cash	U7.X
last:cassa	.HSa
last:cat	BDEa
last:cauzionale	Y?U>
last:centre	;CDf
last:cero	Uo"9
last:cerrado	aFa<
last:certificate	YD>N
last:chang	?AaQ
last:change	8;_J
last:charg	'7Wm
last:charge	/-=x
last:check	N=IZ
last:checkout	lMA4
last:cheque	-<kK
last:chf	-25v
last:chiamata	CB:d
last:child	@EGa
last:chiusa	^T4L
last:chiuso	?Y<Y
last:chose	@K[U
last:chèque	M;C_
last:ci	6rE'
last:circulación	HIDa
last:circular	C?<c
last:claim	39WV
last:clas	G<Fc
last:clear	I5QY
last:client	86hJ
last:cliente	:%uF
last:clinic	[95R
last:clos	a^4=
last:close	Y>7[
last:clínica	aH9P
last:clôturé	I?SP
last:co	?=Cd
last:cobertura	?@aA
last:cobra	]b2D
last:cobrada	Q@a0
last:cobrado	m0%<
last:cobranza	P@OU
last:cobrar	;;g5
last:cobro	/^V@
last:coche	PIU6
last:code	<DgB
last:col	A?Cf
last:colaboradora	?<aF
last:colle	@B?c
last:collect	V9:]
last:collection	W:-a
last:collector	FDFa
last:college	EAAa
last:come	?B_J
last:commande	XA=[
last:commission	Ba?C
last:committee	?PMU
last:commune	Df<=
last:communication	DFJa
last:compagnia	dI:G
last:company	6S?[
last:compensation	f;:=
last:complaint	;NUR
last:completion	7IfA
last:completo	;>Ya
last:comprador	:CK]
last:compresa	W<5Z
last:compreso	G@^J
last:comprobante	5@cG
last:comptabilité	<j?6
last:comptable	JaAD
last:comptant	J<[J
last:compteur	H]8K
last:comptoir	@<fA
last:comunidad	:BW]
last:concept	6r7.
last:concepto	GB=c
last:condominiali	=D@d
last:condominio	WB9Y
last:condonada	3m63
last:condonado	1s-1
last:conductor	PBf6
last:confiance	Q>LS
last:confianza	BE4d
last:conforme	XG=W
last:conguaglio	:JWU
last:conoscenza	m?2<
last:consegna	aAT0
last:consejería	g?4D
last:consulta	RZP/
last:consumido	MIg7
last:consumo	=<8l
last:contabilidad	Bl27
last:contant	n214
last:contanti	f=M6
last:contatore	GHBc
last:conto	a_E9
last:contrat	CIc=
last:contrato	=?=f
last:contratto	=8h<
last:contravention	A8>i
last:contributie	#Hd=
last:contribution	?BTW
last:contribuyente	C;[N
last:controparte	gB=:
last:copia	C:8i
last:copy	Nt/.
last:corona	:A?h
last:correo	JCj2
last:corriente	aD;N
last:corriere	a8]2
last:corso	[>EK
last:corte	BD>d
last:cost	/8/u
last:coste	MaT;
last:così	W^@7
last:council	653x
last:counter	HJa>
last:county	CDEb
last:coupon	=F;g
last:cour	a87]
last:courant	5;Mg
last:courrier	;T[G
last:court	a@9O
last:cover	3=7q
last:cr	:CgC
last:credit	>07o
last:creditcard	MF^<
last:creditfactuur	=i>7
last:crediti	@?aK
last:creditnota	;t".
last:credito	8nOC
last:creditore	@VVK
last:crou	E:f=
last:crèche	a<=M
last:crédit	:bWI
last:crédito	Gr+9
last:ct	?IHa
last:cta	<?Ac
last:cuota	C<XX
last:cupón	?HcH
last:current	DDFa
last:custom	<33o
last:customer	a)DQ
last:cvf	DBIa
last:d	079u
last:d'annulation	=;i;
last:d'avoir	:n30
last:d'essai	Aj=2
last:d'habitude	[I@R
last:d'honorair	X=?^
last:d'imposition	74l6
last:d'imposta	P<g2
last:d'octobre	@EZO
last:d'échantillon	3>8k
last:d'échéance	0.Ua
last:da	C>8i
last:daarna	@E@d
last:dag	?JZO
last:dagen	1CNa
last:dagteken	D@Af
last:dal	<@Bd
last:dank	Y6Y0
last:data	;?Oa
last:date	J7Ci
last:datum	:7X]
last:day	0FAq
last:days	8RIV
last:dd	cBS7
last:de	K=@b
last:debit	j8"^
last:debito	aC9W
last:debt	>;>h
last:dec	1E>u
last:december	U0-]
last:deckung	W@PI
last:declin	%3hJ
last:deduction	5D=j
last:deel	7<Ma
last:del	941s
last:delivery	ND9c
last:dell'assicurato	7C[Q
last:dell'assistito	:IcE
last:dell'inquilino	7Ef<
last:dell'ospite	3Dk9
last:dell'ufficio	>aT;
last:deltour	bCAG
last:delà	FGCa
last:demand	*DYQ
last:demande	>CJ]
last:demandé	Ve;6
last:demeure	8:d>
last:demora	EH=c
last:denegada	.6u/
last:denuncia	FF=b
last:deposit	Y9,c
last:dept	A>Ea
last:description	A>Bf
last:descuento	;KWM
last:desk	&=]U
last:dessou	C5aI
last:dessu	@F?c
last:destinatario	K8a=
last:destroy	DeB7
last:detail	?A?f
last:dette	<_EM
last:deuda	,Tb>
last:devolución	F6)u
last:devuelto	3%[V
last:deze	GAc>
last:dezember	CBLa
last:dgn	dKI:
last:dh	<C?h
last:dic	@HCd
last:dicembre	88<n
last:diciembre	:AGd
last:difference	:>XZ
last:diffida	DDAa
last:différence	A<Na
last:digital	JLd<
last:direct	b?J@
last:directement	jG<<
last:directly	r@03
last:direkt	eM7I
last:diretto	X49P
last:discapacidad	E[S>
last:disguido	Hb>@
last:disponible	IL5d
last:disposal	CAFb
last:disregard	Ai2Q
last:dm	A[X?
last:do	C?=g
last:document	9hR0
last:documento	L5WW
last:doganale	IaB@
last:domiciliación	=.7o
last:domiciliada	gKA5
last:domiciliado	|)?"
last:domiciliar	C:j:
last:domiciliata	l2O&
last:domiciliation	W=>Z
last:domicilié	F6cL
last:domiciliër	s?39
last:don't	bI;U
last:done	d?7D
last:donné	8G=g
last:door	@A;g
last:doorgehaald	3x3(
last:dorthin	>AYO
last:dossier	9PB^
last:douane	Ae@B
last:dovuta	2]GQ
last:dovute	JCb?
last:dr	(37}
last:drinkwater	@<[W
last:droit	GDr-
last:dropp	EU?R
last:du	2JaY
last:due	"STX
last:dues	_F?J
last:duplicidad	Ic@B
last:durch	N98Z
last:durchgeführt	aBJ7
last:durée	<?]T
last:débité	>]^9
last:débitée	@8j7
last:déc	ACMd
last:décembre	I;0j
last:déduit	I=UR
last:département	aF>E
last:déplacement	S:D[
last:détruire	Fe?=
last:día	7YCW
last:días	BDbG
last:dû	"*@w
last:e	D6Ld
last:each	/9ZN
last:efectivo	T0[B
last:efecto	=m>:
last:effectuer	eG,L
last:effetto	@h<8
last:eigenaar	V=;a
last:ein	V3IV
last:einbehalten	k@97
last:eindafreken	/2w*
last:eingegangen	N3US
last:eingeht	;:_O
last:eingelangt	=8Ya
last:eingezogen	iDJ,
last:einkommensteuer	D@Eb
last:einschreiben	?>Ae
last:einzahlen	YKT9
last:einzahlungsschein	GZ:b
last:einziehungsauftrag	mE5/
last:einzuzahlen	7XRI
last:einzuziehen	VHW8
last:el	??<d
last:electricity	@@Df
last:electrónica	A=<e
last:elektriciteit	@@>e
last:elektrizitätsabgabe	@>Be
last:elettronico	[A=T
last:eliminata	:k87
last:els	^FY5
last:eltern	@CCb
last:email	DDCc
last:emessa	FT@S
last:emil	A>Ff
last:emisión	AADd
last:emitida	@;Fe
last:employeur	UDQ;
last:empresa	o:&I
last:encaissement	5@n9
last:encaissé	H8bF
last:encaissée	['_5
last:enclos	I@<a
last:endbetrag	:0cS
last:ene	;IJf
last:energie	A>T]
last:energiebelast	@="x
last:energy	><>i
last:enfant	Ha=D
last:enregistré	9=_G
last:enregistrée	iG7E
last:enroll	6BNX
last:ensuite	BKaL
last:entfällt	Hq8)
last:enthalten	Q3WQ
last:entidad	UC>]
last:entnommen	q4,2
last:entrate	:GcL
last:entregada	cD9I
last:entrichten	9AbJ
last:entrichtet	f>6J
last:entro	L8#{
last:envelope	@B?c
last:er	:JNh
last:erfolgt	oI1<
last:erforderlich	aRI0
last:erhalten	_7DI
last:erhoben	Ka.X
last:erlassen	1~0#
last:erledigt	[i/1
last:erloschen	-6o6
last:erreur	Kb?A
last:error	6d-N
last:errore	?Hc6
last:ersetzt	4BbR
last:erstattet	;;^K
last:escrow	YC<Z
last:esigibile	=%~+
last:especial	FL[<
last:esta	>dH7
last:estado	N:5b
last:estimada	G@6l
last:estinto	=aCA
last:eur	6NZS
last:euro	+(_Y
last:even	DD=e
last:examen	@8cC
last:example	99:m
last:exces	AGDb
last:excus	Bi:5
last:executor	A@bB
last:exemption	D@@d
last:exigible	"Qw"
last:expediente	LI=c
last:expir	3@Ob
last:expirée	6<m6
last:extra	EE8h
last:extraction	JEJa
last:f	88+x
last:facsimile	7r6.
last:factura	M;aJ
last:facturado	;CEa
last:facturatie	H^?H
last:facturé	5Y[E
last:facturée	2Jj%
last:factuur	?EcA
last:factuurdatum	TC<Z
last:fahrt	FG=b
last:fam	99=l
last:famiglia	<DcF
last:familia	*Yg2
last:famille	?EWT
last:family	;CWY
last:fattura	C,R]
last:faveur	@9cC
last:favor	g8#l
last:feb	V=6V
last:febbraio	aF@B
last:februar	]G>J
last:februari	h4V7
last:february	S49Y
last:fecha	?BEa
last:fee	H-?n
last:fees	*L/o
last:fehlgeschlagen	':y7
last:fehlt	0:q5
last:festgesetzt	D9]T
last:festgestellt	@AOZ
last:festsetzung	A=Dd
last:feststellen	8CaO
last:fianza	^<6P
last:fidélité	>?De
last:fijo	=7>f
last:file	=MQV
last:fils	9BAg
last:final	3G_X
last:finance	@A=f
last:finanziario	?C@b
last:fine	86Y_
last:firma	;Ad@
last:firme	=Ge<
last:first	8DLa
last:fiscale	H>aL
last:fiscali	;/q<
last:fissa	AA?c
last:fitt	@]:Q
last:flat	D@Ha
last:fois	.BXc
last:folgt	FcD8
last:follow	Ab:L
last:foncière	;ZAN
last:fond	A9f<
last:fondi	A?h8
last:fondo	A;p/
last:for	=CWU
last:forderung	@eM4
last:forderungen	^9S1
last:forderungsmanagement	A?Bd
last:forfait	;@8l
last:forfaitaire	AC=f
last:forgiven	Ag<>
last:form	?FJ[
last:forma	DaP8
last:fornitura	F@Ae
last:forward	<A1m
last:frai	9NEa
last:franchise	V?,i
last:frau	FDHb
last:free	F=8g
last:freigabe	<Cd@
last:friday	@Cl:
last:frist	CF?f
last:from	Q?DR
last:full	iLG<
last:fund	697s
last:future	EIa?
last:fußzeile	H@?a
last:fälligkeit	'>;k
last:fälligkeiten	?CAa
last:fälligkeitstag	fB=;
last:février	f96C
last:g	E>Ab
last:gaan	CKb:
last:gal	FEHa
last:garage	a<;U
last:garantie	HI0g
last:garantiebewij	R<9a
last:garantía	0[E[
last:garanzia	E's'
last:garden	GEHb
last:gardien	B8<g
last:gas	?09r
last:gast	-Dq9
last:gasto	.aSF
last:gate	IH>a
last:gb	AC@d
last:geannuleerd	5v./
last:geboekt	bJG>
last:gebracht	-Zd-
last:gebühr	8T1a
last:gebühren	?@OY
last:gebührenbescheid	?2e@
last:gecrediteerd	8jK3
last:gedeckt	?2bJ
last:geen	o3.?
last:gegenstandslo	5tA>
last:gegeven	@BYN
last:gehaald	a@W4
last:geld	BBa?
last:geltend	>a7V
last:gelukt	U=EV
last:gelöscht	Eg7J
last:gemeente	NI>]
last:genehmigt	h?:<
last:genitori	Z8QH
last:gennaio	c2@L
last:genoegen	D@C_
last:geom	;?Bg
last:gepind	b>Q6
last:gern	GdB=
last:gesamt	85<l
last:geschlossen	>8Q[
last:geschrapt	<t*,
last:geschuldet	=V^9
last:geschäftsbedingungen	A@Cb
last:geseponeerd	<r<-
last:gesetzt	@VCU
last:gesloten	6r/9
last:gestellt	KXR9
last:gestopt	:]8Z
last:gestorneerd	;KW^
last:gestrichen	>d2G
last:getilgt	=B<e
last:geweigerd	"=y=
last:gezahlt	Z>GN
last:geïncasseerd	r-0D
last:geïnd	l?5:
last:giné	_<<D
last:giorni	@BDd
last:girocard	HGe4
last:giugno	X_U1
last:gmbh	Y83O
last:go	BJAc
last:goff	C@Da
last:grace	HG@a
last:gracia	k<4>
last:grant	CFb?
last:grati	Dp15
last:gratuita	@k84
last:gratuito	I@C_
last:groet	<AAf
last:grundsteuer	FGaB
last:grundsteuerbescheid	?]>F
last:grüsse	DBDa
last:grüßen	?E@b
last:gst	BBEc
last:guarantee	=WY;
last:guard	FEFa
last:guardada	a@K9
last:guichet	@Eg<
last:gunsten	EC4l
last:gutgeschrieben	2k8<
last:gutschrift	Fi:*
last:général	]?9I
last:générale	@BDc
last:gültig	@d:J
last:h	DBJa
last:haben	D9dD
last:habitual	aDL<
last:halfjaar	OE@Z
last:hall	7;?m
last:hand	<XWH
last:hasta	>C8j
last:hat	L9^I
last:hauptforderung	@<Fd
last:haus	:aAM
last:heat	BADa
last:hebben	AMHa
last:heeft	;ATY
last:held	0AiD
last:here	CM;a
last:herinner	67]K
last:heur	=5Ag
last:hinfällig	;_T<
last:hinterlegt	DHg8
last:hire	@BFc
last:hnos	@@Bc
last:hoa	BCCa
last:hochachtungsvoll	A?Cd
last:hoekstra	C?Dd
last:hogar	>BaK
last:home	U77a
last:hon	?;?i
last:honorair	(6>q
last:hoofdsom	B?<d
last:hoogachtend	@=Af
last:hora	M>TR
last:hospital	T7=_
last:hour	H57l
last:house	7c1H
last:hr	?@@e
last:hrs	5FDi
last:ht	==Pa
last:huis	.m0>
last:huissier	F?f9
last:huitaine	;Fh9
last:huur	:AaT
last:héritier	;D[T
last:höhe	h84E
last:i	@=Ab
last:iban	T?l3
last:id	Q9@U
last:ideal	aET?
last:igual	A2l;
last:ihnen	<AOa
last:ii	7?Cj
last:il	62&|
last:impagada	2Bj=
last:impagado	,AQZ
last:impago	E<]R
last:impayé	25jA
last:impayée	9=aP
last:imponibile	=;[Y
last:imponible	D@Fb
last:importe	**C~
last:importo	O"1w
last:impossible	4:o2
last:imposte	7AQ^
last:in	.NFg
last:inbegrepen	FFAa
last:inc	=@?g
last:incassata	k,5A
last:incasso	R14d
last:incassobureau	A=c>
last:incassokosten	/1k8
last:incl	;A?j
last:includ	:DO^
last:incluido	FJAa
last:incombe	@?j6
last:indicada	RK[=
last:indicata	9Fi=
last:indicato	cJ?C
last:info	Vb4:
last:informatie	c<7X
last:information	TM5]
last:informativo	aa04
last:informazione	V^??
last:ingebrekestell	D@Bb
last:ingehouden	SL>W
last:ingetrokken	+u82
last:ingezetenen	@>Af
last:ingiuntivo	B>XO
last:ingreso	d5;[
last:inh	B?Bb
last:inkassobüro	GGaA
last:inkl	B>:j
last:inmuebl	?FCa
last:inscripto	DGIa
last:insoluta	3:p4
last:insoluto	.<dQ
last:installment	5H=m
last:instalment	.8]X
last:instead	9aAL
last:insuffisante	0Bo<
last:insuficiente	>B]H
last:insur	@BDa
last:insurance	2>Hh
last:insurer	IOa@
last:interes	>?>h
last:interesado	G@aB
last:interessi	@B;g
last:interest	BB3k
last:internet	?B:i
last:intero	KcS*
last:intervention	:>bS
last:intégral	iDT5
last:intérêt	A@>f
last:invoice	8>aU
last:invorder	9W<_
last:inès	B?Hb
last:io	LK@a
last:irpf	VXD@
last:is	H0_I
last:ist	06X[
last:it	0hGR
last:itself	U?NP
last:iva	2Z.Z
last:j	-<:t
last:ja	j?2G
last:jaar	<<@h
last:jaarafreken	9Ya8
last:jahr	?GNY
last:jahresbeitrag	?G:i
last:jahresbetrag	DF?d
last:jan	@@2l
last:januar	<ADg
last:januari	O61a
last:january	;YKY
last:janvier	]A4U
last:jeter	Ee:>
last:jobcenter	n824
last:joint	G5VS
last:jour	M=VQ
last:juillet	WJX9
last:juin	gCAA
last:juli	WC=R
last:july	b>a)
last:jun	a=8K
last:june	N=XP
last:juni	[YJ;
last:junio	SO@T
last:junior	:CFc
last:juzgado	bFK=
last:k	98Am
last:kaart	I89]
last:kantoor	UHW>
last:kapper	=>Af
last:karte	ND^2
last:kas	XDU>
last:kassa	VB_8
last:kasse	[8IL
last:kassel	EDEa
last:kassenwart	:=aX
last:kassenzeichen	C<Bg
last:kassiert	p@4/
last:kaution	RF:[
last:kd	CFCa
last:keine	j:2H
last:keiner	n=03
last:kenntni	j>5@
last:kg	>@Ej
last:kl	AGHe
last:klant	+W_A
last:klantnummer	?CGa
last:km	BGHa
last:know	E@Ab
last:konto	h=1G
last:kort	6Ao2
last:kosten	/M"q
last:kowalchuk	B=Cb
last:kr	9ADh
last:krankenkasse	[@5]
last:kunden	.?gQ
last:kundennummer	FA<d
last:kva	E>Ec
last:kw	CFDb
last:kwh	=E:r
last:kwijt	2nA0
last:kwijtgescholden	+},(
last:kümmern	VIT>
last:kündigen	C>Bb
last:kč	;FKi
last:l	P02k
last:l'amministratore	I@:b
last:l'année	@GBe
last:l'arrivée	QHX>
last:l'assicurazione	eJ=<
last:l'assureur	?DN^
last:l'assuré	;Eh=
last:l'ignorer	CQa7
last:l'importo	=dR2
last:l'incasso	>AF^
last:l'inscription	^EV6
last:l'échéance	t;27
last:l'état	c@<C
last:la	Da;L
last:labor	@ECc
last:labour	>:Di
last:lambert	FDBa
last:landlord	T@NO
last:lane	CFDc
last:larkmobile	A>Bd
last:last	d@7E
last:lastschrift	k7>1
last:lastschrifteinzug	S4f-
last:lastschriftmandat	:?Ra
last:late	BG@b
last:latest	CJEd
last:lavoro	mA1E
last:le	"#Lw
last:left	V<NN
last:legale	HF<a
last:legali	LK>a
last:lei	,Pu'
last:leihinstrument	@?Ae
last:les	_P6?
last:lesson	:=aW
last:letten	H_@C
last:letter	B;M^
last:lettera	?[MK
last:letting	B?Dc
last:lever	^C=K
last:levy	9CHf
last:library	?,>q
last:licence	G?G_
last:lift	D>Bd
last:ligne	?EK_
last:like	Ba<J
last:limit	G@Ca
last:linde	CCFa
last:lindenhof	ECHa
last:lindqvist	B=Ba
last:line	>C?e
last:link	6?^]
last:liquidación	;.s/
last:liquidada	k<98
last:list	EG:e
last:litr	>HCh
last:liva	JHJa
last:livreur	^BR7
last:llav	4Mn;
last:llc	CDFa
last:llp	@?Cd
last:loan	@B@e
last:locale	CE=a
last:locataire	T@[:
last:lohn	3?YV
last:loon	NHa7
last:lost	GBEa
last:loyer	S>V@
last:ls	v7)1
last:lsv	aGCI
last:ltd	N64j
last:luc	ECGa
last:luce	aD:Q
last:lugano	DCFa
last:luglio	?Ff?
last:lunch	C=Ff
last:luz	FB<d
last:légal	FJCa
last:línea	_?:M
last:m	8>6y
last:maand	@CCe
last:maanden	CG8i
last:maart	W]8D
last:machtig	i9.a
last:madame	BCDb
last:madre	e;9P
last:mag	B6<k
last:maggio	CeE@
last:mahngebühr	780q
last:mahnkosten	;C4l
last:mahnspesen	?C6h
last:mahnung	*&eB
last:mai	eN::
last:mail	9<Na
last:maintenance	BAAb
last:maintenu	='hB
last:maintenue	A:d>
last:mairie	M@LT
last:maison	E_F=
last:maken	V=IV
last:maladie	C@Ac
last:management	CCCa
last:manager	:M<_
last:mancante	<Ai6
last:mandat	.>Nb
last:mandate	gE<;
last:mano	;IVV
last:mar	GEBe
last:march	C8Mb
last:marchetti	ECFa
last:marisol	DBDa
last:marito	UD>U
last:mars	S]:K
last:martedì	GJ@_
last:marzo	S?[H
last:material	@>:k
last:matin	[;8Y
last:matter	?FCa
last:may	[cB6
last:mañana	FA=c
last:mc	BB@b
last:me	FBBc
last:mededel	@E_T
last:medicare	6>Gc
last:medio	@C]Q
last:mee	/AnC
last:meer	>W8c
last:meerpersoon	CDFa
last:mehr	Pl1K
last:mei	aO-E
last:melden	DGBa
last:member	N_-M
last:membership	dV:5
last:memo	Gf@0
last:mensa	=B;f
last:mensualidad	4aT8
last:merce	C?Ce
last:merci	i,:N
last:mes	R<TM
last:mesi	:>1q
last:message	?=7i
last:meter	E><f
last:method	b=/K
last:mevr	>:?i
last:middagtoezicht	DCEa
last:midi	HI=c
last:mieter	NA^6
last:min	2FFp
last:minorée	EB7g
last:mislukt	"9tL
last:mit	<>@g
last:mobile	P4=h
last:mois	Q@PR
last:molestia	AcFP
last:monat	HEAa
last:monatlich	^HR<
last:monsieur	C@Cb
last:montant	'"Tw
last:monteur	@KaC
last:month	NN=a
last:mora	@79l
last:more	@KVS
last:morosità	DCa@
last:mota	VBU?
last:motor	<>Bf
last:motorrijtuigenbelast	;86i
last:mott	XBW2
last:motta	XHR>
last:ms	@CDc
last:much	VF;X
last:muestra	7t7+
last:mulhearne	DAEa
last:municipal	?LBb
last:muster	9s:-
last:musterrechnung	6q6/
last:mutua	a>LC
last:mutual	:EGh
last:mutuelle	H<<a
last:mw	K<=a
last:mwst	@=Bl
last:märz	>CaN
last:même	7@]P
last:mínimo	AG<c
last:móvil	^??N
last:möglich	*3lJ
last:n	%2ci
last:nachgesehen	?h>6
last:nachzahlung	]2.a
last:nada	qR40
last:name	B?@f
last:namur	a79M
last:nee	*>mP
last:need	o1-F
last:nein	+;s:
last:nessuno	dX?C
last:net	BG;f
last:netto	,1]M
last:neu	=@7g
last:niedergeschlagen	?l;4
last:niederschlagswasser	@DHa
last:niente	Ue:8
last:niet	mBI:
last:nietig	4q20
last:night	/8RZ
last:nihil	dv""
last:nil	kBN-
last:ninguno	aY'(
last:no	"%at
last:noch	@FFb
last:noche	GCd:
last:nodig	VO;U
last:nog	>Tk&
last:noi	d>5W
last:noleggio	]FK?
last:nom	CHk5
last:nome	;AeL
last:non	/=~"
last:none	e;H,
last:nord	G@F]
last:nordhorn	EDCa
last:nota	T%jD
last:notanummer	DE@a
last:note	/CXQ
last:noth	|5%2
last:notice	?"T[
last:notifica	CE7h
last:notte	B?7h
last:nov	J>?e
last:november	L@8a
last:noviembre	F<I_
last:now	6=De
last:nr	99:l
last:nsf	ECh4
last:nueva	?S7a
last:nuevo	4:iC
last:nuit	DF@c
last:nul	v;,+
last:nula	5t5+
last:nulfactuur	7p80
last:nulla	{3%:
last:nullo	7r50
last:number	:9T]
last:nummer	>6WX
last:nuovo	Jd;D
last:néant	aFO2
last:nécessaire	jF9<
last:nómina	k2P#
last:nötig	VO?T
last:o	DB@b
last:obermoser	^?CG
last:objet	<n:5
last:obra	8C[[
last:ocmw	lB;1
last:october	OA8a
last:octubre	hI@9
last:of	9C:l
last:off	"ZYN
last:offen	7;Sa
last:offence	BB<c
last:offert	;f<;
last:offerte	=o*5
last:office	.A=x
last:oficina	6=eK
last:oficio	HcAG
last:oktober	b@GG
last:omaggio	8l76
last:ombudsman	MN@a
last:on	k@"T
last:onbetaald	74k=
last:once	IGAb
last:one	8_SD
last:ongeldig	6s7,
last:online	F?Ha
last:only	Sf"H
last:onorario	a<>S
last:ons	hI>B
last:ontlenen	Kd@;
last:ontoereikend	;:k:
last:ontvangen	]8?Q
last:oosterwaard	aH<F
last:op	0)8u
last:opdracht	bCAD
last:opeisbaar	>@YR
last:open	C+^R
last:openstaand	55PZ
last:opgehaald	D>Fb
last:oplever	?KaA
last:opnieuw	:EaQ
last:option	?CCd
last:opzeggen	F?LZ
last:opzegtermijn	[A<L
last:order	a55Q
last:ordinaria	>@?h
last:ordre	aD7E
last:ore	FDIb
last:original	<Q2i
last:ort	L=6e
last:orthodontic	8>Bh
last:other	>CCe
last:otra	Dc<H
last:ottobre	YBX?
last:oui	jH;<
last:out	432v
last:outstand	"4[V
last:ouvert	IEAa
last:over	T9^B
last:overboek	7H[O
last:overdue	+,hC
last:overgemaakt	l@B'
last:overleaf	:;aJ
last:overmaken	K@OT
last:overschrijv	3?NZ
last:overschrijven	a:O-
last:overschrijvingsopdracht	B@Cb
last:owe	+74s
last:owed	=@;f
last:owing	5R<f
last:p	<ABe
last:pac	gD=8
last:pace	GZX7
last:paciente	"NT_
last:paga	TW"^
last:pagada	W4a?
last:pagado	]2T=
last:pagamento	2M^H
last:pagar	BW9g
last:pagare	:bTI
last:pagarla	?i9=
last:pagarlo	/Zh/
last:pagata	^Q>J
last:pagato	XCY7
last:page	BABb
last:pagopa	6GgI
last:paid	H1C^
last:paiement	8NEa
last:papier	?;/l
last:parcella	0.o7
last:parcialmente	KHa?
last:parent	B7S_
last:pari	hC?9
last:park	<BFi
last:parkeerbelast	:"@|
last:part	S67f
last:parte	L:_B
last:pas	>GA_
last:passage	BAAb
last:patiënt	2XJW
last:pauline	iE<5
last:payable	(IWZ
last:payant	IC^@
last:payer	"NFp
last:payeur	[]D<
last:paying	?IeD
last:payment	>DJa
last:paypal	yA,6
last:payroll	UF>T
last:payé	[:4L
last:payée	dA:L
last:paziente	Z2CW
last:penalty	<?Ci
last:pendient	d*M=
last:pendiente	"5[a
last:penney	JKKa
last:penningmeester	6=T]
last:pension	a?AS
last:pensione	fA9>
last:pensión	^=7R
last:period	;@Af
last:periode	A@Bd
last:periodo	)H^L
last:permanente	g60G
last:perrin	CEDa
last:person	EGAa
last:persona	EK=d
last:pervenuto	T;a6
last:phone	CB5k
last:physiotherapy	@>Be
last:piano	7=VY
last:pianol	-?Eq
last:pin	XAU:
last:pintura	F?;d
last:plan	?5aI
last:planilla	g>9;
last:plaza	?=YV
last:plazo	8<Na
last:please	9:<m
last:plinara	DBEa
last:plus	G?<c
last:pm	BGHd
last:point	<FEd
last:poli	E@K[
last:policy	B<ZQ
last:polizza	W=WD
last:port	<A?e
last:porta	09XV
last:portal	3BaO
last:portion	B@8h
last:porto	>AEf
last:pos	[@7N
last:posizione	5<bK
last:post	GG?b
last:posta	@E[O
last:postale	AJn,
last:poste	?Cj4
last:posten	0;_J
last:postma	CAEb
last:power	@<Bg
last:pratica	BU?W
last:praxi	<Hj6
last:precedente	E.G_
last:precetto	EF?d
last:precio	?=<g
last:prelevato	IG]=
last:premie	89Ag
last:premio	JEh5
last:premium	85:m
last:prenotazione	a@P:
last:prepagato	aH@G
last:prescripción	1^@T
last:presente	<9>k
last:prestazione	4<^S
last:previo	<@e>
last:price	696m
last:prima	Ac1U
last:principal	;?@e
last:priv	A>Ca
last:process	@X?Z
last:proforma	2qJ%
last:program	BbP8
last:property	@@@f
last:propietario	DaX8
last:proprietario	J<a:
last:propriétaire	<]AT
last:prova	Gj@0
last:provider	fF;=
last:provision	:>W^
last:pruett	dD>D
last:précédent	@88i
last:précédente	9BR[
last:prélevée	aM?C
last:prélèvement	Q5<[
last:présente	>FaK
last:public	eE(U
last:pueda	KFb9
last:purchas	:>?k
last:purpos	D?^O
last:période	=NG]
last:périscolaire	:l25
last:póliza	W:ML
last:público	F@>c
last:qty	@@Be
last:quartal	8GBi
last:quarter	Q2OY
last:questa	A8u%
last:quietanza	N4g1
last:quietanzata	y:0)
last:quietanzato	p46/
last:quillamar	ZCU@
last:quitt	eBC:
last:quittance	h3QY
last:quitte	[W:<
last:quittung	CDh:
last:quota	1TK[
last:québec	=AEe
last:r	*7?t
last:rag	;;@k
last:rappel	5-aF
last:rata	B5Ca
last:rate	81Li
last:rawcliffe	DD?c
last:ray	BCFb
last:rd	4DFn
last:read	>=Ig
last:ready	?FPZ
last:real	DQ:c
last:rebate	A?;e
last:recargo	<TKQ
last:receipt	W9^E
last:receiv	D;/m
last:recepción	^?LD
last:reception	<?WV
last:rechazada	7=r#
last:rechnung	;MXL
last:rechnungen	;?l5
last:rechnungsbetrag	Y50f
last:rechnungsdatum	TA<Y
last:rechnungsstorno	7r3,
last:rechtsbehelfsbelehrung	B@Cb
last:rechtstreek	eA=@
last:reclamación	[X>?
last:record	HSY>
last:recouvrement	&TZK
last:recoveri	B?Da
last:ref	4>=j
last:refund	@@H_
last:refus	8FR]
last:refuse	<@Af
last:refusé	<.gB
last:refusée	"4z;
last:regalo	@fJ4
last:regard	C;I^
last:register	BD>b
last:registrada	fL;E
last:registrata	_F>G
last:regola	m<?.
last:regolari	FJ?b
last:rehm	h=6A
last:rejeté	/@Qa
last:rejetée	H?d;
last:rekeningen	X8]/
last:relance	5+k9
last:remain	a&RD
last:remboursera	7Lk>
last:remboursé	G<p/
last:remi	AdT1
last:reminder	/8WO
last:remit	aIQ,
last:remittance	ZC[6
last:remov	FW8[
last:render	B]=P
last:renewal	6>Ef
last:rent	V@JR
last:renta	<?aQ
last:rental	9HU[
last:rente	CH9j
last:repartidor	j;>0
last:replac	@A>e
last:request	2>m<
last:requir	]^8E
last:reserva	@6eO
last:reservar	VER;
last:reservefond	C<Bg
last:residuo	9;/l
last:respinta	B:g=
last:responsibility	3>Ck
last:rest	A>Ha
last:resta	>8K^
last:restbetrag	2U(h
last:reste	5DYZ
last:resto	?EaP
last:restzahlung	:A?j
last:retainer	XA2^
last:retard	GC>c
last:retirada	GeB;
last:retirado	7a5I
last:retro	;DP^
last:retta	<8aP
last:return	=Q2g
last:revers	=i0:
last:reverse	7FaQ
last:revient	@MbD
last:revisión	0a<O
last:revocato	09j:
last:rib	HKaC
last:ricevuta	O<;c
last:ricevuto	):gV
last:richiamo	;AX[
last:richiesta	:IST
last:richiesto	Wb?"
last:ricordo	=fB6
last:ricorso	>a6J
last:rid	Y=Z0
last:rien	tA(B
last:rifiutata	08l8
last:rifiutato	%@z@
last:right	a@>S
last:rimborsa	?KWS
last:rioolheff	=ADd
last:riscaldamento	@C<e
last:riscossione	HCBa
last:riscosso	aS-U
last:rise	BGIa
last:risico	S8OP
last:ritirata	<l83
last:riuscito	^AK3
last:road	DCCb
last:roof	DAEb
last:room	CEEa
last:rosario	>@Ad
last:rs	EDHc
last:rubinetto	9BGg
last:run	XH?R
last:règlement	]/f7
last:réception	F<^J
last:réclamé	2a;K
last:réclamée	Fd9?
last:réel	GC@b
last:régler	?VAZ
last:réglé	FB%f
last:réglée	O><W
last:réparation	[@4S
last:réservation	ZHN=
last:résiduell	@EGa
last:rückseite	S<CX
last:rückstand	FCaC
last:s	5BCl
last:sa	ABDa
last:salaire	T>JR
last:salari	aABM
last:saldada	o?04
last:saldare	1;fA
last:saldata	d7N4
last:saldato	cAR2
last:saldo	"%A}
last:saluti	R99^
last:samen	>@Fe
last:sample	?hB7
last:sanción	:aS2
last:sarl	HI4k
last:scadenza	Z60h
last:scaduta	25r0
last:scadute	JEbB
last:scannen	6CXQ
last:schedul	3Lo;
last:scheme	:a?O
last:schlussrechnung	98f;
last:school	4:8r
last:schors	HMc<
last:schreiben	=R;^
last:schrijven	Q=TK
last:schuldig	c67M
last:scolaire	BDBc
last:scolastica	>A@d
last:scolastico	@DXT
last:scout	=EGd
last:sdd	y:@*
last:season	ACBe
last:secretary	B?Cc
last:secretaría	;@eK
last:secrétariat	EDCa
last:section	>>Cb
last:sede	>IdK
last:segreteria	5;Ka
last:segundo	3Fn@
last:seguro	N]1P
last:sein	6>Mg
last:sekretariat	@?^P
last:selbstbeteiligung	[=+a
last:selbstzahler	-/~%
last:semestre	cE=@
last:sempre	W?<T
last:sepa	l?A<
last:separately	66R]
last:september	]]K7
last:septembre	9>iB
last:septiembre	dN;H
last:servic	B<Ac
last:service	+5Mi
last:servicekosten	7U8a
last:servicio	D9WU
last:settl	G>YU
last:settle	HEb<
last:sewer	ECDa
last:sewerage	A@=f
last:share	0ACk
last:short	@IZQ
last:show	G9[T
last:shown	ACm6
last:sie	V>c(
last:siempre	g@>J
last:sig	<:@g
last:sign	JG:e
last:signature	1>9l
last:signer	ALe<
last:signora	?CC_
last:sigue	CC?a
last:siguiente	DBd>
last:simile	>n>3
last:sincerely	AABc
last:sind	8;cJ
last:siniestro	>KRZ
last:sister	EGDa
last:site	;AcN
last:skip	DADc
last:skonto	>E]G
last:slip	:IJ]
last:smc	CGJa
last:smt	CABa
last:so	HGCb
last:social	dA3W
last:sociale	_:=S
last:società	cJ?@
last:sofort	HCb:
last:soin	D@TU
last:soir	ADGd
last:solde	)"1|
last:soldé	f7S6
last:solicitor	<AI^
last:solicitud	V<a2
last:solidaritätszuschlag	B@Dc
last:solito	bHB>
last:sollecito	-2YP
last:solo	a95[
last:sommatie	11g<
last:somme	1L^P
last:son	=A?g
last:sons	DAEb
last:sospesa	<GK]
last:sospeso	a0a/
last:souffrance	BFaG
last:sparen	@GRQ
last:specimen	;o:0
last:spese	N5Ga
last:spesen	BC;f
last:sportello	a?V8
last:spring	=;?j
last:spätesten	?C9i
last:spécimen	6x4)
last:square	_@@G
last:sr	>;>i
last:sra	;8;n
last:srl	Y?8W
last:ssn	aD6K
last:st	O;3i
last:staan	44aP
last:staat	bB5I
last:staff	?DDa
last:stamp	@E_N
last:stampa	I_D=
last:stand	16kF
last:statement	G4Ha
last:statt	?D=e
last:statu	:.0t
last:stay	VB@U
last:std	CBIb
last:steueramt	?>Ah
last:stimata	BGKb
last:stipendio	m</6
last:stopgezet	>KF_
last:stornata	;r72
last:storniert	2~)H
last:storno	Fm2A
last:stornorechnung	Ig@?
last:storten	97n3
last:strada	G>>a
last:straight	^H@H
last:stralciato	Ae3>
last:street	ECGa
last:strom	:D<i
last:stroom	?CFa
last:student	@CWS
last:studio	[d,=
last:stück	EHIa
last:sua	QCW>
last:subito	==cI
last:sue	I^F?
last:suite	Ff5D
last:sum	<<[V
last:summe	75Bk
last:summer	E@Ce
last:supplément	:BYZ
last:supprimée	9p3/
last:sur	8:@i
last:surcharge	>>8h
last:surtaxé	KB>_
last:séjour	8=aV
last:sì	aC3U
last:t	>:?g
last:ta	?BCa
last:tag	6G;j
last:tage	XC,[
last:tagen	XDp+
last:taken	3YQP
last:taller	aF7Y
last:tanguy	TG@X
last:tard	EJ=h
last:tardar	<LEe
last:tarde	@FDc
last:tarifa	Aa<E
last:tariff	ICCd
last:tarjeta	L7c&
last:tassa	H[J>
last:tax	-I*q
last:taxe	C>;i
last:team	D?C_
last:tegen	?H>d
last:tego	[A0a
last:teil	S:MO
last:telepas	m@5>
last:temp	J:aI
last:tenant	BIBb
last:tercero	B>SX
last:term	>>.q
last:termijn	57Xf
last:termijnen	0?Nd
last:termin	9:_N
last:terug	?9dE
last:teruggeboekt	1>o?
last:terugsturen	EEb>
last:tesoriere	6aZ>
last:th	i@3A
last:than	>F@i
last:thank	C;[R
last:that	LE<d
last:them	CD<c
last:themselv	:A^J
last:then	9FIb
last:this	[>Z<
last:ti	WFQ>
last:ticket	d#5V
last:tienda	9<@h
last:tier	<H@e
last:tijd	@LKX
last:tilleul	CH>d
last:time	'-Yb
last:tip	CJe=
last:titular	89Kg
last:tjeerd	MF]=
last:tl	@ILc
last:today	;=jC
last:together	<BDe
last:tom	YA@Q
last:totaal	%03}
last:total	1?Bu
last:totale	+X)a
last:totalidad	g,OD
last:totalité	JfL+
last:tour	C@Cd
last:tout	e=<@
last:tps	@AEd
last:trabajo	Z4TI
last:tracciabile	@DJZ
last:tragen	2>bI
last:train	?a8D
last:traitement	Z==N
last:transfer	?@UV
last:transferencia	7:Lc
last:travaux	>T=Z
last:treasurer	9*Xa
last:treatment	>9?i
last:treviso	A>Be
last:tributi	@C[W
last:trimestre	HA=c
last:trip	@;Dg
last:trotzdem	FI@a
last:trust	N?TS
last:tráfico	@9XX
last:trésorier	3bS=
last:ttc	38@n
last:tuition	1>6s
last:tun	qC6/
last:tvq	?@Cd
last:twice	RR>X
last:ueberweisen	_=]6
last:uhr	MC7^
last:uit	a==[
last:uiterlijk	R?8W
last:uitgevoerd	:]5L
last:uitker	aF_1
last:umseitig	>Ee=
last:unbezahlt	40w)
last:ungültig	7fZ0
last:uniquement	GdI;
last:unit	EDEc
last:unpaid	0.p@
last:uns	V;KP
last:unten	:=dL
last:unterlagen	6i:=
last:unterschrift	]E2Z
last:up	R[0W
last:us	P>:b
last:use	QC=^
last:used	<:.s
last:ust	ABBf
last:usted	F7_K
last:usual	aG:N
last:usuario	>@aG
last:uur	40=x
last:v	V'.i
last:valable	=Va:
last:valeur	KaE?
last:valida	AW^1
last:valido	?cAS
last:validé	II?[
last:valle	FEDb
last:valor	:Z?R
last:value	;[<M
last:valve	>DHe
last:van	5;8l
last:vat	6?@{
last:vecino	K5Aa
last:vehicle	>BaM
last:vence	C>8e
last:vencido	21^Q
last:vencimiento	Q6"z
last:venerdì	GIj6
last:ventanilla	Z7MH
last:veranlassen	gF:@
last:verbrauch	:A?i
last:verbruik	;@@e
last:verde	>AaH
last:vereffend	p631
last:vereffenen	=;k3
last:vereist	BDgD
last:vergo	h@7?
last:vergoedt	>@G]
last:verlangen	C9i;
last:verleend	B^Q8
last:verlopen	6<i@
last:verlängert	:A?h
last:vermelden	GD:e
last:vernichten	=aL5
last:vernietigd	Dj76
last:verrechnet	]5JF
last:verrekend	>@cK
last:versamento	]=KJ
last:versandt	AaY5
last:versare	RS1^
last:versate	a]=6
last:versati	h>(Q
last:versato	P<GX
last:verschil	CKbA
last:verschuldigd	3__6
last:versement	G=M_
last:verser	PXa"
last:versicherer	fFA9
last:versichert	DF@b
last:versicherung	E@=c
last:verso	3?[]
last:verstrekt	?_M<
last:verstuurd	:I_C
last:versé	8A:h
last:vervaldag	98?k
last:vervaldatum	?9)t
last:vervallen	9~>"
last:vervalt	:k"Q
last:verven	aC^6
last:verwacht	>a>I
last:verwarnungsgeld	BCAa
last:verwenden	]N?:
last:verwerkt	?DKZ
last:verzekeraar	%]^M
last:verzendkosten	EB4h
last:verzichtet	Ak36
last:verzonden	Dd7C
last:vets	@>?f
last:via	9X?a
last:vic	ABGc
last:vidange	<FJe
last:virtuale	JH"{
last:visa	aC7M
last:visit	]H(Z
last:visita	25^Z
last:void	4u"2
last:voldaan	n8M"
last:voldoen	;;Pa
last:volgt	:hC6
last:vollständig	n;9/
last:volte	@O<b
last:voor	?A6k
last:voorbeeld	4u5+
last:voorbeeldfactuur	9m;2
last:voorbeeldnota	7r9.
last:voorrijkosten	B=Id
last:voorschot	8@6l
last:vor	]6HO
last:vorauszahlung	@?>f
last:vorauszahlungen	8<2o
last:vorhanden	?FRS
last:vorlegen	ECi5
last:vorliegt	FKh3
last:voucher	;A5j
last:vous	I0ZT
last:vrijdag	CG@a
last:vroom	DCFa
last:vvg	DGAa
last:vóór	GB;g
last:w	<?Ff
last:waarborgsom	Y9JL
last:waarde	>jA5
last:wage	Q7OU
last:waiv	6d@I
last:war	@=;h
last:warn	==9f
last:warrant	HF@^
last:warranty	<p:/
last:waste	FCBb
last:wastewater	ABEb
last:water	5;<v
last:way	9WNQ
last:web	WGa=
last:website	@DWS
last:wechseln	??^I
last:week	9EXQ
last:weg	@h4B
last:weggooien	DfK0
last:wegwerfen	Aj>5
last:weiter	<7aU
last:wel	=CQ_
last:well	4@Ak
last:werden	*:fQ
last:werkdagen	AD>d
last:werkgever	o?-9
last:wert	Ih@5
last:wessl	WHU?
last:weten	GE=a
last:when	DA<e
last:whitlock	ECCa
last:will	@KSa
last:winterthur	BCEc
last:wir	=hU-
last:wit	TA@X
last:withdrawn	2qH.
last:wohnfläche	@@Cc
last:wolter	DBDb
last:work	C;Ag
last:wurde	@Di;
last:x	CDDb
last:xxx	AEIb
last:y	nB)M
last:year	>6Bo
last:yes	eJ4V
last:yet	6UQR
last:you	U.G^
last:your	9B[W
last:yourself	>EH^
last:zahlbetrag	"Uk;
last:zahlen	7ICe
last:zahlschein	(;ZW
last:zahlscheingebühr	CId;
last:zahlteil	?A;e
last:zahlung	+JSa
last:zahlungsaufforderung	/hc'
last:zahlungseingang	6=QY
last:zahlungserinnerung	88cA
last:zahlungsfrist	>CCa
last:zahlungspflicht	:n8?
last:zahlungsrückstand	HCd<
last:zahlungsweise	L=4a
last:zahlungsziel	:D;h
last:zeitraum	>FE_
last:zelf	%@eQ
last:zero	sRL"
last:ziekenfond	,:Tj
last:ziekenhui	aFBD
last:zien	a8^3
last:zijn	:BV^
last:zn	?;Ag
last:zoll	Dj?5
last:zollzwecke	Ca>@
last:zone	BFCa
last:zorgkosten	FTa6
last:zorgverzekeraar	H;UT
last:zu	O9MZ
last:zugestellt	TA[;
last:zulässig	?<aS
last:zum	6B=d
last:zurück	2ZFR
last:zurückgegeben	6?U[
last:zurückgenommen	Ae=9
last:zurückgezogen	9m:,
last:zusammen	6AHe
last:zwolle	CAFc
last:zł	BHLa
last:º	W@CN
last:échéance	O5"z
last:énergie	:>>h
last:íntegra	J@@]
last:ögk	Y9S8
last:übernommen	]4[>
last:überweisung	%9Lc
laste	R.DY
laste _ de	a>U8
laste _ het	aB=C
laste _ uw	bJG>
laste van	a2GM
laste van de	a>U8
laste van het	aB=C
laste van uw	bJG>
lasten	I5_H
lasten :	FHa@
lasten : chf	FHa@
lasten _ chf	FHa@
lastschrift	]1a-
lastschrift :	[CV,
lastschrift _ #	U7NJ
lastschrift _ ihrem	bO@M
lastschrift _ von	;GYV
lastschrift _ wir	OJg2
lastschrift _ zum	jK<6
lastschrift ein	TI>Z
lastschrift eingezogen	bGEH
lastschrift mandat	eI?;
lastschrift reichen	XLY>
lastschrift reichen wir	XLY>
lastschrift vom	0ET]
lastschrift vom #	3FO^
lastschrift von	bO@M
lastschrift von ihrem	bO@M
lastschrift wurde	<EWU
lastschrift wurde von	@He<
lastschrifteinzug	o2R&
lastschriftkunden	;Fm7
lastschriftmandat	)6Uc
lastschriftmandat :	>DYO
lastschriftmandat : liegt	TJi,
lastschriftmandat _ bitte	LIk4
lastschriftmandat _ haben	aM?P
lastschriftmandat _ liegt	TJi,
lastschriftmandat _ sie	5Gn3
lastschriftmandat erteilt	ZI<X
lastschriftmandat erteilt haben	aM?P
lastschriftmandat vor bitte	MNa?
lastschriftmandat wurde	KK_=
lastschriftverfahren	L?c:
lastschriftverfahren !	DGa>
lastschriftverfahren _ der	GFa<
lastschriftverfahren teil	^@R0
lastschriftzahler	b1K&
lastschriftzahler :	FA_9
late	-FPe
late _ #	8=aJ
late _ attract	LL=d
late _ brengen	FL2k
late _ charge	@.kG
late _ fee	H?[J
late _ is	KK;d
late _ of	Fa.Q
late _ pre	[JR?
late _ rekenen	FKh9
late _ waiv	G-q3
late _ warn	OO=b
late _ ¤	87k8
late betal brengen	FL2k
late betal is	KK;d
late betal rekenen	FKh9
late cancellation	G8h=
late cancellation fee	J?UQ
late charg	0H+w
late charge	C>8f
late collection	BL:g
late fee	<YXE
late fee of	Hb4G
late fee waiv	G-q3
late fees	77gB
late fees ¤	87m3
late mother's	VXP=
late mother's pre	[JR?
late payment	<-Jh
late payment attract	NN>b
late payment charge	@.kG
late payment warn	OO=b
laten	DBdC
later	MD6i
later _ #	LI>b
later _ the	HIh7
later than	SF:a
later than #	LI>b
latest	AI?l
laufzeitende	H?d?
laut	N3VV
laut _ :	?COZ
laut agb	CBc4
lavori	4TWP
lavoro	Uh1@
lavoro eseguito	79Jm
lavoro non	Jg@3
law	=C>i
layout	@bA@
lcr	HEk5
ld	DEHa
le # #	Q^N@
le # août	VAa4
le # autr	DNb?
le # avril	f>6A
le # comme	bH>C
le # de	NLa=
le # du	[HS5
le # décembre	DK@g
le # février	V<<Z
le # janvier	KD:g
le # juin	m@=<
le # mai	QSV8
le # novembre	3][A
le :	ZM6N
le : #	ZM9L
le _ !	;EeD
le _ :	+5Nh
le _ addebitato	ZZ>H
le _ al	gH=;
le _ août	VAa4
le _ automatique	:GcI
le _ autr	DNb?
le _ avec	JHa@
le _ avis	V:f0
le _ avril	f>6A
le _ c'est	8gDD
le _ cada	aLC@
le _ cadeau	]CS9
le _ ci	TC@a
le _ comme	bH>C
le _ condominiali	W@T:
le _ condonado	9iA6
le _ de	_1UG
le _ devient	ICaA
le _ di	VbA=
le _ direct	BJaC
le _ directement	RJX?
le _ doit	CIaD
le _ du	G5XS
le _ décembre	DK@g
le _ définitif	99g?
le _ el	GNd7
le _ en	F@XP
le _ est	;7dR
le _ este	Z]>6
le _ et	BDGa
le _ famille	XL=Z
le _ fr	hL>8
le _ février	V<<Z
le _ il	<ANa
le _ indiqué	@KM[
le _ janvier	KD:g
le _ joint	@FUW
le _ juin	m@=<
le _ la	Cb7Y
le _ las	KLq.
le _ mai	QSV8
le _ montant	HGaA
le _ même	JDd<
le _ n	HHc>
le _ n'a	7[e-
le _ n'est	@Bk3
le _ n'intervient	AAc<
le _ nada	>e@?
le _ ne	CFg3
le _ non	IDg8
le _ novembre	3][A
le _ on	aHD?
le _ otra	Eh<3
le _ paie	XBW1
le _ par	<@Ia
le _ part	HG?b
le _ per	:@g=
le _ perçu	cB>>
le _ peut	KH;e
le _ por	_C4Z
le _ pour	:Cg;
le _ prend	eF?;
le _ prévoyance	RGY>
le _ public	BEDa
le _ que	?^5^
le _ qui	[D=S
le _ rejeté	cM?@
le _ renonce	?f<:
le _ restano	RC_@
le _ reste	Q:u%
le _ rien	SL@[
le _ risultano	i<;9
le _ règle	i<<8
le _ résilié	ONaA
le _ se	SL@X
le _ sepa	<DLZ
le _ si	NN;e
le _ su	Ca=Q
le _ total	T@^6
le _ un	BE8k
le _ una	GaO8
le _ universitarie	RFa?
le _ veuillez	F@e:
le _ votre	<Oh;
le _ vous	<fEL
le _ à	L;NW
le abbiamo	6fCF
le addebiteremo	ZJa9
le altre	?HaH
le bailleur	9j:8
le bailleur renonce	?f<:
le bollette	9>WW
le bon	]?U8
le bon cadeau	]CS9
le bonificamo	KNi5
le bonificamo el	KNi5
le bulletin	K:[K
le bulletin de	F=YO
le cahier	>HPY
le cahier de	>HQW
le caissier	g@-@
le cargaremo	eN;F
le cargaremo #	eN;F
le cargará	CNaC
le carrossier	_FG>
le chantier	@d@9
le chiediamo	EE@d
le chèque	1EeG
le cliché	LI@a
le cliché peut	LI@a
le cobrará	]ZD?
le code	<Ie=
le complément	UHa:
le compte de	<F>e
le compte fr	hL>8
le condonamo	?TX?
le contrat	I=QX
le contrat prévoyance	RGY>
le contrat résilié	ONaA
le coupon	>LVU
le cpas	g8J4
le cpas n'intervient	AAc<
le cpas prend	eF?;
le crédit	C@h9
le cse	[HQ<
le damo	NNaB
le dernier	[Ab4
le descontará	gJE;
le descontará de	gJE;
le descuenta	aCBB
le dossier	N:Ka
le dossier de	WBX8
le débit	7Dk=
le débit direct	BJaC
le département	WGZ;
le dépôt	i>P+
le dépôt de	mE>3
le enviaremo	7aO<
le exime	A=g<
le fatture	>J>h
le forfait	8Gj:
le forfait de	AHc=
le garage	gGN,
le garage directement	RJX?
le goff	@=Ae
le ha	5fCD
le ha condonado	=cJ8
le hemo	Og.H
le hemo condonado	EaAB
le jour	PAbB
le jour de	?LVU
le jour du	]KW9
le jour même	JDd<
le lezioni	L&N]
le locataire	DJaF
le locataire :	HKe<
le loyer	P@TL
le loyer est	=Fl1
le lundi	BGBd
le mandamo	AbF:
le mandat	39^R
le mandiamo	L_=U
le mercredi	<CBe
le mois	BCm4
le montant	N4e6
le montant de	_I>P
le montant total	T@^6
le nouveau montant	HGaA
le numéro	CG9f
le paga	g@=;
le paiement	<Xd<
le papa	eL@9
le papa de	eL@9
le pasaremo	m>=8
le pasaremo el	eD@@
le pasaremo la	dCG@
le patient	>Bh:
le pedimo	=d?<
le perdonamo	7gL9
le perdonamo la	9i@<
le plier	IJ_@
le portail	VK>X
le premier	X?VD
le principal	=Tb/
le principal reste	K?cA
le prix	]?[7
le propriétaire	La:5
le prélèvement	I=bG
le prélèvement automatique	:GcI
le prélèvement du	>JGa
le prélèvement n'est	NNa@
le prélèvement rejeté	cM?@
le prélèvement à	aJM=
le présent	NHd0
le présent avis	V:f0
le queda	CKDa
le rate	dY:D
le recouvrement	FGc=
le remboursement	;FSV
le reste	IHi6
le restituiamo	DMaK
le restituiamo il	DMaK
le rogamo	J3UY
le rogamo que	EALa
le règlement	IB;f
le samedi	C?>i
le saranno	[J^;
le sarà	I;h0
le service	><Be
le solde	[;QL
le solde de	kL5?
le solde devient	ICaA
le solde est	]GI?
le somme	EHc;
le spese	J]Y5
le spese condominiali	W@T:
le spese di	KeR2
le spese restano	EDaE
le syndic	Z>RH
le système	^M?R
le séjour	DBaI
le talon	@E5k
le talon ci	IN=c
le tasse	P?d8
le tasse universitarie	RFa?
le taux	FJCa
le tip	AKc=
le toca	?Jf;
le toca a	DKa?
le trop	cB>>
le trop perçu	cB>>
le va	@UW9
le va a	@UW9
le verrà	Qe<@
le è	Ai:6
lea	@Cf=
lead	DDFc
leak	>Q>e
learn	=ACf
lease	DH>e
leaseauto	ZDR5
leasingfahrzeug	WGS@
leasingfahrzeug :	WGS@
least _ busines	IMb>
least three	IMb>
least three busines	IMb>
leav	SG;[
leav _ #	.@gO
leav _ account	VI:S
leav _ bank	=J@f
leav noth	j@58
leav your	IG4a
leav your account	VI:S
leav your bank	=J@f
leav ¤	3BiG
leav ¤ #	3BiG
leave	W=QJ
leave _ account	VHa5
leave it	WC:Y
leave your	_IV6
leave your account	VHa5
leclerc	:<?j
lectura	+7aR
lectura _ :	>Ae@
lectura actual	ED1k
lectura anterior	II1o
lectura estimada	@2bD
lectura real	>>f>
leden	WGe-
leden zonder	HIm0
ledenvergader	8=Bh
ledenvergader is	BFCa
ledger	a_8;
ledger _ #	3c@C
leed	BCFb
leeg	2Jn4
leergut	>;Q^
leerlingenvervoer	aKL8
lees	87>h
leest	Qb>:
leest u	Qb>:
left	B8V[
left #	<KBh
left _ #	;MGf
left _ pay	W?Z:
left _ you	?IAc
left for	?IAc
left for you	?IAc
left the	:F[R
left to	X?Y:
left to pay	W?Z:
left with	HDAa
legal	a>:X
legal _ cover	]FR6
legal expens	]FR6
legal expens cover	]FR6
legale	M9Ca
lege	M7LX
lege _ de	[GX.
lege aan	[GX.
lege aan de	[GX.
legen	HEe:
legen sie	HEe:
legge	Rb3R
lehnt	9Eg<
lehnt ab	9Eg<
lehrbetrieb	VHQ;
lei	a9FT
lei _ deve	aI@C
lei _ il	7DO[
lei _ in	QJ:W
lei non	b>IG
lei non deve	aI@C
lei paga	_JJ9
lei è	mC0I
leider	#9b]
leider _ erlassen	J?e:
leider _ möglich	HKa;
leider nicht	+'rJ
leider nicht erlassen	J?e:
leider nicht möglich	HKa;
leihfrist	>;:i
leihinstrument	@?Ae
leistung	5>9q
leistungen	97]V
leistungsdatum	<D?f
leistungsdatum #	@IBe
lekker	aIEA
lenen	D?aG
lening	K?E]
lent	?B@c
leo	EHGb
les	C9]V
les #	NY>V
les # jour	DT0f
les _ #	.7h>
les _ :	aDH:
les _ de	VN>V
les _ du	9D:j
les _ el	@d7U
les _ en	CLm3
les _ enregistré	JK]@
les _ jour	CR2i
les _ restent	?Fg9
les _ seront	M<_C
les _ sont	>:f@
les _ voté	ML^@
les autr	ZEQ>
les chèqu	7AYN
les chèqu sont	<Gc?
les compt	FF?a
les droit	?<_L
les famill	=JbP
les frai	VVQ?
les frai de	[YU1
les frai du	?NAa
les paiement enregistré	JK]@
les parent	M@WK
les petit	?GD]
les règlement	?Em3
les tilleul	]B7R
les travaux voté	ML^@
les vacanc	AD@a
lesen	D_B@
lesen _ ihre	D_B@
lesen sie	D_B@
lesen sie ihre	D_B@
lesgeld	]>e%
lesgeld _ in	YDN@
less	R3WL
less _ #	DGbD
less _ credit	T@T7
less _ note	J?g;
less _ paid	aMJ6
less _ receiv	GLo%
less _ ¤	OHl+
less credit	8<Q[
less credit note	J?g;
less deposit	0Dn<
less deposit ¤	:Lk6
less payment	hAU"
less payment receiv	JMj)
less payment ¤	YKO=
less than	EHi;
less than #	GHcA
less your	QAX2
less your credit	T@T7
lessen	/f9G
lesson	Q4[S
lesson #	>JCg
lesson _ #	6F?o
lesson _ with	FFaD
lesson _ ¤	DH@a
lesson cancell	FFaD
lesson cancell with	FFaD
let	6<VZ
let op	;?ZN
let's	BKJc
letten	H_@C
letter	6BJd
letter _ #	DIFa
letter _ claim	KY8Y
letter of	L]@K
lettera	:TFZ
letting	??@f
lettre	@<@f
lettura	:SG^
lettura _ #	AFJd
lettura _ :	H_@P
lettura _ contatore	HFGa
lettura del	GFGa
lettura del contatore	HFGa
lettura rilevata	EIJa
letzte	J)TR
letzte _ ist	FLd>
letzte _ wurde	=Jk3
letzte frist	?I<g
letzte mahnung	;5RR
letzte rate	YJd6
letzte rechnung	<IL[
letzte rechnung wurde	=Jk3
letzte zahlung	;F]H
letzten	5AP^
letzten _ verrechnet	HNaA
letzten _ zero	GHaD
letzten rechnung	?Fj9
letzten rechnung zero	GHaD
letzter	]E=G
leur	BDaH
level	CAEc
lever _ #	<N5l
leverancier	:H;g
leverancier _ de	:I9g
levi	CIBd
levy	P:.m
levy _ #	=FDc
levy notice	EF;h
levy ¤	@FEa
levy ¤ #	@FEa
ley	ED<e
lezione	X8h8
lezioni	;TBV
lezioni di	J^4D
lg	R;I[
li	9bBP
liability	N9OY
liable	9>[S
liable _ the	GHa>
liable for	=Df>
liable for the	GHa>
liberado	;LdO
liberale	<j66
libero	CBCa
librairie	HH4l
librari	DDCb
library	2]6U
library fine	FcD>
libérée	9LfD
licence	CDBe
licence #	AFCb
licence de	aLBF
licens	>BK]
license	<F:i
licentie	TG^6
licht	EBCa
lid	694n
lidmaatschap	DFaK
liebe	I9<k
liebe _ brandt	VO]<
liebe _ der	aGD?
liebe _ von	GKbH
liebe eltern	>E>e
liebe frau brandt	VO]<
liebe sangesfreunde	]DO=
lieber	GH;e
lief	iC==
lieferung	ND=]
lieferung _ #	DL@b
lieferung am	EM@a
lieferung am #	EM@a
lieferung nach	DFaE
liegen	BJ:f
liegenschaft	6:<n
liegt	h<KD
liegt _ kein	MNh7
liegt _ nicht	:CQT
liegt _ vor	.aQP
liegt _ zahlschein	d?>D
liegt bei	0,fV
liegt nicht	1<UV
liegt nicht vor	1<UV
liegt uns	.b[B
liegt uns kein	MNh7
liegt uns nicht	:CQT
liegt vor	~6"%
liegt vor zahlschein	d?>D
lien	<B5l
lieu _ #	^Z:A
lieu _ la	EFc;
lieu de	C4bQ
lieu le	Z@@L
lieu à	=Jg0
life	3b8K
lift	/U-b
liggeld	B@@e
light	GAAa
ligne	C:U[
ligne #	:GKe
ligne # #	:HLh
ligne _ le	9KRa
ligne _ transaction	YF[3
ligne de	dNA7
ligne de #	dNA7
ligne par	FMe9
ligne sera	BJDa
ligplaat	AB@c
like	IO=_
limit	<96o
limit _ #	B9=e
limitation	IAaA
limitation _ durée	IAaA
limitation de	IAaA
limitation de durée	IAaA
limite	9IKc
limite _ #	GOaD
limpieza	><Eg
limpieza de	DCBa
linde	;5;n
lindenhof	;9@l
lindenhof #	A?Fc
lindenweg	DFHb
lindenweg #	DFHb
lindqvist	;7;i
line	D<:l
line _ #	:KHi
line rental	CNJa
linea	3-Ti
linea #	@IDd
linea # #	BJEb
linea _ #	>+lP
linge	8:;j
link	A;Kf
liquida	o6O2
liquida el	AEi:
liquidación	(Mm3
liquidación _ de	Fc?C
liquidación _ expensa	JGBa
liquidación anulada	Ci;D
liquidación anulada de	Fe@F
liquidación de	794t
liquidación de expensa	JGBa
liquidada	z,/+
liquidado	{./(
liquidar	4.z&
liquidato	k>5<
list	=7/v
list _ #	=EMd
list on	AFMa
lista	@DBb
liste	ED?a
lite	_8Y<
liter	@CCg
litige	EF>c
litigio	ECDb
litoral	?>=c
litr	:G@m
litre	BC<f
little	9<;n
liva	JHJa
live	EG@d
livraison	3IMb
livraison _ #	9K:j
livreur	^BR7
livré	8E@e
livré _ #	?GCc
livré le	?HDb
livré le #	?HDb
liège	37Cj
llamada	7=Ig
llamada a	@FCf
llame	?=@g
llame al	?CL^
llav	2AVY
llave	<:5n
llc	ACCc
llegado	NKa@
lleve	4<Z^
lleve este	5<_[
llp	;9:k
lo _ a	S<YC
lo _ al	2CeM
lo _ ante	KD8g
lo _ de	fF6G
lo _ della	?;_V
lo _ directamente	aHDD
lo _ en	jNJ8
lo _ entro	JN>c
lo _ il	dH>>
lo _ la	d=8V
lo _ nullo	HU@W
lo _ pagado	]H9[
lo _ por	X<4Z
lo _ su	a@L4
lo abona	aEL@
lo cargamo	dMB>
lo cargaremo	eNC<
lo cargaremo en	eNC<
lo consideri	HU@W
lo consideri nullo	HU@W
lo contrario	BCDa
lo de	2Di9
lo del	@FYP
lo faccia	<F_R
lo ha pagado	_J@Q
lo paga	o<J"
lo paga la	iK8=
lo pagó	kE?.
lo paso	QKa>
lo paso por	QKa>
lo puede	NKa?
lo que	M<MY
lo que la	AMaJ
lo riceve	:MbU
lo sconto	F;Na
lo spurgo	QJ[1
lo stesso	?DcB
lo studente	KMg9
lo studio	H@>a
lo volveremo	a?IF
lo volveremo a	a?IF
loan	C8Ib
loan #	EGEa
loan _ #	=HAe
loan company	_JL:
local	Y9FP
locale	@>;e
locataire	=[PN
locataire :	=GYU
locataire : #	HKe<
locataire : m	?JEa
locataire _ #	>ISU
locataire _ m	?JEa
location	GB5i
location de	AF@b
locative	@FCa
locative cadastrale	@FCa
locatore	U]A<
locazione	@H]O
lock	FA@a
locker	OE>a
lockout	DCBa
lockridge	=?Be
loft	CBDc
logement	J<NZ
logi	SE[9
logiciel	Ca>P
logs	AA=g
lohn	a4HM
lohnabzug	p,G0
lohnanteil	C=WP
loket	?C8j
long	PH0f
longer	"h[A
longer _ a	OIe=
longer _ it	>QNS
longer accept	F?OU
longer be	DFj4
longer hold	I=RS
longer hold a	OIe=
longer pays	?Cg<
longer stand	Ig::
look	4MQa
look _ your	EB;f
look again	MHa?
look at	A?XR
look like	JaC@
loon	]8JJ
loon _ uitker	@MQU
loon of	=KJ[
loon of uitker	@MQU
loopt	[=7W
loopt _ de	eIA6
loopt _ en	YK>M
loopt _ niet	NOa@
loopt het	ZLb5
loopt nog	[N[<
loopt nog niet	NOa@
loopt via	cB5M
loopt via de	eIA6
lopende	_G@I
loredana	B@Ce
loro	BKl4
lors	aABJ
lors _ la	aDM8
lors de	aABJ
lors de la	aDM8
los	CIaH
los #	TcC@
los # días	<GMX
los # mese	aLb8
los # ¤	MfB6
los _ #	70aR
los _ ;	BDg8
los _ con	0ImL
los _ de	^f+F
los _ del	H_?Y
los _ domiciliado	;MO^
los _ en	1FhI
los _ hecho	GMj5
los _ le	WM@Z
los _ no	a:KB
los _ por	WD^:
los _ que	=E>d
los _ recibo	:MOa
los _ seis	KO@a
los _ ¤	MfB8
los daño	?Lh:
los demá	9NfG
los gasto	YXU2
los gasto de	aZL3
los inquilino	BKFa
los material	=Ck4
los mese	dL@A
los otro	>DbJ
los pago	DNg9
los pago hecho	HNe9
los peaj	fL<@
los primero	FKh8
los que	?KaF
los recargo	ILaA
los recibo	+;8u
los recibo domiciliado	;MO^
los servicio	XBS;
los socio	GMaC
los vecino	e=<E
los vehículo	D=c@
los último	KHg;
loss	BCDb
lost	;;8m
lot	;B=p
lot #	=BBo
lote	=F@e
lote y	AG@c
lots	@FH^
lotte	C@Ff
love	=B@e
low	<AeH
lower	>ECh
loyer :	]KJ@
loyer _ #	MK@^
loyer _ février	VL>P
loyer _ janvier	=LG^
loyer _ mai	YJP<
loyer de février	VL>P
loyer de janvier	=LG^
loyer de mai	NKZ=
loyer est	=Fl1
lpt	THa=
lpt :	UHa<
ls	e1P6
ls #	;BGf
lsv	|"c"
lsv :	XHV6
lsv ?	GIo0
lsv _ #	tC.2
lsv _ ebill	DLaA
lsv _ les	BKb?
lsv _ nicht	cA?J
lsv _ pas	cD;@
lsv _ per	cH7@
lsv _ prossima	?JdF
lsv _ usare	[HU9
lsv am	aHAD
lsv belastung	YAi4
lsv belastung per	cH7@
lsv bitte	cA?J
lsv bitte nicht	cA?J
lsv dalla	?JdF
lsv dalla prossima	?JdF
lsv fini	BKb?
lsv fini les	BKb?
lsv ne	cD;@
lsv ne pas	cD;@
lsv non	oI1>
lsv oder	AKd?
lsv oder ebill	DLaA
lsv votre	hM<<
ltd	K51i
luc	>=>h
luce	T91i
lucie	CCGa
luego	0AjE
lugano	DBFa
lugar	5?Ka
lugar _ la	KGb<
lugar a	KGb<
lugar a la	KGb<
lugar de	9LLa
lui	1EcU
lui _ ce	EMd>
luis	99?i
luka	>l81
lukt	IH@_
lukt _ niet	IH@_
lun	CEDd
luna	BA@e
lunch	:a2V
lundi	I8UU
lundi #	@F@e
lune	LB8d
lune a	GLDc
lunedì	<?P^
luogo	D>aK
lupe	@EFa
luz	18Ni
luz del	DG>d
là	<=9j
längsten	AF>d
lässt	>D[N
läuft	a8CQ
läuft der	@O_H
läuft noch	FHe:
läuft über	dB?;
légal	FJAa
légale	QI?Z
léo	aCHE
lì	>CCg
lì #	>DJf
lì _ #	BJKa
límite	;4Bk
límite _ pago	ELBa
límite de	@59p
límite de pago	ELBa
línea	T4Da
línea _ #	<JKf
línea _ :	B@cC
línea de	6EbG
m	V=>a
m # #	UK5W
m :	0CYO
m : #	CM7k
m : ¤	:Hb@
m _ #	LC(i
m _ :	?M>h
m _ ¤	8D]H
ma	(7Pk
ma _ tua	EJaB
ma facture	@[a-
ma il	LK>b
ma la	<7YZ
maak	=?iG
maak _ bedrag	<IjC
maak _ binnen	FNaA
maak dit	DMaC
maak het	0@dT
maak het bedrag	<HjC
maak je	HJp-
maakt	U>OM
maakt _ nog	DOb?
maakt _ u	LK_<
maakt _ zelf	;E[Q
maakt de	]C>Q
maakt dit	[H<S
maakt moet	LK_<
maakt moet u	LK_<
maakt u	4Hm?
maakt u nog	DOb?
maakt u zelf	@Ie;
maaltijden	a4CD
maaltijdkaart	k>O+
maand :	GFb>
maand : ¤	GFb>
maand _ de	9ITW
maand _ ¤	EEh8
maand niet	8d<R
maand zelf	[KP?
maandag	M46c
maandag gesloten	D7Bd
maandbedrag	XbI2
maandbijdrage	SI<T
maandelijk	fC;<
maanden	6>4u
maanden ;	AMb@
maanden _ het	BLd<
maanden na	LNAa
maar	-VSO
maar _ de	H_P8
maar de	F:aS
maar weg	A]>H
maart #	R<DV
maart # :	^L8F
maart # en	<NId
maart _ #	bG=E
maart _ :	aK;D
maart _ en	<NId
maart _ nog	<Lf=
maart is	a7S<
maart schrijven	IFa=
machine	pIB5
macht	7@<j
macht #	=GEc
machtig	Z(l/
machtig #	aJ@C
machtig :	_BQ:
machtig : ja	fF=?
machtig _ #	m0O&
machtig _ afgegeven	;Fg>
machtig _ de	AIk3
machtig _ en	GI_@
machtig _ ingetrokken	CGf?
machtig _ ja	fF=?
machtig _ niet	AFbC
machtig _ pas	IJa@
machtig _ u	UFc/
machtig af	?JUU
machtig bekend	@He=
machtig die	ZI;W
machtig gaat	IKc>
machtig gegeven	LI>^
machtig geldt	_DG:
machtig ingetrokken	03r5
machtig is	_:DO
machtig is ingetrokken	CGf?
machtig ons	AGaD
machtig ons en	GI_@
machtig sepa	3FjA
machtig voor	AMf>
machtigingsformulier	35y(
machtigingsformulier _ invullen	CIc=
machtigingsformulier bijgevoegd	==g9
machtigingsformulier invullen	A@g9
machtigingskenmerk	dEC?
machtigingskenmerk _ #	cFD?
madame	?5>r
madame perrin	[KY:
made : ¤	HKe;
made _ #	5C_W
made _ the	HJf:
made _ ¤	HKe;
made after	>HcD
made after #	@Id@
made in the	KOf;
madre	[:TA
maes	<=>k
maestro	j94;
mag	,OVT
mag u	FDa>
mag weg	CDb?
maggio	aZB;
maggio #	b:3J
maggio _ di	;>hB
magistrat	=??i
magistrat court	?EAc
mahngebühr	,LWS
mahngebühr _ #	=A.q
mahngebühr _ hauptforderung	C4v%
mahngebühr _ wir	BOa1
mahngebühr ausgebucht	I]S<
mahngebühr erlassen	B9l0
mahngebühr haben	ATW8
mahngebühr haben wir	ATW8
mahngebühr nicht	J3kD
mahngebühr storniert	E@i2
mahnkosten	0'?p
mahnspesen	44O^
mahnung	"QVO
mahnung _ #	9Z1c
mahnung _ androhung	IH;e
mahnung _ gegenstandslo	Dh;8
mahnung _ wir	IJ;e
mahnung berechnen	IJ;e
mahnung berechnen wir	IJ;e
mahnung ist	=]MF
mahnung ist gegenstandslo	Hb@;
mahnung und	LJ>b
mahnung und androhung	MJ@a
mahnung vom	=]8Y
mahnung vom #	=]9W
mahnungen	=^2^
mai	eQT.
mai #	a08O
mai # :	ZLP=
mai # erhalten	eI;>
mai # ¤	^BK<
mai _ #	@?[P
mai _ :	ZLP=
mai _ d'approvisionner	aK>J
mai _ erhalten	eI;>
mai _ facture	FHaE
mai _ sie	=:^Y
mai _ ¤	^BK<
mai attivato	Ea@B
mai bezahlt	aFM>
mai merci	aK>J
mai merci d'approvisionner	aK>J
mai solde	R6ZB
mail	=H<j
mail _ #	9c9H
mail _ check	^CT5
mail _ your	HK?a
mail a	^CT5
mail a check	^CT4
mail it	IJ:f
mail to	FGBb
main	884u
main d'œuvre	FB?e
maintain	BEAa
maintenance	8:3p
maintenu	='hB
maintenue	>5j<
mairie	J=Da
mairie de	?D?h
mais	71gT
maison	8X=a
majoration	:]CS
majorée	CB=f
make	=G^P
make _ #	FFAa
make _ payable	FJaD
make _ there	bLG?
make _ we	CMc>
make check	FJ=a
make check payable	GK>a
make sure there	bLG?
make sure we	CMc>
make up	?GaF
make your	@G>f
maken	[8WG
maken _ binnen	bJ?@
maken _ geen	GDaA
maken _ niet	B>XP
maken betekent	B>XP
maken betekent niet	B>XP
maken de	HK_@
maken geeft	GDaA
maken geeft geen	GDaA
making	C<4k
makkelijk	WH]6
mal zum	@NeP
maladie	M?SP
malati	LB@e
malattia	gF;9
malerbetrieb	R=<a
malgré	?=5l
malgré nos	ED>b
malgré notre	ED=c
mama	DEGa
man	>?7n
management	<<<i
manager	8L9b
manca	5?^P
manca il	6Em/
mancano	41dI
mancano #	68]O
mancano _ #	G>aB
mancano ¤	H?b@
mancano ¤ #	H?b@
mancante	;>h<
mancanza	:LRX
mancanza _ fondi	C@eB
mancanza di	B[W7
mancanza di fondi	C@eB
mancata	B9ZS
mancato	7NXN
mancato arrivo	EfD.
mancato pagamento	A5aU
mancato versamento	@DM[
mandaat	i?@6
mandaat _ #	i?@6
mandamo	>a:Y
mandantin	><9h
mandat	V<LN
mandat #	bHE=
mandat :	SB8_
mandat _ #	uP4)
mandat _ am	<=ZN
mandat _ enregistré	dDF0
mandat _ erloschen	HJa@
mandat _ haben	?Ni:
mandat _ wir	OL8_
mandat bitte	CDj6
mandat erteilt haben	?Ni:
mandat hinterlegt	AGq.
mandat ist	HJa@
mandat ist erloschen	HJa@
mandat rum	@Db?
mandat sepa	;DPW
mandat vorhanden	?FRS
mandat widerrufen	<<aM
mandat widerrufen am	<=ZN
mandate	e6p"
mandate #	cAC>
mandate _ #	qC06
mandate held	%@x-
mandato	n3_"
mandato #	x;-0
mandato _ #	}="3
mandato n	h:?6
mandato revocato	AGk0
mandato sdd	8Dr0
mandato sepa	[Cb3
mandatsref	fBC<
mandatsref _ #	fBC<
mandatsreferenz	eJB>
mandatsreferenz _ #	eJB>
mandiamo	Ha<Y
mandir	?;@c
mando	8V@a
mangel	9;p4
mangel _ zurückgegeben	IMaA
mangel deckung	9;p4
mangel deckung zurückgegeben	IMaA
mann	bMG<
mano	>JSX
mano _ obra	9NNX
mano de	9NNX
mano de obra	9NNX
manodopera	DBAe
manodopera #	GFCa
manquant	?D]P
manque	09Ke
manque #	=Jg<
manque # ¤	=Jg<
manque _ #	FKa?
manque _ ¤	=Jg<
mantenere	]L;Y
mantenimiento	a=6V
mantiene	E9eA
mantiene _ sanción	G<aD
mantiene la	F;bB
mantiene la sanción	G<aD
manufacture	DG@c
many	P@4[
many thank	RB7W
maple	B?Ca
mar	K:Aa
mar #	O<GW
mar # #	?G<l
mar _ #	4E:q
marca	=A>h
march	W@IR
march # #	LB@[
march # ¤	0LHr
march :	SM4a
march : ¤	CO<d
march _ #	LB<^
march _ and	JJ?^
march _ pay	ALcC
march _ your	XNT?
march _ ¤	.L7v
march please	ALcC
march please pay	ALcC
marchandis	=?_I
marchandise	9=WX
marchetti	B@Dc
marco	8<eA
marcu	?=<j
mardi	@CDe
margaret	<@@e
marie	B?Eb
marieke	[JL@
marina	B@Cd
marisol	A??d
marito _ sportello	WHZ:
marito allo	WHZ:
marito allo sportello	WHZ:
mark	@EaM
market	8?<l
marktgemeinde	BBCa
mars #	I=0j
mars :	ZGV3
mars : #	XLV>
mars _ le	?@bJ
mars _ à	5KdO
marsh	CCDa
mart	DBFe
mart #	EBGc
marta	a8ET
marta la	dEG0
martedì	;C;j
martedì e	EI?b
martina	>@Be
marzo #	Y?2P
marzo :	NBa>
marzo : #	WBZ>
marzo _ #	a;NJ
marzo _ las	;HcI
marzo _ retta	7e[1
marzo cargaremo	BHa?
marzo de	]B8K
marzo de #	]B8K
marzo la	W>ZG
marzo no	1Bp1
marzo y	aE<F
marzo è	fD>?
mas	CCb>
maschinell	G?PX
maschinell erstellt	G?PX
mascota	?D[W
mason	@?De
massima	I?f;
massimo	9=Va
master	Q8NU
master account	XHV<
mastercard	p7P3
mastercard #	sFI,
mastercard _ #	f>Q6
mastercard ending	_EU:
mastercard ending #	_EU:
match	CKBb
mateo	=>>e
materia	FC?b
materia energia	HE@_
materiaal	B?Cd
material	,V[G
material _ #	>d:?
material und	FCBa
math	ACEb
matin	Z74^
matièr	=CDc
matièr résiduell	=CDc
matricola	;=Ag
matricule	;FEh
matricule :	AMIb
matricule : #	AMIb
matricule _ #	<JGh
matron	<GGe
matrícula	^I:a
matrícula #	9BAg
matrícula :	>JDe
matrícula : #	>JDe
matrícula _ #	=HCg
matrícula _ el	?NaG
matrícula a	bK@G
matrícula en	GOh6
matrícula gratuita	CW^-
matter	<C<f
maturity	DKDc
maureen	;EBh
mav	>Ei5
may #	U=:^
may # #	KA5e
may # :	9NFh
may # ¤	^I9R
may _ #	R9JX
may _ :	9NFh
may _ added	LN>c
may _ be	OKg9
may _ the	3HaR
may _ this	<>eI
may _ to	HI?d
may _ ¤	^I9S
may apply	LK<a
may be	B@VW
may be added	LN>c
may follow	=;Ma
may have to	OO?_
may make	>Fh:
may not be	PLaA
may pay	NO?a
may please	_MO8
may then	ONa?
may ¤	[KX@
may ¤ #	[KX@
mayo	ZPQ<
mayo ;	aHL8
mayo _ #	V:6T
mayo _ se	CEf:
mayo de	V:6S
mayo de #	V:6S
mayo y	CEf:
mayo y se	CEf:
mayor	<B?e
mazda	@EHa
mazda #	@EHa
maître	@<Bg
mañana	FA=c
mc	N;9b
mdm	ECGa
me	3[>i
me _ #	FH?f
me _ a	>?>e
me _ de	EgB5
me _ el	8AVU
me _ nada	aaB2
me _ porti	=De;
me by	HKDb
me debe	F[<W
me equivoqué	EgB5
me equivoqué de	EgB5
me faire	NNa@
me ha	KHf7
me la	8:_S
me la porti	=Df:
meal	M?]H
mean :	XLO?
mean : #	XLO?
mean _ #	XLO?
mecánica	A>TW
mecánica _ la	FCb;
mecánica de	FCb;
mecánica de la	FCb;
med	C@Fa
mede	>J@d
mededel	7BQg
mededel #	BI@l
mededel # #	BI@l
mededel :	EJCa
mededel _ #	?I>p
medewerker	c:D8
media	:>Bh
mediante	McI=
mediante la	8Yi4
medical	95?p
medical _ pays	TMT:
medical aid	BB>b
medical center	BBAc
medical scheme pays	TMT:
medicare	^4Y9
medicare _ your	fA;K
medicare and	hA>9
medicare and your	hA>9
medicare no	eFA5
medicare rebate	@Ij5
medico	BA?c
medidor	=B1q
medien	;C;h
medio	56Ji
mee	53fO
mee _ de	aF>J
mee als	A@]K
mee in	aHBD
mee in de	aHB@
meer	?UWL
meer _ betalen	;eAH
meer _ het	GEk3
meer _ op	;EeB
meer _ over	CEj1
meer _ te	SAa9
meer _ uw	<De=
meer en	>F^I
meer ingehouden	;EeB
meer ingehouden op	;EeB
meer naar	DJaB
meer open	dJ6:
meer te	JaDH
meer te betalen	;eAH
meer verschuldigd	b[27
meer via	<De=
meer via uw	<De=
meer zelf	;Gl2
meerpersoon	CDFa
meet _ #	<FVZ
meet _ whole	aL>E
meet on	=HIf
meet on #	DHJa
meet the	]K<M
meet the whole	aL>E
mehr _ bitte	;Bp4
mehr als	<9[M
mehr bezahlen	aQ@@
mehr einbehalten	>E^N
mehr möglich	>:m3
mehr offen	^Z76
mehrwertsteuer	FB@f
mei	aJJ=
mei #	G=;i
mei _ door	?KcF
mei _ niet	8Ei8
mei _ van	=HdJ
mei betaald	W<S7
mei is	?KcF
mei is door	?KcF
mei niet	9GdG
mei nog	@Ef7
mei nog niet	8Ei8
mei van	aMDJ
meine	?ITW
meinem	BHaJ
meinem konto	CKc?
melden	6@Id
melden _ sich	=LbE
melden sie	=LbE
melden sie sich	=LbE
member	;NF]
member #	=@=f
member _ pay	FLf;
member on	?Kd?
member who	FLe=
member who pay	FMg;
membership #	MD<Z
membership cancell	HAf<
membre	0fFD
membre d'honneur	;l63
membresía	^B@N
memo	/t.D
memo _ non	Ad;K
men	BGBd
mend	EGKa
menge	?@Ad
meno	G:dG
meno _ #	J>o(
meno _ scorso	WI>Z
meno de	CEd>
meno de #	CEd>
meno la	=N_X
mensa	V-a?
mensa #	@J@g
mensa _ marzo	cEB?
mensa _ ottobre	WIW2
mensa _ scalata	aIA>
mensa di	_<Y+
mensa di marzo	cEB?
mensa di ottobre	WIW2
mensile	T@SG
mensili	aKBC
mensual	pH/:
mensualisation	B@u%
mensualisé	o?U'
mensualisé :	ZJb2
mensualité	fBP;
mensualité # sur	=IGd
mensualité :	cI;@
mensualité : #	cI;@
mensualité _ #	gG5?
mensualité _ sur	=IGd
mensualité de	ZN?P
mensuel	L=^D
mention	B>XV
menu	CJFb
menuiserie	9:m:
meramente	Md8=
meramente informativo	Md8=
mercado	]C>S
mercancía	h7I<
mercato	CBCa
mercato libero	CBCa
merce _ a	<9Cf
merce _ pagata	bL?C
merce già	bL?C
merce già pagata	bL?C
merce spedita	B5i=
merci	_9VB
merci !	x:"=
merci :	;Kt*
merci : #	;Kt*
merci _ #	;Kt*
merci _ faire	>Ih9
merci _ le	DF=c
merci _ nous	>F]O
merci _ régler	9Ij>
merci _ verser	DHbB
merci _ votre	aKW3
merci d'approvisionner	hE:=
merci d'approvisionner votre	hE:=
merci de	4KcR
merci de faire	>Ih9
merci de nous	>F]O
merci de régler	9Ij>
merci de verser	DHbB
merci de votre	P>IW
merci pour	5Th,
merci pour votre	5Th,
mercredi	9C:k
mes _ garantía	^CU9
mes _ paga	gL5I
mes _ se	EGf:
mes cuota	_@N9
mes de	T>JS
mes de garantía	^CU9
mes no	bDOA
mes no paga	gL5I
mes no se	EGf:
mese	H;Pa
mese _ addebito	YMQ=
mese _ el	GLDa
mese _ la	^H?I
mese di	<BWY
mese la	:Ig@
mese sin	[E?N
mese va	@JaD
mesi	99;p
mesi _ #	EDc=
mesi dalla	SJ@W
mess	@HE]
messa	@DBc
message	><<g
met	g?KB
met #	IE@f
met # #	?MAg
met _ #	[:QH
met _ :	@Ht*
met _ aanslag	LI?a
met _ af	dGD?
met _ borg	aH?H
met _ c	Bj38
met _ factuur	BHEa
met _ gegeven	@GBb
met _ incasso	JLc7
met _ jaar	BJ>a
met _ laatste	HNf;
met _ nota	?@dH
met _ op	[I>V
met _ te	JK;c
met _ teruggaaf	]?[5
met _ van	=<>f
met _ waarborgsom	iE8C
met _ ziekenhui	aFBD
met automatische	JLc7
met automatische incasso	JLc7
met bancontact	[L:a
met betalen	Y0[9
met by	gE>8
met creditcard	YGc0
met dank	rJ2/
met de laatste	HNf;
met de waarborgsom	dG=E
met deze	89fK
met domiciliër	;H_Q
met een	;AUV
met het ziekenhui	aFBD
met ideal	ZGX?
met ideal te	JK;c
met incasso	<GaO
met je	^?3M
met ons	YD:V
met ons af	dGD?
met uw	r9J-
met uw teruggaaf	]?[5
met vriendelijke	:B@e
meter	0L:q
meter #	DEGe
meter _ #	FGHc
meter _ read	JCDa
meter read	=KHa
meter was	H>@d
meter was read	JCDa
meterstand	0JaR
meterstand #	?ILe
meterstand # #	?ILe
meterstand _ #	=EJh
meterstand _ door	=:<f
method	h>L=
method :	]C],
method : cash	=Nj8
method : dd	aCL;
method : direct	eKA@
method : none	(Ft8
method : visa	eO:D
method _ cash	=Nj8
method _ dd	aCL;
method _ direct	eKA@
method _ none	(Ft8
method _ payment	?IMZ
method _ visa	eO:D
metodo	8;Pa
metodo _ pagamento	:?Ha
metodo di	:?Ha
metodo di pagamento	:?Ha
mettez	VGa<
mettez vos	VGa<
mettre	5H^I
metà	9Al8
metálico	jC@6
mevr	=7<k
mevrouw	47Fi
mevrouw de	KKc?
mg	@CAg
mg l	DHBb
mi	BC0p
mi dispiace	GX>T
mi fa	LGaA
mia	=C;i
mich	Jb4M
middagtoezicht	BCCb
midi	EH=e
midnight	?LHf
midnight _ #	>LKe
midnight on	?LHf
midnight on #	>LKe
mientra	GGd>
mientra _ resuelve	DIb?
mientra se	DIb?
mientra se resuelve	DIb?
miete	g?Y-
miete :	9N;i
miete : #	9N;i
miete _ #	dCQ9
miete _ an	SLT>
miete _ die	UGV;
miete april	7Jf>
miete april #	7Jf>
miete direkt	SLT>
miete direkt an	SLT>
miete mai	aHM;
miete mai #	eI;>
miete von	aM?U
mieter	P;VG
mieterin	@M?e
mietprei	>DJ^
mietzin _ #	6H_J
miglia	_?U;
mijn	28VY
mijn reken	@KYV
mijnheer	><@g
mil	CFAb
mile	_:[9
mileage	9@Bh
mileage _ #	>ECc
mileage in	@GCa
mileage in #	@GCa
mileage out	@GCa
mileage out #	@GCa
milk	>?Fc
mill	;@Di
mille	DBEa
millesimi	A;9g
min	]:8Y
min _ ¤	PHa8
mind	=S;X
minder	99g;
mindestbetrag	AFbI
mindesten	HGcF
minibar	,=nG
minimum	9;6p
minimum _ due	DB;d
minimum amount	FJAa
minimum amount due	FJAa
minimum payment	@B8h
minimum payment due	JE@_
ministerio	lI4D
minoré	GAEa
minorée	>?cD
minsten	@KaA
minuta	W^B9
mir	T>9d
mis	5Za?
mis _ recouvrement	JeB8
mis en	=e9K
mis en recouvrement	JeB8
mise	A5UP
mise _ demeure	::VN
mise _ recouvrement	BE>d
mise _ service	ZO[>
mise en	B8VO
mise en demeure	::VN
mise en recouvrement	BE>d
mise en service	ZO[>
mislukt	"6~=
mislukt :	7Gi<
mislukt _ #	[I5]
mislukt _ het	CKaA
mislukt maak	IMg5
mislukt zelf	6I[W
mislukte	AJh7
mislukte _ :	AJaA
mislukte incasso	AJaA
mislukte incasso :	AJaA
mismo	65XZ
miss	,6Bq
miss _ due	BKn1
miss _ payment	BHo*
miss a	;@UV
miss a due	BKn1
miss a payment	BHo*
miss appointment	KJe<
missen	?FAd
mistake	4lQ6
mistake please	DaDA
misura	93^W
misura insufficiente	AJe;
mit	d6W@
mit # ¤	F@SS
mit _ :	>EaI
mit _ anzahlung	nF06
mit _ bank	DH8f
mit _ beitragsrückerstattung	THS@
mit _ des	<HSW
mit _ gebäudeversicherung	cIAA
mit _ grüßen	>D?d
mit _ guthaben	g@@>
mit _ gutschein	aJI?
mit _ hinterlegten	cH<?
mit _ karte	VGU/
mit _ kasse	fE9;
mit _ kaution	_HJ?
mit _ krankenkasse	aCY8
mit _ lastschrift	?MEa
mit _ miete	SJV>
mit _ nächsten	d=N6
mit _ oder	;Hm3
mit _ qr	9IaD
mit _ rechnung	CCf6
mit _ sepa	=JRY
mit _ sparen	@Gf<
mit _ versicherung	GK_8
mit _ vom	CaA@
mit _ wirkung	IIa@
mit _ zahlung	G:g'
mit _ ¤	F@SS
mit _ ögk	S?W:
mit bankeinzug	BHd@
mit befreiender	IIa@
mit befreiender wirkung	IIa@
mit beiliegendem	;>:k
mit dem	dIN3
mit dem nächsten	aCI<
mit den endziffern	UJY@
mit der	l.>E
mit der hinterlegten	cH<?
mit der miete	MJZ@
mit der nächsten	MC_=
mit der ögk	S?W:
mit ebill	BObA
mit ec	VGU/
mit ec karte	VGU/
mit einzugsermächtigung	:NfC
mit freundlichen	@EAb
mit freundlichen grüßen	@EAb
mit girocard	HGe4
mit ihrem	^>Q>
mit ihrem gehalt	DEa@
mit ihrem guthaben	g@@>
mit ihrem gutschein	aJI?
mit ihrer	Z7X=
mit ihrer beitragsrückerstattung	THS@
mit ihrer gebäudeversicherung	cIAA
mit ihrer krankenkasse	aCY8
mit ihrer versicherung	GK_8
mit ihrer zahlung	G;b1
mit kreditkarte	QJa;
mit kreditkarte #	OMX@
mit lastschrift	.Hr1
mit lsv	NJ^@
mit lsv oder	AKd?
mit twint	KGf3
mit uns	i?G7
mit verwarnungsgeld	ACAa
mitad	==t/
mitad del	6An6
mitbringen	<>aR
mitgli	>?Df
mitglieder	=DbO
mitgliedsbeitrag _ #	NH^?
mitgliedsbeitrag von	NH^?
mitgliedsbeitrag von #	NH^?
mitgliedsbeitrag wird	Fa@:
mithin	<CBe
mithin _ zu	CEDa
mithin sind	CEDa
mithin sind zu	CEDa
mitigeur	AEDb
mittagessen	U8]B
mittagessen märz	_Bb,
mitte	V:>X
mittel _ von	fL9=
mittel einziehungsauftrag	lF56
mittel einziehungsauftrag von	fL9=
mittel lastschrift	BJaG
miércol	@EDa
ml	>CHd
mm	=>Dg
mm _ #	CEIa
mme	N;+j
mme _ est	fDK3
mme _ la	OLW?
mme fauvignac	OLW?
mme fauvignac la	OLW?
mme lacroix	VHW>
mme lacroix est	VHW>
mo	=GBe
mo _ #	@JEb
mobil	;B=j
mobile	XI)g
mobilfunkrechnung	i;=F
modalità _ :	OLX@
modalità _ mp	BLAa
modalità pagamento :	OLX@
modalità pagamento mp	BLAa
modalité	@?<d
mode	_SH@
mode :	GD5i
mode _ paiement	Y><R
mode _ règlement	NJd6
mode de paiement	Y><R
mode de règlement	NJd6
modelo	;a9]
modelo #	BGFc
modelo de	IdA<
modem	:@SY
modem _ #	?GbJ
modifier	<I_I
modo	U:IP
modo virtuale	@FZM
modulo	1Dv8
modulo _ adesione	GJaD
modulo allegato	ILe:
modulo di	9Dm;
modulo di adesione	GJaD
modulo sdd	@McA
modérateur	9@TW
modérateur _ régler	KMa:
modérateur à	DLe7
modérateur à régler	KMa:
moet	+4Uc
moet _ #	EKEa
moet _ aanslag	JFb@
moet _ bedrag	ANf;
moet _ bijbetalen	MOa?
moet _ het	KMaE
moet de	H8dI
moet de aanslag	JFb@
moet u bijbetalen	MOa?
moet u de	LJb8
moet u nog	IKd<
moet u wel	KGa?
moeten	Kc9V
mogelijk	?9o>
mogen	DC5g
moi	;ACg
moi _ le	<NVZ
moin	M5RT
moin _ #	V:aB
moin de	@;YO
moin de #	@;]K
mois _ :	JLc<
mois _ le	aDJC
mois _ mars	TFW8
mois _ à	=F^K
mois ci	:]^9
mois de	S@MQ
mois de mars	TFW8
mois gratuit	IKe9
mois précédent	<Lf?
mois précédent :	<Lf?
mois sans	LG_=
mois suivant	IGcA
mois sur	ALHa
mois à	IL9f
moitié	)4^]
moitié de	>GbI
moitié le	ECa?
mokoena	@@>e
molenstraat	?EFd
molenstraat #	@HIc
molestia	=[8[
momento della	XFW9
mon	5=:o
mon #	?IGa
monat	MD7h
monat der	>JYR
monat nach	JM<d
monate	RA2d
monaten	CF:h
monatlich	h>U0
monatlicher	>JYQ
monatsende	[M?Q
monatsersten	oIA/
monday	>DLb
monday #	EHAd
monday # january	HJFb
monday _ #	ALGb
monday _ january	HJFb
money _ hold	YFW8
money _ not	;Fh<
money _ up	[M@S
money _ your	VF:U
money _ ¤	=DRV
money by	<FDc
money for	XF=_
money is	N[X;
money leav	NK?Z
money leav your	NK?Z
money on the	bHH>
money order	9>Fa
money to	?I_J
money we	EIbE
money you	WET@
money you hold	YFW8
moni	lEC3
monitor	@ADa
monnaie	P?QS
monnaie famille	XLV>
monsieur	97:p
montag	A<Bg
montage	:EGe
montant :	Y14X
montant : #	Y14X
montant _ #	[,,a
montant _ :	N?a6
montant _ carte	?GTY
montant _ de	a@T5
montant _ l'impôt	OFa4
montant _ le	dG=I
montant _ payer	8:M]
montant _ régler	FNa?
montant _ sera	a<L7
montant _ votre	LI?^
montant _ à	KdN*
montant de	R@LS
montant de l'impôt	OFa4
montant débité	eJ9F
montant débité de	gK9H
montant dû	=2Sa
montant dû :	O?a5
montant est	:BdP
montant est à	?Fh<
montant intégralement	Ll>0
montant minoré	GAEa
montant par	?GTY
montant par carte	?GTY
montant prélevé	r;:3
montant prélevé le	gIG;
montant sera	THU?
montant total	J6WT
montant total de	T@^6
montant ttc	[?AO
montant à	;f=S
montant à payer	8:M]
montant à régler	FNa?
monte	??Dg
monte grappa	CFJa
monterrey	SE@a
monteur	;@_L
month :	EO@a
month _ #	4FVW
month _ on	aN^;
month _ you	ENb?
month after	DMIa
month end	BFBa
month is	XM=V
month left	CEaA
month to	EH@e
month until	IOBa
month when	EMc?
month when you	FNc>
month ¤	8E]M
month ¤ #	8E]M
month's	:;j?
month's _ bounc	VMY?
month's charg	:;n,
month's debit	VMY?
month's debit bounc	VMY?
month's rent	=NeA
monthly	a><T
monthly _ :	AM9f
monthly _ debit	cJCC
monthly _ from	:Mg=
monthly _ of	VL?O
monthly bill	<I]O
monthly direct	cJCC
monthly direct debit	cJCC
monthly payment	FF9g
monthly payment :	AM9f
monthly premium	?MZW
monto	M6H^
moor	2>9q
moos	T_A=
mora	(jK<
mora :	GKCc
mora : #	GKCc
mora _ #	A=8k
mora _ al	F]@H
mora stornata	BFe:
moran	6a=D
more	RB<a
more than	DF<g
more to	WMX>
morn	@FBg
moroso	:@3n
mortgage	[>;S
mot	H?TV
mot _ #	DIDa
mota	VBU?
mother is	aLEA
mother's _ paid	[JR?
mother's pre	[JR?
mother's pre paid	[JR?
motivo	67Pa
motivo :	78Q_
moto	;<>g
motor	M89b
motorrijtuigenbelast	B4R^
mott	XBW2
motta	XHR>
moulin	?A=h
moulin _ #	DIAb
move	@FOZ
moved	78WR
moved to	=>aC
moyen	:<Lb
moyen _ paiement	?@H^
moyen de	?@H^
moyen de paiement	?@H^
mozzarella	FBHa
mp	eA>D
mp #	eA>D
mp # bonifico	;IU[
mp _ bonifico	;IU[
mq	>CDi
mq #	>CDi
mr	9;0|
mrs	:7;x
mrs hallam	WL[:
ms	D6-r
ms #	WE5a
much	Q@>^
mucha gracia	PJZ7
muddle	<aAG
muebl	9<9k
muestra	.t50
muestra _ valor	IcE;
muestra sin	IcE;
muestra sin valor	IcE;
mulhearne	6=;n
multa	9sB3
multa _ #	FD<g
multa _ los	?@p3
multa _ stata	XY?C
multa non	IaH7
multa resta	@=i6
multa è	XY?C
multa è stata	XY?C
mum	a=FH
mum has	hH>6
mumbai	EDAb
municipal	R<4k
municipal de	ABCb
municipale	??<g
municipale de	FEAa
municipalidad	ECEa
municipality	;68p
museo	>FTU
music	a@S@
music service	_DV7
musikschule	96Q^
muss	;?Ce
muss _ #	HI9e
muss am	HI9e
muss am #	HI9e
musst	aKCC
must	7HcS
must _ ask	KKaA
must _ made	LN>c
must _ paid	7IfE
must _ the	?Ie:
must _ you	LIBa
must be	8HT^
must be made	LN>c
must be paid	7IfE
must have	INDa
must now	IIh9
must now ask	KKaA
must pay	;MfB
muster	/{.,
muster _ gültiger	IaF?
muster kein	IaF?
muster kein gültiger	IaF?
muster keine	Ab@A
musterrechnung	6u9+
mutter	]KK9
mutua	Z8MN
mutua no	@Fb@
mutual	7=<n
mutualiteit	dGL8
mutualiteit betaalt	aLS<
mutualité	PF^;
mutuelle	N:NV
mutuelle #	fDK/
mutuelle # ¤	=Lj8
mutuelle :	cEW0
mutuelle : #	fF[%
mutuelle _ #	WEZ?
mutuelle _ pris	[NK?
mutuelle _ remboursera	DMd@
mutuelle _ règle	aLEB
mutuelle _ ¤	0Ct0
mutuelle a	SMV9
mutuelle a pris	[NK?
mutuelle déduite	<CNZ
mutuelle nous	aLEB
mutuelle nous règle	aLEB
mutuelle vous	?IST
mutuelle vous remboursera	DMd@
mutuelle zero	5Ck<
mutuelle zero ¤	5Ck<
mutuo	gGC;
muy	9?=h
muy tarde	>GCc
mw	F:;g
mwst	;:6x
mwst #	BCBg
mwst # %	DEEe
mwst _ %	DEEe
mxn	hH:<
my	.PRa
my _ bill	>M_G
málaga	;L@g
más	T:=a
más _ #	;M6j
más _ el	2H?r
más de	JL<e
más en	LNd=
más tardar	XF;Q
más tardar el	2H?q
máximo	>J;i
märz	I1Q]
märz #	=BCb
märz :	gC7<
märz _ wir	EM^@
märz buchen	EM^@
märz buchen wir	EM^@
märz im	DHAa
mètasalute	[Af)
médiateur	FE:e
médiateur _ la	GI?a
médiateur de	GI?a
médiateur de la	GI?a
médiation	EI:g
ménage	?A=h
ménage de	DG@c
même	6AVZ
mínimo	9<:m
móvil	P<SQ
möbelhau	@?>e
möchte	H_@I
möchten _ künftig	KN_?
möchten sie	KN_?
möchten sie künftig	KN_?
möglich	'3hO
müll	?EAa
müllabfuhr	DAEa
müllgebühr _ #	9GbL
müssen _ mehr	aOB@
müssen nicht	iK>4
müssen nicht mehr	aOB@
müssen sie	;=PW
müssen uns	;I^N
müssen wir	DF<f
müsst	bGC?
müssten	:ARY
müssten sie	;J_K
n # #	@O<d
n # :	WGP<
n # a	a[4=
n # del	]bH3
n # du	@YDV
n # revenu	@Ja?
n :	:?bE
n _ #	JX/^
n _ a	c[49
n _ de	CAGb
n _ del	]bH3
n _ du	@YDV
n _ revenu	@Ja?
n a	Qd=E
n a #	Jf??
n all	9fA:
n av	Eg;;
n av #	Eg;;
n c	:d:?
n de	::6r
n v	>?Gf
n º	?MHa
n º de	DAGa
n'a	-LlD
n'a _ pu	7=^P
n'a _ que	:Gi9
n'a couvert	:Gi9
n'a couvert que	:Gi9
n'a pas	*QeJ
n'a pas pu	7=^P
n'acquitte	:JeD
n'acquitte plus	:JeD
n'ai	?JaE
n'avez	[T9O
n'avez _ choisi	EHBa
n'avez _ rien	BaEE
n'avez _ à	fW76
n'avez pas	7]=a
n'avez pas choisi	EHBa
n'avez pas à	Di75
n'avez plus	BaEE
n'avez plus rien	BaEE
n'avez rien	fAJ4
n'avez rien à	iB??
n'avon	2AaO
n'avon _ pu	DEo,
n'avon pas pu	IHi2
n'ayant	BR_=
n'ayant pas	BR_=
n'en	JIc=
n'envoyez	mC59
n'envoyez _ de	mC59
n'envoyez pas	mC59
n'envoyez pas de	mC59
n'est	1dSE
n'est _ effectuer	gU5:
n'est _ passée	KJg:
n'est _ précomptée	;DeG
n'est _ réclamée	Fd9?
n'est _ soldé	9@aV
n'est _ sur	?EaP
n'est _ une	DaCD
n'est _ valable	=@bM
n'est _ à	@YX;
n'est accordé	JEe:
n'est attendu	<eBB
n'est demandé	AaAB
n'est jamai	H?f>
n'est nécessaire	jI9<
n'est pas	,SK[
n'est pas passée	KJg:
n'est pas soldé	9@aV
n'est pas une	DaCD
n'est pas à	BFc>
n'est plus	,Zm2
n'est plus précomptée	;DeG
n'est plus réclamée	Fd9?
n'est plus valable	=@bM
n'est à	gU5:
n'est à effectuer	gU5:
n'intervient	AAc<
n'ont	1Jj@
n'ont _ à	AJbB
n'ont _ été	6EaH
n'ont pas	5LcE
n'ont pas été	6EaH
n'ont rien	AKcC
n'ont rien à	AKcC
n'y	2bf4
n'étant	FGc?
n'êtes	?Jl0
n'êtes pas	@Ao0
na #	<1lA
na _ :	a;R1
na _ betal	QDU7
na _ en	B<aA
na _ van	69w4
na aanbetal	[@S=
na aanbetal :	[@S=
na aftrek	>Ck9
na aftrek van	?Hf?
na betal	5CRX
na bezwaar	Fh>5
na de	?EYQ
na deze	;JcD
na een	KL?a
na het	FD>c
na ontvangst	?9eC
na ontvangst van	GCc<
na uw betal	QDU7
na verreken	YBZ2
na verreken :	aDP9
na verzend	GK>b
naam	*5aP
naam van	@F8j
naar	g*JI
naar _ verzekeraar	]KI@
naar _ zorgverzekeraar	VIa9
naar de	H2Qc
naar het	bB9D
naar uw	XHY2
naar uw zorgverzekeraar	VIa9
naast	KM@a
nabestaanden	>IYQ
nach	<:aS
nach #	8RF[
nach # a	IK?a
nach # sgb	A];N
nach _ #	CEcA
nach _ :	A@cC
nach _ a	IK?a
nach _ der	A?VQ
nach _ eur	ZAT9
nach _ ihrer	HbOA
nach _ ohne	LN=b
nach _ sgb	A];N
nach _ und	GLaA
nach _ zahlung	kD:8
nach ablauf	HF>d
nach abzug	PDd2
nach anmeldung	HB=c
nach anzahlung	ZAT9
nach anzahlung eur	ZAT9
nach dem	8>eH
nach dem #	HIa?
nach der	5CfI
nach der zahlung	AMbF
nach dieser	Y;7a
nach eingang	3d7c
nach einreichung	GGd@
nach erhalt	GJ;d
nach rechnungsdatum	aLCA
nach verrechnung	IId<
nach zahlung	FJf7
nach zahlungseingang	=?r-
nachforderung	3aWE
nachgesehen	?h>6
nachnahme	k8J%
nachnahme _ beim	V?a0
nacht	?<cD
nachzahlung	gA@I
nachzahlung _ #	?<gA
nachzahlung von	A?aJ
nachzahlung von #	A?aJ
nachzahlungen	=Hj7
nada	~N++
nada :	cHD:
nada ;	?L^N
nada _ pagar	t862
nada _ pasaremo	aHHB
nada más	aHEC
nada por	aC?H
nada por pagar	aC?H
nada que	s<80
nada que pagar	o><4
nadat	8EXZ
nadat u	:EaP
nadie	Ah-T
nagekomen	D?WR
nagekomen _ ¤	JG_@
nagekomen afspraak	JG_@
nagekomen afspraak ¤	JG_@
naheff	8aMD
naheffingsaanslag	9W9P
naheffingsaanslag parkeerbelast	<Z;L
naidoo	C@Eb
nail	CFFa
nairobi	C>Ec
name	/L7o
named	8CPa
named _ :	>G=d
namen	9>9k
namur	a68U
namur _ #	;GJh
namur le	<HMe
namur le #	<HMe
napoli	@BFa
national	B=>h
natura	4l<5
natural	;ABf
natural _ a	FMc>
natural para	JEf<
natural se	NN9g
natural siguient a	FMc>
naturale	CBGd
nature	?^BG
nazionale	bH?D
nc	;TNU
nc #	:XFU
nd _ #	8KHi
nd _ on	;MHf
nd installment	YLT?
nd part	<NNe
nd payment on	;MHf
ne _ #	66_X
ne _ compte	>gD8
ne _ devez	Sa9+
ne _ dispense	KEi8
ne _ en	EcCN
ne _ envoyer	hC:A
ne _ est	UFa8
ne _ occupez	aEDB
ne _ pas	.MaN
ne _ payer	aTE(
ne _ plus	>=eN
ne _ qu'à	BiA6
ne _ que	<<R]
ne _ rien	aP;P
ne _ régler	Cj:>
ne _ tenir	<aT@
ne _ utiliser	^^64
ne _ verser	_U94
ne _ être	;BZO
ne couvre	;Fg;
ne dispense	E>TS
ne dispense pas	E>TS
ne figurent	BFb@
ne figurent pas	BFb@
ne l'est	BK;g
ne l'est pas	BK;g
ne la	AI<a
ne nous devez	_O;9
ne nous est	;>dE
ne paie	4?k<
ne pas	jU3>
ne pas en	Ge:P
ne pas envoyer	fF:B
ne pas payer	aTE(
ne pas régler	Cj:>
ne pas tenir	<aT@
ne pas utiliser	^^64
ne payez pas	D]=U
ne peut	8Gr,
ne peut être	=Hi4
ne reste	dD<C
ne riceverà	JaA@
ne rien	_R6G
ne rien verser	_U94
ne règle	REZ:
ne sera	0X:b
ne sera pas	=aO4
ne sont pas	HEaE
ne tenez	DeG8
ne tenez pas	DdH8
ne vaut	>YES
ne vaut pas	@YFP
ne vous	W^A;
ne vous compte	>gD8
ne vous dispense	KEi8
ne vous est	[KB<
ne vous occupez	aEDB
nebenkosten	L;QS
nebenkosten enthalten	UEZ8
nebenkostenabrechnung	@Y?S
nebst	DD>d
necesario	ab2>
necesidad	GFf;
necesidad de	GFf;
necesita	OA5g
nee	)8aa
need _ noth	PKc9
need _ pay	;PXN
need _ ring	_M]7
need _ send	aKEE
need a	FG<e
need do	PKc9
need do noth	PKc9
need the	DK?d
need this	;bGL
need to pay	;PXN
need to ring	_M]7
need to send	aKEE
need your	DNCa
neemt	e:/R
negata	%6s=
negativo	=F_P
negozio	?JWP
nehmen	LeV(
nehmen _ am	=Fg:
nehmen _ lastschriftverfahren	fG:@
nehmen _ nicht	EIb;
nehmen _ zurück	Fb@>
nehmen am	fG:@
nehmen am lastschriftverfahren	fG:@
nehmen wir	2kQ-
nehmen wir zurück	Fb@>
nei	>O@c
neige	Y?AQ
neighbour	@9Df
nein	+:r>
neither	<F<g
nel	^3RE
nel _ d'affitto	WHQ<
nel _ fattura	Z>W8
nel canone	WHQ<
nel canone d'affitto	WHQ<
nel noleggio	Z>W8
nel noleggio fattura	Z>W8
nel prossimo	WF[=
nell'addebito	AEf@
nell'addebito automatico	AEf@
nella	K.YU
nella _ del	aC;U
nella _ della	cH;H
nella bolletta	aHK8
nella bolletta della	cI;C
nemen	eF?>
nemen _ mee	aHB@
nemen we	aHB@
nemen we mee	aHB@
neo	B?Dg
nessun	Lw5,
nessun _ da	Ta33
nessun _ dovuto	Yq(9
nessun _ per	aS<<
nessun _ richiesto	a[&5
nessun _ sdd	2Hn<
nessun _ è	C[>Y
nessun addebito	5gH4
nessun costo	aS<<
nessun costo per	aS<<
nessun importo	ka">
nessun importo da	d>>H
nessun importo dovuto	Ck4K
nessun mandato	2Hn<
nessun mandato sdd	2Hn<
nessun pagamento	LE_,
nessun pagamento richiesto	fF.B
nessun premio	;k94
nessun versamento	aU8E
nessuna	Lp="
nessuna _ da	8q0+
nessuno	dX?C
net	JA;m
net #	<EDk
netball	;IEf
netbeheerder	A=@b
netto	4,[V
netto #	@D=e
netto :	@HAa
netto _ #	HN7i
netto _ imposte	@HUT
netto _ pagare	L;PR
netto a	K;MV
netto a pagare	L;PR
netto bis	KL@_
nettoyage	<CHg
netz	=GFf
neu	0*a[
neu #	9BaJ
neue	>h@H
neue _ #	;b=F
neue _ ab	aJ6Y
neue _ bitte	K]?S
neue _ folgt	FcD8
neue betrag	K@a?
neue miete	aKL:
neue rechnung	Df9B
neuen	VWT>
neuer	>6Ka
neuer _ #	@?l7
neuer abschlag	KJ:^
neuer betrag	?Ck8
neuer betrag :	AFcE
neuer zahlbetrag	BAeA
neuer zahlbetrag #	BAeA
neuf	>ACd
neukundenbonu	H7n<
never	0^QN
never _ a	:@UT
never _ for	IABa
never ask	IABa
never ask for	IABa
never miss	:@YQ
never miss a	;AUT
new	F[6[
new _ are	@IaI
new _ debit	]LK?
new _ in	M[?Q
new _ is	dFZ;
new _ on	GM>b
new _ ¤	6DN_
new balance	6;Kc
new charg	+BaU
new charg are	HMi6
new charg ¤	6KWT
new direct	]LK?
new direct debit	]LK?
new one	@b:Q
new price	iLF8
new purchas	HI>c
new rent	@J]K
new total	NBaJ
new year	:FAh
news	C@Da
next _ #	gC7B
next _ :	[I:M
next _ day	?MTU
next _ debit	4Kk;
next _ due	:G=h
next _ is	:IAd
next _ not	GaE9
next _ payment	_I;J
next _ please	GJaD
next _ read	<IGa
next bill	9YCZ
next bill not	GaE9
next busines	@MYQ
next busines day	@MYQ
next charge	oGB2
next charge #	aHCA
next debit	fL?;
next direct	4Kk;
next direct debit	4Kk;
next instalment	aJQ@
next invoice	XCf9
next one	aJ?B
next payment	7G:m
next payment due	@HAb
next read	;GDf
next statement	ZGg6
next year	EMh;
ng	BGJb
nhs	c<9J
ni	/-cV
ni _ pago	<Ce8
nicho	GJHa
nicho #	GJHa
nicht	;IiF
nicht #	J@TS
nicht _ !	a;a2
nicht _ #	<BQZ
nicht _ :	KNaA
nicht _ ab	:LVX
nicht _ abgebucht	AEe=
nicht _ auf	J:]R
nicht _ bezahlen	[T>@
nicht _ bitte	=C^I
nicht _ den	@UGT
nicht _ der	G8TV
nicht _ die	C0Za
nicht _ ein	=@H_
nicht _ einbehalten	>E^N
nicht _ es	5AZR
nicht _ gedeckt	,?r=
nicht _ geltend	Bc@<
nicht _ ihrem	7CaR
nicht _ ihrer	7V4j
nicht _ ist	H?WS
nicht _ konto	4Jk=
nicht _ kümmern	XIS=
nicht _ lastschriftverfahren	<D^L
nicht _ möglich	>:m3
nicht _ nur	J4g=
nicht _ offen	^Z76
nicht _ sperren	JL>a
nicht _ tun	aFL>
nicht _ und	<:l7
nicht _ veranlassen	aEK9
nicht _ werden	::_N
nicht _ wir	[C=U
nicht _ wird	DH@a
nicht _ wurde	CGe;
nicht _ zahlen	@Y[(
nicht _ zahlung	Rb.:
nicht _ überweisen	aNT%
nicht ab	:CYL
nicht ab !	@IXK
nicht ab bitte	GKq0
nicht abbuchen	I@F]
nicht aber	K<dD
nicht aber auf	K<eA
nicht abgebucht	:1bR
nicht abgesagter	I@c<
nicht am	<D]N
nicht am lastschriftverfahren	<D^L
nicht an	Y8CU
nicht auf	@4p@
nicht aufgehoben	B-aQ
nicht aus	3EbS
nicht ausgeführt	EaN5
nicht ausgeglichen	":nP
nicht beglichen	#7bU
nicht belastet	2@_J
nicht belastet werden	?HNW
nicht berechnet	A^0b
nicht bezahlen	Mn'<
nicht bezahlt	;8u/
nicht bis	HG;d
nicht bis #	IH?a
nicht bitte	<H|(
nicht bitte überweisen	EJy)
nicht der	KId:
nicht ein	39i>
nicht eingegangen	79aK
nicht eingezogen	DGh0
nicht einzahlen	bO8F
nicht enthalten	;Dm+
nicht entschieden	KGp-
nicht erhoben	@h>5
nicht erlassen	G'w/
nicht erstattet	@BGa
nicht ganz	4?o8
nicht gedeckt	:<^K
nicht gedeckt bitte	KMd<
nicht geklappt	EJbB
nicht mehr	NeD<
nicht mehr bezahlen	aQ@@
nicht mehr einbehalten	>E^N
nicht mehr möglich	>:m3
nicht mehr offen	^Z76
nicht mit	5AiL
nicht mit der	<L]S
nicht möglich	9B[O
nicht nochmal	TI]>
nicht offen	lB59
nicht rechtzeitig	?9^M
nicht statt	?_>V
nicht storniert	E;hD
nicht verrechnet	8Ei;
nicht verrechnet werden	IK^>
nicht verwenden	aJ?E
nicht von	,3Mk
nicht von der	EAo-
nicht von ihrem	;HXT
nicht vor	P8MV
nicht weiter	aW:C
nicht zahlen	e:2X
nicht zu	na*9
nicht zu tun	aGP?
nicht zu veranlassen	_EL9
nicht zu zahlen	f[0=
nicht zur	Rb-?
nicht zur zahlung	Rb.:
nicht übernommen	7@q,
nicht überweisen	{>-;
nicht überweisen !	pB7;
nicht überweisen wir	bFAB
nichtzahlung	>D:g
nido	H2Oc
niedergeschlagen	;r50
niederschlagswasser	;@@h
niemand	DG;d
niente	eV#W
niente _ pagare	n;76
niente _ versare	WZ@B
niente da	pC22
niente da pagare	n;76
niente da versare	WZ@B
niet	FR]>
niet _ #	EG@c
niet _ :	B1hE
niet _ ?	aH@M
niet _ afgeschreven	DKa>
niet _ afspraak	JG_@
niet _ als	BAh6
niet _ automatische	/LbN
niet _ betaald	@Mf9
niet _ betal	91;k
niet _ betalen	mX&)
niet _ bij	:@bL
niet _ dan	BD;j
niet _ de	55]P
niet _ deze	=FQZ
niet _ die	9Fh:
niet _ doen	YGX>
niet _ domiciliër	f?<D
niet _ door	3:u&
niet _ dus	GaGB
niet _ een	>@j7
niet _ en	@[=Z
niet _ het	BB=d
niet _ in	I?MY
niet _ ingehouden	9CP]
niet _ je	4?n:
niet _ letten	H_@C
niet _ loopt	KKa@
niet _ met	#LaV
niet _ ons	6CaT
niet _ ontvangen	aGK>
niet _ op	8Td:
niet _ open	dJ6:
niet _ over	Y=8[
niet _ overmaken	jJ:4
niet _ reken	,q7L
niet _ saldo	9FTV
niet _ te	p_.3
niet _ u	QMZ<
niet _ uw	%9uI
niet _ van	7eb(
niet _ verschuldigd	b[27
niet _ via	<De=
niet _ voldaan	,:s=
niet _ voor	4YON
niet _ wordt	YH;a
niet aan	1@fJ
niet aan de	?Kl2
niet aan ons	7CaN
niet afgeschreven	5S[=
niet alle	KJ=b
niet automatisch	8Ak;
niet automatisch afgeschreven	DKa>
niet betaald	)KP^
niet betal	F:^S
niet betalen	cp"2
niet betalen domiciliër	f?<D
niet bij	E6f,
niet binnen	7EUV
niet dan	;=Ag
niet dan loopt	KKa@
niet dat	B>XP
niet dat u	B>XP
niet door	:e<Q
niet door dus	GaGB
niet eens met	HDCa
niet gecrediteerd	B6j:
niet gedekt	>@g8
niet gedekt door	>@g8
niet gelukt	#?Me
niet geïncasseerd	CJaH
niet helemaal	9Ak6
niet helemaal bij	:Bg>
niet het	3XQR
niet in	+JId
niet in reken	Cb>C
niet in uw	AFe:
niet langer	5cR=
niet mee	9<UX
niet meer ingehouden	;EeB
niet meer open	dJ6:
niet meer te	JaDH
niet meer verschuldigd	b[27
niet meer via	<De=
niet met	<?fE
niet mogelijk	7;s1
niet na	hH6E
niet nagekomen	JG_@
niet nagekomen afspraak	JG_@
niet of	JJAb
niet onder	1=Hg
niet ontvangen	%BmM
niet op	#bSP
niet op de	@?m0
niet op letten	H_@C
niet over	|A(:
niet over te	nD:<
niet overmaken	mG5;
niet overschrijven	fA6<
niet te	pS%:
niet te betalen	fZ**
niet te doen	YGX>
niet van	?/]V
niet van je	5>m6
niet van u	i>5H
niet van uw	/Ft7
niet vanzelf	8?YW
niet vereffend	A?bC
niet vergo	<Am.
niet vergo door	<Am.
niet verrekenen	FBg9
niet verrekenen met	FBg9
niet verschuldigd	)|*/
niet verwerkt	F=h9
niet verzekerd	C=e=
niet verzonden	Bu4/
niet via	+Co@
niet via automatische	/LbN
niet voldaan	"'}Q
niet voor	H7h>
niet voor te	dD<@
niet voor u	3Kp6
niet wil	NOa@
niet wil je	NOa@
niet zelf	s:(O
niet zelf betalen	e?<@
niet zelf overmaken	jJ:4
nietig	/x1*
nieuw _ ¤	UCg4
nieuwe	Pg,Q
nieuwe adre	AAFa
nieuwe bedrag	cHF:
nieuwe factuur	Bg?;
nieuwe reken	BeD9
nieuwe seizoen	@GTU
nieuwe termijnbedrag	BJAb
nieuwe volgt	:hC6
night	P6HX
night _ #	8I@m
night _ ¤	HMCa
nihil	bx""
nil	lk="
nil _ pay	ab76
nil to	ab76
nil to pay	ab76
nine	>B9h
ninguna	l5+R
ninguno	aY'(
ningún	jY)I
ningún ingreso	e@<N
ningún trámite	aGCF
nl	a;=L
nl #	]@>M
nl # #	NF@X
nl _ #	YB>O
no	:TN[
no #	V63j
no # #	[5-X
no # which	I@aB
no :	9>Ja
no _ !	;B<d
no _ #	T7SO
no _ :	c;<V
no _ a	%Jab
no _ abonar	aa;E
no _ accept	F?OU
no _ admiten	K?F^
no _ al	Z2XJ
no _ anula	JCb?
no _ appli	gW?4
no _ be	DFj4
no _ by	EGAa
no _ cobra	9s3,
no _ cobrará	If=:
no _ cobro	Al:1
no _ como	=Ta;
no _ con	CFk1
no _ cuota	Id;I
no _ debe	ZX>0
no _ debit	.BVa
no _ derecho	:KTU
no _ descuenta	7@k@
no _ diferencia	9KgB
no _ done	FT;U
no _ due	;|)"
no _ el	.9jO
no _ esta	>^QC
no _ este	T:[B
no _ exime	A=g<
no _ factura	DN]3
no _ falta	gE;8
no _ fee	Gc5L
no _ from	BEc@
no _ goes	1=eP
no _ ha	43iL
no _ hace	5AeV
no _ hacer	PE[9
no _ has	4Kh9
no _ hizo	KaA?
no _ hold	I=RS
no _ importe	?g:@
no _ is	a]B;
no _ la	#:Oj
no _ las	=8x"
no _ le	EfA6
no _ nada	v5"O
no _ necesario	ab2>
no _ need	cDD<
no _ ningún	ac/C
no _ no	<85l
no _ on	:Tc:
no _ order	3IgP
no _ paga	4=Xa
no _ pagada	@DcB
no _ pagado	;Dd?
no _ pago	4p<:
no _ pague	Ei>2
no _ para	OXK@
no _ pays	?Cg<
no _ podido	<Dp3
no _ por	;8jJ
no _ pudo	:Dm8
no _ recibido	7]QK
no _ recibo	m47)
no _ requir	ae80
no _ se	K>OX
no _ sin	GH;a
no _ stand	Ig::
no _ su	9Za>
no _ tenga	GaA?
no _ than	VF:X
no _ this	OcI4
no _ to	xF*3
no _ transferencia	oA55
no _ un	E]9M
no _ una	F_9M
no _ volveremo	5G]T
no _ válida	EZO:
no _ válido	[=@a
no _ was	E@MY
no _ which	I@aB
no abona	m<87
no abona la	<HcI
no abona nada	iE4A
no abonar	jY0@
no abonar en	jM6M
no action	a;[+
no adherido	"Ah[
no alcanza	.:t3
no alcanzó	7Jj@
no balance	Zb98
no cancela	HHg:
no card	8;j<
no cash	@?9h
no change	GCb=
no charge	Uy">
no charge to	kL1:
no check	aC9K
no check need	aG?=
no claim	@IRW
no completado	BAd;
no consta	9Cg>
no constituye	Fj86
no corresponde	?aAN
no cubierta	;@e=
no cubierta por	;@e=
no cubre	,7t@
no cubre este	:Ci:
no de	@D8g
no debe	aP4/
no debe abonar	aa;E
no debe nada	cBD2
no devuelta	BD9e
no direct	.BVa
no direct debit	.BVa
no domiciliado	+4u;
no es	;hIH
no es necesario	ab2>
no es un	E]9M
no es una	F_9M
no es válida	EZO:
no es válido	]?6a
no está	"?~5
no está al	"E~4
no exception	LF@a
no fee	JS:X
no fee is	K]@M
no further	O^F>
no gap	aCBB
no ha	)8{)
no ha pagado	;Dg8
no hace	gE7E
no hace falta	gE;8
no hacerlo	FG>c
no haga	tK/2
no haga transferencia	oA55
no hay	EZ;T
no hemo	1=kJ
no hemo podido	<Dp3
no hemo recibido	9@VU
no incluido	+9x6
no incluido en	3?jE
no incluye	?>RX
no la	<dI3
no la pague	Fg=4
no later	VF<W
no later than	VF<W
no le	0ZX2
no le exime	A=g<
no lo	4ZKX
no lo volveremo	5G]T
no longer	"i[@
no longer accept	F?OU
no longer be	DFj4
no longer hold	I=RS
no longer pays	?Cg<
no longer stand	Ig::
no mandate	>Aj1
no me ha	KHf7
no money	E^<K
no money is	I_H@
no need	kJ?3
no need to	kJ?3
no nos debe	aM>:
no paga	^9X9
no paga la	;Ap2
no paga nada	iG3E
no pagado	/8XO
no pagar	tf"(
no pagar en	eI:G
no pague	da(P
no pague esta	Ff:C
no pague este	bE;H
no paso	<Di?
no pasó	?Lg;
no payment	RqA%
no payment due	;u1&
no payment is	bV64
no payment requir	BaED
no podrá	65cT
no proceda	fC8C
no procede	>eH2
no procede su	Ab=C
no pudimo	.>u1
no queda	a[6A
no queda nada	aC?H
no refund	E@JZ
no regularizar	JJe9
no regularizar su	JJe9
no requiere	Md8=
no requiere pago	9jBC
no se	"bZL
no se admiten	K?F^
no se anula	JDa?
no se cobra	Dk<3
no se cobrará	If=:
no se descuenta	7@k@
no se ha	5AXU
no se hace	5ClA
no se hizo	KaA?
no se la	GbF9
no se le	EfA6
no se pudo	:Dm8
no show	>Kt#
no show #	H@e;
no sirve	DaN=
no stand	3IgP
no stand order	3IgP
no suspende	B?NX
no suspende la	LHb@
no te	hU2D
no tendrán	@LH[
no tenemo	C@]G
no tenemo su	FAj3
no tenga	<XVJ
no tenga en	<XVJ
no tien	bE9T
no tien que	fF9;
no tiene	rL"C
no tiene que	U]:G
no tienen	4In?
no tienen que	4In?
no una	_^:9
no use	]I?R
no volveremo	;@J]
no volveremo a	;@J]
no válida	Kc>J
no válido	Vg2*
no válido para	]Q9?
nobody	DDBc
noch	.C^Z
noch #	>BM[
noch # ¤	@CRT
noch :	IK?c
noch _ beglichen	<AfB
noch _ bezahlt	EDi3
noch _ bitte	aMP;
noch _ entrichten	C>ST
noch _ zahlung	7>o/
noch _ zahlungseingang	IEd:
noch _ ¤	@BLZ
noch einmal	[Q4X
noch immer	FG?c
noch keine	;]W8
noch keinen	IEd:
noch keinen zahlungseingang	IEd:
noch mal	GLaI
noch nicht	)WXL
noch nicht beglichen	<AfB
noch nicht bezahlt	EDi3
noch offen	<@PY
noch zu	R5PQ
noch zu entrichten	C>ST
noch zu zahlen	V:DW
noche	ECd<
nochmal _ bitte	XLY>
nochmal ein	XLY>
nochmal ein bitte	XLY>
nocturna	=8<f
nodig	UN7X
nog	9AfN
nog #	a=9L
nog _ #	8CUW
nog _ :	l3J,
nog _ betaald	<2YT
nog _ betalen	P-TN
nog _ binnen	8F[Q
nog _ dagen	EL:g
nog _ domiciliër	HIc;
nog _ ontvangen	1Hp?
nog _ open	@Kc<
nog _ over	a@P8
nog _ overmaken	INe:
nog _ verwerkt	I?d>
nog _ via	JNf9
nog _ voldaan	05iN
nog _ wil	NOa@
nog _ ¤	A<Ia
nog een	@c>Z
nog even	ZN^9
nog geen	F>VU
nog geen domiciliër	HIc;
nog iets	5=fA
nog niet	"ReP
nog niet betaald	<2YT
nog niet binnen	8F[Q
nog niet ontvangen	1Hp?
nog niet verwerkt	I?d>
nog niet voldaan	05iN
nog niet wil	NOa@
nog open	S7PQ
nog open :	cBU0
nog te	Z-WC
nog te betalen	P*TN
nog twee	8DbF
nog zelf	=KTT
nog zelf over	DNb@
nog zelf overmaken	INe:
nog ¤	9AYQ
nog ¤ #	9AYQ
nog één	JH@a
noleggio	R6H[
noleggio fattura	Z>W8
nom	6?VW
nom de	=I:g
nombre	6QJ]
nombre _ propietario	B[9W
nombre de	>:XU
nombre del	<X;a
nombre del propietario	B[9W
nome	79Rf
non	,VcN
non _ #	F8gJ
non _ :	&GWW
non _ a	F8d@
non _ accettano	L;j9
non _ addebitato	>Ef=
non _ alcun	aL9@
non _ allegato	aFK>
non _ allo	lH5C
non _ ancora	:FO[
non _ andato	)E_X
non _ bonifici	lB5;
non _ chiedo	AfB9
non _ come	A^U:
non _ compreso	>>YR
non _ conto	5XSO
non _ da	><^Q
non _ dalla	6=i;
non _ deve	aP<6
non _ domiciliata	FEf9
non _ dovuta	Cn3:
non _ dovuto	[a;C
non _ en	-aYE
non _ esenzione	G@RT
non _ essere	AHhB
non _ fare	_=?M
non _ fattura	Lf<E
non _ gli	IJh4
non _ ha	C8k=
non _ il	^:5f
non _ in	Z7Z8
non _ l'obbligo	LK^?
non _ la	dJAM
non _ le	?aQ@
non _ nel	-@q7
non _ nell'addebito	AEf@
non _ niente	f<@I
non _ nulla	t117
non _ paga	CcD0
non _ pagare	Rc9A
non _ pagata	Wc-Y
non _ pagato	7Sg/
non _ par	:Ao3
non _ passata	HDe:
non _ per	4jBF
non _ più	*TVT
non _ potuto	A<h=
non _ questa	B]T6
non _ richiesta	Je<E
non _ richiesto	8k9>
non _ rinunciare	K<f?
non _ ripresentato	IMb?
non _ risulta	3=gG
non _ saldata	HBf@
non _ saranno	H=n.
non _ stata	,5Y_
non _ stato	@FdH
non _ sul	<HaL
non _ ticket	<EiB
non _ una	Kk8=
non _ valido	La?B
non _ verrà	:eAD
non _ versare	aFBH
non _ à	CEi5
non _ è	Jd;K
non abbiamo	=DWS
non acquittée	"/~"
non acquittée à	II^@
non ancora	:8p0
non ancora saldata	LFcE
non andato	XHO7
non andato a	XHO7
non attiva	">aY
non attiva :	=N>d
non attivo	"@Pa
non autorizzato	?Eb@
non avenu	EcA;
non avenue	Gc@G
non basta	8<m8
non c'è	a5<Z
non cambia	E?fB
non chiediamo	gAA4
non ci	hEA>
non ci deve	aP<6
non ci risulta	3=gG
non compreso	0Ds2
non coperta	?Ce:
non copre	BAd:
non copre questa	CAc:
non costituisce	Io3A
non costituisce fattura	Lg:E
non costituisce richiesta	Je<E
non deve	dF9H
non deve fare	Y>EO
non deve versare	aFBH
non disdetta	K>g<
non domiciliata	:Bg>
non dovuto	>eB5
non débitée	A8i7
non décommandé	F>VT
non effettuare	<dBM
non effettui	XY;G
non emessa	HaBA
non eseguito	Hd>?
non esente	63r/
non faccia	qA/;
non faccia bonifici	lB5;
non facciamo	LMd>
non facciamo addebiti	LMd>
non ha	3:nC
non ha potuto	A=g=
non hanno	-Es=
non il	a?L1
non la	A;cH
non le	5aP;
non le verrà	:eAD
non mis	?Z=V
non mis en	?Z=V
non occorre	d]9=
non oltre	HJ=d
non oltre il	HK>e
non paga	a1CP
non paga il	3NkN
non paga più	6>m9
non pagare	ct")
non pagare allo	nH0K
non pagata	..hE
non pagato	15o@
non paghi	FdC9
non paghi questa	Jf;C
non paiement	LF=d
non payment	B5ZW
non payé	<LAc
non più	-kH7
non più valido	La?B
non possiamo	K<f?
non possiamo rinunciare	K<f?
non pris	9@m;
non pris en	9@m;
non présentation	IQX7
non présentée	EFc=
non può	>BK]
non può essere	CIi7
non remboursé	JAd=
non richiede	aN9>
non riconosciuto	8<m3
non riscosso	05X]
non risulta	,?Sa
non risulta pagato	9Fl4
non riuscito	*;z3
non riuscito :	<IdC
non saldata	?=g=
non sarà	=GaS
non sarà ripresentato	IMb?
non serve	dM>@
non si accettano	L;j9
non si è	Jd;K
non soldé	=Ao5
non soldée	?B^P
non sono	KI]<
non sono in	3Jj@
non sospende il	GDg:
non sospende l'obbligo	LK^?
non souscrit	@CF_
non surtaxé	KB>_
non tenerne	L_G>
non tenerne conto	L_G>
non tenga	6LaP
non tenga conto	6LaP
non trattenuto	9Eg>
non une	GZU7
non usi	fJ<;
non utilizzare	id)4
non utilizzare il	jE6@
non utilizzare la	cK<G
non utilizzare per	:h<;
non utilizzi	ZIQ>
non va	kj%)
non va pagata	]h04
non vale	A^U:
non vale come	A^U:
non valido	E^K7
non valido per	Gf=A
non validé	II?[
non vanno	=k85
non versare	_F>W
non viene	/=nE
non è	+^TO
non è allegato	aFK>
non è andato	)E_X
non è compreso	>>YR
non è domiciliata	FEf9
non è dovuta	Ce<;
non è passata	HDe:
non è più	>WX:
non è richiesto	9h<@
non è stata	,5Y_
non è stato	@FdH
non è una	Kk8=
none	K:Fj
none #	->)~
none _ #	?KHd
none on	7JdE
nonna	WEV8
nonostante	HF<e
nooit	=XJS
nooit meer	GGe:
noon	EJCc
noor	;<?k
noord	<>8i
nord	?<Cc
nordhorn	EDCa
noreen	DCCa
norma	<C3n
normal	a?>K
norte	DBGc
northbound	9DFg
northern	:;Cf
northfield	n=66
northfield _ trust	o@61
northfield school	TFW;
northfield school trust	TFW;
nos	QD<c
nos _ devuelto	7>WV
nos _ directamente	bE=@
nos _ el	6EOc
nos _ nada	^J<J
nos _ paga	dL;D
nos _ que	EKe<
nos abona	_JK<
nos consta	=Fk7
nos debe	[L;L
nos debe nada	aM>:
nos ha	V>JU
nos ha devuelto	7>WV
nos lo	aH0R
nos lo paga	dL;D
nos soin	^E7V
nosotro	GE2i
nostra	:bBM
nostra fattura	C[<V
nostra lettera	?aQ<
nostri	B@E^
nostro	@7VW
nostro _ :	>CVO
nostro _ chf	DFl.
nostro credito	BW5b
nostro favore	<>_H
nostro favore chf	DFl.
not	1LaZ
not _ a	mE0@
not _ ahead	JYT=
not _ as	LAaE
not _ be	@EVS
not _ bill	R}1"
not _ by	%AdQ
not _ cancell	NAaD
not _ cash	4DV_
not _ charg	9^d(
not _ deduct	MLd=
not _ demand	In0?
not _ direct	^;MJ
not _ from	aX:D
not _ in	,6c[
not _ invoice	Fi@6
not _ it	?RVQ
not _ on	FZa>
not _ paid	2:Na
not _ pay	NE[?
not _ payment	ae0I
not _ place	D]Q=
not _ real	M_@D
not _ receiv	>Ei:
not _ request	fS.<
not _ settl	6;i:
not _ tax	CBd3
not _ than	GJ@d
not _ the	(EgM
not _ this	2>u=
not _ to	2OUW
not _ twice	SV?R
not _ up	:B?g
not _ vat	@=g7
not _ with	KH@_
not _ yet	7VVI
not _ you	kK59
not _ your	BAi@
not _ ¤	:_D[
not a	TeA8
not a bill	V~")
not a demand	In0?
not a real	M_@D
not a request	fS.<
not a tax	CBd3
not a vat	@=g7
not an	Fl4:
not an invoice	Gl49
not answer	NKc>
not be	9CaN
not be deduct	MLd=
not been	(A[X
not been cancell	NAaD
not been charg	9_a)
not been paid	9EG_
not been receiv	?G^I
not bulk	AFe<
not bulk bill	AFe<
not charge	HLb?
not charge it	HLb?
not clear	>>i4
not collect	XIL>
not cover	"?nE
not cover by	*EcH
not cover the	JLc;
not cover this	DKh5
not currently	<FgB
not currently pay	<FgB
not enroll	0?RV
not enroll in	>G^G
not for	Tg2G
not for payment	=j;5
not go	=WMT
not go ahead	JYT=
not have	FXV<
not have to	FYW8
not in	E@:g
not includ	9GZU
not issu	Co:.
not later	GJAc
not later than	GJAc
not leave	<KaM
not mail	_JB@
not mail a	_JB@
not paid	>?x/
not paid for	GL@a
not paid on	MMa>
not paid yet	GDb@
not pay by	;Fr1
not pay this	D_[4
not pay your	aHHB
not receiv	@BZN
not receive	JLaA
not receive your	ILaA
not remit	bI82
not renew	FYa7
not return	I>8h
not send	]@;P
not send a	jI5:
not send cash	5DX^
not send payment	eI>9
not send us	RNY:
not settl	D=h7
not take	9]_A
not the	=>WS
not to be	@EWR
not valid	FbA>
not valid for	EaBB
not write	J?b@
not yet	0LTT
not yet paid	>=YL
not yet receiv	MLk4
nota #	0?3m
nota _ #	.QBZ
nota _ aan	UMT?
nota _ afreken	^BL=
nota _ betaald	aM?M
nota _ credito	>bQ.
nota _ crédito	9sI"
nota _ de	Q9bE
nota _ in	=E[O
nota _ niet	GdAE
nota _ ons	BMcA
nota _ u	6dZ4
nota _ uw	;=K]
nota _ vergo	VGR@
nota _ vervallen	GP[?
nota _ wij	=aH?
nota _ zelf	EIa@
nota _ zero	?HbC
nota betaalt	AMeC
nota betaalt u	AMeC
nota de	2nM1
nota de crédito	9sI"
nota di	<hP)
nota di credito	>bQ.
nota is	aZ??
nota is vervallen	GP[?
nota maar	FGb/
nota niet	7CgG
nota op	6?fH
nota spese	]@@O
nota van	V2WN
nota van #	D6XU
nota van afreken	^BL=
nota vergo	bB?C
nota volledig	aHAE
nota voor	RF?[
nota zelf	9AUT
nota ¤	?HcA
nota ¤ zero	?HbC
nota's	99Jc
notadatum	9CFj
notaio	a=T8
notanummer	DE@a
notarial	A=Dg
notariskosten	^BL=
notarkosten	VEU=
notaría	^<CL
note	4dCH
note #	<51n
note :	Ca:H
note _ #	8IbM
note _ crédit	<sC+
note _ invoice	@n72
note cn	?X]6
note cn #	?X]6
note d'honorair	MP-b
note de	<sC+
note de crédit	<sC+
note du	EF^=
note du #	EF^=
note for	EV:T
note that	d>;F
noth	~f""
noth _ due	]a;7
noth _ is	Yb@8
noth _ pay	ga(,
noth _ to	qE41
noth _ you	bJBE
noth for	^j=/
noth for you	dKD@
noth further	lU2:
noth further due	c:FD
noth further to	gHC8
noth is	Nk47
noth is due	Cg>:
noth left	fJ7A
noth left to	fJ7A
noth outstand	[8]4
noth to	j_&1
noth to pay	ga(,
notic	CA@e
notice	3QJ^
notice #	?B>l
notice # #	CCCf
notice :	@;N_
notice : #	GLDc
notice _ :	EMFa
notice _ assessment	A;aC
notice _ been	Kd>>
notice _ cancellation	KC7g
notice _ fine	LJ?b
notice _ on	?bA?
notice _ termination	LJa?
notice charg	IIaA
notice date	FKEb
notice fee	LH@^
notice for	FHDd
notice has	Kd>>
notice has been	Kd>>
notice hw	G@Ac
notice hw #	G@Ac
notice in	NN@a
notice is	Ja6V
notice no	HI<a
notice of	<5QX
notice of assessment	A;aC
notice of cancellation	LE9e
notice of fine	LJ?b
notice of termination	LJa?
notice quash	;q*2
notice stand	G3k6
notice to	BCFb
notice tw	W@V:
notice tw #	W@V:
notice will	D>ZO
notice wk	@aY;
notice wk #	@aY;
notifica	>=PX
notificada	I^S?
notification	W>TI
notificato	??9l
notificato _ #	AAFc
notificato il	AAFc
notificato il #	AAFc
notre	,T_J
notre _ :	<@Eh
notre _ client	LL^@
notre _ d'honorair	_I?Q
notre _ de	HY9S
notre _ du	;FT[
notre _ est	Cd;=
notre compte	>GRa
notre facture	CL>a
notre facture du	FS;X
notre faveur	.7_O
notre huissier	F?f9
notre note	X=ZG
notre note d'honorair	_I?Q
notre passage	aGC@
notre relance	De<;
notre service	LL^@
notre service client	LL^@
notre site	9EgB
notte	C?Ac
nous _ #	_A8U
nous _ annulé	]>X9
nous _ au	>h8:
nous _ aux	HaK;
nous _ directement	iH<<
nous _ donc	6aZA
nous _ la	b?HK
nous _ parvenir	GL@d
nous _ plus	UV?I
nous _ prion	>IPZ
nous _ que	>CcA
nous _ rembourseron	BFf;
nous _ revenu	BJaA
nous _ rien	a7MW
nous _ réglé	[MK?
nous _ à	5m7?
nous a réglé	[MK?
nous avon	T9@^
nous avon annulé	]>X9
nous devez	]NG>
nous débiteron	aJH@
nous débiteron votre	aJH@
nous en	>YUF
nous encaisseron	[I@M
nous encaisseron #	dI@=
nous est	O8a>
nous est bien	aGI:
nous est revenu	BJaA
nous faire	HL?a
nous faire parvenir	GL@d
nous l'attendon	BMc>
nous n'avon	2AaO
nous ne	<,kM
nous parvenir	GJCa
nous renonçon	/z5*
nous renonçon au	?i97
nous renonçon aux	HaK;
nous renonçon à	5m9<
nous retiron	=t,/
nous retourner	FDl8
nous règle	gD3Q
nous règle directement	bLCB
nous régler	CH8f
nous réglon	RJX?
nous réglon le	RJX?
nous un	@Dg:
nous verse	bE@F
nous verser	BHe9
nous versera	eK>?
nous vous prion	>IPZ
nous vous rembourseron	BFf;
nouveau	H5jC
nouveau _ est	HGbA
nouveau montant	SCi/
nouveau montant est	HGbA
nouvel	=XNP
nouvel avis	Ka=N
nouvelle	Bc=F
nov	;INa
nov # #	?FBe
nov # :	BO<g
nov # ¤	^Aa6
nov _ #	;FAi
nov _ :	BO<g
nov _ ¤	a>Y?
november	*=<{
november #	CF8m
november :	JHBa
november _ #	=F8o
november _ december	@Ef=
november _ wir	?GaH
november _ ¤	II?c
november bill	=Mh8
november ¤	@M>g
november ¤ #	@M>g
novembre	;N+x
novembre #	<<3t
novembre _ #	KF:e
novembre _ :	HM:f
novembre e	IG@c
noviembre	A::l
noviembre y	HL?b
now	1LV[
now _ #	AI:i
now _ by	;Dm7
now _ the	@CI]
now _ to	2BiA
now _ up	YIV@
now _ you	@IVP
now _ ¤	@=SW
now a	?EWU
now ask	KKaA
now due	87T]
now fall	>Gd@
now fall to	>Gd>
now for	?ID_
now nil	=m24
now on	AOaF
now owing	7AWQ
now payable	6:q3
now payable by	;Jj8
now that	AT@Z
now your	@JcA
noé	DDBa
nr	?S;^
nr #	BW?V
nr # #	/aHN
nr # bitte	ABdC
nr # h	KAHa
nr _ #	.ZDR
nr _ bitte	ABdC
nr _ h	KAHa
ns	aa==
nsf	=Ap-
nsw	CBDa
nu	.PDd
nu niet	H[;P
nu opeisbaar	BDb?
nuestra _ del	Fd>A
nuestra _ le	^>BM
nuestra empresa	^>BM
nuestra empresa le	^>BM
nuestra factura	Ge><
nuestra factura del	Ge><
nuestro	0&bZ
nuestro abogado	B/eP
nuestro favor	8BXP
nueva _ de	HBaI
nuevamente	1:hN
nuevo	01eL
nuevo _ #	@E_H
nuit	5<[h
nul	id%0
nul _ non	EcA;
nul et	EcA;
nul et non	EcA;
nula	5t5+
nulfactuur	7p80
nulla	~K"'
nulla :	aJDG
nulla _ dovuto	Gg<A
nulla _ nostra	?aQ<
nulla _ pagare	gg%<
nulla _ versare	f?>1
nulla a	dA;=
nulla da	sO"*
nulla da pagare	gg%<
nulla da versare	f?>1
nulla la	?aQ<
nulla la nostra	?aQ<
nulla è	Tc9=
nulla è dovuto	Gg<A
nulle	Fb:S
nulle _ non	Gc@G
nulle et	Gc@G
nulle et non	Gc@G
nullo	4pP+
nullo _ presente	FIh8
nullo il	FIh8
nullo il presente	FIh8
number	)E;u
number #	>L;c
number :	FGEc
number _ #	>W>Z
number _ payment	=M>f
number _ you	JIBa
number and	HKg9
number of	<L=h
number of payment	=M>f
number with	GJ>a
numero	28Dn
numero _ #	DJHa
numero _ attivo	HJ@_
numero cliente	GG?_
numero verde attivo	HJ@_
numerosa	7[GO
numerosa _ categoría	FL[<
numerosa de	FL[<
numerosa de categoría	FL[<
nummer	3DMa
nummer #	>TUH
nummerplaat	<CDg
nummerplaat #	=EDe
numéro	;9)w
numéro _ commande	CKDa
numéro de	=B:i
numéro de commande	CKDa
numéro fiscal	CCCa
nun	D=aG
nuora	c;T0
nuoto	aa9;
nuova	Ag?E
nuova _ non	La@H
nuova fattura	Ka?F
nuovo	2Rj:
nuovo _ ¤	G?c>
nuovo importo	;7r.
nuovo importo ¤	G?c>
nur	3ak8
nur _ alte	;MeB
nur _ den	JY=U
nur _ die	FAbE
nur _ diese	LCh5
nur _ erste	EW?W
nur _ ihre	X]49
nur _ ihrer	Tc;=
nur _ information	Lk27
nur _ kenntni	i>:>
nur _ teil	8Gk8
nur _ wenn	DEaB
nur _ zollzwecke	Bb=@
nur an	IIa@
nur die	1X_L
nur die alte	;MeB
nur diese	K0pD
nur dorthin	B<e<
nur einen	EJa@
nur einen teil	EJa@
nur für	Qg77
nur für ihre	X]49
nur für zollzwecke	Bb=@
nur mit	@><f
nur nach	A?OV
nur noch	H@dD
nur teilweise	1An=
nur zu	Tc;=
nur zu ihrer	Tc;=
nur zum	9HWZ
nur zur	al02
nur zur information	Ng5;
nur zur kenntni	eA>?
nuria	>>@d
nurs	Y4:U
nurs home	^?@I
nursery	A?Af
nutzen	ABg6
nutzen _ das	DGa>
nutzen sie	CGb=
nutzen sie das	DGa>
nv	S;<Z
nº	^9=I
nº #	^;=H
nächste	a92Q
nächste _ #	gG8D
nächste _ :	]D7K
nächste abbuchung	fIA9
nächste abbuchung #	cJB=
nächste hu	:JFe
nächste rate	<JVV
nächsten	aAc+
nächsten _ eine	;XVD
nächsten _ von	bK?C
nächsten rechnung	CCi;
nächsten tagen	eT=<
né _ #	BGIb
né le	BGIb
né le #	BGIb
néant	aFO2
nécessaire	qA0=
née	9?_[
née _ #	?JHb
née le	>IFc
née le #	?JHb
nómina	r0R"
nómina :	aCE5
nómina _ #	cIB<
nómina _ en	;Ih=
nötig	VO?T
número	7<R_
número _ cliente	JGBa
número _ cuenta	ACj3
número _ factura	KI?_
número de	3=V]
número de cliente	JGBa
número de cuenta	ACj3
número de factura	KI?_
o	"6Qv
o _ cualquier	MNd:
o _ dall'area	@Hd?
o _ en	>M?c
o _ in	?MZS
o _ l'app	MM;e
o _ la	CKAd
o _ mecánica	EBd;
o _ poste	BNf9
o _ transferencia	@K;f
o _ tre	;Hh9
o a	HIf8
o alle	BNf9
o alle poste	BNf9
o bonifico	>I_C
o cajero	BLh4
o con	8HPa
o con l'app	MM;e
o d	DJb?
o e	HE?b
o en	=CJ_
o en cualquier	MNd:
o en la	DMDb
o in	;FcC
o in tre	;Hh9
o parcialmente	KHa?
o por	=G=g
o por transferencia	@K;f
o tarjeta	>M7g
obbligato	?=Bf
oben	=F<d
ober	A><g
oberaabach	=CIc
obermoser	V::Q
obigen	MFZ@
obigen betrag	MFZ@
objection	B@;i
objekt	:ADk
objekt :	>EEf
objet	4s%M
objet :	:U/c
objeto	EDGa
oblig	LNCa
obligación _ pago	F]N>
obligación de pago	F]N>
obligatoire	BCAb
obra #	DE@f
obra # hora	KFBc
obra _ #	;KXU
obra _ el	e>7B
obra _ hora	KFBc
obra social	]=L;
obsèqu	YE=W
occorre	b[K4
occulta	?YR<
occupanti	DIEc
occupez	aEDB
occupez _ rien	aEDB
occupez de	aEDB
occupez de rien	aEDB
occupier	=eA=
ocho	GLg=
ocho semana	IMaA
ochoa	BBDc
ocmw	e%j*
ocmw _ de	^<R5
ocmw komt	A@j5
oct	YE8Y
oct #	ZE;S
oct # #	>JLc
oct _ #	>JLc
october	<=Bo
october #	6E?q
october you	aOHA
octobre	O=OU
octobre #	SC5X
octobre # :	?M=e
octobre :	SAV:
octobre : prélèvement	GF_4
octobre _ #	^J?I
octobre _ :	;LUT
octobre _ prélèvement	GF_4
octubre : #	*HaZ
octubre _ #	*HaZ
od	EE?a
oder	+1[]
oder _ ?	EJa@
oder _ karte	DM?a
oder _ können	_E_4
oder _ überweisung	DLc?
oder beihilfestelle	EIaB
oder ebill	DLaA
oder lsv	GOaB
oder mit	DM?a
oder mit karte	DM?a
oder paypal	>Kf8
oder per	DLc?
oder per überweisung	DLc?
odile	DCDa
oelze	ALHb
of # #	a:NE
of # :	;NCd
of # april	XB^<
of # february	a^=<
of # may	e8P7
of _ :	T=;X
of _ account	S@JT
of _ april	_Ba8
of _ balance	GGaA
of _ bank	ML@Z
of _ bij	;KVa
of _ bill	@g^*
of _ by	eMM;
of _ charge	:Th2
of _ cheque	CGi8
of _ cost	AKb>
of _ de	XFa<
of _ donat	>i?6
of _ february	a^=<
of _ for	@E8h
of _ from	>@cF
of _ het	DK?c
of _ invoice	aK>R
of _ is	G[Z>
of _ late	IHCa
of _ may	e8P7
of _ next	GaK5
of _ no	?OcG
of _ notice	EK>h
of _ order	M:e5
of _ original	MJ7i
of _ pay	aHX;
of _ payment	P<d8
of _ placement	VKW>
of _ rent	lJG-
of _ so	DI?f
of _ student	_?<H
of _ to	cK8K
of a	?aRE
of a bill	BZZ;
of account	66iG
of assessment	?=]F
of assessment #	HKBd
of bill	:EKa
of book	c<d/
of cancellation	LE9e
of cancellation for	LI<a
of charge	EIEa
of claim	HZ8[
of completion	LK=b
of december	@LHc
of earning	PLa:
of earning order	TLY=
of een	:Ei;
of fine	LJ?b
of grace	GJ>d
of hour	?d@;
of in	7JeI
of invoice	EbX6
of invoice #	IdH;
of issue	CMGd
of it	<I?h
of january	AJIe
of january #	CMMa
of met	>If<
of met de	>If<
of other	KKaA
of our	GEaA
of overmaken	?F]O
of payment	aABC
of payment :	fG5?
of rs	VH:T
of rs #	VH:T
of service	;Ci=
of service #	FNFa
of service :	EOFa
of ten	[AX7
of termination	LJa?
of termination :	LJa?
of the	V;NU
of the late	IHCa
of this bill	IIa>
of this invoice	eS1P
of this notice	FL>g
of this placement	VKW>
of this rent	dJI6
of uitker	@MQU
of up	MN?b
of up to	MN?b
of via	?K>d
of which	EN>c
of you	DH?b
of your	_KT;
of your #	ZKN?
of your account	YC9S
of your bank	aNJ?
of your cheque	DHd=
of your pay	aHX;
off	;Xi5
off #	/_2S
off _ #	Ya^0
off _ card	fEL:
off _ late	KEa@
off _ so	EZZ8
off _ the	;c7P
off _ this	.:Oc
off _ wage	R9SQ
off _ ¤	7Ta@
off agreement	YMV=
off by	Ab@A
off enroll	AKg8
off for	5CLa
off for this	5DLa
off leav	EGaE
off leav ¤	EGaE
off on	_B8J
off on #	bF>C
off or	KKa?
off pay	2Ku,
off period	FYW=
off period so	GZQ@
off so	?^6W
off the late	KEa@
off this	B^Q?
off to	EIFb
off what	aAX3
off your	o<C:
off your card	eJ>?
off your wage	R9SQ
offen	5>]V
offen #	'Dl?
offen # ¤	4Ll7
offen :	0@WO
offen : #	3Ad?
offen _ #	/8]I
offen _ ¤	p>A'
offen ist	?iA2
offen zero	|;%-
offen zero ¤	w?*1
offence	5?:j
offence :	BMDb
offence _ #	?DLd
offene	O1]@
offene posten	T7WE
offenen	d;C2
offener	P7ZD
offener _ :	ODd6
offener _ zero	rA03
offener betrag	H9aB
offener betrag :	.Hl9
offener betrag zero	rA03
offer	=48o
offer to	DACb
offert	CxC*
offert _ #	Ea3T
offert _ la	E_F=
offert par	E_F=
offert par la	E_F=
offerta	:U3Y
offerte	,zi"
offerte _ factuur	Lc=G
offerte geen	Lc=G
offerte geen factuur	Lc=G
offerto	;k<4
office	3WA^
office _ #	@DGf
office _ at	HNf9
office _ phone	NMa?
office _ the	FBCa
office _ to	MOb@
office before the	ONb>
office by phone	NMa?
office clos	GBMd
office copy	:o<1
office monday	OOe<
office monday to	OOe<
office notarial	F>Ed
office or	XJa=
office or at	HNf9
office visit	ED@d
officier	E[R<
officier _ justitie	E[R<
officier van	E[R<
officier van justitie	E[R<
officina	>>8j
offre	1ZaA
offre _ casa	HaG;
offre la	HaG;
offre la casa	HaG;
offset	g:<>
offset against	g:<>
oficial	A?@d
oficial de	B@Dc
oficina	/<X^
oficio	_^9<
oficio con	cB@?
og	@?<e
oggetto	9Q2k
oggetto :	;94q
oggi	EBaE
ogni	N:H[
ogni mese	eIL/
ohne	'QDa
ohne _ gültig	H@PX
ohne bankeinzug	<Dm1
ohne berechnung	IcA;
ohne unterschrift	H@PX
ohne unterschrift gültig	H@PX
ohne weitere	DE:e
ohne wert	Ih@5
ok	a9'N
okafor	??9j
oktober	><Nb
oktober #	=DFd
oktober :	SHX4
ola	AHFa
olave's	EIFa
olbia	9FGi
old	<2Nd
olivier	>BHf
ollerenshaw	gGCF
olmedo	<=Bg
olmo	<;Bk
olmo #	BBHc
oltmann	AD=g
oltre	A@O_
oltre _ #	GH>c
oltre _ termini	HBf9
oltre i	GBe=
oltre i termini	HBf9
oltre il	HK>e
olvídese	GKaC
olvídese de	GKaC
om	D7Q_
om #	AE?g
om # uur	FJEa
om _ betalen	R?;a
om _ ideal	JK;c
om _ u	<@d@
om de	ELAa
om deze	hB<1
om dit	aH;Q
om dit bedrag	aK=I
om het	=K[X
om kwijtscheld	EP^>
om met	>E6j
om met ideal	JK;c
om te	J<8f
om te betalen	R?;a
om uw	JI9e
oma	mD<3
omaggio	3~D"
ombudsman	GJ<h
omdat	8:=h
omgev	EF:e
omiso	@_EI
omiso de	A]P:
omkijken	DJaB
omkijken _ naar	DJaB
omkijken meer	DJaB
omkijken meer naar	DJaB
omschrijv	?:>f
omschrijv _ prij	DCAa
omstreek	sC81
omstreek #	fED<
omstreek # maart	aKI>
omstreek _ #	dK==
omstreek _ maart	aKI>
on #	[N>O
on # #	EDEb
on # august	aHa0
on # december	LO1a
on # feb	RC=U
on # february	T[7L
on # jan	KD>]
on # january	UB5W
on # july	aF>G
on # mar	>LHe
on # may	iVL"
on # nov	AJFd
on # november	SE@X
on # october	YH@N
on # september	Uc?>
on :	HI?a
on _ #	aC<X
on _ :	JA7f
on _ ;	9JcG
on _ after	eKF=
on _ already	HKe;
on _ and	aLDF
on _ as	aMGA
on _ august	aHa0
on _ back	?EUS
on _ before	AJDk
on _ bill	O7SX
on _ card	_D4M
on _ charg	pJ1=
on _ check	XJ=S
on _ date	fJI8
on _ day	;CIb
on _ debit	QF]9
on _ december	IN1c
on _ document	BbA@
on _ due	jK8=
on _ ending	bHK6
on _ expir	:Di6
on _ feb	RC=U
on _ february	S[7M
on _ first	BJEa
on _ has	WJT7
on _ house	;jC8
on _ jan	KD>]
on _ january	VB5V
on _ july	aF>G
on _ last	]K:Q
on _ late	AS?[
on _ mar	>LHe
on _ may	iVL"
on _ next	=I?g
on _ nov	AJFd
on _ november	SE@X
on _ october	YH@N
on _ of	T7f<
on _ own	^BT9
on _ payment	@KJ]
on _ phone	>F[T
on _ please	IMaA
on _ property	ZJP=
on _ september	Uc?>
on _ shelf	GgF8
on _ so	>J^M
on _ statement	PHb<
on _ tariff	AJaB
on _ this	]@[>
on _ to	A;k5
on _ usual	fFF9
on _ visa	sG1/
on _ way	KbB@
on _ with	6C@i
on account	-<Pq
on account already	HKe;
on account for	?LDd
on anyth	DJ>c
on card ending	aHK7
on collection	@I^G
on completion	7Jp0
on delivery	SH];
on direct	QF]9
on direct debit	QF]9
on est	^D>N
on february	a@>D
on february #	a@>D
on file	Y4h,
on file charg	pJ1=
on file expir	:Di6
on file for	YE^:
on file has	WJT7
on file please	IMaA
on for	eJ>?
on friday as	aMGA
on hold	9<ZZ
on it	4fV>
on its	MeD7
on its way	MeD7
on jan	@M@b
on jan #	@M@b
on january	TA>R
on january #	TA>R
on june	bL@C
on june #	bL@C
on march	bII?
on march #	bII?
on monday	PG?Y
on no	ZF=S
on or	cJCH
on or after	eLG<
on or before	AJDk
on oublie	@dAA
on our	9dQ?
on passe	cGC=
on payment of	aKG@
on purchas	KL;e
on receipt	76fH
on receipt of	99aN
on request	6>UU
on sunday	>EHc
on the	YN7T
on the #	cGS;
on the back	?EUS
on the card	VL;U
on the day	>C>h
on the due	jK8=
on the first	BJEa
on the house	;jC8
on the visa	aMB@
on their	_E=M
on this	TQ]5
on this account	]UE?
on this bill	Y7a?
on this document	BbA@
on this property	ZJP<
on this tariff	AJaB
on thursday	CIBc
on time	,Cn>
on top	YL@O
on vous	]I=R
on we	aOLA
on your account	L;J[
on your card	^F>G
on your statement	PIc:
onbetaald	50p6
once	%DiP
once _ charge	@J_G
once _ has	>DeC
once _ have	9EjB
once the	/Qk;
once you	:JeE
once you have	:JgA
onder	JeCJ
onder _ #	Jl6:
onder _ eigen	8?[O
onder _ reken	W?V;
onder _ van	AJDc
onder fabrieksgarantie	W?V;
onder fabrieksgarantie reken	W?V;
onder garantie	Fa@@
onder rembour	[9a.
onder uw	8?[O
onder uw eigen	8?[O
onder vermeld	AJDc
onder vermeld van	AJDc
onderhoud	b92X
onderlinge	A>Bb
ondertekenen	DHaA
ondertekenen en	DHaA
onderwerp	;@8k
onderwerp :	;@8k
one	=OI^
one ?	JDcB
one _ and	FFCb
one _ on	]TD?
one _ the	Yd;B
one _ ¤	>EDi
one and	HDaH
one at	aMF@
one at the	aMF@
one instead	H8RW
one is	F[T>
one off	?Jo,
one time	H?O]
one to	>IK]
one up	@^W8
one yourself	KIe>
oneri	>;7n
oneri di	A@=g
ongedaan	KeO3
ongegrond	>,jC
ongegrond _ boete	H?h8
ongegrond de	FBf8
ongegrond verklaard	I8j8
ongeldig	4u4+
ongeluk	<bCG
ongeluk _ u	=]JL
ongeluk verstuurd	=]JL
ongeluk verstuurd u	=]JL
oninbaar	*n@5
online	9?aS
online _ or	CNe;
online _ phone	KO:f
online _ the	FK?a
online at	_MU<
online betaald	qN-?
online bezahlt	VEU@
online by phone	KO:f
only	Hs8<
only _ a	Lk3A
only _ for	?O>]
only _ is	Ja@F
only _ payment	AcCF
only _ the	dAGA
only no	<d@H
only no payment	AcCF
only not	Ep09
only not a	Lk3A
only the	@;r1
only this	Ja@F
only this is	Ja@F
onmiddellijk	H>aI
onorari	a?S8
onorario	Ra=C
onrechte	:m<7
onrechte _ u	>dAG
onrechte verstuurd	CeB;
onroerende	VIa5
onroerende voorheff	VIa5
onroerendezaakbelast	8=Sa
ons :	<aZ<
ons _ #	2=^[
ons _ :	+cIS
ons _ ;	VLT=
ons _ dan	>OcI
ons _ het	=H]U
ons _ is	]>3Z
ons _ meer	k4@?
ons _ verschuldigd	-n:=
ons _ werkdagen	KLEa
ons _ zijn	LPb>
ons _ ¤	>JTU
ons af	aDU<
ons binnen is	BO=f
ons binnen zijn	LPb>
ons dan	GJ=b
ons de	SF@]
ons en	7Gm9
ons gemachtigd	RIZ:
ons gemachtigd dan	>OcI
ons honorarium	_IM?
ons kantoor	L?P[
ons kenmerk	<CDd
ons niet	fQ,@
ons niet meer	k4@?
ons niet verschuldigd	-n:=
ons nog	5:bJ
ons op	b>7F
ons op werkdagen	KLEa
ons over	eH9D
ons voordeel	@EUQ
ons voordeel :	@EUQ
ons ¤	;?V[
ons ¤ #	;?V[
ont changé	ECd<
ont été	^e%=
ontario	FECa
ontlenen	Kd@;
ontoereikend	15}&
ontoereikend _ te	?Fi8
ontoereikend bij	?Fi8
ontoereikend bij te	?Fi8
ontvangen	c6S:
ontvangen #	BC)f
ontvangen # #	2J9p
ontvangen :	bF@D
ontvangen : ¤	bF@D
ontvangen _ #	S>LQ
ontvangen _ :	BOf:
ontvangen _ mei	VHZ;
ontvangen _ staat	TDV@
ontvangen _ u	3Mo9
ontvangen _ ¤	bF@D
ontvangen betal	BOf:
ontvangen betal :	BOf:
ontvangen dank	3Nq4
ontvangen dank u	3Nq4
ontvangen er	XDX:
ontvangen hartelijk	TMQ;
ontvangen hartelijk dank	TMQ;
ontvangen ¤	a@Q+
ontvangen ¤ #	a@Q+
ontvanger	=B?c
ontvangst	<9_K
ontvangst _ uw	GCc<
ontvangst van uw	GCc<
ontvangt	4Z_D
ontvangt _ een	??F_
ontvangt _ nota	M;;a
ontvangt deze	M;;a
ontvangt deze nota	M;;a
ontvangt een	<aQJ
ontvangt u	4<w:
onze	0^4h
onze _ is	BE=f
onze _ van	7b[<
onze factuur	J^M=
onze factuur van	J^G@
onze reken	Aa8W
onze reken van	Ka>C
ook	5.;v
ook _ aan	>BXO
ook _ u	IEj/
ook als	IEj/
ook als u	IEj/
ook voor	a<<Z
oostende	<CHg
oosterwaard	aH<F
op	SRY?
op #	_UL;
op # #	QbL?
op # april	:A^_
op # augustu	SI9Y
op # december	U6,[
op # februari	]7%T
op # geweigerd	;JaG
op # is	5HaV
op # januari	[7HK
op # juli	@BcB
op # juni	cGJ=
op # maart	O<7]
op # november	AC>f
op # wordt	aN@I
op :	[?2W
op : #	aL=C
op _ #	Dp?C
op _ :	MC2f
op _ aow	aJDE
op _ april	:A^_
op _ augustu	SI9Y
op _ betalen	Bf<P
op _ borg	kH5?
op _ december	U6,[
op _ eerste	dIF:
op _ en	A@=f
op _ februari	]7%T
op _ geld	CBb>
op _ geweigerd	;JaG
op _ is	4GYY
op _ januari	[7HK
op _ juli	@BcB
op _ juni	dEE@
op _ kaart	2As&
op _ lening	BIaG
op _ loon	PFa>
op _ maart	U<4Y
op _ niet	,>n8
op _ nota	aAL>
op _ november	AC>f
op _ reken	A;Oe
op _ uitker	iD>:
op _ van	ZIZ2
op _ verkoopopbrengst	_IM?
op _ vervaldag	]CV>
op _ verzoek	DBe=
op _ wordt	aN@I
op aanvraag	?C^H
op afbetal	?H@b
op de	[2TI
op de #	ZC_(
op de eerste	dJF9
op de nota	aAL>
op de verkoopopbrengst	_IM?
op de vervaldag	aIGF
op heden	CAcA
op het	4NaT
op letten	H_@C
op maandag	AACa
op naam	4?aZ
op of	eJ;@
op onze	9=Hl
op onze reken	BBBh
op pensioen	_>P;
op reken	X3]:
op reken van	h7I,
op salari	l<@3
op salari niet	=GeB
op te	Ah6C
op tijd	9AOX
op uw	_<d'
op uw aow	aJDE
op uw borg	kH5?
op uw lening	BIaG
op uw loon	PFa>
op uw reken	SFX<
op uw uitker	aI@D
op uw verzoek	DBe=
op vrijdag	B@Bd
op vrijdag #	C@Dc
op woensdag	A@=f
op woensdag #	CGEa
opdracht	R8IW
opdrachtgever	<6[X
opdrachtgever :	B@@c
opeisbaar	>@YR
open	H,]R
open #	>GDh
open :	bAM;
open : ¤	)Hj>
open _ #	"?kQ
open _ the	NOa?
open _ to	JI>c
open _ zero	xJ&9
open _ ¤	'EaP
open again	:Kf>
open balance	CCAa
open monday	KJ>a
open monday to	KJ>a
open van	BBk4
open ¤	YCT:
open ¤ #	%FpA
open ¤ zero	xJ&9
openstaand	WDa7
openstaand :	_>W8
openstaand : ¤	)GbH
openstaand _ #	?6h<
openstaand _ :	L@m%
openstaand _ vorige	?HbC
openstaand _ zero	cZ/<
openstaand _ ¤	d5Q8
openstaand bedrag	OXa#
openstaand saldo	N6KX
openstaand saldo :	RAa/
openstaand saldo ¤	a;X-
openstaand van	?HbC
openstaand van vorige	?HbC
openstaand ¤	aTF4
openstaand ¤ #	?6h<
openstaand ¤ zero	cZ/<
openstaande	S,f4
openstaande _ :	X>Y1
openstaande factuur	AAd9
openstaande nota	=Ed=
openstaande rekeningen	X8]/
openstaande schuld	X>Y1
openstaande schuld :	X>Y1
operación	W6_(
operación _ visa	R>a1
operación aceptada	mD2=
operador	i=4F
operazione	>.:u
opgehaald	2;:s
opgeheven	59t'
opgemaakt	09Bs
opgenomen	=:<f
opgezegd	7E_L
opgezegd _ #	@c^'
opgezegd per	?<RY
opgezegd per #	CHj5
ophalen	NCb6
ophalen _ de	aIM9
ophalen van	aIM9
ophalen van de	aIM9
oplever	?KaA
opname	?AaI
opname :	7Jh=
opname : #	7Jh=
opname _ #	4DgF
opnieuw	N@ZH
opnieuw _ maak	ZIR=
opnieuw aan	ZIR=
opnieuw aan maak	ZIR=
oportuno	>F<d
oppure	9DJf
oppure _ il	@OaK
oppure con	@O_J
optez	CEm4
optez _ le	CEm4
optez pour	CEm4
optez pour le	CEm4
option	=C=i
optique	>D?d
opvang	=9]W
opvang _ #	DJ@e
opzegg	72Gh
opzeggen	d6>S
opzegtermijn	W:5X
opzegvergoed	@>Fb
opérateur	l98/
or	;CMl
or #	<MeB
or # th	<Nf@
or _ #	dJ=H
or _ a	XJ7^
or _ account	?KRZ
or _ by	[M;Y
or _ card	GNh;
or _ may	HKc>
or _ of	KOa?
or _ office	MM9f
or _ on	=OaR
or _ order	;?NY
or _ payment	HOa@
or _ reception	EJd<
or _ society	BNeG
or _ th	<Nf@
or _ the	@J-s
or _ us	AMe?
or a	IJBa
or after	eLG<
or after #	eLG<
or at	>FTS
or at reception	EJd<
or at the	HK6k
or before	AJDk
or before #	AKFh
or build	BNeG
or build society	BNeG
or by	HN9h
or call	@Jg?
or card	EK?a
or cash	AIDa
or cheque	9ITV
or credit	INbA
or credit card	INbA
or go	JNa?
or money	@BZQ
or money order	@BZQ
or online	@KSU
or pay	XE8_
or pay by	aOBL
or post	[H4a
or post office	MM9f
or transfer	8GRX
or your	>L@e
ora	6=[Z
ora esigibile	BEa=
ora è	@HXR
orari	DIGa
orchard	AEFc
orde	TL?Z
orde ontvangen	UL@W
orden	G5aC
orden _ domiciliación	/GbQ
orden de	/F_T
orden de domiciliación	/GbQ
orden permanente	c8G1
order #	G??_
order _ #	h:7C
order _ by	8@eG
order _ cancell	Le>=
order _ disregard	aIO8
order _ place	WFO=
order _ set	ENe;
order _ that	?LaE
order _ to	N:a>
order _ ¤	G?ZL
order cancell	E]W7
order cover	QG<W
order for	<I]O
order in	WGO>
order in place	WFO=
order is	WGa;
order number	BG=c
order on #	aLCB
order or	DL@a
order receiv	eFO2
order receiv #	kI86
order so	?LaE
order so that	?LaE
order total	IB>b
order total ¤	IB>b
order was	DdJ:
order was cancell	Le>=
ordinaria	9A:p
ordinarie	:;UZ
ordine	BeBP
ordine _ #	IK[@
ordine annullato	9cAE
ordine disdetto	=bBD
ordine permanente	ZCa0
ordine ¤	IK[@
ordine ¤ #	IK[@
ordnungsamt	DBEa
ordre	Z5OH
ordre _ couvre	fJ9=
ordre _ domiciliation	]IO6
ordre _ enregistré	RET>
ordre _ ne	@Hb?
ordre de domiciliation	]IO6
ordre permanent	U<W?
ordre permanent couvre	fJ9=
ordre permanent enregistré	RET>
ordre permanent ne	@Hb?
ordur	>FFc
ore	-O?m
ore #	9A6s
ore _ #	EECa
ore di	3aW5
oreste	=ABe
orf	H@G[
orf beitrag	H@G[
original	.7rB
original _ #	:^5S
original _ of	H3i?
original _ offen	KFc:
original _ unpaid	KH]@
original noch	H@e:
original noch offen	KFc:
original wurde	@8k4
origineel	:9m6
origineel _ nog	IKb<
origineel staat	IKb<
origineel staat nog	IKb<
ornella	A?Cf
ort	I;aD
orthodontic	Z55Z
ortodoncia	d_@5
ortodoncia _ #	f>7B
ortodoncia cuota	f>7B
ortodoncia cuota #	f>7B
os	Lh=1
ostheim	?>Bd
otal	DFDa
other	C;P_
other _ #	9KNc
other _ insurer	bHB=
other driver's	bHB=
other driver's insurer	bHB=
other side	ZMQ?
other ¤	9KNc
other ¤ #	9KNc
otherwise	MC2d
otherwise we'll	WH@Q
otra	?QKS
otra factura	DaAC
otra mitad	BIa?
otra vez	YIY;
otro	>m<L
otro #	>E]Q
otro conductor	WCT:
ottobre	B3Qa
ottobre #	;;9k
ottobre :	WIW2
ou	&:Pk
ou _ espèc	BK9e
ou _ prélèvement	CNg7
ou _ sepa	?JPV
ou chèque	5JaT
ou de	GLd>
ou en	?H<f
ou en espèc	BK9e
ou espèc	JM9e
ou par	8IOa
ou par prélèvement	GN_?
ou tip	;H[N
ou tip sepa	?JPV
ou virement	>KHa
oublie	@dAA
oubliez	::eD
oud	>a=H
oud papier	?a=G
oude	%-gS
ouder	G=]N
ouderbijdrage	aBM8
ouderbijdrage voor	aFK5
oui	i@9E
our	-Y_P
our _ :	@C@f
our _ debit	>JWS
our _ for	9ZUH
our _ forma	MEa@
our _ in	]F:S
our _ is	DBg<
our _ of	LUh/
our _ show	?BQY
our account	>RBa
our automat line	MNe;
our bank	BIBc
our bill	ZaS-
our client	N@3g
our direct	>JWS
our direct debit	>JWS
our estimate	E;h<
our estimate of	E;h<
our favour	BCh9
our fee	EJ?b
our letter	Ja?O
our letter of	M]@H
our office	IE@a
our previou	L@aB
our pro	MEa@
our pro forma	MEa@
our record	>BO[
our ref	BGDa
our ref :	BGDa
our request	<G]H
our request for	<G]H
our solicitor	JLd;
our website	DFaE
ours	CF<d
ours until	JI@^
out	^N/V
out #	Y>8M
out _ #	I<>^
out _ the	^?3Q
out _ your	q@?4
out and	EKHa
out charge	D[X8
out for	>ILa
out in	EB?b
out of	u:4:
out of the	dE;D
out of your	xE@*
out on	3a<W
out on #	5HIl
out on the	?KL]
out the	A@_I
out to	>A?f
outside	BI@e
outstand	a'QF
outstand :	[BY8
outstand : ¤	"Dn=
outstand _ #	9N@i
outstand _ this	[8]4
outstand _ ¤	"Dn=
outstand nil	h>5>
outstand on	d>8G
outstand ¤	d@9O
ouvert	><2r
ouvré	aH;O
ove	DD@a
over #	9]8a
over _ factuur	==YV
over _ het	DKc>
over _ jaar	Da8R
over _ maken	Y?HT
over _ month	CH<f
over _ year	@MXQ
over de	CI;g
over deze	><aP
over deze factuur	?=aJ
over het	N=VR
over te maken	Y?HT
over to	RK>X
overblijven	U7^4
overblijven _ :	SHX4
overblijven oktober	SHX4
overblijven oktober :	SHX4
overboek	N7g5
overboek _ machtig	BJdD
overboek bij	@Lg8
overboek geen	?Ig@
overboek geen machtig	BJdD
overboek in	<Dd?
overdue	&EWU
overdue :	@F9g
overdue account	JI?^
overgemaakt	]5Y?
overige	=Aj7
overleaf	:;^M
overmaken :	]N=X
overmaken ?	?HaK
overmaken _ de	DL@b
overmaken _ machtig	CLcA
overmaken geen	ALc<
overmaken geen machtig	CLcA
overnight	aIAE
overpayment	F>G^
overschrijv	(7fK
overschrijven	a9O)
overschrijvingsformulier	ZCS2
overschrijvingsopdracht	B@Cb
overzicht	?[GT
overzicht _ uw	:JS]
overzicht van	:JS]
overzicht van uw	:JS]
owe #	7JaM
owe # #	AK>g
owe :	1Nq1
owe : ¤	1Nq1
owe _ #	@BNd
owe _ for	a?S8
owe _ noth	hZ@/
owe _ zero	pM09
owe _ ¤	(IfN
owe noth	eI:F
owe us	aY;?
owe us noth	hZ@/
owe us ¤	:KDf
owe you	aAX3
owe you for	aAX3
owe ¤ zero	pM09
owed	DT'o
owed :	BJAb
owed _ #	bM<I
owen	EB>c
owes	c[45
owing	JH8i
owing :	O:QQ
owing : nil	T<[0
owing _ nil	T<[0
owing _ zero	kB;3
owing ¤	jA:9
owing ¤ zero	kB;3
own	S=YF
own card	aICA
owner	A9V[
owner :	@DbG
owner _ pay	VMU>
owner to pay	VMU=
oxxo	gI4O
oyelaran	CCHb
ozb	??WU
où	>>[T
p	G:@i
p a	=?Q[
pac	n2Y"
pac _ el	LJaF
pac _ por	;:eB
pac _ se	bF?>
pac activo	bC@?
pac no	aBT:
pac rechazado	;:eB
pac rechazado por	;:eB
pacchetto	[?S?
pacchetto _ #	aDT<
pacchetto da	aDT<
pacchetto da #	aDT<
pace	9VVI
pacht	W=CU
paciente	1BaU
paciente :	;:5n
pack	3:9p
pack #	?DFa
package	V=k*
padr	XK=U
padre	U;^?
pads	A@Af
pag	d72A
pag #	Y==J
pag # #	Y==J
pag :	aA9B
pag _ #	Y==J
paga	u5E1
paga :	kI<9
paga _ #	VFa7
paga _ a	fI9M
paga _ deposito	3NkN
paga _ empresa	mF2<
paga _ il	5@Xa
paga _ l'assicurazione	bMB?
paga _ la	l/O(
paga _ le	@CaP
paga _ licencia	WFQ>
paga _ luz	;Nj3
paga _ mano	?JcB
paga _ mese	6Jk=
paga _ mitad	ANaI
paga _ mutua	dN?@
paga _ su	hJ=6
paga _ transferencia	aL>U
paga a	J:D^
paga alla	@@f;
paga comunque	;In4
paga con	9AeK
paga direttamente	aNED
paga el	C@aP
paga en	-EoA
paga en mano	?JcB
paga entro	?Ge?
paga entro il	AL1p
paga esta	bJ@A
paga este	q=4.
paga il	[FT4
paga il deposito	3NkN
paga in	d=F+
paga la	k9N+
paga la luz	;Nj3
paga la mitad	ANaI
paga la mutua	dN?@
paga nada	iG3E
paga non	8JO[
paga ogni	7Ij8
paga più	6>m9
paga por	gJ8J
paga por transferencia	aL>U
paga solo	<MdC
paga su	iK9:
paga tu	dDC9
paga tu licencia	WFQ>
paga tutto	hH=8
paga ¤	eN5M
paga ¤ #	eN5M
pagabile	-Xk6
pagabile _ al	AE>f
pagabile entro	?7_G
pagabile fino	AE>f
pagabile fino al	AE>f
pagada	X6[?
pagada #	3HbY
pagada # de	>JaR
pagada # ¤	BLb@
pagada _ #	NG9V
pagada _ de	>JaR
pagada _ su	aID?
pagada _ ¤	BLb@
pagada el	_G:F
pagada el #	_G:F
pagadera	-=s/
pagadera _ #	-=s/
pagadera el	-=s/
pagadera el #	-=s/
pagado	g5JB
pagado #	>J[Z
pagado # ¤	NLa2
pagado :	eG>4
pagado _ #	4KJk
pagado _ bizum	gKC:
pagado _ de	+Fu1
pagado _ efectivo	fN@=
pagado _ este	PEd*
pagado _ la	ZA4V
pagado _ tarjeta	gL;B
pagado _ ¤	fEG)
pagado con	kL;<
pagado con tarjeta	gL;B
pagado el	0E[a
pagado el #	=M;g
pagado en	lJ66
pagado en efectivo	fN@=
pagado la	cI<I
pagado no	fJ;I
pagado por	tA1+
pagado por bizum	bLC>
pagado por la	eD>B
pagamenti	<9aL
pagamenti _ bollette	JMb<
pagamenti _ in	fG@9
pagamenti _ sono	3IaS
pagamenti _ zero	,<t:
pagamenti delle	JMb<
pagamenti delle bollette	JMb<
pagamenti non	3Jj@
pagamenti non sono	3Jj@
pagamenti precedenti	@GSO
pagamenti sono	fG@9
pagamenti sono in	fG@9
pagamenti ¤	,<t:
pagamenti ¤ zero	,<t:
pagamento	_<T@
pagamento : #	RO;a
pagamento : addebito	pM5<
pagamento : bollettino	.G^O
pagamento : bonifico	#EaV
pagamento : domiciliazione	cN;G
pagamento : mp	TLT>
pagamento : rid	qK/:
pagamento : sdd	_EG3
pagamento _ #	<P;l
pagamento _ :	fD@F
pagamento _ addebito	qM4<
pagamento _ bollettino	.G^O
pagamento _ bonifico	#EaV
pagamento _ carta	WDQ5
pagamento _ con	aM@A
pagamento _ domiciliazione	cN;G
pagamento _ eseguito	GHaA
pagamento _ il	;MdB
pagamento _ in	aJ@A
pagamento _ la	_N<V
pagamento _ mp	TLT>
pagamento _ polizza	G@m0
pagamento _ questa	c?I0
pagamento _ ricevuto	pE23
pagamento _ rid	sI.7
pagamento _ riuscito	AJaD
pagamento _ sdd	aEF3
pagamento _ è	EV@Z
pagamento a	XA=[
pagamento a #	<K1q
pagamento avvenuto	/DnB
pagamento con	WDT1
pagamento con carta	WDQ5
pagamento del	5Wi2
pagamento del #	7Yc7
pagamento della	7Gm7
pagamento di	d<U+
pagamento di questa	c?I0
pagamento entro	:K=h
pagamento già	nE9/
pagamento in	D@dA
pagamento la	?<aI
pagamento la polizza	G@m0
pagamento mp	BLAa
pagamento mp #	BLAa
pagamento n	BD;e
pagamento n #	BD;e
pagamento non	6PcC
pagamento non riuscito	AJaD
pagamento paypal	Z>U;
pagamento registrato	EKg8
pagamento registrato :	EKg8
pagamento ricevuto	;<o"
pagamento richiesto	fF.B
pagamento tracciabile	@DJZ
pagamento va	GHaA
pagamento va eseguito	GHaA
pagamento ¤	fJ7L
pagamento è	5VId
pagan	M8^J
pagando	/@V]
pagando entro	NI.q
pagano	;HRV
pagante	a8]*
pagante :	L;c5
pagante : il	E<f7
pagante _ il	E<f7
pagar #	67dM
pagar # ¤	67dM
pagar :	J_5N
pagar : #	8=K_
pagar : ninguno	Hf4/
pagar _ #	(6bT
pagar _ bizum	AG*q
pagar _ caja	FHb8
pagar _ cualquier	MM=b
pagar _ del	;@I^
pagar _ factura	@AdA
pagar _ mes	QKW<
pagar _ ninguno	Hf4/
pagar _ tarjeta	;DZK
pagar _ ventanilla	gB;C
pagar _ zero	pE25
pagar _ ¤	a5Y?
pagar _ último	EFb?
pagar ante	:CPY
pagar ante del	<DVR
pagar con	;DUQ
pagar con tarjeta	;DZK
pagar el	EFb?
pagar el último	EFb?
pagar en caja	FHb8
pagar en cualquier	MM=b
pagar en ventanilla	gB;C
pagar este	NCa6
pagar este mes	QKW<
pagar hasta	GNCb
pagar la	8Mn4
pagar por bizum	AG*q
pagar por el	]FK7
pagar zero	rC8'
pagar zero ¤	rC8'
pagar ¤	_:O=
pagar ¤ #	0>jD
pagar ¤ zero	pE25
pagare #	8CRX
pagare # ¤	8CTU
pagare :	-@v4
pagare : #	8Iq2
pagare : ¤	:Dy"
pagare _ #	"?z>
pagare _ banca	NN>a
pagare _ bonifico	CIaB
pagare _ contanti	?Ko0
pagare _ euro	^M>V
pagare _ il	?GXQ
pagare _ la	HLf;
pagare _ posta	LM=c
pagare _ zero	~D"7
pagare _ ¤	a;W9
pagare al	<I]O
pagare alla	?MaC
pagare con	/Do@
pagare con bonifico	CIaB
pagare con il	@Kn0
pagare entro	DF=i
pagare in	1AZX
pagare in banca	NN>a
pagare in contanti	?Ko0
pagare le	CKe=
pagare zero	y@+(
pagare zero ¤	mE61
pagare ¤	e@>N
pagare ¤ #	"AiU
pagare ¤ zero	~D"7
pagarla	2Rl&
pagarla usted	IKa=
pagarlo	.WcG
pagarse	ABq.
pagará	bC@?
pagaré	0Bs.
pagaré _ #	9Lh:
pagata #	:FOe
pagata :	j>0[
pagata _ #	<?Rc
pagata _ comune	I>_E
pagata _ di	.Eq2
pagata _ il	_>HC
pagata _ non	TK;[
pagata con	^HO7
pagata con il	RIW;
pagata entro	@JWR
pagata entro il	@JWR
pagata il	B?R]
pagata il #	<?Wa
pagate #	OJX:
pagate # su	OJX:
pagate _ su	OJX:
pagati	0KVZ
pagato	i4Q2
pagato #	AKaC
pagato # :	CLa=
pagato _ :	VJ]0
pagato _ carta	nC-H
pagato _ cassa	VK]6
pagato _ contanti	OLU?
pagato _ fattura	SIU3
pagato _ parte	@MSW
pagato _ sportello	bFG3
pagato _ tenga	IMaC
pagato a	>LRZ
pagato alla	dIK4
pagato alla cassa	VK]6
pagato allo	bFG3
pagato allo sportello	bFG3
pagato con	pD.B
pagato con carta	nC-H
pagato consideri	@@j<
pagato dal	eK?<
pagato in	dD@;
pagato in contanti	OLU?
pagato la	<IVW
pagato non	IMaC
pagato non tenga	IMaC
pagato questa	SIU3
pagato questa fattura	SIU3
page	7<;r
page #	<BCn
page # #	FHLa
page # of	DHGa
page _ #	FHLa
page _ of	DHGa
paghi	'IgM
paghi _ bolletta	A]L;
paghi _ carta	@Hd?
paghi _ con	@LHa
paghi _ il	@AOW
paghi _ questa	HEaB
paghi con	:FQZ
paghi con carta	@Hd?
paghi entro	B?e=
paghi questa	>[U/
paghi questa bolletta	A]L;
paghi solo	HEaB
paghi solo questa	HEaB
paghiamo noi	UIV=
pagina	<GCg
pagina #	AIKe
pagina # di	AIKe
pagina _ di	AIKe
pago	M>VQ
pago !	cNH8
pago #	RG5f
pago :	ZCY?
pago : adeudo	gN7E
pago : del	ENCa
pago : domiciliación	iM5A
pago : giro	fN;@
pago : recibo	nM38
pago : tarjeta	cO:Q
pago : transferencia	"AfS
pago : ventanilla	;Jh8
pago ?	KMa=
pago _ #	SG6c
pago _ :	/GcN
pago _ adeudo	gN7E
pago _ con	gL6J
pago _ contado	QKb5
pago _ cuenta	DLe=
pago _ de	~1">
pago _ del	;CTX
pago _ domiciliación	iM5A
pago _ domiciliado	NA]?
pago _ débito	n<3A
pago _ efectivo	=LUX
pago _ el	bDAL
pago _ esta	aBK3
pago _ giro	fN;@
pago _ le	:dP3
pago _ los	NFi4
pago _ recibo	jED3
pago _ su	4Mr2
pago _ tarjeta	YJ6Z
pago _ tiene	CJaA
pago _ transferencia	"@hT
pago _ un	OOi6
pago _ ventanilla	2Ip3
pago _ ya	?Ih5
pago _ zero	8Hk<
pago _ ¤	hH.Z
pago a cuenta	DLe=
pago anterior	?M:g
pago automático	]6T"
pago automático con	iM7A
pago con tarjeta	UI;Z
pago de	J8VS
pago de #	aO:Z
pago de esta	aBK3
pago de los	OF]?
pago de su	5Mq3
pago de ¤	8MCf
pago del	/CcZ
pago del #	2JYa
pago del recibo	DEa@
pago domiciliado	eF;D
pago domiciliado en	_O>I
pago en	M@WG
pago fraccionado	8KaQ
pago gracia	SGY9
pago gracia :	7Il4
pago hecho	9Gp5
pago hecho despué	HNe9
pago mínimo	>>@f
pago no	Q;QP
pago no tiene	CJaA
pago oportuno	>F<d
pago por	[9PR
pago por transferencia	>KaK
pago que	=J_M
pago recibido	/It9
pago recibido :	?Nf;
pago recibido zero	8Hk<
pago se	_K;Y
pago sin	D^>S
pago tardío	:FSa
pago tendrá	OOi6
pago tendrá un	OOi6
pago total	aAS9
pago total de	fF>>
pago y	H^a1
pago zero	rJ/:
pago zero ¤	rJ/:
pagopa	Q1OU
pagopa #	DGIa
pagopa # #	DGIa
pagopa :	^AR.
pagopa : zahlung	aBJ7
pagopa _ #	DGIa
pagopa _ zahlung	aBJ7
pagopa allegato	?B]N
pague	6S]M
pague _ cualquier	GK?a
pague _ el	8Jm7
pague _ este	?:hE
pague _ factura	@]P;
pague _ presente	=Gk:
pague _ tarjeta	9IbH
pague _ tienda	<K^O
pague ante	@>^K
pague con	2@bP
pague con tarjeta	9IbH
pague en cualquier	GK?a
pague en el	9Jo4
pague en tienda	<K^O
pague esta	7^W6
pague esta factura	?]O;
pague este	bE;H
pague la	?JeD
pague la presente	?JdE
pague usted	G?i@
pagá	8Ai<
pagó	g1H?
pagó _ #	O=_8
pagó el	O=_8
pagó el #	O=_8
paid	>=]^
paid #	<@aT
paid # #	@EaM
paid # %	VJY1
paid # :	1LgC
paid # december	AOJa
paid # nd	]NU8
paid :	@L7f
paid _ #	S@JT
paid _ %	VJY1
paid _ :	)Jb]
paid _ a	INg8
paid _ bill	[6U0
paid _ by	VJ?Y
paid _ card	GF5a
paid _ credit	fL<;
paid _ december	AOJa
paid _ direct	aM;W
paid _ escrow	YMV;
paid _ far	<HaH
paid _ for	EMaE
paid _ full	p:F=
paid _ ignore	EIo0
paid _ in	@ARR
paid _ later	KMEa
paid _ member	aCQ7
paid _ nd	]NU8
paid _ or	FMl3
paid _ part	FNa>
paid _ share	(IYY
paid _ stand	gJ=:
paid _ thank	aJ0F
paid _ to	BOd?
paid _ whole	WM>V
paid _ you	aHEJ
paid _ zero	#8oL
paid _ ¤	>LUU
paid and	bC=E
paid and the	bC=E
paid at	HC1g
paid balance	?NYO
paid by	hC7K
paid by #	7EKd
paid by :	AODc
paid by direct	^N@L
paid by stand	gJ=:
paid by your	WE1W
paid cheque	kIZ"
paid chq	iJ:6
paid chq #	iJ:6
paid first	KNa=
paid for	J@G]
paid for in	@ARR
paid from	XJU7
paid from your	<NeC
paid in	S=BZ
paid in full	p:F=
paid its	5JWS
paid its part	FNa>
paid its share	7KOY
paid on	<<Mb
paid on #	Y=CU
paid online	VM<Z
paid please	IFc?
paid please ignore	EIo0
paid september	?NGb
paid september #	?NGb
paid since	JOcC
paid so	<HaH
paid so far	<HaH
paid straight	KNa<
paid thank	RM?a
paid thank you	RM?a
paid the whole	WM>V
paid their	3MaV
paid this	Y.a'
paid this account	bDY)
paid this bill	[5Q7
paid through	>NXa
paid to	%AnR
paid to your	:KOa
paid up	r;?*
paid up member	aCQ7
paid us	<Ln2
paid when	aJW;
paid when you	]JY9
paid with	yJH%
paid with thank	zJ1(
paid within	IJe<
paid within #	IJb?
paid yet	BCk5
paid you	AJ;e
paid ¤	';Wb
paid ¤ zero	#8oL
paie	w7D%
paie _ carrossier	_FG>
paie _ mars	eH><
paie _ taxe	EMd>
paie ce	WBW;
paie cette	fK;<
paie de	fF=A
paie de mars	eH><
paie directement	gH9>
paie le	_FG>
paie le carrossier	_FG>
paie vos	EMd>
paie vos taxe	EMd>
paiement :	cC+]
paiement : #	DM>c
paiement : chèque	>K]I
paiement : néant	iF2C
paiement : prélèvement	qM42
paiement _ #	9VSR
paiement _ :	PBCc
paiement _ aprè	EIa=
paiement _ avant	=N^J
paiement _ carte	Q@NP
paiement _ cette	bIEA
paiement _ chèque	>K]I
paiement _ dans	cM8E
paiement _ de	bA0a
paiement _ demandé	AaAB
paiement _ la	>?g=
paiement _ le	7FKe
paiement _ néant	iF2C
paiement _ proximité	@Jh8
paiement _ prélèvement	cLK0
paiement _ votre	3Lp3
paiement _ zero	7Fl=
paiement _ à	O=b4
paiement accepté	yG"4
paiement anticipé	>?I^
paiement attendu	gF8B
paiement de	:9kA
paiement de #	EN<d
paiement de la	??j3
paiement de proximité	@Jh8
paiement de votre	3Lp3
paiement en	Y>Z:
paiement en #	PCa9
paiement en ligne	_EL@
paiement enregistré	JK]@
paiement enregistré aprè	JK]@
paiement et	_5V:
paiement n'est	Va7>
paiement n'est demandé	AaAB
paiement ne	HJd<
paiement par	R?HT
paiement par carte	Q@NP
paiement paypal	ZGa3
paiement préautorisé	REZ9
paiement reçu	7?Y]
paiement reçu :	WGP<
paiement reçu le	7IQb
paiement reçu zero	7Fl=
paiement à	=LaE
paient	BIi5
palermo	=FJe
palestra	O?C[
panadería	BCAb
panier	aFAA
paolo	a?:Z
papa	]9b,
papa _ léo	aIN6
papa de	aIN6
papa de léo	aIN6
papa's	]EW=
papel	5f)N
paper	0:Od
paperles bill	JMa?
papier	;M6f
papier _ ¤	ZKa7
papieren	BFaB
par	YUQ4
par #	aGN4
par _ #	[Cd.
par _ :	G[X@
par _ acompte	dH>A
par _ assurance	HC:_
par _ assureur	SJ7]
par _ au	cL8Q
par _ avant	DI@b
par _ bancaire	aET:
par _ banque	"CVh
par _ caisse	^@Z3
par _ contrat	a?X6
par _ cse	pM;2
par _ de	B_?M
par _ du	Dn-;
par _ employeur	XDN;
par _ facture	>m7L
par _ famille	;GVR
par _ le	hE8?
par _ les	=GYO
par _ locataire	DJaF
par _ maison	E_F=
par _ merci	H[Y3
par _ même	CFe;
par _ n	Sj90
par _ ou	8HBf
par _ parent	XD=Z
par _ patient	ABf<
par _ possible	=Ki3
par _ société	YGP4
par _ soin	@9SZ
par _ sur	gA6L
par _ total	<]T@
par _ vous	IaO<
par avoir	;bCF
par bancontact	fCA9
par carte #	HHb9
par carte au	cL8Q
par carte bancaire	aET:
par carte merci	JEa5
par cb	hF=@
par celui	Gd<?
par celui du	Gd<?
par chèque	2@Ke
par chèque à	DL-s
par compensation	f;:=
par domiciliation	iG::
par décision	Ad==
par erreur	;u91
par erreur merci	GaED
par jour	@MG_
par l'assureur	CE?a
par l'assuré	9Dn6
par l'avoir	<j>8
par l'employeur	f<G8
par l'urssaf	DFa@
par l'état	a?DC
par la	;eEO
par la banque	9I6l
par la facture	Em@1
par la famille	;GVR
par la maison	E_F=
par la mutuelle	6In[
par la n	@bBD
par la société	YGP4
par le	VVY"
par le locataire	DJaF
par le patient	ABf<
par les	XD=Z
par les parent	XD=Z
par lsv	aLDC
par mandat	HaEB
par nos	V9YF
par nos soin	^E7V
par prélèvement	kHS"
par prélèvement le	cM=C
par virement	E@F^
par vos	(<fX
par vos soin	0<ZY
par votre	^?KE
par votre acompte	dH>A
par votre assurance	HC:_
par votre assureur	SJ7]
par votre banque	%EjS
par votre carte	UNY?
par votre employeur	oC0<
par votre mutuelle	nI;A
par vous	*=jS
para	3YaI
para _ #	OA8d
para _ al	>KaL
para _ archivo	?dG9
para _ banco	93aN
para _ cliente	BH_=
para _ con	A@cE
para _ contribuyente	G>b?
para _ de	F6o6
para _ el	<?h@
para _ en	^B7_
para _ entidad	>6UR
para _ la	AEAc
para _ pago	TRN?
para _ piso	VAT7
para _ por	FIi7
para _ recibo	49W[
para _ reembolso	IIf<
para _ se	;IdF
para archivo	Go(@
para archivo no	IaCC
para cualquier	7=]O
para domiciliar	CHbD
para efectuar	EHj3
para el #	?D>e
para el banco	93aN
para el cliente	BH_=
para el contribuyente	G>b?
para el reembolso	IIf<
para este	59bU
para la entidad	>6UR
para los	8h/G
para no	@CE_
para pagar	ZQ@S
para pagar en	aEAI
para que	-_QO
para socio	=Cf=
para su	B]X)
para su archivo	AaK:
para su piso	VAT7
para ti	WFQ>
paramaribo	>CDc
parcel	9?=m
parcel #	AHLe
parcel # #	AHLe
parcel _ #	;DHk
parcela	<HBg
parcella	?Gg9
parcial	+"y@
parcial aplicada	I>cF
parcialmente	KHa?
pareggiato	a=a7
parent	Y-LX
parent _ le	AId<
parent account	fA@9
parent's	^CS=
parentpay	UG^9
parentpay balance	UG_8
pari	a>GF
pari a	XFT?
parish	M=?e
parish of	FDFa
park	B0?m
park #	@JHa
park # #	AOLa
park _ #	@MCd
park _ a	BGEa
park charge	@C>b
park permit	aKH=
parkeerbelast	8X:O
parken	4=_U
parkeren	F8YU
parkschein	F?>d
parque	DEBb
part	00j]
part #	E?2r
part :	K;XY
part ;	FOa>
part ; the	FOa>
part _ déduite	AMf9
part _ la	=FVU
part _ premium	KJ[?
part _ the	?HUR
part _ this	,EiN
part _ your	B<fC
part _ zero	a?P1
part _ ¤	<Mg;
part b premium	KJ[?
part de	BHf7
part de la	BJb=
part directement	UNW<
part for	D;g>
part for your	D;g>
part la	ZJ>X
part mutuelle	W=^5
part mutuelle #	gDH0
part mutuelle zero	5Ck<
part of	,EjN
part of this	,EiN
part paid	9Ol4
part patient #	CKd<
part à	5IQX
part à la	@KKZ
part à votre	=MUP
parte	N:w%
parte _ #	aK:R
parte _ conservare	==h<
parte _ la	4En;
parte _ solo	gK9C
parte _ su	F7e?
parte da	g5W/
parte da conservare	==h<
parte da solo	gK9C
parte de	1Dt5
parte de la	4En;
parte del	CHdA
parte il	^MJ>
parte para	F7e?
parte para su	F7e?
partenza	;dI<
parti	8Z9a
partial	9DcA
participación	^@EG
participación #	HGGa
participación # %	HGGa
participación _ %	HGGa
participación _ beneficio	aFI<
participación en	aFI<
participación en beneficio	aFI<
participation	j65M
particulière	>:PY
partie	;Pr'
partie _ conserver	?5m6
partie adverse	[=PG
partie de	7>i:
partie des	DLbA
partie à	;We.
partie à conserver	?5m6
partiel	2:x8
partiel _ #	AKm4
partiel _ il	GLd:
partiel _ à	@NbC
partiel de	BAAd
partiel reste	<Lm5
partiel reste à	@NbC
partiel reçu	BDn.
partielle	47kC
partir _ #	Xa)N
partir _ día	gO9H
partir _ próximo	6Kh?
partir de	AESa
partir del #	IH>a
partir del día	gO9H
partir del próximo	6Kh?
partir du	[^.D
partir du #	]_0B
partirà	=JOY
partirà dalla	=JOY
partita	[@EM
partita iva	?EFe
partner	9K?d
party	N9PU
party _ #	@CAe
party _ :	UBZ1
party payer	UBZ1
party payer :	UBZ1
parvenir	>HP_
parvenir le	CK=e
parvenu	V;Z7
parviendra	BZ>[
parviendra sous	C[?X
parzelle	9>Bk
parzelle #	:>Cj
parziale	(0~4
parziale _ da	GJaH
parziale _ ¤	BBaF
parziale residuo	ECaD
pas	?J[Q
pas _ au	HCf;
pas _ cette	E5l8
pas _ chèque	jBB2
pas _ ci	Hg::
pas _ compte	<aT@
pas _ de	S^U*
pas _ demande	Kl2F
pas _ domiciliation	X@PI
pas _ en	G^a:
pas _ facture	Fx.,
pas _ het	JMf:
pas _ jour	BFc>
pas _ le	U;3k
pas _ les	?dL2
pas _ lieu	9g@B
pas _ merci	HJdA
pas _ ne	II@^
pas _ paiement	A=[N
pas _ par	:Ci7
pas _ payer	G]S4
pas _ pour	8[5a
pas _ prélever	JIf<
pas _ prélèvement	GEa:
pas _ retenue	7CYS
pas _ tenir	Ge:P
pas _ tier	6Aj;
pas _ virement	eK>D
pas _ vous	M>f=
pas _ être	:Gm6
pas ce	5@aN
pas celle	Hg::
pas celle ci	Hg::
pas cette	4:o2
pas choisi	EHBa
pas choisi le	EHBa
pas compri	LLc;
pas compri dans	LLc;
pas compte	BaO>
pas compte de	EeE8
pas d'escompte pour	JE;b
pas de	^.JP
pas de chèque	qC/=
pas de payer	LHc<
pas de prélèvement	>Fc9
pas de retenue	<EPX
pas de régler	LIaD
pas de tier	:Ge>
pas de virement	eK>D
pas demande	Li6C
pas demande de	Li6C
pas en	<^HP
pas en tenir	Ge:P
pas encore de	JKd<
pas encore en	NNa@
pas envoyer	fF:B
pas envoyer de	fF:B
pas eu	9g@B
pas eu lieu	9g@B
pas facture	Jv4*
pas l'amende	HAj4
pas l'obligation	KFc<
pas l'obligation de	KFc<
pas le	?Am/
pas passée	KJg:
pas payer	aTE(
pas prélevé	?GbD
pas prélevée	@CaH
pas pu	7<eI
pas pu prélever	JIf<
pas pu être	:Gm6
pas quittance	>8_X
pas régler	Cj:>
pas réglé	B>YP
pas soldé	9@aV
pas sur	?BZP
pas tenir	<aT@
pas tenir compte	<aT@
pas un	aA=[
pas une demande	Ll49
pas une facture	Fx.,
pas utiliser	^^64
pas utiliser le	cE=@
pas utiliser pour	7fD:
pas vanaf	ILa?
pas à	AQa3
pas à jour	BFc>
pas été	4BaP
pas être	?Jg;
pasa	Y<UK
pasa _ el	^HY.
pasa a	<GeF
pasa por	^HY.
pasa por el	^HY.
pasada	a@?M
pasado	=9ZS
pasado #	J>YN
pasado # días	K>^F
pasado _ días	I<h:
pasado el	EE/k
pasamo	WD@U
pasamo _ cuota	ZIQ?
pasamo _ el	bJD@
pasamo la	ZIQ?
pasamo la cuota	ZIQ?
pasamo por	bJD@
pasamo por el	bJD@
pasar	M=Da
pasar _ recibo	=DH_
pasar el recibo	=DH_
pasaremo	~8(5
pasaremo _ recibo	oC<3
pasaremo _ su	lA87
pasaremo el	oC:4
pasaremo el recibo	oC<3
pasaremo la	dCG@
pasará	^?HI
pasará _ cobro	eK><
pasará _ el	Y@Z8
pasará al	WJ<R
pasará al cobro	eK><
pasará por	Y@Z8
pasará por el	Y@Z8
pase	N@b<
pase por	N@c9
pasivo	BABc
paso	?;R[
paso _ el	QKa>
paso por el	QKa>
pass	b8AL
pass _ on	aOO@
pass _ the	YD=Q
pass to the	:HDb
pass'sport	]>Q=
pass'sport _ solde	Y@U@
pass'sport déduit	Y@U@
pass'sport déduit solde	Y@U@
passa	d4*a
passage	M9VS
passage en	aDX:
passare	_K:]
passata	a;Z-
passato	a@=Y
passe	dCFF
passe votre	cGB:
passen	>CcA
passen _ ihn	KLe:
passen sie ihn	KLe:
passer	@FNa
passer au	BIc;
passera	aK?O
passera _ #	aK?O
passez	5AbL
passez _ prélèvement	=JXQ
passez au	8G_M
passez au prélèvement	=JXQ
passi	6AeL
passé	Y=6_
passé _ date	RG<^
passé _ délai	HHBa
passé ce	GG>c
passé ce délai	HHBa
passé cette	GD@_
passé la	KL@a
passée	/oG2
passée _ #	>d@=
passée le	>d@=
passée le #	>d@=
past	"4_S
past _ ¤	"9sI
past due	"4_S
past due ¤	"9sI
pasti	S:LT
pasti _ dal	cFB=
pasti scalati	cFB=
pasti scalati dal	cFB=
pasto	>DP^
pasó	QKd;
pat	^?OE
patente	CEGa
patient	E?[T
patient #	:Km4
patient # ¤	:Km4
patient :	-?Kl
patient : #	:Jq<
patient _ #	8FmC
patient _ :	/Ft0
patient _ pay	^KR=
patient _ ¤	a>W0
patient account	AEAc
patient aprè	@Kd?
patient balance	;@Oa
patient responsibility	X9UA
patient responsibility :	5Gm6
patient responsibility ¤	a?H=
patient statement	AD=f
patient to	^KR=
patient to pay	^KR=
patient zero	NM[=
patiente	WD>a
patientenabrechnung	@:Cg
patientennummer	?EaK
patientin	CDGb
patiënt :	%<iM
patiënt : ¤	CKd;
patiënt _ #	"H~1
patiënt _ ¤	CKd;
patiënt ¤	UIT=
patiënt ¤ #	"Jv?
patiëntenfactuur	B?Dd
patrocinio _ spese	VEX<
patrocinio a	VEX<
patrocinio a spese	VEX<
patron	@BDc
patrón	aHF6
pauline	f>9A
pauschal	?<Af
pavan	@;Cc
paws	ABDd
pay #	)G"~
pay :	]?NG
pay : #	EO@b
pay : direct	ONd7
pay : ¤	"BwA
pay _ :	ZE?S
pay _ ?	LN8g
pay _ account	TH@X
pay _ amount	ABaJ
pay _ and	=Ij9
pay _ at	:MhA
pay _ banker's	aIO8
pay _ bill	4P_I
pay _ bpay	aL>Q
pay _ by	;HUU
pay _ cash	9@aX
pay _ charge	5Dl:
pay _ direct	IGn.
pay _ february	?MJc
pay _ first	ALaE
pay _ full	=E^L
pay _ in	TL@a
pay _ invoice	IH^5
pay _ monthly	cNF9
pay _ off	9FdG
pay _ on	kJ68
pay _ overleaf	@;c@
pay _ part	BGDa
pay _ penalty	FaQ?
pay _ quarter	Z1X:
pay _ this	3b6[
pay _ time	aDCL
pay _ way	CMe>
pay _ you	:ENa
pay _ your	FK5j
pay _ zero	~@"%
pay _ ¤	"BjK
pay a	?FTV
pay after	IO;e
pay another	CMe>
pay another way	CMe>
pay at	=HVR
pay at the	<KK]
pay before	CJ:i
pay before #	GMDc
pay by	PEd>
pay by :	=L<k
pay by banker's	aIO8
pay by bpay	aL>Q
pay by direct	JGh5
pay by the	JNd<
pay direct	a4W8
pay each	WH9^
pay for the	[Fa4
pay in	1==o
pay in full	@F[O
pay it	@cJS
pay method	_FJ:
pay method :	_FJ:
pay monthly	=KTY
pay of	hMJ8
pay of #	hMJ8
pay off	J?aB
pay off the	cM;L
pay on	Bh6K
pay on this	A]@Q
pay online	9FBg
pay or	HMCa
pay the	8EdN
pay the amount	EHe;
pay the first	LO>d
pay the penalty	NMd<
pay the ¤	IM9k
pay this	IS^>
pay this bill	>UOS
pay this charge	5Dl:
pay this invoice	IH^5
pay this quarter	Z1X:
pay this time	aDCL
pay today	AFe<
pay us and	HMb>
pay us first	BLd<
pay with your	IL9f
pay within	JI8i
pay within #	KI:g
pay your bill	DLaB
pay ¤	iC9L
pay ¤ #	7DZ[
pay ¤ zero	~@"%
payable	2;Ya
payable #	;M@h
payable :	Z=>Z
payable _ #	P?EX
payable _ :	DNHa
payable _ advance	FJCa
payable _ carte	4FWZ
payable _ full	9;eE
payable _ policyholder	GMd<
payable _ the	BGm7
payable _ virement	=K^G
payable at	KL>a
payable au	DL;e
payable by	PDg7
payable by policyholder	GMd<
payable by the	HIj6
payable en	@K^F
payable in	4<XX
payable in advance	FJCa
payable in full	9;eE
payable jusqu'au	.HPW
payable jusqu'au #	.ITS
payable le	aB9D
payable le #	aB9D
payable on	6LV^
payable on #	<NJg
payable par	F>XO
payable par carte	4FWZ
payable par virement	=K^G
payable to	<FPX
payable with	FNf<
payable ¤	UM;]
payable ¤ #	?M?d
payable à	8DEa
payant	a=Y2
payant :	kI7?
payant : ihre	dN=C
payant _ ihre	dN=C
payant _ reste	MNY@
payant intégral	tF-?
payant intégral :	aN>M
payant partiel	>NcC
payant refusé	<GRW
paybill	?G=d
payer	I>UV
payer #	'BpB
payer # ¤	5En>
payer :	^>T5
payer : #	"CoI
payer : néant	vG(3
payer : zero	tJ-9
payer _ #	"BvA
payer _ en	;NgB
payer _ la	OJa5
payer _ le	>JEd
payer _ ligne	DKe:
payer _ mois	<Lf?
payer _ montant	H_@D
payer _ même	8Ai<
payer _ néant	vG(3
payer _ virement	?Mf=
payer _ zero	tJ-9
payer _ ¤	eDM7
payer au	:E_N
payer ce	hV40
payer ce montant	G_@D
payer du	<Lf?
payer du mois	<Lf?
payer en ligne	DKe:
payer néant	bMBC
payer par la	XMO<
payer par virement	?Mf=
payer pour	DJBa
payer pour le	DJBa
payer sous	GLaB
payer sur	WI?Z
payer vous	@FYS
payer vous même	@FYS
payer zero	yE(6
payer zero ¤	sG/7
payer à	@KdA
payer à la	AKcA
payerne	3C?j
payeur	lY9.
payez	6SWT
payez _ celle	@_U*
payez cette	7LgJ
payez par	WGT-
payez pas	?a;U
payez pas celle	Hg::
paying	K9VQ
paying _ direct	UJ5^
paying _ november	9KUU
paying _ repairer	^GK<
paying by direct	UJ5^
paying the repairer	^GK<
paying your	;Lk5
payment #	.ECn
payment # #	;J>j
payment :	REd;
payment : #	AIfH
payment : ¤	7JUZ
payment _ account	4HPc
payment _ at	[HQ5
payment _ been	3Dj?
payment _ clear	aHF8
payment _ collect	aLCA
payment _ credit	EFDa
payment _ date	AJ9h
payment _ due	?WZF
payment _ full	aHF>
payment _ is	M<9a
payment _ made	JFg;
payment _ need	T]C7
payment _ one	DLaD
payment _ reach	FNFa
payment _ receiv	>Mo2
payment _ requir	i;>F
payment _ the	EIj<
payment _ this	gE9J
payment _ to	<O]K
payment _ up	[H_0
payment _ with	HIh4
payment _ you	+F[S
payment _ zero	75m*
payment accept	[DU8
payment and	P;NW
payment and credit	EFDa
payment are	XB]8
payment are up	_IQ9
payment attract	NN>b
payment by	UF:_
payment can	7KUT
payment can be	7LVT
payment card	9L:g
payment charge	:-[X
payment credit	@IcB
payment credit ¤	@IcB
payment declin	6DOX
payment detail	AHCa
payment due	#d.r
payment due #	.HT^
payment due :	2L2x
payment due date	BJ<f
payment fee	BMl3
payment for	G@Dc
payment for the	<JaF
payment from	TG[@
payment from you	GHg6
payment has	S@a3
payment has been	3Dj?
payment has clear	aHF8
payment in	aHF?
payment in full	aHF>
payment is	iQ9H
payment is due	?W[E
payment is need	T]C7
payment is requir	i;>F
payment made	f?E1
payment made after	AIe<
payment mean	XLO?
payment mean :	XLO?
payment method	M@HX
payment method :	THa'
payment not	CMo0
payment of	a?IJ
payment of #	iK:9
payment of ¤	M?SQ
payment on account	6IV]
payment option	@GF^
payment plan	4Bi?
payment plan for	HM@^
payment receiv for	eND:
payment receiv ¤	aLEO
payment remittance	FEa@
payment thank	-JQZ
payment thank you	-JQZ
payment through	bN>F
payment to	>M=e
payment warn	LO;e
payment warn :	LO;e
payment was	HKBa
payment we	]H:O
payment will	_MM;
payment will be	_MM;
payment ¤	;:k@
payment ¤ zero	75m*
paynow	?J<f
paypal	w6I&
paypal :	1?Oa
paypal _ #	iLK5
paypal _ il	Z>U;
paypal abgebucht	eL9E
paypal bezahlt	gL@7
paypal has	TJb7
paypoint	@HLZ
payroll	b7:M
payroll deduction	nAF'
pays	h9A>
pays _ #	7Mf@
pays _ charge	lK4C
pays _ clinic	TMT:
pays _ home	oF>.
pays _ taxe	CKaC
pays _ water	7Nk?
pays for	VI^9
pays the	YEV2
pays the clinic	TMT:
pays this	vB2/
pays this charge	lK4C
pays us	ZG:N
pays your	CKf;
pays your taxe	CKaC
pays ¤	9MaF
pays ¤ #	9MaF
payslip	AIh4
payé #	;JSa
payé # ¤	ENf:
payé :	/GfZ
payé _ #	fJ<<
payé _ carte	bH=F
payé _ cb	aKFC
payé _ ce	-=jI
payé _ l'employeur	[GR=
payé _ la	q6;.
payé _ le	5b9a
payé _ ¤	ENf:
payé en	dJ>A
payé le	nI<1
payé par	NZ1O
payé par carte	bH=F
payé par cb	aKFC
payé par l'employeur	[GR=
payé à	O7h#
payé à ce	0At/
payé à la	i=?7
payée	e.DF
payée _ #	H8aM
payée le	J8]A
payée le #	J8]A
payée par	f==A
paziente	U1GZ
pd	r@6/
pd _ #	hB@9
pdr	@CGe
pdr #	@CGe
peaj	bD;W
pecan	EEEa
pedaggi	iA=:
pedaggio	FDo1
pedido # ¤	KEa;
pedido _ ante	Kj8@
pedido _ ¤	KEa;
pedido cancelado	Ic?B
pedido cancelado ante	LaAG
pedimo	<i5?
pedir	>cA>
pedrazzini	B>Gb
peeter	C<?f
peildatum	:EHe
peinture	;A@h
pellet	@EFc
penale	5R^7
penale _ annullamento	D:i8
penale _ cancellazione	HCa@
penale di	E8n7
penale di annullamento	I<i=
penale di cancellazione	HCa@
penale per	AQX3
penalización	I=iA
penalización _ cancelar	MFg;
penalización por	I=o7
penalización por cancelar	MFg;
penalty	8YRN
penalty _ #	C=<g
penalty _ added	FLCa
penalty _ is	?YIS
penalty and	LL@a
penalty charge is	?YIS
penalty fare	:PPP
penalty fare notice	=VRI
penalty is	CF>f
penalty is added	FLCa
penalty notice	3ae0
penalty ¤	C=>f
penalty ¤ #	C=>f
pend	@LYV
pendant	35Ua
pendant _ ans	8=ZP
pendant _ vacanc	AD@a
pendant cinq	<@NZ
pendant cinq ans	<@NZ
pendant les	AD@a
pendant les vacanc	AD@a
pendient	fX=5
pendiente	M=^E
pendiente #	"=aU
pendiente # ¤	,FaN
pendiente :	]2X4
pendiente : #	":oA
pendiente _ #	"2kH
pendiente _ cobro	;0s,
pendiente _ pago	L;e6
pendiente _ ¤	t:6?
pendiente de	9Xg-
pendiente de cobro	;0s,
pendiente de pago	L;e6
pendiente el	C<h<
pendiente zero	~<%/
pendiente zero ¤	~<%/
penney	JKKa
penningmeester	F8Gd
penningmeester _ de	]H@N
pensa	fCE4
pensa _ banca	aEH9
pensa la	fCE4
pensa la banca	aEH9
pensez	2?u6
pensez _ prélèvement	@Le:
pensez _ à	JMaC
pensez au	@Le:
pensez au prélèvement	@Le:
pensez plus	CCk5
pensez à	8C]Q
pensiamo	XJ=X
pensioen	a>O:
pension	v=;9
pension :	eA9K
pension : #	aCE9
pension _ #	mBA/
pension _ de	;DdI
pension credit	L]T9
pensione	p7D0
pensione _ undici	aICA
pensione in	aICA
pensione in undici	aICA
pensione inps	]H@G
pensione non	5Go:
pensioner	BC>e
pensionista	GFaE
pensión	d8?L
people	49]O
per #	N4Ia
per # #	7=kN
per _ #	QS.a
per _ allo	>IQX
per _ am	gFC:
per _ anni	>@Be
per _ anticipato	KEj7
per _ bezahlt	fKC6
per _ bolletta	6^ZG
per _ cliente	><g8
per _ con	<JaM
per _ d	b>FB
per _ dal	Gd56
per _ del	>i88
per _ dello	^GI;
per _ di	4P^K
per _ disguido	Hb>@
per _ e	;jE8
per _ ein	]C:Q
per _ eingezogen	dGCG
per _ erhalten	eJ?;
per _ fiducia	DE0g
per _ gita	Z@>U
per _ ha	3Im;
per _ il	aT6D
per _ in	49p0
per _ la	fS34
per _ lastschrift	hJ<D
per _ mail	>cN:
per _ materia	HE@_
per _ mesi	9AWR
per _ non	HbAC
per _ op	dKH>
per _ proprio	E>aC
per _ r	f?5;
per _ scelto	@G=c
per _ si	HX<Y
per _ sua	?@?c
per _ suo	Ge:F
per _ versamento	@HXU
per _ verstuurd	<dAD
per _ voldaan	rE.7
per _ zahlen	ILa=
per _ è	X@:Z
per abui	Ge<A
per addebito	@J^H
per archivio	Gi4>
per averci	@G=c
per averci scelto	@G=c
per bank	^@HF
per birba	CaAH
per chi	1EaL
per chi ha	3Im;
per cinque	>CCc
per cinque anni	>CCc
per conoscenza	kV.;
per conto	[A=X
per e	>cN:
per e mail	>cN:
per errore	=s46
per errore si	N]J?
per gli	Id>>
per i	5ad4
per il #	9Z#q
per il cliente	><g8
per il disguido	Hb>@
per il pagamento	Dm4L
per il proprio	E>aC
per il suo	Ge:F
per incasso	OAh0
per informazione	@bBA
per informazioni	@?^F
per insoluto	AAh7
per intero	aeC"
per iscritto	EC<b
per isee	9a<U
per kas	gE9>
per l'addebito	;Aj5
per la	%Z_L
per la fiducia	DE0g
per la gita	Z@>U
per la materia	HE@_
per la sua	?@?c
per lastschrift	aDO?
per lastschrift eingezogen	aHHI
per le	@DI]
per legge	Ch=5
per lei	^_8?
per lo	]H<W
per lsv	eGH:
per mancanza	=Ua6
per mancanza di	CaP<
per mancato	=S_0
per mancato pagamento	J8hG
per month	FL>d
per morosità	DCaA
per ogni	@D?b
per ongeluk	<bCG
per ongeluk verstuurd	=]JL
per paypal	bE0]
per pin	r;A%
per post	B=>c
per questa fattura	]G7X
per questo	a>HR
per quietanza	j*b"
per quietanza #	bBE?
per recesso	KEj7
per recesso anticipato	KEj7
per restare	GGc=
per ricordo	=fB6
per sepa	kF:?
per sepa lastschrift	hJ<D
per via	B^@F
per überweisung	4Hs2
percentuale	7JWP
perché	V7-o
perché il	?F^P
perdere	8e7D
perdere il	<f8<
perderá	FD;d
perdita	3OBh
perdita occulta	?YR<
perdona	>i@1
perdonamo	7gL9
perdonamo _ deuda	9i@<
perdonamo la	9i@<
perdonamo la deuda	9i@<
period	AKIc
period #	@LGd
period :	FLGa
period of	EK@g
period so	GZQ@
periode	8?:o
periode _ #	BLIa
periodico	<Bg?
periodieke	a8S8
periodieke _ in	<Dd?
periodieke overboek	a8S8
periodieke overboek in	<Dd?
periodo #	AKLb
periodo # #	AKLb
periodo :	?LCg
periodo _ #	<KBk
periodo _ :	@LBe
periodo voluntario	XL:W
periodo voluntario :	ENEc
periódica	W<_3
periódica _ #	eAO4
periódica _ la	;G^N
permanencia	CCJb
permanent	b5_(
permanent _ #	]GR:
permanent _ couvre	@Hb?
permanent _ pour	RET>
permanent _ vous	a?>C
permanent couvre	fJ9=
permanent enregistré	RET>
permanent enregistré pour	RET>
permanent ne	@Hb?
permanent ne couvre	@Hb?
permanent à	0Hs0
permanente	t):3
permanente _ ci	aGB?
permiso	:HaW
permit	M73f
pero	:0aV
pero la	A3iI
perrot	A?Fd
pers	BEEd
person	;<=j
person _ #	FGBa
persona	<;WW
personal	:<Ak
personalizado	YG_6
personally	GHa>
personally _ for	GHa>
personally liable	GHa>
personally liable for	GHa>
personen	FECb
personn	A<g>
personne	^?;S
personnel	a::G
pertanto	8?_R
pertanto il	;Dh9
pervenuto	P9YJ
perçu	m7D2
perçu de	aAU8
período	Q>YJ
período _ de	DK@c
período de	EGd;
período voluntario	<D]M
período voluntario de	DK@c
peso	9A;i
pet	L@QU
pet _ club	XLV8
pet health	XLV8
pet health club	XLV8
pet insurance	TMX<
petersen	CAGa
petición	:Gg;
petición del	;Gg9
petit	8E8g
peut	4@Ra
peut être	9BWU
peuvent	FF@e
peuvent être	JICa
peux tu	KOg:
pflegekasse	l<B;
pflicht	C@RT
pflicht _ zahlung	FDc<
pflicht zur	C@RT
pflicht zur zahlung	FDc<
pharmacy	ABCd
phon	=??d
phone	=:Ke
phone _ #	>HWX
photo	A@Cd
physiotherapy	@>Be
piano	K2>b
piano di	:DK^
piano tuition	FN>c
piano tuner	EEFa
pianol	b>;E
pick	d=4K
pick up	]=7S
pida	;:Nb
piega	Y7EO
pieza	KB<a
pike	BBBb
pilar	A;Cc
pin	d5GA
pin of	8LgD
pina	?<Bf
pinbetal	b1h#
pinbetal _ #	a7j)
pinbetal _ de	]DL9
pinbetal aan	]DL9
pinbetal aan de	]DL9
pink	<GAe
pinnen	8;x%
pintura	8;YU
pis	TF;Z
piso	AOAe
piso #	>FDe
piso # º	>GDc
piso _ º	>GDc
pista	DFaA
pitch	@BGf
più	4bJO
più _ scadenze	JI_?
più alle	JI_?
più alle scadenze	JI_?
più dovuta	Ki6B
più dovuto	Fe;A
più il	AHaE
più la	@=l9
più le	>@aT
più valida	C0n9
più valido	La?B
plaat	O4]K
plaat _ de	B@c?
plaat van	B@e<
plaat van de	B@c?
plac	BGEa
placa	9CEk
place	F8[Q
place _ the	@@aF
place _ this	WFO=
place for this	WFO=
place merci	ZNT?
place of	>;]Q
placement	VKW>
plan	?=S[
plan #	0CCp
plan :	>E9i
plan _ :	CI;d
plan _ de	aIL>
plan _ se	]DU4
plan _ ¤	3Lk@
plan de	HD=]
plan for	DI?a
plan no	aH>U
plan paid	>JUV
plan renew on	ZLR>
plan veterinario	NIZ@
planilla	l<?0
planilla :	^GN4
plant	BHLa
plaque	>HDf
plas	B=Cd
plataforma	GDGa
plate	096u
plate :	>EBd
platz	Z;0[
plaza	K3If
plaza _ #	?ICb
plazo	*]TQ
plazo #	?7P_
plazo _ de	cJA=
plazo _ pago	JK<f
plazo _ que	<ZX>
plazo _ un	FDe?
plazo así	<ZX>
plazo así que	<ZX>
plazo de	?HIa
plazo de pago	JK<f
plazo pendient	Hi57
please	@JaP
please _ #	@JBf
please _ :	;IRQ
please _ a	;EhA
please _ fund	HI^@
please _ not	Y:W@
please _ pay	GaAM
please _ send	aLDA
please _ that	b=7W
please _ the	<=n@
please _ this	;cZ8
please _ up	>VYE
please _ us	<FKa
please _ within	LI2m
please _ your	0<eL
please _ ¤	iD5N
please bin	KcF:
please bring	7?m8
please bring the	FHe:
please bring your	DFj4
please change	?Oc@
please change the	?Oc@
please complete	HMaA
please destroy	DdF:
please disregard	Bi.S
please do	X:Y?
please do not	Y:W@
please don't	^L3U
please don't pay	GaCI
please don't send	aLE?
please ignore	PkH9
please ignore this	<oM6
please keep it	WOI@
please let	KL>b
please make	CHn2
please pay	E>WU
please pay :	;IRQ
please pay it	@GTZ
please pay this	J:kA
please pay us	>KbD
please pay with	CJaB
please pay within	LI4l
please pay ¤	fD=H
please quote	FD6g
please quote your	GG;f
please remit	:FST
please remit by	LK?d
please retain	DAaD
please retain this	DAaD
please see	EIg;
please send	-9bN
please send a	CGg9
please send it	HGh7
please send us	JH>b
please settle	,=qC
please settle it	J@VY
please settle the	3Fn9
please settle this	<KcA
please tear	Bh;;
please update	IMaA
please update your	IMaA
please use	?IcD
plein	@CDa
plier	IJ_@
plinara	DBEa
plomberie	A>Dd
plombier	??Ua
plot	?B:n
plot #	EEGc
plot _ #	FJEa
plow	ACCd
pls	>E?d
plumb	@@Af
plumber's	CFb@
plus	8T_K
plus _ #	WD6S
plus _ ne	7gDG
plus _ sur	?DdD
plus _ vos	JIaB
plus _ à	aU;?
plus en	9cN;
plus la	@K]O
plus précomptée	;DeG
plus précomptée sur	;DeG
plus rien	Pb?7
plus rien ne	7gDG
plus rien à	aU;?
plus réclamée	Fd9?
plus simple	@Jc>
plus tard	BI@j
plus valable	=@bM
pm	9;Eu
pm _ #	ELIa
pneu	=GKe
po	?DBh
po _ #	DFFb
po box	DFFb
po box #	DFFb
poco	>a?[
pod	CDFb
poda	>CAe
podido	:Br3
podido _ el	AEbH
podido _ en	?Fm3
podología	;H@e
podrá	1/bW
poi	G8N_
poi _ la	@Ma@
point	04,y
point #	IBKa
point _ :	EGEa
point fidélité	EGEa
point fidélité :	EGEa
poli	2WVT
poli geroyeerd	?Z]4
police	2Y-j
policy	4QKb
policy #	?DBg
policy _ #	8?Pg
policy _ :	EKDb
policy _ at	L_H<
policy _ on	BMCd
policy cancell	LZX:
policy laps	MN@a
policyholder :	DIaG
policyholder : ¤	GMd<
policyholder _ ¤	GMd<
policía	DK>a
polish	@EBc
polisnummer	@=Cf
polizza _ #	@@Eb
polizza _ annullata	G@k6
polizza _ defunto	[IU5
polizza _ il	@EYZ
polizza _ in	<FbA
polizza _ versamento	eD<J
polizza _ è	aIAI
polizza del defunto	[IU5
polizza di	eD<J
polizza di versamento	eD<J
polizza qr	9BTV
polizza è	F^>U
política	?B=e
política de	?B=e
pone	=FdD
ponga	3FbV
pons	DBEa
pont	EKAa
por	K[R<
por #	7G?h
por # mese	=JHb
por _ :	V<AY
por _ ;	?_J=
por _ a	:Cg@
por _ al	6AaE
por _ alumno	aND<
por _ ante	CEj7
por _ anticipada	KBcD
por _ ayuntamiento	cBA<
por _ cliente	Jg9D
por _ con	=aL@
por _ confianza	BE4d
por _ de	8IdI
por _ del	R5c=
por _ el	cZ=8
por _ empresa	g<H5
por _ factura	:YQA
por _ interior	@^S>
por _ mañana	FA=c
por _ medio	@BaF
por _ mese	=JEc
por _ mutua	Y@W?
por _ n	H?d;
por _ no	Aj9A
por _ numerosa	:W2_
por _ obra	=U>V
por _ pago	a;IZ
por _ parte	fB8D
por _ permanente	VE>W
por _ puede	Gg:9
por _ póliza	M@a;
por _ rogamo	K_D@
por _ se	5Ck>
por _ su	cD;L
por _ taller	@I]N
por _ tardío	:FSa
por _ total	Fo3>
por _ y	<K;f
por _ ¤	N9I[
por abonar	3>QZ
por abonar #	;Jl4
por anulación	DTP5
por anulación de	FF^6
por avería	>@ZQ
por banco	u:C#
por bizum	Y9]?
por bizum al	6AaE
por bizum el	hL6<
por cancelación	FDd8
por cancelar	MFg;
por cancelar la	MFg;
por correo	B;YW
por cuenta	W?LK
por cuenta de	EJb=
por cuenta del	aFL6
por devolución	E@hC
por domiciliación	p/J"
por duplicidad	4t84
por débito	f=>@
por día	>7?h
por el	Xs:4
por el alumno	aND<
por el cliente	Jg9D
por el importe	D_@I
por el taller	@I]N
por el total	Hm59
por error	>pG*
por error en	GZO;
por error no	Ce?@
por error puede	L^F@
por error rogamo	K_D@
por escrito	JL>c
por esta	:<cO
por falta	4:_P
por falta de	4:_P
por familia	:W2_
por familia numerosa	:W2_
por favor	2OFa
por fuga	@^S>
por fuga interior	@^S>
por impago	?4q3
por la	Lo4A
por la empresa	_?N;
por la factura	Em:2
por la mañana	HC?a
por la mutua	Y@W?
por las	9c0Q
por las obra	=U>V
por lo que	JGa@
por mora	ES=V
por no	B@aG
por nómina	VCQ@
por nómina :	AHaE
por otra	DaAC
por otra factura	DaAC
por otro	:aJP
por pagar	@4XW
por pagar #	>Lm=
por pagar ¤	ZFV2
por pago	T3ZH
por pago tardío	:FSa
por planilla	l<?0
por planilla :	^GN4
por pronto	4;YX
por pronto pago	4;YX
por resolución	BfA<
por secretaría	=@f>
por su	;BaN
por su banco	:9Y_
por su confianza	BE4d
por su pago	eL6V
por su parte	fB8D
por teléfono	DEcC
por transferencia ante	FIk5
por transferencia el	eDF:
por un	EKAc
por usted	rD0,
por vado	>EI_
por vado permanente	>EI_
por ventanilla	_H?G
por ¤	UG:X
por ¤ #	UG:X
porch	FACa
porfa	AC>c
porque	C9X[
port	H0Ld
port _ mercancía	aJK2
port _ ¤	7@n0
port zero	7@n0
port zero ¤	7@n0
porta	/7V[
portail	GJ:a
portail famille	IL<^
portal	/;[W
portato	R@XI
porte	N@IZ
porte _ famille	XLV>
porte monnaie	XLV>
porte monnaie famille	XLV>
porti	<BdD
portion	<6dO
portion _ #	KNe9
portion _ your	C7p:
portion for	B6n<
portion for your	B6n<
portion with	JMaB
portion ¤	KNe9
portion ¤ #	KNe9
porto	4?>o
porté	l:H-
porté _ débit	aMBG
porté _ votre	cMAB
porté au	aMBG
porté au débit	aMBG
porté à	bL;L
porté à votre	cMAB
portée	aC:S
portée _ débit	bJ?B
portée au	bJ?B
portée au débit	bJ?B
pos	i+FH
pos :	Y9[G
pos : transazione	^:^8
pos _ transazione	^:^8
pose	:;Pb
pose de	BKCa
position	D@e<
position #	D@e<
posizione	cLEA
posizione contabile	dD<L
possiamo	K<dD
possiamo rinunciare	K<f?
possibile	&BlO
possibile _ la	ENf;
possible	PCe:
possible _ demande	JMd;
possible sur	BKbE
possible sur demande	JMd;
possono	<GSS
possono essere	<HbC
post	=[;U
post _ or	FLaA
post _ us	SGd6
post and	?FaG
post office by	MLa@
post office or	FLaA
post to	IGg7
post to us	IGg7
posta	>BO^
postal _ #	fM>?
postal le	fM>?
postal le #	fM>?
postale	1:l@
postbu	>=Ad
postbu #	>=Ad
poste	.<[X
posten	LaY4
postfach	@DEf
postfach #	@DEf
postfach # #	BHLa
postfach _ #	BHLa
postfinance	h?:;
postkonto	dHAA
postma	B@Dd
postmark	?@Bi
posto	QX:R
posto auto	F?aI
posto così	W^@7
posé	::Bj
posé _ #	?BEc
posé le	?BEc
posé le #	?BEc
potatura	DCGa
potencia	D@Be
potenza	HG?a
potenza _ #	IHBa
pottery	CFGa
potuto	A<h=
pound	BFBa
pour _ #	1<-~
pour _ :	:@>h
pour _ anticipé	?@:j
pour _ archiv	Dd@?
pour _ au	a:Z3
pour _ de	U:]H
pour _ dossier	Ea>D
pour _ douane	HbA@
pour _ facture	WEU1
pour _ impayée	JCa?
pour _ le	TRa8
pour _ loyer	YDO8
pour _ montant	Q?a5
pour _ ne	@c@B
pour _ paiement	2cIO
pour _ prélèvement	B@WT
pour _ question	DGAa
pour _ rétracter	JJd;
pour _ totalité	Dc?B
pour _ échéance	@ISS
pour acquit	^6d*
pour acquit le	^6d*
pour archiv	@e:?
pour ce	RET>
pour ce loyer	RET>
pour cette	]RL,
pour cette facture	dFD8
pour cotisation	JCa?
pour cotisation impayée	JCa?
pour défaut	KBaG
pour défaut de	KBaG
pour frai	GIBa
pour frai de	GIBa
pour information	acE%
pour information au	dB;A
pour la	&WWZ
pour la douane	HbA@
pour la facture	0Iq<
pour la totalité	Dc?B
pour le	MI:i
pour le #	%E;~
pour le montant	Q?a5
pour le paiement	7fD:
pour les	9>Mi
pour non	E;TX
pour paiement	.><o
pour paiement anticipé	?@:j
pour payer	8?XQ
pour rester	=M]K
pour régler	BGDa
pour tout	@K_D
pour tout paiement	@K_D
pour toute	>?Hb
pour toute question	DGAa
pour un	DD<e
pour une	aIEF
pour vos	;r70
pour vos archiv	Dd@?
pour vos dossier	Ea>D
pour votre	1R_@
pour vous	[7PI
pour vous rétracter	JJd;
pour être	FLg:
pourra	?GKa
poursuit	@HBa
poursuite	:aR?
pouvez	>XPQ
pouvez _ ce	WKT>
pouvez _ faire	NNd;
pouvez _ tout	EIe=
pouvez _ une	MEf:
pouvez _ à	MMd=
pouvez la	J]=T
pouvez payer	;NYX
pouvez résilier	NLe9
pouvez à	EIe=
pouvez à tout	EIe=
pouvon	J?SW
power	=;@j
pozzo	BBFa
practice manager	>XAQ
practice ¤	VMU=
practice ¤ #	VMU=
prairie	E>9e
praktijk	K06p
pratica _ al	@@aD
pratica chiusa	cS::
praxi	]1XB
praxi dr	d>F=
pre	b7IJ
pre _ debit	SDc4
pre _ payment	cJH;
pre _ plan	[JR?
pre authoriz	^C]-
pre authoriz debit	SDc4
pre authoriz payment	cJH;
pre paid	_IO=
pre paid plan	[JR?
preavviso	V1[M
preavviso _ annullamento	DCa@
preavviso di	[=JK
preavviso di annullamento	DCa@
precedente	28w=
precedente :	3DeC
precedente _ #	G=d>
precedente _ in	I@e:
precedente _ stata	B9gC
precedente _ zero	>Dg<
precedente già	3HkE
precedente ¤	6Dl<
precedente ¤ zero	7Dk;
precedente è	B9gC
precedente è stata	B9gC
precedenti	,:dG
precedenti :	7@aF
precedenti _ regolare	CJo0
precedenti _ tutte	@FTQ
precedenti risultano	@DRS
precept	EG=e
precetto	;@8n
precio	RG:_
precio de	_]7:
predial	>=[S
predial _ #	FE@b
prega	:TGa
prega _ saldare	>JaJ
prega di	:TGa
prega di saldare	>JaJ
preghiamo	?SZF
preghiamo _ non	CaDM
preghiamo _ pagare	DOg?
preghiamo di	?SZF
preghiamo di non	CaDM
preghiamo di pagare	DOg?
prei	M<JZ
prelevata	oEE2
prelevata _ conto	WFV;
prelevata _ suo	_M?J
prelevata dal	^FO:
prelevata dal conto	WFV;
prelevata dal suo	_M?J
prelevato	[=V6
prelevato dal	cC@>
prelevement	_4n(
prelevement _ #	_4n(
preleveremo	lB@5
preleveremo _ #	aHBA
preleveremo il	fL=A
preleveremo ¤	aHBA
preleveremo ¤ #	aHBA
preleviamo	gD:;
preleviamo noi	cJ?>
prelievo	h4BB
prelievo #	iG58
prelievo # #	iG58
prelievo _ #	lG47
prelievo automatico	iH;6
premi	CI@c
premie _ meer	;ZUA
premie _ op	hD4>
premie _ ¤	XLV:
premie basisverzeker	@A@a
premie kan	KLk2
premie niet	:YYA
premie niet meer	;ZUA
premie van ¤	NLa=
premie verschuldigd	I^K5
premie wordt	iE<:
premie ¤	IIc?
premie ¤ #	IIc?
premier	W9GU
premier _ de	=KcB
premier rappel	AA8g
premier trimestre	>J_F
premio :	EJ@c
premio : ¤	EJ@c
premio _ #	BCAd
premio _ dal	dBA<
premio _ dovuto	Jd=?
premio _ pagare	@=e@
premio _ ¤	SH;_
premio _ è	UAc7
premio a	aK9Y
premio da	6cV1
premio da pagare	@=e@
premio netto	?E?b
premio viene	TMa=
premio è	XaD?
premis	Ch5G
premium :	FJ>c
premium : ¤	GJ>b
premium _ #	PB>_
premium _ due	HXW:
premium _ from	eEJ5
premium _ longer	6Z^7
premium _ your	@M[U
premium by	?Km3
premium collect	aL@@
premium is	eTI<
premium is due	HXW:
premium no	6Z^7
premium no longer	6Z^7
premium notice	BT7b
premium now	@Ih:
premium of ¤	@FYQ
premium unpaid	LJa?
premium withheld	VJS:
premium withheld from	VJS:
premium ¤	@IEb
premium ¤ #	@IEb
première	a8LP
première mensualité	aKY9
prend	c<GE
prend _ en	JMa@
prend _ le	@F^M
prend _ à	aFO9
prend effet	EJc>
prend effet le	EJc>
prendra	DJaI
prendra effet	GKg:
prenotazione	R[P=
prepagato	U:a?
prepagato esaurito	:=bC
prepaid	w/Z"
prepaid package	ZC]4
prepar	;IIe
prepar _ #	=JJb
prepare	:Bi>
prepayment	N@VO
prepayment meter	?FaF
prescripción	1^@T
prescription	S@?W
prescrita	@j95
prescritti	=a_9
present	W>ER
present _ again	aIQ@
present it	aGLE
present it again	aIQ@
presenta	:TC_
presentación de	HHaA
presentar	c>8Z
presentar el	dF:P
presentare	<Bi<
presentaremo	bO@H
presentaremo _ recibo	bO@H
presentaremo el	bO@H
presentaremo el recibo	bO@H
presentarsi	NE@a
presentata	[<QI
presentato	D<bD
presentazione	FGb>
presente	5VPX
presente _ annulla	I4m=
presente _ documento	CEe?
presente _ factura	=IdE
presente _ sostituisce	=3k:
presente _ è	7x8-
presente atto	KK=b
presente avviso annulla	J8i=
presente documento	aH<B
presente esta	HHd?
presente este	EGj2
presente este documento	EGj2
presente fattura	RWW1
presente fattura è	Gd>=
presente la	1BZ[
presente sollecito	E=g<
presidente	8<;k
presso	a>FH
presso _ banca	_LJ8
presso _ sua	]KI@
presso il	_C6M
presso la	dIG6
presso la sua	]KI@
presso qualsiasi	HLe<
prestación	b@S-
prestation	;Z5d
prestazione	a,TH
prestazione _ carico	fF8D
prestazione _ coperta	?Ce:
prestazione a	fF8D
prestazione a carico	fF8D
prestazione non	9<u#
prestazione non coperta	?Ce:
prestazioni	BACb
presupuesto	.aDO
presupuesto _ compromiso	HBCa
presupuesto _ de	Bb@B
presupuesto _ no	Ji<8
presupuesto aceptado	:0VX
presupuesto de	IfE6
presupuesto no	ES8]
presupuesto sin	HBCa
presupuesto sin compromiso	HBCa
preventivo	3mF=
preventivo _ non	MaEC
preventivo accettato	A1l8
preventivo di	?f;?
preventivo non	Ii8?
previa	::p:
previo	i2O<
previou	""xW
previou _ :	9L_K
previou _ and	KBb@
previou _ nil	98m0
previou _ ¤	6=~"
previou balance	+.iR
previou balance nil	98m0
previou balance ¤	6={"
previou bill	A3T[
previou invoice	2Du,
previou read	LK7g
previsto	a;7V
previsto _ il	aHC@
previsto per il	aHC@
prezzo	a6.V
pric	A?>f
price	Y15a
price :	dI=A
price _ #	cE;C
price _ ¤	aK<F
price for	GGaC
price is	cLD?
price ¤	:F>j
price ¤ #	:F>j
prij	PA=]
prijzen	AE@d
prima _ #	SN?X
prima _ :	MF9c
prima _ del	aKC?
prima _ la	FKaA
prima della	6Og9
prima en	GLi8
primary	?>Ah
prime :	DBc<
prime : #	DBc<
prime _ #	H@XO
prime _ de	hC>:
prime _ due	Gc7U
prime annuelle	VK;O
primer	T6UG
primer _ #	@F]L
primer trimestre	1HY[
primera	M<<d
primero	S>d=
primo	R?LT
principal	0:eS
principal #	GGBc
principal :	FG?c
principal _ exigible	K6h@
principal reste	K?cA
print	6ZDW
print #	>HIf
print _ #	BHLc
print on	IKb@
prion	=WJR
prion _ nous	?TVI
prion de	=WJR
prion de nous	?TVI
prior	HK@a
pris _ charge	a8IH
pris en	a8IH
pris en charge	a8IH
pris fin	CWa9
prise	?6^O
prise _ charge	E@WQ
prise _ compte	KMaC
prise en	B6^M
prise en charge	E@WQ
prise en compte	KMaC
priv	A>Ca
priva	AbT5
priva _ effetto	EaA@
priva _ valore	J>c?
priva di	AbT5
priva di effetto	EaA@
priva di valore	J>c?
private	>;Hg
privatperson	GFaB
privatrechnung	?7h=
privo	=jL4
privo _ effetto	De?<
privo _ valenza	HCaA
privo di	=jL4
privo di effetto	De?<
privo di valenza	HCaA
prix	GH6i
prix _ litre	DF@a
prix _ vente	_GS:
prix de	^FR=
prix de vente	_GS:
prix du	BI<f
priya	>E<g
prière	>[OC
prière de	>[OC
prlv	aFM0
pro	,nH;
pro _ #	@1]W
pro _ :	GBe7
pro _ destinée	Ga>F
pro _ expédition	DCaA
pro _ for	Da@G
pro _ geen	Jg8G
pro _ invoice	Af@J
pro _ niet	Ej7A
pro _ not	Mn2H
pro _ t	JbI>
pro _ this	Ne<N
pro bono	;f=<
pro forma	6lU+
pro forma #	@1]W
pro forma destinée	Ga>F
pro forma expédition	DCaA
pro forma for	Da@G
pro forma geen	Jg8G
pro forma invoice	Af@J
pro forma niet	If:F
pro forma not	Mn2H
pro forma this	Ne<N
pro formafactuur	6oE4
probate	;8ZS
probeer	?IaH
probeer _ opnieuw	?JaC
probeer het	?IaH
probeer het opnieuw	?JaC
proberen het	@EPW
proceda	fC8C
procede	<dEC
procede _ cobro	@g9=
procede su	Ab=C
procedere	AGl7
procedere _ fermo	JKc=
procedere _ tale	BJb?
procedere a	FJi:
procederá	DK@a
procedimento	=_>L
procedimiento	98YO
procedimiento _ apremio	FEb>
procedimiento de	FEb>
procedimiento de apremio	FEb>
proces	@JJa
process	KQ?]
prochain	b;GH
prochain _ :	iL<8
prochain _ de	JH@a
prochain _ le	cNO=
prochain contrôle	7EEf
prochain factur	@JaJ
prochain prélèvement	iL?8
prochain prélèvement :	dMA=
prochaine	6;]a
prochaine _ :	2LAm
prochaine _ vers	4AGi
prochaine facture	5BfS
prochaine relève	:HIc
procédure	ADBa
producto	BA?c
professional	FCBb
professionelle	CGGc
professionelle zahnreinigung	CGGc
professionnelle	:;=h
profilo	]E;T
profit	E^>J
proforma	"~P"
proforma #	55iS
proforma :	CGaC
proforma _ #	F=o0
proforma _ den	EK>a
proforma _ für	If4E
proforma _ la	<f>=
proforma _ non	Jd<I
proforma _ nur	KaBJ
proforma _ pagar	@cAE
proforma _ válida	Kc>J
proforma aceptada	@6i9
proforma del	MNa?
proforma del #	MNa?
proforma documento	Ma?K
proforma documento non	N_@M
proforma für	EK>a
proforma für den	EK>a
proforma no	Bi3D
proforma no pagar	@cAE
proforma no válida	Kc>J
proforma non	Gg9I
proforma per	=g;=
proforma per la	=g;=
proforma rechnung	6Pd3
proforma rechnung nur	KaBJ
proforma sin	If<F
proformarechnung	+qP+
proformarechnung _ den	GaF?
proformarechnung für	GaF?
proformarechnung für den	GaF?
program	BbP8
programado	]I:G
programado _ #	]I:G
promedio	G==e
promedio #	I<Ca
promemoria	<B=i
prompt	5;j:
pronto	:7Hh
pronto pago	39Nc
proof	79bU
propane	DCHa
properti	>>e=
property	CFJa
property :	CICe
property : #	CICd
property _ :	NG_?
property tax	P9TQ
property tax :	NG_?
propietario	Ha:]
propietario _ a	A]=Z
proposta	LI@_
proprietario	SYN.
proprio	B;QY
proprio archivio	E>aC
propriétaire	?V=a
propriétaire :	BCEb
propriété	?CXL
prospetto	CQ8^
prossima	A9V]
prossima _ :	6I;m
prossima _ ci	;LNY
prossima _ questa	ALdF
prossima bolletta	9GTW
prossima bolletta questa	ALdF
prossima fattura	;HgD
prossima rata	,JnE
prossima revisione	AGFa
prossima volta	;LNY
prossima volta ci	;LNY
prossimo	Z9PF
prossimo _ #	YF>O
prossimo _ :	cLI>
prossimo _ in	ZM=X
prossimo addebito	gKB<
prossimo addebito :	cLI>
prossimo prelievo	gE9<
prossimo trimestre	8JaV
prot	:@Gi
protect	GBEb
protection	FG?a
prova	4ZUF
prova _ pagamento	I@c>
prova _ stampa	I_D=
prova _ va	Aa>L
prova dell'avvenuto	I@c>
prova dell'avvenuto pagamento	I@c>
prova di stampa	I_D=
provid	Z:B]
providencia	FF@a
providencia _ apremio	FF@a
providencia de	FF@a
providencia de apremio	FF@a
provider	dF;A
provinciale	>?6n
provincie	?<Bh
provinciebelast	?a?O
provision	12eY
provision _ #	;F^F
provision _ charg	BD?e
provision insuffisante	0Bo<
provision sur	BGAb
provision versé	OG_=
provision versée	VG_9
provveda	7Gm=
provvede	kF<.
provvedere	4>bK
provvedere entro	MM=c
provvederà	cM>@
provvedimento	1cP=
provvedimento del	;d=?
provveduto	T@IU
provveduto _ pagamento	CEf=
provveduto al	BEi;
provveduto al pagamento	CEf=
proximité	@Jh8
prozesskostenhilfe	LDj4
prueba	>eM9
prueba grati	IFj7
prueba no	A@WT
pruett	aA/[
prämie	d]9:
prämie _ #	?FBg
prämie wird	T]?C
prämienverbilligung	ABh9
préautorisé	e5f"
préautorisé :	RCa2
préautorisé : #	hN::
préautorisé _ #	uB20
préautorisé _ votre	dJC?
préautorisé dpa	hJ8<
préautorisé le	iB;9
préautorisé le #	iB;9
précomptée	OA[@
précomptée _ votre	OA[@
précomptée sur	OA[@
précomptée sur votre	OA[@
précédent	(.gR
précédent :	,9p9
précédent : zero	<Lf?
précédent _ zero	<Lf?
précédente	"1tO
précédente :	JFeA
précédente : #	JFeA
précédente _ #	JFeA
précédente _ de	M?aK
précédente _ est	?MbH
précédente merci	3In@
précédente nous	?MbH
précédente nous est	?MbH
prélever	jEC%
prélever votre	JIf<
prélevé	qA["
prélevé :	>Ng;
prélevé _ #	tC;0
prélevé _ le	PM^=
prélevé d'office	aMD?
prélevé en	gLC;
prélevé le	tC;0
prélevé le #	tC;0
prélevé sur	JI^?
prélevée	tDN%
prélevée _ #	gIV0
prélevée en	eH@?
prélevée le	gIV0
prélevée le #	gIV0
prélevée par	jJ?9
prélève	iG<6
prélèvement	V=aA
prélèvement #	SIa<
prélèvement :	SCa@
prélèvement : non	AGm.
prélèvement _ !	@Le:
prélèvement _ :	dBV5
prélèvement _ c'est	GIa:
prélèvement _ en	EMq.
prélèvement _ et	<FaM
prélèvement _ l'échéance	_A:P
prélèvement _ la	>Mf?
prélèvement _ le	S=n"
prélèvement _ montant	YJj*
prélèvement _ ne	cFE;
prélèvement _ non	7EaL
prélèvement _ novembre	jM:=
prélèvement _ pas	NNa@
prélèvement _ rum	gN<A
prélèvement _ sera	^F8X
prélèvement _ somme	<Mf?
prélèvement _ votre	7OjI
prélèvement _ vous	F?f5
prélèvement _ à	?IWT
prélèvement _ été	EKbA
prélèvement a	EKbA
prélèvement a été	EKbA
prélèvement automatique !	@Le:
prélèvement automatique c'est	GIa:
prélèvement automatique et	?HUR
prélèvement automatique ne	eF=B
prélèvement d'échantillon	3>8k
prélèvement de	HK6b
prélèvement de #	<NEe
prélèvement de novembre	jM:=
prélèvement du	1CQc
prélèvement du #	1CQc
prélèvement impossible	6>l3
prélèvement la	<Mf?
prélèvement la somme	<Mf?
prélèvement le	nA0F
prélèvement le #	~A."
prélèvement mensuel	L=^D
prélèvement n'est	NNa@
prélèvement n'est pas	NNa@
prélèvement ne	@ED_
prélèvement rejeté	5:kB
prélèvement rejeté le	6Ap-
prélèvement sepa	{E9"
prélèvement sepa rum	fN=B
prélèvement sur	ZEY6
prélèvement suspendu	HMl)
prélèvement à l'échéance	_A:P
présenc	LCBa
présent avis	V:e2
présentation	8KbE
présentation _ cette	@FOY
présentation _ la	DAe?
présentation de	8?_P
présentation de cette	@FOY
présentation de la	DAe?
présente	NM8f
présente _ reste	>MLY
présente facture	_[7S
présente facture reste	@MGa
présentée _ comptoir	cK>>
présentée au	cK>>
présentée au comptoir	cK>>
prévoyance	H@O[
prévoyance _ défunt	RGY>
prévoyance du	RGY>
prévoyance du défunt	RGY>
prévu	_>4J
prévu _ #	[?<I
prévu le	T@@P
prévu le #	T@@P
prêt	N=Da
prórroga	<JFb
próxima	M;aJ
próxima _ #	VFd3
próxima _ :	MD;[
próxima _ ;	?MbK
próxima _ de	9EBf
próxima cuota	2GiA
próxima cuota #	>Me;
próxima factura	@JR[
próxima junta	6DBj
próximo	a9Y6
próximo _ #	hDB7
próximo _ :	jE+>
próximo _ automático	cK>@
próximo _ se	ODa9
próximo cobro	iB<9
próximo recibo	a@a)
ps	JB9g
pse	b>X3
pu	,7fQ
pu _ prélevée	;Kj6
pu prélever	JIf<
pu prélever votre	JIf<
pu être	3Fr5
pu être prélevée	;Kj6
public	S5:e
public library	GDJa
public ou	JO@^
publicado	G=F_
publicité	I;g?
pudimo	.>u1
pudo	9;s5
pudo _ en	>HeD
pudo cargar	@LaL
pudo cargar en	@LaL
pued	@FG]
pueda	KFb9
puede	3NUU
puede _ con	;EUQ
puede _ el	D;WQ
puede _ en	6>dD
puede _ por	GJDa
puede consultar	YG@V
puede pagar	:CKa
puede pagar con	;DZK
puede pagar en	ML9e
puerta	:;>l
puerto	==Ah
pugh	FCFa
puis	4=cM
puis _ la	HGe;
puis envoyez	HGe;
puis envoyez la	HGe;
puissance	E>Ec
pulizia	6;An
pullman	5?Gc
pump	=:Ak
pune	@BCd
punti	6<;k
punto	>3Jd
pupil	?BCd
purchas	7>8s
purchase	[@:U
purchase _ #	DGIa
purchase of	BFCc
purchase of #	DGIa
pure	+u59
pure questo	=k?4
purpos	N]S;
purpos only	Sc@:
put	aFFK
put _ bill	EAe9
put _ one	]WE;
put _ wrong	GUZ>
put it	DHCb
put the	aSV7
put the wrong	GUZ>
put this	ZJV9
put this one	]WE;
può	/@ZY
può _ a	MM_?
può _ con	@LL[
può _ il	?DWQ
può _ l'addebito	CKf6
può _ la	@HSQ
può _ pagato	HKh8
può chiedere la	AJaD
può essere	@F]J
può essere pagato	HKh8
pv	AD@c
pyjama	:KAf
pym	DDCc
páguela	>Go0
páguelo	2Fn?
páguelo en	=IcG
págueno	3Dl8
páguese	CF?e
páguese ante	IJ@c
pénalité	A7cK
pénalité _ retard	B:aL
pénalité de	B:aQ
pénalité de retard	B:aL
période _ #	>K@k
période du	IM@c
période du #	IM@c
périscolaire	9k26
póliza :	<F@j
póliza _ #	>@?g
póliza _ de	B_=U
póliza _ el	9^]:
póliza anulada	J[O9
pública	Va:F
público	<ZHN
pünktlich	<ANa
pünktliche	DJa=
pünktliche zahlung	DJa=
q	?DDa
qm	>@Ed
qr	"6Qk
qr _ im	EH5g
qr code	?F3o
qr einzahlungsschein	>FQX
qr rechnung	5AaL
qty	??Ae
qu'il	EM9e
qu'une	5?o0
qu'à	@gH6
quadrimestre	KF?c
quai	DFHb
quale	=<WR
qualora	>>Fa
qualora _ già	?AJ]
qualora avesse	?AH^
qualora avesse già	?AH^
quand	=?R[
quand même	>EbE
quando	5<Ta
quanto	_3]8
quanto dovuto	Y5a5
quartal	T4NN
quartal #	:I?f
quarter	K9:i
quarter _ #	>LJ_
quarterly	@GEa
quash	;q*2
quatorze _ pour	IHe9
quatorze jour	IHe9
quatorze jour pour	IHe9
quatre	F:6h
quay	CEGa
quayside	CAEa
que	SG8e
que _ #	DG9h
que _ a	c?<J
que _ al	b@K=
que _ avez	X[U4
que _ cancelada	XHO>
que _ de	?LaW
que _ el	W=8c
que _ este	^L<[
que _ la	A:YS
que _ ningún	g?B?
que _ no	Da7X
que _ nos	;a=O
que _ pagar	>Hj7
que _ por	eD@B
que _ registrada	fL;E
que _ se	TE<a
que _ sin	D@La
que _ tú	>?aG
que _ usted	?GPZ
que _ vous	_?^6
que abonar	VA>_
que abone	JL:f
que cargaremo	bNEF
que cargaremo en	bNEF
que corre	;JbS
que debe	:F_K
que debe pagar	>Hj7
que deberá	?Eq2
que dejó	cBI6
que depositó	aKBB
que el	0GXh
que ha	CGi6
que hacer	R=RP
que hacer nada	R=RP
que ingresar	ZQ9S
que ingresarla	9IZO
que je	aFAD
que je vous	aGDA
que la	H;VW
que le	]@QB
que lo	Aa5Z
que me	DX?Y
que no	,N5k
que no nos	;a>M
que nous	aG8R
que pagar	nE7=
que pagarla	4Ta2
que pagarlo	Ea<P
que pasaremo	lA87
que queda	eM8S
que realizar ningún	aGCF
que sigue	>AQa
que sigue sin	FCc?
que tenía	RIS?
que tiene	hL:D
que vous avez	X[U4
que ya	Ha=K
que ya no	La@@
queda _ abonar	@C?d
queda _ cargo	GZ@X
queda _ efecto	CdO-
queda _ el	C<e>
queda _ por	W<_7
queda anulada	FSY6
queda cerrado	aFa<
queda nada	aC?H
queda nada por	aC?H
queda pendiente	C=h<
queda pendiente el	C<e>
queda por	:<@f
queda por abonar	@C?d
queda sin	BeJ4
queda sin efecto	CdO-
quedamo	?LaB
quedan	I@e@
quedan #	Q@c7
quedan # ¤	4Cm>
quedan _ pagar	>OcL
quedan _ ¤	2BgJ
quedan por	>OcL
quedan por pagar	>OcL
quedará	)9iZ
quedará anulada	JDq,
quede	;Lm2
quedó _ al	OHV:
quel	FLaB
quel giorno	GLb?
quella	(TkM
quella di	9Gg<
quella giusta	;]T=
quello	%RT[
quello di	5E^P
querflöte	?BBe
queri	?FDe
quest'anno	8aMP
quest'anno la	?AaT
questa	_MT/
questa _ :	PD[@
questa _ annulla	CBaK
questa _ ci	aGE@
questa _ la	<?dI
questa _ non	KXT1
questa _ pagata	9IRY
questa _ risulta	MIZ@
questa _ va	;[VD
questa _ è	vI(7
questa bolletta	_RL/
questa bolletta :	PD[@
questa bolletta annulla	CBaK
questa bolletta va	>KaH
questa bolletta è	iG7D
questa fattura	mQ2@
questa fattura non	5]a=
questa fattura risulta	MIZ@
questa fattura è	hP2B
questa rata	VFV1
questa somma	C^J<
questa va	9ISX
questa va pagata	9IRY
questa volta	?J>e
questa è	:=fJ
question	G<=i
question sur	CE>c
questo	NdG>
questo _ :	Q:a8
questo _ non	GYY4
questo _ risultano	W@T:
questo avviso risultano	W@T:
questo bimestre	P@XA
questo bollettino	Sa?>
questo documento	Gk6L
questo foglio	;cN:
questo mese	0Cq@
questo sollecito	EId:
questo trimestre	X>T8
qui	a25]
qui _ ce	aH@D
qui _ à	8LGa
qui paie	gF=9
qui reste	8LGa
qui reste à	8LGa
qui sera	i=?5
qui sotto	DLdB
qui vous	a@GC
quien	R<3j
quien no	DC>d
quietanza	f'g"
quietanza #	bBE?
quietanza # giugno	bBE?
quietanza _ giugno	bBE?
quietanzata	~9;"
quietanzato	t26+
quietanze	CCg9
quillamar	ZCU@
quincenal	fG;:
quindi la	CGaH
quindici	CKb<
quindici giorni	CKb<
quintanilla	@@Ed
quinze	FFBc
quinze jour	FFBc
quiroga	<>Fe
quispe	<:=i
quitt	c=;L
quittance	p/UH
quittance _ loyer	jDK/
quittance de	]FT:
quittance de loyer	]FT:
quitte	[W:<
quittung	h2Z+
quittung _ #	gG;7
quittung über	b=B:
quoi	EBFa
quot	=I_F
quot _ #	>Kc?
quota #	8W]:
quota # da	?9l5
quota _ #	V=UG
quota _ carico	6JhE
quota _ da	78q1
quota _ di	XL@W
quota _ questo	X>T8
quota _ trattenuta	cI=F
quota a	6IgI
quota a carico	6JhE
quota associativa	aIBD
quota di questo	X>T8
quota fissa	<=<g
quota non	@_I@
quota sindacale	aDN8
quota viene	aEAF
quota è	e>;?
quotation	?j=6
quote _ #	A7ZM
quote only	Jn0?
quote part	==]O
quotient	GaCC
quotient familial	GaCC
qué	8=Oa
qué _ un	>Bh9
qué es	>Bh9
qué es un	>Bh9
québec	=ADf
r	[H.W
r #	<Z.h
r # #	FR;]
r # a	EALd
r :	>MLb
r : #	>MLb
r _ #	AQ<c
r _ a	EALd
r _ d	f@V3
r i	f@V3
r i d	f@V3
r ¤	CIJa
r ¤ #	CIJa
ra	ML4^
rabatt	@W_4
rabatt _ ¤	25p<
rabatt zero	25p<
rabatt zero ¤	25p<
raccomandata	CB?f
raccomandata _ r	DEIa
raccomandata a	DEIa
raccomandata a r	DEIa
raccordement	Md@G
radiator	D>aP
radiologist	EA?d
rag	;;@k
rahmen	TC<Y
rais	:^KG
rais _ error	CeA<
rais a	B@[V
rais in	CeA<
rais in error	CeA<
ramené	6m?1
ramené à	6m?1
ramonage	<;@h
ran	[LU;
randonneur	UFX5
randonneur _ trésorier	UFX5
randonneur le	UFX5
randonneur le trésorier	UFX5
rappel	"EP]
rappel _ #	DE4l
rappel _ le	B;t&
rappel _ vous	<e@;
rappel de	?C4l
rappel est	?>TY
rappeler	@C7h
rappeler votre	BE9e
rapport	0@Wb
rapporto	=<aQ
rata	P<JZ
rata #	H?G^
rata # #	[Ga7
rata # di	aJ<I
rata : #	QL2T
rata _ #	f<S7
rata _ :	;N=h
rata _ da	>Li<
rata _ di	aJ<J
rata _ il	aF0b
rata _ prelevata	aOCE
rata _ viene	?LVQ
rata di	@HTS
rata entro	AMJd
rata entro il	AMJd
rata in	9MfC
rata n	k?=7
rata n #	k?=7
rata non	>KYP
rata non viene	?LVQ
rata scaduta	>LaD
rata unica	@IPX
rate	?RF]
rate #	KB9e
rate :	9CL_
rate : #	>K;g
rate _ #	>=Mb
rate _ :	8KcA
rate _ this	ZJP<
rate _ ¤	EJ8i
rate da	EN<d
rate for	BM=g
rate già	JEbB
rate già scadute	JEbB
rate ist	@Ho/
rate notice	<b4G
rate on this	ZJP<
rate pagate	OJX:
rate pagate #	OJX:
rate residue	;fF7
rateale	>G>b
rateizzazione	==dD
raten	X<AV
raten _ gezahlt	aDW-
raten sind	^>Q<
raten sind gezahlt	aDW-
raten zu	HL=c
ratenzahlung	99[X
rather	8FRW
rather we	JMd<
rauchfangkehrermeister	D@Ab
ravalement	8?>n
ravenna	XS?M
rawcliffe	@?8l
ray	6<?o
raymond	A<@b
rd	K@Ba
rd #	?MIc
rd _ #	>KJd
rd part	<NNf
re	9LAi
re #	@[BO
re :	:A8o
re _ #	;[BQ
read	(OQa
read #	CCCc
read :	:?g=
read _ #	5GAo
read by	GBBd
read date	EJFc
read you	KFaD
read your	>d<@
ready	A5Cd
ready and	JIf9
real	7ROS
real _ tax	@B@c
real invoice	M_@D
realizado	l^;0
realizado _ #	oC55
realizado el	mCD4
realizado el #	oC55
realizar	aFBC
realizar _ trámite	aGCF
realizar ningún	aGCF
realizar ningún trámite	aGCF
realizó	ECd@
realizó _ pago	ECd@
reason	;:Ma
rebate	.;nC
rec'd	c>2S
rec'd _ thank	hA7J
recall	=c?F
recargo	-K[S
recargo _ #	E<Ca
recargo _ apremio	KIAa
recargo _ la	E5p.
recargo _ mora	GT@S
recargo _ principal	J5q5
recargo anulado	M7k9
recargo condonado	Dce/
recargo de	D:8l
recargo de apremio	KIAa
recargo pero	KEa>
recargo pero la	KFa>
recargo por	7YIN
recargo por mora	GT@S
recaudación	??Cf
recd	a?b6
receipt	OHa?
receipt _ be	AKb>
receipt _ bill	<FL]
receipt and	a=X;
receipt for	EGaB
receipt of	32S^
receipt of bill	<FL]
receipt will	AKb>
receipt will be	AKb>
receiv	D<Sa
receiv # #	EHFa
receiv # april	aLa5
receiv # dec	?L^G
receiv # may	[LY=
receiv :	:LZQ
receiv : ¤	AMh9
receiv _ #	EF;l
receiv _ :	BJaH
receiv _ april	aLa5
receiv _ cheque	aGS:
receiv _ dec	?L^G
receiv _ fee	AGBc
receiv _ full	eDW0
receiv _ january	fM?:
receiv _ left	[IZ3
receiv _ may	[LY=
receiv _ payment	5FaH
receiv _ this	aEGB
receiv _ to	?MaD
receiv _ zero	3?q,
receiv _ ¤	;Ik5
receiv after	IM<d
receiv by	/EQe
receiv for	[DQ6
receiv for this	aEGB
receiv in	MCk#
receiv in full	eDW0
receiv on	7L_Y
receiv the	dK1Q
receiv this	JLh6
receiv up	?MaD
receiv up to	?MaD
receiv your	G>TS
receiv your payment	5FaH
receiv ¤	G?XO
receiv ¤ zero	3?q,
receive	CUc:
receive _ good	HLe;
receive _ payment	JMb?
receive your	DJl6
receive your good	HLe;
receive your payment	JMb?
recepción	[<9^
receptie	]M^8
reception	4:]U
recesso	1ELZ
recesso _ ¤	JDaB
recesso anticipato	H@aD
recesso anticipato ¤	JDaB
recett	Eb;F
recett _ par	FaAB
recett annulé	Fc=B
recett annulé par	FaAB
recette	8Hb4
recette _ annulé	Jc?J
recette annulé	Ir+E
recette est	Jc?J
recette est annulé	Jc?J
rechazada	"2|>
rechazada _ #	-CjJ
rechazado	"X}#
rechazado _ el	7aO?
rechazado _ su	7IhE
rechazado el	=Gg7
rechazado en	:JfI
rechazado en su	:JfI
rechazado por	6^Y9
rechazado por el	7aO?
rechazó	9EaL
rechnen	VDW@
rechnen _ mit	bLGA
rechnen direkt	eK:B
rechnen direkt mit	eM?D
rechnen wir	EDf0
rechnet	kD=5
rechnung #	"O^M
rechnung # #	%ZXI
rechnung # vom	DN<a
rechnung :	aC6N
rechnung ?	FEAc
rechnung _ #	6PGa
rechnung _ am	XCY2
rechnung _ an	d2T/
rechnung _ beglichen	2Cr<
rechnung _ bei	aDJ;
rechnung _ bereit	q;.C
rechnung _ bezahlt	aIG<
rechnung _ bitte	CaE=
rechnung _ die	CK_9
rechnung _ direkt	dC;C
rechnung _ durch	0Jh:
rechnung _ es	gG8L
rechnung _ frühere	E:e@
rechnung _ für	EH;b
rechnung _ gegenstandslo	;k:@
rechnung _ hinfällig	<c>D
rechnung _ ihrer	HDbB
rechnung _ irrtümlich	Fc@A
rechnung _ jahre	HF>a
rechnung _ nicht	a=RA
rechnung _ noch	FCcE
rechnung _ nur	[CU;
rechnung _ sie	8dS8
rechnung _ storniert	/eDH
rechnung _ unsere	E>cD
rechnung _ vom	DN<a
rechnung _ wir	8hQ2
rechnung _ zahlen	JCaJ
rechnung _ zahlung	92nE
rechnung _ ¤	IGaC
rechnung an	QD^:
rechnung bereit	]DL>
rechnung bereit beglichen	OD_@
rechnung bitte	>[CZ
rechnung bitte zahlen	JCaJ
rechnung des	BGc8
rechnung die	C5k=
rechnung die frühere	E:e@
rechnung erledigt	UJR:
rechnung ersetzt	@-t6
rechnung ersetzt die	E5j>
rechnung ersetzt unsere	E>cD
rechnung für	<c1a
rechnung geht	b=M2
rechnung geht an	^@N7
rechnung geht direkt	_K@E
rechnung ging	bU><
rechnung hinfällig	Ck54
rechnung in	DDe=
rechnung ist	XYN-
rechnung ist bei	[JO;
rechnung ist bereit	m>2C
rechnung ist gegenstandslo	:k;B
rechnung ist hinfällig	<c>D
rechnung ist noch	FCbF
rechnung können	=aR.
rechnung können sie	=aR.
rechnung nicht	0DmA
rechnung nur	1_a@
rechnung nur für	KaBJ
rechnung schon	JIa9
rechnung schon bezahlt	PJX?
rechnung selbst	FDb@
rechnung vollständig	Qb=5
rechnung vom	9A@i
rechnung vom #	<DCe
rechnung wartet	<Cd@
rechnung weg	Fc>?
rechnung wurde	[^K*
rechnung wurde am	XCY2
rechnung wurde durch	Dd=G
rechnung wurde storniert	2bGH
rechnung zero	GHaD
rechnung zero ¤	GHaD
rechnung zwei	HF>a
rechnung zwei jahre	HF>a
rechnungen	8;aW
rechnungen _ wir	WG[7
rechnungen sind	=K<i
rechnungsbetrag	b78Y
rechnungsbetrag #	F?Fa
rechnungsbetrag # ¤	K@NW
rechnungsbetrag :	7F8j
rechnungsbetrag : #	7F8j
rechnungsbetrag _ bereit	dJ;D
rechnungsbetrag _ ¤	K@NW
rechnungsbetrag chf	aEa;
rechnungsbetrag chf #	gIg%
rechnungsbetrag wird	aHCG
rechnungsbetrag wurde	SVM7
rechnungsdatum	R9(e
rechnungsdatum #	UA3X
rechnungsdatum :	;D@d
rechnungsdatum : #	;D@d
rechnungsdatum _ #	;D@d
rechnungskopie	6:bK
rechnungskopie _ noch	FHn+
rechnungskopie betrag	EJa>
rechnungskopie original	LLg8
rechnungskorrektur	3s>'
rechnungskorrektur :	=YY;
rechnungsnummer	8<9o
rechnungsstatu	[F]0
rechnungsstatu :	[F]0
rechnungsstorno	7r3,
rechnungszeitraum	>F=f
rechnungszeitraum :	>F=f
rechnungszeitraum : #	>F=f
rechnungszeitraum _ #	>F=f
recht	4+Tg
rechter	B@UT
rechtsanwältin	DBFa
rechtsbehelf	A?ZN
rechtsbehelfsbelehrung	B@Cc
rechtsbijstandverzekeraar	UHW>
rechtsbijstandverzekeraar _ deze	UHW>
rechtskräftig	BEi7
rechtsschutzversicherung	f@I2
rechtsschutzversicherung _ unsere	bBN7
rechtstreek	~6.&
rechtstreek _ bij	aIB=
rechtstreek _ de	iH7>
rechtstreek _ het	UDW>
rechtstreek _ ons	pA19
rechtstreek _ uw	j><;
rechtstreek aan	fEF6
rechtstreek aan de	iH7>
rechtstreek aan ons	jG6@
rechtstreek bij	cB?C
rechtstreek bij uw	cB?C
rechtstreek gedeclareerd	aIB=
rechtstreek gedeclareerd bij	aIB=
rechtstreek met	dDA>
rechtstreek met het	aFBD
rechtstreek u	aK=K
rechtstreek van	d??B
recibamo	BHd:
recibe	LC9g
recibida	BW<g
recibida #	:H<g
recibida _ señal	VGP<
recibida la señal	VGP<
recibida no	@aDG
recibido	Z1TE
recibido #	aH1]
recibido :	?Nf;
recibido : #	?Nf;
recibido _ #	]=MD
recibido _ pago	V<WB
recibido _ ¤	4F]W
recibido el	M<WM
recibido el #	SH7V
recibido el pago	Q@RM
recibido su	S?EV
recibido su pago	W?Z<
recibido zero	8Hk<
recibido zero ¤	8Hk<
recibido íntegramente	VET<
recibimo _ pago	iM7G
recibimo su pago	iM7G
recibir	:@Bg
recibirá	6Yg-
recibo #	E5Cc
recibo :	[4OH
recibo : #	b@S8
recibo _ #	[4SF
recibo _ a	X?IW
recibo _ al	5Mm=
recibo _ alquiler	GF?]
recibo _ cargará	eK=M
recibo _ de	Kb9X
recibo _ domiciliado	7BeJ
recibo _ el	X9RM
recibo _ en	hN8K
recibo _ favor	DaE=
recibo _ la	CCgB
recibo _ no	VDa,
recibo _ pasará	RJ=W
recibo _ por	1fLK
recibo _ se	>Pb@
recibo _ su	d>EG
recibo _ y	D@aE
recibo _ ¤	3<u1
recibo a	]AL>
recibo a su	]AL>
recibo anterior	>MWX
recibo anula	D@aE
recibo anula y	D@aE
recibo anulado	Ic=K
recibo anulado por	Ic=K
recibo bancario	aJX-
recibo dado	Gm86
recibo dado de	Gm86
recibo de	@P%p
recibo de su	WJ;[
recibo del	Q?ZG
recibo devuelto	="w8
recibo devuelto #	FAi5
recibo devuelto el	aHJ>
recibo devuelto por	@@_K
recibo domiciliado	Z@Y0
recibo domiciliado :	DHb9
recibo domiciliado en	aNAK
recibo emitido	Fd<@
recibo emitido por	Fd<@
recibo en	UGX5
recibo fue	Oa<@
recibo girado	fK;A
recibo girado a	fK;A
recibo impagado	EG:e
recibo lo	gG>8
recibo no	43a_
recibo no domiciliado	7BeJ
recibo no se	FBaD
recibo pendient	j3I&
recibo pendiente	?;TU
recibo pendiente de	A@NZ
recibo por	XU=Q
recibo por el	S<IX
recibo por favor	DaE=
recibo por su	aLDA
recibo que	XV8[
recibo rellene	CHbD
recibo se cargará	eK=M
recibo se pasará	RJ=W
recibo sin	CaP>
recibo y	CFv%
recibí	x9?0
recibí _ efectivo	eI>;
recibí conforme	gB2B
recibí en	lD:2
recibí en efectivo	eI>;
reckon	EEDa
reclaim	=Lg<
reclama	?WXG
reclamación _ deuda	=5]J
reclamación _ suspende	LLaB
reclamación de	5XSI
reclamación de deuda	=5]J
reclamación no	BBf;
reclamación no suspende	LLaB
reclamado	CD=e
reclamar	8QZB
reclamar _ importe	@UW9
reclamar este	@UW9
reclamar este importe	@UW9
reclame	9He?
reclami	DI6j
reclami :	HM?a
reclamo	84Ub
reclamo _ #	<:aU
reclamo _ sospende	IHi4
reclamo non	IHi4
reclamo non sospende	IHi4
recoger	DDf8
recoger el	HD_;
recogida	;6Jd
recommandé	BA@a
reconduction	eBB?
reconduit	MF9^
reconexión	>E;h
reconexión :	@F?d
reconexión : ¤	DF?b
reconexión _ ¤	BF;f
reconnaissance	><L[
reconnection	CGCb
record	DcKB
record _ #	>b<M
record _ stub	G@k3
record for	IBDa
record only	Xa9?
record return	G@k3
record return stub	G@k3
recordamo	OJ?Z
recordatorio	8>^G
recordatorio de	9@f>
recour	FFDa
recouvrement :	FIBa
recouvrement : #	FIBa
recouvrement _ #	FIBa
recouvrement _ cette	FZT=
recouvrement _ clôturé	WBX8
recouvrement _ lsv	aBU/
recouvrement de	FZT=
recouvrement de cette	FZT=
recouvrement direct	aBU/
recouvrement direct lsv	aBU/
recouvrement est	bE=B
recover	o7S&
recover _ payroll	lG=1
recover _ pension	V@Z@
recover _ your	eH@=
recover from	a=S8
recover from pension	V@Z@
recover from your	eH@=
recover this	DGb?
recover via	hH?6
recover via payroll	hH?6
recoveri	B?Da
recovery	?BAd
rectificativa	.h[%
rectificativa :	HDe;
rectificativa _ #	;m5F
rectificativa _ a	EFj:
rectificativa _ anulación	Li7J
rectificativa _ la	9O]:
rectificativa por	:q5<
rectificativa por anulación	Li7J
rectificativa r	;m5F
rectificativa r #	;m5F
rectificativa total	EFi:
rectificativa total a	EFi:
rectificative	=Ao/
rectificative _ à	FLl4
rectificative à	CIa?
recuerde _ la	CEaF
recupero	1_BS
recupero crediti	<6SZ
recupero ticket	<a;I
recurr	^HV8
recurr _ payment	LN_>
recurr card	LN_>
recurr card payment	LN_>
recurrente	d5N&
recurrente _ :	D:c5
recurrente _ su	kH5G
recurrente a	|A"=
recurrente a su	kH5G
recurrente activo	cI<@
recurso	7XWF
recurso :	A_L9
recurso : se	A_L9
recurso _ la	E<f=
recurso _ se	?aP5
recurso _ suspende	KHa@
recurso desestimado	KAe8
recurso no	KHa@
recurso no suspende	KHa@
red	GH=e
reddito	LKe;
reden	76aL
redenen	IFd?
redevance	V<?]
reduc	DHi:
reduc _ of	KNDa
reduc by	JJh9
reducción	49Jd
reducción _ #	8?Cd
reed	a3U2
reed _ voorschotten	+Go6
reed _ ¤	BBi2
reed betaald	H;f"
reed betaald ¤	BBi2
reed betaalde	3Li>
reed betaalde voorschotten	3Li>
reed voldaan	lC2A
reembolsará	<Ln4
reembolso	J8bA
reembolso :	4JiB
reembolso _ #	-@t7
reembolso _ su	CKd?
reembolso a	FLaB
reembolso a su	FLaB
reembolso de	CHe7
reemplaza	=8Fa
reemplaza la	=8Fa
reemplazado	7NZ5
reemplazado por	7NZ5
ref	l19D
ref #	a;JE
ref # #	%AB|
ref :	9FAj
ref : #	?MHc
ref _ #	[97V
ref mandato	kD=6
refaite	Aa?T
refer	6Ei?
refer _ payer	9HcD
refer to	8Ek<
refer to payer	9HcD
reference	7?8p
reference _ #	;FDf
referencia	H:Gf
referencia #	HMAb
referencia # #	HMAb
referencia _ #	CJAf
referencia de	aCJ?
referr	eB9<
referto	;BaR
refund	C]Y:
refund _ amount	aEK?
refund _ full	?dA=
refund _ your	d?@I
refund _ zero	;#wH
refund in	?dA=
refund in full	?dA=
refund this	cEAF
refund this amount	cEAF
refund to	Xa0:
refund to your	e=>H
refund you	<CeB
refund ¤	;#wH
refund ¤ zero	;#wH
refundable	BE>g
refus	"&~6
refus _ #	<EaJ
refus _ direct	@LOX
refus _ pay	6Km5
refus _ the	<1o>
refus _ your	AOe<
refus and	J1j?
refus and the	J1j?
refus by	AOe<
refus by your	AOe<
refus our	DIh9
refuse	7<Tg
refusé	")pJ
refusé _ la	<EaR
refusé _ prise	AKaB
refusé la	8KfO
refusé la prise	AKaB
refusée	"#~=
refusée _ #	.6gD
refusée _ l'urssaf	DFa@
refusée _ la	=?j3
refusée _ votre	6FVZ
refusée le	.6gD
refusée le #	.6gD
refusée par	,.hO
refusée par l'urssaf	DFa@
refusée par votre	6FVZ
reg	<AEj
reg #	BKLa
regalo	cQO,
regant	GADa
regard	::Ag
regatta	JYT=
regatta _ not	JYT=
regatta did	JYT=
regatta did not	JYT=
regel	8GHc
regel het	HLb>
regel het in	HLb>
regelen	bK>D
regelt	i?6D
regelt dit	bHB=
region	AFAa
regional	?A<f
regionale _ la	aKY:
regione	[>:a
register	0;5v
registra	CD;d
registrada	gL:C
registrata	d3V4
registrata _ scaduta	<IbE
registrata è	<IbE
registrata è scaduta	<IbE
registrati	HFa?
registratie	?d6S
registration	QS1V
registration _ #	?<Eg
registration _ on	<DJg
registration fee	e^;0
registration renewal	C>Ea
registrato	BkE3
registrato :	EKg8
registrazione	Je?A
reglamento	;@?h
regler	_4m)
regler _ le	k827
rego	>@@i
rego #	EGJa
regola	V,b2
regolamento	GH>b
regolare	e3e/
regularización	G:^K
regularización _ de	XIO@
regularización es	XIO@
regularización es de	XIO@
regularizar	JJe9
regularizar su	JJe9
rehearsal	=GGd
rehm	h=6A
reichen	=FeC
reichen sie	7GbH
reichen wir	XLY>
reicht	J=XO
reicht nicht	<Ej8
rein	;9d?
rein netto	;9d?
reisbureau	eC@6
reisebüro	dHJ7
reisebüro hat	dHJ7
reissu	?aa4
reizen	PaM=
reizen _ reken	PK[?
reizen op	PK[?
reizen op reken	PK[?
reject	37m=
rejet	;Q^F
rejet _ prélèvement	@Bi2
rejet de	9Cn1
rejet de prélèvement	:Cl2
rejeté	"<qM
rejeté _ #	1AlA
rejeté _ votre	:Gu#
rejeté le	1AlA
rejeté le #	1AlA
rejeté par	7FfM
rejeté par votre	:Gu#
rejetée	<1q1
reken	eLU/
reken :	LJ]@
reken : ¤	LJ]@
reken _ #	@V-f
reken _ :	>AVV
reken _ betaald	aLN;
reken _ bij	gJ28
reken _ de	[5GK
reken _ helemaal	gD:<
reken _ hoeft	5gGF
reken _ je	[DW-
reken _ naar	Z@S:
reken _ niet	5]Y8
reken _ op	EHaB
reken _ per	=^JK
reken _ te	4Bp2
reken _ van	h@?7
reken _ vereffend	cC=?
reken _ ¤	LJ]@
reken af te	;Jg>
reken afgeschreven	iM=B
reken afschrijven	-Ij]
reken al	iK>9
reken al betaald	_LJ;
reken bij	[L>Y
reken deze	=[SD
reken dus	]GJ?
reken en	=3bV
reken gaat	]?R8
reken gaat naar	Z@S:
reken geboekt	bJG>
reken gebracht	^Y<3
reken gehaald	hJA:
reken ik	Df;;
reken ik niet	Df;;
reken is	_L:N
reken is helemaal	gD:<
reken is niet	:Bg>
reken is per	=^JK
reken is vereffend	cC=?
reken maar	Ff5@
reken niet	&4y"
reken staat	^L>L
reken te	BGj4
reken u	9gJN
reken u hoeft	9gJN
reken van #	Ba=L
reken van de	W4IM
reken van je	hF=6
reken werkgever	Y=S<
reken worden	E;e9
reken zelf	GFaB
rekenen	W;DY
rekenen _ de	MO@^
rekenen vanaf	MO@^
rekenen vanaf de	MO@^
rekeningen	X8a1
rekeninghouder	65p7
rekeningnummer	?EWT
rekent	Dk<,
relance	-Og:
relance :	E]9V
relance _ #	DA?d
releas	9:eJ
releas on	D<f9
release	<F[I
release the	@Ic;
relevé	8OLb
relevé _ #	BKIb
relevé _ carte	C?7f
relevé _ compteur	BA9j
relevé _ votre	9=n;
relevé de	3PR]
relevé de carte	C?7f
relevé de votre	9=n;
relevé du	=C?k
relevé du #	BKIb
relevé du compteur	DEAb
relevé réel	ADBb
rellenar	DGg5
rellenar _ entregar	ILc;
rellenar y	HLd:
rellenar y entregar	ILc;
rellene	AHh<
rellene _ impreso	CHbD
relève	6DBh
remain	8Fr<
remain _ #	K@@c
remain _ is	IMb8
remain _ property	@AMW
remain _ to	GMk6
remain _ until	JI@^
remain _ your	CIaF
remain _ ¤	>1n%
remain balance	:2l<
remain balance is	IMb8
remain balance ¤	>0m'
remain from	CIaF
remain from your	CIaF
remain on	:Je@
remain ours	JI@^
remain ours until	JI@^
remain outstand	=Ef9
remain payable	?=t0
remain responsible	INb?
remain ¤	LABa
remain ¤ #	LABa
remainder	74lC
remainder _ #	FLf:
remainder ¤	FLf:
remainder ¤ #	FLf:
remblokken	?CCa
remblokken voor	?CCa
rembour	F7r)
rembourse	9EVU
remboursement	F9TT
remboursement de	=ML[
rembourser	/jG)
remboursera	.Jz3
remboursera _ partie	GLaE
remboursera ensuite	HNc;
remboursera sur	<LdI
remboursera une	GLaE
remboursera une partie	GLaE
rembourseron	BFf;
rembourson	LJc<
remboursé	6Xv#
remboursé par	DBe;
remboursée	>Dh>
remboursée par	>Dh>
reme	aGW7
remedio	7A6m
remedio :	AH@b
remettre _ livreur	^BR7
remettre au livreur	^BR7
remgeld	&1u3
remgeld _ laste	CKd;
remgeld ten	CKd;
remgeld ten laste	CKd;
remi	Hc8O
remi en	<_;S
remi à	]AO;
reminder	(3Id
reminder _ #	DA=e
reminder notice	LI<a
remise	)eOG
remise #	AaJ5
remise # %	AaJ5
remise _ %	AaJ5
remise _ accordée	7q17
remise _ de	FbA?
remise _ sur	H9j9
remise _ totale	L_>C
remise gracieuse	AZ[-
remise gracieuse accordée	Ed=?
remise gracieuse totale	L_>C
remise totale	9m57
remise totale accordée	:h9>
remise totale de	I_D?
remit _ #	>GJa
remit by	@GVQ
remitt	/nF.
remittance	S:AX
remov	,wH5
remov from	=f5J
removal	B=Bc
remplace	?,qE
remplace _ du	M?aF
remplace _ facture	E4aS
remplace _ précédente	A;l3
remplace celui	K>aH
remplace la	@/kI
remplace la facture	E4aS
remplace la précédente	A;l3
remplacement	:<Al
remplacé	7dZ6
remplacé _ celui	Gd<?
remplacé par	9]a2
remplacé par celui	Gd<?
remplacée	=t80
remplacée _ la	>s9/
remplacée par	=t80
remplacée par la	>s9/
remplissez	MJc>
remplissez _ formulaire	MJc>
remplissez le	MJc>
remplissez le formulaire	MJc>
rend	=F^M
render	Aa<P
rendez	Q:VR
rendez _ annulé	LBe>
rendez _ non	I@i5
rendez vous	Q:VR
rendez vous annulé	LBe>
rendez vous non	I@i5
rendre	?;=h
rendu	aM.J
rendu #	eGA<
rendu _ le	;BIi
rendu exécutoire	?DIf
rendu exécutoire le	@FKd
renew	gG?B
renew _ #	cIN<
renew _ and	bOJ@
renew on	fKO9
renew on #	^KP@
renewal _ void	@?d=
renewal is	@?d=
renewal is void	@?d=
renewal notice	>^<K
renonce	?f:?
renoncer	KBb?
renoncer au	KBb?
renonciation	KWP?
renonçon	.nP%
renonçon _ cette	Cd;?
renonçon _ frai	J^M<
renonçon _ recouvrement	G_>D
renonçon au	?i97
renonçon au recouvrement	G_>D
renonçon aux	HaK;
renonçon aux frai	J^M<
renonçon à	5m9<
renonçon à cette	Cd;?
renouvellement	eNC<
renovación	eEa.
renovación _ #	jJC6
renovado	JK=_
rent	G:Q_
rent #	ALBb
rent _ #	8K:n
rent _ :	6M8o
rent _ april	8Lj7
rent _ be	>OaM
rent _ may	bIO:
rent _ the	>JZO
rent _ this	[LR:
rent _ ¤	HL=b
rent account	AKAa
rent charg	<N<h
rent demand	EF@a
rent due	>L=j
rent due #	COKa
rent for	[FX<
rent for april	8Lj7
rent for may	bIO:
rent for the	DMDb
rent for this	[LR:
rent is	QK5g
rent please	VIY@
rent ¤	BL@f
rent ¤ #	BL@f
renta	,XAb
renta #	F0Gf
renta de	Fa@I
renta del	>KEd
rental	Z?BP
rental #	9MAh
rental _ :	<M;h
rental _ be	bNCB
rental will	bNCB
rental will be	bNCB
rente	^8+a
rente einbehalten	eC=E
rentrée	;AaQ
renueva	gKA@
renuncia	?a>W
renuncia a	?a>W
renunciamo	=k85
renunciamo a	Ef<9
renvoyez	>B]R
renvoyez _ mandat	BIe9
renvoyez le mandat	BIe9
renvoyé	=K8j
reopen	DMe;
rep	;ECg
repa	<<<n
repa _ #	CE=i
repa annulé	GDk4
repair	W6DW
repairer	^GK<
repairer direct	^GK<
reparación	aDJC
reparación _ de	7=[Z
reparación _ garantía	^QL/
reparación en	^QL/
reparación en garantía	^QL/
reparación fuera	@HaA
reparación fuera de	@HaA
reparatie	VNT>
repartidor	j;>0
repayment	EE@e
replac	0Qq1
replac _ #	>8hC
replac _ earlier	ICaD
replac _ invoice	AKd.
replac _ one	K@aF
replac by	:t?/
replac by invoice	Hm.:
replac invoice	?4o3
replac invoice #	G;dB
replac our	E@e<
replac the	I=dB
replac the one	K@aF
replace	??<h
replace _ ¤	EF=d
replacement	8Y/h
replacement :	DC9g
replacement : ¤	EC:g
replacement _ ¤	AB6k
replacement cost	CHAb
reply	BB;i
report	5;Je
report _ #	GLAc
report _ solde	FHd=
report and	GH<e
report du	FHd=
report du solde	FHd=
reporté	]9:Y
reporté sur	hC?6
reposición	=S:e
reposición _ el	JL>b
reposición en	FY?V
representación	@>=c
representation	DLa?
reprint	<<k6
reprise	;A:f
reprise des	BLMa
représenté	bE7U
représenté _ #	gL8D
représenté le	gL8D
représenté le #	gL8D
requerimiento	+NLZ
requerimiento _ pago	8QYH
requerimiento de	8QYH
requerimiento de pago	8QYH
request	C?m=
request _ a	JFd;
request _ payment	WKU0
request for	RC_=
request for payment	WKU0
request premium	L_H<
requiere	Ld1T
requiere pago	9jBC
requir	aP/[
requir to	BOJa
reserva	3IVY
reservar	R<^2
reserve	FGBa
reservefond	C<Bg
reserver	1SW]
reserver is	K]H@
reserviert	ACaM
resi	@:aa
residencia	U@LN
residencial	DEGa
resident	/TXL
residente	8<U_
residente :	<IaL
residentie	>?Dg
residue	;fF7
residuo	a"m-
residuo #	"0}'
residuo # ¤	77p1
residuo :	_5a.
residuo _ #	">~2
residuo _ versare	aJC@
residuo _ zero	~C"A
residuo _ ¤	a(g&
residuo da	aJC@
residuo da versare	aJC@
residuo zero	w0(:
residuo zero ¤	p2/?
residuo ¤	b>T1
residuo ¤ #	"A~4
residuo ¤ zero	~C"A
resign	>VSP
resign _ #	FWX>
reso	BE=g
resolución	:_2b
resolución _ #	BfA<
respect	97Ya
respinta	<2r3
respinto	"-~G
respinto _ banca	1EQf
respinto _ sua	AKaE
respinto dalla	"Cja
respinto dalla banca	1EQf
respinto dalla sua	AKaE
respinto il	;Hr.
respinto l'addebito	]H7a
respinto la	E?aC
responsabile	???e
responsabile del	CECa
responsable	O>5d
responsibility	N7WN
responsibility :	5Gm6
responsibility : ¤	5Gm6
responsibility _ zero	kB2B
responsibility _ ¤	5Gm6
responsibility ¤	a?H=
responsibility ¤ zero	kB2B
responsible	@?]R
responsible _ the	B@i7
responsible for	@?eD
responsible for the	B@i7
rest	<2q?
rest #	%Br9
rest # ¤	7Li<
rest :	9MWW
rest : #	9MXU
rest _ #	%BfT
rest _ oplever	?KaA
rest _ sie	>Ng<
rest _ voor	<IeA
rest _ ¤	7Li<
rest bij	?KaA
rest bij oplever	?KaA
rest is	DJbA
rest ist	;KQV
rest komt	;Al5
rest on	PM^0
rest zahlbar	@In2
rest zero	nE,G
rest ¤	a?P>
rest ¤ #	-@nA
resta	I"bL
resta #	"C~'
resta :	4HQ]
resta : #	8Km8
resta _ #	%Dz1
resta _ a	?Jg8
resta _ pagar	:DUT
resta _ pagare	?/aP
resta _ saldare	GJ@b
resta _ suo	<Jj:
resta a	6GGa
resta a suo	<Jj:
resta da	<.N^
resta da pagare	?/aP
resta da saldare	GJ@b
resta dovuto	E:gA
resta la	4Mk<
resta por	3BbH
resta por pagar	:DUT
resta sospesa	<HNX
resta zero	~I":
resta zero ¤	aL<K
resta ¤	XGa/
resta ¤ #	0Gs1
restado	?Di6
restamo	bAN:
restamo _ la	bAN:
restamo de	bAN:
restamo de la	bAN:
restano	(.~6
restano #	0Eq7
restano # euro	BJb>
restano # ¤	@NaG
restano _ #	<4v2
restano _ a	AJaG
restano _ euro	BJb>
restano _ pagare	BJbD
restano _ ¤	@NaG
restano da	=FVU
restano da pagare	BJbD
restano dovute	JCb?
restano ¤	=5t4
restano ¤ #	=5t4
restant _ #	*5v6
restant _ :	U8b+
restant _ aanbetal	[@S=
restant _ payer	JDAa
restant _ u	?NdG
restant _ zero	~.%+
restant due	G>l7
restant dû	V=GW
restant dû :	W@[.
restant na	[@S=
restant na aanbetal	[@S=
restant van	=Fj5
restant ¤	K3e5
restant ¤ #	*5v6
restant ¤ zero	pG.D
restant à	JDAa
restant à payer	JDAa
restante	5:aE
restante _ #	6:YL
restare	GGc=
restauration	BAEb
restauration scolaire	FCGa
restbedrag	AYa>
restbetrag	aHW7
restbetrag #	%:pK
restbetrag # ¤	*Fq?
restbetrag :	a7Y+
restbetrag : #	09o5
restbetrag : keiner	h>88
restbetrag _ #	+Xk2
restbetrag _ anzahlung	ZAT9
restbetrag _ keiner	h>88
restbetrag _ ¤	[AO;
restbetrag bis	HFe;
restbetrag nach	Z>V5
restbetrag nach anzahlung	ZAT9
restbetrag von	?]LD
restbetrag von #	?]LD
restbetrag zero	uD(@
restbetrag zero ¤	pE+F
reste	M5YO
reste #	)Bs>
reste # ¤	,CmD
reste _ #	,<iJ
reste _ charge	@EYS
reste _ par	;H^J
reste _ régler	3COY
reste _ verser	BLa?
reste _ votre	YE>V
reste _ zero	pE29
reste _ ¤	YBX>
reste due	3,o@
reste dû #	.?lF
reste dû par	DLe=
reste dû zero	pE29
reste exigible	J>e>
reste zero	qI/5
reste zero ¤	qI/5
reste à charge	@EYS
reste à régler	3COY
reste à verser	BLa?
reste à votre	YE>V
resteert	G<XP
resteert _ #	*@x9
resteert ¤	S?X9
resteert ¤ #	*@x9
restent	&7tA
restent _ votre	9Ni<
restent dus	?:bJ
restent à	<Jm4
restent à votre	<Oj8
restentgelt	A>]I
restentgelt bis	A>]I
rester	<IXS
rester à	=JaM
restera	=NaO
resterend	Y9];
resterende	4]VA
resterende schuld	D^T:
resterende termijnen	B]S9
restforderung	76jI
restituiamo	DMaK
restituiamo _ deposito	DMaK
restituiamo il	DMaK
restituiamo il deposito	DMaK
restituire firmato	BIcC
restituito	:gC9
restitutie	CJh5
restitution	aJJ@
restitution _ véhicule	aJJ@
restitution du	aJJ@
restitution du véhicule	aJJ@
restituzione	BIk6
restituzione del	BIk6
restituée	:h;0
restlaufzeit	B?WS
restlichen #	HMm1
restlichen # ¤	HMm1
restlichen _ ¤	HMm1
restmüll	GFMa
restmüll #	GFMa
restmüll # l	GFMa
restmüll _ l	GFMa
resto	I3m;
resto #	a>UB
resto # ¤	5@cN
resto _ #	^D9M
resto _ a	@MbB
resto _ precio	VGP<
resto _ ¤	M@XJ
resto a	,@mD
resto al	;HRX
resto de	6EcN
resto del	TFT:
resto del precio	VGP<
resto lo	@NZO
resto zero	qA-8
resto è	@CeB
resto è a	ANbC
restock	GAf;
restock charge	GAf;
restschuld	Ra7I
restschuld _ dieser	Y==U
restschuld nach	Y==U
restschuld nach dieser	Y==U
restzahlung	A>Na
resté	58iG
resté _ suite	FCd<
resté impayé	ICe8
resté sans	<?UX
resté sans suite	FCd<
restée	GDe8
restée impayée	KG^@
resuelve	DIb?
result	AB>d
resultado	g-=D
resultado _ ingresar	3Ks/
resultado a	h-C"
resultado a ingresar	3Ks/
resultante	R?]3
resultante _ la	R?]3
resultante de	R?]3
resultante de la	R?]3
resumen	FA8a
retain	?:j<
retain _ invoice	DAaD
retain this	@<g>
retain this invoice	DAaD
retainer	O8d<
retainer exhaust	3Jv+
retard	1OM[
retard :	FJ/n
retard : #	GK1m
retard _ #	@FBe
retenido	l?:7
retenido _ la	cED>
retenido _ su	cF?@
retenido de	gC@9
retenido de la	cED>
retenu	g:9B
retenu _ la	aG@C
retenu _ le	fG;<
retenu _ sur	aLK=
retenu _ votre	bBW/
retenu sur	p>H+
retenu sur le	fG;<
retenu sur votre	bBW/
retenue	o:H4
retenue _ la	]JR;
retenue _ salaire	YEY3
retenue _ votre	XIT9
retenue sur	s9B.
retenue sur salaire	YEY3
retenue sur votre	XIT9
retiene	g>F9
retiene _ su	a@O6
retiene de	h>H2
retiene de su	a@O6
retira	Cc9G
retirada	@b=G
retirada de	EB@b
retirado	5p+8
retirado esta	;dC?
retiramo	7t3(
retiramo _ factura	DgA7
retiramo esta	DgA7
retiramo esta factura	DgA7
retiro	GDGa
retiron	<t+1
retiré	5o*?
retirée	Kj/9
retour	>6kE
retour # #	?CCb
retour _ #	:C;i
retoure	;bE_
retourner	FEl8
retourniert	9>Fc
retourné	9<s*
retourné _ provision	A?i5
retourné sans	BAf8
retourné sans provision	BAf8
retrait	k4K9
retrait _ #	jE@7
retrait _ le	eC><
retrait de	oH;0
retrait de #	oH;0
retrait préautorisé	m;R)
retrait préautorisé le	eC><
retributie	ABCf
retro	;DP^
retta	IdX2
retta _ #	BEHa
retta _ nido	PCV@
retta del	PCV@
retta del nido	PCV@
retta gennaio	2AHo
retta massima	H>f:
rettifica	=Eh:
rettificata	/kI1
return	):Rf
return _ #	5ER^
return _ fee	AMi7
return _ to	@KcB
return _ with	B?]I
return _ you	KKb=
return _ your	@F;g
return _ ¤	@GQT
return and	G@YO
return it with	HKj4
return nsf	@Gm0
return payment	<I^I
return payment fee	BMl3
return stub	E?RT
return stub with	E?RT
return this	EGaD
return to you	KKb=
return unpaid	/Ht5
return unpaid #	ALc?
return with	HJ7h
return with your	JL8g
reus	AJMa
reus #	AJMa
reus # #	AJMa
reus _ #	AJMa
rev	CEFa
revenu	69iD
revenu impayé	:Ek6
revenue	253r
revers	"zf"
revers #	9u1,
revers # #	?k=4
revers _ #	?k=4
revers _ full	8i6?
revers in	8i6?
revers in full	8i6?
revers see	Ih<;
reversal	1u/,
reverse	5@a[
revient	4Cl8
review	:_IN
review _ the	K@[F
revis	3Tc8
revis bill	5/iG
revisione	AGFa
revisión	+b4X
revoca	8Dl6
revoca _ mandato	>Ge<
revoca del	>Ge<
revoca del mandato	>Ge<
revoca della	BJc@
revocare	?Ji9
revocata	#mu"
revocato	"]o9
revocato _ #	:GV^
revocato il	:GV^
revocato il #	:GV^
reward	1:7q
rezeption	iLA5
reçu :	^>N@
reçu : #	[@ME
reçu _ #	N9@a
reçu _ :	:aa1
reçu _ ce	5C9i
reçu _ jour	gHC7
reçu _ la	<HYN
reçu _ le	?GaI
reçu _ mme	OLW?
reçu _ paiement	MGb7
reçu _ règlement	hEE%
reçu _ somme	^JG>
reçu _ titre	BcB=
reçu _ ¤	6Fp5
reçu aprè	<Ej6
reçu aprè le	@GbB
reçu au	BcB=
reçu au titre	BcB=
reçu ce	gHC7
reçu ce jour	gHC7
reçu de	>JV_
reçu de mme	OLW?
reçu en	rA38
reçu la	]:P.
reçu la somme	^JG>
reçu le	K>;d
reçu le #	D?7g
reçu le paiement	[IL;
reçu merci	3=WY
reçu votre règlement	YJW&
reçu vous	WD[<
reçu zero	7Fl=
reçu zero ¤	7Fl=
reçu à	/@>j
reçu à ce	5C9i
reçue	N@VM
reçue dans	?Ad>
rg	9WVM
rg #	9WVM
rhône	Z;AN
rhône énergie	<@?f
ri	Q=c1
ri _ insoluta	@Ie;
ri ba	R=c-
ri ba insoluta	@Ie;
rib	6;q7
ribera	S?=a
ricalcolo	:?k7
riceve	6CdS
riceve un	HEaC
riceverà	Ff:F
riceverà _ nuova	Gf<@
riceverà una	Fd:L
riceverà una nuova	Gf<@
ricevimento	9CdH
ricevimento _ presente	KN;b
ricevimento del	:Eh<
ricevimento della	IL7f
ricevimento della presente	KN;b
ricevuta	F@f@
ricevuta _ #	2;^O
ricevuta _ erogazione	@g99
ricevuta _ il	>Ic<
ricevuta _ versamento	>>i8
ricevuta bancaria	KJi4
ricevuta del	>Gf;
ricevuta di	+]j"
ricevuta di erogazione	@g99
ricevuta di versamento	D?c>
ricevuta saldo	6Eo;
ricevute	E]N@
ricevute _ il	E]N@
ricevuti	k<>6
ricevuto	a6KC
ricevuto #	@MOW
ricevuto _ #	>H^R
ricevuto _ di	SGX=
ricevuto _ suo	jH<;
ricevuto grazie	{K+,
ricevuto il #	@HZU
ricevuto il suo	jH<;
ricezione	9Mf=
richiamo	7<Fh
richiede	aN9>
richiedere	@If?
richiedere l'addebito	DLaB
richiesta	(_VF
richiesta _ pagamento	?YV,
richiesta di	<U].
richiesta di pagamento	?YV,
richiesta è	8h7J
richiesto	LaM.
richiesto alcun	AaDG
riconosciuta	?WVE
riconosciuto	7;gB
riconsegna	=J_M
ricordi	FHbE
ricordiamo	?DGa
ricordiamo _ il	GMa@
ricordiamo che il	GMa@
ricordo	=fB6
ricorrente	bDH4
ricorso	5_R<
ricorso _ dal	CTa;
ricorso _ la	I_H;
ricorso _ prefetto	G:NY
ricorso _ sospende	JFaC
ricorso accolto	Fn/?
ricorso al	H@[I
ricorso al prefetto	H@[I
ricorso non	JFaC
ricorso non sospende	JFaC
ricorso respinto	F9j4
ricovero	=IaJ
rid	r*k"
rid _ attivo	;Kj5
rid _ valuta	aF@A
rid attivo	jD67
rid autorizzato	aHBA
rid bancario	hD,?
rid non	;Kj5
rid non attivo	;Kj5
ridge	??Be
ridotta	C2Qa
ridotta _ #	H>LX
riduzione	;9cJ
riduzione del	=@l5
rien	~W"/
rien _ cette	:i?B
rien _ la	fJ;F
rien _ le	<aER
rien _ payer	jJ38
rien _ régler	tF-=
rien _ verser	a_.1
rien _ vous	YS>9
rien ne	VP/]
rien ne vous	YS>9
rien pour	8m>8
rien pour cette	:i?B
rien pour le	DaG=
rien verser	_U94
rien à	~J"/
rien à la	fJ;F
rien à payer	jJ38
rien à régler	tF-=
rien à verser	a_.1
rientra	BcD:
riepilogo	[L@N
riesgo	9=RZ
rifiutata	(7r6
rifiutato	"?}=
rifiuti	V?MN
rifiuti #	aFT=
rifiuti # :	]HU9
rifiuti _ :	]HU9
right	P1aL
right one	H:e>
right to	=AN[
rijden	??=e
rilasciata	UFU7
rilevata	<GJg
rilevato	H9:g
rimandato	ELc?
rimandato _ l'addebito	ELc?
rimandato indietro	ELc?
rimandato indietro l'addebito	ELc?
rimangono	==ZZ
rimborsa	'5qN
rimborsa solo	>GF_
rimborsabile	@?aM
rimborsare	EJf9
rimborsato	G^K=
rimborseremo	<Cn,
rimborso	Z8W9
rimborso _ fondo	CLaB
rimborso _ sua	AJc@
rimborso al	CLaB
rimborso al fondo	CLaB
rimborso alla	AJc@
rimborso alla sua	AJc@
rimborso del	i=B0
rimessa	A>f<
rimessa diretta	A>f<
ring	E>M]
ring _ on	@FGa
ring _ or	_M]7
ring _ with	JLj6
ring us or	_M]7
rinnova	cIEB
rinnovo	W>b-
rinnovo _ :	eM<?
rinnovo _ automatico	bN?F
rinnovo _ suo	7Dm3
rinnovo automatico	YGY6
rinnovo automatico :	eM<?
rinnovo non	@JcF
rinuncia	8j:;
rinuncia _ studi	HFcD
rinuncia agli	HFcD
rinuncia agli studi	HFcD
rinuncia al	:l6;
rinunciamo	6v/-
rinunciamo _ di	Ac>@
rinunciamo al	?d=C
rinunciamo all'incasso	Ac>@
rinunciamo all'incasso di	Ac>@
rinunciare	J;WT
rioolheff	L::g
ripam	[CP>
riparazione _ garanzia	YVD8
riparazione fuori	<IdC
riparazione fuori garanzia	<IdC
riparazione in	_W7<
riparazione in garanzia	_W7<
riparto	0?Am
ripresentato	ZGO=
riscaldamento	6=7o
riscatto	a@;H
rischio	<;7k
riscontro _ #	JLe;
riscossi	d@7E
riscossione	<SRO
riscossione _ tassa	H[J>
riscossione della	H[J>
riscossione della tassa	H[J>
riscosso	n2Z)
rise	?FFd
riservata	;DZS
riservato	8L_[
risico	@7eF
risico #	;D^G
risico door	8IJ]
risico van	NJa>
risico van ¤	NJa>
risk	FKCa
risolto	IJ;d
risparmia	4EZW
risparmia #	=NWT
risparmia # ¤	=NWT
risparmia _ ¤	=NWT
ristorante	BCGc
risulta	@-Qc
risulta _ alla	<IK[
risulta _ pagamento	GBb<
risulta _ pagata	A>j9
risulta _ saldata	_I<[
risulta _ suo	:CIa
risulta ancora	?AWU
risulta già pagata	MIZ@
risulta il	DKe;
risulta non	9@k;
risulta pagata	_D8[
risulta pagato	8Fi<
risultano	[/ET
risultano _ pagate	dB)h
risultano pagate	?;z"
risultava	<HaL
ritardo	=9Ma
ritardo _ #	F?c?
ritardo _ applicati	LK@^
ritardo saranno	LK@^
ritardo saranno applicati	LK@^
ritenuta	8G^M
ritenute	9;j7
ritirata	%~B"
ritirato	Xn@'
ritirato _ #	EAdD
ritiriamo	Hb>A
ritprij	T@WI
ritprij _ #	YHY5
ritprij ¤	YHY5
ritprij ¤ #	YHY5
ritten	@I^I
riuscito	i:F&
riuscito :	gE@1
riuscito : ¤	hG=2
riuscito _ ¤	lF:1
river	@>=h
rivolga	=?>e
rivolga alla	@JOY
road	98Lg
road _ #	FJEa
rochat	A<?f
rocío	DCFa
rodrigo	<?Ag
rogamo	*aYL
rogamo _ abone	HK;g
rogamo _ la	1Pl3
rogamo _ tenga	H]M?
rogamo haga	F_<T
rogamo no	GaG<
rogamo no tenga	H]M?
rogamo que	EALa
rohrreinigung	aHN=
rol	?><h
roll	NC?[
roll #	7FJi
roll # #	8FJh
roll _ #	6CHe
roma	>CGe
roma #	@JLa
rompa	9l96
rompa _ factura	>eA>
ronan	@LAc
rond	iD@>
rond #	cB=D
rond # februari	dKK=
rond _ #	eJO4
rond _ februari	dKK=
rond de	cKO6
rond de #	cJP6
rood	=DAf
roof	<:=m
roof _ #	FFDa
roof ¤	FFDa
roof ¤ #	FFDa
room	F;Ff
room #	GJFa
room _ rout	XHV<
room tax	XHV<
room tax rout	XHV<
rosa	O79a
rosario	>??f
rose	GHIf
rose penney	JKKa
rossi	XLO>
rosso	.7bI
rosso _ #	6<k7
round	?JEd
rout	XHV<
rout _ master	XHV<
rout to	XHV<
rout to master	XHV<
row	@CAe
roy	DBCc
royal	DADb
royalti	YAS?
royalty's	UDZ=
rozeboom	<9?i
rp	BGEe
rs	89Qa
rs #	9:Q_
rs # bal	1Ei9
rs # for	7MFi
rs _ bal	1Ei9
rs _ for	7MFi
rsa	aEL:
rt	8@Ak
rt #	7ACl
rubinetto	9BGg
rubén	<ACd
rue	:<9r
rue des	DACc
rue du	BG@e
ruega	@J_K
rufnummer	CIIa
ruitenwisser	>BDd
ruitschade	c?O:
ruitschade :	c?O:
ruiz	EHEa
rule	94Ua
rule #	G9_J
rum	rEL*
rum #	iLD7
rum _ #	kDR0
rum cop	FC_>
rum cop #	FC_>
run	E=Cd
run _ on	aKBB
run for	=LFf
run out	<FeF
rundfunkbeitrag	VNb6
rundfunkbeitrag _ #	a=?K
runn	?ZGR
runs	ZD2T
runs _ #	@LJc
runs _ the	bM9K
runs on	fN;?
ruolo	BI;e
rural	?FAc
russo	?DCb
russo vincenzo	BFAa
rut	=A@f
ruth	=<Bh
règle	z994
règle cette	i?:<
règle directement	nF;4
règle par	<Kh9
règle rien	PE<_
règlement #	[J=S
règlement : #	*HfQ
règlement : chèque	:KaI
règlement : prélèvement	jM=B
règlement : virement	>KdB
règlement _ #	'Aah
règlement _ chèque	5CaS
règlement _ croisé	H=PU
règlement _ effectuer	]>P5
règlement _ la	R:PR
règlement _ le	;E?h
règlement _ par	bL=J
règlement _ prélèvement	nL6>
règlement _ virement	>KdB
règlement _ votre	ILb@
règlement attendu	;^BP
règlement au	<I>g
règlement de	Q9XB
règlement de la	U9T8
règlement de votre	ILb@
règlement du	:MK^
règlement du #	:MK^
règlement enregistré	@IQR
règlement le	;NdM
règlement par chèque	?BOW
règlement par prélèvement	bL<D
règlement à	^<JC
règlement à effectuer	]>P5
réception	C3hE
réception _ de	:He@
réception de	>BTZ
réception du	@Ef7
réclamation	87YU
réclamation _ la	KJg8
réclamation ne	G?bD
réclamation ne vous	LHc<
réclamé	2a:J
réclamée	Fd9?
récépissé	@<[N
réel	>A=g
réell	7A]N
réf	8C<i
référence	?>Ei
référence client	>L_N
régie	=5Bk
régimen	B>3k
régl	aFM0
régl :	aFM0
régler	7FbR
régler # ¤	GMd8
régler :	gDC4
régler _ cabinet	JOa?
régler _ ci	M@aK
régler _ l'arrivée	QHX>
régler _ le	TI@]
régler _ somme	6JU[
régler _ vos	IMg4
régler _ ¤	GMd8
régler au cabinet	JOa?
régler celle	M@aK
régler celle ci	M@aK
régler cette	8BbI
régler cette somme	HK;f
régler en	8EeD
régler la	8GaP
régler la somme	9Nf@
régler par la	GJj5
régler par le	bJA@
régler par vos	IMg4
régler pour	FM:f
régler à	KFa;
régler à l'arrivée	QHX>
réglez	0FhG
réglez _ la	<MeC
réglez avant	>NXP
réglez la	?JaN
réglez nous	?Gj9
réglon	RJX?
réglon _ garage	RJX?
réglon le	RJX?
réglon le garage	RJX?
réglé	Z8MH
réglé #	QI_-
réglé # ¤	TIZ1
réglé :	<Ih:
réglé : #	<Ih:
réglé _ #	8Im6
réglé _ carte	eM<F
réglé _ cb	aJBF
réglé _ espèc	fL8?
réglé _ facture	AAh:
réglé _ ¤	BCk-
réglé cette	EEaL
réglé cette facture	EEaL
réglé directement	hK7C
réglé en	fL8?
réglé en espèc	fL8?
réglé par	wE03
réglé par carte	eM<F
réglé par cb	aJBF
réglé zero	3Fm?
réglé zero ¤	3Fm?
réglé à	eLO5
réglée	P6[C
réglée #	:JaP
réglée # e	:JaP
réglée _ #	LCa4
réglée _ e	:JaP
réglée le	D@h.
réglée le #	LCa4
réglée par	oC7:
régularisation	UOW@
régularisation _ charg	U^R9
régularisation _ fait	ZER9
régularisation annuelle fait	ZER9
régularisation de	aFF>
régularisation des	9_X;
régularisation des charg	9_X;
réjean	ECFa
réparation	Y-WI
réparation _ garantie	a3Q7
réponse	7A9m
réseau	9>Cg
réservation	J8YQ
réserve	AEl6
réservé	;CaS
résidence	B>?e
résidence les	CDEd
résiduell	=CDc
résiliation	J4WT
résiliation _ cotisation	JCa?
résiliation _ défaut	KBaG
résiliation anticipée	JHn3
résiliation pour	H=g=
résiliation pour cotisation	JCa?
résiliation pour défaut	KBaG
résilier votre	LKg9
résilié	=ZUE
résilié _ de	JHaG
résilié le	D>XU
résilié le #	D>XU
résilié merci	JHaG
résilié merci de	JHaG
rétractation	/rB3
rétractation enregistrée	?j6>
rétracter	JJaA
révisé	ED>e
révoqué	8@Za
révoquée	6?l6
révoquée _ #	8?i:
révoquée le	8?i:
révoquée le #	8?i:
rééditée	>8iA
rôle	9@:r
rôle _ #	AJ?g
rôle _ exécutoire	DGKa
rôle rendu	DGKa
rôle rendu exécutoire	DGKa
rückforderungsbeleg	?aYD
rückfragen	GB6i
rückgabe	9<h?
rückgeld	q>8/
rücklastschrift	-+q7
rücklastschrift #	C>k5
rücklastschrift _ #	:4u*
rücklastschrift _ deckung	EGa?
rücklastschrift mangel	EGa?
rücklastschrift mangel deckung	EGa?
rücklastschrift vom	A>l3
rücklastschrift vom #	A>l3
rücklastschriftgebühr	,<~"
rücklastschriftgebühr _ #	?Wd5
rückmeldefrist	aG:I
rückmeldung	;>^P
rückseite	J5OY
rückstand	99Ka
rückstand _ #	@>ZM
rückstand beträgt	FL@_
rückstand beträgt #	FL@_
rückstand von	D?d?
rückstand von #	D?d?
rückzahlung	9Fh7
s	M89o
s #	M3Ga
s _ #	:^7d
s _ a	>?aL
s _ c	CADa
s a	37Tj
s l	[80]
s n	CADa
s n c	CADa
s p	>?[M
s p a	>?aL
s ¤	<F;m
s ¤ #	=F=k
s'en	aG;U
s'il	9CEe
s'occupe	d?>>
s'occupe _ tout	d?>>
s'occupe de	d?>>
s'occupe de tout	d?>>
s'élève	DICa
s'élève _ #	DICa
s'élève à	DICa
s'élève à #	DICa
sa	M2Fa
sa #	AKGb
sa charge	lBB/
sabato	@D;g
sabato #	CGAc
sacco	AEGa
sache	BB?a
sachen	>=<d
sachspende	/v1,
sagl	B@Bb
said	3;Ap
said no	>LM]
saint	97;m
sainte	<=>h
saisie	UU=X
saisie administrative	dL>@
saisir	HG<c
saison	:79o
saison #	CEDe
sala	;76o
salaire	a<S=
salaire de	cJ@>
salari	j4A@
salari _ #	iB89
salari _ mogelijk	=GeB
salari niet	=GeB
salari niet mogelijk	=GeB
salari van	fJ=?
salario	d<<C
salarié	a@M<
salda	s?9.
salda _ cuenta	cHE,
salda la	kC@#
salda la cuenta	cHE,
saldada	~;*)
saldare	*;iG
saldare _ #	GMDb
saldare entro	KK<e
saldata	l4M-
saldata grazie	THU5
saldata non	cG>L
saldate	kG5N
saldato	p=?7
saldiert	tE5.
saldo	a9VF
saldo :	]4^9
saldo : #	1Ef=
saldo : ¤	*JZW
saldo _ #	"+x;
saldo _ :	T5n"
saldo _ consegna	8Mj;
saldo _ de	J]X)
saldo _ el	hG9>
saldo _ favor	Q<ZB
saldo _ il	a=BJ
saldo _ la	^F;U
saldo _ nostro	=:M[
saldo _ nuestro	8BXP
saldo _ ons	@EUQ
saldo _ presente	YCZ3
saldo _ su	V]::
saldo _ unseren	:4ZN
saldo _ uw	Q>NR
saldo _ versare	3EXV
saldo _ voldoen	TIV4
saldo _ zero	VdC#
saldo _ ¤	Z5OH
saldo a favor	R>a2
saldo a nostro	=:M[
saldo a nuestro	8BXP
saldo a su	V]::
saldo actual ¤	]KM4
saldo alla	8Mj;
saldo alla consegna	8Mj;
saldo anterior	&2f[
saldo anterior zero	+1y'
saldo ausgeglichen	s7*0
saldo chf	b?@E
saldo chf zero	b?@E
saldo con	jK<D
saldo da	1EOa
saldo da versare	3EXV
saldo de	;XIU
saldo della	Z4a/
saldo della presente	YCZ3
saldo despué	PA[.
saldo despué de	RCW2
saldo deudor	_4X0
saldo di	ML<a
saldo dopo	aEH?
saldo dopo il	aEH?
saldo dovuto	X6a.
saldo dovuto :	MCd+
saldo dovuto ¤	]<KD
saldo en	_EN3
saldo finale	XCX5
saldo in	5@VV
saldo in ons	@EUQ
saldo insuficiente	55j>
saldo na	QDU7
saldo na uw	QDU7
saldo nihil	VVE=
saldo ontoereikend	;:k:
saldo pendiente	TDa3
saldo pendiente :	-Lt3
saldo pendiente zero	hG7F
saldo precedente	7Dk;
saldo precedente ¤	7Dk;
saldo residuo	WBT;
saldo te	B@Fe
saldo te voldoen	TIV4
saldo van	@DM^
saldo zero	k=<<
saldo zu	:4ZN
saldo zu unseren	:4ZN
saldo ¤ #	"4cN
saldo ¤ zero	hQ98
sale	W93j
sale _ #	<FDg
salida	7b2a
salida _ #	AEFf
salió	;JaZ
salle	B=Bc
saludo	D>?c
salut	EABa
salutation	@>Bd
saluti	L74f
salvatore	<=@h
salvo	KAi8
salvo _ fine	GKc8
salvo buon	GKc8
salvo buon fine	GKc8
salón	C?Ce
same _ charg	DFAb
same day	>F^I
same day charg	DFAb
samedi	@;7n
samedi #	FB?h
samen	>;-v
samen _ #	DI>d
samira	B>>e
sample	.~'"
sample bill	;p9,
samstag	DEDa
samt	HF:d
san	61:r
sancion	@BaJ
sancionador	?f?;
sanción	CaO<
sanción de	AK>d
sanción se	bL=J
sandra	77:k
saneamiento	BBCa
sangesfreunde	]DO=
sangre	B?Bd
sanita	aB[/
sanitaria	;;?h
sanitario	QZP7
sanitario nazionale	bH?D
sankt	AB>c
sans	>j=L
sans _ :	9^7Y
sans _ ;	MK@b
sans _ avis	FC9f
sans _ comptable	JaB>
sans _ de	O:cA
sans _ ni	?E^J
sans _ plier	IJ_@
sans _ veuillez	JYU@
sans autre avis	GD<c
sans effet	F_U6
sans frai	eF4P
sans intervention	gK<?
sans intervention de	gK<?
sans le	IJ_@
sans le plier	IJ_@
sans limitation	IAaA
sans limitation de	IAaA
sans objet	>~1"
sans provision	?@i5
sans règlement	6;[[
sans suite	?mK)
sans ticket	=BPZ
sans valeur	Dk?2
sans valeur comptable	JaB>
santa	898m
santi	EBCa
santé	:=R_
santé solidaire	HGa@
sanzione	1aMH
sanzione confermata	D6g;
sara	G>hA
saranno	Q6l9
saranno applicati	LK@^
sarl	=@.p
sarr	BCGb
sarà	K5fA
sarà _ a	@KZQ
sarà _ al	@He<
sarà _ dalla	UHS@
sarà _ dopo	<GdA
sarà _ il	ZG=[
sarà _ in	^>Z0
sarà addebitata	aNDE
sarà ripresentato	ZGO=
sarà scalato	TKY<
sarà scalato dal	TKY<
sarà trattenuta	YB[4
sat	8X7b
sat #	:>:l
satisfecho	bCH:
satisfi	gJA=
saturday	FC?e
sauer	AAEb
sauf _ franchise	@Oc@
sauf la	@Oc@
sauf la franchise	@Oc@
save	2CZR
save #	>GOV
save _ #	:JcE
save ¤	:JcE
save ¤ #	:JcE
saved	HDg>
saved _ your	TN]:
saved card	eMD>
saved in	aLY5
saved in your	TN]:
saving account	WLY>
say	YE=R
says	8CIb
sbagliato	6jA:
scad	U<4Z
scad #	V>5U
scad # #	ZD9L
scad _ #	ZD9L
scade	+6ZQ
scade _ #	8?8o
scade _ :	:Bv(
scade il	/:j>
scade il #	8?8o
scade il :	:Bv(
scadenza	a:3a
scadenza #	T9>T
scadenza # #	_?KD
scadenza :	JD2[
scadenza : #	JD2[
scadenza _ #	]>JH
scadenza _ :	UM<N
scadenza rata	aA9I
scadenza rata :	UM<N
scadenze !	KLb@
scaduta	"/lK
scaduta _ #	2ECi
scaduta _ non	DFaE
scaduta il	0@>m
scaduta il #	2ECi
scaduto	%:ga
scaduto _ #	CGFa
scaduto il	BFBb
scaduto il #	CGFa
scala	ABCa
scalata	s1<1
scalata dal	p906
scalati	fE?:
scalati dal	cFB=
scalato	m6W*
scalato _ credito	gC9=
scalato dal	f=J4
scalato dal credito	gC9=
scalato dal suo	dK9I
scale	?>:i
scaliamo	cJD<
scaliamo _ carta	aJE?
scaliamo dalla	aJE?
scaliamo dalla carta	aJE?
scan	7M_I
scan de	@CWS
scan the	ACaD
scan the qr	KN=a
scannen	5AZP
scarico	HMg?
scartata	EYS=
scartata _ sdi	EYS=
sceglie	FJj2
scelto _ in	aGK:
scelto l'addebito	aGK:
scelto l'addebito in	aGK:
schade aan	XI9_
schadenersatz	>:Ga
schadevergoed	<59j
scheck	=>g9
scheck _ nur	DCa>
scheck werden	DCa>
scheck werden nur	DCa>
schedul	c=^3
schedul #	gF3<
schedul # #	aH5C
schedul # february	aLJA
schedul _ #	j@N5
schedul _ date	=LCf
schedul _ february	aLJA
schedul for	hF4=
schedul for #	^K<E
schedul withdrawal	ZCY9
schedul withdrawal #	ZCY9
schedule	6>De
schelden	5dR-
schelden _ de	A^P5
schelden u	EUW9
schelden u de	EUW9
schelden we	9gF7
scheldt	Ce;:
scheldt _ de	Ce;:
scheme	Q^B<
scheme _ the	TMT:
scheme pays	TMT:
scheme pays the	TMT:
schick	GaC>
schijf	CBBa
schildersbedrijf	A@Cd
schilderwerk	DA>d
schlichtungsstelle	H>@c
schlussrechnung	/+u/
schlüsselübergabe	FKl4
schon	f+<T
schon _ :	^L;Q
schon _ betrachten	F=YQ
schon _ haben	=Ck6
schon bezahlt	cEBI
schon bezahlt :	^L;Q
schon bezahlt haben	>Ie;
schon gezahlt	C9h:
school	N2J_
school bus	aJB@
school fees	T=;Y
school meal	IHh7
school trust	TFW;
schoolreken	V;>Y
schoonmaak	A<<f
schort	=<WR
schort _ betal	?>LZ
schort _ betalingsverplicht	IIg:
schort de	><US
schort de betal	?>LZ
schreiben	JP>^
schreiben _ als	JBk6
schreiben _ maschinell	KE:b
schreiben als	@PTM
schreiben als gegenstandslo	C=RU
schreiben bitte	IXU7
schreiben bitte als	JBk6
schreiben gegenstandslo	CDaD
schreiben ist	e<@@
schreiben wurde	KC7e
schreiben wurde maschinell	KE:b
schreinerei	<>Bf
schriftelijk	7BJc
schriftelijk of	>K_F
schriftelijk te	NH<d
schriftlich	EC8e
schrijf	KIaA
schrijft	SE[?
schrijft de	IFa?
schrijven	t?R(
schrijven _ #	fGD;
schrijven _ af	cEV6
schrijven _ bedrag	NG9[
schrijven _ de	AHm4
schrijven _ elke	cNK>
schrijven _ gewoon	bIBA
schrijven _ het	SL_<
schrijven _ rond	dN?I
schrijven _ vanaf	SMW9
schrijven de	hH@9
schrijven dit	RE9W
schrijven dit bedrag	JI>a
schrijven het	fG=A
schrijven het bedrag	aLBI
schrijven met	KNd;
schrijven met de	KNd;
schrijven we	s@I.
schrijven we elke	cNK>
schrijven we vanaf	BMa@
schrijven wij	KEg-
schrijven wij af	GLa>
schrijven wij het	?McE
schuld :	X>Y1
schuld is	C]9O
schuldeiser	@<:h
schuldeiser :	AA@e
schulden	]79a
schuldig	a67P
schule	MB?a
schulgeld	<7=k
schuljahr	ED?c
schäden	DF;c
schäden die	FI@_
schön	?B?d
schüler	BA6i
schülerin	>A@e
schülerin :	>A@e
science	D<Ec
scolair	aKM:
scolaire	9<4r
scolarité	=DGb
scolastica	K;Ia
sconto	,AaQ
sconto _ ¤	65m<
sconto zero	65m<
sconto zero ¤	65m<
scoperta	B<M_
scoperto	aGDR
scorso	aI<K
scout	6?Bl
scratch	@HBc
screen	:EEf
scritto	?:Dc
scuola	B8Cj
scusiamo	@dH7
scusiamo _ il	BaN:
scusiamo per	BaN:
scusiamo per il	BaN:
sdd	s2k"
sdd _ #	[>c/
sdd _ attivo	_JK<
sdd a	hM9<
sdd attivo	UKR=
sdd da	FIa?
sdd del	JI^=
sdd del #	JI^=
sdd il	^H@E
sdd il #	^H@E
sdd in	ANbA
sdd insoluto	*=y,
sdd mandato	e9G/
sdd mandato #	gI;;
sdd non	<Jk1
sdd non attivo	?Kd<
sdd respinto	8Daa
sdi	4XRP
sdi _ considerarsi	HaBA
sdi da	HaBA
sdi da considerarsi	HaBA
se _ #	5JdF
se _ al	_<M?
se _ aparte	<IcB
se _ attivato	1KlH
se _ automáticamente	lL4?
se _ cada	VN:]
se _ cargamo	dMB>
se _ cargar	@LaL
se _ cargaremo	TLU=
se _ cargará	?MR[
se _ cargo	_AL2
se _ chequ	KAr%
se _ cobrado	aNFC
se _ cobrará	]ZD?
se _ con	ZF0f
se _ de	tE0?
se _ descontará	gJE;
se _ descuenta	aCBB
se _ devolucion	K?E^
se _ el	YGW@
se _ en	E?eI
se _ entro	NNd=
se _ fattura	8IbP
se _ già	)>sB
se _ igual	FAe:
se _ l'addebito	?NI[
se _ la	A[a4
se _ nada	Cj=5
se _ non	DD:g
se _ paso	QKa>
se _ por	;ROV
se _ reembolsará	?Mk4
se _ si	=IRV
se _ sin	Fa?G
se _ sola	ZF@K
se _ solo	jZ35
se _ un	?GFb
se _ una	AAdD
se _ y	Ca9V
se _ ¤	hM<>
se _ è	F=_L
se abona	6Hk<
se abona en	<Kf>
se abonará	0Fn:
se adeudará	dK@<
se adeudará en	dK@<
se admiten	K?F^
se anula	I@e<
se aplicará un	MK<b
se archiva	DcA>
se archiva el	DcA>
se carga	lE88
se cargan	PJ^9
se cargará	[E@O
se cobra	S]Z2
se cobra el	IEj6
se cobra igual	FAe:
se cobra nada	HdE<
se cobrará	UaK-
se cobrará en	P@Z5
se compensa	fI;A
se confirma	B:e?
se confirma la	B:e?
se debita	a>9Q
se debita de	R><Y
se debitará	jL@;
se debitará de	bNBE
se deja	FdB;
se deja sin	FdB;
se descontará	aI;O
se descontará de	cJ?B
se descuenta	]@T7
se descuenta de	aDK:
se desestima	HCaE
se desestima su	HCaE
se devolverá	IKc<
se emitió	Cf?A
se emitió por	Ce@A
se encuentra	nL0>
se estima	IY]5
se exige	=Q^8
se exigirá	JJ?a
se factura	J@f;
se fait	9@aI
se girará	_aB9
se ha	A8kD
se ha attivato	1KlH
se ha cobrado	aNFC
se ha già	)>sB
se hace	f>G5
se hace cargo	]AN2
se han	fF>>
se hará	UIX<
se hizo	Ia>K
se il	39aU
se la	DZ1d
se le	mU::
se le cargará	CNaC
se le cobrará	]ZD?
se le descontará	gJE;
se le descuenta	aCBB
se les	_G6X
se lo	aEQ@
se lo cargamo	dMB>
se lo cargaremo	eNC<
se lo paso	QKa>
se mantiene	E9eA
se mantiene la	F;bB
se non	:7Qc
se paga	(@sE
se paga al	=JaO
se paga en	3In;
se paga entro	NNd=
se pagan	8MX_
se pagó	_:S2
se pagó el	O=_8
se pasa	aDM?
se pasa por	^HY.
se pasará al	WJ<R
se pasará por	?BfA
se procederá	DK@a
se pudo	:Dm8
se pudo cargar	@LaL
se renueva	cMBD
se resuelve	DIb?
se retiene	f>J2
se retiene de	f>J2
se retira	Cc9G
se ruega	@J_K
se règle	<Kg:
se règle par	<Kh9
se suspendió	DaM4
se sustituye	K^?H
se sustituye por	K^?H
se terminant	XGQ8
se terminant par	XGQ8
season	/]PI
season ticket	?a^-
seat	MA>d
sech	,AW_
sech monate	BKCa
sech teilbeträge	BMh7
sech wochen	GG<a
second	4@6}
second _ of	HL=d
second _ on	BMCc
second half	DHBe
second payment	BLCb
seconda	48W_
seconda _ scaduta	@LaB
seconda rata	1@T[
seconda rata scaduta	@LaB
secondary	6?aH
seconde	Bl2C
seconde fois	Bl2C
secondo	ZC8b
secretary	=>Af
secretaría	5=aX
secrétariat	BCAd
section	03Bo
secure	I?a@
security	Q?[F
security benefit	eL;B
security deposit	WJb:
sede	9?X_
see	SrJ-
see #	=jB5
see _ #	2s-4
see _ invoice	Gn04
see _ on	Q=[G
see cn	?e:?
see cn #	?e:?
see credit	EXU?
see overleaf	B;f:
see you	a=4R
see you on	a@5J
seen	6C?m
sega	AE<f
segreteria	L5IY
segue	6<k4
seguir	>DSY
seguirà	J=[Y
seguito di	OE]8
segunda	=CBj
segundo	:7Em
segundo _ #	?J<f
segundo pago	;N<j
segundo trimestre	bH:P
segundo vencimiento	?J<f
segundo vencimiento #	?J<f
seguridad	BDCa
seguro #	GH<e
seguro _ cubre	??e<
seguro _ deceso	^JN@
seguro _ el	ZDR@
seguro _ ha	@MSX
seguro _ la	SG^0
seguro a	]M?T
seguro colectivo	]JO:
seguro cubre	LBf/
seguro de deceso	^JN@
seguro de hogar	WN;[
seguro del	kAD1
seguro del hogar	SGa6
seguro no	68X[
seguro no cubre	??e<
seguro paga	YKM>
según	-EXZ
según el	E<?d
sehr	BA?i
sehr _ herr	DFBb
sehr geehrte	FCDb
sehr geehrter	DEAc
sehr geehrter herr	EFBb
sei	@F6j
sei mesi	AG9h
sein	1<<t
seis	:E_J
seis _ :	HJb?
seit	08Nk
seit #	=?4n
seite	>;Bm
seite #	>;Cm
seite # von	BGLa
seite _ von	BGLa
seizoen	6S@a
sekretariat	<=S[
selber	?>dD
selbst wir	KM?a
selbst zahlen	BJf>
selbstbehalt	F=p-
selbstbehalt _ ihren	FHa@
selbstbehalt zu	FHa@
selbstbehalt zu ihren	FHa@
selbstbeteiligung	]6NH
selbstbeteiligung _ #	6GaE
selbstbeteiligung von	6GaE
selbstbeteiligung von #	6GaE
selbstzahler	,/~"
select	;HaB
self	A>@d
self _ statement	GEEa
self assessment	EBAd
self assessment statement	GEEa
sello	S4NV
sello del	D=SX
sello o	DAe7
selon	aJDL
selon le	_N>U
sem	X]H8
semain	DFFa
semester	<CFa
semesterbeitrag	W=aA
semestre #	=I@h
semi	BJJa
sempre	U6SK
send	Q?NV
send _ anyth	cLB;
send _ cheque	Z>LJ
send _ money	WK7f
send _ other	GIk2
send _ the	R>F[
send _ your	INc?
send a	gRF3
send a cheque	hFB2
send cash	4C_Y
send in	JNe:
send it by	INb>
send no	aIAB
send payment	bEBF
send the	>=YQ
send the money	JL;f
send the other	GIk2
send us anyth	cLB;
send us this	RJV@
send you	aC@O
senden	9:bI
senden _ ihnen	F<ZQ
senden wir	A;I]
senden wir ihnen	F<ZQ
senior	@=?d
sent	?QTP
sent #	:AGd
sent _ #	9?Ic
sent _ payment	FLh5
sent _ the	:<ZV
sent _ you	GfB@
sent _ your	X6^@
sent at	IDb?
sent this	aI=V
sent to	WVa&
sent to the	BAb@
sent to you	GfB@
sent to your	^9Y8
senza	;UWJ
senza _ di	]B:]
senza commissioni	HLe<
senza pagamento	CKa?
sep	_=:H
sepa	a@Z8
sepa :	aHP7
sepa _ #	VC.V
sepa _ :	:JO^
sepa _ bitte	DDi8
sepa _ dater	BJe:
sepa _ debit	dM=@
sepa _ del	IOe=
sepa _ en	eEK/
sepa _ hinterlegt	AGq.
sepa _ mandat	gE>9
sepa _ mandate	aLAG
sepa _ mandato	aGDD
sepa _ von	bO@M
sepa _ vorhanden	?FRS
sepa basislastschrift	kA<7
sepa basislastschrift mandat	aGF?
sepa dd	bK<E
sepa dd mandate	aLAG
sepa direct	dM=@
sepa direct debit	dM=@
sepa incasso	gI<6
sepa invullen	CJa>
sepa lastschrift mandat	aLA@
sepa lastschrift von	bO@M
sepa lastschriftmandat	=DjA
sepa lastschriftmandat vor	YMc0
sepa mandat	B6Ha
sepa mandat bitte	CDj6
sepa mandat hinterlegt	AGq.
sepa mandat vorhanden	?FRS
sepa mandato	bBAC
sepa ref	aGDD
sepa ref mandato	aGDD
sepa rum	fN=B
sepa à	BJf<
sepa à dater	BJe:
separately	24[Y
sept	Sd<:
september #	A9+p
september # #	8GAl
september :	0JiH
september _ #	8F@m
september _ december	AHJa
september _ we	eKD?
septembre	9NdD
septiembre	EGaJ
ser	T@a7
sera	a@II
sera _ aprè	,=y*
sera _ au	aG8Z
sera _ automatiquement	aM<T
sera _ de	lG>H
sera _ en	lE?3
sera _ et	FIAa
sera _ gratuitement	HEaD
sera _ le	kED4
sera _ sous	HGf8
sera _ une	:GXP
sera _ à	_>FR
sera adressé	:INW
sera adressée	6W^D
sera débité	iAH3
sera débité de	kI9@
sera débitée	cEH4
sera débitée de	cMDC
sera facturé	IXW@
sera pas	=aO4
sera portée	bJ?B
sera portée au	bJ?B
sera prélevé	ZJR9
sera prélevée	qIA7
sera prélevée le	bLF?
sera prélevée sur	aN@N
sera remise	D@UQ
sera représenté	bE5W
sera représenté le	gL8D
sera retenue	NI@Y
sera retenue sur	NI@Y
sera résilié	A@QY
serait	DF@b
serena	D<Fb
serez	S]:T
seront	DCCc
seront _ au	OJ@a
seront _ à	^C?N
seront débité	OJ]9
seront pas	K[>W
serv	8@Bf
serve	aH9W
servi	dB=A
servi _ solder	dB=A
servi à	dB=A
servi à solder	dB=A
servic	2>Hk
service	G3Hg
service #	]E@K
service # #	CLFd
service :	LK>]
service _ :	VI=Q
service _ la	?ADd
service _ rechnung	WGS@
service _ ¤	BMFb
service charg	4IEm
service charge	;K5l
service de	@BBf
service de la	BCHa
service du	GDaD
service enthalten	WGS@
service enthalten rechnung	WGS@
service on	BMMa
service recouvrement	FF?a
servicekosten :	9EaH
servicio _ #	?FEa
servicio de	@?N^
servicio no	CCf9
servicio social	cCN+
servir	QM_>
servizi	M1aP
servizi di	;@k8
servizi sociali	aAN9
servizio	F6Hd
servizio _ nazionale	bH?D
servizio di	G@=b
servizio sanitario	QEU@
servizio sanitario nazionale	bH?D
será	W7_>
será _ como	HH]?
será _ de	aB7W
será _ el	:?o7
será debitada	eN@=
será válido	:Di9
será válido como	HH]?
serán	@I@c
sesión	a8c0
session	P8OQ
session #	7CAl
session _ #	;G@j
set	H1WV
set _ #	FABb
set _ up	?KZP
set _ your	fE><
set against	f<R.
set against your	fE><
set off	E@^J
set one	GLg8
set one up	GLg8
set up	1AaS
sett	@E@b
settembre	N8]L
settembre :	4GdL
settembre _ #	aK?N
settembre _ pagato	9Jh>
settembre va	9Jh>
settembre va pagato	9Jh>
settl	~1L(
settl #	;a<I
settl ;	X@VH
settl _ #	6JHn
settl _ account	aJ>D
settl _ bank	mGS+
settl _ full	X7_2
settl _ further	U3b8
settl _ part	EMb?
settl _ your	aGB@
settl by	s>G+
settl by #	?MJd
settl by bank	mGS+
settl from	aGB@
settl from your	aGB@
settl in	X7_2
settl in full	X7_2
settl its	EMb?
settl its part	EMb?
settl no	W5]:
settl no further	W5]:
settl this	kBA5
settl this account	aJ>D
settle	G1o@
settle _ #	EG8j
settle _ bank	@Ki6
settle _ by	EJBa
settle _ the	BJd;
settle at	BJd<
settle at the	BJd;
settle by	7BbF
settle by #	HH;d
settle by bank	@Ki6
settle it	I@U[
settle the	3El>
settle this	EFf>
settle up	AJCa
settle with	?EbD
settlement	W5@a
settlement _ invoice	U>Z>
settlement date	9JHc
settlement of	b;N:
settlement of invoice	U>Z>
settore	EECb
setzen	@?@f
seul	HD7h
seule	<7p>
seule la	F9p+
seven	CE>e
sevilla	W??Y
sewer	=>N^
sewerage	4?ea
sezione	8=4m
señal	M7]J
señal _ #	9H]V
señal _ dejó	aDN;
señal _ el	[G<W
señal entregada	5GPa
señal pagada	BLb@
señal pagada #	BLb@
señal que	aDN;
señal que dejó	aDN;
señor	@DAb
señora	AE>b
sf	>B=g
sf #	>B=g
sgb	>[PG
sgb v	>[PG
sgravata	3n37
sgravio	6oa%
sgravio _ della	@e?>
sgravio parziale	C?e>
sgravio totale	9u4,
sgravio totale della	@e?>
shall	Y;1a
shall _ the	CGBa
shall _ to	]L?K
shall apply	_L@G
shall apply to	_L@G
shall not	<GBc
shan't	D_@H
shanti	DBGa
shar	AG?e
share	1@Og
share _ #	ELCa
share _ remain	KNe:
share _ the	PKd>
share of	;LVV
share of the	;LYR
share the remain	KNe:
she	=>Ag
she's	<A=g
shed	BCGa
sheet	F@?d
sheila	O?C^
shelf	GgF8
shipp	19aX
shipp _ zero	6;q,
shipp ¤	6;q,
shipp ¤ zero	6;q,
shire	A>9m
shire of	B?Ag
shop	2<Cj
shopp	>G8h
short	9DaK
shortly	aLAO
should	7TZM
should be	:YRI
should have	@HEd
show	7RbD
show #	F?b@
show # nacht	H@e;
show _ #	?:dA
show _ nacht	H@e;
show _ the	SaQ=
show no	@DXQ
show on	WH@W
show you	?^BJ
shown	WJ]9
shown _ this	BIbA
shown _ your	ZU?M
shown below	;IbI
shown for	cP><
shown for your	[UD@
shown on this	BIbA
shri	@=Ae
shut	EJJa
si	%<be
si _ a	@G_G
si _ alla	9?aP
si _ allo	9G^L
si _ assegni	KFd8
si _ avez	-9z?
si _ con	6KdL
si _ desea	BLaA
si _ di	:QJZ
si _ el	9DgE
si _ gli	JK>a
si _ ha	@EWQ
si _ hubiera	H_P9
si _ le	HGaA
si _ lo	HIAa
si _ no	LMf:
si _ paga	ACdD
si _ pagare	OMb>
si _ pagó	CA;f
si _ per	GBCc
si _ realizó	ECd@
si _ rinnovato	?FTU
si _ règlement	H=PU
si _ te	GG>c
si _ êtes	6IlD
si accettano	K9m5
si accettano assegni	KFd8
si aggiungono	IGa@
si applicano	ML@^
si el	8F]K
si ha	LNn2
si le	J=SS
si liquida	IFj5
si liquida el	IFj5
si lo	AKc>
si no	7U;f
si no paga	ACdD
si paga	-WST
si paga alla	@@f;
si paga in	>Kh7
si paga la	MO8h
si pagano	;HRV
si prega	<THZ
si prega di	<THZ
si può pagare	OMb>
si ricordi	HJf7
si rinnova	cIEB
si rivolga	=?>e
si rivolga alla	@JOY
si se	FFDb
si tiene	9Kj?
si tiene el	:MeH
si usted	=Ko5
si votre	45XU
si votre règlement	H=PU
si vous	%<~>
si vous avez	-9z?
si vous êtes	6IlD
si ya	27S_
si ya pagó	CA;f
si ya realizó	ECd@
si è	8a:a
si è rinnovato	?FTU
siamo _ posto	J_C=
siamo a	I_<I
siamo a posto	J_C=
sibl	=S8d
sibl discount	Ea<Y
sich	E?M_
sich _ #	^KQ=
sich _ den	@DLa
sich _ sie	ZCV:
sich bitte	@NaH
sich der	G=e=
sich für	T=XG
sich für sie	ZCV:
sich künftig	FLa>
sich künftig den	FLa>
sich nach	BB>b
sich um	]HQ=
sicherheitsleistung	R>^A
sichtbar	<55k
side	JAEa
sido	4[Bb
sido _ y	HU@Z
sido anulada	GaCG
sido rechazada	EEa=
sie	FIHa
sie #	>CGb
sie # ¤	>FVT
sie :	@HaL
sie _ #	B=N]
sie _ als	LY@Z
sie _ am	cF6R
sie _ an	?<eE
sie _ auch	DJ<f
sie _ auf	KH@a
sie _ bequeme	DGa>
sie _ betrag	>RQR
sie _ bitte	;<N]
sie _ das	DHe?
sie _ dauerauftrag	?AYL
sie _ deckung	cJB>
sie _ den	:7iD
sie _ der	V;a;
sie _ diese	]5aJ
sie _ ein	@RZL
sie _ eine	CaAS
sie _ einen	aHF=
sie _ einer	HD?d
sie _ es	DK@a
sie _ für	^UJ:
sie _ gezahlt	B7p0
sie _ ihre	DA>d
sie _ im	mC6=
sie _ keine	_=N@
sie _ konto	>Bd?
sie _ kopie	EHaD
sie _ lastschriftverfahren	VMS<
sie _ mahnung	CZa2
sie _ mit	=H^T
sie _ nachzahlung	ZCV:
sie _ nicht	yJ&F
sie _ per	;ICa
sie _ rechnung	8aQG
sie _ schreiben	>]Q@
sie _ sich	PA:a
sie _ termin	IIh5
sie _ tragen	7BYT
sie _ uns	Y;@Z
sie _ vernichten	@M]?
sie _ vertrag	KFf:
sie _ von	UaL?
sie _ weiter	FX^8
sie _ zahlen	E>aF
sie _ zahlung	HMAa
sie _ zu	^C7Y
sie _ zum	IK4l
sie _ ¤	>FVT
sie ab	>Cj5
sie als	BRg/
sie am #	LC7^
sie am lastschriftverfahren	VMS<
sie auf	Q;MQ
sie bei	P=KV
sie bei der	Y?NE
sie bequem	6DNc
sie bezahlen	:6Cd
sie bis zum	NN>b
sie bitte an	INh8
sie bitte vernichten	@M]?
sie brauchen	k?3J
sie brauchen nicht	mC6;
sie das bequeme	DGa>
sie den	7=WX
sie den betrag	>AVS
sie die	6>Oa
sie die rechnung	FEj:
sie dies	@ZIN
sie dies schreiben	@ZPF
sie diese	-WSW
sie diese mahnung	KIc?
sie diese rechnung	8ZJT
sie direkt	VBa2
sie ein	IMq/
sie eine	3Cm:
sie eine kopie	EHaD
sie einen	:DaL
sie entstehen	e==F
sie entstehen keine	e==F
sie erhalten	Lf:D
sie erhalten eine	La?D
sie es	E?Da
sie es bitte	G?Ja
sie für deckung	cJB>
sie haben	VL6]
sie haben im	hIB6
sie haben uns	ZJ@U
sie haben zu	AHAb
sie ihn bitte	ILaD
sie ihr	;Cm3
sie ihr konto	>Cg:
sie ihre	B^S8
sie in	RH5e
sie ist	]Q+a
sie keine	aCU4
sie kostenlo	?_S9
sie können	D@bE
sie mir	MO<e
sie mit	?IJ[
sie müssen	fK<>
sie müssen nicht	hK95
sie nach	;ANZ
sie nach der	BMaG
sie nehmen	aAR3
sie nehmen am	fG:@
sie nicht	d^8I
sie nicht von	L?K[
sie nicht zu	gH=:
sie nur	W1aA
sie schon	>9m4
sie schon gezahlt	C9h:
sie schulden	a>>O
sie selbst	:DNZ
sie sich das	GMa?
sie sind	Hj=9
sie steuerlich	F>QU
sie uns	H@^K
sie uns den	EFg=
sie uns ein	DIaI
sie uns einen	bH@>
sie unser	GV^7
sie unsere	AfL8
sie unsere mahnung	DaZ7
sie unsere rechnung	Lc=A
sie zahlen	eH4V
sie zahlen nicht	fJ9C
sie zahlungen	;Mh:
sie zu	7BVW
sie zu tragen	7BYT
sie zum	<C?f
sie über	?>:h
siehe	%b]=
siehe _ vom	Ba;H
siehe fußzeile	H@?a
siehe neue	HdB:
siempre	U98a
siepe	FECa
siete	]CU?
sig	C3;k
sig ra	O;?]
sign	Z@EO
sign _ for	;JbI
sign up	HJcB
sign up for	;JbI
signant	EKe=
signant _ formulaire	KMb>
signant ce	EKe=
signant ce formulaire	KMb>
signature	N=D]
signor	=B=e
signora	?T7c
signora rossi	XLO>
signé _ #	AFBc
signé le	?CBc
signé le #	AFBc
signée	I@>c
sigu	Z>a>
sigue	*6nK
sigue _ pagar	C@l3
sigue pendiente	8EaO
sigue sin	A?fA
sigue sin pagar	C@l3
siguient	;BCb
siguient _ la	DKc@
siguient a	BIcA
siguient a la	DKc@
siguiente	V;WH
siguiente :	aH<T
siguiente _ #	hL=9
siguiente _ de	AFe?
silke	@>Cc
silla	DFFa
sim	UE=X
similar	LK<e
simile	9r;1
simple	1aNI
simple !	EHa?
simple information	GMa>
simplifiez	AFf>
simplifiez _ la	AFf>
simplifiez vous	AFf>
simplifiez vous la	AFf>
simulación	=n33
simulación _ factura	Bf9;
simulación de	=n33
simulación de factura	Bf9;
sin	CdKC
sin _ #	?@;g
sin _ de	3e[2
sin _ despué	F=TS
sin _ en	7?l=
sin _ la	Dh:G
sin _ no	GQ<V
sin _ por	_c9-
sin _ se	D?aM
sin _ sello	E>QY
sin abonar	C>cH
sin adeudo	k27H
sin aviso	?<TW
sin cargo	+o,T
sin compromiso	ER@U
sin coste	MaT;
sin descuento	8HRX
sin deuda	Z6l&
sin domiciliar	B9k:
sin efecto	:z<,
sin efecto la	Eh>8
sin el	G?_M
sin interes	>F^N
sin la	H<?f
sin necesidad	GFf;
sin necesidad de	GFf;
sin obligación	Gc>I
sin obligación de	Gc>I
sin pagar	/'hT
sin validez	CaV0
sin valor	Eo:/
sin valor de	Lc=D
since	>@T_
since #	7H9p
since _ bill	IKa@
since _ ¤	aHR<
since admission	]JS:
since admission ¤	]JS:
since last	?Ge@
since last bill	IKa@
since the	?M]H
since you	;ER^
sincerely	@>Cb
sind	=LRZ
sind #	O?DZ
sind # eur	JIa<
sind # ¤	HJ>b
sind _ #	FA7k
sind _ eur	JIa<
sind _ im	KLf:
sind _ von	FE8g
sind _ zum	BDc@
sind _ ¤	HJ>b
sind bezahlt	LK7Y
sind bis zum	CDd>
sind gezahlt	aDW-
sind im	2Ap.
sind nicht	JWR?
sind noch	JJ>a
sind wir	?;Ia
sind wir nicht	KE?a
sind zu	5A9l
sindacale	aDN8
single	@AFa
singola	BAEb
siniestro	?;aT
sinistre	7E;j
sinistro	X0JM
sinistro #	e1/O
sink	=>>l
sink fund	CC?g
sinon	NBAa
sint	:;<j
siphon	:AFe
sir	FBEc
sirve	DaN=
sistema	;=Hf
sister	CEBe
sit	jJ>9
sit back	nL>/
site	<>YY
sito	<CXV
sitt	>JCe
situation	79dL
situazione	:@Ja
situazione pagamenti	>ENW
sitz	FGAa
six	9;Gf
ski	a@<J
skifreizeit	<LCa
skip	;6Gh
skonto	>DYL
slecht	9Il2
sleutel	7=Xa
slip	DBDc
slip below	ZI;Y
slot	AECe
sluiten	<A:h
sluiten wij	?C>d
small	69If
smaltimento	EAEb
smarrito	?Ch7
smc	CGJb
smile	C@Ec
sms	D?Ma
smt	CABa
sn	>CEg
sn #	CDFc
snow	:@?g
so #	BD=f
so _ #	DHGc
so _ :	DKc=
so _ bill	AJc>
so _ can	dE;C
so _ could	HLb?
so _ don't	]Z>D
so _ full	IAbC
so _ have	NGa?
so _ ignore	_a8<
so _ it	=HCd
so _ money	?MaE
so _ one	KaU@
so _ one's	]B=S
so _ pay	>[MP
so _ payment	IaC@
so _ sie	9Ya9
so _ subscription	J]M>
so _ the	aG?N
so _ us	LOb?
so _ wir	M@h7
so _ year's	FWX>
so _ you	>Ki;
so _ your	aMB@
so _ ¤	6aMR
so call	FOaD
so could	DJl5
so could you	DKh:
so don't	:a9b
so far	:=UW
so far :	DKc=
so i	HHCa
so lesen	D_B@
so lesen sie	D_B@
so no	Me<F
so no payment	IaC@
so please do	XNW:
so please don't	Y[@E
so please ignore	_a8<
so please pay	@IUT
so that	QGa<
so the	5Yn-
so the full	IAbC
so there	YER>
so there is	YER>
so there's	YTQ>
so this	EaJG
so this is	aJO6
so this one	KaU@
so this year's	FWX>
so verhindern	>AaB
so verhindern sie	>AaB
so we	=CXS
so we could	HLb?
so we'll	_B7R
so we're	aD@@
so you	fBS0
so you can	eE<A
so you have	NG]<
so your	B[Y?
sobald	6=p0
sobre	<?[P
soccorso	DD?a
soccorso stradale	EEFa
social	V,GW
social :	8?aK
social _ #	8BgC
social _ benefit	eL;B
social el	gA7:
social paga	MJ^4
social security	PIY;
social security benefit	eL;B
sociale	U.WK
sociale #	P@IT
sociale # incassata	bJ]3
sociale _ :	.@m@
sociale _ incassata	bJ]3
sociale applicato	]MJ9
sociale il	?If9
sociali	^<LF
sociaux	>b8G
society	8OJa
society _ pay	CObH
society to	CObH
society to pay	CObH
società	a@4P
socio	=]JP
socio #	86=n
socio :	F8O_
socio : el	[AU:
socio _ de	BZZ<
socio _ el	[AU:
socio _ honor	EaB@
socio _ quota	ZY?A
socio con	BEaI
socio de	EaB@
socio de honor	EaB@
socio onorario	@h:6
socio sin	F9g@
sociétaire	D@Ff
société	M?Ba
sofa	?GIc
sofern	BIh<
sofern der	HHc>
sofern sie	DNbD
sofort	2.u5
sofort fällig	>5cG
soggiorno _ carico	ZHS=
soggiorno a	ZHS=
soggiorno a carico	ZHS=
soglia	?c:Q
sohn	@@Be
soin	@0N_
soir	>BDf
soit	CL8i
soit #	GP:a
soit # ¤	LR=a
soit _ #	?LHa
soit _ ¤	LR=a
sola	^R<C
solange	A@Ae
sold	8]NM
sold _ #	<bBC
solde	TRU=
solde #	*E[^
solde # #	<HCh
solde # ¤	2JdK
solde _ :	E"s)
solde _ dû	N>OS
solde _ immédiatement	H>d>
solde _ la	<Gl1
solde _ le	K<6e
solde _ notre	A:PV
solde _ paiement	[HO>
solde _ payer	U9[?
solde _ règlement	YAR2
solde _ régler	IMb;
solde _ verser	7Kg@
solde _ votre	S:_'
solde _ à	2LEe
solde antérieur	**aX
solde antérieur :	/2t6
solde aprè	f:L(
solde aprè paiement	[HO>
solde aprè règlement	YAR2
solde de	MaW9
solde de #	1aTB
solde de votre	PH[1
solde devient	ICaA
solde dû	UA4c
solde en	>7UQ
solde en notre	A:PV
solde exigible	9/fK
solde nul	mA16
solde précédent	10aQ
solde reporté	F>Aa
solde restant	a)5b
solde restant dû	N>OS
solde zero	hE8D
solde zero ¤	hE8D
solde à	E5r*
solde à la	<Gl1
solde à payer	U9[?
solde à régler	IMb;
solde à verser	7Kg@
solde à votre	4?o:
solder	I?h.
solder cette	dB=A
soldé	~-6"
soldé _ #	bA=A
soldé par	e<:<
soldée	tD7(
soldée par	fY:,
soldée vous	a>[G
soler	CCGb
solfège	?JaD
soli	CaAD
soli _ doganali	CaAD
soli fini	CaAD
soli fini doganali	CaAD
solicitada	9;YQ
solicitor	9?Eb
solicitud	MCd9
solicitud de	=Nb@
solidaire	HGa@
solidaritätszuschlag	B?Dd
solito	aF>K
sollecito	"FPa
sollecito _ #	A>9h
sollecito _ il	A:_Q
sollecito _ pagamento	>A_D
sollecito del	IHBa
sollecito del #	IHBa
sollecito di	>A_D
sollecito di pagamento	>A_D
sollten	?8aK
sollten _ bereit	KCo-
sollten _ den	ICi<
sollten sie	@8k?
sollten sie bereit	KCo-
sollten sie den	ICi<
solo	AbV7
solo #	7D]]
solo _ efecto	AeD:
solo _ il	=;i8
solo _ informazione	Oa@>
solo _ la	L;fE
solo _ parte	+Et<
solo _ prima	A^H@
solo _ socio	=Cf=
solo _ su	O_?B
solo a	?bK=
solo a efecto	AeD:
solo come	ZBY6
solo con	<9SY
solo il	aL?J
solo informativo	^W56
solo para	9q@8
solo para socio	=Cf=
solo per	[d/D
solo per informazione	@bBA
solo questa	HEaB
solo se	8?eJ
solo una	AJcA
solo una parte	AJcA
soluzione	S?FY
soluzione _ #	[G>L
soluzione _ il	FM?a
soluzione entro	FM?a
soluzione entro il	FM?a
some	5=p3
someth	8MeF
somm	5_EW
somm _ payer	>BTQ
somm à	>BTQ
somm à payer	>BTQ
somma	OY2W
somma da	<]9W
sommatie	11g<
sommation	CBAb
somme	P8RR
somme _ avec	bDA@
somme _ débitée	@LbC
somme _ exigible	:>Na
somme _ intervention	bK@B
somme _ le	AC9i
somme _ payer	?KQU
somme _ sur	dJA9
somme _ à	5B@h
somme _ été	bDEB
somme a	bDEB
somme a été	bDEB
somme compensée	bDA@
somme compensée avec	bDA@
somme de	PKX=
somme de #	PKX>
somme due	'5aJ
somme est	R?6f
somme reste	?Ff>
somme sans	bK@B
somme sans intervention	bK@B
somme sera débitée	@LbC
somme sous	LM<c
somme à payer	?KQU
sommersemester	@>Dg
sommersemester #	ADFd
son	H1O]
son #	:E9j
son échéance	@LQY
sondern	/4bT
sonderumlage	?AAe
sono #	/7jE
sono # ¤	QHc>
sono _ dal	?H^F
sono _ in	i?.Q
sono _ regola	[FR4
sono _ ¤	QHc>
sono allegati	TH@X
sono in	[FR4
sono in regola	[FR4
sono state	Vi70
sons	79=m
sonst	S?0e
sonst _ wir	FJBa
sont _ compri	LLc;
sont _ en	P_:C
sont _ sous	H?d=
sont _ à	]Fa6
sont de	?EOZ
sont exonéré	E6o0
sont pas	HEaE
sont pas compri	LLc;
sont prélevé	KJa8
sont réglé	mL;2
sont à	a@8R
soon	5@YZ
soon _ your	DFe8
soon as	:C]P
soon as your	DFe8
sooner	FK@b
sopra	O>UN
sopra _ #	@BWU
sopra _ contanti	XHR>
sopra i	@BWU
sopra i #	@BWU
sopra in	XHR>
sopra in contanti	XHR>
sorgen	d@:H
sorgen _ am	fGA9
sorgen sie	d@:H
sorgen sie am	fGA9
sorry	5[BV
sorry _ bill	F^G?
sorry _ your	GGcC
sorry we	B[?S
sorry we bill	F^G?
sort	L>I_
sort code	?BR[
sort it	FHFa
sortie	=TLa
sortie au	H_>K
sospende _ di	LK^?
sospende _ pagamento	GDg:
sospende il	GDg:
sospende il pagamento	GDg:
sospende l'obbligo	LK^?
sospende l'obbligo di	LK^?
sospensione	?@UT
sospensione delle	ABl4
sospesa	1AW]
sospeso	_/[2
sostituisce	:@n.
sostituisce _ fattura	K/o<
sostituisce _ n	<3n@
sostituisce _ precedente	9ZR7
sostituisce il	A^J<
sostituisce il precedente	A^J<
sostituisce la	<%~6
sostituisce la fattura	K/o<
sostituisce la n	<3n@
sostituisce la precedente	?CcC
sostituita	5x;*
sostituita _ bolletta	>eE:
sostituita _ fattura	Am?2
sostituita _ n	@bG@
sostituita dalla	5x;*
sostituita dalla bolletta	>eE:
sostituita dalla fattura	Am?2
sostituita dalla n	@bG@
sostitutiva	GLa;
sostituzione	4_5h
sotto	.c3a
sotto la	@b;N
sottoscritto	<FaS
souffrance	:=SY
soumission	=DaB
source	[=e*
source by	aH?@
sous #	<:aJ
sous # heur	C;;f
sous # jour	AEbC
sous _ heur	C;;f
sous _ jour	>A_J
sous garantie	aa'+
sous huitaine	:Eg>
sous réserve	CFm1
sous total	C<Cb
souscrite	CGGa
soy	?>Ac
sozialamt	gJ<;
spa	?::h
sparen	5BdE
sparen _ sich	?Gi9
sparen sie	;Fo4
sparen sie sich	?Gi9
spart	FKb<
spazzacamino	7<Ci
special	8>Rh
special assessment	;CWb
specimen	0{3(
specimen bill	=eB9
specimen not	KaBB
spedita	=_R4
spedito	:7YV
spedito _ #	<9aM
spedito il	:8ZT
spedito il #	<9aM
speed	CGIa
spend	A:=f
sperre	@AWS
sperren	GI;b
sperren wir	GI=a
sperrmüll	EB<d
spesa	M<WO
spesa _ dalla	RJS=
spesa _ è	6UcB
spesa coperta	RJS=
spesa coperta dalla	RJS=
spesa non	5Tf=
spesa non è	6UcB
spesa per	9@Ta
spesa per la	HE@_
spese _ #	K>j/
spese _ :	>MRW
spese _ a	O<g.
spese _ di	W@T:
spese _ e	>HQ[
spese _ gestione	=JVY
spese _ giustizia	X@V5
spese _ incasso	=Ki<
spese _ insoluto	:_W1
spese _ lite	_8Y<
spese _ notifica	DCDa
spese _ saldate	lG75
spese _ stato	VEX<
spese _ ¤	-ApY
spese a	_D>H
spese condominiali	]:KF
spese condominiali #	ZKU;
spese condominiali di	W@T:
spese del	?G?e
spese dello	VEX<
spese dello stato	VEX<
spese di	QZ;V
spese di gestione	=JVY
spese di giustizia	X@V5
spese di lite	_8Y<
spese di notifica	DCDa
spese incasso	-EsC
spese incasso ¤	-EsC
spese per	7An3
spese per insoluto	FDc;
spese restano	EDaE
spese straordinarie	Z?M9
spesen	>4dJ
spett	B?<e
spett le	B?<e
spetta	;EH]
spital	W@?]
splatnosti	FFEb
split	CG?e
sponsor	p0G2
sponsor's	DZ[=
sport	e2X6
sport _ ¤	>LaC
sportello	Z<X;
sportello :	dF<J
spot	?IBc
spread	<IHa
sprechzeiten	GJHa
spring	3:;v
spring term	AHDe
spurgo	PH[7
spät	65fF
spät storniert	>=Fa
spätesten	5@Jc
spätesten #	FL9f
spätesten _ #	=F8l
spätesten am	=H:j
spätesten am #	>I=h
spécimen	2~D"
spécimen _ chèque	DBc@
spécimen de	DBc@
spécimen de chèque	DBc@
squad	a?@M
square	^@AH
sr	;8:n
sra	E7Kk
srd	CbFO
srd #	O&YM
srd # kontant	]BZ1
srd _ kontant	]BZ1
srl	X=7Y
ssa	B@?f
st	F?Fh
st #	<Nf@
st # th	<Nf@
st _ :	BNIa
st _ paid	]NU8
st _ th	<Nf@
st february	?NNc
st half	9LLi
st installment paid	]NU8
st olave's	EIFa
st payment	=MFd
staan _ nog	@M]E
staan quitte	cW:.
staat	U=OQ
staat _ #	7a=S
staat _ de	XC9W
staat _ gemeindesteuern	FH@a
staat _ meer	dJ6:
staat _ op	HEg3
staat _ open	N8b@
staat _ ¤	JL8g
staat dan	bNAA
staat het	CJ9h
staat niet	mD/2
staat niet meer	dJ6:
staat nog	)?aT
staat nog open	.?dI
staat nog ¤	JL8g
staat op	RCY9
staat und	FH@a
staat und gemeindesteuern	FH@a
staat ¤	9c@G
staat ¤ #	9c@G
stad	?AVY
stadlbauer	=>?g
stadt	694q
stadtbücherei	B?Cc
stadtwerke	;;?i
staff	a54T
staff park	bKH<
stage	1XPW
stall	FCBc
stamp	J8@a
stampa	9c>H
stand #	0>7t
stand _ #	]H>O
stand _ cover	QG<W
stand _ in	WFO=
stand _ is	>LaD
stand _ receiv	eFO2
stand _ ¤	/AUY
stand at ¤	5IaI
stand charge	::9i
stand order	d=k"
stand order cover	QG<W
stand order in	WFO=
stand order is	>LaD
stand order receiv	eFO2
start #	@KHd
start _ the	<Ip6
start _ your	DIj9
start with	LFo-
start with the	<Ip6
start with your	DIj9
startgeld	PaV0
startgeld wird	VH]9
stata _ il	JBa?
stata _ per	D]N;
stata addebitata	^;O=
stata annullata	@a=V
stata incassata	X>T8
stata pagata	Q3TN
stata revocata	ACe@
stata rifiutata	5Dl=
state	K_1M
statement _ #	WX0J
statement _ :	=JDg
statement _ account	D:>h
statement _ ¤	HCk5
statement balance	UI@[
statement clos	GGHa
statement date	8A<u
statement date #	CKNa
statement date :	>MHi
statement for	7_AG
statement is	T<PL
statement no	Ac=?
statement no #	Ac=?
statement of	[W3G
statement of #	d=A=
statement of account	D:>h
station	BBGa
stationnement	<B<h
stationärer	KFBa
stato	OR^7
stato :	VZ["
stato : annullata	Gd6H
stato : eliminata	:g6=
stato _ annullata	Gd6H
stato _ dal	WY<H
stato _ dalla	YBW8
stato _ eliminata	:g6=
stato _ il	@<cA
stato _ non	;RVO
stato archiviato	Bd>D
stato inviato	DTX@
stato prelevato	aH?K
stato respinto	=Ej:
stato respinto dalla	=Ej:
statt	JS2d
statu	B[Q?
statu :	Hpa"
statu : annulliert	IaAI
statu : geannuleerd	F^?E
statu : ingetrokken	G_:E
statu : paid	n818
statu : revers	<f6>
statu : storniert	Ee>?
statu : void	=j69
statu _ annulliert	IaAI
statu _ geannuleerd	F^?E
statu _ ingetrokken	G_:E
statu _ paid	n818
statu _ revers	<f6>
statu _ storniert	Ee>?
statu _ void	=j69
statut	XVY+
statut :	VXX-
statut : annulé	?g;C
statut : annulée	Dh:G
statut _ annulé	?g;C
statut _ annulée	Dh:G
statut _ la	]EK8
statut de	]EK8
statut de la	]EK8
stavolta	<HbI
stay _ us	BIGa
stay with	BIGa
stay with us	BIGa
std	=R=Z
std _ #	EV>R
std à	DU>S
std à #	EV>R
steht	*:aW
steht aus	=Ce@
steht unten	:D]S
stel	<Dd?
stel _ periodieke	<Dd?
stel een	<Dd?
stel een periodieke	<Dd?
stellen	;9Oa
stellen wir	@A^Q
stellplatz	=D=g
stempel	]G@J
step	=F>i
sterbegeldversicherung	aIN=
sterilizzazione	X<TG
stern	B?De
stessa	8Lg?
stesso	K>^C
stet angeben	IE>b
steuer	1UXM
steuerabzug	:B^M
steuerabzug _ lohn	:B^M
steuerabzug vom	:B^M
steuerabzug vom lohn	:B^M
steueramt	:6<n
steuerlich	E>PV
steuernummer	<?Fg
steuernummer #	=GKd
steuernummer # #	=GKd
steuernummer _ #	=FKd
sticker	M@A_
still	;2iO
still _ come	>DO[
still _ on	BMBc
still _ pay	X@U?
still _ to	HIl1
still due	E5o5
still has	ILk3
still has to	ILk3
still open	>KRW
still owe	AKBa
still owing	DK<c
still stand	@6m6
still to	U<VC
still to come	?DRY
still to pay	X@U?
still unpaid	CAcI
stimata	=VKV
stimati	<9h:
stipendio	n4L-
stipendio _ versare	5Al=
stitch	:FIg
stock	A=Cf
stone	@DFc
stop at	COCb
stopgezet	+;[^
stopgezet _ over	ILn1
stopgezet _ zelf	>Li3
stopgezet gelieve	GKv(
stopgezet gelieve over	ILn1
stopp	T@UG
stopp _ your	TGa1
stopp from	mI74
stopp from your	eM@;
stopt	<GZM
stor	<@aE
storage	;;:k
store	U7AT
stornata	2uB/
stornata _ #	>g?8
stornata _ con	Kc;L
stornata il	>g?8
stornata il #	>g?8
stornata in	>NkA
stornata integralmente	Lh<G
stornato	0[]-
stornato _ #	6fJ3
stornato il	6fJ3
stornato il #	6fJ3
stornato la	@7j@
storneringskosten	0@_Q
storneringskosten _ #	52y#
storneringskosten ¤	C=f;
storneringskosten ¤ #	C=f;
storniert	Ha]2
storniert #	>gI+
storniert # ¤	M?cC
storniert _ #	-UON
storniert _ entstehen	LaEA
storniert _ ¤	M?cC
storniert am	/Y-U
storniert am #	/Y-U
storniert der	F@j5
storniert es	JUY9
storniert es entstehen	LaEA
stornierte	<4V^
stornierte rechnung	E=eD
stornierung	K@cB
storno	9oQ"
storno _ #	DFg5
storno _ fattura	Kb@@
storno _ rechnung	Me:D
storno della	GFb8
storno totale	Ld?B
storno zu	Me:D
storno zu rechnung	Me:D
stornogebühr	8*~"
stornogebühr #	D9l1
stornogebühr _ #	H;g@
stornokosten	43aU
stornorechnung	Av3/
stornorechnung _ #	HaEA
stornorechnung _ re	IaF@
stornorechnung _ rechnung	IbCA
stornorechnung zu	Bq:1
stornorechnung zu #	HaEA
stornorechnung zu re	IaF@
stornorechnung zu rechnung	IbCA
stort	a8IO
stort het	a;Z?
storten	.3p>
storten _ #	GJ9g
storten tegen #	JLAa
storten voor	GE;f
storten voor #	JM@a
storten wij	KLg6
str	H@@b
str #	H@@b
strada	G>>a
stradale	EEFa
strafe	DV>_
straight	dCFB
straight _ us	dKJ6
straight to	dKJ6
straight to us	dKJ6
stralciato	0s,1
straordinarie	Z?M9
strata	_D:N
strata _ #	AGFa
strata levy	gI==
strata plan	AGFa
strata plan #	AGFa
straßenreinigung	79?l
street	;==n
stretch	JLk3
stretch to	JLk3
strictly	?@_G
strictly #	BDaA
strictly # days	BDaA
strictly _ days	BDaA
string	BCFa
strippenkaart	V3r(
strom	-7?w
stroom	4?6m
struck	9a;O
struck off	C?Db
struck out	>e@:
structurée	>GaU
structurée :	FMGa
structurée : #	FMGa
structurée _ #	CJFf
struttura	S@c.
struttura e	=JbH
stub	><XO
stub _ payment	E?RT
stub with	?<^I
stub with payment	E?RT
student	T?OQ
student #	>F?f
student :	=K=h
student _ #	AIEd
student _ company	_JL:
student copy	^68W
student finance	PF@Z
student loan	_JL:
student loan company	_JL:
student whose	HOb=
studente	aIP2
studenti	<?aN
studentnummer	A?Cd
studi	O<K[
studi non	HFcD
studierendensekretariat	A@Ec
studierendenwerk	C@Ec
studio	KX1X
studio con	aJ@V
studio legale	EDJa
stufe	=AAi
stufe #	?FCe
stuk	DBaE
stunde	19l9
stunden	4aND
stunden _ abgesagt	IEd:
stunden vorher	IEd:
stunden vorher abgesagt	IEd:
stundung	<=i<
stuur	;@XP
stuur _ dat	HNaB
stuur _ kopie	GId<
stuur een	GId<
stuur een kopie	GId<
stuur het	FJq-
stuur je	KNc<
stuurt	@DaI
style	EB;d
stérilisation	YE@Z
stück	D@Gc
su # :	OJX:
su _ #	.ia;
su _ ;	G^O;
su _ a	iE@C
su _ abone	@@l<
su _ al	<Je?
su _ anterior	1IIe
su _ atenderá	hG6B
su _ bancaria	^I9[
su _ con	D?ZM
su _ corriente	aOCI
su _ de	[8KQ
su _ del	?CgC
su _ di	uI%Q
su _ el	HEFa
su _ en	W@OG
su _ es	OF8a
su _ este	cDAC
su _ está	aU?E
su _ factura	3EdO
su _ fija	TAa9
su _ fue	?JTZ
su _ gracia	SGY9
su _ ha	BHaG
su _ habitual	eIB:
su _ junto	^M@R
su _ la	^LW5
su _ le	?MaI
su _ no	=Wd2
su _ nos	;GL[
su _ para	5?n6
su _ periódica	aGF6
su _ permanente	c8G1
su _ por	Dg<<
su _ quedan	aH@?
su _ quedará	GDdJ
su _ quedó	:KaT
su _ se	YF=a
su _ sin	j2@0
su _ tiene	ML[<
su _ veterinario	NIZ@
su _ y	OOa6
su _ ya	a?CU
su archivo	AaK:
su archivo no	L_?J
su aseguradora	R9MP
su banco	P5RV
su banco ;	BNaH
su banco atenderá	aK>H
su banco el	4BZb
su banco ha	9HZS
su banco no	Y;^2
su banco nos	;GL[
su bono	iE3>
su caja	VKV=
su caja de	RKX?
su cargo	.5Ne
su carta	SaR'
su carta #	=^a*
su carta di	yI%J
su compañía	[DW0
su compañía de	_GL7
su comunidad	aKAG
su confianza	BE4d
su consumo :	NAb3
su conto	UDO=
su contrato	EGAc
su cuenta	a?_#
su cuenta :	aN@K
su cuenta a	bO?J
su cuenta bancaria	aN?E
su cuenta corriente	aOCI
su cuenta de	mM<2
su cuenta el	iBA?
su cuenta es	fLA?
su cuenta habitual	cIC=
su cuenta terminada	mO4K
su cuenta tiene	ML[<
su cuota	YAa0
su cuota de	ZAT=
su cuota en	BNaA
su declaración	QN;a
su deuda	>DQZ
su domiciliación	FHp3
su empresa	^=W-
su empresa le	@Nd?
su empresa no	6Hk?
su entidad	aE<U
su entidad atenderá	aI?F
su factura	G6bL
su factura anterior	<NhB
su favor	V]::
su fianza	cGA?
su iban	YF]7
su línea	B@aM
su mandato	<M]W
su nómina	C;e0
su número	EBaE
su número de	EBaE
su orden	Y7AZ
su orden permanente	c8G1
su padre	gB=;
su pago !	cNH8
su pago :	HDa4
su pago de	YM:[
su pago del	2JYa
su pago en	WH?S
su pago gracia	SGY9
su parte	a@/a
su patrón	aHF6
su pedido	]WE=
su pensión	aDO:
su permiso	=I_M
su piso	S?Y8
su plan veterinario	NIZ@
su próxima	ZI<T
su póliza	N:_B
su questa	_7G9
su recibo	@GSY
su recibo anterior	>MWX
su recurso	EaJ=
su saldo a	ZDS;
su seguro	U=a@
su seguro de	;LS^
su seguro del	SGa6
su seguro no	??e<
su suscripción	UM>[
su suscripción se	VN@X
su tarjeta #	>g77
su tarjeta :	]NP9
su tarjeta el	KG;[
su tarjeta ha	CEd=
su totalidad	RZO.
su transferencia	U?SB
su transferencia periódica	aGF6
su vencimiento	hHB3
su vencimiento la	aL_5
su visa	nI@-
su última	5C]S
su último	=NZM
su último pago	=NZM
sua	Z.SJ
sua _ a	wE(3
sua _ contabile	dFAC
sua _ di	R>PT
sua _ e	=Kl5
sua _ fattura	8EbQ
sua _ ha	X<QI
sua _ è	8?Oa
sua assicurazione	b>?N
sua banca	gD=M
sua banca e	=Kl5
sua banca ha	>O@c
sua nuora	c;T0
sua pensione	aJAE
sua posizione	U8YE
sua posizione contabile	dFAC
sua richiesta	D:Ja
sua ultima	8Il2
sub	JA>a
subito	<:Ma
subject	77Je
subject :	=>=g
subject _ a	GFf;
subject to	?@YS
subject to a	GFf;
submitt	d5>C
submitt #	;FHe
submitt to	k7A1
subs	M9OX
subs are	FK@b
subs for	ZGY@
subs for #	aJ[:
subscription	[YO8
subscription #	F6?a
subscription _ this	EaR=
subscription _ year	?S]=
subscription for	>aEQ
subscription renew	kLA5
subscription this	?S]=
subscription this year	?S]=
subtotaal	:ADh
subvención	>EVX
succession	D;Na
successivo	^I8M
sueldo	H?9b
sueldo y	<@>e
suelta	48r0
suit	;DSa
suite	8]OL
suite _ la	[L:T
suite _ votre	;7aG
suite au	IE=^
suite de	ZBZ7
suite de la	_L@G
suite à	7PUR
suite à votre	?;XO
suivant	W>LJ
suivant seront	8IVX
suivante	Y?aA
suivra	Cc=I
sujeto	BABc
sujeto pasivo	BABc
sul	h3@K
sul _ #	:@;i
sul _ :	VOV@
sul _ conto	]FN@
sul _ del	aD=F
sul _ iban	AHb@
sul _ il	cJ@>
sul _ it	eMI;
sul cedolino	[CV@
sul conto	Q?RN
sul conto iban	AHb@
sul conto il	cJ@>
sul conto it	eMI;
sul retro	;DP^
sul sito	<EYU
sul suo	bFEH
sul suo conto	bGI?
sulla	s:B2
sulla _ carta	aK:H
sulla _ inps	]H@G
sulla _ lasciata	cB>I
sulla _ non	9Fl7
sulla carta	e?O1
sulla carta lasciata	cB>I
sulla pensione	hAL4
sulla pensione inps	]H@G
sulla pensione non	;Ij:
sulla sua	_M;M
sulla sua carta	_M;M
sullo	fA;:
sullo stipendio	fA;:
sum	G5Ta
sum _ be	@MaL
sum _ ¤	I?>g
sum in	XJN@
sum in cash	XJN@
sum is	>JcD
sum will	cN=E
suma	1<Hf
suma a	9Kg@
suministro	Y6KQ
summary	7eEL
summe	GT(d
summe #	9g;>
summe _ #	=DAf
summe eur	?8Di
summer	7;<o
summer term	FLDb
summon	EMEb
sunday	>?=k
sunday _ #	AIMb
sunny	B?Cd
suo _ :	6^]I
suo _ a	dN<L
suo _ allo	WHZ:
suo _ corrente	_IH@
suo _ il	[J=S
suo _ non	GST9
suo _ residuo	eL7I
suo _ restano	AKbC
suo _ ricorrente	ZMU6
suo _ ¤	CDf;
suo archivio	Ge:F
suo assegno	WET=
suo bonifico	XBX8
suo bonifico a	dN<L
suo bonifico ricorrente	ZMU6
suo carico	B:VT
suo carico :	=L_H
suo carico ¤	CDf;
suo conto	hDH<
suo conto corrente	_IH@
suo conto è	R@W@
suo credito	W3Y4
suo credito copre	cK>L
suo credito residuo	eL7I
suo credito restano	AKbC
suo debito	VF5^
suo debito è	?GCa
suo marito allo	WHZ:
suo ordine	GY>Z
suo pagamento	XGV.
suo versamento	KGX@
suoi	a=GE
suoi _ non	1B_T
suoi _ sono	fG@9
suoi pagamenti	[FR4
suoi pagamenti non	3Jj@
suoi pagamenti sono	fG@9
supera	aG7b
superficie	CBCe
superior	>=aF
supersed	2Vp"
supersed _ #	4&w-
supersed _ invoice	E]W;
supersed by	>v+1
supersed by invoice	Gd=?
supplement	a2FT
supply	39:s
supplément	6:p;
supprimé	0r10
supprimé par	9g7>
supprimée	9p3/
sur	gM;G
sur _ #	Gg6F
sur _ avoir	bC@C
sur _ carte	VFY5
sur _ compte	[@8a
sur _ de	R>XI
sur _ dépôt	vF-.
sur _ gouv	ELa@
sur _ mois	9?Ya
sur _ n	CeA<
sur _ pension	a<LB
sur _ portail	VK>X
sur _ reçu	U=[1
sur _ salaire	_CT=
sur _ site	:EfD
sur carte	Bc8<
sur cette	L8eA
sur cette facture	L8eA
sur deux	U=[1
sur deux reçu	U=[1
sur facture	cQ>(
sur facture #	KbI=
sur facture n	CeA<
sur la	]L8R
sur la facture	VZ=I
sur le	b@BL
sur le dépôt	lF56
sur le portail	VK>X
sur les	97Uf
sur notre	5CgJ
sur notre compte	?JVX
sur notre site	9EgB
sur présentation	8?aM
sur présentation de	8?aM
sur salaire	a@U4
sur simple	I7:g
sur ta	cID>
sur ta carte	cID>
sur vos	Q@8]
sur votre	n?C<
sur votre avoir	bC@C
sur votre carte	?Ke<
sur votre compte	_D<Q
sur votre dépôt	hK9:
sur votre pension	a=X1
sur votre prochain	VIZ:
sur votre salaire	_CT=
surcharge	*:Xb
surcharge _ #	DE?f
surcharge ¤	EE@c
surcharge ¤ #	EE@c
sure _ is	bLG?
sure there	bLG?
sure there is	bLG?
sure we	CMc>
surgeon	?DAd
surgery	@@Cb
surrender	Dl55
surtaxé	KB>_
sus _ de	b=U8
sus _ recibo	ELaG
sus _ se	C^@H
sus _ y	GJb@
sus alegacion	B_Y7
sus dato	CC=e
sus derecho	aABB
sus pago	ME]2
sus próximo	ELaG
sus próximo recibo	ELaG
suscripción regalo	VFZ/
suscripción se	VN@X
suscrito	YAY7
suscrito _ pac	aBT:
suscrito a	aBT:
suscrito a pac	aBT:
suspend	B=aM
suspend _ l'obligation	KFc<
suspend pas l'obligation	KFc<
suspende	B?MZ
suspende _ obligación	LHb@
suspende la	LHb@
suspende la obligación	LHb@
suspendió	DaM4
suspendu	>FUT
suspendue	:@aM
suspendue le	@FXN
suspension	<BIb
suspension de	@HaD
suspensión	;@Hc
suspenso	@LYT
sustitución	OBb:
sustituida	<t37
sustituida _ la	Bq9/
sustituida _ otra	DaAC
sustituida por	?u5-
sustituida por la	Bq9/
sustituida por otra	DaAC
sustituye	<@x+
sustituye _ la	?@r0
sustituye a	?5v1
sustituye a la	?5v1
sustituye al	@:k;
sustituye por	K^?H
suva	f;Q,
suya :	AOaJ
suya : #	AOaJ
suya _ #	AOaJ
sw	dKB;
sw #	dKB;
sweep	BACb
swept	?FFg
swimm _ the	XL]>
swimm on	XL]>
swimm on the	XL]>
switch	0?U[
switch _ direct	9IYN
switch off	?A>d
switch to	9IZM
switch to direct	9IYN
symptombezogene	AIKc
symptombezogene untersuchung	AIKc
syndic	K9Hc
syndic _ paie	T@[:
syndic de	OG=a
syndicat	GI>_
syndicat des	JL@a
syndicu	cC>N
system	??:h
système	^M?R
szf	aAN5
számla	BAEe
sábado	;E>h
sábado #	;E>h
säumniszuschlag	=F8h
séanc	<A9l
séanc _ #	GG>c
séance	87bK
sécurité	9>Va
sécurité sociale	=AX[
séjour	Y:LQ
séjour _ #	@I?g
séjour _ en	YGP4
séjour du	DL?g
séjour du #	DL?g
séjour pris	YGP4
séjour pris en	YGP4
sì	a=/_
sólo	:Dk<
söhne	cF:J
süd	?C@d
t	5L=k
t #	E=>i
t _ #	J@aJ
t _ v	;d?H
t b	JbI>
t b v	JbI>
t m	K?SQ
t n	?AGd
t n v	?AGd
t w	EdD:
t w v	EdD:
ta	W7-f
ta _ enregistrée	VJa<
ta carte	cGS;
ta carte enregistrée	VJa<
tab	@HUY
tabaccheria	[H2b
table	9C@j
taeg	C:<n
tag	N:RR
tag _ entlassung	XJR=
tag balance	UJ_=
tag bei	XJR=
tag bei entlassung	XJR=
tage	Q?6f
tage _ #	@I>h
tage nach	aGBE
tage netto	4IM^
tage x	FMDa
tage x #	FMDa
tage à	EJCa
tage à #	EJCa
tagen #	MNe:
tagen # %	MNe:
tagen _ %	MNe:
tagen _ abzug	LL-m
tagen ab	TK?a
tagen nach	IK>c
tagen netto	MNi8
tagen ohne	KH9i
tagen ohne abzug	LL-m
tagliando	ZA=T
taglio	2;Va
taille	:C?h
taille _ haie	BD?e
take _ #	aHS>
take _ by	JNa?
take _ money	hFG6
take _ of	_L<K
take _ to	?DVR
take care	_L<K
take care of	_L<K
take it	@EL]
take no	=CcL
take place	=[DX
take the	aFCC
take the money	hFG6
take this	YKX;
take this by	JNa?
take your	GJ:h
take ¤	aHa6
take ¤ #	aHa6
taken	~EF#
taken #	~8."
taken _ #	cB9D
taken _ leav	EGaE
taken _ of	aB;H
taken _ the	U;OM
taken _ your	rB87
taken at	k?C-
taken at the	k?C-
taken automatically	U>XB
taken from	SB?X
taken from the	?GAe
taken from your	dECC
taken off	PMY?
taken off leav	EGaE
taken off the	5I]P
taken off your	jE97
taken on	gEN:
taken on #	eF8@
taken out	fGA:
taken out of	fGA:
tale	@FQa
tale addebito	BJb?
talk	GK>e
talk to	GL?d
taller	JM:e
taller de	G]?L
talon	.;WU
talon #	2B<s
talon _ dessou	IN=c
talon ci	IN=c
talon ci dessou	IN=c
talón	5?XW
tamarack	=DIb
también	9>+o
tan	;>;l
tandart	<9;g
tandartspraktijk	B>?e
tandartspraktijk de	CA@b
tanguy	RE?a
tanjong	GGEa
tank	?C?h
tantièm	:D@l
tantièm _ #	:GAl
tap	BBAd
tard	;IEi
tardar	XF:Q
tardar _ #	5K?p
tardar el	2H>r
tardar el #	8L@l
tarde	;A=h
tardi	;DS]
tardío	:FSa
targa	<@Cl
targa _ #	@CEh
tari	LU;X
tari #	Z>3a
tarief	A75q
tarief _ #	AF?h
tarief per	;=?i
tarif	5aFJ
tarifa	3T0a
tarifa #	GDIa
tariff	;9Bm
tariffa	<9_G
tariffa agevolata	JGAc
tarihi	EIFa
tarihi :	EIFa
tarihi : #	EIFa
tarihi _ #	EIFa
tarjeta	E@^J
tarjeta #	SaM.
tarjeta # denegada	ACb<
tarjeta # operación	W?O:
tarjeta :	QD[1
tarjeta : activo	gJ6J
tarjeta _ #	a3;S
tarjeta _ :	jG5@
tarjeta _ activo	gJ6J
tarjeta _ caja	^MS*
tarjeta _ del	?Gm1
tarjeta _ denegada	>Ce:
tarjeta _ el	@g/a
tarjeta _ en	T=Y=
tarjeta _ la	ZM8]
tarjeta _ operación	U=U0
tarjeta _ pasó	?Lg;
tarjeta _ sido	EEa=
tarjeta _ teléfono	EMe;
tarjeta _ terminación	E?Ha
tarjeta _ tiene	^L;S
tarjeta _ ¤	bM@@
tarjeta al	KM>a
tarjeta ante	?Gm1
tarjeta ante del	?Gm1
tarjeta con	aFH:
tarjeta de	;KaN
tarjeta el	TF9R
tarjeta el #	QG:U
tarjeta en	FBBc
tarjeta en caja	^MS*
tarjeta guardada	V7Z+
tarjeta ha	CEd=
tarjeta ha sido	EEa=
tarjeta no	<HDc
tarjeta no pasó	?Lg;
tarjeta o	CLi?
tarjeta por	EMe;
tarjeta por teléfono	EMe;
tarjeta que	eHAC
tarjeta rechazada	;>VU
tarjeta regalo	ZEQ6
tarjeta terminación	N7Z5
tarjeta terminación #	N7Z5
tarjeta terminada	WFQ?
tarjeta terminada en	WFQ?
tarjeta visa	aGE:
tarjeta visa #	gK8=
tasa :	?DNW
tasa : #	?DNW
tasa _ #	9BLa
tasa _ basura	P?ZI
tasa _ en	iB?8
tasa _ vado	>EI_
tasa de	J<aQ
tasa de basura	P?ZI
tasa por	9Z2^
tasa por vado	>EI_
tasa se	7Fj:
tasker	CBAh
tassa	>NI_
tassa automobilistica	@<Be
tassa rifiuti	V?MN
tassa rifiuti #	aFT=
tassazione	<e9?
tasse	d/Z6
tasse universitarie	j;D6
tasso	FE=b
tatzeit	@EEa
taux	AA=g
tavole	EDIa
tax	=DPa
tax #	U=LQ
tax # #	DD@a
tax # :	]NU8
tax _ #	DJ/m
tax _ for	D[;Q
tax _ inv	K^K;
tax _ notice	JG-p
tax _ only	W_A>
tax _ pay	]O@N
tax _ so	VL^;
tax _ to	]Aa+
tax bill	A?aF
tax code	]KZ8
tax code so	VL^;
tax demand	HB,q
tax invoice	,>dH
tax invoice #	=T7a
tax invoice inv	K^K;
tax on	PE@V
tax payable	EJ<c
tax purpos	W_A>
tax purpos only	W_A>
tax return	Aa>T
tax rout	XHV<
tax rout to	XHV<
tax still	[F^2
tax still to	[F^2
tax year	EJBa
tax ¤	EF=f
tax ¤ #	EF=f
taxe	G?Fd
taxe #	5@Fl
taxe _ this	KOb=
taxe d'habitation	EFBa
taxe est	CGaD
taxe foncière	6XMN
taxe forward	KOb=
taxe forward this	KOb=
taxe reste	HJh7
taxe scolair	aKM:
taxpayer	3B<p
taxpayer :	GFCb
tb	B>>g
tb #	DCBc
td	>W2]
td #	>W2]
te	@GWW
te _ #	_M8T
te _ :	V>PL
te _ aan	,Bu/
te _ afgezegd	@;g<
te _ betaalde	LM_?
te _ betaalt	INb;
te _ bij	Q:TJ
te _ dan	VM=[
te _ door	a>IJ
te _ geannuleerd	D6k8
te _ het	aGAB
te _ la	F^@H
te _ met	9ECf
te _ na	aDP9
te _ naar	HMd>
te _ op	K8:]
te _ pasamo	bJD@
te _ per	6Fh<
te _ premie	EHaF
te _ tegen	?EJ_
te _ ten	@I=e
te _ uw	aDFI
te _ vanaf	MO@^
te _ voor	:?UU
te _ wij	[DU<
te _ zero	_^18
te _ ¤	[[I:
te betalen :	,?ZP
te betalen door	]=KG
te betalen na	aDP9
te betalen vóór	GJ7l
te betalen zero	_^18
te betalen ¤	V^I8
te doen	bAN?
te doen het	aGAB
te gaan	CKb:
te innen	W@U:
te innen bij	W@U:
te la	bD<K
te laag	=MP[
te laat	6+o>
te laat afgezegd	@;g<
te laat dan	JN=b
te laat geannuleerd	D6k8
te laat voor	DHb?
te lo	7bNG
te maken	Y?HT
te ontvangen	aF@D
te passen	DKe<
te rekenen	>EQY
te rekenen vanaf	MO@^
te schrijven met	KNd;
te storten	43dH
te storten voor	GE;f
te veel	<?VT
te veel betaalde	LM_?
te vereffenen	48l=
te vermelden	FC:g
te verrekenen	<FLa
te vervallen	=kA7
te voldoen	H=WP
te voldoen :	aGEE
te voldoen binnen	KMc>
te voldoen per	7Gj7
te voldoen vóór	HDc?
te voldoen ¤	aBIJ
tea	AE<i
teacher	FFIa
team	202t
tear	?k<8
tear _ up	BdC9
tear this	Ef?7
techniek	[><L
tecnico	]7CI
tegemoet	?FJ_
tegemoetkom	<[Y7
tegen	J(aW
tegen #	6D-v
tegen # #	>H3n
tegen _ #	4GJh
tegen de	:Ax&
tegen het	j1C:
tegen uiterlijk	MNb>
tegen uiterlijk #	MNb>
tegengeboekt	*y3*
tegengeboekt #	:k@6
tegengeboekt # #	:k@6
tegengeboekt _ #	0s70
tegengeboekt op	9f@<
tegengeboekt op #	9f@<
tegenpartij	cH?@
tegenpartij betaalt	aMBG
tego	Y2a9
tego _ betalen	aLCO
tego _ uw	gB=9
tego _ verrekend	ILe6
tego _ ¤	Z>S<
tego is	>HVT
tego is verrekend	ILe6
tego op	i=;;
tego te	aLCO
tego te betalen	aLCO
tego van	i:H3
tego van ¤	a=P>
tego verrekend	EKaA
tego vorige	@HIa
teil	74iH
teil der	>Fi7
teil des	GFf6
teilbetrag	=AKg
teilbetrag #	6KZ]
teilbetrag # :	9MIi
teilbetrag :	BIAe
teilbetrag : #	BIAe
teilbetrag _ #	BIAe
teilbetrag _ :	9MIi
teilbeträge	=CPY
teilen _ uns	JHaA
teilen sie uns	JHaA
teilgutschrift	FNh8
teilgutschrift _ #	FNh8
teilhabe	dFB;
teilkasko	a<7N
teilnahme	:CfK
teilnahme _ lastschriftverfahren	ALe7
teilnahme am	:Jk3
teilnahme am lastschriftverfahren	ALe7
teilnehmer	=AaP
teilnehmer _ lastschriftverfahren	AFg9
teilnehmer am	AFg9
teilnehmer am lastschriftverfahren	AFg9
teilweise	"8yJ
teilzahlung	89i9
tejado	6A<j
tekort	AAk5
tel	CIKb
tel #	CIKb
tel # #	CIKb
tel _ #	CIKb
telecom	B@Dd
telefon	55Ig
telefonisch	AD<i
telefoon	@a9N
telepas	o>2;
telepeaje	MJg5
television	CC>b
television licence	DG@a
telken	SL@T
tell	a?PF
tell _ in	OLaB
tell _ the	IMa?
tell us	V@SH
tell us the	IMa?
telt	2WWK
telt niet	8dH9
teléfono	9B^R
temp	G8aQ
tempo	BCBb
tempo fino	EKCa
ten	L^2V
ten #	cH=?
ten _ of	AGLa
ten _ op	=D>h
ten _ van	WT?H
ten _ verstuurd	CeB;
ten days	AD8k
ten instalment	<E?e
ten laatste	5=7s
ten laatste op	=D>h
ten laste	Y/FR
ten laste van	a2GM
ten onrechte	:m<7
ten onrechte verstuurd	CeB;
tenancy	d>I?
tenancy deposit	f>T6
tenant	<GNa
tender	u<V'
tender _ #	s@?,
tender ¤	s@?,
tender ¤ #	s@?,
tendrá	BCAd
tendrán	@JG^
tenemo	B@aI
tenemo su	FAj3
tenerne	L_G>
tenerne conto	L_G>
tenez	1nI1
tenez _ compte	9cO?
tenez pas	CcQ.
tenez pas compte	CcQ.
tenga	FdQ<
tenga _ cuenta	=aNF
tenga _ della	LEaD
tenga _ solo	Fe=8
tenga conto	3eL?
tenga conto della	LEaD
tenga conto solo	Fe=8
tenga en	=aNF
tenga en cuenta	=aNF
tenga la	aKK3
tenga saldo	bC5Z
tengo	=JAd
tenir	<fEI
tenir _ de	<aT@
tenir compte	<fEI
tenir compte de	<aT@
tenni	CDEa
tenni club	EEEa
tenth	FKDa
tenuta	h?=Y
tenuto	:C[R
tenuto a	ALc;
tenzij	8IY^
tenzij u	9JaV
tenía	JH]=
ter	N]P@
ter _ :	?f?:
ter _ van	=8l4
ter info	_c82
ter informatie	La0F
ter vervang	?:m0
ter vervang van	?:m0
tercero	G<XU
teresa	B?Ed
term	N<Cc
term #	3A>o
term : #	:FPX
term : dd	nJ03
term : net	BLHa
term : strictly	BEb>
term _ #	9EMa
term _ been	hG6:
term _ dd	nJ03
term _ net	BLHa
term _ strictly	BDb@
term are	JKEa
term has	bAU.
term iii	CKJa
term's	gIB6
terme	AHCe
termijn	S-aO
termijn #	X:VE
termijn # #	NEd=
termijn # van	aC;D
termijn :	4J9r
termijn _ er	XDX:
termijn _ mei	<KKa
termijn _ uiterlijk	>LEe
termijn _ van	aC;D
termijn ontvangen	PBe/
termijn ontvangen er	XDX:
termijn van	aI=M
termijnbedrag	RB?Z
termijnbedrag _ ¤	?K<g
termijnbedrag op	RLe7
termijnbedrag van	YI>V
termijnbedragen	]<>V
termijnbedragen :	=KSQ
termijnbedragen : ¤	=KSQ
termijnbedragen _ het	pG/<
termijnbedragen _ ¤	=KSQ
termijnbedragen dekten	VLO@
termijnen	WQR@
termijnen :	@GZO
termijnen : geef	AMaA
termijnen _ #	D/fE
termijnen _ :	gI<A
termijnen _ geef	AMaA
termijnen _ ¤	aG;K
termijnen betaald	HI]9
termijnen betaald #	HI]9
termijnen van	fG7G
termijnen van ¤	aG;K
termin	).aU
termin _ #	=HGc
termin _ spät	LIg7
termin am	DDe8
termin mehr	FLc>
termin zu	@?XQ
termin zu spät	LIg7
termina	QA@a
termina con #	^IN>
terminación	BbXC
terminación #	DbUC
terminada	ZET7
terminada _ #	ZET7
terminada en	ZET7
terminada en #	ZET7
terminado	J4aC
terminado _ #	VB7^
terminado en	eG8H
terminado en #	eG8H
terminant	ZGO9
terminant _ #	ZGO9
terminant par	ZGO9
terminant par #	ZGO9
termination	@:SR
termination :	LJa?
termination : premium	LJa?
termination _ premium	LJa?
termination charge	E@f8
termine	I68k
termine :	;ENd
termine : #	<LCh
termine _ #	PK?Z
termine _ pagamento	EI<d
termine di	>E6k
termine di pagamento	EI<d
termine ultimo	AL@b
termini	9GUT
terminé	:Cj7
terminó	9=aQ
terminó _ #	:AaT
terminó el	:AaT
terminó el #	:AaT
termo	CHAc
termo _ #	CHAc
terpstra	B=Eb
terug	HMe>
terug :	Xf85
terug ?	OOa@
terug _ #	V>9X
terug _ de	78hF
terug _ het	>DeB
terug op	=ARY
terug van	@Di8
terug voor	GIi6
terug zodra	=Ag=
terugbetal	;>PX
terugbetalen	FC>a
terugboeken	IMa>
teruggaaf	]?[5
teruggeboekt	,ig2
teruggebracht	>C=e
teruggebracht :	>C=e
teruggedraaid	)pb&
teruggestort	2pD"
terugvragen	IMc;
terza	>D>f
terzo	hFA5
terzo pagante	jF;6
tesoriere	6aZ>
tessera	R=CT
test	7G+l
test #	F>Dc
test print	Gj?2
text	P?:c
textform	BA?b
th #	<Nf@
th # th	<Nf@
th _ #	*GZi
th _ it	GNaD
th _ th	<Nf@
th _ usual	aNM?
th and	MOa>
th as	aNM?
th as usual	aNM?
th february #	?IJc
th instalment	CMJa
th january	>HFi
th january #	CLHd
th of	aHIA
th or	<Nf@
th or #	<Nf@
than	HEAc
than # #	DKDg
than # days	LI?c
than # hour	HHf;
than # january	JMHa
than _ days	LI?c
than _ hour	HHf;
than _ january	JMHa
than your	HL@_
thank #	QI>R
thank # #	9OJf
thank _ !	XI:Y
thank _ #	XJ6S
thank _ :	7Ki9
thank _ sum	TEW;
thank _ your	7Ji;
thank _ ¤	FOa?
thank and	ONa=
thank cash	mK<0
thank for	?V2c
thank the	TEW;
thank the sum	TEW;
thank you !	=MDe
thank you :	7Ki9
thank ¤	_L@C
thank ¤ #	_L@C
that	M93r
that _ #	DG@c
that _ can	KMc<
that _ have	IU@Z
that _ is	c>M;
that _ remain	MLa@
that _ ¤	@G8j
that date	?G_H
that is	GKBb
that money	@MaC
that the	WB6Y
that this	b9L;
that we can	KMd;
that's	U@6a
that's #	ANLa
that's _ #	@D?g
that's _ right	aMK<
that's all	aMK<
that's all right	aMK<
that's ¤	BEBc
that's ¤ #	BEBc
the # day	GZQ@
the _ !	a@IL
the _ #	La>R
the _ account	P<SO
the _ amount	;?hC
the _ and	N8[M
the _ app	aMJ@
the _ are	V@5]
the _ at	6@@n
the _ automatically	0OpE
the _ balance	UUZ5
the _ below	AAk<
the _ bill	^9QF
the _ busines	@MYQ
the _ by	SD6g
the _ cancel	YM^;
the _ change	DHe:
the _ charg	<_?P
the _ clean	aKW5
the _ clear	=C?f
the _ code	@Dc@
the _ come	M>QV
the _ cost	X8IV
the _ council	dIR7
the _ days	<bAD
the _ debit	=GXR
the _ did	CaP:
the _ direct	jF?1
the _ does	0DZX
the _ door	=FGa
the _ driver's	bHB=
the _ due	]@LJ
the _ ending	QC?S
the _ fee	C4mB
the _ fees	DaT=
the _ filing	HZU7
the _ for	O0Ka
the _ fund	EbC>
the _ go	CIKa
the _ has	aEFH
the _ have	IM@a
the _ hire	cKH9
the _ hour	F[X?
the _ if	IMBa
the _ in	O=e=
the _ instalment	9K^L
the _ insurance	aLDA
the _ invoice	>aS?
the _ isn't	DL<f
the _ itself	L?d=
the _ just	bNE>
the _ leav	QG<X
the _ line	GK?_
the _ list	TC6b
the _ man	BHAd
the _ may	>HVS
the _ money	ELDa
the _ month's	>OaK
the _ music	aFW4
the _ must	HM>d
the _ named	GLa?
the _ not	HB9g
the _ notice	KBa@
the _ number	>E4j
the _ once	BBaD
the _ one	I1[T
the _ online	JNe:
the _ only	=?W[
the _ pass	aJGA
the _ payment	aD0X
the _ pays	bLLB
the _ plan	[L[;
the _ portal	;Gg:
the _ premium	ZI]<
the _ price	aNK@
the _ rate	bJ:J
the _ remain	GIr,
the _ saved	TN]:
the _ sent	=<dC
the _ shall	8G:g
the _ shown	aAY<
the _ side	ZMQ?
the _ slip	aF>Q
the _ so	]?a0
the _ stand	P3q&
the _ the	CC?f
the _ this	Q[8O
the _ to	7BaR
the _ under	cGC@
the _ until	<JJ^
the _ up	aL=W
the _ value	K^>W
the _ visit	JaC@
the _ was	TaS4
the _ way	DMc@
the _ we	aBX?
the _ year	[A7Y
the _ you	e>FG
the _ ¤	W[-a
the above	dBP9
the above sum	ZGV9
the account is	R8[B
the account stand	YGU8
the amount	a?_6
the amount due	]N:Q
the amount has	W>UC
the amount is	NMd=
the amount leav	^LI?
the amount to	?MOU
the amount you	_M7X
the annual	DMBd
the arrear	HNc>
the association	JH>_
the attach	Ja9Y
the back	;<N^
the balance	:O^J
the balance is	=H]T
the balance of	>THa
the bank	QI7a
the bar	8V;^
the bill	6:dM
the bill itself	HCaE
the bin clean	WL[:
the board	<A;j
the book	2D;o
the brace	C^;L
the camp	GMBa
the camp cost	GMCa
the car	VaK4
the card	[Ba=
the card ending	bLG?
the card on	GEi4
the card saved	TN]:
the card we	dGP5
the card you	^FT?
the caretaker	EG>b
the case	_RO5
the case is	iV3=
the case will	>Gf>
the charg	X1_;
the charge	Q=[E
the charge for	_G@I
the charge stand	BCc>
the check off	YMV=
the cheque	MMa?
the claimant	ALCa
the clean	HLh9
the club	?c@C
the club's	UAW9
the club's account	WAY2
the committee	:[Z:
the company	?N_F
the cost	8HXQ
the cost of	BId=
the council	bCX3
the council meet	VKW>
the council pays	cMO<
the counter	YFQ;
the county	eAN:
the county music	aFW4
the course	?Y?[
the court	KaNA
the court may	=LYP
the court on	7fL@
the credit	a<KH
the credit on	[?S5
the customer	3EiJ
the cut	bFV9
the damage	CRh4
the date above	LOBa
the date shown	QJh3
the day before	aNW@
the debt	FFBa
the department	^H<V
the deposit	[=QG
the deposit of	LOaA
the desk	K>XL
the desk by	aBFD
the difference	XIa=
the direct debit	=GXR
the draft	??e@
the draw	AJLa
the due	]HZ8
the due date	]HZ8
the easiest	HNd<
the easiest way	HNd<
the estate	TaT:
the estate has	aAT;
the exces	aJBF
the executor	7iK/
the family	AJf<
the fee	X;EX
the fee for	[@T@
the fee of	JD>c
the final	iKQ2
the final balance	eL>=
the financial	FCDa
the fine	aH^5
the fine is	_L@I
the firm you	TLX?
the first instalment	?Ld>
the first of	9MGi
the first ¤	LM?Z
the form	CJf<
the form overleaf	FMd<
the front	^K@H
the full	7OYN
the full amount	@9Pa
the full balance	DY^0
the funeral	>[TC
the gate	EI<c
the green	^F@H
the half	]D@L
the hall	NaBB
the handset	DaD?
the holiday	FLBa
the hospital	Y@OJ
the house	4g1E
the invoice	9;X[
the invoice date	NM4l
the job	FcC7
the last	HX^@
the last day	MO_@
the last month's	>OaK
the last one	E@VQ
the late	;QYL
the late fee	C:k9
the late filing	HZU7
the law	CLFa
the list	BFKa
the mandate	VLZ@
the matter	@G@b
the moment	AMcB
the money	W<]A
the money leav	NK?Z
the money you	WET@
the muddle	<aAG
the new	fKL<
the next	cBJB
the next busines	@MYQ
the night	CIBa
the november	CMAa
the old	P@KW
the original	>^^3
the other driver's	bHB=
the other side	ZMQ?
the other ¤	9KNc
the overdue	Bb;H
the park	J<bH
the payment	OJs)
the payment of	_NH=
the payslip	BIi1
the penalty	@Qf7
the phone	?H[S
the place	F@^F
the plumber's	CFb@
the policy	IW9a
the post	=aa5
the premium	U@o-
the premium of	<Gg<
the price	[Ja:
the property	FJ7g
the qr	IM=c
the rate	ZJO?
the rate on	ZJP<
the receipt	DGo-
the regatta	JYT=
the regatta did	JYT=
the remain balance	GMa>
the rent	T<_D
the rental	UN]=
the repairer	^GK<
the repairer direct	^GK<
the right	:9fA
the right one	H:e>
the right to	>HG_
the same	JR<_
the second	?E=j
the shop	CJIa
the slip	>K^I
the society	B]@O
the student	FIh6
the subscription	BKc=
the sum	A<bF
the sum is	AKd<
the surcharge	5Ji9
the tax	GL9g
the tenant	CLa?
the third	GKDa
the time	@M_G
the tin	HMBa
the toll	MCe<
the total shown	cG=D
the tour	CHDc
the treasurer	@FaG
the trial	Z]C@
the tuition	CEaD
the tuition fee	GHa>
the university	_IM:
the usual	aEFA
the vehicle	ONa?
the visa	]KS9
the visa you	VLV?
the water	@BbO
the whole	aLBI
the whole bill	hH;6
the whole of	WSQ?
the work	>iS2
the wrong	C_V7
the year #	aGHC
the year :	3Ki;
the year ¤	[Z8B
the yearly	XK<Q
the zoo	DcE?
the ¤	NaCI
the ¤ #	NaCI
their	D9Fd
their share	4MkB
them	L>>c
them _ once	KOb=
them at	KOb=
them at once	KOb=
themselv	T@]@
then	;;Mf
then #	BKFe
then # of	DLHa
then _ it	ALbA
then _ of	BLDd
then _ on	ELBa
then _ the	MLcD
then claim	:EfA
then claim it	BLb?
there _ no	=@P[
there _ noth	VWK:
there is	TS@O
there is no	DBBa
there is noth	]]+6
there was	6>cI
there was noth	6>cI
there's _ #	@Gg>
there's a	DCAe
there's no	G[@W
there's noth	dGCB
there's ¤	@Gg>
there's ¤ #	@Gg>
thereafter	I;8f
therefore	1?Mb
these	U;1i
they	J>4f
they're	?ECd
thibodeau	?CGb
thing	^@<Q
third	N8H]
third _ payer	UBZ1
third instalment	KE>]
third party	UBZ1
third party payer	UBZ1
this	ZTY1
this _ :	eA%k
this _ ?	DDdA
this _ an	9gCM
this _ and	KeW'
this _ are	jI7:
this _ at	bL@H
this _ be	@FBb
this _ been	aJBB
this _ charg	:;n,
this _ charge	X]M7
this _ directly	fI;@
this _ fall	DaCE
this _ for	L7o/
this _ from	aAIO
this _ has	ba@9
this _ have	dM>=
this _ in	g]3>
this _ instead	H8RW
this _ invoice	bG?D
this _ it	lJ:3
this _ my	Fc>?
this _ need	JIbE
this _ no	@cL;
this _ notice	Df>9
this _ now	?EWU
this _ off	jVK'
this _ on	VTa6
this _ open	9EdA
this _ payable	@Ff@
this _ please	V7a+
this _ replac	C8n2
this _ subscription	FWX>
this _ supersed	B:g<
this _ thank	_L8[
this _ the	L5YQ
this _ through	gF?8
this _ to	R=SM
this _ was	jQ<3
this _ what	9DdM
this _ will	hEK<
this _ with	YVW7
this _ within	AKaB
this _ year	SHa8
this _ you	JEaI
this _ your	f9_4
this _ ¤	PJ@^
this account	cEP9
this account in	VW@C
this account with	[IR<
this amount to	cEAF
this amount was	e=>H
this assessment	iM5G
this bill	SS]1
this bill by	TH[@
this bill has	Bg9D
this bill in	dF>D
this bill please	X6Q?
this bill replac	K?cC
this bill to	9FOY
this by	8@Mh
this by #	@F6r
this charge	G[Z-
this charge has	>bCD
this copy	X?UB
this correct	LEa@
this date	JEb?
this debt	CaS3
this debt off	E[Y5
this document	<g?;
this doesn't	@HbA
this fee	8Sh+
this half	YFZ4
this half year	SHa6
this invoice	iJO0
this invoice for	Y6Z<
this invoice has	aV?>
this invoice in	cT5?
this invoice is	OaK8
this invoice on	ZaB6
this invoice replac	B>h5
this invoice supersed	B:f=
this invoice was	BNa@
this is	<HYR
this is a	I6eI
this is not	RXO9
this is now	?EWU
this is your	:<aL
this letter	A@QY
this money	Kd:B
this month	?[MU
this month's	:9bG
this month's charg	:;n,
this no	1>j=
this notice	>PC]
this notice is	VF>]
this one	BgR>
this one instead	H8RW
this one yourself	KIe>
this one's	=DTT
this order	]HR7
this part	D:f@
this part for	D:f@
this penalty	[^O/
this penalty charge	^Ka4
this placement	VKW>
this policy	>?h<
this portion	B7]P
this portion for	B7l>
this premium	[]??
this property	ZJP<
this quarter	Z1X:
this renewal	;_]4
this rent	aDJ7
this slip	BIdA
this statement	c<a.
this statement is	_=T7
this sum will	aN>F
this tariff	AJaB
this term	[AY9
this term has	^BX/
this term's	aLH@
this through	gE;<
this through your	gE;<
this time	P]Q=
this visit	Oa9E
this year's subscription	FWX>
thoma	>=Ai
those	04]T
those who	FG=e
three	KN3b
three _ of	FK@c
three busines	IMb>
three busines days	IMb>
three days	cEM;
three month	BI?c
through	n:H:
through #	DHAa
through # #	DHAa
through :	OL;[
through _ #	MF9X
through _ bank	bD;J
through _ tax	]KZ8
through _ the	bNAA
through on	gE:?
through on the	bNAA
through payroll	WG]7
through your	]?MH
through your tax	]KZ8
thru	<EEc
thumb	GFIa
thumb garden	GFIa
thur	=JCf
thur _ #	DKFa
thursday	:D:o
thursday #	CHIc
thwaite	FDHa
ti	[2GV
tick	IFCa
ticket	W>JP
ticket #	A;;o
ticket _ #	.m0;
ticket _ carico	0Ei?
ticket _ per	KEd<
ticket _ à	DLe7
ticket a	0Ei?
ticket a carico	0Ei?
ticket da	ILb=
ticket dovuto	G[M8
ticket modérateur	9@TW
ticket modérateur à	DLe7
tidwell	@;?c
tiempo	FFAa
tien	]5DX
tien _ :	AMaA
tien _ hacer	fF9;
tien _ van	dG>>
tien keer	TK>W
tien que	];U:
tien que hacer	fF9;
tien termijnen	_DT1
tien termijnen :	AMaA
tien termijnen van	dG>>
tienda	.:Im
tienda _ conveniencia	;JSZ
tienda de	9FOa
tienda de conveniencia	;JSZ
tiene	]C9Z
tiene #	/AeD
tiene _ hacer	L>PW
tiene _ pagarla	?dA>
tiene _ pagarlo	Ga<O
tiene _ recibo	,DgH
tiene _ saldo	YJS;
tiene domiciliado	<L_N
tiene domiciliado el	<Li9
tiene el	9MeN
tiene el recibo	:MeH
tiene que	OZ7X
tiene que hacer	L>PW
tiene que pagarla	?dA>
tiene que pagarlo	Ga<O
tiene un saldo	YJS;
tienen	3EeT
tienen _ hacer	?McE
tienen que	4In?
tienen que hacer	?McE
tienrittenkaart	^=a1
tier	L;^G
tier _ :	WFU;
tier _ intégral	tF-?
tier _ partiel	>NcC
tier _ refusé	<GRW
tier garant	0Fr?
tier garant :	2Fo@
tier payant	a=V6
tier payant :	kI7?
tier payant intégral	tF-?
tier payant partiel	>NcC
tier payant refusé	<GRW
tijd	7ARV
tijdig	?A]T
tijdvak	FNBc
tijdvak _ #	FNBc
tikkie	q:P*
tikkie is	a>V>
till	7?3u
till the	AHGa
tilleul	[@6W
timbro	>:YV
time _ may	JLe9
time and	IKa?
time of	dAX4
time so	aOAE
time ¤ #	ZJY>
tin	DI?e
tip	-?eO
tip :	@GVR
tip _ à	BJe:
tip sepa	4GfJ
tip sepa à	BJe:
tipo	16YT
tipo de	;8e>
tischlerei	b72L
title	QD=Y
title _ the	SF>W
titolare	e4G7
titolare del	@GUW
titolo	;F5e
titre _ #	@]=Y
titre _ dons	BcB=
titre _ nous	8k9D
titre _ recett	Fc=B
titre _ recette	8Hb4
titre de	5R]6
titre de recett	Fc=B
titre de recette	8Hb4
titre des	BcB=
titre des dons	BcB=
titre n	B]>V
titre n #	B]>V
titulaire	a@TB
titulaire _ compte	AGe:
titulaire du	AGe:
titulaire du compte	AGe:
titular	R.I[
titular :	7<5o
titular _ la	UE]=
titular de	UE]=
titular de la	UE]=
titular del	YE=Y
tjeerd	MF]=
tl	@ILc
to #	4IEv
to # jan	CNIc
to # january	BNNa
to # jun	=LHf
to # march	5LaJ
to # september	?KGf
to :	EF@j
to : rose	JKKa
to _ !	gH1O
to _ #	7CW]
to _ :	6AaT
to _ about	FFAc
to _ account	m4K5
to _ and	X>4_
to _ are	FKAa
to _ bank	?M]R
to _ banker	]JS?
to _ bill	CLd@
to _ branch	LM_@
to _ card	yCD'
to _ club	HcG;
to _ club's	WAY2
to _ collect	hME=
to _ date	LIf;
to _ draft	fMA:
to _ ending	P^4F
to _ for	lO?2
to _ from	:J<h
to _ future	=NdG
to _ good	TG>U
to _ if	EDj7
to _ in	AZ=[
to _ includ	CN?d
to _ invoice	[:a:
to _ it	BOEa
to _ jan	CNIc
to _ january	BNNa
to _ jun	=LHf
to _ lane	KJh9
to _ march	5LaJ
to _ my	?NaF
to _ next	@IZM
to _ no	^IG@
to _ not	4Ch<
to _ off	bM:N
to _ office	IG@a
to _ or	FNDb
to _ paid	'GfP
to _ payment	DJcB
to _ please	LNaA
to _ rent	GLa@
to _ rose	JKKa
to _ september	?KGf
to _ settl	<JaG
to _ so	FH@_
to _ taken	[M7_
to _ tenant	BJaA
to _ the	6@XZ
to _ to	SM@[
to _ until	:KdA
to _ up	UHl5
to _ used	FEa@
to _ with	3HT_
to _ you	9WEW
to _ your	/Sr9
to _ ¤	J[@W
to a	@EVU
to agree	LOAa
to an	FNCb
to and	CN?d
to and includ	CN?d
to avoid	QE7_
to be	Z?PM
to be collect	hME=
to be debit	cM@@
to be draft	fMA:
to be in	CLIa
to be paid	'GfP
to be settl	<JaG
to be taken	[M7_
to be used	FEa@
to cancel	_=c:
to cancel your	LKaB
to card	Ka:G
to card ending	Ea:M
to change	;MaI
to charge	CMd:
to clear	EGl4
to collect	;?k@
to collect your	=LeB
to collect ¤	6BaE
to collection	4?i9
to come	<CXS
to customer	=h6C
to date	L:h3
to date :	(@kQ
to do	b<LC
to do a	bLF=
to enroll	IJb>
to follow	<b7D
to get	AJ=e
to go	XF<S
to hand	ANc?
to have	/HcY
to have your	?Mf=
to hold	DLBf
to hold the	FNEc
to it	8A^V
to keep	@I?g
to late	IK=d
to make	@L[N
to master	XHV<
to master account	XHV<
to mastercard	aKE?
to me	HJFa
to medicare	aG@C
to new	F^@E
to our	?AO[
to our solicitor	JLd;
to parent	[>W>
to patient	X7e3
to pay a	@HYQ
to pay by	TGa5
to pay in	JO@a
to pay off	bM:N
to pay on	>d=Q
to pay your	TJ]>
to pay ¤	Z=:]
to payer	9HcD
to reach	=JUT
to reach us	=KUS
to read	Cd?;
to read your	Cd?;
to renew	;HAf
to ring	^M[:
to ring us	_M]7
to schedule	LNa@
to secure	I?a@
to see	DDBd
to send	aFQF
to set	@Hj6
to set up	HLf8
to settle	^9X8
to settle this	RK_;
to show	@_;Q
to start	KJ=d
to stay	;IaF
to stay on	?IXO
to switch	BMdB
to take	=MEd
to that	LId=
to that date	LIf;
to the branch	LM_@
to the card	sH9.
to the club	HcG;
to the club's	WAY2
to them	@EI[
to them at	KOb=
to this	X7TM
to this invoice	[:]8
to us and	_LF@
to us by	BK@j
to us for	INa@
to visa	dMB?
to visa ending	cLB@
to waive	E:g;
to you	RQY8
to you for	bY4?
to you in	@_>N
to you on	YB[@
to your	o6V.
to your account	V;e-
to your bank	?M]R
to your banker	]JS?
to your card	eER8
to ¤	BGGa
to ¤ #	BGGa
tobia	=?Dh
toca	5FNa
toca _ usted	DKa?
toca a	DKa?
toca a usted	DKa?
toch	D@^E
toda	a;BR
toda _ cuota	fCC1
toda la	U>MR
toda la cuota	[IP6
today	.2V^
today _ #	CHAb
today _ claim	BCi4
today and	<Fj5
todo	X;@[
todo _ consumo	bGE9
todo _ mese	dL@A
todo _ recibo	>HWV
todo el	VI8]
todo los mese	dL@A
todo los recibo	>HWV
todo pagado	gN<9
todo su	XIO@
todo su consumo	XIO@
toegekend	3jM-
toegepast	a/],
toegezonden	CSi1
toeristenbelast	?>Bh
toernooi	B_K8
toernooi afgelast	B_K8
toeslag	9=hG
toestemm	EJj6
together	_=9L
together with	fMG;
told	9H=j
told us	>J?d
toll	K6M^
toll _ #	?GAb
toll _ ¤	bEU>
toll notice	FI>d
toll of	fH_.
toll of ¤	fH_.
tom the	IY[7
tom your	TN]:
tom's	ZKc1
toma	P=5Y
toma :	YE>M
toma de	7F>i
tomador	DV:_
tombe	?d>?
ton	I?3h
toneel	9CEi
toneel #	;GGg
tonelli	a:3J
tonte	^BL<
too	E;]N
too late	aMN=
too low	>Hm4
took	bD5J
took _ #	UL;]
took _ of	aE<H
took care	aE<H
took care of	aE<H
top	V8@W
top #	7@2t
top up	5EYS
topp	aGU9
topp _ automatically	aGU9
topp up	aGU9
topp up automatically	aGU9
tornato	C;o.
tornato insoluto	F@h4
torneo	@RSO
torneo _ suspendió	ESX<
torneo se	ESX<
torneo se suspendió	ESX<
torre	EEJb
tort	:b7Q
tot	.HjF
tot #	7?>r
tot # #	@H<j
tot # januari	CI;j
tot _ #	=C5q
tot _ heden	CAcA
tot _ januari	CI;j
tot _ van	KDaA
tot de	78r0
tot nihil	<d=?
tot op heden	CAcA
totaal	S-@Z
totaal #	nD92
totaal _ :	mCP0
total	EX5b
total #	C'fL
total # #	2<>p
total # :	I;k)
total # votre	PEY;
total # ¤	R3LY
total :	V0FT
total : #	Z4LF
total : ¤	=C:j
total _ #	aKG?
total _ :	@pU-
total _ by	MN5l
total _ chf	TMc9
total _ due	9D4q
total _ esta	aH?G
total _ facture	EcF@
total _ la	Xf?5
total _ n'avez	4jFH
total _ on	aG=F
total _ pagar	K3M]
total _ parcialmente	KHa?
total _ pay	U@@X
total _ payer	AJEb
total _ verser	D>_O
total _ votre	L@SR
total _ ¤	NP9f
total _ à	;a>K
total a pagar	K3M]
total amount	9I3q
total amount due	DK>f
total appelé	DDHa
total charge	;HCe
total charge :	;HCe
total chf	D<aD
total chf #	KCc<
total de	Xg4B
total de esta	aH?G
total de la	^bD)
total del	aL7>
total due	g<=A
total due by	MN5l
total due ¤	<J8o
total dû chf	TMc9
total en	?DZP
total for	AGJd
total ht	@;Cd
total now	FB;h
total now due	HE=d
total o	KHa?
total o parcialmente	KHa?
total of	bG?D
total payable	@J:f
total payable :	CL<d
total pedido	KEa;
total pedido #	KEa;
total pendiente	>C5k
total rs	BEJg
total shown	cG=D
total sur	<hC;
total sur facture	EcF@
total to	T@@Y
total to pay	U@@W
total ttc	6<Ar
total ttc #	AEGd
total ttc :	AHEc
total vous	4jFH
total vous n'avez	4jFH
total ¤	W-CY
total ¤ #	X2GR
total à	a3CI
total à payer	AJEb
total à verser	D>_O
totale #	;6Xb
totale # :	CLa=
totale # ¤	F@=e
totale :	V>MQ
totale _ #	BdV:
totale _ :	CLa=
totale _ cartella	EaE@
totale _ da	CZ>a
totale _ pagare	T9FR
totale _ ¤	;QL]
totale accordée	:j7=
totale bolletta	D@Ca
totale chf	]>[=
totale chf #	]>[=
totale da	R8DV
totale da pagare	T9FR
totale de	I_D?
totale della	Bk<>
totale della cartella	EaE@
totale documento	9SNV
totale documento ¤	CWR7
totale euro	AFCb
totale fattura	>PAZ
totale iva	BDFc
totale ordine	IK[@
totale ordine ¤	IK[@
totale ¤	>f@E
totale ¤ #	>f@E
totalidad	Xc=-
totalidad _ la	Bk9;
totalité	ha=#
totalité _ frai	eK>?
totalité _ le	cF:H
totalité _ loyer	RGW>
totalité de	VW;M
totalité des	hH<<
totalité des frai	eK>?
totalité du	b<M1
totalité du loyer	RGW>
totalité par	gF6C
totalité par le	cF:H
totalmente	n;7;
toujour	*:kK
tour	2=;s
tous	>=;h
tout _ de	<<m2
tout _ entraîne	FD>c
tout les	CJk6
tout paiement	<Fh<
tout retard	?>aT
tout seul	JG?_
toute	a4KR
toute _ consommation	lB65
toute _ de	?Bi4
toute demande	KFf6
toute question	DGAa
toute réclamation	DJ7h
tovaglie	CAGe
town	;=>n
town council	FDFa
tps	;<=m
tps #	DDAf
tps # %	IIGa
tps _ %	IIGa
tra	>a<V
trabajo	Qe7G
tracciabile	@DJZ
trade	?GYV
traer	?@?c
tragen	0>fE
train	*p-9
train #	8EKk
train _ #	BHLa
traitement	^=;K
tramitada	@<YW
tramitada _ cuota	LGaC
tramitada última	LGaC
tramitada última cuota	LGaC
tramite	sB54
tramite _ il	cDD?
tramite addebito	aL@H
tran	ECDa
tranch	ACBb
tranche	?CEe
tranche _ #	CIKa
tranne	7Jj:
tranne _ franchigia	7Jj:
tranne la	7Jj:
tranne la franchigia	7Jj:
tranquila	jD92
tranquillo	gG>8
transacción	b?Y/
transaction	a5M>
transaction #	pJ,6
transaktion	CEg5
transazione	n-]#
transazione negata	%6s=
transcurrido	@=M[
transcurrido _ plazo	JJ@_
transcurrido el plazo	JJ@_
transfer	<CJe
transfer #	PI0Z
transfer :	@OAa
transfer _ direct	NK[?
transfer _ one	JIj2
transfer _ ref	SKd6
transfer by	AN9j
transfer quot	>Lc>
transfer this	IIaC
transfer this one	JIj2
transfer to	@MAd
transfer within	IMi7
transfer within #	IMi7
transferencia	79Ua
transferencia ?	ELi4
transferencia _ del	aAc/
transferencia _ el	EM<e
transferencia _ la	aJ2^
transferencia a	2J5s
transferencia ante	4Eq2
transferencia ante del	4Eq2
transferencia domiciliación	=Hh7
transferencia el	WB<S
transferencia no	?KdB
transferencia o	GN7f
transferencia periódica	ZBU,
transferencia recibo	=Mj4
transferencia sin	CKaA
transferr	7KZS
transfiera	MD>^
transmettez	EBc>
transmi	]7W=
transmi _ votre	aK?M
transmi au	U8a8
transmi à	[J<R
transmi à votre	aK?M
transmise	;>]N
transport	IG:b
transport _ #	:IKh
transporte	S=Ba
tranter	ACHc
tras	7Hm3
trascorsi	>AcA
trascorsi #	FDf;
trascorsi # giorni	FDf;
trascorsi _ giorni	?Bm4
traslado	Df?8
trasloco	BBaJ
trasporto	C:Kc
trasporto e	CA>f
tratamiento	(7j@
tratamiento de	7E6l
trattenuta	m5W"
trattenuta _ busta	UAV6
trattenuta _ pensione	e=O0
trattenuta _ stipendio	bA@?
trattenuta _ sua	aJAE
trattenuta dalla	cBE8
trattenuta dalla pensione	]CM;
trattenuta dalla sua	aJAE
trattenuta in	QAa1
trattenuta in busta	UAV6
trattenuta sulla	bAQ8
trattenuta sulla pensione	bAQ8
trattenuti	iC99
trattenuto	z2='
trattenuto _ busta	gH;>
trattenuto _ caparra	a?CD
trattenuto _ cedolino	[CV@
trattenuto _ deposito	aI<D
trattenuto _ pensione	fE?:
trattenuto _ stipendio	Z>WB
trattenuto dal	aI<D
trattenuto dal deposito	aI<D
trattenuto dalla	k8=;
trattenuto dalla caparra	a?CD
trattenuto dallo	Z>WB
trattenuto dallo stipendio	Z>WB
trattenuto in	eI;@
trattenuto in busta	eI;@
trattenuto sul	[CV@
trattenuto sul cedolino	[CV@
trattenuto sulla	aJE>
trattenuto sulla pensione	aJE>
travail	S=>[
travail :	aJF?
travaux	1OS_
travaux _ #	:Ag;
travaux voté	ML^@
travel	W<PM
travel account	[KP;
tre	N9MV
treasurer	1WHS
treat	>]:T
treatment	YX.L
treatment _ #	d=<?
treatment estimate	If?;
tree	?@Ac
trekken	:j=5
trekken _ in	>f?9
trekken wij	>f?9
trekken wij in	>f?9
tremblay	B>Fa
trenta	OO=c
trenta giorni	OO=c
treppenhau	?=@h
treppenhau _ #	EDDa
tres	H9>m
tres _ están	RAX9
tres cuota	O@SK
tres cuota están	RAX9
tres mese	<B6k
treviso	==>j
trial ended	GdP4
tribunal	38Q_
tributaria	CB@c
tributario	DHGb
tributi	;?aW
tributo	?6Wa
tributo _ dovuto	H@j9
tributo provinciale	AC>d
tried	-=aY
tried _ charge	CMd:
tried to	2FaW
tried to charge	CMd:
trier	DC9d
trier vos	FD9c
trim	:<;m
trimestre	N3RY
trimestre #	8K8p
trimestre :	=MEa
trimestre _ #	6H>h
trimestre _ a	bH8U
trimestre _ la	CFc;
trimestre _ pas	5EaH
trimestre de	5EWW
trinkwasser	?IFa
trip	CL:f
trip _ #	<KKg
trip to	XC@S
tritt	@:W[
troi	E76s
troi _ :	FHAb
troi ans	@FcC
troi fois	PB7g
troisième	S@:b
troisième chèque	XKU@
trombone	?COZ
trop	SRX<
trop _ de	aAU8
trop perçu	_9T9
trop perçu de	aAU8
trop tard	;JXS
trotz	78Cj
trotz mahnung	<CEa
trotzdem	>?NY
trouverez	@EDa
trova	;C7k
trova in	;E:i
truck	C@@b
trust	a5/Z
try	E?8g
try _ card	?NKa
try again	UA<Z
try your	>KGc
tráfico	@9XX
trámite	N@NT
tránsito	9<u3
trägt	W2a?
trägt _ arbeitgeber	dF>?
trägt _ hausverwaltung	LAa8
trägt _ krankenkasse	TIS;
trägt _ pflegekasse	;CSU
trägt der	SHV>
trägt die	M7LX
trägt die pflegekasse	;CSU
trägt ihr	dF>?
trägt ihr arbeitgeber	dF>?
trägt ihre	aFO4
trägt ihre krankenkasse	TIS;
trésor	W??Y
trésor _ ou	JO@^
trésor public	W??Y
trésor public ou	JO@^
trésorerie	KL>a
trésorière	@<Bd
tsa	CDFa
ttc	L24k
ttc #	^D?I
ttc :	<DBd
ttc : #	<DBd
ttc _ #	XB=U
tu	l4.V
tu _ de	:AHe
tu _ el	gMG9
tu banco el	aOJB
tu empresa	dDC9
tu licencia	WFQ>
tu peux	JM:e
tu tarjeta	iD[#
tu visa	^MU?
tua	X:JS
tua _ non	<Ik3
tua carta	aHS8
tua scuola	XKU7
tuesday	=EAl
tuesday # january	DJMb
tuesday _ #	BLFc
tuesday _ january	DJMb
tuin	KD<]
tuin #	BGIa
tuition	a:7X
tuition :	f?3A
tuition _ #	9U@c
tuition _ ¤	WH9Y
tuition fee	YD[7
tuition invoice	@QCZ
tuition is	AHCa
tun	mC>7
tunde	GCEb
tuned	;CAi
tuner	CBDb
tuning	9=<i
turismo	CBFb
turn	D6[P
turn _ and	G@]J
turn down	49cF
turn up	JIBa
turnhout	@BId
tus	;=qB
tussen	4<eL
tussenkomst	.9p1
tussentijdse	CA:e
tutela legale	WEU;
tutta	_N@P
tutte	h7>H
tutte _ rate	hH5?
tutte le	m:=4
tutte le rate	hH5?
tutte pagate	;DG^
tutto	m*;G
tutto _ a	f2IO
tutto il	?FBa
tuttora	B@VX
tv	B8Kf
tv _ già	ML]:
tv non	HEb?
tv è	VIU8
tv è già	ML]:
tva	H3Ji
tva #	CFAl
tva # %	CFAl
tva _ #	@?Fk
tva _ %	CFAl
tva à	GLIa
tvac	=DJe
tvq	<=<k
tvq #	GEBd
tvq # %	IIGa
tvq _ %	IIGa
tw	W@V:
tw #	W@V:
tw # has	W@V:
tw _ has	W@V:
twee	97Ke
twee jaar	BB>c
twee keer	aJDC
twee maanden	ELCa
tweede	8(Ts
tweede _ #	PG9X
tweede termijn	=:cT
tweepersoonskamer	?<Dk
twice	Di3E
twice _ mistake	FbD=
twice by	FbD=
twice by mistake	FbD=
twint	l/Y,
twint #	h829
twint _ #	AD?d
twint _ :	i@P.
two	/6Es
two _ to	;Lf<
two halv	NI@[
type	fV</
type :	iZ6,
typklasse	FI@a
técnico	=@Q]
técnico :	=C?d
télé	>ECd
téléphone	J@K[
télépéage	XEi1
término	?CJc
título	5[>T
tú	3>n=
u	>QP[
u #	:CRZ
u _ #	/<dL
u _ :	:G?e
u _ aan	<Aj?
u _ alleen	W:Z<
u _ automatische	AOaJ
u _ bedrag	HM?c
u _ betaald	8<v+
u _ betaalt	HNf7
u _ betalen	N;m4
u _ bij	g1BC
u _ dan	F>6i
u _ de	>AhC
u _ dit	RW:W
u _ dus	^@Q@
u _ een	NXW;
u _ eerst	EMh5
u _ en	=bG=
u _ geen	c7AN
u _ gemachtigd	=KgA
u _ herinner	J;PZ
u _ het	2>qB
u _ in	AC9f
u _ kosten	EUW9
u _ kwijtscheld	8j;6
u _ laat	JN=b
u _ maakt	LK_<
u _ machtig	K@UP
u _ nog	<AVQ
u _ ons	^E@N
u _ onze	Jc@>
u _ ook	<AaL
u _ op	:@]X
u _ over	>_R9
u _ per	bM<Q
u _ premie	ILe8
u _ reken	0Uk5
u _ restant	LMg:
u _ te	2Pu)
u _ u	aQ=S
u _ uw	7<L_
u _ van	.bIJ
u _ via	fM?@
u _ voor	Q=IY
u _ vóór	LN=d
u aan	RC?a
u al	dA>J
u al betaald	IGaD
u alle	>GaI
u apart	CAi8
u bent	]PL7
u bent ons	]IQ<
u betaalde	;HYR
u betaalt	5BPc
u betaalt de	:EjB
u betaalt deze	6NiI
u betaalt eerst	EMh5
u betaalt via	hM;A
u betaalt zelf	<JTV
u betaalt ¤	CKf;
u bezwaar maakt	LK_<
u bij	F>aF
u bij het	0Ho:
u bijbetalen	MOa?
u binnen	NLb@
u dat	EG@c
u dat niet	IK<b
u de	EOa;
u de kosten	EUW9
u de premie	ILe8
u de reken	8Bj8
u deze herinner	KEgA
u dient	=GbT
u dient deze	?MfB
u dit	FJ;f
u een	<IUY
u een aanman	MO@a
u een machtig	@NaG
u geen	9^CN
u geld	MOa?
u geld terug	MOa?
u hebt	U8RL
u hebt ons	KH?a
u heeft de	84ZQ
u heeft een	d<S3
u heeft geen	f=1U
u heeft ons	eK;A
u heeft uw	?MLZ
u het	9EeH
u het restant	LMg:
u hoeft	dU3H
u hoeft deze	[[7H
u hoeft dus	W@YA
u hoeft niet	jQ8:
u hoeft zelf	aNEG
u in	<W?a
u intussen	NHbE
u intussen betaald	NHbE
u krijgt	a[2N
u krijgt deze	d>@D
u krijgt een	AaIJ
u krijgt van	>MFa
u krijgt ¤	aJF=
u kunt	5af0
u kunt deze	GZV5
u kunt ook	ADc=
u maakt	JA9d
u met	WGW=
u moet	:6Ib
u moet de	I8j<
u niet	KO=b
u niet dan	ED>b
u niet te	<Y[>
u niet voor	_G@J
u nog	@KbI
u nog zelf	CNf=
u nu	NNaA
u ons	E7q(
u ons gemachtigd	=KgA
u ontvangen	R9OT
u ontvangt	Id8N
u ontvangt deze	M;;a
u ontvangt een	=]U;
u op	T?OO
u staat	QZS<
u te	I7Ca
u te betalen	U<[B
u te laat	JN=b
u terug	=AXR
u uw	@ad0
u verhuizen	HG>a
u verhuizen ?	HG>a
u voor	LCbB
u voor de	ELm0
u voortaan	?Ke<
u weer	5GYP
u weggooien	HWV9
u wel betalen	KGa?
u wordt	7:m6
u zelf	1BeK
u zelf aan	KJe:
u zelf over	@Ie;
u ¤	X<DY
u ¤ #	7DL^
ueberweisen	_=]6
uf #	8AHk
ufficio	870v
ufficio crediti	IH?b
uhr _ #	?KIa
uhr im	DJDc
ui	M@E^
ui #	M@E^
uit	EcI@
uit _ de	JF_:
uit coulance	:n27
uit dan	ENBa
uit de	b97S
uit dienst	<De=
uit handen	B=g9
uiterlijk	BD/o
uiterlijk #	:J:q
uiterlijk # #	FL:e
uiterlijk # februari	=KCg
uiterlijk # januari	DL:i
uiterlijk _ #	FH2l
uiterlijk _ februari	=KCg
uiterlijk _ januari	DL:i
uiterlijk betalen	BMBe
uiterlijk op	8FOc
uiterlijk op #	:IBk
uiterste	2AEf
uiterste _ :	:NDi
uiterste betaaldatum	7DIa
uitgekeerd	7ETa
uitgevoerd	>[LC
uitker	dB?M
uitsluitend	EbC>
uitsluitend _ de	EbC>
uitsluitend voor	EbC>
uitsluitend voor de	EbC>
uitstel	A@aH
uitvaart	[I<R
uitvoer	eC=B
uitvoer _ #	gF>;
ultima	6Am>
ultimo	M3XI
ultimo _ registrato	EKg8
ultimo _ utile	?JAb
ultimo giorno	6G7m
ultimo giorno utile	?JAb
ultimo pagamento	EKg8
ultimo pagamento registrato	EKg8
ultimo sollecito	F=^C
um	A@;p
um #	IF>a
um # uhr	CJJa
um _ bis	IL>a
um _ uhr	AFFd
um überweisung	IM@^
umsatzsteuer	=@?d
umseitig	>Ee=
umsätze	;<cL
umzug	FLi7
un	'?]f
un #	<DWR
un # %	<DWR
un _ !	JEi6
un _ %	<DWR
un _ :	^KK;
un _ ?	D?h=
un _ a	LW8b
un _ di	1BaO
un _ en	0;^_
un _ est	@GFa
un _ et	Ji4G
un _ gratuit	KLd9
un _ in	0Ag=
un _ interac	FMj5
un _ ne	LMc>
un _ no	Ib>K
un _ per	JEg9
un _ y	LGBa
un abono	GDk4
un adeudo	>If;
un altro	SaU5
un an	FE;i
un anno	EJ>b
un autre	CLcB
un año	HI;b
un bizum de	IHd;
un bonifico	7AfA
un buraliste	BK@b
un chèque	G6o3
un cobro	IbA<
un délai	JM>a
un ingreso	-Fq=
un justificante	g9<?
un justificante de	g9<?
un justificatif	[HW5
un justificatif de	[HW5
un mes	?DCd
un mois	CD>g
un paiement	EJe<
un rib	HKaC
un saludo	LH@a
un sms	?Ig;
un solde	M;F[
un solde de	:HXP
un spécimen	DBc@
un spécimen de	DBc@
un versement	1BeG
un virement interac	FMj5
un'altra	IT^9
una	)WT[
una _ de	9OSZ
una _ fattura	Ka?F
una _ in	[Ma8
una _ llame	LB?a
una _ recibido	DIc=
una _ si	G?Ha
una factura	Cv2:
una fattura	Lg==
una nuova	Eh6I
una nuova fattura	Ka?F
una parte	8?hE
una parte de	<GgA
una penale	DJb@
una reclamación	aCL?
una richiesta	La?E
una richiesta di	La?E
una spesa	GLd:
una vez	2:q>
una vez recibido	DIc=
una volta	?Dh?
unabhängig	=AGa
unabhängig davon	EF?a
unable	;;m:
unable _ collect	>Me>
unable to	;;m:
unable to collect	>Me>
unbedingt	IK?_
unbezahlt	40w)
unbezahlter	KAaB
unbezahlter beiträge	KAaB
und	G5Ii
und # ¤	9L^J
und _ #	UB2]
und _ :	_A<K
und _ auf	a_7C
und _ binnen	GHaA
und _ den	:Hh<
und _ gegenstandslo	HaCK
und _ hier	G<d?
und _ ihre	<He=
und _ keine	EY=V
und _ mit	COFa
und _ ohne	G>RX
und _ sind	fL:H
und _ zahlen	<H]L
und _ zu	?C]H
und _ ¤	9L^J
und aufbewahren	JD_@
und die	X6RO
und gemeindesteuern	FH@a
und gemeindesteuern #	FH@a
und ist	:KZO
und ist gegenstandslo	HaCK
und machen	Bc@=
und teilhabe	dFB;
und wird	aQ<?
und zwar	MI=c
under	bjD#
under #	W*i4
under # hrs	B;i:
under _ #	_SN:
under _ hrs	B;i:
under mandate	c?>?
under our	Bb;A
under rule	K;aE
under rule #	K;aE
under the	a>8W
under your	iG=9
undici	aICA
undici rate	aICA
une	2VJa
une _ de	6NaO
une _ des	DLbA
une _ fois	=c4Y
une _ gracieuse	JUX@
une _ la	@Mh9
une _ par	<DZO
une _ sur	?D8h
une _ votre	=J^M
une _ à	K;f>
une année	bHDC
une copie	==bH
une copie de	==bH
une demande	F]Q6
une demande de	F]Q6
une facture	4^JL
une fois	:?aL
une fois par	<DZO
une majoration	IC:h
une majoration de	JK?b
une nouvelle	Ad>C
une partie	?Ll3
une partie des	DLbA
une question	CE9f
une question sur	CE>c
une remise	JUX@
une remise gracieuse	JUX@
une réclamation	H@SS
une seconde	Bl2C
une seconde fois	Bl2C
unfallgegner	^FN9
unfallgegner zahlt	LJ]@
ungültig	1{J"
ungültig _ neue	HaD<
ungültig falscher	@e:<
unica	F=I^
unidad	B@?g
union	b89Z
union subscription	YMV=
uniquement	8Si3
uniquement le	?6l4
unit	9=:u
unit #	=CCp
unit _ #	DGCc
universal	WF>X
universitarie	j;D6
universiteit	NMa;
university	M7I^
university of	<B>g
universität	X@?W
unles	?=X[
unles _ by	>?d?
unles _ is	<KIe
unles _ pay	;LXU
unles the	>ICg
unles you pay	;LXU
unmittelbar	x=(+
unmittelbar _ uns	iI;9
unmittelbar an	fI:;
unmittelbar an uns	eL>=
unmittelbar mit	fGC8
unpaid	/5Z]
unpaid #	@KaD
unpaid # #	@KaC
unpaid _ #	<JWV
unpaid _ are	<?>g
unpaid _ to	DNaL
unpaid after	HM?c
unpaid after #	INAa
unpaid debit	@^BV
uns	V?PP
uns #	EKCa
uns _ an	:HdA
uns _ betrag	bDIH
uns _ die	=d8O
uns _ einziehungsauftrag	_FS4
uns _ einzugsermächtigung	ZLM=
uns _ kein	KNr.
uns _ lastschriftmandat	@IXQ
uns _ sie	RHV<
uns _ vor	3BVV
uns ab	aHDA
uns auf	aI@D
uns auf sie	aI@D
uns bekannten	@LI_
uns bekannten konto	@LI_
uns bis	?N?d
uns den	l@a-
uns den betrag	bDIH
uns die	<FNa
uns die #	FMc>
uns dies	?EUT
uns ein lastschriftmandat	DMe;
uns eine	@VSO
uns einen	cG?F
uns einen einziehungsauftrag	bH@>
uns ihre	ENe<
uns ist	UBa5
uns keine	a@a+
uns liegt	KNr.
uns liegt kein	KNr.
uns nicht	Y:JR
uns nicht vor	:CQT
unser	=X?a
unser _ :	C=Bb
unser honorar	aFO<
unser konto	AA;g
unsere	P;_H
unsere _ als	Jb=E
unsere _ vom	BX;a
unsere forderung	KMa=
unsere kostennote	bBN7
unsere mahnung	@VYA
unsere praxi	QG^9
unserem	<A8k
unserem konto	HGBa
unseren	32UX
unseren _ chf	C@m/
unseren gunsten	:3YO
unseren gunsten chf	C@m/
unserer	<:^P
unserer rechnung	MH_@
unten	49gK
unter	A@Ga
unter _ der	II:f
unter _ mandatsreferenz	aKFA
unter angabe	HI:g
unter angabe der	II:f
unter der mandatsreferenz	aKFA
unterbrechung	<<WW
unterlagen	KbN2
unterlagen _ nicht	<cBH
unterlagen aufbewahren	E?aD
unterlagen bitte	<cBH
unterlagen bitte nicht	<cBH
unterlagen keine	Ea>K
unterricht	CV>Z
unterschrift	V9e<
unterschrift gültig	H@PX
untersuchung	7L@k
untersuchung :	>NNc
untersuchung : #	>NNc
untersuchung _ #	=IKg
until	2<Pe
until #	6F6|
until # march	GNEa
until _ #	SL6a
until _ for	?@NW
until _ have	FIbB
until _ is	UH:Y
until _ march	GNEa
until it is	ZN=N
until paid	?@NW
until paid for	?@NW
until the	:FUX
until this	5F_N
until we have	FIbB
unverbindlich	9s.-
up #	=BAh
up :	PKe8
up _ #	GAFa
up _ and	@IbH
up _ autopay	DLj9
up _ date	kAO0
up _ her	aJD>
up _ please	EHg6
up _ stand	WJ];
up _ the	>FXW
up _ your	@LSS
up _ ¤	=MR_
up a direct	TKc4
up automatically	aGU9
up by	=JR[
up for	:IaK
up for autopay	DLj9
up front	DGAb
up member	aCQ7
up on	TE;Z
up on #	BNJa
up online	ILd;
up the	<@La
up this	aCZ/
up to	aBQ?
up to #	<GSX
up to and	CN?d
up to date	kAO0
update	=GM^
update _ payment	ELaG
update your	=GM^
update your payment	ELaG
upheld	;@l0
upheld and	GaO;
upi	QFg4
upi mandate	aOFC
upload	FJaB
upon	;B7i
upon receipt	=E:f
upper	@=S]
upper left	HHBa
ur	@=Ah
uren	?Z=N
urgence	CKGa
urgence _ #	ELGa
urgencia	AD:i
us :	<N<g
us : ¤	AN>c
us ;	_H<S
us _ #	>I8t
us _ claim	HMb>
us _ days	MMe;
us _ it	KLBa
us _ jan	FL?a
us _ no	hJA8
us _ not	:GdA
us _ pay	aL:V
us _ receipt	EGd;
us _ the	X<YA
us _ then	?Fl0
us _ this	_JO@
us _ we	KN?a
us _ you	aGZ8
us _ ¤	@M=e
us and claim	HMb>
us anyth	cLB;
us at check	VLV?
us direct	mGI'
us directly	eI??
us first	@HaG
us first then	BLb?
us has	>IK]
us if	LIa@
us is	8F^S
us noth	hZ@/
us on	IH7f
us or	WKb:
us or go	JNa?
us the	>BN[
us to	9HIb
us when	bMC?
us with	ILj7
us with your	LOa@
us within	NM<e
us within #	NM=d
us you	EOa@
us ¤	6I?j
us ¤ #	6I?j
usage	G?=h
usage #	EHKa
usare _ polizza	LGa5
usare la	LGa5
usare la polizza	LGa5
usaremo	fF:A
usaremo _ tarjeta	fF:A
usaremo la	fF:A
usaremo la tarjeta	fF:A
usato	Q:d2
usato differenza	U=^9
uscita	CBEd
usd	PF<^
usd #	PF<^
use	C=[T
use the	?GWS
use your	HF@b
used	47kJ
used _ payment	FEa@
used for	FEf:
used for payment	FEa@
used up	)Eq6
used ¤	[LO7
used ¤ #	[LO7
user	;Y:O
usi	U2g3
usi _ pagopa	AIf9
usi _ polizza	XGQ;
usi il	THY9
usi la	XGQ;
usi la polizza	XGQ;
using the	NM=b
uso	1a=S
uso doganale	IaB@
ust	9>>o
usted	>0Ub
usted _ en	?JQ[
usted _ la	DFf:
usted _ recibo	C<TV
usted _ transferencia	=El;
usted en	[ER;
usted la	=Dh<
usted mismo	AAk6
usted no	bGMJ
usted nos	7Haa
usted puede	ML?a
usted tiene	]K<N
ustg	A<?f
usual	jA7A
usuario	58aT
usuario #	@FcG
utenza	R?@a
utenza #	?GHc
utenza _ #	BHKa
utile	=IIa
utilice	G^I@
utiliser	MX['
utiliser _ bulletin	ZAS7
utiliser _ le	7fD:
utiliser le	SCa8
utiliser le bulletin	TDY8
utiliser pour	7fD:
utiliser pour le	7fD:
utilisez	;;l1
utilizzare	_c>&
utilizzare _ bollettino	_CD>
utilizzare _ il	:h<;
utilizzare _ polizza	cK<G
utilizzare il	^CH1
utilizzare il bollettino	_CD>
utilizzare la	cK<G
utilizzare la polizza	cK<G
utilizzare per	:h<;
utilizzare per il	:h<;
utr	@CHd
utr #	@CHd
uur	/ShB
uur _ tevoren	HDa@
uur _ ¤	R?k5
uur van	HDa@
uur van tevoren	HDa@
uur à	KH>b
uur à ¤	KH>b
uw _ !	<G6h
uw _ :	6hMK
uw _ administratie	>UW?
uw _ afgeboekt	n456
uw _ afgeschreven	fM;J
uw _ afschrijven	SDc/
uw _ altijd	GG<c
uw _ betaald	VIS>
uw _ betaalt	b>Q3
uw _ betal	3Cs-
uw _ bij	C<a@
uw _ de	>FdJ
uw _ dekten	YCO7
uw _ dus	[J@P
uw _ eindigend	TGX9
uw _ en	@7]Q
uw _ factuur	1GkK
uw _ gaat	GHe:
uw _ geboekt	bJG>
uw _ geen	eJ:>
uw _ gegrond	C[[5
uw _ geldt	_DG:
uw _ gestorneerd	@KeB
uw _ graag	<GUW
uw _ heeft	P>b'
uw _ het	>KWS
uw _ houdt	XK?V
uw _ in	VJ:V
uw _ ingehouden	FIaF
uw _ kaart	QA?X
uw _ moet	>KN^
uw _ niet	6MjA
uw _ nog	?KST
uw _ of	8GaH
uw _ om	=UQU
uw _ ontvangen	oL0<
uw _ op	P:A_
uw _ overboek	_;FF
uw _ regelt	cGA;
uw _ risico	B>]I
uw _ staat	aLQ;
uw _ te	H=Fa
uw _ termijnbedrag	CKBa
uw _ teruggeboekt	?Lg@
uw _ u	]F;Q
uw _ van	V;SF
uw _ vergoedt	1<iG
uw _ verzeker	BNIa
uw _ voert	eE?9
uw _ voldoet	aMAI
uw _ voor	Z@V6
uw _ werd	=HNZ
uw _ worden	K@QW
uw _ wordt	oF2C
uw aandeel	9D>f
uw aanslag	KTX?
uw aanslag is	KTX?
uw aanvullende	BNIa
uw aanvullende verzeker	BNIa
uw abonnement	RH=_
uw account	]4_*
uw administratie	6aj'
uw aov	aHQ:
uw aow	aJDE
uw bank	SCa=
uw bank gestorneerd	@KeB
uw bank heeft	4?q*
uw bank om	@LL^
uw bank regelt	aJD>
uw bank teruggeboekt	?Lg@
uw bank voert	eE?9
uw belastingaangifte	<f:@
uw beroep	BaT4
uw beroep is	C[S6
uw bestell	UW2a
uw bestell is	]Z:C
uw betal	X<IR
uw betal :	6Fm9
uw betal nog	@MaD
uw betal ontvangen	oL0<
uw betal van	aCR*
uw betal voor	[IK?
uw betalingsregel	>HI^
uw bewindvoerder	l=;-
uw bezwaar	;WML
uw bezwaar is	@ZBP
uw bijbetal	_HF@
uw borg	lF2G
uw creditcard	_BU/
uw creditcard eindigend	SGY9
uw creditcard is	SBZ6
uw deel	5HQa
uw domiciliër is	YO>]
uw domiciliër werd	=HNZ
uw domiciliër wordt	hE@@
uw eigen	8UYE
uw eigen administratie	>UW?
uw eigen risico	B>]I
uw gegeven	:9^M
uw geld	;8j?
uw hospitalisatieverzeker	OHa5
uw huisdierplan	]GP:
uw kaart	G3d+
uw loon of	=KJ[
uw maandbedrag	;dW6
uw machtig	]=BS
uw machtig geldt	_DG:
uw machtig is	U>DX
uw meterstand	EF@_
uw nieuwe	5?Mc
uw nieuwe termijnbedrag	CKBa
uw periodieke	_;FF
uw periodieke overboek	_;FF
uw poli	S8OR
uw rechtsbijstandverzekeraar	UHW>
uw reken	Y;a@
uw reken afgeschreven	eM=J
uw reken afschrijven	8Jm8
uw reken bij	[L>Y
uw reken geboekt	bJG>
uw reken is	d;J1
uw reken staat	aM@D
uw reken van	:EaN
uw salari	[BU5
uw salari van	bJ>D
uw saldo	[>^1
uw tego	Q@ZE
uw tego is	>HVT
uw tego te	aLCO
uw termijnbedrag	RL?Y
uw termijnbedragen	hE;7
uw termijnbedragen dekten	VLO@
uw teruggaaf	]?[5
uw uitker	hI9A
uw verbruik	BI=b
uw verhuurder	XHV<
uw verzeker	Y[:G
uw verzeker is	C_=L
uw verzekeraar heeft	HH_<
uw verzekeraar vergoedt	>As(
uw verzoek	ARc8
uw voorschotten	VEQ<
uw voorschotten dekten	VEQ<
uw vorige factuur	7KdP
uw waarborgsom	^:J+
uw werkgever	mBI'
uw werkgever betaalt	[JJ?
uw werkgever houdt	aN>J
uw woning	<B]Q
uw ziekenfond	<LeC
uw zoon	a?T0
uw zorgkosten	FTa6
uw zorgverzekeraar	S6LS
uw zorgverzekeraar heeft	aGL>
uw zorgverzekeraar u	[DW?
uw zorgverzekeraar vergoedt	=FM]
uwe	P><]
v	HR5b
v #	<<Bl
v _ #	@_BF
v ¤	EdD:
v ¤ #	EdD:
va _ :	f@;G
va _ a	:HBe
va _ con	1Ct<
va _ el	gC8?
va _ entro	0AYR
va _ in	4JfT
va _ pagata	:NfF
va _ per	>7dQ
va _ reclamar	@UW9
va a	;_M<
va a reclamar	@UW9
va al	F]>N
va comunque	;La_
va eseguito	GHaA
va fatto	<?[K
va in	^K?N
va pagata con	7KkB
va pagata entro	@KZN
va pagato	)Rn?
va pagato a	>LRZ
va pagato entro	FJe=
va pagato in	<L_Q
va presentata	BHaE
va versata	7Hm:
va versato	GHd;
vacacion _ #	@DGd
vacanc	Y;;Z
vacant	Gi6A
vaccin	AIGa
vaccino	AKCa
vacuna	>AAf
vado	5@Fg
vado permanente	6DHd
vakbondscontributie	^HL<
val	^9,_
vale #	BEa@
vale _ come	SBa9
vale _ fattura	?k28
vale come	^KN5
vale la	?_O9
vale solo	SBa9
vale solo come	SBa9
valenza	HCaA
valenza _ ai	HCaA
valenza fiscale	HCaA
valenza fiscale ai	HCaA
valeur	6t5=
valeur _ cadastrale	@FCa
valeur comptable	JaB>
valeur locative	@FCa
valeur locative cadastrale	@FCa
valid	7f.F
valid _ #	AGFc
valid _ payment	EaBB
valid for	DaBD
valid for payment	EaBB
valida	EJt#
valida solo	=4l7
validation	ga-0
valider	@Fe<
valider dans	@Fe;
validez	=^NF
valido	6aOI
valido _ il	Gf=A
valido per	Ge:L
valido per il	Gf=A
validé	II?[
valle	A<Bd
valley	9=?g
valoir	IEc9
valoir _ le	SHV<
valoir sur	IEc9
valoir sur le	SHV<
valor	Ok"I
valor #	7b@C
valor # ¤	>e@>
valor _ a	jB>8
valor _ cobro	Kg;A
valor _ ¤	>d@>
valor catastral	??Bd
valor de	Jg:D
valor de cobro	Kg;A
valor total	F;_P
valore	A~?"
valore _ #	7o53
valore di	aB=D
valore fiscale	J>c?
valore ¤	7o53
valore ¤ #	7o53
valt	9UOX
valt _ de	>?o)
valt _ uw	8?[O
valt buiten	6>iN
valt buiten de	>?o)
valt niet	.dX-
valt onder	^=MJ
valt onder uw	8?[O
valuation	9ADg
value	7l.F
value _ #	<a>N
value _ for	AbD:
value of	Ga@E
value ¤	;a@F
value ¤ #	;a@F
valuta	g.&K
valuta #	a>4H
valuta # #	bE>@
valuta _ #	i@?8
valuta _ addebito	aME?
valuta di	aME?
valuta di addebito	aME?
valve	5>@o
van #	>TPT
van # #	,4Xa
van # :	HI]9
van # april	JMm3
van # december	=:R^
van # euro	KB:b
van # februari	<VXF
van # januari	La2P
van # juli	dB6P
van # maart	5]b1
van # mei	XV@I
van # oktober	DF@a
van :	=8=h
van _ :	BTa:
van _ aanslag	>:m4
van _ af	L9i2
van _ april	JMm3
van _ bedrag	?Gg7
van _ beheer	bB;G
van _ belastingdienst	CJeB
van _ betaalbewij	@Le>
van _ betal	@9hD
van _ borg	gB6;
van _ buren	?QBZ
van _ creditcard	hAC9
van _ de	?:W[
van _ december	=:R^
van _ en	==Ga
van _ euro	KB:b
van _ factuur	V*bA
van _ februari	<VXF
van _ gaat	_E=E
van _ gemeentelijke	=[Y8
van _ huis	=iB7
van _ huur	<aT=
van _ is	7CiN
van _ jaar	?=aF
van _ januari	La2P
van _ juli	dB6P
van _ kaart	d=9R
van _ kredietkaart	aKHB
van _ loon	_<@L
van _ maand	kC6K
van _ maart	5]b1
van _ machtig	:El5
van _ mei	XV@I
van _ nl	bEDA
van _ nota	:<hG
van _ ocmw	iC@4
van _ oktober	DF@a
van _ ontvangen	R9OT
van _ oude	<Dm0
van _ ouder	aHM;
van _ patiënt	7E[S
van _ poli	eA@K
van _ premie	;Ig<
van _ reken	dAN?
van _ saldo	aHO8
van _ schrijven	R?c9
van _ staat	^B7K
van _ tego	e>H8
van _ terug	=g8B
van _ verenig	c=D-
van _ verzekeraar	;cT-
van _ vindt	Q>d9
van _ voor	Z[F9
van _ vorder	BV@Y
van _ vorige	PI]9
van _ waarborgsom	?>e7
van _ werkgever	gE7>
van _ ziekenfond	<CcW
van _ zijn	B>WV
van _ zorgkosten	FTa6
van _ ¤	BA6k
van afreken	^BL=
van betal	:<Id
van btw	G7Ee
van contributie	Ea>@
van creditcard	aH@C
van dalen	cA?@
van de	]CT?
van de auto	aIM9
van de belastingdienst	CJeB
van de borg	gB6;
van de buren	?QBZ
van de creditcard	cG=F
van de factuur	F;j7
van de gemeentelijke	=[Y8
van de huur	B]K@
van de maand	hG=@
van de patiënt	7E[S
van de premie	;Ig<
van de reken	eEB9
van de staat	^C;H
van de verenig	c=D-
van de vorige	8NiG
van de werkgever	bF>?
van december	CJ:f
van der	:7?h
van deze factuur	Z2OO
van dit	<W]:
van drinkwater	FBcA
van een	<<aN
van factuur	=d6H
van factuur #	=d6H
van februari	_J@X
van het	PRa>
van het bedrag	?Gg7
van het betaalbewij	@Le>
van het huis	=iB7
van het loon	b<J;
van het ocmw	iC@4
van het ziekenfond	<CcW
van januari	aE7I
van je	c:Q<
van je creditcard	MF^<
van je reken	[=SC
van justitie	E[R<
van nl	hFA?
van nl #	cHCD
van november	9H8j
van ons	>k5I
van reken	bEDA
van reken nl	bEDA
van sem	]EW=
van u	Z[-T
van u ontvangen	R9OT
van uw betal	GCc<
van uw creditcard	gI:H
van uw tego	^CO<
van uw verzekeraar	>dO0
van uw vorige	_IG;
van uw waarborgsom	?>e7
van uw zorgkosten	FTa6
van vorig	C>e@
van vorig jaar	C>e@
van vorige	=FaM
van vorige nota	?HbC
vanaf	:@aP
vanaf #	S>LN
vanaf # februari	^I:L
vanaf _ #	@J<i
vanaf _ februari	^I:L
vanaf _ schrijven	9Ih@
vanaf _ volgende	HLb>
vanaf de	@JYQ
vanaf het	CMe:
vanaf ¤	JM=c
vanaf ¤ #	JM=c
vandamme	CAFb
vanno	7h>H
vanzelf	d>@K
vanzelf _ uw	Q>QM
vanzelf van	U@NL
vanzelf van uw	Q>QM
variable _ debit	ZLX9
variable direct	ZLX9
variable direct debit	ZLX9
vasseur	=><k
vast	BBDe
vaste opdracht	_FN:
vastgesteld	Fa@A
vastrecht	BC<c
vat	N4Kb
vat #	?CCo
vat # %	DFDi
vat _ #	dA<B
vat _ %	DFDi
vat at	?DCl
vat at #	DGDh
vat invoice	W<c4
vat ¤	BIAe
vat ¤ #	BIAe
vaut	7VBZ
vaut _ demande	Li6C
vaut _ facture	Jv4*
vaut _ quittance	>8_X
vaut pas	@YFP
vaut pas demande	Li6C
vaut pas facture	Jv4*
vaut pas quittance	>8_X
vd	DH9j
ve	BdBA
vecchia	=FbK
vecchio	=>K_
vece	8i3C
vecino	TU=X
vecino :	;DdK
veel	89O^
veel betaalde	LM_?
vega	;??g
vehicle	9:cQ
vehicle :	CGBc
vehicle _ #	EGGd
vehicle _ :	PLf;
vehículo	Y4ON
vehículo _ rent	RDW=
vehículo de rent	RDW=
veicolo	9<n4
veille	><h9
veit	<=Ae
vence	<7Ak
vence #	YJ;V
vence # #	aK>P
vence _ #	D=Q^
vence el	0?Re
vence el #	1?Sd
vencida	:?3l
vencida el	BE;b
vencido	+-Ra
vencido _ #	<A0n
vencido el	HM?a
vencimiento	W6LR
vencimiento #	]=(O
vencimiento # #	[@-M
vencimiento :	F?l:
vencimiento : #	>>k=
vencimiento _ #	K;e?
vencimiento la	[L]8
venció	:DbN
vendeur	JJ8e
vendredi	NDAa
vendredi #	ADBe
venerdì	R@XJ
venerdì #	WA4Y
venerdì # gennaio	UI=T
venerdì _ #	FJ;d
venerdì _ gennaio	UI=T
vengono	S=WG
venta	CBAa
ventanilla	P:[E
ventanilla _ de	[KT7
ventanilla o	@L]H
vente	N88e
veranlassen	[DW4
veranlassen _ übrigen	DJd=
veranlassen alle	=Jh=
veranlassen alle übrigen	DJd=
verbale	6kF@
verbale _ #	E6_R
verbale _ stato	Bd>D
verbale archiviato	BhA8
verbale di	G@B_
verbale è	Bd>D
verbale è stato	Bd>D
verbeterde	A8i7
verbindungen	:FFg
verbleibende	<@q?
verbleibende _ #	ADl5
verbleibende nachzahlung	@Fj9
verbleibt	XGX=
verblijfkosten	FGEa
verblijfskosten	c9;I
verbrauch	@1cP
verbrauch im	:H=g
verbrauchsstelle	><>h
verbruik	W3UF
verbruik :	MAk1
verbruik : u	VLO@
verbruik _ #	FM=b
verbruik _ u	VLO@
verbruik niet	LC[8
verbucht	^<O4
verbucht konto	JJa>
verde	:>U[
verde attivo	HJ@_
verder	jC7D
vereffend	s.J(
vereffend _ dank	kF4?
vereffend waarvoor	kF4?
vereffend waarvoor dank	kF4?
vereffenen	48l=
verein	L7QY
verein _ diesen	W<U9
verein übernimmt	W<U9
verein übernimmt diesen	W<U9
vereinbaren	FJaD
vereinbart	eBJ;
vereinsbeitrag	[8FK
vereist	BDgD
verenig	_3@U
verfahren _ abgeschlossen	<De=
verfahren _ damit	c<=D
verfahren _ eingestellt	:h@>
verfahren damit	<De=
verfahren damit abgeschlossen	<De=
verfahren ist	[T7E
verfahren ist damit	c<=D
verfahren ist eingestellt	?aG@
verfügung	?Q=X
vergader	DC@c
vergeet	56_S
vergeet niet	DKe<
vergiss	Dj<4
vergleich	U?<a
vergo _ de	aFB?
vergo _ uw	<APa
vergo _ verzekeraar	O>QP
vergo door	G6VS
vergo door uw	<APa
vergo door verzekeraar	O>QP
vergoed	4>bT
vergoedt	.1nJ
vergoedt _ #	EGi7
vergoedt _ behandel	CGb=
vergoedt _ niet	>@PX
vergoedt deze	;Ck4
vergoedt deze behandel	CGb=
vergoedt dit	>@PX
vergoedt dit niet	>@PX
vergoedt ¤	EGi7
vergoedt ¤ #	EGi7
vergütung	YZC@
verhindern	>AaB
verhindern sie	>AaB
verhoogde	<[Y7
verhoogde tegemoetkom	<[Y7
verhuisd	;>>f
verhuiz	=A]N
verhuurder	UWU+
verhuurder _ deze	e<<G
verhuurder betaald	ZJS<
verhuurder betaalt	a;K<
verhuurder betaalt deze	e<<G
verkeerde	Bj75
verkeersboete	B>cL
verklaard	HP^7
verkoopopbrengst	_IM?
verlangen	C8fA
verleend	)qL1
verlengd	WC7X
verlopen	*:w2
verlopen en	;IfB
verlängert	W@7Y
vermeld	3>;o
vermeld _ uw	;HCc
vermeld bij	<E<f
vermeld van	=D=i
vermelden	8@7m
verminder	48hA
verminder energiebelast	9:cE
verminderd	6]g-
verminderd _ nihil	<d=?
verminderd tot	<d=?
verminderd tot nihil	<d=?
vernichten	;iE/
vernichten sie	Ib@?
vernietigd	#~/,
verona	BJKa
verpflichtet	EC;e
verplicht	;EKa
verranno _ in	<I_M
verrechnen	C;VU
verrechnen _ mit	VHX9
verrechnen wir	F=VU
verrechnen wir mit	VHX9
verrechnet	f:['
verrechnet _ #	(:u-
verrechnet _ bleiben	>De=
verrechnet _ bleibt	cBC@
verrechnet _ ist	a?CK
verrechnet _ verbleibt	XGX=
verrechnet _ zero	bK=J
verrechnet es	c8N3
verrechnet es bleibt	cBC@
verrechnet es ist	a?CK
verrechnet es verbleibt	XGX=
verrechnet restbetrag	bK=J
verrechnet restbetrag zero	bK=J
verrechnet und	B^O<
verrechnet werden	EIh4
verrechnung	>Dq0
verrechnung der	DLa>
verrechnung mit	EHb=
verreken	V9g'
verreken :	aDP9
verreken _ uw	FJa?
verrekend	a7p"
verrekend :	:Bm3
verrekend _ de	h<E9
verrekend _ uw	fBE=
verrekend _ ¤	9Bl6
verrekend met	y<?%
verrekend met de	r>*=
verrekend met uw	fBE=
verrekend resteert	>EcB
verrekend resteert ¤	>EcB
verrekend u	EMg6
verrekenen	B:_L
verrekenen met	<@WS
verrekenen wij	PEa>
verrà	dUE:
verrà _ il	iK<=
verrà addebitata	fJ>>
verrà addebitato	YKR;
verrà prelevata	aJ?D
vers	J:7d
vers _ #	O97a
vers le	Q;7]
vers le #	Q;7]
versa	^?EN
versa il	QJY:
versamento :	8GhL
versamento _ conservare	D?c>
versamento _ una	B@QU
versamento con	>NUX
versamento da	a<R:
versamento da conservare	D?c>
versamento di	B@QU
versamento di una	B@QU
versamento in	=MbC
versamento non	Lg66
versand _ zahlungseingang	AHaE
versand nach	AHaE
versand nach zahlungseingang	AHaE
versandkosten	7<l5
versandkosten _ ¤	7<l5
versandkosten zero	7<l5
versandkosten zero ¤	7<l5
versandt	<[TB
versare	>GZU
versare :	:Mh=
versare : ¤	:Mh=
versare _ #	&>~+
versare _ il	@7YP
versare _ parte	<GdE
versare _ zero	jL6H
versare _ ¤	8Gp3
versare a	1@o=
versare a parte	<GdE
versare al	0>w,
versare con	AECb
versare entro	?8YP
versare entro il	@7YP
versare in	>G]I
versare l'intero	>IYN
versare ¤	O>b0
versare ¤ #	%>~1
versare ¤ zero	jL6H
versata	_4KF
versate	jPB2
versate _ intero	]=R>
versate per	]=R>
versate per intero	]=R>
versati	_3T:
versati #	5?f=
versati :	CHl2
versati : ¤	CHl2
versati _ ¤	CHl2
versato	P1aG
versato :	@OI]
versato : #	@OI]
versato _ #	UG6h
versato _ zero	1=p=
versato entro	IL8g
versato il	0I4r
versato il #	0I6q
versato in	^EV=
versato ¤	U=W6
versato ¤ #	hKA;
versato ¤ zero	1=p=
verschickt	Am92
verschickt bitte	Bh;8
verschil	AKaG
verschuldigd	JZV;
versehentlich	B_9J
versehentlich doppelt	HdB:
versement #	5@=m
versement _ #	ANKa
versement _ :	CGf9
versement _ deux	U=[1
versement _ la	;FYX
versement _ le	=DWZ
versement _ votre	lC4;
versement de	aH7M
versement de votre	fK9A
versement reçu	?MYW
versement sur	U=[1
versement sur deux	U=[1
verser	?Kf?
verser _ la	=Jk7
verser _ le	BH?g
verser _ somme	=DeE
verser au	_F@L
verser la	@Hi3
verser la somme	@Hi3
verser par	:EZS
verser à	4H]R
verser à la	?Me<
versera	hK=>
versera _ somme	bK@B
versez	>EUP
versi	.7o=
versicherer	sE.7
versichert	DF@b
versicherten	=?e>
versicherten zu	@Cf:
versicherung	D5S[
versicherung _ #	7LMa
versicherung _ die	_J:Y
versicherung _ sie	aH?V
versicherung hat	WCa+
versicherung übernimmt	cDH4
versicherungsschein	@?Ad
versicherungsschein nr	EBGa
versicherungsschutz	EI<d
versicherungssteuer	AE:f
versicherungsteuer	WC<T
versino	BLaE
version	EV=Z
verso	+7Oj
verso _ la	<?<d
verspäteter	DF<c
verstraete	BDEb
verstreicht	CFBa
verstrekt	?_M<
verstuurd	3a[4
verstuurd _ kunt	HaAB
verstuurd _ op	H_@C
verstuurd niet	H_@C
verstuurd niet op	H_@C
verstuurd u	>cCF
versuchen	WE@W
versäumen	DKbA
versäumen sie	DKbA
versé	W1b?
versé # #	=Gd>
versé :	=?p+
versé : #	VNQ@
versé : zero	-=w-
versé _ #	G?US
versé _ la	9I_R
versé _ zero	-=w-
versé par	;IYW
versé par la	>LTX
versé à	L=i1
versée	a8JF
vertrag	8ULT
vertrag _ #	GI>d
vertrag _ einer	ONb?
vertrag aufgehoben	@cU3
vertrag mit	ONb?
vertrag mit einer	ONb?
vertragskonto	7AeE
vertrek	ABc?
vervaldag	c4?R
vervaldag # #	;CYN
vervaldag :	9L?i
vervaldag _ #	0BWW
vervaldatum	A5[L
vervaldatum :	=<q3
vervaldatum : #	=<q3
vervaldatum _ #	;:p4
vervallen	ArX"
vervallen _ #	<9=k
vervallen _ hoeft	6aJO
vervallen de	=Bl6
vervallen op	>:?j
vervallen op #	>:?j
vervallen u	6cPB
vervallen u hoeft	6aJO
vervalt	"WPU
vervalt #	D@?d
vervalt # #	D@?d
vervalt _ #	:66n
vervalt op	5:eQ
vervang	?:m0
vervang van	?:m0
vervangen	1j:D
vervangen _ factuur	EjC6
vervangen _ nota	HcG>
vervangen door	6w=)
vervangen door factuur	EjC6
vervangen door nota	HcG>
vervangt	4%~#
vervangt #	F8k9
vervangt # #	JK_=
vervangt # die	I:eD
vervangt _ #	95u*
vervangt _ die	I:eD
vervangt de	B4i;
vervangt factuur	=7q.
vervangt factuur #	=7q.
verven	aC^6
vervuilingseenheden	EEHa
verwacht	<_8[
verwachten	7KJf
verwachten _ op	=MLa
verwachten wij	9LKd
verwachten wij op	=MLa
verwaltung	IIFa
verwarnung	?BTW
verwarnung _ verwarnungsgeld	ACAa
verwarnung mit	ACAa
verwarnung mit verwarnungsgeld	ACAa
verwarnungsgeld #	JGBa
verwarnungsgeld _ #	<P5i
verwarnungsgeld ist	LR[:
verwenden _ den	@GI[
verwenden sie	@BNX
verwendungszweck	:;<k
verwendungszweck :	>EBe
verwerkt	,Qg>
verwerkt in	H:k5
very	Q>5b
verzeker	?VVP
verzeker _ de	;Jh;
verzeker is	C_=L
verzekeraar	ZNN?
verzekeraar _ de	^>R2
verzekeraar _ een	HMaB
verzekeraar heeft	U@X5
verzekeraar heeft de	QAa5
verzekeraar heeft deze	cK>K
verzekeraar van	fH:A
verzekeraar vergoedt	>As(
verzekerd	_7X<
verzekerde	3e:@
verzekeringen	??Bb
verzend	F[<Z
verzendkosten	,0iX
verzendkosten _ zero	/3r1
verzendkosten ¤	/3r1
verzendkosten ¤ zero	/3r1
verzicht	?j>6
verzicht auf	?j>6
verzichten	8lJ)
verzichten auf	?fF2
verzichten wir	<hB:
verzichtet	Ak36
verzilverd	XCR;
verzilverd _ te	XCR;
verzilverd nog	XCR;
verzilverd nog te	XCR;
verzoek	9Tf3
verzoek _ betal	FZU6
verzoek _ kwijtscheld	EP^>
verzoek om	EP^>
verzoek om kwijtscheld	EP^>
verzoek tot	FZU6
verzoek tot betal	FZU6
verzoeken	@DaO
verzoeken u	@DaO
verzonden	5p1C
verzonden #	CFMa
verzonden _ #	=<Kh
verzonnen	>h;7
verzug	AE:h
verzugszin	B;?c
verzugszinsen	?@.p
vessel	DBFb
veterinario	K?SW
veterinary	;=@h
vets	@>?f
veuillez	8RNW
vez	5Gk@
vez _ el	DIc=
vez el	P?a8
vez recibido	DIc=
vez recibido el	DIc=
vhi	_Db2
vi	aM3K
vi #	h>@:
via	d=BN
via _ #	.A>s
via _ :	R.LU
via _ ?	GNe=
via _ deze	:IQa
via _ en	GKb<
via _ op	fHE=
via _ reken	dDB=
via _ salari	UB[7
via bancontact	kM7;
via besso	?IIc
via de	e?@G
via de bank	aKCB
via dei	5V?]
via domiciliër	sH93
via domiciliër op	fHE=
via een	;@f>
via ideal :	?JFa
via incasso deze	:IQa
via internetbankieren	HKb@
via mijn	=DWM
via payroll	hH?6
via uw	e;V/
via uw salari	UB[7
viaggio	CCFa
viaje	Z2X@
viaje _ #	V9a2
viaje de	U9a4
viaje de #	V9a2
vic	ABGd
vicenza	I@TW
victim	CDAb
vidange	?;>k
vie	>CWU
viel	A?cE
vielen	Q;]:
vielen _ !	GH;b
vielen _ für	>DM^
vielen dank	Q;]:
vielen dank !	GH;b
vielen dank für	>DM^
viene	b6W6
viene _ dal	^IK=
viene _ dalla	fF;A
viene addebitato	PHa>
viene prelevata	aJN=
viene prelevata dal	[KR>
viene trattenuta	aI@G
vient	8@_[
vier	<5VS
vier weken	;I;h
vierde	9eB<
viern	CF@g
viern #	KJ@_
viern # de	<KBi
viern _ de	<KBi
vierzehn	HEg9
vierzehn tagen	HEg9
vieux	:=>k
view	FDCa
vigencia	>JId
vigente	a85e
vijf	O=PQ
vijf dagen	YJZ7
vijf jaar	EC=e
villa	ACCa
village	C?Ad
villarreal	BABe
ville	E?9e
vincenzo	BFAa
vindt	V6b;
vindt _ op	aE[8
vindt plaat	a=b4
violation	EG=g
violazione	D:aN
violin	DHGa
violon	CI=e
violín	^?AS
virement	J9L^
virement :	?M_W
virement _ #	eBQ6
virement _ au	AK7h
virement _ est	_IR3
virement _ le	eF5R
virement _ nous	;?dG
virement du	nD53
virement du #	nD53
virement interac	EMe>
virement permanent	]Fe.
virement reçu	rG41
virement reçu le	rG41
virement à	+BlB
virer	>DGc
virtuale	@FZM
visa	f5N>
visa #	r6["
visa # on	SIa?
visa :	>JYS
visa _ #	f;Q6
visa _ en	LGa=
visa _ in	RJ];
visa _ left	VLV?
visa _ on	SIa?
visa ending in	RJ];
visa mastercard	:CTX
visa terminada	LGa=
visa terminada en	LGa=
visa xxxx	T>W:
visa xxxx #	T>W:
visa you	VLV?
visa you left	VLV?
visit	LI2f
visit #	O>MY
visit _ ¤	HJ8h
visit at	JK@a
visit at ¤	JK@a
visit of	CJIb
visita	4UMW
visita _ disdetta	M>bD
visita a	FJ?_
visita cardiologica	>A9f
visita non	IWZ9
visita non disdetta	M>bD
visite	CP=a
vista	0?Xa
vitale	EGc=
vitale _ présentée	EFc=
vitale non	EFc=
vitale non présentée	EFc=
vitesse	CIHa
vivienda	SG<_
vme	<A@g
vocal	?DaN
voce	6<dY
voert	eE?9
voert _ betal	eE?9
voert de	cFA:
voert de betal	cFA:
voertuig	0=]W
vogel	DC>c
voici	49aQ
voici la	;;l4
void	"~a"
void #	1t3.
void # #	7l75
void _ #	5Wi0
void _ paid	@<n1
void _ to	C]W<
void by	=k@5
void check	GFb@
voir	<g<D
voisin	FE>e
vol	GFh?
voldaan	w,V"
voldaan _ #	S@a4
voldaan _ de	jD87
voldaan _ pin	hC;;
voldaan _ u	iG6=
voldaan december	;Je@
voldaan januari	<IhM
voldaan op	S@a4
voldaan op #	S@a4
voldaan per	n=74
voldaan per pin	hC;;
voldaan uit	fE<9
voldaan uit de	fE<9
voldoen	C<YR
voldoen :	aGEE
voldoen : ¤	(L|&
voldoen _ #	(?oA
voldoen _ pin	7Gj7
voldoen _ zero	rJ/:
voldoen _ ¤	(L|&
voldoen binnen	EKf;
voldoen binnen #	EKg:
voldoen per	7Gj7
voldoen per pin	7Gj7
voldoen vóór	GDbA
voldoen vóór #	HDc?
voldoen ¤	aBIJ
voldoen ¤ #	4D]N
voldoen ¤ zero	rJ/:
voldoet	aMAI
voldoet deze	aMAI
volgen	I<NZ
volgende	F>^P
volgende _ #	:HcH
volgende _ :	YF4N
volgende termijn	8HcN
volgt	DkJ8
volgt _ de	GKa=
volgt _ een	Lh5F
volgt een	GE9h
voll	a;b)
voll berechnet	?@h8
volle	<WWH
volle _ von	C^?M
volledig	JnI,
volledig _ op	W^<=
volledig betaald	iL8B
volledig gecrediteerd	5o3:
volledig kwijtgescholden	=aBH
volledig vergo	cFA?
volledige	Yg86
volledige _ van	@gB9
volledige kwijtscheld	Ae8?
vollen	S^D>
voller	a[<<
voller _ gutgeschrieben	;dBB
voller höhe	aX@=
voller höhe gutgeschrieben	;dBB
vollkasko	2BGd
vollständig	xb'"
vollständig _ sie	V_<9
vollständig bezahlt	lD79
vollständig gedeckt	[?P>
vollständig gutgeschrieben	2p17
volta	.>Pa
volta ci	:KQV
volte	7a<S
volume	Ea?H
voluntario :	ENEc
voluntario : #	ENEc
voluntario _ #	CNEd
voluntario _ pago	CL?d
voluntario de	AK<g
voluntario de pago	CL?d
volveremo	Z7GU
volveremo _ girar	XDQ?
volveremo _ pasar	SC:_
volveremo a	Z7GU
volveremo a girar	XDQ?
volveremo a pasar	SC:_
vom #	&VRa
vom # aufgehoben	CaA@
vom # bis	A6WU
vom # haben	:BT[
vom # ist	Kh>S
vom # januar	HbF:
vom # juni	OeB4
vom # mai	>U^7
vom # restbetrag	E>cA
vom # wird	ATX<
vom # über	LNbB
vom _ #	H?1m
vom _ ab	QFa7
vom _ abgezogen	i@19
vom _ aufgehoben	CaA@
vom _ bis	A6WU
vom _ haben	:BT[
vom _ ist	AdQK
vom _ januar	HbF:
vom _ juni	OeB4
vom _ mai	aQL2
vom _ nicht	>Eg5
vom _ restbetrag	E>cA
vom _ wird	ATX<
vom _ zu	?Bd?
vom _ über	LNbB
vom gehalt	d>F@
vom konto	qD8-
vom lohn	a4HM
vom none	@D8j
vom none #	@D8j
vom rundfunkbeitrag	J[V;
vom versicherten	@Cf:
vom versicherten zu	@Cf:
von # bis	IGFa
von # eur	VZ:H
von # euro	T@2a
von # ¤	EaX>
von _ #	n_A-
von _ bank	??eK
von _ bis	HE@d
von _ eur	VZ:H
von _ euro	T@2a
von _ fristgerechten	IHaA
von _ karte	JM_:
von _ kaution	dA1M
von _ krankenkasse	5>Ce
von _ kreditkarte	QES<
von _ liegt	<IXX
von _ monaten	FI@b
von _ pension	VDa>
von _ raten	-Dp3
von _ rente	gC@9
von _ versicherung	@Kb?
von _ zahlung	HDi3
von _ zuzahlung	A^P<
von _ ¤	EaX>
von chf	cEE>
von chf #	cEE>
von den	=?TW
von der	[VT9
von der bank	?DPX
von der fristgerechten	IHaA
von der kaution	aG@B
von der krankenkasse	;AKa
von der pension	VDa>
von der rente	bGC>
von der zahlung	HDi3
von der zuzahlung	A^P<
von drei	5Gg=
von eur	=dM<
von eur #	=dM<
von ihnen	O6Ca
von ihnen liegt	<IXX
von ihnen zu	aGM=
von ihrer	W:UE
von ihrer bank	IBj2
von ihrer kaution	ZE4V
von ihrer kreditkarte	QES<
von ihrer rente	_GI@
von meinem	CKc?
von meinem konto	CKc?
von uns	@VD]
von zwei	LL=c
voor #	66:x
voor # #	>KCc
voor # februari	VK>[
voor # januari	?J?e
voor _ #	g;,H
voor _ :	18r.
voor _ administratie	;jJ2
voor _ belastingaangifte	<f:@
voor _ bestell	U>=]
voor _ betal	hB;H
voor _ betalen	5@j;
voor _ buren	Da>M
voor _ douane	EbC>
voor _ eerst	gG?8
voor _ eigen	=]P<
voor _ factuur	f@>3
voor _ februari	VK>[
voor _ hele	=aN9
voor _ helft	9Di=
voor _ incasso	;Gk;
voor _ januari	?J?e
voor _ kwartaal	YCT6
voor _ laatste	D_H>
voor _ machtig	[M=V
voor _ met	>H^Q
voor _ nieuwe	a><R
voor _ reken	L.i<
voor _ staat	;JM[
voor _ van	T=[5
voor _ volledige	EaAB
voor _ werkgever	Y=S<
voor _ ¤	c>=J
voor automatische	AMcE
voor automatische incasso	AMcE
voor betalen	>CYM
voor de betal	aCBJ
voor de buren	Da>M
voor de douane	EbC>
voor de helft	9Di=
voor deze	oT9"
voor deze factuur	f@>3
voor dit	RiF%
voor dit kwartaal	YCT6
voor een	VE>W
voor eigen	1^a5
voor eigen administratie	Jc=B
voor eigen reken	2Dm9
voor het	JkD<
voor het eerst	gG?8
voor het hele	=aN9
voor het volledige	EaAB
voor je	=K>e
voor maart	aFK5
voor reken	Y4[/
voor reken van	T=[5
voor reken werkgever	Y=S<
voor te	cCO2
voor u	U4[C
voor uw	8kHB
voor uw administratie	<cQ5
voor uw belastingaangifte	<f:@
voor uw eigen	=]P<
voor uw machtig	[M=V
voor uw reken	08iN
voor voldaan	V0h+
voor ¤	cJ=A
voor ¤ #	cJ=A
vooraankondig	mC36
vooraf	^DL9
vooraf betaald	bFG2
voorbeeld	4u5+
voorbeeldfactuur	5s3-
voorbeeldnota	2z1'
voordeel	7@RX
voordeel :	@EUQ
voordeel : #	BHc?
voordeel _ #	BHc?
voorgelegd	IG=a
voorheff	VIa5
voorlopige	9@dM
voorlopige aanslag	9@dM
voorrijkosten	,]+e
voorschot	,1jR
voorschotten	J8TQ
voorschotten :	KEd4
voorschotten : ¤	OIX<
voorschotten _ #	9Hk6
voorschotten _ het	VEQ<
voorschotten _ ¤	OIX<
voorschotten dekten	VEQ<
voorschotten dekten het	VEQ<
voortaan	6CjH
voortaan _ via	@MaE
voortaan gemakkelijk	@MaE
voortaan gemakkelijk via	@MaE
voortaan zelf	?Nf<
voortijdig	H;q1
vooruitbetaald	o9>3
voorwaarden	C?Bb
vor _ einzahlung	L@h2
vor _ wird	UEc4
vor _ überweisen	MNa?
vor ablauf	IKaD
vor bitte	MNa?
vor bitte überweisen	MNa?
vor gast	bEJ:
vor ort	L=6e
vor zahlschein	d?>D
vorau	a?QC
vorau zu	6AWT
vorauszahlung	;=Pa
vorauszahlungen	92dL
vorauszahlungen #	FJBa
vorauszahlungen :	PD[>
vorbei	@GbG
vorder	HbR9
vorder _ komen	EZ;X
vorder ingetrokken	@g9:
vorder is	cQB9
vorgang	;a6X
vorgelegt	@7i9
vorgelegten	_F@H
vorher	=?Hc
vorig	.9_P
vorig jaar	9;YQ
vorige	"*w[
vorige _ is	4Ho6
vorige _ ontvangen	8NWa
vorige _ u	F3m4
vorige _ ¤	?HcA
vorige factuur	(GrS
vorige factuur is	4Ho6
vorige nota	;Hh?
vorige nota ¤	?HcA
vorjahr	M1h;
vorkasse	~;9"
vorlage	?cB<
vorlegen	ECi5
vorlesungsbeginn	>D^J
vorliegende	L^H?
vormonat	)5mD
vorschreibung	DZ6R
vorschus	=:ZS
vorstand	:S?]
vorstand hat	DbA=
vos	FNaE
vos _ !	HH?a
vos _ couvrent	jB=3
vos _ de	bEE@
vos _ factur	@JaJ
vos _ ne	7YY7
vos _ seront	FHAb
vos _ sont	a@FI
vos _ à	>Cd@
vos acompt	[4XB
vos archiv	Dd@?
vos coordonné	BFf;
vos cotisation	fB8B
vos document	E=aF
vos donné	7B;j
vos dossier	Ea>D
vos droit	U=FS
vos frai	ZC^8
vos frai de	aDCC
vos mensualité	TLZ>
vos paiement	aIF<
vos papier	JB4h
vos prochain factur	@JaJ
vos soin	0<ZY
vos taxe	=Kh<
vos trajet	OI_3
votre	_>TG
votre _ #	B@]L
votre _ :	K<KZ
votre _ ;	>MF^
votre _ annuelle	7HaQ
votre _ au	5ab/
votre _ avant	aHO=
votre _ bancaire	^HO9
votre _ chèque	jHM0
votre _ datant	DWZ9
votre _ directement	aNAH
votre _ du	Y@a9
votre _ enregistrée	fH?@
votre _ est	hJ6I
votre _ facture	4EkG
votre _ fibre	LNa@
votre _ hypothécaire	aGN0
votre _ maladie	aHAI
votre _ merci	cJ@;
votre _ n'est	7>bL
votre _ ne	<;y&
votre _ nous	lKC3
votre _ part	CG<a
votre _ permanent	a@KD
votre _ prend	4FlA
votre _ protection	]KJ?
votre _ préautorisé	EHa@
votre _ précédente	9KVZ
votre _ qui	dKD<
votre _ règle	eN>A
votre _ sans	aI[0
votre _ sera	T>YB
votre _ sur	>^7a
votre _ votre	HLcA
votre _ vous	=;Kd
votre _ zero	xF+1
votre _ à	IFk0
votre _ étant	WX8;
votre abonnement	<AaR
votre aide	CdH7
votre amende	[J]7
votre apl	RG[<
votre apl est	RG[<
votre assurance	>A[W
votre assurance nous	SKZ=
votre assureur	aCEC
votre assureur protection	]KJ?
votre avoir	f8H5
votre avoir #	PEY;
votre banque	K@bB
votre banque a	LM<]
votre banque le	;HEb
votre banque nous	c>N1
votre bien	>FUY
votre bon	[=a8
votre caisse maladie	aHAI
votre carte	T8Z@
votre carte bancaire	YHS9
votre carte de	9?k?
votre carte enregistrée	fH?@
votre carte le	aNGB
votre carte n'est	LMb?
votre charge	D>]O
votre charge #	3Nn8
votre charge :	VH^4
votre charge zero	nK62
votre chèque	R?YB
votre chèque de	UHZ7
votre coli	7>p>
votre commande	?bX7
votre compte	j?S-
votre compte :	eH4T
votre compte est	e7P,
votre compte le	kK;B
votre compte n'est	<@j4
votre compte à	MH^;
votre compte étant	WX8;
votre compteur	?CQZ
votre confiance	N=HZ
votre conseiller	CG9e
votre consommation	:f;V
votre contestation	>Z^4
votre contestation est	BYY;
votre contrat	9JPa
votre contrat de	8JUb
votre cotisation	8BeP
votre créancier hypothécaire	aGN0
votre crédit	c@N7
votre crédit de	dC>>
votre demande	17dN
votre demande de	;?aQ
votre dernière	7GgL
votre dernière facture	7GgL
votre dette	UaJ=
votre dette est	iC7:
votre domiciliation	bI^#
votre dossier	X8aB
votre démission	DWZ9
votre démission datant	DWZ9
votre dépôt	S?UH
votre dépôt de	S?UH
votre employeur	v=<+
votre employeur ne	ADbB
votre employeur vous	<MeI
votre entreprise	PEa=
votre facture	I1=e
votre facture de	CL=d
votre facture précédente	9KVZ
votre fils	dF<B
votre impayé	EKAa
votre impayé est	EKAa
votre ligne	>I?d
votre mandat	eC=G
votre mensualisation	BNq,
votre mutualité	@Lg7
votre mutuelle a	SMV9
votre mutuelle nous	aLEB
votre mutuelle vous	@IRU
votre numéro	<A;h
votre numéro de	EE?a
votre paiement	Z9:_
votre paiement en	dNA7
votre paiement préautorisé	EHa@
votre part	[9?V
votre part votre	HLcA
votre pension	e=S(
votre prochain	XIZ:
votre prélèvement	^GT-
votre prélèvement du	IMa<
votre relevé	@>6h
votre relevé de	C?7f
votre règlement	;:hL
votre règlement de	IM^=
votre règlement du	:MK^
votre référence	=LZV
votre régularisation	XH8X
votre résiliation	FLc?
votre troisième	XKU@
votre troisième chèque	XKU@
votre versement	VD^5
votre virement	bBFM
votre virement permanent	aGS7
voucher	^2WE
voucher #	7B5q
voucher _ #	cES7
voucher _ the	YG]9
voucher sport	PBe2
vous	?[UN
vous _ annulé	NMa<
vous _ au	EMaH
vous _ compté	g5BN
vous _ d'un	<[EY
vous _ du	?BGb
vous _ décommandé	I@f9
vous _ déjà	I;QW
vous _ désormai	@GcA
vous _ en	KHHe
vous _ enregistrée	P>YA
vous _ et	GAd>
vous _ jusqu'au	AI@d
vous _ la	:PJX
vous _ le	@:M^
vous _ les	B@i;
vous _ me	8fX8
vous _ mensualisé	iE>>
vous _ nous	_O7C
vous _ par	a@L6
vous _ pas	4WUQ
vous _ payer	:MaM
vous _ payé	A;SU
vous _ plus	AdF>
vous _ pour	dHF:
vous _ prélevé	cL=L
vous _ remboursé	JFc<
vous _ remi	<aII
vous _ remise	=SSO
vous _ rien	bQH.
vous _ réclamé	8gBN
vous _ résilier	NLe9
vous _ sous	C[?X
vous _ sur	;I^U
vous _ un	9D7k
vous _ une	X?LQ
vous _ vie	AFf>
vous _ votre	QfV4
vous _ à	V?RI
vous _ été	>m;1
vous a	;WGZ
vous adressera	HCaD
vous annulé	LBe>
vous appartient	JId=
vous appartient de	JId=
vous autorisez	EKe=
vous avez déjà	[=QB
vous avez enregistrée	P>YA
vous avez une	_FL;
vous bénéficiez	=X]>
vous compte	>gD8
vous compte rien	>gD8
vous devez	9=bJ
vous devez payer	KNa>
vous dispense	FaK8
vous dispense pas	KEi8
vous disposez	@EWR
vous est	]OD<
vous et	9>f@
vous gardez	[Mf4
vous incombe	@?j6
vous la	@DdF
vous la vie	AFf>
vous même	4BXV
vous n'avez	[T9O
vous n'avez pas	7]=a
vous n'avez plus	BaEE
vous n'avez rien	fAJ4
vous n'êtes	?Jl0
vous n'êtes pas	@Ao0
vous ne	Ua(M
vous ne nous	_O;9
vous non	I@i5
vous non décommandé	I@f9
vous nous	;DaR
vous occupez	aEDB
vous occupez de	aEDB
vous ont	Cf?7
vous ont été	Cf?7
vous parviendra	BZ>[
vous parviendra sous	C[?X
vous payez par	fG?5
vous pouvez	>YRN
vous pouvez la	J]=T
vous pouvez payer	;NYX
vous pouvez résilier	NLe9
vous pouvez à	EIe=
vous prion	=WJR
vous prion de	=WJR
vous rembourse	?HNY
vous remboursera	.Jz3
vous remboursera ensuite	HNc;
vous remboursera sur	<LdI
vous remboursera une	GLaE
vous rembourseron	BFf;
vous reste	FLf;
vous reste #	ILc=
vous revient	@MbD
vous réglez	@JZO
vous rétracter	JJd;
vous sera	3K]M
vous sera adressé	:INW
vous sera adressée	6W^D
vous sera facturé	IXW@
vous sera remise	D@UQ
vous sont	8dH@
vous trouverez	@EDa
vous êtes	kAT"
vous êtes mensualisé	iE>>
vous êtes prélevé	cL=L
vraag	8DaK
vraag _ aan	EJj3
vraag de	@Il1
vraagt	8AXW
vragen	7[5[
vragen _ de	IKAa
vragen _ ¤	@JIa
vragen over	FH=d
vriendelijke	9A>g
vrijdag	P;4b
vrijdag #	@@?g
vrijgesteld	2kH;
vrijgesteld _ btw	G7Ee
vrijgesteld _ contributie	Ea>@
vrijgesteld van	3mI7
vrijgesteld van btw	G7Ee
vrijgesteld van contributie	Ea>@
vrijstell	>Ag=
vroom	>?7m
vs	Lh86
vto	D6_G
vto #	L6a?
vto # #	Q9c:
vto _ #	Q9c:
vu	9[9c
vuelve	]8a7
vuelve a	[9b8
vul	DJaB
vul de	GNa@
vuoi	TE?^
vve	;NTW
vve #	Q6g9
vve # a	Q6g9
vve _ a	Q6g9
vve de	F_?H
vvg	CF>b
vystavení	DFEa
válida	CbG8
válido	Ta<B
válido _ el	]Q9?
válido para	eO4;
válido para el	]Q9?
véhicule	;?_Q
vía	h?2K
vía nómina	hE<5
vóór	4RM_
vóór #	3UOZ
vóór # #	?E;k
vóór # januari	9AFc
vóór # juni	?DNZ
vóór # maart	2A^K
vóór # oktober	LLg9
vóór _ #	ME;b
vóór _ datum	BHaB
vóór _ januari	9AFc
vóór _ juni	?DNZ
vóór _ maart	2A^K
vóór _ oktober	LLg9
vóór die	AHaE
vóór die datum	BHaB
w	NQ*Y
w #	A?Eb
w _ ¤	;dD>
w v	EdD:
w v ¤	EdD:
waarborg	I:>a
waarborg _ u	aI<P
waarborgsom	b2N9
waarborgsom _ u	7Fn:
waarde	>n/<
waarde op	@CGa
waardepeildatum	?CAc
wacht	/9bO
wage	a6QI
wage _ #	dMJ=
wagen	=E@g
wait	=@;i
waiv	'~C"
waiv _ a	CUX>
waiv _ fee	6fN7
waiv _ late	HRa?
waiv _ subscription	?d?<
waiv _ the	HaN>
waiv _ you	_9SH
waiv as	CUX>
waiv as a	CUX>
waiv the	DXY=
waiv the late	HRa?
waiv this	Da=C
waiv this fee	Da=C
waiv your	?d?<
waiv your subscription	?d?<
waive	<1r-
waive _ subscription	E:g;
waiver	@?aF
waiver _ #	CE?d
walk	DBFa
wall	BFDa
want	:E9q
war	1SB_
war _ möglich	GHd7
war _ nicht	HKa;
war leider	HKa;
war leider nicht	HKa;
war nicht	E?YS
war nicht möglich	GHd7
ware	F>OW
ware _ bis	@CRS
ware bleibt	@CRS
ware bleibt bis	@CRS
waren	>?ZM
warm	DE@d
warme	^6J@
warme maaltijden	b8L8
warn	;<0l
warn :	GE7i
warrant	CA3l
warranty	PgI0
warranty purpos	DAaD
wartet	<Cd@
wartung	T>1a
was	8P^Q
was #	FI>c
was _ and	EhC.
was _ at	W?a8
was _ back	[IP>
was _ before	Fg?9
was _ by	U@SL
was _ de	Fd?:
was _ done	CdF<
was _ down	F<XK
was _ for	8Jj<
was _ in	C_:T
was _ nsf	GIj2
was _ on	L9RT
was _ when	aLJ<
was a	C<Bb
was approv	HaAA
was declin	0Bt3
was declin for	BLd>
was declin so	GMe:
was due	=I:o
was due #	@J=j
was ist	DLh7
was never	@j>=
was not	;8o8
was noth	6>cI
was paid	^2?S
was paid on	b;L=
was read	JCDa
was refund	e=>H
was refund to	e=>H
was refus	,AoL
was return	?Ih>
was return nsf	GIj2
was sent	Je8A
was too	DGj6
was turn	F<XK
was turn down	F<XK
was voor	Fd?:
was voor de	Fd?:
was wrong	M?_L
wash	?EHc
wasser	5;Ra
wasser _ #	EHIa
wassergebühr	?WBM
wassergeld	<=Ch
wasserhahn	FI?a
waste	6:;q
wastewater	?BAd
wat	6CIc
water	84Ko
water #	AKGd
water _ #	FJDa
water _ is	7MgO
water bill	>FN[
water sewerage	7MhE
waterschap	<::k
waterschapsbelast	A6Kf
watersysteem	>>Ch
watersysteemheff	BB>g
watersysteemheff ingezetenen	EDGa
wattle	@EBd
way _ pay	DMg;
way to	CLf<
way to pay	DMg;
ways	:AFa
ways _ pay	<BI]
ways to	<BI]
ways to pay	<BI]
wc	XHR?
wc #	XHR?
wc # #	XHR?
wc _ #	XHR?
we _ #	a?KE
we _ accept	=aGI
we _ af	SEa;
we _ apply	_L@G
we _ ask	HD@e
we _ be	>hH5
we _ bedrag	LF@a
we _ bill	ZAd/
we _ cancel	FJ<d
we _ cancell	>^Z9
we _ charg	^L?K
we _ credit	CaBE
we _ de	UBf,
we _ debit	aML@
we _ decid	DT[=
we _ dit	OC@V
we _ have	AE8k
we _ het	T;QL
we _ hold	[L]=
we _ in	W;X@
we _ it	>GQa
we _ januari	ZIN9
we _ je	aAI@
we _ longer	C[c.
we _ maand	aL?J
we _ no	8Q[D
we _ not	18hP
we _ noth	AaCH
we _ op	bD2Q
we _ opnieuw	ZHT;
we _ pass	KLe9
we _ paying	^GK<
we _ present	eMH<
we _ quitte	cW:.
we _ refund	aDM>
we _ send	;Z=T
we _ take	SGaB
we _ the	JJ.e
we _ this	Ta3O
we _ to	8AW^
we _ unable	>Me>
we _ waiv	?dC<
we _ you	>]KM
we _ your	:OYQ
we _ ¤	lE;=
we accept	9I9h
we agre	;JJg
we are	KE5j
we are paying	^GK<
we ask	?G:i
we ask for	EJCb
we bill	McL1
we bill you	Bf>;
we bill your	?Ce@
we can't	?CKa
we cannot	76l6
we charg	XMb7
we charge	DKIa
we collect	uH8/
we collect ¤	cN?B
we could	6In>
we could not	6In=
we couldn't	9CRZ
we couldn't charge	>IRT
we de	E[]9
we did	YG@U
we do not	FHbB
we don't	=?RY
we eerst	>H^F
we elke	cNK>
we elke maand	cNK>
we geschrapt	@>e<
we geschrapt de	@>e<
we give	C?aH
we had	CG?b
we have	]aA=
we have bill	aEAC
we have cancell	>^Z9
we have credit	CaBE
we have decid	DT[=
we have had	YIS>
we have on	]HT;
we have refund	cEAF
we have to	FFDe
we have waiv	?dC<
we have your	aT<B
we het	cE:N
we hold	QBi0
we hold for	ZMW>
we houden	cGG=
we keep for	YKR?
we may	JJ=b
we mee	aHB@
we mee in	aHB@
we need	:H=i
we niet	:>@d
we no	C[c.
we no longer	C[c.
we ontvangen	DOd=
we op	lDF5
we op #	qF:1
we paid	=J=e
we proberen	@EPW
we proberen het	@EPW
we ran	[LU;
we receiv	-F5t
we receiv your	5K:k
we schrijven	a@4H
we schrijven de	eGB;
we schrijven het	cH?C
we send	ZL;[
we shall	hE;@
we shall apply	_L@G
we staan	cW:.
we staan quitte	cW:.
we still	HH@a
we took	aN9R
we tried	.DbP
we tried to	2FaW
we tried your	DIc=
we u	<c<H
we used	[LO7
we used ¤	[LO7
we vanaf	BMa@
we were	>LeA
we were unable	>Me>
we will accept	EL?i
we will collect	UL]5
we will not	@;YU
we will send	@]BK
we will take	gOF:
we withdrew	:[[<
we'd	CH@h
we'll	t74D
we'll _ the	a<BO
we'll _ this	iL<?
we'll _ to	DJCb
we'll _ you	BGf@
we'll _ your	XK7T
we'll _ ¤	wK;,
we'll ask	aMAA
we'll charge	rI40
we'll charge the	aL9H
we'll collect	aMT:
we'll collect the	ROdA
we'll collect this	aNG@
we'll debit	nK61
we'll give you	FMc>
we'll have	ALFd
we'll have to	DMFa
we'll take	pC<8
we'll take the	aKM;
we'll take this	cN>K
we'll take ¤	oLA3
we're	F95k
we're _ for	CHIa
we've	DS7b
we've _ your	@D?c
we've written	Ei:9
we've written off	JaH>
wear	EA?f
weather	<BDi
website	7>R]
webspace	AA>d
wechsel	@Ih7
wechseln	??^I
wed	AA>h
wed #	FK@b
wedd	9;>k
wederpartij	OEY;
week _ it	aL@J
week ¤	@MKc
week ¤ #	@MKc
weer	O+h<
weer _ bent	6Hh:
weer _ je	SK9Z
weer _ uw	cI>A
weer automatisch	;LaF
weer open	>4j<
weer van	hH9?
weer van uw	cI>A
weer zoal	9E^I
weg	;lB?
weg _ bank	GKb>
weg en	E=aD
weg zur	GKb>
weg zur bank	GKb>
wegen	"gS;
wegen _ beiträge	KAaB
wegen _ betal	I;fH
wegen betalingsachterstand	G=f;
wegen dubbele	Fl60
wegen niet	I;fH
wegen niet betal	I;fH
wegen unbezahlter	KAaB
wegen unbezahlter beiträge	KAaB
wegen voortijdig	H;q1
wegen widerspruch	F=f<
wegen zahlungsrückstand	HCd<
wegen zahlungsverzug	D@>b
wegenbelast	AfN7
weggooien	DfK0
wegwerfen	AkB/
weil	T?@a
weist	8aVG
weiter	a?MF
weiter zu	YIZ7
weitere	7;Di
weitere aufforderung	EE?b
weiterer	IOaC
weiterhin	60j>
weiterhin offen	=:gB
weiß	=CBd
weken	DC?e
weken na	LK@a
wel	F0ZS
wel !	lM47
welcome	7=:i
welfare	j9C;
welfare aziendale	ZCa0
well	e04B
well done	j7?7
wenig	?GDa
weniger	2Br0
weniger _ #	JEa?
weniger als	JEa?
weniger als #	JEa?
wenn	4:aS
wenn _ am	KOb>
wenn _ nicht	LK@a
wenn das	@JTV
wenn der	=DTS
wenn die	=Gq3
wenn sie	<;Fc
wenn sie am	KOb>
went	XZK?
went _ so	aZ=6
went out	<XB[
went through	kI98
went through on	bMBB
went up	BNc=
wer	18O]
wer den	<Hm3
werd	5DJf
werd _ door	INj:
werd _ gelieve	JMm0
werd geweigerd	HNk8
werd geweigerd door	INj:
werd stopgezet	@GDa
werd stopgezet gelieve	KNl2
werden	D1dL
werden _ #	eK6F
werden _ gewohnt	aO@I
werden _ ihrem	fM:E
werden bitte	JBi4
werden die	>LO]
werden nach	FDb@
werden nicht	>LOa
werden von	eHF8
werden von ihrem	fM:E
werden wie	aO@I
werden wie gewohnt	aO@I
werden wir	^I@R
were	@=Xa
were _ on	;KIh
were _ to	=KdF
were unable	>Me>
were unable to	>Me>
werfen	Ef;;
werfen _ diese	Fc>?
werfen sie	Ef;;
werfen sie diese	Fc>?
werk	=H[P
werkbon	A@]P
werkdag	]G;U
werkdagen	?>P]
werkgever	~+K"
werkgever _ de	SKT>
werkgever _ deze	dJ<G
werkgever _ dit	dI>D
werkgever betaalt	_9O*
werkgever betaalt deze	cJ=G
werkgever houdt	aN>J
werkgever is	9Hh:
werkgever vergoedt	=JdA
werkstatt	C?OZ
wert	+s:0
wert der	5jE+
wessl	WHU?
west	B@Db
western	BDCa
wet	5@<m
weten	DDEa
wettelijk	>==f
wettelijke	?A,u
wettelijke _ verschuldigd	KK;d
wettelijke rente	BF6k
wexcombe	@DAd
wh	A=@e
what _ do	@D_D
what _ have	HHaF
what _ owe	aBCM
what is	@GbE
what to	@D_D
what to do	@D_D
what you	DBCc
what you have	HHaF
what's	CG>b
whatever	DE@a
whatsapp	;@:f
when _ book	aJY9
when _ collect	[L]9
when i	BMGa
when the	UW:O
when you	R;SL
when you book	]JY9
when your	AJbC
whenever	ILAa
whenever you	ILAa
where	6:Ra
where _ appli	JJaA
where a	IIa?
whether	GL@b
which	M2]Q
which _ the	aFBS
which _ ¤	:KbH
which leav	9K^L
which leav ¤	:LcE
which pays	gH<?
which we	?BWS
which you	AEbF
whitcomb	EDCa
whitlock	DCBa
who	C@Ka
who _ by	HMc?
who _ paid	IJBa
who _ pay	UM?Y
who pay	FMg;
who pay by	HMc?
whole	aLBJ
whole _ this	aVE>
whole bill	hH;6
whole of	WSQ?
whole of this	aVE>
wholesale	CAFc
whose	8GWV
whose fees	IOb=
why	AJcD
why _ pay	AJcD
why not	AJcD
why not pay	AJcD
widerruf	3qE+
widerruf _ nach	KDh6
widerruf ist	I^K7
widerrufen	:JdA
widerrufen _ #	;;[M
widerrufen _ überweisen	MGi<
widerrufen am	;;[M
widerrufen am #	;;[M
widerrufen bitte	GBd=
widerrufen bitte überweisen	MGi<
widersprochen	<Ij8
widerspruch	58_R
widerspruch _ die	B=j4
widerspruch _ nicht	B9PX
widerspruch gegen	GBq)
wie	l19R
wie _ ab	NJY?
wie _ heeft	>9bF
wie _ jahr	cI<C
wie _ per	dGG8
wie _ von	lM=7
wie am	KJ^@
wie besprochen	fC8E
wie gewohnt	hIM0
wie gewohnt von	iM?:
wie immer	jF7B
wie jede	cI<C
wie jede jahr	cI<C
wieder	>0]T
wieder _ gewohnt	<LdA
wieder offen	BAf@
wieder wie	<LdA
wieder wie gewohnt	<LdA
wien	9@Eg
wien _ #	BKMa
wiesner	A>Ef
wij _ af	Se24
wij _ bedrag	>LZT
wij _ betal	@ESV
wij _ de	a8II
wij _ deze	DW]5
wij _ dit	^Y4E
wij _ het	a@FG
wij _ rente	FK:d
wij _ tien	dH<B
wij _ u	8MWR
wij _ uw	^;LA
wij _ van	X<>a
wij _ zelf	h=A8
wij _ ¤	aHI;
wij af	GLa>
wij de	8?ZX
wij declareren	fAD5
wij declareren deze	[JO?
wij een	G@YO
wij gaan	=HAd
wij hebben de	<HN^
wij hebben uw	ZGQ/
wij het	?C^N
wij het bedrag	?LZS
wij in	aa<0
wij in tien	dH<B
wij incasseren	f=P0
wij incasseren deze	<Ee>
wij incasseren het	bDCA
wij innen	l<95
wij konden	=Hh=
wij konden dit	DLbE
wij kunnen	?AM[
wij ontvangen	<IRb
wij op	CEaR
wij op #	8KJf
wij op de	WHe.
wij regelen	cL?=
wij schelden	EUW9
wij schelden u	EUW9
wij schrijven	qG<2
wij schrijven dit	tH<5
wij u	=CMZ
wij uw	EIAb
wij verzoeken	@DaO
wij verzoeken u	@DaO
wij vragen	Ah8?
wij wettelijke	FK:d
wij wettelijke rente	FK:d
wij zien	3_a/
wij zien af	;g<:
wij zijn	<?>f
wijzigen	EE9d
wil	DLAb
wil _ deze	NOa@
wil je deze	NOa@
will	aDCQ
will _ at	CNFb
will _ be	=DO[
will _ charg	xKG,
will _ clos	>Gf>
will _ collect	_JZ/
will _ credit	@Lc=
will _ debit	tI:3
will _ deduct	kM0B
will _ draft	gHD<
will _ in	?P=^
will _ it	jE7B
will _ off	5KBo
will _ out	aLFA
will _ sent	6<Kc
will _ this	kI>?
will _ us	fK>=
will _ waiv	DDc@
will _ with	FMbA
will _ withdrawn	eK>=
will _ you	6?UY
will _ your	aHW<
will _ ¤	rJ57
will accept	EL?i
will be charg	xKG,
will be clos	>Gf>
will be collect	_JZ/
will be credit	@Lc=
will be debit	tI:3
will be deduct	kM0B
will be draft	gHD<
will be sent	6<Kc
will be waiv	DDc@
will be withdrawn	eK>=
will begin	GMaB
will charge	bNC?
will charge ¤	bNC?
will collect	XK[5
will collect on	?O_P
will collect ¤	lM>8
will deduct	aOCA
will follow	Cb4Q
will get	HKaA
will have	@HJa
will leave	hJ@;
will leave your	hJ@;
will not	3:^Z
will pay	pI)S
will pay this	hL4T
will pay us	cMB>
will refund	=G^H
will refund you	=HZL
will send	Ma>J
will take ¤	gOF:
wilt _ het	MO@_
wilt u het	MO@_
wim	<<Ah
win	DHEa
win a	DHEa
wind	GFEc
window	H=/l
windscreen	aA@M
winkel	a1WD
winkel is	A?Bb
winter	438t
winterthur	:==m
wir #	66T^
wir # ¤	;<[U
wir _ #	V8JQ
wir _ ;	bIU1
wir _ alle	JJi7
wir _ am	y@2(
wir _ auf	:REW
wir _ betrag	NI^7
wir _ dann	CE@a
wir _ dem	aZE0
wir _ den	dN@H
wir _ die	RR^/
wir _ diesen	KO_@
wir _ direkt	SIX8
wir _ eine	cI;I
wir _ erhalten	=Mf;
wir _ erlassen	B]N8
wir _ erst	UNaB
wir _ es	W<;_
wir _ für	?@aM
wir _ geld	EMBa
wir _ gewohnt	aM@I
wir _ ihn	[F=G
wir _ ihnen	<XMP
wir _ ihrer	nE74
wir _ leider	G@]H
wir _ mit	fF8N
wir _ nicht	00eI
wir _ nächsten	PJ]?
wir _ rechnung	YGW>
wir _ sie	CD:h
wir _ taken	dGC<
wir _ um	EK<c
wir _ und	DY>X
wir _ uns	X@PI
wir _ verpflichtet	FC=b
wir _ wie	HK_>
wir _ zurück	Eb>@
wir _ ¤	V<RL
wir ab ;	MPc=
wir ab diesen	LOb@
wir am	aBLB
wir auf	;Q[F
wir ausgebucht	?dA;
wir bekommen	f=A;
wir belasten	fFB;
wir belasten ihre	aJEA
wir bereit	8A_R
wir bitten	9HN[
wir bitten um	HL?a
wir buchen	eBR;
wir buchen den	jIC9
wir buchen nicht	=EVO
wir danken	>?VU
wir danken für	?@aM
wir dankend	=Mf;
wir dankend erhalten	=Mf;
wir das	]D?Q
wir das geld	EMBa
wir den beitrag	UF^;
wir den betrag	NI^7
wir die nächsten	PJ]?
wir dir	F>XQ
wir direkt	eH;?
wir erhalten	CHl0
wir erlauben	VF@S
wir erlauben uns	VF@S
wir ersuchen	BKCa
wir fordern	JFAa
wir fordern sie	JFAa
wir freuen	aI@D
wir freuen uns	aI@D
wir haben die	aR=?
wir hiermit	Eb>@
wir hiermit zurück	Eb>@
wir ihnen alle	JJi7
wir ihnen erlassen	B]N8
wir ihrem	j;A4
wir ihrer	aDAA
wir in	WIa=
wir konnten	9Cm2
wir können	H6[V
wir leider	N<]L
wir mit	gZ?-
wir mit dem	aZE/
wir nicht	/^IX
wir nur	BDf;
wir rechnen	gJ>>
wir rechnen direkt	eK:B
wir setzen	AADd
wir sind	WB?Y
wir uns	^D:R
wir uns am	aNG>
wir verzichten	@aN2
wir verzichten auf	@aN2
wir von	Z:SC
wir von der	@BaO
wir von ihrer	hH<9
wir wie	hK;:
wir wie gewohnt	aM@I
wir wieder	<LdA
wir wieder wie	<LdA
wir ziehen	Y9h.
wir ziehen den	_FN>
wir ziehen die	ZHT>
wir zum	aLG@
wir zur	dA>B
wir zurück	:l69
wird	aLHB
wird _ #	kA<E
wird _ abgebucht	@4g2
wird _ am	gK@=
wird _ betrag	BKf=
wird _ dem	dD4I
wird _ den	[G=P
wird _ der	O=MP
wird _ die	Kc<P
wird _ eine	Ha?H
wird _ einziehungsauftrag	aHE@
wird _ erhoben	:a5Y
wird _ forderung	<?bI
wird _ fälligkeitstag	aMFE
wird _ gewohnt	bKCA
wird _ ihrem	rA2=
wird _ ihrer	jC:?
wird _ konto	]H@L
wird _ mehr	CRg7
wird _ mit	C@e<
wird _ nicht	F5i;
wird _ rechnung	VX7[
wird _ sobald	?>k1
wird _ und	K;aJ
wird _ vertrag	B=aC
wird _ von	a=5V
wird _ zum	?>eA
wird abgebucht	z>2,
wird am	nE@7
wird am #	lDA8
wird auf	>a8^
wird aufgehoben	;nJ%
wird aufgehoben eine	Ha?H
wird automatisch	bJ?@
wird das	;DR[
wird der	9;eN
wird der betrag	BKf=
wird der vertrag	B=aC
wird die	10Ne
wird die forderung	<?bI
wird diese	bM?J
wird diese rechnung	bM?J
wird eingezogen	aK;I
wird erst	E?m0
wird hiermit	CN^<
wird ihnen	=eG;
wird ihrem	aHBD
wird ihrer	aGCH
wird in	Z]H3
wird mit	m>><
wird mit dem	lF68
wird mit ihrem	iG9C
wird mit ihrer	aG?I
wird mittel	aHCA
wird mittel einziehungsauftrag	aHE@
wird nicht	)[cI
wird nicht erhoben	@h>5
wird nicht mehr	CRg7
wird nicht mit	=Ag>
wird verzichtet	Be<;
wird vom	cF?<
wird von	f=2T
wird von der	ZB8X
wird von ihrem	hC<B
wird wie	dJA@
wird wie gewohnt	bKCA
wird zum	hI??
wirksam	<^MG
wirkung	;<^L
with	O?La
with _ :	?KaK
with _ and	=FdG
with _ bank	DNf;
with _ by	UI?X
with _ card	<IOZ
with _ cash	mK<0
with _ cheque	XK[<
with _ direct	cKAL
with _ has	>IK]
with _ interest	LKd<
with _ is	8E[V
with _ may	JNf;
with _ next	:AbH
with _ on	3DTb
with _ pay	hMJ8
with _ rest	?Ml0
with _ thank	F]?Q
with _ the	TEV<
with _ ¤	aL>C
with a	XG8X
with it	DKBa
with no interest	LKd<
with our	F]?Q
with our thank	F]?Q
with payment	C@NX
with thank	a=a/
with thank #	]J@E
with thank cash	mK<0
with thank the	TEW;
with thank ¤	_L@C
with us	a>GQ
with us direct	eLA:
with us has	>IK]
with us is	9F^Q
with your bank	DNf;
with your check	FGaB
with your next	<C_I
with ¤	?NHd
with ¤ #	?NHd
withdraw	;LWW
withdraw from	KNa?
withdraw from your	KNa?
withdrawal	XRO>
withdrawal #	ZCY9
withdrawal # #	ZCY9
withdrawal _ #	ZCY9
withdrawn	?~3"
withdrawn _ #	]K?K
withdrawn _ your	KaB>
withdrawn and	Eg9?
withdrew	:[[<
withheld	T8DS
withheld from	^=NC
within # days	@O[K
within _ days	@MbD
within _ week	JK@^
within five	IGi5
without	J7/r
without _ :	LDc>
without _ notice	aHEF
without a	CE;d
without further	^E?N
without further notice	aHFF
wk #	@aY;
wlz	_K?G
wochen	8>Gd
wochen _ und	GNbB
wochen ab	JM@_
wochen vor	FIb?
woensdag	X@;Y
wohnbau	<?Cf
wohnfläche	=?@f
wohnung	>Q3j
wohnung #	@ABg
wohnung _ #	B?@d
wollen	GE=c
wolter	;==k
won't	6a<[
won't _ charg	JcA<
won't _ you	LW^;
won't be	?a8U
won't be charg	JcA<
woning	76Ih
woningcorporatie	aLQ9
woningcorporatie betaalt	aLQ9
wood	@:Bi
woonsticht	@@Ad
worden	4DgG
worden _ aan	HG?a
worden gemeld	LH=d
worden ingehouden	=FVS
worden ingehouden op	=GTT
worden niet	GRV:
worden u	EAg9
worden verrekend	FKe;
worden voldaan	3BkA
worden voorgelegd	IG=a
wordt	g3]0
wordt _ #	NJ;a
wordt _ automatisch	=Gg;
wordt _ bedrag	ANe<
wordt _ berekend	FEa?
wordt _ bij	=H^I
wordt _ de	hL8A
wordt _ door	aLAB
wordt _ in	bG6U
wordt _ jaar	eC=D
wordt _ met	T>Y@
wordt _ niet	VIO@
wordt _ op	gDG8
wordt _ uw	hJ7A
wordt _ van	T;[<
wordt _ vijf	aM@H
wordt afgeschreven	oB76
wordt automatisch	hK:G
wordt automatisch afgeschreven	bL>L
wordt belast	cF=@
wordt de	QK@a
wordt dit	O;PW
wordt door	aJ@A
wordt gewoon	FEa?
wordt gewoon berekend	FEa?
wordt geïncasseerd	kI;?
wordt geïnd	dG<>
wordt het	8KXZ
wordt het bedrag	ANe<
wordt in	gK8G
wordt in vijf	aM@H
wordt ingehouden	bJ7M
wordt ingehouden op	fK<B
wordt maandelijk	fC;<
wordt niet	(;~6
wordt niet automatisch	=Gg;
wordt niet geïncasseerd	CJaH
wordt op	RL=Y
wordt op de	cN@C
wordt rond	aLBA
wordt uw	ADm0
wordt van	aN>L
wordt van uw	aN>L
wordt verrekend	FDa>
work	4S8l
work _ #	?FJd
work out	CB7j
worker	V?V=
worker compensation	XHR?
worth	?_?H
would	7B@o
woz	789o
woz _ op	@CGa
woz waarde	::=k
woz waarde op	@CGa
wrist	ABCd
writ	@?De
write	=*mB
write _ account	EKaB
write the	GN:e
write to	EE=f
write your account	LLj4
written	<~"%
written _ #	:iD8
written _ by	CcC>
written _ the	DeE:
written _ this	GaB>
written off	?~%%
written off by	CcC>
written off the	DeE:
written off this	GaB>
wrong	;YMO
wrong _ on	GUZ>
wrong and	KVW=
wrong vat	ODd>
wt	DM^@
wt #	DM^@
wunsch	5Ax%
wurde	J_S=
wurde _ #	?/aP
wurde _ am	@;XS
wurde _ beglichen	gC;G
wurde _ der	YQa+
wurde _ die	;dP8
wurde _ es	6fS7
wurde _ ihrer	DCf;
wurde _ rechnung	?U_A
wurde _ und	Ca>[
wurde abgelehnt	?DXM
wurde abgewiesen	A;d@
wurde am	<2aM
wurde am #	<2aM
wurde bei	jB8D
wurde bei der	jB8D
wurde belastet	bB:B
wurde bereit	hE8G
wurde die	?KRW
wurde durch	Dd=G
wurde durch die	Eb>H
wurde eingestellt	=m58
wurde ihnen	1_QG
wurde ihnen am	@;XS
wurde ihrer	c@>D
wurde irrtümlich	CcC:
wurde mit	lZ,8
wurde mit der	aB@J
wurde nicht	E8gE
wurde storniert	2dEF
wurde verrechnet	AJc?
wurde vollständig	d>AI
wurde von	:@m>
wurde von der	=Ji:
wurde von ihrer	DCf;
wurden	Y?a6
wurden aus	Y-d6
während	>FH_
währung	@B?d
wären	3IhE
x	:?:x
x #	BDFg
x _ #	LF8f
x _ à	GGBe
x ¤	PF8a
x ¤ #	PF8a
xcg	9G@f
xcg #	9G@f
ximena	??Cg
xx	Y@=P
xx xxx	AKIa
xxx	4=>p
xxx xx	@JIb
xxxx	U[G:
xxxx #	U]H8
xxxx _ #	ACDa
y	FCAl
y #	[C7U
y # de	aJ@C
y _ #	=?U[
y _ :	FCa?
y _ a	C=WR
y _ al	<;ZU
y _ cargará	bNEA
y _ de	L<K^
y _ del	1>cE
y _ despué	BIc<
y _ deuda	aM=Q
y _ el	Q>bA
y _ en	@Jo6
y _ esta	IEa@
y _ expediente	aFa<
y _ la	I>cE
y _ lo	8D]V
y _ no	M[>V
y _ paga	XLR=
y _ por	Fd<?
y _ que	HKAa
y _ requiere	_=CK
y _ resto	bH<G
y _ se	Rk65
y _ su	KM]@
y _ un	FCq-
y _ ¤	??>f
y a	LC>d
y ahorre	CFe>
y ahorre un	IHa=
y el	]?AR
y el expediente	aFa<
y el resto	bH<G
y entregar	ILc;
y entregar en	KM^@
y evite	;FbP
y fecha	6Df=
y firme	=Ge<
y hasta	JCd@
y la deuda	aM=Q
y le	?o-B
y lo	a@9V
y no se	Ck:3
y olvídese	GKaC
y olvídese de	GKaC
y pague	GHg9
y retirada	D=Af
y se cargará	bNEA
y sigue	CC@a
y sustituye	E<iA
y sustituye a	KCaF
y sustituye al	D>cD
y transferencia	ALAa
y ya	S[<T
ya _ :	4Gn4
ya _ el	?JF_
ya _ ha	dBBD
ya _ lo	eFK0
ya _ paga	4@o7
ya _ pagada	eI@;
ya _ por	WC=Z
ya _ se	.S^K
ya abonado	DLe=
ya abonado :	DLe=
ya descontada	>HOY
ya está	W?2[
ya está pagada	fKB:
ya fue	eF9D
ya lo	cB6K
ya lo ha	_J@Q
ya no	"c^E
ya no paga	4@o7
ya no se	.S^K
ya nos	tI.6
ya nos ha	jL5D
ya pagó	CA;f
ya realizó	ECd@
ya restado	DGb@
ya se ha	<LdK
yann	@?@g
yannick	@=Ae
yape	d<;F
yard	@G?j
yd	?BFd
year	CF@k
year #	NC9b
year :	.I^O
year : ¤	.H^N
year ;	IMaB
year _ #	OD;^
year _ assessment	HK@_
year _ been	aKL;
year _ the	GIAc
year _ you	WIb<
year _ your	XO^>
year _ zero	a[9=
year _ ¤	)BVZ
year and	BJ=j
year ended	EGEb
year ended #	EGEb
year has	TI]4
year has been	aKL;
year is	RF>]
year of	=KVW
year of assessment	HK@_
year ¤	[Z8E
year ¤ zero	a[9=
year's	XR@Q
year's subscription	>WWE
yearly	P@BZ
yellow	EIFa
yes	YE-c
yet	%OWU
yet _ in	7:j5
yet paid	>=YL
yet receiv	MLk4
yildiz	A@Db
yo	5A;j
you	KGHa
you !	9GBj
you #	DM9i
you # days	MNAa
you :	EIj7
you : #	7Nk7
you : ¤	5K]M
you _ #	%?iM
you _ :	MFa8
you _ a	6D]Q
you _ after	;9m8
you _ already	<FVP
you _ be	GV?a
you _ before	Uc:>
you _ by	iHD6
you _ charg	BKi5
you _ cover	aK=H
you _ days	MNAa
you _ do	eLBB
you _ down	HNf;
you _ enroll	gI9<
you _ error	Ia@C
you _ for	VV=U
you _ had	[LU@
you _ has	:DbP
you _ in	Q>SQ
you _ information	Z[9D
you _ it	@T;d
you _ left	8FaL
you _ longer	Gd;@
you _ make	KHa?
you _ me	FIFa
you _ need	_G?H
you _ new	=hA7
you _ not	1ZWP
you _ noth	oO27
you _ notice	KMaC
you _ on	:IYW
you _ our	HF@b
you _ paid	M7Ka
you _ pay	1FaU
you _ pension	L]T9
you _ requir	BOJa
you _ responsible	DGf:
you _ see	aG@A
you _ settl	?IM[
you _ the	^@IM
you _ this	5aYE
you _ to	(>[[
you _ up	:KXT
you _ us	d:EG
you _ with	b?HD
you _ within	H^;T
you _ you	9DVR
you _ your	Fa[:
you a new	HbE;
you about	IIAa
you already	7ZPV
you already pay	>MeF
you and	HE=e
you are	L>c@
you are enroll	gI9<
you are not	6D]N
you are requir	BOJa
you book	]JY9
you can see	aG@A
you cancell	AYY;
you cancell your	FJdA
you chang	@a>F
you chose	<ITa
you do not	:Ug7
you don't	a@;U
you don't need	_G?H
you don't pay	:GOZ
you drop	=EgB
you drop in	KLc=
you expir	CNc=
you expir #	CNc=
you for	PaM?
you for information	Z[9D
you for the	cME<
you for your	L[V?
you gave us	eMB<
you have	9AT^
you have a	>K_K
you have already	<FVP
you have left	8FaL
you have no	NG>^
you have not	I]6a
you have noth	aP>@
you have paid	Q6PT
you have settl	?IM[
you have ¤	=FaR
you haven't	@H?b
you hold with	YFW8
you in	=^=T
you in error	Ia@C
you keep with	aJQ;
you like	CL>d
you may	<BXS
you must	=LWT
you must pay	?MaF
you never	>MTT
you new	LNc=
you new charg	LNc=
you no	Ec<C
you no longer	Gd;@
you on	^5LK
you on #	>B^N
you on the	d?5G
you only	aKK>
you order	fA7<
you owe	P6Ha
you owe #	7JaM
you owe :	1Nq1
you owe noth	eI:F
you owe us	e5?B
you owed	WF:Z
you paid	8JP^
you pay	dFEG
you pay :	YLQ6
you pay by	kHF/
you pay this	;Hk8
you receive	J]W;
you resign	FWX>
you said	@IDc
you should	EDAa
you still	GK@a
you take	FJcA
you the	TX5U
you this	iE>5
you to do	aNKA
you to pay	@EN[
you transfer this	IIaB
you twice	FaE?
you were	D@8k
you when	LKa@
you will	=HDd
you will get	HKaA
you work	SKW@
you work for	SKW@
you would	@GVW
you your	8Jh=
you ¤	9BMa
you ¤ #	9BMa
you'd	8GYS
you'd _ we	JMd<
you'd rather	;J[M
you'd rather we	JMd<
you'll	7EO]
you're	V;%i
you're _ up	hM2I
you're all	lM2<
you're not	=D:f
you're on	=JI^
you've	7>a]
you've _ paid	HMaC
you've _ your	9BdR
you've already	KMb;
you've already paid	KMb;
you've been	?I>e
you've had	CGBa
you've made	CObE
you've paid	=KGa
your # refund	[LO7
your _ !	6>5o
your _ #	V7FT
your _ :	7ANh
your _ ;	?U]L
your _ account	kEM4
your _ after	BNh9
your _ again	XI:T
your _ agreement	BLDa
your _ at	VJ=W
your _ away	aNCA
your _ back	HGe;
your _ balance	^=T@
your _ before	UK[@
your _ bounc	FLcF
your _ came	<GaP
your _ certificate	SE=X
your _ check	>@WV
your _ claim	@IRW
your _ code	ZG^;
your _ company	]>IG
your _ credit	_L;K
your _ debit	OBh:
your _ deposit	cHW/
your _ did	BNf:
your _ direct	Y@BR
your _ does	?Gl6
your _ dropp	=JgK
your _ each	eJ?@
your _ fee	e[B>
your _ fund	UL=W
your _ have	O@]:
your _ instalment	hIZ5
your _ insurer	jIA1
your _ invoice	7Jl4
your _ is	a>DQ
your _ isn't	>DQY
your _ licence	MLc=
your _ mandate	hD;9
your _ monthly	aIQ5
your _ mother's	VXP=
your _ no	P<TK
your _ number	?AaL
your _ of	RaQ=
your _ once	>Mf=
your _ only	Z_78
your _ or	<KTa
your _ order	T@QJ
your _ paid	dL,R
your _ pay	IHs2
your _ payment	T=KR
your _ plan	bFX2
your _ please	WL[?
your _ premium	>G^O
your _ read	=Ln0
your _ record	<aR=
your _ refund	[LO7
your _ refus	<LTV
your _ renew	bJJA
your _ return	:UPS
your _ said	?LP[
your _ scheme	;KZa
your _ security	eL;B
your _ settl	hD9?
your _ so	7BhM
your _ statement	7FXR
your _ tell	@IdA
your _ the	LEfA
your _ this	SWT9
your _ to	,@q@
your _ trial	NKb?
your _ turn	VIf3
your _ under	dKA=
your _ until	CLaE
your _ up	;IXM
your _ was	>]RM
your _ we	P?WP
your _ went	cK>A
your _ will	]@OF
your _ within	DaR=
your _ you	FbT5
your _ ¤	m2@=
your account	ZMa2
your account as	@LaO
your account ending	gJE<
your account for	@FaD
your account from	KEb?
your account has	DOc@
your account is	iAO5
your account number	EFs.
your account on	cER:
your account to	>EYP
your account up	=IYL
your account will	gE;D
your agent	LK>a
your annual debit	ZMY:
your app	SN[@
your appeal	:iK0
your appeal has	HZU7
your appeal was	GXY9
your application	:MSR
your application for	9NOV
your autopay	eJP5
your autopay payment	eLL8
your balance	k5=G
your balance ¤	z=2"
your bank	JGbE
your bank #	VI8Q
your bank account	aLX3
your bank again	^K;M
your bank has	BLAc
your bank or	BNeG
your bank refus	<LTV
your bank said	@MTZ
your bank tell	FIeC
your bank to	@NcE
your bank turn	VIf3
your bank will	OI>^
your banker	]JS?
your banker for	]JS?
your benefit	OHk,
your bill	*>pJ
your bill until	DLaB
your book	32-w
your busines	g:;?
your cancell	F?aR
your car	BF?e
your card ending	MJ;[
your card has	;Kj<
your card so	:Hj3
your card to	@MRT
your card was	ZL]4
your check	RHi4
your check account	aMM=
your cheque	G6o9
your cheque for	U>Y@
your cheque has	YGU8
your cheque to	=Hl/
your child's	9_@T
your claim	SX>U
your complaint	7Ua-
your cost	HMa@
your course after	KNa?
your credit	W7KQ
your credit card	YKS<
your credit ¤	T@T7
your current account	bJE<
your deductible	=IO^
your denplan	XJU;
your denplan monthly	XJU;
your deposit	c:W6
your deposit of	F?US
your direct	CBhB
your direct debit	CBhB
your electricity	@CC_
your electricity bill	@CC_
your employer	l:L2
your employer has	dGF6
your employer no	@GOY
your employer pays	gH;=
your employer settl	aJ?I
your employer's	HLa;
your enrolment	aKC>
your escrow	XFN:
your escrow account	XFN:
your family	eF<?
your fees	?Jc>
your file	Ca@@
your final bill	[HT;
your first	N=@_
your free	PKa?
your free trial	NKb?
your fund	CJe<
your gas	BE@c
your gift	Q[O<
your good	HLe;
your ground	WLW8
your ground rent	WLW8
your guarantee	<<f@
your half	CIAa
your health plan	ZIP8
your hospital	D_>F
your information	fK>:
your insurance	J<PW
your insurance company	eBI7
your insurance has	9FO[
your insurer pays	;N=h
your invoice	c;=D
your january	_H6K
your landlord	W>b"
your landlord pays	KI[9
your landlord settl	aG@A
your last	RDb;
your last bill	1Fx+
your last direct	aMX9
your last payment	^LT7
your late mother's	VXP=
your lender	KG_1
your lender will	RGT;
your licence	?WCa
your loan	@Og>
your membership	dDGH
your meter	DO>_
your mind	AW>P
your minimum	ON?[
your minimum payment	ON?Z
your monthly	?EH_
your mother is	aLEA
your name	=D@h
your new balance	?KUT
your new direct	]LK?
your next bill	?]GO
your next statement	=Hg>
your no	@IRW
your no claim	@IRW
your november	<I^M
your old	?9gL
your order was	Le>=
your own	B>cD
your part	9KfD
your pay	oGN/
your payment	K7_G
your payment by	FMDa
your payment detail	IMaA
your payment for	YIS>
your payment has	aHF:
your payment of	6=hD
your pension	lH5=
your phone	BK;e
your plan	;HOa
your plan by	HNaA
your policy	<EQ^
your receipt	EBg>
your record	N[P:
your record only	Xa9?
your record return	G@k3
your registration	@KDb
your rent is	YM;Y
your request	C<n6
your responsibility	9CN]
your return	C@>c
your right	@BSY
your right to	NEaD
your salary	bIEC
your saved	eMD>
your saved card	eMD>
your security	ZLZ<
your security deposit	ZLZ<
your share	OD?a
your social	eL;B
your social security	eL;B
your sponsor's	DZ[=
your statement	HYa>
your stay	ZH>P
your subscription	ZZO7
your subscription renew	kLA5
your subscription this	?S]=
your supplement	hA>9
your supply	FJEa
your tariff	FFBb
your tax	NbJ=
your tax code	]KZ8
your tax return	C]?O
your taxe	OF]8
your tenancy	XKQ@
your tenancy deposit	QMZ@
your to	<Hw,
your to pay	>Hx&
your total	bH@C
your tv	TO_<
your tv licence	TO_<
your union	YMV=
your union subscription	YMV=
your universal	aLE?
your universal credit	aLE?
your visa	YF^8
your visa ending	SNY@
your wage	W7RM
your yearly	XId>
your ¤	;IS]
your ¤ #	;IS]
yourself	;BP[
z	>?aF
za	:>>m
zaak	3OZZ
zaal	@@@e
zahlart	j>W&
zahlart :	T@[*
zahlart : ls	NFX;
zahlart : sepa	_K?H
zahlart : überweisung	<Gh8
zahlart _ ls	NFX;
zahlart _ sepa	_K?H
zahlart _ überweisung	<Gh8
zahlbar	4<dN
zahlbar _ #	R=c;
zahlbar _ :	BK<d
zahlbar _ abzug	MNBa
zahlbar an	>L:f
zahlbar auch	7GcE
zahlbar bis	U@JP
zahlbar bis #	Z@VB
zahlbar durch	3A8n
zahlbar in	AK8i
zahlbar mit	=Ke;
zahlbar ohne	MNBa
zahlbar ohne abzug	MNBa
zahlbar sofort	9>t-
zahlbetrag	FP]7
zahlbetrag #	:Ak?
zahlbetrag # ¤	:Ak?
zahlbetrag _ ¤	n686
zahlbetrag zero	q=/=
zahlbetrag zero ¤	q=/=
zahlen	H?US
zahlen #	.9_M
zahlen # ¤	.9bJ
zahlen :	a9]"
zahlen : #	"Hv8
zahlen : nicht	}>"1
zahlen _ #	"ClK
zahlen _ :	9KaI
zahlen _ nicht	|d"/
zahlen _ nur	I4o<
zahlen _ ¤	e:IF
zahlen bis	>IKa
zahlen haben	bMAB
zahlen haben sie	bMAB
zahlen nicht	fJ9C
zahlen sie	+NXW
zahlen sie bis	ONAa
zahlen sie nicht	Bk6B
zahlen sie nur	I4o<
zahlen zero	{@)0
zahlen zero ¤	uJ+:
zahlender	TF<^
zahler	lA;7
zahlschein	>-VY
zahlscheingebühr	,Du1
zahlst	4MiE
zahlst du	4MiE
zahlstatu	L?[6
zahlstatu :	L?[6
zahlt	x8E&
zahlt #	4HVR
zahlt # ¤	<INW
zahlt _ an	aL?C
zahlt _ die	>Mf=
zahlt _ lehrbetrieb	VHQ;
zahlt _ ¤	<INW
zahlt das	<Mm8
zahlt dein	VHQ;
zahlt dein lehrbetrieb	VHQ;
zahlt der	TF[8
zahlt die	iI4?
zahlt direkt	aL?C
zahlt direkt an	aL?C
zahlt nicht	^GH9
zahlt nur	<Cn3
zahlteil	<?8h
zahlung	Z?WA
zahlung #	WKR=
zahlung # ¤	WKR=
zahlung :	kER,
zahlung _ #	H6Q[
zahlung _ am	_L6S
zahlung _ auf	GHn,
zahlung _ aufgehoben	A;PX
zahlung _ aus	AEb>
zahlung _ automatisch	aO@K
zahlung _ die	7@WZ
zahlung _ dieser	bLBB
zahlung _ ebill	YKO>
zahlung _ lastschrift	TM]7
zahlung _ letzten	CLd>
zahlung _ nicht	HUZ:
zahlung _ paypal	eJ?7
zahlung _ uns	@ML[
zahlung _ ¤	hJ@<
zahlung an	@ML[
zahlung an uns	@ML[
zahlung bestimmt	7gAE
zahlung bis	AL9i
zahlung bis #	JM;f
zahlung bitte	HJ<b
zahlung der	HKb;
zahlung des	=JbD
zahlung eingegangen	T@^3
zahlung erfolgt	q536
zahlung erforderlich	1m;F
zahlung frei	DDe=
zahlung ist	YQN?
zahlung ist nicht	]Y:J
zahlung mit	;E]L
zahlung nicht	>:^L
zahlung nicht auf	GHn,
zahlung nicht aufgehoben	A;PX
zahlung noch	6Dj;
zahlung noch nicht	6Dj;
zahlung per	nC@"
zahlung per paypal	eJ?7
zahlung steht	AEb>
zahlung steht aus	AEb>
zahlung verwenden	ZT3;
zahlung vom	^6R3
zahlung vom #	^6R3
zahlung von	>FWP
zahlung von #	?G_F
zahlung wird	@Cd7
zahlung zu	cL<E
zahlung zu dieser	cL<E
zahlung zur	=Lf@
zahlung über	UI:Z
zahlungen	18q?
zahlungen _ meinem	CKc?
zahlungen von	CKc?
zahlungen von meinem	CKc?
zahlungsart	f>JA
zahlungsart :	U?PI
zahlungsart : paypal	HC_0
zahlungsart : sepa	dL;C
zahlungsart : vorkasse	^LO:
zahlungsart : überweisung	1CZR
zahlungsart _ paypal	HC_0
zahlungsart _ sepa	dL;C
zahlungsart _ vorkasse	^LO:
zahlungsart _ überweisung	1CZR
zahlungsaufforderung	-f^2
zahlungsbedingungen	>?:e
zahlungsbefehl	:<;g
zahlungsbefehl _ #	;?>f
zahlungseingang	Q0]I
zahlungseingang :	JJa>
zahlungseingang _ nicht	3Im:
zahlungseingang _ verbucht	m>18
zahlungserinnerung	15]L
zahlungsfrist	4>Bg
zahlungsfrist :	CJ:e
zahlungsfrist : #	EK>b
zahlungsfrist _ #	EK>b
zahlungspflicht	7m6K
zahlungsrückstand	HCd<
zahlungsstatu	XEa1
zahlungsstatu :	XEa1
zahlungstermin	8@@e
zahlungsverzug	;<:k
zahlungsverzug berechnen	EK@_
zahlungsverzug berechnen wir	EK@_
zahlungsweise	P5MN
zahlungsweise :	W?JM
zahlungsweise : bankeinzug	fI::
zahlungsweise : rechnung	5BHa
zahlungsweise : selbstzahler	?Id:
zahlungsweise _ bankeinzug	fI::
zahlungsweise _ rechnung	5BHa
zahlungsweise _ selbstzahler	?Id:
zahlungsziel	->1u
zahlungsziel #	>HAb
zahlungsziel :	>L@d
zahlungsziel : #	>L@d
zahlungsziel _ #	>K@e
zahlweg	UHT?
zahlweg :	UHT?
zahlweise	Y<GI
zahlweise :	YGT8
zahn	7D=n
zahn #	7D>m
zahnreinigung	ACEg
zahnspange	]KK9
zal	^F:a
zanchetta	<CBe
zaragoza	ABCc
zat	?a=L
zaterdag	8<@k
zaterdag #	>EDc
ze	N;@a
zeggen	CH@c
zehn	AAbE
zehn jahre	ECaE
zeit	::7n
zeitraum	:DAe
zeitraum _ #	CJEb
zelf	:7kN
zelf _ #	FKaC
zelf _ betalen	EKc9
zelf _ bij	9Cq/
zelf _ geen	ALc<
zelf _ over	aLX6
zelf _ reken	aCN:
zelf _ te	8CTZ
zelf aan	HIk6
zelf af	ZJ>S
zelf betaalt	HNa;
zelf betalen	Z<U4
zelf de	>KPV
zelf geen	gB=;
zelf in	6HL_
zelf in bij	<JgA
zelf indienen	<BL[
zelf niet	W;_8
zelf over	.CbQ
zelf over te	?DbI
zelf overmaken geen	ALc<
zelf overschrijven	N;_,
zelf te	7En1
zelf te betalen	EKc9
zelf via	f?B:
zelf vóór	GKaB
zelf vóór #	GKaB
zelle	@DEc
zero	~S8%
zero #	'>;z
zero # #	3@?m
zero %	7B4p
zero :	[>W;
zero : #	6M6o
zero _ #	:9[W
zero _ :	aAI>
zero _ by	fM:>
zero _ on	ML@Z
zero balance	X5>S
zero eur	ja%>
zero ¤	~M6"
zero ¤ :	aAI>
zerreißen	8s1+
zes _ na	MK@a
zettel	?ZIR
zetten	E@;f
zeven	DGc;
zeven jaar	DGc;
zgraggen	@4An
zich	:8ZU
zie	@o58
ziehen	dKT6
ziehen _ #	bK>L
ziehen _ am	eEA=
ziehen _ betrag	[HS?
ziehen _ ein	5?r/
ziehen _ nicht	=FRY
ziehen _ pacht	ZHT>
ziehen den	_FN>
ziehen den betrag	[HS?
ziehen die	ZHT>
ziehen die pacht	ZHT>
ziehen sie	EHb@
ziehen wir	fU&K
ziehen wir am	eEA=
ziehen wir zum	aLG@
zieht	:BQX
zieht _ betrag	ELg7
zieht den	ELg7
zieht den betrag	ELg7
ziekenfond	M6Na
ziekenfond betaalt	aJDA
ziekenhui	H<]Q
ziekenhui betaald	;Ng;
zien	>aV@
zien _ van	;g<:
zien af	;g<:
zien af van	;g<:
zien geen	=6eC
ziet	Ga>@
ziff	CHCb
ziff #	CHCb
ziffer	>?UZ
ziffer #	<@XT
zijn _ #	9@?k
zijn _ de	bJD<
zijn _ niet	IaI8
zijn _ zijn	HAb@
zijn geheel	YDN@
zijn nog	IaI8
zijn nog niet	IaI8
zijn op	:F@h
zijn voor	;B_L
zijn voor u	;B_L
zimmer	AEIa
zinsen	7:UY
zinsen _ #	<IDh
zit	[6;a
zit _ in	AFe:
zit _ uw	kL87
zit bij	NC=a
zit in	nE73
zit niet	AFe:
zit niet in	AFe:
zitten	5f<B
zlg	YG]5
zlg _ :	YG]5
zlg bed	YG]5
zlg bed :	YG]5
zn	?;Ag
zo	<d7P
zo _ u	Fb@E
zoal	e;K>
zoal _ gewend	9E^I
zoal _ in	aHBA
zoal altijd	kC<5
zoal u	QEb5
zodat	]E=V
zodra	13t3
zolang	D?PW
zoll	4X0Y
zollzwecke	Bb=@
zon	D@?d
zondag	@G<f
zonder	-?fO
zonder _ kosten	JH@a
zonder _ worden	@:aR
zonder betal	:<WU
zonder kosten	I^X;
zonder machtig	GJa>
zone	2@<r
zoo	Bi<;
zoomit	6:t*
zoomit :	=@k4
zoon	^<NE
zorg	QEa6
zorg _ er	eL=>
zorg _ het	CMEa
zorg dan	UJU>
zorg dat	PF]=
zorg dat er	eL=>
zorg dat het	CMEa
zorgproduct	?DHf
zorgt	a?4V
zorgt voor	dB8H
zorgverzeker	??RX
zorgverzekeraar	P2JX
zorgverzekeraar _ deze	UDX7
zorgverzekeraar _ ons	cBAB
zorgverzekeraar betaalt ons	cBAB
zorgverzekeraar heeft	aGL>
zorgverzekeraar heeft deze	_GF@
zorgverzekeraar u	[DW?
zorgverzekeraar vergoedt	=FM]
zorgverzekeraar vergoedt deze	AIf<
zou	GI;e
zu #	KU=[
zu _ #	-lV4
zu _ :	]8X2
zu _ alle	9Ji?
zu _ beitrag	FH>d
zu _ bis	=H0r
zu _ entrichtet	<CCc
zu _ gunsten	6fJD
zu _ haben	bMAB
zu _ information	Tc;=
zu _ ist	JFBa
zu _ lasten	;7ZR
zu _ nr	Fa>L
zu _ rechnung	cL<E
zu _ storniert	>=Fa
zu _ zero	{@)0
zu begleichen	AEDa
zu bezahlen	%=r>
zu den	TD;_
zu dieser	cL<E
zu dieser rechnung	cL<E
zu entrichten	4?VY
zu ihren	6gDA
zu ihren lasten	;7ZR
zu ihrer	Of9?
zu ihrer information	Tc;=
zu je	HLBa
zu je #	HLBa
zu re	IaF@
zu re #	IaF@
zu rechnung	>mS,
zu rechnung #	>fV.
zu rechnung nr	If@>
zu spät	65fF
zu spät storniert	>=Fa
zu tragen	2>cH
zu tun	cGG<
zu unseren	:3YO
zu unseren gunsten	:3YO
zu veranlassen	_EL9
zu veranlassen alle	?KdA
zu verlangen	E=^F
zu viel	B@dB
zu zahlen	W?DS
zu zahlen #	.9bJ
zu zahlen :	a9]"
zu zahlen bis	FL@b
zu zahlen haben	bMAB
zu zahlen zero	{@)0
zu zahlender	TF<^
zu überweisen	=GN_
zugang _ rechnung	UN@a
zugestellt	PR^1
zuiver	>:@h
zuiveringsheff	?>=k
zulässig	8:jJ
zum	e7=V
zum #	aIND
zum # auf	IK<e
zum # von	?NIc
zum # wirksam	=_Z3
zum _ #	JC0d
zum _ :	eK==
zum _ auf	IK<e
zum _ wirksam	=_Z3
zum _ zu	HC?a
zum fälligkeitstag	dCB:
zum fälligkeitstag von	bMEC
zum monatsersten	fJC:
zum pay	BM9h
zum pay #	BM9h
zunächst	GEfB
zur	Mz9.
zur _ #	-84m
zur _ :	<PaH
zur _ ?	FEEc
zur _ bestimmt	7gAE
zur _ der	E]>N
zur _ nicht	A<l2
zur _ rechnung	=Lf@
zur _ verwenden	ZT3;
zur _ vom	GXX9
zur bank	GKb>
zur gänze	Z]5@
zur information	F^X-
zur information :	?Rb2
zur kenntni	eA>?
zur last	eC9?
zur rechnung	D]?O
zur zahlung	JTW9
zur zahlung bestimmt	7gAE
zur zahlung frei	DDe=
zur zahlung nicht	B=i7
zur zahlung verwenden	ZT3;
zurück	1UQU
zurück an	?If:
zurückgegeben	2;Ei
zurückgegeben _ überweisen	KNl5
zurückgegeben bitte	KNl5
zurückgegeben bitte überweisen	KNl5
zurückgenommen	;j:4
zurückgewiesen	2:kH
zurückgezogen	(~6"
zusammen	W<2f
zusammen #	HH@a
zusammen mit	aJAC
zusatzbeitrag	<5]J
zuschlag	:>T]
zuschlag _ #	NM>b
zusteller	c;Q.
zustellung	JK?b
zuster	A??c
zusätzlich	aH?M
zuwendungsbestätigung	:o73
zuwendungsbestätigung über	Bd??
zuzahlung	HIg7
zuzahlung # eur	XJR=
zuzahlung :	BCbA
zuzahlung : #	BCbA
zuzahlung _ #	75hB
zuzahlung _ eur	XJR=
zuzahlung _ ihre	T@a)
zuzahlung nach	F<WQ
zuzahlung nach #	F<WQ
zwar	MI=c
zwei	;8Lb
zwei _ #	EEAa
zwei _ aufbewahren	LH5h
zwei _ lang	DEe=
zwei _ nach	JM?a
zwei jahre	A<Ad
zwei jahre aufbewahren	LH5h
zweibettzimmer	YD:W
zweite	E@F_
zweitschrift	)]d<
zweitschrift _ das	DEe4
zweitschrift _ die	CeD9
zweitschrift _ ihre	Dc>?
zweitschrift _ ihren	HDaA
zweitschrift _ rechnung	G=[N
zweitschrift auf	HDaA
zweitschrift auf ihren	HDaA
zweitschrift da	B5n4
zweitschrift der	H?WP
zweitschrift der rechnung	H?WP
zweitschrift für	?p03
zweitschrift für ihre	Dc>?
zweitschrift zahlung	FDa?
zwemmen	<CHg
zwischen	KCk7
zwischensumme	C@>e
zwischensumme netto	EA?c
zwischenzeitlich	KDbE
zwischenzeitlich _ haben	KDbE
zwolle	<:8o
zzgl	EAcA
zzgl # %	HH@c
zzgl # ¤	IH_@
zzgl _ %	HH@c
zzgl _ ¤	IH_@
zzz	P?a>
zzz #	P?a>
zähler	4Z@a
zähler #	<FLh
zähler abgelesen	@YET
zählerstand	;:Ma
zéro	Va4G
zł	8FKh
¤ # #	c6&J
¤ # :	TL]:
¤ # aanmaningskosten	IJ?b
¤ # administratiekosten	>E^J
¤ # af	nC85
¤ # after	>HbA
¤ # alla	>Ib@
¤ # already	B@[Q
¤ # amount	SJ<b
¤ # and	NT=W
¤ # appli	;?YV
¤ # as	?LCb
¤ # balance	^EW9
¤ # bij	0C^L
¤ # binnen	DJ@b
¤ # blijft	B8j<
¤ # cash	aJY3
¤ # charg	fME9
¤ # charge	?bSB
¤ # check	eK7@
¤ # come	bKB@
¤ # copay	VLV?
¤ # could	>Ic@
¤ # current	6KaK
¤ # da	G@n2
¤ # de	BFh:
¤ # debit	fE?:
¤ # del	?FSV
¤ # deposit	DIBd
¤ # e	@MJd
¤ # each	??[N
¤ # eigen	?M^J
¤ # en	Z<RF
¤ # entro	JL;e
¤ # er	?KdI
¤ # exces	>JXR
¤ # fee	PIe8
¤ # gaat	aODB
¤ # già	ZER5
¤ # goes	dL<C
¤ # has	:MVT
¤ # have	gH@8
¤ # hebben	?c=N
¤ # hoeft	DdD9
¤ # i	EIEa
¤ # importo	;a@E
¤ # incasseren	jC=;
¤ # invoice	DI@e
¤ # iva	eH9D
¤ # konden	?KPX
¤ # kort	DEaC
¤ # la	XJR@
¤ # leav	bLDA
¤ # less	N?L^
¤ # may	9IbB
¤ # minimum	IM?b
¤ # mxn	hH:<
¤ # new	9CaN
¤ # niet	:[NQ
¤ # no	^a<:
¤ # nog	;?Ib
¤ # noth	aa>6
¤ # on	cQH>
¤ # op	U6ZF
¤ # outstand	=BUR
¤ # over	2EkI
¤ # owner	VMU=
¤ # paga	^H^9
¤ # pago	GL<d
¤ # paid	:MMa
¤ # past	DIc>
¤ # pay	EMBc
¤ # payable	6F_I
¤ # payment	BJ9n
¤ # penalty	EH>c
¤ # per	;9O^
¤ # plus	NG<^
¤ # receiv	AOBe
¤ # remain	P0QS
¤ # remainder	ELj5
¤ # rent	GOCb
¤ # residuo	YJS;
¤ # restant	Y?MM
¤ # resteert	2JcV
¤ # return	2IcD
¤ # schuldig	<D<h
¤ # short	;Ji7
¤ # stand	D2bS
¤ # still	6H]R
¤ # te	C?eC
¤ # ter	8f==
¤ # terug	bH>B
¤ # that	@MEe
¤ # through	JMa?
¤ # to	R@VN
¤ # unpaid	F^M=
¤ # uw	]CI?
¤ # van	fA&S
¤ # vat	GIGc
¤ # verschuldigd	F=I]
¤ # was	WE<]
¤ # went	aHBD
¤ # will	lH9>
¤ # with	bI=C
¤ # y	cMC>
¤ # your	QI;a
¤ # zelf	@JaH
¤ # ¤	UF7V
¤ : #	"E"~
¤ : bezahlt	*O=v
¤ : gezahlt	[KT6
¤ : noch	SLa2
¤ : offen	GI>j
¤ : pagado	ULZ5
¤ : pendiente	QLa5
¤ : resta	KEa;
¤ : reste	^JT3
¤ : reçu	]BU+
¤ : réglé	TIZ1
¤ : zahlung	SLa2
¤ ;	T>f5
¤ ; vous	]>X9
¤ _ #	e5HD
¤ _ ;	ALEa
¤ _ a	@CaS
¤ _ aanmaningskosten	IJ?b
¤ _ abgezogen	JFbA
¤ _ abonar	IKd<
¤ _ administratiekosten	>E^J
¤ _ af	nC85
¤ _ after	>HbA
¤ _ al	?IaI
¤ _ alla	>Ib@
¤ _ already	B@[Q
¤ _ am	ZA0U
¤ _ amount	SJ<b
¤ _ and	NT=W
¤ _ appli	;?YV
¤ _ as	?LCb
¤ _ au	WJ?V
¤ _ balance	S?VE
¤ _ betrag	MM>]
¤ _ bezahlt	(N=x
¤ _ bij	/CaO
¤ _ bis	EJ1m
¤ _ bitte	=JZR
¤ _ blijft	B8j<
¤ _ carta	dMC;
¤ _ cash	aJY3
¤ _ charg	eLA>
¤ _ charge	?bSB
¤ _ check	eK7@
¤ _ come	bKB@
¤ _ con	>FP]
¤ _ copay	VLV?
¤ _ could	>Ic@
¤ _ current	6KaK
¤ _ d'achat	UMS9
¤ _ da	A8YV
¤ _ de	H>Fb
¤ _ debe	?LRW
¤ _ debit	fE?:
¤ _ del	:AHa
¤ _ deposit	>H@h
¤ _ der	aGDA
¤ _ diese	^;T6
¤ _ dopo	PJW<
¤ _ du	FE<c
¤ _ due	US?P
¤ _ día	BNj7
¤ _ e	<JFh
¤ _ each	??[N
¤ _ eigen	?M^J
¤ _ el	a;d3
¤ _ en	X;GU
¤ _ entro	IL:f
¤ _ er	?KdI
¤ _ erhalten	8K8k
¤ _ exces	>JXR
¤ _ frai	>QSR
¤ _ fällig	7@k;
¤ _ gaat	aODB
¤ _ gasto	FDf9
¤ _ gezahlt	[KT6
¤ _ già	bEI3
¤ _ goes	dL<C
¤ _ guthaben	[J>N
¤ _ has	:MVT
¤ _ have	gH@8
¤ _ hebben	?c=N
¤ _ hoeft	DdD9
¤ _ hors	BJf:
¤ _ i	EIEa
¤ _ ihnen	?];X
¤ _ il	K[9S
¤ _ impayée	AM<e
¤ _ importo	;a@E
¤ _ incasseren	jC=;
¤ _ ingresar	?D^J
¤ _ invoice	DI@e
¤ _ iva	gH9A
¤ _ konden	?KPX
¤ _ kort	DEaC
¤ _ kosten	IJ;e
¤ _ le	fB.I
¤ _ leav	bLDA
¤ _ less	N?L^
¤ _ lieferung	EM@a
¤ _ lo	fM:I
¤ _ may	9IbB
¤ _ mes	NKa9
¤ _ minimum	IM?b
¤ _ mit	KG;_
¤ _ mois	dH@H
¤ _ mxn	hH:<
¤ _ más	aL?M
¤ _ new	0?ZV
¤ _ nicht	I^=U
¤ _ niet	:[NQ
¤ _ no	][:?
¤ _ nog	;?Ib
¤ _ non	FDAc
¤ _ noth	aa>6
¤ _ notre	3Hn7
¤ _ nous	@>V[
¤ _ offen	E>_F
¤ _ on	cQH>
¤ _ op	U6ZF
¤ _ outstand	=BUR
¤ _ over	2EkI
¤ _ owner	VMU=
¤ _ paga	[G];
¤ _ pagar	H8c=
¤ _ pago	GL;e
¤ _ part	>NT]
¤ _ past	DIc>
¤ _ patient	>F]I
¤ _ pay	EMAd
¤ _ payable	6F_I
¤ _ payer	AIFb
¤ _ payment	BJ9n
¤ _ penalty	EH>c
¤ _ pendiente	NJ[?
¤ _ per	N9NV
¤ _ plus	MG=_
¤ _ por	:AQ_
¤ _ prélevé	aOKA
¤ _ prélevée	aNGB
¤ _ que	XGZ:
¤ _ receiv	AOBe
¤ _ rechnung	HKb>
¤ _ remain	P0QS
¤ _ remainder	ELj5
¤ _ remettre	CIc@
¤ _ rent	?OBh
¤ _ residuo	YIQ>
¤ _ resta	[?TA
¤ _ restado	DGb@
¤ _ restant	Y?MM
¤ _ reste	YIZ1
¤ _ resteert	2JcV
¤ _ return	2IcD
¤ _ reçu	U@QD
¤ _ règlement	P_5L
¤ _ régler	9EUX
¤ _ réglé	TIZ1
¤ _ schon	8MhB
¤ _ schuldig	<D<h
¤ _ se	X]:I
¤ _ sepa	aKBE
¤ _ short	;Ji7
¤ _ sie	;DXQ
¤ _ sin	]=O=
¤ _ sind	BK<d
¤ _ solde	PFh2
¤ _ staat	<IXQ
¤ _ stand	D2bS
¤ _ still	6H]R
¤ _ su	F>ZP
¤ _ sur	eKD;
¤ _ taken	cKF;
¤ _ te	C?eC
¤ _ ter	8f==
¤ _ terug	bH>B
¤ _ that	@MEe
¤ _ the	TJ?V
¤ _ through	JMa?
¤ _ to	R@VN
¤ _ um	9Ke?
¤ _ unpaid	F^M=
¤ _ uw	]CI?
¤ _ vale	LCb7
¤ _ valoir	0MoE
¤ _ van	[??Q
¤ _ vat	GIGc
¤ _ verschuldigd	F=I]
¤ _ verser	?Hl8
¤ _ versé	UI>b
¤ _ votre	QK^>
¤ _ was	WE<]
¤ _ went	aHBD
¤ _ will	lH9>
¤ _ wir	b^@9
¤ _ with	bI=C
¤ _ x	BKEd
¤ _ y	cLBA
¤ _ your	QI;a
¤ _ zahlen	@EaK
¤ _ zahlung	SLZ7
¤ _ zelf	@JaH
¤ _ zero	o@(O
¤ _ zum	UE7Y
¤ _ ¤	UD4X
¤ _ à	5GSa
¤ _ è	N@UO
¤ _ été	;IcJ
¤ _ überweisen	aK8V
¤ a	a=AW
¤ a ingresar	?D^J
¤ a saldo	>OUQ
¤ a été	;IcJ
¤ ab	JH;Z
¤ acompte	>MEc
¤ al	FFl/
¤ al mes	NKa9
¤ am	5DSa
¤ am #	"FWd
¤ an	HNk4
¤ au	bKCA
¤ aucun	EaGA
¤ aucun règlement	FaG>
¤ auf	CCh9
¤ bankgebühr	IJb>
¤ bei	8EcD
¤ bei lieferung	EM@a
¤ bis	EL9j
¤ bis #	NNAa
¤ bis zum	ENBb
¤ bitte überweisen	NO>b
¤ bon	UMS9
¤ bon d'achat	UMS9
¤ brutto	BJb?
¤ buchen	qMA4
¤ buchen wir	qMA4
¤ con el	XHO>
¤ consommation	AGCd
¤ cotisation	@De?
¤ de frai	>QSR
¤ de gasto	FDf9
¤ de la	ME[@
¤ die	DHaF
¤ débité	dM=A
¤ en	R>d5
¤ en el	MMd:
¤ en notre	3Hq0
¤ en su	OEY3
¤ erhalten	hDJ5
¤ est	VJ:Z
¤ frai	<C>h
¤ frai de	FG@a
¤ fällig	RC"a
¤ fällig :	[M@I
¤ fällig am	SI']
¤ für diese	^;T6
¤ gasto	@GAb
¤ ihre	@LAa
¤ ils	DBh8
¤ im	JDm4
¤ in	U;FX
¤ ist	3ATa
¤ ist schon	9Mj;
¤ iva	]E<O
¤ je rechnung	HKb>
¤ la	MLl5
¤ mahnkosten	DJ@a
¤ montant	?D=g
¤ nachzahlung	7GGd
¤ ne	<Sa7
¤ nicht	=Fc?
¤ no	I]O@
¤ no se	LaAE
¤ non	?SaB
¤ paiement	ZH:[
¤ par	a@;Q
¤ par mois	dH@H
¤ pendient	?IJ]
¤ per	D@QZ
¤ por	Z@TC
¤ por pagar	@Gg>
¤ pour	XA8^
¤ pour la	8NaV
¤ pour le	TJ6c
¤ provision	BLEa
¤ prélevé	eLB;
¤ prélevé le	cMD=
¤ que debe	?LRW
¤ restano	FNg6
¤ restbetrag	YFP?
¤ reste #	=Lq/
¤ reste dû	<J[N
¤ reste à	,ILa
¤ restent à	EJc>
¤ resto	>Kj6
¤ resto #	BLb@
¤ sarà	cMD@
¤ se	aJ8T
¤ sera	oL?3
¤ sera prélevée	aNGB
¤ seront	aNDA
¤ si	ZM7T
¤ si vous	MN>b
¤ sin	<Yb3
¤ solde à	:MdE
¤ su	XL<V
¤ sulla	aKAA
¤ summe	EJIa
¤ sur	aF@G
¤ total	;@Eg
¤ total à	CLAa
¤ totale	<=Af
¤ tps	AGEb
¤ ttc	RF>[
¤ tva	CJFa
¤ tvq	BHFa
¤ von	aJ;W
¤ vous	=DLa
¤ wir	fF=E
¤ wird	^Z;B
¤ wird am	aJLA
¤ ya	TDa9
¤ ya restado	DGb@
¤ zahlbar binnen	MNd<
¤ zahlbar bis	GL7i
¤ zero	wL@,
¤ zero :	ZCb)
¤ ziehen	aJDC
¤ ziehen wir	aJDC
¤ zu	=CQ]
¤ zu zahlen	?GaK
¤ à	/BjQ
¤ à nous	H@YQ
¤ à payer	AIFb
¤ à remettre	CIc@
¤ à régler	9EUX
¤ à valoir	0MoE
¤ à verser	?Hl8
¤ à votre	:MeD
¤ échéance	,K=t
¤ échéance :	4M>n
¤ überweisen	bIEC
¤ überweisen sie	EKaD
ª	6CDn
ª _ entro	AMJd
ª rata	?LFa
ª rata entro	AMJd
º	HF@a
º # #	BdM7
º _ #	>bLB
º b	DIIb
à # %	kF6@
à # :	bM<@
à # h	@ICf
à # jour	:FYQ
à # ¤	5UJT
à _ #	"A]a
à _ %	kF6@
à _ :	a;O>
à _ aprè	<Kl2
à _ au	E5dK
à _ avant	.DdK
à _ avec	>]Q<
à _ badge	[JV<
à _ caisse	5[QP
à _ carte	kJ98
à _ ce	TXM8
à _ cette	Y?_/
à _ charge	O?aB
à _ commande	P=MU
à _ créancier	^E;U
à _ dans	>EaL
à _ demande	86_L
à _ domiciliation	DKd6
à _ en	0@gE
à _ et	<E_K
à _ frai	CLh;
à _ h	@ICg
à _ huissier	F>c>
à _ jour	"=oP
à _ la	aGCG
à _ le	?GJa
à _ les	@KdA
à _ livraison	@Lf;
à _ ne	?f;E
à _ nom	AFg<
à _ néant	bMBC
à _ on	aIAC
à _ paiement	AT7b
à _ par	:OYO
à _ pas	9BaL
à _ payer	GbC:
à _ pour	>E5p
à _ prélèvement	aJT/
à _ que	DLb@
à _ restitution	aJJ@
à _ retourner	GGh;
à _ réception	e@@<
à _ régler	BH<d
à _ réservation	ZER7
à _ sans	C@f?
à _ service	LL^@
à _ somme	BJc6
à _ sortie	JG];
à _ source	GFa?
à _ sous	8Eq4
à _ sur	]=R:
à _ trésorerie	KL>a
à _ virement	ALb@
à _ vos	HF9e
à _ votre	PC^>
à _ vous	:Gj=
à _ zero	zF'6
à _ ¤	._ET
à _ à	9BcH
à acquitter	=BaH
à acquitter avant	FNa?
à avancer	aHCE
à bientôt	@G=c
à ce	"R]Y
à ce jour	"=pO
à cette	@Q_5
à cette somme	BJc6
à charge	Q<JS
à charge de	fF:A
à charge du	4D]R
à compléter	DJe>
à compléter et	CKe<
à compter	AEGf
à compter de	9IT^
à compter du	PH:a
à conserver	RZ[-
à conserver avec	E=aF
à conserver ne	?f;E
à conserver par	E>]G
à conserver sans	IAaA
à domicile	=B;e
à débiter	>El4
à débiter votre	DId9
à décembre	NC>Y
à déduire	8Co1
à déduire :	:Di5
à défaut	:9Gg
à défaut de	J@cA
à détacher	HDp-
à effectuer	aEP?
à envoyer	YJ^7
à faire	O@_9
à faire les	AKbC
à jour	o9T"
à jour de	aIF<
à l'arrivée	QHX>
à l'atelier	FGAa
à l'avance :	LKi7
à l'eau	@d;D
à l'hôpital	eGN+
à l'inscription	aEN:
à l'ordre	,AVS
à l'ordre de	6C[K
à l'ordre du	3DLa
à l'université	^LH=
à l'échéance	n<8@
à l'échéance :	FI=c
à l'échéance la	[KV>
à l'étude	L@UR
à la	X>NQ
à la charge	OD^:
à la commande	P=MU
à la demande	B@NW
à la livraison	@Lf;
à la restitution	aJJ@
à la réception	e@@<
à la réservation	ZER7
à la sortie	JG];
à la source	GFa?
à la trésorerie	KL>a
à les	Hc=>
à notre	><aN
à notre huissier	F?f9
à notre service	LL^@
à nous	E;eF
à nous retourner	GGh;
à nous régler	DH?b
à part	7@TW
à partir	Z^0E
à partir du	a_0C
à payer	E;S[
à payer #	'CmE
à payer :	bAI@
à payer au	9E]Q
à payer ce	XY=:
à payer du	<Lf?
à payer néant	bMBC
à payer pour	EKCa
à payer sur	WI?Z
à payer zero	yE(6
à payer à	AMaE
à rendre	E;Dc
à réception	/@s3
à régler	>=fL
à régler :	gDC4
à régler avant	FL=f
à régler en	8EeD
à régler pour	FM:f
à régler à	KFa8
à sa	jB@3
à sa charge	lBB/
à solder	I?h-
à solder cette	dB=A
à son	EIk3
à titre	Km0;
à tort	;b9N
à un	HIe@
à valider	@Fe;
à valider dans	@Fe;
à valoir	IEc9
à valoir sur	IEc9
à verser	9Oh?
à verser par	:EZS
à verser à	5IeJ
à virer	?GAe
à vos	@FaL
à vos frai	CLh;
à votre	C9^Q
à votre banque	PHa8
à votre caisse	?aUB
à votre carte	cMAB
à votre charge	D>]O
à votre créancier	^E;U
à votre demande	<<fD
à votre prélèvement	bLG<
à votre virement	ALb@
à vous	3h/W
à zero	8a=R
à zero ¤	9a=Q
à zéro	Va4G
à ¤	=C0r
à ¤ #	=C0r
à échéance	nE0=
änderungen	DB?a
ça	I70k
è _ #	CEAb
è _ :	=J^N
è _ a	X<LO
è _ addebitata	^;O=
è _ al	a@X,
è _ alcun	W_;F
è _ alla	3CjG
è _ annullata	@a=V
è _ archiviato	Bd>D
è _ bolletta	LJa@
è _ carico	A@g9
è _ con	Vd??
è _ credito	f7@G
è _ dal	i=B9
è _ dalla	fI:>
è _ detratto	=KaH
è _ di	G_<U
è _ dovuta	<Wa1
è _ dovuto	7^X=
è _ e	HCdC
è _ esigibile	BEa=
è _ fattura	Lg==
è _ fino	@IaE
è _ il	8A8n
è _ in	LR4d
è _ incassata	X>T8
è _ insoluto	>FdB
è _ inviato	DTX@
è _ la	@UPO
è _ nella	_HQ5
è _ pagare	>Nj9
è _ pagata	N6VN
è _ pagato	TFY6
è _ possibile	EId<
è _ quindi	@EXU
è _ regola	e<-P
è _ respinto	=Ej:
è _ revocata	ACe@
è _ richiesta	La?E
è _ rifiutata	5Dl=
è _ stata	7CaZ
è _ suo	:IH_
è _ versato	[AT9
è _ ¤	?GFa
è a	H3WS
è a carico	A@g9
è a credito	f7@G
è a suo	:LGa
è addebitato	_J@E
è allegato	aFK>
è ammesso	:CO^
è ancora	4Cl@
è annullato	HTW?
è arrivata	Aa:a
è automatico	PHU?
è compresa	aLFB
è compreso	>>YR
è da	>Lk9
è da pagare	>Nj9
è di	@C8h
è di ¤	?GCa
è domiciliata	Y@Y6
è dovuta	>aCH
è dovuta per	G>]P
è dovuto	dc72
è già	P?YC
è già detratto	=KaH
è già stato	OFW@
è il	MF@^
è in	m4"Z
è in regola	g=-N
è interamente	fD<@
è la	;:SX
è la bolletta	LJa@
è liquidato	gD7B
è ora	?AZS
è ora esigibile	BEa=
è pagata	fA=I
è passata	HDe:
è pervenuto	WBT<
è più	>WX:
è priva	HaD>
è priva di	HaD>
è richiesto	Pd8;
è richiesto alcun	AaDG
è rinnovato	=ERW
è scaduta	;FaM
è sempre	<?d@
è stata	GaQ>
è stata addebitata	^;O=
è stata annullata	@a=V
è stata incassata	X>T8
è stata pagata	R6XC
è stata revocata	ACe@
è stata rifiutata	5Dl=
è stato	K[W8
è stato archiviato	Bd>D
è stato inviato	DTX@
è stato respinto	=Ej:
è tornato	>FdB
è tornato insoluto	>FdB
è una	Ii7G
è una fattura	Lg==
è una richiesta	La?E
è valida	E@]N
è versata	hE:8
échec	4AfI
échue	:?@k
échue _ #	<DCg
échue le	<DCg
échue le #	<DCg
échéanc	5e9M
échéance	e-LG
échéance #	^;"U
échéance # #	]F0J
échéance :	'?p8
échéance : #	'?p8
échéance _ #	U6j5
échéance _ le	aL?O
échéance au	[H9J
échéance du	a@-E
échéance du #	a@-E
échéance le	^?LE
échéance le #	^?LE
échéance à	RFZ?
échéancier	Q6E_
éco	:CDh
école	@>@e
écrite	JLAa
édité	6;aZ
édité _ #	;=_Q
édité le	6;aZ
édité le #	;=_Q
égaux	BEi5
électricité	?@Cf
élève	?@Be
élève :	ABDa
émis	ML;Y
émis _ #	Q9@X
émis le	6<Ap
émis le #	6=Co
émise	5d=P
émise _ #	98Gk
émise _ erreur	@h@<
émise le	98Gk
émise le #	98Gk
émise par	@h@<
émise par erreur	@h@<
énergie	G5Vb
énergie déduit	dA?@
érabl	EHFa
établie	EM<[
était	AV?a
étant _ sans	=@VV
étant débité	f?;A
étant resté	;>ZS
étant resté sans	=@VV
état	6e8B
état de	>>@f
éteinte	S_88
étienne	BDIa
étude	@@=g
étude de	EE@b
étudiante	BC?d
été _ de	kD8A
été _ en	@K[I
été _ la	?LaX
été _ le	<7cX
été _ merci	@MR[
été _ sur	n?:4
été _ vous	Te77
été _ à	d=9S
été annulée	BcAD
été débité	cJBC
été débitée	dJ>D
été débitée de	dJ>D
été déduit	BIf;
été encaissé	^>U6
été facturé	Ha<A
été imputé	bFG>
été imputé sur	cFB?
été payée	I7XU
été payée le	J8]A
été refusé	<NG_
été refusée	5DZV
été rejeté	<HcM
été rejeté par	BHl-
été réglée	XK=a
été versée	eJ?@
évacuation	?B<i
évacuation des	DEFa
één	8<@j
één jaar	BJCa
één maand	DHAa
êtes	kAT"
êtes _ automatiquement	cL=L
êtes _ aux	14n3
êtes mensualisé	iE>>
êtes prélevé	cL=L
êtes prélevé automatiquement	cL=L
être	';iT
être _ le	FKk5
être _ sur	.BaU
être prélevée	;Kj6
être prélevée le	IMc9
être remboursé	JBg9
être retenu	;If<
être retenu sur	;If<
índice	G=F_
índice publicado	G=F_
íntegra	Z>7W
íntegramente	Ns/%
íntegramente por	Ec81
íntegro	^b)J
íntegro de	a_97
ögk	X7Y2
última	A=cI
última _ por	LGaC
última cuota	JFaC
última cuota por	LGaC
última factura	GCe6
último	F.ZP
último _ :	<N[O
último _ de	ANBc
último _ del	ZL7a
último _ recibido	?Nf;
último aviso	?:c>
último día	XH3Z
último día del	aL>L
último mes	EFb?
último pago	,FCk
último pago :	<O^K
último pago recibido	?Nf;
über	mT0C
über #	:a=R
über # dm	:^^<
über # eur	Q@OT
über # ¤	>a1e
über _ #	c<CA
über _ abgebucht	eL9E
über _ dauerauftrag	cB?<
über _ dm	:^^<
über _ eur	Q@OT
über _ vollen	BbDC
über _ ¤	2e/_
über den vollen	BbDC
über die	F@aU
über einkommensteuer	D@Ea
über gehaltsabrechnung	aCCA
über ihr	hG>=
über ihre	7;aG
über ihren	cB?<
über ihren dauerauftrag	cB?<
über paypal	kI4=
über paypal abgebucht	eL9E
übergabe	4>j:
übergabe an	6?k6
überholt	>Wa4
übernahme	BDb<
übernahme _ kita	BDb<
übernimmt	m)P5
übernimmt #	ANd;
übernimmt # %	ANd;
übernimmt _ %	ANd;
übernimmt _ arbeitgeber	aF=G
übernimmt _ betrag	W<U9
übernimmt _ hälfte	8Hi<
übernimmt _ jugendamt	_D;Q
übernimmt _ krankenkasse	RIV;
übernimmt _ versicherung	>BUW
übernimmt das	_D;O
übernimmt das jugendamt	_D;Q
übernimmt den	bAC?
übernimmt die	W@a2
übernimmt die hälfte	8Hi<
übernimmt diesen	W<U9
übernimmt diesen betrag	W<U9
übernimmt ihr	aF=G
übernimmt ihr arbeitgeber	aF=G
übernimmt ihre	G?WQ
übernimmt ihre krankenkasse	RIV;
übernimmt ihre versicherung	>BUW
übernommen	]4[>
überschussguthaben	f:V1
übersehen	FAg;
übertrag	<>W^
übertrag _ der	GHaD
übertrag aus	GHaD
übertrag aus der	GHaD
überweisen	N>TU
überweisen !	E2j(
überweisen _ bis	@If?
überweisen _ bitte	;DNZ
überweisen _ den	@EJ^
überweisen _ ihnen	lI5>
überweisen _ selbst	?MI^
überweisen _ ziehen	QD]=
überweisen bitte	<LhA
überweisen bitte bis	BLcB
überweisen der	XFV>
überweisen sie	BHDf
überweisen sie bitte	;DNZ
überweisen sie den	@EJ^
überweisen wir	f@M1
überweisen wir ziehen	QD]=
überweist	cHU;
überweist du	GNn4
überweisung	&4cW
überweisung _ #	bD2R
überweisung bis	CL6i
überweisung bis #	AM>g
überweisung bitte	JM:e
überweisung kein	DKf7
überwiesen	b>?X
überwiesen _ betrachten	KFf=
überwiesen haben	KFf=
überwiesen haben betrachten	KFf=
übrigen	-:n<
übrigen zahlen	DJd=
částka	>?Be
द	3KBp
ब	AEEb
ब ल	AEEb
ल	AEEb`,
};
